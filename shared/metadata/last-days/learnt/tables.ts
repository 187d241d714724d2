// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    0.324, 0.493, 0.152, 0.024, 0.01, 0.006, 0.901, -0.205, -0.017, 0.025, -0.202, 0.211, 0.352, -0.082, 0.1,
    0.02, -0.154, 0.468, 0.054, -0.34, -0.445, -0.302, -0.228, -0.015, -0.074, 0.225, -0.139, -0.024, 0.234,
    0.094, -0.404, -0.449, 0.149, 0.03, -0.216, -0.046, 0.431, 0.723, 0.128, -0.292, -0.169, 0.354, -0.367,
    0.668, -0.075, -0.312,
  ],
  [
    0.292, 0.107, 0.649, -0.078, -0.272, -0.058, 0.355, -0.252, 0.073, 0.922, -0.169, 0.16, -0.209, 1.113,
    -0.013, -0.166, -0.38, 1.185, 0.23, -0.331, -0.218, -0.426, 0.137, 0.314, 0.175, -0.364, 0.621, 0.196,
    0.214, -0.016, 0.083, -0.044, 0.519, 0.632, -0.237, -0.462, -0.853, 0.249, 0.784, -0.15, -0.4, -0.015,
    -0.106, -2.292, -3.891, 0.095,
  ],
  [
    0.269, -0.066, -0.028, 0.509, 0.032, -0.014, 0.016, 1.099, -0.09, -0.176, 0.003, 0.011, -0.094, -0.047,
    0.612, -0.071, -0.177, -0.084, -0.024, 0.228, 0.064, -0.142, -0.15, -0.003, 0.593, -0.142, -0.575, 0.039,
    -0.037, -0.072, -0.057, 1.518, -0.203, 0.14, 0.09, -0.021, 0.632, -0.138, -0.271, 0.8, -0.128, -0.619,
    -0.886, 0.634, 0.138, -0.2,
  ],
  [
    -0.081, -0.145, -0.193, -0.019, 0.558, -0.057, -0.036, 0.197, 0.09, 0.158, 0.072, 0.13, -0.164, 0.133,
    -0.06, 0.578, -0.118, 0.11, -0.134, 0.162, 0.349, 0.116, 0.176, -0.191, 0.119, 0.678, -0.025, -0.569,
    0.243, 0.122, 0.77, 0.113, 0.178, 0.311, 0.05, 0.226, 0.162, 0.013, -0.209, 0.017, 0.271, -0.182, -0.023,
    -1.927, 0.261, -0.13,
  ],
  [
    -0.572, -0.116, 0.081, -0.046, -0.042, 0.143, -0.367, -0.089, 0.138, -0.006, 0.298, -0.046, 0.043, 0.124,
    0.091, -0.035, 0.489, -0.144, 0.145, 0, 0.026, 0.505, 0.24, 0.206, 0.006, -0.11, 0.439, -0.007, -0.124,
    -0.009, 0.166, -0.297, 0.107, -0.154, 0.191, 0.182, -0.612, -0.194, 0.202, 0.014, -0.024, 0.103, 0.54,
    0.131, -0.265, 0.189,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05172,
  lines: `a:!	*/6D~
a:#	BB.K}
a:$	^IG3T
a:%	M@V1U
a:.	L?EOi
a::	9:NKi
a:;	I9UIT
a:?	~91;8
a:a	CBU:a
a:aa	FLFLb
a:aan	:IMYQ
a:ab	i3N5@
a:abbuchen	>IJKd
a:abgebucht	@^JLF
a:about	=C]DU
a:abzug	oKBE1
a:accept	fLGE@
a:acces	cM;EJ
a:ach	2?KLm
a:acros	=M@Hj
a:action	Q>>XT
a:actual	HKIFd
a:add	dJSD?
a:added	LF9B]
a:addres	IHaAE
a:adjust	BOKNb
a:adjustment	BGIKb
a:adult	ENCHa
a:advance	[I5EU
a:af	]_9?A
a:affect	:MDLf
a:afresh	FMeF9
a:after	LEkH9
a:afterward	==a6Q
a:again	A>I*g
a:against	QJ?VM
a:agency	iJU@6
a:agre	N?TGR
a:agreement	EFY>V
a:ahead	+_G=[
a:al	7LIEh
a:all	:9G<l
a:alle	7E2cH
a:allergi	BOFe;
a:allow	ME'=v
a:along	IJ<Ad
a:already	3D)7}
a:als	9KCFl
a:also	aMCX;
a:altri	@H>@d
a:alway	iLD?8
a:am	&@XRa
a:amazon	CLKMc
a:among	FO=Ld
a:amount	m@:>?
a:an	T=[S=
a:annual	?IAEl
a:another	7>uP4
a:answer	?M@Cf
a:any	O>YJK
a:anyone	dNB@@
a:anyth	B>R?a
a:appear	EK@Ga
a:appli	FL@=e
a:application	NJQe:
a:apply	(EoCC
a:appointment	=NJ[Z
a:approv	6B2?r
a:april	?MBLc
a:are	A;[^G
a:aren't	=N>@e
a:arrear	RaLK>
a:as	T<JSN
a:ash	LON=d
a:asked	;Ca?R
a:assessment	=MZHS
a:assistance	aOJM?
a:at	;?MV^
a:atm	BHHIg
a:attend	[OE7V
a:au	VCH5Z
a:auction	aM=Z6
a:auf	S9+.c
a:auntie	9B?bK
a:aus	3<TNW
a:authority	DKgI=
a:auto	;LOIX
a:automatic	@OJMb
a:avoid	NCdY<
a:award	AOGLa
a:away	=HIHg
a:b	O>D;X
a:baby	BG<Aa
a:back	G=FUX
a:badge	VE<CW
a:bag	THX:N
a:balance	>2K>n
a:band	aJA3R
a:bank	RM:*]
a:base	=J?Jf
a:batch	;B8;n
a:be	V@PLK
a:bear	9K7>l
a:because	8UaJR
a:become	4L_@M
a:been	;>;=s
a:beer	BMGLd
a:before	N?_4O
a:beforehand	ZNVM>
a:began	aJFMD
a:begin	HCg_1
a:beginn	9@EKi
a:beglichen	@NAEg
a:bei	a8HIF
a:being	d?^<5
a:beitrag	:HJKh
a:belastung	GIKJb
a:below	dNB?A
a:berlin	EJFBa
a:beschlossen	KNCMa
a:betalen	DN?Fe
a:betrag	QFD_@
a:between	HH9Oa
a:beyond	BOiD7
a:bezahlt	?LDFa
a:bij	7E6Y^
a:bike	P@IGZ
a:bill	?AUYP
a:birthday	?L]>U
a:bis	XA%7c
a:black	>FB[R
a:bles	^^8B=
a:blue	_JB9J
a:board	7JA>m
a:bond	9Ma>R
a:bonu	;L8Jh
a:book	R?Xa>
a:borrow	FM;Ia
a:both	@Hbb4
a:box	,_QZR
a:branch	LLR>X
a:bras	GKIAb
a:break	HICAb
a:breakdown	ENkJ5
a:bridge	@ICJf
a:bring	M7DD[
a:burst	DJCLc
a:bus	EKDFa
a:buse	FM@Ic
a:busines	fJCB?
a:but	IH.6u
a:buy	<EW9Q
a:by	8NG.s
a:c	%=C'x
a:ca	ALELd
a:cake	bNMH@
a:call	K>@6b
a:came	.L??y
a:can	DCaPH
a:can't	[EU_4
a:cancel	aE@WB
a:cancell	(<I7q
a:cannot	>KaDF
a:captain's	aMKI@
a:card	aHV*C
a:care	6L^BM
a:caretaker	DN>Jd
a:carri	8JWaB
a:carry	6IdTF
a:cash	K9*-h
a:ce	@H<@i
a:centre	;HE<i
a:chang	?E^5Y
a:change	U=?DY
a:channel	CJbL@
a:chapel	FOKKa
a:charg	7b^6I
a:charge	[.a+C
a:charity	5M@hA
a:chat	9OLDi
a:check	TB@IX
a:cheer	6@@>n
a:chequ	^C?[<
a:chf	>KCHi
a:chp	@JEFe
a:christma	OF?5c
a:chèque	dF<:A
a:ci	;]HFV
a:city	>JEIe
a:claim	3BnG<
a:clas	7G>YV
a:clause	aM:F^
a:clean	aN;GT
a:clear	QI9@Y
a:client	aLY;?
a:clinic	=L59p
a:clos	7B?Yd
a:close	ZL3/e
a:clubhouse	;MK^H
a:coach	C@5T[
a:code	2CSXW
a:collect	P^O;L
a:collection	SE8SR
a:colour	;F_;T
a:com	HNCLd
a:combo	GLFIa
a:come	R:LYK
a:coming	_HUh)
a:commission	=KAKd
a:communication	_MIH@
a:community	=EF>e
a:company	>KDOc
a:complete	;L@QW
a:completion	DNaNA
a:compte	Jd?;A
a:concert	HKBEb
a:condition	FOCGb
a:confirm	aMFEE
a:consult	AJBHa
a:contact	5K1?w
a:content	aKBGG
a:continue	?MaMD
a:contract	4Hm9:
a:corner	HM>Jc
a:cost	UHG4V
a:could	8I:<q
a:count	SJ6aH
a:counter	_LZG=
a:county	4HT=a
a:course	=Kab7
a:court	WE2TN
a:courthouse	OPDJa
a:courtroom	>NCDi
a:cover	PBZ3J
a:coverage	@NfD?
a:cr	68HGn
a:credit	(:[Fd
a:cross	=L@Ef
a:crown	ALCJf
a:cuenta	]?A9J
a:current	;M9Mm
a:currently	LN:Ki
a:customer	<K@Be
a:cut	cJ3EM
a:cylinder	XL=A[
a:d	BK=Ig
a:daily	7M@ag
a:damit	<L<Rc
a:danach	NHc:8
a:dann	dC>=@
a:das	gBR::
a:dass	]LWD<
a:date	YEW@I
a:days	?9KPa
a:de	2G3ag
a:dead	;HgL?
a:deadline	GJB?a
a:debit	/i04R
a:debt	aNJ_5
a:december	:G>Gh
a:deductible	>LYHP
a:del	aFO7J
a:delay	;J<Ih
a:delet	8K_I[
a:delight	GOJJa
a:deliver	YKV[;
a:delivery	[G:9W
a:dem	^C72P
a:den	Z=:PM
a:dental	>NcJ@
a:dep	EKIGa
a:deposit	ACN<b
a:der	S%.Ha
a:design	@JFEd
a:desk	KEa9G
a:destroy	@LMf6
a:detail	IJH;]
a:did	8L4?q
a:die	1?L;m
a:direct	/l5@E
a:discharg	ALLKa
a:disconnection	aNMK?
a:disregard	4NEIk
a:doctor	CLZ[@
a:document	BK:ZV
a:does	KJf;L
a:dog	GJEGa
a:don't	S@JQM
a:done	<BSSS
a:door	<E<6p
a:dr	e92BF
a:drink	?H?>i
a:driv	NK^5K
a:drive	EF^8P
a:driver	eK@?@
a:droit	<HF@g
a:drop	EJ>:h
a:dropp	aL>HJ
a:dry	4EF9i
a:du	QJP;W
a:dublin	INFEd
a:due	aB4/W
a:dues	UD@>S
a:duty	?OJKd
a:dwarka	FKJKa
a:día	]La@<
a:e	:</Pl
a:each	aVECD
a:early	3FQ]O
a:easter	WM=:W
a:een	,<JXV
a:effect	EM@Ke
a:eft	bMLM?
a:ein	WbD8H
a:eine	6EJZR
a:einen	;LTE^
a:eingeht	gH@>:
a:eingezogen	V]8A?
a:el	Q@&E^
a:electric	EOHJa
a:electricity	CKEJd
a:electronic	9I<aK
a:else	ZHQV:
a:email	?LWaG
a:emergency	<B;Ho
a:employee	FICFb
a:empty	@LgAH
a:en	R/RQI
a:enclos	5FQNW
a:end	CH_;K
a:endet	8LCEl
a:ending	A8NJa
a:endorsement	GNFNa
a:ends	/FRJX
a:enjoy	CI<?f
a:enough	PWD>P
a:enter	fM?D?
a:entfällt	:AEaP
a:entre	@MD=g
a:entri	:FXFP
a:entry	:J<Bk
a:envelope	WJ_[1
a:equal	bKLL?
a:er	?HQ6a
a:erhalten	8GYBS
a:error	7L9Cn
a:es	?HUAX
a:est	,B-5z
a:estimat	KL;Hh
a:et	[?Z"K
a:eur	TA4[K
a:euro	bG>AC
a:even	<DChE
a:ever	LG36f
a:every	=hF<I
a:everybody	.KZHh
a:everyone	>JBGg
a:everyth	CH9Dd
a:exam	^MWC>
a:example	%A;6~
a:exception	pM@^+
a:execution	ENJMa
a:exit	9BaFO
a:expect	[EH?R
a:expir	<Im;9
a:expiry	8LCJi
a:extend	>MfF=
a:extension	<NZk0
a:extra	[H=8W
a:f	/<AHi
a:fail	aDSK:
a:fall	RHa?E
a:family	SBY[<
a:fancy	6IbBL
a:fare	jJ0BB
a:faute	WMGa;
a:feb	ILIDa
a:fee	@V@?b
a:fees	,DW=e
a:female	??=?e
a:fetch	:NTBa
a:fifty	=L=Ik
a:file	k@M+C
a:final	:Eb9L
a:find	aFC9L
a:fine	iG5?@
a:finish	3J8Dr
a:fire	CH@>b
a:first	>a>Ga
a:fish	?I>Y^
a:fitt	7NGGg
a:five	3MPHb
a:flat	OJ@WP
a:floor	IE=YR
a:fob	7MdHC
a:follow	QCS2U
a:for	EEACi
a:forfeit	ULb<6
a:forget	bMKCD
a:form	2FI_O
a:forward	<E>@l
a:found	WIO=N
a:four	8H9@r
a:free	"9=M~
a:fresh	@McEA
a:fri	ZK_:@
a:friend	5JN]N
a:full	JYOb=
a:fully	@KEIb
a:further	a>V8P
a:fällig	i<VZ*
a:g	8H6?m
a:gal	FKFHe
a:gap	[N;VP
a:garanti	aLG=D
a:gas	bIAAM
a:gate	LBO5Z
a:gb	<BR<Y
a:gebühr	GMCFb
a:general	CMDEc
a:geschlossen	FM<Eh
a:get	9AD>n
a:gets	;LY@a
a:getyourguide	EJFBa
a:gift	3G>>r
a:giro	eIKL<
a:give	:CcEU
a:given	.H]UU
a:glas	JH:>a
a:goes	U>Me9
a:going	aDUA@
a:gold	=L[BM
a:gone	0FWbC
a:got	HG8VX
a:grab	YMG;T
a:gracia	SD9=Y
a:grade	<H=aZ
a:grant	INAKc
a:green	=G^:T
a:ground	?NFX]
a:guarantee	?LRGU
a:gültigkeit	GIbI?
a:h	*9HYZ
a:ha	7J7?j
a:haben	3D1>r
a:half	VB2PS
a:hall	C@4_P
a:hand	ZHW<C
a:happen	QG:6a
a:has	J>5Ck
a:hasta	?J7Ai
a:hate	XLaI;
a:have	g<NN;
a:having	UL:A_
a:hcp	GLFIa
a:he	>JFU]
a:hear	AKa:M
a:held	<MJJd
a:help	aMCJA
a:hence	?KLGa
a:her	_IGV?
a:here	CHN2c
a:het	8G[aA
a:high	DMJGb
a:him	9K?Jl
a:hire	4GP?]
a:his	]J4<W
a:hold	@F-Za
a:home	R@GWN
a:hope	HG6>i
a:hospital	6K>dE
a:hotel	aLE?G
a:hour	1F[_J
a:house	5JP?a
a:how	_G9QE
a:hrs	TC/7e
a:html	LLJAb
a:hut	LMGa@
a:höhe	8GLJk
a:i	cEHO>
a:i'll	bH26S
a:i'm	dFP4B
a:i've	NN;Ib
a:ich	TI>QQ
a:id	=JY?T
a:if	a?QP>
a:ignore	aK;FO
a:ihnen	AMCIc
a:ihr	A=TGZ
a:ihrem	MY=PK
a:il	U?IXE
a:im	OU5[G
a:importe	a8FEL
a:inc	EMGLh
a:incl	RHV@I
a:includ	0Ia<O
a:include	ENJBc
a:income	:HMBa
a:increase	kMLL7
a:instalment	aGJMB
a:instead	V<4PT
a:insur	@KnF4
a:insurance	X8Q?N
a:interest	WDd6D
a:into	TKm66
a:invitation	>MFEe
a:invoice	XI?BS
a:is	AEK=h
a:isn't	,Ha8a
a:issu	EMaIF
a:issue	bO@P<
a:ist	4?BQg
a:it	8;a[M
a:it'll	@MBXa
a:its	]FO5N
a:j	?JGIg
a:jan	:I@Dl
a:january	FMB:i
a:je	^AT5C
a:joan	9MKFg
a:job	ANZ<Y
a:join	;H9>l
a:just	-CY:U
a:k	NG;?_
a:keep	[:S@J
a:key	<DRJS
a:kg	BJFFc
a:kinderen	?J=TZ
a:kitchen	GJ@Bd
a:km	8ACS[
a:knee	DNFHb
a:konto	NR7:Y
a:kontostand	<FAEc
a:kwh	1AMCc
a:können	ZG@8R
a:kündigen	UM^?;
a:kündigung	CHZ]6
a:l	<ES>a
a:l'amende	c@;2V
a:la	]P/VA
a:land	6IBEm
a:landlord	eEXE9
a:lange	:Mf:A
a:las	UFR3O
a:last	[<->e
a:lastschrift	2mCF5
a:late	]=7LK
a:later	]Fa:@
a:lawn	XN@JY
a:le	S[8<R
a:lease	<E]AJ
a:leav	QDG8X
a:leave	^BT2L
a:left	"B]SW
a:less	0KZCb
a:lesson	8H@Jh
a:letter	TFL3U
a:level	IKKHa
a:levy	@JFMd
a:library	fI?;E
a:licence	YHY?A
a:licens	8649m
a:life	8A:Al
a:lift	>JGR^
a:light	7]>AY
a:like	2BaN[
a:lindqvist	DKiF9
a:line	LKZ6S
a:link	-HQ@p
a:lisbon	FMFDe
a:list	aES'K
a:litr	GMJDb
a:little	aL@AL
a:live	SI5<a
a:loan	@JEJf
a:local	aIRFB
a:lock	YGd;8
a:lodge	7CV<^
a:long	[L6@a
a:longer	BCo7=
a:look	?JY3X
a:lose	QKc=7
a:lost	DFr+3
a:lot	7I=Kg
a:love	XI@@V
a:lovely	BM;Gf
a:ltd	;@LJj
a:lunch	>JE?j
a:m	%?NT_
a:made	XD:6X
a:mail	=OG:l
a:main	INHFa
a:maine	UMC=P
a:maintenance	=K[JI
a:make	fTTV-
a:maken	cKGA:
a:male	>>6>i
a:man	]L=;W
a:manor	@LKDc
a:mar	;HAFi
a:marri	?@9@e
a:mate	U>NBP
a:matter	kL9?<
a:maturity	>MKaQ
a:may	R@<?a
a:mean	aL?BH
a:meer	AGa>J
a:mehr	>KJEc
a:member	REO;P
a:mend	>HaHJ
a:menu	FM?Ic
a:meridian	aMaI9
a:met	DGV:[
a:mile	>F@>k
a:min	YAA@U
a:mind	7CXXM
a:minorée	?MLMc
a:minut	?KL7i
a:mit	=,JNe
a:mon	OEY(R
a:monatlich	@L]KG
a:monday	JL?@c
a:more	JAZ6P
a:morn	IE:8b
a:mortgage	TAbAA
a:move	'F^1T
a:moved	WMK7Z
a:mr	0CS7h
a:mrs	KGW?N
a:ms	6@;8m
a:mum	^LC<J
a:must	PBa@?
a:my	UD72]
a:möglich	?K6bM
a:n	b?&:Q
a:naar	6I<g?
a:name	8Jf.R
a:named	QFP8W
a:nd	=H@bF
a:ne	UM^H8
a:need	62Z]O
a:neighbour	JOJEa
a:new	H@Y-W
a:next	AAZbD
a:nicht	0CZWS
a:niet	.B_0Y
a:night	,ES7b
a:nil	"F=<~
a:nine	@KTUR
a:no	C)SIa
a:noch	eI?L?
a:non	=E@>h
a:none	=A];M
a:noon	"@G[c
a:northbound	?KHKf
a:not	R6X>P
a:noth	03KMn
a:notice	hI^=4
a:now	Y@=-Y
a:number	ZBX0K
a:o	[H8=V
a:o'clock	T@:7Y
a:oder	fF=4E
a:of	Q<OOP
a:off	H3R?[
a:offert	HLDHa
a:office	];G:T
a:officer	>NIJd
a:ohne	bET=>
a:old	,@^7U
a:om	NF[6K
a:on	iCIDD
a:one	A7NKa
a:ones	?IAXZ
a:online	WEI/Y
a:only	N=D]L
a:ons	:H<_O
a:ontvangen	;H?Di
a:onward	WGCaB
a:op	F;a'[
a:open	h66)N
a:option	4JRBi
a:or	cFaa"
a:ordinary	?JaKJ
a:original	<JPPW
a:ort	DHHHd
a:other	cHHQ=
a:otherwise	[@XZ.
a:ou	aJF?F
a:our	JAW)X
a:out	V@;gF
a:outside	aH;XB
a:outstand	7D<Fh
a:over	H@DT]
a:overdraft	EKCKd
a:overleaf	OL@<_
a:own	UHV@K
a:owner	2Ec>P
a:p	@C-aT
a:pack	;I<Fj
a:page	S>5:]
a:paid	:9"E}
a:paint	>LB^O
a:pancak	HMICb
a:paper	mF:5E
a:par	8]R4X
a:parent	5J?cJ
a:park	HI:^L
a:part	#HTeD
a:pas	aGADI
a:passport	KC?3g
a:paws	V<KOP
a:pay	q:%FE
a:payer	]Z<3P
a:paying	>NDUa
a:payment	^/HUI
a:paynow	CKFMb
a:penalti	TMC_<
a:penalty	[H:;P
a:penny	dMDJD
a:pension	=L=]a
a:per	?i&2]
a:permission	9Mt>-
a:permitt	CFG;d
a:pet	a@OJA
a:ph	GMIKa
a:phone	S?aM=
a:photo	=JcFD
a:pick	=Kb?I
a:pin	EJAJb
a:pipe	DJ?Kf
a:place	_J6LO
a:plan	Q;bH>
a:plann	>JF_L
a:platinum	DNBLb
a:play	KLcAD
a:plaza	YG;>U
a:please	f<B]9
a:pls	m<CZ+
a:plus	h6P9<
a:pm	2A6Ze
a:point	:J[BU
a:policy	:JfNB
a:pool	ELY]@
a:por	_D?<H
a:port	?I;Cg
a:pound	8NHHj
a:pour	=UQUQ
a:pp	AIOJc
a:pr	@LE8n
a:prei	BKL<a
a:premium	I?NA[
a:present	Q@A?a
a:pric	?L5Bk
a:price	7@e:R
a:print	;FX8W
a:prix	BHIDa
a:pro	ILFDc
a:proceeding	fOEC?
a:promise	=MDKe
a:property	WCcCB
a:provid	5H?@m
a:pub	BOHDd
a:public	cK>CD
a:pump	<J<Eg
a:pupil	TM=@Y
a:purchase	0aAAa
a:pursuant	ELbM?
a:qualify	aL=@X
a:questrade	CLJMd
a:quoi	WMGa;
a:quot	dNIEA
a:quote	INBJa
a:r	TeK8?
a:rabi	JMFaB
a:rahul	LLJAb
a:rail	FIIOb
a:rain	EL><d
a:rate	XE^E?
a:rather	ZG_6G
a:re	Q@IDT
a:reach	3Ka6a
a:read	EI=Sc
a:ready	dMCDC
a:reapply	BLo@0
a:reason	BKCLa
a:receipt	KD3bH
a:receiv	5>ACr
a:receive	?JeEB
a:reception	FJG@_
a:recharge	]GdJ3
a:record	CJ@Bi
a:red	5@;9o
a:refund	:CPAb
a:register	<D^ZB
a:rehearsal	AKBDb
a:reken	QZ=BM
a:releas	^I7DS
a:release	YC?CU
a:remain	h<T=9
a:remov	CN_=I
a:renew	#Bv48
a:renewal	?JjF5
a:rent	aAVR<
a:reopen	6OLGn
a:repaid	AMJKa
a:repair	<KP?Y
a:replac	=IXBR
a:report	=HV<a
a:request	AMCJe
a:requir	:>:aP
a:requirement	DNGKa
a:resident	GODNa
a:rest	aF7c1
a:result	_CS6D
a:return	B@JBc
a:review	aK@AM
a:revis	ANBKd
a:rewe	HLILa
a:ring	RF:,l
a:rise	YN>DZ
a:rm	FNH:j
a:road	GHJ;b
a:room	9A8a[
a:root	LJL?f
a:rover	?GY;Z
a:rs	_H,>S
a:run	BIAh?
a:s	CET@V
a:safe	CNALb
a:safely	HL?Ic
a:said	0I85{
a:salary	7D@Gp
a:sale	RH?;[
a:same	QDD=Y
a:saturday	:L:aV
a:save	9I8<j
a:says	YH7=a
a:school	IGSk3
a:schriftlich	>JOa=
a:schrijven	6a;AO
a:se	6^DGP
a:season	<L;Ej
a:seat	TB@XK
a:seattle	ADGHa
a:second	UCC=T
a:security	GNg[4
a:seen	BL@Ta
a:sein	aJ]>;
a:seine	GIbI?
a:sell	VOaI:
a:sender	GK@UW
a:sense	GONa@
a:sent	BF7Rb
a:sera	aW[01
a:seront	WJ@WE
a:serv	:JaZ>
a:service	;BaFK
a:session	AJU?T
a:settl	1F?:n
a:settle	]HE?K
a:seven	8JDEg
a:sgd	]H9CI
a:shall	_IIT:
a:shar	]MEa;
a:sharma	LLJAb
a:sharp	JNBAg
a:she	cFa36
a:she'd	MO]@H
a:she'll	WNCX>
a:sho	GJFFa
a:shop	WG]Z4
a:short	8K;^]
a:show	@C87p
a:shown	QJ<>_
a:shut	6G_;I
a:side	XL;DR
a:sie	QBl/8
a:signature	A?3ba
a:silver	7JXCQ
a:singapore	EMDEa
a:single	>=;?f
a:sister	:D4An
a:sit	gJEC@
a:site	<LZCN
a:size	DL@Ff
a:skonto	kNKK5
a:slot	XK>HX
a:smt	LO@Na
a:so	F@?^[
a:sofa	=L;ZU
a:sold	YL7a=
a:some	@MIFa
a:somebody	XMJZ7
a:someone	LK=^J
a:somme	QZE=J
a:soon	4FC?d
a:sooner	8LH;j
a:sorry	TJ<AX
a:sort	ZKU6I
a:space	>MGaW
a:specialist	MLBGb
a:speed	PM;La
a:sport	GOYd;
a:spring	3I=>m
a:st	7I@?n
a:staff	;I8?k
a:stamp	LE6Q[
a:stand	d>a35
a:standard	<J^CN
a:start	_=KCL
a:stat	=M[ZD
a:state	7NDGk
a:statement	>H<Ak
a:station	TLS=Q
a:statt	>HDBg
a:statu	9?W4Y
a:still	>EfBK
a:stock	=JA;j
a:stopp	7<Db]
a:storage	YFY?D
a:store	YI=JN
a:storniert	BIHIa
a:straight	QNJ>b
a:straße	DGBEd
a:street	;I5;s
a:student	>J@Dd
a:su	8J4aS
a:subject	<L7Cp
a:subscription	?MbJC
a:suit	mJ9=8
a:sum	q@0>6
a:summer	EK8aY
a:sun	>MAAn
a:sunday	AHCAe
a:supply	YM;Ga
a:support	@JEHc
a:sur	Ad@;K
a:surgery	AL??e
a:surveyor	HJ<Gf
a:suspend	hMAF8
a:suspendu	ZLG:L
a:system	cNABD
a:t	6A.9s
a:ta	WL?NM
a:tablet	9GJHa
a:take	F>UUM
a:taken	E.CSi
a:taking	iC=C>
a:talk	GNeJ<
a:tank	EN?f;
a:tax	@BGKd
a:taxpayer	FNDGa
a:te	TB3OP
a:tea	S?:8a
a:team	:IKF_
a:ten	RHB:[
a:tenth	FOLHa
a:terminant	@_IKD
a:terminat	EMCNa
a:terminate	@NENc
a:test	HJ[W@
a:text	;JSEZ
a:th	];F>N
a:than	PGb8D
a:thank	K=.4i
a:that	R@lM3
a:that's	aA1LK
a:the	a>JGO
a:their	aIT8F
a:then	]EnD-
a:there's	AE<aX
a:thereafter	Ra^I5
a:therm	CIFJe
a:they	OG@aO
a:they'll	>Ka8Q
a:they're	1LSB^
a:think	<O_JP
a:third	>M@Jj
a:this	N4P"_
a:those	pN>I0
a:three	:=I7i
a:through	<E"9~
a:throw	@KGBf
a:thru	GKJFd
a:thursday	IKB5i
a:ticket	TAF2^
a:tijd	?Je??
a:till	"EDgR
a:time	R:V;R
a:timer	;HCGe
a:title	ZLGa<
a:today	7I=Fn
a:together	DeFAJ
a:toll	CLBGd
a:top	];T9I
a:tot	@I8@q
a:total	Z<I8Q
a:tout	8F8T_
a:town	BIF:f
a:train	<EB?e
a:tran	^J]H;
a:transfer	5GHFq
a:travel	=N3cJ
a:trust	9K<Fk
a:tuition	EMHIc
a:turn	6BLCk
a:tussen	<IBaK
a:tv	BL>Jc
a:twelve	=JH?f
a:two	"9B[a
a:type	ILHMa
a:u	J?S(a
a:uhr	J<&La
a:um	;HC>h
a:un	>aa;B
a:una	>MK?f
a:und	^?H-P
a:under	PEX7P
a:une	HN@Hd
a:unit	L@Z:P
a:unles	Z2~-"
a:uns	M=IAa
a:unten	bNNM=
a:unter	UMFZ>
a:until	VC"Kq
a:up	T?BFY
a:update	:I[G^
a:upi	7?[DR
a:upon	aK_G6
a:upstair	BNJ?g
a:us	Q:R"^
a:use	RF2Wa
a:used	>C_9T
a:using	TJ9g;
a:usted	1JXAa
a:usual	N>X>P
a:utc	:FN@]
a:uur	2G<YT
a:uw	XZ.8K
a:vaccine	EJDHb
a:valable	IM6Ej
a:valid	<JNGa
a:value	DM5Mj
a:van	ZaT/>
a:variable	;MjL:
a:vat	@MDLc
a:vehicle	]BN<N
a:verifi	HMAJa
a:verlängert	CJP?X
a:very	[D?:W
a:via	PH>Da
a:vier	HN?UW
a:view	VLB@S
a:visa	%Z3>g
a:visit	=KSaD
a:void	4K;Fo
a:vollständig	BMABf
a:vom	@NIaP
a:von	QS0L[
a:voor	4a5@V
a:vor	;IFCg
a:vos	OH?5]
a:vote	jOF?;
a:votre	dO8O?
a:vous	Z@TO<
a:w	<K]CO
a:wage	^O>@a
a:wait	gJM8?
a:waiv	=MNHc
a:walk	;JV^K
a:want	WG?QO
a:war	7ZIL^
a:warden	BNdI>
a:warm	ILEc?
a:was	;CC6n
a:wasn't	@NFHf
a:water	;E9<q
a:way	VK8B]
a:we	J6JaR
a:we'd	WJO9M
a:we're	[D4<T
a:we've	@FD?g
a:weather	5BL9f
a:web	DO>He
a:wednesday	>M<4p
a:week	7WE-f
a:weekend	HNDBa
a:weekly	6GUEY
a:wegen	BJABb
a:weiter	?LFKd
a:welcome	EB,>r
a:well	GJ8=h
a:went	DMEJa
a:werden	7I?[[
a:were	;J/Cx
a:what	.Ed@S
a:whatever	;JXb6
a:when	Z;a1D
a:where	@OJ]P
a:whether	HL,eL
a:which	aEUE=
a:whichever	2FD2n
a:while	@L>Bk
a:white	:IGaW
a:who	kK6N<
a:whole	fJ@B>
a:why	<M7Wa
a:wieder	^?<CJ
a:wij	3a@BU
a:will	UJbJ>
a:window	lL7=B
a:winner	AMFFa
a:wiped	BMbCB
a:wir	E>S3]
a:wird	9A'Uj
a:wish	9JJK]
a:with	2IH_[
a:withdrawal	/DFGs
a:within	BJ<Ek
a:without	@A[SI
a:won't	D3hBI
a:word	ROI@a
a:wordt	>Lf=<
a:work	3WOM]
a:worth	>LDBl
a:would	mET.:
a:write	+DO5o
a:wurde	DL=Jf
a:x	<@DEl
a:xx	@NKIc
a:y	TF*PU
a:year	::SHa
a:year's	]M[D?
a:yet	qHYH+
a:you	9?dLU
a:you'll	6BqU;
a:you're	G@PIV
a:you've	X?L8O
a:zahlen	@KEDb
a:zapato	@OHb@
a:ze	AMCaB
a:zero	TG7Da
a:zijn	X=N[:
a:zu	U?+6[
a:zum	>HF8d
a:zurück	6J?eK
a:{x}	GB"C~
a:£	Oe@*N
a:à	EM.Bi
a:été	9H@Gk
a:über	@KKGc
a:überwiesen	CIFLa
a:€	oQC2:
a:₹	EDaID
a:⏎	_?P-N
aa:! !	7A:Vb
aa:# #	"??Qx
aa:# $	=39>o
aa:# %	Z?U6K
aa:# .	T:8gI
aa:# :	"?U]a
aa:# ;	KNGJa
aa:# a	H8[MJ
aa:# am	%@aTW
aa:# and	LD8K_
aa:# at	5K=[S
aa:# b	6G8Em
aa:# bis	aIHDC
aa:# by	Yb;C:
aa:# c	:EPEZ
aa:# cr	68HGm
aa:# day	?JaGB
aa:# days	H:H@d
aa:# de	EMHKb
aa:# direct	DaJM@
aa:# done	.HMNs
aa:# dr	WDC9U
aa:# dwarka	GKJLa
aa:# e	<DHKh
aa:# each	d@_A1
aa:# en	<IBaK
aa:# eur	^I57R
aa:# euro	bI@BB
aa:# f	8AOQY
aa:# for	aB4d4
aa:# from	XH:BT
aa:# gal	FKFHe
aa:# gb	<BR<Y
aa:# h	"8"aa
aa:# hour	@LWKQ
aa:# hrs	FC09l
aa:# im	aIEHD
aa:# in	l?8Y2
aa:# is	SE=@X
aa:# kg	BJFFc
aa:# km	=EIUS
aa:# kwh	;G3Es
aa:# l	ELFLe
aa:# litr	GMJDb
aa:# m	AHC<o
aa:# mile	FJA>f
aa:# month	aD;@P
aa:# n	EG9Bg
aa:# nd	=HBZQ
aa:# new	aNHKA
aa:# no	GOLf<
aa:# o'clock	aH@<J
aa:# of	V>9:X
aa:# off	?NDDg
aa:# on	W<HIO
aa:# open	o>AB5
aa:# or	;MH[V
aa:# p	9F3^S
aa:# page	AMLNa
aa:# paid	">HG~
aa:# per	TDB;U
aa:# ph	GMIKa
aa:# please	DOJFc
aa:# plus	cJ?LA
aa:# pm	3@7Zc
aa:# pp	AIOJc
aa:# pr	@LE8m
aa:# r	FBGJa
aa:# receiv	4BJKn
aa:# return	EKKGc
aa:# seat	HMFb@
aa:# service	>KYIK
aa:# sho	GJFFa
aa:# slip	KNGHa
aa:# th	aKKDD
aa:# the	DOILb
aa:# then	[=9b@
aa:# therm	CIFJe
aa:# till	+H4dU
aa:# to	6@#Lq
aa:# toward	aLHIC
aa:# u	CLGJa
aa:# uhr	M=)N]
aa:# utc	:FN@]
aa:# uur	5G?6m
aa:# was	CMKLb
aa:# will	bE3a;
aa:# with	AK<^K
aa:# x	BIFEf
aa:# year	AGc;E
aa:# you	4KTI[
aa:# {x}	E:8Cd
aa:# £	4CCGr
aa:# €	tR<"4
aa:# ⏎	aS,7Q
aa:$ #	[K87X
aa:% #	4HBJm
aa:% .	=M>Lj
aa:% of	GO=Jg
aa:% p	aNILD
aa:% skonto	kNKK5
aa:. #	Q@KFU
aa:. $	ZIE@L
aa:. after	^NnG,
aa:. ask	9JP>^
aa:. bles	M_<EM
aa:. come	>MaHL
aa:. don't	:NCCh
aa:. if	CMQ<a
aa:. ignore	lMKJ3
aa:. it	>Ma@O
aa:. no	Q9E=a
aa:. pay	bN=GA
aa:. please	;Lb;O
aa:. renew	ELbH;
aa:. see	@NQAZ
aa:. sum	_G?EF
aa:. thank	]E@JM
aa:. this	eG?I@
aa:. we	;L>Dk
aa:. you	L@=)i
aa:. your	I>L;[
aa:. £	/KBMr
aa:: #	A>OSY
aa:: $	dBO:@
aa:: a	=GW@T
aa:: cancell	>H>Be
aa:: it	HOHHb
aa:: no	[I?<Q
aa:: none	AFeH:
aa:: pass	CGBDa
aa:: {x}	lH8[7
aa:: £	GCE@e
aa:; after	JMQ[8
aa:; from	IKL>W
aa:; if	LN_:J
aa:; it's	AN9]X
aa:; no	5J:Dj
aa:; otherwise	aN[;6
aa:; pay	aN=LI
aa:; please	XMM@N
aa:; the	XGT<J
aa:; we	:M6[b
aa:; we'll	5HP9i
aa:; you	=GY6Y
aa:; your	JH>@]
aa:? #	:MILh
aa:a #	SC04a
aa:a .	PIQ8V
aa:a collection	hK?F;
aa:a day	aMN_.
aa:a free	8JAIf
aa:a las	WGT6L
aa:a m	;HZIN
aa:a month	h9d>/
aa:a new	BCl5>
aa:a penalty	aOKHA
aa:a period	IN8Oh
aa:a week	1B6As
aa:a year	IL=Ld
aa:a été	<MHMf
aa:ab #	9LECp
aa:ab .	h8^A1
aa:acces to	eNAG>
aa:account :	7?=>m
aa:account ending	9CMOj
aa:account goes	eOIA@
aa:account is	9aECU
aa:ach deposit	8HKMe
aa:added no	9I@Gc
aa:af .	dD=BI
aa:after #	KD9>a
aa:after due	iOLJ7
aa:after that	JF]T=
aa:after the	cJ_G4
aa:after which	MJ^5L
aa:after you	=G=Ii
aa:after {x}	]K@JK
aa:again .	.E4:w
aa:agre .	P@=JY
aa:ahead .	:CXEa
aa:ahead of	?OMNb
aa:al {x}	7LIEh
aa:all #	BOaMB
aa:all day	CN?Fd
aa:all paid	?G8Fi
aa:allow .	GL=Ff
aa:alway .	iLD?8
aa:am #	TH4;^
aa:am $	IMj@7
aa:am .	/G.o>
aa:am at	IO@Lf
aa:am policy	JNbJ?
aa:am to	EL>2v
aa:am {x}	4L;Fr
aa:amazon pay	DLMMa
aa:amount by	bONN?
aa:amount due	bOOO>
aa:an .	4JZ@X
aa:an end	@McL@
aa:and #	SD=ZI
aa:and a	5ESYP
aa:and again	CNEKa
aa:and all	=OMLd
aa:and are	<LZDa
aa:and bring	]LDT?
aa:and come	?NBMd
aa:and continue	IN8Oh
aa:and cost	CNENc
aa:and end	IM8Og
aa:and ending	GOANd
aa:and from	>NpN1
aa:and get	.J<<t
aa:and have	FM?aO
aa:and i'll	aK2;L
aa:and if	TKB<Z
aa:and is	XJ6=a
aa:and it's	CN8Fj
aa:and must	?NXBT
aa:and no	RGpE.
aa:and not	_Na?/
aa:and noth	XK]F<
aa:and open	@MFNc
aa:and our	4K8Ip
aa:and pay	FIB9a
aa:and reopen	DOMGb
aa:and save	@J@?c
aa:and so	eK^F6
aa:and that	:NJKb
aa:and the	hDN)G
aa:and then	6Eh_:
aa:and there's	NM:aD
aa:and we'll	J<,Pd
aa:and we've	9J=Gl
aa:and will	:Ia<Q
aa:and you	ABb(V
aa:and you're	DNS>a
aa:and your	H9Q@Y
aa:and {x}	SG@:a
aa:and £	iNNN7
aa:another year	EL^W>
aa:any branch	^OZC>
aa:apply .	ENGKa
aa:apply for	FNkL5
aa:are coming	DOCbA
aa:are given	9O^Z@
aa:are not	8M2Er
aa:are on	@N?=h
aa:are still	?NKFa
aa:are to	GN?Aa
aa:as a	EO7Ll
aa:as its	]KfH6
aa:as usual	_E>EI
aa:as you	=@(Pv
aa:as your	FN=Fd
aa:at #	%?J_Y
aa:at all	4MCAl
aa:at any	aL]=<
aa:at midnight	[LYK?
aa:at noon	7I;aY
aa:at the	W@OWA
aa:at £	BOHLa
aa:atm withdrawal	FKLKa
aa:au {x}	?G1@y
aa:auf das	aIE=G
aa:auf dem	cH>=C
aa:auf ihr	6ECJj
aa:auf ihrem	4KHHk
aa:aus .	5>VOT
aa:avoid a	SI=GT
aa:avoid disconnection	aOMMA
aa:away .	>JJPb
aa:back .	1K8_d
aa:back in	>KMU_
aa:back on	eG;6K
aa:back to	YHEa;
aa:balance #	0GCMs
aa:balance $	.=CLr
aa:balance brought	CJMKa
aa:balance carri	?MLMb
aa:balance £	@LNOb
aa:bank statement	BKBHe
aa:bank transfer	BLKEd
aa:base $	DLALa
aa:be $	9JDLg
aa:be asked	LMbFF
aa:be charg	/gW;B
aa:be clos	BNCf;
aa:be cover	9MMLZ
aa:be credit	@OKaM
aa:be empty	HOaNA
aa:be made	:LRC[
aa:be offer	BN]Q@
aa:be out	=MBDe
aa:be releas	MO?M]
aa:be sent	XM@EV
aa:be sold	ZM9a6
aa:be stopp	9L;dN
aa:be taken	L1RN_
aa:be £	8KIMj
aa:because of	7J8Fn
aa:because the	[Gg:5
aa:because you	9HUGa
aa:because your	9]VKM
aa:been cancell	=JJHb
aa:been waiv	@NNHa
aa:before .	VM6Ia
aa:before that	?MKF[
aa:before then	VKc=9
aa:before you	PKa]/
aa:before {x}	UN;D[
aa:begin .	KN:a<
aa:begin at	EOcH@
aa:beginn balance	9AFLg
aa:beglichen .	@NAEg
aa:bei der	_KFS?
aa:bei uns	W@O4P
aa:berlin de	EJFBa
aa:beschlossen .	KNCMa
aa:between #	SD6XM
aa:bij ons	:H<_O
aa:bill .	;N;Qc
aa:bis #	aIHDC
aa:bis {x}	FC(:v
aa:bles you	M_<EM
aa:board #	;KFBg
aa:book .	VF>>S
aa:borrow .	JNF>]
aa:both days	?Ja]8
aa:bring it	XNA?T
aa:bring the	^M@S?
aa:brought forward	AIJId
aa:burst pipe	EJCLa
aa:but your	?L?Hi
aa:by #	DNDDe
aa:by a	;LBZV
aa:by and	JMDKc
aa:by bank	@NLGd
aa:by direct	8g?LA
aa:by itself	@ONLY
aa:by phone	OJ=J_
aa:by the	%GL<p
aa:by then	qJSC(
aa:by visa	@HMOb
aa:by your	>NDLd
aa:by {x}	AEN'i
aa:c #	<MFEi
aa:c .	=J;Aj
aa:came in	<OONe
aa:can be	5JXYO
aa:can have	CN@]U
aa:can you	8NHIj
aa:can't come	>K7Rh
aa:cancell .	=OGKf
aa:cannot be	HO_I:
aa:card on	ENaOB
aa:card will	@aWEC
aa:carri forward	?MLMb
aa:carry on	?LUaC
aa:cash #	5AB;j
aa:cash to	WJ?CN
aa:chang .	OI;>a
aa:chang the	BLbK?
aa:charg .	7]];E
aa:charge .	bEMC?
aa:check #	:JKJj
aa:check out	ANJMd
aa:check the	ALDDd
aa:chf #	>KCHi
aa:city tax	@LEKb
aa:clos .	PJYc3
aa:clos balance	>LLNd
aa:code #	=KCaT
aa:code s	DMvL(
aa:colour :	;F_;T
aa:combo vaccine	GLFIa
aa:come and	?LRCY
aa:come first	<K@YY
aa:come off	cGMJ:
aa:come out	>MK_I
aa:come to	-IfEL
aa:come with	GMBFa
aa:coming back	BNaPC
aa:community centre	?HHEb
aa:compte se	@_IKD
aa:contact us	KOCNa
aa:content will	aOKL@
aa:continue for	IN8Oh
aa:could not	=NHJe
aa:cover by	:NHM^
aa:credit #	>CGHa
aa:cut off	JNALa
aa:d #	CK>Jf
aa:das unten	bNNM=
aa:date .	TK7@X
aa:date :	FMAKe
aa:date due	8OONi
aa:date subject	KNANa
aa:date {x}	aFb><
aa:day .	ZE<5]
aa:day and	cNJL>
aa:day for	5FS>^
aa:day of	0NYGl
aa:days before	XI=DQ
aa:de #	2V;Qa
aa:de la	^K@<L
aa:de quoi	WMGa;
aa:de visa	EJEHe
aa:dem konto	bKDE@
aa:deposit $	8HKMe
aa:desk for	YMZ?A
aa:did not	IO>Hc
aa:direct debit	3m;B:
aa:disconnection .	aOMMA
aa:do not	LJ4XS
aa:do noth	:K:;k
aa:do the	>KFaQ
aa:does not	9NgLO
aa:don't make	gKB^1
aa:done .	^NQ;C
aa:door #	IJLDa
aa:dr .	ELGCa
aa:due :	8OONi
aa:due date	aI?>M
aa:e #	HKDHe
aa:e m	<DHKh
aa:easter .	ZN?<T
aa:effective date	GL>Le
aa:ein .	Xa6<G
aa:eingegangen .	7LDJi
aa:eingeht .	gH@>:
aa:eingezogen .	V]8A?
aa:el {x}	fF6@F
aa:en #	Y>>[D
aa:enclos .	@HYFM
aa:end of	PLh=7
aa:end on	HM1Nn
aa:ending #	S@YMH
aa:ending balance	8IKOj
aa:ending {x}	EN5Mk
aa:ends .	3JR>U
aa:erhalten sie	<KaIJ
aa:et le	XMK=S
aa:eur #	2DFcI
aa:eur .	WM@IP
aa:even if	QO?_;
aa:exist .	<ONNd
aa:expir on	IOdN=
aa:expir {x}	KL?If
aa:expiration date	FM5Lk
aa:expiry date	CO>Ne
aa:expiry {x}	DOCOd
aa:f #	CJ=Ai
aa:fail .	aI=GJ
aa:fail which	ZKaM,
aa:fall away	4MVJc
aa:faute de	WMGa;
aa:fee #	8ILNi
aa:fee :	?G[GI
aa:fee for	:KHJh
aa:fee of	@NKLa
aa:final day	5G[?T
aa:find us	JNCJa
aa:first come	@MG[O
aa:first month	:MAHi
aa:first serv	@MG[O
aa:first three	@M?@e
aa:for #	CLHf=
aa:for $	l@3I8
aa:for .	:MFXd
aa:for a	;F]=a
aa:for another	9HS;X
aa:for christma	QI:Ac
aa:for delivery	?KEDa
aa:for free	@LB@f
aa:for good	;MHF_
aa:for next	dLVc.
aa:for one	aL;JP
aa:for sale	7LPEa
aa:for the	X9J'S
aa:for two	<M=Eh
aa:for you	BF^a4
aa:for your	P^73U
aa:for {x}	IOKaC
aa:forward #	5EFFm
aa:four week	DMLMa
aa:free .	1I4_Y
aa:from #	%=)cW
aa:from $	=M>Ig
aa:from the	J>g<A
aa:from then	FKW>N
aa:from your	7FMIb
aa:from {x}	BMaKG
aa:from £	CLBLi
aa:full .	9J;Lm
aa:further .	LOaM@
aa:fällig .	uA]:"
aa:gal #	GLKIa
aa:gap .	bOHF@
aa:geschlossen .	FM<Eh
aa:get a	7LE>j
aa:get the	5L7?p
aa:get your	AK>]K
aa:getyourguide ticket	EJFBa
aa:give it	4La[V
aa:give you	8HO7f
aa:go ahead	8a;?U
aa:go on	>JOST
aa:go to	PLPa@
aa:go up	EN=Le
aa:goes back	WHLX@
aa:goes from	6K9Gn
aa:goes to	iJ-a'
aa:goes up	<NILf
aa:gone .	9J<fO
aa:gracia .	SD9=Y
aa:gültigkeit .	GIbI?
aa:h #	(C6"~
aa:h .	:D:cF
aa:h à	JNL@c
aa:haben wir	>H<Fe
aa:hall .	9JB9q
aa:has been	)=C7}
aa:has come	>NRD]
aa:has to	bL^B5
aa:have a	WMG@V
aa:have been	TI3QY
aa:have not	aNZH=
aa:have paid	[N;HL
aa:have the	4J@cS
aa:have to	TIAe;
aa:have your	cJ5L@
aa:hcp combo	GLFIa
aa:holiday .	TI<GT
aa:home .	aI>X=
aa:hope to	;LFBe
aa:house is	>NOJW
aa:höhe von	8GLJk
aa:if it	CIZ9U
aa:if paid	cMIH>
aa:if that	aNBFC
aa:if you	XFMh0
aa:if you're	VI8HX
aa:if your	JNTa>
aa:ignore the	:NJNh
aa:ihr konto	6ECJj
aa:ihrem konto	V[@DE
aa:importe :	a8FEL
aa:in .	LGZZ<
aa:in a	]J9NI
aa:in by	OL=ZN
aa:in credit	;JBDg
aa:in der	0E8Ml
aa:in full	>CUAX
aa:in höhe	8GLJk
aa:in maine	UMC=P
aa:in on	<OONe
aa:in our	aJ@GD
aa:in the	%>PWa
aa:in your	bF,6T
aa:inc .	CMFLg
aa:incl .	RHV@I
aa:instead .	<JC;j
aa:instead of	jHLK7
aa:insurance #	_>XD>
aa:insurance payment	?CJJ^
aa:interest party	9I@Gc
aa:is #	bMDK@
aa:is cancell	>OIKe
aa:is coming	>N[a=
aa:is enclos	AKAId
aa:is for	WG?DW
aa:is gone	7IaTC
aa:is in	5GZ>]
aa:is lost	;Ml@5
aa:is no	<L:Ak
aa:is not	WK=>U
aa:is noth	CNALb
aa:is now	EJ=Cf
aa:is off	AN_?O
aa:is on	4H7?r
aa:is paid	?LEHf
aa:is the	aHVE:
aa:is void	;NFHe
aa:is your	iH==I
aa:is £	bIBKB
aa:issu on	LOfO;
aa:ist nicht	<FS]K
aa:it !	hMLH9
aa:it .	S93La
aa:it and	AO;_M
aa:it as	;NCGd
aa:it back	1LTXd
aa:it for	9LWGc
aa:it goes	<H@n>
aa:it in	6M<X_
aa:it is	=Jh=D
aa:it or	BNcI?
aa:it to	aLAY@
aa:it up	6LXCR
aa:it was	:MVDQ
aa:its last	^LaJ<
aa:j #	CKJLa
aa:join fee	?KKFa
aa:keep borrow	JNF>]
aa:keep it	KL4ZX
aa:keep the	TLT^8
aa:keep your	VHO=R
aa:konto .	1EDEq
aa:konto ab	hAIM9
aa:kwh #	>JHLh
aa:l #	KLGDb
aa:la somme	N[G?M
aa:las #	4IW5S
aa:last .	^K=EP
aa:last one	VL?<Y
aa:late .	CNINa
aa:late fee	CCEIa
aa:later .	^L@FK
aa:latest .	aF/<Q
aa:le {x}	HJ47n
aa:let us	RNC=Y
aa:life insurance	?CJJ^
aa:like to	>NdC@
aa:live in	UMC=P
aa:lock .	aJ[B:
aa:lock in	COKNa
aa:longer appli	=NHFd
aa:longer be	@MhK8
aa:longer exist	<ONNd
aa:look at	VME:Y
aa:lost .	<Ki:7
aa:m #	AJF>k
aa:m .	,@ZQS
aa:maine you'll	UMC=P
aa:make sure	ZVKH?
aa:marri licens	BB@Ba
aa:matter goes	fOID<
aa:may be	hJa?,
aa:mon #	=L<9o
aa:mon {x}	GLMAa
aa:monatlich #	@L]KG
aa:money in	0J@[a
aa:month .	4I>Gr
aa:month after	WHeK6
aa:month are	?NBBe
aa:month to	>Og9:
aa:morn .	>NJ?f
aa:must be	8Ha7N
aa:must have	[M^Y1
aa:möglich .	?K6bM
aa:n #	hJ2H@
aa:n page	/CADt
aa:need .	5?8Yk
aa:need do	:K:;k
aa:need not	XOK=Q
aa:need to	K:dTA
aa:need your	AMN@_
aa:net #	;LKNc
aa:net pay	3IIMm
aa:new one	>H_GE
aa:new year	JOCMa
aa:next year	OOfJ9
aa:niet meer	AGa>J
aa:night at	COGGb
aa:no change	8G<Bf
aa:no charge	CNFJa
aa:no exception	dOLJ=
aa:no extension	<NZk0
aa:no further	C>a@X
aa:no gap	WOCX?
aa:no longer	"Dp5F
aa:no more	^H]L>
aa:no need	]<<ZC
aa:noon .	-IXRS
aa:normal .	@M@Ea
aa:not .	5ODAi
aa:not a	gMT?2
aa:not be	&A8ag
aa:not need	5N=Bm
aa:not take	ZNH<U
aa:not the	lKXF.
aa:noth .	.I9>s
aa:noth is	QKaE@
aa:noth to	4JCiB
aa:now .	4K<Lq
aa:now clos	>NKNb
aa:number .	ZL8BZ
aa:number of	?O@Kj
aa:of #	c<H7G
aa:of $	_J:6J
aa:of it	ON:J_
aa:of the	OE=YO
aa:of this	<IDJd
aa:of unit	COBKg
aa:of your	6Ga5U
aa:of {x}	jH1IC
aa:of £	:MEEn
aa:off .	+@aAf
aa:off your	@MY^?
aa:offer to	XM[P8
aa:ohne abzug	eLDF:
aa:on .	3E@_X
aa:on a	7OYM]
aa:on date	LOfO;
aa:on file	=NcJB
aa:on for	>F]NQ
aa:on it	BNJHb
aa:on our	<K@Jf
aa:on the	Z5;"a
aa:on this	=LABg
aa:on top	iMIL8
aa:on us	5J:=p
aa:on you	bMUL7
aa:on your	(C?Qr
aa:on {x}	Y@)MX
aa:one .	@K1Ki
aa:one year	ZJ6IV
aa:only .	?NJEa
aa:ontvangen .	;H?Di
aa:op .	=I_:P
aa:op uw	8HEHf
aa:open .	DG=?d
aa:open again	:L<Hh
aa:open the	PM_B?
aa:or ask	kNIA7
aa:or by	9KLWX
aa:or no	lNG@5
aa:or the	NZSc4
aa:or we	NK5m'
aa:or you'll	9L]^8
aa:or {x}	9LH=r
aa:order the	INI_=
aa:otherwise we'll	RI]H@
aa:our client	gOa>3
aa:our counter	RO]M@
aa:our new	AM=Ne
aa:our standard	LO.Or
aa:out .	LLY@N
aa:out of	?NNBb
aa:over .	=M^a5
aa:over te	cKGA:
aa:over to	5NaIZ
aa:overdraft fees	GMFLa
aa:p a	aNILD
aa:p m	>L?eD
aa:page #	V>5:Z
aa:paid for	OL4?^
aa:paid in	;KHKj
aa:paid on	?OLMa
aa:paid thank	8NOOi
aa:paid {x}	7NONi
aa:paid £	@KIL^
aa:par #	@_IKD
aa:part of	9N<_N
aa:party added	9I@Gc
aa:pass .	JOdL=
aa:pay #	=E@Hg
aa:pay for	:M?aH
aa:pay in	aMA?G
aa:pay noth	?NDDe
aa:pay now	aI;GD
aa:pay purchase	DLMMa
aa:pay the	tI334
aa:pay your	;MGJe
aa:payable by	cNMM=
aa:payable {x}	<MMLb
aa:payment #	8GIJk
aa:payment .	^CB];
aa:payment credit	?CJJ^
aa:penalty .	cNHL=
aa:per lastschrift	3nFG2
aa:period of	IN8Oh
aa:permitt .	=J@?h
aa:please .	^C*XB
aa:please pay	iMGG7
aa:plus £	;NMNf
aa:pm #	=HITU
aa:pm .	KI5aH
aa:pm and	KO?<j
aa:pm at	[ON^<
aa:pm no	?OLaA
aa:pm or	DONAd
aa:pm rm	FNH:j
aa:pm upstair	DNM@f
aa:premium rule	KNANa
aa:previou balance	ANNNa
aa:price is	;KaMF
aa:purchase upi	CKLMc
aa:pursuant to	EMbM>
aa:questrade inc	DMKNa
aa:r #	Oh47A
aa:rate .	WL^K:
aa:reach you	;NEHf
aa:read week	ANNOa
aa:receiv thank	6MNOk
aa:register .	VK_C@
aa:reken .	7GEFg
aa:renew .	AKtH,
aa:renew it	?LKAa
aa:renew or	EObO>
aa:reopen on	COMHb
aa:replac by	JOCLa
aa:report {x}	IILEa
aa:republic day	INHKa
aa:result :	=G@If
aa:return to	GG:1f
aa:ring us	fONI<
aa:room #	;I>aX
aa:rs #	9K8Jo
aa:rs .	gMDB=
aa:runn .	ZM@HR
aa:runs to	MOBLa
aa:s $	PG>EW
aa:sale .	UL?ET
aa:se terminant	@_IKD
aa:seat #	BLFbA
aa:see the	RL4aU
aa:see you	<K9>j
aa:sein .	aJ]>;
aa:seine gültigkeit	GIbI?
aa:send it	4NHFk
aa:send the	aJa;5
aa:send you	8N>Cg
aa:serv .	@MG[O
aa:service code	>KYIK
aa:settl .	;MIKd
aa:sgd #	AIGHc
aa:shall be	NN?aA
aa:shall have	QN@ZH
aa:should be	7LA>j
aa:sie monatlich	@L]KG
aa:sign .	AMQ?X
aa:single licens	>=;?f
aa:six month	<M^aB
aa:so come	:K@Hf
aa:so does	^LZJ>
aa:so don't	^I@@F
aa:so ignore	>N@Ni
aa:so it's	9KAGi
aa:so no	8N=bM
aa:so please	cBc21
aa:so that	^J6b)
aa:so the	.F6Zq
aa:so there's	7J@In
aa:so you	QME?[
aa:so you're	?NDHd
aa:somebody else	HOO]@
aa:sort it	TNU@M
aa:stand .	aKB<H
aa:start {x}	hCDK=
aa:statement .	;LIMd
aa:statement will	=LBJf
aa:statt .	CHFBe
aa:stay until	FNBIb
aa:stop .	FMiD7
aa:stop using	?OIaJ
aa:subject to	<L7Cp
aa:suit me	dNJL<
aa:sum :	fI>E=
aa:sun #	AMBDj
aa:t #	CGADc
aa:take it	JN6[S
aa:take place	ZNH<U
aa:taken .	:GHKj
aa:tax #	/EAFt
aa:te maken	cKGA:
aa:tell us	=LPYQ
aa:term ends	FMa2e
aa:terminant par	@_IKD
aa:thank .	6MJNk
aa:thank you	K=5<e
aa:that day	GI<Ca
aa:that is	/LW@f
aa:that the	JLWa=
aa:that there	bJVJ9
aa:that we	JN9h8
aa:that you	>KbKH
aa:that's when	AF8X[
aa:the #	oI9C4
aa:the $	mL;I7
aa:the addres	KO@Me
aa:the advance	aLLIA
aa:the amount	cNVN7
aa:the app	AGc>B
aa:the balance	]IW?8
aa:the bill	[NJZ@
aa:the book	bM?<G
aa:the card	ZLjM2
aa:the clas	;ND^K
aa:the club	4L8aa
aa:the clubhouse	=NL_F
aa:the content	dOJK=
aa:the cost	ZL@;O
aa:the day	bI;9N
aa:the desk	1HcDH
aa:the door	ZK3BT
aa:the due	bMEI?
aa:the end	OLg=8
aa:the fee	[L=JK
aa:the first	fZ3_2
aa:the follow	LKaBG
aa:the full	HMbH?
aa:the gate	/MaDP
aa:the hall	ENHBe
aa:the house	<LIAb
aa:the last	^ED7N
aa:the law	;N<Hk
aa:the letter	?JJIb
aa:the library	aJ@>J
aa:the list	UM?8Y
aa:the lock	NLdF:
aa:the matter	nMFA3
aa:the money	DKQdF
aa:the morn	COLAe
aa:the next	;I[VK
aa:the old	;GWCQ
aa:the paper	dM8:Q
aa:the phone	?KaX8
aa:the premium	JN<Ne
aa:the price	?KTJX
aa:the pump	>M>Hf
aa:the register	:NfJF
aa:the rest	cJ:Z5
aa:the same	ZJWJ?
aa:the sender	OMH[=
aa:the slip	cMGD@
aa:the sum	aMBM@
aa:the third	?MDLg
aa:the tin	bNJG@
aa:the two	?OUaG
aa:the very	hNMJ8
aa:the wait	dNGH>
aa:the weekly	8HWFV
aa:the whole	fJ@B>
aa:then .	tEH1/
aa:then be	BO6Ll
aa:then it	JNZ[8
aa:then on	QIQ>O
aa:then the	1Hf>H
aa:then you	aLcG1
aa:there is	RW;SW
aa:there will	:MaGP
aa:there's noth	:KEcI
aa:thereafter .	ZaQO4
aa:therm #	CIFJe
aa:this time	GJ8Bb
aa:three month	>L=?h
aa:through the	dOJH>
aa:through {x}	=I.Fz
aa:throw in	@KGBf
aa:thru {x}	GKJFd
aa:ticket berlin	EJFBa
aa:till #	4I5eI
aa:till noon	9OICl
aa:till {x}	5N^JW
aa:time .	[H7PS
aa:time :	;H85x
aa:to #	;D%Av
aa:to a	aFF?M
aa:to an	VLaA>
aa:to avoid	LDdY=
aa:to claim	BOIEb
aa:to come	fHNM9
aa:to do	S>4UR
aa:to go	KMfC9
aa:to have	MJ^<Q
aa:to hold	4NHaR
aa:to keep	jGj5%
aa:to month	?Oh98
aa:to move	@NRBU
aa:to noon	?NE=i
aa:to offer	?OEaH
aa:to other	gJ<W5
aa:to our	=LH>g
aa:to pay	kB2W9
aa:to return	ANCBd
aa:to say	=NDYW
aa:to school	?K@j7
aa:to see	:O@Ci
aa:to send	^N@@J
aa:to sender	FND:a
aa:to somebody	QOB^?
aa:to stay	RNWU>
aa:to stop	YNW=E
aa:to the	aCVT3
aa:to thursday	CMH@h
aa:to you	TI/,i
aa:to your	)G;?{
aa:to {x}	%F"A~
aa:to £	:OJMi
aa:today .	=JEIf
aa:together with	3fKJM
aa:total #	aD5?W
aa:transfer #	@LLM^
aa:transfer to	>MLGf
aa:treat as	fMF^2
aa:turn up	?NFHb
aa:tussen #	<IBaK
aa:twelve month	JN;Kg
aa:two year	<MXCW
aa:u #	AKDBg
aa:uhr .	BMGIg
aa:um #	=JCCj
aa:und damit	MN?N_
aa:under the	?MT@Z
aa:unit #	[CC=M
aa:unles the	dJNK:
aa:unles you	'>~?(
aa:unpaid .	=NFLe
aa:unten genannte	bNNM=
aa:until then	@KKL]
aa:until {x}	4G%Xo
aa:up #	IKGaA
aa:up .	AIT?V
aa:up by	@N<Kj
aa:up for	JO=Me
aa:up on	EODHa
aa:up to	7KIDf
aa:upi #	=HEHk
aa:upi amazon	DLMMa
aa:upstair at	BNJEc
aa:us .	OH;:g
aa:use the	MI<]T
aa:using it	?OIaJ
aa:using the	_KAa7
aa:usual .	aF@IF
aa:uur .	:HB<g
aa:uw reken	Q?CGV
aa:vaccine #	EJDHb
aa:valid until	KN:Mf
aa:van uw	YaEJ<
aa:very latest	hNMJ8
aa:visa b	FKEHd
aa:visa card	?B@Lj
aa:von #	QD;6[
aa:von ihrem	aaEI3
aa:vor .	@JICd
aa:votre compte	=ZJJP
aa:want .	JM:D]
aa:want a	;NIbT
aa:warm up	JLFe;
aa:was the	<NMNe
aa:was £	7JJNm
aa:we are	QLaW9
aa:we can	@LZLP
aa:we can't	DK]g'
aa:we have	(=4al
aa:we hope	6I<Al
aa:we know	NOL_?
aa:we need	fLRA;
aa:we shall	]KU4I
aa:we won't	<LUMX
aa:we'll add	BMIEd
aa:we'll forget	dNNK<
aa:we'll give	6I87q
aa:we'll have	aN>Q>
aa:we'll leave	eNAU8
aa:we'll post	eK[@6
aa:we'll put	WJaA:
aa:we'll send	WM@<U
aa:we'll take	8Bca8
aa:we'll throw	HMKEa
aa:weather allow	GL=Fe
aa:weather permitt	9G=>j
aa:week .	7HLDf
aa:well done	ANDMc
aa:werden .	<J?[S
aa:when the	hDH1B
aa:when we	PH<[K
aa:when you	VLH@T
aa:when your	FLfL:
aa:which is	_N]G:
aa:which mean	6NADj
aa:which the	]M]:4
aa:which we	PM??[
aa:will come	RK6F^
aa:will go	GbIMB
aa:will need	?NpA0
aa:will no	CJmJ3
aa:will not	E7USP
aa:will stop	CL]@N
aa:will then	=LbIC
aa:will write	8M8:m
aa:wird die	@LFHd
aa:with a	8aARP
aa:with dr	?J;S]
aa:with it	[J_A<
aa:with no	FN9Ii
aa:with thank	;KKKa
aa:with the	8GNaK
aa:with this	3D6@q
aa:with us	JI?4e
aa:with your	PEfCD
aa:withdrawal #	?IHJh
aa:without a	HHF<a
aa:without any	GN@aB
aa:won't be	C7^:]
aa:work .	XI@=Y
aa:work days	8G9Cj
aa:worth £	DNFEf
aa:would be	iK<@=
aa:would suit	kNGE3
aa:write to	8M8:m
aa:year #	<KAaG
aa:year .	3GC=l
aa:year start	cDCOE
aa:year {x}	JM=Md
aa:you !	CLEKa
aa:you #	DMHBb
aa:you $	>LMOd
aa:you .	j7BDA
aa:you a	CM:>f
aa:you are	HI]d<
aa:you asked	:F;Lm
aa:you can't	IMdK7
aa:you do	QM=DV
aa:you don't	;Ga>S
aa:you for	X^E7F
aa:you get	;N<Lh
aa:you keep	aMXD<
aa:you live	UMC=P
aa:you may	7L]DM
aa:you must	JLiC4
aa:you need	KJQ=[
aa:you on	8McHD
aa:you paid	JK9B_
aa:you pay	YE-BX
aa:you should	JNeN;
aa:you the	3G3;r
aa:you to	ZIg:2
aa:you use	LO?Mb
aa:you want	LLNa;
aa:you were	?L1Fs
aa:you will	8Ht@4
aa:you wish	JN?Q_
aa:you would	-J[=T
aa:you £	2EJGp
aa:you'd like	9LZZ>
aa:you'd rather	aLC;N
aa:you'll be	5Ke^9
aa:you'll have	YN=PQ
aa:you'll need	@MV@Q
aa:you'll owe	)OGGw
aa:your #	6MYA[
aa:your .	XH6:P
aa:your account	%[D4j
aa:your bank	(9:Bz
aa:your bill	;MZKR
aa:your card	a_"1L
aa:your current	@NANe
aa:your deposit	XN<Fa
aa:your first	1_17g
aa:your is	;N?Ij
aa:your licence	ZLaF7
aa:your money	=L^SE
aa:your monthly	7JDKi
aa:your name	<N^<T
aa:your new	DO:Jh
aa:your next	9J9V_
aa:your number	?NeB<
aa:your old	6H^@O
aa:your own	=MOE[
aa:your phone	THI>S
aa:your plan	ZJ;JO
aa:your seat	=OULS
aa:your to	9MaJL
aa:zero .	WI8FX
aa:zurück .	6J?eK
aa:{x} $	3HJHp
aa:{x} .	eD%HW
aa:{x} as	GOe@?
aa:{x} at	aOFJF
aa:{x} both	GN8Nj
aa:{x} for	5MJ_O
aa:{x} if	sMG@/
aa:{x} is	BNKOa
aa:{x} page	8OONi
aa:{x} renter	GL-Is
aa:{x} total	AL"J~
aa:{x} unles	IM8Og
aa:{x} you	LOfN;
aa:{x} {x}	dGECB
aa:{x} ⏎	,G@Ew
aa:£ #	Qf3/N
aa:à #	AC9-v
aa:€ #	[S,2M
aa:€ .	O[a@>
aa:€ zu	;JINf
aa:₹ #	EDaID
aa:⏎ #	bSW*8
aa:⏎ $	fZ7>3
aa:⏎ amount	aGHIB
aa:⏎ net	1JMNn
aa:⏎ no	C>SBa
aa:⏎ paid	HIG=]
aa:⏎ pay	dLHH=
aa:⏎ result	=G@If
aa:⏎ storage	XGY?E
aa:⏎ total	CF6Hj
aa:⏎ £	fFKJ;
b0:!	3AT;^
b0:#	LH59l
b0:.	YK=3a
b0:a	9J=>m
b0:ab	3C,@y
b0:about	;@K&n
b0:accident	>B:Bh
b0:account	L53@d
b0:added	4EBCo
b0:admitt	@F;Fg
b0:after	K@b,K
b0:again	VCA5Z
b0:agm	9DCAe
b0:al	PD1aK
b0:am	OHO8T
b0:and	BE"@~
b0:angegeben	CDGGa
b0:appointment	AH@4l
b0:approv	6C=Ej
b0:around	+>E-s
b0:arriv	9FC?g
b0:arrive	@G8@n
b0:as	>NmD5
b0:at	6@89u
b0:au	I:J-a
b0:automatically	KNANa
b0:award	<B1:n
b0:b	2EF6f
b0:back	.>1Fs
b0:balance	*7@Dt
b0:bank	35::v
b0:be	FB[>M
b0:before	85YbL
b0:began	<EBEc
b0:begin	,?%-~
b0:beginn	R84;_
b0:betaaldatum	Y<?DL
b0:between	9IEBp
b0:beyond	8KhA=
b0:bhd	IIFFa
b0:bill	ZH@IL
b0:birth	FKCJg
b0:bis	C-W]I
b0:book	aH1<T
b0:born	9A8:v
b0:bought	3B/=s
b0:busines	dNGF>
b0:by	[9El:
b0:card	.EFJs
b0:cash	:ILMg
b0:ceas	EEeB;
b0:charg	Y:AEO
b0:charge	6]:DX
b0:check	/=5>u
b0:clas	XHF?T
b0:clean	=KHCe
b0:clear	2A>>m
b0:clos	M1MCU
b0:collect	>BF;j
b0:collection	^ZDA;
b0:come	3HR>f
b0:coming	1G?>l
b0:commenc	?B,Bv
b0:complet	GF8Eh
b0:concert	;JG=f
b0:confidential	?@9;f
b0:contract	FKkI4
b0:corporation	CECDa
b0:cr	>JNNd
b0:credit	8D>Cm
b0:crouch	HJDFa
b0:date	P8B.e
b0:dated	H?<6j
b0:day	M&H0a
b0:days	lMKJ5
b0:deadline	a55PK
b0:debit	Hr84'
b0:deduction	aD@FF
b0:del	I7?MY
b0:deliver	?GC8o
b0:delivery	9G;:i
b0:dem	LCV:Q
b0:den	T*3+]
b0:departure	IKEDa
b0:deposit	4KENp
b0:dienstag	_H@T=
b0:discharg	@JBFe
b0:do	YL@9S
b0:dob	;@6<n
b0:done	T=/8Z
b0:dtap	CLGJa
b0:du	"9/0~
b0:due	U*%s<
b0:día	D?XEV
b0:e	4<cZ5
b0:effective	%="9~
b0:el	G7V3Z
b0:electricity	=F^GG
b0:end	*8Q5a
b0:ended	5F4Es
b0:ending	Q.X4L
b0:ends	+5fCJ
b0:even	CJG<d
b0:exp	25a4I
b0:expect	^:8@K
b0:expir	-/^*R
b0:expire	I:k24
b0:expiry	/<f<F
b0:fernfest	==<g:
b0:fine	pJ@I/
b0:finish	0=c-I
b0:first	H=7Cb
b0:fitt	AK=Gh
b0:for	CZ"Bh
b0:freiburg	EIAEa
b0:fri	Z;*c7
b0:friday	J<I[L
b0:frist	aBBDD
b0:from	"@'&~
b0:full	7MLJg
b0:fällig	WJ>^>
b0:generat	BJC?g
b0:given	4A44s
b0:gone	8ITDX
b0:grant	6@':y
b0:hall	<MI?i
b0:has	>MnH2
b0:hear	YLCZ?
b0:here	1MI?o
b0:home	@F>;f
b0:i	EKEGc
b0:il	F0ONV
b0:in	aG.1S
b0:inspect	AG?Df
b0:inspection	AF:aO
b0:install	AH@Ce
b0:instalment	S)>AV
b0:invoice	BEE@f
b0:is	LK56h
b0:issu	->(=~
b0:it	gE8:B
b0:jan	;I=Gk
b0:join	IKHKa
b0:jusqu'au	P"RPM
b0:l	CJFDd
b0:laps	CGq=.
b0:latest	iF@<;
b0:le	H>PC^
b0:leav	5HIDm
b0:leave	BJKFd
b0:left	KN9Ak
b0:lesson	BFB:f
b0:lift	ANGLa
b0:limit	BEAEa
b0:lodg	7FD>m
b0:m	;=d:@
b0:made	6FC4w
b0:mail	3?.1u
b0:make	ODR?P
b0:mar	6???h
b0:me	4IA@k
b0:meet	KB<&h
b0:midnight	ZG;8U
b0:mon	IA5n5
b0:month	>LNEY
b0:name	=B84k
b0:notice	>G/Gs
b0:of	6IF,v
b0:off	Q?-0a
b0:on	JLN5e
b0:once	DNhA8
b0:one	FFA@b
b0:op	IDS%[
b0:open	/C3,y
b0:or	%E*Zk
b0:order	:BDEj
b0:out	H/X*U
b0:over	9?G:d
b0:owe	>MINd
b0:paid	18,Fx
b0:party	7LE>l
b0:pass	6@)6x
b0:past	UFaB>
b0:pay	XB<EL
b0:payable	_316K
b0:payment	PO.9T
b0:per	1@9Dt
b0:period	JE"E~
b0:plac	BCGEa
b0:place	FLCCa
b0:pm	=I]EQ
b0:post	:IHFf
b0:prepar	=H>@k
b0:print	5B6?m
b0:purchas	BH;De
b0:purchase	AK@Ne
b0:q	EKB@g
b0:rd	aEBC@
b0:read	4=Y-[
b0:ready	?IHBc
b0:receipt	CHH9m
b0:receiv	"2;7~
b0:record	EI<@i
b0:reg	EKFEi
b0:register	4?7,r
b0:registration	6G<Jn
b0:reopen	FE=Eb
b0:repayment	o8B?2
b0:request	BGE8j
b0:result	EFBBa
b0:return	?G6WV
b0:rev	ED@Aa
b0:review	=E?8m
b0:run	aJ?BK
b0:runs	8a>II
b0:sat	L7"dF
b0:saturday	_:4YE
b0:say	lGB76
b0:says	2Bf=A
b0:scadenza	CKdH<
b0:schedul	4a@GN
b0:school	IMH;g
b0:seit	:D=@h
b0:servic	AC5?l
b0:service	5AMXL
b0:settl	8LKNi
b0:ship	:K>Hi
b0:sign	6E8;t
b0:since	)C"1~
b0:so	jGA?E
b0:sonntag	BKDCa
b0:spätesten	HHY7W
b0:start	8="E~
b0:statement	>=>;v
b0:submitt	FIC:f
b0:sun	6@2aM
b0:sunday	k9+IJ
b0:taken	?D>?m
b0:term	SJ@BY
b0:terminat	>Ck::
b0:test	@E':u
b0:than	P@MQK
b0:that's	mCH12
b0:the	Z<3JQ
b0:this	%?4-~
b0:through	"9g6N
b0:thru	/7a7N
b0:thu	>HH_F
b0:thur	GB44f
b0:thursday	a=8VB
b0:till	R6a0L
b0:time	JB1.p
b0:to	"=x2Q
b0:today	@J=Gf
b0:tot	.4I'f
b0:travel	>JZHN
b0:trip	CF?Dc
b0:tue	:F<gA
b0:tues	_D8^A
b0:tuesday	DE4dM
b0:uiterlijk	^5JOA
b0:until	@8hKI
b0:up	G>a3Q
b0:upto	^BZ<>
b0:us	PH>;[
b0:utrecht	@E<@f
b0:valid	BH4Bj
b0:validity	>ES@R
b0:van	/B,1~
b0:visa	;VFLW
b0:visit	2B92t
b0:vom	9B"=~
b0:voor	G?;f<
b0:vóór	B.We3
b0:was	9NGFj
b0:wed	P?3g?
b0:wednesday	XA@UJ
b0:weds	TG>aB
b0:when	.?Y@g
b0:year	UFaC=
b0:you	O:)0^
b0:your	QF6=a
b0:zahlungsziel	d>CE=
b0:zaterdag	AHE=e
b0:zeitraum	CKLKd
b0:{x}	_4g3:
b0:€	{@AL(
b1:$	eKGD?
b1:.	:7kY;
b1::	;9Y[N
b1:;	<MGIc
b1:a	'>3Oo
b1:aais	FK@Af
b1:ab	YG7FR
b1:abc	AH&Fv
b1:accept	QDDc=
b1:acces	CKdF=
b1:account	V]?"U
b1:active	=Ha=D
b1:added	<HDHf
b1:addres	<K5Ra
b1:advance	dMKH>
b1:af	BEbDB
b1:after	EJg@>
b1:again	QO*VS
b1:agm	UG:4W
b1:agre	COaKD
b1:agreement	5EQ:]
b1:ahead	bJFBF
b1:all	;a@AX
b1:allow	;L7Dl
b1:also	aDY::
b1:am	9CWUS
b1:amount	]>??I
b1:and	L=PLR
b1:annual	BJG<h
b1:ante	T9ISB
b1:anyth	<MUFZ
b1:appeal	6E@Ha
b1:appear	7M@Cn
b1:application	;I<UY
b1:apply	6J<5s
b1:appointment	?J<Ik
b1:aprè	=JiA7
b1:are	WHMT@
b1:arrear	LED?a
b1:arriv	KF6=f
b1:arrive	KA7Ib
b1:as	'E;E~
b1:assessment	SF9KX
b1:at	?=('y
b1:auction	:K@Aj
b1:australia	@NPEa
b1:auszahlung	5HHKm
b1:automatically	YE:IU
b1:autopay	;bHJA
b1:available	2CJ=f
b1:avant	K3L^H
b1:away	A3O8a
b1:b	.?a&O
b1:back	P=<YJ
b1:balance	T;5;[
b1:bank	V^-AI
b1:bay	HMCc?
b1:bedrag	gC>5@
b1:been	>OLHc
b1:before	QF1RT
b1:befristet	=EU5U
b1:began	DI7Ei
b1:begin	+F.A~
b1:beginnt	EH=Ee
b1:below	_MKQ;
b1:bescheid	;HDDi
b1:betaal	dFBC?
b1:betal	@KGGb
b1:betalen	bCA>D
b1:betrag	YXIG>
b1:bill	IB>7i
b1:birth	GKCEb
b1:bis	Z9LTC
b1:bitte	2I:o6
b1:bizdate	GJFHb
b1:blood	HIFEa
b1:board	<J?aK
b1:boiler	AI9Ce
b1:book	<?N;h
b1:born	CKBGh
b1:both	UIF<Y
b1:bought	@IBLe
b1:break	6LBbI
b1:bridge	CI9He
b1:build	<IAGc
b1:busines	]CO@E
b1:buy	@K??c
b1:by	b=ND@
b1:c	5H2<z
b1:caduca	,?b<J
b1:call	2GP0k
b1:camp	<KA?h
b1:can	]ND[?
b1:canada	NIb?:
b1:cancel	@IZU7
b1:cancell	FL>Hh
b1:cancellation	BI=Bg
b1:card	RMC7[
b1:cargo	Ga@>R
b1:case	]MaE;
b1:cease	>B[FJ
b1:centre	>LCYS
b1:ceremony	<K=8m
b1:certificate	;AH5c
b1:chang	THR=N
b1:change	;ICaR
b1:charg	Hf1@J
b1:charge	P;4@^
b1:check	eAE7I
b1:christma	PE:;a
b1:claim	4a4aJ
b1:clas	CHa>C
b1:class	>H>@l
b1:clear	lF80F
b1:client	XE>>L
b1:clinic	9FYTM
b1:clos	:;aFN
b1:close	IESh7
b1:club	YC:9S
b1:code	AL6En
b1:collect	9i4-P
b1:come	]8"EV
b1:coming	WE8CR
b1:commenc	CL2Nm
b1:commence	CJ+Ir
b1:complaint	>IE?f
b1:complet	5Jf=L
b1:complete	=MQA_
b1:compte	MY?5N
b1:concert	WLB?P
b1:conclud	7Ej@<
b1:confirm	DOIj6
b1:constaté	=LHIg
b1:continu	<KR?Z
b1:contract	:LI<a
b1:contribution	?NCEc
b1:correct	:JDDd
b1:council	DJ>Fc
b1:counter	GL8_N
b1:coupon	@E6Fk
b1:course	=K[EO
b1:cover	B9[:P
b1:coverage	:CC@g
b1:credit	LC45l
b1:cross	@LJJd
b1:cuenta	Xa@@4
b1:current	EMjF6
b1:d	5Ac@C
b1:d'expiration	IMaL@
b1:d'ici	dI;Y3
b1:dagteken	@GBEe
b1:daily	EK:;h
b1:dan	9GXZ<
b1:date	WIJ>U
b1:dated	DBK>_
b1:datum	@G:Ak
b1:days	F=I8_
b1:dd	=H:Ao
b1:de	P@-4n
b1:deadline	FF?f<
b1:deal	=H]AL
b1:debit	TP3QO
b1:decision	:F@XU
b1:declaration	AJ-Wh
b1:delinquent	h@5G>
b1:deliver	CJ=TX
b1:delivery	5G@>m
b1:department	?NC]N
b1:deposit	ED??e
b1:depot	FN@<g
b1:der	4;c?L
b1:desk	RK@MR
b1:detail	3Ibf5
b1:dies	LCh;:
b1:diesmal	>ZEJN
b1:direct	AaHDD
b1:disappear	5@a[>
b1:discharg	cI8=O
b1:discharge	GNFGc
b1:do	aIT8>
b1:dob	EIBDg
b1:does	cI@@N
b1:done	;@RXR
b1:door	SH5F_
b1:dose	:HDVU
b1:down	"AH9l
b1:draw	6J?Bn
b1:drop	OH;b@
b1:dt	dJF@;
b1:du	IZd@3
b1:due	eCLF<
b1:e	da/?<
b1:early	;K@Ki
b1:ee	FKHHa
b1:effect	,Bb:M
b1:effective	aG5EM
b1:einlösbar	:Eb<H
b1:el	^;P?F
b1:electric	[LF@M
b1:emisión	BJECa
b1:empiezan	EKABb
b1:employment	DIAGa
b1:empty	OK>>Z
b1:en	P?UCP
b1:end	9Aj7E
b1:ended	4EK9c
b1:endet	2:X4R
b1:ends	";^)T
b1:energy	bC78H
b1:enrol	?MBT[
b1:entre	BMJ=e
b1:entro	[@U_*
b1:entry	5GY?Q
b1:envelope	eLJS7
b1:erfolgt	;KFGc
b1:erlischt	CFfF8
b1:es	_E1AK
b1:et	LIAa?
b1:even	_LAV>
b1:ever	?KaGL
b1:exam	1E;jF
b1:examination	6J4aV
b1:exchange	FNJHa
b1:exercis	FMBGa
b1:exigible	fC:G?
b1:exp	4=k<;
b1:expect	kI=A;
b1:expir	<<m1=
b1:expiration	<Er;/
b1:expire	*8ZaF
b1:expiry	2<g5B
b1:extraction	ELEKb
b1:f	VF7A[
b1:fall	d;)7I
b1:far	@NhF9
b1:fee	V@6-[
b1:fees	hD9CA
b1:file	2^ED[
b1:filed	9J4fK
b1:fill	0F;=s
b1:fin	5<X7Q
b1:final	W8a8?
b1:findet	FJIEc
b1:finish	"8i/J
b1:first	TQ&%X
b1:fitt	K?78d
b1:fixed	2FH8e
b1:flat	<LXDU
b1:fly	FHS6W
b1:flying	XI=?S
b1:follow	DE46h
b1:food	9NDDg
b1:for	M2ONS
b1:force	:G]:L
b1:form	FC0ZT
b1:fortnight	UH?VN
b1:forward	BIKGh
b1:free	V?+Pa
b1:frist	aLBG@
b1:from	H=&1o
b1:full	^C6BN
b1:fund	AFa4Y
b1:fällig	P0Kb?
b1:fälligkeit	^B@CL
b1:fälligkeiten	aJJKA
b1:gate	>MKFb
b1:gave	BNHMc
b1:geb	GKCFe
b1:geboren	BG<Ei
b1:geldig	=AO@Y
b1:gilt	9HZ9R
b1:given	[J8;R
b1:go	a@25X
b1:gone	:GP?]
b1:good	?:a*Q
b1:goodbye	8G]DO
b1:got	aN>a;
b1:grace	fGDG5
b1:grant	?HXHO
b1:guarante	8Hb>E
b1:guarantee	ILeI<
b1:gültig	4?P._
b1:h	[J6;R
b1:had	BM=X]
b1:half	UF>;Q
b1:hall	EJ?5g
b1:hand	P@=LZ
b1:happen	a^DC7
b1:has	%J0Za
b1:hasta	S7KQK
b1:have	qFD-9
b1:held	aH3>K
b1:help	@K[DP
b1:here	mGD2=
b1:het	=K:YX
b1:him	MID?[
b1:hire	9KTFU
b1:hold	@Ea0N
b1:home	UG3VM
b1:honour	[HV=A
b1:hour	FKR>W
b1:house	<M>?e
b1:hrs	>JQaB
b1:ihnen	=LCHg
b1:in	P="Ra
b1:increase	<LIMe
b1:inspection	AJ.eJ
b1:instalment	JZ7CV
b1:insurance	:>7<p
b1:interest	TA9DV
b1:invoice	"F<E~
b1:iss	FN@Nc
b1:issu	<G@@o
b1:issue	)ENCe
b1:ist	a<81U
b1:january	<MQEb
b1:join	?H@Be
b1:journey	BJ_@L
b1:judgment	BMILa
b1:junta	?IBEe
b1:just	MP0Ba
b1:keys	?KdAI
b1:kitchen	=L:Ra
b1:know	1JHn8
b1:konto	g=?A;
b1:ksh	kECK6
b1:kündigung	JL8Ii
b1:laps	-<]:P
b1:lapse	=GXDN
b1:last	OD7"f
b1:late	CD=@f
b1:later	O?RQG
b1:le	bF:Z;
b1:lease	3?U?W
b1:leav	.I>>s
b1:leave	2DS<g
b1:left	NHe<@
b1:lesson	YIY9E
b1:letter	+E5Ql
b1:library	HNLa?
b1:lieu	=H>1m
b1:lift	:NEIi
b1:loan	IA28h
b1:lock	7BVb1
b1:lodg	NI<[J
b1:lost	?HbFF
b1:läuft	9AY;M
b1:m	2?HBe
b1:made	=C5Wa
b1:mail	2G/Kn
b1:make	FLCDb
b1:match	9N>Kl
b1:matur	;KfF>
b1:maturity	0GjC=
b1:mckinnon	CECDa
b1:me	MDH?]
b1:mean	:MNZW
b1:meet	WD@*W
b1:member	?Ce9D
b1:met	>L?aF
b1:meter	=D>Qa
b1:midnight	ICb8D
b1:minimum	/NNLp
b1:minut	AJDHf
b1:miss	EKD@g
b1:moira	>@L>[
b1:monday	]I<;[
b1:money	^CE.N
b1:month	G@59s
b1:more	:LNSY
b1:mortgage	=K_EJ
b1:move	TFZ3G
b1:moved	:J<Za
b1:must	bL9AF
b1:möglich	?HXQN
b1:nacimiento	DJDCc
b1:name	0?TO]
b1:nd	5YGIa
b1:need	H:bN9
b1:new	>HVFY
b1:next	]E7VG
b1:nicht	[EQ>J
b1:night	7I;=r
b1:no	@J?Eh
b1:noch	2EGO]
b1:not	aE02f
b1:noth	5MEKl
b1:notic	?HE>g
b1:notice	.G]7Z
b1:now	QH=>Y
b1:nur	FN=Cc
b1:nämlich	aN_K9
b1:née	FICFa
b1:o	FL<Gf
b1:of	PJ;3f
b1:off	Q9h?:
b1:offence	ANENd
b1:offer	GJ:<j
b1:office	SB@_K
b1:officer	ENRb9
b1:on	Y;)pE
b1:one	G[@>[
b1:online	TC8^@
b1:only	/C[6Y
b1:op	3@0dK
b1:open	Q@.I^
b1:opt	JLJIa
b1:order	=NP7a
b1:out	>7h:N
b1:outstand	kI<?7
b1:over	4)c-T
b1:page	aJEa1
b1:pago	:GBDi
b1:paid	b;Q1D
b1:paiement	aJDIA
b1:paper	>I:9m
b1:parent	WKC<X
b1:parish	LNKBa
b1:part	WF:AQ
b1:parte	;LGIe
b1:partir	ALBBc
b1:party	VD=;V
b1:passport	BI7W_
b1:pate	GJ@>e
b1:pay	]V9,O
b1:payable	l?4:>
b1:paying	bLA=D
b1:payment	dD/)O
b1:pays	aJC@I
b1:penalty	WMG>R
b1:pension	7aBIT
b1:period	1>F?m
b1:periodo	EMJKa
b1:permit	LMcJ>
b1:phone	?K?:m
b1:pick	EFGId
b1:place	-HK8j
b1:plan	W]eP+
b1:plann	Cb;AN
b1:play	6EX:V
b1:please	SGbC'
b1:point	CL=TX
b1:policy	4<;;o
b1:pool	<DR=Z
b1:post	SD34a
b1:postmark	LB@?]
b1:pour	Z?7XB
b1:practice	^FWI@
b1:premis	=L^HH
b1:premium	EL6Ai
b1:prepar	BKCGc
b1:present	Q@@GX
b1:previou	JMGFb
b1:pric	CMHHb
b1:price	)]P=[
b1:print	VE0/a
b1:produc	BMINd
b1:property	a>5>V
b1:prélevé	8jCI8
b1:prélèvement	V8>EU
b1:public	ANFGa
b1:publish	HGDMa
b1:purchase	<H<Lh
b1:quarter	TA:<[
b1:quarterly	:BaGX
b1:quimper	FKCEa
b1:r	3:S?d
b1:ran	FM<Hd
b1:rate	ICi:?
b1:read	/D/ea
b1:ready	P>35e
b1:receipt	<J;Na
b1:receiv	RC5WN
b1:rechnungsdatum	@DADe
b1:record	:JBEi
b1:redeem	C@L5a
b1:refresh	AJg<7
b1:refund	:IDJi
b1:register	8D:cT
b1:registration	FEK?]
b1:releas	QF=DV
b1:reminder	>JG@g
b1:remit	dICB;
b1:ren	GL-Is
b1:renew	<7X,a
b1:renewal	.@[8O
b1:rent	T2Y9Q
b1:reopen	@MBCj
b1:repair	AKdF@
b1:reply	9G<Id
b1:report	:J;Ak
b1:requir	N9i2<
b1:resolv	=NIKf
b1:respond	?I@@c
b1:rest	NHN2Z
b1:restart	8JD?m
b1:retir	DK@Gd
b1:return	5?1[W
b1:review	4D<Zd
b1:ring	@MG<g
b1:road	:IR<a
b1:roof	ELCBc
b1:room	6IAX_
b1:round	TJC<U
b1:run	RJ7Ea
b1:runs	"4P)b
b1:s	8H@Vg
b1:sail	XH=AT
b1:salary	PY8FN
b1:saldo	FJHIc
b1:sale	4F7Cq
b1:same	OOI_;
b1:saving	>A:Bk
b1:say	bOVA;
b1:says	@L?>c
b1:scan	<E7R_
b1:schedul	]P34J
b1:school	7N9cM
b1:sdn	IIFFa
b1:season	4ESXN
b1:seawell	BEAEa
b1:second	hKGB9
b1:secretary	LMEd7
b1:security	BMCFe
b1:see	-C<9s
b1:seen	?KBEh
b1:seit	FL>Ie
b1:send	NI56_
b1:sent	8H@@i
b1:servic	:J9Ua
b1:service	:BMRW
b1:será	;ITAU
b1:session	N97^I
b1:set	WD==R
b1:settl	{J;8*
b1:settle	YIC@N
b1:settlement	aHFKA
b1:sgd	CKKKb
b1:shift	@GR=Y
b1:ship	??@Df
b1:shoe	=@D_O
b1:shop	EEY<W
b1:shout	CLDf9
b1:show	AMBKh
b1:shut	D<JRY
b1:side	>LBHf
b1:sie	><=Of
b1:sign	SC0^J
b1:since	KLCIa
b1:skip	@LFT[
b1:slot	;I>Je
b1:so	T:>aH
b1:soit	kH=:6
b1:sold	:H=>i
b1:somit	MGdA=
b1:spent	SAi;1
b1:spätesten	]=QPA
b1:st	GBGHa
b1:staat	5HGGi
b1:stand	RC79a
b1:start	;A"I{
b1:stay	5Fk7<
b1:stop	17k'F
b1:store	>MCXZ
b1:street	BI<>l
b1:sunday	9MIbJ
b1:supper	;C>=i
b1:support	@HAGd
b1:surcharge	aKFI@
b1:surgery	WIE>Q
b1:suspend	>H9Ch
b1:switch	DMHFd
b1:t	BEDCa
b1:take	aC;;L
b1:tank	>GCUW
b1:tard	Q@JPN
b1:tax	KBU:Q
b1:tb	CLJLa
b1:teacher	CM<[O
b1:tenancy	EE:Af
b1:tenant	<Ia<P
b1:term	BA]0Q
b1:termin	=GBEf
b1:termina	OBR7R
b1:terminat	7Cc>H
b1:terminate	ADiB<
b1:test	3BAaZ
b1:that	B;OSW
b1:the	L=1"n
b1:them	7CU]I
b1:there	;DL2h
b1:this	h[,I8
b1:three	a?LLA
b1:through	2@a6S
b1:thursday	BKEEa
b1:ticket	=EfU9
b1:tiendra	HLBHa
b1:till	ML<^N
b1:time	aV>HC
b1:timetable	HL@Fa
b1:to	N6<Ja
b1:took	>F:7i
b1:town	MKB?]
b1:train	>L=Ii
b1:transfer	C@/@n
b1:transport	@J@Gh
b1:travel	[FP7N
b1:treasurer	kNB=7
b1:trip	>KBBe
b1:two	RKA@V
b1:u	5JYDd
b1:uiterlijk	aF<]4
b1:uiterste	V=?DN
b1:unit	<Ia<Q
b1:unpaid	_D4@J
b1:up	H.VKT
b1:upi	BMHHc
b1:us	U<4YN
b1:use	,AP=b
b1:used	4Ej9B
b1:v	6B>6p
b1:vacat	7Jg:B
b1:vaccination	;D6W]
b1:valable	:AO7^
b1:valid	:9a*M
b1:validity	@Ed??
b1:validité	<Gg<;
b1:value	2F<aT
b1:vence	LFn>.
b1:verliert	GIbI?
b1:verloopt	<A^<J
b1:vers	:E>VZ
b1:versammlung	IOM@d
b1:versé	=DDCi
b1:vertrag	=EfE>
b1:visa	U?GFR
b1:visit	VB=UL
b1:void	4?k<>
b1:voraussichtlich	:IGKg
b1:voucher	GLALb
b1:válida	CGaB@
b1:wage	[<7>Q
b1:wait	^L8WE
b1:want	aF-QK
b1:war	XF@EO
b1:ward	<GCBi
b1:warranty	CIaDB
b1:was	1G9<x
b1:water	>M>Ie
b1:way	:G?Bi
b1:we	?E>8j
b1:we're	5G?9j
b1:week	C;+En
b1:when	b_@<7
b1:which	TL5aO
b1:will	P@X8M
b1:window	WG28X
b1:wiped	:G^BL
b1:wir	M279b
b1:wird	QSP3J
b1:with	R<,VS
b1:without	gJBC=
b1:wordt	]A<AN
b1:work	1BOSY
b1:writ	4KaV0
b1:written	YI<HP
b1:wurde	?G:Hk
b1:y	=J@@k
b1:year	>:>/r
b1:yes	>L=6n
b1:you	a>.;a
b1:your	WJX+L
b1:yourself	hJD<>
b1:zahlbar	K>38_
b1:zahlung	jH<A8
b1:zeit	IOEOa
b1:zeitraum	CL@Lg
b1:zone	DNIHe
b1:{x}	8BZ8d
b1:£	ag:D-
b1:échéance	W<[;D
b1:überweisung	kI??4
b1:€	S[9?K
b2:#	M>NLY
b2:$	K](8X
b2:.	N>D=_
b2::	96[[M
b2:;	J>.SZ
b2:a	O;YDM
b2:ab	:ITGX
b2:abc	FLmL2
b2:abonará	=KFGd
b2:abrechnungszeitraum	GM?Fd
b2:accept	ZI=YC
b2:account	OUN9O
b2:admission	BLF?d
b2:admit	:E6Fm
b2:after	gE27G
b2:again	:OHdB
b2:agre	4@X;e
b2:agreement	ELaJA
b2:all	lJ68L
b2:allow	[M7DV
b2:am	6FU^T
b2:amount	a=E9H
b2:and	XRq44
b2:angebot	?I9@f
b2:annual	-D8aZ
b2:any	4?LcP
b2:are	U;JFR
b2:arrival	EKB;i
b2:arrive	CMCGc
b2:as	J@S=U
b2:asked	MI<8a
b2:at	M>QER
b2:aura	CMJ=f
b2:auto	O]YI?
b2:avise	=LBf:
b2:award	cJd@+
b2:b	Z=A>S
b2:back	<MFQa
b2:balance	WX6>M
b2:bank	S]5ZB
b2:bar	7JEFj
b2:be	@KRH[
b2:becom	ZK@MV
b2:bedrag	GD@>c
b2:been	ZD5)b
b2:before	V?@>[
b2:begin	aNIMA
b2:bei	TA3<U
b2:being	bKdH4
b2:betrag	SS<;P
b2:between	>K@Ds
b2:bill	6F:Bz
b2:birth	KNHLa
b2:bite	gJIL;
b2:bitte	iF9M2
b2:blood	AK@d@
b2:bond	]N[B<
b2:book	OF0O[
b2:booking	ENE>f
b2:bought	@MAJc
b2:brandt	FLGLa
b2:brought	?IH^J
b2:buchen	cFIM<
b2:by	NOX&W
b2:c	DMbK@
b2:calendar	cJ=DD
b2:call	BE/aX
b2:came	RI<=]
b2:can	>E1bS
b2:card	O.VJL
b2:carri	;JT9V
b2:case	8K9Xd
b2:cash	BKG@e
b2:certificate	DJaAE
b2:charg	TV:GP
b2:charge	d>AZA
b2:check	2Yi0D
b2:christma	6LFEk
b2:claim	9CG:l
b2:clas	:H_X@
b2:clear	sJ=92
b2:clinic	EJ<:j
b2:clos	ADG-i
b2:close	gNE@?
b2:code	UJZ?D
b2:collect	aY6I>
b2:collection	?D[HW
b2:columbu	CECDa
b2:come	D<N'e
b2:commenc	BMeM@
b2:committee	aJI?E
b2:company	aNKLE
b2:complet	IODNa
b2:concert	@KGGf
b2:contract	:FXCN
b2:counter	p>A>9
b2:course	=K=Ck
b2:court	HI>YR
b2:cover	2C[7O
b2:coverage	DH=Fh
b2:credit	JDW?O
b2:current	?AMGa
b2:cut	cK<DL
b2:cycle	BHCKe
b2:data	?CI>a
b2:date	X?JNQ
b2:day	R:GPS
b2:days	hBN99
b2:debit	cO7BP
b2:deduction	cJEJ@
b2:del	PF7]G
b2:delivery	FHZ>P
b2:depart	FOCLc
b2:deposit	a@MZ7
b2:des	VH3<X
b2:desk	FNT>W
b2:die	N:/Oc
b2:direct	%K5Pk
b2:discharge	KJ?Ac
b2:discount	4LaAP
b2:dit	bKLM=
b2:do	R@<WO
b2:document	GK@De
b2:door	:J9Gl
b2:dose	>F<ZU
b2:down	5NDR]
b2:draw	@K>De
b2:drop	4DIY[
b2:du	RAS>N
b2:due	a;'b;
b2:dues	=aJIB
b2:e	>7KOc
b2:each	0EAIp
b2:early	IHAGa
b2:easter	DMHDb
b2:ee	FJJEa
b2:eerste	@MJKa
b2:effective	=IaGJ
b2:eight	ILHIa
b2:electricity	9F4[f
b2:en	EX+VW
b2:end	Q=]6C
b2:endet	YFa>9
b2:enter	@LABi
b2:es	4GPYR
b2:est	MGZ=N
b2:estimat	>LUaC
b2:euro	AD:Ag
b2:even	=LB:f
b2:every	>G:cT
b2:exam	GLHAa
b2:exhibit	FI?Kc
b2:expect	6KQA^
b2:expir	8HkF7
b2:expiration	;EpC2
b2:expiry	=FcD@
b2:f	5FXGR
b2:fall	XGK;N
b2:farm	AIH?a
b2:fecha	9GB?j
b2:fee	TE=:T
b2:fell	8MA>j
b2:final	c5.7N
b2:finish	?L>@d
b2:first	FK?Ja
b2:five	>NKLe
b2:fixed	]LbF3
b2:flat	<M^DI
b2:flight	DLDIa
b2:force	>KY@N
b2:form	mMH]%
b2:free	*AZ-W
b2:fri	BLI?g
b2:from	T?Y^?
b2:full	SM_[2
b2:fund	hHK@4
b2:für	>IDDa
b2:get	XDL4U
b2:gets	c=<?I
b2:give	oI>5<
b2:given	GLP;Z
b2:go	X;G*W
b2:goes	L>Y1O
b2:good	SGa;?
b2:got	NJC=]
b2:guarantee	FJBHc
b2:had	FaD<P
b2:half	KC9aO
b2:hall	;E5aQ
b2:hand	MJ?YP
b2:has	bOZF8
b2:hauptuntersuchung	:Hc5I
b2:have	9FTWY
b2:haven't	LJP^5
b2:hear	AKA?f
b2:her	TBB1X
b2:het	aB71L
b2:him	<L=cE
b2:hire	4FKKZ
b2:his	[C2/W
b2:history	EHHEd
b2:hold	_F0^M
b2:home	BJG8d
b2:hotel	IID?a
b2:hour	?L==k
b2:house	aK9IE
b2:hygienist	BI?[N
b2:i	Q_*BK
b2:i'm	8KFDf
b2:if	_?4a7
b2:ihnen	DFAGa
b2:ihr	BK6Ck
b2:ihre	eCEL=
b2:ihrer	HJ>Fc
b2:in	G<ZQJ
b2:information	EJ>Lg
b2:inspection	DJK=_
b2:insurance	:H@Fh
b2:interest	2F=Jt
b2:international	IIFFa
b2:into	8K:Eq
b2:invoice	U?37T
b2:isn't	dJO5D
b2:issu	LO0Mr
b2:issue	7H/Fv
b2:ist	HF]X:
b2:it	aMM@J
b2:it's	MDk19
b2:its	H=SHS
b2:join	GNIKa
b2:jour	TJ>C]
b2:k	GNEIc
b2:keep	[MH;P
b2:kindly	HKHb7
b2:know	BL[W=
b2:kündigung	9KYCS
b2:la	[?C2R
b2:land	<MDHf
b2:landlord	aJ@;J
b2:last	F7c%N
b2:late	8DBFj
b2:lease	WB=A^
b2:leave	P=Q4Z
b2:left	7G5Fp
b2:lesson	NH?=X
b2:like	lIG@8
b2:link	_KNX2
b2:list	BK5^a
b2:llu	aD@CA
b2:loan	4GZFT
b2:loopt	?BX@R
b2:lot	BMAMc
b2:läuft	IIbJ>
b2:machine	@EJ;^
b2:made	>MDCh
b2:mail	:Ifc,
b2:make	ZLC4a
b2:me	qK7L-
b2:medical	EM;XX
b2:membership	9G^CL
b2:menu	BL<Dh
b2:meter	GJ>?f
b2:mile	>JaFB
b2:minimum	eJaK-
b2:miss	.G=Ya
b2:mon	FK=aP
b2:money	uLC8-
b2:month	Q:M=S
b2:monthly	e<>9?
b2:mot	>I_9Q
b2:move	;KE6k
b2:moved	6KTZN
b2:mr	R>/TV
b2:mrs	5G<Va
b2:must	J@HPW
b2:my	[G9QO
b2:n	BKGJf
b2:name	ZM]f*
b2:need	NK6WV
b2:net	dLI@A
b2:neuer	FKHIa
b2:new	"b[)L
b2:next	ZL]^,
b2:nicht	@L_=P
b2:night	?L[^=
b2:no	H?LJW
b2:noch	?Mj?6
b2:nominat	<JJKe
b2:normally	@MDBa
b2:not	?:RJ[
b2:notice	4G]8f
b2:now	_ERS?
b2:number	_KC1Q
b2:o	PI7E_
b2:of	;ILFd
b2:offer	AI2>o
b2:office	@H8^W
b2:old	PFL;Z
b2:on	SH3TX
b2:one	a@L?H
b2:online	ZNDV>
b2:only	2HXWL
b2:op	7HFBl
b2:open	:ENJ_
b2:openstaande	RIE@V
b2:ord	HMJJa
b2:order	0aLLN
b2:original	@K@Bf
b2:other	8LEBi
b2:out	]=Q-K
b2:owe	aK?BF
b2:own	=J@ZS
b2:package	WF_I;
b2:paga	fJ@?9
b2:page	4IDRl
b2:paid	^@Q2H
b2:parent	BGX;Y
b2:park	6FGQa
b2:pass	EHjH2
b2:passport	=GXRM
b2:past	_K9FR
b2:pay	a;;0V
b2:payable	@LKLa
b2:payer	RF4<V
b2:payment	I]17X
b2:payroll	BBDVa
b2:pension	RF7B^
b2:per	aIYI?
b2:period	EER>X
b2:periodo	BMALi
b2:photo	>IA6h
b2:piano	ZG>=P
b2:pick	8F;aW
b2:plac	AK?XU
b2:place	9J]EL
b2:plan	3>EQc
b2:please	YDP'Z
b2:pls	bNJE?
b2:plus	S?NNK
b2:policy	8@P3a
b2:poll	BLA=f
b2:post	VJA<T
b2:premium	XK^K=
b2:prend	=Ca?H
b2:present	EJiH7
b2:previou	GN@Md
b2:pric	EJ9Eh
b2:price	DABDd
b2:print	?JBXU
b2:protect	>NeH<
b2:protection	[M^J9
b2:próxima	:D[<P
b2:put	aNKJB
b2:quarter	>NHOd
b2:quote	DL9Gh
b2:r	P626]
b2:rabi	=DLZJ
b2:ran	BK:Jh
b2:rata	bKFF@
b2:reach	VD?EX
b2:read	HMEDa
b2:real	eGIH;
b2:receipt	9LFQ_
b2:receiv	0JLHp
b2:rechnungsbetrag	FFF?a
b2:record	<L;El
b2:register	_BZD>
b2:registration	]IcG5
b2:reiseversicherung	>EU>Q
b2:relevé	?GIDb
b2:remain	FDg>?
b2:ren	CKfI<
b2:renew	=JY@R
b2:renewal	>GN:e
b2:rent	_C8RG
b2:rental	XJ_D>
b2:reply	ANJb@
b2:request	8MAf@
b2:return	7HZ[F
b2:ring	TL;l1
b2:road	RJR7O
b2:roof	?MV=_
b2:room	RF??a
b2:rota	8HA7j
b2:rs	dIA<A
b2:run	+AaTM
b2:runs	S:^7C
b2:régler	aD:<I
b2:s	4Bv8+
b2:salary	@NMIa
b2:sale	DJ2Co
b2:saving	Ra@HH
b2:saw	CL;Gh
b2:say	4J9fT
b2:says	UCH>S
b2:school	_F89W
b2:se	.:W3Z
b2:season	5HK7j
b2:second	FB;1f
b2:see	UI:?S
b2:send	ZE3DT
b2:sent	AK:YZ
b2:sera	9_9:S
b2:seront	<LGBg
b2:service	DCX,Y
b2:set	K=CJa
b2:settle	iL>@:
b2:settlement	iMIH7
b2:shar	=L>aQ
b2:shed	:M>Wa
b2:should	QD76]
b2:show	?MDEi
b2:shut	6Ka@H
b2:sign	-G.Hr
b2:sind	_M=>P
b2:so	ZJ=:Q
b2:solde	?JCFc
b2:sort	hNH@<
b2:spend	7F^MR
b2:spring	EL>He
b2:st	_CU]6
b2:stand	DJ^<T
b2:start	K=ZZA
b2:state	GHFKa
b2:statement	6IAFq
b2:stay	9GA=g
b2:still	kC4<<
b2:stop	AHcDC
b2:storage	IK;Je
b2:store	[LbB7
b2:street	5G:aT
b2:student	:J<Ei
b2:su	VW9BJ
b2:subscription	@JfI;
b2:such	UJ>FU
b2:summer	CK7f?
b2:switch	>HSJU
b2:table	CLIGa
b2:tagen	YJ?EP
b2:take	h;/<O
b2:taken	WE6DX
b2:tax	M@Y8K
b2:te	]EA=J
b2:tell	*GTj(
b2:tenancy	HM>Ke
b2:tenant	?LWAW
b2:term	<BEYa
b2:test	3FY?X
b2:text	DNA=g
b2:than	WL9[<
b2:that	NDRd9
b2:their	IH8V[
b2:them	QKT;P
b2:therefore	KMeL;
b2:they	:J_<K
b2:this	Z80QU
b2:through	]L@JH
b2:thursday	5KB<m
b2:ticket	CO?Kf
b2:till	_JZE=
b2:time	aHADH
b2:to	K@BSY
b2:top	7a[@I
b2:total	2F=Av
b2:transaction	=L@Cc
b2:travel	?LCHb
b2:trial	=GGI_
b2:trip	ENDJa
b2:truste	=NKDh
b2:turn	8L9<i
b2:two	6FaIN
b2:u	X=QSC
b2:und	DJEIb
b2:under	7IWAU
b2:unit	=HTYM
b2:uns	=Jg=:
b2:until	/FW9S
b2:up	W@M/S
b2:us	>DU@c
b2:use	2Fs28
b2:used	@LPKX
b2:uw	:A*Wf
b2:valid	7CWXI
b2:validity	8Bg7=
b2:valuation	;F<XT
b2:van	8JjD?
b2:votre	EW33[
b2:voucher	LNeM<
b2:vous	XC=Y5
b2:válida	<HIB_
b2:want	VG@OM
b2:was	AC8El
b2:we	G@JCa
b2:we'll	Z;K6P
b2:week	_<WU:
b2:went	?E>Gi
b2:were	QF>Ba
b2:when	WMH?T
b2:which	aE*]D
b2:who	8H<Rc
b2:will	;NSaJ
b2:wind	;FYAO
b2:window	VJ?FT
b2:wir	?ZCGR
b2:wird	2C<Bs
b2:with	E;Q=a
b2:without	^G?UK
b2:won't	>MLJa
b2:work	>ITCW
b2:would	VJ?;Z
b2:written	>O]KL
b2:year	DCU=S
b2:yearly	<J@Gi
b2:you	R=GPR
b2:you're	3G>Ue
b2:you've	?L[a@
b2:your	TH<A]
b2:zahlung	7LDHj
b2:ziehen	a8JIE
b2:zone	?MDJg
b2:£	Y?21W
b2:ª	;LGIe
b2:à	F=PVJ
b2:été	;;7?n
b2:€	S7%*a
b:!	V^I;G
b:#	bELCP
b:$	hX,6I
b:%	V@T1Q
b:?	5K<^^
b:a	LGEaL
b:aa	:DS?a
b:aais	FK@Af
b:ab	J:=6g
b:abbonamento	<F[8N
b:abbuchung	l<@D5
b:abc	<EaDJ
b:able	KK[8L
b:ablesung	EHBGd
b:aboard	FM?d@
b:abonar	bJ<>B
b:abonnement	GWO;P
b:abono	GJaGK
b:about	->>b^
b:above	TEa2D
b:abrechnungszeitraum	CH;Ai
b:abroad	SC=YT
b:abschlag	SGF@T
b:accept	Q;a[6
b:acces	5Ev6-
b:accident	;B6Bk
b:accommodation	>AXIY
b:accord	CITb?
b:account	eL7CN
b:accreditation	?KDH_
b:acct	>^DIQ
b:ach	7KJMg
b:acquitter	kNDI5
b:acros	gLCJ;
b:actie	=C,;q
b:action	5a;CU
b:active	<Gb=B
b:activity	;H:Cg
b:actual	GJGIf
b:add	VI6SQ
b:added	5<58y
b:additional	]H?FL
b:addres	7COQ]
b:adeyemi	UG=GR
b:admission	NF:8c
b:admit	0@c6I
b:admitt	EB??j
b:adult	FJ^=Q
b:advance	_?8>K
b:ae	GMJHa
b:af	BEbDB
b:after	S>b1E
b:again	LJ"T^
b:against	[J?FL
b:age	>I>?l
b:agm	G@6.g
b:ago	XOeE8
b:agre	VUS0J
b:agree	MOHa?
b:agreement	5Fn;H
b:ahead	dA1EI
b:aid	)B[aK
b:airline	?K@<e
b:airport	?L:@h
b:al	a=+XD
b:alarm	:JOYR
b:all	YTC=Q
b:alle	FNDAb
b:allen	=aDFJ
b:allotment	PH_>E
b:allow	MAZ3J
b:allowance	8JCJk
b:along	SFC6Y
b:already	9J:Ko
b:als	^DN@I
b:also	N?Pe?
b:amende	jKGG7
b:amount	jC3.I
b:ams	GNDFe
b:amy	;K<Bj
b:an	@;IaS
b:and	QERd>
b:angebot	?H8@g
b:angegeben	CDGGa
b:anke	INaFD
b:anna	DMFKb
b:anneli	7D;As
b:announc	BK9Kj
b:annual	W9Lb9
b:annuelle	@KQBV
b:annuity	>LRD]
b:another	[@^N:
b:answer	2D4<r
b:ante	R7IZ?
b:antiviru	<Ga>J
b:anträge	>LBb@
b:any	I<3dV
b:anyone	HI;cE
b:anyth	bDKW4
b:app	RM=[F
b:appeal	77.pA
b:appear	JJ4XV
b:appli	B@NHa
b:applicable	LN>Ld
b:applicant	6L=@m
b:applicant's	?MHMc
b:application	GD)Kj
b:apply	AF1[a
b:appointment	+=KYV
b:appreciate	]MC8Y
b:approv	F=G<c
b:approval	<Ig9A
b:apr	YD=BP
b:aprè	=JiA7
b:apt	>OBKj
b:arbeiten	CFCGa
b:are	c=ONB
b:around	8>B)t
b:arr	INBGb
b:arrangement	dJS>=
b:arrear	@56/n
b:arriv	JA,4p
b:arrival	8D0[Z
b:arrive	N:L6a
b:as	OGa<K
b:ash	ALE6i
b:aside	XLL6O
b:ask	_?Aj*
b:asked	R@G)a
b:asking	FJ9;b
b:assembly	AH>Mb
b:assess	5K=Gq
b:assessment	JC'ZV
b:assistant	KO>Nb
b:assurance	:H_>F
b:at	[>FRM
b:attend	2G)a[
b:attorney	IMaL>
b:au	S7PAQ
b:auction	5K?@n
b:audition	@L@Bf
b:auditor's	JM>Mc
b:auf	7F6Ri
b:aunt	^N;JP
b:ausgeführt	?F@Ed
b:ausgleich	fKE<C
b:australia	@NPEa
b:auszahlung	'@89y
b:author	ILF;f
b:authoris	?LdGD
b:authority	YLaN:
b:auto	L]j6/
b:automatic	.i/AI
b:automatically	RQ2Ga
b:autopay	)mKD?
b:autumn	ABV@S
b:available	K?L9[
b:avant	O3K]F
b:ave	]KZE?
b:avec	?K^DJ
b:avez	SC5VL
b:avis	BH@>f
b:avise	=LBf:
b:avoid	ZJ@:O
b:avon	DJC?c
b:award	F:I,b
b:away	L4S?T
b:b	D2aNJ
b:baby	>@+Hn
b:back	1;CjT
b:badge	4Ch<I
b:bag	;LVaO
b:bags	CM>Hg
b:bail	:EVBV
b:bakery's	8JDHg
b:balance	aKT,F
b:ballot	-I4hN
b:banco	fLIK:
b:bank	RX(MS
b:bank's	=G_EG
b:bar	aE=9I
b:barcode	7M=Dl
b:based	KN@Ka
b:bath	EMaDF
b:bay	=EF_R
b:beach	?MVGU
b:bean	;G7aU
b:bear	aI>IE
b:because	YF]>A
b:become	@H^ZF
b:bedrag	a:6.O
b:bedroom	BMCLa
b:been	UB;SV
b:bees	MKCh9
b:before	Z=LZA
b:befristet	=EU5U
b:began	4?/>v
b:begin	9??.t
b:beginn	FcD:N
b:beginner	AF?;f
b:beginnt	EH=Ee
b:begleichen	dKE>?
b:begun	UKaC=
b:behandlung	@LCKj
b:bei	P]E1P
b:beim	XDH@P
b:being	T>T,O
b:beitrag	BV?H[
b:bell	YK@7O
b:below	JG>aQ
b:bench	SG>AY
b:benefit	F=]6R
b:bereit	BIDHd
b:berth	jDHB;
b:bescheid	VD3SQ
b:beschreibung	;B?<f
b:best	=G?>f
b:beste	?KWJU
b:bestätigen	9EOXT
b:betaal	lC;;7
b:betaaldatum	W9<@O
b:betaalt	bD64E
b:betal	=H?Dh
b:betalen	XA><P
b:betrag	XZ1.M
b:between	CI9Jk
b:beyond	2Ja8N
b:bezahlt	9HELh
b:bezwaar	CJ>c=
b:bhd	IIFFa
b:bicycle	8HGZZ
b:bien	VH;>Z
b:bike	<=WbE
b:bill	d?-4]
b:bin	;DY8[
b:binnen	gK<8A
b:bins	7J>Hn
b:bird	5E4Bo
b:birth	AI:Br
b:birthday	IE87h
b:bis	L1Z^B
b:bit	^:bB7
b:bitte	d<"q"
b:bitten	ZD9]/
b:bizdate	GJFHb
b:block	+BVVU
b:blood	3@/]W
b:blue	?BTUU
b:board	>=(fR
b:boiler	>:=;m
b:bond	L9N@Y
b:bonu	9DOZP
b:book	S=BF[
b:booking	<M>WT
b:bookkeeper	fHFM;
b:booster	:H8gA
b:borehole	ULa@C
b:born	8D5<}
b:borrow	aJTJ?
b:both	mECG=
b:bottl	?L?R_
b:bought	J<E0a
b:bowl	NI@CZ
b:box	;.YH[
b:boxe	>H=Df
b:branch	BA0Zc
b:bread	LMaFE
b:break	PI9e>
b:breakfast	TH:SP
b:bremen	@HBDh
b:bridge	:DG?b
b:bring	l:"AI
b:broadband	BXJ7a
b:brought	RH;[P
b:buchen	q<FL-
b:budget	>K@Ig
b:build	P?Y4N
b:builder	OK2>f
b:built	BJ8Fh
b:burial	BMdM=
b:burst	CNEFe
b:bus	L5E<a
b:busines	aCI?M
b:buy	5D+Bt
b:buyer	VC3aM
b:by	_:Bf>
b:ca	aLVI=
b:cad	CMKNc
b:caduca	,?b<J
b:cake	LF77c
b:calendar	kI9?;
b:california	DKAAg
b:call	W:UJD
b:calle	;IdCA
b:came	HE09m
b:camp	-A6jB
b:can	V88WV
b:can't	0;iWG
b:canada	KC[6O
b:canal	@JPa@
b:cancel	(EMj8
b:cancell	?IQPX
b:cancellation	BI<Ah
b:cannot	TKc9?
b:cantine	MI@AZ
b:car	?9XJT
b:caravan	ZLO@E
b:card	GQ[<M
b:cargará	WW<DF
b:cargo	Jc>8E
b:carnet	=LbX8
b:carol	BLHCb
b:carpet	AL>S[
b:carri	=>FV]
b:carry	OHd7A
b:cars	=L:f>
b:carte	*>bFN
b:case	LB=Ga
b:cash	l<7#H
b:cashback	8K=Ll
b:cashier	ZH77[
b:castle	AJ[=L
b:catch	BMCMc
b:ce	?YY[6
b:ceas	;Bw=(
b:cease	.<x6.
b:cell	GKEHa
b:cemetery	EHD=a
b:cent	=MJEg
b:centre	HI4Y]
b:ceremony	:F:]P
b:certifi	VOcI:
b:certificate	"<uI?
b:certify	:IO@b
b:cessera	>Hl>3
b:cette	_CQ7B
b:chair	KH;[K
b:chance	gMJ@;
b:chang	:=>eV
b:change	"@&{D
b:channel	[E7GT
b:charg	Po"3P
b:charge	gf0E:
b:charity	=G=Gh
b:check	AHV:_
b:chemistry	HNGDc
b:chequ	S]B?E
b:cheque	aQ)DK
b:ches	;GGAa
b:chez	BH5@i
b:child	cC7?N
b:childcare	EMdF?
b:chimney	9LCBh
b:chk	FKFDf
b:choic	=E9i;
b:choir	OAZ9O
b:choose	'DOn8
b:christma	R])/V
b:church	WK>AO
b:cineplay	=ARK]
b:cita	<K4Dn
b:citizen	TJ?_@
b:city	HF9Cf
b:claim	/O#b_
b:claimant	HIG>^
b:clas	?8YBU
b:class	^F5;W
b:clean	ICM:]
b:clear	r;>><
b:clearance	5CH<a
b:clerk	XI?-_
b:client	[A35N
b:clinic	,@BaT
b:clock	EG=^P
b:clos	S7KDW
b:close	O9Ye6
b:cloth	EOKHa
b:cloud	>Cd?C
b:club	A8YDX
b:clubhouse	UK=DX
b:co	V=LVG
b:coach	aF52T
b:code	6@HQ_
b:colin	HHA;e
b:collect	Wf"a=
b:collection	]_74E
b:college	VFa=B
b:columbu	CECDa
b:com	NEM=X
b:come	SNa=I
b:coming	A?>/k
b:commenc	)??>n
b:commence	7G??n
b:commencement	AG7Dh
b:comment	5G.v?
b:commission	=BB>f
b:commissioner	LF=aE
b:committee	TE=UL
b:community	@NEaG
b:company	DD05p
b:compensation	:NDIg
b:complaint	JG>=g
b:complet	0BV8b
b:complete	OH@_E
b:completion	ZF5?S
b:compte	MW4QM
b:compteur	AH@Cb
b:con	UAV-M
b:concert	9=6&y
b:conclud	3Ap:7
b:conferr	=D;;h
b:confidential	>@9<g
b:confidentiality	JLFLb
b:confirm	@B%g[
b:connection	=KIDe
b:constaté	aIF@L
b:consular	[JMZ7
b:consultation	IF6<f
b:consumer	?N@^S
b:content	4ET?]
b:continu	<KR?Z
b:continue	SJg?8
b:contract	/<k:H
b:contractor	6I35p
b:contractor's	?MWCN
b:contrat	MBQ;U
b:contrato	4Ft?,
b:contribute	>LB^J
b:contribution	eC/1R
b:contrôle	;DY9U
b:convict	FMCGf
b:cook	CG?^K
b:copi	LH:e?
b:copper	aIXa3
b:copy	6BNYV
b:corn	AMIGf
b:corner	ZIP=K
b:corolla	@GPGX
b:correction	-I:m>
b:cost	b5+QK
b:cough	cNVJ:
b:could	kB%BG
b:council	0<O-o
b:count	a?/JS
b:counter	d9?^7
b:country	@NbDA
b:county	XGA>Y
b:coupon	RB"7t
b:coupée	JLCFa
b:courier	7J;=m
b:cours	;LLDf
b:course	)C=Xf
b:court	L9NQQ
b:cover	8:q-E
b:coverage	7<iJ>
b:cr	>INNe
b:crat	>M<]J
b:creat	CBCCa
b:credit	,-ICt
b:cros	@MYFO
b:cross	>KGGh
b:crouch	GJCEa
b:crown	=HNaB
b:cs	BLEHh
b:cuenta	Z_97>
b:cuota	fI58C
b:current	>?f;I
b:cut	h;"MO
b:cutt	8ONLf
b:cycle	;D8Gl
b:d	G<a6G
b:d'expiration	=EUAQ
b:d'ici	dI;Y3
b:da	f7E,C
b:dacosta	EN9aM
b:dagteken	=E;@k
b:daily	BI99k
b:dal	CE:Fg
b:damag	aNIHB
b:damage	:FF]V
b:damit	@LDUZ
b:dan	GBRc0
b:dance	?C@Bb
b:dann	@I?_H
b:das	ER<6b
b:dass	LH>^H
b:dat	ZFSS<
b:data	8@P7]
b:date	T@J>a
b:dated	IC<:o
b:datum	;D4=s
b:daughter	PE<@]
b:day	O9MXM
b:days	gPS9:
b:dd	X=9@[
b:de	Z9PFK
b:dead	;LW?X
b:deadline	_1+_<
b:deal	1;Z4X
b:dear	:=WF[
b:debe	oI<44
b:debit	Z|&>)
b:debt	fK9=F
b:dec	BJ@Ah
b:deceas	6I>Dj
b:december	PK>IX
b:decide	BK9;f
b:decision	+B6Mm
b:declan	WLI8Y
b:declaration	8HQaK
b:deduct	Zf<D6
b:deduction	a<07N
b:deed	2E@Hi
b:defence	9I5Ra
b:defendant	5I>:n
b:degree	<E2[_
b:dein	@L?Dc
b:del	F*NTQ
b:delinquent	h?2@?
b:deliver	.>2Xa
b:deliveri	=MCGf
b:delivery	2=D*u
b:dem	Q=N6V
b:demand	]E:?N
b:demande	<J62o
b:den	UZ;MG
b:denpasar	HME7h
b:dental	HE:Bf
b:dep	DBHLd
b:depart	@M?Cn
b:department	7B4Uf
b:departure	9G:=r
b:deposit	c::8Q
b:depot	@M=VZ
b:des	@;QRS
b:description	8DFJh
b:desk	aGSCB
b:detail	D=JaN
b:development	?J[EU
b:devez	nM@D0
b:devic	<FPCY
b:devolución	,B5[W
b:di	YBX6D
b:did	*J4@x
b:didn't	<L<Bg
b:die	KFO?V
b:died	DLFGb
b:dienstag	_H@T=
b:dient	cJD9C
b:dies	JBkG6
b:diesem	:ZKMY
b:diesmal	9_DII
b:difference	K^B>M
b:digital	EL?Ch
b:dinner	;?;Ya
b:direct	"b)Gf
b:disappear	3=eY=
b:disc	GKfF<
b:discharg	aE3:]
b:discharge	XD1KW
b:disclosure	FLFJa
b:disconnect	>GSJT
b:disconnection	iNHI7
b:discount	_>A3R
b:dishwasher	?IC@e
b:disposez	X=B[<
b:disregard	,MHAt
b:district	8J=1o
b:dit	SBA7X
b:dividend	&HA?{
b:diwali	;K@eE
b:do	a;M]5
b:dob	8?/9x
b:doc	<MHMg
b:document	8C>^W
b:does	bHF?J
b:doesn't	aM?a.
b:dollar	bD,+T
b:domain	<Ia=O
b:don't	"E_Gh
b:donation	>D@7l
b:done	F6PLV
b:door	C?I+d
b:dos	iMG@7
b:dose	)92aW
b:double	.>*a]
b:down	O=OCU
b:download	?Ma[1
b:dr	??3+r
b:draft	U@2NQ
b:draw	L@EPW
b:drawn	g=;G?
b:drink	9LQ?^
b:driv	1GSaK
b:drive	5AaHJ
b:driver	BI=a]
b:drop	W5AaB
b:dt	]DA;I
b:dtap	CLGJa
b:du	4EOOa
b:due	a3;h9
b:dues	U]50L
b:duty	[EF;N
b:dy	JMELa
b:décembre	>KA]M
b:día	A<a?M
b:dû	aLIM@
b:e	QOaI?
b:each	XS*XJ
b:earliest	5I5Za
b:early	"B6Dy
b:earn	6HC<k
b:easter	*HQ_Y
b:eat	>I<8j
b:edition	BECDb
b:ee	AFC@g
b:eee	GMHHa
b:eerste	?LIKc
b:effect	<=^-T
b:effective	FA;>h
b:effectué	<I<?k
b:eft	KDD9^
b:eight	MH8;d
b:ein	VV[X-
b:einddatum	??n<1
b:eine	YDa:A
b:einen	MOBNa
b:einer	aIY:9
b:einlösbar	:Ea<J
b:einspruch	DKAe:
b:el	Q4NDR
b:election	3HM8c
b:electric	TJN>T
b:electrical	EKU<V
b:electricity	-=aPP
b:eleven	>KQFU
b:elle	7XG>Z
b:elternabend	=F@YR
b:email	7HU^G
b:embassy	RJC8[
b:emergency	@KQGa
b:emisión	=EA?g
b:empiezan	EKABb
b:employee	DMIMc
b:employer	%E44~
b:employment	=EMAa
b:en	FMDhB
b:enclos	@J1^Q
b:end	H8g5D
b:ende	N>a;A
b:ended	;AJ4e
b:endet	F0cO?
b:ending	HEd7E
b:ends	/4o5G
b:energy	_?B4L
b:engineer	0D@Tb
b:enjoy	,Fc6a
b:enrol	LK=ST
b:enter	6HOYW
b:entitl	3KTBb
b:entre	8H>U[
b:entri	oKP64
b:entro	c?S^%
b:entry	W@^J?
b:envelop	QL?<[
b:envelope	sK?@1
b:er	P?MVK
b:erfolgt	9JEFe
b:erhalten	7>>>k
b:erlischt	CFfF8
b:error	YNHY;
b:es	F<bJH
b:essensgeld	?aIDE
b:est	R:GIV
b:establish	CL;Kf
b:estate	JH??]
b:estimat	2CBYZ
b:estimate	8H4<p
b:et	4==hN
b:eur	j?0*F
b:euro	Pa+0W
b:eve	WMD@P
b:even	X=OBQ
b:event	@IP_F
b:ever	>K[FN
b:every	W==OT
b:everybody	XI==S
b:everyone	LH8:d
b:everyth	WH79a
b:ex	4F;>m
b:exam	@@/fK
b:examin	>JKF^
b:examination	FE*eN
b:example	>Gb=G
b:exces	aH8EK
b:exchang	=G;Ak
b:exchange	7H2=t
b:exclusive	=NP=]
b:execut	BIBAc
b:executor	RL@BV
b:exemption	;GgJ>
b:exercis	:J8Cl
b:exhibit	:F;?m
b:exhibition	=H-?s
b:exigible	i@9F;
b:exit	4EBX^
b:exp	(.k-A
b:expect	M56"g
b:expens	<JLMd
b:expir	43q)B
b:expiration	.;x2.
b:expire	6/mT6
b:expiry	"6~/(
b:extend	RD_7@
b:extension	aM?LV
b:extinguisher	ENfI:
b:extra	<AQX^
b:extraction	ELEKb
b:eye	=H7eI
b:f	W=Y3F
b:faciliti	?LI:d
b:factura	6J<cJ
b:facturación	?LEGe
b:facture	IB+8f
b:factuur	DJCKd
b:factuurdatum	<@?Bc
b:fahrzeug	>IU9X
b:fail	1H:Cs
b:fair	NF5XX
b:faire	aIW<6
b:fait	;E68m
b:fall	e9R,@
b:family	MAR4Z
b:fancy	]N:SO
b:far	:Jd?S
b:fare	DGZ4T
b:fargo	@BGJd
b:farmer	SF=AS
b:faro	KN>De
b:fast	7I:[^
b:father	@LJLb
b:favour	ZLX9N
b:favourite	=GK@a
b:fax	<KIDh
b:february	cGW8=
b:fecha	VJ9SM
b:fed	DLILa
b:fee	qI**H
b:feed	cK?GA
b:fees	~=+'3
b:fell	:FO:d
b:fence	9F:8l
b:fernfest	==<g:
b:ferry	TK9;b
b:festival	NK<Fd
b:fetch	>EYbE
b:few	>LPD]
b:fibre	]A?BR
b:field	8M_<N
b:fifty	HNaMB
b:figur	>IHTX
b:figure	W^=CE
b:file	7REgQ
b:filed	7IQaD
b:filing	ID4h6
b:fill	NC3bI
b:film	8JA>i
b:fin	D3VWI
b:final	fLHFA
b:finance	LE>Dd
b:financial	@KAQa
b:finanzreport	DICKb
b:find	CHY:[
b:findet	CHFBe
b:fine	l>'(B
b:fingerprint	5M=dL
b:finish	14l"J
b:fire	;Ga7O
b:firm	NEF=Z
b:first	]O07U
b:fiscal	CLAId
b:fish	QIdL<
b:fit	SH_;B
b:fitnes	@JGC^
b:fitt	M;-/l
b:fitter	OK:@a
b:five	XAI[@
b:fix	aFj4*
b:fixed	@>m.@
b:flat	;?_RJ
b:flight	4F13}
b:floor	9I3Io
b:flower	@L:bV
b:flu	=L9dR
b:fly	2CTaO
b:flyer	?K>De
b:flying	YG;<T
b:follow	V@&LW
b:food	5FHNi
b:force	2C_/O
b:forderung	=KKOc
b:forecast	YK@EN
b:forget	6JQ4k
b:form	9A-qJ
b:fortnight	Va5IC
b:forward	HF8aK
b:found	]B7<M
b:four	N<TAU
b:fr	>JAd@
b:frai	AF;ZX
b:fram	<JMFa
b:free	0?RHa
b:freeze	OJ=La
b:freiburg	DIAEa
b:fresh	?FZAW
b:fri	Y;)b;
b:friday	K;JVP
b:friend	9Hi5F
b:frist	e=S:9
b:from	VG>:b
b:front	bIE9S
b:fuel	JGJ9a
b:full	c._7@
b:fully	6KaCQ
b:function	CLUa@
b:fund	Y7Z%M
b:funeral	@AL:c
b:further	WH8RU
b:fällig	W,Ff8
b:fälligkeit	W?>BS
b:fälligkeiten	eDHI=
b:g	I@W9X
b:gala	LKB?a
b:galette	EMJFa
b:game	5JECk
b:gaps	>NCFf
b:garage	KDO7V
b:garantie	:Fq<0
b:garden	09G-k
b:gas	>EHN]
b:gate	MB^)M
b:gave	9A]/W
b:gaz	COIMb
b:gb	;Em;7
b:gbp	>MCDd
b:geb	FJBFf
b:geben	?L[W?
b:geboren	>B8?l
b:gebühr	>MJId
b:geld	f>4?A
b:geldig	7<[9P
b:generat	?JB>j
b:get	a>CIK
b:gets	s4M04
b:gett	;BF[S
b:gibt	=K9Sa
b:gift	=Y&,i
b:gilt	PAX1O
b:girl	CH@<g
b:give	];UO>
b:given	V<J"]
b:giving	;IX=T
b:go	YP>;S
b:goes	M3G"b
b:going	M<P:X
b:gold	<JL@a
b:gone	(B_3V
b:good	B;d@I
b:goodbye	3FZAV
b:got	G6RSV
b:gp	GMCBb
b:graag	dD4a5
b:grace	vC<7'
b:grand	GOIDa
b:grant	08e,W
b:gras	KM>Aa
b:grateful	iLH>:
b:gravel	UH@BS
b:great	?LBBf
b:green	7I_XE
b:gros	AJCGd
b:ground	U^3=M
b:group	9IJ>b
b:grove	KOFIa
b:gst	8HA;i
b:guarante	5Fe=B
b:guarantee	1>v80
b:guest	5IB>q
b:guilt	aNHGB
b:guitar	NN?I[
b:guthaben	1D@Io
b:gutschrift	5D==n
b:gym	7^aD?
b:générale	CG<:e
b:gültig	/@[+U
b:haben	EET7[
b:had	"X+Kz
b:half	t;,D@
b:hall	E;LJZ
b:hamburg	DM@Bf
b:hammer	;JGLe
b:hamper	0a<Ba
b:hand	Q:<OX
b:hang	WMC]@
b:happen	h]=A1
b:harbour	U7Q6R
b:hard	=M<Dh
b:harold	AIEGa
b:harvest	7>=8n
b:hasn't	iL80N
b:hasta	R4VOC
b:hauptuntersuchung	4Fi-D
b:have	S>SaC
b:haven't	IBfG?
b:having	UJAa?
b:he	WD,HU
b:he'll	EH]3S
b:he's	iJ?V9
b:head	OGD:^
b:health	(YHjK
b:hear	?>7dU
b:heard	8JX@U
b:heat	UCK5S
b:heater	>^CFT
b:hedge	7C5Sg
b:heeft	BCM<Z
b:held	V>(G]
b:hello	,HaAV
b:help	cDH7G
b:her	P;5Ag
b:hereby	IK]@J
b:hereof	VM@GW
b:heritage	:HZ:a
b:het	X3>LR
b:hexavalent	?GG>g
b:hi	I6OSS
b:hiermit	UH6aL
b:him	B@=T]
b:hire	Y5Z-G
b:his	K?LLV
b:history	7A?@o
b:hiya	5DL<d
b:hm	aK=BL
b:hold	G9dT=
b:holder's	DEeB:
b:holiday	aM1-Y
b:home	<?AKh
b:honour	OFa6B
b:hope	RL;5^
b:hospice	IB<^N
b:hospital	ZD_1A
b:host	JIE:a
b:hot	?AV?R
b:hotel	Z8-RP
b:hour	3E8Nr
b:house	T?a=D
b:hrs	:GWaA
b:hurry	UD=:a
b:hut	UMZ:J
b:huurcontract	?He@>
b:hygiene	DLaBC
b:hygienist	BI?[N
b:höhe	TG@@T
b:i	LR:0c
b:i'd	yJ4J)
b:i'll	NB31a
b:i'm	%F53~
b:i've	SK5=Z
b:ich	hB1JA
b:id	8HHaR
b:ie	>C<=l
b:if	R@IaC
b:ignore	#G87}
b:ihn	WWZ8;
b:ihnen	=:18r
b:ihr	"4qA@
b:ihre	R&fK=
b:ihrer	AGY@Q
b:ii	IK;Bc
b:il	F/TJU
b:ill	7MGY[
b:im	YJ@CQ
b:immer	VX?BH
b:important	LObF>
b:importe	O_;8Q
b:impos	>H@Bh
b:in	T=F[P
b:inc	DHCCd
b:inception	VE8@b
b:includ	Q9EOU
b:income	KHMaE
b:increase	4G<Jp
b:indemnity	KLcK<
b:inform	8MMXX
b:information	RYZ@>
b:ingresaremo	3MKCm
b:ins	ELFNa
b:inscription	@HJ@^
b:inside	EL[@K
b:inspect	3C4@v
b:inspection	(8ZJV
b:install	<E7Ao
b:installment	T77HV
b:instalment	jJ'1D
b:instead	:J+bb
b:insur	9@Y3X
b:insurance	"9s.H
b:insurer	2FK3m
b:interest	P7H2[
b:internet	@HCAg
b:interview	9G,aR
b:into	?:@Kj
b:introductory	4EhCA
b:inv	6HCFn
b:invit	=J;XV
b:invitation	CK5Tj
b:invoice	Q=+4d
b:inès	DJDIa
b:ip	CMMOa
b:is	YIV9M
b:isn't	aBTD?
b:issu	"?A2~
b:issue	<?R2a
b:ist	W4NSF
b:it	d>RL?
b:it'll	3aMRP
b:it's	V=dX4
b:item	5B9jE
b:its	4NZ7a
b:itself	V[>HJ
b:jab	>IB[Z
b:jahr	]Xa;1
b:jahresbeitrag	Pj>=1
b:january	R=ANV
b:je	G9YYD
b:jo	@BN;a
b:joan	QG?ZM
b:job	8JV@[
b:john	FMGLa
b:join	=?-,u
b:jonna	aK]D>
b:joseph	;LATa
b:jour	]G=BV
b:journey	=I_WD
b:judg	BLDCe
b:judge	YJ;<Q
b:judgment	9KEIk
b:jullie	=FTTM
b:junta	?IBEe
b:juror	=LC@h
b:jury	=EO9a
b:just	LN=^O
b:k	IAa7L
b:kan	8C9g@
b:kann	EKBc;
b:karim	XK<JY
b:karte	BH5Ei
b:kassel	EFFDa
b:kaution	ZG;>N
b:kayak	<JUGW
b:keep	f;cF4
b:keeper	RL=JZ
b:kept	UF5WP
b:kerb	@Ja]6
b:kes	aD<DC
b:kettle	>J7aN
b:key	RDfJ6
b:keys	>CmO<
b:kick	ZDA?U
b:kids	KC?A_
b:kindly	g?MZ+
b:kitchen	?EJ_M
b:kl	VG9BU
b:klasse	?G5aU
b:knock	aH:DH
b:know	.Dbi3
b:known	?M^KJ
b:kommt	;=98n
b:komt	_I;W@
b:konto	b:<?C
b:kowalchuk	CGaFE
b:krijgt	9F:Ah
b:ksh	aB61J
b:kundennummer	DIAIb
b:kw	=JNLe
b:kwh	:EaHO
b:können	:JeT2
b:kündigung	0Ef8H
b:la	UBM;U
b:laat	;JAf>
b:laatste	FMDFa
b:labour	=GT<Z
b:lake	ENBDa
b:lamb	aK;CR
b:lamp	;J=XW
b:land	PC.Ha
b:landlord	ZA61[
b:lane	IB@6h
b:lantern	BJ?Bb
b:laps	07p,A
b:lapse	7Bg<>
b:laptop	dHOG<
b:las	2F/Zb
b:last	HLa;L
b:lastschrift	9aEFR
b:late	]8?"T
b:later	_8MU:
b:latest	nA6O6
b:launch	<H8Em
b:lawyer's	IJ;@d
b:lbs	DJCDg
b:le	E<PCa
b:leaflet	GM;Ih
b:league	=KDEf
b:leak	=IBEd
b:learn	?N:aG
b:lease	AKg1D
b:leaseholder	TKDaB
b:leav	M3>O[
b:leave	BWTc;
b:leclerc	>JaFJ
b:lectur	?KKKb
b:ledger	aJ?ED
b:leed	?L>Fh
b:left	D?^<N
b:leistungsdatum	=FBHg
b:lent	<MAGf
b:leo	>LIGd
b:les	WB+DW
b:less	VK9WL
b:lesson	N9H[L
b:let	G?[h.
b:let's	mG@56
b:lets	?MoF2
b:letter	J@EWT
b:lettre	9Lj8:
b:letzte	eEAF<
b:letzter	_;H;;
b:level	BH[>O
b:levy	f?3<E
b:lhr	EJ>n3
b:library	3@MUa
b:licence	,=v"@
b:licens	6LbMC
b:license	JMaJD
b:lieu	;G9T[
b:life	ML_a3
b:lift	U?4.a
b:light	_A;IR
b:ligne	X=;UL
b:like	qB@Y*
b:likely	BMHLa
b:limit	K=L6Z
b:limite	m@O@1
b:line	/>Y7W
b:lis	EJ>n3
b:list	*=A[a
b:listen	CO<bC
b:litr	;ND5k
b:little	=EW5d
b:live	J@L;a
b:llu	aD@CA
b:load	J@C2c
b:loan	eCAQD
b:lock	"<QfE
b:locker	,DdQJ
b:lodg	>6FaT
b:lodge	[I1[L
b:logg	9I6Hl
b:longer	KDaK>
b:look	882b_
b:loopt	7>a2P
b:lorry	KFS>W
b:los	@IA@h
b:loss	8JHBi
b:lost	TAO>O
b:lot	iE9<A
b:love	^I=Z@
b:lovely	JOJe;
b:low	?LP@]
b:lower	@LdA@
b:loyalty	@D68l
b:loyer	[U<BG
b:ltd	CDDJa
b:lucky	8J=Ek
b:lump	YJ<JP
b:luna	BNcJ>
b:lunch	9F?Ch
b:läuft	2=i6>
b:límite	fA?B>
b:m	?5f+G
b:maak	_JAW<
b:machine	:EJJa
b:made	@@1Sj
b:mahnung	DKBHc
b:mail	:9NS[
b:main	>N>Ag
b:maintenance	X=8CT
b:maison	>J@>c
b:make	f;>GD
b:maken	FH?[S
b:man	XG?;R
b:management	aD9VH
b:manager	=DUAY
b:mandate	4?AVd
b:manufacturer's	HK@Jc
b:mar	S><?W
b:margaret	VFc9>
b:marina	=JRBU
b:marine	ANCHf
b:mark	CGB>e
b:marri	>C<9i
b:mars	YE;@P
b:mart	CK?<h
b:match	=I87s
b:maternity	9KQJa
b:math	:IR=]
b:matrícula	hF?/G
b:mattres	;J<<h
b:matur	RD^:C
b:maturity	@9n68
b:max	CLIJe
b:may	E>QZJ
b:mckinnon	CECDa
b:me	a>&MM
b:meal	aKNZ>
b:mean	cUaV%
b:medical	0BPlC
b:meet	K=*Na
b:member	^SM1H
b:membership	"=m0E
b:mend	?LV?X
b:menu	4@1Qm
b:merci	WF6e-
b:met	F=JTT
b:meter	6B.Lt
b:mi	M>51^
b:mick	KMG@]
b:mid	JNBGb
b:midnight	Q>^0G
b:miete	gV9D2
b:might	bK@;K
b:mile	9?aBI
b:milk	8IBGf
b:mill	RBO:U
b:mind	UH@RO
b:mine	?MEaE
b:mini	>JDMf
b:minimum	NEiC<
b:minorée	eMJH<
b:minut	5C7Y^
b:minute	;K<Qa
b:mir	aKAX6
b:mise	>IA>i
b:miss	k=.KB
b:mit	(XYYE
b:mm	HMAHb
b:mo	=LAJi
b:mobile	G<S8a
b:module	<J@cC
b:moet	[G:Y:
b:moira	>@L>[
b:mois	:Ja[A
b:mon	M>*l@
b:monday	T>6TW
b:money	{91"=
b:montant	:nCE:
b:month	YTa;<
b:month's	V;8>d
b:monthly	_OR0@
b:more	7EVK]
b:mortgage	P8M-U
b:most	BM?_O
b:mot	.@p-I
b:motion	@JBaI
b:motor	0HTGW
b:motorway	8]SHN
b:move	9>BY]
b:moved	(@8[k
b:mr	M;*Xa
b:mrs	I=9Af
b:much	7IX[O
b:mulhearne	<E:Fg
b:multa	YI>?R
b:mum	@HDFa
b:museum	9GDGd
b:muss	ZD^8?
b:must	]<]R7
b:mv	JN@Ka
b:my	O<CQU
b:möchten	PKSZ6
b:möglich	?HXQN
b:n	QAW<O
b:n'est	_HWD8
b:na	IODMb
b:nach	WC[U<
b:nacimiento	DJDCc
b:naissance	IMGKa
b:name	56ElM
b:named	fNI:?
b:namely	cNLH?
b:national	ALHEa
b:natural	CMhA:
b:nct	FNdG=
b:ne	%Ca9^
b:near	DM<Be
b:nearly	:KdIH
b:need	a9Pa/
b:needn't	8L?Bi
b:neft	BKJKa
b:neighbour	6K>?k
b:net	_>:<I
b:nets	WH8?R
b:netto	aKDI?
b:neue	YHYN6
b:neuer	FKHIa
b:neuter	CL@^H
b:new	9REMa
b:nicht	V<UEI
b:niet	6L]<X
b:night	P?ALY
b:nine	LF>C^
b:no	@9DJi
b:noch	E@_CL
b:nog	@HV:T
b:nominat	<IIKg
b:nomination	3H:eG
b:non	OG:?]
b:noon	XBQa=
b:normal	UE=8_
b:normally	6K;<l
b:northbound	?IHHd
b:nos	>J:=k
b:not	N:NMQ
b:nota	FM=Ef
b:note	J>9,i
b:noth	?>J&i
b:notic	=Gc:N
b:notice	9>XDa
b:notre	YIaD9
b:nous	Y&UX>
b:nov	DIDId
b:november	CMHHa
b:now	Z=PBJ
b:nr	4DZCS
b:number	Z;EZF
b:nur	6>S/b
b:nurs	^NPD?
b:nurse	7IJI^
b:ny	gGML;
b:nächste	=>S]?
b:nämlich	aN_K9
b:née	FICFa
b:o	JD@<a
b:oa	EMIKb
b:objection	'I7x1
b:oblig	HMA@a
b:occupy	FNcJ?
b:ochoa	YK5GU
b:oder	aKD[:
b:oduya	EN^d1
b:oe	DMHJa
b:off	RHY?K
b:offence	3G7@u
b:offer	%@"N~
b:offert	YC39X
b:office	Q>5bN
b:officer	6JL_T
b:offre	9D<Ah
b:ohne	aFU8B
b:old	,:M8i
b:oluwaseun	GE>Bb
b:once	ZE]M9
b:one	dGS=A
b:one's	3F==p
b:online	U:'cB
b:only	?=_HP
b:oom	EKCDa
b:open	;=;Wd
b:openstaande	RIE@V
b:operation	PI=QW
b:opt	:G8f@
b:optician	EMbEC
b:or	a@FHO
b:orchard	>LICe
b:ord	HMJJa
b:order	GP?3e
b:ordinary	5H:;p
b:organ	FIB>g
b:original	7H8Uf
b:originally	8KJJf
b:orlando	IOZa8
b:other	X@SKE
b:otherwise	aaa7+
b:ou	RLBb5
b:our	J?";~
b:ours	;GPAa
b:out	7NaHP
b:outage	DJ7?l
b:outside	4KR5Z
b:outstand	fE3N=
b:outward	AID9j
b:overdraft	7EcFN
b:overdue	SJ;4d
b:overpaid	TM>KZ
b:overpayment	JaA;O
b:overtime	2JAb]
b:owe	i>(0K
b:owed	^?32L
b:owes	1K=?m
b:owing	aCCHE
b:own	6GAUa
b:owner	c>.ML
b:p	B@RaK
b:package	PCg@8
b:paga	bE<]-
b:pagar	pLA>/
b:pagará	XJ?<O
b:page	?BGbW
b:pago	Y958R
b:paid	V;H,^
b:paiement	gGAE:
b:paint	YI28a
b:painter	;F:8m
b:pair	DKBBg
b:pan	FMAJa
b:panel	CO?Dh
b:panto	HF<5h
b:paper	.AeUN
b:par	J?7XX
b:parade	@J<Ad
b:paragraph	@ME_G
b:parcel	=F0Oj
b:parent	O=M"^
b:parish	bJR6@
b:park	L<FbI
b:part	o28"E
b:parti	MJ?@^
b:partir	Ha?AS
b:party	6A7Wd
b:parvenir	_IU9<
b:pas	HBa2Q
b:pass	'3w(@
b:passenger	ANIFa
b:passport	"<GjR
b:password	?CT>S
b:past	]Ba8:
b:pate	GJ@>e
b:patient	R@H3[
b:pawn	aMAEE
b:pay	}A("G
b:payable	k5"'N
b:payer	aBK6B
b:payez	c985I
b:paying	d=-CG
b:payment	la""L
b:paynow	fEA6B
b:payout	2IAHn
b:payroll	4@>Po
b:pays	L:10d
b:peak	?IDFh
b:penalty	aD87J
b:pencill	<NE2s
b:people	6D=Wb
b:per	aUM2E
b:period	@B[@Z
b:periode	CL:Hj
b:periodo	PE38a
b:permanent	JNAGb
b:permission	:KTST
b:permit	-@|G)
b:permitt	<MSC]
b:person	HE>aT
b:personal	<ED?d
b:pesa	ZMD?N
b:pet	@HLDY
b:pfizer	AAC>e
b:phil	>OOa@
b:photo	@@9cN
b:photograph	3K:nA
b:piano	WF=9X
b:pick	8]AXX
b:piece	ALGLc
b:pin	JI7VY
b:pink	aMIZ8
b:pitch	UJjC3
b:pizza	@H@Fd
b:plac	:=/Ya
b:place	G>aCK
b:plakette	<Mk>5
b:plan	JIqO0
b:plann	<a2:_
b:plant	=H98k
b:plate	9Fa>K
b:play	IEW8Q
b:plazo	M=9aK
b:please	[=Nd-
b:pledge	m?6B8
b:pls	aH@O<
b:plumber	EHD@a
b:plus	V<THG
b:po	<DQAY
b:point	);/Rp
b:police	>OQa<
b:policy	'?qO?
b:poll	;E58n
b:pool	-AO1c
b:por	_?HYB
b:port	?FK:^
b:portal	:F6fM
b:portion	gI7<T
b:porto	]D6>O
b:portrait	@KB=f
b:pos	CLCGe
b:position	=KYGW
b:possession	6CcBH
b:possible	iNBC<
b:post	F>6Ra
b:postal	@LbW?
b:poster	AJ[^@
b:postmark	d>71N
b:pot	UEA<a
b:potato	TKF>W
b:pound	aJ?9H
b:pour	O6NaE
b:power	I?^0K
b:practical	HMGGa
b:practice	UAZ;K
b:practis	FKaEA
b:pre	0CSdM
b:premis	4Fp<:
b:premium	p4I2?
b:prend	=Ca?H
b:prepar	4E7<u
b:prepayment	aK>DN
b:prescription	ACT@U
b:present	HTv57
b:presentation	ENJe=
b:president	;I@Aj
b:pressure	AJ>Ce
b:previou	1A*?~
b:pric	1E66s
b:price	EJ7"q
b:primary	CNCFd
b:primer	9LGDe
b:principal	WM4XL
b:print	J=D:a
b:printemp	?K@aN
b:prior	]L@IK
b:private	HJ@Ca
b:prize	-F57t
b:pro	eD=DG
b:probation	DN<Gh
b:process	0C6@y
b:prochain	C84aK
b:produc	AKGLe
b:product	7Ha=H
b:professional	KLcK<
b:program	FOFFa
b:project	UB=BZ
b:promis	NB3/c
b:promise	ENk>5
b:promo	<J8Ik
b:promoción	4I7Bm
b:promotion	>G0Cq
b:promptly	;NZWJ
b:proof	2H2n<
b:property	a;,9a
b:protea	;aKJD
b:protect	1Gn7>
b:protection	MHmA1
b:provid	fMIG<
b:prélevé	3oBG2
b:prélevée	9cGGB
b:prélèvement	lT7@6
b:prévu	F?;VX
b:próxima	7BR;[
b:public	2[ADZ
b:publish	<@<:m
b:publisher	=JABe
b:puede	OG9k,
b:purchas	LCI?[
b:purchase	<=T?a
b:purchaser	hJ?C;
b:put	a1,]I
b:période	>J[HM
b:póliza	6BN<_
b:q	WH<;Z
b:qty	;KEIb
b:quarter	U<>3[
b:quarterly	C@XDX
b:quay	7I?Bf
b:que	d=HGB
b:question	?NWUM
b:questionnaire	=J?m0
b:qui	<KYCY
b:quid	eJ@5F
b:quimper	CKADb
b:quiz	;HCDg
b:quot	9M>Gg
b:quotation	:E4<q
b:quote	6I6Cp
b:r	Z;/?a
b:rabi	2@PaE
b:race	TD62_
b:raffle	8K<aZ
b:railcard	DHdE?
b:rain	:J;>l
b:rais	.A;Xl
b:ramp	GNFMa
b:ran	=I2Co
b:rata	PG;?X
b:rate	T8a,L
b:rather	OK[T9
b:rating	[K>JL
b:ravi	OMC8Y
b:raymond	ZF6AS
b:rd	RU9:S
b:re	HA1M^
b:reach	T:JUI
b:read	3;@[d
b:reader	DHb<A
b:ready	3P#Vd
b:real	aA=X<
b:rear	aJEFE
b:rebate	DE5:g
b:recall	?I:>h
b:receipt	UA.Ma
b:receiv	F5,Ho
b:receive	DAO,b
b:reception	^NI@O
b:recevrez	ANIEb
b:rechnung	VH:CS
b:rechnungsbetrag	MFF?[
b:rechnungsdatum	4C@Cm
b:recibido	5EBEi
b:recibirá	<NHDg
b:recibo	Y246Y
b:reckon	GKN<[
b:reconfirm	@Nb<K
b:recover	[D@LJ
b:recovery	[M>@P
b:red	?Naa5
b:redeem	BAR1^
b:redirection	JNaMC
b:reduc	VIaB=
b:reducción	dIDD>
b:redundancy	?KaHL
b:ref	8CSC[
b:refill	=KR=Z
b:refresh	AJg<7
b:refresher	:FV<Y
b:refund	%;*0~
b:refundable	:POOf
b:refus	[Hh>2
b:reg	<HA=s
b:regatta	MHB@^
b:register	;49dW
b:registrar	YKBR@
b:registration	a9X0E
b:registry	RK<UO
b:rego	D>d4J
b:rehearsal	PG<NX
b:reimburse	QJ1A^
b:reimbursement	6L>@k
b:reiseversicherung	>EU>Q
b:reisezeitraum	HNEGa
b:releas	>A2<l
b:release	FI=@d
b:relevé	5=:6o
b:remain	Y]W*>
b:remainder	jKJ=6
b:remind	SLcG8
b:reminder	,G7Tk
b:remit	jA),L
b:remitt	WD@=Q
b:remov	>CTHY
b:ren	>HWDP
b:rendez	SL?<X
b:rendre	NB5h2
b:renewal	35h"O
b:renouvellement	@L?YP
b:rent	^I<7Q
b:rental	FXaN;
b:reopen	;D6<k
b:repair	'CE4j
b:repay	]H7;O
b:repayment	x2(33
b:repeat	DHZ@U
b:replac	3DR:f
b:replace	WDQ5T
b:replacement	^F0:X
b:reply	%@%[a
b:report	??DV]
b:request	Z6"eH
b:requir	S6n'<
b:reserv	8MMSZ
b:reserve	=MA=h
b:residence	AI_=I
b:resident	7EV5X
b:respect	@O]MI
b:respond	?I@@c
b:rest	mCG'@
b:restart	8JD?m
b:result	3@D3q
b:resume	BKCBd
b:resurfac	HLFFa
b:retail	FLFJc
b:retest	ALYe3
b:retir	AI=Aj
b:retirement	AHIJd
b:return	*8)oZ
b:rev	AB=Ae
b:revenue	XG;=T
b:review	"7"Yx
b:reçu	2?B>p
b:reçue	7IY=V
b:ridgefield	;LfK<
b:riding	PJ@>X
b:rijbewij	EHl>3
b:ring	NF/bH
b:rink	XNG@P
b:rise	K;@Jb
b:river	8J[XG
b:road	<?PK[
b:rois	EMJFa
b:roll	=HAZR
b:roman	@LHDd
b:roof	;>EKe
b:roofer	ZJB@P
b:room	R>UVF
b:rosslare	KNGCc
b:rota	4H=W]
b:round	Q?-Ef
b:route	GJ5Hj
b:row	aIY=>
b:rs	ZL1ER
b:rsvp	6A4hD
b:rt	AH?Gi
b:rue	dNHL>
b:run	N2ZLH
b:runn	;KTHY
b:runs	CJ])P
b:règlement	jC8=>
b:régler	oA.1<
b:réglez	QJG>R
b:régulariser	eMEH;
b:résilié	:E>Ef
b:s	O6aZ7
b:sa	=KUG^
b:sacco	kF=D6
b:safe	X>Z=E
b:safety	<Hi??
b:said	gH9O>
b:sail	>>^8L
b:sailing	GMJLa
b:salari	CMENa
b:salary	<T,?j
b:saldo	[D9=P
b:sale	3@"9~
b:salt	>L;[a
b:same	QJ4M[
b:sampl	BI?<f
b:sample	?H;Z^
b:sans	_BHY:
b:santé	?L6[a
b:sat	A7;bK
b:saturday	Y:;YH
b:save	8GBFi
b:saved	6aBGY
b:saver	9HgA=
b:saving	@]?7Y
b:saw	9K:Go
b:say	Ta@[9
b:saying	;NFHg
b:says	Y6TX>
b:scadenza	P<Z=G
b:scaffold	3E9;p
b:scan	.B+Wg
b:schedul	V],0G
b:schedule	3F?fQ
b:scheme	7BO8e
b:school	>8TD]
b:school's	UL>AW
b:scout	OGO?X
b:scrap	VL;CQ
b:screen	;GDX^
b:scrutineer	:M<l4
b:sdn	IIFFa
b:seal	4E8Mg
b:search	AM;Dh
b:season	F:[HO
b:seat	pG9W1
b:seawell	BEAEa
b:second	{8%"8
b:secondaire	GLaLB
b:secretary	SCIa<
b:security	JII?_
b:see	d:J"O
b:seed	IA@5d
b:seen	GF8;m
b:seguro	IEQ3[
b:seit	5B3=s
b:self	_M;BX
b:sell	8DN7g
b:seller	>F;:i
b:semester	OK=[N
b:send	J8/kG
b:senior	ZBT9J
b:sent	0>(Xo
b:separately	INLFa
b:sera	"h(&_
b:seri	CMGHc
b:seront	NIF;Z
b:serv	.DG2y
b:servic	->RL[
b:service	?1YBX
b:será	7IS?W
b:session	N9HZJ
b:set	_4/+a
b:settl	T@2&c
b:settle	~@&%)
b:settlement	mB9<8
b:seven	bLCI?
b:sewer	NJ9@[
b:sg	NPAMa
b:shall	DQY3X
b:shar	:B/Zh
b:share	T?J4S
b:she	(JNOc
b:shed	/KfFT
b:sheet	=H9iL
b:shelf	6J7eM
b:shelv	@NKLa
b:shift	OFQ;W
b:ship	^;3;L
b:shoe	;?C_R
b:shop	O9R']
b:shopp	RLC=Y
b:short	:MWGa
b:should	I=7Ya
b:shout	9J<cL
b:show	NC:Db
b:shown	;>7>q
b:showroom	HO?Ld
b:shut	T<KER
b:si	N4Jb>
b:sich	0HZaB
b:sick	>MZOW
b:side	4H77v
b:sie	M8Lb@
b:sig	BKDFa
b:sign	=;GfR
b:signature	+:JFb
b:signé	>LB]N
b:sim	?NZLM
b:simply	KN=Ld
b:sin	aD@:G
b:since	"B<B}
b:sind	bH4XA
b:sing	<K@Ah
b:singapore	6G;aJ
b:single	@ZTJI
b:sit	]L78]
b:site	FFh8B
b:sits	PJC6a
b:six	D>@ZW
b:ski	]G?IU
b:skip	CAW7a
b:skonto	dMFL=
b:slip	PG=t*
b:slot	+E5[e
b:small	4H9Eu
b:snow	NM<B^
b:so	gDZB6
b:social	4H?Fl
b:sofa	aJ9AU
b:sofern	QLV?O
b:soin	JLGIa
b:soit	tD2R(
b:solar	?I9Hh
b:sold	+B+0~
b:solde	?JCFc
b:solicitor	.C86u
b:some	?KB=j
b:someone	?NBJf
b:someth	4M[PR
b:somit	MGdA=
b:somme	W[75J
b:son	:If@E
b:sonntag	AJBAd
b:sont	GKBBa
b:sorry	VE8;U
b:sort	VJ<8X
b:sous	YL]G;
b:south	_I@>J
b:space	HNgG9
b:spare	6H:8m
b:special	7I3?u
b:specimen	<><?f
b:speed	HJ8Fd
b:spend	)>gGP
b:spent	P@g69
b:sponsor	=F;a]
b:sport	GEH7b
b:spot	WLa>H
b:spread	e>@HF
b:spring	Q>;5^
b:spätesten	T:aCH
b:square	QJF=V
b:sr	ZN;MS
b:st	YR@OH
b:staat	4GB@m
b:staff	3=CKh
b:stair	BNFbB
b:stairlift	>JVDR
b:stairwell	6EN@_
b:stall	/IQ>^
b:stamp	Z>a4@
b:stand	O9EQS
b:start	C97Lk
b:state	KCb?G
b:statement	3B.K~
b:station	.H=Zc
b:statu	:Ee@J
b:stay	I6X/W
b:step	YI=_<
b:sticker	>Ab9M
b:still	_;AMK
b:stitch	7F=;n
b:stock	<G5Di
b:stood	=MA^U
b:stop	K5jQ5
b:stopp	/EZI]
b:storage	6@gW?
b:store	@HYZH
b:storey	LNALa
b:street	(@:Qj
b:strike	2B2@x
b:string	;G[IK
b:stub	^JMT9
b:student	88]*a
b:studio	YIU8I
b:study	HNcF=
b:su	AEmAD
b:submission	>H9k5
b:submit	9J<dP
b:submitt	BD3cM
b:subs	aAZ<D
b:subscription	JYs00
b:such	UJ>FU
b:suite	9KBHj
b:sum	lZ;&:
b:summary	8@:Fn
b:summer	D<1a^
b:summon	9M=aa
b:sun	6@2aM
b:sunday	a9"PQ
b:supper	4B7On
b:suppli	GMcG?
b:supplier	HI=7b
b:supply	7K68v
b:support	9Ce9E
b:sur	FWBe=
b:surcharge	bF:<E
b:sure	mLD79
b:surgery	QG81a
b:survey	AJ=eM
b:suspend	9HICb
b:swap	MC5YQ
b:sweep	9KGBg
b:swim	DLS>V
b:swimm	=HL=_
b:switch	";aSS
b:séjour	AFa@L
b:t	RBQ@R
b:tab	kKBC8
b:table	HD5WS
b:tablet	:DZ_>
b:tag	/]cAA
b:tagen	YJ?EP
b:take	ea2;K
b:taken	PY89Y
b:taking	Z?=[E
b:talk	+F9:v
b:tank	_B9QG
b:tanvi	>H[FN
b:tard	U?IOK
b:tariff	5Ac8G
b:tarjeta	S@k@.
b:tarn	:I@aJ
b:tast	4E<=q
b:tate	LNHDb
b:tax	U<P:Q
b:taxi	LE[9S
b:tb	>ITH[
b:te	V<2,_
b:tea	GG:YW
b:teacher	8IMWV
b:technician	<F<?j
b:technique	@La>C
b:tee	EK=Ic
b:telephone	H?8<a
b:tell	"DVv;
b:temporary	4Hb7M
b:ten	B=C5d
b:tenancy	7=c8L
b:tenant	;>ENa
b:tenant's	:Ha>S
b:tenth	iJ:@:
b:term	O<a9K
b:terme	IMaI>
b:termin	P@83b
b:termina	OBR7R
b:terminat	.=u39
b:terminate	:AkS;
b:termine	>C[?O
b:terrace	;H?WV
b:test	"<GPf
b:tetanu	EGT>Y
b:text	7JXVM
b:than	W?GVD
b:thank	><1:s
b:that's	i<aB%
b:theatre	5HQ?[
b:their	L@%]W
b:them	H<[RF
b:then	E<(^a
b:there	9>RAd
b:there's	DG14n
b:therefore	^CM?G
b:these	[<_=<
b:they	B=jO5
b:they'll	7IOk4
b:they're	eHSZ3
b:thing	BJQf?
b:think	:L5p<
b:third	nB.R6
b:thirty	XH]>;
b:those	bBQAC
b:three	i8L+C
b:through	L7i3D
b:throw	>NCHf
b:thru	16_5P
b:thu	9EA[T
b:thur	JB41f
b:thursday	[;KQE
b:tick	^NA[9
b:ticket	0<YQT
b:tiendra	HLBHa
b:tiene	RFU<K
b:til	:J_BQ
b:till	O7^>J
b:time	fH>IF
b:timesheet	=GA_N
b:timetable	9E1;r
b:tin	WNKX?
b:tine	KMGJa
b:title	<H:>q
b:titre	<GV;U
b:to	L=WXN
b:tod	EN>Mf
b:today	XBL4T
b:together	STb:<
b:told	BH2Kl
b:toll	8ZOWL
b:tomorrow	RF<;a
b:too	PC;aI
b:took	-Ba6^
b:top	LbH1M
b:tot	>2OJZ
b:total	Y488V
b:tour	5G3:s
b:tourist	MKaI<
b:tournoi	:F;?h
b:toward	4JVbI
b:town	ND4Ea
b:toy	VK?WK
b:tractor	cF;MD
b:trade	@Da7J
b:train	8EV1_
b:tram	;ING[
b:tran	9C7@o
b:tranche	fG=G>
b:transaction	KB7=c
b:transfer	^9O*O
b:transferr	FI>Cb
b:transport	EZ@CS
b:travaux	CMEDc
b:travel	7:_DT
b:travell	BG><h
b:treasurer	_BO3G
b:treat	1IC>j
b:treatment	5EO^L
b:tree	:E>ZW
b:trial	L8X5N
b:tried	>LKMe
b:trip	@A=Gh
b:trout	NK8?d
b:truck	9G9@i
b:trust	LIa:G
b:truste	VLD?R
b:try	h:9:D
b:tt	5:i9:
b:tu	JHq:-
b:tue	:E<cG
b:tues	dD8]>
b:tuesday	I<?aP
b:tuition	[JC=P
b:tuned	5IHKk
b:tuo	<F[8N
b:turn	ZCO2S
b:tv	;J9Cn
b:twelfth	S^[A4
b:twelve	DIe@E
b:twenty	QLT?P
b:twice	9MKLg
b:type	2>7@q
b:typed	ELEAc
b:tyre	?GRAW
b:u	a4=FK
b:uhr	CO<_J
b:uiterlijk	b2EW7
b:uiterste	U9<@Q
b:um	WBZK6
b:un	FJX@K
b:und	[B,9V
b:under	V8V*N
b:une	=N@aS
b:unfit	NO@Mb
b:unihakka	IIFFa
b:unit	D?_LK
b:university	5E]AN
b:unles	waU="
b:unpaid	h7+5E
b:uns	:D[e/
b:unser	EIX<V
b:until	@8hKI
b:unus	;J>_a
b:updat	9CKCc
b:update	LA,TW
b:upheld	aMBFC
b:upi	JJCAa
b:upload	,K3u>
b:upon	ZKZG@
b:upto	c@a95
b:ur	C;k8A
b:us	P=Me?
b:usage	CK=Dg
b:usd	YFQ>K
b:use	96gEJ
b:used	">e+X
b:using	3Ka<U
b:usted	fCD7H
b:usual	a@?CI
b:usually	AMG@c
b:utrecht	@E<@f
b:uw	&&oRC
b:v	E@DVW
b:va	9FNYL
b:vacacion	7K:9i
b:vacat	7Jg:B
b:vacate	=NdQ8
b:vaccination	0>Wf?
b:vaccine	=KFJi
b:valable	7?]5R
b:vale	>F?WS
b:valentine's	CJEBa
b:valid	)9e5Q
b:validity	16qE3
b:validité	<Gg<;
b:valuation	2D5]V
b:value	9>JXY
b:van	C6PK[
b:van's	<M^HI
b:vehicle	8@hN>
b:vence	WDk=,
b:vencimiento	_BaB<
b:vente	CLEEc
b:verification	KNGJa
b:verliert	GIbI?
b:verloopt	9?b9F
b:verlängert	?La=S
b:vers	:E>VZ
b:versement	UA?9V
b:verser	eNEH9
b:versé	6BADk
b:vertrag	7?X>Q
b:vertragsende	9Aa>C
b:very	KA=g7
b:verzoeken	eLJE<
b:vest	DODMa
b:vi	=E:=m
b:view	3GA=l
b:vigor	<DL<]
b:village	4F[SJ
b:virement	/?>?r
b:visa	MGK2[
b:visit	5:IBk
b:void	7=hLD
b:vom	9CB=o
b:von	RQQ0P
b:voor	Q2:aG
b:vor	UE7>Z
b:voraussichtlich	6G_CN
b:vos	OE4aE
b:vote	%F;pT
b:voting	:G9Ck
b:votre	1LnAI
b:voucher	-B8No
b:vous	J-IWT
b:voyage	<KVHV
b:válida	3AY7R
b:vóór	B.We3
b:w	M=Ld>
b:wage	U22QS
b:wait	PE?G[
b:waiv	RMH_:
b:walk	<MT?Y
b:wallet	]BH>Q
b:want	e<MV/
b:war	XF>DP
b:ward	8E8>r
b:warehouse	CNIGb
b:warranty	.=n-@
b:was	"A.A~
b:wash	:ES9a
b:washington	;LfK<
b:waste	@<I>e
b:watch	<EK7b
b:water	TTW1G
b:way	=[5OZ
b:we	bJ2;Y
b:we'll	Oo&=S
b:we've	=@SUU
b:website	MMeD8
b:wed	U>0h:
b:wedd	PC<LZ
b:wednesday	P@=TR
b:weds	TG>aB
b:weekend	3D-5v
b:weight	=IDCk
b:welcome	>I0aY
b:well	5aV8S
b:wenn	hFW8/
b:went	2@0@y
b:wer	RD:WN
b:were	>F=8s
b:what	Xb(_:
b:when	yM3?;
b:where	BOaCD
b:whereof	DMHGa
b:which	ULKaB
b:while	9MQC]
b:whitlock	@LBJe
b:whole	RIV8R
b:whose	oLB@0
b:wie	HUO2T
b:wij	b;*ZA
b:will	=]S4^
b:wilt	IKCa@
b:wind	;EX?P
b:window	I>M/^
b:windscreen	TJj=5
b:winter	W<?5X
b:wiped	7GaBO
b:wird	?^G.W
b:wish	YNbQ0
b:withdraw	KG<bB
b:withdrawal	iC=I<
b:withdrawn	F=UAV
b:withhold	MMX:U
b:within	M>,M]
b:without	_=)aL
b:witnes	@LFFd
b:woche	aL@>C
b:wochen	dF_:1
b:wohnung	;JaGG
b:won	>LBGf
b:won't	B=K*e
b:wordt	S;.6b
b:work	,:Y/h
b:worker	:JTDY
b:workshop	;I=Af
b:world	CLF@a
b:worm	BE>ZT
b:worth	SGM@Q
b:would	]A5OL
b:writ	.JXd6
b:write	*JQl>
b:written	EAC?a
b:wrong	4K:kJ
b:wrote	3J=Aq
b:wurde	>E8Cj
b:wurden	@LFBe
b:x	9FI<g
b:xx	UWE?N
b:y	A?JTZ
b:yard	GL6Hj
b:year	OGh?=
b:year's	>;STR
b:yearly	a=J7R
b:yellow	>KYaC
b:yes	;L9Ih
b:yet	9NTRO
b:yo	;AK=^
b:york	gGML;
b:you	H?fIM
b:you'll	0;W'p
b:you're	O<Yc7
b:you've	TX<[G
b:your	7ByFC
b:yourself	aG:^:
b:z	@KLD^
b:zahlbar	j8'(E
b:zahlen	jE72E
b:zahlung	aB09L
b:zahlungsziel	g=BB:
b:zaterdag	AHE=e
b:zeitraum	NF6Ec
b:zero	_K]G;
b:ziehen	Si>?3
b:zinsen	;NHDf
b:zone	<D[5Z
b:zu	mB07?
b:zur	9B6Wb
b:zusätzliche	CMMOa
b:zwei	mGH;2
b:{x}	PCY@U
b:£	k_..F
b:ª	WH@AQ
b:à	aBWY0
b:échéance	X5S6L
b:été	:;6=o
b:über	2DNCc
b:überweisen	N@3(g
b:überweisung	[C60T
b:€	fH*(S
b:₹	BJFIf
bb:# #	7>Q>q
bb:# $	M:@E]
bb:# %	OBS2U
bb:# .	;3aUG
bb:# :	L:p=@
bb:# a	_BW5B
bb:# abc	<EaDJ
bb:# al	5LEaD
bb:# am	:>f_=
bb:# and	d?=KH
bb:# are	YLaB=
bb:# as	SM?JX
bb:# at	UFU>K
bb:# b	";_QM
bb:# back	?G>+m
bb:# becom	aNLL@
bb:# before	f@#V@
bb:# bill	0IWHW
bb:# bought	=JALh
bb:# by	vK"3:
bb:# cad	CMKNc
bb:# can	QLgH0
bb:# cash	9JKMi
bb:# charg	5?EMk
bb:# check	;KILg
bb:# clos	aOJL@
bb:# come	XY7IF
bb:# cr	>JNNd
bb:# credit	5IDKo
bb:# date	;H7Es
bb:# dated	9MIMh
bb:# days	Z:VI?
bb:# de	@K@Kd
bb:# debit	7ZIOQ
bb:# delinquent	dJIM=
bb:# deposit	OON@Z
bb:# devic	ELaMC
bb:# direct	aGOOA
bb:# dob	CK;Kj
bb:# dollar	iH12I
bb:# drop	;JABg
bb:# du	BLHLd
bb:# due	O7/XR
bb:# e	P<Ka;
bb:# ends	>MkH7
bb:# eur	]C78M
bb:# euro	K].1Y
bb:# exp	@EAJb
bb:# expir	7FeID
bb:# fall	]E[I;
bb:# fecha	:J=>n
bb:# first	9MEMh
bb:# for	VOF-Q
bb:# from	[hB<:
bb:# goes	L<4Fa
bb:# guest	JMIGa
bb:# h	YGO3M
bb:# has	aK65P
bb:# have	9NPJY
bb:# hrs	:GWaA
bb:# i	6JEHk
bb:# if	aH?5M
bb:# in	FF3ZW
bb:# interest	9LKNh
bb:# is	~TC7)
bb:# issu	6LYFa
bb:# issue	=OIOe
bb:# ksh	gD=J<
bb:# kwh	CKAKc
bb:# l	KG7B_
bb:# last	HF:I^
bb:# leav	fJBL:
bb:# left	SI:I[
bb:# mill	GKaHG
bb:# month	A5o9=
bb:# monthly	_ESL@
bb:# must	VF3/W
bb:# nd	?]E?W
bb:# need	cMJI?
bb:# next	V<eC:
bb:# no	gJ59H
bb:# not	BNFKa
bb:# notice	ANHLb
bb:# now	bLGN>
bb:# o	FOJLa
bb:# of	MXQ0P
bb:# off	WI6DT
bb:# on	Zr>K8
bb:# order	<KCKl
bb:# out	f<<J@
bb:# p	DHa8K
bb:# paid	7@4Hp
bb:# payable	KA>>[
bb:# payment	gFLK<
bb:# per	_BWF@
bb:# please	gLNI9
bb:# pos	ENEJa
bb:# post	>MFIg
bb:# pound	hMG@;
bb:# r	6ITHY
bb:# rd	>[LI]
bb:# reach	?EaF]
bb:# receiv	*FJHy
bb:# reg	GMJJa
bb:# return	HLFJc
bb:# room	:JGKk
bb:# rt	HMBKa
bb:# s	RC1WQ
bb:# sat	REA=X
bb:# shall	>CSGa
bb:# should	?IBZY
bb:# so	L_R3G
bb:# st	PX<aC
bb:# start	BNLJa
bb:# state	ENHNa
bb:# still	LJ>I[
bb:# tagen	YJ?EP
bb:# taken	3BKLo
bb:# th	QA'9b
bb:# that	*KGGv
bb:# this	5G?Gn
bb:# through	aI65I
bb:# till	<H>Jh
bb:# to	p6"JE
bb:# total	>KMKc
bb:# toward	9NL_I
bb:# until	DI6@h
bb:# up	lM?B4
bb:# vom	DJCJe
bb:# want	dLOL>
bb:# was	H?7De
bb:# week	KCPf>
bb:# went	<K>Mh
bb:# were	0LLKp
bb:# which	MD:<^
bb:# will	RZB;P
bb:# with	OCK@V
bb:# within	<L<>h
bb:# wordt	qIGL.
bb:# x	CL:Ge
bb:# year	'EaBO
bb:# your	8KeJB
bb:# {x}	5=n@I
bb:# £	](BHJ
bb:# ª	WH@AQ
bb:# €	hD,%N
bb:$ #	iT80F
bb:% #	9LALm
bb:% $	7LaNI
bb:% for	DNDKa
bb:% from	GO=Ng
bb:% off	RI5Ea
bb:. #	M;e@E
bb:. bis	:M8aP
bb:. by	TMC]<
bb:. date	DL>Gc
bb:. £	]?DEM
bb:. €	hONM9
bb:: $	^7<CH
bb:: clos	7JeC?
bb:: date	9LYIR
bb:: del	XJD<N
bb:: friday	7MC;p
bb:: in	[LaD;
bb:: invoice	3MJGl
bb:: it	;MnG3
bb:: last	1@GEl
bb:: mr	GNGFd
bb:: mrs	FLG@b
bb:: must	JK]V8
bb:: no	2I<4s
bb:: on	@KFKf
bb:: our	>NEDe
bb:: pay	XH<BM
bb:: saturday	:JAZM
bb:: the	K[G'W
bb:: thursday	DNFAf
bb:: to	@Kaa<
bb:: town	<LKBf
bb:: tuesday	bMGE@
bb:: we	CZF<Z
bb:: you	bB[-;
bb:: your	g9bK,
bb:: {x}	S@r96
bb:: £	]88;K
bb:; pay	cOKL<
bb:; the	X?Z5F
bb:; we	VJ??R
bb:; your	?MFBd
bb:? #	>MHEd
bb:a #	HET3U
bb:a $	X?GLL
bb:a c	b=@EE
bb:a card	eOI9M
bb:a check	fJ61I
bb:a cheque	iH@3C
bb:a close	GOaKB
bb:a copy	ANXd6
bb:a credit	GOELa
bb:a ee	JMIFa
bb:a free	JM8Ei
bb:a friend	?La=J
bb:a head	aLBHF
bb:a little	7KU=f
bb:a m	<MTDV
bb:a new	DCQ5Z
bb:a partir	ALBBc
bb:a payment	o@EC5
bb:a photo	?N?g:
bb:a review	<MB^P
bb:a table	CNIe>
bb:a ticket	ALN;]
bb:a week	fGFC=
bb:a year	>NaJF
bb:a été	;;7?n
bb:aais :	FK@Af
bb:ab #	<K7Ij
bb:ab dem	:K;Gj
bb:ab {x}	ZH?JP
bb:abc #	<EaDJ
bb:able to	KKa8K
bb:abonará ante	=KFGd
bb:about the	4LC^R
bb:about to	AOaJC
bb:abrechnungszeitraum :	JNFIa
bb:abrechnungszeitraum {x}	IN@Ha
bb:abzug bis	aJDFA
bb:accept by	7LeT8
bb:accept until	_M=a8
bb:acces to	FNfC;
bb:account #	G@HLb
bb:account :	3H<Fv
bb:account and	BaAIH
bb:account balance	CMLOa
bb:account before	QKU9U
bb:account by	S7S#Y
bb:account ending	J=KL_
bb:account for	M@<@^
bb:account no	@Nb@>
bb:account number	kLHJ6
bb:account of	<LKNe
bb:account on	[_)>G
bb:account to	aH;BO
bb:account up	_N@FR
bb:account was	=CKNg
bb:account will	BGYa5
bb:account with	a=AIK
bb:ach deposit	9LMNd
bb:actual read	ILHIb
bb:add it	fMGH:
bb:added on	>JKNa
bb:admitt :	HLDIc
bb:af op	BEbDB
bb:after #	=N=Dk
bb:after your	8HIE_
bb:again from	CLG;k
bb:again on	ZS/%U
bb:agm :	?MMGc
bb:agm on	ZLA?P
bb:agreement come	INjJ7
bb:agreement dated	EKBId
bb:agreement for	CMeJ;
bb:agreement is	DKCIi
bb:agreement made	KNH?f
bb:agreement sign	;JEJj
bb:agreement you	4L[EP
bb:ahead of	aIA@G
bb:all on	BCGHa
bb:allow until	;M=Dh
bb:along with	VIH<S
bb:also bis	dMD@=
bb:am on	DBTbB
bb:am {x}	_F/WF
bb:amount :	@KJNd
bb:amount due	aDD=J
bb:amount will	@MMKc
bb:an end	6G[;N
bb:an extra	_M@X>
bb:and #	6I:Er
bb:and a	3K3Pk
bb:and come	[LaC<
bb:and confidential	CF>?a
bb:and content	GLBIb
bb:and coverage	LObF>
bb:and end	GMhJ8
bb:and ending	>MkL5
bb:and ends	HMaM@
bb:and file	BNL>b
bb:and from	?MRFU
bb:and has	fOMM;
bb:and have	cOAJ?
bb:and i	^K;FG
bb:and is	qC9Y1
bb:and it	PK<?a
bb:and it's	QOcE;
bb:and let	7NLdE
bb:and must	GM>@_
bb:and no	hNEC9
bb:and now	8Mi?U
bb:and on	iKNE0
bb:and open	HNJIa
bb:and pay	hH73D
bb:and payable	dKML<
bb:and post	?OEe=
bb:and reopen	ENDGf
bb:and return	=MDTS
bb:and runs	JOgK9
bb:and send	1K:u.
bb:and should	QM9:d
bb:and the	X:cb,
bb:and time	HNIHa
bb:and two	;I>Sa
bb:and was	FNHNa
bb:and we'll	ZB<a6
bb:and will	&AW;i
bb:and you	TLC@U
bb:and your	FZ7XV
bb:and £	hKLN9
bb:annual meet	8LH6s
bb:another #	>LWBY
bb:ante del	O7IZ@
bb:antiviru :	@JWCQ
bb:any branch	UL@UK
bb:any day	QK:7_
bb:any time	[F7RM
bb:anyth not	VMY9H
bb:appeal by	=KGQV
bb:appear on	7LFEl
bb:appli from	FG7Kk
bb:appli until	;Ig@A
bb:apply by	>LC@f
bb:apply from	KNFFa
bb:apply to	CMADc
bb:appointment #	DGaK?
bb:apr #	<H@Eh
bb:aprè le	=JiA7
bb:apt #	KODMa
bb:are cover	>NVDS
bb:are due	LC3]L
bb:are in	AIK7a
bb:are made	?OOGa
bb:are on	0IQ_J
bb:are open	=M=^H
bb:are over	XNZK?
bb:are those	QM@HZ
bb:are to	=L?Y^
bb:are up	NLoC2
bb:arrear by	jMJB4
bb:arriv by	PJ?IV
bb:arriv on	6K@Jo
bb:arrive by	SA,KW
bb:arrive à	9Fd@C
bb:as a	EIrY(
bb:as at	3H2Fz
bb:as far	@NhF9
bb:as from	7B[IJ
bb:as of	0H5G~
bb:as on	CM;Jj
bb:as you	;NZGU
bb:ask for	SH<c?
bb:asked for	U@55V
bb:asked to	EO]@U
bb:asked you	9OLMg
bb:at #	YApU)
bb:at :	GMGDe
bb:at any	SJ:aD
bb:at close	9J^IK
bb:at it	=KFYX
bb:at midnight	OHaAA
bb:at mine	?MEaE
bb:at noon	_GF2L
bb:at number	=OPHV
bb:at our	2MaPU
bb:at the	eLDX9
bb:at your	J?EDa
bb:au plus	U?IOK
bb:auction on	@NEDg
bb:automatic top	;a7IN
bb:automatically on	YE;KS
bb:autopay schedul	7fGI<
bb:available from	GK0Er
bb:available through	XK^L8
bb:available until	@LGE_
bb:avant le	I3L^J
bb:avez jusqu'au	XE?W5
bb:avise ante	=LBf:
bb:away from	7>AHl
bb:b #	JIEh8
bb:b .	;HfB@
bb:b :	bME<J
bb:b exp	FLlH1
bb:baby is	8ID2m
bb:back :	9GGZZ
bb:back at	4Ka]?
bb:back by	?D3XW
bb:back for	KMd=B
bb:back in	XLKY?
bb:back of	aJC?E
bb:back on	a:;EK
bb:back the	@K8jB
bb:back to	<GC_S
bb:back up	8MKEh
bb:back with	;MCZR
bb:balanc payment	aHNN@
bb:balance #	[8>?R
bb:balance as	=KHNj
bb:balance at	3LDJh
bb:balance by	^9FEM
bb:balance due	iJG?8
bb:balance is	T_IM<
bb:balance on	#@?H~
bb:balance transfer	@NmN4
bb:balance was	@OOOa
bb:balance £	a=LMI
bb:bank account	7Y]9R
bb:bank holiday	_@@BJ
bb:bank it	mLKE1
bb:bank on	b_3@4
bb:bank transfer	@H<=g
bb:bank will	s=8H1
bb:bank within	7KLaX
bb:based on	KN@Ka
bb:be able	KKa8K
bb:be added	LB>D_
bb:be asked	cCDEA
bb:be at	EGQ7a
bb:be back	MJ0Jd
bb:be bill	m=:N6
bb:be by	bKG?C
bb:be cancell	ALkL5
bb:be charg	Qt#>2
bb:be claim	=aMUC
bb:be clear	nKA?2
bb:be clos	4FFCe
bb:be collect	,V<5f
bb:be credit	O89Cb
bb:be debit	^W;HB
bb:be draft	@MKNa
bb:be drawn	e?@K?
bb:be exercis	EMBGa
bb:be finish	:G??h
bb:be for	IN;Od
bb:be given	iME>:
bb:be grateful	bMJE@
bb:be hand	>E<aW
bb:be held	:HE^L
bb:be here	dLB@C
bb:be honour	aLNB<
bb:be in	a?M"X
bb:be includ	6@BLq
bb:be left	XM;HS
bb:be lodg	WD0f1
bb:be made	VE9IT
bb:be mail	5K=>q
bb:be no	JMGIa
bb:be off	6FW:c
bb:be on	=6<lE
bb:be out	2A]1W
bb:be paid	i?"1O
bb:be post	AK<Fj
bb:be postmark	aNHI@
bb:be present	Z?@LR
bb:be produc	ALHMb
bb:be publish	HGDMa
bb:be put	M=X]A
bb:be ready	=C;aL
bb:be receiv	fI6P<
bb:be refund	<NFKf
bb:be releas	>JGKd
bb:be renew	7HbAK
bb:be replac	AMaBE
bb:be return	<J@aO
bb:be sent	?E:ZW
bb:be settl	gL;5A
bb:be shut	=J9Jm
bb:be sold	BNDEb
bb:be spent	5Ig?@
bb:be submitt	FK9h5
bb:be taken	Lh5JJ
bb:be there	NGB=]
bb:be transferr	FI?Ca
bb:be used	,?g4J
bb:be with	GB%Mb
bb:bedrag staat	9JIJe
bb:bedrag uiterlijk	cLGD=
bb:bedrag vóór	eJF<9
bb:been due	=O:Fn
bb:been on	EM:Ch
bb:been paid	SMB]<
bb:been receiv	mOLB3
bb:before #	bMGY6
bb:before christma	<JEEe
bb:before i	kLGH7
bb:before it	:LB?h
bb:before the	uD."<
bb:before then	gNKD9
bb:before we	]L=QC
bb:before you	zG-/0
bb:befristet bis	=EU5U
bb:began on	CH<Dh
bb:begin :	IK?Jc
bb:begin on	.HKBi
bb:beginn balance	=KNOf
bb:beginnt am	EH=Ee
bb:behandlung vom	INGNa
bb:bei zahlung	bNLN>
bb:below and	FPJaC
bb:below by	]MIV8
bb:best before	>GJ?]
bb:bestätigen wir	KLAIa
bb:betalen vóór	bCA>D
bb:betrag bis	aCC<G
bb:betrag wird	0aHJL
bb:between #	BMCGg
bb:between {x}	ALAEp
bb:bill :	FMFGa
bb:bill around	DKDKc
bb:bill by	]L?AJ
bb:bill cycle	@HDKe
bb:bill date	AENBc
bb:bill dated	BOGKb
bb:bill dt	ALKLd
bb:bill due	9NJEg
bb:bill for	CNDLg
bb:bill is	4I?Il
bb:bill period	3IAJp
bb:bill to	u?9E.
bb:birth :	HLCJa
bb:birth date	EJAGd
bb:bis :	bG8/R
bb:bis spätesten	HHY7W
bb:bis zum	P<N]C
bb:bite #	gJIL;
bb:bitte bis	RD1k*
bb:bitte zahlen	hJE:A
bb:bitte überweisen	bJIA?
bb:bitten um	QH<a6
bb:bizdate :	GJFHb
bb:blood cell	GKEHa
bb:blood test	BN>d=
bb:book #	BL<Dn
bb:book :	?K:<l
bb:book a	EO><i
bb:book before	,K:0|
bb:book by	%Gd=]
bb:book day	DLFAa
bb:book for	LE.YX
bb:book in	AN;k<
bb:book on	pJ684
bb:book with	>O^:W
bb:book your	EM?_H
bb:bought on	DKGOa
bb:box #	6AR;^
bb:box is	<NkI5
bb:branch by	VNJX<
bb:bring it	9KF]V
bb:bring this	QI;9f
bb:brought forward	DJLGf
bb:buchen den	bEMO?
bb:buchen wir	cFIM<
bb:bus pass	>LaJB
bb:busines on	]CO@E
bb:but only	8LaZ=
bb:by #	QDTj&
bb:by :	sF,I>
bb:by bank	BK>@c
bb:by card	=<<@m
bb:by close	aJ9AL
bb:by direct	0aH;Q
bb:by fri	aLGCD
bb:by friday	MKS[@
bb:by half	eOJE;
bb:by monday	NNi62
bb:by our	bMFFA
bb:by paying	qLC>.
bb:by phone	lOK<5
bb:by sat	gOK@:
bb:by saturday	dOFL:
bb:by sunday	cOLJ>
bb:by telephone	J@=>[
bb:by that	>PKaJ
bb:by the	c8J:M
bb:by thursday	IM_H@
bb:by us	6GI:i
bb:by wednesday	_MWG6
bb:by you	}G1/*
bb:by your	;LEJh
bb:by {x}	>E/Il
bb:c #	ZCP8I
bb:cad account	CMKNc
bb:caduca el	,?b<J
bb:call for	]Ha9?
bb:call on	QK@[I
bb:call us	8NWi/
bb:came on	COIKa
bb:can ask	AODd:
bb:can be	:8UIZ
bb:can do	2F7Tb
bb:can give	YOK@V
bb:can go	AOaGL
bb:can have	=N9@j
bb:can hold	eL8:K
bb:can only	4MXXM
bb:can u	bMKE:
bb:can vote	>NHBe
bb:can you	WKZX,
bb:can't be	7Hr90
bb:canada by	=Jc?@
bb:cancel by	@IZU7
bb:cancell on	KM@Ke
bb:cancell with	LKaM@
bb:cannot pay	aOMI?
bb:car park	LMBCb
bb:card #	^C2HZ
bb:card :	5FfCA
bb:card again	b?<FH
bb:card and	DOKFa
bb:card by	K5%Hc
bb:card ending	TZUH@
bb:card expir	@EXDN
bb:card for	7ZNKS
bb:card from	>CQHX
bb:card in	=MIK_
bb:card is	BLbCJ
bb:card on	fK(@H
bb:card payment	Ra@D=
bb:card runs	FNcN?
bb:card says	=DaEI
bb:card until	;E]=I
bb:card valid	HJqF2
bb:card will	XcMN3
bb:card you	5IP_J
bb:care of	aJA@L
bb:cargará en	WW<DF
bb:cargo :	Ga@>R
bb:carri on	WKT9J
bb:carte de	>HX:S
bb:cash on	:MILe
bb:cash or	fJCD;
bb:cashier :	FMD?i
bb:ceas to	FLkI6
bb:cease on	>B[FJ
bb:cease to	5Gx<(
bb:certificate for	@IXEM
bb:certificate is	CKc<B
bb:certificate laps	IMdG=
bb:certificate valid	INmI3
bb:certificate will	AKC=c
bb:cette somme	WE>?P
bb:chang on	XKaH<
bb:chang to	;K7>m
bb:change due	DLHc:
bb:change on	?MJ=g
bb:charg due	iKNM7
bb:charg for	=HFIc
bb:charg from	?BGMg
bb:charg on	Ki8H<
bb:charg to	Ec.HI
bb:charg {x}	HI@Le
bb:charge $	=_MNF
bb:charge for	9G=Fm
bb:charge is	aMEKE
bb:charge of	AA9=g
bb:charge the	]aAG9
bb:charge {x}	=MCNi
bb:check #	XaHN;
bb:check $	<HINi
bb:check at	dNIA?
bb:check by	oM>@1
bb:check date	=H=Jk
bb:check for	7K<=p
bb:check in	KJ9@l
bb:check on	jM:F;
bb:check out	7DXAQ
bb:check up	8H8_V
bb:check will	9IAGj
bb:chk #	FKFDf
bb:choir is	=IQAa
bb:choose a	@M;]O
bb:christma :	>KEDd
bb:christma do	7KIFk
bb:claim for	?LL[I
bb:claim of	>HHIf
bb:claim process	MI@Jc
bb:clas #	8Jk@8
bb:clas teacher	DM>aL
bb:class start	FKCFd
bb:clear by	xI7/2
bb:clear fund	cODI@
bb:clear it	TOFX<
bb:clear on	;ICDk
bb:clear the	ZNG^2
bb:clerk by	dNI6W
bb:clos :	:L>>u
bb:clos for	KE51l
bb:clos from	DNAIh
bb:clos its	gK:C=
bb:clos on	8:gLH
bb:clos to	XK3:a
bb:close of	XEW6E
bb:close on	=ETh:
bb:co #	=L^FG
bb:coach leav	8MFGi
bb:code #	BN@aB
bb:collect #	];FAI
bb:collect :	<DG?n
bb:collect from	E=:?h
bb:collect it	>>CdU
bb:collect on	AkC@;
bb:collect the	dLJX6
bb:collect this	9hKE9
bb:collect your	5<B[^
bb:collection plann	CDKJe
bb:columbu mckinnon	CECDa
bb:come and	4JXM[
bb:come back	UKU=J
bb:come by	cJ?,Y
bb:come down	XL6IU
bb:come for	NI;IY
bb:come home	aLD>F
bb:come in	YKA>Q
bb:come off	S;m35
bb:come on	"A,Yb
bb:come out	XU>=L
bb:come to	6A^SH
bb:coming up	eJ]G5
bb:commenc on	<KFLa
bb:commenc {x}	FMiN6
bb:commence on	:JAJh
bb:complet by	9Md?L
bb:completion is	COJLb
bb:compte le	PZA:G
bb:concert is	:LHHf
bb:conclud on	7Ej@<
bb:confidentiality agreement	JLFLa
bb:confirm by	CO>aL
bb:confirm that	=L@Dg
bb:confirm your	6L;Ig
bb:constaté le	=LHIg
bb:content will	ANMNa
bb:contract clos	CMdF>
bb:contract end	AJaMA
bb:contract for	HMaMA
bb:contract is	>MkE9
bb:contract with	AG:Eg
bb:contrôle technique	@La>C
bb:correct at	@MFFa
bb:cough up	dNJL=
bb:could be	gN@>=
bb:could i	fNMH;
bb:could you	gJ@6E
bb:county on	?NHEe
bb:coupon expir	CJ?Jb
bb:course is	IL<Ha
bb:court at	aO@AN
bb:court fee	BHH6b
bb:court on	6K4aV
bb:cover begin	KK>K_
bb:cover effective	GN?Oe
bb:cover from	<I@Fg
bb:cover on	M>]GJ
bb:cover start	JL:If
bb:cover stop	FNjK6
bb:cover to	<Ko?4
bb:cover you	=LCBa
bb:coverage begin	LM?Ka
bb:coverage information	LObF>
bb:credit $	R@GO]
bb:credit card	SH6GX
bb:credit on	9GCKm
bb:credit to	U>:<Z
bb:crown court	DN;YR
bb:cs #	CLFHg
bb:cuenta el	UX>DI
bb:current account	G?FL^
bb:current charg	cNON=
bb:current month	?KDMj
bb:current until	INhH9
bb:cut off	iF<@=
bb:d #	4>b:H
bb:d .	@KKJZ
bb:d o	CK8Gg
bb:d'ici au	eLAE;
bb:dagteken :	@GBEe
bb:daily until	EK:;h
bb:das geld	UE7FT
bb:date and	GMFGe
bb:date by	iO>G9
bb:date de	>H;@n
bb:date description	:DGJi
bb:date due	}B+Q"
bb:date filed	DLCFe
bb:date for	yDU>%
bb:date is	2DP=a
bb:date issu	EL@Lc
bb:date limite	oB6F3
bb:date mail	?K>Hi
bb:date of	7CQKa
bb:date on	=F]DG
bb:date prepar	HN@Kc
bb:date s	5G]CI
bb:date term	>L=Mf
bb:date time	BMIJe
bb:date transaction	AJJLa
bb:date without	dMIL;
bb:date {x}	iHcK-
bb:dated :	:E9Aj
bb:dated as	HMDKe
bb:datum :	CH<Bm
bb:day :	"DO+l
bb:day after	Hb3DS
bb:day at	@M?9l
bb:day before	hK98E
bb:day for	d=He+
bb:day from	GOFEb
bb:day is	KCd7C
bb:day of	,<b0P
bb:day on	EN>aN
bb:day to	fLD[3
bb:day up	YM>AV
bb:day with	;JH9c
bb:day work	JM@Ka
bb:day you	;NUDV
bb:days :	kC?E8
bb:days ahead	aIA@L
bb:days and	:K_SO
bb:days before	Gb9?N
bb:days by	:ILJf
bb:days from	IKBNa
bb:days of	SGM1T
bb:days so	NL<A^
bb:dd :	V?BBa
bb:de #	Z=E7O
bb:de $	jJ=I8
bb:de cargo	TW?:J
bb:de emisión	>EA?g
bb:de facturación	?LEGe
bb:de la	KD[6P
bb:de nacimiento	DJDCc
bb:de naissance	IMGKa
bb:de nous	IJUZ8
bb:de pago	gG>@=
bb:de paiement	aJDIA
bb:de validité	<Gg<;
bb:de votre	SG_H?
bb:deadline :	QGD^>
bb:deal on	:J?Kf
bb:deal with	GO@Fd
bb:dear sir	CL=Je
bb:dear tenant	UM@SM
bb:debit :	6TMJY
bb:debit balance	?CJJ^
bb:debit card	X<bL<
bb:debit from	b:KMF
bb:debit of	^<JII
bb:debit on	aR9;C
bb:debit order	VdBI9
bb:debit so	c=GHF
bb:deduct from	_dBL-
bb:deduction date	fKFK=
bb:del #	LK@aA
bb:del {x}	MF;^G
bb:delinquent after	h@5G>
bb:delinquent if	bKHH9
bb:deliver on	DLBf>
bb:delivery on	DJ?He
bb:den rechnungsbetrag	bMMI>
bb:depart date	HOCLa
bb:deposit at	aNIHC
bb:deposit back	<OJDd
bb:deposit date	;MEMg
bb:deposit of	TK>=R
bb:deposit on	=JFMf
bb:deposit receiv	?KML_
bb:der betrag	X^;<?
bb:der rechnungsbetrag	>HGCe
bb:des rois	EMJFa
bb:detail about	LObF>
bb:detail bill	LOENa
bb:detail by	9N[a7
bb:dies on	LCh;:
bb:diesmal am	>ZEJN
bb:direct debit	"e5JZ
bb:direct deposit	:ELKi
bb:direct pay	aGOOA
bb:disappear on	5@a[>
bb:discharg :	ELBDe
bb:discharg by	gL?A7
bb:discharge :	GNFGc
bb:discharge date	8J?Ej
bb:disregard the	;NKJh
bb:do it	7K=^S
bb:do not	<NAX[
bb:do on	fK@@<
bb:do so	aJ]Q(
bb:do the	8L[RO
bb:dob :	AH:Bn
bb:doc no	<MHMg
bb:done :	[M5DW
bb:done by	ML2aO
bb:done on	3Dl?>
bb:door #	:JDIf
bb:door by	aOE>N
bb:door is	AM7Kj
bb:door on	DJ?Le
bb:dose #	<LD_H
bb:down as	GNaL@
bb:down for	aK6GJ
bb:down on	0E[ES
bb:draft on	@MKNa
bb:draw is	9MIFg
bb:drop in	>NJ6l
bb:drop it	LM=[N
bb:drop off	MG^;K
bb:du #	7JBIj
bb:du {x}	GEX>Q
bb:due #	jKIK6
bb:due :	P2^Y;
bb:due after	aKBJ@
bb:due around	?L<:i
bb:due at	fK<;J
bb:due back	6G>k9
bb:due before	;Hh&T
bb:due by	C]a;Q
bb:due date	|6"?1
bb:due dt	_FC<E
bb:due for	7DWGX
bb:due in	?D8Nc
bb:due no	CMa:T
bb:due on	T8"XX
bb:due the	lNIF4
bb:due to	">U-z
bb:e #	BIDIg
bb:e .	T^N>=
bb:e f	XG8CW
bb:e mail	3DYUS
bb:each month	CE>Le
bb:each to	]MG=K
bb:early bird	<K@Fd
bb:early on	;K@Lh
bb:ee ee	EIFCe
bb:effect from	8FXDR
bb:effect on	:IaFQ
bb:effective :	FM>In
bb:effective date	[G"HW
bb:effective from	GL:Mg
bb:effective {x}	JLvJ*
bb:einlösbar bis	:Fb<G
bb:el día	H?YEQ
bb:el importe	Oa><M
bb:el recibo	CKDJa
bb:electoral roll	HLF@b
bb:electric meter	LOENa
bb:emisión :	BJECa
bb:empiezan el	EKABb
bb:employment :	FLBJb
bb:en la	FH>ZS
bb:en ligne	Y>BWD
bb:en su	[V;BE
bb:en vigor	<DL<]
bb:end :	8IKDZ
bb:end date	/Bt@1
bb:end of	h>^94
bb:end on	FDY?N
bb:ended on	9G/>t
bb:endet am	2:X4R
bb:endet somit	>JhI8
bb:ending at	DNgM9
bb:ending balance	?KIOf
bb:ending on	DMaMA
bb:ends :	BGR:R
bb:ends at	=KZ<O
bb:ends on	"=a-O
bb:ends when	@JSEX
bb:enter into	KNILa
bb:enter on	KOANa
bb:entitl to	>N=Mg
bb:entre le	;IAUX
bb:entro il	[@U_*
bb:envelope by	_LJS<
bb:erfolgt bis	=MGHa
bb:erlischt am	CFfF8
bb:est valable	HLaF?
bb:estimat delivery	EI>>b
bb:et le	QJ@WL
bb:eur #	aNKGC
bb:even with	ELZ;S
bb:every day	DNEKa
bb:exam :	IMEf=
bb:exam is	4ID9l
bb:examination :	INFIa
bb:example is	IOlH4
bb:exchange rate	=J5Dk
bb:exigible le	dC:G@
bb:exp .	9@R@U
bb:expect it	EMC<a
bb:expect to	.I26w
bb:expens claim	?KNMb
bb:expir #	7H^FF
bb:expir :	YA_8>
bb:expir at	7MaLH
bb:expir end	GN_N@
bb:expir on	">j5E
bb:expiration :	BGl>5
bb:expiration date	5Ae>@
bb:expire le	BJN<Y
bb:expire on	-;Z_A
bb:expiry :	7CI6^
bb:expiry date	7?~?#
bb:expiry of	GMhL8
bb:extraction on	ELEKb
bb:eye test	JL@[O
bb:facturación :	?LEGe
bb:facture n	BLHLd
bb:factuur #	EKDLb
bb:faire parvenir	bJFB@
bb:fait à	=G99k
bb:fall away	2L_LQ
bb:fall due	pIP70
bb:fall on	cA.?G
bb:far as	@NhF9
bb:fare #	WK>LW
bb:february and	;N_GJ
bb:fecha de	FO@WR
bb:fecha límite	jBEE6
bb:fee due	3I@;m
bb:fee for	=MADh
bb:fee from	TLE>V
bb:fee letter	=NMNd
bb:fee must	gNFA9
bb:fee period	;MDMj
bb:fees on	]F>HI
bb:fell due	>I7<i
bb:file #	AJEIa
bb:file :	<FFHa
bb:file form	UMC=P
bb:filed :	DLCFe
bb:fill in	@OHg<
bb:fill on	7KJOh
bb:fin le	5<X7Q
bb:final balance	a_GE9
bb:final bill	;MKHd
bb:final date	jJBI7
bb:final day	C?W8T
bb:final instalment	OE=G[
bb:financial year	CLBMb
bb:finanzreport nr	DICKb
bb:findet am	CHFBe
bb:fine of	iMCB8
bb:finish by	8D(7w
bb:finish on	A<n;9
bb:first aid	@JHG^
bb:first collection	IfKM4
bb:first day	FB-Sd
bb:first dose	FKMFa
bb:first lesson	;GCaQ
bb:first match	:LH;l
bb:first of	bZ?G<
bb:first on	T:BIR
bb:first one	gIF@@
bb:first payment	D4@Cd
bb:first register	?FCFc
bb:first repayment	^?HDF
bb:first time	Q[=HQ
bb:first £	O@CNa
bb:fixed for	ENADg
bb:fixed term	EKaHC
bb:fixed until	;LVHO
bb:flat #	=KIDb
bb:flat on	:MGMg
bb:flower rota	FOJd9
bb:flu clinic	HPLh9
bb:fly home	@N6aO
bb:fly on	:L7Al
bb:follow by	8J?:i
bb:for #	=:]RR
bb:for $	MK<G]
bb:for :	.HYj:
bb:for all	9aaI@
bb:for an	8NCWd
bb:for another	9MPCb
bb:for anyone	<KC@j
bb:for beginner	ILC=e
bb:for by	GM@;a
bb:for collection	<AWCa
bb:for delivery	8L>=h
bb:for detail	LObF>
bb:for fees	aOLM?
bb:for four	AKBAd
bb:for free	>JeW5
bb:for good	cEFBC
bb:for his	ZNG@Q
bb:for it	e[,)E
bb:for more	BNBEa
bb:for new	>F.Fr
bb:for one	9IOGX
bb:for our	7L_AU
bb:for payment	n<;=7
bb:for period	INELb
bb:for renewal	:Fa?L
bb:for service	@L@Ie
bb:for stay	>M:Fi
bb:for that	aM>CE
bb:for the	XW;6Y
bb:for this	S9HaD
bb:for three	CNbI@
bb:for two	:LeFC
bb:for until	@NW4V
bb:for which	XLYE?
bb:for year	=K<Lh
bb:for you	EB[q4
bb:for your	R6]AE
bb:for {x}	aE1RO
bb:for £	H@=;_
bb:force until	DKX?L
bb:force up	?LLBZ
bb:forget about	4NH@k
bb:form #	PKB:W
bb:form back	BOLh5
bb:form by	OJ>VJ
bb:form of	>KIHi
bb:form to	<MG[N
bb:forward #	EJKId
bb:found on	fKHB;
bb:four week	PG7XR
bb:free cancellation	DL>Gd
bb:free delivery	HK7Ki
bb:free entry	4FU9U
bb:free for	BM:>j
bb:free on	FLIHa
bb:free until	]D6UL
bb:fri {x}	IMICa
bb:from #	"B"ah
bb:from :	?K4Jt
bb:from last	?NN]F
bb:from monday	9KEFl
bb:from sunday	8KFGi
bb:from the	1TEaY
bb:from us	PFP3U
bb:from you	~;9V"
bb:from your	xa54)
bb:from {x}	@AmK;
bb:fuel payment	5MEEj
bb:full amount	iMFH8
bb:full by	fLCC@
bb:full on	NG@I^
bb:full payment	fKGL;
bb:fund by	XL:6W
bb:further to	;I<El
bb:fällig :	3FaY:
bb:fällig am	Z9"]B
bb:fällig zum	JFD=[
bb:für den	>YJFP
bb:für die	+EVTS
bb:für sie	?IDDa
bb:g #	<HWFQ
bb:galette des	EMJFa
bb:garden waste	;<=>l
bb:gas used	GN8Mf
bb:gate on	>N>Fj
bb:gave on	HNBIc
bb:gave you	XJ]A?
bb:gave your	=N]HO
bb:geb .	FJBFf
bb:geboren am	CH>Fg
bb:geldig tot	<@W=Q
bb:get it	TL0PR
bb:get the	aKY<@
bb:get to	ROFV>
bb:get your	IK>bD
bb:get £	lNKA5
bb:gibt es	?L:<i
bb:gift card	7C9Cn
bb:gilt bis	7GU8W
bb:give it	NO<ZV
bb:give you	fJK2D
bb:given :	FN?Dg
bb:given to	cMIA?
bb:go back	1H:6s
bb:go by	XNI?U
bb:go into	FBJMa
bb:go off	iA=L<
bb:go on	X@K:P
bb:go out	KaP8O
bb:go to	RD4OW
bb:go up	89CGn
bb:goes back	7KAAl
bb:goes from	VK=KW
bb:goes on	/IT:]
bb:goes out	c8*FI
bb:goes up	1JAHn
bb:going to	Q>SCQ
bb:good after	=KhG=
bb:good for	5JiDF
bb:good on	bEKAA
bb:good through	7C]AK
bb:good thru	@JYDL
bb:good till	@MJH]
bb:good to	8IN@[
bb:good until	#FP6[
bb:good up	:K^CI
bb:goodbye on	8G]DO
bb:got it	aNG?E
bb:got your	-@?Cu
bb:grace period	dHH@5
bb:grant for	JNdN<
bb:grant on	IJ@Lb
bb:grant to	ZL[K;
bb:grant up	@NXKN
bb:grateful for	aMLDA
bb:grateful to	cOKG@
bb:green on	=NYAW
bb:ground rent	dH@HB
bb:guarantee on	>EqF0
bb:gültig ab	FK6Hk
bb:gültig bis	6C[.O
bb:h #	ZK@@T
bb:h on	aNCIC
bb:had been	GO8Li
bb:had the	5JCJo
bb:had your	UF9=^
bb:half $	oGMJ3
bb:half price	/G9@p
bb:half term	IK:8b
bb:half was	?OOMa
bb:half year	aJ>EC
bb:hall for	:NICi
bb:hall on	<MBXV
bb:hand by	WLXY8
bb:hand in	EKab3
bb:hand it	DLB:g
bb:hand on	aL>=N
bb:hand out	RH7@]
bb:hand over	VD9<[
bb:hand the	fMDO6
bb:has been	[E:TP
bb:has not	PNB=Y
bb:has promis	5NFBj
bb:has until	%J0Za
bb:hasta el	;9PVQ
bb:have been	@HN>a
bb:have effect	GMiG7
bb:have left	9Mk89
bb:have not	WMa<?
bb:have paid	8L@Jk
bb:have the	8?L@g
bb:have this	dOIA?
bb:have until	tIA/5
bb:have you	<NUDQ
bb:have your	gE_Y"
bb:haven't had	XI?;a
bb:health form	AMHk3
bb:health plan	?GTZN
bb:hear from	PF0]L
bb:hear on	JLD>b
bb:heard from	<OaCD
bb:heat in	AK;Cf
bb:held at	8IDEl
bb:held on	8LGDo
bb:held till	ANJNb
bb:held until	eK5BB
bb:here by	sK<5/
bb:het bedrag	eA<5E
bb:het openstaande	RIE@V
bb:hiermit bestätigen	KLAIa
bb:him by	<GBQa
bb:hire :	WL<GP
bb:hire date	?JaKB
bb:hire of	?MgC;
bb:hire £	lJKK5
bb:history :	JLCGa
bb:hold for	?MhE;
bb:hold good	9M8Ak
bb:hold it	aK<NK
bb:hold on	AHW:W
bb:hold until	4IX4Y
bb:hold with	FMdH:
bb:holder's signature	DEeB:
bb:holiday year	HNANa
bb:holiday your	aGFMB
bb:home on	aJ3a@
bb:hope to	YM@6U
bb:i do	hMFE9
bb:i e	U_VA1
bb:i have	jLI?@
bb:i will	VF7GQ
bb:i'd like	aNDR<
bb:if it	[K.@Y
bb:if it's	fNGI;
bb:if paid	_E==F
bb:if receiv	XKG[?
bb:if the	ZLST@
bb:if we	aF]a-
bb:if you	0CG?r
bb:if you'd	ULCa6
bb:if your	9NAJa
bb:if £	UK;=V
bb:ignore the	/LFCn
bb:ihr vertrag	EI>Df
bb:ihre kündigung	:KZ@R
bb:ihre reiseversicherung	BJiE6
bb:ihre zahlung	ZG9@O
bb:in #	eJa@5
bb:in :	HOKIa
bb:in a	^L?7S
bb:in advance	kLIG7
bb:in and	XNEW?
bb:in any	2K>El
bb:in at	PK>bB
bb:in before	[MH]9
bb:in book	GNGKa
bb:in by	oE"X.
bb:in date	CNCBa
bb:in for	WJ9*_
bb:in force	2C^/O
bb:in from	DOFf:
bb:in full	TD0;]
bb:in my	AMaU9
bb:in on	V?-+b
bb:in one	fI@D<
bb:in order	BJc<@
bb:in our	gKB;D
bb:in store	BOLBa
bb:in the	RB3fK
bb:in this	=L>Df
bb:in three	3NFNo
bb:in use	HN=Ae
bb:in writ	.J^d&
bb:in your	"7]Rf
bb:inc .	DHDCb
bb:includ in	T??FV
bb:information as	EJ>Lg
bb:information on	V[GI=
bb:information section	LObF>
bb:inspection :	KNCJb
bb:inspection due	AKbN4
bb:inspection on	JN=Df
bb:inspection sticker	MMgN8
bb:install on	NO@Na
bb:installment $	gIDK;
bb:instalment #	c5DAA
bb:instalment :	R>NOS
bb:instalment of	bBAIC
bb:instalment on	6^>IW
bb:instalment will	2[EE[
bb:instead of	DK1Cj
bb:insurance :	>LhD<
bb:insurance stop	FNcK=
bb:insurance you	@LhJ<
bb:insurer must	6M9:m
bb:interest certificate	IN8Lh
bb:interest free	AKmI3
bb:interest from	fKIL<
bb:interest on	4HQIe
bb:interest paid	<L=Ln
bb:interest rate	6GRKY
bb:interest was	>LIMf
bb:international sdn	IIFFa
bb:into a	_MQH>
bb:into the	VJ7FU
bb:into your	%2?@~
bb:inv #	9KHLh
bb:invoice #	6FF>p
bb:invoice :	TM>LW
bb:invoice date	JA7D_
bb:invoice number	bNIN?
bb:is #	VL>AO
bb:is accept	;Mi8=
bb:is asked	uKBG*
bb:is at	<MEaF
bb:is available	aOaK2
bb:is back	FNKFa
bb:is being	4IIBd
bb:is book	)E?Nj
bb:is by	SG0d;
bb:is clear	iLAC8
bb:is clos	'E-+}
bb:is coming	CHV?[
bb:is dated	:LdJG
bb:is done	<IbCG
bb:is due	UTIZ?
bb:is effective	7IBFi
bb:is expect	HF@K^
bb:is expir	@NkN5
bb:is fixed	FOHHa
bb:is free	<C;?k
bb:is from	=M[IO
bb:is geldig	CEU@O
bb:is going	>MQKY
bb:is good	2Ge;E
bb:is grant	;MgI>
bb:is held	fI8=A
bb:is in	>CO&d
bb:is left	eLVE2
bb:is made	XI?GV
bb:is need	VD)XV
bb:is no	>JNFZ
bb:is not	.AK?k
bb:is now	aG1aG
bb:is on	1V"Yh
bb:is only	;JY8M
bb:is op	6F5bX
bb:is open	VL@aI
bb:is over	"X_3M
bb:is owed	iIFG8
bb:is paid	iHY@4
bb:is payable	cA4?I
bb:is plann	XD?DU
bb:is receiv	HI?J]
bb:is requir	?COC^
bb:is schedul	aBBKF
bb:is shut	;N4@l
bb:is spent	^GXF6
bb:is terminat	GNbM?
bb:is the	<LaJS
bb:is to	zE5-3
bb:is under	?LZCM
bb:is until	XNfA4
bb:is up	0:u/9
bb:is valid	/HU<W
bb:is want	dKEJ>
bb:is with	RMO9U
bb:is your	EFr78
bb:isn't here	cOGBA
bb:isn't with	GM?YS
bb:issu :	BJ=Ei
bb:issu by	<EV:W
bb:issu on	FL.Kx
bb:issue :	;KIIb
bb:issue date	,GEGm
bb:issue of	<IUDQ
bb:ist am	^>&4U
bb:ist bis	AKW^<
bb:ist fällig	aL]9;
bb:it :	ZO_H6
bb:it again	8_EBV
bb:it arriv	eNDJ7
bb:it at	XN];D
bb:it by	U8:NU
bb:it can	5Ml:?
bb:it come	HNgG=
bb:it could	gN@>=
bb:it ends	HLiM6
bb:it expir	INbI>
bb:it finish	HL6Kj
bb:it from	V=04a
bb:it has	YOa::
bb:it in	aGZE<
bb:it into	<LJUa
bb:it is	iBXS.
bb:it isn't	PN9UP
bb:it must	aN7@M
bb:it no	[N9U<
bb:it off	cIYV*
bb:it open	=NVCY
bb:it out	NK7WS
bb:it reach	nOI;8
bb:it replac	BKCGa
bb:it runs	>MdL?
bb:it should	RL@;a
bb:it so	bOIO9
bb:it stop	.J^HP
bb:it to	P;I[H
bb:it until	LH4hI
bb:it up	iHK;:
bb:it was	5LPAf
bb:it we'll	fEFJ;
bb:it will	)<M8f
bb:it'll be	"]5W_
bb:it's gone	?INC]
bb:it's good	?N:Jg
bb:its close	>HM?X
bb:its door	8L=In
bb:its end	ENdLA
bb:its final	;L@Ji
bb:its natural	EOfE;
bb:its term	BNhN8
bb:its way	CKIMb
bb:join :	JKGMb
bb:join fee	@NHHa
bb:judg on	EMGDb
bb:junta del	DLFJa
bb:just after	PQ@GS
bb:k #	JO;Mf
bb:kaution von	gMEK:
bb:keep it	RJa].
bb:keep the	]KU;K
bb:keep your	rJ7;/
bb:keys on	KKdB9
bb:kindly pay	iMKF9
bb:kindly remit	aNFEB
bb:kl #	CN@Hf
bb:km h	FNJMa
bb:know by	+JUh6
bb:ksh #	cC;6E
bb:kundennummer #	DIAIb
bb:kwh on	CKBKb
bb:können sie	:JeT2
bb:kündigung vom	JL8Ii
bb:l #	KM@Md
bb:la cuenta	YMI@N
bb:la devolución	4KA:n
bb:la junta	DLFJa
bb:la période	CMJNa
bb:landlord has	BNDDa
bb:laps if	OK]@G
bb:laps on	.=W;U
bb:lapse on	=GXDN
bb:las clas	DK7Cj
bb:last #	HL@Ba
bb:last date	uEQC*
bb:last day	R6aP@
bb:last done	@J=Bj
bb:last instalment	3B@Fq
bb:last one	^G@JI
bb:last pay	<LIMe
bb:last payment	)9>Jw
bb:last premium	^L9HF
bb:last servic	CF:Fh
bb:last service	<JIH_
bb:last test	GK:Hh
bb:last until	.Fq98
bb:last updat	AH=Kc
bb:last used	EM:Jg
bb:last year	]LB[:
bb:late fee	7IFIk
bb:late on	SK@AW
bb:later than	Y@JUA
bb:latest by	UMD_3
bb:le {x}	PIaX7
bb:lease expir	LObO>
bb:lease is	7bKHK
bb:lease on	DJ@Ma
bb:lease term	9ILL]
bb:least #	4M]=b
bb:leav on	3KCJl
bb:leav the	.JS?j
bb:leav us	6J9;o
bb:leav your	~:<G"
bb:leave begin	IMDLc
bb:leave canada	NIb?:
bb:leave it	lKB=6
bb:leave to	:K]CS
bb:leave your	Td?D>
bb:left the	;Mf<A
bb:left your	4G?Mo
bb:lesson on	aKEHD
bb:let me	?M=h=
bb:let the	PL<a:
bb:let us	XIaC,
bb:let you	5KR3b
bb:lets you	HOhL9
bb:letter of	4KAHs
bb:letzte frist	eEAF<
bb:level #	EI;>f
bb:library card	MNaM@
bb:licence for	7HPGX
bb:licence is	JNdM<
bb:licence to	@MlF3
bb:lieu le	<H<TX
bb:like to	aNDX?
bb:limite de	]GWC>
bb:list for	7J9YU
bb:loan was	DM?Ke
bb:loan xx	GGBIa
bb:lodg at	YI[65
bb:lodg by	JM>g5
bb:lodg with	II=P^
bb:long as	iOH@;
bb:longer be	<KSDS
bb:look after	aMKCK
bb:look again	=IJZQ
bb:look at	*E8]i
bb:look for	QJB;Z
bb:look forward	MMFaD
bb:look out	JD<7a
bb:loopt af	BEbDB
bb:loopt tot	@GX9P
bb:lot #	:I@Jk
bb:lovely you're	JOJe;
bb:lump :	?OFOc
bb:läuft am	9AW<P
bb:m .	JCM?Z
bb:made by	HKIbF
bb:made on	NC<>_
bb:mail by	6J:Of
bb:mail date	INEGc
bb:make a	RM@AZ
bb:make payment	aLJEA
bb:make sure	gNKG;
bb:make your	HL=XZ
bb:manufacturer's guarantee	LN@Lb
bb:match on	9N>Kl
bb:maternity pay	:KDJh
bb:matur on	7H]?M
bb:maturity date	,DgD?
bb:may be	IHCaJ
bb:may we	dOKD@
bb:mckinnon corporation	CECDa
bb:me before	dNH;B
bb:me by	kJMG6
bb:me have	JOJ_?
bb:me know	?M?cJ
bb:me on	=KG?e
bb:me your	ULCb4
bb:meet :	>MJ9m
bb:meet itself	EMHKa
bb:meet on	_KH@F
bb:membership expir	KMdL<
bb:merci de	JMFd8
bb:met by	NJ=E[
bb:meter detail	LOENa
bb:meter read	>FD:k
bb:mid term	JNBGb
bb:midnight of	JOgL9
bb:midnight on	MC]>G
bb:minimum term	>JjL2
bb:minut of	<IBDj
bb:mise en	>IA>i
bb:mit dem	>JaHH
bb:mit der	:aD^D
bb:moet uiterlijk	[G:Y:
bb:monday {x}	>OKCi
bb:money by	aH03O
bb:money in	lMI>3
bb:money is	aL@AG
bb:money on	cJ@@@
bb:money should	7NZ<[
bb:month :	1IUJc
bb:month and	HNhL8
bb:month commenc	7IZKO
bb:month end	aI3DN
bb:month free	@KJK_
bb:month of	AN>Ie
bb:month so	7NaEM
bb:month start	fNGI9
bb:month this	KNANa
bb:month to	9L>Hj
bb:month until	>J<Dl
bb:month will	9BIOh
bb:morn of	WJC@O
bb:mot runs	HLiJ5
bb:move in	YLD<Q
bb:move out	=HW7V
bb:move to	UK;6a
bb:moved in	EOBGe
bb:moved out	DMW@T
bb:moved to	AG:aN
bb:muss bis	aMWH8
bb:must arrive	OM?g2
bb:must be	a=]X.
bb:must come	TNL_9
bb:must decide	<LA<f
bb:must end	>J<Dd
bb:must get	oMF=3
bb:must go	<K;V^
bb:must have	QJjL"
bb:must leave	=Jc?@
bb:must not	@LNIW
bb:must reach	SJ/aB
bb:must receive	eNIE>
bb:must refund	YMB?M
bb:must tell	AOfBF
bb:my account	UKa94
bb:n #	8HJCa
bb:nacimiento :	FKECc
bb:name :	<J>>m
bb:name for	JOEc;
bb:name on	^OD]<
bb:national insurance	DNDLa
bb:nd half	oGMG2
bb:nd installment	<JLNe
bb:nd payment	HcON:
bb:need before	AIY1T
bb:need by	I@^]&
bb:need it	jNH<;
bb:need not	+L=Fu
bb:need the	kM]H,
bb:need your	TLH]<
bb:net pay	=NLNc
bb:new amount	7GINm
bb:new car	KKAIa
bb:new card	>E=Be
bb:new deal	BMbI>
bb:new lease	EG;Mf
bb:new policy	NNfN:
bb:new price	K_a=3
bb:new rate	AG9Ll
bb:new tariff	FI<Ie
bb:new year	EN2_J
bb:new york	aJNLB
bb:next :	^@.b=
bb:next bill	GAS<U
bb:next check	,Bh/R
bb:next clean	=KHCe
bb:next draw	HNIEb
bb:next due	1I:_Z
bb:next inspection	1BaOD
bb:next meet	)E>ZU
bb:next meter	BKIAd
bb:next payment	W29=R
bb:next read	KN@Be
bb:next schedul	>B@An
bb:next service	6BZYB
bb:next statement	>=GBl
bb:next test	9Hp.6
bb:next £	bFJKB
bb:nicht bis	^Fa:3
bb:night :	YJB[@
bb:night of	;K:Bl
bb:no .	5FM?f
bb:no :	FMFFg
bb:no good	>L[[E
bb:no join	@NHHa
bb:no later	X@JV?
bb:no lesson	>OHHd
bb:no longer	:GfA?
bb:no payment	4A:Gn
bb:no rehearsal	GLFEa
bb:noch bis	-DUKV
bb:nominat account	<IJKf
bb:nomination for	:J@k5
bb:noon on	aCTa6
bb:not after	iIBG+
bb:not be	1Cf2V
bb:not been	aLBDG
bb:not have	HM=Bc
bb:not paid	~M7@"
bb:not taken	>Mb=E
bb:not to	DN8bZ
bb:noth is	1H4=q
bb:noth to	4LHJk
bb:noth until	BNIMa
bb:notic that	LNeI:
bb:notice :	=GQXR
bb:notice date	?K6Jm
bb:notice of	EKBKf
bb:notice on	=NfG?
bb:notice to	8O_<X
bb:now due	aJG@I
bb:now on	>MIMc
bb:nr .	<F^GK
bb:number #	aHS>E
bb:number :	(H7?z
bb:number and	8M9aZ
bb:number by	UM@a?
bb:number on	ILG;c
bb:nur noch	?JV>V
bb:ny #	gGML;
bb:née le	FICFa
bb:o #	@NAIi
bb:o b	CK9Ge
bb:oa #	EMKKa
bb:of #	[a:9I
bb:of $	W2R@M
bb:of account	>H>Hm
bb:of assessment	ELCLf
bb:of birth	FKAHk
bb:of busines	REO>P
bb:of charge	AG8[U
bb:of commencement	JNCMa
bb:of contract	FKkI4
bb:of cover	>KTFR
bb:of date	ELjL5
bb:of discharge	BMFLb
bb:of each	=_=KV
bb:of employment	GLCKa
bb:of examination	FNEHd
bb:of expiry	6CzB+
bb:of grace	lF>B1
bb:of hire	GNBLe
bb:of issue	UE?EV
bb:of it	SLWX:
bb:of its	DOcO?
bb:of loss	GMEMa
bb:of maturity	@M[JH
bb:of membership	7HI;_
bb:of one	=NDOe
bb:of our	;K6_Y
bb:of registration	>M9Mk
bb:of rs	]H>CJ
bb:of service	?KRDT
bb:of ten	BIKLc
bb:of term	eNHN>
bb:of the	=;ZVQ
bb:of these	XAaM:
bb:of this	TCW;J
bb:of travel	=KaHF
bb:of which	?KiJ9
bb:of work	DK3Ln
bb:of your	aVPV4
bb:of {x}	UIP?P
bb:of £	BT;Ac
bb:of €	BIBDc
bb:off a	BM=Ib
bb:off for	aK;EJ
bb:off from	=J6Hn
bb:off in	<La>M
bb:off on	F;n-=
bb:off the	6@iY;
bb:off to	IM:9_
bb:off your	hbFD/
bb:offer ends	LM;Jf
bb:offer of	HN:Kg
bb:offer valid	MO=Kc
bb:office :	YLB=T
bb:office by	EJ[k0
bb:office clos	aJ:0R
bb:office is	ZL17^
bb:office not	aNCW;
bb:office of	;G@9g
bb:office on	/KGBp
bb:office until	^M^66
bb:officer by	FNHc;
bb:ohne abzug	cICE=
bb:old one	IM<Me
bb:old passport	LN?Lb
bb:on #	9NFGk
bb:on :	);E%y
bb:on account	g@NM;
bb:on all	GNFOa
bb:on anyth	aM>@E
bb:on friday	gMU=:
bb:on from	@LCJe
bb:on it	aMQ5O
bb:on its	DKJNa
bb:on loan	?LDaF
bb:on monday	TF.QT
bb:on new	>J<Fg
bb:on our	NH[9J
bb:on sale	>K=Bf
bb:on sat	IJ;dD
bb:on saturday	KCGl9
bb:on sunday	aEBa<
bb:on the	X5TWB
bb:on their	VJ?>S
bb:on this	3Ha?Q
bb:on thur	;MHFl
bb:on thursday	DF/kC
bb:on till	8KW6U
bb:on to	5JRWO
bb:on tuesday	OE3XR
bb:on until	4LMA_
bb:on wednesday	IH6o:
bb:on your	7WnQ<
bb:on {x}	U<7UZ
bb:once more	BOQb9
bb:one by	TL?FY
bb:one go	cI?AB
bb:one in	=M^AM
bb:one on	Q_@FG
bb:one year	;KTET
bb:online before	cKGX5
bb:online by	]F=V?
bb:online from	CMJ@d
bb:only if	SOZa2
bb:only till	?LWEU
bb:only until	9If>H
bb:only up	=MP?W
bb:op on	>NFIh
bb:op zaterdag	AHE=e
bb:open :	SL?HY
bb:open again	FNKDc
bb:open balance	2GGHn
bb:open date	CMGHf
bb:open for	,II9o
bb:open from	SJ4^N
bb:open hour	MOHCa
bb:open late	7NGFj
bb:open on	,I8(~
bb:open the	BKkG4
bb:open to	dMAAA
bb:open until	aH9ZD
bb:open {x}	<MDbF
bb:openstaande bedrag	RIE@V
bb:or about	9K>>r
bb:or after	4H2Eu
bb:or before	c?RP7
bb:or by	aLB6N
bb:or just	PQ@GS
bb:or on	VN^K;
bb:or this	BNL>b
bb:or transfer	mIEA6
bb:ord #	HMJJa
bb:order :	:GZK[
bb:order before	;H:>i
bb:order by	4EOJd
bb:order date	3a@JG
bb:order for	INK<b
bb:order of	?NIGf
bb:order plac	=E>S]
bb:order until	AH[<H
bb:order your	ALEBe
bb:other driver's	TM>;Z
bb:other half	gOMD:
bb:other party	=MG]N
bb:our #	=NcL@
bb:our account	lKDG6
bb:our client	fJAD=
bb:our engineer	HONaB
bb:our invoice	aNMM@
bb:our office	=L_LP
bb:our reference	CMKKa
bb:our reminder	BOKHb
bb:our showroom	HO?Ld
bb:our £	WD@NO
bb:out :	BJi<9
bb:out at	/KUGf
bb:out by	&WVTY
bb:out for	KA54c
bb:out in	>L<aa
bb:out of	NXEk6
bb:out on	V8[0J
bb:out to	8JV>_
bb:out {x}	WL7IV
bb:outside your	@KT;S
bb:over #	6M]@U
bb:over at	:K^FQ
bb:over on	',[7[
bb:over the	PIB?_
bb:over to	aM@<O
bb:owe the	^K>DN
bb:owes you	1K=?m
bb:p #	3GBaS
bb:p a	YM9LU
bb:paga hasta	cK@B<
bb:page #	"D;P~
bb:pago :	YG?AO
bb:paid $	6LNOj
bb:paid :	BLJMc
bb:paid at	jNEC8
bb:paid back	aNFEF
bb:paid before	jMI?8
bb:paid by	Z>"2X
bb:paid for	OHb>B
bb:paid in	LH@B]
bb:paid on	XA)AW
bb:paid out	2K5Hu
bb:paid the	3KCJl
bb:paid to	4EV<Y
bb:paid until	fKWG/
bb:paid up	TKt>(
bb:paid with	3I@Gm
bb:paid within	qMDB0
bb:paid you	PK9@Z
bb:paid £	AMANc
bb:paid €	<NMNf
bb:paint :	_K>AP
bb:para el	0L>Bs
bb:parent even	7I?.v
bb:parish hall	ENJAf
bb:part #	GI;Ec
bb:part £	hKNO8
bb:parte il	;LGIe
bb:partir del	ALBBc
bb:party on	]E@CL
bb:pass is	GKhI3
bb:passport expir	FJ@9c
bb:passport runs	>LOBW
bb:past due	fLAJ?
bb:pay #	aI==J
bb:pay $	lJKM7
bb:pay and	lMJD7
bb:pay at	jLJ?4
bb:pay before	ZA66Q
bb:pay by	~A9)*
bb:pay date	,@<Kw
bb:pay for	XKa9A
bb:pay in	cLFG@
bb:pay increase	<LIMe
bb:pay it	T;D7Z
bb:pay no	_MJI?
bb:pay noth	5MEKl
bb:pay of	CbEMI
bb:pay on	aZG@B
bb:pay online	sKD9/
bb:pay out	0FDKq
bb:pay period	2G8Kn
bb:pay the	d@5/I
bb:pay until	3L^G]
bb:pay up	hNAK7
bb:pay within	iNNL8
bb:pay without	dLFH;
bb:pay you	"FCA~
bb:pay your	a<;9K
bb:pay £	mDEI5
bb:payable by	_B:8K
bb:payable on	cB5@F
bb:payable to	"F66~
bb:payable with	DEBDa
bb:payer pour	aJGI>
bb:paying the	^G=8I
bb:payment #	W7DEP
bb:payment $	5kNO<
bb:payment :	W^>AC
bb:payment and	LObF>
bb:payment by	wCA61
bb:payment date	1:FMr
bb:payment due	N+8*]
bb:payment is	<]/;i
bb:payment must	rKE55
bb:payment of	:W95i
bb:payment on	CZ=FV
bb:payment plan	W@4BR
bb:payment receiv	'DLLy
bb:payment to	:K@:j
bb:pays by	aJC@I
bb:pays the	2KAEl
bb:penalty by	eNKD;
bb:pencill in	BOK;j
bb:pension on	8aCIR
bb:per person	DNLKc
bb:period :	:FS@Z
bb:period beginn	FH9Ij
bb:period cover	?NVLQ
bb:period end	;M:Nj
bb:period ending	C9JD_
bb:period from	ILdK?
bb:period is	DLeK>
bb:period of	ZFbE:
bb:period {x}	0GaGK
bb:periodo :	;L@Bs
bb:periodo de	?LEGe
bb:permanent resident	LNALa
bb:permit expir	JNcK>
bb:permit for	EJbGA
bb:phone by	SNG=Z
bb:phone line	<LI@]
bb:phone on	ENIJa
bb:photo of	=N<i8
bb:photograph at	?NEi:
bb:piano lesson	]J?>L
bb:pick up	>_,^R
bb:plac on	?MF;i
bb:place at	CMCGd
bb:place on	1I@Et
bb:plan :	=_]CH
bb:plan by	aM;a=
bb:plan end	EIdJ<
bb:plan ends	JJgI9
bb:plan for	DKha2
bb:plan is	7KfLF
bb:plan of	aNFOB
bb:plan on	aKFJC
bb:plann for	Cc9'T
bb:please by	ELcE0
bb:please clear	GNJaD
bb:please collect	BNHb@
bb:please do	dM@F;
bb:please hand	VOKU?
bb:please let	XNDQ7
bb:please make	aOKFD
bb:please pay	~FE<%
bb:please remit	iJDA<
bb:please send	^G?LG
bb:please settle	dOCBE
bb:please sign	>MFTS
bb:please tell	BNFbB
bb:please transfer	gNA@=
bb:plot #	FFQ=X
bb:pls pay	fOMN;
bb:plus tard	U?IOK
bb:po box	>DRAX
bb:policy effective	CL-Lw
bb:policy expir	OOeK<
bb:policy inception	?F:Ai
bb:policy number	NO9Ji
bb:policy period	>Do?7
bb:poll day	BJD?a
bb:pop round	>NEaM
bb:pos :	ENEJa
bb:post by	RK<;X
bb:post dated	mNLM2
bb:post it	>OHf<
bb:post on	GLDHa
bb:post the	WOI6a
bb:post to	BMBDf
bb:postmark by	hLGD8
bb:pour le	X?6a9
bb:premis on	:Kg>B
bb:premium of	lK@H5
bb:prend fin	=Ca?H
bb:prepaid card	?GFFc
bb:prepar :	FLDHa
bb:present cover	INeO;
bb:previou balance	=FONg
bb:previou inspection	INDIc
bb:pric valid	LM<Ld
bb:price for	CKBKa
bb:price good	FM;Me
bb:price held	8LELk
bb:price is	a^AA<
bb:price until	3JVB]
bb:print :	JLA;g
bb:print date	:KCFj
bb:print on	bLGFA
bb:print time	HNLEa
bb:prior read	cNON=
bb:prior to	DNGLa
bb:pro is	>JXLP
bb:prochain relevé	8@@;j
bb:produc on	ALHMb
bb:promis for	]IB>K
bb:promis to	6N@Bj
bb:promoción válida	BKBGb
bb:proof of	7K:l8
bb:protect you	ENdI<
bb:protection is	?NVLP
bb:provid the	aNKM@
bb:prélevé le	8jCI8
bb:prélèvement le	N<@F[
bb:prélèvement à	Y]EI8
bb:public on	ANFGa
bb:publish on	HGDMa
bb:purchase date	<H<Lh
bb:put it	ZNG>R
bb:période du	AL:Mm
bb:quarter to	XG>?T
bb:quimper le	FKCEa
bb:r #	fI,0G
bb:rabi #	=I4bE
bb:ran out	CL:Jg
bb:rata entro	bKFF@
bb:rate #	fFJJ<
bb:rate of	;KSJW
bb:rate on	9FjH:
bb:rate shown	@L9Ih
bb:re :	:K>Ai
bb:reach the	OIHd;
bb:reach us	hG1X.
bb:reach you	%I05~
bb:reach your	.:ECt
bb:read by	BOCe>
bb:read date	DMFMc
bb:read on	<ICCn
bb:ready by	=H8:j
bb:ready for	>AHbH
bb:ready from	HLFLa
bb:ready on	aKKID
bb:receipt #	KNNEa
bb:receipt :	GKHBe
bb:receipt date	GNILa
bb:receiv $	8LOOh
bb:receiv :	DNKIa
bb:receiv by	aI4e2
bb:receiv from	=NLMf
bb:receiv thank	aNOOA
bb:receiv £	@KOOa
bb:receive it	gNGAB
bb:receive the	ALHKc
bb:rechnungsdatum :	@DADe
bb:record date	4J@Fm
bb:record up	KN@Ka
bb:redeem by	9I9=k
bb:ref :	=I<El
bb:reference :	CMKKa
bb:reflect in	cOMH=
bb:refund to	6KDJi
bb:register by	@N>m4
bb:register on	GK@Cd
bb:register through	LNbH>
bb:register to	NOaJA
bb:registration as	HMdL=
bb:registration expir	?LWLM
bb:releas on	HG>F_
bb:relevé de	=C?>f
bb:remain in	INaK@
bb:remit by	dICB;
bb:ren #	>HWDP
bb:rendez vous	9MG@k
bb:renew automatically	AJ9Mj
bb:renew before	=JLD]
bb:renew by	3Gm.B
bb:renew on	ZB6Ca
bb:renew so	9JPKW
bb:renew your	;KNCa
bb:renewal date	<HhF:
bb:renewal notice	LK2Kl
bb:renewal on	8GaBM
bb:rent $	aMON@
bb:rent for	9LEFi
bb:rent is	Ea;CU
bb:rent of	?NFIc
bb:rent to	cNWC7
bb:reopen on	ANDDh
bb:repay your	aNBEC
bb:replac the	?JBFb
bb:reply by	9G<Id
bb:reply to	5I;>j
bb:report date	JOHJa
bb:report on	<K?Bm
bb:report to	=H;aS
bb:request on	LOH=h
bb:requir by	TEd6.
bb:requir to	;KZ4[
bb:resident park	BMU=U
bb:resolv on	=NIKf
bb:rest by	[NJ?N
bb:rest on	0JVCZ
bb:result will	IJIMa
bb:retir on	DK@Hd
bb:return :	9F;P[
bb:return by	ELBf<
bb:return for	;L9Xa
bb:return is	=OG[O
bb:return it	@MKRY
bb:return on	@LA_E
bb:return or	BNL>b
bb:return the	=MHXO
bb:return this	]IH@U
bb:return to	2J8gL
bb:review your	FJ<Hf
bb:ridgefield washington	;LfK<
bb:right to	6JI]O
bb:rijbewij is	GIiD5
bb:ring us	6NAm5
bb:road clos	EM9Fg
bb:road tax	MJj:9
bb:roll :	@JAaK
bb:room #	8L@Eh
bb:room from	DO@<i
bb:round on	JH=UV
bb:row f	aL?@M
bb:royalty statement	?MEFf
bb:rs #	Q8A1a
bb:rs .	lD9X3
bb:rt #	AH?Gi
bb:run of	7MJLj
bb:run out	ZIh?+
bb:runs from	AJ7Jo
bb:runs on	aJ:DT
bb:runs out	J;z<,
bb:runs to	.AK0a
bb:runs until	5CG4a
bb:runs up	?NFFa
bb:régler avant	^F;<J
bb:s $	gG9D>
bb:s :	8IYEM
bb:safe deposit	9LgFA
bb:safety certificate	KOdL;
bb:sail on	9K@Cj
bb:salary on	PY8FN
bb:sale of	IM?Ma
bb:salt road	ENJGa
bb:same day	JOU_:
bb:sans règlement	eIEJ:
bb:sat {x}	FL>=g
bb:saved card	6aFIW
bb:saving account	WW=GG
bb:saving on	@HEGa
bb:saw you	HO>Jc
bb:say so	:KCi?
bb:scaffold goes	ANBKb
bb:schedul for	NV=?S
bb:schedul read	@FCGh
bb:school by	>O=fC
bb:school office	dOHM7
bb:scrutineer by	BOEc?
bb:sdn bhd	IIFFa
bb:se cargará	WW<DF
bb:se tiendra	HLBHa
bb:season on	5KL>]
bb:season open	<JEBa
bb:season ticket	FOfJ:
bb:seawell limit	BEAEa
bb:second on	dNLM>
bb:second payment	iIMM6
bb:secretary by	NOGa9
bb:section #	HL=Lc
bb:section for	LObF>
bb:see it	KL@D^
bb:see you	<HF5i
bb:seen on	DMHKa
bb:seit dem	CL=Hg
bb:send a	KL]Z3
bb:send back	?MEf8
bb:send by	LI57a
bb:send in	aNBX>
bb:send it	SE?C[
bb:send me	ULCb4
bb:send the	[LF]8
bb:send this	MJL@X
bb:send us	VH<a,
bb:send you	5NKKk
bb:send your	5E=>m
bb:sent by	;LIDg
bb:sent out	LLAJb
bb:sera prélevé	?hDH6
bb:sera versé	@FFKa
bb:serv by	GN@@e
bb:server #	CMMOa
bb:service :	:JS<T
bb:service charge	TE8I_
bb:service date	(Cb<I
bb:service due	5GgO;
bb:service from	IN;Mi
bb:service period	GL7Ln
bb:será el	7IS?W
bb:session #	>>;g?
bb:set for	aHEED
bb:set up	a=2;]
bb:settl at	cM>?E
bb:settl before	jNID6
bb:settl by	lL?>8
bb:settle by	_H<=H
bb:settle up	gN?A>
bb:settle your	gLEI7
bb:settlement date	dGFL=
bb:shall be	8VT6]
bb:shall commence	AKCMc
bb:share of	HMC?a
bb:sheet #	:JHHi
bb:shop by	TIe?(
bb:shop for	aM@BD
bb:shop until	9NDBd
bb:should arrive	NF>=]
bb:should come	]N?CW
bb:should have	5MD:m
bb:should reach	0J:][
bb:should see	:MHKe
bb:should the	aL^@1
bb:show on	TK>HX
bb:shown are	?K8Gh
bb:shut at	aNG@B
bb:shut for	[N@JP
bb:shut from	GNFKa
bb:shut on	O>[VC
bb:shut to	ENBGd
bb:si no	6M>XZ
bb:si paga	dNJG@
bb:sich bitte	=MFd@
bb:sie am	WE/8]
bb:sie bis	1DH_V
bb:sie den	fD>X.
bb:sie ihre	5N=]Z
bb:sie sich	@M@aF
bb:sie sind	CN?Bd
bb:sie spätesten	gKGG9
bb:sie uns	JKWW;
bb:sign and	@LDaC
bb:sign before	@L>UZ
bb:sign by	4L@[Z
bb:sign for	@MaEN
bb:sign on	SK7C[
bb:sign the	FOKa?
bb:sign up	2J31u
bb:since {x}	FMbM@
bb:six month	:I:aR
bb:slip back	>OEg;
bb:slot on	CMEBd
bb:small busines	@LLKf
bb:so before	aMAR7
bb:so by	GI1aM
bb:so is	HMR_6
bb:so it	jMA9;
bb:so look	4LG@l
bb:so on	9MbFH
bb:so that	QM>]D
bb:so the	TFL5R
bb:so we	SN^R8
bb:so your	2GNAg
bb:son terme	IMaI>
bb:sort it	mMF>7
bb:spare part	9JDBf
bb:spend it	4EdJN
bb:spent on	^GXF6
bb:spätesten am	X?RQE
bb:spätesten zum	cLLJ?
bb:st dose	@CEaI
bb:staat uiterlijk	;KIHc
bb:stand order	LL>WR
bb:start :	DL9Al
bb:start again	RCA:X
bb:start date	.EC;k
bb:start from	=MaIK
bb:start of	FK7Gi
bb:start on	GDH3a
bb:start with	bIGH@
bb:start your	DNIEd
bb:start {x}	HLqF1
bb:state pension	FHEJb
bb:statement clos	DKCHa
bb:statement date	6IDHs
bb:statement ending	EH7Gn
bb:statement for	AM;Lg
bb:statement is	CNGKd
bb:statement of	BKaFD
bb:statement period	KM7Kf
bb:statement to	HM:Eg
bb:statement will	?JGLg
bb:statement {x}	BMEKc
bb:stay date	LOaNA
bb:stay on	YM:CZ
bb:stay up	CN9Fi
bb:still be	8KPRQ
bb:still unpaid	lKEF4
bb:stop being	@LPKT
bb:stop on	A8i-B
bb:stop work	8Gi@@
bb:street on	FJEEd
bb:strike on	IM@Hb
bb:student account	?MFLc
bb:su contrato	:GjB6
bb:su cuenta	UX>DI
bb:su póliza	<HRBY
bb:su tarjeta	WBeD3
bb:suite à	9KBHj
bb:sum must	cONG>
bb:sum not	cNGD>
bb:summer term	NOU?T
bb:summon to	ANFGd
bb:sur votre	HX4SK
bb:switch off	>HSJU
bb:switch to	=H<XV
bb:table for	=KAaH
bb:take it	WH=b>
bb:take place	*F9>z
bb:take the	P@;<a
bb:take this	T8aBI
bb:take until	=N=<h
bb:take your	6Ga?E
bb:taken away	AFEGb
bb:taken by	+<_US
bb:taken from	CDFMa
bb:taken off	[_IN;
bb:taken on	_U48H
bb:taken out	=a@NI
bb:tard le	T?JOL
bb:tariff finish	MN?Ob
bb:tarjeta de	CLdF<
bb:tast is	8LH?k
bb:tax #	-H<Ey
bb:tax expir	LNaO?
bb:tax for	=LYJN
bb:tax invoice	>LEHn
bb:tax of	eJ8I?
bb:tax on	OK_<F
bb:tax return	;MAYW
bb:tax year	1H&H|
bb:tb #	ELJMa
bb:tell me	;MXa=
bb:tell the	5LXJ]
bb:tell us	+HNp%
bb:tenancy is	CNjL8
bb:tenancy start	EL?Jd
bb:term :	H@WZG
bb:term and	BMjK7
bb:term are	aNJL>
bb:term begin	BNGIf
bb:term ends	BIR>T
bb:term is	=L_IH
bb:term of	9LCEa
bb:term on	7JmK7
bb:term start	HNEEa
bb:term {x}	JO?Kc
bb:termin :	CKAGb
bb:termina el	TFV=H
bb:termina il	=J@Bd
bb:terminat on	8Ca?J
bb:terminate on	ADiB<
bb:test :	?M9Z[
bb:test due	>H^[.
bb:test from	DN=Fg
bb:test on	@J8;m
bb:th ave	JO4Ml
bb:th st	>OHOf
bb:than #	<M<Wa
bb:than the	eOMD<
bb:thank for	2HCCr
bb:thank you	WC>BR
bb:that by	aOLDF
bb:that come	EOjM7
bb:that fell	;NF?g
bb:that is	X@K]>
bb:that it	dNFR8
bb:that make	>FT;Z
bb:that mean	TD?Z<
bb:that take	_J??G
bb:that the	7I7@q
bb:that you	_Gc8<
bb:that your	=Ka?H
bb:the #	Z=B*P
bb:the $	FKD?d
bb:the account	i?=C=
bb:the agm	NI:7^
bb:the agreement	6L?Ip
bb:the airline	BMD@a
bb:the amount	aONMA
bb:the annual	9MHaM
bb:the arrear	cNJB@
bb:the assessment	bOIIA
bb:the baby	SJC>T
bb:the back	bJFP@
bb:the ballot	;MA=i
bb:the bank	W81OP
bb:the blood	GNGc>
bb:the board	7K<aR
bb:the boiler	6J5Cm
bb:the book	aH8c8
bb:the box	:NCa[
bb:the car	TJW?H
bb:the card	"eNMV
bb:the cash	?J<:k
bb:the claim	BMFe;
bb:the clas	@NBPa
bb:the clerk	TNG4a
bb:the close	[MT@G
bb:the clubhouse	UK=DX
bb:the collection	CDKJe
bb:the company	BHU>^
bb:the concert	PJ@1]
bb:the consultation	TM@HU
bb:the corn	DNKIb
bb:the council	CCS9^
bb:the counter	DGCbK
bb:the courier	>LEFd
bb:the court	bC3BI
bb:the date	ZH=;Q
bb:the day	ja&O6
bb:the deadline	VM@=W
bb:the deposit	[LW=B
bb:the desk	OJT9V
bb:the difference	M^C?I
bb:the draw	=MFFk
bb:the driver	WNG];
bb:the election	CM9Fh
bb:the embassy	?MG<h
bb:the enclos	=NDVQ
bb:the end	^Hc@8
bb:the fee	aG;;Y
bb:the final	._QFP
bb:the flat	5K^7O
bb:the flood	DI;Gh
bb:the follow	:LG[Q
bb:the form	dK;9U
bb:the free	=Cb>F
bb:the full	_KE8J
bb:the garage	WIS>I
bb:the gate	1JY7^
bb:the green	>NI@i
bb:the ground	aI@HK
bb:the half	/OINq
bb:the hall	1J:9t
bb:the hear	TI6MT
bb:the heat	bM:FD
bb:the hedge	:L7Za
bb:the holiday	[J?9N
bb:the hospice	JD?Cc
bb:the house	WI3@T
bb:the hut	YN@EO
bb:the insurer	8KZC[
bb:the issue	@JWFN
bb:the judge	aLDEB
bb:the keys	KKdB9
bb:the landlord	TK@BX
bb:the last	MXf'B
bb:the late	5KFFi
bb:the latest	nIB88
bb:the lease	=KVJR
bb:the library	ULT6R
bb:the lift	8KBDh
bb:the link	?MHV[
bb:the lock	<M@bQ
bb:the lot	YNH@O
bb:the mail	1Ka3Y
bb:the money	vDH'3
bb:the month	lFD8?
bb:the morn	VJB@Q
bb:the new	,]VMR
bb:the next	QD'-i
bb:the night	6JS9]
bb:the notice	QN?WL
bb:the offer	>L=Fi
bb:the office	LH/]G
bb:the old	GCU>U
bb:the one	%]S8f
bb:the online	ZNE[6
bb:the open	aL49Z
bb:the original	=NHZS
bb:the other	_CJZ=
bb:the panto	LG=<c
bb:the parish	dLT@8
bb:the pay	:cFLD
bb:the payment	ABC:e
bb:the penalty	aLDDF
bb:the period	KGDCa
bb:the phone	HNKGa
bb:the plan	9FT<Y
bb:the pool	9Ha:M
bb:the portal	FM@bF
bb:the post	4LARe
bb:the practice	hFGA:
bb:the premis	=Mi@<
bb:the present	@MfK:
bb:the price	;MIMa
bb:the public	>KDGe
bb:the publisher	>JCBb
bb:the rate	aN<?T
bb:the register	^N]A7
bb:the registrar	YKBR@
bb:the rent	LNL]?
bb:the rest	cI?6F
bb:the result	ENJCa
bb:the revenue	NM@>a
bb:the right	<MbAF
bb:the roman	@LHDd
bb:the room	dJa;5
bb:the sale	@NELa
bb:the same	gMC2H
bb:the scheme	7K_HP
bb:the scrutineer	;M>i7
bb:the season	*IL8d
bb:the second	tJFB-
bb:the secretary	SNY[4
bb:the shar	OL=aC
bb:the shed	8LWUW
bb:the shelf	6J7eM
bb:the shop	QL2R^
bb:the slip	7NDcN
bb:the snow	;N>Ih
bb:the statement	@MbKD
bb:the sum	kDDC:
bb:the summer	KNR=Y
bb:the survey	BL@YX
bb:the tenancy	:MaKK
bb:the tenth	lK>F4
bb:the term	XHeA9
bb:the test	AOIFd
bb:the third	YK>^=
bb:the three	]K9IL
bb:the time	VKdU3
bb:the treasurer	RK>;a
bb:the trout	NK8?d
bb:the two	=F:=i
bb:the van	RJO<P
bb:the wedd	UK>5W
bb:the week	aIE4N
bb:the whole	_MZD<
bb:the will	YH6GO
bb:the winter	@L@Kc
bb:the work	BLI>a
bb:the year	LDK5[
bb:the £	O=>3Y
bb:the €	IJJ<a
bb:them in	^ODU:
bb:them to	TIB@Z
bb:there are	AOHJa
bb:there by	EN4:f
bb:there is	7KLIg
bb:they'll be	;K?e>
bb:thirty days	YI^B7
bb:this agreement	ELAKh
bb:this amount	FIK=a
bb:this bill	TK:D_
bb:this by	maAL'
bb:this card	AHH?a
bb:this certificate	JNeK;
bb:this date	<NC@i
bb:this estimate	<J;Ai
bb:this flyer	?K>De
bb:this form	:ME?g
bb:this from	a9HMJ
bb:this invoice	>N>Mh
bb:this is	^J>AJ
bb:this isn't	VLF@O
bb:this letter	OJ_J<
bb:this month	HD;F^
bb:this must	gN@E=
bb:this notice	EL:Gj
bb:this office	AN@]T
bb:this on	KaHAH
bb:this one	ZLi<4
bb:this period	6GIJm
bb:this policy	CLeF?
bb:this price	+J8At
bb:this section	HL=Lc
bb:this sum	aM@BM
bb:this to	MF?>_
bb:this up	eLE:D
bb:this will	9]VJG
bb:this year	dJ>FI
bb:this year's	[M;Ed
bb:those of	WI<GT
bb:three days	PL<=[
bb:three lump	?OFOc
bb:three year	BMgH9
bb:through :	4Gf@D
bb:through on	QD4Ga
bb:through the	]Ka=B
bb:through to	>LWEN
bb:through your	[C4^D
bb:ticket #	;MYJV
bb:ticket is	>LLB]
bb:ticket on	?LS?[
bb:ticket to	ZM^??
bb:tiendra le	HLBHa
bb:till #	3IbDH
bb:time :	6KB@s
bb:time and	?MPEY
bb:time between	?NJ@f
bb:time limit	kIEI5
bb:time on	cYY75
bb:time to	aK<_5
bb:time until	>MJaB
bb:time up	bMHL5
bb:title date	GMGLa
bb:title title	FMFLb
bb:to #	EEM"d
bb:to :	RHe8<
bb:to a	/D[4U
bb:to akela	UNIW>
bb:to an	;IS@U
bb:to any	SL8WE
bb:to appear	AN@Dh
bb:to arrive	mNC2;
bb:to be	u9Ea%
bb:to change	?OKd<
bb:to clear	lOG8<
bb:to come	XGW7F
bb:to date	pL[=,
bb:to drive	UMeI3
bb:to finish	8K-:n
bb:to follow	INC>[
bb:to give	VKR6V
bb:to have	cJaF3
bb:to its	/F^7K
bb:to leave	8?a;Q
bb:to look	>L=bK
bb:to make	JJ=B^
bb:to me	rM@P+
bb:to midnight	YMeH5
bb:to mr	XL>f2
bb:to our	>LAFk
bb:to pay	T="&a
bb:to play	BNDGa
bb:to reach	dJ3X7
bb:to remain	KLdA<
bb:to renew	ZL*I_
bb:to repair	DN;Gb
bb:to run	@Mf=?
bb:to say	^NUG>
bb:to see	iL?B>
bb:to send	KG;6g
bb:to start	>OF?e
bb:to stay	XJm>+
bb:to stop	YGA9R
bb:to take	NMD@]
bb:to the	a;@a=
bb:to this	8N8j=
bb:to those	dNFT5
bb:to us	iF<[1
bb:to work	MOeL;
bb:to you	"?R:~
bb:to your	)T*A}
bb:to {x}	WI?AW
bb:to £	?FJHd
bb:took out	IMhK8
bb:top it	gNBD=
bb:top up	B^T6M
bb:total £	?KLKb
bb:town hall	QLH>U
bb:trade in	;OECi
bb:train #	RN:Cb
bb:train on	LL=Fc
bb:transaction date	7MLNi
bb:transfer on	IGAIa
bb:transfer the	XMH?O
bb:transfer this	@HLMc
bb:transferr to	ANCMa
bb:travel cover	IMeGA
bb:travel insurance	=LTGU
bb:treasurer by	kNB=7
bb:trial of	AJpL0
bb:try again	SGI?T
bb:try your	hD?H7
bb:tuesday {x}	@OE]M
bb:turn #	@NZJM
bb:turn into	_MQI=
bb:twelve #	IN;Od
bb:twelve month	IOeM;
bb:two days	Ib9>H
bb:two part	?LDMd
bb:two week	GLD;a
bb:two year	9JrB1
bb:u het	IJA9a
bb:u krijgt	:F;Bg
bb:uiterlijk op	aF<]4
bb:uiterste betaaldatum	fA@B<
bb:um ausgleich	fKE<C
bb:under the	V@;9U
bb:under your	EKgN:
bb:unfit for	NO@Mb
bb:unihakka international	IIFFa
bb:unit #	1HU[Q
bb:unles you	?JeH4
bb:unpaid after	LG9Ea
bb:unpaid on	lIBG4
bb:until #	0MP;a
bb:until :	:Ga4F
bb:until after	DL/@j
bb:until the	ZKU6G
bb:up at	5MT=a
bb:up before	VM:BX
bb:up by	gAG5L
bb:up for	?KOIW
bb:up from	ANCJc
bb:up front	bMHIB
bb:up is	;J;aL
bb:up on	3*r(H
bb:up till	>LUBV
bb:up to	M;[OG
bb:up until	AH.b^
bb:up with	e?:2L
bb:update your	MH=>a
bb:us a	;N>m4
bb:us before	RH"iA
bb:us by	aBYW,
bb:us have	kK;K.
bb:us in	JN:Qa
bb:us is	8Ja:K
bb:us know	6MgD>
bb:us no	RO@[F
bb:us on	I;A"f
bb:us the	]L4XA
bb:us to	]L=a0
bb:us until	4J1Qh
bb:us what	HOAaA
bb:us your	>K<dM
bb:use by	1C<Ck
bb:use code	:K8]O
bb:use it	0Eh5P
bb:use them	BLg;8
bb:use until	CNF?]
bb:used by	9Lg>A
bb:used for	6F[CP
bb:used until	FMmD1
bb:used up	8K_>M
bb:using the	EOaC@
bb:uw betal	CI?Ed
bb:uw rijbewij	GIiD5
bb:v #	=KOUU
bb:valable jusqu'au	<DJ9a
bb:valid #	@M[IN
bb:valid after	CLaKB
bb:valid for	:GXDT
bb:valid from	EF<Gh
bb:valid on	>GOFV
bb:valid only	>NSAS
bb:valid through	CJaK>
bb:valid thru	E>[CK
bb:valid to	=Ee6@
bb:valid until	5AT)W
bb:valid up	CMoE2
bb:valid upto	@J^IE
bb:validity :	HJaBC
bb:validité :	<Gg<;
bb:value date	YH;?U
bb:value of	CIBHf
bb:van de	;I9_L
bb:van {x}	aJU2B
bb:van €	GA;<a
bb:vence el	XFcC1
bb:verliert am	GIbI?
bb:verloopt op	<A^<J
bb:vers le	:E>VZ
bb:versé le	=DDCi
bb:verzoeken u	eLJE<
bb:visit :	AL4Cq
bb:visit of	dH?>B
bb:visit on	DLCDd
bb:void after	4?h=B
bb:von #	PM4;[
bb:voor de	<JY_?
bb:voraussichtlich am	<IEJg
bb:vote by	?NDe;
bb:votre abonnement	6YW?L
bb:votre carte	@Ed9F
bb:votre compte	IY;VG
bb:votre contrat	>HbDC
bb:vous avez	UD;WC
bb:vous disposez	X=B[<
bb:vous est	:KBAf
bb:vous seront	?MJHb
bb:válida del	DMIHa
bb:válida hasta	8B[;M
bb:w e	XG8CW
bb:wage on	_>9<J
bb:want by	ZG/QL
bb:want it	bKD[1
bb:want the	ZNXL7
bb:ward #	BHEFf
bb:warranty ends	LKeI:
bb:warranty on	<JZER
bb:was cancell	NN9Nh
bb:was due	DI:0h
bb:was for	FOdM>
bb:was install	NO@Na
bb:was last	LM=Ne
bb:was on	:K@Kg
bb:was paid	/MFLq
bb:was payable	8NLNi
bb:was taken	?GDJa
bb:was to	?O;Jk
bb:was work	HOCLa
bb:was written	MN>Mc
bb:wash machine	@J_>U
bb:washington #	;LfK<
bb:water from	?MMKX
bb:water on	JNDLa
bb:we are	QK<>Z
bb:we ask	bNME@
bb:we can	YI.PS
bb:we confirm	DNCLa
bb:we don't	@LX^@
bb:we expect	dLKEA
bb:we got	3FEFo
bb:we had	3a>FX
bb:we haven't	WI^6@
bb:we hope	]NJ=J
bb:we inspect	EOJMa
bb:we keep	eNYC4
bb:we last	JMCGd
bb:we must	dNR;:
bb:we need	aJ<c*
bb:we receiv	2JJIp
bb:we receive	aNNN@
bb:we renew	ALBJb
bb:we shall	d^R79
bb:we start	TM=@X
bb:we want	GM=A^
bb:we will	TQY3F
bb:we won't	8LINi
bb:we wrote	;LBKg
bb:we'll charge	0mEI8
bb:we'll collect	XaIB6
bb:we'll have	i?18J
bb:we'll keep	XJQ]/
bb:we'll look	T=@7X
bb:we'll pay	.=JFt
bb:we'll send	4A58r
bb:we'll take	RY@KG
bb:we'll transfer	8KKIj
bb:we'll try	a<?>H
bb:we're clos	>JZ<S
bb:we're open	CPKKa
bb:we've had	aNFEA
bb:wedd of	9J>=h
bb:week #	CI8Y[
bb:week :	XMIa>
bb:week ahead	bH=V;
bb:week and	TMaG<
bb:week before	jI=:;
bb:week earlier	]MBY;
bb:week ending	:C<Jm
bb:week from	@NLKd
bb:week of	,I98{
bb:week start	@M]CI
bb:week to	ALP@a
bb:weekend :	DM<Kf
bb:well fargo	@BGJd
bb:went out	MHGKa
bb:went through	8KDNg
bb:went to	JNBIa
bb:what you	aJ:YC
bb:when :	[^5Q?
bb:when it	ZK^N9
bb:when the	aJY;<
bb:when we	dIJM@
bb:when you	l@*3G
bb:which by	@MBf>
bb:which is	_FK5H
bb:which should	cNK??
bb:which was	HOCKa
bb:which we	MLO@S
bb:which will	5^5aF
bb:which you	IJaZ>
bb:wie immer	VX?BH
bb:will arrive	8I?El
bb:will be	"[Q8m
bb:will bring	<IB>e
bb:will call	5IUZL
bb:will cease	<B_AF
bb:will close	5GI@c
bb:will collect	OdME<
bb:will come	E;D:h
bb:will commence	DNHJa
bb:will do	^La?:
bb:will expire	2=NaH
bb:will go	ca4C:
bb:will have	1HO7e
bb:will leave	&hEJF
bb:will no	<H^BH
bb:will not	6C@@l
bb:will pay	.=aEd
bb:will reach	4G;Hq
bb:will renew	_G7LK
bb:will send	3HHEn
bb:will show	?LGMe
bb:will stop	?IgG<
bb:will take	hAKL:
bb:will telephone	DNFKa
bb:will terminate	GKiH8
bb:will therefore	;FQI]
bb:wilt u	IKCa@
bb:wind up	;FYAO
bb:window clos	aJ@=E
bb:wiped on	:G^BL
bb:wir am	R7:?Z
bb:wir bitten	cIGC=
bb:wir buchen	kCKO6
bb:wir ihnen	;LFKf
bb:wir überweisen	7JJKg
bb:wird am	UJS6K
bb:wird bis	=LDFd
bb:with a	SM@TO
bb:with code	BNDId
bb:with effect	8FXDR
bb:with fine	jL?F6
bb:with me	gNH>=
bb:with our	CM<Ff
bb:with this	;H;cP
bb:with us	H>[-a
bb:with you	"CP)x
bb:with your	8SQ]Q
bb:withdrawal date	gIBM;
bb:withdrawn on	VKbI=
bb:within #	bE2a4
bb:within the	^JE4M
bb:without a	;G6aW
bb:without fine	gMFG9
bb:without hot	HL;Ge
bb:without it	QM?>W
bb:without surcharge	bKEH?
bb:won't be	-G3>v
bb:wordt op	_H>CK
bb:work :	<IQBY
bb:work at	?NXHP
bb:work day	=IfFA
bb:work days	9J>:m
bb:work in	9K><j
bb:work on	>GT=U
bb:work out	DL:Jd
bb:work until	GOIaC
bb:world book	DLFAa
bb:would have	.I5@t
bb:would like	fOGA>
bb:would you	ZNBa7
bb:writ by	5LgJ1
bb:write to	2MXd>
bb:written off	:MGJh
bb:written on	BKBLf
bb:wrote on	?MIMb
bb:wurde am	AK<Lg
bb:x #	?I?Cd
bb:year #	CC.7u
bb:year :	ZNaK@
bb:year and	8Lv>*
bb:year clos	>MmH3
bb:year ended	:H=Hj
bb:year ending	*BDDh
bb:year ends	IJ6Kl
bb:year from	-L/M~
bb:year guarantee	GNcM>
bb:year is	BMiK:
bb:year on	7I[GX
bb:year start	:MaMK
bb:year to	LEI8a
bb:year until	^MWG9
bb:year {x}	?L*Jy
bb:year's cover	MO<Nf
bb:yes by	>M<R_
bb:york ny	fGML<
bb:you #	4G9<q
bb:you :	aC66J
bb:you a	aKK?G
bb:you and	UM6_C
bb:you are	;Db%R
bb:you as	TMhH4
bb:you asked	=NRGY
bb:you at	+Jk7P
bb:you back	/MEAm
bb:you before	aND@H
bb:you book	0KKOa
bb:you bought	6IWBW
bb:you by	6?C>r
bb:you can	;>=gR
bb:you can't	;LBdT
bb:you cannot	YN^E:
bb:you collect	eNLF<
bb:you come	:LTC]
bb:you could	_LA?L
bb:you do	bJ:5H
bb:you fly	NL._R
bb:you for	=BC>h
bb:you gave	=LZHP
bb:you get	YMaA<
bb:you had	:MDDj
bb:you hand	OL@=X
bb:you have	WAn<3
bb:you haven't	4K^SG
bb:you hold	*G~6+
bb:you in	<L7aR
bb:you is	:KXFP
bb:you last	@H7Ek
bb:you let	QMOY:
bb:you may	(HTVP
bb:you moved	CM<Dg
bb:you must	KFkW"
bb:you needn't	8L?Bi
bb:you no	;NY?Y
bb:you on	V@"Ib
bb:you order	UJ29]
bb:you owe	oI588
bb:you paid	"JG?{
bb:you pay	xE:O&
bb:you pick	dJCI=
bb:you say	;aDIL
bb:you sent	?OKGb
bb:you settl	.LCJp
bb:you settle	gLFH9
bb:you should	*J]4d
bb:you sign	-JcRJ
bb:you sort	aOIGA
bb:you stay	?MZ<T
bb:you tell	3KWa;
bb:you the	#G=6~
bb:you through	9K[AO
bb:you told	IN>Fe
bb:you took	IMhK8
bb:you transfer	iOIH8
bb:you travel	dMN>;
bb:you until	eGIa8
bb:you up	YMa86
bb:you used	?O>He
bb:you were	IJ1>i
bb:you will	QAP9S
bb:you with	IM?Da
bb:you £	?EDKc
bb:you'd like	TMGa@
bb:you'll be	;M8Yf
bb:you'll have	)HO3u
bb:you'll see	ZH<@L
bb:you're in	JOJe;
bb:you've been	JMCGc
bb:you've got	YLC[=
bb:your #	cDU6C
bb:your account	ZC5*[
bb:your addres	:J]LQ
bb:your agreement	LNbN?
bb:your application	IK?Ab
bb:your appointment	?J5Cs
bb:your balance	*CdMI
bb:your bank	G^A@S
bb:your benefit	[D;@Q
bb:your bill	VH<IU
bb:your boiler	P@KGV
bb:your by	bLEAA
bb:your car	<FD>d
bb:your card	aQ="Q
bb:your case	SG7;a
bb:your check	^I<>N
bb:your cheque	i]<:2
bb:your child's	1FVPY
bb:your claim	?D=@m
bb:your clos	CNMOa
bb:your complaint	>HC?g
bb:your contract	8Hg?A
bb:your course	MO?Ib
bb:your cover	>LUIQ
bb:your delivery	EOfO@
bb:your deposit	RM?B]
bb:your door	9IJ8a
bb:your driv	OOaO?
bb:your electricity	@L<aX
bb:your employer	;IIFe
bb:your favourite	=GK@a
bb:your fees	[J@KJ
bb:your final	N>aAC
bb:your firm	VJ<CS
bb:your first	-EFXd
bb:your flat	3ID?e
bb:your flight	IM@Kc
bb:your form	:LB^O
bb:your free	^FKa=
bb:your gym	EKcG>
bb:your health	BN>bK
bb:your holiday	NC?HX
bb:your home	LJdG<
bb:your hotel	JHCDa
bb:your house	?NFYY
bb:your invoice	7KLOi
bb:your is	CLbLH
bb:your kitchen	>JD>a
bb:your landlord	>NFKa
bb:your last	1CF?h
bb:your late	YJL=K
bb:your lawyer's	IJ;@d
bb:your lease	=DUGP
bb:your letter	IMDLa
bb:your library	KNfM:
bb:your long	IL>Nc
bb:your membership	@IAGc
bb:your money	UO[J:
bb:your name	;Lkd-
bb:your new	4Z"Xi
bb:your next	^H%QP
bb:your nominat	<IIKg
bb:your number	QH;ZO
bb:your old	LFQ9U
bb:your on	TF9>Y
bb:your own	ALTa@
bb:your parcel	:K;<h
bb:your part	kMCA4
bb:your passport	7HTf;
bb:your password	?CT>S
bb:your pay	5hBGN
bb:your payment	i1.8J
bb:your place	aM@<L
bb:your plan	>LhK<
bb:your policy	8H[DJ
bb:your post	ALcG?
bb:your premium	hMCK8
bb:your prepaid	aKaI;
bb:your present	EKnH3
bb:your previou	IO3Lm
bb:your protection	@NSNR
bb:your record	MO=Ld
bb:your registration	BLbKB
bb:your renewal	LL@Ja
bb:your rent	b=N?D
bb:your replacement	=MB@d
bb:your request	BM;ZY
bb:your return	<LA/s
bb:your road	:I=?h
bb:your roof	?HY@R
bb:your salary	.X9Fa
bb:your saved	6aFIW
bb:your saving	*W:@g
bb:your scan	GNHBd
bb:your season	DMiG9
bb:your seat	aMF_3
bb:your share	gI>>?
bb:your shop	ZK[B7
bb:your spring	IJ6>c
bb:your start	AL>WZ
bb:your state	FHEJb
bb:your statement	dM>J@
bb:your storage	EMdJ=
bb:your street	?K7Bm
bb:your tab	HMGKb
bb:your tax	NK0dD
bb:your tenancy	BFDDa
bb:your ticket	KLa=G
bb:your to	lIF<<
bb:your trial	CMdKA
bb:your two	8JfEF
bb:your until	;LoC3
bb:your van	INlG5
bb:your vehicle	NI_=C
bb:your wage	d>9Y>
bb:your wallet	eKP??
bb:your was	INGIa
bb:your water	cG5GM
bb:your way	:G?Bi
bb:your will	7Kea7
bb:your work	9Ik=?
bb:your £	JC@G]
bb:yourself by	kLG?6
bb:zahlbar bis	[>12P
bb:zahlen sie	lIB7<
bb:zahlung bis	cLBE=
bb:zeit vom	NOAOb
bb:zeitraum :	KNDKa
bb:zeitraum {x}	@L=Kk
bb:ziehen wir	JdBC=
bb:zone #	FMEFf
bb:zwei wochen	hJM=7
bb:{x} #	X<a5E
bb:{x} $	Z"7FK
bb:{x} :	gJS=;
bb:{x} ;	RCPb=
bb:{x} a	=L;Hh
bb:{x} al	[I=7O
bb:{x} annual	EJFAg
bb:{x} at	YM]c1
bb:{x} au	5GaDI
bb:{x} balance	CLLNb
bb:{x} beginn	@MOPa
bb:{x} bis	1Fc6I
bb:{x} date	kKKG<
bb:{x} december	INEMa
bb:{x} direct	C?OOb
bb:{x} ending	INfO9
bb:{x} expir	MNcN=
bb:{x} for	;M>Gj
bb:{x} in	XL>JU
bb:{x} interest	=KLMd
bb:{x} is	UO8Je
bb:{x} issu	NP:Of
bb:{x} late	:KGMe
bb:{x} lift	@M@Gc
bb:{x} not	;I9Kk
bb:{x} on	eMBJ?
bb:{x} or	II<TV
bb:{x} payable	<OMOd
bb:{x} payment	SC9Me
bb:{x} please	?MJCd
bb:{x} r	6EKMm
bb:{x} report	JLDJa
bb:{x} rt	EJJJa
bb:{x} so	XJ<9W
bb:{x} through	.@CAe
bb:{x} thru	CJ3Gm
bb:{x} till	FN:Mh
bb:{x} to	+Ca9X
bb:{x} tot	CLZ>L
bb:{x} until	+FVaH
bb:{x} will	>MDEj
bb:{x} y	ZL<EO
bb:{x} you	]N=LS
bb:{x} your	HN@Kc
bb:{x} {x}	]F8CO
bb:{x} £	Yo4<(
bb:£ #	fb*,J
bb:ª parte	;LGIe
bb:ª rata	bKFF@
bb:à la	eG@?A
bb:à payer	aC29I
bb:à quimper	EKCFa
bb:à rendre	GC7j3
bb:à régler	_C7:I
bb:à son	IMaI>
bb:à votre	DLFHa
bb:à échéance	9HVBT
bb:échéance :	bA[H5
bb:échéance le	<IXEP
bb:über #	5G9Fm
bb:überweisen sie	iH=4D
bb:überweisen wir	;LHKe
bb:überweisung bis	nG==1
bb:€ #	KW1*c
bb:€ am	RaFL4
bb:€ bitte	cLF>?
bb:€ fällig	eLGJ;
bb:€ jusqu'au	iLHJ7
bb:€ le	rGGJ-
bb:€ si	eMKC=
bb:€ vous	@MLLa
bb:€ wird	?:GKi
bb:₹ #	CMJJc
f:!	/3^ZS
f:#	;EFFs
f:$	NDN?Z
f:%	a>NDA
f::	G;GKb
f:;	^:NZ@
f:?	Pi[I6
f:aan	DM^_8
f:ab	88_VN
f:able	aIX;@
f:about	%;V=i
f:above	RAY6K
f:abschnitt	ALCFd
f:acces	9M9Z[
f:account	W^=@L
f:accountant	;KXAZ
f:accru	eK=DA
f:ach	?ILMf
f:act	>M@He
f:action	]9<FM
f:add	aGa59
f:added	eC8@F
f:addres	NDc<E
f:adds	IHABc
f:adeyemi	IN@Lb
f:adjust	<LIMh
f:adjustment	BLGLb
f:admin	<LCKm
f:administration	?JBCh
f:adult	EKA?h
f:advance	0HQUT
f:advice	XN?EW
f:advise	EMFMb
f:ae	KNAMa
f:affect	?OQaD
f:afresh	?OkA8
f:after	l>d;0
f:afterward	GJ^;K
f:again	AQo5A
f:age	8KUC^
f:aged	NOANa
f:agent	XF6B]
f:agre	aK<GK
f:agree	QK>Da
f:agreement	cB?<L
f:agréer	TMM<R
f:ahead	?FXPP
f:aid	==UB]
f:al	WDP=N
f:all	D:9Fm
f:alle	6FX9V
f:along	?LFAg
f:already	O973m
f:also	fUMP6
f:alter	a<^J<
f:alway	cF/DY
f:amount	QKV*P
f:ams	CNJFf
f:amt	^GC>G
f:an	>OaOH
f:and	L@IaP
f:andernfall	aK6Y>
f:another	GUmE6
f:answer	3FAa^
f:ante	fBH6B
f:antrag	@IaEH
f:anybody	?LV=Z
f:anyth	R4MIV
f:anytime	9N;@i
f:apk	DM@Ee
f:apologi	3JGFn
f:appeal	gKA9P
f:appli	WFZ1L
f:applicant	FMALe
f:application	DH]a?
f:apply	=DTIY
f:appointment	/EFiH
f:approv	@G7:r
f:apr	9G@Hi
f:april	>EJBa
f:aprè	_I5:W
f:arbeiten	]OSJ@
f:are	aL]F9
f:around	FJn3>
f:arrang	ZM<;[
f:arrange	ELa_5
f:arrear	hW:;<
f:arrest	8N<aN
f:arriv	8H>WY
f:arrive	+aE]R
f:as	7;Caa
f:ask	@WaPJ
f:asked	BBKaK
f:asking	DJ>Ga
f:asks	EN^[:
f:assessment	=H1@u
f:assessor's	GNALc
f:assur	XIZ:E
f:atm	HLKMa
f:attach	aF?AL
f:attend	.FJTX
f:attestation	CJ@Ie
f:attract	dK8U6
f:au	F>WVG
f:auch	@KHa>
f:aucun	AJ7@j
f:aucune	AK;Gi
f:auf	L:_4J
f:aufmachen	FLFGa
f:authority	JIX@L
f:auto	:=a2L
f:automatic	LIbDA
f:automatiquement	IM7Li
f:autopay	Y:HGR
f:available	]^LU6
f:avant	B=cQE
f:avec	?IW@U
f:average	>KZJN
f:avis	eaB=5
f:avoid	ZZA=F
f:award	7LADp
f:away	_Wf=0
f:b	A=V/]
f:back	L7S-b
f:bag	FNP;e
f:bags	;L=V]
f:bal	8EgM?
f:balance	*CBA{
f:balie	HLaE@
f:ball	PN>a>
f:band	>KL?e
f:bank	TJ4:a
f:bar	eH;?@
f:barclay	CLLKb
f:barn	4J:dI
f:base	>J;Bo
f:basic	5HSJZ
f:battery	NNaK@
f:baz	bH;9C
f:be	H>d[@
f:because	H@X;S
f:bed	CD=7g
f:bedrag	3I98r
f:before	SR]@D
f:beforehand	4ZaCG
f:begin	l@N;;
f:beglichen	BK=Kg
f:behalten	@LaIM
f:bei	c>G.L
f:beim	WEa=;
f:being	V@E;Y
f:beitrag	P=K:U
f:beiträge	EI9Dh
f:bell	8LB?l
f:belong	ALELc
f:below	8DW8Z
f:benefit	"]<2p
f:best	HF2Ua
f:besteht	[MaJ8
f:betalen	LLAFb
f:betrag	H?I8a
f:better	VKg:9
f:between	.B*X]
f:beyond	;Ja=M
f:bezahlt	WJ<HQ
f:big	3HFeB
f:bij	UEW?D
f:bike	BMFEc
f:bill	c2**X
f:biller	jKF?6
f:bin	UG8DX
f:bins	aNNFC
f:bis	MOa'J
f:biscuit	?KIK]
f:bit	<MRYM
f:bite	hIBB=
f:bitte	Y-U"P
f:bitten	=M<Ee
f:bizum	Q@>FT
f:black	9F7hA
f:bleibt	XV=AH
f:bles	1eGHP
f:blijven	9@n94
f:blood	?HO=^
f:board	;GY;Y
f:boat	_M]G8
f:body	HMBEc
f:boiler	:JOaG
f:bon	BMBaC
f:bond	YI8XL
f:book	@5BnG
f:booklet	>E@]J
f:borrow	;LL@h
f:borrower	JN?Nd
f:both	1IEaP
f:box	4BIUa
f:boy	GLDEf
f:bpay	dIC8B
f:branch	7DXTR
f:break	;Ja9O
f:breakdown	:JPLa
f:brief	=KZg5
f:bring	KP@XO
f:broken	<KEIg
f:brought	9H[@P
f:building	MNcO>
f:bus	DI:Tb
f:buse	GNB@d
f:busines	_GH<M
f:buy	I=XUJ
f:c	O@X1O
f:ca	;L>3r
f:cabin	QNL_=
f:cachet	IJbI@
f:café	>L<6j
f:cake	XOIa?
f:calendar	BJbGF
f:call	3:VjD
f:came	ZI>RH
f:can	<XaPH
f:can't	@;t_+
f:canal	BLG;h
f:cancel	U[R]9
f:cancell	WD7@a
f:candl	>LFHe
f:cannot	OCa[4
f:car	AGcLI
f:card	PUSa9
f:care	5CaEW
f:carpet	<L?>g
f:carri	D@MaO
f:carry	<FjA>
f:cars	;J9;l
f:carte	OHa?F
f:case	?HQCX
f:cash	cQWV0
f:cashier	6G=<~
f:cat	AMDEc
f:caus	5]AHa
f:cent	EEa>G
f:centre	WAT]:
f:certificat	9JL:a
f:certify	BL9Hk
f:cette	LB]=H
f:chair	dLLJ>
f:chairman	]G;<R
f:chambre	AL>Di
f:chang	>ZR9T
f:change	BPP@[
f:charg	O[C0X
f:charge	;NSUT
f:chat	ZL=>U
f:check	O:IXL
f:cheer	EHT+k
f:chequ	cLFE@
f:cheque	aaK5B
f:chf	IM7Hm
f:child	DA/@o
f:chocolate	=LEAe
f:choose	2=nM:
f:christma	+IB1z
f:chèque	dLIL>
f:ci	XC_?@
f:ciao	PL?D^
f:claim	?FM0h
f:claimant	DLEIc
f:clas	O@]SB
f:class	]K[?=
f:clean	QJO?W
f:clear	L>]AP
f:clearance	=NNOc
f:clerk	HH<>f
f:client	KHBCb
f:clinic	NC0TX
f:clos	7?ITd
f:close	QEM3Z
f:cloth	TK>QR
f:coach	5GFYQ
f:code	Y<RFI
f:coffee	AIT_?
f:cold	XJ<YO
f:collect	+V^IW
f:collection	]K]C>
f:com	dMB8I
f:come	S>>YR
f:comment	CN=_F
f:commission	=D;VT
f:committee	B@6fO
f:company	MA_5M
f:complete	EMbGC
f:compte	L@B[M
f:con	6AZ5]
f:concern	@JAIg
f:concert	UE5CX
f:concession	9H:=l
f:condition	5DcBL
f:confidential	6B:@l
f:confirm	2I;Av
f:confirmation	8?:9n
f:consumption	FM=Ki
f:contact	8B7Xa
f:continue	AKjG8
f:continuou	CK>Ee
f:contract	,?X7V
f:contribute	eL?E<
f:contribution	.J:^]
f:contrôle	BMDGd
f:copi	MGF7a
f:copy	JBP2Y
f:corner	?NB?m
f:corporation	_H>9S
f:corrigan	DMDEc
f:costume	bJ<@T
f:cottage	RJ?[H
f:council	1FF:q
f:count	ZIK:R
f:country	IJZ@M
f:county	;DR:a
f:coupon	FLACd
f:cour	aJAAP
f:course	RFg;8
f:court	aC70W
f:cover	[<[9H
f:coverage	QFa8E
f:cr	=EJJj
f:credit	"?OLy
f:cross	aGJ8C
f:cs	;NIFg
f:cuenta	HN=Le
f:current	1DY;[
f:customer	a@L0M
f:cut	:I:Ap
f:d	C<P.Z
f:da	GAe1H
f:daarna	ZDk+,
f:dahin	cCOAB
f:dal	DDC@a
f:dan	TBb7<
f:danach	j>h.*
f:dank	<E:Ak
f:dann	@LcAB
f:das	[<VO@
f:data	7Y_<B
f:dated	KI4;i
f:daten	?KKJb
f:day	R<_PD
f:days	OXZ3I
f:dd	EIGGa
f:de	>PjP;
f:deadline	6CCKn
f:deal	CL7=n
f:dear	"/.a_
f:death	@K8Im
f:debit	@_"Ao
f:debt	lM?=8
f:december	mD8B3
f:decision	OI:_F
f:declan	DG<Df
f:declaration	aMX@H
f:deduct	:6;Fp
f:deductible	7GaDF
f:deduction	XL?MM
f:default	dKFM=
f:del	L83S[
f:delay	TK;8a
f:delight	^NOb5
f:delinquent	hKKL9
f:deliver	JH0Ao
f:deliveri	DN@Ef
f:delivery	,E-Is
f:delà	_IaA9
f:dem	Z<Z8B
f:demande	;D^<J
f:den	Q6^"M
f:departure	BK>Ig
f:deposit	.;<Wf
f:depot	XLH];
f:der	I3MWO
f:des	E>EUY
f:desc	CNHGe
f:description	[@E8Q
f:desk	HGd1H
f:despué	b?L]4
f:deux	9IIHa
f:di	.?JcE
f:diagnosi	@KEHe
f:dial	ZN^M9
f:did	QJ<>a
f:didn't	?DDCj
f:die	BTh*E
f:dies	AJ?Hb
f:dieser	=NHLd
f:different	>aFMD
f:dinner	3DX_A
f:direct	H:%Gx
f:director	AHEKc
f:disc	<IQOV
f:discharg	]I>9Q
f:discharge	CL?Hj
f:display	;EeDD
f:disregard	@OALg
f:distingué	TMM<R
f:district	@HI@a
f:diversion	DJ>UX
f:do	"KRSg
f:doctor	JHj>B
f:doe	MNaNA
f:doen	@J8Ji
f:does	>9b3U
f:doesn't	JCJ:^
f:dogs	;OLGi
f:doing	2LT_F
f:dollar	FMHJb
f:don't	<2tN<
f:donc	<LDKf
f:done	BCCdN
f:door	CB(Td
f:dose	8CB6r
f:down	A]a6J
f:dr	:F?2t
f:draft	bHD<F
f:draw	MJT?Y
f:drink	?LCEe
f:driv	RJi76
f:drive	=GTUP
f:driver	dGHTC
f:drop	LE5YR
f:du	X?)QU
f:due	a80;^
f:duration	ILbJ>
f:dust	ANGGc
f:duty	cKT:8
f:défaut	gMGJ:
f:démarche	GL<Hf
f:día	R?Y<J
f:días	@LOA^
f:dû	7EKMk
f:e	D6PWN
f:each	NQKe?
f:earlier	4Il:G
f:earliest	[LaH6
f:early	9=93s
f:earning	JL8Ke
f:easter	DH[0[
f:easy	BJMd:
f:eat	?Aa6O
f:economy	<F91r
f:education	@J]AM
f:ee	?D<?i
f:een	5Bd/N
f:eens	aFBFE
f:eigen	AD[:J
f:eight	4_K[E
f:ein	T5c,B
f:einbehaltene	<J=Gk
f:eine	NEe<?
f:einen	<JaIK
f:einfach	4JKaI
f:eingegangen	^J>KF
f:either	SI=SR
f:el	H4d"O
f:electric	=MIKi
f:electricity	fF:FG
f:eleven	@M>Bg
f:else	8ESYM
f:elsewhere	MNcII
f:email	(ALYi
f:employee	BJ7Hm
f:employer	=IHEf
f:employment	8CL<a
f:empti	JOBJd
f:empty	5LlX8
f:enclos	DCT9_
f:end	IAA3f
f:endet	BJ:@h
f:ends	T@%UV
f:energy	aF9AU
f:enforcement	cOIIA
f:engineer	<F&eS
f:enjoy	6KaaF
f:enough	YfO:2
f:enroll	YG4Bj
f:enrollment	AHGFc
f:enrolment	aE<DF
f:enter	<NI=i
f:entitl	HNBIb
f:entri	KKbZ6
f:entro	PE2_E
f:entry	1GJYX
f:entstehen	DLCDc
f:envelope	JF=Q^
f:equipment	DMH?d
f:er	8EO@e
f:eras	HNd?>
f:erhalten	.D-<{
f:erhoben	jLCG5
f:erledigt	?JFKc
f:error	@J]@H
f:es	N74aW
f:ese	BId@?
f:este	3MDDn
f:et	=<aWK
f:eur	6@KQ[
f:euro	PE,7g
f:even	G@5T^
f:event	FOBKc
f:every	Y@QRE
f:everybody	8IBO_
f:everyone	5^O7Y
f:everyth	[G>LQ
f:exactly	HO?Kd
f:exam	ZF/7[
f:examination	fG<9E
f:example	9M<Ln
f:except	JbDI?
f:exces	BK9Hc
f:exchange	=J]>R
f:excit	9MKBf
f:excus	IODCc
f:exmatrikuliert	YG?JK
f:expect	7DRR^
f:expens	:M@aN
f:expir	F;:]T
f:expiration	BL>Kj
f:expire	QMa;@
f:expiry	2C@?p
f:explain	=NCCj
f:extend	6Ic:G
f:extension	S[a:=
f:extra	SCY=P
f:f	9?TbE
f:face	]N9IY
f:factura	K;GE[
f:facture	WO^><
f:fail	fI_;6
f:fair	>Nb8Y
f:faire	:I:Dn
f:fait	?LaEF
f:faithfully	cMHL>
f:fall	aDO7D
f:fallen	GM8Gh
f:famili	fICP:
f:family	6CHj;
f:fancy	XFYA@
f:fare	1FTQW
f:fast	9L[RL
f:father	ZMLZ?
f:fault	?LN?^
f:fecha	AFD?j
f:fee	NJ0_P
f:fees	>DQMW
f:feet	8KaaD
f:female	ALBJf
f:fergal	_M@MX
f:festgesetzt	HLGLa
f:fetch	>LWCW
f:field	BDB;a
f:file	dEQM>
f:fill	)Eh?V
f:final	]^-GP
f:finance	IDY:O
f:financial	aKB=D
f:find	<GDMd
f:fine	j?:LD
f:fined	=NGf<
f:finger	FL=Jg
f:finish	GAZ3O
f:fiona	aM3Jc
f:firm	CNAaE
f:first	R=YZ?
f:fish	BELBa
f:fit	aN?EH
f:five	LWR_=
f:fix	aK>HE
f:fixed	:KACi
f:flat	ZI4_D
f:flight	]HRW<
f:floor	9KQ]J
f:flower	FNA;h
f:fly	OL^@G
f:flyer	?LFMc
f:fob	YK<HX
f:fois	]I>KG
f:folio	NO@Ob
f:follow	jAXO4
f:food	fDCW8
f:for	<Ea^I
f:force	EM>Li
f:forget	9M^FJ
f:forty	<M[DQ
f:forward	:J?Dn
f:found	OFa:F
f:fr	6B?f=
f:frai	:BX2[
f:frau	I>9>d
f:free	B:=Gj
f:fresh	5HYA]
f:freundlichen	=MYKV
f:fri	9D0^U
f:friday	TG69d
f:fridge	8K>:k
f:friend	<Ia>S
f:frist	>IVES
f:fristgerecht	ZK^D:
f:front	6FM=l
f:ft	HMFGc
f:fuel	@M=Hi
f:full	";SKq
f:fully	@LH]K
f:fund	J;QUP
f:further	_;:9a
f:fällig	AH?Df
f:für	JAn97
f:g	?DR3]
f:gaat	YK;7R
f:game	UNY<E
f:gap	GNjN5
f:garanti	UN?MT
f:garantie	BJ7Gi
f:garden	?KEBh
f:gas	8GBFo
f:gave	;aGE[
f:gb	=ZhE6
f:geben	aF8AJ
f:geehrte	BB?Aa
f:geehrter	@A=Bc
f:geen	8F7:q
f:gegen	bLCIA
f:gegenstandslo	XG<DQ
f:geht	[E2a=
f:general	;LaYA
f:gern	PLbU5
f:get	=?_6Z
f:gets	PEOk4
f:gibt	[H@FL
f:gift	1BT9^
f:give	*Eh9W
f:given	LFe5D
f:giving	<L3Z[
f:glass	8J6cO
f:god	CMHGa
f:goes	a?=SI
f:going	J@aLI
f:gone	<XSQM
f:good	J9_FL
f:got	LEcP>
f:grab	9HaBM
f:grace	fFOA5
f:gracia	aI_;9
f:grant	MFN/d
f:grati	:E;=n
f:green	dEF2C
f:groetj	_C7Z:
f:gros	XG,<e
f:ground	?M@Ci
f:grown	YJCZ?
f:gruß	VE^8?
f:grüße	?LCCe
f:grüßen	=MYKV
f:gst	=I:=n
f:guarantee	;K2Bt
f:guest	GG:aE
f:gute	9Ja;P
f:gültig	KLBNa
f:h	WB11_
f:haben	RG_?A
f:hacer	=LGGc
f:had	=F3aS
f:half	W=QKI
f:hall	0F8Lk
f:hand	_AcJ8
f:hang	:MUKZ
f:happen	9Cb9K
f:happy	*FZQa
f:hard	pM:;5
f:hasta	IB=Ac
f:hat	ZV.c<
f:hate	QOaHA
f:have	A>WKT
f:haven't	cI4PM
f:having	CMJ@_
f:he	WAWc9
f:he'll	2H:Uh
f:he's	9Jc<O
f:head	UIS.[
f:hear	%FcZI
f:heat	CF/]Z
f:hebt	AK<Fg
f:height	INGJa
f:hello	CMD8i
f:herr	T>T2R
f:het	a5ERI
f:hi	8<2aG
f:high	aHUV:
f:highest	?MJZU
f:hill	XNA@U
f:him	ZG@PL
f:hire	9I[a?
f:history	AMKMa
f:hoa	cH?@K
f:hoeft	9F.<u
f:hold	P<LNS
f:holiday	MA?'d
f:home	<AH[T
f:hon	jJ5T8
f:hope	3Le;W
f:hora	:a:9O
f:hospice	aM;UC
f:hospital	@IX]E
f:hotel	DL>Ef
f:hour	8BY4[
f:hous	4EaHS
f:house	^CJ7L
f:how	?V=SY
f:hr	1]GF[
f:hui	aC?KK
f:hut	FI@]L
f:i	G9PDY
f:i'd	VFS>M
f:i'll	>I9Tf
f:i'm	6J_-_
f:i've	KHVc8
f:iban	RaBA@
f:id	?aLW>
f:identification	@K^FJ
f:if	qLbG#
f:ignore	VG?UJ
f:ihn	ZM<DW
f:ihnen	0BG[[
f:ihr	;DVFU
f:ihre	P4GCa
f:ihrem	<IDGi
f:ihren	_J=HH
f:il	?:N_J
f:immediately	HK@Jc
f:importe	=J6Em
f:inc	BHCHc
f:includ	Iac2@
f:include	BJ>If
f:income	X>.1i
f:increase	6KVKa
f:information	'>I5u
f:inkomen	FNJJa
f:inside	>Ld=B
f:inspect	LNBLa
f:inspection	cHVC@
f:inspector	=La:H
f:installation	AM;@g
f:installment	hIMN9
f:instalment	a/<:Q
f:instead	;JU8d
f:instruction	0HN@f
f:insur	DH^<K
f:insurance	0>aBS
f:insurer	<E[:T
f:interest	l<M/=
f:internet	=G_FL
f:into	-BV=b
f:invit	CLFJa
f:invoice	5WLA[
f:iron	9G@Fm
f:is	=C[RR
f:isn't	^C-EX
f:issu	C@T7]
f:issue	3Ge>F
f:ist	<TER[
f:it	C=WFa
f:it'll	aHXA;
f:it's	URbE;
f:item	PC=?a
f:its	2E?:w
f:itself	OCO/V
f:j	6F_>L
f:jaar	<Ga8N
f:jahr	9IdEA
f:january	MGR>U
f:je	B:i"F
f:join	5IF8m
f:joint	@LaGG
f:jour	C>]IN
f:july	3=@Er
f:jun	<CFEa
f:jusqu'au	YDa2C
f:just	T>aJE
f:k	0@KFe
f:kan	dHaE0
f:kann	QJ?@W
f:karte	/HhAL
f:kaution	HMCNc
f:keep	MTg<A
f:kein	gDV=6
f:keine	VJY<H
f:kept	=KdV=
f:kettle	:LCAl
f:kev	8JaHX
f:key	iLFV4
f:keys	5KW7[
f:kg	CLB=h
f:kind	RJ>ZC
f:kinderen	AK5aF
f:kindly	DET9[
f:kit	TMD;a
f:kitchen	<KYTJ
f:kl	NJEAc
f:km	9C0p2
f:know	S@Q/W
f:kommt	?K^9R
f:konto	]=7AM
f:kost	@K;^I
f:kosten	UH5>X
f:ksh	g@24F
f:kunt	YJbB8
f:kwh	]D"2Z
f:können	:Ga<O
f:kündigen	?LUFS
f:kündigung	=DaBJ
f:l	<FCEj
f:la	9IXbD
f:laat	BKV>T
f:lads	bMFD@
f:lag	JLDJa
f:lamb	_MZN;
f:land	PIN9X
f:landlord	EF[1S
f:lane	FKIAa
f:laps	bDES<
f:large	>K?ZV
f:larkspur	<K?Vc
f:las	^_1X5
f:late	a6"[?
f:later	]?n70
f:latest	)I3aV
f:le	_ZZ#=
f:lead	gOIL9
f:leak	>L]EK
f:learn	=NGHd
f:lease	WFN<P
f:least	?[F@V
f:lee	VD@>X
f:left	ILM*Z
f:leider	=IhF8
f:leisure	aGBBD
f:lens	@MBFd
f:less	8<a;S
f:let	6C_EY
f:letter	OA2ZY
f:lettre	BJhI5
f:library	=MCBh
f:licence	SDaU@
f:liebe	>?5[[
f:lieu	]H1Ab
f:life	GK7Hk
f:lift	V=33d
f:like	<?PRV
f:limit	XH3Cd
f:line	X=7LP
f:link	=KIIg
f:lion	ANEMd
f:liste	9IBaH
f:little	CM7^P
f:live	7G[9Y
f:load	?LEKd
f:loan	9FD]P
f:location	>HKFb
f:lock	5LX?a
f:lodg	bIQ7H
f:lodge	CMY@S
f:log	>MaKN
f:long	?EF:a
f:longer	NAi:A
f:look	+]_KL
f:lose	CNUd7
f:loss	VN?H]
f:lot	NGBh:
f:lower	bEQb/
f:ltd	EFcGC
f:luck	=M>Ef
f:lunch	8KSbF
f:m	A;XLV
f:machine	8ISCb
f:madame	1D@Z[
f:made	K:EG^
f:mahngebühren	RN@H]
f:mahnung	9KBHi
f:mail	I>RQS
f:main	BNDHg
f:maintain	_d?F3
f:making	>LaBH
f:male	CLEKa
f:manage	aI:CO
f:management	4a<EV
f:manager	9Lc;K
f:mandat	VH;EO
f:mandate	<MUKZ
f:many	.JiWI
f:march	=M@aE
f:marcu	JH;Bb
f:margaret	_NUG@
f:mark	[I<IP
f:mastercard	aHFMB
f:match	PLF@[
f:material	GMELc
f:maternity	=M_KE
f:maturity	XFUV>
f:may	c5UEC
f:me	J;AEb
f:mean	ZIdA8
f:meanwhile	cOKI@
f:measure	DKGEe
f:medical	6;a/_
f:mee	UHBa>
f:meer	:EC<i
f:meet	O;CRT
f:mehr	GD_9N
f:melden	JN;Le
f:member	UI^;G
f:membership	<KX<V
f:memorial	aLFFE
f:mend	QJ@RR
f:menu	dLDY5
f:merci	&@?Gu
f:merry	8IIBj
f:mes	OLaGA
f:messag	c8aE?
f:message	YM:EZ
f:met	MA,o6
f:meter	hH88F
f:method	:KNLh
f:midnight	PF'1p
f:midwife	=MDBd
f:mijn	aH?BI
f:mile	3@aQN
f:mileage	>E?Hj
f:milk	]ME<N
f:min	Y@YED
f:mind	]FE<R
f:mine	>K=;i
f:minimum	QFT_7
f:minut	FE>aR
f:minute	DOL=f
f:miss	h?_H3
f:mit	U:b:?
f:mitteilung	CJHMa
f:mm	CFBEd
f:mo	CNJMb
f:model	HKaMA
f:modem	IL>Ma
f:mon	6C1aN
f:monat	aIO?D
f:monday	0IA<r
f:money	J7SaL
f:montant	^C5BI
f:month	mH]24
f:monthly	RAa9L
f:more	D8Q.]
f:morn	SI:MY
f:most	4Ja4Q
f:mot	_KYE<
f:motor	CIY>P
f:move	4He9L
f:moved	]C6PR
f:mr	F46<o
f:mrs	V>-)a
f:ms	:D4<q
f:much	5]6E]
f:mud	WL]D@
f:mump	CHDDg
f:mushroom	IM=Je
f:music	DJDJa
f:muss	@JaHK
f:must	C4_^D
f:mutual	9H8Sf
f:my	BDb'Y
f:möchten	DGgC:
f:möglich	ZDR?G
f:n	9B_XD
f:n'avez	DF9Gj
f:nach	6]RFN
f:nachzahlung	?LaKH
f:nada	-H>Es
f:name	L?CbJ
f:named	;JN=]
f:nd	Z[C=A
f:ne	8@o1B
f:near	:NOCe
f:nearly	AJLa@
f:need	7>LLc
f:needn't	5@=Kr
f:neither	oK;59
f:net	7FAIm
f:neue	2Is:3
f:neuen	8He9J
f:neuer	6KYGb
f:never	?HO<b
f:new	8HlDF
f:next	2V]AV
f:nicht	C4a)V
f:niemand	QJ:a?
f:niet	E2_KH
f:nieuw	>Jn>3
f:nieuwe	WIBa?
f:night	Y@DZD
f:nil	44M>m
f:nine	T:3C^
f:no	=:f1a
f:noch	NC<>^
f:nominate	qM@;4
f:non	a8Ga?
f:none	:I8Jp
f:noon	M=]HG
f:nor	gM<7F
f:normal	JKABa
f:nos	/Gb7N
f:not	@@ZA[
f:notary	9L:]O
f:note	6FNAe
f:noth	"MWEl
f:notic	GNY_=
f:notice	E?CJb
f:nous	%<_YK
f:now	6UaDQ
f:nr	CM@[M
f:nt	cMEI?
f:number	d,U:E
f:nurse	9J:eP
f:o	O@[OF
f:objection	cOaM8
f:oder	cDaA2
f:oe	CI;Ch
f:of	NFN?Y
f:off	Y8a3L
f:offence	8FTYP
f:offer	X@RTB
f:officer	>KLZN
f:official	KOAHe
f:ohne	[Hb@6
f:ok	bE7>K
f:oktober	?McHA
f:old	QEe<A
f:om	DJ5bH
f:once	h;YZ0
f:one	c0HSF
f:ones	<Ii=A
f:online	R?fU<
f:only	V9"Ma
f:ons	9JaDU
f:op	I3YTI
f:open	M>LCY
f:operat	DLb=A
f:operation	GMDDc
f:opt	DMIFa
f:or	g8aY,
f:order	TX61X
f:ordinary	SI<CZ
f:original	;J=Gl
f:ort	FIHHd
f:other	VET.O
f:otherwise	tHYG%
f:ou	dLIL>
f:our	>BPJ_
f:out	A9aOQ
f:outside	SJ<;a
f:outstand	7F??r
f:over	;SfPB
f:overall	EKAJe
f:overdue	kNKG5
f:overleaf	@H<=l
f:overtime	CNBJf
f:owe	4;9?|
f:owed	K@0Lb
f:owing	2@J>t
f:own	*HZXL
f:owner	JAaCE
f:ownership	JO<Oe
f:p	K9M[M
f:package	ANHHa
f:pagare	@LBFc
f:page	4A?Ve
f:paid	9='?~
f:pancak	?IF7k
f:paper	E@4]S
f:par	NHV?O
f:para	0Ff9F
f:paragraph	7NNMj
f:parent	/H=gO
f:park	/HFLc
f:part	^9UAD
f:parte	?MKJb
f:partner	UIRa7
f:party	bJS9D
f:pas	WDh;2
f:passe	>KKA]
f:passenger	GN?If
f:passport	]@*[G
f:passé	G?^MK
f:past	8FaXK
f:patience	:M^IS
f:patient	:?32w
f:paulo	DJCBc
f:payable	G;R,c
f:paying	N[I3T
f:payment	OU9RU
f:paynow	ILA?a
f:payroll	1a:Wa
f:pays	1IWZJ
f:payslip	>KJOc
f:penalti	@M]JI
f:pencill	aNUA@
f:pendiente	3IAJm
f:pensez	DKjG4
f:pension	@F6@m
f:pensioner	RL??a
f:per	a6LYB
f:performance	@JDHe
f:period	]FG5V
f:periodo	AI;Dj
f:permanent	@NIGe
f:permission	[OD>U
f:person	Q@@6a
f:personal	EJU>V
f:pets	AHICc
f:phone	K<GVV
f:photo	b=a^+
f:pick	2JQ=d
f:pin	=LMG_
f:plac	SE_a6
f:place	G=VSL
f:plan	ZSaB<
f:plann	KJ@Dd
f:plaza	nEDZ.
f:plenty	COJFf
f:plot	MLBaE
f:pls	gB>DE
f:plus	2A^5]
f:pm	6C7Ri
f:point	aK_8?
f:policy	X?O6O
f:policyholder	JL=Lf
f:pool	gJ><D
f:pop	;LkD9
f:popcorn	EMaKB
f:por	Haj.7
f:port	=HJ6d
f:pos	GMGCf
f:post	L;YHP
f:pot	=IHLi
f:potato	BL9>i
f:pour	+9hMA
f:practise	EOX]>
f:premium	EBl99
f:prepar	_NZ@A
f:prepayment	aO=EQ
f:prevail	7L_MJ
f:previa	@KaEA
f:previou	aDNAG
f:pric	4D=5s
f:price	aTN#Q
f:primary	GL>Mf
f:principal	UCM<R
f:print	KF39h
f:prior	YHbK:
f:private	?L;Xa
f:prize	WL;f:
f:probably	cNBa8
f:prochain	La=DA
f:product	=MDGk
f:programm	EOdF?
f:promis	]MGa6
f:proof	8HX7V
f:properti	BOHNb
f:property	KXcQ9
f:propos	HNHIa
f:proprietor	9LaHL
f:protect	>AP7a
f:provision	9MAJh
f:prélèvement	XB=HW
f:pt	HNIIa
f:public	X>[?G
f:puede	TaT>1
f:purchas	=I7Hl
f:purchase	4]2?f
f:purple	TLY;M
f:put	?CT^G
f:qty	bGA>E
f:quarter	ZHE?N
f:que	Ua-5O
f:queda	5MEMk
f:queri	_a?M<
f:question	4aGTV
f:questionnaire	IOF9l
f:quick	?MU@Y
f:quiet	aLM@D
f:quill	_L?@M
f:quit	>M@Id
f:quote	ANIMb
f:r	BbBHP
f:rabi	=GOc@
f:rail	FGBLg
f:rain	KOFGc
f:range	HIIFa
f:rate	O:Q=X
f:rd	.[EGd
f:re	4=<=p
f:reach	5D1Vf
f:read	fCHV>
f:ready	QCV2X
f:real	;G?5n
f:reason	KEY-Q
f:recargo	[aCD:
f:receipt	U?#Ca
f:receiv	9:H[Y
f:receive	IIJ>b
f:recharge	@KWBR
f:rechnung	AKEMe
f:rechnungsbetrag	:ICMh
f:rechtzeitig	PEf<@
f:recibo	8a<IW
f:reconduit	>HSFT
f:reconnection	eOFH<
f:record	4?RXY
f:red	<IaFG
f:reducción	ELFJb
f:ref	KB::d
f:reflect	8LTJW
f:refresher	EKk?4
f:refund	4Aa-V
f:refundable	FL>:i
f:refuse	DIcK?
f:reg	AG>Ad
f:regard	a@FLC
f:register	8H?:q
f:registrar	DNELc
f:rehearsal	@G@6l
f:reken	BK9<k
f:releas	=Kb<P
f:release	DNAJa
f:rely	DMH?d
f:remain	QH=_I
f:reminder	DD=@h
f:remit	GM?L_
f:remitt	<JI=e
f:remove	SMb>=
f:rendez	>JYa@
f:renew	"={a-
f:renewal	0BmE=
f:renouveler	HLgJ6
f:renouvellement	<FaEJ
f:renovarla	BLeF<
f:renovarlo	AJcF?
f:rent	LEX0U
f:reopen	<NLIf
f:repaid	;9FXc
f:repair	8EF8g
f:repay	8JBLj
f:repayment	a?Pa8
f:replac	MGaR?
f:reply	AK1Ml
f:report	BCBaO
f:republic	ENWa@
f:request	:ZGSX
f:requir	4@aOb
f:require	MOAMa
f:reserv	<MB^O
f:reserve	FNHKb
f:resident	>JQ[L
f:rest	_ESa8
f:reste	3B7Dr
f:result	1EFaV
f:retail	;J@An
f:retest	EHR;V
f:retirement	ALFNa
f:return	BS/YZ
f:review	kET87
f:reward	[LaH=
f:reçu	FJ:Gf
f:rien	8FYDY
f:right	WE@GZ
f:ring	H=K_K
f:rise	LMD:a
f:risico	AD[:J
f:rn	KMBKa
f:roll	9Gn1<
f:ron	:I@<n
f:roof	>E:Rc
f:room	U@YLD
f:rota	BM6Z^
f:round	QFf'C
f:row	?GBRU
f:rs	@QRNW
f:rule	=@BKi
f:run	SBK:X
f:runn	<MD]N
f:runs	[CO1R
f:rusty	ILCIa
f:régler	=K<Jg
f:s	-?IV^
f:sad	8LD=k
f:safe	:_H:]
f:safety	QJb>=
f:said	]F;ND
f:sail	^KTL@
f:salary	7H>Gp
f:saldo	Ta4_9
f:sale	L=FG[
f:saludo	9NGBi
f:salutation	TMM<R
f:same	GA?Nd
f:sample	EG6Ai
f:san	bLDJ@
f:sans	M?g0=
f:sat	7GSWP
f:saturday	9J>>p
f:save	SEL=T
f:saving	>IQHY
f:say	+HZJa
f:says	MFZ@M
f:scan	?MCeM
f:schicken	GN@Sa
f:school	JA@UU
f:se	O?LUK
f:seal	@JBZS
f:search	FLCAg
f:season	=KfX8
f:seat	_=P[:
f:second	_:3GU
f:secretary	bKZO=
f:section	YL>SG
f:security	%aV2P
f:see	7EaKT
f:seen	6GGbK
f:sehr	::5:j
f:sein	ZH]G<
f:seit	BH=Fi
f:selbst	VKJ[?
f:sell	9[YGH
f:seller	=M_DP
f:send	W6FLR
f:senior	XHV6M
f:sent	baB0A
f:sepa	VH;EO
f:sept	9MEbE
f:september	aF?BK
f:sera	d9?(T
f:seront	WM_D:
f:serve	GNBDb
f:server	BM<En
f:servic	CH1@t
f:service	ePLCA
f:session	@MM6p
f:set	C>DLd
f:settl	[G4AU
f:settle	KNGAd
f:sgd	AI@Gh
f:shall	PDdO=
f:shar	;?98u
f:share	ZG4>U
f:she	:HZQQ
f:shed	GG]@N
f:sheet	BKCFe
f:shift	<M^ZA
f:ship	TGV@N
f:shoe	AG=Gj
f:shop	b@F9K
f:shopp	9H^DX
f:should	4BSHb
f:shout	IK=XV
f:show	;8S.c
f:shown	<JJGa
f:shut	PIU=P
f:si	0=bTD
f:sich	WRU3H
f:sie	K6V=U
f:sight	KNFCa
f:sign	8LH_U
f:signature	2C_WD
f:sin	9Ha9V
f:sincerely	6L>XU
f:sind	(>^NT
f:singapore	9@HbA
f:sister	>HZQP
f:six	>Ge8L
f:skip	hF?D=
f:sleev	DOEbA
f:slip	fH^3=
f:slot	?HE[S
f:small	;H?;m
f:smell	<L_GP
f:sms	aHG@U
f:smt	JN<Nf
f:so	C<QBY
f:society	:NIY[
f:sofern	?KPa<
f:soft	cHK=@
f:software	aMD>G
f:soit	INAIa
f:sold	@LFU[
f:solicitor	fLVI5
f:solidarity	:G;U_
f:solo	[E^=<
f:someth	/Hf*P
f:somewhere	:bGLH
f:somme	UC:IU
f:son	6JHaM
f:sonntag	KNCMa
f:soon	5Fg5S
f:sooner	bM:=L
f:sorry	,VM:k
f:sort	_AY-A
f:soup	AMIFa
f:southbound	DKGGd
f:spare	DK<Ih
f:spend	6IJMg
f:sponsor	WNE@T
f:sport	?MDU^
f:spot	>K^AL
f:spread	a<FIW
f:spring	PE;QW
f:spätesten	4AWAW
f:st	p<@/?
f:staat	;J<dF
f:staff	7IM7f
f:stall	YF;[B
f:stamp	eGV8:
f:stand	A8WTX
f:standard	DKiA>
f:state	7DS?Z
f:statement	:^@FW
f:station	KGX4Q
f:statt	@QBIa
f:statu	'?=3|
f:stay	"BiFN
f:stellen	@JUVL
f:step	[N?DN
f:steuer	EL5Ho
f:sticker	QaG>L
f:still	CPp9>
f:stitch	bLG>J
f:stop	KWT1O
f:stopp	BH?Cm
f:storage	IM9Gi
f:store	8[DHa
f:strand	8JCcE
f:straße	IN?Le
f:street	6G44w
f:stub	@JBHd
f:su	6_HYQ
f:sua	BJ:;i
f:subject	UB<UR
f:submitt	JN?Kc
f:subs	JMK=c
f:subscription	<I8Nh
f:successful	;NLDg
f:sufficient	adCL/
f:sum	kBX76
f:summer	]>a2B
f:summon	XO<BW
f:sun	HC8UV
f:sunday	cIJ<B
f:sur	i>)7H
f:sure	O_@BC
f:surgery	8IXWN
f:surveyor	ZM>HU
f:suspend	[_AB<
f:swap	2<BAp
f:swimm	KL?:c
f:switch	F]dC:
f:system	=NF_T
f:t	<BA3j
f:ta	WF8;R
f:table	6I1a^
f:tag	>GdEG
f:tags	>cWK;
f:take	Z+^Q@
f:taken	UF@MW
f:taking	7Ka_:
f:talk	<La3I
f:tan	BLAGd
f:tank	LJX6U
f:tanker	@L9=h
f:tap	.MAXb
f:tard	=LPK^
f:tariff	LOcJ<
f:tarjeta	eIX^0
f:tast	eNFE=
f:taste	5N;Tb
f:tax	M2>Gb
f:taxable	HNFMa
f:te	;>Q-^
f:tea	_C?T?
f:teacher	8J8eG
f:team	CH;O^
f:tear	5G=:s
f:telephone	OIO8V
f:tell	+aK<a
f:ten	_?LV?
f:tenant	SIK=V
f:term	W>=NR
f:terminat	HNEMa
f:test	N=YQG
f:text	=G:Vb
f:th	TJQ9S
f:than	ODfD=
f:thank	E70Sb
f:that	V=uD3
f:that's	]6RMB
f:them	SAhF9
f:then	_Ky4&
f:there	>:?Bl
f:there'll	=KADk
f:thereafter	rCO<*
f:therefore	>M>Fn
f:these	;SU7^
f:they	REV%T
f:thing	TF9SX
f:think	G>LB^
f:third	<ONMe
f:thirty	DOaX@
f:this	:PD@i
f:those	gFI2B
f:though	>IlG5
f:three	P=AC]
f:through	]PEP?
f:thu	DG8i=
f:thur	AMI@e
f:thursday	ZHa.E
f:thx	ALF@e
f:ticket	0<OaN
f:tie	HJAe?
f:tien	=LAGc
f:tiene	?LBGc
f:till	HD95m
f:tin	hMN==
f:title	YH7?T
f:to	JLa@M
f:today	2FTTQ
f:together	L^.8e
f:token	?M=Dg
f:told	?JKF^
f:toll	@M7?r
f:too	g]d/.
f:tooth	<KBFe
f:top	_CK<J
f:torch	PLA?_
f:tot	G@^3N
f:total	J=@K^
f:totale	FMEKd
f:touch	DM@Cd
f:tour	CNW]?
f:tout	FMO=]
f:toward	XN@HW
f:towel	ZM>CW
f:town	@LT9a
f:trade	]ND>O
f:traiga	XGS^:
f:tran	FLBJc
f:transaction	9J>Dq
f:transfer	T?0-m
f:transferable	IKfG<
f:transferr	KO=Od
f:transport	;Ba@D
f:travel	2EeHH
f:treat	SMM<W
f:treatment	HNbMA
f:tree	?G@9o
f:trent	@GMLe
f:trial	IL@aJ
f:trimestre	>NEIf
f:trip	YLhC3
f:truck	PL@?a
f:truste	^MH_;
f:try	PB-Af
f:trésor	lEAH5
f:trésorier	DJCGa
f:tuesday	WE75[
f:tun	[L:K]
f:turn	KC5Sa
f:tv	@NG=j
f:twelve	<L^WB
f:twice	+JAcd
f:two	"Ni_H
f:tx	FMGNb
f:type	?IgG@
f:tyre	;K;=l
f:u	@QZ>S
f:uiterlijk	@LCHe
f:um	-WI>^
f:un	-V_QJ
f:una	<Ii::
f:und	79h@G
f:understand	FM?:e
f:underwritten	MNfN:
f:unique	<MDbB
f:unit	NA[-S
f:unles	GFk;>
f:unlock	?GS?[
f:unpaid	gZ:>7
f:uns	@?R6^
f:unser	BK;aO
f:unter	TK@@W
f:until	]?<=Z
f:unus	>L_DH
f:updat	3aZLJ
f:update	aI[?8
f:upi	>LV_@
f:upload	MMRb7
f:upto	RM?L[
f:usd	6EYGN
f:used	GAH;a
f:user	DMFKh
f:usual	UEJ?T
f:uur	<D5[R
f:uw	NF1UX
f:v	DM=_H
f:vaccination	>K]k/
f:vaccine	?FBAg
f:valable	AL=Ci
f:valid	P>>Ga
f:validity	AGZ@K
f:valuation	aMEMB
f:value	dEa:6
f:van	G<+a[
f:vanaf	JK:Dh
f:vanzelf	:EV?R
f:variable	LOaL?
f:vat	=D;?k
f:vehicl	9IaCH
f:vehicle	/Zh<;
f:verbrauch	8H8?q
f:verlengen	<Ac=D
f:verlängern	<G_a3
f:verlängert	6FV9V
f:verlängerung	CJfG;
f:vermieter	FJ<Dd
f:vers	OaGM9
f:versé	DNHNa
f:vertrag	@J_>F
f:verwarnungsgeld	FJ;Ij
f:very	8FlD?
f:vets	[E:]5
f:veuillez	QIJ5Y
f:via	_E=WB
f:viajar	GMdJ<
f:vielen	@MEYR
f:view	NZO8O
f:village	8NE>k
f:visit	DE[a=
f:voice	?OFOc
f:void	U_SG>
f:vollständig	>LEKe
f:vom	;X5Ac
f:von	/<L4f
f:voor	Q_Q<C
f:vorauszahlungen	AI:Do
f:vorgang	LI@G[
f:vorher	YGV=G
f:vorliegt	PJ5EX
f:vos	PGV;P
f:vote	VNF]?
f:votre	?9[%[
f:vous	5)gPF
f:vóór	=IQ<Z
f:wage	aID:N
f:wait	Z@S;J
f:waiv	[F:>Y
f:walk	7HE[T
f:want	6Tu/F
f:ward	?JRaF
f:warden	GNfM9
f:warm	VHEa;
f:warrant	hM<H=
f:was	.?<Iy
f:wash	>JBAg
f:wasn't	_M[==
f:watch	?JaBI
f:water	CA1-y
f:way	S[K<M
f:ways	WLH@U
f:we	H<XGT
f:we'd	8HN?i
f:we'll	EL6Mj
f:we're	L;OQQ
f:we've	NB=aP
f:wear	aH?OE
f:weather	VNI9T
f:web	=bAEB
f:website	[B^5@
f:wed	@I;Fm
f:wednesday	ENBFg
f:week	3<aBU
f:weekend	RIe:9
f:weekly	IMGLb
f:wegwerfen	?NAHf
f:wei	DMCIa
f:weiter	9Ek=9
f:weitere	AL>Ld
f:welcome	BJ;:m
f:well	C8LRY
f:wenn	CLcG>
f:went	7M=Vi
f:wer	aEAJC
f:werden	R?8JX
f:were	0H?@u
f:werkstatt	>FdB>
f:wet	QK:=a
f:what	^AV5F
f:what's	aJ;9S
f:whatever	PJfK7
f:wheel	E^?HI
f:when	Z99JV
f:whenever	:N=Fj
f:where	5GJ9d
f:whether	FHIbD
f:which	FEg@D
f:while	BBkI=
f:who	b>P'L
f:whom	BI>Hf
f:whose	@K>W[
f:why	7a=9Y
f:wie	?L:Kh
f:wieder	6L@]R
f:wife's	@M@Lg
f:wij	>@I<a
f:wilt	?CgCC
f:wind	?Nd8V
f:window	;C48s
f:windscreen	LNcN<
f:wine	BNJ>g
f:wir	@6]IS
f:wird	YBPZ@
f:wish	QCR_@
f:withdrawal	AHCGk
f:withdrawn	?OKLb
f:without	W@jL6
f:wochen	8EUFU
f:won't	K?]HK
f:word	_J:>Q
f:wordt	VB^5B
f:work	+NUZY
f:world	GK6@f
f:worri	=M[[@
f:worth	AKP<a
f:would	MFaT@
f:writ	4JZXK
f:write	Y<<;Z
f:written	=LGLa
f:wrong	JX8BX
f:wurde	>HYCP
f:x	O=C-b
f:xmas	?IKMc
f:xx	CI>Z[
f:y	L;<kC
f:yard	fMII9
f:year	@>WBX
f:year's	@KnC5
f:yearly	FNHNa
f:yes	IH_a>
f:yet	3LXBX
f:york	AKK?d
f:you	5MWB_
f:you'd	0>d[G
f:you'll	%:kXC
f:you're	]0NEH
f:you've	9D^.Q
f:your	6AHZc
f:yourselv	RL>PS
f:zahlbar	IMENa
f:zahlschein	cJGK?
f:zahlung	M@0;^
f:zazzl	?LEDh
f:zolang	=IACi
f:zone	;JcBC
f:zu	K9T1S
f:zum	J>Y9P
f:zurück	>K9Ij
f:zwei	:IDKg
f:{x}	HH8In
f:£	?N>Oa
f:à	H.d(O
f:è	[G27W
f:échéance	7J8Fp
f:über	@JSFW
f:überweisen	VAI?P
f:überweisung	YK?HM
f:€	QAQ;V
f:₹	IMCLc
ff:! !	QJU>M
ff:# !	?K^?Q
ff:# #	BNS0a
ff:# $	V5EAT
ff:# %	_>NEB
ff:# :	ABCbK
ff:# a	>;Q/c
ff:# am	W>)^I
ff:# amount	aNHNG
ff:# and	AC<_R
ff:# appli	lN@F=
ff:# as	<MFaG
ff:# at	WI2aM
ff:# b	NJaAE
ff:# before	=LRL[
ff:# bis	MN<Oe
ff:# book	IL8Lj
ff:# by	?DYOT
ff:# c	EET<Y
ff:# cash	TK@a>
ff:# cent	JHaHD
ff:# charge	dNFL@
ff:# clos	MO;Jg
ff:# cr	?FKJh
ff:# credit	IKHJa
ff:# d	BEZ;L
ff:# day	TN:Cc
ff:# days	BV^0K
ff:# deposit	6G4Ob
ff:# each	aH>8P
ff:# eur	.AN8a
ff:# euro	PE,7g
ff:# fee	hEDB:
ff:# for	L@NJU
ff:# from	7H2Gw
ff:# gb	=ZhE6
ff:# gst	IMCEf
ff:# h	TE53^
ff:# has	HK1ZT
ff:# hour	CJ[=K
ff:# if	THA?^
ff:# in	3F30~
ff:# is	=ICaO
ff:# issu	9DaNW
ff:# k	>H1Et
ff:# km	9C0p2
ff:# ksh	eHFG=
ff:# kwh	IF%:x
ff:# left	<K5Fq
ff:# m	DIU3Z
ff:# mile	AI7Tc
ff:# minut	AJ>Dk
ff:# month	N@MPS
ff:# must	BMHEd
ff:# nd	Z[C=A
ff:# of	TAO=O
ff:# on	e^OW/
ff:# one	P=SGP
ff:# or	F;L+d
ff:# over	AJBHf
ff:# p	WB;UN
ff:# paid	*D>Th
ff:# payable	@LfL>
ff:# payment	mNNL3
ff:# per	bAgC1
ff:# plus	<KBGl
ff:# pm	7C7Rh
ff:# point	_NVF>
ff:# r	?JWMR
ff:# rd	1aNL^
ff:# receiv	@EB_K
ff:# room	GLBFd
ff:# san	bMEL@
ff:# shall	7MCLm
ff:# sharp	<MC^H
ff:# single	EKBMe
ff:# st	iBOG:
ff:# t	MNAMa
ff:# tax	LOLBb
ff:# th	TJQ9S
ff:# this	4HKUi
ff:# total	HMI>i
ff:# unit	BMBJa
ff:# until	LOCIa
ff:# usd	<GUKQ
ff:# uur	<D5[R
ff:# was	HM>Hh
ff:# week	9I_ZC
ff:# when	aHNOA
ff:# will	C]0WX
ff:# with	=Ha9]
ff:# x	2C5<{
ff:# year	NIR@S
ff:# {x}	sNR>0
ff:# £	g05U@
ff:# €	QHG2a
ff:$ #	MDN?Z
ff:% #	;J>Ek
ff:% .	SIK?R
ff:% and	VNbC=
ff:% from	JNFKa
ff:% less	HNY@S
ff:% of	fKO;;
ff:% off	^J79M
ff:% on	dOG@D
ff:% p	eHBCC
ff:% penalty	TMK^@
ff:% per	aM9GH
ff:. #	T<ZMC
ff:. accru	cNIK=
ff:. by	?LJ_G
ff:. {x}	;F>@m
ff:: #	H=;Ta
ff:: $	O@^a<
ff:: a	SM9]I
ff:: dr	CICBi
ff:: f	LOELa
ff:: it	JN8Mh
ff:: k	JO9aF
ff:: mrs	=LIFj
ff:: n	JMaM?
ff:: nil	1IILr
ff:: no	=Gd?A
ff:: none	=K:Kn
ff:: noth	AI:Lj
ff:: off	KLjI6
ff:: one	<N=Ij
ff:: payroll	@^?MI
ff:: please	8MC_N
ff:: r	9_?FI
ff:: s	IMDJa
ff:: see	eJGC@
ff:: send	S?9Aa
ff:: the	bJLB@
ff:: yes	]N]M;
ff:: you	UG:aG
ff:: {x}	Z<TFJ
ff:: €	?JVFS
ff:; it	<NRIa
ff:; no	_NNI@
ff:; the	XNLa<
ff:? #	BMLMb
ff:a $	gB:Z8
ff:a .	]A29S
ff:a better	aN[E9
ff:a bill	5GD?o
ff:a charge	>M=Jj
ff:a check	8MYa>
ff:a cheque	<NEIf
ff:a copy	UJR@N
ff:a day	3ELRY
ff:a deposit	INEd@
ff:a different	>aGNB
ff:a fine	^N^J9
ff:a free	LL=>d
ff:a full	CHa<H
ff:a head	;LE@m
ff:a kettle	FNEBe
ff:a las	7G;]L
ff:a late	dNKK<
ff:a look	@Lc>E
ff:a member	GNKAa
ff:a month	VWY9A
ff:a name	COGGc
ff:a new	):qB@
ff:a pagar	ALCIf
ff:a penalty	fKT>5
ff:a place	BED?f
ff:a prepayment	aO=EQ
ff:a quiet	dMECA
ff:a register	VN?Na
ff:a request	7LLHj
ff:a review	iLP>6
ff:a second	aK=HX
ff:a short	=LPSU
ff:a sign	MJ>@c
ff:a slot	ENBa@
ff:a towel	]N?ES
ff:a very	ANDCc
ff:a warrant	hM<H<
ff:a week	4BE>r
ff:a year	7FPAY
ff:a £	KaHLE
ff:ab #	P>7^I
ff:ab .	;HZD[
ff:able to	aIX;@
ff:about #	AK@<g
ff:about $	CNhN8
ff:about a	AN[Z>
ff:about the	-J9Lr
ff:about {x}	<H8?l
ff:accept our	FODLb
ff:accept that	<NGKf
ff:account .	?bY@F
ff:account :	SF;J[
ff:account by	DLEEg
ff:account ending	Y:LLM
ff:account is	3J6@u
ff:account number	m5<A@
ff:account of	RNLa?
ff:account on	4]>@d
ff:accru daily	eOMK:
ff:ach deposit	DLMOa
ff:added .	bOGJ@
ff:added to	dLGL>
ff:addres :	]I6FL
ff:admin fee	CNIMc
ff:admin fund	ENHNa
ff:after #	UG7LV
ff:after .	bJOR9
ff:after due	nONL2
ff:after that	bChG.
ff:after the	EJY;T
ff:after {x}	^BB4U
ff:afterward .	ON<Aa
ff:again .	RBn3;
ff:again before	:adI5
ff:again by	;IILh
ff:again from	BNDHg
ff:again this	>K>Kf
ff:against the	ELcF@
ff:aged #	NOANa
ff:ahead .	8JS<a
ff:all !	6CKZ_
ff:all .	YLRZ;
ff:all at	aK<=H
ff:all day	GKK?]
ff:all of	aM=;Q
ff:all paid	8LFCi
ff:all the	OM9<d
ff:allowance £	FOKOa
ff:already paid	aMDIE
ff:am on	@JFJf
ff:am {x}	?RXCT
ff:amount $	XG>DS
ff:amount :	AI0Ar
ff:amount due	pE4<8
ff:amount of	WL^K@
ff:amount payable	@HLOc
ff:amount you	@LNOa
ff:amount £	1A:9t
ff:an .	[DY8C
ff:an account	VDa@<
ff:an extra	;J^IK
ff:an hour	:J:=o
ff:an offence	?LT_F
ff:and #	OF8j8
ff:and a	_HNa9
ff:and all	aN>JJ
ff:and any	TNV^;
ff:and bring	8MW6a
ff:and come	MO@Oa
ff:and cost	]N@[B
ff:and email	<HKE[
ff:and get	?MEAe
ff:and i'll	?NOOb
ff:and in	IOAKb
ff:and includ	JNAEe
ff:and is	UK8TS
ff:and it	=NJ=b
ff:and it's	TLfG9
ff:and keep	TL[?A
ff:and let	HNHJa
ff:and mail	ZN@HZ
ff:and no	WHX]9
ff:and noth	HM@Kd
ff:and other	@KJNb
ff:and paid	BLKGb
ff:and pay	<GT@Y
ff:and return	7M9=p
ff:and send	CKgFG
ff:and tell	<HJKg
ff:and the	YDF0a
ff:and there's	HM=Be
ff:and we	aK=[D
ff:and we'll	a>T4L
ff:and will	/K^1a
ff:and you	FEV-X
ff:and your	;EPZP
ff:and {x}	CE7<p
ff:annual review	bKJN?
ff:annuelle :	GL=Le
ff:another one	GM?Ib
ff:ante del	UG5;Y
ff:antrag auf	DLdH>
ff:any .	_L>GF
ff:any more	LN8Ki
ff:any time	K_ST>
ff:anyone .	@OJDd
ff:anyone wish	INFGa
ff:anyth .	C63Go
ff:app .	/ZF[O
ff:app or	?NXMY
ff:appli .	NM@@a
ff:appli for	@M<Hh
ff:appli to	aMZJ=
ff:application .	MObKA
ff:apply .	9K=Va
ff:apply for	GHK:]
ff:appointment .	@L:cG
ff:appointment {x}	FLEBe
ff:are .	[M3=j
ff:are free	/GT6a
ff:are no	?IOCa
ff:are not	bGLQ=
ff:are on	dMH@G
ff:are request	?]TMD
ff:are sorry	9^JNJ
ff:are still	8MZIZ
ff:are £	KNhK9
ff:around {x}	8KXCa
ff:arrear will	eNMH<
ff:arriv {x}	AKJGe
ff:as a	+IISf
ff:as agre	JO=Nf
ff:as before	RO6Kd
ff:as it	<NC^P
ff:as of	KOCMa
ff:as per	ECJNa
ff:as the	_MA@H
ff:as this	JONd<
ff:as usual	RG<AZ
ff:as we	=OeFA
ff:as well	SD7<c
ff:as you	EJ@Bf
ff:ask again	:JSJW
ff:ask us	E_?DP
ff:asked for	@H=Xa
ff:asking for	ELKNa
ff:asks for	HOaEA
ff:assessment :	JODLa
ff:assessment no	JNDNa
ff:at #	XA5RX
ff:at a	^IT=E
ff:at all	YMOZ>
ff:at any	O]^5@
ff:at home	NM=7h
ff:at least	?[F@V
ff:at noon	:Lc?F
ff:at once	ZI:VH
ff:at the	J@ONT
ff:at your	[BJ2Q
ff:at {x}	aLAHE
ff:at £	MG;ZZ
ff:attach .	fH=G>
ff:attend .	ANEaF
ff:attract a	gL>;;
ff:au delà	_IaA9
ff:au plus	=LPK^
ff:au {x}	;MGFh
ff:aucune démarche	GL<Hf
ff:auf dem	aATB>
ff:auf ihrem	@KKKc
ff:auf verlängerung	FMaIB
ff:aufmachen !	FLFGa
ff:auto renew	:Ed8C
ff:automatically .	9I[GL
ff:autopay is	O;IMZ
ff:avant le	E>VVL
ff:away .	]G]I;
ff:b $	^J7KY
ff:b .	GK>Fc
ff:back .	EEd6C
ff:back by	hKN=@
ff:back for	ANC7i
ff:back from	<LN;b
ff:back in	DJ[<Q
ff:back on	HL7>d
ff:back so	?NUFX
ff:back to	FD?T[
ff:back with	GKW@P
ff:back {x}	XFB=M
ff:back £	HL:Jg
ff:bailiff get	aOON@
ff:balanc payment	HLMIa
ff:balance #	R8GEU
ff:balance $	AH9Hi
ff:balance :	9K5Mt
ff:balance nil	7CCBj
ff:balance of	UN?Da
ff:balance on	=JGaH
ff:balance s	MNcM>
ff:balance £	14BKt
ff:bank .	a@a<@
ff:bank account	UW6FP
ff:bank by	?NILe
ff:bank on	VM?LT
ff:bank transfer	@LMOb
ff:base #	ELHEe
ff:basic #	8JKOg
ff:be able	_JM=L
ff:be allow	BOeM<
ff:be at	ZM@EV
ff:be back	=NX7Z
ff:be carri	ALYY?
ff:be claim	JObM=
ff:be collect	K]=<P
ff:be credit	9NGFk
ff:be empti	JOBJd
ff:be empty	DOe[4
ff:be given	6MdDJ
ff:be hand	YMIa?
ff:be in	aH=aB
ff:be issu	XL>GR
ff:be made	0?TCf
ff:be moved	DJJ?^
ff:be no	@MQG_
ff:be off	DNCAg
ff:be offer	UNaE>
ff:be on	6L6bK
ff:be out	=O^a;
ff:be paid	EGYf=
ff:be pick	?ODAg
ff:be put	cN>[B
ff:be refund	=LA@m
ff:be return	6KR^U
ff:be seen	>JSYM
ff:be sent	]^@E<
ff:be turn	cOKL@
ff:be used	DL=Fb
ff:be with	,KA9z
ff:because of	FLFLa
ff:because the	COgK<
ff:because you	9HQHZ
ff:been paid	VL7F]
ff:been told	HNFMa
ff:before .	X=H5U
ff:before send	YO=KU
ff:before that	NJw@%
ff:before then	MTh8:
ff:before we	9JT=a
ff:before you	MLL9Z
ff:before {x}	B^2Fa
ff:beforehand .	=[XIH
ff:begin :	ENFBf
ff:begin {x}	p@9G6
ff:beglichen .	BK=Kg
ff:behind .	[^EK;
ff:behind the	?N@If
ff:bei der	ZL6IR
ff:bei uns	4HWBW
ff:below and	DLEJb
ff:benefit $	KG:Fj
ff:besteht kein	[MaJ8
ff:better price	_OaF9
ff:between #	8L;eE
ff:between {x}	BMFDe
ff:bill #	JN@If
ff:bill $	aM7LH
ff:bill .	S=<KS
ff:bill is	@MBLh
ff:bill period	cMGC@
ff:bill to	lF86<
ff:bill will	;N]NP
ff:bill you	@NBMe
ff:biller #	jKF?6
ff:bins will	_O=HI
ff:bis #	IM;Mh
ff:bis dahin	cCOAB
ff:bis spätesten	HMENa
ff:bis zum	N@F<^
ff:bis {x}	?Ue,A
ff:bite :	HLGEc
ff:bitte bis	Y>XAE
ff:bitte geben	aJ>DL
ff:blood count	HNAGd
ff:book .	@KLb8
ff:book before	?L:][
ff:book by	BLEFi
ff:book day	HK:Cb
ff:book on	<MOHe
ff:book the	BLU]?
ff:book with	=K=cJ
ff:bought {x}	FJ=Ce
ff:box #	:J:Dp
ff:bpay biller	jKF?6
ff:bring a	_^7GF
ff:bring it	9MY=X
ff:bring the	?KWZE
ff:bring this	3@EbM
ff:but you	_LRC=
ff:by #	>HIaP
ff:by :	CHBEl
ff:by card	U@GCW
ff:by cheque	[N[I=
ff:by direct	OB5Bh
ff:by giro	LO;Jf
ff:by our	?NEId
ff:by paying	aL<9M
ff:by phone	XKR:M
ff:by post	dNBE?
ff:by that	ZNOa4
ff:by then	sHX6(
ff:by you	a<CMF
ff:by {x}	9JEVa
ff:c #	NGK;Y
ff:c $	ANBKf
ff:c .	>IWEV
ff:ca #	FMA:i
ff:cachet et	IJbI@
ff:call .	BIU;Z
ff:call our	CNLGc
ff:call out	EL@Dc
ff:call the	DN@VY
ff:call to	TG:^E
ff:call us	JM[];
ff:can ask	UaS@9
ff:can be	0YdNM
ff:can do	@J_?L
ff:can keep	;L>Ii
ff:can leave	HLY^=
ff:can only	_M@HD
ff:can pay	jIB<<
ff:can stop	;aDFH
ff:can take	YMF=X
ff:can you	SB8AY
ff:can't be	0D_g2
ff:can't come	:L;[W
ff:can't keep	[J@JN
ff:can't let	AOZ]@
ff:can't make	;J7Wa
ff:can't manage	[J>DN
ff:can't renew	LNhL8
ff:cancell it	OPAMa
ff:cancell on	?NIKd
ff:card :	iE;J9
ff:card and	@LJ9a
ff:card as	VD;M]
ff:card holder	HLFBa
ff:card is	@NUIO
ff:card on	5GK>j
ff:card or	eI]?0
ff:card will	>LVCR
ff:card you	<aL:Z
ff:carri forward	@MNNa
ff:carri on	WEK:U
ff:carri over	;KRWN
ff:carry on	BKbDD
ff:cash .	aFHJE
ff:cash in	;[^N=
ff:cash or	ZI@ZC
ff:cashier :	DKCBn
ff:cashier user	EMHMc
ff:caus .	:^CKM
ff:certificate .	HNBJa
ff:certificate is	=HXZI
ff:certificate no	NOcM=
ff:certify that	BL9Hk
ff:cette date	@Ia@F
ff:chang .	@G[HM
ff:change given	?La@D
ff:change the	;MMHa
ff:change your	^M8LO
ff:charg #	^K=FG
ff:charg .	DDN@]
ff:charg on	7NHMl
ff:charge .	*BPcV
ff:charge :	@NG_G
ff:charge for	INEKb
ff:charge is	kNGK5
ff:charge you	BO^@N
ff:charge {x}	_MZJ=
ff:charge £	AJ:Il
ff:check #	9IHJk
ff:check .	[KI<T
ff:check or	dNRJ=
ff:check our	aNJDC
ff:check to	6MYaC
ff:check your	EL^e6
ff:check {x}	TMH=_
ff:chequ to	iNKH8
ff:chf #	IM7Hm
ff:choose a	OOiO7
ff:claim :	MO=Oe
ff:class begin	bMGI@
ff:clear .	fK<AH
ff:clear fund	?NDLd
ff:clearance is	>NNOb
ff:clos #	@LFDg
ff:clos balance	AKFKh
ff:clos for	ULE:Q
ff:clos on	:LCdF
ff:clos the	;MYGY
ff:clos {x}	TGUV@
ff:coach leav	ANIaB
ff:collect .	CMKNa
ff:collect from	;?a=K
ff:come .	TIO/U
ff:come back	?LQ=W
ff:come home	GL?[Q
ff:come in	_NPf3
ff:come off	jGKH8
ff:come on	=M[8[
ff:come out	FL/<u
ff:come to	VF@8X
ff:come with	>NEAg
ff:coming back	CKQ>]
ff:company .	[IdH7
ff:company will	FMEEg
ff:con el	TKbH<
ff:concert {x}	aKJLA
ff:confirm that	EMAKc
ff:confirmation of	<A?@h
ff:consumption #	HNGLb
ff:contact us	GDHMc
ff:contribution $	:LMOg
ff:copy of	@LAEg
ff:cost $	L]:>X
ff:cost .	@=]EX
ff:cost noth	@OGaK
ff:cost of	?LDKf
ff:cost you	TZ^K8
ff:cost £	?IDCc
ff:could you	aG<=K
ff:cover .	^NcL5
ff:credit .	FKEMc
ff:credit card	HNENa
ff:credit of	@LKDe
ff:credit to	:NIGi
ff:customer name	hLG=;
ff:customer only	DLHBa
ff:d #	?EX9O
ff:d .	RJ>@X
ff:da pagare	@LBFc
ff:da uns	PK=EU
ff:dahin können	FM@Ed
ff:damit ist	?MGMb
ff:danach verlängert	@Ma?E
ff:date .	=Faa<
ff:date :	DF8:l
ff:date of	IFG=a
ff:date rs	jONL6
ff:date {x}	C?"Cp
ff:dated {x}	PK8>b
ff:day after	PMiG5
ff:day and	?J^:O
ff:day at	LOCJa
ff:day for	ECH8c
ff:day is	=N@Fi
ff:day of	QK;GX
ff:day or	@MW^C
ff:day weekend	aLFFE
ff:day {x}	9GL<b
ff:days .	JdJ;K
ff:days before	;AJIa
ff:days of	UGWT?
ff:days so	]M>YB
ff:days £	?GDDk
ff:de #	-k/AJ
ff:de la	C3PXS
ff:de votre	NF_6E
ff:dear mr	0;J5d
ff:dear mrs	=D=>f
ff:dear ms	BH>Ce
ff:death benefit	EM=Mf
ff:debit order	8aLNJ
ff:decision by	:LNbD
ff:del {x}	,EM6f
ff:delinquent after	cMKN>
ff:den antrag	DLdH>
ff:den {x}	GLdK<
ff:deposit #	GLHLb
ff:deposit $	AI@Ic
ff:deposit is	ANR9c
ff:deposit of	<JC_J
ff:deposit £	CJ]9P
ff:der beitrag	TF;GS
ff:desk .	<M=Bj
ff:detail are	cNKZ;
ff:di €	:J8_H
ff:diagnosi :	CLFJb
ff:die mahnung	9KBHi
ff:diese mitteilung	CJHMa
ff:direct debit	X<)Gk
ff:direct deposit	7HMOj
ff:discharg :	KNGEb
ff:discount £	EKBMe
ff:distingué .	TMM<R
ff:do .	::9Js
ff:do anyth	><@Gj
ff:do it	FJgB>
ff:do not	%7CWk
ff:do noth	?Jd>F
ff:do so	?MWFW
ff:do the	YK[@<
ff:do write	=ILMe
ff:doen .	HL;Ld
ff:does .	DOENc
ff:does not	/<U>n
ff:doesn't suit	FOECe
ff:don't have	=GPRW
ff:don't hear	HNcDC
ff:don't need	3=FCn
ff:don't want	^H8a@
ff:done !	:NAUY
ff:done .	DM9bV
ff:done the	IO=Ne
ff:done {x}	JNHIa
ff:door .	UI4QV
ff:down .	9MZHT
ff:dr .	?IMAb
ff:driver :	dLKDB
ff:driver will	<NEIi
ff:drop it	WJ:<Y
ff:due $	bG<JD
ff:due :	JG=@a
ff:due around	DNHFa
ff:due by	7IGIm
ff:due date	NA:Ea
ff:due on	bKG_9
ff:due to	9LXFa
ff:due {x}	V<*1^
ff:démarche à	GL<Hf
ff:dû :	=HLMf
ff:e oe	IM=Hb
ff:e transfer	GLC=e
ff:each .	9LHaK
ff:each month	gEUD<
ff:each time	RBD7[
ff:earn #	_NSI?
ff:ee ee	EFBCa
ff:een nieuw	JLiE8
ff:eigen risico	AD[:J
ff:ein .	_ID>L
ff:eine monat	bKJD@
ff:einen neuen	KLaJ<
ff:el recibo	GM=Ja
ff:el {x}	=CU0]
ff:empty .	<Nba;
ff:en #	FLBJd
ff:en la	N_RW:
ff:en met	XJ=DW
ff:enclos .	WHV=M
ff:end of	IFK9^
ff:ended {x}	EMMMa
ff:ends #	FJIaB
ff:ends {x}	8E43x
ff:energy bill	aNLL@
ff:enough .	EOEHd
ff:enough in	Tg?H4
ff:enroll in	bK6Ge
ff:entri #	HMdI<
ff:entro il	XH<?U
ff:erhalten .	BM@Cc
ff:erhalten sie	FK@Jc
ff:es am	BKIJc
ff:et le	:IRD^
ff:et signature	IJbI@
ff:euro .	UK;EV
ff:even if	NNN>T
ff:every month	VKbJ;
ff:excit !	9MKBf
ff:exmatrikuliert .	YG?JK
ff:expir :	KMDHc
ff:expir on	XH5UY
ff:expir {x}	8@*aQ
ff:expiration date	DMCLf
ff:expiry date	;IBFg
ff:expiry {x}	>F6Cl
ff:extension #	;^VLD
ff:f seat	?IJ^E
ff:fail which	ZNaG:
ff:fair wind	?Nd8V
ff:faire .	:I:Dn
ff:fall away	8NaKP
ff:fall due	cNAM=
ff:fecha de	6J<Bo
ff:fee $	7FFEi
ff:fee .	M_;=W
ff:fee :	>HAl7
ff:fee is	cI.2S
ff:fee of	ZB?_F
ff:fee rs	aLC_9
ff:fee £	DKB7i
ff:fees and	cOCEA
ff:festgesetzt werden	HLGLa
ff:file .	dKJ[=
ff:file :	BMaLF
ff:fill a	FNEBe
ff:fill in	8HO6e
ff:fill up	:MgP5
ff:final bill	IM3Nl
ff:find it	HKDLa
ff:fine .	:MUKa
ff:fine £	9H?Cn
ff:finish by	IOCJa
ff:finish {x}	=E=@f
ff:first .	ZKAa@
ff:first day	BM:bN
ff:first half	CNGFc
ff:first of	aJYG<
ff:first on	LN?Lb
ff:first one	fNDF>
ff:first payment	2IfEA
ff:first repayment	GM=aA
ff:five days	aJNJ@
ff:five minut	DNLf9
ff:fixed rate	@NIMd
ff:flower rota	HNB=g
ff:follow .	:L[]>
ff:follow without	^NLL@
ff:for #	8CGW_
ff:for $	A>aHI
ff:for .	eK9BF
ff:for :	;KZ<P
ff:for a	I9YYD
ff:for another	8JaW=
ff:for cash	@L3aX
ff:for each	ULT:U
ff:for everyone	DaJED
ff:for everyth	aJO?A
ff:for free	ELCGa
ff:for it	6K9[b
ff:for money	;H=Ek
ff:for more	HMBHa
ff:for now	;MYHR
ff:for one	?OSXJ
ff:for payment	7KLGj
ff:for some	IOGBb
ff:for that	LLT=R
ff:for the	6=bZF
ff:for this	dHXF@
ff:for those	@NDEi
ff:for three	CM;Bh
ff:for two	CKcE@
ff:for up	DJCDb
ff:for which	_OXE<
ff:for your	SFF6^
ff:for {x}	IH3YX
ff:for £	UJj:7
ff:force until	GM?Me
ff:forget it	>N^GF
ff:form back	cOJEA
ff:form by	:M=Qe
ff:form to	JJ?Ec
ff:form you	:NJJi
ff:free .	XGbV8
ff:free for	FM6[[
ff:free if	DJ;:m
ff:free until	>LGAe
ff:fresh water	GLAHi
ff:freundlichen grüßen	=MYKV
ff:fri {x}	9E8_O
ff:friday {x}	8JF=p
ff:from #	=MW;U
ff:from :	@L8Gn
ff:from all	_NB=J
ff:from midnight	FMBBf
ff:from month	INAMa
ff:from smt	JN<Nf
ff:from the	_7[V9
ff:from then	=IZER
ff:from you	QJcN:
ff:from your	I2F8d
ff:from £	6JL@b
ff:full amount	bNMJA
ff:full year	HMB?c
ff:fund $	=M:Im
ff:fund .	JEVa;
ff:fund by	@OEMb
ff:further notice	aMJJD
ff:further to	BMJNb
ff:fällig {x}	HICDa
ff:für die	?LbFA
ff:gap .	HOfO:
ff:gate .	[KUW8
ff:gate on	PN>Ha
ff:geben sie	aJ>DL
ff:geehrte frau	BB?Aa
ff:geehrter herr	@A=Bc
ff:gegenstandslo .	XG<DQ
ff:get a	aIVCB
ff:get in	KN=Kf
ff:get on	:FJKh
ff:gibt es	CLEGe
ff:give it	@McBG
ff:give you	HNCKc
ff:given .	7MXF[
ff:given out	VNaB;
ff:given {x}	IMDGf
ff:go .	9KQ@f
ff:go ahead	>NCMd
ff:go on	VB]=B
ff:go out	WD<aD
ff:go to	MJG?^
ff:god bles	=NIId
ff:goes back	SNP_;
ff:goes to	lHFH6
ff:going home	VKUZ>
ff:good enough	EOEHd
ff:good for	ALT>T
ff:good luck	=M>Ef
ff:good through	<JWYH
ff:good until	XLdI6
ff:got your	_LZZ3
ff:grace .	^JMK5
ff:grace are	DNEJa
ff:grant {x}	BMKMb
ff:gst #	BLCFc
ff:guest .	@MJaK
ff:gültig bis	KLBNa
ff:h #	OID@Y
ff:h .	aJ>EG
ff:hacer nada	?MJIa
ff:had your	WNB<Z
ff:half $	dLNN=
ff:half of	>NJNd
ff:half off	IOEJc
ff:hand in	XNK=P
ff:hand it	YO_F;
ff:hand over	fM@?@
ff:happen .	<J[FL
ff:happy with	6I;Hm
ff:has a	9K:Bq
ff:has already	WL9Gc
ff:has been	3HAGp
ff:has chang	:a^I=
ff:have a	IEa4O
ff:have been	RL9aK
ff:have gone	9Hb]9
ff:have it	8GT[K
ff:have noth	:KWGY
ff:have the	REa8J
ff:have to	,LUEb
ff:have until	INCNa
ff:have your	UBXc6
ff:he is	YNBb<
ff:he's coming	@LBAh
ff:health form	VM?>R
ff:hear from	?LdZ4
ff:here by	BNIaB
ff:het bedrag	9LHIh
ff:het niet	eKDC=
ff:him a	WK<9T
ff:hire £	GMJIa
ff:hoeft niet	=I8>l
ff:hold an	bFBKF
ff:hold for	BNHNa
ff:hold it	LODGa
ff:hold your	aNaF7
ff:holiday .	CM=Gh
ff:hon .	jJ5T8
ff:hour .	<MU?a
ff:hour ahead	FODLb
ff:hour rate	IL5Kl
ff:how much	DKILb
ff:how you	:YILU
ff:hui min	aC?KK
ff:i am	GME>a
ff:id .	YL=^A
ff:id :	GLCGj
ff:if it	7@MaX
ff:if it's	QIX9L
ff:if paid	gONK:
ff:if that	eM=@F
ff:if the	kDOJ5
ff:if this	gM6<E
ff:if we	_G]J8
ff:if you	VBjM7
ff:if you're	Q@QPL
ff:if your	K^:4W
ff:ignore the	;LIaO
ff:ihnen #	GNDMb
ff:il ne	CMaGC
ff:il sera	>ILG[
ff:il {x}	T@(XM
ff:in #	>I7Bq
ff:in .	O@3VZ
ff:in a	AIZ;T
ff:in and	=JYHQ
ff:in arrear	__ED8
ff:in by	cGT><
ff:in cash	_MX6@
ff:in for	NJR6Y
ff:in force	GM?Me
ff:in full	'G?Qr
ff:in it	dKQ<8
ff:in my	8K<@m
ff:in no	<KZYI
ff:in one	hG2F<
ff:in our	/F:=r
ff:in person	WIL@M
ff:in solidarity	HL<UR
ff:in the	Lf?MI
ff:in time	8MUHa
ff:in touch	ENBFd
ff:in two	6][GF
ff:in writ	?MO^H
ff:in your	U:K_F
ff:inc .	CIDHb
ff:includ .	1^a<K
ff:includ {x}	JNAEe
ff:income $	HNDNb
ff:information .	<F=Fh
ff:instalment #	cCML@
ff:instalment of	2HZG]
ff:instalment {x}	D=IKb
ff:instead .	>LX<c
ff:instruction :	DM;Lf
ff:insurer has	IKDGa
ff:interest #	OM8L^
ff:interest added	:MOOg
ff:interest of	bNIK>
ff:interest rate	?LNOb
ff:interest runs	eNFM;
ff:into a	<LZMR
ff:into your	8G=Hp
ff:invoice #	GKCKe
ff:is $	DM@If
ff:is .	?NFaG
ff:is a	CAH<i
ff:is added	lKDF7
ff:is at	aLS>=
ff:is attach	4M>Io
ff:is by	LNDKa
ff:is clos	=LGbF
ff:is coming	HKHdB
ff:is due	NLa[@
ff:is enclos	<JYE_
ff:is fixed	EM>Ge
ff:is for	8H7Cp
ff:is free	?LVUO
ff:is going	]LMS8
ff:is in	>MBDk
ff:is issu	PO?KW
ff:is kept	COfW5
ff:is need	EM8Cc
ff:is no	6F_>M
ff:is not	0DW4n
ff:is noth	>M7Ip
ff:is now	8MPDg
ff:is off	[H_Y0
ff:is on	19_RS
ff:is owed	>ED]R
ff:is paid	^L-BR
ff:is payable	SHE2h
ff:is requir	>ETL]
ff:is switch	JNiK7
ff:is the	6LaDM
ff:is your	:MKaS
ff:is {x}	T?S2R
ff:is £	YG;2b
ff:issu .	DNBHb
ff:issu :	DK>Bi
ff:issu on	GNCGd
ff:issu {x}	5D]K]
ff:issue date	HM=Kb
ff:ist am	Ma:AF
ff:ist damit	AKFKb
ff:ist nicht	>JNH_
ff:it .	M;b3L
ff:it ?	aHD;I
ff:it a	@MDLb
ff:it again	AId<C
ff:it and	l@[H0
ff:it at	DMCHb
ff:it back	9K^=Q
ff:it before	VDU>K
ff:it by	8C<Yc
ff:it can	CMcZ9
ff:it can't	DN@]Q
ff:it does	:=_@_
ff:it for	<=i7C
ff:it from	?IUHV
ff:it has	WM>Ba
ff:it isn't	1IJ@n
ff:it land	EOJBa
ff:it last	DNA>g
ff:it may	>J@Hi
ff:it out	QL<Fc
ff:it ring	aLBa?
ff:it the	GOAd@
ff:it then	;K<Ni
ff:it to	YHd5<
ff:it was	ML?Ff
ff:it will	-I8@z
ff:it with	aKZH;
ff:it won't	XDcE>
ff:it's free	SL>^J
ff:it's the	XN9Q[
ff:it's your	6^^HC
ff:itself is	eONE<
ff:j .	<JcCA
ff:je hoeft	AK@Fd
ff:join fee	<MFBe
ff:jusqu'au {x}	YDa2C
ff:k #	EL6Jn
ff:k .	CL5aN
ff:kaution von	IMFNa
ff:keep #	bMS>=
ff:keep it	3Ig<A
ff:keep the	HHgN?
ff:keep this	:^GB[
ff:keep work	?OTMV
ff:keep you	5K7Er
ff:keep your	BF[5_
ff:kein sepa	hKCG7
ff:kl #	GNJFd
ff:know by	>HKB_
ff:konto .	[C<DM
ff:ksh #	g@24F
ff:kwh #	;LBDk
ff:können sie	<JN>]
ff:la plaza	iG;^2
ff:la sua	BJ:;i
ff:landlord is	@MU;W
ff:last day	.@D5p
ff:last one	Z=<HN
ff:last year	aJVB@
ff:last year's	GLdHA
ff:late ?	dNFB?
ff:late payment	NE6UV
ff:later .	]Db63
ff:latest .	4L@ZZ
ff:le trésorier	DJCGa
ff:le {x}	UZ[5A
ff:lead to	gOIL9
ff:leav at	ANIaB
ff:leave at	END>f
ff:leave it	bHF?F
ff:leave the	>JAXS
ff:left #	FJ1Io
ff:left on	@JZMR
ff:left to	3CAGn
ff:left {x}	LMJIa
ff:leider nicht	=IhF8
ff:less than	IMgH9
ff:lesson on	aOMIB
ff:let us	8IN9f
ff:let you	LOeN:
ff:letter .	JM:Hh
ff:letter of	?NNOb
ff:licence .	LNaI<
ff:lieu le	bMIG?
ff:life .	IK8Ii
ff:lift a	EL=Lg
ff:lift b	@MAHe
ff:like .	PF3aN
ff:like to	1JSEa
ff:link .	@LKJc
ff:list of	>OSFU
ff:list will	QOF?X
ff:location :	HNCJd
ff:lodg by	aOSFC
ff:look after	8JTMa
ff:look again	9aCZK
ff:look at	:DZRK
ff:look rusty	ILCIa
ff:loss of	VN@Ha
ff:lost .	UK;M^
ff:love you	_LbL6
ff:m #	IMHKa
ff:m .	H<YKK
ff:made to	=NIJc
ff:made {x}	]IIT?
ff:mail addres	LOAJa
ff:mail it	5L9aW
ff:mail {x}	eNIJ>
ff:maintain sufficient	adCL/
ff:make it	:I5Vc
ff:make sure	QaDL<
ff:make them	BOKOb
ff:manage it	aLILA
ff:mandat vorliegt	PK=EU
ff:maternity pay	=M_KE
ff:maturity .	eK5Y:
ff:maturity :	7M[MO
ff:may apply	:MGYV
ff:may be	U@6>]
ff:may concern	DKAId
ff:may follow	dNLK;
ff:may have	[HaC6
ff:may lead	gOIL9
ff:may look	ILCIa
ff:may need	HN@Gb
ff:may renew	EJL^?
ff:may tear	<ONNd
ff:me .	]JR=H
ff:medical aid	E@HJa
ff:medical equipment	DMH?d
ff:meer te	FMBFa
ff:meet on	CK@]P
ff:mehr .	VMeF5
ff:memorial day	aLFFE
ff:menu tast	dNFE>
ff:merci de	9IS3d
ff:met {x}	XJ=DW
ff:method :	:KNLh
ff:midnight .	IL@=h
ff:midnight on	ZL;GR
ff:minut .	QJ6Qa
ff:miss payment	hMNL:
ff:miss you	:K]JM
ff:mit .	ZI<FN
ff:mit freundlichen	=MYKV
ff:mon #	JLHb?
ff:mon {x}	9G=WT
ff:monat möglich	aLLMA
ff:monday {x}	9L;>p
ff:money .	1HaSQ
ff:money is	<NL^T
ff:money no	jNID5
ff:money on	:H=cL
ff:money order	aNIJC
ff:month .	f@bM.
ff:month and	aL6KZ
ff:month on	SN7Mg
ff:month to	QGS>P
ff:month until	iOHI7
ff:more than	DL:Dj
ff:more year	JNdL<
ff:morn !	9M<Dl
ff:morn .	>MMRY
ff:mot runs	JMBHc
ff:moved in	NOANa
ff:mr .	1=P;a
ff:mrs c	bNMM>
ff:ms .	GNEKc
ff:must be	Y7]LB
ff:must have	1LQaR
ff:must tell	AK=Oh
ff:möglich .	ZH@CK
ff:nada pendiente	6LBJj
ff:name :	UFY4H
ff:name of	bL>>E
ff:name to	HNGCd
ff:nd half	aKON@
ff:ne #	>MGOe
ff:need .	'B5Tm
ff:need not	;NFLe
ff:need to	"0a+g
ff:neuer saldo	8NKJj
ff:new amount	=MHNg
ff:new balance	BBBIb
ff:new card	4Gd=F
ff:new charg	aNOO@
ff:new customer	DLABe
ff:new glass	DL8h=
ff:new monthly	HO>Ne
ff:new one	6FY?S
ff:new ones	HNhL8
ff:new plan	MO_O@
ff:new rate	INELa
ff:new season	KOdM?
ff:next bill	7L[IU
ff:next check	RG<Ac
ff:next draw	DKJIa
ff:next one	LOfJ;
ff:next statement	UaLN>
ff:nicht .	0H4>v
ff:nicht mehr	9GWAU
ff:niet meer	<HO?_
ff:niet te	>H4Bn
ff:night .	VNa[4
ff:night before	aGD>F
ff:nil .	=OMNe
ff:no .	[C@0]
ff:no :	YIP<M
ff:no action	3DJJn
ff:no cash	DHeB@
ff:no change	4F[>Z
ff:no charge	?NZZF
ff:no child	TLD@X
ff:no es	=LAHg
ff:no fee	ZL4;a
ff:no fees	FMDIa
ff:no fine	KNALa
ff:no form	@I8Vb
ff:no further	a>P=N
ff:no hurry	BOHNb
ff:no join	<MFBe
ff:no longer	ODi@E
ff:no money	eNGX9
ff:no more	UIY>D
ff:no need	3IP;a
ff:no obligation	CNJMa
ff:no payment	QK>aH
ff:no refund	UJiK5
ff:no rehearsal	BG@;h
ff:no tiene	?LBGc
ff:nobody will	9NcHG
ff:noch bis	[I;FP
ff:nomination for	[NI]?
ff:noon on	<McCD
ff:not .	bNIDE
ff:not a	-HC=x
ff:not be	cKP<E
ff:not for	IabD5
ff:not have	<=5Gq
ff:not in	fK@8?
ff:not later	>MTE]
ff:not need	E?aHJ
ff:not paid	VJ9>a
ff:not pay	:B;@r
ff:not receive	@NNNb
ff:not renew	IMrI.
ff:not send	<LF]U
ff:not the	[O@LK
ff:not to	:LP;]
ff:not transferable	IKfG<
ff:not valid	=H87l
ff:noth .	1C_VG
ff:noth and	DNb@H
ff:noth else	;EaNR
ff:noth for	?a6BT
ff:noth further	:J;Mo
ff:noth is	1B5Hz
ff:noth left	JL@Ha
ff:noth more	HELJb
ff:noth to	)?8F}
ff:noth will	:KfC@
ff:noth you	?@BXa
ff:notice .	cK1=_
ff:notice :	IO;Ig
ff:now .	3KZYT
ff:now :	W^YH9
ff:nr :	INCKd
ff:number #	TH6@^
ff:number :	_68BS
ff:number amount	gMIE9
ff:number of	BLaFB
ff:number stay	<LGaL
ff:o #	ENKNa
ff:obligation .	CNJMa
ff:of #	Y;C<S
ff:of $	aGIRC
ff:of account	@FBIc
ff:of any	=MBFf
ff:of assessment	FLHFa
ff:of birth	;GODa
ff:of busines	aLUD?
ff:of clearance	>NNOb
ff:of date	JMcH?
ff:of each	eFMFB
ff:of entri	HMdI<
ff:of examination	aK=FI
ff:of expiry	>J9Hi
ff:of grace	aGRA@
ff:of it	TKV;M
ff:of our	@MSG^
ff:of payment	CMCNf
ff:of rs	H[0>Z
ff:of s	IN=]K
ff:of that	IL=Ib
ff:of the	Q=FIY
ff:of this	T[L@I
ff:of up	aLHB?
ff:of what	DNGKb
ff:of which	LMCLa
ff:of your	BIO6c
ff:of {x}	FE0Km
ff:of £	Y;KQL
ff:of €	EM;Ha
ff:off .	VF]I?
ff:off a	?NaDP
ff:off and	XMaI:
ff:off at	GOKEa
ff:off for	hFB@@
ff:off on	GOBMc
ff:off the	aK:X>
ff:off to	?NUMV
ff:off your	>JCFf
ff:offence .	@LS_E
ff:offer to	]MN;G
ff:office .	ZHP@M
ff:office by	7aNFK
ff:office clos	>J>_U
ff:ok ?	VI=DU
ff:old one	HJEJa
ff:old phone	INEMa
ff:om #	FMAbB
ff:on #	XaUJ;
ff:on .	29U9d
ff:on :	<JdDF
ff:on a	8KaBP
ff:on account	cEHY7
ff:on any	OMaA>
ff:on anyth	FN<SU
ff:on as	_N<MO
ff:on file	8JZZG
ff:on from	DN9bO
ff:on it	LHP7Y
ff:on medical	DMH?d
ff:on or	@@SSX
ff:on saturday	COJJa
ff:on that	jLAD4
ff:on the	bNHKG
ff:on this	4IOH^
ff:on thur	BNLHa
ff:on time	cOHI>
ff:on us	?KFZQ
ff:on {x}	>NB[[
ff:once .	9L?Ci
ff:one .	LKX?L
ff:one ?	H@87d
ff:one a	P=9^H
ff:one and	ENGHa
ff:one day	YIIa:
ff:one go	bJ<HA
ff:one in	ZKaH<
ff:one is	LOcJA
ff:one miss	fNMM9
ff:one of	aNTGB
ff:one the	_KA^9
ff:one year	@MSDU
ff:one {x}	M=aEK
ff:ones are	HOgL:
ff:online .	=KU^F
ff:online by	hMJE;
ff:online or	FNaH@
ff:only .	:B7Ya
ff:only if	XM;LR
ff:op tijd	ILcD>
ff:op {x}	Q8&V[
ff:open .	UN>FZ
ff:open balance	HNGNa
ff:open day	YN^B=
ff:open memorial	aLFFE
ff:open the	8MbKP
ff:open {x}	PK<[K
ff:option agreement	EOFNa
ff:or #	;F9l5
ff:or a	SL=9a
ff:or about	BMGFe
ff:or ask	ZNaJ=
ff:or at	jHXA4
ff:or card	WMH^?
ff:or in	XM_M<
ff:or online	_NXF=
ff:or return	OP?Oa
ff:or the	:LC?k
ff:or two	FL@Ha
ff:or you'll	MOgN9
ff:or {x}	ZL?>R
ff:or £	<KAAh
ff:order by	DL<Cm
ff:ordinary #	EMDOa
ff:ort de	HJJIa
ff:other half	bOMGA
ff:other £	HN?Gg
ff:our bank	]NJ[;
ff:our company	FN@Kf
ff:our engineer	GOJJa
ff:our standard	LOgO9
ff:out .	WCU;K
ff:out and	KOc@?
ff:out at	=J>Q[
ff:out by	6GaBW
ff:out from	INEBb
ff:out in	?FH^L
ff:out of	ACaMF
ff:out on	YI)W[
ff:out to	[OC@R
ff:out {x}	FJ@[K
ff:outside the	COIIa
ff:outstand $	ENHIa
ff:outstand :	5LONk
ff:over #	4][[?
ff:over .	8Kb>F
ff:over from	aOGDC
ff:over to	[L5Lc
ff:overall assessment	JODLa
ff:owe $	?KHMd
ff:owe us	B>GCl
ff:owed #	JL>Ja
ff:owed .	9DCJl
ff:owing .	?MULZ
ff:own .	@NRKZ
ff:ownership transferr	KO=Od
ff:p .	;MDdK
ff:p a	eHBCC
ff:p m	[E7UN
ff:pack lunch	VPL[>
ff:page #	GD2<q
ff:paid $	;K[SK
ff:paid .	aKCEC
ff:paid in	6HA=s
ff:paid on	-J;Ev
ff:paid to	<L;^P
ff:paid up	:K<9o
ff:paid within	_L:HX
ff:paid you	6NIDj
ff:paid {x}	5HD>p
ff:par chèque	bLJL?
ff:para el	AM@Fb
ff:park .	@OGMe
ff:part b	GK@Jc
ff:part is	[M@PI
ff:pass {x}	KN?Mc
ff:passport expir	EJ?[M
ff:passé cette	WG_D5
ff:patient :	ALCAe
ff:pay $	3<=Ip
ff:pay .	7ZLXU
ff:pay :	:M>We
ff:pay a	=aSMB
ff:pay by	PA=Cc
ff:pay date	GN@Nf
ff:pay for	?M_AJ
ff:pay in	mJGE3
ff:pay it	f<DHA
ff:pay r	?NaOM
ff:pay the	RE[@G
ff:pay this	JNLDb
ff:pay until	FMHJa
ff:pay when	>KJ^H
ff:pay you	7MEa^
ff:pay £	9FhG>
ff:payable .	?M5Lm
ff:payable by	8Jd7R
ff:payable in	cISG;
ff:payable now	;INOf
ff:payable to	AI@Je
ff:payer :	HNDMa
ff:payment #	Z?HDL
ff:payment .	D?0Ln
ff:payment :	<L8Jp
ff:payment and	aNGMG
ff:payment by	cL=CA
ff:payment due	7JGKm
ff:payment for	HJDHa
ff:payment is	IMaJE
ff:payment on	hEJG<
ff:payment plan	eNHD<
ff:payment {x}	:IYHU
ff:payment £	[^]I7
ff:penalty $	=HG?h
ff:penalty is	VN>JR
ff:penalty of	cL9AD
ff:pensez à	HLgJ6
ff:per month	hL9G@
ff:per week	@NdL>
ff:period {x}	eLBG=
ff:person .	XK<CP
ff:person discount	EKBMe
ff:phone .	HMS@Y
ff:phone by	FONCb
ff:phone or	gMXI4
ff:photo id	WI9b>
ff:pick up	6LA>p
ff:pinch .	cOJK@
ff:place !	DLEIb
ff:place .	?LbEC
ff:place of	BIHFa
ff:place on	eNGF<
ff:plan .	:E?Af
ff:plan before	LNdK<
ff:plan carri	_NXN<
ff:plann .	9LEKi
ff:please !	^G>2T
ff:please .	YKQ7N
ff:please check	aKAHE
ff:please clear	ALa?Y
ff:please come	7M>Cn
ff:please do	:CGhD
ff:please don't	7FG@m
ff:please have	YLK^=
ff:please keep	TI9CY
ff:please leave	INBHb
ff:please send	DMGAc
ff:please sign	8MQ9h
ff:please take	>K_FH
ff:please tear	?NMNa
ff:please tell	AF>XY
ff:plus rien	ELBHb
ff:plus tard	=LPK^
ff:pm .	OL=1k
ff:policy laps	aGKI=
ff:policy number	CNGNb
ff:policy period	?M?Li
ff:policy will	eKC@Q
ff:pool open	cKFFA
ff:post it	JNDJa
ff:post office	U@9;a
ff:pour un	IFQ?V
ff:premium :	>M^LG
ff:previou read	DMCMf
ff:price $	?N9Dj
ff:price .	BHa=O
ff:price :	JN5Mm
ff:primary account	GL>Mf
ff:prior to	ZHYM@
ff:proof .	EOCJb
ff:proof of	=Ka<I
ff:provid .	aNY?D
ff:public .	[LaC<
ff:put in	UP]^9
ff:put it	@OSCW
ff:put the	=ISaE
ff:put your	>NJZR
ff:que hacer	=LGGc
ff:question ?	=b==Z
ff:quiet word	dMECA
ff:r #	Hc;2R
ff:r .	DMJIa
ff:rabi #	@J5e@
ff:rail £	GGBLf
ff:rate #	2D6Iu
ff:reach you	?KFIg
ff:reach your	FNLMa
ff:read #	DMCMe
ff:read by	bMIMA
ff:read {x}	bKBFO
ff:ready .	?N^@X
ff:real tree	FLFAh
ff:receiv .	GL<_N
ff:receiv after	hNKF9
ff:receiv from	BM;Ll
ff:receiv with	=OKId
ff:receiv within	LLaG?
ff:receiv {x}	2D3_T
ff:receive it	YN:FY
ff:receive the	GNENa
ff:record show	aMEMF
ff:ref :	IMELa
ff:ref no	LODKa
ff:refund .	=JdL?
ff:rely on	DMH?d
ff:remain balance	9NKNi
ff:remain in	BLJIa
ff:remain £	aNG]=
ff:reminder dated	@OOMa
ff:rendez vous	>JYa@
ff:renew at	?NhG<
ff:renew by	<KPBU
ff:renew for	JKdF=
ff:renew is	JMfB:
ff:renew it	EJdEE
ff:renew principal	3KSK[
ff:renewal premium	KMaK@
ff:rent $	>MXHN
ff:rent is	2O=Nn
ff:rent stay	IO>Id
ff:rent £	=M[LK
ff:reply to	EO9Hi
ff:request .	FO?Lb
ff:request for	BJFCb
ff:request to	<aPIJ
ff:requir .	/C?Eu
ff:reserv .	ANBFg
ff:reste dû	7EKMk
ff:result :	HMDIa
ff:return it	BN8Kk
ff:return the	>J7;n
ff:return to	CI[_:
ff:review {x}	aHDHC
ff:rien à	<JCHg
ff:right thing	IO=Ne
ff:ring road	CN>Ld
ff:ring us	bIVJ9
ff:roll over	=MkH5
ff:room #	HM?Id
ff:room .	PK^L>
ff:rota for	FO?]N
ff:rs #	8Y;7k
ff:rs .	P?aTA
ff:runs from	YJ<HV
ff:runs out	ZMX<H
ff:runs {x}	?JBFd
ff:s #	HIBIg
ff:s $	2CRST
ff:s .	;H>Kg
ff:s :	INBKc
ff:safe .	=aIMK
ff:salary #	;JFKj
ff:saldo :	8NKJj
ff:sale .	VMB>S
ff:salutation distingué	TMM<R
ff:same .	:JAJi
ff:same account	AMDFe
ff:same day	aMVY7
ff:same term	IN<Md
ff:sans frai	RH?@b
ff:sat {x}	=HDWS
ff:saturday {x}	;KABn
ff:save #	WN8DU
ff:schedul for	=LCKh
ff:search :	GLFCd
ff:seat #	6B<SV
ff:second payment	mENI4
ff:see it	?HYHN
ff:see the	XIQ7P
ff:see you	>DVVT
ff:sehr geehrte	BB?Aa
ff:sehr geehrter	@A=Bc
ff:sein .	aIVH@
ff:selbst .	VL7aF
ff:send a	4LMcK
ff:send back	LO=Gg
ff:send money	9LF]Y
ff:send the	L?L:_
ff:send us	ZBM7N
ff:sepa mandat	VH;EO
ff:sera versé	DNHNa
ff:server :	FNHId
ff:service due	EI9Hi
ff:service {x}	@KF@f
ff:session #	CML>j
ff:settl .	XO=FU
ff:settl {x}	BLMNb
ff:sex :	KMEHa
ff:sgd #	AI@Gh
ff:shall be	YH:BU
ff:shall we	4NgHO
ff:share #	CNBKe
ff:share of	dOMO<
ff:she is	EN^[9
ff:shed and	HMcJ?
ff:short sleev	DOEbA
ff:should be	3JM9m
ff:should take	?OT@X
ff:should we	BN[_;
ff:should you	DNaLA
ff:shout .	8MEY[
ff:show the	EODNb
ff:show this	:IDHf
ff:show up	=C?Df
ff:show week	DNEIc
ff:si vous	QLbI;
ff:sich bitte	WG9JW
ff:sie #	@JaAD
ff:sie bitte	9J]JS
ff:sie den	_FQ=E
ff:sie die	?JWIP
ff:sie es	]IaF9
ff:sie exmatrikuliert	YG?JK
ff:sie nicht	>KfGA
ff:sie uns	BM<Kf
ff:sign .	2JXUY
ff:sign :	]H?QB
ff:sign before	GMEd@
ff:sign by	9K<_X
ff:sign up	;JN@[
ff:signature .	AM7^R
ff:since {x}	;FX>R
ff:singapore #	GLJHa
ff:single person	EKBMe
ff:six month	>LkF;
ff:slip below	LOaLA
ff:slot .	ZM=AY
ff:slot on	LOBKa
ff:smt .	JN<Nf
ff:so don't	aMHFJ
ff:so forget	GOCJb
ff:so it	@MPLW
ff:so no	?L<:k
ff:so please	fER^3
ff:so the	LOANa
ff:so there's	>BWC^
ff:so this	>LCLd
ff:so we	>LaDI
ff:so you	8HYAU
ff:so you're	CNJJb
ff:so your	YJ<AX
ff:soit #	INAIa
ff:some hour	GN_=G
ff:soon .	5Gi7P
ff:sorry !	;MVAa
ff:sorry for	7]>DS
ff:sorry to	9LfIE
ff:sort it	aHA@I
ff:spend it	<KCFg
ff:spätesten am	;DREa
ff:spätesten {x}	HMENa
ff:st of	ZHaM?
ff:stand .	;OHBi
ff:stand order	a<KNC
ff:standard rate	LOaO?
ff:start :	GOFMb
ff:start date	FOGKb
ff:start on	aL/<^
ff:statu :	4JE6p
ff:stay #	FK_@E
ff:stay at	DM>Fh
ff:stay on	8KjX<
ff:stay the	BKELc
ff:stay with	YOc@<
ff:steuer #	EL5Ho
ff:still unpaid	YJ?JQ
ff:stop on	2H4@u
ff:straight away	:JYXQ
ff:street .	DK@Cd
ff:sufficient balance	YeDL3
ff:sum assur	aMa>9
ff:sum of	LO:Og
ff:sur votre	QJ>HZ
ff:surcharge £	EKIJa
ff:sure there's	:bJNF
ff:swap it	??FId
ff:switch off	>MfEI
ff:switch to	V^NM:
ff:system .	>OLaP
ff:t #	FL=Ki
ff:t .	@LD;f
ff:table .	GN<@g
ff:table of	GLGaC
ff:take #	XNcH7
ff:take away	@KcMB
ff:take five	TMaY6
ff:take it	HLGCe
ff:take place	eNGF<
ff:take the	JKa>O
ff:take your	WFPa>
ff:taken from	QN@K]
ff:talk to	JNeC;
ff:tan wei	DMCIa
ff:tard le	=LPK^
ff:tariff which	LOcJ<
ff:tast is	eNFE=
ff:tax .	bM<>D
ff:tax deduct	99GNl
ff:tax year	FMKLa
ff:te betalen	GMAFd
ff:te doen	@J8Ji
ff:tea .	hGI1@
ff:tear up	7OMMi
ff:tell the	<M]KR
ff:tell us	%cOEX
ff:ten instalment	?MaKJ
ff:ten work	<L;ZU
ff:term #	4H9Hl
ff:term :	bNLM@
ff:term so	CNGEc
ff:th of	CO9Jj
ff:than #	LMaJB
ff:than {x}	QJT@O
ff:thank from	ANKMa
ff:thank you	I;3[Y
ff:that .	KKa<E
ff:that and	GOcB?
ff:that date	cKR]/
ff:that day	bCa=-
ff:that is	BNAJi
ff:that it	dLOS0
ff:that night	SNaA=
ff:that the	7J;@t
ff:that there	LNaO@
ff:that was	:L>Ho
ff:that we	II9Di
ff:that would	_MVH=
ff:that you	<KDZZ
ff:that you'd	@OaBI
ff:that £	^J?NN
ff:that's all	6CKZ_
ff:that's £	@NH?h
ff:the #	PEa6J
ff:the $	CL<Ek
ff:the above	;JVFW
ff:the account	Nh8B=
ff:the agreement	bMHL@
ff:the annual	fNKL;
ff:the back	XMW;J
ff:the bailiff	aOON@
ff:the bank	]948[
ff:the best	6H9?l
ff:the bill	aLIHC
ff:the bin	?N=Ji
ff:the board	SL@@a
ff:the boiler	?NGcA
ff:the book	cI3a9
ff:the branch	=IUAU
ff:the card	5bJSQ
ff:the case	GKGHc
ff:the charge	iNFG8
ff:the claim	?NGAh
ff:the coach	ANIaB
ff:the committee	HD<i?
ff:the company	DLFCi
ff:the cost	@=HIk
ff:the council	5LY?_
ff:the counter	PK<[U
ff:the country	IJZ@M
ff:the date	<LaIO
ff:the day	NGb5H
ff:the deposit	cNDBC
ff:the desk	1Jd<L
ff:the director	AHEKb
ff:the door	6K6bK
ff:the draft	hLG<>
ff:the driver	:L@^K
ff:the enclos	8IP3g
ff:the end	5IN=b
ff:the envelope	;HBEe
ff:the even	FNGBe
ff:the family	;MRJb
ff:the fee	[H0VI
ff:the file	aOON@
ff:the firm	CNAaE
ff:the first	Z@T'L
ff:the flower	FNB@e
ff:the form	9MXFa
ff:the free	DL?Fd
ff:the friday	aMAIC
ff:the fridge	8K>:k
ff:the full	EIH<d
ff:the hall	@MGZO
ff:the hear	ENFIe
ff:the hospice	aM;UC
ff:the hospital	NOKaB
ff:the house	YIA@R
ff:the hut	AOLNa
ff:the keys	@MZ=N
ff:the lads	bMFD@
ff:the landlord	;LI;c
ff:the last	hDL6=
ff:the latest	8M:Xa
ff:the lease	=KgA<
ff:the lift	@MHC]
ff:the link	4NLOm
ff:the list	9L:]e
ff:the lock	<N^IO
ff:the lot	?NK]K
ff:the matter	aNEEG
ff:the monthly	HGdM@
ff:the mud	WL]D@
ff:the new	'C]IV
ff:the next	;BeIL
ff:the night	dGC<B
ff:the number	?HW@X
ff:the office	8GL:k
ff:the old	]KM?M
ff:the one	aI69J
ff:the other	GKa@C
ff:the pack	?LWKX
ff:the payment	ALCGh
ff:the period	AOJOc
ff:the permit	DM;ZZ
ff:the plan	@LEIb
ff:the post	MJ@Oa
ff:the price	<J7An
ff:the public	=Ia@E
ff:the record	CN?XY
ff:the remain	[MD]?
ff:the reminder	@ONMa
ff:the rest	dHZC9
ff:the result	:NCdJ
ff:the right	YK5Aa
ff:the road	IMaKB
ff:the school	aOHW>
ff:the second	BI?Ch
ff:the secretary	BNa[@
ff:the slip	RMb>C
ff:the sum	KO?Nc
ff:the summer	FKdA@
ff:the tax	fK<;A
ff:the term	AM>If
ff:the test	bKYA;
ff:the unit	?KZIS
ff:the van	=NINc
ff:the wait	_J]2>
ff:the wash	AKFDc
ff:the week	BIX9Y
ff:the yard	fMII9
ff:the year	IJQ;_
ff:the {x}	dEB7I
ff:them .	/L[:d
ff:then .	VEg69
ff:then if	bGVK7
ff:then or	_NPK@
ff:then you	>adL8
ff:there is	2GN?b
ff:there'll be	=KADk
ff:there's a	<Ld>F
ff:there's no	-C^]E
ff:there's noth	68@Vh
ff:they are	aN6>g
ff:they can't	COIFb
ff:thing .	4I5Au
ff:this amount	LNLEa
ff:this book	CK=9k
ff:this booklet	@FBaG
ff:this card	WKV<J
ff:this certificate	BJ2Eq
ff:this date	EOcKG
ff:this flyer	?LFMc
ff:this is	8;2Tk
ff:this letter	WE2TV
ff:this month	kG8:7
ff:this one	XCS>I
ff:this plan	UH^L?
ff:this summon	EO?Ff
ff:this time	CJB:k
ff:this up	<D?Oo
ff:this week	IM9Gi
ff:this year	>FZYF
ff:those who	^J?9K
ff:three year	BJ8@f
ff:through :	<IQAY
ff:through the	8GD]P
ff:through {x}	PW2NR
ff:thu {x}	EH9i<
ff:thur {x}	AMI@e
ff:thursday {x}	XM;9X
ff:ticket bought	NOPa@
ff:till #	BN;Kk
ff:till .	DN@Ib
ff:till {x}	[KQ@L
ff:time #	BLZ@N
ff:time .	I;N7e
ff:time :	CKAAf
ff:time before	GO?Mc
ff:time of	GNCJb
ff:time on	HaGJA
ff:time to	>LZJT
ff:to #	CF^(V
ff:to $	NHaLG
ff:to :	4L?Gq
ff:to a	bHO9F
ff:to account	4_JLV
ff:to add	^J<EK
ff:to and	JNAEe
ff:to another	?_NLE
ff:to any	bEbC1
ff:to avoid	b[GG8
ff:to be	?7RXS
ff:to book	:E7h?
ff:to cancel	@LCYT
ff:to change	>[HFQ
ff:to claim	CNDFh
ff:to collect	CMKNa
ff:to come	?M]DP
ff:to contact	FDMNa
ff:to continue	DLlJ3
ff:to date	>L@Li
ff:to do	"U@7m
ff:to eat	JME?d
ff:to extend	GLbJA
ff:to find	8MNTY
ff:to give	INEKa
ff:to go	)ZU1]
ff:to have	V@]AB
ff:to it	V@YKH
ff:to keep	@E~>#
ff:to late	aMMO@
ff:to look	9_d<C
ff:to make	@NGKh
ff:to month	<JU?S
ff:to mr	QJ5;e
ff:to our	ENbNB
ff:to pay	Ba/Ia
ff:to previou	?KHF_
ff:to put	FOeL<
ff:to reach	=KF]K
ff:to renew	AKvE+
ff:to repay	?KCLd
ff:to see	;FnBJ
ff:to send	EOCLa
ff:to sign	@JY;S
ff:to stay	AMwE)
ff:to stop	BMeKA
ff:to the	c;<ON
ff:to this	CK7Fk
ff:to us	FE^<N
ff:to whom	EKCJa
ff:to you	E@R7[
ff:to your	MB*-v
ff:to {x}	W4"9f
ff:to £	^IF;K
ff:together with	?a7Ha
ff:told .	HNFMa
ff:toll $	COLCc
ff:top up	aFOJ@
ff:tot en	XJ=DW
ff:total #	<I<Jo
ff:total $	BE>Df
ff:total a	ALCIf
ff:total amount	hMFK:
ff:total charg	BKAIg
ff:total £	LMGAd
ff:train on	OKE;V
ff:transaction :	DMGGd
ff:transfer the	9G@Lh
ff:transferable .	IKfG<
ff:transferr from	KO=Od
ff:tree will	HMJDc
ff:try your	?J>Mh
ff:trésor public	lEAH5
ff:ttc :	IMaIB
ff:turn away	[NF?Q
ff:turn up	9M>^T
ff:two more	BLeGA
ff:u hebt	HL=Hd
ff:u het	cI@AA
ff:u hoeft	AI3An
ff:uhr .	P>7^I
ff:un an	>HR@X
ff:un recargo	QaHHA
ff:under the	^IJa<
ff:underwritten by	MNfN:
ff:unit #	[KD;O
ff:unit option	EOFNa
ff:unles you	:IgF@
ff:until #	DMQa@
ff:until :	HM8Kl
ff:until then	=F:El
ff:until {x}	TBD%b
ff:up !	@B_<I
ff:up .	.DQKd
ff:up and	<NZIR
ff:up at	@M9Z_
ff:up before	_N<KL
ff:up by	Z@L?M
ff:up for	?MG[P
ff:up front	AMJKd
ff:up on	EOGAf
ff:up the	LMAGd
ff:up to	U=POK
ff:up until	;M>=l
ff:up {x}	dONJ=
ff:update your	cJ[A4
ff:us .	;;[NQ
ff:us :	NO@Oa
ff:us a	jI>W<
ff:us before	VNbL<
ff:us by	FaKCM
ff:us for	GMYa>
ff:us how	=ILMe
ff:us if	?ITKY
ff:us know	:IZ=]
ff:us not	LNhL7
ff:us noth	DMMJa
ff:us that	HO@Nb
ff:us £	H>BAk
ff:usage #	aKIFE
ff:use ring	HOFMa
ff:use the	cL<^C
ff:used #	>HFKh
ff:used .	BNDGc
ff:user time	GNJMa
ff:usual .	9JIHi
ff:uw inkomen	FNJJa
ff:valid from	MN@M^
ff:valid to	DK9Ii
ff:van €	?K;Eh
ff:verbrauch #	;K@Dj
ff:verlängert sich	AJ^?H
ff:vers le	OaGM9
ff:veuillez agréer	TMM<R
ff:visa #	cIJM>
ff:visit .	BMBaF
ff:voice .	?OFOc
ff:void after	JMGMa
ff:vom {x}	=X8C_
ff:von #	@GQEX
ff:vor .	NIWX@
ff:vorauszahlungen #	CK>Hj
ff:votre compte	;K=Ah
ff:vous n'avez	DF9Gj
ff:vous ne	BHeB<
ff:vous sera	UK<Ba
ff:vóór {x}	?K9?k
ff:wage on	ENBJa
ff:wait .	3I4Fo
ff:wait list	^Jb2<
ff:want a	CC?>e
ff:want it	aFUC<
ff:want to	7ai?5
ff:ward #	AK@]K
ff:warm up	[IEa7
ff:was a	>I=Gg
ff:was due	@MDKi
ff:was to	BNGKb
ff:was £	aJFa7
ff:water $	IMILa
ff:water may	ILCIa
ff:water £	EK@Gl
ff:way .	DMJAa
ff:we are	W[b>6
ff:we ask	>MC]M
ff:we can	UC,1e
ff:we can't	OFiN4
ff:we do	=LeE>
ff:we don't	SGhG6
ff:we had	@MCQ[
ff:we haven't	UM>A^
ff:we hold	5JOFh
ff:we hope	3Lc;[
ff:we look	CH=Bd
ff:we may	aMa;@
ff:we must	:LPIb
ff:we need	9JaYD
ff:we no	aG]M8
ff:we take	c<<MO
ff:we will	RH4:q
ff:we won't	RFA?^
ff:we would	<MGIa
ff:we'd hate	QOaHA
ff:we'd like	MO?Nb
ff:we'd love	;N^L]
ff:we'll charge	B]<Ia
ff:we'll pay	?MCWX
ff:we'll post	GNFLa
ff:we'll put	IMX=O
ff:we'll renew	NO6Mk
ff:we'll try	>KDKf
ff:we'll write	EN7Jj
ff:we've cancell	OPAMa
ff:we've got	aKC[;
ff:wear a	SMV;V
ff:weather allow	VNI9T
ff:website .	cHV?=
ff:website and	:H[DL
ff:wed {x}	AJ=Hk
ff:week #	KNFKa
ff:week .	?FW;X
ff:week :	EL?Bg
ff:week before	RJS?P
ff:week from	LObM?
ff:week start	DNIGd
ff:weekend .	aKBBI
ff:wegwerfen .	?NAHf
ff:well done	4K@_P
ff:well soon	>IHGe
ff:wenn sie	CMgG9
ff:went out	7M=Vi
ff:werden #	HLGLa
ff:werden sie	YG?JK
ff:what you	TIR?S
ff:whatever is	HOaNC
ff:when i	jNIK5
ff:when it	NLF=]
ff:when you	DA6Va
ff:whenever you	:N=Fj
ff:whether you	KOKCb
ff:which you	>NS?Z
ff:while you	@I[AL
ff:who has	XL=M[
ff:whom it	EKCJa
ff:will come	>JS7W
ff:will go	@NYKR
ff:will not	gGk;,
ff:will only	<LBLh
ff:will reach	BKFLe
ff:will renew	KL2Ko
ff:will ring	CNBCf
ff:will show	BKKMa
ff:will still	@LbED
ff:wilt u	?CgCC
ff:wir .	AK;]O
ff:wir am	@K]VA
ff:wir bitten	=M<Ee
ff:wish to	@L_=J
ff:wish you	^D9aD
ff:with a	YaPT=
ff:with by	KOD@e
ff:with fine	aNGH?
ff:with kind	YOJ?P
ff:with thank	5IE8l
ff:with the	9CDVb
ff:with this	bG;Z9
ff:with us	@JFN_
ff:with you	;JVCa
ff:with your	DE3-r
ff:withdrawal #	DILJc
ff:within #	MHC=c
ff:without a	DFbQ@
ff:without any	GN=Lf
ff:without further	iLHI6
ff:without it	=Ml_-
ff:without one	INaM@
ff:won't ask	>K>Kf
ff:won't open	ANdK>
ff:won't take	ENBLa
ff:work .	:MSIW
ff:work :	FM@Kc
ff:work again	EM;Ni
ff:work days	2[O^I
ff:world book	HK:Cb
ff:worth a	DMK<^
ff:would love	aMZH>
ff:would you	BMKOa
ff:writ by	GN]_;
ff:write again	GO>Kd
ff:write and	=ILMe
ff:write to	cENFI
ff:wrong with	LOBJa
ff:x #	=E8Bj
ff:x £	=JAHf
ff:year #	;H>?j
ff:year .	<BX+Z
ff:year :	IK]_8
ff:year at	HNaKA
ff:year ended	EMMMa
ff:year £	TJC>_
ff:you $	4HLOm
ff:you ?	Z_e?+
ff:you and	?N:?o
ff:you are	<YQ8V
ff:you ask	@M@Ke
ff:you asked	>HDGf
ff:you book	=COIa
ff:you by	PGV=N
ff:you can	>_Sa?
ff:you can't	QCaNB
ff:you choose	LObO?
ff:you do	H?LRY
ff:you don't	28bVI
ff:you earn	XJ@FQ
ff:you for	/A4Zg
ff:you get	9H7Wl
ff:you go	5FJDi
ff:you had	:L=aO
ff:you have	=C33z
ff:you if	WM[@D
ff:you in	DDN;b
ff:you know	cKBHF
ff:you let	dNJG=
ff:you like	HE8=i
ff:you may	G<TNS
ff:you need	2>YB^
ff:you needn't	5@=Kr
ff:you now	FNFLc
ff:you on	9GCYa
ff:you owe	9;EDr
ff:you paid	aHRL?
ff:you pay	+VXTJ
ff:you ring	aNY<9
ff:you said	dH>J>
ff:you send	aOaL:
ff:you should	9IE=e
ff:you sign	8IT?]
ff:you start	:KUI^
ff:you still	5[WFO
ff:you take	:LL6e
ff:you tell	?HGAb
ff:you then	DN=Ld
ff:you to	/_O;Q
ff:you told	MN@Ma
ff:you used	CNFHa
ff:you wait	8IWAS
ff:you want	RFP>U
ff:you will	MEP@T
ff:you won't	[IU@F
ff:you write	EN@La
ff:you'd be	?MKKa
ff:you'd have	<Me[5
ff:you'd like	;KaEI
ff:you'd rather	2K9aa
ff:you'll be	;GJ^J
ff:you'll get	;NUJX
ff:you'll need	FNfW6
ff:you'll see	CMBNd
ff:you're all	?N9Ki
ff:you're not	aLE@C
ff:you're on	RH]=I
ff:you're still	DOaHF
ff:you've already	<NHI_
ff:you've done	FNAIb
ff:you've paid	YL:Ba
ff:your #	_NS?E
ff:your .	Ga>?W
ff:your account	77S:e
ff:your addres	=McHN
ff:your badge	IMgJ:
ff:your balance	8FYMW
ff:your bank	'YQAc
ff:your borrow	@OMMa
ff:your car	>NYYI
ff:your check	aNFDH
ff:your contract	GG>Lh
ff:your deposit	DMV9[
ff:your direct	AMLKa
ff:your employment	IOGJa
ff:your faithfully	cMHL>
ff:your feet	>LB^I
ff:your final	LN6Nk
ff:your first	?M<_K
ff:your id	JLbJ@
ff:your information	=MBIf
ff:your last	EN8Va
ff:your letter	>N[NT
ff:your licence	WMG^@
ff:your membership	<KX<V
ff:your money	;KWE]
ff:your name	9JBdH
ff:your new	O[8:_
ff:your number	ZK6Aa
ff:your old	CNgC9
ff:your ordinary	aOGD@
ff:your own	7JYVI
ff:your passport	@MCbE
ff:your payment	:>I@i
ff:your permanent	AOGJf
ff:your present	aM:FN
ff:your record	BNKLa
ff:your right	?M[JP
ff:your share	GNCMd
ff:your sincerely	@MDZL
ff:your ticket	?KAbF
ff:your visa	?OJMd
ff:your voice	?OFOc
ff:yourself .	WG9]H
ff:zolang de	=IACi
ff:zu .	]DN>B
ff:zum {x}	L?E<a
ff:zurück .	>K9Ij
ff:zwei wochen	:IDKg
ff:{x} !	:GhV3
ff:{x} #	^6(BZ
ff:{x} $	_+3?I
ff:{x} .	QI<M^
ff:{x} :	3G<>s
ff:{x} ;	OA?_N
ff:{x} ?	B@>X^
ff:{x} a	DG7;m
ff:{x} ach	CKMNa
ff:{x} after	<MCCg
ff:{x} all	=HW/a
ff:{x} an	DNFNc
ff:{x} and	%BCKx
ff:{x} are	8M?Gq
ff:{x} as	<N^BL
ff:{x} at	UC"If
ff:{x} auf	AE?Ih
ff:{x} bei	@KMFa
ff:{x} bring	aDB6Y
ff:{x} ein	aMG@C
ff:{x} et	<KYJV
ff:{x} for	9L_<L
ff:{x} free	:MCaQ
ff:{x} from	=KZ@^
ff:{x} home	@GE]H
ff:{x} if	>Z7M]
ff:{x} im	:[>WJ
ff:{x} in	MD]9J
ff:{x} interest	AKFGe
ff:{x} is	9K@Wa
ff:{x} ist	AIBGe
ff:{x} it	ANFMd
ff:{x} late	0AHDq
ff:{x} mon	FKK=e
ff:{x} no	;G;Ao
ff:{x} now	=MKLe
ff:{x} on	7KVZO
ff:{x} or	HG*1p
ff:{x} page	9ONNi
ff:{x} payment	2FKKk
ff:{x} please	RE8:]
ff:{x} r	0fGBB
ff:{x} rest	DLCaC
ff:{x} salary	>KKMb
ff:{x} so	.CTP]
ff:{x} through	MY>?O
ff:{x} to	a9>4Q
ff:{x} und	GEBHa
ff:{x} was	^JB_=
ff:{x} we'll	@LYIL
ff:{x} whether	RI=:f
ff:{x} which	FOZZ?
ff:{x} will	bJ<DJ
ff:{x} with	7L@Fl
ff:{x} y	GN<Ff
ff:{x} you'll	?NWHT
ff:{x} {x}	F>M1b
ff:{x} £	Uq+Y+
ff:{x} à	^M>EJ
ff:{x} €	h<?E=
ff:£ #	?N>Oa
ff:à #	_I]D8
ff:à défaut	gMGJ:
ff:à faire	:I:Dn
ff:à la	*HW:e
ff:€ #	N6UIP
ff:€ .	IaK;P
ff:€ jusqu'au	aMJIB
ff:₹ #	IMCLc
first	;),+y
last	00[5~
n:!	S;Q5R
n:$	iT<;?
n:%	NBX@M
n:.	QCQ@U
n:;	I-"Jh
n:a	O4IG[
n:aa	@E@Ai
n:aais	FK@Af
n:ab	G=99i
n:abc	<EaDJ
n:able	AMhB;
n:ablesung	HKDIb
n:abonará	=KFGd
n:about	3@CTd
n:above	FL@Fc
n:abrechnungszeitraum	CH;Ai
n:abschlag	QJG@U
n:abzug	aJDFA
n:accept	_@7d5
n:acces	9Fn=4
n:accident	;B6Bk
n:accommodation	>AXIY
n:account	PZ==W
n:active	<Gb=B
n:activity	>I=Dc
n:actual	GJGIf
n:added	*@<>y
n:addres	9I2Og
n:adeyemi	GKFJa
n:admission	<H>:i
n:admit	2@]:N
n:admitt	<D6Bn
n:adult	FJ^=Q
n:af	BEbDB
n:after	N?a4I
n:again	NK#XY
n:agent	LG6RY
n:agm	G@6.g
n:agre	G<S6]
n:agreement	>EP;^
n:ahead	]B5RI
n:aid	?J<WW
n:airport	IMCKa
n:akela	UNIW>
n:al	NB.ZQ
n:all	_Z@'M
n:allow	JCT9P
n:also	dCWF6
n:amount	a8=7O
n:ams	GNDFe
n:an	5>RRV
n:angebot	?I9@f
n:angegeben	CDGGa
n:anna	DMFKb
n:annual	?=.[[
n:another	LFS8V
n:answer	*I;:s
n:ante	W8IS@
n:any	V;7SU
n:anyone	<KEBf
n:appeal	)@7YW
n:appear	5L@Aq
n:application	.F.Rj
n:apply	5J9Qi
n:appointment	1?T3d
n:approv	1AM>j
n:apr	ZD>BN
n:aprè	=JiA7
n:are	d8FKI
n:around	3>D,r
n:arrangement	[NY@B
n:arrear	KEB?a
n:arriv	FB17o
n:arrival	<E55q
n:arrive	?;GBh
n:as	)CSFj
n:aside	]MTA;
n:ask	>N@aP
n:asked	EH43h
n:asking	;NKHe
n:assembly	AH>?k
n:assess	CNIKb
n:assessment	OD3K]
n:assurance	=Ha>B
n:at	I;<=m
n:au	M8NBW
n:auction	5K?@n
n:auf	>I?U^
n:ausgeführt	?F@Ed
n:australia	@NPEa
n:auszahlung	1CAAp
n:authoris	HMdI;
n:auto	Fc^G7
n:automatic	8a:HL
n:automatically	WD4Ha
n:autopay	6fFH?
n:available	0CN;a
n:avant	M3L^F
n:avec	@K_EI
n:avez	XE?W5
n:avis	BH@>f
n:avise	=LBf:
n:award	U<D2Z
n:away	Q3LDU
n:b	C1WHS
n:baby	HB6*k
n:back	E;)^W
n:balance	OIB4a
n:ballot	9LAYZ
n:banco	fLIK:
n:bank	Q_"DT
n:bar	6HCBn
n:bath	EMaDF
n:bay	HMCc?
n:becom	]J@LS
n:bedrag	a=7/T
n:bedroom	BMCLa
n:been	UD=FY
n:before	B6R^P
n:befristet	=EU5U
n:began	7A3?p
n:begin	3?".~
n:beginn	M73=e
n:beginner	ILC=e
n:beginnt	EH=Ee
n:begun	@N]HN
n:behandlung	@LCKj
n:behind	/DSSY
n:bei	R@M7R
n:beim	XDH@P
n:being	ND_7H
n:benefit	L@X>P
n:bescheid	9GCDj
n:best	>GJ?]
n:betaal	dFBC?
n:betaaldatum	W9<@O
n:betal	=H?Dh
n:betalen	eB@=@
n:betrag	XS65L
n:between	7JAA{
n:beyond	8KhA=
n:bhd	IIFFa
n:bike	UEH;R
n:bill	?A=;v
n:birth	DJ?Dk
n:bis	L1Z^B
n:biscuit	;IaGL
n:bitte	aA-c&
n:bizdate	GJFHb
n:block	AJ9_N
n:blood	9A7WW
n:board	)?.ba
n:boiler	I>B@b
n:bond	JGL;a
n:bonu	<FWaE
n:book	?=S?b
n:booking	?NA9l
n:booster	=I:dD
n:born	8C6;|
n:both	WID;X
n:bought	6<22x
n:box	B7M/d
n:branch	EG<_P
n:brandt	FLGLa
n:break	PJ>aA
n:breakfast	^KDW@
n:bremen	AHEEd
n:bring	UF:5Y
n:broadband	<MZIa
n:brought	<IF^L
n:buchen	cFIM<
n:budget	?LCMc
n:build	;H:Eg
n:built	BJ8Fh
n:bulb	<MIGh
n:busines	_DK>G
n:but	_I]8<
n:buy	@K??c
n:by	a;Eh=
n:c	Q@BTT
n:caduca	,?b<J
n:cake	OG<BY
n:calendar	cJ=DD
n:california	DKAAg
n:call	C>HZT
n:came	JE3:i
n:camp	4A:i@
n:can	A5.Yc
n:can't	6IZ:T
n:canada	KCY6R
n:cancel	8GQb3
n:cancell	3:RU]
n:cancellation	BI<Ah
n:car	G@PIW
n:care	MF<;a
n:cargo	Jc>8E
n:carri	2BN3a
n:cash	VA84Z
n:cashier	?H><o
n:ceas	@DlA4
n:cease	9?d@B
n:centre	>LAWV
n:ceremony	:F:]P
n:certificate	3?WKS
n:chang	M@A.e
n:change	8F?Y]
n:charg	Ui#9F
n:charge	Ge,JT
n:check	YNa"H
n:chequ	W^HJ7
n:child	cFAQ@
n:child's	?LDCf
n:chk	FKFDf
n:choic	>E:j9
n:choir	:J_FK
n:choose	>Iaa6
n:christma	D>33l
n:city	EHIEa
n:claim	EX8PX
n:clas	F>aLD
n:class	>H>@l
n:clean	;EN>d
n:clear	e;'9P
n:client	]E>>G
n:clinic	0?CZX
n:clock	0IB^]
n:clos	P6QGS
n:close	I:Rh<
n:cloth	EOKHa
n:club	M?KRR
n:clubhouse	UK=DX
n:co	:>SZQ
n:coach	YJ?:S
n:code	HCK.^
n:collect	[f#=C
n:collection	aWH9<
n:college	AKa?D
n:columbu	CECDa
n:com	XGU?I
n:come	L2C7g
n:coming	J@-7d
n:commenc	/?4?v
n:commence	?I+Av
n:commencement	AG7Dh
n:commission	ACC?c
n:commissioner	?J=aJ
n:committee	YHE8Q
n:complaint	>HC?g
n:complet	1CX8_
n:complete	:KNTY
n:completion	YH<BP
n:compte	KX>VH
n:compteur	AH@Cb
n:con	:F@Ef
n:concert	CB92m
n:conclud	3Ap:7
n:conferr	@D;<g
n:confidential	?@9;f
n:confirm	JH/gD
n:constaté	=LHIg
n:continu	<KR?Z
n:contract	)@[2W
n:contrat	DK9Gh
n:contribution	QH87b
n:contrôle	AG;Cg
n:cook	CG?^K
n:copy	5GNK_
n:corolla	@GPGX
n:correct	:JDDd
n:correction	1K@gD
n:cost	=G<Z[
n:cottage	CODLd
n:council	BBS<Z
n:count	@G6Se
n:counter	Y:FXF
n:county	BJG@a
n:coupon	6C+=x
n:courier	>LDEe
n:course	5GE<i
n:court	R<NHQ
n:cover	@9c2K
n:coverage	-<W5W
n:cr	>INNd
n:creat	CBCCa
n:credit	72Q+k
n:cros	BNJJb
n:cross	?LHHf
n:crouch	GJCEa
n:crown	AI@c@
n:cs	BLEHg
n:cuenta	Ta<>?
n:current	F?c@G
n:customer	EK:Kf
n:cut	eC25O
n:cycle	;D8Gl
n:d	.=W7T
n:d'ici	dI;Y3
n:da	]D36T
n:dagteken	=E;@k
n:daily	BI99k
n:dal	DFDHa
n:dan	LBT]3
n:dance	?C@Bb
n:dann	CK@aB
n:das	Q=K:W
n:dat	]H9UB
n:data	;@B8j
n:date	SAJ@]
n:dated	LB=9l
n:datum	<E5>q
n:daughter's	9IKK^
n:day	S;QFP
n:days	]6Y=B
n:dd	QG:Aa
n:de	N>@E]
n:deadline	a1.a=
n:deal	0Ca@O
n:debit	Ym"B8
n:december	?LDJb
n:decide	;K><g
n:decision	2B9Qd
n:declaration	<IR^L
n:deduction	q@9A4
n:deed	9GC:h
n:del	D7QQR
n:delinquent	e>2BD
n:deliver	1?5]Y
n:deliveri	@NFIb
n:delivery	9=K+l
n:dem	S>R7Q
n:den	OW/EU
n:dep	DBHLd
n:depart	BM@Dm
n:department	<J=ZX
n:departure	EI==j
n:deposit	L9;Ma
n:depot	CM=VY
n:des	O@V0O
n:description	?EJLd
n:detail	%>UeP
n:devolución	6D7aM
n:did	3L9Cp
n:didn't	<L<Bg
n:die	J38@j
n:died	DLFGb
n:dienstag	_H@T=
n:dies	JBkG6
n:diesmal	9_DII
n:digital	GM?Fe
n:dinner	@D?ZV
n:direct	*W4Lb
n:disappear	4?aYA
n:discharg	aE3:]
n:discharge	^E45W
n:discount	[EA>S
n:dishwasher	BKBJa
n:disregard	=OLKe
n:district	3LH8m
n:dit	WBB8S
n:dividend	;JIIh
n:do	e<;QB
n:dob	9?29u
n:document	?E;Ra
n:does	cI@@N
n:dollar	IK:>d
n:donation	>D@7l
n:done	S6@SS
n:door	=C+8{
n:dose	)92aW
n:down	>@RC[
n:dr	ND<:a
n:draft	MD5;_
n:draw	)F27}
n:driv	5I8eN
n:drive	/BbJH
n:driver	WNG];
n:drop	I;;aM
n:dropp	CL@Ii
n:dt	]DA;I
n:dtap	CLGJa
n:du	4FKN_
n:due	_4=g8
n:dues	AaGDG
n:dy	JMELa
n:délivré	IM8Li
n:día	C=T@[
n:e	TRPS>
n:each	Q:8:Z
n:earlier	GJYY?
n:earliest	;JAaP
n:early	5E4@r
n:earn	AM>Ce
n:east	>LHHc
n:easter	6K=Vb
n:eat	SJ=B^
n:edition	BEDFa
n:ee	AFCAf
n:eerste	?LIKc
n:effect	2>^/W
n:effective	GA=>f
n:eft	:GHGh
n:eight	CKEFe
n:einddatum	??n<1
n:einlösbar	:Ea<J
n:einspruch	DKAe:
n:el	L4T,a
n:election	JNECa
n:electric	XJF@S
n:electricity	/>TRX
n:email	=M?Wa
n:emisión	=EA?g
n:empiezan	EKABb
n:employment	CH<Ef
n:empty	AG.Pa
n:enclos	<MEQX
n:end	87i.J
n:ende	N>a;A
n:ended	'AL6i
n:endet	G3f'A
n:ending	OEa7D
n:ends	"6m8L
n:energy	bC78H
n:engineer	3G:<q
n:enrol	?MBT[
n:enter	BHQ<^
n:entre	BMJ=e
n:entro	[@U_*
n:entry	XDQ7N
n:envelop	5MCCk
n:envelope	eLJS7
n:er	TAT@M
n:erfolgt	9JEFe
n:erhalten	7>>>k
n:erlischt	CFfF8
n:es	O=QOM
n:est	ZDW7H
n:estimat	7DGQ[
n:estimate	<J;Ai
n:et	HC2ZU
n:eur	[B62T
n:euro	U>2;Z
n:eve	WMD@P
n:even	SC3D^
n:event	AK>bI
n:ever	>K[FN
n:every	EB4]Z
n:everyone	>I:>i
n:everyth	?J<Bg
n:ex	CGGFa
n:exam	(A5eS
n:examin	@J9Gj
n:examination	0G1dW
n:example	JLeC?
n:exchang	>H>Bh
n:exchange	=J>Bl
n:exercis	AK=Cg
n:exhibit	@G=Dh
n:exhibition	FKAEa
n:exigible	fC:G?
n:exp	(.h-E
n:expect	]6A,R
n:expir	-2t)@
n:expiration	3=~6"
n:expire	6.oT4
n:expiry	"6~2/
n:extend	:Kd@E
n:extension	JN@La
n:extra	1K=Xl
n:extraction	ELEKb
n:eye	=H7eI
n:f	J?O<Y
n:faciliti	?LI:d
n:facture	8D9Aj
n:factuur	GKHLa
n:factuurdatum	<@?Bc
n:fahrzeug	>IU9X
n:fail	=I?Fh
n:fair	=II[T
n:faire	UM[B=
n:fait	=F9:l
n:fall	g:;0H
n:family	FJDDb
n:far	:Jd?S
n:fare	:KLI^
n:farm	AIH?a
n:faro	KN>De
n:fast	;J@=h
n:february	gIC==
n:fecha	SP@WI
n:fee	a;,#V
n:fees	oB4=9
n:fell	EL==b
n:fernfest	==<g:
n:fetch	AFZc@
n:figur	>IHTX
n:file	OW=SR
n:filed	9J4fK
n:filing	2G9k9
n:fill	UB78Z
n:fin	J4W)P
n:final	WMP'N
n:financial	ALBIf
n:findet	CHFBe
n:fine	[@04P
n:finish	"5l"P
n:fire	@HP9a
n:first	[I"?Z
n:fiscal	CLAId
n:fit	3IU>Y
n:fitt	C:.0q
n:fitter	TK>GX
n:five	RDK?S
n:fix	VJb=7
n:fixed	>A[2T
n:flat	,HV5a
n:flight	8I6;v
n:fly	2CTaO
n:flying	XG;<U
n:follow	RD13^
n:food	6KCBl
n:for	CJ9Pb
n:force	2C_/O
n:form	GA(jC
n:fortnight	SG<UR
n:forward	7G>[a
n:four	BDL3f
n:fr	>JAd@
n:free	:7K@c
n:freiburg	EIAEa
n:fri	Y;)b;
n:friday	N<MYI
n:frist	i?:><
n:from	8KB7r
n:front	fLEB@
n:fund	RAY,P
n:funeral	:DO>a
n:fällig	U+Gg9
n:fälligkeit	W?>BS
n:fälligkeiten	eDHI=
n:für	]305X
n:g	<G,Co
n:gala	MKE@^
n:game	5JECk
n:gaps	>NCFf
n:garage	LLV=T
n:garden	9JN7a
n:gate	XJV;I
n:gave	PG=@[
n:geb	GKCFe
n:geboren	?B9@i
n:geldig	7<[9P
n:generat	?JB>j
n:gets	a:F:J
n:gett	=DJaN
n:gibt	AL?TZ
n:gift	NA<:_
n:gilt	PAX1O
n:give	aB?.Q
n:given	L>=%l
n:go	e4A"S
n:goes	Z;Y+E
n:going	KIN@W
n:gold	DM?Dd
n:gone	+BW8]
n:good	@:b&M
n:goodbye	8G]DO
n:got	TE4SS
n:graag	_E6^8
n:grace	mDF;)
n:grant	D=B7g
n:green	;K[YE
n:grove	KOFIa
n:guarante	6Gj=<
n:gutschrift	;F@?j
n:gym	9^dD9
n:gültig	1?Z-U
n:h	PEL3X
n:had	@^-A]
n:half	a:&NL
n:hall	1?KRa
n:hamburg	DM@Bf
n:hand	J>6R^
n:happen	f]>B3
n:harbour	>ERCY
n:hasta	R4VOC
n:hat	GNW;V
n:hauptuntersuchung	:Hc5I
n:have	ZAa@D
n:he'll	PI@;Y
n:head	=LFKc
n:health	6aAdI
n:hear	J@%aR
n:heard	GKBKa
n:hedge	;D76o
n:held	aC-1P
n:her	N>,U[
n:here	[DP,R
n:hereof	VM@GW
n:het	V:@VH
n:hexavalent	?GG>g
n:high	BLIHa
n:him	?B5W^
n:hire	N=K9V
n:his	[A.FS
n:history	8AA@m
n:hold	M?OQM
n:holiday	P9I4X
n:home	??@Ld
n:honour	XGU<F
n:hospice	9I?_H
n:hot	?AY?P
n:hotel	;B<T[
n:hour	CF@Nf
n:house	SFQ<P
n:hrs	:HPaG
n:hurry	CJBJa
n:hygienist	BI?[N
n:i	GaL3T
n:i'm	4JDCj
n:i've	^M=EJ
n:ich	aG:>L
n:id	=KXc<
n:ie	>C<=l
n:if	Z>4QM
n:ignore	4JBGl
n:ihn	XWX9<
n:ihnen	;D8?o
n:ihr	/8c0M
n:ihre	F6XVK
n:ihrer	HJ>Fc
n:ii	@M>Ee
n:il	D0QLV
n:ill	7MGY[
n:impos	>H@Bh
n:in	D=BPd
n:inc	DHDCb
n:inception	?F:Ai
n:income	9JCaS
n:increase	<KFLg
n:information	TY9HF
n:inspect	;C8Ao
n:inspection	2=;[a
n:install	=E>Aj
n:instalment	fI,6F
n:instead	EOJLa
n:insur	/@T5]
n:insurance	);N5g
n:interest	F9J=_
n:international	IIFFa
n:internet	JKCAa
n:interview	>J5eB
n:into	5=O=i
n:inv	?HFIc
n:invoice	B=05n
n:iss	BG8Ej
n:issu	+A/;~
n:issue	@@L3d
n:ist	Z8NKH
n:it'll	Q^T?>
n:it's	[?kH.
n:its	J:^CK
n:itself	U@>:V
n:jab	?I?a[
n:jan	]C9BL
n:january	SDG:V
n:je	3?Z_B
n:joan	RG@ZK
n:job	ILBFa
n:join	4C4:s
n:jour	TJ>C]
n:journey	@Ib=L
n:judg	BLDCe
n:judgment	BLILa
n:junta	?IBEe
n:jusqu'au	O"RSL
n:just	JP.Y[
n:k	8B_<J
n:kann	EKBc;
n:kassel	EFFDa
n:keep	T@HKR
n:key	]Jg9*
n:keys	?KdAI
n:kindly	]IBb,
n:kl	^J>DK
n:know	(G_d*
n:kommt	@D?:h
n:komt	_I;W@
n:konto	b:<?C
n:kowalchuk	GI=Id
n:krijgt	:F;Bg
n:ksh	cC<9D
n:kwh	?JaIK
n:können	?KZY:
n:kündigung	0Eg8G
n:l	BJFDf
n:la	V9N4W
n:laatste	FMDFa
n:lake	ENBDa
n:land	TG68a
n:landlord	aHH8E
n:laps	+:n3@
n:lapse	7Bg<>
n:las	DK@@c
n:last	N8R"a
n:lastschrift	;]FHO
n:late	M9G/Z
n:later	S?OWA
n:latest	nA6O6
n:launch	?J;Hi
n:le	F=PE^
n:leaflet	HM;Jg
n:league	7KDEi
n:lease	A3Q4Y
n:least	dHC9N
n:leav	N5GLW
n:leave	:JM(l
n:lectur	?KKKb
n:left	2@T.e
n:leistungsdatum	=FBHg
n:les	aLD<I
n:lesson	M;J"_
n:let	@JWc4
n:letter	XA0LS
n:letzte	eEAF<
n:letzter	_;H;;
n:level	CK_>J
n:levy	AHLNc
n:lhr	EJ>n3
n:licence	;Bi4B
n:licens	8LaNB
n:license	LMaKA
n:lieu	;G:TZ
n:lift	MF<7^
n:like	jEUW+
n:limit	W@9>U
n:limite	m@O@1
n:line	0GEHb
n:lis	EJ>n3
n:list	<?BS]
n:little	BIHEa
n:live	BGAFe
n:llu	aD@CA
n:load	LL?:_
n:loan	O2@XT
n:lock	.>Ui1
n:lodg	@A4Qe
n:lodge	YJ7@]
n:longer	KNbN=
n:look	NB1SX
n:loopt	7>a2P
n:loss	;K@Dj
n:lost	:D]BR
n:lot	YH=>X
n:low	CN@Ec
n:lump	?OFOc
n:lunch	>HCDc
n:läuft	7=b9E
n:límite	fA?B>
n:m	:5e0F
n:machine	;EJK[
n:made	5?.Nu
n:mahnung	DKBHc
n:mail	":MKi
n:maintenance	<F?Ig
n:make	_@I%O
n:man	TIE>S
n:management	^E<XC
n:manager	@F@Bd
n:manufacturer's	KL5Lj
n:mar	S>=?V
n:market	YJZF?
n:marri	EG@@b
n:mart	CK?<h
n:match	2J:9u
n:matur	TD];D
n:maturity	B<p55
n:may	JEaEJ
n:mckinnon	CECDa
n:me	]>2MN
n:mean	UACa>
n:medical	@HGQZ
n:meet	N=3"k
n:member	FXU3N
n:membership	.<a9N
n:menu	;C48q
n:met	F@RVK
n:meter	;C5Im
n:mid	JNBGb
n:midnight	QA^0F
n:mile	>JaFB
n:mill	aLdD6
n:mine	?MEaE
n:minimum	EFaEK
n:minut	?E??i
n:mir	_LES<
n:mise	>IA>i
n:miss	IA0Q]
n:mit	/aR]B
n:moet	[G:Y:
n:moira	>@L>[
n:mon	N>+m>
n:monday	S><WR
n:money	o@;%B
n:month	RUO1O
n:month's	P;EE^
n:monthly	f7<7@
n:more	7KUM[
n:morn	YI@=N
n:mortgage	+IWBa
n:mot	3Dm0G
n:motorway	8]SHN
n:move	D@K>_
n:moved	,FB^^
n:mr	N<+Ka
n:mrs	1C:Qi
n:mulhearne	<E:Fg
n:mum	@HDFa
n:music	MO@^A
n:muss	_ES=C
n:must	I:[IM
n:my	_D.PV
n:möglich	?HXQN
n:n	=CAFl
n:nach	YHR]8
n:nacimiento	DJDCc
n:name	>6MbK
n:namely	cNLH?
n:natural	JNbI?
n:nd	7^CAY
n:ne	=KCEd
n:need	M8WLH
n:net	c?;=D
n:neuer	FKHIa
n:new	-ZR+^
n:next	R@]U;
n:nicht	UB[3K
n:niet	7La>T
n:noch	?A^EO
n:nominat	<IJKf
n:non	TI??R
n:normal	aF?DI
n:normally	<L@=f
n:northbound	?IHHd
n:not	K8GDa
n:notary	JIiH8
n:noth	@D-5n
n:notic	?HE>g
n:notice	"A]%w
n:now	b>JIC
n:nr	;F3Fq
n:number	QA(dE
n:nur	/BM1j
n:nächste	.?KaG
n:nämlich	aN_K9
n:née	FICFa
n:o	EDE=a
n:oe	DMHJa
n:of	BGAAn
n:off	R0b@G
n:offence	5I;Cp
n:offer	-C"Sy
n:office	I?H^O
n:officer	<KQaI
n:ohne	_G=CI
n:old	DBA8i
n:on	OIH@b
n:once	3KeTE
n:one	VQ60a
n:one's	3F==p
n:online	Q>/d@
n:only	"=ZP[
n:op	CAP?[
n:open	4=4Qn
n:openstaande	RIE@V
n:operation	XLA>X
n:opt	BK=^N
n:orchard	>LICe
n:ord	HMJJa
n:order	+WH5g
n:ordinary	<J:Jn
n:organ	HNH@a
n:original	=I:>l
n:originally	8KJJf
n:other	NF7SU
n:our	aB>HP
n:out	?/h%U
n:outstand	iH;>;
n:outward	AID9j
n:over	6&a"[
n:owe	bH:=K
n:own	<I9YZ
n:owner	WG<9[
n:p	>EUg?
n:pack	:HEaP
n:package	RCi@4
n:paga	nH<;2
n:pago	Q;79Z
n:paid	Z;N1U
n:paiement	gGAE:
n:paper	7G63u
n:par	aDR6F
n:para	)HM_b
n:parade	@J<Ad
n:parcel	WL>FW
n:parent	OBM/Y
n:parish	[ME;V
n:park	2CKaM
n:part	k<.:A
n:partir	Ha?AS
n:party	>B82k
n:pass	,:N/f
n:passport	0AATd
n:password	BDK@[
n:past	[BZ<B
n:pate	GJ@>e
n:patient	@DT>[
n:pay	rK.*F
n:payable	m6'-G
n:payer	QDP8R
n:payez	_F<CG
n:paying	[D<;K
n:payment	cW")O
n:payroll	6AASl
n:pays	ZE77R
n:penalty	dF::E
n:pencill	AOJ:l
n:pension	PQ=8_
n:people	?LHCb
n:per	O;L?X
n:period	EBIAg
n:periode	EL;Ih
n:periodo	.H8C|
n:permit	@FXAM
n:person	ILHJa
n:personal	<ED?d
n:pfizer	AAC>e
n:phone	OH5:j
n:photo	RH@@a
n:piano	ZG>=P
n:pick	:91^b
n:plac	'>4]b
n:place	C?R(a
n:plan	>T^JG
n:plann	>a5?[
n:play	6EW:X
n:please	X>[BE
n:plot	FI[=J
n:pls	oLGA3
n:plus	U?LLK
n:point	6C/aY
n:policy	,<]1W
n:poll	>H>;f
n:pool	;DP<]
n:por	XG7ZJ
n:port	?FK:^
n:portal	;F6fL
n:portrait	@KB=f
n:pos	EMDIa
n:position	>KZGT
n:post	S?)D^
n:postmark	a>83Q
n:potato	BMHCa
n:pour	X?6XF
n:power	@I<Bg
n:pre	AIBbF
n:premis	7Hi>A
n:premium	QBQ6T
n:prend	=Ca?H
n:prepar	7E8<r
n:present	FYk:<
n:previou	8C7Bx
n:pric	9F0<s
n:price	JS8+g
n:print	@=G<c
n:printemp	?K@aN
n:prior	LM@K_
n:pro	6INF[
n:process	;C7Cq
n:prochain	NA:c?
n:produc	AKGLe
n:project	WB=DX
n:promis	hE===
n:promotion	@G6Hl
n:property	X;2;a
n:protea	;aKJD
n:protect	5Hk9>
n:protection	YKdD6
n:prélevé	8jCI8
n:prélèvement	a5=DK
n:próxima	:D[<P
n:public	=MDGf
n:publish	AA>Dg
n:pump	NB6TU
n:purchas	2DJ@f
n:purchase	1DOGg
n:purchaser	hJ?C;
n:put	aHK6P
n:période	AL:Mm
n:q	DIA>g
n:quarter	R=-:a
n:quarterly	:BaGX
n:que	aE7U=
n:questionnaire	AJAg7
n:quid	_KA:L
n:quimper	FKCEa
n:quiz	;HCDg
n:quotation	GK<Ie
n:quote	<I7Dm
n:r	B3=1l
n:rabi	6BGaG
n:race	9LBEk
n:railcard	MLjI6
n:rais	5DEHn
n:ran	=I2Co
n:rate	T9Y3K
n:rating	[K>JL
n:rawcliffe	EKFFc
n:rd	PU::T
n:reach	Z9Q?O
n:read	&;KRf
n:ready	E0.(s
n:real	eGIH;
n:receipt	,C5Kn
n:receiv	943Fz
n:receive	MEZ7R
n:rechnung	[I?DL
n:rechnungsbetrag	FFF?a
n:rechnungsdatum	4C@Cm
n:reconfirm	CNc=E
n:record	NBI/]
n:redeem	BAL3a
n:reduc	NNaK<
n:refresh	AJg<7
n:refresher	:FV<Y
n:refund	,B<Aw
n:reg	>HA<r
n:register	:37]a
n:registration	G=W9S
n:rego	=Hj:2
n:rehearsal	8H@Sa
n:reiseversicherung	>EU>Q
n:reisezeitraum	HNEGa
n:releas	ID7Aa
n:relevé	6><7n
n:remain	FC^:K
n:reminder	9JF>l
n:remit	jC04H
n:ren	>HWDP
n:rendre	NB5h2
n:renew	L0P1a
n:renewal	"=X.a
n:rent	WR<LL
n:rental	VGdC:
n:reopen	=D8>i
n:repair	1GX:W
n:repayment	j768@
n:replac	7GY<_
n:replacement	^I:LI
n:reply	-F0Sa
n:report	MA<?e
n:request	8E5dR
n:requir	Y7h24
n:reserve	=MA=h
n:resident	BJEEa
n:resolv	=NIKf
n:respond	?I@@c
n:rest	RFN3W
n:restart	8JD?m
n:result	AE;>j
n:resume	BKCBd
n:retir	AI>Dh
n:return	":0nW
n:rev	AB=Ae
n:revenue	QM?=Y
n:review	':,Xs
n:reçu	4?EDn
n:reçue	=J[?O
n:right	PG1aU
n:ring	JG4_L
n:road	:Ca/U
n:roll	@JC[L
n:roof	5IHWT
n:room	W>;VM
n:rosslare	KNGCc
n:rota	5H>Md
n:round	ZC9LP
n:row	>KXGM
n:rs	WC75S
n:run	M8WNJ
n:runs	6Ka*T
n:régler	hC8;@
n:s	0?gIC
n:sail	G?a;C
n:salary	HX4BX
n:saldo	BEEEd
n:sale	.A&:~
n:same	XM=VH
n:sampl	BI?<f
n:sample	IJHBd
n:sans	YET[2
n:sat	J7"cI
n:saturday	]:1]C
n:save	@IIKb
n:saver	@J]DH
n:saving	IV3<]
n:saw	CL;Gi
n:say	^B>Y6
n:says	D8Z*T
n:scadenza	P=]CC
n:scaffold	BMAKb
n:scan	<E7Qa
n:schedul	X]-/D
n:school	I@"=o
n:scrutineer	:M<l4
n:sdn	IIFFa
n:se	"8V.f
n:seal	>H?UX
n:season	%AMP_
n:seat	9K[9Y
n:seawell	BEAEa
n:second	h;3&H
n:secretary	@FOb?
n:section	@K]Y?
n:security	NL=@c
n:see	DA@2e
n:seed	8CA8i
n:seen	FG9<m
n:seit	6C4=r
n:send	W>9CW
n:senior	9GL?_
n:sent	*B3Ls
n:separately	INLFa
n:sera	7^79W
n:seront	<LGBg
n:serv	:G1<t
n:servic	/?EMg
n:service	*<KIg
n:será	;ITAU
n:session	J81[N
n:set	Z7/3[
n:settl	YC&1a
n:settle	rD456
n:settlement	nFBE4
n:sgd	CKKKb
n:shall	K9_:J
n:shar	<L>aS
n:shed	8LWUW
n:sheet	7IBYe
n:shift	OFQ;W
n:ship	];3<L
n:shoe	;?C_R
n:shop	J<S1a
n:should	>>I*q
n:shout	CLDf9
n:show	ME@7a
n:showroom	HO?Ld
n:shut	=;TMX
n:si	]K;8R
n:sich	=MFd@
n:side	4I8=r
n:sie	Q7KSL
n:sign	9:EGj
n:signature	1<PMX
n:signé	@MC^H
n:since	)B"0~
n:sind	WJ8ZH
n:singapore	>HBcB
n:sit	VM;Ca
n:site	>HGCb
n:sits	=JD8i
n:six	aE=TE
n:skip	?LETa
n:slot	9H<R_
n:small	:J@Ch
n:so	g8CJ@
n:soin	JLGIa
n:soit	iF8U2
n:sold	3E63x
n:solde	?JCFc
n:solicitor	AF>Ae
n:some	BMB=g
n:someth	:N]SE
n:somit	MGdA=
n:son	<KVAY
n:sonntag	AJBAd
n:sorry	[G=?L
n:sort	]K?:Q
n:space	HNgG9
n:spare	9I;9k
n:special	BL?Mf
n:specimen	<><?f
n:spend	2AgDM
n:spent	R@n9-
n:sport	;KCCg
n:spring	]C:CP
n:spätesten	T:aCH
n:staat	5HD@l
n:staff	5I>Pf
n:stairlift	>JVDR
n:stamp	dH7?D
n:stand	@=@/h
n:standard	DIEHb
n:start	C<:Mg
n:statement	>A:Dp
n:station	1IJ[Y
n:stay	%>Y(_
n:sticker	BBR?Z
n:still	a@&YJ
n:stitch	ALHFa
n:stop	A4s":
n:storage	;I:Vg
n:straight	@NJNc
n:street	/A-Tf
n:strike	INAIb
n:student	.E1>x
n:studio	@LJC[
n:study	INcG>
n:su	QPG2T
n:submitt	JD9aO
n:subscription	O]^A4
n:such	UJ>FU
n:sum	gG;@B
n:summary	:EAHh
n:summer	L=.aT
n:summon	?NE^Q
n:sun	6@2aM
n:sunday	a7"SR
n:supper	5C;Pi
n:supply	DMBKd
n:support	<DN>_
n:sur	TZA8D
n:surcharge	eIDG;
n:surgery	VIA:V
n:suspend	9HICb
n:switch	6EaAQ
n:t	AECCa
n:table	KI=8e
n:tablet	=DOaE
n:tag	9E[ER
n:tagen	YJ?EP
n:take	aU=%S
n:talk	7H@?l
n:tank	6D=T^
n:tard	U?IOK
n:tariff	>D[>M
n:tast	8LH?k
n:tax	M;X/O
n:te	c=5.Q
n:tea	KG;A]
n:teacher	BL8ZV
n:team	AL_c3
n:technician	<F<?j
n:telephone	5@<=l
n:tell	%F_f"
n:ten	5FFEh
n:tenancy	7?B;g
n:tenant	5C^RN
n:term	-;IDm
n:termin	4C>=o
n:termina	OBR7R
n:terminat	/<v37
n:terminate	?CmT5
n:terrace	;H?WV
n:test	%;AJl
n:text	@M?N]
n:th	YJ>AQ
n:than	T@ITG
n:thank	?FJCc
n:that	NOPa>
n:that's	qBK.,
n:the	OA=aV
n:their	LE4?d
n:them	;BWYI
n:then	JH54h
n:there	6CV1b
n:they	2>k7?
n:they're	aJ[=A
n:thing	9Naa7
n:third	QJE=V
n:this	WE"Ha
n:those	FE>S^
n:three	f;O9A
n:through	>7g'N
n:thru	26a6M
n:thu	;E7[W
n:thur	KB43c
n:thursday	a;2RL
n:ticket	/B]MO
n:tiendra	HLBHa
n:tiene	3HX?P
n:til	:J_BQ
n:till	R6a@H
n:time	_O:FJ
n:timetable	9E1;r
n:tine	KMGJa
n:title	EJBDd
n:to	B<aMS
n:today	8I<Fm
n:toll	ENIMa
n:tomorrow	RF<;a
n:took	>F:7i
n:top	CZO6V
n:tot	>2OJZ
n:total	Z=7?R
n:tournoi	:F;?h
n:toward	8Ma]?
n:town	XI?:U
n:trade	BGCFb
n:train	EJIAb
n:transaction	RE<>Z
n:transfer	Z6E/S
n:transport	9Z@DW
n:travel	L@T/V
n:treasurer	aG::K
n:trial	2=K=c
n:trip	.B06w
n:trout	NK8?d
n:truck	;G:Bg
n:trust	?L[GO
n:truste	;LFBk
n:try	_<;=L
n:tue	:F<gA
n:tues	dD8]>
n:tuesday	O>)aP
n:turn	AJF9g
n:two	a?W=I
n:typed	ELEAc
n:u	c9NCA
n:uiterlijk	b2EW7
n:uiterste	U9<@Q
n:um	fIB9G
n:und	JE3>f
n:under	9BM:g
n:unihakka	IIFFa
n:unit	2A_GS
n:university	@ITGT
n:unles	aNJCB
n:unpaid	c;-7I
n:uns	5HaY<
n:unser	HIB?c
n:until	<8hJK
n:updat	;CMDa
n:update	bL9BG
n:upto	a@b:8
n:ur	L@X?Q
n:us	M<<]Q
n:usage	DL>Ef
n:use	<7i9N
n:used	*Bc6S
n:using	4Kb<S
n:usted	cFG=I
n:usual	XA@DR
n:utrecht	@E<@f
n:uw	14cRB
n:v	.@3Yc
n:va	9FNYL
n:vacat	7Jg:B
n:vaccination	4@IbO
n:valable	7?W5W
n:vale	>F?WS
n:valentine's	CJEBa
n:valid	19d6O
n:validity	,5k)<
n:validité	<Gg<;
n:valuation	9D8WX
n:value	0E4aX
n:van	I9SGU
n:vehicle	@Ka>H
n:vence	WDk=,
n:vencimiento	_BaB<
n:verliert	GIbI?
n:verloopt	9?b9F
n:vers	:E>VZ
n:versammlung	IOM@d
n:versement	UA?9V
n:versé	=DDCi
n:vertrag	9B_@H
n:vertragsende	9Aa>C
n:view	EJ:Aj
n:vigor	<DL<]
n:village	;G=VX
n:virement	@GGJa
n:visit	D:@Jb
n:void	4?k<>
n:vom	9C=>t
n:von	g=YE7
n:voor	Q:Nb9
n:vor	VG9?V
n:voraussichtlich	:IDJi
n:vos	8J9;o
n:vote	7MD_Q
n:votre	HU*H[
n:voucher	=JSGT
n:vous	O:#aX
n:válida	3AY7R
n:vóór	B.We3
n:w	PD:ZN
n:wage	Q<6<Z
n:wait	dJ3RC
n:walk	FN>Cg
n:wallet	VIF@Y
n:want	g>"GE
n:war	XF@EO
n:ward	8G9@p
n:warehouse	CNIGb
n:warranty	;B_3J
n:was	0D+?~
n:wash	<GX;a
n:water	6H6Bn
n:way	6@;Ap
n:we	RS<KS
n:we'll	RP>VL
n:we're	IDW6X
n:wed	U>0h:
n:wedd	aI8XE
n:wednesday	XA?UK
n:weds	TG>aB
n:week	I3EP^
n:weekend	AK8Hh
n:well	2^a?J
n:went	4A3Du
n:were	LF=Ab
n:what	RH<]G
n:when	[V@DI
n:which	V6AcF
n:whitlock	CLJLa
n:who	ED/T^
n:will	CPR>X
n:wind	;EX?P
n:window	P@=4a
n:windscreen	DLk@5
n:winter	5E4?t
n:wiped	8GaBN
n:wir	HZL/T
n:wird	?QJ0a
n:withdrawal	bD>ID
n:within	UD81Y
n:without	e@+XK
n:won't	7GUA_
n:wordt	Y<2;Z
n:work	+@[MU
n:workshop	KJ=Hc
n:world	CLF@a
n:worm	BE>ZT
n:would	4C-.y
n:writ	4KaV0
n:write	<MBi8
n:written	JAC@^
n:wrote	?MHLa
n:wurde	?G:Hk
n:wurden	@LFBe
n:x	DNJMa
n:xx	NE:H^
n:y	PGZ9I
n:year	G<P-a
n:year's	<LRA]
n:yearly	9FCAg
n:yes	;L:Ig
n:yet	<NT>U
n:you	P>3Fg
n:you'd	=M>;i
n:you'll	"Ea2t
n:you've	RKWX?
n:your	OR?DY
n:yourself	hJD<>
n:yr	9]DCZ
n:zahlbar	a:-0N
n:zahlen	dI>AA
n:zahlung	XE4;T
n:zahlungsziel	g=BB:
n:zaterdag	AHE=e
n:zeitraum	7H7Ey
n:ziehen	[[BD=
n:zone	5IU>b
n:zu	hH=><
n:zur	=C8Y]
n:{x}	RBa3O
n:£	e^41@
n:ª	WH@AQ
n:à	RIaP7
n:échéance	X5S6L
n:été	;;7?n
n:überweisen	?IA@g
n:überweisung	aC71R
n:€	mF"-G
p:!	48;Qs
p:#	eECCY
p:$	xV,+E
p:%	C=J+l
p:;	M</PY
p:?	(2NhU
p:a	>?aOX
p:aan	RGa@@
p:ab	+=TU[
p:abbiamo	ZH87T
p:abc	=KdE?
p:abernathy	aGa<@
p:abgegeben	DLJEa
p:abgerechnet	eJB3@
p:abiodun	QOcJ:
p:ablauf	CN>Be
p:able	ANKbB
p:about	"=QrI
p:abrechnungsstelle	BNKMa
p:abroad	/N]^S
p:abschlag	OK@@Y
p:accept	RB8#l
p:acces	?MG^J
p:accident	AG=Cg
p:account	TK1H]
p:achebe	GJ9Ua
p:acknowledge	INBEa
p:acorn	_JD?J
p:action	?LQ=^
p:activa	JO=Oe
p:active	DLaJE
p:activity	CMJLa
p:add	MC6P[
p:added	X:@<U
p:additional	YZEH>
p:addres	DEZ4W
p:adebayo	HN:Kg
p:adeyemi	ILBOa
p:adjust	<F8_^
p:adjustment	BKGKb
p:admin	aKKBD
p:administrator	CIC:k
p:admission	VG2%d
p:admit	?LXIU
p:admitt	DKDCb
p:adult	FEe:F
p:advance	YE2(W
p:advice	9H=Ho
p:ae	>KV<U
p:aeaf	lMGN4
p:affect	<NCVb
p:afraid	aNE?L
p:afterward	:Ga[=
p:afvalstoffenheff	DMGJa
p:again	S>A_G
p:against	BIa6Q
p:age	3@4Sg
p:agency	ZD]<?
p:agent	6Hg8N
p:agm	aK9PE
p:ago	ENeH:
p:agreement	9@NbO
p:ahead	&@EpL
p:ahoy	>NR@_
p:aid	C?Zg+
p:air	?MaBN
p:aktenzeichen	BMIKa
p:al	WKF4T
p:alarm	=CTa;
p:all	D>+Rj
p:alle	aF@BJ
p:allotment	]J<^K
p:allow	bBaG9
p:allowance	<LbOG
p:almost	44[E]
p:along	2EW6a
p:already	)Fa.q
p:alter	ALMGa
p:alto	DNH?g
p:am	/@QhN
p:amahle	@NHGd
p:amount	O[<NM
p:amt	V@BBO
p:an	/Ib>a
p:and	R<CJ^
p:angekommen	?LZ^=
p:angela	?LQLV
p:angestellt	<MEXR
p:anke	/ANY[
p:anneli	O=bRC
p:annika	4ZDaE
p:anniversary	BIi=<
p:another	U@VCJ
p:answer	RL9K]
p:ante	>JFCd
p:antrag	>KHFf
p:anx	HN<Me
p:any	"@9C~
p:anybody	@KFR[
p:anyone	9LP8c
p:anyth	=MXaD
p:apk	BKV@R
p:appeal	3KB3r
p:appear	QK8SZ
p:apple	EOLKa
p:appli	QGO.[
p:applianc	YM=?a
p:applicant	6GGX]
p:application	N@7[S
p:apply	:J?Pg
p:appointment	KBD3g
p:appreciate	aOMI?
p:approv	1R:On
p:apr	CK6Gj
p:april	Na?AB
p:aprobó	hLHC6
p:apt	@LQJZ
p:area	FLSCa
p:around	;I@dJ
p:arrang	EOeG>
p:arrear	n@26<
p:arreglar	hLHC6
p:arriv	<]HIX
p:arrival	HJAEc
p:arrive	R=Z(R
p:arrivée	BMFEc
p:as	LL'Rc
p:ascensor	[aAA:
p:ash	CNLLa
p:asked	_0LMF
p:asks	COY=X
p:assess	hHDB;
p:assessment	h@+EI
p:assignment	@Lf>>
p:assistance	9MTWQ
p:assur	:KaIE
p:at	G<NeF
p:attend	3H5]a
p:attestation	BI;Fh
p:au	L8HMU
p:auction	BF=6j
p:aucune	;K;Aj
p:auf	NX&JY
p:aunt	UBa8B
p:aus	=XaGB
p:authority	8X>C]
p:auto	^3G1O
p:autodraft	aLFFE
p:autohau	GM=Ld
p:automatic	>q>>2
p:automatically	Sb5CT
p:autopay	A_9FQ
p:autumn	NBM=T
p:aux	CKDHf
p:available	XK_J@
p:avant	6@+hM
p:ave	VI<@[
p:average	BM>Mf
p:avi	GKBHa
p:avis	GZ:AX
p:avoid	2IHbX
p:avon	NH<cF
p:award	"?^:l
p:b	@>YaF
p:baby	=Na^>
p:back	E;&Pj
p:bad	AKW7f
p:badge	JCf5C
p:baggage	eHEG@
p:bags	3_M=W
p:bal	bF@BC
p:balanc	YG;GU
p:balance	H;A4f
p:balcony	7J=Bm
p:ballot	=JCRX
p:band	RK>9]
p:bank	H]-M_
p:bankverbindung	CJ=_G
p:barclay	;LC=f
p:barn	LIfI=
p:basic	AJ9Kk
p:batch	HK;<i
p:battery	Z>OMI
p:bay	MI4;f
p:be	9QKjC
p:beach	FNCDg
p:bear	;D?Af
p:beaten	:Na?M
p:beatrix	KM=h9
p:becom	aL=@N
p:become	<MF@j
p:bee	<>e6>
p:been	A;kDK
p:before	h7G;H
p:begin	]:BDN
p:beginn	?J[aH
p:beginner	aNFFI
p:begun	:O=Hi
p:behind	iF>V;
p:bei	884^_
p:being	CDcOI
p:beitrag	]e;?3
p:beitragsrechnung	FKAEc
p:bell	RLE1]
p:below	^G3NQ
p:beneficiary	=K6Ip
p:benefit	B;6Fr
p:bent	:KAX[
p:berechnen	lH9],
p:bereit	;K@Eh
p:bergsig	BNX4b
p:berlin	HLGKd
p:berth	QJ2Ak
p:bescheid	DI>Ak
p:bescheinigung	EL@Gf
p:best	aLHBE
p:bestätigen	8GI6j
p:betalen	kC@@9
p:betrag	?;0a_
p:betriebskosten	KNDKa
p:beträgt	iL>9<
p:better	;MV@]
p:between	;X7U[
p:bewoner	=I?:m
p:bezahlt	KC;@a
p:bic	@HGHa
p:bicycle	DLY@P
p:bid	eAED@
p:big	DIU3]
p:bij	LD4eB
p:bike	AMNf8
p:bill	pX".I
p:bin	=]DGT
p:bins	GM>Cb
p:binti	HKBCa
p:bird	>L>^N
p:birth	3ER[Q
p:birthday	:IS9a
p:bis	0TNR[
p:biscuit	FE1lS
p:bit	L]B8M
p:bite	lDFH6
p:bitte	?]/UU
p:bleibt	WB>FV
p:block	RE;MZ
p:blood	0BB_[
p:blue	PFf:>
p:board	eZ#LB
p:boat	9K_CQ
p:body	=NMMe
p:boerewor	ANJFc
p:bond	X8ETO
p:bonjour	,@ZYK
p:bonu	2E<Ok
p:book	S8-SZ
p:boot	?OILc
p:born	3CAUa
p:borrow	gM=?>
p:borrower	YN>KN
p:bosh	?IYHK
p:both	YK=TN
p:bought	F>}(&
p:bowl	SHTe2
p:boxe	9KWOQ
p:boxing	GOBOb
p:braai	EL@Md
p:bramble	OMa@;
p:branch	*HWXP
p:brandt	=?Z.V
p:bras	>L?^H
p:breach	CNHEd
p:break	mG^3-
p:breakdown	@M_JG
p:breakfast	=L<^V
p:bridge	c<7?F
p:brigade	BICFc
p:bring	>@<bQ
p:bristol	<JaKN
p:broken	NA?<]
p:bronwen	<LHGh
p:brother	aE<;K
p:brought	JGb;J
p:brow	?MaKJ
p:bs	>MZKM
p:buchbar	HNEGa
p:budget	[a=_5
p:build	?JaHJ
p:builder	aNYI>
p:bundle	>Kaa3
p:bureau	GLD;b
p:burial	jGM@4
p:burn	BOI>f
p:bursary	6L?>m
p:burst	?NMJb
p:bus	[Ca19
p:busines	a=XG>
p:but	x=HI+
p:buy	7D"Ez
p:buyer	1Y:?b
p:by	S;>QW
p:c	?8UNY
p:ca	=@OVZ
p:cable	IN?Cc
p:cactu	JM>Cf
p:cad	aMHME
p:cada	5MICh
p:cadeau	8G[ER
p:cake	<HSE]
p:calendar	3_EOJ
p:callum	>MBDg
p:came	S<aEA
p:camera	@NB=f
p:camille	HMGJa
p:camp	dI?DA
p:can	C;RQT
p:canada	<La?G
p:canal	9KYXF
p:cancel	6FIZY
p:cancell	*7?-~
p:cantine	eNLM;
p:cap	OOJe=
p:capital	[HF;J
p:captain's	OI@AW
p:car	X[<6X
p:card	ACs7C
p:carer	;Kaa:
p:carol	MK7Ub
p:caroline	EN:Og
p:carpet	=L@_V
p:carri	6CS]J
p:carrowbeg	?LLYO
p:carry	fICO=
p:carte	#;iRC
p:case	(@U1s
p:cash	R<@EX
p:cashier	9I;2w
p:casual	AOJOa
p:category	HLdH>
p:cbc	CNKKa
p:cd	PC?Ca
p:ce	;G55q
p:cease	@MATV
p:cellar	8Ld6]
p:center	HL>Ib
p:centre	9GFVZ
p:century	;N^a=
p:ceremony	JNMCb
p:cert	CMd<=
p:certifi	aLI@D
p:certificat	?JSCY
p:certificate	"9aJ]
p:certify	AMFCg
p:challan	7NLKj
p:chang	NY/;^
p:change	C?V7Y
p:chapel	=LCHh
p:charg	_E><S
p:charge	mX,A<
p:checkout	LNCFc
p:cheese	DOFLa
p:chequ	@HGJ^
p:cheque	lY+O,
p:chez	>MQ]D
p:chf	ZFO<J
p:chief	GMEJb
p:child	b><Z=
p:child's	QI=XL
p:children	8IPWU
p:chip	CKeI;
p:choos	<a@JK
p:choose	5K5fQ
p:chose	X_5CE
p:chosen	F_W>E
p:christma	aFE@M
p:church	jI94@
p:chèque	<MJHf
p:ciao	AH[<L
p:circulation	FO@Ie
p:citation	cNH=C
p:city	;H3Cq
p:civic	GM=Id
p:claim	"=3e{
p:claimant	AK:Oc
p:clas	79gY?
p:class	DLa9L
p:clause	GO^7T
p:clean	AF.Vc
p:cleaner	?NJaM
p:clear	e9@>E
p:clearance	ZJR;I
p:clerk	BMCcG
p:client	_EN=G
p:clinic	2CCRZ
p:clos	9;@Za
p:close	fB5-G
p:closure	KNANb
p:club	U3BOT
p:cm	4F;a^
p:co	BSP6[
p:coast	JMDMa
p:coat	OI9=h
p:coche	1Ja9[
p:code	<B"C~
p:cold	[I9a>
p:colin	FOJIa
p:collect	HTK:Z
p:collection	eD=6@
p:college	?FW6[
p:collision	CM9Ll
p:colour	?H@aS
p:com	_E4?L
p:come	cX2LC
p:comme	AL<YU
p:commenc	9M^XH
p:commencement	;HBCg
p:commission	.<K5u
p:common	8^^EB
p:company	?BPDb
p:compensation	2F=Dq
p:complaint	:I;Ih
p:complet	.;S6h
p:complete	?HS>U
p:compte	OI>@c
p:comunidad	aM9AH
p:con	HD]5Q
p:concern	GOHKa
p:concert	[O@RC
p:concession	^E=BL
p:condition	DH;;j
p:confidential	EJ>Fd
p:confirm	(3^Cg
p:confirmation	=H44w
p:congratulation	:H@Rj
p:connection	aJ?GE
p:consent	GIX?S
p:conservancy	fLJC@
p:constaté	bNKJ@
p:consular	ZMA@S
p:contact	8Ka@U
p:continuou	HM;Gd
p:contoso	<NKMg
p:contract	P8i-?
p:contrat	IBi+B
p:contribution	UeO1@
p:cook	FOFGd
p:coolabah	AJFAh
p:copy	=HY7_
p:corn	_K83S
p:corner	Q]=<K
p:corporation	GNANe
p:correction	AKDIa
p:cort	DMCCf
p:cost	tU3B7
p:costume	iJH<8
p:cotisation	kT587
p:cottage	TK]?C
p:could	[>/?[
p:couldn't	aISG<
p:council	Y[9<N
p:count	[L8ZI
p:counter	iD@<@
p:country	9M=Yc
p:county	PD?US
p:coupon	OC*:t
p:coupée	;K@]M
p:course	a=Fa6
p:court	e>=>L
p:courtesy	@ORGY
p:courthouse	DOIc=
p:cover	YPg=9
p:coverage	LGo95
p:cr	+FD3v
p:crane	DNCAf
p:credit	EPJ"g
p:creek	@JB^I
p:cres	BNLOa
p:crew	MOIGa
p:cros	>GaCT
p:cross	AJ?Eh
p:crown	c@2IG
p:cs	>H>Cm
p:cuenta	<MHGb
p:cuota	M5@BZ
p:current	NDR6V
p:currently	@N_Z<
p:curti	GK?Jb
p:custom	GI;:g
p:customer	gA;+U
p:cut	QF;2e
p:cycle	?[UBI
p:d	T@a+G
p:d'activité	7FC]a
p:d'un	:KZ>a
p:da	6GU9_
p:dagteken	EOIIc
p:damage	GLD9c
p:danach	PI[<O
p:dance	]LCX>
p:daniel	C_V:H
p:dann	gI>5D
p:darnell	LN@Kc
p:das	RU0PT
p:dass	IE1>i
p:dat	<IABg
p:data	+BQ?k
p:date	sFP96
p:dated	>EF?l
p:datum	4?+3w
p:daughter	@M<>k
p:day	Q4'Za
p:days	T7aL?
p:dc	pMFC1
p:de	:JLXY
p:deadline	;NAHj
p:dear	-HF[d
p:debit	"~+F=
p:debt	jE1S7
p:dec	EJA>c
p:december	K[K0T
p:declin	_IH8N
p:decorrenza	ENEJa
p:deduct	>Z;@a
p:default	>JaEF
p:del	n/"]2
p:delay	?J?Cf
p:delight	9LBLc
p:delinquent	5FEAp
p:deliver	>EDFe
p:delivery	GI<9c
p:delorme	<L:Ij
p:dem	Y<F]9
p:demand	pG=B4
p:demande	CJ7>k
p:den	=MQA^
p:dental	QDJ9Y
p:denver	INE@d
p:dep	HLA@k
p:depart	IODBd
p:department	:K0Iy
p:departure	eG?;C
p:deposit	d58CK
p:depot	TL>IY
p:der	FG8Oa
p:dermot	?NGdA
p:derrama	Wa?9B
p:des	K<3eJ
p:description	ALMNc
p:deshalb	QD;]H
p:deshkar	ZK<<W
p:designation	AM@Lf
p:desk	M=IYM
p:detail	5FLaT
p:deux	@KDGd
p:development	aKA?L
p:deze	FMD7h
p:dhr	GKBHa
p:did	TG[:I
p:didn't	aJ@N?
p:die	W3KOJ
p:diese	;J;_S
p:diesel	HLX9X
p:different	=MFj6
p:digital	[LK>S
p:dinner	1Fa6^
p:dir	OC;^I
p:direct	/q+PH
p:directly	=MJAg
p:director	8L<a]
p:disc	=LfHC
p:disclosure	FLGKe
p:disdetta	=J@Bd
p:distribute	HOLa@
p:distribution	<LGNe
p:district	JF=UU
p:dit	[F;SC
p:divid	HMC8a
p:dividend	+B<Vl
p:dlamini	>OFKi
p:do	806gX
p:dob	:@f3G
p:doc	BKBKh
p:dock	>O=aG
p:doctor	LG6[W
p:document	I?^U@
p:doe	HJ@@e
p:does	5JTC[
p:doesn't	h@8X1
p:dog	DA]:Q
p:doing	9NU_E
p:dollar	ABV8Z
p:domain	3CV:T
p:don't	i9E@F
p:done	E[Ta?
p:door	2B@Jj
p:dose	+<4Pk
p:dossier	[J;WA
p:dot	VE>=R
p:double	PN@[L
p:dove	>O^JG
p:down	_BD+R
p:dozen	IM6Li
p:dr	B622s
p:draft	c>3YI
p:drain	UJ>;W
p:drainage	]BA?K
p:dram	COLIa
p:draw	EE;3o
p:drawn	KE9XR
p:dres	NH<Jc
p:driv	VHV>H
p:drive	0HLf@
p:drop	^J=;Q
p:drove	WO?JP
p:dry	MKP;Y
p:du	XJ8>]
p:due	aK3BP
p:dues	a@4VF
p:during	Q]P:J
p:duty	tD<45
p:dwayne	@G_ED
p:décembre	WJ?BR
p:día	1I;Pi
p:días	]HX??
p:e	I7K#f
p:early	VH<AT
p:earn	1FVXQ
p:earning	:HALk
p:east	LJ7Jg
p:easter	7JDMd
p:easy	KF9[L
p:eat	<NY;a
p:eb	GNDLb
p:ee	BLGKb
p:eee	AKFFf
p:een	YE85X
p:eens	AK@a@
p:eerste	@G?@e
p:effect	5GJ>i
p:effective	=>n,<
p:eggs	CMF<e
p:ein	U8D1Y
p:eine	D<NEa
p:eingegangen	DL<Dh
p:einkommensteuer	FLCKd
p:either	BK:7n
p:el	d2@9M
p:election	>M>f>
p:electoral	IM?Hc
p:electric	*IREl
p:eleven	=KdSF
p:eligible	6IHEl
p:elm	?J@Bh
p:else	5K^FO
p:emergency	AGJGc
p:emi	FMBEb
p:emil	dFJ7D
p:employ	OL7U[
p:employee	1H)D~
p:employer	-D0g[
p:employer's	GNaFC
p:employment	)CCWj
p:empti	WJ;EW
p:en	Q19I[
p:enclos	O?%Yc
p:encore	XI@CO
p:end	DRf:>
p:ende	<HZZ:
p:ended	BL<Ub
p:endet	ED7Cf
p:ending	:X_RF
p:endorsement	KNdL:
p:ends	d3aE8
p:endur	BIBEg
p:energy	(Z[<a
p:enfant	GM@Mf
p:engineer	XG7UP
p:enjoy	;b5J_
p:enrolment	TK@?[
p:entitlement	TM[8F
p:entro	UG89a
p:entry	WCI1S
p:equipment	ENca:
p:er	T?;OS
p:erhalten	?G0>m
p:erreur	cK<9E
p:error	;J?@g
p:erstattung	9KGFf
p:es	E;6Hi
p:esposito	CJO@X
p:essay	9NJbG
p:essensgeld	aXBJ;
p:essential	aOHN@
p:est	P?+>]
p:estimada	-E[<U
p:estimado	/HZA]
p:estimat	jI;==
p:estimate	WH19_
p:está	OI=AW
p:et	>2VQR
p:etwa	DLJEa
p:eur	kJ"@H
p:euro	aP"-Y
p:even	LF>]H
p:evening	iLCI7
p:event	1JCCg
p:every	1AD?t
p:everybody	<NCaN
p:everyone	1K[H]
p:examin	WMWX7
p:examination	mH70=
p:example	6?]4O
p:exception	?NKBe
p:exces	>HB=i
p:exchange	aK9IG
p:excit	fNFI:
p:executive	GLEKa
p:exemption	;L_KF
p:exigible	OH;:a
p:exp	CK<Gj
p:expect	>KAt(
p:expens	4_=B_
p:expir	X;a&I
p:expiration	BFd@=
p:expire	8L_YB
p:expiry	)1t*9
p:extend	&Ar*F
p:extension	cIA@D
p:extra	^@L:K
p:eye	DLI;j
p:eyes	8F>Sb
p:f	4>V2c
p:facture	]I=CM
p:fahrzeug	EAY>N
p:fail	_MYR;
p:fairbairn	IO=Ne
p:fall	X<<?V
p:fallen	>ZBGS
p:famili	aG0UK
p:familie	RC_>E
p:family	Q<Rf:
p:fancy	7L:T^
p:far	eKR8>
p:fare	HE:[O
p:farm	@Ka<K
p:fast	3Fa@R
p:favorable	=FM>]
p:fd	=MTLW
p:featherstonehaugh	ENFFa
p:feb	iMJ<8
p:february	FE=YX
p:fecha	GEW5S
p:fed	ELCMb
p:federal	<OHIi
p:federation	KO;Nf
p:fee	s6@;>
p:fees	fY"5I
p:feet	CI@c@
p:fehlen	LK@XP
p:fell	_K>II
p:fellside	AJWAa
p:female	LLJHa
p:femi	?LG<g
p:fence	_Ha:=
p:fenland	:CC<l
p:ferreira	4LRI_
p:ferri	MN?Mc
p:fetch	aM?YA
p:fibre	LM@H_
p:field	OJ:a<
p:fiesta	LO?Nc
p:file	PIT3T
p:filed	BNLJa
p:filing	]K>Fa
p:fill	XM6.h
p:fin	dMaF3
p:final	:UJ<b
p:finance	g:?8B
p:financial	COLLa
p:finch	FLV<Q
p:find	WKN?S
p:findet	>H:U]
p:fine	m=8I>
p:fire	.?Y^E
p:firm	QOJ?_
p:first	aD3MQ
p:fish	6F]8[
p:fitnes	<Ic=F
p:fitt	=E*Aq
p:five	VA_,A
p:fix	;MbJE
p:fixed	W@nA/
p:fjord	FNLMa
p:fk	?KHBa
p:flat	Z;[O>
p:flexible	9M:eC
p:flight	C?-Ki
p:flood	:FN5k
p:flower	RLAa@
p:flown	YHcB9
p:flue	RJ>HZ
p:fly	BKCbC
p:follow	L?EQY
p:food	5EZaB
p:for	UJ@LS
p:forgiven	ANFKc
p:form	D79o>
p:fortnight	gKQB8
p:foster	@GT>a
p:found	QJX:Q
p:four	YBP0O
p:fr	AH>^K
p:frau	D?QMU
p:free	2<2?~
p:freeze	O7=9b
p:fresh	:H?[R
p:fri	AA>^K
p:friday	AC4Hk
p:fridge	7ESZM
p:friend	Y9I.Y
p:frist	XKG<N
p:from	0G^L[
p:front	FA@Fd
p:frozen	]LC>L
p:fuel	bI;DP
p:full	N?WAQ
p:fully	2IBYc
p:fund	][4@H
p:funeral	kMGA5
p:furniture	>JCFg
p:further	7K2Uf
p:fällig	>JC@g
p:für	QIQ=P
p:g	PDU<O
p:g'day	=IIaQ
p:gafa	BKBGb
p:galette	;KC=m
p:garage	_DI?M
p:garden	([IYY
p:gas	=EWVK
p:gate	SE5aC
p:gavin	?J@Gi
p:gb	K?LUP
p:geachte	aIC?D
p:geb	GNFEb
p:geboren	@J?Dc
p:geehrte	ECX>Q
p:geehrter	<BW?U
p:geld	GMC?d
p:gemeente	BNF@e
p:gender	DHGAj
p:general	1BQ<j
p:gentile	/CAUa
p:gentle	^O[@:
p:gesamt	b@CAC
p:get	*:L.s
p:gethin	:NVMY
p:gets	eH5EC
p:gett	2I^UL
p:gift	':j*N
p:giro	cHD]8
p:given	I;N]D
p:giving	%_:V_
p:glad	FNO=]
p:glas	?NKHa
p:glass	IN;RW
p:glycin	GM=Jh
p:gmbh	8>=@k
p:go	TS<SM
p:goes	J;5L_
p:going	-Bd)a
p:gold	@L3Em
p:golden	?KEDa
p:gone	H?@2f
p:good	F9fFI
p:got	>EFVZ
p:gov	<K<:j
p:govern	;MILh
p:gr	>LXEZ
p:grade	VIYU=
p:graduation	HMKaA
p:grant	ACP:b
p:grati	5CDR_
p:green	=C_BH
p:gros	;J]G[
p:ground	]J;SE
p:group	aIC@O
p:grove	RLC<a
p:grower	AJLIc
p:grupo	8MD;j
p:gst	aF91W
p:guarante	@MNK^
p:guarantee	BJ]]>
p:guest	;K:Y]
p:gunsten	HI<Ca
p:guten	:HN>a
p:guthaben	%?6Uq
p:gutter	RG<=X
p:gwen	:GJE^
p:gym	aEKJA
p:gültig	3Dl9=
p:h	X;2]G
p:ha	@I=-j
p:haben	FAa(U
p:had	^Wc<4
p:haggi	@NCQ]
p:hale	aK>BM
p:half	n712N
p:hall	J>Li;
p:hallo	MCgB;
p:halv	nLHG2
p:handelsrechnung	HKGKa
p:handl	a?GIF
p:hang	[HV=G
p:hannah	GJ7Bl
p:happen	^_>ID
p:happy	]FWK@
p:harbour	<EROZ
p:hard	?I>;h
p:hart	<OYKP
p:has	OOX2Q
p:hasn't	SLh;7
p:hasta	@D87l
p:hat	4WJOX
p:have	/=QgS
p:haven't	CAlR6
p:having	=L^@S
p:he'll	9MF[R
p:head	mAV53
p:health	.Z_a8
p:hear	7FFYY
p:heard	KKeY4
p:heat	:@^8a
p:hebben	[J6D^
p:hebden	JNW]<
p:hebt	?L;@h
p:hedge	IET<Y
p:heeft	aH65N
p:held	dI/MM
p:hello	3?mh0
p:help	*?[Dc
p:hemo	=K7Dh
p:her	_GP?K
p:here	O@U>T
p:here's	?a[Y<
p:hereby	TOFd8
p:herr	5Ag9E
p:het	d<RV.
p:hi	9NTfH
p:hiermit	4Ga>P
p:high	R_7ZG
p:him	UI81Z
p:hire	W;E?T
p:his	aD7>O
p:history	CM@Gg
p:hiya	IHc<K
p:hoa	iGCR8
p:hobart	<^9Ab
p:hola	/G^<Q
p:hold	a=3PM
p:holder	:A_2J
p:holiday	ZD+ZT
p:home	K@IcH
p:honda	FN5Mm
p:hook	OFB<b
p:hope	>Ab?L
p:hospital	Z^G+H
p:host	9JXHT
p:hotel	5F48x
p:hour	?YEWX
p:hous	YB.BZ
p:house	RTE6V
p:household	U84UT
p:how	FWe<E
p:hr	6J<<m
p:hrs	=^ZGA
p:hull	HKCCc
p:husband's	AOGJb
p:hut	A@;_M
p:huur	YJ;SF
p:huurcontract	?JUCU
p:huésp	@NGNc
p:hx	CMcHD
p:hyde	MN@Kb
p:i	G:cBM
p:i'd	_I=5N
p:i'll	^GV3G
p:i'm	aJAHH
p:i've	^J[Q3
p:iban	@GAEe
p:ice	_MB>Q
p:ich	[=[3@
p:id	5=[[I
p:if	[9,JY
p:ignore	ALGAd
p:ihn	?Z@?T
p:ihnen	%@_KZ
p:ihr	<3Z@_
p:ihre	86aCY
p:ihrem	7IRNY
p:ihren	E?a8S
p:ihrer	;G[<O
p:ik	aF?=C
p:il	G:cCG
p:im	LBa@J
p:immer	ELKCa
p:important	?M@Li
p:importe	Q2:^J
p:impos	^OCY9
p:in	I;CO_
p:inc	=Q7Ck
p:inch	>N=Mj
p:incident	CK>Ih
p:incl	cJ;KK
p:includ	^JN8I
p:income	=C6Tf
p:increase	?M@_M
p:inform	dMZB7
p:information	0@M4i
p:infringement	JLAGb
p:inkl	2eBFK
p:inspect	9FXMN
p:inspection	7FIP[
p:install	5F[=Y
p:installment	MCP9W
p:instalment	~"Q.*
p:instead	/K^UQ
p:instruct	LJ=Hc
p:instruction	<XJAX
p:instrument	@MCLh
p:insur	=H]>P
p:insurance	;>x+;
p:insurer	eIHY7
p:int	3H?Gm
p:interest	K@@:c
p:interim	6JAFk
p:international	LOcM>
p:internet	5=XLa
p:interview	_NGT9
p:interviewer	@NEd@
p:into	SFPe6
p:inv	QE==X
p:investment	BF7Ii
p:invit	8K^ZD
p:invitation	=MY:U
p:invoice	j;%(P
p:ip	BLKNc
p:iqbal	JN=Jh
p:iron	]LB=K
p:ironbark	>MPCa
p:island	AK=Kk
p:issu	c>aE7
p:issue	S=e-D
p:ist	V4OKL
p:it	X:TY?
p:it'll	>KaDN
p:it's	C;am2
p:item	I@;]O
p:its	:A8;x
p:itself	GL;Oc
p:j	3@=4x
p:jaar	SIZ@F
p:jab	9M:<j
p:jahr	dHL@?
p:jahre	<LYER
p:jahresbeitrag	^EB=I
p:jame	?IYHK
p:jan	qGGD1
p:januar	eHGE<
p:january	XZ..P
p:janvier	RFD>T
p:je	:4JMa
p:jean	AMJKc
p:jess	?DLNh
p:job	1G@:t
p:john	4J;Er
p:join	)F8__
p:jona	aLB@R
p:jonna	RM@G[
p:joseph	9F?Ai
p:journey	EJ9Hj
p:julie	LL>Md
p:jullie	8F3^T
p:july	9K9ac
p:june	VJ9<a
p:junior	aH/_?
p:junta	eJC<>
p:juror	DL@]K
p:jury	8J/a]
p:jusqu'au	HCe5?
p:k	G=V-W
p:ka	DK5Jo
p:katz	GKBHa
p:keeper	aND]=
p:kein	Ca^C@
p:keine	;F@Ji
p:kelpie	@J[LI
p:kennel	9HN>c
p:kenneth	INFEb
p:kennzeichen	FKaHC
p:kenteken	HM?Bc
p:kestrel	GKDIb
p:kettl	VMF>W
p:kettle	DOG?g
p:kia	<JBaV
p:kids	=I8a[
p:kind	NGY6Q
p:kindly	B_6LP
p:kit	:KYUT
p:kitchen	FF?+j
p:kl	8Ea:M
p:klaar	1CCXa
p:klantnummer	aM=KG
p:km	bIGZ8
p:know	:FWSR
p:kommt	=IU7U
p:konto	HB6L^
p:kowalchuk	XEV?H
p:kr	]@FAE
p:krijgt	,B7Wf
p:ksh	p=""I
p:kundennummer	<ETBR
p:kw	?L@Al
p:kwabena	COCGc
p:kyc	>KAbN
p:küche	YL[D<
p:kündigen	@LfH9
p:kündigung	0CI0f
p:l	)DJQj
p:l'année	DJB>a
p:la	g52XB
p:label	GKa=C
p:labour	5MaJZ
p:ladi	dHF8A
p:lady	8MLHi
p:lakeshore	ANMOa
p:lakewood	HOFOa
p:lamp	BJ<_O
p:land	^I>WA
p:landline	[L?AV
p:lane	HE9ZV
p:lantern	<JI7m
p:laps	aN:DH
p:laptop	@BA:f
p:large	6E=aW
p:larkspur	EKFJc
p:las	,I2fK
p:last	HObLD
p:lastschrift	JKEBc
p:late	V5.TQ
p:later	-I+Ul
p:latest	5C8Qn
p:law	<JP@_
p:lawn	>D<>k
p:ld	EOIOa
p:le	W/Ae=
p:league	@MIJd
p:leak	UNUU@
p:leanne	HMGHa
p:learn	=LEAi
p:lease	"8h,W
p:least	>LaCM
p:leav	3UZKV
p:leave	A@RaH
p:leclerc	UGd>:
p:lee	FNGIa
p:leed	9KAhB
p:left	5Y{B7
p:legal	<I?@j
p:leider	XIOY9
p:lena	[OaK?
p:lender	RI8=_
p:lens	CLdH=
p:leo	[MH_;
p:les	]?,TI
p:less	G[00j
p:lesson	kB'4D
p:let	jFL-?
p:lets	:MdBD
p:lett	9K[BR
p:letter	W=7RO
p:letting	=K3Fp
p:lettre	CJ;<d
p:levy	h=2-B
p:lhr	FLAd<
p:liable	nM?B4
p:liam	ENJNa
p:library	N?Jg:
p:licence	@6i8F
p:lidl	DIBEa
p:liebe	L]%aC
p:lieber	<;TE^
p:liegt	?AU?Z
p:lieu	LI@WQ
p:life	;CbLI
p:lifetime	IKcE=
p:lift	[<LNG
p:light	7FW<Z
p:like	CdKe8
p:lime	EMBAa
p:limit	[AY3N
p:lindqvist	BJL4d
p:line	>;,Hp
p:ling	BGDGd
p:link	_MDU@
p:lion	AL@ZR
p:lis	EKAd>
p:lisbon	HM<Dd
p:list	)B1id
p:listen	JNFDd
p:litr	aLD@N
p:litre	>M=Fi
p:little	[<(-a
p:ln	<KBEj
p:loan	P19aK
p:local	8H:>o
p:location	AHd@C
p:lock	[ELZ=
p:lodg	=MJdA
p:lodge	COIHd
p:log	>KF<f
p:logement	[M<CN
p:longer	SAaa8
p:look	@BfIG
p:los	>LB^M
p:lose	SM??^
p:lost	WH:DT
p:lot	b@8,U
p:lots	bLG^3
p:love	GFcPA
p:lovely	3KQaI
p:lover	9NGIh
p:low	F:T@Z
p:lowe	BMKJb
p:lower	RD4UU
p:loyer	JD>A^
p:ltd	6Z,<n
p:lucia	ENKNa
p:luck	BML<g
p:lucky	;MCCi
p:lump	:MFFh
p:lunch	LI@L]
p:lund	9BM3d
p:läuft	PIfA6
p:m	<GJYU
p:ma	VJ?GU
p:maand	YEB?N
p:macht	RLC;Y
p:madame	X>S,O
p:mahnung	XL@DQ
p:main	UL7XT
p:maintenance	vB)0;
p:make	CAJ:f
p:making	TM7ZR
p:male	AH8?q
p:malik	FMgD:
p:man	LKO8^
p:management	CLDDg
p:manager	LN;Jf
p:mandat	8Ge@B
p:mani	KN<Jd
p:manoel	DMCCf
p:many	4B;fN
p:maps	VBU]>
p:mar	^E>>J
p:march	b^=F9
p:marco	:I:<k
p:mardi	VJ@:W
p:margaret	G@^9T
p:marisol	CHg=C
p:marital	CE:8g
p:mark	9KYAZ
p:market	EI<X_
p:marlow	@MQaG
p:marriage	SMC@X
p:marta	U?FCW
p:mary	:LG=j
p:masern	HNFHa
p:massage	KNCLa
p:mastercard	aD7CY
p:mat	4I?ac
p:match	YJ=5^
p:mateo	]I2=V
p:material	>E?Cl
p:maternity	0JRT_
p:math	=NFCj
p:matrícula	EMFEa
p:matter	WM7ZI
p:matur	-MXcF
p:maturity	3L]IR
p:maximum	BNL>b
p:may	@;PSU
p:md	FNAHd
p:mdm	TLR9X
p:me	Y=;HU
p:measure	FMAaC
p:medical	=EP@^
p:meet	C?&{1
p:mehr	AK]=V
p:mei	AKCbA
p:member	FT@cM
p:membership	_=g55
p:menb	7K<f>
p:mend	CKFi9
p:mendez	DMCCf
p:menon	NO7Oi
p:merci	9H8aT
p:mes	]H?AJ
p:mess	@KGIb
p:message	AM;Im
p:met	/E;][
p:meter	PZ.AX
p:method	B^3YK
p:mevrouw	6_O<K
p:mick	CNCEc
p:microsoft	NNANa
p:midnight	IH2aL
p:miete	<M=cD
p:mieter	AKGIc
p:mileage	@LBHd
p:milk	ZD@=M
p:mill	bJ:a=
p:millbrook	=JEEk
p:million	2LDEo
p:milner	BOG?d
p:min	lHEF8
p:mini	KNCJa
p:minimum	_0I3L
p:minorée	cNLM<
p:minut	*G??z
p:minute	EOI?g
p:mir	PIG?[
p:mise	HOBMb
p:miss	H<*Jm
p:mistake	]I@LD
p:mit	(BIWb
p:mme	7F^UE
p:mo	@K[CO
p:mobile	Rf^:1
p:mode	aLC<H
p:mois	9L=YX
p:mokoena	eGJBB
p:mon	5A3aV
p:monat	VXM>D
p:monatlich	>LHLd
p:monday	@HO3l
p:money	]@A<P
p:monsieur	BAa0Q
p:montant	QM;DV
p:month	X@L,X
p:month's	WI;<Z
p:moor	cM]>9
p:more	a=a=;
p:morn	.BW_G
p:mortgage	6KRPX
p:moss	>J5Fp
p:most	SK;OT
p:mot	MH@VS
p:mother	EMCCe
p:mother's	KOELa
p:motor	>=b9S
p:mouse	aLIEA
p:move	LIH;m
p:moving	'@_=a
p:mr	&IWXZ
p:mrn	CL=Ci
p:mrs	F=QQV
p:ms	"TDYd
p:mt	GLaGD
p:much	Sf2=H
p:mulhearne	KGc8F
p:mum	8KVfC
p:mumbai	HM8Dl
p:mump	HNFHa
p:museum	LJ_M@
p:music	?KZWE
p:muss	BLFGd
p:must	c?aM3
p:mutual	>]ADO
p:mutuelle	[B16_
p:my	R@>MV
p:möglich	5Ia8T
p:n'a	aI?>E
p:n'est	;IcBI
p:naar	NGXX<
p:nach	aFE:D
p:nachzahlung	V5>BW
p:nair	JNJa@
p:nairobi	@MCRW
p:name	-BOAg
p:national	9Ha?M
p:nd	OU98U
p:ne	HCK9]
p:nearly	O>u31
p:nee	<GGKh
p:need	*<W_W
p:neft	>MH]N
p:neighbour	JH4P[
p:net	MX%)Z
p:netto	/@?Br
p:network	>KR@V
p:neue	BA@Sb
p:neuer	@JDKc
p:neuter	ILQ?a
p:never	eJ]31
p:new	EO"Kn
p:news	+CU]S
p:newsletter	FMAKd
p:nexgen	=Af3C
p:next	>]:aM
p:nf	4:<:l
p:ngozi	@OYMR
p:ni	9A?=i
p:nicht	aT7f1
p:niet	Y:)_D
p:nieuwe	8GBHh
p:night	I@DWS
p:nil	J5@/e
p:nimbusbox	>K^IF
p:nine	HLaU?
p:no	(PeMU
p:nobody	^JX@;
p:noch	];WK8
p:nog	hA]'3
p:non	RH55[
p:none	TH6JX
p:noon	BH6If
p:noreen	SLg?8
p:normal	CJC=h
p:normally	?NGFh
p:northern	:J>aY
p:not	L7Z8Y
p:notary	2J7Um
p:note	XDNa=
p:noth	04K6s
p:notic	3aG2[
p:notice	U;.O_
p:notre	YGa1;
p:nous	;AIcH
p:november	lDE9<
p:novembre	bC:AG
p:now	dLQQ8
p:nowak	KN@^P
p:nr	-?c7T
p:nudge	UNSa9
p:number	Y=a5J
p:numéro	;EoB2
p:nur	3E2Io
p:nursery	cMMAC
p:nächste	CJ@Sa
p:o	T@?9a
p:ob	>I@Gf
p:ochoa	AJ]@I
p:october	_]:>A
p:oe	KNHEc
p:off	F>)-~
p:offen	n>55:
p:offence	KE5T]
p:offer	2FTGf
p:offerte	8IY:T
p:oh	@NIFe
p:ohne	WJP@K
p:oi	:NVMY
p:oil	@EHEg
p:okafor	BIDCc
p:okonjo	:JjH7
p:okoro	?L^=R
p:oktober	IH>B]
p:old	=<L[Y
p:oluwaseun	:NaDI
p:once	WGC/Y
p:online	]G0[A
p:only	C:=,p
p:ons	=LG_K
p:oops	iI=A9
p:op	4;TCf
p:open	S5#ZX
p:operation	aNOM@
p:optician	:JLcA
p:option	MLO?]
p:optional	GE=Ed
p:opzegg	?C,:s
p:or	A?*_a
p:ora	<JBaV
p:order	De"@a
p:original	=HXTR
p:ort	=H7Ar
p:ortega	>MQL]
p:osei	CLEDb
p:other	YB/.^
p:otherwise	>G79q
p:ours	9OY[P
p:outage	FOGFd
p:outside	WH^6@
p:outstand	[<"OR
p:outward	MNc6C
p:overdraft	VI[>H
p:overdue	hE34D
p:overnight	aMHIC
p:overpaid	>]=BZ
p:overstay	AN;Hf
p:owe	e>L=H
p:owed	AJ><h
p:owes	iMGC9
p:owing	b=-6[
p:own	>DK9j
p:owner	iCJ;B
p:ownership	@MBJa
p:oyelaran	FN=Fh
p:p	:KZNO
p:pa	6<v=,
p:paciente	PJ:F[
p:pack	U?b.E
p:package	4L_F[
p:paga	ZE79R
p:page	a?"<Y
p:pago	]a??7
p:paid	a5F1[
p:paiement	P[@=J
p:paint	DNHKa
p:paket	:KFAi
p:panel	9JhC>
p:papadaki	BLHCe
p:paper	gB)U?
p:par	R?Z%O
p:para	aD62L
p:parade	=MaHJ
p:parcel	DE8Ge
p:parent	J="l?
p:parfitt	LL>Md
p:park	"XaIP
p:part	i;Ka*
p:parte	VJD>S
p:parti	?MHHe
p:participat	BIBEg
p:partir	4LB8q
p:pas	^?A0R
p:pass	9-lB?
p:passenger	CADaI
p:passport	<<[GQ
p:passé	DLA=e
p:patience	=OMLd
p:patient	C:4Wd
p:patient's	UC@@T
p:patron	>L;4o
p:paul	BM?If
p:pavilion	JOIf<
p:pax	DLFGh
p:pay	^C"JY
p:payable	G-#_^
p:payer	aB5VB
p:paying	YATX?
p:payment	erC>*
p:paynow	9D8aZ
p:payout	4ECDm
p:payroll	?NB]Z
p:payslip	7KKNi
p:pedi	KN<Jd
p:penalty	SC'RT
p:pennine	:H>Gl
p:pension	?R%4w
p:pensione	DICHa
p:people	YH<WF
p:per	[4LDG
p:perform	6E=aZ
p:performance	LOaNC
p:permanent	MP<Oe
p:permission	EMeK;
p:permit	H9nG7
p:person	HC//q
p:personal	[JC@O
p:pesa	<KF=l
p:pet	Y=L5X
p:peter	=K>:p
p:peugeot	GNDLb
p:phone	NU?UL
p:photo	0GEeD
p:photograph	:KA[Y
p:piano	jFC=B
p:pick	FA2aV
p:pink	aMLG@
p:pinnock	IMILa
p:pizzeria	EN=Cc
p:pk	FNKJa
p:plac	GMB?c
p:place	IEAcH
p:plan	HVdX8
p:plann	TLD>b
p:plate	JFnP1
p:platinum	EMAJd
p:play	6GV;e
p:plaza	JJ=dA
p:pleas	;K:Yd
p:please	F?"gQ
p:pleasure	=J18w
p:pledg	aF<=M
p:plot	bGJS?
p:pls	gKEB=
p:plumber	RLA=a
p:plus	>Y&Hb
p:pm	)>HmK
p:pnr	HNDMa
p:po	eHUD;
p:pocket	hNZ64
p:point	GB[?L
p:policy	HAkF@
p:policyholder	<IHF_
p:poll	:ND[N
p:pool	:E92u
p:por	aC00P
p:port	CMCLe
p:portal	]M@WA
p:portion	YF>4V
p:portrait	bLCN@
p:pos	?LC8t
p:position	?LP?c
p:possession	?LY]A
p:post	A?QaH
p:postpon	HN?Jd
p:pottery	<KPaG
p:pound	mF6N.
p:pounder	?M?Cg
p:pour	h:*B[
p:pp	;HEEl
p:practice	DMBFd
p:practis	HNdV9
p:prairie	>C]AL
p:pre	<K94s
p:premier	6V@?b
p:premis	CKh@<
p:premium	nB[#6
p:prepaid	3=k9@
p:prepar	ULeC:
p:pres	TLC>V
p:prescription	4JbLR
p:present	5HDJb
p:presentation	HPNAa
p:president	CKCHe
p:pressure	=K?[S
p:previou	1CBJx
p:price	:7="u
p:primary	?MCNa
p:prime	CD>WZ
p:principal	6JaYD
p:pringle	@NVNQ
p:print	JA4WY
p:prior	[NK?M
p:private	]MT;J
p:priya	<JOE^
p:prize	NG;>[
p:pro	WJaFB
p:process	.I]EW
p:produc	:KFKj
p:product	<<a9P
p:program	7F7<s
p:programme	BJ?=k
p:proof	=LGaK
p:propane	HMIHb
p:property	_?]8A
p:propos	FJ>XW
p:proprietor	;NcJG
p:protea	T_XJ9
p:protect	>N_II
p:protection	Q?L:U
p:provid	WJ>HV
p:provider	9HbEC
p:provision	gNJK9
p:prämie	;HVH]
p:prélèvement	Y[CA>
p:préstamo	b86e1
p:pt	AGHJd
p:pta	^NFT<
p:pty	GJ@Ga
p:public	3F2Xg
p:pugh	CKMKb
p:pump	6GXaF
p:pune	?O^JQ
p:purchas	;Ja8R
p:purchase	QG2Ba
p:purpose	<J/Dt
p:put	F@MWO
p:pvt	GM:Hg
p:póliza	M<]7L
p:qn	GNDLb
p:qty	GMKCb
p:qualify	?KZLQ
p:quarter	l=21@
p:quarterly	S6^:H
p:que	N=j)>
p:question	3G8Ra
p:questionnaire	FN;bH
p:quick	YHa<;
p:quintero	GN8Mh
p:quiz	9LA<j
p:quot	ALLHe
p:quote	CJ@?f
p:qx	VIX>K
p:r	m^#9D
p:ra	DIB?f
p:rabi	4>GjB
p:rack	EMD:d
p:rahul	FMHKc
p:rais	gMF?>
p:random	<NGXR
p:rappel	_L<W9
p:rate	Q4g0E
p:ratenkauf	<LB=f
p:rather	S^8d2
p:rawcliffe	SEa;F
p:ray	8DJVa
p:raymond	HK]a=
p:rd	dFI<J
p:reach	S;X:N
p:read	CD6Ki
p:reader	5HD9l
p:ready	[X1e+
p:reason	7D.Sg
p:rec'd	cE?AE
p:recall	2I9dW
p:receipt	A@'Tj
p:receiv	K907m
p:reception	ZN>Y<
p:rechnung	L?,7g
p:rechnungsbetrag	kJDH7
p:rechnungsnummer	CICKa
p:recibo	^G@<G
p:recipient	>Mb<E
p:reckon	CF<Ig
p:reconduit	;K]8Q
p:record	8TQNY
p:red	?Ka=S
p:reds	CN@Ff
p:redundancy	MNBJa
p:ref	3CJCh
p:refer	aOHK@
p:reference	X@F=N
p:refill	BLiL7
p:refund	/>-Os
p:refundable	fN??J
p:refuse	aBG[=
p:reg	5G_>L
p:regal	BN?Fh
p:register	?=KTZ
p:registration	]<h/8
p:registry	TMG=]
p:regret	VHB:U
p:regular	RaCG;
p:rehearsal	4J7Fn
p:reimbursement	JLeK=
p:releas	:L@@j
p:release	>M=;h
p:relief	9LGMj
p:remain	c9PP:
p:remainder	>KZa=
p:remboursement	8AEBh
p:remedio	CE9=j
p:remember	9LQaV
p:remind	eNIC>
p:reminder	pDO06
p:remov	8I:Ao
p:removal	>H?Ie
p:renew	_L_'E
p:renewal	c=W0E
p:rent	n;D3?
p:rental	L@a[?
p:reopen	?OM_D
p:repa	nFAF3
p:repaid	bCDFB
p:repair	YA7YR
p:repay	eL<9D
p:repayment	s8972
p:replacement	MH>9_
p:reply	6A=.r
p:report	8F3jP
p:representation	CLNLa
p:representativ	CNHDb
p:republic	BK??f
p:request	L:"Sg
p:requir	@MBCd
p:reserv	jH/a,
p:resident	1C_6V
p:residential	DMC@g
p:resignation	AM4Fm
p:resolv	_KH@F
p:resort	CM@Jd
p:respect	=[JFS
p:respondent	8LFCj
p:rest	M<9[K
p:restart	dM<9G
p:reste	k8f1)
p:retain	CNd:@
p:retir	;LQ^F
p:return	^X@PB
p:revenue	]K=BM
p:review	O@OEZ
p:reward	DK>Ka
p:reçu	WC3;^
p:ridzuan	DKFGd
p:right	G@OKW
p:ring	NI;VR
p:rise	ZJD_=
p:river	9I3:o
p:riverside	KON@[
p:rm	NF==^
p:roam	]:];@
p:rod	@MaDE
p:roll	@DR4^
p:roof	YC?Aa
p:room	S;Ua6
p:root	BNGJb
p:rosalind	EMaDC
p:rota	:MFW[
p:rotten	@MJHc
p:rout	BNBJe
p:rowan	?McIB
p:roy	HMCJd
p:rs	l8><A
p:rue	FH9Ta
p:rule	mDV6/
p:runs	c4AWA
p:rush	DM;=h
p:règlement	>I>>g
p:régler	QIC?U
p:réglé	=K<4o
p:réglée	[J>EL
p:régulariser	GNE;b
p:résidence	]LWK@
p:résiliation	HJ7Dj
p:röteln	HNFHa
p:s	59U@g
p:s'élève	b^KL5
p:sa	FKAIg
p:sacco	:KKFg
p:safe	9J??h
p:safety	4D]RH
p:said	j9Z'8
p:salary	8F2Aq
p:saldo	DG:Bf
p:sale	OB&O^
p:salina	EK<Ff
p:salty	EN:Og
p:same	4ELZa
p:sample	GKN?Y
p:san	WFR]8
p:sander	XG=EU
p:sanz	AL@Gh
p:saoirse	KK>;c
p:sat	T:2LW
p:satisfactory	AM<5o
p:saturday	AD3aZ
p:sauf	bJ42N
p:save	TC13^
p:saving	*EABv
p:say	4GbPL
p:saying	[MI@K
p:says	VA.I[
p:sc	WFO6T
p:scan	XK;ZE
p:schedul	?I7Ya
p:schedule	^UM:F
p:scheme	eH;1E
p:schlussrechnung	QL?EW
p:scholarship	0;KcF
p:schon	>MFYX
p:school	G:3@k
p:schule	BL]<K
p:science	]K>7U
p:scout	]K?[=
p:scrap	<ONNd
p:screen	CMJ>c
p:sdge	aKB@F
p:se	9@OIc
p:sea	>MCZV
p:season	R=g%E
p:seat	P?dHA
p:second	V3<f<
p:secondaire	]LWK@
p:secondary	HMCDf
p:section	VG+4c
p:secure	DM@Fb
p:security	BME?b
p:see	DB<@i
p:seeing	?OCW]
p:seen	4IKZ_
p:sees	@NE]J
p:sehr	;<a7O
p:seit	SFQ8R
p:selangor	9IECk
p:selbstbeteiligung	;IEAl
p:select	;M=>n
p:self	dA:>I
p:sell	6IC1p
p:seller	CMIb>
p:semester	_G[<A
p:semesterbeitrag	UF>FQ
p:send	RAN;X
p:sent	ZV,PK
p:separate	CLHHe
p:september	>MI>f
p:sera	-@=^X
p:serial	=C]@L
p:serv	]I1AU
p:serve	COId?
p:server	9KJLh
p:service	6:YG^
p:session	dJ@1J
p:set	^A"WJ
p:settl	DEX0f
p:settle	QF8Ca
p:settlement	]M@DJ
p:seven	2K[IT
p:sewer	fJ=I:
p:sex	<DO;]
p:señora	ANbJ?
p:sgd	_OC@J
p:shall	DDdGB
p:shar	N?6N]
p:share	S9.JX
p:sharma	HMHLb
p:she	6I7ZZ
p:shed	@JWOU
p:sheet	5G@2t
p:shift	9K9Cp
p:ship	XH=GQ
p:shop	J@WLR
p:short	SE-UU
p:shot	IOZ;P
p:should	G?Oh;
p:show	PA"Hl
p:shown	EL8Ac
p:showroom	ANaBE
p:shri	9I?Hl
p:shut	-KB^a
p:si	^D_40
p:sich	X:9a?
p:side	8KRJ^
p:sie	D4>Bl
p:sig	BKD@h
p:sign	C99kH
p:signature	c@-EN
p:signor	9IG]M
p:silver	7G6Za
p:sim	4F^:X
p:simply	IIIGb
p:since	a>kC/
p:sind	XB4JU
p:singapore	cF;[<
p:single	RaAa>
p:sink	]@7<R
p:siobhan	<L=Lj
p:sir	?]RTM
p:sister	@E99p
p:sit	ENIHa
p:site	=Dj-F
p:siti	HKBCa
p:sitt	[I_9<
p:situé	DNDJb
p:six	UET]?
p:sk	=>e4>
p:ski	Y?WBD
p:skiing	DOCAe
p:slat	HLN?Z
p:sleep	4HW?W
p:slip	V?U:Q
p:slipp	QHR;S
p:slx	JOdL<
p:smallest	^_K;A
p:smith	:LAHk
p:smoke	;KaO<
p:smt	=J7Dl
p:so	FO>TZ
p:society	aFG[:
p:sock	8LEfA
p:sofa	2]<U^
p:software	@M<Ii
p:softwork	HN=Jd
p:soit	RK>VJ
p:sold	*AHZa
p:solicit	AMHc@
p:someone	?KBi8
p:someth	-J;eY
p:somme	PD:UQ
p:son	TBSc:
p:sons	3I8Zf
p:soon	?[]>J
p:sorry	O[%7g
p:sort	LI7=e
p:soup	@NKPa
p:source	INBMa
p:souscrit	AM:Dg
p:spa	:K_CP
p:special	>F2Yj
p:spectacular	JNW]<
p:speed	<KCZ]
p:spend	.E/a^
p:spent	CLdPA
p:split	cA=@D
p:sport	VJXX@
p:spread	o_9W&
p:spring	Y;GPK
p:spätesten	7GBY]
p:squad	iNGC7
p:square	FM<Wa
p:sr	7G5Ct
p:sra	;IMD^
p:st	<WBCd
p:staat	M@QMR
p:stadtwerke	@D>De
p:staff	3aSME
p:stage	XH??R
p:stair	9NaX;
p:stall	dLAG>
p:stamp	JJL4b
p:stand	c8KM?
p:standard	1DX7]
p:start	M7M?Z
p:state	GH6>r
p:statement	]>"5l
p:station	0GK]Q
p:stationnement	XMWa5
p:statt	JG7XT
p:statu	@:T*b
p:stay	[DTa7
p:steht	7K[GW
p:step	TJ=]C
p:sticker	@LaAE
p:still	o?NP+
p:stop	D<=_T
p:stopp	^CC0W
p:storage	YaY54
p:store	LGV;T
p:storytime	COEaA
p:straight	9KD?j
p:strand	DMaHC
p:strata	_JI?F
p:street	@D^SM
p:student	gCCHG
p:studio	]K;BU
p:su	D<J^P
p:sub	WHbF9
p:subject	UHM-b
p:submitt	UL;UM
p:subs	XKY7J
p:subscription	m?a&4
p:succeed	?OYLV
p:successful	ENCDa
p:such	CI;Bf
p:suit	>A>Ya
p:suite	c]@A;
p:summary	8F@Fk
p:summe	aD=DO
p:summer	_BaV8
p:sun	8G5aa
p:sunday	KG2O]
p:super	;EBLm
p:supper	KMI@^
p:supplement	CNLNa
p:supplemental	KMaKA
p:supply	QIB?[
p:support	YKa=@
p:sur	E<E?c
p:sure	GJ>[S
p:surf	=J8Gk
p:surgery	XH6-b
p:survey	7I3Lf
p:susan	CMKMb
p:suspend	UL>aG
p:svwz	:C5?n
p:swap	:MEX_
p:swim	AJU>]
p:swimmer	aNXO9
p:swing	@NG_G
p:switch	1BBQj
p:sydney	?G;Za
p:system	CJH;h
p:szymanski	KLBMa
p:t	2USL[
p:tab	aI99L
p:table	e@+BJ
p:tacitement	8Mg@<
p:tag	1<_.a
p:tage	BJBHb
p:take	O94WX
p:taken	?DdKM
p:taking	<Jb?H
p:talk	:I2Yi
p:tamil	COEaA
p:tan	8E/?y
p:tandartspraktijk	FLAJb
p:tanvi	a?Y9B
p:tap	<@2>l
p:tard	7DB7n
p:tare	:DQ?X
p:tariff	OG67f
p:tarjeta	>I;U]
p:tax	a=8<W
p:taxed	7NHFk
p:taxpayer	>MCKh
p:tb	>KTGW
p:tds	4CGCj
p:te	gA8=G
p:tea	?K<<j
p:teacher	;JA]O
p:team	NFQ8S
p:tel	YK@ET
p:television	FNDIb
p:temporary	FMfH:
p:ten	a4e?4
p:tenancy	GEb@H
p:tenant	:GZRW
p:term	a6Z6E
p:termination	=FXFR
p:terrace	GLW<W
p:terug	.D=<s
p:test	4Aa^A
p:th	^ZCd'
p:than	AWK<a
p:thandeka	ZMeI6
p:thandi	ANCJg
p:thank	4W0Gq
p:that's	P@J"h
p:their	0YaZ<
p:then	.DH4q
p:there	7@9Jo
p:there's	I[SZ@
p:thereafter	=LDId
p:therefore	MLXR@
p:therm	EMIIa
p:thesi	SF?XG
p:thing	:MGW]
p:think	5K=Qh
p:thirty	>OANf
p:this	P=LNU
p:thistle	:_GFR
p:thornbury	DLC<g
p:three	XXi":
p:through	)@^YQ
p:throw	ENBBc
p:thru	9LO=a
p:thu	7G8l8
p:thur	?K7[c
p:thursday	aDHLG
p:tick	aN=BN
p:ticket	>;_>X
p:tidwell	dJW@9
p:tiene	OH9<_
p:tijd	7I_>K
p:till	oA+DP
p:time	JR^R@
p:tin	RGQ3X
p:titl	BIBEg
p:title	6B.-~
p:titre	>KZWF
p:titulaire	HJaHA
p:titular	;Ja>Q
p:to	=ED^]
p:today	_?/SS
p:todmire	<LFHf
p:together	II=3i
p:toll	XPL>J
p:tomato	FNFDa
p:ton	DG=@b
p:too	@Y7YW
p:took	3J[=W
p:top	H;QOS
p:tot	[KF<Q
p:total	cZ"?I
p:tour	PI>aB
p:tout	?J<?g
p:toward	GI=6b
p:towing	FI@Db
p:town	:I9Bp
p:trade	=ITF]
p:traffic	FNJ=g
p:traiga	5IBRc
p:train	2AEP_
p:tran	INJJa
p:transaction	4F25u
p:transfer	6E+Lu
p:transport	aKOH@
p:travaux	]HD?I
p:travel	.?oS=
p:treasurer	MKX0V
p:treat	BE,3j
p:treatment	ALFJi
p:tree	PI@EX
p:trial	aZYY0
p:tried	kGH5@
p:trim	lMIJ4
p:trimestre	iW;>7
p:trip	^=S/J
p:troi	MH?Ba
p:truck	BHl18
p:trust	YDVb4
p:truste	2LDLo
p:try	:FT-k
p:ttc	aT@DB
p:tu	HDC3d
p:tucson	LOCKa
p:tue	6J<VY
p:tuesday	NH3aE
p:tuition	=DQ:e
p:turn	<CO-c
p:tv	J@7aJ
p:tva	SaFF7
p:twice	+HH@u
p:twin	FJ?RX
p:two	<SaDO
p:type	'5dS>
p:tyre	[F5<V
p:tyrecredit	lFEL2
p:u	I6DN[
p:uhr	IA+ZV
p:um	XB1RM
p:un	'?WL^
p:una	aIB>K
p:unable	]JeH4
p:uncle	;EG?a
p:und	GM%=k
p:under	8APPc
p:understand	BE7Bl
p:une	TL<>^
p:union	]Ia??
p:unit	fY//G
p:unles	0H0Tj
p:unpaid	]@/'W
p:unser	6H7Ej
p:unserer	AI;?i
p:unter	:KBOf
p:until	PP<PV
p:unus	<GhH9
p:updat	0H;fV
p:update	9J3]Z
p:upkeep	_MD?E
p:ups	CKa^6
p:upstair	[LD=T
p:ur	YM>b>
p:urn	GLFBb
p:us	NCK)d
p:usd	LA<5Z
p:use	B?,Et
p:used	C;QPT
p:using	HK[?[
p:usual	VI7PW
p:uw	E8;Hf
p:v	?BGL^
p:vacat	EN:Kh
p:vacate	BN>aP
p:vaccination	=BJk7
p:vaccine	6B97w
p:val	AJFBj
p:valable	GMBAb
p:vale	@MHEe
p:valu	7LB=n
p:value	[A7GT
p:van	D59W]
p:vanaf	0KCY[
p:vat	oL#TG
p:vehicl	CMdC>
p:vehicle	;9e1N
p:veos	DKFGf
p:vereinskonto	?aCBE
p:verification	KNFIb
p:verlängerung	CMHIb
p:versement	bIIEF
p:vertrag	<IYOP
p:verwarnungsgeld	jH:?:
p:verwerkt	FMCEa
p:very	(A.[]
p:vet	aMABJ
p:vets	HK@I]
p:vi	bMa86
p:vicarage	>J?Af
p:vice	ELEKb
p:vier	GLCBa
p:villanueva	;N;Gk
p:villier	BMFf=
p:vin	;HfG<
p:visa	G<LUS
p:visit	<Cd5N
p:visitor	EL^c6
p:visser	FM:Mg
p:vo	BMDHd
p:vom	@=L>e
p:von	S7+<a
p:voor	V5P)P
p:vor	cGZ+?
p:vos	-=la(
p:voted	=MHMe
p:voucher	NAb,F
p:vous	=8YGZ
p:vroom	3Ca<O
p:vóór	HMB=d
p:w	=JSPS
p:wage	)@%Wv
p:wait	Y>S<K
p:waiver	cLJJ?
p:walk	>E<cH
p:want	C:N[O
p:war	:J>Qa
p:ward	<JY7a
p:warehouse	FLa@H
p:warm	?LF^F
p:warrant	;I^8L
p:warranty	=Ji><
p:wartet	>La?S
p:wasn't	zKP3%
p:wasser	WE9SN
p:watch	CMeCD
p:water	Z?+%e
p:wattle	KK[]<
p:way	TFR4Q
p:ways	jMBD9
p:we	W=L_@
p:we'd	REeI6
p:we'll	=<>Fn
p:we're	Q<9VS
p:we've	L<N=a
p:wed	PL@c@
p:wednesday	1JH[V
p:weds	JN@aK
p:wee	COLIa
p:week	7[Y^C
p:weekend	LI3]O
p:weekly	PD9TR
p:wegen	@Fa6W
p:wei	>E8Dl
p:welcome	AJ>Za
p:well	+CCNk
p:went	YFA0W
p:werden	9K>aU
p:were	Y^Q)E
p:what	ZXC+R
p:what's	QJO/]
p:when	J7N1a
p:whenever	ENKIa
p:whether	HM@?e
p:which	bAT>B
p:while	0C96r
p:whitby	>H7?l
p:white	EKfM9
p:who	4F/Zk
p:whole	CE-Km
p:whom	HNCNa
p:why	?L74n
p:wick	]ON7a
p:wie	9G@Pe
p:wieder	9LXUI
p:wife	IN?Gd
p:wij	JG9TY
p:will	(TFnL
p:wilt	RG^6F
p:window	eI6DM
p:windscreen	9L[;Z
p:winifr	=KFCh
p:winner	7MFJk
p:winter	LB8*r
p:wir	B7SZN
p:wird	R=)aC
p:wish	=LY7X
p:wit	C@J@]
p:with	9WOQY
p:withdrawal	5I;Qc
p:withdrawn	)K=;{
p:within	DB,_W
p:without	R=ERP
p:witnes	AI@X[
p:wochen	BMCBb
p:wohnung	FLE>b
p:won	7G6Jl
p:won't	a:LCI
p:word	=MFaG
p:work	H;BLa
p:worker	7ER?a
p:world	@KAVS
p:worry	KN@@a
p:worth	0KaUF
p:would	D>JbH
p:wrist	AHQ@Y
p:writ	:JX?T
p:write	RI97a
p:written	BJc1P
p:wrong	5HAJn
p:wrote	^MO<E
p:wurde	<C71q
p:www	<IFCg
p:x	_LE+O
p:xx	IDM?Z
p:y	K5#Nc
p:ya	VIC?N
p:year	N?~J"
p:year's	jF^[%
p:yearly	cIV5>
p:yes	VF20Y
p:yet	aE[7>
p:york	SMK@Y
p:you'd	EZX[?
p:you'll	F8)Ek
p:you're	J5UJU
p:you've	?[rP4
p:your	>Wda<
p:yourself	BK?cB
p:yr	J<>8a
p:yusuf	UMcD=
p:zahlen	F=7ZW
p:zahlung	;I=;l
p:zara	@N]AV
p:zero	aL9;L
p:zone	^:d3:
p:zu	[/>CR
p:zum	GaWT<
p:zur	=H1:t
p:zusätzliche	CLLNb
p:zwei	?MYFU
p:zürich	>@8?g
p:{x}	@=PcQ
p:£	{M''M
p:à	lDJ?>
p:échéance	CMh;5
p:été	ZE3QL
p:über	[<Y5D
p:übergeben	;NHDf
p:überwiesen	?HEWT
p:€	~W""B
p:₹	R?5<Z
p:⏎	=BNTk
p:期	6MIGi
p:第	6MIGi
s:! #	W]?WB
s:! biscuit's	GN;Fi
s:! book	BMGEb
s:! by	]G>@O
s:! can	@M]@P
s:! day	?HR>X
s:! it	DK49f
s:! last	ID+[a
s:! our	IN@^G
s:! we're	aLGc4
s:! your	:JX=X
s:! {x}	DM<Kh
s:! £	aJ;NL
s:! ⏎	8G=[T
s:# $	]9F7O
s:# .	W3R.W
s:# :	M8Pk7
s:# ;	BAGAg
s:# a	M@+4c
s:# after	dA?U<
s:# ahead	@GWOU
s:# all	MGK=X
s:# am	L]b67
s:# ams	GNDFe
s:# and	T>M^G
s:# ante	JKF@[
s:# any	;H7Hi
s:# applicant	INENa
s:# appointment	CIB>i
s:# apr	DL>Le
s:# are	fF?:D
s:# arriv	=KKIc
s:# arrival	@H7=l
s:# arrive	KL7Fg
s:# asked	5OLHk
s:# at	dE1;N
s:# au	IK@C]
s:# auf	MH4<a
s:# auszahlung	:LAEg
s:# autopay	CaJJ@
s:# ave	LHU=Q
s:# b	a@>CY
s:# back	QJ?:W
s:# band	HNBMa
s:# bank	WH=:S
s:# be	aaK-B
s:# before	T@/YL
s:# bezahlt	9E@Kj
s:# bis	:G,ab
s:# bitte	cLF>?
s:# bizdate	GJFHb
s:# bond	iAFD8
s:# book	?LaUD
s:# both	fLLK:
s:# bought	=HLH^
s:# bring	iLFP6
s:# by	g7"*S
s:# c	BIV;U
s:# call	YLA]<
s:# card	=4.7o
s:# cash	kJEX/
s:# change	BLJAe
s:# charg	Y@HGN
s:# charge	n9AH6
s:# check	QJ?D[
s:# chhaya	<NCLf
s:# clear	eMLK;
s:# clos	,F7^b
s:# close	cOLHA
s:# code	aK9D^
s:# collect	2eGHL
s:# com	bNJB@
s:# come	W><7W
s:# commenc	1H]HM
s:# contract	cJI?H
s:# could	@LFW]
s:# coverage	@I]FH
s:# credit	5?gDM
s:# dagteken	HLDIb
s:# date	OJ==c
s:# dated	3IDJo
s:# datum	GKEJb
s:# day	BGK@c
s:# days	)aa9O
s:# de	+FXR^
s:# debit	Wc9=3
s:# delinquent	lG=I4
s:# deliver	CKJHa
s:# depart	GOCLc
s:# deposit	BFA>k
s:# des	aJ=GD
s:# die	ANJMc
s:# direct	@aHEM
s:# discount	mJ:J7
s:# dl	CI>Eg
s:# dose	9;=[U
s:# down	.KaKV
s:# dr	aJGFE
s:# draft	iFEK9
s:# drive	DM@^K
s:# due	a34KG
s:# e	=FLMg
s:# each	bAB=E
s:# effective	5G5Jr
s:# ending	8EaKM
s:# ends	GMiJ9
s:# entry	KNELa
s:# exp	@FqB.
s:# expect	gF>E>
s:# expir	JCa@A
s:# expiration	DJgI9
s:# expiry	?HjH7
s:# f	DKLOa
s:# facture	ELLMa
s:# farmer	aM@EC
s:# fecha	XB<AP
s:# fee	WG?=Q
s:# fees	iMHK7
s:# file	<I>_J
s:# filed	HMHFa
s:# final	nDZI*
s:# finish	DMcA?
s:# first	Va6AC
s:# fixed	>MSJT
s:# floor	?LEcF
s:# for	A>%aX
s:# free	IF2?m
s:# freiburg	DIAEa
s:# friday	ANEHa
s:# from	E@>:j
s:# full	eL=F@
s:# fund	NF[?H
s:# fällig	RG9;Z
s:# für	?K>Hk
s:# gas	GM@La
s:# gift	8GIGk
s:# given	DMC@g
s:# go	Zb75D
s:# goes	IJ:?b
s:# good	/C]CO
s:# guarantee	FMeJ;
s:# gültig	HMcK?
s:# h	?KBEl
s:# half	e=>:D
s:# has	YJP<K
s:# have	WL:8]
s:# head	dF89Q
s:# holiday	EM@Mc
s:# house	fL@H;
s:# i	O?K?Z
s:# i'd	eOIB;
s:# if	_F6LF
s:# in	S=MJP
s:# includ	8NLLi
s:# information	EMBMd
s:# instalment	E2GFa
s:# interest	aI;FL
s:# invoice	fFBI>
s:# ip	CLMOa
s:# is	WBN4R
s:# issu	DI7Km
s:# issue	6KAMq
s:# ist	cC<AC
s:# it	fEQ%F
s:# it'll	W_HF;
s:# it's	fM<EI
s:# je	8GDEj
s:# jusqu'au	dJ>?D
s:# kindly	nEB87
s:# last	X;S8K
s:# late	1@LMq
s:# later	RJ38[
s:# le	jCG??
s:# lease	BKDLb
s:# leave	a;CCM
s:# left	/CbZC
s:# lodg	SIC>Y
s:# m	A8TWQ
s:# march	?MILf
s:# maturity	VGbD7
s:# member	jL?E7
s:# minimum	TNaO<
s:# minut	DLFHa
s:# mise	BMDFe
s:# miss	TG;BT
s:# model	MO=Ne
s:# money	hNG?<
s:# month	WEW=J
s:# mrs	FLAId
s:# must	bK:6L
s:# nanganallur	CKGGd
s:# need	aM?<S
s:# net	S??<V
s:# new	fECFA
s:# next	;W-/h
s:# night	=KEIg
s:# no	?7?1p
s:# not	VHI1S
s:# notice	WH7>U
s:# now	SF@CX
s:# nur	@M@Gc
s:# o	@L?Hg
s:# off	K>"3z
s:# offence	BMENa
s:# offer	BK>Ge
s:# office	?LEFd
s:# on	N9VKQ
s:# online	ENL@_
s:# only	BK8Dh
s:# op	PH=KV
s:# open	OI;A_
s:# or	R^Ne)
s:# ord	HMJJa
s:# order	QX<BP
s:# our	aKIIC
s:# out	fU2F;
s:# outstand	[LE@Q
s:# paid	M>)>b
s:# parade	>LaJI
s:# parte	;LGIe
s:# pass	<IVHT
s:# past	hI<F;
s:# pay	rL06;
s:# payable	a<77K
s:# payment	Lh;8H
s:# per	ABX=V
s:# period	*DnD=
s:# periodo	AMAKj
s:# person	:ICDm
s:# plan	4JY>U
s:# please	mERQ"
s:# pls	fNL==
s:# pm	BMGGc
s:# policy	7J]FL
s:# postmark	gKGE;
s:# premium	AJ;9g
s:# prepaid	=GFJg
s:# price	;LANh
s:# print	>MGKl
s:# prior	cNON=
s:# prélèvement	Q^MM>
s:# put	PJ>c4
s:# quarter	dDCJ@
s:# que	BMI@b
s:# r	k2O@:
s:# rata	bKFF@
s:# rate	lFaI*
s:# rd	aMKNC
s:# reach	8I<=r
s:# read	BLFKh
s:# ready	6]HHZ
s:# rebate	aHKLB
s:# receipt	<LFaF
s:# rechnungszeitraum	KNFKa
s:# registration	aF_H7
s:# renewal	>M]MF
s:# rent	5@[Kd
s:# return	VI3-n
s:# review	@KDAe
s:# road	;J_@M
s:# room	AMFl4
s:# s	KF=Da
s:# sale	IMEMa
s:# sat	?G@YT
s:# saving	GG<Lf
s:# scadenza	S?TFH
s:# schedul	W4?EU
s:# school	CMFHa
s:# seat	9LCLh
s:# send	@MJW]
s:# sent	=MJEf
s:# sera	;[?BZ
s:# settl	aM<>[
s:# settle	pJH?3
s:# si	ZEA_0
s:# since	ANINc
s:# singapore	EMHHd
s:# skonto	dMFL=
s:# so	LGC9_
s:# spätesten	cLLJ?
s:# st	3JPKh
s:# start	aH_A=
s:# statement	@KDJd
s:# statt	BIFHb
s:# still	XLZ@9
s:# stop	UMfI5
s:# street	QF.cH
s:# sunday	GMH=c
s:# sur	Z/=<X
s:# t	<LAKk
s:# take	aL>>G
s:# taken	XD<EV
s:# tax	>K@Fi
s:# tb	=LINe
s:# te	EKDBa
s:# term	LBb7H
s:# terminate	HL=Lc
s:# th	;NMOf
s:# that	AIIcC
s:# the	e^34F
s:# they	>AjD6
s:# this	UAU/N
s:# through	1ICHq
s:# till	WK==Z
s:# to	a997T
s:# total	bC<9I
s:# u	CJCEa
s:# uiterste	H<@F]
s:# until	WF[=B
s:# up	THnD1
s:# update	<JLKd
s:# us	WKE=Q
s:# use	;Ha8U
s:# v	BLEId
s:# valid	.@@<i
s:# van	8>:6i
s:# visa	<EBFl
s:# voucher	RI8<c
s:# vous	=LEFf
s:# want	cHBCF
s:# was	TK>CR
s:# way	YG=CV
s:# we	o50,D
s:# we'd	XLE6S
s:# we'll	5k4VU
s:# we've	CNLNa
s:# wednesday	?O??k
s:# week	NY29T
s:# when	a8:7T
s:# which	Y>24Y
s:# whole	gNCK9
s:# will	?^[<J
s:# wird	2X]EM
s:# with	8F]XT
s:# withdrawal	nG@M3
s:# work	CLbJB
s:# would	ANFEd
s:# yard	JM6Nh
s:# year	aH39Q
s:# you	T>E7Y
s:# you'll	3J[Gg
s:# your	XKG&T
s:# zahlbar	aJ>;D
s:# zu	bI47F
s:# {x}	3GIXa
s:# £	S3Y6O
s:# à	>B,eP
s:# €	Z:7?T
s:# ₹	aNEKF
s:# ⏎	XKS9N
s:$ #	'AXLm
s:$ $	:C=Jo
s:$ .	gPA=B
s:$ :	fEFJ>
s:$ a	RJV:N
s:$ after	aMHLC
s:$ and	PK:]G
s:$ are	ZMH?N
s:$ at	cLFF>
s:$ before	cI<FB
s:$ by	Q>:3a
s:$ cad	ALGMf
s:$ cash	@MMMb
s:$ come	^ZBK8
s:$ cr	;MKEf
s:$ delinquent	bKLO@
s:$ deposit	UMI<Q
s:$ done	aJMN@
s:$ due	;BA;h
s:$ for	K;8>b
s:$ from	W]?N:
s:$ gets	hMEF9
s:$ has	>JA9j
s:$ if	mLJI4
s:$ in	VF8_E
s:$ is	aa?@9
s:$ late	=NONd
s:$ no	cM<CK
s:$ now	aMHIE
s:$ of	UK;JV
s:$ off	>F/Jo
s:$ on	.e)8g
s:$ so	RNL@U
s:$ statement	>OHOf
s:$ that	BONMa
s:$ through	QNB7U
s:$ till	BLIHa
s:$ to	j@@:A
s:$ was	ZI5>P
s:$ will	F_L<N
s:$ within	CLAAa
s:$ you	:LLGf
s:$ your	@MKNe
s:$ ⏎	UO@.Y
s:% %	MNcN=
s:% added	8JEJi
s:% new	?LeLA
s:% on	SKiD7
s:% until	?MQIV
s:% you	aO7EO
s:% your	@LRNU
s:% ⏎	MHACa
s:. #	MHS8W
s:. $	]=2TF
s:. .	><k-E
s:. :	O]8BU
s:. a	7EiFH
s:. account	mI:9I
s:. agm	;LJEg
s:. all	YM??P
s:. am	>IAEg
s:. annual	DNL@f
s:. any	ANEEc
s:. appreciate	]MC8Y
s:. are	SIV1N
s:. arrangement	<ONNd
s:. as	EM<^J
s:. at	OH8XV
s:. avoid	9OKIg
s:. balance	ELKDa
s:. be	Sa+Y=
s:. been	LODIa
s:. before	RE/VO
s:. begin	/GXBZ
s:. bill	IJ8F]
s:. bis	9LU<_
s:. bitte	@J=j9
s:. bitten	dJHC;
s:. book	RMB?_
s:. born	IM?Le
s:. by	S;]LB
s:. call	XL8;a
s:. can't	:IhS4
s:. certificate	GNeB;
s:. check	/D9>s
s:. clean	=KHCe
s:. clear	@OKaF
s:. clos	:J@<k
s:. collect	VK?_;
s:. come	KFY2R
s:. concert	EMG=f
s:. counter	<K<;k
s:. course	NN@Ga
s:. cover	?NfK@
s:. credit	>N^LH
s:. current	CMgH:
s:. date	a@M&L
s:. dated	=JE<l
s:. day	_aN>-
s:. de	dH7<D
s:. dem	ANEKa
s:. den	LDA@]
s:. deposit	1L?jF
s:. die	QA65_
s:. do	gHD<K
s:. dob	JLHGa
s:. done	9H98n
s:. drop	6KCaD
s:. due	Z@=*U
s:. elle	;Y;Ea
s:. en	?J97k
s:. ends	AHhC=
s:. es	FNFEa
s:. exam	PHE:Z
s:. expect	SN@@V
s:. fait	CLCBa
s:. fall	@K^FN
s:. fee	cLEF@
s:. file	KNbK@
s:. final	8GIIg
s:. first	?_I9a
s:. free	@G[<T
s:. from	_B:=I
s:. geboren	EG@Cd
s:. geld	MH>IZ
s:. given	4JIIi
s:. good	<LCFd
s:. got	^MX>>
s:. had	;JCJi
s:. half	KMFDa
s:. has	0LUeE
s:. have	=<TaM
s:. hold	_NAW;
s:. i	]C62Q
s:. in	^H9?S
s:. is	hS5"O
s:. issu	GNJIa
s:. ist	2HXZJ
s:. it	N?_a3
s:. jeevan	<NCLf
s:. join	GOKBd
s:. keep	WEd4;
s:. la	FLECe
s:. landlord	YJ>;V
s:. las	GMEBa
s:. last	Z>QQC
s:. le	a?81I
s:. lease	=EGI]
s:. leave	]F=Z:
s:. lesson	TG=a@
s:. let	NMUZ8
s:. letter	ELGAc
s:. look	TKC9Z
s:. love	dL@>G
s:. mail	CK=:l
s:. make	MCJ-Z
s:. maturity	2KbAJ
s:. may	3IO?d
s:. me	_J<Y7
s:. meet	6IH6n
s:. menu	=MH[L
s:. money	rMD@.
s:. month	]L>NL
s:. more	<MBEg
s:. moved	IN?Gd
s:. must	ZFeC.
s:. name	IPLa?
s:. need	dF+=J
s:. needn't	;MACf
s:. new	0DW8^
s:. next	U2J"]
s:. night	AMGaD
s:. nomination	@NFL]
s:. not	aI+VH
s:. notice	:MADi
s:. now	aMKEJ
s:. of	o>B:F
s:. off	eI>=@
s:. offer	JM@Da
s:. office	@ME7j
s:. old	FM7Ij
s:. on	E:K%a
s:. one	iJCD9
s:. online	TNKc5
s:. only	=M@_T
s:. open	@M<VT
s:. or	RLa<8
s:. order	4a@:L
s:. other	hNHE9
s:. our	_H>VA
s:. out	BF?aP
s:. owe	dND@@
s:. owed	5IDAm
s:. pay	IF@7a
s:. payment	m>:8;
s:. per	YE@EN
s:. period	cI-GQ
s:. policy	HJkB7
s:. present	ALc@D
s:. promotion	EM:Gf
s:. put	cNFP@
s:. r	AKBFd
s:. race	9KGIh
s:. receiv	6LLMk
s:. renewal	aNJJF
s:. replac	BKCGa
s:. result	BNH@d
s:. room	@Mg9@
s:. runs	^MRE>
s:. règlement	fJEJ9
s:. said	qI?I.
s:. says	YNOc2
s:. section	HL=Lc
s:. send	KB5[P
s:. service	5IS;]
s:. set	<KBCe
s:. settle	fODAA
s:. shall	?[@=a
s:. share	WCB@Q
s:. should	2J?Ni
s:. sie	aHL)O
s:. sign	:J9Bl
s:. sind	_M=?Q
s:. start	TH96Z
s:. still	SHM9T
s:. stop	8Faa>
s:. sunday	IJ?A_
s:. swap	RDE9Y
s:. take	cL8Z6
s:. tell	IOCd>
s:. term	@GNBa
s:. th	[Z?@<
s:. that	S]T8F
s:. the	jHJ?A
s:. them	NMb<@
s:. this	RHF;Z
s:. till	9JgC:
s:. time	THa7G
s:. to	WACk1
s:. toward	3LCXa
s:. transfer	dL?:C
s:. trial	BHeJ>
s:. two	fKYJ6
s:. u	FJaV8
s:. until	9MDIj
s:. up	iK13Q
s:. upload	8NAbT
s:. upto	WI8FW
s:. us	OL,m3
s:. use	ENGHa
s:. valid	AL9_W
s:. vertrag	HK/Hn
s:. visit	=N^GU
s:. vous	YFTa3
s:. was	=LXEU
s:. we	[[GR=
s:. we'll	Gh3V@
s:. we're	>LICd
s:. we've	HOC7l
s:. when	bK?BF
s:. who	OMbA>
s:. will	K'X&Y
s:. winter	>MUGZ
s:. wird	@A?Bh
s:. would	KK@_H
s:. year	>LFFd
s:. you	dAPO;
s:. you're	dK=J?
s:. your	T5:J[
s:. £	T>43Z
s:. überweisen	EJIEa
s:. ⏎	?;e:M
s:: #	[J=7Y
s:: $	iZ?E4
s:: %	KH.;g
s:: .	@6^@R
s:: :	6H.2~
s:: a	:GFOa
s:: am	WHnS-
s:: and	3JNWS
s:: are	ANVZ=
s:: at	DK4[S
s:: away	BMHMc
s:: b	@IKB^
s:: be	DK:k3
s:: bill	AL?Kh
s:: blood	EIF=g
s:: by	TBa(F
s:: corporation	NNANa
s:: d	;Hf=A
s:: date	VEO>O
s:: day	>LMDa
s:: days	aCYC/
s:: due	RJ?TM
s:: e	IK?F_
s:: en	9KHGh
s:: eur	bG<DD
s:: euro	aE<=I
s:: example	>LgI:
s:: f	EMDLd
s:: father	BLHKc
s:: fee	UGE>Y
s:: first	kH?H9
s:: for	FMBIg
s:: free	^GL@H
s:: from	bH;FD
s:: head	GNFMa
s:: hrs	9G]_=
s:: in	IN;Jc
s:: instalment	NI@AX
s:: is	WJ2=Z
s:: j	EK>>i
s:: kropp	GMBKc
s:: la	>LdD?
s:: le	]CU]3
s:: left	9D>Jj
s:: lop	<NIOd
s:: m	[J;a?
s:: month	VEJ;S
s:: n	HN@Ic
s:: need	gLE^+
s:: next	QG9J]
s:: of	M:Sd9
s:: off	WM<FQ
s:: office	>NEDf
s:: on	X<SZ=
s:: order	?a]A8
s:: out	=KMJa
s:: p	;G_DH
s:: pay	aI@=E
s:: payment	K6;Ga
s:: pays	eE>;A
s:: pm	@F_BN
s:: president	DLCKf
s:: print	HNLEa
s:: roy	HMGJa
s:: shall	;E<Bi
s:: smith	GMDKa
s:: su	>I_BG
s:: t	@FYCL
s:: tax	aM;?I
s:: term	>JY@S
s:: the	aKFDF
s:: uhr	EN=Ai
s:: until	>KdX9
s:: up	9Ja>K
s:: visit	FNX?N
s:: w	LNALa
s:: week	:JaBF
s:: with	[K=]A
s:: x	kFDK4
s:: year	TGfD9
s:: you	HI><a
s:: {x}	[@j&:
s:: £	n;EH8
s:: €	Ta"FJ
s:: ⏎	D3XXM
s:; #	EHACc
s:; by	XNI^>
s:; is	Ta9CD
s:? by	WJ[I7
s:? can	DN<i6
s:? dan	PDWW6
s:? free	FI>ZO
s:? in	8M@VV
s:? it	6I4fZ
s:? on	GOJIa
s:? sie	@M<d=
s:? statement	MO>Nd
s:? the	BN<eH
s:? us	5KhI0
s:? you	BKV;c
s:a #	D7*Rg
s:a .	T8OaC
s:a ?	@MJTZ
s:a abc	>JXDM
s:a ahead	NEB[@
s:a and	TDV3P
s:a at	ZH3-c
s:a before	_J0?U
s:a bill	YMC=Y
s:a brandt	UI:Aa
s:a by	_HQa&
s:a cheque	4OLj9
s:a date	?L5Ep
s:a deal	AMaHA
s:a del	ALBBc
s:a fee	eKFX:
s:a for	"FH^a
s:a from	=HR/l
s:a in	4KF^X
s:a of	B?Qm@
s:a off	aN>ES
s:a on	2AXQS
s:a one	SJa;E
s:a or	7K]WH
s:a period	cMVA3
s:a plan	eN5]6
s:a so	fOE>>
s:a until	6LP:[
s:a up	<JMUY
s:a will	Z[94L
s:a with	aK9a>
s:a without	<M<bD
s:a xx	]YCK=
s:a year	9Jj7<
s:a you	GNdB>
s:a {x}	:IeE?
s:a ⏎	?@R3b
s:ab cd	CK?Je
s:ab gültig	JOAKa
s:ab €	?G9Kh
s:abbiamo la	<J>=g
s:abc {x}	;HoC4
s:abonará del	=KFGd
s:about .	?MDaK
s:about the	AM@=d
s:abrechnung betriebskosten	KNDKa
s:abrechnungszeitraum bis	FL?Gc
s:abschlag €	DG>H_
s:accept your	MMaM@
s:accept {x}	=OE:g
s:accident used	GIDEa
s:account #	a;2?Y
s:account :	3F;^R
s:account be	bH^<6
s:account date	cNJM=
s:account from	INBKe
s:account later	NNa<6
s:account on	]ZCH8
s:account or	^;DIR
s:account the	k3-9C
s:account to	SK;ZN
s:account your	4a_E=
s:account {x}	^>68U
s:account £	aONOA
s:account ⏎	]U))R
s:acct #	CMIMd
s:ach $	9LMNd
s:achebe ⏎	LLJ<h
s:activity to	;I<De
s:added your	]9?>P
s:added ⏎	@LGKb
s:addres #	aK8CO
s:addres date	>L?Ig
s:adeyemi {x}	KNEKa
s:adjust .	LH<Ke
s:admission :	@MDJc
s:admission guilt	aNHGB
s:admit :	?K=Gh
s:admitt {x}	FMEHa
s:advance #	[L?FL
s:advice ⏎	AMFNc
s:ae se	HL<=l
s:aeaf ⏎	lMGN4
s:after $	5IIHl
s:after :	CM@Ee
s:after on	mI=D9
s:after the	[MbD5
s:after wednesday	CMEIc
s:again {x}	ALH6o
s:agency ⏎	DJaBB
s:agreement agreement	FLGHc
s:agreement as	KNHLa
s:agreement made	DKDIg
s:agreement sign	RM@KU
s:agreement terminate	CM?Mh
s:agreement the	GNbLA
s:agreement to	KOfK:
s:agreement {x}	M?8aG
s:agreement ⏎	VJ<E[
s:all .	aF8:T
s:all :	>OHNc
s:all by	rMB;.
s:all from	;N=Bf
s:all seat	cNJL?
s:all ⏎	6L8Ar
s:allow ⏎	9HG^R
s:am #	1D6Uf
s:am .	-CLSa
s:am und	GNFNb
s:am {x}	]N=DL
s:am ⏎	->cX9
s:amount #	LKF*Z
s:amount $	dMV.:
s:amount :	Ma>8I
s:amount be	?^BBP
s:amount by	eGF9B
s:amount on	G=HI]
s:amount owe	cLCI@
s:amount paid	6MLMj
s:amount pay	dKIL=
s:amount to	CKLFa
s:amount usd	NGL?U
s:amount {x}	ALJOb
s:amount £	BKJGa
s:amount ⏎	fFEG>
s:an #	9G?Ji
s:an .	RFQ@P
s:an by	]JYN>
s:an fee	IJ<@g
s:an is	fME<>
s:an on	2G[:Q
s:an with	^N8Aa
s:and !	IJ4?h
s:and #	WBI'U
s:and $	CJDGc
s:and .	6G[RT
s:and :	M_4-[
s:and a	AK5Cm
s:and after	dNUM9
s:and again	BMI?i
s:and agreement	9M?Hl
s:and are	XJ_5F
s:and as	IMFLa
s:and at	KL__8
s:and back	DLEc<
s:and be	EE7.q
s:and before	<IN/g
s:and bill	gM<G:
s:and by	^F_:9
s:and can	ILX:S
s:and day	SNEa=
s:and due	lJR43
s:and first	jBDK<
s:and hand	7K?@k
s:and in	9La^?
s:and information	LObF>
s:and into	aNEJD
s:and is	aMPF@
s:and it	HF)u4
s:and last	aJbE0
s:and later	hNEC9
s:and like	fME<>
s:and me	6MJgA
s:and noth	@JFKd
s:and notice	HN@Mc
s:and off	RL:BV
s:and on	B<hY>
s:and one	JJ?fE
s:and other	aMKFC
s:and return	GOKAb
s:and runs	GMdG?
s:and short	TNE?_
s:and should	:N>@j
s:and show	FOGJa
s:and that	IOdD@
s:and the	EB.Fi
s:and this	WOE]=
s:and to	MIf9H
s:and two	AM:Bm
s:and until	MLq8+
s:and up	cK:9P
s:and us	@NKaL
s:and you	0ab8H
s:and your	8JM3i
s:and {x}	cM>EO
s:and £	>NHJd
s:and ⏎	R5HcC
s:andheri mumbai	IL;Gi
s:andrea ⏎	DLCJc
s:angebot bis	?I9@f
s:angela ⏎	?LQLV
s:annual #	FJELe
s:annual :	@NF]I
s:annual cover	DKaGF
s:annual for	^MTJ;
s:annual is	@LN]G
s:annual meet	9I>YV
s:annual notice	BNDMe
s:annual statement	GJ=Ef
s:annual to	TKD:]
s:annual ⏎	@HPFa
s:another .	<IY;Q
s:another on	VK:HT
s:ante {x}	6HG_P
s:any .	KNaG@
s:any after	1HW8^
s:any between	?NJ@f
s:any by	PJ6d6
s:any in	WK6OR
s:any on	YOaK>
s:any or	=LD>h
s:any to	<OFCf
s:any until	JLS]=
s:any up	gJ0CN
s:any you've	@M]UD
s:appli your	BK;Ii
s:application #	@IBIf
s:appointment {x}	HOGHa
s:approv #	0GBEp
s:approv ⏎	U?=WP
s:apr #	=G>Ag
s:apt ⏎	IN>Kf
s:are !	AM>@j
s:are #	ZK>8Q
s:are .	dA^%>
s:are at	5LA[a
s:are be	5L?Xh
s:are by	NLB<Z
s:are days	fLCF=
s:are fit	JOcK>
s:are for	]E0-Y
s:are from	RJ5ZJ
s:are in	^L>DL
s:are on	REhR:
s:are out	LGV=N
s:are returnable	HNGCc
s:are the	:JGEj
s:are through	GN=Kc
s:are till	VNgE8
s:are to	NAa.P
s:are until	ZGG+U
s:are up	PL[W7
s:are us	EN9:h
s:are with	8KA>h
s:are your	QL[V8
s:arrangement pay	<ONNd
s:arrear #	i9FH<
s:arriv #	LN;Ai
s:arriv {x}	6FT8d
s:arrive :	@M7Cn
s:arrive échéance	=IXEP
s:as .	FG=ZN
s:as :	aL<CH
s:as and	ZM^I:
s:as as	:bi>+
s:as like	GbQI9
s:as this	IMFLa
s:as with	W^?MB
s:as {x}	HK<Fl
s:as ⏎	ZLF?S
s:ask a	RL@g3
s:ask it	TMF@T
s:ask to	SMZW0
s:asked by	BNGBc
s:asking to	CN?Ea
s:asking £	eMMK=
s:assessment #	aMGNC
s:assessment {x}	cKCBE
s:assessment ⏎	@KJCd
s:at #	V>V#O
s:at %	aHV>B
s:at .	?B4^Y
s:at :	WFh57
s:at addres	AK^?N
s:at am	WHO4O
s:at and	CNDAd
s:at back	>MHXT
s:at bank	TNIa8
s:at branch	ZMFV@
s:at christma	9LIJh
s:at corn	DNKJb
s:at cottage	CODLd
s:at counter	dLPX-
s:at desk	MF56f
s:at end	ZJW<G
s:at is	LN8Fe
s:at latest	aG=LE
s:at of	JJaa;
s:at office	2LaXG
s:at on	B?R"^
s:at open	ULD;T
s:at post	[L?ZC
s:at price	IK:=b
s:at request	BLCKe
s:at street	AM?^I
s:at ⏎	dAN-D
s:attend #	ENBBe
s:attend crown	DN;YR
s:au .	@NA=f
s:au tard	S>GJQ
s:auf konto	:GB>g
s:aunt ⏎	[DaA=
s:author with	ILF;f
s:auto ⏎	:F^CJ
s:automatic up	;a7IN
s:automatically your	6;<Kn
s:autopay for	:WQIU
s:autumn £	aEMMB
s:avant {x}	GJF@_
s:avi ⏎	INDLb
s:avis contravention	BMJLb
s:avise del	=LBf:
s:award on	dKZJ1
s:b #	]AX1C
s:b .	FM=_D
s:b on	P@:]L
s:b ⏎	4HWAU
s:baby due	8ICS^
s:back .	EM?XR
s:back our	?Ob;D
s:back the	3HQcI
s:back this	aJDAB
s:back us	<OC[M
s:back you	KGZ9U
s:back your	>E/Nh
s:back {x}	?KLCc
s:back ⏎	AJ6=m
s:badge :	ZH=GS
s:badge ⏎	JN>Kf
s:balance #	H&TNX
s:balance :	ZL[M=
s:balance by	bOMGC
s:balance due	[KK>I
s:balance of	FMJOa
s:balance {x}	?GHFe
s:balance £	UEZ7J
s:balance ⏎	V>)Aj
s:band ⏎	HNBMa
s:bank #	:JC^W
s:bank .	U]@Y7
s:bank account	AMNJa
s:bank be	S<6aK
s:bank by	AA?_X
s:bank no	eJCD=
s:bank on	P[?EF
s:bank or	a9BGN
s:bank the	=LZMS
s:bank ⏎	7J==p
s:barcode the	8NILj
s:based your	KN@Ka
s:bd #	NO<Oe
s:be #	;eS@B
s:be $	NN@_E
s:be .	JEC6c
s:be :	SC4?_
s:be ;	>LaMB
s:be after	?C]7T
s:be along	YMI<N
s:be and	1Jr08
s:be as	fMTA8
s:be at	_@V%D
s:be automatically	8<6Gs
s:be away	@FAHc
s:be back	YK;]A
s:be before	>=YNS
s:be by	G-^TK
s:be deduct	O]LN>
s:be for	Q/AaP
s:be from	sCB;@
s:be in	a97e;
s:be no	^MG@H
s:be of	6DQ:]
s:be on	ST47^
s:be once	ZMcC6
s:be online	NLJ;^
s:be our	pME?2
s:be out	5a4Fc
s:be over	VI;aK
s:be that	@LF>a
s:be the	Q8;XQ
s:be through	fE9F?
s:be twelve	IN;Od
s:be until	aCL_6
s:be up	ZFaT9
s:be us	ZF43W
s:be with	I@]SH
s:be within	_M?Y9
s:be you	-GT8l
s:be your	1@P3o
s:be {x}	CL=Pa
s:be ⏎	4]THX
s:becom on	ZK@MV
s:been .	8=a1X
s:been at	cMS:=
s:been by	SIL6U
s:been for	GFcVC
s:been in	YM=WG
s:been on	aKOBB
s:been out	<N>Mk
s:been since	8K]?L
s:been the	SN>Ca
s:been to	BF:Tb
s:been up	@N]CJ
s:been with	ANFLc
s:before $	]IH?H
s:before .	FA7Dd
s:before :	9I9Ak
s:before agm	aJ>TB
s:before and	?NV_?
s:before day	bNa?5
s:before leave	VJ]?A
s:before on	PC=WR
s:before pm	bMGY6
s:before ⏎	KG[<K
s:begin .	aJ=_5
s:beginn $	@MOPa
s:bei bis	SE9FQ
s:being .	7KRCa
s:being by	EI?Ca
s:being for	5LVK_
s:being on	aKcJ8
s:benefit #	1DFIr
s:berth #	bG7BK
s:beschreibung teilzahlung	>CABb
s:beste de	8^N>M
s:beste ⏎	5F,eJ
s:betrag #	a@IHC
s:betriebskosten zeitraum	KNDKa
s:between and	MI66j
s:bien votre	EI>Gd
s:big on	EOG>e
s:bill #	U=:TP
s:bill $	aaDK5
s:bill :	LG*Ao
s:bill for	CMCMf
s:bill from	LOENa
s:bill invoice	?LLNa
s:bill make	8NILj
s:bill ready	:MCMf
s:bill rs	cKGF@
s:bill the	aK@LH
s:bill your	e=3EL
s:bill {x}	a7V9F
s:bill £	J9ABa
s:bill ⏎	<IFY_
s:bird €	>NKKd
s:birth {x}	GM5Hn
s:birth ⏎	KNFKa
s:bis #	XG;CS
s:bis {x}	5H9Ya
s:bite :	gJIL;
s:bitte sie	QA,k2
s:bitte zum	aJ@S8
s:block will	=JL@a
s:boiler {x}	HNJa?
s:bond #	5JV[T
s:bond $	CMG@f
s:bond on	:KNYW
s:book #	8LaQM
s:book .	?L:aQ
s:book :	=LDJi
s:book for	HM>Ie
s:book free	DO?>g
s:book from	CODg:
s:book in	=N8ad
s:book is	RME@Y
s:book midnight	ELFFa
s:book the	TMD0^
s:book {x}	YD6NP
s:book ⏎	RI:aE
s:born {x}	DK?Bi
s:born ⏎	;E6ZU
s:bought ⏎	SHg>6
s:box ⏎	JNa@I
s:braai r	BL@Le
s:brandt .	AMINb
s:brandt ⏎	@G^AI
s:bring account	lNDF5
s:bring on	8KD^Q
s:bristol #	>LWKP
s:bs #	>LWKP
s:buchen am	cFIM<
s:bundle ⏎	CL]a4
s:busines $	BKLNd
s:busines ⏎	a?>IM
s:but do	eNJD=
s:buy pay	?M?Lf
s:by #	TE9=W
s:by $	bAKJ@
s:by .	3<GLj
s:by :	WH77X
s:by ;	QKB3]
s:by ?	8NLBi
s:by am	5ISh:
s:by bank	MI?;e
s:by before	WMB=R
s:by by	rMDA/
s:by company	BNKMa
s:by council	FLDEa
s:by debit	,aD8U
s:by eve	WMG:P
s:by in	]LG:J
s:by month	jMBI7
s:by no	hNK<<
s:by of	XI6CR
s:by on	?6NCg
s:by or	[D;HK
s:by parti	BNHIa
s:by please	;LIDg
s:by pm	XJ2^<
s:by registry	VLI<W
s:by so	7MJGh
s:by term	aLG>L
s:by the	eOKA<
s:by to	eMJC>
s:by transfer	8I>Bk
s:by until	MMC=^
s:by you	bN:_;
s:by your	>KaXC
s:by {x}	NDL,[
s:by ⏎	S:>:a
s:c #	bPD7A
s:c date	FOFJc
s:c the	@ODKg
s:c ⏎	=K<]Q
s:ca #	>GRKY
s:cad :	CMKNc
s:call #	PLa=D
s:call .	<LECe
s:call before	>N:Ma
s:call by	6NGa[
s:call it	aJ<>M
s:call the	gJXB3
s:calle #	>NYGL
s:came on	(I>C}
s:camille ⏎	HMGJa
s:can be	8JLUR
s:can collect	TIF=[
s:can exercis	>NDMd
s:can from	9NIEm
s:can get	bMD>L
s:can have	lNF?5
s:can off	^O>BN
s:can on	:LX<^
s:can paid	jM9J8
s:can put	7NZ]A
s:can seen	CLECb
s:can send	_NG>G
s:can spent	?NRBU
s:can the	MIJ0^
s:can this	7LD_L
s:can until	>N;[P
s:can used	+AT5a
s:can without	9MRL]
s:can you	7L]BP
s:can your	ZH=CV
s:can't it	CM=ZX
s:can't them	@MJ>_
s:cancel #	9JMDa
s:cancell direct	S:HH^
s:cannot this	aOMI?
s:car ⏎	CG8Ih
s:card #	AWX9O
s:card .	VM]B<
s:card :	DIlI4
s:card be	]^LG8
s:card by	1C:[e
s:card card	MN;La
s:card file	WaAJ>
s:card is	_I>IK
s:card no	aNa?>
s:card on	eA:DI
s:card paid	@NQH[
s:card three	?OFOc
s:card to	AM]:U
s:card until	MNfM9
s:card you	OLgA:
s:card {x}	=DU8_
s:card ⏎	?M]HJ
s:cargará su	WW<DF
s:carol candlelight	EL?<g
s:cash #	FGBCc
s:cash card	^J@=M
s:cash no	GNGMa
s:cash on	>L@Dd
s:cash receipt	DKGHc
s:cashier date	INIIa
s:cease be	<KlE5
s:cease have	FMaDE
s:certificate #	=Ga=J
s:certificate .	@JZDM
s:certificate be	>L]X>
s:certificate in	MNbL=
s:certificate valid	IMeF?
s:certificate your	@HqB2
s:certify the	?LZEV
s:chang #	BL<aW
s:chang on	MOE>h
s:change #	0G?5y
s:change you	[M=TQ
s:change your	CM?[Z
s:charg #	Fd=>G
s:charg :	0HF<s
s:charg by	fKOM;
s:charg credit	gOPO:
s:charg on	aa=K;
s:charg the	.D=Fr
s:charg your	._U@M
s:charg {x}	X><EY
s:charg ⏎	^8-[E
s:charge #	Ld78H
s:charge .	EL@Da
s:charge card	/dEKO
s:charge for	DOGBd
s:charge paid	aJFHF
s:charge to	DO^Q;
s:charge £	c;FLF
s:charge ⏎	ZJ;DX
s:check #	6GFLp
s:check :	UIcG;
s:check be	9IAGj
s:check is	@B1cU
s:check on	6a7JW
s:check room	EKFHa
s:check the	NLF:[
s:check {x}	eG19W
s:cheque .	=NDLg
s:cheque {x}	cLEL=
s:chf ⏎	XK?CP
s:chief officer	FMFKa
s:chk guest	JMIGa
s:choose new	?IMf9
s:chp ⏎	AKFGc
s:christma on	<MIYZ
s:circulation {x}	HOBMb
s:claim #	3C5Az
s:claim .	MO@Na
s:claim :	EJP@Z
s:claim the	;LFBf
s:claim your	:@M_M
s:claim {x}	FEGCg
s:clas :	7Mf?D
s:class {x}	BNKFc
s:clear #	^J;BO
s:clear by	uJ=:0
s:clear {x}	8NHLk
s:client #	XM<MS
s:clos #	QI66h
s:clos :	:J4^S
s:clos book	wK98*
s:clos for	QG@_>
s:clos on	1K[IT
s:clos the	^KF?G
s:clos {x}	9K8^h
s:close busines	REO>P
s:club the	OL@CW
s:co #	]<W=H
s:coburg #	=OHOe
s:code #	1E(2~
s:code ⏎	^K<Ia
s:collect by	;X@aN
s:collect on	Y]GD<
s:collect you	7G?]W
s:collection for	<ABHh
s:columbu corporation	CECDa
s:com #	]LA@J
s:come $	dOLF>
s:come .	INBFd
s:come a	6HaYD
s:come an	<IRAV
s:come by	MKI>[
s:come its	3F_8H
s:come of	Oe;F:
s:come on	R<M0U
s:come see	COHLa
s:come the	EBg-G
s:come thursday	aK:=I
s:come to	VMa@B
s:come you	fNCF:
s:come your	aD4?K
s:come {x}	OL?ZK
s:come £	:JMIh
s:commenc ending	INfO9
s:commenc {x}	?LjL7
s:company the	<LBFg
s:compensation #	2KDFn
s:concert the	@IK7j
s:confirm the	;MJGd
s:confirm ⏎	:CAIk
s:connection is	aK?LD
s:consent the	BI@Bf
s:content be	ANMNa
s:contract #	=JjH8
s:contract :	ELiM7
s:contract date	=EaGD
s:contract due	fL<@=
s:contract the	DK@Ka
s:contract to	^M;aE
s:contract your	?LmJ3
s:contract {x}	KO8Mi
s:contrat #	INELb
s:contrat n	BL3Jk
s:contribution #	aaBE0
s:copy the	AOF<h
s:copy your	CNY_<
s:corner ⏎	IMGCc
s:corporation service	NNANa
s:cost #	S=M4S
s:cost .	[A@YE
s:could be	EMCHc
s:could have	DLF@b
s:could it	dM=<I
s:could on	7LELi
s:count receiv	XLLZ:
s:coupon that	fOIG:
s:course on	GOBJb
s:court its	<NMJf
s:cover #	B^eM6
s:cover :	AIj=;
s:cover bill	=MGJc
s:cover the	aL^E;
s:cover this	=M^LJ
s:cover to	8Lj?;
s:cover was	EO<Ng
s:cover your	6IaDJ
s:cover {x}	@LQES
s:coverage :	<E[DK
s:coverage section	LObF>
s:cr #	;LJ=f
s:credit #	A<:El
s:credit .	aJXF<
s:credit of	IOELa
s:credit on	QK9LX
s:credit the	gODB<
s:credit you	DMDHa
s:credit your	3@BGt
s:credit ⏎	>H>Ik
s:crouch mrs	JM>Lg
s:cs date	AKDIh
s:cs ⏎	@J@Di
s:current :	>KVLW
s:current due	fMON;
s:current ends	LNiH7
s:customer #	eL[>5
s:customer .	aN>MD
s:customer :	<M9Ko
s:customer for	AOLOa
s:cut and	[J4<c
s:cut on	BM>Jd
s:d #	?KJ7c
s:d b	?J-Ar
s:d pringle	IM@Ld
s:d shall	HL=Lc
s:d ⏎	9FP?Z
s:d'expiration de	@HDCa
s:da entro	_H9=L
s:dagteken ⏎	EOIIc
s:daily #	DK>Je
s:das #	0_7BZ
s:das von	;NNNe
s:das wird	AEDJd
s:data :	FL;Jb
s:data of	CC<Dc
s:date #	K?^8K
s:date .	WI=IP
s:date :	]AR*M
s:date amount	2GILn
s:date birth	BJ7Eu
s:date commencement	AL2Jp
s:date de	aJDIA
s:date discharge	BMFLb
s:date délivrance	BGBEa
s:date examination	FNEHd
s:date expiration	<GUCP
s:date expiry	6B~A#
s:date fine	cNKM>
s:date hire	GNBLe
s:date issue	XA><[
s:date loss	GMEMa
s:date maturity	7JWFQ
s:date naissance	IMGKa
s:date offence	?MEMc
s:date on	DNGMa
s:date paid	gNF?:
s:date payment	gA@H=
s:date registration	<M2Lr
s:date service	AM8Jq
s:date statement	DLJLc
s:date this	IJaAC
s:date time	@LDCk
s:date to	;I:Al
s:date your	;L@Cl
s:date {x}	ZAb:?
s:date ⏎	rNS>/
s:dated .	DK=Ci
s:dated for	fNNU7
s:dated of	HMDKe
s:datum toelat	GLBDd
s:day .	7J3:u
s:day :	=K2Ct
s:day a	@N:dF
s:day day	AGE;f
s:day fri	HKL=c
s:day payment	LC;>^
s:day saturday	FOJ;f
s:day the	aA?2R
s:day to	YM>AV
s:day travel	=KaHF
s:day us	:JFTa
s:day we	?OHaE
s:day which	GL<[N
s:day work	@MXFO
s:day {x}	4J?S^
s:day ⏎	KDHEa
s:days #	8KXIW
s:days .	?Id7D
s:days :	aN]K7
s:days grace	cHIC7
s:days it	>OKIc
s:days out	aL8HG
s:days pay	^MD]3
s:days so	gNHN:
s:days that	eKN>:
s:days the	3L^?Y
s:days this	jLCH7
s:days to	fOKL>
s:days you	QLVT8
s:days your	MK=[P
s:days {x}	aE.;O
s:dc aeaf	nLFK2
s:de #	XCL^>
s:de %	TM8HY
s:de :	JMaLC
s:de avant	KK7QU
s:de calle	<MbGA
s:de de	4LAcS
s:de est	;GaRJ
s:de faire	aKHE@
s:de le	aHZ4;
s:de n	?JU:Z
s:de op	3Ia?M
s:de van	F;DeE
s:de €	IM+1d
s:de ⏎	GWA&^
s:deal on	AKcL@
s:dear and	<HG^M
s:dear bill	AOLOa
s:dear of	>MR?_
s:dear parfitt	LL>Md
s:dear the	=K;Bj
s:dear your	8EpG6
s:dear ⏎	*F:Sh
s:debit #	KeJJ8
s:debit :	VZHa9
s:debit date	?bFKB
s:debit runs	6aTBF
s:debit the	[dFH5
s:debit your	IdE>C
s:debit £	FAIMb
s:debit ⏎	0p8@6
s:december .	DNKKa
s:december ⏎	CIX;W
s:declaration your	NO?Nc
s:declaration {x}	NOcM=
s:decorrenza ⏎	ENEJa
s:deduct your	_dBL-
s:deduction the	LM?<a
s:del .	0F5Rd
s:del :	a=;>I
s:del al	RG8^E
s:deliver your	GLJDa
s:delivery #	BJANd
s:delivery of	?OMMa
s:den .	SH=>X
s:den am	@aHHF
s:den ihrer	KL<Je
s:depart :	GOCKc
s:deposit #	T=HYH
s:deposit $	[@A:O
s:deposit :	HE0;g
s:deposit be	<JD>h
s:deposit the	fNEB?
s:deposit {x}	?MC_J
s:deposit £	FHB>_
s:deposit ⏎	fJAC>
s:der am	YX=c6
s:der ist	kG;B5
s:der kommt	<A74m
s:der vom	@L9Ai
s:der von	bIFHB
s:der wird	0aHJL
s:der wurde	EHCAa
s:der ⏎	IMIIa
s:dermot lovely	JOJe;
s:des date	jNJK7
s:des de	SLI?U
s:des le	;LG?i
s:des ⏎	GJ=Ci
s:detail date	KNELa
s:detail in	ELIIc
s:detail on	eJ?A?
s:detail period	LOENa
s:detail ⏎	FMBIa
s:die #	G=IMd
s:die am	?<7Sd
s:die ihre	GMeI<
s:die ist	TF^8A
s:die vom	FM8Fj
s:die über	@OKNc
s:diese bis	SJ9XL
s:difference #	RJD@S
s:direct .	V@EC[
s:direct :	6TMJY
s:direct by	AGIaK
s:direct of	7=JLo
s:direct on	4WBZT
s:direct ⏎	V^LI5
s:discharge :	8J?Ej
s:dividend #	:NKFg
s:dividend ⏎	CJKLa
s:do .	GL>ZU
s:do before	QK9a8
s:do by	cL>C=
s:do have	7N>Aj
s:do three	DNHIa
s:do ⏎	^NJ>J
s:dob {x}	GMcJ?
s:dob ⏎	:@M8i
s:doc .	BMDKh
s:document :	@I5aW
s:don't it	COBKb
s:don't the	:NF[[
s:don't to	<G9;l
s:done the	4HfDC
s:door #	=LT;]
s:door the	COFKd
s:dose #	CGBBf
s:dose :	>M;e=
s:down #	dNG9D
s:down the	fIN==
s:dr .	<A>;h
s:dr retir	GLAIa
s:draw on	9MDaQ
s:drop your	>JXJP
s:du :	N]<EO
s:du au	MEW@N
s:du soit	fKBE=
s:du ⏎	aBW4>
s:due #	^N+OC
s:due $	EaFBT
s:due .	VA>:Y
s:due :	k<"d*
s:due be	6I6;s
s:due by	?OMF_
s:due delinquent	>KMNc
s:due later	CMa:T
s:due of	3LCBp
s:due or	<MF?g
s:due receipt	lMH96
s:due renewal	;H]AK
s:due rs	gMLB9
s:due total	/NNLp
s:due you	:C61p
s:due your	0B4Nk
s:due {x}	>:MeR
s:due ⏎	Z:9.L
s:dues #	aD?DG
s:dû la	aLIM@
s:e .	]<4?T
s:e by	VMDa<
s:e until	8FXIa
s:e ⏎	EJF=f
s:each .	8IY:Z
s:each on	AJCGb
s:each the	]F>DK
s:each ⏎	ZZFD=
s:ee a	JMIFa
s:ee ee	<GBBl
s:eerste :	@KACi
s:effect {x}	EM>Df
s:effective :	3GIBg
s:effective to	KMpK0
s:effective ⏎	CDg:;
s:eight from	ILHIa
s:ein von	aBFHD
s:ein ⏎	ELGFa
s:eingang kündigung	KL<Je
s:einspruch bis	EKCa?
s:el .	XH6:W
s:el ante	WL>:T
s:el de	4@V9^
s:el del	U:>aA
s:el se	E_7AW
s:el y	UL:?W
s:el ⏎	WDV6I
s:electoral :	HKAAg
s:electric detail	LOENa
s:employee :	HN?Mg
s:employee this	HL=Lc
s:employment ⏎	:F^AP
s:en :	Ka8a@
s:en cuenta	XV:9L
s:en el	7B7;l
s:en le	UH@?S
s:enclos and	@OHe<
s:enclos so	aOKI?
s:end :	2FaFE
s:end january	hODL9
s:end the	cL&EY
s:end your	DLeN<
s:end {x}	6Lp@5
s:end ⏎	_?h81
s:endet am	WEZ:C
s:ending is	GLeN<
s:ending midnight	DNgM9
s:ending on	UX0GM
s:ending will	?RVNO
s:ending ⏎	aKaJ=
s:ends #	8Lh;@
s:ends {x}	f@7:F
s:ends ⏎	a@aA7
s:entre {x}	@J@[N
s:entro {x}	UG89a
s:epotnt #	8A4Eq
s:es .	7I=Je
s:es bis	4HLYT
s:est .	3ID=m
s:est au	@LCFa
s:est jusqu'au	HLaF?
s:est pour	ENIEb
s:estimat :	AJV=Z
s:estimat voucher	aMGF@
s:et ⏎	=L;Il
s:eur .	_H>?G
s:eur am	=LEGc
s:eur die	WG>JN
s:eur wir	H@HJ^
s:eur ⏎	_F69M
s:euro wir	WZJF>
s:euro ⏎	FD6M_
s:even with	LMI;g
s:every .	@LB>e
s:every from	FNDKc
s:every you	]MB:L
s:everyone's in	aOGFG
s:example register	ILT=W
s:exces #	CI;Kc
s:exhibit #	FI?Kc
s:expect be	EOIGa
s:expect in	;NFDe
s:expir of	GN_N@
s:expir the	4KbFF
s:expir {x}	GN9Mg
s:expir ⏎	SHa?E
s:expiration :	<EkD7
s:expiration d'expiration	@HDCa
s:expiry :	:EnB5
s:expiry d'expiration	LMaM@
s:expiry {x}	:B3En
s:f #	9GHKh
s:f judge	BM?If
s:f ⏎	CJAHd
s:facturación del	CNKJa
s:factuur #	;FBGi
s:fahrzeug kombi	E?S<U
s:fake triddel	bNJB@
s:fall be	aNZH7
s:fall on	_HT?@
s:familie ⏎	BI@Jd
s:family #	BMG>i
s:family .	KNI@e
s:family ⏎	VC<8U
s:farm ⏎	HMbE@
s:fax #	9HDKk
s:fecha cargo	TW?:J
s:fecha emisión	>EA?g
s:fecha la	:MFHj
s:fecha nacimiento	=H=9l
s:fee #	L7M0a
s:fee .	aJ6EN
s:fee be	cJ9Z6
s:fee clos	dLGK<
s:fee due	MLL<X
s:fee of	iJBI8
s:fee the	BMAEe
s:fee you	=ID?h
s:fee ⏎	bA7@G
s:fees #	iIFF:
s:fees .	8LDIh
s:fees effective	JNEKc
s:fees payable	dOMM<
s:fees the	E]=:M
s:fiesta register	KN?Mc
s:file #	TMB=P
s:file return	9KCZP
s:filing d	JL>Nb
s:fill the	COIf:
s:final :	aLDLA
s:final for	fHB[3
s:final is	a^VG0
s:final on	TB:AX
s:final £	:YHGa
s:final ⏎	BJGIe
s:finanzreport .	DICKb
s:fine #	TE:>S
s:finish {x}	ba5H>
s:fire on	@J:?i
s:first #	eS7I?
s:first $	mJNM3
s:first :	UBA=U
s:first at	X]93L
s:first certificate	@Id?=
s:first cover	?KCMg
s:first due	=INKd
s:first expect	4ILaH
s:first given	FLI@a
s:first in	DJE;g
s:first is	GI>Db
s:first of	V;J=T
s:first on	aWG7I
s:first payable	aNMMA
s:first with	@IDDb
s:first {x}	^T<0K
s:fitt #	;MI=f
s:five .	BMdB=
s:five and	?NQaA
s:fixed of	@LLLY
s:fixed on	GKdN=
s:flat you	YHC5Y
s:flat your	DMaJB
s:flight #	BIA?h
s:flight to	GMJEd
s:for !	GCILb
s:for #	38aEa
s:for .	I?RCZ
s:for :	lX;U4
s:for ?	;FVQJ
s:for a	]MC@T
s:for about	LObF>
s:for after	BM@Jb
s:for and	gFAV:
s:for before	^M>_;
s:for book	:M^d6
s:for by	?C0Bi
s:for christma	bLIG@
s:for council	;MY<X
s:for damage	=KAaX
s:for days	>GH6e
s:for due	QL>WM
s:for favourite	=GK@a
s:for final	=_JME
s:for first	PV8ZL
s:for flat	aKaD=
s:for free	AI9Ij
s:for fridge	EIV^=
s:for from	@FEAd
s:for gift	:J??j
s:for half	dI@C?
s:for house	;HVFR
s:for if	TM?@_
s:for in	aMFa8
s:for is	fAEN;
s:for late	MLeD>
s:for leave	JNFIa
s:for made	>OEIc
s:for month	B;e/Q
s:for new	3H3cM
s:for next	EMI<d
s:for notice	GM7Ji
s:for of	bHK>@
s:for on	aQIW?
s:for pay	cMHA?
s:for period	3FN@_
s:for price	>K2Dq
s:for rent	BOHNb
s:for review	ML;g2
s:for runs	aH6CQ
s:for school	VKlB-
s:for season	4Ja[@
s:for service	BN9@m
s:for so	EKBFc
s:for support	IKCEa
s:for tax	9MBFk
s:for term	@LN_C
s:for that	BJ@UZ
s:for the	[G1[I
s:for this	TNI_@
s:for time	:M^CS
s:for to	RD>UQ
s:for until	VCXY:
s:for up	5JN8_
s:for week	_Ja>8
s:for who	5I>:o
s:for winter	?L@Jd
s:for year	%<kKF
s:for you	=NcGC
s:for {x}	/A(Ta
s:for £	TG==V
s:for ⏎	[8*YD
s:force to	FMaFD
s:ford first	KN?Mc
s:forecast you	ELBHa
s:forgiven the	@NKKc
s:form #	<K@Td
s:form interest	UMC=P
s:form the	@OLG_
s:form to	ENLe9
s:fr #	>KCJh
s:frai #	6NKHi
s:frau ⏎	0CO<a
s:free charge	DJ<ZS
s:free for	GMIFa
s:free gb	9Ho=1
s:free is	4[_I?
s:free of	3JXAR
s:free on	AHR7Y
s:free test	NNBJa
s:free the	:MA9m
s:free until	:JcAD
s:free week	JM<Je
s:free with	5<H8e
s:free you	aLE@C
s:free {x}	>N_Y>
s:free ⏎	BK0>s
s:fri .	<MJNa
s:fri mon	FGF=e
s:fri tue	JNLFa
s:friday .	8KB>l
s:friday monday	GMHEc
s:friend the	8B[@M
s:from #	8?iGH
s:from .	bBJHB
s:from :	hBD3D
s:from account	m.<E<
s:from am	4H:Im
s:from and	?Ka=R
s:from bank	UbLB8
s:from card	_T2GF
s:from date	7I^HL
s:from finish	ANBHd
s:from is	aKfA/
s:from on	n>*7@
s:from pm	=L>VW
s:from through	;ISCV
s:from till	?J5Mn
s:from to	=B_aB
s:from until	/FHYX
s:from up	[MaC:
s:from year	?NN]F
s:from {x}	;LI3l
s:from ⏎	W=b%@
s:front .	;MDaM
s:frozen ⏎	aM;DG
s:full #	LMG=Z
s:full :	;K<Ci
s:full by	M:E[S
s:full must	kNFE8
s:full {x}	cNLK@
s:full ⏎	>NKKh
s:fund #	aDGDC
s:fund :	aC:KF
s:fund arrive	DJ<Ea
s:further our	FOILa
s:galette rois	EMJFa
s:gas check	JM8Gc
s:gas record	FNaD@
s:gas will	OO?Na
s:gas ⏎	IMHEd
s:gave is	@LgL9
s:geb {x}	HNHEa
s:gender male	INGKa
s:general ⏎	BIJ9d
s:gesamt €	aIIL?
s:get #	LC5<a
s:get by	SI77^
s:get free	FM9Hh
s:get from	SL>JT
s:get to	]K:PC
s:get us	ROFV>
s:get £	ROJ<X
s:gets on	h;=@B
s:gets the	eK@;>
s:give from	CMJCe
s:give the	9NRPX
s:give until	hN:=D
s:go into	AMMLb
s:go on	T7)-_
s:go the	fE78D
s:go to	4E8Fs
s:go your	?[B@Y
s:go {x}	bONM?
s:goes by	FD@Fb
s:goes on	UAS7L
s:goes the	YJ95a
s:goes to	6FL4k
s:goes until	8MXES
s:goes your	9F9Fn
s:good #	;M7Gl
s:good .	>KR<a
s:good are	TM??_
s:good to	=FV>S
s:good {x}	HI^6M
s:got on	2KJKn
s:grant the	ELpI1
s:grant to	2Ld<U
s:grant we	YG<JN
s:grant you	ALgE8
s:green ⏎	GIc6=
s:gst #	?L?Mg
s:guarante to	=MbMC
s:guarantee your	>FoG2
s:guten frau	EK2Gm
s:guthaben #	4IFJk
s:guthaben €	0E@Fo
s:gültig {x}	BHk@;
s:h #	=JXXF
s:h date	>MBKh
s:h m	CNCLd
s:h ⏎	4G:g@
s:haben sie	ZNJ@S
s:had #	LC[=Q
s:had for	GaNKC
s:half #	a<Ca9
s:half .	NM?H^
s:half begin	DONKa
s:half in	eM[C4
s:half on	2IYE]
s:half service	_O@LG
s:half the	aF;3K
s:half until	:L?Df
s:half {x}	EHE=b
s:hall #	?NFIg
s:hall {x}	WOI@V
s:hand #	aMKAE
s:hand at	@MIg>
s:hand on	RL@BX
s:hand out	=NDFe
s:hand the	GJ];S
s:hand to	aMA>L
s:hand {x}	@LD<f
s:handelsrechnung .	HKGKa
s:has be	oD?_%
s:has been	lNBD5
s:has come	HN_?B
s:has extend	ALfD>
s:has for	4MBYb
s:has free	<NZ_B
s:has in	KJZ@O
s:has pay	6NEHh
s:has reach	AMF:d
s:has receiv	dJB6E
s:has the	XM<HU
s:has to	CJ9:e
s:has told	;NEUa
s:has up	aEAKC
s:has us	HG<>c
s:has withdrawn	HNBJa
s:has you	eLIJ=
s:has your	RLdK7
s:hasta {x}	OH<D[
s:have #	NF,/b
s:have .	^LH@N
s:have be	PKpG&
s:have been	8IAHj
s:have by	=HLZV
s:have check	dMC=E
s:have cheque	iMF9?
s:have clear	fNCD:
s:have due	>OLHc
s:have for	NO>>c
s:have money	KM<:^
s:have on	@HJUX
s:have out	WF^;=
s:have outstand	FM9Q]
s:have pay	^L25R
s:have the	X?m35
s:have this	EMEHd
s:have to	iNW;6
s:have with	ZOI@R
s:have you	<NEJh
s:have your	6H<?p
s:haven't by	LJP^5
s:haven't or	DNWZ?
s:hb #	HKaIC
s:head strategy	GNFMa
s:head to	?M<Jf
s:health on	HLDGb
s:health to	CNSa?
s:hear at	MOGIa
s:hear for	EMGGa
s:hear us	aJ;>G
s:hear you	8KRdH
s:heard you	5LhA<
s:held {x}	FNHGb
s:hello !	ENHd@
s:hello .	OObN?
s:hello ⏎	1EPq5
s:hemo su	7D>Fh
s:her on	PG/7f
s:hereby that	BNHLa
s:herr ⏎	9AY?R
s:het bedrag	QHE@X
s:het op	aC43Q
s:hi ⏎	;GMYO
s:hiermit ich	BL@^H
s:hiermit wir	KLAIa
s:hire #	aC:DS
s:hire the	;LeFB
s:his on	OI98_
s:history #	HKIMa
s:ho #	INbM@
s:hold #	aMKHA
s:hold on	2Lh@D
s:hold the	8L[;S
s:hold to	8Mc=F
s:hold until	YJ+cS
s:hold us	ELcG=
s:holder you	HMaI=
s:holiday :	HB8Jd
s:holiday runs	FM>Nd
s:holiday {x}	IOG>f
s:home #	_N><K
s:home book	>MdBA
s:home is	?LCCd
s:home on	9KQZT
s:home your	:J=Y^
s:home ⏎	@HObB
s:hospital #	YL?BK
s:hospital ⏎	HNFEe
s:hour #	@JGGf
s:hour ⏎	@ZL?W
s:house #	9FGKb
s:house the	aEW@A
s:house ⏎	TJ:RR
s:höhe #	NID?Y
s:i .	V]Q<:
s:i have	OOEb4
s:i it	^MH@I
s:i my	aNHDD
s:i need	BNa=Q
s:i the	OL@Fa
s:i to	9NCHj
s:i you	-JW@j
s:i your	TI<:_
s:i ⏎	6Daa>
s:i'd it	lM>;:
s:i'll it	;NIHd
s:i'll the	=NIGg
s:ich um	dMF;E
s:id #	+GJ;n
s:id de	FK>Ef
s:if #	]K9:M
s:if after	UF>EP
s:if book	5KC9k
s:if by	WE?g4
s:if can't	<N<k<
s:if cannot	aNI?H
s:if come	cOJ?A
s:if could	tM<6.
s:if do	HM9aL
s:if don't	0LkP7
s:if haven't	IGcGD
s:if is	RFY<K
s:if look	EM@a=
s:if need	AP?fH
s:if order	;L6:q
s:if out	fLB<@
s:if pay	jNGC5
s:if rather	UO^E>
s:if receive	aNNN@
s:if ring	AOMHa
s:if sign	ENF?b
s:if think	HOFd:
s:if want	:NcN=
s:if £	oOMF0
s:ihnen €	3KGKm
s:ihr endet	>CaZ?
s:ihr ist	FNaC>
s:ihr vom	LN=Ld
s:ihr von	AKHLa
s:ihre #	FKhH:
s:ihre .	>L:aW
s:ihre :	BFFDa
s:ihre am	_K9HG
s:ihre ist	1IaZI
s:ihre vom	@IOEZ
s:ihrer vom	KL<Je
s:il abbonamento	<F[8N
s:il ⏎	OE6<_
s:important and	LObF>
s:importe #	[?BAK
s:in #	%B8Ye
s:in $	bNME?
s:in :	i?1(H
s:in account	?D[4^
s:in and	KIiU4
s:in area	JNICa
s:in at	CMD<g
s:in ballot	?KILa
s:in bank	*=:6}
s:in bite	dHLL=
s:in by	mEa;/
s:in card	NOK=[
s:in case	SKS?O
s:in draw	>LFIg
s:in envelope	cKGR:
s:in from	9N9It
s:in go	gH?@=
s:in hall	ENY9Y
s:in hand	YLD_8
s:in house	SOJa<
s:in hut	bOHBA
s:in library	JPN?d
s:in mail	7MF;l
s:in name	CMl]1
s:in of	SKV6Y
s:in office	ZL?PH
s:in old	DN@Jc
s:in on	?B28q
s:in part	TE;FT
s:in phone	POI>[
s:in post	9MD?k
s:in road	LN;He
s:in shop	aLVH>
s:in so	R>LOU
s:in street	BL9Bm
s:in the	iK58H
s:in time	<MB;j
s:in tin	aNLX8
s:in to	>LMSU
s:in uk	MON<e
s:in unit	MOZ];
s:in until	(AXRK
s:in up	=KI=^
s:in von	XF?=Q
s:in wage	8MKMh
s:in we	aMGAF
s:in week	[KG:S
s:in whereof	DMHGa
s:in will	[LWB@
s:in year	DNDJc
s:in your	cCR;A
s:in zone	AN<Dd
s:in {x}	RIJ.X
s:in ⏎	N<;J]
s:inc ⏎	BKBIe
s:incident ⏎	CK>Ih
s:income ⏎	CLDMb
s:information effective	KMaKA
s:information for	LObF>
s:information of	EJ>Lg
s:installment #	f;?JB
s:instalment #	m4FI:
s:instalment $	qDIL0
s:instalment be	*ZDEc
s:instalment of	T>?CQ
s:instalment on	;OMLe
s:instalment {x}	n<MO3
s:instalment £	K1CHZ
s:instead {x}	UN:JY
s:insur ⏎	FOGKa
s:insurance at	6I_EG
s:insurance your	IMrI/
s:insurance {x}	KNoK1
s:interest $	@NNPa
s:interest %	aJWK;
s:interest added	?MIEc
s:interest file	UMC=P
s:interest for	IN8Lh
s:interest to	<L9Im
s:interest {x}	@MFJd
s:international bhd	IIFFa
s:into account	%C?aj
s:into bank	?HLGb
s:into on	9L<Im
s:into pay	FDJOa
s:introductory on	DKaM@
s:inv :	CLCHg
s:inv {x}	?OOPa
s:inv ⏎	aEE<I
s:invoice #	a>1:J
s:invoice :	aD<7M
s:invoice date	@LCIg
s:invoice due	,KIAs
s:invoice for	=NKLe
s:invoice {x}	aL;=S
s:invoice ⏎	:C?9l
s:ip server	BLKNc
s:is !	HF/6k
s:is #	~."%7
s:is .	UZ=a<
s:is :	_@<5P
s:is ;	%a8Qc
s:is a	7DX6a
s:is after	0FaS[
s:is again	LL>OV
s:is and	HY>6_
s:is as	YI]H?
s:is at	mEV3,
s:is back	MG7aI
s:is be	~E.-(
s:is before	KC*2c
s:is by	c[SM#
s:is clos	7MG?l
s:is due	eLIJ>
s:is for	L3_0R
s:is force	>KZ?N
s:is from	a:(1a
s:is good	XDI<M
s:is here	?L[JO
s:is if	VLA=V
s:is in	]>?>S
s:is into	JOGLa
s:is its	<IB?l
s:is off	4N;Hm
s:is one	9KhI<
s:is only	>NSAS
s:is or	ZM>FS
s:is paid	eLEK=
s:is say	^NUG>
s:is so	fLZ84
s:is the	_E=JG
s:is through	WKfE6
s:is till	PLY>H
s:is to	=>c"Y
s:is tot	7@K/a
s:is unpaid	bNEI=
s:is up	B@t78
s:is with	RCA<[
s:is within	eMCFA
s:is your	8C?=k
s:is {x}	EHaNK
s:is ⏎	4BF5l
s:isn't by	hM65G
s:issu expiry	OP=Od
s:issu {x}	bL@6H
s:issu ⏎	cDQ7F
s:issue :	<HJH^
s:issue de	>F=De
s:issue {x}	_JWE?
s:issue ⏎	QFa=E
s:ist zum	FLO_@
s:ist {x}	5Jd<D
s:it .	BK<bN
s:it a	]M^6?
s:it arrive	>NIGb
s:it at	QK=YF
s:it be	H<]"W
s:it before	iMD;>
s:it by	bC)PB
s:it due	BMD?e
s:it for	_K_<<
s:it from	;MW?a
s:it good	@LT>a
s:it here	fOFA@
s:it i	=N[IT
s:it later	fM6R5
s:it me	lND4<
s:it monday	DN?=e
s:it no	DM8;h
s:it now	aN>a<
s:it on	5WZ+Y
s:it or	[NF2O
s:it paid	cOIK>
s:it so	DOKaC
s:it take	KH=VW
s:it the	IC-]W
s:it to	PHa2O
s:it two	OOaH@
s:it until	VLV<Q
s:it us	LL4_I
s:it we	aL;^4
s:it with	UG?ZE
s:it you	iN@=<
s:it your	Q,(N]
s:it {x}	5COYY
s:it ⏎	]@Y1E
s:it'll in	9GB=l
s:it's by	eODF=
s:it's in	aNGCE
s:it's on	7Ie>E
s:it's until	8LR>W
s:its .	?NaFS
s:its and	ALHKc
s:its by	FK>RX
s:its co	GMGLa
s:its on	J>T2T
s:jahresbeitrag #	MaHJ=
s:jan #	eKJI<
s:je is	:F35p
s:john ⏎	:LAHk
s:julie ⏎	LL>Md
s:jury ⏎	GM8aK
s:just #	@MHIb
s:just nudge	HOeD>
s:k ⏎	8H]8R
s:katz :	FLBHa
s:katz date	INDLb
s:keep the	PJa@E
s:kg r	CMFOb
s:kids free	EK@Ab
s:kindly by	KKGb5
s:kindly it	bOKK@
s:kindly that	TOaE>
s:kindly this	bMFS4
s:kitchen {x}	BOJaD
s:kl ⏎	BJaDD
s:kraftfahrtversicherung .	IMEJb
s:krijgt #	9JECg
s:ksh .	HN<@d
s:ksh {x}	dIGL>
s:ksh ⏎	^C47Q
s:kundennummer #	:@Q>W
s:kwh #	CJJMf
s:kyle born	GHEGa
s:können bis	?KZY:
s:kündigung am	;KRHY
s:l #	ILELa
s:l d	JNDNa
s:la .	:J@YU
s:la :	0KA>s
s:la ante	XJ<OJ
s:la de	a;aN3
s:la del	DH1>h
s:la des	JOM@a
s:la disdetta	:I<:i
s:la el	bJ;>E
s:la le	ZKYI@
s:la patente	IM2Im
s:la sera	8Z;8]
s:landlord the	PI?AV
s:landlord until	BNDDa
s:landlord you	@O@Me
s:lane :	DPLLa
s:lane view	HN7Nh
s:lane ⏎	AK7]M
s:las empiezan	EKABb
s:last #	MbDL:
s:last .	PObJ<
s:last :	M@S2U
s:last at	FM=Ge
s:last by	YG?4P
s:last day	DAl8>
s:last debit	@_EJF
s:last for	h5OR7
s:last increase	<LIMe
s:last is	NIdA?
s:last of	S>[-F
s:last on	@AZZH
s:last payment	CaTO?
s:last receiv	7H?Kk
s:last to	TH@ZH
s:last was	9H6Dl
s:last with	8KY]B
s:last without	dMIL;
s:last work	DL2Cr
s:last year	?L^CJ
s:last you	UNaE:
s:last your	9Da<H
s:last {x}	RGdC>
s:lastschrift diesmal	AaIJC
s:late :	dNGAG
s:late of	eJFJ=
s:late {x}	=HCaS
s:later .	ENGEa
s:later the	hNIA:
s:later {x}	>MBS^
s:latest .	7IH@k
s:lawn ⏎	AD>?h
s:le .	^>G>N
s:le de	XUa2?
s:le el	:K:?f
s:le et	LI?YM
s:le la	2KB:p
s:le que	bN>=B
s:le sera	9H<_N
s:le versement	?LFAh
s:le ⏎	F>RQJ
s:lease :	?KJK[
s:lease be	IN;Od
s:lease commence	IN8Oh
s:lease is	<KbIC
s:lease on	ELgK<
s:lease the	<IPHX
s:lease up	?IVHP
s:lease your	DLhL6
s:lease {x}	YK8JT
s:lease ⏎	FJ5Jj
s:leav account	uBBJ+
s:leav bank	eBCX6
s:leav on	-GX:^
s:leave :	BLEDe
s:leave by	=Jc?@
s:leave in	dLB:G
s:leave on	SGU6N
s:leave remain	DMeC=
s:leave to	GOHJa
s:leave {x}	<MaIG
s:left #	FMaJB
s:left from	WK8^H
s:left it	>NRIW
s:left the	ZM_C9
s:left your	FMaEC
s:left ⏎	8Fa3S
s:les de	YG95R
s:less #	=NU]J
s:lesson on	RNY<L
s:let have	TG#aG
s:let know	%Iba5
s:let office	COAaC
s:lett know	KOaIC
s:level at	bK>:J
s:levy #	dDFE@
s:liam .	ENJNa
s:library the	?NGaJ
s:lic anx	GM:Mf
s:licence #	:Hk5@
s:licence b	INaJ?
s:licence for	aNEOC
s:licence from	MM?Na
s:licence hold	FNeL:
s:licence occupy	FNcJ?
s:licence since	GM>Jd
s:licence the	5EWDS
s:licence you	HNhD<
s:licence your	GMeK=
s:liebe ⏎	JFBEf
s:lift ⏎	YH14a
s:limite paiement	aJDIA
s:line #	4BUDc
s:list ⏎	6H;ab
s:loan #	V>2AX
s:loan c	aZEM7
s:loan on	;JZHR
s:loan paid	<MGMf
s:lodg the	aE6OD
s:look .	FN[@M
s:look for	KA>4a
s:look it	PF;HX
s:look the	?L=<i
s:look your	6FI8d
s:loopt op	BEbDB
s:lop :	<NIOd
s:lot {x}	BMAMc
s:lot ⏎	UE=7^
s:lovely in	JOJe;
s:ltd #	@AMLa
s:límite pago	aG@AK
s:m #	HNCEf
s:m .	FNHDd
s:m verhoeven	EG@Cd
s:m ⏎	QB.dB
s:madame ⏎	:JOJ_
s:made you	WJ<]C
s:made {x}	?MLKd
s:mail a	YMA=P
s:maintenance ⏎	bGHJ?
s:make #	;NJFg
s:make by	OMJ[<
s:make payment	fMGD<
s:mandate cineplay	=ARK]
s:manufacturer's on	MN_N@
s:marble cookware	?C:Cj
s:marlow library	@MQaG
s:martha example	@JEGa
s:masern röteln	HNFHa
s:material ⏎	ANNOa
s:maturity ⏎	6L]IP
s:may be	BNEGa
s:may have	gOKD;
s:may in	OM=UU
s:may the	;LRRO
s:me #	RJ<^G
s:me by	XM<[7
s:me it	JOJ_?
s:me sat	HOK?a
s:me {x}	@JA<i
s:medical ⏎	LME?a
s:meet the	HL>Bh
s:member #	BHEGb
s:member the	8NeIG
s:member {x}	ELbX<
s:membership on	WH9=_
s:merci nous	UJ=Z6
s:meter #	EMKIb
s:meter bill	LOENa
s:mevrouw wit	IJ4Il
s:microsoft ⏎	NNANa
s:mid {x}	FM@Ga
s:mile date	HM9Kf
s:mill ⏎	@L?_I
s:min #	XJ]D?
s:minimum #	UIG>T
s:minimum $	>:LLe
s:minimum is	GMgN8
s:minorée €	aMJL?
s:mise circulation	BMDFe
s:miss of	jLLN6
s:miss ⏎	JJFFa
s:mois décembre	BMBBd
s:mon thu	CL<]N
s:mon ⏎	HHHBa
s:monday .	:NCAh
s:money #	eNJG:
s:money be	:MILg
s:money by	jNE@7
s:money in	dOMD>
s:money the	kMG?4
s:money your	_NI_6
s:money {x}	:KACh
s:monsieur la	HNBJa
s:month $	<LGFg
s:month .	]DM@F
s:month be	a?<FG
s:month first	1ZBJ^
s:month from	eKaH8
s:month of	QcHK7
s:month policy	KNANa
s:month so	fN?B?
s:month the	0F[1d
s:month your	8E]DW
s:month {x}	cHmK(
s:month ⏎	YF%6a
s:monthly #	d8>@B
s:monthly $	L>;J[
s:monthly fee	;MDMj
s:monthly parasite	GKFIa
s:monthly pass	CIM?Y
s:more a	EOIEb
s:motion reach	ENLd:
s:motor ⏎	>HTHa
s:moved on	:L;Dn
s:mr .	28K:l
s:mr by	<NGe;
s:mr mrs	=JKF[
s:mr the	[N;DT
s:mr your	?Ib[;
s:mr ⏎	8GL7b
s:mrn #	IM>Gd
s:mrs !	?MAFh
s:mrs .	_ED>Q
s:mrs by	9MFaV
s:mrs ⏎	5HOBa
s:ms ⏎	@HJ@]
s:mump #	HNEHb
s:must back	aNOD<
s:must be	hMWD2
s:must canada	=Jc?@
s:must done	YN>WG
s:must in	sL?52
s:must left	8Mj5A
s:must lodg	<Laa5
s:must out	<LP7a
s:must paid	dI27E
s:must postmark	aNHI@
s:must receiv	aI5S@
s:must renew	ENbH=
s:must replac	@MbE?
s:must the	:F#eY
s:must this	XK<OL
s:must us	aHXN(
s:must with	EG8H_
s:must you	,KW7p
s:my by	gLFV.
s:my on	BNHHc
s:n #	JEBAc
s:n .	INAJa
s:n ⏎	YBZ8E
s:na #	IODLc
s:nachzahlung €	U5>AX
s:name microsoft	NNANa
s:name the	DPKe:
s:natural on	EOfE;
s:nct is	FNdG=
s:nd $	=dIGJ
s:nd ⏎	bA@AF
s:ne pas	3D7Bq
s:nearly .	>MOJa
s:need #	zF?4'
s:need $	fNF@;
s:need be	8KfSI
s:need by	mNC;8
s:need pay	BJ<@f
s:need ⏎	MO?Md
s:net #	(AEJz
s:net .	hKG:9
s:net ⏎	kB96=
s:new #	XH4BV
s:new .	>LGDi
s:new :	B_4QS
s:new by	LE];J
s:new day	UMQZ@
s:new for	6^>KQ
s:new from	[G:UR
s:new in	6Fa2c
s:new is	W]88P
s:new ny	kGLG7
s:new of	EN>Mf
s:new on	O=4:f
s:new start	>HYCO
s:new will	,>8?y
s:new ⏎	?F<;p
s:next #	g@BC@
s:next :	[G;4P
s:next around	DKDKc
s:next come	1G4eK
s:next date	YAS@G
s:next day	aI:2J
s:next due	*=kX5
s:next is	;B4aU
s:next of	CE^=S
s:next on	SJ68a
s:next payment	i76GE
s:next read	8A;;t
s:next to	XL?6Z
s:next will	EI<Jc
s:next {x}	CH<Ta
s:next £	W@DLO
s:next ⏎	[N;K]
s:ni #	BJEJc
s:nicht .	ME2aH
s:niet .	jHA89
s:night £	?KDHf
s:no !	?LHXX
s:no #	DB]6U
s:no .	dC16Y
s:no :	iG:B=
s:no after	=IgD>
s:no be	<KSDS
s:no cs	HMIIb
s:no debit	abG>9
s:no fee	:M@>i
s:no fees	FLELb
s:no for	OK=Ga
s:no h	INLEa
s:no in	<N@V]
s:no need	:NE[[
s:no on	GFF9h
s:no than	U@JRE
s:no to	6L@Zb
s:no up	>MUFX
s:no will	:DACj
s:noch zum	CNdG<
s:normally #	AOELd
s:not !	@MADd
s:not :	WJeC9
s:not after	0FaAL
s:not bill	ELCBa
s:not deliver	:MLJg
s:not for	^Kf@2
s:not in	dOLa3
s:not on	CJ.?p
s:not receiv	dOLH<
s:not renew	AMdK<
s:not so	UN[L>
s:not the	aJTN?
s:not to	DL.8p
s:not until	KC7Ec
s:not you	:IaR@
s:not ⏎	7?SEj
s:note the	WN?JQ
s:noth pay	1KB?o
s:noth the	;L]EN
s:notice #	ZH8DT
s:notice .	HM<Ka
s:notice :	EK/Ds
s:notice annual	CK?<g
s:notice the	3HJ<g
s:notice you	DMV@Y
s:notice your	<HTGT
s:notice {x}	FN<Lg
s:notice ⏎	JH:6j
s:nous parvenir	bJFB?
s:now #	jBUZ.
s:now $	3Z>Ia
s:now .	ELF>d
s:now by	KK<;^
s:now it	BMd@<
s:now noth	DNBMa
s:now on	aL@JI
s:now until	cLV=9
s:nr #	1B^AQ
s:number #	_BK;L
s:number b	>NDOe
s:number be	DDHFa
s:number date	YE@6N
s:number dc	lMGN4
s:number deposit	>OHOf
s:number page	BLMMb
s:number {x}	SMc<B
s:nummer rond	=L^<K
s:nur bis	=Ha:Q
s:nur €	:H8@i
s:ny #	dGNN>
s:o #	_H5AN
s:o box	FK@Ha
s:objection the	>LEf;
s:of #	UKF1W
s:of $	CKIKb
s:of %	SKE?Y
s:of .	SR2JV
s:of :	GBbJG
s:of account	aa@J<
s:of are	cJ/8[
s:of award	^G6JM
s:of back	CNIGa
s:of bank	[?YDB
s:of bill	8NHLk
s:of by	QK9aF
s:of card	EMdL>
s:of charg	AKJNc
s:of company	@MI:j
s:of date	0=a6P
s:of deposit	aOaG:
s:of due	3KICm
s:of employment	IO?Kc
s:of euro	aF?>G
s:of expir	7EZBK
s:of flat	9K_IN
s:of holiday	IFB>c
s:of is	aDQ=?
s:of ksh	dKHN<
s:of last	<LIMe
s:of letter	>NbN@
s:of library	^G6:W
s:of month	VWB8P
s:of new	;I=aF
s:of on	Hah3;
s:of parti	?LHIe
s:of passport	JOY^<
s:of pay	5cCZ@
s:of payment	HaHKB
s:of pension	9]DKN
s:of per	bNKL>
s:of period	aK9KY
s:of premium	?MfL;
s:of receiv	@LJNb
s:of season	;NII]
s:of security	@MBJe
s:of test	LOHKa
s:of until	IL1Hp
s:of was	6@ILp
s:of wedd	PJ@FU
s:of will	K>/Zb
s:of you	cOKJ;
s:of your	7M<Ik
s:of {x}	Z<c7?
s:of £	P<KNU
s:of ⏎	a1a>;
s:off #	>I6=q
s:off :	9J9Gg
s:off card	M80?b
s:off cheque	U]KN;
s:off electricity	CNGJd
s:off from	@M@Ag
s:off monday	GO<@j
s:off the	^K@AK
s:off you	UH>8a
s:off your	EM=aR
s:off {x}	4J39u
s:off ⏎	8KJSZ
s:office #	AKFIb
s:office later	aNCW;
s:office the	OI=Ca
s:office to	GN=aH
s:office your	WI=[>
s:office {x}	5KF?j
s:office ⏎	BL>Gg
s:ohne bis	aJDFA
s:old #	HO;Lh
s:old :	8H.Av
s:old is	aL9CS
s:on !	Na5YE
s:on #	;7CWa
s:on :	H?J9_
s:on ;	aA2PF
s:on about	9K>>r
s:on account	F7d9K
s:on after	*FL<p
s:on and	OVP/S
s:on as	FODKa
s:on back	cIC<D
s:on before	^=MLB
s:on but	cE94J
s:on by	[I:UE
s:on can	VNF@V
s:on card	29Y1i
s:on day	iH>:=
s:on equipment	DOGdA
s:on first	gC9Y6
s:on for	YJ^8B
s:on if	@LGF_
s:on it	7FJZS
s:on just	OQ@CU
s:on last	-EQFh
s:on new	>aLDG
s:on next	WY6<L
s:on not	TH?@T
s:on of	a6?@Q
s:on on	KaEFB
s:on or	AMFHd
s:on phone	DMKEd
s:on roof	>IZ_<
s:on saver	@KaFA
s:on so	bJX2;
s:on statement	[J?_:
s:on term	MLZ;R
s:on that	fOAE=
s:on the	0CNbQ
s:on two	3GB@k
s:on until	,C>3o
s:on van	TM:]E
s:on way	7^@=[
s:on we	FL:Ff
s:on will	NGECa
s:on window	;MXMU
s:on with	<NIKg
s:on year's	SL4d?
s:on you	PM9aN
s:on your	aKW9C
s:on {x}	2CJXa
s:on £	kCHD:
s:once know	_MD@G
s:one .	7LQDg
s:one :	eK>;I
s:one and	GHCe=
s:one by	rLFO*
s:one from	bL<AD
s:one get	UM>F^
s:one on	C>T@X
s:one start	<LbJB
s:one the	>E;^[
s:one to	ZMXK=
s:one you	FMcI>
s:one your	<M_@M
s:one ⏎	OK=Aa
s:online ⏎	FNGGa
s:only #	*KT=s
s:only a	=LLHc
s:only the	aNdB/
s:only up	<LiG<
s:only {x}	>K:?k
s:only ⏎	EMHDa
s:op .	[MDZ?
s:open #	LH9G_
s:open :	;K@aL
s:open at	;MUEU
s:open balance	DMMNa
s:open on	;IV[I
s:open the	4L2Th
s:open until	BMA;g
s:open {x}	GI<k>
s:or #	AF8_M
s:or .	>JCYY
s:or a	bOEIA
s:or after	OQ@CU
s:or barcode	@ONMa
s:or by	GC^[2
s:or form	BNL>b
s:or in	aOHM>
s:or it	hNDG:
s:or the	WK;NL
s:or up	WMa::
s:or without	?NFYT
s:ord reg	HMJJa
s:order #	?GCGi
s:order :	5aBBI
s:order be	Z;7>W
s:order by	?JFOZ
s:order date	CMGMd
s:order noon	CMKFa
s:order set	UN?FS
s:order the	<JFaa
s:order to	EM=Je
s:order your	BKfH=
s:order {x}	?DB;k
s:original date	AJ=?h
s:other #	aD@AN
s:other are	^NaH9
s:other has	<NHCf
s:our #	UC:NR
s:our .	HF94k
s:our :	:JBGj
s:our account	gNMM9
s:our and	BOKEd
s:our at	EK;Dd
s:our by	XI]W1
s:our clinic	GOKg<
s:our for	5L>]T
s:our from	9LHCh
s:our in	COaMB
s:our is	YL>AW
s:our of	OMBAd
s:our on	BFL9]
s:our says	>OAGh
s:our will	6I@Cm
s:our with	?M=Ih
s:out #	7FCn9
s:out .	TaP>K
s:out date	>GnE3
s:out it	BKC6i
s:out on	@JVHQ
s:out the	JC>k<
s:out your	a^"<I
s:out {x}	aF;JH
s:out ⏎	;H5Pl
s:outside .	@NaDD
s:outside door	EMU<Q
s:outstand #	YJ=9P
s:over #	6JR^N
s:over last	<Ka[:
s:over month	ALOOa
s:over s	:NGAj
s:over the	cMLDA
s:over us	QNA=Y
s:over your	Z[CC@
s:over ⏎	>MF>g
s:overdraft effective	FLELb
s:overdue :	FNG9d
s:owe #	qE:?6
s:owe service	?JWEM
s:owe £	8KHLi
s:owes #	HK=<a
s:owing #	gHNK8
s:owner pay	dNNJ<
s:oyo resort	CKGGd
s:p #	gJ@E>
s:p .	G;EXW
s:p a	HObK>
s:pack #	LM>Nd
s:paga el	fG>@;
s:page #	4EDFn
s:page of	S@#>b
s:page ⏎	EK@Hf
s:paid #	Q:26[
s:paid $	BMNNa
s:paid .	UA;>U
s:paid after	kN@N7
s:paid by	[I-4R
s:paid card	,?4C{
s:paid for	@OKNa
s:paid midnight	eM>L<
s:paid off	aNcD3
s:paid on	^L/NV
s:paid or	gNFE?
s:paid the	_G,VB
s:paid to	@KcEC
s:paid too	:MH?g
s:paid you	ZF-TP
s:paid your	1B?Dt
s:paid {x}	AHW8Z
s:paid £	dGMF@
s:paid ⏎	]>06N
s:painter on	BOB?f
s:pan #	FMAJa
s:paper the	aN?[:
s:par .	JJ@@_
s:par avant	dMHC=
s:par le	WG?6Z
s:paragraph the	FOKa?
s:parent :	CK?>f
s:park #	EHP9^
s:park a	ENB@c
s:park at	?L^<L
s:park is	?MX@T
s:park ⏎	>JAEf
s:part labour	;M]BL
s:part the	XL:[A
s:parvenir le	^KA?J
s:pass #	RC]@F
s:pass .	@MMEW
s:pass £	]9AKI
s:pass ⏎	:FS8W
s:passport #	NOaLD
s:passport :	aI[:=
s:passport on	BKP>U
s:past after	fLAJ?
s:patient #	TJA;R
s:patient :	FMDLc
s:pax ⏎	HMIKc
s:pay #	h4,/L
s:pay $	N@>EZ
s:pay :	7G1Eu
s:pay amount	iKCA;
s:pay before	OL>:Z
s:pay bill	aOMI?
s:pay by	gEA7C
s:pay claimant	kMLH5
s:pay date	eOOO<
s:pay for	aJ:[B
s:pay later	_MJI?
s:pay of	1HGJo
s:pay on	GD<B_
s:pay or	[G>@L
s:pay penalty	dMKF<
s:pay sdge	cMHA?
s:pay the	VGA/S
s:pay to	c@>IC
s:pay until	9MWG^
s:pay you	NJ?FY
s:pay your	9]?=_
s:pay {x}	&I@ai
s:pay ⏎	_<6CL
s:payable #	^76TN
s:payable :	NKG@Z
s:payable advance	cNLFA
s:payable full	lOKL4
s:payable or	WI>@P
s:payable the	SK??Q
s:payable you	SI=@V
s:payable your	5DAHj
s:payable {x}	0MFIr
s:payer le	RF4<V
s:payment #	ak516
s:payment $	O;DGW
s:payment .	i>6I?
s:payment :	347<t
s:payment account	m>LF7
s:payment be	DV45_
s:payment by	nF?C0
s:payment coverage	LObF>
s:payment date	f3<?A
s:payment due	L_?=J
s:payment for	=IHLb
s:payment on	+fFHN
s:payment the	JA>?]
s:payment to	UC@:T
s:payment you	GA97a
s:payment your	UbaJ2
s:payment {x}	DA5T[
s:payment ⏎	c768J
s:payout #	1DAFo
s:penalty {x}	>LD]R
s:penalty £	hOFK:
s:pencill in	GOH@e
s:pennine bank	BG>Bg
s:pension up	HL>Le
s:people .	_N?KE
s:per .	dEXS4
s:per ⏎	TE_<D
s:period :	CM6Ml
s:period charge	EKBMe
s:period insurance	DJaFB
s:period lot	>KAKg
s:period on	^KWI:
s:period the	JI9Hi
s:period to	R>a>D
s:period {x}	BSh=?
s:period ⏎	;G^aC
s:periodo :	VI>CP
s:periodo del	DOLFd
s:periodo facturación	?LEGe
s:periodo {x}	VL<FS
s:permit the	?LeD@
s:permit to	JLmJ.
s:permit ⏎	aN:aB
s:personal .	^L=DJ
s:pesa show	ZLH>O
s:pet ⏎	U@Q>R
s:phone on	@FBBi
s:pick from	=J<?i
s:pick until	<L?eD
s:pick up	MK9=[
s:plac {x}	EOIGb
s:place the	SLbV7
s:place to	RK?a<
s:plan #	N8f3H
s:plan :	a?:YE
s:plan by	F>9TZ
s:plan next	e=CL?
s:plan on	VDG<U
s:plan you	CM?aQ
s:plan your	JKfI9
s:please $	mLKK3
s:please and	;MaJT
s:please before	SL^=8
s:please by	[F64[
s:please in	TNEd2
s:please it	HD,j"
s:please or	VID5[
s:please that	cM=<I
s:please the	1@>vL
s:please this	cJR:?
s:please us	sE3<C
s:please your	<Dah:
s:please £	[LK>I
s:plot :	IK=]T
s:plot b	FJ;Bg
s:pls by	bNJE?
s:plus .	>J9>h
s:plus le	S?HLO
s:pm to	KNk@6
s:pm {x}	6L<]O
s:pm ⏎	<K?XS
s:po #	PBZ>J
s:point #	CH:@i
s:policy #	>ENDY
s:policy $	FKdJ=
s:policy .	4JXHT
s:policy :	<Ei@?
s:policy date	=JQCY
s:policy on	9HV@P
s:policy {x}	ZJzI#
s:policy ⏎	FLFGc
s:pop and	TJ@<Z
s:por ante	^MG_3
s:pos #	DNI>i
s:pos ⏎	JNMFb
s:post back	;OFi=
s:post by	>NHUU
s:post you	AKa;W
s:postmark later	eNGA?
s:pour période	BMILa
s:power attorney	EMaKA
s:power be	SL>Aa
s:power ⏎	GOEOa
s:premis #	HN?Me
s:premium #	eDZ?8
s:premium due	SO=DS
s:premium £	dEHM@
s:premium ⏎	b;4CL
s:prend le	=Ca?H
s:prepaid #	=EDEh
s:present runs	INdO<
s:present ⏎	ANJLc
s:president title	DLDKd
s:previou $	;JOOe
s:previou {x}	LOCJa
s:price #	6HNG]
s:price due	sIC;,
s:price on	9I9Kk
s:price one	BN@Ee
s:price to	KK=F]
s:price until	@M>Le
s:print :	@KB<p
s:prior :	cNON=
s:promis pay	>OHBc
s:promoción del	DMIHa
s:promptly if	aOMI?
s:prélèvement #	baGK0
s:próxima :	:D[<P
s:pump ⏎	AK8aP
s:purevax vaccine	HLFCe
s:put in	GNHAa
s:put on	]D2PH
s:put right	cNH@B
s:période {x}	DM;Ki
s:qty ⏎	GMKCb
s:quarter {x}	bN;GK
s:quote until	EL:Gf
s:r #	hY&3>
s:r .	aMHDC
s:r paid	?N@Le
s:r ⏎	UL=4W
s:ra ⏎	FJEAc
s:rabi #	HLFCe
s:rabi :	=I4bE
s:rabi given	EIK:]
s:ran on	BK:Jh
s:rata il	bKFF@
s:rate #	D?KBa
s:rate are	@L9Ih
s:rate from	BN>Mf
s:rate the	bN]N6
s:rate your	4IjF:
s:rate €	iI@M8
s:rate ⏎	7LVBa
s:rather it	BJ<j8
s:raúl sanz	BLAEf
s:re invoice	<NMHd
s:reach .	bKBDB
s:reach bank	@HICe
s:reach by	[D*PL
s:reach end	ANaMF
s:reach in	AOKHd
s:reach on	6HQ=c
s:reach treasurer	FMDCf
s:reach ⏎	SDg89
s:read #	eKIE@
s:read .	^N]F9
s:read :	EM9Ji
s:read {x}	TL<C^
s:read ⏎	CH:@j
s:ready collection	a<B8J
s:rebate #	lHHK6
s:recall ⏎	CK?Ea
s:receipt #	>LGDl
s:receipt :	BMCIk
s:receiv #	KBA6b
s:receiv the	[LB]:
s:receiv you	dJKM>
s:receiv {x}	TM?C^
s:receiv ⏎	9FUEU
s:receive #	BFDIa
s:rechnung #	>D8Bk
s:rechnungsbetrag €	dKHJ<
s:rechnungszeitraum {x}	IMBHa
s:recibo #	5LJMk
s:record to	KN@Ka
s:record your	>MLaA
s:record {x}	IO9Lh
s:ref #	7DPD]
s:reference #	kA5A<
s:reference ⏎	EK=Gi
s:refill #	=JaCG
s:refund #	;F<9k
s:refund the	ZL=@N
s:refund {x}	=JF@f
s:reg no	INHJa
s:register #	:NG]a
s:register you	NOaJA
s:register your	OO=Id
s:registration #	@MUKW
s:registration .	OM0Fg
s:registration a	@KUHR
s:registration on	_JMH@
s:registration {x}	bJfK/
s:reiseversicherung am	>EU>Q
s:releas {x}	1L@Dp
s:relevé compteur	AH@Cb
s:rely medical	DOGdA
s:remain #	VGa>3
s:remain .	aL;Z=
s:remain force	INaK@
s:remain until	<MbFI
s:remainder #	OKIa7
s:remedio ⏎	IMBGc
s:remind that	QMbG:
s:reminder {x}	:LLIe
s:remit #	bMMI?
s:ren {x}	GMhL8
s:renew $	nM8D7
s:renew domain	@LMJZ
s:renew it	;JSFU
s:renew the	bLYD=
s:renew your	=FaGI
s:renew ⏎	^[<M=
s:renewal policy	LN>Nc
s:renewal ⏎	_IVJ?
s:rent #	e>6?D
s:rent for	hKA=@
s:rent not	>C@=i
s:rent paid	=MIMd
s:rent the	aH;;I
s:rent you	fMUJ5
s:rent {x}	=GKKf
s:rent ⏎	ANKNa
s:rental #	?^HLJ
s:replac one	DMGKa
s:replacement should	=MB@d
s:reply by	@OFj5
s:reply this	FOGc=
s:report :	ELAAh
s:request you	YM<@S
s:request ⏎	=F:Ah
s:requir pay	aNMN@
s:reserv you	GOBId
s:residence .	KNANa
s:resident the	INCIa
s:resident zone	NMfL9
s:resort ⏎	DMAJc
s:restart {x}	dN>CA
s:restmüll {x}	GM=Kg
s:result be	@IEDj
s:result the	aOIM?
s:retail #	IM?Ld
s:return #	iJJA9
s:return by	>LDgA
s:return christma	CMEIc
s:return the	TK?NR
s:return this	BNL>b
s:return to	@H><j
s:return you	7JA9m
s:return ⏎	AJX>P
s:ridgefield #	;LfK<
s:ridzuan ⏎	DKFGd
s:right the	PMV8Q
s:right use	AMN?Y
s:rijbewij geldig	IJaF>
s:ring by	=OGcI
s:rm ⏎	OF=>a
s:road be	@G9Bj
s:road on	PMY=J
s:road ⏎	?L[aB
s:roll #	bNNM@
s:roll .	9IOG^
s:room #	9GW:b
s:room .	<J<Wc
s:room the	DNCAe
s:round on	9MDFh
s:round the	?K?Ef
s:row to	^OcL6
s:roy date	HMGJa
s:rs #	eR%Z9
s:rs .	cJCCA
s:rs due	oMJC1
s:rs is	hLGI9
s:rs ⏎	_B1/P
s:rue ecol	jNJK7
s:run :	FOaI@
s:runs midnight	SNaO<
s:runs on	X=q>+
s:runs to	SFA@^
s:runs {x}	bB3OY
s:régler le	XB8:R
s:röteln :	HNEHb
s:s #	X5"[O
s:s date	DLBDh
s:s katz	FNAJc
s:s {x}	?LwI(
s:s ⏎	IKBHd
s:sa #	ALKIa
s:safety ⏎	DLU@X
s:said .	dJPC;
s:sale :	IM>Ke
s:sale the	BL@Lb
s:sale {x}	<L;@k
s:sat #	;IA4p
s:saturday and	[NE[@
s:save #	=KHHg
s:save %	=J;?f
s:saving ⏎	?L=Fi
s:saw on	CL;Gh
s:say by	4J9fT
s:say the	WJ8BX
s:says can	]OO@E
s:scaffold up	ANBKb
s:schedul date	SB>XP
s:school .	bLFJ?
s:school at	AMF<h
s:school by	WNK@W
s:school ⏎	6DRCf
s:se ante	5IDBl
s:se el	2BO8_
s:se en	QW;CO
s:se le	@DY@O
s:season on	:NDDh
s:seat a	GJ9WS
s:seat ⏎	=LaAU
s:second #	mIGC5
s:second $	NLL]@
s:second due	<LL;h
s:second of	QF?BT
s:second on	aGDAD
s:second payment	eIMK:
s:second £	jHON7
s:second ⏎	gCX;7
s:secondary ⏎	HMCDf
s:section d	HL=Lc
s:section detail	LObF>
s:see by	aJC>G
s:see important	LObF>
s:see on	WI7<R
s:sees through	KOaGE
s:sehr frau	5CP=a
s:semesterbeitrag #	XF?IM
s:send #	eI:0S
s:send a	=NAh9
s:send back	5MTOY
s:send before	RK=9]
s:send by	bG8JB
s:send on	CMJHa
s:send photo	?OCc=
s:send to	SE9Ha
s:send your	TKRa3
s:send £	aHJ@J
s:sent on	FNGIb
s:sent the	aMDDH
s:sent your	9H=?k
s:sera .	BJ<]K
s:sera au	<LEKc
s:sera le	8_89U
s:sera sur	2e=UC
s:serial #	@GXDP
s:seront le	?MJHb
s:server #	BLKNc
s:service #	aMUEA
s:service .	FN@bC
s:service :	8D^.R
s:service be	aJ5LZ
s:service bill	>L?Ig
s:service date	HN3Kn
s:service next	ULB_>
s:service s	5G]CI
s:service will	<K@Lg
s:service {x}	7J]>M
s:service ⏎	,Ah3K
s:session {x}	BMK;h
s:set on	N=B@_
s:settl the	jME@7
s:settle with	aODCG
s:sex ⏎	IK@Ga
s:shall credit	<CGHj
s:shall for	aL:FO
s:shall on	4BdCG
s:shall the	bDYA<
s:shall your	e<;EB
s:share #	gGFI<
s:share the	IG<=]
s:sheet of	:JHHi
s:sheet the	TN>WP
s:should by	VF67Y
s:should come	6OIGj
s:should finish	EOBFa
s:should here	^L?IE
s:should in	VKB1X
s:should it	0KCAo
s:should the	4NFaS
s:should to	>O?cS
s:should with	KK9RX
s:should you	5L>>k
s:show #	<K:]Y
s:show the	aLJ@H
s:show your	;KDHj
s:shut #	^MA<H
s:shut {x}	FNECf
s:si ante	GJIb9
s:si payez	f@GB>
s:sich bis	=MFd@
s:sie #	?H<:i
s:sie .	CK<?g
s:sie am	UD>WJ
s:sie betrag	aHHBC
s:sie bis	@JVIY
s:sie bitte	[L?U:
s:sie nicht	=M[BV
s:sie rechnungsbetrag	bMMI>
s:sie zum	CJ8gC
s:sie €	_F=BJ
s:sign and	:L>WY
s:sign before	9MBW[
s:sign by	6J6En
s:sign send	HNL^?
s:sign the	8KA?l
s:sign {x}	UM>BV
s:signature du	DEeB:
s:since .	EJh[/
s:since and	?MV]H
s:since ⏎	:GO;Z
s:small check	BKLNd
s:so .	WIR<L
s:so as	eOJB?
s:so by	aMBBG
s:so can	:KHCg
s:so come	9M]BW
s:so do	dM^<3
s:so i	]NCa7
s:so is	MK?;a
s:so it	hNFR6
s:so need	YIa;1
s:so to	^ND:P
s:so we	]K=S>
s:so will	=KfFB
s:so you	bKRHA
s:so your	aNH?G
s:soit plus	dOCA@
s:sold not	GMC@g
s:sold your	<MUHX
s:solde au	?JCFc
s:sorry the	BMHMb
s:sort by	kMG>9
s:souscrit {x}	AM:Dg
s:specimen :	?FEBf
s:spend #	8KAGn
s:spend before	<H]<Q
s:spätesten {x}	8HCZZ
s:sr %	AM9Jn
s:st #	KOCNa
s:st $	CfLM:
s:st due	gMNL9
s:st hospital	EKD=i
s:st notic	HKKCc
s:st scout	JLFFb
s:st {x}	6ZOMW
s:staat .	7GGIi
s:stall the	<LEHa
s:stamp your	>FZ>L
s:stand on	RLbL@
s:start #	ENR=R
s:start .	VI;E_
s:start on	SB4aK
s:start the	[JGa@
s:start your	@L6Jk
s:start {x}	9IWJP
s:start ⏎	;D_=K
s:state of	KMJEa
s:state statu	JL>Nb
s:statement :	HJ3Fm
s:statement account	4K<Gr
s:statement be	>JGJf
s:statement for	?LAIh
s:statement from	MO>Nd
s:statement the	@NGaJ
s:statement this	IOEMa
s:statement to	GL>Ed
s:statement your	DM8Jh
s:statement {x}	KI3Gk
s:statu #	CK;Lf
s:statu active	FLeK<
s:statu approv	=GCDf
s:statu ⏎	BF8<h
s:stay until	7L4?p
s:stay {x}	bH?ED
s:still .	aNBCD
s:still after	[L?DK
s:still claim	?MMUN
s:still come	_NLL@
s:still on	dJCF>
s:still the	YNBa8
s:stop at	?NXHP
s:stop on	CKeE>
s:stop the	=J_IH
s:straight the	7MHDi
s:street #	HOAKg
s:street on	>K=aJ
s:street {x}	HO@?i
s:street ⏎	_MOF@
s:student :	GK;Je
s:student is	JJT6S
s:student ⏎	JM]L?
s:su de	DDk<<
s:su el	RU6@P
s:subs £	cNJK=
s:subscription on	AJdI=
s:such .	@G:Bh
s:sum #	NB@D[
s:sum be	eOJC>
s:summon appear	ANFGd
s:sunday thursday	COGCa
s:supplement #	CNLNa
s:supplemental ⏎	KMaKA
s:supply be	IN;Cg
s:sur compte	IY:RJ
s:svp of	GNFMa
s:svwz #	ELGKb
s:switch on	>HSJU
s:t #	?HWFU
s:t d	^M^K8
s:t ⏎	:JaHP
s:table #	DMFe>
s:take #	Em=L4
s:take from	Y7HMQ
s:take on	U;.:d
s:take to	dK<O<
s:take up	?NCSa
s:take £	]>LLG
s:take ⏎	HNKLa
s:taken of	^aBC:
s:taken on	CJ@Nf
s:taken the	NF@DZ
s:taken your	UZ:OI
s:tan ling	BBAAa
s:tan ⏎	<LCFg
s:tard {x}	CNG>e
s:tax #	b=6?J
s:tax %	:MEMi
s:tax :	=F[>T
s:tax ended	=MFKa
s:tax ending	AK4Ml
s:tax file	BNL>b
s:tax for	=K3;r
s:tax on	ZN_N;
s:tax rd	aMCJA
s:tax the	VKP<L
s:tax to	2J^DH
s:tax your	6NFDh
s:tax ⏎	;BN8d
s:tb #	ALIMb
s:te vóór	]EA=J
s:tel #	BLAJi
s:tell by	&Gag%
s:tell what	HOAaA
s:ten days	6M=Ph
s:tenancy #	]L^G6
s:tenancy date	@K[IJ
s:tenancy on	GM<If
s:tenancy the	;JfE=
s:tenancy ⏎	@L<Hi
s:term #	s>SL+
s:term :	;KIC_
s:term for	TL_D?
s:term to	QKZ@H
s:term {x}	/FR4i
s:term ⏎	VGV8M
s:termination employee	HL=Lc
s:terug ⏎	?JCCe
s:test on	DJ@?f
s:th .	ZMG^9
s:than #	OaIG@
s:than .	VL<IS
s:than on	GM>a@
s:than paid	eFLH@
s:thank !	;FE>l
s:thank .	OK9RT
s:thank for	FD8>i
s:thank your	<LE^P
s:thank £	gFMO;
s:thank ⏎	DI:9b
s:that #	fF@;D
s:that agreement	LOaOA
s:that arriv	ZNJV@
s:that be	;N:Hi
s:that by	WG+b:
s:that can	6MO/e
s:that due	NM<;^
s:that have	RMRa=
s:that hold	RKV4T
s:that is	YMaJ8
s:that on	?NBaR
s:that passport	INiD6
s:that the	6J[]@
s:that third	cNEI>
s:that to	?LT8a
s:that until	ZOaC;
s:that us	cM<>E
s:that work	KN@aI
s:that you	<NiGJ
s:that your	9KGHj
s:that {x}	fNF=?
s:that's .	TMT@P
s:the !	DJ<^M
s:the #	L1Y=W
s:the $	i;7:>
s:the %	ROaK?
s:the .	X2?EZ
s:the :	P=SMK
s:the ;	ZMV;H
s:the ?	YJ>BW
s:the about	8K8a[
s:the account	oG5Y2
s:the after	_aXL/
s:the aid	@M_JG
s:the and	F@O^K
s:the are	KH5-c
s:the as	]NZD@
s:the asking	3MFDl
s:the assessment	FOLJa
s:the at	mE@&D
s:the back	KFa7Q
s:the bank	aE?>G
s:the before	oA,T7
s:the begin	_M^K:
s:the being	QH[>G
s:the below	RL8O]
s:the board	^ME[<
s:the bond	?MMYR
s:the book	jI7<>
s:the box	a>R?J
s:the by	W=Ed;
s:the call	]LHZ?
s:the card	5Cr89
s:the centre	:I:7n
s:the certificate	BJbDD
s:the claim	bMIO>
s:the clas	JN?@b
s:the clear	VNF@V
s:the clos	iFMX1
s:the come	XIa7A
s:the company	^M9DS
s:the contract	KJD2c
s:the cost	iMG=:
s:the coupon	]M>GP
s:the course	9J:]V
s:the court	ZI>8P
s:the cut	AL8Ij
s:the date	?J7Gi
s:the dated	MI6C^
s:the day	[DaN7
s:the days	bJ06R
s:the debit	5]FDU
s:the deposit	LIC@^
s:the desk	XL=Z>
s:the driver's	TM>;Z
s:the due	9H:+r
s:the ended	?KDKd
s:the ending	VVX?@
s:the ends	]MZE?
s:the family	GKaFE
s:the fee	dA28H
s:the figure	Y_IE=
s:the finish	EMdI@
s:the fixed	=LYFQ
s:the flat	@MFMd
s:the follow	aNJGB
s:the for	S99XV
s:the form	7MDj9
s:the from	5EPU]
s:the front	CNLEc
s:the fund	_J@=K
s:the gate	9IDFf
s:the gave	NHG>Y
s:the gets	aG99N
s:the give	^H::N
s:the go	HFE3e
s:the goes	VMJ=R
s:the group	GMCAe
s:the half	kNLC5
s:the has	L@="m
s:the holiday	NE@Ca
s:the home	LN=Ea
s:the house	ZH8JQ
s:the i	7MCFk
s:the if	4MGNd
s:the in	=CWLR
s:the insurance	FKtJ,
s:the interest	8HgI=
s:the is	O7B>a
s:the isn't	iNEC8
s:the know	=L:aQ
s:the last	=JGGa
s:the law	@M/Jq
s:the lease	9aQ?J
s:the lesson	UGX9G
s:the letter	fLJH;
s:the library	CN][?
s:the licence	<JW8X
s:the list	4IFWX
s:the loan	dH_N5
s:the man	[HB@K
s:the market	7LRHZ
s:the match	8IK>k
s:the matur	=Nba;
s:the may	HJQ;X
s:the meet	^JF=G
s:the money	aG>DJ
s:the month	7J]EQ
s:the must	7A3=q
s:the night	BNBIc
s:the not	WL:3U
s:the number	DMa=H
s:the of	XLS7M
s:the off	EMGIa
s:the office	hD@b/
s:the officer	CMQg5
s:the open	:I<6o
s:the or	hMT7;
s:the orchard	;KHBf
s:the out	YL4SJ
s:the pack	aNO;P
s:the park	GL=?f
s:the part	=H3;j
s:the payment	DXZ6Q
s:the period	UA;Aa
s:the person	=HI@c
s:the plan	;Ih>=
s:the plann	BCKIf
s:the pot	WMH?S
s:the premis	KNANa
s:the price	Q]b95
s:the r	[KB=L
s:the rate	REbHC
s:the rent	cF2FH
s:the report	-MY^P
s:the roof	QL:?c
s:the rota	@NJc>
s:the run	8GCaL
s:the runs	)BV:V
s:the safety	GOaW@
s:the said	dJDE=
s:the says	ZKZ;A
s:the season	XO:C]
s:the service	aMV[6
s:the shall	FB1De
s:the shop	aMAEE
s:the should	/JHSa
s:the show	^L@DG
s:the shown	<BLNd
s:the shut	TGV;K
s:the side	8M=@m
s:the since	ENDJe
s:the sits	=JD8i
s:the slip	YGDd7
s:the st	aLEIC
s:the stand	aLGLB
s:the start	WLD.Z
s:the station	@J:?i
s:the stop	4Fj;A
s:the sum	YE9<U
s:the tax	fI6F?
s:the team	UI?YG
s:the term	<DL3_
s:the th	aC;;M
s:the that	CB0Tj
s:the the	a826P
s:the three	[N>ES
s:the ticket	?Lj=8
s:the till	jMF=8
s:the to	[A,NP
s:the two	^KaH5
s:the under	ENcJ@
s:the until	:@OaL
s:the want	KKA7a
s:the was	"GTTY
s:the water	9H=Ak
s:the we	jGE??
s:the week	8LcHD
s:the which	dNG?@
s:the will	<(2?{
s:the with	V@-fB
s:the within	AMGaE
s:the would	NKH;Y
s:the year	WCZ;D
s:the you	J@X0R
s:the £	Yc;7?
s:the €	aLGGB
s:the ⏎	X8@NR
s:their #	NMM?X
s:their to	TK:S[
s:them the	aNGW@
s:then it	GNEEa
s:there be	>I??m
s:there noth	=MJIe
s:therefore on	_KaG4
s:they'll on	;J5l7
s:thing your	ROeM9
s:third the	aNI@B
s:this #	?JOF]
s:this $	O:CG]
s:this .	a@'aG
s:this :	HBQ9[
s:this ?	;JZQC
s:this agreement	ILEJa
s:this are	CNAId
s:this back	dNI;L
s:this be	LaU>H
s:this by	MC2SU
s:this cover	:L1It
s:this direct	AeNH:
s:this is	GAX0Z
s:this not	DI>S]
s:this price	KNaO@
s:this shall	4Fa?L
s:this since	DLCHc
s:this so	EJP?Y
s:this taken	cMEDA
s:this the	VEY;F
s:this to	GIBGb
s:this until	REL7T
s:this what	7bKKG
s:this you	VJ?XG
s:this your	KY>DT
s:this ⏎	aF9C^
s:three .	TEN5S
s:three and	KI^>H
s:three for	9NBFi
s:through .	HM[>O
s:through door	aM@MN
s:through {x}	eK@E>
s:tick box	FODaD
s:ticket #	=LXCZ
s:ticket .	;L?Ik
s:ticket :	aJ=>L
s:ticket be	>J?aF
s:ticket the	MHU;U
s:ticket to	;JPc;
s:ticket you	?N[GK
s:tiene hasta	<K_BK
s:time compliance	ZH:?V
s:time lifetime	<I^?L
s:time pay	jMCN7
s:time sunday	?NLKe
s:time the	UITX@
s:time to	aLFJ<
s:time we	bOLFA
s:time ⏎	CJD<f
s:title :	GMGLa
s:title date	GMGLa
s:title svp	GNFMa
s:title ⏎	KNAIa
s:to !	SB[=I
s:to $	9WL@d
s:to %	AK5Gl
s:to .	W<*_M
s:to :	P4@"]
s:to a	?==p@
s:to account	#[4@q
s:to again	;MAbJ
s:to all	8L>@i
s:to am	?K=@k
s:to any	8NZ@]
s:to anyth	FM?Aa
s:to as	>NFaF
s:to away	9NMJa
s:to back	_M>PC
s:to bank	C69Tb
s:to before	JG5N]
s:to bill	a<ICD
s:to by	M@>RV
s:to card	CJA4h
s:to clear	jNGC4
s:to close	:HV=P
s:to court	EN;k5
s:to debit	>^Ha:
s:to door	DLICc
s:to effect	CLfA@
s:to end	+Fa8L
s:to ends	BL=aJ
s:to for	@_UY=
s:to form	SMC=R
s:to from	ME3R^
s:to given	bK@a0
s:to hand	JI@aG
s:to here	cOID>
s:to in	bE8GL
s:to is	>M]EJ
s:to issu	EO:Lj
s:to it	j@"5Q
s:to last	DLBKa
s:to lodg	ZK<R>
s:to mrs	bKFMB
s:to natural	EOfE;
s:to of	FLaHC
s:to off	;L];Y
s:to office	=OGf<
s:to on	E?HDa
s:to our	,G_YI
s:to out	1Fc:N
s:to paid	cB@5G
s:to pm	>Mc^9
s:to public	ANFGa
s:to r	CNMHa
s:to renew	BMhG7
s:to rent	mICD4
s:to return	9ME_Z
s:to road	]N<=T
s:to saving	<aFLP
s:to settl	yJ;4*
s:to shop	cLW=7
s:to should	LNaa1
s:to sign	fK@?>
s:to so	7MaQC
s:to start	9LEBf
s:to submitt	;K9i;
s:to summon	FOGc=
s:to that	KKT8X
s:to the	A9JFb
s:to their	eJF>B
s:to them	8LSa?
s:to there	_MWL@
s:to this	iG=6D
s:to to	mK[[,
s:to treasurer	dNJD;
s:to under	IMbLB
s:to until	"D^i8
s:to up	':Y^I
s:to visa	TW?HJ
s:to with	aIOJ>
s:to within	LME;a
s:to you	"FAQ~
s:to your	g1F7N
s:to {x}	3K:Fq
s:to £	Y450V
s:told pay	RMJ>S
s:toll #	:NMOg
s:toll :	Fa3aB
s:top of	8cBMF
s:top on	C=?Kg
s:top up	lF=D:
s:topical contr	GKFIa
s:tot met	L@SVE
s:total #	Qb</K
s:total .	dLHC@
s:total :	D6E?e
s:total due	dVC=;
s:total €	cABJA
s:total ⏎	dJHEB
s:totale €	[@4CL
s:toward due	6MF<i
s:town by	bMHGC
s:tran #	:E8?l
s:transaction {x}	6L>=j
s:transaction ⏎	GOGNa
s:transfer small	ELLOa
s:travel ⏎	?HR]E
s:trial on	a>ODK
s:triddel fake	bNJB@
s:troi ⏎	:I?Bk
s:trust ⏎	]KVE>
s:try card	k?>G4
s:turn a	_MQI=
s:turn by	;NC=e
s:turn on	HNALd
s:turn so	YNaI3
s:twelve month	@L^MG
s:two #	KI9Ib
s:two .	@Go=9
s:two :	fKMN;
s:two and	3INT[
s:two be	aK@;Q
s:two before	Ob:A:
s:two by	ZMKT@
s:two for	3I=aQ
s:two from	FNBFf
s:two of	TJ;KY
s:two year	NM@M_
s:type .	?IA5n
s:u .	HNMHa
s:u de	[JO8I
s:u het	SL;>_
s:u niet	@IAWW
s:u op	a?27O
s:ueber vom	EMGJb
s:uhr .	6G?>m
s:uhr ⏎	@NHaH
s:uiterste :	_I@]9
s:um bis	gJB9E
s:um uhr	;HCEf
s:un .	?HS6a
s:un de	;MaED
s:und :	CLIJa
s:und ⏎	<J;Bk
s:under #	;IHIa
s:under s	WE;CV
s:unihakka sdn	IIFFa
s:unit #	aHHDH
s:unit ⏎	4a4FO
s:unles #	hM=F<
s:unles is	mN;H6
s:unles tell	7L[P?
s:uns .	DL<Dh
s:until .	0aII^
s:until :	=NjG8
s:until pm	8N>Ai
s:up #	)^N<T
s:up $	G9@Nh
s:up .	JLD;^
s:up book	FNEDa
s:up date	^M^A7
s:up level	cMHA?
s:up midnight	]OXL<
s:up the	dDS2E
s:up you	[H>EJ
s:up your	YLaH;
s:up {x}	5@*3}
s:up £	2AF_X
s:up ⏎	]IZ:C
s:update ⏎	DMMNa
s:us #	h>3]8
s:us by	OM[K9
s:us in	GNh:A
s:us later	RO@[F
s:us look	@NHbA
s:us on	>HD>c
s:us or	MO_C:
s:us that	<K:Ek
s:us the	eIM3C
s:us this	hND@;
s:us to	BOEf=
s:us you	GN6cJ
s:us your	TL;QX
s:us {x}	@HV2[
s:us £	bGJK?
s:us ⏎	VG;<X
s:usd #	CMKNc
s:use #	ANBaA
s:use before	>J[=P
s:use by	7Hk7@
s:use the	CNfX4
s:used #	FK>Ic
s:used accident	FE=Ea
s:used the	:GMJ[
s:used to	=LP?a
s:usual new	DIGAa
s:uw is	>C[;R
s:uw op	>E28m
s:uw van	:I9:m
s:uw verloopt	AFh@7
s:v #	>K2>p
s:v ⏎	JM=Nd
s:vaccination ⏎	CE<[Q
s:vaccine year	HLFCe
s:val ⏎	GNHFc
s:valid #	;JWJT
s:valid :	8D]7I
s:valid to	=K[9N
s:valid until	KM<Kd
s:valid {x}	RG]8H
s:validity your	FNdF<
s:value #	AMaKC
s:van #	:8E.m
s:van tot	FMZ?K
s:van ⏎	]L>^F
s:vat #	[T:FX
s:vehicle #	5FV=W
s:vehicle for	?L]KI
s:veos ridzuan	DKFGd
s:vic issue	DNEOb
s:view ⏎	KNKDa
s:vigor el	>LaEK
s:vin #	GNaNB
s:visa #	?J@If
s:visa a	GKFIb
s:visa you	MOdM<
s:vo {x}	ENEJa
s:vom bis	>HSAU
s:vom ist	LO>Nd
s:von eur	N<?Ca
s:von euro	S_A@E
s:von €	N457_
s:vote the	=MFZT
s:vote your	DKC@a
s:votre :	^LAa7
s:votre a	:C9;h
s:votre avant	aIE]8
s:votre de	JTX7L
s:votre du	?GAFf
s:votre est	CE;?d
s:votre le	KY94P
s:votre santé	GM8Jg
s:votre sera	FL>B^
s:voucher #	>JDHd
s:voucher ⏎	aLXF;
s:vous #	6KFHk
s:vous avant	^M;?V
s:vous de	jIP50
s:vous jusqu'au	YB;^/
s:vous le	:Mb=J
s:válida el	<HIB_
s:wage #	;ISNb
s:wage be	@KJLa
s:want #	hJ@>?
s:want by	aOLY<
s:ward #	ENENa
s:ward {x}	GMELa
s:was #	5IQ@d
s:was and	KOdL>
s:was before	JM=Jd
s:was by	<F5Ko
s:was for	2KcFN
s:was from	?LRJV
s:was in	8L;Hp
s:was on	MC?<b
s:was out	EN=Kg
s:was to	P@1=a
s:was under	HNDNb
s:was with	CMAKe
s:was {x}	PL@>]
s:was ⏎	;JB@f
s:washington next	;LfK<
s:water :	PI?Kc
s:water be	CI:Li
s:water ⏎	aG>DE
s:we !	JO?Bk
s:we #	aAT;G
s:we .	ZK_Y2
s:we a	=OHaF
s:we after	dIR?F
s:we ask	bI^90
s:we asked	9OKJd
s:we at	VLD?T
s:we book	9KD=i
s:we by	PM=CU
s:we debit	iZEK0
s:we for	gDG.C
s:we have	HJbHC
s:we hold	^K4XB
s:we in	NH4UY
s:we it	^F.FR
s:we keep	cL^F4
s:we look	cMLE?
s:we need	EOaY9
s:we off	SJD:W
s:we on	UG5KX
s:we only	;Nc]4
s:we pay	7HGKk
s:we put	-ICBq
s:we receive	aOJFC
s:we review	IKBMa
s:we send	7IIGk
s:we take	e@C@B
s:we that	FKT?V
s:we the	_@:DI
s:we them	9O]AQ
s:we to	L>*Kf
s:we you	,@X5j
s:we your	V9&Id
s:we £	JA>@]
s:we ⏎	R=d29
s:we'd grateful	aMJFB
s:we'd to	=MZ/c
s:we'd you	gMCA=
s:we'll again	PBI8[
s:we'll it	G.RUS
s:we'll on	T=Of;
s:we'll the	RX61T
s:we'll them	9H:>k
s:we'll this	-fEAL
s:we'll to	[C<4c
s:we'll you	/I5Gw
s:we'll your	Wd62A
s:we'll £	/iGLU
s:we're .	;NFDf
s:we're for	GNKJa
s:we're from	@MILc
s:we're on	QLC:Y
s:we're our	?MFLe
s:we're to	_KDa:
s:we've on	ANKHe
s:we've the	LK?MX
s:we've you	7MXKU
s:we've your	;B)Du
s:wedd is	fNF>B
s:wednesday ⏎	;N];P
s:week .	ZC?a=
s:week is	GL?;c
s:week on	f_]Z&
s:week the	CIbDM
s:week to	UM<H^
s:week which	ZM@[=
s:week you	TF68[
s:week {x}	;J[2X
s:week ⏎	XHC?Q
s:weekend {x}	BNEBb
s:went on	@D>Gi
s:were for	WO;FW
s:were on	FG@Dc
s:what owe	jL@?8
s:what paid	3LJ;m
s:wheeler xx	7MEJj
s:when fetch	aKKIA
s:when file	UMC=P
s:when spend	EMCNa
s:which #	7FkG:
s:which be	[a5:M
s:which due	;MO@b
s:which on	aI1ZH
s:which to	gL3?J
s:which you	XNa?C
s:who by	:KGCi
s:who on	FNEGa
s:who up	AMB@d
s:whole paid	aN<NY
s:wij het	YF=?P
s:wij u	lJ>[1
s:will #	?GBGg
s:will a	;JAHk
s:will added	ZC?DS
s:will asked	a@>a;
s:will at	:EZ8X
s:will automatically	IbELB
s:will back	:JGAj
s:will be	K5D:c
s:will between	HLFIc
s:will bill	m=EN3
s:will by	1Y@Dc
s:will cancell	=LhJ;
s:will charg	"tH;8
s:will claim	?ZDDO
s:will clos	8GVFU
s:will collect	:]G@O
s:will credit	8>@Kq
s:will debit	iH/AG
s:will deduct	1_ENW
s:will draft	@MKNa
s:will drawn	e?@K?
s:will for	Q>[:G
s:will from	^a;E<
s:will hand	5IBIo
s:will held	;HF^K
s:will in	B=Q8b
s:will includ	6@BLq
s:will into	FBJMa
s:will it	O=/,i
s:will longer	9Gd@C
s:will made	5IHHm
s:will mail	<I=aO
s:will off	a:F?L
s:will open	ZH_>>
s:will out	EWI:Y
s:will outside	GOKJa
s:will paid	;<7Fp
s:will post	>K<Cj
s:will present	Z?@LR
s:will produc	ALHMb
s:will publish	HGDMa
s:will put	d;;?D
s:will ready	=C;aL
s:will releas	?IACg
s:will return	>LGDf
s:will sent	OE?D[
s:will shut	8I5Cs
s:will taken	aa5A=
s:will the	HWU2V
s:will this	DUI@a
s:will to	B>ha8
s:will with	@G^FL
s:will you	9Aa0c
s:will your	N^N5H
s:will £	VX@GH
s:wind on	;FYAO
s:winifr ⏎	GMJLa
s:winter at	EN?Kc
s:winter payment	2LFDm
s:winter {x}	MNAMa
s:wir #	bECBA
s:wir ihre	^J1?a
s:wir um	QF:_<
s:wird am	>GCS^
s:wird bis	;GCFf
s:wit uw	DAK@a
s:with #	N:^VD
s:with .	YHFa<
s:with :	cL7AL
s:with before	[L5VL
s:with by	a?M;F
s:with card	PFP7V
s:with due	:NKHf
s:with for	LK>;a
s:with from	/DUAZ
s:with is	;KSGV
s:with january	DGEIa
s:with on	aDb28
s:with one	9a]L=
s:with salary	8BFIi
s:with this	8]>HO
s:with until	<K@1j
s:with wage	-B=7r
s:with will	AIc^6
s:with ⏎	CJ8dC
s:withdrawal #	>LJ?e
s:withdrawn you	8NJIi
s:within days	[@'XH
s:within week	BL?4g
s:within work	4KE>l
s:without .	MM@Ca
s:without until	RL:aU
s:without up	UN>b;
s:won't on	FN>Je
s:won't you	@M]@M
s:work #	PK>>Y
s:work .	]F4UH
s:work :	=Jh<>
s:work issu	LM?Bc
s:work of	?LbMF
s:work on	LOANa
s:work the	<MGCa
s:work your	DK9Hf
s:work {x}	;G9[a
s:world day	;H=XV
s:worth #	8JaLF
s:would been	7OLFj
s:would grateful	cOME@
s:would let	IODaA
s:would to	aMKAD
s:writ {x}	AM;?j
s:write the	BOEd=
s:write us	<OaX:
s:wrong us	CNGc>
s:wurde .	:NC<j
s:x #	aW<EB
s:x canterbury	:KNOg
s:x issu	MOeK<
s:x of	HLDEa
s:y #	?KJGe
s:year #	YM9E[
s:year .	:GiX2
s:year clos	>M_KE
s:year date	ELHOa
s:year for	RJRa:
s:year it	<MhF;
s:year rate	GO@Nc
s:year the	0a[DC
s:year those	ON^I@
s:year to	@JOYP
s:year up	;LlI8
s:year we	7K_GM
s:year you	BNgD>
s:year your	@LjH7
s:year {x}	dI2EK
s:year £	jF?G:
s:year ⏎	G?IWR
s:year's £	HMaOB
s:yearly of	ZJ@LS
s:york #	kGLG7
s:you !	ZH;=P
s:you #	"9Z'~
s:you $	?A95m
s:you .	WBc+B
s:you :	aGOS=
s:you ;	2KR;f
s:you a	&CMMg
s:you after	>JJ=_
s:you another	DLCEa
s:you as	<NeLB
s:you ask	:NEaM
s:you at	0JN>j
s:you be	,ChSC
s:you been	XLK>O
s:you before	<F+Qe
s:you book	=NaFO
s:you by	PF-NS
s:you canada	VJ]?A
s:you cancel	<IS[7
s:you change	BO@i6
s:you come	0KF_U
s:you cover	@]aH?
s:you do	:K5gP
s:you drive	=OOCX
s:you for	L@RIS
s:you from	ZK]B?
s:you full	?L_8R
s:you get	LJ46j
s:you had	HN??e
s:you have	<CU"h
s:you her	^J=a@
s:you home	<N5aQ
s:you in	aIj6/
s:you is	5LtY'
s:you it	wAXF"
s:you it's	LOZ]<
s:you later	5MV>a
s:you leave	ENQ>a
s:you look	;NGKc
s:you make	ZM6^;
s:you me	aGI6L
s:you no	9La<Z
s:you not	+BTOe
s:you noth	.LPDm
s:you on	X;BOP
s:you one	bL@CD
s:you our	aM=@E
s:you out	AKe>C
s:you owe	gMFG9
s:you paid	PF7>[
s:you pay	mC/0A
s:you requir	TKa?@
s:you return	fOKB:
s:you see	-BDGs
s:you send	8J_0c
s:you settl	:LJGg
s:you sign	@OaU:
s:you spend	=MVh4
s:you stay	GLdCB
s:you still	EM67h
s:you stop	dLU:6
s:you tell	?N^N=
s:you that	XO^L<
s:you the	n<KS7
s:you through	aN@GI
s:you time	aNJHD
s:you to	UAiT.
s:you tuesday	DOIGb
s:you two	4I[<[
s:you under	BN@Ib
s:you until	^aE/A
s:you up	UF<KX
s:you use	@KT@X
s:you will	:]cB:
s:you with	/DaBT
s:you you	2KFeT
s:you you'd	dJFI:
s:you your	ZAH:T
s:you {x}	?F[:]
s:you £	=E?:h
s:you €	=NHMg
s:you ⏎	WD2OO
s:you'll #	6LB?k
s:you'll be	AMX@O
s:you'll it	8MSDe
s:you'll no	CJFEc
s:you'll paid	6FFKl
s:you'll the	1JWBj
s:you'll to	iNUE3
s:you'll your	;K6;i
s:you're .	PE6JZ
s:you're by	LMH_?
s:you're on	?MA:f
s:you're the	XL=a?
s:you're to	&HQaT
s:you've #	FK<Ca
s:you've it	[OH^;
s:your !	;I<h?
s:your #	V0Y)O
s:your $	M[?;M
s:your %	EOiO7
s:your .	A2aDQ
s:your :	b-HTD
s:your ;	NC?UQ
s:your ?	>ICaK
s:your account	MbJDG
s:your again	e??AE
s:your amount	CGJKb
s:your and	T[=YI
s:your are	7Kn89
s:your as	MFP9U
s:your at	ZBW^6
s:your back	bC8=H
s:your balance	<L^MG
s:your before	;DaTA
s:your bill	]B.<[
s:your by	64"M{
s:your can	:I<=j
s:your car	5FY>a
s:your certificate	?IE]T
s:your claim	?KNMb
s:your come	8G^CK
s:your company	;MC?h
s:your count	KHI:a
s:your cover	P?SFP
s:your credit	BEeC<
s:your date	RH<9Z
s:your dated	,HCLu
s:your day	.AOQ[
s:your deposit	6LUCX
s:your detail	0H4iV
s:your direct	3jBDA
s:your due	8K];T
s:your effective	LOCNa
s:your ends	Z;n40
s:your expir	>HXDM
s:your eye	?LAbD
s:your finish	CIgI;
s:your for	:/YPT
s:your free	JLkG6
s:your from	S@*]W
s:your get	[H[D?
s:your goes	@IQGW
s:your has	K:JBa
s:your in	=:Y]L
s:your indemnity	CMcL>
s:your insurance	<IgE@
s:your is	>6_FP
s:your laps	cKNDC
s:your lease	=E_KF
s:your licence	9IaBG
s:your mandate	=ARK]
s:your may	5K7;l
s:your medical	AKe[2
s:your membership	@HhF;
s:your meter	@K>WW
s:your must	]G&XR
s:your no	7H_RL
s:your number	AKAOa
s:your of	6-b4a
s:your on	dTDFB
s:your one	BJ?Ig
s:your or	MNI<a
s:your order	R>2UX
s:your park	BLo?2
s:your pass	0AXSO
s:your passport	BGW>U
s:your pay	LD5I^
s:your payment	HX93]
s:your pension	9A2Er
s:your phone	?IBOd
s:your plan	b^7PH
s:your policy	=L=^b
s:your premium	?LYNJ
s:your promptly	aOMI?
s:your protection	HKbD>
s:your rate	8HWKP
s:your reach	<CWC[
s:your read	FO@d<
s:your registration	LIdH7
s:your renew	aH_=;
s:your return	2G:eT
s:your runs	8AS@U
s:your says	:CY=N
s:your seat	OM>Da
s:your service	3G1Iv
s:your signature	8KBW[
s:your start	?K-Hs
s:your statement	YE:@X
s:your stop	<KkH<
s:your subscription	RGV8P
s:your switch	HJSa=
s:your term	DLdL>
s:your test	EK@:j
s:your the	aDA;O
s:your ticket	NJ[9P
s:your to	9=k6I
s:your travel	INfI=
s:your trial	FIiL9
s:your until	XGe08
s:your up	UKH;W
s:your valid	EM?Oc
s:your visa	ZBj:0
s:your wage	LD:Aa
s:your was	>E@=m
s:your we'll	9CJCj
s:your week	aa]G1
s:your which	GOBMb
s:your will	XOZ(D
s:your with	*]^WB
s:your within	3G?=o
s:your work	JLhH9
s:your year	aD^@<
s:your yearly	COFKc
s:your you	PKR<R
s:your £	@>BEh
s:your ⏎	I3EWT
s:zahlen spätesten	YKEZ>
s:zahlung am	:KACj
s:ziehen zum	V>LIQ
s:zone for	YH[F=
s:zone runs	KM]M@
s:zone ⏎	LMcJ=
s:zu #	aF@?J
s:zu %	9I:Ei
s:zusätzliche #	BLKNc
s:{x} #	a_L9=
s:{x} $	Ua/=D
s:{x} .	8;DJe
s:{x} :	7AWNU
s:{x} aais	FK@Af
s:{x} account	AIC@h
s:{x} after	7FYJd
s:{x} all	<NF@i
s:{x} am	1C0Ue
s:{x} amount	cIKEB
s:{x} and	aE.<Y
s:{x} annual	GLH@c
s:{x} application	ENLa?
s:{x} are	SND>Y
s:{x} asked	<OMKd
s:{x} b	DKgJ9
s:{x} back	AMCDa
s:{x} balance	dF>:E
s:{x} be	aA04O
s:{x} been	>N]a:
s:{x} bill	>L:Hm
s:{x} bis	:M5dH
s:{x} book	BNA?g
s:{x} by	4J@<n
s:{x} c	?LhE9
s:{x} can	gM;D?
s:{x} check	?K;Hh
s:{x} clos	GNCAb
s:{x} collect	U=:YP
s:{x} concert	>LIIf
s:{x} credit	BMNOa
s:{x} das	?[aF8
s:{x} date	ZBJ/P
s:{x} day	2G98u
s:{x} de	@Le;=
s:{x} departure	HJAEc
s:{x} deposit	XI>HP
s:{x} die	EL>Ce
s:{x} direct	A=IGi
s:{x} discharg	DKDCb
s:{x} due	aE9QA
s:{x} en	=K:=r
s:{x} end	@JrI.
s:{x} ending	SKkL2
s:{x} ends	<JgZ7
s:{x} even	GLI3n
s:{x} expect	BNGGa
s:{x} expir	DHrD-
s:{x} fecha	YH=9S
s:{x} final	fHIE;
s:{x} first	]97-W
s:{x} for	;N5Er
s:{x} fri	FLJBa
s:{x} friday	DLHCc
s:{x} from	/a(G^
s:{x} gas	LNEMa
s:{x} good	ALeI;
s:{x} have	cM?3H
s:{x} he	cMJE>
s:{x} i	.JEBs
s:{x} i'll	?OKJd
s:{x} if	ACCeL
s:{x} in	=EHLa
s:{x} instalment	iKMN7
s:{x} is	SMC@^
s:{x} it	=GH.n
s:{x} july	=J<Ji
s:{x} l	JM>Lg
s:{x} la	JEX4Q
s:{x} last	eU=2@
s:{x} m	RH0La
s:{x} mar	aLHL@
s:{x} may	UN;Kb
s:{x} meet	EMMFa
s:{x} member	WO?>[
s:{x} mile	GJ7Jg
s:{x} must	GNZ?T
s:{x} new	YH3Af
s:{x} next	?2aTI
s:{x} no	4HO2e
s:{x} not	3M9aT
s:{x} notice	GL;Ja
s:{x} of	=KaHD
s:{x} off	=K:Bk
s:{x} on	UC;;_
s:{x} op	@J7Dl
s:{x} open	AMGAi
s:{x} our	;LGEe
s:{x} out	7KCMm
s:{x} paid	[J1?R
s:{x} pass	HL9Lg
s:{x} passport	BM9[a
s:{x} pay	uI>:0
s:{x} payment	e><AE
s:{x} period	DK8Ml
s:{x} pm	?J=3q
s:{x} pressure	HIFGa
s:{x} print	;LEHh
s:{x} rabi	CK?aK
s:{x} reach	FONGa
s:{x} real	HIJ?e
s:{x} receiv	;LHEe
s:{x} reopen	ENDGf
s:{x} return	ELaKC
s:{x} room	:JGLi
s:{x} s	9MBHj
s:{x} second	fCD3I
s:{x} send	aMAZ6
s:{x} service	0G[5T
s:{x} sgd	CKKKb
s:{x} she	ENEBc
s:{x} should	AL>?h
s:{x} sign	GMDEb
s:{x} spend	@Jj94
s:{x} stand	bNJN@
s:{x} start	=MCFe
s:{x} statement	CNKMa
s:{x} stay	=JK@a
s:{x} term	AM8Cn
s:{x} thank	OE;FY
s:{x} that	5L]A[
s:{x} the	aVA0Q
s:{x} there	>JYIT
s:{x} three	iMJM7
s:{x} through	CLBHh
s:{x} ticket	FLAFh
s:{x} to	28mV=
s:{x} travel	FM:Fg
s:{x} u	<L?@l
s:{x} unpaid	9KFKi
s:{x} until	FMnF1
s:{x} up	>LR@T
s:{x} us	<NGDg
s:{x} valid	;Dt9.
s:{x} we	_@M'K
s:{x} we'll	Z1.UR
s:{x} we're	QIC?a
s:{x} we've	NOBIb
s:{x} with	VL?CP
s:{x} withdrawal	ALLMb
s:{x} you	^@CJL
s:{x} you're	^LH=I
s:{x} your	K<1Z]
s:{x} {x}	Q5,?l
s:{x} £	[96CR
s:{x} €	b9@>D
s:{x} ⏎	5=1^f
s:£ .	_J9"R
s:£ a	ZYC6I
s:£ and	aE>9M
s:£ are	cNFEB
s:£ arriv	BKFIa
s:£ back	@LH:f
s:£ by	T><PM
s:£ cash	6H^DL
s:£ come	;F;Ml
s:£ deposit	?OOJa
s:£ due	F<B2a
s:£ each	aCC>K
s:£ fitt	DNKBa
s:£ for	_7/QI
s:£ goes	a?:JM
s:£ has	nMGB5
s:£ if	YG=4S
s:£ in	O8?SU
s:£ is	^a:6D
s:£ must	jLIA:
s:£ now	bLGN>
s:£ of	:M]CT
s:£ off	<LBFi
s:£ open	aGLIA
s:£ or	fMG;C
s:£ paid	E9BBa
s:£ per	aJG@D
s:£ please	nLKC1
s:£ pp	AILId
s:£ reach	FGLHa
s:£ settl	6KLIk
s:£ this	_H=?U
s:£ through	cLCLA
s:£ to	aBS,C
s:£ total	9NNLg
s:£ was	<KHMj
s:£ when	bJJMB
s:£ will	J^4@S
s:£ with	VE=EP
s:£ within	XM?KL
s:£ you	:NJNg
s:£ {x}	g6@Y:
s:£ £	KZ=CQ
s:£ ⏎	YE.%b
s:ª entro	bKFF@
s:ª il	;LGIe
s:à #	_H=]:
s:à au	TJ@DT
s:à avant	J>d"K
s:à de	IJ2N[
s:à du	Fa<CV
s:à h	JK@g8
s:à le	I>RWE
s:à pour	UB4YH
s:à terme	IMaI>
s:été le	:;6=o
s:über €	CBaGH
s:überweisen bis	8LCCh
s:überweisen den	iIG:?
s:überweisen ihnen	>MJLb
s:überwiesen ⏎	@IFWS
s:€ #	aGFHA
s:€ .	cY1/G
s:€ abbuchung	g@?a2
s:€ am	79aAS
s:€ auszahlung	:GCCg
s:€ bitte	gGF<<
s:€ by	cJE7C
s:€ clear	>NNOb
s:€ con	cNGH@
s:€ das	KE<Ja
s:€ der	6TEC_
s:€ die	S?CDW
s:€ el	R_6GJ
s:€ exigible	iDFJ8
s:€ fecha	Y/E@P
s:€ for	O]6AK
s:€ from	OZ>JJ
s:€ fällig	aF;CI
s:€ in	2K>?q
s:€ is	?KCBe
s:€ la	>B?<i
s:€ le	WD=?O
s:€ noch	jJ>=;
s:€ paga	LFIa:
s:€ per	4JeBF
s:€ plus	VM@BO
s:€ prélèvement	g:EL=
s:€ receiv	?KZKJ
s:€ total	cNMO=
s:€ until	UK=BU
s:€ voor	;LHJc
s:€ votre	Z/A=U
s:€ vous	dMJG=
s:€ want	OIIa7
s:€ will	5H=Km
s:€ wir	R<=AX
s:€ wordt	qIGL.
s:€ zahlbar	WD>CN
s:€ {x}	dD=G@
s:€ à	cY=:8
s:€ échéance	k>;J6
s:€ €	@IDLk
s:€ ⏎	[W="K
s:₹ ⏎	>ECGh
s:⏎ #	cAYF=
s:⏎ $	a159P
s:⏎ %	cJ2BK
s:⏎ .	;3W(^
s:⏎ :	3ASKa
s:⏎ a	>9]FU
s:⏎ ab	BJ6Hn
s:⏎ about	JLA?d
s:⏎ above	aNCAF
s:⏎ accept	2Ei7K
s:⏎ after	g9R;:
s:⏎ agreement	3LOKd
s:⏎ alarm	ENBJf
s:⏎ am	C%G'c
s:⏎ amount	jGGH;
s:⏎ and	L>R1_
s:⏎ annual	8LE<n
s:⏎ application	<MB>i
s:⏎ as	:IFGi
s:⏎ attend	DMGKa
s:⏎ away	9MCLh
s:⏎ b	EEt8+
s:⏎ back	9K>dG
s:⏎ balance	L@;Dc
s:⏎ bank	b_KM3
s:⏎ be	K@EA^
s:⏎ bedrag	=MKKa
s:⏎ before	M<pF3
s:⏎ begin	=H@Dm
s:⏎ beginn	EJFIa
s:⏎ betaaldatum	gEFI9
s:⏎ bill	HI>Be
s:⏎ bis	I6_JF
s:⏎ bitten	eKJI>
s:⏎ blood	GKCEc
s:⏎ book	WH.aE
s:⏎ by	E5b'a
s:⏎ c	:I=X^
s:⏎ camp	JLFFb
s:⏎ can	QC;aH
s:⏎ card	<cL;K
s:⏎ carte	DLmD3
s:⏎ change	=NHh9
s:⏎ charg	d2HJB
s:⏎ charge	;e;BO
s:⏎ check	0D^DR
s:⏎ cheque	:MMJe
s:⏎ cita	?K=Gg
s:⏎ clear	BD?>b
s:⏎ clos	*A2Ya
s:⏎ code	9L9>p
s:⏎ collect	OaD9D
s:⏎ collection	aaGJ5
s:⏎ com	8GUEU
s:⏎ come	5KQ:h
s:⏎ committee	aLJ=J
s:⏎ concert	?NK>i
s:⏎ confirm	4LH>o
s:⏎ contract	CN=Kj
s:⏎ court	5LDDp
s:⏎ cover	?MFJ_
s:⏎ current	@LTLO
s:⏎ day	L<TYJ
s:⏎ days	gJEL;
s:⏎ de	EQXa@
s:⏎ deadline	MBC6_
s:⏎ debit	4oU><
s:⏎ del	aLB;H
s:⏎ delivery	EMEGa
s:⏎ dem	CM:Kg
s:⏎ den	=>A@g
s:⏎ der	[8Ya2
s:⏎ des	AK4En
s:⏎ die	7I[JL
s:⏎ disc	HLdF>
s:⏎ disregard	BONIa
s:⏎ do	OL?MV
s:⏎ dob	CK;Kj
s:⏎ dose	7G=Nb
s:⏎ draw	ENGGf
s:⏎ drop	>GKDe
s:⏎ due	R1YR>
s:⏎ earn	FNGMa
s:⏎ effective	@K,Ly
s:⏎ el	0FHcN
s:⏎ en	4aF@X
s:⏎ end	/CR<X
s:⏎ ended	JMAKb
s:⏎ ending	<DPFa
s:⏎ ends	9Bv9/
s:⏎ even	?JAQY
s:⏎ expect	^FD@H
s:⏎ expir	9?a6E
s:⏎ facture	IKFGa
s:⏎ fee	TKH:S
s:⏎ fine	gMBD9
s:⏎ finish	KL;Ke
s:⏎ first	@I6Eq
s:⏎ follow	7MFaR
s:⏎ food	9LWB^
s:⏎ for	";9Ts
s:⏎ force	HJf>>
s:⏎ form	OL@fB
s:⏎ free	^I4VK
s:⏎ from	XPG9P
s:⏎ fällig	:F:aT
s:⏎ für	<LHXT
s:⏎ get	;MDBe
s:⏎ girl	KMI?^
s:⏎ guarantee	IM@Lb
s:⏎ had	COKFb
s:⏎ half	[CA?L
s:⏎ hall	CLG;j
s:⏎ hand	aMDV>
s:⏎ has	aN9JF
s:⏎ have	bG@8L
s:⏎ hear	INEFa
s:⏎ held	:KCIf
s:⏎ hire	?JaKB
s:⏎ hold	ZMMa1
s:⏎ holiday	:KELi
s:⏎ home	<IDEb
s:⏎ hope	>OM@e
s:⏎ id	FMHMa
s:⏎ if	ZFYO>
s:⏎ il	EL<@h
s:⏎ in	CA'Qa
s:⏎ inspection	9C)Z]
s:⏎ instalment	_8>@H
s:⏎ invoice	)A@?{
s:⏎ issu	;J<Em
s:⏎ issue	;JaHK
s:⏎ ist	QK;VO
s:⏎ item	:JBZV
s:⏎ jan	aJVK>
s:⏎ ksh	cIIL>
s:⏎ kündigung	MN?N_
s:⏎ la	lI8<9
s:⏎ laps	LMeJ;
s:⏎ last	bf7D3
s:⏎ late	eM?JC
s:⏎ later	vJ65+
s:⏎ le	L0M%V
s:⏎ lease	;EaGG
s:⏎ leav	CMICc
s:⏎ leave	XB]:E
s:⏎ left	GMDGa
s:⏎ lesson	1KIHq
s:⏎ let	_M=W3
s:⏎ licence	CIgE<
s:⏎ lift	aL@AC
s:⏎ limite	bKEL@
s:⏎ lodg	=KJ@i
s:⏎ look	[A:a?
s:⏎ love	UNLa:
s:⏎ m	=HPFY
s:⏎ made	AKE>j
s:⏎ mail	4F:6r
s:⏎ mar	<A??d
s:⏎ may	=HFfD
s:⏎ mean	eZC?:
s:⏎ meet	+E9V[
s:⏎ monthly	aHC@O
s:⏎ move	>J6aO
s:⏎ must	cDCm"
s:⏎ n	VI1K]
s:⏎ nd	S]E>E
s:⏎ need	XFa+I
s:⏎ new	MEU9U
s:⏎ next	XE=<Q
s:⏎ night	?J^AI
s:⏎ not	HI@aZ
s:⏎ notice	LJ=F_
s:⏎ nr	BI:Ki
s:⏎ number	/L;E{
s:⏎ o	CJ:Eh
s:⏎ off	7I9Fn
s:⏎ ohne	[I@FN
s:⏎ old	GO@Mc
s:⏎ on	[?2EY
s:⏎ one	WG5WP
s:⏎ online	=GHLa
s:⏎ only	FK;?f
s:⏎ op	4?5:u
s:⏎ open	5H?-z
s:⏎ or	PF8XL
s:⏎ order	XP?XH
s:⏎ other	]N^G9
s:⏎ our	fK@E?
s:⏎ out	I=K3]
s:⏎ paid	FF9Hc
s:⏎ paper	CNG8k
s:⏎ part	iHCJ7
s:⏎ pass	XHQ>M
s:⏎ pay	n<=:A
s:⏎ payable	XK@HO
s:⏎ payer	gHAD7
s:⏎ payment	C"<>j
s:⏎ paynow	iMK::
s:⏎ pension	AMDKe
s:⏎ period	8G^FO
s:⏎ plan	?Heb4
s:⏎ policy	9FpF5
s:⏎ post	CNG>g
s:⏎ prepar	;K>Em
s:⏎ present	JMaL?
s:⏎ price	U:1G]
s:⏎ process	AIGKb
s:⏎ property	cECDA
s:⏎ prévu	?FIKb
s:⏎ q	EKFBd
s:⏎ rate	;KULT
s:⏎ reach	hI_,:
s:⏎ read	YJ;<W
s:⏎ ready	:CGXT
s:⏎ receiv	<DG@k
s:⏎ reducción	dIDD>
s:⏎ registration	UD;@^
s:⏎ reminder	<JLId
s:⏎ remit	jKCA<
s:⏎ renew	PKa@=
s:⏎ repayment	gDDE;
s:⏎ reply	@KEWT
s:⏎ report	VK=SO
s:⏎ request	CJ=Ua
s:⏎ resolv	>OMId
s:⏎ return	@LCOa
s:⏎ review	CJ>;i
s:⏎ room	LOFaA
s:⏎ runs	EHlH8
s:⏎ régler	lG?B4
s:⏎ saldo	CFFEc
s:⏎ sale	CMAHd
s:⏎ schedul	<aFJG
s:⏎ school	LOG@c
s:⏎ season	?KWHV
s:⏎ second	ZJ>CN
s:⏎ seit	CJJMa
s:⏎ send	1J?U[
s:⏎ servic	IK?Ga
s:⏎ service	7EZFO
s:⏎ set	=NJCf
s:⏎ shar	DNKEb
s:⏎ should	;NBS_
s:⏎ show	?MGIe
s:⏎ sign	DMEh=
s:⏎ st	O_A<E
s:⏎ start	)HE/x
s:⏎ statement	=><>v
s:⏎ stay	ZJ;B_
s:⏎ still	<M:Gi
s:⏎ sub	SE9<W
s:⏎ sum	6NJMl
s:⏎ sunday	/G>aN
s:⏎ take	<YG@]
s:⏎ tarjeta	DLdF;
s:⏎ tax	?MD<j
s:⏎ test	9CaJC
s:⏎ this	k@4,Q
s:⏎ through	1Ce?A
s:⏎ thru	>GiB:
s:⏎ thursday	@L@_F
s:⏎ till	2DV]H
s:⏎ time	NC2/j
s:⏎ tine	KMGJa
s:⏎ to	FJ@UW
s:⏎ told	HNADe
s:⏎ total	]B;LJ
s:⏎ transfer	FKFHd
s:⏎ tree	=F?[R
s:⏎ tuesday	?KCaF
s:⏎ tuo	<F[8N
s:⏎ two	_LaJ8
s:⏎ typed	ELEAc
s:⏎ und	DJFIa
s:⏎ until	L?h09
s:⏎ up	Y?ZR<
s:⏎ us	MN@a>
s:⏎ used	ILBJc
s:⏎ v	GK:Ak
s:⏎ valable	BK<Gd
s:⏎ valid	>Gj8<
s:⏎ value	BM>@i
s:⏎ vertrag	JM<Lf
s:⏎ visit	=JEFc
s:⏎ vom	GHaGF
s:⏎ vos	5K9[V
s:⏎ vous	]@E9N
s:⏎ válida	BKBGb
s:⏎ war	XF@EN
s:⏎ was	8K:Co
s:⏎ we	ZH[L=
s:⏎ week	TD0aE
s:⏎ were	ZN9LS
s:⏎ who	cL:EH
s:⏎ will	2f".j
s:⏎ window	aJ@=E
s:⏎ wird	<D?@l
s:⏎ with	f>,[;
s:⏎ within	cLMM>
s:⏎ without	XLD@T
s:⏎ work	[KU@F
s:⏎ wrote	CMHLb
s:⏎ x	DNKMa
s:⏎ year	gC,;V
s:⏎ year's	YN:Ib
s:⏎ yes	?M?:j
s:⏎ you	+B?aa
s:⏎ you're	BN:n3
s:⏎ your	<SKl<
s:⏎ zahlung	NJ@GX
s:⏎ {x}	@<j+J
s:⏎ £	^X>B@
s:⏎ ª	WH@AQ
s:⏎ à	]>28Y
s:⏎ ⏎	^bNL0
t:! ! ⏎	=HA[P
t:! $ #	bLIEA
t:! the last	QI<F[
t:! we last	LNEIa
t:! £ #	@eB?Q
t:! ⏎ #	?FBaI
t:! ⏎ book	BMGEb
t:! ⏎ last	DM@@f
t:! ⏎ our	IN@^G
t:! ⏎ we're	aLGc4
t:! ⏎ you	@NaBK
t:! ⏎ your	:JX=X
t:# ! ⏎	CMDGc
t:# # #	5CL?t
t:# # $	6HJNm
t:# # .	8CQBd
t:# # :	NII8^
t:# # band	HNBMa
t:# # before	]MCa6
t:# # bill	9KFKl
t:# # debit	7ZIOQ
t:# # direct	aGOOA
t:# # freiburg	DIAEa
t:# # issue	<MKOf
t:# # m	>CC=c
t:# # on	dA08P
t:# # payable	aOMN?
t:# # pm	BMGGc
t:# # r	3HWFW
t:# # t	=LCLi
t:# # tb	=LINe
t:# # th	;NMOf
t:# # visa	GIEIc
t:# # will	;JaNL
t:# # {x}	49WAb
t:# # £	a?KMI
t:# # €	QE>CY
t:# # ⏎	OL_4L
t:# $ #	I96Df
t:# % #	gGaG5
t:# % $	UIYK@
t:# % .	=KUHS
t:# % auf	>J8=i
t:# % for	DNDKa
t:# % from	GO=Ng
t:# % of	IN@M]
t:# % off	AD/9x
t:# % on	IHP?Y
t:# % penalty	AJDGe
t:# % rate	=OjN6
t:# % skonto	dMFL=
t:# % to	]OF@S
t:# % until	[I^K=
t:# % ⏎	ZEK;Q
t:# . #	BIo>1
t:# . bis	:M8aP
t:# . could	;LFYa
t:# . date	1CP3g
t:# . due	fIE:@
t:# . free	CNBHb
t:# . if	_NHa4
t:# . it	aISD?
t:# . it's	_N=FP
t:# . kindly	kMJ>6
t:# . lease	IM8Og
t:# . miss	VI@FO
t:# . next	UE@<T
t:# . no	<K;@k
t:# . pay	TF@8S
t:# . please	WI8c,
t:# . rate	iI@M8
t:# . that	VM>D^
t:# . the	Ua+3S
t:# . we	bA?;G
t:# . we'd	gNJI<
t:# . we'll	ADLLb
t:# . when	eFFE;
t:# . you	NF74a
t:# . your	5E6Fq
t:# . ⏎	OK8[M
t:# : #	<>^SK
t:# : {x}	XDMk/
t:# a #	FO>Ld
t:# a .	4KjE<
t:# a head	gL?>D
t:# a m	<Kba:
t:# a month	JE_8O
t:# a week	]a7>D
t:# a year	:MFLf
t:# a ⏎	>IWWK
t:# abc #	5Cd>B
t:# aeaf #	nLFK2
t:# am .	?L9[W
t:# am on	DCUc@
t:# am to	AL]^@
t:# and #	FK:YW
t:# and must	ANAAa
t:# and the	]JQ?D
t:# and we'll	TA;aA
t:# and you	aM8CN
t:# arriv on	8KFJg
t:# at the	RD:aH
t:# b #	DLEaK
t:# b .	OJkD3
t:# b :	8E8dA
t:# b exp	CIjF5
t:# b ⏎	GKL;^
t:# back by	7MJ<k
t:# bill period	>LbJB
t:# book before	@NKJb
t:# by close	cOLHA
t:# by {x}	&I@aq
t:# c #	>MF@g
t:# c .	ENaL@
t:# cad account	CMKNc
t:# can be	RLgH0
t:# cashier :	GLGCa
t:# clear on	>NNOb
t:# cm ⏎	;GBEd
t:# come off	YI=FQ
t:# come out	]Z<K<
t:# cr ⏎	5JJ@l
t:# current charg	cNON=
t:# current month	HKDLc
t:# date :	0J<E|
t:# days .	aJ6[7
t:# days :	aOKIC
t:# days after	INW?Y
t:# days ahead	OJ]9K
t:# days and	=L]UM
t:# days left	EJbI>
t:# days so	WK=CV
t:# days that	@M[]C
t:# days which	dMHCC
t:# dc #	nLFK2
t:# delinquent after	dJIM=
t:# deposit $	>OHOf
t:# direct pay	aGOOA
t:# dob :	HOFOa
t:# due date	}I:8(
t:# due on	AIAAc
t:# due {x}	DGHDa
t:# e #	IKDLa
t:# each .	oLC>5
t:# eur .	S>9<W
t:# eur fällig	=LEGc
t:# eur ⏎	lV#.:
t:# euro .	ZF7/S
t:# expir on	FNeO:
t:# f #	FNENb
t:# fake com	bNJB@
t:# fall on	^F@LF
t:# fk #	EM8Jj
t:# for #	I@32k
t:# for the	aT')M
t:# for your	N<9Fa
t:# from the	K_D^6
t:# from you	tK;D.
t:# from your	pPT@)
t:# g dl	DIBEe
t:# g ⏎	CK=Fb
t:# goes out	d:?LB
t:# h #	F=BWU
t:# h .	;KAaF
t:# h on	aNCIC
t:# h ⏎	7E99n
t:# has to	aND;J
t:# hour of	<OLMe
t:# if it	aOLJA
t:# if we	jMJI7
t:# if you	4H78t
t:# in credit	>IKKd
t:# in debit	a>KMK
t:# instalment will	2aMOX
t:# interest ⏎	UMC=P
t:# is being	7LaGX
t:# is due	~A3.3
t:# is paid	hL<H>
t:# is still	TO[A:
t:# is to	dL<7E
t:# is valid	INcM;
t:# issue date	MK>Ka
t:# jeevan chhaya	<NCLf
t:# k #	=K0?t
t:# kg ⏎	>EYHO
t:# km h	ALFGj
t:# ksh #	gD=J<
t:# kwh on	CKBKb
t:# l mrs	JNDNa
t:# l ⏎	FNCMa
t:# leav your	hJCM8
t:# liam r	ENJNa
t:# lop days	<NIOd
t:# m ⏎	?D:@h
t:# mile ⏎	?Ea9I
t:# month $	bMGID
t:# month commenc	2H_HJ
t:# month contract	fL<@=
t:# month this	KNANa
t:# month ⏎	8G^HO
t:# must be	_E1)O
t:# must reach	eOHE>
t:# nd dose	CDCAc
t:# nd half	aAE@G
t:# nd installment	<JLNe
t:# nd instalment	8=MKj
t:# nd payment	BhNM5
t:# next bill	:LfK=
t:# no later	jK59D
t:# o #	FOJLa
t:# of #	bVJ.A
t:# of your	W:L6P
t:# of {x}	HNFNa
t:# off a	AM<Gc
t:# off when	EMCNa
t:# on all	KN?Ld
t:# on or	[_:a*
t:# on sat	:LIbJ
t:# on your	+W_@a
t:# on {x}	aaFT8
t:# one way	DMAId
t:# open ⏎	dEKC?
t:# ort ⏎	JMCIc
t:# out of	d]DL2
t:# outstand .	aNJK@
t:# over #	ALOOa
t:# p #	9IFIi
t:# p per	9IcHQ
t:# paid by	DN@Lb
t:# paid {x}	aILOB
t:# paid ⏎	]@LJF
t:# pax s	FLGHe
t:# payable to	6MLOi
t:# per person	?MHFf
t:# pm .	ED6J_
t:# pm ⏎	.CaOM
t:# policy number	KO@Oc
t:# pos :	ENEJa
t:# pp ⏎	AILId
t:# r #	/ELJh
t:# rate #	YK3KX
t:# receiv {x}	?JZHM
t:# resort nanganallur	CKGGd
t:# rt #	HMBKa
t:# runs from	LOAOa
t:# s $	hHEJ8
t:# server #	BLKNc
t:# shall be	/Z@Bh
t:# shall terminate	HL=Lc
t:# should be	iI<X2
t:# so the	LLO@T
t:# st dose	@CEaI
t:# st installment	bLMN@
t:# st instalment	<9NMh
t:# st payment	;jNM8
t:# statement date	=NGOg
t:# stop work	ELcL?
t:# t #	:IdHC
t:# t ⏎	7KA]S
t:# tb #	BMJOb
t:# th of	9[JKU
t:# th st	:MCMl
t:# that was	<ONKe
t:# the whole	aOGOA
t:# this year	aL@AP
t:# ticket no	AM?Ig
t:# to #	9D'a[
t:# to be	l:,,A
t:# to pay	caMJ5
t:# to the	oMIH1
t:# to you	4NGNo
t:# to your	4HHEl
t:# total £	9NNLg
t:# toward premium	6MF<i
t:# uhr .	OK@[I
t:# uhr statt	BIFHb
t:# uhr ⏎	HNGEd
t:# up to	lM?B4
t:# usd $	CMKNc
t:# v #	BMG@_
t:# vos :	)@k+>
t:# w #	LNCLa
t:# will be	IdL1K
t:# will go	QcCJB
t:# will leave	3<KNq
t:# with the	fCKE<
t:# within #	aL:BE
t:# x #	W>V5M
t:# x r	lFEL2
t:# x £	3IJOm
t:# year .	=M[FQ
t:# year from	@M7Nm
t:# year to	;N]LH
t:# year {x}	IM7En
t:# year ⏎	?MPD]
t:# you :	hH9:@
t:# zusätzliche ip	CLMOa
t:# zürich ⏎	>@8?g
t:# {x} #	R?6RW
t:# {x} $	eC;J@
t:# {x} march	?MILf
t:# {x} r	1@KNr
t:# {x} rechnungszeitraum	KNFKa
t:# {x} to	KO?Mc
t:# {x} {x}	+D^=P
t:# {x} €	j@LN7
t:# £ #	XM5>Q
t:# ª parte	;LGIe
t:# ª rata	bKFF@
t:# € #	>HWKX
t:# € .	^J"%T
t:# € am	YaBK1
t:# € bitte	cLF>?
t:# € fällig	eLGJ;
t:# € ist	bE@CE
t:# € jusqu'au	iLHJ7
t:# € le	rGGJ-
t:# € que	BMI@b
t:# € sera	;[?BZ
t:# € si	UFFa4
t:# € vous	>MIKb
t:# € wird	=QEH_
t:# € zu	VK;>Q
t:# € ⏎	fa""J
t:# ⏎ #	PWF1Q
t:# ⏎ account	UZDI?
t:# ⏎ arrival	@H7=l
t:# ⏎ autopay	>aJJC
t:# ⏎ bill	IK<La
t:# ⏎ bizdate	GJFHb
t:# ⏎ book	?L]AK
t:# ⏎ by	hE?3?
t:# ⏎ charg	8AHLi
t:# ⏎ check	:LEKi
t:# ⏎ clear	bMNK=
t:# ⏎ clos	0H?_X
t:# ⏎ collect	;ZJIS
t:# ⏎ cover	JN:Oi
t:# ⏎ coverage	@I]FH
t:# ⏎ credit	BFINa
t:# ⏎ dagteken	HLDIb
t:# ⏎ data	HL@J^
t:# ⏎ date	CC.Fn
t:# ⏎ dated	7JHLk
t:# ⏎ dd	DKFGd
t:# ⏎ debit	Pe@D5
t:# ⏎ delinquent	iH?K7
t:# ⏎ depart	HOCLa
t:# ⏎ deposit	5GDIq
t:# ⏎ die	ANJMc
t:# ⏎ direct	3VIJX
t:# ⏎ discount	nLCM2
t:# ⏎ draft	iFEK9
t:# ⏎ due	S2&?W
t:# ⏎ effective	6H6Jq
t:# ⏎ ending	?KIOf
t:# ⏎ entry	KNELa
t:# ⏎ exp	HKbJ=
t:# ⏎ expect	9LEHg
t:# ⏎ expir	?HOFU
t:# ⏎ expiration	DJgI9
t:# ⏎ expiry	FMgM9
t:# ⏎ fee	jKGL5
t:# ⏎ file	<I>_J
t:# ⏎ final	gF[J/
t:# ⏎ first	TX;BJ
t:# ⏎ from	AJ:Lk
t:# ⏎ fund	NF[?H
t:# ⏎ good	;HZGM
t:# ⏎ gültig	HMcK?
t:# ⏎ if	RHE@R
t:# ⏎ in	QH^:F
t:# ⏎ information	EMBMd
t:# ⏎ invoice	fGBI=
t:# ⏎ issue	FNDNc
t:# ⏎ it	@NCGd
t:# ⏎ kindly	cGGB@
t:# ⏎ last	W:T>K
t:# ⏎ late	;DMMg
t:# ⏎ left	LN;Ai
t:# ⏎ maturity	=HfE<
t:# ⏎ must	bOJBD
t:# ⏎ net	8AD=q
t:# ⏎ new	kGGH7
t:# ⏎ next	7Z5:d
t:# ⏎ not	jLO;2
t:# ⏎ only	BL:Fg
t:# ⏎ open	9K@In
t:# ⏎ ord	HMJJa
t:# ⏎ order	SF@EY
t:# ⏎ paid	"B6H~
t:# ⏎ pay	mB:D;
t:# ⏎ payable	W<@@P
t:# ⏎ payment	QS>7S
t:# ⏎ period	4EZFO
t:# ⏎ periodo	AMAKj
t:# ⏎ please	oFY4(
t:# ⏎ policy	?JVIQ
t:# ⏎ price	=MBNf
t:# ⏎ print	HNGKc
t:# ⏎ prior	cNON=
t:# ⏎ read	JMHMa
t:# ⏎ receipt	GNIMa
t:# ⏎ return	HKE8h
t:# ⏎ schedul	S7BEW
t:# ⏎ settle	eMIJ;
t:# ⏎ statement	DLELa
t:# ⏎ tenancy	LNCNa
t:# ⏎ term	NGd>E
t:# ⏎ the	C[G>Y
t:# ⏎ to	TFJ1S
t:# ⏎ uiterste	O=AFU
t:# ⏎ use	:I^:O
t:# ⏎ valid	1AB>e
t:# ⏎ we	b;64N
t:# ⏎ we'd	NMI9Z
t:# ⏎ we'll	)oE?R
t:# ⏎ we've	CNLNa
t:# ⏎ when	H>@?_
t:# ⏎ wij	?IFHb
t:# ⏎ withdrawal	gIBM;
t:# ⏎ you	CI5V^
t:# ⏎ your	RTD@W
t:# ⏎ zahlbar	jLCF4
t:# ⏎ {x}	P<%Ac
t:# ⏎ £	aKJMD
t:$ # #	'AXLm
t:$ # $	:C=Jo
t:$ # .	fPA=C
t:$ # :	fEFJ>
t:$ # a	RJV:N
t:$ # after	aMHLC
t:$ # and	PK:]G
t:$ # are	ZMH?N
t:$ # at	cLFF>
t:$ # before	cI<FB
t:$ # by	Q>:3a
t:$ # cad	ALGMf
t:$ # cash	@MMMb
t:$ # come	^ZBK8
t:$ # cr	;MKEf
t:$ # delinquent	bKLO@
t:$ # deposit	UMI<Q
t:$ # done	aJMN@
t:$ # due	;BA;h
t:$ # for	K;8>b
t:$ # from	W]?N:
t:$ # gets	hMEF9
t:$ # has	>JA9j
t:$ # if	mLJI4
t:$ # in	VF8_E
t:$ # is	aa?@9
t:$ # late	=NONd
t:$ # no	cM<CK
t:$ # now	aMHIE
t:$ # of	UK;JV
t:$ # off	>F/Jo
t:$ # on	/e*9f
t:$ # so	RNL@U
t:$ # statement	>OHOf
t:$ # that	BONMa
t:$ # through	QNB7U
t:$ # till	BLIHa
t:$ # to	j@@:A
t:$ # was	ZI5>P
t:$ # will	F_L<N
t:$ # within	CLAAa
t:$ # you	:LLGf
t:$ # your	@MKNe
t:$ # ⏎	UO@.Y
t:% # #	CMCJg
t:% # %	MNcN=
t:% $ #	UIYK@
t:% off on	GNFJc
t:% off your	EMCOa
t:% off ⏎	FLCHa
t:% penalty added	8JEJi
t:% until {x}	^J@OJ
t:. # #	;CaAR
t:. # .	VK9?V
t:. # :	TF68W
t:. # for	IDACa
t:. # is	gLRF6
t:. # jeevan	<NCLf
t:. # month	KNANa
t:. # of	[K^L9
t:. # per	YE@EN
t:. # shall	,aEGg
t:. # toward	3LCXa
t:. # {x}	GMDJd
t:. # ⏎	V;W*K
t:. $ #	aT?E@
t:. : #	8LGJk
t:. ab dem	ANEKa
t:. box #	FK@Ha
t:. c #	GMEKb
t:. can you	aNa97
t:. could i	fNMH;
t:. could you	_J;LD
t:. cut off	aKCED
t:. das geld	MH>IZ
t:. end of	aL?LY
t:. expect it	4MF?k
t:. if it	[N?Y0
t:. if we	IL_[7
t:. if you	CIf[/
t:. if you're	dK=J?
t:. ihr vertrag	HK/Hn
t:. it expir	INbI>
t:. it is	aMH?Q
t:. it replac	BKCGa
t:. it should	@NJFc
t:. it will	3?SDV
t:. it'll be	(d9ZJ
t:. last date	bMaJ9
t:. last day	aK[C6
t:. lease term	IM8Og
t:. let us	DN5jH
t:. merci de	gMGE8
t:. next clean	=KHCe
t:. no .	:J_JG
t:. no :	INHJa
t:. p .	DMBKb
t:. pay at	lNLH6
t:. pay by	cLFU.
t:. pay £	aOOO@
t:. please do	dM@F;
t:. please pay	iLK@3
t:. please transfer	gNA@=
t:. pringle born	IM@Ld
t:. rate #	iI@M8
t:. sie sind	CN?Bd
t:. tell us	ENBh;
t:. that make	?FS;Z
t:. the $	5LDBl
t:. the arrangement	<ONNd
t:. the first	"c@Fa
t:. the last	NE[[;
t:. the lease	>L[LK
t:. the new	7H]@O
t:. the next	LI7:a
t:. the other	hNHE9
t:. the promotion	EM:Gf
t:. there is	bOIN?
t:. this section	HL=Lc
t:. to avoid	9OKIg
t:. update your	IG?E^
t:. use it	8Ib;N
t:. use them	DNe@=
t:. verhoeven geboren	EG@Cd
t:. we can	jO>A6
t:. we have	QAY_3
t:. we hold	_NAW;
t:. we keep	^NZE;
t:. we must	dOABF
t:. we will	L=GGa
t:. we'd be	bNLGA
t:. we'd like	?NHZT
t:. wir bitten	dJHC;
t:. would you	fNE=;
t:. you are	NMU<P
t:. you have	[LZH=
t:. you may	4KUA^
t:. you must	2MmH1
t:. you need	WK<NL
t:. you needn't	;MACf
t:. you owe	dND@@
t:. you said	mJAK2
t:. you will	:HTGX
t:. you'll have	3JQ>k
t:. you've been	LODIa
t:. your bill	?OMMa
t:. your check	9KEBi
t:. your cover	HOiM8
t:. your is	=IcGK
t:. your landlord	>M@Bg
t:. your new	GNGNa
t:. your next	@;BAk
t:. your payment	kGCA6
t:. {x} #	ENhK7
t:. {x} ⏎	CL>Nb
t:. £ #	^>P@F
t:. ⏎ #	LG7VW
t:. ⏎ a	8LGDl
t:. ⏎ agm	;LJEg
t:. ⏎ all	cMDB?
t:. ⏎ am	>IAEg
t:. ⏎ annual	DNL@f
t:. ⏎ at	COLMa
t:. ⏎ balance	?LKFc
t:. ⏎ bitte	>K?g;
t:. ⏎ book	<NFBj
t:. ⏎ by	_I^5F
t:. ⏎ call	@N<?k
t:. ⏎ can	YMA]6
t:. ⏎ concert	EMG=f
t:. ⏎ date	YI,6_
t:. ⏎ dated	?JF<k
t:. ⏎ de	[J<DJ
t:. ⏎ die	JC;9d
t:. ⏎ due	PJE7Y
t:. ⏎ fait	CLCBa
t:. ⏎ fee	?NJLe
t:. ⏎ first	S<;=V
t:. ⏎ free	LNFBc
t:. ⏎ from	9KGKn
t:. ⏎ half	:NLHi
t:. ⏎ het	9LFHe
t:. ⏎ i	YH>?N
t:. ⏎ if	XHSU:
t:. ⏎ in	VLF@R
t:. ⏎ issu	GNJIa
t:. ⏎ join	GOKBd
t:. ⏎ kindly	^OHa8
t:. ⏎ la	FLECe
t:. ⏎ las	GMEBa
t:. ⏎ last	4L9Dt
t:. ⏎ le	ZKC:N
t:. ⏎ letter	ELGAc
t:. ⏎ mail	CK=:l
t:. ⏎ menu	=MH[L
t:. ⏎ name	IPLa?
t:. ⏎ new	KMMDb
t:. ⏎ next	[@V"M
t:. ⏎ no	BNIDg
t:. ⏎ nomination	@NFL]
t:. ⏎ office	@NF8h
t:. ⏎ old	KO=Ka
t:. ⏎ on	aMaC>
t:. ⏎ open	GNC<g
t:. ⏎ order	>KGBj
t:. ⏎ our	[H>WF
t:. ⏎ pay	<MBGh
t:. ⏎ payment	6LMKj
t:. ⏎ period	NO:Mg
t:. ⏎ send	ZNA_2
t:. ⏎ sie	]LC@I
t:. ⏎ sign	@L;9n
t:. ⏎ the	mM*2K
t:. ⏎ this	^K6BN
t:. ⏎ time	MN@D[
t:. ⏎ to	BMAk8
t:. ⏎ use	ENGHa
t:. ⏎ vous	SJ;_>
t:. ⏎ we	[]/MC
t:. ⏎ we'll	Gh3V@
t:. ⏎ we're	>LICd
t:. ⏎ you	PG"Xa
t:. ⏎ your	8@G/q
t:. ⏎ £	1GJCp
t:: # #	6?A4s
t:: # $	?MKMa
t:: # %	KH.;g
t:: # :	<I22z
t:: # a	@L[@M
t:: # am	WHnS-
t:: # by	[L><L
t:: # days	aCYC/
t:: # eur	bG<DD
t:: # euro	aE<=I
t:: # f	GNFNa
t:: # first	=LDMf
t:: # hrs	9G]_=
t:: # lop	<NIOd
t:: # month	VEJ;S
t:: # on	MBY4K
t:: # order	CMGMd
t:: # p	=MXHT
t:: # pm	@F_BN
t:: # to	VO=J[
t:: # uhr	EN=Ai
t:: # x	kFDK4
t:: # year	4HfDB
t:: # €	Ra"FL
t:: # ⏎	a5:DZ
t:: $ #	XXN*D
t:: a ⏎	ENFHb
t:: andrea kropp	GMBKc
t:: anx #	GM:Mf
t:: approv ⏎	=GFFe
t:: b #	?OLOa
t:: c #	8K5Kq
t:: camille roy	HMGJa
t:: chf #	RJ<EW
t:: co president	GMGLa
t:: cs #	GMHIc
t:: date :	HNFMa
t:: de #	FK>Ef
t:: del {x}	aLGFC
t:: from {x}	KNlL4
t:: h .	?M>7o
t:: invoice date	8OLOi
t:: it can	>NaCM
t:: john smith	GMDKa
t:: m .	DJaFD
t:: microsoft corporation	NNANa
t:: o #	MOANa
t:: our office	>NEDe
t:: ridzuan #	DKFGd
t:: rs #	[@FIN
t:: rs .	bMJA?
t:: s $	aNON@
t:: svp head	GNFMa
t:: the first	lMIL4
t:: you have	MNO>W
t:: you pay	eLEG:
t:: {x} #	QH^Q@
t:: {x} .	/C3Uh
t:: {x} and	@MC@e
t:: {x} date	lJZG2
t:: {x} to	4IT;U
t:: {x} {x}	/F+?~
t:: {x} ⏎	G6]QE
t:: £ #	T/>HV
t:: € #	n1%9=
t:: ⏎ #	lEII6
t:: ⏎ $	^^IK7
t:: ⏎ date	9MDKk
t:: ⏎ la	>LdD?
t:: ⏎ le	AM:Ki
t:: ⏎ print	HNLEa
t:: ⏎ su	>I_BG
t:? account statement	MO>Nd
t:? tell us	IO@aI
t:a # abc	>JXDM
t:a # zone	EMEGf
t:a # ⏎	@H>Hm
t:a $ #	Z989V
t:a . brandt	UI:Aa
t:a . {x}	CMeJ;
t:a . ⏎	;K_DH
t:a c #	ANIJc
t:a c xx	]YCK=
t:a cheque for	3LJ@m
t:a close on	GOaKB
t:a late fee	kNJL5
t:a m .	9J[aA
t:a month .	HHS?Z
t:a new deal	AMaHA
t:a partir del	ALBBc
t:a photo of	?N?g:
t:a place in	?NEcD
t:a vroom ⏎	BNAKc
t:a week ⏎	:J@Gh
t:a year and	DObJ@
t:a £ #	AMECe
t:ab # cd	CK?Je
t:ab # €	?G9Kh
t:ab ⏎ gültig	JOAKa
t:abc # {x}	;HoC4
t:abonará ante del	=KFGd
t:about {x} .	KOHc@
t:abrechnung der betriebskosten	KNDKa
t:abrechnungszeitraum {x} bis	FL?Gc
t:abschlag # €	DG>H_
t:accident {x} used	GIDEa
t:account # #	B@?Lk
t:account # ⏎	>OMOd
t:account : #	?KDMj
t:account ending #	J=KL_
t:account for :	HLGIa
t:account for the	YA@IQ
t:account number :	?MHLi
t:account number ⏎	bID9C
t:account of £	cOOP=
t:account on or	V;EI^
t:account open {x}	<KFEg
t:account statement ⏎	DK7Jp
t:account summary ⏎	?JFMc
t:account up to	_N@FR
t:acct # #	CMIMd
t:ach deposit $	9LMNd
t:add it to	iMFD9
t:added to your	]9?>P
t:addres : #	aK8CO
t:addres bill date	>L?Ig
t:admission date :	@MDJc
t:admission of guilt	aNHGB
t:admit date :	?K=Gh
t:admitt : {x}	FMEHa
t:aeaf # ⏎	lMGN4
t:after christma wednesday	CMEIc
t:again at the	FOJIa
t:again from {x}	GNKCc
t:agreement come to	KOfK:
t:agreement is made	DJDIg
t:agreement you sign	RM@KU
t:am . ⏎	?L9[W
t:am to #	AL?^O
t:am {x} .	.C7Sc
t:am {x} und	GNFNb
t:am {x} ⏎	6An98
t:amende minorée #	aMJL?
t:amount $ #	l0U<9
t:amount : $	TJ^G@
t:amount due #	?KG;c
t:amount due $	h@H;=
t:amount due :	QaD;8
t:amount due by	QIJ?U
t:amount due usd	NGL?U
t:amount rs #	BLBIb
t:amount to pay	aNIM@
t:amount will be	<LKJe
t:amount you owe	fMDI:
t:amount £ #	'XFHl
t:amount ⏎ {x}	ALJOb
t:an end on	2Ha>M
t:and # on	9JAKj
t:and come to	LOfL;
t:and coverage information	LObF>
t:and credit $	gOPO:
t:and end on	JObO>
t:and ends on	HMaM@
t:and file your	BNL>b
t:and has to	fOMM;
t:and it will	BL@Gd
t:and let me	=OM_H
t:and no later	hNEC9
t:and open again	HNKAe
t:and ought to	?N?Eg
t:and reopen on	FNFId
t:and return it	]OKR=
t:and send back	HNL^?
t:and send it	:OFn8
t:and should be	WL59a
t:and the first	jBDK<
t:and the last	aKWK7
t:and the other	aMKFC
t:and will be	8J=Jn
t:and your return	GOKAb
t:and {x} .	<IANa
t:and {x} ⏎	?K;:l
t:and £ #	mJG<8
t:andheri east mumbai	IL;Gi
t:andrea kropp ⏎	DLCJc
t:annual benefit statement	JK@Fa
t:annual meet :	HOMCc
t:annual statement ⏎	CKBKa
t:ante del {x}	6HG_P
t:any allergi by	>OLaH
t:any branch by	bONDC
t:any sunday to	COGCa
t:any time between	?NJ@f
t:any time up	eN<M4
t:appointment with the	EKE6i
t:approv $ #	:IFIf
t:apt # ⏎	IN>Kf
t:are # days	eLCG=
t:are invit to	JNFCb
t:are moving !	EN?He
t:are not fit	JOcK>
t:are not returnable	HNGCc
t:are over on	XNZK?
t:are requir to	TKa?@
t:are to be	5L?Xh
t:are up on	PLmD4
t:are £ #	aKB<L
t:arrangement to pay	<ONNd
t:arrear £ #	a;JMH
t:arriv on {x}	@HZIO
t:arriv {x} #	LN;Ai
t:arrive date :	EN@He
t:arrive à échéance	=IXEP
t:as agre with	W^?MB
t:as far as	@NhF9
t:as of this	IMFLa
t:as of {x}	HMGLa
t:as you like	GbQI9
t:ask for a	RL@g3
t:ask us to	@NHbA
t:ask you to	YO^:6
t:asked for by	BNGBc
t:at # %	aHV>B
t:at # .	=G3Fj
t:at # :	VIj:1
t:at # am	WHO4O
t:at # on	-J;?v
t:at # ⏎	HK=Bg
t:at any branch	bONDC
t:at close of	9J^IK
t:at least #	4M]=b
t:at midnight on	0HbGF
t:at noon on	_FF4L
t:at number #	=OPHV
t:at the back	>MHXT
t:at the christma	9LIJh
t:at the corn	DNKJb
t:at the counter	^MQY2
t:at the desk	PF=9_
t:at the latest	eH>2F
t:at the office	?MEXW
t:at the open	ULD;T
t:at train on	EMJDa
t:at your addres	BK_@K
t:at your request	BLCKe
t:at {x} $	BMNOa
t:at ⏎ #	6I[EL
t:au plus tard	S>GJQ
t:auf ihr konto	:GB>g
t:automatic top up	;a7IN
t:autopay mandate for	=ARK]
t:avant le {x}	GJF@_
t:avi katz ⏎	INDLb
t:avis de contravention	BMJLb
t:avise ante del	=LBf:
t:b # ⏎	BK?Jk
t:b $ #	iLGA;
t:b a #	GKFIb
t:baby is due	8ICS^
t:back . ⏎	=NCCi
t:back of this	aJDAB
t:back on your	NI=<Z
t:back to us	<OC[M
t:back to you	.K@=s
t:back to your	<NCEd
t:balance # ⏎	EE)Du
t:balance $ #	37A@t
t:balance : $	<FEHg
t:balance as of	FMJOa
t:balance as on	INIMa
t:balance due £	RIL<Q
t:balance £ #	T3?VP
t:bank account by	7EIBl
t:bank holiday the	AOOOa
t:bank on or	a9BGN
t:bank said no	eJCD=
t:bank will be	_=9a:
t:barcode on the	8NILj
t:based on your	KN@Ka
t:bd # #	NO<Oe
t:be able to	KK[8L
t:be asked for	a@>a;
t:be at the	<LDJf
t:be automatically deduct	O]LN>
t:be back on	ENFEb
t:be back with	?NE]M
t:be bill $	SBH_?
t:be charg on	8a=HL
t:be charg to	JfV@6
t:be clos for	@M7Ji
t:be collect from	EKFFe
t:be collect on	:aFLJ
t:be credit to	[B<=R
t:be debit on	U/5Gb
t:be done by	QL2aK
t:be draft on	@MKNa
t:be finish by	:K/>q
t:be for twelve	IN;Od
t:be given to	ULA_9
t:be grateful for	aMLDA
t:be grateful to	cOKG@
t:be hand in	VMCa1
t:be in by	TJ6,Z
t:be in our	lNFB6
t:be in the	dK?0K
t:be in your	8BP8h
t:be includ in	6@BLq
t:be lodg at	YI[65
t:be lodg by	BNAh9
t:be lodg with	^M?R9
t:be off for	LO@Kc
t:be on the	HK>e9
t:be out by	>Lb<H
t:be out of	6DQ:]
t:be paid at	aOKK@
t:be paid by	JEJ6a
t:be paid in	pMFI0
t:be paid on	eE-GF
t:be paid to	MH?E[
t:be paid until	lL6I5
t:be paid with	<NMMe
t:be paid within	lNFE6
t:be post to	=J]9Z
t:be produc on	ALHMb
t:be publish on	HGDMa
t:be receiv by	hM>P3
t:be releas on	DLDFc
t:be renew .	aKTF:
t:be renew automatically	KNANa
t:be return by	GMDb@
t:be return to	@MKEb
t:be settl by	dNEF>
t:be shut on	?KANe
t:be shut to	ENBGd
t:be start from	BNGEe
t:be taken by	:IN]U
t:be taken off	]_EY7
t:be used for	:FPIY
t:be used until	FMmD1
t:be used up	>MZ?P
t:be with the	5I>aT
t:be with us	cK<:G
t:be with you	.H6;y
t:been paid .	_N@GG
t:been told to	RMJ>S
t:before # pm	bMGY6
t:before the agm	aJ>TB
t:before then .	;IAAf
t:before you leave	VJ]?A
t:before {x} .	/IAKl
t:before {x} ⏎	KG[<K
t:begin : {x}	@M8Ek
t:begin {x} .	aJ=_5
t:beginn balance $	@MOPa
t:bei zahlung bis	fMHL;
t:beschreibung fälligkeit teilzahlung	>CABb
t:beste mevrouw de	:aCFI
t:betrag von #	a@IHC
t:betriebskosten ⏎ zeitraum	KNDKa
t:between # and	@LCIi
t:between {x} and	>KA@u
t:bien reçu votre	EI>Gd
t:big day on	EOG>e
t:bill $ #	H@G^O
t:bill : #	=MDFi
t:bill date :	LG4Ce
t:bill date {x}	iJ=C>
t:bill for your	AOLOa
t:bill is ready	:MCMf
t:bill is £	gEDE<
t:bill no #	>JFAi
t:bill no .	5MDLj
t:bill of $	W]DL;
t:bill of due	CMKNa
t:bill of £	>=KKj
t:bill period :	EM7Mq
t:bill period from	LOENa
t:bill period {x}	Z>aG<
t:bill promptly .	aOMI?
t:bill to make	8NILj
t:bill to your	mAEO3
t:bill ⏎ for	GMCMc
t:birth : {x}	KN?If
t:bis zu #	<K?Hf
t:bis zum {x}	DK?]K
t:bite # :	gJIL;
t:bitte bis zum	aJ@S8
t:bitte zahlen sie	]I@JJ
t:bitte überweisen sie	fIHA@
t:bond matur on	=LOYT
t:bond of $	GMG@c
t:book by midnight	ELFFa
t:book for {x}	aMGZ;
t:born : {x}	JNHJa
t:born {x} ⏎	;E6ZU
t:bought on {x}	GOeI=
t:bought {x} ⏎	>Ih?;
t:bring it on	8KD^Q
t:bring the account	fOKF:
t:bristol bs #	>LWKP
t:brought forward #	HKLIa
t:bs # #	>LWKP
t:buchen wir am	cFIM<
t:busines check $	BKLNd
t:buy now pay	?M?Lf
t:by # :	dOBH@
t:by # am	5ISh:
t:by # pm	XJ2^<
t:by bank transfer	=K?Be
t:by card on	?M@Lf
t:by card {x}	AMJJa
t:by close of	ZJ:DM
t:by direct debit	,aD8U
t:by friday {x}	9MC@l
t:by half term	aLG>L
t:by midnight on	gNMO9
t:by noon on	?JaLN
t:by the council	FLDEa
t:by the parti	BNHIa
t:by the registry	VLI<W
t:by us until	@ME>b
t:by you on	rKA@/
t:by you ⏎	cF:EB
t:by {x} .	">GPs
t:by {x} ;	QKB3]
t:by {x} ?	8NLBi
t:by {x} and	TJ<MS
t:by {x} or	TI@NM
t:by {x} please	;LIDg
t:by {x} so	7MJGh
t:by {x} ⏎	"BI?{
t:by £ #	?LEIg
t:by ⏎ $	eBLL<
t:c # #	]F2DK
t:c # ⏎	FLDHd
t:c xx #	]YCK=
t:ca # #	?MSLU
t:cad account :	CMKNc
t:came in on	3LEIp
t:camille roy ⏎	HMGJa
t:can be collect	@JG?g
t:can be exercis	>NDMd
t:can be paid	jM9J8
t:can be put	7NZ]A
t:can be seen	CLECb
t:can be spent	?NRBU
t:can be used	+AT5a
t:can hold it	gNIB7
t:can i have	gNJC:
t:can spend it	=MVh4
t:can still be	?MMUN
t:can't make it	UN<W;
t:cannot pay this	aOMI?
t:card again on	^D<GK
t:card in three	?OFOc
t:card on file	WaAJ>
t:card on {x}	BG[:U
t:card valid until	MNfM9
t:card will be	__9H;
t:card you paid	BNAIa
t:card £ #	;FMBc
t:cargará en su	WW<DF
t:carol by candlelight	EL?<g
t:cash or card	^J@=M
t:cash ⏎ receipt	DKGHc
t:cease to be	<KlE5
t:cease to have	FMaDE
t:certificate for your	DJbHA
t:certificate is in	MNbL=
t:certify that the	?LZEV
t:charg # ⏎	f:D?>
t:charg $ #	R^GB>
t:charg and credit	gOPO:
t:charg due by	cNON=
t:charg for the	=HFIc
t:charg to your	0_V?J
t:charge . ⏎	@L<Eh
t:charge of #	ZH>BP
t:check $ #	:HINk
t:check by {x}	cOJJ<
t:check in {x}	IL=Ka
t:check out room	EKFHa
t:check up is	9H8fE
t:check will be	9IAGj
t:cheque account on	U]KN;
t:cheque no .	=NDLg
t:chf # ⏎	XK?CP
t:chief executive officer	FMFKa
t:chk # guest	JMIGa
t:claim : #	EM>Ji
t:clear by {x}	<OILf
t:client # #	XM<MS
t:clos : #	AMCAp
t:clos balance on	<LJOg
t:clos date for	aKFIC
t:clos from {x}	JNCEf
t:clos on {x}	=OFbK
t:clos the book	iNF@8
t:close of busines	REO>P
t:co # #	U=X?K
t:coburg vic #	=OHOe
t:collect it by	7ABb[
t:collection plann for	CDKJe
t:columbu mckinnon corporation	CECDa
t:com triddel #	bNJB@
t:come and see	COHLa
t:come down on	=M=Mg
t:come in on	:NHIh
t:come off on	9LaHS
t:come off the	:El=:
t:come off your	cD7AH
t:come out of	Oe;F:
t:come out on	_EJ>E
t:come to a	7Ia8O
t:come to an	<IRAV
t:come to its	5G]9J
t:come to £	4KMJl
t:commenc on {x}	CMdM<
t:commenc {x} ending	INfO9
t:confirm that the	;MJGd
t:connection # is	aK?LD
t:content will be	ANMNa
t:contract end date	?FaIA
t:contract for your	@LlJ4
t:contract with the	DK@Ka
t:contract ⏎ due	fL<@=
t:corporation ⏎ service	NNANa
t:cost $ #	=GZE_
t:cost £ #	aD5:M
t:could i have	gNLH:
t:could not be	>NDNf
t:coupon so that	fOIG:
t:cover for the	KMaJF
t:cover start :	KN7Jh
t:cover you until	DM7Gi
t:coverage information section	LObF>
t:credit $ #	V@GN[
t:credit note #	7MKJi
t:credit to the	gODB<
t:credit to your	:AFIm
t:crouch {x} mrs	JM>Lg
t:cs # date	AKDIh
t:cs # ⏎	@J@Di
t:current charg due	cNON=
t:current month :	?KDMj
t:customer bill for	AOLOa
t:customer name :	KNANb
t:customer no .	aN>MD
t:d # b	GN9Gh
t:d # shall	HL=Lc
t:d # ⏎	?IGG_
t:d . pringle	IM@Ld
t:d o b	CK9Gf
t:dagteken {x} ⏎	EOIIc
t:date # #	BLBMb
t:date : #	@KWFQ
t:date : {x}	HCR?W
t:date : ⏎	7J]HK
t:date amount ⏎	f]IG4
t:date and time	HNIHa
t:date de délivrance	BGBEa
t:date de naissance	IMGKa
t:date due :	wMFB*
t:date expiration #	CFeB;
t:date filed :	DLCFe
t:date for payment	kFEI6
t:date limite de	aJDIA
t:date of birth	BJ7Eu
t:date of commencement	AL2Jp
t:date of discharge	BMFLb
t:date of examination	FNEHd
t:date of expiration	?HOCV
t:date of expiry	6B~A#
t:date of hire	GNBLe
t:date of issue	XA><[
t:date of loss	GMEMa
t:date of maturity	7JWFQ
t:date of offence	?MEMc
t:date of registration	<M2Lr
t:date of service	AM8Jq
t:date of statement	DLJLc
t:date of this	7KbBI
t:date of your	>LCEh
t:date s :	8IYEM
t:date time :	DOLMa
t:date without fine	cNKM>
t:date {x} to	EOEOc
t:date {x} ⏎	f:MD@
t:date ⏎ {x}	eJaN0
t:dated as of	HMDKe
t:dated chequ for	dOOV8
t:dated {x} .	DK=Ci
t:datum eerste toelat	GLBDd
t:day . ⏎	YK@TH
t:day for payment	MC;>a
t:day for the	bKE=G
t:day in the	CNCId
t:day new day	AGE;f
t:day of travel	=KaHF
t:day up to	YM>AV
t:day with us	;JH9c
t:day work :	IL3Gn
t:day {x} ⏎	?H67q
t:day ⏎ fri	HKL=c
t:days . ⏎	]NXV8
t:days : #	:KYKT
t:days of grace	cHIC7
t:dc # aeaf	nLFK2
t:de # %	TM8HY
t:de # €	IM+1d
t:de $ #	jJ=I8
t:de cargo :	Ga@>R
t:de facturación :	?LEGe
t:de nacimiento :	>I>9m
t:de nous faire	aKHE@
t:de pago :	Va99@
t:de validité :	<Gg<;
t:de wit ⏎	C@J@]
t:dear customer bill	AOLOa
t:dear customer your	=H^KG
t:dear customer ⏎	FNGLa
t:dear julie parfitt	LL>Md
t:dear parent and	DNHb@
t:debit of £	=KLNd
t:debit order runs	8aECH
t:declaration effective {x}	NOcM=
t:declaration ⏎ your	NO?Nc
t:decorrenza {x} ⏎	ENEJa
t:deduct from your	_dBL-
t:del # al	5LEaD
t:del {x} .	9I@7m
t:del {x} al	aI>8M
t:den eingang ihrer	KL<Je
t:depart date :	HOCLa
t:deposit of #	3NDAo
t:deposit £ #	g?JG<
t:der betrag bis	gJHC;
t:der betrag wird	0aHJL
t:der betriebskosten ⏎	KNDKa
t:der klasse #	@H9]Q
t:dermot ⏎ lovely	JOJe;
t:des ecol date	jNJK7
t:detail bill period	LOENa
t:detail ⏎ date	KNELa
t:die hauptuntersuchung ist	<Kb@B
t:die zeit vom	NOAOb
t:direct debit .	V@EC[
t:direct debit :	6TMJY
t:direct debit of	<?KMj
t:direct debit on	6XK=Z
t:direct deposit on	GJEaD
t:discharge date :	8J?Ej
t:dividend of #	:NKFg
t:do not have	7N>Aj
t:do so before	[NBS<
t:dob : {x}	GMcJ?
t:dob {x} ⏎	:@M8i
t:doc no .	BMDKh
t:don't have to	7N>Ak
t:draw is on	;MD]M
t:drop off your	BMaLB
t:du {x} ⏎	]G^;7
t:due # ⏎	BG@6d
t:due $ #	dT=7=
t:due : $	EbHEE
t:due back by	?OMF_
t:due by {x}	6IAEm
t:due date :	k=%Z0
t:due date of	7LDBl
t:due date total	/NNLp
t:due date {x}	DC-^a
t:due for renewal	;H]AK
t:due in the	?NIS[
t:due in your	/JG@q
t:due no later	CMa:T
t:due on or	<MF?g
t:due on {x}	ZLH_?
t:due receiv amount	CMKNa
t:due to be	;M6<o
t:due to you	+G<7u
t:due {x} #	6MIGi
t:due {x} $	9HNNh
t:due {x} .	-DCBs
t:due {x} delinquent	>KMNc
t:due £ #	GDC:a
t:e . until	8FXIa
t:e f .	XG8CW
t:each . ⏎	dNHE>
t:ee ee ee	>HEGg
t:eerste toelat :	GLBDd
t:effect from {x}	INDLa
t:effective date :	3GIBg
t:effective {x} to	KMpK0
t:effective {x} ⏎	CDg:;
t:eingang ihrer kündigung	KL<Je
t:el recibo de	CI@Cc
t:el {x} .	9K;Cg
t:el {x} y	UL:?W
t:el {x} ⏎	ZF:9Q
t:electoral roll :	HKAAg
t:electric meter detail	LOENa
t:employee . this	HL=Lc
t:employee name :	IN@Ne
t:en la cuenta	YMI@N
t:en su cuenta	QW>AO
t:enclos coupon so	aOKI?
t:end date :	4GaFD
t:end of january	hODL9
t:end of the	dL+GS
t:end on {x}	7Mg@@
t:endet somit am	2Ga>O
t:ending # is	GLeN<
t:ending # on	WX1HK
t:ending # will	?RVNO
t:ending # ⏎	KMaMA
t:ending at midnight	DNgM9
t:ending {x} ⏎	aMMKB
t:ends at #	>Le;C
t:ends on {x}	f@7:F
t:ends {x} ⏎	gC8FG
t:entro il {x}	UG89a
t:epotnt expiry #	8A4Eq
t:est valable jusqu'au	HLaF?
t:estimat tax voucher	aMGF@
t:eur . ⏎	]K=DH
t:eur fällig am	=LEGc
t:euro . ⏎	JI;NY
t:expect it in	;NFDe
t:expect to be	EOIGa
t:expir end of	GN_N@
t:expir on {x}	GN9Mg
t:expiration date :	<EkD7
t:expiration date d'expiration	@HDCa
t:expiry date :	@HpG0
t:expiry date d'expiration	LMaM@
t:f # ⏎	FMFMa
t:f . judge	BM?If
t:facturación : del	CNKJa
t:factuur # #	;FBGi
t:fahrzeug : kombi	E?S<U
t:fake com triddel	bNJB@
t:fall away on	2L_LQ
t:fall due on	lK:A:
t:fall to be	aNZH7
t:fecha de cargo	TW?:J
t:fecha de emisión	>EA?g
t:fecha de la	:MFHj
t:fecha de nacimiento	=H=9l
t:fee must be	iNE@8
t:fee r #	:JVK]
t:fee £ #	<LMMe
t:fee € #	?KZKJ
t:fees are payable	dOMM<
t:fees £ #	hNMI8
t:fees ⏎ effective	JNEKc
t:fiesta first register	KN?Mc
t:file form #	UMC=P
t:file your return	9KCZP
t:filing statu d	JL>Nb
t:fill in the	EOJd=
t:final date for	^JDa:
t:final payment £	=[OOT
t:finanzreport nr .	DICKb
t:fine $ #	BHHHa
t:finish on {x}	ca7L;
t:fire station on	@J:?i
t:first aid certificate	@Id?=
t:first check cover	?KCMg
t:first dose given	FLI@a
t:first half $	dKON=
t:first payment on	gKOL:
t:first time on	S[=IO
t:first £ #	R<@MX
t:five year .	BMdB=
t:fixed rate on	GKdN=
t:food hygiene certificate	INaI@
t:for # #	aL_M8
t:for # days	.HP?e
t:for # month	3A[DY
t:for # on	:KBaG
t:for # to	cOD>C
t:for # ⏎	>M;Dh
t:for $ #	?E28n
t:for a free	AI9Ij
t:for a new	CMB=h
t:for a review	9MDk7
t:for a year	CLgH;
t:for another year	EM:Ej
t:for anyone who	AKHCd
t:for detail about	LObF>
t:for five year	JNaL?
t:for good on	cDE:H
t:for it .	9NHZ[
t:for it by	GKD5a
t:for it on	Y^BB@
t:for jury service	MOCCd
t:for level pay	cMHA?
t:for one year	;LeH@
t:for payment :	gD>>C
t:for payment by	CLLHa
t:for renewal on	<G]BK
t:for six month	>NaBS
t:for the final	=_JME
t:for the first	PV8ZL
t:for the new	?LEaN
t:for the period	6FF@e
t:for the price	>K2Dq
t:for the season	KMBAa
t:for the tax	=MFLf
t:for the time	?NbHE
t:for the winter	?L@Jd
t:for the year	NDJ5a
t:for three year	4JbCK
t:for twelve month	JOeJ;
t:for two year	7KpA3
t:for which you	=NcGC
t:for year #	CN?Me
t:for you .	:KDAg
t:for you ?	=IWRD
t:for you on	6M=cM
t:for you to	XJ<ZF
t:for you until	aL^Y(
t:for you ⏎	=IF]J
t:for your favourite	=GK@a
t:for your flat	ZL_K6
t:for your house	?MVGO
t:for your payment	AMNPa
t:for {x} and	dKCN=
t:for {x} to	=K>YU
t:for £ #	3;+Pq
t:ford fiesta first	KN?Mc
t:form # by	UMC=P
t:form # interest	UMC=P
t:frai de #	6NKHi
t:free # gb	9Ho=1
t:free of charge	DJ<ZS
t:fri {x} .	<MJNa
t:fri {x} mon	FGF=e
t:fri {x} tue	JNLFa
t:friday {x} .	8KB>l
t:friday {x} monday	GMHEc
t:friend of the	8B[@M
t:from # :	=KK>a
t:from # am	4H:Im
t:from # pm	=L>VW
t:from # to	<M@g>
t:from $ #	4J3Cs
t:from last year	?NN]F
t:from r #	:LFCj
t:from the date	:L_MH
t:from us on	aI;GD
t:from us through	?LUFT
t:from you by	qHN_"
t:from you on	aI<GF
t:from your account	g5>GB
t:from your bank	UbLB8
t:from your card	c.4HI
t:from {x} #	GMr:.
t:from {x} .	aE@HH
t:from {x} and	?Ka=R
t:from {x} finish	ANBHd
t:from {x} till	FN:Mh
t:from {x} to	CCaJD
t:from {x} until	6GMZO
t:from {x} ⏎	[>b%<
t:from £ #	*DW?a
t:full . ⏎	?OMMc
t:full amount by	dOLI=
t:further to our	FOILa
t:galette des rois	EMJFa
t:gas safety check	JM8Gc
t:gas safety record	FNaD@
t:geb . {x}	HNHEa
t:gender : male	INGKa
t:gesamt # €	aIIL?
t:get $ #	:H@Ig
t:get it to	[MAS=
t:get one free	FM9Hg
t:get to us	ROFV>
t:get £ #	aLH?J
t:give again from	CMJCe
t:given {x} ⏎	@INVO
t:go off on	eJ=L?
t:go out on	MF:<_
t:go to your	9FC@l
t:goes back to	<NFCe
t:goes on until	8MXES
t:goes out on	fH-HC
t:goes up by	ANHNb
t:good for #	<M:Kh
t:good sold are	GMC@g
t:good up to	6FW?T
t:grant for the	JNdN<
t:grant to you	FNaK>
t:grant up to	@NXKN
t:gst $ #	@MDOc
t:gst reg .	INHJa
t:guarante up to	=MbMC
t:guarantee on your	>FoG2
t:guten tag frau	EK2Gm
t:guthaben # €	7GBGh
t:guthaben von #	4IFJk
t:gültig vom {x}	HKaIC
t:h # m	CNCLd
t:h # ⏎	<I?aL
t:half of the	ZF;4Q
t:half price .	FM?Ib
t:half price on	>KAHd
t:half term begin	DONKa
t:hall on {x}	WOI@V
t:hand over {x}	@LD<f
t:handelsrechnung nr .	HKGKa
t:has been extend	ALfD>
t:has been receiv	dJB6E
t:has been told	;NEUa
t:has been withdrawn	HNBJa
t:has not been	mNCD4
t:has promis us	9MGBf
t:has to be	oD?_%
t:has to pay	6NEHh
t:hasta el {x}	OH<D[
t:have been due	>OLHc
t:have effect on	FMbCC
t:have it by	?J.U_
t:have left the	<Ng<=
t:have not been	?MFLc
t:have the #	EL<@b
t:have the money	DMD<a
t:have to be	SNfJ-
t:have to pay	^L25R
t:have your #	aM?@M
t:have your check	iNGC6
t:have your cheque	eNH@@
t:have your payment	cNJK>
t:have £ #	;LC>g
t:head of strategy	GNFMa
t:health form to	FOJc<
t:health insurance ⏎	LLCKa
t:health ⏎ on	HLDGb
t:hear from us	aJ;>G
t:hear from you	:L4eO
t:heard from you	5LhA<
t:hello dermot ⏎	JOJe;
t:het openstaande bedrag	RIE@V
t:hiermit bestätigen wir	KLAIa
t:hire £ #	gGEG>
t:ho # #	INbM@
t:hold it until	UL5QR
t:hold with us	ELcG=
t:holder : you	HMaI=
t:hour . ⏎	@ZL?W
t:höhe von #	NID?Y
t:i do my	aNHDD
t:i e .	T^U@5
t:i got your	BKC>c
t:i have it	dOOK>
t:i owe you	;MJKe
t:i'd like it	hN?>@
t:id # #	>N^OH
t:id # ⏎	ZE@=O
t:id : #	EMBJi
t:id : de	FK>Ef
t:if it could	gN@>=
t:if it is	cLaC5
t:if receiv by	PNM[@
t:if the £	oOMF0
t:if this is	jMGE7
t:if this isn't	VKD>Q
t:if we don't	6MY_D
t:if we have	iOFH9
t:if we haven't	WI^6@
t:if we receive	aNNN@
t:if you book	5KC9k
t:if you can't	<N<k<
t:if you cannot	aOMI?
t:if you do	JM;ZS
t:if you have	@LXRM
t:if you haven't	;M[NM
t:if you order	;L6:q
t:if you pay	jNGC5
t:if you ring	AOMHa
t:if you sign	ENF?b
t:if you think	HOFd:
t:if you want	:NcN=
t:if you'd rather	UO^E>
t:if you're out	fLB<@
t:if £ #	UK;=V
t:ihnen # €	3KGKm
t:ihr guthaben von	AKHLa
t:ihrer kündigung vom	KL<Je
t:il tuo abbonamento	<F[8N
t:il {x} ⏎	OE6<_
t:important payment and	LObF>
t:in . ⏎	eOGA?
t:in a #	EMDFh
t:in advance ⏎	cK>G@
t:in by the	eOHA?
t:in by {x}	KK?8a
t:in force until	DKX?L
t:in force up	?LLBZ
t:in from #	DN@g>
t:in full by	lLBB9
t:in full on	KF?Gb
t:in höhe von	XF?=Q
t:in one go	gH?@=
t:in order until	BJc<@
t:in our account	aONN@
t:in respect of	@O]MI
t:in the ballot	?KILa
t:in the draw	EOILa
t:in the envelope	WNKZ@
t:in the hall	ING;h
t:in the hut	bOHBA
t:in the last	ZK8DP
t:in the library	JPN?d
t:in the mail	7MF;l
t:in the post	9MD?k
t:in the shop	aN8RM
t:in the tin	aNLX8
t:in the uk	MON<e
t:in the week	9LI=l
t:in the year	FNEJb
t:in three lump	?OFOc
t:in time we	8NHKi
t:in use until	HN=Ae
t:in witnes whereof	DMHGa
t:in writ by	1JaHM
t:in your account	"E>?~
t:in your area	JNICa
t:in your bank	&=:6~
t:in your case	SKS?O
t:in your name	CMl]1
t:in your road	OO@Na
t:in your street	JNBJb
t:in your unit	MOZ];
t:in {x} ⏎	AH29n
t:inc . ⏎	DLGIa
t:incident detail ⏎	KNELa
t:information as of	EJ>Lg
t:information section for	LObF>
t:information ⏎ effective	KMaKA
t:installment $ #	f;?JB
t:instalment # of	U>@DO
t:instalment will be	*ZDEc
t:instead of {x}	UN:JY
t:insur . ⏎	FOGKa
t:interest # %	aJWK;
t:interest certificate for	IN8Lh
t:interest rate #	XNaN;
t:interest rate on	9JRLU
t:interest ⏎ file	UMC=P
t:international sdn bhd	IIFFa
t:into your account	(D@]c
t:into your bank	?HLGb
t:inv # {x}	?OOPa
t:inv # ⏎	aEE<I
t:inv no :	CLCHg
t:invoice # #	9KKDk
t:invoice # due	6LKAk
t:invoice # ⏎	:C>9l
t:invoice : #	>NILf
t:invoice date :	_D=;F
t:invoice date {x}	iOMI8
t:invoice no .	COGNe
t:invoice no :	+LHKx
t:invoice number #	mJ?J5
t:invoice number :	cKEL>
t:invoice ⏎ date	BLDIf
t:ip # server	BLKNc
t:is # .	_LF6J
t:is $ #	KC/4c
t:is about to	FNaHA
t:is back from	DNIAe
t:is book for	OE1.h
t:is clear by	hMBE9
t:is clos on	7J:5n
t:is coming to	@LOBZ
t:is done on	<IbCG
t:is due .	>K[d8
t:is due at	_KG=F
t:is due back	7LCaI
t:is due by	9a[W0
t:is due on	N;+eK
t:is due to	2Jd:Q
t:is effective from	GL:Mg
t:is enclos .	[N?J]
t:is expir on	KNbO=
t:is fixed for	FOHHa
t:is for a	DLfG;
t:is for one	<LbJB
t:is for the	>NZJR
t:is free .	@MCaP
t:is free for	8L98o
t:is geldig tot	CEU@O
t:is going to	>MQKY
t:is good for	?MoF1
t:is grant up	@NXKN
t:is here .	XM>TI
t:is in force	>KZ?N
t:is need before	WN;JW
t:is not a	>J@:i
t:is noth to	=MJIe
t:is now clos	7MG?l
t:is now due	eLIJ>
t:is now on	>MIMc
t:is on its	<IB?l
t:is on {x}	GI<QW
t:is open until	<ME_K
t:is over on	J.];K
t:is owed to	cKDDB
t:is paid by	jK=K:
t:is paid for	@MaIL
t:is paid up	BOfL;
t:is payable to	dNGI?
t:is ready .	9^Dc=
t:is register to	NOaJA
t:is schedul for	aBBKF
t:is set to	?OTMS
t:is spent on	^GXF6
t:is still unpaid	bNEI=
t:is to be	~E.-(
t:is to say	^NUG>
t:is up on	#<l6B
t:is valid only	>NSAS
t:is valid till	<NkL8
t:is your to	XLaC=
t:is your until	@MjI8
t:is {x} .	8KEGb
t:is {x} and	bLG?B
t:is £ #	v0336
t:isn't here by	cOGBA
t:issu {x} expiry	OP=Od
t:issu {x} ⏎	eER7C
t:issue date :	AL>Lj
t:issue date de	>F=De
t:issue date {x}	_JWE?
t:ist am {x}	9KWAX
t:ist bis zum	FLO_@
t:it . ⏎	HK89d
t:it arriv by	ZNJV@
t:it at the	aOLEC
t:it before we	cMAA@
t:it by {x}	9KGAk
t:it can be	1Lh7G
t:it could be	gN@>=
t:it ends on	HLiM6
t:it expir on	INbI>
t:it finish on	HL6Kj
t:it has to	MON9a
t:it in the	SNBY9
t:it in your	1LABn
t:it into your	=LMGc
t:it must be	]N8CO
t:it no later	]N9U8
t:it on or	VOI8Q
t:it on {x}	9M^;T
t:it reach us	nOI;8
t:it replac the	BKCGa
t:it should arrive	>NIGb
t:it should be	@OIHa
t:it stop on	0LYJU
t:it to me	jNE6=
t:it to the	FM=Mb
t:it to us	MM=g5
t:it to your	O=<F]
t:it up by	jL;8A
t:it was a	JNALb
t:it was due	4NHFl
t:it will be	/>O;b
t:it'll be in	9GB=l
t:its : co	GMGLa
t:its close on	>HM?X
t:its door on	HMAMa
t:its end on	ENdLA
t:its money on	9OHKi
t:its term on	BNhN8
t:its way and	DMJLa
t:jahresbeitrag von #	MaHJ=
t:john smith ⏎	:LAHk
t:julie parfitt ⏎	LL>Md
t:just a nudge	HOeD>
t:k # ⏎	BNHBb
t:katz ⏎ date	INDLb
t:kindly let us	iND7@
t:kl # ⏎	BJaDD
t:kraftfahrtversicherung nr .	IMEJb
t:krijgt € #	9JECg
t:ksh # .	HN<@d
t:ksh # {x}	dIGL>
t:ksh # ⏎	^C47Q
t:kundennummer # #	<AR?U
t:kyle renshaw born	GHEGa
t:können sie bis	?KZY:
t:l # #	ILELa
t:l mrs d	JNDNa
t:la junta del	DLFJa
t:la période du	AMHKb
t:la sua patente	IM2Im
t:la tua disdetta	AKC>c
t:landlord has until	BNDDa
t:lane mountain view	HN7Nh
t:last bill $	>LNPc
t:last date :	[M=KH
t:last date for	iJ[H2
t:last date without	dMIL;
t:last day :	/HSBX
t:last day for	a6DTG
t:last day is	;LjL7
t:last day of	"Bf5K
t:last day with	>M5Bm
t:last day work	IL3Gn
t:last direct debit	@_EJF
t:last pay increase	<LIMe
t:last payment receiv	=JNNb
t:last service :	=KZ?M
t:last time on	XKaI>
t:last work day	:IeBD
t:late fee of	bKFJ@
t:later than the	eOMD<
t:later than {x}	>MBS^
t:lawn care ⏎	6GBHk
t:le {x} .	Y@IBP
t:le {x} ⏎	F=SRI
t:lease : {x}	IM:Kh
t:lease expir on	LObO>
t:lease is up	@KNJW
t:lease on the	=L]LI
t:lease shall be	IN;Od
t:lease shall commence	IN8Oh
t:lease term is	<LbJB
t:lease term ⏎	GK6Lj
t:leav us on	6J9;o
t:leav your account	uBBJ+
t:leav your bank	eBCX6
t:leave canada by	=Jc?@
t:leave canada on	VJ]?A
t:leave it in	dLE:E
t:leave to remain	DMeC=
t:left # ⏎	@Lg>9
t:left . it	DNeM<
t:left . ⏎	@JE>a
t:left : #	HNaJ>
t:let me have	MOJ]>
t:let me know	?M?cJ
t:let the office	COAaC
t:let us have	jI4P(
t:let us know	3LbCV
t:level pay at	cMHA?
t:levy $ #	aNJL@
t:liam r .	ENJNa
t:library ⏎ the	?NGaJ
t:lic : anx	GM:Mf
t:licence for the	?LMKX
t:licence for your	GMcK>
t:licence to occupy	FNcJ?
t:licence valid from	NN<Od
t:licence you hold	FNeL:
t:limite de paiement	aJDIA
t:list . ⏎	9L>?l
t:loan # #	cLGL?
t:loan a c	aZEM7
t:loan number :	ENHNa
t:loan xx #	GGBIa
t:lodg with the	MJ>TW
t:look at the	AL?>f
t:look at your	;ID=k
t:look for it	QJB;Z
t:look out for	KA;4a
t:loopt af op	BEbDB
t:lop days :	<NIOd
t:lot # {x}	BMAMc
t:lot . ⏎	COLDc
t:lovely you're in	JOJe;
t:límite de pago	aG@AK
t:m # ⏎	WH@?W
t:m . verhoeven	EG@Cd
t:m . ⏎	@NBh:
t:mandate for cineplay	=ARK]
t:manufacturer's guarantee on	MN_N@
t:marble coat cookware	?C:Cj
t:march ⏎ #	?MILf
t:marlow road library	@MQaG
t:martha quilt example	@JEGa
t:masern mump röteln	HNFHa
t:material . ⏎	ANNOa
t:me by sat	HOK?a
t:me by {x}	6JFAk
t:me have it	JOJ_?
t:me know by	?M?cJ
t:member # #	HK<Ig
t:member since {x}	FLcH@
t:merci de nous	UJ=Z6
t:meter detail bill	LOENa
t:mevrouw de wit	IJ4Il
t:microsoft corporation ⏎	NNANa
t:mid term {x}	FM@Ga
t:minimum payment #	PJI?Z
t:minimum payment $	>:LLe
t:minimum term is	GMgN8
t:minorée # €	aMJL?
t:mise en circulation	BMDFe
t:mois de décembre	BMBBd
t:mon {x} ⏎	HHHBa
t:monday {x} .	:NCAh
t:money in by	cOKF@
t:monsieur ⏎ la	HNBJa
t:month $ #	bMGID
t:month . ⏎	MI0?g
t:month commenc on	9KXJO
t:month commenc {x}	FMiN6
t:month contract ⏎	fL<@=
t:month this policy	KNANa
t:month will be	9BIOh
t:month ⏎ from	fMHI<
t:monthly amount $	bKJN?
t:monthly service fee	;MDMj
t:monthly topical parasite	GKFIa
t:mr b .	<JCFf
t:mrn : #	IM>Gd
t:mrs d .	aI@LF
t:mrs f .	INBJa
t:ms r .	JMBKa
t:mump röteln #	HNEHb
t:must arrive by	OM?g2
t:must ask you	MOaA;
t:must be done	YN>WG
t:must be in	oNC?3
t:must be lodg	<Laa5
t:must be paid	dI27E
t:must be postmark	aNHI@
t:must be receiv	aI5S@
t:must be renew	ENbH=
t:must be replac	@MbE?
t:must be with	EG8H_
t:must have left	8Mj5A
t:must have the	_NIa3
t:must have your	WME^8
t:must leave canada	=Jc?@
t:must reach the	AL6]O
t:must reach us	ZJ;W7
t:must tell us	FOf>D
t:n # #	8HGFb
t:n # ⏎	[E];>
t:nachzahlung # €	U5>AX
t:name : microsoft	NNANa
t:need . ⏎	MO?Md
t:need it by	hOI==
t:need the $	aONDC
t:need to be	DLiT3
t:need to pay	PK=AY
t:net # .	hKG:9
t:net # ⏎	lB96=
t:net pay #	:KGLg
t:new amount will	@MKNa
t:new balance #	TK>L[
t:new day ⏎	GJK<e
t:new rate #	JO@Oc
t:new year's day	VN9[H
t:new york ny	kGLG7
t:next bill around	DKDKc
t:next bill date	WIaE;
t:next meter read	BKIAd
t:next schedul read	=B<Bm
t:next service due	=JUHX
t:night from £	DMIKe
t:no # #	=KCIl
t:no . #	O?d0E
t:no . :	6KDIn
t:no : #	7I9Eu
t:no : cs	HMJJa
t:no charge .	FM9Dg
t:no cs #	ELGMa
t:no earlier than	=MY:[
t:no join fee	@NC?e
t:no longer be	<KSDS
t:no overdraft fees	FLELb
t:noch bis zum	CNdG<
t:not a bill	ELCBa
t:not be deliver	:MLJg
t:not be renew	AMdK<
t:not fit for	JOcK>
t:not have to	7N>Aj
t:not paid for	lOEM5
t:noth to pay	1KB?o
t:notice . ⏎	JI;8h
t:notice date :	GMBLd
t:notice given :	BN5Hm
t:notice no .	JN=Lg
t:nous faire parvenir	bJFB?
t:now $ #	>NGaC
t:now clos .	7MG?l
t:now due $	@aMLL
t:now due on	bLJK@
t:now pay noth	DNBMa
t:now £ #	SI]L?
t:nr . #	1B^AQ
t:number # #	aDaA;
t:number # dc	lMGN4
t:number # deposit	>OHOf
t:number $ #	oNNM1
t:number : #	WH=CW
t:number : ⏎	<NBNj
t:number will be	DDHFa
t:number ⏎ #	BGGCd
t:number ⏎ page	BLMMb
t:nummer valt rond	=L^<K
t:nur # €	:H8@i
t:nur noch bis	>JT<X
t:ny # #	dGNN>
t:o # #	aH8CJ
t:o . box	FK@Ha
t:o b .	CK9Gf
t:of # %	SKE?Y
t:of # :	ZI7DO
t:of # euro	aF?>G
t:of # is	WK7HT
t:of # ksh	dKHN<
t:of # must	DNE@a
t:of # on	7c9LM
t:of # per	bNKL>
t:of # was	AAJNh
t:of # will	RD9G]
t:of # £	Q<KNT
t:of # ⏎	m>M.>
t:of $ #	O]G5O
t:of birth :	GL:Gi
t:of date on	ELjM6
t:of due receiv	CMKNa
t:of each month	>Z=IZ
t:of employee .	HL=Lc
t:of employment :	GLCKa
t:of examination :	INFIa
t:of expiration date	@HDCa
t:of expiry :	LNbM>
t:of expiry date	@Dl@4
t:of expiry ⏎	9@k:5
t:of grace are	jL8G;
t:of issue :	;KIIb
t:of issue date	>F=De
t:of issue {x}	ZH^@A
t:of it by	WNB[:
t:of ksh #	GM:Fd
t:of registration :	HOEOa
t:of registration {x}	JO<Ne
t:of rs #	QEI?W
t:of rs .	RZ;_?
t:of service :	INcJ>
t:of the month	dGH?D
t:of the parti	?LHIe
t:of the season	;NII]
t:of the wedd	PJ@FU
t:of this bill	8NILj
t:of this lease	IN;Od
t:of usd #	UH:ES
t:of your account	]]DK8
t:of your passport	JOY^<
t:of your pension	9]DKN
t:of {x} #	HNFNa
t:of {x} .	GK>Fa
t:of {x} to	INhM9
t:of £ #	QB+8b
t:of € #	C?M7b
t:off . ⏎	AON@d
t:off when you	EMCNa
t:off your card	O<6@]
t:off your cheque	U]KN;
t:office not later	aNCW;
t:office of the	:J@:i
t:ohne abzug bis	aJDFA
t:old lease :	JM;Mh
t:on . ⏎	EHFFe
t:on : {x}	ONF8^
t:on account £	fKMG>
t:on file :	<FFHa
t:on its way	2_A?[
t:on medical equipment	DOGdA
t:on new year's	VN9[H
t:on or about	9K>>r
t:on or after	1GHBq
t:on or before	^=PM@
t:on or just	OQ@CU
t:on the back	cIC<D
t:on the first	oD=>7
t:on the last	-EQFh
t:on the night	AMCFe
t:on the van	TM:]E
t:on the {x}	RO>FY
t:on to it	;H=aS
t:on tuesday {x}	?ND]O
t:on us .	?MEFc
t:on your account	58f;S
t:on your card	69Y2e
t:on {x} !	BM@aI
t:on {x} #	BL>;e
t:on {x} :	KIZ?Q
t:on {x} ;	OB7QT
t:on {x} and	OWM/V
t:on {x} for	]N>=P
t:on {x} is	AMJAb
t:on {x} or	AMFHd
t:on {x} so	[KY4A
t:on {x} that	aOGID
t:on {x} the	BIGKb
t:on {x} will	NGECa
t:on {x} with	?NJMc
t:on ⏎ #	8BRHX
t:one cheque by	_NNM@
t:one go by	kOME6
t:one in your	=M^AM
t:one way ⏎	FNDLa
t:one weekend :	?NGBc
t:one year start	<LbJB
t:only if the	bOZF4
t:only up to	=MP?W
t:op {x} .	[MDZ?
t:open date :	BMEHh
t:open from {x}	[K6^H
t:open late on	4MC_L
t:open until #	<N>Bh
t:or before the	hOGH9
t:or before {x}	TD=8Z
t:or just after	OQ@CU
t:or the barcode	@ONMa
t:or this form	BNL>b
t:or transfer it	aOJFB
t:ord # reg	HMJJa
t:order # :	DONEb
t:order by noon	CMKFa
t:order date :	>bEK@
t:order you set	UN?FS
t:original hire date	AMCJe
t:other £ #	bLII@
t:our account by	nMHI2
t:our office by	INbO6
t:our record show	VMYa8
t:our reference :	CMKKa
t:our term are	dOLM<
t:our £ #	UC:NR
t:out for it	5KE>k
t:out for the	SK?GW
t:out of date	BHoF1
t:out of the	5IOm4
t:out of your	]a+FC
t:out on {x}	bHCQ;
t:outside your door	EMU<Q
t:over # month	ALOOa
t:over # s	:NGAj
t:over to us	QNA=Y
t:overdraft fees effective	FLELb
t:owe $ #	cJBEF
t:owe you £	8KHLi
t:owe ⏎ service	?JWEM
t:owed to you	>NJHb
t:owing $ #	gIOL:
t:oyo # resort	CKGGd
t:p o .	FK@Ha
t:paga hasta el	fG>@;
t:page # of	S@#>b
t:paid $ #	(EG?w
t:paid . ⏎	aK:CC
t:paid by card	-?5Cy
t:paid by the	2LDDp
t:paid by you	hNFL8
t:paid by {x}	FJZ=R
t:paid days :	<NIOd
t:paid for #	DOJNa
t:paid for .	@FAJf
t:paid for by	RMC@U
t:paid into your	8FGLl
t:paid on or	gNFE?
t:paid on {x}	ALFFd
t:paid to the	jNIE5
t:paid to you	1K4Fw
t:paid to your	AJGJb
t:paid up by	kOCH6
t:paid up to	=NfG>
t:paid £ #	6L?Im
t:paid € #	<NMNf
t:paid ⏎ #	dADG?
t:painter start on	BOB?f
t:part and labour	;M]BL
t:part £ #	hKNO8
t:pass {x} #	GJ7Jg
t:past due after	fLAJ?
t:patient id :	FMDLc
t:pax s ⏎	HMIKc
t:pay # ⏎	?MILc
t:pay $ #	^GC=I
t:pay at sdge	cMHA?
t:pay at the	hNK=6
t:pay by :	fNLL<
t:pay by {x}	3LHaT
t:pay by ⏎	eBLL<
t:pay date :	<NIOd
t:pay it by	gIIB?
t:pay no later	_MJI?
t:pay noth until	BNIMa
t:pay online before	iNKJ8
t:pay period :	KNCNa
t:pay period {x}	;MENh
t:pay the claimant	kMLH5
t:pay this amount	iKCA;
t:pay this bill	aOMI?
t:pay this by	bNMM=
t:pay you #	8NLLi
t:pay you the	1KKKo
t:pay £ #	a698L
t:payable $ #	YI@:Q
t:payable by you	nMLI0
t:payable by {x}	7NNKi
t:payable in advance	cNLFA
t:payable in full	lOKL4
t:payable on or	WI>@P
t:payable to the	UN@BO
t:payable to you	+J=Cv
t:payer pour le	aJGI>
t:paying your bill	aOMI?
t:payment # $	jHMN6
t:payment # ⏎	i@JA=
t:payment $ #	9i;FQ
t:payment and coverage	LObF>
t:payment date :	.FKNs
t:payment due :	4AA>n
t:payment due date	X4<?P
t:payment due on	9NNKh
t:payment is due	MaBA;
t:payment of #	eGHI=
t:payment of $	/CFJt
t:payment on account	m>LF7
t:payment term :	fKJL<
t:payment to you	1F>>q
t:payment will be	;W<>a
t:payment £ #	aTC9B
t:pencill you in	GOH@e
t:period # ⏎	PM:Y^
t:period . ⏎	;MZ[F
t:period : {x}	@IeDC
t:period from {x}	JNmL4
t:period of charge	EKBMe
t:period of insurance	DJaFB
t:period up to	KOaB@
t:period {x} to	S>aEG
t:period {x} {x}	YF?LM
t:period ⏎ lot	>KAKg
t:period ⏎ {x}	7D3Br
t:periodo : del	DOLFd
t:periodo : {x}	GNCMc
t:periodo de facturación	?LEGe
t:periodo facturado :	:MAJj
t:permit for the	DLaEC
t:pick it up	@L;=f
t:pick up from	=J<?i
t:pick up until	<L?eD
t:place in the	@M_Y>
t:plan : #	;MjH8
t:please disregard the	BONIa
t:please ignore the	<OEFd
t:please let us	lNG8>
t:please note the	9K;@m
t:please pay $	aNMMB
t:please pay before	fNLN<
t:please pay the	oNLG2
t:please pay £	WLL@L
t:please remit by	bLKHD
t:please sign the	FOKa?
t:plot # b	FJ;Bg
t:plus tard le	S?HLO
t:pm . ⏎	>MI^H
t:pm on {x}	=M@?m
t:pm ⏎ to	KNk@6
t:po box #	PBZ>J
t:point : #	HK@Fd
t:policy # #	LOCNa
t:policy bd #	NO<Oe
t:policy declaration ⏎	MN<Jg
t:policy effective date	AL+Kz
t:policy expir on	LOcI>
t:policy no .	;MELe
t:policy number :	9HIDa
t:policy period .	BMaJE
t:policy period :	HHiC9
t:policy period {x}	HMwM)
t:policy premium $	FKdJ=
t:pop in and	TJ@<Z
t:pos : #	DNI>i
t:post to you	AKa;W
t:postmark no later	eNGA?
t:pour la période	BMILa
t:power of attorney	EMaKA
t:power will be	SL>Aa
t:premis . #	KNANa
t:premium $ #	WF_D?
t:premium fees ⏎	JNEKc
t:premium of £	dEHM@
t:prend fin le	=Ca?H
t:present cover runs	INdO<
t:previou balance $	=JOPd
t:price is due	pID<0
t:price of #	AJBGb
t:price of one	BN@Ee
t:print time :	HNLEa
t:prior read :	cNON=
t:promoción válida del	DMIHa
t:promptly . if	aOMI?
t:purevax rabi vaccine	HLFCe
t:put it right	cNH@B
t:put you on	OM?XL
t:période du {x}	DM;Ki
t:qty : ⏎	HNLEa
t:r # #	iY&3=
t:r # .	aMHDC
t:r # paid	?N@Le
t:r # ⏎	PNG6W
t:r . ⏎	;L?Io
t:rabi # :	=I4bE
t:rabi vaccine #	HLFCe
t:ran out on	CL:Jg
t:rata entro il	bKFF@
t:rate # €	iI@M8
t:rate of #	=LLKa
t:rate on your	8KcKC
t:rate shown are	@L9Ih
t:raúl prieto sanz	BLAEf
t:re : invoice	<NMHd
t:reach the treasurer	FMDCf
t:reach us .	bKBDB
t:reach us by	hF5V/
t:reach us no	UOJZ?
t:reach us on	>K@@h
t:reach you by	/J5;u
t:reach you on	>NFKa
t:reach your bank	@HICe
t:read date ⏎	EIDHa
t:ready for collection	a<B8J
t:receipt date :	GNILa
t:receipt no :	EMDJg
t:receiv $ #	OJL@W
t:receiv thank you	fKLO<
t:receiv {x} ⏎	<HWFQ
t:rechnung # #	,G<Ct
t:rechnungsbetrag # €	dKHJ<
t:rechnungszeitraum : {x}	IMBHa
t:recibo de #	5LJMk
t:record up to	KN@Ka
t:ref : #	DJ@Kc
t:reference : #	DNCMa
t:refund $ #	>GE<f
t:reg . no	INHJa
t:register to you	NOaJA
t:registration as a	CLhK9
t:releas on {x}	1L@Dp
t:rely on medical	DOGdA
t:remain $ #	JJ_J=
t:remain in force	INaK@
t:remain £ #	eMND>
t:remind you that	JMeH:
t:ren # {x}	GMhL8
t:renew your domain	@LMJZ
t:rent # paid	=MIMd
t:rent for the	fI<<@
t:rent £ #	aKHK@
t:rental $ #	?^HLJ
t:replac the one	DMGKa
t:reply to this	FOGc=
t:report date :	JOHJa
t:requir to pay	aNMN@
t:residence premis .	KNANa
t:restmüll : {x}	GM=Kg
t:result will be	HJHKb
t:return after christma	CMEIc
t:return for the	AMB>h
t:return is due	=OG[O
t:return or this	BNL>b
t:return to you	:JB:k
t:ridgefield washington #	;LfK<
t:ridzuan # ⏎	DKFGd
t:right to use	AMN?Y
t:rijbewij is geldig	IJaF>
t:ring us by	DOHd=
t:rm # ⏎	OF=>a
t:road library ⏎	@MQaG
t:road tax on	PMY=J
t:road will be	@G9Bj
t:roll over .	;JYGX
t:roy ⏎ date	HMGJa
t:rs # .	cJCCA
t:rs # due	oMJC1
t:rs # is	hLGI9
t:rs # ⏎	_B1/P
t:rs . #	eR%Z9
t:rue des ecol	jNJK7
t:runs from {x}	aG/TU
t:runs out on	IBi@=
t:runs until midnight	SNaO<
t:runs up to	?NFFa
t:régler avant le	VD9:S
t:röteln # :	HNEHb
t:s # #	DN=Jg
t:s $ #	^:+TI
t:s : {x}	@LxK'
t:s avi katz	FNAJc
t:s ⏎ date	HMHHe
t:safety certificate for	LObN=
t:said no .	dJPC;
t:sat # #	>KDLc
t:save # %	=J;?f
t:save r #	?LIKd
t:saw you on	HO>Jc
t:say so by	:KCi?
t:scaffold goes up	ANBKb
t:schedul read date	@IAHg
t:school office by	[OLO>
t:se abonará ante	=KFGd
t:se cargará en	WW<DF
t:se tiendra le	HLBHa
t:seat # a	GJ9WS
t:second half $	HLM^?
t:second £ #	gJOM9
t:section # d	HL=Lc
t:section for detail	LObF>
t:see it by	MKC@]
t:see the important	LObF>
t:see you on	8MD@l
t:sees you through	KOaGE
t:sehr geehrte frau	5CP=a
t:send back the	COHa@
t:send it back	5MTOY
t:send it before	RK=9]
t:send me your	ULCb4
t:send us a	=NAh9
t:sent to your	;K>Dl
t:sera prélevé le	GaFK>
t:server # #	BLKNc
t:service addres bill	>L?Ig
t:service date :	8HZAM
t:service date s	5G]CI
t:service from {x}	JO:Nh
t:service period :	JM8Lk
t:service period ⏎	>KAKg
t:service start date	KO8Mh
t:service will be	aJ5LZ
t:service ⏎ next	ULB_>
t:session # {x}	BMK;h
t:shall be credit	<CGHj
t:shall be for	GN:Of
t:shall commence on	AKCMc
t:share $ #	hKNL9
t:sheet # of	:JHHi
t:should arrive by	TG?>V
t:should be finish	EOBFa
t:should be in	NLC5]
t:should be with	KK9RX
t:should reach the	8NIcK
t:should reach you	5L>>k
t:should see it	:LHIe
t:show in the	aLGAC
t:show on your	FNHHa
t:shut at #	^MA<G
t:si vous payez	f@GB>
t:sich bitte bis	=MFd@
t:sie # €	_F=BJ
t:sie bis zum	FK9_L
t:sie den betrag	aHHBC
t:sie den rechnungsbetrag	bMMI>
t:sie spätesten am	UD>WJ
t:sign and send	HNL^?
t:sign up before	?NCEe
t:sign up by	9K95n
t:since {x} .	HKb[4
t:since {x} and	?MV]H
t:since {x} ⏎	:HF;d
t:small busines check	BKLNd
t:so could you	dNJG=
t:so if you	XOP<X
t:so that it	]NGT?
t:so that we	UM>WF
t:so you can	>NIEe
t:so £ #	eFDG?
t:soit au plus	dOCA@
t:sold are not	GMC@g
t:sort it by	kMG>9
t:souscrit le {x}	AM:Dg
t:spend £ #	AMLJa
t:spätesten am {x}	8HCZZ
t:sr # %	AM9Jn
t:staat klaar .	7GGIi
t:start : {x}	HNAEb
t:start again on	WFI@N
t:start date :	;KKDZ
t:start from {x}	ENaGD
t:start {x} #	GNR>Q
t:start {x} .	VI;E_
t:start {x} ⏎	@Fh??
t:state filing statu	JL>Nb
t:state pension on	GHFKa
t:statement date :	IK:Gf
t:statement of account	DL<Gg
t:statement period {x}	KN:Mh
t:statement will be	?JGLg
t:statement ⏎ for	FMDMa
t:statement ⏎ from	MO>Nd
t:statement ⏎ this	IOEMa
t:statu : active	FLeK<
t:statu : approv	=GCDf
t:statu d #	GK;Ld
t:still be claim	?MMUN
t:still to come	_NLL@
t:still unpaid after	fOJK9
t:still unpaid on	dLIJ=
t:stop work at	?NXHP
t:stop work on	EKcG?
t:su cuenta el	UX>DI
t:su tarjeta de	GLcH>
t:summon to appear	ANFGd
t:sunday to thursday	COGCa
t:supplemental information ⏎	KMaKA
t:sur votre compte	IY:RJ
t:svp head of	GNFMa
t:switch off on	>HSJU
t:t # ⏎	<K[JN
t:take place on	1I@Et
t:take the £	]>LLG
t:take this from	:?KNh
t:taken care of	cMEDA
t:taken from your	Q@CJT
t:taken off your	W]@T@
t:tan wei ling	BBAAa
t:tard le {x}	CNG>e
t:tariff finish on	MN?Ob
t:tax # %	:MEMi
t:tax # rd	aMCJA
t:tax $ #	fMLN;
t:tax and file	BNL>b
t:tax expir on	LNaO?
t:tax invoice ⏎	-H=A{
t:tax on the	PMY=J
t:tax parcel #	=LNLd
t:tax voucher #	aMGF@
t:tax year #	INFLa
t:tax year ended	=MFKa
t:tax year ending	AK4Ml
t:tax year to	IN7Lj
t:tb # #	BMJOb
t:tel : #	CMAKi
t:tell me by	=NZXD
t:tell us by	1IcS4
t:tell us what	HOAaA
t:ten work days	6M=Ph
t:tenancy of the	?LlM4
t:tenancy start date	EM?Kc
t:term # {x}	@N:Gk
t:term : #	kBX;2
t:term are #	hMEK6
t:term begin :	DM8Gj
t:term due {x}	6MIGi
t:term is for	<LbJB
t:term {x} to	DM=Gc
t:term £ #	?KKLc
t:term ⏎ the	?KVMP
t:termination of employee	HL=Lc
t:terug . ⏎	?JCCe
t:than you paid	eFLH@
t:than {x} .	?MBT[
t:thank for the	COLNa
t:thank for your	<LE^P
t:thank you !	=IHAi
t:thank you .	OK9RT
t:thank you for	FD8>i
t:thank you £	gFMO;
t:thank you ⏎	GJH=a
t:that fell due	;NF?g
t:that is by	RG0c=
t:that is until	ZOaC;
t:that it arriv	ZNJV@
t:that was due	aN@EL
t:that was to	EP@Le
t:that we have	WNDa6
t:that £ #	cLGM=
t:the # %	ROaK?
t:the # st	aLEIC
t:the # th	aC;;M
t:the $ #	;H94r
t:the agreement is	<MHJg
t:the agreement you	RM@KU
t:the arrangement to	<ONNd
t:the back of	aJC?E
t:the bank holiday	NE@Ca
t:the bank said	dJDE=
t:the bank will	gICJ<
t:the barcode on	8NILj
t:the book for	COJe=
t:the card on	9_:JT
t:the card you	:M6Dm
t:the close of	hJQ=9
t:the collection plann	CDKJe
t:the content will	ANMNa
t:the contract for	?MiK8
t:the court gave	?LTFa
t:the date of	YK^I<
t:the day after	Kb4?P
t:the day before	mN=8:
t:the day you	COALc
t:the desk by	PMG=[
t:the direct debit	5]FDU
t:the draw is	>NF^I
t:the enclos coupon	aOKI?
t:the end of	]E[:@
t:the even of	oNJA1
t:the fee of	aOLEC
t:the fire station	@J:?i
t:the first day	XMH@T
t:the first deposit	>KECf
t:the first of	j[?F2
t:the first payment	P>GIW
t:the first time	S[=IO
t:the first £	_>FNH
t:the flower rota	@NJc>
t:the form by	]MD@R
t:the free #	9Ho=1
t:the full sum	dMAG@
t:the gate on	<MSEZ
t:the ground rent	]I@HI
t:the heat in	AK8Bg
t:the important payment	LObF>
t:the instalment that	dOML=
t:the insurer has	AMBGa
t:the issue of	@JWFN
t:the keys on	KKdB9
t:the last #	HL@Ba
t:the last day	/Hfa<
t:the last time	XKaI>
t:the lease shall	IN8Oh
t:the lease term	7IaIH
t:the lot .	XNJ?S
t:the mail by	>ME<g
t:the meet itself	EMHKa
t:the money by	TLC<T
t:the money is	aMHJB
t:the money on	mJBA4
t:the money should	<NZ>V
t:the morn of	WJC@O
t:the new amount	4FHMm
t:the new one	aL>GO
t:the new price	K_a=2
t:the next one	HK>ZR
t:the night of	aI<;S
t:the office by	WNIY9
t:the old one	HN:Mg
t:the other driver's	TM>;Z
t:the other half	gOMD:
t:the other side	>MFId
t:the other £	bLII@
t:the pawn shop	aMAEE
t:the payment of	1GH=s
t:the period :	AL1En
t:the period ending	ZJ[M@
t:the post by	:ME@i
t:the premis on	=Mi@<
t:the price of	5I+Cz
t:the public on	ANFGa
t:the registry on	:LC]X
t:the relevant law	@M/Jq
t:the remain £	eMND>
t:the reminder dated	=ONId
t:the residence premis	KNANa
t:the rest by	[NJ?N
t:the right to	;NVaF
t:the school office	bNGM:
t:the season on	9KWAQ
t:the secretary by	COJc<
t:the shop .	aN]F8
t:the sum of	aDFIF
t:the summer term	NOU?T
t:the tax and	BNL>b
t:the tax year	=MFLf
t:the tenancy is	DNcM>
t:the term of	;MbJC
t:the treasurer by	kNB=7
t:the two year	GMcJ=
t:the validity of	CO^a9
t:the week of	3MHAp
t:the year .	dI=EA
t:the year ending	>JWIN
t:the year to	XL.@b
t:the £ #	U7/+Z
t:the € #	QHB:X
t:their £ #	NMM?X
t:there is noth	=MJIe
t:there will be	>I??m
t:this agreement is	FLHLc
t:this bill by	aOMI?
t:this bill to	5NGBm
t:this by direct	AeNH:
t:this coupon .	DM8Bh
t:this form by	@NJQY
t:this from your	a9HMJ
t:this is not	AJB?e
t:this letter .	KNCa>
t:this month .	aNEJC
t:this policy will	KNANa
t:this price is	;JRG^
t:this section #	HL=Lc
t:this up by	bNHA@
t:this will be	?]XLA
t:this year .	]H7LO
t:this year's cover	LO;Ng
t:three lump :	?OFOc
t:three week .	TJ>AV
t:three year .	7KWFX
t:three year and	BJdJ<
t:through on {x}	gLAI:
t:tick the box	FODaD
t:ticket for the	QJX=O
t:ticket no .	;L?Ik
t:time for compliance	ZH:?V
t:time up to	bMGL6
t:title : svp	GNFMa
t:title date :	GMGLa
t:title title date	GMGLa
t:to # %	AK5Gl
t:to # :	?M]>K
t:to # am	?K=@k
t:to # on	:L=Am
t:to # pm	>Mc^9
t:to # ⏎	>ICZP
t:to a close	GOaKB
t:to an end	1Ga<N
t:to be clear	jNGC4
t:to be given	bK@a0
t:to be hand	JI@aG
t:to be here	cOID>
t:to be in	jL91>
t:to be lodg	ZK<R>
t:to be on	dN>Y9
t:to be out	>MO@^
t:to be paid	dEA5E
t:to be renew	BMhG7
t:to be settl	vJ<7,
t:to be submitt	;K9i;
t:to be with	QK7^E
t:to clear by	iOH<>
t:to do so	?N^U7
t:to end on	:KaCP
t:to file form	UMC=P
t:to have effect	CLfA@
t:to have it	nME=4
t:to its close	>HM?X
t:to its end	JOiN5
t:to its natural	EOfE;
t:to keep the	SKW=P
t:to keep your	dD>9H
t:to look after	IMaKB
t:to me by	aK=KI
t:to midnight on	]OXL<
t:to pay .	iKEA;
t:to pay :	gJBL:
t:to pay anyth	:M?Bg
t:to pay before	=MJGc
t:to pay by	EKD>a
t:to pay it	bKD<F
t:to pay r	<ONNd
t:to pay the	VK:8T
t:to pay until	AOJIb
t:to pay without	aMKK?
t:to pay you	%MBD|
t:to pay £	d:>>I
t:to reach us	aJ>Y>
t:to reach you	:NC?h
t:to run out	DNgG8
t:to send it	^MD=L
t:to tell you	LOT?Y
t:to the card	7M6Bn
t:to the court	IOHc7
t:to the end	?KMFX
t:to the office	@OIaC
t:to the public	ANFGa
t:to the treasurer	dNJD;
t:to this summon	FOGc=
t:to us by	_IMW2
t:to use the	AMN?Y
t:to you .	<MJEd
t:to you :	"DB>~
t:to you and	AODGb
t:to you by	'KB9}
t:to you for	=OSMX
t:to you on	?DP4k
t:to you until	@NWa6
t:to you up	>O[FL
t:to you £	6LLLi
t:to your account	(a7Fg
t:to your bank	J;B>b
t:to your card	ALP:a
t:to your door	DLICc
t:to your saving	<aFLP
t:to your visa	TW?HJ
t:to {x} .	SC&ZS
t:to {x} :	iMDH7
t:to {x} ⏎	]7/)Y
t:to £ #	-aaZM
t:told to pay	RMJ>S
t:top it up	lF=D:
t:top up of	8cBMF
t:topical parasite contr	GKFIa
t:tot en met	L@SVE
t:total # #	CMDKe
t:total # €	aACJB
t:total # ⏎	eKIE?
t:total $ #	OZD9N
t:total : #	;aGGJ
t:total qty :	HNLEa
t:total rs .	gNKK9
t:total £ #	K=AGa
t:toward premium due	6MF<i
t:transaction # ⏎	GOGNa
t:triddel # fake	bNJB@
t:try your card	hD?H7
t:ttc : #	bRGK<
t:turn into a	_MQI=
t:twelve # month	@L^MG
t:two bags of	JL=Ma
t:two year .	>LlH6
t:ueber internetbank vom	EMGJb
t:uhr . ⏎	@NHaH
t:uhr statt .	BIFHb
t:uiterste betaaldatum :	_I@]9
t:um # uhr	;HCEf
t:under # s	WE;CV
t:under the plan	RJ<GY
t:unihakka international sdn	IIFFa
t:unit # ⏎	8a7HK
t:unles it is	gOCK=
t:unles you tell	7L[P?
t:unles £ #	aNAMC
t:uns eingegangen .	DL<Dh
t:until # pm	8N>Ai
t:until {x} .	1aIIa
t:up by {x}	7LE>m
t:up for level	cMHA?
t:up for the	;NJLe
t:up front .	JLD;^
t:up to #	;L^BM
t:up to date	^M^A7
t:up to midnight	]OXL<
t:up to {x}	UE0>b
t:up to £	2CHaV
t:update {x} ⏎	DMMNa
t:us by #	@OFcA
t:us by {x}	CH[5U
t:us have this	hND@;
t:us know by	:N[SD
t:us know that	DM:Ff
t:us no later	RO@[F
t:us on or	MO_C:
t:us to look	@NHbA
t:usd $ #	CMKNc
t:use it before	@LUCV
t:use it by	:Id<L
t:use of the	GOiL6
t:used up to	=LQ?Z
t:used ⏎ accident	FE=Ea
t:usual day new	DIGAa
t:uw rijbewij is	GIiD5
t:v # #	?K3>n
t:v # ⏎	JM=Nd
t:vaccine # year	HLFCe
t:valid from {x}	DJc>B
t:valid up to	CMoE2
t:validity of your	FNdF<
t:value £ #	AMaKC
t:van {x} tot	FMZ?K
t:van € #	B@8:f
t:vehicle tax for	?L]KI
t:veos : ridzuan	DKFGd
t:vic # issue	DNEOb
t:vigor hasta el	>LaEK
t:visa b a	GKFIb
t:vo decorrenza {x}	ENEJa
t:vom {x} bis	>HSAU
t:vom {x} ist	LO>Nd
t:von # eur	N<?Ca
t:von # euro	S_A@E
t:von # €	N457_
t:votre compte le	OZ@6J
t:votre contrat santé	GM8Jg
t:voucher # ⏎	aMGF@
t:vous avez jusqu'au	XE?W5
t:válida hasta el	<HIB_
t:w e f	XG8CW
t:wage will be	@KJLa
t:want its money	9OHKi
t:was $ #	CM;Fc
t:was cancell on	NNANb
t:was declin .	YJI?P
t:was due on	aNI>H
t:was due to	LO:Kf
t:was install on	NO@Na
t:was paid by	>NMMb
t:was paid in	ANHNb
t:washington # next	;LfK<
t:water will be	CI:Li
t:we ask for	gIB7?
t:we can hold	hL79I
t:we can only	;Nc]4
t:we confirm that	@NCMc
t:we expect to	DMLEa
t:we gave you	8KbAE
t:we got your	7FFFj
t:we had your	AJANg
t:we have it	@NBaT
t:we have your	iLL>B
t:we hold it	aOT9@
t:we hope to	aMF;M
t:we look at	IOJGa
t:we must ask	MOaA;
t:we must have	aLQU2
t:we must receive	aOJFC
t:we need it	cOLG>
t:we need the	eNGU7
t:we need to	QNFZ?
t:we need your	TLH]<
t:we owe you	0IBKr
t:we pay you	;MIHf
t:we receiv your	;KKKg
t:we set off	UKF@S
t:we will collect	WcFI7
t:we will pay	7HGKk
t:we will send	8IMHi
t:we will take	iBNO8
t:we wrote on	@MJNa
t:we'd be grateful	aMJFB
t:we'd like to	IOJ<e
t:we'll charge your	0cEJO
t:we'll collect this	=dKF>
t:we'll have the	BF=Ae
t:we'll keep it	KLVa5
t:we'll take the	]8JNG
t:we'll try again	SGI?T
t:we're chang our	@NFMc
t:wednesday {x} ⏎	;N];P
t:week . ⏎	[LC?L
t:week before you	^L><J
t:weekend : {x}	BNEBb
t:went through on	ALENa
t:what you owe	jL@?8
t:what you paid	4LJ;l
t:wheeler loan xx	7MEJj
t:when to file	UMC=P
t:when you fetch	aKKIA
t:when you spend	EMCNa
t:which was due	HOCKa
t:which will be	:^>LS
t:wij verzoeken u	eLJE<
t:will be a	>KFKf
t:will be added	ZC?DS
t:will be asked	a@>a;
t:will be at	4IWB[
t:will be automatically	JcKM<
t:will be back	BMKJb
t:will be bill	m=EN3
t:will be cancell	=LhJ;
t:will be charg	"tH;8
t:will be claim	?ZDDO
t:will be clos	9GWGT
t:will be collect	:]G@O
t:will be credit	8>@Kq
t:will be debit	bK1BO
t:will be deduct	1_ENW
t:will be draft	@MKNa
t:will be drawn	e?@K?
t:will be hand	5IBIo
t:will be held	;HF^K
t:will be in	(BW/j
t:will be includ	6@BLq
t:will be made	5IHHm
t:will be mail	<I=aO
t:will be off	=GK@i
t:will be on	%7F[a
t:will be outside	GOKJa
t:will be paid	;<7Fp
t:will be post	>K<Cj
t:will be present	Z?@LR
t:will be produc	ALHMb
t:will be publish	HGDMa
t:will be put	d;;?D
t:will be ready	=C;aL
t:will be releas	?IACg
t:will be renew	GM;Lg
t:will be return	>LGDf
t:will be sent	OE?D[
t:will be shut	8I5Cs
t:will be taken	aa5A=
t:will be with	BKJIb
t:will bring it	=LG=j
t:will cease to	GLdG=
t:will collect £	]ZGN:
t:will come on	CMJDd
t:will expire on	3<LbI
t:will go into	FBJMa
t:will go off	bB@LC
t:will go to	OF?Aa
t:will have the	;LGFd
t:will leave your	IfDH?
t:will no longer	9Gd@C
t:will not be	GDX@R
t:will pay the	;KHFg
t:will pay you	<KHKc
t:will reach you	7M<Il
t:will show on	>KGHh
t:will stop on	GMdL=
t:wind up on	;FYAO
t:winter fuel payment	5MFEk
t:wir bitten um	QF:_<
t:wir buchen den	bEMO?
t:wit ⏎ uw	DAK@a
t:with $ #	V>@;W
t:with effect from	7EWBT
t:with me by	gNH>=
t:with the one	9a]L=
t:with us before	TL5VP
t:with us by	hJ]5%
t:with us is	<KT=W
t:with us on	UNeC7
t:with you by	+G21~
t:with you on	COHGd
t:with your card	aL^B:
t:with your salary	;CGJf
t:within # days	dB(a:
t:work : {x}	NN:Kg
t:world book day	;H=XV
t:would be grateful	cOME@
t:would have been	7OLFj
t:would like to	aMKAD
t:would you let	IODaA
t:write to the	BOEd=
t:write to us	<OaX:
t:x r #	lFEL2
t:x £ #	-]EN[
t:year # ⏎	VHLa@
t:year . it	<MhF;
t:year . those	ON^I@
t:year . you	HNbL>
t:year . your	CMeI<
t:year . ⏎	.G;Js
t:year cost £	gF?H<
t:year fixed rate	GO@Nc
t:year {x} to	GN5Ml
t:york ny #	kGLG7
t:you # by	=ONKc
t:you $ #	)H6?{
t:you . the	ZL^?;
t:you . your	?OFNe
t:you . ⏎	KG7PZ
t:you : #	TK==T
t:you are requir	TKa?@
t:you are to	]OB<O
t:you at the	(JSYb
t:you book before	BMGEa
t:you book by	4LDS^
t:you by {x}	@LEQa
t:you can ask	GOH_>
t:you can give	YOK@V
t:you can have	XN:<^
t:you can send	8Nd9R
t:you can spend	=MVh4
t:you can still	LN<8a
t:you can't make	@OGaE
t:you cannot pay	aOMI?
t:you do not	2M8]c
t:you don't have	;OBFg
t:you down for	=NXQN
t:you fly home	@N6aO
t:you for settl	:LJGg
t:you for your	PH8Ga
t:you have #	PIk>.
t:you have been	]LM>I
t:you have not	SN^?=
t:you have the	KJK2]
t:you have to	QM:b7
t:you have until	gKH3?
t:you hold for	DMiG6
t:you hold with	ELcG=
t:you leave canada	VJ]?A
t:you let us	WNUP<
t:you moved out	JNBHa
t:you must have	6Lo29
t:you must tell	@NdF@
t:you need not	8NJIi
t:you need to	kJEX%
t:you no later	;NY?Y
t:you on tuesday	DOIGb
t:you on {x}	<La:R
t:you order by	BOHCe
t:you owe $	cJBEF
t:you paid $	9JK?h
t:you paid for	2G:al
t:you paid on	6NKIj
t:you paid with	BNAIa
t:you pay the	cMJJ=
t:you said you'd	dJFI:
t:you set up	UN?FS
t:you should see	8LGIg
t:you sign on	RM@KU
t:you sign up	BNE>e
t:you sort it	bMCD?
t:you tell us	:LTYD
t:you that the	PMD>^
t:you through to	=LTCS
t:you to pay	OJ<<Z
t:you to stay	IMfE8
t:you told us	HNADe
t:you took out	IMhK8
t:you up to	YMa86
t:you will have	:MYFZ
t:you will not	@GOEa
t:you will see	8EJMk
t:you won't be	;L6Fk
t:you £ #	->9>x
t:you'll be paid	6FFKl
t:you'll have it	>NUD_
t:you'll have the	7MXBd
t:you're in the	JOJe;
t:you're on the	]LB>M
t:your # %	EOiO7
t:your # month	9LrJ0
t:your $ #	MF9;_
t:your . ⏎	=MJBf
t:your account by	+G@Bx
t:your account on	dB3@J
t:your agreement for	FMhK8
t:your annual statement	BIAHd
t:your appointment with	EKE6i
t:your autopay mandate	=ARK]
t:your bank account	5a[8K
t:your bank by	0EC9s
t:your bank on	__5@6
t:your bank within	<JCDg
t:your bill is	NI?FX
t:your bill of	Z;CMS
t:your bill promptly	aOMI?
t:your card .	:KSAb
t:your card again	^D<GK
t:your card by	M;69_
t:your card ending	XWPL@
t:your card in	?OFOc
t:your card on	]HG9K
t:your card says	=DaEI
t:your card will	__EH8
t:your check by	fOIG:
t:your check up	HNECc
t:your cheque account	U]KN;
t:your cheque for	aNHBF
t:your claim for	MNBMb
t:your claim on	?LKLa
t:your debit card	[>[M@
t:your door by	AOE?i
t:your driv licence	NOfM;
t:your employer has	:N>Ff
t:your energy bill	ANMNa
t:your expens claim	?KNMb
t:your final bill	@NJK_
t:your first day	6J;[[
t:your fixed term	MOcM=
t:your form of	DOHIe
t:your free month	aH-Ea
t:your free trial	FIiL9
t:your in by	bOHAC
t:your june payment	Ta?;E
t:your last direct	@_EJF
t:your letter of	JM@Ld
t:your maternity pay	EN=Ne
t:your moor at	9MJG[
t:your move :	@KCHd
t:your name on	8N<aK
t:your new car	KKAIa
t:your new card	>E=Be
t:your next bill	4HDHg
t:your nominat account	<IJKf
t:your old passport	LN?Lb
t:your old phone	GK?UY
t:your pay on	4_JON
t:your payment by	dOKK=
t:your payment of	@FCIe
t:your payment on	1=HLo
t:your professional indemnity	CMcL>
t:your registration as	DMdL=
t:your return is	GOKAb
t:your return on	@LA_E
t:your return or	BNL>b
t:your right to	DNeF9
t:your salary on	5[;HZ
t:your saved card	6aFIW
t:your saving account	XX=ID
t:your share of	HMC?a
t:your state pension	BGCHf
t:your student visa	HOkH5
t:your subscription .	EMEKa
t:your tax return	4J=aX
t:your trial of	bLUL0
t:your two year	EOaKC
t:your wage on	jC??<
t:your £ #	[86>T
t:your € #	cMaG6
t:zahlen sie spätesten	YKEZ>
t:zu # %	9I:Ei
t:zu zahlen #	bHDI?
t:zusätzliche ip #	BLKNc
t:{x} ! ⏎	aLETC
t:{x} # #	7A8Bz
t:{x} # $	=DFMf
t:{x} # am	8E8V]
t:{x} # b	EKcK>
t:{x} # mile	GJ7Jg
t:{x} # pm	?J=3q
t:{x} # through	HNFNa
t:{x} # to	GK>TR
t:{x} # €	g<CC>
t:{x} # ⏎	+V1Ti
t:{x} $ #	a"-?J
t:{x} . balance	aNEBG
t:{x} . first	a;>7J
t:{x} . from	8a=JI
t:{x} . if	1J.iP
t:{x} . it	IKQ<[
t:{x} . la	9L?Ci
t:{x} . no	<LDBb
t:{x} . on	4LaGS
t:{x} . pay	oLHA2
t:{x} . we	VIW8I
t:{x} . we'll	5D5[^
t:{x} . we're	RJF@Y
t:{x} . you	eFACP
t:{x} . your	Y?<5a
t:{x} . ⏎	*?*cg
t:{x} : #	YH@<V
t:{x} : $	dMCK>
t:{x} ; the	eGTB8
t:{x} ach deposit	9LMNd
t:{x} after #	BMFGb
t:{x} and end	JObO>
t:{x} and ending	SKkL2
t:{x} and ends	JNiM7
t:{x} and have	dNAE@
t:{x} and is	INDKa
t:{x} and open	HNLDb
t:{x} and reopen	ENDGf
t:{x} and should	AL>?h
t:{x} and the	XG13[
t:{x} and we	bKF?B
t:{x} and your	>N3ad
t:{x} and {x}	(E1D{
t:{x} at #	7?_RN
t:{x} at the	TJA:X
t:{x} beginn balance	@MOPa
t:{x} blood pressure	HIHHa
t:{x} date :	BL?Lh
t:{x} date due	pNJJ0
t:{x} date of	GMbL@
t:{x} delinquent after	>KMNc
t:{x} from #	>LDKa
t:{x} march ⏎	?MILf
t:{x} mon {x}	HHHBa
t:{x} mrs l	JM>Lg
t:{x} paid ⏎	qKCA/
t:{x} purevax rabi	HLFCe
t:{x} r #	%f=DI
t:{x} rechnungszeitraum :	KNFKa
t:{x} rent #	@KLLc
t:{x} rt #	EJJJa
t:{x} so the	9MJHi
t:{x} to {x}	h7=LD
t:{x} tot en	?M<Cn
t:{x} um #	BIFHb
t:{x} up to	BMaJB
t:{x} used ⏎	GIDEa
t:{x} {x} #	GMJLb
t:{x} {x} july	=J<Ji
t:{x} {x} {x}	VJ;CZ
t:{x} {x} ⏎	L;T,W
t:{x} £ #	]k2R+
t:{x} € #	l=FG8
t:{x} ⏎ #	dTa",
t:{x} ⏎ $	Zc>H/
t:{x} ⏎ aais	FK@Af
t:{x} ⏎ account	AIC@h
t:{x} ⏎ amount	fMMG<
t:{x} ⏎ annual	IMICa
t:{x} ⏎ application	ENLa?
t:{x} ⏎ balance	dKG@>
t:{x} ⏎ bill	>L:Hm
t:{x} ⏎ book	COBBd
t:{x} ⏎ check	HL;Kb
t:{x} ⏎ collect	Z><>Y
t:{x} ⏎ concert	>LIIf
t:{x} ⏎ date	VEG6W
t:{x} ⏎ departure	HJAEc
t:{x} ⏎ die	EL>Ce
t:{x} ⏎ discharg	DKDCb
t:{x} ⏎ due	IF<TU
t:{x} ⏎ end	ELdI<
t:{x} ⏎ expir	DHrD-
t:{x} ⏎ fecha	YH=9S
t:{x} ⏎ final	fHIE;
t:{x} ⏎ first	:J?<l
t:{x} ⏎ for	>N6Ep
t:{x} ⏎ fri	FLJBa
t:{x} ⏎ friday	DLHCc
t:{x} ⏎ gas	LNEMa
t:{x} ⏎ instalment	iKMN7
t:{x} ⏎ last	kV>3:
t:{x} ⏎ new	ZH3Ba
t:{x} ⏎ next	B3]VD
t:{x} ⏎ notice	GL;Ja
t:{x} ⏎ on	EL;Fi
t:{x} ⏎ paid	8M9Fq
t:{x} ⏎ pass	HL9Lg
t:{x} ⏎ passport	BM9[a
t:{x} ⏎ pay	cNJJ?
t:{x} ⏎ payment	fBIE?
t:{x} ⏎ period	DK8Ml
t:{x} ⏎ real	HIJ?e
t:{x} ⏎ receiv	=MKFb
t:{x} ⏎ second	]DE3R
t:{x} ⏎ service	6J]:N
t:{x} ⏎ start	DNFLa
t:{x} ⏎ statement	CNKMa
t:{x} ⏎ tax	ENbLC
t:{x} ⏎ term	AM8Cn
t:{x} ⏎ the	LGaBI
t:{x} ⏎ to	1CpA8
t:{x} ⏎ u	>MACj
t:{x} ⏎ valid	>Du;,
t:{x} ⏎ we	2IF?m
t:{x} ⏎ we'll	g7@?A
t:{x} ⏎ you	PE6WR
t:{x} ⏎ your	=JJ7_
t:{x} ⏎ {x}	JMHDb
t:{x} ⏎ £	U<FIR
t:£ # .	_J9"R
t:£ # a	ZYC6I
t:£ # and	aE>9M
t:£ # are	cNFEB
t:£ # arriv	BKFIa
t:£ # back	@LH:f
t:£ # by	T><PM
t:£ # cash	6H^DL
t:£ # come	;F;Ml
t:£ # deposit	?OOJa
t:£ # due	F<B2a
t:£ # each	aCC>K
t:£ # fitt	DNKBa
t:£ # for	_7/QI
t:£ # goes	a?:JM
t:£ # has	nMGB5
t:£ # if	YG=4S
t:£ # in	O8?SU
t:£ # is	^a:6D
t:£ # must	jLIA:
t:£ # now	bLGN>
t:£ # of	:M]CT
t:£ # off	<LBFi
t:£ # open	aGLIA
t:£ # or	fMG;C
t:£ # paid	E9BBa
t:£ # per	aJG@D
t:£ # please	nLKC1
t:£ # pp	AILId
t:£ # reach	FGLHa
t:£ # settl	6KLIk
t:£ # this	_H=?U
t:£ # through	cLCLA
t:£ # to	aBS,C
t:£ # total	9NNLg
t:£ # was	<KHMj
t:£ # when	bJJMB
t:£ # will	J^4@S
t:£ # with	VE=EP
t:£ # within	XM?KL
t:£ # you	:NJNg
t:£ # {x}	g6@Y:
t:£ # £	KZ=CQ
t:£ # ⏎	YE.%b
t:ª parte il	;LGIe
t:ª rata entro	bKFF@
t:à # h	JK@g8
t:à payer pour	aJGI>
t:à régler avant	VD9:S
t:à son terme	IMaI>
t:à échéance le	=IXEP
t:über # €	CBaGH
t:überweisen sie den	iIG:?
t:überweisen wir ihnen	>MJLb
t:überwiesen . ⏎	@IFWS
t:€ # .	_Z44I
t:€ # by	cJE7C
t:€ # clear	>NNOb
t:€ # for	O]6AK
t:€ # from	OZ>JJ
t:€ # in	4MDBn
t:€ # is	?KCBe
t:€ # per	4JeBF
t:€ # receiv	?KZKJ
t:€ # until	UK=BU
t:€ # voor	;LHJc
t:€ # want	OIIa7
t:€ # will	5H=Km
t:€ # wordt	qIGL.
t:€ # €	@IDLk
t:€ # ⏎	SVF"N
t:€ . das	OI@KV
t:€ . ⏎	_R21H
t:€ am {x}	aKHM@
t:€ ist am	;MGNe
t:€ le {x}	cKKK<
t:€ si paga	LFIa:
t:€ si vous	bNKI?
t:€ ⏎ #	aIMN@
t:€ ⏎ auszahlung	:GCCg
t:€ ⏎ bitte	gGF<<
t:€ ⏎ con	cNGH@
t:€ ⏎ der	4TECa
t:€ ⏎ exigible	iDFJ8
t:€ ⏎ fecha	Y/E@P
t:€ ⏎ fällig	aF;CI
t:€ ⏎ la	ECACa
t:€ ⏎ prélèvement	g:EL=
t:€ ⏎ total	cNMO=
t:€ ⏎ zahlbar	WD>CN
t:€ ⏎ à	oDAB0
t:€ ⏎ échéance	k>;J6
t:₹ # ⏎	>ECGh
t:⏎ # #	"A7F~
t:⏎ # %	cJ2BK
t:⏎ # .	%=A2y
t:⏎ # :	6I[EL
t:⏎ # a	FKaED
t:⏎ # b	?JoA1
t:⏎ # dob	CK;Kj
t:⏎ # e	bHMM?
t:⏎ # ksh	aIIL@
t:⏎ # n	JO4Ml
t:⏎ # nd	S]E>E
t:⏎ # st	O_A<E
t:⏎ # week	7G4dI
t:⏎ # {x}	a@-EH
t:⏎ # ª	WH@AQ
t:⏎ $ #	ub(5(
t:⏎ a check	DMGJa
t:⏎ a cheque	:MMJe
t:⏎ a second	bNLM<
t:⏎ aais :	FK@Af
t:⏎ ab #	DLEKa
t:⏎ abrechnungszeitraum :	JNFIa
t:⏎ account #	CNJNa
t:⏎ account :	?MCLh
t:⏎ admitt :	HLDIc
t:⏎ agreement #	LOEJa
t:⏎ all on	BCGHa
t:⏎ annual meet	BLI<i
t:⏎ at the	8NIJj
t:⏎ autopay schedul	>aJJC
t:⏎ balanc payment	bHNN?
t:⏎ balance on	BHNNd
t:⏎ bei zahlung	dMIL=
t:⏎ bill date	IF9Ed
t:⏎ bill dt	ALKLd
t:⏎ bill period	>L+Lz
t:⏎ bill to	kMBH6
t:⏎ bite #	gJIL;
t:⏎ bizdate :	GJFHb
t:⏎ book #	GN@Jf
t:⏎ book by	=Ja:R
t:⏎ book on	?NHLe
t:⏎ can you	NMCa;
t:⏎ card expir	IJlL2
t:⏎ charge for	GKILc
t:⏎ check date	AK?Mg
t:⏎ check in	FLHIa
t:⏎ clas #	@LfC=
t:⏎ clos :	=LA?r
t:⏎ clos date	?MDJd
t:⏎ clos for	FNF@c
t:⏎ come and	GND:i
t:⏎ con reducción	cNGH@
t:⏎ could you	cNLD=
t:⏎ cover effective	GN?Oe
t:⏎ coverage :	;Jf=@
t:⏎ d #	;Ed?>
t:⏎ dagteken :	HLDIb
t:⏎ date :	"C"H~
t:⏎ date and	HNIHa
t:⏎ date due	iF2Y&
t:⏎ date limite	bKEL@
t:⏎ date mail	BMDKd
t:⏎ date of	GG=T_
t:⏎ date prepar	HN@Kc
t:⏎ date time	BMIJe
t:⏎ dated :	:E9Aj
t:⏎ datum :	DI=Dl
t:⏎ dd :	?JCBk
t:⏎ delinquent after	lE7I3
t:⏎ delinquent if	aLJK@
t:⏎ depart date	HOCLa
t:⏎ deposit receiv	@MONa
t:⏎ der betrag	?aEHL
t:⏎ direct debit	0WIEX
t:⏎ discharg :	GMEDb
t:⏎ dob :	HK?Dh
t:⏎ doc no	<MHMg
t:⏎ due :	gB-a2
t:⏎ due by	THF.W
t:⏎ due date	W;&VJ
t:⏎ due in	PKI;Y
t:⏎ due on	lNFG5
t:⏎ due to	8KJ?i
t:⏎ effective :	HM?Ik
t:⏎ effective date	?K7Jp
t:⏎ effective {x}	LMkM5
t:⏎ ending balance	?KIOf
t:⏎ exp .	=DVDP
t:⏎ expiration :	CJiA8
t:⏎ expiration date	GMbK?
t:⏎ expiry date	BGaFB
t:⏎ facture n	CLIMb
t:⏎ factuur #	EKDLb
t:⏎ fait à	@J<<h
t:⏎ fall due	bNBH@
t:⏎ fecha de	HW,^J
t:⏎ file form	UMC=P
t:⏎ final date	aLFN@
t:⏎ final payment	I<KN[
t:⏎ finanzreport nr	DICKb
t:⏎ first day	<K?=j
t:⏎ first lesson	8MMKh
t:⏎ first payment	H;IK]
t:⏎ flat #	XF,9Z
t:⏎ for the	DN6Kn
t:⏎ fri {x}	IMICa
t:⏎ from {x}	;Ib:B
t:⏎ fällig am	aB18M
t:⏎ für die	7I[JL
t:⏎ good for	<MOIa
t:⏎ good until	GMiK7
t:⏎ gültig ab	FK9Ii
t:⏎ gültig bis	?KP=T
t:⏎ gültig vom	KLdL?
t:⏎ health form	IOKf8
t:⏎ het bedrag	=MKKa
t:⏎ hiermit bestätigen	KLAIa
t:⏎ if it	JM:I[
t:⏎ if we	[N_Q0
t:⏎ if you	,JSVU
t:⏎ if your	FOCc=
t:⏎ ihr vertrag	JM<Lf
t:⏎ ihre kündigung	MN?N_
t:⏎ il tuo	<F[8N
t:⏎ in force	HJf>>
t:⏎ in your	BJHCe
t:⏎ instalment #	i?LM;
t:⏎ instead of	?N>Lh
t:⏎ interest rate	ANJNa
t:⏎ inv #	=NLOd
t:⏎ invoice #	<LIFh
t:⏎ invoice date	]C;BI
t:⏎ issu {x}	HNcOA
t:⏎ issue date	QJ7Gb
t:⏎ it is	>N@aG
t:⏎ it was	IM?I_
t:⏎ it will	HNDLa
t:⏎ it'll be	DJFIb
t:⏎ kindly pay	bNNIB
t:⏎ last date	kH9I8
t:⏎ last day	R@[-J
t:⏎ last service	AK,It
t:⏎ lot #	>KAKg
t:⏎ lovely you're	JOJe;
t:⏎ mail date	INEGc
t:⏎ maturity date	:K_GG
t:⏎ merci de	OJCb7
t:⏎ net #	5KHJj
t:⏎ net pay	>NMOb
t:⏎ next :	fE3f-
t:⏎ next bill	>LGKd
t:⏎ next due	5L<X]
t:⏎ next inspection	>G-aR
t:⏎ next meet	7JA]K
t:⏎ next payment	J8AAa
t:⏎ next service	BJfK9
t:⏎ next statement	B@LDf
t:⏎ not later	qL89/
t:⏎ not valid	HMaFD
t:⏎ notice date	BK:Kh
t:⏎ office clos	:KC5m
t:⏎ on thursday	BMDaD
t:⏎ open balance	@MMOb
t:⏎ ord #	HMJJa
t:⏎ order by	AMJHb
t:⏎ our term	fOMO:
t:⏎ owing to	<OLNd
t:⏎ page #	>KEKl
t:⏎ paid by	4LLMl
t:⏎ paid in	8NLMg
t:⏎ paid to	>NCLc
t:⏎ parish hall	ENJAf
t:⏎ patient :	HMHKa
t:⏎ pay by	tJHJ-
t:⏎ pay date	-IFMt
t:⏎ pay period	:L?Mn
t:⏎ pay £	cOKN?
t:⏎ payable by	qKKH-
t:⏎ payable in	mNJL3
t:⏎ payable on	rKHL.
t:⏎ payable to	1KIHn
t:⏎ payment #	gGKN:
t:⏎ payment date	6ILOk
t:⏎ payment due	T3?5T
t:⏎ payment is	DaJD9
t:⏎ payment must	aMNGG
t:⏎ payment receiv	<HOOf
t:⏎ payment term	fKJL<
t:⏎ period :	GLBIa
t:⏎ period ending	IK7Li
t:⏎ period of	;HWEQ
t:⏎ period {x}	@J%K}
t:⏎ periodo :	;L@Bs
t:⏎ pick up	BG><l
t:⏎ please disregard	BONIa
t:⏎ please let	VN>a8
t:⏎ please pay	oKIG2
t:⏎ please remit	iKDB<
t:⏎ please send	?MGSS
t:⏎ please sign	HOKc=
t:⏎ policy effective	DM3Mq
t:⏎ policy period	FGeC?
t:⏎ price held	?LGMd
t:⏎ print :	LNH?g
t:⏎ print date	:KCFj
t:⏎ print time	HNLEa
t:⏎ prior read	cNON=
t:⏎ promoción válida	BKBGb
t:⏎ période du	KN=Ne
t:⏎ r #	_<;AG
t:⏎ re :	@OLHa
t:⏎ real tree	@HA[N
t:⏎ receipt :	GKHBe
t:⏎ receipt date	GNILa
t:⏎ record date	;MEKe
t:⏎ ren #	>HWDP
t:⏎ renew by	;Ij;4
t:⏎ renewal date	=IiG8
t:⏎ rent for	<NIMh
t:⏎ return to	CNAf=
t:⏎ second payment	bMPP?
t:⏎ see the	FNaBC
t:⏎ see you	<LE>i
t:⏎ send us	OOH]=
t:⏎ serv by	GN@@e
t:⏎ service date	,Cb<G
t:⏎ service from	IN;Mh
t:⏎ service period	HL;Mj
t:⏎ session #	=LJ4o
t:⏎ sheet #	@LIIc
t:⏎ spend £	BNMKa
t:⏎ start :	NOGHa
t:⏎ start date	>L=Hk
t:⏎ start your	DNLFb
t:⏎ start {x}	ELqJ.
t:⏎ statement date	>JFIm
t:⏎ statement ending	IMDLb
t:⏎ statement period	MN@Ma
t:⏎ statu :	FLeI;
t:⏎ su tarjeta	JM^J@
t:⏎ suite à	9KBHj
t:⏎ tax year	GN2Ko
t:⏎ term #	;IRC[
t:⏎ term start	HNEEa
t:⏎ thank for	7KILi
t:⏎ thank you	:JEJk
t:⏎ the agreement	5OINn
t:⏎ the committee	aLJ=J
t:⏎ the concert	?NK>i
t:⏎ the court	8LEDm
t:⏎ the last	bMAJ@
t:⏎ the lease	?KVMP
t:⏎ the new	GM9Jj
t:⏎ the next	@MKGc
t:⏎ the other	]N^G9
t:⏎ the payment	>KMLd
t:⏎ the tax	BNL>b
t:⏎ this agreement	LNDMa
t:⏎ this certificate	KOaK?
t:⏎ this is	<MMJc
t:⏎ this price	?MCMc
t:⏎ this sum	=OKMe
t:⏎ this year's	LO;Ng
t:⏎ to be	CHMAa
t:⏎ to change	?OKd<
t:⏎ to reach	bLI6L
t:⏎ total #	cMMN>
t:⏎ total amount	qMMK.
t:⏎ uiterste betaaldatum	gEFI9
t:⏎ use by	=HI:b
t:⏎ use code	ENGHa
t:⏎ v #	CLG>i
t:⏎ valid thru	KMfJ;
t:⏎ valid till	>IO_I
t:⏎ valid to	CIa>G
t:⏎ valid until	CHK=Y
t:⏎ valid {x}	FKbK@
t:⏎ validity :	HJaBC
t:⏎ void after	<DSKU
t:⏎ vom {x}	KOBLa
t:⏎ votre carte	EMhI8
t:⏎ ward #	EKHKa
t:⏎ was due	CMMDe
t:⏎ we are	KL><d
t:⏎ we can	YL?]@
t:⏎ we have	BNDDf
t:⏎ we hope	>OM@e
t:⏎ we need	mMC>4
t:⏎ we will	?gE@O
t:⏎ we'll be	KNKDc
t:⏎ we'll collect	UaJD6
t:⏎ we'll drop	>GLKc
t:⏎ when :	WF:UK
t:⏎ wir bitten	eKJI>
t:⏎ wir überweisen	;LKLc
t:⏎ withdrawal date	gIBM;
t:⏎ you are	=M[-S
t:⏎ you can	TG4YJ
t:⏎ you have	dKK@A
t:⏎ you may	7LMcA
t:⏎ you must	TM5i7
t:⏎ you paid	2NBLl
t:⏎ you told	HNADe
t:⏎ you were	aN:MO
t:⏎ you will	8ECIk
t:⏎ your #	<KNJV
t:⏎ your balance	6IGOl
t:⏎ your bill	EMDLb
t:⏎ your card	VZYF?
t:⏎ your current	@LTLO
t:⏎ your first	KL;Gh
t:⏎ your last	<gCJ=
t:⏎ your licence	FMaID
t:⏎ your new	XJaJ<
t:⏎ your next	@MJI^
t:⏎ your policy	KMeL:
t:⏎ your present	JMaL?
t:⏎ your two	INaJA
t:⏎ zahlbar bis	ZB8<O
t:⏎ zeitraum :	KNDKa
t:⏎ zeitraum {x}	HM?Md
t:⏎ {x} #	5JnJ6
t:⏎ {x} through	:KQLU
t:⏎ {x} to	=IG?^
t:⏎ £ #	b48>J
t:⏎ à payer	gHAD7
t:⏎ à régler	lG?B4
t:⏎ € #	aB8DK
w:!	5K6Eq
w:#	[DCEb
w:$	uY8/A
w:%	U?L2[
w:.	N?HNf
w:?	|:.@8
w:aa	6BO=i
w:aadhaar	?LG^O
w:aais	FK@Af
w:ab	a1D*V
w:abara	@LPIW
w:abbiamo	ENGBa
w:abbonamento	<F[8N
w:abbuchen	>IJKd
w:abbuchung	k;@C6
w:abc	:EaBL
w:abgebucht	@^JLF
w:able	AIS2X
w:ablesung	EHBGd
w:aboard	FM?d@
w:abonar	^H9:J
w:abonnement	@VY6L
w:about	(?PZ]
w:above	PD[.N
w:abrechnungszeitraum	AG:@k
w:abroad	SC=YT
w:abschlag	SGF@T
w:abzug	oF;>4
w:accept	Q<Sb6
w:acceptance	UJ<@a
w:acces	SDp30
w:accident	VB5Aa
w:accommodation	5AaTQ
w:accord	AIXa<
w:accordance	WN9NX
w:account	hM7KI
w:accreditation	?KDH_
w:acct	>^DIQ
w:ach	/>HKp
w:achat	FI:Hi
w:achetée	<H7Kk
w:acquitter	lLCF3
w:acros	XI;DW
w:act	;NNMa
w:actie	=C,;q
w:action	?a3TU
w:active	9Da:H
w:activity	:H:Cg
w:actual	FIFDj
w:add	eE?LB
w:added	9:-4x
w:additional	ZI=DR
w:addres	5DbKO
w:adeyemi	TF9CV
w:adjust	@OJNd
w:adjustment	:BBIo
w:administration	PJ>EW
w:administrator	@NAaS
w:admission	NE67h
w:admit	0@c6I
w:admitt	EC?>k
w:adult	@IV9]
w:advance	n<)6C
w:advise	_O^D;
w:ae	FMGDe
w:af	Wa[9:
w:affect	6G6Ep
w:afraid	NNY@P
w:afresh	FMeF9
w:after	Q>n3>
w:afterward	;=a4S
w:again	CDBHf
w:against	bF4OG
w:age	=I=?n
w:agency	dGYT8
w:agm	L@4WV
w:ago	XOeE8
w:agre	aPU*F
w:agree	TM>XI
w:agreement	2El=L
w:ahead	WZ7?O
w:aid	A<_^A
w:aids	?LdDC
w:aim	;IB=i
w:airline	?K@<e
w:airport	?L:@h
w:aiss	ENJNa
w:al	Z=+UK
w:alegacion	4F;m3
w:all	IG=;f
w:alle	3D-aQ
w:allen	=aDFJ
w:allergi	8NDn3
w:allotment	PH_>E
w:allow	H<W+R
w:allowance	8JCJk
w:along	OB70d
w:alquiler	TKgF3
w:already	-@"5~
w:als	XBL<P
w:also	Y?Mg6
w:alter	EGGFc
w:alto	8KZ=X
w:altri	@H>@d
w:alway	dLY86
w:amazon	BKKMc
w:amend	FNHKd
w:among	9J8Jm
w:amount	k@20L
w:ams	GNDFe
w:amy	;K<Bj
w:an	N<R^D
w:angebot	?H8@g
w:angegeben	ADFFb
w:angel	aOILB
w:anke	INaFD
w:anna	DMFKb
w:anneli	+aL?O
w:annika	DMFFe
w:anniversary	GNHDa
w:announc	<K7In
w:annual	UZGa4
w:annuelle	@KQBV
w:annuity	>LRD]
w:another	K;oM7
w:answer	.C/9z
w:ante	Q8IZ?
w:antiviru	<Ga>J
w:anträge	>LBb@
w:anual	J@AGa
w:any	D=CgP
w:anybody	SLd><
w:anyone	[H4c:
w:anyth	[8MRC
w:apartment	SN6Ee
w:apk	CJP:Y
w:app	O?PWH
w:appeal	=7,nD
w:appear	NG.RY
w:appli	@?SAa
w:applicable	LN>Ld
w:applicant	6L=@m
w:applicant's	?MHMc
w:apply	.@aTR
w:appointment	9=L[R
w:appreciate	]MC8Y
w:approv	H926p
w:approval	<Ig9A
w:apr	VD;CV
w:april	QI9WT
w:aprè	EIg?6
w:apt	;HRB]
w:arbeiten	CFCGa
w:are	S=SWH
w:area	>NE<m
w:aren't	7MS>b
w:around	8=A(t
w:arr	INBGb
w:arrangement	gIO>;
w:arrear	GU4.a
w:arriv	OA/3l
w:arrival	S@/[Q
w:arrive	Q:J4a
w:artikel	FM@Me
w:asbesto	<MaKO
w:ascensor	DLFJa
w:ash	<KBFh
w:aside	ULL6R
w:ask	_>Hh-
w:asked	K;P%_
w:asking	PJ7:a
w:asks	^JT<@
w:assembly	@H=]N
w:assess	ZJ;?P
w:assessment	DD=YW
w:assistant	HL6Ik
w:assur	@NVNQ
w:assurance	8He>@
w:at	P?PNT
w:ate	BLC?d
w:atm	BGGHh
w:atss	ENJNa
w:attend	AG'a]
w:attorney	RMdH9
w:attract	jMB@7
w:au	T9N;T
w:auction	OI4SW
w:audition	@L@Bf
w:auditor's	JM>Mc
w:auf	J779k
w:auffrischung	>L=_H
w:aug	INEMa
w:aunt	]M?IO
w:auntie	9@>aM
w:aus	/7cLH
w:ausgeführt	?E@Ed
w:ausgleich	fKE<C
w:australia	<MNDa
w:auswei	UK^@@
w:auszahlung	%:67|
w:author	:KF;m
w:authoris	?LdGD
w:authorisation	HN^a4
w:authority	SHlJ3
w:auto	E[d0?
w:automatic	(i*@P
w:automatically	TP5FZ
w:autopay	"s[>0
w:autumn	:AS>Y
w:available	K?L9[
w:avant	N0JaI
w:ave	aJaC7
w:avec	<IV=U
w:average	<JJNg
w:avez	SC5VL
w:avis	QG@>a
w:avise	=LBf:
w:avoid	^C[L;
w:avon	5G6W]
w:award	A:MN[
w:away	J5L@^
w:b	G5aHK
w:baby	6<%Et
w:bachelor	@KAAf
w:back	0:CjX
w:bacs	=LE@h
w:badge	H@e9G
w:bags	8L9:p
w:bail	DCQ7Y
w:bailiff	8KU=a
w:bakery's	8JDHg
w:balance	dEQ/J
w:ballot	2G/hN
w:banco	eK>J@
w:band	jH:0A
w:bank	XV5BR
w:bank's	=G_EG
w:bar	UC95X
w:barauszahlung	DKHJc
w:barclay	:KD=f
w:barcode	7M=Dl
w:bargeldauszahlungsgeb	DKHJc
w:barn	FHE8a
w:barnsley	HO=Lf
w:base	7FZDZ
w:based	VM<Ga
w:basi	?N@Hd
w:batch	7A7:p
w:bath	;H];T
w:battery	FK@T^
w:bay	3^CYO
w:baz	QEE@X
w:be	aJXE@
w:beach	?MVGU
w:bean	;G7aU
w:bear	[E1<^
w:becom	aHM:J
w:become	3FbUJ
w:bedrag	^84,R
w:bedroom	BMCLa
w:been	A@AIi
w:bees	MKCh9
w:before	Z<TSC
w:beforehand	aMTI:
w:befristet	9DX1U
w:began	Q=-=i
w:begin	7<SE_
w:beginn	<a@9Y
w:beginner	AF?;f
w:beginnt	EH=Ee
w:begleichen	jJC;8
w:beglichen	@NAEg
w:behandlung	@LCKj
w:bei	[T@PF
w:beim	R@:7_
w:being	a8a%=
w:beitrag	?U>Fa
w:belastung	CIHHe
w:bell	YK@7O
w:below	]F8VH
w:bench	SG>AY
w:benefit	@=]5U
w:bent	:GZa=
w:bereit	BIDHd
w:berlin	EJFBa
w:berth	jDK@9
w:bescheid	TB/_G
w:beschlossen	KNCMa
w:beschreibung	;B?<f
w:best	;G?>f
w:beste	>JSGY
w:bestätigen	9EOXT
w:betaal	lC;;7
w:betaald	YE96V
w:betaaldatum	W9<@O
w:betaalt	_A.)N
w:betal	=H?Dh
w:betalen	U@57W
w:betrag	YY.JF
w:between	EI7Oi
w:bev	;LEFb
w:beyond	-Ij3B
w:bezahlt	2F>Do
w:bezwaar	7E5_U
w:bhd	IIFFa
w:bic	:GMJh
w:bicycl	<NEf>
w:bicycle	8HGZZ
w:bien	NE8;a
w:big	8L;Oe
w:biggest	ALDIb
w:bij	3C3We
w:bike	9WVaD
w:bill	h@/;U
w:billet	<I;aN
w:bin	KCX8X
w:binnen	[D2a6
w:bins	8J>Eo
w:bird	OE3@a
w:birth	7I8Mr
w:birthday	;CE%k
w:biryani	@MEJd
w:bis	L4W[H
w:biscuit	GF^>P
w:bit	QYaP8
w:bite	aHGEB
w:bitte	h:"p"
w:bitten	]C8a/
w:bizdate	GJFHb
w:black	;E?YW
w:bleibt	>I58n
w:bles	^^8B=
w:blind	NM=Da
w:block	:AU[P
w:blood	2?.]Y
w:blue	Q?LHU
w:board	;<%bZ
w:boat	SKZ;P
w:boathouse	HNaM@
w:body	QI=Ga
w:boiler	N:36i
w:bond	L7K7_
w:bonu	/BEWa
w:book	U<ITL
w:booking	9M9^M
w:bookkeeper	fHFM;
w:booster	8HNd<
w:borehole	ULa@C
w:born	8D6<~
w:both	aCVb2
w:bottl	=I<Od
w:bought	I2NDZ
w:bounc	KF>Ba
w:bound	;N]ZF
w:bowl	NI?CZ
w:box	'NcVU
w:boxe	8FW?T
w:boys	BMPaD
w:branch	>?9Ui
w:brandt	VJ@DW
w:bras	@JD?j
w:break	MD8bO
w:breakdown	;GnF6
w:breakfast	NG7RV
w:bremen	@HBDh
w:bridge	3@D<h
w:bring	a4,HS
w:broadband	=aZ6I
w:brochure	AN<He
w:broken	FL@UV
w:broker	[;?FW
w:brokerage	=NOOd
w:brother	8MD;i
w:brought	OC7UZ
w:buchen	q<FL-
w:budget	>K@Ig
w:build	T>W1M
w:builder	KJ1<k
w:built	BJ7Fh
w:bureau	aMGBG
w:burial	PLfJ:
w:burn	>IECf
w:burnley	DOFKc
w:bursary	JLH@_
w:burst	<I=Cn
w:bus	L3B7^
w:buse	?GE=e
w:busines	iDD:D
w:but	UC<=a
w:buy	3>F:l
w:buyer	L@/aX
w:by	V=B_L
w:c	UGH>U
w:c'est	cH;>@
w:cabin	aJB>K
w:cad	CMKNc
w:caduca	+>_:N
w:café	PGB=Y
w:cake	KE62c
w:calendar	iG7;A
w:california	CK@Aj
w:call	S7QCO
w:calle	:HbBF
w:came	=E,0z
w:camp	<@5iA
w:campsite	AOEIa
w:can	U<FXM
w:can't	D<h^2
w:canada	KC[6O
w:canal	;EGaK
w:cancel	F?Ik2
w:cancell	ABEFe
w:cancellation	BI<Ah
w:candidat	WL>DQ
w:candlelight	=D>9i
w:cannot	UGj26
w:canteen	EEF<a
w:cantine	MI@AZ
w:cap	ILYc;
w:car	1YaHN
w:caravan	aLN?D
w:card	L[Y<D
w:caretaker	GL9aR
w:cargará	UW<CJ
w:cargo	Jc>8E
w:carnet	=LbX8
w:carol	7C9Il
w:carpet	AL>S[
w:carri	4<HaV
w:carry	=CnJA
w:cars	=L:f>
w:carte	9>aEL
w:case	MB6;g
w:cash	j5%"U
w:cashback	7K=Lm
w:cashier	WG55a
w:cast	ANDCa
w:castle	@I[=N
w:cat	<D@Bh
w:catalogue	;C8;j
w:catch	BMCMc
w:category	EL@?c
w:ce	8WPWK
w:ceas	;Bw=(
w:cease	-<z6+
w:cedar	FNLIa
w:cell	FJEHc
w:cellar	?OFGc
w:cemetery	FHD<a
w:cent	8KABm
w:center	BMKJb
w:centre	>D3Ug
w:ceremony	:F:]P
w:certifi	^NaD6
w:certificate	"<vH?
w:certify	7I?;n
w:cessera	=Gd=?
w:cette	]?MV;
w:chair	FG9]N
w:chance	gMJ@;
w:chang	7<JbU
w:change	9:&sO
w:chapel	FOKKa
w:charg	Dx3+L
w:charge	jaG67
w:charity	=D5f[
w:chat	9OLDi
w:che	aJQ>C
w:check	BEU9a
w:cheer	6@@>n
w:cheese	CF=aV
w:chemistry	EMD=i
w:chequ	]Y8V9
w:cheque	aO2MF
w:ches	;GGAa
w:chez	8C04p
w:chf	[H@GL
w:chicken	7JHVZ
w:child	aB3=R
w:childcare	ZLbC:
w:children	:JSA[
w:chimney	9LCBh
w:chinese	COEaA
w:chk	FKFDf
w:choic	=E9i;
w:choir	W@V7K
w:choose	%AXl2
w:chp	@JEFe
w:christma	SZ+&^
w:church	XG9;S
w:chèque	b@54J
w:ci	0a:]O
w:cineplay	=ARK]
w:cita	<K4Dn
w:citizen	SJ>^B
w:city	?C4@q
w:claim	"LPeT
w:claimant	HE;VV
w:clas	@6WKT
w:class	]F4;X
w:clause	PG;Ab
w:clean	OCF7^
w:clear	l:8;F
w:clearance	1CG;d
w:clerk	ZF8,^
w:client	e@H*E
w:clinic	&>;]]
w:clock	GG=]O
w:clos	K8EPa
w:close	W:Ra;
w:cloth	DNHFb
w:cloud	>Cd?C
w:club	H6QFW
w:club's	DLcHA
w:clubhouse	PI<YN
w:co	Z9LVE
w:coach	Y<1LT
w:coal	5I;<n
w:coat	VFJ?W
w:code	4?OT[
w:coffee	@H5Cl
w:coinsurance	KOENa
w:cold	9LECk
w:colin	HHA;e
w:collect	Xi&V;
w:collection	a]->J
w:college	aEZ2A
w:colour	4EZ6b
w:columbu	CECDa
w:com	HFF?b
w:combo	GLFIa
w:come	XI[@F
w:comfort	INIIa
w:coming	D>VVQ
w:comme	WJ7aC
w:commenc	)??>n
w:commence	7G??n
w:commencement	>G2Dl
w:comment	5G.v?
w:commission	3?F=g
w:commissioner	LF=aE
w:committee	IB1Sa
w:community	DE?XU
w:company	FF0;t
w:company's	BN>Hc
w:compensation	:NDIg
w:competition	@IBFc
w:complaint	JG>=g
w:complet	/CU8d
w:complete	PF9aH
w:completion	^ES>C
w:compliance	@NSC[
w:complimentary	=M;;g
w:compression	8CJLj
w:compte	Ee,IJ
w:compteur	AH@Cb
w:comunidad	_J@;I
w:con	TAV*P
w:concern	9LCEk
w:concert	7<1Er
w:conclud	3Ap:7
w:conferr	=D:;h
w:confidential	>A9<g
w:confidentiality	GKEJf
w:confirm	KB"dX
w:confirmamo	ENCMb
w:congratulation	IN>Md
w:connection	LIV@V
w:consent	8Iaa<
w:consommation	ALANf
w:constaté	eGD>@
w:consular	cIKX2
w:consult	:IWCX
w:consultation	GD6;i
w:contact	/HKV^
w:content	MCP<U
w:contest	AN8^_
w:continu	<KR@Z
w:continue	KHm>7
w:continuou	=J=Gh
w:contr	FGFGb
w:contract	*<s6B
w:contractor	6I35p
w:contrat	a?N8N
w:contrato	0Eo^&
w:contravention	ENIKa
w:contribute	JK@aI
w:contribution	hB-/O
w:contrôle	;DY9U
w:convict	DMBFf
w:cook	BF>[Q
w:copi	BG7kB
w:copy	3AHX]
w:corn	SKC@Z
w:corner	XGG:T
w:corolla	@GPGX
w:corporation	YE@CV
w:correct	PH@RU
w:correction	NI:l4
w:cost	e5=FG
w:cottage	bJH?F
w:cough	bNTZ5
w:could	hA";R
w:council	3<UCb
w:counsel	?NJJb
w:count	a<(UP
w:counter	k9Ea0
w:counterbalance	:Ea=F
w:countersign	?C;Hg
w:country	;MaCK
w:county	MBE3a
w:coupon	EB"7y
w:coupée	JLCFa
w:cour	:KD>j
w:courier	4J59s
w:cours	JLF=e
w:course	"AOaT
w:court	S8ERM
w:courtroom	>NCDi
w:cover	;:s0B
w:coverage	2<oG:
w:cp	ABBMh
w:cr	16GFr
w:crag	@OJMb
w:crat	>M<]J
w:creat	CBCCa
w:credit	".X?p
w:cricket	YI9BO
w:cros	[LJ>J
w:cross	4H<@p
w:crouch	GJCEa
w:crown	6EJaH
w:cs	8K2At
w:cuenta	a]2->
w:cuisine	CJ9?e
w:cuota	fI58C
w:current	EAW<U
w:customer	P=Q8T
w:cut	k:"GR
w:cutt	JLA?a
w:cycle	9D8Fm
w:cylinder	UK=Aa
w:d	B:d4G
w:d'expiration	<EU@T
w:d'ici	dI;Y3
w:da	d6L*E
w:dacosta	EN9aM
w:dagteken	=E;@k
w:daily	0G4Tv
w:dal	68K:e
w:damag	RMC>U
w:damage	:FF]V
w:damit	4J6Ug
w:damp	>M^CO
w:dan	?Aaa(
w:dana	BI?Eh
w:danach	GGj34
w:dance	>B<Ae
w:dankend	A>ADc
w:dann	]?6[=
w:dans	^J?CS
w:dark	4FcAD
w:das	WO>0U
w:dass	ZELZ<
w:dat	ZFSS<
w:data	6?N6b
w:date	TAJ=a
w:dated	JC<9o
w:datum	9CM<e
w:dauer	8I=El
w:daughter	FE<@d
w:dave	SG4;_
w:day	R?KWL
w:dd	X=9?a
w:de	Q4FVR
w:dead	0Eh=F
w:deadline	Z1(]E
w:deal	/;U3_
w:dean	YIF@P
w:dear	GMP@X
w:death	<LaHG
w:debe	oI<44
w:debit	S~":-
w:debt	gH5X:
w:dec	AI=@k
w:deceas	6I>Dj
w:december	GE5Ce
w:decid	AODaF
w:decide	BK9;f
w:decision	(?QIg
w:declan	fKH7M
w:declar	HMCMb
w:declaration	8HQaK
w:declare	DNLa>
w:deduct	Zf<D6
w:deductible	=KWGS
w:deduction	a:05Q
w:deed	ED?Ga
w:defaulter	bNH@B
w:defence	9I5Ra
w:defendant	?G76j
w:degree	<E2[_
w:dein	;K=Cg
w:del	H)OTP
w:delay	5I;Wh
w:delet	5CXFb
w:delhi	EJHJb
w:delinquent	j=1<?
w:deliver	3<MXY
w:deliveri	=MCGf
w:delivery	:;>%w
w:dem	a:F(U
w:demand	cD:?H
w:demande	9H4Ra
w:demandé	HM@Ga
w:demeure	gMGI:
w:den	ZX6OD
w:denn	CMa?E
w:denpasar	HME7h
w:dental	ADY?U
w:dep	>?CDk
w:depart	9KN@j
w:department	NB2S^
w:departure	6E5:t
w:deposit	a;83W
w:depot	<L9Sc
w:der	]R<PG
w:derrama	aMGED
w:des	A;PPV
w:description	7DEJj
w:deshkar	1^GLR
w:design	?I?Ae
w:desk	aBa:?
w:destroy	@LMf6
w:detail	E4J[V
w:determination	@K>Y[
w:deuxième	VKF?T
w:development	?J[EU
w:devez	nM@D0
w:devic	;EU?W
w:device	B?HOe
w:devolución	,A4[Y
w:di	P;Sf2
w:diary	XN8QZ
w:did	"H(6~
w:didn't	:L;Aj
w:die	EBN9^
w:died	BLEBf
w:dienstag	_H@T=
w:dient	cJD9C
w:dies	GBpD1
w:diesem	:ZKMY
w:diesen	GMW[=
w:diesmal	J_?HE
w:difference	T]=:H
w:digg	KM9@c
w:digital	>HLA^
w:dinner	<=5Wa
w:direct	"n"M_
w:direction	>KCHe
w:directly	?NFIb
w:disability	?OAOe
w:disabl	GOiL9
w:disagree	?MAk4
w:disappear	0<^XE
w:disc	FKiE:
w:discharg	XC38e
w:discharge	PD)aL
w:disclosure	FKFHa
w:disconnect	9FKG^
w:disconnection	qLAB/
w:discount	Y>K2O
w:dishwasher	?IC@e
w:dispatch	?FDDg
w:display	>IQ<b
w:disposez	T[?Y8
w:dispute	POIa<
w:disregard	"KA>~
w:district	2F7+u
w:dit	SB?6Y
w:diversion	AM8Mh
w:dividend	&HA?{
w:diwali	:K@dF
w:do	SBM_?
w:dob	8?/9x
w:doc	<MHMg
w:doctor	9KRYO
w:document	0A:aZ
w:does	XDa/E
w:doesn't	YLL^:
w:dog	?EO?_
w:dogs	CMKMa
w:doing	aN>J]
w:doit	WNZ>@
w:dollar	aD?+Q
w:domain	<Ia=O
w:don't	G=YGT
w:donate	@MCEb
w:donation	5]>5e
w:done	I6RLS
w:door	>=@#q
w:dos	bL<6I
w:dose	+:2iN
w:dossier	,I>d_
w:double	->*a^
w:down	R;VEL
w:download	=LdZ/
w:dr	S44>_
w:draft	_?/SD
w:draw	X@KMN
w:drawn	a<9CI
w:dres	;G=>i
w:drink	2EK7i
w:driv	>DcTE
w:drive	1=g<M
w:driver	]F7VL
w:droit	<HF@g
w:drop	U5?aI
w:dropp	V@M>O
w:dry	2DV9a
w:dt	aDA;J
w:dtap	CLGJa
w:du	>DKL[
w:dublin	>M8Cp
w:due	_49f>
w:dues	_a.&I
w:during	BN@Dh
w:duty	TEK7S
w:dwarka	EJHJc
w:dy	JMELa
w:décembre	>KA]M
w:délai	X[a:5
w:déposer	]L?X@
w:día	O:f6A
w:dû	aLIM@
w:dürfen	SNa>:
w:ea	DLFGf
w:each	bU/NG
w:earliest	5I5Za
w:early	"@:Ur
w:earn	,DW:a
w:earning	:LCaU
w:east	JJM?a
w:easter	<GIUa
w:easy	ILDb@
w:eat	<I;Kh
w:ed	eJDA>
w:edition	=B?Cf
w:edwin	@MIEe
w:ee	>EA@i
w:eee	GMHHb
w:een	+;HWY
w:eerste	?LIKc
w:effect	:<a-W
w:effective	BBF?e
w:effectué	<I<?k
w:eft	WCB8Q
w:eight	CDU@a
w:ein	WcQJ9
w:einddatum	??n<1
w:eine	H<RSN
w:einem	FK=Gc
w:einen	:KPDb
w:einer	]H]96
w:eingegangen	?INFa
w:eingeht	gH@>:
w:eingezogen	Ua7@<
w:einlösbar	:Ea<J
w:einspruch	BJ?g8
w:either	UIY@H
w:el	L4KEW
w:election	1HM7d
w:electric	LIG;b
w:electrical	CKW;T
w:electricity	C:UMT
w:electronic	6HNaK
w:eleventh	7LEHk
w:elle	0W^9J
w:else	SG^Q7
w:elternabend	=F@YR
w:email	*EYbM
w:embassy	_JB6J
w:emergency	5@CBo
w:emi	_U;BE
w:emisión	=EA?g
w:empiezan	EKABb
w:employ	TL@AZ
w:employee	>I?Ek
w:employer	"E;3~
w:employment	9DS>Z
w:empty	ACdDN
w:en	JNIk9
w:enclos	<DD]T
w:end	D:k5C
w:ende	N>a;A
w:ended	:A>3p
w:endet	B0bMC
w:ending	@Kc9I
w:endorsement	BJ>Hg
w:ends	+5o6J
w:endur	DMCCf
w:energy	bN=5M
w:engineer	+DSPZ
w:enjoy	,AZ/g
w:enough	PWC=R
w:enrol	LK=ST
w:entfällt	M@>^K
w:entgelt	FKKMa
w:entitl	,Ig<M
w:entre	1F8Qe
w:entri	jCW1:
w:entro	c?S^%
w:entry	Y>TDJ
w:envelop	DL>6g
w:envelope	rFZQ"
w:equal	fKGH>
w:er	J;NNT
w:erfolgt	9JEFe
w:erhalten	-:R7g
w:erlischt	CFfF8
w:erneuert	AMIOc
w:erreur	NK<LY
w:error	@I7aW
w:es	@9cGK
w:essensgeld	?aIDE
w:est	:6GBk
w:establish	AK7Jk
w:estará	CM>Ef
w:estate	RH<>V
w:estimat	.B6Xe
w:estimate	3G.Tl
w:et	J6LaK
w:eur	k<&KD
w:euro	_Y%,L
w:evaluation	ANGIe
w:eve	WMD@P
w:even	F:K[M
w:event	6IJ^M
w:ever	GCC2e
w:every	JbCON
w:everybody	DFS:_
w:everyone	MD37f
w:everyone's	bNED@
w:everyth	QD,5i
w:evidence	>N@aa
w:ex	3E8?p
w:exam	N@AbB
w:examin	>IEDd
w:examination	UD3aC
w:example	":V'}
w:except	OK7Db
w:exception	RJ=[L
w:exces	a>2>M
w:exchang	=G;Ak
w:exchange	7H1<u
w:exclusive	=NT<Z
w:exe	7;i;8
w:execut	7GJ>h
w:execution	BMEJg
w:executor	OL@BY
w:exemption	:FjJ:
w:exercis	8J5Cp
w:exhibit	IF7<k
w:exhibition	SG-;j
w:exigible	i@9F;
w:exist	QKaFD
w:exit	->XUT
w:exp	'.j-B
w:expect	O36"g
w:expens	;JKLf
w:expense	XJ[G>
w:expir	03v%@
w:expiration	+;v23
w:expire	5.lS8
w:expiry	"7~0*
w:expres	?JFGa
w:extend	KDj48
w:extension	EKLj9
w:extinguisher	ENfI:
w:extra	C=EMc
w:extraction	ELEKb
w:eye	EGCfA
w:f	E6O>_
w:faciliti	?LI:d
w:factory	VNS?R
w:factura	6J<cJ
w:facturación	=LDFg
w:facture	IB+8f
w:factuur	DJCKd
w:factuurdatum	<@?Bc
w:fahrzeug	>IU9X
w:fail	Y@KHL
w:failure	=M;Ci
w:fair	?A-Uj
w:faire	VGRW3
w:fait	;E68m
w:fall	e9W)=
w:fallen	aK<DO
w:famili	aLC9O
w:family	Q:XPK
w:far	6Ga<[
w:fare	bCH.I
w:fargo	?CFJf
w:farmer	SF=AS
w:faro	KN>De
w:fast	2EIW^
w:father	@LJLb
w:fault	;MT@a
w:favour	^FT7K
w:favourite	=GK@a
w:fax	<KIDh
w:fb	HN>Ka
w:feb	aJCAI
w:february	]FY5A
w:fecha	VJ9SM
w:fed	DLILa
w:federal	KJBJa
w:fee	rO&#K
w:feed	cK?GA
w:fees	w<<"<
w:fell	8FLOa
w:female	??<?e
w:femi	NEC@_
w:fence	9F:8l
w:fernfest	==<g:
w:ferry	EJ/9n
w:festival	GK3Al
w:fetch	4DX]T
w:fever	HKEaB
w:few	9KODb
w:fh	;I]CO
w:fibre	Z@6@[
w:field	8M_<N
w:fifty	8JWGT
w:figur	:EBS^
w:figure	W^=CE
w:filed	3HOaH
w:filing	ID4h6
w:fill	EBLo9
w:film	8JA>i
w:fin	B3VVK
w:financial	@KAQa
w:finanzreport	DICKb
w:find	QBO0U
w:findet	CHFBe
w:fine	n<7"@
w:fingerprint	5M=dL
w:finish	,5h"S
w:fire	8CX0^
w:firm	MEO=V
w:first	ZU48X
w:fiscal	CLAId
w:fit	TCdF<
w:fitnes	?JGC^
w:fitt	A;)'v
w:fitter	GK7Y[
w:fix	aEg22
w:fixed	D>rC7
w:fixture	;J;Hh
w:flat	>>dND
w:flight	0EPZR
w:flood	;FH?b
w:floor	;A,Ud
w:flower	<L9Va
w:flu	=L9dR
w:fly	6@]aD
w:flyer	?K>De
w:flying	YG;<T
w:fob	;G^CJ
w:fois	4KaJT
w:follow	S?=@]
w:food	8AQ[T
w:force	2C_/O
w:forderung	=KKOc
w:forecast	YK@EN
w:forfeit	RF[:B
w:forget	NGH+a
w:forgiven	ANMLb
w:form	2@/tM
w:formaliti	OP?Oa
w:fort	?LB>f
w:fortnight	MaVD@
w:forty	6L[8g
w:forward	=A1[a
w:found	a;A,L
w:four	K9TGV
w:fr	>J@cB
w:frai	FE5XV
w:fram	<JMFa
w:frankfurt	?GHCd
w:free	%LJGl
w:freeze	OJ=La
w:freiburg	DIAEa
w:freight	aLCAE
w:freitag	WLY>E
w:fresh	5Ei;A
w:fri	[9Ha4
w:friday	O;EUP
w:friend	*DfSG
w:frist	d=Q:<
w:from	UJH=Y
w:front	iFH0J
w:frozen	WKa@C
w:fuel	QAE0Z
w:full	VF^L@
w:fully	/HN@a
w:fund	c.X"G
w:funeral	G?D4b
w:further	]<MAQ
w:future	VNGW7
w:fx	ALILf
w:fällig	i(Lh%
w:fälligkeit	W?>BS
w:fälligkeiten	eDHI=
w:g	:>L3k
w:ga	]G;V>
w:gal	;HBCo
w:gala	LKB?a
w:game	3IDAn
w:gap	dM8UD
w:gaps	>NCFf
w:garage	LBP2V
w:garanti	aLG=D
w:garantie	:Fq<0
w:garden	<8E-h
w:garside	JMGBb
w:gas	K8DG^
w:gate	S<a"P
w:gave	8A[0Y
w:gb	2=i1E
w:gbp	=MBDe
w:geb	FJBFf
w:geben	QKZT:
w:geboren	>B8?l
w:gebühr	:K@Bl
w:geld	k:3>;
w:geldig	7<[9P
w:gemeente	FH;]M
w:genau	^LaD7
w:gender	BE99h
w:general	>KLYS
w:generat	KI@<e
w:gentlemen	;KdFA
w:geschlossen	FM<Eh
w:get	N>>Ca
w:gets	r4Y)0
w:gett	E?Q]I
w:getyourguide	EJFBa
w:gibt	<J8Rb
w:gift	:U"4r
w:gigoptix	GNGKa
w:gilt	M@X0R
w:girl	HH@<c
w:giro	X=BEP
w:give	X8^K@
w:given	I<M?_
w:giving	0^V;T
w:glad	^N>FY
w:glas	FG6;e
w:go	VS@GS
w:goes	U6HQM
w:going	U6Q3R
w:gold	2GU:W
w:golf	]J[J?
w:gone	"=_YN
w:good	O<b<F
w:goodbye	2F_=Q
w:got	;YNTW
w:graag	dD4a5
w:grab	LK>6a
w:grace	xB;4&
w:gracia	SD9=Y
w:grade	;F4Xe
w:grange	<L:@n
w:grant	59c,W
w:gras	KM>Aa
w:grateful	fLB:B
w:gravel	UH@BS
w:green	1CfJJ
w:greenleaf	9@EEh
w:grey	>LFHb
w:gros	9F?Fg
w:grote	;E<=n
w:ground	W].FL
w:group	5HF;i
w:grove	KOFIa
w:gst	GH@;d
w:guarante	5Ff=B
w:guarantee	*>v53
w:guichet	dMIF<
w:guitar	NN?I[
w:gunroom	OPAMa
w:guthaben	1D@Io
w:gutschrift	5D==o
w:gwen	PM>Q^
w:gym	7]ZDC
w:générale	CG<:e
w:gültig	/@^+R
w:gültigkeit	EIhG8
w:h	A9C_R
w:ha	7J7?j
w:haben	7@E0p
w:had	#T;Tn
w:halben	BJD;b
w:half	s:#P?
w:hall	>9BZZ
w:halv	ZH@CK
w:hamburg	DM@Bf
w:hammer	;JGLe
w:hamper	0a<Ba
w:hand	Z:@KP
w:handl	>NJLf
w:happen	e[11L
w:happy	aJ38V
w:harbour	W7O5S
w:hard	=M<Dh
w:hardware	IMHJa
w:harold	AIEGa
w:harvest	7>=8n
w:has	G@F;i
w:hasn't	gK7/Q
w:hasta	Q4VOE
w:hate	XLaI;
w:hauptuntersuchung	4Fi-D
w:have	X;KZI
w:having	ZH4aF
w:hcp	CKDHe
w:hdfc	DJKKa
w:he	OB5K_
w:he's	eH9U@
w:head	OGD:^
w:health	%XHhP
w:hear	==K_T
w:heard	,HG;k
w:heat	QAF3Z
w:heater	>^CFT
w:hebben	=H>Ya
w:hebt	6FS;Y
w:hecho	;LGGk
w:hedge	6C4Rh
w:heeft	?>I5_
w:held	Q>'Eb
w:hello	MD[:N
w:help	_AS4C
w:henrik	?JDJd
w:her	a:BGS
w:here	W@D7Z
w:here's	LaCGE
w:hereof	_M<DI
w:heritage	:HZ:a
w:hers	4M=Gm
w:het	U1ITJ
w:hexavalent	?GG>g
w:hiermit	UH6aL
w:high	HHC>b
w:him	:>6Sh
w:hire	SYW&F
w:his	N@N@W
w:history	3@<?t
w:hiya	5DL<d
w:hm	aI<AP
w:ho	ILeG<
w:hoa	<IA<g
w:hold	N9]_;
w:holder's	DEeB:
w:holiday	_K1+W
w:home	??ASb
w:honour	NFa6C
w:hook	ONZ=P
w:hope	ME/.l
w:hospice	[<9]C
w:hospital	V?XUB
w:host	JIE:a
w:hot	6@T<Y
w:hotel	c7*OL
w:hour	+DIWb
w:house	N>]LE
w:household	>MBAe
w:how	Vf1YC
w:hr	;IKcH
w:hrs	F?OYM
w:html	LLJAb
w:http	<NLNe
w:hull	BMFDd
w:hundr	+JN:j
w:hurry	aD<9a
w:hut	SJVZ?
w:huurcontract	?He@>
w:hygiene	DLaBC
w:hygienist	BI?[N
w:höhe	LA?=^
w:i	XNF2U
w:i'd	nHEI4
w:i'll	T@&(d
w:i'm	M@;"k
w:i've	KHA0c
w:iban	6GFBp
w:ich	i>*J@
w:id	-EMcS
w:ie	>C<=l
w:if	[@Jh5
w:ignore	5D/4u
w:ihn	UV]6;
w:ihnen	;:-6u
w:ihr	"1u=D
w:ihre	U&dI=
w:ihrer	<B_:M
w:ii	IK;Bc
w:ik	SJB=[
w:il	I+UWG
w:ill	7LDW_
w:im	TT/YH
w:immer	VX?BH
w:important	LObF>
w:importe	EV3TU
w:impos	=E<<m
w:in	O?DYX
w:inc	AKFEm
w:incasso	XL@a@
w:inception	ZE7?a
w:incl	RHV@I
w:includ	K:OKT
w:include	;MFAm
w:incom	BKLNc
w:increase	VG<HT
w:indemnity	KLcK<
w:informamo	F?ZDQ
w:information	MWV>F
w:ingegaan	IJ4Il
w:ingresaremo	3MKCm
w:inr	I@BG^
w:inscription	@HJ@^
w:inside	IJX>N
w:inspect	3C4@v
w:inspection	%7[IV
w:install	:EB@k
w:installation	>NM@a
w:installment	S7SCP
w:instalment	oI&0A
w:instead	Q;"]Y
w:instruct	kL<A7
w:insur	5?m1D
w:insurance	=3t,F
w:insurer	2CX-f
w:intend	=OaIO
w:interest	[FW,J
w:interim	aJ]J7
w:internet	;HBBl
w:interruption	9G]FZ
w:interview	9G,aR
w:into	::U@b
w:introductory	1DgCC
w:inv	6GCEo
w:inventory	DKEGb
w:investment	BLHLf
w:invit	9JDUX
w:invitation	7I2Nr
w:invoice	V=&1b
w:inès	DJDIa
w:ip	BMLMc
w:is	QKT<T
w:ish	;GS?^
w:isn't	W>^9F
w:issu	+@H1t
w:issue	G>N>]
w:ist	N4JTQ
w:it	a=aN9
w:it'll	,gIUQ
w:it's	I;aUB
w:item	0B9hN
w:itemiz	ENIAa
w:iterra	HMGLa
w:its	GK[/U
w:j	:F=<p
w:jaarabonnement	XHg<2
w:jab	=IF[W
w:jahr	ZVY7<
w:jahresbeitrag	Pj>=1
w:jan	OA=<_
w:january	R<;Ca
w:january's	bOKL?
w:je	Y4RRB
w:jo	:BN;_
w:joan	IE<VY
w:job	/IP3i
w:join	6T1'u
w:jonna	[JaC?
w:joseph	:L@S]
w:jour	_C9VM
w:journey	=I_WD
w:judg	BLDCe
w:judge	YJ;<Q
w:judgment	4K@[d
w:jullie	<ETSN
w:jun	UA88Z
w:june	2aBFJ
w:junta	?IBEe
w:juror	=LC@h
w:jury	<EMYX
w:just	@K_WG
w:k	>?a2N
w:kan	8C9g@
w:kann	BJAe9
w:karim	XK<JY
w:karte	OE4Ah
w:kartenzahlung	DJEIc
w:kassel	EFFDa
w:kaution	ZG;>N
w:keep	m5ZB7
w:keeper	QK<B^
w:kein	cMF<I
w:kennel	:NMWX
w:kept	SF7VT
w:kerb	@Ja]6
w:kes	mA:B5
w:kettl	BK?Jd
w:kettle	SG5^K
w:key	Y<aH:
w:keys	8BoW?
w:kfn	GLCHb
w:kfz	=JaNR
w:kg	aG>AM
w:kick	ZDA?U
w:kids	H;>=c
w:kind	XMTT>
w:kinderen	7I<Sa
w:kindly	d?Ea0
w:kit	kKEA7
w:kita	7aGIL
w:kl	VG9BU
w:klasse	?G5aU
w:km	B@?Qa
w:knee	AKADh
w:knock	^H8AL
w:know	2Dah8
w:known	9MUIZ
w:kommt	:=8Li
w:komt	_I;W@
w:konto	ZM04O
w:kontoauszug	FMGJa
w:kontostand	7C<Bh
w:kosten	aIR=:
w:kostenlo	ZH@AN
w:kowalchuk	>F_EH
w:krijgt	7E86n
w:ksh	aC51K
w:kundennummer	@F>Eg
w:kw	=JNLe
w:kx	?DG>f
w:können	QC^L;
w:kündigen	OLc;8
w:kündigung	)>lR7
w:l	JCP:a
w:l'amende	[?7/]
w:laat	;JAf>
w:laatste	FMDFa
w:lab	XNB>X
w:label	MH:i8
w:labour	6EN7d
w:ladi	[IcA;
w:lake	ENBDa
w:lamb	aK;CR
w:lamp	5J:U]
w:land	B@*Fn
w:landlord	a<<-Q
w:landlord's	XJ3GY
w:lane	KBI4^
w:lang	AJDBf
w:lange	7Le9H
w:lantern	9G:;j
w:laps	+5o*G
w:lapse	4?g;@
w:large	BGA>a
w:lastschrift	)q=@=
w:late	^67,W
w:later	a8RR8
w:latest	o?;G;
w:launch	<H8Em
w:lave	=GI:a
w:law	UKZR;
w:lawn	XN@JY
w:laws	IOAGd
w:lawyer	YM=FP
w:lawyer's	IJ;@d
w:lbs	DJCDg
w:le	E>QBa
w:leaflet	GM;Ih
w:league	<KQDb
w:leak	KH>@a
w:learn	@K3^R
w:lease	@In-=
w:leaseholder	dIB^:
w:leav	P1EIZ
w:leave	RTWZ4
w:leclerc	=JaFK
w:lectur	?KKKb
w:ledger	aJ?ED
w:leed	<J7Ap
w:left	7:cDP
w:leider	;IOD^
w:leistungsdatum	=FBHg
w:leisure	MOHFa
w:lena	@K]FJ
w:lens	=If>B
w:lent	9L?Dj
w:leo	=KCEg
w:les	T=AMO
w:lessee	9OLIh
w:lesson	H7DaU
w:lessor	9OLIh
w:let	M?ah*
w:let's	eG?U/
w:lets	VLgB7
w:letter	J@?M^
w:lettre	5Ko56
w:letzte	eEAF<
w:letzter	_;H;;
w:level	<EU:X
w:levy	j</8D
w:lhr	EJ>n3
w:liable	TM:CZ
w:library	@>HOa
w:lic	IMGNa
w:licence	>6y";
w:licens	.6U@a
w:license	<L_JV
w:licensee	aMMN@
w:lien	dGH=?
w:lieu	IF8SX
w:life	D@DcK
w:lifeboat	9LGBf
w:lift	Q?67c
w:light	KZ3=W
w:ligne	WZ9SD
w:like	c?QX6
w:likely	BMHLa
w:limit	N?R7U
w:limite	m@O@1
w:lindqvist	KJiF7
w:line	=>[&[
w:link	9BJUb
w:lis	EJ>n3
w:lisbon	JLQ>Y
w:list	F<IK[
w:listen	CO<bC
w:litr	7K@0q
w:little	ICV.a
w:live	N=@0b
w:livraison	AKB@e
w:llc	:HNGZ
w:llu	aD@CA
w:ln	?OZMN
w:load	J@C2c
w:loan	gA<OE
w:location	@JXIR
w:lock	9:]b;
w:locker	(BbPL
w:lodg	>6FaT
w:lodgement	:GHLi
w:logement	EKaHB
w:logg	9IIGa
w:long	YG5O[
w:longer	N>u=/
w:look	=9Daa
w:loopt	7>a2P
w:lorry	KFS>W
w:los	GHV9X
w:lose	MHZ;I
w:loss	QHF;V
w:lost	D;m&B
w:lot	]A'6a
w:lots	YNE9[
w:lottery	eAIJ<
w:love	aC8WI
w:lovely	?L:bR
w:low	;JR;_
w:lower	NJa=C
w:loyalty	@D68l
w:loyer	VU5AN
w:ltd	6:CFl
w:lucky	8J=Ek
w:ludlow	IM=Hd
w:lump	KJ;A^
w:luna	BNcJ>
w:lunch	1C:8r
w:lyon	EG@D_
w:läuft	/<k4=
w:límite	fA?B>
w:m	,9cJO
w:maak	_JAW<
w:maar	AIBCb
w:machine	6DHI_
w:madame	RI?GX
w:made	C@3Rj
w:mahnung	DKBHc
w:mail	9:PO]
w:mailbox	ZHbF9
w:main	8KJ8h
w:maine	UMC=P
w:maintain	aBHJF
w:maintenance	S;O=Q
w:maison	>J@>c
w:make	pH>K7
w:maken	VE<VK
w:maker's	BOdG@
w:male	<=4<l
w:malta	SN?Ga
w:mam	DN?]N
w:man	^E52W
w:manage	_CAX?
w:management	]>6QK
w:manager	1@O>e
w:mandate	T>@T[
w:manor	<KIDg
w:manque	aJ8a1
w:manufacturer's	EK>He
w:mar	O;6<_
w:march	QD^@G
w:mardi	BMDDf
w:margaret	IEaV>
w:marina	=JRBU
w:marine	ANCHf
w:mark	EF@8g
w:market	NEZ?L
w:marri	6902r
w:marriage	@NDMc
w:mars	YE;@P
w:mart	ZJ:9Z
w:mastercard	fZ6L6
w:match	OHD5a
w:mate	W=Q=L
w:material	OI;?]
w:maternity	9KQJa
w:math	8HQ;a
w:matrícula	hF?/G
w:matter	hK9>@
w:mattres	4IM;f
w:matur	RD^:C
w:maturity	>9nN6
w:maureen	<OZQK
w:max	;HAVd
w:may	M??TV
w:mayor	?MOYL
w:mckinnon	CECDa
w:me	l>+JF
w:meal	aKNZ>
w:mean	gTcP%
w:meanwhile	6M?dV
w:measl	<B=_K
w:medical	'AOlP
w:mee	[J>Y;
w:meer	=EXVG
w:meet	K>*Nb
w:mehr	>KJEc
w:melden	<JU]?
w:member	]PL%L
w:membership	C5n/?
w:memory	FNKEa
w:men	CFB:j
w:mend	5F^;O
w:menu	1?,Pr
w:merchant	>I<=i
w:merci	X@/c5
w:meridian	[K_G=
w:merit	:F=@h
w:merry	5HCFh
w:met	@;MOZ
w:meter	ID(Jq
w:mi	M?P1X
w:mick	KMG@]
w:mid	JNBGb
w:middle	@OKMc
w:midnight	P>].I
w:miete	cM8CA
w:might	bK@;K
w:mijn	DK@<h
w:milan	?NMk6
w:mile	19^7Z
w:mileage	FJDKa
w:milk	=B=Fi
w:mill	QCN9V
w:million	;NFMh
w:min	V?Z>G
w:mince	BMHGb
w:mind	K>NXN
w:mine	:LB^K
w:mini	>JDMf
w:minibar	<LDKd
w:minimum	KEhCB
w:minorée	bKFFA
w:minut	/A:Ol
w:minute	;K<Qa
w:mir	eC9V4
w:mise	IH@<f
w:miss	g;9MC
w:mit	/IWWT
w:mm	CM?Fg
w:mo	TI=GU
w:mobile	H4S2Z
w:model	FNFMa
w:module	<J@cC
w:moet	YEWW1
w:moira	>@L>[
w:mois	7Ha[C
w:mon	L;EdB
w:monat	aI>BE
w:monatlich	@L]KG
w:monday	O=0T_
w:money	s:E,A
w:money's	>MMGc
w:moneylink	?JLM_
w:montant	:q>C6
w:month	YUe<8
w:month's	Z:2;a
w:monthly	YCZ.F
w:mooring	^M@HF
w:more	8<Z@]
w:morn	ZA7AS
w:mortgage	Q3V)N
w:most	7J@Xa
w:mot	.@p-I
w:mother's	9KZCY
w:motion	@JBaI
w:motor	/ENB]
w:motorway	8]SHN
w:move	-=VQY
w:moved	=<<Uf
w:moving	>L^FG
w:mph	KOIGa
w:mr	J:0Qe
w:mri	JNBBg
w:mrs	J9?Ja
w:ms	7<H>k
w:much	6HV]N
w:mulhearne	<E:Fg
w:multa	YI>?R
w:mum	UE=:X
w:mump	CKAGg
w:museum	5FF?g
w:muss	aAZ3<
w:must	a=fR+
w:mustermann	BIFHh
w:mv	JN@Ka
w:my	U<I@T
w:möchten	PKSZ6
w:möglich	6DJ_M
w:n	_<OPC
w:n'est	aDR>C
w:naar	-G9fN
w:nach	WC[U<
w:nacido	EM=Ie
w:nacimiento	DJDCc
w:nairobi	GMEGa
w:naissance	IMGKa
w:name	<8RfH
w:named	WDR-U
w:namely	bNLH@
w:nationality	CH=Eg
w:natural	<Ma<I
w:nct	FNdG=
w:nd	=X9^M
w:ne	#>oMJ
w:near	>J8Ua
w:nearly	@JdIF
w:need	W4Vc7
w:needn't	7I=@k
w:neft	=HHHh
w:neighbour	4J=9n
w:net	V<8;S
w:nets	WH8?R
w:netto	eJCH;
w:neuer	FKHIa
w:neuter	CL@^H
w:never	UF><T
w:new	8PYAW
w:news	aHK@M
w:next	T@URD
w:ni	DIDIb
w:nicht	G8ZPM
w:niet	"?dGY
w:night	B>JEb
w:nil	"F=;~
w:nitrom	JNEHa
w:no	C6JId
w:nobody	OMG@]
w:noch	V=]BE
w:nog	7DN4b
w:noise	AM<Ch
w:nominat	7GFHl
w:nominate	KNAc7
w:nomination	3H9fF
w:non	DC>7h
w:none	:@];O
w:noon	=<JaR
w:normally	6K;<l
w:northbound	6EBDn
w:nos	=F7;i
w:not	R9ZCN
w:nota	FM=Ef
w:note	C>E+j
w:noth	.0G>x
w:notic	=Gc:N
w:notice	@>aER
w:notre	NG^@F
w:nous	U%Sd6
w:nov	AHAIg
w:november	CMGHb
w:now	]7F6S
w:nr	3CX@W
w:number	W>KOM
w:nummer	CMEGc
w:nur	6>S/b
w:nurs	^NPD?
w:nurse	7IIFb
w:nursery	ZBa>=
w:ny	bGKKE
w:nz	Bb;GL
w:nächste	<<R]B
w:nämlich	aN_K9
w:née	CIBDb
w:o	dB5HS
w:o'clock	T@:7Y
w:oa	EMIKb
w:oak	=IYGO
w:oakhanger	AN;Dj
w:object	EN<dD
w:objection	"H3}/
w:oblig	ULJ:T
w:occupy	FNcJ?
w:ochoa	YK5GU
w:oct	FKEKc
w:oder	jC8G<
w:oduya	CMAcS
w:oe	DMHJa
w:off	MCY9T
w:offence	FG7?j
w:offer	1A-P{
w:offert	XA/6a
w:offerte	BIBAa
w:offic	DOHNa
w:office	W:6aN
w:officer	3IG_a
w:offre	9D<Ah
w:ogunleye	AF<>f
w:ohne	a>X/D
w:oil	HF=TX
w:ok	DKIGb
w:old	.5Y/b
w:oluwaseun	GE>Bb
w:om	GEZ3S
w:once	U@WPC
w:one	^?YBD
w:one's	1E5Si
w:ones	JG<VV
w:onion	AOIFb
w:online	X:2aI
w:only	<<WXP
w:ons	8G5]Z
w:onto	7JVKZ
w:ontvangen	AD;=h
w:onward	VGBaC
w:oom	EKCDa
w:op	H<V;Y
w:open	S:9N]
w:openstaande	RIE@V
w:operation	[@9MR
w:opt	:G8f@
w:optician	EMbEC
w:optionholder's	?OAOe
w:or	bAMW;
w:orchard	:IC=k
w:ord	HMJJa
w:order	NN;6c
w:ordinary	/DR9b
w:oregon	AG@Hc
w:organ	FIB>g
w:original	)DDSj
w:originally	8KJJg
w:orla	^MQ<D
w:orlando	IOZa8
w:ort	DHHHd
w:other	eARJ<
w:otherwise	b[_T"
w:ou	aH>^2
w:ought	=OPEa
w:our	Q?"1~
w:ours	RFK:V
w:out	?L[SK
w:outage	DJ7?l
w:outstand	^=)KR
w:outward	AID9j
w:overdraft	4CaDV
w:overdue	aG9.N
w:overleaf	UK>DY
w:overmaken	dKF=A
w:overpaid	WL8BU
w:overpayment	>a?2Z
w:oversea	?MIZ[
w:overtime	0H:ab
w:owe	h>-1N
w:owed	Y>22U
w:owes	+I8;s
w:owing	b@:Y<
w:owner	[2OGG
w:p	A>GcO
w:pack	J@ERW
w:package	PBg:<
w:packet	PHE7c
w:paga	]C6Z>
w:pagar	lJ=>9
w:pagará	VJ><Q
w:page	H>CVZ
w:pago	b844J
w:paid	O;90p
w:paiement	^E@BH
w:paint	QF.Ta
w:painter	9F8U]
w:pair	=F6=k
w:paket	@MHIa
w:pan	[L?<]
w:pancak	GMHBd
w:panel	;H;8i
w:panto	HF<5h
w:paper	I=aNH
w:paperles	9MDMg
w:par	:X@Qa
w:para	I@?WR
w:parade	@I;?e
w:parasite	FGFGb
w:parcel	BD.Mh
w:parent	S=KQN
w:parish	aAH0N
w:park	G<DhI
w:part	b4@LJ
w:parti	NJ=?c
w:participat	DMCCf
w:partir	E[<VL
w:partner	OL=G]
w:party	H@MPT
w:parvenir	XFPU8
w:pas	Q<^,J
w:pass	32y,>
w:passenger	ANIFa
w:passport	>9BcU
w:password	?CT>S
w:past	Z@h27
w:pate	GJ@>e
w:patente	CJO@X
w:path	;OBaZ
w:patient	N@G/_
w:patio	;NA_R
w:paul	5EAFk
w:paulo	;G<ZU
w:pawn	aMAEE
w:paws	Q6JMW
w:pay	~?"-@
w:payable	k8('M
w:payer	gTB'E
w:payez	_Y62E
w:paying	c<=BI
w:payment	oU"-L
w:paynow	cB;5I
w:payout	2IAHn
w:paypoint	fNJJ;
w:payroll	;>9[d
w:pays	H910h
w:payslip	aE=KJ
w:payé	9KGEk
w:peak	=H8Eo
w:penalti	]LB^5
w:penalty	W@.SM
w:pencill	;MA0v
w:pend	:FU@^
w:penny	dMDJD
w:pension	@N>Wa
w:people	?DHYU
w:people's	AHCHa
w:per	Ui.3O
w:perform	BLDEc
w:period	?B^@W
w:periode	CL:Hj
w:periodo	[A37U
w:permanent	GM>Fg
w:permission	0InQ8
w:permit	A?uE/
w:permitt	8DM5g
w:person	MD;^N
w:personal	9EC>g
w:pesa	UIC>U
w:pet	a=KAP
w:peter	?OZIL
w:pets	9;MMe
w:pfizer	AAC>e
w:ph	AL@Hi
w:phil	4MK]Y
w:phone	Z8OTE
w:phone's	WKa>C
w:photo	8<XbE
w:photograph	0J6r=
w:physiotherapy	=JVHS
w:piano	SE;MX
w:pick	1ZOSX
w:piece	ALGLc
w:pier	VNW@K
w:pies	BMHGb
w:pillow	ANLaE
w:pin	DD5Ue
w:pink	aMIZ8
w:pipe	>J>Fk
w:pitch	HIiB>
w:pizza	?H?Fg
w:plac	<>?U]
w:place	O@ZEL
w:plakette	<Mk>5
w:plan	UFnG,
w:plann	;ZLIV
w:plant	:F97m
w:plate	;A[8U
w:play	CB]3O
w:plaza	RC88a
w:plazo	O=9_J
w:pleas	BM=Gl
w:please	g>Nb)
w:pleasure	=NGJd
w:pledge	n?4::
w:pls	r::U&
w:plumber	EHD@a
w:plus	b4W@?
w:pm	;A;fW
w:pneumococcal	?DB]M
w:po	PAY;M
w:point	"9DOn
w:police	<OQ_D
w:policy	*@qNA
w:poll	;E58n
w:pool	'@TM[
w:pop	aDMO@
w:por	a4ARH
w:port	5AD4i
w:portal	7E6eQ
w:portion	bH4:[
w:portland	<>>Ch
w:porto	]D6>O
w:portrait	@KB=f
w:portugal	QM<Da
w:pos	CLBGe
w:position	;JVE]
w:possession	6CcBH
w:post	A<;Sc
w:postal	;LaVG
w:poster	?IY]F
w:postmark	e>71N
w:pot	RE@=_
w:potato	SJE<Z
w:pound	TI;6W
w:pour	?IOaJ
w:pouvez	AKPc7
w:power	?Z]1G
w:pp	AIOJc
w:pr	=KA6r
w:practical	HMGGa
w:practice	T@O7R
w:practis	FKaEA
w:praxi	KNDDb
w:pre	0CSdM
w:prei	?G<9i
w:premis	4Ep<:
w:premium	i1F0J
w:prend	=Ca?H
w:prepaid	N@YTL
w:prepar	BE5:r
w:prepare	BNECc
w:prepayment	bK>BM
w:prescription	?CX?R
w:present	PPh+A
w:presentation	ENJe=
w:president	7H9;r
w:pressure	<I;@j
w:prev	ALJMc
w:previou	@E+E{
w:pric	)B*0~
w:price	;GI"l
w:primary	ANBBg
w:prime	KK<J[
w:primer	9LGDe
w:principal	RI2UX
w:print	A;O4a
w:printemp	?K@aN
w:prior	WL=HT
w:pris	IMGKa
w:private	8HZCL
w:prize	LC04k
w:pro	cB:<N
w:probation	DN<Gh
w:proceeding	fOEC?
w:proces	aM>FN
w:process	-A6>|
w:prochain	C84aK
w:produc	AKGLe
w:product	2Fa;K
w:professional	]K]B3
w:program	[M@CR
w:project	UC=B[
w:promis	KBJ/a
w:promise	;Lh<Q
w:promo	<J8Ik
w:promoción	4I7Bm
w:promotion	>G0Cq
w:prompt	<MGFg
w:promptly	9MXVO
w:proof	1GPn4
w:property	Z8FFS
w:propos	?OLCf
w:prosecco	ENNKa
w:protea	;aKJD
w:protect	8Gm7>
w:protection	IGt@-
w:provid	VE99a
w:provision	aLN<B
w:prélevé	3oBG2
w:prélevée	KhA=:
w:prélèvement	lT7@6
w:prévu	F?;VX
w:próxima	7BR;[
w:pt	HMHJa
w:pub	@OGCf
w:public	TYL:J
w:publish	<@<:m
w:publisher	=JABe
w:puede	XF8j(
w:pump	@?IN]
w:pumpkin	=N^HF
w:pup	=J>:f
w:pupil	PL:=a
w:puppy	aJ:DP
w:purchas	SBD:[
w:purchase	QTH1V
w:purchaser	aH<@H
w:purpose	DOJNa
w:pursuant	VIaJ=
w:put	X1.^N
w:putt	YZKL@
w:période	>J[HM
w:póliza	6BN<_
w:q	ND:6c
w:qty	;KFIc
w:qualify	XK4>d
w:quarter	Z;8-Z
w:quarterly	E?WBX
w:quay	5H>Ah
w:que	]0HKG
w:queda	DFEDa
w:question	5IOQ]
w:questionnaire	=J>q,
w:questrade	CLJMd
w:qui	<KYCY
w:quick	XJXZ9
w:quid	jJ@2@
w:quimper	BJ@Bd
w:quiz	;HCDg
w:quot	SL<?a
w:quotation	:E4<q
w:quote	3H3?u
w:r	ZY37R
w:rabi	0?Nh>
w:race	TD62_
w:raffle	2I7We
w:rahul	HLI@e
w:rail	9>INn
w:railcard	DHdE?
w:rain	6G34s
w:rais	,@9Wp
w:raise	ANEId
w:ramp	GNFMa
w:ran	6G0As
w:rata	PG;?X
w:rate	Q>^3O
w:rather	[AhG5
w:rating	[K>JL
w:ravi	JJD5a
w:ray	=H^BS
w:rd	PR67Y
w:re	Q9-H^
w:reach	O9LPQ
w:read	#=>[p
w:reader	5FaSJ
w:reader's	HKbIC
w:ready	?O"a[
w:real	_>8WA
w:reapply	BLo@0
w:reason	4HS^M
w:rebate	DE5:g
w:recall	?I:>h
w:receipt	T=%YU
w:receiv	A4+Gv
w:receive	C=];R
w:reception	THE6^
w:recevoir	3JHa_
w:recevrez	ANIEb
w:recharge	]GdJ3
w:rechnung	XC7?U
w:rechnungsbetrag	LEE?a
w:rechnungsdatum	4C@Cm
w:recibido	5EBEi
w:recibirá	:MGCi
w:recibo	T,-4_
w:reckon	GKN<[
w:recommandée	<Lj89
w:reconfirm	@Nb<K
w:record	D@LEa
w:recover	Y_?L@
w:recovery	_G=?J
w:red	,?[UT
w:redeem	BAR1^
w:redirection	JNaMC
w:reducción	dIDD>
w:redundancy	>KZGP
w:reduziert	=L@Jd
w:ref	JCR@W
w:reference	OE;RY
w:refill	=KR=Z
w:refresh	AJg<7
w:refresher	8EW:V
w:refund	";2.~
w:refundable	?NKGd
w:refus	[:f;9
w:refuse	3M;jA
w:reg	TF<8c
w:regatta	MHB@^
w:register	53HiP
w:registrar	VH?PK
w:registration	e5W*?
w:registry	TG5_C
w:rego	D>d4J
w:regret	OBGb6
w:regular	Sa@;D
w:rehearsal	KC7Ja
w:reimburse	QJ1A^
w:reimbursement	6L>@k
w:reiseversicherung	>EU>Q
w:reisezeitraum	HNEGa
w:reject	@NAdA
w:reken	MZ59S
w:releas	I>'7j
w:release	PA7:b
w:relevé	5=:6o
w:remain	fUa%2
w:remainder	sJI=/
w:remboursement	=C<Ai
w:remind	UJr:,
w:reminder	2FJRb
w:remise	8JVaC
w:remit	jA),L
w:remitt	WC?<R
w:remov	9Ba:V
w:ren	>HWDP
w:rendez	ML<WO
w:rendre	NB5h2
w:renew	?Gu66
w:renewal	37o7A
w:renouvellement	@L?YP
w:rent	m@C@A
w:rental	JW_L<
w:reopen	,D68s
w:rep	OLH_>
w:repaid	R@@CY
w:repair	/BK-e
w:repay	]H7;O
w:repayment	{+#/3
w:repeat	DHZ@U
w:replac	-BW5b
w:replace	R@Q4X
w:replacement	aBC8M
w:reply	5;#[a
w:report	5?EZ_
w:request	R6"hN
w:requir	O3dG?
w:require	kHU@.
w:requirement	?NEIh
w:reserve	?H88l
w:residence	AI^=J
w:resident	5ET5[
w:residential	GOCKd
w:resign	cOJK>
w:resourc	GO^?H
w:respond	8G8>j
w:respondent	>NMaK
w:rest	t?=U,
w:restart	8JD?m
w:reste	aG;CM
w:restriction	AGW@T
w:result	K<I9]
w:resume	SJA@]
w:retail	DJDHc
w:retainer	LDC@Y
w:retest	@KSd:
w:retir	AI=Aj
w:retirement	AHIJd
w:return	'9*p]
w:rev	AB=Ae
w:revenue	]D5;P
w:review	,7*Wq
w:revis	<J>Gg
w:rewe	HLILa
w:reçu	/>:;u
w:reçue	7IY=V
w:ridgefield	KJfF;
w:riding	PJ@>X
w:rien	4Ib?K
w:rijbewij	EHl>3
w:ring	ZA0LY
w:rink	XNG@P
w:rinnovata	CJO@X
w:rise	X::@]
w:river	8J[XG
w:riverside	?BAAa
w:rm	ENG:k
w:road	@7OEa
w:roast	=B;Bj
w:roebuck	JNW]<
w:rois	EMJFa
w:roll	@E<]W
w:roman	8G=:m
w:roof	K?AH_
w:roofer	ZJB@P
w:room	J=V]E
w:root	LJL?f
w:rosslare	KNGCc
w:rota	2GNO]
w:rotaviru	@ECBh
w:round	Q?/Kc
w:route	GJ5Hj
w:rover	=FS:_
w:row	TGS7N
w:rs	bS"<P
w:rsvp	6A4hD
w:rt	AH>Gj
w:rue	bMFGB
w:rule	ILa^;
w:run	L0X^@
w:runs	AJ^9M
w:rush	aNH@K
w:règlement	jC8=>
w:régler	oA.1;
w:réglez	QJG>R
w:régulariser	eMEH;
w:résilié	WC<AX
w:s	J:]VC
w:sa	<JRFa
w:sacco	kF=D6
w:safe	T=P;Q
w:safely	FL>Ef
w:safety	6Hc=L
w:said	aD6<X
w:sail	<=]VI
w:sailing	GMJLa
w:salari	CMENa
w:salary	2P)>v
w:saldo	ZC8;T
w:sale	7?"2~
w:salt	<L;Z^
w:same	ZB0C[
w:sampl	BI?<f
w:sample	>H;Ya
w:san	8HOa?
w:sans	R>EXI
w:santé	IK6[X
w:sat	@7HbH
w:saturday	V:2XO
w:sausag	ENIIb
w:save	-C0:v
w:saved	6aBGY
w:saver	4Ge@A
w:saving	>aI6W
w:saw	6KXBX
w:say	JZSa8
w:saying	8MCGj
w:says	a6H[D
w:scade	EIc@?
w:scadenza	P<Z=G
w:scaffold	3E9;p
w:scan	*B(Yg
w:schedul	]a+0B
w:schedule	(D2ac
w:scheme	4?S7f
w:school	=8T]N
w:school's	UL>AW
w:schriftlich	;JNc;
w:schrijven	]_9?A
w:schwab	=NOOd
w:score	CL9^W
w:scout	IDM5a
w:scrap	UJ6BX
w:screen	;GDX^
w:scrutineer	8L9j;
w:sdn	IIFFa
w:se	CXT?T
w:seal	4E8Mg
w:search	@L;Di
w:season	G:YCR
w:seat	p>7a3
w:seattle	ADGHa
w:seawell	BEAEb
w:second	z6""=
w:secondaire	GLaLB
w:secretary	SCHa=
w:section	9GXVO
w:secure	:KIGf
w:security	?H_RG
w:see	a;D/V
w:seed	GA>,k
w:seen	JD1Cm
w:segundo	dMHF?
w:seguro	IEP3a
w:sein	h@T54
w:seine	GIbI?
w:seit	5B3=s
w:seizure	IO=Ne
w:selbst	RF>aS
w:selbstbeteiligung	:KLNg
w:self	UC7=a
w:sell	:CZ4c
w:seller	>F;:i
w:semester	OJ=[N
w:send	F98dS
w:sender	BK=T]
w:senior	ZCT9J
w:sense	EOWa<
w:sent	0<"Wu
w:sep	DLGMc
w:separate	8MZCX
w:separately	INLFa
w:september	9JZNM
w:sera	GjF"L
w:seri	CMGHc
w:serial	;F^@F
w:seront	TD9QP
w:serv	&A[K[
w:servic	1>PHa
w:service	64[@a
w:será	7IS?W
w:session	K6MYK
w:set	_5=+Y
w:settl	H>-%s
w:settle	~>""3
w:settlement	k?/8=
w:seven	TG=Aa
w:sewer	VHT:M
w:sex	GLBJb
w:sf	>KLOc
w:sg	NP@Lb
w:sgd	aH8?G
w:shall	NN]=M
w:shar	O6+cM
w:share	a>A.P
w:sharma	GKI@f
w:sharp	FMA@i
w:she	NBdGH
w:she'd	WOa=A
w:shed	/KfFT
w:sheet	:G8gR
w:shelf	3IKcJ
w:shelv	5I9Ck
w:shift	HEL:^
w:ship	T;3;U
w:shipper	^L@:I
w:sho	GJFFa
w:shoe	:?A^W
w:shop	R8Y4R
w:shopp	NL<<_
w:short	,IOY_
w:should	M?=TX
w:shout	?HKaL
w:show	O@4<k
w:shower	?JPBW
w:shown	A<-4v
w:showroom	FO>Lf
w:shut	P9XAN
w:si	LSad)
w:sich	@A_Y@
w:sick	9LXN^
w:siddiqui	FOGKa
w:side	EE.2l
w:sie	P7Y]8
w:sig	AJDGd
w:sign	@;MkH
w:signature	*3=Zg
w:signé	>LB]N
w:silver	/FY8W
w:sim	8L^BM
w:simply	FN=Xa
w:sin	aD@:G
w:since	+?NBj
w:sind	aG2WE
w:sing	<K@@i
w:singapore	2E7]O
w:single	JS@;a
w:sister	;D7@m
w:sit	nF/.L
w:site	>Dd2I
w:sits	VJB5a
w:situation	aOBIB
w:six	B=B^V
w:sixty	4JJIh
w:size	RK?Ea
w:ski	]G?IU
w:skin	BKDJb
w:skip	FA],[
w:skonto	sKCH-
w:slat	BNALc
w:slip	SBQm/
w:slipp	aJ?LE
w:slot	4C.Vf
w:small	SG3Ab
w:smt	KO@Mc
w:snow	NM<B^
w:snowdrop	=NGIe
w:social	PD<Ca
w:society	[H@BP
w:sofa	NG-UZ
w:sofern	QLV?O
w:soin	JLGIa
w:soit	tD0P+
w:solar	?I9Hh
w:sold	?B"On
w:solde	TI@CT
w:solicitor	_A/4V
w:solicitor's	aLGGB
w:solo	@I>La
w:solution	DO:Lg
w:some	5HCGg
w:someone	9JVXP
w:someth	7GWRU
w:somit	MGdA=
w:somme	Va3,I
w:son	6Ie?H
w:sonntag	=I<ZR
w:sont	EJA@c
w:soon	4FI?_
w:sooner	3KFNe
w:sorry	[AG,S
w:sort	^FN+P
w:souhaitez	1Lp83
w:soup	>LE^I
w:sous	YL]G;
w:souscrit	CM?If
w:south	_I@>J
w:southbound	:FIEh
w:space	>LMZR
w:spare	3FTG]
w:speak	NM^@L
w:special	CH1?r
w:specimen	<><?f
w:speed	KH/Bk
w:spell	:H;Xa
w:spend	'>jGN
w:spent	O@a5A
w:splash	<M<@j
w:sponsor	EF;Ya
w:spot	YKX<I
w:spouse	GKGEc
w:spread	^>>FM
w:spring	R<9/b
w:spätesten	T:aCH
w:squar	LIF@^
w:square	SE=<W
w:sr	TL6E^
w:sri	@MAIa
w:st	RO<JT
w:staat	9D?=l
w:staff	F99Eh
w:stage	hK?C;
w:stair	>L:aO
w:stairlift	=IUCT
w:stairwell	QEN@S
w:stall	@GP;a
w:stamp	Q9OCR
w:stand	^3RHD
w:standard	8G]@S
w:star	<KIIg
w:start	N75Ne
w:stat	9M[ZF
w:state	:Ca:a
w:statement	1B+N~
w:station	9FDRb
w:statt	6G>=m
w:statu	0<f0O
w:stay	J8]:N
w:steigt	IKCAa
w:step	RH:aK
w:sticker	9Ak3I
w:still	a=IQD
w:stitch	7F=;n
w:stock	1C-5z
w:stood	=MA^U
w:stop	JMlS/
w:stopp	18S_a
w:storage	E<mP6
w:storey	LNALa
w:storniert	9H@Bh
w:straight	SJ;8^
w:straße	DGBEd
w:street	#@3Lt
w:strictly	cMIJ<
w:strike	2B2@x
w:string	5E^BK
w:struck	PIE?V
w:stub	^JMT9
w:student	87PFb
w:studio	TIT3N
w:study	HNcF=
w:su	=DjPC
w:sua	CJO@X
w:subject	JKL>^
w:submission	>H9k5
w:submit	8J<dQ
w:submitt	?D1cS
w:subs	]BZ9D
w:subscription	EXu-2
w:subsidiary	ENJGa
w:subsidy	2HD]b
w:subtotal	>MKOe
w:such	AJ1Ap
w:suffer	NO@Lb
w:suit	iGGO8
w:suite	7JAEm
w:sum	{V("5
w:summary	7@9Fo
w:summer	@<2d^
w:summon	UL:ZK
w:sums	DJ@_N
w:sun	/@-^U
w:sunday	a8"NW
w:sunset	@E@Md
w:suo	7IO@_
w:supper	3B6Oo
w:suppli	>FcBJ
w:supplier	HI=7b
w:supply	?I,6~
w:support	I?b6I
w:sur	Kd:^9
w:surcharge	bF:<E
w:sure	kUA26
w:surgery	SE3*f
w:surplu	OI=AY
w:survey	>H4dY
w:surveyor	HJ;Gh
w:surybk	7MEJj
w:suspend	aFD<I
w:suspendu	ZLG:L
w:swap	A?STS
w:sweep	9KGBg
w:sweet	?KKBb
w:swiggy	HMKMa
w:swim	DLS>V
w:swimm	=HL=_
w:switch	%<dRN
w:system	QF:VO
w:séjour	AFa@L
w:t	:<K4d
w:ta	OGaEE
w:tab	^I9>L
w:table	HD3WU
w:tablet	/>S]M
w:tabs	WI]=B
w:tag	-ab?F
w:tagen	YJ?EP
w:take	_W<BL
w:taken	KI5Dd
w:taking	n63V8
w:talk	HEZ6V
w:tan	?BCBc
w:tank	[B1c=
w:tanvi	3^ZFE
w:tap	VGC=X
w:tard	V>FKM
w:tarde	XL_D8
w:target	FLHIc
w:tariff	5Ac8G
w:tarjeta	S@k@.
w:tarn	5I>aN
w:tast	4E<=q
w:taste	=NABg
w:tate	LNHDb
w:tax	a>I9P
w:taxe	FJE<a
w:taxed	ON:Fc
w:taxi	LE[9S
w:taxpayer	FNDGa
w:tb	>ITH[
w:te	Z7>?T
w:tea	N;/Qa
w:teacher	4GHaM
w:team	R<AaM
w:tear	;MDa[
w:technician	9F;?l
w:technique	=I]<J
w:tee	EK=Ic
w:telephone	D>7:d
w:television	]IcL7
w:tell	"BWuB
w:telly	@NKLb
w:temporary	3Hd7L
w:ten	M<L-a
w:tenancy	<=i7E
w:tenant	G=FI]
w:tenant's	:Ha>S
w:tenth	hJ8<>
w:term	Q=cCC
w:terme	IMaI>
w:termin	M?52f
w:termina	OBR7R
w:terminal	ZKOa8
w:terminant	@_IKD
w:terminat	,=q4?
w:terminate	3BfRE
w:termination	ON=Ia
w:termine	>C[?O
w:terrace	:H<VW
w:terug	1G=^[
w:test	"<OQb
w:tetanu	EGT>Y
w:text	)ZWOT
w:th	N)QVQ
w:than	X?QR@
w:thank	@;%2{
w:that	R?lF;
w:that's	m6RC2
w:theatre	2E[>R
w:their	O=+WY
w:them	O=OXH
w:then	]BeK3
w:there'll	?L[GM
w:there's	>8>Jj
w:therefore	ZBM?K
w:therm	?IEHk
w:these	V:^=C
w:they	@;ba<
w:they'll	1Eab=
w:they're	^ETV<
w:thing	CIRcC
w:think	)GHv<
w:third	s@(P4
w:those	oALM5
w:thousand	3LQG_
w:three	[4C4Y
w:through	F;]1U
w:throw	6J>=q
w:thru	06^3R
w:thu	6E@gF
w:thur	JB41f
w:thursday	Z;IOI
w:tick	UK>a=
w:ticket	::UIY
w:tidy	SK;VM
w:tie	;G?[S
w:tiendra	HLBHa
w:tiene	LDT<R
w:tier	;GL=]
w:tijd	?Je??
w:til	8JaQQ
w:tile	7NDY]
w:till	J9]QG
w:time	_AM@L
w:timer	;HCGe
w:timesheet	=GA_N
w:timetable	5A09t
w:tin	fJAT6
w:tine	KMGJa
w:titl	DMBCg
w:title	HF4[Q
w:titre	<GV;U
w:to	S>NYQ
w:tod	EN>Mf
w:today	N?A/b
w:together	Jb^8@
w:token	aJYI@
w:told	9B4@u
w:toll	4ZMVT
w:tomorrow	RF::]
w:too	KA@_M
w:took	N<U3T
w:tooth	@HOGZ
w:top	V^I(K
w:topical	FGFGb
w:topp	3D?Hm
w:tot	;3LHa
w:total	Y8A7Y
w:touch	2NQ:a
w:tour	JG13i
w:tourist	MKaI<
w:tournoi	DF9=d
w:tout	1E6aQ
w:toute	<IA3i
w:toward	U=PaA
w:towel	ANK=c
w:town	I@04m
w:toy	SJ=UP
w:track	<K9Bm
w:tractor	aD:JK
w:trade	=C]8Q
w:train	/?M+j
w:tram	9IMF]
w:tran	Q?L<T
w:tranche	fG=G>
w:transaction	FC7:h
w:transfer	V<K+Z
w:transferr	FI>Cb
w:transport	OZ@BO
w:travaux	CMEDc
w:travel	2:aUO
w:travell	QG<7f
w:treasurer	hAL->
w:treat	=B:Qe
w:treatment	4EQ^L
w:tree	6D=Y]
w:trent	;>OOj
w:trial	DZW5K
w:tribunal	=LA9h
w:tried	>LKMe
w:trip	P@Q>V
w:trout	MKC?_
w:truck	=EO7c
w:trust	HA]0O
w:truste	QK@[H
w:try	g:79F
w:tt	L8g76
w:tu	EEt7+
w:tue	7D:aM
w:tues	dD8]>
w:tuesday	H<?aP
w:tuition	YJ?;V
w:tuned	5IHKk
w:tuo	<F[8N
w:turn	X9L.Y
w:turnhalle	=H=YU
w:tussen	5E>[Q
w:tv	>G@<g
w:twelfth	S^[A4
w:twelve	<FY7W
w:twenty	LJM<Z
w:twice	9MKLg
w:two	:LQ[R
w:tx	OI?GZ
w:txt	]MI9J
w:type	1=5?t
w:typed	CLC?f
w:tyre	>EO@[
w:u	a1FBN
w:uhr	J<#Lc
w:uiterlijk	b2EW7
w:uiterste	U9<@Q
w:uk	@KMKa
w:um	Q@OFP
w:un	8Z^2H
w:una	>MK?f
w:uncle	<J>]X
w:und	^9F%U
w:under	P9Z'R
w:understand	DNKJb
w:undertaker	QO?Ea
w:une	9L7Y^
w:unfit	NO@Mb
w:unihakka	IIFFa
w:union	SDG@V
w:unit	C=cCN
w:university	PCa@D
w:unles	qYz."
w:unpaid	kQ)4?
w:uns	I9SZF
w:unser	EIX<V
w:unsere	?Y;D_
w:unserer	<L]NJ
w:unten	aMMU>
w:unter	UMFZ>
w:unterricht	]D=CH
w:until	B8bHP
w:unus	8HaaQ
w:updat	9CTBa
w:update	J@?RW
w:upgrade	<J=Ae
w:upheld	aMBFC
w:upi	>>V=[
w:upkeep	OG68Y
w:upload	,K3u>
w:upon	cG_=4
w:upper	>EA@d
w:upstair	7J7:p
w:upto	c@_95
w:ur	B<jAA
w:us	T=OXG
w:usa	aMDW;
w:usage	@K<Dj
w:usd	WEL=Q
w:use	J7^IH
w:used	3;j%T
w:user	DJDFf
w:usted	Z?L1N
w:usual	Z6P7L
w:usually	AMF@d
w:utc	:FN@]
w:utrecht	@E<@f
w:uur	2G<YT
w:uw	@JeMC
w:v	L>BLa
w:va	5DLYO
w:vacacion	7K:9i
w:vacat	.Hl9@
w:vacate	CNcO6
w:vaccination	.=RaI
w:vaccine	9G?Do
w:vaisselle	@HN<a
w:valable	6?X5V
w:vale	JG?VR
w:valentine's	CJEBa
w:valid	'9f5Q
w:validity	16qE3
w:validité	<Gg<;
w:valley	<K<Ch
w:valuation	2D5]V
w:value	4<>Wc
w:van's	<M^HI
w:vanish	B>m71
w:variable	;MjL:
w:vat	MF>?c
w:vehicle	M:bGA
w:vence	WDk=,
w:vencimiento	_BaB<
w:vente	CLEEc
w:verfällt	=Fi9;
w:verifi	FMAGb
w:verification	FMAHh
w:verliert	GIbI?
w:verloopt	9?b9F
w:verlängert	5F^0T
w:vers	7E=Ua
w:versement	UA?9V
w:verser	mMAE1
w:versicherungsschutz	X@NAQ
w:version	>ECGc
w:versé	/A9?t
w:vertrag	3>]9N
w:vertragsende	9Aa>C
w:very	T;5aA
w:verzoeken	eLJE<
w:vest	;N>Lj
w:vet	=IQHa
w:vi	=D:=o
w:via	fF:?S
w:view	?E?4k
w:vigor	<DK;^
w:villa	CMHKa
w:village	4F[SJ
w:virement	/>;:t
w:visa	;VC0e
w:visit	4<HNd
w:visita	9K3aK
w:visitor's	aK9DG
w:vivienda	=K]IL
w:vj	GLCHb
w:vk	7MEJj
w:void	*<eIT
w:volgende	0E9f@
w:vollständig	BMABf
w:vom	0CBDo
w:von	ST=@V
w:voor	FX3_L
w:vor	LA37f
w:voraussichtlich	6G_CN
w:vos	PA.VR
w:vote	9F9oK
w:voting	XEB:V
w:votre	FLmB?
w:voucher	/B?Hn
w:voyage	<KVHV
w:válida	3AY7R
w:vóór	B.We3
w:w	G;Ub?
w:wage	a3+GR
w:walk	5HW[O
w:wallet	]BH>Q
w:want	n?GS.
w:war	EX;AZ
w:ward	5D7<t
w:warden	GNdH<
w:warehouse	@NHFe
w:warm	ILEc?
w:warn	HOGJa
w:warranty	=9k+B
w:was	%B7:~
w:wash	:ES9a
w:washington	5IeG@
w:wasn't	;MCEl
w:waste	I;W9X
w:watch	;EP7_
w:water	XQR(K
w:wattle	IKGFb
w:wave	BLcBB
w:way	AYB@a
w:we	TB9Fb
w:we'd	eCLDC
w:we'll	Rm-EP
w:we're	bG:KJ
w:we've	G9FN^
w:weather	,>M5g
w:web	ANFAf
w:website	KLiB5
w:wed	T>Bk5
w:wedd	NC<L[
w:wednesday	K@5RZ
w:weds	TG>aB
w:wee	FJIHa
w:weekend	1C*0{
w:weekly	1F[>X
w:wegen	@H=Ae
w:weight	8F@>p
w:welcome	;?"Wq
w:well	6YJ2a
w:wellnes	JMIEa
w:wenn	mEU5+
w:went	.@5=z
w:wer	KD9^L
w:werden	9F9Xb
w:were	4F45~
w:wet	=IM:a
w:weten	;JAf>
w:what's	[LXP8
w:whatever	7ITh3
w:wheel	=a[DA
w:wheelchair	]I:Ka
w:when	qFP2<
w:whenever	VJ98e
w:where	9N^VE
w:whereof	;LEAi
w:whether	FK+fK
w:which	aHR[9
w:whichever	2FD2n
w:while	JHL6_
w:white	7F?Za
w:whitlock	@LBJe
w:whole	aFM2L
w:whose	qK8>1
w:why	9K@Va
w:widerspruch	DM?c>
w:wie	HUO2T
w:wieder	a>7@R
w:wife	LM?<_
w:wij	R[%WJ
w:wildlife	CMAm3
w:will	C[W@R
w:wilt	IKCa@
w:win	7J9Aq
w:wind	;EX?P
w:window	a>B'S
w:windscreen	PDi6:
w:winner	9ICEg
w:winter	Z=B.U
w:wiped	2Ee:H
w:wir	MTI=U
w:wird	8a7Gc
w:wish	HIU]>
w:withdraw	BEZb:
w:withdrawal	a>;EJ
w:withdrawn	F<X;W
w:withheld	aDGFC
w:withhold	KLW:X
w:within	J>(XZ
w:without	U>A^H
w:witnes	3KAY^
w:woche	aL@>C
w:wochen	dF_:1
w:wohnung	1I_CO
w:won	>LBGf
w:won't	A,f3W
w:wordt	K:S.V
w:work	)ES2m
w:worker	:JTDY
w:workshop	XH<@_
w:world	=KNTU
w:worm	BE>ZT
w:worth	HD[3T
w:would	j@HDB
w:wrist	@KYXG
w:writ	+HObJ
w:write	"BXeP
w:written	@AN=]
w:wrong	/K:kQ
w:wrote	.CI:n
w:wurde	9D0As
w:wurden	@LFBe
w:x	2>C>v
w:xx	NVD<V
w:y	G=>VZ
w:yard	@HM=_
w:year	LBhB@
w:year's	L;TPN
w:yearly	]=LQG
w:yellow	<JNh8
w:yes	BFMEb
w:yet	kG[N.
w:yo	N@K<W
w:york	_DF8S
w:you	C?gHR
w:you'll	0<nBY
w:you're	M9[]<
w:your	CFyE:
w:yourself	[G:^<
w:yr	[TPS9
w:z	?IK@c
w:zahlbar	h7'(G
w:zahlen	dB2/O
w:zahlung	aA.8M
w:zahlungsziel	g=BB:
w:zapato	@OHb@
w:zaterdag	AHE=e
w:zazzl	CJAGe
w:ze	AMCaB
w:zeitraum	NF6Ec
w:zero	dCQ:@
w:ziehen	Si>?3
w:zijn	W=M[<
w:zinsen	9NB>j
w:zone	AD[4W
w:zu	d<"/S
w:zum	J@KVR
w:zur	6@2Tg
w:zurück	0I8mA
w:zusätzliche	CMMOa
w:zwei	hC:8H
w:{x}	EC4D~
w:£	l[2-K
w:ª	WH@AQ
w:à	_:MX<
w:änderung	FKKMa
w:è	AK5<l
w:échéance	W5R6M
w:établie	CH>Fd
w:était	7K9Ek
w:été	/81:y
w:über	/BM>j
w:überweisen	X?1'a
w:überweisung	YB50W
w:überwiesen	A9CKj
w:€	tL+%E
w:₹	:@]CO
w:⏎	_?P-N`,
};
export const LETTER_TABLE: LearntTable = {
  scale: 0.0516,
  lines: `!	-<SMwH
! !	RCROg"
! $	[<OPU5
! .	VOW@=H
! a	>:a8RY
! deinen	B>HUJY
! if	=NA@9g
! it's	HWa@A9
! our	>?@@g>
! thank	bG>IEF
! the	^IQOD=
! to	jI<<5?
! tu	YLC6:Y
! valid	E;a?V8
! we	SQ,,YZ
! x	KG?AB]
! you're	?aGC?S
! your	VULZ>0
! £	JJSXK6
! €	a?UDE@
! ⏎	1E[Br?
$	~"aT^"
$ !	DEXEa@
$ $	ePOAK>
$ %	RZRQJ>
$ .	p>>LT.
$ after	O<>C^O
$ and	fRZ.1+
$ annual	HMG[U@
$ appli	XaHCK>
$ at	k<88R2
$ before	^Z@7F9
$ beginn	a>B9KQ
$ by	aP=TR/
$ cash	IC>];V
$ come	^47T>5
$ cr	JGUYK9
$ day	dIDO<;
$ deposit	H@fE@<
$ down	k@:7G>
$ due	?QZb=7
$ each	[<E0d)
$ feb	Y[EEE=
$ fee	Z?=VB:
$ for	]@XHAB
$ from	T7_R83
$ gets	m@?5A<
$ has	R,*^^K
$ if	aEI>HS
$ in	Y'J-aR
$ interest	SH]AM=
$ is	a&aG6G
$ january	k>;<C5
$ late	DJIBaQ
$ left	:@NaGZ
$ million	>?WEVX
$ month	8dAZ@6
$ now	[EF:[<
$ of	b>P7ND
$ off	/,Q2q3
$ on	>)NsJ#
$ or	JaECV>
$ paid	[N0R:J
$ payable	aE_6E;
$ per	QU0KUI
$ plus	j9R3=9
$ receiv	OL=RL[
$ that	[?@XL<
$ this	T;TBX;
$ to	d(=Y(Z
$ usd	AbMCOI
$ was	SJ2S[/
$ which	BEb>U9
$ will	PEeI00
$ with	RB_DH>
$ you	9JTcKE
$ ⏎	q0ZJH,
%	E;D8~/
% $	QaJ5?Q
% .	B_FLa0
% and	Yj9==4
% apr	8=D?^W
% auf	>,7An4
% gst	IMMhN?
% less	<DA@g>
% of	aLRZ=.
% off	'22-~"
% on	L9:>bQ
% p	Jm:5@:
% penalty	nGA9FC
% per	_9RABJ
% skonto	fB?A>D
% to	=?BEaZ
% vat	>MaTGP
% £	THR:HX
% €	@@FP>e
. $	gEIHS3
. .	XQJ7IS
. :	>GDOCb
. ab	2NRR?a
. abernathy	NO?SCU
. accru	cII@KH
. achebe	CIYYM?
. add	dDFDG?
. after	U^RBF:
. all	BBQXc4
. allow	?K_BDI
. already	Y;HB^A
. also	aJMLM?
. am	Ue=AI:
. amount	FUZVK>
. an	CRMR<V
. and	;VXR]6
. any	LN1[7T
. anyth	9dJGHJ
. apply	NaLIFA
. april	)J428n
. as	dX8FQ5
. ask	aIG?SG
. auf	bG5<FR
. august	=:C]FZ
. auto	IiI>B7
. b	Q?W9CZ
. balance	3YBjE9
. bank	_ESBI?
. because	X:;_EU
. before	MF?FZS
. bei	X>E:E[
. bis	eK<SB4
. bitte	?>"Fab
. book	@Y:;ZP
. box	K:]JJS
. brandt	LVO9?O
. bring	U(PR1]
. by	cP4X6<
. call	Cg:6Z9
. can	_I/:<[
. cash	f<;7Y2
. castellano	KaQAE<
. check	U7QK<U
. choose	BfF?<?
. claim	=CeII=
. collect	:?OYCX
. com	HKMbKA
. come	=1LP(l
. could	t/484E
. credit	BBL]W>
. customer	ZC:7Gb
. cut	dEDB@A
. daarna	KaX>@3
. damit	?^@ZD9
. danach	abB1L*
. das	:]MU:M
. date	Y:MMGR
. de	8L1a9Y
. deadline	SB>QU@
. december	_<S@U;
. deposit	EEBBEa
. der	K1LP<e
. deshkar	S:a<H;
. dezember	QIc5D@
. dial	:O]74S
. die	4VW]O/
. diese	OTTEF?
. dlamini	Q@KYLK
. do	3e=Ed1
. don't	0W]I6W
. due	cFCJH8
. e	bY<6AF
. early	R[BHT@
. eine	<b<YI?
. either	6XHIGa
. el	XJ-[4M
. ends	@DGCd9
. enjoy	;?<dKU
. er	>PB@F^
. es	>R?_K=
. f	[dGKL7
. failure	;MBEcF
. fast	E@JDEb
. februar	GAO9^S
. fees	X?CaK=
. feldman	YDF@GY
. ferreira	AO@aGL
. fill	P?=DFd
. form	GaHJNF
. free	>4;aSR
. from	MW7E,a
. für	Q_M=H=
. get	XE97UX
. give	5VAf86
. go	HAEY@X
. god	<ACFeD
. good	>BO]T>
. gracia	K;BcB@
. half	pO76B0
. hand	RU9@GW
. happy	;E^N;T
. have	OQ8>;_
. he	Q4YNVG
. he'll	7=AYEb
. her	UA=FJ_
. here's	;@T[U>
. het	WYI:CH
. his	1Y:P?c
. i	LO-P^B
. i'd	hJ?@><
. i'll	J:^8:X
. i'm	HIm87-
. i've	:NK[6U
. ich	UA[II;
. if	Gd8I;V
. ihr	JTGQY;
. ihre	HEU^D7
. il	@?7Q=d
. interest	ZRR9@8
. iqbal	BaITJ;
. is	e;T@D<
. it	>aC/'j
. it'll	/P_U0N
. it's	aO5=A]
. jalan	KMMhN7
. jan	ME=XP>
. januar	Q&HFaW
. je	>JXc9*
. juli	:aO:EK
. juni	RW?CXD
. keep	?;-ScZ
. kindly	hT74<;
. kowalchuk	PITZJ.
. kowalczyk	OQX6?P
. kulkarni	>EXPMY
. la	FI'a;Y
. landlord	;X^CLD
. last	a>7JRS
. late	aBE>CK
. le	X3OS>S
. leave	I8W9;a
. les	9Q=ZGW
. let	7@G/Pk
. lindqvist	XN=YD9
. look	NMc8I:
. m	R<RJA[
. mahnung	j>B6B@
. mai	1?9NZ^
. mail	_aA9D9
. make	g]7B9-
. many	J^HDV9
. med	]V@HDB
. member	XSE:EQ
. merci	S=7a>2
. merry	AH:fC<
. miss	RWOK9H
. mr	U>??Fa
. mrs	a:aM;5
. mulhearne	SPVL@5
. my	Ah6DU@
. n	SDH[J=
. name	?GLIMd
. need	bDCB?M
. new	BM6e[,
. next	D4-p4E
. no	7E&nKW
. nobody	;TW]@?
. non	1O9i<7
. not	KPW5SE
. noth	%HYdCD
. nous	WV>5DR
. november	NIUQQ;
. number	aRP;A4
. ochoa	a:B>Ba
. of	R?MYAP
. og	R=[5EO
. on	Hh)JR?
. once	AW@ZDG
. one	:;7NjG
. only	:?Z@UX
. op	;^AVCK
. opt	B@IJ]U
. or	]FC=TG
. order	Aa99b4
. other	Z?IJI[
. otherwise	k6;AEG
. our	[G.Ba>
. p	IX]1DL
. paid	F]DUF>
. para	?eEEH9
. passé	R_G?E>
. pay	cU)"a"
. pensez	BcH?F=
. per	]AY;A:
. pick	:]WBM<
. please	BN3MKg
. pls	aQ<LC;
. pour	>cC5RM
. pringle	RGCU]8
. question	@BC]GT
. r	d6SR?4
. rate	aFACHC
. receipt	>IAeMB
. receiv	ADT?K^
. registration	LYHCZ?
. renew	/}?-6*
. renewal	EgLEJ?
. rent	JUI7IZ
. reply	6M@9_Y
. return	VC:BCb
. ring	KWL6OQ
. rs	eR4U<.
. rupe	EYKaN@
. s	YPOZF5
. same	RAR4C]
. sans	jS8%J4
. security	5R8[^4
. see	52=dSU
. send	G3:=dY
. september	AIA>Ka
. shall	4QfPG;
. she	;]AZGN
. she's	RC?^CA
. shop	FYBFY@
. should	aaD;?-
. show	ZdA7L5
. si	NW?7=W
. sie	-1ba6W
. since	:LO]EP
. so	_4-MI^
. somebody	?CCaDY
. sorry	87Z[4]
. st	ZQL?MP
. start	O;@^@J
. stay	=i?AB=
. stock	R7SERR
. student	MU>CIW
. sunday	<YC=WO
. ta	SX>X?7
. take	QGST>N
. tax	@YaQKA
. te	:E]RCW
. tell	-I4YLa
. term	<VJFXR
. text	Ka:<[9
. thank	E&=aH_
. that	EaNG^&
. that's	U>:^UD
. the	TQNWA@
. then	?bH?EO
. there's	.VZY?I
. thereafter	VYA=JF
. they	WMQQ2J
. they're	aYDE=@
. this	5YM[JM
. thoma	>DJZKT
. those	cY9:=1
. threlkeld	CR=aY>
. ticket	M@;a<X
. to	UY&"aN
. together	aKGHKC
. total	R=WPE7
. travel	B_FHT>
. treasurer	^J8[96
. u	I3.g=V
. under	ZHNO@9
. unles	aW=CH?
. unpaid	kF::A:
. unser	D7CaaA
. until	AUHC_=
. update	T=@;aB
. use	Cp//BC
. uw	W<=VIW
. v	79>c@Q
. van	A;c3JZ
. vat	L?8OTY
. verhoeven	NC^@D@
. visit	Ia@a@1
. vom	VA@ZG>
. votre	?O8W<W
. vous	C<>fE:
. vroom	_TE>C<
. want	:gJIDE
. was	SBa?NH
. we	dINP/E
. we'd	Q[7:7W
. we'll	="dXBa
. we're	E5WS+^
. we've	a>1aT;
. wear	X6AC5b
. well	1NhG;E
. wenn	Wa<9C8
. wer	aA@<GP
. what's	WYJGC?
. wij	VDY*<Z
. will	[>[ED?
. wilt	6[B=>Y
. wir	^=DTR5
. with	eGDAE@
. without	Db=<?U
. worth	GYGHV<
. would	gO;>A:
. xx	7=Aa^<
. yes	QVFCT@
. you	;@Lb(j
. you'll	+;ec0B
. you're	?^LR;J
. you've	NaU8CF
. your	?GSp<7
. £	_*Ka:>
. €	PHX-_:
. ⏎	a>UEC]
:	WJHM9b
: $	WF[b%1
: %	B3:@jQ
: .	E,Q;Hm
: :	<8BaEk
: a	@OBIFc
: all	9FVOC_
: am	KH3ZA[
: an	B]EUX8
: and	>>[FFV
: annual	7LD]MY
: approv	CUa=<A
: april	?DXR7a
: ask	cNIDOB
: at	AEIEJa
: august	<U@:Ja
: auto	E@JLMb
: between	@JQDJ_
: biscuit	aXE@H7
: c	DUG9Ld
: cancell	:FCcKD
: car	?HFaGS
: cash	BLNCNa
: cashier	JNNaOC
: check	I>ZWLD
: chf	LWTD@H
: claim	I]ZDO<
: customer	QAK^K<
: d	Fd:P?G
: date	?_GBIU
: days	bSI9=D
: de	f1:I?P
: dear	?T=cE8
: dec	^6KB6Q
: december	JJa;TG
: del	G?cO?2
: dr	25SHCk
: en	FBJGKa
: er	<dLEL@
: es	RC<5Ke
: eur	M/:LEe
: euro	]YF684
: expiry	N^NNO>
: f	9JDSIa
: feb	a?2<UW
: february	R6]A<W
: flat	?RYJKP
: free	K7@?cI
: from	8aK:Da
: full	JX8>CV
: février	HKC[@J
: g	A[I]G@
: gb	@XCaH;
: h	D:MZE[
: half	bHEIKE
: health	FaK^N6
: hi	PHKY5K
: home	aDECLD
: hr	@=aFIN
: hrs	9OKTC[
: http	NULIZ@
: i	P=H[IT
: if	O?G^FC
: invoice	VBDXC@
: it	6A_IaF
: j	TQOR?H
: jan	aVQDJ9
: januari	P9RM[4
: january	<OXI;]
: jun	AKI<Lc
: june	@CBTIc
: kitchen	Ia[@C<
: ksh	[H@XF;
: kwh	U>B8L^
: l	aF<BET
: m	MY8Q@M
: main	aVNKN>
: male	L>NMNb
: mar	:EDH]X
: march	?R+M%j
: margaret	TaIDH=
: may	IH;L?a
: miss	VY@EKH
: mme	aVF@HB
: month	JVP=GT
: mr	IUIH5W
: mrs	L1JcRO
: ms	Oa8SAI
: mulhearne	Y>TDHP
: must	ZYNHH@
: nil	3TW]GB
: no	JSV=8T
: none	,B9aPZ
: noreen	J[@WF@
: not	cRG<KD
: noth	YA:]B>
: nov	7?LZJX
: november	:PU]IG
: o	KSOaNC
: oct	Za?HBA
: october	E:UJIa
: on	VO>=>Y
: one	NFNR]>
: order	CHLFJa
: owner	HCV[@H
: p	8WA>D^
: paid	<D?cKM
: passport	AKE<Lb
: payment	m@<4CG
: personal	XVBLL?
: pm	AL;e2X
: post	?ECHV[
: r	SKM[2A
: re	?DPcI<
: receipt	=BGhN=
: refund	>Ba>LU
: remedio	7W>SBV
: rent	VIB[J?
: rm	FZMaN7
: rosalind	>b]?J8
: rs	XSZH:4
: s	b<;HAV
: see	hN=AG?
: shri	S>HUNT
: sipho	[;GEKW
: small	RPW?HI
: statement	3GE[Lc
: su	[<AEZ?
: tan	aNR?KL
: ten	H?CaGN
: th	R]@VF9
: the	hQC6=G
: tidwell	XMXCK9
: total	VWNXO@
: tuesday	Y>BD:Y
: uhr	W<417e
: utc	;]H@CY
: visa	V?E[H>
: votre	>A<;_Y
: w	LL@TOa
: warehouse	@UV?DP
: wash	L]EZB4
: we	1TSLUQ
: whitsun	PGUTM?
: with	IBCADa
: x	a7>6@W
: your	<oCVI+
: £	i3_O'7
: €	a"d]"2
: ⏎	FU<O3l
;	]YCN)M
; after	SaSFF:
; if	RcEHJ7
; it	?CiCB7
; otherwise	_TBHE;
; the	SXJ[;'
; we	BLHEHa
; you	LLYQH=
; ⏎	@CSTL[
?	iE(.iL
? ?	aEJLJD
? a	I@UII[
? ask	SHB[E>
? call	M1QNEY
? cancel	aY@<66
? dann	BU@a>?
? i've	aHGFIF
? it	Z?DDC]
? let	7b>EDS
? no	<Y<a]1
? reply	XM@YI8
? ring	O]AD?K
? switch	OaC@=S
? tell	L8CGAg
? thank	fHH:CB
? the	aT@;Q7
? then	P<Ea@L
? we	QMB;^?
? we'll	XZF<M<
? we've	3c:?QS
? yes	7aCDZM
? you	[L@PBK
? your	DcIJA?
? ⏎	E470}H
a	APDJaS
a $	a,W[I*
a %	f@O9W5
a .	Ee<G3U
a :	M9@=Ai
a a	FSLcL?
a balance	dL?GLB
a battery	?[IKX@
a better	@aKJIC
a bill	%>VWZ]
a bit	CSW9?Z
a book	;NC]a:
a brandt	bHBEJI
a break	>VCaF@
a busines	=Jc?GE
a c	JBWa5G
a call	Zc<:9/
a car	XTY7B;
a card	c;718c
a case	57>@m:
a certificate	DBGFHc
a chara	RdP>D2
a charge	]HA@FT
a check	WFi2H%
a cheque	VFj,8'
a claim	6k8P;@
a close	MfDID9
a collection	fHCBK>
a computer	>XHaI?
a copy	HOa?AQ
a court	bGDFME
a courtesy	9I?ZXT
a cover	]THEM@
a credit	7RaY?+
a current	=jJDH9
a day	RO[.JI
a debt	fAEAJ;
a deposit	[8?@RR
a different	FW<[EO
a direct	PF@aG=
a doctor	>QaJKP
a ee	H=K[LW
a es	RYOYO?
a fee	HTA@ST
a few	RL;TOS
a fine	ZLD;XF
a finger	^7B_F7
a first	@E]BCS
a flight	<BBCaZ
a form	<KYIKX
a fortnight	TU3S7N
a free	JO6Na0
a fresh	7g8K@P
a friend	4B<cb2
a further	R]<TF:
a gap	XULHG>
a gift	<GA[@Z
a good	]BDC:V
a half	CUG@c:
a head	gE6OP*
a house	g=EH:?
a iss	KcLLM7
a jalan	LNN_N@
a las	IKT87Z
a late	[XEMD=
a licence	NaLCF>
a list	FG>KLc
a little	0EP7aY
a look	0[=[NH
a m	EV3EGb
a medical	8_E[DB
a month	5fBSV<
a monthly	@XNMNU
a name	:CJJW]
a new	Hr83BG
a nudge	>YHGJT
a one	MWRWG<
a pagar	]@B9DU
a paid	PIF]A=
a partir	4TTWY8
a pass	CaMKMH
a payment	d9:I=S
a penalty	d_B283
a personal	aF@@HI
a photo	MC@C@c
a place	a14:.^
a plan	MYECU?
a pleasure	BF=XHa
a prepayment	h>EB?=
a private	QWNNU@
a public	V[III<
a quarter	Q>GR[A
a quick	=gDQ<:
a quiet	]EGFW>
a r	G=XREX
a refund	4E0dWX
a register	W>IFJ]
a renewal	?NF>L_
a request	6LD[M]
a return	]<W?H;
a review	ZVG6?M
a saving	F@JI^L
a second	RHK:[H
a security	BdKKI?
a short	>LYEBV
a sign	Z?ED>Z
a slot	ABG@Ja
a small	fR7:F?
a ss	J@MTMZ
a statement	=EZHJY
a student	a@HCKZ
a summon	bGK?ID
a table	PAD?WT
a tax	S@>>aU
a tenner	H<@Wa9
a thing	;BSZJT
a ticket	]SGB@B
a van	T>AV>T
a vroom	R9<NXR
a warrant	iAB7=I
a week	@BaKMU
a year	"p>ATS
a zone	V@GYCA
a £	JB[Cc,
a été	8/T^:V
a €	AO;R[<
a ⏎	FM9WBa
aa	8SJHDY
aad	F=HDEa
aadhaar	S:BDEc
aadhaar no	IAMJMa
aan	I[UC4J
aan de	Fc=OAD
aanslag	W?;YB=
ab	@a"6V^
ab .	Gb<MO@
ab :	;TCAAZ
ab dem	1Q5LAa
ab uhr	?/5<Tg
ab €	99@?g=
ab ⏎	;_EADT
abara	H@a:I[
abbey	O;SCD]
abbiamo	S2:[@P
abbonamento	;^CUA6
abbuchung	i83M=5
abernathy	WN=QBR
abernathy ⏎	QI?TEW
abgebucht	5:6]Fe
abgebucht .	5:6]Fe
abgerechnet	a:QCA7
abiodun	S_HIG?
ablauf	;J==Eb
able	Q]L<M<
able to	R^L7N=
ablesung	U<Y4C?
abn	XDMTI;
abn ⏎	XDMTI;
abonar	a?0LW4
abonnement	Fk)V-"
abonnement €	^C>MGF
abonné	^IC?HP
abono	UWY785
about	"SPW8k
about $	@fIH?A
about any	DAIGDb
about april	T[>=BO
about february	5?8e<Z
about it	T@X?DP
about march	@AWAYV
about the	'9aP3d
about to	2[S?8R
about your	>jWI=.
about £	;RHLQZ
above	Ra%IVJ
above the	WG6;QZ
abrechnung	P1aH8G
abrechnungszeitraum	aCR8IF
abroad	6cP>UH
abschlag	X;?XFC
abschnitt	=GKILb
abzug	l6N366
abzug bis	gC><=A
ac	ZC?GGX
acacia	;X?:ZK
academic	N1DDDf
academic year	T8FEG^
academy	XMQI;H
academy ⏎	TAYPC>
acc	WL?ZC8
accept	a*caB9
accept .	TP]:JC
accept our	:?hDD;
accept that	?@][K@
accept this	@JAB[W
accept your	<6Vf@9
accept £	fEC@DA
accept ⏎	LDZWC<
acceptance	B>Y@]S
acces	Xd@/<L
accommodation	ZVB;IM
accord	RLD?FZ
accordance	DANNNf
accordance with	F>NNNf
account	[&a]3D
account .	>[Mh%7
account :	U?UGBP
account activity	IHF@Aa
account and	5@M[aP
account at	EEG>Kb
account balance	?EA]La
account before	YU>7WB
account bill	aJ<OM=
account by	VDx"+"
account clos	GAPbG;
account for	a?3N8Q
account from	Uf6995
account goes	gD=>K@
account has	7ASQ_:
account holder	N??8Eg
account in	=BL[]=
account is	6-FuN=
account jan	BKb@M?
account name	9>?UIe
account no	ZX@2ET
account number	NF:-Io
account of	B9/]=a
account on	F%agK3
account open	?A^CHT
account statement	@C?;Kl
account summary	QIE@Na
account term	WaG?LI
account that	@RaAI?
account to	j<A:@C
account up	_FQIJ>
account we	C:WZNY
account with	M=AZKT
account within	KDT=MX
account £	lH:IA3
account ⏎	TDM=1c
accru	aEW7D=
accru daily	kJ:ILC
acct	W70g:'
acct ⏎	WG=ZE<
achebe	LMK]:H
achebe ⏎	P;:]DV
achetée	5a99Y7
achieng	^??FUH
achterberg	L]IIX9
acknowledgement	;H@_J]
acknowledgement ⏎	9KAaKa
acompte	iEC2EC
acorn	S5AW8T
acorn nursery	I;6a?T
acquitter	fEB@EE
acre	[b<>G;
acros	W<BFaE
act	@IQITX
act .	IAIINa
act for	=@CBa[
action	F5XWJW
action .	aWB>M?
action is	<C?aIa
action need	;DXcI6
action ⏎	ACP>Ld
active	9j@B@F
activity	S=>IQ]
activity ⏎	:GDOAc
actual	aBV3FJ
ad	<CGaNO
add	vF*1Q8
add $	dFE@F=
add a	B?HKbA
add it	jA8FJ=
add ⏎	FaLINE
added	d<VA:G
added .	fDH8II
added for	?SaKMG
added to	hCP7E@
added £	CGC?Ma
addition	BOCIMa
additional	WK8SCT
addres	5f@9UZ
addres :	SLD?I_
addres has	KYEJZ?
adebayo	<MBYHW
adeleke	RV>YD;
adeyemi	@LTTKR
adj	PLLbN<
adjust	27Vb<Q
adjust .	GB^6FU
adjustment	ABKcKN
adjustment :	@NL_OH
adjustment ⏎	AMJcNM
adm	OIK_M>
admin	[<PRD:
admin fee	ZFX;IG
administration	?B=?Vi
administrator	P=]RE5
administrator ⏎	<DaYN>
admission	T-9LOa
admission :	GENDOa
admission of	VEFYJ?
admit	T[<97M
admit card	V9E?=Y
admitt	G8>XA[
adomeit	:^]7F9
adomeit ⏎	:^]7F9
adoption	H@KXKW
adult	<bEMJJ
adult education	KF[GW=
adult ⏎	=WB<TR
advanc	?[CYBB
advance	[BYG3=
advance of	^FM=I<
adverse	J@LKOa
advice	.Up19F
advice .	@aIHKN
advice ⏎	&Rs+?D
adviser	@WEXVA
ae	9M?]B[
ae ⏎	=QFWFV
aed	FaF>LW
aed ⏎	GaG@MS
aes	LNOaOE
af	AY1f82
af op	;gBJD4
affair	DMCADb
affect	1=:CCq
affect .	98<EGj
affect by	DAJKIb
afraid	T]VDH5
afresh	CaGLHA
african	ROW>LI
african revenue	TEX?MI
after	fm30G9
after .	GZ-GPU
after all	A:AVKc
after and	_VICE>
after april	Ma98:U
after days	A?aKKO
after december	_OT;S.
after due	dFA>L>
after feb	TXAVE>
after february	LY7ATN
after it	aJDCLC
after january	RH82h+
after march	^],MV1
after midnight	FAKFLb
after that	Xs;,C:
after this	_S=6SB
after which	S_DEH=
after year	>ZGF[N
after your	LUSM<J
after ⏎	G_7TV&
afternoon	IW53:b
afternoon tea	@]@;?V
afterward	DT98J[
afterward .	O@>?>f
afvalstoffenheff	PB=]F@
ag	PBJT6X
ag ⏎	XGDT<O
again	OR:T1^
again .	NcSO?/
again because	VCYBL=
again before	5bCZKE
again by	6>JQFd
again from	9895Ol
again in	H8KGKh
again on	N0<HFk
again ⏎	BIHbJR
against	ZR?>JT
against the	8aC?K_
against you	dECCIA
age	6E@JQm
aged	a>GCDK
agence	HRRNU?
agence immobilière	YYJ=LE
agency	HKRG6a
agency .	aBCTK?
agency ⏎	ETTR9E
agent	CVOHc6
agent ⏎	KaMLMD
agm	dAG31O
agm on	aNAA8K
agnieszka	@FD]JQ
ago	GgGE:B
agre	[?h?/E
agre .	8OCZJ[
agre by	AHaMMC
agre on	c;V:EO
agre the	[ER?KB
agre to	:]VOFP
agre with	^@GXG9
agre ⏎	=CcJFF
agree	e4N7LR
agree :	CEaDII
agreement	=h9T+W
agreement .	XKH@L[
agreement and	AHNLOc
agreement come	CcKLM=
agreement is	:VCcIG
agreement made	>HFZJY
agreement no	9V>9Da
agreement sign	=KHBCa
agreement will	X=FZMH
agreement with	CEONOa
agreement ⏎	?^5H:a
agriculture	<Pa?KQ
agua	>CZVGH
ahead	VD<LCY
ahead .	6ROVHV
ahead of	U:;NDa
ahead which	aJGGGA
ahmed	?aHEZ4
ai	P6B_GK
aid	CS?]2U
aid at	HkIHA4
aids	AaHDX<
air	JT:SGU
air zone	T?AZEB
aircon	aW=CH?
aircon servic	aW=CH?
airlin	PST@IT
aisha	X<8ZHU
ak	Q@GaJR
akela	_F=<=S
aktenzeichen	B@:aGT
al	FNT3SZ
al de	M7X+[N
al ⏎	8?[UJT
alarm	G[0H0W
alarm ⏎	ROBA?X
alder	aL<8:V
alder ⏎	aJH>FE
aldou	^TP=BD
ale	KHG_H?
alejandro	=>BDAc
alert	@?DVaE
alf	CW;aC6
alignment	[@FCUD
all	9=K[Va
all .	PDHD/c
all amount	CXY>MM
all at	PIT_>1
all day	?SJHEZ
all member	F<:TD^
all of	F*UIGb
all on	S?JHK[
all paid	5:Xb>C
all right	bKIGNC
all set	D9?EEe
all sort	?@aOJF
all staff	7Za?BJ
all your	OL3]U:
alla	3O>WC^
alle	<KB>Gf
alle gute	9:^>Da
allen	dCCNH;
allergi	M>HCBa
allgemeine	8E:]DW
allocation	CFaCGB
allotment	MW.T:T
allotment association	IKH^K=
allotment society	>^FUGG
allotment ⏎	FHI=Ga
allow	=hZ?1C
allow until	?>i:A:
allowance	CJwB9"
allowance £	?Ka[ND
allowance ⏎	H<_VG;
almendro	P;<<Cb
almendro ⏎	Q>>AE^
almost	@a:_?6
along	WaW3H+
along with	Ka[:F9
alpina	TS8?FT
alpina krankenkasse	TS8?FT
alquiler	SW>LCN
already	69WUR^
already .	=dIDW:
already paid	NUX=>N
als	PJ7.Oc
also	pDHJ26
also bis	e;@EFB
alte	MSX?G?
alter	?R@SGZ
alto	QFHF@]
altogether	i=H@CB
altogether .	h>IAD=
altri	8L=OA[
alway	QF;F8b
alway .	S7EHBa
am	ANQM6]
am .	RSIO<N
am and	=C>ABj
am auf	<EbDJD
am bei	<TG]JE
am fällig	UZ?IF?
am in	;<?EHf
am on	FY/GWS
am pleas	>:WRJa
am pm	LVa@D5
am seine	DcF?L=
am the	ADILaD
am to	=5I6In
am um	aON4?J
am von	@<3gRG
am wurde	RB7bI=
am ⏎	NW7E5Q
ama	GFKFKd
amalgamat	W:6]8M
ambulance	_I?SG9
amende	VC@=Z@
amende minorée	aEGCDB
america ⏎	KaMLM@
amount	a@a]<3
amount $	[XLC9E
amount :	9>VdAN
amount after	bFLDNE
amount by	l@T5=5
amount due	pR6DB2
amount from	@F_DKN
amount is	<>VfI6
amount of	ON[NL=
amount payable	Z?RTJ3
amount receiv	2F;oJ;
amount rm	ILMjM@
amount rs	ZSENE>
amount tax	LNNhN>
amount will	@FZZHG
amount you	JV8aJ?
amount £	-9aY>Z
amount ⏎	a>ZEBL
amt	]<PIS-
amt für	K?_BEA
amt ⏎	IMNhM<
amtsgericht	b><Q=@
an	AmI=FJ
an .	JdNW-0
an account	WP<=a?
an additional	_MAIC>
an appeal	aF:KKU
an appointment	@XHEFY
an den	:<XVHU
an der	YR8UBE
an die	I5N64f
an empty	aW>A@=
an end	;cFM1L
an engineer	BXBE>W
an entry	J?MMNa
an envelope	^P[EH6
an extension	[WGDH>
an extra	6a[BT6
an hour	5HV8_T
an ihrem	>a[=G>
an inspection	CfIKF<
an interviewer	??CG<e
an invoice	V>@YZ:
an offence	EeDDBE
an ⏎	T[MVM@
analysi	@?]CLY
anchor	>GG^GR
and	JP<DV_
and $	O?bDHC
and %	CTIG[@
and .	N0QK8^
and a	S<@KVW
and after	A[EM]<
and again	P?AaA;
and all	H8R[@W
and am	AIABEf
and an	AfHJB=
and april	a:<2WT
and back	M=>PXS
and be	5E=;>k
and benefit	<EP@Gb
and between	F@OOOe
and bring	GUK:=a
and can	WF@DOY
and collect	?DFXMX
and come	ZB5R<T
and complete	C@LELa
and confidential	EaEDJI
and content	FPJ[O>
and december	K;OM8_
and don't	V8BXV:
and e	HaMIK@
and each	KK=aMO
and ends	?hGXA6
and expir	CEFIIa
and february	"@2Pbc
and for	B?HXHa
and from	BbMJKB
and get	=91BoG
and go	[FD[I:
and half	QDC@aB
and has	e@99FT
and have	Qa@5LM
and help	DX@G[A
and i	]L[;?6
and i'd	OZX>F=
and i'll	J<h2X7
and i'm	iO>DD7
and if	]AA]>7
and includ	[^30M?
and insurance	:TBEWV
and interest	_[;>E:
and is	f:V-3X
and it	MaQ8FA
and it'll	KMS?_6
and it's	R[R<J7
and jan	ZD:<a;
and january	K+L5Ub
and july	7TD[NT
and keep	LV@=a6
and last	K[D=HR
and let	7_VLKR
and look	W>EFYK
and mail	JcD=GL
and march	75+XPn
and may	ZF@@]J
and money	aGHFX?
and month	aAFBJU
and mr	fW39>=
and must	<PaKZ8
and need	a54:?d
and never	eTC7IA
and no	NX3SLJ
and nobody	Q@@R]A
and not	XZ496W
and noth	a4SK?Q
and november	M7RVBS
and on	JGa9FR
and only	Q;[CEZ
and open	<@F=Ai
and other	DDHJLh
and our	aAA5MW
and paid	8B9jEE
and pay	_A-,d;
and payment	]ULB@H
and phone	AbDE@N
and place	J?MMNa
and pm	CGHJIa
and post	V@DIB]
and print	IDJENa
and re	L;C=YW
and receive	GaKGV?
and reopen	>HBFVb
and return	AI=@Dk
and save	@FGBc?
and say	:bDX@>
and see	@REYXC
and send	0X3S5_
and settle	aEKJED
and should	,:rO7<
and sister	YCFB@Z
and so	[[SJ;.
and somebody	KaNLKG
and someth	?;GD@j
and stop	;ZEP>T
and take	<Za?R4
and tax	GHGLKb
and tell	4DV;>f
and that	MHAS@a
and that's	<dQW?4
and then	?a4T/X
and there	G@DWDY
and there'll	@OEFWU
and there's	@6>SUa
and time	[EG:H[
and turn	HEG^T?
and two	BaFaI<
and was	^@9PM[
and water	a??:?[
and we	YZUMI'
and we'd	W]B?L9
and we'll	K8<.wF
and we've	RP<X8J
and when	8XH]LR
and will	*HX^LQ
and with	AfIIG=
and would	e<SIJ<
and you	WMBVS<
and you'd	>_=A>X
and you'll	ET?2Db
and you're	>^_7;F
and your	F].^@J
and £	kFQ5@:
and ⏎	]G=J?W
andernfall	_]>@@7
andheri	WaEKC@
ane	@VEHAW
angebot	2J:9cW
angekommen	MUY:F<
angekommen .	MUY:F<
angel	[>HADY
anil	TV<R?K
animal	Sb9-5L
animal servic	=dICD@
anke	P]S%9S
anke brandt	?WD;Aa
anke ⏎	@aFJCV
anneli	a^??5K
anneli !	XX?:@U
anneli your	QQE<F[
anneli ⏎	R[QJ6F
annika	M[;</_
annika brandt	[>BCIW
annika ⏎	^QM?AC
anniversary	BaKIK?
announc	Q;FBUU
announc on	W>IGBV
annual	GZ'K?a
annual assessment	hIBAJ>
annual benefit	EDAGLa
annual fee	d38PV6
annual general	;FFLKe
annual leave	A]aGM9
annual meet	M=>ADa
annual multi	GbKJG>
annual pass	FeFB<=
annual percentage	?INKOa
annual service	SDHYK@
annual statement	5C95Gn
annual travel	<MHBWV
annuelle	Q_D?D9
annuity	<Ia>KU
annulée	37?m;0
another	El<S8@
another $	g>FBD<
another insurer	FbJGMC
another one	=KCdG:
another plan	AbIIDD
another twelve	9iHGI=
another year	H_9O5M
ans	:d@HS3
anselm	ZWT@>5
answer	@8H6Nm
answer by	9C]GIY
answer to	@BFIEb
ante	QQW"LG
ante de	^YHCL9
ante del	KHW"PJ
anteil	R:K]B4
anti	<^FD^D
antonia	<PJFJa
antrag	/WaE8K
antrag auf	7dPTA0
anual	Z?HLJP
any	4F;QoR
any branch	tH@*=0
any city	@LJGOa
any error	=GA=?h
any further	W<JEMa
any longer	>[=_E?
any more	@C9a?[
any one	?CHJ^O
any payment	9EXZLU
any paypoint	f=JDKC
any post	a]=7GC
any repair	GcJID>
any service	M_MIL@
any stand	BAEeG?
any time	SI*RVN
anybody	Je@58U
anyone	K<C?bQ
anyone .	<EVXZ@
anyone who	J8E?aV
anyone wish	CIILIa
anyth	L?PY@S
anyth .	<'LcAb
anyth and	G?YAM[
anytime	NC@_CK
anywhere	>_G@QL
ao	G=KVJ_
apartment	HW?:ST
apartment ⏎	S[A;AO
apologi	8DbRFM
app .	:M^LNL
app and	?HHNEb
app before	FbIGH@
app store	CAHbL?
appartement	QAB]B<
appartient	WYGIJ=
appartient de	WYGIJ=
appeal	=5"kNY
appear	R.1WOY
appear on	Z88aA2
appearance	>JCaJE
appel	ZH@RF?
appel de	cID=IE
appli	Ea=U[<
appli .	VD1<[R
appli after	GcCFJ@
appli to	GZ@P]6
applianc	BN@:WX
applianc ⏎	8BF@Za
appliance	8b>]B6
applicant	(@U2Kp
applicant :	1B^0:h
application	CXE6Bd
application for	gH6JFB
application ful	D>DFIe
application is	D@[9D_
application ⏎	LO6>>c
apply	EcF3[H
apply .	2;VKaS
apply for	UlU02)
apply from	EIG>]S
apply to	?HFJEd
apply ⏎	JAMONa
appoint	ACKKHe
appoint my	@CKKHe
appointment	3:-*Sv
appointment .	=>BDCh
appointment ⏎	D?GGGb
approv	A;v@R2
approv $	;Bg@B=
approv .	C4W=Za
approv :	ZHV?KF
approv on	SNX=JN
approv ⏎	4FlP58
approval	KYRNW7
apr	O@HARa
apr $	WGSKH>
apr .	+GZL?^
apr ⏎	WS5STA
april	8[FD:j
april $	F?V]LG
april .	6aYF6V
april ;	a;AD[C
april and	J<,]aN
april as	B^B[I5
april at	@EKLLc
april but	P:GCGf
april if	J>JHUZ
april in	<M?9W]
april to	:MU7UZ
april you	DaJKKC
april your	L<Y8Ba
april ⏎	7UP3Aa
aprile	Y:;PDQ
aprile ⏎	^?@SH8
aprobó	cFEAHB
aprè	Pb8O;-
aprè le	:jA>D5
apt	Z[<VF@
apt c	W]HCK=
apt ⏎	W?BXKL
ar	E:JQJa
ara	JbLQK;
arbeitsprei	PVA?GQ
arcade	=L[?^@
are	VNC>Ia
are .	S4Q9@a
are a	A;@>]a
are about	AMFG?]
are asked	_a?GJ=
are at	2XDETZ
are available	^MLPN>
are below	cNH@EA
are book	KDKKEa
are chang	?V=<H^
are coming	@DHJLc
are days	dFE?C@
are due	A/W.4j
are eligible	=AUBaA
are entitl	7V[DJU
are free	2Q@9Ce
are given	VK>aBA
are giving	8SEWHS
are going	:XIEa;
are hereby	]AI@JP
are in	G8b]@<
are includ	NSKLY@
are no	3a5b7L
are not	FQN^=K
are on	T64VC_
are only	;A?BXa
are out	a[HFK?
are paid	R@9V@T
are payable	e7Q3:H
are pleas	8TZDIT
are protect	=aBBDW
are ready	W<6U9[
are requir	TQY9CL
are return	VM=]C9
are send	89c>XE
are sorry	8RUXJK
are still	>RN]V/
are struck	bAJGHF
are taken	YCG?KV
are the	9?aCHa
are to	IJi8A>
are unable	DaIFMH
are up	QiJCI6
are very	?GaJ]A
are wait	:X>CMa
are welcome	a<FGEW
are you	4QF>bH
are your	WJ9RFU
are £	bU.UJ,
area	9IQ1_[
area ⏎	G@LJHa
aren't	HcED?I
around	9MJOFa
around .	@_M@CS
around february	E>[XHI
around january	@EMZKV
arr	==C]GT
arrang	c@9GIX
arrange	>]@?@T
arrangement	JKDX[@
arrear	m"V[4"
arrear of	ABLcJA
arrear will	]JVCL;
arrear £	bHV5I=
arrear ⏎	cHCFM@
arreglar	cFEAHB
arreglar el	cFEAHB
arrest	@;ECaW
arriv	@7jS"Q
arriv by	O<F4>^
arriv on	<I]T7L
arrival	?;a3Ec
arrive	CU];LG
arrive by	T8a<@2
arrive à	;c>/>R
arrivée	AUE>ZL
art	LK><A[
as	V>=_:^
as :	ZXTFL@
as a	K<Q_KO
as agre	aLLK@K
as at	C927=p
as before	W1:_CR
as ever	DILJGa
as far	?eKJG@
as follow	R9]LNN
as from	;[CZHD
as is	EEIB@d
as it	V3a3=Y
as long	IP>::a
as normal	=<A@Jj
as of	UF9YPJ
as on	>@D[KW
as one	EBHGb?
as per	[Y8R>A
as proof	BPGaN@
as request	N58lE7
as the	]IW;Y7
as they	?RCEI_
as this	cB@TC=
as to	=_IIMO
as usual	P:XBAZ
as we	LUS3?T
as well	H=bEX>
as you	-?QeLV
as you've	LEBaE:
as your	@ZHHFU
as ⏎	>X>?Ha
ascensor	X=4_A0
ascensor .	cFEAHB
ashdown	<[U=DS
aside	M8TTSM
ask	cFP<@F
ask about	aKHJMF
ask again	<V:bH=
ask at	OZBXC>
ask for	sAG&D6
ask the	IZZBH:
ask us	L=OR>Y
ask you	OSK;GW
asked	G45p(Y
asked .	KLHa>H
asked for	F,Le8Y
asked to	Ub6]B/
asked us	[77NA]
asked you	<J>fKD
asking	?F>d5T
asking for	<HEc;R
asks	Sg><;C
asks for	VeE@H9
assess	a?IFFR
assessment	f0IGFO
assessment :	T=ETGZ
assessment on	=ILZLV
assessment original	NLHaN>
assessment statement	[KI9IQ
assessment year	;CZQKV
assessment ⏎	iCMEA;
assessor	>>X@Qa
assessor's	SG]FK?
assignment	?dU=C9
assistance ⏎	UaGLK@
assistant	JIX?EU
association	aBLQN4
association ⏎	TNPV91
assur	D^GWE@
assur :	TJGYM@
assur shorthold	AaKJMC
assuranc	QSEYF;
assuré	;hG>A;
at	MI=9Xj
at $	JUIaN1
at %	aUOEN3
at .	I930<t
at :	PM-@Ae
at a	_aH0M=
at again	:RV>EY
at all	IE=UIV
at am	DE03Hm
at any	aO3CUF
at december	AT;??c
at every	BYIIa<
at h	_HB>DO
at half	:KTE^K
at home	R:=?Ma
at it	YFX=FL
at midnight	*f<P]7
at milner	=OB[ET
at mine	8DFGEh
at no	Q3:=jK
at noon	SO>KYE
at number	?@FJ^N
at on	JD?EE^
at once	JXaQ75
at our	?[T4ZA
at pm	F*+_/e
at present	3h<aAB
at public	dEFALA
at reception	YYF@V6
at six	A>]DSH
at the	dCP4FP
at this	>:JFbO
at train	6=VdE6
at with	>FD@Id
at work	>lWD<0
at you	aV@AID
at your	IXT@*U
at £	IV=HG[
at ⏎	J2DLDj
ate	?EHKDb
atención	>fB?E>
atla	OBY];4
atm	6AC=Hm
attach	dTIH94
attach .	lF1@?7
attend	D6PFEg
attend .	:?@QDb
attendance	@8AGFh
attention	:S@Ae=
attention :	BEFJbD
attestation	@AZ<D^
attorney	SK;NWP
attract	dC6L8I
attract a	_CCU@<
au	PCT<XM
au delà	_SFAB?
au décembre	Y>^2?G
au février	59=5]a
au janvier	g9<CX0
au lieu	<DFB]W
au mars	N<>bE;
au novembre	UGZ>FA
au plus	ZHW"FF
au ⏎	QV@;@U
aubrac	aWF@I>
auch	=P?TBZ
auction	SNS5Y=
auction on	S=W<ER
aucun	@6Gf<P
aucune	A0Xa=V
aucune démarche	L2ZO>Y
aud	?ZTWB:
audition	VDF@Ba
auf	;3q(]B
auf das	a;X2@3
auf dem	gIE31G
auf ihr	)Ap9;>
auf ihre	WDVD@A
auf ihrem	0Aj@AJ
auf verlängerung	@dFGE9
auf ⏎	R>[=GA
aufenthaltserlaubni	@dFGE9
auftrag	BR<UDV
aug	IW559^
aug ⏎	Pc?DBF
august	AC>W)l
august .	ABKN1g
august :	YH=YK:
august and	THXTE4
august at	9DD]L]
august ⏎	AW5=Ae
aunt	5VV5:]
auntie	X]:P88
aura	Z=COBS
aura lieu	Z=COBS
aurora	E>B<[e
aus .	4aQ<BS
aus der	_C>WC:
ausbildungsförderung	K?_BEA
ausbildungsförderung ⏎	K?_BEA
ausgestellt	<j<B>6
ausgleich	bCCEI@
ausländerbehörde	BaHJG=
australia	4TU<_C
austritt	;WDPDU
auswei	YT87<R
auszahlung	"6w*S5
auszug	=?SELa
auth	GKKcI@
auth code	IKNaKB
author	8C_@ST
authoris	7bAMEO
authority	@eQJAI
authority for	GfKCK=
authority ⏎	QMUTE@
auto	Ma"d<8
auto debit	>EFgGD
auto finance	:YDZCJ
auto insurance	:pILH9
auto loan	b?7KCI
auto policy	eHB<N=
auto renew	RQ>Q5Q
auto renewal	RB@b=8
autohau	.f.[1F
automatic	BV=WMN
automatic renewal	=WE7CZ
automatically	OCQZ:O
automatically .	4Y<R@X
automatically on	S:FaI;
automatiquement	=Ha2Aa
automatisch	_L56Y3
automatische	H7<cAL
automatische incasso	H7<cAL
automobile	IgNKL<
autopay	?E(k1R
autopay is	Z<@V?;
autopay mandate	@T?MFZ
autumn	CQVV9R
autumn .	:TWCCY
aux	;6KXLa
available	ZXFKP>
available from	TdIE?7
avant	CTB?VY
avant cette	EcJ@J>
ave	NLL2Fe
ave ⏎	R=JAKf
avec	9RPa2J
avec le	IZE:FS
avenue	DQ?LSV
average	<[P7=a
avez	GK>]>Q
avg	cMK?NF
avis	mF/"3Q
avis aux	?HICBb
avis d'échéance	eSB4F9
avis de	q=>6@2
avise	75DEEj
avise ante	75DEEj
aviso	<:CD]^
avoid	aM33d;
avoid a	V>F;^A
avoid being	>bMFCM
avoid disconnection	cGJBFF
avoid return	<DFZ^A
avoir	:A@fFA
avon	E5SL=c
avon bien	E>XTIU
avril	JcT1:B
avril .	JcT1:B
award	%JvCEI
award a	<GcDKJ
award of	R??F@a
award to	H[GG@L
award you	4?bYAI
award ⏎	<BeRLC
away	SG5MUW
away .	WMK9BW
away and	@THWKP
away for	a@DFZ=
away from	QE:aJ>
away on	S_A??H
away with	AJ=AY[
axis	C[I<LV
axs	cTI;HC
aydın	VE<ZG=
aydın ⏎	VE<ZG=
ayuntamiento	WaT5=3
ayuntamiento de	WaT5=3
az	RZIYL>
b	MZ<>4a
b $	jGA?J7
b :	EJ889b
b b	CaHFV8
b f	=Q<WH[
b is	RNZAE?
b on	<aHHJM
b v	;?a<EY
b ⏎	JQ<RAY
ba	CXC9Bb
baby	KLP+Ja
baby is	MC;=@a
bachelor	FDJLMb
back	3@_GMc
back !	MG8[U9
back .	5]URMG
back :	EBA@W]
back and	6QNSQX
back at	<T_X@.
back by	^QM#JL
back door	G<@JZV
back for	LaQ<IH
back from	8XA=]M
back in	POFS4X
back into	TQZA@;
back january	aDOB>Q
back of	Q6S:?e
back on	>:dDMX
back pain	M>MKNc
back so	:XD]EF
back the	GCg:;G
back to	FQn9(I
back up	K?DCaP
back with	FTS?;X
back your	TA=]HR
back £	a;JT=2
back ⏎	E@aD?Y
bacon	>T_HD>
bacs	>>g=GQ
bad	4S4W^J
badge	=gGYE4
badge .	@aFFW9
badge is	=:Y]HT
bag	.WL[]>
bag .	<SF]<P
bag ⏎	BIYD[?
baggage	9@W<Ra
bags	DB3,Ve
bags are	?DIB@d
bail	MND9Ha
bailiff	XVC>W=
baja	7D>]7Y
bake	=@CC>d
bakery	TTIIV?
baking	???HDd
bakker	YN;>DT
bakker ⏎	>UCDJ[
bal	HaO6?B
bal .	W[A@F>
balanc	b@62SR
balanc payment	aM:9JT
balance	SB2p,G
balance $	@0Jg8S
balance .	:HNb4N
balance :	9aKa:>
balance at	>VIEB]
balance brought	OH_JJ<
balance by	_GDUJ9
balance carri	?EJ@Hd
balance due	w@20BE
balance for	fJG>MB
balance in	L>CMH^
balance is	f2LV?-
balance nil	:FEfM;
balance of	ZL=RN6
balance on	H=)V;e
balance owing	dKF@M@
balance to	HI<bEH
balance transfer	O@ADaB
balance £	N2IO9a
balance ⏎	86.XDm
balcony	^?D?_7
balie	>h>>E9
ball	Y>FPEX
ballarat	?RA?aE
balloon	LW;@a8
ballot	A579?o
ban	BAKT_>
banco	j<8/EW
band	a:?SPB
band ⏎	SH@VCF
bandar	HKLjKC
bank	N<bHMA
bank .	SYRM9>
bank :	GaWP>3
bank account	-;bdA=
bank ag	B=D@Kd
bank by	7:o6PC
bank card	<RG>ZU
bank credit	_MBKN>
bank detail	S9e:T-
bank has	aXI;MM
bank holiday	F@a>FP
bank ltd	<@PWJ[
bank on	g2FV>2
bank or	JAKKNa
bank said	bFEBK@
bank statement	@>ODBd
bank terrace	YT@AX<
bank transfer	UIZJT(
bank will	_967c3
bank within	>CSaE>
bank ⏎	"^HJXa
banksia	>CLgA;
bankverbindung	5@BaB[
baobab	]KHQ97
bar	RMEbC1
baraka	aKEJID
barbecue	VHYEK@
barcode	GCIHbA
bare	V=;@WN
barn	XX33]1
barnaby	;QcBH?
barrier	SaF??M
base	X?Y6LJ
base rate	_H@GNI
basic	:Pu'<G
basic pay	BGaFKB
basic salary	JIcLN<
basin	DaAZH:
bastien	U_B79:
batch	O:W>TT
batch ⏎	?F_FKP
batteri	JfD<;I
battery	YW9-WL
bay	L@=Z7[
bay ⏎	A@DWH]
baz	a?;KQ=
bd	<6FRGh
be	IVVI@O
be $	:L:UHa
be a	HbF?>M
be able	Q[@;RF
be added	EGcBJ@
be allow	<_A@HW
be announc	T;FDUQ
be appli	?]HZK>
be asked	ZL=JDU
be at	>7X96f
be auction	WYDDC>
be back	N8X<:_
be bill	XT3I<P
be block	P><[]<
be cancell	jO64H7
be carri	>X@ADX
be charg	H["g4B
be claim	FS>^LB
be clear	fFBBG@
be clos	FB7QAe
be collect	S,RY7T
be cover	aNMLM>
be credit	;*mD8R
be cut	dFEFIB
be debit	072vE3
be deduct	7EIcMG
be delet	4^;7a9
be deliver	0IO.a_
be disconnect	EX>aA6
be empty	6pDA@0
be extend	BaGKMA
be for	IaMKN@
be given	SXN5OG
be grateful	k<?BF;
be had	=IFIc=
be hand	XG>8;a
be held	W?;CR[
be here	^>;?HV
be in	a>V7DS
be includ	GFd9KD
be issu	I7aSAI
be kept	PF<X@Y
be left	bLDEJ=
be levi	G@BDIc
be limit	DaMLLB
be lodg	q;D9?2
be look	W^FHK<
be made	BK^W==
be mail	K2_W<N
be no	0HX?<f
be oblig	g@>FGA
be off	3J:67o
be offer	K^@>AL
be on	9RPIRY
be out	4b9:<]
be paid	WFu)?"
be pick	>=WCEb
be post	>CaZ@8
be present	@Da[H<
be put	cHO'Y7
be read	^N;QK:
be ready	URAWL=
be receiv	a>DHX=
be refund	.5iSAI
be releas	C?_RCP
be remitt	W?ZEG?
be renew	EH4V6^
be repaid	RCX>KN
be replac	?NDFFa
be return	<[e2FJ
be seen	:K]IQN
be sent	]4]F=E
be settl	e??8Z<
be shut	;>D@Hh
be sold	TBF@]@
be suspend	WF>A]8
be taken	>Q"k<L
be there	17]X=Y
be turn	aLGHMG
be used	0f8:FS
be with	Z&aA0M
be withheld	dIA@M=
be your	R_?R>9
be £	R@:UWT
be ⏎	>JaUJR
beach	^V:48Q
beacon	0L=V@_
beagle	SQI8KZ
bean	3M2?Ua
beantragen	?XBA?X
beantragen sie	EaHFK>
bear	PA28]W
bear the	K:>GX]
beatrix	JSWE@N
beatriz	Rb;WD.
beaver	[F<QE?
beaver valley	[F<QE?
because	J]YVJ'
because of	5Pc1ZE
because the	aX5N<6
because you	:7SmEI
because your	O^^5D2
bed	YSAA@P
bedankt	?9ARFb
bedankt voor	?9ARFb
bedrag	c2^G/&
bedrag staat	6@i9F?
bedrag uiterlijk	j?5=H?
bedroom	QK=R[<
beds	?Y>@Z<
been	BPFjL>
been .	aDG@AT
been a	4QKPRT
been accept	SH_:JF
been approv	bFCK?J
been award	4<o<G:
been cancell	;=DiH<
been credit	5?:WA^
been due	<ADeG?
been forgiven	=GFdJ@
been grant	@dU<K=
been in	bFGGD@
been on	U^LML=
been paid	a-MQ:I
been paying	BhFF?>
been receiv	dA:Aa2
been remov	BK?aNF
been renew	OL=N?Z
been select	@EBFdB
been sold	6BhCJ>
been taken	8E^QFY
been told	;L9SE]
been withdrawn	9CTeH5
been written	RII^N8
been your	QdD;>;
beendet	@W>[F<
beer	W@FHYN
bees	LIX>FS
before	lU60k'
before .	P+HaRQ
before and	97=da8
before april	SK9??_
before christma	QHTHV?
before dec	KE[?VB
before december	YU97PN
before feb	IS?A_E
before february	K=J>p9
before i	p8@959
before it	@Y>YX1
before jan	G>PVWL
before january	U'NEdD
before june	DaHADG
before march	BeD-Y6
before me	FAMMLa
before midnight	AS>Pc8
before on	fDG:GG
before or	ON;ATR
before send	bMAJKC
before september	E]XJK;
before tax	9[[=GO
before that	.}<9;3
before the	aR,1WC
before then	[j)32D
before this	>]CZGI
before to	S>??RZ
before we	V9aHQ:
before you	c:@O3N
before your	Y>G[I?
before ⏎	[[81X:
beforehand	Lb1D1T
beforehand .	KQ:SAZ
befristet	?]BFFP
began	@X7V8X
began on	8JFA>e
begin	V?MBFZ
begin .	]8Y1DG
begin february	fD>><G
begin in	XF=UJ=
begin march	VA[>AL
begin on	9AT7bW
begin ⏎	>PTGDa
beginn	WD@M4X
beginn balance	7B=;Jm
beginn february	d>@:KI
beginn with	>DAcGF
beginner	KUO:IS
begleichen	k99:=9
beglichen	;;CgIA
beglichen .	;;CgIA
begun	8SBdF=
behalten	@QUDHU
behandlung	aDCCH@
behind	c;CHSH
behind .	]>DSF>
behind the	5>QT^U
bei	[3JDSV
bei .	aMJ8EP
bei allen	fEE?I<
bei der	K1dM?F
bei mir	a@<?GT
bei uns	SU<W7F
bei zahlung	bHDBBE
beim	a]4<DF
being	OaUE;@
being so	@YVQME
beitrag	XE&W:P
beitrag €	KA;[ET
beitragsnummer	c@7TB6
beitragsnummer ⏎	c@7TB6
beitragsrechnung	X?;UAF
beitragsservice	c@7TB6
beitragsservice rundfunk	aC9YC;
beiträge	@==jF6
bel	?[CVAI
bell	OSHJ4T
bell ⏎	?aDGLP
bellerive	L_EOF>
bellwood	;Z^GGA
bellwood ⏎	=T^HJE
belong	]:PTFC
belong to	[;QUGE
belonging	I^LLK@
below	M;AL]Z
below .	[R5@^2
below and	QA?HDb
below by	^:A8Ga
ben	ND_FE<
benali	ZL>59W
benali ⏎	aUF>G8
bend homeowner	SJYFG=
beneficiary	<Ka?DX
benefit	4BmK1S
benefit $	3;k=CP
benefit .	=AdAMA
benefit amount	<HaGHM
benefit centre	WGVCK@
benefit statement	DC=EKd
benefit was	[DT=L;
benefit ⏎	ECa2Fa
bent	D1HTUW
bent u	WBF6H]
berechnen	jL1;F9
berechnen .	aQ<DI=
bereit	IBRaU4
bergsig	^K?66U
berth	]L4R5K
berth d	RLK@EZ
bescheid	U3fF4+
bescheid über	M@a?E<
beschlossen	a=O>?<
beschlossen .	a=O>?<
beschreibung	DIJDMa
best	AOa?>T
best .	cE<:FO
best wish	0TaIHW
beste	DZBW>F
beste meneer	CXKC=U
beste mevrouw	?aFX1C
beste ouder	^=?BIQ
besteht	@eCEE=
besteht kein	@eCEE=
bestellen	@?@GbB
bestellen sie	@?@GbB
bestellung	;>[PCW
bestätigen	0<1q;L
bestätigen wir	E6EbKU
bestätigung	C4DfIH
betaald	18i?4K
betaaldatum	D:Ua::
betaalt	a;:UFQ
betaalt u	X<=VGR
betalen	h.BRP%
betalen .	?@CfF<
betalen :	ZA=SEB
beth	aX>:8D
betrag	Z;:eE3
betrag bis	k8N2B4
betrag eur	L@@ZHO
betrag von	aGI<CB
betrag wird	0EHiDJ
betrag ⏎	DHG?Ka
betreft	HD@ADa
betreft :	HD@ADa
betriebskostenabrechnung	B>aRD<
beträgt	h;=VF/
bets	Y@JCB[
better	:kIE5H
between	50V+Tq
between :	>RaHCK
between am	=E?ACi
between and	H(P@5l
between december	>BC?Pd
between february	8>BERb
between january	<>AGaX
between march	;=[?aK
between november	CKaEGC
between october	VC?HG[
between the	aR<DDJ
bev	M>;M>a
beware	BQV>FV
beware of	BQV>FV
bewoner	759N]W
beyond	O|(37'
beyond the	Vg5CE7
bezahlt	NLRQ7J
bezahlt .	Q:R;GZ
bezwaar	dFG9HF
bhd	EIKfKH
bhd .	MNOaO@
bhd ⏎	FJKdLE
bho	NNN8Oh
bho ⏎	NNN8Oh
biarritz	KWAYG?
biarritz ⏎	KWAYG?
biblioteca	45Y>Ab
bic	A?B9Hk
bicycle	8P[;@X
bid	bPA8CL
bielefeld	Y?KVA=
bien	O0Lc;F
bien reçu	E>XTIU
bientôt	CaBVG=
big	FVI>WR
bij	[AE0N]
bike	,TM_NN
bill	g7)m:=
bill $	Q3SFAb
bill :	DaPW<I
bill again	PWFSE<
bill amount	WJ@SN;
bill date	cJ-NC@
bill due	AJ?eJ;
bill for	c;8XN1
bill information	XRMUO?
bill is	T83aBF
bill no	LBAeK@
bill of	;+PdPJ
bill period	d[B6M3
bill to	gM03NQ
bill which	?LGaLD
bill will	G^;WA@
bill you	6i;[=A
bill ⏎	a/AB6c
bill's	bJBAHD
biller	aLI@MI
billet	WFZ34W
bin	A?<Z>f
bin .	7GVdJ?
binnen	rJ1495
binnen eine	aFCDIG
bins	d86I2X
bins will	S>CYLM
bio	DDLIOa
biology	=CGGLe
birch	aCFPJ<
birchmount	V>:aGO
birchmount garden	W?;aGL
bird	=+GGmE
bird of	EEaZI<
birth	:a@5E^
birth :	8[D>FX
birth certificate	X9HCK[
birth date	JbLKL?
birth lieu	NaNNN=
birthday	Q_0-JL
birthday .	HVMKX?
birthday ⏎	aXDHE<
bis	LZ:*fF
bis .	?LN4]X
bis :	Ea<U=K
bis bei	^<9TH>
bis dahin	^J:VD4
bis einschließlich	RTY=@B
bis spätesten	RZa1B/
bis uhr	;7?@Pf
bis zu	7;9;j=
bis zum	WSF"]E
bis ⏎	6c+KUP
biscuit	AX(NHY
biscuit .	?=HDX^
biscuit is	>gLGLA
biscuit's	IF@e?6
bit	D]GV3L
bite	q>;5A4
bite :	gEB?F:
bitte	a@";?p
bitte beantragen	EaHFK>
bitte bis	Y@'C)d
bitte geben	YDE;IW
bitte sorgen	YB>DEU
bitte zahlen	T=+?[U
bitte überweisen	d6/a=0
bitten	n4&S=0
bitten um	a86YA8
bizum	W:9Y;7
bj	Ha?UA?
bj ⏎	T??YBE
black	NA=:7g
blanket	CRVaD5
blatt	RA@5Fb
blazer	OC@>[O
bleiben	<M<T>a
bleibt	T3QO9S
bleibt die	C??[CY
bles	R32[^3
bles you	Q75S^;
bless	:E<;dS
blijft	;KD<Fb
blijven	Bo207?
blk	WH>XAC
blk carpark	?SI[IC
block	aA4OMO
blood	*Q826t
blood test	A?HHKc
blowout	>DCEb@
blue	PGUO<Q
blue badge	;UAYES
bluebird	>aW@F=
bluebonnet	SWE?[9
blvd	F@S?Ga
board	NCW?[K
board has	BDLeD<
board of	US034Y
board ⏎	<R]DRH
boat	^Y5EQ2
bodily	GcNNO@
bodily injury	IaNNOD
body	XJ8WU>
body corporate	aD>XE8
boete	;_>]?5
boiler	+Y:E8h
boiler care	8ZA=H]
boiler plan	@ND@K^
boiler ⏎	>LB=Ld
boise	WN?NGQ
bolletta	Z9<WD7
bon	6144fY
bond	@Je,PN
bond .	I@WLEY
bond at	BfAMCA
bond matur	?]WFFA
bonjour	8XbI"N
bonjour inès	?SXV?;
bonjour monsieur	CDS@H^
bonne	@?S:XW
bonu	;7l.OY
bonu of	BF]IY>
bonu ⏎	A;aAH^
book	BA7L__
book .	GQJS=Y
book :	^?A>CR
book a	7OB@e>
book and	7^:Z;K
book before	4:=;kM
book by	%R18w,
book club	Z?E?>Y
book confirmation	TJL[L>
book for	TFPQ"W
book form	KA@cJ<
book in	D?IGS^
book of	FCYMY>
book on	_^Q4;9
book online	<IINFc
book show	]>>Y;9
book the	QRE=SO
book with	I9C@Pb
book your	O@HDN[
book ⏎	NKCM6[
booking	Ha@?]>
bookkeep	bF?DHE
booklet	BEIIKa
bookworm	8YBFFa
booster	Y/72T_
booster on	P@EEF^
boot	R7PDXR
booth	bBCCT>
born	)@a-Kn
born august	DaC;HV
born may	8EDR[V
born on	?;FAMg
born ⏎	7@Z9Cd
borough	KQP[<F
borough council	Y:Q@LR
borough of	@ZB^BJ
borrow	JO1bQ<
borrower	V.9W=W
borrower :	T5B^DJ
bos	<U@aA>
both	bNM%<O
both parent	@VKFL[
bottl	2:SY[O
bottle	<@DGW]
bottom	J^GZH=
bought	=~#6"C
bought .	j>;>B8
bought a	>dKJDE
bought by	>g>@?@
bought on	?dIFF@
boulangerie	4AN[VI
bounc	YF=XEC
bounce	hGB3BN
bounce charg	jCC3EC
bowl	OO<SFS
bowl club	T<@U=T
box	>KPOYQ
box .	Ta9U>>
box :	W@8[DB
box and	>ZFCTS
box for	HDbAD=
box is	8a>aC8
box office	U8T@[F
box ⏎	aO>?TJ
boxe	.JDZWU
boxing	]=C=a;
boy	R9F]>I
bp	>7E8Jq
bpay	VB@XHC
bpay biller	aLI@MI
braai	P?D<a;
bracket	XMR@DG
brak	>KLaK@
brake	=KDYKX
branch :	>A@>Ke
branch by	cEG8JQ
branch to	>i@AG7
branch treasurer	8?UYFS
branch ⏎	QDM]2I
brand	B<[6K]
brandl	=QEYKL
brandt	Y_78%S
brandt annika	KUH@HW
brandt rawcliffe	X^F-5I
brandt ⏎	SaCD3K
bras	<@EAFg
brazo	JBZ[I9
brazo steel	JBZ[I9
bread	:ZIBUI
break	UaHLK3
break .	@RH]DC
breakage	aEUEE=
breakdown	0oRF@1
breakdown cover	5g<UC5
breakfast	OJHO9]
breast	E@IIMb
breeze	K_BTI@
bremen	K;Y28a
bremen ⏎	U:U=FW
brenda	]JVCJ@
brendan	bDDSJ?
brian	TXKTJ:
bridge	W-9S1a
bridge street	b<FBEL
bridge ⏎	Q?AYAW
bridget	OTUM;H
brief	:N@TEU
brightmoor	ZX=VG:
brightmoor energy	ZX=VG:
brightwater	LEOcN7
brightwell	_]9<MD
brindle	aLTDK:
brindle water	aLTDK:
bring	Q3EMG_
bring it	RDVN3Q
bring the	e@I/SG
bring this	F6;2ca
bring water	K<@dA<
bring your	QJ;NNW
bristol	:XEE[S
bristol bs	?YGHNU
bro	HgMVK5
broadband	?_=aP1
broadband ⏎	JcCTB<
broke	P[C@CP
broken	K4^@[G
broker	[V6PR.
broker ⏎	O[?T?;
brokerage	AIEBAb
bronwen	:F[EGa
bronwyn	8TITBY
bronwyn ⏎	?VKZEB
brother	c..TDM
brother and	KJGGBa
brother sister	XEBYG=
brought forward	E>]GAY
brought to	MZBHa:
brown	QN<:>]
brown bin	WR==@T
brown ⏎	FCMJMa
bruto	28k<?A
brutto	:?^=DY
bs	8a?@CZ
bsb	>KXBNa
bsc	BCJINa
bst	MNOcO>
buchen	g=6L70
buchen wir	TG;]F6
buchung	?>>;Fg
bucket	>BE^JW
budget	P>NVES
bueno	=[ZPG6
build	=ZHP0W
build society	7TOX4T
builder	8PC@@d
building	6h<ND0
building and	FQJ[P;
buiten	<R>=Ca
bukit	=PA_CW
bukit serai	@WDWET
bulb	VHFAa?
bulletin	?TX@GQ
bundle	:JAY@]
bunk	cDFCGB
bureau	MKLU6R
burial	hU/P91
burn	E=;R[Q
bursar	aDTEA?
bursar's	KGTaD5
bursar's office	KGTaD5
bursary	7>lV>8
bursary of	8Eh@KC
burst	<@a>C[
bus	fO'ABQ
bus .	OPB?EY
bus pass	Ac>a?8
buse	8<8C:o
busines	UH_*TM
busines !	ZLK<MR
busines .	WM@?[F
busines day	@HbFLC
busy	BjA>A4
but	uN9%0S
but i	a@C=EO
but not	WKE=J]
but only	:[KBAV
but the	kJ54B@
but you	aS?.>X
but your	K_AXE7
butcher's	I@^>Y>
butter	K/<;[^
button	bD?==X
buy	:UI4s+
buy a	DdHFF<
buy now	U;BBb=
buy the	UaICR<
buy two	D<CBc@
buyer	,>ILa_
buying	D_DFW9
bx	F>>XM^
by	f8^-QP
by !	BcDDB>
by %	@=[[U9
by .	g7_3;D
by :	WWGV;=
by ;	IRHaM?
by a	@,VLTc
by am	5?9S]X
by and	Q<QIRT
by any	Y@IBHZ
by apr	I=A>Ge
by april	YaC"IQ
by august	L.cP>N
by bank	MMZGW6
by candlelight	;GC?Bf
by card	@&"l+]
by cash	dJJDKB
by cheque	6[Y?CT
by close	cIO??4
by credit	BHDLMd
by dec	j'f*%;
by december	?+g0T]
by direct	+>:y>B
by election	BEKLKa
by email	=JaHLM
by feb	c>R:T8
by february	_*N"]d
by fri	]8>9:Z
by friday	W@H-L]
by giro	Z7CUHV
by half	a?DECR
by if	MCC@J]
by instalment	gGBCL?
by itself	/H9a?]
by jan	m<JCO7
by january	]"N9bR
by jul	bLNHO?
by july	EIa:>T
by june	OQZ+8P
by law	9VFHFb
by mail	UbHEI9
by mar	TOE7DY
by march	RUI"P_
by may	Xb?)G@
by midnight	aB?@_:
by mistake	aF<UK=
by monday	_c>F?5
by noon	7U:=aU
by nov	B5Y;ZT
by november	Le>-2Q
by october	X?U<?M
by on	7e;[@7
by or	oG24@D
by our	a@@U@I
by paying	i<HCG=
by phone	lEF5:G
by pm	WI6X:O
by post	^4@FE^
by sat	dDCF>B
by saturday	[@>KEW
by september	CV[C?H
by st	>@CaE^
by sunday	cADECB
by telephone	FEaHI@
by th	_8W.RD
by that	Ja77DR
by the	d6FH?W
by then	pd+%9%
by this	bSL>N=
by thursday	]T@<GN
by to	eU?5>:
by transfer	QFF6XW
by upi	VCF^L>
by wednesday	bJCGBG
by which	U>ZFIB
by you	j^0-:E
by your	1CTn?B
by £	POaIJ9
by ⏎	l>QDE;
c	AOHP;b
c $	dFK<HW
c .	Hc7>>X
c a	E;L@Y^
c c	MMP@Pb
c d	J@WJN[
c o	aACAIW
c to	DHIDHa
c xx	G=[XD@
c ⏎	A]ID;_
c'est	YZ:7?L
ca	DQaX9F
ca $	9>fS@@
ca ⏎	SbBEGA
cabin	Y?<9YS
cabinet	h<>6GA
cable	:X@bDL
cable ⏎	6aBdH@
cactu	c:X5C:
cade	K=MNNa
cadeau	4f/NP6
caduca	1k85Z1
caduca el	1k85Z1
café	ERCAa7
caisse	S6W0QS
caisse d'allocation	R>U;CU
cake	UMV8@O
cake .	bFA=U<
cake ⏎	HMZE6T
calculat	;HX@La
calculation	9@Y=[U
calculation for	>LaAMU
calder	.NJKY[
calendar	aPB69T
calendar year	d@@@JD
call	>V4)ad
call .	ANaI7O
call :	cL;MMJ
call for	UL=F?Z
call in	aE>BUA
call me	6c>?]<
call off	3hN7:8
call on	aD0?@a
call or	XWKLH?
call our	DDEIb>
call out	o=<>84
call the	O1=OEh
call to	GGM];S
call us	AM<53i
call your	A_WGI@
calle	EQ+QPW
calle olmo	EN8M?^
calloway	Ph8?BB
calloway county	Dc<DER
callum	NT-W3^
callum ⏎	X[:C@R
came	UFkZ""
came back	];a<:6
came from	HBd6G@
came in	G/*q;=
came out	aQX=@=
came to	hDN1;I
came up	6UcDBD
camera	Q497Za
camille	;XECH_
camp	c92PNK
camp ⏎	_@BPOC
campu	ZQF>JT
can	G]98J^
can apply	YbGCI9
can ask	TW?aF6
can be	6aS;VB
can change	99BQHc
can claim	CAGKFd
can come	L<ZGGV
can do	OU>=ZI
can get	;QBYCZ
can give	W@AAPY
can go	DP_5XK
can have	G<TCP^
can hold	b9;B[8
can i	cBIDBD
can ignore	;^JaH>
can keep	ZJ8_@3
can leave	VaFHE9
can only	PR>>KT
can pay	b9758a
can renew	;HE<Nc
can see	<[?RDT
can send	;[<9:a
can spend	<MGDDb
can spread	eGD?JC
can still	SVG2WJ
can stop	QG<^U-
can switch	FZIVD=
can take	D?Q78f
can u	eBABF?
can use	LbHEH?
can vote	QCA[=O
can you	SM81RY
can't	O}6";?
can't be	NrC)15
can't carry	V^FFD:
can't come	M=CBDc
can't do	=aBBDT
can't let	@WMLMV
can't make	L5ZB=[
can't refund	EaLMKH
can't renew	FaLKK@
can't take	4ADJZ_
canada	OC]9AT
canada ⏎	XL@CGV
canadian	E@IGCa
canal	9_5YR@
canal road	AbAUD6
cancel	ZE2^=M
cancel .	N,A[Dc
cancel any	YL?V<?
cancel in	<jG<==
cancel your	a7=TEK
cancell	+8V~&4
cancell .	E=AhG;
cancell and	a88_G7
cancell on	H=_TIC
cancell with	>TPZFC
cancell your	O5<dCD
cancell ⏎	*<ZkEI
cancellation	A30p5B
cancellation ⏎	BDDfK9
candidate	SO>A;W
candidate ⏎	N>BHDa
candlelight	;GC?Bf
cannot	LcC)VJ
cannot be	5bA<PR
cantine	^?8U=7
caoimhe	CCcAIB
cap	MaQ@EO
cape	QCPOY=
capital	Z=-VDU
capital credit	NH9QIZ
capt	PQEZA@
capt .	PQEZA@
captain	SS?Z;A
captain's	_BBS<A
car	VG9RUN
car .	>B][J8
car insurance	];A7L^
car loan	aE>TF=
car or	@cKIF<
car park	XL?NRH
carbon	_LM@NW
card	H_>RCI
card !	N:?XAa
card $	4U529j
card :	^W@AB7
card and	QEU2H^
card as	I2@FHm
card at	G[DZ@<
card by	D#l%_H
card card	I;MINf
card detail	9X78e:
card ending	MVB^)<
card expir	CWH@EU
card for	L]5^9;
card from	W>E@JQ
card holder	XSAEW=
card in	8WATAS
card is	KCZH7V
card need	AIHDa?
card no	ZaO?=7
card number	[W=2_/
card on	ORWS&C
card or	eT>4S9
card payment	@H?dIG
card runs	FbMGIC
card says	?MFFJ]
card statement	XL?WJ6
card that	AaM=GT
card to	aIF=IO
card was	VYa@;5
card when	:WGaIP
card will	X>+a8]
card won't	GeIDL8
card you	&JrI;=
card £	VR<NA;
card ⏎	Io"B/I
cardholder	?a@YG;
care	GS=_IG
care .	=TIbD8
care home	@NP>Ha
care of	f:*SA0
care plan	6bCX=J
care ⏎	IU?YIL
carer	QU^2;B
carer ⏎	[?JIJR
carer's	>HdDGB
caretaker	a@;<HR
cargará	V9;WB?
cargará en	V9;WB?
cargo	UB:YEF
carlo	^OC=KI
carmen	Pa88:O
carnet	7b<;=M
carol	,AP18o
carol by	;GC?Bf
carpark	;NGYBU
carpet	B7KMf@
carri	@W%M,d
carri forward	5CA[Gb
carri on	MR4D5a
carri over	8L>DEf
carriage	@YZJJA
carrowbeg	=H9:Uc
carry	Fa)CMR
carry on	Na;4DE
carry them	AaKKKE
cars	P>D?:h
carte	+q9JK1
carte de	:N;YTD
carter	]RNLO@
cascade	VA=VJW
case	2RIPaV
case is	JK@Q_=
case no	;BKHMi
case of	@TYEUG
case you	FcFFA=
cash	@:AnQB
cash .	VNIWN=
cash in	HT>b=5
cash on	8FA]?Z
cash or	d72AZ?
cash receiv	EGFb@R
cash rm	GJLjJ4
cash sale	@KBdFD
cash to	a>T6O<
cash withdrawal	9[DAF_
cash ⏎	@FJeKL
cashier	BJKqL;
cashier :	AIJfKE
cashier ⏎	HLNeNA
castellano	B[V7?K
castellano ⏎	=F^>GY
castle	8Y344i
casualty	AiJHM5
casualty company	FcKJN;
cat	]O2D3W
cat .	aECAJB
cat ⏎	X[KEJ?
catalogue	WD@TS>
cataract	W?FFJY
category	?n=>?8
category :	Fa@DED
category ⏎	LfNMN;
caterer	_AH@BK
cats	;bISE>
caus	:RYULH
cb	a@HQMA
cd	XWEKA?
ce	6KTAXU
ce délai	UO:6SP
ce jour	BeE@C;
ceas	?eDEF=
cease	5p:C@4
cease to	5p:C@4
cedar	cLP.>E
cee	IGLfLE
cellar	RN<;[M
cello	UJQ;:Y
cemetery	bQDBD>
censu	bCFELD
censu date	bCFELD
cent	;TQ]9L
cent je	<ZBBIU
center ⏎	TKXML@
central	PT8:=]
centre	BbA=IW
centre .	?aIIKT
centre ⏎	LdLQE;
centro	LZ@<CS
centro de	@NFEG]
century	>aGAUK
ceremony	=?[IM_
cert	W]?BB?
certifi	XQ9;<[
certifi copy	J?MMNa
certifi that	?XHFDX
certificat	,g42FU
certificate	"p3:;d
certificate .	=I@W@d
certificate holder	G[LZL;
certificate is	9cW8;F
certificate no	8gA9FL
certificate number	K<EZC_
certificate of	)V/-Hg
certificate will	EMK^L>
certificate ⏎	:a6M=V
certification	a=A@MX
certify	8.R<Dt
certify that	9/S<Ds
ces	Q>IbF9
cess	EJJcN>
cessera	AgC>E:
cette	aW4Y9%
cette date	=aDTC2
cette somme	e;;OA7
cf	B@LSN_
cgst	QEH>L]
cgst %	QEH>L]
chair	k9543U
chairman	aC>R<A
challan	RE@[JC
chamber	XR?LU=
chambre	F:ZT@T
chance	[T>IY3
chang	J2OTDb
chang .	UXS)_1
chang on	b?EGJN
chang our	;I;?;g
chang to	=G797n
chang your	SEXXG=
chang ⏎	6QHU?Y
change	9:Ad6k
change .	X6KV9R
change :	KONeNA
change due	:ACCCb
change from	>EE@@e
change given	?_BCU9
change it	@AD^IR
change or	V>DKIY
change rm	KMNjL;
change the	DZ:T?U
change your	OJ<QEV
channel	]89^;<
chapel	G@>VC^
chara	RdP>D2
chara ⏎	RdP>D2
charg	[:Eb-G
charg $	WFKM?L
charg .	TC<c?D
charg :	Q=8_FC
charg a	SVASA>
charg and	[=IDLZ
charg for	HVB^G=
charg on	aR3TBJ
charg rs	UDZ<HL
charg to	<A.o<C
charg you	A<j;C5
charg £	@>_/D_
charg ⏎	J4@XFa
charge	dE%a;H
charge $	TI:a=D
charge :	a;7YG6
charge for	R@ALDa
charge if	TRF>;X
charge is	d56UDN
charge notice	f:F>EN
charge of	eL59a5
charge the	<SDcC:
charge you	DiFDK5
charge your	AF6m@7
charge £	^6LOQ/
charge €	W:5aC:
charge ⏎	Q2UL:U
chargeable	LYE[G:
chargeable income	NLHaN>
charity	3FCL:k
chart	?=KDKe
chassi	FdKBM>
chassi no	GcLCM<
chat	YV=6ZA
che	YYA7EG
check	S;aK,T
check $	G>aPLL
check .	RV<XO;
check :	a>IVLR
check at	bB9KMI
check by	oC<4A:
check date	[FZ=I@
check for	H=dM?8
check in	U2/aCT
check no	L9^AGT
check on	aIQR=2
check or	oKJEE3
check our	gL;LKF
check out	Q1M]9R
check payable	eLDANE
check that	@IYLKY
check this	@ENMLc
check to	jR5;?4
check up	A69@^a
check will	1>q8I7
check your	8WX4?P
check ⏎	>43S@o
cheese	7>COeI
chemical	bZBEE;
chemistry	M9UTET
chequ	^EMP6@
chequ to	aCX<@6
cheque	^:pC0&
cheque .	ZM9=?X
cheque by	a>T9B=
cheque for	:<mIA3
cher	aP3M5=
cher monsieur	ZaC9B;
cher parent	Y9:V=J
chera	JMMaN?
chest	cIFEMC
chez	;K?7^U
chf	[OO;?E
chf ⏎	_3R<BI
chiara	XN>;CT
chicken	>MFOB_
chief	X;HFLa
child	_/P5+^
child :	@>GDGe
child benefit	P=Z2DU
child's	IIaR>K
childcare	Ca?^A?
childcare account	Fd?JGG
children	3S=5>j
children's	SQT:SE
chimney	FT<:c=
chiropody	QBBaE>
chocolate	6<DEFg
choir	aD=G?L
choose	%uD-LF
choose a	9c@;SN
chop	E?KUQ^
chose	Z<YQ;6
chosen	=4BBIo
christma	T0[JRH
christma .	aQPH>C
christma do	JCd??<
chs	cCACK@
chua	]C<]H2
chur	8V>?F_
church	fA:;9K
chèque	Y/COX+
chèque .	kF<5C?
chèque ou	eHD8HF
chère	8fCP>8
chère madame	=ZHYD@
ci	?I<P?]
ciao	IV>^;3
cif	=LJ<Ne
cinema	>VFJW?
cineplay	@T?MFZ
circle	X;@?=^
circular	VK?DGT
circulation	:Y@SFL
cita	ET<Q@Y
citation	_SKGI?
citizen	F@DDEg
citizen ⏎	B>EGGh
citizenship	@GBAJc
city	XT@P>K
city hospital	ZFK?JS
city ⏎	F]@>WK
civic	LFA<Gb
civil	<NPLIa
ck	@GGeD<
ck ⏎	@GGdD<
claim	"B~7V;
claim .	Haa25F
claim :	=;_DG[
claim and	CUBaL?
claim bonu	SB@=Fa
claim for	<=p3>D
claim from	?FEaMK
claim no	QBU=JV
claim number	:IQWYL
claim on	B@LaGG
claim receiv	?Aa:CY
claim was	D@c?HO
claim ⏎	NHgL:(
claimant	H6f?8L
claimant :	DD^@JT
claimant £	gL?HL<
clarion	G@EHaC
clas	?qO%<I
clas .	=S_FGE
clas :	.bLP>Q
clas c	H_KKK?
clas is	XOFHa:
clas ⏎	S@KJJ^
class	OaLOA@
class begin	M>RYQ;
clause	PdO?F3
clean	L7ZRHQ
clean .	:=_IFU
clean air	T?AZEB
clean and	VbH@?>
clean £	JDb>FD
clean ⏎	JCU[E<
cleaner	UB>[D>
clear	lA-^@6
clear .	a>=[A<
clear by	n?O0=8
clear fund	o6:@A9
clear on	CJGcJ@
clear the	LT,O4[
clear this	dKH=J@
clear £	Q@=Ab:
clearance	=]K[R:
clearview	[>@PRE
clerk	L=YBSQ
click	H:<8eS
client	^>75Ta
client :	aX9=?H
client account	gH8JIC
client ⏎	eRH:LI
climb	Ab7Y7E
clinic	GI*P2j
clinic .	BBKGKc
clinic ⏎	SX4O>M
clinique	LX@WG>
clio	@UE=HV
clio ⏎	@UE=HV
clive	UYGFU?
clock	a=T6K7
clog	E?B]DU
clos	1A7Z[g
clos .	<M*v28
clos :	B@GKJb
clos and	URZAI=
clos balance	H<1H?j
clos date	ZGH@LU
clos down	9AKEeC
clos feb	<X:QZ:
clos february	dBA=>K
clos for	:O/MVa
clos from	?BED>f
clos on	:aY;MT
clos the	WRD@BR
clos ⏎	LF3^OI
close	bbK"C>
close of	aRN;=:
close on	BfU<R7
close the	T?AA?a
close your	AbHEIH
closure	8?;YaV
cloth	R90TQU
cloth .	R?=Y6W
cloud	H=A<aR
club	cJ4];4
club account	_a:B;=
club de	EJ8d;:
club ⏎	uK)J84
clubhouse	XDU>BJ
clémence	]CGT?=
clínica	a8;I=S
clínica dental	b@<J@9
cm	C?55Qj
cm ⏎	;E=6?i
cn	?LB]HR
cn ⏎	BRF_J?
co .	QRX_T)
co op	J;^PIJ
co operative	EKVa?F
co ⏎	aT>0E]
coach leav	@FC[G[
coal	O@A@G]
coast	K<VQRK
coast ⏎	bFJ?S<
coat	SROGZ4
cobbler's	?[HZCE
cobra	UI<?GZ
coche	TS?;a<
cod	D>]GZD
code	ID@7oM
code .	KBJDMb
code amount	ZJG]N;
code at	EEEGBa
code chang	h;IFB<
code code	N^ONO@
code for	KAA>Mc
code on	Y>GITT
code stop	_QKCL<
code ⏎	NDKERa
codice	@aZ?H8
codice fiscale	@aZ?H8
coffee	<>LWVX
cognome	>T[>KK
cognome e	?=]@MS
coimbatore	=DGC_W
coin	T>?XX7
col	cVCEE7
cold	T;:MbQ
cole	=NRUY=
coli	K<@;^S
colin	O>LS<Y
colleague	C>DZKZ
collect	L,Eo7O
collect :	9EXaMP
collect by	VHAWJ?
collect from	PRUZ=6
collect it	8?WXCY
collect on	Y;4_BJ
collect the	9K9aTK
collect this	/F?dHZ
collect your	8US8E^
collect £	DR7g?.
collection	dQGK&:
collection agency	bKEHN@
collection at	=PFaDT
collection ⏎	TM<;A]
collector	iDJ=A7
collector ⏎	bHEFJ@
college	TJbDJ/
college of	aXEIH@
college ⏎	NMaM94
collin	WWIIM@
colorado	:UJ=Ka
colour	<YDOXI
colour .	EaHTG?
come	OGCf4P
come .	>RbG<P
come again	IMNmN6
come and	:^.OPS
come back	=VQ^R5
come by	[8R2;]
come down	UDA<?a
come first	A>HLaT
come home	K>UU:Q
come in	WJaE,K
come into	:_AEKN
come off	eN4X1(
come on	=?O]/]
come out	N2?n?6
come through	9<X[GP
come to	U[7DOH
come up	a>CCDV
come with	JMR8SV
coming	V<A:Ra
coming back	<[a;CK
coming on	R>:A@]
coming up	cFC@CL
comme	LA9a5L
comme vous	<S?W?R
commenc	7]IWV;
commence	Y@EAIV
commence on	?FKELa
commencement	KcGTJ3
comment	>1A@:q
commission	2Hl4ET
commission %	;IdF@D
commission consular	AaWPJ:
commission expir	BSGE>a
commission ⏎	>NBDGa
committee	P8FB,j
committee .	PDF<I[
committee ⏎	[7X=9O
common	?c<UCG
community	PPRH+S
community college	[9T6AP
commuter	CSJIa?
como	TV94>Y
compact	AfFHD:
company has	FaMLI@
company reg	KMNbNA
company will	=CdFKE
company ⏎	JN6G=a
compensation	BDb8?U
competition	>=[EE^
complet	0a3TPQ
complet by	=bDMHI
complete	7ECVKc
complete .	87>aGX
complete ⏎	7ICjEC
completion	IJZ4<[
compliance	QKaDA>
composition	_:GBEW
comprehensive	^RH>F5
compte	=4Mf)[
compte se	>E>cFA
compulsory	>aJLKY
computer	LY>SUD
computer generat	>XHaI?
comunidad	RM0X7O
comunidad de	RM0X7O
con	V^"OE?
con el	Fa;W=B
con la	U;HAH[
con reducción	aFFDHG
concern	:G_OLS
concert	S8H/,j
concession	VPAUD>
conclud	9lBBD2
conclud on	?fCII>
condition	LT=@Eb
condition :	EcKJL?
condition report	C@EKLb
condominium	[A<YEH
condominium corp	SC>[GL
cone	U?FBZM
conference	K>MTFU
conferr	A?ILIa
confidential	EWF?[L
confidential .	?EGKaK
confidential ⏎	PaJ>GE
confirm	"/UpJV
confirm .	7@WZ>T
confirm by	<ZBDBa
confirm that	(<Kh=W
confirm the	MFB_H?
confirm your	1?XN]Q
confirm ⏎	;8ad>3
confirmamo	:<;aGZ
confirmamo que	:<;aGZ
confirmation	)-+d4n
confirmation of	@6D[JY
confirmation ⏎	=48_Ab
congratulation	.0aTBa
congratulation !	-=]RSU
congratulation mr	BAW[N@
connect	S@KGWU
connection	_O9R9C
connor	@@F@Ed
consent	JaL@FR
conservancy	VF=WI9
conservancy charg	VF=WI9
conservatory	]=?<a=
consideration	7ADDAm
consideration ⏎	AAJIAc
consommation	dB=KF;
constabulary	KTA<FX
constaté	W@CX><
constaté le	W@CX><
consular	SRGH5V
consular section	Z23L6]
consult	PXYDK;
consultation	I?YLDS
consultation ⏎	<FXQGS
consumer	hNL3F?
consumer name	aHHJO?
consumer no	bC@9HP
consumption	V8BQJR
contact	>MGLZW
contact lens	BcJIDB
content cover	FQJ[P;
content will	aFIGLD
continu	HV;aBJ
continu on	M]O]P:
continue	/f<MV8
continuou	R>JKM_
contract	Mi>M/J
contract is	AaBIES
contract ⏎	UZS9BE
contractor	e9Q;CG
contrat	MZ(Y,D
contrat arrive	ETH?KV
contrat auto	J]@T??
contrat habitation	FQH@LX
contrat santé	SP=TDJ
contrato	2g=1AR
contrato de	8a@;GP
contravention	a?EBAN
contribute	b9<<CU
contribution	]9IU?G
contribution $	SADV?P
control	2g@SW?
controller	Y@FIIY
convenience	eILGO=
convert	7a?UBP
conviction	L8I^JV
cook	NLD<Ca
coolabah	aA;8EZ
coolabah bank	[I@?HV
cooperative	XH=QMK
cooperative ⏎	WI=QMM
copay	GH==C_
copi	U3W1MS
copi £	QL[?D=
copper	IW5W5M
copperline	<GGVJb
copy	'<CTIt
copy .	7FAXBa
copy for	?UEDJZ
copy is	?DFZKW
copy of	5>Z@Af
copy to	B?G@Jd
cordelia	GCDaIC
cork	YB;9b<
corkscrew	:SEDYT
corn exchange	U6;9Y[
corolla ⏎	IELGKa
corp	TC?YFQ
corp .	QB>[FR
corporate	_N?UE=
corporation ⏎	aOFKGD
correct	=K@CQc
correction	ABB:Ub
correspondence	cFIHM@
corrigan	WF@KYK
corsa	9^>WAH
cost	gS=BAI
cost $	^L7V;F
cost %	@gLLL<
cost .	=[7[MS
cost :	M>G8Ga
cost and	STIVH@
cost of	R4d/PF
cost you	FaARQ7
cost £	q</MA2
cost €	9fLDHE
costa	UN9ISR
costume	l:95/P
cot	9?Z=A_
cotisation	e(LX1.
cottag	]ETDU:
cottage	bJ>OS0
cottage ⏎	W<FQTN
cough	cJ:;:P
cough up	l;<>@<
could	m<")hC
could be	aT>EQ:
could get	WRA?<Z
could have	K:GBcD
could not	.J5OhQ
could you	xG,*1>
couldn't	lK91?5
couleur	L<NKNa
council	Qa3L,X
council of	T]F?GC
council tax	P4DY=V
council ⏎	PXIK4P
council's	Y]@DC;
count	_?&8Hc
count .	VLA@AZ
count the	f>ACH?
count ⏎	F>L^L]
counter	a7Ia3?
counter by	e=GDDF
counterbalance	A]JDZ;
countersign	CIIFIa
country	GU72RY
country plann	CEJLHa
county	HJEY<a
county .	?cFJMD
county council	TNN9ET
county court	R?4PWQ
county emergency	?PXFHX
county government	BPGaI?
county of	I=@VI]
county treasurer	NFXSF7
county ⏎	RLU9?W
coupon	7-2/{(
coupon expir	@CGH^I
coupon per	E?JGaG
coupon ⏎	O@ABaE
coupée	=D@>Cg
coupée le	DEA@Gb
cour	T?Z6Y5
courier	178ahN
courrier	XD]=C:
cours	HO;@]Q
course	IQ5UBQ
course .	XN>;BX
course fee	LI<aEB
course of	?AHGFf
course on	OVLaJ2
court	Z=G^6I
court .	aLS=@I
court :	Y;E?H]
court at	[5B/4e
court on	::G>Gm
court ⏎	PVFV>D
courtesy	<P=YUQ
courthouse	ECCGIe
cover	Fh0[0>
cover .	Kl5L;+
cover :	<ZF_E7
cover by	JD<aHJ
cover ends	7cH7DS
cover for	Xf725(
cover from	BGIFEb
cover is	aH?XF2
cover it	XE8]B:
cover on	<[ZMG=
cover runs	=QHCE[
cover start	FWMWL@
cover stop	>jM@I?
cover the	HEC<Ic
cover this	>PAeLF
cover to	:k>:J;
cover until	;gJGKE
cover will	BRHaK?
cover ⏎	PUYHM<
coverag	HfOMO<
coverage	?xL6=4
coverage and	KdKKN<
coverage for	aOJMM@
coverage is	@eJKG9
covey	PGBaF?
covey ct	PGBaF?
covid	E<HEEg
cowl	LYBUF=
coût	XEA>;[
cp	aB<=KY
cpf	AKb@LF
cr	@@X^EA
crack	]8W8JR
crane	X?CEXR
cream	b@><>S
creat	ECMKNb
credit	"UtW<?
credit $	J;O3I]
credit .	-MGHSc
credit :	5aXACN
credit balance	2ETeK@
credit by	P:b>A8
credit card	a6KMX@
credit file	aABMGA
credit is	LW;WCG
credit limit	aL?RN;
credit note	,g1f80
credit notice	;GdBLB
credit of	%dTP9O
credit on	29gKJU
credit so	BIh<K;
credit to	:*rS4*
credit union	X?3FN^
credit ⏎	2TK]5O
creek	^@HHPK
cres	S?BNJY
crest	LMV@CW
crew	PY7S=M
criminal	LBMMNb
criminal record	N9NMOd
cros	OU.K8Z
cross	GH9gP8
cross with	OB>b<=
crown	TE.HXW
crown court	@=EJDh
cruis	NH@;aH
cruis guest	aMF@MN
cruise	Z>=8d?
crèche	R<;X;S
crèche les	N==Z<U
crédit	>TB<UV
cs	CHG^[?
ct	MH>UDY
cu	]_EAC;
cuenta	X+^X7#
cuenta el	L:C_HF
cuisine	E>GGaA
cum	:aDVHK
cuota	?..k3T
cup	aAEOHA
curlew	APJ=L[
current	PgJ>.F
current .	OPKZF>
current account	*L].<f
current charg	aH=OMF
current licence	OaJDH=
current plan	_<E:G]
current read	dHLHO<
current year	a<W@JA
currently	8XYDCW
curry	>RC_BK
custom	O=<OSZ
custom ⏎	LDB3Cc
customer	GOA>aZ
customer :	5ITV?a
customer care	=@aA]B
customer id	N_J<LI
customer no	bDL>NJ
customer number	RHI?NZ
customer only	ABFFb@
customer reference	39a<Kc
customer relation	IIT>MX
customer your	A^7L^3
customer ⏎	=Y)TLY
cut	L=VOWL
cut it	<5@=Bk
cut off	^1c*6P
cx	XUSGH>
cy	M=MPK^
cy ⏎	M=MPK^
cycle	>PQf93
cycle :	A>CdJ@
cylinder	V=MK@U
cylinder ⏎	ZA>OBP
czech	T^LHL?
d	:a6N=a
d .	GU;ZTH
d d	DaGCLI
d o	B8IELi
d ⏎	KO;TC[
d'activité	<Ba?AY
d'allocation	R>U;CU
d'armor	TUA6?W
d'armor ⏎	TUA6?W
d'assurance	CSY@DR
d'habitation	eFB<EA
d'habitation sur	bGF>GC
d'ici	aV=+6N
d'un	NX?TW2
d'une	D6=;bR
d'échéance	eSB4F9
d'échéance ⏎	cHI;KG
da	Z]<FJ:
da .	Z>>@G]
da pagare	V;AWCJ
da sie	VZIED=
da uns	NCEaI@
daarna	OdLL5%
dacosta	A9JKKg
dad	EYLN5U
dadurch	T;U9JW
dafür	d?O<E9
dag	=^;?@V
dagteken	Y>QR?;
dagteken :	XC;UGC
dahin	^J:VD4
dahin können	FCIaJ?
daily	gVE?8?
daily charge	eIC@J>
dak	@BR=a=
dal	@U5d>F
dale	W7^3XG
dale motor	ZFY>M@
damage	>a_@BD
damit	2PEaPJ
damit ist	>?AcHC
dan	Ll/+#U
dana	>VCZGJ
danach	hd5=="
danach verlängert	AbIEF?
danforth	NUEI>Y
daniel	RLUKT=
daniel mokoena	IFZXE?
daniel t	M6SRCU
dank	962j9S
danke	XCH@KV
dann	M^)SR:
dans la	XHECW>
dark	:UFQF[
dart	aDW:F=
dart dale	ZFY>M@
das	IDb>"X
das geld	a5VOF1
das guthaben	4Bl;F@
das neue	>a?=EV
das nutzungsrecht	DWAaK8
das verwarnungsgeld	ED=cI@
dass	WCFa38
dass sie	RG=YEJ
dat	OX,R4O
data	)Pb@RQ
date	VTBO6a
date .	9^7d8L
date :	ALPR@a
date account	cNJIM@
date amount	^9XDD;
date and	_GFD>W
date august	KGE?E_
date by	aBDDML
date dec	EC<dD7
date december	_US:C3
date description	LC<:Le
date feb	IA9fGD
date for	pA1.:L
date in	F>MKMc
date is	O>=?Gc
date issu	8[?>EW
date jan	S4QWBG
date january	DYaT=B
date jun	hSJ?N8
date june	GBIBNc
date limite	k<96?8
date mar	QaLKM>
date march	XMI=KR
date nov	WJ=RMC
date of	FTBM?_
date on	DF<MBa
date rs	aGCAMA
date september	]@JHNV
date the	XIXCH>
date to	hAFAH?
date transaction	IIC<Mc
date without	f>B?GB
date you	VaJIL:
date ⏎	WEJT:M
dated	><Dj2Z
dated december	5>L]G^
dated january	<@6kBK
daten	4<R>_O
datum	NOAB:a
datum :	J5IOCa
dauer	7?;;Af
dauerauftrag	a>?@JP
daughter	SJRM=Q
daughter funeral	fG?GIB
dawn	N5CCDi
day	R[8,ZY
day .	HKa88a
day :	DDa5YN
day after	XYA?<L
day and	TX;2QT
day april	?]FJ?S
day as	YZIDJ@
day at	@XIHBW
day before	[O=U:H
day blowout	@FDF_C
day december	bBA@MB
day feb	P@I?ZO
day february	KOFHa?
day for	aK.EHL
day is	RZ39JT
day march	[>DBAV
day new	<IF?De
day of	.STGNa
day or	>ZTFIL
day spa	BZKIW:
day to	]YA?U5
day trial	?YEGVC
day with	9M>VIW
day you	@_P==S
day your	T_KIJ=
day ⏎	Z.97R]
days	fVD==H
days .	IG"]aS
days after	]<>BFY
days ahead	dY?:G8
days and	LX[:<C
days before	?Q=i=3
days by	CMaBJF
days for	C@FJFd
days from	XO:9VP
days holiday	TX?IMQ
days i	U?BPV@
days later	STTDF@
days left	5r>7;2
days of	VLW1MN
days prior	Z?IHNU
days so	h:??AJ
days that	UaP?C2
days to	@ESBaT
days which	aIJ?LC
days written	=WNMNU
days x	MGC]H;
days £	^HS=H>
days ⏎	KaO/SO
dazu	B;CBUa
db	=PETa=
dd	S^S>@J
dd k	ZFY>M@
dd ⏎	IaSRM;
de $	e@E@C;
de .	I_LXL"
de :	G;;TBd
de a	?V[EKC
de alquiler	QZCSJ<
de bic	?GI@Ld
de contravention	aEGCDB
de diciembre	M(^S,M
de décembre	]AVQB/
de electricidad	:F?_KR
de emisión	QCJ>MZ
de enero	W(X?QO
de fin	RUX<B<
de fond	cID=IE
de garantie	A]_4;7
de h	79;8Th
de junio	Z]::DD
de kies	S==^C;
de l'année	QD:<YS
de la	]SHA"N
de linde	]M77AW
de loyer	;FCeH?
de m	G@AbC<
de ma	[=HBKX
de marzo	ZRGF0J
de mayo	VV<6FT
de maître	dBEBF@
de naissance	CiHGH=
de notre	Z@BVFA
de nous	ZbA4F9
de noviembre	a;56=]
de pago	K=:YAV
de paiement	aF[BJ5
de propietario	L;5a=V
de que	WX7L>;
de saint	QF7F9Z
de salud	@KFEFa
de santé	;M>>ZV
de su	QVZ:F>
de séjour	EdGEF:
de temasek	JEB]F?
de votre	MYVLO6
de vous	VUC;CT
de wit	IVQ/?X
de y	[5=NZ<
de zzz	>FB[IQ
de €	T"Mad"
dead	U[;I=N
deadline	F/,^a@
deadline .	:DB[Ea
deal	,EB#wF
deal on	AOG?[O
dealer	<aDBZ=
dear anke	]VC@HC
dear anneli	_SBBG<
dear brother	aBETH:
dear callum	UB9aAO
dear customer	D_%HXO
dear declan	]U><BL
dear dr	3Wh<ED
dear famili	J7?GBf
dear friend	XA9T]B
dear hannah	?XG>Ma
dear homeowner	BWEJ^;
dear investor	JDS@aA
dear margaret	_INKC4
dear mdm	RFV=?[
dear member	QN>_6D
dear miss	,F[NFa
dear mr	TdID2E
dear mrs	E^bV40
dear ms	>[RM.T
dear neighbour	T147hN
dear noreen	_MG=@L
dear oluwaseun	aD?EQP
dear owner	VN=[D>
dear parent	[;YV5?
dear policyholder	W?URNF
dear reader	1U9^MJ
dear resident	L7SBZV
dear sir	U;=E_C
dear subscriber	]L;W99
dear tanvi	NFCaF=
death	GOQ?@[
death benefit	A>YII]
deb	R;EbH9
debe	aN24V7
debit	2%"~.<
debit .	V88XPH
debit :	4I@iJL
debit card	CY=/;]
debit credit	>JAaNM
debit date	GABeL;
debit for	>D8]JY
debit from	G@9jD3
debit of	a;?P@>
debit on	@@5o?4
debit order	*A9sB4
debit so	TO;[G/
debit the	>S<hJ8
debit went	B?aLKT
debit ⏎	<CWa?J
debt	z=-H5)
debt and	bMELMA
debt recovery	aGEDHF
debt to	aXIAI;
debtor	LABaG@
dec	O%R[IT
dec $	a<IW:'
dec .	M2UV*Z
dec :	9;=b<Y
dec ?	o@:7:;
dec and	H82f[1
dec dec	O=]<?O
dec is	^B;XA2
dec or	ZB9>>[
dec to	U?7[:P
dec £	OG>_I>
deccan	NV;FCZ
deccan bank	PT>IFX
deceas	D?aDFJ
december	Y0b@JK
december !	O=K?Q[
december $	@@P_=U
december .	[%mEI?
december :	H8UP>W
december ;	d;R8@@
december ?	gBF<<<
december and	f3>4O[
december at	5AVBN^
december between	>BZHGR
december december	;GW=?a
december for	ZAN;Y6
december has	BF>aLU
december if	K7@GDd
december in	b>@PD?
december is	<DNZDY
december op	W[U=?1
december or	E4a97[
december so	l5BK51
december through	X@AC;a
december to	1Vb;AV
december unles	RXSAH<
december with	WA@UIM
december £	KI*V7a
december ⏎	J9LPIa
decid	1W9XST
decid to	>XG_F=
decision	38^T>a
declan	eU;)8M
declan mulhearne	aUCEG?
declan ⏎	V]C?IJ
declar	PRU=AL
declaration	HdGGJF
declaration ⏎	EhKLL9
declin	aP>GU9
deduct	1?SZ<a
deduct from	DP<aNO
deduct ⏎	HE@EKe
deductible	@hX:DB
deductible $	;dX>FF
deduction	M1kX:(
deduction of	;Cg<IF
deduction ⏎	G;cVE8
deed	H;:aDZ
deed ⏎	AAGHKb
default	pE:/B>
default .	aIIAKF
defaulter	h=><I=
defendant	[7HU?P
defendant :	V><QGZ
deferr	aF@BJM
degree	E?GIIc
dei	N7BVFV
dein	P8TWA<
deine	6W^>BR
deinen	W;;QDV
deinen austritt	B>HUJY
del %	eF>?BC
del .	F2W;?a
del al	C9iH</
del de	F"_;^U
del valle	XC8UE=
del ⏎	]?X<A7
delay	/:cG_8
delet	1b9=_4
delet .	9fC?U>
delgado	VRFSJ@
delight	PESB?Y
delight to	R=V@CX
delinquent	t?35;<
delinquent after	lB;>@;
deliver	?7E_[L
deliver :	MDD^@E
deliver on	R94Z7]
deliver to	=7QWVP
deliver ⏎	QBS@Z?
deliveri	=DQEc?
delivery	NB>B_T
delivery .	>?A;Be
delivery is	EZd=D5
delivery on	?>FEf9
delivery ⏎	]G?=CY
della	ROY/CP
delorme	aXD;F9
delphine	LAU@Ca
delà	_SFAB?
dem	XLLC"W
dem .	AgSJA5
dem konto	^7Z7:2
demand	_=.VLG
demand ⏎	hBA>G=
demande	3U6WUG
demandé	:5>c;V
demandé .	A8@]=[
demeure	dAH@FD
den	cM@F1K
den .	7ZY@EK
den antrag	>hCBE5
den betrag	YSDV5-
den zeitraum	XHPOJ@
den ⏎	VG?QJS
denise	QP9Q:V
denn	<aA<DV
dental	^:?[-J
dental and	FSI^K?
dental plan	9XCQEY
denuncia	cDCBFD
dep	:;?WEa
depart	;GAa[?
department	A[[5KM
department of	IX^8KE
department ⏎	<[?SQJ
departure	6>B@Gj
dependant	<EPbHF
deposit	]0x3F1
deposit $	ZMY5?F
deposit .	cJ?DKD
deposit :	aMHBM@
deposit advice	9aSEFL
deposit are	=DBC][
deposit at	WF^CE2
deposit by	HFaDE?
deposit date	9ZdFL5
deposit held	>AaCIY
deposit is	@HR:^W
deposit of	d6KUP*
deposit on	9;YbA9
deposit paid	T0SR6V
deposit receiv	pE<4@:
deposit to	NEaCE9
deposit £	tIR&3&
depositor	@VCJKT
depot	<@<HNe
depot .	JCBFCb
dept	[/T>YK
dept .	^9B=XP
der	]*ST)W
der .	_@N;ED
der beitrag	X8;LG^
der betrag	b->[:6
der jahresbeitrag	_A2Y?:
der rechnungsbetrag	=G@cIM
der unterricht	WC?@EV
der vertrag	@f@?H9
dermot ⏎	KCSRY<
dernier	85@1^a
derrama	Q83[9U
des	JBH>Gg
des deux	>@Q[AT
des eaux	R<6MA]
des glycin	ND?WDU
des impôt	cGC>HB
des rois	J?>7XY
des tanneur	H@CSYO
des tilleul	AZE<E[
desc	UNMcN9
description	JNCAHe
description amount	B]>BL[
description charg	_JHVN@
description rate	MJH=N^
descuento	@@?=dD
desert willow	=PIZKQ
deshalb	L^V8D:
deshkar	EGaV3J
deshkar ⏎	;VV?EV
deshmukh	ECKIKa
deshpande	KLYSL=
deshpande ⏎	LLZPL>
designation	DEX?K[
desk	OeHP;;
desk .	1OZa@I
desk by	VS99QY
desk ⏎	YE]8LD
despué	aQ77>P
detail	PQG=_I
detail .	IXSXJ6
detail are	aX=VC)
detail by	VaTFC9
detail to	VF<GVU
detail ⏎	DGCMKd
deutsche	J;W>A^
deux	ISEa9?
development	Q;OCFa
devi	X9DaCC
devic	R];IU/
device	YAQP?K
devolución	N8_-4Y
devolver	AHa>JA
deze	109Maa
deze brief	<<DWF[
dezember	VFd/B>
dezember .	RAg6=,
dezember bei	KGX;EU
dezember ⏎	6aX@@@
dh	?GCYIV
di	SMJL4P
di €	^?@SH8
dial	:UX5LK
dial to	>I^97S
diciembre	M(^S,M
diciembre .	a>68EW
diciembre de	.=a^DH
did	]HNP>F
did it	QEXXF>
did not	i=;<JI
did you	SGa:ML
didn't	a1Z-6V
die hauptuntersuchung	@d?BA=
die kaution	W=a<J?
die lieferung	@?@GbB
die mahnung	5B?jG<
die monate	V>UBHB
die plakette	@d?BA=
die rechnung	@??hH:
die wohnung	9Xa;E=
die zeit	K@XCGX
die überweisung	=AeABA
died	Z??HZL
dienstag	RH8>XR
dienstag .	T8:@YT
dies	<[?RXG
diese	S@VI<N
diesel	cE;OD;
dieser	9SSC]>
diesmal	I<S^;8
diesmal am	8BYZDC
difference	S7^N<<
different	DU<ZFS
digital	DHI7Ya
digital ⏎	BXJAZ<
dining	J]??LC
dinner	:[NKKS
dinner money	=<]WIR
dinosaur	HQ<9?c
diploma	>8VEId
dir	F8d:B<
direct	7#Mz8M
direct debit	>&&~;@
direct deposit	5?p3D:
direct ⏎	>DSAI^
direction	JQ@BG_
directly	<CYZFI
director	S<I?Cd
director ⏎	aHEJJH
disability	>EUIL]
disabl	<bYBD6
disabl park	EWaFI:
disagree	R9M<>_
disappear	:E=4^]
disappear on	B9DEa[
disc	NW:a=>
disc ⏎	B^IaK7
discharg	Z:8RBW
discharge	S-W0<c
discharge summary	EBIAKb
disclosure	>N[@LY
disclosure ⏎	@T_?ML
disconnect	EX>aA6
disconnect on	@aCZB=
disconnection	p@>4@9
discount	ScD?U@
discount $	_]GBN:
discount ⏎	T^MYM5
discretion	^NLOL?
disdetta	6N@aAL
dishwasher	?aAHa8
dismiss	@FCaJ=
display	>]@UDI
disposal	aHI?EI
disposez	cGFCIE
dispute	VEAZI>
disregard	+3-wAD
disregard the	,C?qI7
distribute	<FeGJF
distribution	J@X=KZ
district	S;J51j
district council	HR=F<a
district ⏎	a8L:AS
dit	Y1](5Q
dit bedrag	X?[5B9
dit jaar	;?_=BX
diversion	?GEAFd
dividend	'4w4=M
dividend of	@F^GKO
dividend ⏎	=CdBDC
dl	9fFHIH
dl ⏎	KaMJNC
dlamini ref	TEX?MI
dlamini ⏎	HMAaKI
do	BM9aLa
do .	J*Ia>a
do :	fA?=FE
do anyth	B/Z[?X
do it	RZ6QOA
do my	fBFG??
do not	13?laQ
do noth	0hMH7M
do so	^VG1P>
do that	9i[BE3
do the	Ba:O5T
do this	>YI;J]
dob	>W7@>b
dob ⏎	IP;HA]
dock	RA6Q;_
doctor	Ca?K7W
doctor :	@aL@KR
doctor's	@ZDCIW
document	<MCN:g
document .	=E>SG^
document no	EaHLLK
documento	7YA8D]
doe ⏎	KVE@IY
doen	/AHe?Q
doen .	65R^DV
does not	1VfNDN
doesn't	^/FV2a
doesn't suit	@@HDFg
dog	%T6]UM
dog ⏎	AADbGB
dogs	LL6R^H
doing	:RAYK[
doit	XOE@W?
dollar	7P5Jj8
dollar in	C<CCd=
domain	A[G8UN
domain name	E[HBZ=
domestic	_cEBH3
don	[DGJY=
don't	JSWT"Q
don't have	7JcZI9
don't hear	=_<D>T
don't let	5VZ=CQ
don't make	a>=KDO
don't miss	XSHDV@
don't need	;-aa;Z
don't pay	LS;WRH
don't want	O<EX<a
don't worry	W=HEK]
donation	:>>G>g
donc	:QKc>:
done	YLMM1M
done !	M8cL;C
done .	PJ9]<P
done :	GSF?KX
done today	_E@NA@
done ⏎	hA=6CT
donkey	;BC=Y_
door	G.<>jc
door .	RG-NfA
door by	=G^<a8
door on	D=Y?I]
door open	A=G>W_
door ⏎	=R7TSV
doorway	?H^>FP
doreen	a@]<J;
dorothy	@GZCKX
dos	]596YP
dose	C394;o
dose due	:C@>Be
dose ⏎	GBLIJa
dossier	V2;MVQ
dossier de	;?DA[a
dot	]?YAD:
double	>/<JhG
doubt	MEa@IE
down	dH"LQI
down .	RO@US3
down and	]^FEA=
down for	aJ=O6H
down on	a=C<FZ
down the	=RHZHL
download	F^?@RI
downstair	RCG=La
dozen	,F9RfD
dozen for	A9B?bV
dozen ⏎	>MI[S@
dr	SBR?*c
dr .	aFL//V
dr f	JEaPL>
draft	X6Ia:J
drain	aA7D<^
drama	b@FOF=
draw	CBd/c'
draw held	DIaGGC
draw is	]UM@<<
draw of	<EaIXI
draw ⏎	P:Z?[;
drawn	i6P'Z,
drei	:GDB]Q
dres	Y=AW7P
drie	<Q<ZX;
drill	>bFAY6
drink	CKRCaA
driv	6vI@L"
driv licence	>qGBC+
driv without	DaJGGD
drive	NZD:NQ
driver	SRY5;K
driver :	PHY@BP
driver license	@ZEEEN
driver will	:@c7BV
driver's	GcFAAM
droit	L8a:[;
drop	N<MY)^
drop in	US@?CV
drop off	?S?^9U
dropp	a0?Z8H
drum	X=a@:>
drury	EC^UI<
drury ⏎	EC^UI<
dry .	=MIEDa
dry fork	QDa=F=
dt	h>8;?B
du au	VS4AZ4
du décembre	>>aXB9
du er	@9W:VY
du janvier	%3/j]N
du littoral	=GTVEV
du novembre	O@UWB<
du rhône	AEX:IX
du val	?FLX>[
du ⏎	ERVX;9
dublin	<@VCHa
duches	gB@=B@
duck	@XKCBX
due	P">T"~
due $	~=22F7
due .	WJ%P7U
due :	MKY::Y
due after	eGADHB
due amount	QFXMI<
due and	dBANG6
due around	A;M;@f
due at	T<:X=R
due back	67>3<o
due before	?aHCGA
due by	ZNKQ=D
due date	r*%b=+
due dec	KF>aA9
due december	I7D_DP
due dt	jB98A7
due feb	443C5m
due february	H4%a3X
due for	,PWPKU
due from	VBP9FP
due in	A4c"*h
due jan	L2#l:C
due january	Y>+^1A
due july	ONH[N@
due march	CR3V1W
due may	Y5>TBT
due nov	NA7YDO
due on	c1a@6M
due r	HLF]N<
due to	+Js".S
due upon	fMJAO<
due usd	?aHWN:
due £	fC^26E
due ⏎	N""e.[
dues	e&%c/<
dues of	WC@YJ@
dues ⏎	LGEaH:
dunmore	PNOa7A
dunmore ⏎	DU9fC6
duration	DeIGF?
durban	RZ@VD<
durban ⏎	SVAWE?
durch	=]@A[B
during our	>RL[K@
dust	4W:W9a
duty	^Q<DOH
duty $	W=GWJF
dvla	JaMKN@
dwell	5nFFJ>
dy	BM@OK]
dès	AP9[5X
décembre	W"gAS7
décembre .	@9bQ4P
décembre ⏎	QJZL@9
défaut	bBJAGE
délai	WT73RK
délivré	DdGGF9
délivré le	DdGGF9
démarche	L2ZO>Y
démarche à	L2ZO>Y
déposer	[[EBH8
dépôt	<>f;D?
día	Ra)=0R
día .	WME@CT
día de	NU7OAS
días	@_])7N
dû	Q@OX@7
dû :	@H:eIC
dürfen	EbS=B8
e	?HA[JT
e .	_57dC=
e book	>__?C6
e mail	)YP_JI
e nome	?=]@MS
e non	a6BOER
e oe	@@E=e=
e ticket	97=QAa
e transfer	NB<e;5
e v	NTTS<2
ea	@^EPFN
ea ⏎	M[O^O>
each	f>ZCD8
each .	j-T+Q6
each and	SC]BA?
each month	INDb;M
each party	DEINLc
each time	VaB?@H
each year	MK8VFV
each ⏎	cJ?=B?
ean	NNOcO>
ear	;8FSCf
earlier	Ei69>K
earliest	Ae:97W
early	"@aXdI
early .	>>aDCa
early bird	@438q3
early learn	>HOZHW
earn	9[a5:O
earning	-7rB>Q
earning $	@GTFI]
earning deduction	HIaIME
earning statement	<GhGL6
east	PB5aJP
easter	<T5SJ^
easy	aJ3P8L
eat	<T=D5g
eat after	FAKFLb
eaux	M81Y=X
eaux du	TB7YCM
ec	=@EaA[
economy	a<@D@Z
edelweis	LFZWL@
edelweis walk	LFZWL@
education	9[U>WK
education ⏎	@@IJW_
edwin	@EJVKa
ee	;DFOCk
ee ee	IHLcLJ
ee eee	F>K^LS
ee es	NNOaOA
eee	=BEZEa
eee ee	ILNdME
eek	^AC?CW
een	=l@"UF
een nieuw	>eGBG=
een ⏎	MEN@Oa
eens	a>C:F[
eerste	.Pk17K
ees	F>MHJb
effect	7jTK8>
effect .	OaXAH;
effect from	7QUTCT
effect on	AdAHF=
effective	EaMB?N
effectué	>?h9A9
eft	Y:a>A0
eftpo	@F?hC9
eg	=M^Q:J
eg ⏎	?M_P:H
egg	JKOaOD
eggs	d;7;=T
eh	ECBRNa
ei	F@QLM_
eigentümerversammlung	^;9@@Y
eight	NUZWH3
eight .	9VbDE=
eight week	NZ7TO<
eighty	AFKDLa
ein	Nb?ZC4
ein .	Z9:TAT
ein guthaben	;GaDJI
einddatum	9j=<A3
eine	IbFEU6
eine monat	gA<?DC
einen	,YR.aN
einen neuen	EgE;H9
einer	O]B==P
einfach	@]9XDK
eingang	XN@UED
eingegangen	O>1kA/
eingegangen .	9:DjH@
eingegangen sein	bO:=J<
eingeht	cHCHL=
eingeht .	cHCHL=
eingetragen	B>HUJY
eingetroffen	6S<A[U
eingezogen	08,t<5
eingezogen .	394p>6
einkommensteuer	W<[;@<
einlösbar	7f47J;
einschließlich	RTY=@B
einspruch	[CTCD>
einspruch ist	aH=LLJ
either	IR56Fg
either party	=JJLLa
either side	B=FAGi
el .	Kd.H9G
el ascensor	cFEAHB
el contrato	>hC9F8
el de	DXRR.I
el día	a7<EEY
el importe	M:>aGB
el recibo	^,-^;3
el y	4Ob2@U
el ⏎	P]MT9+
election	14;B=s
election ⏎	BAHLEc
electoral	@=C>Fj
electoral registration	FAMLKa
electric	O<YK0Y
electric bill	bLMHOD
electric cooperative	WI=QMM
electric service	aLNKO?
electric ⏎	X@aG79
electrical ⏎	=VLaMD
electricidad	:F?_KR
electricity	bAV"GW
electricity bill	iB73MN
electricity kwh	VJG9Oa
electronic	TET:aG
eleven	UZGS4@
eligibility	MaJH]5
eligible	J?WK^;
elle	E[7^2/
elm	OPS1JS
elm court	>YHAGQ
elphin	m;;=B;
elphin ⏎	g=ACE?
else	SS@WIE
else .	_9Q==N
else can	@PJKLa
elsewhere	4a<BEX
elsewhere .	?N>GK^
eltern	S;<YCQ
elternabend	>HLJMa
em	BIDfE9
email	?IQTQU
email your	B>F?Ge
embassy	aP:Y=:
embassy of	_L;[?2
emeka	4_896a
emergency	cII<;L
emergency contact	LAJFNa
emi	ZM5X><
emi of	a@BRCA
emil	lJQ-9*
emisión	LBI8Ma
emission	EaLJMA
emp	BGaFKF
employee	(1sB@U
employee :	5>a<Ha
employee name	BGcHLB
employee no	DIgIO;
employee's	BDGGLi
employer	%CHU;m
employer .	?Z[CIF
employer :	<Q>VJV
employer contribution	=ERCGa
employer has	G@?@Le
employer to	>EAeH=
employer's	BADGHi
employment	HS?8?f
employment tribunal	bD3FFV
employment with	Ea>CJU
employment ⏎	F??FJf
empti	h8A>GE
empty	?o/D@M
empty .	<hFEF=
empty by	Wa@BA<
en :	FBJGKa
en cas	KBFAHa
en el	GNc7:B
en la	M@ST/N
en ligne	a[D>H9
en met	PKE?QV
en recepción	L@CVEW
en su	N2V[A9
en troi	Z@Y:A<
en vigor	7_FWE=
en zona	aEEDHF
en ⏎	CF_NK>
encina	Q=8QB[
encina ⏎	Q=8QB[
enclos .	bG3O?M
enclos certificate	B<B]JY
enclos form	?a<G[I
enclose	aH@XL@
encore	aN@4@S
encumbranc	J@NFOa
end	Lo=@D6
end .	Y[A@E:
end date	-nFM<D
end of	aW:L9H
end on	Eg2V59
end ⏎	MaGFF@
ende	IN7QCW
ended	<GS[<V
endet	<Z-Eg=
endet am	3X7Jc0
endet somit	>hA;G9
ending	>aIU"Z
ending .	aPHC?I
ending :	HEUaO;
ending april	BG>@Mb
ending balance	7B;9Jn
ending in	?E=gEC
ending is	JaJGEC
ending march	<Q<6Df
ending on	aSFS8-
ending ⏎	I^[J5>
ends	%p",gF
ends :	@VJFQO
ends at	CdLIU:
ends february	>NGHL[
ends jan	YNE?Y=
ends january	FDEDb=
ends march	,S74Pb
ends nov	EbGEE=
ends on	"o3T6I
ends ⏎	MaGC;W
ene	JAMdMK
ene ⏎	SBOaOL
energie ⏎	dA5NG:
energy bill	WDD@WP
energy ⏎	NMPV<G
energía	:F?_KR
enero	W(X?QO
enero .	I-_)L[
enero al	@F>GbA
enero de	U:XRL6
enero y	:<<CXa
enforcement	[M>UHE
eng	YA?JLW
engagement	SEFB]<
engine	UaA>Y5
engineer	+OB<In
engineer :	?3BUKd
engineer ⏎	BCTFKa
england	9AAXI]
england no	?LNHOb
english	K3;:Cm
enjoy	DYMP-R
enjoy the	J@LaBJ
enjoy your	@AZ7Db
enough	^FUCJ=
enough .	;BeGGA
enough in	QFC]L=
enquiry	?BBTZS
enrol	SIFE^?
enroll	WF:^BJ
enroll in	TA=UCT
enrollment	G<KHNf
enrolment	^19:VV
enter	JQ>ZSH
enter on	M]RHH?
enterprise	IMNeN?
enterprise ⏎	INNeN>
entfällt	V<MX=>
entire	aRGBMF
entitl	E_a3AB
entitl to	AYa6CF
entitlement	KZ6=;R
entitlement to	@aDILF
entity	_@HNNH
entre	DEe/=Q
entri	VV1/2Y
entrichten	_>5;X?
entro	oF+"8N
entro il	jI-"9S
entry	PWGXP6
entry of	J@LLNc
entsprochen	?FYWFB
entsprochen .	?FYWFB
entstehen	F@AYDZ
envelop	N8UZ=M
envelope	fFY/AA
environmental health	YVIIK@
ep	@TGMBW
eqk	UZIEE?
eqk v	UZIEE?
equal	_B<PIC
equipment	6R<<Wc
er	FB<K;k
er février	V8B=YS
er janvier	a@=PD=
er mars	YY@2BK
er trimestre	ND9[E<
eras	9jD=CC
ercole	8Y@N?R
ere	GKMkL8
erf	]QBNE8
erfolgt	D8j9:=
erfolgt bis	>=eAAB
ergibt	Y8^2CC
ergibt sich	c=R9G3
erhalten	7"Zn:<
erhalten .	G.M^?U
erhalten sie	.;fa@5
erhoben	e@0;@S
erledigt	B?Sa?8
erledigt .	<CWaA=
erneuert	UD><Ca
err	OMOaNA
erreur	[9=WAF
erreur de	b;ASE;
error	.FFa7_
erst	::AWQ[
erstatten	M=RXCN
erstatten wir	9@U[GP
erstattung	3EhA@C
erste	S;[>S9
ersten	d=MBC9
erwachsene	QCE[I?
es	:GML?d
es am	WY;?DL
es bitte	aTF9CC
es ihnen	H6a8BX
es ⏎	@MEHE]
escrow	>GaUH5
escrow account	;HcEJ>
escuela	S<9]A9
ese	P_AA?E
ese mismo	X]E@G6
esplanade	>?GaBT
esposito	:VF=FZ
essay	:FV=G_
essensgeld	e96Q:9
essential	G@IJAa
est	@)OaYL
est donc	@A9fBA
establish	^VB>?L
estacionamiento	@YBACZ
estacionar	dB<BGD
estacionar en	dB<BGD
estate	SFaS8>
estate account	9G^IKW
estate of	R;f4<=
estate tax	WLCWK>
este	8B>ZaD
esther	>C^CEP
estimada	QaBX76
estimada señora	>a[=G<
estimada sra	UU7W@5
estimado	8X[JRC
estimado sr	;3d;ES
estimado vecino	^UB?F@
estimat	VWP(;T
estimat tax	]V:?HG
estimat ⏎	[[NMO?
estimate	?ADHaZ
estimate of	V]OOP?
estimate ⏎	8BD>cP
está	KR4K;Z
et	CUON@S
et le	QIT4?X
et nous	KQF@CZ
etwa	4Qe>D7
eu	DV@UBQ
eur	l"Z@F:
eur .	W/_,VA
eur ⏎	f>]?":
eure	V<YT@6
euro	^)>bi"
euro .	]%L=f+
euro ⏎	ZE@WF<
eve	J9;?][
even	UC9NOW
even .	W@=U=D
even for	VQSB?H
evening	U;;S<V
event	N>Z6_@
event :	]AEA]<
ever	92L>[a
ever .	55O6]Z
evergreen	^;8K]B
every	5V<<oO
every day	T?CFaJ
every four	AEcJGA
every month	Ma>S9E
every thursday	^T@FH?
everybody	SLM-2_
everyday	=VABF^
everyone	Fa;RRD
everyth	K4G;dY
everywhere	L?W@A]
everywhere .	L?W@A]
ew	T8IOL]
ewan	9JaADa
exactly	AB?OLa
exam :	CFKJIa
examination	X6T%.a
examination form	aBHBLG
examination ⏎	R6<=;_
example	"V&3}J
example .	?>H<]^
example pay	FCKCc@
example ⏎	*]<E]Q
excel	>=@CZa
excellent	aHFEJF
exception	i6=7EG
exces	PKk+:+
exces of	SA_=IC
exces £	YY=GJ@
exchang	F<O_<P
exchange	EK7O^U
exchange on	;V=@Fa
excit	^AX=@7
excl gst	KNOcL@
exclusion	LcOOP=
exclusive right	XZ@GHB
excus	B<AMCd
execut	=SFFJ]
executor	G?aTB=
exemption	U<;TF[
exigible	iDA8FA
exigible le	aIIAJG
exit	@ZAQAO
exit fee	CfHFG;
exp	+aM-WE
expect	G?s"+L
expect it	PWYBL2
expect to	<<Y>Cc
expens	>IfJ>O
expens claim	>Md?LF
expens for	<NTaIB
expense	KZ?_CB
expense .	@VFHEV
experience	;[=YO:
expir	3~""f'
expir .	HT?>[L
expir :	/dA:].
expir at	[=CAG]
expir feb	@aET:O
expir jan	>_LESH
expir meter	e>LGHD
expir on	=}-%-7
expir ⏎	IdA9]-
expiration	2a@8SO
expiration date	8OA<XX
expire	'o##QR
expire le	?P>>_:
expire on	6V867a
expiry	/~9@98
expiry .	IdJEM:
expiry :	EcKJL?
expiry date	1e@4>P
expiry feb	LaNNM@
expiry ⏎	?fHVE.
explanation	HH[7NU
explanation of	FI[7NV
expo	??KHe@
export	3Rl4C;
expres	AEC_W:
extend	Cw4A82
extend .	9lCEG4
extend for	IaLILA
extend it	@kBEC;
extension	FkHB=@
extension .	XaEQB3
extra	5FZIaI
extra .	P;IBb<
extra to	NHY;GX
extract	=MGIIa
extract from	@DHKJd
extraction	P<9bE6
extraction on	ODD]K@
eye	D:89=l
eye clinic	S>LKIa
eyes	PaO@A@
ez	9YG>Ja
f	:^;Y1a
f .	[;Fb?7
f o	YZNJO?
f ⏎	*Z<b9R
fa	5UCGAa
fa ⏎	@^ICJR
facial	@4DEaX
fact	=BIDDf
factory	>aCJ?X
factura	C9P]8P
factura de	:F?_KR
facture	D<9l,=
facture du	HB7dB<
facture n	[@?VC9
facture ⏎	Z@BJFS
factuur	P;3d<9
fahrt	aOB@EN
fahrzeug	7e<7@H
fahrzeug :	:gB=B=
fail	tKK)4<
fail which	mU;3B/
failure	HC>:eG
failure to	HC>:fG
fair	%>d3Ka
fair wind	?TJDJY
faire	K7TX8U
faire .	22X_>W
faire parvenir	hEE9EB
fait	;L3BHa
faithfully	K<DUL_
faithfully ⏎	C?KHMe
fall	i8IRB7
fall away	9ZUbC0
fall due	q;5IB0
fall on	g4L3QA
fall to	eN>@J;
fallen	O7>aCQ
false	RTE[K:
famili	g:@++Z
famili of	VEXEI@
famili who	f?CDH@
famili ⏎	H3D@<j
familia	b8;=IU
familial	:A^<CT
familial du	:A^<CT
familie	LhKN-)
familienkasse	<Ee?C<
famille	HQD]I?
family .	O5@aUX
family assistance	5R[>HW
family court	?HDBFf
family portrait	EG?[ZA
family ⏎	R[O>K:
fancy it	9QVBBZ
far	cW;<<C
far as	?eKJG@
far £	aHIAJI
fare	P68fSC
farm	MQ4VIQ
farmer	OQW<>S
farouk	J>PF@^
fast	+a76Z[
fast .	=SJIA]
faster	@aGDSO
father	a>9IEa
father :	J;LKKa
father ⏎	X6IGJ_
father's	R6GPIa
father's name	D9JSKc
fatima	6>W?Db
fault	5l<]4?
favor	a@99E[
favour	7WfFD=
fax	=LFTI[
fax :	>FIWKY
fay	NaIKK<
fay ⏎	FaJLK=
fc	BK@aMQ
fd	<SPWIO
fdic	CJGALa
fe	87ETDd
featherstonehaugh	@Y[NG:
featherstonehaugh ⏎	E]^=K@
feb	PO9?aL
feb $	h>:NB0
feb :	V7:96i
feb ?	mQ;:;3
feb am	VA_<B7
feb and	MPQ=a;
feb as	M=DAFa
feb at	ICD@Bc
feb feb	J>@aZC
feb for	U:a8>Q
feb is	L6ACGg
feb mar	aBE@CR
feb or	PX><<V
feb please	fGEAD8
feb pm	S:BMRT
feb thru	N?I@a?
feb to	CEW/]M
feb ⏎	dMBC^"
febbraio	H9>hB2
febrero .	KN8/7d
febrero de	MOBMd"
februar	PEJ3[Q
februar .	?QK6XS
februar auf	HCd?I?
februar und	B?CGd;
februar ⏎	JUBRX?
februari	U?>0d:
februari .	WZEM0+
februari op	X@VBGC
februari ⏎	a625]6
february !	LABXX?
february $	bF>KH:
february .	MUZAR@
february :	K'PSMd
february ;	I[G-LW
february ?	rK064F
february after	=8]>XV
february am	6ACEAj
february and	VM@HYG
february at	D%O(Cv
february between	A>;>Cm
february fees	QHC[B7
february for	BcP?U3
february from	V1A78h
february has	>HDdLA
february in	M[ZDC:
february is	MC8^TM
february or	l?0?[4
february pm	T460ZY
february so	>^PV5E
february the	XB=EJ^
february then	5V8=aE
february to	PB>']W
february unles	QeC>B<
february until	>CLKVa
february we	SYBDR?
february we'll	NY5RMK
february will	a:41<^
february with	:=DAg@
february you'll	BQ?FBa
february your	8OUUVG
february £	a6KXK"
february ⏎	OH8HIa
fecha	RH=I4a
fecha de	QFF:;a
fed	;DbFLF
federal	F4GNQi
federal income	CJLGMa
fee	j)7ec%
fee $	k.,aC%
fee .	R?#^YF
fee and	@GLJ]W
fee due	6AZe=5
fee for	I9;L[X
fee is	d/3YKL
fee of	b1@8g?
fee r	Y:>G>Y
fee receipt	<QEeK>
fee rs	c7V.:I
fee waiv	7HVcA<
fee will	aNJEOG
fee £	a/OOL0
fee €	JCFaA@
fee ⏎	9=]YZ=
feed	H;aS@L
feel	[FGFY>
fees	y.2U"@
fees $	_F:X>C
fees :	VUAUD7
fees and	Q9TXBL
fees are	_LD?MS
fees for	g86V<*
fees of	dCBHLF
fees £	hU6@>5
fees ⏎	]?7U?9
feet	DQaLX2
fehlen	P8X?CQ
fehlt	k8=;G<
feld	CXAaK7
feldman	Z?C:D]
feldman ⏎	YDF@GY
fell	iA9:AH
fell due	i9BAL@
fellside	5Xa@a6
felt	>PE@VW
female	NWH>ET
femi	IEV15f
femi ⏎	CHP?@^
femke	BaDYH>
fen	GbHGK?
fenc	]@?EW?
fence	QRaNG&
fence weld	ZO[>G3
fenland	TEDL@Y
fenn	BY><@Y
fennel	@W[Q?=
fernand	@WGFIU
ferncliff	E]IHR?
fernhill	B=A_EU
ferrante	KGY?MQ
ferreira	DTX^?<
ferreira ⏎	5YZa@3
ferry	GaM7AJ
festgesetzt	X>[>@6
festgesetzt werden	WAVAF?
fetch	B[E1G[
fetch it	8>RBPa
fever	O<JIHd
few days	b=DWI>
fiat	W<8Z@=
fibre	K>9MeJ
fibre has	D?JIaD
field	_T0A7R
field ⏎	6X==FZ
fiet	5GO8f2
fifty	:X@Q^C
fifty year	FaFIJA
figure	OI[XC5
file	Ua13;U
file .	fD;4BV
file stay	;JE?G_
file ⏎	EQP<FU
filed	OA9DY[
filiale	D>FIW[
filing	h@L8@E
fill	;J>ETf
fill a	BGIIHa
fill in	1KU9V]
fill on	RBD>Ca
fill up	6aHIVP
film	4WBSVS
fils	@TZKCT
filter	9C>5Dl
fin	;jDFY"
fin :	CaLELD
fin de	HaU8<7
fin le	/X<H_3
fin ⏎	DdHDG=
final	M-OgS5
final bill	/9Gn?C
final date	gFD;I@
final day	EH<@_M
final demand	OF9aG?
final notice	Q=E<c<
final payment	a@;UG<
financ	@CFEPg
finance	_LT;P@
finance desk	dE?HG@
finance ⏎	Y3SZB?
financial	V@LOCS
financial aid	XGW8K@
finanzamt	F2W05_
finca	QD9VDT
finch	YU45HS
finch ⏎	PZ::?R
find	F?WCTU
find a	5KOCP_
find it	C9[RY?
find us	R;CHGb
findet	69VKXU
findet am	69VKXU
fine	o1"a6F
fine $	GB?c=9
fine .	YAB9<_
fine and	aB@Y@;
fine of	gHFAB<
fine rs	aEICKE
fine so	dAB>K@
fine ⏎	aNHMI?
finger	a7K^F7
fingerprint	C<JELf
finish	"v"DaH
finish by	=JA<?f
finish on	5s"1;Q
finish ⏎	;WCVX=
finkwik	dE@CJ>
fiona	Q:BLFb
fire	CaE>5T
fire alarm	AaGCHD
firearm	A_D?DJ
firm	aR>=GO
firma	37ZPZS
first	S4[?[O
first $	W]=7@P
first .	J]H7ET
first aid	>^8R3P
first being	_?VGB@
first come	@>HKWZ
first day	HN::Ta
first deposit	8EjBF6
first half	_EJ[;3
first is	eB?CHC
first lesson	XUHFQ<
first match	W?Y=S:
first month	W2U8i1
first of	pE3B<3
first on	G>;aAV
first one	hO85?D
first part	C<>?Jf
first payment	V1l9H3
first prairie	?HZXDB
first prize	LFZDX=
first repayment	PAA<Q[
first serv	:<AFVa
first three	JAHGc@
first time	6BQeF:
first £	U8TZ@6
fiscal	G7@>Z]
fiscal year	VBI>JW
fiscale	@aZ?H8
fish	KOL<FY
fish or	>AFESa
fit	dd:A=0
fit a	bDIDIE
fitnes	RY8UR;
fitnes ⏎	[X@T?8
fitt	F3"KnO
fitt .	K?:<aY
fitter	W<FG[B
five	;jYC"M
five days	]NTAG@
five minut	;RFFF_
five year	.tA?9>
fix	dN82NF
fixed	Li-D9N
fixed deposit	@VCJKT
fixed penalty	c@JJKB
fixed rate	5[=?RT
fixed term	<bFHKI
fjord	H?DDf:
fk	N=YU?@
fl	E@XJJa
flat	IYQ'IT
flat %	FFHIaC
flat b	]E@KKO
flat rope	SQ@ZHC
flat ⏎	?VX7NP
flexible	>WAY?M
flight	N8Y"Kf
flight from	S=U?YL
flood	-Ga<;c
floor	@GOAHd
floor ⏎	==ILUa
flow	?aE@T:
flower	J:XB@]
flower rota	@JHJIc
flown	Zd<<=3
flu	4J<<;k
flue	RO9V>M
flue swept	V>BXD@
fluid	?GM@Od
fly	@j-UD@
fly on	?[H]C?
fly or	>cFHB?
fly to	JQHO[;
flyer	;OBDd:
flying	SN;=_;
fo	DQ>DAZ
fo ⏎	ZZNKN?
fob	Y<<^AA
fog	?JWLH[
fois	WIQOO1
folder	9S[@DX
folio	4>PSIa
follow	_ABX<M
follow .	a@<QCK
follow :	E4[GZU
follow by	HC]S@7
follow in	@@F_GQ
follow on	YU@SK>
fond	j=60?L
fond er	cID=IE
food	MS;QD[
food ltd	M>VJIR
food ⏎	QN?CGZ
for	OLCGaP
for $	<IYFf;
for %	:;C?i:
for .	^9C[1H
for :	?UHdGA
for a	3h5D]I
for an	AR;9:e
for another	YM4G+W
for any	>OKWJU
for anyone	8<EDj:
for apply	@GEIEc
for april	8;FY7a
for beginner	KUO:IS
for being	@HT[@M
for bill	=MKVMa
for by	CQOc2H
for cash	=8WAZa
for christma	RDYEV;
for cineplay	@T?MFZ
for collection	LT[8CL
for days	EX90aF
for december	ZA6ZCL
for delivery	5>:UaU
for detail	aSONP>
for each	aa@@I:
for easter	?bMOHE
for every	PI=5QZ
for everyth	TULSI@
for feb	a;Z7==
for february	O//f3Y
for fees	bHDDFC
for finish	@IDYCZ
for free	PKA>_E
for giving	=99O[U
for good	^S@U;4
for has	JDPaE<
for her	FgHJC;
for home	K=E@[T
for income	BC@YHZ
for information	B:;9Fk
for is	i9A;AE
for it	W.qA/.
for jan	a6S?9R
for january	[.6bEH
for june	QDTVB>
for jury	@BFKGe
for keep	TFE?Ha
for lett	:RE[IM
for life	B3IGQg
for lr	<bGUK:
for march	c2;K=P
for me	]8>DDa
for money	O6MSCa
for month	0i9EV6
for more	Laa<H@
for mr	]O:?LP
for new	2L:LfF
for next	W:A:=a
for nine	Fa=TE:
for no	@^NHKO
for non	IaNMOB
for noth	<UGERS
for now	VO<6>a
for october	_HEaL8
for on	D166n8
for one	Ha7Wa-
for only	=9@?g?
for our	WDIFZ=
for paying	0L@mMC
for payment	a5(a8B
for plot	OAB?J]
for re	FUJ@Ka
for renewal	,U;TTT
for return	>A;aLU
for rs	=XX@HV
for six	=dRGE<
for some	GDLKMa
for spring	X?C@VS
for stay	=DC2cY
for taking	c[C=D:
for tax	L6>@^V
for that	GLPU<V
for this	U^X=J;
for those	=9T<Ag
for three	CcTT6*
for to	JEI>Ib
for twelve	6fT;=<
for two	,~J;D"
for up	@PZ==T
for week	<WA?@a
for which	cU9GH@
for work	7ga4C>
for year	7P>:8f
for you	TI[C@M
for your	aH5OCW
for £	ER>>p(
for €	T9RQZ8
for ⏎	N6FSZT
force	<g<7?J
force until	BaB>BI
forecast	S@CBBb
forecast ⏎	HADBEc
foreign	:jDIH?
forfeit	RW4:_1
forfeiture	aHFBLD
forget	+I2q7J
forget about	??CiD4
forget the	GAFaK>
forgiven	8A;m<1
forgivenes	?VL^OF
forgot	[JXDD>
form	>EE98w
form .	A=ZJL_
form a	DjICG6
form and	DHHDLb
form by	=3VCEc
form i	EDCBMc
form no	?;Y=Fa
form of	G9L]IT
form to	0TT;Ed
form with	CM[G[8
form ⏎	P]<HAP
fort	4YDCWV
forty	;]KUZ;
forward	;9UQ7e
forward $	>LBeNB
forward to	OPS>JR
forward £	@Fa8G[
forward ⏎	=BB?Jg
fotal	LNObO?
foto	LXFG@T
found	SfMJE%
found .	UREZL=
found a	_R?>GB
found no	<CgAGA
four	XDS<JS
four of	YWE?B>
four week	L<f:8T
four year	@kAIG7
four ⏎	>CGA@g
fourteen	a?GQC=
fourth	aSK?F=
foyer	g?@?E=
fr	.A=9At
fra	@TE?EV
frai	?=*VcM
frai de	JK7Ld0
fram	ZBFF[=
frame	a@EGDX
francaise	DSG>HT
francaise ⏎	DSG>HT
france	F@AXCa
france ⏎	P6I?Gb
franchise	cBFMN>
francisco	BFFHLc
frankfurt	CFI@Kb
française	>XEFFZ
frau	JTNW6H
frau aydın	VE<ZG=
frau brandt	C^LJ6L
frau dr	Wa?EK5
fraud	8PCG]P
free	"A*#~V
free .	?I)PVZ
free advice	aQCDG?
free childcare	J]=LHO
free entry	=REYQ1
free for	H*9;]f
free gb	?iICC:
free hear	?@EJg=
free if	U@HJVN
free month	5e:87U
free of	?F[40b
free on	5aCBJV
free plan	aDDHJC
free to	1^;@]E
free until	@BJB?d
free ⏎	A38;n8
freehold	e?>>JM
freeze	UFBVT8
freiburg	>EIZJV
freiburg ⏎	>?JZKX
freitag	_[@?>5
fresh	AhRH:F
freundlichen	?YO>KT
freundlichen grüßen	?YO>KT
freya	i@>?>E
fri	H'%V"p
fri dec	WB;G=_
fri feb	G;@a8V
fri jan	U:<D=a
friday	Y<g3-J
friday december	S?Z8=Q
friday february	BMd<B6
friday march	[;Z9AG
friday th	U?Y>CL
fridge	>9OJ8d
fried	JOOcOB
friend	HG0Xg@
friend .	dDC@:K
friend and	O?GIX^
friend of	)F*Z_a
friend ⏎	Ma=@YG
friendly	aJA<OJ
frist	aX,C7I
fristgerecht	N]ATG5
from	6FBRa]
from $	,;3SjP
from .	N2S0Fh
from :	?WHVSF
from account	<V^EIK
from all	N;YG?T
from am	6;>3:p
from april	GUS7)Y
from august	RE6SFW
from aunt	?^B<@T
from check	TE>XD@
from date	==DILi
from dec	WQGWC>
from december	NON:XN
from feb	=DSBWV
from february	6X8MTX
from home	@VAFYS
from jan	6O^XUF
from january	ONR7]G
from july	D@R=La
from june	9XG>K_
from last	TA[8?V
from mar	T>T<[L
from march	V==BHb
from may	:D[BWS
from me	SI@c>5
from midnight	A=G?Ae
from monday	<DHTLa
from mrs	@CK[[B
from ms	>KEcK@
from nov	=>UT];
from november	1:hR=O
from october	AB^?DO
from our	;TXDWJ
from pm	7?E=>m
from r	7R==fE
from september	T<UVGC
from sunday	7?YVBS
from the	UO2Q5_
from then	PaB=P8
from this	TWD?DR
from to	KE.ENf
from us	W<VLFP
from you	b_=A:E
from your	NJ"x%J
from £	"R5Qw2
from ⏎	;aBR8O
front	aBT5LP
front .	OF@@a>
front and	QU@OY9
front back	fG?=AA
front desk	LUYN>G
front tyre	?:FE?h
frost	[KR?EK
frozen	NIa8XA
ft ⏎	AYH]K>
fuel	aBS0_0
ful	D>DJId
ful ⏎	E@EKJb
full	?PJ^QH
full .	+G?]XX
full amount	fIE8?F
full by	k:K3S;
full days	LJBaH;
full fibre	A;HFaR
full name	@GHF[X
full on	ED;bKN
full payment	]EV>I>
full price	VJH@[E
full year	?><?Ub
full ⏎	;]8R;Q
fully	+EGiUB
fully insur	SAIG_>
fully paid	5OHh<7
fully settl	@LDaME
function	OM?DA[
fund	SNaJ/>
fund $	RBBa;5
fund .	TH5NB[
fund in	RFE]I=
fund ⏎	>8kD?J
funeral	VV._O/
funeral director	nC6DF?
funkwerk	OJY?HD
funkwerk mobil	OJY?HD
furniture	<IY=Ea
further	R:Ci3M
further notice	aAD:BT
further to	:=W[HT
future	P?KDUW
fällig	Z;>O"[
fällig .	kW/-B0
fällig am	O0CZ5T
fällig zum	P:YQ;B
fälligkeit	N>0a@N
fälligkeiten	aCB?EX
février	PL"GaQ
février .	DZ%MDS
février au	?aFAZ9
février à	N4=3;f
février ⏎	RF9[Q?
fête	EU>@VS
füllen	=MCCEa
füllen sie	=MCCEa
für	MYG/OU
für ausbildungsförderung	K?_BEA
für das	IQ&.0c
für den	SM:W:K
für die	XJO.8U
für ihr	:AeDE<
für ihre	]SK;E?
für sie	9[@>XJ
fürs	Z@B<JU
fürs zweite	Z@B<JU
g	GP=HSV
g .	XJ::LX
g ⏎	5UQVLN
g'day	4aTIIO
ga	]J@D:T
ga ⏎	H@PLF^
gaat	X97[[/
gafa	?A?BcB
gal	j94CQ4
gal $	WD@@aB
gal ⏎	aDCP@A
galette	G61VaK
galette des	J?>7XY
gallery	OCBGCb
gallon	bMMJDF
galway	WIV6RE
galway ⏎	PDY:SK
game	Pa84OA
ganz	DHF@Ia
gap	Mb?S@6
gap .	>cKJH@
gaps	T7BKY[
garage	HX-W/Q
garage ⏎	>WBX?R
garanti	T9AVFW
garantie	8i].70
garden	GJGh+N
gardener	[P>Q?=
gardener ⏎	TS?TC=
gareth	DbEKIF
gas	Oa#NFV
gas bill	YFDVM9
gas safety	Gf<7>I
gas used	cKKBNI
gas ⏎	X^AQ>:
gate .	ZXR:3F
gate code	]7FSCM
gate on	LKVD:Z
gave	"YZSAU
gave on	@CBCCe
gave us	5PVSQQ
gave you	:lEFF5
gavin	EO?aH@
gaz	U8BQ>Z
gb	8WLRQF
gb plan	SM@[E4
gb ⏎	FhHCF9
gbp	Q8?Oh1
gbr	BaG@LU
geachte heer	?UPPV.
geb	@W?<B[
geb .	@W?<B[
geben	cO64DM
geben sie	YDE;IW
geboren	BPX98V
geboren am	9SS?=Y
gebühr	[47TY3
gebührenbescheid	gA:>A@
geehrte	6LZQES
geehrte frau	8J]TGM
geehrter	]O?V4D
geehrter herr	]O?V4D
geelong	DWMMX@
geen	U.+GVd
geeta	@CF@Kd
gegen	a>M:[0
gegenstandslo	N@<aG<
gegenstandslo .	N@<aG<
gehalt	BHGBLa
geht	[9T5FT
geld	l,JA?/
geldig	3d93^3
geldig tot	6X<9a;
gemeente	EQJR:W
gemeindesteuern	ZBUDC;
gemeindesteuern ⏎	ZBUDC;
genau	T_;CD>
general	1gATLL
general insurance	<UWVC;
general meet	;FFLKe
generat	X_;RF9
generat receipt	DDJdJ>
gennaio	T<[PD6
genoeg	VU6U@;
gent	?>?aDV
gentile	BT6F<]
gentile signor	:Q@:B_
gentle	cSECI<
gentleman	?EFYK[
geoff	T@CXKO
geprüft	S=SVF;
geraghty	[;YEKB
gern	Ma<QB@
gesamt	f@<;?H
gesamt €	gB<<?@
geschlossen	?:<Y?_
geschlossen .	?:<Y?_
get	@9a0v4
get $	<BaEV?
get a	CIJMi<
get from	eEBBCA
get in	==ZA:b
get it	cAERK?
get on	7X_>X;
get the	ITR(^C
get them	=9UE[W
get to	P>ECJa
get you	<eKJHB
get your	JW>GXK
get £	E1j4Z;
gethin	9NJYFU
gets	u9J6H8
gets you	QSVZ=6
gett	=]W.TK
gett your	GcLJK>
gewohnt	@AX]H=
gewünscht	AQB[I=
geyser	RBC^J<
gezahlt	F<c99=
gf	Q@JJK]
gg	;aH=@R
gh	>cMOHE
gh ⏎	DcMOH=
gibt	IB9:Z]
gibt es	8JBA[Y
gift	"m1TOI
gift card	&dGLRF
gift subscription	BXE<CW
gift voucher	6i99K9
gilt	@h61:T
girl	a./a4>
girl hostel	W?:^F>
giro	X;.]BN
giro .	K@DYMR
give	Sj6>MD
give blood	CDJGFa
give it	:YPL3[
give me	5[AQCZ
give the	U]C::M
give us	2sD@A3
give you	aFR,_.
given	S[5CFO
given .	QV>BX?
given :	>MZEGS
given in	?AWPGY
given name	FjIGI:
given out	QWCa@0
given that	=EELMf
given to	W=9<aM
giving	">ZWaO
giving notice	C=DXGU
giving up	=EHXKT
giving you	@cX?N5
glas	PQY;QA
glass	J448On
glov	9@G>Of
glycin	R:VO=N
glycin ⏎	N;WQ?O
gläubiger	>EB[IR
gläubiger id	?GB[JO
gmbh	GIIN?Y
gmbh ⏎	JK5R?Y
go	aM2FUL
go !	]M4X:9
go .	QP1O_B
go ahead	:NBa]=
go back	_FI-VM
go by	X[DIS9
go in	@TY@[;
go into	X<V?XA
go off	k88N48
go on	T[)1IV
go out	LHR1UW
go to	KESD5a
go up	DUGZS?
go ⏎	;EEXNZ
god	K;=Wa:
god bles	C<@Yc9
goes	I3iOMI
goes back	F8WK]C
goes from	236Z:l
goes in	W=WFTB
goes into	DaRMJ?
goes on	&UQd:N
goes out	a9JPAJ
goes to	t)a8)4
goes up	8@eETM
going	;e]Fa"
going back	;?g?BA
going home	O]JKI@
going to	eHLHD8
going up	>CC]Y?
gold	Y;4_JD
golden	SJARa8
golf	I_:Z</
golf club	Z8A_?<
gone	/aOQVF
gone .	;GKX9_
gone by	@fEGC>
gone on	?aEDR:
gone ⏎	>CbDSA
good	5r@GKB
good .	@^FVAA
good after	>fDJCA
good and	]=IOMV
good day	<OCaWE
good for	,q;.VA
good luck	ABQ_I@
good news	PB]LS?
good on	bQBD?;
good sold	LMNkM7
good through	1a9R]?
good till	8OIE[S
good time	BV?Y;Q
good until	?j7*JF
good up	AVCD[?
good ⏎	<CXGK^
gorse	<YP@AZ
got	=PUe(M
got a	FJ0ROY
got it	R;5f?2
got this	>S_II@
got your	HQDW5V
gov	G>JG^N
government	@UEUJP
government of	:a@ODO
govt	H@LJNd
govt .	H@LJNd
gp	JP9:Db
gpa	DBIEKc
graag	i635:R
grab	?]?:aA
grace	nN6.8C
grace .	f<H@ID
grace are	e=CEMD
grace period	M]JJI>
grace ⏎	[SIIK@
gracia	RK=a:7
gracia por	3QDeD@
grade	hEVG56
grade ⏎	V:QOAR
graduand	dGA=KC
graham	[EJ;MV
grand	B,EZdO
grandad	Y?E?SS
granite	P]B@GR
grant	9ea,S<
grant .	Kh7=@C
grant of	]<E@TQ
grant on	MZXDI=
grant ⏎	I]QEG@
gras	Y45HXZ
grateful	k<?BF;
grateful for	bFGGKB
grateful to	bCFIJF
grati	&EC.mO
gratuita	UL=<aI
gratuite	79C8Tf
grave	Z]AAG;
gravel	iADA>;
gravy	VAP@HV
great	GY0V[F
green	Qc1LJ;
green ⏎	>A@OQ^
greenhouse	Z?NQHK
grey	7JTT<a
grid	AEQaE@
groet	GbP7?D
groetj	]65<<_
gros	ABgB=R
gros earning	IKaKN>
gros pay	OH_DF:
ground	a;*:I_
ground rent	t453=4
group	RV+>JX
group is	L^HJK@
group ⏎	f5<>GS
grove	B?=FQd
grow	ZF;XT:
grower	5>g;=J
grown	Y6U88U
grown ups	T>XA@J
growth	@FBBLc
grundschule	F?@U?a
grundschule am	JACADa
grupo	P;:?]Q
gruß	Qk52@2
gruß ⏎	Bg?;G9
gráinne	@R]FHG
grüße	.Y8g?K
grüße ⏎	:CIZKV
grüßen	<XMNIO
gst	Z9CiS.
gst $	UD<QZ;
gst %	OOKbK7
gst .	[IIPL:
gst :	IELnM;
gst id	JMMoL6
gst rh	KNNaOE
gst rm	ILNaKH
gst summary	JMNaMG
gst ⏎	U8GUQN
gstin	NMG<K^
guarante	4U;[XF
guarantee	'h4R7U
guarantee ends	DbGEF<
guarantee on	EbHKI@
guest :	GB<SJY
guichet	bWB;C<
guildhall	:CLXCY
guilt	VEFYJ?
gulf	CS^=GE
gull	YI=LJS
gun	S[>^E9
gunsten	K@a@@?
gute	0IWQ9a
guten	LQMV4K
guten tag	LQMV4K
guthaben	"5vX86
guthaben von	8FcCIH
guthaben €	2>]a?=
gutschrift	26l:;E
gutter	H98JdM
guy	dPABC;
guys	dEEAJA
gwen	5GQQ5c
gym	JI9Va7
générale	SC@?Ga
göttingen	X^MJL?
göttingen ⏎	X^MJL?
gültig	%o,+Q<
gültig ab	@aB@>O
gültig bis	7c9=R+
gültig vom	9c;7Q3
gültigkeit	<f<9GJ
gültigkeit .	@a@=IN
h	W&HP/h
h $	HaXTE=
h .	W6OH)]
h in	IEEYa;
h on	WC<TIO
h à	ED?ABb
h ⏎	L@F52q
ha	@+aY[0
ha sido	8@YV[9
habe	^=:9Fa
habe ich	TBD=G^
haben .	MQ>XAO
haben sie	JAd7=M
haben wir	IV.N?W
habitation	RU=4EY
hacer	69aW?;
hacer nada	:BcJB?
had	^H5BQU
had a	XF=?XM
had been	TSPTC<
had it	XU@FFR
had moved	L@GDMa
had no	aPEABC
had to	=FaBDN
had your	W1VRVE
had £	aB;CJS
haddad	AVF;F_
haftpflicht	ULT;CM
haggi	<GEE_O
hail	?I]ADT
hair	aaGEB3
hairdresser	O>>Z@Q
halben	?DBCc:
halben prei	?DBCc:
halbjahr	YTA:EP
half	p&?Eh/
half $	kFC=D9
half board	T@DC^>
half hour	>QC_V?
half is	bFBIFE
half now	XBFF[6
half of	YDLU78
half off	@@HFd>
half on	QB]7BP
half price	/O2)v(
half term	XC7RYH
half was	iI=BF@
half year	i157;_
half yearly	aDU>C:
half £	bMEIEF
halfway	;Y_?=9
halfway through	;Y_?=9
halifax	URO:EM
haliford	ZQCCV:
hall	PIP3<a
hall .	a>]9?C
hall february	A@IEZW
hall ⏎	]W3<CK
hallo	P_WL)"
hallo frau	8QaTC?
hallo herr	Y]=BG>
halv	fC8;@T
hamburg	C@BCIc
hamish	[>CFC[
hammer	TJOU2E
hamper	5>Q8ZZ
hand	aNHF0M
hand back	=S>_GT
hand by	aWCJK=
hand in	PX9@IS
hand it	D=fX<@
hand out	U7H:>a
hand over	cVI>?@
hand the	XT@DFP
hand your	?bX=C6
handel	;ECHZ[
handl	^@9U<=
handy	NaX8@;
hang	;aUQ;O
hannah	;LU5Bb
happen	eA=S3H
happen .	O?RWFO
happy	MaOV"G
happy .	_CAXF>
happy birthday	>f>94U
happy to	aIAC>N
happy with	HE>ZDV
harbor	A?ITK_
harbottle	<@V]T>
harbour	JYGXO=
harbour council	XYF?G=
harbour office	?OB]CT
harbour row	D[LVK?
harbour saving	AU@JTV
harbourmaster	S=?aB?
harcourt	NXIXG;
harcourt letting	SQ@ZHC
hard	gB9:<Q
hardship	ZHIXJ=
hardware	NC?^X7
hardware ⏎	ZJFYK@
harold	Z@?AE^
harriet	ADHJJd
harrogate	F@^HX?
harrow	=LD<He
hart	@PaHCO
hartley	^YEEH:
harvest	B[J@NV
has a	D/S1Jp
has already	U0L/@l
has arriv	W>aGG<
has been	>4LoGL
has chang	7_>_FE
has come	G>AWP^
has days	CcFCK?
has given	]?CCDU
has gone	6g9YA>
has no	]ID?GP
has not	aVP1BB
has now	J>ZWAG
has paid	NIAaDB
has pass	@]ZDH@
has reach	<GDWYS
has set	ICZXD;
has to	nO0"SE
has your	<VAcJ=
hasn't	ga=,6*
hasn't been	Yb58?6
hasta	VQ'GXE
hasta el	SR4MJK
hat	P9Ya/;
hat sich	:B@fB;
hatch	_8FREM
hatch ⏎	W=JYKK
hatchback	aYO;@5
hatchback ⏎	UaDFC;
hate	Mm<2F1
hate to	MiC9?<
hauptuntersuchung	<i<?>7
hauptzollamt	W>8WAT
haus	?NBCXY
hausratversicherung	@V;SEQ
hausverwaltung	Q0gA20
haut	PSaEH:
haute	CdGEE7
have $	b@FBDK
have .	GUbCK3
have a	JF%HdV
have agre	6EdCHR
have an	?XMGaH
have been	/UIgSE
have both	?OYJYB
have chang	UEaIM@
have come	SEX<CS
have coverage	CaEJLB
have found	OcAGD<
have gb	<IB@VZ
have gone	9kDEC8
have had	O]>DES
have it	a_O-1@
have left	@d>DA:
have moved	S[TDB<
have no	Vb@EC<
have not	k=>@@C
have noth	=UVaI9
have paid	S>^2?L
have receiv	F6_UBG
have that	dKGLD;
have this	jS9<D7
have to	LW@PFP
have told	MBFe>3
have two	>LHF_E
have until	^J:KY3
have won	<BZE_B
have you	NH@G]D
have your	Y=1VF]
have £	KD[>:S
haven	PUIDa>
haven't	b_7)BK
haven't been	U^GAE?
haven't had	N;D@]R
haven't paid	cAEKKA
haven't seen	MTA?RR
haven't used	=TGH;a
having	LXPN7J
hawthorn	O>VWK?
hay	j=:<@8
haya	^GGPF@
hb	]IJ9;T
he	P9VGGZ
he can	SPJ@HV
he is	W<?>TU
he'll	'QRP;^
he's	RUQ24S
head	a]=LC/
head .	cC@<X4
head up	.m<T43
health	:XN?,g
health care	C<F]IW
health coverage	<V^CKK
health form	G8:;Cj
health fund	K;ZRDP
health insurance	ChADK<
health medical	9M8UF^
health plan	aC=8Ga
health ⏎	VP@=EW
healthy	VO?XH9
healthy pet	VO?WH:
hear	4YEGW[
hear about	>>OSI^
hear from	AU>2Ja
hear noth	:dWED7
hear test	EBHLbA
hear ⏎	=RCGYU
heard	HcQ0NG
heard from	NaW6>9
hearse	Y>@ZHA
hearth	QD?9Ta
hearthstone	FQJ[P;
hearthstone home	FQJ[P;
heat ⏎	cOO<E:
hebben	V03d8G
hebt	KOOR>P
hecho	aEEDHF
hecho :	aEEDHF
hectar	LD]=JE
hedge	LRAW>S
hedgerow	BJGaW?
heeft	LIKO0T
heer	9TOMVG
held	O3U"_]
held at	Q_PIF=
held in	9;AFVg
held on	69V<Nd
held until	a;A7^4
hello	>WaV'J
hello dermot	PGUTM?
hello mrs	FQ^QA<
hello ⏎	Z5AIAa
help .	PTD@BZ
help you	OTFHZ>
help ⏎	4FObD@
hem	;RX=>X
hemi	>d>TD<
hemo	<9?i<=
hendrick	=;a=D[
hendrick ranch	:B_@ES
her	XRIC>O
her by	9_GI>O
here	eFGCa1
here !	Y@>CTQ
here .	[OIEZ6
here by	p;7;B4
here is	GDV]H<
here's	C*S^b>
here's a	>;>^a?
here's how	;?aTG=
here's what	ADEaLM
hereby	IEC;Ik
hereby summon	AHNMMa
herein	FBQMNb
hereinafter	?UHKM[
hereof	aFCHLJ
heritage	?M@VI^
heron home	XERLG=
herr	aWQG"B
herr adomeit	=aV:G>
herr yıldız	]J9ODQ
hers	@[LXGI
herzlich	:@I>If
herzliche	B?BcGI
herzliche grüße	B?BcGI
het	iGL."S
het bedrag	g3Z/</
het niet	cDF=IC
heur	dBG?FB
hey	XZFQ?6
hh	=TSYJG
hh ⏎	EUIZN9
hi	SJPa.F
hi !	Pc<Q99
hi .	=ICaFN
hi all	fL?;@H
hi anneli	]a0;2P
hi bronwyn	>UTYD@
hi gwen	GE[ZF>
hi its	T;@PEX
hi margaret	PA<_GB
hi mrs	DN;ZAV
hi priya	@<GTJ_
hi rosa	[GFUK;
hi tanvi	bT98>8
hi tom	IGGEMa
hier	NB;Ua7
hiermit	KW8XAH
hiermit bestätigen	E6EbKU
high	P?8GUa
high commission	YUTKC5
high school	F9DSEa
high street	8@JKSb
highland	?UFG_C
hija	STa:G8
hill	_A-=RX
hilux	DQM]K<
him	W8HWGG
him a	W>>]=9
him by	8B[@[T
hin	F?GTL^
hinge	^DA>AR
hire	rY(%D;
hire of	]VEFF>
hire £	n?>994
history	V=7SDY
history ⏎	ZLD<LR
hiya	MWQWF2
hl	O[SLH>
hm	EMH-U_
hm revenue	PCF6YX
hoa	Z:@RAS
hoa ⏎	[ADUG<
hobart	JO6QaA
hoeft	&%Sj9W
hoeft niet	918cD[
hoeft u	?;DbGM
hoekstra	N[=Y@3
hoekstra ⏎	9^@[D7
hof	WT<DX7
hogar	WYEGD?
hogar ⏎	VYEGC@
hoi	QO/U5S
hold	T<UDXG
hold .	B>A^NY
hold a	KH6a?Q
hold an	bBG>KP
hold and	?AK>Og
hold for	@IAEAd
hold it	Z:Q9RM
hold the	aDQ;?H
hold until	E[EHT>
hold your	h[E47(
hold ⏎	QFME=a
holder	?][5OI
holder :	CeRK3>
holder of	JJZ8a;
holder ⏎	89f@;T
holder's	FcVIN:
holder's signature	MeNKO;
holiday	P7p:CB
holiday .	Z4a1;L
holiday ltd	LFZWL@
holiday pay	CU_@I@
hollin	A;@HHe
hollow	bBKL3E
hollow homeowner	SFAZF>
holloway	AeX@K6
holy	E?IJFb
home	Y8;aQP
home .	N1W7G_
home affair	C=JKJd
home and	bOFBG9
home by	>RLME]
home help	5FKcF?
home in	5TVY@O
home insurance	NaMUD)
home january	I<JE;f
home loan	WUX8F=
home on	bF76=X
home owner	O?MLMa
home phone	>EKcHF
home ⏎	XB-Z2R
homeowner	SaGUZ"
homeowner association	]AQU>/
homeowner policy	BaMLLC
homestead	>P_DXE
hon	aP:G7J
hon .	aP9F7J
honda	KC>6Ee
honour	Y^>;?8
hook	S]IHF>
hooray	B;S>?c
hoov	@aJVE;
hope	KTUJ0Q
hope the	STIZL;
hope to	;JZ?B^
hope you	;Ma=IY
hoping	bE;X;7
hora	4T?WAV
hospice	a?I8=T
hospital	M47^+d
hospital ⏎	U+-Z;a
host	Ng>9>8
hostel	[5SW:5
hot	2bUAQ?
hotel ⏎	K1XBQa
hour	ATa6PN
hour $	_IPFK@
hour amount	9GF[GY
hour at	H;X^CC
hour free	Be>9SH
hour late	ALaGLB
hour of	K[YDV4
hour £	qI>1H<
hour ⏎	gMODA>
hous	[Jb6L2
hous benefit	c>K7EA
hous payment	TVBRL@
house	OJJ@aA
house .	VN.FYG
house has	W>_HA=
house is	@J?aGL
household	K6V,Jd
householder	::EDaS
householder ⏎	CAJIb?
how	IQRQ?Q
how many	?DEJHc
how much	OH>dK5
how we	AFFGCc
hr	#Uj/PM
hr .	HBHP^@
hr shar	>^VDF:
hr ⏎	IRS6XH
hrb	UFH?Ia
hrs	@@^H;V
hrs ⏎	R@_5@L
hst	cBE=RA
hst $	gEF?CD
hub	fJIAI=
hugh	7_EGGR
hugo	?:Y9Bb
hui	Q;:RZP
hui min	M;;R[R
hull	A]CRV5
human	@ODCHa
hundr	97K^;_
hundr and	BJKaKD
hurry	X0M7f,
husband	:f@CIB
hut	RO7Y9M
huur	Y5<OAY
huurcontract	>^DBHL
hx	:aRBHW
hydro	^B5RG6
hydro ⏎	PF=ZI@
höhe	M<[CZ9
höhe von	M<[CZ9
i	fTFDDA
i .	?aINGT
i am	0HW:^a
i can	BeDEU<
i can't	aSGF?:
i certify	JAKLNd
i come	j:<?D;
i do	aW<>O.
i don't	aSDFD<
i e	dI7IR2
i go	eHCCCC
i got	_@E>FT
i have	HH<?_P
i know	^>GEIM
i must	BaW@H;
i need	eSABB6
i owe	5Gj@>E
i saw	?[@WJJ
i shall	W^IHK:
i will	PIY:AQ
i'd	pHH//:
i'd be	fB@CDE
i'll	J,pCF=
i'll be	eD?IA@
i'll put	:@fHDB
i'm	aDaK":
i'm afraid	T]VDH5
i've	YEIT"R
i've been	<gGKI;
i've got	H[CXG@
ib ⏎	IfSJK6
iban	S3WB?V
iban :	YGH=LW
ich	dP@:0P
ich bitte	YCD?KW
ich den	>hA;G9
ich die	M?CZCS
id	)WIVAb
id .	VIMR>O
id :	3AKGHn
id card	T^B=BG
id ending	IEIaO?
idea	?VJRGX
identification	@RFAC_
identity	<L=>?d
identity card	DBDCCf
if	a[6-WO
if a	6NXZLW
if any	2LNa=W
if it	RL]K-G
if it's	UgC??7
if not	b74(g3
if noth	YVY=B8
if paid	q;</L8
if payment	bNMGOA
if receiv	PD?@H_
if she	@OLHK^
if that	_NV6;9
if that's	[:C>Da
if the	a[;C4M
if there's	DULIa?
if they	DY?HIZ
if this	w2#'PG
if we	Rf<8LB
if you	>h<"aW
if you'd	LT@-Cb
if you're	^E9W)R
if you've	FI8bY2
if your	D6KTUZ
if £	_FCVH;
ifsc	@ZFHMT
ignatiu	H;a=:a
ignore	:=EtR%
ignore if	eIF=LC
ignore the	'>9xD5
ihn	[YF1=H
ihnen	6>lFGR
ihnen am	>?ZYK>
ihnen bis	2;n7?;
ihnen €	0<m?JA
ihr	,bS:WG
ihr anteil	Y<NRF=
ihr konto	B0e/W6
ihr vertrag	=G<^BV
ihre	@dQH=I
ihre bestellung	<>[PDU
ihre kündigung	*Y5^?D
ihre vorauszahlungen	YAU7GA
ihre zahlung	[<?UBA
ihrem	@AaTOE
ihrem antrag	=DXVEI
ihrem konto	S7XY61
ihren	MCN3^V
ihren gunsten	4DiBCB
ihrer	"QQca5
ihrer kündigung	DMB^H<
ii	RIQ;E]
ii ⏎	XKS<IL
iii	V<FSKW
ik	b=;@?S
il	TNBA@R
il .	D6VY=T
il aprile	L>>VGV
il febbraio	H9>hB2
il ne	<]D:UL
il reste	aTA9E<
il sera	4IT4[W
il tuo	;^CUA6
il vous	WYGIJ=
il ⏎	P8RR;R
illnes	=8VA[Z
illnes .	@@XDaA
im auftrag	?ZDaJ4
im neuen	LDaBFA
im vereinsheim	_>SL9<
imag	?CFAJc
immatriculation	@cG?G?
immediate	<SJFI^
immer	H8SX<Q
immigration	M>7/?m
immobilière	YYJ=LE
immunisation	B>GFEf
imogen	=Qd@?H
impayé	k=?2B=
impfung	?=AAEc
import	^Z=@C:
import vat	fF?CE>
important	LS>;YW
important notice	DXEH[?
importe	a&Ja18
importe :	c@N8A=
importe total	8B;aLQ
importo	IAWXA=
impos	cKG?MI
impound	]AAZ><
impuesto	OF=SDV
impôt	a@Q4>Q
imran	YBU<TH
in !	ICbTB1
in .	YB:aNJ
in :	d;EM@G
in ?	SCUAa7
in a	XJ<IZD
in accordance	DANNNe
in advance	iS3JA4
in all	eU8=>D
in an	]D8?a3
in and	YI,]FI
in any	OU:?[N
in april	CeHGK:
in arrear	i81PC>
in at	VQ16IY
in autopay	cNM?MC
in balance	AFFFLc
in before	Y:>WOL
in bremen	H<ZBEV
in by	o6:IS4
in case	HcLNMA
in cash	COP^V.
in credit	L,hPB2
in days	^MF7ZC
in de	.S1PYR
in der	L:UA:a
in die	Pa9<EJ
in effect	JcNMN<
in england	=HKDOf
in error	@BW_H=
in for	HQF6Ja
in force	>h<7>G
in four	YDDYG:
in from	PCE_@H
in full	6LOo2?
in good	VS;N9U
in hand	NX=aC5
in höhe	M<[CZ9
in ihrem	E@FHLb
in it	^^@8@7
in january	eU11HH
in march	R[9RB@
in monthly	T:Y4HZ
in my	eB;:9S
in october	V=HVGN
in on	-1FqOM
in one	oA:P:0
in open	=@DVFY
in our	R>a2SH
in place	;QFDXV
in re	O?^9EH
in return	=CC?Bf
in so	WaDAK?
in solidarity	B43a?a
in statement	aJX=C@
in store	8B<TaS
in term	V[LFM>
in the	K>IJFe
in them	SSY<<L
in three	]:JUL5
in total	gA?GF;
in touch	CBbUG?
in two	XPQJM:
in with	9aVCX7
in writ	,V9?@h
in yet	bW@C=:
in your	"V~"ZC
in £	A=Q:X[
in één	ZXC?HA
in ⏎	aFD=;]
inc	G<KJ^W
inc gst	?AIKbB
inc ⏎	@TNMOa
incasso	E59h>I
inception	a?LHKV
inch	G@HGaA
incl	a=B_P?
incl .	ODCaSE
incl gst	_?LOJ@
includ	OVSJV8
includ .	RZUEX0
includ a	aEEGZ:
includ feb	?ZI@Y;
includ in	MMaWJ6
includ ⏎	<[IHXJ
inclusive	DNLeLJ
inclusive gst	JLMfN>
income	P-UKE]
income $	HG]WK:
income tax	E7NTFa
income ⏎	DCKIJc
inconvenience	>CZ@Ka
increas	YE<YHI
increase	5U]JAR
incur	NIF?H[
index	8V?WCX
individual	MCBAKa
ine	:M=7Bg
ines	PPCM@[
infant	=>_CLV
infirmary	P9JCHd
infirmary ⏎	R=KDLa
info	=VCER[
inform that	V^GHK9
inform you	=OPBWX
informamo	WX7L>;
informamo de	WX7L>;
information	7:;KHy
information .	K@HFLe
information in	GGNNOa
information only	:FA_LW
information ⏎	I@B>Hj
infringement	Y;9bA4
infringement ⏎	T<;bB:
ingrid	8S]FXM
inkl	38=WEc
inkl .	38=WEc
inmobiliaria	?S@aI9
inner	KX>a?9
inner harbour	XYF?G=
innerhalb	W=<TET
innert	ZBUDC;
innert tagen	ZBUDC;
inps	P?b8D:
inr	YBE>N[
ins	HFU?^I
inscription	aPB>Y7
inside	<Z6RXM
inside .	>B??^Z
inspect	.ZLJ=]
inspect on	>ZZ=GL
inspection	JQN0=^
inspection ⏎	@OaHBQ
inspector	>a=;?[
install	Fa=5_F
install on	EaHGHE
installation	@8U=a[
installer	aUM;F7
installment	o3(Y=%
installment $	aB6T@;
installment .	aNMBND
installment agreement	a=>VK9
instalment	y")e;"
instalment $	eHIEIC
instalment .	[WB?HB
instalment :	HJJ>Mb
instalment is	j?<=K=
instalment may	fFH:F?
instalment of	W--aQ:
instalment on	[C?TKD
instalment premium	]@HRNC
instalment £	LAa:BS
instalment ⏎	l;=D?<
instant	><X>^B
instead	/DNLLh
instead of	3MPDTa
institute	Z9a?FE
institute of	d@FEHD
institution	A[H>ZQ
instruct	e;:W<9
instruction	0ZP^?F
instruction for	PF_EI>
instruction ⏎	L_FUJ?
instrument	X>B?Fa
insur	NqA)O7
insur .	RNKD[>
insur :	0a;<GY
insur person	HaLKJ@
insur ⏎	LaOOOA
insurance	?uJ6IA
insurance $	L=[:GY
insurance .	7aDARS
insurance :	FcLIN>
insurance and	EC@BLc
insurance broker	JV>TV6
insurance number	AGNHNa
insurance paid	U?RSI.
insurance payment	=LBFaO
insurance policy	@_HFML
insurance renewal	GaMJO=
insurance £	VMXJI?
insurance ⏎	5nVA.B
insure	:KMJ]T
insurer	H]*_7F
insurer has	T?IXNQ
int	cCBGLL
intend to	JY[IK>
interest	k@["<K
interest $	]7X:FI
interest %	SSWGI;
interest .	aN;BS7
interest added	?EA:Jf
interest at	YXDED=
interest earn	FKaGK?
interest free	aYEBR8
interest from	Z;Y8AH
interest of	[?XOG6
interest on	QPY<<N
interest paid	;>:;Ik
interest payable	>EaIHF
interest rate	fW7KG<
interest runs	kD9CE=
interest ⏎	DS?@Ka
interim	QCa?E;
interim dividend	=FcGHD
internacional	=YCAaE
internal	HHHLNb
international	GS6XYD
internet	CYTZL.
internet ⏎	K>G_Q?
interruption	E@E=Fg
interruption ⏎	?AHDGc
interval	@IMZMQ
interviewer	??CG<e
into	G[p"@=
into a	ZPN>M;
into the	HVP2HX
into your	&6~*:.
introductory	7aB;a9
inv	R=Ch;3
inv ⏎	[D7]B/
investment	8K7BTg
investor	@?a;W>
investor ⏎	EAaA@<
invit	46V;Og
invit to	@;FIV_
invitation	H88VdP
invitation code	EEIFaD
invoice	e8/q<1
invoice .	?=TLYW
invoice :	^CDYJ6
invoice date	oS0%BJ
invoice dated	>KaTNE
invoice due	4@9pB3
invoice for	dV1N<.
invoice inv	?HYZK?
invoice no	a:=FIU
invoice number	V?B,Hb
invoice of	eFFIB<
invoice receipt	>MIdL?
invoice ⏎	iE>PEB
inès	9PWR=O
inès ⏎	CU_>F>
iqbal	C[TWG>
ireland	R_J4TF
ireland ⏎	UbK6>H
iron	UE>Z?L
ironbark	@PKKaE
ironbridge	E?ZLMQ
irs	PD>JJa
is	SRKK8Z
is $	aP[:I'
is .	N2R69h
is a	WQIN<K
is about	>kXGD-
is added	e>SHA0
is all	XF:]@=
is and	P<FG[T
is approv	E<K=aX
is at	aG56IN
is attach	?aQaA6
is available	dLLKK=
is back	;TB>[L
is being	"S^OVJ
is book	NV033^
is by	TDT?DP
is cancell	7::mEA
is chang	1N;kB<
is clear	i?=LE9
is clos	5]5a7N
is complete	;<WP:[
is confirm	[B?<E[
is cover	M^8=FX
is dated	A^[HB>
is december	hBBAA<
is down	a?GCAW
is due	NF[(%f
is effective	@OaFLP
is enclos	]@8VBR
is expect	YKX=JF
is expir	ZUF?@<
is february	_KEO,G
is finish	<RAbD:
is fixed	LSSWG>
is for	;=IZCa
is free	;;7/[h
is fully	:JBeKB
is geldig	@bIEH@
is gett	Ja=CTN
is going	NHaV;0
is gone	:QVV@Q
is good	,s<51E
is held	J=BGZa
is hereby	9PEJLd
is in	=KXDTS
is includ	JE_PC5
is january	77YQQ[
is kept	;cE?AS
is late	]E>CEU
is leav	<X<D[W
is liable	cIFIN?
is lost	Ub9:8B
is march	W<>Z<K
is more	<WLGL_
is my	:CEHaW
is nearly	'uN5G(
is necessary	>ICaJF
is need	=;U^7Y
is no	<PZR9R
is not	9PQaNN
is noth	&.dUEb
is now	R)LV5Y
is off	aaT?=;
is on	1.NYgY
is only	Mh>:K/
is open	KKA?8a
is order	VES=FM
is over	Nm=0O)
is owed	6BWZES
is paid	HWIK9Q
is payable	B4aSD[
is r	_@8aE6
is ready	F*2Q:o
is receiv	l:;7IC
is register	GcJBCD
is replac	^DI9JR
is request	bEBFK@
is requir	DU6V>S
is right	9N]<CX
is runn	?[FYDN
is set	BM@H@_
is still	XMK"D]
is switch	ChI;A=
is taken	[>H:La
is that	SVHIV@
is the	DdIING
is therefore	7W^CDJ
is to	a7UG7T
is unpaid	a>EAHX
is up	Fg,JKG
is used	XP=YI<
is valid	/v>Q64
is verwerkt	;8V[EV
is very	?_DREG
is wait	8;W<YX
is what	YR=VJ=
is withdrawn	IA@dD>
is your	#ck>S6
is £	~";:".
is €	m>7L@7
is ⏎	Y=@FJ[
ish	NL<;QU
isla	?H]DGW
island	N=B?_L
isle	6aaNEH
isn't	YHY"IS
isn't a	HD?>Dc
isn't here	dFBFLC
isn't paid	eJ@CKB
isn't there	8FhGG>
isn't with	MDUC]<
iss	FdHJJF
issu .	G7>dCS
issu :	B_I?IO
issu at	I>IJMb
issu by	LV[<HH
issu for	/S@CeE
issu in	>V>]DE
issu on	WXU7E@
issu to	SOFFY@
issu ⏎	X_<M;?
issue	Me0IBH
issue a	PV>EHX
issue date	^]C6GE
issue feb	H_LLK;
issue of	6M@YUS
issue ⏎	QpF>G,
ist	aKMV4;
ist .	XF<?EZ
ist am	_=#Y9L
ist bei	J:^ZG>
ist bis	WYG9<I
ist damit	:?U_@<
ist der	a@N<IC
ist die	aC?THE
ist nicht	@R*gAD
ist ⏎	:XGWKP
it	dYW84E
it !	W=<O:a
it .	EbV:4R
it :	aRA=GK
it ?	WJU/Z6
it a	UTO9CU
it again	6^GY=N
it all	SJY=@L
it and	aWN16F
it arriv	jF::II
it as	@CUcJ:
it at	[WT7R,
it back	/RYJ;a
it before	NWCUW(
it being	_?NMNI
it but	]KBAX=
it by	c;P(%a
it came	5Mi;A=
it can	?^T8_*
it can't	<YYCFG
it come	bQL:>7
it cost	aZGGG7
it could	iC>EJ<
it does	4Sd=GO
it doesn't	L<W[EQ
it expir	JaLGL?
it february	hA@>A<
it finish	;JA4?f
it for	:kI5OJ
it goes	BW_T'B
it has	JQQX;H
it hasn't	R]O=E<
it if	NF[?ES
it in	RDSV(O
it into	A[d?J6
it is	_U@0>W
it isn't	;Xm6;9
it just	HTa?G>
it look	V8?_D=
it must	d=CUF=
it no	a=EHLS
it now	8CE8Dj
it off	^L;W?9
it on	H@hW#>
it once	PSaFG>
it online	STG@AR
it open	=SIGSR
it out	ZBNQ8I
it over	HYaAB8
it reach	aEBHIE
it replac	V>GWGO
it right	WRYFJ:
it run	;R8AIc
it runs	@fJFG<
it should	I<j;<?
it so	nG99A;
it start	:PHGSX
it stop	=jH<J>
it the	VNA=>Z
it through	gMB@>>
it to	_OY.%J
it until	JOY1MO
it up	_FS%7[
it was	L<Na4P
it wasn't	JXX@JE
it we'll	e;8=BR
it will	C>AQV_
it with	YT^9@1
it without	[SEHG:
it won't	KUM,Ca
it would	bGJIIB
it yourself	aBB<JX
it'll	=KaSK>
it'll be	=EiKM=
it's	RgE2AK
it's $	aX>J@D
it's been	:QT;YQ
it's due	XYT@H6
it's free	XAB?8a
it's gone	=MA@UY
it's good	DCGKaD
it's the	KcGA=J
it's your	(L[aO>
it's £	XMS9T3
ita	[CX@N>
ita notice	[LX@N7
item	IBT[9P
item :	GF[YH8
item count	MNOaOB
item description	eWMCO4
itemis	AIaTKC
its	1c_F>M
its door	D;DDT_
its end	<gGIB;
its final	RE^@LF
its way	9MmP2#
its ⏎	?EDIDc
itself	XE+a3T
itself .	IP>a@H
itself and	H;JTMa
iturralde	?]Z>D9
iva	NA9T@Z
iva %	6FEWEa
jaar	,]]1<O
jaarabonnement	]Z7:@2
jaarkaart	;k;:?4
jab	<N6Q;_
jab is	B>IXKZ
jack	CJMIAa
jackdaw's	WXF>GA
jackdaw's nest	WXF>GA
jahr	Gd?A.P
jahr .	:ZD=FU
jahre	:aC?<Z
jahren	=YCFGV
jahresabrechnung	ZCX>>;
jahresbeitrag	]9,b6/
jahresbeitrag von	MDBa@=
jalan	GKKqLA
jam	LBZ>GP
jan	]5Fa2K
jan $	]=LT:#
jan .	XBUM7H
jan :	T17W8Z
jan ?	hCE>C=
jan am	F<a:7]
jan and	8FDYZS
jan at	V5J3Ka
jan feb	aBE@CR
jan if	QB=]I@
jan is	RR8]A5
jan jan	0I_DIX
jan mar	kDC8E>
jan payment	MNP?MW
jan rent	HL@VIW
jan so	G34i>N
jan to	=5IOdM
jan will	aD<7G^
jan £	<=@fR;
jan ⏎	UKDXE=
januar	W"R?XS
januar .	^/KJJH
januar :	VZ=?OB
januar auf	C@fBC<
januari	D@UEWT
januari .	@[ZM8.
januari op	7Ai:H@
januari tot	P@U?a:
januari €	0Qb>AO
januari ⏎	X=QPA;
january	P(PNaY
january !	EHGIc@
january $	@CLZDT
january .	X9VJGJ
january :	O3GNL[
january ;	XWBB7T
january ?	sEE119
january am	>>CF?f
january and	=?CMfY
january are	SW@@HO
january as	;SLW?Y
january at	ME35Rd
january between	<AU@F]
january by	J5AaTT
january february	;CL@Y^
january for	KLQ:b/
january has	5TLgC8
january if	G=;V8a
january in	U?<7?g
january january	BBB@Ag
january no	8>BK[Y
january on	9VAXXL
january or	P:5F[Z
january otherwise	XNFAY=
january pay	UFaEE<
january pm	O<=:La
january r	QH?]D9
january session	aMEDMH
january so	V(+PeE
january that	H_AW@=
january the	K(2]Kb
january then	WBS@Y<
january till	J@KMUa
january to	6JN2dS
january until	F?KJIb
january was	5ASM>a
january we'll	M?EXDX
january whether	G?SFF]
january will	^=@a@<
january with	NK@aSE
january won't	HFFaIA
january you'll	:WYFBN
january your	NCW@DY
january £	_0A[.<
january €	[GG@WD
january ⏎	D=JKJf
january's	OQa<V:
janvier	?3EXT[
janvier .	HPCa%M
janvier :	VIa=K=
janvier au	K<82^U
janvier sur	AF@aGC
janvier à	cGA=X2
janvier €	aHL@MI
janvier ⏎	QC0RMS
japan	XUOFE?
jardin	XTC9W?
jaya	EJKbJG
jaya ⏎	GMMhK9
je	7a^A>Q
je hebt	;VWTE<
je hoeft	=:>iE8
je kilowattstunde	<ZBBIU
je vous	a9U9CT
jean	UL[??E
jeder	;LBEYQ
jeevan	Y:SWN@
jersey	bFEJKA
jess	T@CNFZ
jetzt	S_C<A@
jeudi	IVW8@U
jie	XBD@IZ
jim	ZOC@AQ
jin	MOOaOA
jl	?;D9Gj
jln	CHLaMI
jn	@CPDK^
jo	7ZSZAJ
joan	L<N_9M
job	THa?9Q
job .	8N[_H9
job :	LIR9:a
job sheet	aBCWJ7
jobseeker's	DP]DK?
jochen	BEI<Lc
joe	TA;>;]
john	ANDAFf
john smith	ENK=M_
join	#<M/pa
join fee	D9B=j8
join the	<FFE^W
join us	?SQEEY
joinery	=GMQ@[
joinery ltd	OHXVG=
joint	=XU<CT
jon	?ADBEb
jona	KZ7^8B
jonah	TFAaB@
jone	ATFaM@
jonna	TaY4C2
joseph	@:ZFG]
joshi	?DFRL^
jour	TC3;[S
journey	IDUM5Y
journey .	O>GDAa
juan	@>DAFe
judg	8>^<?a
judgment	I?Fa?P
judgment ⏎	LKE_I=
juin	5b<87Q
jul	]:V2CV
jul $	[KWEM=
jule	T;@@Ea
juli	2]LN@Q
jullie	6O?<>e
july	YITH&T
july .	_/TG5R
july to	c:ZL>6
july ⏎	IPDL7[
jump	?SCEWU
jun	Ni@:1O
jun ⏎	VU=MGK
june	?F8>?x
june $	SA;XIO
june .	NM.ONU
june and	GLN5S]
june for	@=AGEc
june the	>TIEM^
june to	=RKEH^
june ⏎	EE;.>t
juni	RQ9?XP
juni .	VC@?aE
junio	Z]::DD
junio de	SXF?GM
junior	l6DOI3
junior ⏎	dEBAJC
juniper	TK?I@]
junta	e:5T<0
junta del	UA?[F8
juror	2=a@Bg
jury	.3^4:p
jury service	76V7?n
jury summon	A?GKEf
jusqu'au	;T""dS
jusqu'au .	K>B@H_
jusqu'au décembre	I<;>d:
jusqu'au février	IaF;=M
jusqu'au janvier	GHB>c6
jusqu'au ⏎	XEGFY>
jusqu'à	GOF>VS
just	7a>aX>
just after	ID=aG@
just for	JLMN]?
just to	>bCE?N
just turn	FKMHEa
just £	>EFFd>
k	:dNC.W
k .	EVY99U
k e	IaLJN@
k is	MWDWD<
k l	I]MJM@
k ⏎	Hg[9<@
ka	4e>ABN
kaap	SN<R>P
kaap mutual	SN<R>P
kaltmiete	:AZXEO
kan	bO1.7U
kann	Y:G:SQ
kanoma	IEIaO?
kanoma department	IEIaO?
karen	Z@BFMZ
karte	<b6RW5
kassel	=PBRTQ
kassenwart	V@?XF8
kassenzeichen	hB;=C<
kassenzeichen ⏎	dD>?EB
kaution	O9e7C:
kaution von	S:a9F=
kaylee	MW@HDX
kd	AZLaA=
kd ⏎	GW@_D?
keene	F=IEId
keep	Sj0BCI
keep .	=8X?X]
keep for	WFO>JX
keep insurance	<_G?DT
keep it	Ue>8<<
keep the	YYH?EH
keep them	=TFD?X
keep this	)UNaFS
keep using	HHK_N>
keep you	LjS=<1
keep your	W_)4XI
keeper	GO@FDa
keepsafe	OV>ZG<
keer	XBZ;EC
kein	SUS+Y(
kein sepa	eEC=E?
keine	RU=ABU
ken	fCHB=@
kennel	QT<W>L
kennel ⏎	HD@ZFX
kennzeichen	]<<6B[
kept	D_3L/Z
kept until	B<BUAb
ker	^@B?BT
ker voaz	_CC7BT
kes	aCLIX9
kessler	CSA?]E
kessler ⏎	CSA?]E
kestrel	CFWa:G
kestrel bank	<CW^I?
kestrel food	M>VJIR
kettl	VF;TT;
kettle	X3PI3b
kev	5SAZaF
kevin	NaGGK;
key	NX+BNX
keys	Nm2aF"
keys .	>aCWW9
keys on	<fHGG=
kfz	SYNK8E
kg	&JMReB
kg ⏎	1NWVX;
khumalo	_I9@JQ
khumalo ⏎	_I9@JQ
kia	4NQJ[N
kia ora	4MQK[O
kick	c=E=LA
kick off	c=E=LA
kid	aR;?:I
kids	<D-SfB
kies	MI6[:S
kilowattstunde	<ZBBIU
kilowattstunde .	<ZBBIU
kim	cCG>JH
kimberly	I@LLWa
kin	?UFXZ=
kind	OPYK4J
kind mit	@VIGMY
kind regard	:K<ZCY
kinder	HADdB=
kinderen	F76<Ya
kindergarten	<FJJHa
kindergeld	6Aj<:<
kindertagesstätte	VBCaG;
kindly	mN8O-:
kindly let	m;BAH;
kindly pay	WZG8JI
kindly remit	b?EEKF
king	_:;>NN
kingdom	V[NKN@
kiosk	BaFDZ>
kirti	^[?DF9
kirti mandir	^[?DF9
kita	]U4PA7
kitchen	;NKJ_P
kitchen ⏎	1U;8aa
kite	<XKZJ@
kk	J>MUMa
kkk	<<>CCc
kl	]D6W<I
kl ⏎	QQ=aB?
klaar	8OW<B[
klaar .	<R=AH_
klang	LMNcOA
klasse	FS87@]
klasse b	R<?CG^
kloofnek	RB@SHW
kloofnek primary	TE@SIS
km	b>:O0M
km h	d>@S@1
km ⏎	^BEXK;
knee	Y=>VFN
knock	]RJ4X/
know	BWL4<c
know by	"T2;3s
know that	>MD]HP
know you	=^Y<P9
know your	_R>IO<
kofi	TDa?JI
kombi	BeDAF9
komen	75;?:k
kommt	9Pi/5G
komt	UNT7AM
konto	X"k8<%
konto .	B3r078
kontoauszug	?BB<Hc
kontostand	CJLKOa
kosten	Y@IM3U
kosten €	Y>LQD;
kostenrechnung	_@?RA>
kowalchuk	GT[]A"
kowalchuk m	MEa@E;
kowalchuk ⏎	VX:^4-
kowalczyk	EIL?;a
kowalski	YE@=C[
kowhai	AE?>Kd
kq	=D=aAY
kr	c76Q5F
krankenkasse	GDd,9S
krankenkasse ⏎	V;W:KU
krijgt	"HgIQI
krijgt u	4Y4Z;O
krijgt €	>@cADB
ks	Q?GBMa
ksh	l"VNY"
ksh .	V;7_R5
ksh by	UIZJI?
ksh ⏎	d0N=a%
kt	>eONG8
kto	@F^DHW
ktr	PGC>K[
kuala	BIKbKJ
kuala lumpur	CJLbLH
kulkarni	3;aUDS
kundennummer	CW9U<K
kundennummer ⏎	FX;W=B
kundenservice	S_IAJ<
kunj	aC@HLN
kunt	Xa:F>D
kunt u	VUE<HT
kurian	>[HZNC
kurrajong	<aIIBU
kvp	_TIBH>
kw	<;=NaW
kwabena	CLKCGa
kwame	WE^5>Q
kwh	]MN7VI
kwh used	aLLJND
kx	L?SVBT
kx ⏎	@@BXIa
kxd	<bGUK:
ky	O]M>IR
kyc	>?A?]Y
können	<a7VMF
können sie	:V@a3P
kündigen	Qk71@*
kündigen .	:l@BE1
kündigung	"]#i3@
kündigung ist	:T:TFS
kündigung vom	@aBNG7
l	FLDM?f
l .	<<W[PN
l ⏎	QS59>[
l'accueil	FaIAF>
l'année	J=U6XR
l'échéance	QBD[G@
la	LSHD0a
la calle	>a?WI:
la cotisation	eDI>IA
la cuenta	^;^5A4
la encina	Q=8QB[
la factura	BD_9EW
la galette	bCC:Z5
la haute	CdGEE7
la junta	^?9WB3
la oficina	8cY@I5
la plaza	_L=:@O
la signature	c=?T@4
la somme	L?<eC4
la sua	EQ<]?G
laat	6T9:<b
laatste	=b@:FJ
lab	PQA<?a
label	M^PL?F
labor	MDA9Fb
labor ⏎	?KLCN_
laboratory	LDI@Lb
lad	N?XEX?
ladi	XO66TN
ladi and	;ZJKKY
ladle	:a>>a7
ladle ⏎	:a>>a7
lads	a>996X
lag	P;RVF=
lake	NQ7UPM
lakeshore	J;KU?a
lakeside	HK;OZS
lakeview	aGIDHP
lakshmi	_HAOT;
lamb	EV;?aK
lamp	E?a:;[
lancaster	>G=;Mk
land	FNQZ5N
land on	;NF?N^
land registry	B?G]HS
landlady	QSFXC?
landline	;=@a?_
landlord	9[[Q4K
landlord and	:a[FJ<
landlord's	En95;D
lane	P'A12x
lane allotment	C>F3Hh
lane surgery	>@EHId
lane ⏎	P?Q;;a
lang	7[7=a8
lange	5d@YC9
lantern	9V7LaN
lantern bank	=H?:Ua
laps	Xj2.M"
laps if	]:HC^?
laps on	Qb>?G-
lapse	?m2:<=
lapse on	?X>SFM
laptop	PN5>e4
larch	>c6PX@
larchfield	8BEdHQ
larchfield residential	>EK^MR
large	N9?@YY
large print	>FJECc
larger	Z@DHXE
larkfield	V_P=?5
las	OH@=Ec
las :	6UAB?a
lassen	RaA?AB
lassen sie	V[BGC:
last	R^*XJG
last .	ATCP[:
last chance	RXD8[;
last date	s;7A8-
last day	DMXJb8
last direct	B?AaLX
last instalment	YB;ZH@
last lesson	PRC;?[
last of	@cEVF>
last on	WCCXG?
last one	^49a42
last repayment	S;>T<W
last service	@jI=F8
last test	>aHACM
last time	OF6XGW
last two	_X99D9
last until	=dEB<I
last week	@XKXEM
last will	<@HGJe
last work	?XaCK:
last year	]V2C4O
last year's	4d=83a
last ⏎	e@GBBE
lastschrift	+>1s>;
lastschriftmandat	[?FAIS
late	a)MHNR
late .	T<[:LK
late fee	PH7bU4
late night	?TIZU>
late payment	aIMND=
latecomer	MFAZ<V
later	jVP%:=
later .	XXK<>B
later is	QSD<GU
later than	kDP&EB
latest	p"J"SG
latest .	g0c-.7
latest by	[A>@FV
latest february	T;9=c<
latest jan	VH@A[D
launch	O=A>aB
laundry	7aG;>a
laut	QD]8AN
lave	7_<7^6
lave vaisselle	@MDBa>
law	NaL3?L
law to	?^EDKV
lawn	?H8aXE
lawn care	ED>aVE
lawyer	@@DHbC
lbs	FAQLLa
lbs ⏎	GAJMMa
ld	<QFHLb
le :	MY@WC<
le avril	NaV:@2
le compte	]EEWI<
le confirmamo	:<;aGZ
le décembre	b4TG)I
le er	fD2@;S
le est	8>?eBS
le février	SJ#J^G
le informamo	WX7L>;
le janvier	7AQVAa
le mai	CL?;Fb
le mars	MaM3,N
le novembre	a?9OD=
le service	LX?<CV
le sur	:C>=f@
le virement	<?e@F=
le à	V>BX>G
le ⏎	<RRL&]
lead	O7B8_W
lead to	QB?;_E
leaf	PR:[MD
leaflet	I;B?f>
league	_I<PQ5
leak	PZIT9I
leanne	KEDVY>
learn	F39NgM
learn hub	aKIEID
learn to	6@CZa>
learner	LW@SFO
leas	CeIEJB
lease	:}-E28
lease agreement	<cMIKI
lease is	CdJEJA
lease term	AbNLNB
least days	=[KKMV
leav	R<NMMT
leav at	JEHCGa
leav on	XBDCY?
leav us	@GaJDX
leav you	>YQVH=
leav your	qU.%=6
leave	D_QC#Z
leave .	8h=2>Z
leave a	VA?HKa
leave begin	=7c?DQ
leave it	j?O@6@
leave the	DT8=VX
leave to	:Z=_K?
leave us	:Qg=?:
leave your	>53e?[
leave ⏎	V[IBJ?
leaver	=YWDHQ
leclerc	c^.F19
leclerc luc	aMD=GQ
leclerc ⏎	Ka:W84
ledger	MECaH6
lee	R8:V:Z
leed	5bL8:Y
leed ls	GI@AOc
left	;oMJB7
left .	1_2Ma,
left :	Gk5C6A
left after	SQD?DV
left for	m@4;JR
left in	];EGGY
left of	CKGG@a
left on	5nIJ:5
left over	3=^aHU
left the	HQ;bD9
left this	B?ZRLO
left to	.KD[<a
left us	?GaSLD
left with	JO]@F?
left your	jD9GI?
left ⏎	IrH571
legal	Q@E8Y]
legally	HaMHHB
legen	4l>=B8
legend	a?GHCD
leiden	c;>C@T
leider	Ub0,?N
leider nicht	9a;3FW
leisure	6H>e@T
leisure centre	A>CXH^
lemon	DBZD>[
lena	>a@CAK
lend	Cc<?@S
lend llc	DGKFMa
lender	GO=7Af
lens	O_>QO5
lent	]@FDEQ
leo	b<S<@D
leonie	QLN=LV
leonie strand	MNP?MW
leopold	9Ya<DH
lerato	T[@PGD
les	^;67YO
les frai	7WE?c=
les glycin	S@[<FA
les petit	OEA[C>
lesen	@?@GbB
less	P;[N_,
less .	=CFSaQ
less deposit	kI<6EC
less than	<Y^7SJ
lesson	bA&CZH
lesson :	gEA?F>
let	Ma@5,[
let it	QQ158a
let the	IHV^;F
let us	SaS/-D
let you	El??;@
let's	fPCC>9
lets	:uO<8-
lets you	8lBA?7
lett	1_CXBE
lett us	?IG[IT
letter	N5'fBc
letter .	_8*3Og
letter is	?DSZIT
letter of	:?9a@a
letter will	GQFaJ:
letter with	C?YBJ^
letter ⏎	C><ZXS
letterbox	[YJEK?
letting	QUYM99
lettre	>]AVV2
lettre recommandée	LaJEI<
letzte	cW<:B;
letzte frist	e??<FE
letzten	<T?<D_
leur	K?HBH_
level	MRGA3a
levi	[75T@P
levi .	cJG?LH
levy	j:3Z>3
levy $	^W;K=;
levy for	d>;P<>
levy january	FLEaKC
levy statement	]KGVJ=
levy ⏎	P?OMER
lf	aEIEKN
liability	YdPLG2
liability $	DgMKN>
liable	kK?<G5
librari	JN:V;X
librari ⏎	VP>a>8
library	OD:S5]
library ⏎	a>GK:L
libro	55U:>d
licenc	:jBC><
licence	C~"M;(
licence .	M^DR@8
licence fee	aB@QGF
licence for	<fIDD;
licence is	TMG5A_
licence key	BdGCE>
licence no	Y:CW?T
licence number	ZMH?EQ
licence ⏎	Uf4MJ&
licens	TR9T6M
licens ⏎	WGBL?Y
license	V_:4ME
license ⏎	>bBB;H
lichtbild	EaHFK>
lichtbild und	EaHFK>
lido	>NIaHO
liebe	TKQQ&H
liebe eltern	S;<YCQ
liebe familie	YWLHB=
liebe frau	Oa74BU
liebe mitglieder	Z@AVF8
lieber	=dc@7%
lieber herr	RXSBD8
lief	@BFEDa
lieferung	Q>>A_A
liegt	^LD1:V
liegt bei	[CH5B[
lien	aF=3SM
lien on	ECLFNa
lien sale	eAF@A?
lieu	IB1^RJ
lieu de	@[FA]<
lieu le	P6;^9N
life	A?UJU_
life .	@0IFQk
life assur	GV?SIR
life assurance	R>GQMW
life cover	aODIH@
life insurance	DO?TM[
life ⏎	8WUMTL
lifeboat	9AVYEZ
lift	b./=Kg
lift a	a4B]CM
lift ⏎	b8GA?V
light	JZDOY@
lighthouse	QA:V=Y
ligne	WT9NAO
like	WD#=Il
like .	L541ad
like a	1RBaV=
like it	TL>B@Z
like last	]AB>?[
like the	_>VAH@
like to	GX:1<f
like your	X?IHa>
lim	VDPT;J
lima	CaE@FY
lime	N>SPKU
limit	VO@1bJ
limit .	UM81aG
limit and	EcMLM>
limit ⏎	QG[:JT
limite	hY61<2
limite de	W_D?J9
linda	XTWAC=
lindau	VA?CHa
linde	[T76@R
linde ⏎	]M77AW
lindenau	]?TBLN
lindenhof	d?6RG?
lindgren	7=Q;Gf
lindgren ⏎	<BV@H^
lindqvist	X?DE;]
lindqvist ⏎	D@=THc
line	EM<MR]
line will	N[?YB;
line ⏎	KZ>A@T
ling	BZaML<
linge	L]=8X8
link	BC>"oO
link .	KYA?^:
link to	B=GBcD
link ⏎	@SRHKS
linkway	e>G<DD
lion	E=;9Mh
lion city	FOG?Ha
lion ⏎	P@BCFa
lisbon	I@Z59a
list	W3"]RV
list .	XH=dI3
list for	S1>a<Z
list of	@Q=EKd
list on	aIFGHI
list will	IPAaG6
list ⏎	6B?6Nj
liste	=ECIJc
lithuania	L@GI]I
litr	M>AOVW
litr at	]DADW>
litre	PI;RSR
little	Q2NEPY
little .	CKcDLA
little acorn	H6EY<[
littoral	;ARSZP
littoral ⏎	=GTVEV
live .	>QE?A_
live in	KU[KL@
living	4Na<KS
livraison	T:X3a4
ll	DFD<Og
llc	WMO3AR
llc ⏎	RLQ;BQ
llp	UNU=FJ
llp ⏎	MGZ?GP
lo	M_3I=K
load	a9[3@H
loan	N;>WHa
loan .	:@F=Bg
loan a	I?:cG@
loan date	F<]SG>
loan ending	W=5]A;
loan from	C<9a]M
loan is	6EabH:
loan number	XRD@LR
loan of	KY9;b7
loan was	[H9WMS
loan xx	W?F[G=
loan ⏎	T@SQ8J
local	H=D]e9
local property	>A>eKD
local tax	@KJ[^?
locataire :	aHL@LJ
location	OfH>BB
location :	LbFAEG
lock	aa+AX)
lock in	JV=@^7
locker	Ha6QO9
locker and	7ZEZB:
lockridge	YgQ%*9
lockridge state	ZU;6GT
lodg	a1LNQ;
lodg by	l>7GE:
lodg with	@?>aaB
lodge	NcJ42H
loft	P;MPa4
loft ⏎	TDQRI9
log	Ia:R:J
log in	K_?U?<
logement	X8SR@J
logg	W^GBI?
logistic	:5ZTFQ
london borough	>ZLMJP
lone	BUXFZ:
lone pine	BUXFZ:
long	W@,FR^
long as	QN=9:a
long term	JCFHMa
longer	;n9bD)
longer .	OU<Z@G
longer appli	;?G]FZ
longer be	FfJGF:
look	IRVF9R
look after	PaLW?2
look at	*_RGCZ
look for	QQ[;H9
look forward	IST@KS
look out	V>a6I;
loop	T>FCYT
loopt	+]4Ea4
loopt af	;gBJD4
lorraine	U<=YJL
lorry	LW==IW
los	B=W@XY
lose	OT0M+a
lose you	9_=[=7
losing	MaIIE?
loss	P^S?ID
lost	Rk+57M
lost .	ag356)
lost property	R@?FL[
lot	a7GaJ?
lot .	P8T;a>
lot :	UI@RGS
lot ⏎	n;9G92
lote	@:^>GU
lots	f457YC
lots of	cDDAGC
lottery	AB?EbF
lou	:M9b=T
lounge	C]CIM@
lourd	dFAF>>
love .	]W@HB@
love from	SUDF@S
love to	aB<EY9
love you	U[E>CK
loved	@NaGG?
lovely	^GNM7K
lover	64B?o8
lover ⏎	>:DCh=
low	S2T?QY
low .	_>G;=S
lowe	PMH?Fa
lower	aT987S
lowther	4WfIGI
loyalty	=[XUE=
loyer	a<;ZA4
loyer de	b@@ND;
lp	6<aIBZ
lp ⏎	:B_@ES
lr	;gFSG4
lr kxd	<bGUK:
ls	CR@CNa
lt	JXN^L<
ltd	ZCaBDD
ltd .	XI=QFR
ltd ⏎	WBh?H<
luc	_YH2=C
luc ⏎	bDR?F@
luca	PSF]J8
luck	5<aXDL
lucky	8@U>f:
lugar	A<EBFi
lugar de	F>IGLe
lump	D9_X=N
lump sum	>J[JN[
lumpur	BJLcLG
lunch	JH5AW^
lund	8J><Rd
lund ⏎	EBLCJc
luz	UOA:IW
lx	LaFLG?
lycée	@;@]Ca
lyle	;?D[WY
lyon	<SCNGa
lyon ⏎	9HERJc
läuft	%l,*6N
läuft am	@^B<DP
m $	fME?GE
m .	R]@QEA
m k	9@<:Bh
m pesa	R@bM<1
m ⏎	LJW[8E
ma	NEB:@d
maak	eP?:E:
maak dan	aRI?KI
maand	LT_3=C
maand .	5>hCC=
maart	D[@O-S
maart .	KUEH/W
mabel	3aFcG@
mac	>GECEa
machin	A^G>[9
machine	3Y5[5W
madam	AlP;T-
madam ⏎	NWU>V=
madame	NP?K8[
madame monsieur	KVA:EV
madame ⏎	7V?aCN
made	E;ZXJN
made .	_I>SD>
made for	:ON[SI
made on	0FX[<[
made the	Z=C[FD
made to	RDSAa>
madrid	:Y:6A_
madurai	@CJGLa
magazine	ZRFQA@
magistrat	X29X>Q
magistrat court	T9<Y@O
mahnung	b-1_9/
mahnung ⏎	m<@.@>
mai	,D0LUe
mai .	GOC>I]
mail	@amIC/
mail .	V=M^C<
mail by	9BdNCI
mail it	P:a8BJ
mail to	c88L<X
mail ⏎	JXe990
mailbox	]QWDD<
mailbox by	aIXEF?
main	HW*<Eb
maintain	TG9SGX
maintain sufficient	aB:WF@
maintenance	i;I#0R
maintenance ⏎	JEJBKd
mairie	IL9E-d
mairie de	OP=K3[
maison	?9@;gH
make	eKAHDI
make a	WdG@>5
make it	Z5U9PK
make payment	cHFEIA
make sure	_T9Q@-
make this	a=FDAR
make your	g9A<DT
make £	M?Ua>=
maken	Z9W1>T
maker	@HKT_B
making	IO==bJ
malabar	<Z?CHT
male	R;E>Ge
male ⏎	FCKILa
malerbetrieb	dD>DBC
malik	>aHBDJ
malik ⏎	CbHCEA
mall	AcEK>>
mam	>X=:;d
mama	b@W5;F
man	[9C)Ob
manag	=WETLR
manage	aK?;FP
manage it	aFHCNB
management	ZI@HPQ
management office	SB<]JL
management ⏎	VXN9W>
manager	7QPLPW
manager :	=<MIIi
mandat	XS:T?5
mandat vorliegt	NCEaI@
mandate	2L7cCV
mandate for	@T?MFZ
mandir	fY<AB4
mandir college	^[?DF9
mani	G@JO_D
manor	[:B>^E
manque	d870:_
manufacture	X?IGE[
manufacturer	>KFQKa
manufacturer's	9RFH_E
many	FH,aPZ
many of	>DGJJd
many people	>FHKaX
many thank	B>Cb>S
maple	WW5MTD
maple harbour	[S=:RS
mar	LZ+9WU
mar at	WKH>BX
mar mar	H?LINa
mar to	J<TQXQ
mar ⏎	TY0;UK
march	M_/;S^
march !	LY352^
march $	aGADJM
march .	K_>;SQ
march :	M;9O<d
march ;	IWT7:S
march ?	h=A@@C
march and	-ZKClC
march are	[UKJK:
march at	]0N65[
march bring	L=@]?O
march by	;P[AM[
march has	9U=AF_
march if	[6CB?a
march is	4UB^CP
march on	DaHFGM
march or	WD9>B^
march so	J[V9CI
march that	P]IHL<
march the	KQW8VD
march to	FY->TV
march unles	Za:>B2
march will	]4YKX3
march with	@^CGDS
march £	DFRdF;
march ⏎	:i%EC]
marco	?UBKGV
marcu	LL:36e
mardi	K8<79e
margaret	TaCV%7
margaret kowalchuk	=Y=dHC
margaret your	VZEEG<
margaret ⏎	ISWU?1
marguerite	PW8aHH
maria	HkIEJ4
marina	UN<2[N
marine	4ZCCE^
marisol	PbG5CH
marisol ochoa	7gBC@D
marisol's	LYaG9>
marisol's cake	LYaG9>
marital	XZPDL=
marital statu	XYPDL>
maritime	?aE>AU
marjorie	aFCHGJ
mark :	GdLIN9
market ⏎	b:<>U<
markt	>ZECHS
marlow	DOM?G_
marlowe	aUCQA<
marri	2CRCBl
marriage	L68Z?]
marriage certificate	SB=aDD
marrickville	bSAG>@
mars	]_BC#A
mars .	R^OO16
mars ⏎	MdB?H:
marsh	?[V>SH
marsh ⏎	JZ^DF8
mart	C3ZMUO
marta	V::PAX
marta ⏎	@DD<Ge
martha	:AITIa
martin	9XY5DV
mary	Q?YDCM
marzo	UUOK,A
marzo .	LE/Z;[
marzo de	L^QM87
mask	ZILYH@
massage	4hDBS2
master	^;:[@4
mastercard	]/9d@/
mastercard ⏎	TEI[L<
mat	CD>VN[
match	X,aGEC
match on	X=UZDB
mate	ED8WXU
mateo	YP7P=M
mateo ⏎	?_@IGR
mateo's	eTCB>7
material	MJIR=S
maternity	EKj3=;
maternity pay	85g<BO
math	.HU6[_
mathematic	K@]@EL
matrícula	R[=8W9
matter	a,7WVH
matter goes	aEJIHD
matter is	NDEaK<
mattres	BL=WGX
matur	?g]<:*
matur on	6ba?A0
maturity	EfUI94
maturity .	ZPWFF6
maturity date	8]QAGM
maturity value	?TRGKQ
maureen	Xb[870
max mustermann	BGKGMa
may	S_3:C]
may !	M]FDA@
may $	c;<NCB
may .	Om0CI=
may also	[YONP@
may and	;=>ZW]
may ask	KZW=?N
may at	R<GHFa
may be	aB5/R_
may cancel	@NKHN[
may concern	A>aGLV
may enter	@PJ]JH
may follow	fEH;J@
may lead	aIIAHF
may need	BD:9^Z
may not	S_H=DE
may pay	a?H;HQ
may so	8PXDG[
may start	<<FIY^
may take	LaLBLH
may the	>FG]KS
may to	TMNM?Q
may we	^8SVA8
may ⏎	@GS;Q_
mayo	KL7a?K
mayor	3M<@^[
mazda	];@WU7
mazda hatch	W=JYKK
mazda ⏎	ZFE@W:
maître	m==6@5
mbbs	DAJIMa
mbeki	NaP@IM
mcst	QCS9C[
mcst ⏎	VCT;EU
md	FJF>Gf
mdm	UOVI8L
mdm brandt	T[DSH;
mdm lim	WQ[CB=
me	xE"HK?
me !	=UC]@C
me .	[X=:?I
me a	QJ<O=X
me before	a:>=VL
me by	h9*/RG
me on	b>@@GT
me the	:REaEM
me till	]GAO??
me £	g=??BD
meal	K6NDZU
mean	ac?:1K
mean a	YH@XEJ
mean you	WQ]DI9
meanwhile	X?Z?AO
measur	R?HI^A
measure	@=Z:[L
measure your	?H^>FP
med .	]V@HDB
medical	Aa5HAb
medical aid	R@8VJS
medical card	Y]CGL7
medical center	a>ARJA
medical centre	BHKEKa
medical insurance	H?UJN]
medical payment	JaNNO@
medical record	DENEOa
medical scheme	ODKJ@[
medical ⏎	D;CY[I
medicare	X:J65e
medication	BDMHNb
medication :	CHNIOa
medico	;bC2BQ
medien	P<<FA]
medifirst	CEa=JV
medifirst health	CEa=JV
mee	UL:K@S
meer	E=,i8K
meer te	AC@cG;
meet	Z,A5@k
meet january	<LHJNc
meet of	]G?@IR
meet on	^4:=>a
meet you	;9@UZa
meeting	?=[GIX
mega	SHHK]<
mehr	*a2g;A
mehr .	<fACBB
mei	T<1Q6a
meine	[5[<=4
melden	/P:UCc
member :	(R^>;Z
member are	BAa?CS
member fdic	CJGALa
member id	AVK?IV
member mrs	EF]UJ>
member no	;XGCIV
member of	M:MX@Q
member since	>_?E@P
member statement	>D?FHe
member who	QWTRF;
membership	Gm#Q"I
membership card	FdKH9A
membership is	GS@3@b
membership will	=cHEM?
membership ⏎	7bAC?U
memo	_J7M?L
memorial	S>WW?=
mend	Y4MA2^
mend .	ND[@JO
meneer	CXKC=U
meneer de	CQC<I[
meneer hoekstra	TUCTE;
menon	>BTBIa
menu	V<:LSR
merchandise	:b:9;a
merci	E-LdAQ
merci de	]CG%OV
meridian	BE?aF[
merlion	6VY=Ba
merrion	BNCO]@
merry	<CQe=6
merry christma	MI<aF=
mes	UZRK:1
mes de	=bHCJH
mese	EPT6]B
mess	UF8]IA
messag	VaF9GQ
message	BT@Z=U
messr	XE:[KF
met	7HJSTV
met by	4I9kK?
met de	OA^:G@
met december	_>T:@:
met februari	>SAQZ7
met maart	WLGTH?
met on	@H]EGV
meter	l%IP2F
meter .	_?AYE=
meter read	ZEX5JM
method	K>UMGY
method :	?E_TJL
metro	J>G[FU
mevrouw de	0U3_;U
mevrouw terpstra	aNQ8IA
mevrouw vroom	SJB:>[
mews	LV;^E8
mews ⏎	GX=_F;
mg	6US=?]
mh	IdDFJ<
mi ⏎	>OUJN]
mia	M@ATIU
mick	3AV<@e
midland	=PL@b=
midnight	?Y'<kG
midnight .	==G@@k
midnight on	Qa-E[;
miete	?2)a@b
mieter	N/XP?Q
mieter :	G>SVET
mietvertrag	YKPPC@
might	aV<@?C
mijn	a46:=a
mila	>KXCGV
mile	?bE+.[
mile ⏎	8V?<Ba
mileage	?Zi.CL
mileage $	VGYBL>
mileage ⏎	@XYCMV
milk	e=A6KL
mill	HYU)@[
mill lane	ZK<?GS
mill road	U?HIJY
millbrook	HVXRB>
millbrook public	BH]ZI<
million	01LMkI
milner	[J:S=H
min	ZT'GVH
min .	TZA=R=
mind	cF-V5?
mind .	VWGGF@
mind ?	UJI]K9
mine	LQR@7Y
mini	B49X_L
minimum	kS,3CP
minimum payment	nB6AD4
minimum term	7aH=>W
ministry	7[_;AD
ministry of	7Z_<AE
minorée	aEGCDB
minut	.HIBIm
minut .	VO9>LV
minut before	@>BWCV
minut late	DMb?JD
minut of	3DAAUh
minute	2U@JWX
minuten	B@ZECX
mir	d/J18S
mir das	b@;>IP
mirador	8BWYW<
miriam	cE:AFL
mirror	CaIDED
mise	VTR8CE
mise en	TWA;DI
mismo	X]E@G6
mismo día	X]E@G6
miss	SHZ@GL
miss a	[DF5D]
miss payment	hAB<GA
miss the	LQa7V;
miss you	KL4[RL
mistake	^@>ZD@
mit	3]VOP@
mit .	LIU<HU
mit dem	2]a=DO
mit der	1@CeA^
mit freundlichen	?YO>KT
mit ihrer	<QEaH?
mit verwarnungsgeld	iFDDI4
mitbringen	VU<@IT
mitgli	:cAT@8
mitglieder	Z@AVF8
mitglieder ⏎	Z@AVF8
mithin	_ANC?@
mitte	W@W;GK
mitte ⏎	W@W;GK
mittwoch	:U[ADP
mitzi	aREBF@
mixed	BCBFbF
mm	?YIWHQ
mme	ALaH1W
mme solène	?]FAHT
mn	CMIHIa
mn ⏎	8OJIKb
mo	4b@QQI
mo ⏎	BbEEH@
mobil	OJY?HD
mobil ⏎	OJY?HD
mobile	HKFY*X
mobile :	:WG[GT
mobile ⏎	aB5Q<H
mode	EQFcI@
mode of	D]OWN<
model	AQB8[T
modem	>??iH>
moet	aa7<D3
moin	HVJIa>
moira	@UEALY
mois	9UXTNI
mois de	?E[^H7
mokoena	ZQGR4D
mokoena n	cG@CJ@
mokoena ⏎	PNCY@I
moment	ZWBBB>
mon	J;B.Ok
mon dec	I@@9O^
mon feb	=A]?B^
mon jan	V5A78f
mon to	??<GY^
monat	gQ,Q:0
monat möglich	aFDDKH
monate	FeQ,<F
monatlich	BBc7<T
monday	ZC1JLZ
monday .	fAGGC?
monday april	:LEQK_
monday february	?@FHUa
monday january	k775AJ
monday march	GN@X@T
monday th	]HF@FR
monetary	?J_HKJ
money	s3R=M3
money back	RaH<=N
money before	aJHBFB
money by	m4KG<0
money in	aL3MW8
money is	a6T2RG
money no	k<?<<?
money on	hK988J
money order	n?@M@5
money should	?CLZFU
monitor	eTR6;6
monsieur	Ma>82U
monsieur ⏎	SW9J>N
montant	W-DY0M
montant :	G:W^?5
montant ⏎	aGJEJN
month	VdJ?Q0
month $	j2=OL9
month .	6^PH]>
month :	XAF4SY
month after	Y>]AB?
month and	Vb'GFE
month at	Fa8R:E
month deal	@cKCDB
month end	s1U+4/
month for	?<=5hR
month free	RGBAb<
month is	OV[6L5
month notice	@gEHI;
month of	GhXC72
month on	T>GD]U
month so	/Xb;X8
month to	=cU-2S
month's	R,,a:X
monthly	T=JF5c
monthly amount	Q@ZPH9
monthly contribution	[U;CEM
monthly direct	QG9a@3
monthly payment	S?KN>Z
monthly premium	]HG>IK
monthly rent	4jKFIE
monthly salary	JW_LO?
moon	I7::Y_
moor	^c92:6
moorline	=Q@XCW
moorline ⏎	=Q@XCW
moose	aQICK@
more	=aI]5L
more .	D]<Z;E
more days	FbIJG?
more from	N@;_X:
more on	R]NJM@
more to	@D[YIC
more year	@bFGFD
morgan	HBLIOa
morn	PMPNQ@
morn !	8@Dac7
morn .	<X[6LP
morn of	fCAEI@
morning	dHE@E?
mortgage	Ja'a/M
mortgage account	=OBXIW
mortgage company	IFBiG3
mortgage ⏎	UUG=AT
moss	6/W1Ue
most	LVU6HT
mot	Me?T49
mot runs	CbJDE>
mot test	YaKKE<
mother	S5>CY]
mother's	N8HJYZ
mother's name	J=MKMa
motion	AJHNMb
motor	Fd<FOI
motor finance	PC@VJS
motor insurance	JZT5@M
motor vehicl	IOA8F^
motor vehicle	;[GTJM
motor ⏎	Ea@P=J
motorist	FeLLI9
motorist ⏎	K^NNL?
mount	JJIJb5
mountain	aMFRK=
mouse	bJGDHC
move	2bX=CV
move from	9U_FBH
move in	^??@;V
move out	:bAaF8
move to	1e9T8S
move two	:FZA_9
moved	TLU''_
moved in	cW6:DH
moved out	ARd:I6
moved to	RR6Q<Y
moving	2d/NTO
moving !	=<BHUa
mp	MaNQN?
mph	O?IJI^
mr .	:MQQ_G
mr a	DgIGA7
mr achebe	@@EFLd
mr b	>L@<aU
mr desmond	QIYUK=
mr e	aFI=BW
mr j	?QT@EU
mr leclerc	eH@BID
mr lee	TJHXH?
mr mokoena	VV=UE8
mr mrs	@].MVQ
mr mulhearne	O?_DFD
mr osei	V@W8Ia
mr p	RO=VQE
mr r	9^c7J;
mr rawcliffe	bG@AT=
mr s	QUNU@4
mr stanley	X>GBGa
mr t	LC=WCX
mr van	OXAWG<
mri	?BHELc
mrs	LEWaJ;
mrs .	KQFY9Q
mrs a	SF6ZBT
mrs adeyemi	FQJ[P;
mrs c	NH@WMT
mrs d	HCCSd=
mrs e	TL=aLB
mrs f	7NBaFN
mrs l	9>?@Ji
mrs mulhearne	X?_9C<
mrs p	>BJZDa
mrs rawcliffe	PHZ8[6
mrs s	>UIBG]
mrs winifr	>]QXF;
mrs ⏎	EJLaLD
ms	A]ES0W
ms a	n@<:G:
ms daniel	bR=?G:
ms leonie	MNP?MW
ms mokoena	P@PZKB
ms r	AFJDLa
mt	@b>XF8
much	W=DROK
much .	aM5ZG<
much tax	CIY@LU
mud	V:9ZGL
muddy	FC:YVT
mulhearne	fNa:**
mulhearne ⏎	aWN937
multi	<aDBET
multi trip	GbKJG>
mum	Ca1PQG
mumbai	?U=SEW
mumbai ⏎	<VEEKa
municipal	_NHL7F
municipal court	Y@FUFL
municipal de	TP:>AY
municipale	TADZA>
municipale de	TADZA>
municipality	[F:QFO
municipality of	Y9=OFX
museum	BeR0IA
museum on	T@YKHO
museum ⏎	8WX@RH
mushroom	FDaEW?
music	SH;@6b
muss	Y]8B;C
muss bis	bX5CD>
must	pl'"V2
must ask	^V>LL@
must be	nR":N?
must come	9_I?FN
must end	ABIFb=
must go	?TMGa@
must have	KaH75P
must pay	P>YC[9
must reach	hB6;BM
must send	DD;LId
must tell	@aZDK:
mustermann	>UG@I]
mustermann ⏎	?WHCLY
mutual	NaHG8N
mutual bank	J_=<@V
mutual insurance	GcLMNB
mutual ⏎	>eCTG8
mutuelle	ISXQ0D
mutuelle des	AZXO>E
mutuelle du	VN7M@S
mv	?ZHM]B
mwst	d=O7:G
mwst .	bCQ9<>
my	fT1<NG
my account	p=6:C6
my card	bBHGJD
my daughter	@aDFKR
my last	@aC?CU
my wife	a?HHEN
myself	YQXBB;
más	I/:]SU
mängel	:aWCE;
märz .	SOUMD=
märz im	RDYNE@
märz ⏎	;=BA]W
möbelhau	PDCRZ9
möchten	8p9;?/
möchten sie	:h@EG:
möglich	UYD.<S
möglich .	ZSM;>A
mühlgasse	RBK:Aa
müssen	:DV[IV
müssen nicht	<<W[JY
n	Ej-[2N
n .	VVFP=;
n a	4NPdKL
n mulhearne	JA>ZJR
n th	;aIUMP
n ⏎	U^9G/P
n'a	c>A8V:
n'a pas	c>A8V:
n'avez	H,4d>S
n'avez aucune	T4>TG^
n'avez rien	9GEdI@
n'est	;f>W@@
naar	RFP1VS
nach	WR=[I/
nach dem	ZZO1C6
nachzahlung	X5_=3/
nachzahlung €	Z<SD8?
nacional	BS?=H]
nada	*7[j:3
nada .	;CbLA@
nada pendiente	8@;hE?
nadia	PG4RA]
nagpur	P=TQNV
nair	7D<KQc
nair ⏎	=I>NHa
nairobi	a.W2PK
nairobi ⏎	b8^8:7
naissance	CiHGH=
nakagawa	3XBaDH
nakamura	aABEGK
namaste	Wd7888
name	7e99Ge
name .	a^IFG5
name :	4SJF:d
name a	H=NLOd
name and	Y;C?F_
name are	BIEHKa
name for	:=AC_Y
name has	]YD>B;
name in	6X=CEe
name mrs	JbLKMC
name on	bA78NQ
name to	:EJLJf
nana	A@HKZX
nashik	:=_QEU
nashik ⏎	<@aRHK
nat	D?V<Jb
nata	PBZ;FI
nathan	@IC>Ma
national	GQa2HK
nationality	EhHDG<
natural	oY6.>3
natural gas	gHLBO<
nature	^9T>ER
nature of	Q@KIO^
nc	cMOCO@
nct	WeDA@9
nd dose	G@LHLc
nd february	SBY@S=
nd half	eGA@D@
nd instalment	EG^=GU
ne	>b0]<J
ne pourra	L_DCG>
near	L9S99e
near you	?9>@@j
nearly	*mE+XB
nearly over	>hLK>?
nearside	X<HHB^
nebenkosten	R;UDHS
necessary	:JB[WN
necessary .	<CBaY@
nee	CMObOQ
need	IK>TNX
need .	%:Z]aI
need a	RU/E_?
need before	LSAb<:
need by	aL:M@K
need do	>?W:H_
need it	m:55@L
need not	48Gf>V
need the	bM5"UP
need this	JD??Eb
need to	1MP_%a
need your	TV5BZA
need ⏎	=Na@HX
needn't	%+_]:b
needn't do	;;DRKd
neft	=HaAJL
negative	CEIFEb
neighbor	X=HDCZ
neighbor ⏎	S?IEC]
neighbour	M/L)oC
neighbour of	^:FASO
neighbour ⏎	a@CIV?
neither	k0=;BP
nel	^IB@IL
neo	dJH-2P
neo ⏎	aXT<>2
nest	YSF>FJ
net	Y,x=1)
net loft	PGUTM?
net pay	FAq=D,
net to	;GfEE@
net ⏎	a@_9@C
netball	V?=XCK
netball tour	_D@CHL
nether	aH?HKK
nett	?FUaKK
netto	F1a/8Z
netto €	9@e<BI
network	0Y8P[O
network ⏎	B?KIFa
neu	UE59XW
neue	;d.D7V
neuen	QeP)9?
neuer	CFUJ>X
neuer saldo	;A=TE_
neuter	[@D;G[
never	SAP1Sa
never ask	@Bb>@V
never came	Kc:B?A
new	BN4I[_
new addres	D?HUH^
new agreement	GaNNNB
new amount	-5aa=O
new balance	Q>9^D3
new card	%VFY4V
new certificate	>bC[F0
new customer	G8DCi:
new day	<IF?De
new deal	Oe=99H
new document	=;GaEZ
new monthly	:D[TJP
new one	HeEE@D
new ones	:cG79U
new place	=8[TGU
new plan	B_KWK<
new price	GH=]<P
new rate	O<f8CA
new season	>hB?Q3
new year	T31-kM
new year's	Y[ACG:
new york	bHKCML
new ⏎	<DJGIe
newcastle	@H?HaX
news	G;aPHP
news !	5SWU[2
news about	IE_TI9
news from	NAPO=W
next	HN;O=e
next :	W>ICK_
next bill	B^K^=-
next check	HcAWD6
next clean	CF?dC@
next day	8VF?BY
next draw	@IcDBG
next due	9?UHIa
next in	;^HEEV
next inspection	A6ADCg
next instalment	jAD<G=
next meet	FEDDEe
next one	CaQ9NK
next page	KaO]P8
next payment	Y0a?BC
next person	ZAHH[@
next season	:BIaF]
next service	8[@TCM
next three	VFX:Y?
next time	[IYAE@
next visit	@HHHLb
next week	PHE@L_
next year	Je8>>;
next year's	V;H@Fa
next ⏎	;=?@Dh
ng	XRC@GY
ngozi	<O[LU:
nguyen	KaOM@5
ni	@:X?Ki
ni ⏎	JFTANb
nibbl	OA=:OZ
nicely	N]@CS;
nicht	>P>k"J
nicht .	<.3j>S
nicht bis	cW=0E5
nicht mehr	2X9fBC
nicht nötig	>TO9JX
nicht von	<hDDD6
niemand	P9Z>DW
niet	DP1U"a
niet meer	5F6f?H
niet te	,*[a?W
nieuw	:hD>D:
nieuwe	OK6W@S
night	JNBMaB
night .	PZG?TD
night from	BCKLaA
night of	^67@WH
night ⏎	TMMY1C
nil	":I|8B
nil .	0<6fFX
nil ⏎	=NRi=%
nine month	@QXCJP
ninety	cI=GE>
nl	<K>HY^
no	8ZDZA^
no .	J]QP:J
no a	QaMRK@
no action	-8OkBQ
no balance	CD:g>6
no card	ZQ@=Y8
no cash	aa=<P.
no change	J]>?SB
no charge	A>V,Xb
no child	dGEHE?
no claim	PJ><E_
no court	<FA^GS
no exception	k:?8F9
no exit	CUHaI>
no extension	:OA?Qa
no fee	K=>YBZ
no fees	@=A>Cf
no form	=?_>GY
no further	ROOd<+
no gap	?bKKHA
no good	9KCNBa
no hurry	_>XBF6
no interest	VX?@VD
no join	7<C@k9
no later	eJY"?A
no longer	4lEc/3
no medical	C[HCa4
no money	Z6X,<]
no more	MP6c?2
no need	+L^R=V
no new	7Me8CK
no obligation	45=;fW
no payment	AP/b8P
no penalty	4CDjIC
no play	WCIA?[
no problem	87=[[P
no puede	a7FEEZ
no refund	R_5O6?
no rehearsal	>DIGDa
no rush	]9ACE^
no se	-A:eD[
no signature	S[IVI<
no tax	XWXAJ<
no tiene	68R^BT
no valid	WYGPG7
no water	?FJKIa
no ⏎	BVVW?C
noa	bEABKK
noah	@GI[MS
noah's	:ZG>Kd
noah's place	:ZG>Kd
nobody	AQJaU@
nobody will	3[X[?:
noch	pa)";7
noch bis	Bf-0SL
nog	_Y(R12
noise	<IHHGb
nom	CfB:=I
nom ⏎	LcMMM<
nombre	[;?BJ]
nome	8RZ;IS
nome name	=GHAMb
nominat	BLdCL<
nominat account	CNbFL>
nomination	=RBCEd
nominee	;bDELP
non	]F3R0P
none	@@.cHa
none .	A@JADc
none ⏎	7V>RUM
noon	QA"4Ya
noon .	>I?:[Z
noon on	QT5K]C
noon ⏎	U>@<PY
noor	7[@:VT
nor	Z1;VAX
nord	UG]L?9
nord ⏎	QH^O?;
nordlicht	8V]3FR
nordlicht versicherung	CZC7JV
noreen	WaT7,E
noreen mulhearne	[a=@F8
noreen ⏎	OO_54G
normal	I.G=Oh
normal day	:E?@Va
normally	=8e:[>
norman	QB=Y<T
north	KK@H9a
northern	e2Z18I
northgate	BUMHa?
northline	APDcH=
nosotro	2aCWE@
not	WT;JYE
not .	a:JAJU
not a	,ES[I_
not attend	P?>VCU
not be	GN-X[O
not been	eQ<2@I
not cover	[RV5DR
not drive	D:HDMg
not enroll	hPI6H@
not even	>aMLIC
not for	Pi64N/
not get	PRJGY@
not had	aUEEI<
not have	48X6Gl
not hear	@aUFKL
not in	g=W?96
not later	[PC8UE
not make	7>YSFa
not need	2WWa:H
not on	V=DETV
not paid	}/J%/"
not pay	.?IxB.
not reach	e>Q>K?
not receiv	aSLALD
not remove	EdJAE>
not renew	>tI:>+
not reply	@NE[FU
not return	gGF>D;
not returnable	KLMcMF
not take	6TYRLN
not taken	<jBCG7
not the	YRXCB1
not to	VVCUQ8
not transferable	ChGD>;
not valid	/X@9^I
not you	8PdECC
not your	?AIAKc
nota	S:U8Ca
notarial	V;EYDJ
notary	5TT>OZ
note	Ud"W.H
note .	T<@=Fa
note cn	CEGaKD
note no	YXHDM?
noted	=>KZLV
noth	"@D|A]
noth .	-UDUXS
noth and	=cBM;K
noth else	;QDeE8
noth for	,1<dYZ
noth further	:C;cIR
noth is	@GSY7T
noth left	>8DJGi
noth more	CFFbL@
noth owing	=EAaGT
noth to	"#QnHa
noth will	7b5OCQ
noth you	>7aJG]
notic	GdAM>L
notic that	<^IXH9
notice	_AAL9[
notice .	ME5M>c
notice :	BA8SbU
notice cp	bH<@LN
notice date	T7JOHV
notice for	aIE:LZ
notice in	FN?aBH
notice is	UB?CE]
notice no	[@CZG9
notice of	].TC8Y
notice on	:ZHYHL
notice that	]^9:B?
notice to	QSBK8V
notice ⏎	aHN.'^
notifi	AfHGM@
notification	LRJJa>
notre	SX7Z:,
notre part	Z@BVFA
nous	E^L["A
nous avon	L8UP@^
nous faire	cIF=IF
nous vous	DXY0@Q
nouvelle	AQ??[M
nouvelle carte	AQ??[M
nov	Z>IPAN
nov $	Y;IZ?/
nov .	R:UERS
nov :	cE7PB8
nov and	WKIXD5
nov to	X8DBaB
nov £	mB64?=
november	W<^F=I
november :	K:SI:Z
november and	L,ZO1^
november at	??HIT]
november is	_[CBC:
november ist	O7S>I]
november so	KB[@FL
november to	BEcEGA
november was	Z@T=I?
november you	aG?FCN
november ⏎	QOCT.V
novembre	b*FV.A
novembre .	a<WJ@8
novembre :	SB7[@>
novembre ⏎	[D>PGD
noviembre	g8237Y
noviembre .	P?@E@_
noviembre de	lB:8@;
now	GF4]aL
now $	HYECY>
now :	<P9iE7
now and	=WLH_B
now clos	:G:jI@
now due	jB6?DG
now have	IA;[QS
now on	E;^<AY
now paid	>FH]KR
now pay	X=CE]?
now runs	@PE9H]
now so	9UaW?=
now £	>R8UaG
now ⏎	gI=:F@
nowak	QG9aGP
nr	<aVL,M
nr .	=YWN,L
nr :	TU4?IU
nric	DYaAK?
nsw	aWD<JA
nsw ⏎	[ZF?K=
nu	8aAEGV
nudge	^RA?DK
nudge from	a?EEHV
nuestro	[A:>AZ
nuevo	3UTVZ8
num	;?CLAd
number	JQD&Ze
number .	<BH7fT
number :	1[A4Fl
number and	GV;<WP
number below	SJE?ZM
number by	bRHDA8
number has	W<>8?f
number of	DfY<A<
number on	OIb4W/
number to	Da@GGW
number will	8UAV[>
number ⏎	cIE8AZ
nummer	Qa:1<K
numéro	C_D<ER
nun	]GFTI<
nur	0U%%w#
nur noch	7dBEX5
nur €	858<jA
nurs	ib9/=/
nurs council	DdKEM=
nurs home	dII@KC
nurse	5RG?Ac
nursery	DZ,Y7T
nursery ⏎	C66]<]
nutzungsrecht	DWAaK8
nwosu	a@4=N]
nwosu ⏎	WC5@Ad
nz	I<IFLe
nº	QQ;L?X
nº ⏎	XE?TE?
nächste	/CG08i
nämlich	W_=<J6
né	FLH@D^
née	>>N=Gd
née le	>>N=Gd
nötig	4Qb6FU
nötig .	4Qb6FU
número	:B:AcN
o	_CB6Ca
o .	a>WDDP
o b	N:IELc
o ⏎	F@GYI^
o'clock	b?JEGC
oa	@@UXLR
oak	YN<7Ia
oakfield	GLH@H]
oat	BDJDGc
oath	JAHGMa
ob	G>CJBc
object	Y@UAFS
objection	dWA;H8
objet	WL7K?V
objet :	_P;5AR
oblig	aL<BCN
obligation	@7>HcX
obligation .	7;@N[Z
obligation to	C@GHcD
obuya	@aFDHO
occupancy	<WIGWX
occupational	CbBJIG
ochoa	][F02D
ochoa :	gFA8A6
oct	TTMG>O
oct to	TJ[<LB
october	M@QG%i
october .	KIYP1Q
october and	QDDA>a
october to	VPMS@L
october ⏎	U8Q?C^
octobre	aFT6AO
oder	qT,'2>
odometer	C@JEId
oduya	3[aBEV
oe	5;BSaZ
of $	[<8NfC
of %	aTD.RM
of .	X<TJ7Q
of :	WZ:Y>7
of a	M^E?HN
of account	OA9ZKP
of action	EEDCNb
of admission	DBJJLa
of an	ICNMNa
of any	CMJHMb
of application	KaMMN=
of april	BAGKMa
of assessment	X7ZKEG
of august	Z;Z?MQ
of benefit	<P_8MP
of birth	7aA7F]
of busines	aOQ??C
of cancellation	TD?aK:
of certificate	I<MKJc
of charge	>JaN2Y
of citizenship	LBOMOa
of claim	]J=ILS
of course	_;P9HV
of court	>FaCMU
of cover	:dFYD6
of coverage	KfKKN:
of date	0uHP@)
of dec	>K^VJC
of december	T(PVNN
of deposit	6?[FZZ
of each	GMCcBH
of earning	@EPUFX
of employment	D<>GKi
of enrolment	>:BBa[
of eur	^;>D[7
of euro	OB<]W;
of examination	d=EBFG
of expiry	<~F?F"
of feb	]7B8Jd
of february	NH^F7M
of gbp	<>AEf>
of grace	k<@=J>
of gst	JNNcMA
of guilt	VEFYJ?
of hear	BHHMLa
of home	C=JKJd
of insurance	6s@AF/
of interest	3a8:F]
of invoice	BHFAMd
of it	Z[O&5G
of item	HKMaK@
of january	K=9U2h
of judgment	OHA^J@
of june	DFNMKa
of kanoma	IEIaO?
of ksh	a:QN>2
of land	K:]<IV
of legal	L>ONNb
of maturity	LKYUK=
of may	7UYS@O
of medical	KcJLJ=
of motor	CV=LEW
of mr	LYAB@R
of ms	V?LIIX
of my	[M?CHY
of notice	Q@C[JN
of november	GJWZ7L
of nurs	CaLFHD
of october	OMK=FY
of one	P1@8iF
of our	A4WF[Z
of paper	CZK@JU
of park	V@JKST
of payment	/TEiAJ
of policy	=RX6MZ
of port	NAN_D:
of premium	HeCALA
of purchase	H?KUH_
of r	^@OYM%
of registration	<MG?Fb
of rent	8K>MIb
of revenue	IQZZI7
of rs	]:VY+8
of s	_QQ:><
of secondary	S7<=;^
of service	W;9SIQ
of shar	a;U=>:
of six	ROJDZ?
of social	?OaAJ<
of st	d9<S=?
of statement	L>JJOc
of stay	EjHMC1
of student	<[]CIB
of study	F?MLKa
of tea	^>BCVB
of ten	D:C]^?
of term	IaEJLE
of termination	CaMLMC
of that	]MNXH3
of their	9ATHEf
of them	aH3FMQ
of these	CbSOA?
of this	HS1KU[
of those	cFEDM>
of time	cBJGME
of title	D?MIKd
of truste	@SDEIZ
of two	>LHELa
of unit	ZME>LY
of up	JS?MPW
of us	N*cN2J
of usd	6J97i7
of which	aQ>7GO
of work	O8<U@[
of year	:K?YH_
of you	TPH29]
of your	?MKdHK
of £	t%AX["
of €	M=PaRB
of ⏎	WQ>@MV
off	C?0Qy?
off :	S??E=a
off a	4I;Aj8
off and	SiE?E5
off by	aB@VBA
off for	^?Q+YS
off from	?BXDTX
off if	X@ECa@
off on	FD&Q]W
off so	I[^;F>
off the	Q@7YTK
off to	XHIW:I
off until	MQJH]:
off when	EBGGaB
off your	S&2[dJ
off ⏎	3P<[b-
offen	o1/N:5
offen .	c=:RF?
offence	Za8N>@
offence .	@gEFBB
offener	_DG=KN
offer	0BF0|A
offer .	:DZJa;
offer of	K7SEFb
offer to	hG363T
offer you	VT>CCT
offert	D<DBf9
offerte	7J?4bO
office	NLaH+T
office .	Lk:<9O
office :	=aNBHR
office by	PM;R3a
office clos	gA?<AK
office notarial	W@FZD<
office of	QJWO>J
office on	4A_aF9
office or	iEF<I?
office will	;PDTJ[
office with	>^XHLE
officer	B21Hfb
official	6P;^TO
official receipt	CFCdI=
offre	<?8V]Q
oficina	-fT-@T
oficina de	@[?>HU
og	Q=[1EY
ogunleye	<PYFRN
oh	JO?O;^
oh ⏎	K>JXJa
ohne	gf0"H.
ohne abzug	m>889=
oi	;UI^F=
oil	;99aTU
ok	X@YAOK
ok ?	X=_8X5
okafor	FX8;Cb
okafor ⏎	?_DEHN
okonjo	<dNIC=
okonjo ⏎	<dNIC<
okoro	?aE>AW
okoro ⏎	IdNLJ;
oksana	@SEGKa
oktober	?Od8<I
oktober und	L@]DFC
ola	JFE>Kc
old	6NZFK[
old .	HZJJW@
old card	>0A@Dp
old cloth	X@AY8P
old one	7@aS6[
old phone	?>XE]:
olga	?CWWKJ
olivar	<=;fGS
olivar ⏎	<=;fGS
oliver	8?ZOEa
olmo	EN8M?^
oluwaseun	L88XL^
om	.[4EVU
om uur	<b@@BL
ome	KKNcN>
on .	EUPe9<
on :	:NH]BW
on a	EeEFGP
on account	e=<B=X
on all	5>P=j<
on an	W_JHK=
on and	>DWD3g
on any	IX@Ca?
on anyth	Q6U;XP
on apr	6W_IJJ
on april	)]fIO<
on as	Y8FIKZ
on at	D>AUMb
on august	?XVNFI
on auto	]>GYC:
on balance	O@ADaB
on board	?EQAYU
on by	E8PaFS
on collection	jG<7FA
on dec	EHPa"O
on december	Z*hS"G
on feb	FO:RST
on february	SZGE;R
on file	L]?6<W
on for	MW8a9(
on friday	TK_N?/
on from	?8D=[e
on hold	3>;;d[
on in	=ZCaB>
on is	AM@XLW
on it	AX2KNW
on its	%ajT."
on jan	EVaXE-
on january	<CSa?R
on july	N<[K>R
on june	Rb(,RK
on late	[IP>JC
on mar	WK6L7V
on march	<d?QFO
on may	"UAaEY
on me	aAFOB>
on monday	RR7M8T
on new	PXDHT=
on next	>aHGJF
on november	X+a=CO
on october	UFM08a
on or	SKg67H
on our	KO+TPR
on page	Z@EHM]
on receipt	h@A@C:
on sale	aL1.b>
on sat	H4b52Y
on saturday	7Cd5RS
on sept	NH@XCV
on september	Q^9/>Z
on st	R[[;D0
on sunday	a=94KZ
on th	BSaWI>
on that	]IY=<>
on the	bCCJ:V
on their	WM=ADU
on this	E_@c@0
on thur	LB7LDa
on thursday	PEXP3O
on time	R<U@FX
on to	H]EY>A
on top	ZK];N?
on trust	j?ABB:
on tuesday	CF[65_
on unles	a]:8IA
on until	A:FgJ=
on us	()HWy4
on wednesday	KGL;?f
on with	:KE9Fd
on without	9TAaY8
on work	CXC?EX
on your	Ph_:<,
on ⏎	U7aF6V
once	aeKH7,
once .	2_dB9>
once it	aYBBC7
once more	9AYZFT
once the	SaN1Y:
onder	eE>AI@
one	aV-G]?
one !	]RJ=T<
one $	HCEbC<
one ?	9C@BDf
one and	Ga>G[8
one come	IEA>Ib
one coupon	E?JGaG
one day	T@JBaI
one dead	eD@@HD
one from	;dBODH
one go	aF>XF5
one in	TeEAA5
one is	GXa87E
one month's	D<H]KW
one of	>R]/a;
one on	I98e;Q
one payment	YW=TGC
one per	A;DBgA
one photograph	CDHEKb
one runs	AIGT]?
one stop	U>B5Ib
one that	GAMJOa
one the	RZK;FO
one time	cSMCM@
one to	mA<1E@
one way	CBHIaD
one will	F:K_I[
one year	CaNWS+
one ⏎	X4:LYR
one's	X55X;X
ones	Gg+IOC
ones are	FbMEEA
ong	aO@ODI
online	Qg7;JI
online .	Q_96AQ
online at	FbHFLM
online bank	=FEE^T
online by	]M:8WD
online from	IJaCR:
online or	Kb@?CM
only	9M2=zJ
only .	89'JhZ
only good	?eJCD>
only hold	<TDGUU
only if	[N>U<K
only need	;CACfC
only the	K9?[H^
only till	<YBAa:
only until	9^H>RR
only £	<CGIdA
only ⏎	B2G_^I
ons	EMR;3]
ont	?Ya@GA
ontario	RaU;B=
onto	?TQ=G]
ontvangen	N;6]X:
ontvangt	9=_Y@?
onward	S==@aJ
onze	[^:@F?
oo	9NCTBZ
ook	[N<<ET
oon	MZOaN?
oot	L@LNMa
op	;RXU*O
op .	<fV7D?
op de	RM9X>K
op december	E/Ee4T
op februari	MTTH*H
op januari	BH]P'T
op maart	?Y0I9Z
op on	aID@R>
op onze	]Y;BGA
op tijd	@kE9G4
op uw	3:fUC8
op zaterdag	>:X>aQ
op €	LW8[AB
op ⏎	_>97AV
open	^E"%ac
open .	u5=@80
open :	<EKGEa
open again	?X>4<d
open at	??HaPR
open balance	K<7@>j
open day	XS>C:O
open february	cRFJP3
open from	^=A@YJ
open on	I@7LUa
open the	IeA=V3
open until	a7CEC_
open ⏎	eV@0PJ
operative	EKVa?F
operative bank	<VOVHN
operative ⏎	KF_EG@
opt	G;S?^S
opt out	K<B<aM
optician	>Y5XSH
optician ⏎	JV>YCI
option	dOR<A?
opzegg	8.;j?N
opzegg is	@5CaEU
or	ra8"OM
or a	aKS9<Q
or about	87b=?_
or after	0IH>Ri
or ask	i?EEG=
or at	e]<-T5
or before	eRa"-,
or by	f:^5A3
or call	KcG>@J
or card	Y;A;VP
or cash	gDLCD=
or check	hJ@FE>
or cheque	aGJIDC
or exchang	?EH^EP
or february	?@JFcA
or give	@hGHC;
or go	>cMMIA
or if	CJGNFa
or it	X912aJ
or jan	:?TAWa
or january	8<>@Ji
or just	IC=aCM
or km	8FCCAf
or leave	:[C=JZ
or money	eGHJD?
or no	_R<A<J
or not	DS?IEa
or on	RVGE=Q
or online	MeGAA9
or pay	fIHDI=
or phone	dEDFJ=
or ring	PO=DXR
or send	UU@BCQ
or set	hFG<KA
or shop	N^F@BE
or the	YQM?TA
or through	^KLKL@
or to	I[?JIY
or transfer	fDDJA?
or two	B?VLG]
or we	[;?>C^
or you	OXG[J6
or you'll	=jG<=:
or your	VV:5^=
or £	Z8XEZ6
ora	0LPG[U
ora hemi	@e?TE6
orchard	R>/RQZ
orchid	^N??EK
order	@)AalD
order $	bI@FF@
order .	I=;HaT
order :	LZVL:I
order a	Pa>8Y;
order by	0R9?m?
order date	R@?]?C
order for	KF?bA<
order from	:=b<X>
order in	Y>GA]B
order of	4B?^Fa
order on	]?>ACU
order or	dGK>HI
order over	EJIFaA
order plac	>@FGaJ
order that	^@6<CX
order the	aDAEW@
order to	K@Ua@?
order ⏎	b5=^1J
ordinary	I.g3TU
ordnungsamt	R:8^>L
ordnungsamt ⏎	f@C>B<
ore	<KZ?GU
org	TC<AM]
organ	JbNKL=
original	0SDa@Q
orla	OT;@NU
orlando	aY??C:
ort	D>IBIf
ortega	=LPFL]
orthodontic	aA<VD.
orthodontic ⏎	^C>RD0
orthopedic	YBZ:J6
os	I?KMJ_
osei	NKGI@]
ostertor	M=LWBS
ostrowski	@QIZGS
ot	7QZCAX
other	lFC@FJ
other $	ZRY;A=
other half	aEODGB
other party	^?GIKN
other £	^>4Q8S
otherwise	zR'%:>
otherwise .	mE?6@:
otherwise the	a8>?WL
otherwise we'll	VaA?==
otherwise you	YR>CJM
otieno	??N[LV
otis	cHDIG=
otra	<TG>Ca
otro	P[>8TK
ottawa	YRPDM>
ottawa on	YRPDM>
otter	A@YTAW
ottilie	G>]HHP
otto's	a@BIDT
ou	l85%=W
ou par	]C=3EV
ouder	^=?BIQ
our	G<HAwA
our account	n<*U:-
our agent	;I<EeA
our agreement	^UEJF?
our assessor	=HWFSW
our bank	a>7DZB
our book	TQ@Z;>
our client	nH0;?E
our engineer	@EHJZY
our fee	bB?DPD
our fees	AATKGa
our free	A@GKZW
our hand	aIJMLA
our invoice	WCDYA:
our last	8SA_DI
our member	PEVJY;
our new	@=BAeD
our office	G^aCD@
our privacy	BFGFLa
our record	KT?S@V
our ref	TOC=I]
our reference	@FEINb
our standard	@kCDC7
our team	[<X7AN
our term	aC;0;]
our van	BCZFa>
our warehouse	:Ci<?A
our website	O?EFHa
ours	CYEF[;
out	DaHZ?F
out .	?^=U0T
out :	>5W<Ne
out and	VWF4]2
out at	C4[T7R
out by	9fVV3C
out december	=Jg8GB
out for	OO]R?0
out in	4I=PRb
out january	BWSHX@
out of	/[<r8F
out the	@;<_8c
out to	RPR>FR
out ⏎	W@@=?^
outer	fCF;KB
outpatient	B@MHMc
outside	]+2GaS
outside the	X?HHWM
outside your	HI@M_=
outstand	a&U]M"
outstand $	WE@[B>
outstand .	RHD[K=
outstand :	:FYZGA
outward	A]@2<a
oven	H[WBR9
over	LaA=TL
over .	>iLIGB
over and	==HJUa
over at	3bbBA3
over christma	XF><Da
over for	5FbaC:
over from	PG8ZBU
over on	Md?9L4
over s	=AR?aN
over so	@VJHKW
over te	a?;:DV
over the	PK3O8Y
over to	hM90>Q
over £	:97af4
over ⏎	IXLLY?
overdraft	WNS1DQ
overdue	bE0S7I
overdue :	cHDBKB
overleaf	aDO@KK
overmaken	j@8A>5
overnight	WKD@BX
overpaid	==cX?3
overpayment	^B3aF9
oversea	SFQ@KX
overstay	^VHBD:
overtime	G=^@EP
owe	c,WX:2
owe $	j;-RA0
owe us	IDPZV=
owe you	%Cz.9E
owe £	nC1QA5
owed	X+Ne.<
owed .	:G@fEA
owed :	_DCRI?
owed to	>IcAJ>
owen	C9E@Lh
owes	RB_@G?
owing	V6-m44
owing $	dKEAN@
owing .	GU?aC9
owing :	cH:KK>
owing on	N<@XHW
own	Gf:;ZE
own .	?aCXC9
own cost	EfLJL9
owner	RY8a5@
owner .	?GHHLc
owner :	;_;0CZ
owner has	<MLEL]
owner name	AcDWM8
owner of	KO=aCO
ownership	D;LJMf
oyelaran	XJNT?B
oyelaran ⏎	UNOUB?
p	?XG;Dd
p :	@DEEJa
p a	Ti,K9:
p m	ZG=5;]
p o	X5]DIQ
p per	?cWDD9
p s	JKUaN?
p ⏎	?TGHM[
pa	3a:RC[
pa ⏎	:VCRDU
paciente	Y8;L@Z
paciente :	Y8;L@Z
pack	Li%GNB
pack to	LX?^H<
packag	;ZaJK9
package	6_4a]=
packet	?FIOc>
pads	@?KaCJ
paediatric	R[@@HQ
paga	K4PPXN
pagado	P>8]FM
pagar	a>A7BT
pagare	V;AWCJ
page	LD?C<h
page :	?CGFMd
pago	X0KW5G
pago :	E>ZMDU
pague	eD=7Y9
paid	N,a}"3
paid $	LKNT@M
paid .	[<AG;Z
paid :	SSG]E9
paid at	l57LA7
paid before	jLH:I;
paid by	O3Ar@3
paid for	TLBa(N
paid in	:LJ]-X
paid into	CFaGMH
paid it	ZHNRJ@
paid january	IDZZA0
paid on	CBdT4A
paid out	DEg:F>
paid r	a>9WD5
paid s	XBLVN>
paid the	V7H^@7
paid this	[LV<NQ
paid time	JMaXO@
paid to	GH]Q=?
paid too	=I^>LQ
paid up	8MKl/D
paid with	,HZe=A
paid within	P=Q9Ca
paid you	N8]K6F
paid £	](MK1W
paid €	E=WY:P
paid ⏎	KaIT-G
paiement	a9N.^;
paiement en	aGBBED
pain	J=LLMf
pain ⏎	M@MPNa
paint	P9T@XO
painter	9CGDEf
pair	2UX5YL
pair of	D[GJY?
paket	5;V<b;
palestra	5V=X=K
palestra ercole	8Y@N?R
palm	d@IKD<
pancak	>FHGDc
panda	OL:YC?
pane	aBEMHD
panel	7cU9]9
panto	U@>FUO
papadaki	?S=aAR
papadaki ⏎	9XDbDC
paper	JF%JAn
par .	AF@aGC
par chèque	[A9V@:
para	Dd"HZC
para el	IO6aPG
parade	IC:@8g
paragraph	CEaHJG
parcel	@<GUQ]
parcel is	8CD[a>
parcel ⏎	SDWU?1
parent	a6@U&a
parent :	Y@FYH?
parent even	J<CB=c
parent of	_=:VEI
parent or	^<MNKT
parent ⏎	R0LQ;X
pargeter	DdFLJ=
parish	V@N6PU
parish of	aUAAC<
park	>g2[S;
park badge	HQ]GL=
park charge	S:=^E9
park in	U?JK]@
park is	DELLHa
park on	O=KHAb
park servic	:NQ>K_
park ⏎	YX9H5N
part	^FND2T
part .	@PAY>[
part is	59];Fb
part la	Z@BVFA
part of	]IN6AV
part on	L>_@JI
part time	>X_DIA
part timer	>AQVHT
part £	j@<7G?
part ⏎	JJGJ:a
parte	TC?aE:
parti	D@?YHa
participant	GaGALG
participat	I=JH]Z
partir	5MQQaK
partir de	?>G?X[
partir del	4TTWY8
partner	O9R>Ga
partner lp	:B_@ES
partner ⏎	ZA<>Ba
party	iA5E9Q
party may	>KJLLa
party of	aCDFHD
parvenir	fPB6D@
pas	h^-L@"
pass	6zH;L0
pass .	RRW5EP
pass has	CO?cH=
pass is	9[C:UR
pass on	T]FJL@
pass to	e@:<Z;
pass ⏎	5t:5/9
passe	9a>M8T
passenger	ECW;0b
passenger :	W6@K=[
passeport	;^B<BV
passport	AgH9*U
passport no	Ce[DJ8
passport number	L_NNN?
passport office	?N>>Ib
passport passeport	GeLGG<
passport ⏎	>^ERGF
passé	H].YI;
passé ce	UW82RN
passé cette	T]G@I<
past	LlP&>G
past due	nF91DE
past that	AdIHK=
pastor	P<Y?BX
pat	CL<WLU
pat ⏎	ASC_E;
pate	M[OaN?
path	U4BADb
patience	:U=?bW
patient	XA5O;^
patient .	D<VHKa
patient :	DV/K>^
patient account	g@A=K;
patient name	<DK<Nj
patient ⏎	>MC?Df
patient's	L@NMOa
patio	[<?=Va
patrol	<ZCA:a
patron	P=?cB<
paul	BaC=@S
pavilion	J:VFLa
paw	@dJDEA
paws	QP2b?>
pax	MOOcO?
pay	q+]RT%
pay $	Z:NRU?
pay .	:DP[4X
pay :	D@LZEY
pay a	H_;VGB
pay all	ZJM]N<
pay any	_YHGC=
pay at	s:??U*
pay before	^<4Ca.
pay by	~:"W2"
pay date	5>g=DJ
pay electronically	aMGIND
pay for	4VA2aW
pay in	d7N.ZD
pay is	ITYGK>
pay it	k?X@;)
pay no	_;BAYA
pay noth	Q;F@c=
pay off	eHB:K@
pay on	a/E_68
pay online	sI9;:/
pay or	cFGEJE
pay period	6AmBH8
pay r	7Z[YCA
pay slip	>LcFII
pay the	^RQKY"
pay them	D=]@Ha
pay this	m>G9BE
pay to	G8^5E]
pay today	<OAEWY
pay until	6<SX]G
pay up	XJG<ZD
pay when	F>?5<h
pay within	Z;V:CR
pay you	"@jaXE
pay £	S[OQ9<
pay €	>FP=]Z
pay ⏎	8/]ZPQ
payable	Q0wN%4
payable $	QD5bH4
payable .	6=Xd@J
payable after	UC;TFV
payable at	VB@_F7
payable by	UX1U5M
payable february	EAaW=<
payable in	VLZ1?K
payable january	<HdDED
payable now	UL?RKH
payable on	[NW"9P
payable r	jG8:H<
payable to	*.z/:G
payable with	L>f9D<
payable ⏎	HLL;Nh
paybill	gBB;AB
paycheck	@ECYKY
payday	Q@_:C=
paye	>>b=GS
paye ⏎	DEbDIB
payer	a7"Y)D
payer :	B>5[Ba
payer €	kCB4B:
payer ⏎	bGA@CD
payez	R;=>b:
payg	OCK<F[
paying	U@=aT>
paying %	CbEJJE
paying by	[<JTKK
paying for	ZE@]A:
paying the	cMDFGA
payment	j"je9"
payment $	NX5U;R
payment .	L7>n9G
payment :	XBEc<2
payment and	]NB>MQ
payment are	^SWBC<
payment at	DEaJLD
payment before	eAC?B@
payment by	e46S8?
payment card	aEJ>LQ
payment date	5Do6I7
payment detail	?HLOaM
payment due	m7a<:"
payment february	@E@cGD
payment for	mV/<>4
payment is	I3cRFD
payment made	9IX]CC
payment method	Y?OAJS
payment of	=3NY[Z
payment on	Z=WTC2
payment plan	j=.PA)
payment receipt	?OI]MK
payment term	mEA;G=
payment thank	UL?7Ma
payment to	7YeIDB
payment was	d;?7Y?
payment will	/LaXD0
payment would	BgDC>>
payment £	_1NT:>
payment ⏎	Iab>:C
paynow	a3[Q3(
paynow by	UHYFI@
payout	+>u291
paypal	9XYT;B
paypoint	o:G6ID
payroll	P2b@9P
payroll ⏎	[SS?G>
payslip	..uB;>
payslip ⏎	;<a=HV
payé	G;]P8L
pc	5]?VT<
pcc	aUKLI<
pcn	<>IR^L
pd	;BFXD^
peak	>]L=BX
peanut	a<BHCO
pecan	dR??8G
peco	a>?>FW
peco mutual	a>?>FW
pelican	a>;WB<
pemberton	;ZFFHY
pen	>FIL^P
penalti	Ya?MF3
penalty	l?2YD6
penalty .	FEE>^P
penalty fare	UOD@DV
penalty is	Z?BXA:
penalty of	n5?=>;
penalty £	hBD@F>
penalty ⏎	a?W?C;
pencill	XL;?;Z
pencill in	aPAFBH
pencill you	=KFFEa
pendant	XXFHG>
pendiente	<:-nA5
penhallow	9G^8[U
pensez	Rj<-=3
pensez à	YaA2A;
pension	:"w-/b
pension forecast	HADBEc
pension fund	DCaJJD
pension goes	EGaJK?
pension is	FDcLN>
pension was	THM[L=
pension ⏎	.8fH?O
pensioner	L9^LPK
people	KPQ#cL
people in	AC@=cJ
per	]ELL[4
per child	dDEEDC
per kwh	]bA7E:
per lastschrift	/@5p?;
per maand	4Q^@EQ
per month	U9O9L_
per person	<EFIh8
per share	FAdCC;
per week	=_=EIU
per year	UZ@AGJ
percentage	=DMJOe
perderá	Sb@:B8
pereira	P<]?BQ
perfect	b@HGIE
perform	P?DDCb
performance	EFMDAa
period	=pQ+?S
period .	=WRELT
period :	ZO[JG:
period december	8YJ8C_
period ending	:Ra9K[
period from	CdAFE?
period of	7hCPY2
period to	=KI=Ai
period ⏎	aTO9BB
periode	K7Z6<X
periodo	W*PX0>
periodo :	A7_X@D
perma	IVNaO@
permanent	3OU4YY
permi	DgGAG>
permi de	HgJGI9
permission	Jg@?FE
permit	Ku30*@
permit .	RH@BL[
permit expir	WaIHB:
permit holder	DO>EJ^
permit no	GaLLM>
permit zone	8fEO::
permit ⏎	4mDDD7
permitt	IP3Y9X
permitt .	@U>cB<
perrin	@KXDIU
pers	;;_>BQ
persian	]UB@G>
person	KLEEgG
person .	YN@CVK
person discount	QEFZI?
person ⏎	V]NMN?
personal	QX3BXN
personal liability	HaNMN@
personal loan	JN4]8X
personal property	AeKILB
personal ⏎	_FO@NL
personalauswei	AeIEJ7
pesa	M?aW</
pet	HR/]PJ
pet :	UaJFM=
pet insurance	:YI8Ja
pet plan	SV>WF8
pet policy	<TDIJ]
pet ⏎	DFNGOa
petal	W@@aQ/
petal jaya	HLLcK<
peter	4@BV@d
petersham	YK;LAS
petersham property	[O=OCL
petit	MO?Y=L
petrol	bCJWF:
pets	MS@PZG
pf	>Ah@A6
ph	I?KPL_
pham	[A@RGE
pharmacy	Ja=09V
pharmacy ⏎	MQE7D[
philippa	HX?ZU8
philippin	JcKLM>
philomena	ZO:;BZ
phon	S>?<?c
phone	QBX4WP
phone .	RMQR5L
phone on	^CQ=V=
phone or	bPD@F<
phone the	X@UCJR
phone us	@E^>JW
photo	MOD:I]
photo id	W7P=>a
photo of	?PFHJa
photocard	@hKDF8
photocopi	bCDEV?
photograph	JM9K>^
photography	aKCE>O
photography ⏎	aKCE>O
physio	Q=^>CV
physiotherapy	^=A<@[
physiotherapy ⏎	a?DABU
piano	[A4?8^
piano lesson	]EEUG@
pick	BFg;CQ
pick a	:h@AN6
pick it	NN_F<?
pick up	H(iF;S
pickle	JP>[BS
pickup	:JOWSN
picture	T;Z:RP
pie	A?JJaO
piec	]YD?GB
piece	^CYDH>
pier	[[A=HB
pies	=GBEQ^
pike	]Q9TB@
pike ⏎	KZFXK?
pillai	CaIGMC
pillay	OSHTM@
pillow	SDIHa@
pin	DKN>WV
pink	_RM7;L
pinnacle	XNMQJ>
piotr	LJ@UKV
pipe	M.VN5b
pipe ⏎	JBZ[I9
piso	N_=U?3
pitch	^TU8L*
pizza	:6?Rf9
pkw	IEDBHc
pl ⏎	>VMHNZ
plac	OS@1i.
plac on	GaIKI?
place	KWE(;g
place !	X>@W9R
place .	QXX/<U
place has	;:FGIh
place in	Ka9;;P
place of	4TA@Q^
place on	a966WQ
place ⏎	;^@AEV
plain	fDIII=
plakette	@d?BA=
plan	^T3Q8P
plan .	RGAEFa
plan :	jD1QFC
plan and	@PI@ZR
plan at	AQK_M<
plan by	DbAEDA
plan carri	[RE9FT
plan discount	W[LKO?
plan for	WM<SAO
plan is	QE>[X2
plan no	DaLHHC
plan on	]OHB=B
plan paid	L>=<Jb
plan renew	V8?RIY
plan will	ZP=VF:
plan year	HER?La
plan £	XaC9>B
plann	"6-^)y
plann for	:5?c9]
plann ⏎	CEJLHa
plant	U[4WO*
plas	eFDJH=
plastic	H?HVU]
plat	ZSB@JR
plate	^POB/C
plate ktr	PGC>K[
platinum	[IG>]A
platinum card	YFG<]F
play	?^:W5M
player	:^>GW9
playhouse	AU=Ua4
plaza	aF*@UO
plaza .	aEF@FO
plazo	S<6a;;
plc	5VZCHY
plc ⏎	6SVFHa
pleas	<DaH>_
pleas to	<DaH>_
please	gG/?7f
please !	XC9AB]
please .	YG-B.]
please accept	:a]:E6
please apply	@lIGI3
please ask	@cHBJD
please be	@RIHLa
please book	=P@CAa
please bring	aS><EI
please by	jDE:E@
please check	KE4KIa
please clear	E]88Aa
please collect	R;F?@a
please come	FOJfS;
please disregard	AG>hI9
please do	?;I]B^
please don't	V@J_;H
please fill	@HLMOd
please hand	_W>BEF
please have	M>HDTZ
please ignore	8AYeK;
please leave	^QA5FS
please let	^J/?D[
please lodge	W;UB@T
please measure	?H^>FP
please move	?FGHKe
please pay	~I%/.&
please put	JDBbH<
please remit	kB8?E=
please reply	>@GKZY
please send	T>PKWI
please settle	hFG=H<
please sign	5E=BFl
please take	CZa>AG
please tear	;GGdLC
please tell	;WGFE]
please visit	N_LPN?
please wear	[JKUK<
please ⏎	?PNMO]
pleasure	5L8UAb
pleasure to	?N=?Hc
pledg	d95Y52
pledge	h;4R58
plenty	V>IFSW
pllc	JCY=JU
pllc ⏎	JCY=JU
plot	WE1T*Y
plot :	CFJ@La
plot b	bW?J><
plot goes	MRH^K:
plot no	J?VLNa
plot that	HGI>L_
ploumazec	QUB7XK
plow	aJHJFA
pls	oE(@2H
plug	:;A^>b
plumb	W^BRE6
plumber	R9;@Gb
plus	TWX1KE
plus r	aHH>RG
plus rien	9L@]CR
plus tard	ZHW"FF
plus vat	aHAGFH
plus £	]FYAE>
plus ⏎	K^??TA
pm	H*)SFv
pm .	J".XQa
pm at	aFHCLF
pm on	IOA&Ih
pm to	a@CB?N
pm ⏎	D?E^Da
pnr	B>C<Hf
pnr :	DCGAJa
po	RZ82Ca
po box	N_=>HV
po ⏎	]JE?JV
pocket	YT=BAV
podrá	<YAa:<
point .	HaDE?=
point ⏎	YPMYN?
pointe	Z?_=B:
polderzeker	C[D<JS
poli	;Z?9GX
police	CY>^IB
policy	Dr?Q5;
policy .	@aUDJJ
policy dd	ZFY>M@
policy expir	;fIMHD
policy for	=hICH<
policy hh	ETJ[O8
policy is	KWG7KY
policy laps	d>JELH
policy no	TXKWF9
policy number	7k;:HK
policy period	8qEFJ1
policy schedule	?kFCI;
policy will	WK=UJM
policy ⏎	IcSLC4
policyholder	JeHEA=
polish	aKBDGM
poll	7A^<Id
poll day	BFJMLa
polytechnic	@QF@Ha
polytechnic ⏎	ASG@HY
pool open	a><XA:
poor	;XY=]:
pop	YOS<6S
pop it	nP:;<4
popcorn	>WC@Z>
por	PXPLP4
por bizum	i@>7@:
por su	S@7UY9
porch	TZ;<HW
port	KM=]]&
portal	F]6@>Y
porter	JaGGY7
portfolio	=ID>Ea
portion	]AQRI8
portion with	iLOLO8
porto	U4A><a
portrait	JB=XVM
portugal	aIJJGC
pos	?UIeHF
pos :	F[M^I=
position	5AABGo
possession	BkDAD=
possession of	FdKEI>
post	8AXTXQ
post .	I5T_<W
post by	SB^BH?
post it	89A[Ac
post office	YWT79M
post on	X>V<GV
post the	?WACTY
post to	?DaCAN
post with	Q^FIG@
post ⏎	NWKWL@
postage	9CZMa8
postal	9CY>Id
poster	J;;M=[
postmark	jF:@E?
postmark by	dM?GJD
pot	MP/ZNP
potato	=ECIWW
pots	UC?8La
pots example	JMM@KY
pottery	H_HY+F
pound	Z;?NaB
pounder	M>VJIR
pour	;E:IaZ
pour la	MT[8S:
pour le	U'IM/_
pour toute	LNA:b3
pour un	MOA:Ea
pour vous	bTJAG;
pourra	Q_CAE=
pourriez	XAC:B]
pouvez	ZHD>ET
power	O>Q[L>
power ⏎	JCDaEK
pp	;FCI_R
pp ⏎	@AHEaN
pq	?>G@Kh
practical	HCDIEa
practice	bY/86G
practis	;lA>A5
practis certificate	EaLFI@
practise	BbLIMB
practitioner	EK@DKa
prairie	EbaH59
pre	3LBSdD
pre select	?CDBd<
preciou	eW8?E5
prefer	ZG?LBX
prei	1E78aX
prei .	<aFGa9
premie	9V<XEL
premier	G=PY[2
premio	<E<DcD
premis	Am6NB?
premium	c_;H43
premium $	aPA?GG
premium :	IWSXK7
premium due	ENXYN?
premium for	[JLSK@
premium is	ZI?WI>
premium notice	g9HDLA
premium of	c<9JBT
premium £	Ph;:><
premium ⏎	@kKIN>
première	?WHDFY
prend	Fh=3;=
prend fin	9j?6<@
prenom	LdLKL:
prepaid	%gH[(D
prepaid card	=Za;>@
prepar	^P;8NU
prepar for	ZFB?JX
prepare	H9Z>XE
prepayment	aD:Z:G
prepayment meter	bDIDIE
pres	S9_<=<
prescription	<^7R3P
prescription ⏎	FbIEIC
presence	:>FEFl
presence of	?AJHKe
present %	GaHJFC
present .	:RCbIH
present :	>LHIKb
present cover	=TJHaA
president	HLCEa>
president day	ICBBa<
pressure	7C;O?g
prestige	AGHDMa
prev	aLBFKF
prevail	AbGMJB
previou	h?L7FW
previou balance	aH?ILF
previou bill	bMMEOE
previou read	fGLGO:
pric	0H9En?
pric .	?aED>[
price	*;5A~@
price $	R7=6Pd
price .	5m;7U)
price :	U3=CRa
price amount	aIKVL9
price disc	KNNcNA
price for	HQ9O]8
price good	8>FBg=
price held	>A=Cd=
price is	5ATfSB
price of	??D3o/
price £	<X]ECH
price €	9;B<Wb
price ⏎	7>?V[U
prima	FaI@ID
primary	R;/S5f
primary school	A><aIV
primary ⏎	N;AQ>^
prime	D6aL9P
prime d'activité	<Ba?AY
prime de	OBVWE@
primer	L=YPII
prince	IBDaD<
prince regent	IBDaD<
principal	V[-H:O
principal $	T]GDM?
principal and	Z[@CE=
pringle	RGCU]8
pringle born	=LHV^>
print	AD<KUb
print and	B7aBJZ
print on	VW?KIH
print ⏎	Z>FGHX
pris	[HT=JE
privacy	HAGFLa
privacy notice	EAIKLa
private	OS?NQL
private and	FbECIC
prix	[CEHX<
priya ⏎	<LESIa
prize	L+m@N3
pro	fV/;G8
probate	VBY6?G
problem	45<YYX
problem at	@:E]BS
proce	XLIVL@
proces	aBR>HF
process	@OV+XV
process .	?@Z:G[
prochain	D6CT<_
produce	?T]LIF
product	.WQN>a
product :	DOC^V=
product recall	>E]BGV
prof	EVC?;a
prof .	EVC?;a
profession	IaLMMC
professional	ZW@=AN
profile	=B=^V@
profit	JDV:ZL
program	>aNTLE
program .	CJKaNB
program ⏎	FaVCA=
programm	:a@6CW
programme	9@CF<g
project	SK=BaO
promis	dU<96J
promise	1]MVVG
promise to	<]JHE[
promoción	8<;@i;
promoción válida	?A?BcB
promotion	3/<Op4
promptly	7D^_HA
proof	DXGJ0a
proof of	/WTR@W
propane	[A=OS?
propane ⏎	YA=QT@
property	JaR?CM
property $	DfLJM@
property :	KLT=IX
property id	@;SdHA
property management	T[A7YE
property partner	aO?TD5
property rate	_MKDO?
property tax	B7aa<-
property ⏎	PM?BKY
propietario	L;5a=V
propietario calle	P>9S@X
proprietor	;eIBEG
propriétaire	>PAUFW
prosecution	T7F=ZY
protea	EG8QQ]
protect	Ga3<QJ
protect .	^LBSB1
protect up	=aBBDW
protection	=cF(PS
protection is	=ZB:C[
protection ⏎	@VIHDW
provid .	PVX[9,
provident	;FZ;ZS
provider	<SUICT
provider .	>TF<F^
province	?TGGI^
provision	aKJJC=
provision sur	Z@EWB=
provisional	AFKKIa
prämie	4^aGID
préfecture	AXE@CR
préfecture de	AXE@CR
prélevé	:F>gG@
prélevée	VDAaH<
prélèvement	n54R;.
prélèvement :	UHIVJ>
prénom	AaF@AK
présentation	APA?b8
prévu	F9f*7S
prévu le	C@h/>?
próxima	VU?S@7
pt	KKN<T[
pt ⏎	NaVOM?
pta	)>5;Vm
pte	WS]8BD
pte ltd	SS]:CI
pty	7QVK[H
pty ltd	7QVK[H
pub	=HHJEc
public	TXGMM?
public .	dT=;?7
public auction	dEFALA
public library	J@Sb@4
publish	[H>ACY
puchong	MOOaOC
puede	eK1C9F
pugh	ZBF@[E
pull	X=>^E<
pump	ZO373Z
pune	PVQN<J
pupil	L29:Xf
pupil :	PBHCJa
purchas	SY-]2B
purchas .	NR=O;V
purchas ⏎	@DJaLK
purchase	NEI7Z^
purchase .	aDa<A5
purchase of	a[7EE7
purpos	@XEQIV
purpos ⏎	I_IVJ?
purse	W>Y>@P
put	RRW8HJ
put $	g?A=GD
put it	S7fN8C
put on	dCZ3H@
put right	BdGL=O
put the	3VPDZP
put you	PM;9=b
put your	9Na>=Y
pvt	T?KBM]
pvt .	EBIJNb
px	<IYZML
pym	]VM@F>
période	T@YOD<
période du	MD[QF?
póliza	Qa8O:3
póliza de	VH<UB?
q	L@V1aS
q :	PASG[>
q ⏎	P8JAW[
qn	?aE?IM
qt	8;HKLl
qt ⏎	;DJIOg
qty	S@ET?Z
qty price	=JGVB[
qty rate	PFK@La
qty u	JLObOC
qty ⏎	_KMaL1
quai	HCFaB?
quai des	HCFaB?
quail	PGBaF?
qualify	=RMQRP
qualify for	DaKWG>
quantity	gEJJL:
quantity ⏎	bJMIO<
quarter	o"ONC,
quarter :	PGBaF@
quarter ⏎	a<4W=R
quarterly ⏎	FXG?VC
quatre	]DD?XC
quayside	a94>Aa
que	YTRU"/
que el	SJ7NEV
que hacer	69aW?;
que su	I[8W?;
queda	M9+k=6
queensland	N?KZUI
queri	P@CaHA
question	BPJS@[
question :	]L>@LU
question ?	DRR_C6
questionnaire	=@FKGf
queu	BeEAE<
qui	9XE_@=
quick	Ij8MJ9
quid	OCUZB;
quiet	LJ9WXL
quiet .	>BBUX[
quiet word	aHJIJA
quimper	LVF@JT
quiroga	;aCZF>
quispe	HBa>ER
quit	VI>V@L
quittance	J@>aCI
quittance .	aHL@LJ
quittance de	;FCeH?
quittung	<A9gD:
quiz	1GCdEY
quot	R@W<Y?
quota	PPDYJ=
quotation	05<5ga
quotation for	8>D@]a
quote	@=R2l?
qureshi	DEHJNa
qx	T=U/<a
qz	TG@WJP
r	e*X_?0
r .	]QQ?+K
r a	V<ECUR
r before	_>O;E<
r by	[?AWG>
r cr	9MEgN?
r for	f5TI@5
r in	TMHaU.
r l	:?_]C9
r on	]XC=B2
r payable	AA]B@S
r r	S8YF:P
r receiv	GFAbJ=
r to	]S?=HK
r will	YGY<HC
r ⏎	i%<bL*
ra	MIV^A3
rabattkarte	DbJFEA
rabi	<a>F<T
race	Q>?a>B
rad	M9WJDX
radiology	V?GULO
raffle	E=N66h
rahman	@NUCL^
rahul	F>RCaK
rahul sharma	F?RCaH
rail	=UHGVY
rail ⏎	BP>>aW
railcard	Bi=88S
rain	G;T@UX
rais	XHBH9Y
raise	W@aCK=
rajesh	^PEBV?
ram	H??KMa
ramp	<>ED?g
ranch	8?]UCQ
ranch partner	:B_@ES
rappel	RQX4:O
rar	MMObN@
rata	PB]6FI
rate	gPd">?
rate $	]@a<F8
rate %	^E4/:_
rate amount	VCJ8Ja
rate and	bJC>MD
rate at	GaHJFC
rate clearance	BKV[J:
rate is	9dAYI;
rate notice	[?W@G=
rate now	GaFEFC
rate of	Db<:SH
rate on	AcFJDF
rate p	@a[CIA
rate €	XDX;CC
rate ⏎	VQN:DX
rather	XHX"BT
rather than	ZQP68M
rattle	BaLMEC
ravensberger	:YT=FW
ravensberger volkskasse	:YT=FW
rawcliffe	g^E"H=
rawcliffe ⏎	Te9"MJ
ray	fNXJ-%
ray :	[AZ@B:
ray ⏎	ZLY:D>
raymond	P[=::R
rd	XL%INX
rd ⏎	X==NPX
re :	CUWe3.
re ⏎	<XD[IJ
reach	R:X?JW
reach its	=YB?FW
reach the	EK1X8c
reach us	s,"J1M
reach you	'<q?Z:
reach your	7=bLTG
read	TO9HF[
read by	a;B>H]
read current	bIMIO>
read date	eKLBN@
read on	X=QVD6
read the	:?@@Uc
read ⏎	aQD>EK
reader	)LOZa=
reader ⏎	4U<XPL
ready	X1._BV
ready .	GF/N0i
ready for	U?Y8BN
ready on	LJ>^G@
ready to	YD7?UT
real	?]5F;a
real estate	R]@UK<
real tree	@JGFEa
really	LLM<[I
rear	DM2_Y>
reason	QP3SSL
reason :	BN@aII
reason for	GGJ@Mb
rebate	50qUC"
rebate ⏎	AHe<I?
rec'd	P?<a8;
recall	_3M-;[
recall :	=;T?Hc
recargo	ZF;UA?
receipt	""E~DI
receipt .	7K9[=]
receipt :	ENIeK<
receipt and	Z@PFFQ
receipt date	>@HcNL
receipt for	87Ld@Q
receipt from	AHAfA@
receipt no	+:QvA/
receipt of	V?GWHK
receipt ⏎	"5"~6U
receiv	I"O}0@
receiv $	^BGZC5
receiv .	Y7X&UU
receiv :	P?C]FM
receiv after	dLA<KH
receiv at	9HXZJJ
receiv by	W83c:F
receiv dec	BJ=aEA
receiv from	%81q?Y
receiv jan	>A:kDG
receiv january	8@Za9[
receiv on	:<KmB4
receiv rs	DE?gM@
receiv thank	iH>HK1
receiv the	aGB?HQ
receiv with	KB8f>4
receiv within	iC?>NA
receiv your	I1H^?[
receiv £	G?a;EV
receiv ⏎	T6[S>G
receive	?IeBVA
receive a	DDGIaG
receive it	QVWHI@
receive your	QK?PWM
receive £	LCaFS8
recepción	L@CVEW
reception	YO15IT
reception .	O@?OVS
recevoir	=P4:aV
recevrez	BDc?B?
recharge	Ke/7PM
rechnung	^""e'1
rechnung vom	D;8i<7
rechnung ⏎	S64_95
rechnungen	>GaFLV
rechnungsbetrag	a=4P:B
rechnungsbetrag €	lD<0>D
rechnungsnummer	a??BCL
recht	^BT5FA
rechtsanwältin	Z>RBJA
rechtsanwältin dr	Z>RBJA
rechtsschutz	?XCWJ:
rechtzeitig	On63A-
recibido	]@:WH>
recibirá	6WW;AY
recibo	F"@n2E
recibo de	B1Oe;L
recipient	8[SE=Q
recipient of	ALa=N]
recital	EGMLIa
reckon	d39TU7
recliner	@GV=[E
recommandée	LaJEI<
recommend	=JI^JR
reconduit	=XB7FY
reconduit automatiquement	EFF>Jb
reconnection	_DG@FQ
record	/]MLJV
record .	:MZ^AI
record at	a@FAKR
record date	<GfBKA
record for	;YHaLC
record number	K@ONOb
record of	<DaEI]
record show	JO9<Ua
record ⏎	Fi5C:C
recover	<7^cA6
recovery	_JZ5F7
red	CV6fGA
redeem	2Y0Ne5
redeem by	5:7Rg>
redirection	IcBSG7
reds	>A@Ef?
reduc	Q=ML_G
reducción	aFFDHG
ree	EJIFFc
ree ⏎	JALELd
ref	Q:=W=_
ref :	HOL4R]
ref ⏎	T7NN@W
refer	bMAQH:
refer to	XUGUK@
reference	<BCCHq
reference .	Pa:]A0
reference :	-5>8Wq
reference k	@=a=KZ
reference ⏎	O;GRM[
referr	?[IFKV
refill	3Q9X;a
reflect in	bNIGK>
reflect the	@O^JKG
refresher	V^D><G
refund	"=~AE9
refund $	<?iIB>
refund .	5_3V;L
refund due	=IZDOa
refund for	BKaJJB
refund is	>ETHM^
refund of	03LaaP
refund or	<RF^DP
refund the	X@a=HF
refund to	;Aj:B=
refund £	BAZ;NV
refund ⏎	7AcPFI
refundable	I@U^W?
refundable .	LAHbM=
refus	T[ANH?
refuse	Y_:R>0
refuse r	ZKFOM=
reg	WPJ[H<
reg :	SUK[H=
reg ⏎	EaGaK9
regard	RNRV>B
regard to	b?KJJF
regard ⏎	8S>ROW
regd .	QaLGM=
regent	IBDaD<
regent hospital	IBDaD<
regional medical	gILGN<
register	5_>>#j
register .	P[HUM;
register addres	I?IaKT
register by	89XG<e
register in	:LFRMa
register office	6TEGGa
register to	EeIBCD
register ⏎	=VPS=R
registrar	9LC@Ff
registration	Oh/MJ<
registration :	X:LCJ[
registration district	J@NNNa
registration expir	=aJYI=
registration mark	IbMMN;
registration officer	LBNLMa
registration renewal	b=DXC8
registration ⏎	<ZCRAS
registry	T1DY7Y
registry ⏎	UN<ZAD
rego	c@CW;8
regret	R7WWCK
regular	AR_XJ4
regular ⏎	PI^LN<
regulator	9_ELCT
rehearsal	Q6=<4h
reid	FDIJHa
reihe	?U?[JI
reimburse	YA]5U9
reimbursement	;Z]AIF
reisverzeker	8a9U>8
reject	SaZKB4
reject the	C]aOB7
reken	P=bT3"
reken .	16lKD6
relai	TBA=Ha
relat to	IEONNa
relation	[BP:DT
relationship :	HaMLND
relay	LMP@Pb
releas	>;Zd7E
releas .	AGZ[I<
releas on	G8XWCM
releas to	OQa;GA
release	J5ZGaE
release the	AHaGNI
relevé	C6SZ9V
relief	2McNPF
relight	G?DKFd
relight your	G?DKFd
remain	aX%R9C
remain $	R]8C@8
remain balance	Y?ATDM
remain in	PaF<GH
remain £	eF@FB<
remainder	fQA?G9
remark	AaGACP
remboursement	7<o/<4
remboursé	:Qa:S9
remedio	7W>SBV
remember	cV:29N
remember the	_[B?>9
remettre	a=B8FU
remi	OFE?ZQ
remind	fW9;A6
remind you	[Z>BH=
reminder	ba-O)E
reminder .	TaC6CL
reminder :	S@A?L^
reminder dated	<J@fID
reminder from	ZXHBK?
reminder notice	aMK@OI
reminder of	V:X;G[
reminder that	8RCfD9
reminder ⏎	ae84<=
remise	=L?>Ee
remit	r60E@:
remit by	lB9=K?
remitt	L:W_>3
remittance	B:j/DP
remittance advice	3Bn6GC
remov	DT8g<+
remov .	5Y@cK<
remov from	O]HQM=
removal	[99<^7
remove	BhH?E<
renault	@UE=HV
rendez	GT>=@Z
rendez vous	GT>=@Z
rendre	F=T,1c
renee	BI]?JY
renew	&~"I"P
renew .	SP:VAJ
renew :	6e>5GT
renew and	YOGXC3
renew at	8kJD>8
renew before	=aKBX=
renew by	M]<8<T
renew for	9^ET6U
renew from	HaIHG?
renew is	BmI>@3
renew it	Be5@?L
renew on	?<6DTf
renew online	8[A>JW
renew principal	?WCGHT
renew soon	Y;CYJ<
renew the	GaMKNC
renew your	?[FaE2
renew ⏎	FdMDC@
renewal	Gi*W-@
renewal .	RaFEI8
renewal :	7hCUD2
renewal date	6ZA8HW
renewal for	BIBa?7
renewal invitation	XHC8>[
renewal is	?[J>FW
renewal notice	KaDRJ/
renewal of	COL=M[
renewal offer	CaMLLC
renewal on	VO@NGO
renewal premium	Dd;OB9
renewal team	FQJ[P;
renewal ⏎	lCE?C4
renouveler	GaK<CC
renouvellement	:_C9CP
renovarla	7dGBIA
renovarlo	9d:8DQ
renovation	RD_<C8
rensburg	OXDVL@
rent	z08N"D
rent $	O<?ZFQ
rent .	SN?<IY
rent :	<[IDMS
rent a	a>Y5C:
rent account	O8PKET
rent book	KJA]F:
rent for	[-7[:I
rent is	mH<.=B
rent of	ZI4a@3
rent receipt	;F=kI4
rent stay	74@@Fo
rent will	@HHBNd
rent £	nR=4;:
rent ⏎	MY??DX
rental	GNMZ4L
rental agreement	>L;aHa
rental ⏎	hBC8F;
rente	J<d3>=
rentenkasse	W@W=GC
rentenkasse mitte	W@W=GC
renter	<f@@YI
reopen	5@:=Yi
reopen on	@IAFW]
rep	XFO:BV
repa	gCD8GC
repa à	aKJELJ
repaid	V:ATEY
repair	AcN"JU
repair .	8QAFYT
repair or	U]ONO?
repay	[2G];G
repayment	s<4EA<
repayment of	m>:<B7
repeat	@TE=RX
replac	jL-51S
replac .	WL?=AZ
replac by	aFG:MR
replac the	S;EVEW
replace	Za>0MD
replacement	aON?.L
replacement $	RXH?FP
replacement cost	d[H?N8
reply	0=M@ca
reply .	;IW7M]
reply by	;>FDZ[
reply to	K@B^AW
reply y	8CEB_a
reply yes	?TGHUT
report	9B=C0x
report and	d>:YG6
report to	=Q>GJa
report ⏎	:2BGGm
representation	CSF_N@
republic	C]E1RR
republic day	;<=@a[
republic of	BaC>@U
republic ⏎	GcW>I9
republique	AQD<EY
request	5)Kq-_
request .	7?QYCZ
request :	[>D^J>
request and	HEHaM@
request for	67KSCj
request of	J@IENa
request the	=E@ZGa
request to	N:5g:R
request your	U><_IF
requir	:VVYOD
requir .	/<XZaN
requir :	F]XKM?
requir to	VM<YGK
resale	=[CG[G
rescue	OQ8b<A
rescue ⏎	A[AaC6
reserv	a8<;QP
reserv for	a<GGW>
reservation	a:Y5@T
reserve	?64JeY
reserve fund	QI=RJX
reserve your	@GFGb@
residence	8U@<C]
residence ⏎	GCLJMa
resident	=f??;X
resident :	JaAZD3
resident of	>5<>Fm
resident permit	9dUC=:
resident since	MbNNN<
resident ⏎	9WWDHV
residential	EXGL>Y
residential home	>EK^MR
residential lease	CbNKL@
residential tenancy	@XEGKV
resignation	?8BhB<
resolv	[HBYH9
resort	<@FEaT
respect sir	?YTTK?
respond	ABCBbB
respondent	H=a<8Z
responsibility	RE<8Fd
rest	mCCBAE
rest by	fH@FGA
restaurant ⏎	FL[RK@
restbetrag	ZD4Y7@
reste	Pa*W/E
reste dû	TC5ZD=
reste à	T==YB<
reste €	aTA9E<
restrict	cDGFJC
restriction	9CIIBi
result	:KK<Ap
result of	EFJJMb
result will	9;ADDj
result ⏎	<OaVKD
retail park	aAIIPD
retailer	B?GCaX
retainer	f?;NB8
retard	ZDS<BP
retest	LQCC<Z
retir teacher	]R?GT<
retirement	,RI3@p
return	AIXB=d
return $	cL?IGD
return .	LIMK3^
return :	VCB@KW
return by	STKO=L
return for	CDF]@V
return it	B7_UEU
return of	6BV?He
return on	@EaHKP
return receiv	=KaHKG
return submitt	SEW>LK
return the	<IY7OY
return this	a8@DaL
return to	4UWQ[D
return your	FA=ZKX
return ⏎	2dJ99S
returnable	KLMeMD
rev	G=BW@a
revenu	3>W8Ae
revenue	S5[JRL
revenue custom	RKH8J[
revenue service	RCU?LS
revenue ⏎	MVVVD<
revers	:?bWEB
review	?KOF4g
review .	VFT?MR
review in	LD@@Ka
review of	VYRFM;
review your	HMXXK4
review ⏎	9IWYGN
revis	ODY=JV
revok	>AB<Hh
revoke	>AJHKe
reye	gS;<@<
reye ⏎	^P>AAL
reçu	>+=q1N
reçue	6N@gC9
rhiannon	9]W<GJ
rhône	AEX:IX
rice	=CMbCX
ride	:]T;[3
ridge	X36Z>J
ridgefield	F^K;MV
ridgeway	Y=FHOP
rien	+a8d9E
rien à	37@gDO
riesl	NOCaF>
right	OZQ)*Y
right .	HV8NBV
right away	^KFDJ?
right to	Wa;9@P
ring	CU7"]c
ring .	7PaHFV
ring before	Ma8CT7
ring by	BIDGa@
ring road	@;IEa[
ring the	KY>B9W
ring to	><EGEf
ring us	YTG75R
ring you	R<<AaX
rink	QBD?D_
rise	SSL9Y>
rise ⏎	<bDGFP
risk	aMA@GJ
rit	C?GPE^
river	EI5Q>_
rivera	?FMZN_
rivera ⏎	?FMZN_
riverside	=SFWFR
rm	8JAvJA
rm tax	KNNfN?
rm ⏎	9LArJB
rmo	KLNcK>
rmo ⏎	NOOaLD
rn	=aS]A?
rn ⏎	JaGYG:
road	EY%KJa
road tax	<ZG]H<
roadside rescue	EbFPF<
rohan	BIa>JB
rois	J?>7XY
roll no	Y:HFMW
roll on	?TKBJY
roll over	-ZX]R2
roll ⏎	TYHLR?
roman	6BDC[[
ron	BCSaWB
rond	EIaQ9D
roof	C3G>a]
roof .	h@E::E
roof ⏎	;RUP[6
rooftop	aW8DW:
room	QS;@JV
room .	La@CAJ
room :	OGE4Nd
room charg	?JMAOc
room from	ZBGIT;
room is	I^?EIG
room ⏎	CJ4bFI
rope	PM@WER
rope walk	SQ@ZHC
rosa	[<@PIW
rosalind	8f[R>4
rosalinda	>cG?BJ
rosalinda d	FgJJF7
roscarra	WVOEI:
roscarra county	^?VFJ?
roscommon	XCA@XR
rose	X45>aN
roster	@QCBB]
rota	4@:R9i
rotten	@AYBH[
rotterdam	?@IIbB
round	QYOVM8
round .	CNM[a=
round adj	JMNbN?
round adjustment	IKNlN9
route	Q571[b
route :	;=F@_V
route ⏎	EEGCIa
router	J>D_?S
rover	<K_[B7
row	Ha0a6D
row f	aPCT>5
row k	5SDaAK
row whitby	D[LVK?
rowan	Fb:;9U
rowe	?b@HIN
roy	bKHFMF
royal	J[7]=C
royalty	9Jg@C>
royalty statement	9Jg@C>
rp ⏎	GBF?Jc
rr	9B?T>b
rs	|/Y;I"
rs .	p=T@C3
rs for	aFE@HD
rs ⏎	h:W:D2
rsp	OOP@Pa
rt	U<XVAK
rue	730POo
rue des	=8;IUg
rufen	=d?DG?
rufen sie	=d?DG?
rufu	[VBC=O
rugby	6PGXYK
rui	_A=VH9
ruiz	aSE?GF
rule	jX,G1B
rule .	YW@UF8
run	T@R0Ba
run of	=Je>IA
run out	IEZ8@]
rundfunk	aC9YC;
rundfunk ⏎	aC9YC;
runn	,^WFLT
runner	PBV?PT
runs	At*O?A
runs from	Z7:a6W
runs out	&~0/E+
runs to	CH2W[O
runs until	5XAXBR
rupe	6PM]IO
rupe twenty	EXK^M>
rupert	XSWCD;
rush	YP@@=W
ruth	<IPVSQ
rx ⏎	BDMLIa
ry	K^NWN=
räumungsverkauf	@?ACd;
règlement	m79C=>
réception	S@BaI9
régie	_C8QE<
régie des	WH<UHA
régler	i.0VJ)
régler avant	f><N;8
réglez	LU>0]>
réglé	8<LcT2
réglée	L<<aC:
régulariser	jCD8G9
république	>XEFFZ
république française	>XEFFZ
résidence	BXTQ@?
résidence secondaire	J[<TCD
résiliation	>5>b@S
résilié	_6:[>8
résilié .	g>@6AD
s	FHNR:]
s $	^IZV%+
s .	EHNM<a
s a	M7:LT^
s d	SLF[K<
s l	5DZ<ZT
s p	W69YDF
s r	C@aVLE
s'élève	^D>TD<
s'élève à	^D>TD<
sa	CPIcCH
sa ⏎	Y?OKMN
sacco	g>N3<<
sad	NN@YFK
sad but	XPF@GT
safe	3PRa8L
safe .	G4Q]CV
safe travel	>QEaJ=
safely	>?_AEZ
safety	;o0-DL
safety check	H<C>He
safety record	9mB>D6
sage	QGW<JR
sahyadri	:QZOAO
sahyadri bank	?Y[>D@
sahyadri co	>EQXJS
sai	aKJIM<
said	t:@L"3
said .	T;R[>3
said no	bNDBJ>
said you'd	UXDR=;
sail	IV2D[L
saint	a8.E5[
saint aubrac	aWF@I>
saisie	Z:HTCF
sal	AaK?FT
sala	@[HPKJ
salari	9CTCI[
salary	5*q:6Z
salary is	BBbAII
salary on	O;_NH5
salary ⏎	9@V>Fb
saldo	[*SI2N
saldrá	9:9aB_
sale	A+aAv5
sale .	YSV67I
sale and	Z[F@K@
sale deed	BCHILa
sale inclusive	KMNaNB
sale of	NGZ>AT
sale ⏎	H99P^L
salina	EDF8Me
salt	<TN<T[
saltmarsh	^OAB@N
salud	@KFEFa
salud las	@NFEG]
saludo	/S_Q@B
same	MLAE7f
same .	<;UNGa
same account	X<Z3IU
same as	QcAPE6
same date	AeE>K8
same day	aY=SA:
same term	IBLLNa
sampl	F>TDI_
sample	?Z?6SR
sample ⏎	<aD<?O
san	P=2/=n
san francisco	BFFHLc
sanction	?W]AKJ
sander	P9Q5>b
sandhu	>_YFI;
sandy	YY8SH;
sane	MMOhO9
sanjay	8I[=>a
sankt	aaI/93
sanne	8P8I>^
sans	TT+GUE
sans frai	M<A@L]
santé n	>ZIDLR
sanz	<R[8KU
saoirse	YG=YPA
saoirse ⏎	Y;@@UO
sars	cF=EML
sas	[MOUN@
sat	KCEM?_
sat april	Z:?[G:
sat dec	U?AZAK
sat feb	M<Z><U
sat jan	S5U.G^
sat january	<DW>YQ
sate	HAMLLa
satisfaction	=I>dID
satisfi	NSC^I=
satisfy	BcLBMB
saturday	F%MDaa
saturday december	b;L<7M
saturday february	7ACBTa
saturday january	A9N3Na
saturday march	NP?@d:
sauf	eTD6C9
sauf erreur	j>F9F>
save	;:->|1
save $	>BGIaH
save %	?;B>j6
save a	M>EMc<
save £	VAEPW?
saved	/L[QQL
saved card	>JR[J>
saved you	@_FFY?
saver	.[F27g
saving .	YM@ZL@
saving bank	UWQ=@L
saving on	D>P@_A
saving ⏎	8aMBJT
saw	>Z?VJN
say	BaZ3HJ
say so	2Y^C=U
say that	;aVRBG
say yes	GBIMaC
saying	C@<hC<
says	ZARB%Z
says .	?MFFJ]
sc	>EYMB[
sc ⏎	>E]GMR
scadenza	VJ6QBL
scaffold	1B><Ve
scale	GOV]G<
scan	GCS*Md
schade	5Q:_AH
schade dass	;U=aC3
schaden	N8e8H<
schaden nr	N8e8H<
schedul	I9Hd;N
schedul for	H:SW<V
schedule	RYN94P
schedule :	YE<?KV
schedule ⏎	aXJ7C:
scheme ⏎	EF_N6K
schicken	<8?9Fj
schlussrechnung	N<WXA>
scholarship	:QZ[JC
schon	J8Z:ST
school	P%EPU]
school :	:@IYKa
school clos	=GIHKd
school office	_=8Z>G
school photography	aGCE=Q
school ⏎	_1BY6N
schreinerei	O@/^5T
schriftlich	=SXA@T
schrijven	M47l>.
schule	LV==IV
schutz	;gB<A;
scienc	aHIFHC
science	UE97;b
scolaire	b?DLAE
scolaire ⏎	bDG?HR
scor	NT2@Ba
score	AFDCJe
scout	^9@R<N
scout ⏎	aDGEAH
scratch	[PRR31
scrutineer	==BHGg
scrutineer by	==BHGg
sdn	FJLgKG
sdn bhd	FJLdKI
se	2LSV#a
se cargará	V9;WB?
se terminant	>E>cFA
sea	@@5ZYP
sea view	7<@VJ[
seal	D4JYAa
search	J8?;Za
season	F_&RV<
season .	ZD;^N/
season are	FaGDDC
season on	7PC]AP
season park	TTEUC:
season ticket	6iEN1D
season ⏎	RUBP;U
seat	aC3PTC
seat .	aFX<E9
seat and	ZKBU@A
seat for	eC=J@B
seat ⏎	5Q?KVY
sech	@AEVK[
second	u.W%F@
second half	g9TI4*
second part	P@a9CP
second payment	kJ8<J:
second year	<_QEEJ
secondaire	J]<SC@
secondary	X;:K9W
secondary examination	T:>><Z
secret	@A?IaQ
secret .	@C?HcH
secretary	]a0*8Q
secretary of	DaIKJB
section	aE9R6T
section ⏎	aA0S2O
secur	e?DDI?
secure	ICFAf;
security	/aWOTD
security deposit	;aX]<9
security devic	DSJZJ@
security ⏎	?Q@=Bc
sede	I9<aCQ
see a	HaJHH@
see him	YEF?J]
see it	RFhD8(
see that	dFGBJ@
see the	WKN1^A
see this	^CT=D>
see us	KZDYB=
see you	?P<fKF
see your	Pe>@BC
seed	99WOTY
seeing	?aIHKI
seen	7DKBVd
seen on	MQ=<Ga
sees	<b@aBB
segundo	g4-/RS
seguro	>Z,SYG
seguro la	RVASB<
sehr	HOPV:L
sehr geehrte	6LZQES
sehr geehrter	]O?V4D
sein	h]?-4*
sein .	eYD18,
seine	DcF?L=
seine gültigkeit	DcF?L=
seit	MHRU8R
seit dem	8BYXIO
seksyen	LNNaOB
selangor	GKLaLK
selangor ⏎	HKLbMG
selbst	QC4-Pd
selbst .	JK<9S[
selbstbeteiligung	N9_7IM
selbstverständlich	AaGRF<
select	F099oI
select for	=B?Cf=
self	[<CJJV
self assessment	XIL?FT
self storage	aA@ODG
sell	6]>;bM
sell .	OaGHF@
sell it	QOIGZ;
sell the	=a?TGL
sell you	>aXDB;
seller	,JeL2W
sem	dEEPH:
semester	cO5@BI
semesterbeitrag	^BU8AC
send an	CAIdK?
send anyth	bL@LLF
send back	<5XaDU
send by	J<T?VT
send her	aWCID<
send in	@:?d>R
send it	IFT:TP
send the	GT2GcP
send us	cE<I8R
send you	38e0a[
send your	IOW>OT
sender	Q84;^V
sender .	a=7CUQ
sendung	J<?>aU
senior	Aa?5PW
sennestadt	J??Z=X
sense	W_JJI;
sent	Q0RU8Z
sent back	aXCGI?
sent by	;FhDIB
sent it	FTT]D8
sent to	C:UU<Z
sentinel	JCXZD;
sep	Rc?C7?
sepa	X::S?N
sepa mandat	[=;UA:
separately	MK[>IQ
sept	DMEQ9^
september	EQL36j
september .	>SaD6S
september to	S>GIVV
september ⏎	JU+CH_
ser	8QF?Fc
sera	T1WKNT
sera prélevée	[GEWK>
sera reconduit	AMD=H_
sera résilié	d;<Q@;
serangoon	9KV=<b
serial	Jj=60C
serial ⏎	D^C?<S
seront	CLW-ST
seront suspendu	Y<?>a>
serv	HM6@H]
serv .	H:<O@g
serv by	HYL_K>
serv on	aIGFMA
serve	ADKILf
server	D@ITF^
servic	<^EA7f
servic .	aGHXL?
servic ⏎	:_XE8P
service	O^B><[
service $	bPNKO:
service .	XA;NUP
service :	FX8NTR
service addres	iJL@O=
service charg	dIJ>N@
service charge	h56RDD
service conservancy	GHFaL=
service date	WQSXM6
service des	B_a=C6
service due	:gE7EE
service from	QJFXL<
service on	O:T49c
service period	aMOLO?
service plan	H@IGLb
service will	IHEcK9
service ⏎	P8WDHY
servicio	=USUBL
será	6X[:BM
será el	6X[:BM
ses	K?BFUZ
session	jJD:*Q
session £	dDGDCG
session ⏎	dEIBBD
set	X/*P]^
set aside	7H[YJV
set the	J?<ZFW
set to	@[@;CY
set up	h;,QJO
set ⏎	>F@@aZ
sets	O?_?Q>
settl	M:LpD%
settl .	E@=hE:
settl before	jFA6GC
settl by	g=?BJ@
settl ⏎	?FQZFK
settle	~)81K=
settle by	X@BYF>
settle up	n:@=<<
settlement	a@a6K5
settlement administrator	RG[8G>
settlement date	^GM=@C
settlement ⏎	<Xa9HK
seven	FRQ1QZ
severn	L9<^DZ
severn vale	MACaGH
sewer	gN@=B;
sewer $	bGCCGE
sewerage	aBAUJ;
sex	9aC=BV
sex :	@QIDGY
sex sexe	IfKIK;
sexe	GeJCJA
señora	VaW7=3
sf	ZCD>ET
sgd	]6LZ6:
sgd ⏎	R>@aBH
sgst	QEH>L]
sgst %	QEH>L]
shah alam	JLLbME
shaker	ADDBd<
shall	Uaa:49
shall be	CLi=?M
shall i	S]AKH=
shall pay	]L:EHR
shall we	RaJHH?
shane	A<]>FZ
shanice	_ZA@J>
shannon	=BUMIY
shannon western	>DWOIU
shanti	Y=FRJP
shanti kunj	aC@HLN
shar	I;p"KA
shar servic	>^VDF:
shar ⏎	ADaBYA
sharda	W?:^F>
sharda girl	W?:^F>
share	a2k41"
share $	jE9@L;
share of	[@XAB-
share ⏎	STa9E9
shareholder	?B^FNZ
sharma	<6PA[a
sharp	Z?ECFT
shaw	>TU:Ca
shaz	^KS?=>
she	HW-QKX
she has	?ZEJJ]
she is	<d?=EP
she will	DKK?L^
she'd	ZUHHE@
she'll	FE6c:L
she'll be	aWFAI@
she's	YW7V=;
shed	6dQ^9@
shed and	:fGAFL
sheet	A=@H.q
sheet :	8<?X>b
sheet ⏎	<DM8Fe
sheila	EPL=K]
shelf	CS=d=:
shell	LXN^O=
shield	=PE_LE
shieldfox	DME;Fa
ship	PSQLW<
ship to	bGI=JM
shipp	FPa1W=
shire	]CXGS.
shire council	WH]HO:
shire of	^:W9BA
shirt	[C5^@1
shoe	C0XFSa
shop	PfJCZ#
shop .	WR;:^9
shop by	Mb=E@;
shop for	cCEGD@
shop with	T^KFH=
shop ⏎	;WP^K=
shopp	JYSRO@
shopp with	CX[KH?
shopper	NTW9OH
short	D@XF8a
short .	ZP;?AS
short sleev	<>HGBf
shortfall	e@<DHE
shorthold	AaKJMC
shorthold tenancy	AaKJMC
shot	8bB;>R
should	9;l-Ac
should arrive	@JcEM?
should be	75fJ0]
should have	a2L09R
should reach	JAU<E]
should see	9Ii?I9
should show	EJaBGE
should the	AV]FI=
should we	8]KB;]
should you	aNLAX2
shoulder	aPDCI?
shout	CZ<Q8Z
shout .	>BDVF_
show	:NQGaN
show .	MEWZH>
show a	HYBLZ>
show in	cH@>GO
show it	?aCXH<
show no	hGH<E?
show on	Q2p,80
show the	<@IVMe
show this	:==Bi=
show up	8McU=9
show you	K<;Wa;
show your	8V7TNU
show ⏎	OTMZN=
shower	JTUGV?
shown	UI=aBC
showroom	=ZFJ]A
shut	QKMG'Z
shut at	Y<[9AJ
shut from	=E@VD_
shut to	?OHAHa
si	Lg#;BQ
si no	LU=4=Z
si paga	h@<>GA
si vous	KcA7AG
sibl	cJE>HB
sich	W[/F,U
sich bitte	R7B>Ea
sich eine	_?T:I:
sich nicht	CfEED7
sich um	?jG8H?
sick	<SPBL]
sick pay	BV@GL^
siddiqui	IaKKNG
side	@=G7Mm
side .	AIG@Ld
sido	8@YV[9
sie am	bTN6:6
sie bei	^R9PG;
sie bis	0.a.aa
sie bitte	C]]2BF
sie den	kL0&8Q
sie die	J_07[I
sie erhalten	<<b?V<
sie es	_aA5B6
sie haben	3WV4c5
sie ihn	RcDAG7
sie ihre	9>8<^]
sie mir	b@;>IP
sie mit	>QAA^M
sie monatlich	<FeBI?
sie müssen	<<W[JY
sie nicht	4[>aAF
sie rechtzeitig	DaHGH>
sie sich	MW75=Z
sie spätesten	lC/GID
sie uns	UIM1AZ
sie €	aSK<>A
sig	S=YRC;
sig ra	S=YRC8
sign	0G4;Wy
sign .	MS6L?a
sign and	L>@D?f
sign before	?>E=Jb
sign by	"RQ5Wf
sign for	PDY:AU
sign in	>WDUEU
sign of	D;GDKe
sign on	Z5NOOM
sign the	HaJ5DT
sign up	>J=9r,
signature	OP3MGZ
signature .	R3>KDf
signature :	7RMINa
signor	:Q@:B_
silk	@UGK[C
silver	HLQ0Oa
silver ⏎	CQ@AaJ
sim	0i7Da)
simon	Mi3<4R
simon rawcliffe	A_?<EW
simple	Z=D@ZP
simply	:I6JGh
sin	]LO:X/
since	L[@37b
since january	@8@CFj
since last	;TDXHX
since march	>aIJJM
since november	MW=B?U
since september	D:HHLd
since then	MG_IK<
since you	Y]GX9&
since your	G;SCZ]
since ⏎	8>@>>o
sincerely	OJD>Dc
sincerely ⏎	-HOKHi
sind noch	Y;A=Fa
sing	O<CAV[
singapore	9@J8Ol
singapore ⏎	:;Q@Af
singapur	bFE?DA
singer	a>A>;T
singh	@PFBJc
single	QO1]=K
single person	QEFZI?
sink	nA;:G@
sink fund	hD@<J=
siobhan	O?[3EZ
sir	RdEGY)
sir ⏎	CaRRF@
sister	JKYU>I
sister ⏎	PG@YGO
sit	aI?UL2
site	8^A;KZ
siti	?WXBIS
sitt	[U.AW>
situation	bFJFL>
six	GVW9WH
six .	]7[>Q=
six month	,[a3QO
six monthly	=9HDIh
six week	O]ADZ4
sixty	R8N]FK
ski	aQ96T=
skill	?ZFFa>
skip	aB5QT2
skipp	O@LHO]
skoda	IbNAN@
skonto	fB?A>D
sl	?aHJIL
slat	KK@H[K
slate	]DH=YF
sleep	EH3FcR
sleev	<>HGBf
slide	cFEE<L
sligo	XUAAX@
slip below	I]G=GU
slip in	@XAA_>
slip ⏎	<NWAWP
slipp	dS:8;G
slot	DF10Kk
slot .	F?@FS_
slx	NaIDGA
slx b	NaIDGA
small busines	LYY<SA
small claim	BFbFBG
smart	b@A<FT
smell	Q]LFH>
smile	_=?4<^
smith	CWJ?L]
smith ⏎	FUN=L^
smok	:@BCZ]
smoke	;HCAGc
smoke alarm	<;CAGg
sms	?B;]N[
smt	I7J5Al
smt .	L9M7Bg
sn	<?IIKf
snap	_PDBT<
snip	SZE<X7
snow	I?OSST
so	_TYK/?
so .	WYSDA5
so a	?H@eK<
so before	_?BCBT
so by	H;aA@R
so can	n<><@>
so could	eJG>FD
so do	NXCTR?
so don't	aA=<ES
so far	h9<<AM
so give	=aUHG>
so i	UPZ8Q2
so i'm	>MZ[GA
so if	X_GHE:
so is	OWaC><
so it	TRRL>H
so it's	MRUVC:
so jan	V?<[E>
so let's	_SHF>?
so look	?IbALF
so no	44WL=e
so noth	EVB=FV
so part	THWDK8
so please	dY,N55
so send	XF<CZB
so someone	@PJKLa
so sorry	;AbPH<
so that	_RO"6P
so that's	oI48A6
so the	=XWO<R
so there	7Q];>a
so there's	?84W7g
so this	RW:Y:5
so we	DTV+MU
so we'll	LB[SL?
so we're	CCKbD=
so we've	RHL<_:
so you	>a.Y0Z
so you'll	X_E>I9
so you're	:?^VHH
so your	GNLM7a
so £	a>@=CT
so ⏎	aMM:@S
social	M@e)HR
social insurance	CJEHNa
social security	A<X=Aa
society	A[A]=K
society ltd	ZENSM@
society ⏎	>UHYBQ
sock	C87S>c
soe	KLNiN9
sofa	P0PBCa
sofa .	=CKIS_
sofern	JEC?Fa
soft	KMC_H>
sohn	XBSMB@
sohn ⏎	XBSMB@
soin	9Ch<A<
soit	o4M+7L
soit €	bAV<D<
sokolova	Y@F@H[
sola	c9;<JT
sola health	b9;=LV
solar	20QZg0
solar ⏎	8>LbS:
sold	*1oQSS
sold .	,Pe7FT
sold are	ILMjM@
sold at	VCZ?F?
sold the	9K]VP;
sold ⏎	XBXMN?
solde	KGXO:N
solicitor	fPE67C
solicitor ⏎	[?LADU
solidarity	;4Ta;Y
sollte	i=>7H:
solo	Ua>N?9
solène	7UCZFS
some	;cIM8Q
somebody else	aP;B?L
somebody over	EDAEDd
someone	BP1-7k
someone else	F_>@CP
someth	+cOHLT
somewhere	:JAhH=
somewhere safe	>NEbLA
somit	McS7?4
somme	^1+d7%
somme de	9B@fF=
somme à	dJH;J@
son	KRP>BX
son .	=;cLBG
son bhd	LLMqO1
son terme	DdG@E;
sonntag	>8>AaX
sonntag .	@;AEZY
sons	]V4WK3
sonst	4]16_I
sont	3A@eYA
soon	GW7_M:
soon .	KaBZ?,
soon ⏎	BKCaL<
sooner	a29C]M
sorgen	YB>DEU
sorgen sie	YB>DEU
sorry	78l^2K
sorry !	:IV]U;
sorry .	XYS7:B
sorry about	@@cL?L
sorry again	NC^AI?
sorry for	58RTA_
sorry to	3NY]7C
sorry we	f;;:CS
sort	eALI/I
sort it	m<>:D7
souhaitez	?dJGL<
souhaitez pas	?dJGL<
sound	aDEHLK
soup	7<=T>c
source	HCSDMa
sous	_R@>FF
south african	TEX?MI
south ⏎	@?KZHa
soy	c>@@AH
sp	:ZIFR[
spa	3e3@QF
spa ⏎	;a@@RN
space	LdD@P;
spain	J<JEIb
spain ⏎	J<JEIb
spanish	;XB9a;
sparbank	:[C?Ea
spare	4<?YRa
spark	8V]R@M
sparkle	BA:_W<
speak	Oc>=Y/
speak to	VYB@V9
spec	TM[<C=
special	P,6JgK
special assessment	b@:?BU
special levy	YD@aG7
specialist	>BQ@Gb
specimen	BYI@GT
spectacle	GZ@[CC
speed	a?CRME
spell	7TGD;g
spend	%VQ1dN
spend $	;<@@cT
spend it	0Ya:9O
spend £	DCCHc=
spend €	@>IKc?
spent	KhV:8.
split	a;Y;A9
split .	EBaHKE
sponsor	aG=^@-
sport	GX5Pa@
sporten	<Z<[C7
spot	R[;HFN
spot .	PJBYS=
spott	@V_AIA
spray	TS@CBV
spread	n/,HT2
spread it	j=>EG?
spread the	KE@ZZ=
spring	TD9Od@
spring .	CaMDY=
spring number	EXG@XC
spring term	V;7a7F
spätesten	]Z["4.
spätesten .	RZa1B/
spätesten am	UVW4A.
spätesten zum	aED@GA
sq	=JGVJa
squad	]:D[C5
squad fees	O=FaI=
squar	F@;fM9
square	UL:dD2
square ⏎	RKLYK=
sr	I6YZIG
sr %	LNNcNA
sr .	Q0b<BO
sr :	JNO?Od
sra	RN8U=O
sra .	RN8U=O
sri	RN@VML
sri lakshmi	_DCET@
ss	>PJ[ER
ss a	K@NaJZ
ssn	;Ob=GI
ssn ⏎	?=aBIJ
st	YB7HBa
st .	RF7TAS
st february	A5WW6W
st half	aHGBI@
st installment	aKGFIA
st march	<cIAY5
st ⏎	NS>GRU
staan	^<@:CZ
staat	X=]1+N
staat klaar	<R=AH_
staat op	<>WWFS
staat uiterlijk	9@f=HB
staat und	ZBUDC;
stack	I=HDEd
stadt	TH3O3a
stadtbücherei	K=6B:e
stadtbücherei wangenfeld	PLF?HY
stadtwerke	Z4=[?O
staff	/a]C/P
staff ⏎	;Ta<AH
stage	b64OMG
stair	-KG1<o
stairlift	GZEAZ<
stall	M=6W^C
stamp .	A?X[W4
stamp duty	UB<8W[
stamp on	RdG@;A
stand	RXA]2=
stand .	G@FUG]
stand at	@AWXFN
stand order	T;<X@T
standard	-pNF=J
standard rate	;iQ>@M
standard time	HaJKLB
stanley	X>GBGa
star	SI>XY6
start	0I?IUi
start .	YWB:ER
start :	.HQN8b
start again	P>=J@c
start at	5WDZPO
start date	4V>3Id
start february	KP@HE]
start jan	;fD=HB
start january	R9SM9T
start march	La;d93
start of	EaHJMC
start on	T<JK+d
start your	7H[Dd4
start ⏎	=UIGHY
starter	UaIOM=
stat ⏎	SaKJL?
state	O]M:<U
state .	DaMGMG
state bank	ZU;6GT
state board	SC=>;Y
state pension	?EaELQ
statement	R&RK0k
statement and	aA?ELQ
statement as	8EPKKa
statement balance	AI@cLV
statement date	^3P<CX
statement for	K;U@C^
statement is	HKf:NG
statement of	LL:B<f
statement period	N?:5Hf
statement to	:G;@If
statement will	=B;RBg
statement ⏎	T/S";q
station	;d/TEN
station parade	FNCE?^
stationnement	LSBW;K
statistic	CAEH?c
statt	?-SQ_L
statt .	69VKXU
statt euro	S>HYIL
statu	=;LaZS
statu :	*DRa^H
statu ⏎	RT?VG;
stavro	VS>79[
stay	9j?@<[
stay .	<jK?J7
stay as	7@XDCb
stay at	26U5Il
stay in	8aPEWC
stay on	3c8d6@
stay protect	aAFUE8
stay the	E:GTCb
stay until	G>EHaR
stay where	;:A?Ei
stay with	Ja=/;W
std	YEGWH@
steel	J=bS?<
steel pipe	JBZ[I9
steht	8S_BIC
steht ihnen	8S_BIC
steigt	QYBWB7
steigt ihr	VZGEK:
stellen	7VCD@[
stellen sie	BaHJG=
step	_5EHNQ
step .	YPCZN?
steuer	>;7X9a
steueramt	]=T=@>
steve	]EYCB@
stick	U=64VW
sticker	Ri6N9%
still	Ya(JH=
still be	CC@a=M
still come	BOCbE:
still got	NZFB9T
still have	WY?TD5
still haven't	JVF=KW
still in	YY=9>G
still need	<W>9Cg
still open	cXC?C7
still right	FQJ[P;
still to	[>=OW;
still unpaid	m;E6><
still want	<]MHHQ
still your	8AW^DR
still ⏎	bHCD@C
stitch	S:>SBV
stock	DVM?YJ
stok	EEDJNa
stone	GaBYD<
stonebridge	;a^IND
stop	Gj"YV5
stop .	8Y@T]?
stop at	S^AT:1
stop being	EbJEK>
stop by	d@FAAC
stop on	?s%*RB
stop that	V]F@F<
stop to	TOE=]:
stop using	?<Q@Ec
stop work	]XAF<A
stop your	R?Db:8
stopp	S^6F6M
stopp .	@_HTL@
stopp the	V6ARAV
stopp ⏎	CaJML@
stor	9WQWV@
stor ⏎	@ZGUS@
storage	kQ%BJ8
storage unit	OV>ZG<
store	J9,[[Q
store .	YIJ[J<
storey	GCJLJa
storm	Z;Z7IL
storniert	/:=pD5
storniert .	>AEeK=
story	O@_BD>
stove	9S@@Bd
straight	BNYZQ;
straight away	MZRAU4
straight to	=CfCH?
strait	Sa@<GU
strait bank	FaA?IX
strand	>SI6U_
strand utr	MNP?MW
strata	]B9WA4
strata plan	RC@_D8
streak	:jE9C;
stream	;EECaW
street	;?*"cx
street !	=IEFbA
street .	22:BRq
street addres	T8IGLe
street invoice	aMMGO?
street on	@CCK]P
street ⏎	O^E4HQ
streichen	aGCHEF
strictly	HH;USY
strike	=E[Q=^
string	SMT?=T
strip	69@FcR
strip and	>@EAZY
strokestown	^@@?GV
strokestown ⏎	^@@?GV
strom	dHDAM@
struck	b<B<DS
struck off	c@JDFD
struggl	]?EFUD
struggl ?	dBFFGB
stub	TCQ6CW
student	NKV@LL
student award	U<JZJL
student finance	Y?QBHO
student loan	:BF;Dg
student ⏎	ZCU8JD
studi	]>IAGU
studierendensekretariat	^BU8AC
studierendensekretariat ⏎	^BU8AC
studio	US-^N(
study	6^;;A]
study permit	HdHLM=
stump	bGIEGD
style	IOJWS?
su	JW[QH5
su cuenta	C6XaD<
su póliza	Q:B^HF
su tarjeta	T[?:FM
sua	TO9V>D
sub	7^QPDT
sub :	=_[?K=
sub total	:[IPLY
subject :	BKN_P:
submission	AL]?CT
submit	?WTDZI
submitt	NGI,;a
subs	n)-T'@
subs are	iAF??8
subscrib	^C;KIW
subscriber	W]9Q7?
subscription	[R"a@<
subscription .	6V8b<G
subscription £	V;D?FZ
subscription ⏎	@aG4GQ
subsidy	:>ElC6
subtotal	f;ENEG
subtotal $	hDKMJ3
subtotal ⏎	dCG@HI
succeed	:a?bG=
successful	@:Sg8F
sue	PRGSY?
sufficient	VE9aF>
sufficient balance	TA9]F@
suit	S++V1]
suite	R:UTCK
suite à	T:a<D=
sum	hIIOF%
sum assur	;Z@UHQ
sum insur	?jGAL8
sum is	bBS=C>
sum of	Z46_Z;
sum to	_BMDG>
summary	2H?ZJe
summary amount	IMNeN>
summary for	9G9@Ij
summary ⏎	<MIEIe
summe	a@S<=A
summer	QU"YU?
summer .	HQ:]LD
summer school	J=A?ZU
summer term	REGaH6
summit	=I:cRN
summon	Q13QRa
summon to	W@D:WP
summon ⏎	<>CKCj
sums	F<VWAV
sun	=&NA_b
sun feb	?:BC>j
sun jan	M8X4M]
sunday	]-.V]G
sunday .	@GIJaS
sunday december	[E>XB=
sunday january	G-Q9U[
sunday morning	aKIAMD
sunil	>SIDL]
sunita	QA=NDY
sunny	[@VAX5
sunrise	C@BHJc
suo	AU2e?3
superintendent	F>MMKa
superior	8:>O]V
superior court	@DGYJW
supper	O<O2O[
supplementary	a9U?I:
suppli	TW?AYH
suppli ⏎	IHK1Nl
supplier	QAWUG=
supply	]05DO]
supply ⏎	a?C:WS
support	;NmCR&
support agency	<Ta<D=
support ⏎	W?UKEL
sur	C<JHgE
sur frai	Z@EWB=
sur la	AaEBGD
sur le	M<TIPS
sur les	RA>;aK
sur présentation	APA?b8
sur votre	G7XY:M
suraksha	MZEXM>
surcharge	f<4X9-
surcharge £	OHE]F@
sure	bR9PA4
sure the	U_KIN;
sure there's	VCAUF@
surf	M:A>[S
surgeon	ZA>VI@
surgery	8JD'.t
surgery .	HIIFJa
surgery :	>CHGCc
surgery ⏎	Y;=?C^
surname	<XDDSP
surname nom	M_NMM@
surplu	4Gl:H=
surpris	>]]=<;
surrender	6UE[GP
survey	?',E[l
survey ⏎	<9=V[Z
surya	MAHaJ?
surya bank	MAHaJ?
surybk	MAHaJ?
surybk :	MAHaJ?
suspend	Y63JaC
suspend .	^=AC];
suspend on	KF@:]R
suspendu	Y<?>a>
svc	cDBLI;
swap	<K4]C^
swap it	?]GFAW
swapp	R6@?De
sweep	HR;R]7
sweet	IUbBE:
sweet marisol's	LYaG9>
swept	YS:PA:
swim	B^9a7H
swimm	UEB=9a
swimmer	XUE@=Q
switch	1c8C_C
switch off	:g:DQ@
switch to	<22NjN
sx	=IQ]EA
sydney	WI5=PX
sympathy	Q=WYI;
syndicat	G@D<Ga
syndicat des	G@D<Ga
syndicate	7Hh=BF
system	[HKa@:
szabo	@XFDWJ
szymanski	TSW@E>
séjour	La<UB6
t	3FJISb
t .	9LM]CU
t cs	EIGFaB
t m	M24DdG
t ⏎	;7W?>h
ta	NW-i-,
ta .	S@@ZBD
tab	Z:;TDS
tab .	W?FAK]
tabby	:VCDAa
tabl	M?CTWP
table	^2AN]C
table .	?BXDa=
tablet	=[@LAV
tae	LNNaN?
tag	D^?JMF
tag frau	LZ-^<@
tag herr	OBa3>X
tag ⏎	OQEZ>A
tage	RC;9S[
tagen	XDQ>>N
tags	=aA^A;
take	MU8RKQ
take any	I=KcNI
take away	;aKXJH
take care	EBFdC<
take five	GaCHEH
take her	TNJ@DZ
take it	I=+YMa
take notice	aP>ADH
take out	7GCFf:
take place	P3N4WZ
take this	EO@aV4
take two	CgIIB:
take up	=_YEHH
take you	aKK1?V
take your	GQO@7^
take £	6O=a=W
take ⏎	g??>K@
taken	CA"t9X
taken .	9TC]FI
taken away	<_JEKX
taken by	.Z8e?P
taken from	U0<MCe
taken off	O:Qa?I
taken on	Na1O3S
taken out	=^9dI:
taken over	=@CP]R
taken up	Z]G@D;
taken ⏎	>a@aJB
taking	Ia1M7T
tal	FIMcKF
talk	Lh21CP
talk about	:aDBK[
talk to	UdABD5
taller	FY>U?M
tama	J>KLEc
taman	JLNjN6
tamarack	H?T_D>
tamika	A[VXK7
tan	OA>OQa
tan wei	?NOEK]
tandartspraktijk	[:9Z>6
tandartspraktijk de	[:9Z>6
tank	MD0-aa
tanneur	H@CSYO
tannie	aA@=@R
tanvi	QRaN:<
tanvi deshkar	?WE[IC
tap	LN3TPR
taps	<dE<?P
tar	FKNfN=
tard	ZHW"FF
tard le	RJZ%HH
tarde	_O3:=P
tare	EaKDKA
tarif	MY70;Z
tariff	Qb=9=N
tariff which	CbKIDC
tarjeta	BZ/[4N
tarjeta de	9hE>D:
tarn	S=FCVV
tarrant	:CT>]S
tast	eHDD?C
tast is	eHDD?C
taste	P@EF]E
tate	BEFOEa
tax	W0aVBO
tax $	b:T3:M
tax %	LbGAKF
tax .	[SZA@:
tax and	B@Q>Fd
tax assessment	hI<<J>
tax bill	ZD<BGX
tax calculation	>LaAMU
tax code	A?VNHZ
tax collector	aIIHIC
tax deduct	:;P7Fk
tax due	eKAIM;
tax for	KV@XHC
tax id	@WWaK7
tax it	=aHULB
tax notice	QKGaM=
tax office	7aU<HI
tax on	aKP9JE
tax receipt	DUJaM;
tax return	Q=DME]
tax rm	JMNeND
tax statement	PH?YKQ
tax to	VDO@LM
tax withheld	:EE@In
tax year	Y2G=>a
tax you	[L=CNU
tax ⏎	X5TWCJ
taxable	R@RGJW
taxe	d2SQP7
taxe d'habitation	eFB<EA
taxed	C:a[H<
taxi	@KaBKI
taxpayer	hEIRA0
taxpayer :	fCP3JB
taxpayer id	MEFaM>
tb	[d83AG
td	GcKQK>
tds	6Xa<GS
te	R0@gHM
te betalen	c60[71
te doen	20NfAQ
te maken	a?;:DV
tea	cI4KEO
tea .	eN<A<D
tea and	8BECY_
tea for	LcE>B;
tea ⏎	HKOgO=
teacher	:.b.Ub
teacher pension	CGbEI?
team	<QKSNR
tear	(@9oXH
tear off	FIKLaC
tear up	/:=pD:
tech	PVH=;Y
technician	[?WUFA
technique	>[E>IO
ted	XN=a?B
tee	PGIbJ=
tel	:AGfJX
tel .	EFKIMa
tel :	ADIbJS
tel ⏎	>BF]KS
telecom	GBAcK<
telecom ⏎	JFCaM>
telefonisch	?PC>J^
telephone	8GZ?YV
telephone :	?HLKNd
television	W??T^6
tell	"VNM2p
tell me	VM8:;]
tell the	9[[aA5
tell us	(aPP:W
tell you	8GYNIa
teléfono	VC;XJ8
temasek	JEB]F?
temp	SXXDI?
temporary	R]<CCD
ten	L]AaH7
ten days	_8Q?HN
ten instalment	Z9@]A:
ten minut	JN=FSY
ten work	BBaBER
ten year	=jCU:7
tenancy	)hG]8F
tenancy agreement	8YAAJX
tenancy deposit	;QZGLR
tenancy is	;dI[I1
tenancy start	J?GXKZ
tenant	@cL>3V
tenant .	8a?CCZ
tenant :	DS9IFa
tenant ⏎	?gDFK=
tenant's	OW<ZJE
tender	B?^aD=
tender ⏎	LNNaOD
tenner	H<@Wa9
tenni	aH?L@;
tenni club	_7CQDA
tenth	b8;=YH
teresa	QQ[;F<
term	ch6C9?
term .	KVP.>W
term :	eT.R5/
term are	j@B=@:
term assurance	>]FSJB
term due	XFEUK8
term is	CqFBC1
term of	FWF?IZ
term on	:k<?GF
term visit	HCCELa
term £	gDB>E=
term ⏎	Pa4T;H
terme	DaGFE@
termijnen	RCZ>GB
termin	6V;;:a
termin :	?<@?De
termina	5B<b?N
termina il	96B^CT
terminal	W:@GJa
terminant	>E>cFA
terminant par	>E>cFA
terminat	8k>PF4
terminate	Ph@:E>
terminate on	AgCCI=
termine	AgC<H9
terminée	>@Y=D]
terpstra	aNQ8IA
terpstra ⏎	aNQ8IA
terrace	IZ5>]N
terrace ⏎	X]DNI;
terrier	AZJ?LZ
terug	+@oH7D
terug .	9LcTA0
tes	CdD7BL
test	Ed6"E_
test :	>fHBH@
test centre	HhKJG6
test certificate	LaNNO?
test due	<OC@C[
test from	BjHJD4
test ⏎	GAA<?b
texa	Bi<<<F
texa ⏎	<ZDFDX
text	(SIOcU
text me	@PGC@a
tf	VD@IHZ
th .	?A+g5X
th and	5FRMK_
th ave	>]J;M_
th day	7GHFIf
th dec	fAEB@<
th december	K?8[UP
th feb	XDE?DX
th floor	9X@BH]
th jan	M>[CSI
th march	VaQD::
th may	KGHGMa
th of	Y<7a?>
th so	]9]7?:
than	dSQ)H?
than .	PV[AJ=
than a	<[YEIM
than april	@a[AE>
than december	e6B=>X
than february	aLL5NK
than january	S3Z=[2
than march	^ZBDL>
than that	UWCNI=
than you	c8?V;J
than your	P];EFR
thandeka	EfBOG:
thandi	d<-6:_
thandi ⏎	W:A8A_
thank	>*8~1E
thank !	UG<[;;
thank .	9SUcC1
thank for	9NCeEN
thank from	6HGlI;
thank to	B@D:=j
thank you	B(<|;P
that	Zx;F97
that .	SjIH-"
that :	[;KGN]
that and	@dIKKC
that are	SaMJL;
that come	8lB<=;
that date	aZ44@P
that day	Pj:.,L
that has	CLFIaE
that have	L^IJL@
that i	4cIEKR
that is	^PH.:R
that it	^Q94@X
that it's	LMIHZ?
that leav	G;[>J^
that make	VG@=VQ
that morn	YKQ>AQ
that night	OdKDD=
that one	US?QV>
that price	<=HIe@
that take	T<?Z;R
that the	UGJV7S
that time	Ic<@?G
that unles	cKBDI?
that was	=.EhZI
that will	:gBS?7
that without	GaLKM@
that would	]J>UE=
that you	MRUL?E
that you'd	V_?@F?
that you're	<RHaJ9
that your	OjBLB9
that £	a<VCF>
that ⏎	<SPFCa
that's	[RQS?8
that's $	WBQFU?
that's a	P@ZS>=
that's all	I>D]HU
that's the	TaC@F=
that's you	6B?i@;
that's £	]A^;<8
the $	V<Uc,"
the %	AbIMGD
the above	Ae9TEI
the account	U&W_2E
the advance	MIZCE@
the agm	eR?=>@
the agreement	WS?RIE
the amount	EJaQX7
the annual	aB<BHU
the app	QQUN?G
the applicant	@GYFE]
the application	K_@BLU
the assessment	GCPaE:
the autumn	=[W<@T
the baby	?XX?V9
the back	Z6?@Q^
the balance	bS>T9/
the ballot	XHI@IV
the band	aC[BF@
the bank	b0LYK@
the bar	a9<N>P
the barn	bOBE?>
the barrier	DaHBBO
the benefit	@WaGLD
the bill	P6Pc?,
the bin	B=U]HU
the bins	I=FZJW
the blood	>?HIGe
the blue	U@V9?Y
the boiler	O9A@Ce
the book	v'>E1E
the bottom	<aJ^J;
the box	BMU<=a
the branch	SU:<WI
the budget	SL;]KF
the buyer	8@A<eR
the captain's	[DEU>C
the car	=NL_SI
the card	4gaC9E
the case	BV7CN]
the cash	VSMQK8
the certificate	=PBWYL
the charge	o19P@<
the check	L?^SFF
the cheque	EFdEE=
the christma	I7aT9O
the claim	R<N=B^
the claimant	]?NM=E
the clerk	_?BJIM
the climb	LW?a<9
the clinic	>?JFIf
the close	VZ?EJH
the club	cP9=S7
the clubhouse	UFV>CL
the co	OB3aN8
the code	TQN<SN
the collection	:Y]V@7
the collector	aERCHA
the committee	CC5L=g
the community	PC=FD_
the company	IN[9=U
the concert	;<UDDa
the content	dQB;G;
the contract	[V<NEA
the copper	Jb8[:.
the corn	J7T:XW
the cost	V6PTSC
the cottage	aMVB>8
the council	LY<>DW
the council's	Y]@DC;
the counter	WCTF:S
the country	JZ;<[:
the county	R6/a;U
the courier	;9DeX=
the course	b6BE?W
the court	Y8N]7?
the credit	9aN_60
the current	8bVCF?
the daily	<dDT>?
the date	9a<^PK
the day	YW&T5P
the days	aBJFNK
the debt	f@BBB?
the defendant	YKSGH=
the deposit	g=L3KC
the desk	>bEaG;
the detail	EQJZO?
the difference	LAaQD6
the dinner	HC=UF[
the direct	ZG<XFB
the director	<G_FGS
the disc	?dLIIA
the district	?JHJLa
the door	I+-G]f
the draft	^B@>CW
the draw	QLa7N2
the driver	;<k5CI
the due	HHAcJ?
the earliest	XZKGL>
the embassy	RB=aDG
the employee	JHDMNb
the enclos	8[RMQL
the end	K]BVC?
the estate	Q=a;CC
the even	[?=DBV
the executor	7KYaLO
the extra	:VUN?R
the factory	>[BJ?Y
the family	@CM]UI
the february	X?@Q>P
the fee	m4=I)N
the fence	QC]D?C
the file	aRDQF<
the final	4IO[WE
the financial	?YJIO[
the fine	cGKFJD
the fire	8RT7D^
the first	d2aOM/
the fixed	@aFF;R
the fjord	QAIHa@
the flat	F[P8IM
the flood	<_XJK>
the floor	Z=TE?L
the flower	@IGKJc
the follow	7G>OTd
the food	aDBKFJ
the form	HJ=WXO
the free	/c9-aK
the friday	eJ7>FD
the fridge	R?Q=FW
the friend	8aGaCC
the full	YRa;3D
the gate	Jb@.SI
the grand	E=WLUY
the grant	V9XDGU
the gravel	fFGC@>
the green	XQIDN@
the greenhouse	[@DRHN
the gutter	=FGUL^
the half	VEY6=S
the hall	cB=>BN
the harbourmaster	M@B^FB
the health	<aLKIR
the hear	]>6KXF
the heat	<BXH[Q
the hill	S?HXBV
the holiday	a2MPLI
the home	?OVDZF
the hospice	XEL>AV
the hospital	KRVP<A
the hour	>aW>=J
the house	EJIY[=
the hut	aGB<@R
the instalment	693tB0
the insurance	I]?JJQ
the insurer	KaA;AI
the interest	EAAJBc
the invoice	J<BcFF
the irs	RE?KJ]
the issue	9OBZES
the january	9MeFJD
the judgment	8J;cIQ
the keys	Oh;RK(
the kitchen	B=;VEa
the lads	aB<>8Y
the land	E@H^HO
the landlord	Nf@>CE
the last	aUJ]3.
the late	V0aJK8
the latest	m+Y.1<
the law	X[E7DG
the lease	BsA9B2
the letter	@JKaMG
the library	U7<8O^
the licence	NeH@B:
the lifeboat	9BVWE[
the lift	3C87__
the lighthouse	=EGPBb
the limit	QaGHH>
the line	UaDFH;
the link	;_@<cB
the list	a'4QXJ
the little	>PGHb>
the local	@OJI^I
the lock	F^?W@E
the long	QFH;TY
the lot	J<9]_3
the magistrat	fHHDJ<
the mail	=BbVC3
the main	<cC>CN
the man	IGGEMa
the management	KI?aJO
the manufacturer's	GaLNEE
the marriage	FEFEGd
the matter	f6<UAB
the minimum	Z=F@J[
the money	bSW:O"
the money's	QCOCa>
the month	a5XIP7
the monthly	?aGSJ?
the morn	c7W8MB
the mud	Y:9[:M
the name	TbP<G@
the net	PGUTM?
the new	6PJFAi
the next	/_WP?P
the night	XU4H4Q
the notice	Q8=aEP
the number	e[E@K(
the offer	I6^>Z>
the office	HITL,]
the old	3R]=1_
the one	PGDS/]
the online	NU>ACY
the only	AAHIIc
the open	aKB=>N
the order	=DHVL_
the ordinary	K@OOIa
the original	<TPTHS
the other	m=R?,=
the owner	H[6N;V
the pack	IS>bG9
the paper	]F.WT=
the pass	;cD<BQ
the pay	?>UXCQ
the payment	C1fFBQ
the period	OJ<VGU
the person	K=UKH]
the phone	b?a17J
the pink	aR?<GI
the place	YTWFG<
the plan	&gTK7P
the plant	UF=Y@A
the playhouse	DW@WW<
the plot	GYF]I;
the police	@bICV:
the policy	WaIRL5
the pool	_A:T=H
the portal	=_<DDV
the position	AD@JLc
the post	8=aSNS
the premium	RMT;LT
the presence	?AJHKe
the price	9?9Jn5
the program	O]KKI@
the promotion	?5DDj;
the property	;a>VJF
the pta	7GEF]X
the public	MZ@OO;
the quarter	GEBaJF
the r	Q?A]ID
the rate	ZTKKS:
the record	@QGYIP
the red	8TDXDY
the reference	=aEADW
the register	7aBOFU
the registrar	B?JJMe
the registry	]@SFDF
the remain	qQ1;8.
the reminder	6A=dBZ
the renewal	;XI^D3
the rent	R>Z3B]
the republic	^OWDH6
the respondent	JA^A=P
the rest	jBG?F@
the result	;=GA?h
the reverse	aJHJJA
the right	UAY5GZ
the road	V]G;@?
the roof	;>ZT?[
the room	XU@D?N
the router	L?Ea@U
the said	ZG<EKW
the salt	B=P;Ua
the same	ELGK@a
the scaffold	@PEHUW
the scheme	R[U3D<
the school	[57Y2W
the season	UB;ROS
the second	c+X?4@
the secretary	4fBEFN
the sender	_@9A;a
the settlement	aHDGJG
the shar	QEZFG>
the shed	J^DYF1
the shelter	?EHG[V
the shop	cK4?>J
the sign	;@TNE_
the sim	BgGD?=
the site	HcDEHD
the slip	Pa@O?G
the special	C@IHaV
the spot	H_CVA9
the spring	^P<TP6
the st	aJO59K
the staff	MB?GHa
the stair	.O68Cn
the standard	@fG=FB
the state	XQBGZ?
the statement	IC=aJM
the sticker	?kC<G7
the stub	cKIEIF
the sum	a8BXRE
the summer	MhD==?
the surgery	>cF@>F
the system	d??DHN
the table	X?YDAL
the tax	a;2VHL
the tea	]CE?@R
the tenancy	8]G[HA
the tenant	6g;EDU
the term	AiGHKC
the test	dS=9AC
the th	W>8T>Z
the third	S1[P=H
the three	Q^8X64
the ticket	C]TZ@5
the till	O9EF^V
the time	La6:AX
the title	[@<PEL
the top	O;JG@a
the total	aF@=NU
the tour	]DWFI>
the town	MKE=RZ
the transfer	=ZOJX@
the treasurer	ST=]@,
the treasury	YJ@IMX
the truste	4@l<CA
the two	>H]V>J
the undersign	D@LJMb
the unit	FTV;PT
the usual	RST9=Q
the validity	EaHMKB
the value	M:_?P=
the van	[@@>UR
the very	Z@?=BY
the wait	_R6N1H
the wall	X<@EYK
the wash	@IHF=b
the website	>NIHJa
the weekend	aHIAEF
the western	N9>DZW
the whole	OMa]3.
the winter	7GBBRc
the work	W<59Ua
the wrong	<H[ZI@
the yard	dBDDAG
the year	X/TIAY
the yearly	T=GFJa
the yellow	XA@9Ga
the £	X%UaA9
the ⏎	aAUC8X
theatre	?VCYZ6
theft	>OV@Ca
their	U;W:1a
their name	K>GILa
theke	[]>BA8
them	J_I=BQ
them !	@S[PE=
them .	HVS<ET
them :	C]WFL=
them and	]F>OKA
them at	B@MMV[
them by	>Ua;EO
them for	MO[<S?
them on	f::<=U
them over	AaKKKE
them to	JEXB:a
them up	PcB>>9
then	Qo1DCA
then $	T[HK>D
then .	TaK3;I
then and	cD79IW
then every	>YXC>W
then if	W_A;A8
then it's	=JCX;^
then on	_^>3I8
then or	aUGFD>
then to	:eEE@A
then you	?W@WHN
theory	a<IFB]
there	'JiK]L
there are	CO@U]A
there by	@ScDBF
there is	;<iNEQ
there will	;]9>EZ
there'll	.MT;Pa
there'll be	.MT;Pa
there's	BMHS>a
there's $	OQ@;QW
there's a	Hb?N?O
there's enough	cBAAJD
there's no	KbZ,IG
there's noth	%"7f.q
thereafter	aV?IN5
thereafter .	OOJ^G>
therefore	aWR29=
these	?ZEC2d
they	GhB85S
they are	M>9<Af
they vanish	;gB??;
they were	^@F>?V
they will	HeNEH8
they'll	BYMU1N
they'll be	LVTZ;8
they're	dK22])
thing	ILMU)V
thing .	<<LSEb
thing in	?_TLFA
think	2SL&eS
think about	DLEFaA
think of	:LBDf;
think we've	<?]HJU
third	XAa;BO
third instalment	e>BEGF
thirty	OWC8QT
thirty days	]RA@EK
this	DM=PaQ
this .	8aPYGD
this :	hJ@7H<
this account	hEH=JD
this agreement	D^G>HY
this amount	g:R-FD
this as	@bFHMD
this bill	HE=kG3
this book	]CGK@T
this by	o<8M86
this card	=a92QS
this certificate	;FY>Aa
this clear	LB>aI>
this date	CbIIU:
this deal	==HDcB
this for	V;=SAa
this form	;N@@Ef
this from	@LIbL@
this house	@eG@DA
this in	=EYWMR
this invoice	eCJ:EJ
this is	H9BULa
this isn't	R?16X_
this letter	J:IFNf
this matter	=FIV[N
this message	@aJSI=
this month	aASKE5
this month's	a=8UDF
this must	fJ>KN<
this notice	KH8L?a
this on	7DRZEX
this one	VbUS<'
this order	PE?_E@
this payment	^YJLM@
this period	6Q]BJT
this plan	QdE<I9
this plot	9LCaLR
this policy	CaKFKI
this portion	cKMJO?
this price	3KA<g6
this receipt	:=?aXI
this sum	f9M@G;
this summer	HYCaH>
this summon	EAILGb
this tax	CEGGEb
this term	MPY^C5
this text	?QLC^?
this th	;KJGJd
this time	P^P07P
this to	D9X<B^
this up	]@ANW9
this voucher	?GZ?UV
this week	BH99hI
this will	>QH]JJ
this winter	AGWEa@
this year	VOWO+B
this year's	<ZDRCT
this ⏎	BOHAJd
thistle	9F@YYS
thornaby	RGN?CY
thornbury	R<QN:[
those	iHR(-I
those who	[4a@8H
though	bX>B:7
thousand	(LX[XI
three	a_J0a.
three days	[KW>D;
three hundr	=FHOLa
three lesson	TGLL[=
three month	GG9YbB
three week	Za;64A
three work	HAaJI@
three year	'sLI28
threlkeld	CR=aY>
thrissur	DCCBMa
through	<ZBI_J
through .	;RBVRQ
through :	SZDGV8
through a	X[GFC:
through february	9c@BPJ
through january	RL?AWQ
through march	>_JF=S
through on	O7SW>K
through the	bEN+SJ
through to	=h@FB;
through your	*B[VZM
through ⏎	:X;EXW
throw	78<Hac
throw in	CRHGa=
thrown	==JFg>
thrown in	==JFg>
thru	HW*#hE
thru .	F<CARa
thru feb	<UIDa>
thru ⏎	@dA=?M
thu	F>6I[a
thur	<)ST@c
thur feb	9?^8@_
thur jan	>76KEi
thursday	a6PIGN
thursday .	[^E=L5
thursday december	TB_=@D
thursday february	c696<[
thursday january	J/WVBW
thursday june	@GB>Jc
thursday march	V4UZUA
thyroid	E?EZKV
tick	_FFF/U
ticket	=_?[GA
ticket .	KQ9<C_
ticket are	]O;7WH
ticket for	:9?aWX
ticket number	CDW=H_
ticket receipt	?AB_HN
ticket will	TRUUB6
ticket £	U@S8QS
ticket ⏎	S;O>Ka
tidewater	KY:JNK
tidwell	fQa25%
tidwell fence	ZO[>G3
tidwell ⏎	QUZD@<
tidy	X6@WFO
tie	QO>4=a
tien	:T[R@9
tiene	POEW:J
tiene que	S9LU@Q
tierarztpraxi	VV;TGA
tiger	VH[E??
tijd	6q<1@=
tijd .	?aB>EK
tijd een	CeGDH7
til	6U@@Cd
tile	P<6<Ja
till	BL<6v6
till .	5G<<aS
till dec	8E?>e?
till december	WABFZ?
till feb	EN?Oa=
till february	3VDDi5
till march	PX@VQ5
till noon	SBJC;]
till the	SQV;RA
till we	8=i<N<
till ⏎	MWFFZ=
tilleul	AZE<E[
time	OUED;[
time !	YLa:B>
time .	FABNIb
time :	K2ACGk
time at	EaHIJJ
time before	7PCaB[
time for	a>[:?5
time in	XLCaB1
time on	SaCTA6
time so	UaFDK=
time to	SdM7=E
time up	a@JCJQ
time £	[@?[K@
timer	L@PSGR
tin	aV7;XB
tip	PN4Y:M
tip :	V?IaM@
tips	7EfIAK
tire	HEa;@G
title	U*>A0s
title .	HFJF@c
title number	D@LIKd
titre	:]=R?K
titre de	BfFDE7
titulaire	EbHEE?
titular	EZ5X?M
titular :	F^6Y?E
tl ⏎	BaKFJT
to	KQ_5OV
to %	?=AC_X
to :	@aR<=T
to a	UVR2PG
to account	5LYVIT
to act	DHJJJa
to add	[@B?EZ
to agree	eC>GL?
to all	9K:@Qj
to am	><G?=k
to an	;c@KJJ
to and	ZZ40LJ
to another	2N9aRO
to answer	?BGHZY
to any	P^G=FP
to appear	X<A9VR
to apply	ZVSR?'
to apr	]AI>L[
to april	&+4RPs
to arrive	k;5=>G
to ask	>Q^ABP
to attend	ADGHFd
to august	IMF@D^
to avoid	^R47b/
to award	DGbEE?
to bank	@D_ELN
to be	dSN0<F
to book	:D@@Qe
to borrow	@VC?YH
to buy	OB[FY<
to by	aP@IKA
to call	6;ZWVY
to cancel	I:JV;a
to carry	HXBA>X
to certify	?3W>Eg
to change	8V:L@c
to charity	=JII@b
to check	[3_/5[
to choose	:[?E?]
to claim	09_O[J
to come	D^WN9F
to confirm	4O6N>f
to continue	9e@;Y3
to court	aAE>JW
to cover	?b?WK=
to date	R0CXCX
to days	ba=<HG
to debt	aGEDHF
to dec	a:IJO:
to december	@^^1W4
to distribute	=JeGJA
to do	>5RdJX
to drive	WX<;Y7
to end	ANG:Va
to every	O:L>]P
to everyone	;cFEAJ
to extend	>lAEB4
to feb	BOS4]F
to february	%nNQZ9
to fill	@D_YI8
to find	TLHPZ9
to get	^T3;NL
to give	aMI3OF
to go	PD"LRe
to hand	UT<aJ9
to have	ZbI,Q,
to hear	>KGLFb
to hold	oFC01B
to holder	P=aFA:
to how	BAFGCd
to inform	=OPBWX
to issue	aEIKKD
to it	cJ<5BP
to its	Lg>BDP
to jan	KF;aX.
to january	.SX"aR
to join	ACHIJb
to july	_3UZ@;
to june	RNME>V
to keep	K~907"
to late	eMADL?
to leave	2j;W=:
to live	>SXHX@
to lose	9_=[=7
to make	iF7MBF
to march	*R@<cX
to may	R9RMSV
to me	q;<>=9
to meet	A<AE[^
to midnight	]QD8X:
to miss	dVCHJ8
to month	.dB=>S
to mr	^D,7=a
to my	Q;DDDa
to nov	CEQVX?
to november	@SaGCJ
to offer	OX8?>Z
to on	?=FJLe
to order	?DEA_P
to other	bQ?>D?
to our	JYG6_F
to pay	S%?zH9
to pm	J<43@m
to put	OfT@:6
to r	bM??FE
to reach	P@[+OU
to read	AIHKGc
to receive	@Dk5T,
to relight	G?DKFd
to remain	Q]A?HK
to renew	Bm,C8G
to repay	j<9TA:
to reply	E;D?Ji
to resident	GDLMKa
to return	cG7SG;
to run	CZHHZ:
to say	4jZA6A
to school	VGHE>W
to see	XgGK):
to sell	>^UAa4
to send	;9^aa.
to sender	=AGHd=
to september	WFW:RB
to settle	Q@TLHR
to ship	aMNFO@
to show	;Y_DE<
to sign	MMQ:@a
to somebody	]?;DAT
to spend	B>Z=KW
to spread	c:BQC>
to start	cED@8U
to stay	?v>I9"
to stop	DZ2aBG
to switch	X?DYJJ
to take	OXPDa/
to tell	9gY=I>
to tenant	KBc?G;
to th	TMLH[?
to that	MSRSL>
to the	fEJ=AR
to this	5=UYDa
to those	a?>IDO
to three	@?XKFa
to thursday	A<EKaU
to to	O_KFM@
to turn	S<XVCG
to us	ZPB3YA
to use	DaL?EK
to vacate	DZA^H<
to visa	<GYU@S
to vote	X>HJET
to whom	A>aGLV
to work	7aZSE6
to year	<@?AEg
to you	"6~"4A
to your	%0~SAI
to £	[7TPKB
to €	j9W9I6
to ⏎	IZ>,Ra
tobi	LOE]D@
tobia	;SXOFQ
tochter	VPB>a8
tod	aRP?J>
today	KQ/IaM
today !	P=BEd7
today .	;M5[1a
today and	>P=Rb;
today ⏎	Z@99[I
together with	4BVWSY
token	FaNT7G
told	;CBk0R
told .	D?>OG_
told us	KERX9T
told your	>EAeH=
toll	Q1CXRN
toll $	NFGYT?
tollgate	RhA;E5
tom	YR9;=W
tom ⏎	Q]B;HQ
tomasz	T:VMDI
tomasz ⏎	c<OEFG
tomato	Q=CT[K
tomorrow	V;8>aH
ton	[89a;?
tonight	V]W8;4
tonn	9TCaCL
too	a=Q:[E
too !	U_A;>=
too .	NGHLaA
too high	aECUF=
too little	4IjAL=
too low	:H_WJ@
too many	[E:EGW
too much	b09EVT
took	DcMQ,K
took out	BgDEE<
tool	=NURRO
tool library	<N[@EU
top	S=-RQ]
top it	b>D>X=
top of	XD[9GP
top up	SM.X/T
topp	D@GTKY
torch	MDBD;a
toronto	DGAaKI
tot	?N(PWV
tot en	PKE?QV
tot qty	OPP@Pa
tot ⏎	ZZ>>BD
tota	WLM_N=
totaal	PE;]CA
totaal €	PE;]CA
total	e3=a8P
total $	dI@H3G
total .	bBBNF?
total :	A?7kEJ
total amount	g>A?LR
total charg	<B;UIc
total deduction	CHcFL=
total due	c=PL98
total eur	SJZ@LM
total from	KMK]O@
total inc	@HJYa@
total incl	BGLbZ:
total inclusive	MNOaOC
total of	FEBCMd
total paid	@^J[K9
total premium	ChLKN;
total qty	HMMiM9
total r	@NLaOG
total rm	IIMhM7
total rs	Z5?2Ed
total sale	JJMjM9
total security	@ZGVH?
total tax	OC@AIa
total to	OCS9H[
total ttc	e?9:?S
total £	V4/fD?
total à	bILCMB
total €	D)RZ0Y
total ⏎	M7<_FX
totale	X69UDG
tote	FaGGW=
touch	NNXO@J
touch .	@XaDG<
tour to	^@AEEN
tour ⏎	SCASW?
tournoi	Z9GTDE
tout	H?VBYP
toute	GV?6b0
tow	^a961G
toward	X@QQV-
toward the	h<QI4/
towed	_SDB>D
towel	X;FDIZ
tower	QXQ?RH
town	FJEBLb
town council	KJ=XEV
town hall	EQC7Ab
town of	Y<D?<_
toy	M@;7Ab
tq	FKIaM@
tr	8OIUWV
tracker	UJAYO@
trad	Ta<BAN
trade	FL23aV
trade in	P;=Ad<
trader	X@<>b;
traffic	HN?OEa
traiga	UXA@AG
trail	APB>aK
trailer	ZV@A9S
train	8^PS:P
train and	QIH]M>
train on	B7S_8O
train ⏎	W]?;P@
tran	NT>KAU
transaction	Q9=LGc
transaction date	LDG^N?
transcript	?=JIIc
transcript ⏎	?=JIIc
transfer	R"fDa9
transfer .	cG@<DQ
transfer :	TK<IJZ
transfer before	RA[6TC
transfer for	:=AWVY
transfer it	_AVFA9
transfer of	4@GbGX
transfer on	@<j:?8
transfer the	[:H<[4
transfer this	NDc7?=
transfer to	OFX<]7
transfer ⏎	7GHhI@
transferable	ChGD>;
transferable .	ChGD>;
transit	KA@VJT
translation	X?XAJQ
transport	SY7Z3?
transport ⏎	>]JHGT
transportation	KZ_MO:
tranter	@FQN]=
tratamiento	XCCSE?
tratamiento de	XCCSE?
travaux	RFD9@_
travel	2pBLM?
travel .	FeLAKA
travel card	>aCZD4
travel cover	;PGAVV
travel document	_QFFG=
travel insurance	AaHDW?
travel ⏎	O^DUG7
treasurer	g>Da)"
treasurer ⏎	TG<_H;
treasury	[I?FLW
treasury ⏎	[L@INO
treat	JP5,]V
treat as	dFGFHD
treatment	AQ+KR_
tree	I68LYZ
trelawny	=WJRLY
trench	>hFIJ;
trente	bGDAHH
trente jour	bGDAHH
treppenhau	aHAFBH
trevanion	LMY7CV
trevor	;?eACJ
trial	PX1'QT
tribunal	N;^A=I
tried	hI=6;L
tried to	aSA8>N
trim	hF:9?J
trimestre	S0#i7@
trimestre ⏎	eGF?GE
trip	V^FA%N
trip ⏎	SPA9AZ
trish	<aYA@P
troi	UPa/;F
troi fois	_>W6?:
truck	aK40aA
truck ⏎	S]DBY8
trust	TaP<A@
trust ⏎	=a@@?T
truste	OHf1<I
truste of	?E[GIU
try	X>?9h8
try again	b9LH:H
try the	==HKeA
trägt	;9?=Bj
trésor	i>?9D?
trésor public	i>?9D?
tsv	BPSW:J
ttc	h;5A<L
ttc :	cC=GF>
ttc €	ZC@CBW
tu	O_*FEM
tua	;1CaAW
tuck	UQ@H[:
tucson	Y@YJE=
tue	P=?K?^
tues	i8538T
tuesday	X4J"X_
tuesday .	RT:E@W
tuesday february	8:dAAW
tuesday from	a>?D6Q
tuesday january	9;=C=k
tuesday ⏎	@EaJY@
tuition	V@ZT87
tuition $	aDU6I>
tuition fee	C?aSFM
tuition is	ZFVII@
tuition ⏎	AGAcND
tull	PYCYL?
tun	A;U_IR
tun .	<<W[JY
tunde	SQ[@L=
tune	@PF?Aa
tuned	SB>aBB
tuo	;^CUA6
tuo abbonamento	;^CUA6
turkey	:QWMa7
turn	S>A]@O
turn away	OF@DCa
turn into	]J??S?
turn off	P<9c6H
turn on	P;[<>X
turn up	35[[PV
turner	A>AX?^
turnpike	WHI[M;
tussen	<48=_a
tutor	?AYBG_
tv	Z62@bR
tv licence	DL@TaL
tv licens	c6G5Cc
tva	Z>;ICV
tva %	RHI@JV
twee	YVA<EM
twelfth	QR4Z=H
twelfth night	[EBVA;
twelve	@bP4RE
twelve bottl	BCIHaE
twelve month	IaN65K
twelve week	ReF<=<
twenty	EWBT?Q
twice	6;Im<M
twice .	5=DcLX
twin	X=<=@a
twist	=V?@TY
two	Ai>JN<
two .	P:NAUZ
two and	8E@>]a
two days	U3LVa1
two direct	:FZA_9
two extraction	NCF]I?
two flue	[9?WA=
two halv	_D;BBW
two minut	aZHGB4
two month	HW>XZ/
two more	;dRBC<
two night	H9YS6S
two part	G>aXC=
two payment	OJTXC>
two seat	=[[OG>
two week	PCK^C<
two wheeler	YO@XE;
two year	+p/"LJ
two £	S<>XR?
two ⏎	?hB>@:
tx ⏎	?UHIMY
txt	TW<<Y>
tyne	MUa8HP
type	8v?1GG
type :	8hC<WE
type p	McNMN;
typed	D=IHGe
tyre	NN.LZI
u	WGGV?H
u .	9BDgIL
u hebt	YH><H[
u heeft	QCUZ7&
u het	^>B4E[
u hoeft	23ZODa
u krijgt	16m8:N
u niet	3];T@M
u ontvangt	9=_Y@?
u price	LOOaOC
u s	_383Ng
u €	a853=a
u ⏎	PTE_G7
uhr	K/."A~
uhr .	U2O6?_
uhr statt	?GJIK_
uhr ⏎	K1:6Xa
uiterlijk	l>R",I
uiterlijk december	a[8=?8
uiterlijk februari	a=Q=B>
uiterlijk januari	M=a:D>
uiterste	HA<b?C
uiterste betaaldatum	HA<b?C
uk	:VGMYO
ul	F@LSN_
um	bPB;1Q
um :	YK?@ET
um ausgleich	bCCEI@
um uhr	NIP3=]
um überweisung	bH>>GD
umhlanzi	:<K]DW
umhlanzi health	:<K]DW
un	4aW3TK
un an	>UC:E[
un saludo	2VXSCG
una	?jV2P%
unable	BbIELG
unable to	BbIELG
unclaim	NAA<]R
uncle	8IZJST
und .	M<A@]O
und der	XXAFI>
und gemeindesteuern	ZBUDC;
und november	L@]DFC
und ⏎	a>AGDD
under clause	YERCJ>
under our	MEEaGB
under s	TU>XC;
under section	T?FUHT
under the	VOPQ7E
under which	?YIGJX
under your	IDb?GB
undersign	D@LJMb
understand that	]VEDO@
une	H@4BTa
uni	@bJKI=
uninsur	@ZJFLR
union	PI@OPT
union of	<?^]A<
union ⏎	R4<SVU
unique	<ABEIg
unit	kT<B>G
unit .	cGF>IH
unit :	^;ADFV
unit b	aZB<B7
unit c	X>EVHD
unit price	fEFIHB
unit stat	OaIHJC
unit strait	FaA?IX
unit ⏎	SY<PDI
universal	?FWYML
university	X,E*<g
university of	a>F5AU
university ⏎	B;ADKj
universität	^BU8AC
unles	g~7"=%
unles it	cEDBLB
unles the	aMX4=5
unles we	aLU>L?
unles you	&~2"K8
unles you'd	dR;DE>
unlimit	<aL_?6
unlock	NO26XY
unpaid	v1#PS,
unpaid .	[7AS?M
unpaid after	fCHBCA
unpaid on	dCD<FC
unpaid toll	EILEaI
unregister	WQFSJ=
uns	GOAP'c
uns eingegangen	KD8gE7
uns kein	f@F>H<
unser	5L:aVC
unsere	8::b?[
unserer	6V98:^
unsubscribe	?=ABh<
unter	I3X7Ba
unterricht	WC?@EV
until	.n"6oE
until .	P^L7FG
until :	4j?NBG
until april	7M>WFa
until dec	@NG<[P
until december	VAH]U7
until feb	1_^7H@
until february	:m;(g%
until it	UK8UKU
until jan	a@VUC6
until january	YU"IYE
until june	NZ<6^0
until march	.l"AUL
until may	2Z;I9[
until november	2VV7ST
until the	RJ-TTM
until then	F+MW?j
until we've	h@<=P8
until you	>H]>EX
until you've	Y[IFH>
until ⏎	9b8Hg"
unus	/nX25-
unverändert	M8U<Ba
up	LZ:WQE
up !	AaMD:T
up $	T=I[IB
up .	<0HoQL
up :	J=WUFQ
up a	Y?WD?Q
up after	@>D@Xa
up again	NbF=:I
up and	T]>4[8
up before	_;N7a/
up by	]V@?U=
up for	F43ISm
up from	2U]P:I
up front	]<QJ[)
up in	NGdM7:
up is	9NCFDb
up on	Hu@@L3
up or	TOYEC=
up the	9?+p0W
up to	Fs6=X<
up until	<DVT?^
up with	e7>8LR
up your	ZLM5:Z
up ⏎	fWA.GF
upcom	BKDaCC
updat	1ULNBa
updat our	D;F>Jg
update	R;W'aQ
update our	N^MHI@
update your	[692d1
update ⏎	9?[<;b
upgrade	RV62^3
upi	CVMa>=
upi ⏎	CEJaIA
upkeep	hB=AFB
upload	IC7<Sa
upload your	AEBFIb
upon	aIJ3HT
upon receipt	dMDDNB
upon the	b@HILI
upper	TH;@C[
upright	I:<YEZ
ups	OVQPK:
upto	]Q43[?
ur	QDA==c
us !	6MUWRQ
us $	VB[BM@
us .	QQUNQ;
us :	L<LGMd
us a	PZI45V
us about	W?DAC^
us again	NbDFJ9
us and	AO[<XH
us any	B<?eDO
us anyth	C@F[N[
us before	aO57KS
us by	hL8:"[
us for	1sR24?
us have	s4I;;+
us if	6aL8PO
us in	>GDX?c
us is	8G^KLY
us know	"_WQ5S
us no	D@FJJb
us not	@cIIIA
us noth	:GF]YD
us on	JF^P/N
us since	_C^IN9
us so	_[6CCA
us that	[5@^BR
us the	aN.KRG
us to	_L3EAV
us what	AY>HIZ
us with	hEFBI<
us within	eJHDJ>
us you	;1XXLb
us your	WSGBU:
us £	fIC>I=
us ⏎	;BQH[X
usa	KQ;:;]
usage	hRB5GH
usd	8T2Qk9
usd $	HaN<OB
use	@c&3Ed
use .	@H<ZIa
use by	?QADZQ
use it	'j13GZ
use the	b23D3j
use them	;kD@=8
use ⏎	__?ME5
used	@hVJ-A
used .	?[e;G>
used :	PVMUN@
used by	9_]@C;
used up	[U2P:K
used ⏎	XHPWK@
user	R9@I]O
using	QEBK?_
using it	U>@DDa
using your	M@UaLG
ust	MA@:Za
ust .	DGD>[Z
ust id	GIKGNa
usted	9SX8EY
usual	KJZ1:a
usual .	J9a6A_
usually	?8AD[c
ut	RTE@IW
utama	HJNhN=
utama ⏎	IJNfN>
utc	;]H@CY
utopia	EaG@EF
utr	ONO>LW
utr ⏎	ONO>LW
utrecht	GY=8KY
utrecht ⏎	=^F>MZ
uur	&MJ'Sg
uur .	@S?@AZ
uw	BZKUK:
uw abonnement	>NB]E=
uw nieuwe	QP8OAU
uw opzegg	?5@aDV
uw reken	H:_R?7
uw verzeker	BQC:H]
v	>UKLQO
v .	GYUMK?
v :	?@DPCa
v ⏎	BV>Ba>
va	9WH8B_
vacat	QTEaG<
vacate	CaA]H9
vaccination	8E<5:o
vaccination card	FDJFBa
vaccination record	I?JFNa
vaccine	W5D?Ae
vaisselle	@MDBa>
val	9BJVNa
valable	0Y4-cL
valable du	;Z=:[K
valable jusqu'au	>J@:aT
vale	DK=[VD
valentine	S?CG^>
valentine's	JAA@c:
valid	"q/1i8
valid after	7eE:K;
valid for	1Y==SY
valid from	>]AWQ?
valid thru	@aHDS:
valid till	MU9FNO
valid to	'YP=EQ
valid until	1n43^*
valid up	GaMLM?
valid without	BCLLIa
validity	@iDBH<
valle	XC8UE=
valle ⏎	XC8UE=
valley	SP.IWT
vallé	>YTAIQ
vallé ⏎	>YTAIQ
valt	KP>SGP
valu	9BaFQM
valuation	J4OJN_
value	GLT([T
value $	e6?=EV
value of	J<aLV?
value rs	@VCJKT
value £	RZ;DA[
value ⏎	SI@CGX
van	KN=W^:
van de	V/NJ;a
van je	K^<SB6
van ons	87Q;?e
van rensburg	OXDVL@
van uw	OQ5a<4
van will	;XZDV;
van wyk	U?Q_G>
van €	RBL_O"
vanaf	:6YBIb
vanish	=j>::5
vanzelf	5T;V>R
varga	8FD@Kf
variable	=aGFV>
varifocal	I?]V@;
varifocal are	I?]V@;
vasseur	ZDAUD:
vat	p'<;RP
vat %	_FG=IT
vat .	DEKZY;
vat at	TII<G[
vat £	qB87?5
vat ⏎	_4O9TJ
vault	:]YHLB
vaut	WAJ@]?
vecino	eP<9?<
vecino :	^UB?F@
veel	:TYVE2
veg	U5:XON
vega	?aIGJQ
veh	[WJLE>
vehicl	E^;09[
vehicl ⏎	HUB;DV
vehicle	Jh0X:<
vehicle :	_H<FBS
vehicle licence	AaMHN@
vehicle no	GaMFNA
vehicle registration	SYESB>
vehicle tax	FV@^I9
vehicle ⏎	<WMSFV
vence	aXA5@6
vence el	cJD9C<
vencimiento	Z[6HA<
vendredi	S>DA=^
venir	Y5C;?a
vente	VL@=WP
venue	AGIAIb
ver	CaIAGJ
verbrauch	_<V5D6
vereinsheim	_>SL9<
verfahren	DE=cH@
verfällt	7i45O5
verhoeven	NC^@D@
verification	CA>AJg
verification of	CFCJNb
verify	@W?E[S
verlengd	?aCVE5
verlengen	8i>5CF
verliert	DcF?L=
verliert am	DcF?L=
verlängern	4d?7?K
verlängert	-_2I9Z
verlängert sich	9k?0AA
verlängerung	=kA<E4
verlängerung bitte	BaHJG=
vermieter	IZR<IL
verrechnen	5Be=IU
vers	L8SW:Q
vers le	>:Ua>V
versammlung	PCVD?R
versement	I9cJ;6
versicherung	@[IN<T
versicherung ag	PXR0GO
versicherungsnummer	T>]9D=
versicherungsschutz	Z[E@K@
version	:X@=<^
versé	D4k(7I
versé le	I;k2>/
vertrag	"a)a7@
vertrag zum	?a?OI=
vertragsende	=aA[?3
vervaldatum	;<>dGW
verwarnung mit	iFDDI4
verwarnungsgeld	[76a<C
verwarnungsgeld ⏎	fHFEI7
verwerkt	;8V[EV
verwerkt .	?:XSGY
very good	=aB[AC
very latest	aJCGED
very patient	P<UJK]
very sorry	7_TTCF
verzeker	BQC:H]
verzekeringen	;g=<B;
vessel	JS@W@N
vet	@WGA@[
veterinary	IR3kA'
veterinary clinic	DGFcL=
vets	ZF+T7R
vets ⏎	Y6:U?M
veuillez	TJ[8BK
vi	NE=PC]
via	aAJ[4,
viajar	@fC?F=
vic	aFNIOD
vicarage	T>EGF^
victoria	JVB?]B
video	><@?[]
viel	A=]XGL
viel entrichtet	CJaGKI
viele	<cGGED
vielen	L;>]DR
vielen dank	ODB^F>
vier	@Q;;aE
viern	bIBD?>
viern de	bIBD?>
view	H>._YN
vigor	3[C_B5
vijay	=UCR]:
village	Q8@@Lc
vin	.]>/9k
vin :	:aG<HS
violation	WM?aD6
violation ⏎	dGF:I@
virement	/6oF4<
visa	6[Ic7O
visa $	4EaE@a
visa card	=aCVKG
visa has	QZXAJ8
visa ⏎	SN7c>2
visit	Di7Q6N
visit $	WGFXF@
visit .	7REXGY
visit :	W?@VKQ
visit jan	WGAXI;
visit of	XBSKI9
visit on	LAAdD9
visit pass	HCCELa
visit the	JbJJL;
visit ⏎	JcT83=
visita	T9BTAS
visitor	Kc@08N
visser	>VGMLX
vito	PA=_CC
vk	MAHaJ?
vk surybk	MAHaJ?
vo	RC[<FA
voaz	_CC7BT
vodalink	>aFWD@
voice	ZBDZJ=
void	'_D^_'
void after	+hN3Q1
void if	=:C>cP
void ⏎	<IEbKC
vol	A<<PaB
volgende	46L7Oa
volkskasse	:YT=FW
vollständig	;<>]GY
volunteer	GD@C=g
volunteer ⏎	@BFI@e
vom	>6B^TX
vom .	87H^^R
vom bis	9U*@aU
vom ⏎	Q2LV,T
von	C*O^]E
von bis	S;P<OT
von eur	O0T&_G
von euro	R3EV_+
von ihrem	_>1a>6
von selbst	8I82Wc
von €	O"]VM"
von ⏎	7QX<IZ
voor de	KX;SBM
voor het	a;<TC7
voor uw	FBSaD@
vor .	KO<WAT
vor ablauf	>UAAGY
voraussichtlich	0Sc3:S
voraussichtlich am	;Ba=EU
vorauszahlungen	U2XN:1
vorauszahlungen €	V9QT>6
vorbei	6Q[AIW
vorgemerkt	<TFGGX
vorher	WLX8=H
vorliegt	MYDWH<
vos	MI^1KN
vote	[1:V4V
vote by	@BIKJc
vote on	VEA[=@
voted	C=ZU@O
votre	,VWXYB
votre abonnement	<bBN=7
votre carte	7^WW/)
votre charge	^[=3E9
votre chèque	TDSSA;
votre coli	=>A@^W
votre compte	99Gb<^
votre contrat	R[0P3H
votre cotisation	UB@YDD
votre demande	<<AbEW
votre facture	?DTaH;
votre fils	DW]?H<
votre lave	@MDBa>
voucher	0oVBL(
voucher .	YDE;SU
voucher a	;A_XFB
voucher for	=SaNA;
voucher no	7b=A7X
voucher £	3b?_>:
voucher ⏎	P^S4;C
vous appartient	WYGIJ=
vous avez	GK>]>Q
vous disposez	cGFCIE
vous n'avez	H,4d>S
vous ne	9gBRD5
vous pouvez	ZHD>ET
vous sera	Q9S^R5
vous seront	=A_?BS
vous êtes	>DDU]E
voyage	QR>?;a
vroom	aOA<GL
vroom anneli	XLWQG5
vroom ⏎	^Q.*1Z
vu	?@Z??]
válida	?A?BcB
vóór	?h71PM
vóór december	1d3S.U
vóór februari	6696fV
vóór maart	^VB8HD
w	bCFEPF
w .	YWO=AE
w ⏎	[?OKHJ
wa ⏎	PUH<GY
wage	13s?-X
wage on	KAk4A2
wage ⏎	;FcHFJ
waggington	_8F<XM
wait	PST;UA
wait .	=OIWWJ
wait at	=?>A?h
wait for	SLc,3K
wait list	dX;O67
wait until	ZFWEP?
waiv	M5M_8F
wake	OPA]D>
wale	<[H@[H
walk	3KMiY:
walk holiday	LFZWL@
walk in	99>dXH
walk ⏎	@PDZGS
wall	KY8YP=
wall .	T<=_@<
wallet	K;KOb@
walt	D@?aAX
wangenfeld	PLF?HY
wangenfeld ⏎	PLF?HY
want	aa"HQB
want a	JFAB;f
want by	kG:?=;
want it	a[;7?7
want its	gAE@J=
want the	aJ:AUQ
want to	6W4d^9
war	11Nh:U
ward	0NYJ3_
ward ⏎	:R77<h
warden	NdE=DA
warehouse	@>d&aH
warehouse jan	9C[@Ba
warehouse on	BGd@CE
warm	LA=]CR
warmly	UBD?WT
warmly ⏎	UBD?WT
warmth	CGbDJB
warrant	aU9IK9
warranty	Gi@:8L
wartet	=V>D^=
was	<:Zs9E
was $	J4<Pc;
was .	S@FBI_
was a	]5OT4D
was approv	FJg6BD
was cancell	QAc/EX
was deduct	<;cRJD
was due	?*Lr>2
was for	:iC@@<
was grant	ShQ8@2
was issu	WW8ABM
was not	]ZIAM9
was on	5?P[Da
was paid	aV.K<O
was payable	MD<XMZ
was receiv	>FZ]GA
was taken	HX>R[6
was to	;BFgKJ
was too	;CT_J9
was within	:HaUMG
was work	[DLPE>
was £	Q/S<LX
was ⏎	?EI]EM
wash	6L4LKe
wash machine	9^FU@P
washington	;]LAMa
wasn't	nU?5>0
wasser	X6N67W
waste	GJ1h:M
waste co	Z>BYK>
watch	*WN_HF
water	k#5S,V
water .	a9>Y<4
water kl	bNJ@N?
water refuse	ADHcLA
water sewer	aFGEFF
water will	@CF?De
water £	UO=ZA<
water ⏎	a@FKEI
waterproof	aJMGNC
waterschap	GAVWB=
wattle	Y7::Be
wattle creek	M?HGL_
wave	GaIKO<
way	WI^G?B
way .	G^F^69
way and	@Bg;DJ
way to	][@EH=
way ⏎	K6W9SY
wayne	cJNGHA
ways	iR=BBB
ways to	eGGJKB
we	_MQLG?
we accept	@>OcDB
we agre	mT32E5
we all	GbDGI?
we are	JZS2JU
we ask	rD45C+
we can	d1?-ZT
we can't	Jy7+-B
we cannot	USP5Z2
we charge	_PK=ED
we check	>VFAF^
we collect	C?[6b6
we confirm	2;8oFE
we could	CKJNaH
we couldn't	fS=6C9
we count	_UAGC>
we cut	IAWa?@
we deliver	[I@GWD
we do	Ha6I8T
we don't	Bu1/3D
we gave	>gFHI9
we get	Z5;]Z3
we give	aH=>@S
we got	-TdVA?
we had	VF:]FA
we have	K4KmKG
we haven't	^]6.[+
we hear	2ZWEa3
we hereby	?:HBLi
we hold	RHX.<U
we hope	>OPU;Z
we inspect	9TGGNa
we keep	bOGCD<
we know	TH;;VY
we like	^=EDAU
we look	^@F7BX
we may	T_><a3
we miss	Q<=?[Z
we must	aXK2<2
we need	iP3"ER
we never	]HO39X
we no	I^@ODN
we notic	BRKZM?
we only	=BPER]
we owe	.Ho4EI
we paid	g@3<EQ
we pay	6>m59B
we receiv	?6HbFY
we receive	aMFDMB
we said	NNYRD8
we say	dECCJA
we sent	SI@BJ]
we shall	UVMa=)
we should	KL78U[
we start	G[[T64
we still	@D?7Gj
we take	i383Aa
we tried	cO>7>N
we will	3>ZbFO
we wish	^6U?;U
we won't	JU(g4=
we would	EZ=?SX
we write	9^>G@X
we wrote	ZRBSC=
we ⏎	BM>aLL
we'd	]V8FLF
we'd be	b:>@Z7
we'd hate	Ph?9;5
we'd like	GF9>Nd
we'd love	RLYDN5
we'd need	a@;>;S
we'd rather	UMEEa:
we'll	8'VbOd
we'll add	Z<?G^<
we'll be	4=;[>b
we'll charge	)B/t:G
we'll collect	(U:l>G
we'll give	F1=QgG
we'll have	a8O29Z
we'll keep	g73a?1
we'll knock	PECGb>
we'll look	VCL<HW
we'll pay	'Mr,OJ
we'll post	G<?^=Y
we'll put	WZRBC<
we'll renew	?NCOHZ
we'll send	K3NHUZ
we'll set	O:@;Jf
we'll stop	AO<[^4
we'll take	AZ,bMA
we'll try	a<NP;J
we're	L0RNDa
we're chang	97>?;n
we're clos	CUZY@7
we're in	?B?C[V
we're sorry	JJdSC,
we're work	=DFJaK
we've	KD>mJ>
we've been	Uk<;;2
we've cancell	>7>eHQ
we've given	TI@B_<
we've got	V0SW?M
we've had	J@U:Oa
we've heard	XSC>W@
we've look	6Fc;ZK
we've not	^aEDG9
we've put	=W5TSO
we've stopp	SaC.F]
we've told	=E?eIB
wear	W;8C.e
wear short	>BJJEd
weather	ON7^;I
weather permitt	BD@cCC
website	He@37Y
website .	XMF8?Z
website and	HbJFGI
wed	I3*Z;h
wed feb	T<@;>a
wedd	XQR7P6
wednesday	G4A&Ju
wednesday february	6BJJGh
wednesday january	Q:@DNa
weds	X@R7=Z
wee	9GDTbH
week .	9JeQCI
week :	Q>YEVK
week ahead	[H:U:L
week and	@i3Q>I
week at	XWOER5
week before	f94W6>
week for	XA@Fa=
week from	[^LG?5
week in	B>EJ[Z
week is	NaEEG>
week left	CbGCEA
week only	=;CDg@
week so	JR[9BU
week start	N=L?>a
week to	NZ<YR6
week £	PC?aE9
week ⏎	B6hP=C
week's	bFDGCB
weekday	:@?YVY
weekend	M?)DhL
weekend .	U=<VOL
weekly	HDg5>O
weekly rate	UJaEK?
weer	C_HOM?
weg	R]AFJ@
wegen	;TKMLT
wegen der	JXZCC5
wei jie	XBD?H[
weigh	<@aJ;_
weir	JIU?JY
weiter	+aDM5T
weitere	9UH_E6
weiß	PT@;IV
weken	7_A?AW
welcome to	;L]MAV
weld	]NX=D:
weld llc	^QQCH6
well	62eNTT
well .	E3Z:7d
well done	=>eU8D
well soon	S=D^J:
welli	I>>S:a
wendy	@YCVCO
wenn	aa5+?9
wenn sie	6j@<DD
went	A2DZ0c
went out	A8U^HM
went through	@Z@aD?
went to	=7;MAi
wer	g054<Y
werden	O-NKI]
were	S<Qb-G
were out	RIN[G>
were so	=AX^J:
were ⏎	G@H^MG
werkstatt	ITL6=W
wes	D=@L@b
west	X:L>A^
west ⏎	R>SKFV
western	Q,KD[U
western bank	>DWOIU
wet	LQ@U=Q
weten	88;A?j
wharf	IH:WWN
what	5EOh2Z
what it	C<BeIA
what we	QA6TGW
what you	DK>W8b
what you'd	?NZDWH
what you'll	:ScEGA
what's	WU2?KQ
whatever	E^6M9U
whatever is	;cHCGQ
whatever you	=WGGJY
whatsapp	BEDFaB
wheel	ZK?RR:
wheeler	YO@XE;
wheeler loan	Y?CZG>
when	_<@)XY
when :	F@RUEa
when he	WDZHC@
when i	n:7=E8
when it	BV8:VY
when it's	<=FM_X
when the	WT-<SL
when we	kM<=>5
when you	a74"]a
when your	VS@AKT
whenever	2;P/]e
whenever you	9=68aa
where the	RY?FGN
where they	;OA>D]
where to	IZaGH8
whereof the	HCNNOa
whether	3GLBCj
which	lLBEH=
which a	aJBEME
which by	>Z[IH;
which includ	CMa@N?
which is	]><X?N
which leav	cOBEF;
which make	aCHGGD
which mean	aa6D>H
which the	bU=>ED
which will	87H>_Z
which would	<DF_JU
which you	:IBHV]
which you'll	=Je?J?
whichever	<OFG_O
while	@n,1a:
while the	QVGC=V
while we	O:B6?h
while you	Ed9;^2
whisker	CbIDT;
whit	D7DFa_
whitby	RT9NET
whitby ⏎	XS<PGD
whitcombe	bME@IB
white	Da5T-^
whitlock	AR7ZEV
whitlock ⏎	=PEaJG
whitsun	PGUTM?
whitsun week	PGUTM?
who	P=K;]W
who has	]<DB@X
who's	@YMMNW
whoever	<[HHHU
whole	G@]XR<
whole life	I<GHLc
whole of	EaFWL9
whole sum	bK@CFD
whole £	]@Y>KA
whom	77Y?Ec
whom it	A>aGLV
whose	vA9/:1
why	;=?]YS
why :	>DDaHY
widerspruch	]<P>C@
widerspruch ist	Z=R@FA
widow	B>FJ]S
wie	?3RcTF
wie gewohnt	@AX]H=
wie gewünscht	AQB[I=
wie immer	L>U[A7
wieder	IHT5;]
wife	CH>_OP
wife ⏎	:AIa@^
wij	N/KaKH
will	1Ekb:L
will .	^RA;IH
will accept	cGFCIF
will adjust	A?BOCb
will be	9EZ]>X
will bring	L7g3<G
will call	G4N@<i
will collect	I>4kHH
will come	,IWPUS
will deliver	F?aZH@
will drop	T=VYGA
will expire	;??C>i
will follow	8B8hBN
will get	<DhDD>
will give	U_ICC?
will hand	:Ef@D>
will have	MUX32O
will keep	_W;RI<
will leave	1U7aGT
will need	DdIEJC
will never	=JbGNE
will no	UgA7>>
will not	XX7Y8E
will pay	ANaZ7D
will reach	72gVBI
will receive	FD>ENf
will renew	Q4A^FZ
will ring	U>@DC_
will see	BUe:A8
will send	1:hKEQ
will show	@7iO?6
will start	:6]Z]6
will still	?dD>DJ
will stop	5j9R?@
will terminate	FaKMNB
will then	RV=YG>
will therefore	AaDOHA
will transfer	:?aEZ?
will you	N5MEW]
will ⏎	I@^>GM
willen	6:B:Cj
willow	<a8QON
wilma	=ZFBCV
wilt	>b9:;R
wilt u	;c:;;R
win	C9ZKa4
wind	LWP7WE
wind up	B^CEV<
window	]2"_WC
window .	aGGJS?
window done	VC;Z>=
windscreen	@gK5I?
wine	3LQ<f4
wing	9PU8ZQ
winifr	@XaT@5
winn	UE9B_?
winner	15UNbL
winston	8Y;[AM
winter	>:DGlJ
winter .	?GCDX[
winter berth	M@B^FB
winter sport	DTMKX?
winter storage	aUKC=B
wiped	+_1^EQ
wiped on	9^<4Ia
wir	PAGQ=Y
wir am	GPa2>K
wir bestätigen	8J7k>4
wir bitten	n1(U>2
wir den	A]7^>4
wir haben	?JD[IN
wir ihn	VHC@GY
wir ihnen	*Na4WX
wir ihren	ZN93a=
wir wie	<KIaII
wir überweisen	*@n9DB
wird	,:aTC^
wird am	(R5b:]
wird bis	6FaB?X
wird der	YQ?=CR
wird ihnen	<Bg9D@
wird nicht	9Z>UEP
wird wie	A>YMFW
wireles	EM?aSA
wirksam	V@VDL?
wirrabeen st	OWHWG=
wish	KOMV0R
wish .	J;EeK=
wish to	ObAOAA
wish you	a5669a
wish ⏎	7REMJ_
wit	IVQ/?X
wit ⏎	IVQ/?X
with $	j:C<A?
with a	HNJPc9
with all	[]F>ID
with an	S_MJL?
with any	B>IGbC
with best	:=^RJS
with by	CCaCNI
with children	DQE>Ga
with code	CFDFa=
with days	L;JHHb
with dr	D;R6Be
with effect	7QUTBS
with fine	aFLDLB
with him	OC?@[Q
with it	Xq-28(
with kind	YD>ZI@
with me	fG8;=M
with no	DbS=U5
with one	@@CHZZ
with other	E@II_D
with our	;LSCbF
with payment	e?>Q<;
with photo	ZV]@J9
with receipt	HJGcJ?
with thank	8=.x7&
with the	DLSL8_
with their	?FKHGc
with them	]>E=C[
with this	B91SiE
with us	WbG8FD
with you	/OaPJQ
with your	4?eNVO
withdraw	KS2CWX
withdraw the	XKF>MY
withdrawal	:AN:Qk
withdrawal deposit	AMHDNa
withdrawal ⏎	9@;WHc
withdrawn	4.I{M"
withdrawn .	<?:nD9
withdrawn and	=HCcHD
withdrawn on	X@7XC?
withdrawn ⏎	8G@gFA
withheld	PEK5G^
withheld $	EHX@IT
withheld ⏎	GHGLMb
withhold	;HM@Lb
withhold tax	=FSDN]
within	C9_BC_
within a	=PCVF^
within days	XPAE,[
within hour	IFc>LE
within ten	>LcCKF
within the	EKVJ^@
within three	CW[QK;
within two	<8OR?c
without	kq2"7;
without a	Ij8>;J
without any	K@aAGU
without fine	f?KAJ?
without further	j@C=I<
without insurance	?dGDLC
without it	Ao659F
without one	<hJCD;
without you	a8IaH9
witnes	=EJIIg
witnes :	EHLMJa
witness	?aIHJU
wks	aH?GDD
wo	BAKELc
wochen	P[.JW7
wohnung	QUY-6K
wohnung .	J@BFDa
wold	@]LKMM
women's	Z>@=EU
won	'5m6a0
won !	:HgBB?
won't	8[:h3N
won't be	NE7o@?
won't go	SJE[J=
won't have	UAF>La
won't open	>aHDGN
won't pay	Va@A;D
won't renew	CXI<KU
won't take	;D?aEW
won't work	?XEHEX
woo	WaLJI=
wood	WLA9>X
wood ⏎	OCG?B]
wooden	T@==UU
woohoo	TBVT<:
word	R6R4;e
wordt	UaA%/V
wordt niet	B^B<DM
wordt op	Z4U=@T
work	5XbBBT
work $	QK@XKG
work .	;POV,Z
work :	>EWCK^
work after	D[JXI<
work day	?V_QH>
work days	=>fL;N
work for	aDEILJ
work hour	CS@YBT
work in	5LSE]L
work is	[W9CJT
work on	JGY9MY
work out	a3W@?A
work permit	FiLMM9
work with	=Y:PFU
work ⏎	EaPON9
worker	/WRXQ?
worker :	@ZW;DK
worker branch	9>;aGY
worker ⏎	?KT^?6
workshop	JP?Y9W
worry	A:9OOh
worth	<^Z/c(
worth $	>[EGY?
worth a	GYGHV<
worth £	2VaC^5
would	gT4EDC
would be	dW551H
would go	BgDC>>
would have	668gDW
would suit	fFCAJB
would you	bKQ=?8
wp	JZNWO?
wrap	NQ?ONR
wrap up	;UE>VW
wren	9VZTHL
wrist	P[T8BG
wrist .	@VYAEN
writ	.bLG2Z
writ by	4bDBDW
writ of	;NbLFI
writ to	NX=EGS
write	WFKA<a
write again	F:JILg
write to	N_G;8R
written	G_=^C?
written notice	7ZLJLX
written off	IDCgJ3
written on	SXCWI?
wrong	C@a[N;
wrote	NF?aC<
ws	=4CTAf
wt	EaMNMA
wurde	>"HcXR
wurde am	B1MY=]
wurde die	_BM>>A
wurden	U;[=CA
www	JBHIKd
wyk	U?Q_G>
wyk ⏎	EASaJD
wäre	W7AaI;
x	YIFR6P
x $	aA=WD8
x cm	@AECZZ
x l	BFKFMa
x £	]7TM6<
x €	fGE:FD
ximena	^<94Da
xmas	XF:XCC
xp	GaKWH<
xx	G8SaMP
xx ⏎	9FUVG[
xxx	E8WPE]
xxxx	XQ;[G8
xxxxx	aCB?F[
xxxxxx ⏎	TPMYN?
y	@@HFHj
y .	<DAFKf
y el	MLS2=Z
y la	^877?Z
y ⏎	DEK>Kh
y'all	ZB[F=>
ya	PF+^2P
ya está	X=:XH:
yann	^?D9GY
yard	]BGQ-P
yd	jED;=8
yd kvp	_TIBH>
ye ⏎	N^OQO@
year	@u269^
year !	[QHG<M
year $	AbEFFB
year .	9dAICS
year :	?VPPKO
year ago	FdIJAE
year and	LkG)JE
year are	IXD?@V
year as	BbKGKC
year at	:bEF^6
year end	O<TYG8
year ended	M?PJIZ
year ending	:?62Bn
year ends	?CE=Ec
year fixed	AaELJE
year for	HAKEMb
year form	ULVJO@
year guarantee	EeGDB>
year have	DcGGE@
year in	a[A@C>
year is	QXAA?R
year of	MKJY6N
year old	:ZVBSH
year or	?cZKD4
year protection	?SHGa=
year runs	B<G[;_
year so	=hHGH=
year term	EaJMMD
year thank	MEGADa
year the	cGLDH?
year to	7TG@4h
year we	<cBRGF
year which	DgLNJ:
year with	=8=d;Y
year £	QO=[E3
year ⏎	OP:HVV
year's	Pd,5'X
year's day	QaEIJ?
year's price	?eHE?<
yearly	IWUA2S
yellow	UR6>:Y
yes	BS=,fL
yes by	?>FKaT
yes ⏎	@WHEHT
yet	h[.0O@
yet .	Xa?:?J
yildiz	SAQUG>
yo	kE<<:E
yoga	?[B@];
york	aAE6H^
york ny	bVMGN=
you	6NgaJE
you $	93qK8D
you .	AO[XQ:
you :	>Mh-7K
you ?	P]R-W3
you about	7BZMD]
you accept	9=_E[N
you all	:DZJ=a
you already	MV?OCR
you another	FfFCD<
you are	65TSSh
you as	GWP9_>
you ask	=DUBP]
you asked	[8NP6V
you at	+9dLKY
you back	ABZ>c6
you be	O[CMW@
you before	MJaXJ8
you book	,E<QjF
you both	e=?EBN
you bought	/ZJV4T
you by	..y2FV
you call	J?DCaD
you can	8T6N*l
you can't	2a22]R
you change	=CFaJO
you choose	C]EFV>
you chose	Z<YQ;6
you could	AW8DYJ
you cr	WO@;NW
you did	JEDa@Q
you didn't	_CPBI?
you disagree	P9M<>a
you do	ZGFP-S
you don't	5Fcb7G
you down	MV>T<M
you drop	i@EEE:
you earn	Z<S9CU
you fancy	6SUB@[
you fetch	TDC?GX
you fly	FV7U3U
you for	A>Tk;J
you from	IPA^>9
you gave	1P[W0O
you get	U-h/;L
you give	>RGC[O
you go	2YPY>L
you got	AP@R?a
you had	J;@HPb
you have	aN;@OP
you haven't	Qd854R
you hold	@HVa>J
you if	JcEGFD
you in	DD)Y_S
you keep	R_FFG=
you know	TaQ-DH
you last	=@_DIU
you leave	J<>4=h
you left	W8YFCE
you let	fIKF@6
you like	PA.._a
you may	(j?QRP
you miss	h?J5O>
you moved	>k_5@(
you mr	CG=hI7
you must	Sq>+T0
you need	?Z=X2U
you needn't	%+_]:b
you no	?fFPG8
you now	A<8fBO
you of	I<ZLKW
you off	<=V^CJ
you on	2Fy24Q
you only	cOHGJ>
you order	BG57fO
you out	QTa?L>
you overpaid	;IaVHC
you owe	p-"aG0
you owed	WL?ZK>
you paid	%<ao=?
you pay	CUA['X
you paying	CAMNaD
you pick	h8M@=>
you please	[IH]L:
you purchas	EaHDBB
you r	4G^aH;
you return	O[BT@?
you ring	]E=D_3
you said	mJ4F3/
you say	7WP<[H
you see	bSF=G>
you sell	@OEYDU
you send	G[@6_:
you settl	:EX_JE
you should	ZCS0TE
you sign	VS)Ib8
you so	a??TDA
you sort	aEHBIG
you spend	D?EFcA
you start	:VfJB4
you stay	MaDFAF
you still	Rj7G8;
you tell	+Z]4>X
you that	HOW:RP
you the	?Ai-IR
you then	=?aAa;
you think	FML27d
you this	6SIW[E
you through	0_T7_*
you to	NS0a;R
you told	@DQKDa
you took	-iET7O
you transfer	kG;@BC
you travel	^WEBD@
you turn	CB@_;T
you two	a_AD<4
you until	aSU580
you up	Vb@9R2
you use	TTE;AR
you used	T6cEE5
you very	[DBZB7
you wait	2^]9[3
you want	ZY36KN
you were	j?8c30
you when	2@X>;f
you will	<YaA2N
you wish	BW?cE8
you with	QUB?HR
you won't	GDOcHI
you would	BgY<I7
you write	B_XFH<
you £	D>z.B'
you'd	CeFABS
you'd be	:X?AQT
you'd have	9hUBF5
you'd like	8W7YHW
you'd paid	?JaHLF
you'd rather	XDM55Z
you'll	"lu="F
you'll be	9_g#2I
you'll find	:Da9>]
you'll get	EKl.4E
you'll have	'KXU;]
you'll need	Uk:;F1
you'll pay	LaCLD@
you'll receive	BTaJE:
you'll see	=EeOG2
you're	LTR[4G
you're a	JXJI<S
you're all	9/XW?V
you're away	Q?BBDa
you're cover	=XF[HE
you're entitl	?_U9D<
you're in	CDaMEB
you're leav	BER_K=
you're not	a6AW@S
you're on	fJ0V/(
you're out	_?>]F9
you're pre	CDGDa?
you're still	?aVHHL
you've	DaJY/@
you've already	LI?9Hd
you've been	QSE0OW
you've cancell	9cEN>9
you've chosen	@;>QHd
you've given	MHG]G>
you've got	aGIU:I
you've had	_f6121
you've left	@VDZHB
you've paid	S.[D@a
you've still	>ZJH@X
your	5abXAB
your $	N6fF@.
your .	M(gWO"
your aadhaar	IAMJMa
your acces	aZ@IH=
your account	H9mL9H
your addres	8[RAXP
your agent	EaaFG<
your agreement	4d@_F1
your annual	WM0U@U
your application	XPM@>R
your appointment	<<9;Hk
your area	;N=Hf:
your autopay	7G:LDe
your award	CVa;H?
your badge	>dW@B2
your balance	5[SZ7;
your bank	77x^7"
your bill	XJAbE#
your birthday	CG>=eL
your boiler	2S579g
your bond	T=aCA>
your book	Q:?a@R
your borrow	RE?aG9
your breakdown	<gGDI<
your building	FQJ[P;
your busines	RFC5[V
your car	LQ:GHZ
your card	U>aaB/
your case	U4aAAM
your certificate	GdJQG6
your check	e:NGAH
your cheque	e;5MQ5
your child	W7a6?O
your child's	TCX?AO
your claim	21w.N<
your clean	<C@MCc
your code	Bc<=XC
your college	;Je:B<
your company	aA;<Ca
your complaint	?IaLMF
your computer	DaKBME
your consideration	BEJIAa
your contact	:YCBaE
your contract	5c=^E7
your cover	,VQD@U
your coverage	PeEJF5
your credit	I21a>b
your current	]FR,>U
your date	D<JJX]
your day	E_?4:V
your debit	BVC@DW
your delivery	LLaEM;
your deposit	ZC_O2+
your detail	<hPCI;
your direct	U<<VDT
your discount	9gE?=A
your doctor	AUF>HW
your document	_PEEE=
your door	O4YFd+
your doorway	?H^>FP
your driv	=XGB]6
your e	:R;OWW
your electricity	_AU4KI
your employer	0EI_AX
your employment	C^<@HU
your energy	FdHA@M
your entitlement	Wa@HD<
your estimat	UX=FLL
your faithfully	K<DUL^
your family	ZK8WT4
your father	^=?SKQ
your favour	=WaHI@
your feet	IF_ME;
your file	G:;OEf
your final	T5J^?H
your first	?5A-pX
your fixed	0[:T=T
your flat	_>EFJO
your flight	[MT;<G
your for	CFREEa
your form	<DOWLZ
your fourth	]X?GKC
your free	.n4(1U
your freeze	YHCW=<
your full	IQKM[@
your gas	ZG=[AF
your gb	SF<7D]
your gift	QG;^?O
your glass	SGC@E]
your half	e[2757
your hand	S?aIIE
your health	J:>V=d
your holiday	?<c8GW
your home	TR7Ma>
your hour	>bYBK8
your hous	VUV@K<
your house	W?YGAO
your household	@GBF<d
your id	<cB@=T
your income	WD@EJZ
your information	6>;[Eb
your installer	]EO>H:
your installment	X=B[N;
your insurance	SS=8HY
your insurer	aS5HDA
your interest	LWB[K>
your is	XQY9@;
your january	[GOLD@
your job	;;XWFW
your landlord	3:bWCZ
your last	A>7aKZ
your late	FY=^JA
your lease	6m9VB/
your letter	.J6eAU
your library	?N[=FT
your licence	[S87NR
your life	a;GJJT
your loan	:L)RYd
your locker	6X?WV7
your maternity	>;aEHQ
your medical	8H<YKa
your membership	F]+P*S
your mind	aG;U@=
your minimum	McIM@<
your money	7XP;6^
your month	-{71/0
your monthly	UINU7J
your mortgage	JG8h>F
your name	G<)-da
your neighbour	BFVA^@
your new	T+,s-S
your next	Y6@>aY
your no	VYCDH>
your nominat	BLdCL<
your note	]QA8CT
your notice	-LTX?X
your number	[C/IOY
your old	,O]'Qa
your on	KI_?P7
your one	>U_EHA
your order	R8XF6W
your ordinary	[BZAE>
your own	MeE/NI
your package	8HFTc>
your parcel	385NYd
your part	[;[?F9
your passport	?^WF5T
your pay	22Td?M
your payment	DS2kW4
your paypal	8YZU<:
your pension	U*cF8O
your permanent	B@_?GR
your personal	;QBAaN
your pet	6OBYIa
your photo	[PW><9
your pin	6[UCCU
your place	dFA<EF
your plan	aENI3L
your plot	>dKKIA
your pocket	[Y@JEE
your policy	VVK3CO
your present	ZC9RVK
your price	:Y=WSF
your profile	=C=^V<
your protection	UXA89a
your purse	_@BAEW
your railcard	BYF>D]
your rate	CXcEI2
your receipt	9@P?aW
your record	A3GW=f
your refund	=Ec;LW
your register	Z@?ZL>
your registration	7M>KZX
your rego	?KKaIB
your renewal	A>F>Jj
your rent	WOAXD>
your rental	?aVFF:
your request	+'Dc9c
your return	Q3d3<N
your right	HdGHJD
your road	=IEBW[
your roof	BP?DXT
your room	TaBHD8
your salary	U4US@B
your saved	>JR[J>
your saving	5AaaS<
your say	@NIF?a
your scan	X@P>HN
your school	<X_DF@
your season	6R:aBT
your seat	aJ/SU/
your second	T<SDKU
your share	^A_7<(
your shed	9[[>DM
your sim	;V@>a:
your sister	=WaBB<
your slot	dEEH?A
your sofa	aCH>>W
your son	N>MEL^
your start	A@BZLW
your statement	5FORMc
your stay	aIHEK?
your street	0=;8q=
your student	:OYCIZ
your subscription	aM0_27
your switch	8?Y@]O
your tablet	EaGDJF
your tax	J-:R;i
your tb	AfKEG=
your tenancy	0]9ZFM
your thing	TaFFH9
your three	JeC?::
your ticket	:MaR5Q
your time	3YNSUD
your to	S?_SP,
your travel	>^J>T>
your trip	@TGJ?a
your tv	9RM[Y@
your two	Md:R;@
your unit	9aDICT
your until	5aE?Ea
your upi	>bRBA@
your varifocal	I?]V@;
your vehicle	eTEE@8
your visa	P9XTQ>
your wage	@=aL2Q
your wallet	?F8:eP
your water	X>=4SZ
your way	N;;>Dd
your website	IcMHI>
your week	_A>;[9
your will	Xa@GJ>
your windscreen	S_EEP=
your winter	USUCJ@
your work	=QU;DX
your year	=d?X:9
your yearly	NNP@BZ
your £	"MQgGK
your €	SU@X@B
your ⏎	B@U[9W
yourself	DGa6L^
yourself .	P6a4EV
yourselv	O?DYDN
yr	<[P[:E
yrs	=YCCIY
yt	LZNZO>
ytd	=EcRK:
ytd ⏎	DI_JM@
yusuf	Oaa<8(
yıldız	]J9ODQ
yıldız ⏎	]J9ODQ
z	:EPGAc
za	LAJ<SZ
zahlbar	a.SS=*
zahlbar bis	Y9&aI2
zahlbar ohne	bHAACC
zahlbetrag	BE^@HG
zahlen	WHMNO:
zahlen .	L@=cE>
zahlen sie	UM>7WP
zahlschein	a=U4E=
zahlung	U"HbD3
zahlung ist	8CSbGB
zara	SSI<GX
zaterdag	>:X>aQ
zeit	TFR<AV
zeitraum	F3EY5Y
zeitraum bis	D=:L<a
zelle	YAACZ?
zero	aJ'XU>
zero .	[:9[M<
ziehen	P:7g>9
ziehen wir	L>AaCB
zijn	BRU8@X
zimmer	>YACCZ
zinsen	:BbBGO
zo	;OA7[U
zoe	<ZD>F[
zoll	YD;@[G
zona	aPB;DQ
zonder	>dD>FG
zone	Mo.P":
zone c	BM<RI]
zone on	KCGaBB
zone ⏎	aU>T92
zorgverzekeraar	NW@CIT
zorgverzekeraar de	NW@CIT
zou	^9@DAZ
zrl ⏎	LNNbNB
zu	a9GLY:
zu %	@?ACd;
zu .	JVU0>Q
zu berechnen	e<>GK@
zu entrichten	_>5;X?
zu haben	OD?YDO
zu ihren	GAc<A=
zu zahlen	^L1[53
zum	WMJ=ZB
zum auf	QDa>BA
zum halben	?DBCc:
zum möglich	U?TFHE
zur	9<UDQ^
zurück	+<HJ4i
zurück .	0LPP=_
zwei	ZNE3GT
zwei wochen	aN8=N:
zweite	VQ@:ET
zweite halbjahr	YTA:EP
zweiten	6[a;DI
zzz	>FB[IQ
£	~"^^["
£ !	6<8:gR
£ .	~0?9E6
£ :	n;>:F9
£ a	MORK^0
£ altogether	c@JBHJ
£ and	a;YKE9
£ arriv	F;ScC6
£ as	hEB@K=
£ at	H4_8VP
£ back	[?_<81
£ behind	g<E@E>
£ between	YHWBB>
£ by	eTO4K>
£ cash	@HCdF?
£ come	62TaAW
£ cost	XI=QIO
£ december	cH9KD<
£ deposit	c5L.VT
£ due	O@;g7&
£ each	]L[2F/
£ fall	dGIGLF
£ fitt	F>79bU
£ for	d1aW?"
£ from	Y&JSI^
£ goes	?NdG>I
£ has	o5BL;,
£ have	F=:jA:
£ if	I317oE
£ in	PF^[:"
£ inc	WDE?Z>
£ instead	7^@>SY
£ into	a7b@A;
£ is	f/X<BI
£ january	hEJ7?4
£ last	@LIQH[
£ left	W@MXH<
£ less	LF^@T@
£ make	NA?_F?
£ march	hA<CG<
£ more	fX6AA8
£ must	mH=:C:
£ not	==_<Xa
£ of	aNP7>2
£ off	35;<o3
£ on	ZJL_;"
£ or	YC>Ba2
£ over	VI=SBT
£ paid	>4Sh7;
£ payable	GYFW>G
£ per	dU26P<
£ please	jKE2FB
£ plus	l?E?@9
£ receiv	396aAc
£ should	VA^?E9
£ so	g@C;EE
£ that	N@>Da>
£ this	_KW4N=
£ to	XCPZ78
£ too	dDJ>C9
£ total	RE;Q?X
£ vat	d>HDFE
£ was	A92mNE
£ water	fCJEG>
£ which	IDVaE>
£ will	#*sf="
£ with	PVN>Y9
£ £	g3SR."
£ ⏎	m0aSB"
ª	P?AXHJ
º	RB6RD[
º b	9DFYKa
à	WY(JDP
à défaut	bBJAGE
à faire	22X_>W
à h	U,/G/d
à l'accueil	FaIAF>
à la	cP*%MS
à partir	J>F>XX
à payer	_.&Z0;
à régler	f01XL+
à son	DdG@E;
à votre	XR[J>+
à vous	JPaAH>
à échéance	8a=MAU
à €	]F*Ea+
änderung	NF>>@^
è	X0=a>K
échéance	>a,_9G
échéance :	^XB8GA
échéance le	5]=PBU
énergie	XDVIB?
étranger	FcIFI<
étude	e@F?F@
étude de	e@F?F@
été	J(W]3N
été réglée	fAD=F?
één	ZXC?HA
êtes	>DDU]E
être	[>@9^=
ó	AY_@M:
özdemir	LRZ<F<
özdemir ⏎	LRZ<F<
último	MeB8B9
über	IUGW?H
über die	@]@:EX
über einkommensteuer	R?]>A=
über eur	KDCaF=
über €	A[=b22
übergabe	B^?9a8
übergeben	;EcDGD
übergeben .	;EcDGD
überweisen	L2a[H%
überweisen ihnen	:FaEKG
überweisen sie	n?(GR/
überweisung	T0dB06
überweisung bis	j?77>>
überweisung erfolgt	=AeABA
überwiesen	8Ek8EB
überwiesen .	;JcDJG
€	z"jRL"
€ !	=?=?g=
€ .	l1b,T-
€ a	a-CP9U
€ and	i==GA;
€ avant	UR=2Y<
€ bis	6TW>^=
€ bitte	l88;>>
€ by	a;M>U3
€ de	<;M:aZ
€ each	^@VJHB
€ en	;>dL@;
€ for	a:HM[5
€ from	NR3WV:
€ in	F;fHC=
€ incl	YJH[H8
€ is	V;d@C6
€ ist	[>3XA@
€ jusqu'au	aEGCDB
€ off	M=<?f;
€ par	TC_=C<
€ payable	K^M>B?
€ per	AbN9RC
€ por	dB@=G>
€ pour	^;AU<:
€ pro	Y>=BVO
€ que	J=VaD9
€ si	eCE@EB
€ terug	=Ae<@A
€ until	V6=Bc8
€ voor	RCTVG@
€ vous	<Bh:B9
€ which	HBCC?a
€ will	@BbFLH
€ wird	4>hH=<
€ wurde	?=>]DY
€ zu	PRX??9
€ à	n:<2?7
€ €	o56/7P
€ ⏎	d:WTM"
₹	ZCa>P'
₹ ⏎	K;ZOW6
⏎ $	^HBS9B
⏎ %	R=OOf8
⏎ .	:O2>2x
⏎ :	K68];_
⏎ ;	LID@I_
⏎ a	KRg>=I
⏎ aa	E9BGJh
⏎ aanslag	YB>SEC
⏎ ab	7=S7ZX
⏎ ablesung	U<Y4C?
⏎ abonnement	_W;JC9
⏎ above	B>IKaV
⏎ abrechnung	C>cN<<
⏎ abrechnungszeitraum	aCR8IF
⏎ account	V3@X:a
⏎ acct	SA<aF6
⏎ acompte	iEC2EC
⏎ activity	aHIWJ>
⏎ actual	JO_@OA
⏎ add	d@?DUA
⏎ additional	>NAYLY
⏎ addres	F^D7FY
⏎ admin	X?RPF?
⏎ admission	SAK@L]
⏎ admit	RaA<8L
⏎ admitt	H:D@Fe
⏎ advance	=;a6E_
⏎ after	MaM(PF
⏎ age	HCMKNb
⏎ agm	V9L@<W
⏎ agre	]?^>A3
⏎ agreement	QTIS8J
⏎ aktenzeichen	MA;bH=
⏎ al	=6C;Bm
⏎ all	7SRaGN
⏎ alle	H5Z8>]
⏎ already	DCa>Z8
⏎ also	Z[DVI4
⏎ am	:T:<]V
⏎ amende	aEGCDB
⏎ amount	QFMh59
⏎ amt	bC?EC:
⏎ an	[SJE1L
⏎ and	Y26@Ml
⏎ andrea	;aMUOJ
⏎ anke	IZ<17d
⏎ anneli	N78QQZ
⏎ annual	NJ4I5d
⏎ anti	IaONO@
⏎ any	1O@PT^
⏎ anyone	U@GC;^
⏎ appel	VIBUH@
⏎ applicant	-GZ89j
⏎ apply	P[H>[;
⏎ appointment	FFHL_?
⏎ april	_/FUCH
⏎ apt	ZaMEK:
⏎ are	JEMKLa
⏎ arrear	T2^W<-
⏎ arriv	C3ZN3Y
⏎ arrival	<EH8Lh
⏎ as	J=aGKV
⏎ ask	H[@>RN
⏎ assess	YK@MLR
⏎ assignment	E[WAF?
⏎ at	[LI5SL
⏎ attestation	@AZ<D^
⏎ au	N:UQ:S
⏎ aucune	=E]aB:
⏎ ausgestellt	<j<B>6
⏎ auszahlung	*<r57A
⏎ authoris	=[EBKY
⏎ auto	GR;aAI
⏎ automatic	[]NDK=
⏎ autopay	L?8d>5
⏎ average	B[YB?Q
⏎ avis	hI2'9P
⏎ avoid	=BJDa[
⏎ award	;ZAE;U
⏎ b	Qc@OGB
⏎ back	-QN6>j
⏎ bag	GM[SK>
⏎ balanc	aMCDKC
⏎ balance	JA;m0B
⏎ bandar	JNNcN<
⏎ bank	Y:IH>Z
⏎ base	a>=CIN
⏎ basic	BRy-@"
⏎ battery	?QGBSZ
⏎ be	KP@[EM
⏎ because	DN_Z<;
⏎ before	TK]9?N
⏎ beginn	K?K4@e
⏎ behandlung	bGGGJD
⏎ bei	b1U-8K
⏎ beitragsnummer	c@7TB6
⏎ beitragsrechnung	X?;UAF
⏎ benefit	5TZTCL
⏎ berth	_[E=A>
⏎ bescheid	L:g4=5
⏎ best	9_S<DQ
⏎ beste	SV/PGH
⏎ betrag	2>:fW;
⏎ betreft	HD@ADa
⏎ betriebskostenabrechnung	JAUXG=
⏎ between	NRR;?W
⏎ bh	GAJEMb
⏎ bic	BGGBKb
⏎ big	OaFIW8
⏎ bill	]CEXA@
⏎ bird	B@ZY@Q
⏎ bis	RB=O]8
⏎ biscuit	Qa@@AO
⏎ bitte	WG"N'e
⏎ bo	H>JQL^
⏎ boat	J<AWa?
⏎ bolletta	Z9<WD7
⏎ bond	87YBDa
⏎ bonjour	=Z_@-J
⏎ book	CUDRd0
⏎ borrower	O;@]DL
⏎ both	ML]<EK
⏎ bought	9k334S
⏎ box	D9TIUR
⏎ bpay	aLI@MI
⏎ branch	F6ZXRE
⏎ bremen	CICEHa
⏎ brother	eB@9>L
⏎ bst	MNOcO>
⏎ build	JaHFOB
⏎ building	BbDIKA
⏎ buy	8ST=YO
⏎ buyer	BHMFOb
⏎ buying	EaILJC
⏎ by	LGIO2a
⏎ calendar	aIABK;
⏎ call	9LAGYZ
⏎ calle	NEE=YT
⏎ camp	VAFYK<
⏎ can	aCX14S
⏎ can't	H3[:9]
⏎ canada	?B]GJU
⏎ cancel	;VGMZ=
⏎ cancell	X>C]G=
⏎ capacity	H@JMMa
⏎ capital	NC5XFV
⏎ car	L[;_<3
⏎ card	Td9].,
⏎ cardholder	B[AZJ=
⏎ care	YODOJ=
⏎ cargo	[F@TF9
⏎ carol	AIGJGb
⏎ carry	:V@?[M
⏎ cars	IHLKBa
⏎ case	:QFZ5a
⏎ cash	3@ClCV
⏎ cashier	AKKjLB
⏎ category	JbMJI;
⏎ censu	bCFELD
⏎ centre	CY@;DT
⏎ certificat	?YBCET
⏎ certificate	"]2EK_
⏎ cgst	QEH>L]
⏎ chambre	MA@WCW
⏎ chang	?U<ZCT
⏎ change	MBFcGN
⏎ charg	GBdE<M
⏎ charge	^3MU=<
⏎ chargeable	NLHaN>
⏎ chassi	FcLBM?
⏎ check	@EcI9U
⏎ cheer	;LTSUN
⏎ chequ	XDV9BP
⏎ cheque	Y@W9?F
⏎ cher	^Q4N6A
⏎ chief	Y<HEKa
⏎ child	<@DXFa
⏎ christma	aDRFH?
⏎ chère	:cDR@:
⏎ ciao	KO@_<6
⏎ cif	=LJ<Ne
⏎ citation	aCMIKF
⏎ city	=ZGXHH
⏎ civil	GbLHNF
⏎ claim	C<g5TP
⏎ claimant	IG[?KR
⏎ clas	6fTBS5
⏎ clear	k?A;G=
⏎ clearview	[>@PRE
⏎ client	G6KG2k
⏎ clos	D5=CMn
⏎ co	IZXNE?
⏎ coach	S49a=K
⏎ code	76:RiK
⏎ cognome	>T[>KK
⏎ col	cVCEE7
⏎ cold	UUNUN>
⏎ collect	FFMb85
⏎ college	DCKJJc
⏎ come	CGEeUA
⏎ commission	9Qe@=D
⏎ compensation	BGaCKG
⏎ complet	EcKH@=
⏎ concert	aEABAN
⏎ condition	BaFJKI
⏎ conference	=BQVHV
⏎ confirmation	;=E:@k
⏎ congratulation	CAVZ;Q
⏎ consideration	=:FEKj
⏎ consommation	aC=KFA
⏎ consumer	gI>8HF
⏎ contact	>OAaGY
⏎ content	7^RCGU
⏎ continu	DWJ[[<
⏎ contract	AeTM4C
⏎ contrat	Aa>ODJ
⏎ contribution	PH5Z>T
⏎ copy	5J?PHe
⏎ cost	TXKV8<
⏎ could	dU:9L7
⏎ council	G89[Ca
⏎ coupon	70AFl4
⏎ course	?V;WAT
⏎ cover	Hc1L6L
⏎ coverage	VkGFK1
⏎ credit	%1od<;
⏎ cross	PCDaF>
⏎ crown	ZF@SLB
⏎ customer	T6P>5a
⏎ cut	9=>Va>
⏎ d	>aI:>U
⏎ da	aJ5OA3
⏎ dagteken	Y>QR?;
⏎ daily	gGC?J?
⏎ danach	dU9>9<
⏎ das	<Aca9C
⏎ data	9T>WIR
⏎ date	:JLL>n
⏎ dated	G:<=Hi
⏎ datum	PTHI<O
⏎ day	JDHL@b
⏎ days	NgF?E=
⏎ dd	FcIKKF
⏎ de	SP7L)Z
⏎ deal	EBGEb?
⏎ death	@EYHI[
⏎ debit	.81n>T
⏎ debtor	LABaG@
⏎ dec	Q1MR&_
⏎ december	R;_RE9
⏎ decision	7ELSCb
⏎ declan	Z^=;;G
⏎ declaration	KcNMO?
⏎ deductible	;_Y>GM
⏎ deduction	C@[YJE
⏎ default	hG@7G?
⏎ defendant	ZC8YEH
⏎ dein	P8TWA<
⏎ del	U@W=V;
⏎ delinquent	lB;?=D
⏎ deliver	[<7^L7
⏎ delivery	]<KK7T
⏎ demand	>AKMNa
⏎ department	S]RJM@
⏎ departure	CCGBKa
⏎ deposit	b=NFFG
⏎ der	R-K](Q
⏎ derrama	Z@<X@=
⏎ desc	MOOaND
⏎ device	aEZ<BE
⏎ did	SAa9MP
⏎ didn't	=@^:<Z
⏎ dies	8RBTZP
⏎ diese	8C[VEH
⏎ diesel	aI;RI=
⏎ dinner	4cN::O
⏎ direct	%8[oAA
⏎ director	>JEJJa
⏎ disconnection	cMK>NC
⏎ discount	dKCCSA
⏎ dividend	>@bBJU
⏎ dl	IdKPJ5
⏎ do	8MM]NP
⏎ dob	?_GCFN
⏎ doctor	ZOC@KQ
⏎ document	<ZEDKY
⏎ dogs	TF=XWA
⏎ domestic	aININD
⏎ don't	VMV3CL
⏎ door	5:?CdZ
⏎ double	M<ABZW
⏎ draft	bAS:@;
⏎ driv	AcJFJ?
⏎ drive	>;];Aa
⏎ driver	WMNK6L
⏎ drop	SK7T@U
⏎ due	a"HV+G
⏎ dues	EB<eB<
⏎ during	UCL[N=
⏎ duty	YWDQ@7
⏎ dwell	IaNNOC
⏎ e	I7?MZa
⏎ ea	FbHFIG
⏎ each	3JaPDU
⏎ early	9@=@eI
⏎ earn	@bRRB6
⏎ earning	2>n;DI
⏎ effective	6gBO?D
⏎ eft	X@ZHF7
⏎ eight	X?CFMR
⏎ ein	Va>DF;
⏎ einlösbar	7f47J;
⏎ el	OLRN6J
⏎ electoral	DCE?Id
⏎ electricity	]MR'AT
⏎ emergency	iP=3?F
⏎ emil	cDFCGA
⏎ employee	)5oF@S
⏎ employer	0KGLAe
⏎ employment	9NXGIV
⏎ en	X146XZ
⏎ end	MM99=a
⏎ ending	;X@9Hc
⏎ ends	6Q?=g2
⏎ energy	X>T@J[
⏎ engine	Z[DCH<
⏎ engineer	HS>OGT
⏎ english	A>FFJh
⏎ enjoy	;MXQ<U
⏎ enroll	dOM?MB
⏎ enrolment	aBCEEP
⏎ enter	8a>XTA
⏎ entitlement	:TBECX
⏎ entity	aBGNNC
⏎ entri	YO@BBO
⏎ er	^7.P<W
⏎ es	L.EN:c
⏎ escrow	KLa@JE
⏎ estate	X?]:AB
⏎ estimada	UWER8:
⏎ estimado	8X[JRC
⏎ estimat	MOX=BO
⏎ estimate	aOAHKG
⏎ eur	aBP;E>
⏎ euro	T@A@L]
⏎ exam	a<@G7P
⏎ exces	IP[EG@
⏎ exchange	BSDT];
⏎ exclud	IID@_S
⏎ exigible	cID=IE
⏎ exp	1a88a7
⏎ expect	35i:<R
⏎ expir	Hf5/Z%
⏎ expiration	HgMMM8
⏎ expiry	>e@2:O
⏎ extension	FaFCC?
⏎ extra	c72;?]
⏎ f	CAKIGb
⏎ fa	@AIDKb
⏎ facebook	PNNcOA
⏎ factura	5D?bET
⏎ facture	R41b6?
⏎ factuur	M;4f<<
⏎ fahrzeug	:gB=B=
⏎ failure	XDF>YK
⏎ fair	?TJDJY
⏎ fall	M4VT;V
⏎ famili	VGXDF@
⏎ family	N_EQ/K
⏎ fancy	ZBHQX>
⏎ fare	B08b8[
⏎ father's	F7KULb
⏎ fax	GILFMa
⏎ fay	FaJLK=
⏎ fd	<RPWIP
⏎ feb	lG13JM
⏎ february	a0@Q2W
⏎ fecha	SDEA:^
⏎ federal	A;NCKg
⏎ fee	a/Db)C
⏎ fees	_B4Q?R
⏎ festgesetzt	WAVAF?
⏎ field	hB>:FI
⏎ file	@aT?EN
⏎ filing	aG@FKF
⏎ fill	@REDG_
⏎ fin	;_@X<3
⏎ final	W0TZV)
⏎ financial	Z@V:CA
⏎ fine	d-2_7'
⏎ finish	?ZIHTL
⏎ first	U"OPYY
⏎ five	?^VFD@
⏎ fixed	LZ>FJL
⏎ flat	VZCKQ=
⏎ flight	9IY:?a
⏎ food	LPPQ=R
⏎ for	7K;YTa
⏎ form	[EQI;K
⏎ four	aRB?=<
⏎ frau	SO16C^
⏎ free	3799u?
⏎ fri	LCDW?W
⏎ friday	=JDDFb
⏎ friend	O?@AZV
⏎ from	8QSJ8d
⏎ front	aN?7?S
⏎ full	S4=SYL
⏎ fully	ODI?H]
⏎ fund	I[W0:J
⏎ further	;2X[DU
⏎ fällig	d5,T91
⏎ für	P;[G*T
⏎ g'day	4^=NNM
⏎ garage	TAE]J=
⏎ garden	BBDRIa
⏎ gardenia	NNO<Od
⏎ gas	^W>8TF
⏎ gaz	R<IRIY
⏎ geachte	ZHLJ0L
⏎ gebühr	fA>=?>
⏎ gebührenbescheid	bF@BEC
⏎ gegen	QASC]7
⏎ geht	fE<9J@
⏎ gentile	FO:P?Y
⏎ gesamt	f@<;?H
⏎ get	Y6;Q_=
⏎ gift	;hKT0/
⏎ give	3d=FGS
⏎ given	:eDCAK
⏎ gläubiger	?GB[JO
⏎ going	D_UHC>
⏎ golden	TBLMa@
⏎ good	0kOHK:
⏎ granite	W^DFG?
⏎ grant	)[e1[%
⏎ grave	Z]AAG;
⏎ groet	:aW@D8
⏎ groetj	]65<<_
⏎ gros	CAe@?I
⏎ ground	f=@GGO
⏎ gst	OJHjK<
⏎ gstin	NMG<K^
⏎ guest	P@<WHQ
⏎ gute	<S=X?T
⏎ guten	GTRK7Q
⏎ guthaben	/Am6E?
⏎ gutschrift	=;f?>?
⏎ gültig	3p87G.
⏎ h	a<DBGW
⏎ hairdresser	L?>Z@S
⏎ half	a8U/TE
⏎ hallo	QbY+1(
⏎ happy	7a:a7T
⏎ has	CAJIIe
⏎ hausratversicherung	CZC7JV
⏎ have	D:BHUf
⏎ he's	b?=>AQ
⏎ health	R;DBGb
⏎ hear	I?>KGd
⏎ heat	eFCFK=
⏎ hecho	aEEDHF
⏎ held	>TFIE]
⏎ hello	RSEW&L
⏎ help	cGE@AJ
⏎ here's	?A@T_O
⏎ herr	MOY46L
⏎ herrn	OBLBJa
⏎ herzlich	?BI?Jb
⏎ herzliche	B?BcGI
⏎ het	89k4BM
⏎ hey	[U?GO4
⏎ hi	bBGW4B
⏎ hiermit	5Y<ZCI
⏎ hire	k?B>B7
⏎ hiya	[Y?AE:
⏎ hola	*a2]NE
⏎ hold	Q@SX?9
⏎ holder	FrT53%
⏎ holiday	O@_=>R
⏎ home	L7;X>_
⏎ hon	[>A@FX
⏎ hour	DURI=T
⏎ hous	NAh?K8
⏎ house	V?SRFA
⏎ household	]HV>HB
⏎ how	RS?YU@
⏎ hr	2RgMC=
⏎ hurry	<>;?i@
⏎ i	ZOCH9U
⏎ i'll	XB]9@:
⏎ i'm	aQ:49Q
⏎ i've	_VADF<
⏎ iban	U86F@^
⏎ ich	b;9QBD
⏎ if	ZQM,1Z
⏎ ignore	OD>]E9
⏎ ihr	C]Q9&W
⏎ ihre	MVR91V
⏎ ihrem	?FYWFB
⏎ ii	LBNNOa
⏎ il	IgME4:
⏎ im	6^8UDK
⏎ import	aLGKHD
⏎ importe	S8Ma=B
⏎ importo	IAWXA=
⏎ income	UEY@MF
⏎ increase	?JdEH>
⏎ ine	<P>7Be
⏎ inspect	FR==B^
⏎ inspector	DAGKJa
⏎ install	MNH<YS
⏎ installation	GAJJLa
⏎ instalment	}.,%8D
⏎ instruction	?WBJHW
⏎ instrument	M>LIMa
⏎ insur	>oK2:>
⏎ insurance	aHLLA<
⏎ interest	d>R"9Y
⏎ inv	MD7f>1
⏎ invoice	a?5X<I
⏎ iron	<LGaDR
⏎ is	E6VITZ
⏎ issu	Sa1LJA
⏎ issue	YeIIL4
⏎ it	NBk>EE
⏎ it'll	=Yc:==
⏎ it's	I:BO[a
⏎ item	QA]G@K
⏎ itemis	BJaFLI
⏎ iva	6FEWEa
⏎ j	XRYRH8
⏎ jalan	BIJbIK
⏎ jan	^"D3Eg
⏎ je	/aXI.O
⏎ job	aOJE2K
⏎ join	><V@gE
⏎ jul	>D[BGX
⏎ july	_PU8IB
⏎ june	N6ATH^
⏎ juror	8>RECi
⏎ just	T]7JHI
⏎ k	7RSRKZ
⏎ keep	2BPJOe
⏎ kennzeichen	a>=9CS
⏎ kia	CJIGa4
⏎ kind	:MBRF[
⏎ kindly	fACI:I
⏎ kitchen	PXD[G=
⏎ kl	8IFNJa
⏎ kosten	OF]8GE
⏎ kowalchuk	FX]FE>
⏎ kr	OGB_G<
⏎ ksh	dF5T@9
⏎ kuala	GJLaMF
⏎ kundennummer	EX:V<G
⏎ kwh	RDTBY=
⏎ kündigung	?ZFDDV
⏎ la	@JSD>b
⏎ lake	?NOLOa
⏎ lancaster	>G=;Mk
⏎ land	HP>XIP
⏎ landlord's	;]CKHU
⏎ laps	@aJJI@
⏎ laptop	NSCB]9
⏎ large	=DIKSa
⏎ larkspur	C@A[]A
⏎ las	H81S=e
⏎ last	Ka;CXE
⏎ late	S:3_HM
⏎ le	JPYC"Z
⏎ learn	:>FDbO
⏎ lease	_bC?A4
⏎ leav	S8@5Vc
⏎ leave	]CS48U
⏎ leclerc	[ND:HY
⏎ left	T^3_:,
⏎ les	h?:6V3
⏎ less	a?JX61
⏎ let	2K>a:[
⏎ letter	SA9;@g
⏎ letzte	^Z@=D<
⏎ levy	bEBWC8
⏎ licence	Wd6N-9
⏎ license	HaJHFG
⏎ liebe	YR0U/L
⏎ lieber	/bbE<0
⏎ lien	^BI@JS
⏎ lift	[8D<>^
⏎ line	6D@]<a
⏎ lis	_FLTJ:
⏎ litr	JGBGa?
⏎ lo	=UD3H^
⏎ loan	<UKa;H
⏎ local	YGJGZ=
⏎ location	?[NFKT
⏎ love	JM;aPJ
⏎ lovely	TF=YKN
⏎ loyer	ZDATE?
⏎ m	URR3WC
⏎ madame	YKCN,R
⏎ madrid	?R<:Bb
⏎ mail	OTZ7HE
⏎ main	]Y<6CO
⏎ maintenance	_:=8FY
⏎ make	SUC@IT
⏎ manager	?NESLZ
⏎ many	JEBa=S
⏎ march	QQPH?R
⏎ marcu	O?FAAa
⏎ margaret	eN5P96
⏎ market	@dIEHD
⏎ martha	<KLZJS
⏎ material	JHDX<S
⏎ matrícula	YB?>Z>
⏎ maturity	7cOACF
⏎ max	W?GDKa
⏎ may	ZO6a@A
⏎ medical	JX9RFU
⏎ medicine	C?FXGX
⏎ meet	]BRA>E
⏎ member	CNd:=P
⏎ membership	Ye@32B
⏎ menu	aGCGDK
⏎ merci	A6XVKS
⏎ met	=[CBHT
⏎ meter	a;WE=D
⏎ michael	^OPGK=
⏎ mid	?HKTJa
⏎ mieter	G>SVET
⏎ mile	JaJKL=
⏎ mileage	KXX@KJ
⏎ min	bFE=T>
⏎ minimum	nQ5C?*
⏎ miss	T35^<T
⏎ mit	3i@?OA
⏎ mme	QTSQD9
⏎ mobile	IB?BIg
⏎ mode	>UMeL5
⏎ model	<SEBXO
⏎ mokoena	MH?>E_
⏎ mon	Z<=N;X
⏎ money	]FMU=6
⏎ monitor	dFE=FI
⏎ monsieur	Ma<L?H
⏎ montant	W/FU3N
⏎ month	aUL:O>
⏎ monthly	]OD;3U
⏎ mortgage	HT8G;a
⏎ morwenna	PGUTM?
⏎ mot	aaE>;@
⏎ mother's	O:HKYX
⏎ motor	@lJ>I3
⏎ mountain	aKMEOF
⏎ move	24UAIf
⏎ mr	KMO8Ia
⏎ mrs	hLJ8=J
⏎ ms	MQ=R4X
⏎ municipal	_YMFO8
⏎ must	CbAHW1
⏎ mwst	aEU=@@
⏎ my	^1AF<a
⏎ n	@dHPJH
⏎ nach	Z9OR==
⏎ nachzahlung	cB>LC@
⏎ name	0s@C/Q
⏎ named	?PGGHZ
⏎ nationality	ImKIL4
⏎ natural	aFKDMO
⏎ nd	b@7H@R
⏎ need	cHE@@H
⏎ net	J4vH5+
⏎ nett	EHX]L?
⏎ netto	46e4?V
⏎ neuer	7=XPAX
⏎ new	S5<SEd
⏎ next	KASP8W
⏎ ni	F?NNNd
⏎ night	Q1L5XU
⏎ no	/KJ]Fd
⏎ nobody	VaEEH>
⏎ noch	Ta?G<B
⏎ nombre	G?JHLa
⏎ nomination	?DEFFe
⏎ nominee	;bDELP
⏎ non	VSWGJ@
⏎ none	8V?aBQ
⏎ noreen	K]MIL@
⏎ normal	I9H>R_
⏎ north	A<HGBd
⏎ nos	7VYK;S
⏎ not	K[C"[C
⏎ note	k@<4MK
⏎ noth	":9oLY
⏎ notic	b@GIKE
⏎ notice	VGGP8R
⏎ notre	GXAaB:
⏎ nous	0>]a?S
⏎ nov	I7,NKd
⏎ november	T8[=?S
⏎ number	N^ZAB@
⏎ nur	59:@k;
⏎ nächste	5F63<h
⏎ o	=JGKG_
⏎ ob	BCHBJd
⏎ objet	aEICIE
⏎ oe	@CGfDQ
⏎ of	TLFD4b
⏎ off	?V?V8[
⏎ offence	_=@LGK
⏎ offer	&*13vB
⏎ office	T;=:Bh
⏎ ohne	Xc5799
⏎ old	IET@8a
⏎ on	m@K,QC
⏎ one	ZU;COF
⏎ online	]VKXC=
⏎ only	b=:?Y<
⏎ op	-2,YWb
⏎ open	AF@=Km
⏎ operat	_RKKJ=
⏎ option	g>HCEE
⏎ or	T;?;Bb
⏎ orchard	QHI@M]
⏎ order	:BbPe3
⏎ ordinary	A@aBQP
⏎ our	X2=DeR
⏎ out	P37a:P
⏎ outstand	K7Ta;-
⏎ outward	A]@2<a
⏎ over	_A;8_:
⏎ overdue	YC>ZF7
⏎ overtime	8@_BHQ
⏎ owed	[IP@GH
⏎ owing	<?LcDO
⏎ owner	O]2a>,
⏎ p	CRY>>V
⏎ paciente	Y8;L@Z
⏎ pack	[V=F?J
⏎ page	CGJ9Bc
⏎ pague	eD=7Y9
⏎ paid	,<Lz&?
⏎ pan	R?LRHW
⏎ paper	=LCBFa
⏎ para	b<88Y<
⏎ parcel	I?XL@W
⏎ parent	F;AWC^
⏎ parish	;@HI[Z
⏎ park	O=3XQU
⏎ part	]6S0?a
⏎ passenger	V><F=a
⏎ passeport	F7HBJi
⏎ passport	G]8>;U
⏎ passé	PX:6SO
⏎ past	a;;;BU
⏎ patient	NN4PDa
⏎ patient's	L@NMOa
⏎ pay	w1Y"?@
⏎ payable	X,n0+,
⏎ paye	DGaEIA
⏎ payment	V/dX77
⏎ payout	=FeBA;
⏎ payslip	BCgDH8
⏎ penalty	YH7W>M
⏎ pensioner	QC^7:R
⏎ per	C>TaCF
⏎ period	H]5CMV
⏎ periodo	F0U]4I
⏎ permission	[aFLM8
⏎ permit	QmM78)
⏎ personal	S_BTD?
⏎ petal	GLLhJ7
⏎ peter	>@J@Cg
⏎ phone	HEFDJc
⏎ photo	[c<8@A
⏎ pick	>=_VO<
⏎ plac	S?FI_:
⏎ place	IAHIKc
⏎ plan	UGQP=N
⏎ plate	^V?E9>
⏎ plazo	K>=^@A
⏎ please	ZFEL5[
⏎ plot	HXIZ<C
⏎ plus	CI]=OK
⏎ pm	ZNISM>
⏎ pnr	C?C>Hd
⏎ po	dS@EJ@
⏎ point	KKNcN>
⏎ policy	LkDG??
⏎ policyholder	Ga?@BG
⏎ poll	@FILLb
⏎ pop	W?[>9[
⏎ por	:X@:aT
⏎ porto	Y<GBEY
⏎ pos	?WH[GK
⏎ position	I>QLLa
⏎ pour	5Q>CeJ
⏎ premis	;gBEIC
⏎ premium	n:1TC;
⏎ prepaid	B]5U>:
⏎ previou	jCPAGF
⏎ pric	><EBh=
⏎ price	H"OQbL
⏎ principal	aN2K>P
⏎ print	BOGaR>
⏎ private	BaPAKC
⏎ pro	aEAHGB
⏎ probate	<MbGNK
⏎ process	MaYBG;
⏎ product	4a<SAM
⏎ promoción	8<;@i;
⏎ proof	W<EEAa
⏎ property	KRTO?J
⏎ protect	?^FCBR
⏎ protection	@YDBY@
⏎ provider	DNV?LU
⏎ provision	aHL@LK
⏎ prélèvement	WE?UFA
⏎ próxima	LYFUI:
⏎ pt	ECK>Mg
⏎ purchas	N_CVD2
⏎ put	IP?UCS
⏎ période	aEHFJG
⏎ póliza	W]<J>7
⏎ q	AEIJIa
⏎ quarter	n??5A<
⏎ quarterly	Q;[UD6
⏎ queri	[BFXJ<
⏎ quick	aBIGFB
⏎ quotation	8<GAh>
⏎ quote	?CTAb8
⏎ r	Q0]XB>
⏎ rate	X]^D7"
⏎ ray	SQe,7.
⏎ re	X^IX4-
⏎ reach	<BW_FS
⏎ read	^H8I8[
⏎ ready	[9:^7/
⏎ real	SF>KB[
⏎ reason	VY<NBJ
⏎ rebate	3B]ZFB
⏎ receipt	C4In55
⏎ receiv	'3Lu;I
⏎ rechnung	^2+Z06
⏎ rechnungsbetrag	dHD9BG
⏎ recibo	2AWaAS
⏎ recipient	C_AD>G
⏎ record	>EeCLI
⏎ red	]GLWJ?
⏎ redeem	<Z:=a<
⏎ reduc	[HFSJ@
⏎ ref	9JP[QN
⏎ reference	XHIWU5
⏎ refill	AZ=]E8
⏎ refund	"8y;:E
⏎ refuse	fKG<M<
⏎ reg	XKUO>=
⏎ regard	Pba@?1
⏎ register	2cQ6;T
⏎ registration	W_?A<F
⏎ rego	aBFQ@?
⏎ regular	AHaINB
⏎ rehearsal	>BIGCd
⏎ reimbursement	@SaDJJ
⏎ relationship	LaNNPA
⏎ relevé	S;OL@V
⏎ relief	>DZaLB
⏎ remain	Ba@Z?4
⏎ remark	DcIBEI
⏎ remember	N_JLD@
⏎ remittance	6Ca<H]
⏎ renew	HrA68'
⏎ renewal	Ia/E5P
⏎ rent	aIDP4F
⏎ repa	gCD8GC
⏎ repair	QFA>TW
⏎ repayment	XWL<B@
⏎ replace	hBI<G<
⏎ replacement	WM2S:U
⏎ reply	D?>9aV
⏎ report	A-4R2l
⏎ request	4@[>Cb
⏎ reservation	bFF>FH
⏎ reserve	NBBU_<
⏎ resident	Bh=T4D
⏎ respect	NRWNJ?
⏎ reste	S9._=7
⏎ result	GHG6Le
⏎ retailer	B?GCaX
⏎ retainer	^G>RG?
⏎ retirement	@D=BLf
⏎ return	BIG>Le
⏎ rev	L<G[HW
⏎ review	<NGEF_
⏎ ridgefield	B^K<NZ
⏎ right	OWA@=T
⏎ ring	AE@FX[
⏎ rn	VTIWJ?
⏎ road	;JAUH]
⏎ roll	c<DAQD
⏎ roof	X@B9Ba
⏎ room	JS:K9Z
⏎ round	JJJcIL
⏎ route	a;>;]F
⏎ rue	KAB;ZV
⏎ runs	:PE@TY
⏎ rupe	=FRRLX
⏎ s	N@OZEU
⏎ safe	IUDZI6
⏎ salary	57h>ER
⏎ saldo	J;a>@?
⏎ sale	;5fHY?
⏎ sample	OdGCEB
⏎ sans	:XH@^?
⏎ sat	?:BR]Q
⏎ saturday	4<AVTa
⏎ sauf	bFKBKC
⏎ save	WEFBZ@
⏎ saving	E]<INY
⏎ scan	C_GEO?
⏎ schade	6R<ZBL
⏎ schaden	N8e8H<
⏎ schedul	XKPVB9
⏎ school	X8=]?J
⏎ se	1;aI8a
⏎ season	M^BS=6
⏎ seat	SUQ5[;
⏎ second	k;F:0H
⏎ secretary	dEBCK=
⏎ security	HZa5=F
⏎ see	76J^]U
⏎ seen	X[JJJ?
⏎ sehr	IKPU(S
⏎ selangor	IMMcNB
⏎ self	JEO>L]
⏎ send	Q>V3JS
⏎ senior	MLV;WP
⏎ serial	DqA;5,
⏎ serv	ZTFaH7
⏎ servic	JNA1Gb
⏎ service	U^:U:=
⏎ session	@;W<Ab
⏎ settle	iB??=?
⏎ settlement	]AS:;J
⏎ sex	=LDABa
⏎ shar	6;]<Ca
⏎ ship	^GI?JM
⏎ shipp	NUI@FV
⏎ shoe	C?IUL[
⏎ shop	=ZDECZ
⏎ should	JOTC;U
⏎ show	>FG/eN
⏎ si	U[34?R
⏎ sibl	cJE>HB
⏎ sie	AaTIT5
⏎ sign	"G33Ov
⏎ signature	?DEVB^
⏎ simon	<[AQFV
⏎ sincerely	<VFDJ^
⏎ single	TZJTJ;
⏎ sink	eGIBM=
⏎ sir	KgCFE8
⏎ sister	HC;d>H
⏎ site	GFQF=_
⏎ six	f;?6NQ
⏎ so	J?_]?5
⏎ social	PEY@DS
⏎ sold	;CPDM^
⏎ solde	G5ZP=T
⏎ somme	gGF9G>
⏎ son	9O<TEZ
⏎ sorry	<,aU6Y
⏎ special	@GLXa8
⏎ specimen	BRI@H[
⏎ spend	7e>4[1
⏎ spring	Z1NKQB
⏎ sr	IMMcMC
⏎ st	S=RO>R
⏎ staff	>XZ[H?
⏎ stamp	aBP.?[
⏎ stand	aQB7?K
⏎ start	"eA+f=
⏎ statement	V(ML;a
⏎ station	>ZJFJS
⏎ stationnement	QBF[A?
⏎ statu	/VTfE6
⏎ stay	<aTTH0
⏎ steve	]EYCB@
⏎ sticker	aCFMLE
⏎ still	]63Z66
⏎ stop	a9S=@L
⏎ stopp	a@J?EJ
⏎ street	;CGADk
⏎ strip	>@EAZY
⏎ struggl	dBFFGB
⏎ student	_KIRE5
⏎ su	LcaF6*
⏎ sub	4bDYIP
⏎ subject	L4SDUa
⏎ submission	AL]?CS
⏎ subs	aBHUE=
⏎ subscription	aF8E;P
⏎ subtotal	f<ENEF
⏎ suite	T:_7AK
⏎ sum	UWCR:D
⏎ summe	a@T<==
⏎ summer	M>AUVJ
⏎ sun	?7?ObP
⏎ sunday	Q@G_R9
⏎ supplementary	a9U?I:
⏎ support	aaJFH5
⏎ surgery	@FMBMe
⏎ survey	GEIBCb
⏎ swap	@DB=Hc
⏎ t	MQ?a@H
⏎ ta	YZ?P92
⏎ table	XHKfK8
⏎ tag	?aE>U=
⏎ take	R^@T4A
⏎ taken	GQ;]=N
⏎ talk	<aEJDP
⏎ taman	LMNbN>
⏎ tar	IMOcOA
⏎ tax	U<PaDP
⏎ taxable	;IaFLZ
⏎ taxe	j>S+PA
⏎ taxpayer	h8MLF5
⏎ tds	<CaAHQ
⏎ te	lZ6,8<
⏎ tea	H=Fa>Z
⏎ tear	FIKLaC
⏎ tel	AFIfJP
⏎ telephone	>HLNOc
⏎ tell	4aXA;S
⏎ ten	aZ@K=:
⏎ tender	FLH_I@
⏎ test	;U?A@]
⏎ text	;A[<]I
⏎ th	XG;6WU
⏎ thandi	WMCTR>
⏎ thank	8AQgAI
⏎ that	L?4f?=
⏎ that's	T;aKFA
⏎ the	QPWD:T
⏎ then	RK:OWJ
⏎ there	;LaV7J
⏎ there's	ISWX;=
⏎ thereafter	bCECLF
⏎ these	4AXF<f
⏎ they	:iK:?9
⏎ think	V?DIaD
⏎ third	^SF@@J
⏎ this	+R1WPi
⏎ those	Z@W@HC
⏎ three	SA8<aQ
⏎ thursday	aSFAE>
⏎ ti	DWG9IX
⏎ ticket	"RSaU=
⏎ tie	bJEBFK
⏎ time	G^YG=I
⏎ tip	I=BV?[
⏎ title	>:F?Hj
⏎ titular	EZ5X?M
⏎ to	RXQD=L
⏎ token	;AAaNR
⏎ toll	S>NOAS
⏎ top	T4;]7R
⏎ tot	QU8Q=Q
⏎ totaal	PE;]CA
⏎ total	_7B^;O
⏎ totale	X69UDG
⏎ tow	eDCH:@
⏎ town	0M^A=a
⏎ toyota	MaNMO@
⏎ trade	:WA=VU
⏎ transaction	F?@PKb
⏎ transfer	@>VUKW
⏎ transport	XOBaC0
⏎ travel	ARa=Z?
⏎ treat	=?E@Ua
⏎ trial	GTA>SV
⏎ tu	R]5:?O
⏎ tuition	V44_BF
⏎ tv	U@FDG]
⏎ tva	VA=NDT
⏎ twelve	?GHJaC
⏎ two	UG<T>X
⏎ type	9b>JSF
⏎ u	F*]ID]
⏎ uiterste	UB?YAE
⏎ un	%J]J5]
⏎ under	AEVV=Z
⏎ underwritten	I^NMO@
⏎ une	JDFB9a
⏎ unles	iO>6D@
⏎ unser	;[AY@L
⏎ until	6JJG[V
⏎ up	Z?@GTS
⏎ upload	HDD@UZ
⏎ upon	@^KJOS
⏎ usa	E2A?@l
⏎ usage	hWG:I=
⏎ use	DS47aO
⏎ user	[JNYM<
⏎ utopia	HaIDJD
⏎ uw	SVK=1N
⏎ vaccine	D<KIId
⏎ valable	<b>;[3
⏎ valid	"]"Kb<
⏎ validity	HaIGJ@
⏎ valuation	[8TQC>
⏎ value	5O_<A[
⏎ van	@V@Ca:
⏎ vat	a?=2?X
⏎ vehicle	Dq5M7;
⏎ versicherungsnummer	T>]9D=
⏎ vertragsende	=aA[?3
⏎ verwarnungsgeld	a>B<AK
⏎ vessel	LVB[B;
⏎ veuillez	TJ[8BK
⏎ vi	DJLBKb
⏎ via	IH]QM?
⏎ vin	7YD5Fc
⏎ virement	7Ci6@?
⏎ visa	-]<k>A
⏎ visit	SNQ?BT
⏎ void	2cJ6S9
⏎ vom	9B;T[V
⏎ voor	aV=<B9
⏎ vorauszahlungen	EEKaEA
⏎ vos	>[VHKR
⏎ votre	%kXO=A
⏎ voucher	<[C:OT
⏎ vous	YJJQ/I
⏎ vroom	FOYUK<
⏎ want	8U9Xe-
⏎ ward	>=N<Kc
⏎ warmly	UBD?WT
⏎ was	H@4i>E
⏎ washington	;DMKNg
⏎ water	X/-QI^
⏎ we	V:XV2R
⏎ we'd	T<O3J[
⏎ we'll	'+^j"a
⏎ we've	?<WdIM
⏎ wear	=AHEFc
⏎ wedd	cY?<=8
⏎ week	N<B^MF
⏎ weekend	<aGHR>
⏎ weekly	S>a5DD
⏎ wegen	=W=@D[
⏎ welcome	?A]ETR
⏎ wer	b;@BGN
⏎ what	:GbW:L
⏎ when	<]aK7H
⏎ who	@FK=Eh
⏎ why	=CCaEU
⏎ wie	5R>]BQ
⏎ wij	X;LV:7
⏎ wilt	OaBIJ;
⏎ winter	Q01WaK
⏎ wir	HBOZ+V
⏎ with	O3MhV=
⏎ withdrawal	Y;8:Fc
⏎ without	dD??IO
⏎ work	H:=A<m
⏎ worker	>aW:CE
⏎ written	FZIYM@
⏎ x	J2T_>R
⏎ y	:7@BEj
⏎ you	YEPU7J
⏎ you'll	>CgE/S
⏎ you're	]?QG7V
⏎ you've	:^OV9G
⏎ your	QWWM"Q
⏎ ytd	DKaKM?
⏎ zahlbar	d3W8?2
⏎ zahlung	>CHb@B
⏎ zeitraum	C7DY7[
⏎ zrl	KNNeN?
⏎ zu	G=VS@S
⏎ zum	SE?AB[
⏎ £	u"DZI"
⏎ à	b]F"FA
⏎ échéance	R[;QC5
⏎ €	a"^DNI
⏎ ⏎	I8;N7~
令和	@3544j`,
};
