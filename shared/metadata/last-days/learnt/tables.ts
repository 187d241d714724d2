// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.039, 0.457, 0.048, -0.002, 0.001, -0.022, 0.563, -0.057, 0.049, 0.102, 0.109, 0.11, 0.392, -0.118,
    0.093, 0.075, -0.014, 0.622, 0.174, -0.256, -0.351, -0.122, -0.243, 0.035, -0.103, 0.226, 0.087, -0.001,
    0.289, 0.076, -0.457, -0.384, 0.058, 0.304, -0.119, 0.06, 0.547, 0.721, 0.157, -0.303, -0.189, 0.46,
    -0.237, 0.35, -0.073, -0.277,
  ],
  [
    0.457, 0.122, 0.644, -0.074, -0.224, -0.084, 0.462, 0.105, 0.015, 0.633, -0.063, 0.131, -0.166, 1.056,
    -0.069, -0.114, -0.211, 1.447, 0.152, -0.061, -0.13, -0.26, -0.005, 0.343, 0.037, -0.569, 0.639, 0.105,
    0.115, -0.176, -0.131, -0.031, 0.535, 0.411, -0.163, -0.547, -0.649, 0.178, 0.581, -0.137, -0.434, 0.051,
    -0.03, -4.41, -3.595, 0.132,
  ],
  [
    0.467, -0.042, -0.045, 0.505, 0.063, 0.05, -0.165, 0.671, 0.037, 0.027, 0.173, -0.048, -0.128, -0.072,
    0.579, -0.055, -0.221, -0.015, -0.093, 0.221, 0.061, -0.151, -0.179, 0.038, 0.509, -0.171, -0.413, 0.027,
    0.026, -0.273, -0.108, 1.652, -0.276, 0.318, 0.121, -0.051, 0.971, -0.146, -0.279, 0.767, -0.198, -0.531,
    -0.77, 0.39, 0.204, -0.195,
  ],
  [
    -0.302, -0.099, -0.083, -0.003, 0.597, 0.065, -0.067, 0.089, 0.056, 0.011, 0.046, 0.107, -0.199, 0.115,
    -0.12, 0.61, -0.095, 0.129, -0.1, 0.15, 0.334, 0.075, 0.096, -0.261, -0.022, 0.665, 0.006, -0.589, 0.063,
    0.065, 0.587, 0.001, 0.167, 0.305, 0.024, 0.175, 0.289, -0.06, -0.236, -0.041, 0.244, -0.049, -0.063,
    -2.536, 0.23, -0.213,
  ],
  [
    -1.129, -0.145, 0.034, -0.094, -0.067, 0.23, -0.162, -0.053, 0.065, -0.039, -0.035, 0.051, 0.104, 0.233,
    0.105, 0.083, 0.589, -0.022, 0.259, 0.021, 0.059, 0.516, 0.156, 0.17, -0.009, -0.147, 0.392, 0.061,
    -0.279, 0.061, 0.111, -0.407, 0.107, -0.384, 0.211, 0.162, -0.901, -0.2, 0.28, 0.013, 0.023, 0.33, 0.517,
    -0.264, -0.306, 0.155,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05181,
  lines: `a:!	'06G~
a:#	CB.K}
a:$	]GG3S
a:%	K@V1V
a:.	M?FOi
a::	8:OJj
a:;	F8UNT
a:?	~:3<8
a:a	BBT5b
a:aa	FLGMc
a:aan	9INYR
a:ab	i3O4?
a:abbuchen	>IIKc
a:abgebucht	?_KLF
a:about	>D]CU
a:abzug	mKBD3
a:accept	dLFEB
a:acces	aM<CJ
a:ach	1@KLq
a:acros	;M>Hj
a:action	Q>>XS
a:actual	GJIFe
a:add	cKRD@
a:added	KF:B]
a:addres	HHaAD
a:adjust	AOJNc
a:adjustment	AGIKd
a:adult	DNBIb
a:advance	ZJ4ET
a:af	a_:?C
a:affect	;NBLf
a:afresh	EMeF:
a:after	OEkF8
a:afterward	<>a8R
a:again	A>H*g
a:against	TJ=XK
a:agency	gITA7
a:agre	N@TGR
a:agreement	FF[>U
a:ahead	,_I>a
a:al	6LJDo
a:all	7:G?o
a:alle	6E1bH
a:allergi	AOFe:
a:allow	LE(=s
a:along	GJ>@c
a:already	4D*7|
a:als	;KDFh
a:also	_MCX:
a:altri	@H?Ab
a:alway	jLD>7
a:am	#@XSa
a:amazon	CKLMc
a:among	FO;Ld
a:amount	n@8=?
a:an	R<YT>
a:annual	>HBFf
a:another	6?sM5
a:answer	@M>Bf
a:any	Q>XJJ
a:anyone	dNAA@
a:anyth	C?Q?b
a:app	UB]P@
a:appear	DK?Fa
a:appli	BL?=g
a:application	LJPe>
a:apply	)EoED
a:appointment	>NIZY
a:approv	6B2?r
a:april	?MBMc
a:are	?;]aF
a:aren't	=N>Af
a:arrear	QbMK>
a:as	W<GRP
a:ash	KOM=d
a:asked	:Da>S
a:assessment	=MZHQ
a:assistance	aOJMA
a:at	;?LU]
a:atm	AGHIb
a:attend	[OE7U
a:au	VBG4Z
a:auction	aM?Y5
a:auf	P:+1d
a:auntie	;B@bI
a:aus	5<SNU
a:authority	DKgI;
a:auto	;LPIW
a:automatic	@OKMa
a:avoid	LCdY<
a:award	BOGKa
a:away	=HHHj
a:b	O>F:X
a:baby	BG<@a
a:back	D=FUV
a:badge	VF<CX
a:bag	RIX:L
a:balance	<2L>o
a:band	]J@3Q
a:bank	QL9,]
a:base	>K?Ji
a:batch	;B9;m
a:be	V?RKK
a:bear	9K7>k
a:because	;U[KQ
a:become	6L_AN
a:been	8>=>s
a:beer	AMHLd
a:before	O?a5O
a:beforehand	[NWM?
a:begin	GCga0
a:beginn	9AEKi
a:beglichen	@MADd
a:bei	a8FCI
a:being	c?^<4
a:beitrag	9HJKi
a:belastung	GIKJb
a:below	cNA>A
a:berlin	EJFBa
a:beschlossen	JNCMa
a:betalen	DN?Ge
a:between	IH9Oa
a:beyond	BNgD:
a:bezahlt	@MDGa
a:bij	8E7Z]
a:bike	O@IGZ
a:bill	@AUXP
a:birthday	@La?S
a:bis	[A%7a
a:black	=FAZS
a:bles	_^9B=
a:blue	_KB9J
a:board	7JA?m
a:bond	8N^=P
a:bonu	:M7Jk
a:book	M?Wa@
a:borrow	EM9Ib
a:both	@Hbb3
a:box	-_RZQ
a:branch	NLQ?U
a:bras	GKIAb
a:break	IIBAa
a:breakdown	ENkJ5
a:bridge	@JDKe
a:bring	O7CD[
a:burst	CJDLb
a:bus	DJDFa
a:buse	FM@Ic
a:busines	eJDB?
a:but	IH-6t
a:buy	AFW8Q
a:by	8ME/q
a:c	%=D%v
a:ca	CLFLa
a:cake	bNNH@
a:call	I@?7c
a:came	,L??z
a:can't	[DVa3
a:cancel	]E@ZA
a:cancell	(<I5s
a:cannot	?KdDC
a:card	cGW'B
a:care	5M^@N
a:caretaker	DN?Jd
a:carri	7JWaB
a:carry	7IdSG
a:cash	K9+,e
a:ce	?H<Bg
a:cent	FNDJa
a:centre	8HE=m
a:chang	?E^4Y
a:change	V?@DW
a:channel	CJaL@
a:chapel	EOKLa
a:charg	5c_7J
a:charge	[/a+C
a:charity	7M@h@
a:chat	<OLCf
a:check	TB?GY
a:cheer	7@A=m
a:chequ	^C?[<
a:chf	>KCHh
a:chp	AJEFd
a:christma	QF?7d
a:chèque	dF=;A
a:ci	;aGFV
a:city	>IEHc
a:claim	4BnH=
a:clas	7H<XX
a:clause	[M:F]
a:clean	aN<GV
a:clear	PH;BY
a:client	aMY;=
a:clinic	=K49p
a:clos	3@@Yf
a:close	[L40d
a:clubhouse	;MJ]I
a:coach	A?3U[
a:code	2CTXV
a:collect	R^N;H
a:collection	SE9TR
a:colour	:G_;U
a:com	GNCLe
a:combo	GLEIa
a:come	T:J[J
a:coming	bIUg(
a:commission	=KAJf
a:community	;EG>g
a:company	?KBOc
a:complete	<L@RV
a:completion	ENaNB
a:compte	Jd?:A
a:concert	HKCEb
a:condition	FOBHe
a:confirm	aMEDD
a:consult	AKBIg
a:cont	ENLMa
a:contact	5K3>v
a:content	aKCGH
a:continue	?MaMD
a:contract	5Hk;=
a:corner	HM>Ib
a:cost	VHI5V
a:could	3IA<p
a:count	PJ6]I
a:counter	^LYG?
a:county	7IS@]
a:course	>Kac6
a:court	UE0UP
a:courtroom	>NDCg
a:cover	OCY3M
a:coverage	ANdD@
a:cr	58IGq
a:credit	*:^Ge
a:cross	;LAEj
a:crown	BLCJf
a:cuenta	]?A9J
a:current	;M9Ml
a:currently	LN<Le
a:customer	=L>Bg
a:cut	dK4EK
a:cylinder	XL>A[
a:d	BJ>Ie
a:da	>MYLU
a:daily	4L@af
a:damit	;M;Rc
a:danach	NIe:7
a:dann	dC=>@
a:dark	BMELa
a:das	eBR:=
a:dass	^LVD;
a:day	aMPDB
a:days	?9JS^
a:de	.H3^c
a:dead	;HgK>
a:deadline	HJA>_
a:debit	1h05Q
a:debt	[NI_5
a:december	:G>Gi
a:deductible	>LYHN
a:del	_GN6J
a:delay	;J=Jh
a:delet	7KaIZ
a:delight	FOJJa
a:deliver	ZKU[9
a:delivery	YG;8X
a:dem	]D84Q
a:den	[=:QK
a:dental	>NbJB
a:dep	EKJHc
a:deposit	ACN;b
a:depot	FNHJc
a:der	Y%-F]
a:design	@JGFc
a:desk	LEb9G
a:destroy	ALLe5
a:detail	GJF;a
a:deuxième	DOLHa
a:did	8L6>q
a:die	3?J=l
a:direct	+l5AF
a:discharg	ALMKd
a:disconnection	cOML>
a:disregard	6NEIl
a:doctor	CMYa@
a:document	DK9XX
a:does	JJc:M
a:dog	GJDGb
a:don't	U?KRK
a:done	:CSVU
a:door	;E>6o
a:dr	e90BE
a:drink	=I?>i
a:driv	LL_5K
a:drive	EFa6O
a:driver	eK@@A
a:droit	<HFAf
a:drop	EJ>;f
a:dropp	aL>II
a:dry	2EG;i
a:du	PJP=X
a:dublin	HNGEb
a:due	]B20X
a:dues	SD@>U
a:duty	?OJKc
a:día	]La@<
a:e	9>0Pi
a:each	kVDF:
a:early	3FPaQ
a:easter	WN<:W
a:een	,=MWU
a:effect	DM?Kf
a:eft	bMLM?
a:eight	@MYRO
a:ein	VcB9E
a:eine	4EKZR
a:einen	:KTE^
a:eingeht	fH@>:
a:eingezogen	U]9B?
a:el	Q@%D]
a:electric	EOIJa
a:electricity	CLFKd
a:electronic	:I<aK
a:else	[HQU9
a:email	@LXaF
a:emergency	<B;Hp
a:emi	EKLLb
a:employee	EJBFg
a:empty	@LfAF
a:en	T/SSG
a:enclos	6FPNW
a:end	CH^:L
a:endet	9LCEj
a:ending	?8LIa
a:endorsement	GNFNa
a:ends	.FPLY
a:engineer	?LWHP
a:enjoy	AI;?g
a:enough	RXB>P
a:enter	dM?DB
a:entfällt	;BEaO
a:entre	ALC=f
a:entri	:GXFQ
a:entry	:J=Bg
a:envelope	WJ_Z0
a:equal	bKML?
a:er	>HR6a
a:erhalten	6HZBR
a:error	7K:Bn
a:es	?ITBY
a:est	+B.6{
a:estimat	KL<Gg
a:et	[?X"L
a:eur	UB5YK
a:euro	dG=AA
a:even	;CEhG
a:ever	KG36f
a:every	<hF<I
a:everybody	-KYHf
a:everyone	>JCHg
a:everyth	CH8Cd
a:example	%A:6~
a:exception	nMA_+
a:exit	:C]GP
a:expect	ZEI?R
a:expir	<Im<:
a:expiration	BLHKa
a:expiry	7LEKf
a:extend	>MeF>
a:extension	<N[j0
a:extra	WH<7Y
a:f	1<AIj
a:fail	aDTI;
a:fall	PHa>G
a:family	SBZ[=
a:fancy	6IaAL
a:fare	iK2AD
a:faute	ZMG]=
a:feb	HLIDa
a:fee	@W@Ab
a:fees	-DV<d
a:female	??=?d
a:fetch	;NSBa
a:fifty	=K<Ij
a:file	l@O-B
a:final	:Ea9L
a:find	bF@9M
a:fine	jG4>@
a:finish	2J7Cx
a:fire	?H?<i
a:first	:]?Ec
a:fish	>I>Y]
a:fitt	7NFGh
a:five	3MNHd
a:flat	NK?WP
a:floor	IF<YQ
a:fly	LH]Z?
a:fob	7MdHD
a:follow	PCR0X
a:for	CD?Ci
a:forfeit	VMc:6
a:forget	eNKCB
a:form	1GK_L
a:forward	8F=@p
a:found	XHM=M
a:four	9H8@q
a:free	"8?L~
a:fresh	@McEA
a:fri	ZK_:>
a:friend	6JP]L
a:full	HZRb>
a:fully	@LDIa
a:further	a=V8O
a:fällig	i<VY,
a:g	8H5=m
a:gal	EJFGa
a:gap	YN;VS
a:garanti	bLG=E
a:gas	aJ>AM
a:gate	MBO5Y
a:gb	<BQ<X
a:gebühr	GMDFa
a:geschlossen	FM=Ef
a:get	8ACCl
a:gets	;LXA^
a:getyourguide	EJFBa
a:gift	4G>=s
a:giro	fILL;
a:give	;CbDW
a:given	.H]TU
a:glas	HH;=b
a:goes	V>Le<
a:gold	=LYBN
a:gone	2FVbC
a:got	EG8X[
a:grab	YLG;U
a:gracia	QC8<Y
a:grade	<H=aZ
a:grant	JNBLb
a:green	=G^;T
a:ground	=NEX]
a:guarantee	>MSHT
a:gültigkeit	GIaI?
a:h	)8FZY
a:ha	7J7=k
a:haben	5E3?p
a:had	CC@^R
a:half	VB1QR
a:hall	G@8[R
a:hand	YGW;D
a:happen	RH:5a
a:has	K>4Ei
a:hasta	@J6Bf
a:hate	XL]J<
a:have	f<JR<
a:having	VL:A^
a:hcp	GLEIa
a:hdfc	EKLLa
a:he	>JGT]
a:hear	AKa;M
a:heard	DMFOa
a:held	9MKJe
a:help	bNBJB
a:hence	@KMHa
a:here	DHN3c
a:het	7GWaC
a:high	DMJGc
a:him	:K?Kk
a:hire	4HQ@]
a:his	aJ6=X
a:hold	@G.a^
a:hope	IG5>i
a:hospital	6L=cF
a:hotel	aLF?F
a:hour	0F[aJ
a:house	5JQ>^
a:how	^G9QD
a:hrs	SD-5e
a:html	LLJAc
a:hut	LMG_@
a:höhe	7HLJk
a:i	dEKP?
a:i'll	bH37R
a:i'm	fFP5B
a:i've	PN;Ia
a:ich	TI=OQ
a:id	=JX?X
a:if	^?OR>
a:ignore	aK<EN
a:ihnen	BMCIb
a:ihr	A=SD[
a:ihrem	LX=OM
a:il	S?JYC
a:im	RV5[F
a:importe	]9GEL
a:inc	DLFLd
a:incl	RHV?J
a:includ	0I_<O
a:include	ENJBb
a:income	:HMAa
a:increase	kMML7
a:instead	U<6OU
a:insur	@KnF4
a:insurance	Y7S=K
a:interest	VDc8D
a:into	SKn56
a:invitation	>MGEf
a:invoice	YI?BS
a:is	@DK=h
a:isn't	*Ha6a
a:issue	dO>Q;
a:ist	4?DRf
a:it	8<c[L
a:item	BLLJa
a:its	_FO5L
a:j	?IHHa
a:jan	:I@Do
a:january	FMB:i
a:je	]AT6D
a:joan	;MJFd
a:job	@N[<Y
a:join	8H8?o
a:just	.DX;V
a:k	NG:?_
a:keep	Z;SBK
a:key	=DRJS
a:kg	BJEFc
a:kilowattstunde	FNDJa
a:kinderen	?J=S[
a:kitchen	GJ@Ca
a:km	9BCQa
a:knee	DNGIc
a:konto	LP7;Z
a:kontostand	;GADc
a:kwh	1AMCb
a:können	[G?9S
a:kündigen	VM_?<
a:kündigung	BHZ_6
a:l	=EU>]
a:l'amende	c@;1U
a:la	[P0YB
a:land	8IBEk
a:landlord	fFYE6
a:lange	8Mg;?
a:las	UER3N
a:last	[;*Bd
a:lastschrift	2mDF6
a:late	a<6NL
a:later	aFa9;
a:lawn	XN@JX
a:le	Ua8=R
a:lease	<E^AH
a:leav	RCF8X
a:leave	aBS4L
a:left	%B]SY
a:les	?GSWI
a:less	.KZBe
a:lesson	9H>Jk
a:letter	TFM3V
a:level	IKKHa
a:levy	AJEMb
a:library	gI?;G
a:licence	WHY>D
a:licens	8649m
a:life	8A;?q
a:lift	@JGQ^
a:light	9]=@X
a:like	3B]Na
a:lindqvist	CKhF8
a:line	LKa3P
a:link	.HP@m
a:lisbon	FMFDd
a:list	aER(L
a:litr	FMKDc
a:little	aL@AN
a:live	SI5<[
a:loan	AKEKh
a:location	DNINa
a:lock	VGe:8
a:lodge	8CU=^
a:long	[M7@a
a:longer	CCo:>
a:look	AJW6X
a:lose	PKb=:
a:lost	CGr,4
a:lot	7J<Jh
a:love	WI?CX
a:lovely	CM=Gc
a:ltd	;@LJh
a:lunch	?JE?j
a:m	&?MTa
a:made	ZD<6X
a:mail	>OG;k
a:main	INFGd
a:maine	UMD=P
a:maintenance	=K[JJ
a:make	gTTV-
a:maken	bKGA=
a:male	?>7>g
a:man	ZL=;W
a:manor	@LKDd
a:mar	;HAFj
a:marri	>@;@f
a:mate	S>NBO
a:matter	lL9@=
a:maturity	?LLZS
a:may	TA??a
a:mean	aL?BI
a:meer	AGa>J
a:mehr	=JIEd
a:member	QDP;P
a:mend	=H^HG
a:menu	GM@Hb
a:meridian	]M_J;
a:met	BGV9a
a:mile	>F@?k
a:mind	8DXXO
a:minorée	?MMMb
a:minut	=KL7l
a:mit	>,LLf
a:mon	NE['P
a:monat	[J@HJ
a:monatlich	@L]KG
a:monday	KL?@c
a:month	ZXUJ>
a:more	LAY6T
a:morn	HE:9b
a:mortgage	TBaAA
a:move	(Fa1V
a:moved	WMI7Z
a:mr	/CR7d
a:mrs	IGY>N
a:ms	7@;8m
a:mum	]LB<K
a:must	MBb@A
a:my	TD:2a
a:möglich	?K8cN
a:n	c?';O
a:naar	6J<h>
a:name	8Kg.T
a:named	OFP9V
a:nd	;G@cF
a:ne	TMaH8
a:need	32Y]R
a:neft	DKLLb
a:neighbour	JOJFa
a:new	J@Y-W
a:next	>AZdD
a:nicht	-B[US
a:niet	/C_0Y
a:night	+DS7a
a:nil	"F;;~
a:nine	=KVVQ
a:no	C*SJ^
a:noch	dJ?K?
a:non	=FA?f
a:none	?A];M
a:noon	"?GYf
a:northbound	?KHKe
a:not	T6W9P
a:noth	04JKo
a:notice	jI]=4
a:now	S@>.Z
a:number	YBS/O
a:o	[H7>V
a:o'clock	T@97Z
a:oct	GLHKa
a:oder	gF<6E
a:of	V;QRL
a:off	I3O=^
a:offert	HMDHc
a:office	a<H:R
a:officer	;NIIg
a:ohne	eES<=
a:old	*@_8S
a:om	NFY6L
a:on	gDIEE
a:one	A7NK]
a:ones	=JAY[
a:online	XEI/X
a:only	O=>_K
a:ons	;H<_O
a:ontvangen	:H?Di
a:onward	XGCa@
a:op	C9[%a
a:open	h65)O
a:option	4JRBg
a:or	aFa_#
a:ordinary	>J[KK
a:original	<KPOV
a:ort	DHHId
a:other	bHHQ=
a:otherwise	WAY[0
a:ou	aJF@G
a:our	GAX(Y
a:out	U@>eE
a:outside	^H9W?
a:outstand	6D<Fi
a:over	C@EU]
a:overdraft	DKCKe
a:overleaf	PL@=a
a:owed	JKCIa
a:own	VHU@L
a:owner	1Eb>P
a:p	?C,_T
a:pack	;I<Fk
a:page	R>5:^
a:paid	99"F}
a:paint	?LB^Q
a:pancak	HMHCb
a:paper	mF:4E
a:par	3]P5[
a:parent	5J>cL
a:park	DH:^M
a:part	&IQfF
a:pas	aGADL
a:passport	KC?4g
a:paws	V;KNP
a:pay	r:"HC
a:payer	]Z<1N
a:paying	?NDVa
a:payment	]-LUH
a:paynow	CLFMb
a:penalti	VMC_<
a:penalty	[H:;P
a:penny	dMEJF
a:pension	;L=]_
a:per	;j)1^
a:permission	9Ms=/
a:permitt	BFH;d
a:person	TMGX@
a:pet	a@OJC
a:ph	GNILa
a:phone	Q?aO=
a:photo	>JbFF
a:pick	=Ke>D
a:pin	EJAJc
a:pipe	CJ@Le
a:plac	QKZ@M
a:place	aJ;MP
a:plan	T;aJ@
a:plann	?JGaL
a:platinum	DNCLc
a:play	KLbBE
a:plaza	YF:?X
a:please	h<CZ7
a:pls	m;Da+
a:plus	h6O9:
a:pm	3A5Zf
a:point	9JaBW
a:policy	:JfN@
a:pop	aNQFA
a:por	_C?;I
a:port	>I;Cj
a:pound	8NGHi
a:pour	?RORS
a:pp	AIOKc
a:pr	@LD8n
a:prei	AJK;]
a:premium	H?NAZ
a:present	P@D>a
a:pric	?L4Ak
a:price	8Ab7S
a:principal	EKDLa
a:print	;GX8W
a:prix	BHHCa
a:pro	ILFEb
a:proceeding	gODB<
a:promise	=MDKf
a:property	XCdB=
a:provid	6H@@j
a:pub	COHCc
a:public	cK?DC
a:pump	=K<Eg
a:pupil	UM<?[
a:purch	FNLNa
a:purchase	1a@Ba
a:pursuant	EMbM@
a:qualify	XK=?Z
a:questrade	BKJLa
a:quoi	ZMG]=
a:quot	cNIDB
a:quote	JNCJa
a:r	UeM9?
a:rabi	JMGbB
a:rahul	LLJAc
a:rail	EHJOa
a:rain	DM><f
a:rate	VEaE@
a:rather	XH^5I
a:rd	?HEGe
a:re	R@GDT
a:reach	3Ka6[
a:read	?H>Rh
a:ready	dMCCB
a:reapply	CLoA/
a:reason	BLBLc
a:receipt	JD5bI
a:receiv	5=ACq
a:receive	>JdF@
a:reception	FJH?_
a:recharge	]GbK5
a:record	CK@Bj
a:red	5@:9o
a:refund	:CO@d
a:register	;E^aB
a:rehearsal	@JBEe
a:reken	P];?L
a:releas	^I7DR
a:release	XC<BU
a:remain	e;U=:
a:remov	CN_=I
a:renew	"Bu2:
a:renewal	?KmD5
a:rent	]BWR;
a:reopen	7OLGm
a:repaid	AMJKa
a:repair	<KS@V
a:replac	>IWCS
a:report	=HU=^
a:request	BMDJd
a:requir	:?;aN
a:requirement	CNGKc
a:resident	FOENa
a:rest	aF6c0
a:result	_BR4F
a:return	@?JDc
a:revis	@MAKd
a:ring	QF=+l
a:rise	YN>DZ
a:rm	FNH;j
a:road	CHJ;c
a:room	7A:[]
a:root	LJL?f
a:rover	=FW;[
a:rs	_H,=Q
a:rt	EKJKa
a:run	BIAg@
a:s	FFT?V
a:safe	EN?Lb
a:safely	GL?Ic
a:said	1H;5v
a:salary	7DAGp
a:sale	TH?;[
a:same	NEB<^
a:saturday	;L:]S
a:save	>I9<i
a:says	WI8>c
a:scheme	HMaFE
a:school	IGRl2
a:schriftlich	=KPa=
a:schrijven	7a;@O
a:se	7^EGP
a:season	>L;Ej
a:seattle	AEGIc
a:second	TCB>U
a:security	FNf[5
a:seen	CL@Sa
a:sein	^J^>9
a:seine	GIaI?
a:seite	FKHLa
a:sell	XO_I:
a:sender	GK?UW
a:sense	FONb?
a:sent	AF9Ub
a:sera	_W]02
a:serv	9JaZ>
a:service	<BbGJ
a:session	AJU@U
a:settl	0H@:m
a:settle	]IE@K
a:seven	7JDFg
a:sgd	]H9CI
a:shall	]IHR>
a:shar	aMEa;
a:sharma	LLJAc
a:sharp	INA@g
a:she	cF_38
a:she'd	LO]@J
a:she'll	YNBZ>
a:sho	GKGGd
a:shop	SH_Z3
a:short	8K:_[
a:show	>D96r
a:shown	RJ<=]
a:shut	8G^;K
a:side	WL<ET
a:sie	OBn0;
a:sig	FNLNa
a:signature	D?0bY
a:silver	6JXCQ
a:singapore	EMDEc
a:single	>>;?f
a:sister	:D4An
a:sit	jJDD=
a:site	=KaCN
a:six	=JP]S
a:size	ELAFf
a:skonto	kNKK4
a:slot	XK>DV
a:smt	MO@Nb
a:so	H?A]Z
a:sofa	>L<XU
a:sold	YL8a;
a:some	@MIE^
a:somebody	VNIZ6
a:someone	MK=^I
a:somme	OZE<L
a:sonst	FK[>R
a:soon	6GC?f
a:sooner	7LI:k
a:sorry	UI<@Y
a:sort	YKT6H
a:space	>MGaX
a:speed	NN<Kb
a:sport	FOad9
a:spring	3I8?o
a:st	8HA>k
a:staff	:I8?m
a:stamp	KE8P[
a:stand	f>_38
a:standard	<J_DK
a:start	b=JDI
a:stat	?Ma[C
a:state	7NEGk
a:statement	@H;Bk
a:station	RKT;O
a:statt	=HCBi
a:statu	8?W5X
a:still	?EcCM
a:stock	>J>;j
a:stopp	5<Fb]
a:storage	XGY?F
a:store	[J=KL
a:storniert	AJHIb
a:straight	PNJ=a
a:straße	DGADd
a:street	<I4;t
a:student	<J@Ed
a:su	7J2aU
a:subject	<L7Cq
a:subscription	?McJA
a:suit	mJ9=7
a:sum	oA0<7
a:summer	EK8ZZ
a:sun	?MAAn
a:sunday	>HD@i
a:supply	YM;Ga
a:support	@JEHa
a:sur	Ad@:L
a:surgery	AL??e
a:surveyor	II<H_
a:suspend	gMAE9
a:suspendu	[LG;L
a:switch	WO[L@
a:system	cNBCC
a:t	5B.:w
a:ta	XL>NL
a:tablet	9GIHa
a:take	H>UVL
a:taken	G-BSf
a:taking	iD?D@
a:talk	GNgJ;
a:tank	DN?f=
a:tax	@BHJc
a:taxpayer	FNEHd
a:te	TA2ON
a:tea	S?:8]
a:team	:IHFa
a:ten	SHB;Z
a:terminant	@_IKD
a:terminat	FMDNa
a:test	EJ^W@
a:text	<KTEY
a:th	[;F>O
a:than	PGa8C
a:thank	I=/5j
a:that	S@lN4
a:that's	_@3LL
a:the	c>HGN
a:their	]IU8F
a:then	aGnE.
a:there's	@E9[[
a:thereafter	Oa]I5
a:therm	CIFJe
a:they	OG@aN
a:they'll	>K]7Q
a:they're	2LUBa
a:think	;OaHO
a:third	=MAJj
a:this	L5P"^
a:those	pN?G0
a:three	5=J8h
a:through	?E"9~
a:throw	AKEBc
a:thru	GKIEc
a:thursday	KKC5f
a:ticket	SAF2_
a:tijd	?Jc@B
a:till	"EGhO
a:time	Q:W=R
a:timer	<HCFd
a:title	ZLGa:
a:today	7J<Em
a:together	BeFAJ
a:toll	DLCHb
a:top	];U8G
a:tot	?I7@t
a:total	W<J7S
a:tout	9F9Ta
a:town	BIG9h
a:train	;DE>c
a:tran	_J^H9
a:transaction	COMJa
a:transfer	5GHGp
a:travel	=N4bK
a:trust	:K=Fk
a:turn	6BMCl
a:tussen	;IB^L
a:tv	BL>Jc
a:twelve	:JG?i
a:two	":AXa
a:type	ILHMa
a:u	J?S(a
a:uhr	I<(La
a:um	:GD=g
a:un	?a];?
a:una	@MK>f
a:und	a?H/O
a:under	QDX6P
a:une	HN@Ib
a:unit	LBX:P
a:unles	[2~,"
a:unpaid	Y[@HC
a:uns	H<HC_
a:unten	aNNL=
a:unter	SLGZ>
a:until	VC"Np
a:up	V?BGY
a:update	;I[G^
a:upi	7?[DS
a:upon	[K_G8
a:upstair	BNJ?h
a:us	N:R"b
a:use	OF4W]
a:used	@Ca:Q
a:using	TJ9f=
a:usted	1JWA^
a:usual	O>V?R
a:utc	:FO@a
a:uur	2F<ZU
a:uw	ZZ1:H
a:vaccine	DJDHc
a:valable	IL4Fi
a:valid	<JPFX
a:value	CL6Mi
a:van	ZaQ0A
a:variable	<MkL8
a:vat	@MDLd
a:vehicle	ZBM=Q
a:verifi	IMAJa
a:verlängert	BJQ?V
a:very	ZD?;V
a:via	PH?Ca
a:vier	GN?VX
a:view	VLC@T
a:visa	%X2>h
a:visit	=KQ_F
a:void	5K=Fn
a:vollständig	CLBBc
a:von	OQ0N[
a:voor	5a6AW
a:vor	;IFCi
a:vos	OH>6a
a:vote	iOG><
a:votre	dO;L?
a:vous	a?TP;
a:w	>K]CN
a:wage	^O??a
a:wait	fJN8>
a:waiv	>MNHc
a:walk	:JW_K
a:war	7YIK_
a:warden	BNcH>
a:warm	ILFb?
a:was	8CI6n
a:wasn't	?NFIh
a:water	=E9;q
a:way	UK8B^
a:we	H6J]R
a:we'd	XJO;O
a:we're	]D0;Q
a:we've	CGH?c
a:weather	6BN9d
a:web	CO?He
a:wednesday	?M;4n
a:week	5WF+g
a:weekend	GNDAb
a:weekly	5GVEY
a:wegen	AJBBa
a:weiter	=KFKd
a:welcome	FB->r
a:well	FJ7=i
a:went	EMEKc
a:werden	5I>[a
a:were	>K0Cv
a:what	/EeAU
a:whatever	=JXb9
a:when	Y:a2C
a:where	?OK]P
a:whether	JL+gN
a:which	aEWC?
a:whichever	3FE2m
a:while	?LACi
a:white	<JHaV
a:who	kJ6N:
a:whole	fKAB?
a:why	>M7Vc
a:wieder	]@<DL
a:wij	2a?BV
a:will	UJ^K=
a:window	mL9=A
a:wiped	BMcDA
a:wir	E>R4^
a:wird	5A(Uk
a:wish	9KKF^
a:with	6JGb[
a:withdrawal	1DFGq
a:within	AK;Em
a:without	>A]WJ
a:won't	D3hCH
a:word	ROI@a
a:wordt	>Lf=;
a:work	1XOO]
a:worth	@MBCj
a:would	mES.:
a:write	)DP4m
a:wurde	CL<Ki
a:x	;@GDl
a:xx	ANKJa
a:y	TF)PT
a:year	=;UH[
a:year's	[NZE@
a:yet	pHXG+
a:you	9?dKV
a:you'll	8BsT:
a:you're	H@PIW
a:you've	Y?K7M
a:zahlen	AJEDb
a:zapato	AOGbA
a:zero	TG9Ca
a:zijn	W=N];
a:zu	U?,6Z
a:zum	<GF7c
a:zur	GLHGa
a:zurück	4K>hL
a:{x}	FB"B~
a:£	OeA*N
a:à	FK3Bc
a:été	:G?Gl
a:über	?KKGd
a:überwiesen	AIFKa
a:€	oQ@2:
a:₹	EDaIE
a:⏎	^<O/N
aa:! !	4A<Tb
aa:# #	"@?Qx
aa:# $	<49>r
aa:# %	W?U6L
aa:# .	S;9fM
aa:# :	"?V_]
aa:# a	D8[NN
aa:# am	%?[UV
aa:# and	ME8L[
aa:# at	5K>aS
aa:# b	6H8Er
aa:# by	Zb<C:
aa:# c	:EPDZ
aa:# consult	CNKOa
aa:# cr	58IGq
aa:# day	<J_GF
aa:# days	H:K@a
aa:# de	ELGKc
aa:# direct	FaLM@
aa:# done	/HMMq
aa:# dr	VDD9S
aa:# e	>EIKe
aa:# each	aB_A4
aa:# en	;IB^L
aa:# eur	]I78T
aa:# euro	dI@B?
aa:# f	:BPRX
aa:# for	cC5d5
aa:# from	XI:CT
aa:# gal	EJFGa
aa:# gb	<BQ<X
aa:# h	"7"a]
aa:# hour	@LWJQ
aa:# hrs	ED.8m
aa:# in	l?7a3
aa:# is	RE=?Y
aa:# kg	BJEFc
aa:# km	=FIUS
aa:# kwh	<G7En
aa:# l	ELEKd
aa:# litr	FMKDc
aa:# m	@HC=m
aa:# mile	FJA?f
aa:# month	ZE<?Q
aa:# n	HF9Ad
aa:# nd	<GA[N
aa:# new	aNHLB
aa:# no	HOLg:
aa:# o'clock	[H@<K
aa:# of	U>9:Y
aa:# off	@MDEd
aa:# on	V<GIP
aa:# open	q=BB2
aa:# or	<MHaV
aa:# p	9F3^R
aa:# page	BMLNa
aa:# paid	"?HG~
aa:# per	RD@9W
aa:# ph	GNILa
aa:# please	COKFc
aa:# plus	dJ?L?
aa:# pm	4@6ab
aa:# pp	AIOKc
aa:# pr	@LD8n
aa:# receiv	5BJKn
aa:# return	EKKGc
aa:# seat	HMFbA
aa:# service	>KYIL
aa:# sho	GKGGd
aa:# slip	KNHIa
aa:# the	DOILb
aa:# then	Y=9bA
aa:# therm	CIFJe
aa:# till	-H5eV
aa:# to	7@"Om
aa:# tot	ELJNa
aa:# toward	aLHIC
aa:# u	CKGJa
aa:# uhr	K=*M]
aa:# utc	:FO@a
aa:# uur	5G?3s
aa:# will	bF2a;
aa:# with	?K<aI
aa:# x	CIFEc
aa:# year	?Gc:E
aa:# you	3KSJZ
aa:# {x}	G:8Ca
aa:# £	7CDGo
aa:# €	tP:"5
aa:# ⏎	_T-6Q
aa:$ #	ZI87X
aa:% #	5GBIg
aa:% .	>N?Mj
aa:% of	GO>Jf
aa:% skonto	kNKK4
aa:. #	Q@IGV
aa:. after	aNlG,
aa:. ask	9JO>_
aa:. bles	L_<EM
aa:. come	>M[HM
aa:. don't	:NCDh
aa:. if	CMQ<_
aa:. ignore	kMJJ4
aa:. it	?M_?O
aa:. no	S9G;Z
aa:. pay	aN<FB
aa:. please	ALd<Q
aa:. renew	ELbH=
aa:. see	@NQAZ
aa:. sum	_G@GD
aa:. this	fG?I@
aa:. we	<L?Ej
aa:. you	HAA)j
aa:. your	H?L<a
aa:. £	-KCMt
aa:: #	C>NTY
aa:: $	aBN:C
aa:: a	<GU@U
aa:: cancell	>H?Ce
aa:: it	IOGIa
aa:: no	YI?:Q
aa:: none	AFeH:
aa:: pass	BGBCc
aa:: {x}	jH:Z9
aa:: £	DCEAg
aa:; after	LMO[9
aa:; from	IKN=W
aa:; if	LN_;K
aa:; it's	BO:^W
aa:; no	5J:Bi
aa:; otherwise	bNZ;4
aa:; pay	aN=LJ
aa:; please	YMP@M
aa:; the	VGU9J
aa:; we	8L4[a
aa:; we'll	6IQ:g
aa:; you	@GY5[
aa:; your	JH??a
aa:? #	9MHLh
aa:a #	RC05e
aa:a .	PIP9V
aa:a collection	fK?F=
aa:a day	dMM_/
aa:a free	9J>Ig
aa:a las	WGT6J
aa:a m	;HYJP
aa:a month	f:d>0
aa:a new	CCl5?
aa:a penalty	aOKGB
aa:a period	IN8Oh
aa:a small	FNENa
aa:a week	2B8@w
aa:a year	HL<Le
aa:a été	>MGNf
aa:ab #	:LECp
aa:ab .	h8^A1
aa:acces to	bNAFA
aa:account :	8>>>l
aa:account ending	:DMOi
aa:account goes	cOJAB
aa:account is	8aDDS
aa:ach deposit	7IKMj
aa:added no	9H@Gb
aa:af .	eD>BH
aa:after #	ME:>^
aa:after due	hOMJ8
aa:after that	JG_T=
aa:after the	cJ^G4
aa:after which	OJ^7I
aa:after you	>H=Ih
aa:again .	,D3:v
aa:agre .	OA=IZ
aa:ahead .	;CZFa
aa:ahead of	=OMNd
aa:al {x}	6LJDo
aa:all #	AOaLB
aa:all day	BN>Eg
aa:all paid	?G9Eh
aa:allow .	HL>Fc
aa:alway .	jLD>7
aa:am #	RH4:a
aa:am $	HMk?7
aa:am .	1G-n?
aa:am at	IO@Lg
aa:am policy	JNbI?
aa:am to	EK@2r
aa:am {x}	6L=Fp
aa:amazon pay	DLMMa
aa:amount by	aONNA
aa:amount due	aOOO@
aa:an .	6J[AZ
aa:an end	@McL?
aa:and #	SD<YK
aa:and a	3ESXP
aa:and again	CNEKa
aa:and all	=OMLe
aa:and are	=LZD_
aa:and between	JMHLa
aa:and come	?NBMc
aa:and continue	IN8Oh
aa:and cost	DNENb
aa:and end	JM9Ng
aa:and from	>NoN2
aa:and get	2J9:t
aa:and have	FM>[O
aa:and i'll	aK2<M
aa:and if	TKA<Y
aa:and is	TJ8;^
aa:and it's	CM9Fh
aa:and must	@NWBT
aa:and no	SGmE0
aa:and not	_Na@,
aa:and noth	YKaF=
aa:and open	?MFNd
aa:and our	4K8Ip
aa:and pay	IJB9_
aa:and reopen	COLGc
aa:and save	CJ?>c
aa:and so	cK]F8
aa:and that	;NLK^
aa:and the	gCL'J
aa:and then	3Eg^<
aa:and there's	NL:_F
aa:and we'll	I=-Qe
aa:and we've	:K<Gn
aa:and will	<I]<P
aa:and you	DBc(T
aa:and you're	CNT?a
aa:and your	M9Q@W
aa:and {x}	TH@:c
aa:and £	iNMM8
aa:another year	DLaW?
aa:apply .	ENFLa
aa:apply for	FNkL6
aa:are coming	EOCaC
aa:are given	:O^X@
aa:are not	6M3Er
aa:are on	@N>=h
aa:are still	ANIFa
aa:are to	HN?@a
aa:as a	DO7Mm
aa:as its	aKfI5
aa:as normal	CNIMa
aa:as usual	]E?EJ
aa:as you	=A'Qy
aa:as your	EN?Fd
aa:at #	#?MaY
aa:at all	4MDAk
aa:at any	]M]=>
aa:at noon	5H<]Y
aa:at the	T@NVF
aa:at £	BOIMd
aa:atm withdrawal	EJLKa
aa:au {x}	?G1@u
aa:auf das	aHE=G
aa:auf dem	aH@@F
aa:auf ihr	4ECJl
aa:auf ihrem	3KHGl
aa:aus .	6=TOS
aa:avoid a	RI=GV
aa:avoid disconnection	aONMA
aa:away .	=JJOc
aa:away with	JOAGd
aa:back .	1K8^d
aa:back in	?KMU_
aa:back on	gF:5I
aa:back to	XHHa;
aa:balance #	1HCMs
aa:balance $	.>CLs
aa:balance brought	CJMKa
aa:balance carri	?MLLc
aa:balance £	?LNOc
aa:bank home	EKLLa
aa:bank statement	BKAHe
aa:bank transfer	@KKEd
aa:base $	DM@Lc
aa:be $	9JDNk
aa:be asked	KNdFF
aa:be charg	/gX;C
aa:be clos	BNBg;
aa:be cover	9MLM[
aa:be made	:LRBZ
aa:be offer	CNaR?
aa:be out	>MDDc
aa:be paid	>JBZ[
aa:be releas	LO>Ma
aa:be sold	ZM:a5
aa:be stopp	8L;eN
aa:be taken	J1QNa
aa:be £	:JHMh
aa:because of	7J8Fn
aa:because the	XGh;3
aa:because you	9HUHa
aa:because your	9]VLN
aa:been cancell	>JJHd
aa:been waiv	@NNIa
aa:before .	VM7I[
aa:before that	?MLGY
aa:before then	UKd=8
aa:before you	PKa]1
aa:before {x}	UM;E]
aa:begin .	KN;b=
aa:begin at	EObH@
aa:beginn balance	9BFLg
aa:beglichen .	@MADd
aa:bei uns	U@O4Q
aa:berlin de	EJFBa
aa:beschlossen .	JNCMa
aa:between #	TD6WM
aa:bij ons	;H<_O
aa:bill .	;N<Pd
aa:bis {x}	IC(9s
aa:bles you	L_<EM
aa:board #	<KFCg
aa:book .	VF>?T
aa:borrow .	JNF>^
aa:both days	?J_]8
aa:bring it	XN@?U
aa:bring the	aM@R>
aa:bring your	RDF?W
aa:brought forward	AIJId
aa:burst pipe	DJDLa
aa:but your	>LAHh
aa:by #	DNDDe
aa:by a	<LAZV
aa:by and	JMDLd
aa:by bank	>NLGe
aa:by direct	5g?LA
aa:by itself	@ONLZ
aa:by phone	PJ>J_
aa:by the	&HM;s
aa:by then	qJTB(
aa:by visa	@GMOb
aa:by your	>NDKc
aa:by {x}	DEP*h
aa:c #	<MFEi
aa:c .	<J=@i
aa:came in	:OONf
aa:can be	5JZXN
aa:can you	5OIHl
aa:can't come	>L5Qg
aa:cancell .	;OHKh
aa:cannot be	IOaJ<
aa:car will	[O[J=
aa:card will	AaXEA
aa:carri forward	?MLLc
aa:carry on	@LUaC
aa:cash #	4AA9l
aa:cash to	WJ?DN
aa:chang .	MI;?]
aa:chang the	CMbK?
aa:charg .	8]]<F
aa:charge .	dEME>
aa:check #	9JKJk
aa:check out	ANKMd
aa:check the	@LDDf
aa:chf #	>KCHh
aa:clos .	OJad3
aa:clos balance	=LLNf
aa:code #	>LCaT
aa:code s	DNuM*
aa:colour :	:G_;U
aa:combo vaccine	GLEIa
aa:come and	?LSCX
aa:come first	<K?YX
aa:come off	dHPJ:
aa:come out	=MK^K
aa:come to	-IfFK
aa:come with	FMBEa
aa:coming back	BNaQC
aa:community centre	<HIEe
aa:compte se	@_IKD
aa:consult servic	CNKOa
aa:contact us	KOCNa
aa:content will	bOLL?
aa:continue for	IN8Oh
aa:could not	<MHJf
aa:cover by	:NHM^
aa:cover for	ENaJA
aa:credit #	=CGIk
aa:cut off	JNALa
aa:d #	CK>Id
aa:das unten	aNNL=
aa:date .	RK7@Y
aa:date :	FM@Lg
aa:date due	7OONi
aa:date subject	KNANa
aa:date {x}	^Fb>;
aa:day .	YE95_
aa:day and	cNJL?
aa:day for	6FS>^
aa:days before	ZI=DO
aa:de #	2V;QY
aa:de la	^K?;L
aa:de quoi	ZMG]=
aa:de visa	EIEHg
aa:dem konto	aKEGD
aa:deposit $	7IKMj
aa:desk for	YMZ?A
aa:did not	HO>Hd
aa:direct debit	0m;C=
aa:disconnection .	aONMA
aa:do not	MJ5YS
aa:do noth	;K9;j
aa:do the	=KDaR
aa:does not	9NfLO
aa:don't make	gKB]1
aa:done .	]NS<D
aa:dr .	BLFCe
aa:due :	7OONi
aa:due date	[I??O
aa:e #	HKEHf
aa:e m	>EIKe
aa:each month	a^LO6
aa:easter .	YN=<S
aa:effective date	FM>Lh
aa:ein .	Wa6=E
aa:eingegangen .	9LDJg
aa:eingeht .	fH@>:
aa:eingezogen .	U]9B?
aa:el {x}	gE5@E
aa:en #	Y==[C
aa:end of	NLg;8
aa:end on	HM1Nn
aa:ending balance	:JJOh
aa:ending {x}	EN5Mk
aa:ends .	4JO>X
aa:erhalten sie	<KaIJ
aa:et le	YMK<P
aa:eur #	2EFcK
aa:eur .	WM?JP
aa:even if	RO@_;
aa:exist .	<ONNc
aa:expir on	IOeM=
aa:expir {x}	KL@Je
aa:expiration date	FM5Ml
aa:expiry date	CO>Ne
aa:expiry {x}	COCOe
aa:f #	BJ=Am
aa:fail .	[I=GK
aa:fail which	aK]M(
aa:fall away	5MUIb
aa:faute de	ZMG]=
aa:fee #	8HMNi
aa:fee :	?G[GI
aa:fee for	8KGJi
aa:final day	6Ga?S
aa:find us	IOCJb
aa:first come	?MF[O
aa:first month	9MAHj
aa:first serv	?MF[O
aa:first three	@M?Ae
aa:for #	BLHf?
aa:for $	l@3H8
aa:for .	8MFXe
aa:for a	;Fa>[
aa:for another	;HU=W
aa:for christma	RJ:Bb
aa:for delivery	>KEEb
aa:for free	@LA@e
aa:for good	;NIE_
aa:for next	dLUc.
aa:for one	^K:JN
aa:for sale	8LPD_
aa:for the	V9L)T
aa:for two	<NAFg
aa:for you	CG_[4
aa:for your	R_92T
aa:for {x}	IOKaE
aa:forward #	5FGFm
aa:free .	1H4_[
aa:from #	&=+cY
aa:from $	=M>Ig
aa:from the	H>g=C
aa:from then	FKY=M
aa:from your	7GOI_
aa:from {x}	BMbLD
aa:from £	BLBLi
aa:full .	:J;Lm
aa:further .	LOaM?
aa:fällig .	vA]:"
aa:gap .	bOHF?
aa:geschlossen .	FM=Ef
aa:get a	9LE=j
aa:get the	5L7>p
aa:get your	BL<aL
aa:get £	DMJJb
aa:getyourguide ticket	EJFBa
aa:give it	4L[ZW
aa:give you	8HO7g
aa:go ahead	9a<?T
aa:go on	<JOST
aa:go to	PMRa@
aa:go up	DN>Le
aa:goes from	6K9Hm
aa:goes to	fJ-](
aa:goes up	<NJMg
aa:gone .	;J?fM
aa:gracia .	QC8<Y
aa:gültigkeit .	GIaI?
aa:h #	%C6"~
aa:h .	=D:cG
aa:h à	JNKBa
aa:haben wir	>I>Gd
aa:hall .	8JB:s
aa:has been	)>B7}
aa:has come	=OSD_
aa:has to	cL_B5
aa:have a	VME@X
aa:have been	SI3PX
aa:have not	[N[H=
aa:have paid	[N:GL
aa:have the	3KAaS
aa:have to	RI@d=
aa:have your	bK6LB
aa:hcp combo	GLEIa
aa:hdfc bank	EKLLa
aa:holiday .	SH<FT
aa:home .	aI>V>
aa:home loan	EKLLb
aa:hope to	;LFBd
aa:hour $	CNKOa
aa:house is	>NOIX
aa:höhe von	7HLJk
aa:if it	JIY8R
aa:if paid	dMIG>
aa:if that	aNBFB
aa:if you	YFOh/
aa:if you're	UI8EY
aa:ignore the	9NJNh
aa:ihr konto	4ECJl
aa:ihrem konto	UZ@CE
aa:importe :	]9GEL
aa:in .	OGZ[<
aa:in a	^J:NI
aa:in by	PL>ZM
aa:in credit	:KBDi
aa:in der	0D5Mm
aa:in full	?CXBU
aa:in höhe	7HLJk
aa:in maine	UMD=P
aa:in on	;OONe
aa:in our	aJAED
aa:in the	&?QW_
aa:in your	eF,5P
aa:inc .	CLFLc
aa:incl .	RHV?J
aa:instead .	;JC:j
aa:instead of	jGLK8
aa:insurance #	^=XD>
aa:insurance payment	?CJKe
aa:interest party	9H@Gb
aa:is #	bMEK@
aa:is cancell	<OJKg
aa:is coming	>Naa=
aa:is enclos	AK?Ie
aa:is gone	8JaUB
aa:is good	IO@Ga
aa:is in	5HZ?a
aa:is lost	<Mk?5
aa:is no	9M;Am
aa:is not	WKB?S
aa:is noth	CN@Lb
aa:is now	FK=Ce
aa:is off	AN_?N
aa:is on	3H7@t
aa:is paid	?LGHd
aa:is the	^HUE<
aa:is void	<NGHd
aa:is your	gH?>G
aa:is £	aIBKC
aa:issu on	LOfO;
aa:ist nicht	;FT^I
aa:it !	hMLH8
aa:it .	S93Ka
aa:it and	CO:_N
aa:it as	<NDGd
aa:it back	1LSXc
aa:it for	9LVGb
aa:it goes	8H=n?
aa:it in	6N=Xa
aa:it is	<Jg<G
aa:it or	BNcI?
aa:it up	5MYDS
aa:it was	:MUER
aa:its last	^L_K<
aa:join fee	?KKGa
aa:keep borrow	JNF>^
aa:keep it	LL5XW
aa:keep the	SLS]9
aa:keep your	VIQ=P
aa:konto .	3EDFn
aa:konto ab	hAIM9
aa:kwh #	>JGLj
aa:la somme	L[F>N
aa:las #	5IW5T
aa:last .	]K=EQ
aa:last one	WL@=[
aa:late fee	CCFJa
aa:later .	^L?FL
aa:latest .	^F.<R
aa:le {x}	JJ45j
aa:let us	RNB=X
aa:life insurance	?CJKe
aa:like to	?NdD@
aa:live in	UMD=P
aa:loan emi	EKLLb
aa:lock .	]J[B;
aa:lock in	DOKMa
aa:longer appli	@NHFc
aa:longer be	?MiL8
aa:longer exist	<ONNc
aa:look at	TLE=W
aa:lost .	>Ki:6
aa:m #	AIE?g
aa:m .	.AYSS
aa:maine you'll	UMD=P
aa:make sure	[WKG?
aa:marri licens	BB@Ba
aa:matter goes	fOIE;
aa:may be	gJZ?*
aa:mon #	<L<:p
aa:mon {x}	FLMAa
aa:monatlich #	@L]KG
aa:money in	2K@aZ
aa:month .	SK=M^
aa:month after	WHdL7
aa:month are	@NBCe
aa:month to	>Ng:;
aa:morn .	>NJ@h
aa:must be	8Ha7N
aa:must have	ZL_U0
aa:möglich .	?K8cN
aa:n #	gJ3G@
aa:n page	+CBEs
aa:need .	5?7Yj
aa:need do	;K9;j
aa:need not	XOK>Q
aa:need to	J:eVA
aa:neft hdfc	EKLLa
aa:net #	9LKMd
aa:net pay	0JJMq
aa:new one	=H_GE
aa:new year	JOAMa
aa:next one	@NOMZ
aa:next year	OOfJ9
aa:niet meer	AGa>J
aa:night at	COGHc
aa:no change	8G<Ce
aa:no charge	BNFIa
aa:no exception	cOMJ>
aa:no extension	<N[j0
aa:no further	@>_@V
aa:no gap	VOCW>
aa:no longer	"Dp5F
aa:no more	^H]L>
aa:no need	]<<ZD
aa:noon .	-IWRV
aa:normal .	@N?Eg
aa:not .	5NE@h
aa:not a	hMS@4
aa:not be	&A5bj
aa:not need	3N>Bn
aa:not take	ZNI<W
aa:not the	mKXE/
aa:noth .	.I7>u
aa:noth to	4JDiA
aa:now .	3K;Lr
aa:now clos	>OKNc
aa:number .	ZL8AZ
aa:number of	?NAKj
aa:of #	b<G7G
aa:of $	^J96L
aa:of it	OO9Jd
aa:of the	YE@YF
aa:of this	:ICId
aa:of unit	COBKf
aa:of your	4G_5V
aa:of {x}	iG2ID
aa:of £	:MEFn
aa:off .	-Aa@j
aa:off your	?MY]A
aa:offer to	WN[Q9
aa:ohne abzug	cLDF=
aa:on .	3E=_W
aa:on a	8OYM]
aa:on date	LOfO;
aa:on file	<NbIC
aa:on for	>FaNP
aa:on it	CNLGb
aa:on our	=L?Jh
aa:on the	Z5:"]
aa:on this	<LABg
aa:on top	hMJL8
aa:on us	6J:>o
aa:on you	aMSL8
aa:on your	(C@Qr
aa:on {x}	Z@*LW
aa:one .	=K/Ij
aa:one year	aJ6JU
aa:only .	?NIE]
aa:ontvangen .	:H?Di
aa:op .	;I^9O
aa:op uw	8GDHh
aa:open .	DG=?e
aa:open again	8M=Gi
aa:or ask	kNJA8
aa:or by	9KMXW
aa:or no	kNGA6
aa:or ring	aNHHK
aa:or the	MZRa5
aa:or we	NL5m'
aa:or you'll	9La^8
aa:or {x}	8LH=r
aa:order the	JNI^;
aa:our client	fNa>4
aa:our new	AM=Ne
aa:our standard	LN1Np
aa:out .	MKY@M
aa:out of	?MNA^
aa:over .	=M]_8
aa:over te	bKGA=
aa:over to	4N]Ia
aa:overdraft fees	FLELa
aa:p m	>L>dC
aa:page #	U>59[
aa:paid for	PL5>^
aa:paid in	<JIKf
aa:paid on	?OMMa
aa:paid thank	7NOOi
aa:paid {x}	:NONf
aa:paid £	AKJLa
aa:par #	@_IKD
aa:part of	;N<_N
aa:party added	9H@Gb
aa:pass .	KOeK;
aa:passport office	@FND]
aa:pay #	;FAHj
aa:pay for	;M?aH
aa:pay in	aM??E
aa:pay noth	>NDDe
aa:pay now	aI:GD
aa:pay purchase	DLMMa
aa:pay the	rI436
aa:pay your	;NHJe
aa:payable by	bNLM?
aa:payable {x}	;MNLf
aa:payment #	6FHJl
aa:payment .	_CA^9
aa:payment credit	?CJKe
aa:penalty .	dNGL<
aa:per lastschrift	4nGG1
aa:period of	IN8Oh
aa:permitt .	;J@?i
aa:please .	aC)VC
aa:please pay	iMGG7
aa:plus £	?MMNd
aa:pm #	<HIUU
aa:pm .	JI5aI
aa:pm and	KO?<k
aa:pm at	YON_=
aa:pm no	>OMaA
aa:pm or	CONAd
aa:pm rm	FNH;j
aa:pm upstair	CNM@f
aa:premium rule	KNANa
aa:price is	;LaNG
aa:purch #	FNLNa
aa:purchase upi	CKMMb
aa:pursuant to	EMbN?
aa:r #	Og5:C
aa:rate .	WLaL8
aa:reach us	EOMIa
aa:reach you	;NEIe
aa:receiv thank	6MOOk
aa:reken .	6GDFk
aa:renew .	AKrG-
aa:renew it	?LI@]
aa:renew or	EOaOA
aa:reopen on	COMHc
aa:republic day	INGKa
aa:result :	<G?He
aa:return to	FG;4e
aa:ring us	fONH;
aa:room #	;I=[X
aa:rs #	<K8Jl
aa:rs .	fMDB>
aa:rt #	EKJKa
aa:runn .	XL@HP
aa:s $	RH>ET
aa:sale .	VL@FS
aa:same as	MM]J@
aa:se terminant	@_IKD
aa:seat #	ALFbB
aa:see the	RL4aU
aa:see you	<L:>j
aa:sein .	^J^>9
aa:seine gültigkeit	GIaI?
aa:seite #	FKHLa
aa:send it	6OHEl
aa:send the	^Jb<5
aa:send you	7N>Bh
aa:serv .	?MF[O
aa:servic #	CNKOa
aa:service code	>KYIL
aa:settl .	;MIKe
aa:sgd #	@IHIf
aa:shall be	ON>]?
aa:sho #	JLIHa
aa:should be	8MA>j
aa:sie monatlich	@L]KG
aa:sig purch	FNLNa
aa:sign .	BMQ>[
aa:single licens	>>;?f
aa:six month	=M^aC
aa:so come	:K@Hf
aa:so does	]LYI?
aa:so don't	aI??D
aa:so ignore	=NANh
aa:so it's	7KAGj
aa:so no	9N=bL
aa:so please	aBd23
aa:so that	]J7c)
aa:so the	0G5Yn
aa:so there's	6J@Jn
aa:so you	RMC?a
aa:so you're	@NEId
aa:somebody else	HOOa?
aa:sort it	TNS@N
aa:stand .	aLB=H
aa:standard rate	IMDNa
aa:start {x}	hCDK=
aa:statement .	;LIMd
aa:statement will	=LAJf
aa:statt .	CHFBe
aa:stay until	FNBJd
aa:stop .	FNgD8
aa:stop using	?OIaK
aa:storniert .	DKIJa
aa:subject to	<L7Cq
aa:suit me	cNKK=
aa:sum :	gJ>F;
aa:sun #	BMBEj
aa:t #	BGADh
aa:take it	JN7aS
aa:take place	ZNI<W
aa:taken .	:GHKj
aa:tax #	/E@Eo
aa:te maken	bKGA=
aa:tell us	=MOYQ
aa:term ends	FMZ2e
aa:terminant par	@_IKD
aa:thank .	5MJNk
aa:thank you	H=7<e
aa:that day	GJ<Da
aa:that is	1LU@h
aa:that the	ILYa;
aa:that there	aJTK;
aa:that we	JN>g>
aa:that you	=K^LM
aa:that's when	BE9Y[
aa:the #	oI8C5
aa:the $	kK9I8
aa:the addres	KO@Me
aa:the advance	aLMJA
aa:the amount	cNWM8
aa:the app	EGc?A
aa:the balance	ZJZ?7
aa:the bill	[NK[@
aa:the book	cM?=F
aa:the card	YLhL3
aa:the clas	=ND^L
aa:the club	5L8^c
aa:the clubhouse	>NL_E
aa:the content	eOKK<
aa:the cost	ZL@;Q
aa:the day	aIA9O
aa:the desk	0IfDF
aa:the door	ZK1BU
aa:the due	aMEIA
aa:the end	NLf<9
aa:the fee	ZL=IK
aa:the first	dZ2_4
aa:the full	GLbGA
aa:the gate	0M]DQ
aa:the hall	ENICe
aa:the house	<LJ@a
aa:the last	[EE7Q
aa:the law	9N=Ik
aa:the letter	?JJHb
aa:the library	bI@>L
aa:the list	TL>9Z
aa:the lock	MMcE;
aa:the matter	oNFB3
aa:the money	EKRcC
aa:the morn	DOLAc
aa:the next	<I[WL
aa:the old	<GXCP
aa:the paper	cM8;R
aa:the phone	@KaW9
aa:the premium	JN=Me
aa:the price	@KTJX
aa:the pump	?M>He
aa:the register	<NeJG
aa:the rest	aJ:a7
aa:the sender	PMH[<
aa:the slip	cMHD@
aa:the sum	aMBL@
aa:the third	>MDLh
aa:the tin	bNKGA
aa:the two	>OTaI
aa:the very	eNLK;
aa:the wait	cNGH@
aa:the weekly	6HWFW
aa:the whole	fKAB?
aa:then .	uDH1/
aa:then be	CO8Lj
aa:then it	GM[[5
aa:then on	PIS=O
aa:then the	0He>I
aa:then you	_LeF1
aa:there is	OW<TW
aa:there will	9M]GP
aa:there's no	QMR@R
aa:there's noth	:KFcH
aa:thereafter .	WaQO4
aa:therm #	CIFJe
aa:this time	GJ:Bc
aa:three month	?L;@h
aa:through the	aOJHC
aa:through {x}	<I.F}
aa:throw in	AKEBc
aa:thru {x}	GKIEc
aa:ticket berlin	EJFBa
aa:till #	4I6fI
aa:till noon	9OIBk
aa:till {x}	6N[JU
aa:time .	[I8QQ
aa:time :	;H86w
aa:to #	7D%Cu
aa:to a	aFF@J
aa:to an	VLaB=
aa:to answer	ENBEa
aa:to avoid	KCdY=
aa:to claim	COJEb
aa:to come	eHOM;
aa:to do	U>3UR
aa:to go	MLfB9
aa:to have	LJ^<O
aa:to hold	4NHbR
aa:to keep	fGh5'
aa:to month	>Oh::
aa:to noon	?NF=i
aa:to offer	@OD_H
aa:to other	gI>W5
aa:to our	<LE?k
aa:to pay	jB.W<
aa:to return	BNDBc
aa:to say	>NEXV
aa:to school	?K?i7
aa:to see	;N@Dh
aa:to send	]NA@K
aa:to sender	FMC:a
aa:to somebody	QOB]>
aa:to stay	SNVU@
aa:to stop	YNV>D
aa:to the	_BTS0
aa:to thursday	CNIAh
aa:to you	QI0-j
aa:to your	*G=?{
aa:to {x}	&F"A~
aa:to £	;OIMi
aa:today .	<JEIf
aa:together with	2fKKM
aa:tot kwh	ELJNa
aa:total #	aD4>V
aa:transfer #	@LMN_
aa:transfer to	=NMHf
aa:treat as	fMG_2
aa:turn up	?NEHd
aa:tussen #	;IB^L
aa:twelve month	IN9Ki
aa:two year	;NWBX
aa:u #	BKDBf
aa:uhr .	BMGHf
aa:um #	=JBAh
aa:und damit	MN@N]
aa:under the	>MT?[
aa:unit #	[DD?L
aa:unles the	dJLK:
aa:unles you	'?~?*
aa:unpaid .	=NFLe
aa:unten genannte	aNNL=
aa:until then	?KLK[
aa:until {x}	3G%Yp
aa:up #	HKHa@
aa:up .	@IT>X
aa:up by	@N=Kj
aa:up for	IO<Le
aa:up on	DOEHb
aa:up to	7KJDd
aa:upi #	=HEHk
aa:upi amazon	DLMMa
aa:upstair at	BNKEc
aa:us .	QH<8e
aa:use the	OI=^Q
aa:using it	?OIaK
aa:using the	_KAa7
aa:uur .	;HB:l
aa:uw reken	U?BGQ
aa:vaccine #	DJDHc
aa:valid until	KN;Mf
aa:van uw	YaEJ=
aa:very latest	eNLK;
aa:visa b	FJDIf
aa:visa card	?A@Mi
aa:von #	RD<6Z
aa:von ihrem	a[EH2
aa:vor .	AJICd
aa:votre compte	>ZKJM
aa:want .	KM9D[
aa:want a	:NJaU
aa:warm up	JLFd=
aa:was the	<NMNe
aa:was £	7JJNm
aa:we are	QL[W:
aa:we can	@LZKP
aa:we can't	FLag+
aa:we have	)=6_m
aa:we hope	6I;Al
aa:we know	KOLa@
aa:we need	fLRB9
aa:we shall	[KU6J
aa:we won't	;LTKX
aa:we'd hate	aMSL@
aa:we'll add	AMHDb
aa:we'll forget	fNNK;
aa:we'll give	6J77q
aa:we'll have	cN=P8
aa:we'll leave	dN@V8
aa:we'll post	eLZ@7
aa:we'll put	XKaA:
aa:we'll send	WN@<U
aa:we'll take	8Cba8
aa:weather allow	HL>Gc
aa:weather permitt	9G=>k
aa:week .	8HLEd
aa:well done	BNDMd
aa:werden .	;J?aU
aa:when the	bDJ1F
aa:when we	NH;ZN
aa:when you	VLH?S
aa:when your	FLfM;
aa:which is	_N]G;
aa:which mean	4NADj
aa:which the	^M];/
aa:which we	OM?@Z
aa:will come	RK5Fa
aa:will go	FbJMB
aa:will need	ANoC/
aa:will no	AJlJ5
aa:will not	D7TSQ
aa:will then	=LcIB
aa:will write	9M8:k
aa:wird die	>KGGe
aa:with a	:c?TP
aa:with dr	>J<S]
aa:with it	YJ^A>
aa:with no	EN:Jh
aa:with thank	;KKLc
aa:with the	6HOaJ
aa:with this	4E7@q
aa:with us	II>6h
aa:with your	PFfCC
aa:withdrawal #	?HHJh
aa:without a	FHE9a
aa:without any	HN@a@
aa:won't be	C8^;]
aa:work .	UI@<[
aa:work days	8G9Ck
aa:worth £	FNFFc
aa:would be	eK>@@
aa:would suit	kNFE3
aa:write to	9M8:k
aa:year #	<K@bG
aa:year .	3GB=m
aa:year start	cDAOF
aa:year {x}	IL=Me
aa:you !	DMEKb
aa:you #	EMHCc
aa:you $	>MNOe
aa:you .	k7CC?
aa:you a	CM;=g
aa:you are	HIZb<
aa:you asked	9F<Ln
aa:you can't	HNfK9
aa:you do	QM>DV
aa:you don't	9Ga>T
aa:you for	Y^C6H
aa:you get	;N:Kh
aa:you keep	aMXC=
aa:you live	UMD=P
aa:you may	5L_DK
aa:you must	HLjA3
aa:you need	KJQ=[
aa:you on	9MdGC
aa:you paid	ML:C]
aa:you pay	XE.AY
aa:you should	JNeN;
aa:you the	3G38s
aa:you to	aIf;3
aa:you use	KO?Mc
aa:you want	JMN^8
aa:you were	BL2Fq
aa:you will	5HsA7
aa:you would	.Ja=R
aa:you £	2EKHq
aa:you'd like	8LZZ>
aa:you'd rather	_LD;O
aa:you'll be	4Ke^:
aa:you'll get	FMGJa
aa:you'll have	XO>PP
aa:you'll need	?MU@S
aa:you'll owe	(OGGx
aa:your #	8MYB[
aa:your .	VH2:R
aa:your account	#aE4i
aa:your bank	'::Cz
aa:your bill	;MZLQ
aa:your card	a^"1L
aa:your current	ANANe
aa:your deposit	WN>F[
aa:your first	1a08g
aa:your is	;N@Ij
aa:your licence	ZLaF8
aa:your money	=M^SD
aa:your monthly	7JDLm
aa:your name	<M]<U
aa:your new	DO:Jg
aa:your next	8K8X_
aa:your number	@NcB=
aa:your old	4H_@O
aa:your own	<MREX
aa:your phone	VII=R
aa:your plan	YK9IO
aa:your seat	=OUKR
aa:your to	9MaKK
aa:zero .	WH:EX
aa:zurück .	4K>hL
aa:{x} $	5HJHn
aa:{x} .	dD%JV
aa:{x} as	HOfA=
aa:{x} at	aOGKF
aa:{x} both	GN8Mj
aa:{x} for	4NJaO
aa:{x} if	qMGA2
aa:{x} is	ANKNb
aa:{x} page	7OONi
aa:{x} renter	GL-Js
aa:{x} total	AL"J~
aa:{x} unles	JM9Ng
aa:{x} you	LOdN>
aa:{x} {x}	dGECC
aa:{x} ⏎	,HAEy
aa:£ #	Rg4/M
aa:à #	AC9/t
aa:überwiesen .	BIFLa
aa:€ #	[T-1M
aa:€ .	O[[@>
aa:€ zu	9JJNh
aa:₹ #	EDaIE
aa:⏎ #	aUU(9
aa:⏎ $	fZ6<3
aa:⏎ amount	bHHIA
aa:⏎ net	.KMNr
aa:⏎ no	A>TAa
aa:⏎ paid	IJH=Z
aa:⏎ pay	dLIH=
aa:⏎ result	<G?He
aa:⏎ storage	WHY?G
aa:⏎ total	BF5Hj
aa:⏎ £	eFLJ<
b0:!	3AV:a
b0:#	IH49k
b0:.	YK@3Z
b0:a	:J=>m
b0:ab	5D-@t
b0:about	;@K&l
b0:accident	?B9Bf
b0:account	J63@d
b0:added	5FBCk
b0:admitt	@F<Fe
b0:after	LAc-K
b0:again	RCB6]
b0:agm	8EBAe
b0:al	ND2aK
b0:am	PIO:U
b0:and	BD"@|
b0:angegeben	BEGHc
b0:appointment	AH@4l
b0:approv	5B>Ej
b0:around	,=E,t
b0:arriv	:GCAf
b0:arrive	AH7@k
b0:as	?NjD7
b0:at	5A78v
b0:au	L;J.]
b0:automatically	KNANa
b0:award	:A5:k
b0:b	2EF6e
b0:back	,?1Fq
b0:balance	)7>D|
b0:bank	84;9r
b0:be	IBY=N
b0:before	96^aJ
b0:began	<EADe
b0:begin	+?&.~
b0:beginn	Q83;a
b0:being	@K^BK
b0:betaaldatum	X<?DM
b0:between	9IEBp
b0:beyond	7KgA?
b0:birth	FKCJc
b0:bis	D-WaH
b0:book	[H.<T
b0:born	9@8:r
b0:bought	1A/<x
b0:busines	dNGG>
b0:by	a:Dl9
b0:card	+EFJv
b0:cash	<IKLc
b0:ceas	EFeB;
b0:charg	W;AER
b0:charge	7];CX
b0:check	1=5>q
b0:clas	YHG?S
b0:clean	?KHCc
b0:clear	2@?=m
b0:clos	M1NHR
b0:collect	>CF;j
b0:collection	_ZB@8
b0:come	2IS?e
b0:coming	2G?>k
b0:commenc	>B-Bu
b0:commencement	HJAHa
b0:complet	GF6Ej
b0:concert	;JF<g
b0:confidential	>?<<e
b0:contract	HKhH6
b0:corporation	BDCDa
b0:cover	PI@FZ
b0:cr	?JNOc
b0:credit	9E?Ci
b0:crouch	GJDFb
b0:date	M<C/f
b0:dated	I?;6j
b0:day	P'C7a
b0:days	jMKJ6
b0:deadline	a56NL
b0:debit	Is83&
b0:del	J8DLY
b0:deliver	?GC8n
b0:delivery	;F<:i
b0:dem	KCW:R
b0:den	R*6/a
b0:departure	IKEEa
b0:deposit	3KFNp
b0:dienstag	_GAT>
b0:discharg	@JBEe
b0:do	YLA9R
b0:dob	<@6<p
b0:done	U?.:a
b0:dtap	CKGJa
b0:du	"90/~
b0:due	V+&q=
b0:día	D?XEW
b0:e	4<cX6
b0:effective	%="9~
b0:el	F:T3[
b0:electricity	>F^GH
b0:end	/9O6c
b0:ended	6F3Er
b0:ending	R.X4N
b0:ends	*4dAJ
b0:even	AKG<h
b0:ex	GKIIa
b0:exp	35a5I
b0:expect	^:9@L
b0:expir	,-_)T
b0:expire	H;k14
b0:expiry	/;g<B
b0:fernfest	>>;g9
b0:fine	oI@H1
b0:finish	/?a/J
b0:first	H=7Ca
b0:fitt	BK<Gh
b0:for	GZ"?f
b0:freiburg	DJBFc
b0:fri	[:(b8
b0:friday	I<IaK
b0:frist	aBCDE
b0:from	%@*&~
b0:full	9MLJd
b0:fällig	WJ?^=
b0:generat	BKC>h
b0:given	3@34r
b0:gone	7IUCY
b0:grant	6@&:z
b0:hall	<MJ?i
b0:has	=MnH2
b0:hear	WLDZ@
b0:here	3MJ@n
b0:home	AF=:h
b0:i	DJEHa
b0:il	E1KLX
b0:in	[F/0W
b0:inspect	AG>Dg
b0:inspection	CF8[N
b0:install	BH@Cf
b0:instalment	U)>AS
b0:invoice	CEE@g
b0:is	LK5:h
b0:issu	-?(=~
b0:it	hE7:B
b0:jan	;I>Fj
b0:jusqu'au	Q"ROL
b0:l	BJEDg
b0:laps	AGq>0
b0:latest	iFA=<
b0:le	I?MC]
b0:leav	8HIEl
b0:leave	BJKFb
b0:left	KN9Bj
b0:lesson	CFB:e
b0:lift	BMGLa
b0:limit	AEAEb
b0:lodg	7ED>l
b0:m	8=b9B
b0:made	5FC3w
b0:mail	0>-/~
b0:make	OET?P
b0:mar	4@>>m
b0:me	3IA?n
b0:meet	IB=&h
b0:midnight	YF<9V
b0:mon	JA5n4
b0:monday	O@G[K
b0:month	?LOFW
b0:name	>A65l
b0:notice	?G,Gs
b0:o	GMJKa
b0:of	7HF-w
b0:off	R?.0_
b0:on	JLN5e
b0:once	CNhA8
b0:one	FFCAb
b0:op	JDS&a
b0:open	.C1(~
b0:or	"C([o
b0:order	=CDFh
b0:out	M-X(Q
b0:over	8>F:d
b0:owe	?MINa
b0:paid	29-Fw
b0:party	6LF>l
b0:pass	5@-7v
b0:past	TFaB=
b0:pay	ZB<DJ
b0:payable	^526L
b0:payment	PQ/;T
b0:per	1A8Du
b0:period	KF"F~
b0:plac	BBFDb
b0:place	FLCDb
b0:pm	>IaER
b0:post	;JGEe
b0:prepar	>G>@i
b0:print	3B6>p
b0:purchas	BH;Ch
b0:purchase	@L@Nf
b0:q	FKB?d
b0:rd	aEBCA
b0:read	3<Y-]
b0:ready	@JHBc
b0:receipt	DHH:k
b0:receiv	"3;7~
b0:record	EI<Ak
b0:reg	EJEDd
b0:register	3>5*t
b0:registration	6G;Jn
b0:reopen	FE<Eb
b0:repayment	p9C@1
b0:report	HJCDe
b0:request	DGD7g
b0:result	EGBBb
b0:return	=G5XU
b0:rev	DEAAd
b0:review	<E>8n
b0:run	]J>AI
b0:runs	8a?IH
b0:sale	CGIGa
b0:sat	J7"dG
b0:saturday	_:5YF
b0:say	nGA75
b0:says	2Bf<@
b0:scadenza	BKdI<
b0:schedul	6a?GL
b0:school	IMG<f
b0:seit	:D<@h
b0:servic	CC8Be
b0:service	7@MXL
b0:settl	8LKNi
b0:ship	:K=Gi
b0:sign	8E8:q
b0:since	(A"0~
b0:so	hGD?E
b0:sonntag	BKDDb
b0:spätesten	JHZ:W
b0:start	6="G~
b0:statement	=>?<j
b0:submitt	EID<f
b0:sun	6@2aM
b0:sunday	j:.IJ
b0:taken	>C>?m
b0:terminat	>Cm:7
b0:test	AE':w
b0:than	P@LPJ
b0:that's	lDH30
b0:the	Z<3IP
b0:this	'?4/~
b0:through	"9f6R
b0:thru	.7a7N
b0:thu	?HJaF
b0:thur	FB34h
b0:thursday	a=;W@
b0:till	S7Y0M
b0:time	JB2/p
b0:to	"=w0Q
b0:today	@I>Gd
b0:tot	.5K'd
b0:travel	>KYHP
b0:trip	DF?Da
b0:tue	:E<gC
b0:tues	^D8]A
b0:tuesday	FE5cK
b0:uiterlijk	^5HM?
b0:until	?8gKI
b0:up	G?^4R
b0:upto	_BY<<
b0:us	NH>:]
b0:utrecht	@E<@g
b0:valid	AG4Am
b0:validity	=DS@R
b0:van	.B,/~
b0:visa	<VFLW
b0:visit	2B82x
b0:vom	9B">~
b0:voor	H?8g>
b0:vóór	C.Vh4
b0:was	8NHEk
b0:wed	O>2f=
b0:weds	RG>bA
b0:when	/>Z@f
b0:year	VFdC=
b0:you	M;*0^
b0:your	PG7=_
b0:zahlungsziel	d>CD=
b0:zaterdag	AHE=g
b0:zeitraum	CKLKd
b0:{x}	a3f3:
b0:€	x@AL+
b1:$	eHFD@
b1:.	:7jY;
b1::	99XZO
b1:;	=NHIf
b1:a	%>3Pm
b1:aais	FK@Ae
b1:ab	ZG8FS
b1:abc	AH'Gw
b1:accept	PECd?
b1:acces	BKfF;
b1:account	R[B"U
b1:active	=Hb<E
b1:actual	JLIJa
b1:added	;HDHi
b1:addres	?K6S_
b1:admitt	JMFJa
b1:advance	dMKG=
b1:af	BEaEB
b1:after	GJg@<
b1:again	PO*US
b1:agent	XKG_@
b1:agm	TG;2W
b1:agreement	3ET9]
b1:ahead	aJECF
b1:all	8]?@Y
b1:allow	;M8Dl
b1:also	aCZ:9
b1:am	;CUTS
b1:amount	a>@?J
b1:and	M<OMR
b1:annual	AIF<h
b1:ante	T9LUD
b1:anyth	=NTFa
b1:appeal	6E@Ha
b1:appear	8MACm
b1:application	<I;WW
b1:apply	7J=4r
b1:appointment	BJ<Mi
b1:aprè	<JgC:
b1:are	WILU?
b1:arrear	LDD?[
b1:arriv	JF4<g
b1:arrive	KA6Ia
b1:as	(E9E~
b1:assessment	RF9LX
b1:at	@>('x
b1:auction	9K@@j
b1:australia	@NQDa
b1:auszahlung	7HHJi
b1:automatically	YE:IU
b1:autopay	=bGKA
b1:available	1CI<g
b1:avant	K2L^G
b1:away	?3O8b
b1:b	.@a'P
b1:back	R>AXM
b1:balance	U:3<Z
b1:bank	V_-DG
b1:bay	GMCbA
b1:bedrag	hC>6>
b1:been	@OMHa
b1:before	PF2RU
b1:befristet	;EV6T
b1:began	EI8Ej
b1:begin	,F/@~
b1:beginnt	EI=Ee
b1:below	aMKP<
b1:bescheid	<HEDf
b1:betaal	cGCC?
b1:betal	?KFHd
b1:betalen	bCA=D
b1:betrag	ZXIG>
b1:bill	GBD8g
b1:birth	HLEFd
b1:bis	Z9LRE
b1:bitte	-H:p5
b1:bizdate	FJFIb
b1:blood	HIEEc
b1:board	:K?aK
b1:boiler	BI8Cc
b1:book	>?P9j
b1:born	BKBFh
b1:both	VID<[
b1:bought	@IALe
b1:break	6LCcF
b1:bridge	CI:Gg
b1:build	<ICGb
b1:busines	[CP@E
b1:buy	=K>?f
b1:by	a=UJ?
b1:c	5H3<y
b1:caduca	.>b<I
b1:call	2GO1l
b1:camp	<KA?h
b1:can	^NDZ?
b1:canada	NIa?:
b1:cancel	@I[T7
b1:cancell	FL?Hg
b1:cancellation	CH=Be
b1:car	JFaOC
b1:card	PKC=V
b1:cargo	F[A>R
b1:case	]M[D<
b1:cease	?B[FK
b1:centre	?LDYR
b1:ceremony	<J>8m
b1:certificate	;AI7_
b1:chang	THQ<N
b1:change	=IDaN
b1:charg	Gf/@I
b1:charge	P;4?_
b1:check	a@F9J
b1:christma	NE:;]
b1:claim	7a6aI
b1:clas	BHa>D
b1:class	>H>Ah
b1:clear	lF70D
b1:client	YE??L
b1:clinic	:GZUM
b1:clos	8;bGN
b1:close	IETi7
b1:club	WC;8V
b1:code	AL8El
b1:collect	;j3,N
b1:come	]9"EW
b1:coming	XF9CS
b1:commenc	CL3Mm
b1:commence	CJ,Jv
b1:complaint	?HD@e
b1:complet	6Ke=L
b1:complete	=MQAa
b1:compte	MX?6N
b1:concert	WL@?Q
b1:conclud	7El@9
b1:confirm	BOHk6
b1:constaté	=LIJg
b1:continu	;KR?Z
b1:contract	9LE<c
b1:contribution	?NCEb
b1:correct	<JDDf
b1:council	DJ?Fc
b1:counter	GL8_N
b1:coupon	AE6Fi
b1:course	?KYFO
b1:cover	B9];N
b1:coverage	;CBCf
b1:credit	IC74l
b1:cross	@LJJd
b1:cuenta	XaA@4
b1:current	EMkF6
b1:d	7@d?A
b1:d'ici	bI<Y5
b1:dagteken	@HBEf
b1:daily	EK:;g
b1:dan	8HZZ=
b1:date	VII@T
b1:dated	DBN>a
b1:datum	>G;Bo
b1:days	H=J9a
b1:dd	=H<Am
b1:de	O@*4m
b1:deadline	HF>e<
b1:deal	=H[BL
b1:debit	UL2QO
b1:decision	<E?XV
b1:declaration	?J-Xk
b1:delinquent	hA5H>
b1:deliver	EJ=UV
b1:delivery	7G@>j
b1:department	?NC]N
b1:deposit	IC@?b
b1:depot	DN?<f
b1:der	5;c@L
b1:desk	RK?NQ
b1:detail	1Ibf7
b1:dies	KCg;;
b1:diesmal	>YEJN
b1:direct	@bHDA
b1:disappear	6@_[?
b1:discharg	eI8=M
b1:discharge	FNFGb
b1:do	bIT9=
b1:dob	FIBDf
b1:does	bHB@M
b1:done	9@TXS
b1:door	TH7E^
b1:dose	9HDVU
b1:down	%AL9i
b1:draw	5K@Cn
b1:drop	PH;b@
b1:dt	eJE?;
b1:du	IZd@3
b1:due	fBPD9
b1:e	da5@>
b1:early	:K?Li
b1:ee	GLIIa
b1:effect	,Bc:M
b1:effective	aG3EQ
b1:einlösbar	:Ec=G
b1:el	^;P?D
b1:electric	ZLF@N
b1:emisión	BIECa
b1:empiezan	EJBAa
b1:employment	EIAHa
b1:empty	MK=?[
b1:en	Q>VDO
b1:end	4@k6A
b1:ended	2EL8c
b1:endet	3:Z5S
b1:ending	@LaLH
b1:ends	";a)T
b1:energy	bD69H
b1:enrol	?MCRa
b1:entre	AMJ<h
b1:entro	a@V^(
b1:entry	6HY@Q
b1:envelope	fLJS6
b1:er	IB@Ba
b1:erfolgt	:KFGg
b1:erlischt	CGfE8
b1:es	^E2AK
b1:estimat	GJCCc
b1:et	LI@b?
b1:even	_LCU?
b1:ever	?K[GM
b1:exam	1E<hF
b1:examination	8K5_T
b1:exercis	EMBHa
b1:exigible	eB;G?
b1:exp	3<k;;
b1:expect	jI@A<
b1:expir	><k1>
b1:expiration	=Et;-
b1:expire	)8Z]E
b1:expiry	1<g5A
b1:extraction	GLEKa
b1:f	VG8Aa
b1:facture	LJEIa
b1:fall	c;'7J
b1:far	ANfG;
b1:fee	W?6-Y
b1:fees	eE9BF
b1:file	2^FDY
b1:filed	<J4fK
b1:fill	2E<=o
b1:fin	4<Y6Q
b1:final	V9a:@
b1:findet	FIIEa
b1:finish	"8j0J
b1:first	TT%%W
b1:fitt	L?78b
b1:fixed	2FH9e
b1:flat	<LVCV
b1:fly	GHT6U
b1:flying	XI>>T
b1:follow	DD65f
b1:food	:NCDg
b1:for	J2KNV
b1:force	;Ga:N
b1:form	IC/YT
b1:fortnight	TG@TM
b1:forward	AHKFh
b1:free	Y?/P]
b1:frist	aLBGB
b1:from	H="1m
b1:full	YC8BR
b1:fund	AF[4Z
b1:fällig	P0Ma>
b1:fälligkeiten	aJJLC
b1:gate	>MKEa
b1:gave	BNILa
b1:geb	FJBGc
b1:geboren	BF;Ef
b1:geldig	>ANAZ
b1:gilt	:Ha9Q
b1:given	ZK8<S
b1:go	a?15V
b1:gone	9FO@_
b1:good	<:^*N
b1:goodbye	7G]DO
b1:got	aN>];
b1:grace	fFCG5
b1:grant	?HXHO
b1:gst	HKHAa
b1:guarante	9Hc>E
b1:guarantee	JLfI:
b1:gültig	2?P.a
b1:h	ZJ7<R
b1:had	AM=Y^
b1:half	VF>;Q
b1:hall	DJ?5g
b1:hand	R??LW
b1:happen	a_EC9
b1:has	'J+aa
b1:hasta	T8LQK
b1:have	rFC+:
b1:held	_H3?M
b1:help	@KaEO
b1:here	mGC2>
b1:het	=K<XX
b1:him	MJE>Y
b1:hire	;JTFU
b1:hold	>Ea0N
b1:home	YG2VK
b1:honour	[HU=@
b1:hour	HLQ>W
b1:house	<M??f
b1:hrs	=JRaB
b1:ihnen	=LDHe
b1:in	R="Sa
b1:increase	<LJMf
b1:inspection	CJ.dG
b1:instalment	JY8CV
b1:insurance	;=:<p
b1:interest	SA8EW
b1:invoice	"F<E~
b1:is	QJ?JV
b1:iss	GN?Nd
b1:issu	=G?Aq
b1:issue	(ENCd
b1:ist	a<50W
b1:itself	ODB@Y
b1:january	9MPEb
b1:join	<HABh
b1:journey	CK_@L
b1:judgment	BMIMa
b1:junta	@IBEe
b1:just	NP0B_
b1:keys	?KdAH
b1:kitchen	=L:Sa
b1:know	0JKp6
b1:konto	g=?A;
b1:ksh	kECJ6
b1:kündigung	JK7If
b1:laps	-<]:Q
b1:lapse	<GWDP
b1:last	LD:"e
b1:late	BD>@e
b1:later	P?RQF
b1:le	aF:Z<
b1:lease	3?W>V
b1:leav	0I><v
b1:leave	3DS=g
b1:left	NHe<<
b1:lesson	YIZ:B
b1:letter	/E5Pi
b1:library	HNLa@
b1:lieu	<H<1q
b1:lift	:NEHi
b1:live	DHCHa
b1:loan	I@17j
b1:lock	7BRc1
b1:lodg	OI<aI
b1:lost	@IaFG
b1:lyon	FHBFa
b1:läuft	:AZ<M
b1:m	5@ICc
b1:made	>D5Ya
b1:mail	4G5Lp
b1:make	ELBDf
b1:match	:N=Kl
b1:matur	9KgF>
b1:maturity	1GhC?
b1:mckinnon	BDCDa
b1:mean	:MOYV
b1:meet	XD?*T
b1:member	;Be8G
b1:met	=L?aF
b1:meter	<D>Re
b1:midnight	ICb8E
b1:minimum	2NNMn
b1:minut	AKDHe
b1:miss	DKD@g
b1:moira	>@L>[
b1:monday	]I;;]
b1:money	^CF.N
b1:month	H@6:p
b1:more	:LMSX
b1:mortgage	<K]EL
b1:move	SEa3H
b1:moved	:J=Za
b1:must	cM<AG
b1:möglich	>HWQO
b1:nacimiento	DJDBe
b1:name	3?SN^
b1:nd	4YHI[
b1:need	H:cK;
b1:neft	BLKLa
b1:new	>HYFW
b1:next	ZF9YG
b1:nicht	[DR>H
b1:night	6J;=s
b1:no	@J>Ej
b1:noch	0DGN[
b1:not	_F03e
b1:noth	6MELl
b1:notic	AHF?e
b1:notice	.G^7Z
b1:now	RGA=Y
b1:nur	FM<Dd
b1:nämlich	aM]J9
b1:née	EJCFc
b1:o	GL;Gd
b1:of	NI;3h
b1:off	T:fA=
b1:offence	ANFNc
b1:offer	FJ::k
b1:office	QB>]J
b1:officer	FNQa9
b1:on	X;'qE
b1:one	@Y?=a
b1:online	UB6a@
b1:only	1Ca6Y
b1:op	3?0fJ
b1:open	NA.J_
b1:opt	ILJHa
b1:order	?MN6_
b1:out	>6h6N
b1:outstand	kI<@7
b1:over	0*d+V
b1:page	_JDa1
b1:pago	9FADk
b1:paid	b;K1E
b1:paiement	aJDIB
b1:paper	>I::m
b1:parent	XKB<W
b1:parish	LOLCa
b1:park	HMHJa
b1:part	WF9BR
b1:parte	=LGId
b1:partir	@LABb
b1:party	XD<9W
b1:passport	AI6W_
b1:pate	HJA@c
b1:pay	^W;,O
b1:payable	l?4:?
b1:paying	dLA>B
b1:payment	eF0+N
b1:pays	aJC@I
b1:penalty	VMH=T
b1:pension	8[CHT
b1:period	0>B@p
b1:periodo	FMJKa
b1:permit	LMdJ=
b1:phone	?L?:l
b1:pick	FGGIa
b1:place	/II7m
b1:plan	VaeQ*
b1:plann	Db<BM
b1:play	5EY9W
b1:please	TGaD&
b1:point	BL?Ua
b1:policy	4<=:k
b1:pool	>DT=X
b1:post	PE34^
b1:postmark	LBA>Z
b1:pour	Z?7YB
b1:premis	=L^GG
b1:premium	GM5Aj
b1:prepar	BKCGe
b1:present	R@BFY
b1:pric	BNHGb
b1:price	(]Q<Z
b1:print	VE//b
b1:produc	AMHNe
b1:property	]=7=V
b1:protect	EL_@G
b1:prélevé	8jDJ8
b1:prélèvement	W9?ES
b1:public	@NFGa
b1:publish	HGCMa
b1:purchase	;G<Kh
b1:quarter	S@:<a
b1:quarterly	<BaGX
b1:r	4:R?c
b1:ran	GM;Hf
b1:rate	LCi8=
b1:read	0C0a[
b1:ready	O>37d
b1:receipt	;J9P_
b1:receiv	WD7UN
b1:rechnungsdatum	?E@De
b1:record	:JBEj
b1:redeem	D@K5a
b1:refresh	@Jh<7
b1:refund	:IDJi
b1:register	9D5cV
b1:releas	PG<DW
b1:reminder	>JGAb
b1:remit	eICA<
b1:ren	GL-Js
b1:renew	<8Y,^
b1:renewal	.Aa:O
b1:rent	S2X8R
b1:reopen	@MBCi
b1:repair	@KcFA
b1:replac	AMa@F
b1:reply	;G=Ib
b1:report	:J;@p
b1:requir	N9h4<
b1:resolv	<NILf
b1:respond	>I@?d
b1:rest	NHO3Y
b1:restart	7KD?m
b1:retir	DK>Ge
b1:return	/?0ZY
b1:review	2D<Yb
b1:ring	AMF;e
b1:road	:IT:a
b1:roof	ELDAb
b1:room	5H@Wa
b1:round	TIC=V
b1:run	PI7E]
b1:runs	"5R*b
b1:s	7H@Wh
b1:sail	YH=AU
b1:salary	QY;GO
b1:saldo	FJHHb
b1:sale	4G7Dq
b1:same	MOJ_;
b1:saving	>@;Bi
b1:say	bOVA:
b1:says	AL@>c
b1:scan	;F7O_
b1:schedul	[P55L
b1:school	6M:cN
b1:season	2DTZL
b1:seawell	BEBEa
b1:second	hKGB9
b1:secretary	LMEf7
b1:security	CMCFd
b1:see	0C=:q
b1:seen	>KBDg
b1:seit	FL=Ie
b1:send	NI56^
b1:sent	8H@?k
b1:servic	:J7Uc
b1:service	<BMQW
b1:será	:IT@U
b1:session	L99]J
b1:set	YD<=Q
b1:settl	{J;9)
b1:settle	ZIC?L
b1:sgd	CKKKa
b1:shift	?GT=X
b1:ship	>?@Dg
b1:shoe	<@D_O
b1:shop	CEW=Y
b1:shout	ALCe;
b1:show	BMAJh
b1:shut	F<IPZ
b1:side	=LCHf
b1:sie	?<AKd
b1:sign	TC0^H
b1:since	KLCIa
b1:skip	@LFSZ
b1:slot	;I?Jd
b1:so	T<B[G
b1:soit	iH>:8
b1:sold	9G==i
b1:somit	LGdA>
b1:spent	SAj;-
b1:spätesten	a>QNE
b1:staat	5HGGi
b1:stand	UC:9Z
b1:start	>A"Ky
b1:stay	1Fm5;
b1:stop	39m'G
b1:store	>MBWZ
b1:street	DH=>g
b1:sunday	8MIbJ
b1:supper	:D?=j
b1:support	@HAGc
b1:surcharge	aKEH@
b1:surgery	XJE=R
b1:suspend	?I:Dh
b1:switch	EMGGc
b1:t	AECCa
b1:take	aC;:K
b1:tank	?FCVV
b1:tard	P?KQN
b1:tax	JBU;Q
b1:tb	DLJMa
b1:teacher	AM;aO
b1:tenancy	FE:Ad
b1:tenant	=Ia;P
b1:term	@A[2T
b1:termin	=GBEf
b1:termina	NBR7S
b1:terminat	6Cb>G
b1:terminate	ADiD<
b1:test	3BBaX
b1:that	D<MVV
b1:the	O>1"k
b1:them	5CUaH
b1:there	9DM2h
b1:this	h[-K9
b1:three	b@LL@
b1:through	2?a4R
b1:thursday	BKDCd
b1:ticket	<FfU6
b1:till	NL<]N
b1:time	dVAK@
b1:timetable	HK@Fa
b1:to	L6@M]
b1:took	=F:7k
b1:town	MKA?]
b1:train	>L=Ih
b1:transfer	C@0?o
b1:transport	@I@Gj
b1:travel	[FP6N
b1:treasurer	jNB=7
b1:trip	>LAAh
b1:two	QKB@W
b1:u	6JXEd
b1:uiterlijk	aF;]5
b1:uiterste	V=?DN
b1:unit	=Ia=S
b1:unpaid	_C6?J
b1:up	F-YHO
b1:updat	@IUFU
b1:upi	ANHGb
b1:us	V<;YN
b1:usd	aMLKA
b1:use	*AQ>c
b1:used	5Eg8E
b1:v	6B@9j
b1:vacat	7Jh9B
b1:vaccination	;D6Va
b1:valable	:BN7a
b1:valid	:9b*O
b1:validity	AEb@@
b1:validité	<Gh<;
b1:value	5F<aT
b1:vence	JEn=.
b1:verliert	GIaI?
b1:verloopt	<A^;J
b1:vers	:D=VZ
b1:versammlung	HOM@d
b1:versé	=CEDh
b1:vertrag	=EfF=
b1:visa	T?FFV
b1:visit	WB9TL
b1:void	2?k<>
b1:voraussichtlich	:IHJg
b1:válida	BFaBA
b1:wage	Z=8<Q
b1:wait	_M;XD
b1:want	aG.QJ
b1:war	YG@EN
b1:ward	<GBBh
b1:warranty	CIcD@
b1:was	1G:={
b1:water	>M>He
b1:way	>H?Ai
b1:we	>E?6j
b1:we're	3G=7o
b1:week	G;-Dl
b1:when	a^A<9
b1:which	TL6aN
b1:will	Q@W7N
b1:window	WG68Y
b1:winter	BKCKa
b1:wiped	<G]CM
b1:wir	M268a
b1:wird	PTQ6L
b1:with	Q=-VU
b1:without	fJCC>
b1:wordt	]@:@N
b1:work	/BMTY
b1:writ	4LcU3
b1:written	ZJ<IO
b1:wurde	@G:Gj
b1:y	?J@@g
b1:year	@:</q
b1:yes	>K>6g
b1:you	a=-<[
b1:your	PHX+O
b1:yourself	jJE==
b1:zahlbar	K>38_
b1:zahlung	jH<A8
b1:zeitraum	CK?Kc
b1:zone	ENJHd
b1:{x}	5BZ7e
b1:£	cg:C*
b1:échéance	T<Z;H
b1:überweisung	jI??5
b1:€	T[9?I
b2:#	L=NLZ
b2:$	J](8Y
b2:.	P>C<]
b2::	86XXP
b2:;	H>/Qa
b2:a	N<XHN
b2:ab	:ITGW
b2:abc	FLlL3
b2:abonará	>KGGc
b2:abrechnungszeitraum	FL@Fa
b2:accept	ZJ=ZA
b2:account	QVM:M
b2:admission	BMF>c
b2:admit	9E5Fp
b2:after	fF.7H
b2:again	9OHcD
b2:agre	4AX;d
b2:agreement	FLbJ@
b2:all	lJ59L
b2:allow	]M8ET
b2:am	7FT]R
b2:amount	a=D8I
b2:and	WSp42
b2:angebot	@I8@g
b2:annual	1D9aZ
b2:any	5?LdO
b2:are	U;IGQ
b2:arrival	EKB;j
b2:arrive	BMBFe
b2:as	LAS=U
b2:asked	MI<:a
b2:at	R>PAR
b2:aura	DLJ>c
b2:auto	Q]YJ?
b2:avise	=LBd<
b2:award	cJfA-
b2:b	Z=B>R
b2:baby	]KC@L
b2:back	>MFP]
b2:balance	VX6>L
b2:bank	Q^2aB
b2:bar	8IEEi
b2:be	?JTJ[
b2:becom	[K@MU
b2:bedrag	CD?<d
b2:been	XE4)c
b2:before	W>=9Z
b2:begin	aNIMB
b2:bei	RA4<W
b2:being	aKaH3
b2:betrag	TS<<O
b2:between	=K>Cl
b2:bill	7F<C{
b2:bite	gJIL;
b2:bitte	kF9L0
b2:blood	AK@e>
b2:bond	]N[B=
b2:book	NG2O[
b2:booking	ENE>f
b2:bought	AMAJd
b2:buchen	cFHM<
b2:by	LOX+W
b2:c	EMbK@
b2:calendar	cK=DB
b2:call	BE0]X
b2:came	SI=>]
b2:camp	KNGHa
b2:can	>E2bR
b2:card	Q.XHL
b2:carri	;JS9V
b2:case	8K;Wc
b2:cash	CKFAb
b2:certificate	EJaAE
b2:charg	UV=HO
b2:charge	e>?YA
b2:check	2Yh/D
b2:christma	6LFEl
b2:claim	9DG8l
b2:clas	7HaXB
b2:clear	uJ=92
b2:clinic	EJ=:j
b2:clos	BDH/f
b2:close	fNE@?
b2:code	UJZ@D
b2:collect	dY8I<
b2:collection	>CaIZ
b2:columbu	BDCDa
b2:come	D<N(d
b2:commenc	DMeNA
b2:committee	^JI?H
b2:company	aNJKF
b2:complet	HOCNa
b2:concert	@JFFf
b2:contract	8GVCO
b2:counter	p>A>7
b2:course	=K<Ck
b2:court	FI=ZR
b2:cover	3D[7P
b2:coverage	DH;Fh
b2:credit	KDW?Q
b2:current	@AMGa
b2:cut	bK;DL
b2:cycle	BHDLd
b2:data	>BJ>a
b2:date	X@KKP
b2:day	R9IOP
b2:days	hBQ:9
b2:de	OLXQ@
b2:debit	cN6AP
b2:deduction	cJEIA
b2:del	PF7^G
b2:delivery	EI[?Q
b2:depart	FOCKb
b2:deposit	_@Ma8
b2:des	ZH2<S
b2:desk	CNT>Z
b2:die	P:2Mb
b2:direct	%I7Pm
b2:discharge	HJ>@c
b2:discount	4La@P
b2:dit	cKMN=
b2:do	R@<VP
b2:document	FKADd
b2:door	:J:Gi
b2:dose	>G=XT
b2:down	6NDR^
b2:draw	AL>Dh
b2:drop	4DKW[
b2:du	SAQ=Q
b2:due	a<(c;
b2:dues	=aIIC
b2:e	<5JOe
b2:each	/D@Hp
b2:easter	DMHDa
b2:ee	GKJFa
b2:eerste	?MKLd
b2:effective	<IaGJ
b2:electricity	9F5[f
b2:en	GW*UV
b2:end	R=a7D
b2:endet	ZG^?;
b2:enter	@LABg
b2:es	3GQXQ
b2:est	NGX>N
b2:estimat	>LU_D
b2:euro	BD9@e
b2:even	=LC:e
b2:every	AH9bQ
b2:exam	GMHBe
b2:exhibit	GI?K_
b2:expect	7KSA]
b2:expir	8HjF8
b2:expiration	;FoC3
b2:expiry	=FdD@
b2:f	6FVGS
b2:facture	AJFFc
b2:fall	YGJ;N
b2:farm	BIH?d
b2:fecha	9FC?i
b2:fee	WE;:R
b2:fell	9MA>i
b2:final	a5-6P
b2:finish	@LB>a
b2:first	FK@I_
b2:five	>NJLd
b2:fixed	aLaF3
b2:flat	<M[DL
b2:flight	DKEIa
b2:force	<KX?N
b2:form	mMIa&
b2:free	+@Y-Y
b2:fri	BMI?i
b2:from	Q?Y]@
b2:full	RM_Z4
b2:fund	fHJ?4
b2:für	>HEDa
b2:get	VEL3U
b2:gets	d<<@H
b2:give	nH?5;
b2:given	FLO:Z
b2:go	X;H*U
b2:goes	N>Y0P
b2:good	VGb;@
b2:got	LJD<^
b2:had	FaE;O
b2:half	JC8aO
b2:hall	;D5aQ
b2:hand	LJ?YR
b2:has	aOaE8
b2:hauptuntersuchung	;Hd5J
b2:have	9ERV[
b2:haven't	KJPa7
b2:hear	@KA?g
b2:her	QCE4Z
b2:het	aB82M
b2:him	:K=bF
b2:hire	3FLJY
b2:his	[D4/X
b2:history	EHHEd
b2:hold	aF1_I
b2:home	BJE:e
b2:hotel	IIC>a
b2:hour	?L==k
b2:house	aK9IF
b2:hygienist	AI>[N
b2:i	R_+BI
b2:i'm	7KDDi
b2:if	^>5c7
b2:ihnen	BFAFa
b2:ihr	BK6Ck
b2:ihre	cDDL@
b2:ihrer	HJ>Fc
b2:in	H<YON
b2:information	DI?Lc
b2:inspection	DJJ>^
b2:insurance	<H@Gg
b2:interest	2F<Ir
b2:into	8K9Es
b2:invoice	V?36S
b2:is	LMYV@
b2:isn't	bJR7A
b2:issu	LO1Mq
b2:issue	5H/Ew
b2:ist	JF[X<
b2:it	[MN@K
b2:it's	LDl1:
b2:its	J=SGS
b2:jour	TI=C[
b2:jury	MOCLa
b2:k	GNEIc
b2:keep	aME:Q
b2:kindly	IKHb6
b2:know	FL[X?
b2:kündigung	8KXET
b2:la	[@D-Q
b2:land	=MEHe
b2:landlord	^K><K
b2:last	C7c&P
b2:late	9DBFl
b2:lease	YC<A^
b2:leave	Q<O5Y
b2:left	8G4Go
b2:lesson	OH?=X
b2:lift	aKPAB
b2:like	kIG?8
b2:link	aKMZ2
b2:list	AK6^]
b2:llu	aD@CB
b2:loan	4HZGS
b2:loopt	>CX@P
b2:lot	BMAMd
b2:ltd	DFONa
b2:läuft	IIbI>
b2:machine	CEJ;_
b2:made	=MCBh
b2:mail	9Jec-
b2:make	[LC5a
b2:me	oK7M/
b2:medical	FM<WY
b2:membership	9G]BL
b2:menu	CL<Dg
b2:meter	GJ>>e
b2:mile	=IaFD
b2:minimum	eJaK+
b2:miss	/G?Xa
b2:mon	FK?aR
b2:money	uLC6.
b2:month	R:J>U
b2:monthly	f=;9A
b2:mot	>Ia9R
b2:move	=KE3i
b2:moved	7KR[N
b2:mr	T?0TT
b2:mrs	4G=Tb
b2:must	I@IPX
b2:my	^H:RM
b2:n	CJGJc
b2:name	[M]f)
b2:need	NK6YT
b2:net	eLI?@
b2:neuer	FKHHa
b2:new	&aY)P
b2:next	ZKaZ/
b2:nicht	@La?R
b2:night	>La^?
b2:no	H@OJX
b2:noch	@Mk@3
b2:nominat	=IJKd
b2:normally	@NDCb
b2:not	?:TIa
b2:notice	0GZ7f
b2:now	aETQ<
b2:number	aJC2O
b2:nur	@ISAT
b2:o	RI6Ea
b2:of	7IJFe
b2:off	N@HUR
b2:offer	?H4>n
b2:office	?H7_Z
b2:old	OFL;Z
b2:on	UH3UX
b2:one	a>N?F
b2:online	aMDT?
b2:only	4HWXM
b2:op	8HFAk
b2:open	;FLIb
b2:openstaande	SIE@T
b2:ord	HMJJa
b2:order	,_LMK
b2:original	@KAAf
b2:other	8LFCi
b2:out	]<R,K
b2:owe	aK?BF
b2:own	>J@[S
b2:package	VE_I;
b2:paga	eJ?>;
b2:page	0IBQm
b2:paid	^@W1D
b2:parent	?GX=[
b2:park	5GEPc
b2:pass	CHjH5
b2:passport	=HXRL
b2:past	[J9FO
b2:pay	_;:1T
b2:payer	SF6<V
b2:payment	Ja38Z
b2:payroll	CBBXa
b2:pension	TE9C]
b2:per	aIXH@
b2:period	CDR>Y
b2:periodo	CMALh
b2:photo	<I>8k
b2:piano	YG<>Q
b2:pick	;F:_V
b2:plac	CK?WS
b2:place	9J[FM
b2:plan	2>FPb
b2:please	YDP'[
b2:pls	cNJE?
b2:plus	S?POJ
b2:pm	@MFaM
b2:point	IKDIa
b2:policy	8@Q4[
b2:poll	CLC=e
b2:post	XJA=T
b2:premium	WK_K>
b2:prend	<Ca>H
b2:present	FJkH5
b2:previou	GNAMc
b2:pric	FJ9Ef
b2:price	CADDb
b2:print	>JCYU
b2:property	ALCIa
b2:protect	>NhG;
b2:protection	ZN^K8
b2:próxima	;D[<Q
b2:purchas	@MWMP
b2:put	aNKJA
b2:quarter	>NHOd
b2:quote	DL:Gg
b2:r	Q516]
b2:rabi	?EMZK
b2:ran	BK:Jg
b2:rata	cKFF?
b2:reach	VD=AZ
b2:read	HMEDb
b2:real	fGJH:
b2:receipt	9LFS_
b2:receiv	2JLHo
b2:rechnungsbetrag	FFF@a
b2:record	<L;Em
b2:register	^BYD?
b2:registration	]IbG5
b2:reiseversicherung	@EV?R
b2:relevé	?GHBc
b2:remain	HDh>=
b2:ren	DKfI<
b2:renew	=JXAS
b2:renewal	=GQ;e
b2:rent	aC8RF
b2:rental	XJ_D=
b2:reply	@NIbA
b2:report	DL<VS
b2:request	9LAe?
b2:return	:HY[F
b2:ring	UL;l3
b2:road	RJT8P
b2:roof	@MW=^
b2:room	QF@?Z
b2:rota	9HA7k
b2:round	HJ@TV
b2:rs	cJC=C
b2:run	/AaVL
b2:runs	V:_7C
b2:régler	aE;<H
b2:s	0Az6+
b2:salary	?MMJa
b2:sale	CJ2Bn
b2:saving	R[@GI
b2:saw	CL<Gg
b2:say	3J9fT
b2:says	TCF>T
b2:school	_E7<T
b2:se	/:X3[
b2:season	3HK7m
b2:second	EC=3f
b2:see	TI:@U
b2:send	[E2AU
b2:sent	BK:YZ
b2:sera	9]8:U
b2:seront	<LGBg
b2:service	ECX*Y
b2:set	J=DIb
b2:settle	hL=@:
b2:settlement	jMJI7
b2:shar	<L?aO
b2:shed	:M>Wa
b2:should	PD73^
b2:show	@MDEf
b2:shut	8J_AH
b2:sie	UF?aE
b2:sign	,G0Eq
b2:sind	]L?@S
b2:so	YJ>8Q
b2:solde	=JDHe
b2:sort	gMHA<
b2:spend	5EaNO
b2:spring	EL>Id
b2:st	aDS]8
b2:stand	FJ[<V
b2:start	I=Y[A
b2:statement	5IAFs
b2:stay	;GA>h
b2:still	kC6<=
b2:stop	AIdC@
b2:storage	IK;Jf
b2:store	ZLaB8
b2:street	3G;]U
b2:student	9J=Ej
b2:su	TV9BL
b2:subscription	@IfI;
b2:such	WJ?FS
b2:summer	EK8eA
b2:switch	>HSKU
b2:table	ALIGb
b2:tagen	YJ?DO
b2:take	f;/<Q
b2:taken	VD8DZ
b2:tax	N@X7L
b2:te	]EA<J
b2:tell	-GTi*
b2:tenancy	IM:Lh
b2:tenant	@LV@W
b2:term	9BAXb
b2:terrace	BLLaD
b2:test	3FZ?U
b2:text	GN@;g
b2:than	VL8Z:
b2:that	NDQe7
b2:their	IH8VZ
b2:them	PKR;Q
b2:therefore	LMdL=
b2:they	<Ja<L
b2:this	Z8-RU
b2:thursday	5KC<k
b2:ticket	CO@Kd
b2:till	_JYD=
b2:time	aHBEF
b2:to	MA?PY
b2:top	6a[@I
b2:total	0F>Av
b2:transaction	<L@Ce
b2:travel	@LCHa
b2:trial	<GFI_
b2:trip	DNDIb
b2:truste	<OJDj
b2:turn	8L9:k
b2:two	6GaJO
b2:u	a=MRB
b2:und	DJFIc
b2:under	8IX@T
b2:unit	=HSXO
b2:uns	=Jh=9
b2:until	2FX9Q
b2:up	Z@M-P
b2:us	=EV?a
b2:use	2Fq1<
b2:used	>LPLY
b2:uw	8A+We
b2:valid	8CWUJ
b2:validity	9Bj7:
b2:valuation	:G=XU
b2:van	8JjC@
b2:virement	@HHKb
b2:votre	FW23Y
b2:voucher	MNdM=
b2:vous	XD=Z7
b2:válida	=HIC^
b2:want	VG@ON
b2:was	DD7Do
b2:we	I?JA[
b2:we'll	Z;K5P
b2:week	_<XU:
b2:went	@D=Hi
b2:were	QF>Ba
b2:when	YMH?T
b2:which	aE-^E
b2:who	8I<Rc
b2:will	;ORaN
b2:wind	:FXBO
b2:window	VJ?FU
b2:wir	?ZCFT
b2:wird	0C=Bq
b2:with	E;QDa
b2:won't	?MMJa
b2:work	@IVCV
b2:would	VJ?:Y
b2:written	>O]KK
b2:year	ACW>S
b2:yearly	<J@Hi
b2:you	N=IQR
b2:you're	;H;Vf
b2:you've	>LaaA
b2:your	TI:@a
b2:zahlung	7LDHi
b2:ziehen	a8IHF
b2:zone	@MCJh
b2:£	X?20Y
b2:ª	=LGId
b2:à	C=NaJ
b2:été	;<7?p
b2:€	Q7&)c
b:!	V_G:G
b:#	cFMCP
b:$	iX/6K
b:%	U@S1S
b:?	6K<]a
b:a	KFGaK
b:aa	:DR?b
b:aais	FK@Ae
b:ab	G:>6g
b:abbonamento	=F[8N
b:abbuchung	l<AD4
b:abc	<E]DI
b:able	MK[7K
b:ablesung	DHBGd
b:aboard	GM@c@
b:abonar	cJ<?A
b:abonnement	HVN=S
b:about	.>>a]
b:above	SE_1C
b:abrechnungszeitraum	AH=Bh
b:abroad	SC?YS
b:accept	R;][6
b:acces	6Fu9,
b:accident	=B6Ah
b:accommodation	>@XIY
b:accord	EJSbA
b:account	dL7?M
b:accreditation	>LCHa
b:acct	=^DIO
b:ach	8LKNh
b:acquitter	fMDJ8
b:acros	fLCJ;
b:actie	=D)<r
b:action	6a;CW
b:active	<Gb=C
b:activity	:H;Ck
b:actual	GJGIg
b:add	WH5QP
b:added	4<49x
b:additional	^H>EK
b:addres	9CQPa
b:adeyemi	VG<HR
b:admission	ME<8c
b:admit	0@b6I
b:admitt	EB@?g
b:adult	FJ_=R
b:advance	^?9>J
b:af	BEaEB
b:after	S>c1F
b:again	JJ"T_
b:against	aI@EK
b:age	?I>@i
b:agent	DD?P]
b:agm	HA50e
b:ago	XOdE:
b:agre	UVS1L
b:agree	MOI_@
b:agreement	5Fo;I
b:ahead	eA1DH
b:aid	*A[aJ
b:airline	@KA<d
b:airport	?L:@g
b:al	a=*VC
b:alarm	=JMYS
b:all	VUE;R
b:alle	FMDAa
b:allen	>aDFI
b:allotment	QH^>E
b:allow	NAY4K
b:allowance	7JCKj
b:along	SFC7X
b:already	9I:Ko
b:als	aCO?F
b:also	L?Qd@
b:amende	iKGG8
b:amount	hE4.I
b:ams	GNCFe
b:amy	:K<Bk
b:an	?:K^O
b:and	QDSc?
b:angebot	?H7@h
b:angegeben	BEGHc
b:anna	DMFJa
b:anneli	9D<Am
b:announc	DK8Kj
b:annual	U:Mc9
b:annuelle	@KQBU
b:annuity	>LSD]
b:another	a@^O8
b:answer	3D6=p
b:ante	S8KaA
b:antiviru	<G_?J
b:anträge	=LBc@
b:any	F</bX
b:anyone	HI;dG
b:anyth	bDLW5
b:app	QM=[G
b:appeal	87.nC
b:appear	IJ4YW
b:appli	M@NGU
b:applicable	KN=Le
b:applicant	6L=Al
b:applicant's	?MHMd
b:application	FC%Ni
b:apply	@F.Za
b:appointment	-=MYW
b:appreciate	ZMC9Z
b:approv	H=F<c
b:approval	=If9B
b:apr	YC=BQ
b:aprè	<JgC:
b:apt	>OCKi
b:arbeiten	CFBFa
b:are	b=KKB
b:around	8=A(t
b:arr	INCHd
b:arrangement	eJS?=
b:arrear	B44/m
b:arriv	JA,4q
b:arrival	:D1YZ
b:arrive	L:M6a
b:as	LGd=K
b:ash	ALE7i
b:aside	VLM5N
b:ask	^?Bj+
b:asked	R@I(Z
b:asking	FJ9<c
b:assembly	@H>Kd
b:assess	4K=Gs
b:assessment	JD&aV
b:assistant	KO@Na
b:assurance	:H_=G
b:at	Y>IUL
b:attend	4G)aY
b:attorney	JNeM;
b:au	T7QAQ
b:auction	6J@@n
b:audition	AL@Be
b:auditor's	KL<Ma
b:auf	6E5Sk
b:aunt	^N;IQ
b:ausgeführt	?E?De
b:ausgleich	dKE<C
b:australia	@NQDa
b:auszahlung	&?78y
b:author	ILF<f
b:authoris	?LcGF
b:authority	YL_M:
b:auto	L^k52
b:automatic	-i0AI
b:automatically	RQ2G[
b:autopay	*nJC=
b:autumn	ACT@T
b:available	L?K9a
b:avant	O3K]E
b:ave	^KZE?
b:avec	?J^DK
b:avez	SC6VM
b:avis	BG@=e
b:avise	=LBd<
b:avoid	ZJ@9O
b:avon	DJC@c
b:award	I9H,a
b:away	K4SAU
b:b	E2]OK
b:baby	>@/In
b:back	4;ClV
b:badge	2Ch=I
b:bag	;LV[N
b:bags	DM=Hg
b:bail	9FTBW
b:bakery's	8JCHh
b:balance	dKV,E
b:ballot	.I3hL
b:banco	eLHJ;
b:bank	QZ+JT
b:bank's	<GaEG
b:bar	aE<8J
b:barcode	6M=Dn
b:based	KN@Ka
b:bath	DMbCD
b:battery	JL@VV
b:bay	<FE^R
b:beach	?NVFV
b:bean	:G7aT
b:bear	^J>IG
b:because	UF]?B
b:becom	aJNGG
b:bedrag	b85,N
b:bedroom	BMBKa
b:been	UB<PV
b:bees	MKCh;
b:before	Z=MZ@
b:befristet	;EV6T
b:began	4@0<w
b:begin	9?C.q
b:beginn	DcG:N
b:beginner	AF@;h
b:beginnt	EI=Ee
b:begleichen	dJE>>
b:begun	TKaD>
b:behandlung	@KCJe
b:bei	RaG2O
b:beim	XCH?O
b:being	U>S,P
b:beitrag	AV?Ha
b:bell	ZJA7O
b:below	LF=[N
b:bench	TG?AY
b:benefit	G=]5S
b:bereit	BIDGc
b:berth	hDLA;
b:bescheid	WD3SN
b:beschreibung	9B@<f
b:best	>G?=g
b:beste	?KYIW
b:bestellen	ENDEa
b:bestätigen	9EMXV
b:betaal	lD<:7
b:betaaldatum	X9<@O
b:betaalt	dD76D
b:betal	=H?Dh
b:betalen	XA><P
b:betrag	ZZ2.M
b:between	BH8Hj
b:beyond	0Ja7M
b:bezahlt	7HELj
b:bezwaar	BK?c?
b:bicycle	7IGZZ
b:bien	WH:>Y
b:bike	:>[^D
b:bill	d>*4^
b:bin	=CZ7Y
b:binnen	hK=8=
b:bins	6J>Gp
b:bird	4E8An
b:birth	BI;Ct
b:birthday	EF78m
b:bis	L1X]@
b:biscuit	MIaEG
b:biscuit's	@FHBb
b:bit	^:cB7
b:bitte	c<"r"
b:bitten	ZC;^.
b:bizdate	FJFIb
b:block	,BVWT
b:blood	3?2]Y
b:blue	?ATSS
b:board	@=,fW
b:boiler	>=;<l
b:bond	J9N@Z
b:bonu	9DNYR
b:book	U=DEZ
b:booking	<M=VU
b:bookkeeper	fHFM;
b:booster	:I9fA
b:borehole	TL]@C
b:born	7C5;y
b:borrow	_JUJ?
b:both	mE=F=
b:bottl	AM?Sa
b:bought	K<C1a
b:bowl	OH?BY
b:box	;.WJZ
b:boxe	?H>Dh
b:branch	CA/[c
b:bread	MMaFF
b:break	QI9f=
b:breakfast	UH9SN
b:bremen	?HBDf
b:bridge	9CH>a
b:bring	o:"@J
b:broadband	BWK7[
b:brought	PG:ZO
b:brown	FMT@W
b:buchen	r<EK-
b:budget	>KAIg
b:build	Q?W6O
b:builder	NK3>g
b:built	CJ8Fg
b:burial	AMcM?
b:burn	HLHHa
b:burst	CNDFd
b:bus	J5F<]
b:busines	[CI?M
b:buy	3D.Av
b:buyer	VC3aN
b:by	a:Bf=
b:ca	aLVI=
b:cad	BLJMa
b:caduca	.>b<I
b:café	SH?AV
b:cake	KG88d
b:calendar	lI:?9
b:california	DKA@i
b:call	U:VKG
b:calle	;IbDC
b:came	HE/8o
b:camp	3A7k?
b:can	P89XY
b:can't	1;hVI
b:canada	KD[5N
b:canal	?JPa@
b:cancel	.EOi;
b:cancell	?JORW
b:cancellation	CH;Af
b:cannot	UKa9?
b:cantine	MJ?A[
b:car	>:ZJT
b:card	EQ[<O
b:cargará	XV<DG
b:cargo	Ib>8F
b:carnet	=LaY9
b:carol	BKHCb
b:carpet	AM>S[
b:carri	?=FW]
b:carry	OHa7C
b:cars	=L:f>
b:carte	+>aHO
b:case	KB;Ga
b:cash	k<5"H
b:cashback	9J=Li
b:cashier	ZH78a
b:castle	AJZ=N
b:catch	AMCMd
b:ce	?YX[6
b:ceas	:Cy='
b:cease	/=v72
b:cell	FKEIa
b:cemetery	EHC=b
b:cent	>MJEe
b:centre	GI2X^
b:ceremony	:G:]P
b:certifi	WOcI8
b:certificate	";tG>
b:certify	8IN@b
b:cessera	>Hk?4
b:cette	aCP6B
b:chair	JH=[M
b:chance	hMJ@;
b:chang	8><fW
b:change	"A(yH
b:channel	ZF5HT
b:charg	Nm"4Q
b:charge	fg1F:
b:charity	=G:Gj
b:check	AJT5^
b:chemistry	HNGDc
b:chequ	S]B@F
b:cheque	aR)DK
b:ches	:GFBb
b:chez	AH4@k
b:child	bC9?N
b:childcare	FMdEA
b:chimney	8LDBj
b:chk	FKFEd
b:choic	;E;i<
b:choir	OAX9O
b:choose	&DOn:
b:christma	Qa*/V
b:church	WK>BN
b:cineplay	=ATK^
b:cita	;J4Do
b:citizen	TJ?_A
b:city	HF9Cf
b:civil	DOJKa
b:claim	/O#b_
b:claimant	HIF>]
b:clas	A7TAW
b:class	]F6<V
b:clean	HDL;]
b:clear	s;:<8
b:clearance	4CG=c
b:clerk	XI?.a
b:client	ZA46P
b:clinic	,@?aT
b:clock	EG=]Q
b:clos	R7JBW
b:close	P9Ye7
b:cloth	EOKHa
b:cloud	>Cd>B
b:club	C7XIW
b:clubhouse	TK<CV
b:co	U<MVG
b:coach	ZF61T
b:code	6@IOa
b:colin	GHA9e
b:collect	Vd"[>
b:collection	]_71C
b:college	VFa=A
b:columbu	BDCDa
b:com	NEM=V
b:come	QMa8J
b:coming	A?A/i
b:commenc	+???o
b:commence	8H@?n
b:commencement	@G6Dj
b:comment	3G+w?
b:commission	=CD@e
b:commissioner	KF<aF
b:committee	RE<WM
b:community	@NE_G
b:company	AD23r
b:compensation	:NEIg
b:complaint	GG;=f
b:complet	1BW8c
b:complete	OI>^G
b:completion	aF5?Q
b:compte	LW3PL
b:compteur	AG@Cb
b:con	UAU-O
b:concert	9=7%w
b:conclud	3Bq;4
b:conferr	<D>:g
b:confidential	>@;=f
b:confidentiality	JLGLa
b:confirm	?C"fa
b:connection	=KJDf
b:consent	?KZZH
b:constaté	aIF@L
b:consular	ZINY8
b:consultation	JF7=f
b:consumer	=NAaU
b:content	6ES?[
b:continu	;KR?Z
b:continue	SJh?5
b:contract	,<m9F
b:contractor	:I44n
b:contractor's	@MXDM
b:contrat	KBQ;W
b:contrato	7Es@+
b:contravention	ENJLa
b:contribute	>LC_J
b:contribution	fC02U
b:contrôle	;EY:U
b:convict	FMCFb
b:cook	CG?^K
b:copi	LH;g=
b:copper	^IUa4
b:copy	4AMYV
b:corn	AMIFb
b:corner	XIO>O
b:corolla	@GQGY
b:correction	,I;m@
b:cost	b5-PL
b:cotisation	FI@Ga
b:cough	cNVJ:
b:could	kB"DH
b:council	0<O,o
b:count	^?5JU
b:counter	f:?]8
b:country	CNaDA
b:county	ZGA>Y
b:coupon	QB#8u
b:coupée	JLCGb
b:courier	6J;=n
b:cours	;MLDf
b:course	*B=Vg
b:court	J9PRQ
b:cover	8:o-F
b:coverage	7<iJ>
b:cr	?JNNd
b:crat	<M=^L
b:creat	CBCCa
b:credit	-.IBu
b:cros	@NYFO
b:cross	?LGGh
b:crouch	FICEb
b:crown	?HLb@
b:cs	CMEIi
b:cuenta	Z_95=
b:cuota	fI48C
b:current	?@e;L
b:cut	g:"ON
b:cutt	8OOMh
b:cycle	;C9Gk
b:d	E;_6J
b:d'expiration	=EWAP
b:d'ici	bI<Y5
b:da	f7H0C
b:dacosta	FN9_M
b:dagteken	<F<@m
b:daily	AI99i
b:dal	CE:Fg
b:damag	aNIHB
b:damage	8FG^W
b:damit	?LBT[
b:dan	GBTc1
b:dance	?C@Bc
b:dann	>I?aI
b:das	GR?6b
b:dass	OH?]G
b:dat	YFSS>
b:data	8@Q7]
b:date	U@I=a
b:dated	ID<;p
b:datum	9E6>w
b:daughter	OE>A^
b:day	M9MZM
b:days	eOU6<
b:dc	cNNH?
b:dd	X>:@a
b:de	Z9SDJ
b:dead	:LX?Z
b:deadline	_1+a?
b:deal	/;[4Y
b:dear	4>YD[
b:debe	pI<63
b:debit	Z}%>&
b:debt	eK9>D
b:dec	BJ@Ag
b:deceas	6I?Dj
b:december	PK=IZ
b:decide	DK89e
b:decision	+A5Km
b:declan	UKL7X
b:declaration	7HQbK
b:deduct	Ze<E6
b:deduction	a<05M
b:deed	2D>Gh
b:defence	9I5Sa
b:defendant	6I>9o
b:degree	:E7a^
b:dein	@M>Dc
b:del	H*MUP
b:delinquent	i>3?@
b:deliver	/>1Xa
b:deliveri	=LEFc
b:delivery	1<A+t
b:dem	S=O5U
b:demand	_D:>J
b:demande	;J72o
b:den	Sa=KG
b:denpasar	HME8e
b:dental	EE;Am
b:dep	CCHLc
b:depart	AM@Cn
b:department	8B4Te
b:departure	9G;>q
b:deposit	d:79Q
b:depot	AM=TZ
b:des	A:ORU
b:description	9DFKj
b:desk	aGTDC
b:detail	D<LaK
b:development	?JZEW
b:devez	nM@D0
b:devic	:FOBX
b:devolución	-A5[X
b:di	ZBW6E
b:did	*K5Ay
b:didn't	=L=@j
b:die	LGP?V
b:died	DLEGa
b:dienstag	_GAT>
b:dient	dKC:B
b:dies	JBjG7
b:diesem	:ZKLY
b:diesmal	;_DIH
b:difference	J^B?O
b:digital	CL=Cj
b:dinner	=?>Xa
b:direct	"b)Ff
b:disappear	3=cY>
b:disc	FKfE<
b:discharg	_E29]
b:discharge	XD2JV
b:disclosure	FLFJb
b:disconnect	>GTJS
b:disconnection	jNII7
b:discount	]>C2R
b:dishwasher	=IDAe
b:disposez	Y>B[=
b:disregard	,MHAt
b:district	9J=1n
b:dit	SBA8W
b:dividend	(HA@z
b:diwali	;K?eE
b:do	^;Ma4
b:dob	9@/9z
b:doc	<MGLh
b:document	7C=]W
b:does	aHG?K
b:doesn't	cN?d0
b:dollar	aD+*V
b:domain	<IZ>N
b:don't	"EaGi
b:donation	=DA7i
b:done	I7OLX
b:door	C?G-f
b:dos	kNG>7
b:dose	':2aX
b:double	.>,aa
b:down	O>PAU
b:download	?Maa2
b:dr	??2+s
b:draft	T@2OS
b:drawn	f>=GA
b:drink	:LO>a
b:driv	2GS_M
b:drive	5@aHL
b:driver	BI=[^
b:drop	U5A_C
b:dt	]C?9I
b:dtap	CKGJa
b:du	5DSSY
b:due	b4;j9
b:dues	U]60K
b:duty	YEE;O
b:dy	JMELa
b:décembre	?KA]M
b:déposer	WL@ZE
b:día	A<b?L
b:dû	aLIMB
b:e	QOZI@
b:each	WT+XK
b:earlier	@IVWN
b:earliest	2I5Xa
b:early	"B8Cw
b:earn	4HD=i
b:east	VKF@R
b:easter	+HQ_V
b:eat	AI<8j
b:edition	BEDDd
b:ee	AGD@k
b:eee	HMHHa
b:eerste	>LJKf
b:effect	<=^+T
b:effective	E@:=h
b:effectué	<I<@i
b:eft	IEC8a
b:eight	LH;;d
b:ein	XVXW/
b:einddatum	?>m>1
b:eine	YDa9B
b:einer	aJX;8
b:einlösbar	9Ea=K
b:einspruch	CKBf9
b:el	Q5NFQ
b:election	4HM9c
b:electric	SJL>U
b:electrical	DLW=U
b:electricity	->aOQ
b:eleven	>KPFW
b:elle	8WF?Z
b:elternabend	=F?YR
b:email	7IU^I
b:embassy	RJC8Z
b:emergency	@KQHa
b:emisión	=EA?g
b:empiezan	EJBAa
b:employee	DMILa
b:employer	%E55}
b:employment	=EOBa
b:empti	XJ@HK
b:en	CNBiC
b:enclos	?K2_T
b:end	E7g5C
b:ende	O?^;C
b:ended	=@I4d
b:endet	I1dO?
b:ending	IFe7E
b:ends	-4o4E
b:energy	a@A5K
b:engineer	3D>Ua
b:enjoy	-Gc5]
b:enrol	MK=QT
b:enter	:HLYW
b:entitl	7KTBb
b:entre	6H=U[
b:entri	nKO64
b:entro	b?T]%
b:entry	W@_K?
b:envelop	NL@<]
b:envelope	rK>>2
b:er	P?OVL
b:erfolgt	9KEFh
b:erhalten	6>>>l
b:erlischt	CGfE8
b:error	[NHa8
b:es	F<aJI
b:essensgeld	AaHEF
b:est	R;HHU
b:establish	BL<Jf
b:estate	JH?>a
b:estimat	4BAZY
b:estimate	6H4;p
b:et	.<;iO
b:eur	h?1+E
b:euro	O[*1Y
b:eve	WLD?P
b:even	X>JBQ
b:event	@IOaE
b:ever	?K[GN
b:every	U=<NU
b:everybody	XI=>T
b:everyone	KH79e
b:everyth	XH79_
b:ex	6F<>n
b:exam	C@0dI
b:examin	?IME^
b:examination	EE*eL
b:example	>Gc?C
b:exces	aH8EK
b:exchang	<H<Bj
b:exchange	8H2=s
b:exclusive	=NQ=[
b:execut	BHBBb
b:executor	RL?AV
b:exemption	:GfK>
b:exercis	8J9Cm
b:exhibit	<F:?j
b:exhibition	;G.=r
b:exigible	i@:F;
b:exit	4FAY_
b:exp	(.k.A
b:expect	O61"g
b:expens	=KLMd
b:expir	33q(B
b:expiration	-;y10
b:expire	6/mT6
b:expiry	"6~/)
b:export	CLCLa
b:extend	TEa7?
b:extension	aN?KW
b:extinguisher	FNfI:
b:extra	:APW]
b:extraction	GLEKa
b:eye	=H9dJ
b:f	U>X3G
b:faciliti	?LJ:c
b:factura	4J;bJ
b:facturación	@MEGf
b:facture	IA*7i
b:factuur	DJDJb
b:factuurdatum	<@?Ae
b:fahrzeug	>IU9Z
b:fail	3I:Cu
b:fair	NF6XX
b:faire	aIX:9
b:fait	;E68k
b:fall	b9U+A
b:family	MAQ6Y
b:fancy	]N:SO
b:far	7Ib?R
b:fare	EG[4U
b:fargo	?BGJb
b:farm	GHCKa
b:farmer	SE<AR
b:faro	JN?Ee
b:fast	8I9a]
b:father	ALILa
b:favour	ZLY9N
b:favourite	>GI@^
b:fax	=JICf
b:february	bGV9=
b:fecha	XK6SL
b:fed	ELILa
b:fee	lI)'J
b:feed	cK>GC
b:fees	}?+'5
b:fell	:FN:f
b:fence	8F<:l
b:fermée	FCEIa
b:fernfest	>>;g9
b:ferry	SK8<c
b:festival	NK:Fd
b:fetch	?EYaD
b:few	?KOCa
b:fibre	[A@BQ
b:field	8M_<M
b:fifty	FNcN?
b:figur	?HITX
b:figure	W^=DE
b:file	7RCgR
b:filed	9ISbD
b:filing	ID3j9
b:fill	LC5bK
b:film	8J>>l
b:fin	D4VSI
b:final	fMID@
b:finance	LE>Dd
b:financial	BLAQc
b:finanzreport	CJCLe
b:find	CHY:[
b:findet	CHFBe
b:fine	k>#(C
b:fingerprint	6M=dL
b:finish	25m"M
b:fire	>Ga7P
b:firm	MED=Z
b:first	^O1:T
b:fiscal	DK@Ic
b:fish	RIeN:
b:fit	UH_;C
b:fitnes	>KGC]
b:fitt	K;..k
b:fitter	OK9@a
b:fix	bFi4-
b:fixed	B>m/B
b:flat	<?aTJ
b:flight	5F14z
b:floor	8I1Gs
b:flower	AL9aV
b:flu	7L8cP
b:fly	4CS]P
b:flyer	?L?Df
b:flying	YG;;V
b:follow	V@(LW
b:food	5FJNh
b:force	1B_/M
b:forderung	=KLNd
b:forget	3JR5m
b:form	7A,qK
b:fortnight	Ta6LB
b:forward	GE9aI
b:found	_A7;L
b:four	N<TAT
b:fr	=JAd@
b:frai	CF:YV
b:fram	;KJGa
b:free	1?RIa
b:freeze	OJ>La
b:freiburg	CJAFd
b:fresh	@FZ@W
b:fri	Y:'a;
b:friday	K;JVO
b:friend	7Gh5F
b:frist	f=R;8
b:from	UH=;b
b:front	aIG9R
b:fuel	KGJ9[
b:full	d.Y7B
b:fully	7L]DQ
b:function	CMU_@
b:fund	Y6X%M
b:funeral	@AM;b
b:further	VH8QT
b:fällig	X,Ff5
b:fälligkeit	X?@BR
b:fälligkeiten	fDHI=
b:g	G@W7V
b:gala	MKB?]
b:game	5IEBl
b:gaps	>NCFe
b:garage	KDO7X
b:garantie	:Fq<1
b:garden	39F,j
b:gas	?EJKa
b:gate	MBa*M
b:gave	9B]1Y
b:gaz	COIMa
b:gb	=El;8
b:gbp	=MCEd
b:geb	FJAFc
b:geben	>LaX=
b:geboren	>A8?j
b:gebucht	EOLMa
b:gebühr	=MJIf
b:geld	f>5?A
b:geldig	9=[9O
b:generat	@JB=k
b:get	[?FLM
b:gets	s4L04
b:gett	:BI[Q
b:gibt	;K8Sa
b:gift	:Y%-j
b:gilt	PAX2O
b:girl	CI@=f
b:give	]<SO>
b:given	W<L"Z
b:giving	;IV;V
b:go	XP?;S
b:goes	K3E"g
b:going	M<P:X
b:gold	=JM@a
b:gone	(Aa3X
b:good	A;bAG
b:goodbye	2F[AS
b:got	G6OST
b:gp	GMBCc
b:graag	bD5Z7
b:grace	uB<6%
b:grand	FOIDa
b:grant	29d-X
b:gras	KM>A[
b:grateful	iLH?9
b:gravel	SH@BS
b:great	?LBCc
b:green	5I^XE
b:gros	AJDHd
b:ground	U^2<M
b:group	8IK=a
b:grove	KOGIa
b:gst	8G@;l
b:guarante	6Ff=C
b:guarantee	2?v81
b:guest	6HC>l
b:guilt	aNHGC
b:guitar	NM=I]
b:guthaben	0D@Gp
b:gutschrift	6D?=m
b:gym	7^aD>
b:générale	BG<:g
b:gültig	.?]+U
b:haben	FET9a
b:had	&W*Fz
b:half	u;,E@
b:hall	E<LJ[
b:hamburg	DM@Be
b:hammer	;JGLf
b:hamper	2a<B_
b:hand	Q:9PY
b:happen	j]>@1
b:harbour	U7Q7R
b:harbourmaster	TLH@U
b:hard	;M<Di
b:harold	AIEGa
b:harvest	5>=:n
b:hasn't	lL82M
b:hasta	S5VOD
b:hauptuntersuchung	4Gj.D
b:have	S>T[B
b:haven't	KBfI=
b:having	RJAaA
b:he	ZD+IP
b:he'll	FH]3R
b:he's	hJ@U9
b:head	MGF8^
b:health	(YFfH
b:hear	A>5dV
b:heard	8JW@V
b:heat	UBK6R
b:heater	>^DFT
b:hebben	DJFDa
b:hedge	6C3Sh
b:heeft	ACM;Z
b:held	W>(F^
b:hello	.HaAU
b:help	dDI7E
b:her	O;3Bf
b:here	^BB?Q
b:hereby	IK^@I
b:hereof	XM?GZ
b:heritage	:HZ;^
b:het	V2@NR
b:hexavalent	?HH>i
b:hi	H7QSS
b:hiermit	UH6[J
b:him	B@8T]
b:hire	Y6X.H
b:his	J?NMT
b:history	7A?@p
b:hiya	5DM<b
b:hm	aK?DK
b:hold	J9eT>
b:holder's	EFeB:
b:holiday	ZM.,]
b:home	;?AHk
b:honour	OF_6C
b:hope	QL:4]
b:hospice	IB<_N
b:hospital	[Da0@
b:host	LIA;a
b:hot	=AX>R
b:hotel	Y9-QP
b:hour	3E8Pt
b:hous	MIaLD
b:house	S@^<F
b:hrs	8HXaB
b:hurry	UD=;_
b:hut	UL[;J
b:huurcontract	@HeB=
b:hygiene	EMbBA
b:hygienist	AI>[N
b:höhe	TG@@U
b:i	OR:3a
b:i'd	zJ6J%
b:i'll	NB22a
b:i'm	#G21~
b:i've	UK5=[
b:ich	gB2IA
b:id	9HGaQ
b:ie	?B<=i
b:if	S@HbB
b:ignore	"G98~
b:ihn	WW[9:
b:ihnen	>;29q
b:ihr	"3sC@
b:ihre	S&iK=
b:ihrer	@F[?Q
b:ii	HK;Bd
b:il	G0PHT
b:ill	7MGZa
b:im	WJ@CR
b:immer	UX?AI
b:important	LObF>
b:importe	P_:6P
b:impos	=H?Bi
b:in	T=GZP
b:inception	VE7?a
b:includ	R9EOT
b:increase	4H;Iq
b:indemnity	JLaK>
b:individual	EKGMa
b:inform	;MLUY
b:information	QXX@>
b:ingresaremo	4MJCl
b:ins	FLGOa
b:inscription	>HK@a
b:inside	BLZ@L
b:inspect	4C6?t
b:inspection	'7XLX
b:install	<F7Ap
b:installment	T87HV
b:instalment	jI(1E
b:instead	9J,ab
b:insur	8?W2V
b:insurance	":t0J
b:insurer	1FM2l
b:interest	U7E2Z
b:internet	=GEAh
b:interview	9G.aV
b:into	@:=Jj
b:introductory	4EiC>
b:inv	7HCFo
b:invit	>J=XX
b:invitation	BK4Tj
b:invoice	N=*3e
b:inès	EJDIa
b:ip	CMMOa
b:is	YJV8N
b:isn't	aBTDA
b:issu	"@B2~
b:issue	=?R2b
b:ist	W4PVE
b:it	c>RJ?
b:it'll	4aLOP
b:it's	V<fX0
b:item	6B:jF
b:its	4MX5a
b:jab	=IB[X
b:jahr	]W[;1
b:jahresbeitrag	Qi?=0
b:january	S=BNT
b:je	J9YYC
b:jo	CBN;a
b:joan	QG?ZM
b:job	:JV@[
b:john	FMHLa
b:join	<@*,w
b:jonna	[KaE>
b:joseph	;L@T^
b:jour	]G<BT
b:journey	>I_WC
b:judg	BLDCg
b:judge	XJ<<S
b:judgment	8KFIk
b:jullie	=ESVN
b:jun	aGEEG
b:junta	@IBEe
b:juror	>KCAg
b:jury	=EN:a
b:just	KN?]O
b:k	IA]7L
b:kan	:C9fA
b:kann	DKAe9
b:karim	WJ<JX
b:karte	BI6Eh
b:kassel	FGEEa
b:kaution	aG;?M
b:kayak	;JUEV
b:keep	c:bE4
b:keeper	TL>Ja
b:kept	UF7UR
b:kerb	@Jb]6
b:kes	bE>DC
b:kettle	>J7aN
b:key	QDfL7
b:keys	ADkL;
b:kick	ZD@?U
b:kids	JC@A_
b:kindly	f?JZ/
b:kitchen	@EJ^N
b:kl	VG9BU
b:klasse	?F4[U
b:km	AMHLd
b:knock	aH;DH
b:know	3Ddi4
b:known	?M]LL
b:kommt	:=7:m
b:komt	_I;VA
b:konto	e;<?@
b:kowalchuk	DGaFD
b:krijgt	:F;Ag
b:ksh	aB51K
b:kundennummer	DHAHb
b:kw	>INLd
b:kwh	8EaIN
b:kx	@JKG^
b:können	7JcW3
b:kündigung	1Eg;F
b:la	T@O<V
b:laat	;JBe?
b:laatste	FMDFa
b:labour	>HU;Z
b:lake	ENADb
b:lamb	aK;CP
b:lamp	<J;YV
b:land	QB,Ka
b:landlord	XB61]
b:lane	KB@7f
b:lantern	BK?Bc
b:laps	28o.D
b:lapse	6Bh<>
b:laptop	eHOG?
b:las	1F.Ya
b:lastschrift	;aEET
b:late	Y8="W
b:later	^8MU9
b:latest	nA6O8
b:launch	<H4Eo
b:lawyer's	IJ;?b
b:lbs	DICCf
b:le	F=PC_
b:leaflet	FM;Hf
b:league	AKCDd
b:leak	<IBEe
b:learn	?N;aF
b:lease	AKg1F
b:leav	K3>Pa
b:leave	CWUa<
b:leclerc	>JaGI
b:lectur	>KJKb
b:ledger	aJ?FE
b:leed	?L=Fk
b:left	G>a=M
b:leistungsdatum	?FCHe
b:lent	<M@Gi
b:leo	>LIHe
b:les	UB,DX
b:less	VK9VM
b:lesson	M9H]L
b:let	G?[g/
b:let's	nG@65
b:lets	BMkF3
b:lettre	:Li9:
b:letzte	cEBF>
b:letzter	a;G;;
b:level	@Ia>O
b:levy	e?4<G
b:lhr	DJ?n3
b:library	2@KT^
b:licence	-<v#=
b:licens	5LbMC
b:lieu	9G8T[
b:life	ML^]3
b:lift	T?5/a
b:light	aA?JR
b:ligne	Z=;UK
b:like	oBDa)
b:likely	BMGLb
b:limit	K=L7]
b:limite	l?N?1
b:line	.=W<W
b:lis	DJ?n3
b:list	+=B[a
b:listen	BO<bC
b:litr	:ND4l
b:little	9EU3f
b:live	MAK9[
b:llu	aD@CB
b:load	I@C3b
b:loan	dBAND
b:lock	%<NfF
b:locker	.DbRM
b:lodg	@6EaT
b:lodge	ZI2YK
b:logg	9I6Hl
b:longer	KDaI@
b:look	877_^
b:loopt	6>a1P
b:lorry	KFS<W
b:los	>I?=j
b:loss	7JIBg
b:lost	SAO=P
b:lot	iE:<@
b:love	^I:X?
b:lovely	JOJe;
b:low	@LQ@a
b:lower	?LeA?
b:loyalty	AD69l
b:loyer	ZU<BG
b:ltd	CEEKg
b:lucky	9J>Ei
b:lump	XJ<IQ
b:luna	BNdJ>
b:lunch	:G@Ci
b:lyon	FHBFa
b:läuft	3=h6?
b:límite	eA@A?
b:m	?5e*H
b:maak	^JAV=
b:machine	=EIL^
b:madame	GJBHa
b:made	>@/Rk
b:mail	;9LUY
b:main	>M?Bf
b:maintenance	X=7BS
b:mairie	]B@AO
b:maison	?K@=d
b:make	d;?JE
b:maken	HI?ZQ
b:man	XG>;Q
b:management	aD:VG
b:manager	>DUBX
b:mandate	3??Vg
b:manufacturer's	HKAJb
b:mar	T?;>X
b:mardi	INIJa
b:margaret	UGb9?
b:marina	>JRBU
b:marine	BMBHe
b:mark	BGB=g
b:market	RHa@E
b:marri	>C:8i
b:mars	XE:@Q
b:mart	BK@=i
b:match	=I66s
b:maternity	:KQJ]
b:math	:IS>a
b:matrícula	gEC0E
b:mattres	>J><f
b:matur	UD^;B
b:maturity	?9o57
b:max	CKIJe
b:may	D>N[M
b:mckinnon	BDCDa
b:me	a>&NM
b:meal	]JLY>
b:mean	_UaW%
b:medical	0CNnC
b:meet	J=)Na
b:member	aSN2H
b:membership	"=l.E
b:mend	@LU?X
b:menu	2@3So
b:merci	YF7f-
b:met	C<ITV
b:meter	7C/Kt
b:mi	M>41^
b:mick	JMG?^
b:mid	JNCHa
b:midnight	Q?]1I
b:miete	gW9E1
b:might	cK?;K
b:mile	7?aAI
b:milk	7IAEk
b:mill	PCP:T
b:mind	TH=RN
b:mine	@ME_F
b:mini	@JCLc
b:minimum	MEiC;
b:minorée	eMKI<
b:minut	5C7Z]
b:minute	;K<Q^
b:mir	_KAX7
b:mise	>IA>h
b:miss	l?1JC
b:mit	'XZYE
b:mm	GMAHa
b:mo	=LBJj
b:mobile	G=S9[
b:module	=J?cB
b:moet	ZF:[:
b:moira	>@L>[
b:mois	<J[aB
b:mon	N>-lA
b:monday	T=6UV
b:money	{94"=
b:montant	9nDD:
b:month	WT_7?
b:month's	V;8?c
b:monthly	eNR2:
b:more	5EVJ^
b:mortgage	Q<L/V
b:most	DM?^O
b:mot	.@p+H
b:motion	AKCaL
b:motor	1HUGV
b:motorway	8]SHM
b:move	:>BZ]
b:moved	*@6aj
b:mr	K;*X^
b:mrs	M=;@d
b:much	6IX[N
b:mulhearne	<E;Em
b:multa	XI<>R
b:mum	@HCFb
b:museum	7GEIe
b:muss	[D_:<
b:must	a<^Q7
b:mv	INAKa
b:my	N<CPX
b:möchten	PLRY6
b:möglich	>HWQO
b:n	OAV=Q
b:n'est	aHXD8
b:na	IODLa
b:nach	WCZU;
b:nacimiento	DJDBe
b:name	37GlJ
b:named	fNI;?
b:namely	cMKH@
b:national	ALHEa
b:natural	CMhA:
b:nd	@aAIW
b:ne	%C^7_
b:near	EM=Bf
b:nearly	:KbJG
b:need	_9Pb/
b:needn't	8K?Ai
b:neft	AKKKb
b:neighbour	7K@?i
b:net	^>:<I
b:nets	VH9?S
b:netto	bKDI>
b:neue	YHXO8
b:neuer	FKHHa
b:neuter	BL@^H
b:new	8RGJa
b:next	T@MIL
b:nicht	V=V@L
b:niet	6L]<X
b:night	R?>KX
b:nine	KF?C_
b:no	@9FHk
b:noch	E@]AK
b:nog	?HW:R
b:nominat	<HIKe
b:nomination	3H;dH
b:non	PG:?[
b:noon	WBQ]<
b:normal	VF?8]
b:normally	6K;;o
b:northbound	?JIIf
b:nos	?J9>j
b:not	M9QQQ
b:nota	EL=Ee
b:note	K?9+i
b:noth	=?G&l
b:notic	?He;O
b:notice	7>U?b
b:notre	YIaC;
b:nous	Y&WX?
b:nov	CIEId
b:november	DNIIb
b:now	[=PBJ
b:nr	5D[CT
b:number	Y;D[E
b:nummer	FMFIa
b:nur	7>S/d
b:nurs	^NQD@
b:nurse	7IGHb
b:ny	fGML<
b:nächste	<>SaA
b:nämlich	aM]J9
b:née	EJCFc
b:o	IED=b
b:oa	ELJKb
b:objection	*I8y0
b:oblig	INB@[
b:occupy	FNbI?
b:ochoa	[K5GU
b:oder	]KDZ;
b:oduya	DN]e1
b:oe	DMIKa
b:off	OIa?J
b:offence	2H6@v
b:offer	"@"O~
b:offert	YC4:X
b:office	R=3bN
b:officer	8JK^T
b:offre	7D;Ak
b:ohne	_FY9D
b:old	0:M8h
b:oluwaseun	FE=Bd
b:once	]EaL9
b:one	eHT>@
b:one's	4F==p
b:online	T:'eB
b:only	?>_GQ
b:open	=>;Zc
b:openstaande	SIE@T
b:operation	OI>PY
b:opt	9F7fB
b:optician	EMbEA
b:or	]@EGO
b:orchard	>LICf
b:ord	HMJJa
b:order	DQA3f
b:ordinary	5H8;t
b:organ	HJA?e
b:original	7I9Sf
b:originally	9KJId
b:orlando	IOXa9
b:other	V@TKF
b:otherwise	aaa6)
b:ou	QMAa5
b:our	H?"=~
b:ours	:HQAa
b:out	5R_KP
b:outage	DK7?l
b:outside	4KT5Y
b:outstand	fE3P?
b:outward	AIE9i
b:overdraft	6FdGP
b:overdue	RJ;4e
b:overpaid	SM=K[
b:overpayment	Ia?;M
b:overtime	1K@a^
b:owe	h>'.K
b:owed	a?43M
b:owes	2K=?n
b:owing	aCDHD
b:own	6GAVa
b:owner	b?1NK
b:p	B@RYM
b:package	OBg@8
b:paga	cE:^/
b:pagar	oLA=0
b:pagará	XJ><O
b:page	?AIaU
b:pago	Z958P
b:paid	T;F-a
b:paiement	gGAE:
b:paint	YI18b
b:painter	=F:8m
b:pair	CKCBf
b:pan	FM@Jb
b:panel	CO?Dg
b:panto	HG<8h
b:paper	,AeTN
b:par	J?;VV
b:parade	@J;Af
b:paragraph	?MF^H
b:parcel	AF0Mh
b:parent	M>O"_
b:parish	bJQ6B
b:park	L<HcG
b:part	o3;"E
b:parti	NJ?@_
b:partir	J[?@Q
b:party	6A5Yg
b:parvenir	_HW7=
b:pas	IB[2P
b:pass	)2v&@
b:passenger	ANIFa
b:passport	"=HiR
b:password	@CU?S
b:past	]B_8:
b:pate	HJA@c
b:patient	R@I3Z
b:pawn	cM@EC
b:pay	|A("J
b:payable	l6"'O
b:payer	aCN5D
b:payez	c985I
b:paying	d=+BG
b:payment	l]""N
b:paynow	gEA4C
b:payout	2IAIm
b:payroll	3A=Np
b:pays	M9//c
b:peak	>IEGj
b:penalty	aD:5I
b:pencill	>NE1q
b:people	9C>Xb
b:per	[VO1G
b:period	ABa@X
b:periode	CK;Hh
b:periodo	NE48d
b:permanent	JM>Gd
b:permission	:KVSS
b:permit	-@~G+
b:permitt	<MSCa
b:person	IE>[T
b:personal	=ED@d
b:pesa	ZMD?N
b:pet	@HLCY
b:pfizer	ABC>f
b:phil	=OPa?
b:phone	RA@UT
b:photo	@?>cM
b:photograph	3K:mB
b:piano	VF?:Y
b:pick	6]BW[
b:piece	ALGLa
b:pin	LI7UZ
b:pink	aMHZ7
b:pitch	VJkD1
b:pizza	?HAGe
b:plac	:>0Z_
b:place	F>bDJ
b:plakette	<Ml?4
b:plan	LGqP3
b:plann	=[19a
b:plant	=H9:k
b:plate	9Ga?K
b:play	KEY7P
b:plazo	M=:aK
b:please	Z=Qd.
b:pledge	m?8B8
b:pls	bHBO<
b:plumber	DGC@b
b:plus	W<SFJ
b:po	=DSAY
b:point	(;1Po
b:police	>OTa;
b:policy	(?oRA
b:poll	:F87p
b:pool	0BN1c
b:por	_?GZB
b:port	?FL9^
b:portal	;F9eM
b:portion	cI6@W
b:porto	aE6?P
b:portrait	@JA=f
b:pos	BMCHi
b:position	?JYGV
b:possession	6CbBI
b:possible	hNBC=
b:post	H>8V_
b:postal	@LcX?
b:postmark	b>61N
b:pot	TEB<[
b:potato	UKF>X
b:pound	bJ=9F
b:pour	L6L_F
b:power	J@_1I
b:practical	GMGGa
b:practice	TA[;J
b:practis	FKdE?
b:pre	/CQdK
b:premis	1Eo<9
b:premium	p5I4?
b:prend	<Ca>H
b:prepar	3D7<t
b:prepayment	_K=EM
b:prescription	?CV?S
b:present	FTu56
b:presentation	ENJd>
b:president	:J@Al
b:pressure	AI>Cf
b:previou	1A*?~
b:pric	1F37t
b:price	FJ7"p
b:primary	CNDGd
b:primer	9LFEf
b:principal	XM4XL
b:print	J<B9a
b:printemp	?KA[N
b:prior	_L@IJ
b:private	GJ?Bd
b:prize	.G57v
b:pro	fD>DE
b:probation	DN<Gh
b:process	1C6?x
b:prochain	F94aK
b:produc	AKFLc
b:product	7Ha=I
b:professional	JLaK>
b:project	SB=Ba
b:promis	OA3/a
b:promise	ENk>5
b:promo	>J7Ik
b:promoción	6I6Cn
b:promotion	>G/Cq
b:promptly	;N[XJ
b:proof	4H2n;
b:property	Z:,7_
b:protea	;aJJC
b:protect	3Gk7?
b:protection	LHn?2
b:provid	gMJH=
b:prélevé	4oBG2
b:prélevée	8dGGB
b:prélèvement	jS8@9
b:prévu	F>:VW
b:próxima	7BR9a
b:public	2[BDZ
b:publish	=@;;l
b:publisher	;JABf
b:puede	NF8l+
b:pump	H@XNN
b:purchas	MCI?a
b:purchase	<>S?a
b:purchaser	hJ@D<
b:put	]1+]I
b:période	?JYHN
b:póliza	6AN:a
b:q	XG;;X
b:qty	;LEIh
b:quarter	U=>4Z
b:quay	8I?Bf
b:que	a<HFC
b:question	@NVUL
b:questionnaire	=J>m0
b:qui	<JXD[
b:quid	dJ>5F
b:quimper	CJADa
b:quiz	:HCDg
b:quot	:M>Gg
b:quotation	7E6;o
b:quote	6I6Co
b:r	Y<.?a
b:rabi	2@Q_H
b:race	TE32^
b:raffle	8K<aZ
b:railcard	DHdE@
b:rain	9J9>n
b:rais	+B=Xn
b:ramp	FNFMb
b:ran	>I0Dq
b:rata	MF<?Z
b:rate	S9]-M
b:rather	NK[U8
b:rating	aL>JK
b:ravi	PMC9X
b:raymond	ZF6@S
b:rd	SV89R
b:re	J@4Ma
b:reach	S:NWJ
b:read	4;<[b
b:reader	CHb<B
b:ready	4P#Ue
b:real	aB>X;
b:rebate	AE7;j
b:recall	?H:=g
b:receipt	TA-Ma
b:receiv	I5,Hm
b:receive	CAP-d
b:reception	^NJ@N
b:recevrez	BNIDa
b:rechnung	XH;DS
b:rechnungsbetrag	MEF?[
b:rechnungsdatum	4C?Dm
b:recibido	6EBEh
b:recibirá	<NHDg
b:recibo	Y477Z
b:reckon	GKP<[
b:reconfirm	@Nb;K
b:recovery	YM>@R
b:red	>Naa8
b:redeem	A@S1_
b:redirection	JNaMB
b:reduc	UJ_B?
b:reducción	eIED<
b:redundancy	?K]HJ
b:ref	5DRC[
b:refill	=KP>a
b:refresh	@Jh<7
b:refresher	8FW>X
b:refund	(;)0~
b:refundable	:POOf
b:refus	aHg>0
b:reg	=HA<p
b:regatta	LHB@^
b:register	>3<cW
b:registrar	XKAQ?
b:registration	]9W0G
b:registry	QK<VN
b:rego	C>e3J
b:rehearsal	NF<NY
b:reimburse	QJ3B^
b:reimbursement	7L>@k
b:reiseversicherung	@EV?R
b:reisezeitraum	HNEHa
b:releas	>A2=k
b:release	FI?Ab
b:relevé	4=:6o
b:remain	W]W*>
b:remainder	jKK=8
b:remind	SLbF9
b:reminder	-G7Rh
b:remit	jA++N
b:remitt	XD@=P
b:remov	?CUHY
b:ren	>GWDO
b:rendez	QL?<Z
b:rendre	MB5h3
b:renew	NM_E>
b:renewal	36g%Q
b:renouvellement	?L?YQ
b:rent	_H;8O
b:rental	HXbN9
b:reopen	<D5<k
b:repair	)CB2l
b:repay	^H7;O
b:repayment	z2+42
b:repeat	DH[@U
b:replac	5ES8h
b:replace	UDQ5T
b:replacement	]F4:X
b:reply	%?%Z^
b:report	>>GWa
b:request	W6"eG
b:requir	R6l(<
b:reserv	9MMSX
b:reserve	=MA=g
b:residence	@I_=I
b:resident	8EV6W
b:respect	@O[MJ
b:respond	>I@?d
b:rest	kCF'A
b:restart	7KD?m
b:result	2AF1r
b:resume	BKCBc
b:retail	ELFKe
b:retest	@MYg2
b:retir	CI;@i
b:retirement	AHHIc
b:return	,8)pY
b:rev	AC?Ah
b:revenue	XG<<U
b:review	"7"Xx
b:reward	FIDJa
b:reçu	3?B>p
b:reçue	6JZ=W
b:ridgefield	;LfK<
b:riding	OJ>>X
b:rijbewij	DHm?4
b:ring	NG0aI
b:rink	YNH@Q
b:rise	H<@Je
b:river	8JZXI
b:road	<?NM[
b:roll	=H@[R
b:roman	@LHDd
b:roof	;?ELc
b:roofer	[JB?P
b:room	U=SVD
b:roscommon	LOJFa
b:rosslare	KNGCc
b:rota	5G<W^
b:round	P?,De
b:route	FK5Ik
b:row	[I[<=
b:rs	ZK-ER
b:rsvp	7A3gE
b:rt	AHAGh
b:rue	eNIL<
b:run	O2YNI
b:runn	9JUGX
b:runs	BI]*Q
b:règlement	kC8>=
b:régler	pA03:
b:réglez	SJG>Q
b:régulariser	eNEI;
b:résilié	<F?Fd
b:s	R5ca7
b:sa	>KTHY
b:sacco	kF?D5
b:safe	W>Y=G
b:safety	;Ii@<
b:said	eH8P?
b:sail	>>]8L
b:salari	CMENa
b:salary	<T,@i
b:saldo	aD9=Q
b:sale	3A"9~
b:salt	=L<[Z
b:same	QJ4P[
b:sampl	CI?;f
b:sample	>G<Y^
b:sans	_BGX<
b:santé	@L5a^
b:sat	@7=aK
b:saturday	Z:9ZI
b:save	8GBEj
b:saved	6[CGY
b:saver	8HfA>
b:saving	C^C5V
b:saw	8K;Go
b:say	RaA[;
b:saying	9NGHi
b:says	Y6UY=
b:scadenza	R>[=H
b:scaffold	2E89r
b:scan	0C+Vg
b:schedul	S],/J
b:schedule	2F@dQ
b:scheme	6CN9e
b:school	<9UG^
b:school's	VL>BU
b:scout	NHO?Y
b:scrap	UL<CQ
b:screen	9HCVa
b:scrutineer	:M<j6
b:seal	5E8Lg
b:search	AM;Di
b:season	F9[IO
b:seat	pG7W3
b:seawell	BEBEa
b:second	{9%"=
b:secondaire	GLaLB
b:secretary	UDI_>
b:security	JIJ?^
b:see	b9J"N
b:seed	JB@5g
b:seen	GF7;n
b:seguro	IEQ3a
b:seit	6B3=p
b:self	_M<BY
b:sell	4DN7g
b:seller	AF;;h
b:semester	NK=ZL
b:send	H8/kK
b:senior	YBV9J
b:sent	1>(Wn
b:separately	HNKFa
b:sera	#h'%^
b:seri	CMHHc
b:seront	LIE:a
b:serv	/DI2t
b:servic	0@SI[
b:service	=2YBY
b:será	6HS>W
b:session	O8FZI
b:set	^43-a
b:settl	S@3'd
b:settle	~@%#-
b:settlement	lB9<:
b:seven	aLCI@
b:sewer	KJ:@a
b:shall	AQY3V
b:shar	<B/Zg
b:share	T?K4S
b:she	)JOQa
b:shed	.KgEU
b:sheet	<H:hJ
b:shelf	6I6eL
b:shelv	ANKLa
b:shift	OFR<V
b:ship	]:2;M
b:shoe	:?D_R
b:shop	O9T']
b:shopp	SMD=X
b:short	:MWGa
b:should	I=3[[
b:shout	7J<bM
b:show	NC;Gb
b:shown	=>7=p
b:showroom	GO>Le
b:shut	S<PCQ
b:si	P5Fd@
b:sich	-HWaC
b:sick	>M]OX
b:side	6H78r
b:sie	N8Mb?
b:sig	BKEGd
b:sign	9;DcR
b:signature	/:KGb
b:signé	=LBaO
b:sim	?NYLL
b:simply	LO=Me
b:sin	aDA:G
b:since	"A;?|
b:sind	bH7UD
b:sing	;KBAg
b:singapore	5G;aI
b:single	@[SJJ
b:sit	aL78[
b:site	EGe9B
b:sits	QJD6^
b:six	I>CXU
b:ski	]G?IV
b:skip	AAV9]
b:skonto	aLFKA
b:slip	OG<t*
b:slot	+E5[e
b:small	4G9Es
b:snow	ON<C]
b:so	hEXD6
b:social	5H@Ek
b:sofa	ZK;BW
b:sofern	PLU@Q
b:soit	rD3R)
b:solar	=J9Hj
b:sold	+B-.~
b:solde	=JDHe
b:solicitor	-D87v
b:some	?KB=h
b:someone	?NAJg
b:someth	4MZPS
b:somit	LGdA>
b:somme	W[84J
b:son	;Ie@F
b:sonntag	@JBBd
b:sorry	TE:<U
b:sort	VJ<8Z
b:sous	YLaH;
b:south	_IA>I
b:space	HNhH9
b:spare	5H:8m
b:special	7H4?s
b:specimen	=>=@d
b:speed	JK8F_
b:spend	%>fGP
b:spent	Q@g66
b:sponsor	<F;a^
b:sport	GFF7c
b:spot	UL]=H
b:spread	c>@JG
b:spring	O==4a
b:spätesten	T;aCJ
b:squar	LJG?a
b:square	PJF=V
b:sr	YN<LT
b:st	ZQ?QH
b:staat	3GB@m
b:staff	5=DKf
b:stair	@NFcA
b:stairlift	?JUDR
b:stairwell	8EN@a
b:stall	0IR>]
b:stamp	[>[5@
b:stand	M:JQS
b:start	B97Il
b:state	KCa?H
b:statement	2A/J}
b:station	/H=Zd
b:statu	:EcAH
b:stay	I6W-Y
b:step	WI=^<
b:sticker	;?c5K
b:still	];EMJ
b:stitch	6E;;p
b:stock	;F4Di
b:stood	=MB^U
b:stop	J6kU5
b:stopp	/F[I[
b:storage	5@fZ?
b:store	@H[aG
b:storey	LN@Lb
b:street	*?8Ql
b:strike	2B1Ax
b:string	9G[IJ
b:stub	^JMS9
b:student	88[+[
b:studio	YIV8H
b:study	GNeF>
b:su	AFl>A
b:submission	=I8j8
b:submit	8J<cQ
b:submitt	@D4cN
b:subs	YB[>D
b:subscription	KYr00
b:such	WJ?FS
b:suite	:JAIj
b:sum	l[<%<
b:summary	5@;Gq
b:summer	B>/a_
b:summon	:M<[[
b:sun	6@2aM
b:sunday	_9%RR
b:supper	3B8On
b:suppli	GMcG>
b:supplier	FI=8c
b:supply	9K78v
b:support	;Cd9G
b:sur	FVCe<
b:surcharge	aF:<G
b:sure	lLD7:
b:surgery	QH71b
b:survey	>J?dN
b:suspend	9IGCd
b:swap	NC6[Q
b:sweep	9LHBh
b:swim	BLS=V
b:swimm	=IM<a
b:switch	";aRT
b:séjour	AEa@K
b:ta	CJaDF
b:tab	jKBC:
b:table	ED3ZT
b:tablet	;DZ_>
b:tag	.^b@B
b:tagen	YJ?DO
b:take	fa2<I
b:taken	QZ::Y
b:taking	[?<[D
b:talk	,F9:v
b:tank	^A8RF
b:tanvi	>HYFP
b:tard	T?JQK
b:tariff	4Ad8G
b:tarjeta	Q?j@0
b:tarn	:J@aK
b:tast	5E<=q
b:tate	LNIDa
b:tax	T<S;S
b:taxi	LE[9Q
b:tb	>IUH[
b:te	W<2+^
b:tea	EG:YV
b:teacher	5INWW
b:technician	=G:@k
b:technique	@La?B
b:tee	EM>Jd
b:telephone	E?8;c
b:tell	"DVv:
b:temporary	4Ha8O
b:ten	C>A5h
b:tenancy	7>c9L
b:tenant	;>GPa
b:tenant's	:GZ<T
b:tenth	jJ9@;
b:term	O<a9I
b:terme	ILaJ?
b:termin	PA74c
b:termina	NBR7S
b:terminat	-=u26
b:terminate	5BkT;
b:termine	=C[>N
b:terrace	;I=WV
b:test	"<IPg
b:tetanu	EGT?W
b:text	6JYUO
b:than	V?FVD
b:thank	@=2:q
b:that's	j=bA#
b:theatre	7HQ?a
b:their	LA%]Z
b:them	F<aQF
b:then	E<)]_
b:there	>?NCe
b:there's	DH25n
b:therefore	aDL?I
b:these	a<a=>
b:they	C=hM7
b:they'll	6INk3
b:they're	eIT[2
b:thing	BJSd?
b:think	<L5mB
b:third	oB1U4
b:thirty	XH^>;
b:three	g8K*D
b:through	M7i3E
b:throw	?NDHf
b:thru	07^5P
b:thu	;EA[U
b:thur	IB32h
b:thursday	Y;JQF
b:tick	]N@[:
b:ticket	,<[QR
b:tiene	PEV<I
b:til	9J^AQ
b:till	N7_>J
b:time	gI=GG
b:timesheet	<GA_O
b:timetable	8E1;q
b:tin	YNKW@
b:tine	KMGIa
b:tip	@MTFR
b:title	<H:>s
b:titre	=GU=V
b:to	K=WYN
b:tod	DN=Mg
b:today	YCL4T
b:together	TTb:;
b:told	BH3Il
b:toll	:[MWO
b:tomorrow	PF=;]
b:too	NC:aI
b:took	.Bb5a
b:top	NbI1K
b:tot	>1NIY
b:total	Y587U
b:tour	5H6;r
b:tourist	MK]I<
b:tournoi	7F;?i
b:toward	3JWcI
b:town	LD3Ga
b:toy	VK>VJ
b:tractor	aF<ME
b:trade	@Ea8L
b:train	:FT0b
b:tram	<INF[
b:tran	9B8@k
b:tranche	eG;H?
b:transaction	MB7<b
b:transfer	]9O+P
b:transferr	DI?Cc
b:transport	DZ@CP
b:travaux	DMEEc
b:travel	9:_ER
b:travell	BG><h
b:treasurer	_AM4H
b:treat	0IC<j
b:treatment	7FQ]K
b:tree	8E@ZW
b:trial	O9X4L
b:tried	=LKMf
b:trip	?B?Hf
b:trout	NK8>d
b:truck	9F8Aj
b:trust	JIb:I
b:truste	VLD@S
b:try	g:8:C
b:tt	7;i:8
b:tu	LHq;-
b:tue	9E;cI
b:tues	cD7a?
b:tuesday	G<<aN
b:tuition	aKD=O
b:tuned	5JHKl
b:tuo	=F[8N
b:turn	WCP.S
b:tv	9J<Bj
b:twelfth	S^aB4
b:twelve	>IeAF
b:twenty	OLU?P
b:twice	8MKLi
b:type	2>7?r
b:typed	EMEAd
b:tyre	@HQBY
b:u	b4@CJ
b:uhr	DO=_J
b:uiterlijk	b2BT7
b:uiterste	U:<@Q
b:um	WB[K1
b:un	CJZ@K
b:und	[C.9X
b:under	W8Z+J
b:une	=MB[T
b:unfit	NO@Ma
b:unit	C?_KL
b:university	6E]AP
b:unles	vaV>"
b:unpaid	g6,4G
b:uns	:DYd/
b:unser	DIX<V
b:until	@8hKI
b:unus	;J>^a
b:updat	7BLCc
b:update	KA3VZ
b:upi	JJDAb
b:upkeep	OK@DU
b:upload	-K5w=
b:upto	c@^95
b:ur	D<k8A
b:us	P=Ie@
b:usage	BJ?De
b:usd	WFP>O
b:use	=6hBH
b:used	">e*[
b:using	5Ka:V
b:usted	hCC8G
b:usual	a@@BH
b:usually	BMH@c
b:utrecht	@E<@g
b:uw	&%mOE
b:v	F@AVW
b:va	9EMYK
b:vacacion	9J:8i
b:vacat	7Jh9B
b:vacate	<NdP;
b:vaccination	1>Vh@
b:vaccine	=JFId
b:valable	6@[4S
b:vale	?F@WR
b:valid	)9e5P
b:validity	06qE2
b:validité	<Gh<;
b:valuation	4D6^X
b:value	;=FZY
b:van	B7QK[
b:van's	<M]HK
b:vehicle	=AhO<
b:vence	WCk;,
b:vencimiento	aB[B=
b:vente	BLDEc
b:verliert	GIaI?
b:verloopt	:@b9F
b:verlängert	=L[>U
b:vers	:D=VZ
b:versement	UA?8U
b:verser	dNEI;
b:versé	7CBCm
b:vertrag	6?T=T
b:vertragsende	:B_?D
b:very	LB;h7
b:verzoeken	aLJF>
b:vest	DOEMa
b:vi	?E:=k
b:view	2GA>m
b:vigor	;BM;a
b:village	5FaRL
b:virement	/?>?q
b:visa	LHK/Y
b:visit	7;MAj
b:void	6>hMC
b:vom	9DC>q
b:von	QPP1Q
b:voor	Q2=bE
b:vor	TE7?Y
b:voraussichtlich	7G^BP
b:vos	PE4aE
b:vote	%F:oS
b:voting	9G8Dl
b:votre	/Ll?I
b:voucher	0B8Lm
b:vous	L.HWR
b:voyage	=KVHU
b:válida	5B[9R
b:vóór	C.Vh4
b:w	O=Nb<
b:wage	U14QT
b:wait	PE>Ha
b:waiv	RMHa9
b:walk	=MT?X
b:wallet	]BG<P
b:want	d<KU0
b:war	XF?DQ
b:ward	6E8?p
b:warehouse	DNIGa
b:warranty	,>n.B
b:was	%B-B~
b:wash	<ET8a
b:washington	;LfK<
b:waste	@<I>d
b:watch	:EL8b
b:water	STW1G
b:way	:[4P^
b:we	aJ2;X
b:we'll	Qn#>R
b:we've	<@OWT
b:website	MMfD7
b:wed	T>0h8
b:wedd	NC@MY
b:wednesday	P@>TS
b:weds	RG>bA
b:weekend	3D/6v
b:wegen	JNENa
b:weight	>IDBi
b:welcome	=J4[Z
b:well	6[T6T
b:wenn	hFV9.
b:went	3@.?x
b:wer	RD:XN
b:were	;F?8t
b:what	Ya)a:
b:when	wN6=<
b:where	BOaCE
b:whereof	CMHHb
b:which	UMKaA
b:while	8MQB]
b:whitlock	@MBJf
b:whole	RIU6R
b:whose	oLA@1
b:wie	GTO1V
b:wij	e;+W@
b:will	>aS4^
b:wilt	KLC[@
b:wind	:EX?P
b:window	I?N/]
b:windscreen	TJi=4
b:winter	W=;5Y
b:wiped	:GaCO
b:wird	B^H0V
b:wire	aIKNA
b:wish	YMaQ.
b:withdraw	KG=bB
b:withdrawal	hC=I>
b:withdrawn	G=VAU
b:withhold	KMV:Y
b:within	N>+Q[
b:without	a>'cJ
b:witnes	?LFFf
b:woche	bLA>A
b:wochen	dF^90
b:wohnung	;JaFI
b:won	=LAFg
b:won't	B>I)g
b:wordt	R<09b
b:work	,:Y.h
b:worker	:JTDY
b:workshop	;I>@g
b:world	CLE@a
b:worm	AE=YS
b:would	]@2OK
b:writ	.JZc6
b:write	(JTk=
b:written	GAC>c
b:wrong	2L;kK
b:wrote	5K:Br
b:wurde	=E8Bk
b:wurden	@KFAd
b:x	7FI:i
b:xx	UVF?O
b:y	@=IUZ
b:yard	FL8Gk
b:year	MGh@=
b:year's	?<RQU
b:yearly	a=I6Q
b:yes	;K:Gd
b:yet	:NTPR
b:yo	:AJ>_
b:york	fGML<
b:you	I?dIM
b:you'll	0<V*q
b:you're	N<Zc:
b:you've	UX;[G
b:your	:CzHD
b:yourself	[G:^9
b:z	@KKFa
b:zahlbar	j9()F
b:zahlen	jE72G
b:zahlung	aB19L
b:zahlungsziel	g=AB:
b:zaterdag	AHE=g
b:zeitraum	ME6Dd
b:zero	_K^G9
b:ziehen	Ri=?5
b:zinsen	<NHDd
b:zone	:Da4Z
b:zu	mB07?
b:zur	9A5Xb
b:zusätzliche	CMMOa
b:zwei	lGI:3
b:{x}	RBY@U
b:£	k^-1F
b:ª	VH@AR
b:à	aB[W1
b:échéance	X5Q6M
b:été	:;6>q
b:über	4DOCc
b:überweisen	Q@3,g
b:überweisung	aB80T
b:€	gI,,Q
b:₹	BJFIg
bb:# #	8>K>p
bb:# $	O:?EZ
bb:# %	RBR3U
bb:# .	>3[VG
bb:# :	I:r?=
bb:# a	_BV4D
bb:# abc	<E]DI
bb:# al	4LDcB
bb:# am	9=d]=
bb:# and	a@=KJ
bb:# are	XLaA9
bb:# at	VGS?K
bb:# b	";aPM
bb:# back	?G>*m
bb:# becom	bNLL@
bb:# before	d@%UB
bb:# bill	1IWHX
bb:# bought	=JALf
bb:# by	vK"4:
bb:# cad	BLJMa
bb:# can	QMiG.
bb:# cash	9JKLg
bb:# charg	5>EMl
bb:# check	:KHLh
bb:# clos	aOKMA
bb:# come	XY8JE
bb:# cr	?JNOc
bb:# credit	6HDKo
bb:# date	:I8Ey
bb:# dated	8MHMj
bb:# days	[:YLA
bb:# de	@K@Ld
bb:# debit	8[HOR
bb:# delinquent	aJIL@
bb:# deposit	NOM@Z
bb:# direct	cGOO>
bb:# dob	EK;Kf
bb:# dollar	hH11J
bb:# drop	;J@Ch
bb:# du	CKGLa
bb:# due	Q8/VP
bb:# e	M=La?
bb:# ends	>MmH7
bb:# eur	]C77L
bb:# euro	Ka-2Z
bb:# exp	?E@Ic
bb:# expir	6FcIC
bb:# fall	^EZI:
bb:# fecha	;H>>m
bb:# first	:MEMg
bb:# for	XNG.N
bb:# freiburg	EJFIa
bb:# from	YhD;:
bb:# goes	N<4F^
bb:# h	YGO5M
bb:# has	[K46R
bb:# have	9NPIX
bb:# hour	BJUaG
bb:# hrs	8HXaB
bb:# i	4JFIl
bb:# if	aH?5J
bb:# in	GF4YX
bb:# interest	9LKOh
bb:# is	|TA9(
bb:# issu	6KXF]
bb:# issue	=OIOe
bb:# km	BNJMa
bb:# ksh	gD=J<
bb:# kwh	BLBLe
bb:# l	MG7B^
bb:# last	HF:I^
bb:# leav	gJBK:
bb:# left	PI;Ia
bb:# mile	?MZIK
bb:# mill	GJaHG
bb:# month	B5o:<
bb:# must	SF3.Z
bb:# nd	>^F>X
bb:# need	jMJI9
bb:# next	V;eD:
bb:# no	eJ69L
bb:# notice	ANHLb
bb:# now	eLGO;
bb:# o	EOJLa
bb:# of	LWP1P
bb:# off	WI7DV
bb:# on	Xq>O9
bb:# order	<KCKl
bb:# out	e;=J@
bb:# p	FHa9K
bb:# paid	8@5Ho
bb:# payable	MA?>Y
bb:# payment	gFLK:
bb:# per	aBYE?
bb:# please	eLMH;
bb:# pos	DNEKd
bb:# post	>NEIi
bb:# pound	gMG@<
bb:# previou	BONNa
bb:# r	6ISHZ
bb:# rd	;[KIa
bb:# reach	=E[E]
bb:# receiv	,FIHw
bb:# reg	GMJJa
bb:# return	HLEJc
bb:# room	9IEKi
bb:# rt	HMCKa
bb:# s	SD1WP
bb:# sat	PEA>X
bb:# shall	=CTG_
bb:# so	L_T5F
bb:# st	QX=[D
bb:# start	@NLKc
bb:# state	ENHNa
bb:# still	LI<I[
bb:# tagen	YJ?DO
bb:# taken	4BKKo
bb:# th	O@'8b
bb:# that	-JFGs
bb:# this	4G?Ho
bb:# through	aI66K
bb:# till	:I>Ji
bb:# to	n6"HE
bb:# total	>LMKc
bb:# toward	:NMaK
bb:# until	DI6@g
bb:# up	mM?B3
bb:# usd	aMLKA
bb:# vom	DKCJg
bb:# want	bLOL?
bb:# was	M@7Eb
bb:# we	CNFLa
bb:# week	JCNe@
bb:# went	;K=Ni
bb:# were	1LLKo
bb:# which	LD9<a
bb:# will	OZD;Q
bb:# with	NCL@X
bb:# within	?L<=f
bb:# wordt	pIFL/
bb:# x	AL;Gh
bb:# year	'EaAN
bb:# your	7KfJA
bb:# {x}	4<n@J
bb:# £	](BGI
bb:# ª	VH@AR
bb:# €	hC)#N
bb:$ #	kT;0G
bb:% #	8LALn
bb:% $	9LaNH
bb:% for	BNCKc
bb:% from	FO=Ng
bb:% off	QI5Da
bb:. #	Q;e@B
bb:. bis	9M7_O
bb:. by	SMB^;
bb:. date	CLAGb
bb:. £	[@DDL
bb:. €	fONM:
bb:: $	]8;BI
bb:: clos	7JdCB
bb:: date	9LZIR
bb:: del	XJD<O
bb:: friday	7LB=o
bb:: in	ZLaD<
bb:: invoice	3MJHm
bb:: it	;NnG3
bb:: last	0BFFo
bb:: monday	VNJ^@
bb:: mrs	ELFAc
bb:: must	IK^W7
bb:: no	1J;5s
bb:: on	@LGKf
bb:: our	?NDEf
bb:: pay	YI>BL
bb:: saturday	9JAaJ
bb:: the	M[I'U
bb:: this	KMKGa
bb:: thursday	ENFBf
bb:: to	BK[a=
bb:: town	=LJBe
bb:: tuesday	bMGE@
bb:: we	BZD=Z
bb:: you	dBZ+;
bb:: your	g7_L+
bb:: {x}	R@p:9
bb:: £	a99;M
bb:: €	TH@FQ
bb:; pay	eOJL:
bb:; the	W?Z4H
bb:; we	SJ>?T
bb:; your	CMFBa
bb:? #	@MIFa
bb:a #	JER1V
bb:a $	X?GLM
bb:a c	a=@FD
bb:a card	eOK9N
bb:a check	dI71I
bb:a cheque	hHA3C
bb:a close	GNaJD
bb:a copy	BNXc7
bb:a ee	KMJFa
bb:a free	KM9Ei
bb:a friend	>La=J
bb:a head	aLBGE
bb:a little	6KS=e
bb:a m	:MUEW
bb:a member	SK^@C
bb:a month	ZK@MK
bb:a new	ECR5Z
bb:a partir	@LABb
bb:a payment	m@DC6
bb:a photo	@N@f:
bb:a review	:MB^Q
bb:a table	BNIe<
bb:a ticket	ALP;]
bb:a week	fGEC=
bb:a year	?NbIE
bb:a été	;<7?p
bb:aais :	FK@Ae
bb:ab #	<J5Il
bb:ab dem	9K9Gm
bb:ab {x}	ZH?JQ
bb:abc #	<E]DI
bb:able to	NK[7K
bb:abonará ante	>KGGc
bb:about the	3LE]S
bb:about to	AOaKB
bb:abrechnungszeitraum :	JNFJb
bb:abzug bis	aJEF@
bb:accept by	8LeS5
bb:accept until	^M=]8
bb:acces to	GMdF;
bb:account #	D@ILe
bb:account :	2G<Fr
bb:account and	CaAJG
bb:account balance	CMKOa
bb:account before	PKT9Q
bb:account by	P7P#Z
bb:account ending	I=KMa
bb:account for	K@<A_
bb:account no	@Nb@?
bb:account number	iLHJ7
bb:account of	ALJNa
bb:account on	a^)>G
bb:account open	FMMLa
bb:account to	aG9AO
bb:account was	?DLNd
bb:account will	AGWb6
bb:account with	a=AIL
bb:ach deposit	:MNOf
bb:actual read	ILHIb
bb:add it	fMGH;
bb:added on	=JJOd
bb:added to	KD@Ha
bb:admitt :	GLDIc
bb:af op	BEaEB
bb:after #	?N=Dj
bb:after your	9HHF_
bb:again from	BLH:l
bb:again on	WS/&X
bb:agm :	?MMFd
bb:agm on	ZLA?O
bb:agreement come	INgK9
bb:agreement dated	EKAIi
bb:agreement for	CMgJ9
bb:agreement is	DKBIi
bb:agreement made	KNH?g
bb:agreement sign	=KEJi
bb:agreement you	4L[EQ
bb:ahead of	_IB@H
bb:ahead which	QNC]=
bb:all on	BDGJc
bb:allow until	<M=Eh
bb:along with	VII<Q
bb:also bis	dMD?=
bb:am on	@BSaB
bb:am to	ALaCJ
bb:am {x}	]F0WE
bb:amount :	@KKNc
bb:amount due	[CD=K
bb:amount will	AMLKa
bb:an end	7FY;N
bb:an extra	_MBU@
bb:and #	6I;Ep
bb:and a	2K4Ok
bb:and come	ZL]D>
bb:and confidential	BE>>c
bb:and content	GLBIa
bb:and coverage	LObF>
bb:and end	HMiJ8
bb:and ending	=MmM4
bb:and ends	GMbM@
bb:and file	CNL>b
bb:and from	>MSEU
bb:and has	cONL=
bb:and have	dOAJ>
bb:and i	aK<FI
bb:and is	rC9Z1
bb:and it	QJ>?a
bb:and it's	PNaD=
bb:and let	9NLgB
bb:and must	FM>A_
bb:and no	kNEC7
bb:and now	8Mh?S
bb:and on	iLPE0
bb:and pay	fH83E
bb:and payable	fLML;
bb:and post	@OFc?
bb:and reopen	DNDHe
bb:and return	?MDVQ
bb:and runs	JOfK:
bb:and send	1K9u/
bb:and should	QM::d
bb:and the	V:dc+
bb:and time	HNIIa
bb:and two	<I>Sa
bb:and was	FOHNa
bb:and we'll	aB<a7
bb:and will	&BT<l
bb:and you	UL>>U
bb:and your	E[7YX
bb:and £	hKMN9
bb:annual meet	8KG5q
bb:another #	?MXAZ
bb:ante del	O8KaC
bb:antiviru :	@KXDQ
bb:any branch	VL?UI
bb:any day	RK:8_
bb:any time	[F7SJ
bb:anyth not	UMY9G
bb:appeal by	=KGPV
bb:appear on	7LFEk
bb:appli from	EG5Kl
bb:appli until	:Hg@B
bb:apply by	=LC?e
bb:apply from	KNGGa
bb:apply to	DMADd
bb:appointment #	BHaKC
bb:apr #	?G?De
bb:aprè le	<JgC:
bb:are #	bMCFD
bb:are cover	@NVES
bb:are due	JD5aO
bb:are in	CIJ8a
bb:are made	@OOFa
bb:are off	COJCc
bb:are on	.IRaI
bb:are open	=M=_I
bb:are over	YN[K;
bb:are those	QM@H[
bb:are to	>L@Za
bb:are up	NLoD1
bb:arrear by	iMJB5
bb:arriv by	OJ?HV
bb:arriv on	7J?Jk
bb:arrive by	RA*KW
bb:arrive à	9Fd@A
bb:as a	GJrZ(
bb:as at	5H3Et
bb:as far	ANfG;
bb:as from	7CaJI
bb:as of	0H6G~
bb:as on	DL<Jh
bb:as you	:NXFV
bb:ask for	QH;b@
bb:asked for	U@55V
bb:asked you	7OMMi
bb:at #	XAsV(
bb:at :	GNGCe
bb:at any	TI8a@
bb:at close	9K^IK
bb:at it	;KFYW
bb:at its	DOLMa
bb:at least	=GWLX
bb:at midnight	NHaAA
bb:at mine	@ME_F
bb:at noon	_GG1L
bb:at number	>OPHV
bb:at our	2M]PT
bb:at the	eLCY:
bb:at your	G?GDa
bb:au plus	T?JQK
bb:auction on	?NFDf
bb:automatic top	:a8IO
bb:automatically on	ZE;JS
bb:autopay schedul	8gFI<
bb:available from	FK1Eo
bb:available through	YJ_K7
bb:available until	@LFEa
bb:avant le	I2L^I
bb:avez jusqu'au	XE@X6
bb:avise ante	=LBd<
bb:away from	8>AHl
bb:b #	KIFg;
bb:b .	;IgB>
bb:b :	cME<I
bb:b exp	ELlI2
bb:baby is	7JC2p
bb:back :	8HGZX
bb:back at	6Ka]?
bb:back by	AD1YW
bb:back for	IMc=D
bb:back of	aJC@E
bb:back on	_;=FL
bb:back the	>J5jC
bb:back to	=GDaP
bb:back up	9MKDg
bb:back with	<MCZR
bb:balanc payment	bHNN?
bb:balance #	]8>@Q
bb:balance as	=JGNk
bb:balance at	3LDKo
bb:balance by	^:EFN
bb:balance due	iJF?8
bb:balance is	T_IM=
bb:balance on	"?>I~
bb:balance transfer	ANlN5
bb:balance was	@OOOa
bb:balance £	a<LLI
bb:bank account	8Y]:R
bb:bank by	JC@N[
bb:bank holiday	_@@CI
bb:bank it	qLKC/
bb:bank on	b^3@6
bb:bank transfer	BG;>f
bb:bank will	t>;H1
bb:bank within	8JL_X
bb:based on	KN@Ka
bb:be able	NK[7K
bb:be added	KA?D^
bb:be asked	dDDFA
bb:be at	EFS7Z
bb:be back	LI/Kd
bb:be bill	m=<N5
bb:be by	aKG@D
bb:be cancell	AKkL6
bb:be charg	Rt">3
bb:be claim	>aMTD
bb:be clear	rK@>0
bb:be clos	4FHDb
bb:be collect	*W=5d
bb:be credit	O88Cb
bb:be debit	]V:H@
bb:be draft	@MLNb
bb:be drawn	e?BK@
bb:be exercis	EMAHa
bb:be finish	9G@?g
bb:be for	IN<Oc
bb:be given	gME?;
bb:be grateful	bMJF?
bb:be hand	<F=a[
bb:be held	:HE^M
bb:be here	fLCA@
bb:be honour	aLMB<
bb:be in	a?N"[
bb:be includ	6@BLp
bb:be left	XM;GU
bb:be lodg	WD/f0
bb:be made	VE:LR
bb:be mail	5J=>r
bb:be off	8FW:c
bb:be on	<6;kI
bb:be out	2A^0V
bb:be paid	i>"1O
bb:be post	AK=Fh
bb:be postmark	aNHI@
bb:be present	Z>ALR
bb:be produc	ALGMa
bb:be publish	HGCMa
bb:be put	L<Z]B
bb:be ready	=D<aM
bb:be receiv	eI6O=
bb:be refund	<NFKf
bb:be releas	?JGLd
bb:be renew	5HbAK
bb:be replac	AMa@E
bb:be return	;JAaO
bb:be sent	@D;[W
bb:be settl	hK;6@
bb:be shut	=J8Jm
bb:be sold	BNDEa
bb:be spent	4Hi??
bb:be submitt	FK:h7
bb:be taken	Jg5JL
bb:be there	NGB=^
bb:be transferr	FI@Ca
bb:be used	.>g3I
bb:be with	EB%Lf
bb:bedrag staat	9JJKe
bb:bedrag uiterlijk	cLHE<
bb:bedrag vóór	dJE<<
bb:been due	@N;Fk
bb:been on	EL8Cj
bb:been paid	VNC^;
bb:been receiv	kNLD3
bb:before #	aMGX7
bb:before christma	;JEEd
bb:before i	gLHH:
bb:before it	9L@?k
bb:before the	sE."?
bb:before then	eNKD<
bb:before we	[L>PH
bb:before you	yG-.0
bb:befristet bis	;EV6T
bb:began on	CH<Dh
bb:begin :	HKAJa
bb:begin on	/HJAj
bb:beginn balance	?KMOc
bb:beginnt am	EI=Ee
bb:below by	^MIV:
bb:best before	@HI>^
bb:bestellen sie	ENDEa
bb:bestätigen wir	KLAIa
bb:betalen vóór	bCA=D
bb:betrag bis	aCC<F
bb:betrag wird	0aHJM
bb:between #	BLCGg
bb:between {x}	@K@Di
bb:bill :	EMGHe
bb:bill around	ELELb
bb:bill by	[M?@K
bb:bill cycle	@HELe
bb:bill date	@DOBb
bb:bill dated	BOGKc
bb:bill dt	ALKLa
bb:bill due	:NIEh
bb:bill for	BNDLd
bb:bill is	5H?Ik
bb:bill of	]H@KI
bb:bill period	3I@Jq
bb:bill to	s?:F2
bb:birth :	IMEKg
bb:birth date	DJAGd
bb:bis :	aG;0R
bb:bis spätesten	JHZ:W
bb:bis zum	P<MaE
bb:bite #	gJIL;
bb:bitte bis	SD2j*
bb:bitte zahlen	hJD:A
bb:bitte überweisen	fKH@<
bb:bitten um	OG=_6
bb:bizdate :	FJFIb
bb:blood cell	FKEIa
bb:blood test	CN>d>
bb:book #	CK;Ee
bb:book :	?K9=m
bb:book a	DO=;j
bb:book before	+K90}
bb:book by	*Ge<]
bb:book day	DLF@a
bb:book for	MD+ZV
bb:book in	AM;k:
bb:book on	nJ697
bb:book open	HNJHa
bb:book with	=Oa:W
bb:book your	DM>aI
bb:born on	ENGLb
bb:bought on	BKFOc
bb:box #	6BR;a
bb:box is	=NiH8
bb:branch by	VNJX;
bb:bring it	:KEaV
bb:bring this	OJ;7f
bb:brought forward	CILGe
bb:buchen den	dEMO>
bb:buchen wir	cFHM<
bb:bus pass	@LaJA
bb:busines on	[CP@E
bb:but only	8LdZ;
bb:by #	QDSj(
bb:by :	sF+I>
bb:by bank	BJ>Ad
bb:by card	>;<?m
bb:by close	^J9AK
bb:by direct	.aH;R
bb:by fri	aLFEE
bb:by half	dOJE=
bb:by monday	PNh54
bb:by our	bMEEB
bb:by paying	rLB=.
bb:by phone	lOK<3
bb:by sat	gOKA;
bb:by saturday	cOFL;
bb:by sunday	bOKI>
bb:by telephone	I@>>a
bb:by that	=OKaK
bb:by the	a8G:N
bb:by us	4GH9h
bb:by wednesday	]MXG4
bb:by you	~H01,
bb:by your	<LEIe
bb:by {x}	AE0Fj
bb:c #	ZCQ7H
bb:cad account	BLJMa
bb:caduca el	.>b<I
bb:calendar year	^K@EH
bb:call for	_Ha:>
bb:call on	SK?[J
bb:call us	7NXj2
bb:can ask	DNEb>
bb:can be	>8VFU
bb:can do	0F6Sb
bb:can give	YOK?V
bb:can go	CObGN
bb:can have	;N9@j
bb:can hold	eL99K
bb:can only	5NXZL
bb:can u	iNLC7
bb:can vote	=MIBf
bb:can you	XL[W(
bb:can't be	8Hr91
bb:canada by	>Kc?@
bb:cancel by	@I[T7
bb:cancell on	KMAKe
bb:cancell with	LKaMA
bb:cannot pay	aOMH?
bb:car park	KMACc
bb:card #	aC2Ia
bb:card :	5FiC=
bb:card again	b?;FG
bb:card by	J5%Ka
bb:card ending	TYUG=
bb:card expir	@EYDL
bb:card for	8ZOKR
bb:card from	>CTHV
bb:card in	=MJK]
bb:card is	CMdBJ
bb:card on	fK+?I
bb:card payment	SaAE;
bb:card runs	FMeN>
bb:card says	=DaEI
bb:card until	>Ea>K
bb:card valid	IJoG3
bb:card will	ZcMN3
bb:card you	5IVaH
bb:care of	[IA@M
bb:cargará en	XV<DG
bb:cargo :	F[A>R
bb:carri on	WKT8K
bb:carri out	@FG@_
bb:carte de	=GW:R
bb:cash on	9MIMf
bb:cash or	hJDE9
bb:cashier :	GMEAh
bb:ceas to	GLjH6
bb:cease on	?B[FK
bb:cease to	5Gy<'
bb:certificate for	@HYEM
bb:certificate is	CKc=A
bb:certificate laps	IMbH>
bb:certificate valid	JMeI9
bb:certificate will	CKD=d
bb:cette somme	XE>>P
bb:chang on	ZK]H;
bb:chang to	;K5>o
bb:change due	DLGa=
bb:change on	@MK<f
bb:charg due	kKNM5
bb:charg for	>HFIa
bb:charg from	?BGMg
bb:charg on	Gi8H;
bb:charg to	Gc.HG
bb:charg {x}	HIBLa
bb:charge $	<_LNF
bb:charge for	9F?Fj
bb:charge is	aMFKD
bb:charge of	?A9>j
bb:charge the	]a@H9
bb:charge {x}	=LBNi
bb:check #	XaHN:
bb:check $	=HINf
bb:check at	aNIAB
bb:check by	nM=A2
bb:check date	>G?Ji
bb:check for	;K<>m
bb:check in	JI:@e
bb:check on	jM9H;
bb:check out	7C[BM
bb:check up	8H7aT
bb:check will	9IBGj
bb:cheque no	DNJNa
bb:chk #	FKFEd
bb:choir is	;HQAa
bb:choose a	@M;]O
bb:christma :	<KEDd
bb:christma do	8LIFj
bb:claim for	>LL[K
bb:claim of	>IHIe
bb:claim on	CaKNG
bb:claim process	LI>Ic
bb:clas #	7Jk@9
bb:clas teacher	BM=^K
bb:class start	GLBFf
bb:clear by	xH8.2
bb:clear fund	aODJA
bb:clear it	UOFX:
bb:clear on	9ICDm
bb:clear the	YNG^/
bb:clerk by	cNI7V
bb:clos :	:K?@w
bb:clos for	KE50l
bb:clos from	CNAJh
bb:clos its	fK<D?
bb:clos on	9:fLH
bb:clos to	ZK2:a
bb:close of	XEX6E
bb:close on	?ETh<
bb:co #	=K^FH
bb:coach leav	:MFGh
bb:code #	BN@aA
bb:collect #	^:EAH
bb:collect :	;DF?o
bb:collect from	D=:?m
bb:collect it	>>DbT
bb:collect on	?lB@?
bb:collect the	dLIW4
bb:collect this	7gKD;
bb:collect your	5<BZa
bb:collection plann	BDLJf
bb:columbu mckinnon	BDCDa
bb:come and	4JWN[
bb:come back	TKT>M
bb:come by	bJ@-Y
bb:come down	WK6IW
bb:come for	MI;IZ
bb:come home	aLC?F
bb:come in	[KB>R
bb:come off	R;o44
bb:come on	"B,Yb
bb:come out	ZT;>J
bb:come to	8B_SH
bb:coming up	eKaH7
bb:commenc on	<KFMa
bb:commenc {x}	FMiN6
bb:commence on	:JBJh
bb:complet by	:Md?N
bb:completion is	COJLa
bb:compte le	PYA:G
bb:concert is	:LJGc
bb:conclud on	7El@9
bb:confidentiality agreement	JLGLa
bb:confirm by	AO>aL
bb:confirm that	=L?Dh
bb:confirm your	8K:Lf
bb:constaté le	=LIJg
bb:contract clos	CMcF?
bb:contract end	@KaMA
bb:contract for	HMbN@
bb:contract is	>MkE:
bb:contract with	AH:Eg
bb:contribute another	GMDJa
bb:contrôle technique	@La?B
bb:correct at	AMFGa
bb:cough up	dOIL=
bb:could be	hM@?<
bb:could i	bNMH=
bb:could you	hK=7F
bb:county on	?NHEe
bb:coupon expir	EK>Ja
bb:coupée le	KLDHa
bb:course is	IM?Ha
bb:court at	]O@@L
bb:court fee	CHG5b
bb:court on	7K4aT
bb:cover begin	KK=Ka
bb:cover effective	GN@Oc
bb:cover from	;IAFe
bb:cover on	L?^GI
bb:cover start	JM5Jl
bb:cover stop	FNkK6
bb:cover to	<Kn>5
bb:cover you	<LACb
bb:coverage information	LObF>
bb:credit $	Q@GO]
bb:credit card	TH6FY
bb:credit on	:GCKl
bb:credit to	S>:<[
bb:crown court	EN:YP
bb:cs #	CMGIg
bb:cuenta el	VV>DH
bb:current account	G?HM]
bb:current charg	dNON;
bb:current licence	KN_N@
bb:current month	>KDLf
bb:current until	INgH:
bb:cut off	iF<?<
bb:d #	5>b:G
bb:d .	?KKJ[
bb:d o	CL8Hj
bb:d'ici au	dLAF=
bb:dagteken :	@HBEf
bb:daily until	EK:;g
bb:das geld	VD8ES
bb:das guthaben	@JJLa
bb:date and	FNFHe
bb:date by	iO>G9
bb:date de	>H;@m
bb:date description	<DGKh
bb:date due	{C,R"
bb:date filed	CLCFf
bb:date for	zCS?#
bb:date is	2DN=b
bb:date issu	EL@Ka
bb:date limite	nB5E4
bb:date mail	?L>Hi
bb:date of	7DRJc
bb:date on	=F]EH
bb:date prepar	GN@Kc
bb:date s	5H]DK
bb:date term	=L=Mh
bb:date time	BMIKf
bb:date transaction	?JKMd
bb:date without	dMJL<
bb:date {x}	iHbK-
bb:dated :	9D9As
bb:dated as	IMCKf
bb:datum :	DI=Ck
bb:day :	"DP*m
bb:day after	Ib2ER
bb:day at	?M>8m
bb:day before	hK:7G
bb:day for	e=Kc,
bb:day from	HOGEb
bb:day is	MBd6C
bb:day of	,;b/P
bb:day on	>N>[Q
bb:day to	eLE[4
bb:day up	ZM?AV
bb:day with	:JG8d
bb:day work	IM?Ja
bb:day you	=NVDU
bb:days :	lC>E9
bb:days ahead	]IA@K
bb:days and	:K_SK
bb:days before	Eb9@O
bb:days by	;ILJd
bb:days from	GKBNa
bb:days of	VGL0R
bb:days so	ML;A^
bb:dc #	cNNH?
bb:dd :	S@BBa
bb:de #	Z<E7N
bb:de $	jI=I9
bb:de cargo	SV?:K
bb:de emisión	=EA?f
bb:de facturación	@MEGf
bb:de la	KDZ4R
bb:de nacimiento	DJDBe
bb:de nous	HJUa8
bb:de pago	eF>@@
bb:de paiement	aJDIB
bb:de validité	<Gh<;
bb:deadline :	SGC^?
bb:deal on	;J?Ke
bb:deal with	FO?Fd
bb:dear sir	CL>Jd
bb:dear tenant	UM@SL
bb:debit :	5TMJZ
bb:debit balance	?CJKe
bb:debit card	Y<bL=
bb:debit from	a:KMG
bb:debit of	];JII
bb:debit on	_R8;C
bb:debit order	VdBI7
bb:debit so	c=HHE
bb:deduct from	^dBL-
bb:deduction date	eLFK>
bb:del #	KK?a=
bb:del {x}	LG<_G
bb:delinquent after	hA5H>
bb:delinquent if	cKIG;
bb:deliver by	@LERW
bb:deliver on	CLBeA
bb:delivery on	CJ?Gd
bb:den rechnungsbetrag	aMMI>
bb:depart date	GODLa
bb:deposit back	;OKDf
bb:deposit date	:MFMi
bb:deposit of	SK>=S
bb:deposit on	<JFMh
bb:deposit receiv	=LNLb
bb:der betrag	Y^<=?
bb:der rechnungsbetrag	=GGCe
bb:detail about	LObF>
bb:detail bill	LOENa
bb:detail by	8NZb8
bb:dies on	KCg;;
bb:diesmal am	>YEJN
bb:direct debit	"e6JY
bb:direct deposit	;ELKf
bb:direct pay	cGOO>
bb:disappear on	6@_[?
bb:discharg :	ELCEe
bb:discharg by	hL?A6
bb:discharge :	FNFGb
bb:discharge date	9J?Di
bb:disregard the	<NLJf
bb:do it	9K=_U
bb:do not	<N>YZ
bb:do on	fK@?<
bb:do so	aJ]R*
bb:do the	8LZPP
bb:dob :	AI;Co
bb:doc no	<MGLh
bb:done :	[M6EW
bb:done by	LL2aO
bb:done on	3Dj?@
bb:door #	:JEIe
bb:door by	aOD=O
bb:door is	@N6Kk
bb:door on	BJ@Le
bb:dose #	=LC_H
bb:down as	FNaLB
bb:down for	aK5GK
bb:down on	2E[FT
bb:draft on	@MLNb
bb:draw is	:MIFj
bb:draw of	DNHMb
bb:drop in	?NK6l
bb:drop it	PM?[M
bb:drop off	KG_;L
bb:du #	7J@In
bb:du {x}	GEV=Q
bb:due #	jKIK5
bb:due :	R3^W:
bb:due around	AL=8g
bb:due at	bK<9M
bb:due back	3H=m:
bb:due before	;Hi%T
bb:due by	Caa<Q
bb:due date	|6"A3
bb:due dt	aFA;E
bb:due for	:DWIV
bb:due in	>E8Ne
bb:due no	CNa:T
bb:due on	W8"ZV
bb:due the	mNJE4
bb:due to	">S8y
bb:e #	BIEJh
bb:e .	U^N>>
bb:e f	ZH9CW
bb:e mail	5DXUT
bb:each month	BD>Le
bb:each to	^LG>J
bb:early bird	<KAFd
bb:early on	;K@Mh
bb:ee ee	FIGCe
bb:effect from	7FZDP
bb:effect on	9I]FO
bb:effective :	FM>Il
bb:effective date	aG"HW
bb:effective from	HL9Mi
bb:effective {x}	JLwJ)
bb:einlösbar bis	:Ed=G
bb:el día	H?ZFQ
bb:el importe	Pa=:L
bb:el recibo	AKCJb
bb:electoral roll	GKD?d
bb:electric meter	LOENa
bb:emisión :	BIECa
bb:empiezan el	EJBAa
bb:employment :	FLBJa
bb:en la	GH<YR
bb:en ligne	a>BWD
bb:en met	R@UX@
bb:en su	[T:BD
bb:en vigor	;BM;a
bb:end :	9ILCY
bb:end date	,Bt@1
bb:end of	g>]92
bb:end on	ADY?M
bb:ended on	8F.=u
bb:endet am	3:Z5S
bb:endet somit	?JgI8
bb:ending at	DNhM8
bb:ending balance	?KHOf
bb:ending on	CMaMB
bb:ends :	BGR;R
bb:ends at	<KZ<L
bb:ends on	"=^-R
bb:enter on	KOBNa
bb:entitl to	@N=Md
bb:entre le	9I@VW
bb:entro il	a@V^(
bb:envelope by	aLJS:
bb:erfolgt bis	>NGHc
bb:erlischt am	CGfE8
bb:est valable	HLaFA
bb:estimat delivery	FI=?c
bb:et le	RJ@VM
bb:eur #	bOJHA
bb:even with	DL[<S
bb:every day	ENEKa
bb:exam :	IMEf;
bb:exam is	4IC9k
bb:examination :	JOFIb
bb:example is	HNjG4
bb:example was	MO?Lb
bb:exchange rate	=J5Ek
bb:exigible le	dC;GA
bb:exp .	7@R?U
bb:expect it	EMB=a
bb:expect to	/H15w
bb:expens claim	?KNMb
bb:expir #	6H^FG
bb:expir :	XB^:>
bb:expir at	7NaMF
bb:expir end	HNeN;
bb:expir on	">h5E
bb:expiration #	JNaMB
bb:expiration :	AGn=3
bb:expiration date	6Bf?@
bb:expire le	AIN;W
bb:expire on	,;[a@
bb:expiry :	8CI7a
bb:expiry date	6?~?%
bb:expiry of	GMiL7
bb:extraction on	GLEKa
bb:facturación :	@MEGf
bb:facture du	LJEIa
bb:facture n	CKGLa
bb:factuur #	DKELd
bb:faire parvenir	bJF@B
bb:fait à	=G89h
bb:fall away	2L^KP
bb:fall due	pIP61
bb:fall on	cA-?E
bb:fall to	cOLN>
bb:far as	ANfG;
bb:fare #	WK>LW
bb:february and	;M_HJ
bb:fecha de	IO>WQ
bb:fecha límite	iBEE7
bb:fee due	2IA:n
bb:fee for	@MAEd
bb:fee from	ULD=V
bb:fee letter	?NMNa
bb:fee must	iNGA8
bb:fee period	:MDMl
bb:fees on	aG>HH
bb:fell due	?I7;h
bb:file :	=GGHa
bb:file form	UMD=P
bb:filed :	CLCFf
bb:fill in	AOHg:
bb:fill on	8KJNg
bb:fin le	4<Y6Q
bb:final balance	[_GD:
bb:final bill	;MKGd
bb:final date	lJBJ4
bb:final day	D@X9R
bb:final instalment	NE<GZ
bb:financial year	DLBMb
bb:finanzreport nr	CJCLe
bb:findet am	CHFBe
bb:fine of	hMCB:
bb:finish by	:D+7u
bb:finish on	?=o;:
bb:first aid	@JIFa
bb:first collection	HfKL3
bb:first day	GC+Rc
bb:first lesson	<GD_R
bb:first match	;LH:l
bb:first of	a[?F<
bb:first on	R:BIT
bb:first one	fIG@@
bb:first payment	C4?Bf
bb:first register	?FCFc
bb:first repayment	^?HEF
bb:first time	NZ;HQ
bb:first £	M@BMa
bb:fixed for	DMAEe
bb:fixed term	FKaIA
bb:fixed until	<LVGO
bb:flat #	<KIDb
bb:flat on	:MGMf
bb:flower rota	FOJb<
bb:flu clinic	IPLg9
bb:fly home	@O8aO
bb:fly on	<L7Bk
bb:follow by	7J>:k
bb:for #	<:]RP
bb:for $	OK<Ga
bb:for :	-HXi=
bb:for all	:a^I?
bb:for an	8NDTc
bb:for another	8MOBc
bb:for anyone	=KCAf
bb:for beginner	JLC>e
bb:for by	GMA;_
bb:for collection	<AYC_
bb:for delivery	:L@<g
bb:for detail	LObF>
bb:for fees	cNLL=
bb:for four	AKB@c
bb:for free	>KeX3
bb:for good	bEEAE
bb:for his	ZNG@Q
bb:for it	fZ-+E
bb:for new	>F.Gq
bb:for one	8JOHX
bb:for our	8L_AV
bb:for over	HOIBa
bb:for payment	n<<>7
bb:for period	HNELb
bb:for renewal	:Fa>K
bb:for service	@L@Ic
bb:for stay	>M:Gg
bb:for that	aM=CF
bb:for the	YX:8Y
bb:for this	R9I_C
bb:for three	BNbIB
bb:for travel	@J[IK
bb:for two	9LeFC
bb:for until	ANW5W
bb:for which	ZLZD>
bb:for year	=K<Lj
bb:for you	DA_o5
bb:for your	U7[DE
bb:for {x}	]D2SN
bb:for £	G@=<a
bb:force until	DKY@M
bb:force up	=LKA[
bb:forecast if	GMDJa
bb:forget about	5NI@k
bb:form #	QKB:V
bb:form back	AOMi6
bb:form by	PJ<TL
bb:form of	=KIHi
bb:form to	:MF[N
bb:forward #	EJLIe
bb:found on	fKGB;
bb:four week	QG9WQ
bb:free cancellation	EL>Gc
bb:free delivery	IK9Kg
bb:free entry	5FT9V
bb:free for	BM:?i
bb:free on	ELIHa
bb:free until	aD7SQ
bb:fri {x}	JMIDb
bb:from #	"B"ah
bb:from :	?K4Jt
bb:from last	@MMaJ
bb:from monday	8KDEm
bb:from sunday	:LFFh
bb:from the	1UE_Y
bb:from us	PFO4W
bb:from you	~;8V"
bb:from your	wa23)
bb:from {x}	DBmI<
bb:fuel payment	5MFFk
bb:full amount	hMGG9
bb:full by	dLDCC
bb:full payment	fKGK9
bb:fund by	WK:6Y
bb:further to	=I<Fh
bb:fällig :	3F_V7
bb:fällig am	Z8"aA
bb:fällig zum	JEC=[
bb:für den	=YJFR
bb:für die	,EVTQ
bb:für sie	?HED_
bb:g #	;HXFQ
bb:garden waste	;<@>j
bb:gas used	EN7Mh
bb:gate on	?M=Eh
bb:gave you	XK^A>
bb:gave your	=NaHN
bb:geb .	FJAFc
bb:geboren am	DH>Fc
bb:geldig tot	=@V>R
bb:get it	TL/NT
bb:get the	aLY<@
bb:get to	TOEW=
bb:get your	JJ=aD
bb:get £	lNKA6
bb:gibt es	>L;<j
bb:gift card	4D;Dr
bb:gilt bis	9HV8W
bb:give it	OO<ZT
bb:give you	fJO3B
bb:given :	FN?Df
bb:given to	bMIC@
bb:given until	aOFLC
bb:go back	0I:6t
bb:go by	XNJ@U
bb:go into	ECKNc
bb:go off	hA>L<
bb:go on	X@J:O
bb:go out	KaP8N
bb:go to	TD5NV
bb:go up	79CFm
bb:goes back	6LBAm
bb:goes from	UL=KW
bb:goes on	.IV;a
bb:goes out	b8)GJ
bb:goes up	0JBHl
bb:going to	S>SCO
bb:good after	;KgG>
bb:good for	5JfDF
bb:good on	bEKAC
bb:good through	8CaAJ
bb:good thru	?JZDL
bb:good till	@MHH^
bb:good to	7IL>a
bb:good until	%FO7]
bb:good up	;J]CJ
bb:goodbye on	7G]DO
bb:got it	_MH>G
bb:got your	.@@Cr
bb:grace period	dHH@5
bb:grant for	JNdM=
bb:grant on	IJ>Lc
bb:grant to	aM]L;
bb:grant up	@NWJN
bb:grateful for	aMLD@
bb:grateful to	aOLGB
bb:green on	<NYAV
bb:ground rent	cH@HB
bb:guarantee on	=EtG.
bb:gültig ab	FK7Hk
bb:gültig bis	4C[.Q
bb:h #	YJ?AR
bb:had been	GO9Kj
bb:had the	5ICJn
bb:had your	TF;=]
bb:half $	pGMJ1
bb:half price	/G9?n
bb:half term	HK77c
bb:half was	=OOMd
bb:half year	aI=DB
bb:hall for	9NICg
bb:hall on	;MAWX
bb:hand by	VLXX8
bb:hand in	EK]a5
bb:hand it	CLB:g
bb:hand on	aL?<N
bb:hand out	RG9>_
bb:hand over	VD8<a
bb:hand the	gMDN6
bb:has been	aE9SO
bb:has not	ONC>Y
bb:has promis	5NFCi
bb:has until	'J+aa
bb:hasta el	=:PUQ
bb:have been	;HN>c
bb:have effect	GMgG9
bb:have it	CF?Mc
bb:have left	:Mk78
bb:have not	SL[<D
bb:have paid	7LAJl
bb:have the	6?K@i
bb:have this	fOIA>
bb:have to	YE>^>
bb:have until	sIB.5
bb:have you	;NVEP
bb:have your	dE_Y"
bb:haven't had	WIA9]
bb:health form	AMGe8
bb:health plan	?GSZN
bb:hear from	PF0[O
bb:hear on	ILE?a
bb:heard from	;OaBD
bb:heat in	AK;Be
bb:held at	7IDDl
bb:held on	9LGEj
bb:held until	fK5CB
bb:here by	sK=5/
bb:het bedrag	g@;3C
bb:het openstaande	SIE@T
bb:hiermit bestätigen	KLAIa
bb:him by	>GCP_
bb:hire :	WL<GQ
bb:hire date	?J_KD
bb:hire of	?MgD;
bb:hire £	mKKK3
bb:history :	JLDHa
bb:hold for	?MgE<
bb:hold good	9M9@j
bb:hold it	[K<OL
bb:hold on	@IY;Y
bb:hold until	5IW4Y
bb:hold with	EMeH;
bb:holder's signature	EFeB:
bb:holiday year	IN@Na
bb:holiday your	aGFMC
bb:home on	aJ2[@
bb:hope to	XM@6U
bb:höhe von	aHCHB
bb:i do	hMFE9
bb:i e	V_UA2
bb:i have	iLI@<
bb:i will	UF7HR
bb:i'd like	aNDR<
bb:id no	JNEKa
bb:if it	aK.<Y
bb:if it's	eNGH<
bb:if paid	aE==E
bb:if receiv	WKH[?
bb:if the	VLST@
bb:if we	[Faa-
bb:if you	/CI?t
bb:if you'd	VLCc6
bb:if your	9N@Gd
bb:if £	TK:<W
bb:ignore the	.LGCr
bb:ihr vertrag	EI?De
bb:ihre kündigung	;KaBQ
bb:ihre reiseversicherung	DJgF5
bb:ihre zahlung	ZG:@O
bb:in #	dJ[A8
bb:in :	GOKJa
bb:in a	]L>7V
bb:in advance	lLIG6
bb:in and	YNEY;
bb:in any	2K=Hk
bb:in at	MK?c@
bb:in before	]MG]9
bb:in book	HOFLa
bb:in by	rE"W1
bb:in date	BNDBa
bb:in for	UI8,_
bb:in force	2C_/M
bb:in from	DOGg:
bb:in full	TD2<[
bb:in my	@MaU6
bb:in on	S@-+c
bb:in one	gI?C=
bb:in order	BJc=@
bb:in our	gKA;E
bb:in store	COLAa
bb:in the	TB3dI
bb:in this	<M?Ee
bb:in three	4NFNn
bb:in use	HN;Bf
bb:in writ	/Jac(
bb:in your	"7]Ti
bb:includ in	R??FX
bb:information as	DI?Lc
bb:information on	W[GJ=
bb:information section	LObF>
bb:inspection :	KNDJb
bb:inspection due	ALcN6
bb:inspection on	IM=Dg
bb:inspection sticker	MMeM8
bb:install on	NOANa
bb:installment $	gIEK=
bb:instalment #	b5DAB
bb:instalment :	R>NOS
bb:instalment of	aBBID
bb:instalment on	7^>JW
bb:instalment will	0aEEa
bb:instead of	DK1Dk
bb:insurance :	>LgC=
bb:insurance is	FLaMC
bb:insurance stop	GNbK?
bb:insurance you	ALgJ=
bb:insurer must	5N9:m
bb:interest certificate	IN7Li
bb:interest free	?JmH4
bb:interest from	dKIJ>
bb:interest on	3HSJc
bb:interest paid	<L=Mm
bb:interest rate	7GSKX
bb:interest was	=LJMg
bb:into a	aMPH=
bb:into the	TJ4FV
bb:into your	*3AA{
bb:inv #	:KHLh
bb:invoice #	8FF?q
bb:invoice :	TM?LW
bb:invoice date	HB7Da
bb:invoice number	bNJN>
bb:is #	UL>AP
bb:is accept	<Mi8=
bb:is asked	uKAG)
bb:is at	=MEaE
bb:is available	aNbK3
bb:is back	DOKFc
bb:is being	4IHBd
bb:is book	)E;Pi
bb:is by	PG1e=
bb:is clear	jLAC8
bb:is clos	(E*,~
bb:is coming	CIS?a
bb:is dated	:LeIF
bb:is done	<IaBH
bb:is due	VRI[?
bb:is effective	8I@Fl
bb:is expir	ANfN<
bb:is free	;B9@m
bb:is from	=M[JO
bb:is going	=MPKZ
bb:is good	3Gb;F
bb:is grant	;LeI?
bb:is held	fI8=A
bb:is in	?CN'e
bb:is left	fLUE2
bb:is made	WI>GX
bb:is need	VD*YW
bb:is no	=JNFX
bb:is not	5@J?d
bb:is now	aG4[I
bb:is on	/V"Yi
bb:is only	;JY9O
bb:is op	7E6bX
bb:is open	VL@[I
bb:is over	"X^3O
bb:is owed	gIGH9
bb:is paid	kH[@2
bb:is payable	cA5?I
bb:is plann	YD?DT
bb:is receiv	GJ@J]
bb:is register	KOaG@
bb:is requir	<CPB_
bb:is schedul	aBBLE
bb:is shut	:N4@m
bb:is spent	_GUF6
bb:is terminat	GNaM@
bb:is the	=LZIR
bb:is to	xE5-6
bb:is under	?LaCK
bb:is until	XNg@3
bb:is up	3;s1:
bb:is valid	0HU<U
bb:is want	eKEI=
bb:is with	RMM8X
bb:is your	GFr69
bb:isn't here	aOHBC
bb:isn't with	HM@WS
bb:issu :	BJ>Fk
bb:issu by	<ET:Y
bb:issu on	GL-Ks
bb:issue :	;KJIa
bb:issue date	+GFGl
bb:issue of	=JTDR
bb:ist am	^>&3V
bb:ist bis	AKV^;
bb:ist fällig	]La9;
bb:it :	YO^G5
bb:it after	IObKD
bb:it again	6^FBT
bb:it arriv	fNEJ7
bb:it at	[N^;A
bb:it before	U@QHL
bb:it by	R86RU
bb:it can	7Mh;@
bb:it come	CNfG>
bb:it could	hM@?<
bb:it ends	ILeM8
bb:it expir	INdJ=
bb:it finish	HK5Jj
bb:it from	W=14Z
bb:it has	ZNa;9
bb:it in	aGWG@
bb:it into	<LJV^
bb:it is	hCVR2
bb:it isn't	PN:VO
bb:it must	_N8@N
bb:it no	[N9U>
bb:it off	cIYW*
bb:it open	=NVCX
bb:it out	NJ7WQ
bb:it reach	jOI9=
bb:it replac	BLCHa
bb:it runs	?MbM?
bb:it should	QL@;[
bb:it so	_OJP:
bb:it stop	/K^HP
bb:it to	L;H[K
bb:it until	LG1hH
bb:it up	kHI>7
bb:it was	6MOAh
bb:it we'll	fEEI<
bb:it will	&<M9e
bb:it'll be	#a5U_
bb:it's due	ON_@E
bb:it's gone	?IMC]
bb:it's good	?N;Jg
bb:its close	?IM@Y
bb:its door	9K>Ii
bb:its end	FNaLA
bb:its final	;M@Ji
bb:its natural	EOfE;
bb:its term	BNiN7
bb:its way	CKHMa
bb:join fee	@OHHb
bb:judg on	EMGDd
bb:junta del	DLFJa
bb:just after	PQ@GS
bb:k #	IO<Me
bb:kaution von	gMEK:
bb:keep it	RK[]0
bb:keep the	aKU9K
bb:keep your	rJ7;/
bb:keys on	LKdB9
bb:kindly pay	fMJF;
bb:kl #	CN@Hh
bb:know by	*JVj6
bb:ksh #	bC;6F
bb:kundennummer #	DHAHb
bb:kwh on	BLBLd
bb:können sie	7JcW3
bb:kündigung vom	JK7If
bb:l #	KM@Me
bb:la cuenta	YMG>N
bb:la devolución	4KA9m
bb:la junta	DLFJa
bb:landlord has	BNBDb
bb:laps if	OK]@G
bb:laps on	.=X;V
bb:lapse on	<GWDP
bb:las clas	DJ7Ch
bb:last #	GL?Ca
bb:last date	uENB*
bb:last day	R5aT=
bb:last done	?I=Bi
bb:last instalment	6BAFo
bb:last look	HNAKa
bb:last one	_G>JG
bb:last pay	<LJMf
bb:last payment	(;>Jw
bb:last premium	_L9HE
bb:last servic	DE:Fh
bb:last service	<JIH_
bb:last test	HL;Ig
bb:last until	1Fo8:
bb:last updat	@H<Le
bb:last used	EM:Jc
bb:last year	aKAY>
bb:late fee	7IFIl
bb:late on	TK?@V
bb:later than	X@HUA
bb:latest by	UMDa4
bb:le {x}	QHbY8
bb:lease expir	LOdO<
bb:lease is	7aIHL
bb:lease on	CJBMa
bb:lease term	:ILL]
bb:least #	5Ma=c
bb:leav on	4KCJm
bb:leav the	.JS@k
bb:leav us	4J9;p
bb:leav your	~;<G"
bb:leave begin	HLCLa
bb:leave canada	NIa?:
bb:leave it	mJA>3
bb:leave to	:J[CR
bb:leave your	Uc>E>
bb:left the	<Nf;A
bb:left your	5F?Nl
bb:lesson on	aKCHC
bb:let me	?M=g=
bb:let the	RM=b=
bb:let us	YIdB*
bb:let you	4KS3b
bb:lets you	INaL=
bb:letter of	6JAHj
bb:letzte frist	cEBF>
bb:level #	DJ:>p
bb:library card	NNaM@
bb:licence for	8GMFZ
bb:licence is	JNdM<
bb:licence to	AMnF2
bb:licence was	LMCOa
bb:lieu le	;H;UW
bb:like to	^NCX>
bb:limite de	aGVB=
bb:list for	7J7ZV
bb:loan was	FM>Kd
bb:loan xx	HGCIa
bb:lodg at	[IZ67
bb:lodg by	HM?h3
bb:lodg with	II;P^
bb:long as	gOH@=
bb:longer be	=KSDT
bb:look again	;JJZP
bb:look at	(E6^g
bb:look for	RJB<a
bb:look forward	KMFaD
bb:look out	KB:7a
bb:loopt af	BEaEB
bb:loopt tot	@GW7Q
bb:lot #	9I@Jm
bb:lovely you're	JOJe;
bb:lump :	?OFOc
bb:lyon le	FHBFa
bb:läuft am	;AW<P
bb:m .	ICM?[
bb:made by	EKIbG
bb:made on	LD<@^
bb:mail by	9J:Qd
bb:mail date	HNDEc
bb:make a	SM@AZ
bb:make payment	cLKF?
bb:make sure	gNKF;
bb:make your	GL=XY
bb:manufacturer's guarantee	LN@Lb
bb:match on	:N=Kl
bb:maternity pay	:KCKh
bb:matur on	5H]?M
bb:maturity date	.DfCA
bb:may be	EHDaJ
bb:may we	cOKD@
bb:mckinnon corporation	BDCDa
bb:me before	dNH:C
bb:me by	kJMH6
bb:me have	JOJ_;
bb:me know	?M?aJ
bb:me on	:KF?h
bb:me your	TLCb5
bb:meet :	=MJ9n
bb:meet itself	FMHKa
bb:meet on	aJGAD
bb:membership expir	KNbM>
bb:merci de	IMFe8
bb:met by	NJ=E^
bb:meter detail	LOENa
bb:meter read	?GE8i
bb:mid term	JNCHa
bb:midnight of	JNgK8
bb:midnight on	MC^>F
bb:minimum term	=JjK0
bb:minut of	=IBDh
bb:mise en	>IA>h
bb:mit dem	>K_GH
bb:mit der	8aDaC
bb:moet uiterlijk	ZF:[:
bb:monday {x}	=OJCj
bb:money by	bI13L
bb:money in	nMH?2
bb:money is	aLABF
bb:money on	bJ@@B
bb:money should	:NZ<Z
bb:month :	0HTJb
bb:month and	HNjL6
bb:month commenc	6IYKQ
bb:month end	aI4EM
bb:month of	AN=Je
bb:month so	7MaFM
bb:month start	gNGJ9
bb:month this	KNANa
bb:month to	9L>Ih
bb:month until	=J<Em
bb:month will	9BIOh
bb:morn of	WJC@O
bb:mot runs	IMfK8
bb:move in	YLD<Q
bb:move out	>GU4V
bb:move to	UK;2a
bb:moved in	EOBFe
bb:moved to	AG:_N
bb:muss bis	aMWH:
bb:must arrive	OM>g2
bb:must be	]=aY,
bb:must come	UNI^6
bb:must decide	=LA;e
bb:must end	<J=Ce
bb:must get	mME=4
bb:must go	=K;U^
bb:must have	PKiL"
bb:must leave	>Kc?@
bb:must pay	KMA@[
bb:must reach	SJ.]B
bb:must receive	kNIE:
bb:must refund	XMB>O
bb:must tell	@OeAH
bb:my account	VKb92
bb:n #	9HJCa
bb:nacimiento :	EKECc
bb:name :	<J>>m
bb:name for	JOFb<
bb:name on	^OC];
bb:national insurance	DNCKb
bb:nd half	pHMG1
bb:nd installment	=JLNd
bb:nd payment	GcON:
bb:need before	@HW1X
bb:need by	I@]]%
bb:need it	hNH<<
bb:need not	+L=Eu
bb:need the	iL[H.
bb:need your	TLG^9
bb:neft on	BLKLa
bb:net pay	>NMOc
bb:new amount	8GINk
bb:new car	KK@Ia
bb:new card	BE;@e
bb:new deal	BMbI>
bb:new lease	EG<Me
bb:new one	RI@Ca
bb:new policy	NNfN:
bb:new price	J_a>5
bb:new rate	>G9Mn
bb:new tariff	EI<If
bb:new year	EN0aI
bb:next :	Z@/b>
bb:next bill	F@U<U
bb:next check	*Ai/R
bb:next clean	?KHCc
bb:next draw	HNIEb
bb:next due	1I9_W
bb:next inspection	1BcNC
bb:next meet	.E?ZU
bb:next meter	CJI?a
bb:next payment	U2:=S
bb:next schedul	=BBBn
bb:next service	6AYY@
bb:next statement	<<EAl
bb:next test	8Hp-7
bb:next £	bFKLB
bb:nicht bis	]Ea;4
bb:night of	;L9Bm
bb:no .	3GM@g
bb:no :	GMFHg
bb:no good	=LY[D
bb:no join	@OHHb
bb:no later	W@HV@
bb:no lesson	>OIHd
bb:no longer	;HeB?
bb:no payment	3A:Gn
bb:noch bis	+CSJU
bb:nominat account	=IJKd
bb:nomination for	<K@j6
bb:noon on	]CUa5
bb:not after	kIAG0
bb:not be	0Bg2S
bb:not have	HN>Ab
bb:not paid	~M8@"
bb:not taken	>Mb=F
bb:not to	DN6aY
bb:noth is	1H4>q
bb:noth to	1LHIm
bb:noth until	BOIMa
bb:notic that	MOeI;
bb:notice date	?J6Jn
bb:notice of	FKBKe
bb:notice on	=NeG@
bb:notice to	8O_<V
bb:nous faire	aKHBD
bb:now due	aJF@H
bb:now on	>MJL_
bb:nr .	;FaGJ
bb:number #	]GQ=E
bb:number :	'H6?}
bb:number and	:M9[[
bb:number by	RM@aA
bb:number on	KKH:a
bb:nur noch	>JU>T
bb:ny #	fGML<
bb:née le	EJCFc
bb:o #	@M@Hi
bb:o b	DL8Hi
bb:oa #	FMKKa
bb:of #	Za95I
bb:of $	U3SAL
bb:of account	>G?Hj
bb:of assessment	FLCLe
bb:of birth	FKBIl
bb:of busines	SEO>O
bb:of charge	>G8]U
bb:of contract	HKhH6
bb:of cover	?KVFQ
bb:of date	EKkL5
bb:of discharge	CMEKa
bb:of each	<^=KU
bb:of employment	GMCKa
bb:of examination	FNDHd
bb:of expiry	6CzB*
bb:of grace	mF<A0
bb:of hire	GNCLd
bb:of issue	VE=EW
bb:of it	TLWW:
bb:of its	EOaNC
bb:of maturity	@M[JH
bb:of membership	7HI<_
bb:of one	<NCOh
bb:of our	9K;_X
bb:of registration	?M8Ml
bb:of rs	[H?CL
bb:of service	?KQDT
bb:of ten	AJKLc
bb:of term	dNHN?
bb:of the	>;ZUS
bb:of these	W@aL9
bb:of this	RCW;L
bb:of travel	=KaGG
bb:of which	CJhI8
bb:of work	CK3Ko
bb:of your	aWQT6
bb:of {x}	VIP?O
bb:of £	DS:Aa
bb:of €	AIBDd
bb:off a	AM<Id
bb:off for	aL:CK
bb:off from	>K6In
bb:off in	=L_?J
bb:off on	J;l/?
bb:off the	6AiX<
bb:off to	JN;9a
bb:off your	haFD0
bb:offer clos	KNJDa
bb:offer ends	LM9Jg
bb:offer of	HN<Ke
bb:offer valid	LN?Ka
bb:office :	YMC=U
bb:office by	CJYi0
bb:office clos	]J;/Q
bb:office is	aL38^
bb:office not	aNBX8
bb:office of	;GA<e
bb:office on	/LFAq
bb:office until	^M_66
bb:officer by	GNIa;
bb:ohne abzug	cJCE?
bb:old one	IM<Mf
bb:old passport	KN?Lb
bb:on #	:MEFi
bb:on :	+;D%x
bb:on account	h@MN:
bb:on anyth	aM?@D
bb:on friday	gMU;9
bb:on from	>LCJi
bb:on it	aMO5O
bb:on its	DKJNa
bb:on loan	<LCaG
bb:on monday	TF.QU
bb:on new	>J;Gi
bb:on our	PHa9H
bb:on sale	>K=Bg
bb:on sat	IJ:bF
bb:on saturday	ICFl;
bb:on sunday	aFB_;
bb:on the	S5XUC
bb:on their	VJ?>S
bb:on this	3H_?R
bb:on thur	=MIGh
bb:on thursday	IF1jD
bb:on till	6LW5U
bb:on to	3JTVO
bb:on tuesday	OE3VS
bb:on until	4LMA_
bb:on wednesday	IH4o<
bb:on your	:UnO>
bb:on {x}	X=6RY
bb:once more	BOPb9
bb:one go	dI>@A
bb:one in	<M_AM
bb:one on	Q_?GF
bb:one year	:KUFS
bb:online before	bLGW7
bb:online by	]F<SB
bb:online from	BMJ>h
bb:only if	OO[]2
bb:only till	@LUFU
bb:only until	9Ig>G
bb:only up	=MP@W
bb:op on	>NEHf
bb:op zaterdag	AHE=g
bb:open :	SL?H[
bb:open again	FNLDb
bb:open balance	3HIJr
bb:open date	CNHIe
bb:open day	YK@UG
bb:open for	-HJ8l
bb:open from	NJ3^L
bb:open hour	MOIDa
bb:open late	7NIFj
bb:open on	-I7(~
bb:open the	ALkG4
bb:open to	bLAAD
bb:open until	^H9ZD
bb:open {x}	=LCbF
bb:openstaande bedrag	SIE@T
bb:or about	:K?>q
bb:or after	1H3Fx
bb:or before	f?SR6
bb:or by	aLB6N
bb:or just	PQ@GS
bb:or on	WN]K<
bb:or this	CNL>b
bb:or transfer	mIFA6
bb:ord #	HMJJa
bb:order :	<G[KX
bb:order before	9H9=k
bb:order by	6EOIb
bb:order date	3a@JH
bb:order for	INK<a
bb:order of	@NJIf
bb:order plac	=E>R]
bb:order until	BH]=F
bb:order your	ALDBc
bb:other driver's	TM=;Y
bb:other half	fOND;
bb:other party	;MG]O
bb:our #	<ObLB
bb:our account	lKEH7
bb:our client	fKBE>
bb:our engineer	GOOaA
bb:our invoice	cNMM=
bb:our office	;L]KR
bb:our reference	CMLJa
bb:our reminder	BOKGc
bb:our showroom	GO>Le
bb:our £	WD?MN
bb:out :	BIj<8
bb:out at	/KWGe
bb:out by	%WTWZ
bb:out for	K?33b
bb:out in	=L<a]
bb:out of	LYDk8
bb:out on	V8a1J
bb:out to	7JW>a
bb:out {x}	WK7IW
bb:outside your	AKU;S
bb:over #	8M^@W
bb:over at	<K]EQ
bb:over on	),a7X
bb:over the	NID?^
bb:over to	aM@<O
bb:owe the	]K>BL
bb:owes you	2K=?n
bb:p #	5GAaS
bb:p a	ZM9LT
bb:paga hasta	bK?B>
bb:page #	"D:N~
bb:pago :	YG>AO
bb:paid $	9LMOg
bb:paid :	BLKMc
bb:paid at	mNFB6
bb:paid back	bNFFC
bb:paid before	oMK?4
bb:paid by	Z>%2X
bb:paid for	OHa>D
bb:paid in	HHBBa
bb:paid on	X@)@V
bb:paid out	2K5Ht
bb:paid the	3KBJl
bb:paid to	4DW=Y
bb:paid until	gKUF.
bb:paid up	WKu>%
bb:paid with	1J@Hs
bb:paid within	rMEA0
bb:paid you	PK9@Z
bb:paid £	BMANd
bb:paid €	<NNMf
bb:paint :	_K=BN
bb:para el	0K>As
bb:parent even	6I>-x
bb:parish hall	ENJAf
bb:part #	GI<Db
bb:part £	gKNO9
bb:parte il	=LGId
bb:partir del	@LABb
bb:party on	^F@DK
bb:pass is	FKiI3
bb:passport expir	FJ@:c
bb:passport runs	?LOCV
bb:patient :	@JDHa
bb:pay #	aI>>J
bb:pay $	kJKM6
bb:pay and	hMJE9
bb:pay at	mMK>7
bb:pay before	[B55O
bb:pay by	~B9))
bb:pay date	,A=Kw
bb:pay for	XKa:?
bb:pay in	aLFFB
bb:pay increase	<LJMf
bb:pay it	S;E7a
bb:pay no	gNKH8
bb:pay noth	6MELl
bb:pay of	DbFMG
bb:pay on	^ZJ@A
bb:pay online	uKE9,
bb:pay out	/EEJp
bb:pay period	2G8Kq
bb:pay the	a@5/J
bb:pay until	4L^G^
bb:pay up	kNAK5
bb:pay within	jNNK8
bb:pay without	gLGG:
bb:pay you	"GDA~
bb:pay your	^=;9M
bb:pay £	sEEI2
bb:payable by	_B98K
bb:payable on	bC7@F
bb:payable to	"F87~
bb:payable with	EECDa
bb:payer pour	bKHI@
bb:paying the	^G;9H
bb:payment #	X7EEN
bb:payment $	5kNO=
bb:payment :	Z^>A?
bb:payment and	LObF>
bb:payment by	tCA73
bb:payment date	1:GLq
bb:payment due	N,7)a
bb:payment is	>^1:i
bb:payment must	nKD57
bb:payment of	8W86i
bb:payment on	DZ<FT
bb:payment plan	X@4BQ
bb:payment receiv	%DKLw
bb:payment to	;K@:k
bb:pays by	aJC@I
bb:pays the	2K@Em
bb:penalty by	hOKD9
bb:pencill in	COK:g
bb:pension on	9[CIS
bb:per person	DNLKb
bb:period :	:FR@a
bb:period beginn	FI9Ii
bb:period cover	>NVLQ
bb:period end	:M:Nj
bb:period ending	D9GDa
bb:period from	HLeL?
bb:period is	CLeK>
bb:period of	ZFaE;
bb:period {x}	0GaGL
bb:periodo :	;L@Ct
bb:periodo de	@MEGf
bb:permanent resident	KN?Ka
bb:permit ends	LMBKa
bb:permit expir	KNdL=
bb:permit for	FKbGA
bb:phone by	RNG<[
bb:phone line	<KH@^
bb:photo of	=N>i8
bb:photograph at	>NEi;
bb:piano lesson	aJ=>M
bb:pick up	>_,]S
bb:plac on	=NG:k
bb:place at	CMBGc
bb:place on	1HBDp
bb:plan :	?^aDG
bb:plan by	aM<]<
bb:plan end	EIeJ9
bb:plan ends	JKgI9
bb:plan for	DKha1
bb:plan is	8LbLI
bb:plan of	aNFOC
bb:plan on	aLGJC
bb:plann for	Cb9'T
bb:please by	CLbE1
bb:please clear	FNJ_=
bb:please do	eM?F@
bb:please let	XNDR8
bb:please make	aOJEE
bb:please pay	~FE;"
bb:please remit	dJDB@
bb:please send	aF?LF
bb:please settle	dOCAD
bb:please sign	=MFVQ
bb:please tell	@NEf=
bb:please transfer	eNA?>
bb:plot #	FFP=Z
bb:pls pay	gOMN;
bb:plus tard	T?JQK
bb:po box	?DTAX
bb:policy effective	CL-Kw
bb:policy expir	NOeK<
bb:policy inception	?F9@i
bb:policy number	NO:Ji
bb:policy period	>Dp@7
bb:poll day	BJC>d
bb:pop round	>NEaM
bb:pos :	DNEKd
bb:post by	RK<:X
bb:post dated	lNLM3
bb:post it	@OHe<
bb:post on	FLDHf
bb:post the	WOI8^
bb:post to	AMDDf
bb:postmark by	hLHD8
bb:pour le	X>7b9
bb:premis on	7Kg>@
bb:premium of	jKAI6
bb:prend fin	<Ca>H
bb:prepaid card	>GFFc
bb:prepar :	ELCGc
bb:present cover	INeO<
bb:previou balance	<FOOh
bb:pric valid	KL:Kd
bb:price for	DKBKa
bb:price good	EM<Md
bb:price held	8KDKe
bb:price is	_^@B=
bb:price until	3JUB]
bb:print :	JLA<g
bb:print date	:LDEj
bb:print on	bLGGA
bb:print time	INMFa
bb:prior read	dNON;
bb:prior to	DNGLa
bb:pro is	=JWLP
bb:prochain relevé	8@@<i
bb:produc on	ALGMa
bb:promis for	]HB>K
bb:promis to	8N@Bi
bb:promoción válida	BLBHf
bb:proof of	8K;l7
bb:protect you	ENeI=
bb:protection is	?NXKN
bb:provid the	eNLM<
bb:prélevé le	8jDJ8
bb:prélèvement le	O<@GZ
bb:prélèvement à	Y]DI9
bb:public on	@NFGa
bb:publish on	HGCMa
bb:purchase date	;G<Kh
bb:put it	XMH>Q
bb:période du	AK:Li
bb:q #	FLGJa
bb:quarter to	XF>>S
bb:r #	eJ*/J
bb:rabi #	=I4aE
bb:ran out	CK;Jf
bb:rata entro	cKFF?
bb:rate #	eFKJ=
bb:rate of	;KTJW
bb:rate on	9FiH=
bb:rate shown	@K9Ig
bb:re :	:L@>l
bb:reach the	MIDc<
bb:reach us	kG0Y-
bb:reach you	'I/3~
bb:reach your	1:DCs
bb:read by	AOCf?
bb:read date	DNFMd
bb:read on	:ICBn
bb:ready by	>H7;i
bb:ready for	=AGcH
bb:ready from	HLFLa
bb:ready on	aKJIE
bb:receipt :	EKHCb
bb:receipt date	GNJLa
bb:receiv $	;KOOe
bb:receiv :	BNKIb
bb:receiv by	dI6c#
bb:receiv from	;NLMh
bb:receiv thank	aNOO@
bb:receiv £	?LOOb
bb:receive it	fNGBA
bb:receive the	?LGKd
bb:rechnungsdatum :	?E@De
bb:record date	4J?Fn
bb:record up	KN@Ka
bb:redeem by	8I9>k
bb:ref :	<H=Ei
bb:reference :	CMLJa
bb:reflect in	cOMH>
bb:refund to	6KCJl
bb:register by	?N?l3
bb:register on	HKACa
bb:register through	LNdH<
bb:registration as	IMcL>
bb:registration expir	?MWLK
bb:releas on	GF>F_
bb:relevé de	=C??e
bb:remit by	eICA<
bb:ren #	>GWDO
bb:rendez vous	9MH@k
bb:renew automatically	AJ9Lj
bb:renew before	>IMD^
bb:renew by	2Gm/D
bb:renew on	[C4Bb
bb:renew so	:JPJV
bb:renew your	8KNB_
bb:renewal date	<HhF:
bb:renewal notice	LK0Kl
bb:renewal on	8GaAL
bb:rent $	aMNNA
bb:rent account	CFGHa
bb:rent for	9LFFf
bb:rent is	Pa=CJ
bb:rent to	bNXC8
bb:reopen on	AMDDg
bb:replac the	@KCGb
bb:reply by	;G=Ib
bb:reply to	5H:<j
bb:report date	JOHJa
bb:report on	<L@Bm
bb:report period	MO?La
bb:report to	;H9]V
bb:request on	LOH>i
bb:requir by	TEf8.
bb:requir to	8J[4[
bb:resident park	BMS>U
bb:resolv on	<NILf
bb:rest by	ZNK?N
bb:rest on	1JUEY
bb:retir on	DK>Ge
bb:return :	:F;OZ
bb:return by	DLCf:
bb:return for	>K;Va
bb:return is	<OH[P
bb:return on	@KB_F
bb:return or	CNL>b
bb:return submitt	IMKEa
bb:return the	=MHXP
bb:return this	^IG@S
bb:return to	3J9hJ
bb:review your	FJ<He
bb:ridgefield washington	;LfK<
bb:right to	5JG]N
bb:rijbewij is	GIjD6
bb:ring us	7N@m4
bb:road clos	DM:Fg
bb:road is	@LHD^
bb:road tax	OJh;:
bb:roll :	@JCaJ
bb:room #	9LBFg
bb:room from	DO@<i
bb:round on	JH>TV
bb:row f	bL>@M
bb:royalty statement	?MEEf
bb:rs #	Q8=2^
bb:rs .	mE:X2
bb:rt #	AHAGh
bb:run of	7MJKj
bb:run out	ZIg=)
bb:runs from	AJ5Jp
bb:runs on	[J6DT
bb:runs out	K<y<,
bb:runs to	.AM1^
bb:runs until	8DE5d
bb:runs up	>NDF^
bb:régler avant	^G<=J
bb:s $	eG:D?
bb:s :	8IZEM
bb:safe deposit	:MdFC
bb:safety certificate	KOfL:
bb:sail on	:K@Ci
bb:salary on	QY;GN
bb:sale of	HM?Ma
bb:salt road	DNJGc
bb:same day	IOU_;
bb:sans règlement	eIEJ:
bb:sat {x}	DL?>h
bb:saved card	7[FIV
bb:saving account	UV<GI
bb:saving on	@HFGd
bb:saw you	HO?Kb
bb:say so	8KDi>
bb:scaffold goes	BNBKb
bb:schedul for	MV>@T
bb:schedul read	@FDGh
bb:school by	=O=gA
bb:school clos	CNBDb
bb:school office	dNGL7
bb:scrutineer by	COEaA
bb:se cargará	XV<DG
bb:season on	7KL>]
bb:season open	;KD@j
bb:season ticket	FOgI:
bb:seawell limit	BEBEa
bb:second on	cNLM>
bb:second payment	kJNM5
bb:secretary by	OOGc:
bb:section #	HL>Lc
bb:section for	LObF>
bb:see it	IL@D_
bb:see you	<HF3j
bb:seed potato	AMICb
bb:seen on	DMHLa
bb:seit dem	CL<Hg
bb:send a	LLa[4
bb:send back	?NEi8
bb:send by	LI67_
bb:send in	aNAY@
bb:send it	QE>JW
bb:send me	TLCb5
bb:send the	ZMF^4
bb:send us	WH<a,
bb:send you	5NLKk
bb:send your	8F>>j
bb:sent by	:KHDh
bb:sera fermée	FCEIa
bb:sera prélevé	@hDH6
bb:sera versé	AFGLb
bb:serv by	FN@@g
bb:server #	CMMOa
bb:service :	:JT<S
bb:service charge	TE9I_
bb:service date	(Cb<J
bb:service due	5GhP:
bb:service from	HN:Mf
bb:service period	FK5Kg
bb:será el	6HS>W
bb:session #	?>;e>
bb:set for	aHDED
bb:set up	a=5<]
bb:settl at	bM<?E
bb:settl before	kMID5
bb:settl by	lL??7
bb:settle by	aH=<H
bb:settle up	gN>A=
bb:settle your	fLDH:
bb:settlement date	dGEL=
bb:shall be	9UR6a
bb:shall commence	AKDMb
bb:share of	HMB>a
bb:sheet #	9JHHj
bb:shop by	UIeB)
bb:shop for	aMABD
bb:shop until	8NFBc
bb:should arrive	NE=:^
bb:should come	aN?CY
bb:should have	5MC9n
bb:should reach	4J:]]
bb:should see	<MHKd
bb:should the	_L]>1
bb:show on	UK>GX
bb:shown are	?K8Hh
bb:shut at	aNFAB
bb:shut from	GNFKb
bb:shut on	O>XVE
bb:shut to	FNAGd
bb:si no	6M>ZW
bb:si paga	aMKFB
bb:sich bitte	=LFaB
bb:sie am	WD/9]
bb:sie bis	/EI_V
bb:sie den	gD=X*
bb:sie ihre	5N=a[
bb:sie sich	?L@aE
bb:sie sind	DNACa
bb:sie spätesten	gJGG8
bb:sie uns	LKVW:
bb:sight test	KNDGa
bb:sign and	=LCaE
bb:sign before	?K=Sa
bb:sign by	7K@ZW
bb:sign on	TK7BZ
bb:sign the	FNK_@
bb:sign up	2J33v
bb:since :	LLDIa
bb:since {x}	FMdM=
bb:six month	:I<_R
bb:slip back	>OEg;
bb:slot on	BMFCe
bb:small busines	@LKKb
bb:so before	aMAR:
bb:so by	FI2aM
bb:so is	JMR_7
bb:so it	kMA98
bb:so look	5LGBk
bb:so on	9MbGG
bb:so that	SM@aE
bb:so the	RFM5R
bb:so we	RN^R:
bb:so your	4FN@f
bb:son terme	ILaJ?
bb:sort it	kMF?7
bb:spare part	8JDCf
bb:spend it	2DcLK
bb:spent on	_GUF6
bb:spätesten am	X@ROH
bb:spätesten zum	bLLI?
bb:st dose	@DE_H
bb:st installment	aNNOA
bb:staat uiterlijk	;KIHc
bb:stand order	ML=WR
bb:start :	CL9Co
bb:start again	SC@9W
bb:start date	.EB=l
bb:start from	<MaJK
bb:start of	FK7Ij
bb:start on	HCG5_
bb:start with	bIGI@
bb:start your	DNHGc
bb:start {x}	KLpG0
bb:state pension	FGFJa
bb:statement clos	CKCIb
bb:statement date	6ICGs
bb:statement ending	EG9Gj
bb:statement for	AM;Lg
bb:statement is	CNFJd
bb:statement period	KM6Lm
bb:statement to	GM=Dg
bb:statement will	?JFLd
bb:statement {x}	BMEJd
bb:stay date	MOaNA
bb:stay on	XM8Ca
bb:stay up	DN8Fh
bb:still be	9JPQR
bb:still unpaid	pKEF0
bb:stop on	C9j,C
bb:stop work	7Gi>?
bb:street on	FJEEa
bb:strike on	IMAHb
bb:student account	?MGLc
bb:su contrato	<FiB6
bb:su cuenta	VV>DH
bb:su póliza	<GRAZ
bb:su tarjeta	VAdD3
bb:suite à	:JAIj
bb:sum must	cOMG>
bb:sum not	dOGC?
bb:summer term	MOU?T
bb:summon to	BNFGd
bb:sur votre	HX4QL
bb:switch off	>HSKU
bb:switch to	;H<YU
bb:t m	CEDCa
bb:table for	=K@bE
bb:take it	WH?a<
bb:take place	*F;=x
bb:take the	Q@;<a
bb:take this	S7]BH
bb:take until	=N=<i
bb:take your	6Ga?E
bb:taken away	AFEFa
bb:taken by	+=^UU
bb:taken from	BDFMc
bb:taken off	Z^IN;
bb:taken on	aV64F
bb:taken out	?aAMI
bb:tard le	S?KQK
bb:tariff finish	MN>Ob
bb:tarjeta de	AKdF>
bb:tast is	9KH>k
bb:tax #	,H;E{
bb:tax amount	CNKOa
bb:tax for	=LZJM
bb:tax invoice	?LDHj
bb:tax of	gJ6J>
bb:tax on	PK^<F
bb:tax return	:MAYW
bb:tax year	0H(H{
bb:tb #	ELJMa
bb:tell me	=MW_>
bb:tell the	3LXI]
bb:tell us	.HSp%
bb:tenancy is	CNiL8
bb:tenancy start	DM>Kh
bb:term :	H@X[F
bb:term and	CMeJ;
bb:term are	dNHM=
bb:term begin	BNGIe
bb:term ends	AIQ?V
bb:term is	<LaIG
bb:term of	;LCFb
bb:term on	8JnK5
bb:term start	INEFa
bb:term {x}	JOAKb
bb:termin :	CLAGc
bb:termina el	UEW=F
bb:termina il	>J@Cb
bb:terminat on	8C_?J
bb:terminate on	ADiD<
bb:test :	AM9ZZ
bb:test due	>H^Z0
bb:test from	EN?Fd
bb:test on	@J::o
bb:th ave	JN3Ml
bb:th st	>OHOe
bb:than #	<M<Va
bb:than the	cOME?
bb:thank for	3HCBq
bb:thank you	ZC>CP
bb:that come	FOjN8
bb:that fell	=NF?e
bb:that is	V?K^=
bb:that it	dNGS9
bb:that make	<GV:Y
bb:that mean	SD@[9
bb:that take	_J?@H
bb:that the	8I5@u
bb:that you	]Gc9<
bb:that your	>K_@H
bb:the #	Z=D+P
bb:the $	EKD?d
bb:the account	j?=C>
bb:the agm	NI;7a
bb:the agreement	7L?Ir
bb:the amount	bONM?
bb:the annual	:MHaM
bb:the arrear	bNJBA
bb:the assessment	bOIIB
bb:the baby	TJB=T
bb:the back	aJEP@
bb:the ballot	9M@<l
bb:the bank	Y8/QO
bb:the blood	GNGc?
bb:the board	5K=cR
bb:the boiler	8J4Bl
bb:the book	aH6d6
bb:the box	:NCa[
bb:the car	TJW@I
bb:the card	"eMKU
bb:the cash	?J=;i
bb:the claim	CNGf:
bb:the clerk	TNF5_
bb:the close	[NT@I
bb:the clubhouse	TK<CV
bb:the collection	BDLJf
bb:the committee	MG@ZM
bb:the company	DHS?[
bb:the concert	OI@2a
bb:the consultation	TM?HT
bb:the council	ACS8_
bb:the counter	FGCbJ
bb:the courier	>LFFd
bb:the court	aC2AL
bb:the cover	BKaID
bb:the date	ZH<;Q
bb:the day	ma&L5
bb:the deadline	WM@=V
bb:the deposit	]LX>A
bb:the desk	NJT8W
bb:the difference	K^C?L
bb:the draw	>MGGh
bb:the driver	WNG^;
bb:the election	DM;Fg
bb:the embassy	>MG=i
bb:the enclos	>NEVQ
bb:the end	aGc?8
bb:the fee	aG;=V
bb:the final	.^QFO
bb:the flat	7Ka7P
bb:the flood	DI:Gh
bb:the follow	=LGaQ
bb:the form	dJ:8U
bb:the free	<Cc?F
bb:the full	aKF8L
bb:the garage	XIS>J
bb:the gate	0J[8_
bb:the green	>NI@i
bb:the ground	aI@HJ
bb:the half	/OINr
bb:the hall	1J::r
bb:the harbourmaster	TLH@U
bb:the hear	UI7LS
bb:the heat	bM9FD
bb:the hedge	9L5Ya
bb:the holiday	YJ@8N
bb:the hospice	KD?Cd
bb:the hospital	XNaL@
bb:the house	UJ4AU
bb:the hut	]N?EN
bb:the instalment	aDDBE
bb:the insurer	8LZCa
bb:the issue	@JXFM
bb:the judge	bMEEB
bb:the keys	LKdB9
bb:the last	KXg&B
bb:the late	5KGFj
bb:the latest	oJB77
bb:the lease	=KTJT
bb:the library	SKS:V
bb:the lift	7KCCh
bb:the lock	>MAaS
bb:the lot	[NH@L
bb:the mail	1K_2Z
bb:the money	uDH'4
bb:the month	hFE8C
bb:the morn	VJB@P
bb:the museum	EMJJa
bb:the new	.^VJP
bb:the next	PD&0h
bb:the night	6JS:^
bb:the notice	TN?WL
bb:the offer	?L>Fh
bb:the office	NH/^I
bb:the old	ECU>V
bb:the one	"]U7d
bb:the online	[NEW9
bb:the open	aL59[
bb:the original	>NHZU
bb:the other	_CKY>
bb:the panto	LG=>c
bb:the parish	eLT@:
bb:the pay	:cFLE
bb:the payment	ABC;e
bb:the penalty	bLECC
bb:the phone	INKHa
bb:the plan	8GU<Y
bb:the pool	9Ha9K
bb:the portal	GM=bE
bb:the post	2LBPh
bb:the practice	hEHA:
bb:the premis	;Mi@:
bb:the present	?MhL:
bb:the price	:MKMa
bb:the public	=LEGd
bb:the publisher	<JCBd
bb:the rate	]N;=S
bb:the register	]NZA:
bb:the registrar	XKAQ?
bb:the rent	JNL^@
bb:the rest	bI?6G
bb:the result	ENJCa
bb:the revenue	LM@>^
bb:the right	<LcBF
bb:the roman	@LHDd
bb:the room	cJ^<5
bb:the sale	@NELa
bb:the same	hMC2H
bb:the scheme	7K^HP
bb:the scrutineer	;N>i7
bb:the season	-IN8b
bb:the second	rJFB.
bb:the secretary	UNYa5
bb:the shar	OL=aD
bb:the shed	8LXUX
bb:the shelf	6I6eL
bb:the shop	QL/Q^
bb:the sign	?OMVQ
bb:the slip	:NDaL
bb:the snow	<N>Ij
bb:the statement	AMbKE
bb:the sum	jDEB;
bb:the summer	JNR=Z
bb:the tenancy	9MaKK
bb:the tenth	nJ=F3
bb:the term	WHf@7
bb:the test	AOJGc
bb:the third	YK?_=
bb:the three	]K;HJ
bb:the time	WKdV4
bb:the treasurer	TK=;[
bb:the trout	NK8>d
bb:the two	;F;?j
bb:the van	RJN<R
bb:the wedd	TK=6X
bb:the week	aJE3N
bb:the whole	ZMZE?
bb:the will	ZH6GN
bb:the winter	?L@Jd
bb:the work	CLJ=a
bb:the year	NDJ4a
bb:the £	N>?5a
bb:the €	HJK;]
bb:them in	^ODV7
bb:them to	UIB?Z
bb:there are	@OIJd
bb:there by	BN4;i
bb:there is	2KLIe
bb:they'll be	;K?f=
bb:thirty days	YI_B8
bb:this agreement	EKAKe
bb:this amount	FIK=_
bb:this bill	RK:Ea
bb:this by	naAN&
bb:this card	BHG?a
bb:this certificate	JNcK=
bb:this date	<NC?i
bb:this estimate	;J;Ah
bb:this flyer	?L?Df
bb:this form	;MD@g
bb:this from	]8HNI
bb:this invoice	>N?Mg
bb:this is	_J=AI
bb:this isn't	VLF@P
bb:this lease	GJaJB
bb:this letter	OK_K;
bb:this month	GD:F^
bb:this must	fN@E>
bb:this notice	FL;Hi
bb:this office	=NA^V
bb:this on	KaHAH
bb:this one	ZLj<2
bb:this period	7GIJl
bb:this policy	BLeFA
bb:this price	+J8Bu
bb:this section	HL>Lc
bb:this sum	^M@CM
bb:this summon	GOFaD
bb:this to	MF@>_
bb:this up	eLE:B
bb:this will	8]VJG
bb:this year	dJ=FH
bb:this year's	YM<Fa
bb:those of	XI<GS
bb:three days	OL=<]
bb:three lump	?OFOc
bb:three year	BMgI:
bb:through :	4Gg=B
bb:through on	OD4Ha
bb:through the	]K]=B
bb:through to	=LVEO
bb:through your	[C6^E
bb:ticket #	;MYIR
bb:ticket is	=LLB[
bb:ticket on	?MS?Y
bb:ticket to	aM_@>
bb:till #	5IcDG
bb:time :	6LBAu
bb:time and	@MPF[
bb:time between	?NJAd
bb:time limit	kIDI5
bb:time on	bYZ74
bb:time to	aJ<_5
bb:time until	=MJaC
bb:time up	bMIL6
bb:title date	GMGLa
bb:title title	FMGKa
bb:to #	EEL"d
bb:to :	SHf7;
bb:to a	0E[4U
bb:to an	<HR@T
bb:to any	RK9VD
bb:to appear	BN@Eh
bb:to arrive	lMC2<
bb:to be	x9FY%
bb:to change	=OJf<
bb:to clear	jOG8=
bb:to come	aGV8D
bb:to date	oLa=*
bb:to drive	UMcI6
bb:to finish	:K-:n
bb:to follow	INB?[
bb:to give	TKQ5V
bb:to have	dJaE3
bb:to its	0G_8M
bb:to leave	6>a<Q
bb:to look	=L<aK
bb:to make	LJ=C^
bb:to me	qM@P.
bb:to midnight	YNiH2
bb:to mr	WL>g0
bb:to our	>K@Fg
bb:to pay	S>"'a
bb:to reach	dJ1W7
bb:to remain	KLdB<
bb:to renew	ZL)H_
bb:to repair	FN:Gb
bb:to run	@Mf=?
bb:to say	aNUG<
bb:to see	kL?A<
bb:to send	HG<5f
bb:to start	=OF?f
bb:to stay	VKm?(
bb:to stop	ZH@7T
bb:to take	NMD?]
bb:to the	a;Aa:
bb:to this	8N8k;
bb:to those	cNFU4
bb:to us	lF=W2
bb:to work	MOcL=
bb:to you	"?R8~
bb:to your	&S-@}
bb:to £	>GJFe
bb:took out	IMgL8
bb:top it	fNBF>
bb:top up	B^U5L
bb:tot en	R@UX@
bb:town hall	RLH?T
bb:trade in	;OECh
bb:train #	SN:Cb
bb:train on	KL>Ec
bb:transaction date	:MLNf
bb:transfer it	aO@AM
bb:transfer on	IGBIa
bb:transfer the	VMG?O
bb:transfer this	?GLMd
bb:transferr to	@NCLa
bb:travel cover	IMdF?
bb:travel insurance	=LSFU
bb:treasurer by	jNB=7
bb:trial of	@JnK2
bb:try again	SGJ?U
bb:try your	gE?H9
bb:turn #	@NZJL
bb:turn into	aMPI<
bb:twelve #	IN<Oc
bb:twelve month	JOdM=
bb:two days	Ib9>I
bb:two part	ALDMc
bb:two week	GKD:b
bb:two year	8JsC0
bb:u het	KJ@:_
bb:u krijgt	;F<Bf
bb:uiterlijk op	aF;]5
bb:uiterste betaaldatum	gAAB;
bb:um ausgleich	dKE<C
bb:under the	TA;9W
bb:under your	EKgN9
bb:unfit for	NO@Ma
bb:unit #	1HUZR
bb:unles you	;KeI6
bb:unpaid after	MG:DZ
bb:unpaid on	lICF2
bb:until #	0MQ;b
bb:until :	8G_4F
bb:until after	CL1@k
bb:until the	[KV7F
bb:up at	6MT=a
bb:up before	UM:Ba
bb:up by	fAM7K
bb:up for	?KPHV
bb:up from	ANBJd
bb:up front	aMIIA
bb:up is	;J;bJ
bb:up on	3*q*F
bb:up till	<LSBU
bb:up to	O;ZQD
bb:up until	DH-aa
bb:up with	d?71K
bb:update your	MH=>]
bb:us a	<M@k5
bb:us before	PH#i@
bb:us by	aBaV)
bb:us have	kK;J,
bb:us in	JN;O]
bb:us is	7Jb9L
bb:us know	5MhC@
bb:us no	PN@YH
bb:us on	L;B"f
bb:us the	]L3WB
bb:us to	_L=a0
bb:us until	3J6Pe
bb:us what	GOAb@
bb:us your	?K>dP
bb:usd due	aMLKA
bb:use by	1C;Em
bb:use code	8K8]Q
bb:use it	1Ej3R
bb:use them	CLe;<
bb:use until	DMH@]
bb:used by	:Lf>A
bb:used for	5E]CO
bb:used until	GLgE5
bb:used up	8La=L
bb:using the	EOaC@
bb:uw betal	CI?Fe
bb:uw rijbewij	GIjD6
bb:v #	=JPUT
bb:valable jusqu'au	<DK9a
bb:valid for	7GVDU
bb:valid from	DF:Gj
bb:valid only	>NRAU
bb:valid through	BJeL?
bb:valid thru	D=[CK
bb:valid to	=Ed7B
bb:valid until	5BR)Z
bb:valid up	DMoE0
bb:valid upto	@I]HF
bb:validity :	HJaBB
bb:validité :	<Gh<;
bb:value date	XH;>S
bb:value of	BIBHf
bb:van de	;I8aL
bb:van {x}	_IV2D
bb:van €	GB;<a
bb:vence el	XEbB1
bb:verliert am	GIaI?
bb:verloopt op	<A^;J
bb:vers le	:D=VZ
bb:versé le	=CEDh
bb:verzoeken u	aLJF>
bb:visit :	AL4Do
bb:visit of	cH@?B
bb:visit on	CLBEf
bb:void after	2@h=B
bb:von #	OL4;a
bb:voor de	;JZ^=
bb:voraussichtlich am	;IEIh
bb:vote by	@NEe:
bb:votre abonnement	8WV@N
bb:votre carte	@Eb9G
bb:votre compte	IX;UH
bb:votre contrat	>GbEC
bb:vous avez	TE<WD
bb:vous disposez	Y>B[=
bb:vous est	:KCAe
bb:vous seront	?MKHb
bb:válida del	DMIIb
bb:válida hasta	9Ca<N
bb:w e	ZH9CW
bb:wage on	a?;=J
bb:want by	ZG0PL
bb:want it	cLD[1
bb:want the	YNZL:
bb:ward #	AGDFf
bb:warranty ends	MKeI9
bb:warranty on	<JZER
bb:was cancell	NN9Nh
bb:was clear	ANNOb
bb:was due	FI:0f
bb:was for	FOeM=
bb:was install	NOANa
bb:was last	KL=Ma
bb:was on	:KBLk
bb:was paid	1LEKm
bb:was payable	7NMMi
bb:was taken	<FBJn
bb:was to	>O=Jl
bb:was work	HOCLa
bb:was written	LN>Ma
bb:wash machine	BJ_=V
bb:washington #	;LfK<
bb:water from	?MLKX
bb:water on	KNEKa
bb:water will	MNCMa
bb:we are	PK=>Z
bb:we can	YJ/PR
bb:we confirm	DNBMb
bb:we don't	?LY^@
bb:we expect	aLKFD
bb:we get	aMA@K
bb:we got	3FFFl
bb:we had	3a?GW
bb:we haven't	XJ_7@
bb:we hope	^NI=H
bb:we keep	eNXC5
bb:we last	JMDHc
bb:we must	gNS;8
bb:we need	aJ9c&
bb:we receiv	3JJJo
bb:we receive	cNNN>
bb:we renew	ALCIa
bb:we shall	b^S79
bb:we start	SM?AX
bb:we want	EM>@_
bb:we will	RQZ4G
bb:we won't	8LHNi
bb:we wrote	=L?Lh
bb:we'll charge	0mEI8
bb:we'll collect	Y_JA7
bb:we'll have	g?27K
bb:we'll keep	ZJQ]1
bb:we'll look	T=?7X
bb:we'll pay	,=JFu
bb:we'll send	4A77r
bb:we'll take	SZ?JF
bb:we'll transfer	8KKIi
bb:we'll try	a<@>G
bb:we're clos	9Ja;S
bb:we're open	COKJa
bb:we've had	aNGEA
bb:wedd of	9J<=i
bb:week #	BJ6X[
bb:week :	YMI_>
bb:week ahead	bH=U<
bb:week and	SMbH<
bb:week before	iI>:;
bb:week earlier	aLCY8
bb:week ending	;C=Jm
bb:week from	@NMKe
bb:week of	,I;7~
bb:week start	@M]DJ
bb:week to	ALO@^
bb:weekend :	EM=Ke
bb:well fargo	?BGJb
bb:went out	MHFKa
bb:went through	9KCNf
bb:went to	INBIb
bb:what you	aJ:ZA
bb:when :	[]4Q@
bb:when it	aK^O6
bb:when the	aJZ<9
bb:when we	bIJMA
bb:when you	n@(5J
bb:which by	@MBe?
bb:which is	_FK4J
bb:which make	aNIIC
bb:which should	eNK@=
bb:which was	HOBJa
bb:which we	NLQ@Q
bb:which will	5^5aF
bb:which you	IJ][=
bb:wie immer	UX?AI
bb:will arrive	7J>Em
bb:will be	"aN9o
bb:will bring	9IB=i
bb:will call	5IVYL
bb:will cease	=C_AH
bb:will close	5GJ?c
bb:will collect	PeME;
bb:will come	F;D:f
bb:will commence	DNGJa
bb:will do	_M]?9
bb:will expire	2=MbG
bb:will go	aa5C:
bb:will have	2HO7e
bb:will leave	'hDKG
bb:will no	<I^CH
bb:will not	3DA?n
bb:will pay	.>aEc
bb:will reach	4G;Ho
bb:will renew	_G7LK
bb:will see	@MZMP
bb:will send	1IIFp
bb:will show	?LHMf
bb:will stop	?JiF;
bb:will take	hBLL;
bb:will telephone	DNEJa
bb:will terminate	GKhI9
bb:will therefore	;FOI]
bb:wilt u	KLC[@
bb:wind up	:FXBO
bb:window clos	aJ?>G
bb:wiped on	<G]CM
bb:wir am	R79=X
bb:wir bitten	eIGC;
bb:wir buchen	kCKN5
bb:wir ihnen	<LFJe
bb:wir überweisen	7JJLi
bb:wird am	SKS8N
bb:wird bis	<LDEe
bb:wird ihnen	@KLL_
bb:with a	UM>TN
bb:with code	CNCIc
bb:with effect	7FZDP
bb:with fine	jL>F6
bb:with me	iOH=:
bb:with our	CL;Fg
bb:with the	KZRZ@
bb:with this	:H:bS
bb:with us	H?Z4[
bb:with you	"CQ)x
bb:with your	8TP_R
bb:withdrawal date	gIBM;
bb:withdrawn on	VKaJ>
bb:within #	aD2b4
bb:within the	_JD4K
bb:without a	<G5YX
bb:without fine	fMGH;
bb:without hot	HL9Gf
bb:without it	PM@>W
bb:without surcharge	bKFG>
bb:won't be	-H2?x
bb:wordt op	aH>CJ
bb:work :	<JO@[
bb:work at	?NWGR
bb:work day	=IfFA
bb:work days	:J>;k
bb:work in	6K>;k
bb:work on	@GT=V
bb:work out	BL;Ki
bb:work until	IOIaC
bb:world book	DLF@a
bb:would have	0H4?u
bb:would like	hOG@<
bb:would you	XNBa8
bb:writ by	4LgM6
bb:write to	3MYc=
bb:written off	:MGKg
bb:written on	BKCLe
bb:wrote on	@MIMa
bb:wurde am	BJ;Jf
bb:x #	>I@Be
bb:year #	EC-6w
bb:year :	aN[K?
bb:year and	7Ly>(
bb:year before	GMDJa
bb:year clos	>MkH5
bb:year ended	:H<Hm
bb:year ending	*ABDi
bb:year ends	IJ5Kl
bb:year from	,L0M}
bb:year is	CMgK:
bb:year on	7I[FX
bb:year start	9M^MJ
bb:year to	JEH9]
bb:year until	^MWG9
bb:year {x}	?K(Ix
bb:year's cover	MO=Ne
bb:yes by	>M;R_
bb:york ny	eGML=
bb:you #	3G9<q
bb:you :	aD89J
bb:you a	YLL?I
bb:you and	TM7_E
bb:you are	4Dc%S
bb:you as	TMiH1
bb:you asked	>NPG[
bb:you at	-Jk7Q
bb:you back	1MEAm
bb:you book	1LKOc
bb:you bought	5IXBU
bb:you by	4?B@r
bb:you can	=>>hN
bb:you can't	;LBbS
bb:you cannot	YN]D=
bb:you collect	hNKF:
bb:you come	;MUD_
bb:you contribute	GMDJa
bb:you could	_L@@L
bb:you do	cJ;5H
bb:you fly	NL/_T
bb:you for	<BA>j
bb:you gave	<M[IP
bb:you get	ZM]A;
bb:you had	=LDEh
bb:you hand	NL@=Y
bb:you have	VAn=3
bb:you haven't	3J]TI
bb:you hold	*G|7-
bb:you in	=L7aT
bb:you is	:KYFO
bb:you join	DLDFa
bb:you last	@H6Fk
bb:you left	INDIa
bb:you let	OMNY8
bb:you may	'HVXO
bb:you moved	DM:Ef
bb:you must	HFlU"
bb:you needn't	8K?Ai
bb:you no	<OZ?Y
bb:you on	T@"Ic
bb:you order	UJ29_
bb:you owe	oI569
bb:you paid	#JH?}
bb:you pay	xF8O(
bb:you pick	fJCK=
bb:you say	:bCIK
bb:you settl	.LBJq
bb:you settle	eLFH;
bb:you should	*Ja3d
bb:you sign	+JcRJ
bb:you sort	bOIG@
bb:you stay	?MZ<T
bb:you tell	4KW]=
bb:you the	"H>6~
bb:you through	6L[AM
bb:you told	JN>Fe
bb:you took	IMgL8
bb:you transfer	iOIH7
bb:you travel	dMN=8
bb:you until	eGHa9
bb:you up	ZM_95
bb:you used	@O=Hf
bb:you were	IJ/>i
bb:you will	PBN8T
bb:you with	HN>Ea
bb:you £	@EEKc
bb:you'd like	TMG]@
bb:you'll be	;M9Yd
bb:you'll have	+HO4s
bb:you'll see	aH<@K
bb:you're in	JOJe;
bb:you've got	ZLC[>
bb:your #	cDW6C
bb:your account	WE7+a
bb:your addres	;JaLS
bb:your agreement	LObN?
bb:your application	IK?@a
bb:your appointment	BJ3Hs
bb:your balance	*CcMJ
bb:your benefit	aD;@P
bb:your bill	TH=IV
bb:your blue	LMaMD
bb:your boiler	N@JHX
bb:your by	cLE@@
bb:your car	;FD=c
bb:your card	[O>"U
bb:your case	TG8:a
bb:your check	]H;?N
bb:your cheque	h]=;5
bb:your child's	2FUQW
bb:your claim	?C?@i
bb:your clos	BMLOa
bb:your complaint	>HB@f
bb:your contract	7Hj?>
bb:your course	LO>Jb
bb:your cover	<LSIR
bb:your delivery	FMdMG
bb:your deposit	PM<@]
bb:your door	9IK8a
bb:your driv	NObO>
bb:your electricity	?L<]X
bb:your employer	;IHFe
bb:your favourite	>GI@^
bb:your fees	[K?KI
bb:your final	N?aAD
bb:your firm	UJ:CT
bb:your first	,EEXc
bb:your flat	2JC?h
bb:your flight	IM@Kb
bb:your form	:LBaN
bb:your free	ZFKa?
bb:your gym	FLcG>
bb:your health	BN>aK
bb:your holiday	OC@GW
bb:your home	MJdH=
bb:your hotel	JHBDa
bb:your house	>NEZZ
bb:your invoice	8KLOh
bb:your is	ELeLG
bb:your kitchen	@JC<b
bb:your landlord	>NEKd
bb:your last	1BF?h
bb:your late	[JJ=M
bb:your lawyer's	IJ;?b
bb:your lease	=DUGQ
bb:your letter	IMEMa
bb:your library	KNfM:
bb:your long	JL@Na
bb:your membership	?IAGc
bb:your money	UO[J?
bb:your mortgage	aHFEA
bb:your name	;Lje-
bb:your new	5Z"Wi
bb:your next	ZJ%SP
bb:your nominat	<HIKe
bb:your number	PH<[P
bb:your old	JGR:U
bb:your on	SE:>Y
bb:your own	ALVa>
bb:your parcel	9K<<j
bb:your part	lMB?5
bb:your passport	6HTe<
bb:your password	@CU?S
bb:your pay	6hCFM
bb:your payment	j1+8F
bb:your place	[M@<M
bb:your plan	=LhL;
bb:your policy	;HZDK
bb:your post	BMcG>
bb:your premium	hMEK7
bb:your prepaid	_JYI9
bb:your present	EKlH5
bb:your previou	HO4Ll
bb:your record	LO>Kb
bb:your registration	ALaJD
bb:your renewal	LM@Ja
bb:your rent	a=M?C
bb:your replacement	>MB@e
bb:your request	AM;ZX
bb:your return	<LA/s
bb:your road	;I;=j
bb:your roof	@HY@S
bb:your salary	.Y:Ga
bb:your saved	7[FIV
bb:your saving	+V<@f
bb:your season	EMiF:
bb:your seat	aMF_4
bb:your share	eJ==@
bb:your shop	ZK[C9
bb:your spring	JJ8>c
bb:your start	@L?Ya
bb:your state	FGFJa
bb:your statement	dL>J@
bb:your storage	FMeJ<
bb:your street	CK7Bi
bb:your tab	GMGLa
bb:your tax	OK3eD
bb:your ticket	ML^=G
bb:your to	lIH<;
bb:your trial	CMfL<
bb:your two	8JgEE
bb:your until	<MmC5
bb:your van	INiG5
bb:your vehicle	MJ_=C
bb:your wage	d>:[=
bb:your wallet	eLP>@
bb:your was	GMFIb
bb:your water	cG6HM
bb:your way	>H?Ai
bb:your will	8Kea7
bb:your work	8Il==
bb:your £	KD@Ga
bb:yourself by	mLG?1
bb:zahlbar bis	a?32O
bb:zahlen sie	mIB6:
bb:zahlung bis	cLBE>
bb:zeit vom	MOAOa
bb:zeitraum :	JNCKa
bb:zeitraum {x}	AK<Kf
bb:ziehen wir	KdBC>
bb:zone #	FMEFe
bb:zwei wochen	gJM<8
bb:{x} #	X;a4C
bb:{x} $	["8GK
bb:{x} :	gJS=;
bb:{x} ;	RCPb>
bb:{x} a	?L:Hk
bb:{x} al	[I>7P
bb:{x} and	UC@OV
bb:{x} annual	CIE?h
bb:{x} at	XM]c2
bb:{x} au	7G^DI
bb:{x} balance	DLMNa
bb:{x} bis	0Ea7L
bb:{x} date	hJIF@
bb:{x} direct	C?NNa
bb:{x} ending	INfO9
bb:{x} expir	NOdN<
bb:{x} for	;M>Gj
bb:{x} in	XL?JU
bb:{x} interest	;KLMd
bb:{x} is	UO8Je
bb:{x} issu	NP9Og
bb:{x} late	:KHMd
bb:{x} lift	AM?Gd
bb:{x} not	<I9Kj
bb:{x} on	eMCJ?
bb:{x} or	MI;ST
bb:{x} paid	RHaLF
bb:{x} payable	<OMOd
bb:{x} payment	RC9Mh
bb:{x} please	:LJEh
bb:{x} r	6FKMm
bb:{x} report	KLDJa
bb:{x} rt	EJJJa
bb:{x} so	WI<9V
bb:{x} through	0AFBb
bb:{x} thru	DJ3Gn
bb:{x} till	FN9Mi
bb:{x} to	0C_:Y
bb:{x} tot	CLZ=L
bb:{x} until	-FWZI
bb:{x} will	>MDFj
bb:{x} with	INEGa
bb:{x} y	ZL<EO
bb:{x} you	]N=LT
bb:{x} your	GN>Ke
bb:{x} {x}	aF8CP
bb:{x} £	Zn4<)
bb:£ #	fa+,J
bb:ª parte	=LGId
bb:ª rata	cKFF?
bb:à la	eG>?@
bb:à payer	bD18I
bb:à rendre	EC7i4
bb:à régler	aC8;H
bb:à son	ILaJ?
bb:à votre	ELFHa
bb:à échéance	9HVBS
bb:échéance :	cA]H4
bb:échéance le	;IYDN
bb:über #	7G8Fm
bb:überweisen sie	hH>7E
bb:überweisen wir	<LHJe
bb:überweisung bis	mG==2
bb:€ #	KW1)b
bb:€ am	RaFL5
bb:€ bitte	dMF?>
bb:€ fällig	eLFI<
bb:€ jusqu'au	iLHJ7
bb:€ le	rGGI/
bb:€ si	dMLC>
bb:€ vous	@MLKa
bb:€ wird	<:GKk
bb:€ {x}	DMLOa
bb:₹ #	CMJJc
f:!	+2baR
f:#	=FFEr
f:$	ODN@Z
f:%	a>NEB
f::	I;IJb
f:;	^:L[>
f:?	ShZD6
f:a	PFaFF
f:aan	DL]^8
f:ab	48[VO
f:able	aIW:>
f:about	*;Y<g
f:above	PAY7I
f:abschnitt	BMCFc
f:accept	>FEZ[
f:acces	:M8ZZ
f:account	W^B=M
f:accountant	<JW@Y
f:accru	cL<CC
f:ach	AIKMa
f:act	>M?Hg
f:action	a:<FO
f:add	aF[39
f:added	dC8@H
f:addres	MEb<H
f:adds	GGBBb
f:adjust	>KIMa
f:adjustment	BLGLc
f:admin	>LCJh
f:administration	?IBBg
f:adult	DKA?j
f:advance	1IPUU
f:advice	YN?EW
f:advise	DNFMa
f:ae	KNAMa
f:affect	?OSaE
f:afresh	AOjA5
f:after	k>d9/
f:afterward	HJ];K
f:again	>Rp4D
f:age	8KUC]
f:aged	MO@Nb
f:agency	ADM@[
f:agent	XF7B^
f:agre	bL?FG
f:agree	RK?D[
f:agreement	aBA<L
f:agréer	TML<T
f:ahead	>GVOR
f:aid	>?TD[
f:al	UCO>P
f:all	C:8Hm
f:alle	5FW:W
f:along	>LE@j
f:already	P951p
f:also	fUOP8
f:alter	_;^J:
f:alway	bE.DZ
f:amount	PLU*R
f:ams	DNJGe
f:amt	[FB<K
f:an	?N^QH
f:and	K@LaP
f:andernfall	aK8Y>
f:another	KVnH5
f:answer	2EA]^
f:ante	eAJ4C
f:antrag	?JaEG
f:anybody	>LW<X
f:anyth	Q5NJV
f:anytime	:N;?h
f:apk	EMAEd
f:apologi	1JGEq
f:appeal	fKB8P
f:appear	NKH@[
f:appli	VFZ2N
f:applicant	GLAKb
f:application	FH^a;
f:apply	=DTH[
f:appointment	3EEiG
f:approv	>H6;t
f:apr	9G@Hi
f:april	<FKCb
f:aprè	_H49T
f:apt	HNEMa
f:are	bM]E7
f:around	KJn2;
f:arrang	[M<;[
f:arrange	DLa_6
f:arrear	fW:;=
f:arrest	8N<aN
f:arriv	:H>XY
f:arrive	*aF]Q
f:as	5;Ba_
f:ask	AWaPK
f:asked	ACJbK
f:asking	CJAEe
f:asks	GN][:
f:assessment	=I2Ay
f:assessor's	FNALc
f:assur	WIX:H
f:atm	GKLMa
f:attach	_F?AL
f:attend	2FJUW
f:attestation	CJ@Ie
f:attract	fK7T3
f:au	H=TVG
f:auch	>KG_A
f:aucun	@I6@k
f:aucune	AL:Hk
f:auf	P:a5I
f:aufmachen	FLFFb
f:authority	JIZ?K
f:auto	:=^3N
f:automatic	LIaE@
f:automatiquement	IM6Li
f:autopay	Y:HGP
f:available	]^KV4
f:avant	?;cRE
f:avec	=HT@X
f:average	?KZJM
f:avis	eaB=4
f:avoid	ZY?=H
f:award	6KADp
f:away	_Xf</
f:b	D=T1a
f:back	N7R*b
f:badge	@I[FN
f:bag	GMQ<a
f:bags	;L>X^
f:bal	8EhM>
f:balance	(DA@|
f:balie	GLbD@
f:ball	PN=a>
f:band	@KO@_
f:bank	TI69b
f:bar	dH<>@
f:barn	5J:cJ
f:base	>J;Ao
f:basic	6HVJX
f:battery	ONaK@
f:baz	cH<8C
f:be	G?caA
f:because	K@X;T
f:bed	DD<6g
f:bedrag	2I98s
f:before	PP^?E
f:beforehand	3ZaCD
f:begin	i@M=>
f:beglichen	BK=Kg
f:behalten	?LaIN
f:bei	e?E0K
f:beim	VEa=9
f:being	W@C:Z
f:beitrag	M=J<Y
f:beiträge	DI8Dj
f:bell	:LB?k
f:belong	ALDLd
f:below	9EW8Z
f:benefit	"[?3n
f:best	IF3Ua
f:besteht	[NaJ9
f:betalen	LLBFb
f:betrag	G@I9_
f:better	UKh:7
f:between	2C-V^
f:beyond	;Ja>J
f:bezahlt	WJ=HO
f:bien	KM?E]
f:big	1HEfC
f:bij	WEW=F
f:bike	ANFEc
f:bill	c3+*X
f:biller	kKF?6
f:bin	VG8EW
f:bins	aNLGC
f:bis	KM_)K
f:biscuit	@JJI[
f:bit	=MSYL
f:bite	iIBC?
f:bitte	[.S"T
f:bitten	=M=Ef
f:bizum	P?=EV
f:black	9F5hC
f:bleibt	XV=BI
f:bles	2eEHP
f:blijven	8?n97
f:blood	@IO>]
f:board	<GW;a
f:boat	_M]F:
f:body	GLBEb
f:boiler	9IOaF
f:bon	BMAaC
f:bond	VI6XP
f:book	A5>nH
f:booklet	<EA^I
f:borrow	=LMAd
f:borrower	JN@Nc
f:both	1ICaQ
f:box	3BKT_
f:boy	GLDEc
f:bpay	fIC8@
f:branch	9DXTR
f:brandt	HMIMa
f:break	:Ka9N
f:breakdown	;JOL]
f:brief	=KYg4
f:bring	NO;XO
f:broken	;KEIi
f:brought	8G[@P
f:building	MNcO>
f:bus	BI8Te
f:buse	GNB?e
f:busines	aFG:P
f:but	P@UKM
f:buy	I>XUJ
f:by	L@CP^
f:c	N@X0S
f:ca	<K=3o
f:cabin	QNM_>
f:cachet	IJbH@
f:café	>L=7i
f:calendar	CKbGF
f:call	-:SiF
f:came	[I?RG
f:can	<W[RI
f:can't	>;s[-
f:canal	BLH<j
f:cancel	UZTa9
f:cancell	TD8@_
f:candl	?LEHc
f:cannot	PBd[3
f:car	AGbIH
f:card	PUP_>
f:care	4C[FV
f:carpet	<LA>e
f:carri	A@I]Q
f:carry	=FjD>
f:cars	;J9<l
f:carte	NGa@D
f:case	@IQDX
f:cash	ePVX0
f:cashier	6G=<~
f:cat	BMEFc
f:caus	1a@G_
f:cent	DEa>F
f:centre	XAR[<
f:certificat	;JL;a
f:certify	BL8Hl
f:cette	PB[>I
f:chair	bMLJ@
f:chairman	]G;;S
f:chambre	@L>Ej
f:chang	?ZV:R
f:change	CNQ>a
f:charg	RZC0U
f:chat	YL=?V
f:check	O;GWQ
f:cheer	CHU*i
f:chequ	gLFE>
f:cheque	aaK5C
f:chf	HM7Il
f:child	EA.@p
f:chocolate	<LFBe
f:choose	2=mL:
f:christma	.IC1z
f:chèque	dLIL=
f:ci	WC^>@
f:ciao	NK?D^
f:claim	@FM1h
f:claimant	DMDId
f:class	[K[?>
f:clean	OJO?U
f:clear	M>[AO
f:clearance	>NNOc
f:clerk	GI<>h
f:client	KHCCc
f:clinic	ND3RY
f:clos	6?JUg
f:close	PFM4Y
f:cloth	RK>PT
f:coach	6GDXS
f:code	Z=PFK
f:cold	WJ<XP
f:collect	.V[HW
f:collection	_K^C=
f:colour	IMaMF
f:com	fNB8H
f:come	P>DXN
f:comment	BN>aE
f:commission	;D=VU
f:committee	C@<fM
f:company	KA_5K
f:complete	FNaGC
f:compte	M@CXL
f:con	5@a4[
f:concern	@J@Hg
f:concert	UE5BZ
f:concession	8H;?l
f:condition	7DbBM
f:confidential	6B;Ak
f:confirm	2I<Av
f:confirmation	9?9:n
f:consumption	FM>Kh
f:contact	:B7Xa
f:continue	AKjH8
f:continuou	CK>Ee
f:contract	,?Z7V
f:contribute	eL@D<
f:contribution	-J9^]
f:contrôle	CLDGc
f:copi	NGE6b
f:copy	FCQ2a
f:corner	@NB>m
f:corporation	_H>9Q
f:corrigan	EMDDa
f:costume	bJ;@U
f:cottage	TJ@[H
f:council	1FF:p
f:count	YJL:S
f:country	HJZ@N
f:county	=DQ;c
f:coupon	FLBCb
f:cour	aJ>AK
f:course	SFh;:
f:court	aD72W
f:cover	a;U:J
f:coverage	PFa8E
f:cr	=EJJi
f:credit	(?PJu
f:cross	_GK8C
f:crown	AMaHD
f:cs	=NIFf
f:cuenta	HM>Md
f:current	0DX<^
f:customer	aAL.O
f:cut	:I9Ao
f:d	C=S.a
f:da	EBb1K
f:daarna	aCj)0
f:dahin	cCOBC
f:dal	BDA?c
f:dan	UAb5<
f:danach	g?d00
f:dank	<D;@h
f:dann	=LcBD
f:das	[<VN?
f:data	9Y_<B
f:dated	II5;k
f:daten	?KKJb
f:day	S<_MA
f:days	NZY3L
f:dd	FJGGa
f:de	=RiQ:
f:deadline	7CCKm
f:deal	EK;=j
f:dear	"--ca
f:death	?K7Jn
f:debit	>_"Cp
f:debt	kM>=9
f:december	kD9B5
f:decision	NI;]G
f:declan	CG<Df
f:deduct	97;Ep
f:deductible	;G_CJ
f:deduction	WL@MN
f:default	dKFM>
f:del	H92W^
f:delay	UK;8]
f:delight	]NNb5
f:delinquent	eKKL:
f:deliver	LH,Ap
f:deliveri	AO@Ei
f:delivery	/E.Hw
f:delà	^I[?;
f:dem	a<a9@
f:demande	;C]<K
f:den	R7]"M
f:departure	AL>Ih
f:deposit	*<9Vh
f:depot	ZLI^;
f:der	H3SVO
f:des	D>FQ[
f:desc	CNHGf
f:description	]?C6O
f:desk	KGd3I
f:despué	c?M]4
f:deux	8IHGb
f:di	/@MeB
f:diagnosi	AKEHb
f:dial	[NaM8
f:did	PJ;=b
f:didn't	@EECh
f:die	FSg,H
f:dies	CJ@Hb
f:dieser	>NGLd
f:difference	NNBMa
f:different	=aGMD
f:dinner	4DZ^A
f:direct	J:%Hx
f:director	@HFKa
f:disc	<IQQT
f:discharg	[I=;S
f:discharge	BL>Ik
f:display	;EiDA
f:disregard	AOALf
f:distingué	TML<T
f:district	?II@a
f:diversion	CJ@SZ
f:do	"IRVh
f:doctor	LIj?A
f:documento	@KKA^
f:doe	MNbO>
f:doen	?J9Ij
f:does	A9a3T
f:doesn't	MCH7_
f:dog	EMaCJ
f:dogs	:OLHj
f:doing	2LSaF
f:dollar	FMHIb
f:don't	=2sH?
f:donc	=LCKg
f:done	BCBgO
f:door	CB(Sd
f:dose	9CA6q
f:down	?a_7K
f:dr	7F>5u
f:draft	cHD<E
f:draw	LKT?Y
f:drink	?LCDe
f:driv	QJj65
f:drive	;GTSO
f:driver	cHFRF
f:drop	ME7ZR
f:du	Y?)QV
f:due	Z8/:_
f:duration	ILbJA
f:dust	ANGFb
f:duty	bKU;9
f:défaut	iMGJ8
f:démarche	GM;Ih
f:día	S>[:H
f:días	?LP@^
f:dû	7EKMk
f:e	F7QZM
f:each	OQJd@
f:earlier	5Il9F
f:earliest	ZL[G9
f:early	:>94s
f:earning	GL7Lh
f:easter	EH]/X
f:easy	CILd;
f:eat	=Ba6N
f:economy	=E:1o
f:ee	@C=?i
f:een	3Ab/O
f:eerste	BKKKa
f:eigen	BD[;J
f:eight	4_KaC
f:ein	Z5^-@
f:einbehaltene	<J>Gh
f:eine	PEe=;
f:einen	>JbHL
f:einfach	4JJaH
f:eingegangen	^J>KG
f:either	QI<RT
f:el	K3e"K
f:electric	=LIKi
f:electricity	dF:FG
f:eleven	CMBBc
f:else	6EUYM
f:elsewhere	PNcIH
f:email	)AMXh
f:emi	GNDFa
f:employee	BJ9Hl
f:employer	>IGEe
f:employment	8CO;_
f:empti	JOCJc
f:empty	7LkV8
f:enclos	DCU;a
f:end	GAB4g
f:endet	BJ:@i
f:ends	S?%SX
f:energy	[E;@V
f:enforcement	bOIIB
f:engineer	>G&eQ
f:enjoy	5Ka[C
f:enough	ZfM;3
f:enroll	XG2Bg
f:enrollment	AHFGc
f:enrolment	aE<DH
f:enter	;MH<k
f:entitl	HNBIb
f:entri	MKbZ6
f:entro	PF3^E
f:entry	0GLZY
f:entstehen	HLCEa
f:envelope	LF=R]
f:equipment	DMI?e
f:er	8FN@d
f:eras	GNe>>
f:erhalten	1C0=x
f:erhoben	jLCG6
f:erledigt	>JEKd
f:error	AJ^@G
f:es	O56aT
f:ese	CId@>
f:este	5MDDn
f:et	>;]UG
f:eur	3@LQY
f:euro	OE,7e
f:even	C@5U_
f:evening	HNHFa
f:event	FOAJd
f:every	X@PTH
f:everybody	4HAQf
f:everyone	4^Q7X
f:everyth	]H=LO
f:exactly	HO?Kc
f:exam	YF/7[
f:examination	cG?9H
f:example	8M<Lo
f:except	JbCH@
f:exces	@L:Gk
f:exchange	=J[?R
f:excit	8MKBi
f:excus	HOCBd
f:exmatrikuliert	ZG@JI
f:expect	7DSRa
f:expens	:N@aM
f:expense	@NWGR
f:expir	F;>aR
f:expiration	BL=Kh
f:expire	NMa:A
f:expiry	2DA?s
f:explain	=NBBi
f:extend	9Hc:D
f:extension	S[Z9A
f:extra	QCZ:O
f:f	=>UaA
f:face	aN7IY
f:factura	M:FDX
f:facture	WOa?:
f:fail	eI_;4
f:fair	@Nb8X
f:faire	:I9Ep
f:fait	?LaGE
f:faithfully	cNIL>
f:fall	cEO7C
f:fallen	GM8Gg
f:famili	eJCP<
f:family	9CGh=
f:fancy	VGX@E
f:fare	4FTQW
f:fast	9L[TJ
f:father	[MK[?
f:fault	AKM@^
f:fecha	DFF?f
f:fee	MK1aP
f:feet	7K[aF
f:female	AMBJd
f:fergal	^M>MX
f:fetch	>LWBX
f:field	@CE;_
f:file	cESN>
f:fill	)Eg>W
f:final	a^,GR
f:finance	JEX:N
f:financial	bKA>C
f:find	=HBMh
f:fine	j??LD
f:fined	?NFf:
f:finger	FL=Jh
f:finish	G@]1N
f:fiona	^N7Kc
f:firm	CNAaE
f:first	S=XZ=
f:fit	aN>EI
f:five	LWRa<
f:fix	aK>IE
f:fixed	:K@Ck
f:flat	YI3_F
f:flight	aHRV?
f:floor	9KRaI
f:flower	ENA;i
f:fly	PLa@E
f:flyer	=LGMb
f:fob	YK;HX
f:fois	^I>KH
f:folio	NO@Oa
f:follow	hA[N5
f:food	eD=V6
f:for	=EZaI
f:force	EM=Lg
f:forget	8M]FK
f:forty	<M]DP
f:forward	8J>Ep
f:found	PFa;F
f:four	a@TY8
f:fr	5B=e>
f:frai	<B[2W
f:frau	I=;?d
f:free	D:9Ij
f:fresh	3GYA]
f:freundlichen	?MXKW
f:fri	9E/_T
f:friday	VF79a
f:fridge	8K>:k
f:friend	=Ia=Q
f:frist	>IWFQ
f:fristgerecht	ZK^C8
f:front	4FK=k
f:ft	IMGGc
f:fuel	AM;Hj
f:full	"<THp
f:fund	H:NWS
f:further	[;<8a
f:fällig	AH?Dk
f:für	LAl:8
f:g	=BR2_
f:gaat	YK>8R
f:game	SN[:D
f:gap	GNkN6
f:garanti	UN?MT
f:garantie	AI7Fj
f:garden	AKEAe
f:gas	8GCGk
f:gave	:aEEa
f:gb	<ZjF6
f:geben	aF8@H
f:geehrte	AA?Ab
f:geehrter	?B=Bg
f:geen	7F8:r
f:gegen	bLDJC
f:gegenstandslo	ZG=EO
f:geht	aE4a<
f:general	<L_YA
f:gern	QLaT5
f:get	B>a5Z
f:gets	REMl2
f:gibt	[I@FL
f:gift	0BS9a
f:give	)Eh8T
f:given	KFe3G
f:giving	<L4ZZ
f:glass	8J6aP
f:goes	a?>SH
f:going	I@aLI
f:gone	<YRQM
f:good	K9aJJ
f:got	KEcQ>
f:grab	8G[BO
f:grace	fFOA4
f:gracia	]Ha99
f:grant	LFO2b
f:grati	:D;<o
f:green	fEH3@
f:groetj	]C5[;
f:gros	WG/<e
f:ground	@M@Cj
f:grown	YKCY@
f:gruß	WD^:@
f:grüße	>LCDe
f:grüßen	?MXKW
f:gst	<I:<p
f:guarantee	<K2Bs
f:guest	HG:_G
f:gute	8Ja<O
f:gwen	@NDaK
f:h	UB11^
f:haben	TG^?B
f:hacer	<LFGf
f:had	=F2aS
f:half	Z>NNG
f:hall	0F9Ni
f:hand	_BbK9
f:hang	8MUKW
f:happen	;Ca;L
f:happy	,F[Ra
f:hard	qM:;5
f:hasta	GB>Ae
f:hat	ZV-d;
f:have	D>WJS
f:haven't	dI2QM
f:having	DMI@a
f:he	XAVd6
f:he'll	0H;Th
f:he's	<Ja=N
f:head	TIR0]
f:hear	#FbZJ
f:heat	BF3^W
f:hebt	BK=Fg
f:height	INGJa
f:hello	ELB9h
f:her	HFVa@
f:herr	V>U3R
f:het	^6DRG
f:hi	;=5bG
f:high	aHUW;
f:hill	WNB@U
f:him	YG=OM
f:hire	:HaaA
f:history	@MKMc
f:hoa	aH??M
f:hoeft	8F/<t
f:hold	O<LMT
f:holiday	MA@(d
f:home	<AHaU
f:hon	kJ5U6
f:hope	5Kd;X
f:hora	9a99N
f:hospice	[M;VA
f:hotel	DL>Ff
f:hour	2CX4_
f:hous	4EaHS
f:house	]CC6P
f:how	?U<TZ
f:hr	0]GE]
f:hui	]C?KJ
f:i	G9PDY
f:i'd	XFR>K
f:i'll	;I:Uj
f:i'm	:J^,_
f:i've	KHVa:
f:id	>_KY;
f:identification	@LaEE
f:if	nLcH%
f:ignore	UG?VI
f:ihn	YM;DW
f:ihnen	/BEa]
f:ihr	:DSEU
f:ihre	N4IC[
f:ihrem	=IDGg
f:ihren	aJ=GH
f:il	?9N^M
f:im	?[YDJ
f:immediately	HKAKc
f:importe	<J5Dt
f:inc	CICHa
f:incl	[M@KQ
f:includ	L]e1=
f:include	BJ?Id
f:income	V=+0l
f:increase	6KUK_
f:information	(?G5v
f:inside	@Lb=C
f:inspect	LNCLa
f:inspection	aHWDB
f:inspector	<La:H
f:installation	AM<=h
f:installment	eHLM<
f:instalment	b/:9N
f:instead	<JU8a
f:instruction	2HO?g
f:insur	FH^;J
f:insurance	0>YFS
f:insurer	:CZ8V
f:interest	l<L.:
f:internet	=G^FN
f:into	5BS=c
f:invit	DLFIa
f:invoice	4XK?a
f:iron	9G@Em
f:is	=EXRV
f:isn't	aC,EY
f:issu	@@T8^
f:issue	2Ge>H
f:ist	<UEN]
f:it	D=VF[
f:it'll	cHVA:
f:it's	SRaH;
f:item	QC=@b
f:its	3E@:v
f:itself	UCN0S
f:j	7Fa?J
f:jaar	:Fa7L
f:jahr	;HdE@
f:january	MGP=X
f:je	A:i"H
f:join	8IG8i
f:joint	@KaGE
f:jour	D?aIN
f:july	3=@Es
f:jun	<CFEa
f:jusqu'au	WD[2E
f:just	U>[KD
f:k	2@IGb
f:kan	dHaD0
f:kann	OJ@@Y
f:karte	1HjAM
f:kaution	HMBMa
f:keep	KRgA@
f:kein	iEV>3
f:keine	VJ[>F
f:kept	;KdW>
f:kettle	7LDBm
f:kev	9JaHX
f:key	hLGX5
f:keys	8KW7Z
f:kg	BKB=g
f:kind	PJ?[F
f:kinderen	BK5aI
f:kindly	CEV9Z
f:kit	VLE;[
f:kitchen	>KYTJ
f:kl	NJEAb
f:km	8C0p2
f:know	S?P0W
f:kommt	DK];S
f:konto	]>7AM
f:kost	@K;^J
f:kosten	UH5?[
f:ksh	gA24E
f:kunt	XJbB6
f:kwh	^E%2[
f:können	;G[=O
f:kündigen	@LVGQ
f:kündigung	=EaCL
f:l	:FDEj
f:la	8JZaC
f:laat	AKV?S
f:lads	aMGEC
f:lamb	_MZN=
f:land	MJM;Z
f:landlord	DFa0T
f:lane	GKIBa
f:laps	cDCS=
f:large	=K?[W
f:larkspur	<K?Wc
f:las	^_0Y5
f:late	a6"^=
f:later	^?n8-
f:latest	*I4aY
f:le	a[[";
f:lead	fNIL:
f:leak	>L]EL
f:learn	>NGGd
f:lease	WFP<N
f:least	>[GAW
f:leave	R[PY?
f:lee	VCA?W
f:left	LNH,^
f:leider	=IgF9
f:leisure	aGBBD
f:lens	AM@Ge
f:less	9=b;V
f:let	6C_A[
f:letter	QA6[W
f:lettre	BJhI7
f:library	>MCAg
f:licence	TE[T?
f:liebe	=@9aX
f:lieferung	ENDEa
f:lieu	]H1Ad
f:life	FJ6Hk
f:lift	U<33d
f:like	B?MRV
f:limit	UH3Dd
f:line	V=7LR
f:link	9KIIi
f:lion	BNFMc
f:liste	8IAaH
f:little	EM8]P
f:live	5GZ:X
f:load	>LDKf
f:loan	9FE[Q
f:location	>HJGb
f:lock	7LW>a
f:lodg	aIP7G
f:log	?MaKN
f:long	>DE9a
f:longer	LAj:?
f:look	1_aIO
f:lose	CNSd9
f:loss	VN?H^
f:lot	PGCh8
f:lower	cEOb1
f:ltd	GEeG@
f:luck	=M?De
f:lunch	9KUcE
f:m	C;WNS
f:machine	9IRCe
f:madame	0D?Va
f:made	L:EB_
f:mahnung	:KCHg
f:mail	E>SOT
f:main	BNDIh
f:maintain	]d@G3
f:making	>LaAI
f:male	CMELa
f:manage	[H;CP
f:management	4a<EW
f:manager	9Mb;K
f:mandat	UH;DQ
f:mandate	<MVK]
f:many	.JjXI
f:march	<M@aF
f:marcu	KH9Bb
f:mark	[I<IR
f:mastercard	aHFMB
f:match	NLF@Z
f:material	FMELc
f:maternity	>NaLC
f:may	c5UCB
f:me	J;ACb
f:mean	]JgB5
f:meanwhile	bOKI@
f:measure	EKFEa
f:medical	9=Y1a
f:mee	SICaA
f:meer	8DE<g
f:meet	O;ART
f:mehr	FD^;N
f:melden	JN:Lg
f:member	VIa:D
f:membership	=KY<V
f:memorial	aLFGD
f:mend	QJ?RR
f:menu	cMDY6
f:merci	'@?Ht
f:merry	;IJBg
f:mes	OLaHC
f:messag	c8aE@
f:message	UL;FW
f:met	MA-n8
f:meter	iH97E
f:method	9KMLh
f:midnight	PF&2n
f:midwife	?NDBc
f:mijn	_H@CJ
f:mile	4?[RN
f:mileage	>E?Gj
f:milk	aME<P
f:min	[@WEC
f:mind	^FD:P
f:mine	?L=:h
f:minimum	RGU^5
f:minut	DF:aS
f:minute	COL=e
f:miss	g?aI2
f:mit	P;e7@
f:mitteilung	CJILa
f:mm	CGCEe
f:modem	JL?Nb
f:mon	8C0aN
f:monday	1JC<q
f:money	J7S_J
f:montant	_C6CH
f:month	oH]11
f:monthly	SAY9L
f:more	@8Q.^
f:morn	SI=OX
f:most	4Ja5R
f:mot	aLXF=
f:motor	CIY?Q
f:move	5Hh8N
f:moved	^D4QQ
f:moving	@MIIa
f:mr	D58=n
f:mrs	V>0*b
f:ms	9D7<o
f:much	2]6E^
f:mud	VL]C@
f:mump	BGCEh
f:mushroom	IM=Ie
f:music	CJDKa
f:muss	@J[GK
f:must	D4_]C
f:mutual	9H:Rd
f:my	@Dd%V
f:möchten	BGgC:
f:möglich	[DS@E
f:n'avez	DG7Hk
f:nach	5]UFN
f:nachzahlung	?LaKI
f:nada	.H>Et
f:name	O?CaF
f:named	;JL=_
f:nd	YaC=@
f:ne	9?n1C
f:near	:NNCf
f:nearly	AJKaA
f:need	8>LId
f:needn't	3@=Ks
f:neither	rL:68
f:net	5EBHk
f:neue	.Is<1
f:neuen	8Hc9J
f:neuer	7KXGb
f:never	BGP<^
f:new	>HmBE
f:next	3U[CX
f:nicht	=4]*X
f:niemand	PJ:aA
f:niet	I2^JF
f:nieuw	?Jl>4
f:night	X@EaD
f:nil	84K>m
f:nine	S:2C_
f:no	::e.]
f:noch	NC@>]
f:nominate	pN@=3
f:non	]8IY@
f:none	:J8Kr
f:noon	O>]GI
f:nor	hM<8E
f:normal	FKABf
f:nos	/Gd8J
f:not	;@aAX
f:notary	8K;aP
f:note	5FK@h
f:noth	"LUHm
f:notic	INW^>
f:notice	C?ALf
f:nous	"<^YI
f:now	8UbDQ
f:nr	CM@ZM
f:nt	cMEH?
f:number	c+X:C
f:nurse	7K;gQ
f:objection	aO]M9
f:oder	bDaB3
f:oe	DI=Ch
f:of	NEO@Z
f:off	U9a0N
f:offence	8FTZO
f:offer	T@OUI
f:office	GaLNM
f:officer	>KLZP
f:official	KOAId
f:ohne	YHdA6
f:ok	^E8>O
f:oktober	?McI@
f:old	OEf>C
f:om	EJ4aH
f:once	i;VW1
f:one	a0MTD
f:ones	@Ig=B
f:online	Q?fP9
f:only	S9"Qe
f:ons	;JaDU
f:op	G5XSK
f:open	Q=HAX
f:operat	DLb=B
f:operation	FMDDc
f:opt	CMJFb
f:or	g8ZW-
f:order	UW71W
f:ordinary	SI<CX
f:original	=J<Fo
f:ort	FIHIb
f:other	VEV.N
f:otherwise	rHVI'
f:ou	dLIL=
f:out	@9[PR
f:outside	TJ<;[
f:outstand	5G??t
f:over	7SeOF
f:overall	GJAIa
f:overdue	lNKG5
f:overleaf	@H;>m
f:overtime	CNBJf
f:owe	4;8?z
f:owed	K@0Le
f:owing	/@K?t
f:own	,I[XL
f:ownership	IN=Oe
f:p	L9OXM
f:pagare	ALAFb
f:page	9A:Sf
f:paid	6='A~
f:pancak	@IF6k
f:paper	C@3^Q
f:par	RHU?N
f:para	0Ef8F
f:paragraph	6NNMj
f:parent	1H<gQ
f:park	0I?Mf
f:part	a9TBE
f:parte	>MLJd
f:partner	TIQa8
f:party	cJR8C
f:pas	XDf<6
f:passe	?JLBa
f:passenger	GN@Id
f:passport	a@(]H
f:passé	K@[ML
f:past	8FZWI
f:patience	9M^HR
f:patient	:?24s
f:patrick's	INEJa
f:paulo	DICAc
f:payable	G;P,b
f:payer	QD@JW
f:paying	NaJ2W
f:payment	MT9OX
f:paynow	CLA?c
f:payroll	0]9WY
f:pays	1JWZJ
f:payslip	>LJOc
f:penalti	@MaJI
f:pencill	bNTA@
f:pendiente	4HAJn
f:pensez	EKgG7
f:pension	@F6?p
f:pensioner	UM??]
f:per	^6LXD
f:performance	?IDGe
f:period	[FL5Q
f:periodo	AI=Df
f:permanent	ANJHc
f:permission	aOC>T
f:permitt	JMbCJ
f:person	Q@?6a
f:personal	FJS>W
f:pesa	aNGGB
f:pets	@GHCd
f:phone	J<ISU
f:photo	a>__*
f:pick	1JO>d
f:pin	<LKGb
f:plac	TF^a3
f:place	G=RSP
f:plan	YRaF>
f:plann	KI@Dc
f:plaza	nDAZ2
f:plenty	COIFe
f:plot	JL@aF
f:pls	hB<CB
f:plus	,@]4^
f:pm	4C6Pg
f:point	ZK_7A
f:policy	X?L7S
f:policyholder	JL<Lg
f:poll	DJBCa
f:pool	fK=<D
f:pop	;LlD:
f:por	Hai07
f:port	<HI6f
f:pos	GMHDh
f:position	CM@Wa
f:post	L;ZGN
f:pot	?IILf
f:potato	DL:?f
f:pour	08iK?
f:pp	@KKaL
f:practise	EOY];
f:premium	CBm9:
f:prepar	_NY@A
f:prepayment	[O<FT
f:prevail	:M]MK
f:previa	?KaEB
f:previou	bDMAF
f:pric	5D;4u
f:price	[TO#P
f:primary	HL=Mg
f:principal	SFL<T
f:print	MF36n
f:prior	YHaK9
f:private	>L:Ya
f:prize	UL<g8
f:probably	cNB^9
f:prochain	La>C@
f:product	=MDGj
f:programm	DOeF?
f:promis	^MFa7
f:proof	7HX6X
f:properti	AOINb
f:property	OWbO8
f:propos	HNIIa
f:proprietor	9L]IK
f:protect	>AO7_
f:provision	;M@Kh
f:prélèvement	ZB=HU
f:public	Y=Z@I
f:puede	SaV?4
f:purchas	=I6Hl
f:purchase	7]2?d
f:purple	ULX;L
f:put	@CT^F
f:qty	aGA>G
f:quarter	ZHE?P
f:que	S^+2M
f:queda	5MEMk
f:queri	^]>M;
f:question	0^GVT
f:questionnaire	IOF:k
f:quick	?MU@[
f:quiet	aLM@A
f:quill	_L>?L
f:quit	>M@Id
f:quote	@NHMc
f:r	BaFJP
f:rabi	=GQc@
f:rail	FFCLg
f:rain	JOFGc
f:range	IJIGa
f:rate	M:U>S
f:rawcliffe	JNGHa
f:rd	.[EHh
f:re	3=;>o
f:reach	4D2Uh
f:read	dCHX=
f:ready	OCV0Z
f:real	;H>6o
f:reason	LD[-M
f:recargo	a_ED8
f:receipt	S?%Ba
f:receiv	9:HZZ
f:receive	III>a
f:recharge	@KXCP
f:rechnung	ALFMd
f:rechnungsbetrag	;ICMg
f:rechtzeitig	NEg=<
f:recibo	8a<IW
f:reconduit	<HSDS
f:reconnection	fOGH<
f:record	3@RWZ
f:red	<J_FI
f:reducción	GLGJa
f:ref	JD;9e
f:reflect	9MSKW
f:refresher	ELl?5
f:refund	5A_-U
f:refundable	GL@;h
f:refuse	DIfK>
f:reg	AG>Ad
f:regard	a@CME
f:register	7H>9t
f:registrar	CNEKb
f:rehearsal	AG@6l
f:reken	CK9;j
f:releas	>Ka<Q
f:release	DN@Ib
f:rely	DMI?e
f:remark	ELeK@
f:reminder	BE=@j
f:remit	GM?L_
f:remitt	=JH=d
f:remove	RMb?=
f:rendez	>JZ[@
f:renew	"<{_,
f:renewal	0Bl@>
f:renouveler	HLdJ9
f:renouvellement	:F]EJ
f:renovarla	CLaG?
f:renovarlo	@IcG@
f:rent	JFX/T
f:reopen	<NLIg
f:repaid	<8FXb
f:repair	8EH9e
f:repay	7JBLl
f:repayment	Z?Q_8
f:replac	PGaR>
f:reply	?K2Ni
f:report	BDGbK
f:request	?YHRV
f:requir	4@ZNa
f:require	NO?Ma
f:reserv	;MAaO
f:reserve	GNIKa
f:resident	=JS[L
f:rest	]DSa7
f:reste	1B8Eu
f:result	/EEaV
f:retail	:J@Bl
f:retest	EHT;T
f:return	CT2Wa
f:review	kES97
f:reward	[L^H@
f:reçu	EI;Gf
f:rien	8EWEY
f:right	VE=Ga
f:ring	H=F_L
f:rise	KMC:b
f:risico	BD[;J
f:rn	KMAKa
f:roll	?Gn1=
f:ron	;I@=l
f:roof	=E:Rb
f:room	V@WJF
f:rota	BM6Y]
f:round	QEf(B
f:row	<GBRT
f:rs	=QTMY
f:rule	<@CKi
f:run	RBK:W
f:runn	;MD]N
f:runs	]CR1M
f:rusty	ILDIa
f:régler	=K<Jg
f:s	.@KWZ
f:sad	8LD=m
f:safe	8aI:]
f:safety	RJd>:
f:said	^F;MC
f:salary	6H?Hp
f:saldo	Va4_6
f:sale	L=HLY
f:saludo	:MGBh
f:salutation	TML<T
f:same	FB@Pd
f:sample	>G8?k
f:san	aMEJB
f:sans	N?i/;
f:sat	7GTXP
f:saturday	8J>>o
f:save	SEI=W
f:saving	>JRIX
f:say	)GXJa
f:says	KG[@P
f:scan	@MCdN
f:schicken	EN@T^
f:se	L>MVL
f:seal	@JA[T
f:search	ELCBf
f:season	=LjZ5
f:seat	_=SZ9
f:second	a;6FT
f:secretary	aKYO?
f:section	ZL>TF
f:security	'aT2P
f:see	3EaKV
f:seen	8GGaN
f:sehr	897;l
f:sein	[H[G<
f:seit	AH=Ei
f:selbst	UKIa?
f:sell	9[YGG
f:seller	>M^EQ
f:send	T6JNS
f:senior	XIX6M
f:sent	c[E2A
f:sepa	UH;DQ
f:sept	8MCaF
f:september	aF?CJ
f:sera	d8:&T
f:seront	XM_D9
f:serve	GNBDc
f:server	BM=El
f:servic	GH2Al
f:service	aPLCC
f:session	@LM5n
f:set	B>FMa
f:settl	WG2AV
f:settle	INHAg
f:sgd	@I@Hk
f:shall	NDcL@
f:shar	;>:7r
f:share	]G4>Q
f:she	>H]RK
f:sheet	BKDFd
f:shift	>MaZ@
f:ship	UGV@M
f:shoe	AG>Gj
f:shop	d@E9H
f:shopp	9H^DZ
f:should	6BUDb
f:shout	IJ>VU
f:show	>8U.d
f:shown	;JIGa
f:shut	QJW>P
f:si	.@cVE
f:sich	YQV4F
f:sie	L7V@U
f:sight	LNFCc
f:sign	3LIcT
f:signature	2CaWF
f:sin	?Ha8T
f:sincerely	6L>XU
f:sind	*>aOR
f:singapore	9@Mb=
f:single	@JYJP
f:sister	>HZQO
f:six	?He9M
f:skip	hF>D=
f:sleev	EOEb@
f:slip	fHa2=
f:slot	@HE]S
f:small	;H?<k
f:smell	;KaHR
f:smt	JN=Ne
f:so	J<O?[
f:society	9NIYa
f:sofern	>KOa9
f:soft	aHM==
f:software	aME?F
f:soit	JM@Jc
f:solicitor	fLWH5
f:solidarity	:G<Sa
f:solo	[E_<>
f:someth	0Hg,S
f:somewhere	8bGLI
f:somme	VC:JT
f:son	6JFaL
f:soon	6Fg5U
f:sooner	bM:<K
f:sorry	*WM<h
f:sort	aBW-F
f:soup	AMIFc
f:south	GIHHa
f:southbound	EKGHc
f:spare	CK<Ih
f:spend	5GHKf
f:sponsor	XNE@S
f:sport	=MDU]
f:spot	@L_AM
f:spouse	CDDDa
f:spread	a<FJU
f:spring	MD=QY
f:spätesten	3AWAV
f:st	o<@/=
f:staat	9J=dF
f:staff	8JN8f
f:stall	YF>[D
f:stamp	fGV9:
f:stand	<9XSa
f:standard	DKhA?
f:stat	INaKC
f:state	6DT?Z
f:statement	:]AFW
f:station	MHW4P
f:statt	@QBHa
f:statu	'@;2}
f:stay	"BjDQ
f:stellen	@KUWJ
f:step	aM?DO
f:steuer	DK5Hn
f:sticker	NZJ?P
f:still	DQn7?
f:stitch	cLG>H
f:stop	KWT0P
f:stopp	CI?Dl
f:storage	HL:Gg
f:store	7[DH_
f:strand	8JCcG
f:straße	IN@Le
f:street	6H35x
f:stub	AJCHb
f:su	6aH[M
f:sua	BJ:;i
f:subject	YB9UR
f:submitt	KNBLa
f:subs	JMK=b
f:subscription	;I:Mh
f:successful	<NKDf
f:sufficient	adCK.
f:sum	kBY77
f:summer	^>a3B
f:summon	XO<BY
f:sun	HC8UU
f:sunday	aIL=B
f:sur	h>(7I
f:sure	Pa@BC
f:surgery	8IXWM
f:surveyor	YM>GU
f:suspend	a_@B8
f:swap	3<@Bo
f:swimm	OL?:d
f:switch	F]bD;
f:system	=NGaU
f:t	:B@3j
f:ta	UF9;T
f:table	8I2]^
f:tag	=GeEE
f:tags	=cVJ;
f:take	Y,aS?
f:taking	<Ka^:
f:talk	:L_4K
f:tan	BM@Gf
f:tank	LJX6V
f:tanker	?L;<g
f:tap	2MAXa
f:tard	>LPK]
f:tariff	LOdJ<
f:tarjeta	dHX_2
f:tast	dNFE>
f:taste	5N<Tc
f:tax	O0>Ec
f:taxable	HNGMa
f:te	;=K,a
f:teacher	6K8fE
f:team	DH9Q^
f:tear	6G=:r
f:telephone	OIN:X
f:tell	,bI=a
f:ten	_?JWA
f:tenancy	@MLI[
f:tenant	TIM=W
f:term	Z==OS
f:terminat	HNEMa
f:test	O=[PD
f:text	>G;V_
f:th	SJU:S
f:than	QCgD>
f:thank	I80Ta
f:that	W=tC2
f:that's	a6UJA
f:them	XAgH7
f:then	[Mx/&
f:there	<:C<m
f:there'll	>KADj
f:thereafter	qCO;)
f:therefore	>M>En
f:these	:SU7a
f:they	PEV'R
f:they'll	CN]@I
f:thing	QF<TV
f:think	E=MB_
f:third	<ONMe
f:thirty	CO]Y?
f:this	;SEAi
f:those	gFH2C
f:though	>IlG6
f:three	T=@EX
f:through	aOEQ<
f:thu	BF7i>
f:thur	?MJAf
f:thursday	WHa.H
f:thx	ALG@c
f:ticket	1<LbN
f:tie	IJ@f=
f:tien	=LBGd
f:tiene	>LBGe
f:till	HE97m
f:time	=PPTT
f:tin	gMO==
f:title	WH9@T
f:to	JLa@M
f:today	4FPRV
f:together	P]+7_
f:token	=M=Dh
f:told	@JIF^
f:toll	@M7?r
f:too	fab/-
f:tooth	;LAFg
f:top	^CM:I
f:torch	PLA<a
f:tot	I?a/P
f:total	I=CJa
f:totale	GMFLd
f:touch	CM?Df
f:tout	HLO=[
f:toward	WN@IX
f:towel	YM>DW
f:town	ALT8a
f:trade	]NE?N
f:traiga	XFR^:
f:tran	FLCJb
f:transaction	7J=Dq
f:transfer	S?/-n
f:transferable	IKeH<
f:transferr	JO=Od
f:transport	=BcAE
f:travel	4EfGI
f:treat	UMI;[
f:treatment	HNdM>
f:tree	?G@9o
f:trent	?FMLg
f:trimestre	@MEId
f:trip	aMjD2
f:truck	SL@?Y
f:truste	^MHa:
f:try	SC0Ac
f:trésor	gEAG:
f:trésorier	BKDFc
f:tuesday	WE75Z
f:tun	[L8J[
f:turn	LC6Sa
f:tv	@NG=j
f:twelve	=L]WC
f:twice	)J@ca
f:two	"Nh^H
f:tx	EMGNb
f:type	=IgH>
f:tyre	<K;>k
f:u	?RY?S
f:uiterlijk	@LCGe
f:um	/WG>a
f:un	+W_SI
f:una	;Hi;;
f:und	0:h?L
f:understand	FM>;i
f:underwritten	NNgN:
f:unique	;NCbC
f:unit	LAY,S
f:unles	HFi:>
f:unlock	=GT?X
f:unpaid	gZ<>6
f:uns	=?Q6b
f:unser	@K;YQ
f:unter	VK@@X
f:until	a?@>a
f:unus	@K_CG
f:up	>JROV
f:updat	2aaLK
f:update	aIa>9
f:upi	>LZ_C
f:upload	NMSa4
f:upto	RM?LY
f:us	?YRKQ
f:usd	6EXGO
f:used	FAI;a
f:user	EMFKe
f:usual	TFJ?V
f:uur	=D5[R
f:uw	LF3UY
f:v	DM=^J
f:vaccination	?K]k/
f:vaccine	?FBAi
f:valable	AL>Df
f:valid	L?;Gf
f:validity	AGX@M
f:valuation	aMEMB
f:value	cF_;8
f:van	F<+aa
f:vanaf	JK:Dg
f:vanzelf	9EV>S
f:variable	LObL>
f:vat	<D<?m
f:vehicl	8IbCI
f:vehicle	.[j<:
f:verbrauch	6H9?q
f:verlengen	9Ae;@
f:verlängern	:Ga_2
f:verlängert	8FV:V
f:verlängerung	BJgF;
f:vermieter	FJ=Dd
f:vers	MaHL:
f:versichert	JKaLA
f:vertrag	AJ_>F
f:verwarnungsgeld	FJ;Ji
f:very	:FnD=
f:vets	aE:]5
f:veuillez	QIH6a
f:via	]E?VD
f:viajar	GLcJ<
f:view	OYP8N
f:village	:NE>j
f:visit	EE]a<
f:voice	?OFOc
f:void	V_QH>
f:vollständig	?LDKd
f:vom	:W6Bc
f:von	0<L5f
f:voor	P_U;@
f:vorauszahlungen	@H:Dm
f:vorgang	MI@GY
f:vorher	[GV=G
f:vorliegt	NJ5D[
f:vos	NFV;R
f:vote	TNG^?
f:votre	>8Z%]
f:voucher	aLKMC
f:vous	5*fQF
f:vóór	<IR=Y
f:wage	ZIE<O
f:wait	]@T<F
f:waiv	[E:>a
f:walk	7HD]P
f:want	:Ut/H
f:ward	>JT]C
f:warden	FNiN7
f:warm	UGEa<
f:warrant	fN<H>
f:warranty	IKaJC
f:was	.?:Hz
f:wash	=JCAh
f:wasn't	_Ma==
f:watch	=J[BK
f:water	AA3-t
f:way	T[J;M
f:ways	WMH@S
f:we	I>ZIR
f:we'd	3HN>k
f:we'll	DK9Kj
f:we're	L<KNT
f:we've	KB;aO
f:wear	aHAQF
f:weather	TOH:V
f:web	=a@ED
f:website	[B_5=
f:wed	>I;Fn
f:wednesday	ENCFd
f:week	4<bFT
f:weekend	PIb:;
f:weekly	HMGKa
f:wegwerfen	>MAGd
f:wei	EMBIb
f:weiter	9Ei><
f:weitere	CM=Ke
f:welcome	AJ;9n
f:well	C8KUZ
f:wenn	CLbFA
f:went	6N=Ui
f:wer	bEAJB
f:werden	O@8I[
f:were	1HB@s
f:werkstatt	>FdC>
f:wet	OK:;a
f:what	^AW3H
f:what's	]K;9R
f:whatever	QJgI7
f:wheel	D^?II
f:when	W9@JX
f:whenever	;N<Fl
f:where	3GG9g
f:whether	GHGaF
f:which	IEfAG
f:while	CBhH?
f:who	d>O(J
f:whom	AH>Gf
f:whose	@K?Xa
f:why	5[=:W
f:wie	@L:Jg
f:wieder	7L@^O
f:wife's	@N@Lg
f:wij	;?H;b
f:wilt	>CgDC
f:wind	ANd8U
f:window	<C37w
f:windscreen	LNfN:
f:wine	BNK>g
f:wir	B6^IO
f:wish	PDR_@
f:withdrawal	AGCGi
f:withdrawn	=OKMe
f:without	U?kJ3
f:wochen	9EWES
f:won't	M>[GL
f:word	]J;?S
f:wordt	UB_5C
f:work	3MRYY
f:world	FL7?j
f:worri	@Ma[B
f:worth	CKQ<Z
f:would	PFaR?
f:writ	5JZXJ
f:write	Z<;;[
f:written	<LFLa
f:wrong	IX8AY
f:wurde	?HXCR
f:x	S=C-a
f:xmas	@IKMa
f:xx	CI>ZY
f:y	L7=jB
f:yard	fMIJ:
f:year	?>WBZ
f:year's	?KoC7
f:yearly	GOHNa
f:yes	GH_[?
f:yet	4LVBa
f:york	@KK?e
f:you	7NWE^
f:you'd	2>caG
f:you'll	#;mY@
f:you're	]1NDI
f:you've	7Da.R
f:your	6@J[c
f:yourselv	NL>RT
f:zahlen	?Ea@K
f:zahlschein	dJGJ>
f:zahlung	MA1=_
f:zazzl	>LEDh
f:zolang	>IBBg
f:zone	9JcAD
f:zu	Q9S3S
f:zum	H>Y9R
f:zurück	?K9Ij
f:zwei	;IDKg
f:{x}	II9Ho
f:£	?P>Oa
f:à	G.c(Q
f:è	YG28W
f:échéance	7I8Fo
f:été	IN@Lc
f:über	@JRF[
f:überweisen	XAK@M
f:überweisung	ZK@GM
f:€	OBQ:U
f:₹	JMCLa
ff:! !	SKT>O
ff:# !	?K^>Q
ff:# #	CKM/a
ff:# $	X6DAQ
ff:# %	_>OEC
ff:# :	BCFcM
ff:# a	=;P.d
ff:# am	T>+bH
ff:# and	?C>bR
ff:# appli	jN@F=
ff:# as	>MFaF
ff:# at	VI3[L
ff:# b	MJaAE
ff:# before	=LQMa
ff:# bis	MO=Oe
ff:# book	IK8Lh
ff:# c	@FU<a
ff:# cash	UK@b>
ff:# cent	JGaFA
ff:# charge	cNHLA
ff:# clos	MN<Jf
ff:# cr	>FKKh
ff:# d	CFY<L
ff:# day	SN;Cd
ff:# days	CVa/K
ff:# deposit	3G6Qa
ff:# each	aH@8O
ff:# eur	.AN8^
ff:# euro	OE,7e
ff:# fee	hEDB9
ff:# for	L@KMU
ff:# from	7H5Gu
ff:# gb	<ZjF6
ff:# goes	GNHKa
ff:# gst	IMCEf
ff:# h	SE63^
ff:# has	IK2aS
ff:# hour	CJZ=N
ff:# if	WH?>Z
ff:# in	4F3/~
ff:# is	3IAbQ
ff:# issu	9E_NV
ff:# k	?H0Eq
ff:# km	8C0p2
ff:# ksh	fHFG<
ff:# kwh	KG(;w
ff:# left	?K6Fo
ff:# m	DIT3[
ff:# mile	BH8T_
ff:# minut	AJ>Dl
ff:# month	N?POO
ff:# must	BMHDf
ff:# nd	YaC=@
ff:# of	TAQ>P
ff:# on	e_SW.
ff:# one	Q=THP
ff:# or	I;I+d
ff:# over	@JAIf
ff:# p	UA;VO
ff:# paid	+D=Sh
ff:# payable	@LfL?
ff:# payment	nNNL3
ff:# per	_AgC3
ff:# plus	>KCGh
ff:# pm	4C6Qg
ff:# point	_OUG>
ff:# r	@JWMQ
ff:# rd	2aNMa
ff:# room	HLBGd
ff:# san	bMFLA
ff:# shall	8MCLk
ff:# sharp	<MC_H
ff:# single	CKBMf
ff:# st	iBPG;
ff:# t	LMAMa
ff:# tax	LOKBb
ff:# th	SJU:S
ff:# this	3GLTh
ff:# total	GLH=f
ff:# u	IKIIa
ff:# unit	AMBIc
ff:# until	LPCJa
ff:# usd	<FTKQ
ff:# uur	=D5[R
ff:# was	IN?Hi
ff:# week	:I]YG
ff:# when	aGMO@
ff:# will	A]/VV
ff:# with	;IY9a
ff:# x	1C7<y
ff:# year	MIR?S
ff:# {x}	sLT=/
ff:# £	g/5V>
ff:# €	OJJ2a
ff:% #	:J>El
ff:% .	QIM?O
ff:% and	WMaC:
ff:% from	JNFKa
ff:% of	gKM;:
ff:% off	_J99J
ff:% on	cOH@C
ff:% p	bHBCE
ff:% penalty	SML]>
ff:% per	bM9FF
ff:. #	T;]NC
ff:. :	@MTGU
ff:. accru	hNIK9
ff:. by	=LI_F
ff:. {x}	?F>@j
ff:: #	I>=V]
ff:: $	N@_[:
ff:: a	SM9]H
ff:: cashier	IMIJa
ff:: dr	CICBc
ff:: f	LOELa
ff:: it	JN8Li
ff:: k	JO:aF
ff:: mrs	=MIFj
ff:: n	JMaM?
ff:: nil	1IILp
ff:: no	<Hf??
ff:: none	<K:Ko
ff:: noth	AJ;Li
ff:: off	KMlH3
ff:: one	=N=Hk
ff:: payroll	@^>MI
ff:: please	9MF_M
ff:: r	9_>FK
ff:: s	IMDKc
ff:: see	fKGC@
ff:: send	T?9Aa
ff:: the	cJKC=
ff:: yes	aM[L<
ff:: you	UG:]G
ff:: {x}	[<SDJ
ff:: €	>JVGS
ff:; it	=NSH^
ff:; the	WNLa<
ff:? #	AMKMc
ff:a $	aB:Y:
ff:a .	]A07R
ff:a better	aO[F7
ff:a bill	:GD?k
ff:a charge	=M=Jk
ff:a check	8MYa?
ff:a cheque	<NFJf
ff:a copy	WJR@L
ff:a day	2EKSZ
ff:a deposit	INEe@
ff:a different	>aGNC
ff:a fine	^N]I:
ff:a free	NL?>a
ff:a full	DHa=K
ff:a head	:LE@m
ff:a kettle	FNEBb
ff:a las	7G;^L
ff:a late	hNLL9
ff:a look	@Lc>F
ff:a member	GNK@a
ff:a month	WWX9@
ff:a name	BOGGd
ff:a new	(:pBA
ff:a pagar	BLDId
ff:a payment	COIMa
ff:a penalty	gKT>2
ff:a place	CEE?b
ff:a prepayment	[O<FT
ff:a quiet	dLFD?
ff:a register	UN>Na
ff:a request	8KLHi
ff:a review	kLM?3
ff:a second	aK>HY
ff:a short	;KORT
ff:a sign	OJ>?a
ff:a slot	DNBb@
ff:a towel	aN?FR
ff:a very	@MCCe
ff:a warrant	fN<H>
ff:a week	4AE>s
ff:a year	7FP@Z
ff:a £	IaILD
ff:a été	IN@Lc
ff:ab #	Q?8]J
ff:ab .	8HZD]
ff:able to	aIW:>
ff:about #	@JA<e
ff:about $	CNhM7
ff:about a	BN[Z<
ff:about the	,K8Hx
ff:about {x}	8H8>p
ff:above the	@LVIS
ff:accept our	FODLb
ff:accept that	=MGKf
ff:account .	BcZ?D
ff:account :	RF:K_
ff:account by	DLEEh
ff:account ending	[;LLK
ff:account is	3K7Aw
ff:account number	m6;B>
ff:account on	4]>Ae
ff:accru daily	hOMK8
ff:added .	aOHI@
ff:added to	aLGLA
ff:addres :	^I9FK
ff:admin fee	DNIMa
ff:after #	SH7LX
ff:after .	dJQR8
ff:after due	mONL3
ff:after that	aCfI,
ff:after the	AKa<U
ff:after this	DOaMC
ff:after {x}	^B@2S
ff:afterward .	PN=Aa
ff:again .	OBp3:
ff:again before	:adI6
ff:again by	:HILj
ff:again from	CNCHe
ff:again this	?K>Kg
ff:against the	DKcG@
ff:aged #	MO@Nb
ff:ahead .	9IS=a
ff:aid paid	IHMNa
ff:all !	6DK[a
ff:all .	YLRZ<
ff:all at	cK==G
ff:all day	GKJ>[
ff:all of	^N>;P
ff:all paid	7LFCj
ff:all the	NM9<f
ff:allowance £	FNJNa
ff:along with	GNKIa
ff:already paid	aMDIG
ff:am on	>IGJi
ff:amount $	WG?DT
ff:amount :	@J.Ax
ff:amount due	oF6<8
ff:amount of	WL^K@
ff:amount payable	AILOa
ff:amount you	@MMOa
ff:amount £	0A::s
ff:an .	[CZ6B
ff:an account	YDa@>
ff:an extra	;J_IK
ff:an hour	7J;<n
ff:an offence	>LT^F
ff:and #	NF8i=
ff:and a	^GP[9
ff:and all	]N=JJ
ff:and any	VOU_<
ff:and bring	8MU6a
ff:and come	MO?Ob
ff:and cost	[N?WC
ff:and email	;GJE]
ff:and get	>MFAf
ff:and i'll	>NOOc
ff:and in	JOAJb
ff:and includ	IN@Ee
ff:and is	UL9TT
ff:and it	<NK=a
ff:and it's	UKeG8
ff:and keep	TLa?@
ff:and mail	YN?HY
ff:and no	UIW]9
ff:and noth	HM?Jd
ff:and other	?KINd
ff:and paid	AMKGc
ff:and pay	=HR@a
ff:and return	6M8<r
ff:and send	BKaFG
ff:and tell	<HKKf
ff:and the	[EC/a
ff:and there's	HM>@d
ff:and we'll	[>U4J
ff:and will	.Ka1a
ff:and you	FEV-Z
ff:and your	;DTaK
ff:and {x}	EE6=k
ff:annual review	bKJN>
ff:annuelle :	GL=Lb
ff:another one	GM?Hc
ff:ante del	UG49Y
ff:antrag auf	CLdG>
ff:any .	aL>GF
ff:any more	MN5Kk
ff:any time	K_SS@
ff:anyone .	@OIDd
ff:anyone wish	INFGa
ff:anyth .	B64Hr
ff:app .	0[B[Q
ff:app or	>MXL[
ff:appli .	PM@@^
ff:appli for	AM<Hh
ff:appli to	_MZJ>
ff:apply .	9L=Va
ff:apply for	GHM:a
ff:appointment .	EL;aE
ff:appointment {x}	FLEAc
ff:are .	YM5>j
ff:are cover	DNbID
ff:are free	.FV6a
ff:are no	7IPDb
ff:are not	bFKP=
ff:are on	cMH@E
ff:are request	>aTMF
ff:are sorry	<]IML
ff:are still	7LWHa
ff:are £	KNfK;
ff:around {x}	?KWBa
ff:arrear will	dNMI=
ff:arriv {x}	DKKGb
ff:as a	*IKSd
ff:as agre	IO>Nd
ff:as before	PO6Jk
ff:as it	;NC^O
ff:as of	JNCMa
ff:as per	EBJNa
ff:as the	aMA@H
ff:as this	JONe;
ff:as usual	RH=AY
ff:as we	>OeE@
ff:as well	UE7<c
ff:as you	IJ@Cd
ff:ask again	;JTJU
ff:ask us	A_?DO
ff:asked for	>H;W_
ff:asks for	HOaEA
ff:assessment :	JODKa
ff:assessment no	JNDNa
ff:at #	UA7SZ
ff:at a	aIS<G
ff:at all	YMP[=
ff:at any	Q^_5>
ff:at home	NM>7i
ff:at least	>[GAW
ff:at noon	<Lc?G
ff:at once	[I:TI
ff:at six	GNBLa
ff:at the	K@NQQ
ff:at your	^BL0N
ff:at {x}	aLAGD
ff:at £	LG:Ya
ff:attach .	eH?G?
ff:attend .	BNCbD
ff:attract a	gM=;<
ff:au delà	^I[?;
ff:au plus	>LPK]
ff:au {x}	;MGGj
ff:aucune démarche	GM;Ih
ff:auf dem	aATC@
ff:auf ihrem	@LJKa
ff:auf verlängerung	FMaHB
ff:aufmachen !	FLFFb
ff:auto renew	:Ec9D
ff:automatically .	9IYHM
ff:autopay is	N;IMZ
ff:avant le	B<WXM
ff:away .	_GaH:
ff:b $	]K8JX
ff:b .	DK?Fb
ff:back .	FEc6F
ff:back by	hKP<A
ff:back for	ENC8i
ff:back from	=LM;b
ff:back in	DJ[<Q
ff:back on	JL8>d
ff:back so	?NSGZ
ff:back {x}	[GC=K
ff:back £	HL9Je
ff:balance #	T7GES
ff:balance $	BH8Hl
ff:balance .	?]aLL
ff:balance :	;K5Mq
ff:balance nil	9BCBi
ff:balance of	VN?EZ
ff:balance on	=JHaG
ff:balance s	LNcL>
ff:balance £	43AKt
ff:bank .	aAa;?
ff:bank account	UV5FR
ff:bank by	@NHKd
ff:bank on	VM@LT
ff:bank transfer	@LMOc
ff:base #	DLIEf
ff:basic #	9JKOf
ff:be able	_JK<K
ff:be allow	BOdM;
ff:be at	YM=FT
ff:be back	=NY7Z
ff:be carri	CLZZ9
ff:be charg	?BaBT
ff:be claim	JOaM?
ff:be collect	Ka><R
ff:be credit	:MGFk
ff:be empti	JOCJc
ff:be empty	GNdX7
ff:be fined	EOTZ@
ff:be given	7NfDI
ff:be hand	YMK[?
ff:be in	]H>_B
ff:be issu	WL>GR
ff:be lodg	aMY@D
ff:be made	/?VBg
ff:be moved	CJI?^
ff:be no	?MSHa
ff:be off	DNCAf
ff:be offer	VNcE:
ff:be on	6L5cL
ff:be out	>O]a<
ff:be paid	GGZd>
ff:be pick	?OEAh
ff:be put	cN?ZB
ff:be refund	=LA@l
ff:be return	7KS^V
ff:be seen	@JRXM
ff:be sent	^^AE=
ff:be turn	cOKM@
ff:be used	CL<Eh
ff:be with	)KC9|
ff:because the	DOfK<
ff:because you	8HQGa
ff:been paid	XM8Fa
ff:been told	HNFMa
ff:before .	X=J4U
ff:before it	@KXaB
ff:before send	aO>LX
ff:before that	OJx@#
ff:before then	LTe9<
ff:before we	:JU=^
ff:before you	OLJ8Y
ff:before {x}	Ia4D^
ff:beforehand .	<[YJF
ff:begin :	ENFCb
ff:begin {x}	p@:G7
ff:beglichen .	BK=Kg
ff:behind .	Y^FL=
ff:behind the	@N@Ie
ff:bei der	[L7IT
ff:bei uns	4HVBX
ff:below and	DLEJa
ff:benefit $	JG8Ek
ff:besteht kein	[NaJ9
ff:better price	]OaF9
ff:between #	7L;eD
ff:between {x}	BMEDd
ff:bill #	JNAHf
ff:bill $	aM6LI
ff:bill .	S<<KS
ff:bill is	AMBLh
ff:bill period	dMGB>
ff:bill to	kF85<
ff:bill you	?NCLe
ff:biller #	kKF?6
ff:bins will	_O>HH
ff:bis #	JM<Mh
ff:bis dahin	cCOBC
ff:bis zum	K@E<_
ff:bis {x}	>Te-B
ff:bite :	ILFEb
ff:bitte bis	[?Y@A
ff:bitte geben	]J?CK
ff:bitte überweisen	BNJNa
ff:blood count	IOAGd
ff:book .	?KLb8
ff:book before	>L:]Y
ff:book by	BLFFh
ff:book day	GL<Cf
ff:book on	<MPHc
ff:book the	BLU]@
ff:book with	;K=dJ
ff:bought {x}	EJ=Cg
ff:box #	:I9Ep
ff:bpay biller	kKF?6
ff:bring a	a]1GI
ff:bring it	9MX=X
ff:bring this	2@DaM
ff:but the	?LW_>
ff:but you	aLQC;
ff:by #	<HKaO
ff:by :	CHCEm
ff:by card	V@GBV
ff:by cheque	[NaI=
ff:by direct	RB3Ah
ff:by giro	LO<Ie
ff:by our	?NEIf
ff:by paying	bM<9M
ff:by phone	YKR:K
ff:by post	cNBEA
ff:by that	ZNNa4
ff:by then	rGV6+
ff:by us	HMIMa
ff:by you	b;CMF
ff:by {x}	9ICXa
ff:c #	OGM<Y
ff:c $	CNCKc
ff:c .	6IXFY
ff:ca #	FL@:h
ff:cachet et	IJbH@
ff:call .	EHW<W
ff:call our	DNLHa
ff:call out	ELACd
ff:call the	CN@XV
ff:call to	TG8^F
ff:call us	JMZ]=
ff:can ask	UaTA;
ff:can be	4YcNK
ff:can do	@J^?N
ff:can keep	=L>Hi
ff:can leave	HLY^>
ff:can only	_N?HD
ff:can pay	iIB<>
ff:can stop	;aDEJ
ff:can take	VMG<W
ff:can you	RB8AY
ff:can't be	0C^h3
ff:can't come	:L;[W
ff:can't keep	ZJ?JQ
ff:can't let	@OX^@
ff:can't make	;J7Wa
ff:can't manage	[J>DO
ff:can't renew	LNiK6
ff:cancell on	?MIKd
ff:cannot be	<LaQD
ff:card :	iE;J9
ff:card and	@MI;b
ff:card as	WE<Ma
ff:card is	@NXIN
ff:card on	4GN=h
ff:card or	fI]?0
ff:card will	=LVCR
ff:card you	;aL;Y
ff:carri forward	>MNNc
ff:carri on	UEJ9V
ff:carri over	=KPWN
ff:carry on	?KeDD
ff:cash in	;[^N?
ff:cash or	ZI@YD
ff:cashier :	DKCBm
ff:cashier user	FNHMa
ff:caus .	;]AKN
ff:certificate .	GNCJa
ff:certificate is	<H[ZG
ff:certificate no	NOaM>
ff:certify that	BL8Hl
ff:cette date	=Ia@G
ff:chang .	?G^GI
ff:change given	=La@C
ff:change the	;LOG^
ff:change your	]M7KO
ff:charg #	_J>FG
ff:charg .	FDL?a
ff:charg on	7NIMk
ff:charge .	,BMeW
ff:charge :	@NF_G
ff:charge for	GMFKa
ff:charge is	hNHK7
ff:charge you	CO]@O
ff:charge {x}	_M[J<
ff:charge £	?J;In
ff:check #	:IIKi
ff:check .	]KI<S
ff:check or	bMQJ<
ff:check our	cNJDA
ff:check out	^M?GU
ff:check to	6MZaC
ff:check your	FM]d6
ff:check {x}	VMH=a
ff:chequ to	gNKH:
ff:chf #	HM7Il
ff:choose a	MNbO<
ff:claim :	MO=Od
ff:class begin	aMHJA
ff:clear .	fK=BG
ff:clear fund	@NDLc
ff:clearance is	?NNOa
ff:clos #	@LFDf
ff:clos balance	AKFKf
ff:clos for	ULE;Q
ff:clos on	9LDeG
ff:clos the	<MYGY
ff:clos {x}	TGUW@
ff:coach leav	ANHbA
ff:collect .	CMKNa
ff:collect from	<@_=J
ff:come .	TIO0T
ff:come back	@KO=X
ff:come home	EL>[R
ff:come in	]MPd4
ff:come off	iFJG9
ff:come on	<MZ8[
ff:come out	GL.<u
ff:come to	WF<7[
ff:come with	>NGBf
ff:coming back	FKP>]
ff:company .	ZIdH7
ff:company will	FMEEg
ff:con el	UKcH9
ff:concert {x}	aKJL@
ff:confirm that	ENALc
ff:confirmation of	=A@Ag
ff:consumption #	HNGLb
ff:contact us	HDGNc
ff:contribution $	:LMOg
ff:copy of	?L@Fh
ff:cost $	Ia;>^
ff:cost .	>=^DV
ff:cost of	?LEKf
ff:cost you	UZaK7
ff:cost £	?ICBd
ff:could you	_G<=K
ff:cover .	^NaM8
ff:credit .	EKEMd
ff:credit card	HNDNa
ff:credit of	?LKCf
ff:credit to	;NIGh
ff:customer name	fMF==
ff:customer only	DMGCb
ff:d #	AFV:P
ff:d .	QJ>@Y
ff:da pagare	ALAFb
ff:da uns	PK>EU
ff:dahin können	GMBFc
ff:damit ist	@MFMb
ff:danach verlängert	AM_@D
ff:date .	DF[b9
ff:date :	GF?;g
ff:date of	JFG>^
ff:date rs	mONM3
ff:date {x}	A?"Co
ff:dated {x}	MJ8=d
ff:day after	PMkG5
ff:day and	@J]:O
ff:day at	LOCIa
ff:day for	CDM8a
ff:day is	=NAFi
ff:day of	PK;GZ
ff:day or	?MX^C
ff:day weekend	aLFGD
ff:day {x}	:GN;d
ff:days .	JeM<J
ff:days before	8AKI_
ff:days of	SGWU>
ff:days so	aN>YB
ff:days £	?GDEk
ff:de #	/l/@H
ff:de la	C2RXQ
ff:de votre	OEa5E
ff:dear mr	0;I6d
ff:dear mrs	=E=?e
ff:dear ms	BH@Cc
ff:death benefit	EM<Mg
ff:debit order	8_KNL
ff:debt recovery	aOMMA
ff:decision by	:KNbD
ff:del {x}	,EM4h
ff:delinquent after	aLKM>
ff:dem {x}	@IaBJ
ff:den antrag	CLdG>
ff:den {x}	FLeK=
ff:deposit $	BJAIe
ff:deposit is	BNR9a
ff:deposit of	<JCaG
ff:deposit £	DJ]:O
ff:der beitrag	SE=GT
ff:desk .	;M<Aj
ff:desk or	aMYM?
ff:detail are	cNL[:
ff:detail before	aOMN@
ff:di €	:K8aG
ff:diagnosi :	CLGIa
ff:die lieferung	ENDEa
ff:die mahnung	:KCHg
ff:diese mitteilung	CJILa
ff:direct debit	X<*Hl
ff:direct deposit	7HMOj
ff:discharg :	JNFFb
ff:discount £	CKBMf
ff:distingué .	TML<T
ff:do .	9::Is
ff:do anyth	?=@Gk
ff:do it	FKhA>
ff:do not	'7?Yn
ff:do noth	<If=E
ff:do so	?NXFV
ff:do that	ALbEK
ff:do the	XK[A=
ff:do write	=IMMd
ff:doen .	FL=Lf
ff:does .	DOENb
ff:does not	1<U?n
ff:doesn't suit	FOFDe
ff:don't have	=GORX
ff:don't hear	HNbFB
ff:don't need	4=FCo
ff:don't want	_H9a?
ff:done !	<M?UZ
ff:done .	DM6aT
ff:done the	HO=Ne
ff:done {x}	JMIIa
ff:door .	TI6PU
ff:down .	:MaHQ
ff:dr .	@ILAa
ff:driver :	bLKDC
ff:driver will	>MEIa
ff:drop it	XJ<<Z
ff:due $	eH<JC
ff:due :	HG<Ab
ff:due around	CNGGa
ff:due by	8IGHe
ff:due date	OA:F[
ff:due on	aKG_:
ff:due to	9LXF^
ff:due {x}	V<*2]
ff:démarche à	GM;Ih
ff:dû :	=HLNf
ff:e mail	EMR?]
ff:e oe	IM>Gc
ff:e transfer	FLD=f
ff:each .	:LH[M
ff:each month	gETD=
ff:each time	TBE6a
ff:earn #	^NSI?
ff:ee ee	EFBCa
ff:een nieuw	ILfE9
ff:eigen risico	BD[;J
ff:ein .	]ID?L
ff:eine monat	bKJD@
ff:einen neuen	JLdJ<
ff:el recibo	GL=Je
ff:el {x}	=BU._
ff:empty .	>NaX=
ff:en #	GLBKd
ff:en la	P_SY5
ff:en met	XJ=DV
ff:enclos .	VIW=L
ff:end of	HFJ8_
ff:ends #	EJIaB
ff:ends {x}	7E54v
ff:energy bill	aNML?
ff:enough .	EOEId
ff:enough in	Ug@H3
ff:enroll in	]K4Gc
ff:entri #	IMdJ=
ff:entro il	XH=?T
ff:erhalten .	BNADa
ff:erhalten sie	EK@Jd
ff:es am	CKIJc
ff:et le	;IRE^
ff:et signature	IJbH@
ff:euro .	UJ;FU
ff:even if	ONK>W
ff:every four	AMGLf
ff:every month	VKaJ=
ff:excit !	8MKBi
ff:exmatrikuliert .	ZG@JI
ff:expir :	KMDHc
ff:expir on	YH4TV
ff:expir {x}	6@)dP
ff:expiration date	DMALh
ff:expiry date	;IBFh
ff:expiry {x}	>G6Cn
ff:extension #	:^VLB
ff:f seat	<IJ_D
ff:fail which	[N_G;
ff:fair wind	ANd8U
ff:faire .	:I9Ep
ff:fall away	6NbKO
ff:fall due	cN@M>
ff:fecha de	5I<Bo
ff:fee $	5FFDm
ff:fee .	O^<>W
ff:fee :	>I@m8
ff:fee is	cI02Q
ff:fee of	[C?bD
ff:fee rs	bLBa7
ff:fee £	EKB8j
ff:fees and	cOBEA
ff:file .	aKNZ=
ff:fill a	FNEBb
ff:fill in	7HO6i
ff:fill up	;MfP5
ff:final bill	JM4Nl
ff:find it	FKELa
ff:fine .	8MSKb
ff:fine £	9G>Bl
ff:finish by	IOBIb
ff:finish {x}	:E<@k
ff:first .	[K@[?
ff:first day	9M;bO
ff:first half	DNHFe
ff:first of	dIZG9
ff:first on	LNAMa
ff:first one	fNBF>
ff:first payment	1IfEC
ff:first repayment	FM=aB
ff:five minut	CNLg9
ff:fixed rate	ANHMb
ff:flower rota	HNC=e
ff:follow .	9L[]@
ff:follow without	eOMM:
ff:for #	8CHW^
ff:for $	A>cGF
ff:for .	dK<BG
ff:for :	;KY<R
ff:for a	J9XZG
ff:for another	8JbX<
ff:for cash	@L4_V
ff:for each	SLW:T
ff:for everyone	DaJEC
ff:for everyth	aJN?B
ff:for free	EMCHa
ff:for it	6K=[a
ff:for money	;G<Dl
ff:for more	HMBHa
ff:for now	<MYHR
ff:for one	>OSYK
ff:for payment	8KLGj
ff:for renewal	?KM@a
ff:for some	IOGBb
ff:for that	JLU<R
ff:for the	9>caE
ff:for this	aGWED
ff:for those	ANDEh
ff:for three	BM<Bi
ff:for two	CKcCA
ff:for up	EJEDa
ff:for which	^OXF=
ff:for your	PFI6a
ff:for {x}	FH5XZ
ff:for £	TJj:7
ff:force until	GM>Md
ff:forget it	>N_HE
ff:form back	cOJEA
ff:form by	;M<Rc
ff:form to	IJ?Ee
ff:form you	:NJJg
ff:frai de	@MZEO
ff:free .	TGbV9
ff:free for	FM7[Y
ff:free if	EJ<:j
ff:free until	=LFAf
ff:fresh water	GKBGg
ff:freundlichen grüßen	?MXKW
ff:fri {x}	9E7_O
ff:friday {x}	8IE<n
ff:from #	=LX<T
ff:from :	@L9Hl
ff:from all	_NC=J
ff:from midnight	FMACh
ff:from month	IN>Mc
ff:from smt	JN=Ne
ff:from the	a8[Y8
ff:from then	<I[DS
ff:from you	RJdO7
ff:from your	H2H:d
ff:from {x}	?SYNL
ff:from £	6IL?b
ff:full amount	bNMJA
ff:full year	IMA@b
ff:fund $	>M:Ik
ff:fund .	JEVa=
ff:fund by	ANEMb
ff:further to	BMJMb
ff:fällig {x}	HICEc
ff:für die	>LcFA
ff:gap .	HOfO:
ff:gate .	ZKVV;
ff:gate on	QN=G^
ff:geben sie	]J?CK
ff:geehrte frau	AA?Ab
ff:geehrter herr	?B=Bg
ff:gegenstandslo .	ZG=EO
ff:get in	JN=Kf
ff:get on	:FKKe
ff:gibt es	CLFGf
ff:give it	?MbBG
ff:give you	HNBKb
ff:given .	6MXFY
ff:given out	WOdC9
ff:given {x}	HMDGc
ff:go .	7KR@e
ff:go ahead	=NCMe
ff:go on	VB]=C
ff:go out	XD<]C
ff:go to	LJH?a
ff:god bles	>NHIc
ff:goes back	QNP^<
ff:goes on	JMGGa
ff:goes to	iHFJ:
ff:going home	VKVY>
ff:good .	PNU@Q
ff:good enough	EOEId
ff:good for	ALV>S
ff:good luck	=M?De
ff:good through	;JVYG
ff:good until	YLdI3
ff:got your	aLZ[4
ff:grace .	]JMK7
ff:grant {x}	@MJLc
ff:gst #	BLCGd
ff:h .	aI?EG
ff:hacer nada	>MJIc
ff:had your	VNB<Z
ff:half $	eLNN;
ff:half of	=NJNe
ff:half off	HOFJa
ff:hand in	XNM=P
ff:hand it	XO_F;
ff:hand over	eM@>A
ff:happen .	@JZFM
ff:happy with	7I;Il
ff:has a	9K9Bp
ff:has already	VL8Gc
ff:has been	5HAGo
ff:has chang	:_^H=
ff:has to	VF^V@
ff:have a	GE_5V
ff:have been	SL9aL
ff:have gone	:Haa;
ff:have it	8FXYG
ff:have noth	;KXGZ
ff:have the	TEa7J
ff:have to	-MTFb
ff:have until	IOBNb
ff:have your	TBXd6
ff:he is	VMCa=
ff:he's coming	ALAAh
ff:health form	WM?>Q
ff:hear from	>Lc[1
ff:here by	DNIaC
ff:het bedrag	9KIIg
ff:het niet	dKDC=
ff:him a	[K<:T
ff:hire £	HLJHa
ff:history continu	BNMMa
ff:hoeft niet	=I9?j
ff:hold an	bFAJF
ff:hold for	CNHOa
ff:hold it	LOCGa
ff:hold your	[NaF7
ff:holiday .	CN>Fg
ff:home on	RO@]E
ff:hon .	kJ5U6
ff:hour .	:MX?a
ff:hour rate	IL5Kl
ff:how you	:ZILU
ff:hui min	]C?KJ
ff:i am	GNF>b
ff:id .	ZL<]A
ff:id :	FLBGh
ff:if any	@[RDM
ff:if it	:@NaV
ff:if it's	SJV9L
ff:if paid	fOMJ;
ff:if that	dM=@E
ff:if the	mDMK4
ff:if this	fM7<E
ff:if we	aFaJ7
ff:if you	WCiL5
ff:if your	K^<3W
ff:ignore the	:LJ]N
ff:il ne	CMaHD
ff:il sera	<HLE[
ff:il {x}	T@)ZK
ff:in #	>I4Bt
ff:in .	OA.W[
ff:in a	@IX<V
ff:in and	>KZIP
ff:in arrear	a_EE7
ff:in by	cGT=:
ff:in cash	_MX6A
ff:in credit	KNaMC
ff:in for	NJR6X
ff:in force	GM>Md
ff:in full	&G>Pq
ff:in it	dJP<8
ff:in my	9K;@m
ff:in no	=KZZK
ff:in one	hH2F<
ff:in our	6F9<s
ff:in person	VIO?M
ff:in solidarity	IL>ST
ff:in the	Nh<KK
ff:in three	FLJHa
ff:in time	8MVHa
ff:in touch	ENAFd
ff:in two	6]YGE
ff:in writ	@MO^H
ff:in your	U:J^G
ff:inc .	CIDHa
ff:incl .	[M@KQ
ff:includ .	2^d<J
ff:includ {x}	IN@Ee
ff:information .	<G=Fh
ff:instalment #	aBMLA
ff:instalment of	0GYG_
ff:instalment {x}	C=IKb
ff:instead .	@LX<a
ff:instruction :	DM;Md
ff:insurer has	IKDGb
ff:interest #	OL9K]
ff:interest added	;MOOf
ff:interest of	dNHL<
ff:interest rate	>LNOd
ff:interest runs	eNFM;
ff:into a	;L[LV
ff:into your	7G>Ho
ff:invoice #	GKCKe
ff:is $	CM@Ih
ff:is .	AOEaH
ff:is a	EAG<h
ff:is added	tLEF/
ff:is at	aLQ=?
ff:is attach	5M>Io
ff:is clos	=LHcD
ff:is coming	JKJc?
ff:is due	OK][=
ff:is enclos	<JXF_
ff:is fixed	EM>Gf
ff:is for	8H8Bo
ff:is free	?LVUL
ff:is going	]MNQ8
ff:is in	?MCGj
ff:is issu	PO@JW
ff:is kept	AOfY6
ff:is need	HM7Ca
ff:is no	7F^@L
ff:is not	0CX3o
ff:is noth	=M8Io
ff:is now	8MQEf
ff:is off	]IcZ+
ff:is on	5:]SR
ff:is owed	@EB]S
ff:is paid	aK/BQ
ff:is payable	UHC2f
ff:is requir	=EUL]
ff:is switch	JNfK8
ff:is the	5LaDL
ff:is your	9MKaV
ff:is {x}	V?R3Q
ff:is £	WF=1c
ff:issu .	ENCHb
ff:issu :	EK>Cf
ff:issu on	GNDHe
ff:issu {x}	3CaJ]
ff:issue date	HM=Kc
ff:ist am	I_;BJ
ff:ist damit	@KFKc
ff:ist nicht	=JNH^
ff:it .	M;c4N
ff:it ?	aHD<I
ff:it a	?MDLc
ff:it again	@Ie<E
ff:it and	l?aG/
ff:it at	CMBGc
ff:it back	:K_=M
ff:it before	WDU=I
ff:it by	9C=Wd
ff:it can	DMcZ9
ff:it cost	]NYL@
ff:it does	:<a@_
ff:it for	<=i7E
ff:it from	>ITGV
ff:it has	VM>Ba
ff:it isn't	1IIAo
ff:it land	EOJBa
ff:it last	EN@=h
ff:it may	<I?Hi
ff:it out	PL<E_
ff:it ring	aLCa?
ff:it the	FO?e?
ff:it then	:K=Ok
ff:it to	ZHd6=
ff:it turn	IPCNa
ff:it was	LL@Ef
ff:it will	-I;?u
ff:it with	_KZH:
ff:it won't	VDdD>
ff:it's free	SL?]J
ff:it's the	YN:PZ
ff:it's your	7^_GA
ff:itself is	cONF>
ff:j .	<JcDA
ff:je hoeft	AK@Ec
ff:join fee	=MFBd
ff:join us	JOGJa
ff:jusqu'au {x}	WD[2E
ff:k #	EK6Ji
ff:k .	CL5_Q
ff:keep #	aNT==
ff:keep it	4Ie;D
ff:keep the	FIdNB
ff:keep this	3^IBZ
ff:keep work	?OVM]
ff:keep you	6K;Ep
ff:keep your	BFX6_
ff:kein sepa	hKCF6
ff:kl #	HNJFd
ff:know by	;HJAa
ff:konto .	[C<DL
ff:ksh #	gA24E
ff:kwh #	9KBDk
ff:können sie	>IN?a
ff:la plaza	iG;^3
ff:la sua	BJ:;i
ff:landlord is	?MW;W
ff:large print	GLGKa
ff:last day	/AD5q
ff:last one	Z><IN
ff:last year	aJVB>
ff:last year's	HLcHB
ff:late ?	dNFB?
ff:late payment	ME6VV
ff:later .	^Da56
ff:latest .	5L@Z]
ff:le trésorier	BKDFc
ff:le {x}	TZY4C
ff:lead to	fNIL:
ff:leav at	ANHbA
ff:leave at	ENE=h
ff:leave it	dHE?E
ff:leave the	?J@ZQ
ff:left #	FI2Jk
ff:left on	>K_NP
ff:left to	5DAGp
ff:leider nicht	=IgF9
ff:less than	JMkG5
ff:let us	4IN9h
ff:let you	LOeN:
ff:letter .	GM<Ig
ff:letter of	?NNOa
ff:licence .	LNcI;
ff:lieu le	cMJG>
ff:life .	IK7Hi
ff:lift a	DL<Lh
ff:lift b	@MAIb
ff:like .	QF1^M
ff:like to	2JPDd
ff:link .	=LJIf
ff:list of	>ORFW
ff:list will	QOF?Y
ff:location :	HNCKd
ff:lodg by	aOUE?
ff:look after	9KWMa
ff:look again	8_B[I
ff:look at	7DZQK
ff:look rusty	ILDIa
ff:loss of	WN?H]
ff:love you	^L_L8
ff:m #	ILHLa
ff:m .	G<YLL
ff:m pesa	aNGGB
ff:made to	=OIKc
ff:made {x}	^IIU@
ff:mail addres	KOAJa
ff:mail it	5L9aW
ff:mail {x}	eNIJ>
ff:maintain sufficient	adCK.
ff:make it	:I5Vc
ff:make sure	RaDM<
ff:make them	BOLOb
ff:manage it	aMJLB
ff:mandat vorliegt	PK>EU
ff:maternity pay	>NaLC
ff:maturity .	eK4Y:
ff:maturity :	:M[MO
ff:may apply	;MHXV
ff:may be	W@7;]
ff:may concern	CJAId
ff:may follow	gOML9
ff:may have	ZIaC5
ff:may lead	fNIL:
ff:may look	ILDIa
ff:may need	HNAGa
ff:may renew	EJN^>
ff:may tear	<ONNc
ff:me .	aJS>H
ff:medical equipment	DMI?e
ff:meer te	EMBFb
ff:meet on	BK@^P
ff:mehr .	WMdG6
ff:memorial day	aLFGD
ff:menu tast	cNFE?
ff:merci de	:IS3c
ff:met {x}	XJ=DV
ff:method :	9KMLh
ff:midnight .	ILA=h
ff:midnight on	[L:FQ
ff:minut .	OJ5Qd
ff:miss payment	eMNL<
ff:miss you	9KaKM
ff:mit .	YJ=GO
ff:mit freundlichen	?MXKW
ff:mon #	KLIa?
ff:mon {x}	:G=WU
ff:monday {x}	:L:=q
ff:money .	3HbSP
ff:money is	;NL^S
ff:money no	jNHD5
ff:money on	;H>bL
ff:money order	aNJJB
ff:month .	c@bN0
ff:month and	]L6KX
ff:month on	SN6Me
ff:month to	QGS>N
ff:month until	iOII7
ff:more than	DL<Ci
ff:more year	INfK:
ff:morn !	:M=Dl
ff:morn .	>MLTY
ff:mot runs	KNCIc
ff:moved in	MOAOa
ff:mr .	0=Q;^
ff:mrs c	bNMM>
ff:ms .	FNEKd
ff:must be	X7]O@
ff:must have	1LPaT
ff:must tell	AK>Og
ff:möglich .	[H@CI
ff:n #	?F[EL
ff:nada pendiente	7LCKj
ff:name :	TFX4I
ff:name in	@NYDU
ff:name of	bL?>D
ff:name to	HOHCc
ff:nd half	aLON@
ff:nd installment	aNNOA
ff:ne #	=MGNf
ff:need .	%A6Tg
ff:need a	SJ?Ka
ff:need not	<NELh
ff:need to	"1a,h
ff:neuer saldo	9NKJh
ff:new amount	=NHOf
ff:new balance	BCAJg
ff:new card	0Gg<G
ff:new charg	aNOOA
ff:new customer	DLACg
ff:new glass	DL8g=
ff:new monthly	HO?Of
ff:new one	6FX@R
ff:new ones	HNfK:
ff:new rate	HNELc
ff:next bill	>L[HT
ff:next check	QF@@_
ff:next one	LOfI<
ff:next statement	UaMO>
ff:nicht .	2H4>v
ff:nicht mehr	:GWBT
ff:niet meer	;HP?]
ff:niet te	=H5Cm
ff:night .	XN][4
ff:night before	aGD>F
ff:nil .	=OMNd
ff:no .	ZCB1a
ff:no :	XIQ=L
ff:no action	3DIJn
ff:no cash	DIc@B
ff:no change	1FY=Y
ff:no charge	@NZZC
ff:no child	ULD@W
ff:no es	<LAHg
ff:no fee	ZL5;a
ff:no fine	KNAMc
ff:no form	?I9Va
ff:no further	^=Q=J
ff:no hurry	AOHNd
ff:no join	=MFBd
ff:no longer	MDk@C
ff:no money	eNFW:
ff:no more	VHZ?E
ff:no need	3IN<b
ff:no obligation	ANJMb
ff:no payment	RK>]G
ff:no refund	XJiL5
ff:no rehearsal	CGA;h
ff:no tiene	>LBGe
ff:no use	IOCKa
ff:nobody will	:NcGG
ff:noch bis	[I;FO
ff:nomination for	[NJ]?
ff:noon on	>McCE
ff:not .	aMHDF
ff:not a	+HB;y
ff:not attend	FOFMa
ff:not be	aKO<D
ff:not for	FabD5
ff:not have	<=6Gp
ff:not in	fJ@9?
ff:not later	>MTD]
ff:not need	E@_HJ
ff:not paid	TI8=a
ff:not pay	9B:>r
ff:not renew	ILoI0
ff:not send	<LF]V
ff:not the	aO@LK
ff:not to	;LM:_
ff:not transferable	IKeH<
ff:not valid	>H97l
ff:noth .	4D^TI
ff:noth and	DNa?J
ff:noth else	:E[MQ
ff:noth for	?a8AU
ff:noth further	9J<Lo
ff:noth is	4B6Gw
ff:noth left	KMAHd
ff:noth more	GDLJb
ff:noth to	)@6F}
ff:noth will	9KiB?
ff:noth you	>ABYd
ff:notice .	aK/=_
ff:notice :	IO<Ig
ff:now .	1KaYQ
ff:now :	U_YH:
ff:nr :	INCKd
ff:number #	RH7Aa
ff:number :	^66@S
ff:number amount	hNHE9
ff:number of	BLaGB
ff:number stay	<LFaJ
ff:obligation .	ANJMb
ff:of #	V<D=Y
ff:of $	aGLRB
ff:of account	@GBJc
ff:of any	>MBFf
ff:of assessment	GMHGb
ff:of birth	<HPD[
ff:of busines	[LUC>
ff:of clearance	?NNOa
ff:of date	KMdI=
ff:of each	gFKGC
ff:of entri	IMdJ=
ff:of examination	]K=FH
ff:of expiry	=J:Ii
ff:of grace	aGRA?
ff:of it	SLW;K
ff:of our	@MSG^
ff:of payment	BMBOg
ff:of rs	Ia/=Z
ff:of s	IN>]N
ff:of that	LL=Hb
ff:of the	N=CIa
ff:of up	aLIB@
ff:of what	CNHLb
ff:of your	CIM7d
ff:of {x}	DE0Mo
ff:of £	Y;LPL
ff:of €	CN;Hi
ff:off .	VF]J>
ff:off a	@N[DP
ff:off and	YMaI;
ff:off at	GOKEa
ff:off for	iFBA?
ff:off on	HOALd
ff:off the	cK;X?
ff:off to	@NVMW
ff:off your	=JCFh
ff:offence .	@LT_C
ff:offer to	[MN;I
ff:office .	[HP@M
ff:office by	6aOFJ
ff:office clos	<J>_W
ff:ok ?	VI<ES
ff:om #	FM?bA
ff:on #	YaVJ9
ff:on .	19S9h
ff:on :	<KdDG
ff:on a	:K^BP
ff:on account	dEHX:
ff:on anyth	DN<RV
ff:on as	_N;LO
ff:on file	8JYYF
ff:on from	EN;cN
ff:on it	JHP8Y
ff:on medical	DMI?e
ff:on or	?ATRW
ff:on saturday	COJJa
ff:on that	jLAD6
ff:on the	aMHHF
ff:on this	4IOH]
ff:on thur	ANMHa
ff:on time	bOHH@
ff:on us	@LFYR
ff:on {x}	>N@Z[
ff:once .	7L?Cj
ff:one .	MKX?L
ff:one ?	H@87c
ff:one a	Q=9^I
ff:one day	ZJIb:
ff:one go	bK=I@
ff:one in	YKcG:
ff:one is	MObJB
ff:one miss	gNMM9
ff:one the	_KA]9
ff:one year	?MUCS
ff:one {x}	N>aEL
ff:ones are	HOdL;
ff:online .	>KU^G
ff:online by	hNJE;
ff:online or	ENbHA
ff:only .	6C7Z]
ff:only if	YM;KQ
ff:op tijd	ILcE=
ff:op {x}	N9'S]
ff:open .	TN=FZ
ff:open balance	GNGNa
ff:open day	VN^C?
ff:open memorial	aLFGD
ff:open the	6NdJQ
ff:open {x}	OK<[J
ff:option agreement	FOFNa
ff:or #	<F6l6
ff:or a	SL=:b
ff:or about	BMGFe
ff:or ask	[N[J>
ff:or at	iHY@4
ff:or before	@BLYV
ff:or card	WMI^>
ff:or in	XLaM<
ff:or not	OOYY<
ff:or return	PP?Oa
ff:or the	:LD@l
ff:or two	DLAGb
ff:or you'll	MOeO;
ff:or {x}	YL?>S
ff:or £	;KA@h
ff:order by	CL<Bl
ff:ordinary #	EMEOa
ff:other half	aOMGB
ff:other £	HN?Gh
ff:our account	TM@Fa
ff:our bank	aNKa:
ff:our company	FN@Kf
ff:our standard	LOdO<
ff:out .	XCU<J
ff:out and	LOe?<
ff:out at	=J>Q[
ff:out by	5G]BV
ff:out from	JNECd
ff:out in	@GH^J
ff:out of	ACfMF
ff:out on	YI)Va
ff:out to	aOB?Q
ff:out {x}	BI@aN
ff:outstand :	3LNNm
ff:over #	3]^a<
ff:over .	:Kc?E
ff:over to	aM4Lf
ff:overall assessment	JODKa
ff:owe $	>KHMd
ff:owe us	D>GBj
ff:owed #	JM@Kc
ff:owed .	;DCJi
ff:owing .	?MUMY
ff:own .	@NSKa
ff:ownership transferr	JO=Od
ff:p .	;MBdJ
ff:p a	bHBCE
ff:p m	ZE5VN
ff:pack lunch	UPLZ>
ff:pack to	@N^NP
ff:page #	ID3=k
ff:paid #	FMGHc
ff:paid $	;KZSK
ff:paid .	aKDDB
ff:paid by	DH?^V
ff:paid in	3HA?q
ff:paid on	-J9Dz
ff:paid r	IHMNa
ff:paid to	;L;^P
ff:paid up	;K;9o
ff:paid within	]L:GW
ff:paid you	7MICi
ff:paid {x}	7HD>m
ff:paid £	LMLBa
ff:par chèque	bLJL>
ff:para el	?N?Eh
ff:park .	@OHMd
ff:part b	GL?Jd
ff:pass {x}	KN?Mb
ff:passport expir	EJ>[N
ff:passé cette	XG^E<
ff:patient :	@LB@e
ff:pay $	4=>Jt
ff:pay .	6ZLWU
ff:pay :	;M>Wd
ff:pay a	<aSMC
ff:pay by	PB;Cf
ff:pay date	FN?Nf
ff:pay for	>MaAJ
ff:pay in	nJFE2
ff:pay it	e<DGB
ff:pay r	@N]OL
ff:pay the	QEa@J
ff:pay this	JNLEb
ff:pay when	=KI^I
ff:pay you	6MHaa
ff:pay £	;FgG@
ff:payable .	>M6Mm
ff:payable by	9Jc7S
ff:payable in	cIRG<
ff:payable now	<INPe
ff:payable to	?I@Jg
ff:payer :	HNDMb
ff:payment #	Y?HEM
ff:payment .	F?,Mk
ff:payment :	<L8Kl
ff:payment by	cL=DA
ff:payment due	6KGLo
ff:payment is	INaKB
ff:payment on	gFJG?
ff:payment plan	gNID;
ff:payment {x}	<JZIT
ff:payment £	Z^]J6
ff:penalty $	<HG?i
ff:penalty is	TN?JS
ff:penalty of	dL9AC
ff:pensez à	HLdJ9
ff:per month	jL9G>
ff:per week	@NdL>
ff:period {x}	fLBG<
ff:person .	XK;CP
ff:person discount	CKBMf
ff:phone by	FONCb
ff:phone or	hMVH7
ff:photo id	WJ7a?
ff:pick up	5LA>o
ff:pinch .	bOIKA
ff:place !	DLEIb
ff:place .	?MeFA
ff:place of	BJHGa
ff:place on	fNHF;
ff:plan .	<E?Af
ff:plan before	KObK?
ff:plan carri	aNZN;
ff:plann .	9LEKj
ff:please !	[G=2X
ff:please .	XKO8P
ff:please check	aKBHD
ff:please clear	CL[=W
ff:please come	7M>Cm
ff:please do	:DHhD
ff:please don't	6GHAk
ff:please have	YLK^=
ff:please keep	VJ;DX
ff:please leave	INBHb
ff:please send	DMGAd
ff:please sign	6MQ8i
ff:please take	?K_GI
ff:please tear	?NNNb
ff:please tell	AG>VZ
ff:plus rien	EKBHa
ff:plus tard	>LPK]
ff:pm .	MK=3g
ff:policy laps	]GIH:
ff:policy number	CNGNb
ff:policy period	?M>Li
ff:policy will	dKE@Q
ff:pool open	cLFG@
ff:post it	JNDKb
ff:post office	QA;:]
ff:pour un	JFS>R
ff:premium :	=N]LH
ff:premium is	NJ[J=
ff:previou read	DMCMg
ff:price $	>N9Ej
ff:price .	BHa>N
ff:price :	JN6Lk
ff:primary account	HL=Mg
ff:prior to	ZIYM@
ff:proof .	EOBJb
ff:proof of	>Kb<I
ff:provid .	aNW?D
ff:public .	aLaC;
ff:put in	WP_^8
ff:put it	@OSCV
ff:put the	<ISaD
ff:put your	>NKYR
ff:que hacer	<LFGf
ff:question ?	9a>=[
ff:quiet word	dLFD?
ff:r #	Fb=1S
ff:r .	ENJIa
ff:rabi #	@J6d@
ff:rail £	GFCLg
ff:rate #	/C6Ix
ff:rate £	JLDKa
ff:reach you	@KFIc
ff:read #	DMCNf
ff:read by	cNIM@
ff:read on	bNNL?
ff:read {x}	bKCEN
ff:ready .	?M]?V
ff:real tree	FLFAe
ff:receiv .	GL=_M
ff:receiv after	hNKF8
ff:receiv from	AM;Ki
ff:receiv with	=OJJc
ff:receiv within	LL]G;
ff:receiv {x}	4D4^V
ff:receive it	ZN;FZ
ff:receive the	GNENb
ff:record show	aMEMG
ff:ref no	LOCKa
ff:refund .	=JdM?
ff:rely on	DMI?e
ff:remain balance	:NJNi
ff:remain £	aNH^<
ff:rendez vous	>JZ[@
ff:renew :	GIaCC
ff:renew at	>MhG:
ff:renew by	<JSAR
ff:renew for	JKcF>
ff:renew is	JMhB8
ff:renew it	DJdCA
ff:renew principal	5KSK[
ff:renewal premium	KMaKA
ff:rent $	?MWHP
ff:rent is	2O?Nm
ff:rent stay	JO>Ie
ff:rent £	>MaMK
ff:reply to	EN:Gi
ff:request .	FO@La
ff:request to	<aQJK
ff:requir .	0C@Eq
ff:reserv .	@MBFc
ff:reste dû	7EKMk
ff:result :	IMDIb
ff:return it	CN8Kk
ff:return the	>J6;o
ff:return to	@I[_;
ff:review {x}	aIDHC
ff:rien à	<JDIg
ff:right thing	HO=Ne
ff:right to	]LJ@J
ff:ring road	DN>Ld
ff:ring us	dIXI8
ff:roll over	=MkH5
ff:room #	HM@Je
ff:room .	PL_L>
ff:rota for	FO?aP
ff:rs #	:W98l
ff:rs .	P?_U>
ff:runs from	YJ;IW
ff:runs out	YMW;I
ff:runs {x}	>KAGe
ff:s $	1CUSS
ff:s .	;H?Kg
ff:s :	HNBKb
ff:safe .	;aJMJ
ff:salary #	;IFKg
ff:saldo :	9NJJi
ff:sale .	ULB>T
ff:salutation distingué	TML<T
ff:same .	:KAKk
ff:same account	:NFGh
ff:same day	aMVX5
ff:same term	IN9Mg
ff:sans frai	RI@A_
ff:sat {x}	<GDXQ
ff:saturday {x}	:JABm
ff:save #	YN9DT
ff:say so	@LJ@b
ff:schedul for	;LDKh
ff:search :	FLFCc
ff:seat #	2B9TV
ff:second payment	mDNI5
ff:see it	?HZHP
ff:see the	ZJO7Q
ff:see you	;DYVV
ff:sehr geehrte	AA?Ab
ff:sehr geehrter	?B=Bg
ff:sein .	aIVG@
ff:selbst .	UL9aE
ff:send a	3LLcI
ff:send anyth	aOMN@
ff:send back	LO<Gg
ff:send money	:LF]X
ff:send the	N?L=^
ff:send us	]BN6M
ff:sepa mandat	UH;DQ
ff:sera reconduit	?INFX
ff:server :	FNHId
ff:service due	GI;I^
ff:service {x}	?LGBf
ff:session #	BMK=i
ff:settl .	VO=FW
ff:settl {x}	CLMNa
ff:sex :	KNEHb
ff:sgd #	@I@Hk
ff:shall we	3MhIM
ff:share #	BNBKe
ff:share of	dOMO<
ff:she is	GN_[9
ff:shed and	ILcJ?
ff:short sleev	EOEb@
ff:should be	4JN9i
ff:should take	>OT@X
ff:should we	BN[_;
ff:should you	ENaLD
ff:shout .	9MFVZ
ff:show the	EOCNc
ff:show this	9ICGh
ff:show up	<C@Df
ff:show week	CNDJc
ff:si vous	RLbJ;
ff:sich bitte	XH9JW
ff:sie #	AJa@D
ff:sie bitte	<J]IR
ff:sie den	aGO=F
ff:sie die	@JWIP
ff:sie es	[IZE:
ff:sie exmatrikuliert	ZG@JI
ff:sie nicht	>LeFA
ff:sie rechtzeitig	LNaJ?
ff:sie uns	CM<Kf
ff:sign .	4JVUZ
ff:sign :	[H?SA
ff:sign before	HMEc?
ff:sign by	;K>_X
ff:sign up	<JN?[
ff:signature .	BM7]T
ff:since {x}	:FV>S
ff:singapore #	GLJIb
ff:single person	CKBMf
ff:six .	GNBLa
ff:six month	@LjF=
ff:slip below	LOaLA
ff:slot .	YM=AW
ff:slot on	LOCLa
ff:smt .	JN=Ne
ff:so forget	FOCJb
ff:so if	HPaNB
ff:so it	@MQLW
ff:so no	>L;:o
ff:so noth	?MaFD
ff:so please	gER^2
ff:so that	@K[KT
ff:so the	LOANc
ff:so there's	>CWB]
ff:so this	=LDLd
ff:so we	>LaDH
ff:so you	:HXAV
ff:so you're	CNLKa
ff:so your	YJ=BW
ff:soit #	JM@Jc
ff:some hour	HN_>G
ff:soon .	7Gi7Q
ff:sorry !	;MUA[
ff:sorry for	:a>CT
ff:sorry to	9LcIH
ff:sort it	ZHA@L
ff:spend it	;KCEg
ff:spätesten am	;DSEX
ff:st of	[HaM?
ff:st patrick's	INEJa
ff:stand .	<OHBi
ff:stand order	b<KNB
ff:standard time	KNaLB
ff:start :	GODMc
ff:start date	GOFKb
ff:start on	aL/<a
ff:statu :	4KE6o
ff:stay at	DM>Fi
ff:stay on	8KiW<
ff:stay the	AKDLe
ff:stay with	YOcA>
ff:steuer #	DK5Hn
ff:still to	CMELc
ff:still unpaid	WJ@JS
ff:stop on	2I3?w
ff:straight away	;JZXR
ff:street .	DK?De
ff:sufficient balance	XeDL2
ff:sum assur	^La=;
ff:sum of	LO;Nf
ff:sur votre	QJ=HY
ff:surcharge £	EJHJa
ff:sure there's	:bJNG
ff:swap it	??DJf
ff:switch off	>McFH
ff:switch to	W_NM;
ff:system .	?OLbP
ff:t #	FL=Ki
ff:t .	@LD;g
ff:table .	GN<@g
ff:table of	HLHaA
ff:take #	WNbI9
ff:take away	AKdMA
ff:take five	UMa[6
ff:take it	ILICa
ff:take place	fNHF;
ff:take the	KKa>O
ff:take your	XFN_>
ff:taken from	QN@K]
ff:talk to	INdC<
ff:tan wei	EMBIb
ff:tard le	>LPK]
ff:tariff which	LOdJ<
ff:tast is	dNFE>
ff:tax .	aM<>E
ff:tax deduct	8:GNm
ff:te betalen	GMBFc
ff:te doen	?J9Ij
ff:tea .	eGJ1@
ff:tear up	8OMNh
ff:tell the	<MaKT
ff:tell us	'dPFW
ff:ten instalment	>M]LJ
ff:ten work	;L;YT
ff:term #	3H6Hr
ff:term :	cNLM>
ff:term so	COIFb
ff:th of	CO9Ji
ff:than #	LMaJB
ff:than {x}	PJU?O
ff:thank from	ANJMa
ff:thank you	K:5Wa
ff:that .	HKa<E
ff:that date	dKQ^.
ff:that day	^Cb>/
ff:that is	BNBJg
ff:that it	bLOS7
ff:that night	SN_A@
ff:that the	8I?@n
ff:that there	LOaOA
ff:that was	<K=Hg
ff:that we	JI8Ek
ff:that you	:KBZZ
ff:that you'd	@OaBJ
ff:that £	_J@MO
ff:that's all	6DK[a
ff:that's £	@MH?g
ff:the #	NEa5J
ff:the $	CL=Fm
ff:the above	:JWFS
ff:the account	Oj9B;
ff:the agreement	aLGLC
ff:the annual	dNKL<
ff:the back	YMX:I
ff:the bank	a:28Z
ff:the best	6H9@n
ff:the bill	aKHGE
ff:the bin	?N=Ki
ff:the board	SMA@[
ff:the boiler	@NGcA
ff:the book	bI3b8
ff:the branch	;IVAU
ff:the card	5bJUP
ff:the case	HLGHa
ff:the charge	fNGH<
ff:the claim	?NHAh
ff:the coach	ANHbA
ff:the committee	HDBi>
ff:the company	DLFBg
ff:the cost	@=IIl
ff:the council	5LY?_
ff:the counter	QK;ZU
ff:the country	HJZ@M
ff:the date	:LaHO
ff:the day	OGb6H
ff:the deposit	fNDAA
ff:the desk	2Ic<M
ff:the director	@HFLa
ff:the door	5K6aM
ff:the draft	iLF<<
ff:the driver	<K?]M
ff:the enclos	7IO3f
ff:the end	5IN=a
ff:the envelope	<ICEf
ff:the even	GNFBe
ff:the family	=MRJa
ff:the fee	aH0UI
ff:the firm	CNAaE
ff:the first	Z@V(L
ff:the flower	FNB?f
ff:the form	:MZFa
ff:the free	AL?Fd
ff:the friday	aMAKD
ff:the fridge	8K>:k
ff:the full	GIF=c
ff:the hall	?MGZM
ff:the hear	ENGId
ff:the hospice	[M;VA
ff:the hospital	NOJaA
ff:the hut	AOMNa
ff:the keys	BMZ>M
ff:the lads	aMGEC
ff:the landlord	;LJ;c
ff:the last	fDJ7@
ff:the latest	9M;X]
ff:the league	[LYH@
ff:the lease	=KfA<
ff:the lift	@MIC]
ff:the link	1NLOo
ff:the list	9L:ae
ff:the lock	<NaHQ
ff:the lot	?NK]I
ff:the month	ME?G_
ff:the monthly	GGeM?
ff:the mud	VL]C@
ff:the new	&C[IW
ff:the next	=AdJL
ff:the night	cGC<C
ff:the office	;FN:h
ff:the old	aKP?K
ff:the one	aI59J
ff:the original	GOFKc
ff:the other	FKa?F
ff:the pack	>LWKX
ff:the payment	CLCGc
ff:the period	AOJOc
ff:the permit	EM<X[
ff:the plan	@LEIa
ff:the policy	aLCFG
ff:the price	=J8An
ff:the public	=Ib@C
ff:the record	AN>YX
ff:the remain	[MD]>
ff:the reminder	AOMMa
ff:the rest	cHZD8
ff:the result	9NBcJ
ff:the right	ZJ5A]
ff:the road	IMdL@
ff:the school	_OHU=
ff:the second	AI>Di
ff:the slip	QMb>C
ff:the sum	KO>Nd
ff:the summer	FLdA@
ff:the tax	eL;;B
ff:the term	AM>Ig
ff:the test	cLY@:
ff:the unit	=KZIP
ff:the van	=NINe
ff:the wait	]J^2A
ff:the wash	AKFCd
ff:the week	BIY7X
ff:the yard	fMIJ:
ff:the year	JJQ;]
ff:the {x}	cDB8G
ff:them .	-La;e
ff:then .	UDf6;
ff:then if	aGUK8
ff:then or	_NQK>
ff:then you	?ahL9
ff:there is	2GN@a
ff:there'll be	>KADj
ff:there's a	;Ld>F
ff:there's no	.C]^E
ff:there's noth	68AWh
ff:they are	[N7>g
ff:they can't	DOIFa
ff:thing .	6I5@s
ff:this amount	MNLEa
ff:this book	CK>:l
ff:this booklet	>EB_F
ff:this card	VJV<K
ff:this certificate	BI4Ep
ff:this flyer	=LGMb
ff:this is	=;4Sh
ff:this letter	YE6UV
ff:this month	lG8:6
ff:this one	ZBR?I
ff:this plan	VH_L?
ff:this summon	EO?Fg
ff:this time	DJB;h
ff:this up	=D?Om
ff:this week	HN;Fg
ff:this year	>FZYG
ff:those who	^J@9L
ff:three year	>J8=n
ff:through :	;IPAZ
ff:through the	7GD^P
ff:through {x}	PW3OQ
ff:thu {x}	DH8i<
ff:thur {x}	?MJAf
ff:thursday {x}	YM;9X
ff:ticket bought	NOPa=
ff:tiene que	AMIIa
ff:till #	BN;Kl
ff:till .	CN@Hc
ff:time .	G;M:g
ff:time :	CLABo
ff:time before	HO@Mb
ff:time of	HNCKb
ff:time on	GaGJA
ff:time to	>LXKR
ff:to #	EE^)T
ff:to $	NHaLF
ff:to :	4L=Hu
ff:to a	aHK:H
ff:to account	5_KLT
ff:to add	]J<DM
ff:to and	IN@Ee
ff:to another	?_KLE
ff:to any	cEdA1
ff:to avoid	b[EG9
ff:to be	?7SYU
ff:to book	:F6h@
ff:to change	>[GGQ
ff:to claim	CNCFh
ff:to collect	CMKNa
ff:to come	>LZER
ff:to contact	GDMNa
ff:to continue	DLnJ2
ff:to date	@M@Lj
ff:to debt	aOMMA
ff:to do	"VC6l
ff:to eat	JMF?c
ff:to extend	ELbJ@
ff:to find	:MOU[
ff:to give	INEKa
ff:to go	)ZV1a
ff:to have	V@a@D
ff:to it	V@YKH
ff:to keep	:F~='
ff:to late	aMMNA
ff:to look	8_c=D
ff:to make	@NGKf
ff:to month	<JU@R
ff:to mr	QJ5:f
ff:to pay	?^.Ic
ff:to previou	?KHF_
ff:to put	FOeL=
ff:to reach	>LF]M
ff:to renew	AKwE,
ff:to repay	?KCLe
ff:to see	8GkBL
ff:to send	FOALb
ff:to sign	@JX9R
ff:to stay	@MtE-
ff:to stop	BMaKD
ff:to the	c::LN
ff:to this	BL8Dn
ff:to those	XKG@M
ff:to us	GEa;L
ff:to whom	DJCJb
ff:to work	CIaDM
ff:to you	I@Q8a
ff:to your	GB/,w
ff:to {x}	V4":j
ff:to £	^IE;L
ff:together with	>a4Ha
ff:told .	HNFMa
ff:toll $	BOKBd
ff:top up	aFOI?
ff:tot en	XJ=DV
ff:total #	=I=Jj
ff:total $	DF=Cb
ff:total a	BLDId
ff:total amount	hMFK9
ff:total charg	BKAIi
ff:total due	JMDIa
ff:total £	LLF@b
ff:train on	OKE<V
ff:transaction :	DMGGd
ff:transaction history	@MLMb
ff:transfer the	9G@Mh
ff:transferable .	IKeH<
ff:transferr from	JO=Od
ff:tree will	HMJDa
ff:try your	>J>Mh
ff:trésor public	gEAG:
ff:turn away	[NF?Q
ff:turn up	:M=]S
ff:two more	ALeFA
ff:u hebt	HL>Gc
ff:u het	bIABB
ff:u hoeft	?I5Bm
ff:uhr .	O?8aL
ff:un an	=HS>T
ff:un recargo	QaIH@
ff:under the	^IK[;
ff:underwritten by	NNgN:
ff:unit #	ZKD:P
ff:unit option	FOFNa
ff:unles you	;IfEB
ff:until #	CMPaB
ff:until :	HM9Kj
ff:until then	=F<Ej
ff:until {x}	QBG%d
ff:up !	?B_=I
ff:up .	/DRJc
ff:up and	<NaIS
ff:up at	EM9Za
ff:up before	aN<KJ
ff:up by	a@L>L
ff:up for	>MH[Q
ff:up front	AMJJd
ff:up on	ENFAe
ff:up the	KMBGb
ff:up to	S=RLL
ff:up until	:M>>k
ff:up {x}	dONJ=
ff:update your	cJZA4
ff:us .	@;YMS
ff:us a	jI?X=
ff:us before	VN_K=
ff:us by	DaLCP
ff:us for	GMYa=
ff:us how	=IMMd
ff:us if	?JVKX
ff:us know	6JY=^
ff:us not	MNmL3
ff:us that	IOANc
ff:us £	H>AAj
ff:usage #	aKIFE
ff:use ring	HNEMa
ff:use the	cL<^C
ff:used #	>HELj
ff:used .	CNEHb
ff:usual .	9JIIi
ff:valid to	FK:Jg
ff:van €	>K<Eh
ff:verbrauch #	:K@Ck
ff:verlängert sich	BJ]?I
ff:vers le	MaHL:
ff:versichert .	JKaLA
ff:very good	@M_BP
ff:veuillez agréer	TML<T
ff:visa #	cIJM?
ff:visit .	FMAaF
ff:voice .	?OFOc
ff:vom {x}	=X9D_
ff:vorauszahlungen #	CJ=Hi
ff:votre compte	;L=Bi
ff:vous n'avez	DG7Hk
ff:vous ne	AHeA=
ff:vous sera	TK:Ba
ff:vóór {x}	=K9?l
ff:wage on	DNBKb
ff:wait .	3I3Hp
ff:wait list	aJa2>
ff:want a	BC?>g
ff:want it	aGUD;
ff:want that	KODPa
ff:want to	6al@5
ff:ward #	@J@]J
ff:warm up	ZIEa7
ff:was a	?I<Gh
ff:was due	BLDJa
ff:was to	BNGKb
ff:was £	_JFa8
ff:water may	ILDIa
ff:water £	EJAFj
ff:way .	DMI@b
ff:we are	RZ_=:
ff:we ask	?MC]M
ff:we can	VC.1b
ff:we can't	PFhO8
ff:we do	=LeD?
ff:we don't	RFgF7
ff:we haven't	VM;A]
ff:we hold	4JOFf
ff:we hope	5Lb;[
ff:we look	BH>Be
ff:we may	]M[:@
ff:we must	9LNHb
ff:we need	7IYYG
ff:we never	AOaLD
ff:we no	_G]M8
ff:we take	d=<NN
ff:we will	TH39q
ff:we won't	UF@>_
ff:we would	;MHJ_
ff:we'd like	MO@Na
ff:we'd love	9N^L_
ff:we'll charge	@a:Ha
ff:we'll pay	@MBWZ
ff:we'll post	GNFLa
ff:we'll put	IMY<O
ff:we'll renew	NO7Mi
ff:we'll take	]@SFC
ff:we'll try	@KDKd
ff:we'll write	FN8Jj
ff:we've got	aJB[;
ff:wear a	WMT:W
ff:weather allow	TOH:V
ff:website .	dIU@9
ff:website and	;G[DM
ff:wed {x}	@J=Hm
ff:week .	>GX:U
ff:week :	EL?Ce
ff:week before	SKS?O
ff:week from	MObM?
ff:week of	@LUDZ
ff:week start	DNIGc
ff:wegwerfen .	>MAGd
ff:well done	6K=aP
ff:well soon	>IHGf
ff:wenn sie	DMfF9
ff:went out	6N=Ui
ff:werden sie	ZG@JI
ff:what you	SIR>T
ff:when i	jNHL6
ff:when it	NLE=]
ff:when you	CA7Wb
ff:whenever you	;N<Fl
ff:whether you	KOLCa
ff:which you	=MS?[
ff:while you	?I[AM
ff:who has	XL>M]
ff:whom it	DJCJb
ff:will come	<JS6W
ff:will have	]JVC?
ff:will not	eGi;.
ff:will only	<LBLh
ff:will reach	CKFKa
ff:will renew	KL1Ko
ff:will ring	CNBCg
ff:will show	ALKNb
ff:will still	@LbFD
ff:wilt u	>CgDC
ff:wir .	AK;aO
ff:wir am	@L[TD
ff:wir bitten	=M=Ef
ff:wish to	ALa=I
ff:wish you	]D8[D
ff:with a	W[PT<
ff:with by	KOD@f
ff:with fine	bNHI?
ff:with kind	XNJ?P
ff:with thank	4IF7l
ff:with the	8CFVb
ff:with this	dG<Y9
ff:with you	:JWCa
ff:with your	FE5/q
ff:withdrawal #	CHLJd
ff:within #	MHD<b
ff:without a	GGaOB
ff:without any	FN>Ld
ff:without further	lMHI3
ff:without it	<Mma,
ff:without one	JNaM@
ff:won't ask	?K>Kg
ff:won't be	YIP@L
ff:won't open	@NgJ:
ff:won't renew	KMaLB
ff:won't take	ENBLa
ff:work .	8MSIZ
ff:work :	ENAKe
ff:work again	DM<Nj
ff:work days	0[S^G
ff:world book	GL<Cf
ff:worth a	EMJ<_
ff:would love	[MVG@
ff:would you	BNKOa
ff:writ by	HNa_;
ff:write again	HO>Kd
ff:write and	=IMMd
ff:write to	aENFI
ff:wrong with	MOBKa
ff:x #	;E9Bq
ff:x £	<JAHi
ff:year #	;G>>i
ff:year .	@BX+X
ff:year :	IL]_8
ff:year at	HNaJ@
ff:year old	LOaN@
ff:year £	TJC>_
ff:you $	4HLNl
ff:you ?	Y_c?,
ff:you and	?N9?p
ff:you are	=YP7Y
ff:you ask	AM@Kd
ff:you asked	=HBGi
ff:you book	=CLIf
ff:you by	QGU=P
ff:you can	B^S^@
ff:you can't	OCbMB
ff:you do	I?JRZ
ff:you don't	38dUI
ff:you earn	YJ@EQ
ff:you for	1B5[g
ff:you get	9H8Vl
ff:you go	2GIDi
ff:you had	:L=]M
ff:you have	?B83u
ff:you if	WM[@C
ff:you in	CDO;^
ff:you know	cKCGG
ff:you let	dNKG>
ff:you like	KE7=i
ff:you may	E<ULS
ff:you need	2>[C_
ff:you needn't	3@=Ks
ff:you now	FNFLc
ff:you on	;HBY[
ff:you owe	8<EDs
ff:you pay	+UXTJ
ff:you ring	aNa<7
ff:you said	dG>J=
ff:you send	aO]L:
ff:you should	9IF>e
ff:you sign	8IU?]
ff:you start	;KUI_
ff:you still	6[XGM
ff:you take	:LK7d
ff:you tell	@IEBe
ff:you then	CN=Le
ff:you to	/_Q9R
ff:you told	MN@Ma
ff:you used	DNFHa
ff:you wait	8ITAX
ff:you want	SFN>U
ff:you will	MEO@V
ff:you won't	YIS@I
ff:you write	ENALa
ff:you'd be	?MOJZ
ff:you'd have	<Me[3
ff:you'd like	<K_EJ
ff:you'd rather	0K9aZ
ff:you'll be	=HJ^I
ff:you'll get	:NUJ]
ff:you'll need	FOeY6
ff:you'll see	DMCNb
ff:you're all	?N9Ji
ff:you're not	_KE@C
ff:you're on	PH_=L
ff:you're still	DOaIF
ff:you've already	<NFIb
ff:you've done	ENAIa
ff:you've paid	ZL9Aa
ff:your #	_NT?D
ff:your .	Da=?Y
ff:your account	57S;b
ff:your addres	;MbHN
ff:your badge	ILgI:
ff:your balance	8GYMV
ff:your bank	%XQAe
ff:your borrow	?ONMb
ff:your car	;NY[I
ff:your check	bNECF
ff:your child	GIAHb
ff:your contract	FG=Ki
ff:your deposit	DNW8Z
ff:your direct	AMLLb
ff:your doctor	JMaKB
ff:your employment	IOGJa
ff:your faithfully	cNIL>
ff:your feet	=LB]J
ff:your final	LM4Mm
ff:your first	?M=^L
ff:your information	>MCIe
ff:your insurer	BFL@^
ff:your last	EN9Ua
ff:your letter	>NZNT
ff:your licence	WMG^@
ff:your membership	=KY<V
ff:your money	;KWE^
ff:your monthly	VMK@V
ff:your name	;JCaI
ff:your new	La7:a
ff:your number	aK4Aa
ff:your old	CNiC8
ff:your ordinary	aOGDB
ff:your own	7KZUH
ff:your passport	?MCcB
ff:your payment	;>LAg
ff:your permanent	AOGJe
ff:your present	]N:EM
ff:your record	BNKLb
ff:your right	>MaJP
ff:your share	GNCNd
ff:your sincerely	@MD[K
ff:your ticket	AKAaD
ff:your visa	=NJLf
ff:your voice	?OFOc
ff:yourself .	VG:]I
ff:zolang de	>IBBg
ff:zu .	^DM?B
ff:zum {x}	J@D<a
ff:zurück .	?K9Ij
ff:zwei wochen	;IDKg
ff:{x} !	;GiT4
ff:{x} #	[6)D]
ff:{x} $	]-4?I
ff:{x} .	PH<N_
ff:{x} :	4H>?q
ff:{x} ;	N@?aN
ff:{x} ?	@@@W_
ff:{x} a	BF7:l
ff:{x} after	=MCCf
ff:{x} all	=HV0]
ff:{x} an	DNFMb
ff:{x} and	#B@Jx
ff:{x} are	8L>Gp
ff:{x} as	<N^AJ
ff:{x} at	UC"Ge
ff:{x} auf	@E?Ig
ff:{x} bei	@KPGX
ff:{x} bring	aC@5W
ff:{x} ein	_MH@E
ff:{x} et	=JWKW
ff:{x} for	9L_<M
ff:{x} free	:MDaQ
ff:{x} from	<J[@a
ff:{x} home	?GE^G
ff:{x} if	=[9N]
ff:{x} im	:[?VI
ff:{x} in	LD^9I
ff:{x} interest	DJEGc
ff:{x} is	9K@Wa
ff:{x} ist	@JBGg
ff:{x} it	BNELc
ff:{x} late	2@HCo
ff:{x} mon	FKJ=c
ff:{x} no	<G7Bq
ff:{x} now	;MJLf
ff:{x} on	7KXZO
ff:{x} or	IG+1p
ff:{x} page	9ONOh
ff:{x} payment	3ELKp
ff:{x} please	PE::]
ff:{x} r	/gFB?
ff:{x} salary	<JLMf
ff:{x} so	/CUQ^
ff:{x} through	LZ>?P
ff:{x} to	a9C4R
ff:{x} und	GGCIa
ff:{x} was	]IB^>
ff:{x} we'll	@L[IK
ff:{x} whether	QJ>;e
ff:{x} which	FOZZ@
ff:{x} will	^J>DK
ff:{x} with	7L@Fj
ff:{x} y	GN;Fh
ff:{x} you'll	?NVHU
ff:{x} your	@MYDS
ff:{x} {x}	B>O1b
ff:{x} £	Tp-Y+
ff:{x} à	^M?FI
ff:{x} €	g=?E>
ff:£ #	?P>Oa
ff:à #	_IaD8
ff:à défaut	iMGJ8
ff:à faire	:I9Ep
ff:à la	+HV;c
ff:à payer	QD@JW
ff:überweisen sie	aGRB>
ff:€ #	P5SLP
ff:€ .	JaH<P
ff:€ jusqu'au	aMKIA
ff:€ le	VH@MO
ff:₹ #	JMCLa
first	;)/,u
last	/0[5~
n:!	S;Q4S
n:$	jT=;@
n:%	PBY?K
n:;	D."Ih
n:a	L5FG^
n:aa	@F@Ah
n:aais	FK@Ae
n:ab	E<=9h
n:abc	<E]DI
n:able	AMgC<
n:ablesung	GKDIa
n:abonará	>KGGc
n:about	2@CRb
n:above	FLBFa
n:abrechnungszeitraum	AH=Bh
n:abzug	aJEF@
n:accept	a@8f5
n:acces	8Fm=5
n:accident	=B6Ah
n:accommodation	>@XIY
n:account	QZ:=T
n:active	<Gb=C
n:activity	>I?De
n:actual	GJGIg
n:added	+@;?v
n:addres	=I3Pd
n:adeyemi	GLFJb
n:admission	=H@:h
n:admit	1@]9N
n:admitt	=D7Cj
n:adult	FJ_=R
n:af	BEaEB
n:after	O?a4I
n:again	LK#XZ
n:agent	LG6RX
n:agm	HA50e
n:agre	G<R7]
n:agreement	?EQ;a
n:ahead	^A5QI
n:aid	=J<WW
n:airport	IMCJa
n:al	LA.YQ
n:all	a[A&K
n:allow	KCT:Q
n:also	cBXE5
n:amount	a7=6M
n:ams	GNCFe
n:an	3=PSV
n:angebot	@I8@g
n:angegeben	BEGHc
n:anna	DMFJa
n:annual	C=/]W
n:another	MFR7U
n:answer	)I=:s
n:ante	X8KTC
n:any	U;6RU
n:anyone	=KECe
n:appeal	'@7YW
n:appear	6M@Ap
n:appli	@AXMP
n:application	2F-Tf
n:apply	2J:Pj
n:appointment	1@U<a
n:approv	2AM>i
n:apr	ZC>AN
n:aprè	<JgC:
n:are	c8DIF
n:around	3=C,s
n:arrangement	ZOZ@A
n:arrear	LDA?a
n:arriv	FB07o
n:arrival	=E56n
n:arrive	A<EBg
n:as	+CUFj
n:aside	]MU@<
n:ask	=N@[Q
n:asked	EH44h
n:asking	;NKHe
n:assembly	AH?@j
n:assess	CNIKc
n:assessment	ND3L]
n:assurance	=Ha=D
n:at	H;:?n
n:au	N8MBX
n:auction	6J@@n
n:auf	=I>W_
n:ausgeführt	?E?De
n:australia	@NQDa
n:auszahlung	0CA@p
n:authoris	HMdI<
n:authority	[N@NJ
n:auto	Ic_H8
n:automatic	6a9HL
n:automatically	WD4H]
n:autopay	7fEH?
n:available	/CN:b
n:avant	M2L^F
n:avec	@J^EJ
n:avez	XE@X6
n:avis	BG@=e
n:avise	=LBd<
n:award	V<E3Y
n:away	P3LFV
n:b	C1XGT
n:baby	HB9)l
n:back	E<0_X
n:balance	QIB4[
n:ballot	8L@ZY
n:banco	eLHJ;
n:bank	Oa"FT
n:bar	7GBAm
n:bath	DMbCD
n:bay	GMCbA
n:becom	]J@LP
n:bedrag	[<6-U
n:bedroom	BMBKa
n:been	RD>D]
n:before	C6R^N
n:befristet	;EV6T
n:began	7B3>s
n:begin	4?".~
n:beginn	L72=f
n:beginner	JLC>e
n:beginnt	EI=Ee
n:begun	@NaIN
n:behandlung	@KCJe
n:behind	.ESR[
n:bei	RAN8S
n:beim	XCH?O
n:being	OD_7G
n:benefit	L@X?P
n:bescheid	;GCDh
n:best	@HI>^
n:bestellen	ENDEa
n:betaal	cGCC?
n:betaaldatum	X9<@O
n:betal	=H?Dh
n:betalen	eB?<A
n:betrag	YU76L
n:between	6I?@w
n:beyond	7KgA?
n:bike	UFH<U
n:bill	@A:<x
n:birth	EKAEm
n:bis	L1X^@
n:biscuit	;IaGL
n:bitte	_B.c&
n:bizdate	FJFIb
n:block	BJ9^P
n:blood	8@:XV
n:board	,?1ba
n:boiler	H@AAa
n:bond	IGL<]
n:bonu	<FU[H
n:book	?=T>b
n:booking	@NA:k
n:booster	=I;cC
n:born	7B6;x
n:both	YIB;X
n:bought	6<43x
n:box	A8L/f
n:branch	FG;_O
n:break	QJ?b@
n:breakfast	_KDW>
n:bremen	BHEFb
n:bridge	CIDGa
n:bring	UF:3[
n:broadband	;MZIa
n:brought	@HF]M
n:buchen	cFHM<
n:budget	?LDMb
n:build	:G=Ef
n:built	CJ8Fg
n:bulb	<LIGf
n:busines	aDK>I
n:but	aIa8=
n:buy	=K>?f
n:by	a;Fh<
n:c	S@BTS
n:caduca	.>b<I
n:cake	PH=CZ
n:calendar	cK=DB
n:california	DKA@i
n:call	B>IZT
n:came	KE1:j
n:camp	8A:i?
n:can	D63Ua
n:can't	6I[:V
n:canada	KDY5Q
n:cancel	;GQc4
n:cancell	0:RV^
n:cancellation	CH;Af
n:care	KE=;b
n:cargo	Ib>8F
n:carri	1AM.a
n:cash	TA:3Z
n:cashier	?I?=q
n:ceas	@EmB3
n:cease	;@c@D
n:centre	>LBWV
n:ceremony	:G:]P
n:certificate	4?VKO
n:cette	QEA@V
n:chang	MAA-b
n:change	8F@ZY
n:charg	Th":F
n:charge	Fe)KT
n:check	SO]"K
n:chequ	X^HJ8
n:child	aGBR@
n:child's	?LCCf
n:chk	FKFEd
n:choic	=E;j8
n:choir	:J^EK
n:choose	=Iaa8
n:christma	D?34k
n:city	EIIEa
n:claim	FX8OX
n:clas	C>aLF
n:class	>H>Ah
n:clean	=EL?b
n:clear	e:&;O
n:client	aE??J
n:clinic	0@@Z[
n:clock	0IC^^
n:clos	P5QFR
n:close	H:Ti;
n:cloth	EOKHa
n:club	L>JTQ
n:clubhouse	TK<CV
n:co	:>RYS
n:coach	YJ@:S
n:code	HCL.]
n:collect	Yg%AC
n:collection	aWG9<
n:college	@Ka?C
n:columbu	BDCDa
n:com	VGT>I
n:come	M2F6d
n:coming	J@-8e
n:commenc	1?4?v
n:commence	@J+Ay
n:commencement	@G6Dj
n:commission	BDE@b
n:commissioner	@J<aJ
n:committee	ZHE8P
n:complaint	>HB@f
n:complet	2CY9a
n:complete	;KNSa
n:completion	XH<BQ
n:compte	KX=TH
n:compteur	AG@Cb
n:con	:E@Ef
n:concert	BA:/l
n:conclud	3Bq;4
n:conferr	?D>;f
n:confidential	>?<<e
n:confirm	JH/hD
n:constaté	=LIJg
n:continu	;KR?Z
n:contract	)@Y2X
n:contrat	EK:Gg
n:contribution	UH98_
n:contrôle	AH<Bf
n:cook	CG?^K
n:copy	5GMJ_
n:corolla	@GQGY
n:correct	<JDDf
n:correction	1K?gC
n:cost	=G<ZZ
n:cottage	DODLc
n:council	BBR=[
n:count	AG9Rd
n:counter	Y:GWG
n:county	FJF@a
n:coupon	8C+=u
n:coupée	KLDHa
n:courier	=LDEf
n:course	5FD<j
n:court	R<OIP
n:cover	A:b2K
n:coverage	-=U9W
n:cr	?JNNd
n:creat	CBCCa
n:credit	74Q,k
n:cros	BNIIb
n:cross	?LHIf
n:crouch	FICEb
n:crown	BIBd>
n:cs	CMFIi
n:cuenta	U_<==
n:current	G@a@K
n:customer	FK:Ke
n:cut	dC06P
n:cycle	;C9Gk
n:d	0=Y7P
n:d'ici	bI<Y5
n:da	YD38W
n:dagteken	<F<@m
n:daily	AI99i
n:dal	DEEHa
n:dan	KCW^5
n:dance	?C@Bc
n:dann	@K@aF
n:das	Q?K;W
n:dat	aH<UC
n:data	:@B7k
n:date	TAJ?]
n:dated	LC<:m
n:datum	:E7?u
n:daughter's	:IKK_
n:day	R<OGR
n:days	]6W<C
n:dd	RG;A_
n:de	Q=?Ha
n:deadline	]1.b?
n:deal	/Ca@O
n:debit	Zl"A7
n:december	?MDKe
n:decide	<K>;g
n:decision	2B9Pe
n:declaration	;HR^L
n:deduction	q@9A4
n:deed	:GC:g
n:del	E7OPR
n:delinquent	e>4BD
n:deliver	2?4]Z
n:deliveri	@NGIa
n:delivery	9=M+l
n:dem	U>R7P
n:demand	YE@CN
n:den	LX1DV
n:dep	CCHLc
n:depart	BM@Dl
n:department	<J>YW
n:departure	EI>>j
n:deposit	K88M]
n:depot	CM=UY
n:des	P@T1P
n:description	?FKLc
n:detail	&>UdQ
n:devolución	6D7aM
n:did	3L9Dp
n:didn't	=L=@j
n:die	M39?k
n:died	DLEGa
n:dienstag	_GAT>
n:dies	JBjG7
n:diesmal	;_DIH
n:digital	FM>Fg
n:direct	+V4Lb
n:disappear	5?_ZA
n:discharg	_E29]
n:discharge	aE44W
n:discount	YEB=U
n:disregard	=OMKd
n:district	1LH8o
n:dit	WCB9S
n:dividend	<JIIg
n:do	d;<PD
n:dob	:?19w
n:document	@F=R]
n:does	bHB@M
n:dollar	IK:>e
n:donation	=DA7i
n:done	T8DSR
n:door	>C%9{
n:dose	':2aX
n:down	A@RBZ
n:dr	NC9:_
n:draft	NC4;a
n:draw	)G27~
n:driv	6I9bN
n:drive	.BaLI
n:driver	WNG]<
n:drop	G;?aK
n:dropp	DLAIg
n:dt	]C?9I
n:dtap	CKGJa
n:du	4FOO^
n:due	_5=j:
n:dues	BaGEF
n:dy	JMELa
n:délivré	IM6Kk
n:día	C=TA[
n:e	URNS>
n:each	T:7:W
n:earlier	GJWZ<
n:earliest	9JA[O
n:early	5D;?n
n:earn	AM>Bg
n:east	>KGGc
n:easter	7K=Va
n:eat	SJ=B^
n:edition	CEDFc
n:ee	BGDBj
n:eerste	>LJKf
n:effect	0>^.V
n:effective	F@<=f
n:eft	6HHGl
n:eight	CKEEc
n:einddatum	?>m>1
n:einlösbar	9Ea=K
n:einspruch	CKBf9
n:el	L7S-[
n:election	JNECa
n:electric	WJF@R
n:electricity	/>TRY
n:email	<M?Z^
n:emergency	DNGJa
n:emisión	=EA?g
n:empiezan	EJBAa
n:employment	CI;Ef
n:empty	@G-Pd
n:en	CV?QT
n:enclos	<MFPX
n:end	67i-H
n:ende	O?^;C
n:ended	'@K6h
n:endet	J3g(B
n:ending	PFa7D
n:ends	"6k7M
n:energy	bD69H
n:engineer	3G:=o
n:enrol	?MCRa
n:enter	EHO<]
n:entre	AMJ<h
n:entro	a@V^(
n:entry	XDQ5O
n:envelop	5MCCl
n:envelope	fLJS6
n:er	T@U?M
n:erfolgt	9KEFh
n:erhalten	6>>>l
n:erlischt	CGfE8
n:es	N=QNN
n:est	ZDV7J
n:estimat	9DFSZ
n:estimate	;J;Ah
n:et	GC3aS
n:eur	ZB52T
n:euro	T?2:X
n:eve	WLD?P
n:even	UD6C[
n:event	CJ>bF
n:ever	?K[GN
n:every	DB2a[
n:everyone	<I9>l
n:everyth	?K<Bi
n:ex	CHFGe
n:exam	'A6cS
n:examin	@J8Fh
n:examination	1G1cV
n:example	JLgC<
n:exchang	>H>Bg
n:exchange	=J?Bk
n:exercis	@K=Ch
n:exhibit	BG=Df
n:exhibition	DJADa
n:exigible	eB;G?
n:exp	).g.D
n:expect	^6>-R
n:expir	,3t(?
n:expiration	2=~5"
n:expire	6/oT4
n:expiry	"6~1.
n:extend	:Ld@F
n:extension	JN?La
n:extra	.K?Vk
n:extraction	GLEKa
n:eye	=H9dJ
n:f	J@N<Z
n:faciliti	?LJ:c
n:facture	9C9@p
n:factuurdatum	<@?Ae
n:fahrzeug	>IU9Z
n:fail	=J?Fk
n:faire	UMaB@
n:fait	<F89l
n:fall	e:=/J
n:far	7Ib?R
n:fare	9LLIb
n:farm	BIH?d
n:faro	JN?Ee
n:fast	<J?=i
n:february	dID>@
n:fecha	SP?VI
n:fee	_:,#U
n:fees	mD5<=
n:fell	EL<=b
n:fermée	FCEIa
n:fernfest	>>;g9
n:fetch	BF[b?
n:figur	?HITX
n:file	MV>TR
n:filed	<J4fK
n:filing	3G9l7
n:fill	UB88X
n:fin	J4W)Q
n:final	RNR'N
n:financial	BLBIe
n:findet	CHFBe
n:fine	a@/4N
n:finish	"5m"S
n:fire	BIR9]
n:first	XJ"Ba
n:fiscal	DK@Ic
n:fit	2IU>a
n:fitt	E:/0n
n:fitter	UK=GW
n:five	SDK>S
n:fix	XKb<9
n:fixed	?A[3S
n:flat	-HT5_
n:flight	8H6;u
n:fly	4CS]P
n:flying	WH;;X
n:follow	QD33]
n:food	7KBBm
n:for	FK9Oc
n:force	1B_/M
n:form	JB'kB
n:fortnight	SG=SP
n:forward	6G?[c
n:four	ADM3e
n:fr	=JAd@
n:free	>6I@e
n:freiburg	DJBFc
n:fri	Y:'a;
n:friday	M;LYI
n:frist	i?;><
n:from	:KB6r
n:front	eKEBA
n:fund	RAY-Q
n:funeral	9CO>a
n:fällig	U+Ff6
n:fälligkeit	X?@BR
n:fälligkeiten	fDHI=
n:für	[306Y
n:g	:G-Br
n:gala	NKE@[
n:game	5IEBl
n:gaps	>NCFe
n:garage	MLV=S
n:garden	<JM7a
n:gate	YJV:I
n:gave	OG?@a
n:geb	FJBGc
n:geboren	?A:Ag
n:geldig	9=[9O
n:generat	@JB=k
n:gets	a:D:I
n:gett	<DMaK
n:gibt	@L?TZ
n:gift	LB;;a
n:gilt	PAX2O
n:give	^B@0S
n:given	I>=%l
n:go	c2A"S
n:goes	a<X,F
n:gold	EM?Cd
n:gone	+AX8_
n:good	?:a&M
n:goodbye	7G]DO
n:got	RF5SV
n:graag	^D7a:
n:grace	nCE:(
n:grant	D>D8e
n:green	:KZYG
n:grove	KOGIa
n:gst	HKHAa
n:guarante	7Gj><
n:gutschrift	<FA?g
n:gym	9^dD7
n:gültig	/>Z,V
n:h	REL4V
n:had	@]0A^
n:half	c;&OL
n:hall	1?LRa
n:hamburg	DM@Be
n:hand	L=8Q^
n:happen	g^>A3
n:harbour	@EQDY
n:hasta	S5VOD
n:hat	FMW;U
n:hauptuntersuchung	;Hd5J
n:have	[A]@C
n:he'll	PI@;Y
n:head	ALGLb
n:health	6]@eI
n:hear	JA&aR
n:hedge	:C66p
n:held	aC-2Q
n:her	N?2Ra
n:here	]DP-Q
n:hereof	XM?GZ
n:het	R9CWH
n:hexavalent	?HH>i
n:him	?B5W]
n:hire	L>L9X
n:his	ZA0GS
n:history	7AB@o
n:hold	P>NRL
n:holiday	Q:H2Y
n:home	@?=Jf
n:honour	YGT=E
n:hospice	9J@_G
n:hot	=AZ?O
n:hotel	:C=Ta
n:hour	BF?Oh
n:house	QFP<S
n:hrs	9HPaH
n:hygienist	AI>[N
n:i	I[K3S
n:i'm	3JBCn
n:i've	^M=DJ
n:ich	]H9?L
n:id	=LXc;
n:ie	?B<=i
n:if	X>3TN
n:ignore	2JBGo
n:ihn	YWX9;
n:ihnen	8D9?n
n:ihr	/8c0N
n:ihre	G7WUL
n:ihrer	HJ>Fc
n:ii	@N>Ed
n:il	E1OKV
n:ill	7MHZa
n:impos	=H?Bi
n:in	C<?Rc
n:inception	?F9@i
n:income	9JCaS
n:increase	;KFLh
n:information	UY<HG
n:inspect	<C:Am
n:inspection	3=;[a
n:install	<F>Bl
n:instalment	fF-6E
n:insur	-@R4a
n:insurance	+;M7f
n:interest	G9I>a
n:internet	JJCAc
n:interview	=J7eD
n:into	5>N>i
n:inv	@HEHd
n:invoice	C=/5l
n:iss	BH9Fh
n:issu	,B2<~
n:issue	@@N3d
n:ist	[9NLG
n:it	]FH@O
n:it'll	R^S@<
n:it's	a?jF/
n:its	K:[BL
n:itself	U@;:Y
n:jab	?J<a[
n:jan	^C:BK
n:january	RDH:V
n:je	1?ZaB
n:joan	SG@ZK
n:join	0D3:x
n:jour	TI=C[
n:journey	AIb=L
n:judg	BLDCg
n:judgment	BLHMb
n:junta	@IBEe
n:jury	MOCLa
n:jusqu'au	P"RRK
n:just	MP.YZ
n:k	7Ba<I
n:kann	DKAe9
n:kassel	FGEEa
n:keep	V?FIP
n:key	^Jf:-
n:keys	?KdAH
n:kick	aEA@Q
n:kindly	ZHCb0
n:kl	^J>DJ
n:know	.Hae,
n:kommt	@D><g
n:komt	_I;VA
n:konto	e;<?@
n:kowalchuk	HI>I_
n:krijgt	;F<Bf
n:ksh	cC;8D
n:kwh	>JaJI
n:können	>KY[:
n:kündigung	1Eg;F
n:l	BJFDi
n:la	V8M4W
n:laatste	FMDFa
n:lake	ENADb
n:land	VG48d
n:landlord	aHJ:G
n:laps	*:n3B
n:lapse	6Bh<>
n:las	DJA?c
n:last	P9T"[
n:lastschrift	=aFGP
n:late	O9G.Z
n:later	R?OWA
n:latest	nA6O8
n:launch	@J7Hk
n:le	G>OFa
n:leaflet	GM@Ib
n:league	8KDDj
n:lease	D3P5[
n:least	dHD9P
n:leav	L5FLX
n:leave	<JL)m
n:lectur	>KJKb
n:leed	HNFHa
n:left	5>W.g
n:leistungsdatum	?FCHe
n:les	_KD=I
n:lesson	O;K"]
n:let	AKVg3
n:letter	VA1KS
n:letzte	cEBF>
n:letzter	a;G;;
n:level	BK^>K
n:levy	=HLNe
n:lhr	DJ?n3
n:licence	;Bg5C
n:licens	7LbNA
n:license	LNaK@
n:lieu	:G8TZ
n:lift	KF;7_
n:like	jFTX(
n:limit	V@9>W
n:limite	l?N?1
n:line	4FFJa
n:link	RHLaE
n:lis	DJ?n3
n:list	<>?S^
n:little	CJHEa
n:live	BH>Fe
n:llu	aD@CB
n:load	ML?;a
n:loan	O2AVS
n:lock	0>Si-
n:lodg	?A5Pg
n:lodge	WJ7?Z
n:longer	LN]N@
n:look	PB0SX
n:loopt	6>a1P
n:loss	;KADh
n:lost	:DaAS
n:lot	YH=>W
n:low	CN@Ec
n:ltd	DFONa
n:lump	?OFOc
n:lunch	?IDEc
n:lyon	FHBFa
n:läuft	8=b9D
n:límite	eA@A?
n:m	95d/G
n:machine	>EJM[
n:made	5@.Qr
n:mail	"9OMm
n:maintenance	<F>Ih
n:make	a@L&S
n:man	TIE>R
n:management	]E<XD
n:manager	AF@Bc
n:manufacturer's	LM6Lj
n:mar	U?=>T
n:mardi	INIJa
n:marri	EG??d
n:mart	BK@=i
n:match	4J:9u
n:matur	UDa;C
n:maturity	A<o45
n:may	IEbJG
n:mckinnon	BDCDa
n:me	_>2NM
n:mean	SAH^>
n:medical	@HFQZ
n:meet	N=1"k
n:member	EWV2P
n:membership	-<_9O
n:menu	9D65t
n:met	F?RVL
n:meter	<C5Hn
n:mid	JNCHa
n:midnight	RA]1H
n:mile	=IaFD
n:mill	[LcE8
n:mine	@ME_F
n:minut	?E>?j
n:mir	^LES>
n:mise	>IA>h
n:miss	JB2Q]
n:mit	.[P]C
n:moet	ZF:[:
n:moira	>@L>[
n:mon	O>.m?
n:monday	R><XR
n:money	q@<"@
n:month	PTO3Q
n:month's	O<EF^
n:monthly	f877E
n:more	7KTMa
n:morn	ZI@=M
n:mortgage	*IVC^
n:mot	3Dm/F
n:motorway	8]SHM
n:move	D@K?a
n:moved	-E@_^
n:mr	O=*Jc
n:mrs	1D:Qh
n:mulhearne	<E;Em
n:mum	@HCFb
n:music	NO?^B
n:muss	aEP=B
n:must	K:[GN
n:my	aD1QX
n:möglich	>HWQO
n:n	@CCGb
n:nach	XGRa9
n:nacimiento	DJDBe
n:name	=6LaM
n:namely	cMKH@
n:natural	KNaH@
n:nd	5_D@[
n:ne	=KCDd
n:need	P8UNG
n:neft	BLKLa
n:net	a>;=D
n:neuer	FKHHa
n:new	0XO1^
n:next	U?ZS:
n:nicht	TB[6L
n:niet	7L_=U
n:no	CAQFa
n:noch	=@aDN
n:nominat	=IJKd
n:non	SI@?T
n:normally	;M@>g
n:northbound	?JIIf
n:not	L7IB_
n:notary	JIiH8
n:noth	?E,5n
n:notic	AHF?e
n:notice	"A^%s
n:now	_>NIE
n:nr	;G3Fs
n:number	PA/dF
n:nur	.AL1l
n:nächste	/@HaG
n:nämlich	aM]J9
n:née	EJCFc
n:o	IEG>_
n:oe	DMIKa
n:of	CHBAm
n:off	Q0b=G
n:offence	5I;Dq
n:offer	,C%Tx
n:office	G?F]N
n:officer	=KQaI
n:ohne	aG<CJ
n:old	BB@8j
n:on	OIH@b
n:once	1KfTE
n:one	UQ70a
n:one's	4F==p
n:online	N>-eA
n:only	"=aO[
n:op	EBQ?a
n:open	3=5Lq
n:openstaande	SIE@T
n:operation	XLB>Z
n:opt	BK>^L
n:orchard	>LICf
n:ord	HMJJa
n:order	0WF3h
n:ordinary	<J:Il
n:original	=I;>k
n:originally	9KJId
n:other	KF8RY
n:our	[B;GR
n:out	@.h"W
n:outstand	iH<@:
n:outward	AIE9i
n:over	8&_"[
n:owe	aH9=M
n:owing	aEJLD
n:own	<I:ZZ
n:owner	YG<9Z
n:p	>EVf?
n:pack	<HE[R
n:package	QCh@4
n:paga	oG;;1
n:pago	Q;79Y
n:paid	X;L1W
n:paiement	gGAE:
n:paper	8G75t
n:par	aDS6E
n:para	)HMaa
n:parade	@J;Af
n:parcel	WL=FU
n:parent	OBO0X
n:parish	[ME;T
n:park	0CKaN
n:part	i=.;B
n:partir	J[?@Q
n:party	>B70n
n:pass	*:N.d
n:passport	/ACSb
n:password	CEI@^
n:past	[BX<@
n:pate	HJA@c
n:patient	ADS?[
n:pay	rK0+H
n:payable	k6'.H
n:payer	QEQ8Q
n:payez	_F<CH
n:paying	aD=:K
n:payment	dV"*Q
n:paynow	ZGC@N
n:payroll	5A@Rm
n:pays	ZE67Q
n:penalty	dF<8D
n:pencill	BNJ9h
n:pension	MP;8_
n:people	@LICa
n:per	R;L?W
n:period	HBIAf
n:periode	EL<If
n:periodo	.H9D~
n:permit	@GZAM
n:person	GLHJb
n:personal	=ED@d
n:pfizer	ABC>f
n:phone	LH3<k
n:photo	UH=?a
n:piano	YG<>Q
n:pick	:91ab
n:plac	&>3]a
n:place	C?Q%b
n:plan	?R^JH
n:plann	?[4>[
n:play	5EY9X
n:please	Y>YBF
n:plot	BHY<N
n:pls	lLG@5
n:plus	U>NML
n:point	7D5aa
n:policy	+<^0V
n:poll	>H>;h
n:pool	<DQ<a
n:por	YF7aJ
n:port	?FL9^
n:portal	<F9eL
n:portrait	@JA=f
n:pos	EMEJd
n:position	@KZHS
n:post	V?(Ca
n:postmark	b>82N
n:potato	AMHCb
n:pour	Y?5YE
n:power	@J<Ch
n:pre	BIBbC
n:premis	4Gi=?
n:premium	QCR8T
n:prend	<Ca>H
n:prepar	7E8<q
n:present	DYj:<
n:previou	8C7Bt
n:pric	:G0<r
n:price	JS:+e
n:print	C=E<d
n:printemp	?KA[N
n:prior	KM@Ka
n:pro	5HMF]
n:process	:C7Bq
n:prochain	PA<c>
n:produc	AKFLc
n:project	VB=DY
n:promis	hE=<>
n:promotion	@G4Hl
n:property	Y;2:a
n:protea	;aJJC
n:protect	6Hk8>
n:protection	YKeE4
n:prélevé	8jDJ8
n:prélèvement	^5>EM
n:próxima	;D[<Q
n:public	<MEGe
n:publish	AA=Ch
n:pump	NA6TU
n:purchas	1DJ@g
n:purchase	1DOFh
n:purchaser	hJ@D<
n:put	^HJ4P
n:période	AK:Li
n:q	CIA>g
n:quarter	P<.:a
n:quarterly	<BaGX
n:que	aE7V<
n:questionnaire	AK@g7
n:quid	^K@:L
n:quiz	:HCDg
n:quotation	EK<Ig
n:quote	=I8Dl
n:r	B3=1j
n:rabi	7CGaH
n:race	9LCEk
n:railcard	MLjI6
n:rais	3DEHn
n:ramp	INGMa
n:ran	>I0Dq
n:rate	W;W4K
n:rating	aL>JK
n:rawcliffe	FJEFc
n:rd	QV9:S
n:reach	Z:U=O
n:read	';JRc
n:ready	E0.,r
n:real	fGJH:
n:receipt	+C4Mo
n:receiv	;43Ez
n:receive	ME[7Q
n:rechnung	]H@DI
n:rechnungsbetrag	FFF@a
n:rechnungsdatum	4C?Dm
n:reconfirm	DNb<E
n:record	PBI-]
n:redeem	C@K3c
n:reduc	NNaK>
n:refresh	@Jh<7
n:refresher	8FW>X
n:refund	+B;Az
n:reg	>HA<o
n:register	;22aa
n:registration	G=V:T
n:rego	;Ik95
n:rehearsal	8IAT]
n:reiseversicherung	@EV?R
n:reisezeitraum	HNEHa
n:releas	IC7A_
n:relevé	5><7n
n:remain	HC^9J
n:reminder	8IF?f
n:remit	iC13I
n:ren	>GWDO
n:rendre	MB5h3
n:renew	J0Q4a
n:renewal	">Y/^
n:rent	TR=LN
n:rental	VGeC8
n:reopen	>D7>i
n:repair	3GX9V
n:repay	EIFJa
n:repayment	k799?
n:replac	9HY:a
n:replacement	_I<KG
n:reply	/E1Ra
n:report	K@;Cg
n:request	8E5cP
n:requir	Z7g43
n:reserve	=MA=g
n:resident	BJDEc
n:resolv	<NILf
n:respond	>I@?d
n:rest	QFO3W
n:restart	7KD?m
n:result	AF;?k
n:resume	BKCBc
n:retir	BJ<Cj
n:return	";0kY
n:rev	AC?Ah
n:revenue	RM@=Y
n:review	(:+Wp
n:reçu	5?FDm
n:reçue	<Ka@O
n:right	MG0aT
n:ring	LG4^M
n:road	;Ca.T
n:roll	@JBaK
n:roof	7IHXT
n:room	X==VM
n:roscommon	LOJFa
n:rosslare	KNGCc
n:rota	7G=Nd
n:round	YB9KP
n:row	?KXGN
n:rs	UC86U
n:run	O8WPI
n:runs	9J]+T
n:régler	hC9<?
n:s	+?iJD
n:sail	G?a;D
n:salary	HX6CY
n:saldo	BEEEc
n:sale	-B';~
n:same	WM;XF
n:sampl	CI?;f
n:sample	IIHBc
n:sans	ZFU]2
n:sat	I7"cI
n:saturday	]:2]D
n:save	?IJKc
n:saver	?J]CG
n:saving	JT4<a
n:saw	CK<Gg
n:say	[B;X6
n:says	E8Y*U
n:scadenza	R>^CD
n:scaffold	BMALb
n:scan	:E6Oa
n:schedul	V^-.E
n:school	M?"?l
n:scrutineer	:M<j6
n:se	%7U-i
n:seal	=H>UX
n:season	"@MRa
n:seat	7KZ:Y
n:seawell	BEBEa
n:second	i=4(H
n:secretary	=FOaA
n:section	AL]Y>
n:security	NL=@c
n:see	D@>1h
n:seed	6DB8j
n:seen	EG9<n
n:seit	7B4=o
n:send	Y=;?X
n:senior	;GN@a
n:sent	,B3Ks
n:separately	HNKFa
n:sera	8]89V
n:seront	<LGBg
n:serv	9F1<v
n:servic	1@FKd
n:service	,<KHe
n:será	:IT@U
n:session	I85aN
n:set	Z723[
n:settl	XC(2a
n:settle	oD459
n:settlement	nEBE5
n:sgd	CKKKa
n:shall	J9^:K
n:shar	<L?aQ
n:shed	8LXUX
n:sheet	8ICVd
n:shift	OFR<V
n:ship	a;2;M
n:shoe	:?D_R
n:shop	K<P1^
n:should	<=G*s
n:shout	ALCe;
n:show	LE?5c
n:showroom	GO>Le
n:shut	>;UJW
n:si	aK=7Q
n:sich	=LFaB
n:side	4I9=n
n:sie	O8KSN
n:sight	KNDGa
n:sign	7:DGi
n:signature	1<PMY
n:signé	>LC^J
n:since	(A"0~
n:sind	WJ:WK
n:singapore	>HBcA
n:sit	UM:D_
n:site	<HIBa
n:sits	=JE8i
n:six	_E:SE
n:skip	?LDRa
n:slot	9H=Q_
n:small	:J?Ci
n:so	f9AL?
n:soit	gF9T3
n:sold	3E72u
n:solde	=JDHe
n:solicitor	BG@Ae
n:some	BMC=f
n:someth	:N]TD
n:somit	LGdA>
n:somme	QEA@V
n:son	=KWAW
n:sonntag	@JBBd
n:sorry	YG>@M
n:sort	aJ?9S
n:space	HNhH9
n:spare	:J;:j
n:special	CK@Mf
n:specimen	=>=@d
n:spend	/AgEJ
n:spent	R@n9)
n:sport	;KCBh
n:spring	_C:DN
n:spätesten	T;aCJ
n:staat	5GD@l
n:staff	5I>Qd
n:stairlift	?JUDR
n:stamp	dH7>C
n:stand	A=C/h
n:start	C<;Hf
n:statement	?@:Dp
n:station	2IK[Y
n:stay	">Y%_
n:sticker	?@S<Z
n:still	_@&YK
n:stitch	@LHGd
n:stop	C5u":
n:storage	:I?Wd
n:straight	@NJMb
n:street	1A-Tg
n:strike	IN@Ib
n:student	,E0>z
n:studio	@LJBZ
n:study	INbG@
n:su	NOH2T
n:submitt	JE:aO
n:subscription	L]aA5
n:such	WJ?FS
n:sum	fG;BD
n:summary	9E@Hk
n:summer	H>/aV
n:summon	@NE_S
n:sun	6@2aM
n:sunday	]8&TQ
n:supper	4C<Pi
n:supply	DMCJc
n:support	=DN?]
n:sur	TYA8E
n:surcharge	fIDF:
n:surgery	VIA:V
n:suspend	9IGCd
n:switch	4EaBQ
n:t	AECCa
n:table	NH=7b
n:tablet	=EOaD
n:tag	9EZDR
n:tagen	YJ?DO
n:take	ZU;%X
n:talk	8H@>k
n:tank	6C=T^
n:tard	T?JQK
n:tariff	?D[>M
n:tast	9KH>k
n:tax	N;Y/N
n:te	c=4-P
n:tea	IG;@]
n:teacher	?L7ZV
n:team	@L_d4
n:technician	=G:@k
n:telephone	5@<=m
n:tell	(Gag"
n:ten	7FGEh
n:tenancy	:@?<h
n:tenant	5CaSM
n:term	.;HDm
n:termin	5C=>o
n:termina	NBR7S
n:terminat	/<v22
n:terminate	;ClU7
n:terrace	;I=WV
n:test	#;@Jm
n:text	BM>O^
n:th	WJ>?Q
n:than	T@HTG
n:thank	<EIDl
n:that's	pCK0+
n:the	N@=aW
n:their	ME4Ac
n:them	;BWXI
n:then	JH54g
n:there	5CW1d
n:they	5>i6@
n:they're	[Ja>A
n:thing	:Na[9
n:third	PJE<X
n:this	YG"Ha
n:those	FE;S]
n:three	h;O8=
n:through	=7h'O
n:thru	07a6N
n:thu	<E9[X
n:thur	KB33e
n:thursday	Y;6QM
n:ticket	-C]LM
n:tiene	1GX@O
n:til	9J^AQ
n:till	Q6]@G
n:time	aN7EM
n:timetable	8E1;q
n:tine	KMGIa
n:title	EJBDf
n:to	A<aPS
n:today	6I=Fl
n:toll	DNJMa
n:tomorrow	PF=;]
n:too	aH@LH
n:took	=F:7k
n:top	CZN7U
n:tot	>1NIY
n:total	Y>7?R
n:tournoi	7F;?i
n:toward	9Ma^>
n:town	XI=:T
n:trade	BHBGa
n:train	DJIAb
n:transaction	SE;>Z
n:transfer	a6E.Q
n:transport	9Z@CT
n:travel	M@U-T
n:treasurer	aF;:M
n:trial	3>I=d
n:trip	0C07r
n:trout	NK8>d
n:truck	:G9Bh
n:truste	:LFBl
n:try	a<<=K
n:tue	:E<gC
n:tues	cD8]>
n:tuesday	N=*^O
n:turn	BIF6g
n:two	a?V?G
n:typed	EMEAd
n:u	b9PBB
n:uiterlijk	b2BT7
n:uiterste	U:<@Q
n:um	fIC9C
n:und	IE5>i
n:under	3CP:h
n:unit	5A_GS
n:university	@JSGV
n:unles	bNIDA
n:unpaid	b:-6K
n:uns	4H[X;
n:unser	HJC?c
n:until	<8iJI
n:updat	9BNDa
n:update	aL9CI
n:upto	a@a:8
n:ur	M@V?R
n:us	N=?[R
n:usage	CK?De
n:use	>7h6M
n:used	,Bb6T
n:using	6Kb:T
n:usted	dEF=I
n:usual	YA?CR
n:utrecht	@E<@g
n:uw	/3ePA
n:v	.@6Yb
n:va	9EMYK
n:vacat	7Jh9B
n:vaccination	3AGbO
n:valable	6@V4X
n:vale	?F@WR
n:valid	19d5N
n:validity	,6j*=
n:validité	<Gh<;
n:valuation	8D8WZ
n:value	2E4_Y
n:van	K9QIV
n:vehicle	AKa>H
n:vence	WCk;,
n:vencimiento	aB[B=
n:verliert	GIaI?
n:verloopt	:@b9F
n:vers	:D=VZ
n:versammlung	HOM@d
n:versement	UA?8U
n:versé	=CEDh
n:vertrag	9B]@I
n:vertragsende	:B_?D
n:view	DJ9Bj
n:vigor	;BM;a
n:village	<H<U[
n:virement	?FGJa
n:visa	BKM?Z
n:visit	F:<Hd
n:void	2?k<>
n:vom	:D=?v
n:von	d>ZE9
n:voor	R:Ma<
n:vor	UG:@V
n:voraussichtlich	:IEJh
n:vos	8I8:p
n:vote	6ME_Q
n:votre	JU*IX
n:voucher	>ITHR
n:vous	O;%aW
n:válida	5B[9R
n:vóór	C.Vh4
n:w	PE=YM
n:wage	S<79Z
n:wait	dJ8RB
n:walk	FN?Df
n:wallet	UIF?Y
n:want	f>"HE
n:war	YG@EN
n:ward	7F9Ao
n:warehouse	DNIGa
n:warranty	;Bb3I
n:was	2D+?~
n:wash	>GX:a
n:water	3H6Ap
n:way	8@;@q
n:we	RS:MS
n:we'll	QQ?UL
n:we're	JDZ2V
n:wed	T>0h8
n:wedd	]I8XF
n:weds	RG>bA
n:week	K3CN]
n:weekend	BK9Hh
n:well	3][>K
n:went	4A2Eu
n:were	JF<Ad
n:what	PH=aG
n:when	aV?DI
n:which	U7>cH
n:whitlock	DMJLa
n:who	DD.Ra
n:will	@PT?Z
n:wind	:EX?P
n:window	O@;4a
n:windscreen	DLk@5
n:winter	4E4?r
n:wiped	;H]CM
n:wir	HaN.S
n:wird	APK2a
n:withdrawal	bD>IE
n:within	UD80X
n:without	e@-XL
n:won't	7GT@a
n:wordt	X=3>a
n:work	0@[MS
n:workshop	LK=Hd
n:world	CLE@a
n:worm	AE=YS
n:would	4C,-y
n:writ	4LcU3
n:write	:MAk7
n:written	KAC@a
n:wrote	@MILa
n:wurde	@G:Gj
n:wurden	@KFAd
n:x	CNKLa
n:xx	ME9H_
n:y	NFW9K
n:year	D;Q-a
n:year's	=LTA[
n:yearly	:FDAg
n:yes	<K;Hc
n:yet	=NT=V
n:you	R>5Dg
n:you'd	=M?:h
n:you'll	"Ea2u
n:you've	SJXV@
n:your	SS?DY
n:yourself	jJE==
n:yr	8]BD[
n:zahlbar	a;.0O
n:zahlen	dH>AA
n:zahlung	ZD5;S
n:zahlungsziel	g=AB:
n:zaterdag	AHE=g
n:zeitraum	8G6Es
n:ziehen	Z[BD>
n:zone	6IT>b
n:zu	hH=?;
n:zur	=C8Z[
n:{x}	RDa3P
n:£	d]41B
n:ª	VH@AR
n:à	RI]P;
n:échéance	X5Q6M
n:été	;<7?p
n:überweisen	<IA?i
n:überweisung	aC91S
n:€	nF",G
p:!	47=Ps
p:#	eDCBX
p:$	wW'(C
p:%	@=G,m
p:;	N<4N[
p:?	)2IiU
p:a	>?ZPX
p:aan	RG^@@
p:ab	*=STZ
p:abbiamo	XH88U
p:abc	<KeE@
p:abernathy	[Ga;B
p:abgerechnet	eJD4@
p:abiodun	POcJ:
p:ablauf	CN?Cc
p:able	ANJbB
p:about	"=QqK
p:abrechnungsstelle	CNKMa
p:abroad	/Na^R
p:abschlag	PK?AY
p:accept	RB8"j
p:acces	?MG^L
p:accident	@F=Be
p:account	QM1I]
p:achebe	GI:UZ
p:acknowledge	IOBFb
p:acorn	_KD>J
p:act	MKAFa
p:action	?LP>b
p:activa	JO=Oe
p:active	CLaJE
p:activity	DMJLa
p:add	NC7Pa
p:added	X:@=U
p:additional	ZZEH@
p:addres	HEZ4W
p:adebayo	GN:Kg
p:adeyemi	ILBKa
p:adjust	:G9_a
p:adjustment	BKFJb
p:administrator	DID:k
p:admission	WG0#b
p:admit	?LWHS
p:admitt	CKDCd
p:adult	GEg8C
p:advance	ZE1(V
p:advice	8H<Hn
p:ae	?KV=V
p:aeaf	lMGN4
p:aed	ZJ@FI
p:affect	<NDVb
p:afraid	]NE?L
p:afterward	9GaZ>
p:afvalstoffenheff	DMHJa
p:again	U>A_F
p:against	CI_6R
p:age	2?2Sg
p:agency	ZDZ<@
p:agent	6Hg9M
p:agm	aL9OD
p:ago	ENfH:
p:agree	aNIGJ
p:agreement	9@PaN
p:ahead	0BDnL
p:ahoy	?MT@a
p:aid	D?ae+
p:air	?M[AO
p:aktenzeichen	BMIKa
p:al	WKE3T
p:alarm	BDU_;
p:all	I>+Rf
p:alle	aF@BI
p:allotment	YJ;]J
p:allow	_B_J8
p:allowance	=LaNG
p:almost	45[Ea
p:along	3EY6_
p:already	-Fb/m
p:alter	@LNGc
p:alto	ENH?c
p:am	+?KgM
p:amahle	ANHGc
p:amount	LZ=NO
p:amt	V@CCN
p:an	2Ha<a
p:and	Q=DI_
p:angekommen	@LZa>
p:angela	@LPLW
p:angestellt	<MEWS
p:anke	-BLX]
p:anneli	P=aPH
p:annika	4ZBaD
p:anniversary	@Ik>9
p:annual	bLMIA
p:another	Q@WDO
p:answer	TL8Ja
p:ante	?JFBc
p:antrag	>KHFf
p:anx	IN<Mf
p:any	"@<E|
p:anyone	9LO8d
p:anyth	=MXaD
p:appeal	3KB3r
p:appear	RK9TZ
p:apple	EOLKa
p:appli	OGN.]
p:applianc	WL=>]
p:applicant	4GHY[
p:application	M?5aR
p:apply	9J?Pg
p:appointment	LCE5b
p:appreciate	aOMH?
p:approv	0P9Pn
p:apr	CK7Gl
p:april	Oa?A@
p:aprobó	hLGB7
p:apt	@LQJY
p:area	FKRBa
p:around	:IAdI
p:arrang	EOfH=
p:arrear	mA26<
p:arreglar	hLGB7
p:arriv	5]IH[
p:arrival	IJAEb
p:arrive	Q=[(O
p:arrivée	BMFFe
p:as	ML(Ob
p:ascensor	[aA@:
p:ash	CNMLa
p:asked	a0JKG
p:asks	DOZ>W
p:assess	hICB=
p:assessment	j?*EI
p:assignment	?Le>>
p:assistance	<MUUS
p:assur	:KaIC
p:at	G<JfG
p:attend	7H6aa
p:attestation	BH<Fh
p:au	S8HKR
p:auction	@F=6k
p:aucune	9K;@k
p:auf	KX&KX
p:aunt	UBa6D
p:aus	<WcD@
p:authority	8W>C^
p:auto	b4J1L
p:autodraft	aLFGD
p:autohau	GM>Lb
p:automatic	>r>=4
p:automatically	Qc4CU
p:autopay	Ca9GQ
p:autumn	PBL=U
p:aux	CKDIf
p:avant	6@+dP
p:ave	WI<@[
p:average	BM?Me
p:avi	GKBHc
p:avis	GZ:@X
p:avoid	3IGbW
p:avon	OH;cF
p:award	"?^4m
p:b	A>Y[D
p:baby	;Na^>
p:back	G<(Qk
p:bad	AKU9e
p:badge	GCf6G
p:baggage	gHDH<
p:bags	3^P<U
p:bal	aFACD
p:balanc	YG<GU
p:balance	M:@4c
p:balcony	6J=Bo
p:ballot	>JBQX
p:band	SK?9]
p:bank	D_-Ma
p:bankverbindung	AJ<_H
p:barclay	9LC>h
p:barn	NIgG<
p:based	HMCJb
p:basic	AK8Lm
p:batch	GK;>i
p:battery	a>MMI
p:bay	LI4<h
p:be	:RMkE
p:beach	FNDEe
p:bear	;D?@f
p:beaten	:Na?N
p:beatrix	KM=g=
p:because	@HWMZ
p:becom	_L=@M
p:become	<MEAi
p:bee	<>e6>
p:been	?;mDH
p:before	h8D9G
p:begin	]:DBK
p:beginn	>Ja[J
p:beginner	aNFFG
p:begun	:O>Hj
p:behind	iF<V>
p:bei	::4^]
p:being	DDbPJ
p:beitrag	]e=>2
p:beitragsrechnung	FKAEb
p:bell	PLE1_
p:below	aG3NT
p:beneficiary	?L7In
p:benefit	9<7Ft
p:bent	9KAXX
p:berechnen	mG:],
p:bereit	:K?Ci
p:bergsig	CNX5c
p:berlin	HLHKc
p:berth	OJ2@j
p:bescheid	EI?Ag
p:bescheinigung	ELBHe
p:best	aLHAE
p:bestätigen	7HJ8j
p:betalen	iCA>:
p:betrag	><0a[
p:betriebskosten	JNCKa
p:beträgt	jL>;9
p:better	<MU@_
p:between	9X8T]
p:bewoner	>I@:l
p:bezahlt	LC9@a
p:bic	?HGHc
p:bicycle	ELY@P
p:bid	g@FDB
p:big	EIT3a
p:bij	HC6fF
p:bike	AMLf6
p:bill	mV"1L
p:bin	>^EGR
p:bins	FM>Bc
p:binti	GKBBa
p:bird	;L?aO
p:birth	4EQaQ
p:birthday	:IR8_
p:bis	3SLL_
p:biscuit	FE1kU
p:bit	MaB7K
p:bite	mEGH6
p:bitte	@]0TS
p:black	AODd?
p:bleibt	UA>FZ
p:block	RE;NW
p:blood	0CBaX
p:blue	OFg;?
p:board	cZ&KE
p:boat	:KaCQ
p:body	?NMMb
p:boerewor	@NKFb
p:boiler	@GYWB
p:bond	T8FSQ
p:bonjour	)@[aJ
p:bonu	1E?Kj
p:book	N80Xa
p:boot	@OILd
p:born	2CAX[
p:borrow	hL>@;
p:borrower	YN=KN
p:bosh	@IYHK
p:both	[K=SJ
p:bought	H>{''
p:bowl	THSe/
p:boxe	8KUOS
p:boxing	HOANb
p:braai	EL@Mc
p:bramble	NMaA;
p:branch	'IVWQ
p:brandt	@>a+V
p:bras	?L?^J
p:breach	DNHDb
p:break	kG^3.
p:breakfast	@L;^T
p:bridge	d;7?E
p:brigade	AJDGd
p:bring	?@>bT
p:bristol	<JaLN
p:broken	OB@=[
p:bronwen	:LHFi
p:brother	aE<:K
p:brought	IGb=L
p:brow	?MaKK
p:bs	>M[KM
p:buchbar	HNEHa
p:budget	Za>a5
p:build	?J_HI
p:builder	aNXJ=
p:bundle	>K_a3
p:bureau	FLC:f
p:burial	iGM?4
p:burn	AOJ?h
p:burnley	HOEJa
p:bursary	6L?>n
p:burst	?NMJc
p:bus	]C_3:
p:busines	a=YH=
p:but	y=JG+
p:buy	7E%G|
p:buyer	1Z;>c
p:by	S;=RV
p:c	?8ULX
p:ca	9AOVZ
p:cable	IN?Bb
p:cactu	IN=Dg
p:cada	4MICk
p:cadeau	9FaER
p:cake	;HRFa
p:calendar	5aEOJ
p:callum	>MBEe
p:came	T<_BB
p:camera	@NC=g
p:camille	HMGJa
p:camp	fI>I@
p:can	E;XQQ
p:canada	>L^AI
p:canal	9JYYF
p:cancel	:FKZT
p:cancell	/8=-~
p:candidate	GMJKa
p:cantine	_NLM?
p:cap	POJe<
p:capital	^IG;G
p:captain's	QI@@V
p:car	X[;5X
p:card	FCr4D
p:carer	<Kaa8
p:carol	MK6Ta
p:caroline	DN:Oh
p:carpet	>LA^V
p:carri	8BTaJ
p:carrowbeg	?LNXM
p:carry	gJCP9
p:carte	#=iRA
p:case	*@V0s
p:cash	T<CDX
p:cashier	8J<3~
p:casual	@OKPb
p:category	JLcH>
p:cbc	CNKKa
p:cd	MD@D_
p:ce	;G44p
p:cease	?MATZ
p:cellar	8Ld5[
p:center	IM?Jg
p:centre	:GGXX
p:century	;N_a=
p:ceremony	JNMCb
p:cert	CMe==
p:certifi	bLI@A
p:certificat	@JSCY
p:certificate	":bG^
p:certify	@MGDh
p:chairman	@OULU
p:challan	7NLJj
p:chang	MY69]
p:change	B?V6a
p:chapel	>LCHf
p:charg	]EB9T
p:charge	oV+A>
p:checkout	LNDEa
p:cheese	COGLa
p:chequ	@IHK^
p:cheque	nZ/K-
p:chez	@LNaG
p:chf	[FN=H
p:chief	HMEJb
p:child	b>?Y=
p:child's	RI>VN
p:children	7IRZQ
p:chip	BJdI=
p:choos	>aAKJ
p:choose	6K4eQ
p:chose	Z_5CC
p:chosen	D^X=E
p:church	fI:5B
p:chèque	:MJHh
p:ciao	AH[=L
p:circulation	GN@Ic
p:citation	bNG=F
p:city	;H3Cn
p:civic	GM>He
p:claim	"<3cz
p:claimant	@J;Pd
p:clas	;:gW>
p:class	FL^9L
p:clause	FO^7S
p:clean	@F.Ue
p:cleaner	AMKaK
p:clear	h9D;F
p:clearance	[KQ:J
p:clerk	BMDdH
p:client	_EN>H
p:clinic	3D@UZ
p:clos	;:=Za
p:close	fB5.G
p:closure	KN@Nc
p:club	V4@QT
p:cm	4E=b^
p:co	ATS6W
p:coast	JLCMa
p:coat	LI8;l
p:coche	1Ja9W
p:code	9B"C~
p:cold	ZI9_A
p:colin	EOKIc
p:collect	ETL=]
p:collection	eC;5A
p:college	@FY2Y
p:collision	BM9Ll
p:colour	?H@[U
p:com	^E6@N
p:come	]X6MD
p:comme	AL:YU
p:commenc	;M]VI
p:commencement	;H@Di
p:commission	/<I5t
p:committee	QI@ZO
p:common	8__F?
p:company	=CPEb
p:compensation	1F>Dq
p:complaint	;J;Ig
p:complet	0;S8i
p:complete	@HU>S
p:compte	OI?@b
p:comunidad	aM:BH
p:con	IDa5Q
p:concern	HOILa
p:concert	[O?QC
p:concession	^E>BM
p:condition	CH::l
p:conduct	GMGGa
p:confidential	DJ>Eg
p:confirm	&3_Df
p:confirmation	=H56q
p:congratulation	;I@Qi
p:connection	aJ@HE
p:consent	GI[?R
p:conservancy	fLJC?
p:contact	7L^AU
p:continuou	HM;He
p:contoso	<OLMg
p:contract	O7k->
p:contrat	GBh)C
p:contribution	VeP/@
p:cook	FOGGd
p:coolabah	AJFAg
p:copy	>HW7b
p:corn	]L72U
p:corner	P]><L
p:corporation	FM>La
p:correction	BLCJe
p:cort	DLCCc
p:cost	uU8@4
p:costume	kJF<7
p:cotisation	mU486
p:cottage	VK]?D
p:could	Z>.?[
p:couldn't	cHTG;
p:council	W[?<M
p:count	[L9[I
p:counter	jC@<>
p:country	9M=Xc
p:county	ND>VV
p:coupon	OC*8s
p:coupée	<KA]L
p:course	a>G]8
p:court	e>==K
p:courthouse	COJd<
p:cover	ZPg:6
p:coverage	NGo95
p:cr	*FC1x
p:crane	DNCAg
p:credit	JOM"b
p:cros	?G[CR
p:cross	@J@Dh
p:crown	b@3GJ
p:cs	=H?Co
p:cuenta	<LHGc
p:cuota	O5@AY
p:current	ODS5T
p:currently	AN^Z=
p:curti	GK@Ib
p:custom	GI;;f
p:customer	eA:*U
p:cut	QD;/g
p:cycle	>[VBI
p:d	R?_+E
p:d'activité	4FDa_
p:d'un	9KY?a
p:da	8GV:^
p:dagteken	EOHIb
p:damage	ILD:a
p:danach	QHZ<M
p:dance	^LBW@
p:daniel	C_V:I
p:danke	IKCFb
p:dann	fI=7G
p:darnell	LN@Ka
p:das	UT/NU
p:dass	JE3>g
p:dat	=IBBf
p:data	)BQ>o
p:date	tHS77
p:dated	=EF=m
p:datum	5>,4v
p:daughter	@M=>i
p:day	U3'a]
p:days	S7cK=
p:dc	oMFC2
p:de	9JFVY
p:deadline	;NAHj
p:deal	@CFW]
p:dear	,HFZd
p:debit	"~(I?
p:debt	kE2R7
p:dec	EJA>a
p:december	K[N1S
p:declin	_IH9P
p:deduct	CZ<Aa
p:deduction	ZJ@[A
p:default	AJaFG
p:del	m/"Y3
p:delay	>J?Bh
p:delight	7LDKc
p:delinquent	5GFBq
p:deliver	>DBHe
p:delivery	II=<e
p:delorme	<K:Ih
p:dem	Y<Fa;
p:demand	pG=A3
p:demande	DJ7?j
p:den	=MSB[
p:dental	QDK:Y
p:denver	IND?d
p:dep	HLB@j
p:depart	IODCb
p:department	:K1Hw
p:departure	dF><B
p:deposit	c5:@N
p:depot	SL?IX
p:der	AF=Na
p:dermot	>NGdA
p:derrama	Va?8B
p:des	K<5eL
p:deshalb	PD;[J
p:deshkar	XK;<W
p:designation	AN?Lg
p:desk	O=JXN
p:detail	6FKZU
p:deux	@KDFc
p:development	]LA@K
p:deze	GND7h
p:dezember	YYDL?
p:dhr	FKBHb
p:di	QDOa@
p:did	SF]9G
p:didn't	aJAO>
p:die	Z4JJL
p:diese	<K<_T
p:diesel	HLX9X
p:difference	I^@DI
p:different	<MFj7
p:digital	aLJ>R
p:dinner	0Fd8^
p:dir	MC;]K
p:direct	2o,NH
p:direction	HNHJa
p:directly	=MJAf
p:director	8L<[_
p:disc	=LhHE
p:disclosure	FLFKe
p:disdetta	>J@Cb
p:distribute	HOLa@
p:distribution	<LGNf
p:district	IE=WW
p:dit	[F;PD
p:divid	IMC8_
p:dividend	,B<Ul
p:dlamini	>OFKi
p:do	8/6hW
p:dob	9@b4L
p:doc	BKBJh
p:dock	?O<aG
p:doctor	KG3ZV
p:document	J>_T@
p:doe	HJ@Ac
p:does	8JTDZ
p:doesn't	l@6W2
p:dog	EAa9M
p:doing	8NTaF
p:dollar	?BT6[
p:domain	3CY9Q
p:don't	i9DAD
p:done	D[T^@
p:door	2B@Hn
p:dose	+=4Pm
p:dossier	[J<X@
p:dot	VE==R
p:double	QN?ZK
p:dove	>O_IF
p:down	^BC)R
p:dozen	IM9Mf
p:dr	D767s
p:draft	b?3YI
p:drain	UJ>9W
p:drainage	^@A=H
p:dram	BOLIa
p:draw	BE;4p
p:drawn	KE8XR
p:dres	QI<Ja
p:driv	VHT?H
p:drive	3HKi?
p:drop	aJ?@R
p:drove	VO@IP
p:dry	MJP:Z
p:du	XJ9<]
p:due	]J-GN
p:dues	a@4VF
p:during	P]Q;J
p:duty	sE=57
p:dwayne	=GaDC
p:décembre	YI>AP
p:día	2H>Pe
p:días	]GY?>
p:e	I7L&d
p:each	aPPG@
p:early	VH=7X
p:earn	3FUYP
p:earning	:HBKj
p:east	NJ8Kf
p:easter	7KCJh
p:easy	IF9ZN
p:eat	=NY<Z
p:eb	GNDLb
p:ee	BKGKb
p:eee	@KEFe
p:een	ZF:7V
p:eens	BK@aB
p:eerste	AG@@b
p:effect	7HK>k
p:effective	A>n*>
p:eggs	CMF<d
p:ein	W9E1X
p:eine	D>NE_
p:eingegangen	DL;Cg
p:einkommensteuer	GKDKa
p:either	BK97m
p:el	c2B9N
p:election	>M>e?
p:electoral	IM>Hb
p:electric	+IQEm
p:electricity	^LC@J
p:eleven	;KeTG
p:eligible	6IHEl
p:elm	@J@Dg
p:else	3K_CP
p:emergency	CHKGb
p:emi	FMBEd
p:emil	bFI8H
p:employ	NL7V[
p:employee	0H)D~
p:employer	/D2cX
p:employer's	GNaFC
p:employment	)CCVi
p:empti	UJ<EX
p:en	Q1:LY
p:enclos	N?%Xb
p:encore	XI@DP
p:end	DQj:;
p:ende	;IZY;
p:ended	?L=Ua
p:endet	FD6Bg
p:ending	9YaTF
p:endorsement	KNeL<
p:ends	_2bE9
p:endur	CJCEg
p:energy	*[[<]
p:enfant	GM?Mg
p:engineer	[G8UN
p:enjoy	;b4I^
p:enrolment	RKA?a
p:entitlement	SM[9G
p:entro	UG99]
p:entry	UCI1T
p:entsprochen	EMKLa
p:equipment	FNdZ:
p:er	V?<NR
p:erhalten	?H1>n
p:erreur	dK<9E
p:error	=K??h
p:erstattung	9KFFg
p:es	K:5Hh
p:esposito	CKO@Y
p:essay	9NKaG
p:essensgeld	aYBJ:
p:essential	bOIN@
p:est	Q?+4a
p:estimada	0D[=U
p:estimado	/HYA_
p:estimat	jI9<=
p:estimate	UH39b
p:está	RI<?S
p:et	:1YPR
p:eur	jI"CG
p:euro	[P#0[
p:europe	AIaDB
p:even	LG>]H
p:evening	hLDI8
p:event	2JDBf
p:every	1BD?v
p:everybody	:NBaO
p:everyone	2KZJ[
p:examin	VMUW:
p:examination	pH91;
p:example	9@a4Q
p:exception	@NKAd
p:exces	=HB=k
p:exchange	aK8LF
p:excit	fMEI:
p:executive	HLELa
p:exemption	<L_KF
p:exigible	QH<:c
p:exp	BK>Gi
p:expect	@KAs(
p:expens	4_<C^
p:expir	a;W'K
p:expiration	CFdA=
p:expire	8L^YA
p:expiry	'1r*:
p:extend	'Aq+G
p:extension	dIB@A
p:extra	[@N:L
p:eye	DMI<j
p:eyes	8G>Sa
p:f	7>V2d
p:facture	]I=DL
p:fahrzeug	AAZ=M
p:fail	^MYS;
p:fairbairn	HO=Ne
p:fall	X<@@R
p:fallen	?ZCGT
p:famili	aF2TL
p:familie	RAa;F
p:family	Q:Sj6
p:fancy	8K:Sa
p:far	eKQ9?
p:fare	HE8]O
p:farm	AKa<L
p:fast	4F^CU
p:favorable	=FL?_
p:fd	=MTLW
p:featherstonehaugh	FNEFa
p:feb	jMI<7
p:february	CE?Y[
p:fecha	EEY4Q
p:fed	ELDMa
p:federal	<OIHi
p:federation	JO<Me
p:fee	u6@:>
p:fees	hY"-F
p:feet	DIBc>
p:fehlen	OK@WN
p:fell	_L>IJ
p:fellside	BJVAa
p:female	LLJHa
p:femi	@MG<h
p:fence	aH]9=
p:fenland	;DD<j
p:ferreira	4LPIb
p:ferri	MO?Md
p:fetch	[M>YB
p:fibre	LM@H_
p:field	OJ:a@
p:fiesta	LO?Ma
p:figure	DOLaJ
p:file	PJT3S
p:filing	]K?Ea
p:fill	WM6-e
p:fin	dM_E4
p:final	3VM=d
p:finance	i:?8B
p:finanzamt	HMFKa
p:finch	FKW=Q
p:find	YKP;Q
p:findet	<H:U]
p:fine	j=?J>
p:fire	-?[_D
p:firm	ROJ?_
p:first	_E1LT
p:fish	8Fa8Z
p:fitnes	=Ie<G
p:fitt	@E*Aq
p:five	SA^,D
p:fix	<MbKF
p:fixed	U@o?.
p:fjord	FNLLa
p:fk	>KGCd
p:flat	V;^L=
p:flexible	:M:fA
p:flight	D>,Jm
p:flood	9FP5k
p:flown	YHaA<
p:flue	PJ>HZ
p:flush	IKHKa
p:fly	CKDaB
p:follow	M?IRV
p:food	4FY_C
p:forgiven	ANFKc
p:form	E77q=
p:fortnight	fKRA9
p:foster	AGV>Y
p:found	QJY9Q
p:four	XCP/O
p:fourth	aLIEF
p:fr	AH?^K
p:frau	F?QQR
p:free	3<1?|
p:freeze	N7<:a
p:fresh	=H?YV
p:fri	BB>^J
p:friday	@C7Ek
p:fridge	7EV[L
p:friend	Z9K/W
p:frist	ZKC<Q
p:from	/F^J[
p:front	GAAEb
p:frozen	]LC?K
p:fuel	bI;DO
p:full	P@X:Q
p:fully	4JAYb
p:fund	aZ2BD
p:funeral	hMGA:
p:furniture	>JDEf
p:further	7J4Vd
p:fällig	>JDAf
p:für	QHR<Q
p:g	NDT;Q
p:g'day	=IJ]N
p:gafa	BLBHf
p:galette	=KC>k
p:garage	^EI@L
p:garden	(aJYZ
p:gas	:EYWL
p:gate	SE4aA
p:gavin	>J?Gi
p:gb	F?LXQ
p:geachte	_IG?F
p:geb	GNEFd
p:geboren	@J?Dg
p:geehrte	FCZ=Q
p:geehrter	;AV>V
p:geld	FLB?d
p:gemeente	BNEAg
p:gender	DHG@i
p:general	0BS<e
p:gentile	/C>V_
p:gentle	]O[?:
p:gesamt	b@DBC
p:get	(:M.u
p:gethin	:OVMX
p:gets	dG4FE
p:gett	4J_VI
p:gibt	@NH[P
p:gift	&9i&P
p:giro	dHE]7
p:give	UBK@Q
p:given	L:NaC
p:giving	&_:W_
p:glad	FNO=_
p:glas	?NKHa
p:glass	FN<RZ
p:glycin	GL>Je
p:gmbh	9>=Ai
p:go	VT=QJ
p:goes	L:8H^
p:going	,Cb*a
p:gold	@L3En
p:golden	?LDDf
p:gone	I?@0g
p:good	I9eEG
p:got	:EEX]
p:gov	>K<:i
p:govern	<MILg
p:gr	=LXEX
p:grade	VIZV=
p:graduada	EMEMa
p:graduation	GMKaA
p:grant	DCN:c
p:grati	7CBQa
p:green	@D_CE
p:gros	:K^H]
p:ground	aJ;SF
p:group	ZID@P
p:grove	RLC=a
p:grower	AJLIc
p:grupo	8MC:k
p:gst	aF>2U
p:guarante	@MPKZ
p:guarantee	BJ^]>
p:guest	=J;Z]
p:gunsten	JI<C^
p:guten	;HO>a
p:guthaben	#?7Tr
p:gutter	QG=?Y
p:gwen	;GJEa
p:gym	bELJA
p:gültig	4Dj<?
p:gültigkeit	AK@ZT
p:h	[;+aG
p:ha	@I=-i
p:haben	EA^+T
p:had	aVa>7
p:haggi	?NBP_
p:hale	^L@BK
p:half	q72.M
p:hall	N>Ni;
p:hallo	LChB:
p:halv	lLHG3
p:handl	b?GJE
p:hang	[GV=G
p:hannah	GJ9Bj
p:happen	__<IC
p:happy	]GXH>
p:harbour	;ESPZ
p:hard	>J>:j
p:hart	=OZKP
p:has	MMT6S
p:hasn't	OLi98
p:hasta	AC96m
p:hat	8XKLT
p:have	4<NgS
p:haven't	EBkQ3
p:having	>L^?T
p:he	ML@@a
p:he'll	;MF[R
p:head	nAS62
p:health	-[a]7
p:hear	5FJYV
p:heard	LKeW5
p:heat	8@a5]
p:hebben	YI8E]
p:hebden	KNX]>
p:hebt	@L<?h
p:hedge	JES=X
p:heeft	]H75L
p:held	bI/OM
p:hello	1?ki3
p:help	)>ZEe
p:hemo	<K6Dj
p:her	aGQ:J
p:here	SAS@S
p:here's	A_aX:
p:hereby	VOEe9
p:herr	6Ag:F
p:het	f<PT,
p:hi	7OZeG
p:hiermit	5GZ?Q
p:high	N_8YE
p:him	SI91Z
p:hire	V<HBR
p:his	bD7=M
p:history	CMAGf
p:hiya	HHa;J
p:hoa	gHBR9
p:hobart	>a;@a
p:hola	,Ga<L
p:hold	a=5LO
p:holder	=Ba4L
p:holiday	[D(YT
p:holli	AMHaE
p:home	JAJcG
p:honda	EN6Ml
p:hook	NFB=c
p:hope	=Ab@M
p:hospital	]^E+E
p:host	9JXGS
p:hotel	8E46r
p:hour	=XDXX
p:hous	YC/A]
p:house	QTD:U
p:household	U84UU
p:how	DWf<D
p:hr	6J==m
p:hrs	=]YGB
p:hull	GJDCa
p:husband's	BOHKa
p:hut	@@<aL
p:huur	ZI;SF
p:huurcontract	@JUDW
p:huésp	>NGNe
p:hx	CMbID
p:hyde	LN@Kb
p:hydrant	IKHKa
p:i	F:dFL
p:i'd	aI=6M
p:i'll	^GU4F
p:i'm	bIFID
p:i've	^J]Q5
p:iban	@GAEe
p:ice	^MD;R
p:ich	[=_3?
p:id	9=ZVJ
p:if	[9)KZ
p:ignore	@LHAe
p:ihn	>Z@@V
p:ihnen	&@^KX
p:ihr	:2Y?^
p:ihre	86_=Z
p:ihrem	5ITPX
p:ihren	B?a:T
p:ihrer	9G[<O
p:ik	bE==C
p:il	F9cEI
p:im	QCa<H
p:immer	FLKCa
p:important	?M@Kg
p:importe	R2;^J
p:impos	[NCY<
p:in	H;BQa
p:inc	?R8Bk
p:inch	>N=Mi
p:incident	DJ?Ia
p:incl	eJ<JL
p:includ	^JQ8I
p:income	=C6Qf
p:increase	?MB_N
p:inform	fMaB5
p:information	/@N3k
p:infringement	JLAGc
p:inkl	0eBEM
p:inspect	8FXNM
p:inspection	5FLO[
p:install	5GY>[
p:installment	LDQ:X
p:instalment	~"O.)
p:instead	/KaWO
p:instruct	MJ<Hc
p:instruction	:XIA[
p:instrument	@MDLg
p:insur	<Ga>M
p:insurance	9=z*7
p:insurer	gIDW9
p:int	5H?Gh
p:interest	M?B<a
p:interim	7J@Fj
p:international	LOaM@
p:internet	5=XL_
p:interview	aNHT;
p:interviewer	@NDcA
p:into	SGPb:
p:inv	TE><W
p:investment	AE9Hi
p:invit	7J_YC
p:invitation	<M[;W
p:invoice	j;%)O
p:ip	ALKMc
p:iqbal	IN>Ke
p:iron	[LA=L
p:ironbark	?MOCa
p:island	AL=Kl
p:issu	c>^C9
p:issue	T=e/C
p:ist	Q5PKO
p:it	X:Qa=
p:it'll	<JYCQ
p:it's	H;an3
p:item	J@;]N
p:its	9@;=t
p:itself	GM>Na
p:j	2@@5w
p:jaar	TIZ@G
p:jab	9N;<k
p:jahr	eHJ@=
p:jahre	>LXFS
p:jahresbeitrag	]EB<J
p:jame	@IYHK
p:jan	rGGD1
p:januar	dIHF=
p:january	WZ0-P
p:janvier	RFE=U
p:je	<4KLa
p:jean	BMJKb
p:jess	?DLNh
p:job	/GB<s
p:john	4J;Eo
p:join	(G6b_
p:jonna	TL@GY
p:joseph	:F@Ah
p:journey	EJ9Hj
p:judgment	YN@BM
p:julie	LL=Me
p:jullie	8G4]V
p:july	9K:]e
p:june	SJ:;^
p:junior	bI1a<
p:junta	eJB:>
p:juror	DL@^J
p:jury	7J/a]
p:jusqu'au	JBc4?
p:k	G>V-X
p:ka	CK5In
p:karte	@HXDZ
p:katz	GKBHc
p:keeper	[NE]?
p:kein	B[]C@
p:keine	=GAIf
p:kennel	:HL>f
p:kenneth	INGFb
p:kennzeichen	FKbHB
p:kenteken	HN?Be
p:kestrel	FKDIa
p:kettl	VNG<V
p:kettle	DOH?g
p:kia	;JCaU
p:kids	<J9aa
p:kind	LGY6Q
p:kindly	A_8KR
p:kit	9KYTT
p:kitchen	HEA+i
p:kl	7D]9J
p:klaar	2CBY_
p:klantnummer	aL>KH
p:km	aIF[8
p:know	:FYSQ
p:kommt	@IS9V
p:konto	HB7Na
p:kowalchuk	XEV?G
p:kr	a?EAG
p:krijgt	)B8Th
p:ksh	p=%"H
p:kundennummer	=FTBQ
p:kw	>L@Am
p:kwabena	COBFe
p:kyc	=KBbN
p:kyle	JJGIb
p:küche	XL[C<
p:kündigen	@LfH:
p:kündigung	1CJ2e
p:l	*DGPk
p:l'année	BJ@=f
p:la	d51WB
p:label	GKa=A
p:labour	6MZKX
p:ladi	dHE7A
p:lady	9MLHh
p:lakeshore	ANMOa
p:lal	?NFaM
p:lamb	BLDHa
p:lamp	EJ;^O
p:land	aH?VD
p:landline	[L>AV
p:lane	JE9[V
p:lantern	=JH6m
p:laps	bN;CI
p:laptop	@AB:f
p:large	9F;aV
p:larkspur	EKFJc
p:las	,I1gJ
p:last	FObKD
p:lastschrift	JKEAb
p:late	T46VO
p:later	,I+Ul
p:latest	1C9Pp
p:lawn	@D=?h
p:ld	EOIOa
p:le	S0Fc?
p:league	AMIJc
p:leak	VNUV?
p:leanne	GMFHa
p:learn	=LDBk
p:lease	"8g+V
p:least	>L]EM
p:leav	3UYIW
p:leave	>>SaD
p:leclerc	WGd;<
p:lee	ENHJb
p:leed	;KAgA
p:left	7XyC5
p:legal	<J?@i
p:leider	ZIOY;
p:lena	[OaK>
p:lender	RI<=a
p:lens	CMcH?
p:leo	ZLG_=
p:les	_?*XH
p:lesen	ENDEa
p:less	HZ11h
p:lesson	kB'4C
p:let	kFL0>
p:lets	:MeCD
p:lett	9KZCT
p:letter	Z=4RS
p:letting	=K5Fo
p:lettre	AK:<i
p:levy	h=1.C
p:lhr	FLBd=
p:liable	mM?A6
p:library	M?Lf;
p:licence	>7g;K
p:licens	ENWZ@
p:lidl	DJDFd
p:liebe	M]#a?
p:lieber	<;REa
p:liegt	@AV@Z
p:life	:CbKK
p:lifetime	IKcE=
p:lift	a<LKE
p:light	8FU<Z
p:lighthouse	@OHXV
p:like	EdHe6
p:lime	EMBAa
p:limit	XAX4P
p:lindqvist	AIM4a
p:line	?;0Hn
p:ling	AGDGd
p:link	aMDV?
p:lion	@M?YP
p:lis	ELAd>
p:lisbon	KM=Ea
p:list	'B/je
p:listen	JNGDa
p:litre	?M>Fi
p:little	X=',_
p:ln	=KBEj
p:loan	T4;aN
p:local	8I:>p
p:location	?Hd?D
p:lockridge	@M[FK
p:lodg	=MKd@
p:lodge	AOIGd
p:log	?KF<g
p:logement	[M=CO
p:longer	SA[a9
p:look	AAhKD
p:los	<LD^O
p:lose	TM??a
p:lost	WI:FS
p:lot	aA6,V
p:lots	bMH_5
p:love	CFbOE
p:lovely	5KPaL
p:lover	9NFHh
p:low	F:U?[
p:lowe	BMKKb
p:lower	RD4UT
p:loyer	IC=@^
p:ltd	2X,>n
p:luck	BML<d
p:lucky	=MBBg
p:lump	:MFFi
p:lund	9AM2d
p:läuft	QIg?7
p:m	>HKXV
p:ma	XK=GU
p:maand	XEC?O
p:macht	RLC<Y
p:madame	W>T+N
p:mahnung	YK?DQ
p:main	UL5YP
p:maintenance	uC+1;
p:make	EAL<d
p:making	SL9XR
p:male	BH9>o
p:malik	GMfD;
p:man	KLO6c
p:management	BMEDf
p:manager	MO;Kf
p:mandat	8FeAB
p:mani	KM;Kd
p:manoel	DLCCc
p:many	5C:gN
p:maps	VBS]?
p:mar	^F?@I
p:march	d^>A:
p:marco	:J9;m
p:mardi	XJ?:V
p:margaret	E@^:U
p:marine	@MXKV
p:marisol	@Hg>A
p:marital	BD98i
p:mark	8KZA[
p:marriage	OMD@[
p:marta	U@FDU
p:mary	;LG<i
p:masern	GNEIa
p:massage	LNCLa
p:mastercard	aE7CV
p:mat	6I>]f
p:match	ZJ>6_
p:mateo	]J2=V
p:material	9DACo
p:maternity	1IPUa
p:math	=NECi
p:matrícula	EMGFa
p:matter	VM8[H
p:matur	.MWaH
p:maturity	4L^IT
p:maximum	CNL>b
p:may	A<QRU
p:md	FNAHd
p:mdm	RMT9U
p:me	W==HW
p:measure	EMAbE
p:meet	G?&{1
p:mehr	@K]=T
p:mei	@KBcB
p:member	DS>fN
p:membership	a=g45
p:menb	7K<f>
p:mend	DLFi8
p:mendez	DLCCc
p:meneer	DDQ@U
p:menon	MO6Nj
p:merci	8G9YW
p:mes	]H?>J
p:mess	?LGJe
p:message	AL;Jm
p:met	/E;a[
p:meter	SY-@U
p:method	C^1YK
p:mevrouw	7_P>I
p:mick	CNCEc
p:microsoft	LM>L]
p:midnight	GH2aM
p:miete	;L<bC
p:mieter	AKGIb
p:mileage	?LAHf
p:milk	ZD><M
p:mill	^J;]?
p:millbrook	=JDEl
p:million	4LCFn
p:milner	AOG?f
p:min	lHEF6
p:minimum	a0I4J
p:minorée	aMLM@
p:minut	)G?7{
p:minute	EOJ?f
p:mir	NIH@]
p:mise	IOBMb
p:miss	I<,Ij
p:mistake	_J@KE
p:mit	(BIWa
p:mme	:F]UH
p:mo	?KZDO
p:mobile	Te];2
p:mode	aLD<G
p:mois	9K>Y[
p:mokoena	cHJCF
p:mon	5A3aW
p:monat	VXL?E
p:monatlich	?LIKa
p:monday	AHO3k
p:money	]AB>R
p:monsieur	?@a.O
p:montant	PM;DW
p:month	Y@J-W
p:month's	VI<<Y
p:moor	]M]<;
p:more	c>c::
p:morn	/CV_I
p:mortgage	7KTOV
p:moss	=J7Gq
p:most	SK<PQ
p:mot	MG>VS
p:mother	DMCCe
p:mother's	LOEMa
p:motor	<=a8T
p:mouse	aLIEB
p:move	KIF:k
p:moving	'@a>_
p:mr	*HUV[
p:mrn	CL=Di
p:mrs	G=ROU
p:ms	"TB[e
p:much	Rf2=F
p:mulhearne	NFc5B
p:mum	8KWfD
p:mumbai	HM9Dk
p:mump	GNEIa
p:museum	LKaFB
p:music	=KZYF
p:muss	BLEGc
p:must	_?_J:
p:mutual	>]ADN
p:mutuelle	ZC27]
p:my	U?=MV
p:möglich	3I[9W
p:n'a	eI>?D
p:n'est	:Hc@H
p:naar	RHWX9
p:nach	aGF9F
p:nachzahlung	U4>AZ
p:nadia	GOIEa
p:nair	JNJaB
p:nairobi	@MCSU
p:name	1BRCf
p:nashik	aNHDC
p:national	:Ia?O
p:nd	OU98V
p:ne	HBI8a
p:nearly	Q?s32
p:nee	<FGJg
p:need	(<Xa[
p:neft	=MG^L
p:neighbour	IH3P]
p:net	MV&)]
p:netto	.@?Cr
p:network	>KP@W
p:neue	>A?Oc
p:neuer	AJCJc
p:neuter	HLQ?a
p:never	eJ^21
p:new	IL"Jm
p:news	.CU]S
p:newsletter	GMAKd
p:nexgen	9Ae0D
p:next	Ca:aO
p:nf	4:97o
p:ngozi	?OXMS
p:nguyen	ILaLA
p:ni	9A>=i
p:nicht	YR:g/
p:niet	Y:&_E
p:nieuwe	9GAHi
p:night	K?JQQ
p:nil	O5=0e
p:nimbusbox	>K_ID
p:nine	ILaV>
p:ninety	aM@KG
p:no	&OdQT
p:nobody	^KY?;
p:noch	a;XG9
p:nog	iA]'4
p:non	UH55Y
p:none	TG6EZ
p:noon	?H6Oc
p:noreen	UMi?6
p:normal	DIB<h
p:normally	@NGFg
p:northern	;J=aa
p:not	K7]7[
p:notary	3J8Um
p:note	UDO]=
p:noth	34K6r
p:notic	2aE3^
p:notice	V;,P_
p:notre	ZHb1;
p:nous	;AIdK
p:november	kDA8<
p:novembre	aC;AG
p:now	fMTQ6
p:nowak	JN>]O
p:nr	+?d7R
p:nudge	TNS]:
p:number	Y=a3L
p:numéro	:DoB2
p:nur	4E1Io
p:nursery	bML@E
p:nächste	BJ@Q]
p:o	T@A8a
p:ob	?I@Ge
p:october	^]:?A
p:oe	KNHFc
p:off	H>#2~
p:offen	l>89;
p:offence	LE4Sa
p:offer	0FRJk
p:offerte	9IY;T
p:official	?GUJY
p:oh	@OIFd
p:ohne	VJO@M
p:oi	:OVMX
p:oil	?EIEj
p:okafor	@JBDe
p:okonjo	9JjH8
p:okoro	?L]=R
p:oktober	II>B]
p:old	A=LYV
p:oluwaseun	:NbCH
p:once	WGF-X
p:online	aG0^@
p:only	B:>+p
p:ons	<LG_J
p:oops	iI=A:
p:op	5<SDd
p:open	Q5"XZ
p:operation	aNOM?
p:optician	;JKcB
p:option	MKN?a
p:optional	IE<Eb
p:opzegg	>D.:r
p:or	=?/^b
p:ora	;JCaU
p:order	Jf">_
p:original	@IXUO
p:ort	?H9Al
p:ortega	>MRMZ
p:other	XB/.a
p:otherwise	>G89o
p:ours	9OXaQ
p:outage	FOGGd
p:outside	[H]6>
p:outstand	Z<"QQ
p:outward	MNc6C
p:overdraft	UI[=H
p:overdue	gF24E
p:overnight	aMHIA
p:overpaid	8^=A]
p:overstay	AN<Ie
p:owe	e>KAD
p:owed	=J@<l
p:owes	cMGC@
p:owing	_=,7X
p:own	?DL9k
p:owner	fCMB>
p:ownership	@MBJa
p:oyelaran	EN>Fi
p:p	?MYNO
p:pa	4<v>-
p:paciente	PJ9GY
p:pack	S?a,F
p:package	5L^EZ
p:paga	ZE78R
p:page	_>"=Z
p:pago	aa??8
p:paid	X5E2]
p:paiement	PaA=K
p:paket	:KFBf
p:panel	:JhC=
p:papadaki	AMHCg
p:paper	dB)U@
p:par	R?X%O
p:para	aC62L
p:parade	=M[HL
p:parcel	DE7Jd
p:parent	P="m?
p:parfitt	LL=Me
p:park	"XaHQ
p:part	j;Nc)
p:parte	VJC<S
p:parti	>MHHd
p:participat	CJCEg
p:partir	4LA8q
p:pas	]>D/S
p:pass	;,mCA
p:passenger	BADaJ
p:passport	:=]ES
p:passé	DLB>d
p:past	aI?LL
p:patience	?OMLc
p:patient	A;1Ue
p:patient's	UC@@T
p:patron	=L:5o
p:paul	BM@Ie
p:pavilion	JOJe<
p:pax	DLFGj
p:pay	_C"HY
p:payable	F.#a]
p:payer	dB5U?
p:paying	XBWY@
p:payment	erC?+
p:paynow	9D8aY
p:payout	4ECEk
p:payroll	?NC]Z
p:payslip	7KLNj
p:pedi	KM;Kd
p:penalty	VC&VS
p:pennine	9H=Fm
p:pension	?R%3t
p:pensione	DHDHa
p:people	YH=VF
p:per	a4SFF
p:perform	4E=aW
p:performance	LOaNC
p:permanent	MP>Oc
p:permission	DMdJ=
p:permit	I9oL6
p:person	HC0.r
p:pesa	<KG=k
p:pest	MOaM@
p:pet	U=P4U
p:peter	>K?;n
p:peugeot	GNDLb
p:phone	NV=XJ
p:photo	1GIeC
p:photograph	9K@]Z
p:piano	jFC<?
p:pick	GA4]T
p:pink	cMLG>
p:pizzeria	EN<Dc
p:plac	EMC?d
p:place	HE=cF
p:plan	EUeY5
p:plann	SLC>a
p:plate	HFlQ1
p:platinum	DM@Je
p:play	6GU:d
p:plaza	IJ=cA
p:pleas	:K:Xf
p:please	L?"iN
p:pleasure	>I29u
p:pledg	aF<=K
p:plot	aGJSA
p:pls	fKEB<
p:plumber	RL@<a
p:plus	:X&Ji
p:pm	.>HjN
p:po	eHUD;
p:pocket	gNX65
p:point	HBY9O
p:policy	FAkG@
p:policyholder	:IGFb
p:poll	:NDZN
p:pool	=F71u
p:por	bB//O
p:port	CMBLf
p:portal	[M@WB
p:portion	YF?3T
p:portrait	aKCLC
p:pos	?LC9u
p:position	?LQ?e
p:possession	=LZ]A
p:post	@?QaH
p:postpon	HN?Jd
p:pottery	=KRaE
p:pound	nF7M-
p:pounder	?M>Cg
p:pour	i:(AX
p:pp	<HEEl
p:practice	DMCFe
p:practis	GMfV6
p:prairie	@FYAR
p:pre	@K85n
p:premier	2XA@b
p:premis	IKhA:
p:premium	nB]"5
p:prepaid	2>g:D
p:prepar	TLeC8
p:pres	ULC?V
p:prescription	8JaMQ
p:present	/HEHf
p:presentation	HPNAa
p:president	ALCHj
p:pressure	<K@ZU
p:previou	/DBJx
p:price	87C"t
p:primary	?MDMc
p:prime	@D>W[
p:principal	7Ja[E
p:print	HB6Va
p:prior	YMJ?P
p:private	^MT;I
p:priya	=KND_
p:prize	JG;>_
p:pro	WJaFB
p:process	/IaEX
p:produc	9JFKl
p:product	<<_;R
p:program	9F7<o
p:programme	CJ@=k
p:proof	:LKZM
p:propane	GLHHa
p:property	^?^8?
p:propos	FJ?YU
p:proprietor	;NeJG
p:protea	TaWJ8
p:protect	>NaIH
p:protection	S?L9S
p:provid	ZJ?HS
p:provider	:HbEC
p:provision	bMJL>
p:pruitt	XJ@BN
p:prämie	9HUH]
p:prélèvement	ZaCB=
p:préstamo	a77d1
p:pt	AGGJe
p:pta	aNER:
p:pty	HJAFa
p:public	6F3Yd
p:pugh	CKMKc
p:pump	3GW]H
p:pune	?O_JQ
p:purchas	>Ja8Q
p:purchase	RG4Ba
p:purpose	<J0Dr
p:put	J@NUM
p:pvt	GN:Hi
p:póliza	P<]6K
p:qn	GNDLb
p:qty	HNLCe
p:qualify	>KZLT
p:quarter	j>53B
p:quarterly	T6^:H
p:que	Q=i)>
p:question	2G5Tb
p:questionnaire	DN;bF
p:quick	YGa;<
p:quickborn	FKHLa
p:quintero	HN8Mh
p:quiz	:L@:i
p:quot	>LLIi
p:quote	DJ@>d
p:qx	VIX?K
p:r	m])8D
p:ra	DIA>i
p:rabi	4>@jD
p:rack	GLD9c
p:rahul	FMHKc
p:rais	eMG@=
p:random	@NGTS
p:rappel	_K>V7
p:rate	R4g1E
p:ratenkauf	9KA>h
p:rather	S^8d3
p:rawcliffe	TFa;G
p:ray	8DJW[
p:raymond	ILa[>
p:rd	cFH<L
p:reach	S<W9M
p:read	DD5Hi
p:reader	6HD8j
p:ready	[Y.h,
p:reason	6E-Rg
p:rec'd	cE@AE
p:recall	2I7eW
p:receipt	<@(Tk
p:receiv	N9.7j
p:reception	WO>[;
p:rechnung	M?,5h
p:rechnungsbetrag	fIDF:
p:rechnungsnummer	BIDLe
p:recibo	aF@;I
p:recipient	>Mb<C
p:reckon	AF;Hi
p:reconduit	;K^8O
p:record	6UNKZ
p:red	>Ka>T
p:reds	BN@Fg
p:redundancy	MNCKa
p:ref	3DKCf
p:reference	U@F<S
p:refill	CLdL;
p:refund	0?.Lu
p:refundable	fN??K
p:refuse	aBF[>
p:reg	6G^=P
p:regal	CNAFf
p:register	A>IRa
p:registration	]=h07
p:registry	SMG=]
p:regret	UHB9V
p:regular	TaCF;
p:rehearsal	4J7Fn
p:reimbursement	JLdK?
p:releas	:L?@k
p:release	@N=;h
p:relief	8LHMj
p:remain	c9OQ:
p:remainder	>KZa>
p:remboursement	8AEBj
p:remedio	BF9>l
p:remember	:LR[V
p:remind	fNIB=
p:reminder	nER0:
p:remittance	HLDLa
p:remov	8I9Ap
p:removal	=I?Jh
p:renew	aM_)F
p:renewal	b=U/H
p:renshaw	JJGIb
p:rent	v;C88
p:rente	EHD@a
p:reopen	@OMaA
p:repa	gFCE:
p:repaid	aCDGB
p:repair	Z@7WR
p:repay	fM:9B
p:repayment	q8885
p:replac	EKaUD
p:replacement	NI=8a
p:reply	7@>/o
p:report	7F2jT
p:representativ	CMHDb
p:republic	>K?@n
p:request	L:"Uh
p:requir	?MCEd
p:reserv	kH/a-
p:resident	1Ca6V
p:residential	EMC@l
p:resignation	AM4Em
p:resolv	^KH?H
p:resort	DL?Ia
p:respect	?[KFS
p:respondent	9LFCi
p:rest	L<:ZL
p:restart	cM<9G
p:reste	j7h.(
p:retain	DNd:A
p:retir	;LP_D
p:return	^Z:MB
p:revenue	aJ>BM
p:reward	EK?La
p:reçu	WC3=]
p:ridzuan	DKGGc
p:right	H@QLV
p:ring	LJ<VS
p:rise	YID_<
p:river	8H4:n
p:riverside	KON@Z
p:rm	OE=>^
p:roam	^:];>
p:rod	@MaCC
p:roll	?CQ4]
p:roof	XC<@a
p:room	S9Ta8
p:root	BNFJb
p:rosalind	EMdCB
p:rota	;NFXa
p:rotten	AMKId
p:round	aIMHD
p:rout	CMAJc
p:rowan	ALbIE
p:roy	GMCId
p:rs	l8C=B
p:rue	FH:Ta
p:rule	nEU6-
p:runs	_4AZC
p:rush	CM<=i
p:règlement	>I??e
p:réception	ALAHc
p:régler	OID?W
p:réglé	?K=4n
p:réglée	_J=EJ
p:régulariser	GNE;f
p:résiliation	HJ7Di
p:röteln	GNEIa
p:s	08XBf
p:s'élève	a]JL7
p:sa	FKBIg
p:sacco	8KKFj
p:safe	:K?@g
p:safety	4D^RG
p:said	c9]%=
p:salary	9F4@r
p:saldo	EG:Bd
p:sale	RA)N[
p:salina	FK<Ge
p:salty	DN:Oh
p:same	7FMZ_
p:sample	HKN@[
p:san	VFR]9
p:sander	XH=ET
p:sanz	AL@Gh
p:saoirse	LK>;c
p:sat	R:4NV
p:satisfactory	AM<5o
p:saturday	CD5aX
p:sauf	cJ42O
p:save	WB23a
p:saving	-E?Bt
p:say	5FbMK
p:saying	aMI@I
p:says	UA.JZ
p:sc	XGP7R
p:scan	ZK;YE
p:schedul	>I8X_
p:schedule	^VM;E
p:scheme	gH;0C
p:schlussrechnung	QL?EW
p:scholarship	1<LcH
p:schon	=MFYX
p:school	J:0Eg
p:schule	AL]<K
p:science	^K=7U
p:scout	[K>[@
p:scrap	<ONNc
p:screen	BMJ>b
p:sdge	aLC@G
p:se	:?OHd
p:sea	=LCZU
p:season	R=g#B
p:seat	P@bID
p:second	V4@d?
p:secondary	HMCEd
p:section	UG+3e
p:secure	FMAFb
p:security	BMF>b
p:see	IC<Ah
p:seeing	?NCV^
p:seen	3ILZ]
p:sehr	;<b6P
p:seit	TGR9Q
p:selangor	;IDBi
p:selbstbeteiligung	>HEBj
p:select	<M==o
p:self	aB:?K
p:sell	3IE3l
p:seller	DMIb?
p:semester	^H[<A
p:semesterbeitrag	SF?FR
p:send	PBO;X
p:sent	YV,PJ
p:separate	BLHId
p:september	;MJ?g
p:sera	,B>aW
p:serial	9B^?I
p:serv	[I2AV
p:serve	EOId>
p:server	7KJLj
p:service	6:YF]
p:session	fIA1J
p:set	aA%XJ
p:settl	JEY0b
p:settle	NG:GZ
p:settlement	aL@DJ
p:seven	4JYIV
p:sewer	jJ>I6
p:sex	>DN<_
p:señora	BMbK?
p:sgd	_OB@I
p:shall	BEhK>
p:shar	O?8RZ
p:share	R8.LV
p:sharma	GMHLb
p:she	9I8X[
p:shed	@JWNU
p:sheet	4G@5p
p:shift	7K9Ds
p:ship	XH>GP
p:short	UD-TT
p:shot	IO^<P
p:should	J?Mh:
p:show	NA"Hn
p:shown	DL8Ad
p:showroom	ANaCG
p:shri	9I?Hk
p:shut	,KC__
p:si	_D_41
p:sich	W99b>
p:side	9KRJ]
p:sie	B4>Cl
p:sig	BKC@j
p:sign	D:9hJ
p:signature	c@.GK
p:signor	:IEaO
p:silver	7G7aa
p:sim	4F^:W
p:simply	IIIGc
p:since	a>kC3
p:sind	XC6JS
p:singapore	cF<[;
p:single	Pa?]A
p:sink	_A8:P
p:siobhan	>K<Mi
p:sir	>aRTN
p:sister	CE8:n
p:sit	CNIGd
p:site	>Dj,I
p:siti	GKBBa
p:sitt	aIa9<
p:situé	DNDJb
p:six	TEWY=
p:sk	<>e5?
p:ski	[@VCD
p:skiing	BOCAh
p:slat	HLN?[
p:sleep	5IW@W
p:slip	T?S;Q
p:slipp	QHS;T
p:slx	KOfL:
p:smallest	]_I;A
p:smith	9L@Hh
p:smoke	=KaO;
p:smt	>J7Ei
p:so	EO?T[
p:society	aFGZ;
p:sock	8LDg@
p:sofa	2]=T_
p:software	AM;Jj
p:softwork	HN=Je
p:soit	QJ@UN
p:sold	'AJ][
p:solicit	AMHc?
p:someone	<KBh:
p:someth	/J;eV
p:somme	PD8TT
p:son	UAVd7
p:sons	3I5Zi
p:soon	>[^=L
p:sorry	P[+/e
p:sort	KJ7=e
p:soup	@NJQa
p:source	JNAMb
p:souscrit	AM;Df
p:spa	:KaBO
p:special	CF2Zg
p:spectacular	KNX]>
p:speed	=KCZ[
p:spend	/E+aa
p:spent	FLdPB
p:split	bB=@D
p:sport	VJXX=
p:spread	o_:W&
p:spring	a;FNK
p:spätesten	6GDX]
p:squad	hNFD8
p:square	FM=Wa
p:sr	9G4Dw
p:sra	<HLC_
p:staat	M@QOO
p:stadtwerke	AC?Cd
p:staff	2aSLF
p:stage	XH>?P
p:stair	8NaY;
p:stall	dLBG<
p:stamp	MJL4c
p:stand	d8KM?
p:standard	2CV6a
p:start	K7N@a
p:state	LH5?n
p:statement	^="6m
p:station	.GJ]R
p:stationnement	YMXa4
p:statt	KG8WS
p:statu	=9U+a
p:stay	ZCSb2
p:steht	9K[GW
p:step	TI=aB
p:sticker	AL_@F
p:still	o?OP,
p:stoke	DNILa
p:stop	E<A[R
p:stopp	^BG0U
p:storage	[aW61
p:store	LHU<T
p:storytime	COEaA
p:straight	:KD?i
p:strand	EMaHC
p:strata	aJI?D
p:street	@DaQO
p:student	iCEJF
p:studio	_K8BR
p:su	F:J]P
p:sub	WHbF;
p:subject	VHL-c
p:submitt	SL;VN
p:subs	YKY6I
p:subscription	l?]&5
p:succeed	@OYLX
p:successful	CNBCc
p:such	BI<Ah
p:suit	CA=XZ
p:suite	c_@?:
p:summary	:G@Gb
p:summe	ZD=CQ
p:summer	_AbX6
p:sun	:G5aa
p:sunday	KG2Q]
p:super	;EBLl
p:supplement	BNLNa
p:supplemental	KMaKB
p:supply	RIB@Y
p:support	[K[=@
p:sur	F<H?a
p:surcharge	aNBKD
p:sure	HJ>ZS
p:surf	=I9Gj
p:surgery	VH9,b
p:survey	:H1Md
p:surveyor	SKI@T
p:susan	CMKMb
p:suspend	UL?aG
p:svwz	6D5@n
p:swap	;NEW^
p:swim	@JV>a
p:swimmer	]NYP=
p:swing	?OF_I
p:switch	4A@Rh
p:sydney	=G;Yb
p:system	FJI;g
p:t	4TSJY
p:tab	aI;;L
p:table	e@*AK
p:tacitement	8Mi><
p:tag	2;a*a
p:tage	AJAHe
p:take	N88WV
p:taken	@DcJO
p:taking	<Ja?G
p:talk	9I3Yj
p:tamil	COEaA
p:tan	7E-?y
p:tandartspraktijk	ELAJe
p:tank	HJXW?
p:tanvi	[?Z9B
p:tap	9A4>m
p:tard	6DB6p
p:tare	;CP?Z
p:tariff	PG76d
p:tarjeta	;I;V]
p:tax	a=8;V
p:taxed	6NHFl
p:taxpayer	?MBKk
p:tb	=JSFX
p:tds	5CFCn
p:te	f@7;E
p:tea	>K;<l
p:teacher	;JA^N
p:team	MFQ8U
p:tel	YK@FS
p:television	DMDHc
p:temporary	FMfH9
p:ten	_5e?4
p:tenancy	JDa?G
p:tenant	:G[TT
p:term	a6Y:D
p:termination	=FWFS
p:terrace	FLW<W
p:terug	-D?=r
p:test	1@b[@
p:th	aZEf-
p:than	BXL:_
p:thandeka	XMcI8
p:thandi	BNBJg
p:thank	/W5Js
p:that's	R@M"g
p:their	1YaY:
p:then	.FH7l
p:theo	GOIaD
p:there	;@2Ks
p:there's	GaT[?
p:thereafter	<LDIe
p:therefore	MMWT>
p:thesi	TF?YH
p:thing	;MFXa
p:think	4K;Rj
p:thirty	?OBNe
p:this	Q=HMV
p:thistle	;aGFQ
p:thornbury	DLB<g
p:three	WXl"9
p:through	+A]YP
p:throw	FNABc
p:thru	:LM=^
p:thu	7G7l9
p:thur	<K8]g
p:tick	]N>BL
p:ticket	<;^?W
p:tidwell	dKW@7
p:tiene	QG9;a
p:tijd	7I_=L
p:till	pA'AO
p:time	JS]T?
p:tin	RGP1W
p:titl	CJCEg
p:title	6B/.~
p:titre	=KZWF
p:titulaire	IJaGB
p:titular	;J]>P
p:to	>F@aa
p:today	a@/QU
p:todmire	<LFHf
p:together	GJ94l
p:toll	aPF=J
p:tomato	ENFCb
p:ton	CF=@c
p:too	=X<XT
p:took	4Ja;W
p:top	H;QKV
p:tot	[KF:R
p:total	ca"?G
p:tour	PH=^D
p:tout	?J<?g
p:toward	GI>5c
p:towing	FI@Cd
p:town	:I8Bp
p:trade	7IUF]
p:traffic	ENJ=h
p:traiga	4IBRa
p:train	2ACQ_
p:transaction	3F25v
p:transfer	5E+Hs
p:travaux	]GD>H
p:travel	,?oS<
p:treasurer	KKY/V
p:treat	@E,4n
p:treatment	GLEIa
p:tree	QI?EW
p:tregear	KLDGa
p:trial	]ZZX1
p:tried	kGI6B
p:trim	kMIJ5
p:trimestre	hW<?:
p:trip	]>R0K
p:troi	LG@C[
p:truck	CHk29
p:trust	ZDVa/
p:truste	3LDLo
p:try	;FV.i
p:ttc	_S@D@
p:tu	IDD2c
p:tucson	LOCKb
p:tue	7J;WY
p:tuesday	OH4aD
p:tuition	<DS9e
p:turn	=CO,e
p:tv	L@9aI
p:tva	SaGF7
p:twelve	=BVEW
p:twice	(HI@u
p:twin	HJ@RW
p:two	?U_>O
p:type	%4eR@
p:tyre	[E6<V
p:tyrecredit	mDBM4
p:u	K6?PZ
p:uhr	JA,ZW
p:um	VC3PQ
p:un	&AWM]
p:una	aIB>K
p:unable	aJdH4
p:uncle	9DH>a
p:und	IL-<h
p:under	6AOMf
p:understand	AE6Bk
p:une	SL;@]
p:union	aJ[?@
p:unit	eY10I
p:university	AK^^?
p:unles	0H0Rl
p:unpaid	a@0(W
p:uns	KC@VR
p:unser	4G8Gh
p:unserer	AH<@f
p:unter	7KBNg
p:until	MQ?OX
p:unus	;GiI8
p:updat	1H7gZ
p:update	9J3]Z
p:upkeep	]MD>G
p:ups	BKa]8
p:upstair	ZMD>S
p:upto	BMLMa
p:ur	XN>a>
p:urn	FLFBc
p:us	NDK)f
p:usage	P@K@X
p:usd	NB<5X
p:use	D?'Hr
p:used	A;QPV
p:using	HK[>Z
p:usual	TI8SW
p:usually	FOEaF
p:uw	G::Gf
p:v	>BJK^
p:vacat	EN;Li
p:vacate	AN?aN
p:vaccination	=AFj;
p:vaccine	5B98w
p:val	AJFCf
p:valable	HMBBb
p:vale	@MHDe
p:valu	6LB=p
p:value	[B7GT
p:van	E39ZY
p:vanaf	0KCXZ
p:vat	rM%XG
p:vehicl	DMdC@
p:vehicle	<9d2N
p:veos	CKFGe
p:vereinskonto	?aCBD
p:verification	KMFHa
p:verlängerung	CMFHb
p:vertrag	;IZNP
p:verwarnungsgeld	iH;@:
p:verwerkt	FMCEa
p:very	(A.^Z
p:vet	aMABK
p:vets	GLAId
p:vi	aMa8:
p:vicarage	=K@Bg
p:vice	EMFKd
p:vier	GMCBb
p:villanueva	;N;Gl
p:villier	BMFf>
p:vin	>HfG>
p:violation	EMEIa
p:visa	I<OOP
p:visit	=De:O
p:visitor	FL]b6
p:visser	GM;Mf
p:vo	CMDHb
p:vom	@=L<d
p:von	W7+;a
p:voor	W6Q)P
p:vor	aFX,A
p:vos	3=j_*
p:voted	=MHMe
p:voucher	HAa*I
p:vous	<:YIY
p:vroom	4Da=M
p:vóór	HMC?b
p:w	=JUPT
p:wage	)@%Xw
p:wait	[=V;H
p:waiver	cLIJ@
p:walk	>E>cI
p:want	C:LYQ
p:war	:J>Ra
p:ward	=IX6]
p:wardrob	FMCEa
p:warehouse	FLa@H
p:warm	@LF^F
p:warrant	:Ia8K
p:warranty	=Jg?>
p:wartet	>La@S
p:wasn't	wKO2&
p:wasser	VE:RN
p:watch	CMdCD
p:water	[?)&i
p:wattle	KL[]<
p:way	UFR4S
p:ways	hMCC9
p:we	X<Na>
p:we'd	SEfI5
p:we'll	<=@@s
p:we're	Q<=TU
p:we've	N<R<Y
p:wed	RL?cA
p:wednesday	3JGZX
p:weds	LN?[J
p:wee	BOLIa
p:week	<]V_@
p:weekend	MI3^M
p:weekly	QD9UP
p:wegen	?FZ6W
p:wei	>E:Cj
p:welcome	BJ?Ya
p:well	)CBNk
p:went	ZFB0Z
p:werden	:K>aU
p:were	X^R(D
p:what	[XB+R
p:what's	TJP/[
p:when	G7L3e
p:whether	HNA?d
p:which	^@WBA
p:while	/C96s
p:whitby	=H:?k
p:white	GKgM9
p:who	-F.ak
p:whole	BD,Ll
p:why	?M75m
p:wick	]ON6[
p:wie	8G@Pg
p:wieder	8LYUI
p:wife	IM?H^
p:wij	LG;RY
p:will	,THmO
p:wilt	QG]5H
p:window	dI5GI
p:windscreen	:K[;]
p:winifr	>KFDf
p:winner	7MGIl
p:winter	KB70q
p:wir	F8RZL
p:wird	S>)aB
p:wish	>L[6U
p:wit	B@I?^
p:with	8TJO[
p:withdrawal	2I<Rc
p:withdrawn	)K>;|
p:within	EA,]Y
p:without	M>HRT
p:witnes	@I@V[
p:wochen	AMCBc
p:wohnung	HLF?a
p:won	4G7Nn
p:won't	a:IGI
p:word	=MFaF
p:work	D;@Ne
p:worker	6EQ=e
p:worry	JNA@a
p:worth	1KaUG
p:would	C>LbG
p:wrist	?HR@X
p:writ	;JX@S
p:write	QH96b
p:written	FJb2Q
p:wrong	4HBLm
p:wrote	]ML=G
p:wurde	;C72p
p:www	=JGDi
p:x	aOJ)M
p:xx	MDM?X
p:y	G4"Md
p:ya	VIC=N
p:yard	IMHKa
p:year	M>~L"
p:year's	fF_Y'
p:yearly	cIU4=
p:yes	WF5.W
p:yet	^Ea6A
p:york	RMK?V
p:you'll	@9)Gn
p:you're	L5SKS
p:you've	;ZsM3
p:your	=Wc^;
p:yourself	BJ@cB
p:yr	J<=8a
p:yusuf	UMeC9
p:zahlen	J>9VX
p:zahlung	:I=;k
p:zara	?NaAW
p:zero	bL<;L
p:zeugnisse	@NH[P
p:ziehen	ELIEa
p:zone	^9b4;
p:zoo	XB^E@
p:zu	Z/?CU
p:zum	IaXP;
p:zur	=G1;q
p:zusätzliche	BLLNb
p:zwei	?MZFT
p:zürich	>@:>g
p:{x}	A=RdQ
p:£	|M'&L
p:à	iDNB9
p:échéance	FMg;8
p:été	aE3QN
p:über	Y;S4G
p:übergeben	<NHDd
p:überwiesen	>HEWS
p:€	~W""@
p:₹	Q?6<[
p:⏎	<BMTj
p:期	:MIFg
p:第	:MIFg
s:! #	X]>X@
s:! biscuit's	GN;Fi
s:! book	BMFFb
s:! by	_G=@N
s:! can	AMa@P
s:! day	<HS=X
s:! it	EJ58f
s:! last	JD)[[
s:! we're	aLFc4
s:! your	;JY=X
s:! {x}	EM=Lf
s:! £	[I:LL
s:! ⏎	8G>ZT
s:# $	a9G7P
s:# .	W5S0W
s:# :	M8Ui4
s:# ;	=AF@j
s:# a	Q@*4a
s:# after	gA?S9
s:# ahead	?GXPV
s:# all	PGJ=V
s:# am	L]b58
s:# ams	GNCFe
s:# and	T>L_D
s:# ante	JKE@[
s:# any	:G:Hi
s:# applicant	INFNa
s:# appointment	CIC=h
s:# apr	DL?Le
s:# are	fF?:E
s:# arriv	>KKJb
s:# arrival	AH7=i
s:# arrive	ML6Fg
s:# asked	5OLHk
s:# at	dF5:O
s:# au	HK>C^
s:# auf	KH4<e
s:# auszahlung	9LAEh
s:# autopay	CaJJA
s:# ave	LHU=P
s:# b	Z?9DY
s:# back	SJ@9V
s:# band	HNCNa
s:# bank	ZG>:P
s:# be	aaF.?
s:# before	S@0YM
s:# bezahlt	8F@Jj
s:# bis	:G+Zc
s:# bitte	dMF?>
s:# bizdate	FJFIb
s:# bond	i@FD8
s:# book	@K[SI
s:# both	dLLK<
s:# bought	;HKHb
s:# bring	gLFP8
s:# by	g7"(P
s:# c	BHV;U
s:# call	WM@^;
s:# card	;418q
s:# cash	lJFY0
s:# change	CLIAa
s:# charg	Z?GGM
s:# charge	n9?H8
s:# check	OJ>DZ
s:# chhaya	=NCLe
s:# claim	@LPHY
s:# clear	cMLK=
s:# clos	(F8^_
s:# close	cOLHA
s:# code	ZK9Ea
s:# collect	2eFHJ
s:# com	bNKB@
s:# come	W>98Y
s:# commenc	1H]IM
s:# contract	cJG?E
s:# coverage	@I^FF
s:# credit	7?fDI
s:# dagteken	HLEIa
s:# date	QK<=b
s:# dated	3JEKp
s:# datum	HKFKa
s:# day	CGL@b
s:# days	*ba:P
s:# de	+EXP^
s:# debit	Wd9<4
s:# delinquent	jG=J7
s:# deliver	CKJGb
s:# depart	FOCKc
s:# deposit	DFA>j
s:# des	aJ?GE
s:# die	ANIMb
s:# direct	@[HEM
s:# discount	lJ9J7
s:# dl	CI>Eh
s:# dose	8;=[U
s:# down	0K[JX
s:# dr	aIGEE
s:# draft	hEDJ9
s:# due	a45BG
s:# e	=FLMf
s:# each	cAB=C
s:# effect	JNCOa
s:# effective	4G6Ju
s:# ending	5E]KJ
s:# ends	FMhJ9
s:# et	?LFZP
s:# exp	@FoC0
s:# expect	gGAF=
s:# expiration	DJgI9
s:# expiry	=GkH8
s:# facture	ELLMa
s:# fall	dNKM=
s:# farmer	aMAEC
s:# fecha	XB<AP
s:# fee	WG?>O
s:# fees	kMHJ5
s:# file	=H?_I
s:# filed	HMHGa
s:# final	oD[I*
s:# finish	EMaAB
s:# first	U_6AC
s:# fixed	>MTIT
s:# floor	@LGbG
s:# for	F>%aU
s:# free	JF7?k
s:# freiburg	CJAFd
s:# friday	@NEHb
s:# from	G@@:e
s:# full	eL>GA
s:# fund	MFa>G
s:# fällig	SG8:Z
s:# für	?J>Il
s:# gas	EM?Ld
s:# gift	9HIGj
s:# given	DLD?f
s:# go	Xb65E
s:# goes	HJ8@b
s:# good	/BaAO
s:# guarantee	EMeJ;
s:# gültig	HMcK>
s:# h	?KBEj
s:# half	d>?;F
s:# has	YKR;K
s:# have	WL:8a
s:# head	bF89Q
s:# holiday	EN>Md
s:# house	fL@G;
s:# i	M@J@[
s:# i'd	gOJB:
s:# if	_F7KH
s:# in	P=NJS
s:# includ	7NLLi
s:# information	DLAMe
s:# instalment	D3GFb
s:# interest	aI<FM
s:# invoice	eFBI?
s:# ip	BLMNa
s:# is	VBN4Q
s:# issu	EI7Kk
s:# issue	7KAMo
s:# ist	cC<?E
s:# it	fDT&H
s:# it'll	U_GF;
s:# it's	eM=DK
s:# je	7FDDj
s:# jusqu'au	dJ>?D
s:# kindly	pFC77
s:# last	X:O9N
s:# late	0@LMr
s:# later	TJ48[
s:# le	iBH=A
s:# lease	CKCMc
s:# leave	a;BDN
s:# left	0Cc[B
s:# lodg	RIC>Y
s:# m	A8TWQ
s:# march	?LIMf
s:# maturity	UHcC6
s:# member	iL?E6
s:# meter	DNKHa
s:# minimum	TN^O>
s:# minut	DLFHa
s:# mise	BLCFd
s:# miss	UG<DT
s:# model	MO=Ne
s:# money	iNG@<
s:# month	QEV=M
s:# move	CNEJa
s:# mr	CMKKa
s:# mrs	FKAHd
s:# must	dK96K
s:# nd	HGFHc
s:# need	aM>;R
s:# net	Q>?<W
s:# new	gFCF@
s:# next	9W-/h
s:# night	=KEJf
s:# no	;7E1n
s:# not	SHK2U
s:# notice	WH7>T
s:# now	SF@CY
s:# nur	AMAGa
s:# o	?L=Gk
s:# off	I=%2y
s:# offence	BMENa
s:# offer	AK?Fd
s:# office	@MDFe
s:# on	S9TMN
s:# online	ENL@_
s:# only	CK9Ef
s:# op	OH<KV
s:# open	NI;A_
s:# or	U^Ne*
s:# ord	HMJJa
s:# order	QY<BP
s:# our	cKKI@
s:# out	fS2F=
s:# outstand	[LE?Q
s:# paid	O>)=_
s:# parade	>LaKI
s:# park	ELGHa
s:# parte	=LGId
s:# pass	=IWHR
s:# past	iI;F:
s:# pay	sL/79
s:# payable	b=88J
s:# payment	Ih:8K
s:# per	BAX>T
s:# period	+DoC<
s:# periodo	BMBLj
s:# person	;IBDm
s:# plan	5J[>U
s:# please	nEUR"
s:# pls	fNL<>
s:# pm	AMGHd
s:# policy	8JaFO
s:# postmark	aKGF@
s:# premium	BJ;9f
s:# prepaid	;HGJi
s:# price	=LAMe
s:# print	=NGKj
s:# prior	dNON;
s:# prélèvement	P^MM>
s:# put	TI>b7
s:# quarter	bDDIC
s:# que	BMH@c
s:# r	j.Q?;
s:# rata	cKFF?
s:# rate	nFaI'
s:# reach	:I<>o
s:# read	ALGKh
s:# ready	5]HHX
s:# rebate	aHKM@
s:# receipt	;LFaD
s:# receiv	JDB@]
s:# rechnungszeitraum	KNEKa
s:# refund	CLIJa
s:# reg	JMJFb
s:# registration	^F^I;
s:# renewal	?M^ME
s:# rent	5@ZJc
s:# return	UI30p
s:# review	@KEAc
s:# road	;Ja?K
s:# room	BMFl5
s:# s	MF=D_
s:# sat	?G@YR
s:# saving	FG=Ke
s:# scadenza	T@VFI
s:# schedul	X4?ET
s:# school	BMFHa
s:# seat	6LDLg
s:# send	@MKVa
s:# sent	@NJFc
s:# sera	=a>AZ
s:# settl	aM<?[
s:# settle	pJG?3
s:# share	aKBDF
s:# si	ZFB_4
s:# since	@NHNd
s:# singapore	EMHHe
s:# skonto	aLFKA
s:# so	MFE9a
s:# spätesten	bLLI?
s:# st	3JNKl
s:# start	ZH_A=
s:# statement	@KCJh
s:# statt	BIGHa
s:# still	VLaA2
s:# stop	UMdI8
s:# street	RF.cF
s:# sunday	GMG<d
s:# sur	Y0><Y
s:# t	<K@Jj
s:# take	aL?>G
s:# taken	WD;EW
s:# tax	:K@Fm
s:# tb	<KINf
s:# term	JBc7G
s:# terminate	HL>Lc
s:# th	;NMOf
s:# that	CJIdC
s:# the	d^33F
s:# therefore	EIGGa
s:# they	>AjD5
s:# this	TAS0O
s:# through	1IDIq
s:# till	XL==Z
s:# to	_:;8W
s:# total	dC:9G
s:# travel	GNMJa
s:# two	aIILC
s:# uiterste	H=AF]
s:# until	WFZ=B
s:# up	YIoC.
s:# update	<JLLf
s:# us	XLD>R
s:# use	:GZ8U
s:# v	ALEHe
s:# valid	.@>;j
s:# van	7=94m
s:# visa	>ECGj
s:# vom	FMILa
s:# voucher	QH8<c
s:# vous	=LFFf
s:# want	aHCCF
s:# was	SK?CQ
s:# way	ZG=CV
s:# we	p50)D
s:# we'd	ZKD6Q
s:# we'll	4l4WS
s:# we've	COLNa
s:# wednesday	?O=?l
s:# week	NZ17U
s:# when	]767Q
s:# which	[>13X
s:# whole	hNCK9
s:# will	>^^=I
s:# wird	/X^EL
s:# with	9FaWR
s:# withdrawal	nH@M3
s:# work	CLbKB
s:# would	ANGEc
s:# yard	JM8Nh
s:# year	bH39T
s:# you	V>I5V
s:# you'll	2K[Fe
s:# your	ZKD'U
s:# zahlbar	aJ>;E
s:# zu	cI68E
s:# {x}	7JDW^
s:# £	T2V5P
s:# à	AA*eM
s:# €	X:8>U
s:# ⏎	WKQ9M
s:$ !	CMEJa
s:$ #	)AYLm
s:$ $	6D=Jq
s:$ .	fP@@B
s:$ :	dEFJ@
s:$ a	QIU:O
s:$ after	aMGLB
s:$ and	PK9]H
s:$ are	ZMG>N
s:$ at	dLEF=
s:$ before	aI;ED
s:$ by	O>92[
s:$ cad	@LFLc
s:$ cash	@MMMb
s:$ come	_ZBK7
s:$ cr	;MKDf
s:$ delinquent	bKKO@
s:$ deposit	UMI=Q
s:$ done	aJLM@
s:$ due	;B@<h
s:$ for	J;7>c
s:$ from	Y]@N;
s:$ gets	hNEF;
s:$ has	?JA9j
s:$ if	fLJI9
s:$ in	VG8_E
s:$ is	_a>@:
s:$ late	=NONd
s:$ no	bM<BK
s:$ of	WL<KT
s:$ off	=E/Jo
s:$ on	,d(8f
s:$ so	SNL@W
s:$ statement	=OHOd
s:$ through	RNB8U
s:$ till	AMIHa
s:$ to	i@@9A
s:$ was	aJ4>N
s:$ will	F_K<N
s:$ within	CL@@a
s:$ you	:LLFf
s:$ your	?MJMd
s:$ {x}	?aWYI
s:$ ⏎	SM@/Y
s:% %	MNcN>
s:% added	8JDJi
s:% new	>LeM@
s:% on	RKhC7
s:% until	?MRIT
s:% you	_O7EQ
s:% ⏎	OH@Da
s:. #	MGS:X
s:. $	a=0UG
s:. .	?<i-F
s:. :	Oa5BU
s:. a	=EhEG
s:. account	nI99G
s:. agm	=LKDd
s:. all	ZM@?O
s:. am	>IAEf
s:. annual	DNL@e
s:. any	CMEEa
s:. appreciate	ZMC9Z
s:. are	VIV1L
s:. arrangement	<ONNc
s:. as	DN;aI
s:. at	NH8XU
s:. avoid	9OJIg
s:. balance	FLKEa
s:. be	S_+X>
s:. before	QE/VQ
s:. begin	.GV@[
s:. bill	GJ8G_
s:. bis	7LV=_
s:. bitte	?J=j9
s:. bitten	eJHC9
s:. book	RMB@_
s:. born	IM?Kc
s:. by	R;ZKE
s:. call	XM8;a
s:. can't	=HgT4
s:. certificate	FNeC;
s:. check	2D9>r
s:. clean	?KHCc
s:. clear	@NKaI
s:. clos	9K@<m
s:. collect	TK?];
s:. come	KFY2S
s:. concert	FMF;g
s:. counter	=K=:i
s:. course	LN@Hb
s:. cover	?NgK?
s:. credit	@N^LI
s:. current	CMfI;
s:. date	a@L&M
s:. dated	>IE=h
s:. day	aaN>-
s:. de	aG8;E
s:. dem	@NDKb
s:. deposit	1L>jF
s:. die	PB77^
s:. do	eHD>K
s:. done	9H99m
s:. drop	7KCaC
s:. due	a@>+R
s:. elle	=Y:FY
s:. en	?J86m
s:. ends	CGhB;
s:. es	ENFEc
s:. exam	SHE;W
s:. expect	SN@@U
s:. fee	bLDEB
s:. file	KNcK>
s:. final	8GIIh
s:. first	?_I9Z
s:. free	>F[=U
s:. from	aB:?L
s:. geboren	EFACa
s:. geld	NG>HY
s:. given	7JGHg
s:. good	:LCEb
s:. got	^MX?=
s:. had	;JDKj
s:. half	KMFDb
s:. hand	IMHKa
s:. has	.LSeG
s:. have	><U]M
s:. hold	^NBX<
s:. i	_B73O
s:. in	aH8CQ
s:. is	iU5"N
s:. issu	HNJIa
s:. ist	3HYZJ
s:. it	P>]a1
s:. jeevan	=NCLe
s:. join	GOLAc
s:. keep	WEd5<
s:. la	GLEEa
s:. landlord	WJ>:V
s:. las	GLEAa
s:. last	Z>TPA
s:. le	^>92L
s:. lease	<FJJa
s:. leave	_E<^8
s:. lesson	SG=aB
s:. let	PMVY8
s:. letter	DLGAd
s:. look	UKC;Z
s:. love	dM@>H
s:. mail	DL=:l
s:. make	OCI,Y
s:. maturity	4KbAJ
s:. may	3IP=d
s:. me	[I;Y5
s:. meet	8IG5l
s:. menu	>MH[L
s:. money	oMEA/
s:. month	aL>NK
s:. more	>MDFd
s:. moved	HN@Gb
s:. must	VFfH1
s:. name	JPL^@
s:. need	cF-?J
s:. needn't	;LABf
s:. new	0EX9]
s:. next	T2L"^
s:. night	>MGaD
s:. nomination	?NFLa
s:. not	_I)VI
s:. notice	;MBEf
s:. of	o>C:F
s:. off	fH>=?
s:. offer	JM@Da
s:. office	?ME6l
s:. old	FM7Jl
s:. on	C;L&c
s:. one	iKDE9
s:. online	TNJc5
s:. only	>M@_T
s:. open	?M;WU
s:. or	QLa::
s:. order	5a?<O
s:. other	iNHE7
s:. our	aH>TA
s:. out	DD=aP
s:. owe	cNE@@
s:. owed	5IDAm
s:. pay	IF@5a
s:. payment	l?;8<
s:. period	bI,HP
s:. plac	EHGBa
s:. policy	GIhB;
s:. present	@Ld@D
s:. promotion	EM:Gf
s:. put	cNGR=
s:. r	CKAFc
s:. race	:KGJf
s:. receiv	8KLMj
s:. renewal	aNJJD
s:. replac	BLCHa
s:. result	ANH@c
s:. room	?Nh8=
s:. runs	_MSF>
s:. règlement	fJEJ9
s:. said	qI=I/
s:. says	XNOb3
s:. section	HL>Lc
s:. send	NB7[P
s:. service	7IQ<_
s:. set	<KBCe
s:. settle	eOEAA
s:. shall	=Z?<_
s:. share	WCA?Q
s:. should	4I@Pf
s:. show	EOKEa
s:. sie	aHK,N
s:. sign	8J;@j
s:. sind	_M?@P
s:. start	RH;6[
s:. still	SHN9S
s:. stop	9FZa<
s:. sunday	LJ>@^
s:. swap	SDE7X
s:. take	dL:Z5
s:. th	ZZ?A>
s:. that	U]T7E
s:. the	jGL@?
s:. them	MMb=@
s:. this	THC<a
s:. till	9JgC:
s:. time	THa6G
s:. to	WAAl/
s:. toward	2LCX]
s:. transfer	cL>:D
s:. trial	BIcI@
s:. two	gKYK5
s:. u	FJ]V7
s:. until	9MEIi
s:. up	lK/4P
s:. upload	7NAbT
s:. upto	WH:FW
s:. us	ML,p2
s:. use	DOFHb
s:. valid	@K9_X
s:. vertrag	HK/Go
s:. visit	>N_GU
s:. vous	ZFVZ5
s:. was	;LXEW
s:. we	ZaJP>
s:. we'll	Eh3VB
s:. we're	>LICe
s:. we've	HOD7l
s:. when	aK>DF
s:. who	PMbA<
s:. will	Q'V%W
s:. winter	>MVG[
s:. wird	@A?Bg
s:. would	NK@_F
s:. year	@LIFb
s:. you	dARO:
s:. you're	dK=J=
s:. your	Q6;Ga
s:. £	T>43a
s:. überweisen	DJIEc
s:. ⏎	@;f4N
s:: #	ZI;9[
s:: $	j[?E3
s:: %	KH-<g
s:: .	;7aBS
s:: :	7H-2~
s:: a	9GDPc
s:: am	WHoU-
s:: and	3JNXS
s:: are	ANVa;
s:: at	CK4aT
s:: away	BNGMb
s:: b	>IMB]
s:: be	CK9l/
s:: bill	AL@Lk
s:: blood	EIG>h
s:: by	TBa(E
s:: can	YMW@A
s:: cashier	HNIEd
s:: corporation	LM>L]
s:: d	;Hf>@
s:: date	WEJ>Q
s:: day	?MLE]
s:: days	aD[C1
s:: due	RK?TL
s:: e	ILAEb
s:: en	9KHGi
s:: eur	bG;DE
s:: euro	aE>=I
s:: example	=LdI<
s:: f	EMELe
s:: father	BLHLb
s:: fee	UGE>X
s:: first	jI@H:
s:: for	EMCIf
s:: free	]GJ?J
s:: from	aH;FF
s:: head	HNGMa
s:: hrs	8G]a=
s:: in	IM;Jd
s:: is	XJ2>[
s:: j	DK>?i
s:: kropp	GMBKc
s:: la	>KdE@
s:: le	aCYa2
s:: left	9D>Ji
s:: lop	<NJOe
s:: m	[J:a=
s:: month	VFJ;R
s:: n	GO@Jb
s:: need	eLD_+
s:: next	PG:K^
s:: of	L:Sd=
s:: off	WM=GP
s:: office	>NEEg
s:: on	W<QZ?
s:: order	>b]A9
s:: out	=KMJa
s:: p	9G_DH
s:: pay	bJ==E
s:: payment	L8=G]
s:: pays	cE?:B
s:: piece	DJILa
s:: pm	@F_CN
s:: president	DLDKe
s:: print	INMFa
s:: roy	HMGJa
s:: shall	<E=Bh
s:: su	?H^CG
s:: t	@FYBK
s:: tax	_L<?L
s:: term	=JY?Q
s:: the	fLFEF
s:: uhr	EN>@h
s:: until	=KfY6
s:: up	8Ja=J
s:: visit	FOZ@P
s:: w	LNBLa
s:: week	:JaBE
s:: with	[L=]A
s:: x	kDBL6
s:: year	UHcD<
s:: you	HI><_
s:: {x}	[@m'7
s:: £	m<FG7
s:: €	Ua"HJ
s:: ⏎	B3WVM
s:; #	CH@Bc
s:; by	VMH^>
s:; is	Ra7CF
s:? by	XJaH7
s:? can	DN=h6
s:? dan	PDYV8
s:? free	DI?ZP
s:? in	5MATU
s:? it	8I3h[
s:? on	GOKIa
s:? sie	>L<e>
s:? statement	MO>Nd
s:? the	DM;bI
s:? us	6KfK/
s:? you	CKV:b
s:a #	C7(Sg
s:a .	W8OaA
s:a ?	>LKTZ
s:a abc	=IXDM
s:a and	WDW;L
s:a at	YH2-a
s:a before	]J/BU
s:a bill	ZLD;X
s:a brandt	VI:Aa
s:a by	aHP]%
s:a cheque	5OLk8
s:a clos	DOJLa
s:a date	>L3Eq
s:a deal	AMbI?
s:a del	@LABb
s:a fee	dKFW;
s:a for	"FH][
s:a from	>HS/m
s:a in	6KF][
s:a of	@?OmC
s:a off	^N>FQ
s:a on	1AYPV
s:a one	TK^;D
s:a or	<KaWH
s:a paid	EM[@M
s:a period	bMUA4
s:a plan	dN4]9
s:a so	fOF=?
s:a until	6LN9a
s:a up	=JOUX
s:a will	ZZ:3L
s:a with	_K8[?
s:a without	<M<aD
s:a xx	]ZCK=
s:a year	;Ki89
s:a you	GNdA>
s:a {x}	:IeF?
s:a ⏎	<@U3b
s:ab cd	CK>Jf
s:ab gültig	JOAJa
s:ab €	>H8Ji
s:abbiamo la	<J>=e
s:abc {x}	9HoC4
s:abonará del	>KGGc
s:about .	>MC_L
s:about the	AM@>c
s:abrechnung betriebskosten	JNCKa
s:abrechnungszeitraum bis	FK?Fb
s:abschlag €	EG=H_
s:accept your	LMaMA
s:accept {x}	?OE:f
s:accident used	FICDa
s:account #	_;1?[
s:account :	3F9]S
s:account account	FLKHa
s:account as	DLLNa
s:account be	cI]<8
s:account date	eNJM<
s:account from	HNAKf
s:account later	ONa<7
s:account on	]ZEH9
s:account or	]:EIS
s:account the	k3.:B
s:account to	SK<ZO
s:account your	3a_E=
s:account {x}	Z>78W
s:account ⏎	^U..P
s:acct #	CLJLd
s:ach $	:MNOf
s:achebe ⏎	KLJ<g
s:activity to	;I>Dg
s:added your	a8>?O
s:added ⏎	?LGKd
s:addres #	aK8DP
s:addres date	>K?Ie
s:adjust .	LH<Le
s:admission :	@MEJc
s:admission guilt	aNHGC
s:admit :	>K=Fh
s:admitt {x}	GMEHb
s:advance #	ZL@GL
s:advice ⏎	@LFNc
s:ae se	IL=<k
s:aeaf ⏎	lMGN4
s:after $	5IJHl
s:after :	DMAFf
s:after on	lI;D8
s:after the	[MbD3
s:after wednesday	BMEIc
s:again {x}	ALG5l
s:again ⏎	?NFaF
s:agency ⏎	DJaBB
s:agreement agreement	FLGId
s:agreement as	KNHLa
s:agreement made	DKCIi
s:agreement terminate	CM>Mh
s:agreement the	GNbLC
s:agreement this	JLGKa
s:agreement to	KOdK=
s:agreement {x}	N?8aG
s:agreement ⏎	VJ<F[
s:all .	aG7:T
s:all :	?OHNb
s:all by	rMB</
s:all from	=M=Bd
s:all seat	cNKM=
s:all ⏎	6L7@r
s:allow ⏎	8GG^S
s:am #	0D5Sg
s:am .	-DKP_
s:am und	GNFNa
s:am {x}	aN=DM
s:am ⏎	->eW7
s:amount #	OLD)X
s:amount $	dOX,9
s:amount :	Ma>7I
s:amount be	?^BAN
s:amount by	dGF8C
s:amount on	H>HIa
s:amount owe	bLDIA
s:amount paid	6MLMg
s:amount pay	bKJL=
s:amount to	DKLGa
s:amount usd	OHL?T
s:amount £	AKIFb
s:amount ⏎	gEEF<
s:an #	8F?Ii
s:an by	^JYO9
s:an fee	HK;@h
s:an is	gMD<?
s:an on	2GY9Q
s:an with	^O8B^
s:and !	FI7=i
s:and #	YBI'R
s:and $	FJDHa
s:and .	:GZRR
s:and :	N_3.Y
s:and a	AJ6Cl
s:and after	cMVM7
s:and again	BMI?h
s:and agreement	9M?Il
s:and are	VJ_5I
s:and as	IMEMa
s:and ask	cOIAA
s:and at	LL^^9
s:and back	BMEg>
s:and be	FE5-o
s:and before	;IN0g
s:and bill	gM=H:
s:and by	^F_99
s:and can	JLW9Q
s:and day	SNDa=
s:and due	kJS34
s:and first	hCCK<
s:and hand	5K?@l
s:and have	XO@HO
s:and in	9L]_<
s:and information	LObF>
s:and into	aNEJD
s:and is	aMOEA
s:and it	GF)u3
s:and last	aJbF0
s:and later	kNEC7
s:and like	eME<>
s:and me	8NJh>
s:and not	GOBaJ
s:and noth	AJFKc
s:and notice	IO@Nc
s:and off	SL;BU
s:and on	F<hX=
s:and one	KJ?hD
s:and return	FOK@c
s:and runs	FMaGB
s:and short	TND>a
s:and should	9N>@j
s:and that	IOaCD
s:and the	DB.Ih
s:and this	WOEa;
s:and to	NIf8E
s:and two	AM:Cm
s:and until	KLp7-
s:and up	dK:9N
s:and us	@NK]L
s:and you	0ac8G
s:and your	7JQ2g
s:and {x}	bM>FP
s:and £	=NIJe
s:and ⏎	R6DcF
s:andheri mumbai	IK;Gh
s:andrea ⏎	DLCKe
s:angebot bis	@I8@g
s:angela ⏎	@LPLW
s:annual #	DJELf
s:annual :	@NFaJ
s:annual cover	CKcGA
s:annual for	]MUI;
s:annual is	>KQ[H
s:annual meet	8I=YU
s:annual notice	BOENd
s:annual statement	GJ?Dc
s:annual to	SJC:]
s:annual ⏎	>HND^
s:another .	<IY:R
s:another on	WK;HS
s:another year	GMDJa
s:ante {x}	8HGaO
s:any after	1IW8^
s:any between	?NJAd
s:any by	OJ6d5
s:any in	XL6OQ
s:any on	YO_K;
s:any or	>LE?g
s:any to	<OFBf
s:any until	LLVa;
s:any up	hJ2BN
s:any you've	?M]UE
s:appli your	BK;Hj
s:application #	?HAHf
s:approv #	1GBEp
s:approv ⏎	R?=UR
s:apr #	=G=Ah
s:apt ⏎	IN?Kd
s:are !	BM>@l
s:are #	YJ=7S
s:are .	dAa#?
s:are at	4L@]a
s:are be	7L@Xf
s:are by	NLC<Y
s:are days	gLBF<
s:are fit	IObK?
s:are for	aD2,Y
s:are from	SJ5ZJ
s:are in	aK=DN
s:are on	QEjT8
s:are out	JGX<N
s:are returnable	GNGDe
s:are the	:KGDk
s:are through	FM=Kc
s:are till	WNgE6
s:are to	MA^/P
s:are until	[GF*V
s:are up	NLaX8
s:are us	IM8;e
s:are with	8KA>i
s:are your	NLZV9
s:arrangement pay	<ONNc
s:arrear #	h9FH=
s:arriv #	LN:Bi
s:arriv {x}	4GU7b
s:arrive :	?M:Ck
s:arrive échéance	;IZDM
s:as .	EG=]P
s:as :	aL<BK
s:as and	ZM]I;
s:as as	7ah?-
s:as like	HbOI;
s:as this	IMEMa
s:as with	W^>M@
s:as {x}	GK<Gk
s:as ⏎	YLH@T
s:ask a	RL?g2
s:ask it	TMF@U
s:ask the	aHCBF
s:ask to	UL[X3
s:asked by	CNGBb
s:asking to	EN>E_
s:asking £	aMMKA
s:assessment #	aMGNB
s:assessment {x}	bKBBG
s:assessment ⏎	?KKDf
s:at #	Y>W&M
s:at %	_HV>C
s:at .	>B5aX
s:at :	WFf46
s:at addres	DK]?N
s:at am	YHO2N
s:at and	CNCBe
s:at back	?NI[V
s:at bank	QNJ]:
s:at branch	ZMEV@
s:at christma	9LIJh
s:at cottage	DODLc
s:at counter	dLPX/
s:at desk	MF65e
s:at end	[JW;E
s:at is	LN8Gf
s:at latest	cG>KB
s:at of	IJ[a:
s:at office	2LaXI
s:at on	A?Q"_
s:at open	ULC:T
s:at post	YL?ZC
s:at price	JK;<a
s:at request	CLCKc
s:at street	AM>]J
s:at ⏎	f@P,B
s:attend #	ENACe
s:attend crown	EN:YP
s:au .	@NA=e
s:au tard	S>HJP
s:auf konto	9GA>h
s:aunt ⏎	^EaA<
s:author with	ILF<f
s:auto ⏎	9E_BI
s:automatic up	:a8IO
s:automatically your	6;<Ln
s:autopay for	:WRHV
s:autumn £	aELMC
s:avant {x}	EJF@a
s:avi ⏎	INDLb
s:avis contravention	BMKMb
s:avise del	=LBd<
s:award on	dKaJ2
s:b #	^AY2C
s:b .	EM=aC
s:b on	Q@:]I
s:b ⏎	3HYAR
s:baby due	6JBT]
s:back .	DM>XT
s:back our	@Nb;D
s:back the	5HRfG
s:back this	aJCAD
s:back us	;OCZN
s:back you	JGa;T
s:back your	=E0Of
s:back {x}	@LLCd
s:back ⏎	CJ6=n
s:badge :	ZH<GS
s:badge ⏎	IM>Jb
s:baggage #	DJILa
s:balanc #	DNLOa
s:balance #	G&TOY
s:balance :	XL[L?
s:balance by	aOLGC
s:balance due	aLL?H
s:balance of	EMIOa
s:balance {x}	@HIGf
s:balance £	REY6M
s:balance ⏎	S=,Ak
s:band ⏎	HNCNa
s:bank #	:JC^W
s:bank .	X^AY8
s:bank account	BMMJa
s:bank be	Q<8aM
s:bank by	=@=bX
s:bank no	fJCD<
s:bank on	Q[?EG
s:bank or	a8BGM
s:bank the	=L[MS
s:bank your	]B@BO
s:bank ⏎	8J=>n
s:barcode the	9NIMh
s:based your	KN@Ka
s:bd #	NO<Od
s:be #	:eR@?
s:be $	NN@^G
s:be .	KEC6c
s:be :	TC4=_
s:be ;	=LaMC
s:be after	ADa9R
s:be along	YMI<N
s:be and	1Js07
s:be as	eMTA;
s:be at	a@Z#?
s:be automatically	8=5Ht
s:be away	?EAHc
s:be back	WK;]D
s:be before	@=TKY
s:be by	I-YQM
s:be deduct	OaKN?
s:be for	R/CaN
s:be from	mACBC
s:be in	]86f8
s:be me	bOMEC
s:be no	_MG@H
s:be of	8CS:]
s:be on	TS84a
s:be once	YMcC6
s:be online	OLI9]
s:be our	sMF?0
s:be out	3a5Fa
s:be over	VI:[K
s:be that	CLH=a
s:be the	R8<VP
s:be through	eD:F@
s:be twelve	IN<Oc
s:be until	_CP_4
s:be up	[FaT:
s:be us	aF33W
s:be with	I@]TF
s:be within	^M@Z:
s:be you	*GT7n
s:be your	3@P3m
s:be {x}	CL<Qb
s:be ⏎	4]THW
s:becom on	[K@MU
s:been .	<>[7V
s:been at	cMT;>
s:been by	PIL7Y
s:been for	JFcUB
s:been in	YM<XI
s:been on	aKPCB
s:been out	<N?Li
s:been since	:J]?L
s:been the	TN=Ba
s:been to	DF;Ua
s:been up	@N^CI
s:been with	@NELd
s:been you	VN[@E
s:before $	aIH?G
s:before .	IA6@e
s:before :	8I9Ak
s:before agm	aJ?TB
s:before and	?NVa=
s:before day	bNa@3
s:before leave	WJ^@@
s:before on	RC=VO
s:before pm	aMGX7
s:before ⏎	MG[<I
s:begin .	]J<^5
s:bei bis	SE9FS
s:being .	9KRCa
s:being by	EJ@Da
s:being for	5LUKa
s:being on	[LaJ7
s:being to	^NWG@
s:benefit #	2DEIq
s:berth #	aG6AL
s:beschreibung teilzahlung	<CACb
s:beste de	5_O=K
s:beste ⏎	5F+eH
s:bestellen bis	ENDEa
s:betrag #	c@IGC
s:betriebskosten zeitraum	JNCKa
s:between and	KI66h
s:bien votre	EH>Gd
s:big on	DOG>e
s:bill #	T=:VP
s:bill $	b]CK5
s:bill :	KG,Ao
s:bill for	CMCMf
s:bill from	LOENa
s:bill invoice	@LLNa
s:bill make	9NIMh
s:bill period	IODMa
s:bill ready	:MCMf
s:bill rs	eLGE>
s:bill the	YK?LK
s:bill your	e=5EM
s:bill {x}	a6T9E
s:bill £	K9AB_
s:bill ⏎	;IFY]
s:bird €	>MJKc
s:birth {x}	HM6Im
s:bis #	VG<DS
s:bis {x}	6I;Za
s:bite :	gJIL;
s:bitte bis	aMHQ@
s:bitte sie	SA.m0
s:bitte zum	aJ?Q8
s:block will	=JJ@^
s:boiler {x}	HNJa?
s:bond #	8JV[V
s:bond $	DMGAd
s:bond on	:KMYW
s:bonfanti il	GJCDa
s:book #	9L[QK
s:book .	@L;_O
s:book :	=MDJi
s:book for	HM>If
s:book free	DO>>f
s:book from	CODh:
s:book in	=N9^c
s:book is	RME?Z
s:book midnight	ELEEb
s:book the	SMC0_
s:book {x}	ZD6NP
s:book ⏎	TI9aB
s:born {x}	DK@Bk
s:born ⏎	:E6[T
s:bought ⏎	RHf=5
s:box ⏎	JMa@J
s:braai r	CL@Le
s:brandt ⏎	?G^@I
s:bring account	mNCF4
s:bring on	7LD^R
s:bristol #	>MWLO
s:bs #	>MWLO
s:buchen am	cFHM<
s:bundle ⏎	BLaa5
s:busines $	AKKNa
s:busines ⏎	a?=HM
s:but do	cNJC?
s:buy pay	?M?Le
s:by #	WE9<T
s:by $	aAKJC
s:by .	4<DMi
s:by :	WH98Y
s:by ;	RKB2]
s:by ?	8NLAj
s:by am	4IRg<
s:by bank	JH>:f
s:by before	VMB=R
s:by by	oME@1
s:by debit	)_D9V
s:by eve	WMG:P
s:by in	]MH;I
s:by month	hMAI:
s:by no	iNJ=:
s:by of	YI6CQ
s:by on	=7NAi
s:by or	ZD=HL
s:by parti	ANIIa
s:by please	:LIDi
s:by pm	YI4]=
s:by registry	SLI<X
s:by so	7MJGi
s:by term	[LG?N
s:by the	fOKB;
s:by to	bMIBB
s:by transfer	9I=Bj
s:by until	LME<^
s:by you	^N9a<
s:by your	=K]WC
s:by {x}	QDM,X
s:by ⏎	Q9?9^
s:c #	dPB8?
s:c date	GOFJc
s:c the	@ODKf
s:c ⏎	>K<]P
s:ca #	>GRKV
s:cad :	BLJMa
s:call #	PL]>C
s:call .	=LDBd
s:call before	@M:La
s:call by	7NGaa
s:call it	]I<>L
s:call the	hJYB2
s:calle #	=NYHM
s:came on	(I?D|
s:camille ⏎	HMGJa
s:can be	8JLTS
s:can collect	UID<a
s:can exercis	?NDNc
s:can from	9MHEh
s:can get	aMD>L
s:can have	iNG?8
s:can it	aFNJB
s:can off	^O?BO
s:can on	9LY<a
s:can paid	iM:I8
s:can put	8N[]A
s:can seen	CKFAb
s:can send	^NG>G
s:can spent	@NRBU
s:can the	OIH/a
s:can this	7LDaM
s:can until	>M;[R
s:can used	-@V5Z
s:can without	9MRLa
s:can you	7L^BN
s:can your	YH;BT
s:can't it	BM>[Y
s:can't them	CMJ=a
s:cancel #	9JOCa
s:cancell direct	T:HI]
s:cannot this	aOMH?
s:car ⏎	DG9Hh
s:card #	?UX9Q
s:card .	WM]B<
s:card :	DIkI5
s:card be	]^KH7
s:card by	/B8]e
s:card card	NO;Ne
s:card file	Y[@I=
s:card is	bI?JM
s:card no	]N[@?
s:card on	dA=EJ
s:card paid	@NRHZ
s:card three	?OFOc
s:card to	?M_;Q
s:card until	NNgM:
s:card you	OLfB=
s:card {x}	<DV7_
s:card ⏎	?M_GJ
s:cargará su	XV<DG
s:carol candlelight	DL@<g
s:carry baggage	DJILa
s:cash #	HGBDa
s:cash card	aI@=O
s:cash no	HNHMa
s:cash on	@L@Dc
s:cash receipt	DKHHa
s:cashier date	INJIa
s:cease be	;KlE5
s:cease have	FMaDE
s:certificate #	<Ga=I
s:certificate be	=L]X:
s:certificate in	MNcL=
s:certificate valid	ILbG@
s:certificate your	@HuC-
s:certify the	>M[FV
s:chang #	?L<]V
s:chang on	NOF?h
s:change #	0G?6x
s:change you	[M=SQ
s:change your	AM?Z[
s:charg #	Fd=>G
s:charg :	0HG<s
s:charg by	gKOM9
s:charg credit	gOPO9
s:charg on	a]?K<
s:charg the	/D<Fp
s:charg your	-_V@J
s:charg {x}	X>=EY
s:charg ⏎	a90[I
s:charge #	Oc66G
s:charge .	CL>Db
s:charge card	/dEKN
s:charge for	CNFAe
s:charge to	EO^Q=
s:charge £	c:FKF
s:charge ⏎	YJ:DU
s:check #	7GFLm
s:check :	UHcG:
s:check be	9IBGj
s:check is	?B/bW
s:check on	5a7JV
s:check out	SHW@K
s:check room	DKGHe
s:check the	MLG:Z
s:check {x}	cG2;X
s:cheque .	<NDLh
s:cheque {x}	eLEM=
s:cheque £	@MMJb
s:chf ⏎	WK?CQ
s:chief officer	FMEKa
s:choose new	@JMd9
s:chp ⏎	AKFGb
s:christma on	=MIWY
s:circulation {x}	IOBMb
s:claim #	2D6Az
s:claim .	LN?Na
s:claim :	EJO@Y
s:claim the	<LEBe
s:claim your	:@NaN
s:claim {x}	FEFBe
s:claim ⏎	INHIa
s:clas :	7Mf?E
s:class {x}	BNJFc
s:clear #	]J<BS
s:clear by	uJ=91
s:clear {x}	6NHLm
s:client #	WL=LU
s:clinic ⏎	BJCaF
s:clos #	PI87j
s:clos :	:J3^T
s:clos book	vK99+
s:clos for	SF?a>
s:clos on	1JaIT
s:clos the	]KF@G
s:clos {x}	8K8]g
s:close busines	SEO>O
s:club the	NL@BY
s:co #	^=W<G
s:coburg #	=OIOf
s:code #	2E'3~
s:code ⏎	_L<I[
s:collect by	>YAaK
s:collect on	[]GD:
s:collect you	6G>^U
s:collection for	;ABGi
s:columbu corporation	BDCDa
s:com #	]KA@L
s:come $	iOKE9
s:come .	INBEe
s:come a	7I]YD
s:come an	=IQAV
s:come by	NKH>Z
s:come for	^H@WC
s:come its	4Ga9I
s:come of	Pe:F<
s:come on	P<M0W
s:come the	CCi+H
s:come thursday	aL;=I
s:come to	VM]@B
s:come you	hNCG8
s:come your	aD3?K
s:come {x}	QL?ZL
s:come £	:JMIg
s:commenc ending	INfO9
s:commenc {x}	>LkL6
s:company the	=MBFg
s:compensation #	4LEFl
s:concert the	@IL8i
s:confirm the	<MKFc
s:confirm ⏎	:CAIk
s:connection is	^K?LF
s:consent the	BIABe
s:contract #	>IhH9
s:contract :	FLfM:
s:contract date	;E_GE
s:contract due	eL=?>
s:contract the	DK@La
s:contract to	^M@]D
s:contract your	@KkJ4
s:contract {x}	JN8Mi
s:contrat #	INDLa
s:contrat n	BK2Jl
s:contribute #	GMDJa
s:contribution #	aaCD0
s:copy the	BOF=h
s:copy your	DNY_<
s:corner ⏎	IMHCc
s:corporation service	LM>L]
s:cost #	S=M4T
s:cost .	a@@YD
s:could be	DMCHd
s:could have	DLE@a
s:could it	dN<<I
s:could on	7LELi
s:count receiv	XLKZ:
s:coupon that	fOIH:
s:course on	FODJa
s:court its	<NMKf
s:cover #	B]eM6
s:cover :	@Ij;;
s:cover bill	<MHJf
s:cover the	aMaD5
s:cover this	=M]LJ
s:cover to	;Lj@;
s:cover until	BLCGa
s:cover was	EO;Mg
s:cover your	4HbDK
s:cover {x}	@KRFS
s:coverage :	;EZDL
s:coverage section	LObF>
s:cr #	<LI>e
s:credit #	B=:En
s:credit $	@H[IZ
s:credit .	aKVE@
s:credit on	RK9MV
s:credit the	hOEB:
s:credit you	CMDHb
s:credit your	2@BGs
s:credit ⏎	=G=Gk
s:crouch mrs	JL?Lc
s:crown #	EKJNa
s:cs date	ALEIi
s:cs ⏎	@JADl
s:current :	=JVLV
s:current due	fNON9
s:current ends	KNgI7
s:customer #	eL[?7
s:customer .	aN>ME
s:customer :	=L7Jh
s:customer for	AOLOb
s:cut and	^I89e
s:cut for	DLGEa
s:cut on	CM>Jd
s:d #	>KJ7c
s:d b	?J+Bv
s:d pringle	IM@Lb
s:d shall	HL>Lc
s:d ⏎	8EQ?Z
s:d'expiration de	@HCDa
s:da entro	^H:=M
s:dagteken ⏎	EOHIb
s:daily #	CK>Jf
s:das #	/a6@a
s:das von	9NNNf
s:das wird	AFFJc
s:data :	FL<Jg
s:data of	BD=Ch
s:date #	J?]9L
s:date .	XI;IM
s:date :	]AP*P
s:date amount	4GIMm
s:date birth	CJ8Fv
s:date commencement	BL2Jl
s:date de	aJDIB
s:date discharge	CMEKa
s:date due	aGFIC
s:date délivrance	AGAEa
s:date examination	FNDHd
s:date expiration	=GVCQ
s:date expiry	5B~A"
s:date fine	aNKM@
s:date hire	GNCLd
s:date issue	ZA==Z
s:date maturity	6KYFQ
s:date offence	@MFMe
s:date on	DNHNb
s:date page	aGFIC
s:date paid	hNF>:
s:date payment	g@@G=
s:date registration	=L1Lr
s:date service	AM8Jo
s:date statement	DLILa
s:date the	YI@ZB
s:date this	EJbBB
s:date time	@MDDk
s:date to	:H;@m
s:date your	9L@Do
s:date {x}	]A_=@
s:date ⏎	rOS?/
s:dated .	CL=Cg
s:dated for	fNNW7
s:dated of	IMCKf
s:datum toelat	GLBDc
s:day .	9J39t
s:day :	=K3Bs
s:day a	?N;cG
s:day day	AGE:g
s:day fri	GKL=a
s:day payment	KD<>^
s:day saturday	EOJ;e
s:day the	bAA.S
s:day to	ZM?AV
s:day travel	=KaGG
s:day us	9IFS]
s:day we	@OHaE
s:day which	HL;aK
s:day work	@MVFP
s:day {x}	5J?U^
s:days #	9KXIX
s:days .	>Ie8E
s:days :	bN^L7
s:days grace	cHGC6
s:days it	>NKJc
s:days out	aL9HH
s:days pay	_MC^2
s:days so	eMHM;
s:days that	bKO>>
s:days the	2L]?X
s:days this	kLCH7
s:days to	aOJK@
s:days you	QLUT8
s:days your	LK=aQ
s:days {x}	cD.;M
s:dc aeaf	nLFL3
s:de #	XBIa?
s:de %	UM7IX
s:de ?	CI?UV
s:de avant	JK8QV
s:de b	ILHKa
s:de calle	<MbGB
s:de de	4LAbT
s:de est	8GaSH
s:de faire	cLGC@
s:de le	aGZ48
s:de n	@JU:Y
s:de op	4Ib?M
s:de termina	WGM@K
s:de van	E;GdF
s:de €	HM).d
s:de ⏎	EWC%^
s:deal on	@KcLA
s:dear and	=HK]K
s:dear bill	AOLOb
s:dear of	=MT?_
s:dear parfitt	LL=Me
s:dear the	>K:Cj
s:dear your	;FnH6
s:dear ⏎	(FARe
s:debit #	LeJJ;
s:debit :	VZHZ9
s:debit date	@bGKB
s:debit runs	7aSBD
s:debit the	[dFH5
s:debit your	KdF>A
s:debit £	GAHLa
s:debit ⏎	/o9@8
s:december .	ENJLa
s:december ⏎	?IX<X
s:declaration your	MO@Nb
s:declaration {x}	NOcM=
s:deduct your	^dBL-
s:deduction the	KM><a
s:del .	1F5Re
s:del :	c<:=G
s:del al	QF8_E
s:deliver your	FLJDa
s:delivery #	@KBNg
s:delivery of	@ONNa
s:den .	RH<=Y
s:den am	@aGHE
s:den ihrer	KL=Jc
s:depart :	FOCKc
s:deposit #	X=JZE
s:deposit $	Z@@8O
s:deposit :	LE2<e
s:deposit be	<JE>g
s:deposit the	hNFC=
s:deposit {x}	>LB]M
s:deposit £	EHB>a
s:deposit ⏎	dJBC@
s:der am	ZU@a8
s:der ist	lF:B5
s:der kommt	=B77m
s:der vom	@L<Ag
s:der von	bIFHB
s:der wird	0aHJM
s:der wurde	CHDBb
s:dermot lovely	JOJe;
s:des date	iMJK8
s:des le	<KF?f
s:des ⏎	GJ<Bi
s:detail date	LNFLa
s:detail in	ELIHc
s:detail on	fJ?@?
s:detail period	LOENa
s:detail ⏎	EMBJa
s:die #	G=JNe
s:die am	B<6Qd
s:die ihre	GMdJ>
s:die ist	TG^8C
s:die vom	FM:Ge
s:die über	@NKNa
s:diese bis	SJ:WK
s:difference #	QJD@T
s:direct :	5TMJZ
s:direct of	8=JKm
s:direct on	3VBYS
s:direct ⏎	T^LI4
s:discharge :	9J?Di
s:disregard reminder	BONIa
s:dividend #	:NKFg
s:do .	IL=ZT
s:do before	PL:a7
s:do by	cL>C?
s:do have	6N>@k
s:do three	BNIId
s:do ⏎	_NJ>K
s:dob {x}	HMbJ@
s:dob ⏎	;@M8g
s:doc .	BMDKh
s:document :	?J5aX
s:don't it	EOCLb
s:don't the	:NE[[
s:don't to	>F9:j
s:done the	4IgCC
s:door #	=LU;^
s:dose #	CHCCe
s:dose :	=M<e?
s:down #	cNG:D
s:down the	eIN>=
s:dr .	9B?:m
s:dr retir	GL@Ib
s:dr ⏎	DNJJa
s:draft {x}	CNMOa
s:draw on	:MDaQ
s:drop your	>KXJO
s:du :	M]<DQ
s:du soit	eKAE?
s:du ⏎	aBY5<
s:due #	^N+NF
s:due .	T@<8Y
s:due :	m<"d+
s:due be	6I6:r
s:due by	>ONDa
s:due delinquent	>KMNc
s:due end	IOaLB
s:due later	CNa:T
s:due of	2LDBq
s:due receipt	oMH85
s:due renewal	;H]AJ
s:due rs	rNMA0
s:due total	2NNMn
s:due you	:D61p
s:due your	1B5Nm
s:due {x}	=;IdU
s:due ⏎	Y;:0N
s:dues #	aD@DF
s:dû la	aLIMB
s:e .	a<4?T
s:e by	VMD[;
s:e until	5FWIa
s:e ⏎	DIF<c
s:each .	7IZ:X
s:each on	CJCGa
s:each the	aF>CL
s:each ⏎	][FC>
s:ee a	KMJFa
s:ee ee	=GCBk
s:eerste :	@KACh
s:effect {x}	EM>Dg
s:effective :	4GKBf
s:effective to	LMqK/
s:effective ⏎	AEf:=
s:ein ⏎	DLGEc
s:eingang kündigung	KL=Jc
s:einspruch bis	EKCb>
s:el .	YG69V
s:el ante	WK=9U
s:el de	5?U:a
s:el del	T:=_D
s:el se	D_7@W
s:el y	VL;?V
s:el ⏎	WDV7I
s:electoral :	GKAAf
s:electric detail	LOENa
s:employee :	GM>Lb
s:employee this	HL>Lc
s:employment ⏎	9Fa@M
s:en :	L[8]?
s:en cuenta	XU97K
s:en el	8@6:m
s:en le	TH@?T
s:enclos and	BOId;
s:enclos so	bOKJ>
s:end :	3FaEE
s:end january	hOCK8
s:end the	dL&EX
s:end your	DKfN:
s:end {x}	6Lo@6
s:end ⏎	_?e8.
s:endet am	YEZ;B
s:ending is	GLeN<
s:ending midnight	DNhM8
s:ending on	UW1GK
s:ending will	?QVNP
s:ending ⏎	_KbI;
s:ends #	7Lf;A
s:ends {x}	g@79E
s:ends ⏎	^?aA:
s:energy ⏎	BNNOa
s:entre {x}	?J@[O
s:entro {x}	UG99]
s:epotnt #	7A4Dq
s:es .	5I;Nc
s:es bis	3GJXU
s:est .	1ID>n
s:est au	ALBFa
s:est jusqu'au	HLaFA
s:est pour	FNIFa
s:estimat :	DJT=Z
s:estimat voucher	aMGF@
s:et ⏎	=L;Il
s:eur .	aI?@E
s:eur am	=MFHf
s:eur die	VG>JO
s:eur wir	F@HJa
s:eur ⏎	_F68N
s:euro wir	VZJF=
s:euro ⏎	HD7M_
s:even with	KMI:g
s:every .	?MA=g
s:every from	FNEKc
s:every you	^MC;L
s:example register	ILW<X
s:exces #	CI;Kc
s:exhibit #	GI?K_
s:expect in	;NFDe
s:expir of	HNeN;
s:expir the	4LbFF
s:expir {x}	GN9Mg
s:expir ⏎	QHa@F
s:expiration :	<FjD8
s:expiration d'expiration	@HCDa
s:expiry :	;EoB4
s:expiry {x}	9B4Do
s:f #	8GIKi
s:f judge	BM@Ie
s:f ⏎	CJAId
s:facturación del	DNKJa
s:facture le	AJGFb
s:factuur #	<FBGf
s:fahrzeug kombi	A?T;T
s:fake triddel	bNKB@
s:fall be	eNYH5
s:fall on	aHT??
s:familie ⏎	@I?Jg
s:family #	DMH>h
s:family .	KNJAd
s:family ⏎	UB:8W
s:farm ⏎	GMaD@
s:fax #	;HEKi
s:fecha cargo	SV?:K
s:fecha emisión	=EA?f
s:fecha la	9MFHk
s:fecha nacimiento	<G>9n
s:fee #	N6O/X
s:fee .	aJ8FM
s:fee be	cJ8Z7
s:fee clos	aLFKB
s:fee due	LLL<Y
s:fee of	gJBH;
s:fee the	DM@Df
s:fee you	<JD@g
s:fee ⏎	_A7@I
s:fees #	iIFF;
s:fees .	9MDIj
s:fees effective	JNEKc
s:fees payable	aNMM?
s:fees the	D]=<N
s:fiesta register	KN?Mb
s:file #	TMC=Q
s:file return	:KCYR
s:filing d	KL?Nb
s:fill the	DOIg8
s:final :	bKDL@
s:final for	gHBZ2
s:final is	a]VG1
s:final on	TC9BW
s:final £	;ZHF[
s:final ⏎	CJGIa
s:finanzreport .	CJCLe
s:fine #	SE9>S
s:fine to	aJBDE
s:finish the	ZI[E@
s:finish {x}	aa4H=
s:fire on	@K9>j
s:first #	eS7H>
s:first $	pJOM0
s:first :	WBA<R
s:first at	W]92K
s:first certificate	@Jc?>
s:first cover	AKDLa
s:first due	?INKb
s:first expect	3ILbL
s:first given	GLJ@a
s:first in	CJE;g
s:first is	GI>Db
s:first of	S;F=X
s:first on	_WE6I
s:first payable	aNMM@
s:first with	@IBDc
s:first {x}	aU</J
s:fitt #	;MI=g
s:five .	BMdB=
s:five and	>NPaA
s:fix up	bNF@B
s:fixed ends	MNaL@
s:fixed of	?LJMZ
s:fixed on	FKcN>
s:flat you	XHD6X
s:flat your	EMaKB
s:flight #	AIB?g
s:flight to	GMJEd
s:for !	GCJLe
s:for #	78aB]
s:for .	F?QC]
s:for :	mX8U4
s:for ?	;GURI
s:for a	ZMC@R
s:for about	LObF>
s:for after	BMAKc
s:for and	hF@U9
s:for before	_M>^<
s:for book	:M^d7
s:for born	HNJIa
s:for by	AB/Bi
s:for cheque	DMI@a
s:for christma	cLJG?
s:for council	<MX=Y
s:for damage	?KD]X
s:for days	AGI6d
s:for due	PL>WN
s:for favourite	>GI@^
s:for final	=_IMF
s:for first	OU6[L
s:for flat	YK[D?
s:for free	BI:Ij
s:for fridge	DHY^?
s:for from	>FH@a
s:for gift	;J>@j
s:for half	cIBC>
s:for house	;IUFT
s:for if	UN?@a
s:for in	bNE]8
s:for is	gAFM<
s:for late	OLdE>
s:for made	>OEHd
s:for month	A;f1R
s:for new	4H3bO
s:for next	FMI<d
s:for notice	GM8Ji
s:for of	cHK?A
s:for on	aQGX@
s:for pay	cMIB?
s:for period	2FN?_
s:for price	@K3Dq
s:for rent	AOINb
s:for review	KM;h1
s:for runs	aH6DQ
s:for school	XKlB/
s:for season	4JaZ?
s:for service	CN8@o
s:for so	FKBEb
s:for tax	:MBFi
s:for term	@LL_E
s:for that	BJ?Ra
s:for the	[G2ZJ
s:for this	TNI^?
s:for time	=M]CU
s:for to	TD=VO
s:for until	UBVZ>
s:for up	9JL9a
s:for week	_I_>:
s:for who	6I><l
s:for winter	?L@Je
s:for year	(=iIG
s:for you	=NdGB
s:for {x}	/B'U_
s:for £	SG>>U
s:for ⏎	Z7)XG
s:ford first	KN?Mb
s:forecast you	EMCIc
s:forgiven the	?NLKc
s:form #	;K@Ue
s:form interest	UMD=P
s:form later	[MBU@
s:form the	?OLFa
s:form to	GNLb;
s:fr #	=KCJj
s:frai #	8NKHh
s:frau ⏎	/CL<a
s:free charge	BI:ZU
s:free for	EMIFe
s:free gb	9Hp=1
s:free is	3[_H>
s:free of	3IVAV
s:free on	AHP9[
s:free the	=MA7m
s:free until	;JaAH
s:free week	JM>Je
s:free with	7<I:d
s:free you	aLE@D
s:free {x}	?N_X?
s:free ⏎	BJ.<t
s:fri .	>MJOa
s:fri mon	FHF=g
s:friday .	8KA>l
s:friday monday	GLHDb
s:friend the	8B[?L
s:from #	7?hGH
s:from .	aBJGC
s:from :	eCE4G
s:from account	l.;E<
s:from am	6H:Ij
s:from and	?J_<P
s:from bank	TbMC8
s:from by	YFNZ?
s:from card	aT1GG
s:from date	8I^HL
s:from finish	ANBHd
s:from is	_KfA.
s:from on	l>)7A
s:from pm	>L>VX
s:from so	aJ@FH
s:from through	;IRCV
s:from till	?J4Mo
s:from to	ABaYD
s:from until	.FIXX
s:from up	[MaC:
s:from year	@MMaJ
s:from {x}	;LM3c
s:from ⏎	W>_&E
s:front .	<MCaO
s:frozen ⏎	aM<EG
s:full #	JMI<Z
s:full :	;K=Bi
s:full by	K:FZV
s:full must	hNGF9
s:full {x}	cNML>
s:full ⏎	?NKKe
s:fund :	aC<KF
s:fund arrive	DJ<Fa
s:gas check	IM8Hi
s:gas record	FNaCA
s:gas will	NN?Ma
s:gas ⏎	ILHDa
s:gave is	@MhL9
s:geb {x}	HNGGb
s:gender male	INGJa
s:general ⏎	AIL9d
s:gesamt €	aIKL?
s:get #	MD6<a
s:get by	SI76a
s:get free	FM:Hg
s:get from	SL<JS
s:get to	^K9NC
s:get us	TOEW=
s:get £	QOJ<W
s:gets on	g;<@B
s:gets the	eK?<=
s:give from	CMJBc
s:give the	8NSNX
s:give until	hN;>E
s:go into	AMMLb
s:go on	T7*-^
s:go the	cE68I
s:go to	3F7Gr
s:go your	@[BAX
s:go {x}	bOMM?
s:goes by	HD@Fa
s:goes on	VAT6M
s:goes the	XJ84a
s:goes to	5EP3j
s:goes until	8MWET
s:goes your	8F8Fp
s:good #	9L7Gn
s:good .	=KS:b
s:good are	UM>?b
s:good to	=EU=T
s:good {x}	II_8L
s:got on	3KJKm
s:got £	DHLLa
s:graduada #	EMEMa
s:grant the	ELoJ2
s:grant to	2Ld<U
s:grant we	XG;JN
s:grant you	AMjF6
s:green ⏎	HIc6=
s:gst #	?L@Mg
s:guarante to	=McMD
s:guarantee your	>FsH/
s:guten frau	EK2Gm
s:guthaben #	4IFJl
s:guthaben €	/EAFq
s:gültig {x}	AHlA6
s:h #	>JYYH
s:h date	>MCJh
s:h m	CNBLf
s:h ⏎	4G;h>
s:had #	KCZ=P
s:had for	IbNLD
s:half #	[<C_=
s:half .	MM@I^
s:half in	cM[C8
s:half on	3JXDa
s:half service	_N@LG
s:half the	aG<3L
s:half until	:L>Dg
s:half {x}	DIF>b
s:hall #	>NFHg
s:hall {x}	YOI@W
s:hand #	aMK@E
s:hand at	>MJf?
s:hand on	QL@AX
s:hand out	<MDEe
s:hand the	DJ[;V
s:hand to	aMB?L
s:hand {x}	@LD<f
s:has be	oD@a%
s:has been	lNAD4
s:has come	FN_@A
s:has extend	AMdD>
s:has for	4MBXa
s:has free	>N[]A
s:has in	JJ[?O
s:has made	LPJaB
s:has pay	6NEHh
s:has reach	AMF:d
s:has receiv	cJC8G
s:has the	[M;GT
s:has to	CK9:f
s:has told	<NFS^
s:has up	aFAKA
s:has us	IG>?d
s:has withdrawn	GNBIa
s:has you	fLHK<
s:has your	RLcK9
s:hasta {x}	QH<D[
s:have #	LF+/d
s:have .	[LH?O
s:have be	QKpJ'
s:have been	9I@Gh
s:have by	=GQXV
s:have check	eMD=D
s:have cheque	hNG:?
s:have clear	gNBE:
s:have due	@OMHa
s:have for	OO>>e
s:have money	JM<:_
s:have on	>HHUa
s:have out	XF^9=
s:have outstand	FM9R^
s:have pay	]K45Q
s:have the	Y?l34
s:have this	DMDHe
s:have to	kNW;7
s:have with	ZOI@Q
s:have you	;NDJh
s:have your	8H?=m
s:haven't by	KJPa7
s:haven't or	CNWY@
s:hb #	GKaHB
s:head strategy	HNGMa
s:head to	>M;Jg
s:health on	ILEGb
s:health to	?NQbA
s:hear for	ENHGc
s:hear us	aI;>H
s:hear you	8KRdH
s:heard you	5LiA<
s:held {x}	FNHGb
s:hello !	FNGcA
s:hello .	NOaM?
s:hello ⏎	1DQp6
s:hemo su	9D>Fh
s:her on	MG27f
s:hereby that	ANHLb
s:herr ⏎	:AY>R
s:het bedrag	QHD?W
s:het op	^C32Q
s:het staat	@MLL^
s:hi ⏎	:GNYN
s:hiermit ich	AL@^G
s:hiermit wir	KLAIa
s:hire #	aD;DQ
s:hire the	:LdGB
s:his on	PI;9a
s:history #	HKHMa
s:ho #	INbM@
s:hold on	2Lg?E
s:hold the	;L^;R
s:hold to	8Mb>G
s:hold until	WJ*dP
s:hold us	DMeG<
s:holder you	HMaI>
s:holiday :	HC9Ke
s:holiday runs	GM<Ne
s:holiday {x}	IOG?d
s:home #	^N=<L
s:home :	HNHKa
s:home book	@McBB
s:home is	?LCDc
s:home on	<KPYU
s:home your	:J=Y_
s:home ⏎	CIMaE
s:hospital #	XL?BK
s:hospital ⏎	GNFEe
s:hour #	AJGHe
s:hour ⏎	?ZL>W
s:house #	;FEKe
s:house the	^DW??
s:house ⏎	SJ9QU
s:höhe #	OIE@Y
s:i .	X]Q<7
s:i have	NOEb5
s:i it	aMG?G
s:i my	aNGDD
s:i need	@Na=Q
s:i on	WL@IT
s:i to	8NCHi
s:i you	+KV@l
s:i your	TI<;_
s:i ⏎	8CbZ=
s:i'd it	nM?:6
s:i'll it	9NIHf
s:i'll the	<NHGf
s:ich um	cMF;G
s:id #	,GL<m
s:id .	JNEKa
s:id de	EL?Fh
s:if #	aK99P
s:if after	WE?DO
s:if book	6KB:o
s:if by	WE?g5
s:if can't	=N<i:
s:if cannot	_NI>I
s:if come	aOJ@B
s:if contribute	GMDJa
s:if could	uM<7-
s:if do	FM8^M
s:if don't	1LlQ8
s:if haven't	IGbHE
s:if is	ZFY=D
s:if look	CM?e;
s:if need	DP>bH
s:if order	;L7:q
s:if out	fKC<@
s:if pay	jNHB6
s:if rather	UO^E=
s:if receive	cNNN>
s:if sign	EOG@d
s:if think	GOFe;
s:if want	8NdK;
s:if £	mNMG.
s:ihnen €	2KGJl
s:ihr endet	=DXa@
s:ihr ist	ENbD<
s:ihr vom	MO=Le
s:ihr ⏎	GKIGa
s:ihre #	FKgH8
s:ihre .	>L9bU
s:ihre :	BFFCa
s:ihre am	_K9HF
s:ihre ist	2IZZK
s:ihre vom	@IPFY
s:ihrer vom	KL=Jc
s:il abbonamento	=F[8N
s:il ⏎	OE6;_
s:important and	LObF>
s:importe #	a>CAJ
s:importe €	aKJHB
s:in #	"B;Yg
s:in $	dNMF<
s:in :	k@2)E
s:in account	?DX4]
s:in and	MIkU4
s:in area	JNIBc
s:in at	CMD;g
s:in ballot	>LIKa
s:in bank	-=:5|
s:in bite	eILL=
s:in by	oEa@0
s:in card	NOK=a
s:in case	SKS?O
s:in client	aOONA
s:in draw	@LFJf
s:in envelope	aKHR<
s:in from	9N:Is
s:in go	hH=?=
s:in hall	CNX9[
s:in hand	YLC]8
s:in house	SOJZ?
s:in hut	cNGB@
s:in library	IPN?d
s:in lump	aNBJF
s:in mail	7ME;k
s:in name	BLl]1
s:in of	RJW5W
s:in office	[L?NI
s:in old	DN@Ic
s:in on	?B37q
s:in part	UE:GS
s:in phone	POI?a
s:in post	8MD?l
s:in road	KN:Hc
s:in shop	aLUH<
s:in so	S>LOU
s:in street	BL9Cm
s:in the	jK4:E
s:in time	<LB9k
s:in tin	]NLX9
s:in to	@MJTS
s:in uk	LOM;e
s:in unit	LOZ];
s:in until	(AZNL
s:in up	;KH<_
s:in von	XF?>R
s:in wage	9MLMg
s:in we	aMGAF
s:in week	ZLG9S
s:in whereof	CMHHb
s:in year	BNDIf
s:in your	aCS:@
s:in zone	?N=Cf
s:in {x}	QIL.W
s:in ⏎	O;<I^
s:inc ⏎	BKCHd
s:incident ⏎	DJ?Ia
s:income ⏎	CKDLa
s:information effective	KMaKB
s:information for	LObF>
s:information of	DI?Lc
s:installment #	g<?JD
s:instalment #	m4FI:
s:instalment $	qDIL1
s:instalment be	*[EEe
s:instalment of	T?>DP
s:instalment on	;NMLe
s:instalment {x}	m=NO4
s:instalment £	K1CIa
s:instead {x}	VN;JZ
s:insur ⏎	FOGKa
s:insurance at	6H_EH
s:insurance your	IMnI0
s:insurance {x}	KNnK2
s:interest $	@NNPa
s:interest %	aJUK;
s:interest added	=MIEd
s:interest file	UMD=P
s:interest for	IN7Li
s:interest to	<L9Il
s:interest {x}	AMGKd
s:internet #	BMIJe
s:into account	)CAaj
s:into bank	@IMGc
s:into on	:L;Jo
s:into pay	FDKOc
s:introductory on	CKaMA
s:inv :	DLDIk
s:inv {x}	?OOPa
s:inv ⏎	]EE<I
s:invoice #	_?3<K
s:invoice :	]D<6L
s:invoice date	@LDJk
s:invoice due	.KIAt
s:invoice for	>NLLd
s:invoice {x}	YK<;S
s:invoice ⏎	9C>8n
s:ip server	ALKNc
s:is !	HF-6l
s:is #	~-"%6
s:is .	RZ=a?
s:is :	aA=5O
s:is ;	'a6Qa
s:is a	7EX3a
s:is after	3FaQZ
s:is again	LL@PS
s:is and	KYB5[
s:is as	XI]H@
s:is at	mEW1.
s:is back	LG5bI
s:is be	~E-.*
s:is before	JC*2f
s:is by	aZQO#
s:is clos	9LG?i
s:is due	fLIJ=
s:is for	L3a-S
s:is force	<JX?O
s:is from	a;&1a
s:is good	aEG<Q
s:is here	=LZJO
s:is if	WLB=W
s:is in	a?:>O
s:is its	>IA?i
s:is off	7N<Ik
s:is one	8KiI=
s:is only	>NRAU
s:is or	YM=GR
s:is paid	eLFJ=
s:is say	aNUG<
s:is so	gL[74
s:is the	aE@IG
s:is through	WLgE7
s:is till	QLX>G
s:is to	B>b"Y
s:is tot	5@I0b
s:is unpaid	dNEI<
s:is until	F@YDN
s:is up	A@u77
s:is with	QDA;]
s:is within	gMCD?
s:is your	;C?=j
s:is {x}	CHaML
s:is ⏎	7B=5n
s:isn't by	hM67E
s:issu expiry	OP>Oc
s:issu {x}	cL@5H
s:issu ⏎	gDP6B
s:issue :	<IJH]
s:issue de	>F=Dd
s:issue {x}	_JXE@
s:issue ⏎	QFa>C
s:ist zum	FLNa@
s:ist {x}	6Jd<E
s:it .	BK<aN
s:it a	]M^5@
s:it arrive	?NIGa
s:it at	RK=XG
s:it be	G<_"R
s:it before	hME;=
s:it by	bC(PD
s:it due	DMD?d
s:it for	aKa:=
s:it from	;MU?Z
s:it good	?MT>a
s:it here	aOGAE
s:it i	>N[IT
s:it later	fM6Q4
s:it me	mND4;
s:it monday	EN?>e
s:it no	EM9;i
s:it now	[N>a<
s:it on	9UZ,X
s:it or	[NE2Q
s:it paid	eOIK<
s:it so	DOKaA
s:it take	KH>WW
s:it the	GC,]Y
s:it to	OG[2Q
s:it until	WMT:Q
s:it us	LL2aH
s:it we	XL<^7
s:it with	TG@ZE
s:it you	jNA>=
s:it your	M,(T]
s:it {x}	3CRZV
s:it ⏎	]?a.D
s:it'll in	:GB=k
s:it's by	eODF=
s:it's in	aNGCD
s:it's on	8He?G
s:it's until	9LU?T
s:its and	@LHKd
s:its by	GK>QY
s:its co	GMGLa
s:its on	L>T3S
s:jahresbeitrag #	LaHJ<
s:jan #	gKJI:
s:je is	:F24p
s:john ⏎	9L@Hh
s:julie ⏎	LL=Me
s:jury on	LOBLa
s:jury ⏎	FM9aJ
s:just #	@MHIa
s:just nudge	GOfD=
s:k ⏎	8HZ7S
s:katz :	FLBHb
s:katz date	INDLb
s:keep the	PJ_?F
s:kg r	CMGOa
s:kids free	EKABa
s:kindly by	LKGa5
s:kindly it	eOKK=
s:kindly payment	aLLEB
s:kindly that	VO]E<
s:kindly this	^MFU4
s:kitchen {x}	CNIaE
s:kl ⏎	AIaDC
s:kraftfahrtversicherung .	IMEJb
s:krijgt #	:JFCf
s:ksh .	GN<@e
s:ksh {x}	cIFL>
s:ksh ⏎	aC67S
s:kundennummer #	:AS>U
s:kwh #	BIJMf
s:kyle born	HHEGf
s:können bis	>KY[:
s:kündigung am	<LQHY
s:l #	ILELa
s:la .	9J?ZS
s:la :	/JA=s
s:la ante	YJ:OK
s:la de	b;]N3
s:la del	EI1<i
s:la disdetta	:I<;h
s:la el	aJ:>D
s:la patente	IM0Io
s:la sera	7Y;9]
s:landlord the	NI@AX
s:landlord until	BNBDb
s:landlord you	@NAMf
s:lane :	COLLa
s:lane view	HN6Ni
s:lane ⏎	BK:]N
s:las empiezan	EJBAa
s:last #	JbDL;
s:last .	OOcK;
s:last :	I@Q1Y
s:last at	EM<Fh
s:last by	WG?5R
s:last day	EAj9@
s:last for	h5MP9
s:last increase	<LJMf
s:last is	QHeA=
s:last of	X>[,C
s:last on	@BYXI
s:last receiv	5H?Ko
s:last was	9H8Dn
s:last with	8KZ]@
s:last without	dMJL<
s:last work	DL3Bq
s:last year	?MaDL
s:last you	WNaE<
s:last your	7Db=G
s:last {x}	RGfG=
s:late :	aNHAE
s:late of	dJFK>
s:late {x}	?HCaQ
s:later .	ENGEb
s:later the	gNIB;
s:later {x}	<MCU^
s:latest .	6IH@l
s:lawn ⏎	BD?@e
s:le .	^>E>N
s:le de	UTa3@
s:le el	9K:?f
s:le et	MI>YM
s:le la	2LB9p
s:le que	aN><D
s:le sera	:G<_P
s:le versement	?LGAf
s:le vous	SNU@K
s:le ⏎	E>QTI
s:lease :	?KKKZ
s:lease be	IN<Oc
s:lease commence	IN8Oh
s:lease is	;KcJD
s:lease on	EMdL?
s:lease the	=JRHV
s:lease up	@JWHO
s:lease your	DLgM9
s:lease {x}	ZL;JS
s:lease ⏎	HK6Jj
s:leav account	uBAJ+
s:leav bank	eBBY7
s:leav on	.HV9a
s:leave :	BLCEh
s:leave by	>Kc?@
s:leave in	eL@9D
s:leave on	TGV7L
s:leave remain	ELbC@
s:leave to	HOHJa
s:leave {x}	=M^IH
s:left #	GMcJB
s:left from	VK7_H
s:left it	@MSJU
s:left the	ZM_B9
s:left your	FMaFA
s:left ⏎	6F[5T
s:les de	ZH94Q
s:less #	=NT]J
s:lesson on	ONY=O
s:let have	UG#ZF
s:let know	"Ida6
s:let office	COBaB
s:lett know	KOaJD
s:level at	bK?:K
s:levy #	eEFE?
s:lic anx	HN:Mg
s:licence #	8Gh5@
s:licence b	INbJ?
s:licence for	aNEOC
s:licence from	MMANa
s:licence hold	FNdM;
s:licence occupy	FNbI?
s:licence since	GM>Id
s:licence the	3EUDU
s:licence you	HNgC=
s:licence your	GLdK<
s:liebe ⏎	JFBDe
s:lift ⏎	YH16]
s:limite paiement	aJDIB
s:line #	3BXC_
s:list ⏎	6I=aa
s:loan #	W>4BW
s:loan c	aZDM7
s:loan on	9J[HP
s:loan paid	=MGMe
s:lodg the	_E4OE
s:look .	ENa?L
s:look for	K@@3]
s:look it	QF;HX
s:look the	?M==k
s:look your	6GJ9c
s:loopt op	BEaEB
s:lop :	<NJOe
s:lot {x}	BMAMd
s:lot ⏎	UF>6]
s:lovely in	JOJe;
s:ltd #	@BNMd
s:lucky .	JOGHa
s:límite pago	[G@@M
s:m #	HMCEc
s:m .	FNIEc
s:m verhoeven	EFACa
s:m ⏎	RB-dF
s:madame ⏎	;JNJa
s:made you	YK=^A
s:made {x}	@MLKc
s:mail a	WMA<R
s:mail later	DMIDa
s:maintenance ⏎	aGIJA
s:make #	=NJGe
s:make by	QMKa=
s:make payment	gMFD:
s:mandate cineplay	=ATK^
s:marble cookware	@D:Ce
s:martha example	@JFGa
s:masern röteln	HNEIc
s:material ⏎	ANNNa
s:maturity ⏎	6L^JP
s:may be	CMEHa
s:may have	eOKE<
s:may in	OM;UR
s:may the	8LTSP
s:me #	QJ=^G
s:me by	WL<a9
s:me it	JOJ_;
s:me sat	IOK@^
s:me {x}	?JA<j
s:medical ⏎	LNE?j
s:meet the	HL?Bf
s:member #	CHEGb
s:member the	9NeIH
s:member {x}	ELcY:
s:membership on	VI9<a
s:merci nous	VJ=]7
s:meter #	DMKIc
s:meter bill	LOENa
s:mevrouw wit	JJ4Ik
s:microsoft ⏎	LM>L]
s:mid {x}	ENAHd
s:mile date	HM9Kf
s:mileage #	ENFJa
s:mill ⏎	?L?_J
s:min #	XJaE?
s:minimum #	UIF>U
s:minimum $	?;LLd
s:minimum is	GMgN9
s:minimum £	aNKDA
s:minorée €	aMJL@
s:mise circulation	BLCFd
s:miss of	jLMM6
s:mois décembre	CMBBe
s:mon thu	CL<]N
s:mon ⏎	IIHBb
s:monday .	9NDBk
s:money #	hNJG8
s:money be	<MIKc
s:money by	kNF?8
s:money in	cONE?
s:money the	jMH>5
s:money your	_NH^6
s:money {x}	8KACi
s:monsieur la	HNBKa
s:month $	<LGEg
s:month .	]DL@F
s:month :	@EZBV
s:month be	a?<FH
s:month first	0YCI]
s:month from	dK[H:
s:month of	ScHK9
s:month policy	KNANa
s:month so	iO?C=
s:month the	/E]2c
s:month your	8F^EW
s:month {x}	cHmK'
s:month ⏎	XF(5a
s:monthly #	c8>@B
s:monthly $	M>;JX
s:monthly fee	:MDMl
s:monthly pass	BIO?X
s:moodley dob	JIIGa
s:more a	FNIEa
s:motion reach	FOLd9
s:motor ⏎	<ITHa
s:moved on	<L:Do
s:mr .	=9I;k
s:mr by	>MGf9
s:mr mrs	>JMGY
s:mr the	[N<DS
s:mr your	?IcZ;
s:mr ⏎	8GJ9d
s:mrn #	IM>Ge
s:mrs !	?M@Gh
s:mrs .	^DB<T
s:mrs by	8MG[W
s:mrs ⏎	3HQAZ
s:ms your	@MX^D
s:ms ⏎	@HKB]
s:mump #	GNEId
s:must back	aNRE9
s:must be	iNWD3
s:must canada	>Kc?@
s:must done	XN>XF
s:must in	uL?50
s:must left	9Mj5A
s:must lodg	>L[a3
s:must monday	FMBHa
s:must out	=KO6Z
s:must paid	cI07F
s:must postmark	aNHI@
s:must receiv	aI6T@
s:must renew	DNdH:
s:must replac	ALcD=
s:must the	:F%eY
s:must this	VK<ON
s:must to	LM@UO
s:must us	_IZO&
s:must with	IG8G]
s:must you	.KY6m
s:my by	hLEU0
s:my on	?NGGf
s:n #	FEB@e
s:n .	KNBLb
s:n ⏎	XAZ5F
s:na #	INDLa
s:nachzahlung €	U5>?[
s:name microsoft	LM>L]
s:name the	FPKb<
s:natural on	EOfE;
s:nd $	=dIGI
s:nd due	CHLFa
s:nd ⏎	_A@AH
s:ne pas	2D5Ar
s:nearly .	?NNJZ
s:need #	}G?4%
s:need $	hME@;
s:need be	3KfRJ
s:need by	lNC;9
s:need pay	CJ;@d
s:need ⏎	MO?Mc
s:net #	'AFJy
s:net .	jKF::
s:net ⏎	lB95<
s:new #	VH4BY
s:new .	>LFEi
s:new :	Ba3RS
s:new by	JF]:M
s:new day	UMRY@
s:new for	6^?KS
s:new from	[G8UP
s:new in	9Ga3c
s:new is	V];7R
s:new ny	hGLG:
s:new of	CN=Mh
s:new on	M=29i
s:new start	;H[DM
s:new will	*?9@~
s:new ⏎	?G<:n
s:next #	gACD@
s:next .	?EBaL
s:next :	]H:5N
s:next around	ELELb
s:next come	0G3fK
s:next day	bI:1I
s:next due	+>kZ5
s:next is	:B5_W
s:next of	AE^<S
s:next on	PJ68a
s:next payment	i87HE
s:next read	9B=:n
s:next to	XL@7[
s:next will	EH=Kf
s:next {x}	?H=V]
s:next £	V@CLO
s:next ⏎	ZN<K_
s:ni #	AJFJd
s:nicht .	OE2aG
s:niet .	jGA8:
s:night £	>KDHh
s:no !	?LGXW
s:no #	HB]6T
s:no .	aC05a
s:no :	iH;C?
s:no after	=JhD=
s:no be	=KSDT
s:no cs	HMIJc
s:no debit	baG=9
s:no fee	9MA?l
s:no for	OK@Ga
s:no h	INLDc
s:no in	:NAV^
s:no need	:NDaa
s:no on	JFE9g
s:no than	T@MSE
s:no to	5L@Xb
s:no up	?MSFZ
s:no will	;DBDj
s:noch zum	CNeG9
s:normally #	AOELc
s:not !	@NBDa
s:not :	WJeA:
s:not after	.G_AM
s:not bill	DLCCa
s:not deliver	:MKJh
s:not for	^Kd@5
s:not in	eOLa3
s:not on	BJ0?q
s:not receiv	bOLI>
s:not renew	AMbK?
s:not so	XOaL:
s:not the	ZIUN=
s:not to	DL08o
s:not until	GB8De
s:not you	6I_T<
s:not ⏎	7@SDh
s:note #	BLJKc
s:note the	WN@JP
s:noth pay	.KB?q
s:noth the	;M_EM
s:notice #	[H:ET
s:notice .	GN=Ki
s:notice :	GK0Dq
s:notice annual	BJ?<j
s:notice the	2HK;i
s:notice you	BMV?Z
s:notice your	<HSHT
s:notice {x}	FN<Lg
s:notice ⏎	JH;8e
s:nous parvenir	fJF@>
s:now #	hBVY0
s:now $	2Z>Jb
s:now .	ELF>c
s:now by	NK<;[
s:now it	CMc@>
s:now noth	ENBMa
s:now on	aL@JJ
s:now until	aLV>9
s:nr #	1B^AQ
s:number #	_AK<L
s:number b	=NDOh
s:number date	[E@7L
s:number dc	lMGN4
s:number deposit	=OHOd
s:number page	CLMMb
s:number {x}	RMd<@
s:nummer rond	<L^<J
s:nur bis	<Ha:O
s:nur €	9G8@j
s:ny #	fGNO<
s:o #	bH4AM
s:o box	EK@Ha
s:objection the	=LEf;
s:of #	VKL.U
s:of $	@KIKd
s:of %	RKG?Y
s:of .	TQ6GS
s:of :	EBcLG
s:of account	^[@J;
s:of and	KE@WT
s:of are	aJ.7a
s:of award	^H6JM
s:of back	BNIGa
s:of bank	Z?XDC
s:of bill	8NILi
s:of by	SK9aD
s:of card	EMdL>
s:of charg	AKKNc
s:of company	@MI:j
s:of date	0=a6R
s:of deposit	_OaG:
s:of due	3KJCn
s:of employment	JO?Kc
s:of euro	aF=?F
s:of expir	8C[CK
s:of flat	9L_IM
s:of half	@MHL]
s:of holiday	JFB=d
s:of is	aDS<=
s:of ksh	eKHN;
s:of last	<LJMf
s:of letter	?NbN@
s:of library	_G6;X
s:of month	TVC8Q
s:of new	;IBaH
s:of on	I]d4=
s:of parti	@LHIa
s:of passport	IOU]>
s:of pay	5cCX@
s:of payment	HaHLB
s:of pension	:aEJN
s:of per	dNLL=
s:of period	[K9K[
s:of premium	?MfL;
s:of receiv	@MKNc
s:of season	<NGI^
s:of security	@MBJf
s:of to	FDa=O
s:of until	IL1Ip
s:of was	7@ILp
s:of wedd	RJ@GT
s:of will	F>1Zc
s:of you	bOKJ;
s:of your	7M<Il
s:of {x}	[;c7?
s:of £	P<KNT
s:of ⏎	d0d>7
s:off #	>I6<p
s:off :	9K;Fi
s:off card	N9/?c
s:off cheque	U]JO;
s:off electricity	CMFId
s:off from	?N@@h
s:off monday	HO<@i
s:off on	MK]M?
s:off the	aLA@H
s:off you	UH;6_
s:off your	FM<aR
s:off {x}	3J47y
s:off ⏎	=KJPY
s:offer on	KOAMb
s:office #	AKFHd
s:office later	aNBX8
s:office on	RNaA?
s:office the	PI;8a
s:office to	HN=aH
s:office your	UI=a<
s:office {x}	6LF=k
s:office ⏎	BM>Gg
s:ohne bis	aJEF@
s:old #	HO:Lh
s:old :	9H/Au
s:old is	aL:AS
s:on !	M]5[C
s:on #	86HZ^
s:on :	I?J9_
s:on ;	^B2OJ
s:on about	:K?>q
s:on account	H7d8J
s:on after	*GL<r
s:on and	OVO1U
s:on as	FOBKc
s:on back	bJB>D
s:on before	_=NOB
s:on but	cE:3K
s:on by	ZH;UI
s:on card	29[2h
s:on day	lH<9<
s:on equipment	EOGaB
s:on first	dC:Y7
s:on for	ZJ]7B
s:on if	?LGEe
s:on it	7FJZS
s:on just	OQ@CT
s:on last	,ERFh
s:on new	=aMDF
s:on next	VY6<L
s:on not	TH?@V
s:on of	^6??O
s:on on	KaEGA
s:on or	ALELb
s:on phone	DMKEc
s:on roof	@IX_>
s:on saver	?KaEB
s:on so	bJY2<
s:on statement	ZJ?_<
s:on term	NLY:R
s:on that	eNAF>
s:on the	2DObS
s:on two	4GBAk
s:on until	+B=2o
s:on van	TM;aG
s:on way	8^?=[
s:on we	FM;Fg
s:on will	LGECb
s:on window	<LXNV
s:on with	;NJLh
s:on year's	SL5e?
s:on you	PM9aO
s:on your	[KW:D
s:on {x}	3CJWY
s:on £	nDHE9
s:once know	^MD@H
s:one $	aDHMC
s:one .	8LRDe
s:one :	dK>;J
s:one and	EICd?
s:one by	pLGP,
s:one from	cL>BB
s:one get	VM?F]
s:one is	aNIGF
s:one on	E>W>U
s:one start	;LcJC
s:one the	?E8]Z
s:one to	ZMXL=
s:one you	EMdH=
s:one your	<Ma@L
s:one ⏎	OK<@^
s:online ⏎	FNGGa
s:only #	,KS>q
s:only a	=LKHd
s:only the	^NdA/
s:only up	=LiG=
s:only {x}	>K:@k
s:only ⏎	EMGDa
s:op .	ZMEY?
s:open #	MI9Ea
s:open :	;K@aN
s:open at	:MVDW
s:open on	>IT[K
s:open the	4L2Sg
s:open until	CM@<g
s:open {x}	HI:j<
s:open ⏎	^@MLD
s:or #	?F7aL
s:or .	>JCYX
s:or a	aOGIB
s:or after	OQ@CT
s:or barcode	@OMNa
s:or by	IC]Z1
s:or form	CNL>b
s:or in	bOHM9
s:or it	hNDG<
s:or the	VJ;LN
s:or up	WM]<<
s:or without	?MFXS
s:ord reg	HMJJa
s:order #	?HCGk
s:order :	5aBBJ
s:order be	Y;8>W
s:order by	>JFOZ
s:order date	BMGMd
s:order noon	BNKFa
s:order set	UN?FS
s:order the	:JFab
s:order to	FL=Jc
s:order your	CKdI>
s:order {x}	?DB:m
s:original date	AJ>?f
s:other #	^C@AM
s:other are	]N[H8
s:other has	=NICe
s:our #	UC9MR
s:our .	HF96j
s:our :	9JBFi
s:our account	iNNM7
s:our and	BOKFc
s:our at	FK;De
s:our by	ZIaV2
s:our clinic	HOKg;
s:our for	6L>]T
s:our from	:LHBh
s:our in	COaMB
s:our is	ZL<BV
s:our on	CFO9a
s:our says	?OAGh
s:our will	4I@Cn
s:our with	>M<Hj
s:out #	6FFn7
s:out .	T]P>J
s:out date	>GnD3
s:out it	CJB7i
s:out the	JB?k?
s:out your	^^"=J
s:out {x}	aG:LD
s:out ⏎	<H6Oh
s:outside .	@NaCC
s:outside door	EMV<Q
s:outstand #	YI<8N
s:over #	6JP]O
s:over last	;La[:
s:over month	@LOOa
s:over s	;NFBi
s:over the	cMLCA
s:over us	RNB>X
s:over your	Y[GC@
s:over ⏎	?MF>e
s:overdue :	DNG9e
s:owe #	pD:@6
s:owe service	?JWFN
s:owe £	7KHKj
s:owed you	[LF@K
s:owes #	HJ<<_
s:owing #	iHNK8
s:owner john	HNHKa
s:owner pay	dNNJ<
s:p #	hJ@F<
s:p .	G<HVX
s:p a	HOcK?
s:pack #	LM@Na
s:paga el	fG=@:
s:page #	4ECGn
s:page of	R@#?c
s:page ⏎	FL@Hf
s:paid #	Q:16[
s:paid .	SB:=W
s:paid after	jN@N7
s:paid by	YI.3T
s:paid card	->5B{
s:paid for	?OLNb
s:paid midnight	dM?L<
s:paid off	aNbC2
s:paid on	aL/NQ
s:paid or	eNFF@
s:paid thank	EKIEa
s:paid the	]F-YC
s:paid to	CKeD@
s:paid too	:MH?h
s:paid you	WG.US
s:paid your	2A?Cr
s:paid {x}	AHV8Y
s:paid £	cGLFA
s:paid ⏎	^>26L
s:painter on	BOB?g
s:pan #	FM@Jb
s:paper the	]N?Z<
s:par .	HJ@@a
s:par avant	dMHD=
s:par le	XF?6[
s:paragraph the	EOKa@
s:parent :	CL>?g
s:park #	FHP9^
s:park a	FNB@d
s:park at	>L[;M
s:park is	?MU?V
s:park on	@IIE]
s:park ⏎	=JAEf
s:part labour	=M]CM
s:part the	YL9[B
s:parvenir le	]K@>K
s:pass #	TC[@F
s:pass .	@MMEY
s:pass valid	OOaN@
s:pass £	_9@KH
s:pass ⏎	;FS8Z
s:passport #	NOaLD
s:passport :	aIX:@
s:passport on	BKP?W
s:patient #	UJA<S
s:patient :	FNELc
s:patient kavitha	JIIGa
s:patrick's clos	FNIGb
s:pax ⏎	IMIKb
s:pay #	h3,/K
s:pay $	PA>EX
s:pay :	=G1Dq
s:pay amount	eJCA=
s:pay before	OL=:Y
s:pay bill	aOMH?
s:pay by	fEB8B
s:pay claimant	fMLI9
s:pay date	cOON=
s:pay for	[J:ZC
s:pay later	gNKH8
s:pay of	2HGJn
s:pay on	DD?Ba
s:pay or	[G??L
s:pay penalty	gNLF:
s:pay sdge	cMIB?
s:pay the	WG@/S
s:pay this	@N]LH
s:pay to	c@>HD
s:pay until	8MVG]
s:pay you	NJ@FZ
s:pay your	5a@=_
s:pay {x}	&IAbn
s:pay ⏎	^<7CP
s:payable #	^87TR
s:payable advance	dNLG>
s:payable full	fNKL7
s:payable or	VI?@Q
s:payable the	TK??Q
s:payable you	UI<@S
s:payable your	4DBIi
s:payable {x}	0MFHr
s:payer le	SF6<V
s:payment #	]k547
s:payment $	L;CGY
s:payment .	j>7J=
s:payment :	067<x
s:payment account	n>LF7
s:payment be	DU56a
s:payment by	qG?C,
s:payment coverage	LObF>
s:payment date	f4<??
s:payment due	Ma?=H
s:payment for	@IGLc
s:payment on	-fFHN
s:payment the	HA??a
s:payment to	UC?9S
s:payment you	GA97a
s:payment your	RbaK2
s:payment {x}	DA6UY
s:payment ⏎	a777L
s:payout #	2D@Fn
s:penalty {x}	>LD^T
s:penalty £	hNFJ;
s:pencill in	GOH@e
s:pennine bank	BF=Bi
s:pension up	GL?Ld
s:people .	^N?JE
s:per .	bEXR5
s:per ⏎	SE^<F
s:period :	CL6Mk
s:period charge	CKBMf
s:period insurance	DIaFC
s:period lot	>KBLh
s:period on	]KXI9
s:period the	JI8Ii
s:period to	P>a>E
s:period {x}	ETg=?
s:period ⏎	:G^aA
s:periodo :	UI?CQ
s:periodo del	CNLFd
s:periodo facturación	@MEGf
s:periodo {x}	XL=GS
s:permit the	?LdD@
s:permit to	JMrK-
s:permit ⏎	YM:ZB
s:personal .	_L?DH
s:pesa show	ZLH=M
s:pet ⏎	SAS?Q
s:phone is	SOaM=
s:phone on	@EAAh
s:pick from	>J:?j
s:pick until	<L?eE
s:pick up	NK:=[
s:piece #	DJILa
s:plac {x}	EOIGb
s:place the	SLaV8
s:place to	PK>a;
s:plan #	M8e2G
s:plan .	EKaGB
s:plan :	]?:YE
s:plan be	aKDGF
s:plan by	E?9Ta
s:plan next	c=CL@
s:plan on	TEH<V
s:plan you	DM>[R
s:plan your	JKfH9
s:please $	nLKK4
s:please and	:MaJU
s:please before	TLa<8
s:please by	aE55Y
s:please in	RNEd3
s:please it	KD/h(
s:please or	VID5Z
s:please that	bM==H
s:please the	-@>vL
s:please this	cJR;?
s:please us	rE3;B
s:please your	?D^f;
s:please £	WLK>M
s:plot :	IL>]S
s:plot b	EJ;Bg
s:pls by	cNJE?
s:plus .	>J9=g
s:plus le	R?JMN
s:pm to	KNk@5
s:pm {x}	4L<]O
s:pm ⏎	?K@XS
s:po #	PCZ?K
s:point #	BH;Ai
s:policy #	<DND[
s:policy $	GKcJ>
s:policy .	4JWHV
s:policy :	<Ej?>
s:policy date	<JRBY
s:policy on	=HT@Q
s:policy {x}	YI{I#
s:policy ⏎	FLBFg
s:pop and	UJ@<[
s:por ante	aNGa4
s:pos #	ENH>i
s:pos :	KNHLa
s:pos ⏎	HNMGb
s:post back	;OFi;
s:post by	>NHTV
s:post you	@JY8V
s:postmark later	gNFA<
s:power attorney	DMdL@
s:power be	RL>A^
s:premis #	HN?Md
s:premium #	eD[?6
s:premium due	TO?ES
s:premium £	cEHMA
s:premium ⏎	a;3BL
s:prend le	<Ca>H
s:prepaid #	<EDEi
s:present runs	IOdO=
s:present ⏎	ANJLc
s:president title	ELEKc
s:previou $	=JOOc
s:previou {x}	MODJa
s:price #	7HMG]
s:price due	rJD<.
s:price on	9I6Kn
s:price one	CN>Ef
s:price to	LK=F[
s:price until	?M>Lf
s:print :	@KC<r
s:prior :	dNON;
s:promis pay	?OHBc
s:promoción del	DMIIb
s:promptly if	aOMH?
s:prélèvement #	caGK/
s:próxima :	;D[<Q
s:pump ⏎	>K9^Q
s:purevax vaccine	GKEBa
s:put in	HNIAa
s:put on	aE2QJ
s:put right	aNH?F
s:période {x}	EL;Ke
s:qty ⏎	HNLCe
s:quarter {x}	bN;GJ
s:quickborn finanzreport	FKHLa
s:quote until	EL:Hf
s:r #	hZ)3@
s:r .	aMHDA
s:r paid	@NAMg
s:r ⏎	SK<4X
s:ra bonfanti	GJCDa
s:ra ⏎	FKDAf
s:rabi #	GKEBa
s:rabi :	=I4aE
s:rabi given	EII;^
s:ran on	BK:Jg
s:rata il	cKFF?
s:rate #	D?LB_
s:rate are	@K9Ig
s:rate from	BN?Nf
s:rate the	aN]N8
s:rate your	4InE7
s:rate €	jIAM7
s:rate ⏎	6LUB_
s:rather it	BJ=j7
s:raúl sanz	BLAEe
s:re invoice	<NMId
s:reach .	bKCDB
s:reach bank	@HHCe
s:reach by	[D+QP
s:reach in	@OLHd
s:reach on	5IQ=c
s:reach treasurer	HMCCe
s:reach ⏎	TEg89
s:read #	eLIE?
s:read .	aN]F:
s:read :	DM:Jk
s:read {x}	SL=C_
s:read ⏎	BG<Af
s:ready collection	a;@7H
s:rebate #	lHIK4
s:recall ⏎	DL?Ea
s:receipt #	>LHDj
s:receipt :	BMDIl
s:receiv #	KBB5a
s:receiv the	[M@^5
s:receiv you	dJKL?
s:receiv {x}	SM?BX
s:receiv ⏎	8FUDV
s:receive #	?FEId
s:rechnung #	=E7An
s:rechnungsbetrag €	bKHI=
s:rechnungszeitraum {x}	ILBHa
s:recibo #	6KJMi
s:record to	KN?Ka
s:record your	=NKaC
s:record {x}	IO:Le
s:ref #	6ESD]
s:reference #	mA6@:
s:reference ⏎	EK>Hg
s:refill #	=J^CH
s:refund #	=G=8k
s:refund the	YK=@O
s:refund {x}	>KE?h
s:register #	:NG]^
s:register your	OO=Id
s:registration .	PM/Ff
s:registration a	@KXHP
s:registration on	_JOH@
s:registration {x}	cJgK/
s:reiseversicherung am	@EV?R
s:releas {x}	/L@Ds
s:relevé compteur	AG@Cb
s:rely medical	EOGaB
s:remain #	UGb>1
s:remain .	aL:Y<
s:remain until	<LbFG
s:remainder #	NKJa7
s:remedio ⏎	IMBGd
s:remind that	QMaG9
s:reminder {x}	9LLIa
s:ren {x}	HMgL8
s:renew $	oM8C4
s:renew it	:JUES
s:renew the	aLZD=
s:renew your	>F]FH
s:renew ⏎	_[<M=
s:renewal policy	LN?Na
s:renewal ⏎	^JWJ=
s:renshaw {x}	JJGIb
s:rent #	d>6?E
s:rent for	gKA=B
s:rent not	IB>=a
s:rent paid	>MIMc
s:rent the	^H=<K
s:rent you	dMWJ6
s:rent {x}	=GKKh
s:rental #	?^GLJ
s:replac one	EMHKa
s:replacement should	>MB@e
s:reply by	?OFj5
s:reply this	FOFb?
s:report :	ELAAl
s:request you	ZM<@R
s:request ⏎	<F<@k
s:requir pay	aNMNB
s:reserv you	GOBId
s:residence .	KNANa
s:resident the	INBIa
s:resident zone	MMgL8
s:resort ⏎	EL@Ja
s:restart {x}	cM>CA
s:restmüll {x}	HN=Lh
s:result be	@HECh
s:result the	aOIM@
s:retail #	IM?Me
s:return #	gJIA;
s:return by	@LDeB
s:return christma	BMEIc
s:return sign	GONaC
s:return the	UJ?OQ
s:return this	CNL>b
s:return to	@H?=i
s:return you	8JA9m
s:return {x}	INIKa
s:return ⏎	BJX?Q
s:ridgefield #	;LfK<
s:ridzuan ⏎	DKGGc
s:right the	OMV8Q
s:right use	AML?Z
s:rijbewij geldig	IKeG<
s:ring by	=OFcI
s:rm ⏎	OF=?a
s:road be	@G9Bj
s:road on	QMX=K
s:road ⏎	ALZa@
s:roll #	cNNM@
s:roll .	:IQGa
s:room #	9GW:e
s:room .	?J<Ub
s:room the	FNC@c
s:round on	;MEFh
s:round the	>K@Dg
s:row to	^ObM7
s:roy date	HMGJa
s:rs #	eS%Y9
s:rs .	bJCDA
s:rs due	oNKC2
s:rs is	gKGH:
s:rs ⏎	_B20P
s:rue ecol	iMJK8
s:run :	FObI?
s:runs midnight	TOaO=
s:runs on	[>q?+
s:runs to	SF?@_
s:runs {x}	aB5PY
s:régler le	XB9:R
s:röteln :	GNEId
s:s #	W6"^O
s:s date	CLBDj
s:s katz	FNAJc
s:s {x}	@LzJ%
s:s ⏎	ILBIe
s:sa #	AKLJa
s:safety ⏎	DLS@X
s:said .	eJPC9
s:sale :	HM<Jf
s:sale the	BL?Kc
s:sale {x}	<L;@l
s:sat #	8IA4s
s:saturday and	ZNE[@
s:save #	=KGHg
s:save %	<J;?f
s:saving ⏎	?L<Fj
s:saw on	CL<Gg
s:say by	3J9fT
s:say the	WJ9BY
s:scaffold up	BNBKb
s:schedul date	QB?WP
s:school at	BMF<h
s:school ⏎	5CRBg
s:se ante	5IDBk
s:se el	2@P9_
s:se en	QU;CP
s:se le	@CY?Q
s:season on	<NCCh
s:seat a	HJ9XS
s:seat ⏎	>L[AT
s:second #	nIGD5
s:second $	MLL]:
s:second due	=MM;f
s:second of	MF?CY
s:second on	eFCB@
s:second payment	gIMK9
s:second £	hHON8
s:second ⏎	eCY;9
s:secondary ⏎	HMCEd
s:section d	HL>Lc
s:section detail	LObF>
s:see by	aIC>H
s:see important	LObF>
s:see on	XI7<Q
s:sehr frau	4BM<^
s:sehr herr	@DUAT
s:semesterbeitrag #	YF?IL
s:send #	hI;.R
s:send a	=NBh8
s:send back	8MTNX
s:send before	QK=7a
s:send by	cG7HD
s:send photo	?OCd=
s:send to	TE:GZ
s:send your	RKRa6
s:send £	_HJ@J
s:sent the	aMDDH
s:sent your	:H>>j
s:sera .	CJ=[M
s:sera au	=LDLc
s:sera le	8]8:U
s:sera sur	0f;TC
s:serial #	<GYCN
s:seront le	?MKHb
s:server #	ALKNc
s:service #	aMVE@
s:service .	ENAbC
s:service :	3D^.U
s:service be	]K6MX
s:service bill	>K?Ie
s:service date	HN3Kn
s:service next	TLB_?
s:service s	5H]DK
s:service will	;KBLe
s:service {x}	6J[>P
s:service ⏎	-@g/M
s:session {x}	AMK;h
s:set on	N=D@a
s:settl the	gMEA:
s:settle with	cODDD
s:sex ⏎	HK@Gb
s:shall credit	;CFHi
s:shall for	aK;FQ
s:shall in	YOXM@
s:shall on	4BbCH
s:shall the	aDaA;
s:shall your	d<;FC
s:share #	fHFH=
s:share the	IG>=]
s:sheet of	9JHHj
s:sheet the	RM=UR
s:should by	UF55Y
s:should come	7NIGj
s:should finish	DNCFa
s:should here	^L>JB
s:should in	UKC3Z
s:should it	1KC@o
s:should the	5NF^T
s:should to	>O?fR
s:should with	LK9RX
s:should you	8M=<k
s:show #	7L:_[
s:show the	_LI@H
s:show your	;KEGj
s:shut #	_M@<H
s:shut {x}	GNDDf
s:si ante	IKJa>
s:si hasta	aJHIA
s:si payez	e@HB>
s:sich bis	=LFaB
s:sie #	<H=:k
s:sie .	DL<?f
s:sie am	VD@UJ
s:sie betrag	cHHBD
s:sie bis	:JWKZ
s:sie bitte	aL?U;
s:sie nicht	=MZBU
s:sie rechnungsbetrag	aMMI>
s:sie zum	CJ8gA
s:sie €	_F>BI
s:sig teresa	GJCDa
s:sign and	;L>XY
s:sign before	9NAVY
s:sign by	4J7Ao
s:sign send	GOLa>
s:sign the	:JDAe
s:sign {x}	VM>CV
s:signature du	EFeB:
s:since .	FJiY0
s:since and	=MV]G
s:since ⏎	9GO;a
s:small check	AKKNa
s:smith clos	HNHKa
s:so .	WJQ=L
s:so as	cOJC@
s:so can	9KIBg
s:so come	;MaCW
s:so do	dM];2
s:so i	]NCa7
s:so is	JK?<c
s:so it	iNFT4
s:so need	[Ia:3
s:so to	_ND:P
s:so we	^L=S@
s:so will	;KeGB
s:so you	aKSJA
s:so your	]NH@I
s:soit plus	eOCA>
s:sold not	GMC@i
s:sold your	<MVGW
s:solde au	=JDHe
s:sorry the	CMHMb
s:sort by	jMG?9
s:souscrit {x}	AM;Df
s:specimen :	?EECd
s:spend #	9JAFk
s:spend before	>H]<O
s:spätesten {x}	7GDZ[
s:sr %	BL:Ik
s:st #	KNCNa
s:st $	FfLM4
s:st day	aMEBC
s:st due	gMNL9
s:st hospital	CKC=k
s:st notic	HKKCb
s:st scout	JLFFb
s:st {x}	6ZONV
s:staat .	9GFHh
s:stall the	=LDHa
s:stamp your	?FX?M
s:start #	FNR=Q
s:start .	YI;Fa
s:start on	RB6^K
s:start the	YJG]@
s:start your	@K7Jk
s:start {x}	8ITIS
s:start ⏎	7D_<J
s:state of	LMJFa
s:state statu	KL?Nb
s:statement :	IK4Em
s:statement account	6K=Hq
s:statement be	>JEJe
s:statement for	?L@Ii
s:statement from	MO>Nd
s:statement the	@NGaJ
s:statement this	IOEMa
s:statement to	GK>Db
s:statement your	CM8Ji
s:statement {x}	II3Gm
s:statu #	BJ;Lg
s:statu active	EK_J@
s:statu approv	<GCDf
s:statu ⏎	CF8;h
s:stay h	EOGNa
s:stay until	9L3@o
s:stay {x}	bH?ED
s:still .	bNBDC
s:still after	aK>EI
s:still claim	@MMTO
s:still come	bOMM?
s:still on	dJDE>
s:still the	ZNC_8
s:stop at	?NWGR
s:stop on	CKeE<
s:stop the	=JaHI
s:straight the	9MHEh
s:street #	HOAKg
s:street on	>K>aK
s:street {x}	HO@>i
s:street ⏎	^MPF@
s:student :	GK<Jd
s:student is	HJT6V
s:student ⏎	JM^M@
s:su de	CCh<?
s:su el	RS5@P
s:subs £	dNJK<
s:subscription on	AJdI=
s:such .	?H;Bj
s:sum #	NB@DZ
s:sum be	dOLD=
s:summon appear	BNFGd
s:sunday thursday	COFBb
s:supplement #	BNLNa
s:supplemental ⏎	KMaKB
s:supply be	IM<Cb
s:sur compte	HX:RK
s:surgery flu	HOIBa
s:svp of	HNGMa
s:switch on	>HSKU
s:t #	?IVGV
s:t d	_M^K8
s:t ⏎	;J[HQ
s:table #	DMEd>
s:take #	Fm<K3
s:take from	Z6GMP
s:take on	V;.;d
s:take to	cK;P=
s:take up	<MDSa
s:take £	_>LLF
s:taken of	^aCC<
s:taken on	CJANd
s:taken your	TY;PJ
s:tan ling	BC@Aa
s:tan ⏎	<LDGg
s:tard {x}	DNG>c
s:tax #	c>6?J
s:tax %	9LEMj
s:tax :	=GZ>T
s:tax ended	=MEKd
s:tax ending	AK5Mk
s:tax file	CNL>b
s:tax for	=K5;p
s:tax of	CNKIa
s:tax on	YNaM=
s:tax rd	aMCJB
s:tax the	VKP<L
s:tax to	3J_DG
s:tax your	5NFDg
s:tax ⏎	<BN8d
s:tb #	@KIMa
s:te vóór	]EA<J
s:tel #	BLBKj
s:tell by	*G]g'
s:tell what	GOAb@
s:ten days	6M>Oi
s:tenancy #	^L^G8
s:tenancy date	@K^JG
s:tenancy on	HM:Ji
s:tenancy the	:JeE>
s:tenancy ⏎	@L<Hi
s:teresa nata	GJCDa
s:term #	r>SL,
s:term :	:KJB^
s:term for	UK^D>
s:term on	@MYFV
s:term to	ULa?F
s:term {x}	2ET1h
s:term ⏎	XGW7K
s:termination employee	HL>Lc
s:terug ⏎	?JDCc
s:test on	EJ<?h
s:th .	[MH_:
s:than #	OaIH?
s:than .	UL=IT
s:than on	HM=a=
s:than paid	fGLH?
s:thank !	<GE<m
s:thank .	PK9QS
s:thank for	BD8>l
s:thank your	=LF^Q
s:thank £	fFMO<
s:thank ⏎	EI98b
s:that #	fFA;F
s:that .	UL^R@
s:that agreement	MOaOA
s:that arriv	aNJW?
s:that be	;N:Gi
s:that by	VG-a<
s:that can	7MO/e
s:that due	MM=;]
s:that go	@NH]H
s:that have	SMSa<
s:that hold	RKS4T
s:that is	YM_I:
s:that on	>ND_S
s:that passport	JNmD2
s:that the	7J[]@
s:that third	eNDI<
s:that to	=LS9^
s:that until	YOaC<
s:that us	dM<>E
s:that work	KNAaH
s:that you	:NhGI
s:that your	:JGHh
s:that {x}	cNG=B
s:the !	DK=]M
s:the #	K1X6Z
s:the $	h;8;?
s:the .	T2?D[
s:the :	S=RLJ
s:the ;	YMW;I
s:the ?	YJ?AV
s:the a	bNI^2
s:the about	4K<_[
s:the account	rF4X-
s:the after	aaXL.
s:the aid	@M_IG
s:the and	I@O]L
s:the are	FH4,h
s:the asking	4MFCk
s:the at	mE@'F
s:the back	GGa8S
s:the balance	aR@GH
s:the bank	aE==G
s:the before	mB,O;
s:the begin	^M^K;
s:the being	RH[>H
s:the below	QL7PZ
s:the board	^ME[<
s:the book	jI6;>
s:the box	[>S>I
s:the by	V=Ec>
s:the call	_LIZ>
s:the card	<Bp9;
s:the centre	9I77q
s:the certificate	BJdDD
s:the claim	bMIN>
s:the clas	IN@Aa
s:the clear	XNE?T
s:the clos	iFLW2
s:the come	XIZ8B
s:the committee	DNKHa
s:the company	]M:DT
s:the contract	LJB3e
s:the cost	iMG=:
s:the course	8I:aV
s:the court	[I<7N
s:the cut	BL8Ii
s:the date	=K8Im
s:the dated	LI5C^
s:the day	VCbN;
s:the days	eJ.7N
s:the debit	6aFCU
s:the deposit	KID@a
s:the desk	VL<Y@
s:the driver's	TM=;Y
s:the due	5H9)t
s:the ended	@KDKc
s:the ending	UVZ?@
s:the ends	]MZE@
s:the fee	cA46G
s:the figure	Y^IF=
s:the finish	DMbJ@
s:the fixed	<LZFP
s:the flat	@MFLc
s:the follow	aNJFB
s:the for	P9<XY
s:the form	5MDo6
s:the from	5FRU]
s:the front	BNKEc
s:the fund	_JB=L
s:the gate	:IEEf
s:the gave	MIJ>X
s:the gets	^G8:O
s:the give	aH<:P
s:the go	IGE5d
s:the goes	TMM>Q
s:the group	GMC@e
s:the half	lNMC5
s:the has	H@@"q
s:the holiday	NE@CZ
s:the home	KN=Db
s:the house	YH9IS
s:the i	7MCGk
s:the if	3MGOb
s:the in	<CVNU
s:the insurance	HKsJ,
s:the interest	8HhI>
s:the is	N7C?b
s:the isn't	hNFC7
s:the know	=L8bQ
s:the last	>JFGa
s:the law	?L0Jp
s:the lease	7aR>I
s:the lesson	TGZ:H
s:the letter	eKJH=
s:the library	CN]Z@
s:the licence	;JV8W
s:the line	CLFBa
s:the list	2IGWW
s:the loan	eH_N3
s:the man	]HA@I
s:the market	8LSHY
s:the match	9IK=k
s:the matur	<Nda:
s:the may	GJS;X
s:the meet	_JF=F
s:the money	^G=DI
s:the month	6J]EP
s:the must	7A2:p
s:the night	BOAId
s:the not	TL;2W
s:the number	CMa>I
s:the of	YLT5L
s:the off	BMHIa
s:the office	hDBd-
s:the officer	DMQf4
s:the open	9I;6p
s:the or	gMU7>
s:the orchard	;KHBg
s:the out	ZK4RJ
s:the pack	ZNP;O
s:the park	GL<>e
s:the part	>H5=i
s:the payment	FXX6P
s:the period	UA:@a
s:the person	;IH?e
s:the plan	=Ji>:
s:the plann	ACKIg
s:the please	TMK@W
s:the pot	VMI?S
s:the premis	KNANa
s:the price	P]c85
s:the r	[KA=M
s:the rate	OFaHD
s:the rent	aF1FJ
s:the report	,MZ]P
s:the roof	PL:@d
s:the rota	@OKd=
s:the run	9GDaN
s:the runs	,CU;Z
s:the said	eJDE<
s:the says	ZKZ<A
s:the season	WO:C[
s:the service	]MUZ6
s:the shall	EB/Df
s:the shop	cM@EC
s:the should	2JJSa
s:the show	]L@DJ
s:the shown	=ALMc
s:the shut	RGU<L
s:the side	;M=@j
s:the since	ENDIa
s:the sits	=JE8i
s:the slip	[GDc6
s:the st	aLEIA
s:the stand	bLEM@
s:the start	VLD.Z
s:the station	@K9>j
s:the stop	4Fh;C
s:the sum	YE8<T
s:the tax	gJ5G@
s:the team	VI?YH
s:the term	<DM3a
s:the th	[C:9P
s:the that	?C0Qj
s:the the	b726M
s:the three	aN>FS
s:the ticket	?Lh<;
s:the till	jME=8
s:the to	^A,LP
s:the two	_KaI4
s:the under	FNbI@
s:the until	6@UZM
s:the want	JKB6b
s:the was	#GSR[
s:the water	:H>Bj
s:the we	gGG??
s:the week	7KdHC
s:the which	cNH@@
s:the will	;(1>{
s:the with	T@,fD
s:the within	AMHaE
s:the would	NKH;Y
s:the year	YCZ;B
s:the you	J@V0W
s:the £	Wd;7A
s:the €	aLHFC
s:the ⏎	W7BLT
s:their #	OMM>W
s:their to	TK;Ra
s:them the	ZNGX?
s:there be	=IA?k
s:there noth	:MKIg
s:therefore on	_KaG5
s:they on	FLaEA
s:they'll on	:J4l7
s:thing your	ROdL:
s:third the	aNJ?B
s:this #	@JOF^
s:this $	Q:CGZ
s:this .	e@%YE
s:this :	IBS:Z
s:this ?	<JYSE
s:this agreement	ILEJf
s:this are	CNAIc
s:this back	dNI9K
s:this be	N]T>E
s:this by	MC1VT
s:this cover	:L2Jt
s:this direct	@dMG=
s:this is	FAU1]
s:this not	EI=S]
s:this price	KNaO@
s:this shall	3Fa@K
s:this since	DKCGb
s:this so	GJS@X
s:this taken	dMFDA
s:this the	VFZ;E
s:this to	BIJFa
s:this until	REL9T
s:this what	7aKLH
s:this you	VK=YH
s:this your	IY<EU
s:this ⏎	bF;CY
s:three .	TEL4U
s:three and	KJ^>H
s:three for	:NBFj
s:through .	GMY?O
s:through door	aM@LN
s:through {x}	eKAF>
s:tick box	FODaE
s:ticket #	;LWCZ
s:ticket .	:L?Il
s:ticket :	aJ;>M
s:ticket be	?K@_H
s:ticket the	NHT;T
s:ticket to	=JNc<
s:tiene hasta	<J^BJ
s:time compliance	ZH;>U
s:time lifetime	=I^?L
s:time pay	jMCN7
s:time sunday	?NLKe
s:time the	VJUW?
s:time to	aLHK9
s:time we	aOKGB
s:time ⏎	DJE<h
s:title :	GMGLa
s:title date	GMGLa
s:title svp	HNGMa
s:to !	RC[>I
s:to $	:WK@c
s:to %	@L5Gm
s:to .	W<.^O
s:to :	R6A"a
s:to a	?><nD
s:to account	&[4@m
s:to again	8MAbJ
s:to all	;L>Ag
s:to am	?K=@m
s:to any	9NY@]
s:to anyth	GM>A_
s:to as	=NDbE
s:to away	9NMJa
s:to back	aM?PA
s:to bank	B69Vc
s:to before	LG4NZ
s:to bill	a<JDC
s:to by	K@@RW
s:to card	EIA3f
s:to clear	iNGC8
s:to close	;IW>Q
s:to court	GN;k2
s:to debit	>^Ia;
s:to door	DLIBc
s:to effect	CLeAA
s:to end	-F^9L
s:to ends	CL=aJ
s:to form	TMC=Q
s:to from	OE/SZ
s:to given	bL@a1
s:to hand	KI@aI
s:to here	dOIE=
s:to in	bE;EL
s:to is	>M]DI
s:to issu	FO9Lj
s:to it	k?"1Q
s:to last	DLAKa
s:to lodg	XK;U@
s:to mrs	bKGMB
s:to natural	EOfE;
s:to of	FMaHD
s:to off	;L];X
s:to office	=OGe=
s:to on	I?B@c
s:to our	.H^YI
s:to out	3Fc8P
s:to paid	dB@4E
s:to pm	>Nc^8
s:to public	@NFGa
s:to renew	BMhG8
s:to rent	kICC6
s:to return	9ME_Y
s:to road	]N;>T
s:to saving	<[FLQ
s:to settl	wJ;4,
s:to shop	cLX=9
s:to should	OMa[0
s:to sign	gJ???
s:to so	6MaPF
s:to start	9MDAk
s:to submitt	9K9j:
s:to summon	FOFb?
s:to that	JJS8V
s:to the	@9IEe
s:to their	eKE>B
s:to them	:LSc>
s:to there	_NYL?
s:to this	iG=4C
s:to to	kLaY-
s:to treasurer	cNJD<
s:to under	JMbLD
s:to until	"C^j5
s:to up	(;ZaI
s:to visa	SW@IJ
s:to with	]IQI=
s:to within	NMD:[
s:to you	"FBT~
s:to your	e0G1O
s:to {x}	2K9Gq
s:to £	U36/Z
s:to ⏎	:WD^L
s:told pay	QMK>S
s:toll #	:NMOg
s:toll :	Da5]E
s:top of	8cBMF
s:top on	C=?Kf
s:top up	kG=F:
s:tot met	M>SWE
s:total #	Pb>/K
s:total .	bKGBA
s:total :	B6F?e
s:total due	dUC==
s:total kg	DJILa
s:total €	c@CJA
s:total ⏎	cJIFA
s:totale €	ZA4DL
s:toward due	6MF<j
s:town by	bMHGD
s:tran #	;D8?k
s:transaction {x}	6L>=k
s:transaction ⏎	GOGOa
s:travel ⏎	?GQ[G
s:trial on	Z?MCM
s:triddel fake	bNKB@
s:troi ⏎	9H@Ci
s:trust ⏎	aKVD?
s:try card	j?>G7
s:turn a	aMPI<
s:turn by	;NB<g
s:turn on	HM@L^
s:turn so	[MbJ5
s:twelve month	@L^MF
s:two #	II9Jc
s:two .	>Fn=<
s:two :	gKNN9
s:two and	3JNUa
s:two be	aKB<Q
s:two before	Nb:A7
s:two by	YMKV?
s:two for	4I=aS
s:two from	FNBGe
s:two of	UI=KV
s:two year	NM@M_
s:type .	?IA6n
s:u .	HOMHa
s:u de	[IO8H
s:u het	SM:>a
s:u niet	?I@WU
s:u op	]?39Q
s:ueber vom	FMGJb
s:uhr .	6G@?l
s:uhr ⏎	?NH]I
s:uiterste :	_J@]9
s:um bis	fJC9E
s:um uhr	=HDEf
s:un .	<GU5Y
s:un de	:LaED
s:und :	CLIJa
s:und ⏎	=J<Ch
s:under #	=III_
s:under s	UF:DX
s:unit ⏎	4a4EO
s:unles #	kM=F:
s:unles is	iN<H9
s:unles tell	8L[QB
s:uns .	DL;Cg
s:until .	.aJG^
s:until :	=NiF9
s:until pm	9N<Ak
s:up #	'^L<V
s:up $	G9@Og
s:up .	JKD;]
s:up book	ENDEc
s:up date	^M_A6
s:up level	cMIB?
s:up midnight	aOaL8
s:up our	ZN@GP
s:up the	dDU2C
s:up you	ZH?EJ
s:up your	YLaH:
s:up {x}	8@+2y
s:up £	2BFaZ
s:up ⏎	aIY;E
s:us #	j>4^6
s:us any	HOCa@
s:us be	XMS@J
s:us by	OM[K;
s:us in	HNh:A
s:us later	PN@YH
s:us look	?NHbB
s:us on	?HC>d
s:us or	MO_D?
s:us that	<K9El
s:us the	fIO2A
s:us this	iND?<
s:us to	@OFe=
s:us you	GN6eI
s:us your	UL<PX
s:us {x}	<HW4a
s:us £	dGJJ>
s:us ⏎	UH;<X
s:usd #	BLJMa
s:use #	@NBaB
s:use before	>J[=O
s:use by	7Hk6B
s:use the	BNgY2
s:used #	FK=Hd
s:used accident	GD=Ea
s:used the	:FMI[
s:used to	=MO>^
s:usual new	DIGAb
s:uw is	=Ca<O
s:uw op	=E49l
s:uw van	:I::m
s:uw verloopt	CFhB6
s:v #	>K3>p
s:v ⏎	JL=Mb
s:vaccination ⏎	CE=ZR
s:vaccine year	GKEBa
s:valid #	:KVJU
s:valid :	8Da8I
s:valid to	>K[9P
s:valid until	JM;Ke
s:valid {x}	RGa9J
s:validity your	FNaF@
s:value #	BNaJA
s:van #	<6F+m
s:van tot	FLZ>K
s:van ⏎	[K=aF
s:vat #	ZU9FY
s:vehicle #	5FX=Z
s:vehicle for	?L[JJ
s:veos ridzuan	DKGGc
s:vic issue	ENFNb
s:view ⏎	JNJDb
s:vigor el	=L[EL
s:virement le	@HHKb
s:visa #	>J@Ig
s:visa a	FKEHb
s:visa you	MOeM<
s:vom bis	?HSAW
s:vom ist	LO=Md
s:von eur	N<?Ca
s:von euro	S_A@D
s:von €	O467a
s:vote the	<MFZT
s:vote your	EKBAa
s:votre :	aL@a6
s:votre a	:C:;i
s:votre avant	aIEa9
s:votre de	GTZ6I
s:votre du	?G@Fg
s:votre est	BE;Ad
s:votre le	JX83R
s:votre santé	FM7Ki
s:votre sera	GJ?Ca
s:voucher #	?JCIe
s:voucher ⏎	aLYF:
s:vous #	6JFGk
s:vous avant	_M;@V
s:vous de	iIO51
s:vous jusqu'au	XC;^1
s:vous le	9Mb;K
s:válida el	=HIC^
s:wage #	;HSNc
s:wage be	@KJLa
s:want #	fJ@?A
s:want by	aOMX9
s:ward {x}	GLDLa
s:was #	3IP@f
s:was and	KNaKB
s:was before	JN;Je
s:was by	<F6Jl
s:was for	2KeGN
s:was from	@MSKT
s:was in	9L<Hm
s:was on	PC?<e
s:was out	EM<Kd
s:was to	P?0<c
s:was under	GNDNa
s:was with	ENALg
s:was {x}	QM@@a
s:was ⏎	<JC@g
s:washington next	;LfK<
s:water :	QI@K_
s:water be	DI9Lj
s:water ⏎	bG@DE
s:we !	JO?Bj
s:we #	]AU:E
s:we .	[La[3
s:we a	>NH^H
s:we after	bIS@G
s:we ask	aI^81
s:we asked	9OJKf
s:we at	ULC?T
s:we book	9KB<i
s:we by	PM>CU
s:we debit	iZEK1
s:we for	fDG.C
s:we have	GJaGE
s:we hold	aK6YB
s:we in	OH5TX
s:we it	[E0IT
s:we keep	cLaF4
s:we look	dMKF?
s:we need	FO_Y:
s:we off	RJE:Y
s:we on	SG3KY
s:we only	<Of^7
s:we pay	6HHKk
s:we put	-IBBq
s:we receive	eOJFA
s:we send	5JIHm
s:we take	d?C@D
s:we that	HKT?W
s:we the	a@9DI
s:we them	:OaAQ
s:we to	I>-If
s:we you	,@V6m
s:we your	V9&Hd
s:we £	HB??a
s:we ⏎	T=c29
s:we'd grateful	aMKFA
s:we'd to	>M[.a
s:we'd you	gMDA=
s:we'll again	OBI8a
s:we'll it	G.SWP
s:we'll on	V=Oe:
s:we'll the	RX60S
s:we'll them	8H;=k
s:we'll this	0fEAM
s:we'll to	]C=3b
s:we'll you	.I7Hw
s:we'll your	Xd11D
s:we'll £	0jFLW
s:we're .	<NFDe
s:we're from	AMJKb
s:we're on	SLD;W
s:we're our	?MFMf
s:we're to	_KD[9
s:we've on	ANKGc
s:we've the	KK=NV
s:we've you	6MYKT
s:we've your	;B)Hp
s:wedd is	dNF?C
s:wednesday ⏎	:Na;Q
s:week .	ZECa<
s:week forecast	GMDJa
s:week is	HL?:b
s:week on	e_^['
s:week the	EIcCM
s:week to	UL=G^
s:week which	[M>a;
s:week you	SF68[
s:week {x}	<J[2Z
s:week ⏎	WHC?Q
s:weekend {x}	BNEBb
s:went on	AD=Hh
s:were for	XN;FX
s:were on	JG@E_
s:what owe	jL@?9
s:what paid	3LJ;o
s:wheeler xx	7LEJi
s:when fetch	aKKIA
s:when file	UMD=P
s:when spend	EMCMa
s:which #	6EkG8
s:which be	^]69I
s:which due	<MQ@b
s:which it	aNIIC
s:which on	bH4ZE
s:which to	fL3?I
s:which you	WNa?B
s:who by	9KGCg
s:who on	FNFGa
s:who up	AMBAc
s:whole paid	YN;NV
s:wij het	XF??S
s:wij u	iI@X0
s:will #	@GBHg
s:will a	<JBHj
s:will added	YB?DR
s:will asked	a@=a;
s:will at	9EY8Y
s:will automatically	HbEMB
s:will back	;JF@k
s:will be	M5F:a
s:will between	GLEHc
s:will bill	n=EN3
s:will by	3YACd
s:will cancell	<LhJ<
s:will charg	"tG;:
s:will claim	?ZCDP
s:will clos	7GWFT
s:will collect	:]GAO
s:will credit	==@Kj
s:will debit	kE0AE
s:will deduct	1_ENV
s:will draft	@MLNb
s:will drawn	e?BK@
s:will for	P>^:G
s:will from	aa;E<
s:will hand	6IBIm
s:will held	;HF^L
s:will in	<=R9c
s:will includ	6@BLp
s:will into	ECKNc
s:will it	N=/,i
s:will longer	9HdAC
s:will made	4IHHn
s:will mail	;I<aP
s:will off	b:F?K
s:will open	YHa>>
s:will out	FWI:Y
s:will outside	GOJJa
s:will paid	:<8Go
s:will post	>L=Cl
s:will present	Z>ALR
s:will produc	ALGMa
s:will publish	HGCMa
s:will put	d;;@D
s:will ready	=D<aM
s:will releas	>IACi
s:will return	>LHDf
s:will sent	OE>Da
s:will shut	8I5Dr
s:will taken	__5A>
s:will the	IVS3U
s:will to	C>j[6
s:will with	?H^FM
s:will you	:A]0a
s:will your	N]O6H
s:will £	VW@GH
s:wind on	:FXBO
s:winifr ⏎	GLJLa
s:winter at	EM<Ke
s:winter is	_MVH?
s:winter payment	2LFDn
s:wir #	aECBC
s:wir beitrag	@[IJM
s:wir ihre	_J1@[
s:wir sie	aLIGE
s:wir um	PE<_;
s:wird am	=HDS]
s:wird bis	9GDFh
s:wit uw	B@K?a
s:with #	O;^UD
s:with .	[HGa:
s:with :	eL7AI
s:with before	ZL5WJ
s:with by	b?Q9E
s:with card	PFO8X
s:with due	9NKHh
s:with employer	LOCNa
s:with for	LK=9a
s:with from	2DTAY
s:with is	:KTHW
s:with january	EGEIa
s:with on	aEa38
s:with one	9_]L=
s:with salary	9CHJf
s:with this	7^=IO
s:with until	=L?1h
s:with wage	-C=8s
s:with will	?Ica7
s:with ⏎	BJ7dE
s:withdrawal #	<LJ?g
s:withdrawn you	8NIHi
s:within days	Z@&ZI
s:within hour	>MHZZ
s:within week	CL@3f
s:within work	6KD?k
s:without .	MM@Ca
s:without until	SL;aS
s:without up	TN>a;
s:won't on	FN>Jd
s:won't you	AM]@N
s:work #	QL>>X
s:work .	_G6TI
s:work :	=Jg<@
s:work issu	LM?Bc
s:work of	?LcME
s:work the	<MGCa
s:work your	EK:Hi
s:work {x}	;G;[^
s:world day	<H=WV
s:worth #	8JaLD
s:would be	]NC@L
s:would been	9NLGg
s:would grateful	cOME?
s:would let	GODa?
s:would to	aMKAD
s:writ {x}	BM<>h
s:write the	COEd<
s:write us	=O_V:
s:wrong us	ANGc@
s:wurde .	;ND=h
s:x #	aY8C=
s:x canterbury	:KNOf
s:x issu	MNeK;
s:x of	GLDEa
s:y #	@JKGe
s:yard ⏎	IMHKa
s:year #	YM:EZ
s:year .	>HjW/
s:year clos	?NaLD
s:year date	ELGOa
s:year for	SJSa9
s:year it	=MdG?
s:year on	PHaC@
s:year rate	GOANb
s:year the	2aYDE
s:year those	PNaJ@
s:year up	<LkI7
s:year we	7K_GO
s:year you	ANgD?
s:year your	@LmH3
s:year {x}	dI0EL
s:year £	kG>F:
s:year ⏎	G>LXR
s:year's £	IMaND
s:yearly of	WJ@LS
s:york #	hGLG:
s:you !	XH;>P
s:you #	"9X&~
s:you $	B@94j
s:you .	UBd+D
s:you :	^GPR<
s:you ;	2KS;e
s:you a	"CNKi
s:you after	AIH=^
s:you and	NL@EZ
s:you another	EMCDe
s:you as	<NeL@
s:you ask	;NFcM
s:you at	0JN=m
s:you be	)CgRD
s:you been	XLN?M
s:you before	;F+Rg
s:you book	=OaFN
s:you by	SE+QS
s:you canada	WJ^@@
s:you cancel	<JSa9
s:you change	AOBh6
s:you come	5KD_W
s:you cover	@]aH@
s:you do	:K4hN
s:you drive	=OOBX
s:you for	L@SJP
s:you full	>La8S
s:you get	JJ35l
s:you had	HM@=f
s:you have	;CV"i
s:you her	aJAZ?
s:you home	<N6aQ
s:you in	aIk6.
s:you is	5LtY)
s:you it	uBWE"
s:you it's	LNX[=
s:you later	6MV=b
s:you leave	DNP>]
s:you look	9NGLe
s:you make	YM6a<
s:you me	aGI8J
s:you no	9La=[
s:you not	*BTOc
s:you noth	0LQDm
s:you on	V:?RN
s:you one	bL?CC
s:you our	aM>AF
s:you out	>Kf?B
s:you owe	dMFG=
s:you paid	NF8>_
s:you pay	jC10C
s:you requir	UKa>>
s:you return	eOLB=
s:you see	0BDGq
s:you send	8J_/b
s:you settl	;MJGf
s:you sign	@O_U<
s:you spend	>MUg4
s:you stay	FLcB@
s:you still	GM46g
s:you stop	eLV95
s:you tell	>N_M<
s:you that	YO[L?
s:you the	l<OO5
s:you time	aOJID
s:you to	VAgR.
s:you tuesday	EOIHb
s:you two	6I[<a
s:you under	CN@Ib
s:you until	[aF.B
s:you up	WF7H]
s:you use	?KU@W
s:you will	:]cA9
s:you with	/EaEU
s:you you	2KEfR
s:you you'd	fJEI:
s:you your	[AH=R
s:you {x}	?F[:Z
s:you £	?F@;h
s:you €	>NIMg
s:you ⏎	YC1NN
s:you'll #	5LB@l
s:you'll be	BMY@M
s:you'll it	7MRDf
s:you'll no	EKFFa
s:you'll paid	6FGKl
s:you'll the	1KVCj
s:you'll to	jNUC3
s:you'll your	;L6<j
s:you're .	PE4IY
s:you're by	JMG]>
s:you're on	?MA9f
s:you're the	XK=_@
s:you're to	%HQaS
s:you've #	EK;Bc
s:you've it	aNH^:
s:your !	;J;hC
s:your #	S1Y)Q
s:your $	M[>:N
s:your %	EOiO7
s:your .	B2aGO
s:your :	b-FQE
s:your ;	NC?TR
s:your ?	@IAbK
s:your account	McHEF
s:your again	d@@AD
s:your amount	CGIKa
s:your and	OZ<ZL
s:your are	7Ko89
s:your as	KFO9W
s:your at	[BV^8
s:your back	aD3<H
s:your badge	LMaMD
s:your balance	<L^NH
s:your before	<CbV?
s:your begin	JM@Kb
s:your bill	[B2;_
s:your by	73"Oy
s:your can	;J==h
s:your car	5FZ=Z
s:your certificate	?IE^T
s:your claim	?KNMb
s:your come	9H]EK
s:your company	;MC?i
s:your count	JIK:Z
s:your cover	N@UFN
s:your credit	CEeB=
s:your date	PI=9Z
s:your dated	,GELt
s:your day	1BOP[
s:your deposit	6LVCV
s:your detail	3H4gV
s:your direct	5j@D?
s:your due	9K^<S
s:your ends	a;m40
s:your expir	=HXEO
s:your eye	@LBbC
s:your finish	AIiJ8
s:your for	</TNX
s:your free	JLlG4
s:your from	S@+^W
s:your get	[I[E>
s:your goes	@IRGV
s:your has	I:KBZ
s:your in	;;X]N
s:your indemnity	CMbL@
s:your insurance	>IfE?
s:your is	A7^JS
s:your laps	bKNEC
s:your lease	=EaKE
s:your licence	:HaBH
s:your mandate	=ATK^
s:your may	5K89n
s:your medical	@Kga2
s:your membership	?HhE<
s:your meter	?K?XY
s:your month	LARa?
s:your must	aG'YR
s:your no	8H_RO
s:your of	5-b4c
s:your on	cTEHC
s:your one	BJ?If
s:your or	KNG;a
s:your order	R?2VY
s:your park	BLm@6
s:your pass	/AVSR
s:your passport	BGS>X
s:your pay	LE7H_
s:your payment	GY41^
s:your pension	9@4Do
s:your phone	CI?Oc
s:your plan	a^9QI
s:your policy	=K=]c
s:your premium	?LXNL
s:your promptly	aOMH?
s:your protection	HKbC?
s:your rate	9HWKQ
s:your reach	=CTCa
s:your read	FOAe;
s:your registration	MJgH6
s:your renew	aH_>;
s:your return	0G<eS
s:your runs	8BQAV
s:your says	=CZ>L
s:your seat	QM>Da
s:your service	3G1Jy
s:your signature	;KDY[
s:your start	>K+It
s:your statement	XD9@X
s:your stop	<LmH:
s:your storage	EFW@Q
s:your subscription	RHW9P
s:your switch	HJTa=
s:your term	ELdL=
s:your test	EK@9k
s:your the	_C?:O
s:your ticket	PJZ8Q
s:your to	:>l4K
s:your travel	HNcH?
s:your trial	FIjL8
s:your until	WGg16
s:your up	VKH;X
s:your valid	FM?Ob
s:your visa	YBj;2
s:your wage	KC;Ab
s:your was	=ED=l
s:your we'll	8CJCk
s:your week	aa_F2
s:your which	GOBNd
s:your will	XPZ'E
s:your with	(]]X?
s:your within	3G?>o
s:your work	ILgG8
s:your year	^D^@<
s:your yearly	BOFJd
s:your you	PKQ<S
s:your £	A>BDh
s:your ⏎	J3BWU
s:zahlen spätesten	ZKFY=
s:zahlung am	;J@Ch
s:ziehen zum	U>KIS
s:zone for	ZHZF=
s:zone runs	KM]M@
s:zone ⏎	LLdJ=
s:zu #	ZFA@M
s:zu %	9I;Ei
s:zusätzliche #	ALKNc
s:{x} #	a_I:<
s:{x} $	Ta/>D
s:{x} .	:;CNd
s:{x} :	4AUOX
s:{x} aais	FK@Ae
s:{x} account	GHCAa
s:{x} after	5FYJf
s:{x} all	;MFAg
s:{x} am	0C2Sf
s:{x} amount	fIJF?
s:{x} and	]E/<[
s:{x} annual	FLH@b
s:{x} application	FNLa@
s:{x} are	QND=a
s:{x} asked	;NNJe
s:{x} b	EKgJ9
s:{x} balance	bF=;H
s:{x} be	b@15M
s:{x} been	>N_a9
s:{x} bill	?L:Hj
s:{x} bis	;L6dI
s:{x} book	ANA?g
s:{x} by	2J?;p
s:{x} c	=LhE:
s:{x} can	hM<C>
s:{x} check	>K;Im
s:{x} clos	GMC@a
s:{x} collect	V>8YN
s:{x} concert	?LHIe
s:{x} credit	BNNOa
s:{x} das	?[aF8
s:{x} date	YBI/Q
s:{x} day	2G88x
s:{x} de	?Lf<<
s:{x} departure	IJAEb
s:{x} deposit	YJ>IO
s:{x} die	EL>Cc
s:{x} direct	B>HFk
s:{x} discharg	CKDCd
s:{x} due	bF:RA
s:{x} en	=K:=o
s:{x} end	@JsI-
s:{x} ending	RKmM1
s:{x} ends	=JhZ6
s:{x} even	HLI2m
s:{x} expect	BNHGb
s:{x} expir	DItE+
s:{x} expiry	LLaI?
s:{x} fecha	XH=9S
s:{x} final	fHIE;
s:{x} first	Z96-[
s:{x} for	<N6Er
s:{x} fri	GMICc
s:{x} friday	ELHCa
s:{x} from	0_(F_
s:{x} good	BMhI7
s:{x} have	bM@4I
s:{x} he	cMID?
s:{x} i	-KFCu
s:{x} i'll	?NJJa
s:{x} if	BCAdK
s:{x} in	;EFLb
s:{x} instalment	fKMN;
s:{x} it	9GF-o
s:{x} july	=J=Kk
s:{x} l	JL?Lc
s:{x} la	LEZ5N
s:{x} last	fU;2A
s:{x} m	RG0Ed
s:{x} mar	aLHLA
s:{x} may	SN<Ka
s:{x} meet	EMMFa
s:{x} member	WO@>[
s:{x} mile	GJ7Jh
s:{x} must	INZ?R
s:{x} new	UH2Ac
s:{x} next	=3aTJ
s:{x} no	7HQ0e
s:{x} not	2M:aU
s:{x} notice	GM<Jd
s:{x} of	=KaGG
s:{x} off	=K;Bj
s:{x} on	TB?:a
s:{x} op	BI8Dg
s:{x} open	@MHAh
s:{x} our	;LHEf
s:{x} out	6JBMn
s:{x} paid	ZJ2?T
s:{x} pass	HL9Lf
s:{x} passport	CM9[]
s:{x} pay	uI>;.
s:{x} payment	e><@D
s:{x} period	CK9Mm
s:{x} pm	AJ<4o
s:{x} print	;LFHg
s:{x} rabi	CJ>[N
s:{x} reach	FONGa
s:{x} real	HIJ?c
s:{x} receiv	;MIEf
s:{x} reopen	DNDHe
s:{x} return	DLbGD
s:{x} room	:IEKh
s:{x} s	9MBHi
s:{x} second	fDF4K
s:{x} send	bMBZ1
s:{x} service	4Ga4R
s:{x} sgd	CKKKa
s:{x} she	FNECc
s:{x} should	BL>>g
s:{x} sign	GNCFa
s:{x} spend	AIj93
s:{x} stand	bNKNA
s:{x} start	;MBGj
s:{x} statement	CNILa
s:{x} stay	>JKAa
s:{x} tax	BJaJJ
s:{x} term	AL9Bn
s:{x} thank	OE:FX
s:{x} that	6LaAY
s:{x} the	aV?1Q
s:{x} there	>JYJT
s:{x} three	jMJM6
s:{x} through	CLAIi
s:{x} ticket	EKAEe
s:{x} to	36oX=
s:{x} travel	FM;Ef
s:{x} u	>L?@k
s:{x} unpaid	:LFKh
s:{x} until	GMoF1
s:{x} up	>LRAS
s:{x} us	=NGDf
s:{x} valid	9Dt81
s:{x} we	_?N%K
s:{x} we'll	[2/VQ
s:{x} we're	QIC=a
s:{x} we've	NOBIb
s:{x} with	XL@CM
s:{x} withdrawal	CLLMa
s:{x} you're	]LI=J
s:{x} your	L<2Y^
s:{x} {x}	N5.?l
s:{x} £	a:6BR
s:{x} €	b9A>E
s:{x} ⏎	6>/_e
s:£ .	_J8"S
s:£ a	ZZG7K
s:£ and	aE?8N
s:£ are	cNFED
s:£ arriv	BKEIa
s:£ back	@LH9f
s:£ by	U>=SM
s:£ cash	6I^DL
s:£ come	=F;Mk
s:£ deposit	@OOJa
s:£ due	G=C3a
s:£ each	ZDC=M
s:£ fitt	DNKBa
s:£ for	_8.RI
s:£ goes	a@:JK
s:£ has	lLHC4
s:£ if	[G=3P
s:£ in	O9@SV
s:£ is	aa:6E
s:£ must	oLIB5
s:£ now	eLGO;
s:£ of	:M]CU
s:£ off	:MCFk
s:£ open	aGNJA
s:£ or	cMG<E
s:£ paid	F9CB_
s:£ per	_IF?E
s:£ please	mKKC2
s:£ pp	AILJd
s:£ reach	EGMHa
s:£ settl	5JLIk
s:£ this	]H<?T
s:£ through	bLCLA
s:£ to	aBU-D
s:£ total	:NNLf
s:£ was	:KIMk
s:£ when	aJJMA
s:£ will	H^4?R
s:£ with	WE=FP
s:£ within	XL>JL
s:£ you	;NJNf
s:£ {x}	e6@Z;
s:£ £	KY=CS
s:£ ⏎	YE1'b
s:ª entro	cKFF?
s:ª il	=LGId
s:à #	aH=]7
s:à au	VI@DQ
s:à avant	J?a"L
s:à de	IJ4O[
s:à du	Ea;DV
s:à h	JL?f8
s:à le	G>R]D
s:à pour	VB4XH
s:à terme	ILaJ?
s:été le	:;6>q
s:überweisen bis	9LDBh
s:überweisen den	jIG;>
s:überweisen ihnen	>MKLb
s:überweisung freitag	JMEGa
s:überwiesen ⏎	?HFWR
s:€ #	bGFGA
s:€ .	b[1.E
s:€ abbuchung	g@@a2
s:€ am	69b@R
s:€ auszahlung	:GCBf
s:€ bitte	gGF=;
s:€ by	cJE7C
s:€ clear	?NNOa
s:€ con	aNHGA
s:€ das	JE=I]
s:€ der	7TFC^
s:€ die	R?CCX
s:€ el	R_5FI
s:€ exigible	hCGJ8
s:€ fecha	X.F>Q
s:€ for	R]7AJ
s:€ from	NZ?JK
s:€ fällig	^E;BH
s:€ in	1K>?q
s:€ is	AKDAd
s:€ la	AC@<e
s:€ le	ZC=?M
s:€ noch	iJ??:
s:€ paga	MGIa=
s:€ per	4JeAF
s:€ plus	UM@BP
s:€ prélèvement	g:FL=
s:€ receiv	?J[KK
s:€ until	TK=BU
s:€ voor	<LHJb
s:€ votre	[0A=U
s:€ vous	dMJG>
s:€ want	NIJa7
s:€ will	6G>Kk
s:€ wir	S<=AV
s:€ wordt	pIFL/
s:€ zahlbar	XD?CO
s:€ {x}	eC>FA
s:€ à	eX=96
s:€ échéance	j><J7
s:€ €	BHDKi
s:€ ⏎	[S<"L
s:₹ ⏎	=ECGg
s:⏎ #	aCYG=
s:⏎ $	]159N
s:⏎ %	bI0@L
s:⏎ .	<3T'_
s:⏎ :	7ARFa
s:⏎ a	C:]DS
s:⏎ ab	AJ8Hl
s:⏎ about	KLB@c
s:⏎ above	aNB@F
s:⏎ accept	3Fg8L
s:⏎ after	e9S;<
s:⏎ agreement	2MQKe
s:⏎ alarm	EMBJe
s:⏎ am	?#N)c
s:⏎ amount	gGHH>
s:⏎ and	L?P2]
s:⏎ annual	7LD;o
s:⏎ any	ZNMW@
s:⏎ application	<MB>h
s:⏎ as	9IDFi
s:⏎ attend	DMGKa
s:⏎ away	:MDLh
s:⏎ b	GEt70
s:⏎ back	7L@bI
s:⏎ balance	L?:Dc
s:⏎ bank	a_KN2
s:⏎ be	I@G@a
s:⏎ bedrag	=MLLa
s:⏎ before	O<mF3
s:⏎ begin	<GAEg
s:⏎ beginn	EJEIe
s:⏎ betaaldatum	gFGI9
s:⏎ betrag	EaDGI
s:⏎ bill	GI?Bg
s:⏎ bis	H6aFF
s:⏎ bitten	eKJI>
s:⏎ blood	FKCFc
s:⏎ book	UH.bH
s:⏎ by	G5c-]
s:⏎ c	;I<X^
s:⏎ camp	JLFFb
s:⏎ can	UC:aH
s:⏎ card	<cN9F
s:⏎ carte	DLmD3
s:⏎ change	=MHg9
s:⏎ charg	c3HJC
s:⏎ charge	=e;BK
s:⏎ check	-C_>S
s:⏎ cheque	<MNJd
s:⏎ cita	?K=Fg
s:⏎ clear	?EA>e
s:⏎ clos	+B1YY
s:⏎ code	8L9?o
s:⏎ collect	RaD8A
s:⏎ collection	ZaGI4
s:⏎ com	7GUEV
s:⏎ come	5LO<i
s:⏎ committee	]KI=J
s:⏎ concert	@NK>i
s:⏎ confirm	4LH?p
s:⏎ contract	DN=Ki
s:⏎ court	7LCDo
s:⏎ cover	?LFJ^
s:⏎ day	N<TWH
s:⏎ days	gIDL:
s:⏎ deadline	NBC6^
s:⏎ debit	0nV><
s:⏎ del	aL@;H
s:⏎ dem	BM9Ki
s:⏎ den	>>AAe
s:⏎ der	Z8Z[4
s:⏎ des	@K4Eo
s:⏎ die	7IaJN
s:⏎ disc	GLcE?
s:⏎ do	OL?NW
s:⏎ dob	EK;Kf
s:⏎ dose	7H>O_
s:⏎ draw	ENHGc
s:⏎ drop	?HKEd
s:⏎ due	R0_PA
s:⏎ earn	FNFMa
s:⏎ effective	?K,Ky
s:⏎ el	1DIbN
s:⏎ en	3aF@U
s:⏎ end	-CR<X
s:⏎ ended	JMAKa
s:⏎ ending	;CLF^
s:⏎ ends	;Bv91
s:⏎ even	=JARY
s:⏎ expect	]FE?I
s:⏎ expir	;?_7J
s:⏎ fee	RKH9U
s:⏎ fine	hMBD9
s:⏎ finish	JL;Jf
s:⏎ first	AI6Dn
s:⏎ follow	;MFaT
s:⏎ food	9LXA^
s:⏎ for	";7Wu
s:⏎ force	GJg>=
s:⏎ form	OK@eC
s:⏎ free	^I5UL
s:⏎ friday	KMGEa
s:⏎ from	VPJ:N
s:⏎ fällig	9F<aU
s:⏎ für	<LHWV
s:⏎ get	<ME@g
s:⏎ girl	JMH?]
s:⏎ guarantee	HMAKa
s:⏎ had	DOKFb
s:⏎ half	ZCA?K
s:⏎ hall	BLH;k
s:⏎ hand	aMDT>
s:⏎ has	aN:JE
s:⏎ have	^G@8P
s:⏎ hear	HNEFa
s:⏎ held	:KBHe
s:⏎ hire	?J_KD
s:⏎ hold	XMQa7
s:⏎ holiday	:KFLj
s:⏎ home	:IBEi
s:⏎ hope	=OM@h
s:⏎ id	FMHMa
s:⏎ if	ZFYP=
s:⏎ il	EM=@i
s:⏎ in	GA)O]
s:⏎ inspection	:C'X[
s:⏎ installment	aMDNG
s:⏎ instalment	^8>AH
s:⏎ invoice	-A@?z
s:⏎ issu	<J=Ei
s:⏎ issue	:JaHK
s:⏎ ist	RK=VO
s:⏎ item	8JCYV
s:⏎ jan	aJWK>
s:⏎ ksh	bIIL?
s:⏎ kündigung	MN@N]
s:⏎ la	lH8;8
s:⏎ laps	KMcJ<
s:⏎ last	bf9E2
s:⏎ late	dM>JD
s:⏎ later	vJ76+
s:⏎ le	N,L#W
s:⏎ lease	;EbGF
s:⏎ leav	DMJBd
s:⏎ leave	XCa<D
s:⏎ left	FNCHc
s:⏎ lesson	0JIGr
s:⏎ let	aM>X5
s:⏎ licence	CIgD;
s:⏎ lift	aL@AD
s:⏎ limite	aJEL@
s:⏎ lodg	=JJ@f
s:⏎ look	[A9_?
s:⏎ love	VNLa:
s:⏎ m	=HPFY
s:⏎ made	@JD=m
s:⏎ mail	3G;6s
s:⏎ make	aNLHC
s:⏎ mar	:B>>i
s:⏎ may	;HFhB
s:⏎ mean	eZC>9
s:⏎ meet	-E:V[
s:⏎ month	FKCJa
s:⏎ monthly	ZGD?R
s:⏎ move	>J5aO
s:⏎ must	cDDn"
s:⏎ n	VH0Ja
s:⏎ nd	U]E?D
s:⏎ need	VFb,K
s:⏎ new	MFT9Q
s:⏎ next	[E==O
s:⏎ night	@J]BI
s:⏎ not	JJ<[[
s:⏎ note	GKELa
s:⏎ notice	LJ<Ga
s:⏎ nr	BI:Km
s:⏎ number	/L:E{
s:⏎ o	DJ9Ff
s:⏎ off	6H9Fn
s:⏎ ohne	aI?FP
s:⏎ old	GO@Ne
s:⏎ on	]=2CX
s:⏎ one	YG4VN
s:⏎ online	9HHMa
s:⏎ only	DK:?g
s:⏎ op	5?79q
s:⏎ open	3I?,~
s:⏎ or	OF8XN
s:⏎ order	XN?YF
s:⏎ other	aN_G9
s:⏎ our	eL@E>
s:⏎ out	K<M2Z
s:⏎ paid	BF:Hf
s:⏎ paper	CNG8j
s:⏎ part	kHCJ4
s:⏎ pass	XHS?J
s:⏎ pay	m<=:B
s:⏎ payable	VK?HS
s:⏎ payer	gIAE7
s:⏎ payment	E"<>g
s:⏎ paynow	jML:8
s:⏎ pension	@MELe
s:⏎ period	7G_GP
s:⏎ plan	?Iea3
s:⏎ policy	8FpE6
s:⏎ post	BNG>i
s:⏎ prepar	:J=Ek
s:⏎ price	S;4G_
s:⏎ process	AIHJb
s:⏎ property	eEBC@
s:⏎ prévu	>FIKc
s:⏎ q	EKFBa
s:⏎ rate	:KVMT
s:⏎ rd	@aNOV
s:⏎ reach	iIa.;
s:⏎ read	YJ<;W
s:⏎ ready	:CFYS
s:⏎ receiv	:DG@n
s:⏎ reducción	eIED<
s:⏎ registration	VE;@a
s:⏎ reminder	<JLIa
s:⏎ remit	eJBA?
s:⏎ renew	PK_??
s:⏎ renewal	MNAMa
s:⏎ repayment	gDDE:
s:⏎ report	VK=TN
s:⏎ request	DJ<TZ
s:⏎ resolv	=OMIf
s:⏎ return	ALCOa
s:⏎ review	BI@;h
s:⏎ room	KNGaB
s:⏎ runs	EImI7
s:⏎ régler	lG?A4
s:⏎ saldo	CFFEb
s:⏎ sale	CMBHd
s:⏎ schedul	<aGJH
s:⏎ second	]J<DJ
s:⏎ seit	CJJLa
s:⏎ send	0J@XZ
s:⏎ servic	IJ>Ga
s:⏎ service	8E[GM
s:⏎ set	=NJDg
s:⏎ shar	DNKEc
s:⏎ should	;NBS_
s:⏎ show	?MGJf
s:⏎ sie	ELHFa
s:⏎ sign	FMEf;
s:⏎ signature	HNDKb
s:⏎ st	N_B=G
s:⏎ start	(GD0v
s:⏎ statement	=@=?k
s:⏎ stay	[J=D^
s:⏎ still	;M:Gj
s:⏎ sub	TE9<W
s:⏎ submitt	JMKFa
s:⏎ sum	5NKMl
s:⏎ sunday	0G?_O
s:⏎ take	<YF@[
s:⏎ tarjeta	CKdG<
s:⏎ tax	?LC;g
s:⏎ test	?DaM@
s:⏎ this	j@5,S
s:⏎ through	1Cd?E
s:⏎ thru	<Gj@9
s:⏎ thursday	@L@_G
s:⏎ till	3ETaI
s:⏎ time	MC20j
s:⏎ tine	KMGIa
s:⏎ told	GNBDb
s:⏎ total	^B>MJ
s:⏎ transfer	EKEIe
s:⏎ tree	<G@[R
s:⏎ tuesday	?KD_G
s:⏎ tuo	=F[8N
s:⏎ turn	_N@JG
s:⏎ two	_LaJ7
s:⏎ typed	EMEAd
s:⏎ und	DKFIa
s:⏎ until	K?i.:
s:⏎ up	Y?WR=
s:⏎ us	LM@^B
s:⏎ used	ILCKa
s:⏎ v	GJ;Bj
s:⏎ valable	CK;Hc
s:⏎ valid	<Gg8?
s:⏎ value	BM=@h
s:⏎ vertrag	JM<Lf
s:⏎ visit	<JEEf
s:⏎ vos	5K:ZW
s:⏎ vous	a@E9P
s:⏎ válida	BLBHf
s:⏎ war	YG@FN
s:⏎ was	7L;Ct
s:⏎ we	ZH[M;
s:⏎ week	UD0_F
s:⏎ were	ZN9LQ
s:⏎ who	aL:DH
s:⏎ will	0g".l
s:⏎ window	aJ?>G
s:⏎ wird	;D?@j
s:⏎ with	d<-a=
s:⏎ within	aLLL@
s:⏎ without	XLC?T
s:⏎ witnes	FNKKa
s:⏎ work	[KW@D
s:⏎ wrote	BMHKc
s:⏎ year	gC/:W
s:⏎ year's	WN:Ia
s:⏎ yes	?M=7j
s:⏎ you	+C>_a
s:⏎ you're	BN;n3
s:⏎ your	9SMn;
s:⏎ {x}	;;j*I
s:⏎ £	aV?BD
s:⏎ ª	VH@AR
s:⏎ à	a@38X
s:⏎ €	aDBDF
s:⏎ ⏎	_bOK1
t:! ! ⏎	=H@[P
t:! $ #	bLJEA
t:! the last	QI;FY
t:! we last	LNFJa
t:! £ #	?eC?P
t:! ⏎ #	>FBbH
t:! ⏎ book	BMFFb
t:! ⏎ last	DM@@g
t:! ⏎ we're	aLFc4
t:! ⏎ you	?N[AL
t:! ⏎ your	;JY=X
t:# ! ⏎	CMDGc
t:# # #	5CL@r
t:# # $	8GJMk
t:# # .	;BNAe
t:# # :	OJL8[
t:# # band	HNCNa
t:# # before	]MCa6
t:# # bill	9JGKk
t:# # debit	8[HOR
t:# # direct	cGOO>
t:# # freiburg	CJAFd
t:# # issue	<MKOf
t:# # m	?BD=b
t:# # on	bB08Q
t:# # open	FNMHa
t:# # payable	aOMN?
t:# # pm	AMGHd
t:# # r	3HVFU
t:# # t	>LBKi
t:# # tb	<KINf
t:# # th	;NMOf
t:# # visa	HIFIa
t:# # vom	FMILa
t:# # will	=I]NK
t:# # {x}	28XAc
t:# # £	a?KMJ
t:# # €	ND?C[
t:# # ⏎	MI_4L
t:# $ #	H:7Eg
t:# % #	gG]G3
t:# % $	UIYK@
t:# % .	=KVGR
t:# % auf	=J8=i
t:# % for	BNCKc
t:# % from	FO=Ng
t:# % of	IN@Ma
t:# % off	@C18t
t:# % on	IGQ>X
t:# % penalty	CJCGe
t:# % rate	<OgN:
t:# % skonto	aLFKA
t:# % to	]OF@R
t:# % until	[I^L=
t:# % ⏎	YDO:O
t:# . #	EIn=1
t:# . bis	9M7_O
t:# . could	?LEXa
t:# . date	1CP3i
t:# . due	eID9A
t:# . free	BMCHb
t:# . if	aNHa5
t:# . it	eHSE;
t:# . it's	_N>FP
t:# . kindly	lMK>5
t:# . lease	JM9Ng
t:# . miss	XI@FM
t:# . next	SE@<T
t:# . no	=K;?i
t:# . pay	UF?9R
t:# . please	XI6c,
t:# . rate	jIAM7
t:# . that	WN>C^
t:# . the	S[*1T
t:# . we	bB?:H
t:# . we'd	bNII>
t:# . we'll	@DKLc
t:# . when	dFFD<
t:# . you	PF75Z
t:# . your	7E8Gp
t:# . ⏎	RK;ZL
t:# : #	??_TI
t:# : {x}	XCNl/
t:# a #	GM=Ka
t:# a .	4KiD=
t:# a head	gL@>C
t:# a m	<Kba8
t:# a month	GE^8P
t:# a week	^]7<B
t:# a year	;MFLf
t:# a ⏎	<IXWJ
t:# abc #	4Ce>A
t:# aeaf #	nLFL3
t:# am .	AL9[W
t:# am on	ABTa@
t:# am to	AL_]?
t:# and #	FK;XW
t:# and must	BNA@a
t:# and the	_JR?B
t:# and we'll	TA;_C
t:# and you	[M8CO
t:# arriv on	8KFJg
t:# at the	SD<[H
t:# b #	CLBaI
t:# b .	MJkD6
t:# b :	:E7eA
t:# b exp	BIkF6
t:# b ⏎	FKJ;a
t:# back by	7MI;l
t:# bill period	>LcJB
t:# book before	?NKJb
t:# by close	cOLHA
t:# by {x}	&I?^q
t:# c #	?LF@e
t:# c .	DNaLA
t:# cad account	BLJMa
t:# can be	RLiG.
t:# canal road	CL_@G
t:# cashier :	GMHDg
t:# clear on	?NNOa
t:# cm ⏎	;GACh
t:# come off	YJ=FQ
t:# come out	^Y=K:
t:# cr ⏎	5JJ?l
t:# current charg	dNON;
t:# current month	HKDLa
t:# date :	0K<F}
t:# date of	ANFNd
t:# days .	bJ6[9
t:# days :	eOIH?
t:# days after	KNV?W
t:# days ahead	NJa8L
t:# days and	=L]TJ
t:# days from	@I_NG
t:# days left	EIbI?
t:# days so	UK<CT
t:# days which	fMHB@
t:# dc #	nLFL3
t:# delinquent after	aJIL@
t:# deposit $	=OHOd
t:# direct pay	cGOO>
t:# due date	{J;8*
t:# due {x}	BGIDc
t:# e #	IKELa
t:# each .	kLB?8
t:# eur .	U>9<V
t:# eur fällig	=MFHf
t:# eur ⏎	kT%.:
t:# euro .	XE80V
t:# expir on	FNcO=
t:# f #	FNFNc
t:# fake com	bNKB@
t:# fall on	aF>LD
t:# fk #	EM7Jk
t:# for #	L@44l
t:# for the	cU'(L
t:# for your	N=8F_
t:# from the	K_C^9
t:# from you	qK;E2
t:# from your	pQUA)
t:# g dl	DIBFe
t:# g ⏎	DL>Fc
t:# goes back	COIJa
t:# goes out	c:?LC
t:# h #	C=EUW
t:# h .	<KBaF
t:# h ⏎	7E::m
t:# has to	[ND:K
t:# hour of	<OMMe
t:# if it	aOLIA
t:# if we	gMJI:
t:# if you	2H77v
t:# in credit	>IKKe
t:# in debit	]>KMJ
t:# instalment will	2aMOX
t:# interest ⏎	UMD=P
t:# is being	:L_GX
t:# is due	~A1/2
t:# is paid	hL<H?
t:# is still	QOaB8
t:# is to	dL;7D
t:# is valid	INgM9
t:# issue date	MK>K]
t:# jeevan chhaya	=NCLe
t:# k #	=K1?u
t:# kg ⏎	>EXHP
t:# km h	ALFGj
t:# ksh #	gD=J<
t:# kwh on	BLBLd
t:# l ⏎	ENCMa
t:# leav your	hKCM7
t:# lop days	<NJOe
t:# m ⏎	@D<@f
t:# mile ⏎	>Ea:J
t:# month $	aMHHD
t:# month commenc	1H_IJ
t:# month contract	eL=?>
t:# month this	KNANa
t:# month ⏎	7F_HN
t:# must be	]E1(P
t:# must reach	cOHE?
t:# nd dose	CEDAc
t:# nd half	bAEAE
t:# nd installment	=JLNd
t:# nd instalment	5=MKl
t:# nd payment	@hNN5
t:# need to	bPNJ@
t:# next bill	:LfK=
t:# no later	iK69F
t:# o #	EOJLa
t:# of #	eVK/=
t:# of your	W;L6O
t:# of {x}	HNENa
t:# off a	?L<Fe
t:# off when	EMCMa
t:# on all	KN?Lc
t:# on or	[_:]0
t:# on sat	:MHaJ
t:# on your	+W_@b
t:# on {x}	aaGQ9
t:# one way	DM@Ic
t:# open ⏎	fELD=
t:# ort ⏎	JMCJc
t:# out of	eaDL2
t:# over #	@LOOa
t:# p #	<IEIg
t:# p per	9IcHQ
t:# paid by	ENAMc
t:# paid {x}	aIMOA
t:# paid ⏎	a?LJF
t:# pax s	FMGHg
t:# payable to	5MLOh
t:# per person	@MIFf
t:# piece total	DJILa
t:# pm .	EE6Ga
t:# pm ⏎	3CbOM
t:# policy number	KO@Oc
t:# policy period	GLaKC
t:# pos :	DNEKd
t:# pp ⏎	BIMJd
t:# quickborn ⏎	FKHLa
t:# r #	/EMJe
t:# rate #	ZK3KW
t:# receiv {x}	>IZHN
t:# rt #	HMCKa
t:# runs from	KOANa
t:# s $	gIEI9
t:# server #	ALKNc
t:# shall be	5YACc
t:# shall terminate	HL>Lc
t:# should be	gH;X2
t:# so the	LLQ@U
t:# st dose	@DE_H
t:# st installment	bLMN?
t:# st instalment	>9NMg
t:# st payment	:kON6
t:# statement date	=NGOf
t:# stop work	EMbL?
t:# t #	:IdHA
t:# t ⏎	:J@^R
t:# tb #	ALJOa
t:# th of	8[JKR
t:# th st	:NCMl
t:# that was	=ONKe
t:# this year	bL?AP
t:# ticket no	BM?Jh
t:# to #	;D&aW
t:# to be	j:.-B
t:# to pay	d[MJ5
t:# to the	kMHH5
t:# to you	4NFNm
t:# to your	4HHFm
t:# total £	:NNLf
t:# toward premium	6MF<j
t:# uhr .	OK@ZJ
t:# uhr statt	BIGHa
t:# uhr ⏎	INHEc
t:# up to	mM?B3
t:# usd $	BLJMa
t:# usd due	aMLKA
t:# v #	AME@a
t:# vos :	)@l+=
t:# w #	LNCMa
t:# will be	JdO1H
t:# will go	PcCJB
t:# will leave	4=KNo
t:# with effect	JNCOa
t:# with the	gDKE<
t:# within #	aL9AE
t:# x #	V>T5Q
t:# x r	mDBM4
t:# x £	3HJOl
t:# year .	@MZFQ
t:# year before	GMDJa
t:# year from	@M7Nl
t:# year to	<N]LG
t:# year {x}	HL7Cg
t:# year ⏎	?MQD[
t:# you :	gH99B
t:# zusätzliche ip	BLMNa
t:# zürich ⏎	>@:>g
t:# {x} #	P=4SU
t:# {x} $	hB<J<
t:# {x} march	?LIMf
t:# {x} r	1AKNq
t:# {x} rechnungszeitraum	KNEKa
t:# {x} to	KN?La
t:# {x} {x}	*D_=Q
t:# {x} €	i?LM9
t:# £ #	[M5>M
t:# ª parte	=LGId
t:# ª rata	cKFF?
t:# € .	^K"%T
t:# € am	XaBJ2
t:# € bitte	dMF?>
t:# € fällig	eLFI<
t:# € ist	aD@BF
t:# € jusqu'au	iLHJ7
t:# € le	rGGI/
t:# € que	BMH@c
t:# € sera	=a>AZ
t:# € si	UFGa8
t:# € vous	>MIKc
t:# € wird	:QEHa
t:# € zu	WK;?P
t:# € ⏎	f^""K
t:# ⏎ #	OYF0P
t:# ⏎ arrival	AH7=i
t:# ⏎ autopay	>aJJD
t:# ⏎ bill	IK<La
t:# ⏎ bizdate	FJFIb
t:# ⏎ book	@K[BN
t:# ⏎ bought	CJAMe
t:# ⏎ by	gE?3?
t:# ⏎ charg	7@HLk
t:# ⏎ check	:LEKi
t:# ⏎ clear	aMNK>
t:# ⏎ clos	-H>_V
t:# ⏎ collect	:ZIIP
t:# ⏎ cover	JO:Oh
t:# ⏎ coverage	@I^FF
t:# ⏎ credit	AFINc
t:# ⏎ dagteken	HLEIa
t:# ⏎ data	HM@Kc
t:# ⏎ date	EC3Fn
t:# ⏎ dated	7KIMl
t:# ⏎ dd	DKGGc
t:# ⏎ debit	ReAC5
t:# ⏎ delinquent	iH?K8
t:# ⏎ depart	GODLa
t:# ⏎ deposit	6GEIr
t:# ⏎ die	ANIMb
t:# ⏎ direct	1VIIW
t:# ⏎ discount	mLCM3
t:# ⏎ draft	hEDJ9
t:# ⏎ due	R3'BV
t:# ⏎ effective	6H7Ks
t:# ⏎ ending	?KHOf
t:# ⏎ exp	HKaI?
t:# ⏎ expect	9LFHh
t:# ⏎ expir	?HMFV
t:# ⏎ expiration	DJgI9
t:# ⏎ expiry	GLgM8
t:# ⏎ fee	iKFL7
t:# ⏎ file	=H?_I
t:# ⏎ final	hF[J/
t:# ⏎ first	UW:BJ
t:# ⏎ from	@K9Ml
t:# ⏎ fund	MFa>G
t:# ⏎ good	;HYFN
t:# ⏎ gültig	HMcK>
t:# ⏎ if	RIE@T
t:# ⏎ in	QH];H
t:# ⏎ information	DLAMe
t:# ⏎ invoice	eGCI?
t:# ⏎ issue	FNDNb
t:# ⏎ it	@NCGd
t:# ⏎ kindly	dGGBA
t:# ⏎ last	V:Q>M
t:# ⏎ late	:DMMh
t:# ⏎ left	LN:Bi
t:# ⏎ maturity	=IfD;
t:# ⏎ must	bNIAB
t:# ⏎ net	8AD=p
t:# ⏎ new	lGGI6
t:# ⏎ next	7Z49e
t:# ⏎ not	lLP<5
t:# ⏎ only	DL:Hd
t:# ⏎ open	;K@Il
t:# ⏎ ord	HMJJa
t:# ⏎ order	SF@EZ
t:# ⏎ paid	"C7H~
t:# ⏎ pay	mC;D;
t:# ⏎ payable	Z>@@O
t:# ⏎ payment	OS>6U
t:# ⏎ period	4E[FO
t:# ⏎ periodo	BMBLj
t:# ⏎ please	oF[3'
t:# ⏎ policy	?JUHR
t:# ⏎ price	?LAMc
t:# ⏎ print	GNGKb
t:# ⏎ prior	dNON;
t:# ⏎ read	IMHMa
t:# ⏎ refund	CLIJa
t:# ⏎ reg	JMJFb
t:# ⏎ return	HLE8l
t:# ⏎ schedul	T7BEV
t:# ⏎ settle	fMHI<
t:# ⏎ statement	ELELc
t:# ⏎ term	LGf?C
t:# ⏎ the	E[H=X
t:# ⏎ to	WFH4R
t:# ⏎ uiterste	O=AFV
t:# ⏎ use	<Ia;Q
t:# ⏎ valid	1A>>i
t:# ⏎ we	c;74K
t:# ⏎ we'd	MMI9Z
t:# ⏎ we'll	*pE?Q
t:# ⏎ we've	COLNa
t:# ⏎ when	H>@?^
t:# ⏎ wij	>JFHc
t:# ⏎ withdrawal	gIBM;
t:# ⏎ you	BI4Va
t:# ⏎ zahlbar	jLCF6
t:# ⏎ {x}	L;%Ae
t:$ # !	CMEJa
t:$ # #	)AYLm
t:$ # $	6D=Jq
t:$ # .	eP@@C
t:$ # :	dEFJ@
t:$ # a	QIU:O
t:$ # after	aMGLB
t:$ # and	PK9]H
t:$ # are	ZMG>N
t:$ # at	dLEF=
t:$ # before	aI;ED
t:$ # by	O>92[
t:$ # cad	@LFLc
t:$ # cash	@MMMb
t:$ # come	_ZBK7
t:$ # cr	;MKDf
t:$ # delinquent	bKKO@
t:$ # deposit	UMI=Q
t:$ # done	aJLM@
t:$ # due	;B@<h
t:$ # for	J;7>c
t:$ # from	Y]@N;
t:$ # gets	hNEF;
t:$ # has	?JA9j
t:$ # if	fLJI9
t:$ # in	VG8_E
t:$ # is	_a>@:
t:$ # late	=NONd
t:$ # no	bM<BK
t:$ # of	WL<KT
t:$ # off	=E/Jo
t:$ # on	,e)8e
t:$ # so	SNL@W
t:$ # statement	=OHOd
t:$ # through	RNB8U
t:$ # till	AMIHa
t:$ # to	i@@9A
t:$ # was	aJ4>N
t:$ # will	F_K<N
t:$ # within	CL@@a
t:$ # you	:LLFf
t:$ # your	?MJMd
t:$ # {x}	?aWYI
t:$ # ⏎	SM@/Y
t:% # #	DMDJh
t:% # %	MNcN>
t:% $ #	UIYK@
t:% off on	GNEJb
t:% off ⏎	ELCIb
t:% penalty added	8JDJi
t:. # #	=DZAT
t:. # .	WK9?W
t:. # :	SF67W
t:. # for	FC?Bc
t:. # is	hLQF5
t:. # jeevan	=NCLe
t:. # month	KNANa
t:. # of	[KaL6
t:. # shall	*[EFj
t:. # toward	2LCX]
t:. # {x}	GMCJd
t:. # ⏎	V;X+K
t:. $ #	aT@E@
t:. : #	8KHJb
t:. ab dem	@NDKb
t:. box #	EK@Ha
t:. c #	GNEJa
t:. can you	[Na87
t:. could i	bNMH=
t:. could you	aK9MD
t:. cut off	aKCDD
t:. das geld	NG>HY
t:. end of	]L@KY
t:. expect it	4MF?k
t:. if it	aN@X/
t:. if we	IL_a6
t:. if you	DIfa/
t:. if you're	dK=J=
t:. ihr vertrag	HK/Go
t:. it expir	INdJ=
t:. it is	[LJ?R
t:. it replac	BLCHa
t:. it should	@NJFb
t:. it will	2?TDV
t:. it'll be	(c:YJ
t:. last date	aMaJ8
t:. last day	aK[B6
t:. lease term	JM9Ng
t:. let us	DN4hH
t:. merci de	iMFE7
t:. next clean	?KHCc
t:. no .	9KbKD
t:. p .	DMBLd
t:. pay at	jNLH8
t:. pay by	dLGU.
t:. please do	eM?F@
t:. please pay	mML?5
t:. please transfer	eNA?>
t:. pringle born	IM@Lb
t:. rate #	jIAM7
t:. sie sind	DNACa
t:. tell us	DNBi;
t:. that make	?GS:Z
t:. the $	6LDBl
t:. the arrangement	<ONNc
t:. the first	%d@Fa
t:. the last	KE]a;
t:. the lease	=M]LJ
t:. the new	7H^@N
t:. the next	KI6;_
t:. the other	iNHE7
t:. the promotion	EM:Gf
t:. this section	HL>Lc
t:. to avoid	9OJIg
t:. update your	IF?D^
t:. use it	9Ic;N
t:. use them	ENcA>
t:. verhoeven geboren	EFACa
t:. we can	jN>@7
t:. we have	PAZ^2
t:. we hold	^NBX<
t:. we keep	]NZE;
t:. we must	eOABE
t:. we will	L>GGa
t:. we'd like	?NGZT
t:. wir bitten	eJHC9
t:. would you	eNE>?
t:. you are	PMU<N
t:. you have	ZLYI>
t:. you may	6KU@^
t:. you must	4MlI1
t:. you need	VK<OM
t:. you needn't	;LABf
t:. you owe	cNE@@
t:. you said	mI@K3
t:. you will	:HUFX
t:. you'll have	4KP?j
t:. your bill	>OLNb
t:. your check	;KFCh
t:. your cover	GOiM8
t:. your is	<IeHL
t:. your landlord	?MABg
t:. your new	ENGOa
t:. your next	?<BBi
t:. your payment	kHCA8
t:. {x} #	ENhK8
t:. {x} ⏎	@L?Lf
t:. £ #	_?N?F
t:. ⏎ #	LG7WU
t:. ⏎ a	:LHDk
t:. ⏎ agm	=LKDd
t:. ⏎ all	dMDC>
t:. ⏎ am	>IAEf
t:. ⏎ annual	DNL@e
t:. ⏎ at	COMNa
t:. ⏎ balance	@LLFc
t:. ⏎ bitte	AK?h;
t:. ⏎ book	;MEBi
t:. ⏎ by	]I]6H
t:. ⏎ call	BN<?j
t:. ⏎ can	ZM@_3
t:. ⏎ concert	FMF;g
t:. ⏎ date	XI-7_
t:. ⏎ dated	@IF=f
t:. ⏎ de	[J=DI
t:. ⏎ die	ID;:b
t:. ⏎ due	RJF7W
t:. ⏎ fee	?NKMf
t:. ⏎ first	S<;<U
t:. ⏎ free	LNFBb
t:. ⏎ from	:KHLm
t:. ⏎ half	8NLIk
t:. ⏎ het	9LFHf
t:. ⏎ i	YH>?N
t:. ⏎ if	XHUV<
t:. ⏎ in	WLF?Q
t:. ⏎ issu	HNJIa
t:. ⏎ join	GOLAc
t:. ⏎ kindly	]OI[8
t:. ⏎ la	GLEEa
t:. ⏎ las	GLEAa
t:. ⏎ last	5L9Ds
t:. ⏎ le	ZJD:N
t:. ⏎ let	FOBdB
t:. ⏎ letter	DLGAd
t:. ⏎ mail	DL=:l
t:. ⏎ menu	>MH[L
t:. ⏎ name	JPL^@
t:. ⏎ new	KMMEb
t:. ⏎ next	Y@V"Q
t:. ⏎ nomination	?NFLa
t:. ⏎ office	?NG7j
t:. ⏎ old	LO>Lc
t:. ⏎ on	aM]B>
t:. ⏎ open	GND<i
t:. ⏎ order	>KFCi
t:. ⏎ our	aH>VE
t:. ⏎ pay	<MBFg
t:. ⏎ payment	4LMKl
t:. ⏎ period	NO:Mg
t:. ⏎ send	aNAa1
t:. ⏎ sie	^LC@I
t:. ⏎ sign	AK=9i
t:. ⏎ the	lM-0L
t:. ⏎ this	^K6CL
t:. ⏎ time	NN@CY
t:. ⏎ to	>M?l8
t:. ⏎ use	DOFHb
t:. ⏎ vous	SJ9^A
t:. ⏎ we	^^-MD
t:. ⏎ we'll	Eh3VB
t:. ⏎ we're	>LICe
t:. ⏎ you	PG"Xa
t:. ⏎ your	9@G/m
t:. ⏎ £	/GJBs
t:: # #	5@?5t
t:: # $	?NKNc
t:: # %	KH-<g
t:: # :	<I03{
t:: # a	>La?N
t:: # am	WHoU-
t:: # by	ZL?<M
t:: # cashier	HNIEd
t:: # days	aD[C1
t:: # eur	bG;DE
t:: # euro	aE>=I
t:: # f	GNGNa
t:: # first	>MEMe
t:: # hrs	8G]a=
t:: # lop	<NJOe
t:: # month	VFJ;R
t:: # on	OAW5K
t:: # order	BMGMd
t:: # p	>MVIS
t:: # piece	DJILa
t:: # pm	@F_CN
t:: # to	UO>Ja
t:: # uhr	EN>@h
t:: # x	kDBL6
t:: # year	4HdDD
t:: # €	Sa"HL
t:: # ⏎	]59E[
t:: $ #	ZWS)B
t:: a ⏎	ENGId
t:: andrea kropp	GMBKc
t:: anx #	HN:Mg
t:: approv ⏎	<FEFe
t:: b #	?OMOc
t:: c #	8K5Kr
t:: camille roy	HMGJa
t:: chf #	RK<EX
t:: co president	GMGLa
t:: cs #	GMHIc
t:: de #	EL?Fh
t:: del {x}	aLFFD
t:: from {x}	KNiL7
t:: h .	@M>7m
t:: invoice date	8OKOh
t:: it can	=NaAM
t:: m .	EKaEB
t:: microsoft corporation	LM>L]
t:: o #	MOANb
t:: our office	?NDEf
t:: ridzuan #	DKGGc
t:: rs #	[@FIM
t:: rs .	jNJA9
t:: s $	fNON;
t:: svp head	HNGMa
t:: the first	mMIK3
t:: you have	KNO=Y
t:: you pay	hLDH9
t:: {x} #	PH^P?
t:: {x} .	/C2Uf
t:: {x} and	AMC@d
t:: {x} date	iJXF7
t:: {x} to	3HU;S
t:: {x} {x}	/F,>~
t:: {x} ⏎	F6^PF
t:: £ #	T3>JW
t:: € #	m2#9=
t:: ⏎ #	kEII6
t:: ⏎ $	a^IK5
t:: ⏎ date	8MDLl
t:: ⏎ la	>KdE@
t:: ⏎ le	BM:Kh
t:: ⏎ print	INMFa
t:: ⏎ su	?H^CG
t:? account statement	MO>Nd
t:? tell us	HO@eJ
t:a # abc	=IXDM
t:a # zone	FNEGf
t:a # ⏎	@H=Hi
t:a $ #	Z988T
t:a . brandt	VI:Aa
t:a . {x}	DNeJ;
t:a . ⏎	;K_DG
t:a c #	@NIJf
t:a c xx	]ZCK=
t:a cheque for	3LJ?m
t:a close on	GNaJD
t:a late fee	jNJL6
t:a m .	9J[a?
t:a month .	GIS>Z
t:a new deal	AMbI?
t:a partir del	@LABb
t:a photo of	@N@f:
t:a place in	BNEcC
t:a vroom ⏎	CNAKb
t:a week ⏎	:K@Hl
t:a year and	DOdI>
t:a £ #	AMFCc
t:a ⏎ clos	DOJLa
t:ab # cd	CK>Jf
t:ab # €	>H8Ji
t:ab ⏎ gültig	JOAJa
t:abc # {x}	9HoC4
t:abonará ante del	>KGGc
t:about {x} .	KOGb?
t:abrechnung der betriebskosten	JNCKa
t:abrechnungszeitraum {x} bis	FK?Fb
t:abschlag # €	EG=H_
t:accident {x} used	FICDa
t:account # #	???Lo
t:account # ⏎	=OMNd
t:account : #	>KDLf
t:account ending #	I=KMa
t:account for :	ILFIa
t:account for the	YA@JP
t:account number :	?MILg
t:account number ⏎	cIE9B
t:account on or	W:EI^
t:account open {x}	>JEFb
t:account statement ⏎	CK7Jq
t:acct # #	CLJLd
t:ach deposit $	:MNOf
t:add it to	hMFC:
t:added to your	a8>?O
t:addres : #	aK8DP
t:addres bill date	>K?Ie
t:admission date :	@MEJc
t:admission of guilt	aNHGC
t:admit date :	>K=Fh
t:admitt : {x}	GMEHb
t:aeaf # ⏎	lMGN4
t:after christma wednesday	BMEIc
t:again at the	FOJIa
t:again from {x}	FMKBa
t:agreement come to	KOdK=
t:agreement is made	DJCIi
t:agreement ⏎ this	JLGKa
t:am . ⏎	AL9[W
t:am to #	AL>^M
t:am {x} .	-D7Qe
t:am {x} und	GNFNa
t:am {x} ⏎	6An89
t:amende minorée #	aMJL@
t:amount $ #	m0V<7
t:amount : $	UJ^F?
t:amount due #	?KH:d
t:amount due $	h@I9>
t:amount due :	PbE98
t:amount due by	RII?U
t:amount due usd	OHL?T
t:amount rs #	BLAHb
t:amount to pay	_NJM@
t:amount will be	>LKJd
t:amount you owe	fMEI:
t:amount £ #	)YEGk
t:an end on	5GZ>N
t:and # on	8JALk
t:and come to	LNaK<
t:and coverage information	LObF>
t:and credit $	gOPO9
t:and end on	JOaO@
t:and ends on	GMbM@
t:and file your	CNL>b
t:and has to	cONL=
t:and it will	BLAFc
t:and let me	?PMaF
t:and no later	kNEC7
t:and open again	GNKBd
t:and ought to	?N?Ef
t:and reopen on	ENFId
t:and return it	aNJS<
t:and send back	GOLa>
t:and send it	<OEh=
t:and should be	WL69a
t:and the first	hCCK<
t:and the last	aKVL7
t:and will be	9J=Jm
t:and your return	FOK@c
t:and {x} .	<J@Nd
t:and {x} ⏎	>L;;l
t:and £ #	kKH<:
t:andheri east mumbai	IK;Gh
t:andrea kropp ⏎	DLCKe
t:annual general meet	@JBZN
t:annual meet :	HOMCb
t:annual statement ⏎	DKCKa
t:another # year	GMDJa
t:ante del {x}	8HGaO
t:any allergi by	>OLaG
t:any branch by	aONDC
t:any sunday to	COFBb
t:any time between	?NJAd
t:any time up	eN;N5
t:appointment with the	FKE6k
t:approv $ #	;IFIf
t:apt # ⏎	IN?Kd
t:are # days	fLCG=
t:are invit to	JNGCa
t:are moving !	EN?Hg
t:are not fit	IObK?
t:are not returnable	GNGDe
t:are off to	COJCc
t:are over on	YN[K;
t:are requir to	UKa>>
t:are to be	7L@Xf
t:are up on	PMmE2
t:are £ #	[KA;N
t:arrangement to pay	<ONNc
t:arrear £ #	_:JLJ
t:arriv on {x}	?I[IM
t:arriv {x} #	LN:Bi
t:arrive date :	EN@Ig
t:arrive à échéance	;IZDM
t:as agre with	W^>M@
t:as far as	ANfG;
t:as of this	IMEMa
t:as of {x}	HMGLa
t:as you like	HbOI;
t:ask for a	RL?g2
t:ask for the	aHCBF
t:ask us to	?NHbB
t:ask you to	XO_:8
t:asked for by	CNGBb
t:at # %	_HV>C
t:at # .	9G4Dm
t:at # :	TIi91
t:at # am	YHO2N
t:at # on	/J:?u
t:at # ⏎	HK=Bh
t:at any branch	aONDC
t:at close of	9K^IK
t:at least #	5Ma=c
t:at midnight on	.HbGF
t:at noon on	_FG3L
t:at number #	>OPHV
t:at the back	?NI[V
t:at the christma	9LIJh
t:at the counter	^MQY2
t:at the desk	OF?8_
t:at the latest	gH?1C
t:at the office	?MEXW
t:at the open	ULC:T
t:at train on	EMJDa
t:at your addres	EK^?L
t:at your request	CLCKc
t:at ⏎ #	6IZEM
t:au plus tard	S>HJP
t:auf ihr konto	9GA>h
t:automatic top up	:a8IO
t:autopay mandate for	=ATK^
t:avant le {x}	EJF@a
t:avi katz ⏎	INDLb
t:avis de contravention	BMKMb
t:avise ante del	=LBd<
t:b # #	UG@GW
t:b # ⏎	BK=Jm
t:b $ #	iLGB:
t:b a #	FKEHb
t:baby is due	6JBT]
t:back . ⏎	<NCBk
t:back of this	aJCAD
t:back on your	NI=<Z
t:back to us	;OCZN
t:back to you	.K@=t
t:back to your	;NDDg
t:baggage : #	DJILa
t:balanc payment #	DNLOa
t:balance # ⏎	DE-Es
t:balance $ #	38A@s
t:balance : $	:EDGg
t:balance as of	EMIOa
t:balance as on	ININa
t:balance due £	PIL<R
t:balance £ #	S2>WQ
t:bank account by	7EIBl
t:bank holiday the	AOOOa
t:bank on or	a8BGM
t:bank said no	fJCD<
t:bank will be	_=;a;
t:barcode on the	9NIMh
t:based on your	KN@Ka
t:bd # #	NO<Od
t:be able to	MK[7K
t:be asked for	a@=a;
t:be at the	>LDJd
t:be automatically deduct	OaKN?
t:be back on	ENFEd
t:be back with	?NF]M
t:be bill $	TCH_@
t:be charg on	7a<IJ
t:be charg to	JfV?6
t:be clos for	AM7Ki
t:be collect from	FLEEe
t:be collect on	8aELK
t:be credit on	ELGLa
t:be credit to	YA<>S
t:be debit on	U/5Gb
t:be done by	PL2aK
t:be draft on	@MLNb
t:be finish by	9K0>r
t:be for twelve	IN<Oc
t:be given to	ULC^<
t:be grateful for	aMLD@
t:be grateful to	aOLGB
t:be hand in	XMDa1
t:be in by	UK70[
t:be in our	nNGA4
t:be in the	cK?1M
t:be in your	:BQ8g
t:be includ in	6@BLp
t:be lodg at	[IZ67
t:be lodg by	@MBi7
t:be lodg with	]M>R:
t:be off for	LO@Jc
t:be on the	IK>f8
t:be out by	=Lb;G
t:be out of	8CS:]
t:be paid at	bOKK?
t:be paid by	KEJ5[
t:be paid for	bNIHG
t:be paid in	oMFI1
t:be paid on	cD,FH
t:be paid to	PG?FY
t:be paid until	kL8I6
t:be paid with	=NMNd
t:be paid within	kNGF6
t:be post to	;I[5Y
t:be produc on	ALGMa
t:be publish on	HGCMa
t:be receiv by	gM?P2
t:be releas on	CLDEe
t:be renew .	aKSF9
t:be renew automatically	KNANa
t:be return by	FMEb>
t:be return to	?MKFc
t:be settl by	dNDF=
t:be shut on	?KBNc
t:be shut to	FNAGd
t:be start from	ENGGd
t:be taken by	9IM]V
t:be taken off	a^DX7
t:be taken on	ZZDE@
t:be used for	:EQIX
t:be used until	GLgE5
t:be used up	?MZ>Q
t:be with me	bOMEC
t:be with the	5I=cR
t:be with us	dK;8G
t:be with you	,H7;|
t:bedrag staat uiterlijk	@MLL^
t:been told to	QMK>S
t:before # pm	aMGX7
t:before the agm	aJ?TB
t:before then .	:I@Ah
t:before you leave	WJ^@@
t:before {x} .	0IBHk
t:before {x} ⏎	MG[<I
t:begin : {x}	>M9Ej
t:begin {x} .	]J<^5
t:bei zahlung bis	cLHL=
t:beschreibung fälligkeit teilzahlung	<CACb
t:beste mevrouw de	:aDGG
t:bestellen sie bis	ENDEa
t:betrag von #	c@IGC
t:betriebskosten ⏎ zeitraum	JNCKa
t:between # and	@LDIg
t:between {x} and	=K??n
t:bien reçu votre	EH>Gd
t:big day on	DOG>e
t:bill : #	=MDGl
t:bill date :	LG4Ce
t:bill date date	aGFIC
t:bill date {x}	gI=C?
t:bill for your	AOLOb
t:bill is ready	:MCMf
t:bill is £	gEEE<
t:bill no #	=JFAn
t:bill no .	3MCMp
t:bill of $	X^CM;
t:bill of due	CMKNa
t:bill of £	?=LKi
t:bill period :	EM8Mn
t:bill period from	LOENa
t:bill period {x}	W=aG>
t:bill promptly .	aOMH?
t:bill to make	9NIMh
t:bill to your	n@FO3
t:bill ⏎ for	HMCMc
t:birth : {x}	KN?Je
t:bis zu #	<K@Hd
t:bis zum {x}	DK?^L
t:bite # :	gJIL;
t:bitte bis zum	aJ?Q8
t:bitte überweisen sie	fIHA?
t:bond matur on	>LNZT
t:bond of $	FMHAb
t:bonfanti nata il	GJCDa
t:book by midnight	ELEEb
t:book for {x}	_MGY;
t:born {x} ⏎	:E6[T
t:bought on {x}	HObJ=
t:bought {x} ⏎	AIg>:
t:bring it on	7LD^R
t:bring the account	hOKF8
t:bristol bs #	>MWLO
t:brought forward #	GKMIa
t:bs # #	>MWLO
t:buchen wir am	cFHM<
t:busines check $	AKKNa
t:buy now pay	?M?Le
t:by # :	aODHC
t:by # am	4IRg<
t:by # pm	YI4]=
t:by bank transfer	=K>Cf
t:by card on	AM@Mf
t:by card {x}	@MJIb
t:by close of	aJ9DL
t:by direct debit	)_D9V
t:by friday {x}	8LC@k
t:by half term	[LG?N
t:by midnight on	dNMO;
t:by the parti	ANIIa
t:by the registry	SLI<X
t:by us until	>ME<a
t:by you on	sKA@/
t:by you ⏎	dF;EA
t:by {x} .	">EQt
t:by {x} ;	RKB2]
t:by {x} ?	8NLAj
t:by {x} and	UJ<MR
t:by {x} please	:LIDi
t:by {x} so	7MJGi
t:by {x} ⏎	(AH=y
t:by £ #	>LEIh
t:by ⏎ $	hBLL9
t:c # #	]F2DM
t:c # ⏎	FLDHd
t:c xx #	]ZCK=
t:ca # #	?MSLS
t:cad account :	BLJMa
t:came in on	3LFIp
t:camille roy ⏎	HMGJa
t:can be collect	@JG>h
t:can be exercis	?NDNc
t:can be paid	iM:I8
t:can be put	8N[]A
t:can be seen	CKFAb
t:can be spent	@NRBU
t:can be used	-@V5Z
t:can hold it	hNIA8
t:can i have	dNKC>
t:can spend it	>MUg4
t:can still be	@MMTO
t:can't make it	TN=W>
t:cannot pay this	aOMH?
t:card again on	_E;GJ
t:card in three	?OFOc
t:card on file	Y[@I=
t:card on {x}	CGa9S
t:card valid until	NNgM:
t:card will be	a_:I;
t:card you paid	BNBIb
t:card £ #	<GNCc
t:cargará en su	XV<DG
t:carol by candlelight	DL@<g
t:carry on baggage	DJILa
t:cash or card	aI@=O
t:cash ⏎ receipt	DKHHa
t:cease to be	;KlE5
t:cease to have	FMaDE
t:certificate for your	DJfI=
t:certificate is in	MNcL=
t:certify that the	>M[FV
t:charg # ⏎	g:E?=
t:charg $ #	S_GB?
t:charg and credit	gOPO9
t:charg due by	dNON;
t:charg for the	>HFIa
t:charg to your	/_V?H
t:charge . ⏎	?L;Dj
t:charge of #	YH>BR
t:check $ #	;GINg
t:check by {x}	cOJK=
t:check in {x}	IL<Lf
t:check out room	DKGHe
t:check up is	9H8gC
t:check will be	9IBGj
t:cheque account on	U]JO;
t:cheque for £	@MMJb
t:cheque no .	<NDLh
t:chf # ⏎	WK?CQ
t:chief executive officer	FMEKa
t:claim : #	EM?Jh
t:clear by {x}	;OILh
t:client # #	WL=LU
t:clos : #	AMDCr
t:clos balance on	:LIOh
t:clos date :	HNHKa
t:clos date for	aKFIC
t:clos from {x}	JNCEe
t:clos on {x}	>OFaL
t:clos the book	iNF@7
t:close of busines	SEO>O
t:co # #	T>Y?J
t:coburg vic #	=OIOf
t:collect it by	8ACaY
t:collection plann for	BDLJf
t:columbu mckinnon corporation	BDCDa
t:com triddel #	bNKB@
t:come down on	<M=Mf
t:come in on	;NGIh
t:come off on	9LaHR
t:come off the	9Fl=;
t:come off your	cD6@G
t:come out of	Pe:F<
t:come out on	]EH>H
t:come to a	8I]8O
t:come to an	=IQAV
t:come to its	6H_9K
t:come to £	4KMJm
t:commenc on {x}	CMeM<
t:commenc {x} ending	INfO9
t:confirm that the	<MKFc
t:connection # is	^K?LF
t:contract end date	>FaIB
t:contract for your	@LjJ5
t:contract with the	DK@La
t:contract ⏎ due	eL=?>
t:contribute another #	GMDJa
t:corporation ⏎ service	LM>L]
t:cost $ #	=G[E^
t:cost £ #	aD6;N
t:could i have	cNMH<
t:could not be	?NCNf
t:coupon so that	fOIH:
t:cover for the	KNaIB
t:cover start :	KN7Jj
t:cover you until	DM8Gi
t:coverage information section	LObF>
t:credit $ #	T@GO[
t:credit note #	7MKJh
t:credit to the	hOEB:
t:credit to your	:AFIk
t:crouch {x} mrs	JL?Lc
t:cs # date	ALEIi
t:cs # ⏎	@JADl
t:current charg due	dNON;
t:current month :	>KDLf
t:customer bill for	AOLOb
t:customer name :	JM>L^
t:customer no .	aN>ME
t:d # b	HN9Gh
t:d # shall	HL>Lc
t:d # ⏎	>IGGa
t:d . pringle	IM@Lb
t:d o b	DL8Hj
t:dagteken {x} ⏎	EOHIb
t:date # #	CLCMb
t:date : #	@KUGS
t:date : ⏎	7J]HI
t:date amount ⏎	f]IG4
t:date and time	HNIIa
t:date date due	aGFIC
t:date de délivrance	AGAEa
t:date due :	vMEB+
t:date due page	aGFIC
t:date expiration #	DFeB:
t:date filed :	CLCFf
t:date for payment	kFEI4
t:date issu :	HNCMb
t:date limite de	aJDIB
t:date of birth	CJ8Fv
t:date of commencement	BL2Jl
t:date of discharge	CMEKa
t:date of examination	FNDHd
t:date of expiration	?HODW
t:date of expiry	5B~A"
t:date of hire	GNCLd
t:date of issue	ZA==Z
t:date of maturity	6KYFQ
t:date of offence	@MFMe
t:date of registration	=L1Lr
t:date of service	AM8Jo
t:date of statement	DLILa
t:date of this	8KbBH
t:date of your	=LCFj
t:date s :	8IZEM
t:date time :	COLNa
t:date without fine	aNKM@
t:date {x} to	DOEOb
t:date {x} ⏎	f:NEA
t:date ⏎ {x}	eJaN0
t:dated as of	IMCKf
t:dated chequ for	cOOX9
t:dated {x} .	CL=Cg
t:datum eerste toelat	GLBDc
t:day . ⏎	ZL@TG
t:day for payment	LC;>]
t:day for the	bLF:E
t:day in the	CNCId
t:day new day	AGE:g
t:day of travel	=KaGG
t:day up to	ZM?AV
t:day with us	:JG8d
t:day work :	HL4Fm
t:day {x} ⏎	=I76p
t:day ⏎ fri	GKL=a
t:days . ⏎	aNVW;
t:days : #	;KZKU
t:days of grace	cHGC6
t:dc # aeaf	nLFL3
t:de # %	UM7IX
t:de # €	HM).d
t:de $ #	jI=I9
t:de cargo :	F[A>R
t:de facturación :	@MEGf
t:de nacimiento :	=I>9n
t:de nous faire	cLGC@
t:de pago :	Ta89B
t:de validité :	<Gh<;
t:de visa b	ILHKa
t:de wit ⏎	B@I?^
t:dear customer bill	AOLOb
t:dear customer your	?HaLH
t:dear customer ⏎	FNFLb
t:dear famili ⏎	EMGLc
t:dear julie parfitt	LL=Me
t:dear parent and	ENHcA
t:debit of £	=KLNd
t:debit order runs	8aECF
t:declaration effective {x}	NOcM=
t:declaration ⏎ your	MO@Nb
t:deduct from your	^dBL-
t:del # al	4LDcB
t:del {x} .	8I@6m
t:del {x} al	[I>8O
t:den eingang ihrer	KL=Jc
t:depart date :	GODLa
t:deposit of #	4NDAo
t:deposit £ #	g?KG;
t:der betrag bis	dJHC<
t:der betrag wird	0aHJM
t:der betriebskosten ⏎	JNCKa
t:der klasse #	?G8aQ
t:dermot ⏎ lovely	JOJe;
t:des ecol date	iMJK8
t:detail bill period	LOENa
t:detail ⏎ date	LNFLa
t:die hauptuntersuchung ist	<Lb@B
t:die zeit vom	MOAOa
t:direct debit :	5TMJZ
t:direct debit of	<>KMj
t:direct debit on	6WJ=Y
t:direct deposit on	GJEaE
t:discharge date :	9J?Di
t:disregard the reminder	BONIa
t:dividend of #	:NKFg
t:do not have	6N>@k
t:do so before	[NBS>
t:dob : {x}	HMbJ@
t:dob {x} ⏎	;@M8g
t:doc no .	BMDKh
t:don't have to	8N?Bi
t:down for the	[LUF@
t:draft on {x}	CNMOa
t:draw is on	=ME]M
t:drop off your	BNaLB
t:du {x} ⏎	aG^<9
t:due # ⏎	DGA8c
t:due $ #	eU=4=
t:due : $	CbIEE
t:due back by	>ONDa
t:due by {x}	6IBEm
t:due date :	m=%Z1
t:due date of	6MDBm
t:due date total	2NNMn
t:due date {x}	CC/]Z
t:due for renewal	;H]AJ
t:due in the	@OJTY
t:due in your	1JG?q
t:due no later	CNa:T
t:due on {x}	[LH_>
t:due page #	aGFIC
t:due receiv amount	CMKNa
t:due to be	:M6;o
t:due to end	IOaLB
t:due to you	+G=6w
t:due {x} #	:MIFg
t:due {x} $	;HONf
t:due {x} .	-DCBs
t:due {x} delinquent	>KMNc
t:due {x} ⏎	CIJDa
t:due £ #	JEC9[
t:e . by	aNHLC
t:e . until	5FWIa
t:e f .	ZH9CW
t:each . ⏎	fNGE<
t:ee ee ee	>HFGf
t:eerste toelat :	GLBDc
t:effect from {x}	INEKa
t:effective date :	4GKBf
t:effective {x} to	LMqK/
t:effective {x} ⏎	AEf:=
t:ein . ⏎	ELIEa
t:eingang ihrer kündigung	KL=Jc
t:el recibo de	CH?Cc
t:el {x} .	7K;Bj
t:el {x} y	VL;?V
t:el {x} ⏎	ZF;9R
t:electoral roll :	GKAAf
t:electric meter detail	LOENa
t:employee . this	HL>Lc
t:employee name :	HM?La
t:en la cuenta	YMG>N
t:en su cuenta	SV=AL
t:enclos coupon so	bOKJ>
t:end date :	4GaFD
t:end of january	hOCK8
t:end of the	eL,GR
t:end on {x}	7Mf@A
t:endet somit am	3Ga?N
t:ending # is	GLeN<
t:ending # on	VW1GI
t:ending # will	?QVNP
t:ending # ⏎	JNcN?
t:ending at midnight	DNhM8
t:ending {x} ⏎	bMMKA
t:ends at #	=Lb;D
t:ends on {x}	g@79E
t:ends {x} ⏎	gB6FG
t:entro il {x}	UG99]
t:epotnt expiry #	7A4Dq
t:est valable jusqu'au	HLaFA
t:estimat tax voucher	aMGF@
t:eur . ⏎	]K>DI
t:eur fällig am	=MFHf
t:euro . ⏎	LI<NY
t:expect it in	;NFDe
t:expir end of	HNeN;
t:expir on {x}	GN9Mg
t:expiration date :	<FjD8
t:expiration date d'expiration	@HCDa
t:expiry date :	@IuG+
t:f # ⏎	GNGMb
t:f . judge	BM@Ie
t:facturación : del	DNKJa
t:factuur # #	<FBGf
t:fahrzeug : kombi	A?T;T
t:fake com triddel	bNKB@
t:fall away on	2L^KP
t:fall due on	lK:A:
t:fall to be	eNYH5
t:fecha de cargo	SV?:K
t:fecha de emisión	=EA?f
t:fecha de la	9MFHk
t:fecha de nacimiento	<G>9n
t:fee $ #	L@CE[
t:fee must be	hME@:
t:fee r #	9JVK^
t:fee £ #	;LMMf
t:fee € #	?J[KK
t:fees are payable	aNMM?
t:fees £ #	fNMI8
t:fees ⏎ effective	JNEKc
t:fiesta first register	KN?Mb
t:file form #	UMD=P
t:file your return	:KCYR
t:filing statu d	KL?Nb
t:fill in the	FOJe;
t:final date for	^JDa8
t:final payment £	>[OOT
t:finanzreport nr .	CJCLe
t:fine $ #	BIGHa
t:finish on {x}	ba5L:
t:fire station on	@K9>j
t:first aid certificate	@Jc?>
t:first check cover	AKDLa
t:first dose given	GLJ@a
t:first half $	fKON;
t:first payment on	eKOL<
t:first time on	Q[<HO
t:first £ #	Q;@MX
t:five year .	BMdB=
t:fixed rate on	FKcN>
t:food hygiene certificate	INbI@
t:for # #	_L_M:
t:for # .	aNCRB
t:for # days	,HP?e
t:for # month	3AaD[
t:for # on	:KBbC
t:for # to	bOD>C
t:for # ⏎	>M<Fi
t:for $ #	>E39n
t:for a free	BI:Ij
t:for a new	CMA=h
t:for a review	8MDk7
t:for a year	ELcH=
t:for another year	IL9Di
t:for anyone who	BKHDa
t:for detail about	LObF>
t:for edie born	HNJIa
t:for five year	JN^L@
t:for good on	bDC9I
t:for it .	9NG[Z
t:for it by	GJD7b
t:for it on	Z]BC=
t:for jury service	MOCCe
t:for level pay	cMIB?
t:for one year	9LfHA
t:for over #	HOIBa
t:for payment :	gD>>A
t:for renewal on	<GaAJ
t:for six month	?NaBT
t:for the final	=_IMF
t:for the first	OU6[L
t:for the new	@LEaM
t:for the period	5GG@d
t:for the price	@K3Dq
t:for the season	JMB@a
t:for the tax	=MFKd
t:for the time	>NbHE
t:for the winter	?L@Je
t:for the year	ODH5]
t:for this month	RK@JV
t:for three year	5JbBN
t:for twelve month	KOdJ<
t:for two year	9KnC7
t:for which you	=NdGB
t:for year #	CN?Me
t:for you .	:KDBh
t:for you ?	=IWSD
t:for you on	6M=bM
t:for you to	YJ:ZF
t:for you until	_L^Z(
t:for you ⏎	<IE^I
t:for your favourite	>GI@^
t:for your flat	YL]K9
t:for your house	?MUGP
t:for {x} and	dKCM=
t:for {x} to	<J>YU
t:for £ #	4;)Op
t:ford fiesta first	KN?Mb
t:forecast if you	GMDJa
t:form # by	UMD=P
t:form # interest	UMD=P
t:frai de #	8NKHh
t:free # gb	9Hp=1
t:free . ⏎	JNCLa
t:free of charge	BI:ZU
t:fri {x} .	>MJOa
t:fri {x} mon	FHF=g
t:friday {x} .	8KA>l
t:friday {x} monday	GLHDb
t:friend of the	8B[?L
t:from # :	>KJ>^
t:from # am	6H:Ij
t:from # pm	>L>VX
t:from # to	<M@h=
t:from $ #	3J2Cw
t:from last year	@MMaJ
t:from r #	<LEDg
t:from the date	:L^MI
t:from us on	aI;GE
t:from us through	@LWFT
t:from you by	oHO_#
t:from you on	aI:GE
t:from your account	g5=G@
t:from your bank	TbMC8
t:from your card	c.4HK
t:from {x} #	GMr:.
t:from {x} .	bEBHF
t:from {x} and	?J_<P
t:from {x} finish	ANBHd
t:from {x} so	aNAGG
t:from {x} till	FN9Mi
t:from {x} to	GCbJE
t:from {x} until	8GOYN
t:from {x} ⏎	Z>a%?
t:from £ #	*DX@a
t:full . ⏎	@OMNb
t:full amount by	fOLI;
t:gas safety check	IM8Hi
t:gas safety record	FNaCA
t:geb . {x}	HNGGb
t:gender : male	INGJa
t:gesamt # €	aIKL?
t:get $ #	:I@Jh
t:get it to	aM@R=
t:get one free	GM:Hf
t:get to us	TOEW=
t:get £ #	^LH@I
t:give again from	CMJBc
t:go off on	dJ>L?
t:go out on	NE8<a
t:go to your	:FDAj
t:goes back to	<NGCg
t:goes on until	8MWET
t:goes out on	eH,IC
t:goes up by	?NGNe
t:good for #	<M:Ki
t:good sold are	GMC@i
t:good up to	5EV>U
t:grant for the	JNdM=
t:grant to you	EOdL=
t:grant up to	@NWJN
t:grant {x} ⏎	HKaHB
t:gst $ #	@MCNc
t:guarante up to	=McMD
t:guarantee on your	>FsH/
t:guten tag frau	EK2Gm
t:guthaben # €	6GCHj
t:guthaben von #	4IFJl
t:gültig vom {x}	HKbI?
t:h # m	CNBLf
t:h # ⏎	:I?aM
t:half of the	[G<3R
t:half price .	FM@Ia
t:half price on	?LAHf
t:half price until	ALGDa
t:hall on {x}	YOI@W
t:hand over {x}	@LD<f
t:has been extend	AMdD>
t:has been made	LPJaB
t:has been receiv	cJC8G
t:has been told	<NFS^
t:has been withdrawn	GNBIa
t:has not been	lNDD3
t:has promis us	8MGBg
t:has to be	oD@a%
t:has to pay	6NEHh
t:hasta el {x}	QH<D[
t:have been due	@OMHa
t:have effect on	FMaCD
t:have it by	>J.Ta
t:have left the	<Ng;<
t:have not been	?MFKa
t:have the #	CL<Ad
t:have the money	BMC=d
t:have to be	SNgL/
t:have to pay	]K45Q
t:have your #	aM?@O
t:have your check	jNHC6
t:have your cheque	cNHAB
t:have £ #	;LC>h
t:head of strategy	HNGMa
t:health form to	CNId=
t:health ⏎ on	ILEGb
t:hear from us	aI;>H
t:hear from you	:L4dP
t:heard from you	5LiA<
t:hello dermot ⏎	JOJe;
t:hereby certify that	BNJMa
t:het bedrag staat	@MLL^
t:het openstaande bedrag	SIE@T
t:hiermit bestätigen wir	KLAIa
t:hire £ #	gGFG>
t:ho # #	INbM@
t:hold it until	SL6ST
t:hold with us	DMeG<
t:holder : you	HMaI>
t:home owner :	HNHKa
t:hour . ⏎	?ZL>W
t:house ⏎ the	aM@DE
t:höhe von #	OIE@Y
t:i do my	aNGDD
t:i e .	U^U@5
t:i got your	@KC>f
t:i have it	dONK>
t:i owe you	:MKKf
t:i'd like it	iN?>;
t:id # #	>N]OI
t:id # ⏎	ZE@?M
t:id : #	EMCKg
t:id : de	EL?Fh
t:id no .	JNEKa
t:if it could	hM@?<
t:if it is	bLaC6
t:if the £	mNMG.
t:if this is	iMGE7
t:if this isn't	UKE=R
t:if we don't	7MZ_D
t:if we have	fOFG<
t:if we haven't	XJ_7@
t:if we receive	cNNN>
t:if you book	6KB:o
t:if you can't	=N<i:
t:if you cannot	aOMH?
t:if you contribute	GMDJa
t:if you do	HM:XS
t:if you haven't	:MZOO
t:if you order	;L7:q
t:if you pay	jNHB6
t:if you sign	EOG@d
t:if you think	GOFe;
t:if you want	8NdK;
t:if you'd rather	UO^E=
t:if you're out	fKC<@
t:if £ #	TK:<W
t:ihnen # €	2KGJl
t:ihrer kündigung vom	KL=Jc
t:il tuo abbonamento	=F[8N
t:il {x} ⏎	OE6;_
t:important payment and	LObF>
t:importe # €	aKJHB
t:in . ⏎	eOGA?
t:in a #	EMDFh
t:in advance ⏎	cL>HA
t:in by the	bNGB@
t:in by {x}	KK?7a
t:in force until	DKY@M
t:in force up	=LKA[
t:in from #	DNAg>
t:in full by	jLCB;
t:in full on	JFAGa
t:in höhe von	XF?>R
t:in one go	hH=?=
t:in order until	BJc=@
t:in our client	aOONA
t:in respect of	@O[MJ
t:in the ballot	>LIKa
t:in the draw	EOJLa
t:in the hall	IOF;i
t:in the hut	cNGB@
t:in the last	ZJ8DP
t:in the library	IPN?d
t:in the mail	7ME;k
t:in the post	8MD?l
t:in the shop	aN8RM
t:in the tin	]NLX9
t:in the uk	LOM;e
t:in the week	9MI<o
t:in the year	GNDIc
t:in three lump	?OFOc
t:in time we	8NHKi
t:in use until	HN;Bf
t:in witnes whereof	CMHHb
t:in writ by	0KaKN
t:in your account	%E>?}
t:in your area	JNIBc
t:in your bank	(=:6~
t:in your case	SKS?O
t:in your name	BLl]1
t:in your road	NO@N_
t:in your street	JNBJc
t:in your unit	LOZ];
t:in {x} ⏎	DI4;j
t:inc . ⏎	DLGIa
t:incident detail ⏎	LNFLa
t:information as of	DI?Lc
t:information section for	LObF>
t:information ⏎ effective	KMaKB
t:installment $ #	g<?JD
t:instalment # of	V?@EM
t:instalment will be	*[EEe
t:instead of {x}	VN;JZ
t:insur . ⏎	FOGKa
t:interest # %	aJUK;
t:interest certificate for	IN7Li
t:interest rate #	WN_N;
t:interest rate on	:JQLX
t:interest ⏎ file	UMD=P
t:into your account	.DAac
t:into your bank	@IMGc
t:inv # {x}	?OOPa
t:inv # ⏎	]EE<I
t:inv no :	DLDIk
t:invoice # #	:LKEk
t:invoice # due	7MLAl
t:invoice # ⏎	9C>8n
t:invoice : #	?NILe
t:invoice date :	aD>;D
t:invoice date {x}	jOMH7
t:invoice no .	DOGNe
t:invoice no :	+LHJy
t:invoice number #	nJ@K5
t:invoice number :	cKEL?
t:invoice ⏎ date	BLDJi
t:ip # server	ALKNc
t:is # .	^LG6J
t:is $ #	IC.2g
t:is about to	FNbG@
t:is back from	CNIAh
t:is book for	OD./f
t:is clear by	gMCE:
t:is clos on	8J:5n
t:is coming to	@LNBa
t:is done on	<IaBH
t:is due .	=Kac9
t:is due at	^KG<G
t:is due back	9LB^J
t:is due by	;aZW2
t:is due on	L<*fN
t:is due to	3Je7Q
t:is effective from	HL9Mi
t:is enclos .	[N?Ja
t:is expir on	KNcO=
t:is for a	DLfG<
t:is for one	;LcJC
t:is for the	>NZJS
t:is free .	@MB]R
t:is free for	;M:6o
t:is going to	=MPKZ
t:is good for	?MlF3
t:is good until	@MNHW
t:is grant up	@NWJN
t:is here .	XM>VH
t:is in force	<JX?O
t:is made on	[J@IO
t:is need before	XN;JV
t:is not a	>J@8i
t:is noth to	:MKIg
t:is now clos	9LG?i
t:is now due	fLIJ=
t:is now on	>MJL_
t:is on its	>IA?i
t:is on {x}	FI<QY
t:is open until	<ME_J
t:is over on	I/]<J
t:is owed to	bKEEA
t:is paid by	oL=K6
t:is paid for	?MaIJ
t:is paid up	COfL;
t:is payable to	bNGJ@
t:is ready .	8^Eb?
t:is schedul for	aBBLE
t:is set to	@OVMQ
t:is spent on	_GUF6
t:is still unpaid	dNEI<
t:is to be	~E-.*
t:is to say	aNUG<
t:is up on	"=k8C
t:is valid only	>NRAU
t:is valid till	=NeL=
t:is your to	ZL]B<
t:is your until	@MhH9
t:is {x} .	9KEIb
t:is {x} and	cLG>A
t:is £ #	u0446
t:is € #	bONK?
t:isn't here by	aOHBC
t:issu {x} expiry	OP>Oc
t:issu {x} ⏎	gEP7A
t:issue date :	AL>Kj
t:issue date de	>F=Dd
t:issue date {x}	_JXE@
t:issue {x} ⏎	WHaB?
t:ist am {x}	:KXAY
t:ist bis zum	FLNa@
t:it . ⏎	IK89e
t:it arriv by	aNJW?
t:it at the	aOLDD
t:it before we	aMBBB
t:it by {x}	:KG@k
t:it can be	3Kf7G
t:it could be	hM@?<
t:it ends on	ILeM8
t:it expir on	INdJ=
t:it finish on	HK5Jj
t:it has to	OON:a
t:it in the	SNBY>
t:it in your	2LABn
t:it into your	=LMGd
t:it must be	aN9CP
t:it no later	^M9T<
t:it on or	UOI8R
t:it on {x}	8M^;S
t:it reach us	jOI9=
t:it replac the	BLCHa
t:it should arrive	?NIGa
t:it should be	?OJHb
t:it stop on	0LYJT
t:it to me	kNE6<
t:it to the	CM<Lf
t:it to us	JM<h1
t:it to your	P==Fa
t:it up by	mL;9@
t:it was a	JNALa
t:it was due	4NHFl
t:it will be	->P;a
t:it'll be in	:GB=k
t:its : co	GMGLa
t:its close on	?IM@Y
t:its door on	HMBMa
t:its end on	FNaLA
t:its money on	9OHKi
t:its term on	BNiN7
t:its way and	DMILa
t:jahresbeitrag von #	LaHJ<
t:john smith ⏎	9L@Hh
t:julie parfitt ⏎	LL=Me
t:jury service on	LOBLa
t:just a nudge	GOfD=
t:k # ⏎	BNHBc
t:katz ⏎ date	INDLb
t:kindly let us	iMD8@
t:kl # ⏎	AIaDC
t:kraftfahrtversicherung nr .	IMEJb
t:krijgt € #	:JFCf
t:ksh # .	GN<@e
t:ksh # {x}	cIFL>
t:ksh # ⏎	aC67S
t:kundennummer # #	<AS>T
t:kyle renshaw born	HHEGf
t:können sie bis	>KY[:
t:l # #	ILELa
t:la junta del	DLFJa
t:la période du	BLHKa
t:la sua patente	IM0Io
t:la tua disdetta	AJC>b
t:landlord has until	BNBDb
t:lane mountain view	HN6Ni
t:last bill $	=LNPd
t:last date :	[M>KI
t:last date for	iJZG2
t:last date without	dMJL<
t:last day :	0HTAW
t:last day for	[7DRG
t:last day is	;KiK8
t:last day of	#Bf3K
t:last day with	>M5An
t:last day work	HL4Fm
t:last look at	HNAKa
t:last pay increase	<LJMf
t:last payment receiv	=JNNd
t:last service :	=Ka?K
t:last time on	XKaH>
t:last work day	;HeBD
t:late fee of	bLGK@
t:later than the	cOME?
t:later than {x}	<MCU^
t:lawn care ⏎	7GBHh
t:le {x} .	X@GBP
t:le {x} ⏎	E=QTH
t:lease : {x}	IM9Jk
t:lease expir on	LOdO<
t:lease on the	>L^LH
t:lease shall be	IN<Oc
t:lease shall commence	IN8Oh
t:lease term is	;LcJC
t:lease term ⏎	HK7Lg
t:leav us on	4J9;p
t:leav your account	uBAJ+
t:leav your bank	eBBY7
t:leave canada by	>Kc?@
t:leave canada on	WJ^@@
t:leave it in	eMD:@
t:leave to remain	ELbC@
t:left # ⏎	?Lh?9
t:left . it	ENbM>
t:left . ⏎	?JH>_
t:left : #	GNdJ=
t:let me have	MOI]9
t:let me know	?M?aJ
t:let the office	COBaB
t:let us have	kI5N&
t:let us know	2LeBU
t:level pay at	cMIB?
t:levy $ #	bNKM@
t:lic : anx	HN:Mg
t:licence for the	?LLKY
t:licence for your	GMcK=
t:licence to occupy	FNbI?
t:licence valid from	NN<Oe
t:licence you hold	FNdM;
t:limite de paiement	aJDIB
t:list . ⏎	8L>>m
t:loan # #	cLGL?
t:loan a c	aZDM7
t:loan number :	EOHNa
t:loan xx #	HGCIa
t:lodg with the	MJ>TV
t:look at the	AM>>h
t:look at your	<JD<p
t:look for it	RJB<a
t:look out for	L@84_
t:loopt af op	BEaEB
t:lop days :	<NJOe
t:lot # {x}	BMAMd
t:lot . ⏎	EOMEa
t:lovely you're in	JOJe;
t:límite de pago	[G@@M
t:m # ⏎	VG?@V
t:m . verhoeven	EFACa
t:m . ⏎	>NBh:
t:mail no later	DMIDa
t:mandate for cineplay	=ATK^
t:marble coat cookware	@D:Ce
t:march ⏎ #	?LIMf
t:martha quilt example	@JFGa
t:masern mump röteln	HNEIc
t:material . ⏎	ANNNa
t:me by sat	IOK@^
t:me by {x}	6KFAl
t:me have it	JOJ_;
t:me know by	?M?aJ
t:member # #	HK>Ig
t:member since {x}	GMdG>
t:merci de nous	VJ=]7
t:meter detail bill	LOENa
t:mevrouw de wit	JJ4Ik
t:microsoft corporation ⏎	LM>L]
t:mid term {x}	ENAHd
t:minimum payment #	PKH>[
t:minimum payment $	?;LLd
t:minimum payment £	aNKDA
t:minimum term is	GMgN9
t:minorée # €	aMJL@
t:mise en circulation	BLCFd
t:mois de décembre	CMBBe
t:mon {x} ⏎	IIHBb
t:monday {x} .	9NDBk
t:money in by	bOLFA
t:monsieur ⏎ la	HNBKa
t:montant : #	FACKa
t:month $ #	aMHHD
t:month . ⏎	LI/?f
t:month commenc on	8KXKO
t:month commenc {x}	FMiN6
t:month contract ⏎	eL=?>
t:month this policy	KNANa
t:month will be	9BIOh
t:month ⏎ from	fMHI;
t:monthly amount $	bKJN>
t:monthly service fee	:MDMl
t:moodley kavitha dob	JIIGa
t:mr b .	;JCFh
t:mrn : #	IM>Ge
t:mrs d .	^I@LJ
t:mrs f .	INCKb
t:ms r .	JMALb
t:mump röteln #	GNEId
t:must arrive by	OM>g2
t:must ask you	MOaA=
t:must be done	XN>XF
t:must be in	pNC?1
t:must be lodg	>L[a3
t:must be paid	cI07F
t:must be postmark	aNHI@
t:must be receiv	aI6T@
t:must be renew	DNdH:
t:must be replac	ALcD=
t:must be with	IG8G]
t:must end monday	FMBHa
t:must have left	9Mj5A
t:must have the	_NI]4
t:must have your	YMD^7
t:must leave canada	>Kc?@
t:must reach the	AL6]P
t:must reach us	[J<W7
t:must tell us	GOe>F
t:n # #	7HGFb
t:n # ⏎	ZD^8@
t:nachzahlung # €	U5>?[
t:name : microsoft	LM>L]
t:need . ⏎	MO?Mc
t:need it by	hOI==
t:need the $	bONEA
t:need to be	@MiS2
t:need to pay	QK=AW
t:net # .	jKF::
t:net # ⏎	mB95;
t:net pay #	:LGLg
t:new amount will	@MLNb
t:new balance #	SK>L]
t:new day ⏎	FJK<c
t:new lease :	LNDKa
t:new rate #	JO@Oc
t:new rate will	CIJMa
t:new year's day	VN:[H
t:new york ny	hGLG:
t:next bill around	ELELb
t:next bill date	VIaE:
t:next meter read	CJI?a
t:next schedul read	:B>Co
t:next service due	=JUHV
t:night from £	DMIJc
t:no # #	=KCIm
t:no . #	P?d0E
t:no . :	7KEId
t:no : #	7J;F|
t:no : cs	IMJJa
t:no charge .	GM9Ef
t:no cs #	CLGMb
t:no earlier than	<MY;[
t:no join fee	?ND@g
t:no longer be	=KSDT
t:noch bis zum	CNeG9
t:not a bill	DLCCa
t:not be deliver	:MKJh
t:not be renew	AMbK?
t:not fit for	IObK?
t:not have to	6N>@k
t:not paid for	lOEM5
t:noth to pay	.KB?q
t:notice . ⏎	II;9e
t:notice date :	HMBKa
t:notice given :	BN6Hl
t:notice no .	JN>Lf
t:nous faire parvenir	fJF@>
t:now $ #	@NGaC
t:now : $	@KMOb
t:now clos .	9LG?i
t:now due $	?[MKM
t:now due on	cLJK?
t:now pay noth	ENBMa
t:now £ #	TJ]L@
t:nr . #	1B^AQ
t:number # #	cDYA:
t:number # dc	lMGN4
t:number # deposit	=OHOd
t:number $ #	oNNN1
t:number : ⏎	<NANk
t:number ⏎ #	BGGCd
t:number ⏎ page	CLMMb
t:nummer valt rond	<L^<J
t:nur # €	9G8@j
t:nur noch bis	=JT<V
t:ny # #	fGNO<
t:o # #	cH8CI
t:o . box	EK@Ha
t:o b .	DL8Hj
t:of # %	RKG?Y
t:of # :	YI6DS
t:of # euro	aF=?F
t:of # is	UK7IU
t:of # ksh	eKHN;
t:of # on	8c:LL
t:of # per	dNLL=
t:of # was	AAJNg
t:of # will	NC;H_
t:of # £	Q<KNS
t:of # ⏎	n=L/<
t:of $ #	S]I6J
t:of birth :	HM<Hq
t:of date on	EKkM5
t:of due receiv	CMKNa
t:of each month	=Y>IY
t:of employee .	HL>Lc
t:of employment :	GMCKa
t:of examination :	JOFIb
t:of expiration date	@HCDa
t:of expiry date	@Dl@3
t:of expiry ⏎	9?k:5
t:of grace are	iL7F<
t:of issue :	;KJIa
t:of issue date	>F=Dd
t:of issue {x}	ZG_A>
t:of it by	XNBZ:
t:of ksh #	FN:Fd
t:of registration :	HOFOa
t:of registration {x}	JO>Nc
t:of rs #	PEI?Y
t:of rs .	OZ:_@
t:of service :	INcI>
t:of the month	bGI?E
t:of the parti	@LHIa
t:of the season	<NGI^
t:of the wedd	RJ@GT
t:of this bill	9NIMh
t:of this lease	IN<Oc
t:of usd #	VH:DS
t:of your account	_aDK8
t:of your passport	IOU]>
t:of your pension	:aEJN
t:of {x} #	HNENa
t:of {x} .	IJ?G^
t:of {x} to	HNfM:
t:of £ #	NB*7e
t:of € #	A?L8d
t:off . ⏎	BONAc
t:off to the	COJCc
t:off when you	EMCMa
t:off your card	P=6@^
t:off your cheque	U]JO;
t:office not later	aNBX8
t:office of the	:J?<j
t:ohne abzug bis	aJEF@
t:old lease :	JM:Mi
t:on . ⏎	EHEGe
t:on : {x}	ONG8_
t:on account £	eKMG@
t:on baggage :	DJILa
t:on file :	=GGHa
t:on its way	4_@?[
t:on medical equipment	EOGaB
t:on new year's	VN:[H
t:on or about	:K?>q
t:on or after	1HKBt
t:on or before	a=QO?
t:on or just	OQ@CT
t:on the #	HI@VU
t:on the back	bJB>D
t:on the first	mD=>9
t:on the last	,ERFh
t:on the night	BMDFe
t:on the van	TM;aG
t:on the {x}	QO>F[
t:on to it	:G=aQ
t:on us .	?MEEa
t:on your account	78f;T
t:on your card	5:a3c
t:on {x} !	BM@bI
t:on {x} #	BL?:f
t:on {x} :	LIY?Q
t:on {x} ;	MC7PV
t:on {x} and	OVL1W
t:on {x} for	^N?=P
t:on {x} is	BMHBb
t:on {x} or	ALELb
t:on {x} so	aKZ5A
t:on {x} the	AIGKc
t:on {x} will	LGECb
t:on {x} with	>NKNe
t:on {x} £	aGJLC
t:on {x} ⏎	GX^K>
t:on ⏎ #	8BRHX
t:one cheque by	aONM?
t:one go by	jONE7
t:one in your	<M_AM
t:one weekend :	@NFBc
t:one year start	;LcJC
t:only if the	aO[D4
t:only up to	=MP@W
t:op {x} .	ZMEY?
t:open at #	@OIR_
t:open balance #	?LLLg
t:open date :	CMEHh
t:open from {x}	VK5^F
t:open late on	3MD^M
t:open until #	<N=Bi
t:or before the	eNGG<
t:or before {x}	SD>8X
t:or just after	OQ@CT
t:or the barcode	@OMNa
t:or this form	CNL>b
t:or transfer it	aOJFC
t:ord # reg	HMJJa
t:order # :	EONEb
t:order by noon	BNKFa
t:order date :	?aEJB
t:order you set	UN?FS
t:original hire date	ALDJb
t:other £ #	fLIH=
t:our account by	lMHI5
t:our client account	aOONA
t:our office by	HNbP2
t:our record show	WMX[<
t:our reference :	CMLJa
t:our term are	cOKM=
t:our £ #	UC:MR
t:out for it	6KE>k
t:out for the	RJ>GW
t:out of date	BHoF1
t:out of the	4HQn4
t:out of your	[a*FC
t:out on {x}	cHBQ;
t:outside your door	EMV<Q
t:over # month	@LOOa
t:over # s	;NFBi
t:over to us	RNB>X
t:owe you £	7KHKj
t:owe ⏎ service	?JWFN
t:owed to you	>NKIc
t:owing $ #	gIOL:
t:owner : john	HNHKa
t:p o .	EK@Ha
t:paga hasta el	fG=@:
t:page # of	R@#?c
t:paid $ #	)EG>x
t:paid . ⏎	bK;CA
t:paid by card	/?5By
t:paid by the	1LECp
t:paid by you	hOHM8
t:paid by {x}	FJY=R
t:paid days :	<NJOe
t:paid for .	@FAJg
t:paid for by	RND?U
t:paid into your	8FHMk
t:paid on or	eNFF@
t:paid on {x}	AMGGd
t:paid to the	iNJE7
t:paid to you	-K5Gw
t:paid to your	BIFJa
t:paid up by	jOCH6
t:paid up to	<NgF;
t:paid with thank	EKIEa
t:paid £ #	7L>In
t:paid € #	<NNMf
t:paid ⏎ #	cADG?
t:painter start on	BOB?g
t:part and labour	=M]CM
t:part £ #	gKNO9
t:pass {x} #	GJ7Jh
t:patient id :	FNELc
t:patient moodley kavitha	JIIGa
t:patrick's day clos	FNIGb
t:pax s ⏎	IMIKb
t:pay # ⏎	?MHMb
t:pay $ #	[GC>K
t:pay at sdge	cMIB?
t:pay at the	lNL=7
t:pay by :	aNLK@
t:pay by {x}	3MIcU
t:pay by ⏎	hBLL9
t:pay date :	<NJOe
t:pay it by	cHJCA
t:pay no later	gNKH8
t:pay noth until	BOIMa
t:pay online before	gNKJ:
t:pay online by	_ONI@
t:pay period {x}	<MFOh
t:pay the claimant	fMLI9
t:pay this amount	eJCA=
t:pay this bill	aOMH?
t:pay this by	aNMM?
t:pay you #	7NLLi
t:pay you the	1LKKo
t:pay £ #	a7:6M
t:payable $ #	ZJ@;O
t:payable by you	oMKH0
t:payable by {x}	8NMJh
t:payable in advance	dNLG>
t:payable in full	fNKL7
t:payable on or	VI?@Q
t:payable to the	TM@BP
t:payable to you	+K=Du
t:payer pour le	bKHI@
t:paying your bill	aOMH?
t:payment # #	DNLOa
t:payment # $	kHNO5
t:payment # ⏎	i@IA=
t:payment $ #	=j<GN
t:payment and coverage	LObF>
t:payment date :	-GKNt
t:payment due :	2A@?p
t:payment due date	Y5<?N
t:payment due on	8NNKh
t:payment is due	MaBA:
t:payment of #	gGHJ;
t:payment of $	0CEJs
t:payment on account	n>LF7
t:payment term :	fKIL;
t:payment to you	0F>=r
t:payment will be	;V>=a
t:payment £ #	_UA;D
t:pencill you in	GOH@e
t:period # ⏎	PM9X]
t:period . ⏎	:LZ[H
t:period : {x}	>IeCB
t:period from {x}	JNmL4
t:period of charge	CKBMf
t:period of insurance	DIaFC
t:period up to	JOaBA
t:period {x} to	Q>[DG
t:period {x} {x}	XF@LN
t:period ⏎ lot	>KBLh
t:period ⏎ {x}	7C4Bp
t:periodo : del	CNLFd
t:periodo : {x}	HODMc
t:periodo de facturación	@MEGf
t:periodo facturado :	:MBIi
t:permit for the	ELaFB
t:pick it up	@L<>e
t:pick up from	>J:?j
t:pick up until	<L?eE
t:piece total #	DJILa
t:place in the	>M_[?
t:plan : #	;NjI6
t:please ignore the	>OGGd
t:please let us	lNH7>
t:please note the	8K;@m
t:please pay $	aOMMB
t:please pay before	bNLN>
t:please pay by	_JIS@
t:please pay the	uNMF.
t:please sign the	FNK_@
t:plot # b	EJ;Bg
t:plus tard le	R?JMN
t:pm on {x}	<M@?m
t:pm ⏎ to	KNk@5
t:po box #	PCZ?K
t:point : #	HK@Gb
t:policy bd #	NO<Od
t:policy declaration ⏎	MO;Ig
t:policy effective date	AL+Kz
t:policy expir on	LOcI=
t:policy no .	;MELe
t:policy number :	9HLC]
t:policy period .	AMaJD
t:policy period :	GHjB:
t:policy period {x}	IMxM)
t:policy premium $	GKcJ>
t:pop in and	UJ@<[
t:pos : #	ENH>i
t:pos no :	KNHLa
t:post to you	@JY8V
t:postmark no later	gNFA<
t:power of attorney	DMdL@
t:power will be	RL>A^
t:premis . #	KNANa
t:premium $ #	XFaD=
t:premium fees ⏎	JNEKc
t:premium of £	cEHMA
t:prend fin le	<Ca>H
t:present cover runs	IOdO=
t:previou balance $	?KOPb
t:price is due	oJD<2
t:price of #	AJAHc
t:price of one	CN>Ef
t:print time :	INMFa
t:prior read :	dNON;
t:promoción válida del	DMIIb
t:promptly . if	aOMH?
t:purevax rabi vaccine	GKEBa
t:put it right	aNH?F
t:put you on	OM@XL
t:période du {x}	EL;Ke
t:qty : ⏎	INMFa
t:quickborn ⏎ finanzreport	FKHLa
t:r # #	iZ*3@
t:r # .	aMHDA
t:r # paid	@NAMg
t:r # ⏎	NMH5V
t:r . ⏎	;K>Ii
t:ra teresa bonfanti	GJCDa
t:rabi # :	=I4aE
t:rabi vaccine #	GKEBa
t:ran out on	CK;Jf
t:rata entro il	cKFF?
t:rate # €	jIAM7
t:rate of #	=LNKZ
t:rate on your	8KeKA
t:rate shown are	@K9Ig
t:raúl prieto sanz	BLAEe
t:re : invoice	<NMId
t:reach the treasurer	HMCCe
t:reach us .	bKCDB
t:reach us by	iF5V0
t:reach us no	UOIY?
t:reach us on	>K@@h
t:reach you by	/J6:u
t:reach you on	=NEKb
t:reach your bank	@HHCe
t:read date ⏎	DIDHb
t:ready for collection	a;@7H
t:receipt date :	GNJLa
t:receipt no :	EMEJh
t:receiv $ #	NJL@W
t:receiv thank you	fKMO;
t:receiv within #	UMK@S
t:receiv {x} ⏎	;HWES
t:rechnung # #	,G<Bw
t:rechnungsbetrag # €	bKHI=
t:rechnungszeitraum : {x}	ILBHa
t:recibo de #	6KJMi
t:record up to	KN@Ka
t:ref : #	DJ@Kd
t:reference : #	ENCMa
t:refund $ #	AHF<d
t:registration as a	DLfK;
t:releas on {x}	/L@Ds
t:rely on medical	EOGaB
t:remain $ #	JI_J;
t:remain £ #	dMND?
t:remind you that	KMcI:
t:ren # {x}	HMgL8
t:renshaw born {x}	JJGIb
t:rent # paid	>MIMc
t:rent for the	dJ><B
t:rent £ #	aKHJA
t:rental $ #	?^GLJ
t:replac the one	EMHKa
t:reply to this	FOFb?
t:report date :	JOHJa
t:requir to pay	aNMNB
t:residence premis .	KNANa
t:restmüll : {x}	HN=Lh
t:result will be	HIGJa
t:return after christma	BMEIc
t:return for the	AMB=g
t:return is due	<OH[P
t:return or this	CNL>b
t:return the sign	GONaC
t:return to you	:KB9k
t:ridgefield washington #	;LfK<
t:ridzuan # ⏎	DKGGc
t:right to use	AML?Z
t:rijbewij is geldig	IKeG<
t:ring us by	COGd=
t:rm # ⏎	OF=?a
t:road tax on	QMX=K
t:road will be	@G9Bj
t:roll over .	<JXHV
t:roy ⏎ date	HMGJa
t:rs # .	bJCDA
t:rs # due	oNKC2
t:rs # is	gKGH:
t:rs # ⏎	_B20P
t:rs . #	eS%Y9
t:rue des ecol	iMJK8
t:runs from {x}	_G/UU
t:runs out on	LBiA<
t:runs until midnight	TOaO=
t:runs up to	>NDF^
t:régler avant le	VD::T
t:röteln # :	GNEId
t:s # #	DN<Ji
t:s $ #	];+UK
t:s : {x}	AMyL&
t:s avi katz	FNAJc
t:s ⏎ date	HMGHc
t:safety certificate for	MObN>
t:said no .	eJPC9
t:sat # #	<KELf
t:save # %	<J;?f
t:save r #	?LHKd
t:saw you on	HO?Kb
t:say so by	8KDi>
t:scaffold goes up	BNBKb
t:schedul read date	>IBHh
t:se abonará ante	>KGGc
t:se cargará en	XV<DG
t:seat # a	HJ9XS
t:second half $	HLM^=
t:second payment on	aJLKC
t:second £ #	hJOM9
t:section # d	HL>Lc
t:section for detail	LObF>
t:see it by	LKD@]
t:see the important	LObF>
t:see you on	9MD@k
t:sehr geehrte frau	4BM<^
t:sehr geehrter herr	@DUAT
t:send back the	COHa@
t:send it back	8MTNX
t:send it before	QK=7a
t:send me your	TLCb5
t:send us a	=NBh8
t:sent to your	;K>Dk
t:sera prélevé le	GbFK>
t:server # #	ALKNc
t:service addres bill	>K?Ie
t:service date :	8H[AL
t:service date s	5H]DK
t:service from {x}	JO:Nh
t:service period :	IL6Ke
t:service period ⏎	>KBLh
t:service start date	KO8Ni
t:service will be	]K6MX
t:service ⏎ next	TLB_?
t:session # {x}	AMK;h
t:shall be credit	;CFHi
t:shall be for	GM;Ne
t:shall commence on	AKDMb
t:share $ #	fKML;
t:sheet # of	9JHHj
t:should arrive by	SG><V
t:should be finish	DNCFa
t:should be in	NLD6^
t:should be with	LK9RX
t:should reach the	9NJaK
t:should reach you	8M=<k
t:should see it	=LHId
t:show in the	aLH@C
t:show on your	FMHHb
t:shut at #	_M@<G
t:si paga hasta	aJHIA
t:si vous payez	e@HB>
t:sich bitte bis	=LFaB
t:sie # €	_F>BI
t:sie bis zum	FK9_L
t:sie den betrag	cHHBD
t:sie den rechnungsbetrag	aMMI>
t:sie spätesten am	VD@UJ
t:sig ra teresa	GJCDa
t:sign and send	GOLa>
t:sign up before	?NCEe
t:sign up by	9L:7o
t:since {x} .	IKbY4
t:since {x} and	=MV]G
t:since {x} ⏎	;HD<e
t:small busines check	AKKNa
t:smith ⏎ clos	HNHKa
t:so could you	cNIE?
t:so if you	UOQ;V
t:so that it	]NHU?
t:so that we	UM?XG
t:so you can	<LJDc
t:so £ #	fFDF>
t:soit au plus	eOCA>
t:sold are not	GMC@i
t:sort it by	jMG?9
t:souscrit le {x}	AM;Df
t:spend £ #	AMLJa
t:spätesten am {x}	7GDZ[
t:sr # %	BL:Ik
t:st patrick's day	FNIGb
t:staat klaar .	9GFHh
t:start : {x}	IM?Fe
t:start date :	:KKDZ
t:start on {x}	?L]QE
t:start {x} #	GNR>Q
t:start {x} .	YI;Fa
t:start {x} ⏎	>Fi><
t:state filing statu	KL?Nb
t:statement date :	JK;Gg
t:statement of account	CL=Hg
t:statement period {x}	LN:Mh
t:statement will be	?JFLd
t:statement ⏎ for	EMCMb
t:statement ⏎ from	MO>Nd
t:statement ⏎ this	IOEMa
t:statu : active	EK_J@
t:statu : approv	<GCDf
t:statu d #	GK<Md
t:stay # h	EOGNa
t:still be claim	@MMTO
t:still to come	bOMM?
t:still unpaid after	eOJK;
t:still unpaid on	gLII9
t:stop work at	?NWGR
t:stop work on	DKdF>
t:su cuenta el	VV>DH
t:su tarjeta de	FKbH>
t:summon to appear	BNFGd
t:sunday to thursday	COFBb
t:supplemental information ⏎	KMaKB
t:sur votre compte	HX:RK
t:surgery : flu	HOIBa
t:svp head of	HNGMa
t:switch off on	>HSKU
t:t # ⏎	=K[IO
t:take place on	1HBDp
t:take the £	_>LLF
t:take this from	9>KOl
t:taken care of	dMFDA
t:taken from your	Q@CJU
t:taken off your	V^@T?
t:tan wei ling	BC@Aa
t:tard le {x}	DNG>c
t:tariff finish on	MN>Ob
t:tax # %	9LEMj
t:tax # rd	aMCJB
t:tax $ #	eMLN;
t:tax and file	CNL>b
t:tax invoice ⏎	,H=A~
t:tax on the	QMX=K
t:tax parcel #	=LNLd
t:tax voucher #	aMGF@
t:tax year #	HNFLa
t:tax year ended	=MEKd
t:tax year ending	AK5Mk
t:tax year to	IN9Mh
t:tb # #	ALJOa
t:tel : #	CMBKi
t:tell me by	=NZXD
t:tell us by	6JcS7
t:tell us what	GOAb@
t:ten work days	6M>Oi
t:tenancy of the	?LkM5
t:tenancy start date	EM>Kg
t:teresa bonfanti nata	GJCDa
t:term # {x}	@M:Gk
t:term : #	kBW;3
t:term are #	hMEK7
t:term begin :	CM9Gi
t:term begin on	BNKGa
t:term due {x}	:MIFg
t:term is for	;LcJC
t:term {x} to	CN>Gh
t:term £ #	?KIKb
t:term ⏎ the	@KTLR
t:termination of employee	HL>Lc
t:terug . ⏎	?JDCc
t:than you paid	fGLH?
t:than {x} .	=MCV[
t:thank for the	BOLMa
t:thank for your	=LF^Q
t:thank you !	>IH@i
t:thank you .	PK9QS
t:thank you for	BD8>l
t:thank you £	fFMO<
t:thank you ⏎	IJH=[
t:that fell due	=NF?e
t:that is by	PG1c?
t:that is until	YOaC<
t:that it arriv	aNJW?
t:that was due	[N@FM
t:that was to	EP@Ld
t:that we have	XND]8
t:that £ #	dMHL=
t:the # st	aLEIA
t:the # th	[C:9P
t:the $ #	=H:5p
t:the agreement is	<NHJh
t:the arrangement to	<ONNc
t:the back of	aJC@E
t:the bank holiday	NE@CZ
t:the bank said	eJDE<
t:the bank will	gIBK<
t:the barcode on	9NIMh
t:the book for	COJe=
t:the card on	8^:JU
t:the card you	:M7Dm
t:the close of	fKP=;
t:the collection plann	BDLJf
t:the contract for	@MhJ9
t:the date of	XK_I=
t:the day after	Lb3?O
t:the day before	mN>88
t:the day you	EOCLa
t:the desk by	OMF<[
t:the direct debit	6aFCU
t:the draw is	?NG^I
t:the enclos coupon	bOKJ>
t:the end of	[Ea9A
t:the even of	nNJB3
t:the fire station	@K9>j
t:the first deposit	>KFDg
t:the first of	h[?E3
t:the first payment	O>FIW
t:the first time	Q[<HO
t:the first £	]=FNJ
t:the flower rota	@OKd=
t:the form by	^MC?R
t:the free #	9Hp=1
t:the full sum	cMBH@
t:the gate on	<MRE^
t:the ground rent	]I@HI
t:the heat in	AK8Bf
t:the important payment	LObF>
t:the instalment that	cOML>
t:the insurer has	BMBFa
t:the issue of	@JXFM
t:the keys on	LKdB9
t:the last #	GL?Ca
t:the last day	0Hf[=
t:the last time	XKaH>
t:the lease shall	IN8Oh
t:the lease term	7IaII
t:the lot .	WNJ@S
t:the mail by	>ME;f
t:the meet itself	FMHKa
t:the money by	QLC=W
t:the money in	bOKFA
t:the money on	mJBA4
t:the money should	>NZ>V
t:the morn of	WJC@O
t:the new amount	5FHMn
t:the new one	[L=HP
t:the new price	J_a>4
t:the next one	IK=[Q
t:the night of	[I;<T
t:the office by	VNJY9
t:the old one	HN;Lf
t:the other driver's	TM=;Y
t:the other half	fOND;
t:the other side	@NGHb
t:the other £	fLIH=
t:the pawn shop	cM@EC
t:the payment of	/GH=u
t:the period :	@L2Et
t:the post by	9ME@j
t:the premis on	;Mi@:
t:the price of	7I,Cz
t:the public on	@NFGa
t:the registry on	8LCaX
t:the relevant law	?L0Jp
t:the remain £	dMND?
t:the reminder dated	;ONIf
t:the residence premis	KNANa
t:the rest by	ZNK?N
t:the right to	=NW]D
t:the school office	cNGL;
t:the season on	:KVAR
t:the secretary by	AOJe=
t:the shop .	]N]E7
t:the summer term	MOU?T
t:the tax and	CNL>b
t:the tax year	=MFKd
t:the tenancy is	DNdM>
t:the term of	;MbJB
t:the treasurer by	jNB=7
t:the two year	GMcK>
t:the validity of	BNaa<
t:the week of	3MHAr
t:the year .	eI<CC
t:the year ending	?JYIL
t:the year to	XK/@b
t:the £ #	T80-a
t:the € #	MHB:Z
t:their £ #	OMM>W
t:there is noth	:MKIg
t:there will be	=IA?k
t:this agreement is	FLGKa
t:this bill by	aOMH?
t:this bill to	6NHBn
t:this by direct	@dMG=
t:this coupon .	CM9Bh
t:this from your	]8HNI
t:this is not	AJB@d
t:this lease agreement	LMHLa
t:this letter .	KNBc:
t:this policy will	KNANa
t:this price is	<JQH^
t:this section #	HL>Lc
t:this up by	cNHA?
t:this will be	?^XL@
t:this year .	aH7JN
t:this year's cover	LO<Nf
t:three lump :	?OFOc
t:three week .	TJ>AV
t:three year .	8KXFZ
t:three year and	CKeJ<
t:through on {x}	gLCJ:
t:tick the box	FODaE
t:ticket for the	SJY=M
t:ticket no .	:L?Il
t:time : #	FNDKa
t:time for compliance	ZH;>U
t:time up to	bMIL7
t:title : svp	HNGMa
t:title date :	GMGLa
t:title title date	GMGLa
t:to # %	@L5Gm
t:to # :	?M]?J
t:to # am	?K=@m
t:to # on	:L>Am
t:to # pm	>Nc^8
t:to # ⏎	>ICZO
t:to a close	GNaJD
t:to an end	3GZ<O
t:to be clear	iNGC8
t:to be given	bL@a1
t:to be hand	KI@aI
t:to be here	dOIE=
t:to be in	lL94=
t:to be lodg	XK;U@
t:to be on	dN?X9
t:to be out	=MN?_
t:to be paid	eE@5D
t:to be renew	BMhG8
t:to be settl	tJ;8/
t:to be submitt	9K9j:
t:to be with	RL6^D
t:to clear by	gOH<?
t:to do so	?N^U8
t:to end on	:J[CQ
t:to file form	UMD=P
t:to have effect	CLeAA
t:to have it	pME>1
t:to its close	?IM@Y
t:to its end	KOeN9
t:to its natural	EOfE;
t:to keep the	RKX;P
t:to keep your	eC>8H
t:to look after	IMaLC
t:to me before	]NI@K
t:to me by	_K=LJ
t:to midnight on	aOaL8
t:to pay .	hKEA;
t:to pay :	gJBL;
t:to pay anyth	;M?Bf
t:to pay before	=NIGc
t:to pay by	ELD>_
t:to pay it	aLD=E
t:to pay on	aJQJ?
t:to pay r	<ONNc
t:to pay the	VK:9T
t:to pay until	AOJIb
t:to pay without	cMLK=
t:to pay you	%MBC{
t:to pay £	b9?=J
t:to reach the	UNAZ@
t:to reach us	[J>V@
t:to reach you	:NC@h
t:to run out	DNhF7
t:to send it	^ME<K
t:to tell you	KOT>]
t:to the card	7M7Bo
t:to the court	LOHc8
t:to the end	?LMFX
t:to the office	@OIaC
t:to the public	@NFGa
t:to the treasurer	cNJD<
t:to this summon	FOFb?
t:to us before	@OHQU
t:to us by	aINU2
t:to use the	AML?Z
t:to you .	=MKEe
t:to you :	"FC?~
t:to you and	COEGa
t:to you by	'KC8{
t:to you for	=OSMX
t:to you on	9DQ1i
t:to you until	@NXa4
t:to you up	?N[GK
t:to you £	5LMLj
t:to your account	)[7Ee
t:to your bank	G:B>d
t:to your card	CKP9]
t:to your door	DLIBc
t:to your saving	<[FLQ
t:to your visa	SW@IJ
t:to {x} .	PC'YT
t:to {x} :	jMEG6
t:to {x} ⏎	]7/(Z
t:to £ #	0[^aJ
t:told to pay	QMK>S
t:top it up	kG=F:
t:top up of	8cBMF
t:tot en met	M>SWE
t:total # #	DLEKc
t:total # kg	DJILa
t:total # €	c@CJA
t:total # ⏎	cKIF?
t:total $ #	OYD:P
t:total : #	;aGGJ
t:total qty :	INMFa
t:total rs .	bMJK<
t:total £ #	L<CFa
t:toward premium due	6MF<j
t:transaction # ⏎	GOGOa
t:triddel # fake	bNKB@
t:try your card	gE?H9
t:ttc : #	cRHJ;
t:turn into a	aMPI<
t:twelve # month	@L^MF
t:two bags of	JL>M^
t:two year .	>LkH9
t:ueber internetbank vom	FMGJb
t:uhr . ⏎	?NH]I
t:uhr statt .	BIGHa
t:uiterste betaaldatum :	_J@]9
t:um # uhr	=HDEf
t:under # s	UF:DX
t:under the plan	SJ=GW
t:unit # ⏎	8a7HK
t:unles it is	fOCK=
t:unles you tell	8L[QB
t:unles £ #	eNAM@
t:uns eingegangen .	DL;Cg
t:until # :	AOaID
t:until # pm	9N<Ak
t:until {x} .	0]JHa
t:up by {x}	8LE=m
t:up for level	cMIB?
t:up for the	;NJLg
t:up front .	JKD;]
t:up to #	9L^BN
t:up to date	^M_A6
t:up to midnight	aOaL8
t:up to {x}	TD1>b
t:up to £	2CHaX
t:us by #	@OGbC
t:us by {x}	@H[6V
t:us have this	iND?<
t:us know by	9NaSE
t:us know that	CN9Fg
t:us no later	PN@YH
t:us on or	MO_D?
t:us to look	?NHbB
t:usd $ #	BLJMa
t:use it before	@LVCU
t:use it by	:Ie;L
t:use of the	HOkL4
t:used up to	=MQ>[
t:used ⏎ accident	GD=Ea
t:usual day new	DIGAb
t:uw rijbewij is	GIjD6
t:v # #	?K4>n
t:v # ⏎	JL=Mb
t:vaccine # year	GKEBa
t:valid from {x}	EJd>B
t:valid up to	DMoE0
t:validity of your	FNaF@
t:value £ #	BNaJA
t:van {x} tot	FLZ>K
t:van € #	C@7:e
t:vehicle tax for	?L[JJ
t:veos : ridzuan	DKGGc
t:vic # issue	ENFNb
t:vigor hasta el	=L[EL
t:visa b a	FKEHb
t:vom {x} bis	?HSAW
t:vom {x} ist	LO=Md
t:von # eur	N<?Ca
t:von # euro	S_A@D
t:von # €	O467a
t:votre compte le	OY@5J
t:votre contrat santé	FM7Ki
t:voucher # ⏎	aMGF@
t:vous avez jusqu'au	XE@X6
t:válida hasta el	=HIC^
t:w e f	ZH9CW
t:wage will be	@KJLa
t:want its money	9OHKi
t:was $ #	BM;Fc
t:was cancell on	NNBNa
t:was clear on	ANNOb
t:was declin .	YJH@R
t:was due on	ZNJ>J
t:was due to	LO;Kf
t:was install on	NOANa
t:was paid by	@NLM_
t:was paid in	ANIMa
t:was taken on	ALHLd
t:washington # next	;LfK<
t:water will be	DI9Lj
t:we ask for	fIA7@
t:we can hold	fL98J
t:we can only	<Of^7
t:we confirm that	ANBMd
t:we gave you	7KcBC
t:we got your	7GGFh
t:we had your	AJANf
t:we have it	?NBaU
t:we have your	hLM>?
t:we hold it	cOT8>
t:we hope to	aMF;L
t:we must ask	MOaA=
t:we must have	^LQR2
t:we must receive	eOJFA
t:we need it	eOLG=
t:we need the	fNFT6
t:we need to	QNGZ?
t:we need your	TLG^9
t:we owe you	/ICKs
t:we pay you	;MJIf
t:we receiv your	<KKLg
t:we set off	UKF@T
t:we will collect	XbFJ6
t:we will pay	6HHKk
t:we will send	6ILIk
t:we will take	hBNO9
t:we'd be grateful	aMKFA
t:we'd like to	IOI<g
t:we'll charge your	0bFJO
t:we'll collect this	;cKE@
t:we'll have the	CF=@c
t:we'll keep it	NLUa7
t:we'll take the	^9KNH
t:we'll take this	?ZJMM
t:we'll try again	SGJ?U
t:we're chang our	?NFMe
t:we've seen your	EOHGa
t:wednesday {x} ⏎	:Na;Q
t:week . ⏎	[LD@L
t:week before you	_L><J
t:week ⏎ forecast	GMDJa
t:weekend : {x}	BNEBb
t:went through on	BLDNa
t:what you owe	jL@?9
t:what you paid	4LK<m
t:wheeler loan xx	7LEJi
t:when to file	UMD=P
t:when you fetch	aKKIA
t:when you spend	EMCMa
t:which make it	aNIIC
t:which was due	HOBJa
t:which will be	9^>LR
t:wij verzoeken u	aLJF>
t:will be a	>KFJf
t:will be added	YB?DR
t:will be asked	a@=a;
t:will be at	7HZBY
t:will be automatically	IbKN<
t:will be back	CMKIa
t:will be bill	n=EN3
t:will be cancell	<LhJ<
t:will be charg	"tG;:
t:will be claim	?ZCDP
t:will be clos	9GXGS
t:will be collect	:]GAO
t:will be credit	==@Kj
t:will be debit	dH1CM
t:will be deduct	1_ENV
t:will be draft	@MLNb
t:will be drawn	e?BK@
t:will be hand	6IBIm
t:will be held	;HF^L
t:will be in	'BX/j
t:will be includ	6@BLp
t:will be made	4IHHn
t:will be mail	;I<aP
t:will be off	=GK@i
t:will be on	'7E[[
t:will be outside	GOJJa
t:will be paid	:<8Go
t:will be post	>L=Cl
t:will be present	Z>ALR
t:will be produc	ALGMa
t:will be publish	HGCMa
t:will be put	d;;@D
t:will be ready	=D<aM
t:will be releas	>IACi
t:will be renew	GM:Kh
t:will be return	>LHDf
t:will be sent	OE>Da
t:will be shut	8I5Dr
t:will be taken	__5A>
t:will be with	AKKJb
t:will bring it	>LG>h
t:will cease to	FLeH<
t:will collect £	]YGM8
t:will come on	BMJDe
t:will expire on	2<JbI
t:will go into	ECKNc
t:will go off	bB@MC
t:will go to	OF?@[
t:will have the	9MHFf
t:will leave your	KfCI?
t:will no longer	9HdAC
t:will not be	GDY@P
t:will pay the	=KIGf
t:will pay you	<LIKc
t:will reach you	8M<Ij
t:will show on	?KGHh
t:will stop on	GMhL:
t:wind up on	:FXBO
t:winter fuel payment	4MFFl
t:wir bitten um	PE<_;
t:wir buchen den	dEMO>
t:wit ⏎ uw	B@K?a
t:with $ #	X>@<W
t:with effect from	7EWBT
t:with me by	iOH=:
t:with the employer	LOCNa
t:with the one	9_]L=
t:with us before	TL5XN
t:with us by	fJ^4(
t:with us is	;KT<X
t:with us on	SNeC9
t:with you by	)G31~
t:with you on	COHHd
t:with your card	]L_A:
t:with your salary	;CHKe
t:within # days	cB'^<
t:within # hour	>MHZZ
t:work : {x}	ON9Kg
t:world book day	<H=WV
t:would be grateful	cOME?
t:would have been	9NLGg
t:would like to	aMKAD
t:would you let	GODa?
t:write to the	COEd<
t:write to us	=O_V:
t:x r #	mDBM4
t:x £ #	.aENZ
t:year # ⏎	WHM^?
t:year . it	=MdG?
t:year . those	PNaJ@
t:year . you	GObL@
t:year . your	CMiI8
t:year . ⏎	.G;Js
t:year cost £	hG?H=
t:year fixed rate	GOANb
t:year {x} to	FN3Ln
t:york ny #	hGLG:
t:you # by	=ONKd
t:you $ #	)H7?z
t:you . the	ZL^?:
t:you . your	>OEMf
t:you . ⏎	MG7OW
t:you : #	TK=>T
t:you are requir	UKa>>
t:you are to	aOC<P
t:you at the	+JTYb
t:you book before	BMGEc
t:you book by	5MBT_
t:you can give	YOK?V
t:you can have	YN9<]
t:you can send	8Nc7P
t:you can spend	>MUg4
t:you can still	MN:8_
t:you cannot pay	aOMH?
t:you contribute another	GMDJa
t:you do not	3M8[a
t:you don't have	<OCFd
t:you down for	=NWPP
t:you fly home	@O8aO
t:you for settl	;MJGf
t:you for your	OI8Ga
t:you have #	PJk>-
t:you have been	]LN?G
t:you have not	RO^?=
t:you have the	KJG3^
t:you have to	QM9a:
t:you have until	gKI2>
t:you hold for	DMhG8
t:you hold with	DMeG<
t:you leave canada	WJ^@@
t:you let us	UNTP;
t:you moved out	INBIa
t:you must have	7Ln29
t:you must tell	?NcEC
t:you need not	8NIHi
t:you need to	gIEX)
t:you no later	<OZ?Y
t:you on tuesday	EOIHb
t:you on {x}	<Ka7Q
t:you order by	AOHBe
t:you paid $	8JK>i
t:you paid for	3G:am
t:you paid on	5NLIl
t:you paid with	BNBIb
t:you pay the	aMJJA
t:you said you'd	fJEI:
t:you set up	UN?FS
t:you should see	;KGHf
t:you sign up	BNE?g
t:you tell us	;LTWC
t:you that the	RMC>a
t:you through to	=LSCT
t:you to pay	OJ=<Y
t:you to stay	HMeE9
t:you told us	GNBDb
t:you took out	IMgL8
t:you up to	ZM_95
t:you will have	<MaFa
t:you will not	?GOE[
t:you will see	9EJNj
t:you won't be	;L6Fk
t:you £ #	1>9>u
t:you'll be paid	6FGKl
t:you'll have it	=NUE_
t:you'll have the	7MWCe
t:you're in the	JOJe;
t:you're on the	aLB>N
t:your # %	EOiO7
t:your # month	:LpJ2
t:your $ #	OF9;a
t:your . ⏎	>MJCe
t:your account by	,G@Cv
t:your account on	bA3@M
t:your agreement for	FMjK6
t:your annual statement	BIBHd
t:your appointment with	FKE6k
t:your autopay mandate	=ATK^
t:your bank account	6a[9K
t:your bank by	2EC8t
t:your bank on	__5A6
t:your bank within	<JCDf
t:your bill is	NJ@FW
t:your bill of	Y;CMT
t:your bill promptly	aOMH?
t:your blue badge	LMaMD
t:your card .	9KSAc
t:your card again	_E;GJ
t:your card by	L<68a
t:your card in	?OFOc
t:your card on	]HI8K
t:your card says	=DaEI
t:your card will	__FI9
t:your check by	fOIH:
t:your check up	INEDc
t:your cheque account	U]JO;
t:your cheque for	aNICE
t:your claim for	KNCMa
t:your cloud storage	EFW@Q
t:your debit card	[>[NA
t:your deposit of	BNIGa
t:your door by	AOD>g
t:your driv licence	MOeM;
t:your employer has	9M>Gd
t:your energy bill	ANMNa
t:your expens claim	?KNMb
t:your final bill	@NJKa
t:your first day	6J9[a
t:your fixed term	MOeM;
t:your form of	EOHIc
t:your free month	_G+Ea
t:your free trial	FIjL8
t:your june payment	Sa?:E
t:your last bill	CNNPa
t:your letter of	JM?Me
t:your maternity pay	EN>Md
t:your moor at	9MJG[
t:your move :	AKCHc
t:your name on	9N<bK
t:your new car	KK@Ia
t:your new card	BE;@e
t:your next bill	6HDIk
t:your nominat account	=IJKd
t:your old passport	KN?Lb
t:your old phone	HL>VY
t:your pay on	4_KON
t:your payment by	bNKJ>
t:your payment of	@FBHe
t:your payment on	0=GLq
t:your professional indemnity	CMbL@
t:your registration as	DMbL@
t:your return is	FOK@c
t:your return on	@KB_F
t:your return or	CNL>b
t:your right to	BNjE7
t:your salary on	5a<HZ
t:your saved card	7[FIV
t:your saving account	VV=IG
t:your share of	HMB>a
t:your state pension	CGDHd
t:your student visa	HOjH7
t:your subscription .	CMCKc
t:your tax return	2J?aW
t:your trial of	bLVL2
t:your wage on	jD@@;
t:your £ #	X86=T
t:your € #	cMaG7
t:zahlen sie spätesten	ZKFY=
t:zu # %	9I;Ei
t:zu zahlen #	aHDI>
t:zusätzliche ip #	ALKNc
t:{x} # #	/A:B~
t:{x} # $	ADFMd
t:{x} # am	7E9U^
t:{x} # b	EKcJ>
t:{x} # mile	GJ7Jh
t:{x} # pm	AJ<4o
t:{x} # through	HNENa
t:{x} # to	GK=TR
t:{x} # €	g<CB>
t:{x} # ⏎	*W1Tj
t:{x} $ #	_"-@L
t:{x} . balance	aMDCG
t:{x} . first	^<?6L
t:{x} . from	9a=JK
t:{x} . if	.J.hS
t:{x} . it	JKO;a
t:{x} . la	8L?Ci
t:{x} . no	;MC@j
t:{x} . on	4L]GR
t:{x} . pay	lLGA4
t:{x} . we	WIX7G
t:{x} . we'll	6D5[^
t:{x} . we're	TJF?W
t:{x} . you	bGBAQ
t:{x} . your	V@=5a
t:{x} . ⏎	'>,ch
t:{x} : #	XH@;X
t:{x} : $	dMDK>
t:{x} ; the	dHTB:
t:{x} ach deposit	:MNOf
t:{x} after #	AMFGc
t:{x} and end	JOaO@
t:{x} and ending	RKmM1
t:{x} and ends	JNhN8
t:{x} and have	eNBE>
t:{x} and open	HNLDa
t:{x} and reopen	DNDHe
t:{x} and should	BL>>g
t:{x} and the	VG24]
t:{x} and we	aKF?C
t:{x} and your	<N3_c
t:{x} and {x}	)E0C~
t:{x} at #	6?cRL
t:{x} at the	TJC:X
t:{x} balanc payment	DNLOa
t:{x} date :	CL@Kf
t:{x} date due	nOKJ2
t:{x} date of	GMcL@
t:{x} delinquent after	>KMNc
t:{x} from #	@LDL^
t:{x} march ⏎	?LIMf
t:{x} mon {x}	IIHBb
t:{x} mrs l	JL?Lc
t:{x} paid ⏎	oKC@1
t:{x} please .	DNJFa
t:{x} purevax rabi	GKEBa
t:{x} r #	&f;EJ
t:{x} rechnungszeitraum :	KNEKa
t:{x} rent #	@JLLc
t:{x} rt #	EJJJa
t:{x} so the	9MJHi
t:{x} to {x}	g9>KF
t:{x} tot en	?M<Cl
t:{x} um #	BIGHa
t:{x} up to	BMaJC
t:{x} used ⏎	FICDa
t:{x} {x} #	GLILb
t:{x} {x} july	=J=Kk
t:{x} {x} {x}	VJ;CZ
t:{x} {x} ⏎	P;P+U
t:{x} £ #	Yh2Q0
t:{x} € #	i=GF:
t:{x} ⏎ #	aRa"0
t:{x} ⏎ $	Xc>H1
t:{x} ⏎ aais	FK@Ae
t:{x} ⏎ account	GHCAa
t:{x} ⏎ amount	eMLG=
t:{x} ⏎ annual	IMIBa
t:{x} ⏎ application	FNLa@
t:{x} ⏎ balance	dKFA>
t:{x} ⏎ bill	?L:Hj
t:{x} ⏎ book	BOBBc
t:{x} ⏎ check	HL<Lf
t:{x} ⏎ collect	[>;?W
t:{x} ⏎ concert	?LHIe
t:{x} ⏎ date	TDF7Y
t:{x} ⏎ departure	IJAEb
t:{x} ⏎ die	EL>Cc
t:{x} ⏎ discharg	CKDCd
t:{x} ⏎ due	GF<SW
t:{x} ⏎ end	ELeI;
t:{x} ⏎ expir	DItE+
t:{x} ⏎ expiry	LLaI?
t:{x} ⏎ fecha	XH=9S
t:{x} ⏎ final	fHIE;
t:{x} ⏎ first	<J><j
t:{x} ⏎ for	>N6Ep
t:{x} ⏎ fri	GMICc
t:{x} ⏎ friday	ELHCa
t:{x} ⏎ instalment	fKMN;
t:{x} ⏎ last	lV<4:
t:{x} ⏎ new	XH3A^
t:{x} ⏎ next	@3aUF
t:{x} ⏎ notice	GM<Jd
t:{x} ⏎ on	DK:Fi
t:{x} ⏎ paid	9M:Fr
t:{x} ⏎ pass	HL9Lf
t:{x} ⏎ passport	CM9[]
t:{x} ⏎ payment	dBHE@
t:{x} ⏎ period	CK9Mm
t:{x} ⏎ real	HIJ?c
t:{x} ⏎ receiv	=NKFc
t:{x} ⏎ second	aEG4T
t:{x} ⏎ service	8J]9M
t:{x} ⏎ start	CNELc
t:{x} ⏎ statement	CNILa
t:{x} ⏎ tax	DNbMA
t:{x} ⏎ term	AL9Bn
t:{x} ⏎ the	KFaBI
t:{x} ⏎ to	/CqA5
t:{x} ⏎ u	>NACj
t:{x} ⏎ valid	<Du9/
t:{x} ⏎ we	5IE>m
t:{x} ⏎ we'll	f7@>B
t:{x} ⏎ you	OF6XT
t:{x} ⏎ your	;JI6a
t:{x} ⏎ {x}	JMGCb
t:{x} ⏎ £	T<GIR
t:£ # .	_J8"S
t:£ # a	ZZG7K
t:£ # and	aE?8N
t:£ # are	cNFED
t:£ # arriv	BKEIa
t:£ # back	@LH9f
t:£ # by	U>=SM
t:£ # cash	6I^DL
t:£ # come	=F;Mk
t:£ # deposit	@OOJa
t:£ # due	G=C3a
t:£ # each	ZDC=M
t:£ # fitt	DNKBa
t:£ # for	_8.RI
t:£ # goes	a@:JK
t:£ # has	lLHC4
t:£ # if	[G=3P
t:£ # in	O9@SV
t:£ # is	aa:6E
t:£ # must	oLIB5
t:£ # now	eLGO;
t:£ # of	:M]CU
t:£ # off	:MCFk
t:£ # open	aGNJA
t:£ # or	cMG<E
t:£ # paid	F9CB_
t:£ # per	_IF?E
t:£ # please	mKKC2
t:£ # pp	AILJd
t:£ # reach	EGMHa
t:£ # settl	5JLIk
t:£ # this	]H<?T
t:£ # through	bLCLA
t:£ # to	aBU-D
t:£ # total	:NNLf
t:£ # was	:KIMk
t:£ # when	aJJMA
t:£ # will	H^4?R
t:£ # with	WE=FP
t:£ # within	XL>JL
t:£ # you	;NJNf
t:£ # {x}	e6@Z;
t:£ # £	KY=CS
t:£ # ⏎	YE1'b
t:ª parte il	=LGId
t:ª rata entro	cKFF?
t:à # h	JL?f8
t:à payer pour	bKHI@
t:à régler avant	VD::T
t:à son terme	ILaJ?
t:à échéance le	;IZDM
t:überweisen sie den	jIG;>
t:überweisen wir ihnen	>MKLb
t:überweisung bis freitag	JMEGa
t:überwiesen . ⏎	?HFWR
t:€ # .	^a42H
t:€ # by	cJE7C
t:€ # clear	?NNOa
t:€ # for	R]7AJ
t:€ # from	NZ?JK
t:€ # in	3MDBn
t:€ # is	AKDAd
t:€ # per	4JeAF
t:€ # receiv	?J[KK
t:€ # until	TK=BU
t:€ # voor	<LHJb
t:€ # want	NIJa7
t:€ # will	6G>Kk
t:€ # wordt	pIFL/
t:€ # €	BHDKi
t:€ # ⏎	STF"N
t:€ . das	OH@JV
t:€ . ⏎	]S22L
t:€ am {x}	aKIMA
t:€ ist am	;MGNd
t:€ le {x}	fLLK;
t:€ si paga	MGIa=
t:€ si vous	aNLJ@
t:€ ⏎ #	aHMN@
t:€ ⏎ auszahlung	:GCBf
t:€ ⏎ bitte	gGF=;
t:€ ⏎ con	aNHGA
t:€ ⏎ der	4TFC_
t:€ ⏎ exigible	hCGJ8
t:€ ⏎ fecha	X.F>Q
t:€ ⏎ fällig	^E;BH
t:€ ⏎ prélèvement	g:FL=
t:€ ⏎ wir	aJIHH
t:€ ⏎ zahlbar	XD?CO
t:€ ⏎ à	pDAB1
t:€ ⏎ échéance	j><J7
t:₹ # ⏎	=ECGg
t:⏎ # #	"A8F~
t:⏎ # %	bI0@L
t:⏎ # .	"=?3~
t:⏎ # :	6IZEM
t:⏎ # b	?KoA2
t:⏎ # dob	EK;Kf
t:⏎ # e	aHMM@
t:⏎ # ksh	aIIL@
t:⏎ # n	JN3Ml
t:⏎ # nd	U]E?D
t:⏎ # rd	@aNOV
t:⏎ # st	N_B=G
t:⏎ # week	6G5cK
t:⏎ # {x}	b=*DE
t:⏎ # ª	VH@AR
t:⏎ $ #	xd,3%
t:⏎ a check	CMHJa
t:⏎ a cheque	<MNJd
t:⏎ a second	cNKL=
t:⏎ aais :	FK@Ae
t:⏎ ab #	DLDKb
t:⏎ abrechnungszeitraum :	JNFJb
t:⏎ account :	>MCMh
t:⏎ admitt :	GLDIc
t:⏎ agreement #	KNDIb
t:⏎ all on	BDGJc
t:⏎ amount due	JHH@Z
t:⏎ annual meet	BLH<h
t:⏎ as we	EONKa
t:⏎ at the	7NIJm
t:⏎ autopay schedul	>aJJD
t:⏎ balanc payment	cHNN=
t:⏎ balance on	BHNNd
t:⏎ bei zahlung	cMJL=
t:⏎ bill date	IF9Ec
t:⏎ bill dt	ALKLa
t:⏎ bill period	>L,L|
t:⏎ bill to	kMCH6
t:⏎ bite #	gJIL;
t:⏎ bizdate :	FJFIb
t:⏎ book #	GL?J_
t:⏎ book by	?Ja:T
t:⏎ book for	JNHAe
t:⏎ book on	@NHLb
t:⏎ book open	HNJHa
t:⏎ can you	ONAc8
t:⏎ card expir	JJkL4
t:⏎ charge for	GKIKc
t:⏎ check date	AKAMd
t:⏎ clas #	?KfB=
t:⏎ clos :	=LAAu
t:⏎ clos date	?MCJh
t:⏎ clos for	GNHAd
t:⏎ come and	HND:i
t:⏎ con reducción	aNHGA
t:⏎ could you	cOLC=
t:⏎ cover effective	GN@Oc
t:⏎ coverage :	;Ke>@
t:⏎ d #	:Ee>=
t:⏎ dagteken :	HLEIa
t:⏎ date :	"D"H~
t:⏎ date and	GNIIb
t:⏎ date due	iG3Z'
t:⏎ date limite	aJEL@
t:⏎ date mail	BMDKd
t:⏎ date of	HG9U^
t:⏎ date prepar	GN@Kc
t:⏎ date time	BMIKf
t:⏎ dated :	9D9As
t:⏎ datum :	EI>Dj
t:⏎ dd :	>ICBk
t:⏎ delinquent after	mF8K3
t:⏎ depart date	GODLa
t:⏎ deposit receiv	>NOOd
t:⏎ der betrag	?aEHL
t:⏎ direct debit	/VIEW
t:⏎ discharg :	GNEEc
t:⏎ dob :	HK@Eh
t:⏎ doc no	<MGLh
t:⏎ due :	eC/a4
t:⏎ due by	QIF/Y
t:⏎ due date	V;'VK
t:⏎ due in	OKI;Y
t:⏎ due on	mNGH4
t:⏎ due to	8KJ?j
t:⏎ effective :	HM?Ij
t:⏎ effective date	?K5Jp
t:⏎ effective {x}	LMlM4
t:⏎ ending balance	?KHOf
t:⏎ exp .	=DWCN
t:⏎ expiration :	DJiA8
t:⏎ expiration date	HMaK@
t:⏎ expiry date	CHaFC
t:⏎ expiry of	INaM@
t:⏎ facture n	DLHMa
t:⏎ factuur #	DKELd
t:⏎ fait à	@J<<e
t:⏎ fall due	gN@G;
t:⏎ fecha de	JW,]G
t:⏎ file form	UMD=P
t:⏎ final date	bLFN?
t:⏎ final payment	J<KM[
t:⏎ finanzreport nr	CJCLe
t:⏎ first day	<K@<l
t:⏎ first lesson	8MMKi
t:⏎ first payment	I;IK]
t:⏎ flat #	XF/8Z
t:⏎ for the	DN7Kn
t:⏎ forecast if	GMDJa
t:⏎ fri {x}	JMIDb
t:⏎ from {x}	<Ic;A
t:⏎ fällig am	aA36N
t:⏎ für die	7IaJN
t:⏎ good for	;MMI^
t:⏎ good until	FLeJ7
t:⏎ gültig ab	GL:Ih
t:⏎ gültig bis	AKQ?R
t:⏎ gültig vom	LLdL=
t:⏎ health form	HNJd:
t:⏎ het bedrag	=MLLa
t:⏎ hiermit bestätigen	KLAIa
t:⏎ if it	KM9G]
t:⏎ if we	[N_Q2
t:⏎ if you	.JRWT
t:⏎ if your	EOBc@
t:⏎ ihr vertrag	JM<Lf
t:⏎ ihre kündigung	MN@N]
t:⏎ il tuo	=F[8N
t:⏎ in force	GJg>=
t:⏎ in witnes	FNKKa
t:⏎ in your	CJHCd
t:⏎ instalment #	g>LM<
t:⏎ instead of	@N?Lg
t:⏎ interest rate	@MJOb
t:⏎ inv #	=NLOe
t:⏎ invoice #	?KIFe
t:⏎ invoice date	[D<CK
t:⏎ issu {x}	GNbN@
t:⏎ issue date	PJ7Fb
t:⏎ it is	>N?aG
t:⏎ it was	IN?Id
t:⏎ it will	HNCLa
t:⏎ it'll be	DJEIb
t:⏎ la signature	HNDKb
t:⏎ last date	kH:H7
t:⏎ last day	R@[+I
t:⏎ last service	BK,Iu
t:⏎ lot #	>KBLh
t:⏎ lovely you're	JOJe;
t:⏎ mail date	HNDEc
t:⏎ maturity date	9J^FJ
t:⏎ merci de	NJCd8
t:⏎ net #	3JHKm
t:⏎ net pay	>NMOb
t:⏎ next :	eF4f-
t:⏎ next bill	<MGLh
t:⏎ next due	5L<Xa
t:⏎ next inspection	>G+_Q
t:⏎ next meet	9JA^J
t:⏎ next payment	L8A@Y
t:⏎ next service	CJeL8
t:⏎ next statement	A>JDh
t:⏎ not later	rL9:/
t:⏎ notice date	AK:Kl
t:⏎ notice of	JMGNa
t:⏎ office clos	:KD4p
t:⏎ on thursday	BNEaD
t:⏎ open balance	BNMNa
t:⏎ ord #	HMJJa
t:⏎ order by	ANJHd
t:⏎ our term	aOLO?
t:⏎ owing to	<OMNe
t:⏎ page #	>KDKl
t:⏎ paid by	1KLLo
t:⏎ paid in	9NMNg
t:⏎ paid to	=NCMf
t:⏎ parish hall	ENJAf
t:⏎ pay by	pJHI/
t:⏎ pay date	,JGMt
t:⏎ pay on	aNJM?
t:⏎ pay period	9L?Mj
t:⏎ pay this	bONN>
t:⏎ payable by	pLKH/
t:⏎ payable in	hNJL5
t:⏎ payable on	oKIL2
t:⏎ payable to	/KIHq
t:⏎ payment #	hGKN:
t:⏎ payment date	5ILNk
t:⏎ payment due	R3>4U
t:⏎ payment is	EbJD9
t:⏎ payment must	aMNFF
t:⏎ payment receiv	:HOOf
t:⏎ payment term	fKIL;
t:⏎ period :	GK@Id
t:⏎ period ending	HK8Mi
t:⏎ period of	:HWDP
t:⏎ period {x}	@K&K}
t:⏎ periodo :	;L@Ct
t:⏎ pick up	CH?=i
t:⏎ please let	SN?]:
t:⏎ please pay	yLIG,
t:⏎ please remit	cJDB@
t:⏎ please send	?MGTR
t:⏎ please sign	IOK^?
t:⏎ policy effective	DM3Lr
t:⏎ policy period	FGeC@
t:⏎ price held	?LFLa
t:⏎ print :	LOI@f
t:⏎ print date	:LDEj
t:⏎ print time	INMFa
t:⏎ prior read	dNON;
t:⏎ promoción válida	BLBHf
t:⏎ période du	KN=Nd
t:⏎ r #	_;:AH
t:⏎ re :	AOLIa
t:⏎ real tree	?HA[O
t:⏎ receipt :	EKHCb
t:⏎ receipt date	GNJLa
t:⏎ record date	;MELg
t:⏎ refund to	CLGNa
t:⏎ ren #	>GWDO
t:⏎ renew by	;Ij;2
t:⏎ renewal date	<HiH8
t:⏎ rent for	<MJMi
t:⏎ return submitt	JMKFa
t:⏎ return to	CNBg;
t:⏎ see the	FNaCD
t:⏎ see you	<LF=i
t:⏎ send us	QOHa>
t:⏎ serv by	FN@@g
t:⏎ service date	,Db<H
t:⏎ service from	HN:Ni
t:⏎ service period	HK8Ld
t:⏎ session #	=LJ4o
t:⏎ sheet #	?LJIe
t:⏎ spend £	BNMJa
t:⏎ start date	>L>Ig
t:⏎ start your	ENKGa
t:⏎ start {x}	ELpJ.
t:⏎ statement date	=JEHl
t:⏎ statement period	MN@Na
t:⏎ statu :	FLdI>
t:⏎ suite à	:JAIj
t:⏎ tax year	HN4Km
t:⏎ term #	>HPCa
t:⏎ term start	INEFa
t:⏎ thank for	8JHLh
t:⏎ thank you	:JDJj
t:⏎ the agreement	5NJNn
t:⏎ the committee	]KI=J
t:⏎ the concert	@NK>i
t:⏎ the court	:LDEm
t:⏎ the last	aMBJB
t:⏎ the lease	@KTLR
t:⏎ the new	GM9Jl
t:⏎ the next	AMKFb
t:⏎ the other	aN_G9
t:⏎ the payment	>KMLc
t:⏎ the tax	CNL>b
t:⏎ this certificate	LOaL@
t:⏎ this is	<MOI^
t:⏎ this lease	HJaJC
t:⏎ this price	>MCNd
t:⏎ this sum	>OKNd
t:⏎ this year's	LO<Nf
t:⏎ to be	CHK@a
t:⏎ to change	=OJf<
t:⏎ to reach	dMG9J
t:⏎ total #	_LLM@
t:⏎ total amount	pMMK-
t:⏎ uiterste betaaldatum	gFGI9
t:⏎ use by	?IH7d
t:⏎ use code	DOFHb
t:⏎ v #	BKG=k
t:⏎ valid thru	JMeJ<
t:⏎ valid till	<JOaG
t:⏎ valid to	DIa?H
t:⏎ valid until	BHJ:Z
t:⏎ valid {x}	FKbK@
t:⏎ validity :	HJaBB
t:⏎ void after	<ETKU
t:⏎ vom {x}	MOALc
t:⏎ votre carte	EMiI7
t:⏎ ward #	DKHKa
t:⏎ was due	DMLEa
t:⏎ we are	LL>=f
t:⏎ we can	YM?]B
t:⏎ we have	CNDEg
t:⏎ we hope	=OM@h
t:⏎ we need	oMC<3
t:⏎ we will	>gEAP
t:⏎ we'll be	KNKEb
t:⏎ we'll collect	UbJC6
t:⏎ we'll drop	?HLKb
t:⏎ we'll take	?ZJMM
t:⏎ when :	VF9VM
t:⏎ wir bitten	eKJI>
t:⏎ wir überweisen	;LLMe
t:⏎ withdrawal date	gIBM;
t:⏎ you are	<M[,S
t:⏎ you can	TG2[H
t:⏎ you have	aKJ@D
t:⏎ you may	6LMf?
t:⏎ you must	TM6h7
t:⏎ you paid	3NCLk
t:⏎ you told	GNBDb
t:⏎ you were	[N:MN
t:⏎ you will	8FDJl
t:⏎ your #	;KMJW
t:⏎ your balance	6IFOl
t:⏎ your bill	DMEKb
t:⏎ your card	VYXE@
t:⏎ your first	JL:Gf
t:⏎ your last	<fCJ>
t:⏎ your licence	EMaHD
t:⏎ your new	WK_J=
t:⏎ your next	@NKJe
t:⏎ your policy	JMgL:
t:⏎ your two	HMaJA
t:⏎ zahlbar bis	[B8<M
t:⏎ zeitraum :	JNCKa
t:⏎ zeitraum {x}	HM>La
t:⏎ {x} #	7JmI7
t:⏎ {x} through	:JQLU
t:⏎ {x} to	<HI?^
t:⏎ £ #	a49;K
t:⏎ à payer	gIAE7
t:⏎ à régler	lG?A4
t:⏎ € #	^B9DL
w:!	8I5Fp
w:#	[DCEb
w:$	sY8/D
w:%	T?M2[
w:.	N?HNg
w:?	|:/A;
w:aa	7BO>h
w:aadhaar	=LG^O
w:aais	FK@Ae
w:ab	_1D*W
w:abara	@LOIX
w:abbiamo	DNGBb
w:abbonamento	=F[8N
w:abbuchen	>IIKc
w:abbuchung	l;AC6
w:abc	:EaCK
w:abgebucht	?_JLF
w:able	CIR1X
w:ablesung	DHBGd
w:aboard	GM@c@
w:abonar	aH9<I
w:abonnement	ATX7N
w:about	'?NW^
w:above	NCa,L
w:abrechnungszeitraum	@G<Aj
w:abroad	SC?YS
w:abzug	oF;>5
w:accept	S<U_8
w:acceptance	SJ>@[
w:acces	REo50
w:accident	SB5A]
w:accommodation	5@aTR
w:accord	CIWa?
w:accordance	VN:NZ
w:account	fM6GJ
w:accreditation	>LCHa
w:acct	=^DIO
w:ach	.?HKt
w:achat	FI;Hh
w:achetée	>H8Kj
w:acquitter	hLCG6
w:acros	YI8DT
w:act	>NKLc
w:actie	=D)<r
w:action	D[3TU
w:active	9Da:H
w:activity	:H;Cl
w:actual	EHGCk
w:add	fE@KA
w:added	7;-6v
w:additional	aH=CO
w:addres	4DaIQ
w:adeyemi	TF9CW
w:adjust	?OJNe
w:adjustment	9BBIq
w:administration	QJ>DV
w:administrator	>NA_S
w:admission	LD86g
w:admit	0@b6I
w:admitt	EB@>g
w:adult	>IW:]
w:advance	m<(5C
w:advise	^O^D;
w:ae	FLHDc
w:af	V[[:<
w:affect	8G5En
w:afraid	NNZ@P
w:afresh	EMeF:
w:after	P=m2@
w:afterward	:>a6T
w:again	GD>Ic
w:against	dE6OC
w:age	>I=?m
w:agency	cFXS7
w:agent	?BWMU
w:agm	L@4VU
w:ago	XOdE:
w:agre	ZOW+H
w:agree	SM@XJ
w:agreement	3FpBJ
w:ahead	XZ6>M
w:aid	E;a_?
w:aids	>LeDA
w:aim	=JB<f
w:airline	@KA<d
w:airport	?L:@g
w:al	]<*TJ
w:alarm	OHGaE
w:alegacion	4F;n5
w:alert	KM@L_
w:all	IJ><f
w:alle	2D-]Q
w:allen	>aDFI
w:allergi	8NDm3
w:allotment	QH^>E
w:allow	G<Y,R
w:allowance	7JCKj
w:along	OB90b
w:alquiler	TJfF4
w:already	.@"5~
w:als	YAK;Q
w:also	V>Nf8
w:alter	DHGFc
w:alto	7JZ=W
w:altri	@H?Ab
w:alway	dLX76
w:amazon	BKLLc
w:amend	FNHKb
w:among	9J7Jl
w:amount	iC00L
w:ams	GNCFe
w:amy	:K<Bk
w:an	L;R]A
w:angebot	?H7@h
w:angegeben	AEGGe
w:angel	aOILB
w:anna	DMFJa
w:anneli	-aK?Q
w:annika	EMGGc
w:announc	;K6Io
w:annual	RXIa7
w:annuelle	@KQBU
w:annuity	>LSD]
w:another	H;oL5
w:answer	/C0:x
w:ante	R8K[B
w:antiviru	<G_?J
w:anträge	=LBc@
w:anual	J@AH]
w:any	D=?eP
w:anybody	SLd>=
w:anyone	ZH4c;
w:anyth	Z9NRD
w:apartment	RN6Ff
w:apk	CKQ:Y
w:app	P@TXD
w:appeal	<7,mC
w:appear	PG.SW
w:appli	G?T@X
w:applicable	KN=Le
w:applicant	6L=Al
w:applicant's	?MHMd
w:application	@AFS]
w:apply	-@aSR
w:appointment	8=NaT
w:appreciate	ZMC9Z
w:approv	D:07s
w:approval	=If9B
w:apr	UC<BW
w:april	QI9VT
w:aprè	CIg@9
w:apt	;HRB[
w:arbeiten	CFBFa
w:are	R=TVG
w:area	>NE<m
w:aren't	6MS>b
w:around	8=A'u
w:arr	INCHd
w:arrangement	hIP?;
w:arrear	HV2-a
w:arrest	DMKIa
w:arriv	NA/3m
w:arrival	T?0YR
w:arrive	P:L5_
w:artikel	GMAMa
w:asbesto	;MZKQ
w:ascensor	DLFJa
w:ash	;KAGh
w:aside	TLL5P
w:ask	a>Kh0
w:asked	L;R#^
w:asking	OJ7:a
w:asks	]JU=@
w:assembly	?H=]N
w:assess	YJ;?Q
w:assistant	HL8Ii
w:assurance	7Hd=B
w:at	Q?ONU
w:ate	CLC>b
w:atm	AGGHd
w:attend	AG&a[
w:attorney	RMiI4
w:attract	iMBA8
w:au	U9O9V
w:auction	MI5SW
w:audition	AL@Be
w:auditor's	KL<Ma
w:auf	H869j
w:auffrischung	>L>aF
w:auntie	:@=aN
w:aus	07aLG
w:ausgeführt	?E?De
w:ausgleich	dKE<C
w:australia	<NPCa
w:auswei	SJ^@@
w:auszahlung	%965}
w:author	:LF<n
w:authoris	?LcGF
w:authorisation	HN^a5
w:authority	SHlJ0
w:auto	Bad.B
w:automatic	'h+@O
w:automatically	TP3FZ
w:autopay	#tY=0
w:autumn	;BO?Z
w:available	L?K9a
w:avant	M/JaK
w:ave	aJaC6
w:avec	=HU>W
w:avenue	IOJJa
w:average	<JJOf
w:avez	SC6VM
w:avis	QG?=^
w:avise	=LBd<
w:avoid	aC]K<
w:avon	5G7V^
w:award	C9JPY
w:away	I6O?^
w:b	H5]JK
w:baby	6<)Ev
w:bachelor	AKBAb
w:back	2;AjZ
w:bacs	>KE@f
w:badge	C@f9H
w:bags	7L8;p
w:bail	DCQ8Y
w:bailiff	9KW=[
w:bakery's	8JCHh
w:balance	bET/J
w:ballot	2G.hN
w:banco	cK>IA
w:band	jH<0A
w:bank	VX5=S
w:bank's	<GaEG
w:bar	TC95W
w:barauszahlung	CKIJd
w:barclay	8KC>h
w:barcode	6M=Dn
w:bargeldauszahlungsgeb	CKIJd
w:barn	GHF8a
w:barnsley	IO=Lg
w:base	4FZDZ
w:based	WM:GY
w:basi	>NAGd
w:batch	8B7:p
w:bath	>H^<T
w:battery	GK?TZ
w:bay	2]BYO
w:baz	QFE@W
w:be	aLVEA
w:beach	?NVFV
w:bean	:G7aT
w:bear	XE4<_
w:becom	bHL;G
w:become	2FdTK
w:bedrag	_73*R
w:bedroom	BMBKa
w:been	B@@Ji
w:bees	MKCh;
w:before	Z<QSC
w:beforehand	bMUH8
w:befristet	8EW3T
w:began	O=.;k
w:begin	7<UD]
w:beginn	<aC9Y
w:beginner	AF@;h
w:beginnt	EI=Ee
w:begleichen	jID;6
w:beglichen	@MADd
w:behandlung	@KCJe
w:bei	]T?OF
w:beim	R@77^
w:being	^8a%=
w:beitrag	>T>Fa
w:belastung	BIIHg
w:bell	ZJA7O
w:below	ZF6VH
w:bench	TG?AY
w:benefit	@=^3T
w:bent	8GXa@
w:bereit	BIDGc
w:berlin	EJFBa
w:berth	hDN@8
w:bescheid	UC-aG
w:beschlossen	JNCMa
w:beschreibung	9B@<f
w:best	<G><h
w:beste	=JUFa
w:bestellen	ENDEa
w:bestätigen	9EMXV
w:betaal	lD<:7
w:betaald	YF96U
w:betaaldatum	X9<@O
w:betaalt	bA0+M
w:betal	=H?Dh
w:betalen	S@57Z
w:betrag	ZX/JG
w:between	FI6Mh
w:bev	:LFFb
w:beyond	+Ij3B
w:bezahlt	2F>Ep
w:bezwaar	8F6_U
w:bic	:HMKh
w:bicycl	<NEg=
w:bicycle	7IGZZ
w:bien	PD9;a
w:big	8L8Of
w:biggest	ALDHb
w:bij	5C4Yd
w:bike	8UYaE
w:bill	jA.:R
w:billet	<H:[O
w:bin	JBY6U
w:binnen	[D3b3
w:bins	7J>Do
w:bird	SE6?a
w:birth	8J:Lu
w:birthday	1CG&m
w:biryani	?MDJg
w:bis	L4T[G
w:biscuit	GFa>S
w:biscuit's	@FHBb
w:bit	RX_P6
w:bite	bHGDA
w:bitte	h:"q"
w:bitten	[C:a/
w:bizdate	FJFIb
w:black	:E>YX
w:bleibt	?I89j
w:bles	_^9B=
w:blind	NM>Ec
w:block	:AU[O
w:blood	2>2][
w:blue	P>NHS
w:board	<<)b_
w:boat	RJ[:M
w:boathouse	GNaMA
w:body	PI=Ga
w:boiler	O<28f
w:bond	I7L6a
w:bonu	/BEXa
w:book	T<LUK
w:booking	9M8^N
w:bookkeeper	fHFM;
w:booster	8HNd=
w:borehole	TL]@C
w:born	7C5<z
w:both	^BTb2
w:bottl	?I<Pa
w:bought	H3PEY
w:bounc	HF?Cc
w:bound	8NaZI
w:bowl	OH>BZ
w:box	)MbWQ
w:boxe	9GV?U
w:boys	AMOaC
w:branch	@>8Th
w:bras	AJD?h
w:break	LE9bP
w:breakdown	9GnF6
w:breakfast	NG6RU
w:bremen	?GBDf
w:bridge	2@E<h
w:bring	b41HQ
w:broadband	=a[6H
w:brochure	@N;Ig
w:broken	FL@TV
w:broker	[:>FW
w:brokerage	@NOOa
w:brother	8MB<i
w:brought	OC6WV
w:brown	FMT@W
w:buchen	r<EK-
w:budget	>KAIg
w:build	U>U4M
w:builder	JK1<k
w:built	BJ8Eg
w:burial	PLdJ=
w:burn	=JFCi
w:burnley	COFJc
w:bursary	ILG@_
w:burst	;I=Cm
w:bus	N4D7^
w:buse	=GG>c
w:busines	hDB;B
w:but	VC:=a
w:buy	4>I8k
w:buyer	J@.]Z
w:by	V=B^M
w:c	SFK=V
w:c'est	cH;>@
w:cabin	aJB>I
w:cad	BLJMa
w:caduca	-=a;M
w:café	RG>=Y
w:cake	KE73d
w:calendar	jH8;>
w:california	CK@@k
w:call	P8QDR
w:calle	9HbBE
w:came	>E*/|
w:camp	>A6j>
w:campsite	COEIa
w:can	W<DYN
w:can't	D;ia3
w:canada	JD[5O
w:canal	:DG_K
w:cancel	C>Lk6
w:cancell	>ECIf
w:cancellation	CH;Af
w:candidat	XL>BQ
w:candlelight	=E>:j
w:cannot	VGj23
w:canteen	EEE;c
w:cantine	MJ?A[
w:cap	GL[d;
w:car	0X^JN
w:caravan	]LM@E
w:card	M[X<F
w:caretaker	GL9_U
w:cargará	UV<CK
w:cargo	Ib>8F
w:carnet	=LaY9
w:carol	7C9Jk
w:carpet	AM>S[
w:carri	5;IcR
w:carry	?ClHA
w:cars	=L:f>
w:carte	/>aHN
w:case	LB4=g
w:cash	j5#"S
w:cashback	8J=Lk
w:cashier	WG56a
w:cast	ANDCb
w:castle	@IY=P
w:cat	=D@Bg
w:catalogue	=B8<h
w:catch	AMCMd
w:category	GKBAa
w:ce	6UNUL
w:ceas	:Cy='
w:cease	.=x6/
w:cedar	FNMJa
w:cell	EKDHc
w:cellar	?OFFa
w:cemetery	EHC<a
w:cent	:KAAl
w:center	CMKIa
w:centre	<E0Tj
w:ceremony	:G:]P
w:certifi	_NaE6
w:certificate	"<tDA
w:certify	5H>;o
w:cessera	=Gd>?
w:cette	a?JW;
w:chair	GG:]N
w:chance	hMJ@;
w:chang	8<N_V
w:change	7;(qP
w:chapel	EOKLa
w:charg	Bx2,L
w:charge	iaL76
w:charity	?D1ea
w:chat	<OLCf
w:che	aJR>C
w:check	DGQ8_
w:cheer	7@A=m
w:cheese	AF<aV
w:chemistry	EME>i
w:chequ	^Z7U:
w:cheque	bO4ME
w:ches	:GFBb
w:chez	5B-2u
w:chf	XH?HM
w:chicken	9JJWZ
w:chief	aOBGD
w:child	aB4=Q
w:childcare	YLbB=
w:children	8JTA[
w:chimney	8LDBj
w:chinese	COEaA
w:chk	FKFEd
w:choic	;E;i<
w:choir	W@V7J
w:choose	#AYm4
w:chp	AJEFd
w:chrg	EKJKa
w:christma	QZ,(a
w:church	VG9<S
w:chèque	c@65J
w:ci	0a9aP
w:cineplay	=ATK^
w:cita	;J4Do
w:citizen	SJ>^D
w:city	=C5@p
w:civil	DOJKa
w:claim	&MLeT
w:claimant	IE;VV
w:clas	C6RIT
w:class	aF5<X
w:clause	PG<Aa
w:clean	NCD8^
w:clear	i:49K
w:clearance	0CG=e
w:clerk	]E6,Z
w:client	e@K+E
w:clinic	%?7]a
w:clock	GG>]O
w:clos	I8DMa
w:close	W:Ra=
w:cloth	DNHEd
w:cloud	>Cd>B
w:club	I5PLW
w:club's	DLbHA
w:clubhouse	NI9YN
w:co	Z8LUE
w:coach	X;.KR
w:coal	3I9<p
w:coat	SFJ@W
w:code	3?PTZ
w:coffee	BH7Dj
w:coinsurance	KPDNa
w:cold	9LECl
w:colin	GHA9e
w:collect	Wh)V<
w:collection	Z]-AI
w:college	aDZ4?
w:colour	3FZ7b
w:columbu	BDCDa
w:com	KFF?^
w:combo	GLEIa
w:come	WHa@F
w:coming	E>VUQ
w:comme	WJ7^B
w:commenc	+???o
w:commence	8H@?n
w:commencement	=G2Dn
w:comment	3G+w?
w:commission	2@E=h
w:commissioner	KF<aF
w:committee	GB8T^
w:community	FE?YS
w:company	DF/>s
w:company's	AO>Hc
w:compensation	:NEIg
w:competition	@IAFc
w:complaint	GG;=f
w:complet	0CV9d
w:complete	OF6aI
w:completion	_EO>E
w:complimentary	;M<:h
w:compression	7CJMk
w:compte	Dd,HJ
w:compteur	AG@Cb
w:comunidad	_J?:H
w:con	R@T,S
w:concern	9LCEj
w:concert	7<3Dq
w:conclud	3Bq;4
w:conferr	<D>;h
w:confidential	=@;=h
w:confidentiality	HKEJe
w:confirm	GC"c[
w:congratulation	HN>Md
w:connection	KIW?V
w:consent	6Ia_>
w:consommation	BKAMf
w:constaté	fGD?@
w:consular	aIKW3
w:consult	;JXCY
w:consultation	HD6<i
w:consumer	?MI_P
w:cont	ENLMa
w:contact	2HIV_
w:content	MCP<U
w:contest	BN:^a
w:continu	;KS?Z
w:continue	KHl>9
w:continuou	=K>Hg
w:contr	EFEFa
w:contract	&;u4B
w:contractor	:I44n
w:contrat	[?N8P
w:contrato	1Dp]&
w:contravention	DNIKc
w:contribution	lB/0O
w:contrôle	;EY:U
w:convict	DLBFe
w:cook	@F=aQ
w:copi	DG8m@
w:copy	0@HX[
w:corn	RKD@X
w:corner	UGD;Z
w:corolla	@GQGY
w:corporation	YE@CT
w:correct	QH=SU
w:correction	NI:l6
w:cost	h69DI
w:cotisation	FI@Ga
w:cottage	bJH@H
w:cough	aMTW7
w:could	hA'=R
w:council	3?SBb
w:counsel	@NIJc
w:count	^</VR
w:counter	j9E[2
w:counterbalance	9Ea>F
w:countersign	@D<Gg
w:country	=L^BM
w:county	LDE7a
w:coupon	DA"8z
w:coupée	JLCGb
w:cour	:JE=i
w:courier	3J49s
w:cours	LLG=b
w:course	#AO^U
w:court	R8GTN
w:courtroom	>NDCg
w:cover	<:q1C
w:coverage	2<nF;
w:cp	A@BMg
w:cr	16HFv
w:crag	@OJMc
w:crat	<M=^L
w:creat	CBCCa
w:credit	%.Z@s
w:cricket	XI9CP
w:cros	]LK=I
w:cross	2I=@u
w:crouch	FICEb
w:crown	8FGaG
w:cs	9K3As
w:cuenta	a]2*<
w:cuisine	CJ:@d
w:cuota	fI48C
w:current	IBX<V
w:customer	N=R8U
w:cut	l9"IP
w:cutt	JMB?a
w:cycle	:C9Gl
w:cylinder	UL=@a
w:d	?:a4K
w:d'expiration	=EVAP
w:d'ici	bI<Y5
w:da	e6L.E
w:dacosta	FN9_M
w:dagteken	<F<@m
w:daily	-G4Sr
w:dal	68K:e
w:damag	PMB=W
w:damage	8FG^W
w:damit	4J5Uf
w:damp	@M]EL
w:dan	?Aab)
w:dana	AI>Di
w:danach	EGl43
w:dance	>C<Ad
w:dankend	?>ADd
w:dann	]?4Z?
w:dans	^J<BR
w:dark	5Ge@C
w:das	TOB0X
w:dass	[EJ[<
w:dat	YFSS>
w:data	6?O6c
w:date	UAJ=a
w:dated	ID<;p
w:datum	7DL=g
w:dauer	9I>Ei
w:daughter	EE=@d
w:dave	SG5<a
w:day	V>MVI
w:dc	cNNH?
w:dd	X>:?]
w:de	P4GVU
w:dead	/Ei<G
w:deadline	a1(_D
w:deal	-;V3^
w:dean	ZHD@O
w:dear	GLP=Y
w:death	<MaGG
w:debe	pI<63
w:debit	Q~"9,
w:debt	gI4X6
w:dec	AI>?j
w:deceas	6I?Dj
w:december	FE3Bj
w:decid	@OEaF
w:decide	DK89e
w:decision	(?TIe
w:declan	cKK5M
w:declar	FMCMd
w:declaration	7HQbK
w:declare	CNMa<
w:deduct	Ze<E6
w:deductible	<LXGQ
w:deduction	a:/4R
w:deed	FD=F^
w:defaulter	cNHA@
w:defence	9I5Sa
w:defendant	>G74k
w:degree	:E6a_
w:dein	;K;Ch
w:del	I*NTO
w:delay	4J<Xj
w:delet	4CYFa
w:delhi	EJHJd
w:delinquent	k<2;?
w:deliver	5<NWZ
w:deliveri	=LEFc
w:delivery	8;<#w
w:dem	a;G*U
w:demand	dD:>E
w:demande	7H5Qa
w:demandé	HLAGa
w:demeure	iMGI9
w:den	[Z8MC
w:denn	@La?F
w:denpasar	HME8e
w:dental	<DX>T
w:dep	>@DEk
w:depart	9LMAk
w:department	LB3S_
w:departure	5F6<v
w:deposit	b<94V
w:depot	=L9Sa
w:der	]U9QE
w:des	A:NPX
w:description	8DEKk
w:deshkar	1^HLS
w:design	>I?Bh
w:desk	^A_;@
w:destroy	ALLe5
w:detail	?4HaV
w:determination	@K>Y[
w:deuxième	VKF@T
w:development	?JZEW
w:devez	nM@D0
w:devic	8DT>V
w:device	B@HOe
w:devolución	-A4[X
w:dex	HIEHc
w:di	P;Rf4
w:diary	WN:MZ
w:did	"H*4~
w:didn't	:K;?k
w:die	FDO:_
w:died	BLDBf
w:dienstag	_GAT>
w:dient	dKC:B
w:dies	GBoC2
w:diesem	:ZKLY
w:diesen	HLWZ=
w:diesmal	J_@GD
w:difference	S]=:I
w:digg	JM9>c
w:digital	<HO@]
w:dinner	=>9Va
w:direct	"n"Ma
w:direction	>KBHe
w:directly	@NGIb
w:disability	?OBOd
w:disabl	HOgL:
w:disagree	>M@k5
w:disappear	0<]YE
w:disc	EKiE9
w:discharg	XC28e
w:discharge	PD*aM
w:disclosure	EKEHd
w:disconnect	9FKG^
w:disconnection	uMBA-
w:discount	]?K2K
w:dishwasher	=IDAe
w:dispatch	?FEDb
w:display	>IP<a
w:disposez	T[?Y7
w:dispute	OOIa<
w:disregard	#K@>~
w:district	5E5*u
w:dit	RB@7X
w:diversion	@M9Mj
w:dividend	(HA@z
w:diwali	9K?dF
w:do	SAP_>
w:dob	9@/9z
w:doc	<MGLh
w:doctor	:KPZQ
w:document	0A9_Y
w:doe	INHKa
w:does	XDa-F
w:doesn't	ZLL^=
w:dog	@EN?a
w:dogs	BMJLa
w:doing	aN>Ja
w:doit	XNY>@
w:dollar	_D>+R
w:domain	<IZ>N
w:don't	E<ZJU
w:donate	@LBFa
w:donation	4]?6b
w:done	K7PPS
w:door	?>@%p
w:dos	bL<5J
w:dose	*81fO
w:dossier	+I=d_
w:double	->+a]
w:down	S;VEL
w:download	>Lc[0
w:dr	T44?a
w:draft	^?.TC
w:drawn	a<9CI
w:dres	<G=>h
w:drink	2FI5l
w:driv	:DeTF
w:drive	/<h>N
w:driver	aF7VN
w:droit	<HFAf
w:drop	S6?ZJ
w:dropp	U@N?P
w:dry	0DV:_
w:dt	aC?:J
w:dtap	CKGJa
w:du	<COP[
w:dublin	?M8Dn
w:due	a58h>
w:dues	a[-%H
w:during	BN@Dh
w:duty	QEI7U
w:dwarka	EIHJa
w:dy	JMELa
w:décembre	?KA]M
w:délai	W[a95
w:déposer	_L?Y@
w:día	N:g6@
w:dû	aLIMB
w:dürfen	SN_>:
w:ea	ELFGc
w:each	gV/P@
w:earliest	2I5Xa
w:early	"@;Tr
w:earn	*DX:a
w:earning	:LCaV
w:east	NJL?X
w:easter	:GJWZ
w:easy	ILEaA
w:eat	?I<Kg
w:ed	dJDA?
w:edition	>C>Dd
w:edwin	AMHDd
w:ee	?FB?n
w:eee	HMHHa
w:een	+<IUY
w:eerste	>LJKf
w:effect	:=Z+X
w:effective	AAD>e
w:effectué	<I<@i
w:efficiency	GNFMa
w:eft	VDA8R
w:eight	AES?^
w:ein	WbQK6
w:einddatum	?>m>1
w:eine	J<RRL
w:einem	FK=Fd
w:einen	8KODd
w:einer	_H]:6
w:eingegangen	@IMEa
w:eingeht	fH@>:
w:eingezogen	Ta8A;
w:einlösbar	9Ea=K
w:einspruch	AJ?h6
w:either	XIX?G
w:el	L4KDY
w:election	2GM7d
w:electric	LJC;d
w:electrical	CKX<T
w:electricity	C;VLT
w:electronic	5HNaK
w:eleventh	6KCGl
w:elle	1W^:K
w:else	UG_Q6
w:elternabend	=F?YR
w:email	(EZbN
w:embassy	_JA5J
w:emergency	5@BBq
w:emi	]U:BD
w:emisión	=EA?g
w:empiezan	EJBAa
w:employ	SL@A]
w:employee	=I?Do
w:employer	"E:4~
w:employment	:DT?Z
w:empti	[I@GJ
w:empty	CCe>O
w:en	INJj8
w:enclos	<ED]Y
w:end	B9j5B
w:ende	O?^;C
w:ended	<@<4n
w:endet	D0cMD
w:ending	@Lc9K
w:endorsement	BJ?Hf
w:ends	)5n5H
w:endur	DLCCc
w:energy	cM;6K
w:engineer	-CTRX
w:enjoy	)BW.k
w:enough	QWA>Q
w:enrol	MK>QU
w:entfällt	MA?^K
w:entgelt	EKKLa
w:entitl	/If<N
w:entre	1E7Pe
w:entri	iCV1:
w:entrichten	_J@@G
w:entro	b?T]%
w:entry	X>SEK
w:envelop	BL@6h
w:envelope	qFYN"
w:equal	gKHH<
w:er	J;PLT
w:erfolgt	9KEFh
w:erhalten	+:R8f
w:erlischt	CGfE8
w:erneuert	AMIOb
w:erreur	NK<LY
w:error	@I7aa
w:es	A9bGM
w:essensgeld	AaHEF
w:est	:6F?i
w:establish	@K9Ik
w:estará	DL>Fc
w:estate	RH<>V
w:estimat	0@7Xe
w:estimate	2G/Sn
w:et	I6I[M
w:eur	k='KD
w:euro	]X%+M
w:evaluation	ANGIg
w:eve	WLD?P
w:even	H:IZO
w:event	7IHaM
w:ever	GDC2d
w:every	Ha@PL
w:everybody	DFQ;a
w:everyone	ND25e
w:everyone's	bNFDA
w:everyth	QC,4i
w:evidence	>N@[a
w:ex	4E9>s
w:exam	J@@aE
w:examin	?IFDc
w:examination	UD3aB
w:example	";X(y
w:except	NK9Ed
w:exception	QJ>ZL
w:exces	b>0=L
w:exchang	<H<Bj
w:exchange	8H0=t
w:exclusive	=NT<Y
w:excus	XK@JR
w:exe	8<i<8
w:execut	6GL?c
w:execution	BLEJa
w:executor	OL?AY
w:exemption	9FjJ;
w:exercis	6J6Cq
w:exhibit	HF6<i
w:exhibition	RG.9i
w:exigible	i@:F;
w:exist	PKaFE
w:exit	.?XWU
w:exp	'.j.A
w:expect	Q48"f
w:expens	=JKMe
w:expense	XJaG>
w:expir	/3u&@
w:expiration	*;w23
w:expire	5/lT8
w:expiry	"7~/+
w:export	CLCLa
w:expres	@JFGc
w:extend	MDk56
w:extension	ELNi8
w:extinguisher	FNfI:
w:extra	A=CNd
w:extraction	GLEKa
w:eye	FG?fD
w:f	C6O?a
w:faciliti	?LJ:c
w:factory	VNT?R
w:factura	4J;bJ
w:facturación	?LDGe
w:facture	IA*7i
w:factuur	DJDJb
w:factuurdatum	<@?Ae
w:fahrzeug	>IU9Z
w:failure	<M<Ci
w:fair	<A1Vm
w:faire	WGSX6
w:fait	;E68k
w:fall	b9Y(@
w:fallen	ZK<DP
w:famili	aLD9O
w:family	O:WNN
w:far	3Ga;X
w:fare	bCH.I
w:fargo	>CGJc
w:farm	GHCKa
w:farmer	SE<AR
w:faro	JN?Ee
w:fast	3EIW]
w:father	ALILa
w:fault	<NSA^
w:favour	_FU8I
w:favourite	>GI@^
w:fax	=JICf
w:fb	IN=Ld
w:feb	aJD@I
w:february	aFW6@
w:fecha	XK6SL
w:fed	ELILa
w:federal	LJAJa
w:fee	rN%"J
w:feed	bK>GD
w:fees	w<<">
w:fell	8FKOb
w:female	??<?e
w:femi	MEB@^
w:fence	8F<:l
w:fermée	FCEIa
w:fernfest	>>;g9
w:ferry	DI/9o
w:festival	HJ1Am
w:fetch	7DZ]P
w:fever	GLEaB
w:few	9JMCa
w:fh	=J^CM
w:fibre	Y@8AX
w:field	8M_<M
w:fifty	8IYGS
w:figur	:EFS_
w:figure	W^=DE
w:filed	5HQbI
w:filing	ID3j9
w:fill	FBJo;
w:film	8J>>l
w:fin	A3VRK
w:financial	BLAQc
w:finanzreport	CJCLe
w:find	QBM0W
w:findet	CHFBe
w:fine	m<5"A
w:fingerprint	6M=dL
w:finish	.5j"R
w:fire	6BZ.^
w:firm	LEO=V
w:first	[S36X
w:fiscal	DK@Ic
w:fit	VCbH<
w:fitnes	>JFC^
w:fitt	A;+&v
w:fitter	GJ7X]
w:fix	^Ef24
w:fixed	H?pB9
w:fixture	;J;Hi
w:flat	??cOD
w:flight	1EPWU
w:flood	<FG?c
w:floor	<A)Ue
w:flower	=L7Ua
w:flu	7L8cP
w:fly	7?_bC
w:flyer	?L?Df
w:flying	YG;;V
w:fob	;G^CK
w:fois	6KaJT
w:follow	T?=?]
w:food	:@O[U
w:force	2C_0N
w:forderung	=KLNd
w:forfeit	QFa9D
w:forget	LGG,b
w:forgiven	ANMLb
w:form	/A6rJ
w:formaliti	PP?Oa
w:fort	?LB>i
w:fortnight	KaWG>
w:forty	8L[6e
w:forward	:A2^]
w:found	b:B*M
w:four	J9RHW
w:fr	=I@cA
w:frai	IE3WU
w:fram	;KJGa
w:frankfurt	@GHCg
w:free	%NJGl
w:freeze	OJ>La
w:freiburg	CJAFd
w:freight	aLDAE
w:freitag	WLZ?C
w:fresh	6Ei:A
w:fri	[9J^6
w:friday	O;EVN
w:friend	*DgQD
w:frist	f=R;9
w:from	TJH>X
w:front	iFL0I
w:fuel	RAF0[
w:full	XEXK>
w:fully	/IL?_
w:fund	d.W"F
w:funeral	G?F6b
w:further	Y;MAS
w:future	TNGZ9
w:fx	@KIKc
w:fällig	i(Nh#
w:fälligkeit	X?@BR
w:fälligkeiten	fDHI=
w:g	9>N0i
w:ga	[G;U?
w:gal	;HBBj
w:gala	MKB?]
w:game	4ID@n
w:gap	aM8UF
w:gaps	>NCFe
w:garage	MBP3W
w:garanti	bLG=E
w:garantie	:Fq<1
w:garden	;8F,i
w:garside	KMGAa
w:gas	M8HE_
w:gate	S<a"Q
w:gave	8BZ2a
w:gb	3=h0D
w:gbp	=MBDe
w:geb	FJAFc
w:geben	RKYT<
w:geboren	>A8?j
w:gebucht	ENKLa
w:gebühr	9JABl
w:geld	m:4>:
w:geldig	9=[9O
w:gemeente	FH;^M
w:genau	_LaE6
w:gender	AD8:j
w:general	>JLXR
w:generat	JI@<g
w:gentlemen	<KeFA
w:geschlossen	FM=Ef
w:get	K>AFa
w:gets	r4Y*1
w:gett	H@R[G
w:getyourguide	EJFBa
w:gibt	:K7Rb
w:gift	7U"2s
w:gilt	L@W0T
w:girl	GI?<c
w:giro	W=AFO
w:give	X9ZK?
w:given	L<N?[
w:giving	1^T9T
w:glad	]N>GX
w:glas	FG7;g
w:go	UR;FR
w:goes	W6FRN
w:going	S7P4S
w:gold	2GT9Y
w:gone	"=aZN
w:good	Q<b=C
w:goodbye	1Fa=N
w:got	>WMST
w:graag	bD5Z7
w:grab	MK>6a
w:grace	xB;3#
w:gracia	QC8<Y
w:grade	7F6Xf
w:grange	<L:@m
w:grant	7:b-Y
w:gras	KM>A[
w:grateful	fKB:B
w:gravel	SH@BS
w:green	/CeJI
w:greenleaf	:@DFg
w:grey	?KEHb
w:gros	9G>Gi
w:grote	:D<=l
w:ground	V]-GM
w:group	3HF:g
w:grove	KOGIa
w:gst	CG?;g
w:guarante	6Ff=B
w:guarantee	,>v53
w:guichet	aMHF?
w:guitar	NM=I]
w:guthaben	0D@Gp
w:gutschrift	6D?=o
w:gwen	PM=Q^
w:gym	6aZCB
w:générale	BG<:g
w:gültig	-?_*S
w:gültigkeit	EHfG9
w:h	@9BaS
w:ha	7J7=k
w:haben	8@C1p
w:had	"T9Pq
w:halben	@JE;a
w:half	q:#RA
w:hall	@:BVa
w:hamburg	DM@Be
w:hammer	;JGLf
w:hamper	2a<B_
w:hand	Z:AKP
w:handl	>NJLd
w:happen	e[1/J
w:happy	aJ48X
w:harbour	W7O6R
w:harbourmaster	TLH@U
w:hard	;M<Di
w:harold	AIEGa
w:harvest	5>=:n
w:has	H@E=i
w:hasn't	iK71Q
w:hasta	R5UOE
w:hate	XL]J<
w:hauptuntersuchung	4Gj.D
w:have	X;IZG
w:having	XH5^E
w:hcp	AKCHf
w:hdfc	DKLLb
w:he	OB7K]
w:he's	dH9W>
w:head	MGF8^
w:health	%XFeM
w:hear	<>F_U
w:heard	,HG;j
w:heat	R@G3X
w:heater	>^DFT
w:hebben	:H?X^
w:hebt	9FT;W
w:hecho	;LGGj
w:hedge	5C3Si
w:heeft	>>K4a
w:held	S>(Eb
w:hello	KE[:O
w:help	aAU3C
w:henrik	?JDJe
w:her	[:BFS
w:here	X@C3a
w:here's	MaGGE
w:hereof	aM;DJ
w:heritage	:HZ;^
w:hers	3M>Ho
w:het	S1JVK
w:hexavalent	?HH>i
w:hiermit	UH6[J
w:high	FHC<f
w:him	:>2Si
w:hire	SYV'H
w:his	L@OAW
w:history	2@;?v
w:hiya	5DM<b
w:hm	aI>BO
w:ho	ILeF<
w:hoa	<I@=h
w:hold	P:^^:
w:holder's	EFeB:
w:holiday	aJ.+Y
w:home	=?ASb
w:honour	NF_6D
w:hook	PNY=O
w:hope	LE//m
w:hospice	[=9]C
w:hospital	T?XTD
w:host	LIA;a
w:hot	5@U;Z
w:hotel	e8)NH
w:hour	.DKXb
w:house	N?aNE
w:household	@LBAb
w:how	Ve1XA
w:hr	;IHbI
w:hrs	E@OYN
w:htm	HIEHc
w:html	LLJAc
w:http	<NLNe
w:hull	CMFEc
w:hundr	+JM:k
w:hurry	ZD=:[
w:huurcontract	@HeB=
w:hygiene	EMbBA
w:hygienist	AI>[N
w:höhe	MA?>^
w:i	XNF-V
w:i'd	qHCI1
w:i'll	W?%)c
w:i'm	OA8"l
w:i've	NH?2a
w:iban	6GGCp
w:ich	i>*IA
w:id	.EMbR
w:ie	?B<=i
w:if	[AIk3
w:ignore	5E24w
w:ihn	UV_79
w:ihnen	<:.7t
w:ihr	"1v=E
w:ihre	R&gI@
w:ihrer	<Ba:N
w:ii	HK;Be
w:ik	TIC=X
w:il	K,V[F
w:ill	8LFX]
w:im	UT0WI
w:immer	UX?AI
w:important	LObF>
w:importe	FV2VR
w:impos	BD<;j
w:in	N?EXX
w:inc	AJEEi
w:incasso	XM>aA
w:inception	XE7>_
w:incident	HLDFc
w:incl	RHV?J
w:includ	M9MKT
w:include	:MEAm
w:increase	VG;HT
w:indemnity	JLaK>
w:individual	EKGMa
w:informamo	E>[DP
w:information	LWU>G
w:ingegaan	JJ4Ik
w:ingresaremo	4MJCl
w:inr	]@DMI
w:inscription	>HK@a
w:inside	GJU>Q
w:inspect	4C6?t
w:inspection	%7ZKX
w:install	:F@@l
w:installation	?MNA_
w:installment	S8TDP
w:instalment	nH&0A
w:instead	R;"]Z
w:instruct	lL<B6
w:insur	3>k0B
w:insurance	:3u,D
w:insurer	1CW+g
w:intend	<OaHO
w:interest	]FU-K
w:interim	aK]J8
w:internet	8HDBl
w:interruption	9F^FZ
w:interview	9G.aV
w:into	;;U>d
w:introductory	1DiB@
w:inv	7GCFp
w:inventory	DKDFb
w:investment	AKHLe
w:invit	9JHTX
w:invitation	7I2Mq
w:invoice	S=&0c
w:inès	EJDIa
w:ip	ALLMd
w:is	QLT>U
w:ish	:FR?^
w:isn't	X>]:G
w:iss	@GPEX
w:issu	)AJ1v
w:issue	H?M=^
w:ist	M4KWR
w:it	a=^L8
w:it'll	/fGVQ
w:it's	J;_TA
w:item	1B:iM
w:itemiz	ENI@a
w:its	EKZ.U
w:j	9F>=l
w:jaarabonnement	YHg<2
w:jab	=IFZV
w:jahr	ZUZ8;
w:jahresbeitrag	Qi?=0
w:jan	PA;=_
w:january	T<=CZ
w:january's	bOKL?
w:je	Y4QQC
w:jo	=BN;_
w:joan	IE=VX
w:job	1IS5f
w:john	FMGLb
w:join	5T2'w
w:jonna	ZIaC@
w:joseph	;L@S_
w:jour	aC8VK
w:journey	>I_WC
w:judg	BLDCg
w:judge	XJ<<S
w:judgment	4KAZe
w:jullie	;ERUO
w:jun	TA88[
w:june	3aBFK
w:junta	@IBEe
w:juror	>KCAg
w:jury	;EMXY
w:just	>K^TK
w:k	??a2P
w:kan	:C9fA
w:kann	AKAh7
w:karim	WJ<IY
w:karte	OE5Bg
w:kartenzahlung	DJEIc
w:kassel	FGEEa
w:kaution	aG;?M
w:keep	k5WD5
w:keeper	RL<Ba
w:kein	aMG>K
w:kennel	:NLTZ
w:kept	RF;TV
w:kerb	@Jb]6
w:kes	mB=B5
w:kettl	AK?Kh
w:kettle	QG5_L
w:key	V<aK:
w:keys	:CmT>
w:kfn	GLBHb
w:kfz	=J_MQ
w:kg	[G?AM
w:kick	ZD@?U
w:kids	F;@>d
w:kilowattstunde	FNDJa
w:kind	YMSV?
w:kinderen	6I<Ra
w:kindly	d?Da4
w:kit	kLEA8
w:kita	8aFHM
w:kitchen	?BCZX
w:kl	VG9BU
w:klasse	?F4[U
w:km	=AAP]
w:knee	AKBEi
w:knock	^H9AM
w:know	5Dag:
w:known	:MTJZ
w:kommt	8=6Ii
w:komt	_I;VA
w:konto	_L05M
w:kontoauszug	FMHKc
w:kontostand	4C;Al
w:kosten	bIT<8
w:kowalchuk	>FaFF
w:krijgt	7E96m
w:ksh	aB50K
w:kundennummer	AF>Df
w:kw	>INLd
w:kx	?DG>d
w:können	OD_Q;
w:kündigen	QLc<9
w:kündigung	(?nR5
w:l	JCR:Z
w:l'amende	a?8.a
w:laat	;JBe?
w:laatste	FMDFa
w:lab	VNB>V
w:label	MH9h9
w:labour	6FP5c
w:ladi	aJcA9
w:lake	ENADb
w:lamb	aK;CP
w:lamp	7J9Va
w:land	C?(Ho
w:landlord	_<=.Q
w:landlord's	YJ4GW
w:lane	MBJ4a
w:lang	@JEAe
w:lange	4Lf:I
w:lantern	8G:;k
w:laps	06n,I
w:lapse	3?g<@
w:large	AGA?a
w:las	H@FRT
w:lastschrift	)q?A>
w:late	a64.T
w:later	c8QR4
w:latest	n?<G<
w:launch	<H4Eo
w:lave	<GH;a
w:law	WKXQ?
w:lawn	XN@JX
w:laws	IO@Gc
w:lawyer	YM?FP
w:lawyer's	IJ;?b
w:lbs	DICCf
w:le	E?PC_
w:leaflet	FM;Hf
w:league	@KQC_
w:leak	IH<@b
w:learn	?K4^R
w:lease	@Io-?
w:leaseholder	bIC^9
w:leav	R0EJX
w:leave	STYV4
w:leclerc	?I[FL
w:lectur	>KJKb
w:ledger	aJ?FE
w:leed	<J5As
w:left	=:eEO
w:leider	;INDa
w:leistungsdatum	?FCHe
w:leisure	MOHFa
w:lens	=Ih>A
w:lent	9L>Dm
w:leo	>KCFi
w:les	S==OQ
w:lesson	H8A[U
w:let	N?af,
w:let's	gG?U0
w:lets	SLdB9
w:letter	I@?L^
w:lettre	4Kn56
w:letzte	cEBF>
w:letzter	a;G;;
w:level	:EW9Y
w:levy	k</9D
w:lhr	DJ?n3
w:liable	UM;CZ
w:library	@>HN[
w:lic	GLGMa
w:licence	>6y"8
w:licens	-6V?a
w:license	;L_JT
w:licensee	aMLNA
w:lien	eHJ=?
w:lieu	LF6SW
w:life	E@DeI
w:lifeboat	9LGBf
w:lift	P?88c
w:light	KZ9=X
w:ligne	YZ8SA
w:like	b>RX4
w:likely	BMGLb
w:limit	L?S7V
w:limite	l?N?1
w:lindqvist	PJhF7
w:line	?>Z+V
w:link	;BLUc
w:lis	DJ?n3
w:lisbon	JLR?Y
w:list	I<IJX
w:listen	BO<bC
w:litr	7LA0r
w:little	FCU,_
w:live	O=<-d
w:livraison	BKA?e
w:llc	;GNFZ
w:llu	aD@CB
w:ln	?NZNP
w:load	I@C3b
w:loan	g@<MD
w:location	?KXIS
w:lock	8:ab9
w:locker	+BaQO
w:lodg	@6EaT
w:lodgement	9FIKj
w:log	?M@U[
w:logg	8IJG_
w:long	[G5P[
w:longer	N?u:0
w:look	99EW]
w:loopt	6>a1P
w:lorry	KFS<W
w:los	GHW6X
w:lose	NHY;J
w:loss	PIH<U
w:lost	B;l&E
w:lot	[B'6b
w:lots	ZNF:Z
w:lottery	eAJI<
w:love	_D9TL
w:lovely	@L<bQ
w:low	<JT:_
w:lower	MJa=C
w:loyalty	AD69l
w:loyer	VT5AN
w:ltd	6:CGr
w:lucky	9J>Ei
w:ludlow	IM>Hf
w:lump	KJ;B]
w:luna	BNdJ>
w:lunch	2C:8t
w:lyon	DGADb
w:läuft	1<j5=
w:límite	eA@A?
w:m	-:eIN
w:maak	^JAV=
w:maar	BHCCa
w:machine	9DHLa
w:madame	RI@HX
w:made	@?7Qi
w:mail	::SP[
w:mailbox	XGaG:
w:main	9KJ9h
w:maine	UMD=P
w:maintain	aAGKE
w:maintenance	T:M<Q
w:mairie	]B@AO
w:maison	?K@=d
w:make	nG>N7
w:maken	WE;TI
w:maker's	BOdG?
w:male	<=4<l
w:malta	RN>Ga
w:mam	FN@[N
w:man	aE41U
w:manage	_CAY@
w:management	_>5QI
w:manager	1@O>d
w:mandate	V=<UY
w:manor	<KJCh
w:manque	_J9a2
w:manufacturer's	EK?Ge
w:mar	N<5;b
w:march	PC_@H
w:mardi	CMEEc
w:margaret	GE_W?
w:marina	>JRBU
w:marine	BMBHe
w:mark	EG@8i
w:market	JEZ>O
w:marri	4900t
w:marriage	@NDMd
w:mars	XE:@Q
w:mart	ZJ;9[
w:mastercard	fZ7K6
w:match	QHD4^
w:mate	T<R;L
w:material	OI>>a
w:maternity	:KQJ]
w:math	9HQ;d
w:matrícula	gEC0E
w:matter	iL9?A
w:mattres	7IM:d
w:matur	TD^;B
w:maturity	=9nM4
w:maureen	=NaQI
w:max	;IAWe
w:may	N@?T[
w:mayor	>MPXL
w:mckinnon	BDCDa
w:me	k>+KG
w:meal	]JLY>
w:mean	bScR%
w:meanwhile	5M?eW
w:measl	<B>_J
w:medical	&ANmQ
w:mee	]J>Y9
w:meer	<EZVG
w:meet	K>*Ma
w:mehr	=JIEd
w:melden	8JU^?
w:member	_PN%I
w:membership	E5m.>
w:men	CFB;i
w:mend	4Fa;N
w:menu	/?-Qt
w:merchant	<I;=k
w:merci	Z@/d6
w:meridian	[K]H@
w:merit	;F=?h
w:merry	6HCEf
w:met	>;LNa
w:meter	HD(Jq
w:mi	M?O1Y
w:mick	JMG?^
w:mid	JNCHa
w:middle	?OJLc
w:midnight	S>[/K
w:miete	bM8D@
w:might	cK?;K
w:mijn	EKA<f
w:milan	?NMk6
w:mile	/9^7Y
w:mileage	FIBKa
w:milk	=A=Dj
w:mill	OCO9U
w:million	<NGMg
w:min	W@Z?E
w:mince	CMIFb
w:mind	L>NWN
w:mine	:LB]L
w:mini	@JCLc
w:minibar	<KCKe
w:minimum	JEhC@
w:minorée	bKGFA
w:minut	/A:Pl
w:minute	;K<Q^
w:mir	fC:V5
w:mise	IG@<f
w:miss	i<5MD
w:mit	0GTWV
w:mm	CL@Ee
w:mo	UJ>HT
w:mobile	H6T3X
w:module	=J?cB
w:moet	WDZY2
w:moira	>@L>[
w:mois	9HZ[D
w:mon	K;EfA
w:monat	aH>BE
w:monatlich	@L]KG
w:monday	N=1S_
w:money	s:@0A
w:money's	@MMHc
w:moneylink	<KLMe
w:montant	9q>C6
w:month	]Td96
w:month's	[:2<^
w:monthly	]C[0B
w:more	8=[?^
w:morn	VB6BV
w:mortgage	R7U+P
w:most	8I?Xc
w:mot	.@p+H
w:mother's	8KYCY
w:motion	AKCaL
w:motor	0FMC]
w:motorway	8]SHM
w:move	,=URa
w:moved	<<@Td
w:moving	>K_EH
w:mph	KOHGa
w:mr	J:2Qe
w:mri	JOBCg
w:mrs	I:?Lb
w:ms	9=J=j
w:much	5HW^M
w:mulhearne	<E;Em
w:multa	XI<>R
w:mum	UE;;Y
w:mump	EJAFb
w:museum	3FJAd
w:muss	aA[5<
w:must	a=dT,
w:mustermann	AIGIi
w:mutual	@LWKT
w:mv	INAKa
w:my	U=FAU
w:möchten	PLRY6
w:möglich	5DGaO
w:n	_<LRE
w:n'est	]CS>C
w:naar	-G8fM
w:nach	WCZU;
w:nacido	EL=Ie
w:nacimiento	DJDBe
w:name	;8TfF
w:named	VDR.T
w:namely	bMKHA
w:nationality	CH=Eh
w:natural	<Mb<G
w:nd	;Z9_N
w:ne	">oMI
w:near	>J9Ua
w:nearly	DJbJE
w:need	V4Vc7
w:needn't	8I=@k
w:neft	<HIIj
w:neighbour	5J?9l
w:net	W<8;S
w:nets	VH9?S
w:netto	fJDH9
w:neue	WFVM@
w:neuer	FKHHa
w:neuter	BL@^H
w:never	TE>=T
w:new	8PYDY
w:news	]IK@M
w:next	S?WPD
w:ni	DIEIc
w:nicht	G8aIO
w:niet	"AdHW
w:night	E>HCb
w:nil	"F;;~
w:nitrom	JODIb
w:no	C6MHd
w:nobody	MMH@[
w:noch	V=a@C
w:nog	5DQ3^
w:noise	@M:Di
w:nominat	8GFHj
w:nominate	LNAa;
w:nomination	2H:eG
w:non	GC>8f
w:none	;@a;O
w:noon	;<KaR
w:normally	6K;;o
w:northbound	7FCEo
w:nos	<F5:k
w:not	T9YCN
w:nota	EL=Ee
w:note	A>F*l
w:noth	,1F<{
w:notic	?He;O
w:notice	>=bBR
w:notre	NG^>H
w:nous	T%Tg9
w:nov	BHCIh
w:november	CMHHc
w:now	^7H6S
w:nr	3DZ@V
w:number	Y>IQM
w:nummer	BMEHd
w:nur	7>S/d
w:nurs	^NQD@
w:nurse	6IDFf
w:nursery	YBa??
w:ny	cHLKA
w:nz	Bb:GL
w:nächste	;=R[C
w:nämlich	aM]J9
w:née	CIAEf
w:o	aC8FU
w:o'clock	T@97Z
w:oa	ELJKb
w:oak	>IYHN
w:oakhanger	AM;Di
w:object	DN:dD
w:objection	#H3}1
w:oblig	VLG;U
w:occupy	FNbI?
w:ochoa	[K5GU
w:oct	FKFKc
w:oder	lC7F:
w:oduya	BN@eU
w:oe	DMIKa
w:off	KCY7V
w:offence	DH6@l
w:offer	6@-Px
w:offert	XA07[
w:offerte	@I?Ae
w:offic	COGNa
w:office	W:5aM
w:officer	/IG^b
w:offre	7D;Ak
w:ogunleye	BF=>e
w:ohne	b>Z0A
w:oil	FF<TX
w:ok	CJIGb
w:old	05Y/a
w:oluwaseun	FE=Bd
w:om	HEY3R
w:one	^@WBF
w:one's	2F4Vg
w:ones	KH=VU
w:onion	AOHFa
w:online	W:3^G
w:only	?<WUQ
w:ons	9G6aY
w:onto	7JVKZ
w:ontvangen	AC;=i
w:onward	UGBaC
w:op	E>X>Y
w:open	U:7PZ
w:openstaande	SIE@T
w:operation	Y@8LT
w:opt	9F7fB
w:optician	EMbEA
w:optionholder's	?OBOd
w:or	dAJW8
w:orchard	;IC=j
w:ord	HMJJa
w:order	NO=5b
w:ordinary	.CO9e
w:oregon	?G@Ge
w:organ	HJA?e
w:original	*DERj
w:originally	9KJJd
w:orla	_MR<C
w:orlando	IOXa9
w:ort	DHHId
w:other	dAOL;
w:otherwise	aZaR"
w:ou	]H<a4
w:ought	=OOEa
w:our	R@#3~
w:ours	SFL9V
w:out	=PZVK
w:outage	DK7?l
w:outstand	]>+KT
w:outward	AIE9i
w:overdraft	3D_DV
w:overdue	^G:.T
w:overleaf	UK>GZ
w:overmaken	^KH?E
w:overpaid	VL7CW
w:overpayment	=a>2Y
w:oversea	?MIX[
w:overtime	/I8ad
w:owe	g?,2N
w:owed	Z>02S
w:owes	+I8;s
w:owing	a@9X?
w:owner	[2PIH
w:p	?>HdN
w:pack	I@DRY
w:package	NBf:<
w:packet	QHD8b
w:paga	]C4a>
w:pagar	kJ=;:
w:pagará	VJ=<R
w:page	F>HVZ
w:pago	c835I
w:paid	Q;7/m
w:paiement	^E@AH
w:paint	NF-Ua
w:painter	9F9Wa
w:pair	<F6;o
w:paket	BMHHa
w:pan	aL><[
w:pancak	GMHAd
w:panel	;H:8j
w:panto	HG<8h
w:paper	I=^NG
w:paperles	:MDNf
w:par	6YBNa
w:para	M@=WQ
w:parade	@J;?g
w:paragraph	@LB[S
w:parasite	EFEFa
w:parcel	CD.Lg
w:parent	U<LNM
w:parish	aAF0P
w:park	E=EfK
w:part	c4=LJ
w:parti	LJ=?e
w:participat	DLCCc
w:partir	HZ;XI
w:partner	PL>F[
w:parvenir	XFSV:
w:pas	O=]+K
w:pass	32y,<
w:passenger	ANIFa
w:passport	=:DbS
w:password	@CU?S
w:past	Z@g36
w:pate	HJA@c
w:patente	CKO@Y
w:path	:OBaZ
w:patient	M?F.a
w:patio	<NA_R
w:paul	6DAEi
w:paulo	;F;ZT
w:pawn	cM@EC
w:paws	Q5JMW
w:pay	~?".?
w:payable	l8)'N
w:payer	hUB&E
w:payez	_Y62F
w:paying	c<>AF
w:payment	pV"+J
w:paynow	dB;4I
w:payout	2IAIm
w:paypoint	gNKK:
w:payroll	9>9Zf
w:pays	I9//f
w:payslip	[F>KL
w:payé	8JGEj
w:peak	<H;Fl
w:penalti	^LA^4
w:penalty	WA0WJ
w:pencill	<LA0t
w:pend	:FUA]
w:penny	dMEJF
w:pension	?N;Xa
w:per	Qj09N
w:perform	AKCEd
w:period	AB_@W
w:periode	CK;Hh
w:periodo	[A38W
w:permanent	GL<Ff
w:permission	/IpP7
w:permit	C?wE/
w:permitt	8DL5i
w:person	ND;_L
w:personal	9EC>f
w:pesa	TJC>U
w:pet	]=KAP
w:peter	?OZJM
w:pets	8;NNk
w:pfizer	ABC>f
w:ph	BL@Hi
w:phil	3MKa[
w:phone	X9NUF
w:phone's	XK]>A
w:photo	8;[aB
w:photograph	2J8p=
w:physiotherapy	=JVHS
w:piano	SE>NY
w:pick	1[ORY
w:piece	ALGLa
w:pier	VNW@J
w:pies	CMIFb
w:pillow	BNLaF
w:pin	FE4Se
w:pink	aMHZ7
w:pipe	>J?Fj
w:pitch	KIjB?
w:pizza	>H@Ff
w:plac	;=@V^
w:place	O@aBK
w:plakette	<Ml?4
w:plan	WFnJ/
w:plann	8YMHX
w:plant	9F;8l
w:plate	=BZ9U
w:play	EC^1O
w:plaza	SC7:b
w:plazo	O<:aI
w:pleas	BL=Gk
w:please	g>Mc)
w:pleasure	=NFJe
w:pledge	n?6::
w:pls	r9<W&
w:plumber	DGC@b
w:plus	d4R>@
w:pm	:A>eW
w:pneumococcal	>BBaM
w:po	O@Y;M
w:point	"9CMn
w:police	;OS_C
w:policy	,@qP@
w:poll	:F87p
w:pool	*ATNa
w:pop	aDLNB
w:por	^4@SJ
w:port	5AD3i
w:portal	9E8dQ
w:portion	_H4?[
w:portland	:?=Ck
w:porto	aE6?P
w:portrait	@JA=f
w:portugal	QM<E^
w:pos	BMCHi
w:position	=JVEa
w:possession	6CbBI
w:post	C<=Xb
w:postal	9LaWH
w:postmark	c>60M
w:pot	RE@=^
w:potato	SJE=[
w:pound	VI95T
w:pour	:HPaM
w:pouvez	?KOc8
w:power	=Z_0E
w:pp	AIOKc
w:pr	=KA7p
w:practical	GMGGa
w:practice	T?R8O
w:practis	FKdE?
w:praxi	LODDe
w:pre	/CQdK
w:prei	<G<8i
w:premis	0Eo<:
w:premium	j2F2J
w:prend	<Ca>H
w:prepaid	P@YTH
w:prepar	@E5:q
w:prepare	@NFDd
w:prepayment	bK<DK
w:prescription	=CZ>Q
w:present	LOg+C
w:presentation	ENJd>
w:president	6I9:u
w:pressure	<H;@l
w:prev	ALKMa
w:previou	>E)D{
w:pric	'C'1~
w:price	>GI"l
w:primary	BMCCf
w:prime	JK<Ka
w:primer	9LFEf
w:principal	SI/UX
w:print	D;L3a
w:printemp	?KA[N
w:prior	YL=HT
w:pris	IMFJa
w:private	7H[AK
w:prize	JD14n
w:pro	eB;=K
w:probation	DN<Gh
w:proceeding	gODB<
w:proces	[M>FN
w:process	.A6>z
w:prochain	F94aK
w:produc	AKFLc
w:product	3F_;L
w:professional	]K]B5
w:program	YM@CQ
w:project	SC=C]
w:promis	LAJ/_
w:promise	9Lh;N
w:promo	>J7Ik
w:promoción	6I6Cn
w:promotion	>G/Cq
w:prompt	<MGFg
w:promptly	9MXXO
w:proof	3GPm4
w:property	Z6FEQ
w:propos	?OLCe
w:protea	;aJJC
w:protect	9Gj7?
w:protection	HGs>/
w:provid	TE;9]
w:provision	aLM;@
w:prélevé	4oBG2
w:prélevée	KhA<;
w:prélèvement	jS8@9
w:prévu	F>:VW
w:próxima	7BR9a
w:pt	GLGIa
w:pub	@OGCe
w:public	TYL:J
w:publish	=@;;l
w:publisher	;JABf
w:puede	WE7k'
w:pump	@=IL]
w:pumpkin	<N_HE
w:pup	<J?:f
w:pupil	PL:=b
w:puppy	]K;CP
w:purch	CMLNc
w:purchas	TBD;a
w:purchase	NTG3W
w:purchaser	ZI<AK
w:pursuant	VI_J@
w:put	X2._M
w:période	?JYHN
w:póliza	6AN:a
w:q	PD:7a
w:qty	;LEIh
w:qualify	VJ4>b
w:quarter	Z<8/Y
w:quarterly	E?UAX
w:quay	7H=Ah
w:que	[0III
w:queda	DFDDa
w:question	4HORZ
w:questionnaire	=J=r,
w:questrade	BKJLa
w:qui	<JXD[
w:quick	YJW[:
w:quid	jJ>2@
w:quimper	BJ@Bb
w:quiz	:HCDg
w:quot	PL<>_
w:quotation	7E6;o
w:quote	3G3>u
w:r	XX47S
w:rabi	1?OgB
w:race	TE32^
w:raffle	2I8We
w:rahul	HLI?g
w:rail	8=JNl
w:railcard	DHdE@
w:rain	4H33u
w:rais	)A;Vr
w:raise	BNEIa
w:ramp	FNFMb
w:ran	8G.Au
w:rata	MF<?Z
w:rate	O>_4P
w:rather	ZAgH3
w:rating	aL>JK
w:ravi	KJA5_
w:rawcliffe	XI@AW
w:ray	<I]BP
w:rd	RT46W
w:re	T7/G^
w:reach	M:QRQ
w:read	%<8[n
w:reader	7G]SJ
w:reader's	HKaHF
w:ready	AO"Z]
w:real	a>:V@
w:reapply	CLoA/
w:reason	1HU^M
w:rebate	AE7;j
w:recall	?H:=g
w:receipt	P=#XX
w:receiv	C3*Gu
w:receive	@=a<U
w:reception	THF6^
w:recevoir	3JH[^
w:recevrez	BNIDa
w:recharge	]GbK5
w:rechnung	ZC8@U
w:rechnungsbetrag	LEE?]
w:rechnungsdatum	4C?Dm
w:recibido	6EBEh
w:recibirá	;MFCh
w:recibo	U.25a
w:reckon	GKP<[
w:recommandée	<Li89
w:reconfirm	@Nb;K
w:record	E@MG^
w:recover	Y^@L?
w:recovery	_H=?J
w:red	,?[UU
w:redeem	A@S1_
w:redirection	JNaMB
w:reduc	NGa?J
w:reducción	eIED<
w:redundancy	>KZGO
w:reduziert	=L@Jc
w:ref	NCQ@U
w:reference	NE<RX
w:refill	=KP>a
w:refresh	@Jh<7
w:refresher	6DX;W
w:refund	";2.~
w:refundable	AMKHe
w:refus	[:c<9
w:refuse	3L9kD
w:reg	RF<9d
w:regatta	LHB@^
w:register	63IhO
w:registration	h6V*@
w:registry	UG5_B
w:rego	C>e3J
w:regret	MBIb6
w:regular	SaA;E
w:rehearsal	KC6Ka
w:reimburse	QJ3B^
w:reimbursement	7L>@k
w:reiseversicherung	@EV?R
w:reisezeitraum	HNEHa
w:reject	ANAbB
w:reken	Ka47U
w:releas	J>'8i
w:release	PB4:^
w:relevé	4=:6o
w:remain	eU[%1
w:remainder	rJJ</
w:remboursement	>C<@j
w:remind	VJo:-
w:reminder	4FHPa
w:remise	7JW_C
w:remit	jA++N
w:remitt	WC?<Q
w:remov	:Ca:U
w:ren	>GWDO
w:rendez	LL=XQ
w:rendre	MB5h3
w:renew	>Gu;6
w:renewal	47p7B
w:renouvellement	?L?YQ
w:rent	q?B?=
w:rental	GXaM<
w:reopen	.D48r
w:rep	OLI]@
w:repaid	QA@CY
w:repair	-BL,h
w:repay	^H7;O
w:repayment	|,(02
w:repeat	DH[@U
w:replac	.CW4e
w:replace	QAQ4Y
w:replacement	_BE8L
w:reply	6;#ZZ
w:report	4>HZ_
w:request	O6"gP
w:requir	M4dI?
w:require	jHV@0
w:requirement	?NFIg
w:reserve	?H97m
w:residence	@I^=J
w:resident	4ET5[
w:residential	FNCKb
w:resign	bOJK@
w:resourc	FO^?I
w:respond	7G7=k
w:respondent	>NMaM
w:rest	s?>R0
w:restart	7KD?m
w:reste	^G9DN
w:restriction	>GX@R
w:result	K;I;a
w:retail	CJEIe
w:retest	@KTf9
w:retir	CI;@i
w:retirement	AHHIc
w:return	(8+pa
w:rev	AC?Ah
w:revenue	aD6:M
w:review	,7*Vr
w:revis	;J=Fi
w:reward	FIDJa
w:reçu	/=;;v
w:reçue	6JZ=W
w:ridgefield	JJeF:
w:riding	OJ>>X
w:rien	1Hb?K
w:rijbewij	DHm?4
w:ring	[A0KV
w:rink	YNH@Q
w:rinnovata	CKO@Y
w:rise	U;:@b
w:river	8JZXI
w:riverside	>BAAa
w:rm	ENH:k
w:road	A7MH^
w:roast	>A;Ai
w:roebuck	KNX]>
w:roll	BD>^V
w:roman	:G=:j
w:roof	I?CI^
w:roofer	[JB?P
w:room	I<V[G
w:root	LJL?f
w:roscommon	LOJFa
w:rosslare	KNGCc
w:rota	3GKO^
w:rotaviru	@DBBf
w:round	P>.Jc
w:route	FK5Ik
w:rover	<FQ:a
w:row	QGU7M
w:rs	cS"=O
w:rsvp	7A3gE
w:rt	AHAGi
w:rue	dMGG>
w:rule	JLZ^=
w:run	M0WaA
w:runn	KHS@S
w:runs	@I_9O
w:rush	aNG@I
w:règlement	kC8>=
w:régler	pA03:
w:réglez	SJG>Q
w:régulariser	eNEI;
w:résilié	VC<BX
w:s	M;]VE
w:sa	<JSGa
w:sacco	kF?D5
w:safe	R=P;R
w:safely	EL>Df
w:safety	5Hd=I
w:said	]C9=W
w:sail	;=]WI
w:salari	CMENa
w:salary	1O*>v
w:saldo	[C8;S
w:sale	8@"2~
w:salt	;L<Ya
w:same	YC/HY
w:sampl	CI?;f
w:sample	=G<Y_
w:san	8HOa@
w:sans	S>EWJ
w:santé	OK4[W
w:sat	@7EaJ
w:saturday	X:0XP
w:sausag	CNGHc
w:save	1C09w
w:saved	6[CGY
w:saver	2Ge?A
w:saving	@^H4V
w:saw	4JWCX
w:say	JYV^8
w:saying	5MDGl
w:says	[6J[F
w:scade	EJbAA
w:scadenza	R>[=H
w:scaffold	2E89r
w:scan	-C(Xg
w:schedul	][,1B
w:schedule	'C3ae
w:scheme	3@T7e
w:school	<9VZP
w:school's	VL>BU
w:schriftlich	:JMd:
w:schrijven	a_:?C
w:schwab	@NOOa
w:score	BL9^X
w:scout	HDM6b
w:scrap	TJ6BX
w:screen	9HCVa
w:scrutineer	8L9i;
w:se	AXQ?T
w:seal	5E8Lg
w:search	@L;Dk
w:season	F9ZDR
w:seat	p>7[5
w:seattle	AEGIc
w:seawell	BFAFb
w:second	z7#"@
w:secondaire	GLaLB
w:secretary	UDH_>
w:section	6GXVQ
w:secure	;KIFf
w:security	>H_PH
w:see	_;C1U
w:seed	HB>,o
w:seen	HD0Cn
w:segundo	dMHFA
w:seguro	HDP3]
w:sein	iAT71
w:seine	GIaI?
w:seit	6B3=p
w:seite	FKHLa
w:seizure	HO=Ne
w:selbst	QF<[S
w:selbstbeteiligung	9KLMg
w:self	UC7<b
w:sell	6CZ5a
w:seller	AF;;h
w:semester	LJ=YP
w:send	E94eS
w:sender	BK=S]
w:senior	YCU:J
w:sense	DOXa;
w:sent	+<"Wv
w:sep	DLHMb
w:separate	6LZCV
w:separately	HNKFa
w:september	9JZOL
w:sera	DjJ"K
w:seri	CMHHc
w:serial	;F^?G
w:seront	OD:PS
w:serv	'A]JW
w:servic	/?QFa
w:service	54[@]
w:será	6HS>W
w:session	L6JYJ
w:set	b5:,Y
w:settl	F?/#r
w:settle	~>""4
w:settlement	i?/8?
w:seven	UG=AZ
w:sewer	UHS:N
w:sex	HMBJd
w:sf	=KLNd
w:sg	NPALa
w:sgd	aH8@F
w:shall	SN[;J
w:shar	Q5+cM
w:share	[>C,Q
w:sharma	GKI@g
w:sharp	FM@?i
w:she	NBcJH
w:she'd	WOZ=B
w:shed	.KgEU
w:sheet	9G8gQ
w:shelf	3HJcG
w:shelv	7I8Ck
w:shift	HFK:_
w:ship	T;2;U
w:shipper	aL@:J
w:sho	GKGGd
w:shoe	9?B^V
w:shop	Q8X3S
w:shopp	PL=<^
w:short	+IOY_
w:should	M?>WV
w:shout	?HI_L
w:show	M@6?k
w:shower	?JQAW
w:shown	A<.3u
w:showroom	FO>Kf
w:shut	O9W>O
w:si	MQae,
w:sich	?B[a?
w:sick	9L[N^
w:siddiqui	EOHKa
w:side	DF/3m
w:sie	N7[^9
w:sig	@KDHh
w:sign	<;KiI
w:signature	-3>Zg
w:signé	=LBaO
w:silver	.FY:U
w:sim	8M^BL
w:simply	GN<X_
w:sin	aDA:G
w:since	'>MCl
w:sind	aH5TH
w:sing	;KB@h
w:singapore	1E4_N
w:singer	aMHGE
w:single	IQ>;a
w:sink	@F_JF
w:sister	:D8@l
w:sit	pF//J
w:site	>Dd3H
w:sits	VJC5[
w:situation	aOBJB
w:six	@=F]W
w:sixty	6JKIe
w:size	TL@D[
w:ski	]G?IV
w:skin	BKDJa
w:skip	FAa-[
w:skonto	oKCG0
w:slat	CNALc
w:slip	SCPn.
w:slipp	^J>MF
w:slot	:C.Ud
w:small	RG4Ad
w:smt	KO?Nc
w:snow	ON<C]
w:snowdrop	=MGIc
w:so	[?KOH
w:social	MD<B_
w:sofa	MH0TZ
w:sofern	PLU@Q
w:software	BMEIb
w:soit	rD1Q+
w:solar	=J9Hj
w:sold	=B%Oq
w:solde	TJ@DT
w:solemniz	FNEIa
w:solicitor	_B05W
w:solicitor's	aLGGB
w:solo	@I?La
w:solution	CO;Lg
w:some	4HBEi
w:someone	9JVWP
w:someth	3GXUU
w:somit	LGdA>
w:somme	Ua3+K
w:son	8Id?I
w:sonntag	=I<ZS
w:sonst	GK[>Q
w:sont	FJ@=b
w:soon	5FH?a
w:sooner	2KGOe
w:sorry	WAI,R
w:sort	]FM+P
w:souhaitez	0Lp73
w:soup	?LG^K
w:sous	YLaH;
w:souscrit	DM@Ic
w:south	_IA>I
w:southbound	<GJGi
w:space	=LMZS
w:spare	1FRF^
w:speak	NM^@K
w:special	CH2?q
w:specimen	=>=@d
w:speed	KI0Ah
w:spell	:H;Wa
w:spend	#>jFM
w:spent	O@a5@
w:splash	;M=@j
w:sponsor	EG;Y]
w:spot	XK[<F
w:spouse	GKFEc
w:spread	]>=GM
w:spring	N;8-d
w:spätesten	T;aCJ
w:squar	LID?^
w:square	QF<<X
w:sr	UL8Da
w:sri	AMBJa
w:st	SN:LS
w:staat	8D?=m
w:staff	E::Eh
w:stage	hK@C:
w:stair	<L:bO
w:stairlift	=JUCS
w:stairwell	QEM?U
w:stall	=GP<]
w:stamp	R9OBS
w:stand	]4QIE
w:standard	9G]@S
w:star	;KIHh
w:start	Q75Ke
w:stat	;L[[E
w:state	>Ca:Z
w:statement	0A-P}
w:station	;ECQa
w:statt	7F==m
w:statu	.;f0N
w:stay	J8[:P
w:steigt	IKCAa
w:step	RH:[J
w:sticker	6?l1G
w:still	_=KRD
w:stitch	6E;;p
w:stock	2C,6w
w:stood	=MB^U
w:stop	GJlX1
w:stopp	-9Taa
w:storage	E=jQ:
w:storey	LN@Lb
w:storniert	8IACi
w:straight	PJ<7_
w:straße	DGADd
w:street	%@3Lv
w:strictly	gMIJ9
w:strike	2B1Ax
w:string	4E]BM
w:struck	RID@T
w:stub	^JMS9
w:student	97OFa
w:studio	THU3L
w:study	GNeF>
w:su	>FjLA
w:sua	CKO@Y
w:subject	JKL?]
w:submission	=I8j8
w:submit	8J<cR
w:submitt	=D2bT
w:subs	[BZ:D
w:subscription	EXu-2
w:subsidy	3HD]c
w:subtotal	@NKOb
w:such	BJ1Ao
w:suffer	NO@Mb
w:suit	jGIM7
w:suite	9J?El
w:sum	zV)"7
w:summary	5?:Fq
w:summer	=<.d^
w:summon	UL9ZJ
w:sun	0@-]V
w:sunday	Z9"OY
w:sunset	?FAMd
w:suo	9IP?^
w:supper	2B7No
w:suppli	>GdBG
w:supplier	FI=8c
w:supply	>I-5}
w:support	G@b7J
w:sur	Id;a7
w:surcharge	aF:<G
w:sure	lU@17
w:surgery	TF6*f
w:surplu	NI=AZ
w:survey	;H6cY
w:surveyor	IJ;H_
w:surybk	7LEJi
w:suspend	aF@<K
w:suspendu	[LG;L
w:swap	B@SUS
w:sweep	9LHBh
w:sweet	?KMBa
w:swim	BLS=V
w:swimm	=IM<a
w:switch	%<cQP
w:system	SF>TO
w:séjour	AEa@K
w:t	<=M4b
w:ta	QFaF@
w:tab	^J8>L
w:tabl	?MaTA
w:table	DC1YV
w:tablet	/?TaN
w:tabs	SI]=D
w:tag	,]a>G
w:tagen	YJ?DO
w:take	aW=DJ
w:taken	NL6Ca
w:taking	o66V7
w:talk	FEa6U
w:tan	?BBAb
w:tank	ZA1e<
w:tanvi	3]YFH
w:tap	YFB=W
w:tard	W>FLM
w:tarde	XKaD9
w:target	FLHIc
w:tariff	4Ad8G
w:tarjeta	Q?j@0
w:tarn	5J>_O
w:tast	5E<=q
w:taste	>NBBe
w:tate	LNIDa
w:tax	_>N:O
w:taxe	GJE=_
w:taxed	ON:Fd
w:taxi	LE[9Q
w:taxpayer	FNEHd
w:tb	>IUH[
w:te	Z6;>U
w:tea	J:0Qa
w:teacher	1GJaO
w:team	U=@aK
w:tear	9MC][
w:technician	9F9?n
w:technique	<I]=I
w:tee	EM>Jd
w:telephone	C@9:d
w:television	]IbL8
w:tell	"CVuA
w:telly	?NKMb
w:temporary	2Hc7N
w:ten	L<L,a
w:tenancy	>>i8F
w:tenant	J<HJ[
w:tenant's	:GZ<T
w:tenner	YIB@R
w:tenth	gJ8<?
w:term	Q=dBA
w:terme	ILaJ?
w:termin	M?53f
w:termina	NBR7S
w:terminal	aKNa8
w:terminant	@_IKD
w:terminat	,=p2>
w:terminate	/BgRD
w:termination	ON>I_
w:termine	=C[>N
w:terrace	9H:WX
w:terug	0G=^Z
w:test	"=KRd
w:tetanu	EGT?W
w:text	)[YRS
w:th	N)OVQ
w:than	Y?OS>
w:thank	D;%2z
w:that	R@nF;
w:that's	m6TB1
w:theatre	4F[=S
w:their	P>-V[
w:them	O=OZF
w:then	[CeM5
w:there'll	>K[GM
w:there's	>8?Kj
w:therefore	]CL?L
w:therm	@HEHc
w:these	V:a=C
w:they	=;aa>
w:they'll	0E[c<
w:they're	^EVV;
w:thing	BITbA
w:think	+GHs?
w:third	t@+S3
w:those	mANO3
w:thousand	2LPGa
w:three	Y4F5Y
w:through	I;]0U
w:throw	8J==n
w:thru	.6]2T
w:thu	8E@hH
w:thur	IB32h
w:thursday	Y:HPI
w:tick	SK=a>
w:ticket	7:VH[
w:tidy	QK<XN
w:tie	:G?[U
w:tiene	LDT;Q
w:tier	<GL>a
w:tijd	?Jc@B
w:til	8JaOP
w:tile	8NCX]
w:till	H9]RG
w:time	_AK>N
w:timer	<HCFd
w:timesheet	<GA_O
w:timetable	5A0:t
w:tin	gJBS7
w:tine	KMGIa
w:titl	CLBBe
w:title	GF5[R
w:titre	=GU=V
w:to	S>OYP
w:tod	DN=Mg
w:today	N@C/a
w:together	Jc^6@
w:token	^JYJ>
w:told	;B3?t
w:toll	8ZKTU
w:tomorrow	OF;:_
w:took	M=U2T
w:top	W^K(I
w:topical	EFEFa
w:topp	4D?Il
w:tot	:3KG_
w:total	[9@7V
w:touch	1NP:a
w:tour	JG43i
w:tourist	MK]I<
w:tournoi	AF9>g
w:tout	2E7aR
w:toute	:IC5e
w:toward	T=P^C
w:towel	ANJ=b
w:town	G@/8l
w:toy	TJ<TO
w:track	=K8Bm
w:tractor	aC;KI
w:trade	=D_7P
w:train	2?M*j
w:tram	:HME]
w:tran	R?L;T
w:tranche	eG;H?
w:transaction	HC6:h
w:transfer	V<M+X
w:transferr	DI?Cc
w:transport	NZ@BL
w:travaux	DMEEc
w:travel	4:aXM
w:travell	RG=7g
w:treasurer	hAI.@
w:treat	?C;Pd
w:treatment	5ES]K
w:tree	4D>X]
w:trent	:=OOi
w:trial	GYX4J
w:tribunal	=L?9k
w:tried	=LKMf
w:trout	MKC=_
w:truck	<DO8c
w:trust	IA]0P
w:truste	OK?[I
w:try	f:79F
w:tt	M9h83
w:tu	HEt8+
w:tue	6C:aM
w:tues	cD7a?
w:tuesday	G<<aO
w:tuition	XI@;U
w:tuned	5JHKl
w:tuo	=F[8N
w:turn	W:N*V
w:turnhalle	>H;WV
w:tussen	5D>[S
w:tv	;GA<g
w:twelfth	S^aB4
w:twelve	1EY7[
w:twenty	KJN<Y
w:twice	8MKLi
w:two	:KQYS
w:tx	NI?GZ
w:txt	aMJ:L
w:type	0>5?u
w:typed	CLC?g
w:tyre	?FO@[
w:u	[1GCP
w:uhr	H<%Kc
w:uiterlijk	b2BT7
w:uiterste	U:<@Q
w:uk	?JLJa
w:um	R@RFO
w:un	2Za2F
w:una	@MK>f
w:uncle	;K@aU
w:und	b:F'S
w:under	Q:Z&S
w:understand	DNJJa
w:undertaker	OO>E[
w:une	:L9Z^
w:unfit	NO@Ma
w:unit	E>bCP
w:university	OCa@D
w:unles	qYy1"
w:unpaid	iQ)3C
w:uns	C8U[E
w:unser	DIX<V
w:unsere	@Z9C_
w:unserer	9LaLL
w:unten	]MMV;
w:unter	SLGZ>
w:unterricht	_D=DG
w:until	C8aGQ
w:unus	8HaaQ
w:updat	7BUC[
w:update	I@AUY
w:upgrade	=J;Ah
w:upi	=>V=a
w:upkeep	NH47Z
w:upload	-K5w=
w:upon	bF_=5
w:upper	>E@@e
w:upstair	6K89o
w:upto	c@^96
w:ur	C<j@@
w:us	T=KZF
w:usa	bMDW;
w:usage	?J>Ch
w:usd	TDK>T
w:use	E7aFI
w:used	5:j%S
w:user	CJEGf
w:usted	[?I1Q
w:usual	Z5O8M
w:usually	BMG@c
w:utc	:FO@a
w:utrecht	@E<@g
w:uur	2F<ZU
w:uw	@KfJD
w:v	M>>LZ
w:va	5DKYQ
w:vacacion	9J:8i
w:vacat	.Hm8A
w:vacate	ANcN:
w:vaccination	.=PaJ
w:vaccine	8F>Dl
w:vaisselle	@HM=[
w:valable	5?W4X
w:vale	JG?VQ
w:valid	(9g5O
w:validity	06qE2
w:validité	<Gh<;
w:valley	<K;Ck
w:valuation	4D6^X
w:value	6;:Yb
w:van's	<M]HK
w:vanish	C>n63
w:variable	<MkL8
w:vat	MF=?a
w:vehicle	L;aID
w:vence	WCk;,
w:vencimiento	aB[B=
w:vente	BLDEc
w:verfällt	<Fh9<
w:verifi	FM@Gc
w:verification	FMAGg
w:verliert	GIaI?
w:verloopt	:@b9F
w:verlängert	1F_2S
w:vers	6D<T^
w:versement	UA?8U
w:verser	kMAE4
w:versicherungsschutz	Y?OAQ
w:version	<EDGc
w:versé	0A9>v
w:vertrag	2>^:M
w:vertragsende	:B_?D
w:very	T;4aB
w:verzoeken	aLJF>
w:vest	;N?Li
w:vet	=IRHa
w:vi	>D:=l
w:via	cE;?T
w:view	>E?5l
w:vigor	;BK;]
w:villa	CMGKa
w:village	5FaRL
w:virement	.><:t
w:visa	:WE.c
w:visit	5=LLc
w:visita	:K2aJ
w:visitor's	aK9DI
w:vivienda	>JaIL
w:vj	GLBHb
w:vk	7LEJi
w:void	*<eIR
w:volgende	1E9f?
w:vollständig	CLBBc
w:vom	/DCDq
w:von	SS<?V
w:voor	DW2^N
w:vor	OB49c
w:voraussichtlich	7G]BP
w:vos	O@-YQ
w:vote	8F7oJ
w:voting	XFB;W
w:votre	CMm>?
w:voucher	-B?Fn
w:voyage	=KVHU
w:válida	5B[9R
w:vóór	C.Vh4
w:w	F;W^?
w:wage	]2-GS
w:walk	4HWaN
w:wallet	]BG<P
w:want	o?DS.
w:war	GW;B[
w:ward	4D6<t
w:warden	GMcG=
w:warehouse	BNGFc
w:warm	ILFb?
w:warn	INFJa
w:warranty	<:j,F
w:was	#B:<~
w:wash	<ET8a
w:washington	5IeH@
w:wasn't	:MCFm
w:waste	H;V9Z
w:watch	9EP7_
w:water	YQQ'K
w:wattle	HKGFc
w:wave	ALcBC
w:way	AYF@a
w:we	TB9Ca
w:we'd	gCJAC
w:we'll	Rl,FP
w:we're	bG6OK
w:we've	E9FR]
w:weather	,>M5g
w:web	ANJAa
w:website	KMjA3
w:wed	Q>Bk3
w:wedd	LC@MZ
w:wednesday	K@6R[
w:weds	RG>bA
w:wee	GKJHa
w:weekend	1C,2{
w:weekly	0Fa=X
w:wegen	?H?Be
w:weight	9E@=n
w:welcome	<?"Uq
w:well	7YG1b
w:wenn	lET6*
w:went	/@7<y
w:wer	NC9^K
w:werden	8F9Wd
w:were	1F55~
w:wet	<IN:a
w:weten	;JBe?
w:what's	XLWR;
w:whatever	:ITg6
w:wheel	=a[DB
w:wheelchair	aI8K[
w:when	qFP/;
w:whenever	VJ88c
w:where	8N^VG
w:whereof	;LFAk
w:whether	HL*iM
w:which	[HT[:
w:whichever	3FE2m
w:while	JHJ6b
w:white	8F@Z_
w:whitlock	@MBJf
w:whole	bFL0I
w:whose	qK8>1
w:why	<KCVa
w:widerspruch	DMAc<
w:wie	GTO1V
w:wieder	a?7AR
w:wife	MM@<]
w:wij	VZ'UG
w:wildlife	CM@m4
w:wilt	KLC[@
w:win	6J8Ar
w:wind	:EX?P
w:window	b>D'R
w:windscreen	PEg7;
w:winner	:IBDf
w:winter	Z=?.V
w:wiped	3Fg;G
w:wir	NUH>T
w:wird	9a9Fa
w:wish	JIVa@
w:withdraw	BEYb9
w:withdrawal	^>:EL
w:withdrawn	H=X;U
w:withheld	cDGG@
w:withhold	HLU:[
w:within	K>&]W
w:without	V><cJ
w:witnes	3KB[a
w:woche	bLA>A
w:wochen	dF^90
w:wohnung	1I_CQ
w:won	=LAFg
w:won't	>-e5X
w:wordt	L<S1W
w:work	(FS2n
w:worker	:JTDY
w:workshop	XI=?a
w:world	>KNUS
w:worm	AE=YS
w:worth	HD[4T
w:would	j@HBA
w:wrist	@KZXG
w:writ	,HRaH
w:write	"BXdN
w:written	BAL<a
w:wrong	-K;kQ
w:wrote	/CJ:m
w:wurde	8C0As
w:wurden	@KFAd
w:x	2>E=v
w:xx	NVD<V
w:y	G;=VX
w:yard	BHL=_
w:year	KBhAA
w:year's	K;SNP
w:yearly	]=JPI
w:yellow	@JMg9
w:yet	lGYL0
w:yo	P@J<W
w:york	aDF8O
w:you	D?hGR
w:you'll	-=p?Y
w:you're	N9a]>
w:your	DG{F<
w:yourself	ZG:]<
w:yr	ZSPS9
w:z	?JIAc
w:zahlbar	h8))I
w:zahlen	eB2.O
w:zahlung	aB08N
w:zahlungsziel	g=AB:
w:zapato	AOGbA
w:zaterdag	AHE=g
w:zazzl	CIAGd
w:zeitraum	ME6Dd
w:zero	fCQ:?
w:ziehen	Ri=?5
w:zijn	W=Na<
w:zinsen	9NC@h
w:zone	ADa3W
w:zu	b=".U
w:zum	L@JVP
w:zur	5@2Vg
w:zurück	.I9nD
w:zusätzliche	CMMOa
w:zwei	iC<6I
w:{x}	GC4D~
w:£	lZ1-L
w:ª	VH@AR
w:à	a9QU>
w:änderung	EKKLa
w:è	AK6<j
w:échéance	X5Q6M
w:établie	CH>Fe
w:était	7J9Ej
w:été	.70:|
w:über	-BN>k
w:überweisen	[?1+[
w:überweisung	[A80V
w:überwiesen	>9BJk
w:€	sL-'G
w:₹	:@]CN
w:⏎	^<O/N`,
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
