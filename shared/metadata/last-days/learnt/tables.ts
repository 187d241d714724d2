// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.125, 0.447, 0.021, -0.052, 0.091, 0.846, -0.032, -0.057, 0.128, 0.056, 0.082, 0.341, -0.051, -0.05,
    -0.185, 0.459, -0.099, -0.246, 0.129, -0.196, -0.127, 0.017, 0.036, 0.189, 0.178, -0.206, 0.014, 0.427,
    -0.172, 0.033, 0.185, 0.774, -0.093, -0.181, 0.253, -0.312, 0.41, -0.011, -0.128,
  ],
  [
    0.781, -0.082, 0.471, -0.058, -0.065, -0.174, 0.622, 0.05, -0.044, 0.153, -0.139, -0.295, 0.398, 0.034,
    -0.176, -0.07, 0.208, 0.038, -0.125, 0.071, 0.326, -0.026, -0.258, -0.106, 0.111, 0.178, 1.487, 0.049,
    0.243, 0.075, 0.923, -0.27, 0.763, -0.226, -0.253, -0.804, 0.294, -0.033, -0.125,
  ],
  [
    0.221, -0.115, -0.061, 0.496, -0.001, -0.072, 0.08, 0.021, -0.019, 0.009, 0.215, -0.213, -0.063, 0.434,
    -0.008, -0.056, 0.043, 0.296, 0.148, -0.106, -0.113, 0.623, -0.103, -0.349, 0.343, 0.38, 0.356, -0.007,
    0.396, 0.275, 0.64, -0.136, -0.087, 0.292, -0.043, -0.056, -2.844, 0.428, -0.144,
  ],
  [
    -1.555, -0.091, -0.08, -0.102, 0.248, -0.148, -0.103, 0.057, 0.044, -0.05, 0.022, 0.031, 0.077, -0.048,
    0.539, -0.165, 0.028, 0.066, 0.394, 0.1, 0.126, -0.218, 0.21, 0.045, -0.173, 0.132, -0.684, -0.232,
    -0.101, -0.151, -1.142, -0.204, 0.065, 0.122, 0.573, 0.491, -0.155, -0.379, 0.269,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05265,
  lines: `a:!	&4D|
a:#	B-Hy
a:$	aF3S
a:%	IV1U
a:.	HBLd
a::	7MId
a:?	{297
a:a	CP8c
a:aa	DHLa
a:aan	=JXS
a:ab	gL5B
a:abbuchen	<JKd
a:about	;]BT
a:abzug	gCD7
a:accept	aHFD
a:acces	_>DL
a:account	[Ja@
a:ach	2KLj
a:acros	<AIi
a:action	^=WB
a:actual	GIFe
a:add	dRD=
a:added	M:A[
a:adjust	BLOa
a:adjustment	?IJb
a:adult	ECIa
a:advance	X5EU
a:af	hDI:
a:affect	;DLc
a:afresh	EeF:
a:after	LgG:
a:afterward	;a6O
a:again	=H,i
a:against	S>WK
a:agency	hVB9
a:agreement	BY=U
a:ahead	MJ=W
a:al	7ICm
a:all	5E>m
a:alle	82aJ
a:allergi	AEe<
a:allow	K,>p
a:along	K<@d
a:already	4+7y
a:als	:EGh
a:also	^DW;
a:altri	>>@d
a:alway	hD@9
a:am	"UP]
a:amazon	AKLb
a:among	G<Ld
a:amount	j;;A
a:an	SVT@
a:annual	>BEj
a:another	:rF;
a:answer	A?Bf
a:anyone	dB@?
a:anyth	7Q?e
a:app	R]N@
a:appear	DBFa
a:appli	>@=i
a:application	HQd>
a:apply	(mEC
a:appointment	>JYW
a:approv	53As
a:april	?CLc
a:are	?Z^G
a:aren't	==Af
a:arrear	fLI;
a:ash	KM>d
a:asked	9a?W
a:assessment	=ZGT
a:at	:KS[
a:atm	AHIg
a:attend	aD7U
a:au	WH3W
a:auction	a>Z6
a:auf	O*0d
a:auntie	:AaI
a:aus	4ULT
a:authority	CfI<
a:auto	<RIU
a:automatic	@LLa
a:avoid	IdY?
a:award	DGKa
a:away	>GJg
a:b	NH:W
a:baby	C=Aa
a:badge	T=CW
a:bag	SV9O
a:balance	:M?j
a:band	]@4Q
a:bank	R8+a
a:base	>>Jh
a:batch	;7;n
a:bear	97=m
a:become	5_@M
a:been	6>=r
a:beer	EHKa
a:before	L^3O
a:beforehand	[WM?
a:begin	[[_/
a:beginn	9EKh
a:beglichen	ABDb
a:being	da=4
a:beitrag	8JKi
a:belastung	DKJa
a:below	dA>@
a:berlin	DEBb
a:betalen	C@Gg
a:between	E;Na
a:beyond	BjE6
a:bezahlt	ADGa
a:bij	97YZ
a:bill	9TWT
a:birthday	@a>U
a:bis	T%8e
a:black	=AZP
a:bles	f9CA
a:blue	]B9K
a:board	;B<i
a:bond	9]?N
a:bonu	99Kj
a:borrow	H9Ha
a:both	?cb5
a:branch	JR?X
a:bras	GIBa
a:breakdown	GkJ6
a:bridge	?EKc
a:bring	O?HZ
a:burst	CCLa
a:buse	F@Ia
a:busines	eDC>
a:but	G,6s
a:buy	<W:Q
a:by	<D-s
a:c	'D*q
a:cake	aNHB
a:call	K06h
a:came	.A?w
a:can	EaOB
a:can't	YV_3
a:cancell	%L7t
a:cannot	BeDA
a:captain's	aKJA
a:card	aU*C
a:care	3]?P
a:caretaker	D?Je
a:carri	7WaB
a:carry	:bSC
a:cash	I+-h
a:ce	><Ah
a:cent	FDJa
a:centre	8F>i
a:chang	@a5Y
a:change	R<DY
a:channel	CaLA
a:chapel	FJKa
a:charg	WV8I
a:charge	Y_-@
a:charity	8Ag@
a:chat	<LBg
a:check	Q@GY
a:cheer	8B=j
a:chequ	Y?a=
a:chf	=CHh
a:chp	@FFd
a:christma	MC7c
a:chèque	c<;B
a:city	<DHh
a:claim	/nE@
a:clas	8?WU
a:clause	[:F[
a:clean	a=GV
a:clear	T:?U
a:client	bW<?
a:clinic	>5:q
a:clos	3D]a
a:close	J45k
a:clubhouse	>KaJ
a:coach	E3SX
a:code	)QXa
a:collect	ZN;J
a:collection	Q:UR
a:colour	;^;T
a:com	FDLe
a:coming	^Sf)
a:commission	=AKf
a:communication	dHG;
a:community	:F>g
a:company	<ANf
a:complete	<?QX
a:compte	aA>D
a:concert	>DEf
a:condition	FBHd
a:consult	BCGd
a:contact	87Go
a:content	aAGF
a:continue	@_ME
a:contract	4i;?
a:corner	G?Ic
a:cost	UF4T
a:could	3>=o
a:council	B@^H
a:count	S7[G
a:counter	^ZG>
a:county	6U>a
a:course	?_b7
a:court	W2SM
a:courtroom	>ECh
a:cover	NY4M
a:coverage	@eD@
a:cr	/HFp
a:credit	#VEh
a:cross	;BDf
a:crown	ACIf
a:cuenta	ZA:K
a:current	;:Li
a:currently	K=Le
a:customer	<AAd
a:cut	d4EN
a:cylinder	W>AZ
a:d	B>Hf
a:daily	5A^c
a:damit	D=T]
a:danach	Md::
a:dann	a=>A
a:das	gT;9
a:dass	_YC9
a:date	XV@F
a:days	@HRa
a:de	43Zf
a:dead	<gK=
a:deadline	FB>b
a:debit	R36[
a:debt	aI^6
a:december	:>Hi
a:deductible	?VHP
a:del	]N5I
a:delay	:<Ij
a:delet	=[KO
a:deliver	VT[=
a:delivery	[9:W
a:dem	^73P
a:den	S:OP
a:dental	@aIB
a:deposit	@H:d
a:depot	FHJc
a:der	K/Ha
a:design	@GFb
a:desk	Pa9D
a:destroy	?Hf5
a:detail	JK?X
a:did	93>s
a:die	4I>g
a:direct	]7BM
a:discharg	BMKb
a:disconnection	dML<
a:disregard	8DIj
a:doctor	CXa@
a:document	C:WX
a:does	La;N
a:dog	HDHa
a:done	;TTS
a:door	:=7p
a:dr	f0ED
a:drink	@C>b
a:driv	Xb@5
a:drive	Fa7M
a:driver	f???
a:drop	A?;h
a:dropp	[=HJ
a:dry	3H:g
a:du	OP<V
a:dublin	IGFb
a:due	X6/X
a:dues	SA>T
a:duty	?JLc
a:dwarka	FJLa
a:día	[aA=
a:e	9/Ok
a:each	cDDD
a:early	1TaM
a:easter	Y<:U
a:een	1JWT
a:effect	D?Kd
a:effective	@WIO
a:eft	aLM?
a:ein	dB;J
a:eine	5NaD
a:einen	:TD^
a:eingeht	g@>;
a:eingezogen	a;DD
a:el	[&FV
a:electric	EHIa
a:electricity	@EJa
a:electronic	7<aO
a:else	aVN0
a:email	>W[F
a:emergency	9<Go
a:employee	ECFc
a:empty	AgAE
a:enclos	6RJV
a:end	Aa9N
a:endet	7DDm
a:endorsement	FFNa
a:ends	0RJU
a:engineer	?VHP
a:enjoy	=<@g
a:enough	UE?Q
a:enter	e@F=
a:entfällt	7FaQ
a:entre	BC=f
a:entri	;WFP
a:entry	9=Aj
a:envelope	W^a2
a:equal	aLLA
a:er	:U4]
a:erhalten	6XAT
a:error	8:An
a:es	?UAV
a:est	+.5z
a:estimat	K<Hf
a:et	WX"M
a:eur	T6^F
a:euro	d?E@
a:even	>CiF
a:ever	J:@a
a:every	ZF?N
a:everybody	,ZHe
a:everyone	?CGf
a:everyth	B9Fe
a:exam	_XC>
a:example	6A@l
a:exception	pA^*
a:execution	DJLa
a:exit	9aGL
a:expect	ZH?P
a:expir	<i=<
a:expiration	CHKa
a:expiry	:BJg
a:extend	>eG?
a:extra	a=:T
a:f	.>Jj
a:fail	_TK;
a:fall	S[?F
a:fancy	6aBM
a:fare	j3BD
a:faute	VGa;
a:fee	DDBd
a:fees	)V<d
a:female	?=@b
a:fetch	9UD^
a:fifty	<?Ig
a:file	jM.E
a:final	;a;L
a:find	_C8J
a:fine	k>A;
a:finish	27Bs
a:fire	>D<e
a:first	D9Fg
a:fish	A>V]
a:fitt	7FGi
a:five	5OGa
a:floor	G=XQ
a:fly	MZZ@
a:fob	8dGC
a:follow	RO1V
a:for	B@Dh
a:forfeit	Rb<9
a:forget	aKAE
a:form	1H^P
a:forward	6?Bj
a:found	UO=O
a:four	6<@p
a:free	"ALz
a:fresh	>aEC
a:fri	X^9?
a:friend	7P_E
a:full	PRb>
a:fully	BDIa
a:further	PV7P
a:fällig	eYW-
a:g	:5?j
a:gal	EGGd
a:garanti	bF;C
a:gas	a>AJ
a:gate	LO6X
a:gave	GDOa
a:gb	=Q=W
a:gebühr	FCFa
a:general	CCEa
a:geschlossen	E:Eh
a:get	=B?j
a:gets	<X@a
a:getyourguide	DEBb
a:gift	9>>i
a:giro	cLK=
a:give	=a/[
a:given	&_TU
a:glas	K:<_
a:goes	aHd3
a:going	aUB@
a:gold	=ZBN
a:gone	2UaF
a:got	E8WZ
a:grab	VF:U
a:gracia	S8<W
a:grade	>=ZX
a:green	?^;Q
a:ground	=FX_
a:guarantee	@SGU
a:gültigkeit	G_I@
a:h	*E[W
a:ha	87<n
a:haben	20=u
a:had	?CaR
a:half	W1PP
a:hall	E6[Q
a:hand	XU<D
a:happen	R:7^
a:has	M7Bg
a:hasta	@8De
a:hate	X_I7
a:have	aKR?
a:having	U;A[
a:he	<ET]
a:hear	Bb<L
a:held	9KJe
a:help	cBJA
a:hence	@MG[
a:her	_FU?
a:here	BN5b
a:het	=WWC
a:high	DIGa
a:him	7@Jl
a:hire	6P@_
a:his	[8<V
a:hold	A.Y]
a:hope	G6>j
a:hospital	6=dF
a:hotel	_F?G
a:hour	1ZaG
a:house	8O>^
a:how	a:RC
a:hrs	R.6f
a:hut	NG_>
a:höhe	6LJk
a:i'll	c05Q
a:i'm	cR6E
a:i've	P<I]
a:ich	S=OQ
a:id	=X?U
a:if	^NR<
a:ignore	a:FN
a:ihnen	ACIb
a:ihr	=UEY
a:ihrem	R?OQ
a:im	U5[H
a:inc	EFLe
a:includ	2_;S
a:include	EJBa
a:income	:MA_
a:increase	hLL:
a:instalment	aILC
a:instead	S4OU
a:insur	@nF5
a:insurance	UR=L
a:interest	Va5C
a:into	Un57
a:invitation	=FFd
a:invoice	S?@[
a:is	@D?g
a:isn't	,a8^
a:issue	e=O;
a:ist	6ANd
a:it	8dTJ
a:its	^L7M
a:j	>GHf
a:jan	9@Cl
a:january	CB9i
a:je	[T5E
a:joan	9JDe
a:job	BZ=X
a:join	86@o
a:just	.X;T
a:k	M:?^
a:key	:RJS
a:kg	BFEb
a:kilowattstunde	FDJa
a:kinderen	?>Ra
a:kitchen	G@Bc
a:km	:FRX
a:knee	DFHe
a:konto	S8;Z
a:kontostand	=AEc
a:kwh	.NCd
a:können	^?;J
a:kündigen	W_?;
a:kündigung	?Z]5
a:l	;T=a
a:l'amende	a<3U
a:la	b3^;
a:land	;ACh
a:landlord	fXE9
a:lange	:g;?
a:las	SS2N
a:last	W0@b
a:lastschrift	eDG<
a:late	Z6KN
a:later	Z]:A
a:lawn	]@JU
a:le	a9=T
a:lease	:aCI
a:leav	QE8Y
a:leave	[M6O
a:left	&ZTZ
a:les	?VYF
a:less	.YAb
a:lesson	9<Ik
a:letter	QK5V
a:level	GLIa
a:levy	?FMb
a:library	e>;G
a:licence	a]A9
a:licens	749l
a:life	9:Ak
a:like	4aK[
a:lindqvist	BhE:
a:line	L[5R
a:link	6X@a
a:lisbon	FGEd
a:list	]Q'K
a:little	[@@L
a:live	T7<Z
a:loan	BFJc
a:local	aRF?
a:lock	Yc;8
a:lodge	9S>^
a:long	Z8Aa
a:longer	Dn8<
a:look	BW4W
a:lose	He=9
a:lost	;q/8
a:lot	6<Jj
a:love	WA?W
a:lovely	B@Gb
a:ltd	<LJe
a:lunch	?E?g
a:m	&NR^
a:made	X=8V
a:mail	>H:k
a:main	IGHb
a:maine	UD<P
a:maintenance	<ZIJ
a:make	gSV0
a:maken	dFA:
a:male	=7=i
a:man	a><W
a:manor	@KDb
a:mar	;AFi
a:marri	=;?f
a:material	V?FP
a:matter	l;??
a:maturity	>NaO
a:may	T<D^
a:mean	a>BI
a:mehr	=IFb
a:member	PO:R
a:menu	F?Hc
a:meridian	[_J:
a:met	CT9a
a:mile	AAKd
a:mind	8TXQ
a:minorée	?LMb
a:minut	>K7i
a:mit	+IMl
a:mon	OY'P
a:monday	L?@b
a:monthly	@aAO
a:more	Ma6M
a:morn	K=;]
a:mortgage	OaAD
a:move	'^3S
a:moved	XG6^
a:mr	3T6a
a:mrs	KZ=M
a:ms	8:8l
a:mum	]B;K
a:must	Na?@
a:my	W97W
a:möglich	E>aA
a:n	a'9N
a:naar	6>g?
a:name	8f0T
a:named	NP9X
a:nationality	JELa
a:nd	<?bE
a:ne	R_H8
a:need	>V]H
a:neighbour	JKEa
a:new	CW/X
a:next	@Z]D
a:nicht	-YTS
a:niet	0c3Q
a:night	.Q8b
a:nil	#;=}
a:nine	@SSR
a:no	=QDa
a:noch	e@K=
a:non	:>>k
a:none	=a;M
a:noon	"DZ_
a:not	KQ7X
a:noth	'JIm
a:notice	^^=<
a:now	H>/g
a:number	WP0R
a:o	a8AT
a:o'clock	S:8X
a:oder	a=6L
a:off	IQ<X
a:offert	GDIb
a:office	SI?W
a:officer	CJIa
a:ohne	_S<?
a:old	+^9T
a:om	OZ7K
a:on	eFEF
a:once	QC?X
a:one	9QHY
a:ones	;BYY
a:online	YG1X
a:only	LBaI
a:ons	<;_L
a:ontvangen	;@Dh
a:op	E^'Z
a:open	a7,S
a:operation	GFGa
a:option	5NCd
a:or	g]a"
a:ordinary	>aKJ
a:original	=POU
a:ort	BHHd
a:otherwise	VW[1
a:ou	aGAD
a:our	FT'Y
a:out	U;fC
a:outside	Z;X@
a:outstand	9<Fh
a:overleaf	M@<a
a:own	RT@M
a:owner	2b>P
a:p	@-aQ
a:pack	9=Ej
a:page	Q49a
a:paid	@"Cs
a:paint	=C]P
a:paper	k:6H
a:par	GS6[
a:parent	2=cJ
a:park	D9^L
a:part	&QeF
a:pas	a@DI
a:passport	I>5f
a:pay	m%ED
a:payer	b=4T
a:paying	<CSc
a:paynow	CGMa
a:penalti	TD_=
a:penalty	]8<L
a:penny	aFJG
a:pension	;<aa
a:per	],5a
a:permission	:r=/
a:permitt	CH<a
a:ph	GILa
a:phone	MaMA
a:photo	=bEE
a:pick	<c?G
a:pin	E@Ib
a:pipe	CCLa
a:plac	PY?M
a:place	_7MN
a:plan	RaL=
a:plann	=G_M
a:platinum	CBLb
a:play	ObAC
a:plaza	U:<Y
a:please	bCa;
a:pls	kDY*
a:plus	aP8?
a:pm	25Vd
a:point	:[BT
a:policy	8hP=
a:pool	FY]@
a:por	_?;H
a:port	=;Ck
a:pound	9HHi
a:pp	@OKb
a:pr	AD9m
a:prei	BJ;^
a:premium	DM@a
a:present	MB>]
a:pric	=5@l
a:price	.e9R
a:principal	EDLb
a:print	;W8W
a:pro	IEDa
a:proceeding	gCC<
a:promise	<EKf
a:property	SaB@
a:provid	6?@l
a:pub	CIDb
a:public	c>CC
a:pump	=;Fg
a:pupil	S>?a
a:purchase	BBBb
a:pursuant	DaM@
a:qualify	Y<?Z
a:questrade	CKMb
a:quoi	VGa;
a:quot	aIDD
a:quote	JCJa
a:r	cM9A
a:rabi	JFbB
a:rain	F?=c
a:rate	RaC@
a:rather	Xa6G
a:rd	>EFd
a:reach	2a5Z
a:read	C@Rb
a:ready	dCDA
a:reapply	Cm@2
a:reason	DCLa
a:receipt	E4aN
a:receiv	6@Cn
a:receive	AaFC
a:reception	AF>a
a:recharge	[aJ4
a:record	C@Bh
a:red	5:8m
a:refund	;MD]
a:register	=Z[C
a:rehearsal	@BCf
a:reken	Y=AO
a:releas	]8EQ
a:release	Z=DP
a:remain	cT?:
a:remov	B^>L
a:renew	%s3:
a:renewal	CoF1
a:rent	XSP@
a:reopen	7LFk
a:repaid	>JJa
a:repair	>T@T
a:replac	@XDQ
a:report	=U<Z
a:request	?DJe
a:requir	:>aL
a:requirement	BGJa
a:resident	GDNa
a:rest	]7c1
a:result	]S6E
a:return	>LDd
a:review	Y@AO
a:revis	@CKb
a:rewe	EILa
a:ring	P10o
a:rise	Y=Ba
a:rm	DH:j
a:road	GO9^
a:room	=:ZX
a:root	JM@d
a:rover	>X;Z
a:rs	]->S
a:rt	DJJa
a:run	=>h<
a:s	GR@V
a:safe	C@Kb
a:safely	H@Ib
a:said	196y
a:salary	7AGm
a:sale	B>;g
a:same	LC=a
a:saturday	<;aU
a:save	;:=j
a:says	T:=a
a:school	IRk5
a:schriftlich	@Oa<
a:season	;<Ei
a:seat	V@WH
a:seattle	?FHd
a:second	PD>U
a:security	Gf[6
a:sein	[]>;
a:seine	G_I@
a:selbst	@@^T
a:sell	W]I=
a:sense	FNaA
a:sent	=8Tc
a:sera	__48
a:seront	aBW9
a:serv	:_Y@
a:service	7aFL
a:session	AT?R
a:settl	0@<n
a:settle	YD?N
a:seven	:CEf
a:sgd	^:CG
a:shall	aJR8
a:shar	ZD_<
a:sharp	HA=i
a:she	b_37
a:she'll	[BY;
a:sho	FEFb
a:shop	VZY5
a:short	89^Z
a:should	>OCb
a:show	:85r
a:shown	T<=a
a:shut	4_:I
a:side	Z<ER
a:sie	Sj-:
a:signature	C4dW
a:silver	8YBO
a:singapore	FDEb
a:single	=;@e
a:sister	<4@n
a:sit	hEE<
a:site	>ZCM
a:six	?P^O
a:size	ECFc
a:skonto	eKK;
a:slot	W>GT
a:smt	L@Nb
a:so	D=^[
a:sofa	=<YU
a:sold	X7_=
a:someone	M:]I
a:somme	UH@Q
a:soon	4>@i
a:sooner	9I<i
a:sorry	Q<AZ
a:sort	XU5G
a:space	>GaY
a:specialist	LCFa
a:speed	M=Lb
a:sport	H[d:
a:spring	49>o
a:st	8A>n
a:staff	;9@k
a:stamp	K8O[
a:stand	ba27
a:standard	;^CL
a:start	aP1I
a:stat	=][C
a:state	8DGj
a:statement	@=Bi
a:station	SS=P
a:statt	;CBd
a:statu	:S7Y
a:still	@fAJ
a:stock	=>;i
a:stopp	4EaY
a:storage	UZ@E
a:storniert	?GGc
a:straight	MI=a
a:straße	BBDa
a:street	:5<s
a:student	@?Ec
a:su	84]U
a:subject	;9Bm
a:subscription	?bJB
a:suit	l:=:
a:sum	n2>8
a:summer	A=ZY
a:sun	@A@j
a:sunday	AB@f
a:supply	W<Ia
a:support	AEGa
a:sur	[C@J
a:surgery	A>>e
a:surveyor	H=Gb
a:suspend	hAG8
a:system	bABD
a:t	8.:q
a:ta	V>MN
a:tablet	9LGa
a:taken	8CTf
a:taking	g?E@
a:talk	JdI;
a:tank	D>g;
a:taxpayer	FDGa
a:te	Y3PL
a:tea	R:9Z
a:team	;JFa
a:ten	RC;Z
a:terminate	@ENc
a:test	HaV@
a:text	<UEZ
a:th	OF?U
a:than	L^8H
a:thank	K05g
a:that	NjL3
a:that's	^6JL
a:their	]U9C
a:then	RlG2
a:there's	D9[X
a:thereafter	a^I7
a:therm	DFJa
a:they'll	>a8R
a:they're	1TB^
a:think	<aHN
a:third	=@Jj
a:this	JQ"]
a:those	p@H0
a:three	:J7c
a:through	?"8}
a:throw	?FBd
a:thursday	JC6f
a:ticket	RI3Z
a:tijd	=c@B
a:till	"HgH
a:time	NX<P
a:timer	:CFe
a:title	YFa9
a:today	6=Dn
a:top	XU8I
a:tot	?8@n
a:total	WI8S
a:tout	;9S_
a:town	CF9g
a:train	8D>d
a:tran	^aH<
a:transfer	7IGm
a:travel	?4aN
a:trust	;=Ei
a:tuition	EIJb
a:turn	4JCj
a:tussen	;B]K
a:twelve	9F@h
a:two	"=[b
a:u	LR*[
a:uhr	G'K]
a:um	7E=j
a:un	U^<@
a:una	?K>g
a:und	aJ0N
a:under	OV9R
a:une	G@He
a:unit	NX7M
a:unles	Wx0&
a:unpaid	bAHD
a:unten	dNL;
a:unter	REY?
a:until	U"Lm
a:up	P>G[
a:update	8ZFa
a:upi	R?ER
a:upon	a_G7
a:upstair	CJ?e
a:us	NL%b
a:use	L8UX
a:used	<b8N
a:using	N9g=
a:usted	2W@a
a:usual	HW?U
a:utc	:N@^
a:uur	3<ZT
a:uw	^19K
a:vaccine	EDGa
a:valable	I4Dj
a:valid	<NFY
a:value	D6Mi
a:van	cP0@
a:variable	<hK:
a:vat	@DKb
a:vehicle	YN<P
a:verifi	IAIa
a:verification	IELa
a:verlängert	CP?W
a:very	[=:T
a:via	O@C_
a:vier	G@VY
a:visa	>4?m
a:visit	<Q_E
a:void	5=Eo
a:vollständig	CBBd
a:vom	@HaM
a:von	X2RX
a:voor	Q6BX
a:vor	;EBi
a:vos	V>7W
a:votre	]=OG
a:vous	[UN:
a:w	=]BP
a:wage	_?>a
a:wait	dK9@
a:waiv	:NIf
a:walk	;X^J
a:war	BJKa
a:warden	CdI=
a:warm	HFb?
a:was	=E6j
a:wasn't	>FIg
a:water	=;>o
a:way	Z;JW
a:we'd	YP8L
a:we're	a3=P
a:we've	EJ=^
a:weather	8J:e
a:web	D?Hc
a:wednesday	><3p
a:week	EE+d
a:weekend	GE@a
a:weekly	6VEY
a:wegen	CABa
a:weiter	@FKd
a:welcome	D,@o
a:well	D8<i
a:werden	:?[Y
a:were	:1Bu
a:what	,bBW
a:whatever	=Va7
a:when	Ta0F
a:whether	J1aM
a:which	aVE@
a:whichever	3H1n
a:while	AACe
a:white	9G]T
a:who	l7N:
a:whole	e@C@
a:why	;7Ue
a:wieder	[=DM
a:wij	L@BW
a:will	YbJ9
a:window	l:>B
a:wiped	CaCE
a:wir	HT4X
a:wird	:+Vg
a:wish	9QHV
a:with	8F^Y
a:withdrawal	0FGq
a:within	@9Ck
a:without	<]WH
a:won't	<g@L
a:word	QH@b
a:wordt	>f=;
a:work	,OQ_
a:worth	=CCk
a:would	kS0;
a:write	(O5o
a:wurde	B=Ki
a:x	>CCg
a:y	R*PU
a:year	5SE]
a:year's	[YD?
a:yet	j[I2
a:you	9_LS
a:you'll	5oV<
a:you've	SM8O
a:zahlen	@EDb
a:zapato	AGb@
a:zero	R8Da
a:zijn	YL]8
a:zu	X.6T
a:zum	=D7e
a:zur	DGEa
a:zurück	3<fK
a:{x}	B"B~
a:£	WE-T
a:à	F4@g
a:été	7AFk
a:über	@KEb
a:überwiesen	@GLb
a:€	qC29
a:⏎	^N/L
aa:! !	4<Ra
aa:# #	%=Qt
aa:# $	8:>m
aa:# %	TV5L
aa:# .	N9eH
aa:# :	"U]Z
aa:# am	'ZRU
aa:# and	J7J^
aa:# at	6>[T
aa:# b	67Es
aa:# by	aDED
aa:# c	9QDX
aa:# cr	0IFo
aa:# day	=aHD
aa:# days	?J?d
aa:# de	CFKc
aa:# direct	aKL?
aa:# done	-LMs
aa:# dr	XE=O
aa:# e	=IKd
aa:# each	__@6
aa:# en	;B]K
aa:# eur	_8@J
aa:# euro	dAF?
aa:# f	7MRX
aa:# for	^6d6
aa:# from	W:BR
aa:# gal	EGGd
aa:# gb	=Q=W
aa:# h	""aZ
aa:# hour	@XJQ
aa:# hrs	@.8r
aa:# in	g8[7
aa:# is	O?@Y
aa:# k	S@CV
aa:# kg	BFEb
aa:# km	=LTR
aa:# kwh	;3Eu
aa:# l	CEKc
aa:# m	@C<n
aa:# month	V=AR
aa:# n	H:Ab
aa:# nd	<AZN
aa:# new	aHLA
aa:# no	HKd?
aa:# o'clock	[?<K
aa:# of	V99U
aa:# off	?CEf
aa:# open	fBF<
aa:# or	;HZZ
aa:# p	:5^P
aa:# paid	1IJm
aa:# payable	:LKg
aa:# per	QC<W
aa:# ph	GILa
aa:# please	CJFb
aa:# pm	47Wa
aa:# pp	@OKb
aa:# pr	AD9l
aa:# r	BHJb
aa:# receiv	=JLd
aa:# return	CKGc
aa:# seat	HFaA
aa:# service	>YJK
aa:# sho	FEFb
aa:# slip	KHHa
aa:# then	N:bJ
aa:# therm	DFJa
aa:# till	44dI
aa:# to	D"Kh
aa:# toward	aHJC
aa:# u	CHJa
aa:# uhr	J*LZ
aa:# utc	:N@^
aa:# uur	5>3p
aa:# will	_3a=
aa:# with	?<^L
aa:# year	Ab:F
aa:# you	4SJZ
aa:# {x}	E8Ba
aa:# £	5EHn
aa:# €	t>#6
aa:# ⏎	^+6V
aa:$ #	[56X
aa:% #	5BJm
aa:% .	??Mh
aa:% of	G>Jf
aa:% skonto	eKK;
aa:. after	]lE.
aa:. ask	8M=a
aa:. bles	a=FP
aa:. come	@[HN
aa:. don't	:CCg
aa:. if	BO=_
aa:. ignore	iIJ5
aa:. it	>c?M
aa:. no	JG<]
aa:. pay	b<GA
aa:. please	<c:N
aa:. renew	DdI<
aa:. sum	]?FF
aa:. this	dBIB
aa:. we	>>Ei
aa:. you	M?*e
aa:. your	CO<]
aa:. £	/CMr
aa:: #	@MRW
aa:: $	bL;@
aa:: a	<V@U
aa:: cancell	?>Cd
aa:: it	GGIa
aa:: no	X@<O
aa:: none	AcH=
aa:: pass	B?Cc
aa:: {x}	i8[9
aa:: £	BE@d
aa:; after	MO];
aa:; from	DM=Y
aa:; if	O^<K
aa:; no	5;Bk
aa:; otherwise	bX:3
aa:; the	XT:J
aa:; we	;8Za
aa:; we'll	4R:f
aa:; you	<[9X
aa:; your	J?@[
aa:? #	:HLh
aa:a #	R14a
aa:a .	NQ7V
aa:a collection	f?G<
aa:a day	cN_/
aa:a free	8?Gg
aa:a fresh	@MGW
aa:a las	UT6L
aa:a m	9ZGO
aa:a month	jU>5
aa:a new	@m7=
aa:a period	I8Oh
aa:a week	08@x
aa:a year	G=Le
aa:a été	=ILc
aa:ab #	8CBp
aa:ab .	h[B5
aa:account :	4>?l
aa:account goes	aJCD
aa:ach deposit	:KMc
aa:added no	:@Gf
aa:after #	J;=^
aa:after .	bDBE
aa:after due	hMI9
aa:after that	N]V<
aa:after the	b^E4
aa:after which	P^8J
aa:after you	<>Hf
aa:again .	+2:w
aa:agre .	L=IY
aa:ahead .	4YF_
aa:ahead of	:MNf
aa:al {x}	7ICm
aa:all #	BaMB
aa:all day	D?Ff
aa:all paid	?9Dg
aa:allow .	G=Ee
aa:alway .	hD@9
aa:am #	R7;a
aa:am $	Jk?6
aa:am .	0.mB
aa:am at	JBLd
aa:am policy	JcI?
aa:am to	F?4p
aa:am {x}	4<Fu
aa:amount by	aMN@
aa:amount due	aOO?
aa:an .	7a@Y
aa:an end	>cL?
aa:and #	P;XK
aa:and a	4SWN
aa:and all	>MLd
aa:and are	?UC_
aa:and between	JGLa
aa:and bring	[CR@
aa:and come	@BLc
aa:and continue	I8Oh
aa:and cost	DENb
aa:and end	I9Ng
aa:and ending	E@Ne
aa:and from	>oN1
aa:and get	1:;u
aa:and have	E?[R
aa:and i'll	a3:M
aa:and if	UA<X
aa:and is	U7<]
aa:and it	X;AQ
aa:and it's	C:Gi
aa:and must	?VAV
aa:and no	MkF2
aa:and not	aa?-
aa:and open	@FNc
aa:and our	49In
aa:and pay	DB;e
aa:and save	A@?c
aa:and so	e^D5
aa:and that	<HJd
aa:and the	aJ%M
aa:and then	/g^:
aa:and there's	L:^H
aa:and we'll	O1P]
aa:and we've	9@Ek
aa:and will	5Z<V
aa:and you	Hb.N
aa:and you'll	9Z^D
aa:and you're	BS?_
aa:and your	KM?Y
aa:and {x}	T?9_
aa:and £	gNM9
aa:another year	C]Z>
aa:any branch	]ZD@
aa:apply .	DFKa
aa:apply for	FgL8
aa:are coming	ECaC
aa:are given	:^Z>
aa:are not	61Fr
aa:are on	B@>e
aa:are still	@FFb
aa:are to	JA@]
aa:as a	E7Ll
aa:as its	ZgH7
aa:as usual	^?FJ
aa:as you	;1Op
aa:as your	E=Fd
aa:at #	"LaV
aa:at all	4C@l
aa:at any	^]>?
aa:at noon	48[[
aa:at £	BILa
aa:au {x}	>2?w
aa:auf das	aE>F
aa:auf dem	b>>C
aa:auf ihr	4DJj
aa:auf ihrem	3HHj
aa:aus .	5XMQ
aa:away .	=HQa
aa:away with	JBGb
aa:back .	09]e
aa:back in	<LW_
aa:back into	HaGD
aa:back on	Z<6V
aa:back to	VG^=
aa:balance #	4CLn
aa:balance $	,DLt
aa:balance carri	?LLb
aa:balance £	@NOa
aa:bank statement	BBGd
aa:bank transfer	CLGa
aa:base $	E@Lb
aa:be $	9DNj
aa:be asked	IdEI
aa:be charg	VZ;G
aa:be clos	@Bf=
aa:be cover	:NLY
aa:be made	:RC[
aa:be releas	N?M]
aa:be sold	X9a8
aa:be stopp	9;dO
aa:be taken	;PPa
aa:be £	8IMi
aa:because of	58Ep
aa:because the	OgE6
aa:because you	:UHb
aa:been cancell	:KIf
aa:been waiv	=NIc
aa:before .	X8JZ
aa:before that	?MFX
aa:before then	Ue;9
aa:before you	Paa2
aa:before {x}	G=Dg
aa:begin .	K<a>
aa:begin at	EbGA
aa:beginn balance	;GMe
aa:beglichen .	ABDb
aa:bei der	aFT@
aa:bei uns	TM5S
aa:berlin de	DEBb
aa:between #	Q:VL
aa:bij ons	<;_L
aa:bill .	=<R_
aa:bis {x}	=*;}
aa:bles you	a=FP
aa:board #	<FAg
aa:book .	S@@U
aa:borrow .	MD=a
aa:both days	@a]8
aa:bring your	MH?X
aa:burst pipe	DDLa
aa:but your	>@Hh
aa:by #	FEDd
aa:by a	?B]M
aa:by and	IDKa
aa:by bank	CMHa
aa:by direct	a@MG
aa:by phone	N=J]
aa:by the	+K>m
aa:by then	lYC,
aa:by visa	?LOa
aa:by your	<CLf
aa:by {x}	FO'e
aa:c #	=FEf
aa:c .	=<Ak
aa:came in	;ONf
aa:can be	2XZP
aa:can have	A>aU
aa:can't come	=7Oh
aa:cancell .	=HKe
aa:carri forward	?LLb
aa:carry on	@W_@
aa:cash #	5B:j
aa:cash to	V=BO
aa:chang .	L;>^
aa:chang the	BbJ?
aa:change .	@D[Q
aa:charg .	Q]<I
aa:charge $	aJMB
aa:charge .	aND>
aa:check #	5KJl
aa:check out	AKMc
aa:check the	?DCe
aa:chf #	=CHh
aa:city tax	@EJb
aa:clos .	KVc7
aa:clos balance	>KNd
aa:clos {x}	JIDa
aa:code #	=DYX
aa:code s	EtM+
aa:colour :	;^;T
aa:come and	?UCU
aa:come first	<?WY
aa:come off	_OJ?
aa:come out	<J_L
aa:come to	4fFB
aa:coming back	?aQC
aa:community centre	<IFc
aa:contact us	JDNa
aa:content will	dKL=
aa:continue for	I8Oh
aa:could not	?JKc
aa:cover by	;IL^
aa:cover for	GaJA
aa:credit #	<FHe
aa:cut off	I@La
aa:d #	C>Ie
aa:das unten	dNL;
aa:date .	S<AV
aa:date :	F@Kb
aa:date due	7OOi
aa:date subject	J@Na
aa:date {x}	aa?>
aa:day .	S=6^
aa:day and	bIL?
aa:day for	6Q>^
aa:days before	W>ER
aa:de #	C;Ra
aa:de la	a?=L
aa:de quoi	VGa;
aa:de visa	CDHc
aa:dem konto	aCEA
aa:deposit $	:KMc
aa:desk for	XZ?C
aa:did not	I=Ie
aa:direct debit	e?C@
aa:do not	O5XQ
aa:do noth	;:=k
aa:do the	=DaR
aa:does not	:fMQ
aa:don't make	fB]3
aa:done .	[Q<E
aa:door .	DLKa
aa:dr .	CEAd
aa:due :	7OOi
aa:due date	Z>>P
aa:e #	HDHd
aa:e m	=IKd
aa:each month	eMO;
aa:easter .	Z>=R
aa:effective date	F=Lg
aa:ein .	d8>F
aa:eingegangen .	6CJj
aa:eingeht .	g@>;
aa:eingezogen .	a;DD
aa:el {x}	f5AD
aa:else can	GAaH
aa:en #	W>aB
aa:enclos .	?XEN
aa:end of	Qf:9
aa:end on	H2Nm
aa:ending #	^XL=
aa:ending balance	6KOj
aa:ending {x}	D4Ml
aa:ends .	5N>Y
aa:erhalten sie	=[IJ
aa:et le	XK<P
aa:eur #	1FcJ
aa:eur .	W>IQ
aa:even if	U=_;
aa:exist .	<NNd
aa:expir on	IdM>
aa:expir {x}	L@Ic
aa:expiration date	F4Mj
aa:expiry date	EANa
aa:expiry {x}	EDOb
aa:f #	B;An
aa:fail .	Z=HK
aa:fail which	Z]M+
aa:fall away	5TIc
aa:faute de	VGa;
aa:fee #	8LNi
aa:fee :	?aHH
aa:fee for	8GJi
aa:final day	6Z?T
aa:first come	@GZP
aa:first month	9BHj
aa:first serv	@GZP
aa:first three	?@@d
aa:for #	BHf=
aa:for $	j2J<
aa:for .	:FYb
aa:for a	<a<[
aa:for another	;W;U
aa:for christma	O;Ac
aa:for delivery	;CDf
aa:for free	AB?c
aa:for good	;HDa
aa:for next	cWb.
aa:for one	[9JQ
aa:for payment	^I@I
aa:for sale	;PD^
aa:for the	QM(V
aa:for two	<=Ff
aa:for you	C_Y6
aa:for your	V:3[
aa:for {x}	KKaC
aa:forward #	:GGd
aa:four week	ALLa
aa:free .	28]X
aa:from #	&,cX
aa:from $	<>Hf
aa:from the	Rf==
aa:from then	>X=O
aa:from your	7MJb
aa:from {x}	@bKG
aa:from £	?DLf
aa:full .	7;Lo
aa:fällig .	q^8%
aa:geschlossen .	E:Eh
aa:get a	9F<i
aa:get the	8;Gj
aa:get your	@>[M
aa:get £	BJKa
aa:getyourguide ticket	DEBb
aa:give you	9O:e
aa:go ahead	Y<?P
aa:go on	;PRU
aa:go up	F<Le
aa:goes from	69Fl
aa:goes to	b/a2
aa:goes up	;JMg
aa:gone .	;?fO
aa:gracia .	S8<W
aa:grade #	BMaD
aa:gültigkeit .	G_I@
aa:h #	)5"~
aa:h .	::bE
aa:h à	ILCb
aa:haben wir	=;Eh
aa:hall .	9D<i
aa:has been	&A7~
aa:has come	<QD]
aa:has not	aSJ@
aa:has to	b]C5
aa:have a	WG@U
aa:have been	S1QX
aa:have not	aZI=
aa:have paid	a=GL
aa:have the	4?bS
aa:have to	OBf?
aa:have your	a6OC
aa:holiday .	Q=GV
aa:home .	a=V?
aa:hope to	<FCd
aa:house is	?OIW
aa:höhe von	6LJk
aa:if it	?W:U
aa:if paid	bHG?
aa:if you	UMk1
aa:if you're	W8GT
aa:ignore the	9KNh
aa:ihr konto	4DJj
aa:in .	LZY<
aa:in a	Z:MM
aa:in by	Q=YL
aa:in credit	8DEi
aa:in der	/6Lj
aa:in full	?VBU
aa:in höhe	6LJk
aa:in maine	UD<P
aa:in on	;ONf
aa:in the	(NUa
aa:in your	a,5R
aa:inc .	CFLe
aa:instead .	;D;h
aa:instead of	iMK8
aa:insurance #	^XD>
aa:insurance payment	=IJc
aa:interest party	:@Gf
aa:is #	aFKC
aa:is cancell	=IKe
aa:is coming	@[[=
aa:is enclos	A@Id
aa:is gone	8aUE
aa:is in	3X>]
aa:is lost	9l>6
aa:is no	8:Cn
aa:is not	UA>S
aa:is now	G=Cb
aa:is off	A^?M
aa:is on	49?p
aa:is paid	>EGf
aa:is the	_VE9
aa:is void	;FGf
aa:is your	h?=G
aa:issu on	MeO<
aa:ist nicht	:RaK
aa:it !	gKI9
aa:it .	Q1Ad
aa:it as	>BFd
aa:it back	0QWb
aa:it for	6VFa
aa:it goes	7;lG
aa:it in	8>Va
aa:it is	7i<G
aa:it on	Y@FU
aa:it or	AdJ?
aa:it to	_@QE
aa:it up	6XER
aa:it was	=UDR
aa:it will	Nc8D
aa:its last	[ZJ=
aa:join fee	>JGa
aa:keep borrow	MD=a
aa:keep it	J6XX
aa:keep the	aCa7
aa:keep your	CR@V
aa:konto .	3DEo
aa:konto ab	eJM:
aa:kwh #	=GLf
aa:l #	JFDb
aa:las #	4W5T
aa:last one	XA<W
aa:late .	BJNa
aa:late fee	=EJf
aa:later .	a?FM
aa:latest .	_/;S
aa:le {x}	I26j
aa:let us	RB>W
aa:life insurance	=IJc
aa:like to	>aJA
aa:live in	UD<P
aa:lock .	^[B;
aa:longer appli	=GFe
aa:longer be	AiL7
aa:longer exist	<NNd
aa:look at	XD;W
aa:lost .	;i<9
aa:m #	CG@a
aa:m .	,ZQS
aa:maine you'll	UD<P
aa:marri licens	@@Ab
aa:matter goes	fGC;
aa:may be	gZ>.
aa:mon #	<;:n
aa:mon {x}	FMAa
aa:money in	2AaZ
aa:month .	O?L]
aa:month after	UfK6
aa:month are	ACBa
aa:month to	>g;<
aa:morn .	?J@g
aa:must be	8^7O
aa:must have	ZaX1
aa:möglich .	E>aA
aa:n #	h4G>
aa:n page	)ADv
aa:need .	P7UX
aa:need a	@ZDK
aa:need do	;:=k
aa:need not	VK=S
aa:need to	IeT@
aa:net #	<LNd
aa:net pay	2IMo
aa:new one	;aGC
aa:night at	DGGa
aa:no change	8=Ai
aa:no exception	fMK;
aa:no further	;a>V
aa:no longer	"o8E
aa:no need	X<YF
aa:noon .	7URM
aa:normal .	B?Ef
aa:not .	6GAh
aa:not a	fS@7
aa:not be	#5ak
aa:not need	7=Ci
aa:not take	YH<X
aa:not the	lWE0
aa:noth .	.8?t
aa:noth to	<Bh<
aa:now .	?<Lh
aa:now clos	?KMa
aa:number .	X8BZ
aa:number of	?@Ji
aa:of #	bH6F
aa:of $	]86M
aa:of it	M;Jb
aa:of this	;DJd
aa:of unit	CAKe
aa:of your	2a8T
aa:of {x}	g3JD
aa:of £	:FGk
aa:off .	'_Ah
aa:off your	>X^?
aa:offer to	a^>>
aa:ohne abzug	cEF;
aa:on .	6>aX
aa:on a	:ZMY
aa:on date	MeO<
aa:on file	<cJC
aa:on it	=@Jg
aa:on our	<AJe
aa:on the	V="a
aa:on this	;BBg
aa:on top	gJL9
aa:on us	6<=m
aa:on you	bVL9
aa:on your	.?Rl
aa:on {x}	W*KY
aa:one .	<0Kk
aa:one year	Y4JX
aa:only .	?JEa
aa:ontvangen .	;@Dh
aa:op .	?a:L
aa:op uw	9FIe
aa:open .	F=?b
aa:open again	:<Hh
aa:open the	Q_B?
aa:or ask	iJ@9
aa:or by	:KXU
aa:or it	KS_1
aa:or no	hGA9
aa:or the	_Nb&
aa:or we	M9g1
aa:or you'll	9[_8
aa:or your	UI_2
aa:or {x}	9H;m
aa:order the	MI^;
aa:otherwise we'll	M^F@
aa:our client	iZ>2
aa:our new	@<Ne
aa:our standard	K4Om
aa:over .	=[_8
aa:over te	dFA:
aa:over to	5]I]
aa:p m	>>dB
aa:page #	T59X
aa:paid for	N6?]
aa:paid in	=HKf
aa:paid on	=LLd
aa:paid up	aCKB
aa:paid £	>JLb
aa:part of	9>_O
aa:party added	:@Gf
aa:pass .	LeL:
aa:passport office	@LE[
aa:pay #	=@Gg
aa:pay for	;@aI
aa:pay in	_>?G
aa:pay noth	ADDd
aa:pay the	s125
aa:pay your	;GJd
aa:payable by	aLM@
aa:payable {x}	>NMb
aa:payment #	5GIm
aa:payment .	Z@^?
aa:payment credit	=IJc
aa:penalty .	dFK;
aa:per lastschrift	hHH6
aa:period of	I8Oh
aa:permitt .	@??d
aa:plac go	TO@T
aa:please .	a'VA
aa:pm #	;HUW
aa:pm .	I6bF
aa:pm and	L?=h
aa:pm or	AM@f
aa:pm rm	DH:j
aa:pm upstair	DM@c
aa:premium rule	J@Na
aa:price is	<_MH
aa:pursuant to	DaM@
aa:r #	a79E
aa:rate .	UaK6
aa:reach us	EMIa
aa:reach you	;FId
aa:read week	?MOb
aa:receiv thank	5NOk
aa:register .	WaC@
aa:reken .	8FFf
aa:renew .	AqH.
aa:renew it	>KBa
aa:renew or	CaOA
aa:reopen on	BMHc
aa:replac by	KCMa
aa:republic day	HGKa
aa:result :	=@Hc
aa:return to	H<6c
aa:room #	:=aX
aa:rs #	;9Jm
aa:rs .	dEC@
aa:rt #	DJJa
aa:runn .	a@GP
aa:s $	Q?FS
aa:seat #	BFbB
aa:see the	T2ZU
aa:see you	<8=k
aa:sein .	[]>;
aa:seine gültigkeit	G_I@
aa:send it	<JHe
aa:send the	[a<7
aa:send you	:?Ah
aa:serv .	@GZP
aa:service code	>YJK
aa:settl .	<IKd
aa:sgd #	@GIc
aa:shall be	O>a?
aa:shall have	P@[H
aa:sho #	HGGa
aa:should be	;B=h
aa:sign .	CO?Z
aa:single licens	=;@e
aa:six month	=]aA
aa:so come	8@Hh
aa:so does	^YH>
aa:so don't	^@?F
aa:so ignore	>@Ni
aa:so it's	9AGj
aa:so no	:<cK
aa:so please	_c34
aa:so someone	GAaH
aa:so that	[6a,
aa:so the	.9Zn
aa:so there's	@@Ig
aa:so you	UF>W
aa:so you're	@FIb
aa:someone else	T>ZD
aa:sort it	QT@P
aa:stand .	_A=I
aa:start {x}	dHLA
aa:statement .	:ILc
aa:statement will	=CJe
aa:statt .	@FCa
aa:stay until	FCHb
aa:stop .	FfD:
aa:storniert .	BHIa
aa:subject to	;9Bm
aa:suit me	cKK=
aa:sum :	e>E=
aa:sun #	CADf
aa:t #	BACb
aa:take it	K8aT
aa:take place	YH<X
aa:take the	@XGT
aa:taken .	7GKj
aa:tax #	.@Eu
aa:te maken	dFA:
aa:tell us	>QWQ
aa:term ends	GX3f
aa:thank .	5JNk
aa:thank you	E8=e
aa:that day	F;Da
aa:that is	,WBg
aa:that the	IV[=
aa:that we	P8e>
aa:that you	<_OL
aa:that's when	@9Xa
aa:the #	o7B4
aa:the $	m9H9
aa:the account	aXR8
aa:the addres	KBMb
aa:the advance	aMJA
aa:the amount	dUN9
aa:the app	@c@A
aa:the balance	[V?:
aa:the box	?I[L
aa:the card	ViL5
aa:the clas	>DaL
aa:the club	58^b
aa:the clubhouse	@L^G
aa:the content	dJK=
aa:the cost	YA;Q
aa:the day	a:9Q
aa:the desk	1dCJ
aa:the door	Q7F[
aa:the due	aEIB
aa:the end	Pe;:
aa:the fee	[?IJ
aa:the first	g4_4
aa:the full	HaHC
aa:the gate	3aDQ
aa:the house	>I@a
aa:the last	aD6Q
aa:the law	8<Hm
aa:the letter	@IIa
aa:the library	a?=L
aa:the list	U>8Y
aa:the lock	OdF;
aa:the matter	pE@1
aa:the money	FQcD
aa:the morn	DLAc
aa:the new	@LI[
aa:the next	9XUP
aa:the old	;TDQ
aa:the paper	a8;T
aa:the phone	;aX;
aa:the premium	I<Mc
aa:the price	>SIW
aa:the pump	?=He
aa:the register	:eIE
aa:the rest	_:[8
aa:the same	ZWL?
aa:the sender	LHZ=
aa:the slip	cGC?
aa:the sum	aBM@
aa:the third	>DLg
aa:the tin	aKGA
aa:the two	>UaK
aa:the very	fMJ:
aa:the weekly	7WFW
aa:the whole	e@C@
aa:then .	oI73
aa:then be	D7Kk
aa:then it	HYZ5
aa:then on	MR=Q
aa:then the	+g=G
aa:then you	^bF2
aa:there is	W?SR
aa:there will	9aGQ
aa:there's noth	FEbA
aa:thereafter .	gQO6
aa:therm #	DFJa
aa:this time	G:Cc
aa:three month	?<@g
aa:through the	eJI=
aa:through {x}	;.Ez
aa:throw in	?FBd
aa:ticket berlin	DEBb
aa:till #	33cK
aa:till {x}	4YIW
aa:time .	a4OP
aa:time :	;75u
aa:to #	6(@w
aa:to a	aDBJ
aa:to an	QaC>
aa:to answer	GBFa
aa:to avoid	HdY?
aa:to come	jQM2
aa:to do	N5US
aa:to go	KdB9
aa:to have	Pa<M
aa:to hold	5HaR
aa:to keep	]l7*
aa:to month	>g;:
aa:to noon	=C;h
aa:to offer	?DaG
aa:to other	aDZ8
aa:to our	>FAg
aa:to pay	m0V8
aa:to return	CECb
aa:to say	@EXV
aa:to school	?@j7
aa:to see	:@Bj
aa:to send	[B@N
aa:to stop	YU@D
aa:to the	XVV6
aa:to thursday	FI@f
aa:to you	S+/i
aa:to your	E:=h
aa:to {x}	%"A~
aa:to £	>KMd
aa:today .	;FHg
aa:total #	a3?T
aa:transfer #	@NNa
aa:transfer to	ANHb
aa:treat as	fE^2
aa:turn up	@DHb
aa:tussen #	;B]K
aa:twelve month	I:Kd
aa:two year	<WBY
aa:u #	AEBf
aa:uhr .	@FHg
aa:um #	9B@p
aa:und damit	N?Na
aa:under the	?SA]
aa:unit #	aG>H
aa:unles the	eOK9
aa:unles you	(yA/
aa:unpaid .	=FLf
aa:unten genannte	dNL;
aa:until then	@JK[
aa:until {x}	3)Wm
aa:up #	IGa?
aa:up .	@U?U
aa:up by	@>Ki
aa:up for	J<Lf
aa:up on	DDHa
aa:up to	:GEf
aa:upi #	:HHc
aa:upstair at	CJEc
aa:us .	O<8f
aa:using the	aA_9
aa:usual .	aAIF
aa:uur .	9A9l
aa:vaccine #	EDGa
aa:valid until	K:Mf
aa:van uw	eFJ<
aa:very latest	fMJ:
aa:visa b	EDIb
aa:visa card	<@Mh
aa:von #	X?DO
aa:von ihrem	lGJ2
aa:von selbst	@@^T
aa:vor .	AHBc
aa:want .	K9EZ
aa:want a	=FaV
aa:warm up	JFc=
aa:was the	=LMd
aa:was £	8JNk
aa:we are	RZX9
aa:we can't	GXf/
aa:we have	%5_n
aa:we hope	6<Al
aa:we know	NKa?
aa:we need	dQ@>
aa:we shall	[W7J
aa:we won't	=SOW
aa:we'd hate	[SK>
aa:we'll add	@HDe
aa:we'll forget	bNJ>
aa:we'll give	79;o
aa:we'll have	a?Q:
aa:we'll leave	dAV8
aa:we'll post	f^A3
aa:we'll put	VbC<
aa:we'll send	V@<U
aa:we'll take	2da7
aa:we'll throw	FJEa
aa:weather allow	G=Fe
aa:weather permitt	<:>h
aa:week .	2MDg
aa:well done	CEMa
aa:werden .	??[R
aa:when the	aI1G
aa:when we	N<ZM
aa:when you	YD?R
aa:when your	EeM;
aa:which is	_[F:
aa:which mean	5?Dj
aa:which the	^];1
aa:which we	Q@AY
aa:will come	[6FS
aa:will go	bIL@
aa:will need	@oA1
aa:will no	AkJ5
aa:will not	>VTR
aa:will stop	Da@N
aa:will then	>aID
aa:will write	88;k
aa:wird die	?HFc
aa:with a	K@SW
aa:with dr	?;Q_
aa:with it	W]B@
aa:with no	F:Ih
aa:with thank	:KKf
aa:with the	5KaN
aa:with us	L;5j
aa:with your	LdCH
aa:withdrawal #	?HIf
aa:without a	:F;b
aa:without any	H@a@
aa:won't be	7];]
aa:work .	=GCf
aa:work days	7:Ci
aa:worth £	EGFd
aa:would be	h<@=
aa:would suit	kFE3
aa:write to	88;k
aa:wurde die	IDMa
aa:year #	;@aF
aa:year .	5F=h
aa:year start	aFOE
aa:year {x}	I=Mc
aa:you !	BEJa
aa:you #	@IBe
aa:you $	>MOb
aa:you .	gDEA
aa:you a	D;=f
aa:you are	IXd;
aa:you asked	7;Lk
aa:you can't	IfJ9
aa:you do	Q=DU
aa:you don't	?b>M
aa:you for	^C8I
aa:you get	;<Kg
aa:you have	@NSY
aa:you live	UD<P
aa:you may	5^BM
aa:you must	IlB2
aa:you need	IR<Y
aa:you on	7dGE
aa:you paid	I:B_
aa:you pay	X.AW
aa:you should	JeM:
aa:you the	059t
aa:you to	[e;3
aa:you want	?Pc<
aa:you were	=4Fr
aa:you will	6q?6
aa:you would	.Y>V
aa:you £	4MOm
aa:you'd like	8ZZ?
aa:you'd rather	bD:L
aa:you'll be	6d^;
aa:you'll get	EGJa
aa:you'll need	>T?U
aa:you'll owe	+GFu
aa:your #	;YA[
aa:your .	V5:R
aa:your account	>B6h
aa:your bank	&:Bz
aa:your bill	;ZKR
aa:your card	e*8M
aa:your current	@ANc
aa:your deposit	T;F_
aa:your first	D37k
aa:your is	;?Ii
aa:your licence	YaF9
aa:your money	=aUG
aa:your monthly	7DLl
aa:your name	>]=W
aa:your new	C7Ik
aa:your next	98V_
aa:your number	>eB<
aa:your old	6aAO
aa:your own	=OEZ
aa:your phone	RH=U
aa:your plan	Z9IO
aa:your seat	@SKS
aa:your to	8aKN
aa:your £	VQX@
aa:zero .	V9FW
aa:zurück .	3<fK
aa:{x} $	,JHu
aa:{x} .	a(IU
aa:{x} as	Hf@=
aa:{x} both	H9Mi
aa:{x} for	5JaL
aa:{x} if	rG@/
aa:{x} page	7OOi
aa:{x} renter	G-It
aa:{x} total	A"J~
aa:{x} unles	I9Ng
aa:{x} you	LgN9
aa:{x} {x}	cFDB
aa:{x} ⏎	+@Dv
aa:£ #	[82S
aa:à #	>;0p
aa:überwiesen .	AGLa
aa:€ #	]-3N
aa:€ .	ZaA@
aa:€ zu	8JNh
aa:⏎ #	cY)<
aa:⏎ $	k8=7
aa:⏎ amount	aGHA
aa:⏎ net	/MNp
aa:⏎ no	<QAb
aa:⏎ paid	HG<[
aa:⏎ pay	eHH<
aa:⏎ result	=@Hc
aa:⏎ storage	UZ@E
aa:⏎ total	I4Hf
aa:⏎ £	cLI>
b0:!	4V:a
b0:#	M37j
b0:.	X@3Z
b0:a	;==m
b0:ab	61Br
b0:about	;K&l
b0:accident	?9Bi
b0:account	G4Bc
b0:added	5DCj
b0:admission	EFEa
b0:admitt	@<Gf
b0:after	Ib-K
b0:again	SB7a
b0:agm	:BAe
b0:al	N2[L
b0:am	RM;U
b0:and	G"Cv
b0:appointment	A@3l
b0:approv	7?Fg
b0:around	+C/r
b0:arriv	:C?h
b0:arrive	@9@i
b0:as	@iE7
b0:at	:78r
b0:au	HJ,]
b0:automatically	J@Na
b0:award	=3:l
b0:b	3D6e
b0:back	,1Fq
b0:balance	)?Cx
b0:bank	0<:r
b0:be	IV=N
b0:before	5abK
b0:began	=BDa
b0:begin	0).~
b0:beginn	L6;b
b0:being	@^CL
b0:betaaldatum	V?CL
b0:between	9EAr
b0:beyond	8fA?
b0:bill	Y?GL
b0:birth	GCJe
b0:bis	@UYH
b0:book	a.;S
b0:born	899n
b0:bought	2/<u
b0:busines	dFF>
b0:by	WCf8
b0:card	5FKk
b0:cash	:JLf
b0:ceas	EcC=
b0:charge	D=Da
b0:check	3;Ak
b0:clas	[F?P
b0:clean	@HBa
b0:clear	3@>l
b0:collect	;E;i
b0:collection	fDB=
b0:come	2T?c
b0:coming	2A>i
b0:commenc	@0Bn
b0:commencement	H>Hd
b0:complet	G8Eh
b0:concert	<F=f
b0:confidential	=9:h
b0:contract	GhI7
b0:corporation	BCDa
b0:cr	?NNa
b0:credit	8=Dn
b0:crouch	HDFa
b0:date	N;2a
b0:dated	F:5i
b0:day	JD5a
b0:days	oJI1
b0:deadline	[4OH
b0:debit	w<7)
b0:deliver	?D<h
b0:delivery	;<;g
b0:dem	HS:R
b0:den	*;2u
b0:deposit	5DNn
b0:dienstag	^?S>
b0:discharg	ABFf
b0:dob	;4<t
b0:done	S/8Y
b0:dtap	CHJa
b0:du	"--~
b0:due	Y"m8
b0:e	5bZ6
b0:effective	'"8~
b0:el	ES2Z
b0:electricity	>]GH
b0:end	2L6_
b0:ended	54Fq
b0:ending	MW6N
b0:ends	*a@K
b0:even	AH=g
b0:exp	3a5H
b0:expect	Z9AM
b0:expir	*[)S
b0:expire	Ek25
b0:expiry	0d<D
b0:fernfest	><g9
b0:fine	m?H2
b0:finish	1b1I
b0:first	E8Ca
b0:fitt	B?Fc
b0:for	O"@h
b0:freiburg	EAFb
b0:fri	Y,a6
b0:frist	aBDD
b0:from	%(%~
b0:full	:KJe
b0:fällig	X<]A
b0:generat	BC>e
b0:given	332v
b0:gone	8VCW
b0:grant	6+:v
b0:hall	<J?j
b0:has	>nH1
b0:held	BJFa
b0:here	1J?o
b0:home	A=;f
b0:i	CDGa
b0:in	Z13Y
b0:inspect	A?Dd
b0:inspection	D<[N
b0:install	B@Ce
b0:instalment	K@AY
b0:invoice	=F@g
b0:is	K=<c
b0:issu	.*;~
b0:it	g8<A
b0:jan	:>Fk
b0:l	AECg
b0:laps	Cn=2
b0:latest	j@;;
b0:leav	7IDi
b0:leave	AKFb
b0:left	N;Ff
b0:lesson	ED:a
b0:lift	BELa
b0:lodg	7D=l
b0:m	;c;@
b0:made	7D4q
b0:mail	2.0x
b0:make	MR@P
b0:mar	6>>j
b0:me	2B>m
b0:meet	J;%g
b0:midnight	X=9T
b0:mon	G6l4
b0:month	?LFZ
b0:name	<76l
b0:notice	?-Gr
b0:of	8I+t
b0:off	Q,/^
b0:on	LL4e
b0:once	EfA:
b0:one	FA@_
b0:op	MQ%a
b0:open	11,~
b0:or	%+Zl
b0:order	:DFf
b0:out	KW'Q
b0:over	9H:c
b0:owe	=JOe
b0:paid	-1Gw
b0:party	7E@l
b0:pass	7*7v
b0:past	R^B=
b0:pay	[;EI
b0:payable	a35K
b0:payment	V.;Q
b0:per	/:Dt
b0:period	H"E~
b0:plac	AGDa
b0:place	FCDa
b0:pm	;]DR
b0:post	;GEg
b0:prepar	>=@i
b0:print	48>q
b0:purchas	B;Ce
b0:purchase	B@Nc
b0:q	EB?g
b0:rd	aCE?
b0:read	2W.Y
b0:ready	@IBb
b0:receipt	BG9g
b0:receiv	";6~
b0:record	E<Ag
b0:reg	DEDe
b0:register	57.q
b0:registration	5<Jo
b0:reopen	E>Db
b0:repayment	kC>4
b0:report	GCDb
b0:request	FI:g
b0:result	FF@c
b0:return	>8VU
b0:rev	E@Ac
b0:review	>A6i
b0:run	Z>AL
b0:runs	_@JE
b0:sat	K"cG
b0:saturday	]5WF
b0:say	mB94
b0:says	2f<?
b0:scadenza	AeH<
b0:school	IH=d
b0:seit	:=Ak
b0:servic	B8@f
b0:service	8QVH
b0:settl	9JMh
b0:ship	9=Fi
b0:sign	98;p
b0:since	'"1~
b0:so	iA?D
b0:sonntag	BDDa
b0:spätesten	KY:V
b0:start	8"F{
b0:statement	;?8s
b0:submitt	ED:e
b0:sun	74cI
b0:sunday	f-IJ
b0:taken	>=?l
b0:terminat	@j=8
b0:test	@/9o
b0:that's	nI31
b0:the	[3LM
b0:this	%4-~
b0:through	"d5P
b0:thru	._6L
b0:thu	?H_E
b0:thur	G52d
b0:thursday	_9VD
b0:till	OZ1K
b0:time	G20m
b0:to	"u3N
b0:today	=>Fh
b0:tot	0J*a
b0:travel	@[IK
b0:trip	C@Da
b0:tue	<<gD
b0:tues	_8aA
b0:tuesday	C3bL
b0:until	=dID
b0:up	Ia4N
b0:upto	_Z;;
b0:us	O=:Z
b0:utrecht	A>@b
b0:valid	B6Ak
b0:validity	?S@Q
b0:van	..3}
b0:visit	292t
b0:vom	9"=~
b0:voor	D>e>
b0:vóór	=Wg4
b0:was	:FHi
b0:wed	M3e?
b0:wednesday	Y<VL
b0:weds	S>aB
b0:when	,Y@e
b0:year	SaC>
b0:you	N(1]
b0:your	N6<_
b0:zahlungsziel	cCE=
b0:zaterdag	AE>d
b0:{x}	Pi3<
b0:€	|BL%
b1:$	eHE?
b1:.	;lW9
b1::	9VZN
b1:;	=FIf
b1:a	(3On
b1:aais	F@Ae
b1:ab	Y8FQ
b1:abc	B)Fw
b1:accept	LDc@
b1:acces	CdG<
b1:account	[B"U
b1:active	=a<D
b1:added	<CHe
b1:addres	>6R^
b1:advance	bJF@
b1:af	@_CD
b1:after	HfA<
b1:again	P+TV
b1:agm	R;4X
b1:agreement	6R:a
b1:ahead	bFCE
b1:all	N>?Y
b1:allow	:7Dl
b1:also	aW<<
b1:am	<YSN
b1:amount	a@?D
b1:annual	BF;h
b1:anyth	=SE[
b1:appeal	7@Fd
b1:appear	8BCl
b1:application	=<VV
b1:apply	;@;i
b1:appointment	@;Jk
b1:aprè	>gB9
b1:arrear	KD@a
b1:arriv	K5=c
b1:arrive	G4Gc
b1:as	&9E~
b1:assessment	Q8KX
b1:at	J()o
b1:attend	GGCb
b1:auction	9AAk
b1:australia	@OE^
b1:auszahlung	?IKb
b1:automatically	T;IX
b1:available	/G<h
b1:away	9N9c
b1:b	.a)N
b1:back	P?aF
b1:balance	U6<V
b1:bank	^1EK
b1:bay	CCcA
b1:bedrag	i=5>
b1:been	?LGa
b1:before	U3SN
b1:befristet	>U5T
b1:began	D;Ef
b1:begin	.,@~
b1:beginnt	D>Ec
b1:below	]JQ=
b1:bescheid	;EDg
b1:betaal	aBB?
b1:betal	?GGa
b1:betalen	a?=C
b1:bill	HC5d
b1:birth	HDFg
b1:bitte	3:p2
b1:bizdate	EFHa
b1:blood	GEDc
b1:board	<@_M
b1:boiler	@;Cc
b1:book	8M:i
b1:born	AAFi
b1:both	UE<Z
b1:break	6BbH
b1:bridge	D:Gg
b1:build	=AGe
b1:buy	A@?b
b1:c	82<w
b1:caduca	.a<K
b1:call	0M0m
b1:camp	<A@g
b1:can	]DY@
b1:canada	Lb?;
b1:cancel	?ZT8
b1:cancell	G?Hc
b1:card	KI@Z
b1:cargo	PB@T
b1:case	][F<
b1:cease	<ZFJ
b1:centre	?CZP
b1:ceremony	>?9j
b1:certificate	>G8a
b1:chang	UR>L
b1:change	<DaN
b1:charg	a2CP
b1:charge	K7@_
b1:check	aE6I
b1:christma	J<;_
b1:claim	T7aE
b1:clas	B_>E
b1:class	>=@l
b1:clear	m62D
b1:client	Y??K
b1:clinic	<aXD
b1:clos	9aFL
b1:close	JSh6
b1:club	U<<S
b1:code	@8Dj
b1:collect	[5-T
b1:collection	]@GI
b1:come	[#EX
b1:coming	W9BP
b1:commenc	A3Mm
b1:commence	A-It
b1:complaint	AC@c
b1:complet	7e>J
b1:complete	;P@b
b1:compte	W@7O
b1:concert	VB?Q
b1:conclud	7l?8
b1:confirm	BIh9
b1:constaté	=IIf
b1:contract	<E=c
b1:contribution	>CEc
b1:corporate	DCEa
b1:correct	9CDg
b1:council	B?Gb
b1:counter	F7_N
b1:coupon	?7Fh
b1:cover	<Z=Q
b1:coverage	?FCc
b1:credit	I45m
b1:cross	?JKb
b1:cuenta	hCD9
b1:current	DjE6
b1:d	8c@A
b1:d'ici	c<Z4
b1:dagteken	?BEd
b1:daily	E:9h
b1:dan	>XX;
b1:date	UI;V
b1:dated	DM<]
b1:datum	<:An
b1:days	HI8a
b1:dd	>:Am
b1:de	P,3l
b1:deadline	H?d<
b1:deal	9[AM
b1:debit	Q7SQ
b1:decision	:AVW
b1:declaration	@.Vh
b1:delinquent	g6G>
b1:deliver	D?TU
b1:delivery	6A>j
b1:department	>CaO
b1:deposit	<@?l
b1:der	3c=G
b1:desk	O?RQ
b1:detail	4cd5
b1:dies	Kf:;
b1:disappear	4aZ>
b1:discharg	c:=O
b1:discharge	IFHa
b1:do	bU:<
b1:dob	EBDb
b1:does	b?AN
b1:done	8SVR
b1:door	S6E]
b1:dose	@E[J
b1:down	&L8g
b1:draw	5ACl
b1:drop	Q:b?
b1:dt	aE@B
b1:du	TdA4
b1:due	iDB=
b1:e	o3AF
b1:early	;@Kh
b1:effect	.a:L
b1:effective	]3DP
b1:einlösbar	;a<H
b1:el	ZO?F
b1:electric	aF?J
b1:emisión	AECa
b1:empiezan	EBAa
b1:end	1l5A
b1:ended	5L9c
b1:endet	2T6V
b1:ending	@aLF
b1:ends	"](O
b1:energy	a79H
b1:engineer	IHIa
b1:enrol	>BR[
b1:entre	BJ<f
b1:entro	WTa)
b1:entry	5Y>P
b1:envelope	dIR7
b1:er	M@@Z
b1:erfolgt	<FGc
b1:erlischt	AgE8
b1:es	]2AL
b1:et	KAaA
b1:even	_AU?
b1:ever	?YHM
b1:exam	1=iF
b1:examination	79_Y
b1:exchange	FJGa
b1:exercis	DAFc
b1:exigible	f:H?
b1:exp	4h<<
b1:expect	i>A=
b1:expir	=j/=
b1:expiration	?q</
b1:expire	)Y]E
b1:expiry	1h4A
b1:extraction	FEKa
b1:f	T6AY
b1:fall	b-8I
b1:far	AfF9
b1:fee	X3,V
b1:fees	e9BC
b1:fermée	@IJ_
b1:filed	<6fG
b1:fill	1<>q
b1:fin	4X5R
b1:final	T_9@
b1:finish	"i.K
b1:first	Y)&V
b1:fitt	N78]
b1:fixed	0G:d
b1:flat	<WCW
b1:fly	>V8T
b1:flying	Y>@R
b1:follow	>45k
b1:food	<CDf
b1:for	FP@[
b1:force	;Y;O
b1:form	H/YR
b1:fortnight	S?TL
b1:forward	AJEd
b1:free	S,N^
b1:from	I&3k
b1:full	[5CO
b1:fund	C[4W
b1:fällig	NN_;
b1:fälligkeiten	aKL@
b1:gate	=KDa
b1:gave	CILa
b1:geb	EBGc
b1:geboren	@=Ee
b1:geldig	<L@[
b1:gilt	>Q=Y
b1:given	[9;Q
b1:go	^16V
b1:gone	8N>a
b1:good	:^(P
b1:goodbye	6]CM
b1:got	[?Y=
b1:grace	fDF5
b1:grant	?VHP
b1:gst	IICb
b1:guarante	:a>E
b1:guarantee	IgI9
b1:gültig	6O/]
b1:h	Z7:S
b1:had	@;Xa
b1:half	S>;R
b1:hall	C>6i
b1:hand	R?NW
b1:happen	hED9
b1:has	&+Za
b1:have	mB,=
b1:heard	GBKa
b1:held	]2=N
b1:help	>ZER
b1:here	oD48
b1:het	><WV
b1:him	NE=X
b1:hire	=TFT
b1:hold	=a0L
b1:home	V1WL
b1:honour	ZU<A
b1:hour	GP;X
b1:house	<@=f
b1:hrs	>RaC
b1:ihnen	>DHd
b1:in	N"Qb
b1:increase	=IMd
b1:inspection	B1dG
b1:instalment	Q8CV
b1:insurance	96:q
b1:interest	S7DS
b1:inv	DJMa
b1:invoice	"=E~
b1:is	Q>OT
b1:iss	G?Ne
b1:issu	;<@n
b1:issue	)NDb
b1:ist	Z=1R
b1:january	;OEb
b1:join	;@Ch
b1:journey	B_@L
b1:judgment	BJMa
b1:junta	CFJa
b1:just	L4Da
b1:keys	>dAG
b1:kitchen	>9Ra
b1:know	3Kl9
b1:ksh	jCJ6
b1:kündigung	J8Ii
b1:laps	-]:M
b1:lapse	;WDN
b1:last	O2"g
b1:late	==@j
b1:le	a<Y=
b1:lease	4V=R
b1:leav	1><v
b1:leave	0Q<j
b1:left	Me=;
b1:lesson	U[:E
b1:letter	-8Qi
b1:library	HLaA
b1:lieu	==0q
b1:lift	:DHj
b1:live	DAGa
b1:loan	I19f
b1:lock	9Sb3
b1:lodg	M<aI
b1:lost	>cFD
b1:läuft	9Z<L
b1:m	4OB^
b1:made	@5X]
b1:mail	54No
b1:make	HCDa
b1:match	9>Kk
b1:matur	;eF?
b1:maturity	2iC=
b1:mckinnon	BCDa
b1:me	KE@^
b1:mean	>I[X
b1:meet	W@*U
b1:member	;b8F
b1:met	;?aG
b1:meter	<@Ua
b1:midnight	Hd6D
b1:minimum	.NLq
b1:minut	@EHb
b1:miss	DFBf
b1:moira	=K>[
b1:monday	]<<a
b1:money	_G0I
b1:month	E3:n
b1:more	:LRY
b1:mortgage	<^DI
b1:move	Q]2I
b1:moved	8<Z]
b1:must	c9AD
b1:möglich	<XQP
b1:nacimiento	DDCd
b1:name	1SK]
b1:need	@dN?
b1:new	<XFW
b1:next	a=WE
b1:nicht	ZQ?I
b1:night	;>;n
b1:no	A>Fd
b1:noch	2FP]
b1:noon	KUa?
b1:not	[//f
b1:noth	6FKk
b1:notic	@E@c
b1:notice	.a7Y
b1:now	T=>V
b1:nur	G>Da
b1:nämlich	]^J9
b1:née	ECFa
b1:o	F>Fd
b1:of	O84i
b1:off	Th@8
b1:offence	@DMc
b1:offer	H9<e
b1:office	P;aG
b1:officer	DQa=
b1:on	Q+pD
b1:one	KE?^
b1:online	R7ZC
b1:only	7[<T
b1:op	41fI
b1:open	K3Ia
b1:order	?P8a
b1:out	6f<P
b1:outstand	eCE;
b1:over	/a,V
b1:page	cEb3
b1:pago	<ADf
b1:paid	aN0G
b1:paiement	aCIB
b1:paper	?::k
b1:parent	XB=T
b1:parish	KLBa
b1:part	L<B[
b1:parte	;GId
b1:partir	?AAd
b1:party	V<8T
b1:passport	G7W^
b1:pate	HA?e
b1:patient	EP@Z
b1:pay	a:+N
b1:payable	i3:>
b1:paying	aA>E
b1:payment	a1,N
b1:pays	]D@G
b1:penalty	RI=U
b1:period	+D?n
b1:permit	KaJ@
b1:phone	?@<h
b1:pick	CGIb
b1:place	2H6j
b1:plan	afO*
b1:plann	V<CP
b1:play	3V9X
b1:please	QbD(
b1:point	B=UX
b1:policy	7/=t
b1:post	S43[
b1:postmark	J@>Z
b1:pour	Y8X>
b1:premis	=^HI
b1:premium	79Go
b1:prepar	ACFd
b1:present	N@GY
b1:pric	BHFa
b1:price	CR=]
b1:print	V//_
b1:produc	BINc
b1:property	]6=Q
b1:protect	E^@G
b1:prélevé	fEK:
b1:prélèvement	U?DR
b1:public	@FGa
b1:purchase	=<Kg
b1:quarter	N:;_
b1:quarterly	;aGV
b1:r	4T@c
b1:ran	F<Hd
b1:rate	Hg8?
b1:read	01_]
b1:ready	M56c
b1:receipt	::N_
b1:receiv	T6UJ
b1:rechnungsdatum	?ADd
b1:record	<CFi
b1:redeem	BL5^
b1:refresh	Bf<7
b1:refund	9DJh
b1:register	65cT
b1:registration	CM?Z
b1:releas	N<DY
b1:reminder	>G?e
b1:remit	eCB;
b1:ren	G-It
b1:renew	JV0S
b1:renewal	,Z8O
b1:rent	OW;Q
b1:reopen	@BCh
b1:repair	@dE@
b1:replac	@a@F
b1:reply	7<Ga
b1:report	<;@p
b1:requir	Ne3A
b1:resolv	=IKf
b1:respond	=@?e
b1:rest	MM1Y
b1:restart	8E?l
b1:retir	D>Ge
b1:return	/2YY
b1:review	2>Xf
b1:ring	AG<f
b1:road	9S;^
b1:roof	DCAc
b1:room	8AX_
b1:round	SC=W
b1:run	Q9Ea
b1:runs	"S(]
b1:s	6?Uh
b1:sail	V=AV
b1:salary	V<GQ
b1:sale	67Dt
b1:same	NI_;
b1:saving	;<Ch
b1:say	aWB<
b1:says	@??d
b1:scan	=7Q_
b1:schedul	a65L
b1:school	69aP
b1:season	6VYH
b1:second	jGC7
b1:secretary	MDe7
b1:security	DBFc
b1:see	/>;n
b1:seen	?BDe
b1:seit	G>Id
b1:send	M43^
b1:sent	:A?j
b1:servic	96Ta
b1:service	=EZW
b1:será	;T?U
b1:session	K8aJ
b1:set	Y==P
b1:settl	s:90
b1:settle	YC>M
b1:sgd	BKKa
b1:shift	=S=Y
b1:ship	<@Fg
b1:shoe	<E_L
b1:shop	EX=W
b1:shout	CDd;
b1:show	ABJf
b1:side	>BHe
b1:sie	??Lc
b1:sign	P0^I
b1:skip	?FTZ
b1:slot	9?He
b1:so	Q?aH
b1:soit	i?;8
b1:sold	?A?d
b1:somit	KcA>
b1:spent	Ri</
b1:spätesten	aRM@
b1:staat	7GEi
b1:stand	S99[
b1:start	<"H{
b1:statu	JDKa
b1:stay	6k7=
b1:stop	2n)B
b1:street	D;>h
b1:sunday	8HbJ
b1:supper	:>=h
b1:support	@AGb
b1:surcharge	aFI>
b1:surgery	UE@S
b1:suspend	>:Cg
b1:switch	AIFc
b1:t	ACCa
b1:take	a<:M
b1:tank	;AVV
b1:tax	IR9S
b1:teacher	@<aN
b1:tenancy	E:@e
b1:tenant	;a<O
b1:term	@X0V
b1:termin	:BCe
b1:termina	NT;O
b1:terminat	4d<E
b1:terminate	AgD<
b1:test	5GaS
b1:that	=NTZ
b1:the	M1"l
b1:them	8T^G
b1:there	;M2g
b1:this	i/L>
b1:three	aML@
b1:through	2^4R
b1:thursday	BECd
b1:ticket	;eU;
b1:till	M?aO
b1:time	d>IF
b1:timetable	H@Ea
b1:to	L;>a
b1:took	=98i
b1:town	LA?]
b1:train	?>He
b1:transfer	A3@k
b1:transport	?@Gg
b1:travel	YQ8L
b1:treasurer	mA<5
b1:treatment	AV[@
b1:trip	ABAb
b1:two	RA@W
b1:u	5YCa
b1:uiterlijk	a;]3
b1:uiterste	T?CO
b1:unit	;a=Q
b1:unpaid	[7@N
b1:up	?WLP
b1:updat	>UET
b1:upi	@HFd
b1:us	W:XJ
b1:use	,PBb
b1:used	3h:D
b1:v	8?6o
b1:vacat	6g;B
b1:vaccination	:6U]
b1:valable	<M8^
b1:valid	:a(K
b1:validity	Ac@?
b1:validité	;f<=
b1:value	1<aQ
b1:vence	Km=0
b1:verliert	G_I@
b1:verloopt	<[=K
b1:vers	:>WX
b1:versammlung	IMAb
b1:versé	>EDg
b1:vertrag	>mH2
b1:visit	T@WL
b1:void	2i<?
b1:voraussichtlich	:GJf
b1:voucher	FAKa
b1:válida	Ba@B
b1:wage	V8=Q
b1:wait	_;WD
b1:want	]/OG
b1:war	X@EN
b1:ward	<BAg
b1:warranty	DbDA
b1:was	1;=x
b1:water	><Hf
b1:way	>CHe
b1:we	<=7k
b1:we're	6=9m
b1:week	F0Ah
b1:when	kC>7
b1:which	S4aL
b1:will	8V<T
b1:window	Y18U
b1:wiped	:^DL
b1:wir	G7:b
b1:wird	UR7M
b1:with	O0SV
b1:without	cCC?
b1:wordt	Z:AN
b1:work	/PTU
b1:writ	8aU1
b1:written	Z<IM
b1:wurde	><Hh
b1:y	=@@k
b1:year	?:0r
b1:yes	?<6l
b1:you	^0<X
b1:your	ST+P
b1:yourself	fE=@
b1:zahlbar	J58a
b1:zahlung	k<@9
b1:zeitraum	C@Le
b1:zone	DIGc
b1:{x}	/Y7c
b1:£	s>F/
b1:échéance	TX<G
b1:überweisung	i?>7
b1:€	Z;>M
b2:$	K-:_
b2:%	>XDQ
b2:.	KA=_
b2::	2WaN
b2:;	I/T[
b2:ab	6SFW
b2:abc	FmL4
b2:abonará	;FGe
b2:abrechnungszeitraum	G@Fb
b2:accept	aBED
b2:account	UN:O
b2:addres	HGHa
b2:admission	?G?d
b2:after	h37B
b2:again	:HcC
b2:agre	5Y;c
b2:agreement	FaJA
b2:all	h59M
b2:allow	a7DS
b2:am	4U]S
b2:amount	]E:G
b2:and	Yt5/
b2:angebot	A9Ae
b2:annual	-:ZW
b2:any	6KbR
b2:arrival	EC;h
b2:arrive	CCGb
b2:as	MQ=S
b2:asked	L;;a
b2:aura	DJ=c
b2:avise	>Ad<
b2:award	be@.
b2:b	X@?T
b2:back	>FR]
b2:balance	X:?R
b2:bank	^3[=
b2:bar	8DEi
b2:becom	[@MW
b2:bedrag	A>=e
b2:been	Y5(a
b2:before	V?<Z
b2:bei	Q4=W
b2:being	a[I8
b2:betrag	R=?T
b2:between	=?Do
b2:bill	8:Bv
b2:bite	fJL;
b2:bitte	h8M5
b2:blood	BBd?
b2:bond	][C>
b2:book	N0P[
b2:booking	EE?e
b2:bought	?@Je
b2:brought	>G]L
b2:buchen	eIN;
b2:by	PX)U
b2:c	DbKA
b2:calendar	b?EC
b2:call	B2]W
b2:came	Q?=Z
b2:can	<4bR
b2:carri	=T9T
b2:case	<9Xb
b2:cash	BGAc
b2:certificate	Db@C
b2:charg	U=IR
b2:charge	dAZ@
b2:check	Dg4E
b2:christma	7FFj
b2:claim	6G9h
b2:clas	6aX@
b2:clear	s=;4
b2:clinic	B;:i
b2:clos	BG0g
b2:close	fD@@
b2:collect	c8NA
b2:collection	:[I[
b2:columbu	BCDa
b2:come	?M(e
b2:commenc	BdM?
b2:committee	^I?G
b2:complet	GDNa
b2:concert	@GGd
b2:contract	7YCM
b2:counter	nA?9
b2:course	<<Bm
b2:court	D>YR
b2:cover	3^6J
b2:coverage	D>Fe
b2:credit	MY?L
b2:current	:FJg
b2:cut	b<DL
b2:cycle	=CLg
b2:data	=I>_
b2:day	YF%T
b2:days	fR97
b2:de	PYU?
b2:debit	_9CS
b2:deduction	bEJ@
b2:del	O7]H
b2:delivery	EX<S
b2:den	bFC@
b2:depart	FDLc
b2:deposit	[Pa;
b2:der	W@WH
b2:des	a;<G
b2:desk	HR=Y
b2:die	I2Lb
b2:direct	96Qi
b2:discharge	I>Bb
b2:discount	5]BO
b2:dit	cLL<
b2:do	R;UO
b2:document	G?Eb
b2:door	;:Fk
b2:dose	<>XY
b2:down	7CS]
b2:draw	@>Ch
b2:drop	2LX]
b2:du	QT?L
b2:due	Z(a=
b2:e	;LPa
b2:each	/DIn
b2:easter	CHDa
b2:eerste	?KLc
b2:effective	=aGG
b2:electricity	96ab
b2:en	J*Va
b2:end	Oa;G
b2:endet	X[?>
b2:enter	@CCf
b2:es	4PWR
b2:est	M[<K
b2:estimat	<S^F
b2:eur	aF@F
b2:euro	<:Ah
b2:even	<B:h
b2:every	9:cR
b2:exam	FGAe
b2:exhibit	F?Ja
b2:expect	6S@a
b2:expir	8jF8
b2:expiration	;oD3
b2:expiry	>^FD
b2:f	5YHQ
b2:fall	UK;P
b2:farm	CI?a
b2:fecha	7C?k
b2:fee	W;;P
b2:fell	8A?i
b2:final	_17O
b2:finish	@>?c
b2:firm	_OH@
b2:first	G>K_
b2:five	?KLd
b2:fixed	Z^E4
b2:flat	;[BL
b2:flight	DEIa
b2:force	=Y>M
b2:form	kHa&
b2:free	+a-S
b2:fri	AI?g
b2:from	OXa@
b2:full	S^[3
b2:fund	gK@4
b2:für	=EEc
b2:get	YI4U
b2:gets	a=AH
b2:give	l@5=
b2:given	OT<Q
b2:go	TH*X
b2:goes	JZ0P
b2:good	Ra;@
b2:got	NC=a
b2:guarantee	HBHa
b2:had	^E<N
b2:half	G7[P
b2:hall	<6_S
b2:hand	M?XQ
b2:has	a[G;
b2:have	5SVa
b2:haven't	IQ_6
b2:hear	?A@e
b2:her	PC2Z
b2:het	_84M
b2:him	;=bG
b2:hire	3JJZ
b2:his	[47X
b2:hold	a._K
b2:home	@D8h
b2:hotel	IC?a
b2:hour	@=>g
b2:house	a9IF
b2:hygienist	@B[M
b2:i	a+CM
b2:i'm	9DCg
b2:if	Y5a=
b2:ihnen	BBFa
b2:ihr	E8Ed
b2:ihre	cAL@
b2:ihrer	G?Eb
b2:information	D?Ld
b2:inspection	CJ>_
b2:insurance	:?Fg
b2:interest	0<It
b2:into	8;Em
b2:invoice	V37S
b2:isn't	eN6A
b2:issu	L3No
b2:issue	1,Ez
b2:ist	JZX<
b2:it's	Cj2=
b2:jour	T=C[
b2:k	GEIc
b2:keep	aB:S
b2:kindly	HGb8
b2:know	?Z[;
b2:kündigung	9UCU
b2:la	YC.R
b2:land	=EHe
b2:landlord	a>;N
b2:last	C_&O
b2:late	:AFl
b2:lease	V:Aa
b2:leave	NQ5X
b2:left	84Gp
b2:lesson	O@=W
b2:like	iF@:
b2:link	]KY6
b2:list	A5^Y
b2:llu	aAD@
b2:loan	6YFR
b2:loopt	;W>Q
b2:lot	BBMe
b2:machine	BI=_
b2:made	?DCe
b2:mail	:fc-
b2:make	WD4_
b2:me	q7M'
b2:medical	F;VZ
b2:membership	9cBC
b2:menu	B>Ee
b2:meter	G@?f
b2:mile	<aEC
b2:minimum	eeL,
b2:miss	/>Zb
b2:mon	D@aR
b2:money	tC6.
b2:month	QH=T
b2:monthly	e>:>
b2:mot	:_;S
b2:move	<6:k
b2:moved	8QYN
b2:mr	R.VR
b2:mrs	6<Ta
b2:my	]<QN
b2:n	BGIa
b2:name	Y]d,
b2:need	P7WT
b2:net	dIA@
b2:neuer	EHHa
b2:new	WY)I
b2:next	[V^/
b2:nicht	?]>S
b2:night	?Z]?
b2:noch	Ah@7
b2:nominat	=JLc
b2:normally	BCBa
b2:notice	1Z9b
b2:now	^PQ=
b2:number	_C1O
b2:nur	AQ@X
b2:o	P6F_
b2:of	?JHa
b2:offer	>5>m
b2:office	B7aW
b2:old	NL:[
b2:on	S0SX
b2:one	aG@G
b2:only	5WWK
b2:op	9GAg
b2:open	9MJ_
b2:original	>ABf
b2:other	8ECi
b2:out	aR0J
b2:owe	_>BH
b2:own	??[S
b2:package	R_H=
b2:paga	f?=>
b2:page	1CPl
b2:paid	[V1D
b2:parent	AX>Z
b2:park	3FSb
b2:pass	ClH1
b2:passport	>ZRK
b2:past	];EP
b2:pay	^94Q
b2:payable	?LLa
b2:payer	S7<U
b2:payment	K38_
b2:payroll	?BXa
b2:pension	O8B^
b2:per	[YI>
b2:period	HP=V
b2:periodo	EBLf
b2:photo	>>7j
b2:piano	[@>M
b2:pick	89aV
b2:plac	A@WT
b2:place	9aEK
b2:plan	0HQ_
b2:please	UP(Z
b2:pls	bJE?
b2:pm	@E[M
b2:policy	6R6V
b2:poll	CC@c
b2:post	W@<S
b2:premium	U^K@
b2:prend	>[>J
b2:present	EeH:
b2:previou	GALc
b2:pric	G9Ef
b2:price	<EDd
b2:print	<BXX
b2:property	BDIb
b2:protect	@fG=
b2:próxima	<[?L
b2:quarter	=HOe
b2:quote	D9Gh
b2:r	N27a
b2:rabi	>N[I
b2:ran	C9Jg
b2:rata	bFE?
b2:reach	TC;[
b2:read	GEEe
b2:real	bIF?
b2:receipt	9FP^
b2:receiv	0LHm
b2:rechnungsbetrag	EF@a
b2:record	=AFg
b2:registration	]cH5
b2:reiseversicherung	@V>O
b2:relevé	?HBb
b2:remain	Dj>;
b2:ren	DeI?
b2:renew	;XAS
b2:renewal	AQ<a
b2:rent	X>SI
b2:rental	XaE<
b2:reply	AIb@
b2:report	C?UU
b2:request	:Bd@
b2:return	8XZD
b2:ring	R<j2
b2:road	TT?M
b2:roof	@U>^
b2:room	N@?a
b2:rota	9A7k
b2:rs	cB<B
b2:run	.aUL
b2:runs	OY7H
b2:régler	];<L
b2:s	4v7-
b2:salary	?MKa
b2:sale	C3Cm
b2:saw	C<Ge
b2:say	39eV
b2:says	TH=Q
b2:scheme	ECHa
b2:school	c66U
b2:se	/W3Y
b2:season	4J7j
b2:second	G<8c
b2:see	S:?V
b2:send	Y1BV
b2:sent	B<ZV
b2:sera	V:;U
b2:seront	<FAf
b2:service	?[*W
b2:set	ADIc
b2:settle	h>@:
b2:settlement	hJH9
b2:shar	:?aP
b2:shed	:>Wa
b2:should	P73]
b2:show	ACEg
b2:shut	7_?H
b2:sign	-0Gp
b2:sind	_??O
b2:so	[=9O
b2:solde	>DHe
b2:sort	fHB<
b2:spend	6aNQ
b2:st	]Ua8
b2:stand	E]=T
b2:statement	3AFx
b2:stay	<C?c
b2:still	q7@3
b2:stop	AgE<
b2:storage	H:Je
b2:store	YcC8
b2:street	1;[W
b2:student	9>Ei
b2:su	V;DO
b2:subscription	?fJ:
b2:such	V@FS
b2:summer	F7e@
b2:switch	=RJU
b2:table	DIHa
b2:tagen	X?DO
b2:take	e/<Q
b2:taken	T:CY
b2:tax	K[8J
b2:te	]?;I
b2:tell	0Rj'
b2:tenancy	I?Mc
b2:term	<EWa
b2:terrace	ALaB
b2:test	9REZ
b2:text	FB:g
b2:than	T9[=
b2:that	MOc=
b2:their	K8WW
b2:them	TZ>C
b2:therefore	JbL<
b2:they	<^;J
b2:this	X/TQ
b2:thursday	6C<k
b2:ticket	B@Je
b2:till	^YF=
b2:to	K?SV
b2:total	3=Bs
b2:transaction	<@Bd
b2:travel	?BHb
b2:trial	:LKZ
b2:trip	DDJa
b2:truste	=JDj
b2:turn	88<k
b2:two	7aLN
b2:und	EFIa
b2:under	8WAT
b2:unit	=<XX
b2:uns	=h>7
b2:until	.S9W
b2:up	WM/Q
b2:us	CR>a
b2:use	2q0<
b2:uw	:/Xe
b2:valid	8XXG
b2:validity	;d:@
b2:valuation	;<WT
b2:van	9iCA
b2:votre	N77]
b2:voucher	KcM?
b2:vous	W?X4
b2:válida	>ID]
b2:want	V@PL
b2:was	B7Fl
b2:we	KM@W
b2:we'll	SK4T
b2:week	^ZU8
b2:went	=>Gh
b2:were	N>Aa
b2:when	UH?T
b2:which	a-aC
b2:who	8=Qb
b2:wind	;YAN
b2:window	W@FR
b2:wird	0<Bq
b2:with	?OBb
b2:without	_?TJ
b2:won't	<MI^
b2:work	?RFX
b2:would	R?;Y
b2:written	=[KL
b2:year	<W=S
b2:yearly	:@Gj
b2:you're	49Xh
b2:your	Q8Ab
b2:zahlung	6DHi
b2:zone	?DJg
b2:£	T61V
b2:ª	;GId
b2:été	47>p
b2:€	N)0_
b:!	[K;H
b:$	i35L
b:%	SQ/P
b:;	aCIG
b:?	4;aa
b:a	MEbI
b:aa	9R>a
b:aais	F@Ae
b:ab	FA5c
b:abbonamento	=[8O
b:abbuchung	k@D5
b:abc	<aDI
b:able	N[8L
b:aboard	E@cB
b:abonar	b<>D
b:abonnement	NO=S
b:about	,<ca
b:above	R_1C
b:abrechnungszeitraum	B;Ah
b:abroad	R=YR
b:accept	PZW<
b:acces	6r71
b:accident	<6Am
b:accommodation	=XIZ
b:accord	CTb?
b:account	_6AO
b:accreditation	>GGa
b:ach	9JMg
b:acquitter	hEI7
b:acros	cCK>
b:actie	>+>p
b:action	O<DZ
b:active	=b<C
b:activity	;:Bi
b:actual	FGHc
b:add	T9PQ
b:added	06;v
b:additional	Z@FQ
b:addres	@RRR
b:adeyemi	U?GR
b:admission	P:9d
b:admit	4d7D
b:admitt	F9>j
b:adult	G]<P
b:advance	a8>K
b:ae	GJHa
b:af	@_CD
b:after	Qb1E
b:again	K%T^
b:against	Y?GN
b:age	>=@l
b:agent	I>QW
b:agm	G4.e
b:ago	WdE9
b:agre	YQ/K
b:agreement	9l;F
b:ahead	c2DJ
b:aid	.ZaH
b:airline	A@=c
b:airport	>9@i
b:al	a,WC
b:alarm	9LVV
b:all	aE@N
b:alle	FDBa
b:allotment	Q]<E
b:allow	OX1H
b:allowance	9CJh
b:along	PC6Z
b:already	9;Ko
b:als	^P?E
b:also	LOa=
b:amende	iGF8
b:amount	h4.E
b:ams	HDEd
b:amy	:;Cj
b:an	@L^N
b:and	NPa>
b:angebot	A8Af
b:anna	DEKa
b:anneli	3=Aq
b:announc	B9Ki
b:annual	SNb7
b:annuity	=REa
b:another	Y^P9
b:answer	52@q
b:antiviru	=^>J
b:anträge	?Ca@
b:any	F0cV
b:anyone	G;dF
b:anyth	aKW4
b:app	I<^H
b:appeal	9/lD
b:appear	G5XX
b:applicable	J<Lf
b:applicant	4=Ck
b:applicant's	?HLc
b:application	G(Kh
b:apply	G2T_
b:appointment	)GU[
b:approv	DF>a
b:approval	>d:B
b:apr	X=AN
b:aprè	>gB9
b:apt	?DKh
b:arbeiten	?@Ca
b:are	_NN>
b:around	7?+r
b:arr	JCHc
b:arrangement	dT?>
b:arrear	=50o
b:arriv	K(4m
b:arrival	90ZY
b:arrive	JK6a
b:as	Ma:J
b:ash	@D7k
b:aside	VL5Q
b:ask	_@h)
b:asked	QF'[
b:asking	E9;c
b:assembly	@?La
b:assess	4=Gq
b:assessment	K(ZV
b:assurance	=a?E
b:attend	1)_a
b:attestation	AHHa
b:attorney	IgM9
b:au	RO?P
b:auction	5@Ao
b:audition	@@Be
b:auditor's	J=Mc
b:auf	96Sg
b:aunt	]9IP
b:ausgleich	eF;E
b:australia	@OE^
b:auswei	EaE@
b:auszahlung	,79t
b:author	IF<b
b:authoris	=cHH
b:authority	XaO;
b:auto	Ve78
b:automatic	[5CO
b:automatically	Y3HS
b:autumn	CT@Q
b:available	LI8[
b:ave	]ZF?
b:avec	@^CI
b:avez	T8TJ
b:avis	BA>d
b:avise	>Ad<
b:avoid	c>:F
b:avon	DC?b
b:award	GI.^
b:away	IS@T
b:baby	?,Il
b:back	1BjW
b:badge	2h<G
b:bags	C?Gg
b:bail	9TBW
b:bakery's	8DHg
b:balance	]T-H
b:ballot	*3gM
b:banco	eIJ;
b:bank	S+OW
b:bank's	;^FH
b:bar	_>:H
b:barcode	7>Dk
b:bath	EaDD
b:bay	6F^R
b:beach	?UFW
b:bean	;7aT
b:bear	_>IE
b:because	W^>@
b:bedrag	_4-N
b:bedroom	BCKa
b:been	U;RS
b:bees	MDh8
b:before	ZKY?
b:befristet	>U5T
b:began	6->s
b:begin	6D-o
b:beginn	SE;T
b:beginner	@?<h
b:beginnt	D>Ec
b:begleichen	fC><
b:begun	W_C;
b:behandlung	@BKh
b:bei	]F1K
b:being	PR,P
b:beitrag	F?G^
b:beitragsrechnung	ECFc
b:bell	YA8N
b:below	J?YO
b:bench	Q>AZ
b:benefit	Fa5N
b:bereit	BDGb
b:berth	dOF>
b:bescheid	V3SK
b:beschreibung	9@<f
b:best	??=f
b:beste	=XIV
b:bestätigen	5LWV
b:betaal	aBB?
b:betaaldatum	U<@O
b:betaalt	a77F
b:betal	=?Df
b:betalen	W=;O
b:betrag	a40M
b:between	C7Ik
b:beyond	2^7O
b:bezahlt	6ELj
b:bezwaar	D?c=
b:bicycle	8GZY
b:bien	U:=Y
b:bike	8YaE
b:bill	c,4Y
b:bin	;[8[
b:binnen	h<6?
b:bins	5@Go
b:bird	6;@m
b:birth	B;Cw
b:birthday	E68k
b:bis	IVa?
b:biscuit's	>IBa
b:bit	UcC9
b:bitte	c"p"
b:bitten	X9a2
b:bizdate	EFHa
b:block	)VVR
b:blood	40]V
b:board	?)eR
b:boiler	:><m
b:bond	EL?^
b:bonu	:LWS
b:booking	<>VV
b:bookkeeper	eGM;
b:booster	;:j;
b:borehole	U]@B
b:born	54:w
b:both	m?G;
b:bought	OB0]
b:box	3XHa
b:boxe	A>Dh
b:branch	B0Ya
b:break	R8e=
b:breakfast	R9TP
b:bremen	>BDg
b:bridge	6J=a
b:bring	n"AG
b:broadband	JK7Z
b:brought	O;ZP
b:buchen	qFL.
b:budget	=AHe
b:build	OX2N
b:builder	O1?g
b:built	B9Gg
b:burial	AcM>
b:burst	AFFd
b:bus	IE;a
b:busines	ZH?L
b:buy	7,@r
b:buyer	T2aL
b:by	a@a;
b:ca	aWJ=
b:cad	CKNa
b:caduca	.a<K
b:café	R=CV
b:cake	I98e
b:calendar	j:?;
b:california	DA@e
b:calle	<cCB
b:came	H17l
b:camp	,7iE
b:can	Q5TW
b:can't	-hUI
b:canada	IY5O
b:cancel	.Nj:
b:cancell	;MO^
b:cannot	Sa9@
b:car	9XJS
b:caravan	YP?D
b:card	Ia@L
b:cargará	a>FH
b:cargo	Y@<K
b:carnet	AaX:
b:carol	AHCb
b:carpet	A@S[
b:carri	=FV]
b:carry	Q_:C
b:cars	>;e>
b:carte	,aGM
b:case	K>Fa
b:cash	l9#E
b:cashback	9=Li
b:cashier	Z77X
b:castle	@[<L
b:catch	BDMb
b:ce	SXZ5
b:ceas	<s>+
b:cease	-u70
b:cell	GDHa
b:cemetery	FC=a
b:cent	<JEe
b:centre	E5X_
b:ceremony	::[Q
b:certifi	WdH8
b:certificate	"rF>
b:certify	9N@b
b:cessera	>k?5
b:cette	^Q6B
b:chair	I:YO
b:chance	fIA;
b:chang	9@cW
b:change	"'xF
b:channel	Z:JN
b:charg	a"7W
b:charge	o0F>
b:charity	<:Hj
b:check	CT8]
b:chemistry	FGDc
b:chequ	]C@H
b:cheque	b*EJ
b:ches	;FAb
b:chez	C8@g
b:child	_8>P
b:childcare	GbF?
b:chimney	9HAf
b:chk	FFDd
b:choic	=:i<
b:choir	PW:M
b:choose	*On7
b:christma	Y-/W
b:church	V?AO
b:cineplay	:UK]
b:cita	;4Cn
b:citizen	T?_C
b:city	H9Bf
b:claim	=#c_
b:claimant	HG>]
b:clas	?VAV
b:class	^5:S
b:clean	HL:[
b:clear	n<<;
b:clearance	6F=e
b:clerk	U?/a
b:client	Y56O
b:clinic	,AaR
b:clock	D<^O
b:clos	RI>X
b:close	OWa6
b:cloud	<c>D
b:club	@ZDV
b:clubhouse	U=DV
b:coach	[52S
b:code	7JN]
b:colin	G><d
b:collect	b"]A
b:collection	j82F
b:college	U[>B
b:columbu	BCDa
b:com	LM>V
b:come	R[:K
b:coming	C=1h
b:commenc	+=?l
b:commence	6C@i
b:commencement	?7Dj
b:comment	8-r>
b:commission	=D?b
b:commissioner	K=aG
b:committee	O<XN
b:community	@E_F
b:company	>34s
b:compensation	9EJh
b:competition	@DHa
b:complaint	E;=f
b:complet	0V9b
b:complete	N;^G
b:completion	Y7?T
b:compte	R4SO
b:compteur	A@Da
b:comunidad	WA@N
b:con	RQ.P
b:concert	93%y
b:conclud	3q93
b:conferr	=<;g
b:confidential	<9;i
b:confirm	=%hV
b:connection	=JDf
b:consular	YOY8
b:consultation	H3<h
b:consumer	=A^S
b:content	2S@a
b:continue	Qe?8
b:contract	,o9E
b:contractor	936o
b:contractor's	?WCN
b:contrat	NP>S
b:contrato	5s?-
b:contravention	DIKb
b:contribute	@C_J
b:contribution	e.1S
b:contrôle	=Z9S
b:convict	GDFd
b:cook	@@^I
b:copi	L<f?
b:copper	[Y_4
b:copy	8LWW
b:corn	BJGd
b:corner	ZO=L
b:corolla	@QGW
b:corporate	DCDa
b:correction	0;fG
b:cost	]-PM
b:cotisation	I@F]
b:cough	cVJ:
b:could	i"AI
b:council	0M,n
b:count	^0IU
b:counter	a>[<
b:country	CaCB
b:county	XB>X
b:coupon	P"9t
b:coupée	IBEb
b:courier	7:<l
b:cours	?JCd
b:course	*=Yf
b:cover	8j+I
b:coverage	.fJA
b:cr	?MNb
b:crat	@=]K
b:creat	@BCa
b:credit	*JAt
b:cross	?IJd
b:crouch	FBEc
b:crown	=Na@
b:cs	BEIf
b:cuenta	d<6B
b:cuota	e58C
b:current	;c;L
b:cut	e#LO
b:cutt	9NKf
b:cycle	:8Gj
b:d	C]7J
b:d'expiration	=T@R
b:d'ici	c<Z4
b:da	bD0F
b:dacosta	G:_L
b:dagteken	<;@j
b:daily	A:7j
b:dal	C;Ff
b:damag	aHGB
b:damage	5F^W
b:dan	8Tb4
b:dance	@ABa
b:dann	A@_F
b:das	EA3f
b:dass	H>aK
b:dat	ZSO<
b:data	8N6a
b:date	QH<a
b:dated	E:;m
b:datum	74=u
b:daughter	N>@_
b:days	fS5<
b:dd	T9@Y
b:dead	:W?Z
b:deadline	a+_=
b:deal	.Y5W
b:dear	8YCY
b:debe	o;55
b:debit	~+F.
b:debt	d6=E
b:dec	AABi
b:deceas	6>Cj
b:december	P>IX
b:decide	C89f
b:decision	)7Jm
b:declan	UH7X
b:declaration	7NaI
b:deduct	f>F>
b:deduction	a06O
b:deed	1=Gk
b:defence	75Ra
b:defendant	5>;n
b:degree	;4a^
b:dein	BADa
b:delinquent	h4>?
b:deliver	/1X^
b:deliveri	>CGd
b:delivery	2C,r
b:dem	NM7V
b:demand	a;=M
b:demande	=83m
b:den	Z<PI
b:denpasar	GD7g
b:dental	H?Bh
b:dep	@ILb
b:depart	A@Cn
b:department	75Sd
b:departure	8;=o
b:deposit	_;:O
b:description	7FKi
b:desk	aTF@
b:development	=YEV
b:devez	mAD0
b:devic	<OAX
b:devolución	+6aW
b:di	YX5C
b:did	-4Av
b:didn't	<<Ai
b:die	NK?W
b:died	EFGb
b:dienstag	^?S>
b:dient	dC;C
b:dies	HjI6
b:difference	UC?P
b:digital	E>De
b:dinner	;<X[
b:direct	D+Le
b:directly	CFJb
b:disappear	2dX<
b:disc	GeF=
b:discharg	]4:^
b:discharge	X2JU
b:disclosure	FGJa
b:disconnection	jHI8
b:discount	aD4R
b:dishwasher	<A@g
b:disposez	RD[>
b:disregard	.GBs
b:district	9<2o
b:dit	T@9V
b:dividend	&A?z
b:diwali	<@dE
b:do	_MY7
b:dob	8.9y
b:doc	<HMh
b:document	8@ZV
b:does	aE@J
b:doesn't	e?c1
b:dollar	b--P
b:domain	<Z=O
b:don't	%bAh
b:donation	=@7j
b:door	@I2c
b:dos	jH?7
b:dose	(3eN
b:double	.,_a
b:download	A_a5
b:dr	;3*u
b:draft	S3PR
b:drawn	b=HB
b:drink	;Q?a
b:driv	/P^L
b:drive	6aIJ
b:driver	D<[[
b:drop	S@aA
b:dt	gE?:
b:dtap	CHJa
b:du	7PRZ
b:due	a8c7
b:dues	[73Q
b:duty	[C<M
b:dy	JDKa
b:décembre	>A]L
b:déposer	V@ZF
b:día	>a?M
b:dû	aIMA
b:each	V+YL
b:earlier	@WVL
b:earliest	<D[N
b:early	%7Gw
b:earn	5D<j
b:easter	*O^Z
b:eat	B=8i
b:edition	AEDa
b:ee	AB?f
b:eee	GHGa
b:eerste	=JKe
b:effect	:^,T
b:effective	C;=f
b:effectué	;>Bg
b:eft	KC9_
b:eight	E??i
b:ein	WZY2
b:einddatum	>m<2
b:eine	W[:B
b:einer	_Y;9
b:einlösbar	:a;K
b:einspruch	FBd:
b:election	3L9b
b:electric	TI=T
b:electrical	CV=V
b:electricity	/aPN
b:eleven	=OGW
b:elternabend	;?XS
b:email	5UaH
b:embassy	OD9[
b:emisión	<@?f
b:empiezan	EBAa
b:employee	EIMb
b:employer	%16~
b:employment	>MC[
b:empti	Z@GJ
b:en	HDeD
b:enclos	B0_Q
b:end	Eh7D
b:ended	9J4f
b:endet	CbM?
b:ending	Gd8G
b:ends	*k2E
b:energy	]A5M
b:engineer	.@Ua
b:enjoy	/b4[
b:enrol	L=QU
b:enter	5OVW
b:entitl	6TBa
b:entre	7>TX
b:entri	oN64
b:entro	aQ[%
b:entry	VaK@
b:envelop	P@=a
b:envelope	q>A1
b:erfolgt	;EFe
b:erhalten	7?=i
b:erlischt	AgE8
b:error	[H]8
b:es	CaKI
b:establish	B=Je
b:estate	K>>Z
b:estimat	4AXY
b:estimate	84;o
b:et	0?iO
b:eur	g3,C
b:euro	Y+4T
b:event	@OaF
b:ever	?YGN
b:every	T>PS
b:everybody	X==S
b:everyone	K9:d
b:everyth	X7:_
b:ex	7:=m
b:exam	A.dH
b:examin	?MFa
b:examination	I.dM
b:example	<Z=N
b:exces	b8DJ
b:exchang	;:@j
b:exchange	73=r
b:exclusive	>O<^
b:execut	BABd
b:executor	N<AZ
b:exemption	;eJB
b:exercis	<<Ee
b:exhibit	;:>k
b:exhibition	9-=v
b:exigible	h:F<
b:exit	5AWa
b:exp	(i.A
b:expect	N5"f
b:expens	;LMe
b:expir	1n&@
b:expiration	/w2.
b:expire	3lQ7
b:expiry	"~0'
b:export	CCLa
b:extend	S^7A
b:extension	Y>LT
b:extinguisher	FdH;
b:extra	6OWa
b:extraction	FEKa
b:eye	=:cK
b:f	UW3G
b:factura	7?aI
b:facturación	@EGe
b:facture	J+6e
b:factuur	CEKb
b:factuurdatum	<AAc
b:fahrzeug	?T;Y
b:fail	2;Cr
b:fair	L6WZ
b:faire	aW::
b:fait	;77m
b:fall	bS,@
b:family	KT8U
b:fancy	];SQ
b:far	9a?T
b:fare	GY4T
b:fargo	<GJd
b:farmer	Q>AU
b:faro	J>Df
b:fast	79Y^
b:father	?ILa
b:favour	YY;O
b:favourite	>JAa
b:fax	;ICg
b:february	dZ=7
b:fecha	U7RM
b:fed	BILb
b:fee	o()H
b:feed	b>HA
b:fees	}*'3
b:fell	8N;g
b:fence	8<;i
b:fermée	@FJa
b:fernfest	><g9
b:ferry	S6;b
b:festival	M<Fa
b:fetch	=WbE
b:few	>QD]
b:fibre	W@BU
b:field	9]<O
b:fifty	EdN>
b:figur	>IVY
b:figure	]>DK
b:file	7HfP
b:filed	:QbB
b:filing	J4i6
b:fill	J5aI
b:film	9>?j
b:final	dGEA
b:finance	J>D_
b:financial	ACPa
b:finanzreport	CCLc
b:find	BW8^
b:findet	@FCa
b:fine	i()C
b:fingerprint	7=eJ
b:finish	1l"L
b:fire	=^7Q
b:firm	MD<Z
b:first	_39T
b:fiscal	CAId
b:fish	MdM<
b:fit	Ra9A
b:fitnes	@HCa
b:fitt	I+.j
b:fitter	N:Aa
b:fix	ah5,
b:fixed	@j1@
b:flat	;^TH
b:flight	322|
b:floor	;2Gn
b:flower	@:bS
b:flu	<6aQ
b:fly	.U^O
b:flyer	=@Df
b:flying	Y;<T
b:follow	U(OT
b:food	5HLe
b:force	2^/N
b:forderung	;LNe
b:forget	0R6k
b:form	60nG
b:fortnight	a6MD
b:forward	F8aH
b:found	]9<L
b:four	RT=O
b:fr	BCc?
b:frai	O>[H
b:fram	<JF]
b:free	0LHa
b:freeze	M>La
b:freiburg	DAEc
b:fresh	?XAW
b:fri	X+a:
b:friend	9a5P
b:frist	bT;8
b:from	U?:a
b:front	aE9Q
b:fuel	HI:]
b:full	^^2?
b:fully	7aDO
b:fund	UY%L
b:funeral	>>;g
b:further	S9QU
b:fällig	UGe3
b:fälligkeit	W?BQ
b:fälligkeiten	dHJ>
b:für	QX@J
b:g	IT9V
b:g'day	?HGa
b:gala	IA@a
b:galette	DJFa
b:game	5CBl
b:gaps	>CFc
b:garage	LP6V
b:garantie	:q<0
b:garden	2@.o
b:gas	>EL_
b:gate	I_*N
b:gave	9]0U
b:gaz	CIMb
b:gb	9m;7
b:geb	EAGd
b:geben	@ZW@
b:geboren	=9>i
b:gebucht	CLMa
b:gebühr	>IGd
b:geld	f5@A
b:geldig	7Z9O
b:generat	@B=i
b:gets	oK16
b:gett	:H[P
b:gibt	<8R_
b:gift	L'-g
b:gilt	PV3O
b:girl	?A=h
b:give	aUM=
b:given	XK"X
b:giving	9X=T
b:go	WB=U
b:goes	HF"e
b:going	KO9W
b:gold	<K?[
b:gone	(a1U
b:good	Bb@G
b:goodbye	1[@Q
b:graag	a9a9
b:grace	t<5&
b:grand	GJDa
b:grant	0c.W
b:gras	J>@a
b:grateful	gG?;
b:gravel	S>BR
b:great	?BDf
b:green	5aVI
b:gros	>CFe
b:ground	^5>M
b:group	9M>_
b:grove	KFIa
b:gst	7@;s
b:guarante	6d<B
b:guarantee	2u8/
b:guest	6B?n
b:guilt	aIGA
b:guitar	N?J]
b:guthaben	1AHn
b:gutschrift	6>=l
b:gym	V]D?
b:générale	C=:e
b:gültig	1[,T
b:haben	ET:[
b:had	6+Gx
b:half	q/CA
b:hall	>KI^
b:hamburg	E>Bc
b:hammer	;GLe
b:hamper	C>Cd
b:hand	N;OW
b:happen	o=B2
b:harbour	OQ7S
b:harbourmaster	VF@S
b:harold	@EGa
b:harvest	4=9o
b:hasn't	l91L
b:hauptuntersuchung	7o.:
b:have	RQX>
b:haven't	IdG>
b:having	OBc?
b:he	V+JS
b:he'll	FZ3T
b:he's	kBY5
b:head	MC8_
b:health	DCgI
b:hear	B6aU
b:heard	8ZAQ
b:heat	UH7S
b:hedge	65Qf
b:heeft	>M;Z
b:held	W&Ga
b:hello	+aAU
b:help	bH8H
b:her	L6Ag
b:here	aC?N
b:hereby	H^?I
b:hereof	S>GW
b:heritage	9Z;a
b:herrn	?RKU
b:het	R@OS
b:hexavalent	?G?g
b:hey	?TZI
b:hiermit	S5[K
b:him	B8S^
b:hire	UY.F
b:history	6>?m
b:hiya	8L=b
b:hm	a>BK
b:hold	LaT;
b:holder's	DeB:
b:holiday	Y-,]
b:home	:DIf
b:honour	Na5B
b:hope	N;5_
b:hospice	F<^O
b:hospital	[^/A
b:host	JA;b
b:hot	;W=Q
b:hotel	V.RQ
b:hour	56Mn
b:house	R^=F
b:hrs	:Y_A
b:hurry	K?D_
b:hut	b[=8
b:huurcontract	=f@=
b:hygiene	DaAB
b:hygienist	@B[M
b:höhe	WA@Q
b:i	R<5]
b:i'd	x8J)
b:i'll	I21c
b:i'm	%11~
b:i've	T5=Y
b:ich	h2K@
b:id	5JaS
b:ie	?<<h
b:if	RG^@
b:ignore	":7~
b:ihn	[a:;
b:ihnen	:28p
b:ihr	"n?B
b:ihre	KfL:
b:ihrer	@W@Q
b:ii	E<Ad
b:ill	8GXa
b:im	X@BO
b:important	LbF>
b:importe	[<3P
b:impos	?BCd
b:inc	DCCb
b:inception	U8@^
b:income	HKaF
b:increase	4<Io
b:indemnity	JcK<
b:inform	=LUY
b:information	]YA@
b:ingresaremo	4ICl
b:ins	CFOa
b:inside	CZ?L
b:inspect	56?r
b:inspection	&ZIT
b:install	<6Ao
b:installment	M9HY
b:instalment	h(2D
b:instead	;.aa
b:insur	9X2W
b:insurance	"q-I
b:insurer	3K3o
b:interest	QF2X
b:internet	CEDg
b:interview	=-]T
b:into	<>Jj
b:introductory	4iC=
b:inv	6DFp
b:invit	<<WW
b:invitation	F=U]
b:invoice	M*2c
b:inès	DEIa
b:is	XU6M
b:isn't	aSB@
b:issu	"E1z
b:issue	?Q1_
b:it	_OK>
b:it's	PhZ/
b:item	8:kD
b:its	6V8a
b:itself	a>KM
b:jab	;@ZZ
b:jahr	W^@:
b:jahresbeitrag	l@B2
b:jan	QG@R
b:je	KWZ=
b:jo	CN9[
b:job	9TAa
b:john	FGLa
b:join	>,/r
b:jonna	a]E=
b:joseph	;ARa
b:jour	a=BS
b:journey	@aTF
b:judg	ACCg
b:judge	W:>R
b:judgment	9FIl
b:jullie	<STM
b:junta	CFJa
b:juror	@CAd
b:jury	=Q9^
b:just	G=^T
b:k	H]6K
b:kan	::f?
b:kann	FAc:
b:karim	W<IX
b:karte	B8Dh
b:kaution	Y;>O
b:kayak	;VFV
b:keep	aaD7
b:keeper	T=J[
b:kept	R9XR
b:kerb	@aa8
b:kes	a>FC
b:kettle	>6aN
b:key	RcJ7
b:keys	@lO<
b:kick	W?AW
b:kids	G@@a
b:kindly	eKY+
b:kitchen	;K^N
b:kl	U=ES
b:klasse	=5[T
b:km	?GKc
b:knock	_<CI
b:know	+dh2
b:known	?]KI
b:kommt	599m
b:komt	a:VA
b:konto	W@EO
b:krijgt	8;Ah
b:ksh	_51K
b:kundennummer	CBHb
b:kw	<NMd
b:kwh	8aHN
b:können	6cV5
b:kündigung	1f9F
b:l'échéance	Y?HO
b:la	TJ8U
b:laat	=Be>
b:laatste	EBEa
b:labour	<U;X
b:lamb	[;CP
b:lamp	;<WW
b:land	P-Hb
b:landlord	V60Z
b:lane	H@8g
b:laps	,o,@
b:lapse	5f;?
b:laptop	dPG<
b:las	3/[]
b:last	IaAJ
b:late	^>"R
b:later	^LT:
b:latest	n4N3
b:launch	<6Dm
b:lawyer's	H<?c
b:lbs	DCCb
b:leaflet	F;Ig
b:league	>DCe
b:leak	;CFf
b:learn	>;aG
b:lease	Ag0D
b:leav	J>LY
b:leave	ITc<
b:lectur	@JKb
b:ledger	a@EE
b:leed	A>Ed
b:left	A^;P
b:leistungsdatum	<BIf
b:lent	<BGg
b:leo	>IEe
b:les	].AS
b:less	U9WM
b:let	IVf0
b:let's	l@78
b:lets	>pF0
b:lettre	;j99
b:letzte	bAF?
b:letzter	^H;<
b:level	>[>P
b:levy	d2;F
b:lhr	F?m3
b:library	0QXa
b:licence	/t"=
b:licens	6bMB
b:lieu	:8T[
b:life	Oa[4
b:lift	Q8-a
b:light	a=KS
b:ligne	R<UM
b:like	m@Z*
b:likely	AHLb
b:limit	IL8[
b:limite	kM?2
b:line	.V6Y
b:link	aH[8
b:lis	F?m3
b:list	'>aa
b:listen	C<bB
b:litr	:D4l
b:little	=Z>^
b:live	GK8a
b:llu	aAD@
b:load	HB3e
b:loan	a>OD
b:lock	%OeE
b:locker	0aSN
b:lodg	<GaV
b:lodge	X3[M
b:log	=BXU
b:logg	:6Gk
b:longer	MaHB
b:look	74_a
b:loopt	5Z0R
b:lorry	HS>W
b:los	A@=f
b:loss	9FBg
b:lost	RP=N
b:lot	g9=A
b:love	[?YB
b:lovely	JKe<
b:low	>Q@Y
b:lower	@c@A
b:loyalty	A7;l
b:loyer	a<AF
b:ltd	BDKe
b:lucky	9>Dh
b:lump	V=IR
b:luna	BbJ=
b:lunch	9ADd
b:läuft	0i6>
b:límite	d@A?
b:m	=d*G
b:maak	aBV9
b:machine	;KJZ
b:made	=0Pj
b:mahnung	CAHa
b:mail	;LSZ
b:main	>?Af
b:maintenance	T9BV
b:maison	<A=e
b:make	d?GE
b:maken	H?ZR
b:man	V@<Q
b:management	Y;VF
b:manager	>SBW
b:mandate	2BXf
b:manufacturer's	HCIa
b:mar	R;>U
b:margaret	Ua:A
b:marina	<QBU
b:marine	BDHe
b:mark	@B=d
b:market	R[@E
b:marri	<<9i
b:mars	Y;?Q
b:mart	>>>f
b:match	;75s
b:maternity	:OJc
b:math	8R=]
b:matrícula	fA.E
b:mattres	;>=f
b:matur	R]:B
b:maturity	?j5:
b:max	BHJc
b:mckinnon	BCDa
b:me	a%LK
b:meal	ZNZ=
b:mean	daW&
b:medical	3NlE
b:meet	G)Na
b:member	dL3H
b:membership	"j/E
b:mend	>Q@a
b:menu	46Qk
b:merci	[6d,
b:meter	41Lr
b:mi	J62a
b:mick	IH?^
b:mid	KDHa
b:midnight	N^.H
b:miete	l=D1
b:might	c?=L
b:mile	6_CK
b:milk	6BFk
b:mill	RH<W
b:mind	S<TN
b:mine	@E_E
b:mini	?FLb
b:minimum	KoC;
b:minorée	fJG;
b:minut	49Y]
b:minute	=B[T
b:mir	a@Y5
b:mise	=A?g
b:miss	k/IA
b:mit	<YYH
b:mm	HAHb
b:mo	=BJj
b:mobile	EU8a
b:module	<?bE
b:moira	=K>[
b:mois	:][?
b:mon	L-jA
b:monday	S4RX
b:money	w5"=
b:montant	bGGA
b:month	Xb7=
b:month's	[9?a
b:monthly	cQ2<
b:more	4RLa
b:mortgage	NK.V
b:most	B@]N
b:mot	.h2U
b:motion	?BaI
b:motor	0SGV
b:move	7@Y^
b:moved	'6[j
b:mr	I/X^
b:mrs	M;C_
b:much	5Z[N
b:mulhearne	>;Ek
b:multa	Z<<P
b:mum	@CFa
b:museum	9DIc
b:muss	Y]9=
b:must	[YR7
b:möchten	<S[?
b:möglich	<XQP
b:n	NU;O
b:n'est	aWD8
b:na	IDMb
b:nach	ZYT8
b:nacimiento	DDCd
b:name	7GkJ
b:named	fI;>
b:namely	aKHA
b:national	@FCa
b:natural	DeA<
b:ne	*a6a
b:near	E<Cf
b:nearly	:cKI
b:need	ZNc0
b:needn't	9>Ah
b:neighbour	7:?m
b:net	];>I
b:nets	U8?S
b:netto	fDI:
b:neue	UVN<
b:neuer	EHHa
b:neuter	C@^G
b:new	=GLa
b:niet	7a=Y
b:night	O:K[
b:nine	GACa
b:no	<DHh
b:nog	C]@K
b:nominat	;IKe
b:nomination	3;dF
b:non	P9?]
b:noon	VQZ<
b:normal	R=:_
b:normally	7;;l
b:northbound	@HHf
b:nos	>:>i
b:nota	E=Cg
b:note	G8*i
b:noth	?G'j
b:notic	>d<P
b:notice	6VC_
b:notre	Y^B8
b:nous	RUU@
b:november	CKIb
b:nr	3]CO
b:number	YF^@
b:nur	5S/b
b:nurse	6HK^
b:ny	cML>
b:nächste	6TZB
b:nämlich	]^J9
b:née	ECFa
b:o	GA<b
b:oa	DJKa
b:objection	,5w1
b:oblig	FB?_
b:occupy	EbI?
b:ochoa	Z6GV
b:oduya	E]b2
b:oe	CIKb
b:off	OY=J
b:offence	18@q
b:offer	&%O~
b:offert	V7:Z
b:office	P3aM
b:officer	6J^R
b:offre	8=Ch
b:ohne	aW::
b:old	,L9i
b:oluwaseun	D>Bb
b:once	V[P<
b:one	bUA?
b:one's	4>=p
b:online	W(a?
b:open	<8Xc
b:operation	O>PX
b:opt	97fA
b:optician	FaF@
b:orchard	>JDe
b:order	GB4g
b:ordinary	6:;q
b:organ	FB>d
b:original	58Ug
b:originally	7JJg
b:orlando	HYa9
b:otherwise	m^:0
b:ou	QBa6
b:our	F";~
b:ours	:MA^
b:out	=^HO
b:outage	D7@j
b:outside	6T=V
b:outstand	a6SA
b:outward	BE9h
b:over	RY?G
b:overdraft	6bEN
b:overdue	S:4b
b:overpaid	S<KZ
b:overpayment	YA=M
b:overtime	4@aX
b:owe	f(/L
b:owed	a23M
b:owes	1=>m
b:own	9AU_
b:owner	^*NN
b:p	?SZJ
b:package	Nh@8
b:paga	a;]/
b:pagará	X?<O
b:page	>GaU
b:pago	X48P
b:paid	OF,_
b:paiement	aCIB
b:paint	X38a
b:painter	=98j
b:pair	EDCa
b:pan	FAIb
b:panel	C?Eg
b:panto	H=5d
b:paper	0eQL
b:par	H8UX
b:parade	@<Be
b:paragraph	>E^J
b:parcel	?/Ng
b:parent	LN"^
b:parish	cR6A
b:park	NFaF
b:part	k9"E
b:parti	O?@]
b:partir	U@@V
b:party	96Wd
b:parvenir	_T6=
b:pas	D[1Q
b:pass	(s'A
b:passenger	@IGa
b:passport	"GjQ
b:password	>T?S
b:past	Z^8:
b:pate	HA?e
b:patient	RI0Y
b:pawn	aADE
b:pay	z)"G
b:payable	h"&L
b:payer	aK6E
b:payez	e;<B
b:paying	b-BF
b:payment	q""P
b:paynow	eA5B
b:payout	3BHl
b:payroll	2=Op
b:pays	K/0b
b:peak	;DFk
b:penalty	a;6G
b:pencill	>C2p
b:pension	L@NY
b:people	7?Va
b:per	_N4F
b:period	<Y?V
b:periode	B;Hj
b:periodo	M47b
b:permanent	J?Gc
b:permission	:TRT
b:permit	-|E)
b:permitt	>PDa
b:person	I=[T
b:personal	>CAc
b:pesa	YB?N
b:pet	@JD[
b:pfizer	?C<c
b:phil	=Oa@
b:photo	D9aL
b:photograph	6:l@
b:piano	X>:U
b:pick	;CVa
b:piece	AGLa
b:pink	cHZ:
b:pitch	TjC3
b:plac	:-X^
b:place	DaEL
b:plan	PpO3
b:plann	P4:_
b:plant	=9:h
b:plate	5a>K
b:play	JV8P
b:plazo	K:aL
b:please	XKc/
b:pledge	j7C:
b:pls	^AP=
b:plumber	DB?a
b:po	>QAX
b:point	(/Qo
b:police	>Qa=
b:policy	%pF?
b:poll	;57p
b:pool	1M3_
b:port	?J8^
b:portal	77eN
b:portion	e8=X
b:porto	a9@N
b:portrait	?B=g
b:pos	BCGf
b:position	?XHT
b:possession	9^CK
b:possible	iAC9
b:post	@;T^
b:postal	@bW?
b:poster	>Y^@
b:postmark	_61M
b:pot	SB;X
b:potato	SF>X
b:pound	a>:F
b:pour	>N[M
b:power	Ha0L
b:practice	QY=J
b:practis	FaFA
b:pre	0RbL
b:premis	2o;:
b:premium	mD3=
b:prend	>[>J
b:prepar	66<s
b:prepayment	]?FO
b:prescription	>T?T
b:present	Iq5;
b:presentation	EKcA
b:president	:@Al
b:pressure	A?Bd
b:previou	2)@~
b:pric	135t
b:price	F5"r
b:primary	CCFb
b:primer	9FDf
b:principal	X5XK
b:print	KE:^
b:printemp	A@ZO
b:prior	]@JK
b:prize	058r
b:pro	e?CF
b:probation	E>Hf
b:process	47@q
b:prochain	B2aJ
b:produc	@GLd
b:product	6a>G
b:professional	JcK<
b:program	FFEa
b:project	Q=B[
b:promis	O1/a
b:promise	Ej>6
b:promo	<9Ii
b:promoción	48Bn
b:promotion	>0Do
b:promptly	<[VI
b:proof	22q<
b:property	X,7a
b:protect	4m5<
b:protection	Ml?4
b:provid	fKH<
b:prélevé	oDH0
b:prélèvement	m9A:
b:prévu	D9WV
b:próxima	9P;Z
b:pta	?EU[
b:publish	9?=j
b:publisher	;ABf
b:puede	P7j/
b:pupil	EKKa
b:purchas	KI>Z
b:purchase	=R?_
b:purchaser	h?C;
b:put	V,]J
b:période	>ZHL
b:póliza	6O:]
b:q	W<:V
b:qty	>FJd
b:quarter	V<2W
b:quarterly	:XEZ
b:quay	8ACd
b:que	bEHC
b:question	@VUL
b:questionnaire	:?o1
b:qui	;WB[
b:quid	d>5F
b:quimper	DBDa
b:quot	:@Ff
b:quotation	66:o
b:quote	76Co
b:r	S,=^
b:rabi	3RaF
b:race	S62]
b:raffle	8<aZ
b:railcard	DcE@
b:rain	88>n
b:rais	*>Xp
b:ramp	EFLb
b:ran	>0Cp
b:rata	O;>X
b:rate	RZ,K
b:rather	O[S6
b:ravi	PB9W
b:raymond	V6BU
b:rd	P;;X
b:re	I5M^
b:read	3;Vc
b:reader	Ea<A
b:ready	>%Uc
b:real	]>W@
b:rebate	C5;g
b:recall	>:>h
b:receipt	V.NW
b:receiv	D,Hi
b:receive	FO._
b:rechnung	V;CS
b:rechnungsbetrag	KE@a
b:rechnungsdatum	5?Ck
b:recibido	6@Di
b:recibirá	=HEe
b:recibo	R47Z
b:reckon	GN<a
b:reconfirm	Ba=P
b:recovery	a=@O
b:red	@aa6
b:redeem	?R0[
b:redirection	JaMB
b:reduc	OaB@
b:reducción	cDC?
b:redundancy	>]HJ
b:ref	3TAY
b:refill	=Q=Z
b:refresh	Bf<7
b:refresher	7V<W
b:refund	#)2~
b:refundable	<OOe
b:refus	Vg>1
b:reg	<@;q
b:regatta	MA?[
b:register	:;bV
b:registration	YU/G
b:registry	P=VP
b:rego	Ag5I
b:rehearsal	P<LX
b:reimburse	O2C^
b:reimbursement	5>@l
b:reiseversicherung	@V>O
b:releas	>2=k
b:release	C>@d
b:relevé	4:7m
b:remain	eZ+>
b:remainder	iL>7
b:remind	QdG9
b:reminder	+7Tj
b:remit	l)*I
b:remitt	S@>S
b:remov	?RHX
b:ren	>WDP
b:rendez	Q?=Y
b:rendre	M5f0
b:renew	Pc7B
b:renewal	-f%P
b:renouvellement	?>YP
b:rent	cA9K
b:rental	VbN:
b:reopen	:9=k
b:repair	)B3k
b:repay	[7;P
b:repayment	v*34
b:replac	3R7g
b:replace	XM6U
b:replacement	Z29X
b:reply	"%Y[
b:report	=DV]
b:request	T"eG
b:requir	Ri(<
b:reserv	9LRY
b:reserve	=B<f
b:residence	A[<L
b:resident	5W6V
b:respect	?aMK
b:respond	=@?e
b:rest	mE&?
b:restart	8E?l
b:result	3H4m
b:resume	CDBc
b:retail	FEJa
b:retest	?[g2
b:retir	A<Aj
b:retirement	?GIa
b:return	()lW
b:rev	@?Af
b:revenue	W;<S
b:review	"%[r
b:reçu	0B=p
b:reçue	8Z=U
b:ridgefield	<eJ<
b:riding	P?>W
b:rijbewij	Dl?2
b:ring	M1bF
b:rink	XG?P
b:rise	BBKb
b:river	;YXG
b:road	>KM[
b:rois	DJFa
b:roll	>?ZQ
b:roman	@HCc
b:roof	;ELa
b:roofer	[A@O
b:roscommon	LIFa
b:rosslare	KGCb
b:rota	4>X^
b:round	O.Ce
b:route	F5Ij
b:row	[Q=E
b:rs	U1HU
b:rsvp	64gF
b:rt	DBId
b:rue	cHL=
b:runn	9SFZ
b:runs	FZ'O
b:règlement	j8><
b:régler	l02>
b:régulariser	eEH:
b:s	MaY9
b:sa	>THa
b:sacco	k>D6
b:safe	RZ=G
b:safety	:h?>
b:said	g7N>
b:sail	;Z9N
b:saint	HCHa
b:salari	BEMa
b:salary	@,Am
b:saldo	Z8<P
b:sale	5"9~
b:salt	;;Z[
b:same	T:PS
b:sampl	B?;g
b:sample	><X^
b:sans	[HY=
b:santé	B5Z]
b:sat	A>bJ
b:saturday	X8XI
b:save	6AFl
b:saver	9f@>
b:saving	OE8Z
b:saw	9;Fm
b:say	ZB[<
b:saying	;HHf
b:says	VSW@
b:scadenza	QX=H
b:scaffold	59:p
b:scan	3+We
b:schedul	b32G
b:schedule	3?eO
b:scheme	6O9g
b:school	<TH]
b:school's	W=@V
b:scout	ON?V
b:scrap	T<CR
b:screen	:CZa
b:scrutineer	;=k5
b:seal	58Lf
b:search	A;Dg
b:seat	h;Z6
b:second	y&%9
b:secondaire	GaLB
b:secretary	RIa=
b:security	LJ?[
b:see	_K"M
b:seed	H?5c
b:seen	F;;i
b:seguro	KO3Z
b:seit	64=s
b:self	^;BW
b:sell	2L8f
b:seller	A98g
b:semester	P=[L
b:send	F3lF
b:senior	WT9J
b:sent	+*Wq
b:sera	P*'c
b:seri	BFHb
b:seront	KE;a
b:serv	/G2x
b:servic	.QJZ
b:service	;VEU
b:será	7S=W
b:set	X3-Y
b:settl	Q7'b
b:settle	~&%+
b:settlement	k8=9
b:seven	aCJ@
b:sewer	M9@[
b:sg	OAMa
b:shall	HY6T
b:shar	81Ye
b:share	SN4Q
b:she	(NOa
b:shed	.fGT
b:sheet	9:hH
b:shelf	77dM
b:shelter	C]@N
b:shelv	@JKa
b:shift	PQ;T
b:ship	a2<L
b:shoe	9E^P
b:shop	NQ)[
b:shopp	RB>X
b:short	;WGZ
b:should	G8ZY
b:shout	9<bL
b:show	N<Ca
b:shown	H8>h
b:showroom	I@Lb
b:si	NGb?
b:sich	.W_A
b:sick	>XNW
b:side	197s
b:sie	LN^>
b:sig	BDFc
b:sign	8HdO
b:signature	-IGd
b:signé	<A]O
b:sim	?aLJ
b:sin	_B:G
b:since	">@|
b:sind	a7VC
b:sing	<BBg
b:singapore	8=aJ
b:sit	Z88[
b:site	Fg9@
b:sits	PE7]
b:six	H?VX
b:skip	AV8[
b:slip	LCt*
b:slot	,5Xh
b:small	39Eu
b:snow	N=B^
b:so	eVC9
b:social	7@Fi
b:sofa	Z;BV
b:sofern	OV@P
b:soit	q3R*
b:solar	=9Hj
b:sold	+.1{
b:solde	>DHe
b:solicitor	/97t
b:some	>B>h
b:someone	>AIh
b:someth	4ZOP
b:somit	KcA>
b:somme	_95I
b:son	;g?C
b:sonntag	?AAe
b:sont	ECCb
b:sorry	S:;U
b:sort	U;8Z
b:sous	Z[H:
b:south	ZB@N
b:space	GfG;
b:spare	6<8l
b:special	74?t
b:specimen	==?d
b:speed	J7Ea
b:spend	'eER
b:spent	Pg67
b:sponsor	;;aa
b:sport	FK:_
b:spot	WZ>H
b:spring	B<5l
b:spätesten	U[@F
b:square	NE<X
b:sr	X<MQ
b:staat	4B@m
b:staff	/CLh
b:stair	BFaB
b:stairlift	>UDR
b:stairwell	8N@_
b:stall	3T?]
b:stamp	Wa5A
b:start	?6Ji
b:state	J_>I
b:statement	0.K{
b:station	.=Xc
b:statu	:c@H
b:stay	DX1X
b:step	V=a;
b:sticker	9a8J
b:still	^>LJ
b:stitch	9;:l
b:stock	=4Ei
b:stood	>A]T
b:stop	IkQ1
b:stopp	2XIa
b:storage	.fW?
b:store	=Y[H
b:storey	KALb
b:street	&9Pk
b:strike	02@y
b:string	;YIK
b:stub	aMS9
b:student	0^)X
b:studio	ZU8H
b:study	FdF>
b:su	Cl@A
b:submission	@;j6
b:submit	9;cO
b:submitt	A4cM
b:subs	YY<D
b:subscription	Rq1/
b:such	V@FS
b:suite	8CIi
b:sum	o:'>
b:summary	4;Gp
b:summer	;1a^
b:summon	9=Y[
b:sun	74cI
b:sunday	^#PO
b:supermarket	JBMa
b:supper	57Nk
b:suppli	EbG?
b:supplier	G>8b
b:supply	769v
b:support	;a:H
b:sur	JGg@
b:surcharge	a;<G
b:sure	iD8;
b:surgery	P:5^
b:survey	A>dK
b:suspend	9HCc
b:swap	L4XR
b:sweep	;HAg
b:swim	DT>U
b:swimm	>P=[
b:switch	"^SU
b:syndicate	LI@X
b:séjour	@[@L
b:t	RP@Q
b:tab	iBA:
b:table	C5YU
b:tablet	:Y_?
b:tag	HdAB
b:tagen	X?DO
b:take	i4@I
b:taken	[8:W
b:taking	Y>[C
b:talk	-9;s
b:tank	^8QF
b:tanvi	>ZFO
b:tap	NH@Z
b:tariff	4d8F
b:tarjeta	Pj@1
b:tarn	9?_K
b:tast	6<<n
b:tate	LIDa
b:tax	RP4R
b:taxi	IY9Q
b:tb	?WJV
b:te	W0*a
b:tea	I;YT
b:teacher	1KWW
b:technician	<;?i
b:technique	Ba?B
b:telephone	E8<a
b:tell	"Ws:
b:temporary	1b8M
b:ten	>A4h
b:tenancy	7a>J
b:tenant	:HJb
b:tenant's	;a=Q
b:tenth	i:?:
b:term	L]9I
b:terme	IaI?
b:termin	O96_
b:termina	NT;O
b:terminat	2r56
b:terminate	6iS;
b:termine	>Z?N
b:terrace	:?WT
b:test	%GRb
b:tetanu	ES?[
b:text	5WVM
b:thank	?/9p
b:that's	haC&
b:the	V>MV
b:theatre	8O?a
b:their	O#XV
b:then	C(a^
b:there	9QBe
b:there's	B15n
b:therefore	aKAE
b:these	[[<?
b:they	9hQ8
b:they'll	7Pj5
b:they're	cR[4
b:thing	?HeF
b:think	95n?
b:third	m/Q7
b:thirty	U^?>
b:those	aSB@
b:three	bF-I
b:through	Hh2D
b:thru	0]4N
b:thu	:AYV
b:thur	J5/b
b:tick	^AZ9
b:ticket	.XPS
b:tiene	PV<J
b:til	<^AP
b:till	Ja:J
b:time	d?GF
b:timesheet	<B^N
b:timetable	:2;p
b:tin	WKX@
b:tine	KGIa
b:tip	@UDP
b:title	;:>o
b:titre	;T<V
b:tod	C>Lg
b:today	]K4M
b:together	Vc;>
b:told	@4Ll
b:tomorrow	^?=S
b:too	M;aK
b:took	/b6Z
b:top	YH1Q
b:tot	>NIW
b:total	R;8X
b:tour	55:r
b:tourist	M^I?
b:tournoi	:;?h
b:toward	5VcG
b:town	K5I_
b:toy	U>VI
b:tractor	a;MD
b:trade	?a7I
b:train	9T1_
b:tram	<OFY
b:tran	86@m
b:tranche	e;G>
b:transaction	J7<b
b:transfer	aK*O
b:transferr	D>Cc
b:transport	V@DR
b:travaux	ADDc
b:travel	9aDN
b:treasurer	]P3J
b:treat	2B>j
b:treatment	4PaL
b:tree	7?XX
b:trial	LV5O
b:tried	>KMd
b:trip	=>Gf
b:trout	M9?d
b:truck	9:Ah
b:trust	L_:I
b:truste	WC>P
b:try	h8;@
b:tt	7h99
b:tu	Ln;.
b:tue	;<bI
b:tues	c7[>
b:tuesday	E>_N
b:tuition	ZD=N
b:tuo	=[8O
b:turn	XT1N
b:tv	:9Bn
b:twelfth	bZC5
b:twelve	=dDG
b:twenty	OU?Q
b:twice	9JLf
b:type	38?r
b:typed	EFAd
b:u	a?FH
b:uhr	E<^J
b:uiterlijk	aBV8
b:uiterste	S=@P
b:um	XYK/
b:un	DY@I
b:und	V0:[
b:under	TY*J
b:une	@B[R
b:unfit	N@Ma
b:union	>QIa
b:university	5aBO
b:unles	|^)"
b:unpaid	c+4I
b:uns	=Zc.
b:unser	CW=V
b:until	>dIE
b:unus	;=^]
b:updat	:KBa
b:update	W3XH
b:upheld	aBEC
b:upi	HDAa
b:upload	.3w<
b:upon	]YE>
b:upto	c_83
b:ur	Cj9B
b:us	NJa@
b:usage	D=Df
b:usd	[O>I
b:use	=fCL
b:used	"e,Z
b:using	4_:W
b:usted	eC7F
b:usual	b>CD
b:usually	BG?b
b:utrecht	A>@b
b:uw	#lRA
b:va	:MYK
b:vacacion	9;7i
b:vacat	6g;B
b:vacate	<dQ;
b:vaccination	1Xe>
b:vaccine	=FIh
b:valable	7[6S
b:vale	?@WR
b:valid	)a5Q
b:validity	0oD4
b:validité	;f<=
b:valuation	37]V
b:value	8GZZ
b:van	>OJ[
b:van's	=]HI
b:vehicle	8iN;
b:vence	Uk;.
b:vencimiento	a[C=
b:vente	BEEc
b:verliert	G_I@
b:verloopt	9b:F
b:verlängert	>[=S
b:vers	:>WX
b:versement	SA8X
b:verser	gDH8
b:versé	6BCm
b:vertrag	7[?J
b:very	J<h6
b:verzoeken	cID<
b:vest	EDMb
b:vi	>9>m
b:view	3M=f
b:vigor	<M;a
b:village	4aSK
b:virement	.>Br
b:visa	LL1X
b:visit	3JEi
b:void	5eMD
b:vom	8B=n
b:von	UU1K
b:voor	M<aE
b:vor	[9@Q
b:voraussichtlich	5aBQ
b:vos	N4_G
b:vote	&:nT
b:voting	98Dk
b:votre	=lAE
b:voucher	4;Mk
b:voyage	<VHU
b:válida	5Y:Q
b:vóór	=Wg4
b:w	LMc<
b:wage	Q4RT
b:wait	Q<Ha
b:waiv	WH_;
b:walk	;T?X
b:wallet	_L>I
b:want	gJU0
b:war	X>DO
b:ward	88>o
b:warehouse	BHFb
b:warranty	/k.A
b:was	"/@~
b:wash	<T9_
b:washington	<eJ<
b:waste	=K>b
b:watch	8I7e
b:water	XV1H
b:way	H7Sa
b:we	a3:[
b:we'll	b)>S
b:we've	>OUT
b:website	LdE9
b:wed	Q1f:
b:wedd	M=I[
b:wednesday	Q9TS
b:weds	S>aB
b:weekend	315v
b:weight	@CBd
b:welcome	<2a]
b:well	MU9T
b:wenn	gW80
b:went	0/@v
b:wer	N9XN
b:were	>>7o
b:what	e&_:
b:when	x7>=
b:whereof	CHGa
b:which	VK^@
b:while	7PCa
b:whitlock	BBJc
b:whole	VU7L
b:whose	jD@6
b:wie	PY4N
b:wij	a,XB
b:will	DT5^
b:wind	:W?Q
b:window	LI.a
b:windscreen	Si>6
b:winter	T?6W
b:wiped	8]DN
b:wir	YG@L
b:wird	QJ1W
b:wish	[aR1
b:withdraw	G<aE
b:withdrawal	g<I=
b:withdrawn	UU@J
b:withhold	KX:V
b:within	O-NY
b:without	^'_L
b:witnes	?FFe
b:woche	bA>B
b:wochen	ca90
b:wohnung	<bFE
b:won	=AGh
b:won't	?K*a
b:wordt	P08b
b:work	-W.f
b:worker	<SDZ
b:workshop	=<Ah
b:world	DGAc
b:worm	A<ZS
b:worth	SM@N
b:would	]5MK
b:writ	0Zb5
b:write	)Rk>
b:written	HB>b
b:wrong	1;kL
b:wrote	4;Bq
b:wurde	;9Bl
b:wurden	@FBd
b:x	6H;g
b:xx	UG@R
b:y	@IRZ
b:yard	E6Gk
b:year	QgA;
b:year's	8LSY
b:yearly	aH6I
b:yellow	@VZF
b:yes	<9Gg
b:yet	<SPQ
b:yo	:J=_
b:york	cML>
b:you	EdGJ
b:you'll	0U(m
b:you're	QYc8
b:you've	X<aH
b:your	9yGA
b:yourself	Y:[=
b:zahlbar	f()H
b:zahlen	a<5R
b:zahlung	b/8L
b:zahlungsziel	fBB:
b:zaterdag	AE>d
b:zeitraum	L8Dc
b:zero	]^F:
b:ziehen	k?@6
b:zinsen	<GCe
b:zone	7a3X
b:zu	f48F
b:zur	95Ub
b:zwei	kJ:2
b:{x}	LW?T
b:£	q,0H
b:ª	U@@R
b:à	aWW1
b:échéance	TO6O
b:été	36<r
b:über	3NBd
b:überweisen	O7.e
b:überweisung	[40R
b:€	_,+X
b:₹	?HId
bb:# #	4L=n
bb:# $	L>EZ
bb:# %	OR0R
bb:# :	Jp;=
bb:# a	]U2F
bb:# abc	<aDI
bb:# al	5DaD
bb:# am	5f]=
bb:# and	e>MC
bb:# are	SaD<
bb:# as	U@JX
bb:# at	ST=L
bb:# b	"_OM
bb:# back	6<+r
bb:# before	a,YA
bb:# bill	,XGW
bb:# bought	@CLc
bb:# by	w#<7
bb:# cad	CKNa
bb:# can	UiG0
bb:# cash	5JMk
bb:# charg	4FMk
bb:# check	:ILg
bb:# clos	cIL>
bb:# come	[:KI
bb:# cr	?NNa
bb:# credit	6EKi
bb:# date	87Ex
bb:# dated	;IMg
bb:# days	YXJ>
bb:# de	?@Ld
bb:# delinquent	aIL@
bb:# deposit	SM?U
bb:# direct	aOO@
bb:# dob	E;Ke
bb:# dollar	i25E
bb:# done	aJKA
bb:# drop	8?Ak
bb:# du	BHLa
bb:# due	M0aM
bb:# e	:MaE
bb:# ends	?hI:
bb:# eur	Y<<N
bb:# euro	W.5U
bb:# exp	@CIa
bb:# expir	6aHF
bb:# fall	]WH>
bb:# fecha	9>>n
bb:# first	:EMh
bb:# for	VK-Q
bb:# from	eH=@
bb:# gb	@aCD
bb:# goes	F3Fc
bb:# guest	IIGa
bb:# h	ZQ3J
bb:# has	U64V
bb:# have	;PIX
bb:# hrs	:Y_A
bb:# i	3DHm
bb:# if	T=5V
bb:# in	H4XW
bb:# interest	:JNf
bb:# is	zH7,
bb:# issu	9WFa
bb:# issue	>KOd
bb:# km	@IKb
bb:# ksh	f=J<
bb:# kwh	DAKb
bb:# l	M7B[
bb:# last	C<Jb
bb:# leav	fBL:
bb:# left	P:Ia
bb:# month	<o9>
bb:# must	U2/X
bb:# nd	ME>Y
bb:# need	fJH;
bb:# next	IeF;
bb:# no	X>=P
bb:# notice	AGLb
bb:# now	gFO:
bb:# o	FJLa
bb:# of	ON1T
bb:# off	V3DV
bb:# on	hCO>
bb:# open	>GHf
bb:# order	:CKj
bb:# out	c=IB
bb:# p	Ga9G
bb:# paid	<5Hk
bb:# payable	J??[
bb:# payment	dLL=
bb:# per	]XF@
bb:# pos	DFJc
bb:# post	?FHh
bb:# pound	gH@<
bb:# r	7SHX
bb:# rd	;LIf
bb:# receiv	)JGx
bb:# reg	GJJa
bb:# return	EFJb
bb:# room	;FKh
bb:# s	R1UP
bb:# sat	RA=T
bb:# shall	<SHa
bb:# should	<BYa
bb:# so	VT5K
bb:# st	T;ZF
bb:# start	ALIa
bb:# still	J<J[
bb:# tagen	X?DO
bb:# taken	6MLj
bb:# th	N'8_
bb:# that	2JKo
bb:# this	9DLj
bb:# through	a66I
bb:# till	:>Ji
bb:# to	n"EB
bb:# total	>MKb
bb:# toward	:NaH
bb:# until	L7@_
bb:# up	jAF6
bb:# vom	EBId
bb:# want	aOLA
bb:# was	E6Ee
bb:# week	JOe?
bb:# went	=>Mf
bb:# were	1MKo
bb:# which	L9;^
bb:# will	U?=T
bb:# within	G>@^
bb:# wordt	pGL/
bb:# x	C;Gf
bb:# year	'aAO
bb:# your	8eJB
bb:# {x}	4l?K
bb:# ª	U@@R
bb:# €	a/(Q
bb:$ #	j>2H
bb:% #	:BKg
bb:% $	9_NH
bb:% for	DCKa
bb:% from	E=Ng
bb:% off	Q5Da
bb:. #	LbCC
bb:. bis	:7aO
bb:. by	RB]=
bb:. date	B>Ge
bb:. on	W[E@
bb:. €	eNN;
bb:: #	HV@T
bb:: $	W=DL
bb:: a	aBFA
bb:: clos	5eCA
bb:: date	9YIS
bb:: del	UD;Q
bb:: friday	:C<i
bb:: in	WbE:
bb:: invoice	3KHo
bb:: it	;lH5
bb:: last	1DEn
bb:: mr	HHFa
bb:: mrs	DF@b
bb:: must	J]V9
bb:: no	3A:o
bb:: on	@FKd
bb:: our	?FEb
bb:: pay	V=CN
bb:: saturday	:BZN
bb:: the	OH)Y
bb:: thursday	DEAe
bb:: to	@[Z>
bb:: town	<KBg
bb:: tuesday	bGD?
bb:: we	GF=a
bb:: you	bV.>
bb:: your	dXL0
bb:: {x}	Op93
bb:: £	[8<I
bb:; pay	gKL9
bb:; the	WX4F
bb:; we	T=AS
bb:; your	@FBc
bb:? #	?HEb
bb:a #	KR2V
bb:a card	eK9N
bb:a check	f83F
bb:a cheque	m@2>
bb:a copy	BYb7
bb:a ee	JIEa
bb:a free	J:Dh
bb:a friend	?a<J
bb:a head	cBFC
bb:a m	<UET
bb:a member	SY>G
bb:a new	CR9X
bb:a partir	?AAd
bb:a payment	gGE9
bb:a photo	A?f:
bb:a review	?Gd>
bb:a table	CIe=
bb:a ticket	AP:a
bb:a week	bFCB
bb:a year	?bID
bb:a été	47>p
bb:aais :	F@Ae
bb:ab #	92Hp
bb:ab dem	<;Gg
bb:ab {x}	Y?JO
bb:abc #	<aDI
bb:able to	O[8K
bb:abonará ante	;FGe
bb:about the	2D]R
bb:about to	CaJA
bb:abrechnungszeitraum :	IEIc
bb:abrechnungszeitraum {x}	IAHa
bb:abzug bis	aDEA
bb:accept by	8dU5
bb:accept until	^<]8
bb:acces to	GhD:
bb:account #	?ILd
bb:account :	4<Gq
bb:account before	MU:W
bb:account by	HQ%_
bb:account ending	@LMa
bb:account for	H>A_
bb:account no	Da@>
bb:account number	iHJ9
bb:account of	<LOd
bb:account on	f-?E
bb:account to	]:AN
bb:account was	;KNe
bb:account will	?Ya6
bb:account £	aON?
bb:ach deposit	:NOf
bb:add it	eHI:
bb:added on	>JOa
bb:added to	I@I^
bb:admitt :	GDJa
bb:af op	@_CD
bb:after #	?=Dj
bb:after your	:HE_
bb:again by	?GQ^
bb:again from	@E:j
bb:again on	[1&V
bb:agm :	?MGb
bb:agm on	YB@O
bb:agreement #	KEIa
bb:agreement come	HeK;
bb:agreement dated	EAIg
bb:agreement for	DcI<
bb:agreement is	BBIe
bb:agreement made	KI?_
bb:agreement sign	>FJg
bb:agreement you	3[EQ
bb:ahead which	QCa?
bb:all on	?FHb
bb:allow until	;=Eh
bb:along with	TI<R
bb:also bis	aD@A
bb:am on	@Ub@
bb:am to	@[BL
bb:am {x}	]/VF
bb:amount due	YD?K
bb:amount will	?MJa
bb:an end	7[;N
bb:an extra	]@U@
bb:and #	4:Eq
bb:and a	34Pj
bb:and come	Z_C?
bb:and confidential	C>?c
bb:and content	GCIa
bb:and coverage	LbF>
bb:and end	HdJ=
bb:and ending	=kM6
bb:and file	BK?b
bb:and from	>RFT
bb:and i	a<GI
bb:and is	n9Z1
bb:and it	P=?a
bb:and it's	QbE<
bb:and let	:LfC
bb:and must	F>@_
bb:and now	8h@T
bb:and on	hPE4
bb:and pay	t;<3
bb:and payable	bNM>
bb:and post	AEaA
bb:and reopen	EEHd
bb:and runs	JhJ9
bb:and send	09v.
bb:and should	O99c
bb:and the	Vb_.
bb:and two	:=R^
bb:and we'll	S>a6
bb:and will	(T<e
bb:and you	V==U
bb:and your	R0XY
bb:and £	cLM<
bb:annual meet	:H6p
bb:another #	?XAY
bb:any branch	V@TJ
bb:any day	N<9a
bb:any time	V9QR
bb:anyth not	UX;H
bb:appeal by	>HPW
bb:appear on	7FDk
bb:appli from	D5Kl
bb:appli until	:g@@
bb:apply by	>BBc
bb:apply from	IHGa
bb:apply to	A@Df
bb:appointment #	AaLB
bb:apr #	>?De
bb:aprè le	>gB9
bb:are #	bCEE
bb:are cover	?VDR
bb:are due	K5aL
bb:are in	CJ8a
bb:are made	@NGa
bb:are on	.M^K
bb:are open	?>]L
bb:are over	YYJ>
bb:are those	P?GZ
bb:are to	=?Za
bb:are up	NnC2
bb:arrear by	iIC4
bb:arriv by	O>FW
bb:arriv on	8AJm
bb:arrive by	Q-IW
bb:arrive à	;c@B
bb:as a	IqY+
bb:as at	33Fz
bb:as far	AfF9
bb:as from	4XIN
bb:as of	05G~
bb:as on	C<Jh
bb:as you	:WGX
bb:ask for	S;a=
bb:asked for	W37S
bb:asked to	G[@V
bb:asked you	8LMg
bb:asking for	DEBa
bb:at #	VqU(
bb:at :	FFBf
bb:at any	S9^D
bb:at close	;^IK
bb:at it	=FYV
bb:at its	DLMa
bb:at least	?TJY
bb:at midnight	PaA@
bb:at mine	@E_E
bb:at noon	_E2M
bb:at number	?PHV
bb:at our	.[MS
bb:at the	cBU<
bb:at your	DEDa
bb:auction on	?FEf
bb:automatic top	V<JR
bb:automatically on	U;KV
bb:available from	E5Fl
bb:available through	Z_L6
bb:available until	>BDc
bb:avez jusqu'au	WAV6
bb:avise ante	>Ad<
bb:away from	3DIh
bb:b #	LGh9
bb:b .	;eC@
bb:b :	aG<K
bb:b exp	FlI4
bb:baby is	7E5m
bb:back :	:G[[
bb:back at	3[[A
bb:back by	>2XX
bb:back for	Lc<C
bb:back in	WLY=
bb:back of	_C?E
bb:back on	_9GJ
bb:back the	<4jD
bb:back to	6C_V
bb:back up	;KEe
bb:back with	=EaO
bb:balanc payment	bNN?
bb:balance #	T@@T
bb:balance as	>GNd
bb:balance at	7DJj
bb:balance due	fIA9
bb:balance is	cKN=
bb:balance on	(?H{
bb:balance transfer	BlN5
bb:balance was	@OO_
bb:bank account	L];M
bb:bank it	oLD1
bb:bank on	l:C;
bb:bank transfer	A:>e
bb:bank will	q:H3
bb:bank within	9MaW
bb:be able	O[8K
bb:be added	H>Ea
bb:be asked	aEFB
bb:be at	CP7a
bb:be back	M2Kb
bb:be bill	k;N8
bb:be by	_G@F
bb:be cancell	CjL5
bb:be charg	w%@4
bb:be clear	o??2
bb:be clos	2HDb
bb:be collect	M=6a
bb:be credit	H7Ca
bb:be debit	b>HA
bb:be deliver	@FZN
bb:be draft	;LNf
bb:be drawn	aBLB
bb:be exercis	DBFc
bb:be finish	?CEa
bb:be for	H<Od
bb:be given	iJ?9
bb:be grateful	cHE?
bb:be hand	;=aY
bb:be heard	GBKa
bb:be held	9F]M
bb:be here	cC?C
bb:be honour	aMA>
bb:be in	[M"X
bb:be includ	4DLn
bb:be left	W<HV
bb:be lodg	W/e2
bb:be made	O:KW
bb:be mail	6>>p
bb:be no	IIJa
bb:be off	4X:^
bb:be on	3<lJ
bb:be out	2^5T
bb:be paid	d"1Q
bb:be post	>=Fk
bb:be postmark	aGH@
bb:be present	T@LU
bb:be produc	AHNc
bb:be ready	:=aK
bb:be receiv	c6O?
bb:be refund	<FKf
bb:be releas	>HLc
bb:be renew	6dEG
bb:be replac	@c@C
bb:be return	ABaG
bb:be seen	QD@^
bb:be sent	?9ZW
bb:be settl	a;5H
bb:be shut	;8Jm
bb:be sold	BFEa
bb:be spent	8g?@
bb:be submitt	H:g8
bb:be taken	c6JH
bb:be there	LI<Z
bb:be transferr	D@Db
bb:be used	,h5J
bb:be with	D&Na
bb:bedrag staat	;JKd
bb:bedrag uiterlijk	bGC<
bb:bedrag vóór	fD<9
bb:been due	>;Fj
bb:been on	E8Cj
bb:been paid	TE]<
bb:been receiv	kLB4
bb:before #	_GX8
bb:before christma	;EEc
bb:before i	fII;
bb:before it	9@?l
bb:before midnight	@NFa
bb:before the	r."=
bb:before then	bJC@
bb:before we	a<OF
bb:before you	u31/
bb:befristet bis	>U5T
bb:began on	B6Dl
bb:begin :	G@Jb
bb:begin on	2MAg
bb:beginn balance	>LNa
bb:beginnt am	D>Ec
bb:bei zahlung	aLN@
bb:below by	[HV:
bb:best before	@I>^
bb:bestätigen wir	K@J_
bb:betalen vóór	a?=C
bb:betrag bis	aC>I
bb:between #	ACGf
bb:between {x}	?@Eo
bb:bill :	EFGa
bb:bill around	CDJa
bb:bill by	a?AK
bb:bill cycle	<DKg
bb:bill date	=PBa
bb:bill dated	BFLb
bb:bill due	9JDg
bb:bill for	DDLe
bb:bill is	3@In
bb:bill period	1>Io
bb:bill to	r;E1
bb:birth :	IEKd
bb:birth date	DAGd
bb:bis :	a8/R
bb:bis spätesten	KY:V
bb:bite #	fJL;
bb:bitte bis	R1j+
bb:bitte zahlen	hE;=
bb:bitte überweisen	eH@<
bb:bitten um	N;_9
bb:bizdate :	EFHa
bb:blood cell	GDHa
bb:blood test	D?b@
bb:blue badge	@YHN
bb:book #	C<Gk
bb:book :	@:<j
bb:book a	D>:i
bb:book before	.<1z
bb:book by	&e;a
bb:book day	EHBa
bb:book for	J/[U
bb:book in	@9k;
bb:book on	n696
bb:book open	GKGa
bb:book with	>^;Z
bb:book your	C@^J
bb:born on	CFLc
bb:box #	6S:[
bb:box is	>iI7
bb:branch by	VJW<
bb:bring it	:DaU
bb:bring this	M<:e
bb:brought forward	CKFb
bb:buchen wir	eIN;
bb:bus pass	@aJ@
bb:but only	<aX?
bb:by #	SQk&
bb:by :	p.FA
bb:by bank	A=Ad
bb:by card	;>Gh
bb:by close	Z9AM
bb:by direct	RL?Q
bb:by fri	bFBD
bb:by half	fID;
bb:by monday	Rg55
bb:by noon	@]RF
bb:by our	aEEB
bb:by paying	pC>1
bb:by phone	jJ<5
bb:by sat	jK?8
bb:by saturday	eEL9
bb:by sunday	cLI>
bb:by telephone	G>>a
bb:by that	=JaL
bb:by the	_G5N
bb:by us	<F:e
bb:by wednesday	_TI5
bb:by you	y00.
bb:by your	;DJh
bb:by {x}	B,Kg
bb:c #	XS5J
bb:cad account	CKNa
bb:caduca el	.a<K
bb:call for	a[8A
bb:call on	R?[J
bb:call us	7Xi3
bb:came in	YD@P
bb:can ask	EDa?
bb:can be	:VHW
bb:can do	38Qc
bb:can give	VJ=Y
bb:can go	CaGM
bb:can hold	d99L
bb:can only	6YXK
bb:can u	iLC7
bb:can vote	=HBf
bb:can you	WYV(
bb:can't be	6r80
bb:canada by	>c?@
bb:cancel by	?ZT8
bb:cancell on	KALa
bb:cancell with	KaM?
bb:cannot pay	aMH@
bb:card #	[2Ha
bb:card :	5hB=
bb:card again	^;FI
bb:card and	BJEc
bb:card by	B%Lh
bb:card in	>HK_
bb:card is	BcCI
bb:card on	Z,BR
bb:card payment	fBG<
bb:card says	;aEH
bb:card until	;[=K
bb:card valid	GkF7
bb:card will	iMN3
bb:card you	6S^H
bb:care of	[A?L
bb:cargará en	a>FH
bb:cargo :	PB@T
bb:carri on	XU9H
bb:carri out	@GA^
bb:carte de	=V9S
bb:cash on	:IMd
bb:cash or	eEE<
bb:cashier :	GD@g
bb:ceas to	FiH7
bb:cease on	<ZFJ
bb:cease to	6u<+
bb:certificate for	@[EI
bb:certificate is	Ca=D
bb:certificate laps	IaG>
bb:certificate valid	IkH5
bb:certificate will	BC=c
bb:cette somme	W??O
bb:chang on	YZI<
bb:chang to	;3>p
bb:change due	DHa=
bb:change on	BK<e
bb:charg due	gON9
bb:charg for	;GJe
bb:charg from	=IMe
bb:charg on	c;JA
bb:charg to	Y1JN
bb:charg {x}	GBLa
bb:charge for	7=El
bb:charge of	=:=i
bb:charge the	eDJ=
bb:charge {x}	<BNh
bb:check #	fIN<
bb:check $	;INg
bb:check at	dJA@
bb:check by	o>@1
bb:check date	;>Jk
bb:check for	6<=p
bb:check in	K;?f
bb:check on	i:G;
bb:check out	3Z@P
bb:check up	76_V
bb:check will	8BHj
bb:chk #	FFDd
bb:choir is	;RAZ
bb:choose a	=;^O
bb:christma :	>FDb
bb:christma do	4IGl
bb:claim for	<MZJ
bb:claim of	<HId
bb:claim process	J?Hb
bb:clas #	7l@7
bb:clas teacher	A=]J
bb:class start	FBFd
bb:clear by	y710
bb:clear fund	fCI@
bb:clear it	UHX=
bb:clear on	8CDl
bb:clear the	UG_6
bb:clerk by	bJ7W
bb:clos :	;?Bq
bb:clos for	M73h
bb:clos from	E@If
bb:clos its	g:B=
bb:clos on	:fLF
bb:clos to	Y3;^
bb:close of	VU6G
bb:close on	CRh:
bb:co #	@^EE
bb:coach leav	7EGj
bb:code #	D@aD
bb:collect :	=H@j
bb:collect from	>:>k
bb:collect it	:DbZ
bb:collect on	bCCC
bb:collect the	eJZ6
bb:collect this	fKF9
bb:collection plann	:KJf
bb:columbu mckinnon	BCDa
bb:come and	6WO[
bb:come back	UV=I
bb:come by	c>,Z
bb:come down	X5IU
bb:come for	K;J[
bb:come home	aD>F
bb:come in	PE>Z
bb:come off	Sn56
bb:come on	"-Z^
bb:come out	aB?J
bb:come to	6^RG
bb:coming up	e[F7
bb:commenc on	<FLa
bb:commenc {x}	FgN8
bb:commence on	9DJe
bb:complet by	:c?L
bb:completion is	BKLb
bb:compte le	YD=J
bb:concert is	:IHf
bb:conclud on	7l?8
bb:confirm by	B>]O
bb:confirm that	<=Cj
bb:confirm your	=HSY
bb:constaté le	=IIf
bb:content will	@MOa
bb:contract clos	CaFB
bb:contract for	HaMB
bb:contract is	?iE;
bb:contract with	@:Eg
bb:contribute another	FDJa
bb:contrôle technique	Ba?B
bb:correct at	@DFb
bb:cough up	dHL=
bb:could be	g@>>
bb:could i	eLG<
bb:could you	d=7I
bb:county on	?HEe
bb:coupon expir	C?Ia
bb:coupée le	JBFa
bb:course is	H=Fd
bb:court at	^@AK
bb:court fee	CF7a
bb:court on	86aU
bb:cover begin	K@K]
bb:cover effective	GBOc
bb:cover ends	KfJ;
bb:cover from	<AFe
bb:cover start	J5Jm
bb:cover stop	JaK?
bb:cover to	?j@8
bb:cover will	HaJB
bb:cover you	;DBa
bb:coverage begin	KAKa
bb:coverage information	LbF>
bb:credit card	W7FV
bb:credit on	9BKi
bb:credit to	N8=[
bb:crown court	E<XR
bb:cs #	BFIf
bb:current account	BIMa
bb:current charg	bON=
bb:current licence	KaN?
bb:current month	?DMh
bb:current until	HgG9
bb:cut off	h<@>
bb:d #	6c9C
bb:d o	C7Hf
bb:d'ici au	f@E;
bb:dagteken :	?BEd
bb:daily until	E:9h
bb:das geld	U9FS
bb:das guthaben	?JL_
bb:date by	g?F;
bb:date de	=:Am
bb:date description	:HKf
bb:date due	x-W"
bb:date filed	FFGb
bb:date for	xS?%
bb:date is	1P>a
bb:date issu	F?Le
bb:date limite	n6E4
bb:date mail	A?Hc
bb:date of	9OJ_
bb:date on	;^DF
bb:date prepar	H@Kc
bb:date s	6]CI
bb:date term	><Mj
bb:date time	AIJc
bb:date transaction	>JKb
bb:date without	bIM>
bb:date {x}	faK1
bb:dated :	::?o
bb:dated as	ICJd
bb:datum :	C=Ci
bb:day :	#O-j
bb:day after	X6EX
bb:day at	?@;j
bb:day before	g;7G
bb:day for	bLa4
bb:day is	Na7D
bb:day of	-a2O
bb:day on	<>[U
bb:day to	gD[2
bb:day with	>K8a
bb:day work	I@Ma
bb:day you	>UET
bb:days :	i@E:
bb:days ahead	]A?K
bb:days and	:^SM
bb:days before	X:AR
bb:days by	;MKd
bb:days of	UP0P
bb:days so	M9@^
bb:de #	_E4H
bb:de $	k=I8
bb:de cargo	UA>O
bb:de emisión	=@?e
bb:de facturación	@EGe
bb:de la	IX4R
bb:de nacimiento	DDCd
bb:de nous	JUZ:
bb:de pago	c>A@
bb:de paiement	aCIB
bb:de validité	;f<=
bb:deadline :	QD]>
bb:deal on	;=Kg
bb:deal with	HCGa
bb:dear sir	C=Ie
bb:dear tenant	V@TM
bb:debit balance	=IJc
bb:debit on	a??C
bb:debit order	iEJ7
bb:deduct from	oEM1
bb:deduction date	dFK>
bb:del #	M>a@
bb:del {x}	I=aH
bb:delinquent after	g6G>
bb:delinquent if	bHF;
bb:deliver on	ABe?
bb:delivery on	B>Ge
bb:den rechnungsbetrag	cMI<
bb:depart date	HDLa
bb:deposit at	aIGC
bb:deposit back	:KCe
bb:deposit date	:FMh
bb:deposit of	=CDf
bb:deposit on	=GMe
bb:deposit receiv	>NLc
bb:der betrag	a<?D
bb:der rechnungsbetrag	=GDd
bb:des rois	DJFa
bb:detail about	LbF>
bb:detail by	;Y_<
bb:dies on	Kf:;
bb:direct debit	J8Ma
bb:direct deposit	8LKi
bb:direct pay	aOO@
bb:disappear on	4aZ>
bb:discharg :	ECDc
bb:discharg by	gAB8
bb:discharge :	IFHa
bb:discharge date	9?Eh
bb:disregard the	<KJe
bb:do it	7?]V
bb:do not	=?YX
bb:do on	f@@<
bb:do so	_[S(
bb:dob :	B<Cg
bb:doc no	<HMh
bb:done :	Z9EW
bb:done by	97aR
bb:done on	1j>@
bb:door #	;DGf
bb:door is	@7Ij
bb:door on	@@Ke
bb:dose #	:D]L
bb:down as	GaL@
bb:down for	a5HH
bb:down on	0[DP
bb:draft on	;LNf
bb:draw is	9IDi
bb:drop in	?J7j
bb:drop it	N<XM
bb:drop off	Ja:L
bb:du #	6BHm
bb:du {x}	IU=P
bb:due #	kJK5
bb:due after	fBI;
bb:due around	AA;c
bb:due at	c;<K
bb:due back	1>n9
bb:due before	=d(V
bb:due by	Z].S
bb:due date	}"-.
bb:due dt	hFA7
bb:due for	=XKP
bb:due in	;9Pc
bb:due no	Ca;S
bb:due on	Q"XV
bb:due the	kIE5
bb:due to	"X-u
bb:e #	CDIa
bb:e .	^R@>
bb:e f	V7CV
bb:e mail	6WWQ
bb:each month	=?Lg
bb:each to	^G=H
bb:early bird	>DFb
bb:early on	;@Lg
bb:ee ee	EFBa
bb:effect from	9WDR
bb:effect on	;aFN
bb:effective :	F>Ii
bb:effective date	Y"HS
bb:effective from	F9Mg
bb:effective {x}	JtI+
bb:einlösbar bis	;a<H
bb:el importe	]?8M
bb:el recibo	BCJa
bb:electoral roll	GD@c
bb:emisión :	AECa
bb:empiezan el	EBAa
bb:en la	E;ZP
bb:en su	]<DH
bb:en vigor	<M;a
bb:end :	6KBZ
bb:end date	0sC3
bb:end of	h_91
bb:end on	@Y>N
bb:ended on	81<s
bb:endet am	2T6V
bb:endet somit	=gI8
bb:ending at	DgM9
bb:ending balance	@HOc
bb:ending on	CaNB
bb:ends :	CR;Q
bb:ends at	=[<K
bb:ends on	"a-M
bb:entitl to	?>Lf
bb:entre le	:AUU
bb:entro il	WTa)
bb:envelope by	_JR;
bb:erfolgt bis	?GHa
bb:erlischt am	AgE8
bb:est valable	GaFA
bb:estimat delivery	F>=a
bb:et le	P@WM
bb:even with	EY;S
bb:exam :	JEf;
bb:exam is	5C8l
bb:examination :	IDHa
bb:example is	IgG8
bb:exchange rate	=5Dj
bb:exhibit d	GALa
bb:exigible le	c;HA
bb:exp .	8R@S
bb:expect by	aAEF
bb:expect it	GC=^
bb:expect to	+37x
bb:expens claim	>NMb
bb:expir #	7aEH
bb:expir :	X]8=
bb:expir at	7^MH
bb:expir end	HcN=
bb:expir on	"g4F
bb:expiration #	KaNA
bb:expiration :	Al=5
bb:expiration date	6d?A
bb:expire le	BN<V
bb:expire on	+XaB
bb:expiry :	7H6]
bb:expiry date	5|@%
bb:expiry of	GgK7
bb:extraction on	FEKa
bb:facturación :	@EGe
bb:facture n	BHLa
bb:factuur #	CEKb
bb:faire parvenir	aFAC
bb:fait à	>:9k
bb:fall away	4]LQ
bb:fall due	mR74
bb:fall on	a2@I
bb:far as	AfF9
bb:fare #	T>LV
bb:february and	:_FJ
bb:fecha de	F@XS
bb:fecha límite	hFF8
bb:fee due	3@;m
bb:fee for	=BDg
bb:fee from	PD>Y
bb:fee letter	=LNb
bb:fee must	hGA8
bb:fee period	;EMi
bb:fees on	Z?IJ
bb:fell due	><<g
bb:file #	@CIa
bb:file :	;GIa
bb:file form	UD<P
bb:file your	@IRW
bb:filed :	FFGb
bb:fill in	BIc>
bb:fill on	9JNg
bb:fin le	4X5R
bb:final balance	cIE;
bb:final bill	=JGb
bb:final date	jCJ6
bb:final day	DV9R
bb:final instalment	O>GX
bb:finanzreport nr	CCLc
bb:findet am	@FCa
bb:fine of	dHF>
bb:finish :	aPFE
bb:finish by	9/8s
bb:finish on	Al:;
bb:first collection	iLM7
bb:first day	F-Ta
bb:first lesson	5EaU
bb:first match	9G9m
bb:first of	g@G>
bb:first one	cF@D
bb:first payment	@?Cf
bb:first register	@DFa
bb:first time	];IK
bb:first £	?CNc
bb:fixed for	CBEg
bb:fixed until	<THP
bb:flat #	:LD^
bb:flat on	;GLf
bb:flower rota	FKe:
bb:flu clinic	IKf9
bb:fly home	B7aM
bb:fly on	=7Aj
bb:follow by	5=:m
bb:for #	9ZRU
bb:for $	=DJh
bb:for :	.Xh<
bb:for all	aaG>
bb:for an	:DUa
bb:for another	9RBa
bb:for anyone	<CAh
bb:for beginner	IB?d
bb:for by	HA<_
bb:for collection	:XD^
bb:for delivery	6>>j
bb:for detail	LbF>
bb:for fees	aKLA
bb:for four	@BAd
bb:for free	>fW4
bb:for good	aGCC
bb:for it	i/+F
bb:for more	ABEa
bb:for new	<.Fs
bb:for one	=PGW
bb:for our	8_AR
bb:for over	HIAa
bb:for payment	m:?7
bb:for renewal	8[>L
bb:for service	A@He
bb:for stay	>:Fh
bb:for that	_=CE
bb:for the	_7:W
bb:for this	SMa?
bb:for three	DaLD
bb:for travel	?ZJL
bb:for two	:eGB
bb:for until	?V4W
bb:for which	Z[D>
bb:for you	=an3
bb:for {x}	[1SN
bb:for £	JB>[
bb:force until	DX?N
bb:force up	>LAY
bb:forecast if	FDJa
bb:forget about	6IBi
bb:form #	SB9T
bb:form back	DLg7
bb:form by	P<TJ
bb:form of	?HGe
bb:form to	8FZO
bb:forward #	EKHa
bb:forward to	MEaC
bb:found on	eIC;
bb:four week	Q;VP
bb:free delivery	I7Ki
bb:free entry	8S>W
bb:free for	B;=h
bb:free until	Z5SO
bb:fri {x}	JIDa
bb:from #	#"_h
bb:from :	?5Jq
bb:from last	>M]F
bb:from monday	8DEk
bb:from sunday	8GIj
bb:from the	8E^a
bb:from us	NS5Q
bb:from you	|:R%
bb:from your	~:6,
bb:from {x}	=kI<
bb:fuel payment	6EEi
bb:full amount	jFH8
bb:full by	bACC
bb:full on	N@JZ
bb:full payment	eGL:
bb:fund by	X97W
bb:further to	;=Dh
bb:fällig :	5aU:
bb:fällig am	X#a>
bb:fällig zum	IB=[
bb:für die	.WSP
bb:für sie	>EEa
bb:g #	=TFS
bb:galette des	DJFa
bb:garden waste	7=>k
bb:gas used	F7Mg
bb:gate on	==Dj
bb:gave on	HCIb
bb:gave you	XaB>
bb:gave your	=YIR
bb:geb .	EAGd
bb:geboren am	C>Fc
bb:geldig tot	;V>R
bb:get it	W1NR
bb:get the	Va?C
bb:get your	??aK
bb:get £	iJA8
bb:gibt es	>;<h
bb:gift card	3;Br
bb:gilt bis	<M<^
bb:give it	N<ZT
bb:give you	fI3E
bb:given :	F?Dd
bb:given to	aIBC
bb:given until	aFLB
bb:go back	096v
bb:go by	XJ@S
bb:go into	AKNa
bb:go off	e=L?
bb:go on	PL<T
bb:go out	TQ8O
bb:go to	O3PW
bb:go up	3DGo
bb:goes back	8BAk
bb:goes on	0T:[
bb:goes out	_-GK
bb:goes up	/AGp
bb:gone on	@VAS
bb:good after	:hG?
bb:good for	7dDH
bb:good through	5ZAL
bb:good till	?IG]
bb:good to	7P?X
bb:good until	%P4[
bb:good up	<^CI
bb:goodbye on	6]CM
bb:got it	aF?E
bb:got your	/ACp
bb:grace period	cG@5
bb:grant for	JdM<
bb:grant on	I?La
bb:grant to	a^K9
bb:grant up	@UJO
bb:grateful for	dLC>
bb:green on	=YBX
bb:ground rent	b@IC
bb:guarantee on	=pF/
bb:gültig ab	E4Im
bb:gültig bis	7Z.R
bb:h #	Y?@R
bb:h on	aCHB
bb:had been	F;Lg
bb:had the	4CJn
bb:had your	O8>_
bb:half $	lMK4
bb:half price	0;?o
bb:half term	L87b
bb:half was	=OMc
bb:half year	_>ED
bb:hall for	8ICi
bb:hall on	<AXW
bb:hand by	XWX7
bb:hand in	F]a7
bb:hand it	EB;g
bb:hand on	a=<N
bb:hand out	R9>^
bb:hand over	U9=Z
bb:hand the	fCN6
bb:has been	a8TN
bb:has not	NA?[
bb:has promis	6FDi
bb:has until	&+Za
bb:hasta el	:PVQ
bb:have a	F[Y8
bb:have been	:N>c
bb:have effect	GfG:
bb:have left	:j89
bb:have not	TY=C
bb:have paid	8AIl
bb:have the	<KGa
bb:have this	aJ@A
bb:have to	^?PE
bb:have until	rA/6
bb:have you	=UEQ
bb:have your	haY"
bb:haven't had	U@;]
bb:health form	?Gg9
bb:health plan	>UYP
bb:hear from	R4UO
bb:hear on	HD?a
bb:heard from	<aDD
bb:heard on	GBKa
bb:heat in	?;Ce
bb:held at	7DDl
bb:held on	7GDn
bb:held until	b5AE
bb:here by	t;7.
bb:het bedrag	c<5E
bb:hiermit bestätigen	K@J_
bb:him by	=CQ_
bb:hire :	Y>FM
bb:hire date	>aKC
bb:hire of	@gD<
bb:hire £	mLK3
bb:history :	IBGb
bb:hold for	>gD>
bb:hold good	87?k
bb:hold it	Z>OK
bb:hold on	>W:X
bb:hold until	4Y4W
bb:hold with	EcH=
bb:holder's signature	DeB:
bb:holiday year	GANa
bb:home on	_1aB
bb:hope to	X?7T
bb:i do	iFE7
bb:i e	aYC3
bb:i have	iH??
bb:i will	Q7IU
bb:i'd like	aCS<
bb:if it	Y.?[
bb:if it's	fFG:
bb:if not	aLLD
bb:if paid	]<>H
bb:if receiv	XH[@
bb:if the	YSR>
bb:if we	Z_V2
bb:if you	/BDr
bb:if you'd	TCc7
bb:if your	8?Ja
bb:if £	Q:=X
bb:ignore the	/FDp
bb:ihr auswei	EaE@
bb:ihre kündigung	<[BO
bb:ihre zahlung	X9?Q
bb:in #	ba?6
bb:in :	GKIa
bb:in a	]?8U
bb:in advance	iIF9
bb:in any	7>Gj
bb:in at	G@bD
bb:in before	^G[9
bb:in block	@OB[
bb:in book	GGKa
bb:in by	s"W-
bb:in for	V8-a
bb:in force	2]/N
bb:in from	CEf:
bb:in full	W/>T
bb:in my	BaT6
bb:in on	P)+e
bb:in one	f?B=
bb:in order	Bc=@
bb:in our	eA:E
bb:in shop	@UER
bb:in store	ALAb
bb:in the	O6fJ
bb:in this	<?Dd
bb:in three	5FOm
bb:in use	H>Ad
bb:in writ	0_b&
bb:in your	"ZRh
bb:inc .	DDCa
bb:includ in	Q@FT
bb:information as	D?Ld
bb:information on	aJK@
bb:information section	LbF>
bb:inspection :	KCJa
bb:inspection due	@cK7
bb:inspection on	I?Ce
bb:inspection sticker	LbM:
bb:install on	M@M_
bb:installment $	gEK;
bb:installment due	?MNb
bb:instalment #	aDAC
bb:instalment on	O@KZ
bb:instead of	E3Cj
bb:insurance :	BfC=
bb:insurance you	@gJ=
bb:insurer must	78;l
bb:interest certificate	H7Ki
bb:interest free	=kH6
bb:interest from	dIL=
bb:interest on	3SJc
bb:interest paid	<=Mn
bb:interest rate	4UKU
bb:interest was	=JMe
bb:into a	_OH?
bb:into the	T6EV
bb:into your	#BA}
bb:inv #	;ILh
bb:invoice #	5G>p
bb:invoice :	V?LU
bb:invoice date	I8C^
bb:invoice number	aIM@
bb:is #	T=AP
bb:is accept	;h9>
bb:is asked	tAH+
bb:is at	=CaF
bb:is available	aaK4
bb:is back	EKFa
bb:is being	4HBd
bb:is book	*<Mk
bb:is by	R0c=
bb:is clear	jBE7
bb:is clos	%+.~
bb:is coming	CT>Z
bb:is dated	;eIF
bb:is done	;aBH
bb:is due	ON]?
bb:is effective	6AEj
bb:is expect	F?L]
bb:is expir	@dN>
bb:is fixed	FHJa
bb:is free	8:>l
bb:is from	=ZIN
bb:is going	=PKY
bb:is good	/d;E
bb:is grant	;cI@
bb:is held	f9<@
bb:is in	<O(d
bb:is left	fVG3
bb:is made	V>FU
bb:is need	V*XW
bb:is no	;NEX
bb:is not	4I?e
bb:is now	_2ZF
bb:is on	4"Xk
bb:is only	;W9O
bb:is op	58aX
bb:is open	W@aE
bb:is over	4a3O
bb:is owed	jFG7
bb:is paid	iYA3
bb:is payable	b5?F
bb:is receiv	H?J]
bb:is register	KfF<
bb:is requir	=7Df
bb:is shut	<3@m
bb:is spent	_VE8
bb:is terminat	GaL?
bb:is the	<ZIV
bb:is to	u4-9
bb:is under	@aDK
bb:is until	Xg@3
bb:is up	*q.=
bb:is valid	/V;S
bb:is want	cEJ>
bb:is with	SO8V
bb:is your	Dn8<
bb:isn't here	aHCE
bb:isn't with	I?WR
bb:issu :	B=Ee
bb:issu by	<R;X
bb:issu on	E,Kw
bb:issue :	:GIb
bb:issue date	*BHq
bb:issue of	>UFP
bb:ist am	Z'4Y
bb:ist bis	@Ya<
bb:ist fällig	aa9=
bb:it :	[^H7
bb:it arriv	gEI8
bb:it at	O_=E
bb:it by	Q>NS
bb:it can	:i;>
bb:it come	>bKC
bb:it could	g@>>
bb:it ends	GfM9
bb:it finish	F6Ki
bb:it from	N36a
bb:it into	=IU]
bb:it is	fYR-
bb:it isn't	T9UN
bb:it must	_9?M
bb:it no	Y9V>
bb:it now	@FK^
bb:it off	dYV,
bb:it open	?VCX
bb:it out	I<YR
bb:it reach	kH::
bb:it replac	BCGa
bb:it runs	=dM@
bb:it should	R?<Y
bb:it so	aIP9
bb:it stop	0XIT
bb:it until	M2hH
bb:it up	jJ>8
bb:it was	5M@j
bb:it we'll	eHK;
bb:it will	'M9d
bb:it'll be	=8Va
bb:it's due	P^@E
bb:it's gone	?MA]
bb:it's good	C;Jf
bb:its close	>L?Y
bb:its door	8?Il
bb:its end	GaKA
bb:its final	;@Jg
bb:its natural	FcF>
bb:its term	BhM8
bb:its way	AILa
bb:judg on	DGDc
bb:junta del	CFJa
bb:k #	I<Me
bb:kaution von	dDJ=
bb:keep it	O[[/
bb:keep the	]S;K
bb:keep your	l;<4
bb:keys on	KdB9
bb:kindly pay	jJC8
bb:kindly remit	aEE@
bb:kl #	D@Gf
bb:know by	.Vh8
bb:ksh #	a;7F
bb:kundennummer #	CBHb
bb:kwh on	DBKa
bb:können sie	6cV5
bb:kündigung vom	J8Ii
bb:l #	K?Lf
bb:la comunidad	WA@N
bb:la cuenta	XH>N
bb:la devolución	3B7p
bb:la junta	CFJa
bb:landlord has	CCEa
bb:laps if	Ka@L
bb:laps on	.X;S
bb:lapse on	;WDN
bb:las clas	D6Ci
bb:last #	G@B]
bb:last date	rOB+
bb:last day	MaU:
bb:last done	>=Ah
bb:last instalment	3CGo
bb:last one	a>JH
bb:last pay	=IMd
bb:last payment	*?Ju
bb:last premium	_9HE
bb:last servic	C:Ef
bb:last service	=LIZ
bb:last test	G=Mc
bb:last until	.q68
bb:last updat	B>Ja
bb:last used	D:Jf
bb:last visit	@RJU
bb:last year	]AZ:
bb:late fee	=EHf
bb:late on	S@AV
bb:later than	YIT@
bb:latest by	QDa3
bb:le {x}	P_Y<
bb:lease expir	MbO=
bb:lease on	CCLa
bb:lease term	:JK]
bb:least #	4]=a
bb:leav on	5CKm
bb:leav the	.R@h
bb:leav us	49<q
bb:leav your	|=G"
bb:leave begin	GBKb
bb:leave canada	Lb?;
bb:leave it	mBA3
bb:leave to	;^DR
bb:leave your	b@FA
bb:left the	<e;C
bb:left your	5?Nm
bb:let me	@<g;
bb:let the	R=c9
bb:let us	WdB,
bb:let you	8R3c
bb:lets you	GiL7
bb:letter of	5AHk
bb:letzte frist	bAF?
bb:level #	C:>n
bb:licence for	7PGW
bb:licence is	IcN=
bb:licence to	@lE4
bb:lieu le	<;UX
bb:like to	aDX@
bb:limite de	aVB=
bb:list for	78YV
bb:loan was	D?Ke
bb:lodg at	[Z78
bb:lodg by	K>g3
bb:lodg with	E;Pa
bb:long as	hGA:
bb:longer be	<SDR
bb:look again	;K[Q
bb:look at	+6^d
bb:look for	PD<Z
bb:look forward	MFaB
bb:look out	I;8a
bb:loopt af	@_CD
bb:loopt tot	@W8P
bb:lot #	;AJj
bb:lovely you're	JKe<
bb:lump :	AFOa
bb:läuft am	:W=O
bb:m .	JN?X
bb:made by	FIaG
bb:made on	M:>^
bb:mail by	9;Rf
bb:mail date	HDEd
bb:make payment	_JG@
bb:make sure	bKG?
bb:make your	H=XW
bb:manufacturer's guarantee	LBLa
bb:match on	9>Kk
bb:maternity pay	:CJh
bb:matur on	7]?L
bb:maturity date	.cCE
bb:may be	DDaK
bb:mckinnon corporation	BCDa
bb:me before	eG;A
bb:me by	mKH4
bb:me have	IJ_;
bb:me know	A?aJ
bb:me on	9G?i
bb:me your	RBa4
bb:meet :	?K9l
bb:meet on	aH@E
bb:membership expir	JaL?
bb:merci de	HFd9
bb:met by	N=Ea
bb:meter read	>F:l
bb:mid term	KDHa
bb:midnight of	FjL6
bb:midnight on	La=H
bb:minimum term	<pL/
bb:minut of	<CCg
bb:mise en	=A?g
bb:mit dem	>aHH
bb:monday {x}	=KCj
bb:money by	h26C
bb:money in	mI<4
bb:money on	_A@D
bb:money should	6Z<[
bb:month :	2UJd
bb:month and	IhL8
bb:month commenc	5XJP
bb:month end	]3EO
bb:month ending	@^JD
bb:month of	A?Ic
bb:month so	7aFP
bb:month start	gEI9
bb:month this	J@Na
bb:month to	;>Hi
bb:month until	9<Dn
bb:month will	9JOh
bb:morn of	WB@N
bb:move in	YE<P
bb:move out	?O:Y
bb:move to	T;2b
bb:moved in	FAEc
bb:moved to	>:_O
bb:muss bis	aWH9
bb:must arrive	R?f5
bb:must be	[]W1
bb:must come	TJ^5
bb:must decide	=A<f
bb:must end	=<Ce
bb:must go	=<T_
bb:must have	RhI#
bb:must leave	>c?@
bb:must not	@MIW
bb:must pay	J>?a
bb:must reach	R/]A
bb:must receive	fHE<
bb:must refund	WA@P
bb:must tell	CdDG
bb:my account	Wa;2
bb:n #	8MB^
bb:nacimiento :	FECc
bb:name :	;>An
bb:name for	JEa>
bb:name on	]Ca<
bb:national insurance	DCKa
bb:nd half	lNI4
bb:nd installment	<LNe
bb:nd payment	eON:
bb:need before	@Y1U
bb:need by	=^[)
bb:need it	eF<?
bb:need not	-<Ds
bb:need the	l[F,
bb:need to	>SZL
bb:net pay	@LOa
bb:new car	J?Jb
bb:new card	<<@g
bb:new deal	?aH@
bb:new lease	C;Mf
bb:new policy	NfN:
bb:new price	Wa>6
bb:new rate	8;Lj
bb:new tariff	D;If
bb:new year	D1aH
bb:next :	]/_>
bb:next bill	DS:V
bb:next check	.b4Y
bb:next clean	@HBa
bb:next draw	GIDa
bb:next due	39aY
bb:next inspection	2aOE
bb:next meet	,=WW
bb:next meter	BJAc
bb:next payment	M>AX
bb:next read	KBAd
bb:next schedul	;AAm
bb:next service	:TaD
bb:next statement	;F@j
bb:next test	Al36
bb:nicht bis	ab;3
bb:night :	]EZ<
bb:night of	99Am
bb:no .	4L?g
bb:no :	FFGe
bb:no good	>Y[E
bb:no later	WLV@
bb:no lesson	?IHc
bb:no longer	9fB>
bb:no payment	2=Gm
bb:noch bis	-TLU
bb:nominat account	<JKd
bb:nomination for	:@j5
bb:noon on	aU[3
bb:normal pension	AFLa
bb:not after	hCG/
bb:not be	*d3Y
bb:not been	aACI
bb:not have	D>@c
bb:not paid	{;A&
bb:not taken	?a?F
bb:noth is	35>o
bb:noth to	4HJl
bb:notic that	KfH;
bb:notice :	:PXS
bb:notice date	?7Jn
bb:notice of	FCKa
bb:notice on	@dF?
bb:notice to	9^=X
bb:now on	?IMb
bb:now runs	@XIK
bb:nr .	:aGF
bb:number #	ZQ<H
bb:number :	&6=z
bb:number by	R?[A
bb:number on	EH:e
bb:nur noch	?T>V
bb:ny #	cML>
bb:née le	ECFa
bb:o #	AAHg
bb:o b	D8Hf
bb:oa #	EKKa
bb:of #	c:7L
bb:of account	>?Hk
bb:of assessment	DDKa
bb:of birth	GAIl
bb:of busines	PP>P
bb:of charge	>:aU
bb:of commencement	J@Lb
bb:of contract	GhI7
bb:of date	CjL5
bb:of discharge	CELa
bb:of each	K>LZ
bb:of examination	FCGe
bb:of expiry	7wB,
bb:of grace	n<@1
bb:of issue	U7E[
bb:of it	SVV;
bb:of its	EaNA
bb:of membership	;I<]
bb:of one	>DOf
bb:of our	97]X
bb:of registration	@:Mk
bb:of service	?RDR
bb:of ten	<KLe
bb:of term	bIN@
bb:of the	<VSR
bb:of these	VaM;
bb:of this	RW:K
bb:of travel	?bHB
bb:of which	@gI:
bb:of work	C3Lo
bb:of your	bNT:
bb:of {x}	VO?M
bb:of £	<?Ci
bb:of €	@CEd
bb:off a	B=Id
bb:off for	a<DI
bb:off from	>6Hm
bb:off in	>^?J
bb:off on	Fo.:
bb:off the	5gZ>
bb:off to	L;9]
bb:off your	qKE2
bb:offer ends	L:Jf
bb:offer of	G<Je
bb:offer valid	L?K_
bb:office :	XD>R
bb:office by	FYh1
bb:office clos	]91S
bb:office is	]17]
bb:office not	[BX8
bb:office of	9A:i
bb:office on	/FAq
bb:office until	]a69
bb:officer by	EHa?
bb:ohne abzug	eCE=
bb:old passport	K@La
bb:on #	9GFk
bb:on :	*C#x
bb:on account	dNN<
bb:on anyth	a>AD
bb:on friday	hV<8
bb:on from	?CJf
bb:on it	aQ4N
bb:on its	BJNa
bb:on loan	>DaI
bb:on monday	R/RU
bb:on new	;<Fh
bb:on our	RZ8I
bb:on sale	A;Cj
bb:on sat	I9bE
bb:on saturday	JIk9
bb:on sunday	bB_8
bb:on their	U?=R
bb:on this	3^?R
bb:on thur	;HEk
bb:on thursday	H0kC
bb:on till	9W6U
bb:on to	5SUP
bb:on tuesday	M3VR
bb:on until	8RCX
bb:on wednesday	D4l>
bb:on your	?mO:
bb:on {x}	S6TZ
bb:once more	CRb;
bb:one by	T@FY
bb:one go	c>?A
bb:one in	?^AN
bb:one on	a?EK
bb:one year	:TET
bb:online before	bFV8
bb:online by	a>RC
bb:online from	AK?e
bb:only if	PYa6
bb:only till	?WFU
bb:only until	?gB@
bb:only up	?P?W
bb:op on	=FGe
bb:op zaterdag	AE>d
bb:open again	FKDa
bb:open balance	3GHo
bb:open date	CHId
bb:open for	4K8d
bb:open from	B5^N
bb:open hour	LF@b
bb:open late	8HFh
bb:open on	-9-{
bb:open the	AjH5
bb:open to	c?AA
bb:open until	W;[H
bb:open {x}	=CbE
bb:or about	<>=n
bb:or after	23Et
bb:or before	dQP5
bb:or by	^B6M
bb:or on	U]J<
bb:or this	BK?b
bb:or transfer	iG@:
bb:order :	:ZKX
bb:order before	7:=m
bb:order by	1MKd
bb:order for	HK<a
bb:order of	?JHd
bb:order plac	;?S[
bb:order until	Aa<G
bb:order your	@DCd
bb:other driver's	T>;Z
bb:other half	gMD:
bb:other party	<FaP
bb:our #	<bKD
bb:our account	mGH2
bb:our client	cAD?
bb:our engineer	HOaB
bb:our invoice	bMM>
bb:our office	?]IN
bb:our reminder	BKHa
bb:our showroom	I@Lb
bb:our £	W?NN
bb:out :	Ci<8
bb:out at	/SGc
bb:out by	4QWX
bb:out for	K45a
bb:out in	;@]Y
bb:out of	QEh<
bb:out on	QW.M
bb:out to	5U=b
bb:out {x}	W8JV
bb:over #	7]@T
bb:over at	9^ES
bb:over on	*Y7Z
bb:over the	ND?^
bb:over to	TA?X
bb:owe the	a>CN
bb:owes you	1=>m
bb:p #	5AaS
bb:p a	Z9LR
bb:paga hasta	c?A@
bb:page #	";M~
bb:pago :	W?AO
bb:paid $	4NOk
bb:paid at	mEB5
bb:paid back	cGFC
bb:paid by	Z"2V
bb:paid for	=eAG
bb:paid on	V,?V
bb:paid out	15Gs
bb:paid the	3AJm
bb:paid to	4Z=T
bb:paid until	gWF.
bb:paid up	Xr=(
bb:paid with	4@Hp
bb:paid within	nDA3
bb:paid you	Q9AY
bb:paid £	@ANc
bb:paid €	=MNd
bb:paint :	^>AP
bb:para el	/=As
bb:parent even	6=/u
bb:parish hall	EJ@e
bb:park permit	GaIC
bb:part #	G;Da
bb:part of	aVB=
bb:parte il	;GId
bb:partir del	?AAd
bb:party on	Z@CL
bb:pass is	GiI6
bb:passport expir	D?8d
bb:passport runs	=QBU
bb:past due	cBI?
bb:patient :	ACIc
bb:pay #	fBF=
bb:pay $	nKM4
bb:pay and	fIF;
bb:pay at	pK=4
bb:pay before	V12R
bb:pay by	~7)-
bb:pay date	)=Ly
bb:pay for	Vb;@
bb:pay in	aFGA
bb:pay increase	=IMd
bb:pay it	HE=_
bb:pay no	gKI:
bb:pay noth	6FKk
bb:pay on	aI>C
bb:pay online	vC;+
bb:pay out	.FJo
bb:pay period	48Kp
bb:pay the	c4.H
bb:pay until	7^GK
bb:pay up	j?K7
bb:pay within	gMK9
bb:pay without	cFG;
bb:pay you	"CB~
bb:pay your	Z::N
bb:pay £	fIL=
bb:payable by	_98H
bb:payable on	d5?C
bb:payable to	"79~
bb:payable with	ECCa
bb:paying the	_=8F
bb:payment :	c?AA
bb:payment and	LbF>
bb:payment by	uB71
bb:payment date	1GLo
bb:payment due	G9.a
bb:payment is	D2>h
bb:payment must	nD59
bb:payment of	@>9f
bb:payment on	I=Fa
bb:payment plan	T5AR
bb:payment receiv	(KLu
bb:payment to	<A;i
bb:pays by	]D@G
bb:pays the	2@Dm
bb:penalty by	hLD9
bb:pencill in	CJ;f
bb:pension date	AFLa
bb:per person	EMKa
bb:period :	8Q?Y
bb:period beginn	D=Je
bb:period cover	?VLP
bb:period end	:9Nj
bb:period ending	>KC]
bb:period from	JcK@
bb:period is	BeK=
bb:period of	[^D;
bb:period {x}	4aGI
bb:periodo :	=ABp
bb:periodo de	@EGe
bb:permanent resident	LALa
bb:permit ends	L@Ka
bb:permit for	EbG@
bb:pet policy	L@La
bb:phone by	TF<Z
bb:phone line	>J>]
bb:photo of	=<i8
bb:photograph at	?Ei;
bb:piano lesson	[@>M
bb:pick up	J+]T
bb:plac on	>G:j
bb:place at	CBFc
bb:place on	3?Dp
bb:plan by	Z<]<
bb:plan end	CcI=
bb:plan ends	IgI9
bb:plan for	Chb2
bb:plan is	7aKH
bb:plan of	aEOC
bb:plan on	aIJC
bb:plann for	Y8*T
bb:please collect	@IaB
bb:please do	hA8F
bb:please hand	WKU?
bb:please let	XDQ6
bb:please pay	zB<)
bb:please remit	dEC@
bb:please send	^?NE
bb:please sign	?FUQ
bb:please tell	?Ge?
bb:please transfer	cA?@
bb:plot #	AS;Y
bb:pls pay	eLM;
bb:po box	?RAW
bb:policy effective	C.Lv
bb:policy inception	A:Bf
bb:policy number	N9Jj
bb:policy period	?n@6
bb:poll day	EC@c
bb:pop round	@F[M
bb:pos :	DFJc
bb:post by	O<;Y
bb:post dated	kLM5
bb:post it	@Gc=
bb:post on	EEGa
bb:post the	WH6^
bb:post to	@BDh
bb:postmark by	hFD9
bb:pour la	@[JK
bb:pour le	W6_7
bb:premis on	9g>@
bb:premium of	hBI9
bb:prend fin	>[>J
bb:prepaid card	?FHb
bb:prepar :	EDGa
bb:previou balance	=OOc
bb:previou inspection	IEIa
bb:pric valid	K;Kc
bb:price for	E9Lh
bb:price good	E<Md
bb:price held	:ELf
bb:price is	jCC<
bb:price on	@NJX
bb:price until	3UBa
bb:print :	I@<h
bb:print date	:CEj
bb:print on	aFFA
bb:prior read	bON=
bb:pro is	<ULR
bb:prochain relevé	7?:j
bb:produc on	AHNc
bb:promis for	^@>I
bb:promis to	8@Aj
bb:promoción válida	CBGd
bb:proof of	7;n6
bb:protect you	EeI=
bb:protection is	>WLO
bb:provid the	dMN<
bb:prélevé le	fEK:
bb:prélèvement à	dFK;
bb:public on	@FGa
bb:purchase date	=<Kg
bb:put it	ZG=Q
bb:période du	A:Li
bb:quarter to	V>>T
bb:r #	a,1M
bb:rabi #	=4aE
bb:ran out	D:Jf
bb:rata entro	bFE?
bb:rate #	fJJ<
bb:rate of	:UIU
bb:rate on	7kH:
bb:rate shown	?;Hg
bb:re :	9@?l
bb:reach the	NHb?
bb:reach us	l0U/
bb:reach you	%.4~
bb:reach your	2ECk
bb:read by	BAe>
bb:read date	CFMc
bb:read on	;FDh
bb:ready by	>9;h
bb:ready for	<HcH
bb:ready from	EGLa
bb:ready on	aKIC
bb:receipt :	EGBa
bb:receiv $	8OOh
bb:receiv :	CKIe
bb:receiv by	e5d(
bb:receiv from	=KLf
bb:receiv on	FFKa
bb:receiv thank	aOOA
bb:receiv £	>OOa
bb:receive it	dEBB
bb:receive the	=HLe
bb:rechnungsdatum :	?ADd
bb:recibo de	K@CZ
bb:record date	6@Gn
bb:redeem by	88>k
bb:ref :	;=Dj
bb:refer to	ICLa
bb:reflect in	dLG=
bb:refund to	6CJk
bb:register by	>?l5
bb:register on	G?Cc
bb:register through	LbG?
bb:register to	MaJA
bb:registration as	HdL=
bb:registration expir	>VLL
bb:releas on	H=E^
bb:relevé de	<?@d
bb:remain in	IaK@
bb:remit by	eCB;
bb:ren #	>WDP
bb:rendez vous	;H@f
bb:renew automatically	=7Mk
bb:renew by	4k2E
bb:renew on	c4BV
bb:renew so	:NLX
bb:renew your	;LCb
bb:renewal date	<eE=
bb:renewal notice	L2Km
bb:renewal on	6[@L
bb:rent account	BHIa
bb:rent for	8GGf
bb:rent is	[=EO
bb:rent to	bVD:
bb:reopen on	ADDf
bb:repay your	aACB
bb:replac the	@BGb
bb:reply by	7<Ga
bb:reply to	5<>g
bb:report :	C[U@
bb:report date	IHKa
bb:report on	=ABl
bb:report period	NALa
bb:report to	99[T
bb:request on	KH=h
bb:requir by	Se70
bb:requir to	8a6Y
bb:resident park	BV=T
bb:resolv on	=IKf
bb:rest by	XJ?N
bb:rest on	2UDZ
bb:retir on	D?Gd
bb:return :	9<RX
bb:return by	BBe?
bb:return for	=<Wa
bb:return is	=GZO
bb:return it	@JTV
bb:return or	BK?b
bb:return the	;GYM
bb:return this	^G?R
bb:return to	/7gM
bb:review your	D;Gf
bb:ridgefield washington	<eJ<
bb:right to	6IaM
bb:rijbewij is	GhD5
bb:ring us	7Al5
bb:road clos	D:Eg
bb:road tax	Nh9:
bb:room #	9@Ei
bb:room from	C@<i
bb:round on	I=UV
bb:row f	a?@L
bb:royalty statement	ADEe
bb:rs #	KA1^
bb:rs .	i>[3
bb:rt #	DBId
bb:run of	9IKh
bb:run out	Yg=+
bb:runs from	B=Kh
bb:runs on	[5EW
bb:runs out	Cv;-
bb:runs to	.J2_
bb:runs until	4?5f
bb:runs up	@DF_
bb:régler avant	[<=N
bb:s $	e8E?
bb:s :	9ZEL
bb:safe deposit	=cFB
bb:safety certificate	KaK?
bb:sail on	:?Bi
bb:salary on	V<HQ
bb:sale of	H>Mb
bb:sale until	IBFb
bb:salt road	CJGa
bb:same day	JU_:
bb:sans règlement	iDI6
bb:sat {x}	F?=g
bb:saving account	Z>IL
bb:saving on	>FGe
bb:saw you	H?Ja
bb:say so	8Di?
bb:scaffold goes	ABJb
bb:schedul for	Q?AV
bb:schedul read	>CGg
bb:school by	?=eB
bb:school clos	CBEb
bb:school office	eGK4
bb:scrutineer by	CEc=
bb:se cargará	a>FH
bb:season on	9Q?X
bb:season open	;C?h
bb:second payment	mNM3
bb:secretary by	PFb9
bb:section #	H=La
bb:section for	LbF>
bb:see it	H@Da
bb:see you	;E3k
bb:seit dem	D>He
bb:send a	OaX2
bb:send back	@Eg9
bb:send by	H45b
bb:send in	aBW>
bb:send me	RBa4
bb:send the	]G[/
bb:send us	Q>b1
bb:send you	6JKi
bb:send your	5<=m
bb:sent by	<HEf
bb:sera fermée	@FJa
bb:sera prélevé	nDH1
bb:sera versé	>GLd
bb:serv by	F@Af
bb:service :	:T8S
bb:service charge	O9Ic
bb:service date	*a;H
bb:service due	7eT<
bb:service from	G;Mi
bb:service period	F7Km
bb:será el	7S=W
bb:session #	@:f=
bb:set for	aEFD
bb:set up	Q5=]
bb:settl at	c;>D
bb:settl by	m=?5
bb:settle by	]><J
bb:settle up	g=A?
bb:settle your	gDH8
bb:settlement date	dFL=
bb:shall be	=S8_
bb:shall commence	@FM_
bb:share of	IB>a
bb:sheet #	9HHi
bb:shop by	Vd@,
bb:shop for	aABD
bb:shop until	:FAb
bb:should arrive	J>:^
bb:should come	a>CY
bb:should have	8E>j
bb:should reach	28]]
bb:should see	:HKe
bb:should the	^^>2
bb:show on	U@GT
bb:shown are	>9Gh
bb:shut at	aH@A
bb:shut from	GGKa
bb:shut to	EAGe
bb:si no	8=XW
bb:sich bitte	=GaD
bb:sie am	U1<Z
bb:sie bis	5G^T
bb:sie den	a=X/
bb:sie sich	?AaF
bb:sie sind	B@Cb
bb:sie spätesten	hGG7
bb:sie uns	MWV>
bb:sign and	BCaC
bb:sign before	@=T[
bb:sign by	7@ZX
bb:sign on	S6BZ
bb:sign the	CKaA
bb:sign up	241t
bb:since {x}	GbM@
bb:six month	99_O
bb:slip back	AEd;
bb:slot on	DHDa
bb:small busines	@KKd
bb:so before	^BT<
bb:so by	D2bJ
bb:so is	IR^7
bb:so it	k@8:
bb:so look	2HCl
bb:so on	;aFH
bb:so please	XVN@
bb:so that	T>[B
bb:so the	TJ5P
bb:so we	T]Q8
bb:so your	2PAd
bb:son terme	IaI?
bb:sort it	lF@6
bb:spare part	9ECf
bb:spend it	2cKL
bb:spent on	_VE8
bb:st dose	<C^K
bb:staat uiterlijk	=IGc
bb:stand order	O>UQ
bb:start :	C9Cp
bb:start again	QB8V
bb:start date	.C<k
bb:start from	=[IL
bb:start of	H:Hf
bb:start on	EJ4_
bb:start with	bFH@
bb:start your	AIFe
bb:start {x}	IpF2
bb:state pension	CEIa
bb:statement clos	DBIh
bb:statement date	4DGo
bb:statement ending	E;Ff
bb:statement for	C;Lf
bb:statement is	CGJc
bb:statement of	EaHC
bb:statement period	K8Kh
bb:statement to	H<De
bb:statement will	?GLc
bb:statement {x}	FFLc
bb:stay date	MaO@
bb:stay up	C9Ei
bb:still be	5NRS
bb:still unpaid	eII;
bb:stop on	Ad,E
bb:stop work	8l@9
bb:street on	FEDc
bb:strike on	IAHb
bb:student account	@ELb
bb:su contrato	;iB7
bb:su póliza	=Q@Z
bb:su tarjeta	UdC5
bb:suite à	8CIi
bb:sum must	cNG=
bb:sum not	bGD>
bb:summer term	PR@S
bb:summon to	?FFf
bb:sur votre	O7UP
bb:switch off	=RJU
bb:switch to	<=ZR
bb:table for	=AbF
bb:take place	,8<y
bb:take the	a;=N
bb:take until	<=;i
bb:take your	8a?F
bb:taken away	;EFf
bb:taken by	._UI
bb:taken off	eKO<
bb:taken on	c46H
bb:tariff finish	L>Oc
bb:tarjeta de	BdF>
bb:tast is	:G>i
bb:tax #	.;Eu
bb:tax expir	LcO=
bb:tax for	>YKL
bb:tax invoice	?DIn
bb:tax of	e6J@
bb:tax on	P]<G
bb:tax return	<BYT
bb:tax year	/)H{
bb:tell me	;Ub?
bb:tell the	4XLY
bb:tell us	-Tn%
bb:tenancy is	BgK;
bb:tenancy start	C=Ji
bb:term and	ChJ9
bb:term are	eIL;
bb:term ends	BN?X
bb:term is	;]GI
bb:term of	:CDa
bb:term on	8nJ6
bb:term {x}	J@Kb
bb:termin :	BAFa
bb:termina el	SW=F
bb:terminat on	6a=H
bb:terminate on	AgD<
bb:test :	B<[W
bb:test due	?Vb3
bb:test on	@:?k
bb:th ave	K4Mm
bb:th st	>INe
bb:than #	?;U_
bb:than the	fLD<
bb:thank for	4DBo
bb:thank you	V=BR
bb:that by	aKED
bb:that come	DkM5
bb:that fell	;F@e
bb:that is	XK^:
bb:that it	gFP9
bb:that make	>P;[
bb:that mean	Q@[;
bb:that take	^??I
bb:that the	=6?r
bb:that you	ae:3
bb:that your	=[?N
bb:the #	WE*R
bb:the $	FD@c
bb:the account	f>C>
bb:the agm	M:6a
bb:the agreement	6?Is
bb:the amount	aMLA
bb:the annual	:H]K
bb:the arrear	cIC?
bb:the baby	SD?R
bb:the back	aFP@
bb:the ballot	:A=j
bb:the bank	R0RS
bb:the blood	EGc?
bb:the board	7=aQ
bb:the boiler	95Cl
bb:the book	_<b:
bb:the box	;D_Z
bb:the car	TV@K
bb:the cash	>;;l
bb:the claim	CId;
bb:the clas	@BQa
bb:the clerk	VG5_
bb:the close	[R@H
bb:the clubhouse	U=DV
bb:the collection	:KJf
bb:the company	2V@a
bb:the concert	P?0a
bb:the consultation	S>HU
bb:the corn	DKHa
bb:the council	AQ9^
bb:the counter	FDbI
bb:the courier	?EFb
bb:the court	_3FJ
bb:the date	Z;;P
bb:the day	s(P;
bb:the deadline	V@=V
bb:the deposit	]W?C
bb:the desk	LT8V
bb:the difference	YD@K
bb:the draw	=FEh
bb:the driver	UGa:
bb:the election	C;Eg
bb:the embassy	>H=e
bb:the enclos	>DVQ
bb:the end	]e@3
bb:the fee	Y;=Z
bb:the flat	4[6S
bb:the flood	D:Gh
bb:the follow	<HaO
bb:the form	b;:V
bb:the free	6c=E
bb:the full	^F:L
bb:the garage	YS=J
bb:the gate	1[8]
bb:the green	?IAh
bb:the ground	[@HJ
bb:the half	/INq
bb:the hall	0:9t
bb:the harbourmaster	VF@S
bb:the hear	V6KS
bb:the heat	b:GC
bb:the hedge	98Ya
bb:the holiday	a@:L
bb:the hospice	G@De
bb:the house	U3?T
bb:the insurer	9ZD[
bb:the judge	aDED
bb:the keys	KdB9
bb:the kitchen	JAa=
bb:the last	Of&C
bb:the late	5GGk
bb:the latest	iB8<
bb:the lease	=UJQ
bb:the library	UT;O
bb:the lift	6FCe
bb:the lock	>AaQ
bb:the mail	0_2Z
bb:the money	~L)&
bb:the month	gE9C
bb:the morn	VB@P
bb:the new	@WOO
bb:the next	P+-h
bb:the night	6R9_
bb:the notice	U>XJ
bb:the offer	=?Ff
bb:the office	L1]H
bb:the old	GR=U
bb:the one	2P7j
bb:the open	Z59a
bb:the original	;GaS
bb:the other	]KZ>
bb:the panto	L><a
bb:the parish	eU@8
bb:the payment	@C;f
bb:the penalty	dEDA
bb:the period	GDBa
bb:the plan	7V<W
bb:the policy	@Z[A
bb:the pool	>a;G
bb:the portal	D=bE
bb:the post	4AQg
bb:the practice	dHB>
bb:the premis	=i?9
bb:the present	@cK=
bb:the price	;JMa
bb:the public	<EFd
bb:the publisher	<CCe
bb:the rate	a;>S
bb:the register	][B<
bb:the rent	LK]@
bb:the rest	d=5E
bb:the result	EJEa
bb:the revenue	L?>]
bb:the right	;aAH
bb:the roman	@HCc
bb:the room	b]<9
bb:the same	gC2H
bb:the scheme	7aHS
bb:the scrutineer	<?h8
bb:the season	,Q8a
bb:the second	mHD3
bb:the secretary	TZ]5
bb:the shar	N>aC
bb:the shed	8WUX
bb:the shelf	77dM
bb:the shop	O2S_
bb:the slip	8CaM
bb:the snow	<>Ii
bb:the statement	BbKF
bb:the sum	fDA=
bb:the summer	NP>X
bb:the survey	@@YX
bb:the tenancy	7_JM
bb:the tenth	k>E4
bb:the term	Yf@6
bb:the test	BEFc
bb:the third	Z@^<
bb:the three	]<IJ
bb:the time	TeU4
bb:the treasurer	T=:Y
bb:the trout	M9?d
bb:the two	:9>k
bb:the van	QM<R
bb:the wedd	T>9W
bb:the week	ZC3O
bb:the whole	]YC;
bb:the will	W6HP
bb:the winter	A@Ib
bb:the year	LK5Z
bb:the £	V@6Q
bb:the €	HJ=]
bb:them in	_CU9
bb:them to	SA?Z
bb:there are	@HId
bb:there by	D4;h
bb:there is	<LHb
bb:they'll be	;?e@
bb:thirty days	U_C9
bb:this agreement	D@Li
bb:this amount	CK=c
bb:this bill	S9D_
bb:this by	uBP'
bb:this card	CH>_
bb:this certificate	KcK:
bb:this flyer	=@Df
bb:this form	:C@g
bb:this invoice	??Mg
bb:this is	^=@J
bb:this isn't	TG@Q
bb:this letter	LaK;
bb:this month	E:F_
bb:this must	e@E>
bb:this notice	F:Gi
bb:this office	@@^V
bb:this one	Yh<3
bb:this period	3JIm
bb:this policy	CeFA
bb:this price	*:Bs
bb:this section	I=La
bb:this to	F@>a
bb:this up	eE;D
bb:this year	c>FF
bb:this year's	X?Ga
bb:those of	U<FU
bb:three days	Q?=Y
bb:three lump	AFOa
bb:three year	DhK:
bb:through :	5c?D
bb:through on	P5HZ
bb:through the	]a<@
bb:through to	?XEN
bb:through your	V4]H
bb:ticket #	<XIU
bb:ticket is	=GDa
bb:ticket on	BU@Z
bb:ticket to	[^?=
bb:till #	4bDG
bb:time :	6A@p
bb:time and	>PFZ
bb:time between	>J@e
bb:time limit	iDI7
bb:time on	eY87
bb:time to	a<_3
bb:time until	@I_D
bb:time up	bHK6
bb:title title	EFLa
bb:to #	FL"c
bb:to :	T^;@
bb:to a	.Z4U
bb:to akela	VHX>
bb:to an	<Q@W
bb:to any	U9UF
bb:to appear	?ADj
bb:to arrive	lC4;
bb:to be	tFZ&
bb:to change	?Je=
bb:to clear	jF:>
bb:to come	ZT9G
bb:to date	pZ>+
bb:to do	B^M@
bb:to drive	UdI5
bb:to finish	9,:n
bb:to follow	JB?[
bb:to give	WO6U
bb:to have	^_I8
bb:to its	0^7L
bb:to leave	0a<T
bb:to look	=>aJ
bb:to make	I>B_
bb:to me	r@M.
bb:to midnight	XiH2
bb:to mr	X;h/
bb:to our	7BEk
bb:to pay	T"']
bb:to reach	j0S9
bb:to remain	JhB8
bb:to renew	:0Kg
bb:to repair	E;Gb
bb:to run	Be=?
bb:to say	^UH=
bb:to see	m>B9
bb:to send	I;5h
bb:to start	=E?f
bb:to stay	Rm>,
bb:to stop	X@:W
bb:to take	@CAf
bb:to the	Z>b;
bb:to this	8;j<
bb:to those	dES5
bb:to us	j<Z4
bb:to you	"M9~
bb:to your	.,?~
bb:to £	>KHd
bb:took out	HfK9
bb:top it	eCD=
bb:top up	QS5O
bb:total #	CGJa
bb:total £	ALKa
bb:town hall	QI>V
bb:trade in	<DDi
bb:train #	R;D_
bb:train on	K?Ea
bb:transaction date	9LNg
bb:transfer it	a@@K
bb:transfer on	DBIb
bb:transfer the	aI@D
bb:transferr to	@CMa
bb:travel insurance	=SGU
bb:treasurer by	mA<5
bb:trial of	?qK-
bb:try again	TK@Q
bb:try your	i>H7
bb:tuesday {x}	?EaN
bb:turn into	_PH>
bb:twelve #	H<Od
bb:twelve month	JcL=
bb:two days	a:?H
bb:two part	?DMc
bb:two week	DE<b
bb:two year	7qC1
bb:u het	IA:a
bb:u krijgt	9<Bg
bb:uiterlijk op	a;]3
bb:uiterste betaaldatum	gAB:
bb:um ausgleich	eF;E
bb:under the	S98X
bb:under your	DfM9
bb:unfit for	N@Ma
bb:unit #	2W[M
bb:unles you	Co3>
bb:unpaid after	E=Fb
bb:unpaid on	mAF3
bb:until #	3Q:a
bb:until :	9_6G
bb:until after	F0@i
bb:until midnight	Z:Da
bb:until the	WU8G
bb:up at	4S=_
bb:up before	U;?]
bb:up by	eK9J
bb:up for	>OIW
bb:up from	BAJd
bb:up front	aHIC
bb:up is	:<bI
bb:up on	)r&G
bb:up till	>WCS
bb:up until	E/a^
bb:up with	d51M
bb:us a	;?k6
bb:us before	T%hC
bb:us by	ZYX*
bb:us have	g<M-
bb:us in	K9Q[
bb:us is	;c:G
bb:us know	:i@?
bb:us no	R?ZF
bb:us on	K?"b
bb:us the	Z4ZB
bb:us to	_=_1
bb:us until	21Pg
bb:us what	FAbC
bb:us your	?;bL
bb:use by	2<Hi
bb:use code	;:]P
bb:use it	1g3O
bb:use them	Cf;9
bb:use until	DH?a
bb:used by	9g?@
bb:used for	8aDP
bb:used until	EmE4
bb:used up	9_=L
bb:uw betal	C@Eb
bb:uw rijbewij	GhD5
bb:v #	>PUT
bb:valable jusqu'au	=J:a
bb:valid #	>[IL
bb:valid for	9QGZ
bb:valid from	E>Ge
bb:valid only	@QAU
bb:valid through	@bK@
bb:valid thru	@ZAI
bb:valid to	>_8F
bb:valid until	8P&Y
bb:valid up	BmE4
bb:valid upto	@^HE
bb:validité :	;f<=
bb:value date	X9<T
bb:value of	AAHf
bb:van de	99_L
bb:van {x}	aS2C
bb:van €	H:<a
bb:vence el	VbC3
bb:verliert am	G_I@
bb:verloopt op	<[=K
bb:vers le	:>WX
bb:versé le	>EDg
bb:verzoeken u	cID<
bb:visit :	A5Bl
bb:visit of	c?<F
bb:visit on	BCCf
bb:void after	3f=C
bb:von #	T3;U
bb:voor de	:Z^@
bb:voraussichtlich am	:CIg
bb:vote by	@De:
bb:votre abonnement	IV?P
bb:votre carte	@b:F
bb:votre compte	P>XL
bb:votre contrat	AaFC
bb:vous avez	U=UB
bb:vous disposez	RD[>
bb:vous est	:B@f
bb:vous seront	@KIa
bb:válida hasta	9[=M
bb:w e	V7CV
bb:wage on	[;>L
bb:want by	a1OH
bb:want it	aC]0
bb:want the	YXK;
bb:ward #	ADFe
bb:warranty ends	LaI<
bb:warranty on	=XET
bb:was cancell	M:Nd
bb:was due	F:1e
bb:was for	GcM?
bb:was grant	KaLB
bb:was install	M@M_
bb:was last	K=Nf
bb:was on	FCLa
bb:was paid	1ELp
bb:was payable	8LMg
bb:was taken	8BJn
bb:was to	B;Ik
bb:was work	HCLa
bb:was written	L@Na
bb:wash machine	A]>V
bb:washington #	<eJ<
bb:water from	@NKX
bb:we are	Q;=[
bb:we can	Z.NS
bb:we confirm	D@Ld
bb:we expect	dLF>
bb:we get	eBH=
bb:we got	2FFl
bb:we had	S=FS
bb:we haven't	U^9A
bb:we hope	]I=I
bb:we keep	^aE:
bb:we must	fR<;
bb:we need	a;d%
bb:we receiv	2JIn
bb:we receive	bNN>
bb:we renew	ABJa
bb:we shall	kQ68
bb:we start	V=@V
bb:we want	G>B^
bb:we will	SU4L
bb:we won't	:INg
bb:we wrote	<@Lh
bb:we'd be	aJFA
bb:we'll charge	dHL<
bb:we'll collect	hKD8
bb:we'll have	c26O
bb:we'll keep	VQ]/
bb:we'll look	N@8Z
bb:we'll pay	0KGp
bb:we'll send	555q
bb:we'll take	iDL:
bb:we'll try	b@?C
bb:we're clos	:[<R
bb:wedd of	8=>h
bb:week #	C9WZ
bb:week :	XJ_>
bb:week ahead	_<U>
bb:week and	SaH;
bb:week ending	;>Je
bb:week from	AKKa
bb:week of	,;7|
bb:week start	>]EI
bb:weekend :	E>Kc
bb:well fargo	<GJd
bb:went through	9CNg
bb:what you	Z:ZD
bb:when :	e5R?
bb:when it	Y[O;
bb:when the	aZ<:
bb:when we	bKN?
bb:when you	j-4I
bb:when your	V@IX
bb:which by	A@e=
bb:which is	]O3G
bb:which should	dK?>
bb:which was	EBKa
bb:which will	W<a?
bb:which you	KYa>
bb:will arrive	7?Fm
bb:will be	0I;n
bb:will bring	;B>f
bb:will call	5TYM
bb:will cease	<^AF
bb:will close	4HAe
bb:will collect	gMF;
bb:will come	@4;k
bb:will commence	CGKa
bb:will expire	/LbG
bb:will go	l2B=
bb:will have	0M6f
bb:will no	<]CG
bb:will not	1F@j
bb:will pay	0]Fa
bb:will reach	3<Ik
bb:will renew	g6M=
bb:will send	2HGn
bb:will show	>IMd
bb:will stop	<eG>
bb:will take	iJL7
bb:will telephone	DEKa
bb:will terminate	GiI7
bb:wind up	;YAN
bb:window clos	b>=E
bb:wiped on	:^DL
bb:wir am	N9>Y
bb:wir bestätigen	>WDQ
bb:wir bitten	eHC=
bb:wir buchen	hKN7
bb:wir ihnen	;FJf
bb:wir überweisen	9JLf
bb:wird am	PU7N
bb:wird bis	<DEd
bb:wird ihnen	ALLa
bb:with a	U@SM
bb:with code	CCIb
bb:with effect	9WDR
bb:with fine	dCH;
bb:with me	jH=9
bb:with our	A=Ef
bb:with this	<<bR
bb:with us	LV/X
bb:with you	"R)w
bb:with your	>O]R
bb:withdrawal date	fBM;
bb:withdrawn on	WaI>
bb:within #	^1a7
bb:within the	iF6D
bb:without a	>7[V
bb:without fine	dFH<
bb:without hot	G:Gf
bb:without it	R?>X
bb:without surcharge	cEH<
bb:won't be	+7?v
bb:wordt op	]=CK
bb:work :	<OBX
bb:work at	@XGQ
bb:work day	>eG@
bb:work days	>?;h
bb:work in	6>:k
bb:work on	=X?P
bb:work out	B:Ki
bb:world book	EHBa
bb:would have	/5>u
bb:would like	gF?<
bb:would you	YAY<
bb:writ by	8fM5
bb:write to	5Wc?
bb:written off	;GKf
bb:written on	CCMd
bb:wrote on	?IMb
bb:wurde am	A=Kf
bb:x #	=?Bf
bb:year #	?06q
bb:year and	6{?'
bb:year before	FDJa
bb:year clos	AlH3
bb:year ended	;=Hh
bb:year ending	)CCi
bb:year ends	G8Kh
bb:year from	,0L{
bb:year guarantee	GaM@
bb:year on	8[GW
bb:year start	9[MM
bb:year to	IK;Z
bb:year {x}	A*Jy
bb:year's cover	M?Nb
bb:yes by	?<Ra
bb:york ny	bML?
bb:you #	39;r
bb:you :	W58S
bb:you a	[J?H
bb:you and	R6^G
bb:you are	8a%U
bb:you as	UiH0
bb:you asked	>OG[
bb:you at	-i9Q
bb:you book	4KPa
bb:you bought	4WBW
bb:you by	:B>l
bb:you can	ACkD
bb:you can't	:CbT
bb:you cannot	V^E;
bb:you collect	fLG:
bb:you come	<VD^
bb:you contribute	FDJa
bb:you could	]@?O
bb:you do	b;6G
bb:you fly	>2aS
bb:you for	>C=g
bb:you gave	>VIT
bb:you get	Y[A;
bb:you had	8DDj
bb:you hand	M><Y
bb:you have	Ul=6
bb:you haven't	3^RI
bb:you hold	)|7-
bb:you in	27_X
bb:you is	;VFQ
bb:you last	@8Ei
bb:you let	MOZ9
bb:you may	.SXO
bb:you moved	B:Cj
bb:you must	Fg[&
bb:you needn't	9>Ah
bb:you no	:W?Z
bb:you on	T"Fa
bb:you order	T49a
bb:you owe	n778
bb:you paid	"E?z
bb:you pay	w8P(
bb:you pick	eEK=
bb:you settl	/BIo
bb:you settle	gFH9
bb:you should	*a4d
bb:you sign	,aPJ
bb:you stay	?Z;U
bb:you tell	2dR:
bb:you the	#<6~
bb:you through	7aAN
bb:you told	I>Fd
bb:you took	HfK9
bb:you travel	bO>9
bb:you until	eIa9
bb:you up	Wa96
bb:you used	B=He
bb:you were	J1=e
bb:you will	PO8S
bb:you with	I@Da
bb:you £	@EKa
bb:you'll be	>8Yc
bb:you'll have	.P7l
bb:you'll see	W<?N
bb:you're in	JKe<
bb:you've been	JCGa
bb:you've got	XBX@
bb:your #	_W5F
bb:your account	Y5,Y
bb:your addres	@]NI
bb:your agreement	KbN?
bb:your application	M??^
bb:your appointment	>4Cq
bb:your balance	-eMH
bb:your benefit	Z<?O
bb:your bill	Q=HW
bb:your blue	K_M@
bb:your by	bFAA
bb:your car	:F<a
bb:your card	a<"P
bb:your case	R7;a
bb:your check	]:>L
bb:your cheque	q>:5
bb:your child's	3UPX
bb:your claim	;>@k
bb:your complaint	@A?e
bb:your contract	7h?@
bb:your course	M>Ib
bb:your cover	@_IE
bb:your delivery	FeNB
bb:your deposit	Q<Aa
bb:your domain	@IE^
bb:your door	<IA^
bb:your electricity	@=^V
bb:your employer	;HGe
bb:your favourite	>JAa
bb:your firm	U;BR
bb:your first	,CXd
bb:your flat	4E?d
bb:your flight	I@Kb
bb:your form	<B^N
bb:your gas	F>ZR
bb:your gym	DcG=
bb:your health	C>_J
bb:your home	KcH<
bb:your invoice	8LOh
bb:your is	FdMG
bb:your kitchen	?C>b
bb:your landlord	?DKd
bb:your last	2I@c
bb:your late	XJ=O
bb:your lawyer's	H<?c
bb:your lease	<TFQ
bb:your library	JeM:
bb:your long	H>Nc
bb:your membership	?HG]
bb:your money	TaI;
bb:your name	<ic-
bb:your new	H&Zf
bb:your next	X)PU
bb:your nominat	;IKe
bb:your number	Q<ZO
bb:your old	KS:R
bb:your on	Q9=Y
bb:your own	?Va>
bb:your parcel	7:=j
bb:your passport	<Zg/
bb:your password	>T?S
bb:your payment	W.?T
bb:your pet	LAMa
bb:your place	Y@;N
bb:your plan	=dK>
bb:your policy	7XDM
bb:your post	BcG>
bb:your premium	fCK9
bb:your prepaid	_XI:
bb:your present	DnH2
bb:your previou	I4Lk
bb:your registration	AaJD
bb:your renewal	L@Ja
bb:your replacement	>A?d
bb:your request	A<YY
bb:your return	;A2q
bb:your road	<<=h
bb:your roof	?Y@R
bb:your salary	D<Gb
bb:your saving	D:Bf
bb:your scan	FIBd
bb:your season	EcH?
bb:your seat	_Ea4
bb:your share	f><@
bb:your shop	ZYB<
bb:your spring	J8?a
bb:your start	=;Z^
bb:your state	CEIa
bb:your statement	d>J?
bb:your storage	FbJ?
bb:your street	A8Aj
bb:your tax	R5dA
bb:your ticket	M^=G
bb:your to	mP?1
bb:your trial	CeL=
bb:your two	:hDE
bb:your until	<lD6
bb:your van	IiG8
bb:your vehicle	H_=C
bb:your wage	a:[?
bb:your wallet	eO?A
bb:your water	a6HN
bb:your way	>CHe
bb:your will	6d]8
bb:your work	=h=B
bb:your yearly	aCGK
bb:yourself by	lG@2
bb:zahlbar bis	a33O
bb:zahlen sie	nA69
bb:zahlung bis	eBD=
bb:zeitraum :	KDKa
bb:zeitraum {x}	A?Lf
bb:ziehen wir	cCC?
bb:zone #	FDEe
bb:zwei wochen	gM<6
bb:{x} #	V_2@
bb:{x} $	X6FJ
bb:{x} :	fS=;
bb:{x} ;	KQb?
bb:{x} a	?:Hk
bb:{x} al	Z>7P
bb:{x} and	R@MU
bb:{x} annual	CE@e
bb:{x} at	Y]b1
bb:{x} au	7_DH
bb:{x} balance	CLNa
bb:{x} bis	0a6K
bb:{x} date	kEG=
bb:{x} direct	>OOa
bb:{x} ending	IeO:
bb:{x} expir	NbN>
bb:{x} for	8=Gk
bb:{x} in	W>JU
bb:{x} interest	=LLa
bb:{x} is	V8Jc
bb:{x} issu	N:Og
bb:{x} late	9GNe
bb:{x} lift	B=Gf
bb:{x} not	;9Ll
bb:{x} on	dDJ>
bb:{x} or	L:ST
bb:{x} paid	>aOH
bb:{x} payable	;NOd
bb:{x} payment	Q:Mf
bb:{x} r	2KMn
bb:{x} rt	EIJa
bb:{x} so	V;8T
bb:{x} through	4EBa
bb:{x} thru	C5Gl
bb:{x} till	F:Ng
bb:{x} to	)a9U
bb:{x} tot	DY=L
bb:{x} until	,UaI
bb:{x} will	=DEi
bb:{x} y	Z<FM
bb:{x} you	^=LS
bb:{x} your	E@Kc
bb:{x} {x}	a7CP
bb:{x} £	u:?-
bb:£ #	j),O
bb:ª parte	;GId
bb:ª rata	bFE?
bb:à la	cA=C
bb:à payer	_48K
bb:à rendre	F7i1
bb:à régler	a8;L
bb:à son	IaI?
bb:à échéance	7WBQ
bb:échéance :	aZI7
bb:échéance le	:YDN
bb:über #	79El
bb:überweisen sie	dE;@
bb:überweisen wir	;GJe
bb:überweisung bis	k=<5
bb:€ #	N3,c
bb:€ am	gHM9
bb:€ bis	BLGa
bb:€ bitte	bF=@
bb:€ fällig	eFH<
bb:€ jusqu'au	fHJ:
bb:€ le	rHJ/
bb:€ si	cLC?
bb:€ wird	5GKk
bb:₹ #	AKIa
f:!	-VZU
f:#	>ADp
f:$	MK?Z
f::	AFJa
f:;	YVZ;
f:?	cTI<
f:aan	D^_9
f:ab	B_T@
f:able	^X8@
f:about	"T9k
f:above	OZ7J
f:abschnitt	ABFb
f:acces	:9YX
f:account	aA@P
f:accountant	<W@[
f:accru	d=CB
f:ach	?KL_
f:act	>@If
f:action	W=GO
f:add	cT8>
f:added	c9?F
f:addres	Kb=D
f:adds	HABa
f:adeyemi	J@Lb
f:adjust	>INe
f:adjustment	@FKe
f:admin	=CJj
f:administration	<CCg
f:adult	C@=i
f:advance	2QSS
f:advice	X>EX
f:advise	CEMa
f:ae	JALb
f:affect	?T[D
f:afresh	AgA;
f:after	j_:0
f:afterward	G];K
f:again	8p4E
f:age	9VC]
f:aged	M@Nb
f:agency	DL@X
f:agent	V3@a
f:agre	b=FH
f:agreement	a=<M
f:agréer	SL=T
f:ahead	>YOP
f:aid	:UB[
f:akela	[H@N
f:al	VN=O
f:all	B9Mi
f:alle	6Y8V
f:along	<E@h
f:already	M83g
f:also	fQT:
f:alter	X_K9
f:alway	b-DY
f:amount	QK.U
f:ams	CIFf
f:amt	ZE?J
f:an	=aOH
f:and	GHaN
f:andernfall	a6Y:
f:annual	ZOU@
f:another	PjJ4
f:answer	4Aa]
f:ante	eL4@
f:antrag	=aEE
f:anybody	?V=Z
f:anytime	9;>h
f:apk	EAEe
f:apologi	1HDp
f:appeal	fB8M
f:appli	WV0L
f:applicant	FALb
f:application	G^^>
f:apply	6UH[
f:appointment	0GkD
f:approv	=5:q
f:apr	8@Hj
f:april	:LCb
f:aprè	]4:V
f:arbeiten	_SH?
f:are	aaB8
f:around	6m6A
f:arrang	^=;W
f:arrear	k==<
f:arrest	8=_R
f:arriv	:>ZV
f:arrive	:F[W
f:as	1Cba
f:asked	=LaK
f:asking	AAFd
f:asks	D][;
f:assessment	=2?s
f:assessor's	FAKb
f:assur	VX>G
f:attach	^@AM
f:attend	0LTW
f:attestation	C@Ic
f:attract	c8U4
f:auch	@Ia=
f:aucune	B9Hh
f:auf	L^3K
f:auftrag	Y?CR
f:authority	LW?M
f:auto	6^2K
f:automatic	IaEA
f:automatiquement	H6Ki
f:available	hMW7
f:avant	?_RF
f:avec	=]BO
f:average	?XJN
f:avis	lEA4
f:avoid	]F>H
f:award	5ADn
f:away	af=2
f:b	BS.Z
f:back	JR.]
f:bag	FO<d
f:bags	;<Wa
f:bal	7fM@
f:balance	,IBv
f:ball	S>^?
f:band	?J>d
f:bank	M;;d
f:bar	d<=@
f:barclay	AKLa
f:barn	7;cG
f:base	<:Ap
f:basic	7TJV
f:battery	NaK@
f:baz	b>;D
f:be	Baa?
f:because	MW:N
f:bed	E=8e
f:bedrag	3:9p
f:begin	iL?>
f:beglichen	A@Ke
f:bei	aJ.K
f:beim	Ra?<
f:being	SG;U
f:beitrag	OJ<W
f:bell	:B?k
f:belong	CDLa
f:below	:U7X
f:benefit	:>5o
f:best	A3Te
f:betrag	LO9V
f:better	Ai=@
f:between	++Va
f:beyond	;a?I
f:bezahlt	U=HQ
f:bien	K@E[
f:big	0FdC
f:bij	UP>J
f:bike	CFEa
f:bill	W*'a
f:biller	gHA9
f:bin	Q9DZ
f:bins	aPG@
f:bis	O]'I
f:biscuit	>HLZ
f:bit	<RYL
f:bite	hBB>
f:bitte	RV"O
f:bitten	><Ef
f:bizum	N>FV
f:black	:7h>
f:bleibt	[?CK
f:blijven	:f>?
f:blood	?R<X
f:board	=W:W
f:boat	a^E8
f:body	HCEb
f:boiler	9MbG
f:bon	DDaA
f:bond	V7WO
f:book	;<oH
f:booklet	:?]K
f:borrow	7IAh
f:borrower	J?Nd
f:both	5GaJ
f:bowl	DJLa
f:box	3JS^
f:boy	EEDd
f:bpay	cE:A
f:branch	>URR
f:break	9_;K
f:breakdown	;OL[
f:brief	=Yf5
f:broken	<GIf
f:brought	8Y?R
f:building	MbO>
f:bus	C6Td
f:buse	HB@f
f:busines	]D<O
f:by	J<M_
f:c	MV.P
f:ca	;>3p
f:cabin	TM^=
f:cachet	IaH@
f:café	?>7i
f:call	+SkD
f:came	Z?QG
f:can't	8s[,
f:canal	BH;g
f:cancel	aNa9
f:cancell	Q8@_
f:candl	@EHb
f:cannot	LaZ4
f:care	4[EW
f:carpet	<>>h
f:carri	=M[P
f:carry	<jA=
f:cars	99<j
f:carte	A]@H
f:case	@MEa
f:cash	aWY.
f:cashier	5<;}
f:cat	BDEc
f:caus	AAJb
f:ceas	J@Ja
f:cent	E]>I
f:centre	VTZ;
f:certificat	:K9b
f:certify	E:Id
f:cette	J[>K
f:chair	bLJ@
f:chairman	];<Q
f:chambre	A?Dh
f:chang	KT9R
f:change	EU?[
f:charg	YH1S
f:chat	Y=>U
f:cheer	DP.m
f:chemistry	BKLa
f:chequ	eGE>
f:cheque	aK5D
f:chf	H9Ik
f:child	H35m
f:chocolate	=EBd
f:choose	/eND
f:christma	+B3{
f:chèque	aJM?
f:ci	P^=E
f:ciao	O?D]
f:claim	DM5b
f:claimant	CEIb
f:class	TZ?D
f:clean	PM>V
f:clear	KaBM
f:clearance	<NOd
f:clerk	G=?d
f:client	JCCb
f:clinic	N6TX
f:clos	7KWa
f:close	QN3X
f:cloth	T>OQ
f:coach	7CVT
f:coffee	AT^?
f:cold	X=XN
f:collect	4]HW
f:com	^B>H
f:comment	B>_G
f:commission	:=VT
f:committee	F8fN
f:company	J^6J
f:complete	FbGA
f:con	4Z4Y
f:concern	??Hf
f:concert	T4EX
f:concession	7;=m
f:condition	5bAK
f:confidential	8:@m
f:confirm	1=As
f:confirmation	8;;k
f:consumption	F=Ka
f:contact	76Wb
f:continue	@jH9
f:continuou	D=Ee
f:contract	-X8U
f:contribute	f?E<
f:contribution	.;^[
f:contrôle	BDFc
f:copi	JH8b
f:copy	FQ1Y
f:corner	@B?m
f:corporation	^@?Q
f:corrigan	EDEa
f:costume	b;>S
f:council	2I:k
f:count	[I9P
f:country	JX@M
f:county	>O;b
f:coupon	D@Cc
f:course	Oi:8
f:court	a8/S
f:coverage	O^7E
f:cr	;JId
f:credit	"QMu
f:cross	_K;E
f:crown	AaID
f:cs	=JFd
f:cuenta	G?Me
f:current	1[?V
f:customer	aO2M
f:cut	<BCj
f:d	AU0X
f:da	Og6<
f:daarna	Yk,,
f:dahin	aI@J
f:daily	[[D@
f:dal	BA?c
f:dan	R^7@
f:danach	dg/.
f:dank	<;Ai
f:dann	?bBB
f:data	Q^=B
f:dated	I5:i
f:daten	?KJb
f:day	SZL?
f:days	S[4K
f:de	EeS<
f:deadline	4CJn
f:deal	A;=i
f:dear	"/]]
f:death	>7In
f:debit	F%Ex
f:debt	m=<7
f:december	l8B4
f:decision	I;_G
f:declan	D=Cd
f:deduct	9>Jk
f:deductible	8aCF
f:deduction	W@MP
f:default	eEM<
f:del	I1V[
f:delay	R=9^
f:delight	aNb6
f:delinquent	eKM<
f:deliver	L/Bm
f:deliveri	C@Eg
f:delivery	%-Gw
f:delà	a[@;
f:dem	YZ7C
f:demande	:^<J
f:den	V_#E
f:departure	C?Je
f:deposit	/?Ya
f:depot	ZH^:
f:desc	CGGe
f:description	[F7M
f:desk	Lh8?
f:despué	aJ]8
f:deux	8IHa
f:di	1KdA
f:diagnosi	AFHb
f:dial	[bN6
f:did	L;>a
f:didn't	=EDh
f:die	Mf)E
f:dies	B@Ha
f:dieser	>GKd
f:dinner	6W_A
f:direct	3(K~
f:director	?FKb
f:disc	<QOV
f:discharg	a=9Q
f:discharge	@>Hj
f:display	:dDD
f:disregard	A@Le
f:distingué	SL=T
f:district	>IA^
f:diversion	E?SW
f:do	-PTa
f:doctor	Ij>?
f:documento	@JA]
f:doe	MaN?
f:doen	<7Hm
f:does	<c4R
f:doesn't	LD:a
f:dog	EaBL
f:dogs	;LGi
f:doing	2V_E
f:dollar	EGIa
f:don't	8qO9
f:donc	<BJh
f:done	CDfJ
f:door	C'Sa
f:dose	8A6t
f:down	G_6N
f:dr	7=6u
f:draft	bD<D
f:draw	KT@W
f:driv	Rk85
f:drive	=TRQ
f:driver	aGUB
f:drop	J:XT
f:du	V*QX
f:due	Y,9]
f:duration	HcJ@
f:dust	AGGb
f:duty	aT;8
f:défaut	hGJ9
f:démarche	F:He
f:día	NY:J
f:días	?O?b
f:dû	5LMl
f:e	@O[N
f:each	NMdA
f:earlier	3l:E
f:early	<D7h
f:earning	J7Ke
f:easter	C[1X
f:easy	ALc:
f:eat	<Y5Q
f:economy	=<2m
f:education	@^AO
f:ee	??@e
f:een	7c1M
f:eigen	CZ<J
f:ein	a]/:
f:eine	Ne;=
f:einen	=_HL
f:einfach	3J_H
f:eingegangen	]>KG
f:einspruch	aIAH
f:either	Q;RQ
f:el	Fe"J
f:electric	=IKh
f:electricity	e:C@
f:eleven	@?Be
f:email	*NXe
f:employee	A7Gl
f:employer	?HEb
f:employment	7M<]
f:empty	8jV7
f:enclos	?UB]
f:end	DE5c
f:endet	B:@g
f:ends	U&TT
f:energy	Y<CU
f:enforcement	aIIC
f:engineer	>-dO
f:enjoy	6_]E
f:enough	lM<3
f:enroll	G6Fl
f:enrollment	BGGa
f:enrolment	a:@G
f:enter	<J=j
f:entitl	GCHb
f:entri	Ma[5
f:entro	O7_D
f:entry	1MXW
f:entstehen	DCCb
f:envelope	K=QY
f:equipment	EI@c
f:er	7M?c
f:eras	Eg>>
f:erhalten	/1=u
f:erhoben	jCF5
f:erledigt	=DKe
f:error	>]@H
f:es	H?[P
f:ese	Ad?>
f:este	1DEp
f:et	=aWG
f:eur	<MQV
f:euro	O*6d
f:even	C.Sb
f:evening	GFDa
f:event	GBJb
f:everybody	5@Qd
f:everyone	JP6[
f:exactly	G?Kc
f:exam	[17W
f:examination	b@:G
f:example	8<Lo
f:except	bDH>
f:exces	D;Gh
f:exchange	;a?S
f:excit	9KBg
f:excus	HEBc
f:exmatrikuliert	X?JK
f:expect	:RNX
f:expens	<@aM
f:expir	G?^O
f:expiration	A>Kl
f:expire	Ma:B
f:expiry	2=?q
f:explain	=BCj
f:extend	:_9J
f:extension	ZZ;A
f:extra	Pa;L
f:f	7S]F
f:face	]8IX
f:facture	T_?>
f:fail	f^:4
f:fair	?b8X
f:faire	E9Fg
f:fait	@_EE
f:faithfully	bIL>
f:fall	cN6A
f:famili	eCR;
f:family	5Gi@
f:fancy	VY@A
f:fare	6VRT
f:fast	;[RL
f:father	aKZ@
f:fault	@N=]
f:fecha	F?>d
f:fee	N9cJ
f:fees	9VLU
f:feet	8aaD
f:female	AAIe
f:fergal	_@MV
f:fetch	>WDW
f:file	eLM>
f:fill	(d=V
f:final	d4HI
f:finance	EY:Q
f:financial	aA>C
f:find	5AOi
f:fine	i?O>
f:fined	?Gd<
f:finger	a>IT
f:finish	FX2O
f:fiona	^6Lc
f:first	PZW<
f:fit	a>DH
f:five	WUa9
f:fix	_?IG
f:fixed	8BBi
f:flat	Q3^H
f:flight	aQU<
f:floor	9RaH
f:flower	FA;j
f:fly	O_@E
f:flyer	?FMb
f:fob	W>HZ
f:fois	a>KI
f:folio	N@Oa
f:follow	fZP5
f:food	bCW7
f:for	?VaK
f:force	D=Lh
f:forget	;[EL
f:forty	<]CQ
f:forward	7?El
f:found	=^:K
f:four	ZUY7
f:fr	9=f=
f:frai	C]6S
f:frau	I;=c
f:free	E=Kd
f:fresh	2XA]
f:freundlichen	=YJU
f:fri	82^U
f:friday	Q49a
f:fridge	7?:k
f:friend	;_=T
f:frist	>XFO
f:fristgerecht	Z]D:
f:from	@ZCW
f:front	3L>l
f:fuel	A=Hi
f:full	"SHq
f:fully	@GaI
f:further	aA7X
f:future	CIMa
f:fällig	@?Cf
f:für	Hi9;
f:g	<P3]
f:gaat	Y;7R
f:game	VX<E
f:garanti	V@MR
f:garantie	?7Ej
f:garden	ADAi
f:gas	9CGk
f:gb	QfE8
f:geben	_7@L
f:geehrte	A?Ab
f:geehrter	@=Bc
f:geen	8<;m
f:gegen	bDI@
f:gegenstandslo	Y=EP
f:geht	[2a<
f:general	?^ZB
f:generat	@^CH
f:gern	QcT4
f:get	9]7Z
f:gets	OOj5
f:gift	3R9a
f:give	*f<V
f:given	Oa2E
f:giving	@5]S
f:glass	A9f@
f:go	]K@J
f:goes	a?QI
f:going	JaJG
f:got	MaO>
f:grab	9aBL
f:grace	bP?5
f:gracia	[_::
f:grant	EO/f
f:grati	::<m
f:green	eH0>
f:groetj	a4Z=
f:gros	V0=c
f:ground	?@Ci
f:grown	[Da?
f:gruß	V]:A
f:grüße	@DDb
f:grüßen	=YJU
f:gst	<:<o
f:guarantee	=3Bq
f:guest	H:^G
f:gute	9a;P
f:gültig	J@Ma
f:h	R20]
f:haben	R]@B
f:hacer	=EGe
f:had	:3aV
f:hall	.9Lj
f:hand	acK8
f:hang	8XKZ
f:happen	;a9J
f:hard	h:;A
f:hasta	C=Af
f:hat	a1b;
f:have	@QKW
f:haven't	d/MP
f:having	DJ@_
f:he	WXd5
f:he'll	1;Sh
f:he's	:c=N
f:head	RS0a
f:hear	(^YK
f:heat	@2_Y
f:hebt	?=Fh
f:hello	DD9h
f:herr	ST2R
f:hi	86aI
f:high	aUV:
f:him	Y?PK
f:hire	:Z_?
f:history	@KLa
f:hoa	a@AM
f:hoeft	72At
f:hold	I>Na
f:holiday	K>)b
f:home	;H[V
f:hon	h9V8
f:hope	2b<V
f:hora	]8:O
f:hospice	a<UA
f:hospital	@X[G
f:hotel	E>Ed
f:hour	2U3a
f:hous	6aHS
f:house	ZG6O
f:how	F<TY
f:hui	a@KL
f:i'd	ZT?E
f:i'll	8:Ui
f:i'm	>_2Z
f:i've	GTc=
f:iban	eBA@
f:identification	>_CG
f:if	maJ%
f:ignore	L@WP
f:ihn	Z=Ea
f:ihnen	/Ga[
f:ihr	7TGS
f:ihrem	:DGf
f:ihren	_<GH
f:im	TY@I
f:immediately	H@Jc
f:importe	;6Dr
f:incl	_=GI
f:includ	Qd1A
f:include	@>If
f:income	U./g
f:increase	5RJb
f:information	%H5r
f:innerhalb	_@BR
f:inside	?d<B
f:inspect	LALa
f:inspection	aWD?
f:inspector	<c9G
f:installation	A<?g
f:installment	eMN;
f:instalment	Z::S
f:instead	;O8g
f:instruction	0N?b
f:insur	D[<M
f:insurance	/aBO
f:insurer	:[8T
f:interest	nI/9
f:internet	=_FL
f:into	/W;c
f:invit	CFJa
f:invoice	M1@b
f:iron	9@Ej
f:is	8ZQU
f:isn't	[-DZ
f:issu	ES9[
f:issue	3e>E
f:it	:YBX
f:it'll	bV?:
f:it's	RfG;
f:item	M>?a
f:its	/@:u
f:itself	][2>
f:j	4^<K
f:jahr	=ZFK
f:january	LT>T
f:je	Ad"I
f:join	4H7k
f:joint	?aFG
f:jour	;aIQ
f:july	2BDp
f:jun	?IJa
f:jusqu'au	XZ1E
f:k	-NBa
f:kan	e_C0
f:kann	R??V
f:karte	0eAM
f:kaution	FEMb
f:keep	TbDB
f:kein	][?<
f:keine	WX;F
f:kept	;aWF
f:kettle	6CAn
f:kev	8aHY
f:key	hDV9
f:keys	5b8T
f:kg	CA=f
f:kind	S?YF
f:kinderen	A8_H
f:kindly	ET:Y
f:kit	SD:]
f:kitchen	<[UG
f:kl	Y@=^
f:km	81n6
f:know	JV-W
f:kommt	@a9L
f:konto	a8BJ
f:kost	?;]I
f:kosten	S6>Z
f:ksh	f56G
f:kunt	XbA6
f:kwh	a%3R
f:können	:W<R
f:kündigung	=[CJ
f:l	<EEe
f:la	:YaF
f:laat	AX?R
f:labour	IDJa
f:lads	aFDB
f:lamb	_XN<
f:land	OL9Z
f:landlord	G^/N
f:lane	GIAa
f:laps	bDS;
f:large	>@ZW
f:larkspur	=ATa
f:las	g1Y8
f:lastschrift	AMMa
f:late	a"^<
f:later	^j9.
f:latest	+5aT
f:le	hW&@
f:lead	fIM;
f:leak	>]EJ
f:learn	@IHc
f:lease	UQ=L
f:least	VH?U
f:lee	SA?X
f:left	NI+a
f:leider	=gG:
f:leisure	aA@E
f:lens	BAFd
f:less	5a;S
f:let	5bCV
f:letter	O7ZW
f:lettre	AhG6
f:levy	@WJM
f:library	?DAg
f:liebe	@9ZY
f:lieu	Y0Ad
f:life	F8Hj
f:lift	Z10^
f:like	;POW
f:limit	V4Db
f:line	U@JP
f:link	BJLa
f:lion	EFMa
f:list	bF=G
f:liste	9BaG
f:little	B9]O
f:live	5[9W
f:loan	6EaR
f:location	@GFa
f:lock	5W>b
f:lodg	aS6G
f:log	@]KM
f:lomax	EIOa
f:longer	Fg9D
f:lose	BRd;
f:loss	U@H]
f:lot	JDg?
f:lower	aSa.
f:ltd	FdGA
f:luck	<?Df
f:lunch	>RaE
f:m	<XOP
f:machine	8UCa
f:madame	2@Xa
f:mahngebühren	Q@H^
f:mahnung	:CIh
f:main	BCHg
f:maintain	mAG4
f:making	>aBG
f:manage	Y<BP
f:management	S=FY
f:manager	:Z=U
f:mandat	bCF@
f:mandate	=VKZ
f:many	.hVI
f:marcu	I9Cb
f:margaret	_WH?
f:mark	X=IQ
f:match	OE@Z
f:material	FDKb
f:maternity	<_KE
f:me	GCEa
f:mean	Xd@5
f:meanwhile	aJHB
f:measure	EGFa
f:medical	4[.a
f:mee	RC_?
f:meer	9KBb
f:mehr	5f<F
f:melden	I;Ld
f:member	T];G
f:membership	;X<X
f:mend	Q?SR
f:menu	cCZ5
f:merci	+GHo
f:merry	8IBj
f:mes	LaHC
f:message	T<Fa
f:met	L.n6
f:meter	f79G
f:method	7MMi
f:midnight	U)0j
f:midwife	?DCb
f:mijn	aACG
f:mile	2[RO
f:mileage	>?Ge
f:milk	aF=P
f:mind	_E<K
f:mine	?<:i
f:minimum	MB_;
f:minut	C;_T
f:minute	DM>d
f:miss	b]L7
f:mit	Ue8:
f:mitteilung	>HLc
f:mo	CJMb
f:mon	62aL
f:monat	aP?D
f:monday	2D<m
f:montant	a7BE
f:month	h_11
f:monthly	Q[;J
f:more	@T,[
f:morn	U;MV
f:most	4_4T
f:motor	DW>R
f:move	5i8L
f:moved	Z4OS
f:moving	@IHa
f:mr	C3=o
f:mrs	S.*b
f:ms	6:?o
f:much	R8Fa
f:mump	BDEe
f:mushroom	I?Id
f:music	ADKa
f:muss	@YHL
f:must	9a]B
f:mutual	97Sf
f:my	>b&Z
f:möchten	BcD?
f:möglich	[R?G
f:n	:ZZG
f:n'avez	H:Je
f:nachzahlung	?]KG
f:nada	,AGs
f:name	ICcI
f:named	:N;[
f:nd	bD>D
f:ne	>q49
f:near	:OAd
f:need	7OIa
f:needn't	??Kg
f:neither	q96;
f:net	<BJi
f:neue	2l<9
f:neuen	9d8I
f:neuer	7WHb
f:never	1K?i
f:new	>iBF
f:next	HS<X
f:nicht	@a-Q
f:niemand	O:a?
f:nieuw	?m>3
f:nieuwe	T@aD
f:nil	2L>n
f:nine	Q=FW
f:no	9b/^
f:noch	K@=^
f:nominate	nC=5
f:non	^HX?
f:none	;8Jq
f:nor	g;9H
f:normal	GAAc
f:nos	1b7N
f:not	;UB[
f:notary	9<aR
f:note	2MAi
f:noth	/]E^
f:notic	H[_=
f:notice	D?Le
f:nous	"a[F
f:now	JaJK
f:nr	D@ZM
f:nt	cFJ?
f:number	aQ<D
f:objection	e]M6
f:oct	ELKa
f:oe	D:Cg
f:off	Y[0I
f:offence	9UYL
f:offer	YSV>
f:officer	>KZN
f:official	KBHd
f:ohne	Za@7
f:ok	[:>O
f:oktober	?cH@
f:old	Pc<A
f:om	C5aI
f:once	gXY/
f:ones	>i=A
f:online	FhV<
f:only	O"Uc
f:ons	8[EU
f:operat	Ea=C
f:operation	IDDb
f:opt	BHFa
f:or	aNS4
f:order	Y>2Y
f:ordinary	Q<BX
f:original	<>Fg
f:ort	EGHa
f:other	UW/K
f:otherwise	lWJ*
f:ou	aJM?
f:our	?OH_
f:out	9YRQ
f:outside	V<;W
f:outstand	1=?x
f:over	AeNC
f:overall	FAIa
f:overdue	iKF8
f:overleaf	A;?h
f:overtime	BCIe
f:owe	07=x
f:owed	H5La
f:owing	/I>t
f:own	0QYS
f:ownership	J<Oe
f:package	@FGc
f:page	3>Pe
f:paid	?"Cy
f:pair	LaGB
f:pancak	?F7i
f:paper	F-T[
f:par	OV@P
f:para	.e8E
f:paragraph	5NNk
f:parent	3<fO
f:park	3AKf
f:part	]T@D
f:parte	=KJd
f:partner	SQa8
f:party	bQ8C
f:pas	Uf<5
f:passe	=KAa
f:passenger	G?Ie
f:passport	^']C
f:passé	DaLH
f:past	9YWL
f:patience	:]IS
f:patient	865r
f:paulo	DDBc
f:payable	HJ-e
f:paying	WJ3S
f:payment	V=NR
f:paynow	?A?e
f:payroll	E:X[
f:pays	3UYK
f:penalti	@aJI
f:pencill	cTA?
f:pendiente	4HMl
f:pensez	DhG7
f:pension	A5@n
f:pensioner	PB>a
f:performance	?FHc
f:period	YH6T
f:periodo	@<Ch
f:permanent	AJFc
f:permission	[C>U
f:permitt	KbBG
f:person	PB6Y
f:personal	AS>Z
f:pets	>ICc
f:phone	<HW[
f:photo	^a^.
f:pick	3M?e
f:pin	9MGb
f:pint	CKFa
f:plac	Wa_4
f:plan	]ZB>
f:plann	K@Cd
f:plaza	n?Z0
f:please	>FYV
f:plenty	CJFc
f:plot	VAa=
f:pls	c>CF
f:plus	3a8U
f:pm	34Pg
f:point	Y^5?
f:policy	TN7R
f:policyholder	H<Lf
f:poll	GBDb
f:pool	c=;F
f:pop	:kE:
f:por	Pi/;
f:port	>J7d
f:pos	FGCe
f:position	E@UX
f:pot	=ILd
f:potato	E;@d
f:pour	5gKA
f:pp	@KaK
f:practise	DX]<
f:premium	Fi8=
f:prepar	_X?@
f:prepayment	a=EQ
f:pressure	BT@U
f:prevail	8^LJ
f:previa	?bFA
f:previou	dK?B
f:pric	3;5r
f:price	]M&U
f:primary	G=Mf
f:principal	RO<P
f:print	L36k
f:prior	VbK9
f:private	><X^
f:prize	W<f9
f:probably	cB]:
f:prochain	aAEC
f:product	<CFk
f:programm	EcF@
f:promis	]Ga:
f:proof	5X6X
f:properti	AGNc
f:property	ScP9
f:propos	HIHa
f:proprietor	;aHJ
f:protect	=L7a
f:provision	<BJf
f:prélèvement	Z=IR
f:puede	fV?4
f:pupil	EEAa
f:purchas	>:Hi
f:purchase	O2?i
f:purple	QY<O
f:put	?U^D
f:qty	aA>D
f:que	]*3O
f:queda	3CMm
f:queri	d@M>
f:questionnaire	IG9l
f:quick	?W?[
f:quiet	aLA@
f:quill	a@@M
f:quit	=>Hf
f:quota	IQ@Z
f:quote	AIMa
f:rabi	<Qc?
f:rail	DALe
f:rain	KFGb
f:rate	JQ>V
f:rawcliffe	IGHa
f:rd	:EGj
f:re	6;?m
f:reach	03Ui
f:read	eIU:
f:ready	OU0Y
f:real	;>6p
f:reason	H[/O
f:recargo	fED;
f:receipt	Q#D^
f:receiv	?CWW
f:receive	.UC]
f:rechnung	@EMd
f:rechnungsbetrag	<CMe
f:rechtzeitig	Ob>A
f:recibo	R=JX
f:reconduit	=SCT
f:reconnection	cFJ?
f:record	0SWV
f:red	?[FL
f:ref	G;<e
f:reflect	8SJX
f:refresher	Cl>5
f:refund	0_,U
f:refundable	F?;i
f:refuse	AbK?
f:reg	B>@b
f:register	8<;r
f:registrar	GGKa
f:rehearsal	@@6i
f:releas	?a<R
f:release	A?Ge
f:rely	EI@c
f:remark	EfK@
f:reminder	?A@i
f:remit	I?L]
f:remitt	<H>e
f:remove	Qa=?
f:rendez	?X[B
f:renew	"vV2
f:renewal	.dID
f:renouveler	GfJ9
f:renouvellement	;ZEL
f:renovarla	CaGA
f:renovarlo	@cG?
f:rent	JS0Y
f:repaid	;I[_
f:repair	:G<c
f:repay	7DLj
f:repayment	WPa:
f:replac	M_S?
f:reply	D1Lh
f:report	BEaL
f:republic	FXa?
f:requir	7ZPa
f:require	M?Mb
f:reserv	=BaP
f:reserve	EIKb
f:resident	:S[J
f:rest	^R[8
f:reste	16Dv
f:result	-G_W
f:retail	;@@k
f:retest	FR;U
f:retirement	AENa
f:return	I6YX
f:review	kU:6
f:reward	[aE@
f:reçu	D;Fe
f:right	R=G_
f:ring	?M^K
f:rise	LE;]
f:risico	CZ<J
f:roll	6m1>
f:ron	;@<j
f:roof	?=S_
f:rota	B5X_
f:round	Mf'D
f:row	=BRT
f:rule	:AJh
f:run	PJ:W
f:runn	;E^N
f:runs	YV6K
f:régler	?>Kd
f:s	.MUY
f:sad	8E=k
f:safe	IH9_
f:safety	Sd=:
f:said	Y;MJ
f:sail	]UL@
f:salary	=@Hk
f:saldo	_6a9
f:saludo	:GAh
f:salutation	SL=T
f:same	F2Qe
f:sample	A:@g
f:san	bDJ@
f:sans	Ne0?
f:sat	8QWR
f:saturday	8>?p
f:save	RG=V
f:saving	>PIX
f:say	)XP_
f:says	HY?Q
f:scan	?CcN
f:schedul	T?>S
f:schicken	F?Q]
f:seal	B@ZR
f:search	FBAe
f:season	<eX:
f:seat	[Ja>
f:second	a6GP
f:secretary	aZM>
f:section	Z=WC
f:security	N[;J
f:see	2aJR
f:seen	5IaM
f:sehr	96:k
f:seit	C>Fe
f:seller	;aCT
f:send	W>LT
f:senior	WU6P
f:sent	hB2A
f:sepa	bCF@
f:sept	8DbF
f:september	_@CL
f:sera	b=)Q
f:seront	X_D9
f:serve	FADb
f:server	C;Fl
f:servic	G2Al
f:service	eHBB
f:session	?K6n
f:set	:>Lj
f:settl	W1AW
f:settle	HG?g
f:sex	@PBW
f:sgd	@AHg
f:shall	ObN?
f:shar	9<7p
f:share	Y5>S
f:she	?YPO
f:shed	E^@N
f:sheet	DFFa
f:shift	;][?
f:shoe	>?Ff
f:shop	YK=L
f:shopp	7[DZ
f:should	5UG]
f:shout	J@B_
f:show	=T-b
f:shown	<IG_
f:shut	NU>S
f:si	+bWC
f:sich	^S4F
f:side	E@^H
f:sie	DT?T
f:sight	KFCb
f:sign	8EbT
f:signature	1^UD
f:sim	@SKU
f:sin	C]8P
f:sincerely	6=YS
f:sind	+TN]
f:singapore	9FbB
f:single	>UJR
f:sister	>ZRO
f:six	<f8I
f:skip	d?D?
f:sleev	EDaA
f:slip	e[3?
f:slot	=DaS
f:small	:B<h
f:smell	<_GS
f:smt	J=Ne
f:so	?LD]
f:society	:IXY
f:sofern	@Pb8
f:soft	bK?>
f:soit	IAIa
f:sold	>EVa
f:solicitor	eVH6
f:solidarity	8;Ta
f:solo	Ta?=
f:someth	1m1G
f:somme	Q;JW
f:son	6F_M
f:soon	3h7Q
f:sooner	c:<J
f:sorry	5L=j
f:sort	aW-F
f:soup	?IEd
f:southbound	DFFc
f:spare	C<Hh
f:spend	1MNe
f:sport	>ESZ
f:spot	=^@N
f:spring	T<SO
f:spätesten	3VCV
f:st	lD4?
f:staat	:<cF
f:staff	:N7g
f:stall	X<[F
f:stamp	dW8<
f:stand	4WUY
f:standard	DdAB
f:start	>GZW
f:state	6S>Z
f:statement	R@FT
f:station	NY4L
f:statu	&;6~
f:stay	%e@V
f:stellen	@TVK
f:step	Z?DP
f:steuer	G8Jj
f:sticker	YG?P
f:still	Kk9<
f:stitch	dG>E
f:stop	QS1N
f:stopp	FEGb
f:storage	F=Gf
f:strand	7CcF
f:straße	J?Lb
f:street	635u
f:stub	ABGa
f:sua	C<;f
f:subject	S=VT
f:submitt	JBLa
f:subscription	?AOb
f:successful	;LEh
f:sufficient	oDL0
f:suit	JCCa
f:sum	gY;:
f:summer	Ja2N
f:summon	U=BY
f:sun	I8US
f:sunday	^M@C
f:supply	QD@_
f:sur	e+7I
f:surgery	;VVM
f:surveyor	Y>HV
f:suspend	hAB=
f:swap	/BAp
f:swimm	N?:c
f:switch	TbD@
f:system	=GaS
f:t	:?/o
f:ta	V8:P
f:table	73][
f:tag	>eEE
f:tags	_WK>
f:take	QeP:
f:taking	7_a<
f:talk	A^3K
f:tan	B?Gf
f:tank	NT3W
f:tanker	B;=g
f:tap	/AXb
f:tard	=PK[
f:tariff	KdI<
f:tarjeta	bX^3
f:tast	eED<
f:taste	5=Tc
f:tax	I;Eb
f:te	7O0^
f:teacher	8;eH
f:team	C9Q_
f:tear	==8o
f:telephone	LO<W
f:tell	AI>d
f:ten	]OS>
f:tenant	SJ=U
f:term	W>LS
f:terminat	HEMa
f:text	>;V_
f:th	CS9]
f:than	SeD=
f:thank	C4X]
f:that	RoB5
f:their	VM[@
f:them	WgG6
f:then	[x/'
f:there	5B=q
f:there'll	<BCj
f:there's	MZX@
f:thereafter	mM</
f:therefore	>@Fi
f:these	8T8e
f:they	QU%T
f:they'll	D]@I
f:thing	M>UW
f:third	>OMb
f:thirty	C_Y=
f:this	?DAh
f:those	eL4B
f:though	=mF3
f:three	FADc
f:through	aEN>
f:thu	B8h?
f:thur	?I>e
f:thursday	Ya/D
f:thx	AG@c
f:ticket	.PbL
f:tie	JAg;
f:tien	?BHb
f:tiene	?IIa
f:till	H;5i
f:tin	fO<=
f:title	U6@V
f:to	Ma@M
f:today	5GT[
f:together	Z-7b
f:token	??Dg
f:told	@KFa
f:toll	?:@q
f:too	lc..
f:top	[M:H
f:torch	SC<^
f:tot	Fa/J
f:touch	A>Cf
f:tour	BWa@
f:tout	GP=[
f:tow	?ZIN
f:toward	W=H[
f:town	>V7Z
f:trade	[F?N
f:traiga	WR^;
f:transaction	7;Er
f:transfer	[5-^
f:transferable	JfG<
f:transferr	K=Od
f:transport	;dA>
f:travel	5fFD
f:treasurer	L9aM
f:treat	WJ;V
f:tree	@B;l
f:trent	@MLa
f:trimestre	?DIe
f:trip	YjC4
f:truck	S@?W
f:truste	]H_<
f:try	P/Ad
f:trésor	jAH7
f:trésorier	CCGa
f:tuesday	U86^
f:tun	Y:Ja
f:turn	K:P]
f:tv	CG=g
f:twelve	<]WB
f:twice	4GIm
f:two	"caE
f:tx	DGNa
f:type	<dHC
f:tyre	;;>l
f:u	IR;W
f:uiterlijk	@EIb
f:um	GJ=a
f:umstellung	BLMa
f:un	9]WG
f:una	:h;;
f:und	0fBK
f:under	YT@K
f:understand	G@;f
f:underwritten	MgN9
f:unique	<CbC
f:unit	IZ,S
f:unles	Eh:A
f:unpaid	s;?0
f:uns	;W3W
f:unser	?:YQ
f:unter	V?@V
f:until	TC?X
f:unus	@^DG
f:up	@ULQ
f:updat	@aMM
f:update	aa?7
f:upi	?Y_?
f:upload	MTb4
f:upto	S>L[
f:usage	^@>O
f:usd	<]IH
f:used	MG6W
f:user	DEKf
f:usual	QH>V
f:uur	:4ZR
f:uw	J1Ra
f:v	D?^I
f:vaccination	<[k0
f:vaccine	AC@b
f:valable	B=Cf
f:valid	<AId
f:validity	@Y@K
f:valuation	aEMA
f:value	c_;4
f:van	J)[X
f:vanaf	I;Cg
f:vanzelf	8V>R
f:variable	KaK?
f:vat	9<Ej
f:vehicl	;aBH
f:vehicle	Fj<>
f:verbrauch	67>p
f:verlengen	9e;?
f:verlängert	7V9T
f:verlängerung	CcF>
f:vermieter	E<Df
f:versé	BHMa
f:vertrag	Ba>D
f:verwarnungsgeld	JCLa
f:very	<mA<
f:vets	Z:a4
f:veuillez	OI6Z
f:via	^>V@
f:viajar	FdJ;
f:view	[L:S
f:village	9E?i
f:voice	AFOa
f:void	aQH?
f:vollständig	@DKc
f:vom	M5Ba
f:von	2J5d
f:voor	]T=C
f:vorauszahlungen	>:Cm
f:vorgang	L@GZ
f:vorher	WU?H
f:vos	OV<O
f:votre	:X#^
f:vous	0hTA
f:vóór	:T=X
f:wait	^R;G
f:waiv	YD@P
f:walk	8D[T
f:want	<u1G
f:ward	>SaE
f:warden	GfN9
f:warm	WEa:
f:warrant	h<G=
f:was	,@Fv
f:wash	:ABh
f:watch	9ZBL
f:water	@6=n
f:way	ZI=Q
f:ways	XG?Q
f:we	>[JT
f:we'd	3H@l
f:we'll	I6Ng
f:we've	MGaE
f:wear	_?MH
f:weather	WH:T
f:website	X_6=
f:wed	@=Fl
f:wednesday	ECFf
f:week	2b@T
f:weekend	Qa9=
f:weekly	GFKa
f:wegwerfen	>AGd
f:wei	EBIb
f:weiter	;b=D
f:welcome	B::l
f:well	?MSU
f:went	:=Vj
f:wer	bDK@
f:werden	R7GY
f:were	4A@s
f:werkstatt	:fA<
f:wet	R;<Y
f:wharf	LQ@W
f:what	ZT2I
f:what's	b=9K
f:whatever	NfI9
f:when	S>JX
f:whenever	<AIg
f:where	5K9c
f:whether	CIaD
f:which	GfCC
f:while	>hH?
f:who	_O&M
f:whom	A>Gd
f:whose	F<XX
f:why	V>:U
f:wie	>9Jj
f:wieder	6A]R
f:wife's	>ALh
f:wij	8I:a
f:wilt	@[KT
f:wind	@b8V
f:window	34:t
f:windscreen	JaM>
f:wine	BK>g
f:withdrawal	@CFh
f:withdrawn	?JLb
f:without	NkL3
f:wochen	7VFS
f:word	];>T
f:wordt	Pa4D
f:work	5SZW
f:world	F9?h
f:worri	?ZaA
f:worth	AQ:Z
f:would	HaS>
f:writ	5ZVJ
f:write	S;;a
f:written	=ELb
f:wrong	O9AY
f:wurde	=XBR
f:würden	AGKa
f:x	RC.a
f:xmas	>KMb
f:xx	M@[N
f:y	N<fB
f:yard	fJJ9
f:year	;RAY
f:year's	?lC8
f:yearly	EHNa
f:yes	I_^?
f:yet	9V@W
f:york	@K?e
f:you	=WA[
f:you'd	/bYG
f:you'll	"iUE
f:you're	^N>E
f:you've	3_/P
f:your	3GZa
f:yourself	5EaX
f:yourselv	R?QQ
f:z	IIaB
f:zahlen	@^EG
f:zahlschein	aFJA
f:zahlung	M1<a
f:zazzl	@FCe
f:zolang	=AAh
f:zone	<dDA
f:zu	LU3R
f:zum	HO:W
f:zurück	>=Gf
f:zwei	:DKg
f:{x}	J7Gl
f:£	B9Pe
f:à	F^)O
f:è	Z48W
f:échéance	88Fo
f:été	HBLb
f:über	>SGY
f:überweisen	Q6?X
f:überweisung	X?HN
f:€	OL<V
f:₹	ICLb
ff:! !	SR=O
ff:# !	?a?N
ff:# #	CQ/_
ff:# $	RE@R
ff:# :	AFaN
ff:# a	8Q.d
ff:# am	Q)aI
ff:# amount	aINF
ff:# and	;9aR
ff:# appli	hAFB
ff:# as	=EaF
ff:# at	U4ZN
ff:# before	>FMe
ff:# bis	L>M]
ff:# book	G;Lf
ff:# by	D3Oe
ff:# c	?T<Z
ff:# cash	U@a=
ff:# clos	L;Jf
ff:# cr	=JIb
ff:# d	D[=I
ff:# day	Q;B_
ff:# days	Ea/K
ff:# deposit	25Pc
ff:# each	a@9O
ff:# eur	.O9]
ff:# euro	O*6d
ff:# fee	hFD8
ff:# from	63Gw
ff:# gb	QfE8
ff:# goes	FHKa
ff:# gst	HBDe
ff:# h	R62[
ff:# has	O2aO
ff:# hour	DW;P
ff:# if	D7=k
ff:# in	46/~
ff:# is	5EaP
ff:# issu	:_NV
ff:# k	>3Dr
ff:# kl	[D?U
ff:# km	81n6
ff:# ksh	dFH=
ff:# kwh	U%:_
ff:# left	<;Fm
ff:# m	DS3a
ff:# mile	A8Sa
ff:# minut	B?Dd
ff:# must	BGCd
ff:# nd	bD>D
ff:# on	nOX0
ff:# or	?L-c
ff:# over	?CIe
ff:# p	P;SS
ff:# paid	4@Ta
ff:# payment	kII5
ff:# per	^iC0
ff:# plus	@GLf
ff:# pm	44Qf
ff:# point	^VF>
ff:# r	?QMU
ff:# rd	@OMa
ff:# receiv	;A^M
ff:# room	FCFa
ff:# san	bEL@
ff:# shall	6AKm
ff:# sharp	<B]I
ff:# single	BAMd
ff:# so	SW@J
ff:# st	hRG:
ff:# th	CS9]
ff:# total	HH=h
ff:# unit	BCJa
ff:# until	MDIa
ff:# uur	:4ZR
ff:# was	H=Hi
ff:# week	9^YE
ff:# will	N/W[
ff:# with	>C;g
ff:# x	28=w
ff:# year	NR>T
ff:# {x}	uT>.
ff:# £	b7VA
ff:# €	RA0a
ff:$ #	LL@Z
ff:% #	:>El
ff:% .	NK>R
ff:% and	VaC8
ff:% less	HY@R
ff:% of	eM;;
ff:% off	]9:M
ff:% on	bGAE
ff:% penalty	UK^=
ff:% per	_8GH
ff:. :	?SGW
ff:. accru	gIK9
ff:. by	;K_G
ff:. {x}	=>@l
ff:: #	I>SW
ff:: $	OW[?
ff:: a	P9[J
ff:: dr	BCBi
ff:: it	J9Lg
ff:: k	J=^G
ff:: mrs	;EEh
ff:: n	JaN@
ff:: nil	4ILm
ff:: no	?aAD
ff:: none	=:Kn
ff:: off	JiI6
ff:: one	>?Ih
ff:: please	9C_M
ff:: r	X>GM
ff:: s	IDJb
ff:: see	eGD?
ff:: send	M>Aa
ff:: the	aMA>
ff:: yes	]aM=
ff:: you	U:]E
ff:: €	A9Gh
ff:; it	:QHa
ff:; no	]NK@
ff:; the	YL_<
ff:a $	d<Z9
ff:a .	Z36S
ff:a bill	2EDq
ff:a charge	<=Jk
ff:a check	9Ya<
ff:a cheque	=GId
ff:a day	.IQ]
ff:a fine	^]I9
ff:a free	K??d
ff:a full	A^<N
ff:a head	:FAk
ff:a kettle	CEBd
ff:a las	6<]L
ff:a late	bGH=
ff:a look	>b>E
ff:a m	FW_@
ff:a member	H?Ae
ff:a month	[Y9@
ff:a name	BHGc
ff:a new	#mBD
ff:a pagar	BDHe
ff:a payment	CJLa
ff:a penalty	fS>7
ff:a place	CFAb
ff:a prepayment	a=EQ
ff:a quiet	cED?
ff:a register	T@Na
ff:a request	7LHi
ff:a review	hQ@6
ff:a second	a=HX
ff:a short	<QQU
ff:a sign	O?@a
ff:a slot	DCaA
ff:a time	VHY?
ff:a tow	@^OG
ff:a very	BCCc
ff:a warrant	h<H<
ff:a week	3E?n
ff:a year	5PAZ
ff:a été	HBLb
ff:ab #	J8^K
ff:ab dem	@^@F
ff:able to	^X8@
ff:about #	AA;g
ff:about $	BhM7
ff:about a	A[[<
ff:about the	,8Iw
ff:about {x}	97@p
ff:accept that	=GKe
ff:account :	R;K[
ff:account by	CFFg
ff:account is	.7Cw
ff:account number	f=B@
ff:account on	D@Be
ff:accru daily	bMJ>
ff:added to	cGM?
ff:addres :	^7GI
ff:admin fee	EIMa
ff:admin fund	EHMa
ff:after #	P8KW
ff:after .	cMP8
ff:after due	lJI3
ff:after that	[gJ/
ff:after the	JX<S
ff:after this	DbMD
ff:after {x}	eB5J
ff:afterward .	O=A^
ff:again .	Dq1<
ff:again before	WdI5
ff:again by	:IKi
ff:again from	CCHd
ff:again this	>=Kg
ff:against the	EaEB
ff:aged #	M@Nb
ff:ahead .	:T;_
ff:all !	1KZb
ff:all .	WOX=
ff:all at	a>>F
ff:all day	FI=]
ff:all of	^==N
ff:all paid	:JFg
ff:all the	M;<e
ff:already paid	aIIC
ff:am on	AIKd
ff:amount $	Z>CO
ff:amount :	>/@v
ff:amount due	k9?:
ff:amount payable	=LOd
ff:amount you	@NOa
ff:amount £	5>>n
ff:an .	X_7;
ff:an account	?^AI
ff:an extra	9_IJ
ff:an hour	8;=n
ff:an offence	?U^E
ff:and #	O7i8
ff:and a	aPZ;
ff:and all	[>IK
ff:and any	TV_<
ff:and bring	8U7]
ff:and come	NAOa
ff:and cost	]>YA
ff:and email	<JE[
ff:and get	?EBb
ff:and i'll	?OOa
ff:and in	JAJa
ff:and includ	IAEd
ff:and is	V9SS
ff:and it	=I=b
ff:and it's	SfF8
ff:and let	HHKa
ff:and mail	Z<DT
ff:and no	VUa:
ff:and other	@INa
ff:and paid	AKFa
ff:and pay	>XAU
ff:and return	8:=o
ff:and send	BcDB
ff:and tell	:KLg
ff:and the	ZG2W
ff:and there's	F>Ad
ff:and we	^@YC
ff:and we'll	WT3M
ff:and will	0U1m
ff:and you	HQ-]
ff:and your	<QZN
ff:and {x}	A6<r
ff:annual review	bIN?
ff:annuelle :	G<Le
ff:another one	G?Hc
ff:ante del	U59X
ff:antrag auf	CcH?
ff:any .	_?GG
ff:any more	MAKa
ff:anyone .	?HCe
ff:anyth .	Q6Hc
ff:app .	J@[O
ff:appli .	N@@a
ff:appli for	@=Hh
ff:appli to	aWG?
ff:application .	MaKB
ff:apply .	:@U^
ff:apply for	IL9Z
ff:appointment .	A:bG
ff:appointment {x}	FFBf
ff:are .	Y3=j
ff:are cover	EcID
ff:are free	/S5a
ff:are no	?WF[
ff:are not	_OP=
ff:are on	dHAB
ff:are still	8ZIZ
ff:around {x}	;UC[
ff:arrear will	cMH>
ff:arriv {x}	AJGb
ff:as a	,KSe
ff:as agre	K?Nc
ff:as before	Q8Je
ff:as it	=C^M
ff:as of	KCMa
ff:as per	@JNa
ff:as the	_B@I
ff:as this	JNd=
ff:as usual	S=AX
ff:as we	@aED
ff:as well	X8<^
ff:as you	CBAc
ff:ask again	:QIW
ff:asked for	?<W_
ff:assessment :	JDLa
ff:assessment no	JDNa
ff:at #	V6RU
ff:at a	JV@S
ff:at all	YPY<
ff:at any	^]6>
ff:at home	N=8g
ff:at least	VH?U
ff:at noon	;c@H
ff:at once	Z;WG
ff:at six	FAMa
ff:at your	^H1O
ff:at £	K=YW
ff:attach .	d>H@
ff:attend .	BIb@
ff:attract a	g><<
ff:au delà	a[@;
ff:au plus	=PK[
ff:au {x}	<GGg
ff:aucune démarche	F:He
ff:auf dem	aSC?
ff:auf ihrem	>JLc
ff:auto renew	<b8C
ff:automatically .	:UHQ
ff:away .	^ZG;
ff:b $	_7KX
ff:b .	G=Ea
ff:back .	Ca4H
ff:back by	fR<>
ff:back for	CC7i
ff:back from	@N:a
ff:back in	CZ;P
ff:back on	T:@[
ff:back so	@UFX
ff:back to	>BS^
ff:back {x}	XC<M
ff:back £	F8Jj
ff:balance $	K6Ea
ff:balance :	=6Mo
ff:balance is	N@Ga
ff:balance nil	6CAj
ff:balance of	V?Da
ff:balance on	9GaJ
ff:balance s	LbL>
ff:balance £	5ALo
ff:bank .	S^=H
ff:bank account	a;GO
ff:bank by	AKLc
ff:bank on	S@LX
ff:base #	DHEe
ff:basic #	<MOe
ff:be able	]J;M
ff:be allow	CbL=
ff:be at	Y?ES
ff:be back	=Y6X
ff:be carri	AXX=
ff:be claim	JaM@
ff:be collect	U>=S
ff:be credit	8GFl
ff:be empty	GbX8
ff:be given	7gDL
ff:be hand	WJa?
ff:be in	[=aC
ff:be issu	X>GQ
ff:be lodg	aZ?C
ff:be made	6ZF^
ff:be moved	@J?^
ff:be no	@RG[
ff:be off	ED@e
ff:be offer	RaE>
ff:be on	74aO
ff:be out	=][<
ff:be paid	8GfH
ff:be pick	?EBf
ff:be put	c=Z?
ff:be refund	;@@k
ff:be return	7T^U
ff:be seen	=SWM
ff:be sent	iBF>
ff:be used	B=Eh
ff:be with	-D8x
ff:because of	CELa
ff:because the	DeL=
ff:been paid	T8Fa
ff:been told	FEMa
ff:before .	QI5X
ff:before send	]>KU
ff:before that	Lx@%
ff:before then	Qc8>
ff:before we	:U=^
ff:before {x}	S.Ca
ff:begin :	FGBb
ff:begin on	9XGS
ff:begin {x}	l;G9
ff:beglichen .	A@Ke
ff:behind .	eDL>
ff:behind the	?AIe
ff:bei der	[7IT
ff:bei uns	3W?W
ff:below and	EFHa
ff:benefit $	H8Dj
ff:between #	8:dC
ff:between {x}	CFDe
ff:bill #	JAIc
ff:bill $	a7LG
ff:bill .	K5<^
ff:bill is	@KMa
ff:bill period	cIF?
ff:bill to	g9A>
ff:bill will	9[MT
ff:bill you	?DMe
ff:biller #	gHA9
ff:bis #	J;Lb
ff:bis dahin	aI@J
ff:bis zum	M"<h
ff:bis {x}	Il,9
ff:bite :	GGEa
ff:bitte bis	T]A@
ff:bitte geben	[>CO
ff:bitte überweisen	BJNa
ff:blood count	IAFd
ff:book before	?:a[
ff:book by	CGFh
ff:book day	G<Cd
ff:book on	=QGd
ff:book with	<>eL
ff:bought {x}	F=Be
ff:box #	8:Do
ff:bpay biller	gHA9
ff:bring a	h5JE
ff:bring it	8X=Z
ff:bring the	>X[F
ff:bring this	2HaJ
ff:but the	?U_?
ff:by #	=LaM
ff:by :	?DFk
ff:by cheque	a[H=
ff:by direct	H-Hu
ff:by giro	L;Je
ff:by our	>EJe
ff:by paying	a=9O
ff:by phone	NW=T
ff:by post	dCD?
ff:by that	[Na2
ff:by then	ra4"
ff:by {x}	<5Xf
ff:c #	MK<W
ff:c $	@BKg
ff:c .	2WEZ
ff:ca #	F@:i
ff:cachet et	IaH@
ff:call .	AV;Z
ff:call out	GADd
ff:call the	C?UY
ff:call to	Q<^E
ff:can ask	dWB:
ff:can be	;^OL
ff:can do	<^@Q
ff:can keep	<?Hh
ff:can leave	GY^>
ff:can only	a?GD
ff:can take	YJ<Q
ff:can you	O9AZ
ff:can't be	4ae0
ff:can't come	:;ZY
ff:can't keep	a@IP
ff:can't let	AY]@
ff:can't make	<8U_
ff:can't manage	X?CQ
ff:can't pay	>K^G
ff:cancell it	O@Ma
ff:cancell on	?IKc
ff:card :	h<J9
ff:card and	DHDb
ff:card ending	;H[R
ff:card on	3M>k
ff:card or	Z^B8
ff:card will	<UBR
ff:card you	LM;Z
ff:carri forward	?NNa
ff:carri on	RL:T
ff:carri over	<QVQ
ff:carry on	>cDD
ff:cash in	R_N>
ff:cash or	Y@YD
ff:cashier :	CCAl
ff:cashier user	FHMa
ff:certificate .	G5Kk
ff:certificate is	>ZZE
ff:certificate no	NdM<
ff:certify that	E:Id
ff:cette date	>_@I
ff:chang .	=aGJ
ff:change given	AaAC
ff:change the	;NGb
ff:change your	_?NG
ff:charg #	a>GI
ff:charg $	YP@I
ff:charg on	7HMk
ff:charge $	?CHa
ff:charge .	-TbT
ff:charge :	?H^I
ff:charge for	GEKa
ff:charge of	[I?K
ff:charge {x}	]YJ>
ff:charge £	?;Il
ff:check #	9IKi
ff:check .	[H<S
ff:check or	bNF;
ff:check our	aJDD
ff:check out	^?GW
ff:check to	6YaD
ff:check your	C]d7
ff:check {x}	VH=a
ff:chequ to	iKH8
ff:chf #	H9Ik
ff:child benefit	GCLa
ff:claim :	L=Oe
ff:clear .	fAE?
ff:clear fund	BFLa
ff:clearance is	=NOc
ff:clos #	>ECg
ff:clos balance	AEKe
ff:clos for	UE;O
ff:clos on	:CcG
ff:clos the	>XGV
ff:coach leav	@HaD
ff:collect from	9_>L
ff:come .	ZP;G
ff:come back	?M<[
ff:come first	DKLa
ff:come home	E>ZR
ff:come in	]Md5
ff:come off	gKH;
ff:come on	>Z9a
ff:come out	F5;p
ff:come to	UE7T
ff:come with	>F@g
ff:coming back	DR>[
ff:company .	ZbI7
ff:company will	BFFh
ff:con el	SaH<
ff:confirm that	EBLa
ff:confirmation of	<@Ae
ff:consumption #	GFLc
ff:contact us	?HMc
ff:contribution $	:MOf
ff:copy of	ACFe
ff:cost $	[<=Z
ff:cost .	?]EI
ff:cost noth	?FZK
ff:cost of	?EKb
ff:cost you	^cK5
ff:cost £	@=Dg
ff:could you	]==L
ff:cover for	9aEM
ff:credit .	DDNb
ff:credit card	HENa
ff:credit of	BKCb
ff:credit to	:IGj
ff:customer name	iFA:
ff:d #	CY;L
ff:d .	P>?Z
ff:dahin können	F=Dg
ff:damit ist	>DMd
ff:danach verlängert	Ba?B
ff:date .	HPc@
ff:date :	F0:h
ff:date of	IH<a
ff:date rs	iJJ6
ff:date {x}	="Cq
ff:dated {x}	N8=c
ff:day after	OhG5
ff:day and	@]:N
ff:day at	LBJb
ff:day for	C@=b
ff:day is	>AFh
ff:day of	O:G[
ff:day or	<W^A
ff:day {x}	:N:b
ff:days .	^M;N
ff:days before	9KI^
ff:days of	R[T<
ff:days so	]>ZA
ff:days £	@DEg
ff:de #	^2AK
ff:de la	>RXR
ff:de votre	N]6I
ff:dear mr	0H5e
ff:dear mrs	=>?e
ff:death benefit	C<Mh
ff:decision by	:ObD
ff:del {x}	-N4e
ff:delinquent after	aKN@
ff:dem {x}	>[AJ
ff:den antrag	CcH?
ff:den {x}	EdK<
ff:deposit #	EILa
ff:deposit $	@@Ii
ff:deposit of	<CcE
ff:deposit £	C]:N
ff:der beitrag	R;FU
ff:desk or	YYM@
ff:detail .	V]L@
ff:detail are	dKY9
ff:detail before	aMN@
ff:di €	;9aG
ff:die mahnung	:CIh
ff:diese mitteilung	>HLc
ff:direct debit	D-Lt
ff:direct deposit	8MNh
ff:discharg :	JGFa
ff:discount £	BAMd
ff:distingué .	SL=T
ff:do .	G9Me
ff:do anyth	>?Fh
ff:do it	DgB?
ff:do not	"HZj
ff:do noth	=e=L
ff:do so	>WFX
ff:do that	?aEK
ff:do the	Ya@=
ff:do write	;MMe
ff:doen .	F;Lg
ff:does .	GENa
ff:does not	/S?o
ff:doesn't suit	FGDd
ff:don't hear	KaEB
ff:don't want	Z:aA
ff:done !	;AT[
ff:done .	G<_H
ff:done the	I=Nd
ff:done {x}	JIIa
ff:door .	S5PU
ff:down .	8aGR
ff:dr .	@MBa
ff:driver will	=DIf
ff:drop it	X=>X
ff:due $	c=JC
ff:due :	C>@e
ff:due by	7HIk
ff:due date	O9DY
ff:due on	aG_:
ff:due to	9CGi
ff:due {x}	T/1]
ff:démarche à	F:He
ff:dû :	9LNh
ff:e mail	DQ@^
ff:e oe	I=Gd
ff:e transfer	CD<f
ff:each .	:H[K
ff:each month	eUD>
ff:each time	PF6Z
ff:earn #	aRI@
ff:een nieuw	GiE7
ff:eigen risico	CZ<J
ff:ein .	[E@M
ff:eine monat	dIC?
ff:einen neuen	JbJ>
ff:el recibo	E=Jg
ff:el {x}	9V.[
ff:empty .	?aX=
ff:en #	EBJb
ff:en la	]TX:
ff:en met	X=CU
ff:enclos .	SU?M
ff:end of	FL8a
ff:ends #	EIaB
ff:ends {x}	:58t
ff:energy bill	aMK?
ff:enough .	EEHc
ff:enough in	kAH4
ff:enroll in	J5Ll
ff:entri #	HdI<
ff:erhalten .	AADa
ff:erhalten sie	A@Kf
ff:es am	@IJc
ff:et le	9QCa
ff:et signature	IaH@
ff:euro .	U:EU
ff:even if	OL>U
ff:every four	AGLd
ff:every month	QaJ@
ff:excit !	9KBg
ff:exmatrikuliert .	X?JK
ff:expir on	X3UX
ff:expir {x}	5*cQ
ff:expiration date	CCLg
ff:expiry date	:;Fi
ff:expiry {x}	=6Do
ff:f seat	>J^E
ff:fail which	X_G;
ff:fair wind	@b8V
ff:faire .	E9Fg
ff:fall away	5aKR
ff:fall due	eAM<
ff:fecha de	6=Ao
ff:fee $	6HCi
ff:fee .	V==Z
ff:fee :	<Bl9
ff:fee is	c.4Q
ff:fee of	ZJ_>
ff:fee rs	aGa7
ff:fee £	ED8g
ff:fees and	dBDA
ff:file .	aL[<
ff:fill a	CEBd
ff:fill in	6P;d
ff:fill up	=eP6
ff:fine .	9TKa
ff:fine £	9?Bm
ff:finish {x}	=>@f
ff:first day	=9aO
ff:first half	DGDd
ff:first of	_YG:
ff:first on	KAMb
ff:first one	gCF<
ff:first payment	4eGB
ff:first repayment	F<aB
ff:five minut	CJg9
ff:fixed rate	@GMd
ff:flower rota	GB=g
ff:follow .	;[aA
ff:follow without	fHI9
ff:for #	2HY]
ff:for $	;_GI
ff:for .	b;CG
ff:for :	8X:R
ff:for another	;aXA
ff:for cash	F3]W
ff:for each	ST;S
ff:for everyone	aKFD
ff:for free	DCGa
ff:for it	5;Ze
ff:for money	<<Ej
ff:for more	HBHa
ff:for now	;YGR
ff:for one	>RZJ
ff:for payment	7LHj
ff:for renewal	>K?]
ff:for some	IGBb
ff:for that	KT<R
ff:for the	5[[K
ff:for this	aWEB
ff:for those	@EEe
ff:for three	FBEb
ff:for two	@aBD
ff:for up	BCDb
ff:for which	_WF<
ff:for you	j=V@
ff:for your	IK9a
ff:for {x}	E2XY
ff:for £	Rb<?
ff:force until	G>Me
ff:forget it	?]GH
ff:form back	cIDB
ff:form by	9>Qb
ff:form to	J@H]
ff:form you	:IIi
ff:free .	T_V:
ff:free for	F9[X
ff:free if	D?:j
ff:free of	YPe5
ff:free until	>F@e
ff:fresh water	GBHe
ff:freundlichen grüßen	=YJU
ff:fri {x}	8:^N
ff:friday {x}	:E<l
ff:from #	=Z<Q
ff:from :	?7Ho
ff:from all	^C=L
ff:from midnight	E@Ah
ff:from month	H=Md
ff:from mr	JCGb
ff:from smt	J=Ne
ff:from the	]aV5
ff:from then	?ZHN
ff:from you	QaN<
ff:from your	@K9a
ff:from £	5L@a
ff:full amount	aMK@
ff:full year	GB?b
ff:fund $	=;Jk
ff:fund .	HVa=
ff:fund by	CGMa
ff:further notice	aFGA
ff:further to	@JMb
ff:fällig {x}	GCDa
ff:für die	>aFB
ff:gate .	ZUV9
ff:gate on	P=H^
ff:geben sie	[>CO
ff:geehrte frau	A?Ab
ff:geehrter herr	@=Bc
ff:gegenstandslo .	Y=EP
ff:get in	I>Kf
ff:get on	8KKi
ff:gibt es	DGHd
ff:giro .	a@LX
ff:give it	>cBF
ff:give you	FBKa
ff:given .	6XFX
ff:given out	WdA8
ff:given {x}	HCGd
ff:go .	6N@g
ff:go ahead	=CMe
ff:go on	V[>C
ff:go out	S=]E
ff:go to	NH@[
ff:goes back	PO^?
ff:goes on	?YLT
ff:goes to	iH8<
ff:going home	VWY<
ff:good .	RR@S
ff:good enough	EEHc
ff:good for	@T>T
ff:good luck	<?Df
ff:good through	:WYH
ff:good until	WeI7
ff:got your	_XY5
ff:grace .	[OI;
ff:grant {x}	>ILe
ff:gst #	BBFd
ff:gültig bis	J@Ma
ff:h #	ND@X
ff:h .	^@EH
ff:hacer nada	?IIb
ff:had your	WB<Z
ff:half $	cNN=
ff:half of	<HMf
ff:half off	HFIc
ff:half term	9[NS
ff:hand in	XL<O
ff:hand it	Y_G;
ff:hand over	g=?@
ff:happen .	=aEL
ff:has a	9:Ao
ff:has already	W9Gb
ff:has been	5?Gp
ff:has chang	W]I@
ff:have a	E_5R
ff:have been	S9aM
ff:have gone	8b]9
ff:have it	:Q[L
ff:have noth	8WHZ
ff:have the	Na8N
ff:have to	*TDf
ff:have until	HCMa
ff:have your	RYc6
ff:have £	JEMa
ff:he is	WBa<
ff:he's coming	@CBg
ff:health form	V@=Q
ff:hear from	@b[4
ff:het niet	dDC;
ff:him a	[=9Q
ff:hoeft niet	<<Dg
ff:hold it	LCGb
ff:holiday .	C>Gd
ff:home and	V]L@
ff:hon .	h9V8
ff:hour .	<X?^
ff:hour ahead	GDKa
ff:hour rate	I7Kj
ff:how much	BILc
ff:hui min	a@KL
ff:i am	HF>a
ff:id .	U>]C
ff:id :	ECFf
ff:if it	5MaY
ff:if it's	SU9M
ff:if that	c=@G
ff:if that's	TI@Y
ff:if the	lNI4
ff:if this	h6<C
ff:if we	X[J@
ff:if you	OiM4
ff:if you'd	@OWR
ff:if your	U=4[
ff:ignore the	<JaN
ff:ihnen #	FELa
ff:il ne	DaGC
ff:il sera	<MD[
ff:il {x}	V,YI
ff:in #	>6Bp
ff:in .	N0Ua
ff:in a	@[=R
ff:in and	=WHS
ff:in arrear	iFF8
ff:in by	dU=:
ff:in cash	aV6@
ff:in die	Ra@A
ff:in for	MQ7W
ff:in force	G>Me
ff:in full	(?Qp
ff:in it	cQ<7
ff:in my	9<@m
ff:in no	;YZJ
ff:in one	g4F=
ff:in our	/;<x
ff:in person	[L=I
ff:in solidarity	G=TT
ff:in the	^;LN
ff:in time	8TIa
ff:in touch	C@Fe
ff:incl .	_=GI
ff:includ .	Bb<L
ff:includ {x}	IAEd
ff:instalment #	cMM?
ff:instalment of	0XG_
ff:instalment {x}	4JLk
ff:instead .	=W<a
ff:instruction :	E;Me
ff:insurer has	HDGa
ff:interest #	O9La
ff:interest added	<OOc
ff:interest of	bIK=
ff:interest rate	?NOb
ff:interest runs	fDM9
ff:into a	;[MS
ff:into your	8>Gn
ff:invoice #	EEKb
ff:is $	A@Ji
ff:is .	@EaF
ff:is a	@H>f
ff:is added	oEE2
ff:is at	aQ>?
ff:is attach	4>Jp
ff:is clos	=GbG
ff:is coming	EOd>
ff:is due	OaZ>
ff:is enclos	=XI]
ff:is fixed	E>Fe
ff:is for	9;El
ff:is free	@RUN
ff:is going	_MQ8
ff:is in	CDLd
ff:is issu	Q>JV
ff:is need	H:Da
ff:is no	6W?S
ff:is not	/X4o
ff:is noth	;6Ir
ff:is now	6ICj
ff:is off	Xa[5
ff:is on	4[RQ
ff:is owed	<C^V
ff:is paid	a4BJ
ff:is payable	RM3b
ff:is switch	JgK9
ff:is the	6aCN
ff:is your	9J[V
ff:is {x}	MN4X
ff:is £	>E8l
ff:issu on	GDGe
ff:issu {x}	7^KZ
ff:issue date	I=Kd
ff:ist am	c:AF
ff:ist damit	?EKd
ff:it .	L_5L
ff:it ?	aD:J
ff:it a	;ELe
ff:it again	Bd=B
ff:it and	fZG3
ff:it at	DBHb
ff:it back	;_<J
ff:it before	VV<G
ff:it by	.?Xb
ff:it does	:]Aa
ff:it for	7g8E
ff:it from	<UHU
ff:it has	V@A]
ff:it isn't	2JAm
ff:it land	EIBa
ff:it last	CA=g
ff:it may	=?Hh
ff:it out	O<Ec
ff:it ring	ZC[@
ff:it the	H?d?
ff:it to	[c4<
ff:it was	L?Fe
ff:it will	-G>n
ff:it with	^aH:
ff:it's the	Y9Oa
ff:itself .	a]G6
ff:itself is	bNE@
ff:j .	<dBA
ff:je hoeft	?EKa
ff:join fee	;D@e
ff:jusqu'au {x}	XZ1E
ff:k #	E7Jj
ff:k .	B9]O
ff:kaution von	GGNa
ff:keep #	aT><
ff:keep it	<c>C
ff:keep the	IaRE
ff:keep this	H?Ba
ff:keep you	7;Dn
ff:keep your	Kb4Z
ff:kl #	FIEa
ff:know by	?N@^
ff:konto .	Y<DK
ff:ksh #	f56G
ff:kwh #	8@Dj
ff:können sie	>K>^
ff:la plaza	g<^4
ff:la sua	C<;f
ff:landlord is	>T;V
ff:last day	2C9n
ff:last one	U=JO
ff:last year	]TC@
ff:last year's	HcH@
ff:late ?	cFB?
ff:late fee	VB?O
ff:late payment	N7SU
ff:later .	aa65
ff:latest .	6AYY
ff:le trésorier	CCGa
ff:le {x}	ZW8E
ff:lead to	fIM;
ff:leav at	@HaD
ff:leave at	FF>e
ff:leave it	bE>F
ff:leave the	@BYR
ff:left #	D8Jk
ff:left to	4@Eo
ff:left with	?UMV
ff:leider nicht	=gG:
ff:less than	JfH:
ff:lesson on	aMIB
ff:let us	1N8g
ff:let you	KcN;
ff:letter .	L;Ic
ff:letter of	=NOc
ff:licence .	NdI:
ff:lieu le	cJH>
ff:life .	I9Ih
ff:lift a	a=LT
ff:lift b	@@Ie
ff:like .	K5^O
ff:like to	3RDb
ff:list .	aS4@
ff:list above	=WKS
ff:list of	>SEV
ff:list will	ND?[
ff:location :	HBJc
ff:lodg by	bVD>
ff:look at	7ZRI
ff:made to	=HJc
ff:made {x}	^GT?
ff:mail addres	KAJa
ff:mail it	78aX
ff:mail {x}	cIIA
ff:maintain sufficient	oDL0
ff:make it	:7Tb
ff:make sure	aFNA
ff:make them	BKOa
ff:maternity pay	<_KE
ff:maturity .	d5Z9
ff:maturity :	8ZMO
ff:may apply	<HWW
ff:may be	V8@W
ff:may concern	CAIc
ff:may follow	fLL;
ff:may have	WaC8
ff:may lead	fIM;
ff:may need	H?Hb
ff:may renew	DL^>
ff:may tear	<NNd
ff:me .	aR>F
ff:medical aid	?HJc
ff:medical equipment	EI@c
ff:meet on	@A^R
ff:mehr .	FeI:
ff:menu tast	dEE>
ff:merci de	:U5c
ff:met {x}	X=CU
ff:method :	7MMi
ff:midnight .	G?<e
ff:midnight on	_;DJ
ff:minut .	N7Ra
ff:miss payment	dNL=
ff:miss you	<aLM
ff:mit .	X<FQ
ff:mit freundlichen	=YJU
ff:mon #	JIa?
ff:mon {x}	:>WR
ff:monday {x}	;:>m
ff:money .	2aTS
ff:money is	<K_T
ff:money no	iHC6
ff:money on	;?bL
ff:money order	aIKB
ff:month .	caN.
ff:month and	]7KU
ff:month on	R7Me
ff:month to	OR?O
ff:month until	iGH7
ff:more than	C;Ci
ff:morn !	:=Ej
ff:morn .	<NSX
ff:moved in	MANa
ff:mr .	0P;a
ff:mrs c	aHLA
ff:ms .	FDJb
ff:must be	RaN?
ff:must have	2RaS
ff:must tell	@@Oe
ff:n #	?YEN
ff:name :	TS9N
ff:name in	@XET
ff:name of	_;<J
ff:name to	JJDb
ff:ne #	<ENf
ff:need .	(;Tg
ff:need not	;MMf
ff:need to	+_-a
ff:neuer saldo	9KJh
ff:new balance	AAJg
ff:new card	1f=G
ff:new charg	aJJ?
ff:new customer	GAEc
ff:new glass	A9f@
ff:new monthly	G?Oe
ff:new one	5U@U
ff:new ones	FeK:
ff:next bill	7ZJU
ff:next draw	ALKa
ff:next statement	dMN<
ff:nicht .	25=v
ff:nicht mehr	<_AI
ff:niet meer	;QC]
ff:niet te	:5Co
ff:night .	WaY3
ff:night before	^F>G
ff:nil .	=NOd
ff:no .	YA0a
ff:no :	YN?J
ff:no cash	Bc@@
ff:no change	7[>X
ff:no charge	@YYD
ff:no es	<AHg
ff:no fee	Y5;b
ff:no fine	J@Lc
ff:no form	B:T]
ff:no further	ZR?K
ff:no hurry	AHNa
ff:no join	;D@e
ff:no longer	Hh@H
ff:no money	cFW=
ff:no more	VX?E
ff:no need	2P<b
ff:no payment	I@aN
ff:no refund	ShK4
ff:no rehearsal	B@;f
ff:no tiene	?IIa
ff:nobody will	<cHE
ff:noch bis	Y<ES
ff:nomination for	[Ka@
ff:noon on	=bDF
ff:not .	aIEF
ff:not a	,C=w
ff:not be	ZU?F
ff:not for	cWE7
ff:not have	<7Fp
ff:not in	d@:@
ff:not later	>UEY
ff:not need	9^IR
ff:not paid	S8<^
ff:not pay	9<Co
ff:not receive	>NNc
ff:not renew	JoK2
ff:not send	=GaU
ff:not the	a@LK
ff:not to	:L:^
ff:not transferable	JfG<
ff:not valid	@=8i
ff:noth .	/_TL
ff:noth and	@a>L
ff:noth for	_6HR
ff:noth further	9HMi
ff:noth is	/<Hs
ff:noth left	G@Ec
ff:noth more	>LJb
ff:noth to	=@Dk
ff:noth will	8cCC
ff:notice .	d/<^
ff:notice :	J>Id
ff:now .	2aXR
ff:now :	bWH;
ff:nr :	ICKb
ff:number #	S6A^
ff:number :	S5BZ
ff:number amount	fJF;
ff:number of	@aEC
ff:number stay	:GaM
ff:o #	EKNa
ff:of #	VI;Q
ff:of account	@AIb
ff:of any	=CFf
ff:of assessment	EGDa
ff:of birth	<NC[
ff:of busines	[VD?
ff:of charge	WOd6
ff:of clearance	=NOc
ff:of date	JbH?
ff:of each	dNGC
ff:of entri	HdI<
ff:of examination	a=GI
ff:of expiry	=9Hm
ff:of grace	XV?=
ff:of it	TP;P
ff:of our	AHKc
ff:of payment	HBNc
ff:of rs	M/<b
ff:of s	H>aM
ff:of that	J=Ha
ff:of this	aMAK
ff:of what	CGKc
ff:of your	CB7l
ff:of {x}	A1Lm
ff:of €	E<Fi
ff:off a	@[CQ
ff:off and	a_E7
ff:off for	eDAB
ff:off on	GAMc
ff:off the	c:X>
ff:off your	;DEi
ff:offer to	fO<<
ff:office clos	@;_T
ff:ok ?	T>DU
ff:old one	HCJa
ff:old phone	HEMa
ff:om #	EAbB
ff:on #	eTJ:
ff:on .	8T9_
ff:on :	;dDH
ff:on a	7_CN
ff:on account	bIY9
ff:on any	MaB=
ff:on anyth	G<RT
ff:on as	]<LQ
ff:on file	7YZG
ff:on from	C;bN
ff:on medical	EI@c
ff:on or	>NTY
ff:on saturday	AJJb
ff:on that	k?@6
ff:on the	aIEJ
ff:on this	4QIZ
ff:on thur	ALHa
ff:on time	aGI@
ff:on {x}	>@][
ff:once .	6?Ck
ff:one .	LV>M
ff:one ?	E;9b
ff:one a	N:^I
ff:one day	WJa;
ff:one go	a>HB
ff:one in	YaH<
ff:one miss	fLM:
ff:one of	aGJD
ff:one the	_A]9
ff:one year	@SCT
ff:ones are	GdL<
ff:online .	=T_F
ff:online or	GbI?
ff:only .	5:aa
ff:only if	X<KQ
ff:op tijd	HeD<
ff:op {x}	O'Ra
ff:open .	S?FZ
ff:open balance	HHNa
ff:open day	W^B>
ff:open the	7cKT
ff:open {x}	@=[P
ff:or #	:8j:
ff:or a	R>:^
ff:or about	BIHd
ff:or before	@<YY
ff:or card	UH^?
ff:or in	VaN:
ff:or not	OZZ=
ff:or online	_YF;
ff:or return	P@Oa
ff:or the	:E?l
ff:or {x}	X?>S
ff:or £	;B?i
ff:order by	B<Bl
ff:other half	aLGB
ff:other £	H@Ld
ff:our bank	]Ka<
ff:our company	B?Kh
ff:our standard	KfN9
ff:out .	PQ;R
ff:out and	Mb@?
ff:out at	<>RZ
ff:out by	7]@W
ff:out from	IFDb
ff:out in	;I^K
ff:out of	?dME
ff:out on	O0Ya
ff:out to	[B@S
ff:out {x}	G@]I
ff:outside the	BIIb
ff:outstand :	5NNl
ff:over #	O]Z>
ff:over .	;b?F
ff:over from	aHEC
ff:over to	Y5La
ff:overall assessment	JDLa
ff:owe $	>GMc
ff:owe us	<GAf
ff:owed .	5BJl
ff:owing .	>SL[
ff:own .	?QJa
ff:ownership transferr	K=Od
ff:p .	<BdJ
ff:p m	W6UQ
ff:pack lunch	WKY@
ff:page #	E3=l
ff:paid $	8[SK
ff:paid by	=6aX
ff:paid in	3C?s
ff:paid on	+<Ez
ff:paid to	=<]P
ff:paid up	=AGd
ff:paid with	@ESW
ff:paid within	_:FU
ff:paid you	8ICh
ff:paid {x}	7D>l
ff:pair of	LaGB
ff:para el	@?Ee
ff:park .	@HMc
ff:part b	HBJa
ff:part is	[?MG
ff:pass {x}	K@Mb
ff:passport expir	E>[N
ff:passé cette	W^E7
ff:patient :	@CCc
ff:pay $	0=Is
ff:pay :	9AWd
ff:pay by	U<Ca
ff:pay date	F@Mb
ff:pay for	>_AJ
ff:pay in	iCC7
ff:pay the	MU>P
ff:pay this	JLDb
ff:pay until	DHJb
ff:pay you	@G^M
ff:pay £	AaOE
ff:payable .	C>Me
ff:payable by	;E8m
ff:payable in	aRG>
ff:payable to	>@Kg
ff:payer :	FDLb
ff:payment .	G3Ka
ff:payment :	?7Jn
ff:payment by	a=BD
ff:payment due	4ILn
ff:payment for	GCHa
ff:payment is	HaKB
ff:payment of	V:aI
ff:payment on	eLI=
ff:payment plan	iHB8
ff:payment {x}	:WHS
ff:payment £	caJ9
ff:penalty $	;F?i
ff:penalty is	T>JR
ff:penalty of	d:AE
ff:pensez à	GfJ9
ff:per month	h9G>
ff:per week	@dL>
ff:period {x}	dBG>
ff:person .	X=CP
ff:person discount	BAMd
ff:photo id	S:a@
ff:pick up	7B?o
ff:pinch .	aIJB
ff:place .	@aFB
ff:place of	AAFf
ff:place on	dEF>
ff:plan .	8DAb
ff:plan carri	_XN<
ff:plann .	;FKg
ff:please !	]>3T
ff:please .	XN7Q
ff:please check	a@IC
ff:please clear	BZ?X
ff:please come	8>Bl
ff:please do	?IgC
ff:please don't	:GAg
ff:please have	XK^=
ff:please keep	R:E[
ff:please leave	HCGb
ff:please pay	<SG[
ff:please sign	9S9e
ff:please take	<_GH
ff:please tear	?NNb
ff:please tell	??WX
ff:plus rien	FCIa
ff:plus tard	=PK[
ff:pm .	N;1m
ff:policy laps	aKG=
ff:policy number	BGNb
ff:policy period	??Lj
ff:post it	IDKa
ff:post office	K:<_
ff:pour un	KQ=S
ff:premium :	@]KF
ff:premium is	L]I;
ff:previou balance	c@H@
ff:previou read	CBMg
ff:price $	>9Dj
ff:price .	B^>P
ff:price :	J6Mk
ff:price is	I?Md
ff:primary account	G=Mf
ff:principal and	^PI@
ff:prior to	WZM@
ff:proof of	=a;J
ff:provid .	[V>F
ff:public .	Z[D=
ff:put in	X^^9
ff:put it	@TCU
ff:put the	<U[D
ff:put your	>LZQ
ff:que hacer	=EGe
ff:question ?	Q>@]
ff:quiet word	cED?
ff:r #	X64W
ff:rabi #	?5d@
ff:rail £	EALd
ff:rate #	17Hv
ff:reach you	=FIg
ff:read #	CBMg
ff:read by	cKM?
ff:read {x}	a@@C
ff:ready .	@]@Y
ff:real tree	GGBd
ff:receiv .	F<^O
ff:receiv after	gLE:
ff:receiv from	@<Lk
ff:receiv with	?KJb
ff:receiv within	N[F>
ff:receiv {x}	12]Y
ff:receive the	GFNa
ff:ref :	IEMa
ff:refund .	<cLA
ff:rely on	EI@c
ff:remain balance	;KMg
ff:remain in	@NI[
ff:remain £	aI^=
ff:rendez vous	?X[B
ff:renew at	>fG=
ff:renew by	>]BH
ff:renew for	KaGA
ff:renew is	KfB;
ff:renew it	FeF?
ff:renew principal	4SKX
ff:rent $	=XGN
ff:rent is	1=No
ff:rent stay	J?Ia
ff:rent £	>[MJ
ff:reply to	F9Gh
ff:request for	CFDa
ff:requir .	7AEl
ff:reserv .	BBEd
ff:reste dû	5LMl
ff:result :	ICHa
ff:return it	C9Ji
ff:return the	>8;m
ff:return to	=]^:
ff:review {x}	aDIC
ff:right thing	I=Nd
ff:ring road	E>Lc
ff:ring us	aXI:
ff:roll over	>jG5
ff:room #	HCJa
ff:room .	Q]L?
ff:rota for	G?aO
ff:rs #	D86e
ff:rs .	LaU>
ff:runs from	Y=IT
ff:runs out	HaBH
ff:runs {x}	=ADe
ff:s #	GBHb
ff:s $	7ROU
ff:s .	<=Mc
ff:s :	GBKb
ff:salary #	AGLc
ff:saldo :	9JJh
ff:sale .	PF@W
ff:salutation distingué	SL=T
ff:same .	9CJh
ff:same account	<DFh
ff:same day	^SW8
ff:same term	H:Mg
ff:sans frai	Q@@Z
ff:sat {x}	<DWT
ff:saturday {x}	9ABn
ff:save #	Z9DR
ff:schedul for	:DKi
ff:search :	GEBb
ff:seat #	4<SU
ff:second payment	jNI7
ff:see it	@WHP
ff:see the	XN8R
ff:see you	5XUY
ff:sehr geehrte	A?Ab
ff:sehr geehrter	@=Bc
ff:selbst .	C;]O
ff:send a	4PdH
ff:send anyth	aMN@
ff:send back	K;Fh
ff:send it	ZN@J
ff:send money	;FaW
ff:send the	BM<_
ff:send us	f:9N
ff:sent to	aFDD
ff:sepa mandat	bCF@
ff:sera reconduit	?MEY
ff:sera versé	BHMa
ff:server :	FHJa
ff:service due	CAId
ff:service {x}	?G@f
ff:session #	BL?h
ff:settl .	V<FW
ff:settl {x}	BMNa
ff:sex :	KEHa
ff:sgd #	@AHg
ff:shall be	U>BU
ff:shall we	3hHN
ff:share #	DCKc
ff:share of	dMO<
ff:she is	F]Z:
ff:shed and	IcK>
ff:short sleev	EDaA
ff:should be	3N9j
ff:should take	?R@Y
ff:should we	CZ^=
ff:should you	BaKB
ff:show the	CCNc
ff:show this	:CGf
ff:show up	=?Dg
ff:show week	DEIc
ff:si vous	RbI;
ff:sich bitte	X<KR
ff:sie #	Aa@J
ff:sie bitte	9]IQ
ff:sie den	UP<N
ff:sie die	>XIM
ff:sie es	]YF:
ff:sie exmatrikuliert	X?JK
ff:sie nicht	>eF@
ff:sie rechtzeitig	LaJA
ff:sie uns	@>Ke
ff:sign .	3WSZ
ff:sign :	^?R>
ff:sign before	GEc@
ff:sign by	6;^X
ff:sign up	;O?Z
ff:signature .	B7^S
ff:since {x}	<V>S
ff:singapore #	FIIa
ff:single person	BAMd
ff:six .	FAMa
ff:six month	?jF:
ff:slot .	Y>@X
ff:slot on	LBKa
ff:smt .	J=Ne
ff:so forget	HBJa
ff:so if	HaMB
ff:so no	?;;k
ff:so noth	@[GH
ff:so that	:JKc
ff:so the	LBNa
ff:so there's	<ZGT
ff:so this	>CLd
ff:so we	;aCJ
ff:so you	8XAX
ff:so you're	CKKa
ff:so your	U@AX
ff:soit #	IAIa
ff:some hour	H^>G
ff:soon .	3h7Q
ff:sorry !	;U@a
ff:sorry for	R>DV
ff:sorry to	;bIH
ff:sort it	X@>O
ff:spend it	9CFh
ff:spätesten am	9QE[
ff:st of	Y[M@
ff:stand .	>HCg
ff:standard rate	KaN@
ff:start :	HGMa
ff:start date	FFJb
ff:start on	_1;]
ff:statu :	3G8p
ff:stay #	E[=I
ff:stay at	E@Gc
ff:stay on	9kY;
ff:stay the	?FLc
ff:stay with	Wa?>
ff:steuer #	G8Jj
ff:still to	EDKc
ff:still unpaid	cBLA
ff:stop on	23?w
ff:stop work	a[A@
ff:straight away	;ZXR
ff:street .	A@Cb
ff:sufficient balance	kEM3
ff:sum assur	_aB8
ff:sum of	K:Ng
ff:sur votre	O@GY
ff:surcharge £	DIJa
ff:swap it	:FIe
ff:switch off	@bEH
ff:system .	?LbO
ff:t #	F?Kd
ff:t .	?D=f
ff:table .	G<Ag
ff:take #	WaH9
ff:take away	BcMD
ff:take five	Ua[6
ff:take it	FJDe
ff:take place	dEF>
ff:take the	J_=N
ff:take your	XR^=
ff:talk to	PcA=
ff:tan wei	EBIb
ff:tard le	=PK[
ff:tariff which	KdI<
ff:tast is	eED<
ff:tax .	_=>G
ff:tax deduct	8INj
ff:te doen	<7Hm
ff:tea .	gI3A
ff:tear up	6MNi
ff:tell the	;aKT
ff:ten instalment	=]KJ
ff:ten work	;;YT
ff:term #	58Ho
ff:term :	aMM@
ff:term so	CIEa
ff:th of	E;Kg
ff:than #	KaJB
ff:thank from	AJNa
ff:thank you	H:aV
ff:that .	Fb:C
ff:that date	cP^+
ff:that day	a^>/
ff:that is	GEJc
ff:that it	bW@3
ff:that night	S_A>
ff:that the	>:@m
ff:that was	<?Hk
ff:that we	C;Ei
ff:that would	]TH@
ff:that you	<>Z]
ff:that you'd	AaCF
ff:that £	]@NN
ff:that's all	1KZb
ff:that's £	?H>g
ff:the #	K_4I
ff:the $	@?Dh
ff:the above	;WFR
ff:the account	f:C>
ff:the agreement	bGL@
ff:the annual	fKL;
ff:the back	YV;J
ff:the balance	[W?D
ff:the bank	S5:a
ff:the best	68@l
ff:the bin	?=Jg
ff:the board	RB@[
ff:the boiler	?HcC
ff:the book	^2a<
ff:the bowl	DJLa
ff:the branch	;U@U
ff:the charge	gGH9
ff:the coach	@HaD
ff:the committee	K>h@
ff:the company	CHCh
ff:the cost	@IJc
ff:the council	6Y?a
ff:the counter	Q=[S
ff:the country	JX@M
ff:the date	8_JO
ff:the day	Kb7I
ff:the deposit	fC@=
ff:the desk	6hEE
ff:the director	?GKb
ff:the door	;7aJ
ff:the draft	iG<=
ff:the driver	;@]L
ff:the enclos	6R3c
ff:the end	7N>a
ff:the envelope	>GDg
ff:the even	EGCc
ff:the family	<QJa
ff:the fee	[-TL
ff:the first	WQ'M
ff:the flower	FA?g
ff:the form	9YE_
ff:the free	A@Ec
ff:the friday	a?JC
ff:the fridge	7?:k
ff:the full	CH=c
ff:the hall	@HZM
ff:the hear	DGIe
ff:the hospice	a<UA
ff:the hospital	NKaB
ff:the keys	Af>A
ff:the lads	aFDB
ff:the landlord	;J;b
ff:the last	bK6?
ff:the latest	9=X[
ff:the league	[ZG>
ff:the lease	;dC@
ff:the list	=ELe
ff:the lock	<_IR
ff:the lot	=KaI
ff:the monthly	?eM@
ff:the name	YX@D
ff:the new	&[HX
ff:the next	=W5]
ff:the night	bE<C
ff:the number	=Y@Z
ff:the office	<N:e
ff:the old	aM?K
ff:the one	b5:H
ff:the original	FGJc
ff:the pack	?WJX
ff:the payment	?CGh
ff:the period	AKOc
ff:the permit	E:Y]
ff:the plan	?FJa
ff:the policy	a8FN
ff:the price	=7@n
ff:the public	A_@D
ff:the record	E?VW
ff:the reminder	ANMa
ff:the rest	bZD9
ff:the result	9BeG
ff:the right	W5Aa
ff:the road	HbK?
ff:the same	I6Wa
ff:the second	8@Co
ff:the slip	O_>F
ff:the sum	J?Nc
ff:the summer	FfA>
ff:the tax	a<;G
ff:the term	A@Hd
ff:the test	bVA9
ff:the unit	=YIT
ff:the van	=JNc
ff:the wait	a[6;
ff:the wash	>EEe
ff:the week	AZ8X
ff:the yard	fJJ9
ff:the year	HT;Z
ff:the {x}	_@6I
ff:them .	-]<f
ff:then .	Qa6@
ff:then and	^WA?
ff:then if	aVK>
ff:then to	KaO?
ff:then you	UhL5
ff:there .	<ULW
ff:there is	0D>l
ff:there'll be	<BCj
ff:there's a	<e>E
ff:there's no	.ZZH
ff:they are	[5>f
ff:they can't	CIEc
ff:thing .	<7Am
ff:this amount	MMDa
ff:this book	C=7k
ff:this booklet	;@_I
ff:this card	[YF@
ff:this certificate	C4Eo
ff:this flyer	?FMb
ff:this is	7:Tf
ff:this letter	T7VX
ff:this month	j998
ff:this one	VS?J
ff:this summon	F@Fc
ff:this time	EB;i
ff:this up	7AOm
ff:this week	I:Gg
ff:this year	>ZYE
ff:those who	^?:J
ff:three year	C>Ae
ff:through :	<RAW
ff:through the	;D^P
ff:through {x}	Z4PP
ff:thu {x}	C9i<
ff:thur {x}	?I>e
ff:thursday {x}	X;9Y
ff:ticket bought	MQZ@
ff:tiene que	?IIa
ff:tijd een	IaEA
ff:till #	C;Kk
ff:till .	BAIa
ff:time #	BY@O
ff:time .	BR:d
ff:time :	B@Ak
ff:time before	HAMa
ff:time of	HCJa
ff:time on	bGJ@
ff:time to	<ZKS
ff:to #	Aa'R
ff:to :	5DIp
ff:to a	_O9I
ff:to add	a=EL
ff:to akela	WH@S
ff:to and	IAEd
ff:to any	aeB1
ff:to apply	?YCR
ff:to avoid	eKH;
ff:to be	6NYX
ff:to book	:7f@
ff:to cancel	@DYS
ff:to claim	EEFd
ff:to come	?]CS
ff:to contact	?MNb
ff:to continue	BoJ0
ff:to date	;>Ki
ff:to do	T>6[
ff:to eat	HD>b
ff:to find	:LTZ
ff:to go	BU2]
ff:to keep	=z>+
ff:to late	aMN@
ff:to look	Me=D
ff:to make	?GJf
ff:to month	9TAT
ff:to mr	R79b
ff:to our	DaNC
ff:to pay	A;If
ff:to previou	?JE]
ff:to put	FdL=
ff:to reach	<H]K
ff:to renew	BoG2
ff:to repay	?ELd
ff:to see	5kBL
ff:to send	FBLa
ff:to sign	=Z:S
ff:to stay	ClG5
ff:to stop	CbKA
ff:to the	c:LL
ff:to this	B7Dl
ff:to us	Da:N
ff:to whom	ECJa
ff:to work	@aDQ
ff:to you	BO7]
ff:to your	K2-p
ff:to {x}	W%?a
ff:to £	^E;J
ff:together with	Y7G_
ff:told .	FEMa
ff:toll $	ALCd
ff:tot en	X=CU
ff:total #	>=Ij
ff:total $	E>Cb
ff:total a	BDHe
ff:total amount	iGL9
ff:total charg	A@Hg
ff:tow cost	@^OG
ff:train on	QE;T
ff:transaction :	DGIb
ff:transaction history	ALMa
ff:transferable .	JfG<
ff:transferr from	K=Od
ff:tree will	HIDa
ff:try your	?>Mg
ff:trésor public	jAH7
ff:ttc :	IaJB
ff:turn away	[E@Q
ff:turn up	:>aU
ff:two more	>dFA
ff:u hebt	G>Hc
ff:u het	bABA
ff:u hoeft	?5Cn
ff:uhr .	J8]L
ff:un an	>S>V
ff:under the	ZJZ@
ff:underwritten by	MgN9
ff:unit #	[D;N
ff:unles you	;cFF
ff:until #	DRa?
ff:until :	K>Lc
ff:until then	99Dm
ff:until {x}	JJ'a
ff:up !	>a<J
ff:up .	/YL^
ff:up and	<[HU
ff:up at	C9Y]
ff:up before	_<KL
ff:up by	VO?L
ff:up for	?H[R
ff:up on	FGAe
ff:up the	KBGb
ff:up until	;?>l
ff:up {x}	dMJ=
ff:update your	c[B3
ff:us .	9[JT
ff:us :	NAOa
ff:us a	k<U<
ff:us before	VaL@
ff:us for	Eaa=
ff:us how	;MMe
ff:us know	3Z=]
ff:us that	HANc
ff:usage #	bD?F
ff:use the	b;]A
ff:used #	9EKl
ff:used .	AEGb
ff:usual .	9IJh
ff:valid from	N@N^
ff:valid to	E=Jd
ff:van €	=<Ei
ff:verbrauch #	:>Ci
ff:verlängert sich	B]?H
ff:veuillez agréer	SL=T
ff:visa #	bKN?
ff:visit .	CAaG
ff:voice .	AFOa
ff:vom {x}	O8D^
ff:vorauszahlungen #	B>Hj
ff:votre compte	;>Aj
ff:vous n'avez	H:Je
ff:vous ne	@dB>
ff:vóór {x}	<:@j
ff:wage on	DCKa
ff:wait .	33Fn
ff:wait list	a_69
ff:want a	CB>d
ff:want it	_UD@
ff:want to	Ui?6
ff:ward #	@B]J
ff:warm up	YEa8
ff:was a	?<Gg
ff:was due	BDKd
ff:was to	CGKa
ff:was £	aFa8
ff:water $	IIKa
ff:water £	EAGh
ff:way .	DIBa
ff:we are	[a<:
ff:we ask	?CaM
ff:we can	T,2d
ff:we can't	OgL6
ff:we do	:eE@
ff:we don't	ImH5
ff:we had	?BQ[
ff:we haven't	U<A]
ff:we hold	2QFh
ff:we hope	3_<Z
ff:we look	D<Af
ff:we may	[[:B
ff:we must	>AKg
ff:we need	8aXD
ff:we take	c=NN
ff:we will	U59l
ff:we won't	QL?U
ff:we would	;HI_
ff:we'd love	8NMi
ff:we'll charge	V:Hc
ff:we'll pay	?CWZ
ff:we'll post	EELb
ff:we'll put	JW;P
ff:we'll renew	M8Mh
ff:we'll try	?DKe
ff:we'll write	E:Ig
ff:we've cancell	O@Ma
ff:we've got	_AZ<
ff:wear a	VU:V
ff:weather allow	WH:T
ff:website .	aWA:
ff:website and	;YDM
ff:wed {x}	B>Ij
ff:week .	?V:W
ff:week :	B?Ce
ff:week before	OR?R
ff:week from	LaM?
ff:week of	@TDY
ff:week start	DHFd
ff:wegwerfen .	>AGd
ff:well done	6?]R
ff:well soon	:GFh
ff:wenn sie	GcG<
ff:went out	:=Vj
ff:werden sie	X?JK
ff:what you	PR>T
ff:whatever is	IaNB
ff:when i	iIK7
ff:when it	LF>_
ff:when you	6;V^
ff:whenever you	<AIg
ff:whether you	JLDa
ff:while you	?YAM
ff:whom it	ECJa
ff:will come	<R5W
ff:will go	?YKR
ff:will leave	;YHZ
ff:will not	_m>0
ff:will only	=BKg
ff:will reach	AELc
ff:will ring	BBCe
ff:will show	@LNa
ff:will still	?aFB
ff:wilt u	@[KT
ff:wir .	A;aO
ff:wir am	?]VD
ff:wir bitten	><Ef
ff:wir den	aUD>
ff:wish to	Aa<H
ff:wish you	[:]E
ff:with a	aQS<
ff:with by	KF@d
ff:with fine	aGI@
ff:with kind	ZJ@N
ff:with our	CLJa
ff:with thank	5G9l
ff:with the	2AYd
ff:with this	b<Y:
ff:with you	9VBd
ff:with your	?;1q
ff:withdrawal #	BKJa
ff:within #	GG<b
ff:without a	8aRF
ff:without any	G?Ld
ff:without further	nDF1
ff:without it	<j^/
ff:without one	IfM;
ff:won't ask	>=Kg
ff:won't be	WN@O
ff:won't open	AdK<
ff:work .	9JJa
ff:work :	IFLa
ff:work again	E=Mb
ff:world book	G<Cd
ff:worth a	DK;^
ff:would love	aZG:
ff:would you	ALOa
ff:writ by	G]^;
ff:write again	G?Jc
ff:write and	;MMe
ff:wrong with	KAJa
ff:x #	<9Al
ff:x £	=BGi
ff:year #	>??h
ff:year .	>T+[
ff:year at	GbI?
ff:year of	KaM@
ff:year £	V=?a
ff:you $	6LNk
ff:you ?	kZA/
ff:you and	@;An
ff:you are	KN8Z
ff:you ask	A@Kc
ff:you asked	>FGd
ff:you book	7NIf
ff:you by	OV=N
ff:you can't	HbKD
ff:you do	;IRa
ff:you don't	/bVB
ff:you earn	U@FQ
ff:you for	0=aa
ff:you get	88Yl
ff:you go	0HDj
ff:you had	6=aQ
ff:you have	163~
ff:you if	XT@H
ff:you in	@K;d
ff:you know	^@HI
ff:you let	eJH=
ff:you like	D;@f
ff:you may	>SOT
ff:you must	DT@V
ff:you need	9ZCY
ff:you needn't	??Kg
ff:you now	EFLb
ff:you on	3?Z_
ff:you owe	6CBn
ff:you ring	aY;<
ff:you said	a?KB
ff:you send	aaL:
ff:you should	8G>c
ff:you sign	7S>]
ff:you start	:WI^
ff:you take	:K7d
ff:you tell	<8Co
ff:you then	B>Lc
ff:you to	SK?R
ff:you told	M@Na
ff:you used	BEHa
ff:you wait	:UAU
ff:you want	RT>P
ff:you will	KN?W
ff:you write	BBLb
ff:you'd be	?OIY
ff:you'd have	=e[2
ff:you'd like	:_EJ
ff:you'd rather	48a[
ff:you'll be	8FaL
ff:you'll get	;VJZ
ff:you'll need	FcW8
ff:you'll see	CEOb
ff:you're all	B<Mg
ff:you're not	_D@C
ff:you're on	KR1W
ff:you're still	BaHG
ff:you've already	>FHa
ff:you've paid	Z;A_
ff:your #	^S?E
ff:your .	R?FS
ff:your account	2W=a
ff:your addres	;aHO
ff:your badge	HeJ=
ff:your balance	6YMW
ff:your bank	1VBb
ff:your borrow	?MMa
ff:your car	<H[X
ff:your check	d?@C
ff:your child	FAIa
ff:your contract	@>Kh
ff:your faithfully	bIL>
ff:your feet	=B^J
ff:your final	L9Mg
ff:your first	>=]O
ff:your id	EbJA
ff:your insurer	BN@[
ff:your last	G:Vb
ff:your letter	<[NU
ff:your membership	;X<X
ff:your money	=YFW
ff:your name	<Lf9
ff:your new	Y8<_
ff:your number	X6Aa
ff:your old	CgB9
ff:your ordinary	aGDA
ff:your own	>OWO
ff:your passport	?DcD
ff:your payment	B@Dg
ff:your permanent	BFIe
ff:your present	a<FN
ff:your right	>ZJQ
ff:your share	GDMa
ff:your sincerely	@CaI
ff:your ticket	@AaE
ff:your visa	>JLc
ff:your voice	AFOa
ff:yourself .	@<^Q
ff:zolang de	=AAh
ff:zu .	aO?C
ff:zum {x}	L"<j
ff:zurück .	>=Gf
ff:zwei wochen	:DKg
ff:{x} !	<iU4
ff:{x} #	W,@[
ff:{x} $	[4>I
ff:{x} .	L5Jc
ff:{x} :	/<?w
ff:{x} ;	NOaB
ff:{x} ?	;BX]
ff:{x} a	J79h
ff:{x} after	>CCe
ff:{x} all	>X6T
ff:{x} an	DEMc
ff:{x} and	#@Nw
ff:{x} are	F?Ig
ff:{x} as	=^AJ
ff:{x} at	T"Jd
ff:{x} auf	<?Ig
ff:{x} bei	@OGZ
ff:{x} bring	ZA9Z
ff:{x} et	;WKU
ff:{x} for	9Z<R
ff:{x} free	;CaP
ff:{x} from	9Y@^
ff:{x} home	@F]G
ff:{x} if	M=MZ
ff:{x} im	S>XK
ff:{x} in	Ja:L
ff:{x} interest	CGHb
ff:{x} is	:@Va
ff:{x} ist	=AFi
ff:{x} it	AEMd
ff:{x} late	/IBs
ff:{x} mon	FK=f
ff:{x} no	9:@p
ff:{x} now	;KKf
ff:{x} on	7VZP
ff:{x} or	I/0n
ff:{x} page	9NOi
ff:{x} payment	4KKo
ff:{x} please	Y9:U
ff:{x} r	aHCB
ff:{x} rest	DCaD
ff:{x} so	5IR_
ff:{x} through	X?AP
ff:{x} to	b3:O
ff:{x} und	AAHc
ff:{x} was	ZC_=
ff:{x} we'll	?[HL
ff:{x} whether	N?;f
ff:{x} will	^<DJ
ff:{x} with	7@Ej
ff:{x} y	G;Ff
ff:{x} you'll	?WIU
ff:{x} your	>ZDR
ff:{x} {x}	=M5b
ff:{x} £	p.Y1
ff:{x} à	[@FK
ff:{x} €	e?E?
ff:£ #	B9Qe
ff:à #	a^D9
ff:à défaut	hGJ9
ff:à faire	E9Fg
ff:à la	+W;c
ff:überweisen sie	Z@AK
ff:€ .	RM=P
ff:€ jusqu'au	aJGB
ff:₹ #	ICLb
first	7+,v
last	-U/w
n:!	JT4S
n:$	h><C
n:%	KV>O
n:.	OL<T
n:;	D"Jh
n:aa	??@g
n:aais	F@Ae
n:ab	F>:d
n:abc	<aDI
n:able	CgB<
n:ablesung	ECHb
n:abonará	;FGe
n:about	3CQe
n:above	FCEa
n:abrechnungszeitraum	B;Ah
n:abzug	aDEA
n:accept	b9a8
n:acces	:j>8
n:accident	<6Am
n:accommodation	=XIZ
n:account	V<=U
n:active	=b<C
n:activity	@>Ce
n:actual	FFHc
n:added	+=@s
n:addres	;2Pc
n:adeyemi	FFJb
n:admission	8><l
n:admit	7_;H
n:admitt	<7Cm
n:adult	G]<P
n:af	@_CD
n:after	La4H
n:again	M%WY
n:agent	G6RX
n:agm	G4.e
n:agre	CQ6]
n:agreement	?P;a
n:ahead	a6PJ
n:aid	@;VV
n:airport	ICJa
n:akela	VHX>
n:al	K.YS
n:all	fB)J
n:allow	NQ8O
n:also	_UG7
n:amount	^=7J
n:ams	HDEd
n:an	5QUU
n:angebot	A9Ae
n:anna	DEKa
n:annual	?0[X
n:another	JT8T
n:answer	+;<s
n:any	S6SU
n:anyone	>ECc
n:appeal	+8YW
n:appear	5A@o
n:appli	@YLN
n:application	3/Re
n:apply	:=;k
n:appointment	/Q3a
n:approv	4M?f
n:apr	Y>@M
n:aprè	>gB9
n:are	bFKE
n:around	0B.q
n:arrear	IB@^
n:arriv	G/8j
n:arrival	=46r
n:arrive	=GAf
n:as	-QDe
n:aside	[S@?
n:ask	;@[R
n:asked	E45h
n:asking	;JHe
n:assembly	A@?g
n:assess	CIKb
n:assessment	N4I]
n:assurance	?a@B
n:at	F:>j
n:attend	GGCb
n:auction	5@Ao
n:auf	@?Ua
n:australia	@OE^
n:auszahlung	6A@k
n:authoris	HdJ:
n:authority	[@PI
n:auto	aYH>
n:automatic	V<IP
n:automatically	Q4H^
n:available	-N:b
n:avez	WAV6
n:avis	BA>d
n:avise	>Ad<
n:award	TE3X
n:baby	J6,h
n:back	G1^R
n:balance	UC4W
n:ballot	8@ZX
n:banco	eIJ;
n:bank	X#HU
n:bar	8DEi
n:bath	EaDD
n:bay	CCcA
n:becom	_@LT
n:bedrag	a5.S
n:bedroom	BCKa
n:been	R=F[
n:befristet	>U5T
n:began	97?j
n:begin	3"-~
n:beginn	D4=i
n:beginner	IB?d
n:beginnt	D>Ec
n:begun	@]HL
n:behandlung	@BKh
n:behind	/RTa
n:bei	PM9S
n:being	KZ8L
n:benefit	LZ@L
n:bescheid	9DDh
n:best	@I>^
n:betaal	aBB?
n:betaaldatum	U<@O
n:betal	=?Df
n:betalen	d><A
n:betrag	Y:8P
n:between	6@@{
n:beyond	8fA?
n:bike	RI<T
n:bill	?99t
n:birth	F@Eo
n:bis	IVa?
n:biscuit	?ZJT
n:bitte	^-c'
n:bizdate	EFHa
n:block	@<^K
n:blood	:8XU
n:board	'.aa
n:boiler	EBAa
n:bond	IM;[
n:bonu	>UZH
n:book	;S@a
n:booking	?A:j
n:booster	>=f>
n:born	66:u
n:both	WB;X
n:bought	531w
n:box	<M-f
n:branch	D=aR
n:break	R>a@
n:breakfast	]CX?
n:bremen	BEFc
n:bring	Q:4a
n:broadband	<XJa
n:brought	<EaN
n:buchen	eIN;
n:build	<;Ei
n:built	B9Gg
n:bulb	=IGf
n:busines	aK>G
n:but	^]:@
n:buy	A@?b
n:by	YBc:
n:caduca	.a<K
n:cake	O;BZ
n:calendar	b?EC
n:california	DA@e
n:came	J49h
n:camp	3;iA
n:can	@0Wa
n:can't	6Z:T
n:canada	IW6R
n:cancel	9Sa1
n:cancell	-RU]
n:care	J>;_
n:cargo	Y@<K
n:carri	1N0_
n:cash	S:5Y
n:cashier	@><n
n:ceas	AiB6
n:cease	8b@B
n:centre	>AXT
n:ceremony	::[Q
n:certificate	6VLS
n:chang	OC.a
n:change	7AXW
n:charg	e%<J
n:charge	T+LZ
n:check	Z["J
n:chequ	gJL9
n:child	aBQA
n:child's	ACCc
n:chk	FFDd
n:choic	?:j8
n:choir	;]FK
n:choose	=aa8
n:christma	A64k
n:claim	R8TV
n:clas	DaIE
n:class	>=@l
n:clean	<L>d
n:clear	a'>N
n:client	a>>H
n:clinic	/BZV
n:clock	2A^Z
n:close	IQc:
n:clubhouse	U=DV
n:co	9SZN
n:coach	X?:R
n:code	FK3a
n:collect	j%EC
n:collection	eF:@
n:college	@_@D
n:columbu	BCDa
n:com	VU@I
n:come	GC7f
n:coming	J19b
n:commenc	15@p
n:commence	>,Bw
n:commencement	?7Dj
n:commission	AD@a
n:commissioner	?=aJ
n:committee	YE8Q
n:company	7SE^
n:complaint	@A?e
n:complet	2X9_
n:complete	9MSZ
n:completion	X=BQ
n:compte	T>WI
n:compteur	A@Da
n:con	;@Ef
n:concert	B72m
n:conclud	3q93
n:conferr	@<<f
n:confidential	=9:h
n:confirm	F0eH
n:constaté	=IIf
n:contract	/[4W
n:contribution	S88a
n:contrôle	A=Cf
n:cook	@@^I
n:copy	6LK_
n:corolla	@QGW
n:corporate	DCEa
n:correct	9CDg
n:cost	==YY
n:cottage	DDLd
n:council	?S<Z
n:count	C7Qd
n:county	EF@_
n:coupon	7+?v
n:coupée	JBFa
n:courier	>CDd
n:course	5C8l
n:cover	=d2H
n:coverage	6V;S
n:cr	?NNa
n:creat	@BCa
n:credit	6S+h
n:cross	?JKb
n:crouch	FBEc
n:crown	AAb?
n:cs	BFIe
n:cuenta	a?BB
n:customer	G;Lf
n:cut	d35O
n:cycle	:8Gj
n:d	1Y9Q
n:d'ici	c<Z4
n:da	V5:Z
n:dagteken	<;@j
n:daily	A:7j
n:dan	<Va8
n:dance	@ABa
n:das	NM;V
n:dat	^9RB
n:data	:A7i
n:date	QH>Z
n:dated	H;:j
n:datum	86>s
n:daughter's	:LJ]
n:day	RR@N
n:days	[X<A
n:dd	O:@a
n:de	O@GX
n:deadline	Y-a=
n:deal	.a@N
n:debit	q%F>
n:december	?DJf
n:decide	<?;g
n:decision	0:Oe
n:declaration	:O^M
n:deduction	n:B5
n:deed	9B:h
n:delinquent	d4AC
n:deliver	23]W
n:deliveri	@EIb
n:delivery	:K,i
n:dem	PO8R
n:den	N2Ka
n:dep	@ILb
n:depart	B@Cm
n:department	<>YW
n:departure	E>=h
n:deposit	G:Oa
n:des	U[0E
n:description	=JLb
n:detail	%ScP
n:devolución	68^L
n:did	29Do
n:didn't	<<Ai
n:die	H1?m
n:died	EFGb
n:dienstag	^?S>
n:dies	HjI6
n:digital	G>Fc
n:dinner	A?YT
n:direct	C4Mb
n:disappear	3aY@
n:discharg	]4:^
n:discharge	[48V
n:discount	XC@T
n:dishwasher	C>Jd
n:disregard	?LLb
n:district	1H9n
n:dit	WA:S
n:dividend	=IHd
n:do	a<RD
n:dob	:19w
n:document	@:R^
n:does	b?AN
n:dollar	M<E]
n:donation	=@7j
n:door	?(7{
n:dose	(3eN
n:dr	L:;_
n:draft	L5;^
n:draw	)38|
n:driv	39cO
n:drive	0aKI
n:driver	VGa:
n:drop	F;aM
n:dropp	B@Ig
n:dt	gE?:
n:dtap	CHJa
n:du	7IR^
n:due	_9b9
n:dy	JDKa
n:délivré	I5Kk
n:día	@TAa
n:each	R;:X
n:earlier	GYZ8
n:earliest	<D[N
n:early	49>p
n:earn	C>Cg
n:east	?GHd
n:easter	8=Vb
n:eat	U>B]
n:edition	BFFa
n:ee	BCAd
n:eerste	=JKe
n:effect	1^.V
n:effective	D=<e
n:eft	6IFk
n:eight	CEEb
n:einddatum	>m<2
n:einlösbar	:a;K
n:einspruch	FBd:
n:el	JQ,Z
n:election	JFEa
n:electric	XE>O
n:electricity	1URV
n:email	<=a_
n:emergency	CFHa
n:emisión	<@?f
n:empiezan	EBAa
n:employer	FGMa
n:employment	E@Fa
n:empty	G0Q]
n:enclos	=EQW
n:end	5i,I
n:ended	)K6i
n:endet	Ee)B
n:ending	Ka8G
n:ends	"j6F
n:energy	a79H
n:engineer	3:>o
n:enrol	>BR[
n:enter	AQ<Z
n:entre	BJ<f
n:entro	WTa)
n:entry	VP8M
n:envelop	4DEl
n:envelope	dIR7
n:er	VU>H
n:erfolgt	;EFe
n:erhalten	7?=i
n:erlischt	AgE8
n:est	aX5D
n:estimat	8FRZ
n:et	F4ZT
n:eu	GDKa
n:eur	R;5Y
n:euro	M1:]
n:even	U5?]
n:event	CAaH
n:ever	?YGN
n:every	?4aa
n:everyone	=:?i
n:everyth	?=Cg
n:ex	DFFa
n:exam	)5eR
n:examin	@:Gf
n:examination	/5dX
n:exchang	=<Ag
n:exchange	=?Aj
n:exercis	C?Ea
n:exhibit	@=Df
n:exhibition	CBDb
n:exigible	f:H?
n:exp	)f.D
n:expect	[A.R
n:expir	+p'@
n:expiration	5~7"
n:expire	4nR3
n:expiry	"|11
n:extend	;d@C
n:extension	J?Lb
n:extra	/>Uk
n:extraction	FEKa
n:eye	=:cK
n:f	GO<X
n:facture	7:?m
n:factuurdatum	<AAc
n:fahrzeug	?T;Y
n:fail	;?Fh
n:fair	;IYR
n:fait	=::j
n:fall	c;0K
n:far	9a?T
n:fare	<MI_
n:farm	CI?a
n:faro	J>Df
n:fast	;?<i
n:february	aHEC
n:fecha	Q@TL
n:fee	a-#U
n:fees	o3<8
n:fell	E<>c
n:fermée	@FJa
n:fernfest	><g9
n:fetch	@XcA
n:figur	>IVY
n:file	P9TT
n:filed	<6fG
n:filing	3:k8
n:fill	R89[
n:fin	IW(P
n:final	UL)Q
n:financial	ACIb
n:findet	@FCa
n:fine	Y/4Q
n:finish	"l"R
n:fire	BP9]
n:first	W"Aa
n:fiscal	CAId
n:fit	1T=a
n:fitt	E-/l
n:fitter	T>HW
n:fix	Yb=8
n:fixed	@[4P
n:flat	+U4a
n:flight	76:v
n:fly	.U^O
n:flying	X<=V
n:follow	O12_
n:food	8BBk
n:for	F7Nb
n:force	2^/N
n:form	I&i@
n:fortnight	Q=TP
n:forward	9?Y_
n:four	>K3g
n:fr	BCc?
n:free	:GCc
n:freiburg	EAFb
n:fri	X+a:
n:frist	g:?=
n:from	>B6q
n:front	dEBA
n:fund	TW,N
n:funeral	;A?e
n:fällig	SHe5
n:fälligkeit	W?BQ
n:fälligkeiten	dHJ>
n:für	V25[
n:g	;)Bu
n:gala	JD@_
n:game	5CBl
n:gaps	>CFc
n:garage	QU<P
n:garden	;Q7a
n:gas	K1V]
n:gate	VV;J
n:gave	Q9@Z
n:geb	EBGc
n:geboren	>:@g
n:geldig	7Z9O
n:generat	@B=i
n:gets	]D;I
n:gett	<J[L
n:gibt	@>SY
n:gift	I<;a
n:gilt	PV3O
n:give	^?1R
n:given	N>#h
n:go	aA"T
n:goes	YY+E
n:going	NK@V
n:gold	C@Bc
n:gone	*X6^
n:good	@_%N
n:goodbye	6]CM
n:got	S5RS
n:graag	Z:^>
n:grace	lE9)
n:grant	EE7c
n:green	9aYF
n:grove	KFIa
n:gst	IICb
n:guarante	8i=<
n:guthaben	@JL^
n:gutschrift	;A?g
n:gym	WdE8
n:gültig	2[-T
n:h	RN2T
n:had	T-B[
n:half	_'NL
n:hall	,JQc
n:hamburg	E>Bc
n:hand	K9Q]
n:happen	l>C4
n:harbour	>RCX
n:hat	GW;U
n:have	a]C:
n:he'll	Q@;X
n:head	AFKa
n:health	P?bF
n:hear	K)aS
n:heard	FBKa
n:hedge	;87n
n:held	b./O
n:her	L0R]
n:here	]Q.O
n:hereof	S>GW
n:hexavalent	?G?g
n:high	BIIa
n:him	=5V^
n:hire	KM9V
n:his	Z0GS
n:history	6A@k
n:holiday	NF3[
n:home	==Ke
n:honour	WU<F
n:hospice	9@^I
n:hot	;Y=O
n:hotel	<;Ta
n:hour	B=Jd
n:house	PP9R
n:hrs	:Q_G
n:hurry	CBIa
n:hygienist	@B[M
n:i	KM4Y
n:i'm	5AAl
n:i've	^>EI
n:ich	[<?N
n:id	;Xb>
n:ie	?<<h
n:if	T4SN
n:ignore	2BGn
n:ihn	^Y:<
n:ihnen	9:?l
n:ihr	1a/M
n:ihrer	F>Ec
n:ii	?@Ec
n:ill	9HXZ
n:impos	?BCd
n:in	@?Oa
n:inc	DDCa
n:inception	A:Bf
n:income	:CbU
n:increase	;ELg
n:information	_<JI
n:inspect	<:Ak
n:inspection	29aa
n:install	<=Aj
n:instalment	d.5F
n:insur	0Q4^
n:insurance	*M4b
n:interest	GH=]
n:internet	JC@a
n:interview	;7dF
n:into	2M=h
n:inv	=FIg
n:invoice	C04j
n:iss	B8Ei
n:issu	+0:~
n:issue	AK2c
n:it	^F>O
n:it's	TiJ4
n:itself	S=;X
n:jab	=;[[
n:jan	a:BK
n:january	SE;U
n:je	9Yc:
n:join	/5:w
n:jour	T=C[
n:journey	B]>M
n:judg	ACCg
n:judgment	BIMa
n:junta	CFJa
n:just	I2Za
n:k	5_;I
n:kann	FAc:
n:key	^d;)
n:keys	>dAG
n:kick	[@CR
n:kindly	[Bb,
n:know	*bd*
n:kommt	>?;g
n:komt	a:VA
n:konto	W@EO
n:kowalchuk	G=He
n:krijgt	9<Bg
n:ksh	c;9C
n:kwh	@aII
n:können	>YY;
n:kündigung	1f9F
n:l	AECi
n:l'échéance	Y?HO
n:la	QJ1Z
n:laatste	EBEa
n:land	R68b
n:landlord	^F7L
n:laps	+n3>
n:lapse	5f;?
n:las	DA?c
n:last	MQ"X
n:late	PH,X
n:latest	n4N3
n:launch	?9Hj
n:leaflet	F=Id
n:league	5DCj
n:lease	AN4Z
n:least	aB9P
n:leave	>O*j
n:lectur	@JKb
n:left	/V.g
n:leistungsdatum	<BIf
n:les	^E=J
n:lesson	ML"a
n:let	BUc4
n:letter	V2LS
n:letzte	bAF?
n:letzter	^H;<
n:level	@^>K
n:levy	BKNa
n:lhr	F?m3
n:library	NU_=
n:licence	=e4B
n:licens	7bMB
n:license	KaJA
n:lieu	;8TZ
n:lift	KA6a
n:like	eTW+
n:limit	S;@W
n:limite	kM?2
n:line	1HH_
n:link	ZJ_2
n:lis	F?m3
n:list	:CTZ
n:little	AGEa
n:live	B;Eh
n:llu	aAD@
n:load	N?;]
n:loan	I@VU
n:lock	1Si/
n:lodg	>5Qd
n:lodge	W8?^
n:longer	LeN;
n:look	N1RY
n:loopt	5Z0R
n:loss	<?Df
n:lost	8_BO
n:lot	Y>>T
n:low	CADb
n:lump	AFOa
n:lunch	?DEa
n:läuft	7a:E
n:límite	d@A?
n:m	7d0E
n:machine	<KKY
n:made	4/Or
n:mahnung	CAHa
n:mail	"LMm
n:maintenance	<@If
n:make	]H&Q
n:man	SF>S
n:management	Z=XD
n:manager	BACa
n:manufacturer's	K6Kh
n:mar	S=>T
n:marri	D@@b
n:mart	>>>f
n:match	2:8u
n:matur	Sa:C
n:maturity	Ak48
n:mckinnon	BCDa
n:me	X/ON
n:mean	R;^@
n:meet	N1"j
n:member	KS4R
n:membership	,b8I
n:menu	:96q
n:meter	:8Mk
n:mid	KDHa
n:midnight	O_.G
n:mile	<aEC
n:mill	a^E;
n:mine	@E_E
n:minimum	FcDN
n:minut	?@>f
n:mir	aDS;
n:mise	=A?g
n:miss	I1R[
n:moira	=K>[
n:mon	N-j?
n:monday	T:US
n:money	o>%>
n:month	UN2R
n:monthly	e<7A
n:more	6TM^
n:morn	X?=O
n:mortgage	*XA_
n:mot	2h2O
n:move	CHAa
n:moved	-@]_
n:mr	M)L_
n:mrs	39Qg
n:mulhearne	>;Ek
n:mum	@CFa
n:music	OA]@
n:muss	^R=B
n:my	_2PW
n:möglich	<XQP
n:n	<BFi
n:nach	XS]8
n:nacimiento	DDCd
n:name	>M_L
n:namely	aKHA
n:natural	JaG@
n:ne	<BDe
n:net	a<?D
n:neuer	EHHa
n:new	KO-X
n:next	SYV:
n:nicht	Qa5M
n:niet	8_>V
n:noch	;aEO
n:nominat	<JKd
n:non	W?@Q
n:noon	OS[@
n:normal	[>DJ
n:normally	<?=e
n:northbound	@HHf
n:not	II?_
n:notary	JgH:
n:noth	A,6m
n:notic	@E@c
n:notice	"]'q
n:nr	;2Ep
n:number	Q6f:
n:nur	0L2i
n:nurse	@PLW
n:nächste	1L]G
n:nämlich	]^J9
n:née	ECFa
n:o	FE=a
n:oe	CIKb
n:of	@A@m
n:off	Ob>B
n:offence	6;Cl
n:offer	0%Tu
n:officer	;QaK
n:ohne	aDEA
n:old	B?8j
n:on	NF?a
n:once	3cTE
n:one	V@3[
n:one's	4>=p
n:online	U1b<
n:only	"ZNZ
n:op	FM?a
n:open	45Qm
n:operation	YB>[
n:opt	C>^L
n:orchard	>JDe
n:order	;I7i
n:ordinary	<:Jl
n:organ	HG@a
n:original	;;>l
n:originally	7JJg
n:other	M9TU
n:our	a>GO
n:out	;d%U
n:outstand	dBE=
n:outward	BE9h
n:over	,a"[
n:owe	a8=K
n:own	>:ZZ
n:owner	U=7a
n:p	=Wf;
n:pack	:FZP
n:package	Pi@5
n:paga	n;:3
n:pago	P69W
n:paid	SK/V
n:paiement	aCIB
n:paper	873s
n:par	^R7E
n:para	*Mae
n:parade	@<Be
n:parcel	W=ET
n:parent	NN1X
n:parish	[E;V
n:park	.MaK
n:part	d-9F
n:partir	U@@V
n:party	A92i
n:pass	,I.g
n:passport	4CTa
n:password	BJ@[
n:past	YX<A
n:pate	HA?e
n:patient	?S<Y
n:pay	q-+E
n:payable	i&,F
n:payer	SN9Q
n:payez	_=BH
n:paying	Z;<L
n:payment	e"-S
n:payroll	4@Sm
n:pays	Z78Q
n:penalty	b<8F
n:pencill	BI:g
n:pension	R>8[
n:people	AHCb
n:per	LM@W
n:period	CG@e
n:periode	E<Ig
n:periodo	09D{
n:permit	@WBN
n:person	DIJb
n:personal	>CAc
n:pfizer	?C<c
n:phone	O3:i
n:photo	S=DY
n:piano	[@>M
n:pick	5.ab
n:plac	%1aa
n:place	CQ'a
n:plan	LaKA
n:plann	Q6?[
n:play	3V9X
n:plot	:X>Q
n:pls	kF@7
n:point	70aZ
n:policy	*[3S
n:poll	@><g
n:pool	AN=X
n:por	X6ZJ
n:port	?J8^
n:portal	77eM
n:portrait	?B=g
n:pos	EEJb
n:position	@XHR
n:post	Q)Ba
n:postmark	]73N
n:pour	W6WC
n:power	<<Bh
n:pre	@BaE
n:premis	6j=>
n:premium	NR8T
n:prend	>[>J
n:prepar	88<p
n:present	Mk<:
n:previou	86Ct
n:pric	:1;r
n:price	L;,f
n:print	@G<b
n:printemp	A@ZO
n:prior	L@J_
n:pro	5LFa
n:process	:7Bm
n:prochain	M;c?
n:produc	@GLd
n:project	S>DX
n:promis	g<<=
n:promotion	@5Hk
n:property	X1:X
n:protect	6l7;
n:protection	Z]F:
n:prélevé	fEK:
n:prélèvement	[>DL
n:próxima	<[?L
n:public	<EFd
n:publish	?AGc
n:pump	M7TS
n:pupil	EKKa
n:purchas	2J?e
n:purchase	3NFf
n:purchaser	h?C;
n:put	_J6P
n:période	A:Li
n:q	C@>g
n:quarter	R/:]
n:quarterly	;aGV
n:que	_5V=
n:questionnaire	@Bh7
n:quid	]?:L
n:quotation	G=Ie
n:quote	<7Dm
n:r	=<0m
n:rabi	7HaH
n:race	8BEk
n:railcard	LhI7
n:rais	3GHl
n:ran	>0Cp
n:rate	SV2K
n:rd	O;<Z
n:reach	[Q5N
n:read	%HMd
n:ready	@0+p
n:real	bIF?
n:receipt	+4Hn
n:receiv	43Eu
n:receive	LZ7R
n:rechnung	Z?CL
n:rechnungsbetrag	EF@a
n:rechnungsdatum	5?Ck
n:reconfirm	Fb>G
n:record	ND/^
n:redeem	AL3_
n:reduc	KaJ>
n:refresh	Bf<7
n:refresher	7V<W
n:refund	*<Cw
n:reg	=@;p
n:register	47^[
n:registration	CV9T
n:rego	:l:5
n:rehearsal	8AR_
n:reiseversicherung	@V>O
n:releas	G6Ba
n:relevé	4:4o
n:remain	C[9M
n:reminder	9F=i
n:remit	j03F
n:ren	>WDP
n:rendre	M5f0
n:renew	QP4T
n:renewal	"Y0Z
n:rent	T>MQ
n:rental	UgD7
n:reopen	<;>i
n:repair	3W:V
n:repayment	g78A
n:replac	7Y9_
n:replacement	^<LG
n:reply	+/R^
n:report	L?Ad
n:request	88bO
n:requir	Yd37
n:reserve	=B<f
n:resident	BBGb
n:resolv	=IKf
n:respond	=@?e
n:rest	PM2W
n:restart	8E?l
n:result	C;>e
n:resume	CDBc
n:retir	B=Dh
n:return	".jU
n:rev	@?Af
n:revenue	P>=Z
n:review	&-Uq
n:reçu	1FDn
n:reçue	=a?N
n:right	P1ZW
n:ring	G5_L
n:road	=X3T
n:roll	@A[L
n:roof	6GWU
n:room	T;UO
n:roscommon	LIFa
n:rosslare	KGCb
n:rota	6>Nd
n:round	a8LL
n:row	?SHS
n:rs	T:5U
n:runs	?Y(S
n:régler	e9<C
n:s	-fJD
n:sail	E^<E
n:salary	L7D]
n:saldo	AEEd
n:sale	/(;~
n:same	Y:WG
n:sampl	B?;g
n:sample	GHBa
n:sans	OVa6
n:sat	J"cI
n:saturday	[3aC
n:save	>JLb
n:saver	?aCI
n:saving	Q6>[
n:saw	C<Gf
n:say	[<X8
n:says	BY*U
n:scaffold	B@Kb
n:scan	=7Q_
n:schedul	d31D
n:school	K">n
n:screen	@O^I
n:scrutineer	;=k5
n:se	"U.e
n:seal	@?SX
n:season	%KP^
n:second	i4+C
n:secretary	@Mb@
n:section	@aX@
n:security	P=@a
n:see	C>4d
n:seed	9A9h
n:seen	D<<h
n:seit	74>r
n:send	W;AV
n:senior	9M?_
n:sent	,5Mr
n:sera	T99X
n:seront	<FAf
n:serv	92<t
n:servic	/EKc
n:service	+IKc
n:será	;T?U
n:session	H2[M
n:set	S14[
n:settl	V,2]
n:settle	o548
n:settlement	lBE6
n:sgd	BKKa
n:shall	Fa9I
n:shar	9?aR
n:shed	8WUX
n:sheet	6BXe
n:shift	PQ;T
n:ship	Z2<N
n:shoe	9E^P
n:shop	HQ3]
n:should	:G-r
n:shout	CDd;
n:show	JC6a
n:showroom	I@Lb
n:shut	=RJV
n:si	^:7N
n:sich	=GaD
n:side	6:<m
n:sign	5AEj
n:signature	1OOY
n:signé	>C]K
n:since	("1~
n:sind	Y9XH
n:singapore	BCbA
n:sit	S;Da
n:site	=KDa
n:sits	=F9g
n:six	]=OE
n:skip	>DTa
n:slot	8<Oa
n:small	9@Ci
n:so	eBK?
n:soit	g9S5
n:sold	784q
n:solde	>DHe
n:solicitor	A?@d
n:some	BC>f
n:someth	:]RD
n:somit	KcA>
n:son	=VAW
n:sonntag	?AAe
n:sorry	Z>?L
n:sort	Z?;T
n:space	GfG;
n:spare	;=:i
n:special	C?Le
n:specimen	==?d
n:spend	.eEK
n:spent	Rn:+
n:sport	<ACf
n:spring	E@Fb
n:spätesten	U[@F
n:staat	5D@l
n:staff	5>Pe
n:stairlift	>UDR
n:stamp	d7>D
n:stand	@D0g
n:standard	EEGa
n:start	@8Jf
n:statement	<:Dn
n:station	1KYW
n:stay	(Y)_
n:step	ICaB
n:sticker	>S=U
n:still	b+XI
n:stitch	@HGa
n:stop	?u"7
n:storage	:9Ug
n:straight	@JMb
n:street	.-Tf
n:strike	H?Hd
n:student	.3>x
n:studio	?KBY
n:study	GbG?
n:su	NM4U
n:submitt	H:aO
n:subscription	[aA6
n:such	V@FS
n:sum	c=CB
n:summary	8@Ij
n:summer	=0aV
n:summon	>G[R
n:sun	74cI
n:sunday	]%RN
n:supper	6<Og
n:supply	DCJd
n:support	=M@a
n:sur	[D;H
n:surcharge	fDG:
n:surgery	TB=V
n:suspend	9HCc
n:switch	2ZBR
n:t	@ABc
n:table	L=8e
n:tablet	=MaE
n:tag	7[EQ
n:tagen	X?DO
n:take	^9#Y
n:talk	9A@i
n:tank	2;Ta
n:tariff	=[>M
n:tast	:G>i
n:tax	MW/N
n:te	d3-N
n:tea	M<BY
n:teacher	?8ZT
n:team	?_d3
n:technician	<;?i
n:telephone	7;>j
n:tell	+[h"
n:ten	7FEi
n:tenancy	9D<c
n:tenant	4aUJ
n:term	/FDj
n:termin	5>?i
n:termina	NT;O
n:terminat	3s63
n:terminate	<kT5
n:terrace	:?WT
n:test	)@Nj
n:text	A?Oa
n:th	W@?N
n:thank	=IDg
n:that	RL^@
n:that's	qJ/,
n:the	N=[S
n:their	N4Ab
n:them	?YYC
n:then	J53e
n:there	7W0b
n:they	2i6>
n:they're	[[>B
n:third	NF<Y
n:this	W"Hb
n:those	F?Pa
n:three	aJ;B
n:through	:e%N
n:thru	0_5L
n:thu	;8ZY
n:thur	K51a
n:thursday	Z4RN
n:ticket	0aMN
n:tiene	3Y@N
n:til	<^AP
n:till	N[;H
n:time	a7CO
n:timetable	:2;p
n:tine	KGIa
n:title	EBCc
n:to	>]KP
n:today	=>Fh
n:tomorrow	^?=S
n:took	=98i
n:top	LN6X
n:tot	>NIW
n:total	X7?Q
n:tournoi	:;?h
n:toward	:a^=
n:town	W?:U
n:trade	?CGa
n:train	EK@_
n:transaction	R<=[
n:transfer	TF.W
n:transport	Q@DW
n:travel	JU/Q
n:treasurer	a::M
n:trial	.N=a
n:trip	317r
n:trout	M9?d
n:truck	:;Bg
n:trust	@[HN
n:truste	:FAk
n:try	a<>G
n:tue	<<gD
n:tues	c8[>
n:tuesday	L(^N
n:turn	AQ:a
n:typed	EFAd
n:u	bOCA
n:uiterlijk	aBV8
n:uiterste	S=@P
n:um	hB:B
n:und	:7@o
n:under	0Q:e
n:unit	.ZF[
n:university	@RHT
n:unles	bJFA
n:unpaid	]-7O
n:uns	5]V9
n:unser	FC@c
n:until	9dHG
n:updat	;LC_
n:update	a:CJ
n:upto	]b96
n:ur	JU?R
n:usage	D>Df
n:use	=g9O
n:used	+a6T
n:using	6a:U
n:usted	aG>I
n:usual	[?DM
n:utrecht	A>@b
n:uw	/_RC
n:v	/5Ya
n:va	:MYK
n:vacat	6g;B
n:vaccination	4FaO
n:valable	8V6Y
n:vale	?@WR
n:valid	0b5L
n:validity	.h+>
n:validité	;f<=
n:valuation	:9VX
n:value	/3_W
n:vat	CIKa
n:vehicle	@a>H
n:vence	Uk;.
n:vencimiento	a[C=
n:verliert	G_I@
n:verloopt	9b:F
n:vers	:>WX
n:versammlung	IMAb
n:versement	SA8X
n:versé	>EDg
n:vertrag	:]AG
n:vigor	<M;a
n:village	;>VX
n:virement	@GJa
n:visa	CM@a
n:visit	ABMa
n:void	2i<?
n:vom	9>=r
n:von	gZH2
n:voor	PL_:
n:vor	]<AM
n:voraussichtlich	9DIh
n:vos	89:o
n:vote	8E_Q
n:votre	M.Ia
n:vous	L'aW
n:válida	5Y:Q
n:vóór	=Wg4
n:w	N;YN
n:wage	N6:[
n:wait	f7RA
n:walk	E>Cg
n:wallet	TF@Y
n:want	g#DE
n:war	X@EN
n:ward	99@m
n:warehouse	BHFb
n:warranty	>a3G
n:was	0+@~
n:wash	=X;[
n:water	46@p
n:way	7>Fl
n:we	a9JM
n:we'll	Q?WM
n:we're	HX5Y
n:wed	Q1f:
n:wedd	[9WE
n:wednesday	Y;VL
n:weds	S>aB
n:weekend	@<Hh
n:well	Qa@K
n:went	33Dr
n:were	H=@b
n:what	O>]H
n:which	R=aF
n:who	C1R]
n:will	CS<Z
n:wind	:W?Q
n:window	Q=3a
n:windscreen	DjA7
n:winter	55=r
n:wiped	9^DM
n:wir	PK1X
n:wird	FM3_
n:withdrawal	a=HC
n:within	a:2T
n:without	b+UM
n:won't	3S@_
n:wordt	V4<[
n:work	/WLV
n:workshop	L>Hc
n:world	DGAc
n:worm	A<ZS
n:would	8--u
n:writ	8aU1
n:write	;Bi:
n:written	LC?_
n:wrote	@ILa
n:wurde	><Hh
n:wurden	@FBd
n:x	CILa
n:xx	H:Ha
n:y	OY:I
n:year	CL,b
n:year's	:V@Y
n:yearly	5EAe
n:yes	=9He
n:yet	?S?U
n:you	O1Af
n:you'd	?>;h
n:you'll	"_1p
n:you've	SWV>
n:yourself	fE=@
n:zahlbar	a.0Q
n:zahlung	X4;T
n:zahlungsziel	fBB:
n:zaterdag	AE>d
n:zeitraum	98Eq
n:ziehen	aCEB
n:zone	4S=a
n:zu	d@A@
n:zur	=9X[
n:{x}	P_2N
n:£	j71@
n:ª	U@@R
n:à	R_I:
n:échéance	TO6O
n:été	47>p
n:überweisen	ABBc
n:überweisung	a60Q
n:€	j#0I
p:!	66Pp
p:#	b@AU
p:$	x.-J
p:%	=E-m
p:;	M/QW
p:?	#KiQ
p:a	=VKR
p:aan	Q^>@
p:ab	#JW^
p:abbiamo	a<;Q
p:abc	@dE?
p:abgerechnet	fB3>
p:abiodun	QdJ9
p:ablauf	C?Cb
p:able	@JaD
p:abonnement	?WHP
p:about	"OsH
p:above	NV:N
p:abroad	1[]S
p:accept	M=%l
p:acces	?F^J
p:accident	@<Bf
p:account	W1IW
p:achebe	G:T^
p:acorn	aB>J
p:action	=P;d
p:activa	J=Od
p:active	DaJD
p:add	J7P[
p:added	PA@W
p:additional	dFHA
p:addres	FW6W
p:adebayo	G=Jb
p:adeyemi	HCMa
p:adjust	:;^[
p:administration	GFIa
p:administrator	BD;j
p:admission	V1(a
p:admit	?VIU
p:admitt	DDCb
p:adult	Je9F
p:advance	a1(T
p:advice	9<Io
p:ae	?V<T
p:aeaf	kFN5
p:aed	^?DF
p:affect	<CWa
p:afterward	:a[>
p:afvalstoffenheff	BGIa
p:again	Q?aH
p:against	E_7N
p:age	547r
p:agency	Xa<A
p:agent	2c:P
p:agm	a>O@
p:ago	FfG:
p:agre	Z[J@
p:agreement	8QbK
p:ahead	(BmO
p:ahoy	?S@b
p:aid	C[g.
p:air	?YAR
p:aktenzeichen	CIKa
p:al	YC3U
p:alarm	:T_8
p:all	D+Xf
p:alle	]@BH
p:allotment	Z;aI
p:allow	^aI8
p:allowance	?]PK
p:almost	0[D[
p:along	2W7a
p:already	(]/m
p:alter	@NGa
p:alto	EI?f
p:altogether	PI?Z
p:am	+PhL
p:amahle	AIFb
p:amount	Q>RR
p:an	3a9a
p:angekommen	AZa>
p:angela	@QLU
p:angestellt	>EXR
p:anke	/NWZ
p:anniversary	@d@@
p:annual	aPL=
p:answer	Q7Ka
p:antrag	=GEf
p:anx	H<Md
p:any	"5E~
p:anyone	8P6c
p:anyth	=WaD
p:app	aFHD
p:appeal	5B4q
p:appear	U:RV
p:apple	DMKa
p:appli	OK-a
p:applianc	T>?^
p:applicant	2DY_
p:application	J6]S
p:apply	9@Pe
p:appointment	KC4e
p:appreciate	aMH@
p:approv	)=Ns
p:apr	A6Gl
p:april	b@BB
p:aprobó	hGA8
p:around	9@bK
p:arrang	EfG>
p:arrear	l15>
p:arreglar	hGA8
p:arrival	HAEa
p:arrive	MY)S
p:arrivée	BFEd
p:as	L8RZ
p:ascensor	gB>;
p:ash	CLKa
p:asks	DY?W
p:assess	iEB8
p:assessment	f)EJ
p:assignment	@c=@
p:assistance	<UUS
p:assur	;_HE
p:at	BMdF
p:attend	43[a
p:attestation	B<Ef
p:auction	?;7k
p:aucune	;<Aj
p:auf	R%IY
p:aunt	T^7C
p:aus	G^G@
p:auto	UA4X
p:automatic	iBB8
p:automatically	a8FY
p:autopay	S;JW
p:autumn	4M>g
p:aux	BDHe
p:avant	A-gE
p:ave	U=@Y
p:average	C?Me
p:avi	GBGa
p:avis	M:AZ
p:avoid	1GaW
p:avon	I:bI
p:award	"Y4q
p:b	;XaE
p:baby	;a]@
p:back	>"Sn
p:bad	@U8e
p:badge	De6E
p:baggage	eFG?
p:bags	DN=Z
p:bal	a@BD
p:balanc	W>HU
p:balance	GA4d
p:balcony	6>Cn
p:ballot	?CRX
p:band	T@?Y
p:bank	M2Ma
p:bankverbindung	C>^I
p:barclay	<E?f
p:barn	JeG?
p:based	GCKa
p:basic	@9Kl
p:batch	G:<g
p:bate	KGJa
p:bay	J6;i
p:be	AHiH
p:beach	FDBe
p:bear	;?Be
p:beaten	;a>M
p:beatrix	K>h;
p:becom	^?BM
p:become	=FAh
p:bee	<d7?
p:been	=oEF
p:before	gB<H
p:begin	cEFC
p:beginner	aGEF
p:begun	;>Hi
p:behind	i;T>
p:bei	41[_
p:being	BaLJ
p:beitrag	o=A3
p:beitragsrechnung	FAFa
p:bell	RF2Z
p:below	Y3NT
p:beneficiary	<6Hq
p:benefit	:6Ev
p:bent	;BWZ
p:berechnen	k:],
p:bereit	9@Cg
p:bergsig	BY5c
p:berlin	GGKa
p:berth	P2?k
p:bescheid	D@Be
p:bestätigen	9L:e
p:betalen	gB?<
p:betrag	<1_a
p:betriebskosten	KDKa
p:beträgt	i><=
p:better	>X@^
p:between	E:S[
p:bewoner	;>:m
p:bezahlt	J9Aa
p:bic	?GHe
p:bid	dGDC
p:big	KV:R
p:bij	D5eE
p:bike	BIf7
p:bill	s"1K
p:bins	HHFa
p:binti	GBCa
p:bird	?@]L
p:birth	2SZP
p:birthday	:P:b
p:bis	=MM[
p:biscuit	D:cU
p:bit	^B8O
p:bite	lHI5
p:bitte	P1RS
p:black	BDd@
p:bleibt	S=Ga
p:block	O;L[
p:blood	-FaX
p:blue	Hd<B
p:board	g&MF
p:boat	;_CQ
p:body	=LMc
p:boerewor	@JFb
p:bonjour	-^[G
p:bonu	1<Ok
p:book	R-TV
p:boot	>IKe
p:born	2?T^
p:borrow	g>A<
p:borrower	Z>KM
p:bosh	@XHK
p:both	W=PP
p:bought	C{&*
p:bowl	SUe1
p:boxe	:UOR
p:boxing	GANb
p:braai	F@Mb
p:bramble	NaA;
p:branch	*VYS
p:brandt	@X,W
p:bras	@A^I
p:breach	DHDa
p:break	ka3.
p:breakfast	=;^U
p:bridge	a9AG
p:brigade	?CHd
p:bring	A;aR
p:bristol	=[LL
p:broadband	<aLM
p:broken	WA?Q
p:bronwen	:IGh
p:brother	a=9K
p:brought	Ja>K
p:brow	?[KJ
p:bs	?ZKK
p:budget	a?_:
p:build	=^HL
p:builder	aZI<
p:bundle	?__2
p:bureau	FC:f
p:burial	gL?6
p:burn	BJ?e
p:burnley	GDJa
p:bursary	7?>m
p:bus	]a46
p:but	tEG/
p:buy	8%J|
p:buyer	D<?e
p:by	S9QU
p:c	<SLV
p:ca	9OVX
p:cable	HABa
p:cactu	G>Ce
p:cada	6HBi
p:cadeau	8[ET
p:cake	=REa
p:callum	>AFe
p:came	NaBC
p:camille	GGJa
p:camp	c>DC
p:canada	>a@E
p:cancel	/OZT
p:cancell	'G1w
p:cap	LJd=
p:capital	[H<I
p:captain's	N@@X
p:car	^B6S
p:card	?s2D
p:carer	;a_9
p:carol	K8Ta
p:caroline	C:Oh
p:carpet	?B_T
p:carri	9T]H
p:carrowbeg	?OXL
p:carry	eBN<
p:carte	)lU6
p:case	-V1m
p:cashier	5;1~
p:ce	=97i
p:cellar	:c:]
p:center	H?Ie
p:centre	8FXW
p:century	<aa:
p:cert	Eb=@
p:certifi	bJ@@
p:certificat	?RBZ
p:certificate	"^I^
p:certify	AFDg
p:chairman	?SKU
p:challan	6KJk
p:chang	U1=]
p:change	HV9T
p:chapel	=DHg
p:charg	WB=V
p:charge	v.C=
p:checkout	LCEc
p:cheque	p,M1
p:chf	aJ<J
p:child	d?S=
p:child's	P>WM
p:children	:NWX
p:chip	DdI;
p:choose	53gR
p:chose	a5BD
p:chosen	XX<F
p:church	gA6>
p:chèque	9IIg
p:chère	FaFB
p:ciao	?a<N
p:circulation	F@Hf
p:citation	cF=B
p:city	=6Hp
p:civic	H>Ic
p:claim	"2gt
p:claimant	A:Pb
p:clas	*gXB
p:class	D^8M
p:clause	I]6T
p:clean	?-Sb
p:cleaner	AJaL
p:clear	fB:E
p:clearance	aM:M
p:clerk	ABbI
p:client	ZN>I
p:clinic	3AUZ
p:clos	9=Z_
p:close	d6/H
p:closure	J@Nc
p:cm	4>bU
p:co	BP8_
p:coat	L:=j
p:coche	1[8X
p:code	;"C~
p:cold	X9]C
p:colin	FKIa
p:collection	f=7@
p:college	?X6X
p:collision	D;Kd
p:colour	=?[U
p:com	Y4@P
p:come	f3NF
p:commenc	:^XG
p:commencement	9PDV
p:comment	@DXT
p:commission	*H5u
p:common	V_F@
p:community	GIFa
p:company	>PDa
p:compensation	1>Dq
p:complaint	;;Ih
p:complet	-S5h
p:complete	=XDN
p:compte	O?@a
p:con	G[5Q
p:concert	[?Q@
p:concession	Z<CN
p:condition	B;;j
p:conduct	FHHa
p:confidential	C>Ee
p:confirm	%bGb
p:confirmation	<86u
p:congratulation	8BSi
p:connection	^>GI
p:consent	IZ?Q
p:conservancy	cKE?
p:constaté	bKI?
p:consular	X@AT
p:contact	7^?V
p:continuou	H=Fe
p:contoso	<KMd
p:contract	Ij0?
p:contrat	6i.I
p:contribution	[V7F
p:contrôle	B=Af
p:convert	FDFc
p:cook	HHGa
p:coolabah	AEBf
p:copper	FFIa
p:copy	>W6a
p:corn	a94T
p:corner	a>>M
p:corporation	E@Me
p:cort	CBCc
p:cost	s4@:
p:costume	iF=9
p:cotisation	j7:<
p:cottage	T]@B
p:could	]3?U
p:couldn't	aTG>
p:council	b8;P
p:count	Y9XI
p:counter	h@=>
p:country	78Xh
p:coupon	L):r
p:coupée	=@^L
p:course	dHX5
p:court	b?<M
p:courtesy	@PG[
p:courthouse	CJc>
p:cover	Xj29
p:coverage	Mo82
p:cr	)D4w
p:crane	BCBf
p:credit	GL"d
p:creek	@C^H
p:cros	>aCP
p:crown	b3EI
p:cs	=>Bl
p:cuenta	>GFa
p:cuota	K@BY
p:current	KV5S
p:currently	?_Z>
p:curti	F?Jc
p:custom	T=;a
p:customer	a>+T
p:cut	O;/g
p:d	R]+G
p:d'activité	2C]b
p:d'un	:Y?a
p:da	8T=a
p:damage	FE;a
p:danach	QX<O
p:dance	aAW?
p:daniel	SV;K
p:danke	IBFa
p:dann	c>6J
p:darnell	M@Kb
p:das	[3JT
p:dass	H3=h
p:dat	=BCe
p:data	1T>b
p:date	mX39
p:dated	9FDj
p:datum	3-5u
p:daughter	C=?h
p:day	P*X[
p:days	R_N<
p:dc	nFF2
p:de	<JYW
p:deadline	<@Hi
p:dear	-Ka]
p:debit	e0ND
p:debt	j5S5
p:dec	CB>b
p:december	VH1T
p:declin	fQ<:
p:decorrenza	EFIa
p:deduct	I=A_
p:deduction	Z@a@
p:default	@aFF
p:del	g"_4
p:delay	<@Cf
p:delight	7CMc
p:delinquent	4FBp
p:deliver	=IGe
p:delivery	F>:e
p:delorme	;9Hj
p:dem	ZB[<
p:demand	m?B6
p:demande	D5>j
p:dental	MK9[
p:denver	JD>c
p:dep	HB@i
p:depart	IECa
p:department	:1Hv
p:departure	cB<A
p:deposit	d94N
p:depot	T>G[
p:der	?;Ld
p:dermot	=FdA
p:derrama	dB<?
p:des	G1dM
p:description	@LNa
p:deshalb	N;aH
p:deshkar	[<<T
p:designation	B@Le
p:detail	8H]T
p:deux	?BFd
p:development	a@@J
p:deze	GC7g
p:dhr	EBHb
p:di	QOa@
p:did	M[=I
p:didn't	a?N@
p:diese	>:]Q
p:diesel	JX:W
p:difference	a@DM
p:different	<Ej7
p:digital	XK<S
p:dinner	/c;a
p:dir	K<]I
p:direct	R/TQ
p:directly	<JBh
p:director	8>aa
p:disc	@aGF
p:discharge	X@A[
p:disclosure	FFKd
p:discount	@aGO
p:distribution	<HNf
p:district	K>UU
p:dit	[=PC
p:divid	IB9_
p:dividend	-<Vl
p:dlamini	=GKh
p:do	76hP
p:dob	7d3I
p:doc	BBJe
p:doctor	P4XS
p:doe	H@?c
p:does	:SHY
p:doesn't	j8W2
p:dog	C_;O
p:doing	:R_D
p:dollar	BT8Y
p:domain	4X9P
p:don't	dKAB
p:door	53Jq
p:dose	/6Tc
p:dossier	Z<XA
p:dot	V>>R
p:double	P>ZN
p:dove	=^JE
p:down	[D+T
p:dozen	H9Mh
p:dr	?25q
p:draft	b4YK
p:drain	U=9V
p:drainage	]A<G
p:dram	BLIa
p:draw	B:5o
p:drawn	K9VR
p:dres	O<Ja
p:drive	1Ji>
p:drop	a?<P
p:drove	U?IP
p:dry	LQ:Y
p:du	V2=a
p:due	[,KP
p:dues	a5WC
p:during	[Q9K
p:duty	p=39
p:dwayne	>_DD
p:décembre	Z>BO
p:día	2=Pg
p:días	[Y??
p:e	BK#h
p:early	W=>U
p:earn	1VWR
p:earning	:ALj
p:east	N6K^
p:easter	6CKh
p:easy	K:YO
p:eat	?X>[
p:eb	FELa
p:ee	BGKa
p:eee	@EEd
p:een	L@=^
p:eens	DAa@
p:eerste	AAAb
p:effect	5I>k
p:effective	=m+>
p:eggs	CG=c
p:ein	QH3X
p:eine	?ODa
p:eingegangen	C:Ci
p:einkommensteuer	FCKa
p:either	B:8m
p:el	^@:O
p:election	<?f>
p:electoral	I>Hd
p:electric	+RDh
p:electricity	^C?K
p:eleven	?dUF
p:eligible	:KLg
p:else	6WFW
p:emergency	AJHa
p:emi	EBEb
p:emil	cK8D
p:employ	Q7UX
p:employee	3+D~
p:employer	23_a
p:employer's	EaFD
p:employment	-FWe
p:empty	X@AU
p:en	P9FW
p:enclos	M%Wa
p:encore	Y@BN
p:end	Md6>
p:ende	;YY:
p:ended	B>T^
p:endet	2:Jh
p:ending	=aSH
p:endorsement	KdL<
p:ends	[]E:
p:endur	CBFc
p:energy	LZ>P
p:enfant	G@Lc
p:engineer	U5TS
p:enjoy	W9Ka
p:enrolment	S@>Z
p:entitlement	SZ<H
p:entri	V@WD
p:entro	V:9a
p:entry	TL1S
p:entsprochen	CJKa
p:equipment	FcW9
p:er	N=LY
p:erhalten	A<?e
p:erreur	d;7E
p:error	:??h
p:erstattung	8FFf
p:es	F5Jf
p:esposito	CO@X
p:essensgeld	fCI;
p:essential	aGN?
p:est	W*6X
p:estimada	0Y=W
p:estimado	-YAa
p:estimat	g:>>
p:estimate	T3:_
p:está	Q=?S
p:et	:XPS
p:eur	e"AM
p:euro	c",T
p:evaluation	DHFa
p:even	N?]F
p:evening	gDJ:
p:event	2CBh
p:every	0G=u
p:everybody	<B_P
p:everyone	2ZHa
p:examin	WYV7
p:examination	p867
p:example	.[4P
p:exception	?KBd
p:exces	>B=j
p:exchange	]:GI
p:excit	fEJ;
p:exemption	;^KH
p:exigible	O<:a
p:exp	C=Gg
p:expect	=As*
p:expens	D>Cb
p:expir	Ma,I
p:expiration	?l@6
p:expire	8]YB
p:expiry	,u,4
p:extend	'r,C
p:extension	cC@B
p:extra	[I>L
p:eye	FN<d
p:eyes	8=T_
p:f	5P2g
p:facture	^?CI
p:fahrzeug	?Y=M
p:fail	_XR;
p:fairbairn	I=Nd
p:fall	Y<=R
p:famili	[2VK
p:familie	P]=F
p:family	NRd:
p:fancy	:;Ra
p:far	bR;;
p:fare	F;^K
p:farm	B^>K
p:fast	/a:W
p:favorable	=L>_
p:fd	>UKT
p:feb	jJ<7
p:february	I?YR
p:fecha	DX4Q
p:fed	EDMa
p:federal	=IIg
p:fee	qD+=
p:fees	m"5E
p:feet	CAd?
p:fell	a=GK
p:fellside	>T@]
p:femi	?F;h
p:fence	X^:A
p:ferreira	4RI_
p:ferri	L?Mc
p:fetch	]>Y?
p:fibre	GBIb
p:field	V?@V
p:fiesta	L>Mc
p:file	OR2T
p:filing	Z=EZ
p:fill	W6.e
p:final	9M=i
p:finance	b@8C
p:finch	EU<S
p:find	XO<S
p:findet	=:T[
p:fine	e:ID
p:fire	*^[@
p:firm	OJ@]
p:first	b,PM
p:fish	;Y6X
p:fitnes	;i<D
p:fitt	?)Dm
p:five	W^,B
p:fix	;cJD
p:fixed	WnA-
p:fk	>DAf
p:flat	a^)=
p:flexible	;;dE
p:flight	@,Jl
p:flood	<Q7g
p:flower	U@]>
p:flown	X_B=
p:flue	P<Ha
p:fly	BCaE
p:food	4a_@
p:ford	@VIO
p:forgiven	CFKa
p:form	<'pB
p:fortnight	eSC8
p:foster	@V=Z
p:found	NW:P
p:four	EP0a
p:fr	@?]L
p:free	424}
p:freeze	@@;f
p:fresh	;>ZT
p:fri	C=^I
p:friday	=3Dj
p:fridge	8UZK
p:friend	YM3R
p:frist	YG=O
p:from	6ZLX
p:front	;FHg
p:frozen	[E@J
p:fuel	a<CQ
p:full	MY@N
p:fully	2@Yd
p:fund	g6>G
p:funeral	hIC7
p:furniture	>EEc
p:further	64Wg
p:fällig	@EBe
p:für	PT;Q
p:g	PU:O
p:g'day	;GaU
p:gafa	CBGd
p:galette	?C>h
p:garage	YJ>S
p:garden	<P[T
p:gas	:XTL
p:gate	U5^C
p:gavin	=AGh
p:geachte	_E?E
p:geb	FFFd
p:geboren	??Di
p:geehrte	AW>T
p:geehrter	:W>S
p:geld	FC@c
p:gemeente	BFAe
p:gender	AGBg
p:general	2Q;e
p:gentile	1?R_
p:gentle	a[A=
p:gesamt	aCAC
p:get	%O.s
p:gethin	=VMY
p:gets	c4GF
p:gett	7^VJ
p:gift	&k,I
p:giro	aE]9
p:giving	?BW[
p:glas	=KHc
p:glass	G=SW
p:glycin	G>Jg
p:gmbh	<?Ad
p:go	W<SK
p:goes	K3La
p:going	Ac+Y
p:gold	?4Cl
p:golden	BEDb
p:gone	D>2h
p:good	DeEG
p:got	<GU[
p:govern	;ILf
p:gr	>ZDU
p:grade	SYV@
p:graduation	HKa@
p:grant	@Q9_
p:grati	8DO_
p:green	;aDH
p:gros	?^GL
p:ground	[;TF
p:grove	RB<[
p:grower	ALJa
p:grupo	8B:j
p:gst	a?2Y
p:guarante	?MKa
p:guarantee	;]]?
p:guest	<;Z[
p:gunsten	J;B^
p:guten	;R@X
p:guthaben	%5Ts
p:gutter	N=@Z
p:gwen	;JE_
p:gültig	4k:?
p:h	W.^I
p:ha	H=0c
p:haben	Ja+L
p:had	^a<;
p:haggi	?BP_
p:hale	_?CJ
p:half	k00J
p:hall	KQh;
p:hallo	HgC<
p:halv	oGF0
p:hang	YU>H
p:hannah	E=Cg
p:happen	e<JG
p:happy	^XH@
p:harbour	:TQX
p:hard	>>:j
p:hart	=GNe
p:has	SY/R
p:hasn't	Oh98
p:hasta	@95k
p:have	5RcL
p:haven't	=lR6
p:having	<^AR
p:he	M@Aa
p:he'll	<FaS
p:head	qT6.
p:health	La[<
p:hear	/DWa
p:heard	IcW6
p:heat	6_9a
p:hebden	JVa?
p:hebt	><@g
p:hedge	HS=Z
p:heeft	Y75O
p:held	a/MM
p:hello	0lj1
p:help	)ZCc
p:her	aN@I
p:here's	OZY@
p:hereby	VEd9
p:herr	2g7C
p:het	cSS-
p:hi	DSh?
p:hiermit	5U?S
p:high	e9?G
p:hill	HFIa
p:him	R81a
p:hire	RE@T
p:his	b5=N
p:history	B@Hh
p:hiya	Ha;I
p:hoa	eCS8
p:hobart	W;@c
p:hola	+_;M
p:hold	Z6OT
p:holder	6c0G
p:holiday	X*ZW
p:holli	BGaC
p:home	J9eJ
p:honda	F5Mm
p:hook	MA<b
p:hospital	bH.K
p:host	:XHS
p:hotel	988p
p:hous	R1B^
p:house	WF?O
p:household	H5VW
p:how	HcCG
p:hr	8<>m
p:hull	HECa
p:husband's	=FJf
p:hut	@<^O
p:huur	[9RG
p:huurcontract	>WBS
p:huésp	@GNc
p:hx	CaIE
p:hyde	M?Kc
p:i	BdEM
p:i'd	^>5L
p:i'll	]V3F
p:i'm	aIQ?
p:i've	]^R5
p:iban	>BFh
p:ice	_B<O
p:ich	Z]3@
p:id	1WYJ
p:if	W+KY
p:ignore	AG@c
p:ihnen	%^IW
p:ihr	B[?S
p:ihre	2dCV
p:ihrem	4VMW
p:ihren	>Y;a
p:ihrer	8W<S
p:ik	a<<D
p:il	EaEH
p:im	Qb:F
p:immer	FKDa
p:important	>@Kh
p:importe	N:_I
p:impos	XDY;
p:in	D?Na
p:inc	G:Bh
p:inch	?>Mh
p:incident	B>He
p:incl	d?JL
p:includ	^P7G
p:income	85Rf
p:increase	?@_L
p:inform	eYB4
p:information	0O3f
p:inspect	8[LK
p:inspection	9KN]
p:install	5Y=[
p:installment	LP:V
p:instalment	vS-+
p:instead	/]WP
p:instruction	NJ@Y
p:instrument	?BLh
p:insur	<Z<Q
p:insurance	;p+B
p:insurer	aGY8
p:int	2?Gn
p:interest	M@;a
p:interim	7AGj
p:international	KaLA
p:internet	>YLS
p:interview	^HS>
p:interviewer	@Ec@
p:into	TMb9
p:inv	U=@R
p:investment	A7Hi
p:invit	:^[A
p:invitation	=V;]
p:invoice	c%)P
p:ip	BKMa
p:iqbal	I@Ke
p:iron	ZB=M
p:ironbark	>NBa
p:island	A=Ki
p:issu	]dF4
p:issue	Pj.;
p:it	PQ[?
p:it'll	=ZFM
p:it's	ESl7
p:item	E<]O
p:its	>8;o
p:itself	9>Of
p:j	3<5s
p:jaar	@]KK
p:jab	;:=i
p:jahr	bK@@
p:jahre	;YEU
p:jahresbeitrag	_A=F
p:jame	@XHK
p:jan	oHC2
p:januar	fGE:
p:january	d13L
p:january's	@WHR
p:janvier	OE>W
p:je	9QNa
p:jean	AKKa
p:jess	9LNh
p:job	0E;p
p:john	4=Eq
p:join	+9_^
p:jona	]B@R
p:jonna	R@GY
p:joseph	;ABg
p:journey	D8Hj
p:judgment	W?AQ
p:julie	I>Md
p:jullie	94aW
p:july	;:]c
p:june	S:;]
p:junior	c0a<
p:junta	dB9?
p:juror	B@^L
p:jury	70_]
p:jusqu'au	Ef3=
p:k	EV.T
p:ka	C4Jo
p:katz	GBGa
p:keep	UV@H
p:keeper	_D]<
p:kein	Y]F<
p:keine	:BKg
p:kennel	;N>b
p:kenneth	HEFb
p:kennzeichen	GbI@
p:kenteken	H@Bb
p:kestrel	FDIb
p:kettle	FIBa
p:kg	QW@M
p:kia	<B[V
p:kids	?8aX
p:kind	G[8R
p:kindly	R9LS
p:kit	8YTR
p:kitchen	MA2d
p:kl	7[:M
p:klaar	0DWa
p:klantnummer	_?KG
p:km	aFY9
p:know	9YPR
p:kommt	?U8T
p:konto	N9SU
p:kowalchuk	WU?F
p:krijgt	)8Xf
p:ksh	m""J
p:kw	?@Ak
p:kwabena	DCGd
p:kyc	>@aO
p:kyle	HGIa
p:küche	Z[D<
p:kündigung	2S3a
p:l	.GOh
p:l'année	D??d
p:la	e2W?
p:label	Fb:B
p:labour	5aKY
p:ladi	bG9B
p:lady	8LHi
p:lakeshore	?NOa
p:lamb	BDIb
p:lamp	A;^N
p:land	a?VD
p:landline	X>@X
p:lantern	=@8q
p:laptop	AC;c
p:large	8<^V
p:las	.1eM
p:lastschrift	HFBa
p:late	R.RR
p:later	/+Uk
p:latest	38Om
p:law	:PA^
p:lawn	A=>h
p:le	OFe=
p:league	BIKa
p:leak	VUT?
p:learn	=EAj
p:lease	"c-W
p:least	>aFL
p:leav	>VIW
p:leclerc	Ue;:
p:lee	CHHc
p:leed	<CfA
p:left	CxB4
p:legal	=>@i
p:leider	WPY;
p:lender	P:=^
p:lens	BdH>
p:leo	bI_5
p:les	a.UI
p:less	K31j
p:lesson	h(3D
p:let	kL-<
p:lets	;fBB
p:lett	8WBT
p:letter	Y1QQ
p:letting	E5Jk
p:lettre	@;<f
p:levy	g1.C
p:lhr	FBc>
p:liable	n>A4
p:library	JJf=
p:licence	:c>H
p:lidl	CCEc
p:liebe	X(aE
p:lieber	5VB]
p:liegt	?S@Z
p:life	;aKL
p:lifetime	IcE=
p:light	8U:Z
p:like	UIc9
p:lime	DAAb
p:limit	a_:E
p:lindqvist	AL4c
p:line	>-Hn
p:ling	@DFa
p:lion	B@YQ
p:lis	FAc?
p:lisbon	F=Ef
p:list	&8ka
p:listen	IECa
p:litre	?>Fh
p:little	O*,d
p:ln	AGHd
p:loan	O:]L
p:local	7;>n
p:location	?b=D
p:lockridge	?ZFL
p:lodg	=Kc@
p:lodge	BHFd
p:log	;F:h
p:logement	[>CN
p:long	IZ7O
p:longer	L[[>
p:look	@fOC
p:lose	R>?_
p:lost	X7BQ
p:lot	_7+T
p:lots	aH^5
p:love	CaME
p:lovely	4SaK
p:lover	;FHg
p:low	LT=R
p:lowe	BKKa
p:lower	M6SV
p:loyer	I<@^
p:ltd	E2<q
p:luc	@aHI
p:luck	BL<e
p:lucky	>AAf
p:lump	;EGh
p:lund	BL5a
p:läuft	;hA:
p:m	>MWR
p:ma	V>FT
p:macht	WD<V
p:madame	OS,R
p:mahnung	Y?DQ
p:main	Q5XS
p:maintenance	q-3@
p:make	@M<c
p:making	S6YT
p:male	?9?p
p:malik	FfD;
p:man	HM7b
p:management	BEDd
p:manager	M;Kg
p:mandat	6cDB
p:mani	K=Kd
p:manoel	CBCc
p:many	1:gO
p:maps	RV]=
p:mar	_?>G
p:march	fAE?
p:marco	;<:i
p:mardi	U@;Y
p:margaret	B^:U
p:marine	?WJS
p:marisol	Ag=@
p:marital	B:;g
p:mark	8X@Z
p:market	C>W^
p:marlow	@Q]E
p:marriage	K@@a
p:mary	9F=j
p:masern	HEHa
p:mastercard	a7DZ
p:mat	5>af
p:match	Y@6]
p:mateo	a1=V
p:material	8@Dm
p:maternity	1QU]
p:math	>GDg
p:matrícula	EGFa
p:matter	W9ZG
p:matur	0XbF
p:maturity	3]JQ
p:maximum	BK?b
p:may	@OQT
p:md	FBHc
p:mdm	QS9V
p:me	_:FN
p:mean	W@VF
p:measure	DAbC
p:medical	=XHT
p:meet	A'y2
p:mehr	@a=U
p:mei	ADaD
p:member	H>]P
p:membership	Xh96
p:menb	8=e>
p:mend	FEi8
p:mendez	CBCc
p:meneer	BP?U
p:menon	N8Oi
p:merci	:8YW
p:mes	Y??O
p:mess	@GJd
p:message	@:Jl
p:met	-;^]
p:meter	[->X
p:method	U1YK
p:mevrouw	XP<K
p:mick	BCEc
p:microsoft	M@Ma
p:mid	@F_D
p:midnight	@1aN
p:miete	;=bD
p:mieter	AFIa
p:mile	A^Y<
p:mileage	?BHe
p:mill	X?]A
p:millbrook	=DEj
p:million	:HIg
p:milner	AF@e
p:min	gDF;
p:minimum	WG7P
p:minut	(@=z
p:minute	DJ?g
p:mir	OG?[
p:mise	HCMb
p:miss	I.Fj
p:mistake	^@MD
p:mit	(IW_
p:mme	9aTG
p:mo	?[DM
p:mobile	ha<3
p:mode	_B@H
p:mois	=>ZX
p:mokoena	bGCH
p:mon	62YZ
p:monat	]J?E
p:monate	L_@G
p:monatlich	>HLa
p:monday	EM5f
p:money	aA?O
p:monsieur	?a-L
p:montant	R=ET
p:month	WL,T
p:month's	W<>X
p:moor	^a><
p:more	ac>7
p:morn	,U_I
p:mortgage	8UOT
p:moss	::Go
p:most	Q;PU
p:mother	ECDe
p:mother's	HBIe
p:motor	:^9V
p:move	HI<j
p:moving	"a?a
p:mr	%VU[
p:mrn	C<Ch
p:ms	/@Zd
p:much	_7?K
p:mulhearne	He7B
p:mum	?Vf9
p:mumbai	G7Cm
p:mump	HEHa
p:museum	@_LC
p:music	@aYC
p:must	aaL8
p:mutuelle	Z26^
p:my	Z>KQ
p:möglich	:B=g
p:n'est	<bBG
p:naar	NVX:
p:nach	a49F
p:nachzahlung	J?CZ
p:nadia	GJEa
p:nair	IJaB
p:name	7NAb
p:nashik	aFGC
p:national	;a@M
p:nd	P:8X
p:ne	HR<Y
p:nearly	Hu31
p:nee	:GJf
p:need	.Ja[
p:neft	=H^L
p:neighbour	H5Sa
p:neo	?VKV
p:net	Y)0V
p:netto	1>Co
p:network	?JA]
p:neue	?@Pa
p:neuer	@EJa
p:neuter	IQ>a
p:never	d^2.
p:new	I"Kl
p:news	/Y_G
p:newsletter	FAKa
p:nexgen	;e-B
p:next	S;[M
p:nf	3;7n
p:ngozi	?VMU
p:nguyen	HaKB
p:ni	9>=i
p:nicht	^:e2
p:niet	Y*]E
p:nieuwe	6@Gj
p:nil	M?1b
p:nimbusbox	=_IE
p:nine	JaU>
p:ninety	a@KH
p:no	,^OW
p:nobody	^WA:
p:noch	aWL8
p:nog	_^.8
p:non	V77U
p:none	T6FY
p:noon	67Hi
p:noreen	Ug>7
p:normal	DB=g
p:normally	@IGf
p:northern	:@a[
p:not	E[8[
p:notary	39Tm
p:note	UJa@
p:noth	1M8k
p:notic	PG2a
p:notice	I1Pa
p:notre	Za1;
p:nous	8FbO
p:november	gB>>
p:novembre	b;BF
p:now	dRR8
p:nowak	J?^O
p:nr	*a8W
p:nudge	RSa:
p:number	a[4B
p:numéro	<lB4
p:nur	51Jl
p:nursery	aL@G
p:o	OB8_
p:ob	=?Gg
p:ochoa	B]@G
p:october	e<?C
p:oe	KHFc
p:off	C*5~
p:offen	k87;
p:offence	J4Ta
p:offer	2BBq
p:offerte	:X:T
p:official	@VJY
p:oh	?IFf
p:ohne	@VFW
p:oi	=VMY
p:oil	HKEa
p:okafor	@CCd
p:okonjo	9gI;
p:okoro	LaJB
p:old	>LXX
p:oluwaseun	;aBI
p:once	VD/Z
p:online	Z0[B
p:only	=:)s
p:ons	;G_K
p:oops	g>C<
p:op	7TEa
p:open	G#aa
p:operator	AaBB
p:optician	:LaE
p:option	JLAa
p:optional	F>Eb
p:or	;/_a
p:ora	<B[V
p:order	Y"<a
p:ort	<7Aq
p:ortega	>RM]
p:other	X0/a
p:otherwise	<89o
p:ours	<Y[N
p:outage	FGFe
p:outside	Y^6>
p:outstand	^%TJ
p:outward	Ma6D
p:overdraft	VY<F
p:overdue	g43E
p:overnight	aHGB
p:overpaid	G?A_
p:overstay	@=Jf
p:owe	aM<G
p:owed	;><l
p:owes	eGB=
p:owing	[.7a
p:own	=I=k
p:owner	cL?F
p:ownership	?@Ic
p:oyelaran	D?Dj
p:p	<VNR
p:pa	5u>-
p:paciente	O:GZ
p:pack	Rb-F
p:package	7^CZ
p:paga	[78Q
p:page	a"=W
p:pago	k>?7
p:paid	VG0^
p:paiement	cDA@
p:paint	EHKa
p:panel	9gB@
p:papadaki	AHEe
p:paper	d,SB
p:par	OW%Q
p:para	a51K
p:parade	<aGJ
p:parcel	J?K[
p:parent	M"mA
p:parfitt	I>Md
p:park	5eKG
p:part	gOa+
p:parte	TD=T
p:parti	;GHi
p:participat	CBFc
p:partir	6@8o
p:pas	YF2P
p:pass	/lEA
p:passport	;ZER
p:passé	DB>c
p:patience	?MKb
p:patient	A4Vb
p:patient's	R@AV
p:patrol	DO@Y
p:patron	>D7j
p:paul	B@Je
p:pavilion	JJc>
p:pax	DGFi
p:pay	X"OZ
p:payable	?"a^
p:payer	_6W@
p:payment	xF>0
p:paynow	99YY
p:payout	4CDl
p:payslip	7KNi
p:pedi	K=Kd
p:penalty	S-WL
p:pennine	9=Fm
p:pension	F'5r
p:pensione	CEHa
p:people	[=[A
p:per	[N?H
p:perform	6=_[
p:performance	LaNC
p:permanent	M>Ob
p:permission	CeJ<
p:permit	HmH6
p:person	E..q
p:pesa	=F=j
p:pest	LcN>
p:pet	S?6d
p:peter	=>:o
p:peugeot	FELa
p:phone	Y@TH
p:photo	0HcD
p:photograph	;C[W
p:piano	bE>F
p:pick	F3ZV
p:pink	cLG>
p:pizzeria	E>Cb
p:plac	FB?c
p:plan	MfV4
p:plann	PC>e
p:plant	WR@L
p:plate	JmP4
p:platinum	F?Jb
p:play	5W;e
p:plaza	J<cA
p:pleas	=@Eh
p:please	D"iO
p:pleasure	?29t
p:pledg	a=@I
p:plot	eIS;
p:pls	eEB=
p:plumber	PA<a
p:plus	A&Ih
p:pm	&DkJ
p:pnr	HDMa
p:po	cRE;
p:pocket	gY65
p:point	HX:Q
p:policy	@jHA
p:policyholder	;IFa
p:poll	<EZO
p:pool	?72r
p:poor	?NKb
p:por	_0/Q
p:port	BCLf
p:portion	Y?5U
p:pos	?C8q
p:position	?OAd
p:possession	>Z]@
p:post	ESaB
p:postpon	I@Ib
p:pottery	=PaH
p:pound	m7M.
p:pounder	A>De
p:pour	c,@^
p:pp	<FDh
p:practice	DCFc
p:practis	HcT8
p:prairie	?W?S
p:pre	?73q
p:premier	BA?d
p:premis	?gA<
p:premium	h^"7
p:prepaid	/g8D
p:prepar	TaD<
p:pres	UD>U
p:prescription	5aNQ
p:present	0FId
p:presentation	HNAb
p:president	@CHg
p:pressure	>?[T
p:previou	1BIv
p:price	:="v
p:primary	@CO]
p:prime	@=Va
p:principal	7^[E
p:print	H6R[
p:prior	ZH>P
p:private	]S<H
p:priya	@ME]
p:prize	K==a
p:process	/aEV
p:produc	:GKi
p:product	;]?Q
p:program	78;p
p:programme	EAIf
p:proof	;DaM
p:propane	EIGc
p:property	Y[8>
p:propos	D?YU
p:proprietor	:cJG
p:protea	bXL9
p:protect	?bID
p:protection	HN<X
p:provid	Y?HR
p:provider	:aAE
p:provision	dJL;
p:pruitt	X@BM
p:prämie	;UH_
p:prélèvement	cFDD
p:préstamo	]8e3
p:pt	>GKe
p:pta	^ES=
p:pty	G@Gb
p:public	55Yc
p:pugh	>MLe
p:pump	8W[I
p:pune	?]JR
p:purchas	>a8P
p:purchase	R5E[
p:purpose	B1Go
p:pvt	F;Hg
p:póliza	L]7M
p:qn	FELa
p:qty	GKCa
p:qualify	>ZLX
p:quarter	i32@
p:quarterly	Ka=D
p:que	Lj)@
p:question	16Ra
p:questionnaire	B;dI
p:quick	[a<;
p:quintero	G9Mh
p:quiz	9A;i
p:quot	>KHe
p:quote	G?>a
p:qx	TW>L
p:r	q*;F
p:ra	AA>h
p:rabi	3AiC
p:rack	MC<^
p:rahul	EHKb
p:rais	dF@@
p:random	>GVR
p:rappel	]=V8
p:rate	Rd3E
p:ratenkauf	=C?f
p:rather	]8c3
p:rawcliffe	T[;E
p:ray	5IW]
p:raymond	Ia[?
p:rd	aG<I
p:reach	QT8P
p:read	E5Kd
p:reader	6B9m
p:ready	_/g,
p:reason	7-Rg
p:rec'd	d?CD
p:recall	27dV
p:receipt	>1Fq
p:receiv	N.6g
p:receive	=VMU
p:reception	aCO@
p:rechnung	H-6m
p:rechnungsbetrag	fDH:
p:rechnungsnummer	BDLa
p:recibo	[?;I
p:recipient	?a=E
p:reckon	B=He
p:reconduit	<[9R
p:record	=RLX
p:red	@a?T
p:reds	B@Fe
p:ref	2JBf
p:reference	YN=I
p:refill	DfL9
p:refund	/-Os
p:refundable	a=?J
p:refuse	]GW=
p:reg	7_>L
p:regal	B@Fg
p:register	?GRa
p:registration	bf34
p:registry	QG=]
p:regret	UI<P
p:regular	dEG>
p:rehearsal	69Do
p:reimbursement	JeK=
p:releas	:CAh
p:release	<>:h
p:relief	9GMh
p:remainder	>Ya>
p:remboursement	5FDj
p:remedio	A:=i
p:remember	;P[W
p:remind	eGD?
p:reminder	mQ18
p:remov	9BCi
p:removal	?BJf
p:renew	Zc)E
p:renewal	aR3C
p:renshaw	HGIa
p:rent	~B8*
p:rental	HY^?
p:rente	EC?a
p:reopen	ALaB
p:repa	kBF5
p:repair	S6aP
p:repay	d;:D
p:repayment	r981
p:replacement	M=9]
p:reply	5=-s
p:report	52dT
p:representativ	BGDb
p:republic	??Al
p:request	M"Ua
p:requir	DBDb
p:reserv	f1^1
p:resident	0[6V
p:residential	DDAk
p:resignation	I<Hd
p:resort	D@Ia
p:respondent	8GBi
p:rest	L9[I
p:restart	b<9G
p:reste	gj/)
p:retain	Cc;A
p:retir	;O_I
p:return	_>OD
p:revenue	[>BN
p:reçu	T2<^
p:ridzuan	DFGc
p:ring	L<VS
p:rise	XD_=
p:river	85;k
p:riverside	JO?Y
p:rm	L=>_
p:roam	V^>?
p:rod	@^BF
p:roll	<P4a
p:room	QT]6
p:root	BGJb
p:rosalind	EeCA
p:rose	=FJe
p:rota	9FW^
p:rotten	@LHc
p:rout	CBJd
p:row	<TVQ
p:roy	GCJc
p:rs	iF,E
p:rue	@:T_
p:rule	mR6.
p:rush	F<>g
p:règlement	?@?e
p:réception	ACHa
p:réglé	?<4o
p:régulariser	GE;d
p:röteln	HEHa
p:s	2SEe
p:s'élève	jKL6
p:sa	E@Ii
p:sacco	9KFj
p:safe	9==i
p:safety	4aRC
p:said	eZ';
p:salary	51At
p:saldo	G:Ba
p:sale	P(N]
p:salina	E<Fe
p:salty	C:Oh
p:same	3K[a
p:sample	FN?Z
p:san	UR^8
p:sander	T=FW
p:sanz	@@Gg
p:saoirse	M?;b
p:sat	N2MY
p:satisfactory	A=5o
p:saturday	D1ZZ
p:sauf	c31O
p:save	S24^
p:saving	,<Aw
p:say	3bTG
p:saying	[H@J
p:says	S/HY
p:sc	UQ5Q
p:scan	a=a7
p:schedul	>7Xa
p:schedule	fM9A
p:scheme	e<1E
p:schlussrechnung	Q?EV
p:scholarship	1McH
p:schon	?GXS
p:school	K2Dd
p:schule	A^<I
p:science	a?8S
p:scout	]@a=
p:scrap	<NNd
p:screen	AL?^
p:sdge	^C@I
p:se	7NKc
p:sea	@EYR
p:season	Jf'G
p:seat	GbHF
p:second	V>c>
p:section	T+3e
p:secure	F@Fa
p:security	@F?c
p:see	E;Ak
p:seeing	?DW]
p:seen	0LX_
p:sehr	5_7Q
p:seit	SR8Q
p:selangor	:EDj
p:selbstbeteiligung	?EAh
p:select	<<<n
p:self	a<@G
p:sell	5D4n
p:seller	BIa@
p:semester	^Z<A
p:semesterbeitrag	R?GR
p:send	PN:X
p:sent	a-PJ
p:separate	BHHc
p:september	;I@f
p:sera	/C]R
p:serial	9^>I
p:serv	Z2@W
p:serve	DId>
p:server	7JLh
p:service	2OP[
p:session	b@1M
p:set	a%VJ
p:settl	DV0d
p:settle	N9Ba
p:settlement	[@DL
p:seven	5YIU
p:sewer	j>H5
p:sex	=T;X
p:señora	CaJ@
p:sgd	aAAH
p:shall	BaMA
p:shar	K6SX
p:share	P/JY
p:sharma	FHLa
p:she	<8Z[
p:shed	<WNW
p:sheet	2A2r
p:shift	57Cs
p:ship	X>GO
p:shop	OV+R
p:short	V6NQ
p:shot	J^<O
p:should	EKj;
p:show	N&Cl
p:shown	D8Ab
p:showroom	AaCG
p:shri	9=Il
p:shut	.Daa
p:si	^_62
p:sich	U:a@
p:side	:QNX
p:sie	?>@j
p:sig	BC@i
p:sign	D9eI
p:signature	e-DK
p:signor	:FaO
p:silver	67[b
p:sim	4^9Y
p:simply	EJFb
p:since	akD0
p:sind	U4IT
p:singapore	d=[9
p:sink	^8:O
p:siobhan	>?Mi
p:sister	<88r
p:sit	DIGb
p:site	<j.G
p:siti	GBCa
p:sitt	Y^:?
p:situé	DDIa
p:six	RUa>
p:sk	=e6=
p:skiing	DC@f
p:slat	GO?Y
p:sleep	3W?V
p:slip	TP<O
p:slipp	OV;R
p:slx	KbL=
p:smallest	gJ:>
p:smith	9BHj
p:smoke	:aO8
p:smt	<5Dl
p:so	G=XY
p:society	aLZ<
p:sock	9Fe@
p:sofa	==Va
p:software	A<Ji
p:softwork	G>Kc
p:soit	Q@UM
p:sold	,Ga[
p:solicit	@HbA
p:someone	=Cg<
p:someth	0;eX
p:somme	P;TP
p:son	STd8
p:sons	49Zg
p:soon	L^=K
p:sorry	[%1f
p:sort	J8<h
p:soup	@KP^
p:source	GALa
p:souscrit	C;Ef
p:spa	?]CP
p:special	>2Yg
p:spectacular	JVa?
p:speed	<BYZ
p:spend	1,a]
p:spent	?cP<
p:split	a>@E
p:sport	UVZ;
p:spread	s;W)
p:spätesten	7CW]
p:squad	iGB7
p:square	F=W[
p:sr	84Cu
p:sra	<MD]
p:st	ICDa
p:stadtwerke	B>Dc
p:stage	X=AP
p:stair	8aX:
p:stall	eAG?
p:stamp	OL4_
p:stand	aHMB
p:standard	1U5a
p:start	EN=[
p:state	H7El
p:statement	]"6j
p:station	1J]Q
p:stationnement	YV_5
p:statt	I7WR
p:statu	=V+^
p:stay	YUb4
p:steht	9ZGT
p:step	S=^=
p:still	qOM)
p:stoke	CILa
p:stop	A1^V
p:stopp	W=0_
p:storage	g^80
p:store	KS=T
p:storytime	CEaB
p:straight	:D@f
p:strand	DaHC
p:strata	aI@B
p:street	DY=U
p:student	h@IH
p:studio	^9CS
p:sub	T_F>
p:subject	TN/a
p:submitt	S<VK
p:subs	Ra<E
p:subscription	la%4
p:succeed	@YLX
p:successful	EACa
p:such	@;Ai
p:suit	@?X[
p:suite	nFB5
p:summary	6?Eo
p:summe	X>EO
p:summer	]^T7
p:summon	YC]@
p:sun	<7a^
p:sunday	J4QZ
p:super	:CKh
p:supply	PB?[
p:support	Ya=@
p:sur	EE>_
p:sure	H=[S
p:surf	>;Gh
p:surgery	X6-_
p:survey	<2Nf
p:surveyor	UG@S
p:susan	BJLc
p:suspend	S=aG
p:svwz	46@t
p:swap	<DV]
p:swim	BU?Z
p:swimmer	aYN8
p:switch	0AQl
p:sydney	><Ya
p:system	AH;g
p:szymanski	JBLa
p:t	8UHY
p:tab	_9:L
p:table	^-AQ
p:tacitement	;g>;
p:tag	-_-]
p:tage	@AGf
p:take	J5XV
p:taken	AeLJ
p:taking	;b@F
p:talk	:3Xl
p:tamil	CEaB
p:tan	91@m
p:tandartspraktijk	FBJc
p:tank	LYU>
p:tanvi	d<9C
p:tap	:3?l
p:tard	6A5q
p:tare	;O?[
p:tariff	L57f
p:tarjeta	=;S^
p:tax	a8?R
p:taxe	X@BO
p:taxed	9HEi
p:taxpayer	=BKk
p:tb	>QGX
p:tds	6GDk
p:te	b6;J
p:tea	?<<i
p:teacher	;AaR
p:team	NO8T
p:technique	HGIa
p:tel	Y@ER
p:television	ADHe
p:temporary	FdH:
p:ten	ZdA4
p:tenancy	F^?K
p:tenant	:YUV
p:term	bV8?
p:termination	>WFR
p:terrace	JU=T
p:terug	.=:r
p:test	2aYF
p:th	aHb/
p:than	MI;a
p:thandeka	WaI6
p:thandi	ABJe
p:thank	=?Hh
p:that's	LM"g
p:their	A^a=
p:then	0I;q
p:theo	GIaC
p:there	:7Ko
p:there's	PT_=
p:thereafter	>CId
p:therefore	NWU?
p:therm	EIIc
p:thesi	S?XI
p:they're	JFIa
p:thing	8EV_
p:think	57Rl
p:thirty	>ANf
p:thornbury	CC<f
p:three	Yi">
p:through	0^ZN
p:throw	EBBc
p:thru	9N<]
p:thu	87j;
p:thur	A8[c
p:tick	[=DM
p:ticket	;aAX
p:tidwell	dV@9
p:tiene	O:<_
p:tijd	5]<L
p:till	j)DP
p:time	O]S=
p:tin	OP5Y
p:titl	CBFc
p:title	6.,~
p:titre	>ZWE
p:titular	<Y>O
p:to	9@aa
p:today	[4SQ
p:todmire	>FHe
p:together	K64i
p:toll	^G=I
p:tomato	EFEa
p:ton	B=@b
p:too	H9[P
p:took	2Z=Y
p:tot	VE<U
p:total	e"AL
p:tour	U>_A
p:tout	A>@f
p:toward	H>7_
p:towing	EADd
p:town	99Br
p:trade	<UFZ
p:traffic	FI=a
p:traiga	6BRa
p:train	6CS^
p:transaction	4/5u
p:transfer	3*Mt
p:travaux	aD?J
p:travel	/nT<
p:treasurer	JW0W
p:treat	?05m
p:treatment	CFId
p:trial	e[Y1
p:tried	kQ>1
p:trim	kII5
p:trimestre	i=?;
p:trip	YR4L
p:troi	V>AV
p:truck	Ak19
p:trust	YXc/
p:truste	4DLn
p:try	.U-i
p:ttc	aADC
p:tu	FA2f
p:tucson	KCJa
p:tue	:<VZ
p:tuesday	S<[C
p:tuition	?R;b
p:turn	:O+d
p:tv	=7aL
p:tva	fHG;
p:twelve	6UDW
p:twice	(HBv
p:two	Fa<O
p:type	%dU@
p:tyre	a8:T
p:tyrecredit	lBL4
p:uhr	K,ZR
p:um	T4QO
p:un	)VJ[
p:una	aA=J
p:uncle	9F?a
p:und	J);h
p:under	9NOb
p:understand	CEIa
p:une	Q;?]
p:union	Xa>C
p:unit	f11M
p:university	B]]@
p:unles	3/Sh
p:unpaid	f3)K
p:uns	K<ZQ
p:unser	78Hf
p:unserer	A<@f
p:unter	9BPb
p:unus	:iI8
p:updat	19eU
p:update	93a[
p:upkeep	]D>G
p:ups	Ea^7
p:upstair	YE>W
p:upto	ALMa
p:ur	X>a=
p:urn	GGCb
p:us	JQ%c
p:usd	h><<
p:use	A)Ht
p:usual	S7QW
p:uw	C?Gd
p:v	?IK[
p:vacat	F;Lf
p:vacate	B<]Q
p:vaccination	>Hk6
p:vaccine	697v
p:val	@GCh
p:valable	HCBc
p:vale	@GDd
p:valid	=U]D
p:valu	7B=n
p:van	<9W[
p:vanaf	4CXZ
p:vat	q"UE
p:vehicl	CdD@
p:vehicle	=d/K
p:veos	CEGe
p:vereinskonto	aDCD
p:verification	JEHa
p:vertrag	=RNU
p:verwarnungsgeld	j;?8
p:very	)1^[
p:vi	V_;<
p:vicarage	;AAd
p:vice	DEKb
p:vier	FCBa
p:villanueva	<;Gk
p:villier	BEe=
p:vin	>dG>
p:visit	>e5J
p:visitor	D]c7
p:visser	E:Lg
p:vo	CEHc
p:vom	HG<c
p:von	R*;a
p:voor	TP*Q
p:vor	bW-@
p:vos	4k_*
p:voted	=HMc
p:votre	4TWU
p:voucher	Ma+B
p:vroom	2a;M
p:vóór	ID?a
p:w	@SNR
p:wage	&'Wx
p:wait	]U@E
p:waiver	bHI@
p:walk	?=aI
p:want	@VWL
p:war	<<Rb
p:ward	=W8]
p:warehouse	Fa@G
p:warm	?F^F
p:warrant	8b:L
p:warranty	<h>=
p:wasn't	wK5'
p:wasser	U9RP
p:watch	?aBG
p:water	[*%g
p:wattle	LYa=
p:way	TQ5R
p:ways	iAC9
p:we	TMa<
p:we'd	QgI5
p:we'll	8?Eq
p:we're	M:TX
p:we've	MR?U
p:wed	P?a?
p:wednesday	3IYW
p:weds	N?ZJ
p:wee	BLIa
p:week	D__?
p:weekend	P3]M
p:weekly	T9VL
p:wegen	@[7T
p:wei	@:Dc
p:welcome	C9Xb
p:well	0EPd
p:went	UA/[
p:werden	:>^R
p:were	^Q)H
p:what	]B)U
p:what's	RO/Y
p:when	CO0a
p:whether	H@>c
p:which	bY<>
p:while	097o
p:whitby	<8?k
p:white	EgM8
p:who	81Yd
p:whole	E,Ij
p:whose	[B@K
p:why	?85m
p:wick	aM6_
p:wie	7@Qg
p:wieder	8[UE
p:wife	I?Hd
p:wij	L<ST
p:will	4FlO
p:wilt	=_:M
p:window	c4GJ
p:windscreen	:[;Z
p:winifr	;FDi
p:winner	CMLa
p:winter	J;.k
p:wird	L)aH
p:wish	?_9O
p:wit	?J?]
p:with	9OQZ
p:withdrawal	2:Rd
p:withdrawn	+=;w
p:within	?._Z
p:without	T;TP
p:witnes	A@UW
p:wochen	ACBc
p:wohnung	DE?c
p:won	98Oi
p:work	F;Jc
p:worker	5Q=e
p:world	B@US
p:worry	HC@c
p:worth	0aVE
p:would	<HaL
p:wrist	>T@W
p:writ	;W=R
p:write	Q97b
p:written	Ec0O
p:wrong	4ALm
p:wrote	^M<H
p:wurde	?;;i
p:www	;FDi
p:x	[I*M
p:xx	FK>]
p:y	C"Md
p:ya	VC<M
p:yard	IGJa
p:year	D~P#
p:year's	b][,
p:yearly	bV7=
p:yes	V51a
p:yet	^[6@
p:you'd	OYY@
p:you'll	C*Dl
p:you've	EqO3
p:your	Bc]?
p:yourself	>@cD
p:yr	J>8^
p:yusuf	VcC:
p:zahlen	F8WX
p:zahlung	9><k
p:zara	?YBV
p:zero	a89K
p:ziffer	]@BL
p:zone	[_4:
p:zoo	U^D?
p:zu	YA@R
p:zum	UVO9
p:zur	?/:q
p:zusätzliche	CKNa
p:zwei	@XFT
p:zürich	=9>h
p:{x}	;OaP
p:£	z%'M
p:à	kL@:
p:échéance	Gg;5
p:été	R5RR
p:über	RY6J
p:übergeben	<GCe
p:überwiesen	<EWV
p:€	~&"B
p:₹	M5<]
p:⏎	;KPf
p:期	<JGd
p:第	<JGd
s:! #	^<YE
s:! biscuit's	G=Ee
s:! book	@GCd
s:! by	a>?L
s:! can	AZ@S
s:! day	=T=U
s:! it	G6<c
s:! last	H.[Z
s:! our	J@]G
s:! we're	aGc5
s:! your	:Z=W
s:! {x}	E<Kg
s:! ⏎	8?YU
s:# $	[H7L
s:# .	QR0V
s:# :	LTh6
s:# ;	:FAj
s:# a	:.9s
s:# after	g@R8
s:# ahead	;XPV
s:# all	;L?f
s:# am	aa5;
s:# ams	HDEd
s:# ante	ID?[
s:# any	=9Hg
s:# appointment	CC?g
s:# apr	D>Le
s:# are	f>:B
s:# arrival	A7=l
s:# arrive	L7Ef
s:# asked	5LGj
s:# at	g/9K
s:# au	J>B[
s:# auf	K4<c
s:# auszahlung	:BFf
s:# ave	LU=N
s:# b	X7Da
s:# back	S@7V
s:# band	GDMa
s:# bank	W>9Q
s:# be	iI,@
s:# before	S0ZJ
s:# being	GV@V
s:# bezahlt	5?Jl
s:# bis	3.[e
s:# bitte	bF=@
s:# bizdate	EFHa
s:# bond	gHD:
s:# book	;ZTG
s:# both	cLK=
s:# bought	:HHc
s:# bring	hGO6
s:# by	f"&N
s:# c	@T:U
s:# call	YA^<
s:# card	8/9o
s:# cash	iEX1
s:# change	CJAe
s:# charge	iBI8
s:# check	O?EZ
s:# chhaya	=CLd
s:# claim	?PIW
s:# clear	eLK<
s:# clos	/<Dv
s:# close	bLHA
s:# code	W9E^
s:# com	cKF?
s:# come	Q>8Z
s:# commenc	1aHM
s:# contract	dQA;
s:# could	@EZ[
s:# cover	CHNa
s:# coverage	@]FF
s:# credit	7gDJ
s:# date	K;?c
s:# dated	4DJm
s:# datum	GEJb
s:# day	CLCa
s:# days	7b<R
s:# de	7[UK
s:# debit	g?B<
s:# delinquent	h=I7
s:# deliver	BIFa
s:# deposit	C@=f
s:# des	_;GF
s:# die	CILa
s:# discount	j:J8
s:# dl	B>Dg
s:# dose	6=WV
s:# down	0]JU
s:# draft	gEK:
s:# due	a7MG
s:# e	<LMd
s:# each	aC=C
s:# effective	65Kt
s:# ending	6[JN
s:# ends	HaL@
s:# et	?EZP
s:# exp	>pB0
s:# expect	g@E<
s:# expir	GaAC
s:# expiration	DgI9
s:# expiry	;lG6
s:# fall	_JL@
s:# fecha	W>BN
s:# fee	]==J
s:# fees	hHK8
s:# file	<?_J
s:# filed	GGFa
s:# final	nZI(
s:# finish	EaAC
s:# first	a9BC
s:# fixed	>RIS
s:# floor	BFbI
s:# for	?'bW
s:# free	J8Ah
s:# freiburg	DAEc
s:# friday	ACHa
s:# from	AF:e
s:# full	h:E<
s:# fund	PY?G
s:# fällig	R89W
s:# für	??Ik
s:# gas	F@La
s:# gift	5HFl
s:# given	DDAh
s:# go	d76F
s:# goes	F8@a
s:# good	,]BO
s:# guarantee	GhJ8
s:# gültig	GcK>
s:# h	>BEj
s:# half	a@<F
s:# has	aP=A
s:# have	O<9f
s:# head	b79Q
s:# holiday	C@Lb
s:# house	f?F;
s:# i	MI@W
s:# i'd	gJC;
s:# if	_7LF
s:# includ	8LLi
s:# information	CAMd
s:# instalment	=HGf
s:# interest	];GJ
s:# invoice	eBJ>
s:# is	WM9M
s:# issu	D7Lm
s:# issue	5@Np
s:# ist	e>B?
s:# it	cR'G
s:# it'll	eHH;
s:# it's	a>IT
s:# je	8DCi
s:# jusqu'au	b=>E
s:# kindly	qC74
s:# last	VP:M
s:# late	7MMj
s:# later	N>=Y
s:# le	gK>@
s:# lease	BDLa
s:# left	1aZA
s:# lodg	QB?Y
s:# m	?QVQ
s:# march	AILc
s:# maturity	SbC8
s:# member	g?E9
s:# meter	EKHb
s:# minimum	Q]O?
s:# minut	CFHa
s:# mise	ADFd
s:# miss	T;BS
s:# model	M>Nd
s:# money	fG@=
s:# month	UT>J
s:# mr	CLLa
s:# mrs	FBIf
s:# must	_97O
s:# nd	EFHb
s:# need	a>=Q
s:# net	Q?>T
s:# new	dCFA
s:# next	D30j
s:# night	<EIf
s:# no	<?2q
s:# not	OH4W
s:# notice	<9@j
s:# now	J@E]
s:# nur	B?Fa
s:# o	@>Gi
s:# off	H%3y
s:# offer	A@Fb
s:# office	?DEd
s:# only	C9Ef
s:# op	P=JT
s:# open	N:A]
s:# or	ZNd,
s:# order	U<CV
s:# out	j6H:
s:# outstand	ZD>T
s:# owed	aJIA
s:# paid	O)A^
s:# parade	?aJI
s:# parte	;GId
s:# pass	<UGV
s:# past	h=E;
s:# pay	y177
s:# payable	a88F
s:# payment	W=;R
s:# per	@Y>S
s:# period	-mB<
s:# periodo	CBKi
s:# person	;CCk
s:# plan	5[>W
s:# please	gQT"
s:# pls	fL<<
s:# pm	CFGc
s:# policy	9]GJ
s:# postmark	eFE<
s:# premium	A;9d
s:# prepaid	;FIg
s:# price	>BMd
s:# print	=GKj
s:# prior	bON=
s:# put	G>b<
s:# quarter	aDKC
s:# que	DH@a
s:# r	fR?;
s:# rata	bFE?
s:# rate	j^H-
s:# rd	bKNA
s:# reach	9<?o
s:# read	AGJb
s:# receiv	IA?]
s:# reg	IJFa
s:# registration	]aI7
s:# renewal	?]MF
s:# rent	6ZKc
s:# return	U3/l
s:# review	?C@f
s:# road	=WKU
s:# room	DGk4
s:# row	HAMb
s:# s	J=D_
s:# sat	C@XR
s:# saving	E<Kf
s:# school	BFHa
s:# send	@JVa
s:# sent	@KGb
s:# sera	J?Ba
s:# settl	_J@P
s:# settle	kH@6
s:# si	XA_1
s:# since	CHNa
s:# singapore	CGHe
s:# so	LF8Z
s:# st	1QJf
s:# start	[_A=
s:# statement	?CJj
s:# statt	AGGa
s:# still	WZB;
s:# stop	RbJ;
s:# street	[7CN
s:# sunday	GG<c
s:# sur	L@?Y
s:# t	<@Ji
s:# take	_@>H
s:# taken	S<E[
s:# tax	=@Fh
s:# tb	=INe
s:# te	HB@^
s:# term	Lb7G
s:# terminate	I=La
s:# th	:MOf
s:# that	AIbE
s:# the	k43F
s:# they	=jC6
s:# this	TW0M
s:# through	1CHp
s:# till	Q@>]
s:# to	a=;T
s:# total	c:9F
s:# until	U[=E
s:# up	ViC3
s:# update	:KJf
s:# us	WE>P
s:# use	;Z8W
s:# v	BEIa
s:# valid	-D;e
s:# van	8:6k
s:# visa	>BFg
s:# vom	FHLa
s:# voucher	Q8<a
s:# vous	?FFd
s:# want	aCDE
s:# was	P?DU
s:# way	X>EZ
s:# we	j.(E
s:# we'd	XC8T
s:# we'll	S8VM
s:# wednesday	@??k
s:# week	X6:O
s:# when	a48O
s:# which	W33U
s:# whole	gCI9
s:# will	FX>U
s:# with	7]VR
s:# withdrawal	m@M4
s:# work	CaJC
s:# would	AGFb
s:# yard	H6Nj
s:# year	Q;EY
s:# you	WB5S
s:# you'll	2ZEe
s:# your	YL%P
s:# zahlbar	a=;D
s:# zu	X9;P
s:# {x}	8JX]
s:# £	JX6T
s:# à	:,fK
s:# €	W7=T
s:# ⏎	US9O
s:$ !	CFJa
s:$ #	%WKk
s:$ $	9=Jl
s:$ .	e@<C
s:$ :	aFJB
s:$ a	QT;N
s:$ after	aFKD
s:$ and	N9]H
s:$ at	eFF<
s:$ by	M:2[
s:$ cad	@GMf
s:$ cash	>MNc
s:$ come	iEN8
s:$ cr	;KFe
s:$ deposit	XI=M
s:$ done	bLN>
s:$ due	<@<g
s:$ for	F8?b
s:$ from	eBO=
s:$ gets	hDG:
s:$ has	?B;f
s:$ in	T8_G
s:$ is	l?B9
s:$ of	U<JT
s:$ off	=1Jn
s:$ on	A+=i
s:$ so	TK@V
s:$ statement	>GOd
s:$ that	ANMa
s:$ through	SB8T
s:$ to	hA9A
s:$ was	Z5@P
s:$ will	PP?P
s:$ your	@JMc
s:$ ⏎	UB0Z
s:% %	McN=
s:% added	:EIg
s:% for	VD@P
s:% new	>eMA
s:% on	UdD:
s:% until	>PJV
s:% you	a7EN
s:% your	>QNU
s:% ⏎	MABa
s:. #	PS7Q
s:. $	a/RF
s:. .	<h.D
s:. :	Y0BW
s:. a	1iDK
s:. abonnement	FAGb
s:. account	n:9F
s:. agm	;JEd
s:. all	V@@R
s:. am	=CEf
s:. annual	EL@d
s:. are	SU0N
s:. arrangement	<NNd
s:. as	D:_K
s:. at	M<aK
s:. balance	DLEa
s:. be	[,ZB
s:. before	N5WO
s:. begin	/V@[
s:. bill	G8E_
s:. bis	;U>_
s:. bitte	A=i9
s:. bitten	eIC<
s:. book	PA>a
s:. born	I@Ka
s:. call	W7:Z
s:. can't	<hQ2
s:. check	/;>p
s:. clean	@HBa
s:. clos	;@>g
s:. collect	T?_9
s:. come	KY2P
s:. concert	FH=d
s:. counter	:><j
s:. course	K@Gc
s:. cover	@fK>
s:. current	DhI8
s:. date	]L%J
s:. dated	=F=m
s:. day	mP?-
s:. de	e7<B
s:. deposit	:AaX
s:. die	P86^
s:. do	hG2K
s:. done	898m
s:. drop	8CaE
s:. due	ZD8N
s:. elle	M<E^
s:. en	=97k
s:. ends	@kB8
s:. exam	RE9W
s:. expect	V@AR
s:. fait	CBBb
s:. fee	cCEA
s:. final	;HHe
s:. first	OK9U
s:. for	I3Q]
s:. free	:a;V
s:. from	a:=K
s:. geboren	DABa
s:. geld	N?HX
s:. given	4GGl
s:. good	=@Fe
s:. got	_W=<
s:. had	8FJj
s:. half	IFCc
s:. has	.UcF
s:. het	K@B]
s:. hold	_BV;
s:. i	_53O
s:. in	Z;CS
s:. is	d9"R
s:. issu	FIIa
s:. ist	5WZI
s:. it	PXb2
s:. jeevan	=CLd
s:. join	EKBd
s:. keep	Nf4B
s:. la	EECb
s:. las	FDAb
s:. last	SST@
s:. le	a:3M
s:. lease	<FI^
s:. lesson	Q>^D
s:. let	OTY8
s:. letter	EGAd
s:. look	RC:Z
s:. love	aG?O
s:. mail	E<:h
s:. make	OJ.Y
s:. maturity	3bAG
s:. may	6P?d
s:. me	[:[6
s:. meet	7G5n
s:. menu	>GZL
s:. money	nBA1
s:. month	Z=NP
s:. more	>CDd
s:. must	VbJ4
s:. need	^0>R
s:. needn't	;@Bf
s:. new	+U9^
s:. next	SM"[
s:. nomination	@GKa
s:. not	a4]>
s:. notice	<BDf
s:. of	o<:G
s:. off	d?=@
s:. offer	IACa
s:. office	@E7g
s:. old	H:Ke
s:. on	AK&b
s:. one	hCE:
s:. only	?@]W
s:. open	B=WS
s:. or	R_<;
s:. order	X@;O
s:. other	iGD8
s:. our	]?UC
s:. out	C=]P
s:. owe	cC@?
s:. owed	4CBn
s:. pay	J@5^
s:. payment	g:=>
s:. period	a1HS
s:. plan	DaLE
s:. policy	HkB9
s:. present	AdAB
s:. promotion	E:Hg
s:. put	dDR<
s:. r	;CIh
s:. race	8FIg
s:. receiv	9LMg
s:. replac	BCGa
s:. result	@GAb
s:. room	@h9=
s:. runs	_OF?
s:. règlement	iEJ6
s:. said	p>I/
s:. says	XOc3
s:. section	I=La
s:. send	F6]O
s:. service	6R;]
s:. set	<BCg
s:. shall	F@?a
s:. share	SC@T
s:. should	7BRb
s:. show	CJDa
s:. sie	eM1@
s:. sign	::Dk
s:. sind	_>@P
s:. start	P:8Z
s:. still	QJ9V
s:. stop	:Ua@
s:. subscription	DaLA
s:. swap	RD8Y
s:. take	c9Z7
s:. th	bACA
s:. that	aR7E
s:. the	hJ??
s:. them	La;B
s:. this	VD<X
s:. till	;gC9
s:. time	G[:N
s:. to	W@i2
s:. toward	5DY[
s:. transfer	m>;4
s:. trial	=eI>
s:. two	gZJ5
s:. u	E]W:
s:. up	g24T
s:. upload	9@cS
s:. upto	V8FW
s:. us	M/h6
s:. use	EGHa
s:. valid	B8]Y
s:. visit	=]FU
s:. vous	XS[6
s:. was	<YEW
s:. we	cLI>
s:. we'll	W7XH
s:. we're	<HDe
s:. we've	IB7k
s:. when	a?CG
s:. who	ObA?
s:. will	EX%V
s:. winter	<TF[
s:. wird	=>Bh
s:. work	IaGD
s:. would	L?_E
s:. year	@JG^
s:. you	aIO;
s:. you're	d=K<
s:. your	S;K[
s:. £	R64X
s:. überweisen	GIEa
s:. ⏎	8d7P
s:: #	U>8[
s:: $	p?F3
s:: %	K.<g
s:: .	>aDN
s:: :	9-2~
s:: a	9EQa
s:: am	KnS.
s:: and	3MVS
s:: are	AU[;
s:: at	D4[S
s:: away	BGNa
s:: b	=MB[
s:: be	F9j3
s:: bill	B?Kd
s:: blood	AE=d
s:: by	Ra)F
s:: can	ZW@B
s:: cashier	GIEc
s:: corporation	M@Ma
s:: d	<d=C
s:: date	TI@R
s:: day	?JD^
s:: days	_aC0
s:: due	R@RN
s:: e	IAEa
s:: en	9HHj
s:: eur	a;CE
s:: euro	a<>L
s:: example	?eI;
s:: f	EFMb
s:: father	BHLc
s:: fee	NC>^
s:: first	e@G?
s:: for	DAIh
s:: free	a;BQ
s:: from	a=GE
s:: head	GFMa
s:: hrs	:Y_A
s:: in	H;Id
s:: is	U0<Z
s:: j	D??h
s:: kropp	GBKb
s:: la	>bEA
s:: le	XWa4
s:: left	:=Jh
s:: lop	=IOc
s:: m	[T_7
s:: month	TJ<T
s:: n	G@Hc
s:: need	hD^+
s:: next	Q;Ka
s:: of	KPc;
s:: off	X;EP
s:: office	?FEb
s:: on	VRa<
s:: order	]]A9
s:: out	<OJZ
s:: p	7aDH
s:: pay	a>>F
s:: payment	E=G^
s:: pays	d>;@
s:: pm	=^DL
s:: president	CCKd
s:: roy	GGJa
s:: shall	<<Ah
s:: smith	GDKa
s:: su	=_BF
s:: t	@ZBH
s:: tax	a>?H
s:: term	<X@Q
s:: the	gGCA
s:: uhr	F=@i
s:: until	>cX;
s:: up	9_>K
s:: visit	GZ?N
s:: w	LCKa
s:: week	=aCD
s:: will	aGBD
s:: with	Y>aB
s:: x	kBL5
s:: year	SdE<
s:: you	F><b
s:: {x}	Zk'9
s:: £	jFG6
s:: €	^"IM
s:: ⏎	;YWJ
s:; #	F@Ba
s:; by	YI_>
s:; is	b9CG
s:? by	V[G8
s:? can	E;f:
s:? dan	?YT<
s:? in	9@SW
s:? it	95ea
s:? sie	?<e>
s:? statement	M>Nc
s:? the	C<cH
s:? us	7fJ1
s:? you	AR>c
s:a #	D+Sc
s:a abc	?YDL
s:a and	XT9N
s:a at	X3,_
s:a before	_5FQ
s:a bill	VB=Y
s:a brandt	S:A[
s:a by	^Qa%
s:a cheque	4Lk8
s:a date	>6En
s:a deal	>aHB
s:a del	?AAd
s:a fee	aEV<
s:a for	"I]a
s:a from	?Q/i
s:a in	6HTa
s:a of	CUk6
s:a off	_=EQ
s:a on	6WQS
s:a one	Q]:H
s:a or	6[VM
s:a paid	DX@O
s:a payment	bOO>
s:a period	aR@4
s:a plan	c5]9
s:a so	fF=<
s:a until	6J9_
s:a up	:LUZ
s:a will	b93M
s:a with	]:[?
s:a without	==aD
s:a xx	bDK@
s:a year	8j9;
s:a you	GbBA
s:a zone	GFGc
s:a {x}	;dF?
s:a ⏎	<T4a
s:ab gültig	KBKa
s:ab €	?:Jg
s:ab ⏎	IY@M
s:abc {x}	<oC5
s:abonará del	;FGe
s:about .	=D_L
s:about the	AA>d
s:abrechnung betriebskosten	KDKa
s:abrechnungszeitraum bis	F?Gb
s:accept your	LaN?
s:accept {x}	>D;f
s:account #	W2?X
s:account :	3;]R
s:account account	FKGa
s:account be	b_;5
s:account date	cLM=
s:account from	HBKd
s:account later	Ra<6
s:account on	eGK<
s:account the	e0;D
s:account to	P=aM
s:account your	S_G?
s:account {x}	Y89X
s:account £	aNOB
s:account ⏎	a**Q
s:acct #	BILc
s:ach $	:NOf
s:achebe ⏎	LJ=c
s:activity to	<>Dg
s:added your	V?BQ
s:added ⏎	CGLb
s:addres #	a8EN
s:addres date	>@Ig
s:adjust .	J=Kc
s:admission :	@DKb
s:admission guilt	aIGA
s:admission {x}	IFHa
s:admit :	<:Gi
s:admitt {x}	FDHa
s:advance #	Z?GL
s:advice ⏎	@FNc
s:ae se	H=<i
s:aeaf ⏎	kFN5
s:after $	4IGm
s:after on	j<E9
s:after the	[bE5
s:after wednesday	BEIa
s:again {x}	@H5n
s:again ⏎	@F]I
s:age #	EIMa
s:agre the	=MKe
s:agreement #	KEKa
s:agreement agreement	FGHc
s:agreement made	CCHd
s:agreement terminate	A=Mg
s:agreement the	FaLD
s:agreement this	IGKa
s:agreement to	KaL?
s:agreement {x}	N8]F
s:agreement ⏎	U;Da
s:all .	b;:U
s:all :	?GMb
s:all by	oB<0
s:all from	<=Bf
s:all ⏎	69@p
s:allow ⏎	;EaR
s:am #	/6Te
s:am .	.MPa
s:am und	GFNa
s:am {x}	a;CO
s:am ⏎	/eX7
s:amende #	aKL@
s:amount #	SF.S
s:amount $	YY5F
s:amount by	aF;E
s:amount owe	dDH=
s:amount paid	6LMj
s:amount pay	aIL?
s:amount {x}	AJNa
s:amount ⏎	dEG>
s:an #	9=Ii
s:an by	aWO:
s:an fee	E>@f
s:an is	fD=@
s:an on	2[8P
s:an with	[7C^
s:and !	D7<j
s:and #	YM-N
s:and $	EDHa
s:and .	8WST
s:and :	X30[
s:and a	>6Bm
s:and again	BI?f
s:and agreement	9@Ij
s:and are	Xa5I
s:and ask	dJB?
s:and at	N_^8
s:and back	BDf=
s:and be	K1.j
s:and before	?Y8[
s:and bill	f=H;
s:and by	a^;:
s:and can	HW8S
s:and day	RCa@
s:and due	jT44
s:and first	dDL>
s:and hand	5?Am
s:and have	X@HO
s:and in	6^]>
s:and information	LbF>
s:and it	I)t2
s:and last	^cF4
s:and like	fD<=
s:and me	8Ig>
s:and not	GBaJ
s:and noth	=FKd
s:and notice	H?Nc
s:and off	R:BV
s:and on	AgW@
s:and one	J=dB
s:and other	aJFA
s:and return	GJ@b
s:and runs	FaHA
s:and short	SE@_
s:and should	9<@j
s:and that	IbCA
s:and the	A.Hi
s:and this	YE[;
s:and to	CdBI
s:and two	A9Cm
s:and until	Ko7.
s:and up	b:9R
s:and us	<K_N
s:and you	Eb9I
s:and your	;M4i
s:and {x}	a>EQ
s:and £	>JJa
s:and ⏎	NCbF
s:andheri mumbai	I:Fi
s:andrea ⏎	DCKd
s:angebot bis	A9Ae
s:angela ⏎	@QLU
s:annual #	DELd
s:annual :	==[P
s:annual for	^UJ<
s:annual meet	8?XU
s:annual notice	CEMe
s:annual statement	E<Cg
s:annual to	TD:a
s:annual ⏎	=MDa
s:another .	=[<Q
s:another on	U;IU
s:another year	FDJa
s:any after	3U9a
s:any between	>J@e
s:any by	R7d5
s:any in	C:W^
s:any on	Y^J<
s:any or	=D?h
s:any to	<HDf
s:any until	JSa=
s:any up	f2BO
s:appli your	D<Ih
s:application #	?AGe
s:approv #	3BEn
s:approv ⏎	N?WT
s:apr #	=<@h
s:apt ⏎	I>Kf
s:are !	A>Ah
s:are #	QD<U
s:are .	eZ%>
s:are :	@AZX
s:are at	6?]_
s:are be	8>Vc
s:are by	RA<W
s:are days	jAE;
s:are fit	KcK>
s:are for	]1.X
s:are from	X8ZG
s:are in	[<CO
s:are on	RiN9
s:are out	RW<I
s:are returnable	GFBa
s:are the	;FDj
s:are through	F>Kc
s:are till	WdF7
s:are to	J]-Q
s:are until	aG)U
s:are up	RWW:
s:are us	G9;g
s:are with	8A>j
s:are your	R[T9
s:arrangement pay	<NNd
s:arrear #	aGHA
s:arriv {x}	8aAR
s:arrive :	B;Dj
s:arrive échéance	;YDN
s:as :	a=CJ
s:as and	Z]H;
s:as as	Nk@.
s:as like	]WJ=
s:as with	aAMB
s:as {x}	H=Fh
s:as ⏎	YF@S
s:ask a	P?e4
s:ask it	UE@S
s:ask to	VZV/
s:asked by	BFBb
s:asking to	F?D_
s:asking £	aMKA
s:assessment #	cGN?
s:assessment {x}	a=AI
s:assessment ⏎	?JCb
s:at #	VT%N
s:at %	aS?C
s:at .	D5_M
s:at :	Wd46
s:at addres	?[?R
s:at am	WN2P
s:at and	CBBg
s:at back	?IZU
s:at bank	QJa:
s:at branch	[DU?
s:at christma	6IJj
s:at corn	DKIa
s:at cottage	DDLd
s:at counter	dQX0
s:at desk	I55e
s:at end	aU;F
s:at is	M8Gd
s:at latest	a>KG
s:at of	Kaa9
s:at office	2_WI
s:at on	=R"^
s:at open	UB;T
s:at pm	R>WM
s:at post	X@ZD
s:at price	I9=b
s:at request	@BKf
s:at street	B>]K
s:at ⏎	eJ.D
s:attend #	B@Af
s:attend crown	E<XR
s:au .	@A=e
s:auf konto	9B<h
s:aunt ⏎	[aA=
s:author with	IF<b
s:auto ⏎	;SDT
s:autodraft the	BMOa
s:automatic up	V<JR
s:automatically your	O=La
s:avi ⏎	IDLa
s:avis contravention	AKLa
s:avise del	>Ad<
s:award on	daJ3
s:b #	aY2@
s:b .	D=_E
s:b on	J:]M
s:b ⏎	1Z@Q
s:baby due	7DT_
s:back .	F?XS
s:back our	?b<E
s:back the	*QcM
s:back this	aD@C
s:back us	:BZO
s:back you	JQ@X
s:back your	?0Mi
s:back {x}	?MDc
s:back ⏎	D8=j
s:badge :	W=GV
s:badge ⏎	J@Jb
s:balance $	=TFa
s:balance :	Y[M=
s:balance due	aL?I
s:balance the	aHID
s:balance {x}	BHFc
s:balance £	a[@9
s:balance ⏎	U*Ag
s:band ⏎	GDMa
s:bank #	<D]V
s:bank .	aBY7
s:bank be	N8[L
s:bank by	8>aY
s:bank no	eCE=
s:bank on	dAF?
s:bank or	dHH?
s:bank the	:ZMQ
s:bank your	Z9BR
s:bank ⏎	:==l
s:barcode the	9ILh
s:bd #	N<Oe
s:be #	^SA@
s:be $	Q?^F
s:be .	QL7W
s:be :	T4>a
s:be ;	>cM@
s:be after	Aa7S
s:be along	XJ<N
s:be and	.r19
s:be around	S_M@
s:be as	eUA8
s:be at	_Y%B
s:be automatically	T7Hd
s:be back	Z9[B
s:be by	@[SM
s:be for	G@aR
s:be from	lAAB
s:be in	_7e6
s:be of	:T?Y
s:be on	X58Z
s:be online	LJ;^
s:be our	mF?5
s:be out	G5Fa
s:be over	S:[M
s:be that	BE=a
s:be the	L?YP
s:be through	e8F@
s:be twelve	H<Od
s:be until	_Na7
s:be up	YaT9
s:be us	a21U
s:be within	]?Z6
s:be you	,P6m
s:be your	.Q3n
s:be {x}	B:Va
s:becom on	[@MW
s:been .	=_9P
s:been at	aS;?
s:been by	RJ6X
s:been for	GeTC
s:been in	X:WJ
s:been on	aMAB
s:been out	>?Li
s:been since	7a@J
s:been the	S<Ca
s:been to	?9Tb
s:before $	cI@D
s:before .	F7Ae
s:before :	::Aj
s:before agm	_>SC
s:before and	@V_?
s:before day	_a?5
s:before leave	V^@@
s:before on	Q<VO
s:before pm	_GX8
s:before ⏎	Ma;H
s:began {x}	JBLa
s:begin .	[<_6
s:bei bis	S8FQ
s:being .	5OCa
s:being by	E?Ca
s:being for	5UKa
s:being on	Y[L>
s:being to	]WH@
s:benefit #	2EIo
s:berth #	a7@L
s:beschreibung teilzahlung	<ABb
s:beste de	YN<N
s:beste ⏎	1-dJ
s:betrag #	aIHB
s:betriebskosten zeitraum	KDKa
s:between and	K66j
s:bien votre	E<Gc
s:big on	DG>d
s:bill #	M=TR
s:bill $	iDL9
s:bill :	J+Ak
s:bill for	DCMd
s:bill invoice	?LNa
s:bill make	9ILh
s:bill ready	;ALf
s:bill rs	bFHA
s:bill the	[?LI
s:bill your	a3EM
s:bill {x}	aV:E
s:bill ⏎	:EW]
s:bird €	@LKa
s:birth {x}	D.Fx
s:birth ⏎	FAHa
s:bis #	V<DR
s:bis {x}	98X[
s:bis ⏎	@W@V
s:bite :	fJL;
s:bite ⏎	aMMA
s:bitte sie	M,l1
s:bitte zum	a@P;
s:block will	;LA_
s:blood taken	JHFa
s:bond #	6QZX
s:bond $	CG@e
s:bond on	<MXV
s:bonfanti il	GCCa
s:book #	8[QM
s:book .	E:^O
s:book :	?DJe
s:book free	B?=h
s:book from	CBh:
s:book in	=9ad
s:book is	QC@[
s:book midnight	FFEb
s:book the	TC1a
s:book {x}	Z5MP
s:book ⏎	U;aB
s:born {x}	D?Bh
s:born ⏎	96ZU
s:bought ⏎	Sg;6
s:box ⏎	J^@J
s:braai r	D@Ld
s:brandt .	@IMa
s:brandt ⏎	=^?I
s:bring account	lDE4
s:bring on	8D]R
s:bristol #	@WKN
s:bs #	@WKN
s:buchen am	eIN;
s:bundle ⏎	Daa4
s:busines $	ALNa
s:busines ⏎	]=IK
s:but do	eID;
s:buy pay	@@Kb
s:by #	T9<U
s:by $	bKK?
s:by .	2FNi
s:by :	S86Z
s:by ;	Q@3]
s:by ?	8LAj
s:by am	5Ti5
s:by bank	L=;d
s:by before	WB=Q
s:by by	kFA6
s:by debit	MG<X
s:by eve	UG;R
s:by in	[H;L
s:by month	iCI8
s:by of	V6CR
s:by on	BPAa
s:by or	[>GK
s:by parti	AHJb
s:by please	:IDh
s:by pm	Z1^<
s:by registry	QJ=V
s:by so	8IGh
s:by term	[G=M
s:by the	eKA<
s:by to	cID@
s:by transfer	6<Bl
s:by until	NB<_
s:by you	b9a;
s:by your	?^WB
s:by {x}	PJ*Z
s:by ⏎	O?>[
s:c #	dD7B
s:c date	GFJc
s:c the	@FKd
s:c ⏎	><^M
s:ca #	=RKU
s:cad :	CKNa
s:caduff .	HEHa
s:call #	Qa=F
s:call .	=DCc
s:call before	A<La
s:call by	9GaZ
s:call it	]<>J
s:call the	fZB3
s:calle #	?XHN
s:came on	(ACx
s:camille ⏎	GGJa
s:can be	5KUT
s:can collect	PE<]
s:can exercis	>DMd
s:can from	:HEk
s:can get	bD>L
s:can have	jHA5
s:can it	dWN2
s:can off	]?BO
s:can on	:Z<_
s:can paid	k9J7
s:can put	8ZaB
s:can seen	CEBb
s:can spent	@QAU
s:can the	OH/]
s:can this	6E^Q
s:can until	<;ZS
s:can used	.V6]
s:can without	8SK^
s:can you	5^AP
s:can your	[=ET
s:can't it	@GZW
s:can't them	AG>b
s:cancel #	=LD^
s:cannot this	aMH@
s:car ⏎	B:Hf
s:card #	KV:P
s:card .	U[B?
s:card :	DlH5
s:card be	cOI=
s:card by	18]d
s:card card	M<Md
s:card file	aDL@
s:card is	a?IM
s:card no	a^@;
s:card on	b9DK
s:card paid	@PGa
s:card three	AFOa
s:card to	>a9T
s:card until	MbM>
s:card you	HfBB
s:card {x}	9V8_
s:card ⏎	<^HM
s:cargará su	a>FH
s:carol candlelight	D?;g
s:cash card	[B<P
s:cash no	GHMa
s:cash on	=?Df
s:cash receipt	CFGa
s:cease be	<iD7
s:centre ⏎	@DPY
s:certificate #	=a=H
s:certificate .	@[CN
s:certificate be	>aX?
s:certificate in	MeL;
s:certificate valid	LeK;
s:certificate your	AqB1
s:certificate {x}	J3Jn
s:certify the	>ZFV
s:chang #	?;aW
s:chang on	LG?g
s:change #	3@4w
s:change you	a;SO
s:change your	A?Y[
s:charg #	^?AF
s:charg :	2F?p
s:charg by	dON<
s:charg credit	fPO:
s:charg on	g>L<
s:charg the	-=Ft
s:charg ⏎	a0aF
s:charge #	j89>
s:charge .	B?Db
s:charge for	BHAc
s:charge to	D^Q;
s:charge ⏎	X<EY
s:check #	5FLm
s:check :	ScH;
s:check be	8BHj
s:check is	=0cV
s:check on	U5JZ
s:check room	EGGa
s:check the	LG;a
s:check to	FHEa
s:check {x}	c3:U
s:cheque .	=DLg
s:cheque {x}	bGM?
s:chf ⏎	W?DP
s:chk guest	IIGa
s:choose new	?Kc:
s:chp ⏎	AGGc
s:christma on	=IXX
s:circulation {x}	HCMb
s:claim #	47At
s:claim .	M@Nb
s:claim :	DP@X
s:claim the	:EBg
s:claim {x}	BGAf
s:claim ⏎	IHHa
s:clas :	7f?D
s:class {x}	BJFb
s:clear #	[<CP
s:clear by	v<:1
s:clear {x}	7GMk
s:client #	Y>MQ
s:clinic ⏎	ABaG
s:clos #	R78e
s:clos :	:5]S
s:clos book	t99,
s:clos for	aEIC
s:clos on	2[IU
s:clos the	[F?J
s:clos {x}	<;^^
s:close busines	PP>P
s:club the	N@CX
s:co #	WV>H
s:coburg #	>IOe
s:code #	3&1~
s:code ⏎	]=IY
s:collect on	bJE?
s:collect you	6?]X
s:collection for	7BGh
s:columbu corporation	BCDa
s:come $	gJE9
s:come .	LDEb
s:come a	6[YD
s:come an	=PAW
s:come by	QK?U
s:come its	4_8I
s:come of	a?IC
s:come on	MM0V
s:come the	Cg.K
s:come thursday	a:=H
s:come to	T]?D
s:come you	jBF7
s:come your	a5?I
s:come {x}	Q?XM
s:come £	5MKk
s:commenc ending	IeO:
s:commenc {x}	?iL8
s:commence {x}	@ZKL
s:company the	<BGg
s:compensation #	3EGn
s:concert the	@L8j
s:confirm the	<KFc
s:confirm your	LANa
s:confirm ⏎	9@Ii
s:connection is	]>LH
s:consent the	A@Bf
s:content be	@MOa
s:contract #	@gH8
s:contract :	DeL;
s:contract date	>dH<
s:contract due	f=@=
s:contract the	E@La
s:contract to	^@]D
s:contract your	@nK2
s:contract {x}	L8Mi
s:contrat #	JELa
s:contrat n	B3Jl
s:contribute #	FDJa
s:contribution #	mCL1
s:convert to	HFHa
s:copy the	AF;h
s:copy your	DX]>
s:corner ⏎	GHDa
s:corporation service	M@Ma
s:cost #	KN6X
s:cost .	W@XF
s:could have	DE?a
s:could it	c>=I
s:could on	8FLh
s:count receiv	ZLY;
s:coupon that	fIG;
s:course on	EAId
s:court its	=LJd
s:cover #	ZaN:
s:cover :	Ag=;
s:cover bill	<GKe
s:cover the	aYI9
s:cover this	>]LI
s:cover to	9k?;
s:cover until	C8Gi
s:cover was	G;Mc
s:cover your	6aDL
s:coverage :	=[DJ
s:coverage section	LbF>
s:cr #	;J=e
s:credit #	=:Ek
s:credit .	]WE?
s:credit on	Q<MW
s:credit the	hCB;
s:credit your	1DHq
s:credit ⏎	==Fi
s:crouch mrs	J?Le
s:cs date	@DIg
s:cs ⏎	@@Ch
s:current :	>ULW
s:current due	fON:
s:customer #	haA4
s:customer .	_?ME
s:customer :	@9Kg
s:customer for	BLNa
s:cut and	[7;c
s:cut for	CHEa
s:cut on	B?Jc
s:d #	?I7c
s:d b	@+Br
s:d pringle	IALa
s:d shall	I=La
s:d ⏎	7R>X
s:d'expiration de	?CCa
s:daily #	D>Jf
s:das #	B6Ce
s:das von	=NNc
s:das wird	=DIc
s:data :	E;Jg
s:data of	B<Bd
s:date #	B^<M
s:date .	X:HN
s:date :	XU*L
s:date amount	1ILn
s:date assessment	HBMa
s:date birth	A?Dm
s:date certificate	HBHa
s:date commencement	>OHV
s:date de	aCIB
s:date discharge	CELa
s:date délivrance	ACEa
s:date examination	FCGe
s:date expiration	<SBR
s:date expiry	5{A(
s:date fine	aGK?
s:date hire	F?Je
s:date issue	VB<V
s:date maturity	7RFU
s:date offence	?DMd
s:date on	CGMa
s:date paid	gDB:
s:date payment	i?I8
s:date registration	9,Jx
s:date service	A:Ie
s:date sight	H^@H
s:date statement	CJLa
s:date the	ZKY?
s:date this	C_@G
s:date time	AEEg
s:date to	::An
s:date work	R>CW
s:date your	:@Dl
s:date {x}	Yc9;
s:date ⏎	pOA2
s:dated .	C<Ah
s:dated for	cMU8
s:dated of	ICJd
s:datum toelat	GBEb
s:day .	708t
s:day :	?5Dq
s:day day	@E;i
s:day fri	HL=d
s:day payment	N;>[
s:day saturday	DI;e
s:day the	^>2W
s:day travel	?bHB
s:day us	:JSW
s:day we	@HaF
s:day which	J;aK
s:day work	@XEM
s:day {x}	6@S]
s:days #	8XHT
s:days .	>e8D
s:days :	bbK6
s:days grace	aHA9
s:days it	<KId
s:days out	_:HG
s:days pay	]Ba5
s:days so	fHM;
s:days that	bO?=
s:days the	1_@X
s:days this	iCH8
s:days to	aHGE
s:days you	OVU9
s:days your	K<aM
s:days {x}	_/;O
s:dc aeaf	nEK2
s:de #	YJa>
s:de %	U6HX
s:de ?	E@TV
s:de avant	L8PU
s:de b	HGJa
s:de calle	>aGB
s:de comunidad	WA@N
s:de date	^YH>
s:de de	>BbK
s:de est	9aSH
s:de faire	bGC@
s:de le	aa60
s:de n	?U:W
s:de op	3c>K
s:de termina	VH?P
s:de van	JEeA
s:de €	N)/]
s:de ⏎	F:+k
s:deal on	?cLA
s:dear and	;I]M
s:dear bill	BLNa
s:dear of	<S>a
s:dear parfitt	I?Mc
s:dear the	>:Ci
s:dear your	8mG9
s:dear ⏎	'?Rf
s:debit #	bLK?
s:debit :	^Ha:
s:debit date	aHLA
s:debit the	jHI7
s:debit ⏎	j:B8
s:december ⏎	CX;W
s:declaration your	N@Na
s:declaration {x}	NdL<
s:decorrenza ⏎	EFIa
s:deduct #	aHKB
s:deduct your	oEM1
s:deduction the	K=<a
s:del .	58Sa
s:del :	_;=H
s:del al	Q8^F
s:delivery #	@BNe
s:delivery of	>MMc
s:den .	S>>X
s:den ihrer	K<Jd
s:depart :	GCKc
s:deposit #	XL=L
s:deposit $	W?:P
s:deposit :	J3<d
s:deposit be	:F?h
s:deposit the	gEB<
s:deposit ⏎	cAD@
s:der am	a=a6
s:der bis	cHD>
s:der ist	j:B7
s:der kommt	;66n
s:der vom	?:Bh
s:der von	cEGA
s:der wurde	CCBa
s:dermot lovely	JKe<
s:des date	fJK:
s:des de	KG@Z
s:des du	KDIa
s:des ⏎	G>Bi
s:detail in	EHGb
s:detail on	e@@?
s:detail ⏎	EBIa
s:die #	=JNd
s:die am	:9Qd
s:die ihre	FeI;
s:die ist	WX>F
s:die vom	E:Fg
s:die über	BLMa
s:diese bis	S8VK
s:difference #	OC@U
s:direct .	=IMe
s:direct by	<IaP
s:direct of	8KLh
s:direct ⏎	iLK7
s:discharge :	9?Eh
s:dividend #	8KFi
s:do .	G>YW
s:do before	Q;a6
s:do by	c>D>
s:do have	7?Ah
s:do three	CIHc
s:do ⏎	_J>K
s:dob {x}	GdJ=
s:dob ⏎	9N7d
s:doc .	BDKd
s:document :	@5aX
s:don't the	:EZ[
s:don't to	>:9i
s:done the	1gCD
s:door #	>VDX
s:door the	CGKb
s:dose #	?@Ah
s:dose :	<=cB
s:down #	aG9G
s:down the	eN<=
s:dr .	8=9l
s:dr retir	G@Hb
s:draft {x}	?MNb
s:draw on	;D[Q
s:drop your	=YJN
s:du :	W9@[
s:du au	JV@O
s:du soit	cBEA
s:du ⏎	aU4;
s:due #	[-WF
s:due .	P=9[
s:due :	i#_3
s:due be	7;;o
s:due delinquent	;MNe
s:due later	Ca;S
s:due of	1CCq
s:due receipt	pF;1
s:due renewal	:]@I
s:due total	.NLq
s:due you	+73y
s:due your	03Mj
s:due {x}	NBdH
s:due ⏎	X91M
s:dues #	aAIC
s:dû la	aIMA
s:e .	Y2?S
s:e by	SD[=
s:e until	5WJa
s:e ⏎	AF<i
s:each .	6Y:[
s:each on	AFGb
s:each the	Y?DM
s:each ⏎	iED;
s:early {x}	FGJa
s:ee a	JIEa
s:ee ee	=BAg
s:eerste :	@ACg
s:effect {x}	FADc
s:effective :	4ECi
s:effective to	KnJ1
s:effective ⏎	Cf:<
s:ein ⏎	@HEa
s:eingang kündigung	K<Jd
s:einspruch bis	GCa?
s:el .	U69Y
s:el ante	V>5T
s:el de	6U9^
s:el del	K=_C
s:el se	S8AZ
s:el y	T:?U
s:el ⏎	YU7G
s:electoral :	GAAe
s:employee :	G@Mc
s:employee this	I=La
s:employment ⏎	=ZEO
s:en :	Z9]C
s:en cuenta	Y<7N
s:en el	86:m
s:en le	R@?U
s:enclos and	BHc=
s:enclos so	aKI?
s:end :	7aHE
s:end january	hCJ8
s:end the	b(FT
s:end your	CfN:
s:end {x}	6n@6
s:end ⏎	]e9/
s:endet am	VZ<A
s:ending is	CaN@
s:ending midnight	DgM9
s:ending on	R3HV
s:ending ⏎	[aI;
s:ends #	:h;?
s:ends {x}	]=;N
s:ends ⏎	a^A7
s:energy ⏎	@NOa
s:entre {x}	?@ZN
s:entro {x}	V:9a
s:epotnt #	93Dm
s:es .	9<Ma
s:es bis	5KYS
s:est au	BFGa
s:est jusqu'au	GaFA
s:est pour	EIEb
s:estimat :	CT;Z
s:et ⏎	=;Ik
s:eur .	a<>F
s:eur am	?GHc
s:eur die	T?JO
s:eur ⏎	]69M
s:euro wir	cKG>
s:euro ⏎	C5Jc
s:even with	LJ;e
s:every from	FFKb
s:every you	]B:M
s:example register	KN<_
s:exces #	B;Kc
s:exhibit #	F?Ja
s:expect in	<FDd
s:expir of	HcN=
s:expir the	3aEG
s:expir {x}	F9Mg
s:expir ⏎	T[?E
s:expiration :	<jE7
s:expiration d'expiration	?CCa
s:expiry :	;iC9
s:expiry {x}	;3Dm
s:f #	8JLi
s:f judge	B@Je
s:f ⏎	CAId
s:factuur #	:BFi
s:fahrzeug kombi	?R;T
s:fake triddel	cKF?
s:fall be	_XG;
s:fall on	cUA;
s:familie ⏎	>@Ie
s:family #	BH@g
s:family .	JH@d
s:family ⏎	T<9W
s:farm ⏎	GaF@
s:fax #	8EKl
s:fecha cargo	UA>O
s:fecha emisión	=@?e
s:fecha la	9GIi
s:fecha nacimiento	<>9n
s:fee #	OO.U
s:fee $	CDJa
s:fee .	[8GW
s:fee be	c8Y9
s:fee due	LJ=X
s:fee of	gBI;
s:fee the	BBDd
s:fee you	=D@h
s:fee ⏎	b@C@
s:fees #	iGE9
s:fees .	8DHl
s:fees effective	IEJa
s:fees payable	bNM>
s:fees the	VA=Q
s:fiesta register	K@Mb
s:file #	UC<P
s:file return	:BXS
s:filing d	K?Nb
s:fill the	DIg9
s:final :	aEL@
s:final for	fB[3
s:final is	jZH0
s:final on	N;A[
s:final ⏎	AGJc
s:finanzreport .	CCLc
s:fine #	P=@S
s:fine ⏎	W@BT
s:finish the	[[C@
s:finish {x}	j5G<
s:fire on	@:@h
s:firm on	_OH@
s:first #	k9I:
s:first $	nNM2
s:first :	UB>Q
s:first at	^;6P
s:first certificate	@f>=
s:first cover	?EMf
s:first due	;NKf
s:first expect	3KaN
s:first free	<UBT
s:first given	DI<d
s:first in	BD9g
s:first is	I=C_
s:first of	YJ>N
s:first on	aH9H
s:first {x}	iA7@
s:fitt #	;H>f
s:five .	CcB=
s:five and	?Ra@
s:fix up	cF@A
s:fixed ends	L_K=
s:fixed of	@JLZ
s:fixed on	CeN<
s:flat you	XB8X
s:flat your	DaKC
s:flight #	@B>g
s:flight to	FIDc
s:food certificate	IaJA
s:for !	BJLc
s:for #	3_NY
s:for :	p8W3
s:for ?	=UNK
s:for a	[I?O
s:for about	LbF>
s:for and	e@V:
s:for before	a>^=
s:for book	<]c8
s:for by	<.Bl
s:for cheque	EI@_
s:for christma	bKH?
s:for council	<Y=Z
s:for damage	<A]Y
s:for days	=J6e
s:for detail	EEIa
s:for favourite	>JAa
s:for first	R6[L
s:for flat	Z[C=
s:for free	@;Hj
s:for fridge	DX]>
s:for from	?F@a
s:for gift	<>@i
s:for half	c@D?
s:for house	<WFQ
s:for in	dF]6
s:for is	hFK<
s:for last	S]G?
s:for late	MfE=
s:for leave	JGIa
s:for made	@GIa
s:for month	:d3T
s:for new	78cI
s:for of	aWH?
s:for on	cIS?
s:for pay	bIB?
s:for period	1N?^
s:for price	?2Dp
s:for rent	AHNb
s:for review	J:f6
s:for school	XjB/
s:for season	8a[?
s:for service	G9?m
s:for so	FBDc
s:for tax	<FKe
s:for term	>L]G
s:for that	=ATa
s:for the	[5ZK
s:for this	UI^?
s:for time	:aDS
s:for to	U=UN
s:for until	UXY<
s:for up	7O9^
s:for week	^^>:
s:for who	:?;h
s:for winter	A@Ic
s:for year	#hKI
s:for you	=dGB
s:for {x}	4)T_
s:for £	9EIj
s:for ⏎	a+XA
s:ford first	K@Mb
s:forecast you	FDJa
s:forgiven the	?KKb
s:form #	<?Tf
s:form interest	UD<P
s:form later	aCT@
s:form the	>KF^
s:form to	DLf:
s:form {x}	5QTT
s:fr #	>CJi
s:frai #	6IGj
s:frau caduff	HEHa
s:frau ⏎	0O<_
s:free charge	B=ZU
s:free for	DIFe
s:free gb	8o<3
s:free of	3XAR
s:free on	@T7V
s:free the	;A:k
s:free until	?iG7
s:free week	J<Jd
s:free with	3J7a
s:free you	^F@E
s:free {x}	<aZ?
s:free ⏎	@/>s
s:fri .	>JM_
s:fri mon	DG=g
s:friday .	9A?k
s:friday monday	HHEa
s:friend the	:RBS
s:from #	8hII
s:from .	aFHC
s:from :	b>7I
s:from account	d=FA
s:from am	5:Hi
s:from and	>a>Q
s:from bank	qRG,
s:from by	YOU@
s:from card	a3HI
s:from date	8^HM
s:from finish	ACId
s:from is	^eA/
s:from on	k'7A
s:from pm	>>UY
s:from so	aAGF
s:from through	>SCT
s:from till	>5Mm
s:from to	:_XE
s:from until	.HXW
s:from up	ZaC:
s:from year	>M]F
s:from {x}	6K/m
s:from ⏎	V]%E
s:front .	<DaN
s:frozen ⏎	a=EF
s:full #	IH>]
s:full :	;<Di
s:full must	fGE:
s:full {x}	bLK@
s:full ⏎	?KKe
s:fund :	^<KG
s:fund arrive	F<F_
s:galette rois	DJFa
s:gas check	J9Gi
s:gas will	N@Na
s:gas ⏎	HHDc
s:gave is	AfM:
s:geb {x}	HHFb
s:general ⏎	AG9f
s:gesamt €	dIL<
s:get #	K4<a
s:get by	W67[
s:get free	D8Fi
s:get from	Q=LU
s:get to	a9LA
s:gets on	e>AA
s:gets the	f><=
s:give from	BJBd
s:give the	9RQW
s:give until	g:=C
s:go into	AMLa
s:go on	Q(-a
s:go the	e6:G
s:go to	58Ep
s:go {x}	aNM?
s:goes by	EAGa
s:goes on	TR8L
s:goes the	Z95a
s:goes to	6N4k
s:goes until	9UDT
s:goes your	78Fm
s:good #	;8Gk
s:good .	?W=]
s:good are	S?>_
s:good to	=V>S
s:good {x}	L]6K
s:got on	0JLp
s:grade ⏎	@G]G
s:grant the	EpJ0
s:grant to	1b>U
s:grant we	W;IM
s:grant you	@jE7
s:green ⏎	Hb7<
s:gst #	?@Mf
s:guarante to	=bME
s:guarantee your	>mG1
s:guten frau	E5Fl
s:guthaben #	6FKj
s:guthaben €	0@Fn
s:gültig {x}	Aj@;
s:h #	@WXG
s:h date	>AKg
s:h m	CBLe
s:h ⏎	8<g?
s:had #	KZ=O
s:had for	aMK?
s:half #	ZB_=
s:half .	L>Ha
s:half in	c[C7
s:half on	4WFW
s:half service	aAMF
s:half the	a;3J
s:half until	9=Di
s:half {x}	AF>d
s:hall #	?FHf
s:hall {x}	WH?X
s:hand #	dLAA
s:hand at	<If?
s:hand on	R@AV
s:hand out	;DFe
s:hand to	aA>K
s:hand {x}	AC=e
s:has be	rDc"
s:has been	jAD7
s:has come	H^@B
s:has extend	CbE?
s:has in	:a@U
s:has made	MJaB
s:has pay	7DGh
s:has receiv	aC7F
s:has the	Z<GU
s:has to	B::e
s:has told	<DU^
s:has us	F<?f
s:has withdrawn	FAIc
s:has you	fIK<
s:has your	QdK8
s:hasta {x}	P<DZ
s:have #	G.0g
s:have .	[G?P
s:have be	NoK+
s:have been	:AGg
s:have by	9MZX
s:have check	eB=C
s:have cheque	eF9D
s:have clear	gCE9
s:have due	?LGa
s:have for	M>>b
s:have money	W>=T
s:have on	@GVW
s:have out	U^<>
s:have pay	Y37U
s:have the	Wl36
s:have this	DEHc
s:have to	gM6B
s:have you	:FJh
s:have your	/9?s
s:haven't by	IQ_6
s:haven't or	CXX?
s:hb #	GaIB
s:head strategy	GFMa
s:head to	?<Jf
s:health to	@R_B
s:health ⏎	@KD_
s:hear at	MHHa
s:hear for	CHFa
s:hear us	]9:N
s:hear you	<U]L
s:heard you	6hB<
s:held the	@I^H
s:hello !	FHc>
s:hello .	N_N@
s:hello ⏎	2Rq2
s:her on	O07c
s:hereby that	AHLa
s:herr ⏎	9Z>O
s:het bedrag	SD@V
s:het op	Z55T
s:hi !	aLN;
s:hi ⏎	8OXN
s:hiermit ich	A@^G
s:hiermit wir	K@J_
s:hire #	];DR
s:hire the	<dGB
s:hire {x}	A@Je
s:his on	O<Ba
s:ho #	IbM@
s:hold on	3g@D
s:hold the	:];Q
s:hold to	:e=B
s:hold until	W+cR
s:hold us	DdH<
s:holder you	HbI>
s:holiday :	H:Kb
s:holiday runs	C>Ne
s:holiday {x}	IG?c
s:home #	_=<I
s:home book	?bBB
s:home is	?DCc
s:home on	=NWU
s:home your	:?X_
s:home ⏎	ALaD
s:hospital #	X=AL
s:hour #	@FGf
s:hour ⏎	KL@^
s:house #	;FKc
s:house the	WY?B
s:house ⏎	Q9RR
s:höhe #	SE@T
s:i .	aT>:
s:i have	LEc8
s:i it	aG@F
s:i on	GAIb
s:i to	:BHi
s:i you	0VBg
s:i your	T=:_
s:i ⏎	7a[@
s:i'd it	n?;6
s:i'll it	<IHd
s:i'll the	<HFf
s:ich um	dF;F
s:id #	*L;k
s:id de	F>Fg
s:if #	X9;Q
s:if after	X?CM
s:if book	8C9m
s:if by	V?f7
s:if can't	=;i=
s:if cannot	^I>J
s:if contribute	FDJa
s:if could	t;5.
s:if do	G9_K
s:if don't	6kJ<
s:if have	PWX5
s:if haven't	IbFE
s:if is	ZV=C
s:if look	C@c=
s:if need	E>aI
s:if order	<8:o
s:if out	gD<?
s:if pay	iGB7
s:if rather	U^D:
s:if receive	bNN>
s:if ring	BNGa
s:if sign	FF@a
s:if think	GEf;
s:if want	9cM=
s:if £	mNE2
s:ihnen €	1GKl
s:ihr endet	=ZZ>
s:ihr ist	EbD=
s:ihr vom	L>La
s:ihre #	EfG;
s:ihre :	BDBa
s:ihre am	^9GG
s:ihre bis	^JP8
s:ihre ist	0XXM
s:ihre vom	@PFW
s:ihrer vom	K<Jd
s:il abbonamento	=[8O
s:il ⏎	P9;_
s:important and	LbF>
s:in #	%<We
s:in :	e3*J
s:in account	>Z4]
s:in and	LjT3
s:in area	KIBb
s:in at	CD<e
s:in ballot	?ILa
s:in bank	+;5z
s:in bite	eMM;
s:in by	kaB/
s:in c	@MAa
s:in card	IJ=a
s:in client	aON@
s:in draw	=GJf
s:in empty	]E@I
s:in envelope	cGR:
s:in from	:9Ir
s:in go	h>><
s:in hall	FY9W
s:in hand	ZC^9
s:in house	RJZ=
s:in hut	aGBC
s:in library	IN>e
s:in mail	6E<k
s:in name	Bj[1
s:in of	QU7a
s:in office	a?LH
s:in old	EAIa
s:in on	@07o
s:in part	Y;FL
s:in phone	QI?Z
s:in post	7D?m
s:in road	K:Hd
s:in shop	aVI;
s:in street	A9Bo
s:in the	c69M
s:in tin	]LX8
s:in uk	MM=c
s:in until	(XKO
s:in up	<I<]
s:in von	Z@=N
s:in wage	:KMf
s:in week	YF:Q
s:in whereof	CHGa
s:in year	ADJf
s:in your	aR<B
s:in zone	>>Cf
s:in {x}	SK/W
s:in ⏎	L<I^
s:inc ⏎	?EIb
s:incident ⏎	B>He
s:income ⏎	CDMa
s:information for	LbF>
s:information of	D?Ld
s:installment #	a@JC
s:instalment #	jGJ7
s:instalment $	tJM,
s:instalment be	;EFh
s:instalment of	R@DR
s:instalment on	;LLe
s:instead {x}	U=JY
s:insurance at	6aEJ
s:insurance your	JmJ3
s:insurance {x}	KoK0
s:interest #	Z[I@
s:interest $	?NPa
s:interest %	_VK;
s:interest added	?IFa
s:interest file	UD<P
s:interest for	H7Ki
s:interest to	<:Il
s:interest {x}	AFKc
s:internet #	BJJc
s:into account	(Aai
s:into bank	>LGd
s:into on	:<Im
s:into pay	AKOa
s:introductory on	CaLB
s:inv :	CDIi
s:invoice #	a19H
s:invoice :	[<:L
s:invoice date	?DKh
s:invoice due	,IAt
s:invoice for	>LMd
s:invoice {x}	a;=O
s:invoice ⏎	9>7l
s:ip server	BKNa
s:is !	H/7j
s:is #	s"(>
s:is .	aJa7
s:is :	]@8M
s:is ;	=8Qd
s:is a	6Z6b
s:is after	.WTd
s:is again	L>PU
s:is and	RE6Y
s:is as	U]H?
s:is at	jW2/
s:is back	P5aH
s:is be	~+-+
s:is before	L,3a
s:is by	jOP(
s:is clos	8F?j
s:is for	Ka-P
s:is force	=X>O
s:is from	[(4_
s:is good	XH=P
s:is here	=YIQ
s:is if	UA=V
s:is in	[>=U
s:is its	:A?i
s:is off	6;Im
s:is one	9gH>
s:is only	@QAU
s:is or	Y=FT
s:is our	aLN?
s:is paid	dDK>
s:is say	^UH=
s:is so	hZ73
s:is through	YiD4
s:is till	PY>G
s:is to	=b"X
s:is tot	3K-b
s:is up	Gq54
s:is with	OA<a
s:is within	dBEA
s:is your	7?<j
s:is {x}	MaV>
s:is ⏎	5G5g
s:isn't by	j76D
s:issu :	ES@S
s:issu expiry	O>Ob
s:issu {x}	]V7E
s:issu ⏎	bT7B
s:issue :	8SCS
s:issue de	>@Db
s:issue {x}	abD:
s:issue ⏎	Sa;?
s:ist {x}	:YAX
s:it .	A;aO
s:it a	]a6@
s:it an	]E@I
s:it at	O<YI
s:it be	I^"Q
s:it before	iD:>
s:it by	^(QG
s:it due	AC?e
s:it for	]^<<
s:it from	?aDT
s:it good	=U@a
s:it here	dFBA
s:it later	b7S8
s:it me	oC48
s:it monday	D?<f
s:it no	E8;g
s:it now	Y=a>
s:it on	:Y+Y
s:it or	aD1N
s:it paid	gIK:
s:it runs	@FK^
s:it so	CKaD
s:it take	H@UV
s:it the	D-]a
s:it to	J]5P
s:it two	HaIB
s:it us	H,aL
s:it we	[;]5
s:it with	T?YE
s:it you	hA><
s:it your	H(O^
s:it {x}	1TWY
s:it ⏎	aY/D
s:it'll in	7E>i
s:it's on	6d=F
s:it's until	:U>U
s:its and	>HJc
s:its by	F@PY
s:its on	IS1R
s:jahresbeitrag #	aIK@
s:jan #	eJI;
s:john ⏎	9BHj
s:julie ⏎	I?Mc
s:jury ⏎	E:aK
s:just #	@GIa
s:just nudge	HeD>
s:k ⏎	7[8T
s:katz date	IDLa
s:kaution #	V@HM
s:keep the	N]?J
s:kg r	DGOa
s:kids free	GAAb
s:kindly by	LGb6
s:kindly it	eKK=
s:kindly on	aLLD
s:kindly that	WaD>
s:kindly this	_GT2
s:kitchen {x}	AKaD
s:kraftfahrtversicherung .	IEJa
s:ksh .	H;?d
s:ksh receiv	@NJa
s:ksh {x}	cGL=
s:ksh ⏎	Z68R
s:kundennummer #	DCJa
s:kwh #	?KMe
s:kyle born	FEFa
s:können bis	>YY;
s:kündigung am	=OHY
s:l #	HDLb
s:l d	KEMa
s:la .	:@YV
s:la :	3C?o
s:la ante	Y:PH
s:la de	]ZM8
s:la del	D0;k
s:la des	IK=c
s:la disdetta	=?;e
s:la el	a:@E
s:la le	ZYJ@
s:la patente	I3Im
s:la sera	N;7a
s:landlord the	N@@X
s:landlord until	CCEa
s:landlord you	AANd
s:lane :	BKKb
s:lane view	G6Ni
s:las empiezan	EBAa
s:last #	fGK<
s:last .	O_J>
s:last :	KR0U
s:last by	Z>5P
s:last day	Dj<>
s:last for	cPU8
s:last increase	=IMd
s:last is	LcBA
s:last of	XZ,C
s:last on	>Y[F
s:last payment	[WO@
s:last receiv	:>Ki
s:last was	:BFh
s:last with	=aa?
s:last without	dEJ<
s:last work	D3Do
s:last year	BaCH
s:last you	WaF:
s:last your	:Z@M
s:last {x}	U[S?
s:late {x}	?E^O
s:later .	EGEb
s:later the	fHA<
s:later {x}	?BT^
s:latest .	8H@j
s:lawn ⏎	B??e
s:le de	Z]4?
s:le el	9<=g
s:le et	K@YM
s:le la	2B7r
s:le que	a>;E
s:le sera	8=_S
s:le versement	?F@g
s:le vous	SV@J
s:lease :	?KKZ
s:lease be	H<Od
s:lease commence	I8Oh
s:lease is	<aIF
s:lease on	EgK<
s:lease the	<RGU
s:lease up	?WHN
s:lease your	CeL;
s:lease {x}	W8JT
s:lease ⏎	F6Jl
s:leav account	rCJ,
s:leav bank	cCY6
s:leav on	,V:a
s:leave :	@DCg
s:leave by	>c?@
s:leave in	eB8F
s:leave on	TW5K
s:leave remain	CfD<
s:leave to	IHJa
s:leave {x}	<aHD
s:left #	GbJA
s:left from	S9^J
s:left it	@RJV
s:left the	W^B;
s:left ⏎	6Z6W
s:les de	a:7I
s:less #	>TaK
s:lesson on	QW>N
s:let have	R%[K
s:let know	(b_6
s:let office	ABd@
s:level at	_?9N
s:levy #	bFEA
s:levy r	@LNa
s:library the	@G]K
s:lic anx	G;Mf
s:licence #	9g5B
s:licence b	IaJ@
s:licence from	M?Na
s:licence hold	FcM<
s:licence occupy	EbI?
s:licence since	I>Jd
s:licence the	3WDV
s:licence you	GhC<
s:licence your	GbK>
s:liebe ⏎	EBCb
s:lift ⏎	X17Z
s:limite paiement	aCIB
s:line #	7=Do
s:list ⏎	7;]d
s:loan #	S3CW
s:loan c	hFM8
s:loan on	<YHP
s:loan paid	<GMg
s:lodg the	]6OG
s:look .	F[?L
s:look for	J@4^
s:look it	N=KW
s:look the	>><j
s:look to	MEaC
s:look your	8K9b
s:loopt op	@_CD
s:lop :	=IOc
s:lot {x}	BBMe
s:lot ⏎	Q>6^
s:lovely in	JKe<
s:ltd #	>NMb
s:lucky .	IFHa
s:límite pago	Z@@K
s:m #	HBDf
s:m .	FIDc
s:m on	W[E@
s:m verhoeven	DABa
s:m ⏎	O/cD
s:madame ⏎	9PJ^
s:made you	W>]A
s:made {x}	=KKc
s:mail a	YA<P
s:mail later	BIEa
s:make #	;IGf
s:make by	RJ[=
s:mandate cineplay	:UK]
s:marble cookware	@:Bk
s:marlow library	@Q]E
s:martha example	<GG_
s:masern röteln	HEHa
s:maturity ⏎	6^JL
s:may be	BDGb
s:may have	cJE=
s:may in	P=SV
s:may the	<RUN
s:me #	N=]K
s:me by	X<Z9
s:me it	IJ_;
s:me sat	GL?]
s:me {x}	?B=i
s:medical ⏎	KD>g
s:meet the	F>Ai
s:member the	8dJH
s:member {x}	EbX<
s:membership on	=B>a
s:merci nous	Y=Z7
s:meter {x}	aKGC
s:mevrouw wit	F5Hj
s:microsoft ⏎	M@Ma
s:mid {x}	C@Ef
s:midnight {x}	@EEc
s:mile date	H8Jg
s:mileage #	EGKa
s:mill ⏎	B?^J
s:min #	W]C?
s:minimum #	TG?S
s:minimum $	<LMe
s:minimum is	FeO:
s:minorée €	aKL@
s:minut the	CKGa
s:mise circulation	ADFd
s:miss of	iMN7
s:mois décembre	BBBf
s:mon thu	>:ZR
s:mon ⏎	FIBc
s:monday .	:E@h
s:money #	jIF7
s:money be	:HLd
s:money by	hF@:
s:money in	cMC?
s:money the	lG=5
s:money to	BILa
s:money your	_H[7
s:money {x}	:ADf
s:monsieur la	HCKa
s:monsieur ⏎	GX@N
s:month $	<GEf
s:month :	@[CS
s:month be	Z=FL
s:month first	CCJa
s:month from	dYH7
s:month of	eJL;
s:month policy	J@Na
s:month so	d@BB
s:month the	0Y3c
s:month your	5^H[
s:month {x}	alK*
s:month ⏎	U)7d
s:monthly #	d@A?
s:monthly $	I;JZ
s:monthly fee	;EMi
s:monthly parasite	HFIa
s:monthly pass	BN?Y
s:more a	EIEa
s:motion reach	ELd:
s:motor ⏎	;SHa
s:moved on	<;Dk
s:mr .	2P=h
s:mr by	<Gg9
s:mr mrs	?IEa
s:mr the	[:DP
s:mr your	=a[=
s:mr ⏎	7N6_
s:mrn #	I=Fd
s:mrs .	_?=R
s:mrs by	:F[W
s:mrs ⏎	6Q@Z
s:ms your	@W]E
s:ms ⏎	>GC_
s:mump #	HEHb
s:must back	aQF9
s:must be	eXE5
s:must canada	>c?@
s:must done	Y>WF
s:must in	r>52
s:must left	9i6B
s:must lodg	>[a1
s:must out	=G<a
s:must paid	f17C
s:must postmark	aGH@
s:must receiv	_6TC
s:must renew	DaI?
s:must replac	?eD<
s:must the	8#cY
s:must this	W=PK
s:must us	aXS*
s:must with	C;La
s:must you	/W9n
s:my by	hEV-
s:my on	@GFe
s:n #	I?@c
s:n .	KBLa
s:n ⏎	UY5F
s:na #	IDLc
s:nachzahlung €	J>?a
s:name microsoft	M@Ma
s:name mr	@DaP
s:name the	FKd<
s:natural on	FcF>
s:nd due	@LGb
s:ne pas	6?Fl
s:nearly .	?MJ]
s:need #	|@6%
s:need $	fFA;
s:need be	7dQH
s:need by	lB;8
s:need pay	@<?h
s:need ⏎	M?Mc
s:net #	%FJw
s:net .	bH<?
s:net ⏎	k95=
s:new #	W4BT
s:new .	=FDi
s:new :	[2RK
s:new by	M^=D
s:new expir	:HE]
s:new for	R?KV
s:new from	Z=YP
s:new in	4]5d
s:new is	]88W
s:new ny	gLI:
s:new of	D>Mf
s:new on	M/8d
s:new start	7ZCM
s:new will	'8Aw
s:new ⏎	?>;n
s:next .	@FaI
s:next :	Z=8O
s:next around	CDJa
s:next come	45eK
s:next date	VS@H
s:next day	a=4L
s:next due	#aa@
s:next is	C7aR
s:next of	Ga>D
s:next on	K88c
s:next payment	i9HD
s:next read	6<;s
s:next to	Y@6X
s:next will	C=Jf
s:next {x}	@=V[
s:next ⏎	Y<K]
s:ni #	ADIc
s:nicht .	N5aG
s:niet .	jA98
s:night £	>EHf
s:no !	?IYX
s:no #	E^6P
s:no .	c/6X
s:no :	i;C<
s:no after	<gC=
s:no be	<SDR
s:no cs	GIJa
s:no fee	;??h
s:no for	C?Fc
s:no h	HLEb
s:no in	;AV_
s:no need	<E[Y
s:no on	GF8b
s:no up	>TEZ
s:no will	7BEj
s:noch zum	DbF=
s:normal date	AFLa
s:normally #	DGMb
s:not !	CBDb
s:not .	GDBe
s:not :	VbC9
s:not after	5^CJ
s:not bill	DCDb
s:not for	KeA@
s:not in	cK_5
s:not on	D/>o
s:not receiv	eLH;
s:not renew	BcK>
s:not so	a[L8
s:not to	A/8q
s:not until	H:Ec
s:not you	8_Q=
s:not ⏎	4SEk
s:note the	X@JN
s:noth pay	1C?q
s:noth the	=aFP
s:notice .	G<Ki
s:notice :	E1Dp
s:notice annual	B?;i
s:notice the	5H=f
s:notice you	AV@[
s:notice your	<TFR
s:notice {x}	G:Ji
s:notice ⏎	K96i
s:nous parvenir	dF@?
s:now #	eWZ.
s:now $	F>Jb
s:now .	HF>a
s:now by	N=<Y
s:now it	Gc?;
s:now noth	EBMa
s:now until	aS>9
s:nr #	._@O
s:number #	[L:K
s:number b	=DOh
s:number be	=EDe
s:number date	V@8O
s:number dc	kFN5
s:number deposit	>GOd
s:number page	AMMa
s:number {x}	Sb;B
s:nummer rond	=]<K
s:nur bis	=Z:R
s:nur €	:7@i
s:ny #	bNO>
s:o #	_4BM
s:o box	E?Ib
s:objection the	?De<
s:of #	]E3O
s:of $	@HJc
s:of %	RG?X
s:of .	S6/_
s:of account	cAK?
s:of are	b.7Z
s:of award	^5IJ
s:of bill	8HLi
s:of by	U:YF
s:of card	CcL>
s:of charg	?JNb
s:of company	CI;g
s:of date	/Z7S
s:of deposit	aYG;
s:of due	2KDn
s:of employment	KAKa
s:of euro	[=>L
s:of expir	6a@J
s:of flat	9^IM
s:of for	X?GQ
s:of half	@GLa
s:of holiday	DB?d
s:of is	_Q=?
s:of ksh	cGN=
s:of last	=IMd
s:of letter	>aMB
s:of library	a7=[
s:of month	UD8T
s:of new	:=aF
s:of notice	C?]O
s:of on	Tg3:
s:of parti	>HHd
s:of passport	IWa>
s:of per	cLL=
s:of period	[;K^
s:of premium	=fL;
s:of receiv	?JNb
s:of security	BAJd
s:of test	D^>L
s:of until	H1Go
s:of was	3HLm
s:of wedd	R@FS
s:of will	C/[a
s:of you	bHJ=
s:of your	6=Hk
s:of {x}	]a5;
s:of ⏎	a^?;
s:off #	>6<p
s:off :	:;Fg
s:off card	H0?c
s:off cheque	aLO>
s:off electricity	GHGa
s:off from	A?Ag
s:off monday	I<Aj
s:off on	M]L?
s:off the	aB@G
s:off you	S97a
s:off your	D<]P
s:off {x}	447w
s:off ⏎	<IO[
s:offer on	IAMb
s:office #	DFHa
s:office later	[BX8
s:office on	S^@B
s:office the	N=:a
s:office to	H<_J
s:office your	T=[@
s:office {x}	6E>j
s:office ⏎	A?Gd
s:ohne bis	aDEA
s:old #	H;Mg
s:old :	7.Aw
s:old is	a8BO
s:on !	W7ZH
s:on #	<FU[
s:on :	FJ8]
s:on ;	b2QD
s:on about	<>=n
s:on account	Ed<E
s:on after	-L;p
s:on and	PQ/V
s:on at	K]W>
s:on back	bC=D
s:on but	b<5M
s:on by	[;TF
s:on card	1Y1g
s:on day	g=:?
s:on first	c:Y8
s:on for	Va6D
s:on if	?GFe
s:on it	5LYQ
s:on last	-PGh
s:on next	X6=R
s:on not	P>BY
s:on of	QA@V
s:on or	?FL_
s:on roof	>X_<
s:on saver	?aFC
s:on so	bY1;
s:on statement	X@_;
s:on term	NY<S
s:on that	e@D?
s:on the	3McO
s:on two	4B@j
s:on until	,?1p
s:on van	T;[H
s:on way	L@>]
s:on we	F:Ef
s:on window	:WMS
s:on with	=JLf
s:on year's	R4d?
s:on you	O9_O
s:on your	]X:A
s:on {x}	6IWa
s:on £	eIE=
s:once know	_B?H
s:one .	7PDg
s:one :	c?;J
s:one and	ABd?
s:one by	pEO,
s:one from	a=BE
s:one get	S=Da
s:one is	aIHE
s:one on	BT?W
s:one start	=aJD
s:one the	9<a]
s:one to	YVK<
s:one you	BcH?
s:one your	>_AN
s:one ⏎	N<@a
s:only #	,S=q
s:only the	acA2
s:only up	<iF>
s:only {x}	>:Ai
s:op .	[DX@
s:open #	R8KV
s:open :	>A[M
s:open at	:SEX
s:open the	32Uh
s:open {x}	83iB
s:or #	B8_K
s:or .	<DXW
s:or a	bGIA
s:or barcode	@NMa
s:or by	F]Z3
s:or form	BK?b
s:or in	aHM<
s:or it	dDK<
s:or the	X:OJ
s:or up	Ua=<
s:or without	@FYR
s:order #	<DGi
s:order be	S8?Z
s:order by	<FQX
s:order date	@GMc
s:order noon	BKFa
s:order set	U?FQ
s:order the	;Eaa
s:order to	F@Kb
s:order your	BfH=
s:order {x}	8C;l
s:original date	@>@f
s:other #	]?@K
s:other are	^aG9
s:other has	<JDd
s:our #	T;MR
s:our .	G=7i
s:our :	;CEg
s:our account	fMM:
s:our and	ALDf
s:our at	K9Cb
s:our by	[]U1
s:our clinic	HJf:
s:our for	7?ZV
s:our from	:HBg
s:our in	GaMB
s:our is	Z>@S
s:our on	BO8Y
s:our says	BAGe
s:our will	5@Bm
s:our with	@=Hh
s:out #	6Dm9
s:out .	]O>K
s:out date	;oD3
s:out it	AB6i
s:out on	>UIR
s:out the	G@i?
s:out your	d&@L
s:out {x}	^<LG
s:out ⏎	:6Nk
s:outside .	@aCB
s:outstand #	[;6N
s:over #	7R^Q
s:over last	;[[:
s:over month	@OOa
s:over s	;FAi
s:over the	bLAA
s:over your	bDDA
s:over ⏎	>E?e
s:overdue :	DH9d
s:owe #	p9A6
s:owe service	@WFM
s:owe £	9GKh
s:owed you	ZE@L
s:owes #	H=;a
s:owing #	gNJ9
s:owner pay	dNJ:
s:p #	gAG=
s:p a	HaK?
s:pack #	L=Mc
s:paga el	f=>=
s:page #	3CGm
s:page of	S%?a
s:page ⏎	CAGc
s:paid #	R27W
s:paid .	a9=O
s:paid :	,^IM
s:paid by	a-3Q
s:paid card	+6Ew
s:paid off	abD3
s:paid on	a1NP
s:paid or	eFE?
s:paid thank	DIDb
s:paid the	a,OC
s:paid to	EcC@
s:paid too	;I@g
s:paid you	J/V_
s:paid your	0AEr
s:paid {x}	BV7Y
s:paid ⏎	_/9K
s:painter on	DB?c
s:pan #	FAIb
s:paper the	^?a:
s:par avant	dHC<
s:par le	V?7[
s:paragraph the	FKaA
s:parent :	C?@e
s:park #	BO?_
s:park a	FB@d
s:park at	>^;L
s:park is	=Y?R
s:park on	@JD[
s:park ⏎	=@Fg
s:part labour	;^BK
s:part the	X9ZC
s:parvenir le	Z@?L
s:pass #	Pa?E
s:pass valid	O^N@
s:pass ⏎	=S8Z
s:passport :	_X:A
s:passport on	BP=U
s:past after	cBI?
s:patient #	RA=T
s:patient :	FDMa
s:patrick's clos	EIHa
s:pax ⏎	HIJa
s:pay #	e+,L
s:pay $	G>E^
s:pay :	84Cs
s:pay amount	gDA;
s:pay bill	aMH@
s:pay by	a@;G
s:pay claimant	fLH9
s:pay date	bNN=
s:pay for	^:ZB
s:pay later	gKI:
s:pay of	5HKi
s:pay on	D<Ca
s:pay or	n:?:
s:pay sdge	bIB?
s:pay the	^A.L
s:pay to	]>IG
s:pay until	7VG[
s:pay your	?>>f
s:pay {x}	'@am
s:pay £	BGJa
s:pay ⏎	^6BN
s:payable #	T6TN
s:payable advance	bLF@
s:payable full	jJL6
s:payable or	V??O
s:payable the	U?AQ
s:payable you	V<AR
s:payable your	4BIj
s:payable {x}	0FIr
s:payer le	S7<U
s:payment #	i:5=
s:payment .	f7H@
s:payment :	48?q
s:payment account	hLG:
s:payment be	L65^
s:payment by	n@A1
s:payment coverage	LbF>
s:payment date	b<AA
s:payment for	;GLd
s:payment the	F@A_
s:payment you	F;8a
s:payment your	daJ3
s:payment {x}	A6R^
s:payment ⏎	]68N
s:payout #	2AEl
s:penalty £	cFJ>
s:pencill in	GG@d
s:pennine bank	A=Ah
s:pension up	E@Lc
s:per .	cYS5
s:per ⏎	U^?B
s:period :	@6Ml
s:period charge	BAMd
s:period insurance	FaEC
s:period lot	@BKe
s:period on	]UJ:
s:period the	F8Hi
s:period to	L]>H
s:period {x}	Hf=?
s:period ⏎	A[X@
s:periodo :	S>CR
s:periodo del	DLFc
s:periodo facturación	@EGe
s:periodo {x}	E@Lg
s:permit the	>gD=
s:permit to	JlJ0
s:permit ⏎	Z:[C
s:personal .	_>EF
s:pesa show	ZG>N
s:phone is	T[M@
s:phone on	=AAh
s:pick from	>9Ah
s:pick until	;=eC
s:pick up	M:>a
s:plac {x}	FIFa
s:place birth	IEMb
s:place the	=bY<
s:place to	Q?_<
s:plan #	Nb3I
s:plan :	Z:ZE
s:plan by	@9V[
s:plan on	MI;X
s:plan you	C?]P
s:plan your	HgH8
s:please $	kKK5
s:please and	=[KT
s:please before	P[<A
s:please by	^63V
s:please in	UEb6
s:please it	B/l)
s:please or	UE5a
s:please that	b==I
s:please the	2@vJ
s:please this	dT:>
s:please us	p3=E
s:please your	A_h0
s:please £	VK>L
s:plot :	E=]T
s:plot b	@9Aj
s:pls by	bJE?
s:plus .	=9=g
s:pm to	Kk?5
s:pm {x}	5=^O
s:pm ⏎	@@WU
s:po #	PX?K
s:point #	A:Ai
s:policy #	<VFO
s:policy $	GbJ?
s:policy .	7UHW
s:policy :	=g??
s:policy date	=LCa
s:policy on	:U@Q
s:policy {x}	YwI%
s:policy ⏎	F@Fh
s:pop and	QA=Y
s:por ante	bE_3
s:pos #	EH=g
s:pos ⏎	HMFa
s:post back	;Eh>
s:post by	=HTU
s:post you	?[:V
s:postmark later	dFA?
s:power attorney	DeL?
s:power be	Q>AY
s:premis #	G>Md
s:premium #	_]>;
s:premium due	R>DT
s:premium ⏎	a5CM
s:prend le	>[>J
s:prepaid #	:CEg
s:present ⏎	AJLb
s:presentation {x}	KNBa
s:president title	DDKc
s:previou $	>PPb
s:previou {x}	LDJa
s:price #	7BGg
s:price due	qE=/
s:price on	98Kk
s:price one	C@Ed
s:price to	M>EZ
s:price until	A>Le
s:price your	@RLY
s:print :	?@;o
s:prior :	bON=
s:promis pay	>HBc
s:promptly if	aMH@
s:prélèvement #	mHL3
s:próxima :	<[?L
s:pump ⏎	B<[R
s:purevax vaccine	IFCd
s:put on	Z2PI
s:put right	dG?A
s:période {x}	C;Je
s:qty ⏎	GKCa
s:quarter {x}	d=HJ
s:quote until	E9Gh
s:r #	h*5E
s:r .	aFCC
s:r paid	?@Mf
s:r ⏎	T<4X
s:ra bonfanti	GCCa
s:ra ⏎	CDAe
s:rabi #	IFCd
s:rabi :	=4aE
s:rabi given	EJ:a
s:ran on	C9Jg
s:rata il	bFE?
s:rate are	?;Hg
s:rate from	C@Nd
s:rate the	aaN8
s:rate your	2mF9
s:rate €	hAN9
s:rate ⏎	7VBZ
s:rather it	B>i9
s:raúl sanz	BBFe
s:re invoice	=NId
s:reach .	aBCB
s:reach bank	<ICc
s:reach by	[(LP
s:reach end	BaLE
s:reach in	AKHb
s:reach on	5R>a
s:reach treasurer	GCCe
s:reach ⏎	Rf8:
s:read #	dIF?
s:read .	^_E8
s:read :	D:Jk
s:read {x}	R<B]
s:read ⏎	C;@h
s:ready collection	]A9J
s:rebate #	hGJ8
s:recall ⏎	C@Da
s:receipt #	=GDi
s:receipt :	BCJf
s:receiv #	HA7c
s:receiv the	[@^8
s:receiv you	bLL?
s:receiv {x}	V>BZ
s:receiv ⏎	8UET
s:receive #	<CIf
s:rechnung #	*8@x
s:rechnungsbetrag €	bHJ?
s:rechnungszeitraum {x}	JBHb
s:recibo #	6JMi
s:record your	=JaC
s:record {x}	J9Lf
s:ref #	5RC]
s:reference #	k<A8
s:reference ⏎	E=Hh
s:refill #	=^CI
s:refund #	<;9j
s:refund :	@EGc
s:refund the	W?@O
s:refund {x}	>D?g
s:reg no	IHKa
s:register #	;H][
s:register you	MaJA
s:register your	O?Ic
s:registration .	O/Fh
s:registration a	?XGO
s:registration on	_NI@
s:registration {x}	ccJ2
s:registration ⏎	AANe
s:reiseversicherung am	@V>O
s:releas {x}	3BDn
s:relevé compteur	A@Da
s:remain #	Va?1
s:remain .	a;Y>
s:remain force	IaK@
s:remain until	;cFE
s:remainder #	NHa8
s:remedio ⏎	HBGc
s:remind that	PaG<
s:reminder {x}	:LHc
s:remit #	aMI?
s:ren {x}	HgL9
s:renew it	;SGU
s:renew the	cXC<
s:renew your	=jH5
s:renew ⏎	e>M@
s:renshaw {x}	HGIa
s:rent #	c6?E
s:rent for	eA@A
s:rent not	D><c
s:rent paid	<ILe
s:rent the	]==K
s:rent you	fUK7
s:replacement should	>A?d
s:reply by	BGj5
s:reply this	HIa?
s:report :	DAAj
s:report ⏎	8JeC
s:request ⏎	:C@h
s:requir pay	aMNA
s:reserv you	ICIc
s:residence .	J@Na
s:resident the	JBIc
s:resort ⏎	D@Ja
s:restart {x}	c=BB
s:restmüll {x}	H=Ke
s:result be	@FDe
s:result the	aHMA
s:retail #	I?La
s:return #	lIA6
s:return by	?De@
s:return christma	BEIa
s:return this	BK?b
s:return to	>?<i
s:return you	7A:l
s:return ⏎	BZ?M
s:ridgefield #	<eJ<
s:ridzuan ⏎	DFGc
s:right the	PU6R
s:right use	AN?X
s:rijbewij geldig	HaF=
s:ring by	=GbG
s:rm ⏎	M=?^
s:road be	=:Ah
s:road on	QW=K
s:road ⏎	?[a@
s:roll #	bNN?
s:roll .	:OG]
s:room #	7V:e
s:room .	A;Uc
s:room the	GCAb
s:round the	>?Df
s:roy date	GGJa
s:rs #	d&PA
s:rs .	aDEC
s:rs due	nKB2
s:rs is	gGI:
s:rs ⏎	a56L
s:rue ecol	fJK:
s:run :	GbI?
s:runs on	Vm>.
s:runs to	S@@]
s:runs {x}	a7QV
s:régler le	];<L
s:röteln :	HEHb
s:s #	T"ZN
s:s date	CBCk
s:s katz	FAJa
s:s {x}	@vJ)
s:s ⏎	ICId
s:sa #	ALJa
s:safety ⏎	DX@P
s:said .	dOD;
s:sale :	H?Jb
s:sale {x}	?<@h
s:sat #	9A4r
s:saturday and	YI[?
s:saturday ⏎	EGCc
s:save #	@GIb
s:save %	?;?e
s:saving ⏎	?<Fi
s:saw on	C<Ge
s:say by	39eV
s:say the	V9BY
s:scaffold up	ABJb
s:schedul date	J>WV
s:school at	BF<h
s:school by	WJ@Y
s:se ante	4CBl
s:se el	3N9_
s:se en	S=ER
s:se le	@Y?N
s:season on	;CBg
s:season £	>MNc
s:seat a	H9VT
s:seat ⏎	;YAU
s:second #	oHE3
s:second $	ML]>
s:second of	O?DV
s:second on	cDBB
s:second payment	fML:
s:second £	fOO:
s:second ⏎	dX;9
s:section d	I=La
s:section detail	LbF>
s:see by	bC>E
s:see important	LbF>
s:see on	U8<T
s:sehr frau	4N<]
s:sehr herr	@UAS
s:semesterbeitrag #	V>IM
s:send #	aE0V
s:send a	=Ah:
s:send back	:[ZF
s:send before	P<7]
s:send by	a9IE
s:send photo	@BbA
s:send to	P9Ea
s:send your	QQa4
s:sent on	IHIa
s:sent the	aEDF
s:sent your	9;?m
s:sera .	C=aK
s:sera au	<ELd
s:sera le	U9:W
s:sera sur	W?UH
s:serial #	=XCO
s:seront le	@KIa
s:server #	BKNa
s:service #	aVD>
s:service .	GAaC
s:service :	3_-S
s:service bill	>@Ig
s:service date	H1Jk
s:service s	6]CI
s:service will	:@Lh
s:service {x}	6]<M
s:service ⏎	0_3M
s:session {x}	CK:h
s:set on	CC@b
s:settl the	iD?8
s:settle with	cABD
s:sex ⏎	I@Ga
s:shall credit	8GIi
s:shall for	a;GP
s:shall in	XYL?
s:shall on	4aCG
s:shall the	aYA>
s:shall your	_>GF
s:share #	gGI;
s:share the	I<<^
s:sheet of	9HHi
s:sheet the	T?WP
s:should by	U75X
s:should come	8HFi
s:should here	a:KE
s:should in	VC3X
s:should it	0B?o
s:should the	8HcL
s:should to	B<_T
s:should with	L9NX
s:should you	7==l
s:show #	6:_a
s:show the	aK@F
s:show your	;FGi
s:shut #	^B<F
s:shut {x}	GEBf
s:si ante	HIb9
s:si payez	aJE@
s:sich bis	=GaD
s:sie #	@==f
s:sie .	E<?d
s:sie am	T>VL
s:sie betrag	aICC
s:sie bis	<VMY
s:sie bitte	[?S<
s:sie das	W?OL
s:sie nicht	=ZBT
s:sie rechnungsbetrag	cMI<
s:sie zum	I7fA
s:sig teresa	GCCa
s:sign and	>>YW
s:sign before	:AVY
s:sign by	48Dl
s:sign send	HLa?
s:sign the	:@@j
s:sign {x}	U;AX
s:signature du	DeB:
s:since .	?k[0
s:since and	?UaH
s:since ⏎	9N;[
s:small check	ALNa
s:so .	VO=N
s:so as	eJC=
s:so by	aBBG
s:so can	:HCg
s:so come	<aCW
s:so do	e^<0
s:so i	[C]7
s:so is	J><c
s:so it	iFP6
s:so need	Wa<3
s:so to	aC:Q
s:so we	a<Q<
s:soit plus	fCA?
s:sold not	FC?c
s:sold your	>THW
s:solde au	>DHe
s:sorry the	@HMb
s:sort by	jG@8
s:souscrit {x}	C;Ef
s:specimen :	=DBd
s:spend #	:BGi
s:spend before	=_<O
s:spätesten {x}	8CYa
s:sr %	B;Ik
s:st #	KDNa
s:st $	eKN:
s:st due	eNL:
s:st hospital	BC=k
s:st notic	GLDb
s:staat .	6HIh
s:stall the	=DHa
s:stamp your	?V@N
s:stand on	SaM>
s:start #	GR<R
s:start .	U;Ga
s:start on	Q6^J
s:start the	ZGa?
s:start your	?7Jk
s:start {x}	7WDP
s:start ⏎	9]=L
s:state statu	K?Nb
s:statement :	L3Fg
s:statement account	7=Gp
s:statement be	>GJe
s:statement for	?BIe
s:statement from	M>Nc
s:statement the	@GaI
s:statement your	E7Ji
s:statement {x}	K3Gj
s:statu #	?<Li
s:statu active	FeK<
s:statu approv	=CEd
s:statu ⏎	?9:m
s:stay h	EGNa
s:stay until	:4Ao
s:stay {x}	a?FE
s:still .	aACE
s:still claim	=LVO
s:still on	eAE>
s:still the	ZC_:
s:still to	X@JM
s:stop at	@XGQ
s:stop on	DlG4
s:stop the	?]HM
s:straight the	8IDg
s:street #	H@Jf
s:street on	?>_K
s:street {x}	HA@h
s:student :	H;Jd
s:student is	JR6V
s:student ⏎	IfM;
s:su de	Eh;=
s:su el	R8BS
s:subscription on	AdJ<
s:such .	>;Bi
s:sum #	K@CZ
s:sum be	gJB;
s:summon appear	?FFf
s:sunday thursday	DHDa
s:supply be	H=Cf
s:sur compte	P=TO
s:surgery flu	HIAa
s:svp of	GFMa
s:svwz #	DGJc
s:switch on	=RJU
s:t #	=VFT
s:t d	a^K:
s:t ⏎	:[GN
s:table #	EFc@
s:take #	lAM5
s:take on	Q-9f
s:take to	a;O>
s:take up	>BSa
s:taken of	jCD8
s:taken on	ABNb
s:taken your	a<QG
s:tan ⏎	:CEh
s:tard {x}	DG>c
s:tax #	_7>J
s:tax %	;ELe
s:tax :	=[>R
s:tax ended	<DKf
s:tax ending	@6Mj
s:tax file	BK?b
s:tax for	?5=o
s:tax on	ZaM8
s:tax the	XP<J
s:tax to	4aDD
s:tax your	6EEg
s:tax ⏎	'O8f
s:tb #	AHMb
s:te vóór	]?;I
s:tel #	CBKi
s:tell by	-Wh%
s:tell what	FAbC
s:ten days	7>Of
s:tenancy #	aaG6
s:tenancy date	?]IG
s:tenancy on	H>Jd
s:tenancy the	:fD=
s:tenancy ⏎	A=Gi
s:teresa nata	GCCa
s:term #	oTK.
s:term :	:IA_
s:term to	RZ=H
s:term {x}	+T5j
s:term ⏎	VW9K
s:terminate #	@MMa
s:termination employee	I=La
s:terug ⏎	<BAe
s:test on	C=?g
s:test {x}	Dh=;
s:th .	ZH^9
s:than .	V=KR
s:than on	H>a?
s:than paid	mLH4
s:thank !	9D>k
s:thank .	^;RG
s:thank for	E8=h
s:thank the	?^KJ
s:thank your	;D]S
s:thank £	dMO<
s:thank ⏎	==Ei
s:that #	cE;H
s:that .	TZR@
s:that be	;;Gi
s:that by	W+a<
s:that can	7W0^
s:that due	Q<<Z
s:that go	@H[I
s:that have	TOa>
s:that hold	PT5S
s:that is	WaI:
s:that passport	IkD3
s:that the	7Z[C
s:that third	cEH=
s:that to	NR<T
s:that until	ZaB;
s:that us	c<?E
s:that you	;dGJ
s:that your	9FHj
s:that {x}	dF?A
s:the !	PBa@
s:the #	LS4W
s:the $	f7<@
s:the .	Q>A_
s:the ;	[T;H
s:the ?	X?AV
s:the a	_H]4
s:the about	96]Z
s:the account	j4Y2
s:the after	gXN/
s:the amount	aFCH
s:the are	J6-e
s:the as	][D?
s:the asking	3ECl
s:the assessment	DLJa
s:the at	lC'D
s:the back	I_6R
s:the bank	]@?H
s:the before	s,T4
s:the begin	^^J;
s:the being	P[=G
s:the below	P7N[
s:the board	]E[<
s:the bond	?NYO
s:the book	h9=B
s:the box	VS>L
s:the by	VDb:
s:the call	]HY@
s:the car	DWa@
s:the card	6q89
s:the centre	999n
s:the certificate	BbDB
s:the claim	aIP?
s:the clas	I?Aa
s:the clear	YD?Q
s:the clos	jPX/
s:the come	Va7B
s:the committee	CKGa
s:the company	]9EQ
s:the contract	MB3d
s:the cost	hG=<
s:the coupon	_@GO
s:the course	?:aU
s:the court	Z<9N
s:the cut	C9Ig
s:the date	<7Kk
s:the dated	M6Ca
s:the day	TaP9
s:the days	c07P
s:the deposit	GFAa
s:the desk	U=Z@
s:the driver's	T>;Z
s:the due	7;+r
s:the ended	@FJa
s:the ending	]Z>=
s:the family	HaH@
s:the fee	e58F
s:the figure	aJFB
s:the finish	DeJ=
s:the fixed	<ZFP
s:the flat	?EMe
s:the follow	aJGD
s:the for	N>RZ
s:the form	6Ck:
s:the from	6OS[
s:the front	DKEa
s:the fund	]A=L
s:the gate	:GFc
s:the gave	NE=Y
s:the gets	a8;L
s:the give	^99L
s:the go	FE5f
s:the goes	TJ=S
s:the group	FCAc
s:the half	kLD5
s:the has	M;"m
s:the home	I=De
s:the house	W9MP
s:the i	<GIe
s:the if	3GNb
s:the in	=QNW
s:the insurance	FrJ-
s:the interest	5fI@
s:the is	MG?[
s:the isn't	hFC8
s:the know	<:cQ
s:the last	=EFa
s:the law	@0Kp
s:the lease	YQ?K
s:the lesson	S[9H
s:the letter	eIH=
s:the library	CaZ?
s:the licence	;W8V
s:the line	CEBa
s:the list	4PXK
s:the loan	c^N6
s:the man	aB@H
s:the market	7PH[
s:the match	7K?j
s:the matur	?d[8
s:the may	GR<X
s:the meet	]F=G
s:the money	Z?CK
s:the month	6[FP
s:the must	95;n
s:the night	B@Id
s:the not	U;6W
s:the number	Ca>H
s:the of	ZS;K
s:the off	AGHc
s:the office	f>d,
s:the officer	BPe9
s:the one	PL8U
s:the open	A=;i
s:the or	cS7B
s:the orchard	:HCi
s:the out	a4TI
s:the park	H<?d
s:the part	>5<k
s:the payment	UW7K
s:the period	W9Aa
s:the person	:H>e
s:the plan	9i><
s:the plann	:KJg
s:the pot	WI>Q
s:the premis	J@Na
s:the price	[a98
s:the r	[A=K
s:the rate	MaHD
s:the rent	a3FI
s:the report	-a^L
s:the roof	W>A^
s:the rota	@Kf<
s:the run	9CaN
s:the runs	&P:]
s:the said	cDF>
s:the says	YY<C
s:the season	Z;C[
s:the service	aVZ7
s:the shall	D-Ef
s:the shop	aADE
s:the should	0IQb
s:the show	[?DJ
s:the shut	TU<I
s:the side	6??l
s:the since	EEJb
s:the sits	=F9g
s:the slip	ZEd5
s:the st	aGIB
s:the stand	aFMA
s:the start	UD/X
s:the station	@:@h
s:the stop	2e=E
s:the sum	V9=V
s:the tax	e5F@
s:the team	T?ZI
s:the term	<K4^
s:the th	[98M
s:the that	D1Se
s:the the	_06O
s:the three	a?FQ
s:the ticket	@j>8
s:the till	jD>7
s:the to	Y+NP
s:the two	]bH5
s:the under	FcIA
s:the until	6QXP
s:the want	I?6c
s:the was	(QRY
s:the water	9?Bk
s:the we	gF>?
s:the week	8cHD
s:the were	ALLa
s:the which	cG?@
s:the will	45?z
s:the with	T+eB
s:the within	BIaD
s:the would	LH;[
s:the year	O[;C
s:the you	HX0R
s:the £	a;8G
s:the €	aGFA
s:the ⏎	X>LQ
s:their #	NM?W
s:their to	T;S[
s:them the	XGX?
s:then it	GEEa
s:there be	<@@l
s:there noth	<KIf
s:therefore on	a^G6
s:they'll on	;6l8
s:third the	aJ@A
s:this #	@OFa
s:this .	_&^H
s:this :	IT<V
s:this are	BDHa
s:this back	bI:N
s:this be	VU>K
s:this by	K1UU
s:this cover	;2Js
s:this direct	gNI7
s:this is	DY1V
s:this not	H>S[
s:this shall	2a?J
s:this since	ECHa
s:this so	ER@Y
s:this taken	bFEA
s:this the	QX;I
s:this to	EFFb
s:this until	TK7S
s:this you	T>WF
s:this your	L>DZ
s:this ⏎	I;Ec
s:three .	PM5U
s:three and	Ka?E
s:three for	:CHh
s:through .	G[?N
s:through door	Y>LP
s:through {x}	f@F<
s:ticket #	=WCZ
s:ticket .	:>Ik
s:ticket :	a<=K
s:ticket be	=?_G
s:ticket the	OT;R
s:ticket to	;Qc<
s:ticket you	@[FK
s:tiene hasta	=aCK
s:time compliance	X:>V
s:time lifetime	=^?M
s:time pay	lBM5
s:time sunday	=LKe
s:time to	bGJ8
s:time we	aKGB
s:time ⏎	AE=i
s:title svp	GFMa
s:title ⏎	KAIa
s:to !	M^@H
s:to %	B8Gh
s:to .	Q-aO
s:to :	MC"]
s:to a	B>l?
s:to account	54Bq
s:to again	:BbI
s:to all	9=@i
s:to am	><?m
s:to and	Ma?L
s:to any	9U@^
s:to anyth	G?A_
s:to as	=DaF
s:to away	:JJa
s:to back	_?OC
s:to bank	:;Xd
s:to before	M2MX
s:to by	M?SS
s:to card	@E4h
s:to clear	jGB5
s:to close	9U=Q
s:to court	H;i4
s:to debit	XIa:
s:to door	DIBa
s:to effect	DdAA
s:to end	0d9F
s:to ends	VAaA
s:to form	UD<P
s:to from	O0SV
s:to given	a@]1
s:to hand	L@aH
s:to here	dHC>
s:to in	a;JF
s:to issu	F:Lg
s:to it	h"'T
s:to lodg	[;T=
s:to natural	FcF>
s:to of	BaHB
s:to off	9Z:Z
s:to office	;Hd@
s:to on	EEAb
s:to our	,_WH
s:to out	.c9P
s:to paid	aA4H
s:to pm	>b]:
s:to public	@FGa
s:to renew	AgH9
s:to rent	kDD5
s:to return	6D^[
s:to road	]:=S
s:to settl	s;51
s:to shop	bW=:
s:to should	Ma[1
s:to sign	f<<@
s:to so	6aPD
s:to start	7E@k
s:to submitt	;:i:
s:to summon	HIa?
s:to that	LT9W
s:to the	:CKg
s:to their	eE<>
s:to them	9QaB
s:to there	^XL?
s:to this	e>6F
s:to to	jZZ/
s:to under	IcL@
s:to until	"[k7
s:to up	%Z[J
s:to us	Z?LM
s:to who	@DXT
s:to with	aMI<
s:to within	MF<Z
s:to you	"?O~
s:to your	]P6M
s:to {x}	8:Gm
s:to £	S5/X
s:to ⏎	J?YN
s:told on	KFGa
s:told pay	RJ?S
s:toll :	V6]F
s:toll ⏎	P@HX
s:too ⏎	EIKa
s:top on	<BMe
s:top up	i>D:
s:topical contr	HFIa
s:total #	Y@1O
s:total .	aGDC
s:total :	>F@g
s:total due	gC?>
s:total pay	aNKC
s:total ⏎	aHGB
s:toward due	8F=i
s:town by	dHGB
s:tran #	:9?k
s:transaction {x}	8>>i
s:transaction ⏎	GGNa
s:triddel fake	cKF?
s:trust ⏎	[WD?
s:try card	j=G6
s:turn a	_PH>
s:turn by	;B<g
s:turn on	G@Kd
s:turn so	YbJ4
s:twelve month	@]MF
s:two #	J9Ia
s:two .	?n<>
s:two and	2MTa
s:two be	_A;P
s:two for	3<_R
s:two from	EAFd
s:two of	T<JW
s:two ⏎	aMFF
s:type .	@B5l
s:u de	ZP8H
s:u het	S<>]
s:u niet	@@WV
s:u op	Z3:Q
s:ueber vom	EGJb
s:uhr .	6A?j
s:uiterste :	_A]7
s:um bis	hC:C
s:um uhr	>DEd
s:un .	<R6a
s:un de	9aEE
s:und :	CIJa
s:und ⏎	?:Ah
s:under #	9FIb
s:under s	W;CS
s:unit ⏎	W7GT
s:unles #	j=G:
s:unles is	j<J8
s:unles tell	8i;C
s:uns .	C:Ci
s:until .	:OJ]
s:until :	<jF8
s:until on	?HGa
s:until pm	;<@i
s:until ⏎	BN=a
s:up #	FL<Z
s:up .	JD:^
s:up book	EEDb
s:up date	]^B7
s:up level	bIB?
s:up midnight	][L9
s:up on	BDJa
s:up the	fS4C
s:up your	Y^H=
s:up {x}	6-6x
s:up £	/FaY
s:up ⏎	_a<?
s:ursina geb	HEHa
s:us #	d4_<
s:us by	S[G<
s:us in	Gg<A
s:us later	R?ZF
s:us look	@IbA
s:us on	=E>b
s:us or	P^D9
s:us that	=:Ek
s:us the	aN4B
s:us this	cF>@
s:us you	E6dJ
s:us your	R<PX
s:us {x}	;T2_
s:us ⏎	R:7]
s:usd #	CKNa
s:use #	CBaA
s:use before	?Y<Q
s:use by	7k5B
s:use the	BfY4
s:used #	E>Hb
s:used accident	E=Ed
s:used the	<OJZ
s:used to	=O>a
s:usual new	CFBb
s:uw is	=[;P
s:uw op	=7<j
s:uw van	::;m
s:uw verloopt	Ai?5
s:v #	=4>n
s:v ⏎	J<Md
s:vaccine year	IFCd
s:val ⏎	FIGb
s:valid #	;XJR
s:valid :	9Y<K
s:valid to	?[:N
s:valid until	K<Ke
s:valid {x}	Ca?D
s:validity your	FaF?
s:value #	@aKB
s:van #	9D0m
s:van tot	FZ?K
s:van ⏎	K>^K
s:vat #	]9FY
s:vehicle #	8W?V
s:veos ridzuan	DFGc
s:vic issue	EFNa
s:vigor el	=aEK
s:visa #	:@Ii
s:visa a	EEId
s:visa you	KdL<
s:vo {x}	EFIa
s:vom bis	>U@T
s:vom ist	L>Mc
s:von euro	cBBA
s:von €	K35_
s:vote the	<EXT
s:vote your	EC@a
s:votre :	^@a7
s:votre a	:8<i
s:votre avant	XF]8
s:votre de	VX7F
s:votre du	<CFg
s:votre est	><?e
s:votre le	T<6T
s:votre santé	F7Jg
s:votre sera	O@BY
s:voucher #	?AHe
s:voucher ⏎	^VG<
s:vous #	5FHk
s:vous avant	a<?V
s:vous de	iP6/
s:vous jusqu'au	W<a0
s:vous le	=a;I
s:válida el	>ID]
s:wage #	:RNb
s:wage be	>LMc
s:want #	f@?@
s:want by	aLY9
s:ward #	FDNb
s:was #	2L@h
s:was and	KcL?
s:was before	J<Ke
s:was by	:5Lm
s:was for	4cGK
s:was from	?RLW
s:was in	8;Ip
s:was on	N><c
s:was out	E<Kh
s:was to	K1<b
s:was under	HDNa
s:was with	EALd
s:was {x}	O@=a
s:was ⏎	<C@e
s:washington next	<eJ<
s:water :	P?J^
s:water be	B<Lf
s:water ⏎	_@EF
s:we !	J@Ai
s:we #	a;=J
s:we .	XaY3
s:we a	>H_H
s:we after	^Q?H
s:we ask	b]:2
s:we asked	:JJd
s:we at	VD?R
s:we book	8C=j
s:we by	R>CS
s:we debit	mGM3
s:we for	gE.C
s:we have	CaMD
s:we hold	]5VD
s:we in	L4UX
s:we it	_.ER
s:we keep	c]D3
s:we need	E_X:
s:we off	SC9W
s:we on	S6IX
s:we only	>e]5
s:we pay	4HKk
s:we put	/CCp
s:we review	GAMa
s:we send	7HJk
s:we take	eA@B
s:we that	HO?Y
s:we the	];DH
s:we them	<aBP
s:we to	H*Lf
s:we you	.X6i
s:we your	H0Ik
s:we £	CCCa
s:we ⏎	Tc37
s:we'd grateful	aJFA
s:we'd to	>Y/b
s:we'll again	PK9X
s:we'll it	>SVX
s:we'll on	QPe=
s:we'll the	_70L
s:we'll them	?C@c
s:we'll to	Z=6a
s:we'll you	.5Gs
s:we'll your	k53A
s:we're from	?IKc
s:we're on	OD;Y
s:we're our	@FLb
s:we're the	^DK@
s:we're to	aDa9
s:we've on	BLGc
s:we've the	J>LY
s:we've you	6XLT
s:we've your	;)Bt
s:wedd is	aF@E
s:wednesday ⏎	;a;O
s:week .	W>a<
s:week forecast	FDJa
s:week is	FA<b
s:week on	l_['
s:week the	CbDO
s:week to	U;G]
s:week which	Z?a;
s:week you	Q<;a
s:week {x}	;[5X
s:week ⏎	TC@S
s:weekend {x}	CEBb
s:weekly from	GEFb
s:went on	=>Gh
s:were for	Y=FS
s:were on	E@Dc
s:what owe	h@@:
s:what paid	4J<m
s:wheeler xx	;EKf
s:when fetch	aKIA
s:when file	UD<P
s:when spend	FBNb
s:which #	6kF8
s:which be	f::D
s:which due	8R?a
s:which on	^4ZH
s:which to	h6@H
s:which you	V[@D
s:who by	;FCf
s:who on	EFGa
s:who up	CC@a
s:whole paid	[;NV
s:wij het	P@BX
s:wij u	j>Y1
s:will #	;BGj
s:will a	<AIh
s:will added	T>DU
s:will asked	W?a=
s:will at	8Y9X
s:will back	;GAi
s:will be	JF;a
s:will between	GDIc
s:will bill	kGO4
s:will by	C?Ba
s:will cancell	>gJ<
s:will charg	gL?=
s:will clos	6XFS
s:will credit	6@Lk
s:will debit	c3AH
s:will draft	;LNf
s:will drawn	aBLB
s:will for	Oa<H
s:will from	g;G>
s:will hand	3BHm
s:will heard	GBKa
s:will held	:F]L
s:will in	:R>c
s:will includ	4DLn
s:will into	AKNa
s:will it	H..j
s:will longer	8dAA
s:will made	3HHn
s:will mail	9=aM
s:will off	[D?P
s:will on	aH[?
s:will open	Ya?>
s:will out	NH;Z
s:will outside	GKIa
s:will paid	39Ht
s:will post	;=Bl
s:will present	T@LU
s:will produc	AHNc
s:will put	];BG
s:will ready	:=aK
s:will releas	>CDf
s:will sent	=?Dh
s:will shut	74Dt
s:will taken	h6A?
s:will the	HU3X
s:will to	=c[?
s:will with	<]FO
s:will you	3a1d
s:will your	[M7J
s:will £	_@HD
s:wind on	;YAN
s:winter at	F>Ja
s:winter payment	2FDl
s:wir #	aBAB
s:wir um	O:^=
s:wird am	<CTa
s:wird bis	9CGh
s:wit uw	?J?]
s:with .	YD^=
s:with :	f7@H
s:with before	Z7WL
s:with by	]M>G
s:with card	IQ6X
s:with due	:KIf
s:with for	L<;b
s:with from	0SAa
s:with is	>WFS
s:with january	AGJc
s:with on	Za1:
s:with one	S^L>
s:with salary	6HJh
s:with this	T?HQ
s:with until	<@1j
s:with wage	+?8t
s:with will	<a^:
s:with ⏎	A8cH
s:withdrawal #	;J@g
s:withdrawn you	:IHg
s:within days	X'ZG
s:within hour	?HY[
s:within week	CA4e
s:within work	7E?j
s:without .	M@Ca
s:without until	Q9[T
s:without up	U=b:
s:won't on	E>Jc
s:won't you	A[@N
s:work #	Q>>X
s:work .	^7SE
s:work :	>g<?
s:work issu	K<Ae
s:work of	@bME
s:work the	<FCa
s:work your	C8Gk
s:work {x}	==a]
s:work ⏎	[8;X
s:world day	==WT
s:worth #	8aLE
s:would be	_B@K
s:would been	8LFg
s:would let	HCa?
s:would to	aJ@C
s:writ {x}	B;?i
s:write the	CFa?
s:write us	>^Y=
s:wrong us	CGc?
s:wurde .	BLMa
s:x #	b9CB
s:x canterbury	9NOg
s:x issu	LcK=
s:y #	@KHb
s:yard ⏎	IGJa
s:year #	O=L[
s:year .	9kW0
s:year clos	>aLC
s:year for	NTa;
s:year it	=dF?
s:year to	=NYP
s:year up	;jJ<
s:year we	8aGN
s:year you	CbE@
s:year your	BjG5
s:year {x}	d3DJ
s:york #	gLI:
s:you !	X;=Q
s:you #	"U&~
s:you $	@;5j
s:you .	Vk-7
s:you :	[RS<
s:you ;	4P<f
s:you a	,QR^
s:you after	@L=a
s:you and	P@DX
s:you another	DDDc
s:you as	;dLB
s:you ask	:EaM
s:you at	.N<m
s:you be	'hQA
s:you been	VM@O
s:you before	>.Of
s:you book	>aFP
s:you by	N,PT
s:you canada	V^@@
s:you cancel	=T[7
s:you change	C@g8
s:you come	1G^W
s:you do	;5eS
s:you drive	?NBX
s:you from	Y]C>
s:you full	;^9T
s:you get	N25i
s:you had	F@?e
s:you have	;[#b
s:you her	a=aB
s:you home	>6aO
s:you in	ah75
s:you is	6tY)
s:you it	vVE"
s:you it's	KYZ=
s:you later	4T>c
s:you leave	CN=^
s:you look	:FNa
s:you make	Z7];
s:you me	^H=I
s:you no	;a>Z
s:you not	,NQe
s:you noth	0QDm
s:you on	Y>PO
s:you one	a?CD
s:you our	_>@G
s:you out	=f?B
s:you owe	eEG;
s:you paid	P7>a
s:you pay	g0.D
s:you requir	Sa>=
s:you see	,EEs
s:you send	7b3_
s:you settl	;JFg
s:you sign	A_T;
s:you spend	=Tf6
s:you stay	:eDF
s:you still	F56i
s:you stop	dS96
s:you tell	A]O;
s:you that	X[L?
s:you the	eNS9
s:you through	[@FK
s:you to	VgP/
s:you tuesday	EIGa
s:you two	6[>[
s:you under	CAIa
s:you until	bH0F
s:you up	W8HX
s:you us	HU?Y
s:you we	:]YF
s:you will	UaB=
s:you with	0]EU
s:you you	;WZD
s:you you'd	eEI:
s:you your	UF=T
s:you {x}	>Y>Z
s:you £	B@;c
s:you €	>IMe
s:you ⏎	]6ML
s:you'll #	6A@k
s:you'll be	AW=O
s:you'll it	5QCe
s:you'll no	DEFa
s:you'll paid	8GKi
s:you'll the	6WFe
s:you'll to	iSD2
s:you're .	P7FY
s:you're by	FIb<
s:you're for	aFSB
s:you're on	BA:e
s:you're the	[?a=
s:you're to	&PaS
s:you've #	E<Bc
s:you've it	aG]:
s:your !	9=hB
s:your #	QT'Q
s:your $	Z?;P
s:your %	EjO7
s:your ;	L@UR
s:your ?	?>aI
s:your again	bCAD
s:your amount	AIKa
s:your and	Z6[K
s:your are	7n8:
s:your as	OO;R
s:your at	[X^6
s:your back	^3;J
s:your badge	K_M@
s:your balance	=^MF
s:your before	FaV6
s:your begin	J?Je
s:your bill	Y3<a
s:your by	0"Oy
s:your car	6Y=Z
s:your certificate	?B]U
s:your claim	>NMb
s:your come	:]EK
s:your company	;C@g
s:your count	GJ<a
s:your credit	>dC>
s:your date	Q;9Y
s:your dated	-ELt
s:your day	/PSW
s:your deposit	8TBX
s:your detail	15gW
s:your due	;^<V
s:your ends	R|5%
s:your expir	=TDQ
s:your eye	?AbC
s:your finish	AgI:
s:your for	;TQS
s:your free	IkH5
s:your from	Q+_W
s:your goes	>RGV
s:your has	GK@_
s:your in	=V[O
s:your indemnity	CdL>
s:your insurance	>eE?
s:your is	<aLS
s:your laps	Y_F;
s:your lease	<^KF
s:your licence	9ZBN
s:your mandate	:UK]
s:your may	59:n
s:your medical	@fa3
s:your membership	<eE@
s:your meter	@?UY
s:your month	LSa@
s:your must	[)UQ
s:your no	6^SO
s:your of	1a3a
s:your on	bAIH
s:your or	JH<a
s:your order	L3W[
s:your paper	EO@[
s:your park	Bm@4
s:your pass	1WTP
s:your passport	@V=U
s:your pay	F6Hb
s:your payment	RA4X
s:your pension	74Dn
s:your plan	g9QJ
s:your policy	==[_
s:your premium	^SM=
s:your promptly	aMH@
s:your protection	EgD;
s:your rate	:VKP
s:your reach	:WD]
s:your read	D?e=
s:your registration	IfH6
s:your renew	Za=:
s:your return	1>eP
s:your runs	9NAW
s:your said	]QJ@
s:your says	8Z=L
s:your seat	P=D_
s:your service	66Jr
s:your should	aEFC
s:your signature	;CY[
s:your start	?*Hu
s:your statement	V:@X
s:your stop	?jI<
s:your subscription	QS8O
s:your switch	BSa>
s:your term	CdL=
s:your test	E@:g
s:your the	aG<J
s:your ticket	QT9U
s:your to	8t6E
s:your travel	HaHA
s:your trial	FgM7
s:your until	Xf/6
s:your up	VI;T
s:your valid	C?Ob
s:your visa	Wh:2
s:your visit	GGHa
s:your wage	G:Ac
s:your was	8B>n
s:your week	h^G1
s:your which	GBNc
s:your will	WS)M
s:your within	5@=n
s:your work	IgH8
s:your year	^_?;
s:your yearly	CGJa
s:your you	PP;R
s:your {x}	@AO]
s:your £	6DDn
s:your ⏎	<BWX
s:zahlen spätesten	ZD[=
s:zahlung am	9ACi
s:zone for	WaE>
s:zone runs	J^M@
s:zu #	[??M
s:zu %	8;Ei
s:zusätzliche #	BKNa
s:{x} #	eM=A
s:{x} $	c0?D
s:{x} .	:.Ln
s:{x} :	-UOU
s:{x} aais	F@Ae
s:{x} account	FD@a
s:{x} after	3[Ih
s:{x} all	>F@f
s:{x} am	15Ya
s:{x} amount	aJGA
s:{x} and	a-;X
s:{x} annual	GH?c
s:{x} application	FLa@
s:{x} are	SD=Z
s:{x} asked	<NKe
s:{x} b	EhJ:
s:{x} back	DD@c
s:{x} balance	e>:B
s:{x} be	^49M
s:{x} been	@]a9
s:{x} bill	?;Hp
s:{x} bis	<7cJ
s:{x} book	DB>b
s:{x} by	4@<m
s:{x} c	@hE:
s:{x} can	h;C>
s:{x} check	>=Hi
s:{x} clos	GDBc
s:{x} collect	U8VP
s:{x} concert	@IIc
s:{x} das	VbF7
s:{x} date	TS/O
s:{x} day	07:u
s:{x} de	?e<=
s:{x} departure	HAEa
s:{x} deposit	a?IL
s:{x} die	E?Bc
s:{x} direct	>HDe
s:{x} discharg	DDCb
s:{x} due	a;X<
s:{x} en	><>j
s:{x} end	?rI.
s:{x} ending	PkM3
s:{x} ends	=dX;
s:{x} even	HI3o
s:{x} expir	FmF0
s:{x} expiry	EeF<
s:{x} fecha	Y>9P
s:{x} final	aJE=
s:{x} first	]8+R
s:{x} for	;6Dr
s:{x} fri	FICb
s:{x} friday	GIDb
s:{x} from	W,Ga
s:{x} good	CgI8
s:{x} half	aKMA
s:{x} have	a?4K
s:{x} he	bIE@
s:{x} i	0ECr
s:{x} i'll	AIIa
s:{x} if	@@bK
s:{x} in	<GN_
s:{x} instalment	fMN:
s:{x} it	434x
s:{x} july	==Kj
s:{x} l	J?Le
s:{x} la	IX5P
s:{x} last	b;6I
s:{x} m	S0Fb
s:{x} mar	aGLA
s:{x} may	R<Kb
s:{x} member	W@>Z
s:{x} mile	F6Hh
s:{x} must	JY@Q
s:{x} new	T3Ba
s:{x} next	@YXI
s:{x} no	7Q/e
s:{x} not	2:aV
s:{x} notice	G;Jf
s:{x} of	>aHG
s:{x} off	<:Bj
s:{x} on	SB:[
s:{x} op	>8Di
s:{x} open	AGAe
s:{x} our	=IEb
s:{x} out	7BLl
s:{x} paid	Z2AP
s:{x} pass	H9Kg
s:{x} passport	C8Z_
s:{x} pay	t=:2
s:{x} payment	e<AA
s:{x} period	B9Mk
s:{x} pm	?>3o
s:{x} pressure	GFGa
s:{x} print	;EGg
s:{x} rabi	D?aL
s:{x} reach	ENHa
s:{x} real	CK?e
s:{x} receiv	:HEf
s:{x} reopen	EEHd
s:{x} return	BaHE
s:{x} room	<FLe
s:{x} s	8BIk
s:{x} second	mF:=
s:{x} send	aBY3
s:{x} service	3_4P
s:{x} sgd	BKKa
s:{x} she	EEDa
s:{x} should	?>>h
s:{x} spend	Bk94
s:{x} stand	bKN@
s:{x} start	DFKa
s:{x} stay	=JA]
s:{x} term	A8Bn
s:{x} thank	O;GX
s:{x} that	6aAX
s:{x} the	bA2O
s:{x} there	>XHU
s:{x} three	hJM7
s:{x} through	A@Hh
s:{x} ticket	DAEg
s:{x} to	1hW?
s:{x} travel	E;Fg
s:{x} u	=?@j
s:{x} unpaid	7EJj
s:{x} until	FnE2
s:{x} up	=R?S
s:{x} us	;FDg
s:{x} valid	:h9<
s:{x} we	XR'N
s:{x} we'll	P/TT
s:{x} we're	PB@a
s:{x} withdrawal	BLMa
s:{x} you	bIM@
s:{x} you're	ZJ=O
s:{x} your	F/[_
s:{x} {x}	K*Al
s:{x} £	U8BS
s:{x} €	]B@H
s:{x} ⏎	-4Zg
s:£ .	e8"L
s:£ a	aG6J
s:£ and	ZA:Q
s:£ are	bECE
s:£ back	3I:o
s:£ cash	6^DN
s:£ come	;=Mj
s:£ deposit	@OIa
s:£ due	DB3b
s:£ each	XC=N
s:£ fitt	BKAc
s:£ for	a1UG
s:£ goes	[:KJ
s:£ has	iJA=
s:£ if	W>3R
s:£ in	>ASa
s:£ is	d=6F
s:£ must	aKDB
s:£ now	gFO:
s:£ of	;]ES
s:£ off	=CGe
s:£ or	eG=B
s:£ over	@OOa
s:£ paid	9DEk
s:£ per	]G@F
s:£ please	jLC7
s:£ pp	@LIc
s:£ receiv	?MMa
s:£ settl	7LIi
s:£ through	bCL?
s:£ to	dT,=
s:£ total	=NLc
s:£ was	9HMi
s:£ will	W;EO
s:£ with	T>GQ
s:£ within	Y@JK
s:£ you	:IMf
s:£ {x}	c@[9
s:£ £	S>CR
s:£ ⏎	X0(^
s:ª entro	bFE?
s:ª il	;GId
s:à au	T?DS
s:à avant	Ld%I
s:à de	J4M[
s:à du	O>FZ
s:à h	L?f7
s:à pour	U6WF
s:à terme	IaI?
s:été le	36<r
s:über eur	?GHc
s:überweisen den	gG<=
s:überweisen ihnen	=JLb
s:überwiesen ⏎	=EXU
s:€ #	aEEA
s:€ .	h1-G
s:€ abbuchung	d@a2
s:€ am	8^@T
s:€ auszahlung	9BAg
s:€ bitte	fF><
s:€ by	bC6C
s:€ clear	=NOc
s:€ con	aGGC
s:€ das	K>I[
s:€ der	CEDa
s:€ el	a5GI
s:€ exigible	hGK7
s:€ for	Z9BN
s:€ from	W@JO
s:€ fällig	dDF;
s:€ ihnen	@KJa
s:€ in	3>>o
s:€ is	ACBc
s:€ la	>?<g
s:€ le	W>FN
s:€ noch	g@=<
s:€ paga	LIa;
s:€ per	6eCE
s:€ plus	Y?AK
s:€ prélèvement	fJM9
s:€ se	^@CF
s:€ total	fLO:
s:€ until	S=CU
s:€ voor	<HId
s:€ votre	PB@S
s:€ vous	dJE=
s:€ want	NHa9
s:€ will	5>Ll
s:€ wir	N=AZ
s:€ wordt	pGL/
s:€ zahlbar	P?DU
s:€ {x}	c>FA
s:€ à	i>;;
s:€ échéance	i<K7
s:€ €	ACKh
s:€ ⏎	^?"N
s:₹ ⏎	<CFf
s:⏎ #	aWE>
s:⏎ $	Z9=O
s:⏎ %	a2@K
s:⏎ .	5S*a
s:⏎ :	3TG_
s:⏎ a	=aET
s:⏎ ab	A5Hn
s:⏎ about	JB@c
s:⏎ above	aB@D
s:⏎ accept	1f7O
s:⏎ after	fN9;
s:⏎ agreement	2PKe
s:⏎ alarm	DBHc
s:⏎ am	HF(Z
s:⏎ amount	cGH@
s:⏎ and	KS1a
s:⏎ annual	7E<o
s:⏎ application	=A=g
s:⏎ as	8FGg
s:⏎ attend	DHJa
s:⏎ b	Dt8-
s:⏎ back	=?cF
s:⏎ balance	O>Da
s:⏎ bank	kLN5
s:⏎ be	GE>a
s:⏎ bedrag	>KKb
s:⏎ before	IlG8
s:⏎ begin	><Bj
s:⏎ bestätigen	@WGQ
s:⏎ betaaldatum	fGJ9
s:⏎ bill	H>Bd
s:⏎ bitte	[EN?
s:⏎ bitten	aJIB
s:⏎ blood	FBEc
s:⏎ book	R-_J
s:⏎ by	Fa+X
s:⏎ c	<=UZ
s:⏎ can	V;aE
s:⏎ card	^Q=F
s:⏎ carte	CjC6
s:⏎ change	=Hh9
s:⏎ check	.TFY
s:⏎ cheque	;MJd
s:⏎ cita	>=Fg
s:⏎ clear	@A>c
s:⏎ clos	*4ZY
s:⏎ code	:;>m
s:⏎ collect	[F;J
s:⏎ collection	gHJ8
s:⏎ com	:SET
s:⏎ come	7@<l
s:⏎ committee	[J=J
s:⏎ concert	@L>h
s:⏎ confirm	5G=n
s:⏎ contract	D=Kj
s:⏎ court	8CCk
s:⏎ cover	FCKa
s:⏎ current	?ULM
s:⏎ date	RR?M
s:⏎ days	eDK;
s:⏎ deadline	OB6a
s:⏎ debit	^S@B
s:⏎ delivery	EEFa
s:⏎ dem	A;Kh
s:⏎ den	BCAa
s:⏎ deposit	8IJj
s:⏎ der	Y]Z7
s:⏎ des	A=Ei
s:⏎ die	7aJK
s:⏎ disc	HcF?
s:⏎ disregard	ANJa
s:⏎ do	N@OV
s:⏎ dob	E;Ke
s:⏎ draw	DHFc
s:⏎ drop	=LEe
s:⏎ earn	GGMa
s:⏎ effective	?-Ly
s:⏎ el	0JaN
s:⏎ end	1R=X
s:⏎ ending	9LEa
s:⏎ ends	:v9-
s:⏎ even	>AQY
s:⏎ expir	>_:G
s:⏎ fee	QG:T
s:⏎ fine	i@C7
s:⏎ finish	H;Kf
s:⏎ first	?6Dp
s:⏎ food	;XAa
s:⏎ for	":Vo
s:⏎ force	Hf?;
s:⏎ form	N@bC
s:⏎ free	[4UK
s:⏎ friday	JEDb
s:⏎ from	YL9L
s:⏎ fällig	88aT
s:⏎ für	=IWS
s:⏎ get	;DAg
s:⏎ girl	HI?a
s:⏎ had	CKFa
s:⏎ half	XA@M
s:⏎ hall	BH;j
s:⏎ hand	_?TD
s:⏎ has	a;JE
s:⏎ have	]=7Q
s:⏎ hear	IEGd
s:⏎ held	=DIf
s:⏎ hire	>aKC
s:⏎ hold	VO]6
s:⏎ holiday	9GLi
s:⏎ home	?CEc
s:⏎ hope	>M@f
s:⏎ id	EHMa
s:⏎ if	[XP<
s:⏎ il	G=@c
s:⏎ in	@)R_
s:⏎ inspection	<-Y]
s:⏎ instalment	]?AH
s:⏎ invoice	)@?z
s:⏎ is	W7LU
s:⏎ issu	<:Fj
s:⏎ issue	;aHJ
s:⏎ ist	R:TP
s:⏎ item	8CYW
s:⏎ jan	aUK<
s:⏎ ksh	aIL>
s:⏎ kündigung	N?Na
s:⏎ la	m9=5
s:⏎ laps	JcJ<
s:⏎ last	o;E4
s:⏎ late	c>JE
s:⏎ later	s68/
s:⏎ le	LL"V
s:⏎ lease	:aFG
s:⏎ leav	CIAd
s:⏎ leave	U^<B
s:⏎ left	FDHb
s:⏎ lesson	2HGq
s:⏎ let	[>Z4
s:⏎ licence	@fC=
s:⏎ lift	a>@C
s:⏎ limite	aDLA
s:⏎ lodg	>J?g
s:⏎ look	Z9a@
s:⏎ love	VK_:
s:⏎ m	>LFa
s:⏎ made	AE=e
s:⏎ mail	2;5q
s:⏎ make	aKJC
s:⏎ mar	;?>f
s:⏎ may	;AfD
s:⏎ mean	iD>:
s:⏎ meet	+9S]
s:⏎ month	GAJc
s:⏎ monthly	YD@P
s:⏎ move	;5aN
s:⏎ must	fDl"
s:⏎ n	W1JY
s:⏎ nd	^E?E
s:⏎ need	Ma-S
s:⏎ new	AV7X
s:⏎ next	Y==P
s:⏎ night	@aAH
s:⏎ not	J=]Y
s:⏎ notice	J>Ga
s:⏎ now	S]L?
s:⏎ nr	A9Kk
s:⏎ number	/:E|
s:⏎ o	C;Eh
s:⏎ off	:9Fn
s:⏎ old	GAMb
s:⏎ on	W3CZ
s:⏎ one	Z4VN
s:⏎ online	4CMe
s:⏎ only	D;>h
s:⏎ op	58:o
s:⏎ open	2>2z
s:⏎ or	Q:YJ
s:⏎ other	^^G9
s:⏎ our	eAE>
s:⏎ out	MO5X
s:⏎ paid	89Im
s:⏎ paper	CH8i
s:⏎ pass	XB@T
s:⏎ pay	e;9E
s:⏎ payable	X?HP
s:⏎ payer	gCF7
s:⏎ payment	:>@l
s:⏎ paynow	kK:7
s:⏎ pension	EFLa
s:⏎ period	:]FN
s:⏎ plan	>fa2
s:⏎ policy	:jF:
s:⏎ post	EG>f
s:⏎ prepar	<>Ek
s:⏎ present	JaL?
s:⏎ price	R6GZ
s:⏎ process	?GKd
s:⏎ property	dDB?
s:⏎ prévu	=IKb
s:⏎ q	DFBd
s:⏎ rate	9WMR
s:⏎ reach	e^0<
s:⏎ read	[<;T
s:⏎ ready	9FYT
s:⏎ receiv	9G?i
s:⏎ reducción	cDC?
s:⏎ registration	T>A[
s:⏎ reminder	>LHa
s:⏎ remit	gCC=
s:⏎ renew	>cEB
s:⏎ repayment	gEC8
s:⏎ reply	?EVR
s:⏎ report	U>TK
s:⏎ request	H@VU
s:⏎ resolv	>MIe
s:⏎ return	@DO]
s:⏎ review	?=8k
s:⏎ room	KGaB
s:⏎ runs	DlI5
s:⏎ régler	j?A6
s:⏎ safety	E^?F
s:⏎ saldo	CFEb
s:⏎ sale	CBGb
s:⏎ school	LF@a
s:⏎ second	a=DK
s:⏎ send	2?U[
s:⏎ service	9TNO
s:⏎ set	=JDf
s:⏎ shar	EJFa
s:⏎ should	:@Pb
s:⏎ show	AGJa
s:⏎ sign	FEe=
s:⏎ signature	GDJa
s:⏎ st	]A<I
s:⏎ start	+B0s
s:⏎ statement	;=<t
s:⏎ stay	[<Ca
s:⏎ still	;:Gj
s:⏎ sub	Q9<X
s:⏎ sum	7JMj
s:⏎ sunday	/>_M
s:⏎ take	=GAf
s:⏎ tarjeta	CdG<
s:⏎ tax	>D<i
s:⏎ term	GN@Y
s:⏎ test	:dGA
s:⏎ this	h4-O
s:⏎ three	;NG_
s:⏎ through	1d>C
s:⏎ thru	>iA:
s:⏎ thursday	@@_E
s:⏎ till	5S[L
s:⏎ time	R2/a
s:⏎ tine	KGIa
s:⏎ titre	@QEV
s:⏎ to	K:SY
s:⏎ told	GAEe
s:⏎ total	[<MJ
s:⏎ transfer	EEHb
s:⏎ tree	:@[R
s:⏎ tuesday	=D_F
s:⏎ tuo	=[8O
s:⏎ turn	^@IJ
s:⏎ typed	EFAd
s:⏎ und	FGJa
s:⏎ until	Of,<
s:⏎ up	ZXP<
s:⏎ us	@CaE
s:⏎ used	HCJa
s:⏎ v	G<Ah
s:⏎ valable	E=Ga
s:⏎ valid	?h9>
s:⏎ value	C>Aj
s:⏎ vertrag	J>Lc
s:⏎ visit	;CEh
s:⏎ vos	79[V
s:⏎ vous	VG<T
s:⏎ válida	CBGd
s:⏎ war	X@EL
s:⏎ was	5<Ct
s:⏎ we	YZN=
s:⏎ week	T0^H
s:⏎ were	Z;KO
s:⏎ who	b:EH
s:⏎ will	A"0o
s:⏎ window	b>=E
s:⏎ wird	9??j
s:⏎ with	f,Y;
s:⏎ without	XD>R
s:⏎ wrote	BILa
s:⏎ year	g(<Y
s:⏎ year's	X=I]
s:⏎ yearly	>JHa
s:⏎ yes	@>9h
s:⏎ you	.@_[
s:⏎ you're	B:n4
s:⏎ your	=Hk?
s:⏎ zahlung	O?GW
s:⏎ {x}	Ai(F
s:⏎ £	b@CB
s:⏎ ª	U@@R
s:⏎ à	V47a
s:⏎ ⏎	mNL1
t:! ! ⏎	=B[P
t:! $ #	bIDA
t:! the last	Q<EZ
t:! £ #	OK@T
t:! ⏎ #	;CcE
t:! ⏎ book	@GCd
t:! ⏎ last	EB@d
t:! ⏎ our	J@]G
t:! ⏎ we're	aGc5
t:! ⏎ you	?a@M
t:! ⏎ your	:Z=W
t:# ! ⏎	CDGd
t:# # #	3J?n
t:# # $	5INk
t:# # .	>UA]
t:# # :	PK7Z
t:# # band	GDMa
t:# # before	aDa7
t:# # bill	6EJo
t:# # direct	aOO@
t:# # freiburg	DAEc
t:# # issue	:KOg
t:# # m	>B=c
t:# # on	b08N
t:# # payable	cMN=
t:# # pm	CFGc
t:# # r	4WFT
t:# # t	>BKg
t:# # tb	=INe
t:# # th	:MOf
t:# # visa	GEHa
t:# # vom	FHLa
t:# # {x}	-WAc
t:# # €	N=CZ
t:# # ⏎	Oa5K
t:# $ #	F6Cc
t:# % #	eZG8
t:# % .	;WHQ
t:# % auf	>7>g
t:# % fixed	@SJR
t:# % for	DCKa
t:# % from	E=Ng
t:# % of	J@M[
t:# % off	?08t
t:# % on	JR>V
t:# % penalty	BDFc
t:# % rate	=iN7
t:# % until	Z]L>
t:# % ⏎	WL;Q
t:# . #	Bn>0
t:# . bis	:7aO
t:# . could	;Fa^
t:# . date	1P3g
t:# . due	aG;D
t:# . if	^Ha7
t:# . it	_SF>
t:# . kindly	lJ?4
t:# . lease	I9Ng
t:# . miss	W@FM
t:# . next	XD=Q
t:# . no	=<@i
t:# . pay	oB=6
t:# . please	R8e5
t:# . rate	hAN9
t:# . term	@QNS
t:# . that	T?E[
t:# . the	Y,4V
t:# . we	^=9J
t:# . we'd	cIK>
t:# . when	dGE<
t:# . you	J85_
t:# . your	5>Gm
t:# . ⏎	L6aN
t:# : #	5]RJ
t:# : {x}	YLk.
t:# a #	G>Ld
t:# a .	4iE<
t:# a head	h@=A
t:# a m	<ba6
t:# a month	D]8R
t:# a week	e8<B
t:# a year	;FLg
t:# a ⏎	@@XS
t:# abc #	7d=B
t:# aeaf #	nEK2
t:# am .	@:[V
t:# am on	AVc=
t:# am to	?ZaA
t:# am ⏎	=[WB
t:# and #	H:XT
t:# and must	AA?a
t:# and the	]R@C
t:# and we'll	L=_G
t:# and you	Z7BO
t:# at the	O:aK
t:# b #	C>aK
t:# b .	OiC7
t:# b :	:7dB
t:# b exp	CjF7
t:# b ⏎	EK;a
t:# back by	8I<j
t:# bill period	@bJB
t:# book before	AKJa
t:# by close	bLHA
t:# by {x}	+>Zl
t:# c #	>J?a
t:# c .	DaLA
t:# cad account	CKNa
t:# can be	UhG2
t:# cashier :	FGDf
t:# clear on	=NOc
t:# cm ⏎	;ABh
t:# come off	Y=FP
t:# come out	e?M=
t:# cr ⏎	5JDk
t:# current charg	bON=
t:# date :	0<Fz
t:# date of	@ENe
t:# days .	a8Y8
t:# days :	aHGB
t:# days after	KV?W
t:# days ahead	K]9M
t:# days and	=aTK
t:# days from	@_NE
t:# days left	DcJ<
t:# days so	V9CS
t:# days that	>[aF
t:# days which	dHBA
t:# dc #	nEK2
t:# delinquent after	aIL@
t:# deposit $	>GOd
t:# direct pay	aOO@
t:# due date	z9;+
t:# each .	iD>:
t:# eur .	M8<Z
t:# eur fällig	?GHc
t:# eur ⏎	m%.=
t:# euro .	a83M
t:# expir on	FfO8
t:# f #	EFNb
t:# fake com	cKF?
t:# fk #	E7Jk
t:# for #	D35l
t:# for the	c'&O
t:# for your	F:Fa
t:# from the	WD^9
t:# from you	r<E1
t:# from your	nVB.
t:# g dl	CAEd
t:# g ⏎	D<Ec
t:# goes out	bAM@
t:# h .	>AaE
t:# h on	aCHB
t:# h ⏎	;;9i
t:# has to	aC:I
t:# hour of	<LMe
t:# if we	lJI5
t:# if you	177v
t:# in credit	BKKa
t:# interest ⏎	UD<P
t:# is being	6]FZ
t:# is due	z306
t:# is paid	f<H?
t:# is still	TZB<
t:# is to	d;7E
t:# is valid	IcM;
t:# issue date	M?KZ
t:# jeevan chhaya	=CLd
t:# k #	<4?q
t:# kg ⏎	=ZGO
t:# km h	@FFg
t:# ksh #	f=J<
t:# kwh on	DBKa
t:# l mrs	KEMa
t:# l ⏎	ECMb
t:# leav your	hCM8
t:# lop days	=IOc
t:# m {x}	EaIA
t:# m ⏎	?;@g
t:# mile ⏎	=aBC
t:# month $	bEHE
t:# month :	DaKD
t:# month commenc	2]HJ
t:# month contract	f=@=
t:# month this	J@Na
t:# month ⏎	7^HO
t:# must be	^0)N
t:# must reach	dHE>
t:# nd dose	AC@a
t:# nd installment	<LNe
t:# nd instalment	0NLp
t:# nd payment	kNN4
t:# next bill	;eJ=
t:# no later	Z?>M
t:# o #	FJLa
t:# of #	gK/?
t:# of your	VK6N
t:# of {x}	GENa
t:# off a	@=Gf
t:# off when	FBNb
t:# on all	KAMa
t:# on or	d=]0
t:# on sat	9HaJ
t:# on your	1^Ad
t:# on {x}	eFT:
t:# one way	EAId
t:# ort ⏎	JCJb
t:# out of	kGL3
t:# outstand .	aJK@
t:# over #	@OOa
t:# p #	:EIi
t:# p per	:dHN
t:# paid by	J@Ma
t:# paid {x}	aLN?
t:# pax s	EHHf
t:# payable by	ACFa
t:# payable to	7MOi
t:# per person	AJFd
t:# pm .	B8Ea
t:# pm ⏎	1_OK
t:# policy number	KAOa
t:# pos :	DFJc
t:# pp ⏎	AMIb
t:# r #	/LJe
t:# rate #	Z3KW
t:# s $	fGJ:
t:# server #	BKNa
t:# shall be	>CFe
t:# shall terminate	I=La
t:# should be	c=W4
t:# so the	KO@V
t:# st dose	<C^K
t:# st installment	aLN@
t:# st instalment	>ONb
t:# st payment	hON8
t:# statement date	>GOe
t:# stop work	EbL@
t:# t #	;cHC
t:# t ⏎	9@^S
t:# tb #	CJOa
t:# th so	TI@P
t:# th st	:CMl
t:# that was	<MLe
t:# ticket no	A?Ji
t:# to #	8']W
t:# to be	h-,B
t:# to pay	iMJ6
t:# to the	kIH3
t:# to you	:FNi
t:# to your	6GEj
t:# total £	=NLc
t:# toward premium	8F=i
t:# uhr .	P?YJ
t:# uhr statt	AGGa
t:# uhr ⏎	IGEb
t:# up to	jAF6
t:# usd $	CKNa
t:# v #	BG?^
t:# vos :	*k+=
t:# w #	LDLa
t:# will be	VR5K
t:# with the	bKF@
t:# within #	a<BF
t:# x #	TT7O
t:# x r	lBL4
t:# x £	5KOk
t:# year .	?[FQ
t:# year before	FDJa
t:# year from	>6Nk
t:# year to	=^LF
t:# year {x}	J8Dn
t:# year ⏎	?ND_
t:# you :	g9;@
t:# zürich ⏎	=9>h
t:# {x} #	S4RQ
t:# {x} $	hFL9
t:# {x} march	AILc
t:# {x} r	/LNq
t:# {x} to	K?Ld
t:# {x} {x}	,^<P
t:# {x} €	hLN8
t:# £ #	V6>Q
t:# ª parte	;GId
t:# ª rata	bFE?
t:# € #	@WKV
t:# € .	W"%Y
t:# € am	iEK7
t:# € bis	BLGa
t:# € bitte	bF=@
t:# € fällig	eFH<
t:# € jusqu'au	fHJ:
t:# € le	rHJ/
t:# € que	DH@a
t:# € sera	J?Ba
t:# € si	SGa5
t:# € vous	@JLa
t:# € wird	BEIa
t:# € zu	Q?@T
t:# € ⏎	i""O
t:# ⏎ #	UI.L
t:# ⏎ a	aKLD
t:# ⏎ arrival	A7=l
t:# ⏎ bill	B<Lf
t:# ⏎ bizdate	EFHa
t:# ⏎ book	<aAL
t:# ⏎ bought	BBMa
t:# ⏎ by	h>3=
t:# ⏎ charg	6ILh
t:# ⏎ check	<EKg
t:# ⏎ clear	bNK>
t:# ⏎ clos	5CGr
t:# ⏎ cover	J:Oh
t:# ⏎ coverage	@]FF
t:# ⏎ credit	?HNb
t:# ⏎ data	G@Kb
t:# ⏎ date	D2Gl
t:# ⏎ dated	8ILh
t:# ⏎ dd	DFGc
t:# ⏎ debit	iEF7
t:# ⏎ delinquent	e>J:
t:# ⏎ deposit	9DHk
t:# ⏎ die	CILa
t:# ⏎ discount	lCM4
t:# ⏎ draft	gEK:
t:# ⏎ due	O(MT
t:# ⏎ effective	86Kr
t:# ⏎ ending	@HOc
t:# ⏎ exp	GaI>
t:# ⏎ expect	9FHg
t:# ⏎ expiration	DgI9
t:# ⏎ expiry	FdL;
t:# ⏎ file	<?_J
t:# ⏎ final	hZJ.
t:# ⏎ first	Y;CK
t:# ⏎ from	@:Lk
t:# ⏎ fund	PY?G
t:# ⏎ good	:YGN
t:# ⏎ gültig	GcK>
t:# ⏎ in	O];I
t:# ⏎ information	CAMd
t:# ⏎ invoice	eCI=
t:# ⏎ issue	FCNb
t:# ⏎ it	@DGd
t:# ⏎ kindly	fGA>
t:# ⏎ last	VP?K
t:# ⏎ maturity	=eD=
t:# ⏎ must	aJCF
t:# ⏎ net	7F?l
t:# ⏎ new	iGI7
t:# ⏎ next	@89h
t:# ⏎ not	iP=1
t:# ⏎ offer	ECKa
t:# ⏎ only	D;Gd
t:# ⏎ open	;@Hj
t:# ⏎ order	M@E]
t:# ⏎ paid	"6G~
t:# ⏎ pay	g<DB
t:# ⏎ payable	V??O
t:# ⏎ payment	N@:Y
t:# ⏎ period	5[EL
t:# ⏎ periodo	CBKi
t:# ⏎ please	kX2'
t:# ⏎ policy	?UIQ
t:# ⏎ price	?CNc
t:# ⏎ print	GGKa
t:# ⏎ prior	bON=
t:# ⏎ read	HHMa
t:# ⏎ reg	IJFa
t:# ⏎ return	HF7g
t:# ⏎ settle	aJJ?
t:# ⏎ statement	DELd
t:# ⏎ tenancy	KCMa
t:# ⏎ term	Mf>C
t:# ⏎ the	GJ<a
t:# ⏎ to	TH4T
t:# ⏎ use	=a:R
t:# ⏎ valid	1F?a
t:# ⏎ we	a63K
t:# ⏎ we'd	KI:a
t:# ⏎ we'll	JF=a
t:# ⏎ when	EA?_
t:# ⏎ wij	BFHa
t:# ⏎ withdrawal	fBM;
t:# ⏎ you	C4W^
t:# ⏎ your	ZH?Q
t:# ⏎ zahlbar	jBE5
t:# ⏎ {x}	M#@c
t:# ⏎ £	eMM<
t:$ # !	CFJa
t:$ # #	%WKk
t:$ # $	9=Jl
t:$ # .	e@=C
t:$ # :	aFJB
t:$ # a	QT;N
t:$ # after	aFKD
t:$ # and	N9]H
t:$ # at	eFF<
t:$ # by	M:2[
t:$ # cad	@GMf
t:$ # cash	>MNc
t:$ # come	iEN8
t:$ # cr	;KFe
t:$ # deposit	XI=M
t:$ # done	bLN>
t:$ # due	<@<g
t:$ # for	F8?b
t:$ # from	eBO=
t:$ # gets	hDG:
t:$ # has	?B;f
t:$ # in	T8_G
t:$ # is	l?B9
t:$ # of	U<JT
t:$ # off	=1Jn
t:$ # on	B,>h
t:$ # so	TK@V
t:$ # statement	>GOd
t:$ # that	ANMa
t:$ # through	SB8T
t:$ # to	hA9A
t:$ # was	Z5@P
t:$ # will	PP?P
t:$ # your	@JMc
t:$ # ⏎	UB0Z
t:% # #	DEJe
t:% # %	McN=
t:% off on	GFJa
t:% off ⏎	GDHa
t:% penalty added	:EIg
t:. # #	5Z@S
t:. # .	T:@X
t:. # :	S68W
t:. # is	fPF8
t:. # jeevan	=CLd
t:. # month	J@Na
t:. # shall	8GJi
t:. # toward	5DY[
t:. # {x}	HDJa
t:. # ⏎	OY+L
t:. $ #	gCF>
t:. : #	8HLl
t:. box #	E?Ib
t:. c #	GEKa
t:. can you	aa95
t:. could i	eLG<
t:. could you	[:NH
t:. das geld	N?HX
t:. end of	^>KY
t:. expect it	6F@i
t:. if it	_?W/
t:. if we	LaS;
t:. if you	EdX3
t:. if you're	d=K<
t:. it is	ZO?K
t:. it replac	BCGa
t:. it will	6RDW
t:. it'll be	M<YM
t:. last date	a]I8
t:. last day	bXC5
t:. lease term	I9Ng
t:. merci de	jGE6
t:. next clean	@HBa
t:. no .	;aJD
t:. no :	IHKa
t:. p .	DBLc
t:. pay at	gLH;
t:. pay by	_ES1
t:. pay the	hMF8
t:. please do	hA8F
t:. please pay	gMA=
t:. please transfer	cA?@
t:. pringle born	IALa
t:. rate #	hAN9
t:. rs #	a@EJ
t:. sie sind	B@Cb
t:. tell us	GCc<
t:. that make	AP<Y
t:. the $	8ECh
t:. the arrangement	<NNd
t:. the last	Iaa:
t:. the lease	>ZKL
t:. the new	3^AN
t:. the next	R=<Y
t:. the other	iGD8
t:. the promotion	E:Hg
t:. this section	I=La
t:. use it	9a;P
t:. use them	Eb@>
t:. verhoeven geboren	DABa
t:. we can	i>A9
t:. we have	PX^2
t:. we hold	_BV;
t:. we must	f?AD
t:. wir bitten	eIC<
t:. would you	gC=<
t:. you are	PS<O
t:. you have	aZ2D
t:. you may	:UA^
t:. you must	4fP;
t:. you need	W=OL
t:. you needn't	;@Bf
t:. you owe	cC@?
t:. you said	lAK4
t:. you will	>UGU
t:. you'll have	=TFa
t:. your bill	@LL_
t:. your check	9EAj
t:. your cover	HhM8
t:. your is	;cHJ
t:. your next	6BBn
t:. your subscription	DaLA
t:. {x} #	EgL9
t:. {x} ⏎	@?Le
t:. £ #	aO@E
t:. ⏎ #	L7UU
t:. ⏎ a	8HDk
t:. ⏎ agm	;JEd
t:. ⏎ all	aFCA
t:. ⏎ am	=CEf
t:. ⏎ annual	EL@d
t:. ⏎ at	BLMa
t:. ⏎ balance	@LFb
t:. ⏎ bitte	>?g;
t:. ⏎ book	<FAi
t:. ⏎ by	Z^6G
t:. ⏎ call	@<>k
t:. ⏎ can	Y?^3
t:. ⏎ concert	FH=d
t:. ⏎ date	U+7a
t:. ⏎ dated	?F<k
t:. ⏎ de	Z=DJ
t:. ⏎ die	G=:c
t:. ⏎ fait	CBBb
t:. ⏎ fee	?JLd
t:. ⏎ first	T<<R
t:. ⏎ free	LFAc
t:. ⏎ from	:GKj
t:. ⏎ half	9LHi
t:. ⏎ het	;EHf
t:. ⏎ i	[=>J
t:. ⏎ if	VST@
t:. ⏎ in	UG@R
t:. ⏎ issu	GIIa
t:. ⏎ join	EKBd
t:. ⏎ kindly	]HY;
t:. ⏎ la	EECb
t:. ⏎ las	FDAb
t:. ⏎ last	69Cr
t:. ⏎ le	ZD:M
t:. ⏎ letter	EGAd
t:. ⏎ mail	E<:h
t:. ⏎ menu	>GZL
t:. ⏎ new	IMFa
t:. ⏎ next	XV"Q
t:. ⏎ no	CGDd
t:. ⏎ nomination	@GKa
t:. ⏎ office	@E9i
t:. ⏎ old	K=Kb
t:. ⏎ on	[aB@
t:. ⏎ open	HD=e
t:. ⏎ order	=FCg
t:. ⏎ our	Z?VE
t:. ⏎ pay	;CGh
t:. ⏎ payment	6LKj
t:. ⏎ period	N<Le
t:. ⏎ send	UE_7
t:. ⏎ sie	[@?L
t:. ⏎ sign	A;8l
t:. ⏎ the	i'2Q
t:. ⏎ this	_9AK
t:. ⏎ time	M@B[
t:. ⏎ to	>?k9
t:. ⏎ use	EGHa
t:. ⏎ vous	S<^@
t:. ⏎ we	d.HE
t:. ⏎ we'll	W7XH
t:. ⏎ we're	<HDe
t:. ⏎ you	P"Wa
t:. ⏎ your	0C.s
t:. ⏎ £	0JBp
t:: # #	2>4t
t:: # $	?KNd
t:: # %	K.<g
t:: # .	ZST?
t:: # :	>02z
t:: # a	@a>L
t:: # am	KnS.
t:: # by	[>=L
t:: # cashier	GIEc
t:: # days	_aC0
t:: # eur	a;CE
t:: # euro	a<>L
t:: # f	FGNa
t:: # first	=DMe
t:: # hrs	:Y_A
t:: # lop	=IOc
t:: # month	TJ<T
t:: # on	PV4K
t:: # order	@GMc
t:: # p	;XIS
t:: # pm	=^DL
t:: # to	X>JV
t:: # uhr	F=@i
t:: # x	kBL5
t:: # year	5eEC
t:: # €	["IO
t:: # ⏎	U3E[
t:: $ #	^R/B
t:: a ⏎	EEIc
t:: andrea kropp	GBKb
t:: anx #	G;Mf
t:: approv ⏎	>EGb
t:: b #	?MOb
t:: c #	86Kq
t:: camille roy	GGJa
t:: chf #	R<EW
t:: cs #	FHJc
t:: de #	F>Fg
t:: from {x}	LjM5
t:: h .	?=8m
t:: invoice date	8LOi
t:: it can	>aBL
t:: john smith	GDKa
t:: m .	DaFB
t:: microsoft corporation	M@Ma
t:: o #	MBNa
t:: our office	?FEb
t:: r #	BADb
t:: ridzuan #	DFGc
t:: rs .	gIG:
t:: s $	dON<
t:: svp head	GFMa
t:: you pay	gDG9
t:: {x} #	RaP>
t:: {x} .	/1Ug
t:: {x} and	BCAc
t:: {x} date	lWF3
t:: {x} to	5R;V
t:: {x} {x}	2,?y
t:: £ #	L=IY
t:: € #	j#;?
t:: ⏎ #	jIH7
t:: ⏎ $	kIL5
t:: ⏎ date	9DLk
t:: ⏎ la	>bEA
t:: ⏎ le	B;Kg
t:: ⏎ su	=_BF
t:? account statement	M>Nc
t:? tell us	I?]I
t:a # abc	?YDL
t:a # zone	GFGc
t:a # ⏎	<=Gm
t:a $ #	V:9V
t:a . brandt	S:A[
t:a . {x}	DeK<
t:a . ⏎	>^FG
t:a c #	BIJa
t:a c xx	bDK@
t:a cheque for	5K@k
t:a late fee	hIL6
t:a m .	:[a=
t:a month .	DQ=a
t:a new deal	>aHB
t:a partir del	?AAd
t:a photo of	A?f:
t:a second payment	bOO>
t:a vroom ⏎	CAKb
t:a week ⏎	9@Gl
t:a year and	CcI>
t:ab # €	?:Jg
t:ab ⏎ gültig	KBKa
t:abc # {x}	<oC5
t:abonará ante del	;FGe
t:about {x} .	KGb@
t:abrechnung der betriebskosten	KDKa
t:abrechnungszeitraum {x} bis	F?Gb
t:account # #	9@Ll
t:account # ⏎	=MOe
t:account : #	?DMh
t:account ending #	@LMa
t:account number :	?HLf
t:account number ⏎	aF:D
t:account of £	bOO>
t:account on or	AFJb
t:account open {x}	>FEe
t:account statement ⏎	B7Io
t:account summary ⏎	=FLd
t:acct # #	BILc
t:ach deposit $	:NOf
t:add it to	gGD9
t:added to your	V?BQ
t:addres : #	a8EN
t:addres bill date	>@Ig
t:admission : {x}	IFHa
t:admission date :	@DKb
t:admission of guilt	aIGA
t:admit date :	<:Gi
t:admitt : {x}	FDHa
t:aeaf # ⏎	kFN5
t:after christma wednesday	BEIa
t:again at the	GJJa
t:again from {x}	FLCa
t:agreement come to	KaL?
t:agreement is made	BCHd
t:agreement ⏎ this	IGKa
t:am . ⏎	@:[V
t:am to #	@>]N
t:am {x} .	/7Qc
t:am {x} und	GFNa
t:am {x} ⏎	8n68
t:amende minorée #	aKL@
t:amount $ #	nT>1
t:amount : $	W^G=
t:amount due #	=H<d
t:amount rs #	@DJb
t:amount will be	:KJe
t:amount you owe	gEH9
t:amount £ #	9GIi
t:amount ⏎ #	aHLA
t:amount ⏎ {x}	AJNa
t:an empty by	]E@I
t:an end on	5a=M
t:and # on	8AKj
t:and come to	LcL>
t:and coverage information	LbF>
t:and credit $	fPO:
t:and file your	BK?b
t:and it will	AAGb
t:and open again	HKAa
t:and ought to	@@Ff
t:and reopen on	EFIb
t:and return it	]JS<
t:and send back	HLa?
t:and send it	<Dh=
t:and should be	T69a
t:and the first	dDL>
t:and the last	_XL;
t:and the other	aJFA
t:and will be	B>Jf
t:and your return	GJ@b
t:and {x} .	:APa
t:and {x} ⏎	B;7i
t:and £ #	jF:<
t:andheri east mumbai	I:Fi
t:andrea kropp ⏎	DCKd
t:annual benefit statement	J?Eb
t:annual general meet	?AZP
t:annual meet :	IMCa
t:annual statement ⏎	DCKa
t:another # year	FDJa
t:any allergi by	?KaF
t:any sunday to	DHDa
t:any time between	>J@e
t:any time up	e:L5
t:appointment with the	DE6h
t:approv $ #	;GIe
t:apt # ⏎	I>Kf
t:are # days	hBG=
t:are invit to	HDAe
t:are moving !	E?Gf
t:are not fit	KcK>
t:are not returnable	GFBa
t:are over on	YYJ>
t:are requir to	Sa>=
t:are to be	8>Vc
t:are up on	PlD4
t:arrangement to pay	<NNd
t:arrive date :	IDKb
t:arrive à échéance	;YDN
t:as agre with	aAMB
t:as far as	AfF9
t:as of {x}	GGLa
t:as you like	]WJ=
t:ask for a	P?e4
t:ask us to	@IbA
t:ask you to	[_;5
t:asked for by	BFBb
t:at # %	aS?C
t:at # .	B5Pa
t:at # :	Vf:1
t:at # am	WN2P
t:at # on	,:?w
t:at # pm	R>WM
t:at # ⏎	H<Bf
t:at close of	;^IK
t:at least #	4]=a
t:at midnight on	/bGE
t:at noon on	^E4M
t:at number #	?PHV
t:at the back	?IZU
t:at the christma	6IJj
t:at the corn	DKIa
t:at the counter	]RZ5
t:at the desk	K<9_
t:at the latest	a?2G
t:at the office	?EYW
t:at the open	UB;T
t:at train on	DIBa
t:at your addres	B^@N
t:at your request	@BKf
t:at ⏎ #	6YEL
t:auf ihr konto	9B<h
t:autodraft . the	BMOa
t:automatic top up	V<JR
t:autopay mandate for	:UK]
t:avi katz ⏎	IDLa
t:avis de contravention	AKLa
t:avise ante del	>Ad<
t:b # #	T>HW
t:b # ⏎	@AJj
t:b $ #	hGB9
t:b a #	EEId
t:baby is due	7DT_
t:back . ⏎	=EBi
t:back of this	aD@C
t:back on your	O>;X
t:back to the	4STT
t:back to us	:BZO
t:back to you	,B<s
t:back to your	<DEf
t:balance # ⏎	D+Ds
t:balance $ #	3AAp
t:balance : $	<EIe
t:balance £ #	M?US
t:bank account by	3JBn
t:bank account on	dDK>
t:bank holiday the	ANOa
t:bank on or	dHH?
t:bank said no	eCE=
t:bank will be	Z9a;
t:barcode on the	9ILh
t:bd # #	N<Oe
t:be able to	N[8L
t:be asked for	W?a=
t:be at the	=DJf
t:be back on	EGDa
t:be back with	?G]L
t:be charg on	Z?JL
t:be charg to	aYB9
t:be clos for	A8Ki
t:be clos on	>aII
t:be collect from	BEDd
t:be complet by	>[?W
t:be credit to	U:?S
t:be debit on	H9Ga
t:be done by	<7aN
t:be draft on	;LNf
t:be finish by	?5Bk
t:be for twelve	H<Od
t:be given to	TA_;
t:be grateful for	dLC>
t:be hand in	ZDa3
t:be heard on	GBKa
t:be in by	W6.Y
t:be in our	kFA6
t:be in the	b?0N
t:be in your	5R8h
t:be includ in	4DLn
t:be lodg at	[Z78
t:be lodg by	BAh6
t:be lodg with	]>R7
t:be made in	@HR[
t:be off for	LAKa
t:be on the	I>e:
t:be out by	:b<I
t:be out of	:T?Y
t:be paid at	aKJA
t:be paid by	GK6^
t:be paid in	mFH3
t:be paid on	d-FE
t:be paid to	O?GX
t:be paid until	k6I7
t:be paid with	?MNb
t:be paid within	nFE4
t:be post to	:a7Y
t:be produc on	AHNc
t:be receiv by	g@P6
t:be releas on	CEFb
t:be renew .	^RF<
t:be renew automatically	J@Na
t:be return by	DEbA
t:be return to	>JFb
t:be settl by	fDD<
t:be shut on	>ANe
t:be shut to	EAGe
t:be start from	DHFc
t:be taken off	dGV7
t:be taken on	cEG?
t:be used for	<RJX
t:be used until	EmE4
t:be used up	?[>O
t:be with the	8>_S
t:be with us	d;8E
t:be with you	-69x
t:been paid .	^?GG
t:been told to	RJ?S
t:before # pm	_GX8
t:before the agm	_>SC
t:before then .	;AAf
t:before you leave	V^@@
t:before {x} .	2AIj
t:before {x} ⏎	Ma;H
t:began on {x}	JBLa
t:begin : {x}	>8Dj
t:begin on {x}	XaN>
t:begin {x} .	[<_6
t:bei zahlung bis	dHL<
t:beschreibung fälligkeit teilzahlung	<ABb
t:betrag von #	aIHB
t:betriebskosten ⏎ zeitraum	KDKa
t:between # and	?CHg
t:between {x} and	>@@q
t:bien reçu votre	E<Gc
t:big day on	DG>d
t:bill : #	>EFh
t:bill date :	H5De
t:bill date {x}	h>C?
t:bill for your	BLNa
t:bill is ready	;ALf
t:bill no #	<GBm
t:bill no .	4CMp
t:bill of $	dEM<
t:bill period :	E7Lo
t:bill period {x}	VcH<
t:bill promptly .	aMH@
t:bill to make	9ILh
t:bill to your	lGO3
t:bill ⏎ for	HCMa
t:birth : {x}	G6Fq
t:birth {x} ⏎	ICLa
t:bis zu #	<@Hd
t:bis zum {x}	D=]K
t:bis {x} ⏎	@W@V
t:bite # :	fJL;
t:bitte bis zum	a@P;
t:bitte zahlen sie	]@IJ
t:bitte überweisen sie	eHA>
t:bond matur on	?NYR
t:bond of $	DG@c
t:bonfanti nata il	GCCa
t:book by midnight	FFEb
t:book for {x}	^HY<
t:born : {x}	KGJa
t:born {x} ⏎	96ZU
t:bought {x} ⏎	?h<:
t:brandt rawcliffe ⏎	@WIN
t:bring it on	8D]R
t:bring the account	iKF7
t:bristol bs #	@WKN
t:bs # #	@WKN
t:buchen wir am	eIN;
t:busines check $	ALNa
t:buy now pay	@@Kb
t:by # :	cCIB
t:by # am	5Ti5
t:by # pm	Z1^<
t:by bank transfer	==Bf
t:by card on	B@Md
t:by close of	X9DN
t:by direct debit	MG<X
t:by friday {x}	9B@l
t:by half term	[G=M
t:by noon on	=]KO
t:by the parti	AHJb
t:by the registry	QJ=V
t:by us until	>C=c
t:by you on	qB@0
t:by you ⏎	a;DC
t:by {x} .	"FRs
t:by {x} ;	Q@3]
t:by {x} ?	8LAj
t:by {x} and	S@QN
t:by {x} please	:IDh
t:by {x} so	8IGh
t:by {x} ⏎	"IDv
t:by £ #	9FJj
t:by ⏎ $	gLL9
t:c # #	_2CG
t:c # ⏎	EDHc
t:c xx #	bDK@
t:ca # #	?SLR
t:cad account :	CKNa
t:caduff geb .	HEHa
t:came in on	2FHl
t:camille roy ⏎	GGJa
t:can be collect	=G>h
t:can be exercis	>DMd
t:can be paid	k9J7
t:can be put	8ZaB
t:can be seen	CEBb
t:can be spent	@QAU
t:can be used	.V6]
t:can hold it	fIB:
t:can i have	hKE:
t:can spend it	=Tf6
t:can still be	=LVO
t:can't make it	T;W=
t:cannot pay this	aMH@
t:card again on	a;GL
t:card in three	AFOa
t:card on file	aDL@
t:card on {x}	?[;V
t:card valid until	MbM>
t:card will be	f<J@
t:card you paid	BBHb
t:cargará en su	a>FH
t:carol by candlelight	D?;g
t:cash or card	[B<P
t:cash ⏎ receipt	CFGa
t:cease to be	<iD7
t:certificate for your	DcI?
t:certificate is in	MeL;
t:certify that the	>ZFV
t:charg # ⏎	dEB>
t:charg $ #	cGE=
t:charg and credit	fPO:
t:charg due by	bON=
t:charg for the	;GJe
t:charge . ⏎	=<Ei
t:charge of #	X?CQ
t:check $ #	9INh
t:check by {x}	cJJ=
t:check in {x}	H>Lb
t:check out room	EGGa
t:check out to	FHEa
t:check up is	88gB
t:check will be	8BHj
t:cheque account on	aLO>
t:cheque no .	=DLg
t:chf # ⏎	W?DP
t:chk # guest	IIGa
t:claim : #	C>Ig
t:clear by {x}	=GMe
t:client # #	Y>MQ
t:clos : #	ADFj
t:clos balance on	<JOe
t:clos date for	aEIC
t:clos from {x}	JBEd
t:clos on {x}	>FaJ
t:clos the book	gFB:
t:close of busines	PP>P
t:coburg vic #	>IOe
t:collect from you	<FKg
t:collect it by	3Ba]
t:collection plann for	:KJf
t:columbu mckinnon corporation	BCDa
t:com triddel #	cKF?
t:come down on	=<Mi
t:come from you	aJL?
t:come in on	:HIf
t:come off on	8aIT
t:come off the	8k>=
t:come off your	b7AE
t:come out of	a?IC
t:come out on	_K?D
t:come to a	6[8O
t:come to an	=PAW
t:come to its	5^8J
t:come to £	5MKk
t:commenc on {x}	CdM>
t:commenc {x} ending	IeO:
t:commence on {x}	@ZKL
t:confirm that the	<KFc
t:confirm that your	LANa
t:connection # is	]>LH
t:content will be	@MOa
t:contract for your	@lK4
t:contract with the	E@La
t:contract ⏎ due	f=@=
t:contribute another #	FDJa
t:corporation ⏎ service	M@Ma
t:cost $ #	:aD_
t:cost £ #	U9@R
t:could i have	dLG=
t:coupon so that	fIG;
t:cover start :	L:Jh
t:cover you until	C8Gi
t:coverage information section	LbF>
t:credit note #	8KJh
t:credit to the	hCB;
t:credit to your	7HJl
t:crouch {x} mrs	J?Le
t:cs # date	@DIg
t:cs # ⏎	@@Ch
t:current charg due	bON=
t:current month :	?DMh
t:customer bill for	BLNa
t:customer name :	K@Mb
t:customer no .	_?ME
t:d # b	H9Gh
t:d # shall	I=La
t:d # ⏎	>HG^
t:d . pringle	IALa
t:d o b	D7Hg
t:date : #	?WFP
t:date : {x}	LQ@R
t:date : ⏎	7aGM
t:date amount ⏎	lJH5
t:date de délivrance	ACEa
t:date due :	vGB*
t:date expiration #	CdC;
t:date filed :	ECGe
t:date for payment	kDJ4
t:date limite de	aCIB
t:date of assessment	HBMa
t:date of birth	A?Dm
t:date of certificate	HBHa
t:date of commencement	>OHV
t:date of discharge	CELa
t:date of examination	FCGe
t:date of expiration	?NCV
t:date of expiry	5{A(
t:date of hire	F?Je
t:date of issue	VB<V
t:date of maturity	7RFU
t:date of offence	?DMd
t:date of registration	9,Jx
t:date of service	A:Ie
t:date of sight	H^@H
t:date of statement	CJLa
t:date of this	9_AL
t:date of work	R>CW
t:date of your	=CEh
t:date s :	9ZEL
t:date time :	CLMa
t:date without fine	aGK?
t:date {x} to	EEOb
t:date {x} ⏎	aLGA
t:date ⏎ {x}	e_N1
t:dated as of	ICJd
t:dated chequ for	aOU:
t:dated {x} .	C<Ah
t:datum eerste toelat	GBEb
t:day for payment	N:>Z
t:day for the	aE<H
t:day in the	DDIa
t:day new day	@E;i
t:day of travel	?bHB
t:day with us	>K8a
t:day work :	H5Hl
t:day {x} ⏎	>56o
t:day ⏎ fri	HL=d
t:days : #	;YJP
t:days of grace	aHA9
t:dc # aeaf	nEK2
t:de # %	U6HX
t:de # €	N)/]
t:de $ #	k=I8
t:de cargo :	PB@T
t:de facturación :	@EGe
t:de la comunidad	WA@N
t:de nacimiento :	=>9m
t:de nous faire	bGC@
t:de pago :	c89C
t:de validité :	;f<=
t:de visa b	HGJa
t:de wit ⏎	?J?]
t:dear customer bill	BLNa
t:dear customer your	>aKH
t:dear julie parfitt	I?Mc
t:dear member ⏎	?[IN
t:dear parent and	CFbB
t:declaration effective {x}	NdL<
t:declaration ⏎ your	N@Na
t:decorrenza {x} ⏎	EFIa
t:deduct from your	oEM1
t:del # al	5DaD
t:del {x} .	;A8i
t:del {x} al	Z>7O
t:den eingang ihrer	K<Jd
t:depart date :	HDLa
t:deposit of #	3CBn
t:deposit £ #	dLI=
t:der betrag bis	cHD>
t:der betriebskosten ⏎	KDKa
t:der klasse #	>8aQ
t:dermot ⏎ lovely	JKe<
t:des ecol date	fJK:
t:direct debit .	=IMe
t:direct debit of	;LNf
t:discharge date :	9?Eh
t:dividend of #	8KFi
t:do not have	7?Ah
t:do so before	[BU=
t:dob : {x}	GdJ=
t:dob {x} ⏎	9N7d
t:doc no .	BDKd
t:don't have to	8>Bi
t:down for the	ZTE@
t:draft on {x}	?MNb
t:draw is on	=EaN
t:drop off your	AaLB
t:du {x} ⏎	Za<8
t:due # ⏎	C@9a
t:due by {x}	:FEg
t:due date :	j'L9
t:due date of	6DCm
t:due date total	.NLq
t:due date {x}	@.^a
t:due for renewal	:]@I
t:due in the	?JV[
t:due in your	1F?n
t:due no later	Ca;S
t:due on receipt	jHA7
t:due on {x}	h:]7
t:due to be	>;=j
t:due to you	.=8t
t:due {x} #	<JGd
t:due {x} .	/DAp
t:due {x} delinquent	;MNe
t:e . until	5WJa
t:e f .	V7CV
t:each . ⏎	fGE<
t:ee ee ee	>EFc
t:eerste toelat :	GBEb
t:effective date :	4ECi
t:effective {x} to	KnJ1
t:effective {x} ⏎	Cf:<
t:eingang ihrer kündigung	K<Jd
t:el recibo de	C?Cb
t:el {x} .	9<Ci
t:el {x} y	T:?U
t:el {x} ⏎	Z:9O
t:electoral roll :	GAAe
t:employee . this	I=La
t:employee name :	H@Mb
t:en la cuenta	XH>N
t:en su cuenta	U?BP
t:enclos coupon so	aKI?
t:end date :	9aHD
t:end of january	hCJ8
t:end of the	e.IL
t:end on {x}	8g@=
t:endet somit am	5^?N
t:ending # is	CaN@
t:ending # on	T4IT
t:ending # ⏎	JbM?
t:ending at midnight	DgM9
t:ending {x} ⏎	aMKB
t:ends at #	=d;B
t:ends on {x}	]=;N
t:ends {x} ⏎	e;FD
t:entro il {x}	V:9a
t:epotnt expiry #	93Dm
t:est valable jusqu'au	GaFA
t:eur . ⏎	]=DI
t:eur fällig am	?GHc
t:euro . ⏎	H;K]
t:exhibit d #	GALa
t:expect it in	<FDd
t:expir end of	HcN=
t:expir on {x}	F9Mg
t:expiration date :	<jE7
t:expiration date d'expiration	?CCa
t:expiry date :	@lI5
t:f # ⏎	FGMa
t:f . judge	B@Je
t:factuur # #	:BFi
t:fahrzeug : kombi	?R;T
t:fake com triddel	cKF?
t:fall away on	4]LQ
t:fall due on	p;C3
t:fall to be	_XG;
t:fecha de cargo	UA>O
t:fecha de emisión	=@?e
t:fecha de la	9GIi
t:fecha de nacimiento	<>9n
t:fee must be	gE@:
t:fee of #	bBDA
t:fee r #	9WK^
t:fees are payable	bNM>
t:fees £ #	hNH8
t:fees ⏎ effective	IEJa
t:fiesta first register	K@Mb
t:file form #	UD<P
t:file your return	:BXS
t:filing statu d	K?Nb
t:fill in the	FJd<
t:final date for	]Ca:
t:finanzreport nr .	CCLc
t:fine $ #	AIIa
t:finish on {x}	k7L:
t:fire station on	@:@h
t:first aid certificate	@f>=
t:first check cover	?EMf
t:first dose given	DI<d
t:first half $	cON=
t:first payment on	eOL<
t:first time on	V<JS
t:five year .	CcB=
t:fixed rate on	CeN<
t:food hygiene certificate	IaJA
t:for # #	a_L8
t:for # days	-R@d
t:for # month	3aE[
t:for # on	=DaF
t:for # to	aD>D
t:for # ⏎	=<Dj
t:for $ #	:7:o
t:for a free	@;Hj
t:for a review	9Ci;
t:for a year	BjG9
t:for another year	E<Ei
t:for anyone who	AHDb
t:for detail about	LbF>
t:for five year	KaM@
t:for good on	aE;H
t:for it .	:GZZ
t:for it by	ID7a
t:for it on	aCEB
t:for jury service	MDBd
t:for level pay	bIB?
t:for one year	;cGB
t:for over #	HIAa
t:for payment :	f=?C
t:for renewal on	9a@J
t:for six month	@[CQ
t:for the first	R6[L
t:for the last	S]G?
t:for the new	?I]H
t:for the period	5H?d
t:for the price	?2Dp
t:for the season	MA@a
t:for the tax	<FKe
t:for the time	?_HG
t:for the winter	A@Ic
t:for the year	LK6Z
t:for this month	P?JV
t:for three year	4]ES
t:for twelve month	KcK=
t:for two year	9oB3
t:for which you	=dGB
t:for you .	7DAi
t:for you ?	>WPD
t:for you on	6<cM
t:for you to	Z;YD
t:for you until	a^X(
t:for you ⏎	>F]I
t:for your favourite	>JAa
t:for your flat	Y]K8
t:for {x} and	aCP=
t:for {x} to	;>YT
t:for £ #	5-Ok
t:ford fiesta first	K@Mb
t:forecast if you	FDJa
t:form # by	UD<P
t:form # interest	UD<P
t:frai de #	6IGj
t:frau ursina caduff	HEHa
t:free # gb	8o<3
t:free . ⏎	HBLa
t:free of charge	B=ZU
t:fri {x} .	>JM_
t:fri {x} mon	DG=g
t:friday {x} .	9A?k
t:friday {x} monday	HHEa
t:friend of the	:RBS
t:from # :	AEDa
t:from # am	5:Hi
t:from # pm	>>UY
t:from # to	;>g?
t:from $ #	42Cv
t:from last year	>M]F
t:from r #	<FDg
t:from the date	:^MJ
t:from us on	a;HE
t:from us through	@VGS
t:from you by	pQZ%
t:from you on	a9GD
t:from your account	a?HD
t:from your bank	qRG,
t:from your card	a5HM
t:from {x} #	Ir9.
t:from {x} .	a1JI
t:from {x} and	>a>Q
t:from {x} finish	ACId
t:from {x} so	aAGF
t:from {x} till	F:Ng
t:from {x} to	?aJG
t:from {x} until	7NZO
t:from {x} ⏎	Z^%A
t:from £ #	)Y?[
t:full . ⏎	@MNa
t:full amount by	bKJ@
t:galette des rois	DJFa
t:gas safety check	J9Gi
t:geb . {x}	HHFb
t:gesamt # €	dIL<
t:get $ #	<@Ie
t:get it to	]@Q<
t:get one free	E9Fg
t:get £ #	XG@M
t:give again from	BJBd
t:given {x} ⏎	>ORT
t:go off on	c<LA
t:go out on	J:<_
t:go to your	;CBj
t:goes back to	>GCe
t:goes on until	9UDT
t:goes out on	c.HE
t:goes up by	>INd
t:goes up to	@TNX
t:good for #	=:Kg
t:good sold are	FC?c
t:good up to	7V?S
t:grade # ⏎	@G]G
t:grant for the	JdM<
t:grant to you	FdL=
t:grant up to	@UJO
t:gst $ #	@CNc
t:gst reg .	IHKa
t:guarante up to	=bME
t:guarantee on your	>mG1
t:guten tag frau	E5Fl
t:guthaben # €	7BGh
t:guthaben von #	6FKj
t:gültig vom {x}	GaHD
t:h # m	CBLe
t:h # ⏎	=AaM
t:half of the	Y<3Q
t:half price .	F>Ic
t:half price until	@FDb
t:hall on {x}	WH?X
t:hand over {x}	AC=e
t:has been extend	CbE?
t:has been made	MJaB
t:has been receiv	aC7F
t:has been told	<DU^
t:has been withdrawn	FAIc
t:has not been	jCD5
t:has promis us	7GBg
t:has to be	rDc"
t:has to pay	7DGh
t:hasta el {x}	P<DZ
t:have been due	?LGa
t:have effect on	HaDD
t:have it by	=+Ua
t:have left the	=f;>
t:have not been	?FKb
t:have the #	=<?g
t:have the money	OH@X
t:have to be	QgM3
t:have to pay	Y37U
t:have your #	_=?Q
t:have your check	iGC7
t:have your cheque	dH@A
t:have £ #	7HAi
t:head of strategy	GFMa
t:health form to	CJaA
t:hear from us	]9:N
t:hear from you	=<^S
t:heard from you	6hB<
t:hello dermot ⏎	JKe<
t:hiermit bestätigen wir	K@J_
t:hire £ #	dFG@
t:ho # #	IbM@
t:hold it until	S7ST
t:hold with us	DdH<
t:holder : you	HbI>
t:hour . ⏎	KL@^
t:house ⏎ the	_?CG
t:höhe von #	SE@T
t:i e .	^XC6
t:i got your	BE>d
t:i owe you	:KKf
t:i'd like it	i?>8
t:id # #	>^OG
t:id : #	DBKg
t:id : de	F>Fg
t:if it could	g@>>
t:if it is	aZD6
t:if the £	mNE2
t:if this is	hGF8
t:if this isn't	TE>R
t:if we don't	<[VI
t:if we haven't	U^9A
t:if we receive	bNN>
t:if you book	8C9m
t:if you can't	=;i=
t:if you cannot	aMH@
t:if you contribute	FDJa
t:if you do	I;YS
t:if you have	BXY@
t:if you haven't	:[MP
t:if you order	<8:o
t:if you pay	iGB7
t:if you ring	BNGa
t:if you sign	FF@a
t:if you think	GEf;
t:if you want	9cM=
t:if you'd rather	U^D:
t:if you're out	gD<?
t:if £ #	Q:=X
t:ihnen # €	1GKl
t:ihrer kündigung vom	K<Jd
t:il tuo abbonamento	=[8O
t:il {x} ⏎	P9;_
t:important payment and	LbF>
t:in . ⏎	fFA>
t:in a #	FDFd
t:in advance ⏎	d?G@
t:in an empty	]E@I
t:in autodraft .	BMOa
t:in by the	cGA@
t:in by {x}	N>8_
t:in force until	DX?N
t:in force up	>LAY
t:in full by	hAB<
t:in full on	J@I^
t:in höhe von	Z@=N
t:in one go	h>><
t:in order until	Bc=@
t:in our client	aON@
t:in respect of	?aMK
t:in the ballot	?ILa
t:in the envelope	WKZ@
t:in the hall	JF<h
t:in the hut	aGBC
t:in the last	Y9EQ
t:in the library	IN>e
t:in the mail	6E<k
t:in the post	7D?m
t:in the shop	a8SL
t:in the tin	]LX8
t:in the uk	MM=c
t:in the week	9H<o
t:in the year	EDJc
t:in three lump	AFOa
t:in time we	8ILf
t:in use until	H>Ad
t:in witnes whereof	CHGa
t:in writ by	5_KO
t:in your account	%??{
t:in your area	KIBb
t:in your bank	';5|
t:in your name	Bj[1
t:in your road	N@Na
t:in your street	JBJc
t:in {x} ⏎	?5<m
t:inc . ⏎	BFId
t:information as of	D?Ld
t:information section for	LbF>
t:installment $ #	a@JC
t:instalment will be	;EFh
t:instead of {x}	U=JY
t:interest # %	_VK;
t:interest certificate for	H7Ki
t:interest rate #	Y_N:
t:interest rate on	9NLY
t:interest ⏎ file	UD<P
t:into your account	-Bab
t:into your bank	>LGd
t:inv no :	CDIi
t:invoice # #	9KEj
t:invoice # due	5LAl
t:invoice # ⏎	9>7l
t:invoice : #	?IKd
t:invoice date :	_>?F
t:invoice date {x}	aMI?
t:invoice no .	DGMa
t:invoice no :	+IKy
t:invoice number #	l?J6
t:invoice number :	cFL?
t:invoice ⏎ date	AEKg
t:ip # server	BKNa
t:is # .	]F6L
t:is $ #	I-3e
t:is about to	FdG>
t:is back from	DJBe
t:is book for	L2/g
t:is clear by	gDG:
t:is clos on	6:7o
t:is coming to	>OBa
t:is done on	;aBH
t:is due .	=[b:
t:is due at	_E<F
t:is due back	8DaJ
t:is due by	AW],
t:is due on	H+fO
t:is due to	7e;K
t:is effective from	F9Mg
t:is expir on	JaN?
t:is fixed for	FHJa
t:is for a	DfG;
t:is for one	=aJD
t:is for the	?ZJQ
t:is free for	9:8n
t:is going to	=PKY
t:is good for	@nG2
t:is good until	@OHU
t:is grant up	@UJO
t:is here .	T=WK
t:is in force	=X>O
t:is made on	[?HL
t:is need before	Y;JU
t:is not a	>?:j
t:is noth to	<KIf
t:is now clos	8F?j
t:is now on	?IMb
t:is on its	:A?i
t:is on {x}	Q>YI
t:is open until	=D^L
t:is over on	A]<K
t:is owed to	cDDB
t:is paid by	m=L7
t:is paid for	@YIN
t:is paid up	BiL8
t:is payable to	cGJA
t:is ready .	EDb<
t:is register to	MaJA
t:is set to	@UMQ
t:is spent on	_VE8
t:is to be	~+-+
t:is to say	^UH=
t:is up on	#k5B
t:is valid only	@QAU
t:is valid till	<hL:
t:is your to	XYC>
t:is your until	@gI:
t:is {x} .	9EGc
t:is {x} and	cG?A
t:is £ #	b;;D
t:isn't here by	aHCE
t:issu : {x}	U_J?
t:issu {x} expiry	O>Ob
t:issu {x} ⏎	cT7@
t:issue : {x}	MgN:
t:issue date :	<WFP
t:issue date de	>@Db
t:issue {x} ⏎	Z_@9
t:ist am {x}	:YAX
t:it . ⏎	J::b
t:it before we	bBBA
t:it by {x}	8GAj
t:it can be	7f7E
t:it could be	g@>>
t:it ends on	GfM9
t:it finish on	F6Ki
t:it in an	]E@I
t:it in the	SAX?
t:it in your	2ABm
t:it into your	=MGc
t:it must be	a9BP
t:it no later	a8U;
t:it now runs	@FK^
t:it on or	WH7P
t:it on {x}	9];T
t:it reach us	kH::
t:it replac the	BCGa
t:it stop on	0XIT
t:it to me	mE7:
t:it to the	D<Na
t:it to us	I4f?
t:it to your	I=G]
t:it up by	l;8?
t:it was a	IBLa
t:it was due	2HFm
t:it will be	.Q<a
t:it'll be in	7E>i
t:its close on	>L?Y
t:its end on	GaKA
t:its money on	:GKi
t:its term on	BhM8
t:its way and	BIKa
t:jahresbeitrag von #	aIK@
t:john smith ⏎	9BHj
t:julie parfitt ⏎	I?Mc
t:just a nudge	HeD>
t:k # ⏎	BHBb
t:katz ⏎ date	IDLa
t:kaution von #	V@HM
t:kindly let us	dE9C
t:kraftfahrtversicherung nr .	IEJa
t:ksh # .	H;?d
t:ksh # receiv	@NJa
t:ksh # {x}	cGL=
t:ksh # ⏎	Z68R
t:kyle renshaw born	FEFa
t:können sie bis	>YY;
t:l # #	HDLb
t:l mrs d	KEMa
t:la junta del	CFJa
t:la période du	AHKa
t:la sua patente	I3Im
t:la tua disdetta	=?;e
t:landlord has until	CCEa
t:lane mountain view	G6Ni
t:last bill $	<NPd
t:last date :	Y=KK
t:last date for	i[G2
t:last date without	dEJ<
t:last day :	3TBW
t:last day is	;iK7
t:last day of	%d5K
t:last day with	F;Cg
t:last day work	H5Hl
t:last pay increase	=IMd
t:last payment receiv	?MNa
t:last service :	=a>K
t:last time on	UaI?
t:last work day	<eCC
t:later than the	fLD<
t:later than {x}	?BT^
t:lawn care ⏎	6CHi
t:lease : {x}	J;Kb
t:lease expir on	MbO=
t:lease is up	@OJT
t:lease on the	>^KF
t:lease shall be	H<Od
t:lease shall commence	I8Oh
t:lease term :	@[MI
t:lease term is	=aJD
t:lease term ⏎	G7Li
t:leav us on	49<q
t:leav your account	rCJ,
t:leav your bank	cCY6
t:leave canada by	>c?@
t:leave canada on	V^@@
t:leave it in	eD9B
t:leave to remain	CfD<
t:left # ⏎	?f@;
t:left . it	DaM@
t:left . ⏎	@F>a
t:left : #	HcJ:
t:let me know	A?aJ
t:let the office	ABd@
t:let us have	f5R*
t:let us know	6e?W
t:level pay at	bIB?
t:levy $ #	aKL@
t:library ⏎ the	@G]K
t:lic : anx	G;Mf
t:licence for the	?LKY
t:licence for your	GaK?
t:licence to occupy	EbI?
t:licence valid from	N>Ob
t:licence you hold	FcM<
t:limite de paiement	aCIB
t:list . ⏎	8=>l
t:loan # #	bGL@
t:loan a c	hFM8
t:lodg with the	I>UW
t:look at the	@?=h
t:look at your	=F>k
t:look for it	PD<Z
t:look forward to	MEaC
t:look out for	J94_
t:loopt af op	@_CD
t:lop days :	=IOc
t:lot # {x}	BBMe
t:lot . ⏎	DLDa
t:lovely you're in	JKe<
t:límite de pago	Z@@K
t:m # ⏎	V??U
t:m . on	W[E@
t:m . verhoeven	DABa
t:m . ⏎	=Bg;
t:mail no later	BIEa
t:mandate for cineplay	:UK]
t:marble coat cookware	@:Bk
t:march ⏎ #	AILc
t:marlow road library	@Q]E
t:martha quilt example	<GG_
t:masern mump röteln	HEHa
t:me by sat	GL?]
t:me by {x}	7FBk
t:me have it	IJ_;
t:me know by	A?aJ
t:member # #	G@Jb
t:member since {x}	GcH?
t:merci de nous	Y=Z7
t:meter read {x}	aLHB
t:mevrouw de wit	F5Hj
t:microsoft corporation ⏎	M@Ma
t:mid term {x}	C@Ef
t:midnight on {x}	@EEc
t:minimum payment #	NI@Z
t:minimum payment $	<LMe
t:minimum term is	FeO:
t:minorée # €	aKL@
t:minut of the	CKGa
t:mise en circulation	ADFd
t:mois de décembre	BBBf
t:mon {x} ⏎	FIBc
t:monday {x} .	:E@h
t:money in by	cLF?
t:monsieur ⏎ la	HCKa
t:month $ #	bEHE
t:month . ⏎	I0?g
t:month commenc on	8WJO
t:month commenc {x}	FgN8
t:month contract ⏎	f=@=
t:month this policy	J@Na
t:month will be	9JOh
t:month ⏎ from	eHH;
t:monthly amount $	bIN?
t:monthly service fee	;EMi
t:monthly topical parasite	HFIa
t:mr b .	=CFg
t:mrn : #	I=Fd
t:mrs f .	JDKb
t:mump röteln #	HEHb
t:must arrive by	R?f5
t:must be done	Y>WF
t:must be in	mC?5
t:must be lodg	>[a1
t:must be paid	f17C
t:must be postmark	aGH@
t:must be receiv	_6TC
t:must be renew	DaI?
t:must be replac	?eD<
t:must be with	C;La
t:must have left	9i6B
t:must have the	]Ia6
t:must leave canada	>c?@
t:must reach the	B6[O
t:must reach us	X=W:
t:must tell us	Fd@E
t:n # #	6EFd
t:n # ⏎	X^8?
t:nachzahlung # €	J>?a
t:name : microsoft	M@Ma
t:need . ⏎	M?Mc
t:need it by	fG==
t:need the $	aNEA
t:need to be	CiQ2
t:need to pay	M=A]
t:net # .	bH<?
t:net # ⏎	k95=
t:net pay #	9GKh
t:new amount will	;LNf
t:new balance #	Q>KZ
t:new day ⏎	GL=e
t:new rate #	J@Oc
t:new rate will	@KL]
t:new year's day	U:[H
t:new york ny	gLI:
t:next bill around	CDJa
t:next bill date	V_E<
t:next meter read	BJAc
t:next schedul read	;=Bl
t:night from £	DKJb
t:no # #	<DIk
t:no . #	Nd0C
t:no . :	7DJp
t:no : #	6;E|
t:no : cs	HJJa
t:no charge .	F<De
t:no join fee	@B@d
t:no longer be	<SDR
t:noch bis zum	DbF=
t:normal pension date	AFLa
t:not a bill	DCDb
t:not be renew	BcK>
t:not fit for	KcK>
t:not have to	7?Ah
t:noth to pay	1C?q
t:notice . ⏎	J:8i
t:notice date :	GBLa
t:notice given :	D7Ij
t:notice no .	J=Lf
t:nous faire parvenir	dF@?
t:now $ #	@HaC
t:now : $	@LNa
t:now clos .	8F?j
t:now pay noth	EBMa
t:now £ #	Q^K?
t:nr . #	._@O
t:number # #	aa@;
t:number # dc	kFN5
t:number # deposit	>GOd
t:number $ #	nNM2
t:number : #	S@BV
t:number : ⏎	;@Nh
t:number will be	=EDe
t:number ⏎ #	?GBe
t:number ⏎ page	AMMa
t:nummer valt rond	=]<K
t:nur # €	:7@i
t:nur noch bis	>S<Y
t:ny # #	bNO>
t:o # #	b8DI
t:o . box	E?Ib
t:o b .	D7Hg
t:of # %	RG?X
t:of # :	Z9EO
t:of # euro	[=>L
t:of # is	V8IU
t:of # ksh	cGN=
t:of # on	[=MN
t:of # per	cLL=
t:of # was	:INe
t:of # will	M;H^
t:of # ⏎	mL/:
t:of $ #	ZG8M
t:of birth :	G8Gs
t:of birth {x}	ICLa
t:of certificate :	E@Gc
t:of date on	DiL6
t:of each month	H>J^
t:of employee .	I=La
t:of examination :	IDHa
t:of expiration date	?CCa
t:of expiry :	LaN?
t:of expiry date	@k@5
t:of expiry ⏎	:j:7
t:of grace are	g7F?
t:of hire :	H@Lb
t:of issue :	:RHX
t:of issue date	>3Dl
t:of issue {x}	a^@:
t:of it by	ZBY:
t:of ksh #	G9Ec
t:of registration :	G>Ne
t:of registration {x}	F;Nh
t:of rs #	OI@V
t:of service :	HbH?
t:of sight test	H^@H
t:of the month	_I@G
t:of the parti	>HHd
t:of the wedd	R@FS
t:of this bill	9ILh
t:of this lease	H<Od
t:of this notice	C?]O
t:of usd #	c;GF
t:of your account	eFL<
t:of your passport	IWa>
t:of {x} #	GENa
t:of {x} .	H=J]
t:of {x} to	IfM:
t:of £ #	V/9Y
t:of € #	BL7b
t:off . ⏎	AN@c
t:off when you	FBNb
t:off your card	K7@^
t:off your cheque	aLO>
t:office not later	[BX8
t:office of the	9@;j
t:ohne abzug bis	aDEA
t:old lease :	J;Mf
t:on . ⏎	BFFd
t:on : {x}	PG9[
t:on file :	;GIa
t:on its way	K@@]
t:on new year's	U:[H
t:on or about	<>=n
t:on or after	3MBn
t:on sale until	IBFb
t:on the back	bC=D
t:on the first	j>@;
t:on the last	-PGh
t:on the new	@NFW
t:on the night	@DEe
t:on the van	T;[H
t:on the {x}	R>EZ
t:on to it	8=[P
t:on tuesday {x}	>EaP
t:on us .	>FEc
t:on your account	/f@P
t:on your card	5Z3b
t:on {x} !	@AaI
t:on {x} #	D?:d
t:on {x} :	MX=O
t:on {x} ;	K6QR
t:on {x} and	QN/Y
t:on {x} at	M]X=
t:on {x} for	[>=Q
t:on {x} or	?FL_
t:on {x} so	[Z3A
t:on {x} with	?JMc
t:on {x} ⏎	[XN<
t:on ⏎ #	1PH[
t:one cheque by	aNM@
t:one go by	iMD8
t:one in your	?^AN
t:one way ⏎	GCLa
t:one weekend :	AGBb
t:one year start	=aJD
t:only if the	]ZE8
t:only up to	?P?W
t:op {x} .	[DX@
t:open balance #	?KJe
t:open date :	CEHg
t:open from {x}	H8^L
t:open late on	5D_K
t:open until #	>=Ag
t:open {x} ⏎	:WWH
t:or before the	cFH>
t:or before {x}	JA:^
t:or the barcode	@NMa
t:or this form	BK?b
t:or transfer it	aJDC
t:order # :	CNFa
t:order by noon	BKFa
t:order date :	aFLA
t:order you set	U?FQ
t:original hire date	CDJa
t:other £ #	cII?
t:our account by	gII8
t:our client account	aON@
t:our office by	MaM8
t:our record show	VZ[<
t:our ref :	DGMa
t:our term are	cLL=
t:our £ #	U;MQ
t:out for it	5E>k
t:out for the	S?HV
t:out of date	?oE1
t:out of the	/Ql7
t:out of your	c0JD
t:out on {x}	aDR<
t:over # month	@OOa
t:over # s	;FAi
t:owe $ #	aBEE
t:owe you £	9GKh
t:owe ⏎ service	@WFM
t:owed to you	?IHa
t:owing $ #	eNK;
t:p o .	E?Ib
t:paga hasta el	f=>=
t:page # of	S%?a
t:paid $ #	.IAr
t:paid . ⏎	a:CC
t:paid by card	-7Eu
t:paid by the	3EEo
t:paid by {x}	FX=T
t:paid days :	=IOc
t:paid into your	9ILg
t:paid on or	eFE?
t:paid on {x}	@HFd
t:paid to the	gIG8
t:paid to you	05Hw
t:paid to your	@GJb
t:paid up by	iBG8
t:paid up to	?eG=
t:paid with thank	DIDb
t:paid £ #	?@Kf
t:paid € #	=MNd
t:paid ⏎ #	bCG?
t:painter start on	DB?c
t:part and labour	;^BK
t:pass {x} #	F6Hh
t:past due after	cBI?
t:patient id :	FDMa
t:patrick's day clos	EIHa
t:pax s ⏎	HIJa
t:pay # ⏎	>ILc
t:pay $ #	aC<I
t:pay at sdge	bIB?
t:pay at the	mK<7
t:pay by :	bLK?
t:pay by {x}	4IcS
t:pay by ⏎	gLL9
t:pay date :	=IOc
t:pay no later	gKI:
t:pay on or	bAFD
t:pay online before	fKJ:
t:pay online by	aOL@
t:pay period {x}	=ENg
t:pay the claimant	fLH9
t:pay this amount	gDA;
t:pay this bill	aMH@
t:pay this by	cNM=
t:pay you #	7LLi
t:pay you the	5KKj
t:pay £ #	[:6N
t:payable $ #	a?9L
t:payable by you	mKJ2
t:payable by {x}	8MKh
t:payable in advance	bLF@
t:payable in full	jJL6
t:payable on or	V??O
t:payable to the	T@DQ
t:payable to you	+>Dv
t:paying your bill	aMH@
t:payment # $	iMO7
t:payment # ⏎	dJB>
t:payment and coverage	LbF>
t:payment date :	0KNo
t:payment due :	5CDk
t:payment due date	T<AO
t:payment due on	8NLi
t:payment is due	gFG>
t:payment of #	gHI;
t:payment of $	)JMw
t:payment on account	hLG:
t:payment term :	bJL>
t:payment to you	1@?p
t:payment will be	H==^
t:payment £ #	^F;G
t:pencill you in	GG@d
t:period # ⏎	P9T[
t:period . ⏎	;ZZF
t:period : {x}	=bCC
t:period from {x}	KlL5
t:period of charge	BAMd
t:period of insurance	FaEC
t:period up to	IaBB
t:period {x} {x}	W?LN
t:period ⏎ lot	@BKe
t:period ⏎ {x}	94Bo
t:periodo : del	DLFc
t:periodo : {x}	IDMa
t:periodo de facturación	@EGe
t:periodo facturado :	:AIi
t:permit for the	DcF@
t:pick it up	?;>g
t:pick up from	>9Ah
t:pick up until	;=eC
t:place in the	@^Z>
t:place of birth	IEMb
t:plan : #	;iH7
t:please disregard the	ANJa
t:please ignore the	=HHe
t:please let us	mH5>
t:please note the	6;@l
t:please pay by	aHR:
t:please pay the	eMG=
t:please pay this	aOM@
t:please sign the	CKaA
t:plot # b	@9Aj
t:pm on {x}	<A?o
t:pm ⏎ to	Kk?5
t:po box #	PX?K
t:point : #	H@Gb
t:policy # #	LBMa
t:policy bd #	N<Oe
t:policy declaration ⏎	L:Ih
t:policy effective date	A,Kx
t:policy expir on	MdH=
t:policy no .	<ELb
t:policy number :	<LC[
t:policy period .	BaJD
t:policy period :	HhC:
t:policy period {x}	IsM+
t:policy premium $	GbJ?
t:pop in and	QA=Y
t:pos : #	EH=g
t:post to you	?[:V
t:postmark no later	dFA?
t:power of attorney	DeL?
t:power will be	Q>AY
t:premis . #	J@Na
t:premium $ #	WaC<
t:premium fees ⏎	IEJa
t:prend fin le	>[>J
t:previou balance $	>PPb
t:price is due	nF=2
t:price of #	?DHa
t:price of one	C@Ed
t:prior read :	bON=
t:promptly . if	aMH@
t:purevax rabi vaccine	IFCd
t:put it right	dG?A
t:put you on	O@WN
t:période du {x}	C;Je
t:r # #	h+5E
t:r # .	aFCC
t:r # paid	?@Mf
t:r # ⏎	NG5Y
t:r . ⏎	;>Im
t:ra teresa bonfanti	GCCa
t:rabi # :	=4aE
t:rabi vaccine #	IFCd
t:ran out on	D:Jf
t:rata entro il	bFE?
t:rate # €	hAN9
t:rate of #	>OKX
t:rate on your	6dKD
t:rate shown are	?;Hg
t:raúl prieto sanz	BBFe
t:re : invoice	=NId
t:reach the treasurer	GCCe
t:reach us .	aBCB
t:reach us by	l4R0
t:reach us on	>?Ah
t:reach you by	.5:v
t:reach you on	=FLc
t:reach your bank	<ICc
t:read date ⏎	ECHa
t:ready for collection	]A9J
t:receipt no :	EDKc
t:receiv thank you	dMO=
t:receiv {x} ⏎	;VFQ
t:rechnung # #	0<Ar
t:rechnungsbetrag # €	bHJ?
t:rechnungszeitraum : {x}	JBHb
t:recibo de #	6JMi
t:ref : #	C@Kd
t:refund $ #	?E<d
t:reg . no	IHKa
t:register to you	MaJA
t:registration as a	CgK;
t:registration {x} ⏎	AANe
t:releas on {x}	3BDn
t:remain $ #	L_J;
t:remain in force	IaK@
t:remain £ #	cOF@
t:remind you that	NbI=
t:ren # {x}	HgL9
t:renshaw born {x}	HGIa
t:rent # paid	<ILe
t:rent for the	d>=B
t:rent £ #	bHK?
t:reply to this	HIa?
t:report date :	IHKa
t:requir to pay	aMNA
t:residence premis .	J@Na
t:restmüll : {x}	H=Ke
t:return after christma	BEIa
t:return is due	=GZO
t:return or this	BK?b
t:return to you	9B;j
t:ridgefield washington #	<eJ<
t:ridzuan # ⏎	DFGc
t:right to use	AN?X
t:rijbewij is geldig	HaF=
t:ring us by	DGc>
t:rm # ⏎	M=?^
t:road library ⏎	@Q]E
t:road tax on	QW=K
t:road will be	=:Ah
t:roll over .	;XHU
t:roy ⏎ date	GGJa
t:rs # .	aDEC
t:rs # due	nKB2
t:rs # is	gGI:
t:rs # ⏎	a56L
t:rs . #	d&PA
t:rue des ecol	fJK:
t:runs from {x}	_3TK
t:runs out on	Fb@B
t:runs up to	@DF_
t:régler avant le	[<=N
t:röteln # :	HEHb
t:s # #	D=Jg
t:s $ #	Z+SK
t:s : {x}	AuL*
t:s avi katz	FAJa
t:s ⏎ date	GHHd
t:said no .	dOD;
t:sat # #	=DLe
t:saturday {x} ⏎	EGCc
t:save # %	?;?e
t:save r #	BIKa
t:saw you on	H?Ja
t:say so by	8Di?
t:scaffold goes up	ABJb
t:schedul read date	?AHf
t:se abonará ante	;FGe
t:se cargará en	a>FH
t:seat # a	H9VT
t:second half $	HM^>
t:second £ #	iON7
t:section # d	I=La
t:section for detail	LbF>
t:see it by	ND@[
t:see the important	LbF>
t:see you on	9C@k
t:sehr geehrte frau	4N<]
t:sehr geehrter herr	@UAS
t:send back the	DHaA
t:send it back	:[ZF
t:send it before	P<7]
t:send me your	RBa4
t:send us a	=Ah:
t:sent to your	>>Dh
t:sera prélevé le	dFK<
t:server # #	BKNa
t:service addres bill	>@Ig
t:service date :	8XAO
t:service date s	6]CI
t:service from {x}	I;Mh
t:service period :	I8Kk
t:service period ⏎	@BKe
t:service start date	K7Mi
t:session # {x}	CK:h
t:shall be credit	8GIi
t:shall be for	E<Oe
t:shall commence on	@FM_
t:share $ #	iML8
t:sheet # of	9HHi
t:should arrive by	P?<Z
t:should be in	LD7^
t:should be with	L9NX
t:should reach the	8HcL
t:should reach you	7==l
t:should see it	:HHe
t:show in the	aG@B
t:show on your	EIHa
t:shut at #	_B<F
t:si vous payez	aJE@
t:sich bitte bis	=GaD
t:sie bis zum	M8^H
t:sie den betrag	aICC
t:sie den rechnungsbetrag	cMI<
t:sie mir das	[@PH
t:sie spätesten am	T>VL
t:sig ra teresa	GCCa
t:sign and send	HLa?
t:sign up before	?BBe
t:sign up by	9;7m
t:since {x} .	Bd[5
t:since {x} and	?UaH
t:since {x} ⏎	;E;c
t:small busines check	ALNa
t:so could you	dIE?
t:so if you	YN;W
t:so that it	^GR@
t:so that we	W>VD
t:so you can	>JDc
t:so £ #	dEF?
t:soit au plus	fCA?
t:sold are not	FC?c
t:sort it by	jG@8
t:souscrit le {x}	C;Ef
t:spend £ #	AMKa
t:spätesten am {x}	8CYa
t:sr # %	B;Ik
t:st patrick's day	EIHa
t:staat klaar .	6HIh
t:start : {x}	ICFa
t:start again on	UJ@O
t:start date :	;LDY
t:start from {x}	FaHD
t:start on {x}	>aOI
t:start {x} #	HR>R
t:start {x} .	U;Ga
t:start {x} ⏎	?g??
t:state filing statu	K?Nb
t:statement date :	M9Ga
t:statement of account	E=Hg
t:statement period {x}	L:Ni
t:statement will be	?GLc
t:statement ⏎ from	M>Nc
t:statu : active	FeK<
t:statu : approv	=CEd
t:statu d #	G<Me
t:stay # h	EGNa
t:still be claim	=LVO
t:still unpaid on	eII;
t:stop work at	@XGQ
t:stop work on	FjI5
t:su tarjeta de	FcH=
t:summon to appear	?FFf
t:sunday to thursday	DHDa
t:sur votre compte	P=TO
t:surgery : flu	HIAa
t:svp head of	GFMa
t:switch off on	=RJU
t:t # ⏎	=ZIM
t:take place on	3?Dp
t:taken care of	bFEA
t:taken off your	aBS?
t:tard le {x}	DG>c
t:tariff finish on	L>Oc
t:tax # %	;ELe
t:tax $ #	aKN>
t:tax and file	BK?b
t:tax expir on	LcO=
t:tax invoice ⏎	/<Ax
t:tax on the	QW=K
t:tax parcel #	<MKe
t:tax year ended	<DKf
t:tax year ending	@6Mj
t:tax year to	I9Mg
t:tb # #	CJOa
t:tel : #	CBKg
t:tell me by	?XYE
t:tell us by	1^W4
t:tell us what	FAbC
t:ten work days	7>Of
t:tenancy of the	>mL4
t:tenancy start date	D=Kg
t:teresa bonfanti nata	GCCa
t:term # {x}	B:Gk
t:term : #	iX;3
t:term are #	kDK5
t:term begin :	B9Fi
t:term due {x}	<JGd
t:term is for	=aJD
t:term {x} to	A=Di
t:term ⏎ the	?VLO
t:termination of employee	I=La
t:terug . ⏎	<BAe
t:test : {x}	Fc?@
t:than you paid	mLH4
t:than {x} .	@BU[
t:thank for your	;D]S
t:thank you !	;FAh
t:thank you .	^;RG
t:thank you for	E8=h
t:thank you £	dMO<
t:that fell due	;F@e
t:that is by	R0b?
t:that is until	ZaB;
t:that was due	a?FK
t:that was to	F@Kd
t:that we have	ZBa8
t:that £ #	dHM<
t:the # st	aGIB
t:the # th	[98M
t:the $ #	=96n
t:the agm on	L@UQ
t:the agreement is	<HJh
t:the arrangement to	<NNd
t:the back of	_C?E
t:the bank said	cDF>
t:the bank will	fDK<
t:the barcode on	9ILh
t:the book for	CKd>
t:the card on	Q<LW
t:the card you	:6Dn
t:the close of	hN=9
t:the collection plann	:KJf
t:the content will	@MOa
t:the contract for	?fK<
t:the court gave	@RF]
t:the date of	Y_I;
t:the day after	a7>R
t:the day before	m=8;
t:the day you	EALb
t:the desk by	GF?^
t:the draw is	?FaK
t:the due date	FECa
t:the enclos coupon	aKI?
t:the end of	]]9<
t:the even of	mJD3
t:the fire station	@:@h
t:the first deposit	=GDf
t:the first of	m@F5
t:the first on	?ILc
t:the first time	V<JS
t:the flower rota	@Kf<
t:the free #	8o<3
t:the full sum	eAG?
t:the gate on	:PD]
t:the ground rent	a@II
t:the heat in	?8Bg
t:the important payment	LbF>
t:the instalment that	cML=
t:the insurer has	@BGb
t:the keys on	KdB9
t:the last #	G@B]
t:the last day	1d[=
t:the last time	UaI?
t:the lease shall	I8Oh
t:the lease term	8^II
t:the lot .	XJ?S
t:the mail by	=F;h
t:the money on	lBA4
t:the money should	<[>U
t:the morn of	WB@N
t:the new one	]@LH
t:the new price	Xb>3
t:the next one	I?Ea
t:the night of	[;;S
t:the office by	YJY8
t:the old one	H:Mg
t:the other driver's	T>;Z
t:the other half	gMD:
t:the other side	=GHd
t:the other £	cII?
t:the pawn shop	aADE
t:the payment of	/H>r
t:the period :	A3Er
t:the period ending	YaM>
t:the post by	9E@j
t:the premis on	=i?9
t:the price of	6-Dx
t:the public on	@FGa
t:the registry on	:D]Z
t:the relevant law	@0Kp
t:the remain £	cOF@
t:the reminder dated	=NId
t:the residence premis	J@Na
t:the rest by	XJ?N
t:the right to	@W]D
t:the school office	cFJ;
t:the season on	>aBF
t:the secretary by	DJd<
t:the shop .	a]G6
t:the summer term	PR@S
t:the tax and	BK?b
t:the tax year	<FKe
t:the tenancy is	DbL@
t:the term of	<aID
t:the treasurer by	mA<5
t:the validity of	B_]8
t:the week of	3G@q
t:the year .	c>EC
t:the year ending	=ZIK
t:the year to	X1C_
t:the £ #	W40U
t:the € #	NB;Z
t:their £ #	NM?W
t:there is noth	<KIf
t:there will be	<@@l
t:this agreement is	EGLd
t:this bill by	aMH@
t:this bill to	6GBl
t:this by direct	gNI7
t:this coupon .	G9Ce
t:this is not	@BAf
t:this letter .	KBb;
t:this policy will	J@Na
t:this price is	:QGa
t:this section #	I=La
t:this up by	eIA;
t:this year .	U<TP
t:this year's cover	L?Nc
t:three lump :	AFOa
t:three week .	U>BT
t:three year .	7VFZ
t:three year and	AgK9
t:through on {x}	fAJ:
t:ticket for the	SV=M
t:ticket no .	:>Ik
t:time : #	FEKa
t:time for compliance	X:>V
t:time up to	bGK6
t:title : svp	GFMa
t:to # %	B8Gh
t:to # :	?a?K
t:to # am	><?m
t:to # on	9=Al
t:to # pm	>b]:
t:to # ⏎	<CYO
t:to an end	3Z;P
t:to be clear	jGB5
t:to be given	a@]1
t:to be hand	L@aH
t:to be here	dHC>
t:to be in	n91;
t:to be lodg	[;T=
t:to be on	a@X=
t:to be out	;M@a
t:to be paid	cA4F
t:to be renew	AgH9
t:to be settl	p;83
t:to be submitt	;:i:
t:to be with	S7]C
t:to clear by	gH>@
t:to do so	@^U7
t:to end on	9ZCP
t:to file form	UD<P
t:to have effect	DdAA
t:to have it	lD?4
t:to its close	>L?Y
t:to its end	KcM<
t:to its natural	FcF>
t:to keep the	SU=Q
t:to keep your	]=9O
t:to me before	^I@J
t:to me by	^>JG
t:to midnight on	][L9
t:to pay .	iFB9
t:to pay :	fBK<
t:to pay anyth	;?Bf
t:to pay before	>JGc
t:to pay by	ED?_
t:to pay it	aB=G
t:to pay on	^SK>
t:to pay r	<NNd
t:to pay the	T:9T
t:to pay until	@IIc
t:to pay you	%AC|
t:to pay £	Z>=L
t:to reach us	d=P>
t:to reach you	9BAi
t:to run out	EgG8
t:to send it	^D<K
t:to tell you	KV>a
t:to the card	96Ao
t:to the court	LGa:
t:to the office	?J^G
t:to the public	@FGa
t:to this summon	HIa?
t:to us before	?GQU
t:to us by	]KX8
t:to use the	AN?X
t:to you .	=JDd
t:to you :	%D@}
t:to you and	BDFa
t:to you by	)B8|
t:to you for	=SMY
t:to you on	<P2g
t:to you until	?Va8
t:to you up	?^GH
t:to you £	5MLj
t:to your account	>7Gi
t:to your bank	>C?h
t:to your card	AT;a
t:to your door	DIBa
t:to {x} .	N'ZS
t:to {x} :	jCH6
t:to {x} ⏎	[1&Y
t:to £ #	9]aN
t:told to pay	RJ?S
t:told us on	KFGa
t:top it up	i>D:
t:topical parasite contr	HFIa
t:total # #	CEKc
t:total # ⏎	cIG?
t:total $ #	WD;N
t:total rs .	aJL@
t:toward premium due	8F=i
t:transaction # ⏎	GGNa
t:triddel # fake	cKF?
t:try your card	i>H7
t:ttc : #	aHK>
t:turn into a	_PH>
t:twelve # month	@]MF
t:two bags of	J>M_
t:two year .	>lH6
t:ueber internetbank vom	EGJb
t:uhr statt .	AGGa
t:uiterste betaaldatum :	_A]7
t:um # uhr	>DEd
t:under # s	W;CS
t:unit # ⏎	Z:IO
t:unles it is	gCL=
t:unles you tell	8i;C
t:unles £ #	dAN@
t:uns eingegangen .	C:Ci
t:until # :	AaIC
t:until # pm	;<@i
t:until midnight on	ABLa
t:until {x} .	<OLZ
t:until {x} ⏎	BN=a
t:up by {x}	9IBj
t:up for level	bIB?
t:up for the	:KLh
t:up front .	JD:^
t:up to #	8]CO
t:up to date	]^B7
t:up to midnight	][L9
t:up to {x}	Q2@a
t:up to £	0HaW
t:ursina caduff geb	HEHa
t:us by #	EFaB
t:us by {x}	@X4X
t:us have this	cF>@
t:us know by	=]OF
t:us know that	C;Ff
t:us no later	R?ZF
t:us on or	P^D9
t:us to look	@IbA
t:usd $ #	CKNa
t:use it by	:d;K
t:use of the	FiL7
t:used up to	>Q>Z
t:used ⏎ accident	E=Ed
t:usual day new	CFBb
t:uw rijbewij is	GhD5
t:v # #	?5>m
t:v # ⏎	J<Md
t:vaccine # year	IFCd
t:valid from {x}	Ec?@
t:valid up to	BmE4
t:validity of your	FaF?
t:value £ #	@aKB
t:van {x} tot	FZ?K
t:van € #	A6:e
t:veos : ridzuan	DFGc
t:vic # issue	EFNa
t:vigor hasta el	=aEK
t:visa b a	EEId
t:vo decorrenza {x}	EFIa
t:vom {x} bis	>U@T
t:vom {x} ist	L>Mc
t:von # euro	cBBA
t:von # €	K35_
t:votre compte le	XB8M
t:votre contrat santé	F7Jg
t:vous avez jusqu'au	WAV6
t:válida hasta el	>ID]
t:w e f	V7CV
t:wage will be	>LMc
t:want its money	:GKi
t:was $ #	A:Fc
t:was declin .	aRD>
t:was due on	aI>I
t:was due to	K:Kd
t:was install on	M@M_
t:was paid by	?MNa
t:was paid in	@HNc
t:was taken on	AHLd
t:washington # next	<eJ<
t:water will be	B<Lf
t:we ask for	hB8<
t:we can hold	e88J
t:we can only	>e]5
t:we confirm that	A?Lf
t:we expect to	AMEd
t:we gave you	8bCC
t:we got your	6GGg
t:we had your	@@Nf
t:we have it	BAaR
t:we have your	kL?>
t:we hold it	cR9?
t:we hope to	aF;L
t:we must have	VQU;
t:we need it	bKF>
t:we need the	_MS<
t:we need to	RFZ@
t:we owe you	2BKo
t:we pay you	;JHe
t:we receiv your	;KKg
t:we set off	UE@Q
t:we will collect	jGI7
t:we will pay	4HKk
t:we will send	7LJi
t:we wrote on	@JNa
t:we'd be grateful	aJFA
t:we'd like to	IJ<f
t:we'll collect this	bLF>
t:we'll have the	>;?e
t:we'll keep it	KVa4
t:we'll take the	kLO4
t:we'll try again	TK@Q
t:we're chang our	AGMb
t:wednesday {x} ⏎	;a;O
t:week . ⏎	ZC@M
t:week ⏎ forecast	FDJa
t:weekend : {x}	CEBb
t:went through on	BDNa
t:what you owe	h@@:
t:what you paid	5J<l
t:wheeler loan xx	;EKf
t:when to file	UD<P
t:when you fetch	aKIA
t:when you spend	FBNb
t:which was due	DCKa
t:wij verzoeken u	cID<
t:will be a	=EJe
t:will be added	T>DU
t:will be asked	W?a=
t:will be at	3WB[
t:will be back	BLJa
t:will be bill	kGO4
t:will be cancell	>gJ<
t:will be charg	gL?=
t:will be clos	7XFR
t:will be credit	6@Lk
t:will be debit	]5BO
t:will be draft	;LNf
t:will be drawn	aBLB
t:will be hand	3BHm
t:will be heard	GBKa
t:will be held	:F]L
t:will be in	%W.k
t:will be includ	4DLn
t:will be made	3HHn
t:will be mail	9=aM
t:will be off	;JAh
t:will be on	%F[^
t:will be outside	GKIa
t:will be paid	39Ht
t:will be post	;=Bl
t:will be present	T@LU
t:will be produc	AHNc
t:will be put	];BG
t:will be ready	:=aK
t:will be releas	>CDf
t:will be renew	E:Kg
t:will be sent	=?Dh
t:will be shut	74Dt
t:will be taken	h6A?
t:will be with	?JHa
t:will bring it	?G?e
t:will cease on	@SHQ
t:will cease to	GcH=
t:will collect £	kHN5
t:will come on	CIEc
t:will expire on	0JbI
t:will go into	AKNa
t:will go off	^?LG
t:will go to	L?B]
t:will have the	8FFg
t:will leave your	bEI@
t:will no longer	8dAA
t:will pay the	;HFg
t:will pay you	<HLc
t:will reach you	9<Ji
t:will reach your	@LMa
t:will show on	=HHf
t:will stop on	EbL?
t:wind up on	;YAN
t:winter fuel payment	5FEi
t:wir bitten um	O:^=
t:wird ihnen bis	@KJa
t:wit ⏎ uw	?J?]
t:with $ #	S><X
t:with effect from	8UBT
t:with me by	jH=9
t:with the one	S^L>
t:with us before	U7XP
t:with us by	i]4)
t:with us is	?W=T
t:with us on	TcE:
t:with you by	+31~
t:with you on	BHGc
t:with your salary	8HJf
t:within # days	b)^9
t:within # hour	?HY[
t:work : {x}	N;Kf
t:world book day	==WT
t:would have been	8LFg
t:would like to	aJ@C
t:would you let	HCa?
t:write to the	CFa?
t:write to us	>^Y=
t:x r #	lBL4
t:year # ⏎	XNa>
t:year . it	=dF?
t:year . you	HaL@
t:year . your	EfI:
t:year . ⏎	.<Jq
t:year {x} to	G6Ll
t:york ny #	gLI:
t:you # by	<NKd
t:you $ #	*7?x
t:you . the	X^@;
t:you . your	>BLe
t:you . ⏎	S;OT
t:you : #	V=?P
t:you are requir	Sa>=
t:you are to	aC<O
t:you asked .	a]C6
t:you at the	+R[a
t:you book before	BHEc
t:you book by	7DU]
t:you can give	VJ=Y
t:you can spend	=Tf6
t:you can still	L;8a
t:you can't make	AFaE
t:you cannot pay	aMH@
t:you contribute another	FDJa
t:you do not	57]a
t:you don't have	<CFe
t:you down for	=WQN
t:you fly home	B7aM
t:you for settl	;JFg
t:you for your	N8Fa
t:you have #	Rf?/
t:you have a	OZY6
t:you have been	]O@G
t:you have not	Q]@>
t:you have the	IF3b
t:you have to	W<[3
t:you have until	eI3@
t:you hold for	ChF7
t:you hold with	DdH<
t:you leave canada	V^@@
t:you let us	VTQ:
t:you moved out	IBGb
t:you must have	7m3:
t:you must tell	BbGB
t:you need not	:IHg
t:you need to	gAZ&
t:you no later	:W?Z
t:you on tuesday	EIGa
t:you on {x}	;b8N
t:you order by	CHCe
t:you owe $	aBEE
t:you paid for	C:][
t:you paid on	6KHg
t:you paid with	BBHb
t:you pay the	eJJ<
t:you said you'd	eEI:
t:you set up	U?FQ
t:you should see	8GHh
t:you sign up	BE?d
t:you sort it	bDC=
t:you tell us	:cHE
t:you that the	RC>a
t:you through to	=UCR
t:you to pay	N==Z
t:you to stay	<hE=
t:you told us	GAEe
t:you took out	HfK9
t:you up to	Wa96
t:you will be	?]DI
t:you will have	8XF^
t:you will not	;NEa
t:you won't be	86Gl
t:you £ #	#:>~
t:you'll be paid	8GKi
t:you'll have it	;RC_
t:you'll have the	=XFa
t:you're in the	JKe<
t:you're on the	aC>F
t:your # %	EjO7
t:your # month	9mJ5
t:your $ #	K:;^
t:your . ⏎	=IDd
t:your account by	-ACs
t:your account on	^6AJ
t:your agreement for	FhK8
t:your annual statement	CBHb
t:your appointment with	DE6h
t:your autopay mandate	:UK]
t:your bank account	Ta:G
t:your bank by	.C7u
t:your bank on	k<D;
t:your bank within	=DDf
t:your bill promptly	aMH@
t:your blue badge	K_M@
t:your card .	:RBa
t:your card again	a;GL
t:your card by	G77b
t:your card ending	aQM>
t:your card in	AFOa
t:your card on	VM:L
t:your card says	;aEH
t:your card will	eGJ>
t:your check by	fIG;
t:your check up	GDBc
t:your cheque account	aLO>
t:your claim for	KCMa
t:your claim on	;LLe
t:your deposit of	AIHa
t:your driv licence	MfM;
t:your employer has	:=Ge
t:your energy bill	?MNb
t:your expens claim	>NMb
t:your first day	69a[
t:your fixed term	KaM>
t:your form of	FHId
t:your free month	^-Ea
t:your free trial	FgM7
t:your in by	aGBE
t:your june payment	b@:F
t:your letter of	J?Lb
t:your maternity pay	F>Nd
t:your moor at	:KG[
t:your move :	CBGa
t:your name on	9=aM
t:your new car	J?Jb
t:your new card	<<@g
t:your next bill	3BHm
t:your next £	BKNa
t:your nominat account	<JKd
t:your old passport	K@La
t:your old phone	H=VX
t:your payment by	dJK=
t:your payment of	7JNj
t:your payment on	1HMo
t:your pet policy	LAMa
t:your professional indemnity	CdL>
t:your registration as	CcL?
t:your return is	GJ@b
t:your return or	BK?b
t:your right to	BgE9
t:your salary on	M>HZ
t:your saving account	[?KI
t:your share of	IB>a
t:your state pension	ACHb
t:your student visa	FiH7
t:your tax return	4AbQ
t:your trial of	aWL3
t:your wage on	gAA>
t:your £ #	X9>Q
t:your € #	b[G9
t:zahlen sie spätesten	ZD[=
t:zu # %	8;Ei
t:zu zahlen #	cDJ>
t:zusätzliche ip #	BKNa
t:{x} ! ⏎	aET@
t:{x} # #	/:A|
t:{x} # $	=EMf
t:{x} # am	8=[T
t:{x} # b	EcK?
t:{x} # mile	F6Hh
t:{x} # pm	?>3o
t:{x} # through	GENa
t:{x} # to	I=SR
t:{x} # €	bEDB
t:{x} # ⏎	<1Vd
t:{x} $ #	X4AM
t:{x} . balance	aDBE
t:{x} . first	[>5L
t:{x} . from	[>JJ
t:{x} . if	2/dR
t:{x} . it	EAFf
t:{x} . la	8?Ci
t:{x} . no	=CAg
t:{x} . on	4^GQ
t:{x} . pay	kHB6
t:{x} . the	_@CK
t:{x} . we	L[8M
t:{x} . we'll	66Y]
t:{x} . you	cECL
t:{x} . your	W54_
t:{x} . ⏎	"/ci
t:{x} : #	[?:R
t:{x} : $	c@I>
t:{x} ; the	dTB8
t:{x} ach deposit	:NOf
t:{x} after #	BGGa
t:{x} and ending	PkM3
t:{x} and have	aBEB
t:{x} and reopen	EEHd
t:{x} and should	?>>h
t:{x} and the	U/3[
t:{x} and we	aF>D
t:{x} and your	?3]c
t:{x} and {x}	(0Fy
t:{x} at #	;aSG
t:{x} at the	RB:Y
t:{x} blood pressure	GHGa
t:{x} date :	A?Lg
t:{x} date due	pKJ0
t:{x} date of	GcL?
t:{x} delinquent after	;MNe
t:{x} from #	@DL^
t:{x} march ⏎	AILc
t:{x} mon {x}	FIBc
t:{x} mrs l	J?Le
t:{x} paid ⏎	o@B1
t:{x} purevax rabi	IFCd
t:{x} r #	Y@GJ
t:{x} rt #	EIJa
t:{x} so the	7KIk
t:{x} to {x}	g>EE
t:{x} tot en	?=Dj
t:{x} um #	AGGa
t:{x} {x} #	GIKa
t:{x} {x} july	==Kj
t:{x} {x} {x}	U:Ca
t:{x} {x} ⏎	DP.Y
t:{x} £ #	f6P:
t:{x} € #	iHJ9
t:{x} ⏎ #	d_"1
t:{x} ⏎ $	jAJ6
t:{x} ⏎ a	ZZH@
t:{x} ⏎ aais	F@Ae
t:{x} ⏎ account	FD@a
t:{x} ⏎ annual	JIBa
t:{x} ⏎ application	FLa@
t:{x} ⏎ balance	eGA<
t:{x} ⏎ bill	?;Hp
t:{x} ⏎ book	ECAa
t:{x} ⏎ check	G=Kc
t:{x} ⏎ collect	Y;=U
t:{x} ⏎ concert	@IIc
t:{x} ⏎ date	PS5Q
t:{x} ⏎ departure	HAEa
t:{x} ⏎ die	E?Bc
t:{x} ⏎ discharg	DDCb
t:{x} ⏎ due	J>YO
t:{x} ⏎ end	FdI;
t:{x} ⏎ expir	FmF0
t:{x} ⏎ expiry	EeF<
t:{x} ⏎ fecha	Y>9P
t:{x} ⏎ final	aJE=
t:{x} ⏎ first	T@:Z
t:{x} ⏎ for	>7Dp
t:{x} ⏎ fri	FICb
t:{x} ⏎ friday	GIDb
t:{x} ⏎ instalment	fMN:
t:{x} ⏎ last	i<7A
t:{x} ⏎ new	W3B]
t:{x} ⏎ notice	G;Jf
t:{x} ⏎ on	E<Ef
t:{x} ⏎ paid	=:Fl
t:{x} ⏎ pass	H9Kg
t:{x} ⏎ passport	C8Z_
t:{x} ⏎ pay	hHG8
t:{x} ⏎ payment	eHF<
t:{x} ⏎ period	B9Mk
t:{x} ⏎ real	CK?e
t:{x} ⏎ receiv	=KFb
t:{x} ⏎ second	dF;G
t:{x} ⏎ service	8a8J
t:{x} ⏎ start	DFKa
t:{x} ⏎ tax	DaLB
t:{x} ⏎ term	A8Bn
t:{x} ⏎ to	-nA;
t:{x} ⏎ u	@@Cg
t:{x} ⏎ valid	<k99
t:{x} ⏎ we	5F@k
t:{x} ⏎ we'll	a@@D
t:{x} ⏎ with	dCH;
t:{x} ⏎ you	Q8aN
t:{x} ⏎ your	<K6^
t:{x} ⏎ {x}	KHDb
t:£ # .	e8"L
t:£ # a	aG6J
t:£ # and	ZA:Q
t:£ # are	bECE
t:£ # back	3I:o
t:£ # cash	6^DN
t:£ # come	;=Mj
t:£ # deposit	@OIa
t:£ # due	DB3b
t:£ # each	XC=N
t:£ # fitt	BKAc
t:£ # for	a1UG
t:£ # goes	[:KJ
t:£ # has	iJA=
t:£ # if	W>3R
t:£ # in	>ASa
t:£ # is	d=6F
t:£ # must	aKDB
t:£ # now	gFO:
t:£ # of	;]ES
t:£ # off	=CGe
t:£ # or	eG=B
t:£ # over	@OOa
t:£ # paid	9DEk
t:£ # per	]G@F
t:£ # please	jLC7
t:£ # pp	@LIc
t:£ # receiv	?MMa
t:£ # settl	7LIi
t:£ # through	bCL?
t:£ # to	dT,=
t:£ # total	=NLc
t:£ # was	9HMi
t:£ # will	W;EO
t:£ # with	T>GQ
t:£ # within	Y@JK
t:£ # you	:IMf
t:£ # {x}	c@[9
t:£ # £	S>CR
t:£ # ⏎	X0(^
t:ª parte il	;GId
t:ª rata entro	bFE?
t:à # h	L?f7
t:à régler avant	[<=N
t:à son terme	IaI?
t:à échéance le	;YDN
t:über # eur	?GHc
t:überweisen sie den	gG<=
t:überweisen wir ihnen	=JLb
t:überwiesen . ⏎	=EXU
t:€ # .	c52K
t:€ # by	bC6C
t:€ # clear	=NOc
t:€ # for	Z9BN
t:€ # from	W@JO
t:€ # in	5CBl
t:€ # is	ACBc
t:€ # per	6eCE
t:€ # until	S=CU
t:€ # voor	<HId
t:€ # want	NHa9
t:€ # will	5>Ll
t:€ # wordt	pGL/
t:€ # €	ACKh
t:€ # ⏎	WF"P
t:€ . ⏎	^34K
t:€ ist am	:GNg
t:€ le {x}	fKK;
t:€ si paga	LIa;
t:€ si vous	bLH?
t:€ wird ihnen	@KJa
t:€ ⏎ auszahlung	9BAg
t:€ ⏎ bitte	fF><
t:€ ⏎ con	aGGC
t:€ ⏎ der	AEDa
t:€ ⏎ exigible	hGK7
t:€ ⏎ fällig	dDF;
t:€ ⏎ prélèvement	fJM9
t:€ ⏎ total	fLO:
t:€ ⏎ zahlbar	P?DU
t:€ ⏎ à	kAC6
t:€ ⏎ échéance	i<K7
t:₹ # ⏎	<CFf
t:⏎ # #	"7E~
t:⏎ # %	a2@K
t:⏎ # .	"<4~
t:⏎ # :	6YEL
t:⏎ # b	>nA3
t:⏎ # dob	E;Ke
t:⏎ # ksh	aIL@
t:⏎ # n	K4Mm
t:⏎ # nd	^E?E
t:⏎ # st	]A<I
t:⏎ # week	85cK
t:⏎ # {x}	a+CF
t:⏎ # ª	U@@R
t:⏎ # €	aFMC
t:⏎ $ #	y+9/
t:⏎ a check	CHKa
t:⏎ a cheque	;MJd
t:⏎ a second	aLM>
t:⏎ aais :	F@Ae
t:⏎ ab #	BAJd
t:⏎ abrechnungszeitraum :	IEIc
t:⏎ account #	CKNa
t:⏎ account :	@DLa
t:⏎ admitt :	GDJa
t:⏎ agreement #	KEIa
t:⏎ all on	?FHb
t:⏎ annual meet	CI<g
t:⏎ at the	7IJl
t:⏎ balanc payment	cNN>
t:⏎ bei zahlung	cIL<
t:⏎ bill date	C7Fg
t:⏎ bill period	A-Kv
t:⏎ bill to	jDH6
t:⏎ bite #	fJL;
t:⏎ bizdate :	EFHa
t:⏎ book #	HAMb
t:⏎ book by	=Z9R
t:⏎ book on	AHLc
t:⏎ book open	GKGa
t:⏎ can you	NAc9
t:⏎ card expir	IjJ2
t:⏎ charge for	EILa
t:⏎ check date	@@Mf
t:⏎ clas #	AdB?
t:⏎ clos :	=ADn
t:⏎ clos date	@CKf
t:⏎ clos for	HGAb
t:⏎ come and	GC:i
t:⏎ con reducción	aGGC
t:⏎ could you	dMD<
t:⏎ cover effective	GBOc
t:⏎ coverage :	<d>@
t:⏎ d #	=c>>
t:⏎ date :	""J~
t:⏎ date due	i2a&
t:⏎ date issu	F@Ld
t:⏎ date limite	aDLA
t:⏎ date prepar	H@Kc
t:⏎ date time	AIJc
t:⏎ dated :	::?o
t:⏎ datum :	D=Dg
t:⏎ dd :	@BBg
t:⏎ delinquent after	k8I4
t:⏎ deposit receiv	?OOb
t:⏎ discharg :	HEEa
t:⏎ dob :	HAEa
t:⏎ doc no	<HMh
t:⏎ due :	a2_3
t:⏎ due by	GI7_
t:⏎ due date	V*KM
t:⏎ due in	NH;Z
t:⏎ due on	nDG3
t:⏎ due to	8J@i
t:⏎ effective :	H?If
t:⏎ effective date	@7Kk
t:⏎ effective {x}	LiM6
t:⏎ ending balance	@HOc
t:⏎ exp .	=UDO
t:⏎ expiration :	EhA9
t:⏎ expiration date	GdL=
t:⏎ expiry date	>eD=
t:⏎ facture n	CILa
t:⏎ factuur #	CEKb
t:⏎ fait à	@=;h
t:⏎ fall due	dDH=
t:⏎ fecha de	M+^L
t:⏎ file form	UD<P
t:⏎ final date	aFN?
t:⏎ finanzreport nr	CCLc
t:⏎ first day	;:=k
t:⏎ first lesson	8MLh
t:⏎ flat #	X-;X
t:⏎ for the	E8Kk
t:⏎ forecast if	FDJa
t:⏎ fri {x}	JIDa
t:⏎ from {x}	=a:C
t:⏎ fällig am	^7;K
t:⏎ für die	7aJK
t:⏎ good for	<OHZ
t:⏎ good until	FjK5
t:⏎ gültig ab	G8Ii
t:⏎ gültig bis	AQ>S
t:⏎ gültig vom	KbK@
t:⏎ health form	HJa>
t:⏎ het bedrag	>KKb
t:⏎ hiermit bestätigen	K@J_
t:⏎ if it	O9HZ
t:⏎ if we	[_S2
t:⏎ if you	-RTT
t:⏎ ihr vertrag	J>Lc
t:⏎ ihre kündigung	N?Na
t:⏎ il tuo	=[8O
t:⏎ in force	Hf?;
t:⏎ in your	AHCd
t:⏎ instalment #	kMN5
t:⏎ instead of	@@Le
t:⏎ interest rate	@KOc
t:⏎ inv #	?LOb
t:⏎ invoice #	<KFf
t:⏎ invoice date	[<CJ
t:⏎ issu {x}	GaNA
t:⏎ issue date	L5Gh
t:⏎ it is	??aJ
t:⏎ it was	H@Ic
t:⏎ it will	ECLb
t:⏎ it'll be	BFJa
t:⏎ la signature	GDJa
t:⏎ last date	j9I8
t:⏎ last day	JZ2N
t:⏎ last service	C1Jo
t:⏎ lot #	@BKe
t:⏎ lovely you're	JKe<
t:⏎ mail date	HDEd
t:⏎ maturity date	2fE?
t:⏎ merci de	OCb8
t:⏎ meter read	LLFa
t:⏎ net #	6HJj
t:⏎ net pay	@MOa
t:⏎ next :	e5e-
t:⏎ next bill	=GLd
t:⏎ next due	7=Ya
t:⏎ next inspection	@1^R
t:⏎ next meet	8@aK
t:⏎ next payment	@FDc
t:⏎ next service	E_T=
t:⏎ next statement	@KBe
t:⏎ next test	Al36
t:⏎ not later	o9;2
t:⏎ notice date	A:Kk
t:⏎ office clos	9A6n
t:⏎ on thursday	BDaC
t:⏎ order by	@JIb
t:⏎ owing to	<LMd
t:⏎ page #	<DKj
t:⏎ paid by	=MNd
t:⏎ paid in	<LMc
t:⏎ paid to	@CLa
t:⏎ parish hall	EJ@e
t:⏎ pay by	wGH(
t:⏎ pay date	.FMr
t:⏎ pay period	<?Mi
t:⏎ payable by	qLI/
t:⏎ payable in	kIL5
t:⏎ payable on	pHL1
t:⏎ payable to	1IHm
t:⏎ payment #	fKN;
t:⏎ payment date	4LNl
t:⏎ payment due	O?9U
t:⏎ payment is	cNJ?
t:⏎ payment receiv	=OOc
t:⏎ payment term	bJL>
t:⏎ period :	G@Ib
t:⏎ period ending	G9Lh
t:⏎ period of	;VEP
t:⏎ period {x}	@&K|
t:⏎ periodo :	=ABp
t:⏎ pick up	A?<k
t:⏎ please disregard	ANJa
t:⏎ please let	R?^9
t:⏎ please pay	mFF3
t:⏎ please remit	dEC?
t:⏎ please send	@GTS
t:⏎ policy effective	C4Mp
t:⏎ policy period	GdC>
t:⏎ price held	@GMb
t:⏎ print :	KH@e
t:⏎ print date	:CEj
t:⏎ prior read	bON=
t:⏎ promoción válida	CBGd
t:⏎ période du	L=Nf
t:⏎ r #	]<CG
t:⏎ re :	ALIa
t:⏎ real tree	>A[N
t:⏎ receipt :	EGBa
t:⏎ record date	<FMh
t:⏎ refund to	AGMa
t:⏎ ren #	>WDP
t:⏎ renew by	;h>5
t:⏎ renewal date	=hG:
t:⏎ rent for	;JMh
t:⏎ return to	CBe<
t:⏎ see the	FaBD
t:⏎ see you	<E=h
t:⏎ serv by	F@Af
t:⏎ service date	-b;G
t:⏎ service from	H;Mi
t:⏎ service period	H:Li
t:⏎ session #	>I5n
t:⏎ sheet #	>JJe
t:⏎ spend £	BNKa
t:⏎ start date	@?Ie
t:⏎ start your	BLGc
t:⏎ start {x}	FqJ/
t:⏎ statement date	;FHh
t:⏎ statement period	N?Nc
t:⏎ statu :	HcI=
t:⏎ su tarjeta	IaJ@
t:⏎ suite à	8CIi
t:⏎ tax year	G5Kk
t:⏎ term #	9RBa
t:⏎ thank for	9ILf
t:⏎ thank you	>EJg
t:⏎ the agreement	5INm
t:⏎ the committee	[J=J
t:⏎ the concert	@L>h
t:⏎ the court	:DDi
t:⏎ the lease	?VLO
t:⏎ the new	E;Jj
t:⏎ the next	BKGa
t:⏎ the other	^^G9
t:⏎ the payment	;MLe
t:⏎ the tax	BK?b
t:⏎ this agreement	KDNa
t:⏎ this certificate	K_K>
t:⏎ this is	<NIa
t:⏎ this price	=CNd
t:⏎ this sum	?KMc
t:⏎ this year's	L?Nc
t:⏎ to be	BL@a
t:⏎ to change	?Je=
t:⏎ to reach	aH:L
t:⏎ total amount	oMK1
t:⏎ uiterste betaaldatum	fGJ9
t:⏎ use by	=J8b
t:⏎ use code	EGHa
t:⏎ v #	CG>f
t:⏎ valid thru	JdJ<
t:⏎ valid till	>O_I
t:⏎ valid until	BF9^
t:⏎ valid {x}	GaKA
t:⏎ void after	=TIT
t:⏎ vom {x}	LALc
t:⏎ votre carte	DeH;
t:⏎ was due	CLEa
t:⏎ we are	N>:a
t:⏎ we can	X?a@
t:⏎ we have	CCEf
t:⏎ we hope	>M@f
t:⏎ we need	gH?8
t:⏎ we'll be	HLCd
t:⏎ we'll collect	fLG:
t:⏎ we'll drop	=MKc
t:⏎ when :	T8UL
t:⏎ wir bitten	aJIB
t:⏎ wir überweisen	=LMc
t:⏎ with fine	dCH;
t:⏎ withdrawal date	fBM;
t:⏎ you are	=[,T
t:⏎ you can	W6aD
t:⏎ you have	aG?F
t:⏎ you may	:IdA
t:⏎ you must	T8g7
t:⏎ you paid	3BLl
t:⏎ you told	GAEe
t:⏎ you were	[<ML
t:⏎ you will	4CJm
t:⏎ your #	;OIV
t:⏎ your balance	6FOj
t:⏎ your bill	EDLc
t:⏎ your card	]YF@
t:⏎ your current	?ULM
t:⏎ your first	J;Gf
t:⏎ your last	dEJ@
t:⏎ your new	R_J@
t:⏎ your next	AKLa
t:⏎ your present	JaL?
t:⏎ your yearly	>JHa
t:⏎ zahlbar bis	W;=Q
t:⏎ zeitraum :	KDKa
t:⏎ zeitraum {x}	IBNa
t:⏎ {x} #	5lJ8
t:⏎ {x} through	=NKW
t:⏎ {x} to	>I>a
t:⏎ £ #	a:<J
t:⏎ à payer	gCF7
t:⏎ à régler	j?A6
t:⏎ échéance :	aZI7
t:⏎ € #	[9EM
w:!	96Dp
w:#	V@C_
w:$	t:/E
w:%	OL2Z
w:.	IDKb
w:?	w.=;
w:aa	5N<g
w:aadhaar	>H[S
w:aais	F@Ae
w:ab	[D*V
w:abara	@SHU
w:abbiamo	CE@b
w:abbonamento	=[8O
w:abbuchen	<JKd
w:abbuchung	k?C5
w:abc	;aBL
w:ablauf	KBNa
w:able	BS3Y
w:aboard	E@cB
w:abonar	a9:M
w:abonnement	IW7Q
w:about	%PX]
w:above	KZ+O
w:abrechnungszeitraum	A;@j
w:abroad	R=YR
w:abzug	k<>8
w:accept	PQ[>
w:acceptance	R>?]
w:acces	Nm34
w:accident	S5A^
w:accommodation	6ZSS
w:accord	AXa<
w:accordance	W:Na
w:account	c3IL
w:accreditation	>GGa
w:ach	/HKn
w:achat	E;Hh
w:achetée	=8Jh
w:achterberg	W@HZ
w:acquitter	jCG5
w:acros	X;DR
w:act	=LMc
w:actie	>+>p
w:action	Y3RP
w:active	:a8I
w:activity	;:Cj
w:actual	DFDg
w:add	cALA
w:added	7.6v
w:additional	W>DW
w:addres	9]LN
w:adeyemi	T;BU
w:adjust	@KNd
w:adjustment	7BIm
w:administration	^@EH
w:administrator	>@_S
w:admission	O78h
w:admit	4d7D
w:admitt	F8=k
w:adult	@W9Z
w:advance	k(4C
w:advise	_^E=
w:ae	FHCd
w:af	b]@6
w:affect	66En
w:afresh	EeF:
w:after	Ll7>
w:afterward	9a4Q
w:again	ABJc
w:against	c3ND
w:age	==@l
w:agency	dYS:
w:agm	L3VT
w:ago	WdE9
w:agre	[S)G
w:agree	O?XK
w:agreement	4k?K
w:ahead	a8>O
w:aid	B^_?
w:aids	@cEC
w:aim	=A>g
w:airline	A@=c
w:airport	>9@i
w:al	a+UJ
w:alegacion	7;n3
w:alert	L@La
w:all	J>=d
w:alle	5.[Q
w:allergi	8Cn5
w:allotment	Q]<E
w:allow	HY+P
w:allowance	9CJh
w:along	N60c
w:alquiler	SeF5
w:already	-"5~
w:als	WK;P
w:also	VLb5
w:alter	DGFb
w:alto	<Y>W
w:altri	>>@d
w:alway	dV;7
w:amazon	@KLb
w:amend	EHKa
w:amende	dED?
w:among	88Km
w:amount	g40I
w:ams	HDEd
w:amy	:;Cj
w:angebot	A8Af
w:angegeben	AFFa
w:anna	DEKa
w:anneli	OL@T
w:annika	DGFe
w:announc	97Im
w:annual	aJa4
w:annuity	=REa
w:another	KlG:
w:answer	2,>w
w:antiviru	=^>J
w:anträge	?Ca@
w:any	BAeO
w:anybody	Pe@<
w:anyone	Y5d;
w:apartment	S7Ed
w:apk	BQ;Y
w:appeal	=-lC
w:appear	K1RZ
w:appli	GS?V
w:applicable	J<Lf
w:applicant	4=Ck
w:applicant's	?HLc
w:application	A@S]
w:apply	2aMN
w:appointment	;HYT
w:approv	C07p
w:approval	>d:B
w:apr	W;BQ
w:april	P:TT
w:aprè	Cg?9
w:apt	<QB[
w:arbeiten	?@Ca
w:area	AF=j
w:aren't	6R=c
w:around	7>)s
w:arr	JCHc
w:arrangement	fQ@<
w:arrear	P3.^
w:arriv	O.3i
w:arrival	Q/ZQ
w:arrive	NI5a
w:artikel	GAMa
w:asbesto	;YJR
w:ascensor	CFJa
w:ash	:@Fi
w:aside	TK5R
w:ask	^Fe/
w:asked	JT%[
w:asking	O69a
w:asks	[U=A
w:assembly	??]O
w:assess	Z<@Q
w:assessment	E<YV
w:assistant	I;Hf
w:assurance	;d??
w:ate	BC?b
w:atm	@GHh
w:attend	B&Z^
w:attestation	AHHa
w:attorney	QfI7
w:attract	iA@7
w:au	QL8U
w:auction	N4TW
w:audition	@@Be
w:auditor's	J=Mc
w:auf	F8<i
w:auffrischung	==_H
w:aunt	a>HO
w:auntie	8?aN
w:aus	.bJI
w:ausgleich	eF;E
w:australia	<MDb
w:auswei	S^?=
w:auszahlung	)67w
w:author	9F<l
w:authoris	=cHH
w:authorisation	G]_6
w:authority	QlK2
w:auto	Kd1D
w:automatic	U0BX
w:automatically	^6FQ
w:autopay	kG?6
w:autumn	<P?W
w:available	LI8[
w:ave	aaC6
w:avec	>V=T
w:average	:KNf
w:avez	T8TJ
w:avis	NA>a
w:avise	>Ad<
w:avoid	]aL8
w:avon	69XZ
w:away	IN?Z
w:baby	:&Eq
w:bachelor	@AAf
w:back	/AiY
w:bacs	=EBf
w:badge	Cf8F
w:bags	;::n
w:bail	BQ9X
w:bailiff	@U>X
w:bakery's	8DHg
w:balance	ZQ/M
w:ballot	1.gM
w:banco	b?IA
w:band	j91@
w:bank	X7CU
w:bank's	;^FH
w:bar	Q96X
w:barauszahlung	CHJa
w:barclay	<E>e
w:barcode	7>Dk
w:bargeldauszahlungsgeb	CHJa
w:barn	GE:_
w:barnsley	H=Lg
w:base	5YCa
w:based	X@HU
w:basi	?@Hd
w:batch	76:p
w:bath	<^;R
w:baz	PD>U
w:be	_UE@
w:beach	?UFW
w:bean	;7aT
w:bear	Y1;]
w:becom	_K:J
w:become	7cSI
w:bedrag	[2,T
w:bedroom	BCKa
w:been	?@Ig
w:bees	MDh8
w:beforehand	aUI9
w:befristet	;X2S
w:began	Q+=i
w:beginn	IB:]
w:beginner	@?<h
w:beginnt	D>Ec
w:begleichen	lA:5
w:beglichen	ABDb
w:behandlung	@BKh
w:bei	^@OF
w:beim	O;9_
w:being	]a%=
w:beitrag	D?Ea
w:beitragsrechnung	ECFc
w:belastung	@HHf
w:bell	YA8N
w:below	W8TH
w:bench	Q>AZ
w:benefit	A]4Q
w:bent	<]_6
w:bereit	BDGb
w:berlin	DEBb
w:berth	eSE<
w:bescheid	S/_D
w:beschreibung	9@<f
w:best	=?<g
w:beste	;TG[
w:bestätigen	5LWV
w:betaal	aBB?
w:betaald	Y87R
w:betaaldatum	U<@O
w:betaalt	_/,O
w:betal	=?Df
w:betalen	U47V
w:betrag	_1QF
w:between	D7Oh
w:bev	9GFa
w:beyond	-h3D
w:bezahlt	1=Dp
w:bezwaar	76_T
w:bic	8MKh
w:bicycl	=Ff>
w:bicycle	8GZY
w:bien	O8:a
w:big	89Md
w:bij	54Va
w:bill	e0;S
w:billet	<;]O
w:bin	JZ8U
w:binnen	]2a3
w:bins	9?Dm
w:bird	R:=]
w:birth	9:Nu
w:birthday	5B%n
w:biryani	>AIf
w:biscuit	HT@X
w:biscuit's	>IBa
w:bit	VaQ9
w:bite	aHDA
w:bitte	g"o"
w:bitten	[8[1
w:bizdate	EFHa
w:black	9>XV
w:bleibt	>69l
w:bles	f9CA
w:blind	N=D_
w:block	:VZL
w:blood	3/aX
w:board	:%a[
w:boat	VY;L
w:boathouse	FaL?
w:body	P=G]
w:boiler	M38e
w:bond	FI6b
w:bonu	/CVa
w:booking	89^N
w:bookkeeper	eGM;
w:booster	:Nh6
w:borehole	U]@B
w:born	65;w
w:both	[Ub2
w:bounc	D>Cd
w:bound	:aZE
w:box	*dUQ
w:boxe	:W>S
w:boys	BPaC
w:branch	<:Sg
w:bras	@C@h
w:break	M<_P
w:breakdown	8nF7
w:breakfast	K7RW
w:bremen	>BCg
w:bridge	/E;j
w:bring	_*IR
w:broadband	TY6H
w:brochure	B>Hd
w:broken	D@TV
w:broker	V?FV
w:brokerage	@OOa
w:brought	N8SV
w:buchen	qFL.
w:budget	=AHe
w:build	SU0L
w:builder	J0=k
w:built	A8Fh
w:burial	OdJ<
w:burn	:FDg
w:burnley	CFJa
w:bursary	JH@a
w:burst	:=Cl
w:bus	JC8^
w:buse	>D>d
w:busines	gB;B
w:but	S:@_
w:buy	4H7i
w:buyer	L/^V
w:by	S?ZJ
w:c	OF@W
w:c'est	b=?A
w:cabin	^B>K
w:cad	CKNa
w:caduca	,^;N
w:café	P<>[
w:cake	G84g
w:calendar	e7;D
w:california	C@@h
w:calle	:bAD
w:came	>-/y
w:camp	@6gC
w:can't	Bg^5
w:canada	IY6P
w:canal	;3aP
w:cancel	>Lk6
w:cancell	<DFg
w:candidat	T?IQ
w:candlelight	=@:g
w:cannot	Uj13
w:canteen	CD;d
w:cap	D[c=
w:car	6_HM
w:caravan	]O>B
w:card	U]9F
w:care	>aJQ
w:caretaker	H8aO
w:cargará	X=EN
w:cargo	Y@<K
w:carnet	AaX:
w:carol	7<Ih
w:carpet	A@S[
w:carri	6JaT
w:carry	BjK>
w:cars	>;e>
w:carte	2aFL
w:case	M7:f
w:cash	l'"P
w:cashback	8=Kk
w:cashier	Y56a
w:cast	ADCb
w:castle	?[;M
w:cat	=@Bf
w:catalogue	;:<i
w:catch	BDMb
w:category	ED@_
w:cats	>NEX
w:ceas	<s>+
w:cease	,w7-
w:cell	ECGb
w:cellar	AFGb
w:cemetery	HC;_
w:cent	8AAl
w:center	CLJa
w:centre	:2Sj
w:ceremony	::[Q
w:certifi	^aD7
w:certificate	"tD>
w:certify	7><n
w:cessera	<d>A
w:cette	XLY:
w:chair	E8[O
w:chance	fIA;
w:chang	8K_V
w:change	1'qO
w:chapel	FJKa
w:charg	c./T
w:charge	nI7;
w:charity	@2d[
w:chat	<LBg
w:che	aQ>B
w:check	CR7_
w:cheer	8B=j
w:cheese	@<aU
w:chemistry	CD=i
w:chequ	a8W<
w:cheque	b1ME
w:ches	;FAb
w:chez	926o
w:chf	W@HN
w:chicken	8IUZ
w:chief	aAHD
w:child	^3<S
w:childcare	VaD;
w:children	8T@Z
w:chimney	9HAf
w:chinese	CEaB
w:chk	FFDd
w:choic	=:i<
w:choir	WU8I
w:choose	%Ym2
w:chp	@FFd
w:chrg	DJJa
w:christma	W/(a
w:church	T9<U
w:chèque	a54K
w:ci	;:[W
w:cineplay	:UK]
w:cita	;4Cn
w:citizen	R=]F
w:city	>5?o
w:claim	3PeQ
w:claimant	E<UW
w:class	^4:U
w:clause	O<A^
w:clean	NC6]
w:clear	i59E
w:clearance	3E<f
w:clerk	X6,a
w:client	bI*G
w:clinic	&9]a
w:clock	F<^M
w:close	QPa<
w:cloth	EHEb
w:cloud	<c>D
w:club's	CdH>
w:clubhouse	O<XO
w:coach	W5HQ
w:coal	4;=l
w:coat	VI>R
w:code	1LR^
w:coffee	?8Cj
w:cold	:EDh
w:colin	G><d
w:collect	d'X?
w:collection	b.FM
w:college	aY7?
w:colour	5Y7a
w:columbu	BCDa
w:com	FH@^
w:comme	Y9^=
w:commenc	+=?l
w:commence	6C@i
w:commencement	;3Cn
w:comment	8-r>
w:commission	4E=e
w:commissioner	K=aG
w:committee	L1VY
w:communication	^@BL
w:community	H?XQ
w:company	@-9v
w:company's	D>Hb
w:compensation	9EJh
w:competition	>BFc
w:complaint	E;=f
w:complet	0U9c
w:complete	L4aI
w:completion	]U>C
w:complimentary	><:g
w:compression	8JMi
w:compte	X-LO
w:compteur	A@Da
w:comunidad	^?9I
w:con	PO+T
w:concern	9CDj
w:concert	40Fp
w:conclud	3q93
w:conferr	=<;h
w:confidential	<8;k
w:confidentiality	HDJb
w:confirm	D"fU
w:congratulation	H?Mc
w:consent	7]_;
w:consommation	BBMc
w:constaté	dD?A
w:consular	aMW4
w:consulate	BHEb
w:consult	;VBX
w:consultation	F3;j
w:consumer	@I^M
w:contact	1JX[
w:content	JP<V
w:contest	B9__
w:continu	<IFb
w:continue	Ik=7
w:continuou	@CI_
w:contr	EFFa
w:contract	&u4B
w:contractor	936o
w:contrat	TN=Q
w:contrato	1n](
w:contravention	CHKd
w:contribution	k-0M
w:contrôle	=Z9S
w:convict	DCFg
w:cook	?>[P
w:copi	C9lA
w:copy	5EV]
w:corn	QE?Z
w:corner	WG:V
w:corolla	@QGW
w:corporate	O@D]
w:correct	P=RV
w:correction	W;f9
w:cost	d6DI
w:cotisation	I@F]
w:cottage	aH?F
w:cough	bSY6
w:could	f":Q
w:council	3SCb
w:counsel	?JIb
w:count	_*TR
w:counter	fFX6
w:counterbalance	8a>E
w:countersign	>=He
w:country	?^BM
w:county	KG3_
w:coupon	B"8y
w:coupée	IBEb
w:courier	437q
w:cours	NC<d
w:course	"PaS
w:courtroom	>ECh
w:cover	;m0F
w:coverage	*kG=
w:cp	>BMe
w:cr	,HFt
w:crag	?JLd
w:crat	@=]K
w:creat	@BCa
w:credit	"X=s
w:cricket	X9BO
w:cros	[I?K
w:cross	3@Ao
w:crouch	FBEc
w:crown	6JaE
w:cs	:3Aq
w:cuenta	h5+@
w:cuisine	E<?d
w:cuota	e58C
w:current	BU<X
w:customer	KR7S
w:cut	k"GP
w:cutt	KB?a
w:cycle	:7Gk
w:cylinder	U>A^
w:d	=a5I
w:d'expiration	=S@R
w:d'ici	c<Z4
w:da	aL0G
w:dacosta	G:_L
w:dagteken	<;@j
w:daily	-5Qr
w:dal	5J:c
w:damag	SB=U
w:damage	5F^W
w:damit	;7Va
w:dan	1aa+
w:dana	>@Df
w:danach	Fj46
w:dance	@>Bb
w:dankend	@BDa
w:dann	Y6Z>
w:dans	^?ER
w:dark	5bBE
w:das	TC-a
w:dass	XJY>
w:dat	ZSO<
w:data	6L6a
w:date	RI<a
w:dated	F::m
w:datum	5M<d
w:dauer	5:Em
w:daughter	E=@d
w:dave	S6<a
w:dd	S9?Z
w:dead	0h=E
w:deadline	Y(]C
w:deal	,U4a
w:dear	FS;X
w:death	;aGE
w:debe	o;55
w:debit	}%B3
w:debt	g2X9
w:dec	>?@m
w:deceas	6>Cj
w:december	E5Cg
w:decid	AEaD
w:decide	C89f
w:decision	'SFd
w:declan	cH6L
w:declar	FGNa
w:declaration	7NaI
w:declare	ALa<
w:deduct	f>F>
w:deductible	>UGR
w:deduction	X/5S
w:deed	F<F^
w:defaulter	bGAA
w:defence	75Ra
w:defendant	@77i
w:degree	;4a^
w:dein	=?Cc
w:delay	2;Xl
w:delet	8XJU
w:delhi	EHJd
w:delinquent	i3;>
w:deliver	4MXX
w:deliveri	>CGd
w:delivery	:>&t
w:dem	ZF)T
w:demand	a;=G
w:demande	:5P_
w:demeure	hHI9
w:den	^8QF
w:denn	Aa>C
w:denpasar	GD7g
w:dental	@X?T
w:dep	;DEi
w:depart	:M@k
w:department	I4R^
w:departure	67:q
w:deposit	]54W
w:depot	<@V[
w:der	a=OE
w:description	5FKk
w:design	=?Bi
w:desk	^^==
w:destroy	?Hf5
w:determination	C@XZ
w:deuxième	UE?U
w:development	=YEV
w:devez	mAD0
w:devic	:S>V
w:device	=HOd
w:devolución	+5aX
w:di	NSf4
w:diary	X:NZ
w:did	"(5~
w:didn't	:;@k
w:die	GI=]
w:died	BDAf
w:dienstag	^?S>
w:dient	dC;C
w:dies	FoF1
w:diesen	HYZ?
w:difference	a>:K
w:digg	K8>d
w:digital	?OAa
w:dinner	:5W_
w:direct	H#Ra
w:direction	<BGh
w:directly	?FJf
w:disability	?AOe
w:disabl	HfL<
w:disagree	=Ai7
w:disappear	.aXF
w:disc	EiF:
w:discharg	W49e
w:discharge	Q+aM
w:disclosure	EFHc
w:disconnection	uAB,
w:discount	aL4L
w:dishwasher	<A@g
w:dispatch	=DDg
w:display	>O<b
w:disposez	[B[6
w:dispute	NJa<
w:disregard	%?>|
w:district	56,u
w:dit	T?9W
w:diversion	@9Lk
w:dividend	&A?z
w:diwali	;@dF
w:dob	8.9y
w:doc	<HMh
w:doctor	:OYQ
w:document	0>aY
w:does	Y]/E
w:doesn't	_;_<
w:dog	?Q?[
w:doing	Z>I]
w:doit	XY>A
w:dollar	a:.N
w:domain	<Z=O
w:donate	@CEa
w:donation	K>6e
w:door	;A)p
w:dos	c=6J
w:dose	/1iE
w:dossier	3?dT
w:double	-,_]
w:download	@a[3
w:dr	T5Aa
w:draft	Z/RI
w:drawn	];DK
w:dres	:=>h
w:drink	4H5i
w:driv	AeW8
w:drive	3f>M
w:driver	]5WK
w:drop	Q<aK
w:dropp	TL>O
w:dry	2X:_
w:dt	eE?=
w:dtap	CHJa
w:du	?JOZ
w:dublin	?9Dn
w:due	^6a=
w:dues	d.(K
w:during	BBDf
w:duty	TK8S
w:dwarka	EHJd
w:dy	JDKa
w:décembre	>A]L
w:délai	_a=6
w:déposer	^?YA
w:día	Kf6B
w:dû	aIMA
w:dürfen	V_?;
w:ea	CFGe
w:each	d/QF
w:earliest	<D[N
w:early	"<Xo
w:earn	*Z8[
w:earning	<C[V
w:east	KM@Y
w:easter	<HWZ
w:eat	?<Jg
w:ed	cDA@
w:edition	=?Cf
w:edwin	@IEf
w:ee	?A>h
w:eee	GHGa
w:een	0HVX
w:eerste	=JKe
w:effect	7[,X
w:effective	?C>e
w:effectué	;>Bg
w:eft	WA8Q
w:eight	4VE]
w:ein	bML=
w:einddatum	>m<2
w:eine	KUX@
w:einem	E>Fc
w:einen	9NCc
w:einer	^^96
w:eingegangen	@NEa
w:eingeht	g@>;
w:eingezogen	c:C@
w:einlösbar	:a;K
w:einspruch	D?f8
w:either	SX?J
w:election	2L8c
w:electric	L>:c
w:electrical	BW<U
w:electricity	7VLU
w:electronic	3N_O
w:eleventh	6EIj
w:elle	Bc<E
w:else	WaI-
w:elternabend	;?XS
w:email	([bM
w:embassy	aC7L
w:emergency	3HBl
w:emi	a<BF
w:emisión	<@?f
w:empiezan	EBAa
w:employ	U@BZ
w:employee	>?Em
w:employer	"<5~
w:employment	;R@X
w:empty	GbCK
w:en	OIk;
w:enclos	>E]T
w:end	Ak7C
w:ended	9>3p
w:endet	>aKC
w:ending	Lb9E
w:endorsement	A?Hg
w:ends	&j2H
w:endur	CBCc
w:energy	^=6P
w:engineer	)RRW
w:enjoy	(Y.h
w:enough	TD?R
w:enrol	K=QV
w:entfällt	H?^N
w:entitl	.f<L
w:entre	27Pa
w:entri	jV1:
w:entro	aQ[%
w:envelop	A?7i
w:envelope	qXQ#
w:equal	dGH@
w:erfolgt	;EFe
w:erhalten	-O6f
w:erlischt	AgE8
w:erneuert	BJOa
w:erreur	N=KY
w:error	A8aa
w:es	?aHK
w:est	6E?l
w:establish	>9Ik
w:estará	D?Fc
w:estate	T:>S
w:estimat	17Vc
w:estimate	2/Qn
w:eur	i(P>
w:euro	f&/H
w:evaluation	AGHc
w:event	6J_M
w:ever	EK:^
w:everybody	DO:_
w:everyone	O57b
w:everyone's	bDDA
w:everyth	O,6j
w:evidence	@@XY
w:ex	67>o
w:exam	JAaC
w:examin	>FEb
w:examination	W4_D
w:example	.W3c
w:except	Q:Dc
w:exception	S>[I
w:exces	a2=Q
w:exchang	;:@j
w:exchange	71<s
w:exclusive	>R<[
w:exe	8h;8
w:execut	6K?h
w:execution	@EJg
w:executor	K<A]
w:exemption	9iJ>
w:exercis	:9Dh
w:exhibit	H7;i
w:exhibition	T-9j
w:exigible	h:F<
w:exist	RaFD
w:exit	/ZTS
w:exp	'h.B
w:expect	P3"f
w:expens	:KMf
w:expense	U[H=
w:expir	.r%=
w:expiration	,v32
w:expire	2jQ:
w:expiry	"~1)
w:export	CCLa
w:expres	<FGc
w:extend	Ng5:
w:extension	WQb;
w:extinguisher	FdH;
w:extra	@CKd
w:extraction	FEKa
w:eye	F@eB
w:f	EM>a
w:factory	VR?Q
w:factura	7?aI
w:facturación	?DFd
w:facture	J+6e
w:factuur	CEKb
w:factuurdatum	<AAc
w:fahrzeug	?T;Y
w:failure	>:Bh
w:fair	60Ul
w:faire	XRV6
w:fait	;77m
w:fall	cX)<
w:fallen	[<EN
w:famili	[C9O
w:family	Oa3M
w:far	5_<Y
w:fare	dE.H
w:fargo	:FJf
w:farmer	Q>AU
w:faro	J>Df
w:fast	2HU^
w:father	?ILa
w:fault	;SA]
w:favour	]V:L
w:favourite	>JAa
w:fax	;ICg
w:fb	H?Kb
w:feb	bDAG
w:february	^[9<
w:fecha	U7RM
w:fed	BILb
w:fee	s)%I
w:feed	b=HA
w:fees	u;">
w:fell	6KOd
w:female	?<@c
w:femi	MC?]
w:fence	8<;i
w:fermée	@FJa
w:fernfest	><g9
w:ferry	E/9m
w:festival	H3Ak
w:fetch	5Y^Q
w:few	:PDb
w:fh	>^CK
w:fibre	U9@a
w:field	9]<O
w:fifty	6YGS
w:figur	9DUa
w:figure	]>DK
w:filed	5ObG
w:filing	J4i6
w:fill	CIl;
w:film	9>?j
w:financial	ACPa
w:finanzreport	CCLc
w:find	PP.W
w:findet	@FCa
w:fine	j;%@
w:fingerprint	7=eJ
w:finish	,h"R
w:fire	4X.]
w:firm	LO<V
w:first	[38Z
w:fiscal	CAId
w:fit	VcE<
w:fitnes	?GB^
w:fitt	@(%u
w:fitter	E7Wa
w:fix	]f33
w:fixed	Cn?9
w:fixture	<8Hi
w:flat	?dNB
w:flight	/PXS
w:flood	:J?a
w:floor	<,Sd
w:flower	<8W_
w:flu	<6aQ
w:fly	5^bB
w:flyer	=@Df
w:flying	Y;<T
w:fob	:[CM
w:fois	6]KS
w:follow	T9Ba
w:food	=NYQ
w:force	2]0O
w:forderung	;LNe
w:forfeit	Rb<9
w:forget	MJ-a
w:forgiven	AMLa
w:form	/2rI
w:formaliti	P@Oa
w:fort	?B=i
w:forty	6Z7f
w:forward	74a[
w:found	]C+O
w:fr	ABcA
w:frai	R7YJ
w:fram	<JF]
w:frankfurt	>HCe
w:free	.IGk
w:freeze	M>La
w:freiburg	DAEc
w:freight	bDAB
w:freitag	VY?F
w:fresh	5g;C
w:fri	ZI^4
w:friend	,aRI
w:frist	bT;9
w:from	VH=X
w:front	eJ-J
w:fuel	MC3a
w:full	W_F=
w:fully	2M?_
w:fund	]X#E
w:funeral	D87e
w:future	VGV9
w:fx	AIKe
w:fällig	cNf#
w:fälligkeit	W?BQ
w:fälligkeiten	dHJ>
w:g	=L3e
w:g'day	?KGZ
w:ga	^:T?
w:gal	<CAm
w:gala	IA@a
w:game	4BAn
w:gap	[9WM
w:gaps	>CFc
w:garage	MP1V
w:garanti	bF;C
w:garantie	:q<0
w:garden	7?-m
w:garside	JE@b
w:gate	Pa"P
w:gave	7[1X
w:gb	2f2G
w:gbp	?BDc
w:geb	EAGd
w:geben	PXU;
w:geboren	=9>i
w:gebucht	CKLb
w:gebühr	9@Ak
w:geld	j5?;
w:geldig	7Z9O
w:gemeente	G=]L
w:genau	abD5
w:gender	@8;i
w:general	=MWQ
w:generat	I@<f
w:gentlemen	;bFD
w:geschlossen	E:Eh
w:get	KADa
w:gets	mY+2
w:getyourguide	DEBb
w:gibt	;8Qa
w:gift	F">l
w:gigoptix	GGKb
w:gilt	LU2R
w:girl	G@<d
w:given	IO?Z
w:giving	DV<U
w:glas	I6:d
w:go	X@GS
w:going	RO4S
w:gold	2T8W
w:golf	[YH@
w:gone	"aXM
w:good	Oa<D
w:goodbye	0a<M
w:goodwill	@KI_
w:got	<NRZ
w:graag	a9a9
w:grab	K=4a
w:grace	v;2'
w:gracia	S8<W
w:grade	96We
w:grange	:9Ao
w:grant	4a.X
w:gras	J>@a
w:grateful	gB:@
w:gravel	S>BR
w:green	1cGL
w:greenleaf	:DEf
w:grey	>EHb
w:gros	8=Dj
w:grote	;<<m
w:ground	^.GN
w:group	4H;f
w:grove	KFIa
w:gst	C?:j
w:guarante	6e<B
w:guarantee	,v52
w:guichet	cHF=
w:guilt	aGFC
w:guitar	N?J]
w:gunroom	O@Ma
w:guthaben	1AHn
w:gutschrift	6>>m
w:générale	C=:e
w:gültig	1^,R
w:gültigkeit	EeG:
w:h	<A^S
w:ha	87<n
w:haben	9E3o
w:had	/<Po
w:halben	BF<a
w:half	p(O>
w:hall	=BXY
w:halv	Z@EK
w:hamburg	E>Bc
w:hammer	;GLe
w:hamper	C>Cd
w:handl	>KLe
w:happen	l02I
w:happy	Y48X
w:harbour	SN6S
w:harbourmaster	VF@S
w:harold	@EGa
w:harvest	4=9o
w:has	BE;h
w:hasn't	h70P
w:hate	X_I7
w:hauptuntersuchung	7o.:
w:having	X6^C
w:hcp	BDHc
w:hdfc	DKKa
w:he	M4Ma
w:he's	d:Y<
w:head	MC8_
w:health	@EfM
w:hear	=H[T
w:heard	,J<h
w:heat	SD4Y
w:hebben	>>U]
w:hebt	6W<V
w:hecho	;HHh
w:hedge	65Qg
w:heeft	:K4^
w:held	R&Ea
w:hello	Ia:N
w:help	lU47
w:henrik	?DJb
w:here	TD5[
w:hereof	a:DM
w:heritage	9Z;a
w:herrn	?RKU
w:hers	6>Gl
w:hexavalent	?G?g
w:hiermit	S5[K
w:high	FB<e
w:him	93Qi
w:hire	YW(F
w:history	2;>q
w:hiya	8L=b
w:hm	a<@O
w:ho	JdG=
w:hoa	<@>g
w:hold	O_V<
w:holder's	DeB:
w:holiday	^-+X
w:home	9DQa
w:honour	N_5B
w:hook	OW=Q
w:hope	I.0n
w:hospice	X9aF
w:host	JA;b
w:hot	2T9Y
w:hotel	a+NK
w:hour	+JVa
w:household	>BBd
w:how	d3XC
w:hr	;HbH
w:hull	DEDd
w:hundr	*L;k
w:hurry	U>AY
w:hut	bXZ1
w:huurcontract	=f@=
w:hygiene	DaAB
w:hygienist	@B[M
w:höhe	M?=]
w:i	]H/Q
w:i'd	jDI9
w:i'll	R#&d
w:i'm	N8"i
w:i've	HE2b
w:iban	8FCi
w:ich	j*J?
w:id	)PaR
w:ie	?<<h
w:if	ZHk2
w:ignore	8/5u
w:ihn	Y_8;
w:ihnen	7/7t
w:ihr	"q9E
w:ihre	JeI>
w:ihren	a]I:
w:ihrer	;]:N
w:ii	E<Ae
w:ik	RD=X
w:ill	8EV_
w:im	Y/XH
w:important	LbF>
w:importe	I7WU
w:impos	<?=i
w:inc	AGFh
w:incasso	X@ZA
w:inception	W8@^
w:incident	HDFc
w:include	<FAh
w:incom	@LNa
w:income	?KaS
w:increase	R<GW
w:indemnity	JcK<
w:information	WS>J
w:ingegaan	F5Hj
w:ingresaremo	4ICl
w:inside	HV=P
w:inspect	56?r
w:inspection	%ZGV
w:install	:A@k
w:installation	?GBc
w:instalment	k'1B
w:instead	N"[Z
w:instruct	k<B6
w:instruction	@XJO
w:insur	5j0F
w:insurance	8r*B
w:insurer	1W.f
w:intend	=bIN
w:interest	[Q,J
w:interim	_]J9
w:internet	>EEm
w:interruption	9]DZ
w:interview	=-]T
w:into	:R@b
w:introductory	0iB?
w:inv	6CFr
w:inventory	CFFa
w:investment	?HLe
w:invit	8CTZ
w:invitation	98Oi
w:invoice	P%/b
w:inès	DEIa
w:ip	BLLb
w:is	SR<T
w:ish	<S@^
w:isn't	V]8G
w:iss	@PEV
w:issu	)K1q
w:issue	FL<a
w:it	[aL8
w:it's	HaV@
w:item	3:iL
w:itemiz	DHAa
w:iterra	HGLa
w:its	HX2S
w:j	7><p
w:jaarabonnement	Wg<3
w:jab	;EYW
w:jahr	SZ<D
w:jahresbeitrag	l@B2
w:jan	K?;^
w:january	R;D[
w:january's	aKK@
w:je	YNR>
w:jo	=N9^
w:joan	E?UY
w:job	1Q6g
w:john	FGLa
w:join	B4*q
w:jonna	ZaD>
w:joseph	:AQ]
w:jour	^8XJ
w:journey	@aTF
w:judg	ACCg
w:judge	W:>R
w:judgment	8BYe
w:jullie	;SSO
w:jun	T88X
w:junta	CFJa
w:juror	@CAd
w:jury	<OXU
w:just	9aUK
w:k	<a2O
w:kan	::f?
w:kann	C@e8
w:karim	V<IY
w:karte	L6@g
w:kartenzahlung	BEIc
w:kaution	Y;>O
w:keep	fYB6
w:keeper	S<B_
w:kein	_G>L
w:kennel	:KVY
w:kept	O;VW
w:kerb	@aa8
w:kes	l;D5
w:kettl	@?Jg
w:kettle	P4^L
w:key	V]H<
w:keys	8mV?
w:kfn	GBHb
w:kg	Y>AM
w:kick	W?AW
w:kids	B@<e
w:kilowattstunde	FDJa
w:kind	XUU>
w:kinderen	7>Qc
w:kindly	bC_1
w:kit	iFA8
w:kl	U=ES
w:klasse	=5[T
w:knee	@CDg
w:knock	]:@L
w:know	1ag8
w:known	9TIW
w:kommt	38Ii
w:komt	a:VA
w:konto	U38Y
w:kontoauszug	FHKd
w:kontostand	5:Al
w:kosten	cQ;:
w:kostenlo	X@@M
w:kowalchuk	>^FI
w:krijgt	586n
w:ksh	_40K
w:kundennummer	@?Df
w:kw	<NMd
w:kx	@KA]
w:können	Q^Q5
w:kündigen	Qb;9
w:kündigung	(lO5
w:l	LO9X
w:l'amende	Y91]
w:l'échéance	Y?HO
w:laat	=Be>
w:laatste	EBEa
w:lab	WA>T
w:label	N8h6
w:labour	4P5c
w:ladi	ZaB;
w:lads	aCBG
w:lamb	[;CP
w:lamp	4;T]
w:land	D)Em
w:landlord	^>,P
w:landlord's	X4GW
w:lane	LH5_
w:lang	@EAd
w:lange	5f;H
w:lantern	<:?i
w:laps	'o*F
w:lapse	0f;A
w:large	A@?c
w:lastschrift	b?BB
w:late	_5*U
w:later	aPQ6
w:latest	m>I:
w:launch	<6Dm
w:lave	>H:a
w:law	VWS=
w:lawn	]@JU
w:laws	IBGa
w:lawyer	W>FR
w:lawyer's	H<?c
w:lbs	DCCb
w:leaflet	F;Ig
w:league	=PBa
w:leak	F=@b
w:learn	@4_S
w:lease	?n->
w:leaseholder	cC]9
w:leave	UV[7
w:leclerc	@WGL
w:lectur	@JKb
w:ledger	a@EE
w:leed	>7@k
w:left	;aFO
w:leider	:OD^
w:leistungsdatum	<BIf
w:lens	=g<C
w:lent	8?Ck
w:leo	=DDh
w:les	Z@LK
w:let	KXg-
w:let's	e?V1
w:lets	TeB8
w:letter	I>J_
w:lettre	7n55
w:letzte	bAF?
w:letzter	^H;<
w:level	8U9[
w:levy	f.8F
w:lhr	F?m3
w:liable	T9CW
w:library	>MSY
w:licence	<x"8
w:licens	-U>a
w:license	;^IW
w:lien	bJ?C
w:lieu	N8ST
w:life	EFaI
w:lifeboat	;HCc
w:lift	M<5b
w:light	U9>]
w:ligne	_9SE
w:like	aNW<
w:likely	AHLb
w:limit	MR8U
w:limite	kM?2
w:lindqvist	KhE9
w:line	=X%]
w:lis	F?m3
w:lisbon	KQ?Z
w:listen	C<bB
w:litr	6B3p
w:little	JY5X
w:live	L=-d
w:livraison	>@>h
w:llc	:OFY
w:llu	aAD@
w:ln	?ZMO
w:load	HB3e
w:loan	c:MF
w:location	?YIP
w:lock	7[a:
w:locker	/eRI
w:lodg	<GaV
w:lodgement	:ILh
w:log	;@WY
w:logg	:JF_
w:long	[7PX
w:longer	Pr70
w:look	7FX]
w:loopt	5Z0R
w:lorry	HS>W
w:los	FV5W
w:lose	DZ;L
w:loss	RD<U
w:lost	@k(F
w:lot	a(6_
w:lots	ZE:[
w:lottery	dKJ=
w:love	^;TL
w:lovely	?>cO
w:low	;R:[
w:lower	L_<D
w:loyalty	A7;l
w:loyer	[6@O
w:ltd	7CGo
w:lucky	9>Dh
w:ludlow	I=Hf
w:lump	H<A_
w:luna	BbJ=
w:lunch	2=:m
w:lyon	DADa
w:läuft	.k5=
w:límite	d@A?
w:m	+aHO
w:maak	aBV9
w:maar	BCDa
w:machine	7JJa
w:made	=3Nj
w:mahnung	CAHa
w:mail	:PNa
w:mailbox	YaF;
w:main	8I8i
w:maine	UD<P
w:maintenance	NL<U
w:maison	<A=e
w:make	m>H;
w:maken	X:RI
w:maker's	AdG@
w:making	KDJa
w:male	;5<l
w:malta	Q=Fb
w:mam	D?]M
w:man	[65V
w:management	X6RL
w:manager	1K>d
w:mandate	N>W[
w:manor	=ICe
w:manque	^:a3
w:manufacturer's	FAGc
w:mar	M5;^
w:march	SS@P
w:mardi	CEFe
w:marina	<QBU
w:marine	BDHe
w:mark	CA6f
w:market	LY>L
w:marri	311s
w:marriage	@EMb
w:mars	Y;?Q
w:mart	V9:a
w:mastercard	i9L8
w:match	OD3a
w:mate	UQ?L
w:material	O:>[
w:maternity	:OJc
w:math	7R;_
w:matrícula	fA.E
w:matter	i:>C
w:mattres	3N;d
w:matur	R]:B
w:maturity	=jN8
w:maureen	;[QJ
w:max	:@Vd
w:may	N?SU
w:mayor	@PYL
w:mckinnon	BCDa
w:me	i)HD
w:meal	ZNZ=
w:mean	gbR'
w:meanwhile	5?eU
w:measl	9<^N
w:medical	*MlR
w:mee	]?X:
w:meer	B_X9
w:meet	H)Na
w:mehr	=IFb
w:melden	;U]@
w:member	aO%J
w:membership	<k/@
w:men	AA;i
w:mend	4_;O
w:menu	11Oq
w:merchant	?<>i
w:merci	Y0c6
w:meridian	Z]G<
w:merit	==@e
w:merry	8DGb
w:met	=LLY
w:meter	E+Jq
w:mi	IN2X
w:mick	IH?^
w:mid	KDHa
w:middle	?KMa
w:midnight	O]-J
w:miete	_<DD
w:might	c?=L
w:mijn	DC=c
w:milan	ANj6
w:mile	2a@V
w:mileage	FCKa
w:milk	9=El
w:mill	QH<X
w:million	@FMc
w:min	RZ?F
w:mince	BIGa
w:mine	;B]K
w:mini	?FLb
w:minibar	<BKf
w:minimum	FlCD
w:minorée	aGDB
w:minut	,;Pj
w:minute	=B[T
w:mir	g9U4
w:mise	F@<e
w:miss	h5MC
w:mit	+WWY
w:mm	C?Ef
w:mo	T>GR
w:mobile	DS4X
w:module	<?bE
w:moet	VUa1
w:moira	=K>[
w:mois	8[ZC
w:mon	NFc@
w:monat	a>BD
w:monday	O0Pa
w:money	o?,B
w:money's	;NHf
w:moneylink	@LM^
w:montant	eAE>
w:month	_c;7
w:month's	^4<W
w:monthly	[V0A
w:more	;XC^
w:morn	W8AU
w:mortgage	NT)Q
w:most	6BXa
w:mot	.h2U
w:mother's	:YC[
w:motion	?BaI
w:motor	.L@a
w:move	+PRa
w:moved	5?Ue
w:mph	KHGa
w:mr	F2Pf
w:mri	IBBg
w:ms	6I?h
w:much	4X_M
w:mulhearne	>;Ek
w:multa	Z<<P
w:mum	V;:W
w:mump	CAFc
w:museum	5I@c
w:muss	_[5:
w:must	_aR-
w:mustermann	?EGg
w:möchten	<S[?
w:möglich	8PaF
w:n'est	XT>B
w:naar	,;fN
w:nach	ZYT8
w:nacido	D=If
w:nacimiento	DDCd
w:name	<RfE
w:named	XR0U
w:namely	aKHB
w:national	T@@X
w:nationality	B<Ei
w:natural	=a<G
w:nd	H8_N
w:ne	%oNF
w:near	>8Sb
w:nearly	DbJF
w:need	QUd3
w:needn't	6>?k
w:neft	=HIf
w:neighbour	598q
w:net	S8=Q
w:nets	U8?S
w:netto	kCH5
w:neuer	EHHa
w:neuter	C@^G
w:never	Q;=W
w:new	<YAY
w:news	ZJ@N
w:ni	DCHa
w:niet	"fFS
w:night	AEDe
w:nil	#<<~
w:nine	@LOa
w:nitrom	JDHb
w:no	?KEb
w:nog	6T8a
w:noise	@9Dj
w:nominat	4FGl
w:nominate	KAb;
w:nomination	2;eE
w:non	E?6g
w:none	:[;O
w:noon	?KaM
w:normally	7;;l
w:northbound	8CDh
w:nos	<6=i
w:nota	E=Cg
w:notarial	aADO
w:note	?E*j
w:noth	*E<x
w:notic	>d<P
w:notice	8bDS
w:notre	O]>D
w:nous	MRg:
w:nov	ABIa
w:november	CJIc
w:now	RG6Z
w:nr	2Z?U
w:nummer	BCGc
w:nur	5S/b
w:nurse	6FHa
w:nursery	[b><
w:nz	a;GN
w:nächste	4SZE
w:nämlich	]^J9
w:née	CADd
w:o	a8GT
w:o'clock	S:8X
w:oa	DJKa
w:oak	@WGN
w:oakhanger	@;Di
w:object	D:bD
w:objection	%0}1
w:oblig	RG9W
w:occupy	EbI?
w:ochoa	Z6GV
w:oct	EDKc
w:oder	d9G@
w:oduya	DAbT
w:oe	CHKb
w:off	JX4R
w:offence	D7@f
w:offer	3/My
w:offert	T37^
w:offerte	@@Bd
w:office	R5_N
w:officer	4F^[
w:offre	8=Ch
w:ogunleye	B=>c
w:ohne	_X1B
w:oil	I=UT
w:old	,U1d
w:oluwaseun	D>Bb
w:om	IY5Q
w:one's	28Si
w:ones	I?WT
w:onion	AHFb
w:online	Z2ZE
w:only	;VZP
w:ons	:6^V
w:onto	9WKZ
w:ontvangen	2=?p
w:op	FU;Y
w:open	Q:MZ
w:operation	U9LX
w:opt	97fA
w:optician	FaF@
w:optionholder's	?AOe
w:or	cLV5
w:orchard	;C>k
w:order	R<5b
w:ordinary	.P8e
w:oregon	A@Gb
w:organ	FB>d
w:original	*GRg
w:originally	6JJh
w:orla	]P<C
w:orlando	HYa9
w:ort	BHHd
w:other	aTJ>
w:otherwise	e^V"
w:ou	a=a2
w:ought	=QFa
w:our	L#2|
w:ours	TI?S
w:outage	D7@j
w:outstand	W,NS
w:outward	BE9h
w:overdraft	2]CV
w:overdue	a9.R
w:overleaf	T?EZ
w:overmaken	dF=A
w:overpaid	R6BY
w:overpayment	O@4Y
w:oversea	>IX[
w:overtime	18a]
w:owe	d.3N
w:owed	W23U
w:owes	+8:s
w:owing	a:W<
w:p	>HcL
w:package	Lf:>
w:packet	ID7e
w:paga	[5a>
w:pagar	e>=?
w:pagará	V><Q
w:pago	_25I
w:paid	M7-k
w:paiement	aCIB
w:paint	P0S_
w:painter	:8Ua
w:pair	>7=n
w:pan	]?;[
w:pancak	GICa
w:panel	=:9h
w:panto	H=5d
w:paperles	;BMf
w:par	C@M_
w:para	O>ZK
w:parade	?;@f
w:parasite	EFFa
w:parcel	N.Ma
w:parish	aF0N
w:park	GBcI
w:part	_:MJ
w:parti	L=?c
w:participat	CBCc
w:partir	Q=XL
w:partner	M=Fa
w:parvenir	YOV:
w:pas	L]*J
w:pass	,u*?
w:passenger	@IGa
w:passport	B@bQ
w:password	>T?S
w:past	Wf35
w:pate	HA?e
w:patente	CO@X
w:path	<A[Y
w:patient	MG,_
w:patio	<A^Q
w:paul	7BEi
w:paulo	=;ZT
w:pawn	aADE
w:pay	~",?
w:payable	e&&N
w:payer	hA+I
w:payez	h89@
w:paying	_>BI
w:payment	r"/L
w:paynow	b<4H
w:payout	3BHl
w:paypoint	gJJ:
w:payroll	68Yf
w:pays	H/0f
w:payslip	^>KG
w:payé	CHFa
w:peak	9:En
w:penalti	^C^6
w:penalty	Y/RH
w:pencill	<@0r
w:pend	<UC]
w:penny	aFJG
w:pension	C8Ta
w:people	?IXU
w:people's	@BHa
w:per	g27R
w:period	<a@U
w:periode	B;Hj
w:periodo	]48Q
w:permanent	G>Gf
w:permission	/mO9
w:permit	>tC0
w:permitt	:I7h
w:person	J;_M
w:personal	:B@e
w:pesa	TA>U
w:peter	>[IK
w:pets	:OOg
w:pfizer	?C<c
w:ph	B@Hh
w:phil	4I[Y
w:phone's	Ua>D
w:photo	:a_B
w:photograph	46p<
w:physiotherapy	?UGQ
w:piano	U=NS
w:pick	4PR[
w:piece	AGLa
w:pier	WV@J
w:pies	BIGa
w:pillow	>L_F
w:pin	G:Za
w:pink	cHZ:
w:pipe	>BFg
w:pitch	Ii@>
w:pizza	DBIa
w:plac	:?T]
w:plan	ZmJ.
w:plant	:78l
w:plate	:Z9R
w:play	E^1M
w:plaza	M88a
w:plazo	N:aI
w:pleas	B>Eg
w:please	bLa,
w:pleasure	>GJc
w:pledge	j4:<
w:pls	l;W&
w:plumber	DB?a
w:plus	]W=>
w:pm	:;aV
w:pneumococcal	=AaL
w:po	JX:N
w:point	"CMl
w:police	;Q_H
w:policy	'qF>
w:poll	;57p
w:pool	*OQV
w:pop	aKMC
w:por	a>QI
w:port	5E2f
w:portal	46eQ
w:portion	a6;]
w:portland	<<Bh
w:porto	a9@N
w:portrait	?B=g
w:portugal	Q<D^
w:pos	BCGg
w:position	>VFX
w:possession	9^CK
w:possible	_@BG
w:post	=8Vc
w:postal	8aVG
w:poster	<X]G
w:postmark	a61M
w:pot	QA<Z
w:potato	QE=Z
w:pound	V:6S
w:pouvez	AOb8
w:power	M]0I
w:pp	@OKb
w:pr	>A7q
w:practice	OQ9P
w:practis	FaFA
w:praxi	KDCb
w:pre	0RbL
w:prei	>=9g
w:premis	1o;;
w:premium	h@1G
w:prend	>[>J
w:prepar	B59o
w:prepare	CECa
w:prepayment	_>EL
w:prescription	<X>Q
w:present	Od+E
w:presentation	EKcA
w:president	69;u
w:pressure	<<?j
w:prevent	EEJa
w:previou	@(Ez
w:pric	'&.~
w:price	=I"l
w:primary	ACCd
w:prime	K>KZ
w:primer	9FDf
w:principal	R0UV
w:print	CO3a
w:printemp	A@ZO
w:prior	W<HT
w:pris	HGJa
w:private	9dC?
w:prize	L15i
w:pro	c<<K
w:probation	E>Hf
w:proceeding	gCC<
w:proces	a?GK
w:process	/6?u
w:prochain	B2aJ
w:produc	@GLd
w:product	0^;N
w:professional	]aC:
w:program	Y?BR
w:project	Q>C[
w:promis	MI/^
w:promise	9e<S
w:promo	<9Ii
w:promoción	48Bn
w:promotion	>0Do
w:prompt	;EFg
w:promptly	:XUO
w:proof	1Pp5
w:propos	?LCf
w:protect	4l5>
w:protection	Hr>0
w:provid	R::^
w:provision	aJ<B
w:prélevé	oDH0
w:prélevée	dEA>
w:prélèvement	m9A:
w:prévu	D9WV
w:próxima	9P;Z
w:pta	?EU[
w:pub	AHCd
w:public	^K8H
w:publish	9?=j
w:publisher	;ABf
w:puede	X6j+
w:pump	?KK]
w:pumpkin	?^HF
w:pup	<@<e
w:pupil	O=<a
w:puppy	^;DP
w:purchas	SD:Y
w:purchase	PH4W
w:purchaser	a;AG
w:pursuant	T^J@
w:put	R/_O
w:putt	aML@
w:période	>ZHL
w:póliza	6O:]
w:q	O:6^
w:qty	=FJe
w:qualify	V4>a
w:quarter	_7-R
w:quarterly	<VB[
w:quay	6ABe
w:question	3OQ^
w:questionnaire	:?t,
w:questrade	CKMb
w:qui	;WB[
w:quick	ZXZ7
w:quid	j>2?
w:quimper	BACc
w:quot	R>>]
w:quotation	66:o
w:quote	42>t
w:r	b25P
w:rabi	2Ph@
w:race	S62]
w:raffle	27Wf
w:rahul	II@]
w:rail	9INh
w:railcard	DcE@
w:rain	554q
w:rais	'<Vt
w:raise	DEIa
w:ramp	EFLb
w:ran	7/At
w:rata	O;>X
w:rate	Ka2O
w:rather	ZeE6
w:ravi	KB5^
w:ray	<YCS
w:rd	N67]
w:re	Q0G]
w:read	%:Vo
w:reader	8]SI
w:reader's	HaIC
w:ready	H"Z[
w:real	[;UE
w:reapply	Cm@2
w:reason	4T^L
w:rebate	C5;g
w:recall	>:>h
w:receipt	P#YT
w:receiv	?*Gp
w:receive	C]8T
w:reception	RC6^
w:recharge	[aJ4
w:rechnung	Y7=R
w:rechnungsbetrag	ID?]
w:rechnungsdatum	5?Ck
w:recibido	6@Di
w:recibirá	;FDh
w:recibo	M/5a
w:reckon	GN<a
w:recommandée	=i89
w:reconfirm	Ba=P
w:recover	^@MD
w:recovery	_;>H
w:red	-ZTT
w:redeem	?R0[
w:redirection	JaMB
w:reduc	E]@N
w:reducción	cDC?
w:redundancy	=[GO
w:reduziert	<@Jd
w:ref	KQ@S
w:reference	J:R[
w:refill	=Q=Z
w:refresh	Bf<7
w:refresher	6W:W
w:refund	"51~
w:refundable	@LFb
w:refus	Qe<<
w:refuse	5:kB
w:reg	Q<7b
w:regatta	MA?[
w:register	3FeQ
w:registrar	U@NK
w:registration	iU);
w:registry	U7^G
w:rego	Ag5I
w:regret	MG_9
w:regular	_A;E
w:rehearsal	L6H_
w:reimburse	O2C^
w:reimbursement	5>@l
w:reiseversicherung	@V>O
w:reject	BBbC
w:reken	V49V
w:releas	J(9g
w:release	L4;a
w:relevé	4:7m
w:remain	l^&5
w:remainder	pK>1
w:remboursement	;=@k
w:remind	Sp9/
w:reminder	0KRa
w:remise	8X^C
w:remit	l)*I
w:remitt	S?=T
w:remov	9]<Y
w:ren	>WDP
w:rendez	L<VQ
w:rendre	M5f0
w:renew	>w,9
w:renewal	0m;C
w:renouvellement	?>YP
w:rent	kC;A
w:rental	TaM=
w:reopen	,89r
w:rep	PH_@
w:repair	.L-e
w:repay	[7;P
w:repayment	x&04
w:replac	-T4d
w:replace	RO6Y
w:replacement	aD7N
w:reply	0#YX
w:report	4DZa
w:representative	FGKa
w:request	K"fO
w:requir	K_L@
w:require	iW@1
w:requirement	>EHe
w:reserve	=:6k
w:residence	A[<L
w:resident	2U6Y
w:residential	FCJa
w:resign	cIK=
w:resourc	G^@H
w:respond	58=l
w:respondent	<M_O
w:rest	r;S-
w:restart	8E?l
w:reste	Z;DQ
w:restriction	=W@T
w:result	MO8[
w:resume	QB@]
w:retail	CDHc
w:retainer	JB@[
w:retest	>Tf:
w:retir	A<Aj
w:retirement	?GIa
w:return	#*m[
w:rev	@?Af
w:revenue	]5:N
w:review	-+Ym
w:revis	<@Gc
w:rewe	EILa
w:reçu	-:;v
w:reçue	8Z=U
w:ridgefield	HdE;
w:riding	P?>W
w:rien	2c@L
w:right	ZPU@
w:rijbewij	Dl?2
w:ring	V#M[
w:rink	XG?P
w:rinnovata	CO@X
w:rise	R8?a
w:river	;YXG
w:riverside	@ABa
w:rm	CG:k
w:road	=MG]
w:roast	>:Ai
w:roebuck	JVa?
w:rois	DJFa
w:roll	B<]T
w:roman	9=;j
w:roofer	[A@O
w:root	JM@d
w:roscommon	LIFa
w:rosslare	KGCb
w:rota	2NP]
w:rotaviru	>BAh
w:round	P0Ma
w:route	F5Ij
w:rover	=R;_
w:row	QK7U
w:rs	a"?Q
w:rsvp	64gF
w:rt	CBIe
w:rue	aFGB
w:rule	HZ^=
w:run	GVa@
w:runn	ES>W
w:runs	D[8M
w:règlement	j8><
w:régler	m02=
w:régulariser	eEH:
w:résilié	J?E]
w:sa	<SG^
w:sacco	k>D6
w:safe	MQ;R
w:safely	G@Ee
w:safety	4c=J
w:said	a4:U
w:sail	7YVK
w:saint	HCHa
w:salari	BEMa
w:salary	6*?w
w:saldo	Y7;S
w:sale	/"3~
w:salt	::Y]
w:same	X6FW
w:sampl	B?;g
w:sample	=;Va
w:san	:La@
w:santé	Q4ZU
w:sat	?DaK
w:saturday	V/WO
w:sausag	AGGd
w:save	,09z
w:saver	4e?A
w:saving	MK6Y
w:saw	5WBV
w:say	PS_9
w:saying	6FHl
w:scade	EbA@
w:scadenza	QX=H
w:scaffold	59:p
w:scan	0)Yf
w:schedul	g23A
w:schedule	&3af
w:scheme	4T8f
w:school	;S[N
w:school's	W=@V
w:schriftlich	>Mb:
w:schrijven	hDI:
w:schwab	@OOa
w:score	C9]T
w:scout	HL5_
w:scrap	S6BZ
w:screen	:CZa
w:scrutineer	8:i=
w:seal	58Lg
w:search	A;Dh
w:seat	i:^5
w:seattle	?FHd
w:second	w%">
w:secondaire	GaLB
w:secretary	RHa>
w:section	2VTT
w:secure	7FDj
w:security	@]PI
w:see	^B-U
w:seed	E>,k
w:seen	J5Ce
w:segundo	dHF?
w:seguro	JN2[
w:sein	aV;6
w:seine	G_I@
w:seit	64=s
w:seizure	I=Nd
w:selbst	P=ZU
w:selbstbeteiligung	7LMh
w:self	Z8?]
w:sell	3W4a
w:seller	A98g
w:semester	O=ZM
w:send	D:fN
w:sender	D>VZ
w:senior	WT9J
w:sense	C[a>
w:sent	%"Vy
w:sep	BGMd
w:separate	7YCZ
w:september	9ZOK
w:sera	YM"S
w:seri	BFHb
w:serial	<_?D
w:seront	W:PL
w:serv	'ZJa
w:serve	EJLa
w:servic	+NGa
w:service	1YA[
w:será	7S=W
w:set	X;,Y
w:settl	E3%q
w:settle	~%"-
w:settlement	f/8C
w:seven	U<AX
w:sewer	VS<M
w:sex	GBJd
w:sf	;MNd
w:sg	N@Lb
w:sgd	_8?E
w:shall	SZ:I
w:shar	M-aL
w:share	WH,Q
w:sharma	HI@]
w:sharp	EA<j
w:she	OcGE
w:she'd	YY?@
w:shed	.fGT
w:sheet	69eP
w:shelf	3JcH
w:shelter	C]@N
w:shelv	7:Di
w:shift	JI:a
w:ship	T2<T
w:shipper	^A8I
w:sho	FEFb
w:shoe	8B]S
w:shop	QS6S
w:shopp	O<<]
w:short	+PX]
w:should	Q;VS
w:shout	@HaI
w:show	I7;j
w:shower	@PAX
w:shown	K/4m
w:showroom	H?Kc
w:shut	NT>N
w:si	Paa*
w:sich	=[Y@
w:sick	9WN[
w:siddiqui	EGIa
w:side	E03m
w:sie	Ka[8
w:sig	@DGe
w:sign	:MhF
w:signature	-=[f
w:signé	<A]O
w:silver	/Y9V
w:sim	8^BN
w:sin	_B:G
w:since	&QAh
w:sind	]5TH
w:sing	;B@h
w:singapore	47_N
w:singer	aHEC
w:single	P?<Z
w:sink	<_JF
w:sister	<<>j
w:sit	m01K
w:site	=d3F
w:sits	UD5Z
w:situation	bAIA
w:six	@B^X
w:sixty	3HJg
w:skin	@CJd
w:skip	EZ0Z
w:skonto	jDH6
w:slat	BBLc
w:slip	TNm,
w:slipp	_>LF
w:slot	;/Sf
w:small	S4A_
w:smt	K?Mc
w:snow	N=B^
w:snowdrop	<GIf
w:social	K<C_
w:society	Z>AM
w:sofa	L0UX
w:sofern	OV@P
w:software	BFIa
w:soit	r1Q,
w:solar	=9Hj
w:sold	?%Nm
w:solemniz	FEIa
w:solicitor	[04W
w:solicitor's	cFF?
w:solo	AAKa
w:solution	C:Kh
w:some	4DFe
w:somebody	EJAb
w:someone	:TWL
w:someth	1YPU
w:somit	KcA>
w:somme	^6.N
w:son	8f>G
w:sonntag	<<YS
w:sont	CA?e
w:soon	4C@e
w:sooner	4GPc
w:sorry	WI,S
w:sort	^M,N
w:souhaitez	5o71
w:soup	>E^G
w:sous	Z[H:
w:souscrit	D?Hd
w:south	ZB@N
w:southbound	;JEi
w:space	<MYT
w:spare	2QG]
w:speak	Oa?K
w:special	A1>r
w:specimen	==?d
w:speed	I1Ak
w:spell	;<Xa
w:spend	%gDP
w:spent	Na5A
w:splash	;<?j
w:sponsor	D;YZ
w:spot	ZX<F
w:spread	Z?HM
w:spring	G9.l
w:spätesten	U[@F
w:squar	KD@^
w:square	P::Y
w:sr	S8E[
w:sri	@@Ic
w:st	V<IR
w:staat	<?>l
w:staff	A8Ei
w:stage	g@D<
w:stair	>9aM
w:stairlift	=UCU
w:stairwell	ON@S
w:stall	@S;Y
w:standard	7]@Q
w:star	<HIf
w:start	L7Jb
w:stat	8a[F
w:state	;X9a
w:statement	/+Nz
w:station	9BQa
w:statt	7==j
w:statu	0e1N
w:stay	F[:Q
w:steigt	ICBa
w:step	P9aI
w:sticker	5i3E
w:still	aQEA
w:stitch	9;:l
w:stock	2,6v
w:stood	>A]T
w:stop	ImR-
w:stopp	,R_[
w:storage	AlP8
w:store	@QYP
w:storey	KALb
w:storniert	9@Bh
w:straight	Q:7a
w:straße	BBDa
w:street	"2Kv
w:stretch	KX@O
w:strictly	eII;
w:strike	02@y
w:string	4^BK
w:struck	QE?U
w:stub	aMS9
w:student	1QF_
w:studi	CEIa
w:studio	US2M
w:study	FdF>
w:su	>iMB
w:sua	CO@X
w:subject	EI>a
w:submission	@;j6
w:submit	9;bP
w:submitt	>3bR
w:subs	aY7B
w:subscription	Jt.4
w:subsidy	1D]f
w:subtotal	AJNa
w:such	B3@o
w:suffer	N@Lb
w:suit	iFK;
w:suite	8AEk
w:sum	|'"6
w:summary	4:Gp
w:summer	52c^
w:summon	S:XK
w:sun	2.aQ
w:sunday	Z"NU
w:sunset	>?Mf
w:suo	:O@]
w:supermarket	JBMa
w:supper	47Nl
w:suppli	<dAD
w:supplier	G>8b
w:supply	<.7|
w:support	H_6J
w:sur	[@b8
w:surcharge	a;<G
w:sure	mA47
w:surgery	Q3.f
w:surplu	L=Aa
w:survey	>4cY
w:surveyor	H=Fd
w:surybk	;EKf
w:suspend	aB=K
w:swap	?TTR
w:sweep	;HAg
w:sweet	?KCa
w:swim	DT>U
w:swimm	>P=[
w:switch	"cRN
w:syndicate	LI@X
w:system	Q;VO
w:séjour	@[@L
w:t	;K3b
w:ta	OaDC
w:tab	^7=L
w:table	C4XW
w:tablet	.T^M
w:tabs	R[@D
w:tag	Fc@D
w:tagen	X?DO
w:take	cAGG
w:taken	N7Ca
w:taking	l5X7
w:talk	HY8T
w:tan	DEFa
w:tank	[/e;
w:tap	V@;Y
w:tarde	W_D9
w:target	FHIb
w:tariff	4d8F
w:tarjeta	Pj@1
w:tarn	4=_N
w:tast	6<<n
w:taste	>CBe
w:tate	LIDa
w:tax	]K<L
w:taxe	IE<]
w:taxed	N9Dd
w:taxi	IY9Q
w:taxpayer	FDGa
w:tb	?WJV
w:te	Y?BT
w:tea	M1OZ
w:teacher	-GaO
w:team	Q@aM
w:tear	<C]Y
w:technician	8:?l
w:technique	>_=I
w:telephone	D6:b
w:television	aaK:
w:tell	"Yr>
w:telly	AKLa
w:temporary	0c7L
w:ten	HJ-a
w:tenancy	;g=D
w:tenant's	;a=Q
w:tenth	h8;>
w:term	MaFA
w:terme	IaI?
w:termin	L74b
w:termina	NT;O
w:terminal	aNb8
w:terminat	0n6<
w:terminate	0fRC
w:termination	N=Ia
w:termine	>Z?N
w:terrace	9;WU
w:terug	0?^Y
w:test	%IT^
w:tetanu	ES?[
w:text	5WRS
w:than	XPS>
w:thank	@#2z
w:that	OkF9
w:that's	kSC2
w:the	X@JU
w:theatre	4Y=T
w:their	S,RV
w:then	VcL8
w:there'll	=[FN
w:there's	?:Li
w:therm	@DGf
w:these	UZ<D
w:they	9a]=
w:they'll	1[a=
w:they're	aUV;
w:thing	BJbG
w:think	'It>
w:third	r(O4
w:those	lMQ1
w:thousand	2PFa
w:three	V>4Z
w:through	Ba/S
w:throw	;C=i
w:thru	.Z1S
w:thu	8?eH
w:thur	J5/b
w:tick	T>b<
w:ticket	;UHX
w:tidy	R<WN
w:tie	9?ZT
w:tiene	KT9N
w:tier	=L=[
w:tijd	=c@B
w:til	;[OO
w:time	]M>K
w:timer	:CFe
w:timesheet	<B^N
w:timetable	319r
w:tin	eBR9
w:tine	KGIa
w:titl	CBCd
w:title	F5[Q
w:titre	;T<V
w:tod	C>Lg
w:today	OB/[
w:together	U_9F
w:told	64Bv
w:tomorrow	]=<V
w:too	DBaP
w:took	IX4R
w:tooth	@OFY
w:top	[K'O
w:topical	EFFa
w:topp	2?Gl
w:tot	:KF]
w:total	SA8[
w:touch	3N<a
w:tour	I33j
w:tourist	M^I?
w:tournoi	D9>d
w:tout	57_Q
w:toute	=D4d
w:towel	BJ>b
w:town	E1:m
w:toy	S=TM
w:tractor	_;JH
w:trade	<^7N
w:train	/L,j
w:tram	:NE[
w:tran	QJ;T
w:tranche	e;G>
w:transaction	F69g
w:transfer	UG*W
w:transferr	D>Cc
w:transport	X@BN
w:travaux	ADDc
w:travel	5]SM
w:travell	T?9b
w:treasurer	fM.A
w:treat	<;Of
w:treatment	2R[M
w:tree	4>W]
w:trent	;OOe
w:trial	OV5M
w:tribunal	<@:j
w:tried	>KMd
w:trout	LC?_
w:truck	=O8a
w:trust	E[/T
w:truste	Q?ZH
w:try	f6:C
w:tt	Kh84
w:tu	Fq8,
w:tue	9;aL
w:tues	c7[>
w:tuesday	E>_N
w:tuition	X@;S
w:tuo	=[8O
w:turn	UQ-T
w:turnhalle	=<WU
w:tussen	4>[Q
w:tv	@G>a
w:twelfth	bZC5
w:twelve	1X;a
w:twenty	HM;a
w:twice	9JLf
w:two	6QZS
w:tx	N@HY
w:txt	_J;H
w:type	16?v
w:typed	CD?g
w:tyre	@NA[
w:uhr	F%K_
w:uiterlijk	aBV8
w:uiterste	S=@P
w:uk	=LJd
w:un	Ha2F
w:una	?K>g
w:uncle	=>aU
w:und	]I(T
w:under	NZ'R
w:undertaker	Q?D[
w:une	=8Ya
w:unfit	N@Ma
w:university	JaAE
w:unles	rx""
w:unpaid	i)4D
w:unser	CW=V
w:unsere	Q:Dc
w:unserer	<aJM
w:unten	^LU=
w:unter	REY?
w:unterricht	a?CJ
w:until	?^EL
w:unus	8Z[R
w:updat	:RA[
w:upgrade	?<Af
w:upheld	aBEC
w:upi	P<>[
w:upkeep	M68Z
w:upload	.3w<
w:upon	f_;3
w:upper	>@@d
w:upstair	7:9o
w:upto	b^84
w:ur	BiAB
w:usa	aEW:
w:usage	B<Ch
w:usd	XK>O
w:use	FaFJ
w:used	1j%R
w:user	CCGd
w:using	>X^I
w:usted	[I0M
w:usual	VP8M
w:usually	BF?b
w:utc	:N@^
w:utrecht	A>@b
w:uur	3<ZT
w:uw	AfN@
w:v	N>I[
w:va	4KYR
w:vacacion	9;7i
w:vacat	.k9B
w:vacate	CcN9
w:vaccination	0S_H
w:vaccine	8?Cn
w:vaisselle	BK=]
w:valable	6V5Y
w:vale	H@VR
w:valid	&c4P
w:validity	0oD4
w:validité	;f<=
w:valley	<<Cj
w:valuation	37]V
w:value	3;Zd
w:van's	=]HI
w:vanish	@n84
w:variable	<hK:
w:vat	K>>c
w:vehicle	JaFA
w:vence	Uk;.
w:vencimiento	a[C=
w:vente	BEEc
w:verfällt	9h7=
w:verifi	FAGc
w:verification	E@Gg
w:verliert	G_I@
w:verloopt	9b:F
w:verlängert	4_1S
w:vers	8=V[
w:versement	SA8X
w:verser	nAE0
w:version	>CGa
w:versé	/;>u
w:vertrag	3a;G
w:very	R2c>
w:verzoeken	cID<
w:vest	;>Lj
w:vet	=RH[
w:vi	>8=m
w:via	b;@N
w:view	?H5e
w:vigor	<L;]
w:villa	CHJa
w:village	4aSK
w:virement	.<=t
w:visa	ED0f
w:visit	6IQa
w:visita	:5aJ
w:visitor's	a:EI
w:vivienda	>]JJ
w:vj	GBHb
w:vk	;EKf
w:void	*aJR
w:volgende	39f>
w:vollständig	CBBd
w:vom	/ADn
w:voor	M5^J
w:vor	V59[
w:voraussichtlich	6aBQ
w:vos	R-WM
w:vote	39pL
w:voting	XA;W
w:votre	GkB?
w:voucher	7@Gh
w:voyage	<VHU
w:válida	5Y:Q
w:vóór	=Wg4
w:w	EUa>
w:wage	Y-HS
w:walk	4X[P
w:wallet	_L>I
w:want	mGT0
w:war	L<Ba
w:ward	57<s
w:warden	FdH<
w:warehouse	@GEe
w:warm	HFb?
w:warranty	:i,D
w:was	"89~
w:wash	<T9_
w:washington	7dFB
w:wasn't	:DEk
w:waste	AW9X
w:watch	7N6a
w:water	_Q)I
w:wattle	DHGd
w:wave	@dBA
w:wdl	GJLa
w:we	P:Ca
w:we'd	fMH=
w:we'll	g'HN
w:we're	a<LK
w:weather	2R4b
w:web	AG@c
w:website	IhC5
w:wed	PAh5
w:wedd	L=Ia
w:wednesday	J0R]
w:weds	S>aB
w:weekend	1.0z
w:weekly	0a=W
w:wegen	@>Ae
w:weight	;@>i
w:weiter	@FKd
w:welcome	:"Tq
w:well	CI2e
w:wellnes	JIDa
w:wenn	gW80
w:went	-5<w
w:wer	J8]K
w:werden	;:X^
w:were	334~
w:wet	>M;a
w:weten	=Be>
w:what's	WSS;
w:whatever	:Sf5
w:wheel	^[E@
w:wheelchair	Z8K[
w:when	oP1>
w:whenever	S;;_
w:where	<]UH
w:whereof	:EAj
w:whether	H1cN
w:which	XT[;
w:whichever	3H1n
w:while	DJ7b
w:white	6>[^
w:whitlock	BBJc
w:whole	bL2F
w:whose	m:=5
w:why	7GU_
w:wi	@LFY
w:widerspruch	E>aB
w:wie	PY4N
w:wieder	Y8@T
w:wife	M?<]
w:wij	[(VJ
w:wildlife	CAl4
w:will	J[>P
w:win	79Ar
w:wind	:W?Q
w:window	a>&Q
w:windscreen	Mg6=
w:winner	8CEg
w:winter	WB/T
w:wiped	2e<H
w:wir	UH:S
w:wird	H;Ic
w:wish	OY]9
w:withdraw	>aa;
w:withdrawal	a9DK
w:withdrawn	JW:R
w:withheld	aGHB
w:withhold	IX:W
w:within	L'YW
w:without	N<_N
w:witnes	3AY^
w:woche	bA>B
w:wochen	ca90
w:wohnung	2aBN
w:won	=AGh
w:won't	6f0V
w:wordt	KS0V
w:work	'T3k
w:worker	<SDZ
w:workshop	W<@a
w:world	>QTP
w:worm	A<ZS
w:worth	D[4S
w:would	iFC@
w:writ	-PaL
w:write	"TcQ
w:written	BN;]
w:wrong	+;kS
w:wrote	+F:o
w:wurde	61Au
w:wurden	@FBd
w:x	3A;r
w:xx	SF>T
w:y	D>Q[
w:yard	AO=[
w:year	Mg?>
w:yearly	aJQB
w:yellow	?Me<
w:yes	@LDa
w:yet	gYM5
w:yo	JJ<Y
w:york	aG9R
w:you	BdEN
w:you'll	.mAV
w:you're	Jaa>
w:you've	WTQ@
w:your	EyD9
w:yourself	X9Z@
w:yr	]SV9
w:z	@IBa
w:zahlbar	d()K
w:zahlen	Z62Z
w:zahlung	b-7M
w:zahlungsziel	fBB:
w:zapato	AGb@
w:zaterdag	AE>d
w:zazzl	A@Ge
w:zeitraum	L8Dc
w:zero	cT9?
w:ziehen	k?@6
w:zijn	YK]9
w:zinsen	;A?h
w:zone	@a2T
w:zu	^'/U
w:zur	53Sf
w:zurück	/7lB
w:zwei	h>6H
w:{x}	A3B|
w:£	k2.O
w:ª	U@@R
w:à	aMU>
w:è	@8<j
w:échéance	TO7O
w:établie	@?Fd
w:était	87Dj
w:été	(18|
w:être	N@AW
w:über	.M<k
w:überweisen	Y5-Y
w:überweisung	Z4/T
w:überwiesen	5CKl
w:€	o-&J
w:₹	V=CP
w:⏎	^N/L`,
};
export const LETTER_TABLE: LearntTable = {
  scale: 0.05109,
  lines: `!	)=RSqF
! !	SISPg"
! $	f:P5T3
! .	XMV=<I
! a	C=[>VK
! deinen	>=GYIX
! if	<K@A9i
! it's	JV_CA7
! our	D?G@c?
! thank	aG>MEF
! the	XINWD>
! to	fN;?:C
! tu	XKB4;Z
! valid	F:_?V9
! we	_F21VT
! x	MG??A]
! you're	?_FC@S
! your	TXMW=2
! £	Y;SLJ9
! €	a=VBE?
! ⏎	1?VDt?
$	~"ZRa"
$ $	hQP4L=
$ %	RZSQJ?
$ .	nB?PV,
$ after	O=?FaN
$ and	aRa12+
$ annual	DKDaR>
$ appli	WZGEJ@
$ at	j>9=Q2
$ before	TRAAY;
$ beginn	_=A:LQ
$ by	c2>RU0
$ cash	HB=^:U
$ come	j78J@8
$ cr	GFU[K9
$ day	dIEP=;
$ deposit	K>eF?5
$ down	iA:8I?
$ due	=PYa=6
$ each	Z<G2e)
$ feb	XaEFD<
$ fee	dA>KD<
$ for	[;XM@E
$ from	[?TR>8
$ gets	m@?6B<
$ gst	QQCUK?
$ has	V-)f_/
$ in	V%I-dQ
$ includ	XXMJO@
$ interest	QH]DM=
$ is	k']":F
$ january	l<;=A4
$ left	;?L]FY
$ million	=AWEYV
$ month	5c@aB5
$ of	a;R:OC
$ off	2*=8t6
$ on	U,PcJ#
$ paid	GU1a>N
$ payable	NF_CH=
$ per	QV-MTH
$ plus	g9R;>9
$ receiv	QM=OM[
$ that	[A@WM>
$ this	JAUE[=
$ to	c">Y(Z
$ usd	?cMAOJ
$ was	QJ3R[-
$ which	ACc<Y8
$ will	TId562
$ with	RAaEH>
$ you	7JUdMG
$ ⏎	t2aKF'
%	@8E>~0
% $	O_J3>S
% .	=_GRa5
% and	Wg9?=4
% apr	8>E@]W
% auf	>+6?o6
% gst	IMMeM>
% less	@AB?f>
% of	]IRY<-
% off	-/10~&
% on	R;=>d:
% p	Il:9@;
% penalty	lD?8F@
% per	]<SCCH
% skonto	dFADAE
% to	A@FGaN
% vat	<MaWGO
% £	RJS=HV
% €	;;DS;h
. $	f?LEU3
. %	HEU=YP
. .	XTJ?LJ
. :	;FCOBf
. a	XYJ7HJ
. ab	0KRX?Z
. abernathy	PO?QCU
. accru	dGI@JG
. add	dDFCH?
. after	SaVDF.
. all	CGSaZ7
. allow	@IaBFI
. already	Y>HBaA
. also	cJMLN=
. am	Ud<CH;
. amount	FWZUL=
. an	UNO==U
. and	<YVQa6
. any	8N3_;^
. anyth	9dIHGH
. april	*L319n
. as	dX6LR3
. auf	aF7<GT
. august	<:@]Da
. auto	HhI@D9
. b	RBX:CX
. balance	;[FcF>
. bank	_EPBJ?
. because	U9:bGS
. before	LG=F[R
. bei	S?EAF]
. beware	HQ@CIY
. bhd	LMNbOD
. bis	bL<XD2
. bitte	L8*TaT
. book	<Z;=[R
. box	L>]MJT
. brandt	JYL8=O
. bring	X)NO8a
. by	eQ3W69
. call	Dg:8Y>
. can	SI5;>[
. cash	d;:7a3
. castellano	E_NDE<
. check	W5R1@[
. chequ	aEGGFM
. claim	=BdII>
. collect	;>PZEX
. com	FKMdK@
. come	>1KR)m
. could	v.164D
. credit	BBOaX=
. customer	FHFEKb
. cut	cFDFBC
. daarna	J_V@@4
. damit	?]?YF:
. danach	Xc@2L*
. das	9[PU9K
. date	W9RQFQ
. de	8R4S:^
. deadline	UA=PTA
. december	a:T?T:
. der	H3JV=d
. deshkar	R;b=H=
. dezember	TJa"D?
. dial	7Pa:5T
. die	9N[c43
. diese	QUSDF=
. dlamini	^@J=LJ
. do	9dFMY7
. don't	/W_K5X
. draw	CCUI^@
. due	fE?IH5
. e	aT<8AF
. eine	<b<WJ>
. either	5YHIGa
. el	ZM.U7P
. ends	BEHFb9
. enjoy	:=<dKU
. envelope	aKKLHD
. er	>KACDa
. es	?Q@aK;
. f	ZdFMK8
. failure	9LADeE
. fast	F@KDDb
. februar	EBN<aQ
. fees	Y>B]J;
. feldman	ZCF@HW
. fill	Q><EEd
. form	GaHKNE
. from	IX6K,b
. für	S_K?H<
. get	XG99UX
. give	3XBf96
. go	IAEX@W
. god	<AAEeD
. good	<@PaU>
. gracia	I8?c@=
. half	iR78C9
. hand	MW9CFY
. happy	8E]O;T
. have	OS9@;^
. he	V;ZSX,
. he'll	9<AZE_
. her	VC>HKa
. here's	f?M3U:
. het	UZ;?DK
. his	1W:Q?d
. i	UQ5RTD
. i'd	eJ@DC=
. i'll	I;a9;W
. i'm	FIl97+
. i've	9PKa6T
. ich	UBZJJ=
. if	Ng8C8T
. ihr	STMT@>
. ihre	JES_E7
. il	GB52?j
. interest	XQS:A9
. iqbal	?aHVH;
. is	c<TAE=
. it	<[J.+l
. it'll	Q3aN1O
. it's	WY4CMO
. jalan	KMNkN7
. jan	JD;[P>
. januar	J,GB[[
. je	ASZ[;0
. juli	;_P=GN
. juni	HW>QVE
. k	OX=AJU
. keep	D?3MUb
. kindly	dV55?<
. kowalchuk	QIRaI.
. kowalczyk	MPY8@Q
. kulkarni	=FXRMX
. la	DJ%_;X
. landlord	;X]FLE
. last	T@6PST
. le	V5NT@V
. leave	E9X=8b
. les	9Q<[GW
. let	9AE1Ri
. lindqvist	[O=VF:
. look	JLc;I:
. los	_?GBJS
. m	O;OO?Z
. mahnung	f?B;FA
. mai	/?7S]a
. mail	b]@8C8
. make	ea:5=.
. many	I]GFV9
. med	aX?IEB
. member	VTF>EQ
. merci	T=6a=3
. merry	?H:gC?
. miss	]WO3:H
. mr	U;=?Ea
. mrs	a<aN<6
. mulhearne	NQVQ>7
. my	;i3FW>
. märz	GaA/NS
. n	QCGZJ>
. name	?ELILf
. ne	BHHaME
. new	DM7fW-
. next	F6,o5H
. no	:F*kMU
. nobody	:XCdE@
. non	5S;c>>
. not	DVW7SG
. noth	'PSgCG
. nous	VW=8DQ
. november	UKWHP<
. number	bSQ?B0
. ochoa	^7A=Ca
. of	X1JRBS
. og	N=[?GO
. on	Hj'LGB
. once	AX?ZEF
. one	>,8NkH
. only	:>Z?W[
. op	9^AXBH
. or	aFB?TH
. order	Aa9:_2
. other	Z=HJIZ
. otherwise	e9EHGP
. our	[H*BcC
. p	EXa1DN
. paid	F^BVD>
. para	CdCDG9
. passé	Q_GBE=
. pay	t*--a%
. pensez	BbICG=
. per	]@W?B<
. pick	9^WBO:
. please	AM9K?k
. pls	fR=8D<
. pour	AbE:?P
. pringle	QEAXa8
. r	a6TU>6
. receipt	=IAcMB
. receiv	ADT>L^
. registration	KZHFY=
. renew	7uB75-
. rent	LRH9IY
. reply	6KA=aa
. return	VC:CDc
. ring	IZL8PQ
. rs	dR2T<0
. s	VOPXF6
. same	RBR3Da
. sans	gT9+N3
. security	=X<aI<
. see	81;fPX
. send	5<<?d]
. september	@KA>La
. shall	@Re=G:
. she	=Z?[HM
. she's	PB>^C@
. should	]bC<>*
. show	XdA9K5
. si	LX=8=U
. sie	68^X:X
. since	8LOaFO
. so	a/,MH]
. somebody	=DBZEY
. sorry	78aY2]
. speak	XGIIY@
. st	aSL=MP
. stay	<h>ABA
. stock	S7SGSQ
. student	KV=CHZ
. sunday	<YD@UN
. ta	SV>V@7
. take	SEU@CS
. tax	EG^ZL?
. te	8DaTCV
. tell	>F4QMc
. term	?TJGVT
. text	Ha9:]8
. thank	?'Ba*g
. that	@bKI^-
. that's	T?<aTB
. the	UMLXI@
. then	=cH@EP
. there	MZK;VJ
. there's	.WY_F@
. thereafter	TZ@BJF
. they	XPP:4S
. they're	ZYDG>B
. this	8[OXJO
. thoma	<CHaLR
. those	aa9=@2
. threlkeld	]R:EZ:
. ticket	N?;a>V
. to	aV,%PU
. total	P<WSE8
. travel	B^GIT@
. treasurer	aJ9[:6
. u	R=6[EZ
. under	ZGNR?9
. unles	aX>DH<
. unpaid	mF9:A9
. unser	@8A]^?
. until	AUHDa<
. use	Bl21EF
. uw	X8<XGV
. v	I7;_>O
. van	7:cAJY
. vat	NA7NUX
. visit	Ib?[?4
. vom	W@?[G>
. votre	;L4];U
. vous	?@=gE;
. vroom	]UD>B<
. we	^PMW5=
. we'd	Ra;>;O
. we'll	C%[RKc
. we're	E6MW*b
. we've	^A7aY.
. wear	V5?C6a
. well	0OcM>J
. wenn	]V=9J8
. what's	YZJFC>
. wij	TBZ,:Y
. will	Z?ZHEA
. wir	b:JGR4
. with	bFCBEB
. without	Cd<:@R
. worth	FXEGW;
. would	gP:>A:
. year	@LLDMa
. you	?>Ec/c
. you'll	1>]a6L
. you're	<_KR8M
. you've	SaO#BE
. your	0UTm?=
. £	Z.Lb;B
. €	QIW,Z:
. ⏎	];RFD]
:	ZJIG8b
: $	UCYb'2
: %	D29AiN
: .	@/N"Hs
: :	78B[Dl
: a	GM=@Ig
: all	9DUQC^
: am	EE1aAa
: an	B]FUW8
: and	>=[IHY
: approv	BUa?;C
: apr	SD@[IM
: april	3@dQ?W
: ask	aMHBOB
: at	;DHGIe
: august	@WA@LZ
: auto	E@JMMb
: between	>HQFI^
: biscuit	_WE?H6
: c	=WE;Lh
: cancell	;DBdKC
: car	?IF[GT
: cash	BLMENa
: claim	F]aDO;
: customer	NAIaI<
: d	Fd9S>C
: date	<_FAIW
: days	aTI:?B
: de	a2>NEO
: dear	JV>aG;
: dec	b4L>3O
: december	LH]?UC
: del	MBc:@3
: dr	/4VKBj
: en	FAIHLa
: er	=bLGL@
: es	ND<8Jf
: eur	J2;SGe
: euro	[ZE;94
: expiry	OcOOO=
: f	9NBRHZ
: familie	VFT=HC
: feb	X;0DUZ
: february	L2b(B^
: flat	<TZJKO
: free	H7?AcH
: from	7eK>HQ
: full	GX9>CX
: g	?[HJFU
: gb	XYBBI=
: good	MQN@O[
: h	F9OXFZ
: half	aIEIJF
: health	GaK^O7
: hi	^IK<8O
: home	aDFFL@
: honda	Z?ICLU
: hr	@=aGIM
: hrs	KRH<D[
: i	P=GVIW
: if	M@H_HD
: it	3@_M[F
: j	TQP9DT
: jan	YTTJJ7
: januari	M8RPZ3
: january	CMZB<[
: july	@RMYCP
: jun	CIH<Kb
: june	:DAXIa
: kitchen	FaaBB<
: ksh	YH@XG;
: kwh	R>C;La
: l	^E<@DS
: m	NZ8P>L
: main	^WNJO=
: male	L?OMNc
: mar	;ECK]X
: march	N?1Q)j
: margaret	T]JFH>
: may	KL9K>]
: miss	VZ?EKH
: month	KWQ>FS
: mr	HXL@6U
: mrs	^4GWSN
: ms	K]8UAJ
: mulhearne	W=SGIQ
: must	[XMGH?
: n	ZSR@GF
: nil	4VU^FC
: no	KLUA:Y
: none	-C7bQY
: noreen	K[>XE?
: nov	:AJXJY
: november	9OT^JG
: o	JSNaNC
: oct	Y^=IA?
: october	F;TKIa
: of	CaJCHF
: on	WN==?Y
: one	KGMS]@
: order	BHLHIa
: p	7Y@?Ba
: paid	=E=aKL
: passport	AKE=Lb
: pay	TFBUU@
: payment	jB=3DH
: payroll	XCTDM>
: personal	WXCRM?
: pm	=I:c2X
: post	<DAGZY
: r	XMNW2=
: re	?DQeH;
: receipt	=CGhN=
: refund	9CaDLS
: remedio	NV?<CV
: rent	VIB[J@
: rm	EZLaM6
: rosalind	<d]@K6
: rs	WWaM:%
: s	b::IAT
: see	hN;CG?
: send	^XFCL@
: shri	V?HSNR
: sipho	];GGLX
: small	OOX@HL
: statement	3HE^Kc
: su	Z:?Ba>
: t	@aRSCC
: tan	YKQ@JL
: th	_aB@F:
: the	aQF<@L
: tidwell	ZKXBK9
: to	YGZ1BM
: total	UWNXO@
: tuesday	Y>BE:a
: uhr	X8116d
: user	MMNCNa
: utc	:^G>DY
: votre	<>9<aW
: w	LK@VO]
: warehouse	>XT@DP
: wash	I]DZ@4
: we	NQE=WS
: whitsun	PGUUL>
: with	I@B@Da
: x	b7>:@U
: your	Qi=GR(
: £	k"aR*3
: €	a"gW"4
: ⏎	CTAI4l
;	Ya<S-J
; after	RaSFF:
; and	GDOOOa
; if	QbDII6
; it	AFiAA7
; otherwise	aU?GD9
; the	VYEZ9%
; we	AJHGHd
; you	JKYRG>
; ⏎	=BRUK[
?	mC*"jN
? %	@FIKaD
? a	H@TJH[
? ask	fIDEE>
? call	X2T.GZ
? cancel	cN??76
? i've	aHEEHD
? just	DZLEW@
? let	6b>CDU
? no	DY=Z^1
? reply	VM>aI8
? ring	Q^@D@D
? switch	JaAC;T
? tell	K;CI?e
? thank	bIHBID
? the	_TA=O6
? then	K<E_@O
? we	X:D?^A
? we'll	XYF=N<
? we've	3b:ART
? yes	8ZDG[K
? you	_MA<EO
? your	CeHK@>
? ⏎	I85)|G
a $	[-TYP0
a %	fAO<W5
a .	?c:E7[
a :	M8@9@k
a a	GTMeM@
a balance	eL>HK@
a battery	>[HMX?
a bill	&AU[La
a bit	=SV;?]
a book	;OB][9
a brandt	cHBEJH
a busines	<Jc?GE
a c	XEUN6F
a call	Zb==92
a car	UWZ7C9
a card	d75/6d
a case	:<BEh>
a certificate	B@FEIg
a chara	RcO>C1
a check	SFi3K%
a cheque	VEg07*
a claim	6l8O:D
a close	JgBJD7
a collection	jGBDL>
a computer	=YHaJ?
a copy	MUa@E>
a court	bGDFNC
a courtesy	7I<[WT
a cover	]UIFM@
a credit	8ZXbA-
a current	@fJDH9
a day	SP[.MJ
a debt	fCECJ;
a deposit	b:?C>S
a different	VW=BEP
a doctor	=Q[IKP
a ee	H<JaLT
a es	RZO[O>
a few	RI;WOS
a fine	PPC=[D
a finger	e:CWH8
a first	?D^CCS
a flight	=CB@aZ
a form	=KXKK[
a fortnight	_T397M
a free	DN3Od0
a fresh	7f8J@Q
a friend	?XDI]A
a further	a^<8F:
a gap	XVLIH=
a gift	:KAY@Z
a good	]@C@9Y
a half	@SE@c9
a head	hG86S,
a house	h>EI;>
a iss	JcLLM8
a jalan	LNNaO@
a las	FJU87a
a late	WVEQE>
a licence	NaLBF>
a list	EF>LLc
a little	2HR>cO
a look	0a<YRF
a m	@V3GIc
a man	YBEGW@
a medical	:_D[EB
a member	J<LYGY
a month	6cBYX8
a monthly	@XNLNV
a name	:BHGY]
a new	=m7=BS
a nudge	?ZIIKS
a one	LUSWG=
a paid	NLD^A>
a partir	5RVWZ8
a payment	_;9OBT
a penalty	e_A2:2
a penny	[UDK@F
a personal	aF>?HJ
a photo	JD@CCc
a place	i76<1P
a plan	IZEFW?
a pleasure	DF=YI[
a prepayment	i<DC>=
a private	QXNNV@
a public	UZHII=
a quick	;jDR>8
a quiet	_EGIX<
a r	P=Z=FX
a refund	6D4aaU
a register	W?IHK]
a renewal	>MD=L_
a request	7MEaN_
a return	[<XAJ9
a review	aWI:CB
a saving	F@IJ_L
a second	THI9]G
a security	CaJJJ@
a short	=KZEAX
a sign	Z?DE>X
a single	_S@>LD
a slot	BCGBIa
a small	fS7;G;
a statement	<FYKK[
a student	[>IFKZ
a summon	bGJAJC
a table	QBD?VU
a tenner	F=BX^9
a ticket	]VGBC@
a van	U=@S>U
a vroom	S9<MXQ
a warrant	jBA7=J
a week	B@YLMV
a year	"p>FTT
a zone	T@HYDB
a £	UEZ5a+
a été	3-Tg9V
a €	BQ9Sa:
a ⏎	HF9UBe
aa	7QZIBO
aad	F>HBFd
aadhaar	S:@DEd
aadhaar no	I@LJMa
aan	I[QH4H
aan de	Ia>OAC
aanslag	V=;[A<
ab	B](,Va
ab .	KaAIQ?
ab :	;XBCBW
ab dem	/Q6PBa
ab uhr	>13>Ri
ab €	:<@@g=
ab ⏎	:aEDDR
abara	2Ja;I]
abbey	L;PED]
abbiamo	V4<UCU
abbonamento	;_CVA8
abbuchung	i94S=5
abernathy	XN<PCR
abernathy ⏎	TI@RGW
abgebucht	H:5WFe
abgebucht .	H:5WFe
abgerechnet	a9PDB;
ablauf	;I=?Fb
able	SaN;N<
able to	TaO7N<
ablesung	T>W:DA
abn	YDMTI=
abn ⏎	YDMTI=
abonar	_:/OZ4
abonnement	Ji)T0"
abonnement €	cE>=GH
abono	UWZ886
about	"VGa7j
about $	?eII@A
about a	FaFIAO
about any	E@IHDe
about april	T[>>AO
about february	5>8g<Y
about march	??VCYW
about the	+6aQ2d
about to	4^S@6P
about your	<mVH?1
about £	7QKOSY
above	V["KWF
above the	_I7>VM
abrechnung	K1_O<H
abroad	2bQ<WG
abschlag	aACEKG
abschnitt	;GKKLc
abzug	k8P578
abzug bis	iB<;;@
ac	aB>GEX
acacia	<W>:aG
academic	O1CBBh
academic year	U9EDF^
academy	WMQG;I
academy ⏎	SAZPC;
acc	aM=SB7
accept	]*cTC=
accept .	TI]9KE
accept our	:=gFF?
accept that	=A]ZLB
accept this	?IABaX
accept your	B<V_CA
accept £	fECAEA
acceptance	B>Y@]U
acces	Vb@4>L
accord	QKB@Ea
accordance	C@NNNh
accordance with	D<NNNi
account	a(aU.L
account .	B[Lf%7
account :	J>XHCY
account and	??KQ^O
account at	=DGAKb
account balance	>EA]L]
account band	JIJ]N@
account before	WT<9XB
account bill	aJ;OM=
account by	LAz%/"
account clos	D?OfG8
account ending	U@YJDB
account for	VK6R>S
account from	Ve7;87
account goes	hC<@KB
account holder	N>?8Dh
account is	G,Dn==
account jan	@JcAM?
account name	G@A@Ih
account no	WY@8ES
account number	KD;1Jp
account of	?9.a>_
account on	a)ZMM:
account open	@A^BHT
account statement	<C?>Km
account that	?MbCL@
account to	h<C?CD
account up	jBJ3J8
account we	=:WaNY
account with	_=?AKT
account within	LDS>NY
account £	jIG;C2
account ⏎	KCNJ3^
accru	aBX6C<
accru daily	hI;HKC
acct	j:2S<+
acct ⏎	QG<^E:
achebe	KMNY:N
achebe ⏎	R@=UD[
achetée	6_54^4
achieng	]>;EVJ
achterberg	OZEOY6
achterberg ⏎	PWPSK?
acknowledgement	?H?]JZ
acknowledgement ⏎	:KA^Ka
acorn	S4=W;U
acorn nursery	I<6[CV
acquitter	dFBAEE
acre	[b<@G;
acros	V=BH[F
act	?GQHUY
act .	H?IINc
act for	>ADC]a
action	G5XXMS
action is	8@>aHY
action need	:B[aJ8
action ⏎	BBQ?Mb
active	7k@B?E
activity	O<<KU[
activity ⏎	;FERAa
actual	aBX4GJ
ad	>BFaPO
add	uH)1U8
add $	eEE?H>
add a	?@GLc@
add it	iC:II=
add ⏎	FaLGMF
added	^?UI;G
added .	aIL?MK
added to	eCO5ED
added £	CHC?Kb
addition	@PDLMa
additional	_L8>ET
addres	4f=>K^
addres :	PLCBJa
adds	[ABU?Q
adebayo	<OBXJV
adeleke	QY?ZD:
adeyemi	<MUVKR
adj	OMLhN;
adj ⏎	KNNeOA
adjust	26Xe:P
adjust .	I@]7EV
adjustment	ABKdJK
adjustment :	?NL_OI
adjustment ⏎	CNJcNI
adm	OIKaL>
admin	a;RRD9
admin fee	ZFX<JG
administration	C?@AIl
administrator	Q>]SH5
administrator ⏎	=E_YN=
admission	K,<UQa
admission :	GENFOa
admission of	TEFYK@
admit	Eb?B?G
admitt	J7=X@a
adomeit	8^a:G7
adomeit ⏎	8^a:G7
adult	DaGBJM
adult education	LGYHU@
adult ⏎	=ZB=RP
advanc	@[BZBD
advance	[CYK3>
advance of	]GMAH<
advance ⏎	bFGEGC
adverse	JALKOa
advice	-Vp7:F
advice ⏎	'Sp.?E
adviser	@WFXW?
advisor	@GLFY]
ae	7L?]AZ
ae ⏎	<PEWFX
aed	E[E@LW
aes	LNOaOF
af	WT4a:1
af op	;bBTE4
affair	BKCAEc
affect	2<9DCq
affect .	:8;EGi
affect by	DBJLIa
afraid	K^YDH7
afraid .	PP[EI>
afresh	CbGLHA
afresh .	DaIMID
african	RMV?LK
african revenue	TFW@MI
after	cr9,K7
after .	LZ1EPT
after :	?YNLKS
after all	B:BVKb
after and	aXH@D?
after april	QO9<=a
after days	@@^KLQ
after december	^MU=T/
after deduction	ME[IE@
after due	iE?<L>
after feb	LY?aD<
after february	Ka79W>
after it	aJCBKE
after january	KK77i-
after march	Ff7SW2
after midnight	E@KFKc
after that	Up;/?8
after this	aV;:VB
after which	R_DGJ>
after year	=XEFZQ
after your	TUR9<L
after ⏎	Da7TU'
afternoon	IT42:a
afternoon tea	?[?;?T
afterward	?Q87La
afterward .	M<>=?h
afvalstoffenheff	OA<^F?
ag	QBLT7W
ag ⏎	XGCU<N
again	KQ>W0a
again .	EhSNA1
again because	RDYEL=
again before	JdBBKD
again by	6>LVDa
again from	5987Ml
again in	H7JHKg
again on	U0@9Fi
again ⏎	AHGbIP
against	YT?EMO
against the	;[CEK^
against you	dFCEJ@
age	:E<PPh
age .	OG@HJa
aged	a=G@CK
agence	FRTPW;
agence immobilière	WYJ@KD
agency	IGQM7Z
agency .	aACSL?
agency ⏎	IQUT9B
agent	D[RD_4
agm	aJG97N
agm on	[WEF@?
ago	EfFE;B
agre	]?d?.C
agre .	7OB[H[
agre by	AIaMMB
agre on	_;V=ER
agre the	]DR?J@
agre to	<]NTHM
agre with	eAGBF:
agre ⏎	>CcJGE
agree	_7R6NT
agreement	=g3T*Z
agreement and	AHNMOc
agreement come	AcKNN=
agreement is	=XF^II
agreement made	=FC[Ha
agreement no	8U>;Da
agreement sign	=KHCBc
agreement will	S=F[MI
agreement with	CEONOa
agreement ⏎	>]5L9a
agriculture	=Oa>KO
agua	>A[WHH
ahead	SI>P@X
ahead .	3TPYFV
ahead of	X89LD[
ahead which	aJHJI@
ahmed	>_HGZ4
ahoy	RQD@PS
ai	N7B_FN
aid	FV>V1U
aid :	EIMaKH
aid at	GlIIA4
aids	@aGEW;
aik	YJMZL@
air	GX9PHS
air zone	U=@ZD@
aircon	aX<BJ@
aircon servic	aX<BJ@
airlin	OST@HS
airport	:GVaFL
aisha	W=8YFW
ak	O@GaJS
akela	aF=?<O
aktenzeichen	B?:aIS
al	IOT0TY
al de	K5Y0[M
al ⏎	E@[IJU
alarm	FK.L3d
alarm ⏎	OPAA@X
alder	VMAC@[
aldou	[UR=AB
alejandro	A=BDAb
alf	EX;cB6
alignment	a?ECUF
all	3AG^T[
all .	BDOK7b
all amount	EZZ@NL
all at	MIV_=0
all in	aKJDJ@
all member	H<:TD]
all of	T0VQDS
all on	S>IFK]
all paid	7@aXAK
all right	bJGFMC
all set	@:?GDf
all sort	?@aPJF
all staff	6Y^?CK
all your	HO1aU9
alla	2O:XBa
alle	9I?>Og
alle gute	::^=F]
allen	aEDUJ=
allergi	N>HDBd
allgemeine	?9?ZH^
allotment	UX/X:J
allotment association	HKF_J=
allotment society	<aDWFH
allow	;aYA2J
allow until	=>j:B<
allowance	DLw>:#
allowance £	?K[[ND
allowance ⏎	X=_BH=
almendro	P9;?Dc
almendro ⏎	R==BE]
almost	Ta8S@4
along	WaY3F,
along with	Jaa:F;
alpina	TQ9AHT
alpina krankenkasse	TQ9AHT
alquiler	QX=RCL
already	?:XNR_
already .	=cHCX;
already paid	RWW;=D
als	LG40Qf
also	sBFH43
also bis	g<?EGA
alte	MSY?H=
alter	?R>UE]
alter saldo	FEECJa
alto	QEHH?a
altogether	i=G?DA
altogether .	i>I?D=
altri	8J=S@Y
alway	QH8J7_
alway .	T6BLA_
am	CMQI9_
am and	;C<ABm
am auf	<GaGJE
am bei	<UF^KD
am fällig	V[@FH?
am in	<;?EGg
am on	D[4P9V
am pleas	=:VRJ]
am pm	MVaBC6
am seine	DdF?L=
am to	:8G8Hq
am um	[OM5@I
am von	L<2aUI
am wurde	TB6aI?
am ⏎	HV;D4X
ama	HFJEKa
amalgamat	T96_7L
ambulance	aM?RH;
amende	aFGCDD
amende minorée	aFGCDD
america	?TEHWO
america ⏎	KaMLL?
amount	c;^V<6
amount $	aXT59F
amount :	?CZ]BO
amount after	aGKDND
amount by	lAT5;5
amount due	kR8JC2
amount from	?GaGKL
amount is	M?VaJ9
amount of	MN[QL?
amount payable	W@NZJ4
amount receiv	4F:nI<
amount rm	HLMiLC
amount rs	YSHPE=
amount tax	KNNaM@
amount to	R<K@H^
amount will	<FY[II
amount you	JX6aK?
amount £	3:[Z?Y
amount ⏎	aAY8CK
amt	^=PMR/
amt ⏎	INNhN<
amtsgericht	a><U>@
an	AnK7GM
an .	MjQF01
an additional	^MAKE@
an appeal	aG:KJS
an appointment	>WHEF[
an den	6;XaGT
an der	WP7WBD
an die	H5L:8d
an empty	bU>?@=
an end	?dHE2L
an engineer	BWCG<X
an entry	K?MNNb
an envelope	ZOYFI6
an extension	ZWIHK>
an extra	6_[CT7
an hour	9GV;^Q
an ihrem	=^W>I;
an inspection	CdILH;
an interviewer	>?CI<e
an invoice	V<@ZZ9
an offence	GeCDBD
an ⏎	U]MUM@
analysi	B@]FMX
anchor	=EH^GT
and	GO<FYa
and $	L<bDIB
and %	AUJHa@
and .	N3TL9[
and a	O=AMYV
and after	CYDL[=
and again	N>?bA:
and all	I7S]AT
and am	?H@DEe
and an	@fGJC>
and april	^>;5US
and back	RDAPY@
and be	>OCCDa
and benefit	;DO@Fd
and between	F@OOOe
and bring	BVM?AX
and can	XE?BLZ
and claim	LaOOPA
and collect	=EFYLX
and come	VJ6V;R
and complete	B>LDLc
and confidential	FaEHJH
and content	CPJaO>
and december	I8PP7a
and don't	T9BXT;
and e	GdMGLA
and each	bI<BLN
and ends	DeMKK<
and february	"?3Vda
and final	XOQSC>
and for	B>GYHa
and from	BaLJKE
and get	A80BnF
and go	ZCC[I;
and have	[PB9PN
and help	C[?HZA
and i	]NZ:?6
and i'd	NYX@E=
and i'll	G=h3Y=
and i'm	jM>EE6
and if	]BA]>7
and includ	Z_43K>
and insurance	:SADXW
and interest	_a;>E8
and is	d5U.2Y
and it	VNS:PF
and it'll	IOS?_6
and it's	QaR>I7
and jan	WD;@a;
and january	K.M8Ta
and july	6SD[NT
and keep	R>@<aB
and last	KZB=LQ
and let	7aULLQ
and look	U<CHZM
and mail	EbB=GM
and march	32)ZRn
and may	ZC?AaI
and money	]GIFX>
and month	a?ECKU
and mr	eV4:>>
and must	=NYJa9
and my	@aCDZD
and need	Z339>e
and never	aVC=LF
and no	JW2TIO
and nobody	Q>?R]@
and not	Oa4;:W
and noth	R?URBS
and november	Y5S?BP
and on	FHa<ES
and only	S:ZBFZ
and open	<?E<Ak
and other	CDILMd
and our	aAA8JY
and out	@QHHXT
and paid	:A8jEB
and pay	^H,.a?
and payment	ZVIE?J
and place	K?MNNb
and pm	DIHJJa
and post	T?DJC_
and property	@P]JNK
and re	L:B<ZW
and reopen	?IBHJd
and return	@G;CEl
and save	AEGDc=
and say	<aFVB?
and send	*Z2V4]
and settle	bDJIFC
and should	*:qQ7;
and sister	ZCEB?X
and so	WaSP;*
and stop	Z<EV?T
and take	:[b@R4
and tax	FHGLKb
and tell	4FV>=e
and that	MH@Q@]
and that's	:eRW?4
and then	6c3W1U
and there'll	>NCEXW
and there's	;6>UUb
and two	C]FaH;
and was	^@8PMY
and water	K?GF@a
and we	X_UAG-
and we'd	Y^A>M8
and we'll	M9;(wC
and we're	?CVBF]
and we've	SR>Q>P
and will	+@[]RU
and with	CfIIH<
and would	e;QII<
and you	XP8aJ>
and you'd	@_<@>W
and you'll	CS@2Bd
and you're	=^a9<D
and your	F^.aEM
and £	jLS0?7
and ⏎	_H;O?U
andernfall	]a>AA8
angabe	aAA?HR
angebot	1I;;bY
angekommen	LUX=G=
angekommen .	LUX=G=
angel	[=HBC[
angel brown	DCMKMa
anil	UW;Q?I
animal	Sd8-4I
animal servic	=dHCC@
anke	LZX&8T
anke brandt	?YC>?a
anke ⏎	@ZGJDV
anneli	^]@>=L
anneli !	UX@<@V
anneli your	QQC<F[
anneli ⏎	PYOT7E
annika	TX9(0]
annika brandt	X>AFI[
announc	O;EEUX
announc on	V?IICW
annual	GZ,NC^
annual assessment	iH@DJ<
annual benefit	DD@HLc
annual fee	c37TT8
annual general	;GFMIe
annual leave	AZ[IL;
annual meet	R<<?Aa
annual multi	FdKJE=
annual pass	FeFD<>
annual percentage	>INLOd
annual rate	VJKWP@
annual statement	6B87Em
annual travel	;IIDV[
annuelle	PbCAD8
annulée	07=n;3
another	Ek:W8:
another $	g>D@C<
another insurer	FcKINA
another one	=MBeF9
another plan	@eIIFB
another twelve	BcKKL=
another year	HZ;S8N
ans	:dADU3
anselm	[VTB?6
answer	>7E8Tj
answer .	Q@BE]H
answer by	8C]HIX
answer to	ABFJFa
ante	OOW"HG
ante de	]YICL9
ante del	FLW"LJ
anteil	Z;LUC:
anti	;aEC^E
antonia	=RJHIa
antrag	.V_H<L
antrag auf	8dOUB2
anual	[=GNJQ
any	9D7QpQ
any branch	uE?+@0
any city	@LJHOa
any error	=GA??h
any further	V=IFMa
any longer	>Z=_F>
any more	>K:Y@]
any one	@CHI^O
any payment	7DX[MU
any paypoint	g>IBJ@
any post	T]H9IG
any repair	GaKJC?
any service	MaMGM@
any stand	CBFbIA
any time	X<*SYN
anybody	Bg@7:Y
anyone	L>CBbN
anyone .	<FUW[@
anyone who	K5E@[V
anyone wish	BHHLIa
anyth .	?+MbB]
anyth and	E?YBL[
anytime	KC?aDK
anywhere	=_GCQM
ao	F=KWI^
apartment	GU?=UT
apartment ⏎	QZA>BP
apologi	8EcSEL
app .	OM_/?L
app and	@IHNFa
app before	DaIGH@
app or	X]KAK@
app store	@@HcM?
appartement	N@A_B:
appartient	XXGJJ<
appartient de	XXGJJ<
appeal	<8"mOW
appear	W22Y:[
appear on	[88_C4
appearance	>JCbJD
appel	hHA:E@
appel de	bJE@HE
appli	Ba6Wa;
appli .	SG/?]N
appli after	EaBHJB
appli for	P@ZBAY
appli to	GZ?Qa9
applianc	AT?9WU
applianc ⏎	9EG>Yb
appliance	8e>^F4
applicant	(?T:Kq
applicant :	1B]0;i
application	HWI@CY
application for	iJ4FFB
application ful	B<CIHf
application ⏎	OO6?>a
apply	AhA>aC
apply .	3B?RbS
apply for	XfT040
apply from	HVJKa=
apply to	@HEHFc
appoint	@CKKJf
appoint my	@CJKJf
appointment	3<**Tw
appointment .	@>BFCd
appointment ⏎	B@HHGd
approv	9@v=O6
approv $	:CfBC>
approv .	08ZDac
approv :	XFW?LE
approv by	YEWGG@
approv on	?P^@LN
approv ⏎	4IkO5<
approval	JZQ7WM
apr	JA@FU^
apr $	VGUNG=
apr .	)HVM@^
apr jun	]GEQI@
apr ⏎	YT3OR@
april	4UKBAl
april $	F?U_LD
april .	6XUH;[
april ;	_<@DXE
april and	H@,Z]R
april as	>cCXL8
april at	@GKKLb
april but	N:FCFe
april if	I>IFVY
april in	:L?<W^
april to	=?U4V_
april you	DaJKJD
april your	P>K;Ga
april ⏎	8QX9@]
aprile	Z7;RCM
aprile ⏎	]>ASG8
aprobó	cGDCHB
aprè	Na8S;*
aprè le	:iBAE4
apt	^a;UF8
apt c	U]HCK=
apt ⏎	Z?AWJJ
apts	F@MK]K
ar	E:JOJb
ara	KbLRK;
arcade	=La@]B
are	VOD=F_
are .	R4O9@b
are a	G<GBYd
are about	@NFG=]
are asked	_Z>HJ=
are at	6YCESY
are available	_NLQO?
are below	cMF?F>
are chang	>T=<G_
are coming	@BGJLd
are days	aGGCHF
are due	C0R.4j
are eligible	@BXD^A
are entitl	5WaCJT
are free	0U>8Ce
are given	ZT>EEM
are giving	5QCYGT
are going	:XHHa:
are hereby	a@IAKS
are in	G7a^@?
are includ	OUJLY>
are no	6Z7a7S
are not	IQM]=G
are now	aGCIIN
are on	W35TC^
are only	:B@DWa
are out	X]HIK>
are paid	TB9UAT
are payable	_<S9=H
are pleas	6QZFIS
are protect	@[BBDW
are ready	X;5W8X
are request	]NG9JN
are requir	SRW:DI
are return	YK=[D<
are send	69d?XH
are still	>SK_Z/
are struck	b?IGGF
are taken	VAF@JX
are the	:@[CJa
are to	KJg9C>
are up	PhICH4
are very	?FaJ]B
are wait	;X>DM[
are welcome	[=FEEW
are you	4REDbH
are your	TK:UGT
are £	c>3YQ6
area	8IQ3]^
area ⏎	H@LLG^
aren't	HcDD=K
around	9LNXJX
around february	E=ZYGJ
around january	@FNYKV
arr	<<C[FT
arrang	aE5GIX
arrange	>a@C@X
arrangement	MJCVZ@
arrear	k"ZX4"
arrear of	=BNdJ?
arrear will	_JVFM:
arrear £	WHZ@I?
arrear ⏎	eICGM@
arreglar	cGDCHB
arreglar el	cGDCHB
arrest	G>HGZX
arriv	;>oL&N
arriv by	^GU?KH
arriv on	@LaR:N
arrival	<9[5Ed
arrive	HR_7QF
arrive by	S6c<?2
arrive à	:b=4?S
arrivée	?VEAZJ
art	MN<;Aa
as	RE@V?]
as :	XUSHK@
as agre	aLO2?L
as at	C809?o
as before	S38aCQ
as far	>gKJG<
as follow	R9]LNN
as from	9YAaHF
as is	DEIB@d
as it	R4]6=V
as long	HP==:a
as much	?_HGET
as normal	=;A@Kj
as of	TF8[RF
as on	?AFZKY
as one	FDIHb?
as per	YW6V??
as proof	COG^N@
as request	L87iG=
as soon	QSGK[<
as the	]GV8Y7
as they	=QCDH_
as this	d@>UD:
as to	;aGHMS
as usual	L8ZF@]
as we	MTP3?T
as well	M<d5Z@
as you	+GP]PZ
as you've	VHC[K>
as your	@aHGET
as ⏎	<W=CGa
ascensor	d?5VC3
ascensor .	cGDCHB
ashdown	<ZU=DR
aside	I7TUVL
ask	cJQ9?I
ask again	;S:cJ=
ask for	nME)E9
ask that	aBRFGB
ask the	H[[DH;
ask us	W=N;>W
ask you	IRR>HU
asked	J65l*X
asked for	F+Ke6Z
asked to	U_5^C/
asked us	^66HFa
asked you	;K>eKE
asking	<D:g6V
asking for	>HCe<O
asks	Lg?C;F
asks for	MeGJH:
assess	aBFEGQ
assessment	a3IMCN
assessment :	R;EVFa
assessment on	<ILZLW
assessment original	PLG[N>
assessment statement	^LF9HM
assessment year	9B[RKW
assessment ⏎	dDPJD<
assessor	A=Y?P]
assessor's	PG^IL?
assignment	>eT=C8
assistance .	?PLCPa
assistance ⏎	S]ENL>
assistant	JKV?DU
association	[@ORQ6
association ⏎	TLSX8.
assur	@^FZDD
assur :	WKFYM@
assur shorthold	@aJJLD
assuranc	RTEVG=
at	II<<Vj
at $	QYF[M4
at %	]TOFP5
at .	F:32Co
at :	RJ-DBb
at a	[aHBP8
at again	:TV=EX
at all	JA>TMY
at am	BG-5Bm
at any	VU0HWC
at december	BT:A>b
at every	AZII[;
at h	^GA@EO
at half	>OTIWN
at home	O::BPb
at it	YDV>GN
at least	NWB>LR
at midnight	-f:Ra5
at milner	>NCYFU
at mine	7DFHEg
at no	N6:@jK
at noon	SN<MYF
at number	A@FJ_N
at on	JC>DDa
at once	K=^SB8
at our	@aT4aA
at pm	G.2O9k
at present	2h<[A>
at public	eEE@M@
at reception	[YE>V5
at six	@>]HSF
at the	]AS@GT
at this	@:JGaP
at train	7=UeE6
at with	>ED@Jd
at work	?mWE</
at you	aXADJB
at your	D[XC-R
at £	HX;MCT
at ⏎	H0BNCl
ate	@CHKDd
atención	@eA?F@
atla	MCZ]95
atlanta	>LTHaL
atm	5ACAIm
attach	^THJ;6
attach .	mE/B@3
attend	B<QJJa
attend .	<GFYKY
attendance	B7?FEh
attention	7T?@h;
attention :	ADDHcB
attestation	>EZ=Da
attorney	TI<PXN
attract	hF74:I
attract a	kDD<B<
au	MAT8ZO
au delà	_REBB@
au décembre	X?^2@F
au février	69;5]a
au guichet	[YBBC?
au janvier	h7:DW0
au lieu	<DEB^V
au novembre	TG[?GB
au plus	ZDX"HF
au ⏎	RT?;@T
aubrac	aXF?I<
auch	QO@<CZ
auction	QOR7[B
auction on	R=W<FR
aucune	?/X]<T
aucune démarche	K1ZS>V
aud	A[RWC;
auf	;6n3b@
auf das	^<W8D5
auf dem	gFF74G
auf ihr	*Ar9@>
auf ihrem	4ChDGI
auf verlängerung	@eFHF:
auf ⏎	S>Y=HA
aufenthaltserlaubni	@eFHF:
auftrag	@Q;ZDU
aug	EW5>9a
aug ⏎	Nc=LBD
august	CDGZ)d
august .	HDOS6a
august and	aGZ<C1
august at	>DOMOd
august to	K_NLO@
august ⏎	?V3@@g
aunt	6WV8<[
auntie	Ya9P87
aura	W=BRBR
aura lieu	W=BRBR
aurora	C?A<[d
aus	Ka?1SH
aus .	2aO@AQ
aus der	gB>@D:
ausgestellt	=j;F>7
ausgleich	cDCFI?
ausländerbehörde	AdIJH<
australia	6RV=a<
austritt	7TCVDT
auswei	ZS88=Q
auszahlung	%9x186
auszug	==SGMa
auth	FKKeI?
auth code	HKNaKB
author	9@_@SU
authoris	6e@PEL
authority	DgPBAH
authority for	BhJCJ<
authority ⏎	YNW>G?
authoriz by	GCMHOa
auto	W["a<8
auto insurance	JfONO<
auto loan	d>8LDI
auto policy	dHB<N>
auto renew	NO=S5T
auto renewal	JC?e=6
autohau	/b/a5F
automatic	>W=ZML
automatic renewal	;XD<BW
automatically	N>Ra>P
automatically .	2V9WDX
automatically on	R:FaI:
automatiquement	=Ga6Ba
automatisch	^L56[2
automatische	]8=UAM
automatische incasso	]8=UAM
automobile	HcMKL>
autopay	f>(I4T
autopay is	]HELF@
autopay mandate	;T=TEW
autorité	LCNLMa
autumn	=SXR9R
autumn .	:TVDBX
aux	74JYM^
available	cNF=UC
available .	aHHJNH
avant cette	CcJCK>
avant le	D?EISa
ave	MJJ3Fd
ave ⏎	R>JBJe
avec	<WPO7Q
avec le	KYE<FR
avenue	CS:OPX
average	:[P;;a
avez	OL@U>T
avg	bNLANH
avis	kF/#4T
avis aux	@HIDBb
avis d'échéance	dVA5E9
avis de	n=?6@4
avise	:3DFEj
avise ante	:3DFEj
aviso	::AB_^
avoid	YP2&b@
avoid a	TBG>a@
avoid being	>_MGFM
avoid disconnection	cIKCHE
avoid return	ICDEa@
avoir	;?@gFB
avon	D5RP>b
avon bien	C>XWIT
avril	HbS4<B
avril .	HbS4<B
award	'EtHHK
award a	>HbGKH
award of	U?@E@]
award you	4>bZBG
award ⏎	:CdQLD
away	XN5FVM
away .	PNL@CU
away for	[@DJZ?
away from	fF:DJC
away on	ZaEC@9
away with	AH=DZ[
axis	DZI=LW
axs	dTG7IC
aydın	RE<]J>
aydın ⏎	RE<]J>
ayuntamiento	V[U9<3
ayuntamiento de	V[U9<3
az	U[IXL<
b	NX?E6]
b $	lF?=J9
b :	EH8:9d
b b	DaIFV:
b f	@R;UFZ
b is	RM[BG<
b on	;cGJJP
b v	:@bAEM
b ⏎	AP6^@Y
ba	>XC:Bd
baby	NPK.GZ
baby is	PH<?AZ
bachelor	FDJLMd
bachelor of	HHJMNa
back	0AbFN_
back !	MK8[T;
back .	?VTQMJ
back and	3OORUW
back at	>R_[@0
back by	YOR)MK
back door	J:?H[T
back for	LcQ=M?
back from	8WB?[K
back in	UQE:7Y
back into	RQZCA=
back january	]DP@>O
back of	N5S;Af
back on	8<fD1_
back pain	L=LKNe
back so	7YB]EI
back the	DFg>=H
back to	8Nr=(K
back up	K@BD^S
back with	HRV>:U
back £	d;IR=2
bacon	<T^JD=
bacs	;=g<HQ
bad	1R1V^F
badge	9dE[K4
badge .	A^EGX:
badge is	=8X]HU
bag	1YPaRE
bag .	;TE^<N
bag ⏎	AGZE[>
baggage	:=Y:P_
bags	DC42Wb
bags are	?CIB?d
bail	KNC8Ga
bailiff	bYE<B@
baja	:GAY9[
bake	=>AB=f
bakery	UUHJX9
baking	>>?FDe
bakker	YQ9>BR
bakker ⏎	>VBDI[
bal	FaQ8?C
bal .	V[@CF?
balanc	e@43SQ
balanc payment	aN7:IP
balance	KE4t3I
balance $	H/J_8W
balance .	FJI^5P
balance :	:_Ic:=
balance after	bED>HN
balance at	>WHFB]
balance brought	NH^JJ:
balance by	UGA]I9
balance carri	?GKCGc
balance due	t?2;?B
balance in	F>CSG^
balance is	i1CW@,
balance nil	;DDfM<
balance of	QR>UR:
balance on	1E.b;e
balance owing	eLEAMA
balance £	H3JW;[
balance ⏎	45-[Dn
balcony	_?FA_7
ball	Y<FOEW
ballarat	@NAAaE
balloon	MX;>Y9
ballot	?369=q
banco	j=7.EV
band	]9@PQH
bandar	HKLhK@
bank	O>fKF@
bank .	FYOY;B
bank :	M]X=?4
bank account	QBcID<
bank ag	?>DALe
bank by	:<p:>C
bank card	;QF>[V
bank credit	UL?UM?
bank detail	V;f:=/
bank has	WXI>NM
bank holiday	HC_?GO
bank ltd	P@PAK[
bank on	f1LTA2
bank or	I@KKNa
bank said	bFEELB
bank statement	=>RDBe
bank terrace	XT>AY;
bank transfer	UK_N@0
bank will	]959c2
bank within	=DR_F>
bank ⏎	"ZGU[^
banksia	@DLgA;
baobab	YSO?B<
bar	RLBcG2
bar ⏎	@aGJFM
baraka	aJDJJD
barbecue	QH[IK@
bare	U@;DVO
barn	V[14]1
barnaby	8QdGG>
barrier	R^F@=M
base	W?X8KL
basic	8Rt*<B
basic pay	BFaGKB
basic salary	IHdMO=
basin	CbAZH9
bastien	T^A:9;
batch	O7X>TU
batch ⏎	?EaFKO
batteri	LdD=:G
battery	SX;5XJ
bay	[?8O7[
baz	a@;KQ=
bd	;6EUHf
be	JUZH=N
be $	6J:XIa
be a	DbEB?Q
be able	P[=;SF
be accept	aEGJKF
be added	CFcDKE
be allow	;^@@IY
be announc	S=FGUS
be appli	AaIYL>
be asked	YI=QDU
be at	=5[68h
be auction	W[DDH>
be available	@NLMM]
be back	Q5W;:a
be bill	RT3M=Q
be cancell	jM42I6
be carri	@W@BEX
be charg	_["S6B
be claim	^Y?BKA
be clear	hDB@F?
be clos	C<6VBg
be collect	S.WV8T
be cover	aNMLL=
be credit	1+mG:R
be cut	fFDHG@
be debit	Y61fF3
be delet	<fIDD?
be deliver	0IM2]_
be driv	AaKJHD
be empty	5pCB?0
be extend	BbGLMB
be for	IaMKNA
be given	TYN8Q?
be grateful	i=?BH<
be had	;HEJd:
be hand	VE@6<a
be held	S?;CRa
be here	[=;BIW
be in	Z;V@AQ
be includ	:FdHKC
be issu	G7]UDI
be kept	MF=ZBX
be left	aNDGJ<
be levi	FAAEJc
be limit	DaLMMB
be lodg	pCE8>4
be look	V^FJK9
be made	AIfQ??
be mail	H0^V@N
be no	2LY=<c
be oblig	fA<FHA
be off	5J;=<l
be offer	NiB@F5
be on	-QROUa
be out	:f@CCM
be paid	O)y;C'
be pick	==WDDd
be post	;Ba[B9
be present	@EaZH;
be put	_GU*Z3
be read	SQB[M>
be ready	UT?ZL;
be receiv	^>EIX<
be refund	-7iVDH
be releas	@;aREV
be remitt	V=[CG?
be renew	EH8H?d
be replac	=OCFGa
be return	@Z]:HM
be seen	=K[JOQ
be sent	Y7b2DJ
be settl	]@AA]=
be shut	:=CBIh
be sold	UBE?]>
be suspend	TE=B_:
be taken	XD"dAM
be there	89^>E]
be uninsur	@QIGLX
be used	-h49IV
be valid	JaLMKD
be with	Q(_K2S
be withheld	cFBBM>
be work	X?JNJ[
be your	VcA>@<
be £	M?8[VT
be ⏎	=J]UIO
beach	aU969P
beacon	-M;X?]
beagle	PRG6KX
bean	2L2?Wa
beantragen	=V@A@V
beantragen sie	EbHFK=
bear	R>3;aW
bear the	J;=JYa
beatrix	ITVC@O
beatriz	Qd8WB/
beaver	aG>PG?
beaver valley	aG>PG?
because	FYa]A)
because of	2Sf2UE
because the	_T5Q?8
because you	<5SkGJ
because your	I]_7E6
bed	aS@?>O
bedankt	>7@XEa
bedankt voor	>7@XEa
bedrag	]1dR2"
bedrag staat	6Bh=GA
bedrag uiterlijk	j@5<G>
bedroom	RK=S[:
beds	>W=?Y;
bee	KQEV@T
been	BRHjN<
been .	[EF@BV
been a	2OKSRU
been accept	OH_;JF
been award	6=n?G;
been cancell	9;CkG:
been due	:BCgH>
been forgiven	?FGcLB
been grant	=dT<K>
been in	cDFFC>
been inform	GCHLNa
been made	aA?JBQ
been on	V^KML=
been paid	a+NS9G
been paying	?gFF?@
been receiv	e?9<[5
been remov	>K@dNE
been renew	QN=L@Y
been select	=E@EeC
been sold	6@hAJ>
been taken	=GUSIY
been told	=K8UD^
been withdrawn	;BTcI8
been written	TII[N8
been your	MgA;=9
beendet	=T<_H9
beer	W@EJYN
bees	IGX>GV
before	oS:0h%
before .	H)NdOT
before and	67<ea5
before april	QK8>@c
before christma	PGVGV=
before dec	LEZ=WB
before december	WV=8LM
before feb	FS=A_D
before february	M=R&lB
before i	p9@:99
before it	B[<YX1
before jan	S?R<WM
before january	Y(PEc?
before june	BbFBCF
before march	CYA8a1
before me	EAMLLa
before midnight	3TAQd8
before or	TQ=C9T
before send	cM?IKA
before september	E^YJL<
before tax	7aa@EN
before that	*}:7:4
before the	dT,8[7
before then	d^(&6G
before they	Z[@JFA
before this	=_DZHK
before to	L>>@YX
before we	V6[GR<
before you	bDFL:L
before your	X@G]H>
before ⏎	Z]6/Y8
beforehand	U_021R
beforehand .	VP:@AX
befristet	=^CFHO
began	=V8X<X
began on	=DGDFe
begin	S<JCM]
begin .	a9[1DI
begin :	CHEHMa
begin february	hC>A<E
begin on	/IJ9cV
begin ⏎	@RSGDZ
beginn	gB=32Y
beginn balance	3C=AKq
beginn february	e>@;LG
beginn with	dB@>EC
beginner	ISM9IT
begleichen	k98;>8
beglichen	9;@gIC
beglichen .	9;@gIC
begun	7OAdF@
behalten	?RTCHU
behandlung	dCABH?
behind	j=@@RH
behind .	l=C5F>
behind the	5=PW^T
bei	a3JGRT
bei .	[NK:HN
bei allen	bGGIL>
bei der	H/cQ@G
bei mir	aA:CGT
bei uns	OS=Z9I
bei zahlung	bHDEAG
beim	Ya4DDF
being	L^XG=>
beitrag	a@%T;U
beitrag €	IB;aGT
beitragsnummer	_?7XE7
beitragsnummer ⏎	_?7XE7
beitragsrechnung	bB=>CJ
beitragsservice	_?7XE7
beitragsservice rundfunk	XC9[G<
beiträge	@E?eG7
believe	CaLLIE
bell	NYFK3U
bell ⏎	?_DHLM
bellerive	I_EOG=
bellwood	<Z^KHA
bellwood ⏎	>T_LKE
belong	^:PUFB
belong to	[;RVFC
belonging	IbLMJ?
below	T<?B^W
below .	YP3>c/
below and	MA>JCb
below by	^;A8Ga
ben	OD^KD>
benali	YK>79W
benali ⏎	aUE@H7
bend homeowner	QJYJH>
beneficiary	<K_BEW
benefit	=Cj72Y
benefit $	3:iBCO
benefit .	>AeBN@
benefit amount	=HaIHI
benefit centre	SGWEL?
benefit statement	CC<GKd
benefit was	ZDS?L;
benefit ⏎	ECa5Ea
bent	E5GCW^
bent u	XBE8I^
berechnen	iM1?G9
berechnen .	]T<GJ=
bereit	F?R]V6
bergsig	_K<85U
berth	XO6T6L
berth d	RMK?EW
bescheid	Y4e18-
bescheid über	MAaAE=
beschlossen	_>NAE=
beschlossen .	_>NAE=
beschreibung	AJIGMa
best	=PaC?X
best .	bF>>GO
best wish	.R[OIU
beste	IaAW<G
beste meneer	@YJH<V
beste mevrouw	I^FU3?
beste ouder	_==AHR
bestellen	?>?FdA
bestellen sie	?>?FdA
bestellung	<<aNDX
bestätigen	0?0m;N
bestätigen wir	D4CbKT
betaald	16hC6L
betaaldatum	F:Qa:>
betaalt	Z9:YFQ
betaalt u	V:>ZGS
betalen	c/EUN&
betalen :	Y@=VD@
beth	_V>99F
betrag	g?:XD6
betrag bis	i9L8D5
betrag eur	N?@ZHP
betrag von	aHH@HC
betrag ⏎	AGGEKa
betreft	FH?ACa
betreft :	FH?ACa
betriebskostenabrechnung	O=a8E;
betriebskostenabrechnung ⏎	VFT=HC
beträgt	d<>[H0
bets	Y?KFB[
better	:hMI6P
between	42a'To
between :	@S[JDK
between am	<E=BBk
between and	E)SE6k
between december	?BCANd
between february	7?BHQb
between january	;=?H[a
between march	<>YCZL
between november	CLbDIB
between the	aR=FFI
bev	L=<P=a
beware	@OW=GV
beware of	@OW=GV
bewoner	949QaW
beyond	Lz)27)
beyond the	Xh6CF8
bezahlt	JMRS8J
bezahlt .	S9Q;IZ
bezwaar	fDF9GE
bh	FLJCMa
bhd	DJKhKI
bhd .	LNNbO?
bhd ⏎	FJLfLF
bho	NNN9Og
bho ⏎	NNN9Og
biarritz	ZXADG?
biarritz ⏎	ZXADG?
biblioteca	74Y?Ba
bic	<@B@Im
bicycle	5O^:?V
bid	aQB9CL
bielefeld	Z?IVC=
bien	L0Kg;E
bien reçu	C>XWIT
bientôt	BaBVH<
bij	]&E:Ja
bill	g6%o2>
bill $	P4SGBa
bill .	?FGaLR
bill :	F^QH>R
bill again	PTFUE:
bill amount	XK@TN<
bill date	mL/>EB
bill due	BJ@eK9
bill for	b87[O2
bill information	USMYP=
bill is	J<6cHL
bill no	TC?]K@
bill of	L6-g:O
bill on	MFCaHB
bill period	aZA6L7
bill to	aM08OR
bill which	=LFcLB
bill will	[C;[A=
bill you	3i:]=>
bill ⏎	V0B>9d
bill's	eJA@HD
biller	cLH@LH
billet	UDZ43X
bin	F@9Z;d
bin .	CEV_J?
binnen	pI/6:5
binnen eine	cGBFJF
bins	d:4K4X
bins will	R@CZMI
biology	=CGHKf
birch	YCFQJ<
birchmount	aA=IHQ
birchmount garden	bB=IHO
bird	@.DKjG
bird of	FFZ[J:
birth	7]?5Ga
birth :	8ZD>FX
birth certificate	Z8IBL^
birth date	KdMLL@
birth lieu	NaNNM?
birth ⏎	HWB@EW
birthday	P^..KL
birthday ⏎	aYDIC<
bis	LY=.gI
bis .	DGN"cV
bis :	F[<V>I
bis bei	h>:=J@
bis dahin	ZL;aF3
bis einschließlich	QSX>DA
bis spätesten	M[a7E1
bis uhr	96>ASf
bis zu	=<?@f@
bis zum	ZOL)UD
bis ⏎	=f1LTB
biscuit	;W+OKY
biscuit .	>=GCW_
biscuit's	KGAe?7
bit	L^FI4N
bite	r<;8@2
bite :	hDBDE:
bits	]KIKS@
bitte	[A"D?k
bitte beantragen	EbHFK=
bitte bis	]>)/+e
bitte geben	VCD>HZ
bitte sorgen	XA?FDW
bitte zahlen	O<);_T
bitte überweisen	a92aB0
bitten	p4'R?0
bitten um	a;6WD8
bizum	T78[;7
black	P=;<6f
black tie	GDGIEa
blanket	ATVaD2
blatt	SBA8Ga
blazer	PD@?ZQ
bleiben	:L:U?]
bleibt	W4Q:<X
bleibt die	S@BHFZ
bles	^4/R_3
bles you	a85:]=
bless	5F9;gO
blijft	:HB<Ee
blijven	Ic:9>F
blk	TM<ZB=
blk carpark	?SIZID
block	]B9FOV
blood	)M755t
blood test	AAGHKc
blowout	?CCGb?
blue badge	<PBWJU
bluebonnet	RWE>a:
blvd	C@SBIc
board	OEX2aF
board has	PDQ[F=
board of	SY9>@U
board ⏎	;R_BRE
boat	aW4GT0
bodily	FbNNOA
bodily injury	HaNNOD
body	[G8YU=
body corporate	_D>XD6
boete	:a=_?6
boiler	-_6J@^
boiler care	@RCALa
boiler plan	@RCALa
boiler ⏎	@JD@Mb
boise	WL@NFS
bon	4136fX
bond	@Hd,RM
bond matur	?aWEGA
bonjour	5UcM#L
bonjour inès	ARWVA;
bonne	<=T;WZ
bonu	;,m2QW
bonu of	AE]KY?
bonu ⏎	>=[CHa
book	<F0I__
book .	CPKU<Y
book :	_>@?AQ
book a	7MAAgB
book and	9_8Z:K
book before	3===kP
book by	&Q3:u0
book club	XBGB?W
book confirmation	TJM[L>
book day	CFLIHa
book for	[GV@-P
book form	MB@bI=
book in	D?HHS_
book of	HDYNZ>
book on	_]P7;3
book online	;LHMGb
book reference	KCMGJb
book show	]==[:9
book the	V<HATU
book with	I:C@Pb
book your	O@HDN[
book ⏎	NII78b
booking	I]>?a9
bookkeep	cH<AGG
bookworm	7WBHFb
booster	V4:7U^
boot	K7QQXQ
booth	aBBEV<
born	'@W0Jp
born august	B]A:HV
born may	8ECV[V
born on	?<ECMi
born ⏎	7BY9Cc
borough	IOQa=E
borough council	Y<QALP
borough of	=YB]BM
borrow	IM0fQ;
borrower	V/9V=X
borrower :	S4B^EK
both	bKM&>O
both parent	?WJFK]
bottl	69YA^R
bottle	<@BGW[
bottom	L^FYG=
bought	=~"8"A
bought .	j=;?B8
bought a	>cJIEF
bought by	?g=A=@
boulangerie	5>O^VI
bounc	bG?CGE
bounce	eHC5CO
bounce charg	gDE6EE
bowl club	Y@FEAY
box	<MIQTV
box .	S[8W>>
box :	UA8]FA
box and	<YGERS
box below	CCNNNa
box for	JDaBC?
box is	8a?aE9
box office	U7XAZD
box ⏎	aP=?TL
boxe	/KBaVS
boxing	X=D>Z>
boy	M:G_?L
bp	C6E9In
bpay	WA=YG?
bpay biller	cLH@LH
braai	M@D;b=
bracket	WMS@DF
brak	>KLaJ@
brake	EPH<M]
branch :	=C?>Jf
branch by	aGE9KP
branch treasurer	8AVYET
branch ⏎	OBPa1G
brand	A:];La
brandt	Wb5:#O
brandt rawcliffe	Y^F-4F
brandt ⏎	R]@F3J
bras	;@DAGf
brazo	IB[[K;
brazo steel	IB[[K;
break	RYGTI:
breakage	^BUED<
breakdown	6iUP=/
breakdown cover	7^CaA4
breakfast	NKDM9^
breast	E?INLa
breeze	I]AVJ?
bremen	E<X2:a
bremen ⏎	T9T?FV
brenda	[JUEJ@
brendan	aECQJB
brian	UWJSK=
bridge	[-;K3a
bridge street	e:EBGJ
bridget	PUUP;F
brief	;N@WEV
bright	O@OSCV
brightmoor	UY=XG:
brightmoor energy	UY=XG:
brightwater	EDQdN9
brightwell	^]8>MC
bring	S5GBNa
bring a	MHT+KT
bring it	REWM4O
bring the	cBG2TM
bring this	F8:7fV
bring your	PK:NPU
bristol	:ZDE[R
bristol bs	?[GHMT
bro	HgLUK5
broadband	Sa<PO/
broadband ⏎	SdC=A;
broken	P6aE@L
broker	ZV6RR/
broker ⏎	Ma>U>;
brokerage	@HFDAd
bronwen	9H[HF]
bronwyn	7THWBZ
bronwyn ⏎	=VK[E@
brother	c//aG@
brother sister	XFCZG=
brought forward	G=ZFBY
brought to	M[BIa8
brown	LQ;9>a
brown bin	TV<<AQ
brown ⏎	ECLKMa
bruto	56n<>7
brutto	8=^=D[
bs	8^>?C[
bsb	=LZCO]
bsc	BDKKNc
bst	MNOcO=
buchen	j?5F;1
buchen wir	_I>TI8
buchung	>>?@Id
budget	U?T@FU
bueno	?[[PG6
build	8aGS/[
build society	4YO[3R
builder	8SCB?d
building	:a@WI6
building and	CPJaO>
buiten	=Q>=Ba
bukit	:Q@_CZ
bukit serai	@VDXEU
bulb	TIEC_<
bulletin	@WW@FQ
bundle	YGB9?a
bunk	bDEFFA
bureau	IOLU7Q
burial	iW-R:2
burn	E=9U[R
bursar	bCSFB>
bursar's	LEUaC4
bursar's office	LEUaC4
bursary	9?lU=6
bursary of	:FfAKC
burst	>A[CD]
bus	dH**F[
buse	9<7F;l
busines	SK]"TM
busines !	[IJ<NR
busines .	WJ@@[F
busines day	>HcGLA
busines on	S=VCGL
busy	JgCBC6
but	nO6)1X
but i	c>C<DP
but not	VKE=K[
but only	9]JC@U
but the	kL24BC
but you	WQ?/@Z
but your	LaAXE5
butcher's	DA^AY>
butter	J/<=]^
button	]EAE?W
buy	8ZF4s'
buy a	CdHGE?
buy now	U=CE_=
buy the	TZIDR;
buy two	D;CCc@
buyer	B=H0^a
buying	EaDFX9
bx	F>=VMa
by	d6^5QN
by !	CdEDD=
by %	=<Z^W8
by .	f6b98G
by :	ZGFa:?
by ;	JRGaM@
by a	C.UM?b
by am	;@A]D]
by and	S<QFTR
by any	X@JGJZ
by apr	J=@=Gf
by april	aOD"FW
by august	O.dP=Q
by bank	JPaCH?
by candlelight	<FB@Cf
by card	'3.s9V
by cash	iII=K@
by cheque	6[Z>CU
by close	bHN?=4
by credit	DHEMMa
by dec	f(d.%?
by december	=)j'U^
by direct	:9Aw?G
by election	BEKLKa
by email	>K_IMN
by feb	_?R=a7
by february	P#O=c_
by fri	a:>::Z
by friday	UCF-P_
by giro	Z7DWGU
by half	_@CDCR
by if	MBB?Ka
by instalment	bIBCM@
by itself	1L:a?Y
by jan	k:M<N=
by january	a"O6cT
by jul	cKNFO>
by july	CIa;<V
by june	EP_17R
by law	7UFHGa
by mail	RaGCI8
by mar	MQE8FZ
by march	OAF"Sd
by may	]a>&G?
by midnight	aB@C^;
by mistake	aI:VL>
by monday	^d<F>3
by noon	9N:=aW
by nov	@7Y:[T
by november	Kh9-2Q
by october	Y@T:?M
by on	6f:]B7
by or	qH21@C
by our	Y>>V?K
by paying	h<HDG=
by phone	iIG5;I
by pm	dH7?;O
by post	[5@GD^
by sat	eEBE?B
by saturday	[@?LEZ
by september	BXZE@G
by st	A@B]Ca
by sunday	aCCFBD
by telephone	IFaIJ>
by th	a8V.SB
by that	L_65FQ
by the	g>EHDN
by then	ll)%="
by this	bSL>O<
by thursday	^R>=GM
by to	jDD;B<
by transfer	OFE4YY
by upi	SDF]K=
by wednesday	aLAGAE
by which	S?YGKB
by you	aa/4;G
by your	;ETg?D
by £	ONaMG7
by ⏎	n>QBB3
bye	[SLJM@
c	FQCEAf
c $	dEJ<HS
c .	Ba8B=V
c a	E=LAW_
c c	MMO?Pc
c to	CHJEIa
c xx	I=[WDB
c ⏎	A]I?:]
c'est	YZ99AL
ca	EPZW9G
ca $	9=eS??
cabin	^<;4YR
cabinet	i;=8F?
cable	EY>ZCL
cable ⏎	A]A[G?
cactu	a9X5E:
cade	K<MOMb
cadeau	6e,PP4
caduca	4i75a3
caduca el	4i75a3
café	CQD@b8
caisse	P6Y/RT
caisse d'allocation	Q>U<DU
cake	TOR8AS
cake .	bFB?S<
cake ⏎	INYB5V
calculat	;HW@M_
calculation	9?X=]S
calculation for	?KaAMT
calder	1RHSXY
calder joinery	=GXFHY
calendar	ZNG88T
calendar year	cA?@IE
call	CW4"^e
call .	KLb)<O
call :	cJ9LLJ
call for	RM>G?Z
call in	^G?CUB
call me	7c@@^9
call off	2iL8;8
call on	XC/?@d
call or	aYJMJ@
call out	r<;>90
call the	L1>TEe
call to	[HLI:Q
call us	>C:<5p
call your	?aXIH?
calle	BP)TPW
calle olmo	DN5N>_
calloway	Nf8@C@
calloway county	Ca=EGQ
callum	MO)a3]
callum ⏎	XY7ABR
came	QKga""
came back	a:a;<7
came from	IAd:H?
came in	G.+q;=
came out	[PX=B>
came to	gCM1;I
came up	8TcDAD
camera	Q396X_
camille	:UFFI^
camp	b71ROJ
camp ⏎	a?BPPB
campu	aQD;GS
can	JZ@?LV
can apply	ZaHHN?
can ask	aX?FG9
can be	8XU8YF
can change	27AYGe
can claim	A@ELGe
can come	P;ZGFU
can do	KU<AYJ
can get	;TEYDU
can give	U@?BQ[
can go	@O]6WK
can have	J3YEUW
can hold	a::BZ9
can keep	VL8aB3
can leave	VaDHC9
can only	NP<>OV
can pay	a>E?AU
can see	O[>=DR
can spend	;KFCBc
can still	OXF5WK
can stop	NG>_V2
can switch	^YH9C9
can take	GAP7=c
can u	eC@AF@
can use	HbHIH?
can vote	QBAa<N
can you	SOI33[
can't	C~3"?B
can't be	FuD./9
can't carry	U_EGC8
can't come	M<BACd
can't do	=aDDDT
can't extend	EaJKIG
can't make	M4XD=Z
can't refund	DaKLJF
can't renew	FdLJJ?
can't sell	GaMLFE
can't take	5BDKY_
canada	OF]9BP
canada ⏎	ZK@BHS
canadian	D?IHDc
canal	:P<ZVH
cancel	Q>5g@P
cancel .	J/>]Bc
cancel any	e5?U=?
cancel in	7iGC>>
cancel your	T?A[IL
cancell	)@V~(8
cancell .	F<>iG7
cancell and	a77aG5
cancell on	D<^XID
cancell with	<QL[FD
cancell your	=@>bGS
cancell ⏎	,;YiEH
cancellation	QC@cG9
candidate	VN=B;U
candidate ⏎	O>AIEa
candlelight	<FB@Cf
cannot	HbB,WK
cannot be	8bB>PT
cantine	ZA7VA<
caoimhe	ABbGHD
cap	N[O@DO
cape	MBPTZ=
capital	[<)WBP
capital credit	MH9QGY
captain	RU=[<@
captain's	a??U;>
car	SD6TUK
car .	UIa<K>
car insurance	Y=@:O]
car loan	[FAUG@
car park	]M?@SH
card !	N:?YBa
card $	;Y@>@a
card .	W:EXKN
card :	]SALE8
card and	MEU7SU
card are	aOMIPF
card as	L2D6Hm
card at	H[CYA>
card by	4&m(aJ
card card	H9LKNf
card detail	=a>A];
card ending	OZ9^(>
card expir	AWH@FS
card for	Ya9=>>
card holder	XT@EV<
card in	7X@TAT
card is	KHZN9L
card need	BKHD_?
card no	WYRK>6
card number	_^D8V4
card on	PURS&C
card or	ZW?CU;
card payment	CI?dID
card says	?KFEK^
card statement	OL>aJ9
card that	=]I?GW
card to	bHE<JN
card was	TYaA=5
card when	<XG^HR
card will	c@+M=]
card won't	EgHEL:
card you	1Nq1;@
card ⏎	Hp":1H
cardholder	?b?ZG9
care	GP?aJJ
care .	DaKaJ>
care home	@OPAHa
care of	c9)X@0
care plan	>[EY>J
care ⏎	IU?ZFN
carer	SS]3<B
carer ⏎	^>HHIN
carer's	?GeDHA
caretaker	_@;=GR
cargará	^8<QBA
cargará en	^8<QBA
cargo	f@::FH
carlo	_MD@KI
carmen	Ja9<9O
carnet	7b=;>M
carol	*EQ07q
carol by	<FB@Cf
carpark	;PGZCU
carpet	58[BgB
carri	8T"Z,c
carri forward	3EB_F_
carri on	CQ0P4a
carri over	:L=DFf
carriage	>[aJK@
carrowbeg	<K8<Tb
carry	G]'GLU
carry on	Nc98EH
cars	L>CB:i
carte	*s;@L5
case	3QJJ^X
case is	NPCSX?
case no	<CKHMg
case of	?TYHUF
case the	HBLKOa
case you	DcGIB=
cash	G;DjOE
cash .	VMHUN?
cash in	RT<a<9
cash on	8EA^?[
cash or	e60<ZC
cash receiv	DGFc@Q
cash rm	FKKmJ3
cash sale	?KAdDC
cash to	a>R6R=
cash withdrawal	:ZDDG_
cash ⏎	?EHfJL
cashier	?JKrL:
cashier :	?IIgKC
cashier ⏎	GLMbNA
castellano	8]V;?K
castellano ⏎	<GaAGW
castle	7Y154i
casualty	?lJGM6
casualty company	CeLIN<
cat	^M0C1X
cat .	bDC@JC
cat ⏎	WaKGJ?
catalogue	XB@WU<
cataract	V=EHJ^
category	?o<>>:
category :	Fa@EDC
category ⏎	LeMMM=
cats	;bFWC;
ce	DJX)aU
ce délai	RN:9VQ
ce jour	AfECC;
ceas	;lBEF;
cease	6p9B?2
cease to	6p9B?2
cedar	ZQR5AK
cee	HGLdLE
cellar	NP=AaN
cello	UJO<9X
cemetery	cSDDC=
censu	dBEELB
censu date	dBEELB
cent	>OQ^?K
cent je	<[CEIT
center ⏎	TJXMK@
central	OR8;?]
centre	?a@?KW
centre .	?aIHJS
centre ⏎	GgNUE4
centro	JXA@DS
century	>ZGDVL
ceremony	=?[HL]
cert	Wa=ACA
certifi	XL8<;a
certifi copy	K?MNNb
certifi that	>VHDC[
certificat	0g43EQ
certificate	"o2>=d
certificate .	D4EXHe
certificate holder	FaKYK;
certificate is	;aU7=I
certificate no	7hA8EI
certificate number	K9DZC_
certificate of	)W..Ig
certificate will	DOK^L<
certificate ⏎	3a2T?T
certification	_=ABLW
certify	9,Q;Dv
certify that	9-Q;Eu
cess	EJJbN?
cessera	BdEAF;
cette	aU2Z8"
cette date	;^DXD2
cette somme	e::P@6
cgst	NFH=L^
cgst %	NFH=L^
chair	g=483V
chairman	aF=S>C
chamber	WR=KV=
chambre	C;ZV@S
chance	[T=FZ1
chang	N6KN9e
chang .	O[V-Y6
chang on	d>CFIK
chang our	;G<?<g
chang to	=H7<9o
chang your	RFWZG8
chang ⏎	1PFW?a
change	=9@c9k
change .	T8Ka:P
change :	JNNeN?
change due	>ED?Cc
change from	>EECAd
change given	?^BCU:
change or	J>CTHY
change rm	KMMeL<
change the	BY;V?U
change you	LET@JX
change your	NL;NGZ
channel	a9:X=B
chapel	CA=YB_
chara	RcO>C1
chara ⏎	RcO>C1
charg	e5GZ.H
charg $	]GMF@M
charg .	QH=bBF
charg :	M<7aFB
charg a	_WB9A?
charg and	Y>JHMZ
charg for	JWA]H>
charg on	fO3FAJ
charg rs	REZ=HJ
charg to	PB-e<@
charg you	@<j@E5
charg £	>>]0B_
charg ⏎	F4?aF[
charge	lK"N@I
charge $	pF5=<E
charge :	_=7WH5
charge for	ZA>8BY
charge has	J?D]BP
charge is	d77PEO
charge notice	a:FHHN
charge of	aK5=_6
charge the	ORE[E:
charge you	DhFFL7
charge your	_L:TG9
charge £	U9M[>/
charge €	d;6WE;
charge ⏎	M5VJ<W
chargeable	MYEYF:
chargeable income	PLG[N>
charity	3FCL9i
chart	>=JEKh
chassi	GeLBM>
chassi no	HcLBM>
chat	XV=8Z?
che	VXA=DJ
check	U6eE.X
check .	RW:YP:
check :	Z<HXMP
check at	aC8KOK
check by	pC:2B:
check date	[Ea>I?
check for	D=eOA7
check in	[10RDY
check no	I;aDGU
check on	fJN:<2
check or	lHIEE4
check our	fK:LLE
check out	N0M^8T
check payable	fLBANC
check that	@KXPLW
check this	AEMLLa
check to	kS4<>2
check up	A79@[a
check will	3Bn9L:
check your	5YX6>N
check ⏎	<62T@l
cheer	?FMbSD
cheese	5<@OdK
chem	QFA>G]
chemical	bZAEE8
chemistry	M7TUDT
chequ	oFL05<
chequ to	cEY??5
cheque	c7o24(
cheque .	XM9>>Y
cheque account	aJCCEF
cheque by	]?U?B=
cheque for	<=kMA7
cher	cQ1M5;
cher monsieur	[^C8C:
cher parent	[68V=H
chera	JMMcN?
chest	bHEEND
chez	;J=8aU
chf	ZQN;?C
chf ⏎	_3P<AG
chicken	=LDPB_
chief	Y;GDJa
child	_0R)0[
child :	@=GHEf
child benefit	ODR<JX
child's	EL[R=O
childcare	E_?aA?
childcare account	@c=NGH
children	3P:3?n
children's	SPU<RG
chimney	BT<;c>
chiropody	gDCAE?
chocolate	5;CNCe
choir	^G=K?L
choose	'pG3OH
choose a	:]@EUO
chop	D>IVQ_
chose	a;Y9=8
chosen	N5=+Fq
chowdhury	QD]@LI
christma	R-[LRJ
christma .	[PRI?C
christma do	IEbA@=
chs	dCAFL?
chua	aE;]H2
chur	9S?CH_
church	gB8;:H
chèque	T1?W[,
chèque ou	eIC7HF
chère	8dDS?7
chère madame	=[H[E>
ci	<H;V>Z
ciao	FU=a:1
cif	:LI@Mf
cinema	>TFJ[=
cineplay	;T=TEW
circle	Y:??=^
circular	VI?DFT
circulation	:Z?SDO
cita	?T<R?Z
citation	]TKFJ?
citizen	G?DDDj
citizen ⏎	C;FGGi
citizenship	ADC?Je
city	NT?VBL
city ⏎	D^@CVI
civic	MEA;Ga
civil	=LPLIa
ck	?FGfD=
ck ⏎	?FGeD=
claim	#C~:Q;
claim .	Fb_25E
claim :	;=aDG]
claim bonu	Z7A?Hb
claim for	=Cl7BD
claim no	PAT>KV
claim number	:ITVZL
claim on	Z@EXGH
claim receiv	<Ab:CW
claim was	IGaDM>
claim ⏎	KEiN<(
claimant	G5gD9J
claimant :	EC^?KU
claimant £	hL>IM:
clarion	FADGaC
clas	=pQ+?G
clas .	=R^FHE
clas :	0bKO>Q
clas c	HaKKL@
clas is	VMFK[:
clas ⏎	T?JKJ^
class begin	A@S[VA
clause	RaN>F3
clean	N9ZREP
clean .	:;]LEV
clean air	U=@ZD@
clean and	TcG?><
clean £	LCb=EC
clean ⏎	JCTaG>
cleaner	V@=aD<
clear	nD)a@3
clear .	aC>WBB
clear by	p=L/=6
clear fund	o6:FC:
clear on	AJGcJ@
clear the	NR+O4[
clear this	fLIBI?
clear £	RB<>b:
clearance	;^K]T5
clearview	Z?HIXO
clerk	I;aCUS
click	J@CA^V
client	]>9'S^
client :	^Y8BBD
client account	jE6KJB
climb	:c?D?L
clinic	CG%L1l
clinic .	BAKILc
clinic ⏎	RW3L>O
clinique	LX@YF<
clio	?SC=HX
clio ⏎	?SC=HX
clive	W[EEX<
clock	a>W7I6
clog	F@C]CS
clos	-A:eUd
clos .	4B,w9<
clos :	B=FMJb
clos and	URZCJ=
clos balance	I:1F?i
clos date	YHH@LU
clos down	9AKGgA
clos feb	@Y:QY;
clos for	AR2RD[
clos from	=@CD>h
clos on	8[WDJR
clos the	ZOC?BQ
clos ⏎	HB2aPL
close	__J%C?
close of	aRM;;8
close on	AfV=S2
close the	R=AC@]
close your	?aGIJJ
closure	6<9Y]V
cloth	X:6Q2[
cloth .	W@?D9Z
club	dK3W@;
club account	^[;D<<
club de	DI7d:9
club ⏎	qJ)Q92
clémence	]BEV>;
clínica	]4:M=S
clínica dental	a=;O@8
cm	D<5>Qf
cm ⏎	>E=A?d
cn	=L@]FS
cn ⏎	AQEaI>
co .	ORRaT.
co op	J<aQHG
co operative	TITP@F
co ⏎	aQ>1Ea
coal	P?@@E[
coast ⏎	aEK?T=
coat	SPQDZ9
cobbler's	?ZH]CE
cobra	VJ;?GX
coche	TS?:[=
cod	D?[MYE
code	@B?<rM
code .	JCJHMa
code amount	XKH_N<
code at	DEDHCc
code chang	h<IFB;
code for	K@A>Ld
code on	Y<EHVQ
codice	@aY@G9
codice fiscale	@aY@G9
coffee	<@MZTU
cognome	?TY@KL
cognome e	@>[CMU
coimbatore	=EGB]X
coin	U??UY6
col	aVDGE9
cold	O98RaS
cole	<PTUZ<
coli	J<=;_Q
colin	P>KV<W
colleague	D=BaKZ
collect	_0Fb)F
collect by	UKF[N?
collect from	UQVX=5
collect it	5<YaEZ
collect on	h;3KCI
collect the	@J6aVL
collect this	]G:.F[
collect £	TS1]?,
collection	eLEK(C
collection agency	fKDJN@
collection ⏎	RO=?BZ
collector	kFK?E7
collector ⏎	cKEHM@
college	OLdII2
college of	^XDHG?
college ⏎	PKaL73
colorado	8TJ=Ka
colour	;XDRXH
colour .	CaHTF>
come	QDCg9R
come .	ATaP;K
come again	IMNoN6
come and	?[-LPU
come back	8RPbS6
come by	X7T0;_
come down	SG?;>a
come first	?>IM^S
come home	I=WY8Q
come in	PH^J-N
come into	;^AHLM
come off	dM1]1%
come on	;?Ga0a
come out	a4<c;9
come through	9<XaHP
come to	_Y9"LP
come up	a?BBDV
come with	ILR8SW
coming	Y?E.Oa
coming back	6[a=CO
comme	VQ<=BT
comme vous	DX@CDX
commenc	GaO?X;
commence	XAC@HX
commence on	>IKCKa
commencement	MeGSJ3
comment	J1BB?k
commission	/Ik;GS
commission %	;IdF@C
commission consular	B[TNJ=
commission expir	ATGF>_
commission ⏎	>QAEHa
commitment	I=WFYJ
committee	V6E,-h
committee ⏎	Y7XC9M
common	Fa>BBI
community	OPOK*R
community college	a9S9@Q
commuter	CUJJa@
como	TV83?W
compact	@eFIC9
company has	EaLLI?
company will	<BdHJC
company ⏎	FP4M>c
compensation	>Dc8@Y
competition	>>YGE^
complet	1b2SQP
complet by	=bDMIH
complete	5FGaM]
complete .	:;AYJ]
complete ⏎	7HCiC>
completion	GLY7;X
compliance	UI[FA>
composition	_:G@EY
comprehensive	YWF@D6
compte	I0M_([
compte se	RB9[C<
compulsory	=]HLKW
computer	HY>TUA
computer generat	=YHaJ?
comunidad	SP3Q<Q
comunidad de	SP3Q<Q
con	Z]"QF<
con el	Ga;W=@
con la	S;HBHa
concern	:E_QMP
concern ⏎	@P]GML
concert	M8I1-l
concert is	AGJJDa
concession	WPATC>
conclud	8n@BC2
conclud on	=hBJH=
condition	JV=BE_
condition :	FbKKK?
condition report	D@EKMb
condominium	dC>DFK
condominium corp	aFAGHP
cone	S>F@[O
conference	<BQUGY
conferr	A?HLIc
confirm	"9Yt7X
confirm .	7AV[AT
confirm by	>XBEDa
confirm that	);Lh@Y
confirm the	MFB_I@
confirm your	6HaSHX
confirm ⏎	>A_WA;
confirmamo	;<;^HZ
confirmamo que	;<;^HZ
confirmation	+8-Z8s
confirmation of	A@HFMe
confirmation ⏎	;28a>b
congratulation	3)aPGa
congratulation !	3?^SUK
congratulation mr	BBV[Q@
connect	S?KHXU
connection	aD:V=E
connor	A@FCEc
consent	N[L?GP
conservancy	WG<VH8
conservancy charg	WG<VH8
conservatory	];<=a;
consideration	7AED@k
consideration ⏎	@AJH@d
consommation	hC=:G=
constabulary	JUA<GV
constaté	U@CY?=
constaté le	U@CY?=
consular	RQIU8F
consular section	[37Z;P
consult	OXYDJ:
consultation	I=YNDS
consultation ⏎	<GXOHU
consumer	hMK4E@
consumer name	aHGKO@
consumer no	bC@:HQ
consumption	S:BTJR
contact	=NETYU
contact lens	CeKHDA
content	O^HQ@@
content cover	CPJaO>
content will	aFJGMD
continu	IS<TQP
continu on	L^OaP;
continuation	BO@EI^
continue	-f9OX:
continuou	R>IJM^
contract	PhAG2H
contract for	>ZF]H@
contract is	@_BIDR
contract ⏎	S^R<A@
contractor	b;P=DI
contrat	QZ*Q8J
contrat santé	SM:WCH
contrato	0c=4AT
contrato de	9^@;GQ
contravention	a>DABL
contribute	b8==DU
contribution	f>N8AK
contribution $	S?H?A^
contribution of	ZAFE]@
control	=hACYA
control number	?UIH[L
controller	X@FIJX
convenience	cJLHO>
convert	6b=UBP
conviction	P<G[JU
cook	PJD=A]
coolabah	^B;9EY
coolabah bank	[I@?HV
cooperative	YI<PLI
cooperative ⏎	XI<PLL
copay	HG=@Ca
copi	T5W4NS
copi £	SK[?E>
copper	DU:X=O
copperline	OGG8La
copy	%@DTIr
copy .	7HAYBa
copy for	<WCDGY
copy of	;AaDD_
copy to	B?G@Jd
cordelia	ICCaIA
cork	VA<=_>
corkscrew	:SDEYU
corn exchange	S8:;YY
corner	QRW<GL
corner pharmacy	VSF@HQ
corner sofa	UF[<MH
corolla ⏎	HFLGKa
corp .	aE@FGU
corporate	_H?WE;
correct	:J?EPe
correction	NDE?[Q
correspondence	aGIIM@
corrigan	XE?J[G
corsa	8a<Y?H
cost	eTB2GK
cost $	hM5H:D
cost %	AfKMK=
cost .	O[6=OR
cost :	N<F<G^
cost and	NTHYH@
cost of	L6b2VE
cost you	Vd?9Q6
cost £	m12RL;
cost €	:eKCGE
costa	QO8NSP
costume	m696/M
cot	;?Y=@]
cotisation	h%KV0+
cottag	aDTCU9
cottage	YKBSU4
cottage ⏎	V;DOUO
cough	dI:<:O
cough up	l;;?A:
could	h@"/eC
could be	aT>HQ;
could get	SQ@?:]
could have	F>HDeC
could not	/I7TfQ
could you	xG(-3@
couldn't	eQ<6D8
couleur	M=NLNc
council	J]9Q*Z
council of	W]D<HE
council tax	H7Fa@T
council ⏎	IaJO4O
council's	Za@GB:
count	_C%8Kb
count .	TL@B@a
count the	g=ADF>
count ⏎	F?KaL]
counter	a<Fa2A
counter by	f>GCDE
counterbalance	A]JEZ;
country	IV73QX
country plann	BDIMHa
county	GMGW.]
county .	?bFJMD
county council	TOK7EU
county court	YA3RFU
county emergency	?QWGHW
county government	EQGaJ?
county of	K=?VJ^
county treasurer	PGXRG7
county ⏎	RJU:AY
couple	@HJIaC
coupon	6+.6|(
coupon expir	@AGGaH
coupon per	D@JGaG
coupon ⏎	NC@C]D
coupée	<B?ACg
coupée le	CC@CGb
cour	GA]?[9
courier	/67]hN
courrier	XB^>C:
cours	GK;@]S
course	SW8DFS
course .	WN=>AX
course of	>AHIFd
course on	YXOEM9
court	Z5I])O
court .	^NQ=BF
court :	X=DBI]
court at	a7@.6c
court on	:9F=Gl
courtesy	;N:ZSR
courthouse	DECHKc
cove	Y?CLAU
cover	P]/d6A
cover .	Xd:W?,
cover :	7aD_B5
cover by	ED:cHL
cover ends	GcLEH=
cover for	^a?==3
cover from	AGHFCb
cover is	]J>[E2
cover it	VE9_B8
cover on	;[ZQG>
cover start	BXMYJ?
cover stop	@gMAH?
cover the	IEC:Hb
cover this	@PBcKE
cover to	AeIGI>
cover will	>SG]J;
cover ⏎	^I[FL=
coverag	GfNNO<
coverage	>xK8@6
coverage and	JdJKN=
coverage is	>iJJG8
covey	PGAaG?
covey ct	PGAaG?
covid	E9HFEf
cowl	MWBVE>
coût	SDA?:a
cp	aC<?KY
cpf	@KaDLG
cr	E>Z[D@
crack	a6W<MP
crane	V>CHXS
cream	bC?>>R
creat	FAMKNb
credit	"Yp_=<
credit $	K;O1I^
credit .	1PDXUV
credit :	3aWBCM
credit balance	3FUeK@
credit by	R<b;?9
credit card	[-IPXI
credit file	aBAOG@
credit for	@ERbI?
credit is	JX;XDJ
credit limit	lK=7M8
credit note	,f/f80
credit notice	:HfBLA
credit of	&fHX>N
credit on	.6gPIQ
credit s	@CaEKS
credit so	@Ii:L;
credit to	0*rW6,
credit union	W<6FOa
credit ⏎	8VH^5O
cres	T@AOJW
crest	JNX@BV
crew	]W4D<J
criminal	L@NLNc
criminal record	N<NLOd
cros	KW,K7^
cross	IJ4dP9
cross with	MA=b==
crown	UE,HXS
crown court	@=DJEh
cruis	NHA;bH
cruis guest	aMG@MN
cruise	a=;5dA
crèche	P<:Y;U
crèche les	M=;Z<U
crédit	=RB>VU
cs	CIGaa@
cs date	LMNaND
cst	L[OYO@
ct	MG=SDX
cu	a^EBC9
cuenta	a&aO8%
cuenta el	V9BVHF
cuisine	C=FEb?
cum	;YEYHJ
cuota	D,,g2U
current	QdMC0E
current .	PQK[I=
current account	+Ia2?a
current charg	aI=PME
current licence	P^JDG=
current plan	_;E:G[
current read	aILJN>
current year	a>VEJ@
currently	7VYEDX
curry	=QB]CN
custom	L@:MP]
custom ⏎	MDA4Cb
customer	;IFEcZ
customer :	;>VKBb
customer care	;>aB_A
customer id	M_I<MH
customer no	bFJ=NG
customer reference	4:[<Lb
customer relation	IHS@NW
customer your	:^4Na3
customer ⏎	.O.YT^
cut	I@QTWF
cut off	]/a,6O
cx	XSPGI@
cy	N<MOK^
cy ⏎	N<MOK^
cycle	gQL/92
cycle :	d?DBJA
cylinder	R;MO@V
cylinder ⏎	VA=SBQ
czech	S^LHK?
d	;^6Q<a
d .	GV:XSF
d c	K@LKNa
d o	A9IDKh
d ⏎	IL:XBY
d'activité	9DaAAZ
d'allocation	Q>U<DU
d'armor	NT@;AX
d'armor ⏎	NT@;AX
d'assurance	BTX@EP
d'habitation	hEA<EA
d'habitation sur	dFF>GC
d'ici	^U<-7L
d'un	JX>VY2
d'une	C8==aR
d'échéance	dVA5E9
d'échéance ⏎	dHI;JG
da	Xe;7M;
da .	U?=HG]
da sie	UYIGG<
daarna	QhL17'
dacosta	@7HJKh
dad	QYK78T
dadar	VA@YKG
dadurch	Q:U;JW
dafür	b?P=G9
dag	=_:@?T
dagteken	X=OS?;
dagteken :	WC;WFC
dahin	ZL;aF3
dahin können	DAIcL=
daily	fWEF6:
daily charge	gJC<I=
dak	?AT>a<
dal	<U3f=E
dale	Z7]2XH
dale motor	[FX=M?
damage	?a_?BD
damansara	INNcNE
damit	7QFa9N
damit ist	=@AdIB
dan	Nf27%Y
dana	:TC]HI
danach	ag3B>"
danach verlängert	AaHGFA
danforth	KVEJ@W
daniel	[LP=Y:
daniel mokoena	GEZZE>
daniel t	X7T>BT
dank	<71i;Q
dann	Ya)2S9
dans	V@CAYN
dans la	XHDCY=
dark	9UFQF]
dart	aCV:F=
dart dale	[FX=M?
das	O=dE"O
das geld	Z7WPF5
das guthaben	2Am<G?
das nutzungsrecht	BU@]K8
das verwarnungsgeld	GC<bH@
dass	WMDW5?
dass sie	TV?:HT
dat	W[-H5P
data	EOb%LR
date	VU@P7Y
date .	/Z3h7M
date :	BGPQBa
date account	aMKIMA
date amount	b9Y0C<
date and	]MI5@U
date by	aCEFMK
date dec	HC;aD>
date december	]YT9C2
date description	NC==Md
date feb	WA;[GD
date for	oA1,9I
date in	H>MLMa
date is	L=<=Fg
date issu	6Z>;EZ
date jan	^8PMCJ
date january	DYaU;@
date july	WKG@JS
date jun	jUJ@N5
date june	G?HEMc
date limite	n;88?6
date mar	QaMKL=
date nov	WJ=RMD
date of	ATDK?^
date on	>H9NDb
date rs	fG@?MA
date september	^@JFNT
date to	dCFAH?
date transaction	JIC;Ma
date without	bDA?GE
date you	SaJIM=
date ⏎	[QMM<B
dated	5<Dm3Z
dated :	CFIJNc
dated december	5=OaG_
dated january	9=4lBH
dated november	P@C^J@
daten	:C^EJX
datum	QRKC:S
datum :	K3TOAV
dauer	3A:??g
dauerauftrag	^@?CLP
daughter	VHPH7R
daughter funeral	fH?KKA
dawn	K5DDEh
day	Na2+X[
day .	HKa>8[
day :	BEY9[O
day after	^Z<.<J
day and	UT;5QS
day april	?^GJ?R
day as	XYJFK@
day before	XN;X;E
day blowout	ADDGaC
day december	aCA?OB
day feb	P>IA]N
day february	NMFI[?
day for	_G0JOG
day is	T[18JQ
day march	a>CD?V
day new	<HE@De
day of	2OSGQ_
day or	=[TGKL
day spa	A[LIW;
day to	^X@CU5
day trial	>ZEGXA
day with	8N>UI[
day you	>aO=<T
day your	U^JHJ;
day ⏎	Y+7;R]
days	bY=?<J
days .	OD"XaW
days after	Z@?DEZ
days ahead	cY?9H7
days and	IX];=G
days before	?O>i<1
days by	BMaDKF
days for	@BGJDd
days from	VO9;UP
days holiday	SX?JMP
days i	Q>@SW?
days later	PUUHG?
days left	4q>;;4
days of	VNW0NK
days prior	Z?HGNU
days so	k9;>DM
days that	QcO@F4
days to	>FUDaR
days written	=ZNMNT
days x	NHB]H:
days £	aIT>H=
days ⏎	H]R2PN
dazu	A<DBUb
db	=QFT[>
dd	P^O>?L
dd k	[FX=M?
dd ⏎	GaSRM>
de	CR>JTS
de $	gAE>C<
de .	H_MZS"
de :	C9:UBc
de alquiler	P[AVJ<
de bic	;HIFMg
de contravention	aFGCDD
de diciembre	J%aZ-K
de décembre	_AWTB0
de emisión	PAI@LZ
de enero	V*X<RP
de fin	QVX=D=
de fond	bJE@HE
de garantie	@^_6;6
de h	6:<;Th
de junio	Y[:8DE
de kies	P=:^A9
de l'année	WC9;XO
de la	WVI@"P
de linde	[N68@W
de loyer	=FCeH?
de m	E@BcD<
de ma	a>HCKX
de marzo	UTFI2M
de mayo	VU;7ER
de maître	dAEDG@
de naissance	EgHGH<
de notre	Z?BSG@
de nous	[c@5E8
de noviembre	^95=>[
de pago	[A=9DW
de paiement	ZFZFI7
de propietario	U84R=U
de que	UZ7N@<
de saint	RH6H7W
de su	RUZ8F=
de séjour	EdGFF:
de temasek	LEB]F>
de votre	JXWRQ0
de vous	SUD?DS
de wit	3WS2BY
de y	a2;O[;
de €	X"Qa]"
de ⏎	Q;UN@V
dead	SZ<J>O
deadline	F.-_a?
deadline .	9BA^Ea
deal	-HB'vE
deal on	ALF?aR
dealer	<aDCZ<
dear anke	]UB@HB
dear anneli	aQB@H;
dear brother	_CFTG;
dear callum	WB7]BP
dear customer	9_"UaI
dear declan	ZT>>CM
dear dr	4Vd<FG
dear famili	><DJEe
dear friend	XA8T^A
dear hannah	>VF=La
dear homeowner	AXDK_:
dear investor	IAU?]?
dear margaret	gJK2D4
dear mdm	SFT<?a
dear member	OM@c7B
dear miss	-G]OE]
dear mr	TdFE6C
dear mrs	=]cV86
dear ms	;YRN-U
dear neighbour	U19?aS
dear noreen	^PD>@M
dear oluwaseun	ZG=DTQ
dear owner	LPDaF<
dear parent	]8XV4=
dear policyholder	T@TTNF
dear reader	1R8_OJ
dear resident	L6SEYU
dear sir	Y@AIVL
dear subscriber	]K:W9:
dear tanvi	ZFBWG@
death	JORB@Z
death benefit	@>XKJ^
deb	T<EaH9
debe	_M16X8
debit	q""o7@
debit .	-<?jVO
debit :	QI<WJL
debit card	C[>7?Y
debit credit	;I?aNP
debit date	aECML>
debit for	lB50IS
debit from	@?7lJ5
debit on	HB7k@9
debit order	sB71A2
debit so	BIIbK:
debit the	SWC[M=
debit went	=AaUIQ
debit ⏎	^FW7@I
debt	{>)K4+
debt and	bLDLM@
debt recovery	dGEFHE
debt to	^WIAI=
debtor	J@AaHA
dec	U"PTLT
dec $	a<IT:(
dec .	R/WQ.a
dec :	:9<c:W
dec ?	nA:8:;
dec and	E82fa0
dec dec	M<]?@Q
dec is	]A:XA1
dec or	YA8>?[
dec to	T>7];O
dec £	_E;RG:
deccan	HW8LBW
deccan bank	KT;PES
deceas	EAaGGJ
december	Z0aBNK
december !	M<L?Pa
december $	G?PU=W
december .	U'lDMB
december :	S8TE?V
december ;	d9R7?D
december ?	iDD==;
december and	c5C=I]
december at	5BTCJ_
december between	>BZIGW
december december	:HY>?b
december for	XCN=Z5
december has	DD?_LT
december if	M6@HDc
december in	a>APD?
december is	:@N^DW
december op	V[W=@2
december or	@3c87_
december so	n6DL41
december through	V?CF;_
december to	7Vb">X
december unles	RWTBG>
december with	UB@TJP
december £	OM)T6]
december ⏎	F;PTH^
decid	1U8WSW
decid to	?YH^H=
decision	39]U=_
declan	cR<-8N
declan mulhearne	]VBEG>
declar	SXWCF7
declaration	BdGGJE
declaration ⏎	DeKLL:
declin	aV>GG:
deduct	K?MO>^
deduct from	^O;JOO
deduct ⏎	HF@FLa
deductible	<kY:D@
deductible $	8eY=ED
deduction	Q2iS7-
deduction of	7EgBIG
deduction ⏎	V:_8D?
deed	E98]C[
deed ⏎	AAGIKa
default	jF<3C?
defaulter	i==?J<
defendant	Z6FW?N
defendant :	S>:UFY
deferr	_H?EKO
degree	F?FIHf
dei	O7AVFW
dein	O8SZC=
deine	6V[ACR
deinen	U:;VEU
deinen austritt	>=GYIX
del	KEQG@Q
del %	aH?FCE
del .	C1W=@a
del al	M9h3=1
del de	@"aAaS
del valle	V@6XF=
del ⏎	[@X?B9
delaware	LAONNa
delay	2=lNX5
delay compensation	ANaHHI
delet	6iDQ@9
delet .	<fIDD?
delgado	SVDUI>
delight	SDS=>a
delight to	T<V>BY
delinquent	rA37<;
delinquent after	mD:?A<
deliver	;>Ga_C
deliver :	LEA_?C
deliver on	N82[7^
deliver to	;7RXVQ
deliveri	<EQGbA
delivery	EC?I^S
delivery .	??A:Ae
delivery is	CYd?D4
delivery on	@BGFb9
delivery ⏎	^F;=AY
della	TPY/BL
delorme	_XD<F:
delphine	K@UBDa
delà	_REBB@
dem	UDMK&W
dem .	7hRQA5
dem konto	_9X;?4
demand	_=-XLJ
demand ⏎	mB@?G;
demande	2S5aTF
demeure	d@G?GB
den	XRF@@P
den .	8ZY?EJ
den antrag	>hCDE6
den betrag	dW@1;0
denise	LR8R<X
denn	;_B@ES
dental	X=>_.J
dental and	GUH]J=
dental plan	6WBWDX
denuncia	bDBCFD
dep	9:>XDa
depart	:I@b[=
department	DaY7GP
department of	K[a8;F
department ⏎	?ZASRJ
departure	7=CBFk
dependant	_BQCE@
deposit	V1wBJ1
deposit $	YOY6?@
deposit advice	9[TFFM
deposit are	=EBCaZ
deposit at	TD_CD2
deposit by	HFaDE?
deposit date	8ZdGL7
deposit held	=?aCHX
deposit is	@IS;WZ
deposit of	S;C]a9
deposit on	8>YbA<
deposit paid	R7XK=W
deposit receiv	rA;2>8
deposit to	QEaDD8
deposit £	tJP)3&
depositor	@UCJKT
depot	9J8KSa
depot .	KCBFEa
dept	W.RA]N
dept .	[9@<ZQ
der	^/VK"[
der .	_@N:HC
der beitrag	R69TFa
der betrag	k-BM<6
der jahresbeitrag	kC5:B<
der rechnungsbetrag	:H>cIM
der unterricht	WC?DFV
der vertrag	?f?AI:
dermot ⏎	METTY;
dernier	96=0_a
derrama	R96S>V
des	EED>Mj
des deux	L?QT@S
des eaux	S=6NAa
des glycin	KD@XDT
des impôt	fFB=HB
des rois	I?>8XY
des tilleul	CZF>E]
desc	UMMdN8
description	GPEDHd
description amount	B^><La
description charg	aJGXO>
description rate	MKI?N]
descuento	CA?<cF
desert willow	=PIZKQ
deshalb	J]V:F8
deshkar	LDaP2I
deshkar ⏎	9UWADU
deshpande	KLYTK>
deshpande ⏎	MMZPL?
desk	MkNK;6
desk .	NWa;?3
desk by	IV:DSZ
desk ⏎	NE_=QG
despué	]R7>?Q
detach	cKIFNF
detail	SUK>PK
detail .	IaWRK9
detail are	aV<WD,
detail before	aJMHLB
detail by	T[RGD:
detail ⏎	FIBMKb
deutsche	G<V?Ba
deutschland	CcJJHC
deux	LRFa8?
development	T:NEE_
devi	]9BYDB
devic	Ma:MS.
device	]@PI?M
devolución	J7_-6X
devolver	BHb=I@
deze	1.:Q[_
deze brief	=;EXFZ
dezember	WHc"B=
dezember .	P?h7;,
dezember bei	GFX>HT
dezember ⏎	6]WBA@
dh	[EB:IX
dhr	R?VEEQ
dhr .	R?VEEQ
di	RLFN3S
di €	]>ASG8
diagnosi	ECLGMb
diagnosi :	ECMGMa
dial	5UY7GO
dial to	:H]<9U
diciembre	J%aZ-K
diciembre .	_=6:FY
diciembre de	.<aaDI
did	XFNU@H
did it	OEWXH?
did not	f?<BKK
didn't	a1V/6U
die hauptversammlung	TCXBC@
die kaution	T=a?J@
die lieferung	?>?FdA
die mahnung	6D?jH<
die rechnung	A@?gI<
die wohnung	;Yb7F=
die zeit	I?WEHY
die überweisung	<BeBDA
died	]?=G[H
dienstag	TI6=ZO
dienstag .	V79@ZR
dies	;a>SVH
diese	Q@UQ>N
diesel	dG:PD<
diesem	ZAC;OZ
diesen	SUVCG@
diesen bescheid	THWGH@
dieser	:TSF]=
diesmal	c<Q7;7
difference	Z7_3<<
different	TV=CFU
digital	DJI;ZX
digital ⏎	DWJCZ=
dining	Ia>?LB
dinner	;ZLHHT
dinner money	A<[VJR
dinosaur	GS;7>c
diploma	@9VDHe
dir	F8e:B<
direct	9"UrDU
direct debit	F"2{IJ
direct deposit	1@p9E<
direct ⏎	>ATAHa
directly	<CXaFF
directly to	DHaEHE
director	Q>KACd
disability	<EVHL]
disabl	<cYAC2
disabl park	DW]EG8
disagree	Q9M=A_
disappear	8F95_a
disappear on	B:BD]a
disc	HY:c<>
disc ⏎	C]IaK6
discharg	Y98VBV
discharge	W.V0<b
discharge summary	CBI@Jd
disclosure	@N[BMY
disclosure ⏎	AS]@ML
disconnection	p@>9A8
discount $	a_FAN9
discount £	FGHaK@
discount ⏎	T_MYM4
discretion	_MKML@
disdetta	=PCVDP
dishwasher	BUDOa8
dismiss	>EBfJ<
display	<b@WCG
disposal	aGIBEG
disposez	bHGDIF
dispute	WEAaJ>
disregard	,4/uBF
disregard the	.C?oJ9
distribute	=FcHLF
distribution	H>Y?KX
district	O9J@0k
district council	AR=P=a
district ⏎	a9J;?T
dit	U3_*5Q
dit bedrag	V@[7B;
dit jaar	:@_@BW
diversion	>GECFc
dividend	(4q7>H
dividend of	@GaJKP
dividend ⏎	>CbCD@
dl	8fGHHJ
dlamini ref	TFW@MI
do	HJ6UJa
do .	U,B]=Y
do :	fA><GF
do anyth	8/]e=M
do it	a[75P>
do my	gBFF@?
do not	65Bk[T
do noth	/hPM8L
do so	[XE1Q>
do that	8gZEF4
do the	Ca<86Y
do this	=XI=I]
dob	<X6?=b
dob ⏎	FR:G@_
dock	TD:P@Z
doctor	B]@L8U
doctor's	=ZCDIV
document	;MAR;e
document .	;F=SGa
documento	7Z?9Da
doen	-CGf>R
doen .	51RaDT
does not	/XeNDN
doesn't	]*CY2^
doesn't suit	@AIFDe
dog	%U3aXJ
dog ⏎	@ADcFA
dogs	LN5SaI
doing	9Q?XLZ
doit	YND?X=
dollar	6R6Lh=
domain	AZF7VN
domain name	E]HAZ:
domestic	abDAG4
don	[CGIZ<
don't	KXPR'Q
don't have	7JaZM@
don't hear	CgDFDD
don't let	7VY>DP
don't make	a@A@DP
don't miss	VSIGV?
don't need	C._X;[
don't pay	?T;_RI
don't want	HJFB;d
don't worry	V=HEI]
donation	9>>K=h
donc	:NKd>8
done	WJLT2N
done !	J:bO<E
done .	NN:Z<P
done :	HVF@KZ
done today	_F?NA@
done ⏎	gA<8CT
donkey	<CB?Y^
door	B4<Kbc
door .	PG)Re@
door on	C<Y?L^
door open	@>F@W]
door ⏎	?S5RSU
doorway	?H^@FR
doreen	c@a:I9
dorothy	@GYCKY
dos	a36=XK
dose	A195<n
dose ⏎	H@MJJb
dossier	U2:RUQ
dossier :	U@EYD>
dot	[=Z@C9
double	>.=NeH
down	gK"JOF
down .	UQ@WP3
down and	a[EDA=
down for	^I<R6F
down on	a;C<FZ
down payment	WBBVM@
down the	;QHZIN
download	;c<DRL
downstair	QBF>Ka
dozen	*I7ThD
dozen for	A8B@aT
dozen ⏎	;PH]S@
dp	OVXMM@
dr	SAM>*e
dr .	]EN6.V
dr f	GD^RL=
draft	U6H_:G
drain	a@6D=]
drama	b?ETD:
draw	C@f/d'
draw is	]TMB<<
draw of	;D^I[H
draw ⏎	N8Z?Z:
drawn	e7R,]+
drei	<IDDaQ
dres	X;@T6Q
drie	<Q;ZZ:
drill	@aFBZ7
drink	GKRJa7
driv	8zLD;#
driv licence	?rFCF-
driv without	AcJFFB
drive	NWE7NR
driver	NP^7;O
driver :	PJY@BQ
driver will	:>c8CU
driver's	GeEBAL
drop	NHQ^"R
drop in	VR==BX
drop off	@T<_9X
dropp	a->a8I
drove	ZOFOC@
drum	Z;a?:=
drury	AC]WH>
drury ⏎	AC]WH>
dry	KTMF@V
dry .	?MJGD_
dry fork	RE[<G?
dt	f=<=?A
du au	XO2E[3
du décembre	8>a[C:
du er	?:X;XY
du janvier	70+d[P
du littoral	SGT=FU
du novembre	L@U[A<
du rhône	@EX;J[
du val	<DLY?[
du ⏎	JRTT::
dublin	=@VFI_
duches	eC@?CB
duck	@ZLBBY
due	K">X"~
due $	}?2>F2
due .	ZJ&R7R
due :	LOT>9U
due after	dF@CGB
due amount	YIa9M>
due and	dC@MG5
due around	H?M;@a
due at	T9:[<N
due back	89;.;p
due by	V7JW>H
due date	k+&n?"
due dec	KG>a@:
due december	H:C_CR
due dt	iC=;B9
due feb	654>5n
due february	@3*_7V
due for	'VVRJN
due from	;Ea=HS
due in	A6_"+h
due jan	M0#k8C
due january	X@.]6F
due july	QMF[N?
due june	]ID?LQ
due march	M02H6c
due may	[4>RBU
due nov	OC9XDN
due on	]0YI:K
due r	GLF^M>
due to	1Cq"/T
due upon	eLJAO;
due usd	AbHVO:
due within	aMIIMC
due £	REb+@H
due ⏎	L""c+[
dues	a&&f0<
dues of	[A@VK@
dues ⏎	JEDaG:
dunmore	INP^9D
dunmore ⏎	BS8gC6
duration	EcIHGA
durban	Na@XE9
durban ⏎	OX@XE<
durch	=^?A[A
during our	WSMHK@
dust	4X9X:[
duty	]R;FMJ
duty $	X?GVIF
dwell	4oEFJ<
dy	AL@PK^
dès	BQ7Z3U
décembre	S"cIT7
décembre .	>8cS5O
décembre :	eKF?FF
décembre ⏎	QJZL?8
défaut	bBI@HD
délai	SS77UL
délivré	DdGGE9
délivré le	DdGGE9
démarche	K1ZS>V
démarche à	K1ZS>V
déposer	]]DBG7
dépôt	>>f;D?
día	Pa'?1Q
día .	WND@DT
día de	JU6Q@S
días	>aZ+6O
dû	P=OZ?5
dû :	<I:gHD
dürfen	EbR>C7
e	HF?VMV
e .	d33^C8
e book	<aaAC6
e c	CMFCNa
e mail	)[Ra:J
e nome	@>[CMU
e non	W4ATDS
e oe	A@F<d=
e ticket	<7=Q@a
e transfer	K@@f=4
e v	YXS8<3
e ⏎	QTN?CQ
ea	?]DOFN
ea ⏎	M[O^O>
each	g=W<C<
each .	i.T-R8
each and	SD^BB?
each month	UKDV<L
each party	DEINMa
each time	QaCD>I
each year	HN6[GT
each ⏎	cLAAC@
ean	OOOeP<
earlier	Ia6<AR
earliest	CW<;;c
early	-@^MaK
early .	??ZFD[
early bird	B94;n3
early termination	DaOMNE
earn	4^_;:O
earning	06qG=K
earning $	@ESFHa
earning statement	;FiHL8
east	P@3aGS
easter	<U4QLa
easy	bT2T>:
eat	>S<E5g
eat after	E@KFKc
eaux	N:3V?Z
eaux du	TA6ZBK
ec	>AFaAZ
economy	Z=AJ@Z
ed	AOHBHb
edelweis	JEZZL@
edelweis walk	JEZZL@
edition	@YVDFQ
education	<TU@VN
education ⏎	B@HIV_
edwin	=DHYJ[
ee	;BEOBj
ee ee	HHLcKM
ee eee	G@K^LU
ee ⏎	D@IWI[
eee	=@FZE^
eee ee	JLMbME
eek	aAA@AX
een	<kB'UC
een nieuw	>cGDG>
een ⏎	NENAOb
eens	]>C7GZ
eerste	,Ml47H
ees	E=LHJd
effect	5eUL8@
effect .	P[XDI<
effect from	6MSTBT
effect on	AdAFE>
effective	AbMD?J
effectué	??f;C:
eft	X:aCA1
eftpo	DG?hB>
eg	FO^8=K
eg ⏎	HO_3=H
eggs	d:79<T
ei	F@RMM^
eigentümerversammlung	a<;C?Z
eight	NY]KI6
eight .	9UcFE=
eight week	Ca@EU?
eighty	@FKCLc
ein	a_=PC6
ein .	]<@ADY
ein guthaben	9GeFKI
einddatum	9k;;@3
eine	KbMHL:
eine monat	eC;AEC
einen	.ZN/^L
einen neuen	EeE;I:
einer	Q^@=?O
einfach	=a7ZFH
eingang	VP@VEC
eingegangen	I?1mC0
eingegangen .	89DjI?
eingegangen sein	aS:@K>
eingeht	cHCGL>
eingeht .	cHCGL>
eingetragen	>=GYIX
eingetroffen	7P<DaS
eingezogen	Z7+g>4
eingezogen .	Q84h@6
einkommensteuer	V<[>A=
einlösbar	6i29H>
einschließlich	QSX>DA
einspruch	ZCTFF?
einspruch ist	dI<LLI
either	KQ57Ef
either party	>KJLKc
either side	B:F@Gi
el .	Dd.N9E
el ascensor	cGDCHB
el contrato	>gC:E9
el de	IUSU1J
el día	]5<GDZ
el importe	a:=TF@
el recibo	[*+b<3
el y	5Qa4AU
el ⏎	MaNY9.
election	27;B;s
election ⏎	DDHLDa
electoral	?>B@Fh
electoral registration	GBLLKa
electric	KCSP<W
electric cooperative	XI<PLL
electrical ⏎	>TMaMG
electricity	XHR"IY
electricity bill	bD7<LP
electricity kwh	PLF>N[
electronic	RHT=[F
electronically .	aPFHNF
eleven	VXEX3=
eligibility	K]IIa7
eligible	K@ZK[;
elle	Ne6J:1
elm	O5S6La
elphin	k;;@B=
elphin ⏎	i<AFE?
else	IaEY5<
else .	b>W@D<
else can	?MIKL^
elsewhere	:X<IJa
eltern	a<=CES
elternabend	=HLLLa
em	CHCgD8
email	=JOUUU
email your	A?E?Fc
embassy	aM9W=B
embassy of	aH;Y@4
emeka	4_8;6b
emergency	aLI@:M
emi	aJ3Q?A
emil	nIQ08)
emisión	F@H>La
emission	FbMJM@
emp	AGaGJH
employee	32r8@P
employee :	6>a@GY
employee name	AGaILD
employee no	DGgKO<
employee's	CDLHLd
employer	"EHX:q
employer .	>YaDIF
employer :	<S>WKU
employer contribution	=BQDFa
employer has	G>>?Kh
employer to	:B@gF;
employer's	ABDGGh
employment	EV@;>e
employment tribunal	bD3IEV
employment with	E[?GJT
employment ⏎	F=?FJi
empti	e?CAJD
empty	Dp0Q>5
empty .	=fFFG=
empty by	Wa?BA<
en :	FAIHLa
en el	HQa8:E
en la	Q>QS/M
en ligne	]ZE@G9
en met	QMC;OU
en recepción	I?CWDW
en su	Q0VYA:
en vigor	9aEVD=
en zona	bFDDHF
en ⏎	EG^NL=
encina	M;8TCa
encina ⏎	M;8TCa
enclos .	]Q6WF:
enclos certificate	A=B^KZ
enclos form	@[<GaG
enclose	_J@WLB
encore	_O?4>S
encumbranc	K?NJOa
end	Pl?6H=
end .	XaBBG8
end date	7jM7EM
end of	YY8P:H
end on	Mf2Q6;
ende	JS9:Ea
ended	6IRa=S
endet	;X0Eh?
endet am	=G;Pc5
endet somit	>iB:G8
ending	LaFK"X
ending .	aUD'@H
ending :	IDTaO:
ending april	AE=>Lg
ending balance	3C;?Kq
ending in	S;:cE@
ending is	FaJHDC
ending march	;T<6Ce
ending on	aTGQ8-
ending ⏎	BaZN7B
endorsement	?_DHHM
ends	'g".oB
ends at	BdMJU:
ends february	?QGHJa
ends jan	VNGBX>
ends january	EDEEc<
ends march	5K75Pd
ends nov	EcGEB=
ends on	'h:RJG
ends ⏎	NaGC:V
ene	KAMeML
ene ⏎	SBOaOK
energie ⏎	c<6TG;
energy	dPI@?D
energy used	[LU;OH
energy ⏎	PPNW<D
enero	V*X<RP
enero .	E+_)O[
enero al	AD>Gb?
enero de	W<XOO6
enero y	;:;EXa
enfant	[EEUF?
enfant :	[EEUF?
enforcement	^K?VID
enforcement agent	aJJFMK
eng	XA?NLV
engagement	RDEB^;
engine	W^@:Y2
engineer	.V@@Ih
engineer :	<4AUKd
engineer ⏎	BCTGKa
england	7BB[Ia
england no	>LNNOc
english	K3;9Bo
enjoy	FXIP,S
enjoy the	X>JWAH
enjoy your	8EY@Dc
enmore	OBEaC?
enough	iGR&JC
enough .	;AfHG@
enough in	nF?6K7
enquiry	@ACU[Q
enrol	THGE]>
enroll in	F@=_DW
enrollment	F:JIMf
enrolment	a38;WV
enter	OS@[GE
enterprise	HMMdN?
enterprise ⏎	HMNdN>
entfällt	V=LVD@
entitl	BaY4AB
entitl to	>Z_8CF
entitlement	G]6=:S
entitlement to	AaDJLE
entity	_@HMNI
entre	@Gd2>S
entre le	AX[@EJ
entri	XU124X
entrichten	eB;E=B
entro	kK.":S
entro il	eM0'<W
entry	QWCMY>
entry of	JALLNa
entstehen	G@?WCZ
envelop	O9UY>M
envelope	dHW3??
ep	@TGOCW
eqk	U]HDC?
eqk v	U]HDC?
equal	gC<<HG
equipment	5Q:=Xd
er	@?8R>k
er février	W8A=YR
er janvier	]@>RD>
er mars	N[A:GM
er trimestre	LE9]D<
eras	9iD@DG
ercole	9X?N?S
ere	FKLgL9
erf	YRCWG:
erfolgt	I:h:>=
erfolgt bis	>?eBCA
ergibt	W6a4EC
ergibt sich	b<Q:H4
erhalten	%"apHA
erhalten .	I4NVA]
erhalten sie	+;faB4
erhoben	f>.:AP
erledigt	AARaC8
erledigt .	9EU]E?
erneuert	VB;;Da
erreur	Y8=XAD
erreur de	a;@QE:
error	-KFZ6a
erst	T9@AQa
erstatten	H?RZDN
erstatten wir	8@U[HP
erstattung	4CjAF@
erste	S<a?S:
ersten	e=JCD;
es	5KOJAg
es am	XY:@FJ
es bitte	aUE<EB
es ihnen	E5a=DW
escrow	<GaXI3
escrow account	:HdIJ=
escuela	Q;8]A8
ese	O_?E?C
ese mismo	W]D@G7
esplanade	=>G[AU
esposito	:WF>F[
essensgeld	j95;:=
essential	F?HL@b
est	D1UbIL
est donc	?@7fC@
establish	]UB<?N
estacionar	eC<DGE
estacionar en	eC<DGE
estate	WDaR9>
estate account	;H]JMW
estate of	S=e5?@
estate tax	YLBVL=
este	7>;YbC
esther	=D^CFP
estimada	QZC[68
estimada señora	?^[?G=
estimada sra	UV6U@6
estimado	8XYLUA
estimado sr	=2d:FR
estimado vecino	aVAAF@
estimat	VSQ(<V
estimat tax	ZW:?HE
estimat ⏎	aaNLN?
estimate	PEI1Ia
estimate of	U^OOP?
está	MQ2J;Y
et le	SGT6?X
et nous	LQE@CX
etwa	5Pe@D5
eu	BW>VDQ
eur	j'aD5>
eur .	R1a0TD
eur ⏎	k?]8(8
eure	[=X>C7
euro	i*BZ_"
euro .	a'QJ]-
euro ⏎	[D@XG=
eve	I6:>a[
even	TA6LN[
even .	V?<W<G
even for	UQQC@K
evening	a=E=@W
event	J>Z6_B
event :	Z@FA];
ever	?6OIMc
ever .	=8U=R_
evergreen	Y<8P]C
every	2V3EmQ
every day	S@CG[H
every four	ADcKG@
every month	Hb>W:E
every thursday	]UAFH?
everybody	PNM/2_
everyday	=T@@Ea
everyone	L]>HTC
everyth	J4E'd]
everywhere	I>XA@a
everywhere .	I>XA@a
ew	U9JIMb
ewan	8IaBD[
exactly	>A?QLb
exam :	CEKJHc
examin	ISA@Ga
examination	[;V%5Z
examination form	aAHBLG
example	"Y1CmV
example .	B>H>Z_
example ⏎	,[<H[S
excel	>=@DZ[
excellent	aGFEJF
except	_FU<FJ
exception	h6?;AG
exces	PLi2;+
exces £	YZ<GJ?
exchang	F;Na;N
exchange	=J4S^P
exchange on	:T=AM^
excit	aCV=>6
excl gst	KNObL@
exclusion	KdOOP=
exclusive right	Wa@FHC
execut	=TEGJa
executor	I@aUC;
exemption	V=:RG[
exigible	eCB<DB
exigible le	bHJCIF
exit	AaC=BS
exit fee	@fGHF;
exp	/]K0WH
expect	B@u#+O
expect it	RW[AL1
expect to	;>Y>Dd
expens	GLe2>N
expens claim	>Mb@LF
expense	JX?_CA
expense .	@UDIEW
experience	<_=XQ:
expir	6~""_+
expir :	/a?7a2
expir feb	:^DX<M
expir jan	?^LFRJ
expir meter	d@KFID
expir on	=y0'/4
expir ⏎	5eA?].
expiration	5a@6TO
expiration date	9QA;WY
expire	%q"%SN
expire le	?P=>a9
expire on	4W658a
expiry	2~8@9)
expiry .	HdIEL;
expiry :	FdKKLB
expiry date	6m@3AD
expiry feb	LbNNM?
expiry ⏎	AfGUE/
explanation	DJ[9NT
explanation of	BJ[9NU
expo	A>JFd>
export	4Ql4C7
expres	@DC_Z:
extend	By4F:5
extend .	=hDIL<
extend for	GaLIKA
extend it	>kADE:
extension	KjH0B?
extension .	]^G=C3
extra	6DZDcM
extra .	R>FCa<
extra to	JHY>EY
extract	<MGHIa
extract from	@AHJJc
extraction	T<8aD6
extraction on	PBD]J>
eye	E867<q
eye clinic	S?KJIa
eyes	NbN@@?
ez	;ZE?I[
f	6Z8a2_
f .	X>Jd>5
f o	XZNKO>
f ⏎	0O<aAU
fa	2TCP?^
fa ⏎	@^JEHP
facebook	OLNaNF
facial	@4DDaX
fact	=DIFDh
factory	?aCK@X
factura	S7QO7P
facture	JA9i+9
facture du	^C5QC>
facture n	T@?^C8
facture ⏎	X>ANDR
factuur	E;5h?9
fahrzeug	5g<:@H
fahrzeug :	8iB@B;
fail	rLE)7?
fail which	lT=4F2
failure	EC;9gF
failure to	EC;8gE
fair	&Bc6La
fair wind	?VJCJV
faire	L4VX9V
faire .	31Y^>W
faire parvenir	jDE8FA
fait	<L4FLa
faithfully	K<CSLa
faithfully ⏎	B>JHNe
fall	g8CVD8
fall away	;YVaD0
fall due	l<5PF3
fall on	f3K6PB
fall to	cO>CK<
fall ⏎	@>GSAa
fallen	^?A@FS
false	RUFYL;
famili	g;A-+Z
famili of	UDYDI@
famili who	h?CCG>
famili ⏎	C7GD>h
familia	a7;@IU
familial	;B]=EV
familial du	;B]=EV
familie	SiMA+)
familienkasse	=Ee>G;
famille	HOD^I>
family .	R:C]Y=
family assistance	5UY>IW
family court	>GDDEf
family portrait	CG?]ZA
family ⏎	SYQ@K@
fancy it	9PWBAZ
far	eZ88:D
far as	>gKJG<
fare	P46iSA
farm	NS3XJP
farmer	ORW>=P
farouk	K>OG?_
fast	-]66[X
fast .	=TJJA_
faster	=aGFUQ
father	[?8MD]
father :	I<MKKa
father ⏎	Y7III_
father's	P=FPHc
father's name	D?JTJb
fatima	8<Y=Cb
fault	2l9a2=
favor	aA:=F[
favour	6XfED;
fax	:KFTI^
fax :	;GIUKa
fay	GaKMK<
fay ⏎	GaKMK<
fc	AJ>]LR
fd	;TPWHM
fdic	?KHGLc
fe	57EWCg
featherstonehaugh	U[T9F6
featherstonehaugh ⏎	>]]BJ@
feb	TO8<aQ
feb $	]E=UG7
feb :	U6;96i
feb ?	iM<=<3
feb am	XAa=A9
feb and	WQQ%^:
feb as	N<CCGa
feb at	KCEBDb
feb feb	IA@aZD
feb for	T;_9>N
feb is	L6BCGg
feb or	PV?=<W
feb please	iFDAD8
feb pm	P;AMRV
feb so	WMG@AW
feb thru	O>I@a<
feb to	CKX0^H
feb ⏎	gODB^"
febbraio	O=@cE5
febrero .	JM2-6f
febrero de	HTGQa"
februar	MHI5]P
februar .	=NI9aR
februar auf	BDeFJA
februar und	B>CIe<
februar ⏎	FX@WW?
februari	EBD-oE
februari .	WaK597
februari ⏎	^85:]:
february	PKI<XT
february !	a>@?X<
february $	XHDXM;
february .	LUZ8PH
february :	Q+QE8e
february ;	GWH0MX
february ?	dK9A9J
february after	<8]?YW
february am	6@CHAi
february and	TF?IaF
february at	B)P,@u
february between	@>;ADj
february fees	LKC]H;
february for	LZT@X8
february from	Y5C@<d
february has	<IBdK@
february in	OZZED9
february is	SE;^>N
february or	uH374:
february pm	N597ZZ
february so	LZQN6E
february the	KBFFKa
february then	;Y;?aK
february to	NEC1_Q
february unles	OaDFJA
february until	=CKKUa
february we	X]FHA=
february we'll	KX5WNI
february will	W>:@Ea
february your	:[TY7F
february £	^<MQS-
february ⏎	SA>BP^
fecha	PJ?J2]
fecha de	REG+;a
fed	9CdGLG
federal	H5HKQh
fee	n/:a]"
fee $	m,*QG7
fee .	b>#LYG
fee and	=FKKaX
fee due	8@We=5
fee for	M>AS^H
fee is	e/3XKM
fee of	l9IJ["
fee r	W9?L?W
fee receipt	=QFbJ?
fee rs	^8W0>N
fee waiv	6GUdA;
fee will	aOKHPF
fee £	h2RD95
fee €	KCE_A@
fee ⏎	:;a]Z:
feed	G:YXAH
fees	x,1U"B
fees $	bF7V>B
fees :	TUAWF7
fees and	Q8TYCN
fees are	]KD?MR
fees for	f94X<&
fees of	bDBJLG
fees £	eU7:A9
fees ⏎	dA;TD9
feet	BP[SV1
fehlen	P8W>CT
fehlt	i;=@H=
feld	AV@]K8
feldman	Y?C;Ea
feldman ⏎	ZCF@HW
fell	gB9:@L
fell due	h9BAK>
fellside	5XaB[8
felt	=PDAWZ
female	MVH<DU
femi	E@V27g
femi ⏎	CHSA@_
femke	@]B[F<
fen	FbHHL>
fenc	]A@HU?
fence	OU]OH%
fence weld	[PY>G2
fennel	=V[W><
fenwick	E?WFGZ
fernand	@WFGHY
fernhill	D>?aCR
ferreira ⏎	:YaVD;
ferry	NaNAC6
festgesetzt	X>Z?A6
festgesetzt werden	XAUBE@
fetch	>aC2I^
fetch it	9@QAPa
fever	P;HJGb
few	TF:SMW
few days	_>FYI@
few week	EYJMX@
fiat	W:8]?=
fibre	8F8UfJ
fibre has	D=JHdB
field	R[0N6P
fiet	5IP=e6
fifth	@AYK^E
fifty	:ZAPaF
fifty year	FaFGI@
figure	YK_@D4
file	Pb19BU
file .	eC;2CX
file :	@MIUIZ
file a	N_KLI@
file stay	:LB>G_
file ⏎	DRM<FU
filed	WH<GJ]
filiale	B?EJX]
filing	kAK8A@
fill	8L>LUe
fill a	CGHIIb
fill in	.IV:Va
fill up	9[IIUQ
filter	9C?5Ej
fin	<kD7W"
fin :	AaLHLE
fin de	GaU9<8
fin le	0Q9O^/
fin ⏎	EeGDH<
final	R/NaV;
final balance	WBQSD?
final bill	4BIfJI
final date	dFD:IA
final day	DH=B^N
final demand	LG:aF>
final notice	L=E=e:
final payment	h>7NE:
financ	?DGIPd
finance	aPV4N<
finance desk	dE>JJA
finance ⏎	b5TNC=
financial aid	XEV9J>
finanzamt	R:[<@O
finca	aF:9EU
finch	[T35IT
finch ⏎	P[9:@R
find a	5BQEPb
find it	:<SXaD
findet	E7T;YU
findet am	E7T;YU
fine	l8"a4>
fine $	FCAc?<
fine .	Z>B:<^
fine and	aA@[@:
fine of	eNECD:
fine rs	bDIDKE
fine £	OIB]E>
finger	d:IVH7
fingerprint	B=JHLg
finish	&p"N^C
finish by	?NEACa
finish on	1q"@;O
finish ⏎	<WCRY>
finkwik	bF@IIB
fiona	R9CNFa
fire	EQFD6]
firearm	BaD?DI
firm	[Q?AHN
firma	48[QZS
first	U1Z2aU
first $	T^<9?P
first .	FYN:HY
first aid	D];:3R
first come	C>HLXY
first day	JN;=RY
first deposit	7CkDE5
first floor	?XLQBV
first half	aDJZ:2
first is	bB@GJE
first lesson	QWJIS>
first match	U?Z@S9
first month	R/U<h1
first of	oH2H;4
first on	6>DcBY
first one	gM77@D
first part	D<=@Hf
first payment	O3kDE5
first prairie	RI[@EA
first prize	IEZEY;
first repayment	PC@;Qa
first serv	==BFUa
first three	L@HGa?
first time	]EWFG;
first £	E9aaB?
first ⏎	SP@HKX
fiscal	G7>>Z_
fiscal year	VBI?JX
fiscale	@aY@G9
fish	GQL<FX
fish or	;@EDUa
fit	ff8C=/
fit a	dCHEHC
fitnes	@_;SR?
fitt	@="JmS
fitt .	K=:<[X
fitter	Z:DF]?
five	BhX?"M
five days	[NUBF>
five minut	:OGHGa
five work	aBG=LV
five year	/sA>8@
fix	bN94ND
fixed	Ok,:;I
fixed deposit	@UCJKT
fixed for	L>LGHa
fixed penalty	aAJJLD
fixed rate	5];?SU
fixed term	:bEIKJ
fjord	L?A?e9
fk	N;WW@=
flash	FHJSa@
flat	G]T0GR
flat b	aD?NKP
flat rope	SP?[G?
flat ⏎	4WZ7NO
flexible	<X@Z?M
flight	N<U"Mf
flight from	U=T=ZI
flood	.E]@;c
floor	=EMEJe
floor ⏎	==HNTa
flow	@aGBS9
flower	L;VD@Z
flown	Wa<?<5
flu	4K<<<j
flue	TN9V=K
flue swept	V>CXC@
fluid	?DMBOd
fly	4j/TFE
fly on	?aH[B@
fly to	HQGSZ<
flyer	:QADd9
flying	RN;:a9
fm	LNMaOF
fo	AP=C@_
fob	Y;<_@@
fog	?HVLIa
fois	NGSXQ2
folder	9QZACZ
folio	4=RUH[
folk	NVCUS>
follow	cDFP=L
follow .	a==TCK
follow :	H3ZGZT
follow account	FDJINa
follow by	EB_V?6
follow in	?ACaFP
follow on	YS=WJ;
follow up	EBLHKa
follow without	_KI?MI
fond	k=61>I
fond er	bJE@HE
food	DU:PE]
food and	@JHTGa
food for	L@A[HT
food ⏎	NN?DGa
for	PHCDaP
for $	7F[Hk;
for %	<:C>i9
for .	l?BE3A
for :	HT>dI>
for a	6h;B_F
for an	AR;<:f
for another	VK3N+Y
for anyone	9<FFi9
for apply	AEDHEb
for beginner	ISM9IT
for bill	?NKWM[
for by	D6Sd4L
for cash	>7V?Z[
for christma	PEXEX:
for cineplay	;T=TEW
for claim	B[CDX@
for collection	HU[9CL
for days	=Y:2dH
for december	aB9YCK
for delivery	4?;VaU
for detail	^SONP?
for each	a_??J:
for easter	>bMOHE
for every	QF=8Ra
for feb	b;X8=>
for february	S0/c6W
for finish	<HE[DY
for five	?[KJKU
for free	RJA?_D
for good	]Q?X<5
for has	GCPbD<
for her	HdGKC=
for his	JaGFG@
for home	M=EC[U
for income	@B>[H[
for information	?9::Dn
for is	j8@<@I
for it	Z0p(/-
for jan	a6PF;S
for january	a19ZIQ
for jury	@CEKHe
for leav	D@K_LG
for lett	9QD]HN
for life	B3IERh
for march	Y6=X=S
for me	]8>EEZ
for money	J5NTCa
for month	?b9JW4
for mr	UO9NJR
for new	4N;ObG
for next	U:@9<d
for no	@^NHKP
for non	IaNLOA
for noth	9VFFRS
for now	UM;7>]
for october	ZFDaK5
for on	B055p:
for one	Ea3W]-
for our	UEII[>
for paying	0L?oMB
for payment	[7(a9C
for renewal	&[9USQ
for rs	<XXAHV
for six	>cRIG>
for some	FCKKMa
for spring	W>CBUT
for stay	<EB2aY
for taking	_ZC>F;
for tax	S:ACWV
for that	ENQT<Y
for this	NcZ=M:
for those	?:S>@f
for three	FeWN9*
for to	JEJ?Ha
for twelve	5hT?=<
for two	*}N#F%
for up	?PZ=>S
for week	;XA?@_
for which	cV9GI?
for work	3da7C@
for year	;X>@?^
for you	UGa=@K
for your	[K7PKS
for £	:M5Ft0
for €	S:QUY:
for ⏎	J=FQYS
force	<g;8>M
force until	CaB>BH
ford	DSA@XS
foreign	9kDHI;
forfeit	[[9=N1
forget	-J/r5I
forget about	C@ChC5
forget the	EBEaK@
forgiven	;A<k>2
forgivenes	>UL^OF
forgot	[KXDD>
fork ⏎	JIa@IH
form	2DD==~
form .	A<XKL_
form a	HfLLM:
form and	FFHELa
form by	;5WDEc
form i	EDEBNd
form no	@9YAE_
form of	D8KaHT
form to	1SR<Ee
form with	AM[H[8
form ⏎	Qa=G@P
fort	4YCCXV
forth	JEOOOa
fortnight	^SU/>B
forty	=[JUV>
forward	<8TV7b
forward $	<LDdNC
forward to	PNR?IS
forward £	DGa8FX
forward ⏎	>BB@Kd
foster	DYZCJ?
fotal	MOObO?
foto	OTEG@T
found	RdNNH%
found .	QSEZL<
found no	;Ch@H@
foundation	TOUC@M
four of	[VE?B@
four week	RIj@9*
four year	?j@PG6
four ⏎	?DH@@e
fourteen	b>GRB=
fourth	_RJ@F=
foyer	cA@?E@
fr	,?<<Bu
fra	ASD?DW
frai	@J-HaS
frai de	GI5Pd-
fram	[BEG]<
frame	]@CDBZ
francaise	EVF=GS
francaise ⏎	EVF=GS
france	T<BPBY
france ⏎	P6I?Ha
franchise	cBGLN<
francisco	@GFILc
frankfurt	@EIBKd
française	=VFFFY
frau	CUM]9E
frau aydın	RE<]J>
frau brandt	B_JK7L
frau dr	Zc>BK3
fraud	=TFJWS
free	"=*"~R
free .	AD&WUa
free advice	_SDEG?
free childcare	Ia<NGM
free entry	EMKI]>
free for	O.;=^a
free gb	<iIGE9
free hear	@AEJc<
free month	UX8<7U
free of	=G[73]
free on	4_CBGX
free to	/^<A^E
free until	??I??f
free with	H?GEaB
free ⏎	A169q3
freehold	e@=>JK
freeze	TFBXR5
freiburg	<EHaJS
freiburg ⏎	<=IaKU
freitag	]^?@?4
fresh	<hNK8D
freundlichen	@XNAKS
freundlichen grüßen	@XNAKS
freya	n>=;==
fri	F'#X"n
fri dec	VB;F>_
fri feb	G<@a8T
fri jan	R;<F<b
fri ⏎	CIHEEc
friday	W@i5*J
friday before	[Q@EIK
friday december	R=Z9=Q
friday february	DMcBB6
friday march	X;a8BI
friday th	V?X@CK
fridge	=7PM8d
fried	JOOcOB
friend	EG0NkF
friend .	aGBC:M
friend and	P>GHX^
friend of	0@.Kda
friend ⏎	NZ<?XG
friendly	aGB;PI
frist	aV,H9H
fristgerecht	Na?VG4
from	4KBLb]
from $	/62UjQ
from .	H9R2Jh
from :	<[FTPK
from account	;U]IIL
from all	Y?YM@:
from am	6<@:>n
from april	?]ME/U
from aunt	>^A>@R
from check	RE?ZEA
from date	>>DILg
from dec	URGVD?
from december	VGL"XQ
from feb	<BTCYV
from february	BI:>aa
from home	>V@FZS
from january	FNS4aJ
from july	BAP>L_
from june	8VF>Ka
from mar	R@S<aM
from march	U4=XFa
from may	8EZDTT
from me	TH@b?6
from midnight	A=GA@f
from monday	;CFXMa
from month	CFKJLa
from mr	ZJHXN@
from mrs	?BK[[C
from nov	<>SS];
from november	29jP>L
from october	@>a>DM
from our	9RYEXJ
from pm	4=D><o
from r	7P=BdF
from september	M:UYGG
from sunday	7@ZWBU
from the	]U08:a
from then	JbB=Q:
from this	TWD>EP
from to	IJ,DOc
from us	S:STIQ
from you	WdHC?A
from your	]P"k%C
from £	)V3Hv2
from ⏎	;bAR8N
front	aBT:JM
front .	MF@Ca=
front and	RS?NX8
front back	fF==AA
front desk	KTXR<D
front tyre	=:FD>i
frost	VMS@DL
frozen	QHY7Y>
ft ⏎	AWH_J>
fuel	[@R4^.
ful	B<CMHe
ful ⏎	C=DMJb
full	:SFeNF
full .	0PCZCa
full amount	lIB3<E
full by	m9H1R9
full days	LKB]H:
full fibre	B9GFcQ
full on	FD>aLO
full payment	]CV>J>
full price	ULG@XD
full year	<9:>Ug
full ⏎	<]9Q;P
fully	-EBmU@
fully insur	R@II_?
fully paid	5OHh<8
function	QN=B@]
fund	XOa?/@
fund $	]CJV=8
fund .	aI57D[
fund hour	fLCBL@
fund in	WEC]H<
fund ⏎	::lG<L
funeral	a<-bQ1
funeral director	iE6GH?
funkwerk	NIY@ID
funkwerk mobil	NIY@ID
furniture	:JW>Ea
further	U=Bd3L
further notice	aAB9BT
further to	9>V^IR
future	P@JFUZ
fällig	Z<<Q%Z
fällig .	kY.,C4
fällig am	R/BY7Q
fällig zum	O9ZR:A
fälligkeit	Q?/aAM
février	NO"8WQ
février .	>a%LGV
février au	>aFAZ9
février à	P5>5=e
février ⏎	WS><TH
fête	ET>AWS
füllen	;NCEF_
füllen sie	;NCEF_
für	RVC'TR
für das	YK.8:X
für den	WR6T9M
für die	TJP19V
für ihr	;BfEG<
für ihre	aTM@I=
für sie	7Z?@ZH
fürs	Y@B?IV
fürs zweite	Y@B?IV
g	AR<DR]
g .	RM<BMX
g ⏎	3PQNLU
g'day	4ZUJKQ
ga	[IBE:W
gaat	V75^Z.
gafa	A??AcB
gal	i83?O6
gal $	VC@A[B
gal ⏎	aEBN?B
galette	H51VaK
galette des	I?>8XY
gallery	PABFDb
gallon	cMLHAD
galway	WIV8NI
galway ⏎	QAX;PN
game	Pa74P?
ganz	CGEBIa
gap	a^><B8
gaps	S8AIXW
garage	PU-O/Z
garanti	T9@VHV
garantie	5k[27/
garden	XBHK;V
gardener	WR=U>;
gardener ⏎	PU?VB<
gareth	CaEKHH
gas	JT,RAZ
gas bill	hJKAO=
gas safety	K_>;BM
gas used	bKJDNI
gas ⏎	Sa@W=9
gate .	ZXS:3E
gate code	^6FRCL
gate on	JOWD;Z
gave	9VZ@>W
gave on	?CAFCd
gave us	BQV>QR
gave you	8lEGF5
gavin	@P?bH@
gaz	Q8=X=W
gb plan	MM?^H6
gb ⏎	DgHFG9
gbp	R8>Pf2
geachte	X@N0SK
geachte heer	EQU=Z6
geben	aP79DN
geben sie	VCD>HZ
geboren	EQW96U
geboren am	9SS><X
gebühr	U65Ta2
gebührenbescheid	eA9@A@
geehrte	5LXVHR
geehrte frau	6J[XIM
geehrter	aN=U6E
geehrter herr	aN=U6E
geelong	CXMMZ@
geen	U1+1We
geeta	?CF?Jf
gegen	^=M<Y1
gegen diesen	THWGH@
gegenstandslo	L@=aG<
gegenstandslo .	L@=aG<
gehalt	?HGGL_
geht	W8S8GV
geld	j.JH>2
geldig	5d79_5
geldig tot	8X;?a>
gemeente	BRIS8X
gemeindesteuern	[BUCC<
gemeindesteuern ⏎	[BUCC<
genau	Sa;BE<
general	/g<VKN
general insurance	6WYYB:
general meet	;GFMIe
general ⏎	L@NLN_
generat	Y];RG6
generat receipt	CDJcL>
gennaio	U<YPD6
genoeg	aX76@<
gent	>>?aDW
gentile	DS6H<]
gentile signor	:Q@;B_
gentle	bRDBJ;
gentleman	@EFXKY
geoff	S?BXJP
george	aGDFIG
geprüft	R<RWF<
geraghty	[;YELB
gern	Ic=TC>
gesamt	fA:=@G
gesamt €	gB;=@?
geschlossen	M;>FAa
geschlossen .	M;>FAa
geschäftsführer	DMJGNa
geschäftsführer :	DMJGNa
get	A7c:w8
get $	:@aGX=
get a	DDKLi@
get from	fC@?B@
get in	;=ZA:d
get it	aABUT4
get on	8X_>X9
get the	AYT(^G
get them	@8TDZX
get to	P?EDJa
get you	>cJJHB
get £	=1j7[>
gethin	7PIYFU
gets	t>F8H<
gets you	PSWW>7
gett	<]U1TO
gett your	EbLJK@
gewohnt	@@YaJ<
geyser	SAB]J9
gezahlt	G;b9<>
gf	Q@KJM[
gg	;aF=?Q
gh	=aLOIE
gh ⏎	CbLOI<
gibt	H<:=Z^
gibt es	8EBEaY
gift	"p0UEM
gift card	&aFPTC
gift subscription	BVD>DX
gift voucher	<i:;7;
gile	DR[=MS
gilt	<f76AV
girl	a/._3?
girl hostel	V>:_D=
giro	W;-aBO
give	Qj;CGD
give blood	CDJHFa
give it	7[RP;R
give me	7[ARCX
give the	R^B::N
give us	2oEDD;
give you	^DW/^2
given	O];<JS
given .	RT?BW?
given :	?MYHHQ
given in	?AUPHY
given name	GiIGI>
given out	XbCAF:
given that	?EELMc
given to	J@9=cQ
giving	9@ZEWY
giving up	;CG[KU
giving you	@cW?N5
glas	SRY;OB
glass	P348Pj
glaz	NG?E[R
globetrot	?KIFH]
globetrot annual	?KIFH]
glov	:BGBPb
glycin	N:WR=N
glycin ⏎	J;XS?O
gmbh	HHDR?X
gmbh ⏎	KI6T@X
go	cK3FTL
go !	ZM4[;8
go .	IP1T^C
go ahead	8N@_^:
go back	PHR2YQ
go by	ZZCHR8
go in	AVXBZ;
go into	W;VCUB
go off	g87V69
go on	J_*BLT
go out	IHP5VX
go to	IDUG7b
go up	XZI8R@
go ⏎	;EDZQY
god	N;9Wa<
god bles	A==Zc9
goes	J0fPM?
goes .	OK@IG[
goes back	?8WM[F
goes from	559^Ag
goes in	W>UGRB
goes on	+PSaCR
goes out	_:LLAL
goes to	x(ZA*%
goes up	7F]OUM
going	@g_9_"
going back	;?fDBA
going home	P_JLG?
going to	bHLKE8
gold	Y94bHF
golden	SG@S[6
golf	Ih;O?4
golf club	[?CWBD
gone	3aIMVI
gone .	;FKY9_
gone by	AdFGF>
gone on	>_EFS;
gone ⏎	?CbCT@
good	7r?EGI
good .	@aDYC@
good after	@dCIDA
good and	a=GOLS
good for	.q:0X?
good luck	?BPaJ@
good news	KD^OT@
good on	bRAE@:
good sold	KMNjN8
good through	2]9O]>
good thru	@WEERP
good till	9LIF[U
good time	E[BB?S
good until	>j6+GF
good up	@UDF[@
good ⏎	<BXHM]
gorse	:[Q@AY
got	:OVe-M
got a	UG.3QZ
got it	Q;6f>4
got this	=VaJH@
got your	DNEY4V
government of	<[ASEN
government ⏎	AKHHMa
govt	HBKJNa
govt .	HBKJNa
gpa	DBIEKd
gr	ESZP?H
graag	f857<R
grab	?_>;^B
grace	oM6,7@
grace .	e:I?JF
grace are	d=CDME
grace period	Q[KJI>
grace ⏎	[TIJK@
gracia	OL:a87
gracia por	6RBeB@
grade	hDSH44
grade :	^@IKLK
grade ⏎	V:RNAP
graduand	cF@>KE
graham	VDJ?MW
grameen	?QBEHZ
grand	>+FTdT
grandad	X@F?TR
granny	IW@FIV
granny flat	IW@FIV
grant	:ac3P;
grant .	Hh6<AF
grant of	a>E>XQ
grant on	KYZDI=
grant ⏎	H_RFG?
gras	V74HYa
grateful	i=?BH<
grati	&FD0mL
gratuita	RM>=ZK
gratuite	78B8Uf
grave	YaABF:
grave c	GaIHIA
gravel	fCDD=>
gravy	W@PBHW
great	KW0V]E
green	L_+NLA
green ⏎	>@@PS_
greenhouse	Z>NTGJ
grey	6ESU>a
groet	JaR7=B
groetj	[75<<a
gros	=Dg8>R
gros earning	HJaLN@
gros pay	?IdIL=
ground	^@*;L]
ground rent	u551<3
group	MT'CKZ
group ⏎	d7:<FV
grove	@CDGUa
grow	WF<[T9
grower	8?g;=H
grown	W6S<9W
grown ups	S=WEAN
growth	BGCELa
grundschule	W>?>@Z
grundschule am	IABCEa
grupo	P;;B[Q
gruß	Pk54B4
gruß ⏎	Ai?:H9
gráinne	?R^EHG
grüße	7a:aAL
grüße ⏎	8BHaKV
grüßen	<VLQJN
gst	X:ClT/
gst $	RB:S[9
gst %	QPKdK9
gst .	[IJTL9
gst :	HFKoM:
gst id	IMMlL7
gst rh	KNNaOE
gst summary	HMMaMF
gst ⏎	Y8GURN
gstin	LNG<K_
gt	NaOXO?
guarante	1W7QUR
guarantee	=i4-8X
guarantee ends	BbGFG<
guard	]CECW?
guest .	?D[CWL
guest :	JA<SIU
guichet	aV@=B;
guild	a@ABCM
guilt	TEFYK@
gun	S[=[D8
gunsten	H@bBA?
gute	0HTT:^
guten	LPIS7L
guten tag	LPIS7L
guthaben	"5v[;7
guthaben von	7FhDJH
guthaben €	.=^_@>
gutschrift	37j:=E
gutter	E<6JeP
guy	cPCDC;
guys	bEEBJC
gwen	9CTG8f
gwen ⏎	<VZTN?
gym	RG?>b;
générale	UC@AG[
göttingen	UaNKK@
göttingen ⏎	UaNKK@
gültig	"q()P>
gültig ab	@aAA>Q
gültig bis	5h7<P,
gültig vom	;a<9U6
gültigkeit	=f=8GI
gültigkeit .	@aA;JN
h	U'KQ3d
h $	F[WSE=
h .	S5MK*]
h in	HEEYa=
h m	ZBBVG@
h on	UD;SJP
h à	CD@AAd
h ⏎	J>C42q
ha	C)cZQ4
ha sido	8>YU]8
habe	a>9<Ea
habe ich	TBC?F^
haben .	JQ;XAL
haben sie	KCc5@J
haben wir	GR/U@X
habitation	RS;4CW
hacer	79aY>:
hacer nada	;AbMB?
had	ZL;APS
had a	UK<@XN
had been	RSNUD=
had it	VT>FGS
had moved	M@HFM^
had no	cPD@B?
had to	;EbDEN
had your	Z4V5ZJ
had £	aA9DJU
haddad	AUE:F_
haggi	>GBFaN
hail	=I^DDT
hair	[aFFC2
hairdresser	a@?;AU
halben	@EADc9
halben prei	@EADc9
halbjahr	WTA>EP
hale	H@IWWS
half	q"@Lg&
half $	hGC@C9
half board	T@CD^=
half hour	BPA^V?
half is	eFAHFF
half now	YCEG[6
half of	ZBJX77
half off	A@HEd>
half on	MA^8?Q
half price	E?2/t)
half term	WG9SZA
half was	hI=AF?
half year	h049;]
half yearly	aEUAB:
half £	bLEKDF
halfway	9Y_C?:
halfway through	9Y_C?:
halifax	RSP:FM
haliford	YQCCW;
hall	RLJ59_
hall .	W:a8@I
hall february	@>IEZX
hall ⏎	ZY39BM
hallo	P^XM+"
hallo frau	:Q^TE>
hallo herr	Va;DI;
halv	dD>9?T
hamburg	DACCKa
hamish	]<CFBX
hammer	UJOT3G
hamper	3=Q9Z^
hand	aOGI1J
hand by	bVBKL;
hand in	VW9<IR
hand it	C>cX;F
hand out	S9G9>a
hand over	cSK;?>
hand the	YU@EEO
hand your	>bW?C5
handel	<ECBZa
handl	[?9Z@>
handy	LZY9@:
hang	8[TV;R
hannah	<KU4Be
happen	mC=B4F
happen .	M@SYFN
happy	KfOV%B
happy .	j>@=D:
happy birthday	>e>:7W
happy to	_G@G>P
harbor	?>IVLa
harbottle	<>W^T=
harbour	@_HXN?
harbour council	ZXD=F<
harbour office	>RAaDR
harbour row	BZLXJ>
harbourmaster	U<>[C@
harcourt	OYFYF8
harcourt letting	SP?[G?
hard	bH7?@Q
hardship	ZHHXI<
hardware	KB>^Y7
hardware ⏎	ZIG[K@
harold	X@?FE]
harriet	@CHIJd
harrogate	H@]JW?
harrow	=ID?Hc
hartley	]ZCDH<
harvest	C]J>NV
has	GJIh?K
has a	B3R5Ko
has already	R.L2@k
has arriv	>@aVJ>
has been	<1OuIL
has chang	E]?WFH
has come	;CIZRZ
has days	BbGDK@
has given	^?DEEU
has gone	7e9ZC>
has no	aHE>GR
has not	cUO1CB
has now	M=ZVBG
has paid	AMFaEI
has pass	A]ZCI@
has reach	9ICW[Q
has set	JCZYE:
has to	nS3"FD
has your	:VAeK<
hasn't	fa@)6)
hasn't been	aa68?6
hasta	TQ#KZD
hasta el	QO0QLK
hat	R3[_1:
hat sich	PDA_D<
hatch	]7EVCL
hatch ⏎	S<J[KJ
hatchback	ZaO;?4
hatchback ⏎	RcDFA:
hate	Ll;2J2
hate to	NiC9A<
hauptuntersuchung	>h>BE9
hauptversammlung	TCXBC@
hauptzollamt	h=74CT
haus	=QBEXV
hausratversicherung	@T<UFO
hausverwaltung	N1fK82
haut	NSaFI:
haute	CeGEE8
have $	c>D@DK
have .	FUaEK5
have a	PN(OPX
have agre	9FaJKT
have an	>JNLaP
have been	5XJiW7
have both	?M[JYC
have come	PEW=CV
have coverage	CaDJLB
have gb	9IBEWa
have gone	9iDEE9
have had	Na<EGS
have it	YYQ-4F
have left	=f=DA:
have moved	UZSCB>
have no	S_@NFA
have not	h=>CAH
have noth	:SU_J:
have paid	LA_4AQ
have receiv	C5aYAF
have that	cLFLC9
have the	NO]KD>
have this	hS9>D7
have to	QV>QEP
have told	NPGaF:
have two	>MHF^H
have until	[I9I]2
have won	:BYD_C
have you	OG?F]E
have your	a47KF_
have £	L8[@?R
haven	QVIDa@
haven't	[a5/CK
haven't had	Q<C@aT
haven't paid	eADKJ?
haven't seen	QPB?TQ
haven't used	>UHH;Z
having	HXOQ7L
hawthorn	^?T<K?
hay	k:9<@9
hb	[EKG<R
hc	^WIFK@
he	O9XNHT
he can	TNI?HX
he is	R<=>XX
he'll	)MRT<_
he's	OVS34R
head	cY>LG.
head .	bE@@X4
head up	Co;<43
health	<ZM.*g
health card	?_GBDT
health care	B<E]HX
health coverage	<V^CKH
health form	K6;<Cg
health fund	E;ZYDO
health insurance	NeDFK:
health medical	NL7BCa
health plan	YE<;G[
health ⏎	UR@?EV
healthy	DUIaI?
hear	3]EGTW
hear about	==NVH]
hear from	AYA5Ma
hear noth	8cWFF8
hear your	=XILJX
hear ⏎	=TCHVT
heard	HbN3MJ
heard from	KcT6=7
hearse	X@@ZGB
hearth	RG?;UZ
hearthstone	CPJaO>
hearthstone home	CPJaO>
heat ⏎	aQN=E9
hebben	Z06a9L
hebt	FOMX=N
hecho	bFDDHF
hecho :	bFDDHF
hectar	LD]<JD
hedge	IQAZ>S
hedgerow	CHFaX>
heeft	LHLR/S
heer	<PT:YN
held	K2S"aa
held at	GbSKI>
held in	:;AFVf
held on	57T=Nf
held until	^:@8a4
hello	BZZQ/L
hello dermot	PGUUL>
hello mr	WKX2AM
hello mrs	@P^VB<
hello ⏎	W5@M@a
help	TRP,UI
help you	LSEJ[@
help ⏎	ZHR@FA
hem	;TX<=W
hemi	;b=UB<
hendrick	<;]?DZ
hendrick ranch	;C_BEQ
her by	9_GJ?P
here	fJQ6T6
here !	WB=DWP
here .	ZPLMQ7
here by	q:6>C6
here's	g)O)_>
here's a	W=@I_@
here's how	a?]6E<
here's what	bBA?KJ
hereby	HBC=Ik
herein	F?QMNc
hereinafter	>UHKLY
heritage	?M@VIa
heron	ENR=UT
herr	[ZMD#?
herr adomeit	<aT<H<
herr yıldız	aH9RFO
herrn	BPFZ@T
herzlich	8@IAIg
herzliche	P@C[IJ
herzliche grüße	P@C[IJ
het	aOI6"V
het bedrag	b3a2>0
het niet	dDD=HB
heur	dAGAGB
hey	SaET>;
hh	9SRZJF
hh ⏎	CTIZN=
hi	^LKV&K
hi !	Je:S97
hi .	<JDaGM
hi all	cM@>BF
hi anneli	Vb0A4Q
hi bronwyn	<VSZD>
hi its	T;?OEY
hi margaret	LC<aHC
hi mrs	GW@^G?
hi priya	>>FXIa
hi rosa	XIEXJ;
hi tanvi	jC99>8
hier	[KL]L<
hiermit	KS7ZAH
hiermit bestätigen	D4CbKT
high	RD=BWY
high commission	VTQLC8
high school	E9DUEa
highland	?UFJ_?
hija	TVZ;H7
hilary	HUB@H]
hill	a.-BVa
hilux	BOMaK9
him	S7EaIJ
him a	U?@^>9
him by	6C[CaU
hin	G?GSL^
hinge	^D@>AQ
hire	nZ'(F9
hire of	]UFGF>
hire £	k@>9:6
history	Q>9aEW
hiya	JaPUH2
hl	OZSNI?
hm	EKF,Wa
hm revenue	NBC5aZ
ho	@aFW>J
hoa	H?FXEY
hobart	UK89^A
hoeft	&"Tm:V
hoeft niet	927bE^
hoeft u	>;DbGM
hoekstra	MZ<a@1
hoekstra ⏎	8]>^C5
hof	WT=GY8
hogar	WZDHC?
hoi	W:4N9[
hold	O>ZLIP
hold .	@>B^NY
hold a	ME6_BR
hold and	9AJ?Nh
hold for	@K@EAd
hold it	V;Q<TP
hold on	>WNaIF
hold the	aCN<AF
hold until	GXDGW<
hold your	nIH99*
hold ⏎	OFME>[
holder	:^W9OH
holder :	?dPO2@
holder of	KK[8a<
holder ⏎	99eB<R
holder's	DcXIN<
holder's signature	MdNKN<
holiday	M4r@E?
holiday .	a2]3<I
holiday :	GJ@aUC
holiday ltd	JEZZL@
holiday pay	@V_AI@
hollin	D:=IHc
hollow	aCIQ6C
hollow homeowner	SD@[G=
holloway	AdV>K8
holy	D@JKGb
home	Z;<SPT
home .	H/V9Na
home affair	D>JKKb
home and	bPEDG9
home by	?TLMC[
home in	4UY[>N
home insurance	?[HYM5
home january	I;IG<e
home loan	TTW<E@
home on	bE58<X
home owner	P?LLM_
home with	CaLaM@
home ⏎	]C*Y1P
homeowner	TXHW["
homeowner association	[?QV?0
homestead	<P_DUF
hon	aN6L6I
hon .	aN6K6J
honda	LD>5Dc
honour	Y_=>?9
hook	R^IIF=
hooray	H>VBBa
hoov	@^H[C:
hope	QIVH0T
hope the	SUIYM;
hope to	9JZ>C^
hope you	:La?JY
hoping	aC;Y;:
hora	KS?AAX
hospice	_@H:=T
hospital	M58b*b
hospital no	HCMHMa
hospital ⏎	a,,V:U
host	Mg>8?9
hostel	[3TX94
hot	3bRCPA
hotel	H@_LHL
hotel ⏎	Q4Z1YS
hour	DSa.RO
hour $	^HPEL?
hour .	:XK5_K
hour at	L=T^CB
hour before	FDKFLa
hour free	Bd=7TG
hour late	?KaHMA
hour of	HaYDV3
hour £	nI?1I=
hour ⏎	iMODAA
hous	UIc:N1
hous benefit	aBM=E?
hous payment	QWAUM?
house	VMH>]D
house .	TM/LXH
house has	X@^GD=
house is	AI>bFH
household	M9M4Ma
householder	;:DDaT
householder ⏎	BAJJc>
how	VRT<AP
how many	>BDJGe
how much	XJ<]J8
how we	@EFIDb
how your	@A^HIS
hr	6Ya"RL
hr .	FAFQ_?
hr shar	=_UDF;
hr ⏎	FRT9WF
hrs	GE^0=Y
hrs ⏎	LCb:AM
hst	bBE>SB
hst $	gEF?DD
hu	@WAIGQ
hub	fIG@H=
hugh	6aEHGR
hugo	@9Y;Bc
hui	P<9P[Q
hui min	M;:R[S
hull	?[ARU9
human	>PDDGb
hundr	86Ka:a
hundr and	CIKaKE
hurry	S2N;e/
husband	:e@FJB
hut	RS7a:D
huur	X4<RAX
huurcontract	>_CCGJ
hx	9aSBFX
hydro	bC6MH8
hydro ⏎	XG<SI?
höhe	P>^NC;
höhe von	P>^NC;
i	fRQG<<
i am	4EV<][
i can	AbCDW;
i can't	aRGE?9
i certify	IAKLNa
i come	k:;<D;
i do	_V;<V-
i don't	aRCFC;
i e	_I5MT3
i got	a?E<GT
i have	[MBC?S
i must	FaVBH:
i need	eT?DA5
i owe	2Hg@AF
i saw	?[@XKK
i shall	XaHHJ;
i understand	ZSG@HO
i will	QHY9CQ
i'd	nGJ13=
i'd be	aDCJKH
i'll	H,qCF>
i'll be	eE?IB?
i'll put	;AeHDC
i'm	_CbL"3
i'm afraid	K^YDH7
i've	YEHS#S
i've been	<gGKK;
i've got	F[CZH?
ia	FENJOa
ib ⏎	HgSJK5
iban	Y5R-?X
iban :	VHH@MW
ich	aO=B/Q
ich bitte	WDD>JY
ich den	>iB:G8
ich die	L>A^AP
id	9VGL@d
id :	/CLPHh
id card	R^C@CE
id ending	IDGaO?
id ⏎	?^QPBM
identification	>RFACa
identity	=L;<?d
identity card	C?BABh
if	aZ5*WR
if a	6NYZLX
if any	BNMV=W
if it	PLa=+J
if it's	ReB=?9
if not	d<6.b5
if noth	YWY=C7
if paid	l?:;LA
if payment	bNMIPA
if receiv	PE>@G^
if she	@OKIL]
if that	aNV:><
if that's	[9A@D^
if the	bY:B2J
if there's	@WLI]?
if they	CY@HHY
if thing	bKIJLA
if this	v3#)TF
if we	Xc>;O<
if you	;d@"cY
if you'd	LQ@/Cd
if you're	aJ:P*M
if you've	GH7dX5
if your	J;JNWY
if £	aDBYG<
ifsc	@ZFIMT
ignatiu	F9[>9^
ignore	=0DsT*
ignore if	bJE<LF
ignore the	&>8xE5
ihn	VXH5BI
ihnen	39mMGQ
ihnen am	>@]ZK>
ihnen bis	1;n8B>
ihnen €	.>m?JC
ihr	2aY?ML
ihr anteil	R<OXF?
ihr konto	D4n0?;
ihr personalauswei	F_KJL@
ihr team	?TGWKT
ihr vertrag	<L>XEV
ihre	@cTF-N
ihre bestellung	==]PDU
ihre kündigung	-c6RBK
ihre vorauszahlungen	YAV=H@
ihre zahlung	Z<>VDA
ihrem antrag	?EXUII
ihrem konto	V8YS=2
ihren	O=RAUW
ihren gunsten	3DjDFB
ihrer	#QPda4
ihrer kündigung	CMAaI:
ii	PFP:D_
ii ⏎	VKT:HJ
iii	K?FTMZ
ik	b?9A>R
il .	D6TW=W
il aprile	N<>WFT
il febbraio	O=@cE5
il ne	=[C<XK
il reste	bQ@:E;
il sera	4HR6aU
il tuo	;_CVA8
il vous	XXGJJ<
il ⏎	P:RT;P
illnes	;6SA^X
illnes .	>>UB_@
im	OM>9aM
im auftrag	=YB]J4
im neuen	FEaBHA
im vereinsheim	_=S>8<
imag	=BFDJe
immatriculation	AdH?F>
immediate	<SKKJa
immediately	G?DCaV
immer	R6RR:P
immigration	N=7->o
immobilière	WYJ@KD
immunisation	A>GHDc
imogen	=Qd@@I
impayé	m;>1B<
impfung	@<ABEa
import	a]<CE8
import vat	fF?FH>
important	LL>?aY
important notice	CXDGa>
importe	f%KR2:
importe :	c@N9A<
importe total	HC;[KS
importo	H?VZ@>
impos	eLF>ME
impound	a@?[?;
impuesto	ZH?@EU
impôt	YAS8BT
imran	XDT<TF
in !	EBcSB2
in .	a=7ZPJ
in :	e9FP=D
in ?	PDWDa7
in a	QI>J_H
in accordance	C@NNNg
in advance	mR2J?2
in all	aW@CHE
in an	]I6>a1
in and	aE/WBG
in any	6RBN]N
in april	BgFGK:
in arrear	p917E@
in at	KS46Ka
in august	bJCJMB
in balance	CFFELa
in before	_;<POJ
in bremen	C;[BEW
in by	n89GT9
in case	HcMOM@
in cash	?OQ^V0
in credit	G.gWC0
in days	aMG8ZC
in de	0R0SZT
in der	L<TE>^
in die	La8>FJ
in effect	IdNNN<
in england	;ILIOh
in error	?CV^H>
in february	2HWNIZ
in for	HTE7Ga
in force	>h;8=I
in four	XDF]G:
in full	8OKh5C
in good	YV=@<W
in hand	LW=^C7
in höhe	P>^NC;
in ihrem	C@EILc
in it	]]>:A:
in january	bU23KI
in march	>]CWDD
in monthly	Q:Y5HZ
in my	e@:::U
in no	HQT@SP
in october	_<J?FM
in on	/-DqLQ
in one	oC8P81
in open	?@EWEY
in our	P@]3VF
in place	<REEXU
in re	NA^;HH
in return	>AC@Be
in solidarity	B63a?a
in store	HB;>]T
in term	WaLFN?
in the	P?I<Hg
in them	PSY<<M
in there	MXFZG=
in three	_:HWJ2
in time	>JRR^J
in total	fA>KF;
in touch	ACbXI>
in two	UQX1N<
in with	7_XEX7
in witnes	AJLLNa
in writ	,W8A@j
in yet	aW@B;<
in your	"S~2_B
in £	>?Q=W[
in één	YaA?H@
in ⏎	aFD@;]
inc	H;JK^U
inc gst	??IMcB
inc ⏎	@SNMNZ
incasso	Z68]?J
inception	Z>LJKV
inch	F?IHc@
incl	Z;AbO?
incl .	KCBcRE
incl gst	_>LQKC
includ	RTQMV3
includ .	WXU-X3
includ a	]EGIX?
includ feb	?ZJCZ<
includ in	?Ma^J1
includ ⏎	:_IKXK
inclusive	CNLeLI
inclusive gst	JLNjN=
inclusive of	IMMaMH
income	P.VGFa
income $	LE^RK;
income tax	B8OQG_
income ⏎	CDLIKd
inconvenience	8D[FJ]
increas	UF9aGH
increase	4T^O?Q
incur	KJF?Ia
index	9U?ZDZ
individual	MDBCLa
ine	:N=6Af
ines	?TEQ?a
infant	=@]EKV
infirmary	P9ICGc
infirmary ⏎	S=JDK_
info	:WBIT[
inform that	U^FGK9
inform you	=OOBYW
informamo	UZ7N@<
informamo de	UZ7N@<
information	5>:NIz
information .	LAJILb
information in	HGNNOa
information only	;F@^LZ
information ⏎	HAAAIl
infringement	LA9dG9
infringement ⏎	DC<dI@
ingrid	8P^HUM
inkl	O:>=Ed
inkl .	O:>=Ed
inmobiliaria	>U?bI9
inner	OV<Z=8
inner harbour	ZXD=F<
innerhalb	W=;UER
innert	[BUCC<
innert tagen	[BUCC<
inps	P>b9E<
inr	ZBE;MY
inscription	_RA=X8
inside	;]3SYG
inside .	<A>=_[
inspect	-XLO<Y
inspect on	<ZXAGK
inspection	GYL37Z
inspection ⏎	>O[HBQ
inspector	@a==>X
install	Aa=6_B
installation	A7T<a[
installer	[UK;G8
installment	n5'Y>"
installment $	b@6U@:
installment agreement	a@=ZK9
instalment	u"%i;"
instalment $	eDGBGA
instalment :	GJH@Lb
instalment is	j@;<L=
instalment of	P*,gO:
instalment on	iD>9KD
instalment premium	_@GONB
instalment £	M@[<@R
instalment ⏎	g?;EA:
instant	?;X?]C
instead	2<OQOh
instead of	3CRLVa
institute	Z6[?FD
institute of	d=DDHD
institution	A]F?YP
instruct	l@=:D=
instruction	=XR[?E
instruction for	LGaIK=
instruction ⏎	Y_EFJ=
instrument	V>ABF_
insufficient	aHHCLK
insufficient fund	bIHCLF
insur	Js<,N:
insur .	QNKF[>
insur :	0a<=GY
insur person	GcLJI@
insurance	?oL0PH
insurance $	M<a;FX
insurance .	6aDBRT
insurance :	DeLJN<
insurance and	CC@ALc
insurance broker	HW=UW7
insurance company	CaAFKM
insurance paid	SBWPK8
insurance payment	=MBGaK
insurance policy	=cGFLJ
insurance renewal	CfMIO;
insurance £	VMVLI?
insurance ⏎	:dZD0H
insure	:MLK]S
insurer	@a*]7F
insurer has	T>HUNR
int	aCBHLN
intend to	IZZGL>
interest	jCa"BC
interest $	]6Y:FF
interest %	SQXIH;
interest .	_O<ET8
interest added	?FA9Gf
interest at	YXEEB=
interest earn	CKaGLA
interest free	[VCDR:
interest from	W<a>@I
interest of	a@Y7G8
interest on	RV[@CB
interest paid	=><?Im
interest payable	>FaIGF
interest rate	aY5PG<
interest runs	mB7CF=
interest ⏎	CW>?J]
interim	NC_AE>
interim dividend	>EaFGE
internacional	<WA>_C
internal	HHHMNa
international	GS8^UB
internet	[aV-T5
interruption	F?E@Ee
interruption ⏎	@AHDGc
interviewer	>?CI<e
into	>_p%B:
into a	XQNAO<
into the	JWS4FQ
into your	%6~-<*
introductory	6_B?]<
inv	Y<Ec;2
inv ⏎	fD4MB-
investment	7J8CUi
investor	??a:X?
investor ⏎	DBbA@?
invit	47W;Pf
invit to	><GIVa
invitation	K:95eT
invoice	i4/p<3
invoice .	;;SOYY
invoice :	^BB]H4
invoice date	mR0"CI
invoice dated	>KaUND
invoice due	5B:nB3
invoice for	h97UB2
invoice inv	UHWII<
invoice no	^<;JIR
invoice number	NAA2Hc
invoice of	eFFHD<
invoice receipt	<LIcK?
invoice to	aGGAJM
invoice ⏎	nE=LEB
inès	;OVT?R
inès ⏎	CU^=F>
iqbal	OaQPE;
iqbal ⏎	Y@UBKL
ireland	ULQ=VH
ireland ⏎	YQS?BK
iron	WC<^>J
ironbark	@LNPaC
irs	QD>JJa
is	TSLK3Z
is $	aQWDK%
is .	N3P99h
is a	RSGQ>N
is about	@gWFD/
is added	aBSLD1
is all	VD8_><
is almost	LYCYG?
is an	>YGPPP
is and	Q:DF[V
is approv	H<G<aV
is at	^G56NM
is attach	AaP[A6
is available	dLLMK=
is back	;UC@YM
is being	"Q_TUH
is book	PT/93]
is by	YCR<CQ
is cancell	799nE?
is chang	AM9fC>
is charg	eKJ>NF
is clear	lB?6H>
is clos	2U7d=O
is coming	MOS4TQ
is complete	9IZXBM
is confirm	YC>:GZ
is cover	VK9AJ]
is dated	?^[HBA
is december	hBBBA<
is down	]>EBBW
is due	JCZ4&c
is effective	<O]GLO
is enclos	UH:[IL
is expect	YMX>KF
is expir	XXF?@=
is february	bPG//J
is finish	<RCbF:
is fixed	MRTYI?
is for	;?JaC_
is free	:252^l
is fully	=IDcKB
is geldig	AaIGHA
is gett	Ga=CUO
is going	RLb?</
is gone	<RVVAP
is good	/r:61H
is held	<@CH]a
is hereby	;PEILb
is in	>PZIGS
is includ	GCaUA7
is january	A;Y6PZ
is late	aE>BFV
is leav	9X<EaV
is liable	aIGKNA
is lost	Lb:<:E
is march	W;;[;I
is more	:XLJLa
is nearly	@oL7H&
is necessary	=ICbJG
is need	E?Za>K
is no	AO[I9Q
is not	:NO_RP
is noth	&1dTEe
is now	L,La9X
is off	[[S@>C
is on	@2RI_X
is only	Pe=;K.
is order	UET<HM
is out	]XA<L>
is over	Gn<3M*
is owed	6BV]EQ
is paid	MXID9S
is payable	<8]T:^
is r	^@9^F6
is ready	M,33;p
is receiv	k<;;IB
is register	FdJBEC
is replac	]DI:JS
is request	cEBGL@
is requir	HL8SD[
is right	8MZ?DX
is runn	>XEZEM
is set	@O@<Aa
is still	[LL&KV
is switch	DgI<B;
is that	SVGIX?
is the	AiKL:H
is then	?TLaJC
is therefore	:U]BDL
is to	[?UI9R
is until	X[FLL?
is up	Ce+QKI
is used	UQ;ZJ>
is valid	3qBT>2
is verwerkt	<8WYGZ
is very	<aCTHF
is wait	8>YBSX
is what	bR>AK>
is withdrawn	J@>dE=
is your	#^q4Q:
is £	~"<B'4
is €	u963A5
is ⏎	[>AJIV
ish	PL<;OW
isla	@F]GHX
island	N;A>_L
isle	7a[PEJ
isn't	NLZ"LV
isn't a	HB?>Dc
isn't here	eEBGLA
isn't paid	fI?AKA
isn't there	7EhGF?
isn't with	HEWD]<
iss	EdHKJG
issu .	A9=fDU
issu :	?aJ>IP
issu apr	@WDEL[
issu at	I?JJNc
issu by	LT[=HG
issu for	2R?CeH
issu in	>U>aDE
issu on	T[T8D>
issu to	SPEDX@
issu ⏎	Xa:N<@
issue	Lf.JAC
issue a	QU?EHV
issue date	_^D6GA
issue feb	HaMLK<
issue of	5Q@RVW
issue ⏎	OjF>G,
ist	UHHc"B
ist .	WH<AGX
ist am	a?#Y<I
ist bei	I:_aI=
ist bis	VaG8>H
ist damit	8AS_E?
ist der	^AO>JD
ist die	]C?UID
ist nicht	?W*bDK
ist ⏎	9XHWLN
it	bXXA+C
it !	T<;O9^
it .	FbPA8K
it :	cR?9FH
it ?	[OT7F=
it a	SUN;CV
it again	FaL==O
it all	NLZ=?O
it and	aXP56;
it arriv	iF8:IJ
it as	@DScJ<
it at	QX[>U-
it back	0W[UCQ
it before	eWE4M+
it being	_@NMNG
it but	aL@AZ;
it by	^;S)/]
it came	5Nh>A<
it can	BTR7a.
it can't	<YXDHG
it come	bIQ?@7
it could	eD?GJ>
it does	7Ua=HM
it doesn't	L;WaGR
it february	hAACC<
it finish	6L@8>e
it for	=gK=TH
it from	KMH_W:
it goes	HU_O,8
it has	JQLY>F
it hasn't	S]O>E>
it in	UGRQ*M
it into	CXc@J6
it is	[W?"DX
it isn't	7Wm697
it just	FR]?F=
it look	a:BSF?
it must	_@EWH?
it no	Z?GIMV
it now	:DD:Ci
it off	^K9V?8
it on	J?dU&E
it once	QRZIH?
it open	=THFSQ
it out	JINY9Q
it over	EY^AB8
it replac	Q?FYIR
it right	URYHK9
it run	<Q8AIc
it runs	@iKEH9
it should	K=fA@:
it so	nI88A<
it take	HDKJLa
it the	ZL@=>V
it through	fL@>>=
it to	_Ha7'H
it until	IPV3MR
it up	aIQ&;V
it was	J>L^3S
it we'll	e<9>BS
it will	5IOZOX
it with	[Ra9B0
it won't	KNM2Ca
it'll	Q;aGMA
it'll be	U(j*N?
it's	RiH0EA
it's been	:NT<YT
it's due	WVU@G8
it's free	[IBC>V
it's gone	;OACUZ
it's good	FFGLaE
it's the	GcFC=K
it's your	<IaYQ@
it's £	WOS9S5
ita	aDX@N>
ita notice	aLX@N8
item	ICSZ:P
item :	GF[YG6
item count	MOObOA
item description	gWMAO7
itemis	SIa?KB
itemiz	CMVaN?
iten	KONaOD
its	=baG1L
its door	D;DDSa
its end	<hGKB:
its own	@aBXEA
its way	FMkL3%
its ⏎	=DDKDe
itself	_G+X2M
itself .	VYESA5
itself and	E;JWM]
iturralde	?^[=D:
iva	H>7X>[
iva %	5CB[Cb
jaar	/Ua7=S
jaarabonnement	Y]6:?0
jab	=M5U:]
jab is	@<GaIZ
jack	DIMJAa
jackdaw's	YXG?G@
jackdaw's nest	YXG?G@
jahr	Q[D/5R
jahr .	9[B?EV
jahre	:[CA<[
jahren	<XCGHW
jahresabrechnung	WDWDF<
jahresbeitrag	s;/3;1
jahresbeitrag von	cDDCC=
jalan	GKKpK<
jam	LA[=FO
jan	]7Da;J
jan $	[>NU9(
jan .	_FW?<I
jan :	Q.7V8a
jan ?	jCF?D<
jan am	H:^86]
jan and	7KIXZQ
jan at	T6I3Ja
jan if	QB>]G@
jan is	MT9a@6
jan jan	EH^1FY
jan mar	kDC9C>
jan payment	LOQ?MW
jan so	E42i>P
jan to	F8J7cM
jan will	ZC::H[
jan £	E>?bR;
jan ⏎	RMF_?;
januar	S&P=XV
januar .	X4KUPD
januar :	V[:BOC
januar auf	>AeFF>
januari	G<X:YU
januari .	BQ[X;2
januari op	6Bh=GA
januari tot	P?SAa:
januari €	2Rb?@O
januari ⏎	X<NS@:
january	Q+PH^Y
january !	DFGHb@
january $	UEN?FW
january .	[7WIKM
january :	N2HINa
january ;	O[BD7X
january ?	sCA42<
january am	<>AF@g
january and	B@CIeZ
january as	?QKV?Z
january at	KI/3Qd
january between	9?T?Fa
january by	H5@_VP
january february	:DKCZZ
january for	GOS=a.
january has	2RKhD8
january if	V=<=8a
january in	V>:7=g
january january	@ACE@h
january no	:<BQYY
january on	9UAZWN
january or	U:6OSY
january otherwise	XMECZ<
january pm	L<;>Ma
january r	XG@[E:
january session	aNFGMG
january so	U*)PfC
january that	H_?X?<
january the	G(3aLg
january then	VAR>Z<
january till	L?KMT[
january to	+NR;eO
january until	F?JKIc
january was	6BRR>a
january we'll	J>D[CW
january whether	I>SEF^
january will	a<@^C:
january with	JK?[SE
january won't	=HGcMB
january you'll	9VZGAM
january £	a4JW2E
january ⏎	C?JAQe
january's	NQ[;U8
janvier	@-DZUW
janvier .	FMFb%L
janvier :	VI]>K=
janvier au	I;62^U
janvier sur	YC<TD?
janvier à	dF@<X3
janvier ⏎	YF/EOP
japan	YXPHI<
jardin	[UA6W>
jaya	EJKeJG
jaya ⏎	GMLmK8
je	7a[9=U
je hebt	;VWWC9
je hoeft	=;<hE:
je kilowattstunde	<[CEIT
je vous	]9W:CU
jean	SL]??D
jeder	;KAEaN
jeevan	V<RXMA
jersey	cFDLIB
jeudi	FWW9AS
jim	WSB?@O
jin	LOOcO@
jl	?<C;Fi
jln	CHLaMJ
jn	@CQCK_
joan	K>La9L
job	SK[H8J
job .	6Oa_H9
job :	JJQ;9]
job sheet	_CCXI5
jobseeker's	AQ^DK>
jochen	>DI@Kc
joe	dJAF>C
john	=OGCEg
john smith	AMN>Lb
join	#8L2p]
join fee	C8A@j8
join the	=GEF^X
join us	=RPFEZ
joinery	8IJW?[
joinery ltd	JHZYG?
joint	=ZU?DS
jon	>AB@Dc
jona	GW4a6C
jonah	dGCE@A
jone	CUEaM@
jonna	SaX3C1
jori	UX?DFC
joseph	>8ZEF_
joshi	@DERL^
jour	J?+HWS
journey	DGa8<_
journey .	Q<FBAb
joy	?VEKGU
juan	@>C@Ff
judg	8>_;?a
judge	]@FFKT
judgment	M?CaAN
judgment ⏎	OJD_J>
juin	8c=;8Q
jul	^>V1BW
jul $	]KZBM<
jul to	aNLBOD
jule	S9A@Fa
juli	4YNOBR
jullie	5R@?>c
july	THUL#T
july .	a.XG3R
july to	c:ZN=5
july ⏎	LODM7Z
jump	>RCFWU
jun	QfD32P
jun ⏎	WV<OFH
june	:J77Gy
june $	T@;YIN
june .	KR3EXW
june and	IMM7Ra
june for	C>AIDc
june the	=VIGM^
june to	<PKDF_
june ⏎	BD97;s
juni	IQ9NVP
juni .	YE?:[E
junio	Y[:8DE
junio de	RXF?GM
junior	j4<TK0
junior ⏎	cEABIA
juniper	OL=LA^
junta	_>9ZC4
junta del	UC@]F9
juror	2>a@Dg
jury	1:b>@g
jury service	9=YBGd
jury summon	A@GLGe
jusqu'au	=T""dP
jusqu'au .	M>A?H]
jusqu'au décembre	G=;@d9
jusqu'au février	J_G@@N
jusqu'au janvier	GJA=d7
jusqu'au ⏎	ZDFDY<
just	:d=UXD
just after	SG@ZG@
just for	JMMNa@
just to	=bCFAN
just £	?EEGd?
k	9fNI/U
k .	EWY;8S
k is	L[@XD;
k qz	WH?EMU
k ⏎	HgY=?B
ka	5e>BBN
kaap	ZO=;?P
kaap mutual	ZO=;?P
kaltmiete	8@[YFN
kan	_Q//5W
kann	Y9>8TS
kanoma	IDGaO?
kanoma department	IDGaO?
karte	>b5WT3
kassel	?NARUP
kassenwart	ODA_H;
kassenzeichen	eC;>D<
kassenzeichen ⏎	bE>?EB
kate	@VZJLJ
kaution	M8f7D:
kaution von	Q:a:F=
kaylee	LW?IDW
kd	W]ODA=
kd ⏎	^Y@FF?
ke	VHZ@CM
keene	F>IFHa
keep	Va4F;L
keep .	:9XC[]
keep for	UEP=IU
keep insurance	;aF@CT
keep it	WaA?*<
keep the	eKJ32N
keep them	?NJGAa
keep this	;LPZGX
keep using	CGJaN>
keep you	FkS@>/
keep your	Ma.-VP
keeper	EM@KDa
keepsafe	RR=[H:
keer	SCa@EB
kein	QQW4Y+
keine	OU=FBU
ken	fDG@=?
kennel	OS:Y<N
kennel ⏎	GC>[EX
kennzeichen	Y;<<D[
kept	H^4M2X
kept until	B=BTBb
ker voaz	_DB:BR
kerosene	SD?[BD
kes	^AKG[8
kessler	AT@?^E
kessler ⏎	AT@?^E
kestrel	NDWZ9D
kestrel bank	=DYaI@
kettle	V3SK5]
kev	5T?[aF
kevin	LaFHK=
key	P[-2JX
keys	Pp/VI"
keys .	=aEHZ<
keys on	;gHGH<
kfz	TMOP?I
kg	*KLSd@
kg ⏎	3MWXU8
khumalo	aH;EJR
khumalo ⏎	aH;EJR
kia	4PRNaK
kia ora	5MRNaL
kiara	=WCRJY
kick	d>E>H@
kick off	d>E>H@
kid	aR:@9H
kids	:A.XeE
kies	LI2Y8U
kilowattstunde	<[CEIT
kilowattstunde .	<[CEIT
kim	cCG?II
kin	>TEXZ<
kind	NQWN5F
kind mit	>VIHM[
kind regard	;F<]CZ
kinder	aFFHF?
kinderen	H56<Xa
kindergarten	;FHKGb
kindergeld	6Ai==<
kindertagesstätte	dCDDJ=
kindly	qJ?G.8
kindly let	k=@AH:
kindly make	bIFDNG
kindly pay	hJK8LL
kindly remit	d@EDKD
king	];<@NR
kingdom	VaNKN@
kiosk	D]FCY=
kirti	^Z?BE:
kirti mandir	^Z?BE:
kita	cU3:@;
kitchen	8SJQbC
kitchen ⏎	4U:9Z[
kk	I>LUM[
kkk	<=>CBe
kl	^N7MAL
kl ⏎	^W=FC@
klaar	7PV=A[
klaar .	;S=AG^
klasse	FU7:A]
klasse b	R;>CG^
kloofnek	PC>UGV
kloofnek primary	QF>VHR
km	b@:N4N
km h	e==S@1
km ⏎	[BE[J<
knee	V<=WGQ
knock	aQK5X1
know	?ZO9;_
know .	L@UFWQ
know by	"Y2>4o
know that	>MC^GP
know you	<_Y>S8
know your	_R>JN=
kofi	UE]@IK
kombi	?iCBF5
komen	67:@9k
kommt	8Rf27H
komt	VQT6?K
konto	T"t6)-
konto .	A6p2=8
kontoauszug	;AA?Ge
kontostand	BJKLOa
kosten	aBKA7T
kosten €	b>N7E<
kostenrechnung	]A>TD=
kowalchuk	IRZ^@"
kowalchuk m	MFaAE:
kowalchuk ⏎	SW;a3*
kowalczyk	CJ]?:S
kowalczyk ⏎	DJ?PG]
kowalski	ZE??CX
kowhai	BD><Jd
kq	RC=XBX
krankenkasse	FBb.<S
krankenkasse ⏎	T9V;JV
krijgt	%Lg>RK
krijgt u	5_7Q?S
ks	P?GFLa
ksh	m"YRV"
ksh .	V=8_S4
ksh by	VGZJH>
ksh ⏎	f2P?Z%
kt	PeN<F6
kto	@H]DHU
ktr	QIC>JZ
kuala	BIKbKK
kuala lumpur	CJLbLI
kulkarni	1<aWER
kulkarni ⏎	@EXULQ
kundennummer	IU?<FX
kundennummer ⏎	NWB@GP
kundenservice	R^IBJ=
kunj	[D?IMQ
kunt	Ua;5@D
kunt u	VSD=GS
kurian	?XHZND
kurrajong	<]IIBT
kvp	bUH@F<
kw	>8=PaX
kwabena	ALLCGa
kwame	WA^5>O
kwh	XJO=UJ
ky	O]M=IP
ky ⏎	P]NHI@
kyc	>>@@^U
können	Aa<Z3B
können sie	;TAa6L
kündigen	Vf75C.
kündigen .	8o?BE1
kündigung	"h%Z6K
kündigung ist	;T;WGQ
kündigung vom	?aBQG6
l	@O@I?d
l .	;8YRTP
l ⏎	PY37=[
l'accueil	EcJBG=
l'année	N>U6WP
l'échéance	NAB^E?
la	KSGH"_
la calle	>^>ZH9
la cotisation	dDH;HA
la cuenta	]8]6A4
la encina	M;8TCa
la factura	?D^>EW
la galette	dBB8Z5
la haute	CeGEE8
la junta	_>9ZC4
la oficina	9dZ@I5
la plaza	_L=<@O
la provision	RBF[F?
la signature	a=?TA4
la somme	L>=cC6
la sua	LT>TBK
laat	4U8<<a
laatste	;a?>FJ
lab	RQ==@a
lab report	BKJANa
label	M_PM?C
labor	KEA:Eb
labor ⏎	@LLFN_
laboratory	JDI>Kb
lachlan	IDCaI?
lad	O=YDY@
ladi	XO8:TM
ladi and	;aJLKX
ladle	9a<=a6
ladle ⏎	9a<=a6
lads	c>897Y
lag	R=QUE?
lake	NO4VQL
lakeshore	S7IM?]
lakeside	:N@8YZ
lakshmi	aG@OU:
lamb	BV:A[H
lamp	F?]:<Z
lancaster	?F<?Mj
land	>LSa4S
land on	:OFAO]
land registry	B?HaIV
landlady	LSGZA>
landline	O@AGBa
landlord	5dZH4J
landlord and	;aZFJ>
landlord ⏎	=aIMLJ
landlord's	Jh:6<K
lane	K,A92x
lane allotment	IBJ=Ja
lane surgery	@@EHHb
lane ⏎	QAP9:a
lang	6Y7Aa9
lange	5cBaE;
lantern	9XAW]7
laps	Yj2/Q"
laps if	^;HC]>
laps on	Qb@CM1
lapse	@l29<=
lapse on	BW>TGL
laptop	NM3Ff5
larch	:a5RYC
large	L4=@Z^
large print	>FJHCc
larger	V@DJYG
larkfield	W^P@A3
larkspur	YHI7YF
las	QIA%Eb
las :	8S@C@^
lassen	MbAACC
lassen sie	T^BID9
last	M]([II
last .	BYD@a=
last chance	SXC7[8
last date	q:6E5/
last day	=RW?dB
last direct	[A=QJV
last instalment	[B;WH?
last lesson	RNB;?a
last of	?aFXG=
last on	UCC[I@
last one	Z47f40
last repayment	T<=Q=X
last service	EcJDI>
last test	@^KEDQ
last time	JD5aGV
last two	]X99E<
last until	<bDD=J
last week	?WIWEP
last will	<>FGKg
last winter	HaJLHE
last work	>UbGK9
last year	bS0F4O
last year's	5c>74a
last ⏎	e@FCBB
lastschrift	^A3]B>
late	^)MIJT
late .	U<Z=LM
late fee	TH7aU5
late night	;UI^V<
late payment	[HLSE?
latecomer	NFAY;V
later	hXL/8>
later .	S[J>>C
later is	PTD<GX
later than	i@S/DA
latest	n#O"PJ
latest .	a0e.3;
latest by	[@<?EU
latest jan	VH?AaD
launch	P=@=aD
laundry	5WJ;<a
laut	PAa9AN
lave	6[=:^4
lave vaisselle	>KBBa=
law	QbN4@J
law and	VYIKL?
law to	>^EDLW
lawfully	HaMKLC
lawn	@K7aXC
lawn care	GC>[WE
ld	@QGGLb
le :	]Z@BC<
le avril	NaV9A1
le compte	gED@I<
le confirmamo	;<;^HZ
le décembre	c3SF*F
le er	^G3H>S
le est	7>?eCT
le février	RL"BZD
le informamo	UZ7N@<
le janvier	>=PQFa
le mai	BI=>Fb
le mars	O^Q%2P
le novembre	b=7MD:
le service	HY>ADV
le trésorier	R@AZF?
le virement	;?fBF>
le à	T>BY?G
le ⏎	8ORN%a
lead	L6@6bV
lead to	OA<9bC
leaf	RQ9WLD
leaflet	G;CAc?
league	]J:RQ5
leak	L[JU9H
leanne	DDDYZ=
learn	T0>,gI
learn hub	aJHEID
learn more	]SOOP@
learn to	J@DDb<
learner	LW@VFM
leas	BeIGJB
lease	9{-K2:
lease agreement	=aLIJJ
lease is	BdJFKA
lease term	@bNLNC
least	RW@<LQ
least days	=XJKLU
leav	M<UAUW
leav on	U@CD[?
leav us	@G[QCV
leav you	WZP=H=
leav your	nV-,;5
leave	KaSE%Q
leave .	<lB=M9
leave a	TD?JK[
leave begin	:6dACQ
leave it	d=PH5B
leave the	BU7=UX
leave to	;^>aK>
leave us	7Qh<>9
leave your	K53]@a
leaver	=ZXEHN
leclerc	a_,I2;
leclerc luc	^ND<FP
leclerc ⏎	Ja:V85
ledger	PBBaH7
lee	X99T;V
leed	4aK9;[
leed ls	GH@CNb
left	FnJHE9
left .	H_29a-
left :	@k655D
left after	PRC>CX
left for	k@6>IR
left in	a;EGFY
left of	BJGH@^
left on	5lGP;5
left over	G>_GHU
left the	ES:cC:
left this	[?[:LN
left to	,LDa:b
left with	LL^?D=
left your	jF7GJ>
left ⏎	DrK790
legal	PBH8T_
legally	GaLLHB
legen	4k>BC8
legend	^@HNCE
leiden	a;=D@V
leider	Ta0/BN
leider nicht	8_<4HW
leisure	PF>[?S
leisure centre	A?CYGa
lemon	G@XC=[
lend	Db<AAT
lend llc	CGKHMa
lender	BP>9Ag
lens	S^>TO5
lent	a>EEDP
leo	g>BBGG
leonie	PMO<LU
leonie strand	LOQ?MW
leopold	8Ya<DD
lerato	VYAQH@
les	a@5;YR
les frai	8YEDb=
les glycin	Q@[>FA
les petit	ODAaC>
lesen	?>?FdA
less	S:ZIa+
less .	:ADYaQ
less deposit	kH;8EC
less exces	BGaIID
less than	6[_:TK
lesson	a?&EaE
lesson .	]CF@HU
lesson :	fGABD>
let	GbC8-a
let it	QL138e
let the	IHT]:H
let us	VfQ-/<
let you	Fi@B=E
let's	eOCC=8
lets	5uP=7-
lets you	:kBC?:
lett	0^B[BE
lett us	?HF^IT
letter	N6)fBc
letter .	a5)=Od
letter is	@DSXHU
letter of	;@:bA_
letter will	GRG^J:
letter with	?A[CHa
letter ⏎	C=9aYS
letterbox	aZJDL?
letting	TSPT;=
lettre	<a=ZX/
lettre recommandée	LaJHH<
letzte	cW;:A;
letzte frist	f@><EE
letzten	;TA@E_
leur	I>GDH^
level	LOJ@1a
levi	Z64X?N
levi .	dJG?JG
levy	l:-Z?2
levy $	^W9M9:
levy for	c<;S<=
levy statement	^JFUH;
levy ⏎	Q?MREQ
liability	ZbMLG1
liability $	CgMLM=
liable	kL?>G6
librari	HL;W=X
librari ⏎	VN?aA9
library	QC>W8X
library ⏎	_>GS;G
libro	63T;>e
licenc	CfFGB>
licence	D~"J6,
licence .	N_CQ@:
licence for	<kICB:
licence is	NNG7D_
licence key	@dHFE>
licence no	V:CW?U
licence number	XRI?DN
licence ⏎	Xh6?L&
licens	QT7S6K
licens ⏎	RKAO?V
license	Pb84MB
license ⏎	?bBC;G
lichtbild	EbHFK=
lichtbild und	EbHFK=
lido	>OHaGK
liebe	]NU7*J
liebe eltern	a<=CES
liebe familie	PXKSC?
liebe frau	L]79CV
liebe mitglieder	dEDGI<
lieber	6faN5#
lieber herr	Q[PBF:
lief	?CGFDb
lieferung	Q<<?a?
liegt	aLE4=T
liegt bei	YBH6FZ
lien	_G:2TL
lien on	EBLHNa
lien sale	i?F@@=
lieu	H@0bQK
lieu de	@^E@^<
lieu le	R6;]:J
life	=@XMT_
life .	@1HDRj
life assur	GV=SIQ
life assurance	R>FPMW
life insurance	BP?TM[
life ⏎	9VTPRM
lifeboat	7@UaEY
lift	b)17Jh
lift a	a7BTCN
lift ⏎	b6FB>U
lighthouse	RA9W=W
ligne	bT85AO
like	VI%<Mf
like .	K675ca
like a	BP@ZXB
like last	a@A=@[
like the	]>YAG>
like to	CW;3>g
like your	V@JIa?
lim	YBOW<G
lime	O>QSJT
limit	[UA#]K
limit .	YV?7TP
limit and	DdLLM=
limit ⏎	OKZ>IP
limite	i[53;1
limite de	U_EAI:
lin	MaOOO?
linda	USXEB>
lindau	T@?DI]
linde	YU67?T
linde ⏎	[N68@W
lindenau	]?VBLK
lindenhof	c@4QF@
lindgren	8=P;Hg
lindgren ⏎	=BW?J_
lindqvist	^C?C<Y
lindqvist ⏎	FE<SHa
line	MH<?W_
line ⏎	LY>D@R
ling	@aZRK<
linge	M^>:W9
link	FBC#jK
link .	LYAB]:
link ⏎	@RSHLR
linkway	e>G=DF
lion	FA:9Od
lion city	GOG@HZ
lion ⏎	P=BDGa
lisbon	GDT:>a
list	V:"RXW
list .	aS>]L"
list for	K6AMDf
list of	?O<HJd
list on	bHEHHH
list will	DQ?aG6
list ⏎	9B@7Pe
liste	;FCJKc
litr	H@AQWX
litre	PK;STR
little	S1LCNY
little .	AJdGLA
little acorn	M5?X:[
littoral	QBS8YO
littoral ⏎	SGT=FU
live .	BOF?A_
living	7Mb=JS
livraison	R;W2_1
ll	CFC;Oj
llc	XOL7CO
llc ⏎	QNO=CR
llp	QNV?EJ
ln	=RFNI]
lo	N[3I=L
load	Y=a<GM
loan	S<9UI]
loan .	:BG>Ai
loan a	k@88GA
loan date	D<_TI>
loan ending	U>7]C=
loan from	B=9[[O
loan is	5FZaI;
loan number	VRC@LS
loan of	MX8:b5
loan was	aH7XMR
loan xx	NAGaH?
loan ⏎	T@QT7L
local	[:EGc:
local property	dB=@KF
local tax	>KJY^F
location	QhH>AB
location :	KdDAEF
lock	aa*BY&
lock in	MU<@_5
locker	1l7HR<
lockridge	[eQ%(6
lockridge state	YV97FT
lodg	[9OSR9
lodg by	n?5FF:
lodg with	B?>a[C
lodge	OaI50H
loft	Q:NR_6
loft ⏎	VDSTK<
log	Va=9;J
log in	Z_B=@;
logement	T8TW@J
logg	X^EAI=
logistic	M7Z?DS
logistic pty	YCSHL@
lomax	FBKILa
london borough	=[LMIR
lone	BSWHZ;
lone pine	BSWHZ;
long	TE,MRX
long as	QO=;9^
long term	KDFFMa
longer	8m9fC*
longer .	MV;ZAH
longer appli	<AH]FZ
longer be	GfJFG:
longer valid	GbMCF@
look	QTU4AS
look after	^]OA?2
look again	R@GBG_
look at	)fPIGT
look for	OS[>G8
look out	P>a:G;
loon	^B[EH<
loop	S?FDXU
loopt	,Z3La4
loopt af	;bBTE4
lorraine	Q<>aJM
lorry	JW=@LT
los	F=WHJY
lose	HV.Q,[
lose you	9a<a?8
lost	Sj068H
lost .	Xi378+
lot	a9C_FA
lot .	P7S@a>
lot :	VI>PGS
lot ⏎	l<9M92
lote	A9aAGW
lots	f747YC
lots of	bEDCHD
lotu	I^LJR@
lou	8K:a>U
lourd	dKAG??
love	T;VKTE
love to	bB9CZ8
love you	WVG@FQ
loved	?NcGG=
lovely	aCMO6K
lover	53A?p7
lover ⏎	=9CCj<
low	^3M,OW
low .	a>G;>Q
lowe	OPH@GZ
lower	aT757P
lowther	5WfJGH
loyalty	>[WTD=
loyer	[;:[@5
loyer de	a>?PB;
lp	5;aLAa
lp ⏎	;C_BEQ
ls	CQ@DMa
lt	JXN^L>
ltd	aB^>BD
ltd ⏎	XBf=F>
luc	[aI2=C
luc ⏎	aES@G@
luca	NSFaI7
lucia	KBLKMa
luck	3=a[CL
lucky	5@S=i;
lugar	A<DAEi
lugar de	F?IGLe
luis	=EHZLZ
lump	C8aV<M
lump sum	>K[KMY
lumpur	BJLdLH
lunch	LG2BU[
lund	9@@ADh
lund ⏎	BBKGJa
luz	TP@9HW
lx	MaELH>
lycée	?;@]D]
lyle	P?EDWX
lyon	:RDNGb
lyon le	NWKTL@
lyon ⏎	7IFSJc
läuft	'n*+8P
läuft am	DZC?GQ
m	JN@HFY
m $	fME@GD
m .	S[>PD?
m k	9><<Ai
m pesa	R>dN=0
m ⏎	KJZZ7C
ma	N@B<@d
maak	fP=9C9
maak dan	aUG?KG
maand	GV_4<D
maand .	7<hDB>
maart	Ca@K-V
maart .	IUFD/[
mac	=FDBDb
machin	@_F?[;
machine	3W4a4W
madam	<mT?U-
madam ⏎	GYYBW;
madame	SPBC;Y
madame monsieur	KV@<EV
madame ⏎	MV=NCO
made	D9_TNP
made .	aI>SD=
made for	?PaHUJ
made in	?TQGHW
made on	2HW]=[
made the	Z=CaHD
made to	RDQAa?
madrid	<W:7@_
madurai	?CIGLe
magistrat	Z86V>R
magistrat court	U:9X?O
magnolia	[@DDKV
mahnung	_.1b=0
mahnung ⏎	k<@3C?
mai	*E.RZa
mai .	EMC@J]
mail	9[oM35
mail .	P=LaE:
mail by	6DaQEK
mail it	M8a9BJ
mail payment	@LMaPV
mail to	e89K?Y
mail will	JaMKMA
mail ⏎	JYc9:1
mailbox	aOVFD;
mailbox by	[IVGF?
main	EW'5Df
main ⏎	AIDFJa
maintain	eD79GU
maintain sufficient	jB88GB
maintenance	h:E)1Z
maintenance ⏎	KFJCLd
mairie	FN6G+c
mairie de	MQ;M1Z
maison	=8?9hE
make	kMC;@H
make a	JhHHC9
make check	aMEHNJ
make it	^4S;PJ
make payment	fIDDK@
make sure	mT9FA+
make this	a<DDAT
make your	g9A<CU
make £	JAT^@<
maken	[9V0=S
maker	>HKTa?
making	EM:<cN
malabar	;Y?DGT
malabar grameen	?QBEHZ
male	Q:F>Gj
male ⏎	GCKILd
malerbetrieb	fD=C@C
malik	?aGEGK
malik ⏎	DaHFGB
mall	AbDK?=
mam	=V=;=c
mama	aCU79D
man	a;A,Ja
man was	EY@EH[
manag	<VDULU
manage	aJ=;FS
manage it	cEHDO@
management	^MF2RO
management office	aD?KKN
management ⏎	OXT<Y>
manager	;RONRV
manager :	=;MIJh
mandat	aU=BB8
mandate	<P5bBS
mandate for	;T=TEW
mandir	eW;?A5
mandir college	^Z?BE:
mani	F>IN^E
manor	[9A=aE
manque	c7519^
manufacture	X@GKC[
manufacturer	<KGPK_
manufacturer's	;RDG_D
manure	M@ECYQ
many	6G/aR]
many of	?CGJJd
many people	=DFLaX
many thank	E=Ba=S
maple	SW7QTD
maple harbour	VQ>;TT
mar	IX+<aV
mar .	@MCWJW
mar :	?YFGFV
mar at	WKH=BW
mar mar	G?LHMb
mar to	F=TRaN
mar ⏎	Pa0<UH
march	OY3/X]
march !	LZ363^
march .	Fa:=VQ
march :	I>6R;c
march ;	NZW99F
march ?	g>AEAC
march and	,XICj@
march are	ZYJJI9
march as	RMDaM=
march at	S2O8:c
march by	9RZFLa
march has	<U>@E]
march if	Y7CEAa
march is	6OBaEQ
march pm	VGDG@V
march so	Z;YAGL
march that	O]IKK=
march the	LQT8VD
march to	NH,IU[
march unles	]Y>CH8
march will	U?[=Y9
march with	?]CGCS
march £	]LT9I<
march ⏎	DZ%BGg
marco	>SBMGU
marcu	GO:66a
mardi	L8<88d
margaret	Sa@X#;
margaret !	[D@EAW
margaret kowalchuk	;W=dHD
margaret your	S[EEG=
margaret ⏎	OSTT>1
marguerite	dV7?HH
maria	HjHFI5
marina	VN<3[L
marine	4_@BBW
marisol	RbJ5AD
marisol ochoa	7k?C@D
marisol's	KYZG8>
marisol's cake	KYZG8>
marital	SaPEL>
marital statu	T[PEL>
maritime	?XE@CV
mark :	EgLJM8
market ⏎	a:;?W;
markt	<ZCIGT
marlowe	YTDV@<
marri	1BRCBk
marriag	ICKKLa
marriag ⏎	ICKKLa
marriage	L78Y?d
marriage certificate	VA>[EG
marrickville	bQBG=@
mars	a[H?)C
mars .	NZSP99
mars ⏎	McCBG8
marsh	AZU>VD
marsh ⏎	KY]CE7
mart	B3YNUP
marta	O;:V@W
marta ⏎	9GD=Ge
martha	:@IWI_
martin	9YB:FZ
mary	Q@aECL
marzo	PUPN-E
marzo .	MC.Z;[
marzo de	CaSP;6
mask	YHL[G@
massage	5kDAQ2
master	^;:Y?5
mastercard	e/9a@1
mastercard ⏎	SEI]L<
mat	FC>VNZ
match	X,aGFF
match on	Y=UZDC
mate	C@7WYW
mateo	YO7Q=L
mateo ⏎	>_@IGS
mateo's	fTCC=7
material	LGJR<T
maternity	CHn4=9
maternity leave	Aa@INL
maternity pay	63h>AP
math	,HT6aa
mathematic	PAa=EN
matrícula	O[;=X9
matter	d,9XLM
matter goes	aEJJID
matter is	PEEaL=
mattres	<L<VKY
matur	Cc^=;+
matur on	6^b?B2
maturity	CgUH76
maturity .	ZOXFD5
maturity date	8[RBFO
maturity value	?SRHJQ
maureen	ZbZ77/
max mustermann	@IKKNc
may	K^3DA_
may !	L^FEB?
may $	JCEaME
may .	Li9IL<
may and	9<>[Wa
may ask	H[W??M
may at	Q=FHGa
may be	_G31Fb
may cancel	?NKHM[
may concern	?;aFLV
may enter	@PI]IH
may follow	lCE6J>
may have	LaAOBK
may i	VYDJJ>
may lead	cJH?FF
may need	DJ;;^R
may not	ObG=EI
may pay	a?H>IP
may so	7SYCG]
may start	=;EHY^
may the	=FF]KT
may to	UMMN?Q
may we	[9RY@8
may ⏎	CIP@SY
mayo	MN4a>J
mayor	3I;?^^
mazda	Y=?XW8
mazda hatch	S<J[KJ
mazda ⏎	VGEAY;
maître	n;<6@5
mbbs	D@JILa
mcst	NBS:Ba
mcst ⏎	SCT<DV
md	BJE;Ff
mdm	TNVH8N
mdm brandt	S[CSG<
mdm lim	XPZCB=
me	zD"IFA
me !	=RD_BF
me .	ZX<;?J
me a	TJ;N=X
me before	_9>>WN
me by	f<*2UG
me on	_>?BHT
me the	9RD]FO
me till	[G@Q@>
me £	g??>BC
me ⏎	?FKLMa
meal	J7T;ZV
mean	abA.2G
mean a	aG>HEK
mean that	AaKJMH
mean you	VP]CH9
meanwhile	Y>[=AL
measur	S?HI_@
measure	?;[<[M
measure your	?H^@FR
med .	aX?IEB
medical	Ea4CCa
medical aid	QB9VJU
medical card	[^AFL8
medical center	a=@QJA
medical centre	AHKFJa
medical insurance	G>TKNa
medical payment	JbONO?
medical record	DENFOb
medical scheme	VDJ8>a
medical ⏎	E<DZ[H
medicare	X7I56f
medication	BCMHNb
medication :	CGNIOa
medico	;cB2BP
medien	O:9F@[
medifirst	BE]<IW
medifirst health	BE]<IW
mee	VM9M@Q
mee .	FZJTJ@
meer	JL1^?S
meet	a-A)Ak
meet :	aIJFHF
meet january	<LHKMc
meet of	ZF?DIS
meet on	]48B>a
meet you	;=AEa_
meeting	@>YKJW
mega	RGGL^<
mehr	,]6dAD
mei	W6.T5^
meine	]5Y?>8
melden	7P<?Ee
melden sie	?QCGJ[
member :	;Q^+;Y
member fdic	?KHGLc
member mrs	DF^VJ>
member no	<VHEGX
member of	P8MXAO
member since	=]@E@P
member statement	>C>GGd
member who	MYWSE:
membership	2q#T"M
membership card	FfKG9@
membership is	GR?3?b
membership will	>bHFLA
membership ⏎	;_C6@[
memo	aI7L>K
memorial	R>WX?9
mend	V4OG6[
mend .	MC[?IQ
meneer	@YJH<V
meneer de	EQB<I[
meneer hoekstra	TUAXE9
menon	=CTBI_
menu	Z;8MOQ
merchandise	;c;<;a
merci	C/QaES
merci de	_AI#QT
meridian	?F@aGa
merlion	4XX<BZ
merrion	?OAVaB
merry	9CRe>7
merry christma	NI<aF>
mes	TWTP:2
mes de	@aGDKG
mesa	OC@EYU
mese	ENT7aG
mess	RE9^HA
messag	RZE=FU
message	=S:_>T
messr	WD:aLE
met	0LITST
met by	5H9kK@
met de	MB_;F@
met december	a<R;?9
met februari	@YABa9
met maart	VJFXF>
meter	m)OC4E
meter .	j?ABE<
meter read	]DX5JN
method	V?SCGT
metro	J=G[HU
mevrouw de	IT4X<S
mevrouw terpstra	ZOP:HA
mevrouw vroom	QNA;>Y
mews	IY;^E:
mews ⏎	DY=aE<
mg	5QS<?_
mh	FgDEI;
mi	@ZQGMS
mi ⏎	?OUJN[
mick	4@SAAc
mid	?@A^Ea
midland	=RMAc<
midnight	:V%?lL
midnight .	=<GD?i
midnight on	M^,G]:
miete	I0*a@a
mieter	V/V7AS
mieter :	S>S<FU
might	_W<E?D
mijn	^35:<]
mila	?LVEJW
mile	?aE0.Z
mile ⏎	:YB>Ea
mileage	>ah1BJ
mileage $	VHYBM>
mileage ⏎	=X[HLS
milk	a=CFKK
mill	>UZ1GV
mill ⏎	@Y[GLC
millbrook public	CI[YJ<
million	11LLkI
milner	[I;Q=J
min	VW%JWF
min .	Q[B@R?
mind	aG-W5B
mind ?	RHI_J8
mine	KQR@8[
mini	@3:X_L
minimum	lQ+6?L
minimum payment	jC7DF8
minimum term	4aGB=X
ministry	6Za;BE
ministry of	7Xa<BF
minorée	aFGCDD
minut	+IGKLl
minut .	UL9=OV
minut and	DFJJJa
minut before	?;AaBT
minut late	DMbBJC
minut of	4DADUe
minute	5TAPYO
mir	c1I4:T
mir das	b@;>JP
mirador	9BXZV<
miriam	bE:DHJ
mirror	BaJGEE
mise	WVT:BG
mise en	TZ@<CK
mismo	W]D@G7
mismo día	W]D@G7
miss .	G_VEJ@
miss a	SDG<Fa
miss payment	iBA9G@
miss the	JRa6U:
miss you	KL4ZTM
miss your	@G]VKD
mistake	_C<[C?
mit	3aYRG>
mit .	LJU?HT
mit dem	1]a;DN
mit der	?D?aC]
mit freundlichen	@XNAKS
mit ihrer	;ODaH?
mit verwarnungsgeld	iFCCI5
mitbringen	TU<EJS
mitgli	QbB<B8
mitglieder	dEDGI<
mitglieder ⏎	dEDGI<
mithin	_AMC@@
mitte	W@U<HJ
mitte ⏎	W@U<HJ
mittwoch	:XY@DN
mitzi	YTEBE@
mitzubringen	DbJJL>
mitzubringen sind	DbJJL>
mixed	BACGaE
mm	=WHWGR
mme	@IWM1Y
mme solène	?]FAHT
mn	BLILIa
mn ⏎	9OJKLd
mo	Hb?FOJ
mo ⏎	?eEEG>
mobil	NIY@ID
mobil ⏎	NIY@ID
mobile	XMDH*X
mobile ⏎	^A6T=I
mode	FSJaI>
mode :	NJD]J@
mode of	D[PWN>
model	?TB;ZS
moet	[b8=E3
moin	HUJJ[?
moira	?UEDKZ
mois	6UYTPH
mois de	?E[^I8
mokoena	]QEL3F
mokoena n	cG@EJA
mokoena ⏎	YO@QAH
moment	XW@DB<
mon	G;?1Ml
mon dec	F@@8N_
mon feb	=CZ?Ba
mon jan	P5B79f
mon to	?=;EX_
monat	nS,5=2
monate	EeO0<F
monatlich	A@a7=W
monday	ZH/@Ka
monday .	eAGHC?
monday april	7LCUJa
monday february	=@FJX_
monday january	j877GK
monday march	BQ?Z@U
monday th	_HD@GN
monetary	@J_JLK
money	q2T@I4
money .	;FVXYM
money and	aJIIHD
money back	SaF?>N
money by	n5FE>2
money in	_G0QY6
money is	X9V3SG
money no	j>=:<=
money on	eL<;9H
money order	k??5CM
money should	>HKZGU
monitor	_VP7=:
monsieur	F_@D1U
monsieur ⏎	NV6U=L
montant	_-GK2O
montant :	@?YaB:
month	TeEBP2
month $	j1>OM;
month .	4^QPa:
month :	S@E6SZ
month after	V>_BB>
month and	^Y)NCE
month at	@e8T:E
month deal	>fKED?
month end	r0V*52
month for	>C<9gR
month free	NJAAb:
month is	aB^5K3
month left	IaNMMG
month notice	?hEHI;
month of	=hZK65
month so	/Wb;X7
month to	K[V/2S
month's	O/.a>W
monthly	Q=M@5k
monthly amount	UCa@J<
monthly contribution	[S9GDN
monthly payment	Q@LQ@X
monthly rent	5iKFID
moon	I698[_
moor	bZ=5@=
more	J_IQ6P
more .	EX<_=C
more days	GaJKI@
more from	cB;FX<
more on	R_OKM@
more than	QHS.LZ
more to	=KaYKK
moreno	A@JYM[
morgan	ICLJOb
morn !	9=EZc8
morn .	>YZ6MO
morn of	gAAEI?
morning	gHC@EA
mortgage	A^&a/Q
mortgage account	:RAZHV
mortgage company	KF@dH2
mortgage statement	aMKHPG
mortgage ⏎	QVF>?V
moss	3.X4Tg
most	JUT6HV
mot	UHBX<M
mot test	[[KLE>
mother	Q6>FY^
mother's	O7HL[[
mother's name	J;MKMg
motor	La8KPD
motor finance	OE@YKS
motor insurance	OVS6BL
motor vehicl	JQ@7E[
motor vehicle	<ZHSIM
motor ⏎	D_AX>>
motorist	DhLMJ:
motorist ⏎	JaNOL@
mount	JIIOa7
mountain	aMEUJ=
mouse	bKHFI?
move	2aXICV
move from	9T^JAH
move in	^@?D:U
move out	<XI^HB
move to	0e8V8Q
move two	<HYC^:
moved	RNU*)a
moved in	aW6;CH
moved out	CQb;G8
moved to	TR7P<W
moving	3]1WVM
moving !	?>BGV_
mp	MaNQN?
mph	O?JJI]
mr	RaIH?J
mr .	6KPW]J
mr achebe	>CCELd
mr b	@M?<aT
mr desmond	LHYYJ9
mr e	]FJ>AU
mr leclerc	fG@@HC
mr lee	TKGZH?
mr mokoena	cV?BG8
mr mrs	?[,NVS
mr mulhearne	N?aEGE
mr osei	UAU:FZ
mr oyelaran	@ND]FQ
mr r	2^e>J<
mr rawcliffe	_I?AW;
mr s	PWNW>3
mr stanley	T>GEGb
mr t	LB<YBV
mr van	PVAXH;
mri	?BGGKc
mrs	KHVaJ:
mrs .	IPCY9T
mrs a	QG5]AT
mrs adeyemi	CPJaO>
mrs c	OH@UMT
mrs d	HBBVd>
mrs e	eL:FK@
mrs f	4NAbDO
mrs l	:=?@Ki
mrs mulhearne	W>a9B=
mrs rawcliffe	NE[:Y7
mrs s	?UHBF]
mrs winifr	PaREG;
ms	EaCM2U
ms a	n?;;E8
ms daniel	cQ=CF:
ms leonie	LOQ?MW
ms r	?EIDIa
mt	=e;ZD8
much	^C@FSE
much .	gO6FF<
mud	T99^IK
muddy	DD8[VU
mulhearne	eRa4*,
mulhearne ⏎	aWO#2<
multi	;aDACU
multi trip	FdKJE=
mum	R_2P0G
mumbai	>V;RDW
mumbai ⏎	<UEFK]
municipal	aQHJ9E
municipal court	Y@ETFK
municipal de	NQ:DBY
municipale	U@CYB>
municipale de	U@CYB>
municipality	PI@VGQ
municipality of	I;EWGY
museum	:fQ4G=
museum ⏎	9XWARG
mushroom	BE]JU>
music	OH9J7a
muss	]^9H=@
muss bis	bX5FG@
must	lh%"X6
must be	jZ";P>
must come	9cH?DK
must end	@BJId=
must go	?SLHa?
must have	O^F77P
must pay	Q>UA_9
must reach	lB29AM
must send	BE:MId
must tell	@_ZGJ;
mustermann	=SFCIa
mustermann ⏎	>WHELZ
mutual	PcG<9N
mutual bank	H^>@AV
mutual insurance	FbLMNB
mutual ⏎	:eBVF8
mutuelle	HWTN.D
mutuelle des	JYWJ:D
mutuelle du	TK2R>S
mv	=ZGN]C
mwst	e;O7;C
mwst .	cBP9<=
my	dW/B=J
my account	n@8>F7
my card	aDHFIE
my daughter	>YDGLV
my last	>ZB>DV
my son	?TLLJ[
my wife	a>GGEO
myself	XOWAC<
más	K-8aRR
mängel	;bXBE<
märz	GaA/NS
märz .	VST=A:
märz im	VCWAC?
märz ⏎	9=DIaU
möbelhau	NCBR[;
möchten	@o:>D0
möchten sie	;h@GH;
möglich	UQD2@W
möglich .	]<N>DF
mühlgasse	PBL<GZ
n	Hk-P2M
n .	^UDI<:
n a	8NPdLM
n mulhearne	aC?BIT
n th	:aIVNN
n v	CaIIND
n ⏎	Q[6I/U
n'a	a?D<X9
n'a pas	a?D<X9
n'avez	G04cAV
n'avez aucune	Q3;XE[
n'est	>f>XA@
naar	RFO1UQ
nach	aL?UI1
nach dem	WQR:F=
nachzahlung	Q5^J61
nachzahlung €	U;SP9A
nacional	CR?=Ha
nada	+7Zj;3
nada .	<BbNA?
nadia	>P8EEc
nagpur	O>TSMT
nair	6D;MQd
nair ⏎	>I>OI_
nairobi	_0V2QM
nairobi ⏎	a8[:<7
naissance	EgHGH<
nakagawa	1XCcEG
nakamura	a@CGHN
namaste	Xd9;77
nambiar	BHDGIa
name	7c93Gg
name .	a[GEG5
name :	:XG=9f
name a	I=NLNd
name and	Y8C?Fa
name for	A?EEXa
name has	]ZD@B;
name in	7W=DDe
name mrs	IbLLME
name on	^I7<VF
name prenom	NaONNA
name to	;EILKd
narrow	SHaEG@
nashik	J;a;DV
nashik ⏎	M>^<GJ
nat	D@V=Ib
nata	SBa;FB
nathan	?JB=Ma
national	DSa2JN
nationality	EfHEF>
natural	pZ61=8
natural gas	gJLFO<
nature	]7T?FQ
nature of	Q@KJO_
nc	cMODO@
nct	X]D?CA
nd dose	GBLHLa
nd february	SAZDS?
nd half	gGAAD@
nd instalment	?IaAFZ
ne	<f0XCI
ne pourra	P^DCG<
near	M5Q:8d
near you	>7=@@j
nearly	8hE,W?
nearly here	@NWIXB
nearly over	<gKL>?
nearside	W<GHB_
nebenkosten	R:SIHS
necessary	6LBZYO
necessary .	;CBa[>
need	JN=WIV
need .	06_c[A
need a	RY-B];
need an	FaDKJE
need before	LUAa=:
need by	?UEYCN
need do	?>X9Ha
need for	EAEHMb
need it	o;75?F
need not	6<LjDF
need the	XQ6)VP
need this	HA=@De
need to	<QJZ&_
need your	XR5FVB
need ⏎	>N[>GY
needn't	'-aa=a
neft	<Ga@JN
neighbor	Z<FB@X
neighbor ⏎	T>GC@[
neighbour	M/R3jK
neighbour of	]:ECWM
neighbour ⏎	^?CIW>
neither	l/<>BS
nel	^IB?IL
neo	aLL02O
neo ⏎	_XS<?4
nest	ZUG=FJ
net	V-z:2-
net loft	PGUUL>
net pay	4ArBH2
net to	9HfGD@
net ⏎	]@]9AE
netball	W@=YCK
nether	aH@JKL
nett	=GU^KK
netto	F0l/6B
netto €	8Ac?CP
network	6VAZ@V
network ⏎	@>KJFd
neu	UD47XW
neue	Ea1)=W
neuen	OfM(=>
neuer	CGUM@W
neuer saldo	:@<VEa
neuter	ZDC<Ga
never	N>Q3T]
never ask	EBaACS
never came	Ld:B?B
new	LI0GYa
new addres	C>HVIa
new amount	A<KZEW
new balance	E@:hG8
new card	8YCU6W
new certificate	<dB[F1
new charg	aML?NE
new customer	G9GDh:
new day	<HE@De
new deal	Jg><8F
new document	9>HaEW
new monthly	8C]YIM
new one	IcHRC?
new ones	;iI@:>
new place	:9[UGV
new plan	_]I=J=
new policy	@RIEOX
new price	UJ>U=O
new rate	J:g:B@
new season	CbFBT8
new year	T4/,kK
new year's	X[BEG9
new york	cKKDMI
new ⏎	;DKKJg
newcastle	>G>H]Z
news	E<bXIG
news !	4TXU]1
news about	HDaSJ:
next	B=<UEi
next :	W?HDK[
next ?	@]MMML
next bill	ERLdA0
next check	F_AZG;
next clean	CH?cDA
next day	7YEA@Y
next door	>HRRYP
next draw	AIaFBF
next due	8CUFH_
next in	>aHFEV
next inspection	C9ADCc
next meet	DFCEDd
next one	HYQ9SL
next page	JbNaO9
next payment	E8f:HK
next season	9BJaGZ
next service	=:CUG]
next statement	_FO=GP
next time	YJYBE=
next twelve	?IIGF_
next visit	@IHHJa
next year's	T=H@Fa
next ⏎	:@@ECg
ng	YRA>GY
ngozi	;P[MT;
nguyen	K^PK?;
ni	A;X>Jh
ni ⏎	KFT?Na
nibbl	OC?;PZ
nicely	N^?DT<
nicht	;W>l%I
nicht .	=.0j@T
nicht bis	aY</G4
nicht mehr	0Y:cCH
nicht nötig	>TN;KW
nicht von	=gEFG7
niemand	M7Z?CY
niet	CT3V"a
niet meer	8O7aBN
niet te	+%Zg>S
nieuw	:hC@C9
nieuwe	JL7a@R
night	IPDHb=
night .	QZF?TB
night before	MGDEFa
night from	CCKLa@
night of	b66ATG
night ⏎	YSRW:+
nil	">H~8:
nil .	8?=dKT
nil ⏎	<OOk<%
nine month	?QYDJO
nineteen	]THEG?
ninety	bN=HG@
nl	9JXH[K
no	7ZC]B^
no .	OaNL9J
no action	+6PnBP
no appointment	EBIBHa
no balance	JD>c>7
no card	[OA=W:
no cash	a];AO-
no change	I[>?SH
no charge	A?S1Xa
no child	dHEJD>
no claim	VD?<F^
no court	;GA^HT
no exception	j:@=A:
no fee	L<>YBa
no fees	@;A?Bh
no form	=>^@HY
no further	KPNd<-
no good	:JCNBa
no hurry	_?ZEG8
no interest	VW@BTE
no join	9<BCk9
no later	cDZ"BC
no longer	/lHh.2
no medical	BYHEa4
no money	Y8X,;a
no more	NN4d?4
no need	*K^V<U
no new	7Me9CL
no obligation	24<;dX
no payment	J96cDJ
no penalty	4BDjIC
no play	WCHA>a
no problem	:8>Y]Q
no puede	[5FGEZ
no refund	Ra5P6A
no rehearsal	=CHHCc
no rush	[:ADC[
no se	0@:eEa
no signature	S[GWI;
no tax	TVZCI9
no tiene	9;TYFW
no valid	N[HVJ;
no water	?FIKIb
no ⏎	@WVa>C
noa	aEACKK
noah	>FIaMO
noah's	:XG=Jc
noah's place	:XG=Jc
nobody	?R<bW@
nobody will	6^DaE=
noch	pc*"<6
noch bis	Ae-5RL
noch zu	]H@LKJ
nog	d]*E38
noise	>GFIGc
nom	BfA9<J
nom ⏎	MbMMM=
nombre	[;>BJa
nome	7RW>HT
nome name	<IGDLb
nominat	AKbDK>
nominat account	BMaFK@
nominate	cFHBMB
nomination	BRAEDd
nominee	:aCEKO
non	^J7U1M
none	@C,aGa
none .	@>JACe
none ⏎	7W<RTP
noon	OB"7_a
noon .	@O>AaP
noon on	QR3L^B
noon ⏎	X<@<OY
noor	7]@<TU
nor	X/<WBX
nord	QG]OA9
nord ⏎	LH^QB;
nordlicht	8T[4GP
nordlicht versicherung	CYC9JT
noreen	[PS>,I
noreen mulhearne	XbA@F6
noreen ⏎	]3^75H
normal	G+IAOj
normal day	9D=BWb
normally	6;i:[=
norman	UBIL?a
north	IL>L9_
northern	b,[59H
northgate	BWMI]=
northline	@MCdE<
nosotro	7aBVDA
not	NU=WSD
not .	]9JBKT
not a	0GOZJ_
not attend	RFC]K?
not be	=N.a^Q
not been	gQ;2@I
not cover	XVR4BQ
not drive	B9HEMh
not even	?bLKJC
not for	Wd48I.
not get	MOHEa>
not had	aUEGJ;
not have	55W5Hp
not hear	=^TGLK
not in	d=X@96
not later	aRD7RG
not make	5=XTG^
not need	3WWb<G
not on	V>DDTU
not paid	r1T17(
not pay	-@JwC2
not reach	d>Q=K?
not remove	FdIAF;
not renew	:sI:A-
not reply	YLD@GU
not requir	U@HZKF
not return	dIHCE?
not take	5SZUKN
not taken	<jBEE6
not the	ZRVDD2
not to	VPCUU>
not transferable	DfFD=:
not valid	1W<8_I
not you	5PfGBB
not your	@BHCJb
nota	S:U9BY
notarial	U;E[EE
notary	4UU?RW
note	Pb"Y0J
note .	T<A<Fa
note cn	BCFbIB
note no	YYGDL?
noted	<=J[LX
noth	"FA}D[
noth .	/TDYYO
noth and	:c@Q<L
noth else	=QDbF9
noth for	O4<X[R
noth further	8H>aJU
noth is	7NR[7U
noth left	=7DMGi
noth owing	=EB]FU
noth to	&&TdMa
noth will	5a4TCO
noth you	V;WGJM
notic	VcB7=J
notic that	VaKDH7
notice	YB<R9]
notice .	OD3N>b
notice :	?@8PbW
notice about	IaHJL@
notice cp	cI=@LN
notice date	U6LPHU
notice for	KOK<Na
notice is	UE>EE[
notice no	aBBZH9
notice of	a,TE:Y
notice on	<]JKKQ
notice that	Za8=CA
notice to	RFGQ8W
notice ⏎	]MP2+W
notifi	AfHFMC
notification	LRII]<
notre	UT6Z:,
notre part	Z?BSG@
nous	D^OT"C
nous avon	K7TS@[
nous faire	fIF<IE
nous vous	AZX2AQ
nov $	PCK^C2
nov .	Q@OEQR
nov :	_D7SC7
nov and	SINaC4
nov to	V8DDbB
nov £	mC43><
november	a;aE6F
november :	J<QI;]
november and	K+aO3]
november at	C=GIV^
november is	_[BBC9
november ist	N7SAK]
november so	JD]?EL
november to	@DdFHA
november was	Y@RAI@
november you	bF>EDL
november ⏎	VO<P-V
novembre	_(E].?
novembre .	[;UPA7
novembre :	VA5Y@=
novembre ⏎	]B=NFB
noviembre	d63:8W
noviembre .	O=@EA_
noviembre de	hC;?A=
now	=G7eZO
now $	CZDB[?
now :	HQ7fG7
now and	=YLJaC
now clos	8G;gJA
now due	dC5EHH
now have	GB9aQS
now on	G;]>BW
now paid	=FHaKS
now pay	U>DF]?
now runs	CQE;H^
now so	8WaX>;
now £	?S8UZJ
nowak	OL;aHO
nr	6[^L,E
nr .	8W_O-C
nr :	UTY=HA
nric	CYa@K?
nsw	aVC<JA
nsw ⏎	a[F?K=
nu	8]@HEW
nudge	]SB@EI
nudge from	]?EEIV
nuestro	[>:>@[
nuevo	4UUVY9
num	;>BLAf
number	IR@/Oj
number .	LCJ8Ta
number :	6_A=Fj
number and	H]AG;V
number by	fAJGE:
number has	V<>9Ad
number in	R@KKM^
number of	BhX>C<
number on	NIc4W/
number stay	?CGYF[
number to	AZ@EGZ
number will	5U>X];
number ⏎	_JB>Aa
nummer	VQ=8AW
numéro	C^D>ES
nun	^FDUJ;
nur	-T",y%
nur noch	8eAEW3
nur €	977>iB
nurs	ga96>/
nurs council	E_KGL?
nurs home	aHKILC
nurs ⏎	aMGHI@
nurse	4PH?Ad
nursery	EU+Y9V
nursery ⏎	E76[>]
nutzungsrecht	BU@]K8
nwosu	]A7<Na
nwosu ⏎	YE8@Ac
nz	G;IJKd
nº	WR;4?Y
nº ⏎	cF?;EA
nächste	0CG4:j
nämlich	Tb==J5
née	=>M=He
née le	=>M=He
nötig	4Ra8FT
nötig .	4Ra8FT
o	_D=5Ec
o .	]?VFCP
o b	L:HDKc
o'clock	b?HDGC
oa	@?V[LN
oak	VP<8Ia
oat	ADJJHa
oath	IAFGMa
ob	E?DMDb
object	X@T>FU
objection	hX>6H8
objet	TJ4N>X
objet :	]P:9AS
oblig	aI;ADM
obligation	>6>HbY
obligation .	6:@NV^
obligation to	C?GHd@
obuya	>cEEGO
occupancy	=XIGXU
occupational	DaBKIF
ochoa	aZB/2C
ochoa :	jD>7@7
ochoa ⏎	@YDKKa
oct	TVLC=P
oct to	SJ^:KF
oct ⏎	]N@KHK
october	LBQD%i
october !	CLHECa
october .	PGVG1T
october and	VFGD@^
october to	UPJX>G
october ⏎	Q9P@C]
octobre	^DR6AN
oder	m4/5=E
odometer	B?JEHe
oduya	1X_BFW
oe	5;BV[V
of $	^A.Nj=
of %	YUC0RK
of .	V:SK8W
of :	TZ:a>6
of a	M_E>JO
of account	Q?8aJO
of action	EDECNb
of admission	DBJJLc
of an	IEMMNa
of application	K^MKN@
of april	CADLMa
of assessment	Z5[EEG
of august	a=X?MQ
of bank	aIIHLD
of benefit	;Oa9NO
of birth	5]A7G_
of busines	aNP@>A
of certificate	G<NKJe
of charge	=KaT5S
of citizenship	KBNMOa
of claim	aI>ILT
of course	^:O;GW
of court	>HaDNW
of cover	7cDZA4
of coverage	JfJKN<
of date	GtJ5?%
of december	W(NNPO
of deposit	8A[E[X
of earning	=EPYFU
of employment	D;>IKj
of enrolment	?<BAaa
of eur	[<AEZ8
of euro	P?<[X>
of examination	c=E@FH
of expiry	>~F=E"
of feb	[8A9Id
of february	^EV2:N
of foreign	L^NMO@
of grace	jB@:I>
of gst	IMMbMB
of guilt	TEFYK@
of hear	AHGNMa
of home	D>JKKb
of insurance	4v?BE.
of interest	5e;?FW
of invoice	CIFBMc
of issue	>]?IDN
of it	[WP%4L
of item	HKMcK?
of january	G>7Y2g
of judgment	QH@^JA
of june	DFNMKa
of kanoma	IDGaO?
of ksh	a>PR?2
of land	J;a;JU
of legal	L>ONOc
of maturity	LLZTJ>
of may	5TYT@L
of medical	IdIKJ<
of money	LI@C_E
of motor	EV=LDV
of mr	S=CGMa
of ms	U>LKIZ
of my	WK?FHY
of notice	R@BYLN
of november	DKYZ7L
of nurs	DaKEHB
of october	MLL@GZ
of one	Q1@9gC
of our	B1UL[Y
of park	W@JKTS
of payment	.QIhBJ
of port	RBN^D8
of premium	FaDDLC
of purchase	H>KWH_
of r	fALSO#
of receipt	@LHWNY
of register	HDNJMa
of registration	=JG>Eb
of rent	8J=SHa
of revenue	JP[[J/
of rs	c:W]/"
of s	aSR:=9
of service	V;8TJQ
of shar	a;V??:
of six	RLJE[>
of social	>ObAJ;
of st	f=<R>?
of statement	K>JJOd
of stay	GiJMD3
of student	=a]EJ@
of study	F?LLJa
of tea	_?AEVB
of ten	F;C^aA
of termination	CaMLMC
of that	ZKL[H2
of the	JK_>MO
of their	9ASIEf
of them	[C?=RW
of these	HaS<A@
of this	PP0GWW
of those	cFEHN=
of time	aBJHME
of title	D@MIJd
of truste	>QCII]
of two	>KGGKb
of unit	[KD?MX
of up	IT?OQW
of us	N,bO2M
of vehicle	M_OOO@
of which	TTC:IS
of work	P7;W?a
of year	:L>YI^
of you	aNI;9L
of your	DILaJJ
of £	s"IaO"
of €	I;M]RD
of ⏎	XP=;OW
off	@A+P}>
off :	R@?H>a
off a	3K7?n6
off and	RiD?E6
off by	a?<WA@
off for	WBN+[Q
off from	>AYGTW
off if	Z?CAZ>
off on	ME%KaW
off so	HZ]=F@
off the	RF4MWP
off to	VQLX=B
off until	NQJIa<
off your	T(5VcN
off ⏎	6S:Ye.
offen	o3/P=4
offen .	c>:SH<
offence	Z^6N>@
offence .	AfEFCD
offence :	cFJHMA
offer	5>D5}:
offer .	9=^Ma:
offer of	K9SEFa
offer to	hP456H
offer you	SU<BDV
offert	A<CBf8
offerte	6K<4dO
office	MHZI)]
office .	2hDP?O
office :	>bMCFQ
office by	aL;44a
office clos	eB?=BK
office notarial	V@F[E;
office of	TJVO?H
office on	6A_aF;
office or	iEE:I?
office will	<NDVKZ
office with	@ZVILF
office ⏎	XIEP=S
officer	A5.Lga
official	4N;aUM
official receipt	BFCeI>
offre	==7XaO
oficina	.eR,@S
oficina de	AY?>HU
og	N=Z7GW
ogunleye	=OXFSN
oh	HP>P:^
oh ⏎	H>IXJa
ohne	_k-#H5
ohne abzug	l@99;>
oi	9XH_F<
oil	;99_UX
ok	X@VENK
ok ?	V=^:V5
okafor	EY6>Ca
okafor ⏎	?^DEHN
okonjo	9cMKB<
okonjo ⏎	9cMKB;
okoro ⏎	HdMLI;
oksana	?SEGKa
oktober	?Ne6<H
olave's	aA?BDS
old	/LTIG]
old .	HZJJX?
old card	=.@=Dr
old cloth	Y@?X9N
old one	6C_V7R
old phone	;<ZE_:
olga	TDW<LN
olivar	K><aGT
olivar ⏎	K><aGT
oliver	6=YRD]
olmo	DN5N>_
oluwaseun	K:7XM_
oluwaseun ⏎	aEDLIO
om	/]2MTQ
om uur	=d@?AJ
ome	KKN_M>
on .	FTNc<A
on :	;NGcAS
on a	BeDFKL
on account	^=H1>W
on all	7BR?h<
on an	V_JGK>
on and	>HUF4c
on any	HU>AaA
on anyth	N5U<XU
on apr	3X^IJK
on april	/]ZVNB
on as	U8DOJZ
on at	B>BXP_
on august	;RVRGQ
on auto	[AGZC;
on board	@EQDYV
on by	U@Q;FU
on check	aNGJMG
on collection	gH<9FC
on dec	PGOX"P
on december	a(eL"I
on feb	IS5NQU
on february	U_L8.S
on file	E[@;;Y
on foot	?AYHHZ
on for	W[9U:*
on friday	TJ_O=-
on from	<8C=Ze
on hold	6BA?[_
on in	>YD^D=
on it	@X2OSR
on its	<ZjQ/"
on jan	IU[WF2
on january	??ScFT
on july	J?aO=R
on june	Jb(4WL
on late	[HR>ID
on mar	RL7S6W
on march	JaI2MM
on may	#T@eFT
on me	[AFQB>
on monday	QR7Q8T
on my	^TGBF@
on new	P[DHT:
on next	?cFFHF
on nov	MMSO@K
on november	V(aD?N
on october	RDP18b
on or	VCh.:G
on our	JO-PST
on page	Z@EHMa
on receipt	h>@AD9
on sale	SK:4aB
on sat	G6b82Z
on saturday	;Hc8VG
on sept	HG<[AW
on september	P]4.>[
on st	T[Z<D1
on sunday	Y@94N[
on that	ZLX@=A
on the	bBAN>V
on their	YO=ADT
on this	?b@d@1
on thur	LB7MDa
on thursday	S?YP3P
on time	S<TEFX
on to	E^EZ<D
on top	OI_DN@
on trust	i@@EA:
on tuesday	JIZ65Y
on unles	[a;6JB
on us	%(FXy-
on wednesday	FFK:?g
on without	<MB^[9
on work	CXD@FX
on your	Di_J8.
on ⏎	Z>X<6V
once	XdKG@,
once .	9GeBFC
once it	aWBAD8
once more	8CV[ET
once the	RYM1Y9
onder	dE>@H?
one	]V,Ma?
one !	]QI=T=
one $	JDDbD@
one .	OYH[G:
one ?	8B@GDf
one and	J_=Ga7
one come	HEA@Ha
one coupon	D@JGaG
one day	P@JC^F
one dead	dEAAHD
one from	8aAVFJ
one go	bE=YD5
one in	UaDEF8
one is	GT]8:H
one month's	B;H^JW
one of	>O[3a@
one on	O97_;Q
one or	F@M_MG
one payment	UW;ZGC
one per	B<DDdB
one photograph	BDGCJc
one runs	>KGX]>
one stop	SEC=K[
one the	RYI;FN
one time	aRMCM?
one to	mA=2FA
one way	CAHIaF
one will	C8I_HX
one year	=aPWQ,
one ⏎	T4:NZP
one's	T43a<W
ones	Al,SN3
ones are	DdLDD@
ong	aO?OED
online	Ie0?PM
online .	M^83AU
online at	DdGGKJ
online bank	=FDE_R
online by	^<::ZG
online from	GFaCS:
online or	P]@EEI
online ⏎	]VNON?
only	:M0;uO
only .	:;%Gg_
only as	GaNNN@
only good	?eJDD=
only hold	=TCGWV
only if	ZN=X<L
only the	I9@XIa
only till	;WA@a;
only until	;cJB@U
only £	=DFIdA
only ⏎	D0Ha_E
ons	G;TB7a
ontario	S[U=B;
onto	?TQ>G[
ontvangen	;:8cZ;
onward	T=>C]I
onze	Y_=AF>
oo	8LCTAa
ook	XQ;>ET
oon	LZO]N>
oooo	@XIGNa
oot	M@LMMa
op	@L^X)O
op .	;fV7E@
op de	LM9a=J
op december	C)Cf2U
op februari	RQRE.K
op januari	M;^M(W
op maart	8W/Q:Z
op on	_JEBQ?
op tijd	?kD;F3
op uw	6Bh=GA
op zaterdag	=:W@ZQ
op €	PW8[@A
op ⏎	_=98?V
open	LN"5Ze
open .	t3;B91
open again	@X<5<b
open at	A?HaOU
open balance	I:4@;k
open day	YO>B9Q
open on	P?8O[R
open the	Fc@?X2
open ⏎	YV?>QL
operative	TITP@F
operative ⏎	IFaGG@
opt	H=S?]Q
opt out	K@B=_N
optician	?Y5ZTG
optician ⏎	JV>YCH
option	eNS=@>
or	oa;"GM
or a	[JT:=O
or about	57b@?_
or after	0KJDQg
or ask	bMCCI>
or at	[]D9F<
or before	hHd"0(
or by	f;a3C3
or card	Y:>3UU
or cash	cDKFD=
or check	iI=FE=
or cheque	bGIJDB
or exchang	?EHaER
or february	>@JGd@
or give	@dGID<
or go	>cLMIA
or if	ALENFa
or it	]B8<>U
or jan	9>TDWa
or january	7<=@Gk
or just	PE?XDP
or km	9LDBDa
or leave	4ZC@J]
or make	S[KHI@
or money	cGIKH?
or more	CIIJaI
or no	_R=A<K
or not	FU>HD^
or on	TUFF<P
or online	JgG>A7
or pay	fIGBI;
or phone	eFBDJ<
or send	cAECKT
or set	eGH>MC
or shop	RaG=CF
or the	aSK/R@
or through	cKKJK?
or to	D]>JIZ
or transfer	kBBJB>
or two	B?VKF]
or we	]@CIKU
or you	OYFYJ7
or you'll	?fIF@>
or your	UY<:[?
or £	a9WDY5
ora	1LPKaS
ora hemi	>c>VD6
orchard	P=1USU
orchid	aO>BEO
order	P+FRlE
order $	aI@7EZ
order .	KA=KZS
order :	LWWN9H
order a	KQ@F]B
order by	.R6?o?
order date	^@@S@D
order for	KD<dA;
order from	8=cA[<
order of	FBASGb
order on	a?=BDX
order plac	=?DGbI
order that	]C5=DW
order the	ZD@GW@
order ⏎	i8?U2E
ordinary	F-f6SN
ordnungsamt	EA9aFR
ore	<LX?GV
org	VB]?M@
organ	JcNKM<
original	3RDc@Q
original .	@VCIKW
orla	MS;APU
orlando	_X?@B9
ort	C@IBIh
ortega	=LNGK]
orthodontic	a?>TC1
orthodontic ⏎	dA@MD5
orthopedic	YBZ=J7
os	I?KMJa
osei	XKB0=a
osei ⏎	aLI3CQ
ostertor	[=L;CS
ostrowski	?QIYHR
ot	7OZG@Y
other	hHC?CN
other $	]RX:@5
other half	cEOCF@
other party	_>FGKM
other £	cA:<=Y
otherwise	tY)&9>
otherwise .	nC>7A8
otherwise the	c9>=XI
otherwise we'll	VaAB=<
otieno	?AM[LV
otis	lID3G<
otra	:UG>B]
otro	K[>=UL
ottawa	WSQFM>
ottawa on	WSQFM>
ottilie	E<]JGQ
ou	j95)>X
ou par	XF??FW
ouder	_==AHR
our	I>FAvE
our account	mD2FH=
our agent	;N>Dc?
our assessor	=GXFUW
our bank	hB9HCE
our book	SO?[;>
our client	mG0?BF
our fee	dA@DPD
our fees	4AXTIc
our hand	bHJLK@
our invoice	WCDZB:
our last	:TA]EM
our member	ODVKY<
our new	@<C@e@
our office	J[[CD=
our privacy	@DFFLb
our record	SUC@AW
our ref	SOB?Ia
our reference	@GEINa
our standard	@iBED8
our team	V;Y7BQ
our term	aJ:8>W
our van	AAZG^<
our warehouse	;Ci=?@
our website	N<DGHf
ours	NaJKJ>
out	FaIZ@B
out .	I[<S/S
out :	<3W@Od
out and	PYK7]3
out at	C6YU6T
out by	.aYU7R
out december	;Kh:FA
out for	GP^X>0
out in	5F<STa
out of	UY?a;=
out the	B:;_7c
out your	L=SLFV
out ⏎	U@<B@a
outer	hAE9K@
outpatient	?>LJMe
outside	e,5BN[
outside the	V?GHWO
outstand	W)[_2"
outstand $	WE?ZE>
outstand .	RGAaK?
outstand :	8EW]F@
outward	@^>2=_
oven	J[VAT9
over	JeE;VD
over .	7fLLIF
over and	;>GLWb
over at	3abBA4
over christma	YE9<Ba
over for	2Ia_C<
over from	[H9DBV
over on	Oc=;I2
over s	<>P@aP
over te	a>:8DU
over the	NK0L8]
over to	XL?=FX
over £	M:7Yb8
overdraft	UPQ4DP
overdue	_E-T7J
overleaf	aAO@LH
overmaken	iA7C?7
overpaid	H>bT@5
overpayment	iB1TF:
overstay	aVH@C:
overtime	B>]BEQ
owe	e-XU>0
owe $	h;.VB1
owe noth	@?C]GX
owe us	DAN_W;
owe you	"Dv/=D
owe £	tE09A5
owe ⏎	]UF=KG
owed	V/Oc0C
owed .	9F=gE@
owed :	aDCRJ?
owed to	?HdAK?
owen	C:EBLi
owes	QA_AG>
owing	P7+p46
owing $	eKD@MA
owing .	?S@bD:
owing :	fH9HK=
owing on	N<@XHV
own	Gb<@^C
own .	>_@[B6
own cost	EeKKM7
owner	TW=[<E
owner .	@HGIMa
owner :	A^;.B[
owner has	<NLEL^
owner name	AdCYN8
owner of	UP=RCP
owner's	aVMKK?
ownership	E;LJLf
oyelaran	TGOY?C
oyelaran ⏎	PLP[C@
p	?ZF;Gc
p .	ARS@@Y
p :	?BDEIc
p a	Hj*O:=
p m	ZF>8;[
p o	Z7aGIR
p per	?bWEC;
p s	JKUaN@
p ⏎	7XFGQ[
pa	/]8RCa
pa ⏎	7XBRDW
paciente	T6;P?Z
paciente :	T6;P?Z
pack	Qd"KOB
pack lunch	aFHJNE
pack to	IX>_H:
packag	;Y^NK;
package	Hc1I[<
packet	@EIPa@
paediatric	SZ?AHR
paga	I2NSUO
pagado	M=7_FL
pagar	UDH=KU
page	JF<E<j
page :	>DGGMg
pago	[0LP8F
pago :	P=Y5CT
pague	fD=8Y9
paid	K%a~"5
paid .	VBEI;[
paid :	KSJaH9
paid at	l75M@8
paid by	C"OzH.
paid for	VCEZ.P
paid in	9MQU.^
paid into	AGaGMH
paid it	YHLSJ@
paid january	FEaWC8
paid on	@DmT59
paid out	GFe9E=
paid r	^>8YC5
paid s	UCMXN@
paid the	T6HaA8
paid this	WLW=NR
paid to	HGaW?>
paid too	@KaANS
paid up	9VPd2>
paid with	+HYg;@
paid within	Q=P8Ba
paid you	L:aM9I
paid £	[,OE8W
paid €	E:V[8Q
paid ⏎	DZNT-D
paiement	V?W?W@
pain	J;KLMg
pain ⏎	M?MOOb
paint	P:R@WP
painter	9CECCg
pair	0UY4[M
pair of	DaHJY?
palestra	4T<Z<L
palestra ercole	9X?N?S
palm	eBIHE<
pancak	<FHGCc
panda	OL9aB@
pane	aBDJIE
panel	:eR;]9
panto	RA?GWP
papadaki	>R=_AS
papadaki ⏎	8WDaCE
paper	FC#NCp
par	C?>aQO
par .	YC<TD?
par chèque	QB8]@;
para	Eb"MVA
para el	HO4]QE
parade	HD:C9g
parcel	F>IX@a
parcel ⏎	TEVRB1
parent	[4>W&a
parent :	X@EYH=
parent even	I<AC=d
parent of	^<9VEK
parent or	^<LMIR
parent ⏎	S/KR:Z
pargeter	CdFLJ=
parish	XAP3NS
parish hall	X>GCZF
parish of	aTA@C<
park	@f6XIA
park badge	HQ]FK:
park charge	T<>^G<
park in	V=IJ]A
park is	CDKKGa
park on	M;JH@c
park servic	8OOAJ_
park ⏎	TX9N6Q
part	VHSC6V
part .	>P>Z>[
part is	67^<Eb
part la	Z?BSG@
part of	VMQ1BX
part on	K=aAHH
part time	@Z]DI@
part timer	>CRUGU
part ⏎	LJI1>e
parte	SA>_E:
parti	AA>aH_
participant	GaFBME
participat	I;JIaV
partir	5ISQ]M
partir de	>>GBX[
partir del	5RVWZ8
partner	N8TEDa
partner lp	;C_BEQ
partner ⏎	XA;>B^
party	hB3>:Q
party may	>KJLKc
party of	c@DFGD
party on	aGIMKC
parvenir	hP@7D=
pas	cf,EH"
pasfoto	CaIGIB
pass	2vJ4N4
pass .	QSV7FO
pass is	9[B;WM
pass on	UaEHL?
pass to	e@9>Z;
pass ⏎	7p87,<
passe	6_>Q8R
passenger	EBX=0d
passenger :	U4AM=Z
passeport	>aC=BV
passport	DfF:*S
passport no	CdYEJ9
passport number	LaONN?
passport office	?O=<Ia
passport passeport	IdLGG;
passport ⏎	>_FTFH
passé	Ca0POA
passé ce	PW86TN
passé cette	T^G@J;
past	MiO+?J
past due	lE86DE
past that	@fIKK<
pastor	O:ZACW
pat	CL<WKT
pat ⏎	@RD_F;
pate	M[OaN>
patel	VE?KLV
path	V6A>Cc
patience	:T=?_V
patient	V@7O;a
patient .	E<UHLa
patient :	EU1G>a
patient account	g?A@J<
patient name	<CK=Ni
patient ⏎	?LD?Ed
patient's	M?MMOc
patio	C<DAT_
patrol	;[CC:[
patron	XG?WKB
paul	C]C>@Q
paulo	E?FZGW
pavilion	H9WELa
paw	AdJEE@
paws	DS4h?>
pax	MNOaO@
pay	s"bUP"
pay $	Z8JQU<
pay .	JOQO<O
pay :	>CMZGY
pay a	TY;LNB
pay all	YKM[N>
pay any	aYFGC>
pay at	w;><W)
pay before	W-3Ld0
pay by	~-"W5"
pay date	1@fADI
pay electronically	bNGHND
pay for	/T?0aZ
pay in	X:T.[D
pay is	GVYGK>
pay it	OJ_TB.
pay no	^=ABZ@
pay noth	M<FBb<
pay of	aAQ=FP
pay off	cHC?LA
pay on	e1BY4:
pay online	v6<;B1
pay or	cFGEKE
pay period	6BjEI:
pay slip	?L_HJJ
pay the	XLVPV"
pay them	F=aDHZ
pay this	o>E,CA
pay to	D9_4F^
pay until	7;V]XI
pay up	WIG>ZC
pay within	X;X9CR
pay you	*Ed^?G
pay £	JCQ_?G
pay €	:IRB]Z
pay ⏎	G-ZNQS
payable	J%wY%3
payable $	TC6aH4
payable .	6?YaBM
payable after	WC8QGX
payable at	YB@^F7
payable by	[44a=L
payable february	HCYZ=>
payable in	YMZ0=G
payable january	=HaDDF
payable on	]LT#9L
payable r	iG9;G=
payable to	,1x09I
payable with	J>f;E;
payable ⏎	HML;Nj
paybill	jA@<B@
paycheck	?DCZK[
payday	Q@a:D<
paye	<=aAHQ
paye ⏎	ADaGJB
payer	[6"^+G
payer :	C@5YBa
payer €	lAA8D;
payg	JBN?GZ
paying	WA;_W>
paying %	BcDKJF
paying by	[=JTLJ
paying for	ZE?]A;
paying the	bNDEF@
payment	k"ld0"
payment $	NY3R<U
payment .	Q>Ah;D
payment :	UALe;1
payment and	aPA;NQ
payment are	aUVAE:
payment at	EEaJMC
payment before	f@B@BA
payment by	a86X;>
payment card	bEH;KP
payment date	4Fo7J8
payment detail	=FLR^M
payment due	g:aB>"
payment february	FD?aG@
payment for	mX->>5
payment is	H7cPHD
payment made	7HY_DD
payment of	H"L_TZ
payment on	_<WKB.
payment plan	p</KB)
payment receipt	?PI[MJ
payment term	gEB@I=
payment thank	TL=8M[
payment to	4[dODB
payment will	GNe@F.
payment would	AgDD==
payment £	j4L?9=
payment ⏎	H[_E<E
paynow	_3]L2&
paynow by	UHXGJ@
payout	':v8:.
paypal	9XWW<@
paypoint	k<F7GC
payroll	L3a>:V
payroll ⏎	TWUFM@
pays	=N]KUJ
payslip	/0zJ<%
payslip ⏎	9:n=G2
payé	6=_U=N
pc	5a?VR;
pcc	aTJLH<
pd	:BD[D^
peak	=^K?BY
peanut	b;BHBP
pearl	XUE@FN
pecan	cQ?@9D
peco	]@?@GX
peco mutual	]@?@GX
pelican	m=:;A8
pell	EBKINa
pemberton	<]EFHV
pen	>DIJ_Q
penalti	Va?QF5
penalty	lF2Z*8
penalty is	]=AUB9
penalty of	o4==?=
penalty £	iCB=E>
penalty ⏎	_?U@EB
pencill	VM;?9Z
pencill in	aOAF@J
pencill you	>KFFEb
pendant	YXFIH:
pendiente	=<.lB7
penhallow	<G]>aV
penny	[UDK@F
pensez	Oj>2?2
pensez à	WbB5B;
pension	;"u"/_
pension fund	BBbJJB
pension goes	CFbKK?
pension is	EGbMN?
pension was	]FNDL<
pension ⏎	F8c5@Q
pensioner	H5aMOM
people	FMU)[R
per	aEJA^:
per child	dDCGC@
per kwh	Xc@9D9
per lastschrift	hD8EC>
per maand	6R^@DP
per month	R;N=N_
per person	<HFJh9
per scout	aGKHKB
per share	C@bDD=
per week	<]>FIV
per year	R]@EHI
percentage	<CMKOg
perderá	Qa@=C:
pereira	N<a@@R
perform	M?DFEa
performance	EGMFAa
period	=nP2?S
period .	;VREMU
period :	^SYBG6
period december	5[H9B[
period ending	9SY8IZ
period from	Bd@ED@
period of	9iCUY1
period to	?7IEAi
period ⏎	YUP;BD
periode	H7j7<6
periodo	X'SV2A
periodo :	G5_V?@
permanent	0PS4XY
permi	DeGAGA
permi de	GfJHI9
permission	If?AGD
permit	Cx8&0F
permit .	RH?CK]
permit holder	FL>GJa
permit no	FdLLM<
permit zone	@eJEC?
permit ⏎	3nDDE6
permitt	IO2a8X
permitt .	CT>bB>
pers	:<_>BR
persian	_VA?G=
person	IM@NgB
person .	VO?CVK
person discount	JED_H<
person who	PC?FH^
person ⏎	U]MMN@
personal	QV7IYK
personal liability	GcNNO?
personal loan	JO4]9W
personal property	AeKJLC
personalauswei	AfIEJ7
pesa	N>bX=-
pet	IH5_SI
pet :	S[IGM=
pet insurance	CJJ8Mb
pet plan	>aGZG=
pet ⏎	EFNHOa
petal	W@?cS.
petal jaya	HMMjK;
peter	3AAX@d
petersen	@QGBI[
petersham	XJ:MBS
petersham property	ZN<ODJ
petit	JP?Y>M
petrol	bAIXG<
pets	ES>aYF
pf	CAh<?6
ph	H?KNL_
pham	VA@VHE
pharmacy	K_;1:U
pharmacy ⏎	NQD7Da
philippa	EZ>[W8
philippin	KfLMM<
philippin ⏎	LbMMN?
philomena	XM;@BY
phon	Q<>?@c
phone	TAR5QV
phone .	VGSR6K
phone on	ZDRCV>
phone or	[UJBF>
phone us	AE^=JX
photo	JRC=?a
photo id	W6O:@]
photo of	?NGIJ]
photocard	>jJEF9
photocopi	a?CFV@
photograph	GM6L>a
photography	_LBG?Q
photography ⏎	_LBG?Q
physician	@EIYLU
physio	R=_<CV
physiotherapy	Z=A>Aa
physiotherapy ⏎	]?DDBV
piano	TA7F;_
pick	CGi=CM
pick a	9i?CL5
pick it	KO_D>>
pick up	J*gG:S
pickle	LN<_@N
pickup	7MQXRM
picture	O;Y=SQ
pie	@>JKaO
piece	aBXDH>
pier	aZA>H?
pies	<GBDQ_
pike	[P9VC=
pike ⏎	EZEZK>
pillai	BaIILI
pillow	RDII]@
pin	DQSD?Z
pinch	YEZBG@
pine	@LQDSW
pink	]SN9:M
piotr	JJ@UKW
pipe	Q1QT9[
pipe ⏎	IB[[K;
piped	NF?YHS
piso	a_=7@4
pitch	^TT:K,
pizza	;7<Ug7
pk	DB@]D[
pkw	FFDEId
pl	HQEBEa
pl ⏎	?VMHNa
plac	RO>0h.
plac for	R@WFYB
plac on	FcIMI@
place	IWH/Ba
place !	W??W;Q
place .	NXU,=X
place in	Pa>;=I
place of	7RBAQ]
place on	a=36WP
place ⏎	:Z@AEW
plain	fEHHH:
plan	cV2B7R
plan :	nE-LE>
plan and	?NHC[R
plan at	>RI_M;
plan by	BbAFD@
plan carri	ZSF9ER
plan discount	XaLLO?
plan for	[N9M?L
plan is	QD?]X3
plan no	DbMJHB
plan on	YRGD>A
plan paid	H=<<Lc
plan renew	e8>/GW
plan will	dN;OG4
plan you	AaGGMU
plan £	TcB;>?
plann	"9)e*v
plann for	73:g7_
plann ⏎	BDIMHa
plant	R[4YN)
plas	fECJF<
plastic	G?HTV]
plat	aTA>IQ
plate	]PNF/G
plate ktr	QIC>JZ
platinum	aIH>[B
platinum card	ZGH<[H
play	=b8T5Q
player	<a>FU:
playhouse	DU=Ua6
plaza	^F)?VO
plazo	M<6a;;
plc	4UXDGZ
plc ⏎	6QTGH]
pleas	:E_LCW
pleas to	:E_LCW
please	aG3G3i
please !	XB9AB]
please .	ZH*F+_
please accept	9a_?F4
please apply	?mIFI3
please ask	@cHEJC
please bring	cR<<FH
please call	HKFCJa
please check	KF4NI^
please clear	Ba77BZ
please collect	P;FABa
please come	GNIiT8
please disregard	CG?eJ;
please do	A9KZD_
please don't	RAJ^?J
please fill	AILMOa
please hand	_W=EEB
please have	H<FFXY
please ignore	8BXeK=
please leave	SPA@GX
please let	[H0@Ea
please lodge	Y<T@?R
please measure	?H^@FR
please move	>EGIKd
please pay	~5/=:'
please put	IFCbK;
please remit	mB6@E;
please reply	>?GK[X
please see	aEKEOJ
please settle	bJJFJ>
please sign	3E;CFn
please take	D[a>AD
please tear	;FFeLC
please tell	;WEGEa
please verify	DLEFa@
please visit	M_KQM?
please wear	aJJWJ;
please ⏎	;PMMNa
pleasure	6L8VBb
pleasure to	AL=?Hc
pledg	c:5^62
pledge	p;4968
plenty	W>HGST
pllc	JBZ?KS
pllc ⏎	JBZ?KS
plot	aD.U+[
plot b	aY<N<=
plot goes	JQG^J:
plot no	I?WLNW
ploumazec	LTB<ZI
plow	aIGJF@
pls	pH(03E
plug	9=A^@c
plumb	Y_?SD5
plumb heat	aLEFLD
plumber	K:<EGc
plus	TXY)KE
plus rien	?OBVFW
plus tard	ZDX"HF
plus vat	cIBHFG
plus £	ZF[BH?
plus ⏎	Ea?CT<
pm	G)+PHv
pm .	J%3IUh
pm and	DJLMKa
pm on	MNA(Gh
pm to	a@BB>O
pm ⏎	=:Ba@a
pnr	B=C;Ge
pnr :	EBGAIa
po	Ra42Da
po box	Na:>IV
po ⏎	]ID?JV
pocket	XS<BAV
podrá	;V@_::
point	CO?UZK
point .	GbDE?>
pointe	YA^>B8
polderzeker	DaC<JS
poli	;a=8FW
police	B[=ZN?
policy	DlDX46
policy .	=]VFJK
policy dd	[FX=M?
policy for	IcNHLA
policy hh	BSI[O;
policy is	HXF6KY
policy laps	d>IBKG
policy no	QZKWE7
policy number	6m:;GL
policy period	=kHFK5
policy schedule	=jFEH<
policy to	L_OOO@
policy will	aK>=KQ
policy ⏎	J_VOD7
policyholder	IgGI>=
policyholder ⏎	TITTM@
poll	6Aa<Id
polytechnic	APG@Ga
polytechnic ⏎	BRH@HY
poor	8WW<^8
pop	ZKR?4U
pop it	lL9;=5
popcorn	>XB?a?
por	OXNJQ8
por bizum	k>>5@:
por su	K<6Xa9
porch	Q[:<FV
port	QL9a["
portal	JY7A>X
porter	E^EJX6
portfolio	>FD?Ea
portion	]BQQI9
portion with	iMONP8
porto	T6?><e
portrait	FB<aTP
portugal	bIIJGB
pos	;THiHB
pos :	D[LaI<
position	5?@BFr
position of	IFFLNa
possession	EhEHH?
post	3EVTYR
post .	N9TY;X
post by	QCaAI>
post it	57?]@c
post office	RPY)9U
post on	T>V@HU
post the	@UADSY
post to	<CcFCM
post with	PaEHI>
postage	9@[7bO
postal	7BY@If
poster	L;;L=a
postmark	gH:BGC
postmark by	cL>HJF
pot	LR.YKS
potato	?CBJVX
pots	R??8Md
pottery	H^MQ.K
pound	X;=P_C
pour	9G?J[Z
pour la	QV_<7=
pour le	O)HR-a
pour toute	HMA;b3
pour un	JP?>E[
pour vous	aTIDH;
pourra	T]CBE<
pourriez	W@C:Ca
pouvez	[FD?FT
power	JC[aM<
pp	<CBJ^T
pp ⏎	ABHGaN
pq	>>HBJg
practical	IDCIDa
practice	cZ.55H
practis	<kA>A4
practis certificate	EaLEI?
practitioner	>JAJKa
prairie	O]_49>
pre	0PCWeA
pre select	@CEAd=
preciou	dW8?F6
prefer	[G>LCW
prei	2G6;aX
prei .	<]EH]8
premie	;^BAHR
premier	W:OJ[1
premis	?j7OCC
premium	nR;K75
premium $	^S@?FF
premium :	WWRIK8
premium due	COXZN@
premium for	ZOKTJ@
premium is	gK>;I=
premium notice	h;G@K@
premium of	f09SCT
premium receipt	>PJ_ND
premium ⏎	>kKIM?
première	>VHFFZ
prend	Ie?:B>
prend fin	<fB?CB
prenom	LdLLL;
prepaid	%gI[(G
prepaid card	=Za<=?
prepar	^Q::OQ
prepar for	YFB>KY
prepare	G9Z>[D
prepayment	ZG9]8E
prepayment certificate	OM@aCA
prepayment meter	dCHEHC
pres	V<^<><
prescription	8_4W2O
prescription ⏎	FcJCIA
presence	<>EEGi
presence of	@BJIKc
present %	GaHKFC
present .	;RDaIH
present :	>LHJJb
present ⏎	@OK@WT
president	GKBEa?
president day	HAACa>
pressure	7A;R?h
prestige	@GHFMb
prevail	BaHLJC
previou	j=J4ET
previou balance	eI>DLD
previou read	aHLIN=
pric	2D7Nk?
pric .	A[DD=[
price	,43:~A
price $	O8=8Td
price .	:k<:Z)
price :	P3:JSa
price amount	bHLZM8
price disc	KNNcN@
price for	<PDAd>
price good	;>FEe<
price held	?A=De>
price is	B8TdV@
price of	@CC5n-
price €	9:A=Vd
price ⏎	8>>LZa
prima	EaIBIB
primary	R;-Y5^
primary school	B=;bIU
primary ⏎	KBDS?^
prime	C7aN;Q
prime d'activité	9DaAAZ
prime de	PBUTF?
primer	I>XWII
prince	YABYB9
prince regent	YABYB9
principal	][,39P
principal $	RaHGN@
principal and	Y[?CC=
principal officer	?TDKLY
pringle	QEAXa8
pringle born	<JGZ]=
print	BI;EUc
print and	A6a@J_
print on	_U?=ID
print ⏎	Z=GHHX
prior	^@DCGY
pris	aIT<IE
pritchard	>XMJE^
privacy	H@FGMc
privacy notice	D@HKMa
private	QZA4QP
private and	FaDGIE
prix	aCEHX;
priya ⏎	:LEXHa
prize	L*pEG5
pro	bX.>K8
probate	WAa8AB
problem	58=XaX
problem at	A:GaCT
proces	]JS?JD
process	=QW.SZ
process .	=?Y<G]
prochain	J4DN=a
prochaine	WFD<FW
produce	?T^MIF
product	.[U?Af
prof	DVGB:a
prof .	DVGB:a
professional	aV>>BK
profile	;C>_OC
profit	KDU<[I
program	>[OVMF
program .	DJKaNC
program ⏎	D_UF@;
programm	9^?8BV
programme	:EGF>e
project	QL=CZN
promis	bU<:7K
promise	0YMXWF
promise to	<]KIEa
promoción	;:;?i;
promoción válida	A??AcB
promotion	1-;Qq2
promptly	5F[aHD
proof	EWEK0W
proof of	0VRO@V
propane	]@:NR<
propane ⏎	Z@;PS>
property	SaQ3BI
property $	DeLKM?
property :	KLU@HW
property id	a=S@ID
property management	VZ@:ZC
property partner	_N?RE7
property rate	bMLBOA
property tax	Q9aM>/
property ⏎	RN?@KW
propietario	U84R=U
propietario calle	N;7U?W
proposal	S@IIJ[
proprietor	9gHBFG
propriétaire	>MAUGY
prosecution	O7F<aZ
protea	SG9:R]
protect	Bd4BRK
protect .	ZNCVD2
protect up	@[BBDW
protection	7aH(WS
protection is	=Y@;BZ
protection ⏎	?VHICW
provid .	QWXQ<-
provident	9FZ>YS
provider	>NYMFS
provider .	;UE?G[
province	?UGHJa
provision	aJKOD;
provision sur	X?DZC;
prämie	6]aIID
prélevé	fG=9GB
prélevée	[A>VF;
prélèvement	j64X<2
prénom	@aE?@L
présentation	>QABb9
prévu	@7h,5U
prévu le	>=j1<=
próxima	KZEYG:
ps	>DFXFZ
pt	JON=SZ
pt ⏎	MYTNM@
pta	+<3<Xm
pte	TO]8CH
pte ltd	QP[:EL
pty	DMY5[K
pty ltd	DMY5[K
pub	>GIJFb
public .	dT=<>8
public auction	eEE@M@
public library	H@Sc@4
puede	mK1(:H
puff	@EaFGF
puffin	_HR7JE
pull	h@>EE:
pump	[Q2:4a
pune	QVRK=I
pupil	J4:;Xa
pupil :	MBHEIa
purchas	Qa,^3@
purchas .	JU=O<X
purchas ⏎	AFJaLJ
purchase	R?K1aa
purchase .	[C^;A6
purchase of	c[5FF7
purpos	>YEPIV
purpos ⏎	G_IVK?
purse	X>Z>AO
put	MSWA;N
put $	d@C>GF
put it	O9dP9F
put right	CaFK>O
put the	8VTL>X
put you	RI;:=a
put your	;N[>=Y
pvt	P?NCL]
pvt .	ECIKNa
px	;JYZMJ
pym	aVO?E<
période	S?YQE<
période du	KC[SG?
póliza	Na7U:3
póliza de	SI;YB@
q	HAV4_R
q :	LATG[>
q ⏎	M8HDWZ
qn	?[EAHN
qt	9;GMLk
qt ⏎	=CIKOg
qty	P@ER?Z
qty price	=JGXB[
qty rate	OFK?La
qty u	JLNaND
qty unit	OLI@K^
qty ⏎	bLMcL0
quai	ICFaD@
quai des	ICFaD@
quail	PGAaG?
qualify	:TNTQR
qualify for	A]HZH>
quantity	hDKKM9
quantity ⏎	cHMIO=
quarter	n"JKH/
quarter :	QFB[G?
quarter ⏎	Y<5V>U
quarterly	=^WHJG
quarterly ⏎	BXE@WC
quatre	aCC>VC
quayside	[99>@c
que	[VPV".
que el	QJ7QEV
que hacer	79aY>:
que su	Ha8WA<
queda	J4*m;6
queen	@DEDS_
queensland	K=JaWG
queri	d?DAHA
question	OSG@@X
question :	_K=?LS
question ?	[SQMC3
questionnaire	>@EKGe
queu	AdFDG>
qui	8XE_A<
quick	Hi6SJ9
quick one	A^@VEH
quid	PCTZB?
quiet	FM9XXJ
quiet .	=CCVWZ
quiet word	cIJKJ?
quimper	KWF@JT
quiroga	<^B]D<
quit	VG=XAJ
quittance	I@>aCI
quittance de	=FCeH?
quittung	;B7fE;
quoi	aB@AFW
quot	Q?W?ZA
quota	QNDXJ=
quotation	17=8ba
quote	><Q1o>
qureshi	DDHJNa
qx	U<U2=_
qz	QI>YIP
r	l([SF2
r .	ZWT9)I
r a	U<DDSU
r before	^>O?E=
r by	a?AVF=
r cr	:MEeN@
r for	c6UL?7
r in	YLKRW.
r l	8>_]C9
r on	l@DAE4
r payable	>C^C@T
r r	Y9Y3;Q
r receiv	HEAbI>
r to	]T>>GL
r ⏎	s%8^K)
ra	LETaA4
rabi	;b=E<P
race	R>?_?B
rad	K:VODV
radiology	L?HYLP
raffle	G>N87f
rahman	?MVDM[
rahul	D=RD^H
rahul sharma	E>RD^F
rail	:UJOWW
rail ⏎	AQ>@[S
railcard	=m<79S
rain	E8R?W[
rais	SFAM9Z
raise	W?]DL<
rajesh	]NF@W@
ram	IB>KM_
ramp	<=EC>h
ranch	M?];CO
ranch partner	;C_BEQ
rappel	SLY4:P
rar	LMOcN@
rata	UBa7GI
rate	^Re-:B
rate $	a?]:E8
rate %	[G50:a
rate amount	UDO9JY
rate at	GaHKFC
rate clearance	CMUaK;
rate is	:_A[J=
rate notice	]>V@G<
rate now	FcFFFA
rate of	Cd9;SG
rate on	AbEJDE
rate €	RD[?DD
rate ⏎	JPR?C]
rather	Y@Z#EP
rather do	SC@IC[
rather than	c@Q99O
rattle	BaLMDB
ravensberger	8ZT?EV
ravensberger volkskasse	8ZT?EV
rawcliffe	f_B"F:
rawcliffe ⏎	Uf7"KH
ray	bQXP-"
ray :	YA[AC;
ray ⏎	YLX<D>
raymond	Oa>;:Q
rd	]I%ENV
rd ⏎	W>=QOX
re	?PReB@
re :	CYSd43
re ⏎	=VDZJL
reach	P;XGHU
reach its	<aA@GV
reach the	AK0Y9e
reach us	x/"L5D
reach you	&9qC[=
reach your	6>_QVJ
read	MT:HDY
read by	]<A=I]
read current	^JMJN@
read on	H?V[H;
read the	7??@Uc
read ⏎	aQC?EK
reader	*IN[b>
reader ⏎	1U;YQM
ready	S1-^FZ
ready .	OH0//h
ready for	RBY8CL
ready on	HJ=aG>
ready to	Y?7@WU
real	B_2G<Z
real estate	Sa?TK=
real tree	?JFFFb
really	NLN=aI
rear	?J0hX<
reason	IO3WVQ
reason :	@N@aHJ
reason for	GIICMa
rebate	5-sTC"
rebate ⏎	@Jf>J@
rec'd	I><c6;
recall	a3P/>X
recall :	=;U>Hd
recargo	gE;;B@
receipt	""B~@E
receipt .	5N<]?W
receipt and	[@PFGR
receipt date	=@HcNJ
receipt for	:9P_CW
receipt from	@G?d@C
receipt no	)8Ov@.
receipt ⏎	"9#~9J
receiv	E"M~6@
receiv $	[BHXD6
receiv .	Z5[&UV
receiv after	fM@=KG
receiv at	:HYYJK
receiv by	T73e9I
receiv dec	@K>dD@
receiv from	.:5nAS
receiv jan	?A8jDG
receiv january	9?Z[9Z
receiv on	:=JkD6
receiv rs	CF?fM@
receiv thank	gH=MJ4
receiv the	aDBAHS
receiv with	DD<jE7
receiv within	eD??NB
receiv your	F2J^@a
receiv £	F>[ABX
receiv ⏎	M5ZZ?K
receive	<HgGX>
receive a	AADHbG
receive £	HDbGT9
recepción	I?CWDW
reception	^R52EQ
recevrez	ADd=B>
recharge	Ge/@RH
rechnung	a%"l+0
rechnung vom	C=9j<8
rechnung ⏎	T65b;5
rechnungen	?H[HLU
rechnungsbetrag	]=1U:C
rechnungsbetrag €	jB<3>D
rechnungsnummer	^A?FDJ
recht	YCT;EA
rechtsanwältin	Z=RBIB
rechtsanwältin dr	Z=RBIB
rechtzeitig	Om59C-
recibido	^>9XH>
recibirá	7XW=BW
recibo	I"Bk1H
recibo de	B/Pf;J
recipient	9]TF>P
recipient of	AL]>O[
recital	EFLMIa
reckon	c18VU4
recliner	AGX?[E
recommandée	LaJHH<
recommend	>KI]KT
reconduit	<XA;EY
reconduit automatiquement	EFE@Jb
reconnection	aFGAGQ
record	4UNHIa
record .	8KZaAE
record at	Z@F@KT
record date	=GeCJA
record for	8[G^LA
record number	KAONOa
record of	=D[DI^
record show	CP83Ya
record ⏎	IZ5H;T
recover	H6a^A5
recovery	aL[8F6
red	BV4gGA
redeem	2Y.Lf5
redeem by	6:6Qg=
redirection	HcBUG8
reds	?BAGcA
reduc	>;OSaM
ree	DIHDFb
ree ⏎	IBKFLd
ref	L:<^>a
ref :	JOG5T[
ref ⏎	P4MT?W
refer	aNAQH9
referenc	C@MLaQ
reference	<A@8Ls
reference .	S_>VJ8
reference :	-6>;Yp
reference k	A>Z<LZ
reference ⏎	P8GSMa
referr to	DaLMMG
refill	2R8[;_
reflect in	aMHHK>
refresher	S[EA<I
refund	"@~D7=
refund $	;?lGD?
refund .	5^2X<I
refund due	=JYDN[
refund for	=J];JY
refund is	>ERIMa
refund of	06WX[U
refund or	<SF]EQ
refund the	X?^?HD
refund to	8Al=C=
refund £	AAZ>NT
refund ⏎	5?bUFF
refundable	K?TZX>
refundable .	NAHaM@
refuse	Z_9S=+
refuse r	ZLFQN>
reg	TTIaG9
reg .	KU@JPP
reg :	SWJ[H;
reg ⏎	EaFbJ7
regard	PNPZ?@
regard to	b>KKIF
regard ⏎	9T=TNV
regd .	OaLJL>
regent	YABYB9
regent hospital	YABYB9
regional medical	dIKIN<
register	3^8B#p
register .	R[GUL;
register addres	J>JYLU
register by	7:YF;e
register in	:LGVMa
register office	5UFGF_
register through	JaMKMA
register to	EgIBDC
register ⏎	JXR<>Q
registrar	8KC?Fk
registration	Mh-HL9
registration :	Y9LBI[
registration district	KANNNa
registration expir	:]JZH<
registration mark	IeMNM:
registration renewal	aADUC;
registration ⏎	AXCS@R
registry	W:A[7Y
registry ⏎	TP;YAG
rego	YED_<8
regret	R>XAEQ
regular	VQaCJ3
regular ⏎	QIaLO;
regulator	7_DNCV
rehearsal	L7;>5j
reid	ECHIGd
reid ⏎	FFJKIa
reihe	=U=[JH
reimburse	V@]5U9
reimbursement	8]_BJE
reject	P[YMB8
reject the	B]aOB9
reken	[Ca@7'
reken .	14lQC7
relai	Q?@=Ga
relat to	IDOONb
relation	]@N<ES
relationship :	IaMLND
relay	LMO@Pc
releas	@5Xg8D
releas .	>Ea[J;
releas on	G8UZBM
releas to	PR[:G@
release	G3[FcB
release the	?GaGNI
relevé	H7WV:R
relief	.OeLSK
relief ⏎	ALaDNH
relight	E>CLFe
relight your	E>CLFe
remain	YX*W?G
remain $	QZ8G?9
remain in	PaF=FH
remain £	dFBKB@
remainder	hR@@E9
remark	BbGABN
remboursement	5<p0=5
remboursé	:Lb;U8
remedio	NV?<CV
remember	Z[=<9N
remember the	^[DB>7
remettre	d<@5ES
remind	gX8;A1
remind you	[[>AH:
reminder	_W+Q+G
reminder .	TaA5CM
reminder :	O@?>Ma
reminder dated	=J?dJD
reminder from	WZJGK@
reminder notice	bMJ=OI
reminder of	U;U;Ha
reminder that	9RDeF:
reminder ⏎	^_97>@
remise	:J?AFf
remit	u7./?M
remit $	XJF?D[
remit by	mB7=K=
remitt	K9Ta?4
remittance	?<i1EN
remittance advice	2Bl7GC
remov	K_:aB.
remov .	4Z@cK;
remov from	J^HUN=
removal	fB<CE?
remove	CiG@E9
renault	?SC=HX
rendez	BU=>AZ
rendez vous	BU=>AZ
rendre	F;W.0e
renee	AG^@KX
renew	.{"M(O
renew .	TV<LBK
renew :	JLM?LZ
renew and	XOFXD3
renew at	9kJD?9
renew automatically	F?BaE[
renew before	?kLFK;
renew by	Kb=A;E
renew for	9YEU?T
renew is	BnI?C5
renew it	?c5FCQ
renew on	E;3AVe
renew online	7a?;JZ
renew principal	?UCHGV
renew soon	m9B4I9
renew your	:[C_D2
renew ⏎	DbLECA
renewal	Hb)V4B
renewal .	TaGJI:
renewal :	:cEVG:
renewal date	5TB;J^
renewal for	@JBa?5
renewal invitation	XDB>?a
renewal is	A[I>GV
renewal notice	JaCRH3
renewal on	OQ=SGN
renewal premium	RRAYI<
renewal team	CPJaO>
renewal ⏎	kIC@C4
renouveler	FbK>DB
renouvellement	<^D=DO
renovarla	=dDAIB
renovarlo	;b;7EO
renovation	UD^<C8
rent	|8>M"?
rent $	K:@aER
rent .	RN><IW
rent :	<aHEMS
rent a	_<Z6E7
rent account	P8QKEU
rent for	d6:X?.
rent is	jG;0>B
rent of	ZH2c?4
rent receipt	:E<jI7
rent stay	74@>Eo
rent will	?HGEMd
rent £	nS<1:5
rental	SROP5I
rental agreement	;M:[G]
rental ⏎	gBD<F>
rente	I=d4C<
rentenkasse	WAU=ID
rentenkasse mitte	WAU=ID
renter	;f@BYJ
reopen	6@9@Ui
reopen on	?H@GX_
rep	UFR9@T
repa	kAD7GA
repaid	S:BXDW
repair	Ai?(@X
repair .	=XFIAa
repair or	V^OMP>
repay	X2I_;I
repayment	q;2L@<
repayment of	n=8=A7
repeat	?SD?TY
replac	kL+62R
replac .	TO?=BY
replac by	]DF:MR
replac the	O=DYFW
replace	ab=1M?
replacement	[SJF.M
replacement cost	XaLIO?
reply	34O<ed
reply .	9JW7N_
reply by	9>DFaa
reply to	U?DUCU
reply yes	?SHHVT
report	;H9H.v
report :	EIJKKa
report and	c=;WG5
report to	=O>GIb
report ⏎	;0BEFp
representative	@SLJ^J
republic	E^F-RP
republic day	9;:?a[
republic of	C]B<@U
republic ⏎	KdW=I7
republique	ATD<DY
request	41Sd0e
request .	;QT;Fa
request :	]>D]I>
request and	HDGaMA
request for	37MSCo
request in	FCKONa
request of	I@IFNa
request the	;B>aGa
request to	T;=[<W
request your	R?;aJI
requir	>PTXQG
requir .	1BXVaP
requir :	GZUKM@
requir to	UP;ZHJ
resale	=ZCGaF
rescue	NY;Z=E
rescue ⏎	C]DXD<
reserv	b;;:QR
reserv for	a<HHX>
reservation	Z:W2@X
reserve	=64NeX
reserve fund	LI=SJY
reserve your	>GEHc?
residence	9R@:Ba
residence ⏎	IFLILa
resident	CcA)>Z
resident :	]cB?E5
resident of	;7:@Fo
resident permit	?aVEH<
resident since	M^NMM>
resident ⏎	:VUEIT
residential	KVGB=[
residential lease	DaNLLA
residential tenancy	@WEHKV
resolv	aHBXG:
resort	><FGaT
respect	VSONF>
respect sir	SXQ=K>
respond	@BCBbD
respondent	H=Z>9[
responsibility	SA97Ec
rest	p;E<B>
rest by	fH?HFA
restaurant	@GXIWN
restaurant ⏎	EL]QK?
restauration	ZDFUF?
restauration scolaire	XFFVF@
reste	NY"Y.B
reste dû	S@3[B:
reste à	S??YE>
reste €	bQ@:E;
restmüll	P?DDB]
restrict	eCGEKC
restrict without	bGIFND
restriction	7DHJAj
result	7LM>Cl
result of	EEJIMa
result ⏎	;N]TKG
retail park	a?HIRD
retailer	A=FD]X
retainer	e>:RB7
retard	[BT=BM
retest	MVBC<V
retir	YCM6YK
retir teacher	]R>GU<
retire	?@VAC_
retirement	)NI6?p
return	GMV6:d
return $	dK>IFC
return .	AIOR4]
return :	W?@@JZ
return by	[TJ7@O
return for	YEG:B[
return it	:8bVGV
return of	9DZAHd
return on	>FaIKO
return receiv	<KbIKF
return submitt	TFW@MJ
return the	=IZ:RW
return this	[8?CaN
return to	4WYRZB
return with	@HI]KM
return ⏎	2_I9:T
returnable	KLMcMB
rev	G=@T@b
revenu	4=V7Ag
revenue	Q2[JLM
revenue custom	PKG8K]
revenue service	RCT@LR
revenue ⏎	LVYVF8
revers	6?b[B@
review	MMQ;7_
review .	XCS>NQ
review of	SXSHM>
review your	ZLQNK2
revis	JEZ?JU
revok	>AA>Hf
revoke	?@JHLd
reye	iU;:?>
reye ⏎	^Q>@AN
reçu	;+>q0O
reçue	5O@hC8
rhiannon	8^V;FK
rhône	@EX;J[
rice	=CLaBY
ride	<aU<Y2
ridge	M9;aAN
ridgefield	E^K:NT
rien	0]:];I
rien à	;>DaHU
riesl	KODaF@
right	O_P-+W
right .	JV6QCS
right away	aNFEK@
right to	Y[:8AM
rijbewij	CaIGIB
ring	>S9"[e
ring .	8HaKHZ
ring before	La8FU7
ring by	@IDKa@
ring me	NYJKU?
ring road	A<HFaY
ring the	KY>D;U
ring to	@<DHEc
ring us	SXK76O
ring you	P;<E[X
rise	PTN:Z:
rise ⏎	;cDHEP
risk	_MA@FK
rit	B?FRD^
river	GI3T<_
rivera	>EM[N_
rivera ⏎	>EM[N_
riverside	:UDZDP
rm	<I?wJ=
rm tax	KNNfN?
rm ⏎	>L@qJ@
rmo	KMNgL>
rmo ⏎	NOOaLC
rn	;aTa@D
rn ⏎	G^GXE>
road	HS&=Og
road .	L^E>BJ
road tax	;^H]J<
roadside	=ZDTCN
roadside rescue	?aEUF9
rod	HbJMA@
rod licence	HbJJAA
rohan	@Ha@HB
rois	I?>8XY
roll	@[EMMR
roll no	[9HELU
roll on	=WKCJW
roll over	-[X]R0
roll ⏎	SYHNR>
roman	8ACF[Z
ron	?DT_WB
rond	DOc5:K
roof	I4N)aZ
roof .	dAF?<I
roof ⏎	8PUO]3
rooftop	aW8BX9
room	WR7?IV
room .	K_?EBL
room :	HHF8Oe
room charg	@JMBOb
room from	ZAGIV=
room is	L]?GJG
room ⏎	KH5aEJ
rope	OL>XBS
rope walk	SP?[G?
rosa	V?@SHU
rosalind	7fYR?6
rosalinda	@bGACK
rosalinda d	FhIJF8
roscarra	ZUMDH:
roscarra county	a=UFK>
rose	W65:]M
roster	?RDEA^
rota	7>:T:j
rotten	@@YBHY
rotterdam	@@HKbB
round	LZNXM:
round .	BNL]];
round adj	JNNgN>
round adjustment	IKNgM9
round on	TTS@AO
route	N583]c
route :	<=G@aU
route ⏎	DEGEKa
rover	<M_aB7
row	MX.b:E
row f	_T@T<2
row k	4TCaAM
row whitby	BZLXJ>
rowan	J];=<Y
rowe	?a@IIP
roy	aKHEMF
royal	LZ7]<@
royalty	:IgBB<
royalty statement	:IgBB<
rp ⏎	FBF@Ia
rr	9A=Q@a
rs	|1V<P"
rs .	pEV?C&
rs for	aFEBHD
rs ⏎	o6U5J7
rsp	OOP@Pa
rt	7E[]HM
rue	580RLm
rue des	:9;MSg
rufen	<f>DI=
rufen sie	<f>DI=
rugby	8QFXYJ
rui	iB@?I:
rule	jU+M1A
rule .	YW=YB6
run	OBR1Ac
run of	=Je?J@
run out	FD]:?[
rundfunk	XC9[G<
rundfunk ⏎	XC9[G<
runn	+aXLHT
runner	RBU=PU
runs	Jw,;L@
runs from	b>:V?J
runs out	"}29H3
runs to	AF7>^Y
runs until	9XAUAT
rupe	5QM_IN
rupe twenty	EWK]L>
rupert	USVCD<
rush	WR?A;S
ruth	9PQ>XV
rx	;SHEC]
rx ⏎	BELLIa
ry	K^NWN<
räumungsverkauf	?=?Af;
règlement	o56D<;
réception	Q<>bG6
régie	cB7QD<
régie des	ZH;UGA
régler	f3/RO,
régler avant	a@<T@<
réglé	5;LbX1
réglée	D??dH:
régulariser	jAC8G8
république	=VFFFY
république française	=VFFFY
résidence	OXV9A>
résidence secondaire	Wa;>DC
résiliation	C;@[F]
résilié	_<;YC;
s	DGNY;a
s $	ZEaY%-
s .	AMMS;^
s a	T97<Ua
s d	ULEZK=
s l	5CY?aR
s p	L79^IH
s r	A@ZXKG
s rawcliffe	aBQHHE
s'élève	lC<6B;
s'élève à	lC<6B;
sa	?OHeCH
sa ⏎	Y?PJMM
sacco	e=Q8<9
sad	ML?YFM
sad but	XNE@GT
safe	<QTb7F
safe .	Q3QVDS
safe travel	?RE^I=
safely	>@_AE[
safety	:k.1FO
safety check	F<C>Gc
safety record	:gDDI=
sage	OFW?JQ
sahyadri	FSZ;AN
sahyadri bank	=YaCDB
sai	aLKMN<
said	p:>P%9
said .	V;SZ?4
said no	aNDDL@
said you'd	NZBU=9
sail	KZ3E[I
saint	[:,H4]
saint aubrac	aXF?I<
saisie	Z9HUBE
sal	@aJAFS
sala	@[HRKI
salari	8AaDIJ
salary	C(p"8W
salary on	W;_8H4
salary £	DLDHMb
salary ⏎	;AaAHa
saldo	b*R@3M
saldrá	;99[Aa
sale	>+ZAr;
sale .	PF^8DL
sale and	Z[F@K>
sale deed	CAHIKa
sale inclusive	JMNaN@
sale of	MGZ?BS
sale ⏎	E78QaL
salina	DEF:Ld
salt	;TL=SZ
salt road	KE?DWW
saltmarsh	_P@EAO
saludo	1U_R@C
same	GHBK7g
same .	<;WQGa
same account	X;Z2IV
same as	Pa@QE7
same date	BfF=J:
same day	ZX<VA<
same term	I=KKNc
sampl	F>UBH^
sample	>[=6SS
sample ⏎	;aC;>O
san	LB2.<q
san francisco	@GFILc
sand	LB@VOU
sander	L9Q;@b
sandhu	>b[FJ<
sandy	ZX8TI;
sane	NNOjO7
sanjay	8I[A=a
sankt	X^I484
sanne	7S6K<]
sans	NU*HXH
sans frai	K=@AL^
santé	FVSO8L
santé n	@YIFLR
sanz	<Ra<KS
saoirse	XH:VRD
saoirse ⏎	Y;>AVO
sars	dE<EMG
sas	ZMOUO@
sat april	[;>[H;
sat dec	V?AX@K
sat feb	L=[?<V
sat jan	P5U0H_
sat january	=DW?XR
satisfaction	<H@eJC
satisfi	OSC]I<
satisfy	BcLCL?
saturday	M%P=^[
saturday december	a:K<7Q
saturday february	?ECH[W
saturday january	?8O6Oc
saturday march	MR?Ea<
saturday th	L@VFUN
sauf	fRC5C8
sauf erreur	i=E6F=
save	3<,<~1
save $	?BFIaG
save %	@9B=l4
save a	K>EOb;
saved card	TIQTI<
saved you	A]GGX@
saver	/aF3=c
saving	QFN2_P
saving account	TCR?LU
saving bank	UVQ:?L
saving of	HDKL_@
saving on	D<QB_C
saving ⏎	9^OFRN
saw	>Z?WJN
say	F_Y:HF
say so	5RaLBT
say that	;aTQDH
say yes	HBHMbA
saying	AB<iE<
says	[;OF%]
says .	?KFEK^
sc	?DUPAZ
sc ⏎	=CaIMR
scadenza	XK2T?G
scaffold	3?>>Th
scale	IOTaG=
scan	>ES0Ua
schade	4a=VDN
schade dass	;a@WF6
schaden	P8b:I<
schaden nr	P8b:I<
schedul	N:Ka;M
schedul for	A:Na<U
schedule	NaG>2Q
schedule :	VF=DJY
schedule of	DaEJKH
schedule ⏎	a[I;C8
scheme	WDX,UE
scheme ⏎	PEa>5H
schicken	<7?:Hi
schlussrechnung	M;ZXB<
scholarship	:PYZHA
schon	A;Y=UU
school	M'GQY[
school :	:@HXIc
school clos	>GHHKa
school office	^=8Y?I
school photography	_GBG?R
school ⏎	a/EY6K
schreiben	NA?aIN
schriftlich	<SXF?U
schrijven	a9:_A3
schule	KW=AJU
scienc	bFHEID
science	UC569e
scolaire ⏎	aDH?HQ
scor	PU3DB]
score	?ECHJf
scout	]8>T;N
scout ⏎	cDGFAE
scratch	UURT5/
scrutineer	<>AIFf
scrutineer by	<>AIFf
sdn	FJLfKI
sdn .	MNOaOC
sdn bhd	EJKdKK
se	:MRS&a
se cargará	^8<QBA
se terminant	RB9[C<
sea	EG<Yb?
seal	F3JZAb
search	H8><Za
season	G_&PYB
season .	SK9aQ0
season on	<[GJEW
season park	SVEUC;
season ticket	7hFP5D
season ⏎	PUAQ;S
seat	^@8TUD
seat .	aFX?E8
seat and	ZL@V>B
seat k	YFC[H@
seat ⏎	2S?KUW
sech	>@CXKY
second	q.a'H>
second half	h;UH4)
second notice	bHG@LG
second payment	mK6AJ:
second year	;_RCEK
second £	bK@HHB
secondaire	W^;=C?
secretary	Y],.6S
secretary of	DaHJJB
section	[E9a7N
section of	F[?[LE
section ⏎	d?2]4@
secur	f?CEJ@
secure	GAC?h:
security	7]TNIG
security deposit	8XV^=7
security devic	DUIZK@
security ⏎	@PA;Dc
sede	G7<_BP
see	INI^K?
see an	aPLDN@
see him	WEE>JZ
see it	MFiH8*
see that	fFG@I?
see the	TNE8aF
see this	^ES?C?
see us	NYDXB=
see you	>N8iLD
see your	Me>?BC
seed	17VRSa
seeing	>aJJKJ
seen	<GKFU^
sees	;a@[B>
segundo	f3,5PU
seguro	9Z*X[F
seguro la	OWAVC<
sehr	EMLZ>L
sehr geehrte	5LXVHR
sehr geehrter	aN=U6E
sein	hZB3;+
sein .	caE5=-
seine	DdF?L=
seine gültigkeit	DdF?L=
seit	LDPT9U
seit dem	:A[WJP
seksyen	MOOaOC
selangor	GKLbKJ
selangor ⏎	GKLdMF
selbst	GG44Sc
selbst .	9M=AW[
selbstbeteiligung	N:]:JM
selbstverständlich	>[GVH<
select	A068pF
select for	:B>Ag=
self	X=CNJU
self storage	aA>NDH
sell	7]A/bN
sell .	NaGJF>
sell it	OPHHZ<
sell the	O^@AGK
sell you	=bZDB;
seller	?If04X
sem	dDDPH;
semester	eM4?CK
semesterbeitrag	]AT8DB
send an	A@IeJ>
send anyth	cK>LLD
send back	96YaCW
send by	F<R>ZS
send her	aYBIE:
send in	<9=f;Q
send the	IY3/aS
send us	]0ET@Y
send you	-8d4aZ
send your	FPX>OT
sender	L:5<]Z
sender .	bB9D?W
sendung	F;<;aV
senior	@a@6RT
sennestadt	Z>?B=X
sense	W]IJJ>
sent	I3VO6a
sent back	aVAGI@
sent by	?FgDK@
sent it	HRS]C8
sent to	H;UL>[
sentinel	YFWGG<
sep	Ze;17A
sep ⏎	aXMHN>
sepa	_@<ADQ
sepa mandat	cC>DE=
separately	MJ[?HT
sept	AMBS8a
sept .	=DCXB]
september	>PK<4j
september .	@RaE6Q
september to	Q>GHWW
september ⏎	JU&BE^
ser	:SF@Fe
sera	Z6Z)YT
sera prélevée	jFD9J>
sera reconduit	@NCBG^
sera résilié	_<;YC;
serangoon	9KW<=a
serial	Ik<9/>
serial ⏎	E]CA=T
seront	GO[0;V
serv	GN8@Hc
serv .	G;<O@e
serv by	FZK_J?
serv on	aIFHNA
serve	>CLJMe
server	B?IXG]
servic	9^F@7g
servic .	]IHZM@
servic ⏎	9^XG8P
service	NYBA4_
service $	cQNKO:
service .	SE;HYO
service :	Ia;FGQ
service addres	jKLBN=
service centre	CaMJME
service charg	dJJ@OA
service charge	e76UDF
service conservancy	HHE_L<
service date	WRSXM5
service des	Faa>B3
service due	<_E;FS
service fee	@JHGLc
service from	gKF=L?
service on	QCX??X
service period	aMOLO?
service plan	H@JHKa
service ⏎	E;VDHa
servicio	?YVSFL
será	9W[:BO
será el	9W[:BO
session	fIH=-Q
session £	bEHHEG
session ⏎	dEHECB
set	S.)SaZ
set aside	6G[YKV
set forth	JEOOOa
set the	L?;ZFT
set to	=Y?<BZ
set up	d6,TJR
set ⏎	?F??[Z
sets	N@]?R>
sett	aGDALG
settl	<6MxF(
settl .	E>?gE8
settl by	j;=@K?
settle	},8;+D
settle by	ZC?XE=
settle up	n;@>@<
settlement	b?^94=
settlement administrator	SGZ;I?
settlement date	_GN<@C
settlement ⏎	;W_;IM
seven	FQR5RW
severn	H<9^C[
severn vale	I?AaFH
sewer	fL?>@=
sewer $	bFBCGD
sewerage	aDBWJ=
sex	:aC=BT
sex :	@QIDGZ
sex sexe	JfLJK=
sexe	GdJDJE
señora	T]X9>2
sg	LH@LD[
sgd	[7MZ7<
sgd ⏎	O?@aCI
sgst	NFH=L^
sgst %	NFH=L^
shah alam	JLLaME
shaker	@CCBe=
shall	Z_]846
shall be	@Jj;?N
shall i	QaALI;
shall pay	aK:HHS
shall we	PaIJH?
shane	C=a=GY
shanice	_a@@I<
shannon	<BUNJZ
shannon western	=DWPJV
shanti	_<D<JS
shanti kunj	[D?IMQ
shar	E<n#LE
shar held	CNaHNG
shar servic	=_UDF;
sharda	V>:_D=
sharda girl	V>:_D=
share	_4l94"
share $	mE8AL;
share of	]AVAC0
share ⏎	RU_;D:
shareholder	?BaFNY
sharma	;6PA]Z
sharp	a=BBIR
shaw	>TU<Ba
shaz	aIS><=
she	FZ*UIW
she has	=ZDIK]
she is	<e>>GO
she'd	[UGGD>
she'll	HD5e:J
she'll be	^XE@I@
she's	XY3W;<
shed	5bT[9A
shed and	;gF?FJ
sheet	K?<>-q
sheet of	_L?DNJ
sheet ⏎	>CL8Gf
sheila	CQL@J[
shelf	DS=c>8
shell	LXO^O>
shield	>OF_KF
shieldfox	BOD<E^
shift	JTM?RQ
ship	PRPLX?
ship to	aHI>KM
shipp	BOc2Z=
shire	XCZKU/
shire council	YG]GO:
shire of	[?V?GB
shirt	WB3a?0
shoe	C5WKTX
shop	TbGM^"
shop .	MU<?a6
shop by	Jd=D?:
shop for	bDEFEC
shop with	ZZMEL?
shop ⏎	;VN^J>
shopp	MZPSM<
shopp with	DXZLI@
shopper	MSY9QG
shopper corner	VSF@HQ
short	A?RM:d
short .	ZN;>CV
short sleev	<<GGCh
shortfall	e@<CHE
shorthold	@aJJLD
shorthold tenancy	@aJJLD
shot	6bA9>T
should	@9l6@a
should arrive	>JdGM>
should be	74eP2]
should have	h;M8@3
should reach	G@U=E^
should see	:IhAH:
should the	>U_GI=
should we	5[JD=_
should you	ZQIBY0
shoulder	aPDFI@
shout	:[<V9]
shout .	@@DVE_
shout if	BaLWK?
show	?OMG]M
show .	MDWYG>
show a	KZB=aA
show in	cH??FN
show it	?bCYK=
show on	P6k3=1
show that	NNDD@a
show the	<?IULe
show this	9<=Bi<
show up	7JaY=7
show you	L;:X[;
show your	7U7VOU
show ⏎	bRL?L:
shower	JTVIW=
shown	VI=_A@
showroom	?YEK]@
shut	TGJL%X
shut at	W<Z=AK
shut from	=D?VDa
shut to	=NHCHa
si	Ng"6FP
si no	IT;3=^
si paga	gA<@FA
si vous	MbA9CG
sibl	dIC=FB
sich	XY0E/T
sich bitte	L7BDFb
sich eine	]=T;J;
sich nicht	BfEEF5
sich um	=jF8H>
sick	<ROCK^
sick pay	BT@HL]
side	=?E5Mp
side .	AJF?Ld
sido	8>YU]8
sie	G]NE@J
sie am	_VL8>9
sie bei	aS9RH=
sie bis	29a3YZ
sie bitte	D]Y6DE
sie den	hJ2+:S
sie die	C_07aG
sie erhalten	;<b?Z;
sie es	ac@8D4
sie haben	:XZ;[4
sie ihn	PeA@I5
sie mir	b@;>JP
sie monatlich	=GeDJ?
sie nicht	4[=cBE
sie rechtzeitig	CcFGG:
sie sich	LP9@?]
sie spätesten	mD-GGD
sie uns	THJ4BZ
sie €	_CJ@DC
sig	S;XQC<
sig ra	T<XQC8
sight	TUE@HM
sign	1J69Wy
sign .	NR6L>]
sign and	M>>E?g
sign before	?=E?Mb
sign by	%PQ6Vd
sign for	PEX:@T
sign of	C;GDJe
sign on	X4OQRK
sign the	GaG6EV
sign up	/O>?p1
signatur	@ZHHLW
signature	LQ1LGZ
signature .	R2<MCf
signature :	8RMJNa
signor	:Q@;B_
silk	@VFJ]B
silver	GMO.M]
silver ⏎	DR?@[J
sim	=k40_'
simon	Ii2D2Q
simon rawcliffe	C_><EW
simple	V;ECZR
simply	5T41Gg
sin	ZON?X0
since	Ia;63[
since :	YbFGK4
since january	@9@BFj
since last	9QDYHX
since march	?^HKJN
since november	JW<B@V
since september	@8FHLj
since then	OG^JJ=
since you	VZHV:*
since your	F<SBZ]
since ⏎	9A@;>n
sincerely	OGGDFb
sincerely ⏎	-FQNIk
sind noch	Z;B?IZ
sing	O;ACU]
singapore	9>J@Nk
singapore ⏎	<<RFAc
singapur	cGCAE@
singer	a?@=9S
singh	APFCJb
single	]N/S=F
single person	JED_H<
sink	n@8;G@
sink fund	gD@?J>
siobhan	N;a5Ea
sir	afG1L*
sir ⏎	T[P<G?
sister	HK[U<J
sister ⏎	OH@YFP
sit	_J=YI3
site	2a@:Pa
site .	W^FF@D
siti	?WWBJO
sitt	YV/FW;
situation	dCIFL<
six	AYV@X=
six .	]7[AR<
six month	,aa8OF
six monthly	<9HEIi
six week	M[@EX6
sixty	O9N^GJ
ski	_S87T<
skill	@aFFa>
skip	[H2QU6
skipp	N@LKO_
skoda	HaMBN>
skonto	dFADAE
sl	>^HJIJ
slat	IK?L]J
sleep	AK4KaP
sleev	<<GGCh
slide	cHCD:L
sligo	XU@CX?
slip	SRN@NL
slip below	IaE=GU
slip in	?ZAA^>
slip ⏎	>MUAXO
slipp	cR:6;J
slot	CE/3Kl
slot .	A>?HTa
slx	IbHDF@
slx b	IbHDF@
small	OB]HT@
small busines	HZY=SC
small claim	@GbDCH
smart	aAA=FV
smell	N^NGG>
smile	^=<9=^
smith	>ULCK_
smith ⏎	BUO?L[
smok	;ABEZa
smoke	<FCBFd
smoke alarm	=<CBFf
sms	a><7PZ
smt	K9K3@k
smt .	N<M5Af
sn	=>IHKf
snap	]OEAT=
snip	QXE>X;
snow	L?OQTT
so	[QYM3@
so .	YPTGC<
so a	XI?[K<
so before	^>AEBT
so by	G9b>AT
so can	j??@@@
so do	XXA>RA
so don't	d@>=ER
so far	k<:5?L
so i	VO[6R3
so i'm	?OZ[GA
so if	Y_EHD8
so is	OW[F=<
so it	aGU<?J
so it's	KSUWB<
so jan	W@=ZF=
so let's	aTHG>A
so look	>IbBKE
so no	21XL<f
so noth	AUA@HX
so part	SIYDL9
so please	Y[/[68
so send	SF=CaA
so someone	?MIKL^
so sorry	9?cUH:
so that	aLR"8V
so that's	mJ68B9
so the	=UXS;Q
so there	3Qa<>a
so there's	F77R6h
so this	SX;V><
so we	FSS/MW
so we're	ABMcE>
so we've	SIM;]:
so you	?X,]/Z
so you'll	X]E>H;
so you're	8BaXIG
so your	FMKP6]
so £	^?A=DT
so ⏎	aMN:AT
social	H?c-HT
social insurance	CJEHNb
social security	@<W=Ca
society	F]>[>J
society ltd	bCK>M?
society ⏎	;XH]BO
sock	C64V>b
soe	KLNhN9
sofa	W1O,Ea
sofa .	=BJIS_
sofern	IECCFb
soft	OJC^G?
soin	8Ci=A<
soit	o3K,6J
soit €	a@V<D;
sokolova	ZAF@HY
sola	c::=IV
sola health	a:;?KX
solar	A2RUg1
solar ⏎	L>N]U;
sold	10pVNL
sold .	-Ld6GX
sold are	ILMgM?
sold at	TB[?G=
sold the	7J]ZO9
solde	MFXO:L
solicitor	ePI78D
solidarity	:4U]9Y
sollte	j>>;H:
solo	M]=S><
solène	6UDaFQ
some	DaIE9T
some of	@SLMK[
somebody else	[[CHI<
somebody over	BC?FEf
someone	?O/17l
someone else	E]=BDQ
someth	&dRIOR
somewhere	PG?aF=
somewhere safe	TKCTK>
somit	LeQ6>4
somme	a0*b6&
somme de	;BAfF=
somme à	fJH;J@
son .	;;eNAA
son bhd	KLMpO2
son terme	CeGAE:
sonntag	<8=C^W
sonntag .	>;?GZY
sons	_Q4VK1
sonst	>V==XQ
sont	3A@f[A
soon	ZW5XN%
soon .	HbA_>,
soon as	QQGK[=
soon ⏎	dLB7J:
sooner	^37C_O
sorgen	XA?FDW
sorgen sie	XA?FDW
sorry	D;iS7M
sorry !	6GV^V<
sorry .	]WJ<;C
sorry about	;@dN@K
sorry again	MB^BI?
sorry for	M9R>Aa
sorry to	>OT^8B
sorry we	e<9:CT
sort	dAHL/J
sort it	l<><D8
souhaitez	>eJHL;
souhaitez pas	>eJHL;
soup	4:<U=e
source	HBSEMa
sous	^T@@FC
south african	TFW@MI
south ⏎	@@KaHa
soy	e=@?BF
sp	8ZHHS[
spa	0f1AOF
spa ⏎	9]?>RO
space	MeDAN:
spain	L:KFJa
spain ⏎	L:KFJa
spanish	?YC9_<
sparbank	8ZCFGZ
spare	4:>aRb
spark	9V^UAL
sparkle	EA9_Y:
speak	Qd>=Z0
speak to	WZB@U8
spec	UJa=C>
special	O,9LfH
special assessment	a@9AAW
special levy	YC?aF5
specialist	>>TAHc
specimen	CXJ?GV
spectacle	IY@[BB
speed	a>AUND
spell	6VGF;g
spend	%UM1eL
spend $	;=A>dR
spend it	0Za99Q
spend £	EEDHa=
spend €	D=HKc@
spent	IkL=;1
split	c8W;@8
split .	EAaHKE
sponsor	_J>aA0
sport	TP5HaE
spot	N[:MFO
spot .	JKA]S<
spott	>WaAFA
spray	UU@CCV
spread	r.00W3
spread it	i<?GF?
spring	UH=Id<
spring .	C^MCY=
spring term	U=;]:J
spätesten	Y[]%7.
spätesten .	M[a7E1
spätesten am	TXZ5A.
spätesten zum	aEDBI@
sq	?IGVJa
squad	^;E[D5
squad fees	P>G_J>
squar	E?;gM9
square	YL:a@2
square ⏎	SJKYK<
sr	H4W^IF
sr %	LNNdN@
sr .	O.bABM
sr :	KOO>Oe
sra	QP5T=N
sra .	QP5T=N
sri	RO>VNM
sri lakshmi	aCBCV@
ss	?QJYDR
ss a	J@N_IY
ssn	>Pa>HE
ssn ⏎	B=bCKG
st	[A5CCc
st .	ZI4I@X
st april	H@I]KN
st february	A9SX9Z
st half	cHFCI@
st installment	cKGGIA
st march	;aIDZ5
st st	@HLKO_
st ⏎	JS=DRZ
staat	T>]8)R
staat klaar	;S=AG^
staat op	=?VXFQ
staat uiterlijk	;?e>HA
staat und	[BUCC<
stack	L>HCCb
stadt	FM2P9a
stadtbücherei	H<3C9f
stadtbücherei wangenfeld	PLF?JW
stadtwerke	a6=SBM
staff	8aY</Q
staff ⏎	:Ua<AI
stage	k518KH
stair	(JH3;q
stairlift	J[BAZ:
stall	Q>2X^B
stamp .	@>WZY5
stamp duty	TB<9W[
stamp on	PdE?:A
stand	KY<b;B
stand :	aES6NA
stand at	C>V[DN
stand order	F==]EW
standard	+lNL>I
standard rate	;gQ?@I
stanley	T>GEGb
star	QN<W]4
start	/KCIVi
start .	LVC<MU
start :	/HQQ9b
start again	JB;Q@a
start at	<:F[XU
start by	>R@BH]
start date	7Y=6Ha
start february	KQ?HDa
start jan	9gC<H=
start january	Q7SR8R
start march	GaC[@;
start of	FaGJLF
start on	S=JN*a
start your	8JZEd3
start ⏎	<SIHGZ
starter	T]IOL=
state	GaR?@R
state .	DaMGME
state bank	WU96FV
statement	P)NE.m
statement .	aMDHMG
statement and	aA@FMQ
statement as	9EQKJa
statement balance	CJ@bKU
statement date	b4N2CY
statement for	G;RFB_
statement is	GKf8MF
statement no	?KSZLJ
statement of	IL=?<g
statement period	Q?96Hf
statement to	9F;BGg
statement will	<B;VCg
statement ⏎	M1U.9l
station	=g-:IQ
station parade	EQCF@^
stationnement	LQCW=L
statistic	ABEI?c
statt	G,PRaK
statt .	E7T;YU
statt euro	P>F[JL
statu	6;M[]U
statu :	,ER^]G
statu ⏎	aZ@JJ<
stavro	TT?9;[
stay	5e:F=a
stay .	:mJ?I6
stay as	7BXEBa
stay at	39T5Lj
stay in	7aQHXA
stay on	2e8c4@
stay protect	[FFWF8
stay the	C:GVBb
stay until	G?DH^R
stay where	;9?>Dj
stay with	Mb;+8U
std	XDEXH@
steel	I<cU>=
steel pipe	IB[[K;
steht	8SaBJ@
steht ihnen	8SaBJ@
steigt	]YCEF8
steigt ihr	VaEGL;
stellen	9WCEAa
stellen sie	AdIJH<
step	a3JJPQ
steuer	eE><GA
steueramt	a=RA@?
steve	ZGZCB@
stick	R>79VV
sticker	Wl5D:#
still	Ub%ND@
still be	CC@a>L
still come	?LDbD<
still got	MaEB:R
still have	aZ@CD7
still haven't	JSE=LX
still in	V[=;>H
still need	AP=7Dg
still open	dVAAD7
still owing	bU@@E=
still right	CPJaO>
still to	T=>XW9
still unpaid	l<F8@@
still want	;]MKGQ
still your	7?W_DS
still ⏎	cFBD?D
stitch	T;;QAY
stok	FFDKNa
stone	DaB[D=
stonebridge	:Z]KNF
stop	Hn"RZ.
stop .	8V?W]?
stop at	N]>X9/
stop by	cAFCCC
stop on	Fo%3NE
stop that	V^FAG<
stop to	TNF=a;
stop using	@>VBIa
stop work	Wd@L<*
stopp	D^6S:P
stopp .	B]GUL@
stopp the	S5ARBY
stor	7XQWV@
stor ⏎	@XGUSB
storage	h[&G:;
storage unit	RR=[H:
store	I;)U[S
store .	gJJCL<
storm	[AL@IQ
storniert	-=?nF6
storniert .	>BEdL=
story	O=aAD<
stove	8T?>Be
straight	=GZ^O?
straight away	L[QDV4
straight to	?EcFH@
strait	R[@:FV
strait bank	EaA?HX
strand	<TH6T^
strand utr	LOQ?MW
strata	aA8T?3
strata plan	TB?_B7
streak	:jE9C:
street	;?-&cu
street !	?JEEcA
street .	?BAGa]
street addres	T:IGLa
street invoice	cOMFO@
street on	>CBK^P
street ⏎	M_H4FQ
streichen	aGCGDF
strictly	FF9[TX
strike	9E[S<]
string	TOT=<R
strip	77?HdR
strip and	=?DAaZ
strokestown	]?@AFW
strokestown ⏎	]?@AFW
strom	bHECNA
struck	b;@<CS
struck off	d>IDFD
struggl ?	cCGHGC
stub	TCP5DS
student :	a@CUHL
student award	T=KZIK
student finance	Z@OBJO
student loan	:BF;Bi
student ⏎	XBU:IB
studi	a?IDGS
studierendensekretariat	]AT8DB
studierendensekretariat ⏎	]AT8DB
studio	TT+cL(
study	8a:;Aa
study permit	IcIKM=
stump	aHIEGD
style	JOLWS=
su	M]aH<1
su cuenta	I5X]D=
su póliza	P9A^HF
su tarjeta	Q[?:EM
sua	ZR8N@E
sub	7]SSDS
sub :	7^]FK>
sub total	7[ISLW
subject :	OJM^O9
submission	AM]@BR
submit	?TRDaG
submitt	JGE-:c
subs	l.-[+8
subscrib	]B;MJY
subscriber	Y[8T7?
subscription	bS"W><
subscription .	9X:^>I
subscription £	W;D@EY
subscription ⏎	>dF5EO
subsidy	J@DfC4
subtotal	g;DQDG
subtotal $	iCJMJ6
subtotal ⏎	eCFDGJ
succeed	:[@aH>
successful	@;Re8J
such	RDGKNa
sue	OSHSY>
sufficient	bD7PG@
sufficient balance	b@7RG@
sugar	CBEGDa
suit	W,(U-]
suite	W<XM=J
suite à	T;_=E<
sum	jMGMI'
sum $	YC?YBA
sum assur	:Z>XGQ
sum insur	<iGBK8
sum is	aBQ<E?
sum must	aKIKLC
sum of	X34aa:
sum to	aBKBG>
summary	3I=^Jd
summary amount	IMMeN>
summary for	8G9CJj
summary ⏎	>OIEIe
summe	]BR@?B
summer	KW"YTE
summer .	EQ8aMC
summer camp	aHIHGJ
summer school	H<@AYX
summer term	RGF_F7
summit	MF:]RO
summon	U34R>a
summon to	]CF<GR
summon ⏎	;?CKFh
sums	E=WW@U
sun	;)NAab
sun feb	A;GHBf
sun jan	L9X2N]
sunday	X.,Y^K
sunday .	@HIK[T
sunday december	aD<XA<
sunday january	H.R<U]
sunday morning	bKIAME
sunday the	AF@aBP
sunil	>SHGL_
sunita	R@=LD[
sunny	Y@VBY5
sunrise	C@AJIc
suo	@W1f>1
superintendent	F?MMJa
superior	:<=O^V
superior court	?EFXJW
supper	K=P5Pa
supplementary	a:T?I;
suppli	RZ>CYD
suppli ⏎	JFK2Nk
supplier	O>VYE;
supply	[/4LPa
supply will	W@FII^
supply ⏎	]>B:UQ
support	?QrJ6%
support agency	<Ua<E<
support ⏎	U?VOFL
sur	I?FCfI
sur frai	X?DZC;
sur le	T;R1ST
sur les	VA=<aK
sur présentation	>QABb9
sur votre	W4VJ9O
suraksha	UNIYN?
surcharge	h=0X6,
surcharge £	PIB]D>
sure	oP9EB4
sure the	T_JIN;
sure there's	_DANG?
suresh	@TLXNO
surf	M9AAZT
surgeon	XB?VJ@
surgery	6KG+/s
surgery :	>AGGCf
surgery ⏎	V9=CDb
surname	=WDCSQ
surname nom	NbNNM?
surplu	4Gl<I=
surpris	>]^?<<
surrender	6SG]HO
survey	>%*E]n
survey ⏎	<7=UZ[
surya	GCHaL@
surya bank	GCHaL@
surybk	GCHaL@
surybk :	GCHaL@
susan	?[JFKO
suspend	]210cC
suspend .	_;?D^;
suspend on	EE?=^T
svc	aDBMH<
swap	9L2^A^
swap it	>[HGBW
swapp	W4?;Cf
sweep	FO<T]7
sweet	IV_AI8
sweet marisol's	KYZG8>
swept	XS9T@;
swim	M_;R8B
swimm	YMC>?U
swimmer	XWC@=P
switch	9d<3cF
switch off	>i;0SD
switch to	85/RkM
sydney	UL5@QW
sympathy	Q<VZH<
syndicat	FAD=Fa
syndicat des	FAD=Fa
syndicate	7Gh<BD
system	aHH_?6
szabo	>[EHWJ
szymanski	RUXBD?
séjour	Ia<WA6
t	0HHIUc
t .	7NLaBT
t m	J.3DbH
t ⏎	76UD>c
ta	OW.f/)
ta .	Q@AaEE
ta licence	TPFR@C
tab	X78VCS
tab .	V=EAJa
tabby	;UDCB_
tabl	N?BRWR
table	]1AQ[E
table .	>AZC^>
tablet	:Z@MBW
tae	LNOeN=
tag	Ba:OLH
tag frau	MY-[>>
tag herr	LBZ3AY
tag ⏎	LNE]@B
tage	MF;=V[
tagen	WDQ=?O
tags	Sa@P@9
tailwise	XGCWL@
take	I[9KNP
take a	X@HXTA
take away	;_KSJK
take five	FaBHFI
take it	;>)_Nc
take notice	_Q=CEI
take out	9ICJd:
take place	Q5O3W[
take the	OSN-QS
take this	NQ@[V3
take two	BhIIB:
take up	=aYGKI
take you	]MK6@T
take your	ESQH=W
take £	HP<U=X
take ⏎	g>?AKA
taken	SC"i?W
taken .	7TB_FK
taken away	;]HEJX
taken by	-[8c=M
taken from	W4ARC[
taken off	a:HTBK
taken on	aN2J6V
taken out	[^8WI7
taken over	<@CS]Q
taken up	YaG?D;
taken ⏎	<[A]IB
taking	La1P8P
talk	Fi03AQ
talk about	:[EEKa
talk to	Sc@CD9
taller	E[<U=M
tama	I>KMDb
taman	JLNjN6
tamarack	J=TaC<
tamika	BZUWK9
tandartspraktijk	W:6[;6
tandartspraktijk de	W:6[;6
tank	OD-/[a
tannie	_A@?AR
tanvi	aHYN<9
tap	CM2XQU
taps	9cEB?R
tar	GKNdN<
tard	ZDX"HF
tard le	RGa%KI
tarde	_Q29=N
tare	FbLDK@
tarif	Fa71<U
tariff	Pa<;=N
tariff which	BbKJEB
tarjeta	>a+[2L
tarjeta de	:hD?C:
tarn	T>FEUW
tarrant	=?XEaC
tast	gGAC=C
tast is	gGAC=C
taste	L>CFaD
tat	JYNZN@
tax	Y.ZY=P
tax $	a7T6<J
tax %	KbFCKE
tax .	]SVE@<
tax and	D?Q?Fd
tax bill	YE;DIT
tax calculation	?KaAMT
tax code	>>WOGZ
tax deduct	<>R;Gf
tax due	gJ>GM<
tax id	?WWaL;
tax notice	SKGZM=
tax office	:bM>JL
tax on	]NM:IH
tax payable	YI?UMF
tax receipt	DUJaM<
tax return	V@H=Ia
tax rm	JMNdND
tax statement	OH?WKS
tax withheld	8ECBIl
tax year	Z/EC<a
tax you	[M=@OX
tax ⏎	]6SUCD
taxable	S@QEJT
taxable income	ZEY=LB
taxe	_1VXP1
taxe d'habitation	hEA<EA
taxed	A:a[G=
taxi	@KaCKH
taxpayer	hEIRA4
taxpayer :	fDN5KC
taxpayer id	ODE_M=
taxpayer ⏎	XD@ZJF
tb	Oe9=BI
td	GcLQK=
tds	7Xb<FQ
te	P1AiHL
te betalen	a80a:4
te doen	0,Mj?P
te maken	a>:8DU
tea	_J.MFP
tea .	dO;B;G
tea and	7BFFY_
tea for	KbE?B=
tea ⏎	ILOdO>
teacher	A/^0Ua
team	EYOF@Q
tear	*@:nYH
tear up	1<=pD9
tech	PWG=;[
technician	^=UYG<
technique	@[E?HO
ted	KS=ZCL
tel	8AHiJX
tel :	>DHdJR
tel fax	NOOaOC
tel ⏎	<BGaKS
telecom	UBB[I>
telefonisch	@SD=K]
telephone	?DXBQ[
telephone .	UC@M]G
telephone :	>HKKNd
television	TC=V_4
tell	([L=2q
tell me	UM9<;]
tell the	7Z[aC5
tell us	;eP5<T
tell you	5GYPJY
teléfono	SB:ZJ9
temasek	LEB]F>
temporary	Q]:CBC
ten	K]AcD6
ten days	a8S?IM
ten instalment	T7?b?:
ten minut	JN<FSY
ten work	CCaBER
ten year	>k@S;4
tenancy	&iF^8G
tenancy agreement	7YBCJY
tenancy deposit	;QZFMT
tenancy is	;cH[I/
tenancy start	J>FYK[
tenant	=cIB3W
tenant .	8a?BC[
tenant :	DS:LFZ
tenant ⏎	>hEGL<
tenant's	^Y<DID
tender	B>[_B<
tenner	F=BX^9
tenni	aH?P?:
tenni club	^6BTD@
tenth	a8:=XF
teresa	QS[;F:
term	al6E>;
term .	GZP6=Q
term :	aR,U43
term are	hAA?E>
term assurance	=]CVIB
term begin	=YJJLR
term condition	aKNLNH
term due	fLMDO;
term ends	X;IGIY
term is	>rDDB3
term of	FVE?HX
term on	9k<@GD
term visit	HCBCLa
term £	eECEE>
term ⏎	L]4P<K
terme	CbGHEA
termin	4V:::b
termin :	=;@?De
termina	=HAWEU
terminal	W:AIJ_
terminant	RB9[C<
terminant par	RB9[C<
terminat	7mA@F8
terminate	Oh?>D=
terminate on	@fCGI<
termine	BfD<I9
terminée	>>Y?E]
terpstra	ZOP:HA
terpstra ⏎	ZOP:HA
terrace	GW2>]O
terrace ⏎	Z_CMI9
terrier	BYK>KZ
terug	.Hn07F
terug .	>Wd<C4
tes	CbE8EM
test	FU6"Lh
test :	@fJAJE
test centre	HhKJF7
test due	@SDACY
test on	C=]EEV
test ⏎	GG@:<c
texa	?i<<;H
texa ⏎	=ZDGDX
text	1RH:fT
text me	APGD?a
tf	UC?JHZ
th .	EH5c;M
th and	7LTWPP
th ave	;]J;M]
th day	5EHEIk
th dec	hCD@B<
th december	I?7YUS
th feb	ZEE>EW
th february	@H[QZA
th floor	:W@CHa
th jan	M?[CRJ
th march	S]UD:8
th october	GGGKMa
th of	Y<4^>C
th so	Z:^;A9
than	kJQ"JA
than a	<XYFIM
than an	IaMNKD
than december	f7?>?V
than february	cP1=;M
than january	R4a=]0
than that	VYBNI;
than you	q990=J
than your	?a@IHU
thandeka	HeCPF9
thandi	g8.*Ca
thandi ⏎	S;A;@_
thank	;/?~/I
thank .	9UVcD2
thank for	8QA_CX
thank from	5GDmG:
thank to	C>B;;j
thank you	C,?x9Q
that	Zv;L66
that .	QlJH/"
that :	[;JEN_
that and	@dHKK@
that are	RaLKM:
that come	6m@<<;
that date	XY43BQ
that day	Il>8-M
that have	JaIJL?
that i	5bHEJW
that is	dSG2=F
that it	gM83GK
that leav	H:Y<Ja
that make	UF@>WQ
that morn	[GR=@O
that night	OaJED@
that no	?Q@^B@
that one	QT@UU?
that price	=>GJe@
that take	Q9=^9R
that the	RGF[8T
that time	He<A?G
that unles	bJBGJ?
that was	>/GgZH
that we	HXSM<N
that were	@PD_NG
that will	Mf@<A9
that without	EbLMNA
that would	^I?VE=
that you	TVP<FI
that you'd	P_@DF@
that you're	=RGaJ:
that your	FjCKD<
that £	^;WEF>
that ⏎	<RPFC]
that's	UPRX@9
that's a	N@]S><
that's all	C>BaFS
that's the	VaD?H=
that's you	7C@iB=
that's £	]=a<<5
the $	Y7Th+"
the %	AaINFD
the above	?c8TFL
the account	g&WD4D
the addres	PMFF]?
the agm	aR?A>B
the agreement	VS=SJF
the amount	EJaRY9
the annual	bA:BGT
the app	TSUC/I
the application	La?AMU
the arrear	:Fa^LB
the assessment	HCOaF:
the autumn	CYV=@R
the baby	@YY@U:
the back	^6>.Q[
the balance	]P>Z51
the bank	]/PYLB
the bar	a89Q=O
the barn	aPAG?>
the benefit	@T]ILE
the bill	W8<dE0
the bin	A;U^HW
the bins	I=EZJX
the blood	@@HJFd
the blue	OFV>>W
the boiler	O9AABe
the book	s%?I.D
the bottom	=aJ]I:
the box	DNS=>Z
the branch	OX:>XF
the buyer	8AA<eS
the captain's	ZBDY?B
the card	:ha:8A
the case	BR6DQ^
the cash	UQMSN7
the charge	p29O?:
the check	K>]VGF
the cheque	CGcFE?
the christma	M6XU:N
the claim	QDO?EY
the claimant	]?OR=C
the clerk	a?CJJO
the clinic	;>KIIh
the close	YY?GJG
the club	aQ8AU7
the co	MB5bO:
the coach	_C@GJJ
the code	8NPA^N
the collection	>B]YD>
the committee	MF75@e
the community	PC=GD_
the company	9Oa;>U
the concert	8:XDCb
the content	fPA:H:
the contract	YU<UE>
the copper	@a@aD7
the corn	E8S<XW
the cost	a6S9UC
the cottage	aNW@>8
the council	IY:>BY
the council's	Za@GB:
the counter	VBSG9T
the country	L];:Z<
the county	Q6-a>T
the courier	<9CdY>
the course	a5AF@X
the court	X6M_:A
the credit	F]L[84
the current	6bUDFA
the daily	;dBV<?
the date	;Z<_SJ
the day	US"U=S
the debt	gA?CB?
the defendant	ZKRGI<
the delivery	BFXDa>
the deposit	f@L+MG
the desk	>jK[K'
the difference	S@]8C7
the dinner	ID=TEa
the direct	aF?THE
the director	;GaGHR
the disc	@cLJF@
the district	>IGILd
the door	F3-FZe
the draft	aB@=CV
the draw	PJb9N3
the driver	9:k7DG
the due	NH?bJ@
the embassy	SA>ZEM
the enclos	>YQNSL
the end	I_?YC>
the estate	Q>a<ED
the even	[@=FCW
the executor	5JYaLO
the extra	;TRP?W
the factory	?[CK@Y
the family	<EJaVE
the february	X<=V=M
the fee	l6?V.@
the fence	QD^C@C
the financial	?ZJINZ
the fine	aHKFJC
the fire	6ST8E^
the first	h8^AP.
the fixed	A^FE;U
the fjord	UAFB_>
the flat	GfQ8GB
the flood	>aYLK=
the floor	Y<TGAM
the flower	@HGLIa
the follow	<G>PVb
the food	aCBKEH
the form	HJ;VYO
the free	+a61[M
the friday	eL4@FE
the fridge	O=Q=FW
the friend	9[FaDD
the front	UMUQ?D
the full	RS[J4A
the gate	Kc>+RF
the grand	F=YMUW
the grant	W:XDGT
the gravel	cHGH@@
the green	WSHDN>
the greenhouse	a>ATHM
the gst	GCVA]@
the gutter	=FGVL^
the half	TFX:?Q
the hall	a?;>BR
the harbourmaster	P>AaFC
the health	=]MJJS
the hear	cA7KGK
the heat	<BWGZP
the hill	T?HVBU
the holiday	]2KNJL
the home	=PVHZF
the hospice	WDL?AW
the hospital	JSWR=>
the hotel	_@HHGU
the hour	=]YB;K
the house	DLG]a9
the hut	cME@EG
the instalment	7:3sC0
the insurance	H]?JJP
the insurer	Mc@9?G
the invoice	I>BcFG
the irs	TF?KJ[
the issue	8TBSFV
the january	7LeIJD
the judgment	6H;cIQ
the keys	Pj=@N+
the lads	[A;?:a
the landlord	Me>@BC
the last	aVJa8(
the late	Y5_L<<
the latest	h-_15A
the law	X[I8DE
the lease	FqA9C2
the letter	?IKaMF
the library	a8<<TP
the licence	MdGAB:
the lifeboat	8AUXEZ
the lift	1@8:_b
the lighthouse	<DGRBa
the limit	QaHJI=
the link	>aC@]B
the list	_+5X[<
the little	?PGHa?
the local	@OJI_I
the lock	F^@YAC
the lot	H<:_^3
the magistrat	eHGCK<
the mail	;AcXD5
the main	;cC>CN
the management	]J@IKP
the marriage	FFFFGc
the matter	f6<UCG
the minimum	Z=FAJ[
the money	aVR2M"
the money's	RFLBa>
the month	_8[QM5
the monthly	;cEXH?
the morn	c7V9OD
the mud	V99_;L
the name	QaP>H?
the net	PGUUL>
the new	CMDC;i
the next	2XaIMP
the night	aV5H4Q
the notice	Q7<^GP
the number	bXHEK+
the offer	H8^;Z?
the office	>HVR-_
the old	1PZ?3a
the one	VLEL1a
the online	MU=CCZ
the only	BAIJKb
the open	aKB>>M
the order	;DGVM_
the ordinary	K?NOGa
the original	?TOUIP
the other	oBT(.?
the owner	Sa64:T
the pack	CR=eG6
the paper	]C.UVB
the pass	;bC=BO
the pay	X>T>BQ
the payment	<4dLDQ
the period	FM<[FV
the person	I>ULH]
the phone	^?[57I
the pink	^S??GI
the place	WPUGG@
the plan	%gRP8O
the plant	UG=YAA
the playhouse	GW?WW<
the plot	EYEaH:
the police	@bHAX;
the policy	WWIUL6
the pool	aGABAO
the portal	A[=DCW
the position	AC?JKc
the post	19b]RR
the premium	QIV=MT
the presence	@BJHKc
the price	;A:Km1
the product	ECLNMb
the program	O^KLJ@
the promotion	@6DFh;
the property	La?EJI
the pta	8EDG]Y
the public	Ma?PP:
the quarter	UE=WHA
the r	N>A_HC
the rate	XUJKT:
the record	=PFYIS
the red	8QDXDY
the reference	=aEDDU
the register	6^AQGT
the registrar	@?JJMh
the registry	_?RGED
the remain	fU4L;1
the reminder	8B<cBX
the renewal	CkKKM8
the rent	R?Y1B[
the report	IBMMOa
the republic	_LW@H6
the respondent	KAaC=N
the rest	m=I)HA
the result	:<GAAh
the reverse	bJHHJA
the right	R@X4HZ
the road	QaF<>9
the roof	L>Z9@X
the room	XS?C@M
the said	YH<FKY
the salt	@=N<Ta
the same	@IEN@c
the scheme	O^T6D8
the school	a67Y3V
the season	SK>9RW
the second	a+_@3@
the secretary	4hBEEP
the sender	aA8B>]
the settlement	bFBHKF
the shar	RCaGG=
the shed	HaCZE1
the shop	mK5?D/
the show	^?K=IU
the sign	9AUOCa
the sim	?iHG?=
the site	GeCFIB
the slip	RZ=N?G
the spot	BaBYB9
the spring	aK:VQ6
the st	aKO6:H
the staff	JD@HIa
the stair	+M4<Bo
the standard	@dHEIA
the statement	KC>]KM
the sticker	>kB;F7
the stub	cKHFJF
the sum	X8A[SD
the summer	LhC>=>
the surgery	<fFA?B
the system	d>>DGO
the table	X?YBAK
the tax	_=0VHO
the tea	[CD>@R
the tenancy	8aF[GC
the tenant	=d;DDS
the term	=jFGKC
the test	cS<8AI
the th	TB@XAR
the third	T3aO=F
the three	Q]8Z76
the ticket	@aTa@5
the till	M8DGaV
the time	Ia4;@[
the title	[@=PGK
the top	O<JHAa
the tour	]CVGI>
the town	NKD=RZ
the treasurer	W@=_B.
the treasury	YJ@FNX
the truste	4?m=BA
the two	;J^[?J
the undersign	D@LIMc
the unit	ARU<QV
the usual	PVT;;P
the validity	EaHMKB
the value	L9aAR<
the van	Y>?AUS
the very	[A>@BZ
the wait	_X4,3Q
the wall	X=@EYJ
the wash	@HIF=b
the website	@MHHJa
the weekend	bGIAEE
the weekly	>SKYNR
the western	P8>DZY
the whole	PNZ_5(
the winter	7KACSa
the work	V=48Tb
the wrong	<E[ZH@
the yard	eDCC@F
the year	V2UDC[
the yearly	S<GHKa
the yellow	Y@?9E[
the £	X"WcC1
the ⏎	[>WD7W
theatre	BUBZY7
theft	:PV@C[
their	X<Z&2a
their name	K<FIKa
their own	GYJMY?
theke	a]=AB:
them	FbM>FM
them !	ATaOE<
them .	EUP@HV
them :	B]WGL?
them at	A@MNX]
them by	>Ua:EO
them for	PRY@R?
them on	d<:==U
them to	FEZC:a
them up	QdB=>8
then	On/FBA
then .	YPK<@Q
then and	[B9=RY
then every	9aZF?U
then if	W]D?A:
then it's	RKBA<_
then on	Ya@6K:
then to	:fDE>?
theory	[<IGBa
there	#Ml<[P
there by	?RcEBD
there is	6BlELT
there will	:[9@F[
there'll	0LV:Oa
there'll be	0LV:Oa
there's $	MN@<RW
there's a	Ia@=>S
there's enough	eDC<LD
there's no	0c]3GL
there's noth	?"0f1i
thereafter	eW=,O5
thereafter .	aQH>G>
therefore	[VQ3<@
these	;ZBA3c
they	DhH,4U
they are	N:6=@i
they go	MTG?EX
they vanish	<gB@>;
they were	_?F=?V
they will	LdMFJ8
they'll	AYLW/M
they'll be	KUQZ;8
they're	fN06[&
thing	MENM-]
thing .	A;N=Ff
thing are	aPIJL?
think	2UM/bU
think about	CHFIb@
think of	8LAEi>
think we've	<A[IJV
third	UDZ<@Q
third instalment	aECELH
thirty	NXB:PS
this	JO;L^T
this .	>ZQYJE
this :	gK><I>
this account	iEH<KD
this agreement	?^HCHV
this amount	b;R2HF
this as	@bFIMC
this bill	EE>iG2
this book	[BHK>T
this by	w>;';8
this card	<a75XM
this certificate	;HX<A_
this clear	LD>aJ?
this deal	>=HDc@
this for	V<;R@b
this form	<O@@Ee
this house	>eF@C@
this invoice	aBLAHJ
this is	M<EX9a
this isn't	P=06Ya
this lease	@aNMNN
this letter	H9KIOf
this message	@aJUI<
this month	_AUNE6
this month's	XG;QLK
this must	eJ>KN;
this notice	CO9OC_
this on	YER4DV
this one	UaWV:&
this order	NE?aE?
this payment	^ZJKM?
this period	2SaCKS
this plan	MdE>I:
this plot	:LBaLP
this policy	BbKFKH
this portion	cLMLO?
this price	56??o4
this receipt	8?@ZXO
this sum	h8L>H9
this summer	HYBaH=
this summon	DBHLHa
this tax	CEGFFb
this term	LOVaB4
this text	>QND^?
this th	:IIGJd
this time	L_Q.7Q
this to	?9WCBa
this up	ZA@UU8
this voucher	?FX@UV
this week	DH<=bJ
this year	KVUT/F
this year's	@PEWEU
this ⏎	@OHEJc
thornaby	RHN?CY
thornbury	O@RN<Y
those	gIQ-.J
those who	]2[@7I
though	_]>A98
thousand	'LW^XK
thousand three	@EIVL^
three	TaD4a3
three .	aU@GTC
three days	XNZ>D<
three hundr	<FHPLa
three lesson	VFLLZ>
three month	DH9VbC
three week	Xd;93<
three work	FAaKI@
three year	,sMH58
threlkeld	]R:EZ:
thrissur	CBB@Lb
through	8[EL[O
through .	<TAXSQ
through :	TZCCX6
through a	W]GEC:
through february	8c>CPH
through his	R@FD_?
through march	<aIG=U
through on	L8Qa@M
through the	aDP-WD
through to	=h@GC;
through your	)FaaWN
through ⏎	8X:HXX
throw	<D<K_W
throw in	BPHHa;
thrown	>=JFf>
thrown in	>=JFf>
thru	GZ&"fF
thru .	H;CCRb
thru feb	<QIDa=
thru ⏎	<eAA?J
thu	F>5N[[
thur	>)OSDc
thur feb	6?a6?a
thur jan	B86JGh
thursday	d1OIJN
thursday .	]^D<O4
thursday december	RC]<AH
thursday february	c675:Z
thursday january	F.WWAX
thursday june	@HCAJb
thursday march	V3UaR@
thyroid	E>DZKV
tick	[KEE-V
ticket	9a>^ED
ticket .	NQ9>C_
ticket are	[N;:UJ
ticket for	::?^WU
ticket number	CDW>Ha
ticket office	GRGZK@
ticket will	VQUSD8
ticket £	T?T:PT
ticket ⏎	R<Q;Ka
tidewater	Ja9NNI
tidwell	fSY26"
tidwell fence	[PY>G2
tidwell ⏎	PV[D@:
tidy	Y5>XEQ
tie	SM<3<a
tien	9SaU?9
tiene	RRGQ;O
tiene que	R8NWAP
tierarztpraxi	VV;THD
tiger	UH[F@?
tijd	:l?6E>
tijd een	BgFEG6
til	7U?BDa
tile	]E;?PQ
till	DN85x3
till .	0H7;eV
till dec	8G><eC
till december	X?AEZ>
till feb	EN?R[=
till february	5UDGg6
till march	KZ@XR3
till the	TPT<QA
till we	6=h?M;
till ⏎	KUFFZ>
tilleul	CZF>E]
time	STF?>[
time !	[L[9D>
time .	@BBSNb
time :	64@KIo
time before	U6CaAY
time for	Z?ZD@9
time in	[LEWF3
time on	^aH.C5
time so	TaFFJ=
time to	[ZP8BG
time £	YB?aLA
time ⏎	@UVOCV
tin	[R7;YE
tip	ON4]7J
tip :	V=H[LA
tips	6DbJ@N
tire	KDa=?G
title	R)>B0u
title .	FFJF@d
title number	DAMHJd
titre	:]=S?L
titre de	BgFDD7
titulaire	EdHED?
titular	YY69?L
titular :	Za7:@E
tl	?^IBIW
tl ⏎	@^JFKR
to	MM_3OW
to %	@ACEaN
to :	BYTA>W
to a	MXS5SG
to accept	aIHKGC
to act	DGKKKb
to add	Y@C@HY
to all	8K;ATh
to am	=<G@=i
to an	>c@GOK
to and	Ya53KF
to another	NP;aV6
to answer	?ADFaW
to any	RaF;FQ
to appear	a?B;EV
to apply	HaBaE/
to apr	aAI>LZ
to april	*282Tx
to arrive	i<4??H
to attend	@CFGGe
to august	HKD=Ca
to avoid	^U4(^5
to award	BEdEF?
to be	fOO42J
to book	;E?@Nd
to borrow	?WCAYG
to buy	NAZFZ:
to call	4<[ZVY
to cancel	G;LT:c
to carry	IXBA=W
to certify	>3W<Eh
to change	CW9<?c
to charity	>JII?a
to check	Y6a/7Z
to choose	AIFKDa
to claim	1=^RYP
to come	<^ZS;H
to confirm	3P7O@e
to contact	?NVYNL
to continue	8f>;Z5
to court	YBF=KX
to cover	Zb=?J=
to date	F.DaCa
to days	_Z>?GG
to debt	dGEFHE
to dec	a:IPR3
to december	A^^3W2
to distribute	=JcHLA
to do	M2PZJS
to drive	YW;:Z5
to end	>KF<V^
to enter	GBHMHa
to every	K:M=]S
to everyone	:dEEAL
to extend	AiCIH7
to feb	ASS6]D
to february	+qRKW;
to fill	@E^YI8
to find	QLIRZ;
to follow	_I@FEO
to get	[O3>OQ
to give	]KH7SC
to go	RH"CTe
to hand	VWGJM>
to have	WaI/R.
to hear	8GEPLd
to hold	nGD10D
to holder	N=aGA;
to how	ABFIDd
to inform	=OOBYW
to issue	aEILLD
to it	aL<8AP
to its	Hh?BDP
to jan	RE9^W/
to january	+Ua%_N
to join	@AHIJe
to july	^5SY?:
to june	QQMI<U
to keep	U|;";#
to late	eMABK@
to leave	3e?Z??
to live	<RXIZ?
to lose	9a<a?8
to maintain	aF>COP
to make	iJ5OBB
to march	+P>KkR
to may	M9SPRU
to me	o;;>=<
to measure	F@GH]L
to meet	C<?Da^
to midnight	ZUD:W9
to miss	eWBII9
to month	+gA>>U
to mr	aC.6>]
to my	Q:CEDb
to nov	CEQUY?
to november	QV[/BG
to offer	PV=DCV
to on	><DJMg
to order	@DEC^O
to other	aTDCDC
to our	IaJ<XG
to pay	V)9rN8
to pm	J:37?n
to put	NcRA;8
to r	aM>CGI
to reach	XBa,QI
to read	AHGLFa
to receive	8Fl5Z*
to relight	E>CLFe
to remain	R_?BFI
to renew	Kh0:9O
to repay	h;7WA;
to reply	C8DAJh
to return	^H:WH>
to run	D[GHW;
to say	<kZC<4
to school	VEFE=Y
to see	[fBF';
to sell	<^WF[5
to send	A<aaM.
to september	VKY;Q>
to settle	O?RMIU
to ship	aNNGO@
to show	:[aCE:
to sign	ILO8@_
to spend	@=a>LY
to spread	k8A<D>
to stay	@t>Q9"
to stop	G_2ZEJ
to switch	b?CEJL
to take	JTOM^.
to tell	7eZ?JA
to tenant	J@cAG;
to that	NTRUK=
to the	cCO:AS
to this	E>TQE^
to those	a?>HDN
to three	@?YKFa
to thursday	A=FL_S
to turn	S<WVDG
to us	RU<9aE
to use	AaJAEK
to vacate	FXA^H:
to visa	;EZX@Q
to vote	ADILKa
to whom	?<]GMV
to work	8X[VF7
to year	=?=@Eg
to you	":~%6A
to your	2/|ODI
to £	e6HAOD
to €	h7U<H6
to ⏎	G[C-Q[
tobia	9TXTEO
tochter	TPB=a8
tod	]SP?K=
today	OD1SaE
today !	M?AGe6
today .	>O5_8V
today and	:Q<Uc9
today ⏎	a@7:[I
together	aJB*RM
together with	RAR0Ra
token	HbLW8C
told	>FCf4V
told .	E<=PEa
told us	QIS?@Y
told your	:B@gF;
toll	S/?XRP
toll $	OHGZJ@
tollgate	Og@<E5
tom	WP;=>Y
tom ⏎	Qa@:HQ
tomasz	U;VMEI
tomasz ⏎	a=OGFI
tomato	Q<BWaJ
tomorrow	c>=DAK
ton	X89];?
tonight	T_U:<5
too	c=M"aF
too !	R_@==>
too high	aGJ>I>
too little	5KfFMA
too much	f1..YS
took	KfPD+J
took out	@hBFE?
tool	<MTSQP
tool library	;LZCEW
tooth	PQ@RDR
top	R>2USW
top it	a?E@W?
top up	MM,^.U
torch	NB?E=c
toronto	FG?bKE
tot	FW)C[V
tot en	QMC;OU
tot qty	OOP@Pa
tot ⏎	Z[??BA
tota	WLM_N=
totaal	ND8]AA
totaal €	ND8]AA
total	g7<Z<P
total $	cIBJ5F
total .	bABOG@
total :	R?6ZDO
total amount	a>AFLQ
total annual	IaNNOA
total charg	:A;XIa
total deduction	AGcHL?
total due	Y;PXG7
total from	aLKIOA
total inc	PFIGa=
total incl	AGLaY;
total now	VLBSL>
total of	DDBDMh
total paid	A]JXJ9
total pay	IGGIMa
total premium	AhLKM<
total qty	HMMgM:
total rm	IJNkN8
total rs	Z7?2Dd
total sale	IJMhM9
total security	AZGVI?
total tax	MC@CJb
total to	MDP?Ga
total total	@TNKO[
total ttc	f@:.AR
total £	S;?b5F
total à	aIMFMC
total €	K+TU9U
total ⏎	X6:WEX
totale	L78aHI
tote	GbGHV;
touch	LMUR@M
touch .	>[bCH;
tour ⏎	TDBRV>
tournoi	a8GTCE
tout	F>YGYK
toute	CT?9a0
tow	a_952H
toward	VAVTT)
toward the	d<RP6/
town	AECGOd
town council	MJ9WDS
town hall	FPB6Ab
town of	Y:F;<^
toy	N?;6Aa
tq	GKIaM@
tr	9QIVVU
tracker	OL@aOA
trad	P_<ABO
trade	EL25aV
trade in	M:<Ad;
trader	VF=Aa<
traffic	EP?ODa
traiga	VW>@AE
trail	COB>aJ
trailer	[T@A8S
train	7_NV7O
train and	QGF]L>
train on	B8Rb8M
train ⏎	T^>;Q@
tran	NW=GAU
transaction	R:<MFa
transaction date	KFH^N@
transcript	><JIHe
transcript ⏎	><JIHe
transfer	L#kLX?
transfer .	cHA<FT
transfer before	PC[6WC
transfer for	:=BUUZ
transfer it	d?UD@7
transfer of	5?HcGW
transfer on	B>j<B9
transfer the	fDBHB?
transfer this	DDd?C>
transfer to	VHW>X<
transfer ⏎	7GJgI?
transferable	DfFD=:
transferable .	DfFD=:
transit	KB@VIU
translation	Y@W@JR
transport	Oa5]3?
transport ⏎	?]KHFS
transportation	K[_MO:
tranter	@FQR]=
tratamiento	Y@ATD=
tratamiento de	Y@ATD=
travaux	OFE<A_
travel	5lBJPD
travel .	EdLCJ?
travel card	BdIKI<
travel cover	>BJFX]
travel document	^REGF=
travel insurance	@aHGU=
travel ⏎	OaBXE4
treasurer	j3Ga*"
treasurer by	aLKDKD
treasurer ⏎	UH<]J9
treasury	[I>DLX
treat	NN6-[X
treatment	CU6IUY
tree	P;9MD_
trelawny	>XJUKW
trench	@fFIK<
trente	bGDCGH
trente jour	bGDCGH
treppenhau	bH@EAH
trevanion	HLY8CV
trevor	<?fACI
trial	RV/*SS
tribunal	P<^A=F
tried	iO>:F3
tried to	a[B=J7
trim	hF;;?J
trimestre	]."^5A
trimestre ⏎	dGFAFD
trip	R]:C(T
trip ⏎	TRA9@Z
trish	;[YA?P
troi	JR^4=H
troi fois	V?Z<C<
truck	]L3._C
truck ⏎	V^C@X7
trust	NaN<CC
trust ⏎	7a<A>U
truste	PEf4;G
truste of	@C[HJU
trx	@VGCG[
try	NAD3k6
try again	]<SC>M
try the	?<FLg@
trägt	9:=<Fk
trésor	j>>9D>
trésor public	j>>9D>
trésorier	R@AZF?
tsv	PMPP:L
ttc	p;4(>K
ttc :	kC<7E=
ttc €	^DB4EV
tu	M_'GBN
tua	:/Ba@V
tube	PWCN?P
tuck	VR?E[9
tucson	W?ZMG<
tue	Q:=K?^
tues	g:449V
tuesday	Y1I"Y[
tuesday .	aY;EB?
tuesday february	;8cCAX
tuesday from	a?=E7P
tuesday january	:;<C<j
tuesday ⏎	@C]JYA
tuition	Y<ZS77
tuition $	]AT7I<
tuition fee	>?]WGN
tuition ⏎	BF@cMD
tull	LZCYM?
tulsa	@CAWF^
tun	Q=WJKV
tunde	MS]BL=
tune	@QE??a
tuo	;_CVA8
tuo abbonamento	;_CVA8
turkey	JPX4a7
turn away	MG@DC]
turn into	[K?BT?
turn off	L=:f7H
turn on	N9a<?Z
turn up	82ZYQX
turner	W>CB@^
turnpike	ZHHZM8
tussen	:57@]_
tutor	??XBFa
tv	a>3%aO
tv licence	RVB7ZL
tv licens	_7G5Ca
tva	a<:4BU
twee	[UA<DK
twelfth	aT2N;E
twelfth night	^CAT@;
twelve	>aP<UD
twelve bottl	ABIIaE
twelve month	K_L<2I
twelve week	KdFA@<
twenty	FVAV?P
twice	9>Mr=1
twice .	;@FhLA
twin	Y;;<?[
twist	=V>?UV
two	Gk?LR8
two .	N8OAUY
two and	7E?C]a
two days	T3MXZ1
two direct	<HYC^:
two extraction	PCFaI>
two flue	[9@W@=
two minut	Z[HFA4
two month	DZ>YZ0
two more	=aUEF?
two night	RBaDEA
two payment	_IR<D?
two seat	=ZZQF>
two week	CDMgD;
two wheeler	NPB^G=
two year	+q-%ML
two ⏎	>gC?@9
tx ⏎	@WIGNX
txt	TX<<Y?
tyne	LU]9HL
type	6vB3FF
type :	9gA>VD
type p	McNMN;
typed	C<HGGe
tyre	LO/NWM
u	^GKQ6L
u .	8BDfJM
u hebt	YE?>Ga
u heeft	RBVa6&
u het	_>B6EZ
u hoeft	30aRD]
u krijgt	26l;:O
u niet	2]:Y@J
u s	^695Pb
u €	[956=_
u ⏎	RUDaG5
uhr	F**"E}
uhr .	T1M8@_
uhr statt	<GJLKb
uhr ⏎	G17:Ub
uiterlijk	h=U".G
uiterlijk december	bZ6=>9
uiterlijk februari	]>RCH?
uiterlijk januari	G=d:A<
uiterste	J?;b?B
uiterste betaaldatum	J?;b?B
uk	HWE:[L
ul	E?LRMa
um	aM??2P
um :	ZI<>ES
um ausgleich	cDCFI?
um uhr	HJO9>_
um überweisung	gF=8GB
umhlanzi	X<K@CX
umhlanzi health	X<K@CX
un	9_[%WL
un an	=UA@D[
un saludo	4WXTCG
una	AjU5P#
unclaim	OAB=]S
uncle	7LaJTR
und	WDE;ZR
und .	K=BEaO
und der	Y[BGJ=
und gemeindesteuern	[BUCC<
und ⏎	a??FED
under clause	ZFPBI@
under no	@GIHWU
under s	VX=YA<
under section	V>FSGW
under the	USHO8G
under which	<ZGGKY
under your	IEa>GD
undersign	D@LIMc
understand	^NI<HO
une	FC1DSa
uni	BbJLI=
uninsur	=[IFLP
union of	<>]]A<
union ⏎	O5@RVU
unique	=@CEIe
unit	eV9DAH
unit .	fDE>GC
unit :	]<@AGU
unit b	cY@;C7
unit c	U=FYGE
unit price	hFF7HO
unit stat	JbIHJD
unit strait	EaA?HX
university	Y,B.<j
university of	a=E9BV
university ⏎	C<AELj
universität	]AT8DB
unles	c~7">'
unles it	aGDELC
unles the	aMW1<8
unles we	ZLU?MA
unles you	%~1"N<
unles you'd	cR=GE>
unlimit	aaM4>5
unlock	WU9=;[
unpaid	t3"LU0
unpaid .	X8BUAL
unpaid after	aILIHI
unpaid on	hAD;DB
unregister	VRETI>
uns	HO:R)c
uns eingegangen	JC7hF8
unser	KI:YYD
unsere	Q::Y@[
unserer	4Y899]
unsubscribe	>?CDf<
unter	H4X6Ba
unter angabe	aAA?HR
unterricht	WC?DFV
until	1o(=l?
until .	N_N7AM
until :	3j=?CH
until april	?LH3S^
until dec	@NG;[R
until december	VAC^U9
until feb	1]^:J@
until february	Bn@9a%
until it	SD9XLX
until jan	_DVT>5
until january	PV"GZM
until june	=X=:a3
until mar	IFFCFa
until march	/g(OWA
until may	0Y8M9a
until november	2VT5SW
until the	RK*USJ
until then	F/LX>f
until we've	j?;<P9
until you	>F]>EY
until you've	YaHGI=
until ⏎	4f9Kd#
unus	/nU56.
unverändert	G8U@B^
up	KZ;UUD
up !	>ZLD9V
up $	f>HDJD
up .	<8HmMJ
up :	J>XUFQ
up a	^>W3@P
up after	>>DBXc
up again	OaD@8I
up and	Q]>3[7
up before	U@P=_0
up by	bSB@U*
up for	;<4MSm
up from	GYa9:E
up front	];ON[&
up in	HFeS6:
up is	9NBGDb
up on	HqAEM5
up or	TNYFD=
up the	8A*p1X
up to	Is-;Z?
up until	:EUT@^
up with	c7=:KT
up your	[JL6:X
up ⏎	l:D0EH
updat	BZP=EX
update	SBW*MV
update our	K^MLI@
update your	a>>8a8
update ⏎	8@Z<=a
upgrade	Ua>:Q6
upi	RGKa<>
upkeep	gB=AEA
upload	LB7=Sa
upload your	?EBFGd
upon	cGH1IR
upon receipt	aLEENC
upon the	b@HHLJ
upper	WF:<B[
upright	J99[D[
ups	VWO:O=
upto	bO21Z?
ur	PEB>?b
urban	WVNTJ@
us !	4LTVRT
us .	NSVTN2
us :	J=LIMd
us a	MVJ58Y
us about	W?DCC^
us again	QaDGK;
us and	?LZ>ZJ
us any	A<>fCK
us at	]W@EIH
us before	_Q37KS
us by	hS8)"W
us for	/tO65@
us have	r5I;<+
us if	2dM9RP
us is	9M_=M]
us know	%cVT6L
us no	E?DJJd
us not	DbKKMC
us noth	:FE_ZC
us on	PHWP.M
us or	Z[KKI@
us since	^E^IN9
us so	^[6EEA
us that	[<BOLY
us the	aH.LUJ
us to	]H74J^
us what	AV>JI[
us with	hDDBH>
us within	bIGFKA
us you	:AXTMZ
us your	VKLFZ@
us ⏎	;@QFZ[
usa	JP<:<_
usage	fR?6FG
usd	AX8Sa=
usd $	GaN<OB
use	Cf(/Fa
use .	>F=[Ia
use by	@NBDYR
use code	@CGHYU
use it	'g26Ka
use the	g:1/4g
use them	<hC@=:
use ⏎	aa?OD3
used	RgT@/>
used .	7[c@G>
used :	OWMVN@
used by	8a]BC:
used up	VX1P9J
using	MHDP@^
using your	H?V^LC
ust	MA?>Ya
ust .	AFB@aa
usted	9TW7F[
usual	DKa2?c
usual .	D:[;Aa
usually	?9@Cac
utama	HKMfN>
utama ⏎	HKNdN@
utc	:^G>DY
utopia	F_G?DI
utr	OOO=MV
utr ⏎	OOO=MV
utrecht	C[;=JY
utrecht ⏎	:aEDM[
uur	&OC(Qi
uur .	@U?@AY
uw	KaKIO>
uw nieuwe	MQ8SAU
uw reken	Z=a3@;
uw verzeker	BQB9H]
v	@VLHTM
v .	SaV<L9
v :	??ERAa
v ⏎	CW>Ea<
va	<VM:B]
vacat	QTC]F;
vacate	FZA^H7
vaccination	<I=8=k
vaccination record	I?JGNa
vaccine	X1B>@d
vaisselle	>KBBa=
val	6AJWOa
valable	0Z0,aK
valable du	<Y<9]J
valable jusqu'au	<J>:aV
vale	BHC]Z@
vale water	KJJ]M>
valentine	T?DH^=
valentine's	H@?Ad9
valid	"q-6j8
valid after	8fA9L7
valid for	3V@?VY
valid from	=]@WN@
valid thru	@]GCT:
valid till	JX6GKP
valid to	-PQEGV
valid until	3j77a-
valid up	GaMML?
valid without	ADLKHa
validity	?lDBH:
valle	V@6XF=
valle ⏎	V@6XF=
valley	NO0QWT
vallé	@XTBIQ
vallé ⏎	@XTBIQ
valt	HO=YFP
valu	:AaFRM
valuation	T2N4M]
value	APT'aV
value $	f9?>ET
value of	J;^LW?
value rs	@UCJKT
value £	RZ:CBX
value ⏎	TJ@DHW
van	JN>ZY<
van de	W-MM;X
van je	K]:U@6
van ons	85R<@d
van uw	b[:8B8
van will	;W[FX:
van wyk	V@O_G>
van €	EDQgO"
vanaf	=5XBHa
vancouver	QaEOL@
vanish	@k=;84
vanzelf	4R9[<Q
varga	9JD@Le
variable	<aFGW>
variable rate	HaJIFG
varifocal	J?[V@:
varifocal are	J?[V@:
vasseur	WD@VE;
vat	s-90PO
vat %	^GE=FT
vat .	AFKaY9
vat £	qB87B6
vat ⏎	[4N?TL
vault	;^ZHLB
vaut	W@J@]>
vecino	aVAAF@
vecino :	aVAAF@
veg	T58ZNO
veh	aWJMD>
vehicl	C_9/9[
vehicl ⏎	IVB:CV
vehicle	Lk1RB:
vehicle :	[L<IAP
vehicle no	FbLFMC
vehicle registration	PXDSA<
vehicle tax	QNE]J<
vehicle ⏎	<VLTFR
vence	aY@4@6
vence el	dKC8C=
vencimiento	Z[5NA<
vendor	GCaAW?
vendredi	Q?DD=^
venir	Y3C9@b
vente	TM@?WN
venue	BGI@Ha
ver	AaHAGI
verbrauch	a>U7D7
vereinsheim	_=S>8<
verfahren	GD<bH@
verfällt	4h37L3
verification	BB?CKf
verify	?X>D]R
verlengd	>^CXD5
verlengen	:i>6CC
verliert	DdF?L=
verliert am	DdF?L=
verlängern	8]D@HT
verlängert	,]1K9Z
verlängert sich	9k=1AA
verlängerung	=kB=E6
verlängerung bitte	AdIJH<
vermieter	IYQ?HL
verrechnen	2BeGJT
vers	T9SM<Q
vers le	M;UP?U
versement	A<eP@8
versicherung ag	QVP1GN
versicherungsnummer	V>a9G<
versicherungsschutz	T[EEK>
version	7V<<:b
versé	A6k+;K
versé le	L;j2?.
vertrag	%a,[;H
vertrag zum	>a?SI9
vervaldatum	;::fEX
verwarnung mit	iFCCI5
verwarnungsgeld	S>6^DG
verwarnungsgeld ⏎	fHEDJ8
verwerkt	<8WYGZ
very good	?aA[CB
very latest	cIBIDB
very patient	P<UJKa
very sorry	7^STEE
verzeker	BQB9H]
verzekeringen	:h<<A9
vessel	IS?Y?M
vet	?WFB?Z
veterinary	JQ0j>(
veterinary clinic	EFEcK=
vets	SM2W;R
veuillez	RKZ:CK
vi	CF<ODa
via	_AJa4)
viajar	AeC?G>
vicarage	U>BGE_
victoria	MVA>]A
video	><B@Y^
viel	<>aYGL
viel entrichtet	?JaHKJ
viele	<cGHEC
vielen	N<>[ET
vielen dank	RECaH?
vier	@O;>aJ
viern	aIBE@?
viern de	aIBE@?
view	aD24_J
vigor	4[AaA4
vijay	;VBR^;
village	R7?AKa
vin	/]>08h
vin :	7cG;HR
violation	UQ@_G4
violation ⏎	cGGBLD
virement	.3pJ4=
visa	.ZKd7S
visa $	2E]K?a
visa card	:aBXLH
visa has	RXU=J:
visa ⏎	PN6a=B
visit	?i6T8N
visit $	VGEZG@
visit .	8QDVGY
visit :	TA?XMR
visit jan	VGBXJ:
visit of	WDUKI<
visit on	LB@cC8
visit pass	HCBCLa
visit the	IcIKM;
visit www	SPO^N?
visit ⏎	FbR=3>
visita	Q7@V?S
visitor	Ib@28K
visser	:TEULV
vito	PA=_CB
vk	GCHaL@
vk surybk	GCHaL@
vo	SBa<FA
voaz	_DB:BR
vodalink	TcEBE>
voice	YCE[I<
void	+aHV_'
void after	-fO7P3
void if	<:B<dP
void ⏎	=GDfKC
vol	@<<S_C
volgende	75J8Na
volkskasse	8ZT?EV
vollständig	<;?[HZ
volunteer	FA@D>g
volunteer ⏎	@BFJAd
vom	@9DZZU
vom .	@6KXaR
vom bis	<T,B[T
vom ⏎	R0K[.T
von	R0RWJK
von bis	P=N@QT
von eur	O6a/AM
von euro	f:ML;/
von ihrem	f=0WB8
von selbst	8K96Xa
von €	M"X[U"
von ⏎	4QWBJ[
voor	KGF?YR
voor de	NV8T?L
voor het	a;:WA6
voor uw	[BT>EA
vor	RNC[3G
vor .	LN<VBT
vor ablauf	>UAEIX
voraussichtlich	/Sc2=U
voraussichtlich am	;B^>FV
vorauszahlungen	Z2VI;4
vorauszahlungen €	Z9QN@8
vorbei	5RZCIV
vorgemerkt	=TFGHY
vorher	VJV9=J
vos	NL_8.Q
vote	O4:Y7a
vote by	@BHKJc
vote on	VDAa<=
voted	?>[U@R
votre	4XYQTC
votre abonnement	9b@R=5
votre carte	9jZ38+
votre charge	]Z>7E7
votre chèque	VDRRA;
votre coli	=>??aT
votre compte	J5CW:_
votre contrat	RW1O=K
votre demande	<<@cDT
votre facture	TESQH<
votre fils	GWa@I:
votre lave	>KBBa=
votre règlement	[E?WF@
voucher	2oWBJ*
voucher .	XCC9TW
voucher a	;C_XFB
voucher for	=SaOA;
voucher no	8_=A7X
voucher £	5b>a?9
voucher ⏎	P]T6;C
vous	@]VGEG
vous appartient	XXGJJ<
vous avez	OL@U>T
vous disposez	bHGDIF
vous n'avez	G04cAV
vous ne	8hAVD4
vous pouvez	[FD?FT
vous sera	VFTCZ:
vous seront	=@a?CT
voyage	PP>@:a
vroom anneli	XIXRH6
vroom ⏎	[U-+0Y
vu	=@Z>@^
válida	A??AcB
vóór	Bd57NK
vóór december	2f2V3V
vóór februari	6488eV
vóór maart	dGC<KG
w .	U[M@AD
w ⏎	Y>OLIN
wa	YGE>F^
wa ⏎	NUG>GY
wage	0<pA,Y
wage on	EBm9@3
wage ⏎	<FcIGJ
waggington	]9FAWO
wait	ORR3TK
wait .	9MEYVH
wait at	<A?E@f
wait for	OJb-4N
wait list	e^9-7?
wait until	YFXER>
waiv	N8Ka<K
waiv .	TFBWH?
wake	RNAaC@
wale	=[I@ZF
walk	6IJiY;
walk holiday	JEZZL@
walk in	9:>bXI
walk ⏎	>NCaFS
wall	MX7[P8
wall .	T<=^A>
wallet	N<UNaB
walt	E??_AW
wangenfeld	PLF?JW
wangenfeld ⏎	PLF?JW
want	^a#<TC
want a	KG@E;c
want by	lF9?=;
want it	b[;7=5
want its	dCEDJ>
want paying	aJDJBG
want the	XJ8BUQ
want to	3_3UbA
war	A3Md;S
ward	)LXL2b
ward ⏎	;R97=g
warden	QfD>C>
warehouse	<?e&aF
warehouse jan	:B]>Aa
warehouse on	CHbBBF
warmly	VAD?WT
warmly ⏎	VAD?WT
warrant	_V8IP7
warranty	ClA97N
was	;7Zy8A
was $	F2<Ke=
was a	]6PV4C
was approv	6Ng:DF
was cancell	L@c0GX
was due	@+Gs?0
was for	[]DBA>
was grant	PdT8A2
was issu	UW6@DP
was not	WZJIM>
was on	>?SEIa
was paid	aT2K;L
was payable	LC<WMa
was receiv	>G[ZIC
was taken	JT=U[7
was the	aFGGJE
was to	:?DgJH
was too	aCT9I9
was within	8G_VMI
was work	UFPSL@
was £	L0RHMZ
was ⏎	?EF_EO
wash	3P3KOa
wash machine	7aCS?N
washington	8]L?Na
wasn't	rD>9A2
wasser	Y8O97V
waste	JI.f:I
waste co	Y>BYL?
water	i"9S0X
water .	dCJAF:
water kl	dNJ?NA
water refuse	EEFbLA
water sewer	aEEEEF
water £	SR:^@:
waterproof	bILHNB
waterschap	FBUYC<
wattle	U7;;Ee
wattle creek	KAGELa
wave	EcIJM<
way	[HaBA=
way .	CaGa6;
way and	8Bg?CJ
way to	aZ@FJ@
way ⏎	D4W:Q]
ways	bS<CAG
ways to	fGGJKB
we	]NQKF>
we accept	@=LcED
we agre	lT34D5
we all	GbDHI?
we are	LSQ"JX
we ask	sB33H,
we bill	VHCZJ?
we can	d1>.[S
we can't	B{8,-F
we cannot	VPN5[3
we check	@UEDG[
we collect	B?a<Y>
we confirm	1:8oGA
we couldn't	^Y@:H=
we count	aU@GB<
we cut	J@Wa>@
we deliver	aG@GXC
we do	Ga6J9U
we don't	Fv6199
we gave	<jFHI9
we get	_9;]E5
we give	aQEBF@
we got	*SdY@<
we had	YE9]E?
we have	P4GhMG
we haven't	^_5-Z+
we hear	3XWFa6
we hereby	?8IDLj
we hold	NJY.=W
we hope	:POU;Z
we inspect	9TFFMa
we keep	W^IFE>
we know	EL><W^
we like	a=FCAU
we look	a?F6BW
we may	V^<;[2
we miss	R==>YY
we must	dKQ8B3
we need	bI:#HW
we never	]DM49W
we no	:VFZGN
we notic	XSLHL>
we open	YQ@FAO
we owe	-Gn4FI
we paid	cA3BGR
we pay	4>n79A
we receiv	;6HaGX
we receive	_PFEM@
we said	PNXRD8
we say	dDCFJA
we sent	RH@BJ_
we shall	]VLT>*
we should	[O;AZ=
we start	F[[V53
we still	G?>6Hj
we take	d389@a
we tried	dU?<K7
we will	S>WJHP
we wish	a5U<;X
we won't	?Y)g5@
we would	@Z;ATX
we write	9]>H@W
we wrote	YQCTC=
we ⏎	_L?OMK
we'd	aT7FNC
we'd be	_;>@X7
we'd hate	Qi>7;5
we'd like	FF8>Nc
we'd love	T<[HR7
we'd need	^B:?;T
we'd rather	TODC[=
we'll	I*RFQh
we'll add	X?@I_;
we'll be	;>?DDj
we'll charge	]B2Z:J
we'll collect	NW8Y>H
we'll give	F1?UcJ
we'll have	a8P69Y
we'll keep	c72c?0
we'll knock	OEDI_?
we'll pay	%Nm3OJ
we'll post	F;?a<X
we'll put	VZRCB:
we'll renew	=PCRHW
we'll send	H4LJXY
we'll set	H;?@Hf
we'll stop	>K<^a5
we'll take	Q]0RM?
we'll try	]<SC>M
we're	C8VRD_
we're chang	85>?;p
we're clos	EUYY?7
we're in	@B>FZW
we're sorry	KMbPD/
we're work	>CDKcK
we've	OFDgM;
we've been	Vj;;<3
we've cancell	><>bIX
we've given	VI??^:
we've got	T2RX>J
we've had	I=V=Q[
we've heard	UVB@V?
we've look	4Fc=[I
we've not	]]DFG7
we've put	;X6VVN
we've stopp	OaA/E[
we've told	;C?fH@
wear	S=4G/e
wear short	?AJJEc
weather	NM6_;I
weather permitt	EF?cCC
webb	VaA?IE
website	EgC48V
website .	VMI9@Y
website and	FbIEHE
wed	J3(V;h
wed feb	S=A<>a
wedd	ZTP6L7
wednesday	@6<*Mu
wednesday february	6BJKGg
wednesday january	Q9>DNa
weds	XBS9>W
wee	9GDTbH
week	L^LKL;
week .	2HbaEK
week :	P=YFUL
week ahead	[H9X:K
week and	>h3Q?H
week at	RWNJS5
week before	]@@a>D
week for	T<>Fa<
week from	HaXBB;
week in	C?DJ[V
week left	CdGBD@
week only	A@GHbB
week so	IRW;BU
week start	N>MB>a
week to	NX;WQ:
week £	PE>]E9
week ⏎	B8gO>C
week's	bHBFCD
weekday	<>=XVX
weekend	I=)EhN
weekend .	T=;VPI
weekly	B>i>?M
weekly rate	QKaJL@
weer	C_HOL?
weg	S_AGI>
wegen	<TMQJV
wegen der	LZZBF4
weigh	;@aK<_
weiter	-]BQ9U
weitere	9aHWG8
weken	7a@@AT
welcome to	<?]OJW
weld	]RW=D2
weld llc	aRPCI5
well	=8]RTR
well .	N<_/<Z
well done	:CdV8C
well soon	P>CaH:
welli	U<<>9a
wendy	?ZCVBP
wenn	__5+F9
wenn sie	7iA@JD
went	?5B[0d
went out	A;UcGK
went through	>Y?aE;
went to	:7;O@i
wer	b26;>[
werden	N3GPG_
werden .	MI9YTI
were	[8O].G
were out	]HPDG=
were so	=AX_I9
were ⏎	H@I^MF
werkstatt	IYJ4<T
wes	E=@JAd
west	U=M;Ba
west ⏎	P=UKFX
western	P,MG[S
western bank	=DWPJV
wet	MP@W;R
weten	78<B>i
wharf	LL>X[;
wharfside	>DE^L[
wharfside build	>DE^L[
what	EGI[0[
what a	?F]GFP
what it	>;BfJC
what we	VC6RFV
what you	SI:E9g
what you'd	=MYEVN
what you'll	9TdHH@
what's	VR2EMS
whatever	C]5M:W
whatever is	:cHCHP
whatever you	?XGGJX
whatsapp	@BBEcA
wheel	eN?8R:
wheeler	NPB^G=
wheeler loan	O@E_H?
when	XAC-X[
when :	L>SCEa
when he	YCZFB@
when i	p85=D8
when it	<W6;WZ
when it's	=;CP_U
when the	VV,@QQ
when we	jO:@?6
when you	^80.^Y
when your	WS>BKU
whenever	5?N0aa
whenever you	:A8:ca
where	@MNFL^
where the	PZ?HHM
where they	;Q@>D^
where to	JZ[IH8
whereof	AJLLNa
whether	<FNBBg
which	iQFO>5
which a	aICFNF
which by	<YZHI@
which includ	CMb?O@
which is	^>:W>N
which leav	cPBFG<
which make	aFHJIC
which mean	a[3D>H
which the	]T?AHE
which was	@GIXLU
which will	@=PDH_
which would	<DEaKT
which you	@IBS_N
which you'll	=He?K?
whichever	?OEGaL
while	?o+7_6
while it's	BcKJFA
while the	SVGA>T
while we	Q?D:Ec
while you	Bd:;]0
whisker	@dIET:
whit	A7DFaa
whitby	9UFTFX
whitcombe	eLC>H@
white	C^4Q-a
white ⏎	DUDaHA
whitlock	BR8YFV
whitlock ⏎	<PFaLH
whitsun	PGUUL>
whitsun week	PGUUL>
who	JDJ=^X
who has	S=JF@]
who hasn't	UYIHG@
who haven't	_CBTI@
whoever	;aGHEV
whole	H@a[S9
whole life	K9GGKc
whole of	GaFVL8
whole sum	eL@CID
whole £	]@Z>JA
wholesale	?OM]MF
whom	87X@Fa
whom it	?<]FMU
whose	uF70<2
why	VB=?YS
wi	bQBGJI
wide	CIaFNE
widerspruch	^>P=B>
widerspruch ist	[?R?EA
widow	@<DI_O
wie	D=P]UK
wie gewohnt	@@YaJ<
wie immer	W=TV?6
wieder	GKS;;a
wife	AE>^OU
wife ⏎	;?I[?_
wij	R1OWMJ
will	>IkZ,I
will .	^QA=IH
will accept	cGEBID
will adjust	?>@TCb
will be	>DaW5U
will bring	K6g5<J
will call	B5LA;h
will collect	h<+MGE
will come	.FVVOV
will deliver	F?a[HA
will drop	T<V[GA
will end	ATG[N@
will expire	9A=A>i
will follow	8?7j@L
will get	>FfDE<
will give	TaHDC>
will hand	:Df@D=
will have	HVX65N
will keep	aV;TK>
will leave	RR7PHS
will need	AdIEJC
will never	<IbGNF
will no	Ri@9>=
will not	VV5a9C
will pay	<N^X9E
will reach	52fXDK
will receive	ED=GMg
will renew	]:BZEL
will ring	R>@HD_
will see	AZ^BE<
will send	(<gTFS
will show	>;bZB5
will start	A=^^K<
will still	>cD?FK
will stop	4i6Q?A
will terminate	EaKMNA
will then	QU;ZI<
will transfer	:>aF[@
will you	U9MKC_
willen	79A<Cj
willow	7a<SSB
wilma	<YFCBU
wilt	FZ<C@V
wilt u	A[=DAW
win	@:]La4
wind	J[M6WB
wind up	C^CEV<
window	]2"aQD
window .	aEGKU>
window done	TE:a?>
windscreen	ChH5H>
wine	/LM<j1
wing	;OR9YR
winifr	KXb<B7
winner	36ZO_N
winston	8Y<a@M
winter	@;GNiJ
winter .	=HADYX
winter berth	P>AaFC
winter sport	CYLIV>
wiped	/^0^FQ
wiped on	:^:4La
wir	WGGI0[
wir am	DOa6@L
wir bestätigen	7T7g>5
wir bitten	n3)SA3
wir den	E]:XA7
wir ihnen	)N[3VV
wir überweisen	+@p7F@
wird	5@dL>^
wird am	4R7b;a
wird bis	6FaEDZ
wird der	VS=?BT
wird ihnen	:Cg<FA
wird nicht	9Z<TGQ
wird wie	P=W>CZ
wireles	WN?PTA
wirksam	V@UEMA
wirrabeen	VN?U?D
wirrabeen st	MXGYF;
wish	KMON0X
wish to	Nc?N?C
wish you	a4778a
wish ⏎	5QDSK]
wit	3WS2BY
wit ⏎	3WS2BY
with $	h;C=BA
with a	GOMDe7
with all	Y^E?JF
with an	RaLJK>
with any	C<IFbF
with best	8=]UIT
with by	BCaENF
with children	AOE=Ga
with code	CGDGa=
with days	L;KFHc
with dr	C;R9De
with effect	6NSUBS
with fine	bDLELA
with her	^?DEFS
with him	NC?BYR
with it	Tp-28(
with kind	ZE=[J@
with me	hG7<=K
with no	AbR=U7
with one	?>CIZZ
with other	E?JHcC
with our	9KTAdD
with payment	c?=R=;
with photo	YTa@J8
with receipt	HIGeI>
with thank	,?0z;+
with the	DMJK<a
with their	>FJJFb
with this	BA2ZaC
with us	YaD=JB
with you	;QYONL
with your	A=fB]J
with £	I@aLJD
withdraw	ET2JXW
withdrawal	6=K?Pl
withdrawal deposit	ALGCNa
withdrawal ending	AJEKOa
withdrawal ⏎	8?<YFd
withdrawn	1.FzN"
withdrawn .	=?;mE9
withdrawn and	>GDaHF
withdrawn on	XA:WEA
withdrawn ⏎	9IAfE?
withheld	QBK9G_
withheld ⏎	GIHLMa
withhold	;GL?Ld
withhold tax	=ERDN_
within	B5_JF^
within a	>OCVFa
within days	UN@H/a
within hour	FEe=LE
within ten	?LcDKE
within the	EJ[La>
within three	CW[RJ;
within two	?9NW>a
without	er3)77
without a	El:C?G
without any	I>aBGU
without fine	bDLELA
without further	l?A9I<
without insurance	=dFCKD
without it	Br758G
without one	?iIBC9
witnes	=GJIJf
witnes :	DGLMKb
witness	?aHHJU
wks	cH=DDD
wochen	MZ-La5
wohnung	QWW*6M
wohnung .	L?BJC_
won	(5n6_0
won !	9GfCB>
won't	5Z<d8P
won't be	EL2nDA
won't go	PKGaK@
won't open	?aHEEM
won't take	:S@UDX
won't work	>]DGDW
woo	WZKJH=
wood	WO@;>X
wooden	S?=;UW
woohoo	QBXV>9
word	S7T;;a
wordt	Q_?%-V
wordt niet	BaC@CN
wordt op	Y2T=>U
work	1XdFDS
work $	TK?VKF
work .	,ROV.a
work :	?FVEJ^
work after	@ZIYG<
work day	SP_<H<
work days	FAdH<L
work from	@DBE[a
work in	6OSEaI
work is	^X9AKP
work on	@Q[=NT
work out	W6ZECC
work permit	GfKLM6
work with	:V9VFS
work ⏎	G]RUQ7
worker	/VPaT>
worker :	?aW;DK
worker branch	:?<[F[
worker ⏎	AJT_?4
workshop	IR>Y:V
world book	CFLIHa
worri	?]IEQH
worry	@:8PPg
worth	9[W2d*
worth $	@YEHY?
worth a	FXEGW;
worth £	1TaD_5
would	bW7F?D
would be	aY361G
would go	AgDD==
would have	467gDY
would like	W@NCFY
would suit	eFDBJA
would you	aKR>@6
wp	G]NWO>
wrap	NL>RNS
wrap up	:SD>TY
wren	9VYTHM
wrist	KaU=CF
wrist .	?VYEDM
writ	-aIL3a
writ by	4aCCCZ
writ of	<MaKGI
writ to	PY=EIR
write	JLJC=a
write again	H:JJLe
write to	N[D<7T
written	O^>[C<
written notice	6]MKLW
written off	LCCeJ3
written on	_WBDI>
wrong	PA^NO:
wrote	PE@aB<
ws	=3DUBf
wt	EaLNL@
wurde	="ObUS
wurde am	>1N]@Z
wurde die	^BL@EC
wurden	R<a?DA
wv	EFJBKc
ww	F@KSL]
www	FCGOKe
wyk	V@O_G>
wyk ⏎	EBRaJE
wäre	V9@cK;
x	_DHJ8Q
x $	jC<<D:
x cm	>ACDZa
x l	?GKKMa
x £	d8UB59
x €	cFE@FD
ximena	_;84E[
xmas	XF9XBE
xo	aILDJM
xp	FaKXH;
xx	W6SX0R
xxx	R:V?Fa
xxx xx	>BXHL[
xxxx	VQ;^F8
y	>?OFKg
y .	=B[EJU
y el	MMS:>W
y la	_366>a
y ⏎	EDK@Kh
y'all	XBZH==
ya	PD*_2P
ya está	V<9XI;
yann	c>D8GY
yard	aBFT+I
yd	lEA:;6
yd kvp	bUH@F<
year	<u3A<_
year !	[SHG;L
year $	@bEDGD
year .	-hFPAQ
year ago	EbIJAE
year and	KkI(IG
year are	>^IBBV
year as	AbKHKB
year at	:dEF]6
year end	[>TEG8
year ending	8<63Aq
year ends	>DE>Cd
year fixed	AdCMKD
year for	E@KGLa
year form	YLUIO?
year guarantee	EfFDB<
year have	DbHHE@
year in	aZ@@C=
year is	TQCE@T
year of	IPJZ6O
year old	9[UCRH
year or	H]]MM6
year protection	@SHG[;
year so	?dGGI>
year term	EaIMME
year thank	OCECCa
year the	bHKDF>
year to	,TI15m
year we	;cBTGE
year which	CgKNJ9
year with	;7<f:Y
year £	SF<aD4
year ⏎	ON9KTW
year's	Sa*8&X
year's day	PaEII=
yearly	UJV<4V
yellow	XU4:8X
yellow fever	V@JLKY
yes	BU;.dN
yes by	@>FK_U
yet	W]1?RA
yet .	L_E=BN
yildiz	OAQYG?
yo	gG=E<E
yoga	@ZDBZ:
york	aCE7H[
york ny	dXMHO6
you	6RfaH>
you $	97qK8G
you .	HQaNI:
you :	-Mk4:T
you ?	QVT1W5
you a	@SNFL[
you about	;EEXL_
you accept	8;_E[P
you all	=CaK>Y
you already	HW?SEQ
you another	DfFCC<
you are	:5TTFi
you as	FWO:_=
you ask	=CSDP]
you asked	X>MH8[
you at	?<d.KZ
you back	NCaEX:
you before	NJ[VJ9
you believe	CaLLIE
you book	+F<ShG
you both	f?@EBO
you bought	-ZHV4U
you by	44u6IR
you call	H?DB_D
you can	>U@W.a
you can't	0a15^Q
you choose	B^DGX=
you chose	a;Y9=8
you could	<W8D]M
you cr	XN>:MT
you did	MAC^@T
you didn't	^CODJ@
you disagree	P9M=Aa
you do	XFES.V
you don't	/P_^8M
you down	LV>U;K
you drop	gAFEF9
you drove	ZOFOC@
you earn	X;R8EW
you fancy	6SUA?a
you fetch	TCA>GX
you fly	<VBQ;Y
you for	@BTf.N
you from	T_BAF>
you gave	JPa22Q
you get	R,g0:P
you go	?SNY;M
you got	?R?S>a
you had	H;?LQc
you haven't	Ag7=3R
you if	LaGJLC
you in	:E&a]W
you join	>DEFV]
you keep	VXLJI?
you know	N]P2EK
you last	<B^FIT
you leave	OBDAIa
you left	]6W9BD
you let	fJGFA7
you like	PC0.aW
you may	+m@TKN
you miss	j?H5Q<
you moved	Aj]6@,
you mr	CF<hI5
you must	Lm=/W:
you need	L]9V6J
you needn't	'-aa=a
you no	>gESG8
you now	A;6gCN
you of	I<ZPJU
you on	/Fw42S
you only	dOGHJ>
you order	G95<dQ
you out	OUa?L?
you overpaid	9Ia[IC
you owe	q-"^J.
you owed	YL?YK=
you paid	5<ak;@
you pay	OOEZ1M
you paying	AAMOaE
you pick	f:MB>@
you please	aHG^L8
you purchas	CbIDBC
you r	IGaNH;
you return	OYAW@=
you ring	YF<F]3
you said	hL4M3/
you say	6UQ?YK
you see	aTF>H?
you send	Y^C:B>
you settl	:GX^JG
you should	Y?S2UE
you sign	VU'J_6
you sort	bFHEJG
you spend	D@FGaB
you start	8XfJD6
you still	Wl527<
you tell	)X]9@W
you that	IPW8UO
you the	=;g3NS
you then	=?aA[B
you think	FMJ89d
you this	PSJ?[E
you through	1_U7_+
you to	UQ4Z9M
you told	IDQ?Ca
you took	AjG;8R
you travel	^YECE?
you turn	@>@a<V
you two	ZaAD;3
you until	aVV67-
you up	Ue@<S/
you use	X]HED@
you used	W7c3E6
you very	aC@ZB7
you visit	HaNNV@
you wait	0^a9[2
you want	PW1:KV
you were	m<9]31
you when	2=YB;d
you will	6]_H7N
you wish	C_A[G<
you with	PUB@JU
you would	DeZ=H:
you write	B^XGI;
you £	6Dz@@)
you'd	KhD9?P
you'd be	6Y>APV
you'd have	:hVBF6
you'd like	Aa7REQ
you'd paid	QJ^8LC
you'd rather	VAO75Y
you'll	"ns<"H
you'll be	8^i%0H
you'll find	>RWEFU
you'll get	AJn.3F
you'll have	.CX<?g
you'll need	Tj::E2
you'll receive	BTaKE;
you'll see	;EdSF5
you're	ISU]-G
you're a	JVLM;V
you're all	84XNA^
you're away	O?AEFb
you're cover	=XFZGF
you're entitl	@aV:D;
you're in	FCaNC>
you're not	b8BU?R
you're on	hO3N5.
you're out	Z>>aF:
you're pre	EDHCa@
you're still	=[VJHO
you've	GeGK0H
you've already	KG?9Jc
you've been	MSE3OW
you've chosen	V:<<Hc
you've given	NIG]G@
you've got	gDG89H
you've had	[g64/3
you've left	<VB_G@
you've paid	P-WL@^
your	9abRAB
your $	N6fJ?.
your .	I(jXP"
your aadhaar	I@LJMa
your acces	]Y@IJ>
your account	<>oN;H
your addres	<bT@CO
your agent	A[aIF=
your agreement	1g>aD2
your annual	aN2:BW
your application	YLM=>Q
your appointment	::8<In
your area	=N;He9
your autopay	3J6UBb
your award	CW];I?
your badge	@bU@B0
your balance	/]R^9;
your bank	F?zN;"
your bill	TN,l7*
your birthday	?G>=dL
your boiler	6Y9<<b
your bond	S=aCA=
your book	R9=Z@R
your borrow	RF?aH:
your breakdown	9gDKG9
your building	CPJaO>
your busines	QDB6[U
your car	MI@DJ[
your card	Z<ab*.
your case	S4aBCN
your certificate	GbJSG4
your check	d<LECI
your cheque	e;6GU4
your child's	PCX@@T
your claim	26t0R>
your clean	<CAPEb
your code	@a<=YG
your college	;Le9D<
your company	]A9;Ca
your complaint	>IaMMG
your consideration	BEKIAa
your contact	<aFAZF
your contract	4a;_C8
your contribution	@ISHLa
your cover	/YTN=Q
your coverage	Y^HLM7
your credit	G11_?a
your current	aJO->T
your date	C9FJ[Z
your day	E]=48W
your delivery	KLaGM:
your deposit	ZCZS90
your detail	;ePEI<
your direct	U?COHX
your discount	V^E@=B
your doctor	?SFBGY
your document	^RCEE?
your domain	JEL@M_
your door	N4]Oa/
your doorway	?H^@FR
your driv	FeKLL>
your e	;V?THZ
your electricity	aDS;KH
your employer	-BIc?[
your employment	Ba<BGW
your energy	FcIFAM
your entitlement	W[AID;
your estimat	SW>ELM
your faithfully	L=CSL_
your family	YJ8YT3
your father	a<>VJN
your favour	=YaFI>
your feet	GE_SD9
your file	C;9QEf
your final	W9NYFI
your first	<9E1mX
your fixed	Fa<@?S
your flight	]MR=<F
your for	=FSGBc
your form	:AOYK[
your free	NZ66<X
your freeze	YHCZ=<
your full	INJMa@
your gas	Y8<^AI
your gb	SF<9E]
your gift	PH=XBU
your glass	VGA>E_
your gold	>VJ[LC
your half	nQ4:88
your hand	S?aJHC
your health	D;<Z<c
your holiday	:>c@IY
your home	SU6C^B
your hour	>aXEL;
your hous	TVT?L=
your house	X>YHBN
your household	?GAH<e
your id	<dAA?U
your income	XE?FKa
your information	8@;]Gb
your installer	]HL>I;
your installment	W=AaN;
your insurance	QS=8JY
your insurer	TZ9NGG
your interest	HXA]K=
your is	PU^@A<
your job	:;V[FT
your landlord	4:bBE_
your last	P@6XC]
your late	BY>_J@
your lease	4m7XC.
your letter	-J8cCX
your library	=Ka?FU
your licence	UQ6<RT
your life	_=FKJS
your loan	;I)UXc
your locker	;a@BX<
your maternity	><bDHP
your medical	9I<XK_
your membership	"h/F,Y
your mind	_H<RA?
your minimum	JbHQA>
your money	7ZS>;Z
your month	)~54,.
your monthly	SHRP;O
your mortgage	HH7f@G
your name	FA*1e^
your neighbour	?EVDa=
your new	k/,d-H
your next	R%>SaW
your no	]PEFJ?
your nominat	AKbDK>
your note	]PA7CS
your notice	,HSY?Y
your number	VA-RRX
your old	,U[(RT
your on	IJaDN6
your one	=U_DIA
your order	J6ZK7W
your ordinary	ZAXBE?
your own	HbJ2PO
your package	GMFBa=
your parcel	:C:V@d
your passport	C^XU8?
your pay	Y1SN<M
your payment	SB;eT4
your paypal	7ZXX<9
your pension	Y*_-7S
your permanent	@?_AET
your personal	<RB@aJ
your pet	:CCaJ[
your photo	[PY?=9
your pin	5aWCDU
your plan	OGOT3N
your pocket	[Z?JED
your policy	^KK3IP
your present	ZB7VVJ
your price	6Z>ZRD
your profile	<D>aO=
your protection	RKB;C]
your purse	a@B@DW
your railcard	CYF=E]
your rate	@WbFJ2
your receipt	5AMAZX
your record	@4JZ=b
your refund	7Da>MV
your register	OB@aM?
your registration	8R?9ZW
your rego	:KJcF@
your renewal	A9F=Jj
your rent	UPCYE:
your rental	>_UGE:
your request	.)N]<f
your return	K4c5=Q
your right	IfFIJA
your road	;KCCW[
your roof	CO?EXQ
your room	TbAGC6
your salary	c4M7BG
your saved	TIQTI<
your saving	U?Y7S<
your say	A;IG>g
your scan	W?PBIO
your school	>V]CHA
your season	8K:_HU
your seat	fD/QW2
your second	U>SGKU
your service	OBN:aP
your share	ZBd7=,
your shed	9Z[>EO
your sim	;V==b:
your sister	<XaCB=
your slot	dFDI@@
your sofa	aBG=>V
your son	O@NFK]
your start	?@@aKV
your statement	KHH;Mc
your stay	aMHEK=
your street	01:<s?
your student	9PZEJ[
your subscription	]L1a4;
your switch	9@YB]O
your tablet	CbGFKD
your tax	J.?P=i
your tb	@gKHH;
your tenancy	0^:WIO
your thing	CeFHI:
your three	KfDB;9
your ticket	<MaS6P
your time	KYO=UD
your to	TBa8S0
your travel	?_M?T?
your trip	BUHJ?Z
your two	Ca;[;B
your until	:UF@H]
your upi	YQRB?>
your varifocal	J?[V@:
your vehicle	cUDEB6
your visa	I7YXT=
your wage	AC_N2Q
your wallet	GJA?]T
your water	VB>=WT
your website	IaLGJ=
your week	[E>>a9
your windscreen	SaDEO;
your winter	VUU@I?
your work	:OX;DY
your yearly	XAQ.Fa
your £	"OR_MP
your €	QU?ZAC
your ⏎	=AR_;X
yourself	8E^CJ^
yourself .	::a>HX
yourselv	O?DXCP
yr	Q]RE;D
yrs	;ZCGIX
yt	LZNZO=
ytd	;EdTL=
ytd ⏎	AHcLNA
yusuf	O^]<8+
yıldız	aH9RFO
yıldız ⏎	aH9RFO
z	7?PKAh
za	I?J?SZ
zahlbar	T,Qa>+
zahlbar bis	H:)jP7
zahlbar ohne	dG??BC
zahlen sie	PK:5aM
zahlschein	^>S3E?
zahlung	^"QYC3
zahlung ist	9CRaIB
zara	QQH;FY
zaterdag	=:W@ZQ
zeit	OLR@BT
zeitraum	[:IV@;
zeitraum ⏎	aDN:GF
zelle	YA?BZ@
zero	cL(LS?
zero .	Y<8^K>
ziehen	j>:?C<
ziehen wir	aBDDEC
zijn	DUT5?V
zimmer	=VCGEZ
zinsen	;Bc@HN
zo	<O@9aU
zona	ZRA>CQ
zonder	=cB?GG
zone	Gm+M'B
zone c	DP>DH]
zone ⏎	Ua?W=3
zorgverzekeraar	LX?CHT
zorgverzekeraar de	LX?CHT
zou	]:?EB[
zu	_6HRQ;
zu %	?=?Af;
zu .	GXU1?S
zu berechnen	f=>ILA
zu entrichten	eB;E=B
zu haben	MB<[CM
zu ihren	BBe@E>
zu viel	>A]YGB
zu zahlen	ZD6XDB
zum auf	PE[>F@
zum halben	@EADc9
zur	4@VBQa
zurück	,<FJ6i
zurück .	1KNS>a
zwei	UMH4LR
zwei wochen	_O8>S9
zweite	UR@>DS
zweite halbjahr	WTA>EP
£	~"a^Z"
£ !	>@C@^U
£ .	~&</J9
£ :	l><>E8
£ a	PMPL]4
£ altogether	cBI@HI
£ and	k%U@L@
£ arriv	Q<V[H9
£ as	iEA?J;
£ at	H2a<WL
£ back	9AlA;4
£ behind	g<EAF>
£ between	XGWED?
£ by	c"HDTJ
£ cash	?I@fD>
£ come	71Ta@Y
£ cost	XI;RJO
£ december	eG7PB<
£ deposit	b5J+UU
£ due	R@@f;-
£ each	]LY3E0
£ fall	bGGFKE
£ fitt	E<7;bT
£ for	e8cGC)
£ from	b%GCGa
£ goes	BMd8@I
£ has	e97^>2
£ have	N>=cHB
£ if	H'3<oC
£ in	BHd]C"
£ inc	UEEC[?
£ instead	<RGDT]
£ into	Z8aBB:
£ is	Q;a?KH
£ january	iEJ5>4
£ last	@@JUH]
£ left	_CN>H<
£ less	LG^AU>
£ make	KD@_IA
£ march	fB=GG>
£ more	a[8GD<
£ must	fI<BE?
£ not	A>b;Ia
£ of	XUS:C>
£ off	358>q1
£ on	VRNZB&
£ or	[D<Ac0
£ over	GM@XJW
£ paid	;6Tg8@
£ penalty	aGJJKE
£ per	cU17R:
£ plus	k@E?A:
£ reach	FJEaLD
£ receiv	1=8bE[
£ should	VBa>E=
£ single	MDJ]J?
£ so	eBF<GE
£ this	?V^CGP
£ to	hDMS(9
£ total	RD:R?Y
£ vat	f>HDFD
£ was	C8.lNA
£ water	cEIDIA
£ when	[@CDYE
£ which	KCS]E>
£ will	G(pWA"
£ with	UEMBa<
£ £	j6PO."
£ ⏎	m/^JI#
ª	P@BWHL
º	YF65C]
º b	JEG@Ka
à	WW,G;T
à défaut	bBI@HD
à faire	31Y^>W
à h	W-.I0b
à l'accueil	EcJBG=
à la	gK(%QU
à partir	H>GBXX
à payer	X1)_3<
à régler	c40TP-
à son	CeGAE:
à votre	UPZR>)
à vous	GRaBH?
à échéance	5Z<RBU
à €	_G)E^)
änderung	LG=>@^
è	X/;]>J
échéance	5_)c7G
échéance :	aXA<F?
échéance le	3[<SBV
énergie	NDUVB?
était	D@XaB?
étranger	EbIHJ<
étude	g?EAG?
étude de	g?EAG?
été	;'Zi5L
één	YaA?H@
être	X>=8_:
ó	@Y^CN<
özdemir	KTY@F=
özdemir ⏎	KTY@F=
último	PdA5A8
über die	?_A9FW
über einkommensteuer	Q?^@B?
über €	?^?a57
übergabe	A^?8]7
übergeben	=EdAHC
übergeben .	=EdAHC
überweisen	K%c^4%
überweisen ihnen	9FeCLG
überweisen sie	r0.S>2
überweisung	S0aC49
überweisung bis	k>55@?
überweisung erfolgt	<BeBDA
überwiesen	2CkACC
überwiesen .	9JdGKI
र	HEIHKa
€	z"mVN"
€ !	>?=@f=
€ .	r*e#Q"
€ a	X0HT=W
€ and	g<>GB<
€ bitte	k8:@?>
€ by	a9J=X7
€ each	a>WKHA
€ en	<<cRA;
€ for	X;HPa7
€ from	SU4TU9
€ in	E<fFD>
€ incl	VKGaH8
€ is	X>aAD7
€ ist	Z>4aD?
€ jusqu'au	aFGCDD
€ off	N;;?h:
€ par	UC_<D;
€ per	?bN:PC
€ por	e@@=G?
€ pour	a9@X;8
€ pro	Y?<CUM
€ que	I?U]E;
€ si	bDEAFC
€ until	V:?Ga<
€ voor	NATYE=
€ vous	=Cg:C9
€ will	@BbHLH
€ wird	A<i6=:
€ wurde	=>>_EW
€ zu	W;XAE>
€ €	n34/6Q
€ ⏎	j<WDN"
₹	a*aCR+
₹ ⏎	K;ZQW:
⏎	=ZDEV]
⏎ $	aGBO;B
⏎ %	O;OPd9
⏎ .	;N1<1z
⏎ :	A78V<e
⏎ a	DTeE?I
⏎ aa	D8[FIT
⏎ aanslag	Z@=UCA
⏎ ab	6>P8Za
⏎ ablesung	T>W:DA
⏎ abonnement	cV;9D:
⏎ above	B?IJ[V
⏎ abrechnung	?=_U>=
⏎ acces	@WIECY
⏎ account	Z4<T:[
⏎ acct	aB=TF8
⏎ activity	]HHWJ?
⏎ add	f@?DU?
⏎ additional	VP@ALX
⏎ addres	G[C8FY
⏎ admin	X>TOE>
⏎ admit	?bEGBD
⏎ admitt	J:D?Ee
⏎ adult	WTB8@Z
⏎ advance	8:c7Da
⏎ after	MZM-SI
⏎ age	HCLKNb
⏎ agre	^B_=@4
⏎ agreement	UTFS8F
⏎ airport	<HGbIF
⏎ aktenzeichen	MA;cJ>
⏎ al	;7B;Ao
⏎ all	9VSVIP
⏎ alle	H6Y:@^
⏎ already	ACaAZ8
⏎ also	c]CCI2
⏎ alter	EDECJb
⏎ am	9S:A^Q
⏎ amende	aFGCDD
⏎ amount	U9Ni78
⏎ amt	bC>DC9
⏎ an	WVIJ5J
⏎ and	S14ELm
⏎ andrea	:aNVOH
⏎ angel	DCMKMa
⏎ anke	FZ;26c
⏎ anneli	[664QY
⏎ annual	HM4R3b
⏎ anti	HaOOP@
⏎ any	2TBTSV
⏎ anyone	U<GD9_
⏎ appel	eJC=HB
⏎ applicant	.FY@;i
⏎ apply	S[G;Y9
⏎ appointment	FGIL]@
⏎ april	_1GUDI
⏎ apt	ZaLFK7
⏎ are	KELKLa
⏎ arrear	S/]Y:-
⏎ arriv	G8aU9A
⏎ arrival	<DG7Kj
⏎ as	I;aMMV
⏎ assess	XM?MMP
⏎ assignment	CaVAF>
⏎ at	[NJ8RH
⏎ attestation	>EZ=Da
⏎ au	N;TQ<T
⏎ aucune	;E_ZC:
⏎ ausgestellt	=j;F>7
⏎ auszahlung	+=q7;@
⏎ authoris	<[FDJY
⏎ auto	PQ;XBK
⏎ automatic	Y[MFL<
⏎ autopay	YEBUB<
⏎ average	CYZE>N
⏎ avis	gJ2(9R
⏎ avoid	<BIE^[
⏎ award	>VCE=X
⏎ b	N_?SFD
⏎ back	1QK6<f
⏎ bag	HM[SK?
⏎ baggage	DHJDHa
⏎ balanc	dMAFJB
⏎ balance	CA:n1H
⏎ bandar	JNNdN=
⏎ bank	W:IJ?Y
⏎ base	b<>EIL
⏎ based	^ZDJO@
⏎ basic	BSw0@"
⏎ battery	@PHCUZ
⏎ be	NO?[FL
⏎ because	BJ_]>:
⏎ before	QL]8?Q
⏎ beginn	D>N9>h
⏎ bei	]3S4:N
⏎ being	?IRaJM
⏎ beitragsnummer	_?7XE7
⏎ beitragsrechnung	bB=>CJ
⏎ benefit	7Pa>GW
⏎ berth	_ZD=@=
⏎ bescheid	L;h6?6
⏎ best	8aQ>DQ
⏎ beste	ZY2HGE
⏎ betrag	2>:fU<
⏎ betreft	FH?ACa
⏎ betriebskostenabrechnung	XAU?H>
⏎ between	MOR>>X
⏎ bh	G@JFMc
⏎ bic	>HGFLd
⏎ big	QZDIW7
⏎ bill	aCHRB@
⏎ bird	DAYZ@Q
⏎ bis	ND=S]:
⏎ bitte	SF"Q+h
⏎ bo	H>JPK]
⏎ boat	F<AY]?
⏎ bond	95YCEb
⏎ bonjour	:XbE.L
⏎ bonne	@AWAXO
⏎ book	>aFLf/
⏎ borrower	P=BaFM
⏎ both	MI^=CL
⏎ bought	8m116R
⏎ box	U8T/TN
⏎ bpay	cLH@LH
⏎ branch	E7aYRF
⏎ bremen	BIBDGa
⏎ bring	DA@MP^
⏎ brother	g@?7=M
⏎ bst	MNOcO=
⏎ build	IaHHOB
⏎ building	AcCHI@
⏎ busines	KS@JLY
⏎ buy	5ST?aN
⏎ buyer	BHMGOa
⏎ buying	EaIKKC
⏎ by	MKDL/c
⏎ c	MMUH@V
⏎ calendar	aKACJ;
⏎ call	AJ@6aY
⏎ calle	LBD@YT
⏎ camp	UCEZJ>
⏎ can	_DU24S
⏎ can't	H5Y=9a
⏎ cancel	9YHRY=
⏎ cancell	U=B_E;
⏎ candidate	LQ@FBW
⏎ capital	NC5YET
⏎ car	O[9^;3
⏎ card	Pe.[/8
⏎ cardholder	B]@aJ=
⏎ care	cOC=I<
⏎ cargo	gD@=F:
⏎ carol	BIGKGa
⏎ carry	8U@?^O
⏎ cars	GGKLBa
⏎ case	=QHU5a
⏎ cash	8@CiCU
⏎ cashier	?JJmLA
⏎ category	IaLHG>
⏎ ce	cT@9EH
⏎ censu	dBEELB
⏎ centre	EZ@<CU
⏎ certificat	@[BBDR
⏎ certificate	"_/FK]
⏎ cgst	NFH=L^
⏎ chambre	JB@XCV
⏎ chang	<U<^CT
⏎ change	LDFhGO
⏎ charg	BBcK;N
⏎ charge	W9J[@A
⏎ chargeable	PLG[N>
⏎ chassi	GdLBM>
⏎ check	C2dL;W
⏎ cheer	8LUTWL
⏎ chequ	YCW;AN
⏎ cheque	VAX?@B
⏎ cher	aQ3M6>
⏎ chera	KNNaNE
⏎ chief	Z;FCJ^
⏎ chiropody	cGFCGD
⏎ christma	aEQGH@
⏎ chère	9bETA9
⏎ ciao	HN>b<5
⏎ cif	:LI@Mf
⏎ citation	aDMHKE
⏎ city	<YGZHG
⏎ civil	HaLINH
⏎ claim	A;g:SM
⏎ claimant	IG[?LQ
⏎ clas	7fTDR3
⏎ clear	h?A>H?
⏎ clearview	Z?HIXO
⏎ client	K4N44i
⏎ clos	N4CGRa
⏎ co	G[YME?
⏎ coach	S58b<H
⏎ code	86:PfL
⏎ cognome	?TY@KL
⏎ col	aVDGE9
⏎ cold	UVNUM>
⏎ collect	QCN]84
⏎ college	ECJJJb
⏎ come	@GFdV=
⏎ commission	7TfA>@
⏎ compensation	BFaCKF
⏎ complet	CfLH@;
⏎ concert	aDAEAM
⏎ conference	=CRUGV
⏎ confirmation	;<D<Ak
⏎ congratulation	E<XZ:T
⏎ consideration	>9FFKg
⏎ consommation	eD=;GC
⏎ consumer	hH=9HE
⏎ contact	@OAaHX
⏎ content	6aRBGV
⏎ continu	FXKZZ<
⏎ contract	P^W29G
⏎ contrat	D^>QEJ
⏎ contribution	aH4:;U
⏎ copy	2M>OFe
⏎ cost	WaJW65
⏎ could	fR89K3
⏎ council	;::dD[
⏎ coupon	7-?Il5
⏎ course	;YEFET
⏎ cover	QT8W6N
⏎ coverage	TiFGK2
⏎ credit	,3la;B
⏎ crown	ZE?RLA
⏎ customer	O5Q4;d
⏎ cut	:?>Va>
⏎ d	=_H:<V
⏎ da	lL77D5
⏎ dagteken	X=OS?;
⏎ daily	iHC<I@
⏎ danach	bV8B:?
⏎ das	;Ed[8A
⏎ data	QS=<HU
⏎ date	7KLP>n
⏎ dated	C89;Hn
⏎ datum	RSDI<Q
⏎ day	BEFN?e
⏎ days	ObEGF;
⏎ dd	EcIKKH
⏎ de	LU7S)X
⏎ deal	E@HDb?
⏎ death	?FXJJ[
⏎ debit	g>1:AT
⏎ debtor	J@AaHA
⏎ dec	O/HV%a
⏎ december	Z9aDE=
⏎ decision	8ELSCa
⏎ declan	[^::9G
⏎ declaration	JbNNN@
⏎ deductible	9aY?FL
⏎ default	cIB;G@
⏎ defendant	YA7ZED
⏎ dein	O8SZC=
⏎ del	U>W>V;
⏎ delinquent	jD:@=E
⏎ deliver	X;5^K8
⏎ delivery	_<JJ6U
⏎ demand	@ALRN^
⏎ den	VUO6DI
⏎ department	R^PJL@
⏎ departure	DBGCIa
⏎ deposit	^<RIEG
⏎ der	Y4PO.S
⏎ desc	MOOaND
⏎ development	aAHKEG
⏎ device	WC[@BE
⏎ dhr	R?VEEQ
⏎ didn't	<>^<<[
⏎ die	H:S^DL
⏎ dies	8QAUXR
⏎ diese	2B[ZGH
⏎ diesel	aI<SI=
⏎ dinner	4cL:<O
⏎ direct	I8Y]A;
⏎ director	>IEHIb
⏎ disconnection	bKI<MD
⏎ discount	cLCDQA
⏎ dividend	>@bBIS
⏎ dl	JfLRJ4
⏎ do	9ML^NN
⏎ dob	?aGCFK
⏎ doctor	XOD@JQ
⏎ document	:[DCJ[
⏎ doe	MaNMO@
⏎ dogs	UG<XW?
⏎ domain	KLM@K[
⏎ domestic	aHMGMB
⏎ don't	VPU7FL
⏎ door	58?EcW
⏎ dossier	U@EYD>
⏎ double	L9@EZY
⏎ dr	TNQ,AS
⏎ draft	aBR<A;
⏎ driv	@dJEI?
⏎ drive	>>a=Ba
⏎ driver	VMOK4K
⏎ drop	TL4S=U
⏎ due	Z%KY'K
⏎ dues	FA;dB=
⏎ during	_CMIN=
⏎ duty	ZTDQ@6
⏎ dwell	IaMNOB
⏎ e	C9DKX]
⏎ ea	FaGGIJ
⏎ each	0MaPDT
⏎ early	8A>AfL
⏎ earn	@dTRA7
⏎ earning	1>n=DJ
⏎ effective	5fBO?D
⏎ eft	T@ZNE8
⏎ eight	W>AJMQ
⏎ ein	Ra?FG:
⏎ einlösbar	6i29H>
⏎ either	GFKNLa
⏎ el	VHQH6M
⏎ electoral	DEDAJc
⏎ electricity	WOR)@T
⏎ elle	RP@VE@
⏎ email	XLH@LX
⏎ emergency	hR<5?D
⏎ emil	cEGGHA
⏎ employee	67l9?P
⏎ employer	/MGL@h
⏎ employment	:QYGIS
⏎ en	X01;XV
⏎ enclos	?BYGHZ
⏎ end	PL99<a
⏎ ending	7X@>Ig
⏎ ends	7R?=f2
⏎ energy	c<M2IX
⏎ engine	a]E?H9
⏎ engineer	HY=OFL
⏎ english	A>FEJf
⏎ enjoy	TNV7<S
⏎ enrolment	aCCFDO
⏎ enter	8a>WTA
⏎ entitlement	:UCEBX
⏎ entity	aBGMN@
⏎ entri	[N@FCO
⏎ er	V:/V?W
⏎ es	Q3?<<i
⏎ estate	[A[:BD
⏎ estimada	TUFW8<
⏎ estimado	8XYLUA
⏎ estimat	MLY@CN
⏎ estimate	aM@ILI
⏎ eur	c@O<E=
⏎ ex	?LWQNV
⏎ exam	a=?G7P
⏎ exchange	@RDSa<
⏎ exclud	IIE>_T
⏎ exigible	bJE@HE
⏎ exp	5_:9Y7
⏎ expect	26g<=V
⏎ expir	Fh20Z&
⏎ expiration	IeNMN7
⏎ expiry	Co?2<?
⏎ extension	FaGED@
⏎ extra	b51<?]
⏎ f	BAKLEd
⏎ fa	@@JGJb
⏎ facebook	ONNaO@
⏎ factura	EB=[CU
⏎ facture	Y5/^5?
⏎ factuur	A<6i?<
⏎ fahrzeug	8iB@B;
⏎ failure	YCD=YI
⏎ fair	?VJCJV
⏎ fall	M3VR:Y
⏎ famili	WGXBF?
⏎ family	K_FS0J
⏎ fancy	YBGRW=
⏎ fare	607f8Y
⏎ father's	F6KVKe
⏎ fax	EJLGMa
⏎ fay	GaKMK<
⏎ fd	<RQWHN
⏎ feb	hE14MO
⏎ february	j8>@3R
⏎ fecha	OEF@:_
⏎ fed	AIbLOB
⏎ federal	@<NFKe
⏎ fee	_1Ag,4
⏎ fees	^B3Q>P
⏎ fence	aGHCKI
⏎ festgesetzt	XAUBE@
⏎ field	aA?>EY
⏎ file	>]S@GQ
⏎ filing	aGAGLD
⏎ fill	@PEFGa
⏎ fin	AfC@A:
⏎ final	[1NVU-
⏎ financial	Z@V=CA
⏎ fine	d,/c6&
⏎ finish	?[IITN
⏎ first	Y#SFYT
⏎ five	>aYFDA
⏎ fixed	KZ>GIK
⏎ flight	:IY<>_
⏎ food	MROQ<O
⏎ for	5M8aO]
⏎ four	cS@A<8
⏎ frau	TO/7DZ
⏎ free	598;v;
⏎ fri	MBBW?V
⏎ friday	=IBGFd
⏎ friend	P=?AYU
⏎ from	2MTR4d
⏎ front	aN?6@Q
⏎ fuel	UJ[GJ@
⏎ full	Q4;T[I
⏎ fully	NCI>F^
⏎ fund	IXV19M
⏎ further	:3W]DS
⏎ fällig	f;-T=4
⏎ für	U.Z*/Y
⏎ g'day	5a=POO
⏎ garage	PCE]J=
⏎ gardenia	MMNBOc
⏎ gas	VZ:?SH
⏎ gaz	O>FVG[
⏎ geachte	[CR35O
⏎ gebühr	dC>>?>
⏎ gebührenbescheid	aF?CEA
⏎ gegen	P@SE[7
⏎ geht	fE<=KA
⏎ gentile	IN:P?Y
⏎ gesamt	fA:=@G
⏎ get	U7:U_?
⏎ gift	8gKX1.
⏎ give	2d<FGT
⏎ given	:fDD@I
⏎ going	E_UHB=
⏎ golden	SALO[@
⏎ good	2jRGH8
⏎ granite	W^CGF?
⏎ grant	+Zg4Z%
⏎ grave	YaABF:
⏎ groet	;aZ@B7
⏎ groetj	[75<<a
⏎ gros	I>e0>L
⏎ ground	d=?IHN
⏎ gst	PJHkK=
⏎ gstin	LNG<K_
⏎ guest	R?=XHO
⏎ gute	;R>Y?U
⏎ guten	GSMM:P
⏎ guthaben	.@n;F?
⏎ gutschrift	><e>?A
⏎ gültig	3r67G-
⏎ h	a?CAGY
⏎ hairdresser	_A?<AV
⏎ half	f:T0Q6
⏎ hallo	PcX+2(
⏎ happy	5_7a9T
⏎ has	C@IIId
⏎ hausratversicherung	CYC9JT
⏎ have	@?AKUh
⏎ he's	b>;>AQ
⏎ head	?XCEHa
⏎ health	S:CDFa
⏎ hear	G?>MGd
⏎ heat	eGDFK=
⏎ hecho	bFDDHF
⏎ held	=TEID_
⏎ hello	PRC[%N
⏎ help	cHFCCJ
⏎ here	VJUOL@
⏎ here's	R@>B]O
⏎ herr	JPZ56L
⏎ herzlich	<BJAJd
⏎ herzliche	P@C[IJ
⏎ het	88l3BL
⏎ hey	WW>KO2
⏎ hi	d>IT<E
⏎ hiermit	4W;[CJ
⏎ high	FALLJa
⏎ hire	m??>A7
⏎ his	[C^IE@
⏎ hiya	YZ>AG9
⏎ hola	-]1aND
⏎ hold	QATWA9
⏎ holder	EoS53#
⏎ holiday	R=^9;R
⏎ home	K89[>_
⏎ hon	Y=?BEZ
⏎ hour	FTQL<T
⏎ hous	N?jBK7
⏎ house	Y>SVFA
⏎ household	aGV>HB
⏎ how	SWERV=
⏎ hr	LUe0A7
⏎ hurry	<><BgA
⏎ i	[N=F;V
⏎ i'll	XD]:@9
⏎ i'm	aM>39Q
⏎ i've	_TACG>
⏎ iban	^:70@a
⏎ ich	a97UAC
⏎ if	ZRR%4a
⏎ ignore	QF>]G9
⏎ ihr	@[NH'X
⏎ ihre	JZN;3T
⏎ il	GhND5=
⏎ im	5]7YCK
⏎ immediately	NAGF_@
⏎ importe	W8LX>C
⏎ importo	H?VZ@>
⏎ increase	>JdFF=
⏎ ine	<Q=6Ad
⏎ inspect	FT=?B[
⏎ inspector	DBGJIa
⏎ install	IPH=ZS
⏎ installation	GAJKLa
⏎ instalment	{/(+8C
⏎ instruction	?TBJGZ
⏎ instrument	N>LIM_
⏎ insur	:tI58A
⏎ interest	e=U";V
⏎ internet	aMH?LP
⏎ interview	W@IWGJ
⏎ inv	LC7j?2
⏎ invoice	a@7[;G
⏎ iron	=LG^CQ
⏎ is	F7VHTa
⏎ issu	U].OI=
⏎ issue	XaIHL3
⏎ it	MBiFJD
⏎ it'll	=Yb=>=
⏎ it's	D2DRa]
⏎ iva	5CB[Cb
⏎ j	YQWTI9
⏎ jalan	BHJbIK
⏎ jan	Y%DG@c
⏎ je	-aXO,K
⏎ job	]PKH3I
⏎ join	=:Z>fE
⏎ jul	;E_AFZ
⏎ july	aQW;K@
⏎ jun	WA[=EH
⏎ june	P4AVH[
⏎ juror	8?SEFh
⏎ just	P]7N@J
⏎ k	7RSVJV
⏎ keep	8EQGMb
⏎ kennzeichen	^==>ET
⏎ keys	QZCVK?
⏎ kia	CKJIa7
⏎ kiara	=WDZKO
⏎ kind	7HBVE^
⏎ kindly	f/GN9G
⏎ kitchen	QYC[G>
⏎ kl	6KFXIa
⏎ kontoauszug	FEEDJa
⏎ kowalchuk	HU[HE>
⏎ ksh	aG7X@8
⏎ kuala	GKLbMG
⏎ kundennummer	LV@>FT
⏎ kwh	RDUCY>
⏎ kündigung	@ZFGCV
⏎ la	9KSK;b
⏎ lancaster	?F<?Mj
⏎ land	IQ=YIM
⏎ landlord's	;^CKHT
⏎ laps	?dJJH>
⏎ laptop	PVCB]9
⏎ large	=DIMT^
⏎ larkspur	TBADa@
⏎ las	V816>e
⏎ last	D]>CXK
⏎ late	X82YGL
⏎ le	IRX@"W
⏎ learn	;>EFbM
⏎ lease	_cDBA4
⏎ leav	L6=7Wf
⏎ leave	ZER46U
⏎ leclerc	aMD;GZ
⏎ left	Pa1a:+
⏎ les	d?98X3
⏎ less	g@JO5.
⏎ let	0N<a:a
⏎ letter	UA:;@e
⏎ letzte	^Z?=D>
⏎ levy	cDAWA5
⏎ licence	Tf4I,9
⏎ liebe	aV1B1O
⏎ lieber	*a_R;/
⏎ lien	_AI@JS
⏎ life	EWA@JZ
⏎ lift	^6B;>a
⏎ line	Q9CLAa
⏎ lis	]FLSJ:
⏎ litr	KHBHa=
⏎ lo	>SC4G^
⏎ loan	OUJX:F
⏎ location	=[OGKT
⏎ lost	bHHEME
⏎ love	WK;UOI
⏎ lovely	TG;YKN
⏎ loyer	XC@VC?
⏎ m	QVR9UC
⏎ madame	^NAC/Q
⏎ madrid	?Q<9Ba
⏎ mail	PR[9JG
⏎ main	ZY:7CQ
⏎ maintenance	[===GY
⏎ manager	<LDVL^
⏎ many	KC?[=U
⏎ march	XNN><P
⏎ marcu	P>G@Ba
⏎ margaret	aR4Q86
⏎ market	?cHLHC
⏎ martha	<MLaJR
⏎ material	JGDX;S
⏎ math	CADETa
⏎ matrícula	XB?BZ>
⏎ maturity	8bOCBF
⏎ max	U?GHL[
⏎ may	XR6^C>
⏎ me	a@ADGO
⏎ medical	HX8PFW
⏎ medicine	C>GXFZ
⏎ meet	[AUA=E
⏎ member	FLe4<R
⏎ membership	ae>41:
⏎ menu	cF@EAI
⏎ merci	=;]EQX
⏎ met	<]BBGU
⏎ meter	f<Y,@C
⏎ michael	_OQFK>
⏎ mid	=HJSH_
⏎ mieter	S>S<FU
⏎ mile	JbJKL<
⏎ mileage	MXX@LI
⏎ min	aFD;SA
⏎ minimum	oI3HA-
⏎ miss	P44]<T
⏎ mit	/j@FLB
⏎ mme	NUSUB9
⏎ mo	?_KKMQ
⏎ mobile	FC?BHe
⏎ mode	>UObK6
⏎ model	;RFDXS
⏎ mon	Y<;S;U
⏎ money	^ELI<K
⏎ monsieur	EY9W>I
⏎ montant	Z/HN5Q
⏎ month	aWN7O=
⏎ monthly	[QD73X
⏎ mortgage	?V6L9_
⏎ morwenna	PGUUL>
⏎ mot	cFHBAJ
⏎ mother's	P8HM[X
⏎ motor	>kJ=J4
⏎ mountain	aLMFOF
⏎ move	26V>Hg
⏎ mr	EMO7Ha
⏎ mrs	fKJ<<C
⏎ ms	JV;Q3Y
⏎ municipal	aYMFO9
⏎ must	FbAIV0
⏎ mwst	]ES>B?
⏎ my	a1@F<_
⏎ n	<eHQKF
⏎ nach	c;N8@@
⏎ nachzahlung	]B=TDB
⏎ name	.rAD-Q
⏎ named	?OGGHZ
⏎ nationality	IiKIK8
⏎ nd	iA8=AO
⏎ ne	N@ISKU
⏎ need	cGFA@H
⏎ net	E6xA5-
⏎ nett	CHW_K?
⏎ netto	06p6?:
⏎ neuer	6<YQBW
⏎ new	Y">RGe
⏎ next	M2TM4[
⏎ ni	F@NONb
⏎ night	M3O8WX
⏎ no	"GHdFa
⏎ nobody	VaEEG>
⏎ noch	Va>G<B
⏎ nom	N]GC@D
⏎ nombre	G?IGLb
⏎ nomination	DDDGFf
⏎ nominee	:aCEKO
⏎ none	6V@]BQ
⏎ normal	F;J@Ra
⏎ north	@:GGAe
⏎ nos	8WYK;R
⏎ not	QWG"^B
⏎ note	l@:2MK
⏎ noth	387lMW
⏎ notic	aBGIKF
⏎ notice	WGGS9S
⏎ notre	IXAaA:
⏎ nous	2;_^>R
⏎ nov	A:*TKd
⏎ november	S6a:?U
⏎ now	HP@_HI
⏎ nur	689Cj=
⏎ nächste	6E45;h
⏎ o	>KGKF^
⏎ ob	ACHDJe
⏎ objection	gKD<NB
⏎ objet	cCIEID
⏎ oe	?BGbDQ
⏎ of	ULDH5]
⏎ off	8V=X8[
⏎ offence	e<>LHI
⏎ offer	*+25tA
⏎ office	U<=<Cf
⏎ ohne	Wc3898
⏎ old	F)WHCf
⏎ on	k>J.PJ
⏎ one	aV2FMG
⏎ online	ZVJWB=
⏎ only	f:5:W9
⏎ op	G0-IUd
⏎ open	=G?=Jn
⏎ operat	]QKKI<
⏎ option	i=GADD
⏎ or	T@@;B_
⏎ order	:C^Ki9
⏎ ordinary	?@_CRO
⏎ original	CMQaF@
⏎ ot	AIaPJB
⏎ our	U4>=gU
⏎ out	Q26^:Q
⏎ outstand	E7aa>,
⏎ outward	@^>2=_
⏎ over	RC@Ca<
⏎ overdue	[C<ZE5
⏎ overtime	6A^EIO
⏎ owe	[@IMJU
⏎ owing	>@LbCN
⏎ owner	Ma2a=,
⏎ p	CTZ?=U
⏎ paciente	T6;P?Z
⏎ pack	aW;D>H
⏎ page	EGJ:Cd
⏎ pague	fD=8Y9
⏎ paid	"@U~&D
⏎ pan	U>KSHV
⏎ paper	=KBAEc
⏎ para	c863[=
⏎ parcel	M@VKAV
⏎ parent	E:?WCa
⏎ parish	:>HH[a
⏎ park	K?3ZQY
⏎ part	S7W8@[
⏎ passenger	R>=F=_
⏎ passeport	F:ICJi
⏎ passport	H[7-8[
⏎ passé	LW:9UN
⏎ past	];:=BX
⏎ patient	NN5MEa
⏎ patient's	M?MMOb
⏎ pay	r*X"CD
⏎ payable	Z-n.*,
⏎ paye	BFaHJA
⏎ payment	T1eW87
⏎ payout	;DeCC:
⏎ payslip	@CeGI<
⏎ penalty	UJ5Y?L
⏎ pensioner	KCa9;T
⏎ per	9?QdCG
⏎ period	Da8FNX
⏎ periodo	N*VY3G
⏎ permission	Y_EJM9
⏎ permit	SjK89+
⏎ personal	U]BSD<
⏎ petal	FLMnJ7
⏎ peter	=AJ@Cg
⏎ phone	JFEFJb
⏎ photo	Xb;:B?
⏎ pick	=<_WS;
⏎ plac	U?FI^;
⏎ place	JDHJJf
⏎ plan	YFSH<L
⏎ plate	_V=H8?
⏎ plazo	F=<a??
⏎ please	[CDJ:[
⏎ plot	EZHa:E
⏎ plus	DI]@QK
⏎ pm	XOIUL@
⏎ pnr	C>C>Gd
⏎ po	eV@DK@
⏎ point	KLNfN=
⏎ policy	FjDK<?
⏎ policyholder	Fd>?@G
⏎ poll	AFIKKa
⏎ pop	U@Y>8Z
⏎ por	6X>=]S
⏎ porto	Z=FADa
⏎ pos	;VGaGI
⏎ position	I?RKKa
⏎ pour	6H@GfL
⏎ premis	:iBEIE
⏎ premium	j?/UA=
⏎ prepaid	C]5V?;
⏎ previou	mAO=GE
⏎ pric	@?ECc>
⏎ price	>%QFeS
⏎ principal	dP14=Q
⏎ print	BPGaS=
⏎ private	AaNFLF
⏎ pro	aDAJFB
⏎ probate	;LbHNK
⏎ process	JaZCH:
⏎ prochaine	WFD<FW
⏎ product	5a@:Db
⏎ promoción	;:;?i;
⏎ promotion	CCIH_@
⏎ proof	X=CE@b
⏎ property	VSU:>K
⏎ proprietor	AaKFLH
⏎ protect	>]FBCQ
⏎ protection	AZDBY?
⏎ provider	AMW@MV
⏎ próxima	KZEYG:
⏎ pt	DAK?Mg
⏎ purchas	O^BXC2
⏎ put	<RBZGT
⏎ période	bCHGJE
⏎ póliza	U];M=7
⏎ q	?EHJHc
⏎ quarter	q=>6?:
⏎ quarterly	BB^YJ>
⏎ queri	bBFDK;
⏎ question	URQO@@
⏎ quick	bAIFGA
⏎ quotation	7:GBk<
⏎ quote	?BWBc4
⏎ r	P1^Y<B
⏎ rate	P__L8%
⏎ rating	V]MLJ?
⏎ ray	QNe080
⏎ re	UaG[3.
⏎ reach	;DT^FQ
⏎ read	]E7H6Y
⏎ ready	Y78]6/
⏎ real	SD<JCZ
⏎ reason	M]=TEO
⏎ rebate	3@_[EA
⏎ receipt	@2Mr5=
⏎ receiv	#3Mv:J
⏎ rechnung	_4+a14
⏎ rechnungsbetrag	fGB;AF
⏎ recibo	2@WaAR
⏎ recipient	EaBE?E
⏎ record	>FcCKF
⏎ redeem	:[8=_>
⏎ ref	<GK]QM
⏎ reference	U:KP[>
⏎ refill	A[=_D8
⏎ refund	"9x/9M
⏎ refuse	jKF9M=
⏎ reg	VLWN=;
⏎ regard	Ma[@A2
⏎ register	4dQ4;V
⏎ registration	Wb?3<C
⏎ regular	=HeKNA
⏎ rehearsal	=BHJBe
⏎ reimbursement	>V]ELI
⏎ relevé	R<QL?U
⏎ relief	=E[aLA
⏎ remain	2]CbA5
⏎ remark	FcIBDH
⏎ remember	LaJLC@
⏎ remittance	6Da=Ha
⏎ renew	Dt@67'
⏎ renewal	UT3R8J
⏎ rent	^IHV5?
⏎ repa	kAD7GA
⏎ repayment	WXLAC@
⏎ replace	gBI>I=
⏎ replacement	WK1T<U
⏎ reply	=?;:eX
⏎ report	@*3U0j
⏎ request	4BZACb
⏎ reservation	aFE<GI
⏎ reserve	KCBU^=
⏎ resident	Pe=;4G
⏎ respect	WPW8J<
⏎ reste	O9.b>6
⏎ restmüll	P?DDB]
⏎ result	FJI:Na
⏎ retailer	A=FD]X
⏎ retainer	[G=UG=
⏎ retirement	>E=DKe
⏎ return	?FGBLd
⏎ rev	N>E[GW
⏎ review	:OFFFc
⏎ ridgefield	B^K;NX
⏎ right	NW@@<T
⏎ ring	BI>EY[
⏎ rn	VUJZJ?
⏎ road	<MAUI^
⏎ roll	d:BAQF
⏎ roof	V@A;A]
⏎ room	CT:N7a
⏎ round	IKJeHI
⏎ route	Z;?=_F
⏎ rue	J@B;[W
⏎ runs	;PEASY
⏎ rupe	=FSUKX
⏎ safe	GUE]I7
⏎ salary	47gBDO
⏎ saldo	H<b?@@
⏎ sale	=3eE[A
⏎ same	IC@[HW
⏎ sample	PcFBF?
⏎ sans	;WGBa=
⏎ sat	@9@U]P
⏎ saturday	2>ATT]
⏎ sauf	dFK@JB
⏎ save	FEGHaD
⏎ saving	D[<KNW
⏎ scan	B_HHR@
⏎ schade	8a@GFS
⏎ schaden	P8b:I<
⏎ schedul	WOY@C:
⏎ school	Y7<a@J
⏎ se	3;aI9[
⏎ season	Q^BP<8
⏎ seat	SRQ6Z<
⏎ second	k<GA2C
⏎ secretary	dEAFL>
⏎ section	@aLRMO
⏎ security	GX_8=E
⏎ see	14J^^U
⏎ seen	WZIJJ?
⏎ sehr	EKNR-T
⏎ seksyen	MOOaOC
⏎ selangor	IMMcNB
⏎ self	JEO=La
⏎ send	Q1V3KU
⏎ senior	KLU<WO
⏎ sep	aUJ=LD
⏎ serial	Dp@<5+
⏎ serv	ZUE]H6
⏎ servic	FQ?2Ib
⏎ service	X]9T;9
⏎ session	@;W>Ab
⏎ settle	hC?CB?
⏎ settlement	_?R8<H
⏎ sewer	aLHGME
⏎ sewerage	aNKCMD
⏎ sex	<NC@@_
⏎ shall	>dLMIC
⏎ shar	7<Z>B]
⏎ sheet	BFJKGa
⏎ ship	]GJ>JN
⏎ shipp	MVJ@FY
⏎ shoe	>AHZKa
⏎ shop	;YCFBY
⏎ should	LLUE<W
⏎ show	<JH1dM
⏎ si	Ra33>T
⏎ sibl	dIC=FB
⏎ sie	A]SOV5
⏎ sign	'J1:Ps
⏎ signature	@DETC^
⏎ simon	:[AUEV
⏎ sincerely	:TECJa
⏎ single	QXHVJ<
⏎ sink	dHIEL=
⏎ sir	HgCGI7
⏎ sister	FA;e?F
⏎ site	HDQD<_
⏎ six	d<?8OR
⏎ so	H@^]>6
⏎ sold	:BQENa
⏎ solde	H6ZQ=R
⏎ somme	iHF9G?
⏎ son	:O;VG[
⏎ sorry	E,]U6X
⏎ special	<FL[a:
⏎ specimen	CSJ@Ga
⏎ spend	5d@4X0
⏎ spring	a2O2RF
⏎ sr	ILLdMB
⏎ st	T=TI>U
⏎ staff	=WYaG<
⏎ stamp	aBO0@[
⏎ stand	cS@8@L
⏎ start	"hA*f>
⏎ statement	Y*JG;[
⏎ station	>]IGIN
⏎ stationnement	PBF[B@
⏎ statu	1TSfF1
⏎ stay	?bUSD0
⏎ steve	ZGZCB@
⏎ sticker	aEFMKD
⏎ still	Z55_78
⏎ stop	a:S?AN
⏎ street	:CFBEi
⏎ strip	=?DAaZ
⏎ struggl	cCGHGC
⏎ student	^IMTE7
⏎ su	Kb[H5*
⏎ sub	1bCaIP
⏎ subject	H3RHXZ
⏎ submission	AN]@BR
⏎ subs	^AGVD=
⏎ subscription	fH84;N
⏎ subtotal	g<DQDF
⏎ suite	R;_8CJ
⏎ sum	T[>Q8D
⏎ summe	^CRA??
⏎ sun	C9CUaG
⏎ sunday	R?G^Q:
⏎ sunny	^FKIV@
⏎ supplementary	a:T?I;
⏎ support	aaKGI6
⏎ surgery	AELCMd
⏎ survey	FEICDc
⏎ swap	@DB@Gc
⏎ t	LT>]?G
⏎ ta	WU?T:1
⏎ table	WHJcK9
⏎ tag	=aE>V<
⏎ take	U[AR4B
⏎ taken	EQ<a>N
⏎ talk	=aEIER
⏎ taman	LNNjO<
⏎ tax	R;PaEF
⏎ taxable	;IaEL[
⏎ taxe	h=V.Q<
⏎ taxpayer	h8NNF7
⏎ tds	=CaAGQ
⏎ te	hZ6/9;
⏎ tea	G=F[=Z
⏎ tel	?EIiJO
⏎ telephone	>HKNNb
⏎ tell	6YZC:U
⏎ ten	aX>O<:
⏎ tender	DLEcG?
⏎ test	9T?A>^
⏎ text	<A[?[M
⏎ th	RG<>WV
⏎ thandi	_LB?S<
⏎ thank	@ARgAH
⏎ that	Q>2d?=
⏎ that's	R9aRE<
⏎ the	ORTD>R
⏎ then	XK8IXF
⏎ there	?FcW8K
⏎ there's	]RQB:@
⏎ thereafter	bAFCKG
⏎ these	4AWJ=e
⏎ they	;fJ<><
⏎ this	.O5_Ik
⏎ three	RD7=ZR
⏎ thursday	bTF?E=
⏎ ti	DVG9IW
⏎ ticket	)SR[U?
⏎ tie	aIDCEJ
⏎ time	I^WJ=I
⏎ tip	K=BU=Z
⏎ title	;9F?Gk
⏎ titular	YY69?L
⏎ to	XRQB;J
⏎ token	<?AbNP
⏎ toll	S=MQAT
⏎ top	R3:a5S
⏎ tot	NW7Q<P
⏎ totaal	ND8]AA
⏎ total	_:Ca@L
⏎ totale	L78aHI
⏎ tow	fCDH=?
⏎ town	2K]@<Z
⏎ trade	:XA?WT
⏎ transaction	F@@SKb
⏎ transfer	B<TVKW
⏎ transport	WPAaC0
⏎ travel	CQ_>Y?
⏎ treat	@=E@Ua
⏎ trial	ISA>SV
⏎ try	AEERaK
⏎ tu	S]5;@N
⏎ tuition	Z13]AF
⏎ tv	V@FDFa
⏎ tva	]@<9DT
⏎ twelve	>GGJcB
⏎ two	bK;L:O
⏎ type	:b>GRG
⏎ u	;/aOD_
⏎ uiterste	WA>W@D
⏎ un	'G_J5_
⏎ under	BFUS>]
⏎ underwritten	FaNLO@
⏎ une	GCFB9b
⏎ unles	fO?:GB
⏎ until	5IJH[U
⏎ up	Z>@FSR
⏎ upon	>^IINU
⏎ usa	F2A?@j
⏎ usage	fWF:H>
⏎ use	CT38]S
⏎ user	aHN[N=
⏎ uw	LYHD/N
⏎ vaccine	D:KJHd
⏎ valable	=b=;a3
⏎ valid	"X"NdC
⏎ validity	IaIGK@
⏎ valuation	d7S:E;
⏎ value	6N]<Aa
⏎ van	@W?Ga8
⏎ vat	ZA=;CX
⏎ vehicle	?s4M6;
⏎ versicherungsnummer	V>a9G<
⏎ vessel	KWA]B;
⏎ vet	AQGD@]
⏎ veuillez	RK[:CJ
⏎ vi	EJKAJa
⏎ vin	9YD6Fa
⏎ virement	8?j5>>
⏎ visa	,_:o<D
⏎ void	5bJ9S8
⏎ vom	HE?9aW
⏎ voor	_W==B9
⏎ vos	<ZTIJQ
⏎ votre	3iWR:>
⏎ voucher	=ZD:NR
⏎ vous	VFLW/J
⏎ vroom	HMZUK=
⏎ want	EV:>e.
⏎ ward	=?K=Jc
⏎ warmly	VAD?WT
⏎ was	MB3f>F
⏎ washington	=DMKNe
⏎ water	Y.+PG^
⏎ ways	aHGJKK
⏎ we	Q9XW/T
⏎ we'd	S=N3JZ
⏎ we'll	E)_Q"d
⏎ wear	<@GHGd
⏎ website	@LIMN_
⏎ wedd	ca==>7
⏎ week	bBBIOD
⏎ weekend	>aHIR@
⏎ weekly	M=c;EA
⏎ wegen	<X=DEa
⏎ welcome	>A]FRS
⏎ wer	^=AEIP
⏎ what	GKaF;M
⏎ when	<]bL6G
⏎ white	JYM]H@
⏎ who	@IK>Df
⏎ wie	4T>aDP
⏎ wij	P9PX;6
⏎ wilt	NaAJI:
⏎ window	>AFW[L
⏎ winter	R00Y_I
⏎ wir	FCKY.Y
⏎ with	T3NcV<
⏎ withdrawal	W<:=Ed
⏎ without	aC?DIR
⏎ work	D<<B<n
⏎ worker	=bV:CF
⏎ written	YVHGL@
⏎ x	F1Za<R
⏎ y	<6Y@B^
⏎ you	a@QW9I
⏎ you'd	VH[8HF
⏎ you'll	@DgI/Q
⏎ you're	XDSG4U
⏎ you've	=bHR;I
⏎ your	QWWN"N
⏎ ytd	DKaLMA
⏎ zahlbar	]1WBA3
⏎ zeitraum	[@KRC;
⏎ zrl	JNNaN>
⏎ zum	QF?BBZ
⏎ £	r"D]B"
⏎ à	_ZE"@<
⏎ échéance	P[;VA2
⏎ €	Z"YMKG
⏎ ⏎	F;>P6|
令和	B2452k`,
};
