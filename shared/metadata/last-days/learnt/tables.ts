// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.254, 0.576, -0.032, -0.053, 0.147, 0.85, -0.036, 0.02, 0.114, 0.064, 0.11, 0.433, -0.129, -0.078,
    -0.297, 0.773, -0.159, -0.236, 0.342, -0.014, -0.055, 0.211, -0.012, 0.079, 0.159, -0.117, 0.032, 0.181,
    -0.006, 0.138, 0.341, 0.886, -0.097, -0.094, 0.156, -0.264, 0.372, 0.032, -0.196,
  ],
  [
    0.858, 0.037, 0.437, -0.006, 0.009, -0.055, 0.576, 0.076, -0.016, 0.148, -0.126, -0.091, 0.36, -0.129,
    -0.092, 0.034, 0.195, 0.098, -0.342, -0.023, 0.584, 0.059, -0.247, 0.138, 0.024, 0.049, 1.24, 0.095, 0.18,
    0.088, 0.633, -0.164, 0.72, -0.252, -0.302, -0.773, 0.339, -0.152, -0.21,
  ],
  [
    0.065, -0.102, -0.122, 0.464, -0.103, 0.01, 0.048, 0.035, 0.011, 0.052, 0.221, -0.145, -0.162, 0.575,
    -0.021, 0.146, 0.056, 0.407, 0.07, 0.053, 0.058, 0.569, -0.036, -0.134, 0.311, 0.379, 0.321, 0.296, 0.408,
    0.246, 0.752, 0.074, -0.098, 0.315, -0.05, -0.068, -2.671, 0.473, -0.223,
  ],
  [
    -1.627, 0.017, -0.052, -0.019, 0.161, -0.05, -0.1, 0.069, 0.074, -0.048, 0, 0.134, -0.056, -0.118, 0.568,
    0.02, -0.056, 0.064, 0.411, 0.187, 0.158, -0.193, 0.34, -0.018, -0.178, 0.102, -0.606, -0.202, -0.16,
    -0.182, -1.094, -0.071, 0.005, -0.011, 0.622, 0.485, -0.202, -0.36, 0.182,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.0527,
  lines: `a:!	#5A|
a:#	@-Gx
a:$	aF3R
a:%	IU1T
a:.	HBKd
a::	5LId
a:?	|4<9
a:a	BO:c
a:aa	DGLc
a:aan	;MWQ
a:ab	eH4E
a:abbuchen	=JKc
a:about	?aDT
a:abzug	hBC7
a:accept	cHEC
a:acces	_=DO
a:account	ZF]@
a:ach	0KLo
a:acros	:AHi
a:action	]>WB
a:add	aSDA
a:added	K;A^
a:adjust	BKOa
a:adjustment	?IJb
a:adult	DBIb
a:advance	[5ES
a:af	f:@E
a:affect	;CLg
a:afresh	DeG:
a:after	MhG<
a:afterward	>a6N
a:again	>J,d
a:against	T>UI
a:agency	gVA:
a:agent	HaFF
a:agreement	CX>V
a:ahead	KJ=Y
a:al	6IBo
a:all	5C=n
a:alle	83bI
a:allergi	BFd<
a:allow	K->m
a:along	K:@c
a:already	1+7z
a:als	:EGi
a:also	_CU:
a:altri	>=?e
a:alway	hD?8
a:am	#UO]
a:amazon	AKLa
a:among	G<Kd
a:amount	j<<@
a:an	RUU>
a:annual	>BEj
a:another	8sD7
a:answer	A@Ae
a:anyone	dB@@
a:anyth	:Q?e
a:appear	F@E_
a:appli	@?>i
a:application	KQd:
a:apply	(mFC
a:appointment	>IZX
a:approv	52@t
a:april	>BLd
a:are	=]_C
a:aren't	==Af
a:arrear	gLI:
a:ash	KM=d
a:asked	:_?U
a:assessment	<ZHR
a:at	9HSa
a:atm	AHId
a:attend	ZG8U
a:au	SH4Y
a:auction	a=Y5
a:auf	O,0d
a:auntie	8AaI
a:aus	3ULV
a:authority	FdI<
a:auto	=PIW
a:automatic	ALMa
a:avoid	HfX=
a:award	CGKa
a:away	?IJd
a:b	SD:V
a:baby	C>Ba
a:badge	U<CU
a:bag	SX:N
a:balance	;M>k
a:band	]@5P
a:bank	P;+^
a:base	=>Jj
a:batch	<8<l
a:bear	86=m
a:become	7a@L
a:been	8??q
a:beer	CHLa
a:before	Ia6N
a:begin	Y]_2
a:beginn	8EKi
a:beglichen	BBDd
a:being	b]<6
a:beitrag	9KKh
a:below	dB??
a:berlin	DEAa
a:betalen	C?Ff
a:between	G;Ma
a:beyond	BjD7
a:bezahlt	ACGa
a:bij	87YY
a:bill	;RYR
a:birthday	@[?U
a:bis	S&7d
a:black	>@[P
a:bles	g:C@
a:blue	aC:N
a:board	7B=m
a:bond	:^>N
a:bonu	99Kj
a:book	JZa?
a:borrow	D9Ka
a:both	Bbc3
a:branch	JS?V
a:bras	GIBc
a:break	BEAa
a:breakdown	EjJ6
a:bridge	?CJd
a:burst	CCLb
a:bus	CCEa
a:buse	F@Ib
a:busines	cCB@
a:but	F.5t
a:buy	;V;T
a:by	<D0t
a:c	'E(u
a:ca	AELc
a:cake	bNI@
a:call	I06i
a:came	0@?v
a:can	GaPC
a:can't	[V]2
a:cancell	%L7r
a:cannot	BdD?
a:car	@[PH
a:card	aV,B
a:care	5]@P
a:caretaker	E?Id
a:carri	:V_D
a:carry	9aRE
a:cash	I)-g
a:ce	=<@k
a:centre	8F>j
a:chang	?a3Y
a:change	S;BZ
a:channel	DaLA
a:chapel	FJKa
a:charg	SY7K
a:charge	[]0A
a:charity	6AgA
a:chat	:LAi
a:cheer	9C=j
a:chequ	Z>[=
a:chf	=CHg
a:chp	AFFd
a:christma	KA7c
a:chèque	b=;C
a:city	=DIg
a:claim	/nE?
a:clas	7>XV
a:clause	[:F]
a:clean	a<GU
a:clear	U=@T
a:client	aW;?
a:clinic	>6:l
a:clos	7B_a
a:close	L45i
a:clubhouse	?KaJ
a:coach	A4TX
a:code	)SZ[
a:collect	ZN;J
a:collection	Q:UQ
a:colour	;_;S
a:com	FCLe
a:combo	GEIa
a:coming	aSg+
a:commission	<ALg
a:communication	dHH=
a:community	;F>e
a:company	;BOd
a:complete	:?RW
a:completion	EaNA
a:compte	_C>F
a:concert	>DFc
a:condition	FBHe
a:consult	CDHa
a:contact	9;Gj
a:content	aBHE
a:continue	@_LD
a:contract	5l9<
a:corner	G?Ib
a:cost	VF3U
a:could	2@<n
a:council	C?_F
a:count	S6aG
a:counter	_ZG=
a:county	5T>a
a:course	=_b7
a:court	T5SP
a:courtroom	@DDe
a:cover	PX3J
a:coverage	AdD?
a:cr	/HFp
a:credit	#YEf
a:cross	;@Eh
a:crown	ABHg
a:cuenta	ZC:K
a:current	;9Mm
a:currently	K:Lg
a:customer	;AAd
a:cut	a4EO
a:cylinder	X=AX
a:d	A=Hh
a:da	@^LS
a:daily	4?af
a:damit	E=T]
a:danach	Je:8
a:dann	c>?A
a:dark	AELa
a:das	gS<9
a:dass	]XD;
a:day	aOCD
a:days	>EQ_
a:de	43[g
a:dead	;gK>
a:deadline	GA>a
a:debit	T16Y
a:debt	aI_5
a:december	<>Hg
a:deductible	?WHR
a:del	_O6I
a:delay	9;Ik
a:delet	7]H[
a:delight	FJIb
a:deliver	VU[:
a:delivery	[<8V
a:dem	^84N
a:den	U;PM
a:dental	?aJC
a:dep	DJHb
a:deposit	>M:e
a:depot	EHIb
a:der	M.Ja
a:design	?FFc
a:desk	Qa<B
a:destroy	>Ie7
a:detail	LK@W
a:did	94>q
a:die	2I:i
a:direct	]6BM
a:disconnection	aMKA
a:disregard	7DIk
a:doctor	BY[@
a:document	B:YV
a:does	Lc<M
a:dog	GDHa
a:done	<QVU
a:door	9;9p
a:dr	a3AG
a:drink	>?=h
a:driv	Yd>5
a:drive	Ga7N
a:driver	e???
a:drop	B><h
a:dropp	[>HJ
a:dry	1G;i
a:du	NS<U
a:dublin	HFEd
a:due	W71Y
a:dues	SC?T
a:duty	>JKd
a:dwarka	FJKa
a:día	aaA>
a:e	60Nn
a:each	cBEB
a:earlier	XN@M
a:early	4S[N
a:easter	Y;9U
a:een	-LVV
a:effect	C?Ke
a:effective	@ZJM
a:eft	aLM?
a:ein	dE7I
a:eine	9O_F
a:einen	;TD_
a:eingeht	gA>:
a:eingezogen	^8AE
a:el	W(GW
a:electricity	AFKa
a:electronic	7<aP
a:else	bWN-
a:email	>W[E
a:emergency	9=Gm
a:employee	FCFd
a:empty	ChBD
a:enclos	5QKX
a:end	C^:J
a:endet	:DDf
a:endorsement	GFNa
a:ends	0TKT
a:engineer	@XHO
a:enjoy	><@g
a:enough	SF@S
a:enter	f@F<
a:entfällt	8EaQ
a:entre	CD>e
a:entri	;VFP
a:entry	:=Bi
a:envelope	Y^a1
a:equal	aLLA
a:er	=S6a
a:erhalten	5XAT
a:error	7:Bm
a:es	@UCW
a:est	*.5z
a:estimat	J;He
a:et	XX"M
a:eur	U8^D
a:euro	d>E@
a:even	BEeC
a:ever	J;@_
a:every	aH>K
a:everybody	-XHe
a:everyone	ACGd
a:everyth	B9Fd
a:exam	]VB?
a:example	3A?n
a:exception	pA^)
a:exit	9]GM
a:expect	ZI?P
a:expir	9k:<
a:expiration	CIKb
a:expiry	:DJf
a:extend	?cG@
a:extra	Z<9U
a:f	1@Hg
a:fail	aSI9
a:fall	Qa>G
a:fancy	5aCM
a:fare	j1BB
a:faute	XG]=
a:fee	EA@d
a:fees	'U<e
a:female	>>@c
a:fetch	9UDa
a:fifty	<;Im
a:file	lK-C
a:final	;a:L
a:find	_A9O
a:fine	k?C9
a:finish	18Ct
a:fire	@>=f
a:first	C6Ci
a:fish	A>V]
a:fitt	8GGg
a:five	6QG_
a:flat	N@VO
a:floor	F=WT
a:fob	7eHB
a:follow	MO0X
a:for	D>Dg
a:forfeit	Sc=7
a:forget	aJBF
a:form	3H_N
a:forward	8=@m
a:found	WM>O
a:four	8<@o
a:free	">M{
a:fresh	?aEB
a:fri	X^9A
a:friend	7N_E
a:full	PTc>
a:further	RV8P
a:fällig	dWV+
a:g	;6=i
a:gal	EFGd
a:garanti	cF<C
a:gas	a?AJ
a:gate	JO6Y
a:gb	;R<V
a:gebühr	GEFa
a:general	CBEb
a:geschlossen	F;Ee
a:get	<A@l
a:gets	<WAa
a:getyourguide	DEAa
a:gift	7?>l
a:giro	dLL=
a:give	8a1Y
a:given	'aTT
a:glas	J9=a
a:goes	[Id1
a:going	aTA?
a:gold	=ZCO
a:gone	3UaF
a:got	F9XZ
a:grab	YF:T
a:gracia	T8<V
a:grade	>>ZZ
a:grant	IBKa
a:green	>_;Q
a:ground	=FW]
a:guarantee	@SHU
a:h	(FZ[
a:ha	88=m
a:haben	30<t
a:had	?D]R
a:half	U5NR
a:hall	E5]O
a:hand	ZW<B
a:happen	R:7_
a:has	J7Ah
a:hasta	>:Be
a:hate	X^I9
a:have	aIQ@
a:having	W:@]
a:hcp	GEIa
a:he	>HTY
a:hear	Ba;L
a:held	:JJe
a:help	bAJB
a:hence	?MH[
a:her	aHT>
a:here	DP7a
a:het	@VZA
a:high	DJGa
a:him	9?Jj
a:hire	6Q?^
a:his	[5=W
a:hold	?,[[
a:hope	H5>i
a:hospital	6=cF
a:hotel	_E>H
a:hour	0[_H
a:house	5O=a
a:how	]<RF
a:hrs	S,6d
a:html	LJAb
a:hut	KH^@
a:höhe	6KIk
a:i'll	a15R
a:i'm	dQ5C
a:i've	P;I]
a:ich	S?OS
a:id	=W?X
a:if	aMP=
a:ignore	[;FN
a:ihnen	BCIa
a:ihr	=TF[
a:ihrem	S?OP
a:im	T6[H
a:inc	EGLe
a:incl	QV@K
a:includ	0_;R
a:include	EJBb
a:income	:JAb
a:increase	iLL8
a:instalment	aILB
a:instead	T9OU
a:insur	?nF4
a:insurance	WQ=L
a:interest	Xd7@
a:into	Po65
a:invitation	<FFf
a:invoice	T?BY
a:is	?I>h
a:isn't	,a7^
a:issue	e>O<
a:ist	2GRd
a:it	6eUI
a:its	^L8L
a:j	?FHc
a:jan	:@Dl
a:january	B@9j
a:je	aS5D
a:joan	9JDg
a:job	B[=Z
a:join	88?n
a:just	0Y;T
a:k	N:?]
a:keep	VO@M
a:key	<QJS
a:kg	BFFa
a:kinderen	?=T[
a:kitchen	G?Bc
a:km	9CRZ
a:knee	CGHb
a:konto	S8;Z
a:kontostand	<AFc
a:kwh	.PDb
a:können	_@;K
a:kündigen	W^?;
a:kündigung	BY]6
a:l	<S=Z
a:l'amende	b;2U
a:la	c6^;
a:land	8BDl
a:landlord	eVF8
a:lange	;g:?
a:las	UR3N
a:last	V+Ae
a:lastschrift	eDF=
a:late	Y4LL
a:later	[_:?
a:lawn	a@JW
a:le	^<>Q
a:lease	>]BH
a:leav	OG8Y
a:leave	WM8P
a:left	%ZSW
a:les	@VXG
a:less	.YAd
a:lesson	7:Ij
a:letter	QM4V
a:level	GKHa
a:levy	@FLb
a:library	b?:I
a:licence	[]B:
a:licens	759l
a:life	7<?p
a:lift	@HPa
a:light	K=A]
a:like	2]La
a:lindqvist	BiF9
a:line	LY5S
a:link	6[Ab
a:lisbon	FFDc
a:list	_Q'M
a:little	a@AM
a:live	T6<Z
a:loan	BEJc
a:lock	Ze<6
a:lodge	9U>_
a:long	Z8A]
a:longer	@m:<
a:look	@X4V
a:lose	Gd>:
a:lost	9q-9
a:lot	:;Jh
a:lovely	C>He
a:ltd	=KH_
a:lunch	?F?f
a:m	"NR[
a:made	Y<8V
a:mail	=H:l
a:main	HGGa
a:maine	UD<P
a:maintenance	=ZIK
a:make	fSU/
a:maken	cG@=
a:male	>7=g
a:man	[@;W
a:manor	>JDd
a:mar	=AFg
a:marri	>;@e
a:material	T@FQ
a:matter	m:>=
a:maturity	?NaP
a:may	T>C]
a:mean	a<BI
a:meer	?[?K
a:mehr	=IEd
a:member	QQ;P
a:menu	G@Ha
a:meridian	^aJ9
a:met	CV9[
a:mile	AAKd
a:mind	8UXP
a:minorée	ALMa
a:minut	=J6k
a:mit	*KNj
a:mon	NZ&Q
a:monday	M?@a
a:monthly	@^AN
a:more	J[8O
a:morn	I:;a
a:mortgage	P^@D
a:move	&]0S
a:moved	WH6]
a:mr	0P7b
a:mrs	H[>M
a:ms	6:9m
a:mum	aB;K
a:must	OaA@
a:my	W:9Z
a:möglich	C?b@
a:n	a':O
a:naar	6?f?
a:name	9f0Q
a:named	QO9U
a:nd	<?bF
a:ne	R_H9
a:need	;V]K
a:neighbour	JJEa
a:new	GZ1T
a:next	?[^C
a:nicht	-ZWR
a:niet	.^1V
a:night	-P8b
a:nil	#<=}
a:nine	=UVO
a:no	?RCZ
a:noch	e?L>
a:non	;==i
a:none	=];L
a:noon	"F[_
a:northbound	?HKd
a:not	MS=U
a:noth	'MHl
a:notice	]^><
a:now	E=.f
a:number	VQ/R
a:o	]:>T
a:o'clock	Q:8Y
a:oct	GGKa
a:oder	a>6K
a:off	HQ>Z
a:offert	FEHa
a:office	UK>T
a:ohne	aT=>
a:old	*]7S
a:om	NZ7K
a:on	cGFF
a:once	RC@W
a:one	5RGZ
a:ones	;@Y]
a:online	ZF0Y
a:ons	;;_L
a:ontvangen	:ADg
a:op	?a%Z
a:open	a6+T
a:option	4OCh
a:or	c[a"
a:ordinary	?]KH
a:original	=QNW
a:ort	CGHb
a:other	[QS?
a:otherwise	VZ].
a:ou	dGAC
a:our	HW'X
a:out	W9gB
a:outside	[;W@
a:outstand	5;Fk
a:overdraft	ECKa
a:overleaf	P?<_
a:owed	HBIa
a:own	SU@L
a:owner	3b>O
a:p	?-_O
a:pack	:<El
a:page	Q49]
a:paid	B"Dr
a:paint	=B]O
a:pancak	HICa
a:paper	h85J
a:par	ER6]
a:parent	3@bK
a:park	A8_N
a:part	%SdD
a:pas	cAEF
a:passport	KG4b
a:pay	r%DB
a:payer	c=4T
a:paying	>DTa
a:paynow	CFLa
a:penalti	TE_>
a:penalty	[9=M
a:penny	aDJG
a:pension	;<]a
a:per	^*2a
a:permission	:s=.
a:permitt	DH;b
a:ph	GIKa
a:phone	NaK@
a:photo	?aGH
a:pick	<d>C
a:pin	E?Ib
a:pipe	CCLb
a:plac	QY>M
a:place	_7MN
a:plan	SbI>
a:plann	<FaK
a:platinum	DBLa
a:play	LbAA
a:plaza	V==Y
a:please	aCV8
a:pls	mDZ*
a:plus	aR8@
a:pm	14Uc
a:point	:ZCU
a:policy	:gN;
a:pool	EZa@
a:por	_A;G
a:port	>;Cj
a:pound	8HHi
a:pp	@OJa
a:pr	BE8m
a:prei	@K:[
a:premium	EN@a
a:present	M>=^
a:pric	=5Al
a:price	/d8T
a:print	:U9W
a:proceeding	gDD=
a:promise	;DJf
a:property	TaB@
a:provid	6?Ak
a:pub	EIDa
a:public	c>CC
a:pump	=<Eg
a:pupil	U=@[
a:purchase	BDAb
a:pursuant	DaM@
a:qualify	Y=>a
a:questrade	CJLb
a:quoi	XG]=
a:quot	bIEC
a:r	bK:B
a:rabi	JFaB
a:rahul	LJAb
a:rail	BIOa
a:rain	E>=f
a:rate	SbD=
a:rather	X[8I
a:rd	@EGc
a:reach	2]5Y
a:read	D?Qa
a:ready	cBDA
a:reapply	Cn@3
a:reason	CBMc
a:receipt	C3aO
a:receiv	7@Cn
a:receive	@cF@
a:reception	CE>b
a:recharge	abJ4
a:record	AABg
a:red	7;9l
a:refund	:OBc
a:register	9aZE
a:rehearsal	?CDf
a:reken	X?@M
a:releas	a8DS
a:release	Y;BQ
a:remain	cR@9
a:remov	C^?K
a:renew	#t4:
a:renewal	CmG2
a:rent	YUR>
a:renter	@XFK
a:reopen	7LGl
a:repaid	>JKc
a:repair	=S@U
a:replac	>XCP
a:report	>U<Y
a:request	?DJe
a:requir	7=aM
a:requirement	BFJb
a:resident	GENa
a:rest	_7c2
a:result	_Q3F
a:return	?M>d
a:revis	AAKd
a:ring	Q2/k
a:rise	Z=CZ
a:rm	EH:j
a:road	FO9]
a:room	;:XY
a:root	JM?d
a:rover	<Y<Z
a:rs	^,>S
a:rt	DJJa
a:run	<?fB
a:runs	@T[C
a:s	HS@T
a:safe	CAKa
a:safely	H@Ja
a:said	2:5x
a:salary	;CGc
a:sale	?=;k
a:same	MD=a
a:saturday	>:aU
a:save	:8<k
a:say	?SZO
a:says	W;<a
a:school	JTk4
a:schriftlich	>Oa<
a:schrijven	Z;AQ
a:season	;<Fj
a:seat	V?XI
a:seattle	@FHa
a:second	RC>T
a:security	GeZ6
a:seen	E@P[
a:sein	Z]>:
a:seite	FHLa
a:selbst	B@^U
a:sell	WaI=
a:sent	>9Ta
a:sera	_^4:
a:seront	_BW<
a:serv	;aZ@
a:service	4bHK
a:session	CT@S
a:settl	/@<q
a:settle	YE?N
a:seven	:DEg
a:sgd	_9CF
a:shall	aIR9
a:shar	aC_:
a:sharma	LJAb
a:sharp	H@>j
a:she	c_47
a:she'll	ZBZ;
a:sho	GFFa
a:shop	V[Y5
a:short	8:^a
a:should	AMEa
a:show	:94r
a:shown	R<=]
a:shut	8^:L
a:side	Y>ES
a:sie	Rj-;
a:signature	B3cX
a:silver	8XBP
a:singapore	EDEb
a:single	>;@d
a:sister	95Ao
a:sit	bFEA
a:site	?aCL
a:six	>P[O
a:size	FAGa
a:skonto	cJK<
a:slot	X<EW
a:smt	L?Nb
a:so	F8]a
a:sofa	>@YU
a:sold	Y7_<
a:someone	P:_G
a:somme	SH?R
a:soon	6?Ah
a:sooner	7I=j
a:sorry	P<@[
a:sort	ZQ6I
a:space	=G[Y
a:speed	N<Lb
a:sport	G[d:
a:spring	6<>l
a:st	9A>m
a:staff	<7@i
a:stamp	I5P]
a:stand	ba26
a:standard	:^BL
a:start	cQ1F
a:stat	>[ZB
a:state	8DFi
a:statement	B<Bg
a:station	TU>N
a:statt	<BAi
a:statu	:V8U
a:still	?dCH
a:stock	>?;k
a:stopp	4Ca[
a:storage	V[@E
a:store	X?KN
a:storniert	BGHa
a:straight	OI=_
a:street	;5=q
a:student	>ADc
a:su	:3_T
a:subject	=8Bl
a:subscription	?cJA
a:suit	k;=8
a:sum	n0>7
a:summer	?8ZW
a:sun	?A@l
a:sunday	@B@g
a:supply	V;I^
a:sur	[C?J
a:surgery	AA>b
a:surveyor	I>Gb
a:suspend	i@G8
a:system	bACD
a:t	62:q
a:ta	W>KN
a:tablet	;KHa
a:taken	9ARc
a:taking	d?EC
a:talk	IfJ:
a:tank	C?f=
a:tax	@FKc
a:taxpayer	FDGb
a:te	X5OM
a:tea	P99Z
a:team	;IE_
a:ten	T@;Y
a:terminat	DDNa
a:terminate	@FNb
a:text	<UDX
a:th	PF>U
a:than	O_9F
a:thank	K.4h
a:that	QjL3
a:that's	a4JJ
a:their	ZV9D
a:then	QlE/
a:there's	E8aU
a:thereafter	a]I8
a:therm	DFJb
a:they	R@]M
a:they'll	@]7P
a:they're	3TB_
a:think	<aHN
a:third	>BJg
a:this	KP"]
a:those	o>H1
a:three	;I8d
a:through	="9}
a:throw	?FBe
a:thru	EJEd
a:thursday	LC5d
a:ticket	SF3Z
a:tijd	>e??
a:till	"FfL
a:time	OV<P
a:timer	;BFe
a:title	YGb<
a:to	L@L[
a:today	3@Fo
a:too	AFRa
a:top	VT9J
a:tot	?8?s
a:total	WJ8R
a:tout	:9S_
a:town	BF9g
a:train	6D>d
a:tran	_]H;
a:transfer	6HGp
a:travel	?4bL
a:trust	;?Fh
a:tuition	DHId
a:turn	2LCk
a:tussen	;B^J
a:twelve	9H@f
a:two	">]^
a:u	IR*Z
a:uhr	F%L_
a:um	9E>j
a:un	V]<@
a:una	=L>i
a:und	aI/O
a:under	OU9Q
a:une	G?Hd
a:unit	MX9O
a:unles	V{0"
a:unpaid	aAGF
a:uns	JI>a
a:unten	aML>
a:unter	REY>
a:until	U#Lk
a:up	S@FY
a:update	9YF^
a:upi	T>DS
a:upon	[_G9
a:upstair	BJ?e
a:us	LP#a
a:use	M7VV
a:used	?a8N
a:using	O:f=
a:usted	2UB]
a:usual	IW?T
a:utc	:N@]
a:uur	2<ZT
a:uw	]2;J
a:vaccine	EDHb
a:valable	I5Ej
a:valid	;MG[
a:value	D6Mi
a:van	bP0@
a:variable	=fK;
a:vat	?DKc
a:vehicle	ZO=M
a:verifi	HAIa
a:verlängert	CP@V
a:very	Z=:U
a:via	N?C_
a:vier	I@TX
a:view	SB@T
a:visa	A4>k
a:visit	<R_B
a:void	;;Ej
a:vollständig	DBBc
a:von	V/TZ
a:voor	R6AX
a:vor	>FCg
a:vos	W=7V
a:votre	]9NH
a:vous	aSP;
a:w	<]CO
a:wage	_@@_
a:wait	fK:@
a:waiv	;MHe
a:walk	<W_K
a:war	BILa
a:warden	BcIB
a:warm	HEb?
a:was	;A6l
a:wasn't	>GIg
a:water	=;>l
a:way	a;JX
a:we'd	VO8P
a:we're	Z2<U
a:we've	DF>a
a:weather	8J8e
a:web	D?Ge
a:wednesday	@;2l
a:week	DE+d
a:weekend	GD@b
a:weekly	7TFX
a:weiter	>GKb
a:welcome	F-?n
a:well	E8;k
a:went	CGKa
a:werden	7@aX
a:were	91Bu
a:what	/bBU
a:whatever	;Xa8
a:when	V_/G
a:where	?J]P
a:whether	I5_O
a:whichever	3G3m
a:while	A?Ci
a:white	<F]U
a:who	m6N:
a:whole	dAC@
a:why	:8Tc
a:wieder	a=DK
a:wij	L@CX
a:will	XcK9
a:window	m9?A
a:wiped	BaCD
a:wir	GS5Y
a:wird	7,Vg
a:wish	8QEY
a:with	<FaX
a:withdrawal	2FGl
a:within	@:Dl
a:without	?[TI
a:won't	AcBJ
a:word	QG?a
a:wordt	=f<=
a:work	*TO]
a:worth	<CCk
a:would	kR/<
a:writ	GBDa
a:write	,L5q
a:wurde	C=Jf
a:x	<BDk
a:y	T,PS
a:year	5SDa
a:year's	]XD@
a:yet	iZI1
a:you	6aLP
a:you'll	4pU<
a:you've	VM8N
a:zahlen	@EDc
a:zapato	BHb?
a:zero	Q:D]
a:zijn	YJa9
a:zu	T.5Y
a:zum	;H6a
a:zur	EHFa
a:zurück	5?dK
a:{x}	B"B~
a:£	WI-U
a:à	E/Bg
a:été	:@Gi
a:über	?JFc
a:überwiesen	AFLa
a:€	o@3:
a:⏎	]N+L
aa:! !	6<Ta
aa:# #	%=Kv
aa:# $	>8>j
aa:# %	TT6M
aa:# .	S4fJ
aa:# :	"R[Z
aa:# am	(YTT
aa:# and	L7KZ
aa:# at	6=[T
aa:# b	78Eq
aa:# by	dED@
aa:# c	<PEX
aa:# cr	/HFo
aa:# day	<aHD
aa:# days	BG?c
aa:# de	CFKc
aa:# direct	aJMA
aa:# done	.MMs
aa:# dr	UD:T
aa:# e	<HLf
aa:# each	a_@5
aa:# en	;B^J
aa:# eur	a:BH
aa:# euro	e@F>
aa:# f	9LOY
aa:# for	b8c5
aa:# from	V:BU
aa:# gal	EFGd
aa:# gb	;R<V
aa:# h	""a^
aa:# hrs	B-8p
aa:# in	h8Y7
aa:# is	Q>@W
aa:# k	S@CV
aa:# kg	BFFa
aa:# km	<JUS
aa:# kwh	93Eu
aa:# l	DEKb
aa:# m	?D=m
aa:# month	V=@S
aa:# n	I:Ac
aa:# nd	=AZN
aa:# no	HKf:
aa:# o'clock	Y?<M
aa:# of	W89U
aa:# off	?DDf
aa:# open	fAF=
aa:# or	;HZZ
aa:# p	74aP
aa:# page	BLNa
aa:# paid	1IJp
aa:# payable	;LJa
aa:# per	NB<Y
aa:# ph	GIKa
aa:# please	BJFb
aa:# pm	36Va
aa:# pp	@OJa
aa:# pr	BE8m
aa:# r	CJKa
aa:# receiv	=JLd
aa:# return	CKHb
aa:# seat	HGaA
aa:# service	>[JJ
aa:# sho	GFFa
aa:# slip	KHHa
aa:# th	aKDD
aa:# the	FJLa
aa:# then	O9bI
aa:# therm	DFJb
aa:# till	45dI
aa:# to	@"Kh
aa:# toward	aGIC
aa:# uhr	I(Ma
aa:# utc	:N@]
aa:# uur	5?3p
aa:# was	CLMa
aa:# will	_3a=
aa:# with	><_J
aa:# x	BFEb
aa:# year	@a:E
aa:# you	4SJa
aa:# {x}	D8Cb
aa:# £	4DHp
aa:# €	s<#7
aa:# ⏎	a,7Y
aa:$ #	Z86W
aa:% #	4BJm
aa:% .	>?Lh
aa:% of	G?Je
aa:% skonto	cJK<
aa:. after	^jF/
aa:. ask	7N=_
aa:. bles	[>FQ
aa:. come	@[HN
aa:. don't	;BCh
aa:. if	CO=a
aa:. ignore	hJK5
aa:. it	=a@L
aa:. no	LF:^
aa:. pay	d<G>
aa:. please	>d;N
aa:. renew	EbH>
aa:. sum	^@FE
aa:. thank	[@IL
aa:. this	e@I?
aa:. we	=>Ei
aa:. you	M:+g
aa:. your	GL<[
aa:. £	/AMs
aa:: #	@KRV
aa:: $	bN:@
aa:: a	;V@S
aa:: cancell	>=Cf
aa:: it	HGIa
aa:: no	Y@=P
aa:: none	AdH<
aa:: pass	BADb
aa:: {x}	k9[7
aa:: £	FD?b
aa:; after	KP[7
aa:; from	GL=X
aa:; if	N^<J
aa:; no	7;Cj
aa:; otherwise	cY93
aa:; the	XS;H
aa:; we	<7[a
aa:; we'll	3R;d
aa:; you	?W6Z
aa:; your	J?@[
aa:? #	;HKf
aa:a #	P03a
aa:a $	@JLa
aa:a .	OR7S
aa:a collection	g@F:
aa:a day	cP_0
aa:a free	7AFf
aa:a las	WT6J
aa:a m	:ZFQ
aa:a month	iU>5
aa:a new	Ap69
aa:a period	I8Oh
aa:a week	0;@q
aa:a year	H=Le
aa:a été	>HMe
aa:ab #	:EBm
aa:ab .	h[B1
aa:account :	3=>o
aa:account goes	aJBC
aa:ach deposit	8LMh
aa:added no	:AGd
aa:af .	b>BL
aa:after #	H;>a
aa:after .	aFAF
aa:after due	iLI8
aa:after that	L]R<
aa:after the	b]G4
aa:after which	P^7G
aa:after you	;?Hf
aa:after {x}	X@JO
aa:again .	,7;s
aa:agre .	K=JZ
aa:ahead .	2ZEb
aa:ahead of	;MNf
aa:al {x}	6IBo
aa:all #	BaMB
aa:all day	D>Gf
aa:all paid	?7Fi
aa:allow .	G>Fc
aa:alway .	hD?8
aa:am #	R5;]
aa:am $	Ij>7
aa:am .	./lD
aa:am at	JALf
aa:am policy	IaH@
aa:am to	B=2s
aa:am {x}	5<Fr
aa:amount by	aMN@
aa:an .	6[@X
aa:an end	=cL@
aa:and #	P=XM
aa:and a	2RWQ
aa:and all	>MLd
aa:and are	=UCa
aa:and bring	[DS?
aa:and come	?AMe
aa:and continue	I8Oh
aa:and cost	CFNa
aa:and end	I8Oh
aa:and ending	E@Nf
aa:and from	>pM0
aa:and get	0:;r
aa:and i'll	a5;M
aa:and if	UB=Y
aa:and is	V7<a
aa:and it	[=AN
aa:and it's	C9Fg
aa:and no	OnF/
aa:and not	ac?/
aa:and noth	YaF<
aa:and open	AFNc
aa:and our	48Io
aa:and pay	DF:b
aa:and reopen	DMGa
aa:and save	A?>e
aa:and so	e^E3
aa:and that	<IJa
aa:and the	dJ%K
aa:and then	4f]9
aa:and there's	L:_D
aa:and we'll	M/O]
aa:and we've	:BFi
aa:and will	6a<T
aa:and you	Fd-L
aa:and you'll	9[]E
aa:and you're	CT?a
aa:and your	KN>W
aa:and {x}	R?:a
aa:and £	jMM6
aa:another year	A][>
aa:apply for	EjL6
aa:are coming	EAaB
aa:are given	9^Y?
aa:are not	80Er
aa:are on	@@=g
aa:are still	@FGc
aa:are to	I@@a
aa:as a	F6Lj
aa:as its	[fI8
aa:as usual	^@EI
aa:as you	=1Pq
aa:as your	F<Gc
aa:at #	%MaW
aa:at all	5D@j
aa:at any	_a>>
aa:at noon	69[[
aa:at £	BILb
aa:au {x}	@3@n
aa:auf das	aE>D
aa:auf dem	a>>E
aa:auf ihr	5DJj
aa:auf ihrem	4GHj
aa:aus .	4VNS
aa:avoid disconnection	aMM@
aa:away .	?KP]
aa:away with	IBGa
aa:back .	1:]f
aa:back in	>LW_
aa:back on	[<7S
aa:back to	ZE_:
aa:balance #	0BLr
aa:balance $	,CLu
aa:balance carri	@KL_
aa:balance £	?NOb
aa:bank statement	BCGb
aa:bank transfer	DLFa
aa:base $	E@Lc
aa:be $	:DMi
aa:be asked	JcFH
aa:be charg	Va<E
aa:be clos	ABe;
aa:be cover	:NKY
aa:be made	<RC[
aa:be out	C@Na
aa:be releas	O?M[
aa:be sold	Z:a6
aa:be stopp	9;eM
aa:be taken	;QN^
aa:be £	9IMh
aa:because of	67Fq
aa:because the	RgE4
aa:because you	9VHb
aa:been cancell	;KHd
aa:been waiv	>NIb
aa:before .	W8J[
aa:before that	@MEY
aa:before then	Vc<9
aa:before you	O^[1
aa:before {x}	G;Df
aa:begin .	K<a?
aa:begin at	DcG@
aa:beginn balance	;GMf
aa:beglichen .	BBDd
aa:bei der	[GS@
aa:bei uns	TO5Q
aa:berlin de	DEAa
aa:between #	R:WL
aa:bij ons	;;_L
aa:bill .	><Q^
aa:bis {x}	6*;~
aa:bles you	[>FQ
aa:board #	<FBg
aa:book .	S??U
aa:borrow .	KE=]
aa:both days	@b]7
aa:bring the	[@RB
aa:bring your	NI@V
aa:brought forward	BIHa
aa:burst pipe	EDLa
aa:but your	?AHg
aa:by #	FDDb
aa:by a	>BaP
aa:by and	ICKc
aa:by bank	BMGa
aa:by direct	aAMF
aa:by phone	M=J_
aa:by the	*K=o
aa:by then	kXC.
aa:by visa	?MOa
aa:by your	;DKf
aa:by {x}	CP'g
aa:c #	<EEh
aa:c .	<<Aj
aa:came in	<NMc
aa:can be	4YZP
aa:can have	B>]T
aa:can't come	=5Qh
aa:cancell .	=HKe
aa:cannot be	K^J=
aa:card on	IaOA
aa:carri forward	@KL_
aa:carry on	@U]B
aa:cash #	7A:h
aa:cash to	V>CO
aa:chang .	N;=a
aa:chang the	BbK@
aa:charg .	Q_<G
aa:charge $	aKMA
aa:charge .	bOD>
aa:check #	6KJl
aa:check out	AKMa
aa:check the	=DCf
aa:chf #	=CHg
aa:city tax	@EKc
aa:clos .	MVc5
aa:clos balance	=KNe
aa:clos {x}	HICa
aa:code #	>B[W
aa:code s	EuM+
aa:colour :	;_;S
aa:combo vaccine	GEIa
aa:come and	@SCW
aa:come first	<@XY
aa:come off	_PI=
aa:come out	<K_K
aa:come to	2fGC
aa:coming back	@_RC
aa:community centre	=IFb
aa:contact us	KCNa
aa:content will	cLL>
aa:continue for	I8Oh
aa:could not	?IJd
aa:cover by	;IL]
aa:cover for	EaJA
aa:credit #	;GHe
aa:d #	B>If
aa:das unten	aML>
aa:date .	U<BT
aa:date :	F@Lf
aa:date due	7OOj
aa:date subject	IANa
aa:date {x}	aaA=
aa:day .	V;6^
aa:day and	aJM@
aa:day for	5P>^
aa:days before	X>DQ
aa:de #	E;SX
aa:de la	^?<L
aa:de quoi	XG]=
aa:de visa	CDHb
aa:deposit $	8LMh
aa:desk for	ZZ@@
aa:did not	I=Hd
aa:direct debit	e=DA
aa:disconnection .	aMM@
aa:do not	N4WR
aa:do noth	=;;i
aa:do the	=D[R
aa:does not	:fLP
aa:don't make	fA]2
aa:done .	aP;E
aa:due :	7OOj
aa:due date	[>?N
aa:e #	HEHb
aa:e m	<HLf
aa:each month	fLO9
aa:easter .	[=<Q
aa:effective date	E>Lh
aa:ein .	c8<H
aa:eingegangen .	8CJh
aa:eingeht .	gA>:
aa:eingezogen .	^8AE
aa:el {x}	e6@G
aa:en #	W>aC
aa:enclos .	@XEN
aa:end of	Pe;;
aa:end on	H1Nn
aa:ending #	]WL?
aa:ending balance	6KOj
aa:ending {x}	C3Mm
aa:ends .	5N=Z
aa:erhalten sie	<aHK
aa:et le	XK=P
aa:eur #	2EcJ
aa:eur .	V=HR
aa:even if	W<a9
aa:exist .	<NNc
aa:expir on	IbM?
aa:expir {x}	K@Ic
aa:expiration date	E4Mm
aa:expiry date	C@Nb
aa:expiry {x}	ECNa
aa:f #	B>Ai
aa:fail .	Z<IJ
aa:fail which	Z]L,
aa:fall away	6TIa
aa:faute de	XG]=
aa:fee #	8LNi
aa:fee :	?[GI
aa:fee for	9GJh
aa:final day	4Y?T
aa:first come	@G[N
aa:first month	9BGk
aa:first serv	@G[N
aa:first three	>B@e
aa:for #	AHe>
aa:for $	j3J;
aa:for .	9HYb
aa:for a	9a<[
aa:for another	8V;U
aa:for christma	P9Ba
aa:for delivery	;EDf
aa:for free	AB?d
aa:for good	<IDa
aa:for next	cUb.
aa:for one	a6JO
aa:for payment	_J@I
aa:for sale	:ODa
aa:for the	MN(X
aa:for two	;>Eh
aa:for you	C^Z7
aa:for your	[53W
aa:for {x}	JKaA
aa:forward #	8FFh
aa:four week	AMLa
aa:free .	37^W
aa:from #	&+dW
aa:from $	;>Ig
aa:from the	Tc=<
aa:from then	CW=N
aa:from your	6OJa
aa:from {x}	AaKH
aa:from £	ADLg
aa:full .	:<Lm
aa:further .	MbM?
aa:fällig .	sa:"
aa:geschlossen .	F;Ee
aa:get a	9E=i
aa:get the	9;Gj
aa:get your	??aM
aa:get £	AIJc
aa:getyourguide ticket	DEAa
aa:give you	7P;b
aa:go ahead	V;?R
aa:go on	<PQT
aa:go to	POa@
aa:go up	E>Ld
aa:goes from	59Gm
aa:goes to	f,_,
aa:goes up	;IMg
aa:gone .	:>dP
aa:gracia .	T8<V
aa:h #	*6"~
aa:h .	::bG
aa:h à	ILCa
aa:haben wir	<;Eh
aa:hall .	8D:q
aa:has been	'C7~
aa:has come	<RD^
aa:has to	b_B4
aa:have a	WG@V
aa:have been	T3QV
aa:have not	][I=
aa:have paid	Z;HM
aa:have the	6?aR
aa:have to	RCd>
aa:have your	a6MC
aa:hcp combo	GEIa
aa:holiday .	S=GT
aa:home .	a=W<
aa:hope to	<HCc
aa:house is	?NIX
aa:höhe von	6KIk
aa:if it	<W;W
aa:if paid	aIH?
aa:if you	VKi2
aa:if you're	X9EU
aa:if your	JR^>
aa:ignore the	;KNe
aa:ihr konto	5DJj
aa:in .	MYX<
aa:in a	[:LM
aa:in by	P>YM
aa:in credit	7DEi
aa:in der	18Lk
aa:in höhe	6KIk
aa:in maine	UD<P
aa:in on	=ONc
aa:in the	'PV_
aa:in your	a-5S
aa:inc .	DFLe
aa:incl .	QV@K
aa:instead .	;F:e
aa:instead of	hLK8
aa:insurance #	_WD?
aa:insurance payment	=JKd
aa:interest party	:AGd
aa:is #	aEKB
aa:is cancell	=IKe
aa:is coming	?a[=
aa:is enclos	@=Jh
aa:is for	W@CW
aa:is gone	7_TC
aa:is in	1X@a
aa:is lost	:k?7
aa:is no	77Bo
aa:is not	Y?>P
aa:is now	E;De
aa:is off	B^?O
aa:is on	36@s
aa:is the	^UE>
aa:is void	?FGb
aa:is your	iB=G
aa:issu on	MeN;
aa:ist nicht	:TaJ
aa:it !	gKI8
aa:it .	O2Cd
aa:it as	>AGe
aa:it back	1SXb
aa:it for	7XF^
aa:it goes	8<mB
aa:it in	7?V_
aa:it is	6h<G
aa:it on	X@FV
aa:it or	AcJ?
aa:it to	bAQ@
aa:it up	6WDS
aa:it was	<UEQ
aa:it will	Ob8F
aa:its last	[^K>
aa:join fee	?JGa
aa:keep borrow	KE=]
aa:keep it	J4YX
aa:keep the	ZC]9
aa:keep your	GR@T
aa:konto .	6DFm
aa:konto ab	eJM:
aa:kwh #	=GLg
aa:l #	JGDa
aa:las #	1W5S
aa:last one	XA<W
aa:late .	CINa
aa:late fee	=EIf
aa:later .	[@FM
aa:latest .	a1:V
aa:le {x}	I26j
aa:leave it	Y@DV
aa:let us	RB>Z
aa:life insurance	=JKd
aa:like to	@aG@
aa:live in	UD<P
aa:lock .	_ZC:
aa:lock in	DKNa
aa:longer appli	>HGc
aa:longer be	AhK8
aa:longer exist	<NNc
aa:look at	VC;Y
aa:lost .	:h;;
aa:m #	@F>g
aa:m .	*YQN
aa:maine you'll	UD<P
aa:make sure	aKJ@
aa:marri licens	AABa
aa:matter goes	fGC<
aa:may be	hZ>+
aa:mon #	=;9o
aa:mon {x}	FMAa
aa:money in	3C[Z
aa:month .	P?Ma
aa:month after	TcK8
aa:month are	?DCc
aa:month to	>f9<
aa:morn .	>I@g
aa:must be	7a6O
aa:must have	Z_W0
aa:möglich .	C?b@
aa:n #	h4G>
aa:n page	(BDy
aa:need .	Q8YX
aa:need do	=;;i
aa:need not	WK=R
aa:need to	IfT<
aa:net #	<LNd
aa:net pay	1IMo
aa:new one	;_FG
aa:niet meer	?[?K
aa:night at	DHGc
aa:no change	9=Cg
aa:no exception	dLK<
aa:no further	>d?Y
aa:no longer	"o6E
aa:no need	X=YF
aa:noon .	8XRI
aa:normal .	B?Eg
aa:not .	5F@h
aa:not a	hW?3
aa:not be	%6bi
aa:not need	4>Cn
aa:not take	XH<X
aa:not the	mYE.
aa:noth .	07>t
aa:noth to	<Ah<
aa:now .	@<Lh
aa:now clos	?LNc
aa:number .	[9AZ
aa:number of	@AJi
aa:of #	cE6D
aa:of $	]85M
aa:of it	O:Jb
aa:of the	Y;WH
aa:of this	<CJe
aa:of unit	DCKf
aa:of your	5_9S
aa:of {x}	h2ID
aa:of £	8FFo
aa:off .	)_Ah
aa:off your	@X]@
aa:offer to	Z^>?
aa:ohne abzug	dEE;
aa:on .	4;aV
aa:on a	;ZM[
aa:on date	MeN;
aa:on file	<cJC
aa:on it	=?Jh
aa:on our	;AIe
aa:on the	T<"_
aa:on this	<BAg
aa:on top	gJL9
aa:on us	6;=m
aa:on you	cVL8
aa:on your	/?Rn
aa:on {x}	X+JU
aa:one .	=1Ik
aa:one year	Z1JU
aa:only .	?HE_
aa:ontvangen .	:ADg
aa:op .	>_:M
aa:op uw	9FIc
aa:open .	G??b
aa:open again	:=Gg
aa:open the	Q_B?
aa:or ask	iJA9
aa:or by	9KXU
aa:or it	LT_6
aa:or no	jG@6
aa:or the	aRa#
aa:or we	M9i0
aa:or you'll	8[_:
aa:or {x}	9H<h
aa:order the	LI^<
aa:otherwise we'll	L^F?
aa:our client	g[>3
aa:our counter	R^M@
aa:our new	A;Me
aa:our standard	K5Nm
aa:out .	KX@P
aa:over .	=^^9
aa:over te	cG@=
aa:over to	5aI^
aa:p m	<?aD
aa:page #	T49Y
aa:paid for	M6?]
aa:paid in	9HLi
aa:paid on	<MMd
aa:paid £	=ILd
aa:part of	9>_O
aa:party added	:AGd
aa:pass .	KdL;
aa:passport office	@PDX
aa:pay #	<@Hh
aa:pay for	9<aK
aa:pay in	_??F
aa:pay noth	ADDd
aa:pay the	s335
aa:pay your	;GJe
aa:payable by	cMM=
aa:payable {x}	=NLc
aa:payment #	6IIi
aa:payment .	ZA^>
aa:payment credit	=JKd
aa:penalty .	dEK<
aa:per lastschrift	iHG6
aa:period of	I8Oh
aa:permitt .	@?>f
aa:plac go	UN@T
aa:please .	a)SD
aa:pm #	9HUU
aa:pm .	J9_H
aa:pm and	L?>i
aa:pm or	AN@f
aa:pm rm	EH:j
aa:pm upstair	CM@d
aa:premium rule	IANa
aa:previou balance	ANNa
aa:price is	=aNE
aa:pursuant to	EbN?
aa:r #	a8:F
aa:rate .	TaK9
aa:reach you	<EIc
aa:read week	?NOb
aa:receiv thank	6OOj
aa:register .	V^D@
aa:reken .	8FFe
aa:renew .	@uH,
aa:renew it	@IC]
aa:renew or	DbO@
aa:renter insurance	@XFK
aa:reopen on	CMHa
aa:replac by	JCLa
aa:result :	;@Ie
aa:return to	H;5d
aa:room #	<=[W
aa:rs #	:9Jo
aa:rs .	dECA
aa:rt #	DJJa
aa:runn .	Z@GP
aa:s $	Q>FT
aa:seat #	BGbB
aa:see the	S5YU
aa:see you	<9>j
aa:sein .	Z]>:
aa:seite #	FHLa
aa:send it	=JHd
aa:send the	aa;5
aa:send you	8?@h
aa:serv .	@G[N
aa:service code	>[JJ
aa:settl .	;IKe
aa:sgd #	?HIf
aa:shall be	P=[A
aa:shall have	S>[E
aa:should be	:B=j
aa:sign .	CN?[
aa:single licens	>;@d
aa:six month	<]a@
aa:so come	8BGe
aa:so does	^[I=
aa:so don't	^A@E
aa:so ignore	?ANg
aa:so it's	9AHi
aa:so no	9<cK
aa:so please	^b32
aa:so that	Y7b+
aa:so the	,8Zm
aa:so there's	@@Ig
aa:so you	SF>Y
aa:so you're	?GId
aa:someone else	T?XF
aa:sort it	TU@M
aa:stand .	aB<F
aa:start {x}	gFL=
aa:statement .	<HMd
aa:statement will	=CIe
aa:statt .	AEBd
aa:stay until	GCIa
aa:stop .	EeD9
aa:subject to	=8Bl
aa:suit me	bKL=
aa:sum :	f?F<
aa:sun #	BBEh
aa:t #	AADe
aa:take it	L7[S
aa:take place	XH<X
aa:take the	@ZGU
aa:taken .	7GJi
aa:tax #	.AFs
aa:te maken	cG@=
aa:tell us	>PWR
aa:term ends	GZ4e
aa:thank .	4IMl
aa:thank you	F7<f
aa:that day	D<Db
aa:that is	.TCd
aa:that the	JXZ=
aa:that we	N<f>
aa:that you	;]NL
aa:that's when	@;W[
aa:the #	m:B5
aa:the $	l:J8
aa:the account	[XR:
aa:the addres	KAMd
aa:the advance	aMJ@
aa:the amount	bUN:
aa:the app	Ab@B
aa:the balance	aW@9
aa:the bill	XKW@
aa:the box	@IaL
aa:the card	VjL3
aa:the clas	=E]I
aa:the club	78^a
aa:the content	dJK<
aa:the cost	Y@:P
aa:the day	a<9O
aa:the desk	1bFJ
aa:the door	S8EZ
aa:the due	aEJA
aa:the end	Pd;<
aa:the fee	Z?IL
aa:the first	g4^7
aa:the full	IbHB
aa:the gate	3]DN
aa:the hall	DIAe
aa:the house	<H?b
aa:the last	[D7R
aa:the law	9=Ij
aa:the letter	@IIa
aa:the library	]?=M
aa:the list	W>8W
aa:the lock	PdG:
aa:the matter	oD@2
aa:the money	FScD
aa:the morn	DLAc
aa:the new	>MJ[
aa:the next	9[WK
aa:the old	;SCT
aa:the paper	a9:U
aa:the phone	9aX;
aa:the premium	I=Md
aa:the pump	>>Hd
aa:the register	;fIF
aa:the rest	_;[8
aa:the same	[WL?
aa:the sender	MHa>
aa:the slip	cHD@
aa:the sum	bBL@
aa:the third	?FLe
aa:the tin	bKG@
aa:the two	?T[L
aa:the very	fMK:
aa:the weekly	9TFW
aa:the whole	dAC@
aa:then .	pI82
aa:then be	D8Lj
aa:then it	IYY6
aa:then on	NQ=P
aa:then the	2d@H
aa:then you	_aF2
aa:there is	W=UU
aa:there will	;]GP
aa:there's noth	EEc?
aa:thereafter .	gPO7
aa:therm #	DFJb
aa:this time	I8Ba
aa:three month	==@h
aa:through the	cJH?
aa:through {x}	<1Ev
aa:throw in	?FBe
aa:thru {x}	EJEd
aa:ticket berlin	DEAa
aa:till #	33cL
aa:till {x}	4]JX
aa:time .	Z9OR
aa:time :	974w
aa:to #	=%@s
aa:to a	aG@J
aa:to an	QaC>
aa:to answer	FBEa
aa:to avoid	FfY>
aa:to claim	DIEa
aa:to come	lPN1
aa:to do	O6US
aa:to go	LdC9
aa:to have	O]<K
aa:to hold	6HaQ
aa:to keep	ak7,
aa:to month	?h:8
aa:to noon	?C:h
aa:to offer	?CaG
aa:to other	aDY8
aa:to our	AI@c
aa:to pay	l1U6
aa:to return	CCBc
aa:to say	@FXU
aa:to school	?@k6
aa:to see	;@Ci
aa:to send	aC@O
aa:to stop	ZU@D
aa:to the	XXV8
aa:to thursday	EHAf
aa:to you	T+.g
aa:to your	E:=h
aa:to {x}	%"A~
aa:to £	>JMd
aa:today .	;EIg
aa:total #	b3?T
aa:transfer #	?NNb
aa:transfer to	@MHc
aa:treat as	fF^2
aa:turn up	?EIc
aa:tussen #	;B^J
aa:twelve month	I;Kf
aa:two year	<VBY
aa:u #	BEBb
aa:uhr .	@GHf
aa:uhr im	@L^F
aa:um #	:CAm
aa:und damit	N@Oa
aa:under the	?T@[
aa:unit #	]G?G
aa:unles the	dNK9
aa:unles you	(z@-
aa:unpaid .	>FLd
aa:unten genannte	aML>
aa:until {x}	3(Xl
aa:up #	HGaA
aa:up .	>T@W
aa:up by	@=Ki
aa:up for	J;Ld
aa:up on	BEIc
aa:up to	9JDb
aa:upi #	9HHj
aa:upstair at	CKEa
aa:us .	P;8d
aa:using the	aB^:
aa:usual .	aBIF
aa:uur .	;B9j
aa:vaccine #	EDHb
aa:valid until	K:Mg
aa:van uw	cFJ>
aa:very latest	fMK:
aa:visa b	EDHb
aa:visa card	:@Li
aa:von #	Y@CM
aa:von ihrem	kGJ5
aa:von selbst	B@^U
aa:vor .	CHCb
aa:want .	L:E[
aa:want a	>I[T
aa:warm up	IFc=
aa:was the	@LM_
aa:was £	8JNj
aa:we are	RaX:
aa:we can't	G[f*
aa:we have	'4_j
aa:we hope	7;Bk
aa:we know	NL_?
aa:we need	dRA;
aa:we shall	]V6G
aa:we won't	;SLX
aa:we'd hate	[TK=
aa:we'll add	AHDc
aa:we'll forget	bNK=
aa:we'll give	7:<n
aa:we'll have	a>P;
aa:we'll leave	bAT9
aa:we'll post	fZ?6
aa:we'll put	UaB9
aa:we'll send	U@9W
aa:we'll take	2d_7
aa:weather allow	G>Fc
aa:weather permitt	<:=i
aa:week .	5NDe
aa:well done	DDMb
aa:werden .	=AaR
aa:when the	eF1E
aa:when we	N;[M
aa:when you	WF?Q
aa:when your	EcL?
aa:which is	][F;
aa:which mean	4>Dk
aa:which the	[_<2
aa:which we	O@@a
aa:will come	[7GS
aa:will go	dHL>
aa:will need	?nC1
aa:will no	CkJ4
aa:will stop	Ca@M
aa:will then	=bIB
aa:will write	87<j
aa:wird die	?FEe
aa:with dr	?<R]
aa:with it	XaB?
aa:with no	D:Ih
aa:with thank	9KLg
aa:with the	4K_P
aa:with us	J<6i
aa:with your	LgDL
aa:withdrawal #	?HId
aa:without a	8D<d
aa:won't be	6]:a
aa:work .	=HBe
aa:work days	7:Ci
aa:worth £	DFEd
aa:would be	g<@>
aa:would suit	jFE4
aa:write to	87<j
aa:year #	:?aG
aa:year .	3E=i
aa:year start	aDOH
aa:year {x}	I<Md
aa:you #	BHAe
aa:you $	=MOd
aa:you .	g@E?
aa:you a	F;>e
aa:you are	J[b:
aa:you asked	59Lq
aa:you can't	IeK:
aa:you do	R=DU
aa:you don't	@a@O
aa:you for	]E8I
aa:you get	<;Kg
aa:you live	UD<P
aa:you may	4^CL
aa:you must	JkA3
aa:you on	8cGE
aa:you paid	K7A^
aa:you pay	Y-BW
aa:you should	JeN;
aa:you the	459p
aa:you to	]f;3
aa:you want	?Od9
aa:you were	<3Fs
aa:you will	5r?6
aa:you would	.Y=V
aa:you £	2LNn
aa:you'd like	<ZX?
aa:you'd rather	aF<M
aa:you'll be	6b^9
aa:you'll get	EFKa
aa:you'll need	AU@Q
aa:you'll owe	(GFw
aa:your #	9XBa
aa:your .	W59Q
aa:your account	>D5f
aa:your bank	%:B|
aa:your bill	;YKS
aa:your card	f*8L
aa:your current	AAOf
aa:your deposit	U:F^
aa:your first	G47h
aa:your is	;@Ji
aa:your licence	YaF8
aa:your money	=[SH
aa:your monthly	7DLk
aa:your name	=a=W
aa:your new	C8Ih
aa:your next	87W_
aa:your number	?eC<
aa:your old	6]@O
aa:your own	=PEZ
aa:your phone	SH=T
aa:your plan	Y9IP
aa:your seat	@SLS
aa:your to	9aKN
aa:your £	WPX@
aa:zero .	U;FX
aa:zurück .	5?dK
aa:{x} $	0KHr
aa:{x} .	_)IV
aa:{x} as	Hd@@
aa:{x} both	G8Mj
aa:{x} for	5JaN
aa:{x} if	oIA5
aa:{x} is	ALOa
aa:{x} page	7OOj
aa:{x} renter	F,It
aa:{x} total	A"J~
aa:{x} unles	I8Oh
aa:{x} you	LfN;
aa:{x} {x}	aFDE
aa:{x} ⏎	.AEu
aa:£ #	[92U
aa:à #	>:0p
aa:überwiesen .	AGLa
aa:€ #	a-1N
aa:€ .	ZZA>
aa:€ zu	9JNg
aa:⏎ #	bY);
aa:⏎ $	k7>7
aa:⏎ amount	cGI@
aa:⏎ net	/MOp
aa:⏎ no	<QBb
aa:⏎ paid	HG=[
aa:⏎ pay	dHI=
aa:⏎ result	;@Ie
aa:⏎ storage	V[@E
aa:⏎ total	I5If
aa:⏎ £	cKI>
b0:!	4V:a
b0:#	K49j
b0:.	a>0X
b0:a	:>=k
b0:ab	65An
b0:about	9J&l
b0:accident	=:Bi
b0:account	D6Bd
b0:added	5CCk
b0:admitt	?<Fg
b0:after	Eb*J
b0:again	QC7a
b0:agm	9BAg
b0:al	N1[L
b0:am	RN6U
b0:and	C"Cx
b0:angegeben	BGGa
b0:appointment	??3n
b0:approv	6AGf
b0:around	*D.s
b0:arriv	;D@e
b0:arrive	=9@l
b0:as	=jD8
b0:at	6<7q
b0:au	GK,^
b0:automatically	IANa
b0:award	>4;k
b0:b	3G6d
b0:back	)1Cr
b0:balance	)?Cy
b0:bank	1;8t
b0:be	FX=M
b0:before	5ZbK
b0:began	;@Eg
b0:begin	,&-~
b0:beginn	J5<c
b0:betaaldatum	W?DL
b0:between	8EBo
b0:beyond	9fA@
b0:bill	Y?HL
b0:birth	FCJc
b0:bis	?T]H
b0:book	]1<R
b0:born	99:p
b0:bought	20=r
b0:busines	hEF;
b0:by	WCh9
b0:card	5GJh
b0:cash	:KMe
b0:ceas	EdB<
b0:charge	H=E^
b0:check	0:@p
b0:clas	ZF>R
b0:clean	@HBb
b0:clear	2>>n
b0:collect	;E<i
b0:collection	eDB=
b0:come	2R?e
b0:coming	4@?i
b0:commenc	A1Bm
b0:complet	G7Ef
b0:concert	=E=g
b0:confidential	>:;f
b0:contract	GiH5
b0:corporation	CCDa
b0:cr	>NMa
b0:credit	:>Eg
b0:date	K=4c
b0:dated	G86h
b0:day	LB3a
b0:days	lJJ5
b0:deadline	[3OI
b0:debit	v<7+
b0:del	J@MV
b0:deliver	>D<l
b0:delivery	99:j
b0:dem	LU;P
b0:den	,<2r
b0:deposit	5ENn
b0:dienstag	^?S>
b0:discharg	BBEf
b0:dob	<6<o
b0:done	U16Z
b0:du	"-/~
b0:due	V"q8
b0:e	6cY7
b0:effective	&"8~
b0:el	CQ.Z
b0:electricity	=^FF
b0:end	1N7a
b0:ended	44Fs
b0:ending	OW5L
b0:ends	+a@K
b0:even	CG>b
b0:exp	4a4I
b0:expect	[;BK
b0:expir	+a'S
b0:expire	Fj15
b0:expiry	0c;C
b0:fernfest	?<f:
b0:fine	n@I1
b0:finish	-b/J
b0:first	G8C_
b0:fitt	@=Eh
b0:for	M"Dh
b0:freiburg	EAEa
b0:fri	[*a7
b0:from	"*&~
b0:full	7KJg
b0:fällig	V=]@
b0:generat	AB>g
b0:given	653q
b0:gone	7TCY
b0:grant	7+;v
b0:hall	<J?i
b0:has	=nH1
b0:hear	XD[?
b0:here	2J@n
b0:home	A=9h
b0:i	CDGa
b0:in	]12U
b0:inspect	A?Cd
b0:inspection	B:ZO
b0:install	B@Cf
b0:instalment	M?AW
b0:invoice	=G@h
b0:is	M79h
b0:issu	.*<|
b0:it	e7;B
b0:jan	;>Fj
b0:l	BECe
b0:laps	Dm=2
b0:latest	n@;7
b0:leav	7IDh
b0:leave	BLGb
b0:left	N;Ff
b0:lesson	BD9d
b0:lift	BGLa
b0:limit	CBEa
b0:lodg	8D=k
b0:m	9d9@
b0:made	5A4x
b0:mail	0./{
b0:make	OQ@O
b0:mar	3==m
b0:me	4A=m
b0:meet	I<&g
b0:midnight	Y=8T
b0:mon	H7l5
b0:month	@NEX
b0:name	>65l
b0:notice	>1Fr
b0:o	EIKa
b0:of	<D-t
b0:off	R,/a
b0:on	LL4e
b0:once	DhA8
b0:one	FB@_
b0:op	LQ'Y
b0:open	43-z
b0:or	#(Xr
b0:order	9DFf
b0:out	IV(T
b0:over	7G;c
b0:owe	=JNd
b0:paid	*3Gz
b0:party	8E?k
b0:pass	7)7v
b0:past	RaC<
b0:pay	Z=EJ
b0:payable	]26I
b0:payment	T1=T
b0:per	/:Et
b0:period	H"E~
b0:plac	AGCa
b0:place	FCDa
b0:pm	<[DS
b0:post	;GFf
b0:prepar	>>@k
b0:print	3:@m
b0:purchas	A<Cf
b0:purchase	A?Nd
b0:q	EB?f
b0:rd	aCE@
b0:read	2W.a
b0:ready	@IB_
b0:receipt	AG9i
b0:receiv	";8~
b0:record	D<@h
b0:reg	DEDh
b0:register	57,s
b0:registration	5<Jo
b0:reopen	E>Db
b0:repayment	lC>4
b0:report	GCDb
b0:request	AA4l
b0:result	DCBa
b0:return	=8VU
b0:rev	E?Ac
b0:review	<>8m
b0:run	[?@L
b0:sat	K#cG
b0:saturday	]6VE
b0:say	jC87
b0:says	3e=A
b0:scadenza	CdH<
b0:school	JI=e
b0:seit	;<Ag
b0:servic	B7?i
b0:service	9OVI
b0:settl	:KNh
b0:ship	8<Fk
b0:sign	<:<i
b0:since	("1~
b0:so	k@?D
b0:sonntag	BDCb
b0:spätesten	LX8T
b0:start	7"C}
b0:statement	:@:j
b0:submitt	DD:h
b0:sun	:4bI
b0:sunday	e1JN
b0:taken	@=@f
b0:terminat	?k<8
b0:test	?(8v
b0:that's	mH43
b0:the	Y3MQ
b0:this	*4-|
b0:through	"c4R
b0:thru	/_6L
b0:thu	>I^F
b0:thur	F75e
b0:thursday	_:VC
b0:till	PY/K
b0:time	I4/m
b0:to	"v0N
b0:today	;>Gj
b0:tot	,I(e
b0:travel	>ZIN
b0:trip	C>Dc
b0:tue	9;fB
b0:tues	]9aB
b0:tuesday	D4aM
b0:until	>eIC
b0:up	I^4O
b0:upto	aX<=
b0:us	O<;[
b0:utrecht	@;@g
b0:valid	B4An
b0:validity	>R@R
b0:van	/0/{
b0:visit	383w
b0:vom	9#<~
b0:voor	F:f<
b0:vóór	>Ug4
b0:was	;GHg
b0:wed	O3f@
b0:wednesday	V=UJ
b0:weds	S>_B
b0:when	,Y@f
b0:year	TbC?
b0:you	P+2a
b0:your	O6<^
b0:zahlungsziel	cBE=
b0:zaterdag	@E>d
b0:zeitraum	DLJa
b0:{x}	Qh3;
b0:€	yAL)
b1:$	fJD<
b1:.	8iW<
b1::	8V[N
b1:;	=GIe
b1:a	%4Nm
b1:aais	E@Ae
b1:ab	a8FO
b1:abc	B(Fw
b1:accept	LBcC
b1:acces	CeG;
b1:account	XA"X
b1:active	>a=D
b1:added	:DHg
b1:addres	<6Sa
b1:admitt	JGJa
b1:advance	cJG?
b1:af	AaDC
b1:after	Gd@?
b1:again	Q,SU
b1:agm	U:5U
b1:agreement	8Q=a
b1:ahead	bGDE
b1:all	N?@X
b1:allow	;9Em
b1:also	aY;<
b1:am	:ZTO
b1:amount	^@@E
b1:annual	BG<h
b1:anyth	=TFa
b1:appeal	6@Gd
b1:appear	7BBm
b1:application	=>TW
b1:apply	:>;k
b1:appointment	A<Lg
b1:aprè	=gB9
b1:arrear	LD@Z
b1:arriv	K5<e
b1:arrive	I8Ib
b1:as	%:E~
b1:assessment	R8LY
b1:at	I)&q
b1:attend	GGBb
b1:auction	:@Ai
b1:australia	@PE^
b1:auszahlung	6HJj
b1:automatically	U:JW
b1:available	0I<e
b1:away	8M8d
b1:b	/a'N
b1:balance	V7<W
b1:bank	_1BJ
b1:bay	CDbB
b1:bedrag	i>4?
b1:been	?KGa
b1:before	V5RN
b1:befristet	<U4T
b1:began	E<Ed
b1:begin	./A~
b1:beginnt	D<Ed
b1:below	^JQ?
b1:bescheid	<EDd
b1:betaal	cCB=
b1:betal	?FGc
b1:betalen	a@=C
b1:betrag	cIG>
b1:bill	IC5c
b1:birth	GDFe
b1:bitte	0;o5
b1:bizdate	EFIa
b1:blood	FFDb
b1:board	;@aK
b1:boiler	@;De
b1:book	;K9i
b1:born	AAFi
b1:both	TF=X
b1:bought	BBLd
b1:break	7CbI
b1:bridge	D:Gh
b1:build	?AGa
b1:busines	YQ@F
b1:buy	@??c
b1:c	72<x
b1:caduca	-a<J
b1:call	/M1n
b1:camp	<A@g
b1:can	aEX@
b1:canada	Nb?;
b1:cancel	@ZU8
b1:cancell	G?Hb
b1:card	MH>Y
b1:cargo	PB@T
b1:case	][E<
b1:ceas	KaN@
b1:cease	;[FH
b1:centre	>CZQ
b1:ceremony	<>9k
b1:certificate	?D9b
b1:chang	TR=K
b1:change	>DZO
b1:charg	[3DQ
b1:charge	L7@^
b1:check	cJ6F
b1:christma	M:;]
b1:claim	R6aF
b1:clas	B_>D
b1:class	?>@h
b1:clear	k91G
b1:client	X@?L
b1:clinic	9YUM
b1:clos	6aIN
b1:close	HTi6
b1:club	V<;S
b1:code	?6En
b1:collect	a5-R
b1:collection	a@HK
b1:come	^#ET
b1:coming	U<CS
b1:commenc	B2Mm
b1:commence	A+Iv
b1:complaint	AD>d
b1:complet	6f=J
b1:complete	;P@a
b1:compte	Y?6M
b1:concert	VB?Q
b1:conclud	7l?8
b1:confirm	BIh8
b1:constaté	?IId
b1:continu	<R?Y
b1:contract	<B=d
b1:contribution	>CEb
b1:corporate	CCDa
b1:correct	:CDe
b1:counter	D7_O
b1:coupon	@8Gg
b1:cover	:Z;R
b1:coverage	:ACg
b1:credit	H53k
b1:cross	@KLb
b1:cuenta	gDD:
b1:current	DlE4
b1:d	7d?@
b1:d'expiration	IfM:
b1:d'ici	d<Y3
b1:dagteken	?BEf
b1:daily	F99h
b1:dan	=XX<
b1:date	UG8U
b1:dated	GN<Z
b1:datum	<;Ap
b1:days	DH8a
b1:dd	<;@n
b1:de	O,3l
b1:deadline	H?d?
b1:deal	<ZBM
b1:debit	R7SP
b1:decision	;@VU
b1:declaration	@1Vf
b1:delinquent	f6G>
b1:deliver	B>TV
b1:delivery	9C@e
b1:department	>C]O
b1:deposit	?A?j
b1:der	3d<F
b1:description	?LMb
b1:desk	O?QR
b1:detail	2ae4
b1:dies	Lg;;
b1:direct	aHCD
b1:disappear	3a[>
b1:discharg	a:>O
b1:discharge	GFGc
b1:do	bT9<
b1:dob	EBDf
b1:does	a?@M
b1:done	:SVR
b1:door	P8E]
b1:dose	@E[J
b1:down	&M7g
b1:draw	6?Aq
b1:drop	O;bA
b1:dt	aE?B
b1:du	SeA6
b1:due	cOH>
b1:e	m4AE
b1:early	:?Ki
b1:effect	-b9J
b1:effective	_4DP
b1:einlösbar	;c<F
b1:el	aN?E
b1:electric	aF?J
b1:emisión	AECb
b1:empiezan	EBBb
b1:employment	DBHa
b1:end	4j6C
b1:ended	5L7a
b1:endet	4U5V
b1:ending	@]LF
b1:ends	"]'Q
b1:energy	a89I
b1:enrol	=BRa
b1:entre	CJ=e
b1:entro	YU],
b1:entry	5Y>P
b1:envelope	eJR8
b1:er	K@A^
b1:erfolgt	<FGd
b1:erlischt	AhE7
b1:es	a3BJ
b1:et	L@a?
b1:even	aBV>
b1:ever	@ZGM
b1:exam	4=iG
b1:examination	88^X
b1:exercis	FCGa
b1:exigible	e;G?
b1:exp	2j=;
b1:expect	k=B:
b1:expir	>i1?
b1:expiration	=s:/
b1:expire	+YaE
b1:expiry	/i4A
b1:extraction	FEKa
b1:f	S8Aa
b1:fall	a*8J
b1:far	?fF;
b1:fee	U6+Y
b1:fees	e:CB
b1:filed	;4eJ
b1:fill	1<>q
b1:fin	5W6R
b1:final	Ta9?
b1:finish	"h1L
b1:first	W(&X
b1:fitt	M79_
b1:fixed	/J9a
b1:flat	<WDV
b1:fly	<W9V
b1:flying	X=?Q
b1:follow	?42i
b1:food	=DEe
b1:force	:Z;N
b1:form	F/YR
b1:fortnight	R?TN
b1:forward	AKGe
b1:free	U/O^
b1:from	H&2j
b1:full	[6CQ
b1:fund	D[4V
b1:fällig	NMa=
b1:fälligkeiten	aKLA
b1:gate	>KEa
b1:gave	CIMa
b1:geb	EBGc
b1:geboren	B<Eh
b1:geldig	=O@W
b1:gilt	@Q=Y
b1:given	[7:Q
b1:go	a25V
b1:gone	:P>]
b1:good	=])Q
b1:goodbye	7]CN
b1:got	a>a;
b1:grace	fDG6
b1:grant	?UHQ
b1:gst	IJCc
b1:guarante	9a>E
b1:guarantee	IeI;
b1:gültig	4P.^
b1:h	Z7;Q
b1:had	A;Xa
b1:half	S?<S
b1:hall	C>5j
b1:hand	Q<NU
b1:happen	hED9
b1:has	%-a_
b1:have	mD-=
b1:hear	@DYV
b1:heard	HCLa
b1:held	_2=L
b1:here	mB1?
b1:het	>;YU
b1:him	KD>Z
b1:hire	:TEU
b1:hold	<a1N
b1:home	V2WL
b1:honour	YV<@
b1:hour	IP<V
b1:house	:??g
b1:hrs	>QaB
b1:ihnen	<DHe
b1:in	R"S^
b1:increase	;IMe
b1:inspection	C1cG
b1:instalment	Q:DW
b1:insurance	87;o
b1:interest	S7ET
b1:invoice	"=E~
b1:iss	G?Nd
b1:issu	;??o
b1:issue	)OCa
b1:ist	Z@2S
b1:january	<ODa
b1:join	=ACg
b1:journey	C]@K
b1:junta	CFIa
b1:just	K3Ea
b1:keys	:bBJ
b1:kitchen	=<Ra
b1:know	3Jl:
b1:ksh	kCJ5
b1:kündigung	J9Ih
b1:laps	,]:N
b1:lapse	<XDM
b1:last	L8"e
b1:late	?<@g
b1:le	_=Z=
b1:lease	8S?V
b1:leav	2><s
b1:leave	0P<g
b1:left	Ld<>
b1:lesson	VZ:E
b1:letter	05Rk
b1:lieu	=>2n
b1:lift	:EHh
b1:live	D@Gb
b1:loan	I3:e
b1:lock	7Sa0
b1:lodg	M<aJ
b1:lost	?cFC
b1:läuft	:Z;K
b1:m	3IBd
b1:made	<4Xa
b1:mail	42Jo
b1:make	ECDc
b1:match	8>Kk
b1:matur	;eE>
b1:maturity	2hC?
b1:mckinnon	CCDa
b1:me	KF?_
b1:mean	:LZW
b1:meet	WA-V
b1:member	=d9E
b1:met	<?aG
b1:meter	<?S^
b1:midnight	Ga6D
b1:minimum	0NLo
b1:minut	AEHa
b1:miss	CE@e
b1:moira	>K=Y
b1:monday	Z=;a
b1:money	^F2M
b1:month	E8:o
b1:more	:MSX
b1:mortgage	<^DJ
b1:move	QZ2H
b1:moved	7>Za
b1:must	a;@F
b1:möglich	<WPO
b1:nacimiento	DDBa
b1:name	0TN^
b1:need	BdM?
b1:new	=XGY
b1:next	Z;VF
b1:nicht	ZQ?I
b1:night	9==n
b1:no	A@Ef
b1:noch	2DO]
b1:not	a-1d
b1:noth	5ELl
b1:notic	@F@b
b1:notice	-^7W
b1:now	SB>U
b1:nur	F>Ca
b1:nämlich	[]J7
b1:née	FAEa
b1:o	F=Fe
b1:of	J<4h
b1:off	Qe@;
b1:offence	@DNd
b1:offer	F;;f
b1:office	R?aH
b1:officer	ERb9
b1:on	T+pF
b1:one	KAAa
b1:online	V9aA
b1:only	4[7U
b1:op	32eK
b1:open	L4H^
b1:opt	HJIa
b1:order	@M7a
b1:out	8d;R
b1:outstand	fCF:
b1:over	1a+S
b1:page	cEb2
b1:pago	;AEi
b1:paid	_I0I
b1:paiement	aCIB
b1:paper	=::m
b1:parent	WC=T
b1:parish	LKBa
b1:part	M=CZ
b1:parte	;GId
b1:partir	@AAd
b1:party	W=9V
b1:passport	G5U_
b1:pate	HA?e
b1:pay	a;+M
b1:payable	l29=
b1:paying	aA>F
b1:payment	a1+O
b1:pays	[C@I
b1:penalty	WH>P
b1:period	-B?o
b1:permit	K_J?
b1:phone	?@9l
b1:place	0G6k
b1:plan	aeP*
b1:plann	X<CP
b1:play	1U8W
b1:please	RaD+
b1:point	B=TY
b1:policy	66=r
b1:post	Q24]
b1:postmark	K@>Z
b1:pour	[7Z?
b1:premis	>^GG
b1:premium	88Gp
b1:prepar	CCGd
b1:pric	BIGc
b1:price	AQ>]
b1:print	W2/^
b1:produc	BINb
b1:property	[7=V
b1:protect	Ea@H
b1:prélevé	eFJ:
b1:prélèvement	S?DS
b1:public	@GGb
b1:publish	FCMa
b1:purchase	=<Kf
b1:quarter	P9;a
b1:quarterly	9ZFV
b1:quimper	FCFa
b1:r	5Q?b
b1:ran	F<He
b1:rate	Jg8>
b1:read	42a]
b1:ready	K35c
b1:receipt	=:P_
b1:receiv	S6UO
b1:rechnungsdatum	>BDc
b1:record	;ADh
b1:redeem	BM6^
b1:refresh	Bg<8
b1:refund	9DJh
b1:register	97bV
b1:registration	CM?Z
b1:releas	O<DW
b1:reminder	>G@f
b1:remit	fCA:
b1:ren	F,It
b1:renew	JX-S
b1:renewal	.Z7P
b1:rent	NV;Q
b1:reopen	@CCf
b1:repair	AeF?
b1:replac	C_@E
b1:reply	6?Hc
b1:report	:;?o
b1:requir	Ne2A
b1:resolv	<JKg
b1:respond	??>c
b1:rest	MO3Y
b1:restart	8E?l
b1:retir	C@Fc
b1:return	+0ZW
b1:review	2=Yb
b1:ring	AF;f
b1:road	:U:^
b1:roof	DDAa
b1:room	6AW]
b1:round	RC=W
b1:run	P8D^
b1:runs	"Q)_
b1:s	7=Wi
b1:sail	U>AX
b1:salary	V=HP
b1:saldo	FGHa
b1:sale	64Du
b1:same	MI^<
b1:saving	=;Ci
b1:say	aVA<
b1:says	@A?c
b1:scan	;9Q_
b1:schedul	[65M
b1:school	79cO
b1:season	0SXL
b1:second	iGB8
b1:secretary	LEe8
b1:security	CCEe
b1:see	,>:q
b1:seen	=CDc
b1:seit	G=Ic
b1:send	N33]
b1:sent	9B?i
b1:servic	:8Tb
b1:service	=DYW
b1:será	;T@T
b1:session	K6aJ
b1:set	V==S
b1:settl	u;90
b1:settle	ZB?M
b1:settlement	aFJ@
b1:sgd	BKKa
b1:shift	@T=X
b1:ship	;@Fg
b1:shoe	<E]L
b1:shop	GZ>T
b1:shout	CDd;
b1:show	@BJg
b1:side	=CHd
b1:sie	>?Mc
b1:sign	Q0]J
b1:since	KCIa
b1:skip	?FSZ
b1:slot	8?He
b1:soit	i>:9
b1:sold	?@>d
b1:somit	Lc@?
b1:spent	Sk;/
b1:staat	5GEi
b1:stand	T79[
b1:start	:"Iy
b1:stay	5k7<
b1:stop	/j(H
b1:store	@CWY
b1:street	B:?m
b1:sunday	9HaL
b1:supper	:?>i
b1:support	AAGa
b1:surcharge	aEI@
b1:surgery	WD>Q
b1:suspend	?9Cg
b1:switch	AHGd
b1:take	a;:J
b1:tank	<BUW
b1:tax	IT:R
b1:teacher	C=[P
b1:tenancy	E9@i
b1:tenant	:a=O
b1:term	@[0S
b1:termin	=BDc
b1:termina	OS:O
b1:terminat	6b>F
b1:terminate	@hC;
b1:test	5HaS
b1:that	@LUX
b1:the	K5"l
b1:them	3UaJ
b1:there	9N4f
b1:this	i0L<
b1:three	aML@
b1:through	1a4Q
b1:thursday	BECc
b1:ticket	>dS;
b1:till	O=aN
b1:time	b>KG
b1:timetable	HAEa
b1:to	L=Ca
b1:took	=:7j
b1:town	LD?[
b1:train	=>Hi
b1:transfer	A5Al
b1:transport	?@Fi
b1:travel	[O7K
b1:treasurer	jB=7
b1:trip	>ABg
b1:u	5XDc
b1:uiterlijk	];]3
b1:uiterste	T@DO
b1:unit	=a=Q
b1:unpaid	a7@N
b1:up	@TKQ
b1:updat	?UFU
b1:upi	?HGd
b1:us	V5XO
b1:usd	bLK@
b1:use	,PAa
b1:used	4i9C
b1:v	9@6k
b1:vacat	6g:B
b1:vaccination	<7U]
b1:valable	<M7a
b1:valid	:_(N
b1:validity	?b?A
b1:validité	<f<=
b1:value	1;_U
b1:vence	Ln<0
b1:verloopt	;];J
b1:vers	==WY
b1:versammlung	IM@a
b1:versé	<DCh
b1:vertrag	>lH3
b1:visit	U=UN
b1:void	5k;>
b1:voraussichtlich	:GJh
b1:voucher	FALb
b1:válida	DaC?
b1:wage	W6<Q
b1:wait	_;XD
b1:want	^.QI
b1:war	X@EN
b1:ward	=BAf
b1:warranty	DaDB
b1:was	19<y
b1:water	>>Hd
b1:way	?CHe
b1:we	;>7k
b1:we're	3>7n
b1:week	G.Aj
b1:when	jB=9
b1:which	R5aJ
b1:will	8W=S
b1:window	W28W
b1:wiped	:]EM
b1:wir	F::b
b1:wird	SQ4M
b1:with	P,VT
b1:without	dADB
b1:wordt	Y<AO
b1:work	0NSV
b1:writ	5aV5
b1:written	Z;HM
b1:wurde	@;Gf
b1:y	=A?i
b1:year	>=/o
b1:yes	>>7h
b1:you	]-8[
b1:your	PR+U
b1:yourself	fD<@
b1:zahlbar	J69a
b1:zahlung	k=@9
b1:zeitraum	D?Le
b1:zone	DIGb
b1:{x}	.X5b
b1:£	t>F/
b1:échéance	UY<E
b1:überweisung	j?>5
b1:€	Z;>L
b2:$	N-9]
b2:%	?aEM
b2:.	IC=_
b2::	4WZM
b2:;	H0TZ
b2:ab	9RGa
b2:abc	FlL4
b2:abonará	<GFc
b2:abrechnungszeitraum	G@Fb
b2:accept	aBEC
b2:account	SN;P
b2:admission	AE>d
b2:after	h58B
b2:again	;GcE
b2:agre	5W;c
b2:agreement	FaJB
b2:all	i89O
b2:allow	a6DS
b2:am	5U^S
b2:amount	_D8G
b2:and	Yt4/
b2:angebot	@;@d
b2:annual	.:ZW
b2:any	:IcP
b2:arrival	EC;g
b2:arrive	CCGb
b2:as	OO<S
b2:asked	L=9[
b2:aura	DJ=d
b2:avise	>Bd<
b2:award	cc@-
b2:b	XD?R
b2:back	>FP_
b2:balance	Z8>O
b2:bank	_7Y>
b2:bar	8DEj
b2:becom	a@MU
b2:bedrag	C@>c
b2:been	W6&a
b2:before	RA?Y
b2:begin	aHLC
b2:bei	P4<X
b2:being	baJ7
b2:betrag	S?>S
b2:between	>?Dn
b2:bill	89By
b2:bite	dJL<
b2:bitte	k7L1
b2:blood	@Cd>
b2:bond	^[C<
b2:book	O0QZ
b2:booking	EE>f
b2:bought	>?Jf
b2:brought	>H]I
b2:buchen	dIM;
b2:by	NW.V
b2:c	DcK@
b2:calendar	b=DB
b2:call	B/]U
b2:came	R==[
b2:can	;3aU
b2:carri	;S9U
b2:case	8:Wb
b2:cash	BF?d
b2:certificate	Cd?B
b2:charg	V>IR
b2:charge	dAZA
b2:check	Ce5G
b2:christma	7FEi
b2:claim	8F8j
b2:clas	9]W?
b2:clear	p=:6
b2:clinic	C>;i
b2:clos	BG0e
b2:close	kD@;
b2:code	TZ@C
b2:collect	b9NC
b2:collection	;ZHY
b2:columbu	CCDa
b2:come	?O)d
b2:commenc	@eN?
b2:committee	]I>H
b2:complet	GDNa
b2:concert	AFGb
b2:contract	7WBO
b2:counter	jA>;
b2:course	<<Bl
b2:court	E?YU
b2:cover	3^6J
b2:coverage	E@Fd
b2:credit	LV@N
b2:current	7DJj
b2:cut	c;DK
b2:cycle	?DLe
b2:data	>G>a
b2:day	WF&V
b2:days	gQ:9
b2:debit	_9CQ
b2:deduction	bDJA
b2:del	P6]I
b2:delivery	FW<S
b2:den	dEDA
b2:depart	GDLb
b2:deposit	XOa>
b2:der	O?YP
b2:des	_?=H
b2:desk	HR@Y
b2:die	H3Lc
b2:direct	87Rj
b2:discharge	K>Ba
b2:discount	5]BM
b2:dit	aLL?
b2:do	R:TO
b2:document	FBEa
b2:door	<:Fh
b2:dose	<=WV
b2:down	6DSa
b2:draw	??Bh
b2:drop	2JX^
b2:du	OU@M
b2:due	a'b<
b2:e	9JOb
b2:each	1BJo
b2:eerste	@KLb
b2:effective	<aHH
b2:electricity	84]d
b2:en	P(XW
b2:end	P]6D
b2:endet	Z[>=
b2:enter	@CCc
b2:es	1QWP
b2:est	MZ;K
b2:estimat	?T_D
b2:euro	>:@g
b2:even	<A:g
b2:every	9:cR
b2:exam	GHAd
b2:exchange	FIHa
b2:exhibit	F>Jb
b2:expect	7Q@_
b2:expir	6kF8
b2:expiration	;oE3
b2:expiry	<cE@
b2:f	6WGT
b2:facture	@FFc
b2:fall	WL:N
b2:farm	DI@_
b2:fecha	8C?i
b2:fee	X::O
b2:fell	8A>i
b2:final	a27M
b2:finish	@>?c
b2:first	G>J_
b2:five	?JLd
b2:fixed	]cF1
b2:flat	<aBL
b2:force	=X?M
b2:form	oIa'
b2:free	(a.S
b2:fri	AI?i
b2:from	RX[>
b2:full	S^Y3
b2:fund	hK@4
b2:für	?EE_
b2:get	ZK4S
b2:gets	a=BG
b2:give	n>6<
b2:given	MS;S
b2:go	SH)V
b2:goes	H[1Q
b2:good	S_;C
b2:got	LC=]
b2:guarantee	HCGa
b2:had	_E;M
b2:half	I7[O
b2:hall	;5aR
b2:has	b[G9
b2:have	8SUa
b2:haven't	LO_;
b2:hear	?A@g
b2:her	OA5Z
b2:het	]92P
b2:him	<=aI
b2:hire	6JK[
b2:his	[34Y
b2:history	CHEa
b2:hold	_2]L
b2:home	>F8g
b2:hotel	JC>a
b2:hour	@;=k
b2:house	^:HF
b2:hygienist	B@ZN
b2:i	Z.CN
b2:i'm	9DDf
b2:if	[4_<
b2:ihnen	DAFa
b2:ihr	D9Df
b2:ihre	cDM?
b2:ihrer	G>Ec
b2:information	C>Mf
b2:inspection	DJ?_
b2:insurance	;?Ff
b2:interest	1>Ip
b2:into	8<Fo
b2:invoice	Z37O
b2:isn't	hN6A
b2:issu	L1Mq
b2:issue	4.Fx
b2:ist	HaX=
b2:it's	Aj3?
b2:jour	S=Ca
b2:k	FEIc
b2:keep	[D;R
b2:kindly	IGc9
b2:know	@[Y:
b2:kündigung	;WCV
b2:la	YA.T
b2:land	>FHd
b2:landlord	^?;L
b2:last	E^%P
b2:late	:AFj
b2:lease	W;@_
b2:leave	PM5a
b2:left	84Gp
b2:lesson	O@=W
b2:like	iF@:
b2:link	^NY4
b2:list	@6_[
b2:llu	aADA
b2:loan	6YGR
b2:loopt	>W@P
b2:lot	CBMc
b2:läuft	HaIA
b2:machine	CH<a
b2:made	?DDb
b2:mail	;f_.
b2:make	XC4a
b2:me	q7M,
b2:medical	F<WZ
b2:membership	:bBE
b2:menu	D=Ef
b2:meter	F?@g
b2:mile	=aFD
b2:minimum	feL-
b2:miss	.>Zb
b2:mon	E>ZR
b2:money	tC7-
b2:month	QJ=S
b2:monthly	c=:@
b2:mot	>];U
b2:move	:6:l
b2:moved	9TYM
b2:mr	R1WS
b2:mrs	6=Ub
b2:my	^:QM
b2:n	BGIb
b2:name	Y]d*
b2:need	P7YR
b2:net	eI@?
b2:new	T[*I
b2:next	aVa2
b2:nicht	?^=P
b2:night	?Y]>
b2:noch	Bh@7
b2:nominat	<JKf
b2:normally	DCAa
b2:notice	/Z8c
b2:now	_PQ?
b2:number	_B0N
b2:nur	@P@W
b2:o	R6Fa
b2:of	?HGb
b2:offer	>3?o
b2:office	B8aW
b2:old	OL:Y
b2:on	R4TW
b2:only	4WVL
b2:op	:FAj
b2:open	;KK_
b2:openstaande	SE?U
b2:ord	GJJa
b2:original	@@Be
b2:other	9EBg
b2:out	]P,J
b2:owe	^?AJ
b2:own	@?YU
b2:package	T^I;
b2:paga	g@><
b2:page	1DQj
b2:paid	]S1F
b2:parent	AX<Y
b2:park	3DRd
b2:pass	ClH2
b2:passport	<XSL
b2:past	^<EO
b2:pay	^84Q
b2:payable	@LMa
b2:payer	S6<U
b2:payment	L49a
b2:payroll	?BW_
b2:pension	Q8Ca
b2:per	ZYH>
b2:period	GO=X
b2:periodo	EALe
b2:photo	A@9f
b2:piano	[>>M
b2:pick	69_V
b2:plac	@?XR
b2:place	:[EM
b2:plan	/GOb
b2:please	UP'^
b2:pls	bJE>
b2:pm	?E[N
b2:policy	5R5X
b2:poll	CA>f
b2:post	WA=S
b2:premium	W]K@
b2:prend	>[?J
b2:present	GdI9
b2:previou	GAMd
b2:pric	F9Eg
b2:price	;GEc
b2:print	>BXX
b2:protect	@fG<
b2:próxima	<[?N
b2:put	aJJA
b2:quarter	>GOd
b2:quote	C9Gg
b2:r	M15_
b2:rabi	@MYJ
b2:ran	D9Ie
b2:rata	bFF?
b2:reach	VA?Z
b2:read	GEDc
b2:real	dIG=
b2:receipt	=GPa
b2:receiv	/KHr
b2:rechnungsbetrag	EF?a
b2:record	=@Fi
b2:registration	abH7
b2:reiseversicherung	@V>P
b2:relevé	@ICa
b2:remain	Ej>;
b2:ren	CeI=
b2:renew	:Y@R
b2:renewal	?M;c
b2:rent	W>TK
b2:rental	XaE;
b2:reply	CIaA
b2:report	G>TU
b2:request	>Be>
b2:return	;XWJ
b2:ring	S=i3
b2:road	SV?J
b2:roof	?V=^
b2:room	O@?a
b2:rota	;B7g
b2:rs	bB;C
b2:run	+aUJ
b2:runs	RY7G
b2:régler	^:<K
b2:s	4v6/
b2:salary	?MKa
b2:sale	C4Cl
b2:saw	C<Gg
b2:say	3;eU
b2:says	VG>R
b2:school	a58U
b2:se	/W3W
b2:season	3J8k
b2:second	G<8b
b2:see	S:@U
b2:send	[2=U
b2:sent	B:ZW
b2:sera	X9:S
b2:seront	;FAg
b2:service	BZ)X
b2:set	@CIc
b2:settle	j=@7
b2:settlement	iJI7
b2:shall	>]AJ
b2:shar	9>_P
b2:shed	;>Xa
b2:should	P53^
b2:show	AEEd
b2:shut	7_>H
b2:sie	W@aB
b2:sign	+1Gp
b2:sind	]?@O
b2:so	Z?:Q
b2:solde	?CHb
b2:sort	gHA<
b2:spend	6aLS
b2:spring	H@Ib
b2:st	aT[8
b2:stand	F]<S
b2:state	DDHa
b2:statement	3AFt
b2:stay	;@=e
b2:still	p7@5
b2:stop	AgE;
b2:storage	H;Jf
b2:store	ZbC8
b2:street	1:[V
b2:student	8;El
b2:su	W<DN
b2:subscription	?fI:
b2:such	U?FS
b2:summer	F7f@
b2:switch	=RJU
b2:table	BIHb
b2:tagen	W?DP
b2:take	b/<R
b2:taken	Q:CZ
b2:tax	La8H
b2:te	]@:I
b2:tell	.Rk)
b2:tenancy	I?Mc
b2:tenant	@UBX
b2:term	;CV]
b2:terrace	@KaD
b2:test	6[<W
b2:text	EA:g
b2:than	V9Z;
b2:that	LOc>
b2:their	I8XW
b2:them	QP=T
b2:therefore	JdL=
b2:they	:_<H
b2:this	T3RU
b2:thursday	5B<l
b2:ticket	B@Jd
b2:till	^YD=
b2:to	K?TX
b2:total	4>Br
b2:transaction	=ABd
b2:travel	@BGb
b2:trial	;KJa
b2:trip	EEKa
b2:truste	<JCh
b2:turn	89<l
b2:two	5bJK
b2:und	EFIa
b2:under	8VAT
b2:unit	==WX
b2:uns	>g=9
b2:until	0Q:X
b2:up	WP.O
b2:us	@S<^
b2:use	3r/:
b2:used	@NLZ
b2:uw	9,Vb
b2:valid	6UYI
b2:validity	9i8:
b2:valuation	:<VV
b2:van	9iCA
b2:votre	M87]
b2:voucher	KbM@
b2:vous	W=Y7
b2:válida	;GB^
b2:want	X@PJ
b2:was	A8Fj
b2:we	LJ@X
b2:we'll	TJ5T
b2:week	]YV9
b2:went	>>Hi
b2:were	N@A[
b2:when	VI?U
b2:which	a0]F
b2:who	:;Qb
b2:wind	;YAM
b2:window	W>ER
b2:wird	0=Cr
b2:with	BOBa
b2:won't	>KJ_
b2:work	?TEV
b2:would	U?:[
b2:written	=aKK
b2:year	=W>R
b2:yearly	;@Gi
b2:you're	4:Xf
b2:you've	?[a@
b2:your	Q9@b
b2:zahlung	7CHi
b2:zone	?CKh
b2:£	U51V
b2:ª	;GId
b2:été	47?t
b2:€	J*0d
b:!	^I;F
b:$	i26M
b:%	SQ0R
b:;	aFHC
b:?	5;]^
b:a	MGaH
b:aa	9Q>a
b:aais	E@Ae
b:ab	HC6b
b:abbonamento	<Z8O
b:abbuchung	kCE3
b:abc	<]CI
b:able	L[8K
b:ablesung	DAFc
b:aboard	E?d@
b:abonar	a=>E
b:abonnement	MO;T
b:about	+?aa
b:above	S^1D
b:abrechnungszeitraum	C<Ai
b:abroad	S>ZT
b:abschlag	SE@T
b:accept	QYW:
b:acces	5s7/
b:accident	:8Al
b:accommodation	;WIX
b:accord	CRb?
b:account	b;?N
b:accreditation	>FG]
b:ach	:KNg
b:acquitter	iDI6
b:acros	dCJ<
b:actie	=,<r
b:action	Q;CX
b:active	>b=B
b:activity	;9Cl
b:actual	EFHc
b:add	U8QQ
b:added	269w
b:additional	X?GR
b:addres	?PRT
b:adeyemi	S?HS
b:admission	M;7c
b:admit	5c8D
b:admitt	F;>i
b:adult	H_<Q
b:advance	Z8>M
b:af	AaDC
b:after	Pa0F
b:again	J#R_
b:against	Z?GM
b:age	?=@h
b:agent	A@P^
b:agm	G5-f
b:ago	XdE:
b:agre	WQ0M
b:agree	LH_?
b:agreement	7n;G
b:ahead	d1EH
b:aid	0]_I
b:airline	@@<d
b:airport	?:Ah
b:al	a0WC
b:alarm	;MVV
b:all	[F=M
b:alle	GEBa
b:allotment	Q]>C
b:allow	MY3I
b:allowance	7CKj
b:along	OD7[
b:already	8:Kn
b:als	aN?E
b:also	KPa@
b:amende	iHF8
b:amount	i4.E
b:ams	GDEe
b:amy	:;Cj
b:an	?K]P
b:and	ROb<
b:angebot	?:@e
b:angegeben	BGGa
b:anke	IaGD
b:anna	EEKb
b:anneli	3=Aq
b:announc	C8Kh
b:annual	QLc:
b:annuity	>QD]
b:another	Y]O9
b:answer	51>r
b:antiviru	=]>J
b:anträge	?Ca@
b:any	E0fV
b:anyone	G:cE
b:anyth	dIW7
b:app	J=aI
b:appeal	9/nC
b:appear	F7XV
b:applicable	K>Ld
b:applicant	5=Am
b:applicant's	>HMc
b:application	F)Jg
b:apply	H/T_
b:appointment	*JWX
b:approv	CF>a
b:approval	>e9C
b:apr	X=AO
b:aprè	=gB9
b:apt	?CKh
b:arbeiten	A?Cb
b:are	aOL@
b:around	7@*s
b:arr	JCHc
b:arrangement	cS?=
b:arrear	>5/m
b:arriv	I,3p
b:arrival	80aW
b:arrive	LJ6_
b:as	Ma;J
b:ash	@D7j
b:aside	UM6P
b:ask	aAi(
b:asked	ND*^
b:asking	E9;c
b:assembly	>?Kc
b:assess	3=Fs
b:assessment	K'ZV
b:assurance	>a>E
b:attend	1)aZ
b:attestation	CHGa
b:attorney	IfM:
b:au	QN?P
b:auction	5?An
b:audition	AABd
b:auditor's	K=Ma
b:auf	:7Rf
b:aunt	];IP
b:ausgleich	dE<C
b:australia	@PE^
b:auswei	FaE?
b:auszahlung	(89x
b:author	IF=a
b:authoris	=cHG
b:authority	W^N=
b:auto	Uf69
b:automatic	Z6CN
b:automatically	Z3HV
b:autumn	CU@Q
b:available	KJ8[
b:ave	]ZE@
b:avec	@]CJ
b:avez	Q5UL
b:avis	D?=c
b:avise	>Bd<
b:avoid	a>9G
b:avon	FD@a
b:award	GI/^
b:away	IR@T
b:b	=aMJ
b:baby	@.Fk
b:back	0AkV
b:badge	1f=I
b:bags	D?Hf
b:bail	9VAV
b:bakery's	8EHf
b:balance	]V-H
b:ballot	+4gN
b:banco	eIJ:
b:bank	U,PV
b:bank's	<^FH
b:bar	a=;G
b:barcode	7>Dk
b:bath	EbDE
b:bay	5G^S
b:beach	@UFU
b:bean	:8]R
b:bear	^>IF
b:because	W]>@
b:becom	aMGH
b:bedrag	^5,O
b:bedroom	ACKb
b:been	V<OT
b:bees	MCh9
b:before	ZKY>
b:befristet	<U4T
b:began	5,=x
b:begin	6D-o
b:beginn	WF<S
b:beginner	@@=h
b:beginnt	D<Ed
b:begleichen	hC=:
b:begun	VaC=
b:behandlung	@BKh
b:bei	]E0L
b:beim	XH@P
b:being	TQ-Q
b:beitrag	J?HZ
b:beitragsrechnung	FDFa
b:bell	YA8N
b:below	M<YO
b:bench	Q@AY
b:benefit	D]7Q
b:bereit	@CGc
b:berth	dPF=
b:bescheid	V6RN
b:beschreibung	;?<e
b:best	>@=e
b:beste	?XIU
b:bestellen	DDEa
b:bestätigen	6OWU
b:betaal	cCB=
b:betaaldatum	U=AN
b:betaalt	b65E
b:betal	=ADd
b:betalen	V>;P
b:betrag	a40M
b:between	B7Ji
b:beyond	3^8O
b:bezahlt	8DLi
b:bezwaar	D>b@
b:bicycle	9EZY
b:bien	T:>Z
b:bike	:XaC
b:bill	a-4Y
b:bin	:Z5Z
b:binnen	h<5?
b:bins	6?Go
b:bird	49@n
b:birth	A<Bs
b:birthday	E67k
b:bis	IWa?
b:biscuit's	>KA_
b:bit	VcB7
b:bitte	d"p"
b:bitten	Y:]2
b:bizdate	EFIa
b:block	'WUR
b:blood	5/]V
b:blue	@WTN
b:board	@)fT
b:boiler	;><m
b:bond	EM>]
b:bonu	:KXS
b:booking	<>UU
b:bookkeeper	eGM<
b:booster	<:g<
b:born	65;x
b:borrow	_UK=
b:both	kAF=
b:bought	MD0]
b:box	2WJ]
b:boxe	=?Dh
b:branch	B.Y_
b:break	P9e>
b:breakdown	EaJB
b:breakfast	P9SP
b:bremen	?BDe
b:bridge	8I>a
b:bring	k"AI
b:broadband	KH7a
b:brought	R=ZO
b:brown	FS?Z
b:buchen	qFL-
b:budget	>AHd
b:build	OX5M
b:builder	N3>f
b:built	B9Gf
b:burial	AeM<
b:burst	CEFc
b:bus	KF;[
b:busines	ZI?K
b:buy	7-Dq
b:buyer	U3aL
b:by	a@b<
b:ca	_UI?
b:cad	CJNa
b:caduca	-a<J
b:cake	I88d
b:calendar	j:?:
b:california	DB@b
b:calle	:bCC
b:came	I18n
b:camp	08j@
b:can	P5VU
b:can't	+fWH
b:canada	Ka6O
b:cancel	-Oi8
b:cancell	8OP^
b:cannot	Tb:@
b:cantine	L@BZ
b:car	<XIT
b:card	H[@N
b:cargará	a?FH
b:cargo	Z@=J
b:carnet	>aX9
b:carol	BHCa
b:carpet	?@Sa
b:carri	>HTY
b:carry	Oa;A
b:cars	>:e?
b:carte	,aGN
b:case	K;Fa
b:cash	j8"G
b:cashback	9=Lh
b:cashier	Z66W
b:castle	@a<K
b:catch	BDMc
b:ce	SY[5
b:ceas	:v=*
b:cease	-u7/
b:cemetery	DC=b
b:cent	=JDe
b:centre	G5W^
b:ceremony	::[R
b:certifi	WbI9
b:certificate	"rF@
b:certify	8N@b
b:cessera	<j?7
b:cette	_O6B
b:chair	J=ZM
b:chance	hHA:
b:chang	6@cV
b:change	"'wD
b:channel	W:GU
b:charg	_"8Y
b:charge	r4E=
b:charity	=:Hj
b:check	CQ:_
b:chemistry	GGDb
b:cheque	b,DL
b:ches	;GAa
b:chez	D6@h
b:child	a7BN
b:childcare	FcF@
b:chimney	9CBh
b:chk	FGDd
b:choic	;:j:
b:choir	OY9L
b:choose	(Pn8
b:christma	Y*0W
b:church	X?BL
b:cineplay	:TK]
b:cita	;4Do
b:citizen	W@^B
b:city	E;Be
b:claim	;"b]
b:claimant	IG@a
b:clas	;XCU
b:class	a4;U
b:clean	IL9[
b:clear	n<<=
b:clearance	6G=b
b:clerk	W>/]
b:client	Z76N
b:clinic	*@aT
b:clock	E<^P
b:clos	RH=W
b:close	MYd7
b:cloud	<b=D
b:club	?XCW
b:clubhouse	T>CU
b:coach	Y61V
b:code	6LN]
b:colin	G@<d
b:collect	a"^D
b:collection	g:2F
b:college	Ta?B
b:columbu	CCDa
b:com	NP>S
b:come	PY:M
b:coming	BA0f
b:commenc	->?k
b:commence	7@@m
b:commencement	?8Dh
b:comment	8.p@
b:commission	>B?d
b:commissioner	G=_H
b:committee	O<WN
b:community	@D^H
b:company	>55q
b:compensation	9EIh
b:competition	AEHa
b:complaint	F=;f
b:complet	0V7b
b:complete	M=]D
b:completion	[9@Q
b:compte	R4UN
b:compteur	@ACc
b:comunidad	XC@O
b:con	SU.O
b:concert	78"v
b:conclud	3q:4
b:conferr	<=;i
b:confidential	=:<h
b:confidentiality	IFLa
b:confirm	=%gV
b:connection	=IDe
b:consular	aMY8
b:consultation	I5<g
b:consumer	>?^T
b:content	2U@a
b:continu	<R?Y
b:continue	Rg@9
b:contract	+m;E
b:contractor	943m
b:contractor's	?VCO
b:contrat	MP>S
b:contrato	3t?-
b:contravention	CJKb
b:contribute	?C_H
b:contribution	e-3Q
b:contrôle	;X:U
b:convict	FDFd
b:cook	A>]K
b:copi	I<g?
b:copper	]W_4
b:copy	7MWT
b:corn	AJFb
b:corner	XN=N
b:corolla	?RGV
b:corporate	CCDa
b:correction	2=fF
b:cost	]+QK
b:cotisation	H@F^
b:cough	bVI:
b:could	i"AG
b:council	0M-n
b:count	^0IU
b:counter	a>a9
b:country	AbDB
b:county	X@>Z
b:coupon	Q#:r
b:coupée	ICFa
b:courier	6;=m
b:cours	@ICb
b:course	*8Uh
b:cover	7k*G
b:coverage	*gJ@
b:cr	=MMa
b:crat	;=aI
b:creat	ABCa
b:credit	)I?r
b:cros	@ZGN
b:cross	?IId
b:crown	<OaA
b:cs	BEIh
b:cuenta	d<6B
b:cuota	c78F
b:current	9d;K
b:cut	f"JO
b:cutt	;OLe
b:cycle	9:Gk
b:d	D_6G
b:d'expiration	=TAQ
b:d'ici	d<Y3
b:da	bD/F
b:dacosta	F:aK
b:dagteken	<<Ak
b:daily	B97j
b:dal	C<Fd
b:damage	7F^T
b:damit	@CT[
b:dan	7Uc5
b:dance	@ACa
b:dann	=@^H
b:das	G@3e
b:dass	G>aK
b:dat	YTQ>
b:data	8Q7Z
b:date	QH<a
b:dated	F::l
b:datum	75>x
b:daughter	O=@^
b:days	gW6:
b:dc	cNJ?
b:dd	T:?Z
b:dead	;X?Y
b:deadline	^,^<
b:deal	/X3X
b:dear	8YCZ
b:debe	o<55
b:debit	~*F-
b:debt	f7=E
b:dec	BAAh
b:deceas	8=Cj
b:december	P?HX
b:decide	C99e
b:decision	*6Hl
b:declan	UJ8[
b:declaration	7OaK
b:deduct	f>F>
b:deduction	a16O
b:deed	4=Gj
b:defence	94Qa
b:defendant	6>9n
b:degree	;4a]
b:dein	ACCa
b:delinquent	g3>@
b:deliver	+1Ua
b:deliveri	>CFe
b:delivery	1D+q
b:dem	MN7V
b:demand	^;>J
b:demande	<92m
b:den	X>PK
b:denpasar	GE7g
b:dental	FA@e
b:dep	?ILb
b:depart	A?Bm
b:department	76Sd
b:departure	8;=p
b:deposit	a9:N
b:der	aHOA
b:description	6FKg
b:desk	^UE@
b:development	=XEU
b:devez	m@E1
b:devic	>PAW
b:devolución	/7aV
b:di	XX5C
b:did	,2Aw
b:didn't	=<Ah
b:died	EFGa
b:dienstag	^?S>
b:dient	cC;C
b:dies	JjF6
b:difference	UE@P
b:digital	F?Dd
b:dinner	=@V[
b:direct	B.Lg
b:directly	DFIa
b:disappear	3dY>
b:disc	FeF=
b:discharg	]3;]
b:discharge	V2JU
b:disclosure	EFJa
b:disconnect	@NKX
b:disconnection	gHH9
b:discount	aF9P
b:dishwasher	=@@e
b:disposez	QC[>
b:disregard	-HAr
b:district	9<1m
b:dit	TA:V
b:dividend	(B@t
b:diwali	=@eD
b:do	[LZ6
b:dob	809y
b:doc	<GLc
b:document	<=aV
b:does	aG?I
b:doesn't	e?c0
b:dollar	b/-R
b:domain	;[=N
b:don't	%aBk
b:donation	=@7k
b:door	@H0c
b:dos	jG>6
b:dose	*3bO
b:double	.+a[
b:download	?_a4
b:dr	?2+o
b:draft	R2PR
b:drawn	b=HB
b:drink	<Q?a
b:driv	1Q^O
b:drive	5_HI
b:driver	E<[a
b:drop	V?]A
b:dt	gD?:
b:du	7POZ
b:due	_:g7
b:dues	]62P
b:duty	aD=M
b:décembre	=BaM
b:día	=b?M
b:dû	aIM@
b:each	X,ZJ
b:earlier	?YVL
b:earliest	:FYO
b:early	&7Hv
b:earn	5D<j
b:easter	(O]Z
b:eat	A>7h
b:edition	@DCf
b:ee	@C?h
b:eerste	>JKd
b:effect	;],R
b:effective	E<=e
b:effectué	<>@i
b:eft	JC9a
b:eight	D?@g
b:ein	XZY2
b:einddatum	Al=2
b:eine	Xa:B
b:einer	^Z:7
b:einlösbar	:a;J
b:einspruch	DCd<
b:election	5M8a
b:electric	VG>T
b:electrical	DT=X
b:electricity	-aPP
b:eleven	=PGU
b:elternabend	=@YT
b:email	5WaF
b:embassy	OC:]
b:emergency	?PG^
b:emisión	<A?f
b:empiezan	EBBb
b:employee	EIMa
b:employer	%46~
b:employment	<MB[
b:en	GEhE
b:enclos	B0]P
b:end	Df6D
b:ended	<I2d
b:endet	CaP?
b:ending	Fd7H
b:ends	)k2E
b:energy	a?5J
b:engineer	,AVa
b:enjoy	.a5[
b:enrol	M=QV
b:enter	5MWV
b:entitl	7RCa
b:entre	9>UZ
b:entri	oP53
b:entro	bSa'
b:entry	W]J>
b:envelop	O@=[
b:envelope	p>?4
b:erfolgt	:EFf
b:erhalten	:?>f
b:erlischt	AhE7
b:error	YHa;
b:es	EaHJ
b:establish	B=Kf
b:estate	G>?^
b:estimat	2BYY
b:estimate	;3;n
b:et	/>iM
b:eur	g3,F
b:euro	X,5V
b:event	?O_G
b:ever	@YFO
b:every	S@NS
b:everybody	X>=S
b:everyone	L89c
b:everyth	X88_
b:ex	6;>k
b:exam	?/gI
b:examin	@KFa
b:examination	G-dN
b:example	<Z=N
b:exces	a7DK
b:exchang	=:@h
b:exchange	83<s
b:exclusive	>N=[
b:execut	AABd
b:executor	O?BY
b:exemption	:cKA
b:exercis	9:Bn
b:exhibit	<:?k
b:exhibition	>.>p
b:exigible	h:F;
b:exit	4@Xa
b:exp	)j.B
b:expect	O6"d
b:expens	;LMf
b:expir	2n(@
b:expiration	-w10
b:expire	4lR6
b:expiry	"~0&
b:export	DCLa
b:extend	Ra7=
b:extension	Y>KV
b:extinguisher	FhH8
b:extra	8PW_
b:extraction	FEKa
b:eye	>8dK
b:f	SX2H
b:faciliti	AI;c
b:factura	5<aJ
b:facturación	@EGd
b:facture	J+7e
b:factuur	BDKc
b:factuurdatum	=@Ac
b:fahrzeug	?S;[
b:fail	0;Dt
b:fair	L6XY
b:faire	aW:6
b:fait	=68n
b:fall	eP+>
b:family	LS7V
b:fancy	]:SO
b:far	7b>Q
b:fare	FZ3S
b:fargo	;GJe
b:farmer	R<AS
b:faro	J>Df
b:fast	99Y_
b:father	@ILb
b:favour	ZX:M
b:favourite	=J@]
b:fax	;ICg
b:february	d[>8
b:fecha	S8RO
b:fed	BILa
b:fee	p**G
b:feed	b@GA
b:fees	}+%1
b:fell	;M:e
b:fence	7;:l
b:fermée	AEIa
b:fernfest	?<f:
b:ferry	S::b
b:festival	M;Eb
b:fetch	=XaE
b:few	?PDa
b:field	8^;M
b:fifty	FfN>
b:figur	=HUY
b:figure	]>DK
b:file	4HeR
b:filed	8RbD
b:filing	H5h8
b:fill	K6aL
b:film	7@>h
b:final	bLBB
b:finance	F?Dc
b:financial	@APd
b:finanzreport	CDLb
b:find	DW:[
b:findet	AEBd
b:fine	j&(C
b:fingerprint	6>eK
b:finish	1l"L
b:fire	<_6Q
b:firm	MD=Y
b:first	b5<R
b:fiscal	CAIc
b:fish	QeM:
b:fit	Sa:C
b:fitnes	?HCa
b:fitt	K..j
b:fitter	N:Ab
b:fix	ai5,
b:fixed	>j.@
b:flat	;]VH
b:flight	513z
b:floor	:2Fp
b:flower	@:bS
b:flu	87bQ
b:fly	/V^N
b:flyer	@ADc
b:flying	W:<T
b:follow	T(OT
b:food	5KLc
b:force	1^/N
b:forderung	<MOd
b:forget	1R5k
b:form	8/nG
b:fortnight	a7LE
b:forward	G8_K
b:found	]6=M
b:four	PT?P
b:fr	?BcA
b:frai	N=[G
b:fram	<GFc
b:free	0QD_
b:freiburg	EADb
b:fresh	<XAX
b:fri	Z)_;
b:friend	8h5G
b:frist	bR:;
b:from	U>;a
b:front	aE9Q
b:fuel	IK:a
b:full	_[4?
b:fully	7[DP
b:fund	VV%L
b:funeral	>=:h
b:further	U9ST
b:fällig	SGe3
b:fälligkeit	V?BQ
b:fälligkeiten	dHI=
b:g	HU;U
b:g'day	?GG]
b:gala	JD>a
b:galette	EJFa
b:game	5CBl
b:gaps	?CFb
b:garage	LO7V
b:garantie	9p<2
b:garden	0E,j
b:gas	>BLd
b:gate	J_)O
b:gave	9a0W
b:gaz	CHMa
b:gb	9m;7
b:geb	EAGd
b:geben	AYW?
b:geboren	=8?m
b:gebucht	DLLa
b:gebühr	=IHe
b:geld	e4@A
b:geldig	7Y8O
b:generat	?A=j
b:gets	qL24
b:gett	8F[P
b:gibt	<8Ta
b:gift	L'.g
b:gilt	PU4Q
b:girl	A@<g
b:give	]UM?
b:given	WJ"Y
b:giving	9X<S
b:go	YB:V
b:goes	JF"c
b:going	JP:V
b:gold	;M>Z
b:gone	(a2U
b:good	@c>F
b:goodbye	2[@R
b:graag	a7a=
b:grace	u:6'
b:grant	1d,U
b:gras	J=Aa
b:grateful	gH?<
b:gravel	R>CS
b:great	?ADg
b:green	8aVI
b:gros	>CFe
b:ground	]3=O
b:group	=H<a
b:grove	JFIa
b:gst	7@:r
b:guarante	5e<B
b:guarantee	2u81
b:guest	6A?o
b:guilt	aIGA
b:guitar	N?J]
b:guthaben	0BIn
b:gutschrift	7==m
b:générale	A<:h
b:gültig	/[*S
b:haben	FS8Y
b:had	7+Jw
b:half	r,C@
b:hall	?LJ_
b:hamburg	E?Be
b:hammer	9FLg
b:hamper	F=Cb
b:hand	N8OX
b:happen	o=B2
b:harbour	PR6S
b:harbourmaster	UH@S
b:harvest	3=9n
b:hasn't	l82K
b:hauptuntersuchung	7o-:
b:have	QSZ?
b:haven't	JfG>
b:having	NCbA
b:he	U-HU
b:he'll	F[4R
b:he's	hCY7
b:head	NA8_
b:health	BCeH
b:hear	A9aV
b:heard	8ZAS
b:heat	VH7R
b:hedge	96Rh
b:heeft	>L:Z
b:held	V,Fa
b:hello	-bAU
b:help	aI7F
b:her	J5Be
b:here	[B?O
b:hereby	H[?L
b:hereof	W=GY
b:heritage	;Z:[
b:herrn	@RKU
b:het	S>OR
b:hexavalent	?H>g
b:hey	?TZJ
b:hiermit	T7[M
b:him	B;R]
b:hire	XW1G
b:history	6>?n
b:hiya	8M<a
b:hm	[>BM
b:hold	KbU:
b:holder's	CeA:
b:holiday	Y,-]
b:home	6AMh
b:honour	Ma5A
b:hope	N;4_
b:hospice	I>]N
b:hospital	Z^/A
b:host	JA;c
b:hot	<V>R
b:hotel	X/RQ
b:hour	54Mq
b:hr	?^PG
b:hrs	9W_B
b:hurry	J?Ea
b:hut	a[=8
b:huurcontract	>c@@
b:hygienist	B@ZN
b:höhe	R@?V
b:i	Q=7a
b:i'd	x7K*
b:i'll	K41a
b:i'm	&22~
b:i've	T7>Y
b:ich	h1IB
b:id	7L^S
b:ie	;<<k
b:if	PDbA
b:ignore	#;8}
b:ihn	[a9<
b:ihnen	828r
b:ihr	#qBA
b:ihre	MfO<
b:ihrer	@V?S
b:ii	G<Ad
b:ill	:IVY
b:im	X@BQ
b:important	LbE?
b:importe	Z;4Q
b:impos	?ABf
b:inc	BBCe
b:inception	T9Ab
b:increase	4<Io
b:indemnity	MaJ@
b:individual	DFMa
b:inform	9LV[
b:informamo	@^HE
b:information	a[B=
b:ingresaremo	6JBk
b:ins	DFOa
b:inscription	>J@_
b:inside	GX?L
b:inspect	45?q
b:inspection	(YJW
b:install	=6An
b:installment	L9HY
b:instalment	i)1F
b:instead	<-ba
b:insur	9X4W
b:insurance	"q-H
b:insurer	2O4k
b:interest	QG2Y
b:internet	;FAh
b:interview	:-^S
b:into	==Ii
b:introductory	3gC@
b:inv	8CFm
b:invit	;<WW
b:invitation	F7Rf
b:invoice	L*3d
b:inès	DCHa
b:is	[T9J
b:isn't	aSEA
b:issu	"C2{
b:issue	>R1_
b:it	^PL@
b:it's	Oi[-
b:item	69jD
b:its	:V7[
b:itself	[@KL
b:jab	@@aZ
b:jahr	X^A;
b:jahresbeitrag	n??3
b:jan	RE@T
b:jo	DN;[
b:joan	M@ZM
b:job	8T@[
b:john	FGLa
b:join	<*.u
b:jonna	aZE?
b:joseph	=ARa
b:jour	[<BU
b:journey	?^UC
b:judg	ACBh
b:judge	X:=S
b:judgment	;GHe
b:jullie	<RUM
b:junta	CFIa
b:juror	>C@f
b:jury	=P9^
b:just	G<^S
b:k	H]7L
b:kan	:9f?
b:kann	EBc<
b:karim	V<IY
b:karte	A8Dh
b:kaution	[:=M
b:kayak	;TEW
b:keep	aaG7
b:keeper	S=JZ
b:kept	Q9XS
b:kerb	@_a9
b:kes	a=EB
b:kettle	>7aL
b:key	PdL8
b:keys	@iM=
b:kick	X?AV
b:kids	F@Aa
b:kindly	eN[.
b:kitchen	@J_K
b:kl	U=ET
b:klasse	?5[U
b:km	?HKd
b:knock	_=CJ
b:know	-af2
b:known	>_KH
b:kommt	588o
b:komt	];WA
b:krijgt	9;Bg
b:ksh	^61L
b:kundennummer	CBHb
b:kw	:NMe
b:kwh	8_HM
b:können	8dT5
b:kündigung	4e9H
b:l'échéance	X@IO
b:la	SL9V
b:laat	=Be=
b:laatste	FCEa
b:labour	>W<X
b:lake	D@Db
b:lamb	[<CQ
b:lamp	<<WV
b:land	P,J_
b:landlord	W81a
b:lane	G@7h
b:laps	.n.@
b:lapse	5f<>
b:laptop	eNG;
b:las	20Y_
b:last	HbAH
b:late	]>"T
b:later	]LT9
b:latest	o6Q2
b:launch	;7Dm
b:lawyer's	I;?b
b:lbs	CCCd
b:leaflet	F:If
b:league	?CDe
b:leak	;AEe
b:learn	>:aG
b:lease	Cg1F
b:leav	H@LZ
b:leave	IUb=
b:leclerc	@[FI
b:lectur	?JKb
b:ledger	aAFE
b:leed	A>Fi
b:left	C^;N
b:leistungsdatum	<BHg
b:lent	<AGh
b:leo	>IFe
b:les	[,CR
b:less	V9UM
b:let	GWf0
b:let's	kB77
b:lets	?nF1
b:lettre	=i99
b:letzte	cBF>
b:letzter	_G;<
b:level	>[>O
b:levy	f4>D
b:lhr	E?m4
b:library	0QY[
b:licence	-u"=
b:licens	7bMC
b:lieu	:9RZ
b:life	Oa[5
b:lift	S5.b
b:light	a?KT
b:ligne	Q=VM
b:like	o?Y,
b:likely	@HLc
b:limit	HM7[
b:limite	iN?4
b:line	.U<X
b:lis	E?m4
b:list	,A[]
b:listen	C<bA
b:litr	:E4l
b:little	=X=^
b:live	GJ9a
b:llu	aADA
b:load	GE4c
b:loan	a@OG
b:lock	#OeG
b:locker	.cQM
b:lodg	<HaT
b:lodge	Y1ZK
b:log	=CVX
b:logg	:7Gk
b:longer	MaH@
b:look	82ac
b:loopt	6[0O
b:lorry	JS=W
b:los	=?>i
b:loss	9DCi
b:lost	TQ=L
b:lot	i:=?
b:love	Y?WD
b:lovely	JKe<
b:low	?Q@a
b:lower	?eA@
b:loyalty	@7:k
b:loyer	a=BG
b:ltd	BCKd
b:lucky	9=Di
b:lump	W=IP
b:luna	AeJ=
b:lunch	:BDe
b:läuft	2i6<
b:límite	d@B>
b:m	>c+H
b:maak	^AU=
b:machine	=JI[
b:made	=6Qh
b:mahnung	CBHa
b:mail	9OSZ
b:main	>?Af
b:maintenance	V8BT
b:maison	<?=f
b:make	f?GC
b:maken	H?[Q
b:man	U@<R
b:management	Z:UG
b:manager	?TAV
b:mandate	1BXd
b:manufacturer's	HBIa
b:mar	T;>U
b:margaret	Tc9@
b:marina	=SBS
b:marine	CDGc
b:mark	AB>d
b:market	Ra@D
b:marri	=;8i
b:mars	X=?R
b:mart	@>=f
b:match	<96p
b:maternity	:OIa
b:math	9R?a
b:matrícula	h@/E
b:mattres	<><g
b:matur	S[;B
b:maturity	>l59
b:max	BHJd
b:mckinnon	CCDa
b:me	_%LM
b:meal	ZM[=
b:mean	daV%
b:medical	6PkF
b:meet	J+La
b:member	bK2I
b:membership	%k0E
b:mend	?T@X
b:menu	55Ql
b:merci	a5g,
b:meter	50Js
b:mi	K30_
b:mick	JF@^
b:mid	KDHb
b:midnight	Ma.F
b:miete	m:D3
b:might	b>;K
b:mile	7^CL
b:milk	7BFi
b:mill	SG=W
b:mind	U=QL
b:mini	@EMd
b:minimum	JmC@
b:minorée	eJH<
b:minut	57X]
b:minute	<BaT
b:mir	_AY6
b:mise	=B?g
b:miss	m0HA
b:mit	=XZI
b:mm	HAHc
b:mo	?BKg
b:mobile	ES8]
b:module	<?bD
b:moira	>K=Y
b:mois	;[aA
b:mon	M+kA
b:monday	S4TV
b:money	z4";
b:montant	cHG@
b:month	Y_9?
b:month's	a;@[
b:monthly	bR2<
b:more	4SLa
b:mortgage	PL,U
b:most	A?^O
b:mot	/g2U
b:motion	?A_J
b:motor	2SGW
b:move	8<Y^
b:moved	(9Yg
b:mr	J.V^
b:mrs	L=Bb
b:much	6Y[P
b:mulhearne	<=Di
b:multa	Y>=Q
b:mum	>BHe
b:museum	>EJa
b:muss	Y^8<
b:must	ZXR8
b:mv	IAKa
b:möchten	;T[<
b:möglich	<WPO
b:n	NS;R
b:n'est	]VD8
b:na	IDLb
b:nach	VZS9
b:nacimiento	DDBa
b:name	5FkK
b:named	cI:B
b:namely	bLI@
b:national	@FCa
b:natural	DiA8
b:ne	*_7]
b:near	D>Bd
b:nearly	<bJI
b:need	aPa0
b:needn't	7@Ai
b:neft	AKKb
b:neighbour	5<>l
b:net	]8<J
b:nets	T=>U
b:netto	dDI;
b:neue	WWN=
b:neuter	D@_D
b:new	=HNa
b:niet	6a<W
b:night	N<MY
b:no	;EIh
b:nog	BX>Q
b:nominat	9IKh
b:nomination	2<dF
b:non	N=?[
b:noon	VQ[=
b:normal	R>8^
b:normally	:;:l
b:northbound	?HGe
b:nos	>;=g
b:nota	E=Df
b:note	G9+i
b:noth	@G&h
b:notic	>a<Q
b:notice	8TCa
b:notre	Z_C9
b:nov	CDIc
b:now	YO@K
b:nr	3[CR
b:number	VE_@
b:nummer	FEIa
b:nur	5S._
b:nurs	]QD?
b:nurse	8IK]
b:nutzungsrecht	@]JF
b:ny	bML?
b:nächste	:S[A
b:nämlich	[]J7
b:née	FAEa
b:o	GD;c
b:oa	DJJa
b:objection	,5y.
b:oblig	GA@]
b:occupy	EbJ?
b:ochoa	[6GT
b:oduya	D_d2
b:oe	CHKa
b:off	PY;J
b:offence	.9@s
b:offer	%#O~
b:offert	X6:Y
b:office	Q5aO
b:officer	6K^V
b:offre	:<Bh
b:ohne	aV9:
b:old	-L;h
b:oluwaseun	D>Bc
b:once	T[P?
b:one	bU=@
b:one's	3=<n
b:online	S(_F
b:only	>_JM
b:oom	DDDa
b:open	9;X_
b:openstaande	SE?U
b:operation	O<PX
b:opt	=9f>
b:optician	EbE@
b:orchard	>JCe
b:ord	GJJa
b:order	H@6g
b:ordinary	58;s
b:organ	GB?d
b:original	77Tg
b:originally	8KJg
b:orlando	HZa7
b:otherwise	k^8/
b:ou	QAa6
b:our	H"=~
b:ours	;NA]
b:out	<aIP
b:outage	D7?j
b:outside	5T=V
b:outstand	_6RB
b:outward	BD:h
b:overdraft	8eFM
b:overdue	R:5d
b:overpaid	T?JY
b:overpayment	ZB=M
b:overtime	3?aa
b:owe	f'/L
b:owed	a64M
b:owes	3<?m
b:own	;@Va
b:owner	b-PK
b:package	Ne@:
b:paga	b;^.
b:pagará	XA=O
b:page	=GaV
b:pago	W68S
b:paid	OG-^
b:paiement	aCIB
b:paint	X38b
b:painter	;88m
b:pair	FDCa
b:pan	FAIb
b:panel	C?Dh
b:panto	H=6d
b:paper	-ePO
b:par	J7SV
b:parade	?=Bf
b:paragraph	?E^K
b:parcel	?.Nh
b:parent	MN"]
b:parish	aR7B
b:park	NGaE
b:part	i:"G
b:parti	O@?a
b:partir	T?@W
b:party	65Yd
b:parvenir	^V6>
b:pas	EY2S
b:pass	(u&@
b:passenger	AJFa
b:passport	"HiQ
b:password	?T?R
b:past	_^79
b:pate	HA?e
b:patient	SG0Z
b:pawn	aADF
b:pay	z("G
b:payable	h"&K
b:payer	aJ5C
b:payez	d<<C
b:paying	c.BG
b:payment	p""Q
b:paynow	e@5C
b:payout	2AHm
b:payroll	3?Om
b:pays	L2.a
b:peak	;EGi
b:penalty	a;7H
b:pencill	=D3q
b:people	5=Wb
b:per	^N4H
b:period	:Y?U
b:periode	C;Hk
b:periodo	N67a
b:permanent	J@Gc
b:permission	:TST
b:permit	/{G,
b:permitt	<QDb
b:person	I?[T
b:personal	?C@b
b:personalauswei	IaFA
b:pesa	WD?P
b:pet	@JDZ
b:pfizer	?C<e
b:phil	>Oa?
b:phone	P?UQ
b:photo	D>aO
b:photograph	5:lB
b:piano	X>:W
b:pick	;CW]
b:piece	BGLa
b:pink	aGY8
b:pitch	TmC0
b:plac	:.Y^
b:place	AaGL
b:plan	OpQ/
b:plann	O4:_
b:plant	=;8i
b:plate	7a>K
b:play	IU7Q
b:plazo	K;aL
b:please	UMd/
b:pledge	k9B9
b:pls	_@O?
b:plumber	EC?a
b:po	=RAX
b:point	'.On
b:police	?Ra=
b:policy	&nG@
b:poll	<58n
b:pool	1N3_
b:port	>K9^
b:portal	76eM
b:portion	f7<X
b:porto	^9?M
b:portrait	AB=e
b:pos	BCHg
b:position	>WGV
b:possession	9^CK
b:possible	jAC;
b:post	G8V[
b:postal	AbVA
b:poster	?X]C
b:postmark	a61M
b:pot	TC<X
b:potato	UE>X
b:pound	a?;G
b:pour	<PaN
b:power	Ga0L
b:practical	HIHa
b:practice	UZ;G
b:practis	FbE@
b:pre	0QdM
b:premis	2o;:
b:premium	nD4=
b:prend	>[?J
b:prepar	57<v
b:prepayment	^>GO
b:prescription	BS@U
b:present	Hq7:
b:presentation	EJcA
b:president	;AAj
b:pressure	A?Be
b:previou	0)@~
b:pric	155s
b:price	I4"q
b:primary	CDEa
b:primer	8FDe
b:principal	W4XM
b:print	HD9a
b:printemp	@@[N
b:prior	^@JI
b:private	H?Da
b:prize	177t
b:pro	c?CG
b:probation	F=Hb
b:process	65@q
b:prochain	B2_K
b:produc	@GLe
b:product	8_=I
b:professional	MaJ@
b:project	R=B]
b:promis	N0/b
b:promise	Ej>6
b:promo	=8Jk
b:promoción	38Cl
b:promotion	?.Ep
b:promptly	;[VJ
b:proof	42n;
b:property	Y/8a
b:protect	3k4>
b:protection	Lk?2
b:provid	iJH;
b:prélevé	nDG0
b:prélèvement	n9A:
b:prévu	D:WV
b:próxima	8P;Z
b:publish	<><i
b:publisher	<ACd
b:puede	N9k-
b:pupil	EKKa
b:purchas	KI>[
b:purchase	?S>_
b:purchaser	gAD<
b:put	U-]J
b:période	>ZHL
b:póliza	6N9^
b:q	W=:X
b:qty	>EId
b:quarter	V@3V
b:quarterly	8XDY
b:quay	8@Bd
b:que	cGF@
b:question	>UVL
b:questionnaire	:=n3
b:qui	:XBZ
b:quid	d>4F
b:quimper	DAEc
b:quot	9>Ff
b:quotation	56:q
b:quote	77Dm
b:r	S0?]
b:rabi	5PaF
b:race	R41^
b:raffle	9;bX
b:railcard	DcE@
b:rain	:;=k
b:rais	,<Xp
b:ramp	FFLa
b:ran	?0Co
b:rata	N<>X
b:rate	QZ+K
b:rather	PZS6
b:ravi	NC9Y
b:raymond	X6BT
b:rd	R;:X
b:re	H3L_
b:read	2<Xb
b:reader	@a<D
b:ready	>%Sb
b:real	^?W>
b:rebate	C6;g
b:recall	?;>f
b:receipt	V-MW
b:receiv	C,Fj
b:receive	BN.d
b:reception	YJ@P
b:recevrez	BJDb
b:rechnung	W?DS
b:rechnungsbetrag	ME?Z
b:rechnungsdatum	7ACi
b:recibido	5ADh
b:recibirá	<HEf
b:recibo	S67Z
b:reckon	IL<a
b:reconfirm	Ba<M
b:recovery	[>@O
b:red	@aa5
b:redeem	@R2^
b:reduc	OaC@
b:reducción	fED<
b:redundancy	=aGN
b:ref	5SAZ
b:refill	=Q=Z
b:refresh	Bg<8
b:refresher	7W<V
b:refund	%,2~
b:refundable	;OOf
b:refus	Xh>2
b:reg	<A<m
b:regatta	MD@[
b:register	8;cV
b:registrar	XBQ@
b:registration	[W/C
b:registry	O<WO
b:rego	Df5J
b:rehearsal	N;LY
b:reimburse	Q4A^
b:reimbursement	6?@j
b:reiseversicherung	@V>P
b:releas	?2=i
b:release	D=@d
b:relevé	6:5o
b:remain	bX+A
b:remainder	jL>6
b:remind	RbF9
b:reminder	-7Sh
b:remit	j)*K
b:remitt	T@=R
b:remov	?UHY
b:ren	=WDO
b:rendez	O?=Z
b:rendre	O5g3
b:renew	Mc8B
b:renewal	+f"P
b:renouvellement	A?XQ
b:rent	a@9M
b:rental	WbO7
b:reopen	;9<j
b:repair	(A4n
b:repay	[8<Q
b:repayment	w*33
b:repeat	AZ@U
b:replac	4S7f
b:replace	VQ6T
b:replacement	Y09X
b:reply	%*[_
b:report	>ET[
b:request	S"cI
b:requir	Sj'=
b:reserv	9MSY
b:reserve	;A=i
b:residence	C]<J
b:resident	5W5V
b:respect	?aMK
b:respond	??>c
b:rest	lH(A
b:restart	8E?l
b:result	0G1p
b:resume	BCBd
b:retest	BZd3
b:retir	A=@h
b:retirement	=HId
b:return	*)nW
b:rev	A>@f
b:revenue	V;<U
b:review	"#Zt
b:reward	FDJa
b:reçu	2C>o
b:reçue	7Z=T
b:ridgefield	<eK=
b:riding	O?>X
b:rijbewij	Ej?4
b:ring	N2bH
b:rink	XF?Q
b:rise	CAJb
b:river	9YWH
b:road	<KNa
b:rois	EJFa
b:roll	>AZR
b:roman	@HCc
b:roof	<CNb
b:roofer	[@?O
b:rosslare	KGCb
b:rota	6?U]
b:round	P.Df
b:route	F5Ik
b:row	ZR=D
b:rs	V/HT
b:rsvp	54gE
b:rt	CCIe
b:rue	bHL?
b:runn	:UFZ
b:runs	GZ'O
b:règlement	i9>=
b:régler	l.2>
b:régulariser	fDH:
b:s	LaX:
b:sa	=VH]
b:sacco	k>E5
b:safe	SZ=F
b:safety	;g@=
b:said	f9N>
b:sail	:[9M
b:salari	BEMa
b:salary	A,Ak
b:saldo	X8<Q
b:sale	7"9~
b:salt	<=[X
b:same	S:PS
b:sampl	C?;d
b:sample	>=X_
b:sans	aHY>
b:santé	@6Z]
b:sat	@=aK
b:satellite	CaMA
b:saturday	W8XI
b:save	8CFi
b:saver	9hA<
b:saving	PF7W
b:saw	::Fn
b:say	a@a<
b:saying	8GHi
b:says	WRX@
b:scadenza	NY=H
b:scaffold	5<9o
b:scan	0.Wf
b:schedul	b33H
b:schedule	5@eP
b:scheme	7O8g
b:school	;TG^
b:school's	V?@W
b:scout	PP?T
b:scrap	U=CQ
b:screen	7EV]
b:scrutineer	:<k6
b:seal	69Lf
b:search	A;Dh
b:seat	j:X6
b:second	y%%9
b:secondaire	FaLA
b:secretary	SG^>
b:security	MJ>a
b:see	^I"P
b:seed	I@5c
b:seen	G;;h
b:seguro	HO5[
b:seit	62=p
b:self	^>CW
b:sell	5M8h
b:seller	?<;h
b:semester	P=YK
b:send	C5mH
b:senior	YR:I
b:sent	+)Xr
b:sera	O*&c
b:seri	BHIb
b:seront	LE<[
b:serv	0G2w
b:servic	.RLZ
b:service	;WBU
b:será	7T>V
b:set	Z3+X
b:settl	Q1'd
b:settle	~'"-
b:settlement	k9=:
b:seven	aCJ@
b:sewer	M9?a
b:sg	OAMa
b:shall	HX8V
b:shar	;0Xb
b:share	SM4P
b:she	(OOa
b:shed	0fFU
b:sheet	:9hJ
b:shelf	78dM
b:shelv	@KLa
b:shift	NR;U
b:ship	[1<L
b:shoe	:E]P
b:shop	MR*[
b:shopp	RD=Y
b:short	;WFZ
b:should	H9ZX
b:shout	:<aM
b:show	M<Ea
b:shown	G8>i
b:showroom	I?Lb
b:si	LJb>
b:sich	/Za@
b:sick	<ZNW
b:side	077u
b:sie	MMa=
b:sig	BDFd
b:sign	9CbR
b:signature	+JE_
b:signé	<AaP
b:sim	?ZLM
b:simply	K=Ke
b:sin	aA:F
b:since	"<@|
b:sind	_7UC
b:sing	=BBf
b:singapore	4;_K
b:sit	[89^
b:site	Eg8@
b:sits	RD7[
b:skip	BT;]
b:skonto	aGL@
b:slip	O@r.
b:slot	-6Xf
b:small	4:Ds
b:snow	M>B]
b:so	eWD7
b:social	6AEi
b:sofa	X<BV
b:sofern	OV@Q
b:soit	r2R+
b:solar	=:Ii
b:sold	,1/{
b:solde	?CHb
b:solicitor	.;7q
b:some	>C>i
b:someone	@CJb
b:someth	3YOQ
b:somit	Lc@?
b:somme	]94K
b:son	:g?B
b:sonntag	@A@e
b:sont	EBBa
b:sorry	T7:V
b:sort	T<8Z
b:sous	[[H9
b:south	]A>L
b:space	GgG:
b:spare	6;:l
b:special	64?r
b:specimen	?=?c
b:speed	J8Ea
b:spend	'dEP
b:spent	Pf69
b:sponsor	;:[]
b:sport	FF8b
b:spot	V[?G
b:spring	C;4l
b:spätesten	Ta?F
b:square	PE<U
b:sr	X;MS
b:staat	3A?m
b:staff	1BKf
b:stair	BGaB
b:stairlift	>UCQ
b:stairwell	7N@_
b:stall	1R>a
b:stamp	Wa5A
b:start	?6Kl
b:state	Jb=E
b:statement	1/K|
b:station	0>Yb
b:statu	:a?J
b:stay	BX/W
b:step	U<a=
b:sticker	;_9J
b:stitch	:<:k
b:stock	<5Ei
b:stood	?A^T
b:stop	GiP5
b:stopp	/YI[
b:storage	0eX@
b:store	=[XH
b:street	%;Pl
b:strike	22@w
b:string	<ZIJ
b:stub	^MR:
b:student	6^)X
b:studio	ZT8J
b:study	GeF=
b:su	AkAA
b:submission	>:j6
b:submit	:;cP
b:submitt	A2bM
b:subs	YY<D
b:subscription	Rt0.
b:such	U?FS
b:suite	8CHg
b:sum	q:'=
b:summary	3<Hp
b:summer	;5_^
b:summon	8=[]
b:sun	:4bI
b:sunday	a(SP
b:supermarket	JBMa
b:supper	47Mk
b:suppli	FdG=
b:supplier	G=9b
b:supply	958u
b:support	;c9F
b:sur	JGh?
b:surcharge	a:<D
b:sure	hE9;
b:surgery	Q91a
b:survey	>=dK
b:suspend	9HBd
b:svwz	FEHb
b:swap	M6ZR
b:sweep	:HAh
b:swim	BS=U
b:swimm	=Q<[
b:switch	"_SQ
b:syndicate	KI@X
b:séjour	@a@K
b:t	QM@U
b:tab	hAA<
b:table	E5YT
b:tablet	9[_<
b:tag	JdAD
b:tagen	W?DP
b:take	j2;J
b:taken	Y::Y
b:taking	X=[B
b:talk	/;=n
b:tank	[9QH
b:tanvi	=ZFN
b:tap	OI@X
b:tariff	4b8G
b:tarjeta	PkA.
b:tarn	9@_L
b:tast	5==n
b:tate	LJDa
b:tax	UO6P
b:taxi	JY9S
b:tb	?UIV
b:te	V1,a
b:tea	H:YU
b:teacher	5LUX
b:technician	<<?h
b:technique	Aa?B
b:tee	D>Jd
b:telephone	E8=a
b:tell	"Wr:
b:temporary	5a7K
b:ten	@B5f
b:tenancy	6d9I
b:tenant	8JIa
b:tenant's	:Z>T
b:tenth	i:?:
b:term	L_6H
b:terme	IaJ?
b:termin	P:5a
b:termina	OS:O
b:terminat	/u36
b:terminate	4iS;
b:termine	?Z?O
b:terrace	:?VT
b:test	#MOa
b:tetanu	DS?a
b:text	5VVN
b:thank	>29n
b:that's	gbC'
b:the	V@NU
b:theatre	6Q?Z
b:their	O%ZU
b:then	C*]a
b:there	6QAf
b:there's	D36l
b:therefore	bLAE
b:these	[a=>
b:they	9hR7
b:they'll	7Pj4
b:they're	cRZ2
b:thing	@HdH
b:think	95n?
b:third	m.S6
b:thirty	T]?;
b:those	_Q@C
b:three	cH-F
b:through	Jf2B
b:thru	1]4O
b:thu	:?YT
b:thur	I72c
b:tick	]AX:
b:ticket	1YRR
b:tiene	QU=K
b:til	<aAO
b:till	Ja<H
b:time	c>IF
b:timesheet	=A_O
b:timetable	:3;p
b:tine	JGIa
b:title	9:=s
b:titre	<V;T
b:tod	C=Lg
b:today	_M5M
b:together	Ua<@
b:told	A2Jk
b:tomorrow	]?<Q
b:too	L<aK
b:took	._5a
b:top	YG2R
b:tot	<NJY
b:total	T88W
b:tour	65;p
b:tourist	L]J=
b:tournoi	::?h
b:toward	4VcI
b:town	I9Ga
b:toy	V>UI
b:tractor	b;MD
b:trade	?_7K
b:train	;V0a
b:tram	;NFZ
b:tran	97?m
b:tranche	e;G>
b:transaction	J7=c
b:transfer	aO*N
b:transferr	D?Dc
b:travaux	BDDc
b:travel	:aEO
b:treasurer	]M5I
b:treat	1B<j
b:treatment	4N^L
b:tree	8?XW
b:trial	HY5M
b:tried	?KMc
b:trip	>AGg
b:trout	N8?d
b:truck	:9Bg
b:trust	N]:J
b:truste	TD?R
b:try	f8;B
b:tt	6h9:
b:tu	Mp=-
b:tue	9:bG
b:tues	a8[?
b:tuesday	H>^O
b:tuition	YC=P
b:tuo	<Z8O
b:turn	XP0R
b:tv	;9Cm
b:twelfth	aYC4
b:twelve	?cDE
b:twenty	PT>Q
b:twice	9KLe
b:type	28>r
b:typed	EEAd
b:tyre	?OAW
b:u	a>FJ
b:uhr	D>]L
b:uiterlijk	aBX8
b:uiterste	S=AP
b:um	YZL0
b:und	U0:[
b:under	SY*I
b:une	>A[R
b:unfit	NAMa
b:uniform	L@FZ
b:union	>QH_
b:university	5]AM
b:unles	|^)"
b:unpaid	d-4I
b:uns	9Yd/
b:unser	DW<V
b:until	=cIH
b:unus	;@]]
b:updat	9ICa
b:update	P1VR
b:upheld	aBFB
b:upi	GEAa
b:upload	.4v>
b:upon	_XF=
b:upto	da94
b:ur	@k9@
b:us	PJa@
b:usage	C>Dg
b:usd	YQ?J
b:use	<eBK
b:used	"e+Y
b:using	4_;W
b:usted	gF7F
b:usual	a>DF
b:usually	CF?a
b:utrecht	@;@g
b:uw	%kOB
b:va	:LYL
b:vacacion	8<7j
b:vacat	6g:B
b:vacate	<dO8
b:vaccination	2We?
b:vaccine	=FIg
b:valable	8[5S
b:valid	(a4O
b:validity	2qE3
b:validité	<f<=
b:valuation	48^W
b:value	6JXY
b:van's	>aHJ
b:vehicle	;iP:
b:vence	Vk:.
b:vencimiento	][C;
b:vente	AEEc
b:verloopt	8a8F
b:verlängert	=a>S
b:vers	==WY
b:versement	RA8W
b:verser	iDI7
b:versé	6BCl
b:vertrag	7Z>M
b:very	K;f6
b:verzoeken	aJE>
b:vest	EELa
b:vi	=9?m
b:vier	Q[G?
b:view	4A;i
b:vigor	;N:Z
b:village	3[RK
b:virement	.>@r
b:visa	KM3W
b:visit	4JEm
b:void	4fND
b:vom	8C<n
b:von	TR1N
b:voor	N9bF
b:vor	R7>Y
b:voraussichtlich	5]BO
b:vos	M5aH
b:vote	%;nT
b:voting	98Dk
b:votre	>kAG
b:voucher	2<Ok
b:voyage	=VHU
b:válida	6Z:P
b:vóór	>Ug4
b:w	LMb=
b:wage	P4SR
b:wait	O>Ja
b:waiv	SH_;
b:walk	;U>X
b:wallet	^L>I
b:want	hKT0
b:war	W?DP
b:ward	98>n
b:warehouse	CHFb
b:warranty	.k-@
b:was	".@~
b:wash	=U9]
b:washington	<eK=
b:waste	<K>b
b:watch	=K7a
b:water	VX1H
b:way	I7Ta
b:we	a2;Y
b:we'll	b*;S
b:we've	=QWS
b:website	MdE9
b:wed	S1g;
b:wedd	N>KY
b:wednesday	N;SQ
b:weds	S>_B
b:weekend	6.5v
b:weight	=DBg
b:welcome	<1a[
b:well	LW8R
b:wenn	iV9/
b:went	2/@w
b:wer	N9XP
b:were	@>7m
b:what	d'_;
b:when	x2==
b:whereof	CHGa
b:which	TL^@
b:while	9QCa
b:whitlock	ACIc
b:whole	TV7N
b:whose	jEA6
b:wie	OY5M
b:wij	a,U?
b:will	DQ8b
b:wind	:X?O
b:window	JK.[
b:windscreen	Rj>5
b:winter	S=5X
b:wiped	8aDP
b:wird	OG.W
b:wish	ZaQ1
b:withdraw	G<bC
b:withdrawal	f<I>
b:withhold	LY:T
b:within	M+OZ
b:without	a)aN
b:witnes	@FEb
b:woche	b?=B
b:wochen	c]8/
b:wohnung	<bFE
b:won	>@Ff
b:won't	@J*e
b:wordt	P.6a
b:work	*W+f
b:worker	<SDZ
b:workshop	==Ag
b:world	DF@a
b:worm	B<YS
b:would	Y6OJ
b:writ	/Xb6
b:write	(Rk=
b:written	HC?a
b:wrong	2;jL
b:wrote	5:@p
b:wurde	=9Bi
b:wurden	?FAf
b:x	7H;f
b:xx	VF?R
b:y	?JSY
b:yard	F5Gi
b:year	OeA;
b:year's	9JSZ
b:yearly	_H5I
b:yellow	?Y[B
b:yes	;;Hd
b:yet	=TPP
b:yo	9K>^
b:york	bML?
b:you	FcHJ
b:you'll	3U*k
b:you're	OYa:
b:you've	X;aH
b:your	7yG@
b:yourself	[9];
b:z	@LE_
b:zahlbar	h)(G
b:zahlen	a=2Q
b:zahlung	c19K
b:zahlungsziel	fAB:
b:zaterdag	@E>d
b:zeit	YYJ@
b:zeitraum	M8Dc
b:zero	^]F9
b:ziehen	l?A6
b:zinsen	;HCf
b:zone	8]3X
b:zu	e59E
b:zur	:5Ub
b:zwei	lJ:2
b:{x}	MY?S
b:£	p-/I
b:ª	U@AR
b:à	aWT4
b:échéance	TQ7M
b:été	36=u
b:über	4NBc
b:überweisen	M7,f
b:überweisung	[5/S
b:€	a.*V
b:₹	=IId
bb:# #	4M=l
bb:# $	M>DY
bb:# %	PR1S
bb:# .	=aTD
bb:# :	Kn:?
bb:# a	_V3C
bb:# abc	<]CI
bb:# al	4DaE
bb:# am	7f]<
bb:# and	f9LD
bb:# are	SbC9
bb:# at	RT=L
bb:# b	"_MM
bb:# back	7=+r
bb:# becom	bLL?
bb:# before	c,Y?
bb:# bill	.XHU
bb:# bought	?ALg
bb:# by	w#7:
bb:# cad	CJNa
bb:# can	TgG2
bb:# cash	6KMk
bb:# charg	4FMl
bb:# check	:ILh
bb:# clos	aJL=
bb:# come	^:LG
bb:# cr	>NMa
bb:# credit	5DJj
bb:# date	77Ew
bb:# dated	:HLg
bb:# days	YXK?
bb:# de	AALb
bb:# delinquent	cHM>
bb:# deposit	SM?U
bb:# dob	D;Ki
bb:# dollar	j44F
bb:# drop	9@Ci
bb:# du	BHLc
bb:# due	Q0WM
bb:# e	;LaC
bb:# ends	?kG8
bb:# eur	[=<L
bb:# euro	T/6Y
bb:# exp	@BJa
bb:# expir	7bHC
bb:# fall	]XI<
bb:# fecha	9==m
bb:# first	9FMi
bb:# for	WI0Q
bb:# from	fG>>
bb:# gb	@aBD
bb:# goes	G8Fa
bb:# h	XQ3L
bb:# has	Y55S
bb:# have	;PIX
bb:# hour	@S^I
bb:# hrs	9W_B
bb:# i	4EHl
bb:# if	W=5T
bb:# in	E2WZ
bb:# interest	:KOg
bb:# is	|C5+
bb:# issu	6WE]
bb:# issue	=JOf
bb:# km	@JLb
bb:# ksh	g>J<
bb:# kwh	CAKb
bb:# l	N8Aa
bb:# last	C;Jb
bb:# leav	gBL:
bb:# left	O;I]
bb:# month	:p9<
bb:# must	V1.U
bb:# nd	MF>X
bb:# need	fKH<
bb:# next	IdF<
bb:# no	Z>=P
bb:# notice	AIMa
bb:# now	cFO=
bb:# o	FJLa
bb:# of	MT1Q
bb:# off	X4DU
bb:# on	hCN?
bb:# open	<HGj
bb:# order	<CJg
bb:# out	c<JB
bb:# p	Gb:H
bb:# paid	84Hn
bb:# payable	G??]
bb:# payment	fLK=
bb:# per	]VF@
bb:# pos	DFJc
bb:# post	?EHf
bb:# pound	gG@;
bb:# previou	BMNa
bb:# r	8RHX
bb:# rd	;LIg
bb:# receiv	)IGw
bb:# reg	FJJa
bb:# return	EFJb
bb:# room	:GKg
bb:# s	S1VO
bb:# sat	QA=U
bb:# shall	>SH_
bb:# should	=BYZ
bb:# so	WU5J
bb:# st	V;YE
bb:# start	BLJa
bb:# state	FGNa
bb:# still	K=JZ
bb:# tagen	W?DP
bb:# taken	5LKk
bb:# th	J(9e
bb:# that	3JKn
bb:# this	;ELg
bb:# through	a56I
bb:# till	:>Ji
bb:# to	n"HB
bb:# total	?MKb
bb:# toward	;M_H
bb:# until	L6@a
bb:# up	jBE5
bb:# usd	bLK@
bb:# vom	EBIe
bb:# want	cOL>
bb:# was	I6Db
bb:# week	JNd?
bb:# went	=?Me
bb:# were	1MKo
bb:# which	M:<]
bb:# will	V?=T
bb:# within	@==e
bb:# wordt	oGL0
bb:# x	B:Gf
bb:# year	&^@Q
bb:# your	8dJC
bb:# {x}	6g?M
bb:# ª	U@AR
bb:# €	a,(Q
bb:$ #	i=2H
bb:% #	:ALj
bb:% $	8aNG
bb:% for	BCKc
bb:% from	E=Nh
bb:% off	Q4D_
bb:. #	LaCD
bb:. bis	;6aQ
bb:. by	TA]:
bb:. date	C>Hd
bb:. €	fNM:
bb:: #	IU>T
bb:: $	X=EJ
bb:: a	aBEA
bb:: check	@REY
bb:: clos	6eD@
bb:: date	:WIS
bb:: del	VC;P
bb:: friday	7A;q
bb:: in	XbE;
bb:: invoice	2JHn
bb:: it	:nG4
bb:: last	.GEm
bb:: mrs	CF@c
bb:: must	H^U5
bb:: no	5@:o
bb:: on	@FKd
bb:: our	?HDa
bb:: pay	W>BM
bb:: saturday	:DZM
bb:: the	OG)X
bb:: thursday	DFAe
bb:: to	DZ[>
bb:: town	<JAg
bb:: tuesday	aGE@
bb:: we	HG=Y
bb:: you	cX,;
bb:: your	faN*
bb:: {x}	Rn95
bb:: £	a:?J
bb:: €	Q@HR
bb:; pay	fJL7
bb:; the	XW4F
bb:; we	T=AR
bb:; your	AFBb
bb:? #	@HEb
bb:a #	KS1V
bb:a card	eL9M
bb:a check	c84J
bb:a cheque	kA2@
bb:a copy	AXd7
bb:a free	J:Eh
bb:a friend	?_=K
bb:a head	aBGE
bb:a m	<VFS
bb:a member	S]?E
bb:a new	DT8U
bb:a partir	@AAd
bb:a payment	hFD9
bb:a photo	@>g:
bb:a review	>Gd?
bb:a table	BJe<
bb:a ticket	?P9a
bb:a week	cFDA
bb:a year	>cID
bb:a été	47?t
bb:aais :	E@Ae
bb:ab #	;4Gl
bb:ab dem	:<Gk
bb:abc #	<]CI
bb:able to	M[8K
bb:abonará ante	<GFc
bb:about the	3D]R
bb:abrechnungszeitraum :	JFIa
bb:abzug bis	aEEA
bb:accept by	8dV7
bb:accept until	a=]8
bb:acces to	GfC;
bb:account #	<ILh
bb:account :	3<Ft
bb:account before	NU:X
bb:account by	IQ%_
bb:account ending	?LMb
bb:account for	I<A^
bb:account no	Aa@?
bb:account number	jHI8
bb:account of	>KOb
bb:account on	c.?I
bb:account to	[;@O
bb:account up	_@ER
bb:account was	<LOe
bb:account will	@Za6
bb:ach deposit	<NOe
bb:add it	eHI:
bb:added on	<JOd
bb:admitt :	GEIa
bb:af op	AaDC
bb:after #	??Eh
bb:after your	:HE^
bb:again from	BE:h
bb:again on	[0&V
bb:agm :	>MGc
bb:agm on	ZB@O
bb:agreement come	IeK;
bb:agreement dated	EBIa
bb:agreement for	EcI<
bb:agreement is	CBIi
bb:agreement made	KG?c
bb:agreement sign	<EJi
bb:agreement you	3[EQ
bb:ahead which	RCa?
bb:all on	@GHa
bb:allow until	;>Ei
bb:along with	SI<S
bb:also bis	cC?@
bb:am on	@UbA
bb:am {x}	a2VE
bb:amount due	ZC=K
bb:amount will	=LKd
bb:an end	8Y;N
bb:an extra	^@U?
bb:and #	4;Er
bb:and a	95Pl
bb:and come	Y_D>
bb:and confidential	C?@a
bb:and content	FDIa
bb:and coverage	LbE?
bb:and end	HfJ9
bb:and ending	=kL6
bb:and file	CL>b
bb:and from	>RFU
bb:and i	Z<FK
bb:and is	p;Z/
bb:and it	P;?_
bb:and it's	OaE=
bb:and let	6MkB
bb:and must	F=@_
bb:and now	9h@T
bb:and on	hPE2
bb:and open	IJHa
bb:and pay	o;;6
bb:and payable	_ML?
bb:and post	CFaB
bb:and reopen	EEGb
bb:and runs	IhJ8
bb:and send	2:u.
bb:and should	O;9e
bb:and the	Tba-
bb:and two	:<Sa
bb:and we'll	T=a8
bb:and will	)V;f
bb:and you	V=>T
bb:and your	P0Y]
bb:and £	eLN;
bb:annual meet	9H5l
bb:another #	?XAZ
bb:any branch	U?SK
bb:any day	Q<9^
bb:any time	U7TR
bb:anyth not	TX<H
bb:appeal by	=HOY
bb:appear on	6GDk
bb:appli from	D5Km
bb:appli until	<e@C
bb:apply by	=AAe
bb:apply to	B?De
bb:appointment #	BaK@
bb:apr #	=@Cg
bb:aprè le	=gB9
bb:are #	aCEH
bb:are due	N3[K
bb:are in	CJ8^
bb:are on	1P]K
bb:are open	??^I
bb:are over	YYJ>
bb:are those	R@HZ
bb:are to	>?[[
bb:are up	KrC-
bb:arrear by	hJB6
bb:arriv by	O?FY
bb:arriv on	8BKk
bb:arrive by	O+JX
bb:arrive à	9b?D
bb:as a	FqZ+
bb:as at	42Fy
bb:as far	?fF;
bb:as from	4ZJK
bb:as of	.8G~
bb:as on	C=Jh
bb:as you	7ZGV
bb:ask for	S;b>
bb:asked for	V56S
bb:asked you	9MMg
bb:at #	VnT.
bb:at :	FFCf
bb:at any	V7^@
bb:at close	9^IJ
bb:at it	>GYW
bb:at least	@VKW
bb:at midnight	MaA?
bb:at noon	aH2M
bb:at number	?PGW
bb:at our	1[NU
bb:at the	dCS<
bb:at your	@GDb
bb:auction on	?DDe
bb:automatic top	V=JR
bb:automatically on	V;KU
bb:available from	E4Fn
bb:available through	W^K7
bb:available until	?DDa
bb:avez jusqu'au	V@V6
bb:avise ante	>Bd<
bb:away from	2CIl
bb:b #	LFh5
bb:b .	;eC?
bb:b :	bD=K
bb:b exp	EkI4
bb:baby is	8D4m
bb:back :	8GZX
bb:back at	5[ZB
bb:back by	@3XX
bb:back for	Ka=D
bb:back in	[LY=
bb:back of	aC?E
bb:back on	a;DI
bb:back the	A4jF
bb:back to	7AaT
bb:back up	8KDh
bb:back with	=DZO
bb:balanc payment	aMM@
bb:balance #	T@?T
bb:balance as	=GNf
bb:balance at	4CJp
bb:balance due	fG?8
bb:balance is	cJM>
bb:balance on	%AHu
bb:balance transfer	BmN4
bb:balance was	@NOa
bb:bank account	L[:O
bb:bank it	oLD0
bb:bank on	k;B9
bb:bank transfer	?:?h
bb:bank will	p:H3
bb:bank within	9LaY
bb:be able	M[8K
bb:be added	I>D^
bb:be asked	aFGB
bb:be at	AR7[
bb:be back	L1La
bb:be bill	j<N8
bb:be by	aG@D
bb:be cancell	DkM5
bb:be charg	v%A5
bb:be clear	p?>2
bb:be clos	4HDb
bb:be collect	M=7a
bb:be credit	H7Ca
bb:be debit	a>HB
bb:be draft	<KNe
bb:be drawn	aBLB
bb:be exercis	ECGa
bb:be finish	>EE_
bb:be for	H<Oc
bb:be given	kJ>7
bb:be grateful	bID@
bb:be hand	=>aZ
bb:be heard	HCLa
bb:be held	9E]N
bb:be here	cC?B
bb:be honour	aNA=
bb:be in	YN"X
bb:be includ	2DLo
bb:be left	V;GV
bb:be lodg	W1d1
bb:be made	P;LR
bb:be mail	9==l
bb:be no	IGJa
bb:be off	4X:a
bb:be on	0;lJ
bb:be out	3^4T
bb:be paid	f"1O
bb:be post	><Ej
bb:be postmark	bGH?
bb:be produc	AHNc
bb:be publish	FCMa
bb:be ready	;=_O
bb:be receiv	d5N=
bb:be refund	<FKf
bb:be releas	=HLb
bb:be renew	6eCF
bb:be replac	Ca@C
bb:be return	ABaE
bb:be seen	QD@a
bb:be sent	A:ZV
bb:be settl	a;4I
bb:be shut	<8Jl
bb:be sold	ADEb
bb:be spent	6g?@
bb:be submitt	G9f6
bb:be taken	d7KG
bb:be there	KC=^
bb:be transferr	DADb
bb:be used	-g4J
bb:be with	G'La
bb:bedrag staat	:JKd
bb:bedrag uiterlijk	cGC<
bb:bedrag vóór	gE;:
bb:been due	>:Ek
bb:been on	E8Ci
bb:been paid	RD^:
bb:been receiv	kLC4
bb:before #	aGY8
bb:before christma	:DDf
bb:before i	cIH=
bb:before it	A<?i
bb:before midnight	@MFa
bb:before the	r/"=
bb:before then	jJC7
bb:before we	]<OF
bb:before you	w31/
bb:befristet bis	<U4T
bb:began on	D7Ei
bb:begin :	I?Kc
bb:begin on	1KBh
bb:beginn balance	>MOc
bb:beginnt am	D<Ed
bb:bei zahlung	aLN@
bb:below by	aIV=
bb:best before	?I>]
bb:bestellen sie	DDEa
bb:bestätigen wir	K@Ja
bb:betalen vóór	a@=C
bb:betrag bis	]D=H
bb:between #	ACGf
bb:between {x}	@@Ek
bb:bill :	EEGb
bb:bill around	CDKa
bb:bill by	[?AL
bb:bill cycle	>DLf
bb:bill dated	CFKb
bb:bill due	9IDi
bb:bill for	CDLf
bb:bill is	4?Hk
bb:bill period	2>Jp
bb:bill to	r;E1
bb:birth :	IEJc
bb:birth date	EBGc
bb:bis :	a:/Q
bb:bis spätesten	LX8T
bb:bite #	dJL<
bb:bitte bis	R2i+
bb:bitte zahlen	gE:B
bb:bitte überweisen	cH@>
bb:bitten um	O<_:
bb:bizdate :	EFIa
bb:blood test	E@a?
bb:blue badge	@ZHM
bb:book #	D=Gk
bb:book :	>:<m
bb:book a	E=;j
bb:book before	-;1{
bb:book by	*c9a
bb:book day	EFAa
bb:book for	L0[T
bb:book in	@=j>
bb:book on	n698
bb:book with	>^;Y
bb:book your	D@]L
bb:born on	DGLa
bb:box #	8Q:]
bb:box is	=jI7
bb:branch by	UIX?
bb:bring it	:D[W
bb:bring this	K<8f
bb:brought forward	CLGc
bb:buchen den	aNO@
bb:buchen wir	dIM;
bb:bus pass	@aIA
bb:busines on	YQ@F
bb:but only	:aZ=
bb:by #	QRj&
bb:by :	o-KB
bb:by bank	A=Ae
bb:by card	:>Gg
bb:by close	[8AM
bb:by direct	RK?Q
bb:by fri	aFCE
bb:by half	dJE=
bb:by monday	Qg76
bb:by our	bEEA
bb:by paying	oC>1
bb:by phone	iK;9
bb:by post	@ERW
bb:by sat	fJ@;
bb:by saturday	cEJ9
bb:by sunday	dLJ>
bb:by telephone	G>?a
bb:by that	>KaK
bb:by the	aI7K
bb:by us	<I;d
bb:by wednesday	aTK<
bb:by you	{2.+
bb:by your	:DJh
bb:by {x}	@.Hj
bb:c #	VR7J
bb:cad account	CJNa
bb:caduca el	-a<J
bb:call for	a[9=
bb:call on	Q@[K
bb:call us	8Yi1
bb:came on	BJKa
bb:can ask	DDb=
bb:can be	9TJX
bb:can do	29Qc
bb:can give	WJ>Y
bb:can go	BaFO
bb:can hold	b:9M
bb:can only	5WWM
bb:can u	eLC:
bb:can vote	>HBe
bb:can you	VYW)
bb:can't be	9q91
bb:canada by	=d?>
bb:cancel by	@ZU8
bb:cancell with	LaM@
bb:cannot pay	aMI@
bb:card #	[1H[
bb:card :	5fC@
bb:card again	_=GJ
bb:card and	BJFc
bb:card by	A'Lf
bb:card expir	>ZDJ
bb:card in	>GK_
bb:card is	BdBJ
bb:card on	],BO
bb:card payment	gBF;
bb:card says	:aEI
bb:card until	=Y>L
bb:card valid	HlG6
bb:card will	jJN4
bb:card you	5QaH
bb:care of	ZA@L
bb:cargará en	a?FH
bb:cargo :	PB@T
bb:carri on	XT9I
bb:carri out	@EC_
bb:carte de	@X:S
bb:cash on	;ILe
bb:cash or	fFE:
bb:cashier :	GD@h
bb:ceas on	KaN@
bb:ceas to	FkH5
bb:cease on	;[FH
bb:cease to	7w<(
bb:certificate for	@YEK
bb:certificate is	Ca<D
bb:certificate laps	JcG9
bb:certificate valid	JjH4
bb:certificate will	?@<e
bb:cette somme	U>?Q
bb:chang on	YaH<
bb:chang to	;4?o
bb:change due	DI_>
bb:change on	@J<g
bb:charg due	hOM8
bb:charg for	;FJd
bb:charg from	<IMf
bb:charg on	d;I@
bb:charg to	Z0IM
bb:charge for	7=Fl
bb:charge of	<9=j
bb:charge the	gCI;
bb:charge {x}	=BNh
bb:check #	fJN;
bb:check $	:INg
bb:check at	cJA@
bb:check by	p=?/
bb:check date	;>Jl
bb:check for	7<>o
bb:check in	K;?k
bb:check on	j:G:
bb:check out	4Z@O
bb:check up	78aT
bb:check will	9AGi
bb:chk #	FGDd
bb:choir is	<QAZ
bb:choose a	>:]N
bb:christma :	=DCd
bb:christma do	5IFj
bb:claim for	=L[K
bb:claim of	>HJe
bb:claim process	J>Ha
bb:clas #	7k?8
bb:clas teacher	D=aK
bb:class start	GBFa
bb:clear by	w805
bb:clear fund	dBI?
bb:clear it	THY>
bb:clear on	8EDi
bb:clear the	UG_4
bb:clerk by	bJ7V
bb:clos :	:@Br
bb:clos for	K83g
bb:clos from	DAIg
bb:clos its	f9B=
bb:clos on	8fMF
bb:clos to	W3;a
bb:close of	WW6F
bb:close on	>Th9
bb:co #	?^EF
bb:coach leav	9FGh
bb:code #	C@aB
bb:collect :	=H?k
bb:collect from	:;?m
bb:collect it	5DcZ
bb:collect on	bCCB
bb:collect the	cJX6
bb:collect this	hKF7
bb:collection plann	;KJe
bb:columbu mckinnon	CCDa
bb:come and	6XNZ
bb:come back	UW=H
bb:come by	c?-Y
bb:come down	W:IU
bb:come for	J:K[
bb:come home	aC>D
bb:come in	NE>Z
bb:come off	On56
bb:come on	",Zb
bb:come out	]A?J
bb:come to	9aRH
bb:coming up	d[G7
bb:commenc on	<FLa
bb:commenc {x}	FiN7
bb:commence on	:AIh
bb:complet by	:c>M
bb:completion is	AKLc
bb:compte le	[C<I
bb:concert is	:IGa
bb:conclud on	7l?8
bb:confirm by	B>^M
bb:confirm that	>>Dg
bb:confirm your	>HRZ
bb:constaté le	?IId
bb:content will	@LNa
bb:contract clos	CbF@
bb:contract for	GaMA
bb:contract is	?gD>
bb:contract with	@:Eg
bb:contrôle technique	Aa?B
bb:correct at	@EFa
bb:cough up	cHK=
bb:could be	h@>;
bb:could i	eLG<
bb:could you	b?8I
bb:county on	@IEa
bb:coupon expir	A?Jc
bb:course is	H>Fc
bb:course on	JaNA
bb:court fee	DG6a
bb:court on	95aT
bb:cover begin	L?Ka
bb:cover effective	GAOc
bb:cover ends	KfJ9
bb:cover from	=BFc
bb:cover start	I:He
bb:cover stop	IdK<
bb:cover to	@kA6
bb:cover will	IaKA
bb:cover you	;GCa
bb:coverage begin	L?Kb
bb:coverage information	LbE?
bb:credit card	T8GW
bb:credit on	7CLm
bb:credit to	L8=]
bb:crown court	D;YO
bb:cs #	BFIg
bb:current account	@IMa
bb:current charg	bON=
bb:current licence	KcN<
bb:current month	?EMg
bb:current until	HfH:
bb:cut off	f=A?
bb:d #	6c:C
bb:d .	?IJa
bb:d o	C8Ij
bb:d'ici au	f@E:
bb:dagteken :	?BEf
bb:daily until	F99h
bb:das geld	U7GS
bb:das guthaben	?KM_
bb:date and	GJJa
bb:date by	i>F8
bb:date de	><Al
bb:date description	9HKd
bb:date due	{,R"
bb:date filed	CCEd
bb:date for	xSB#
bb:date is	0O=c
bb:date issu	D@Lg
bb:date limite	k6E6
bb:date mail	@>Hg
bb:date of	3OJa
bb:date on	<aDG
bb:date prepar	HAKb
bb:date s	6]DI
bb:date term	<<Mm
bb:date time	AIJd
bb:date transaction	<KLd
bb:date without	bIM>
bb:date {x}	eaK2
bb:dated :	79@u
bb:dated as	HCJe
bb:dated this	CKKa
bb:datum :	C>Cj
bb:day :	"O,i
bb:day after	[7EV
bb:day at	@?:l
bb:day before	g87F
bb:day for	bM[4
bb:day from	GGFa
bb:day is	Le7@
bb:day of	-a3O
bb:day on	=@[S
bb:day to	eD[4
bb:day up	X@DU
bb:day with	>K9a
bb:day work	I?Lb
bb:day you	=VDS
bb:days :	k@E7
bb:days ahead	]A?L
bb:days and	9]SP
bb:days before	Y:AP
bb:days by	;MKe
bb:days from	FANa
bb:days of	VN1O
bb:days so	M9@a
bb:dc #	cNJ?
bb:de #	aE3F
bb:de $	j>J8
bb:de cargo	UA>O
bb:de emisión	=A?e
bb:de facturación	@EGd
bb:de la	IX3T
bb:de nacimiento	DDBa
bb:de nous	IUZ7
bb:de pago	e?A?
bb:de paiement	aCIB
bb:de validité	<f<=
bb:deadline :	RC]@
bb:deal on	<?Le
bb:deal with	G@Fc
bb:dear sir	D<Je
bb:dear tenant	U?TO
bb:debit balance	=JKd
bb:debit on	a>?D
bb:debit order	iFK7
bb:deduct from	nEM2
bb:deduction date	eEK>
bb:del #	K?aA
bb:del {x}	H<aI
bb:delinquent after	f6G>
bb:delinquent if	hGF7
bb:deliver by	?EPW
bb:deliver on	ABf@
bb:delivery on	AAFc
bb:den rechnungsbetrag	aMI>
bb:depart date	IDLa
bb:deposit back	;JBf
bb:deposit date	9FNi
bb:deposit of	?EEe
bb:deposit on	=HMd
bb:deposit receiv	>NLb
bb:der betrag	b>>B
bb:der rechnungsbetrag	<GBf
bb:des rois	EJFa
bb:description amount	?LMb
bb:detail about	LbE?
bb:detail by	9W_?
bb:dies on	Lg;;
bb:direct debit	J8N[
bb:direct deposit	:LKf
bb:disappear on	3a[>
bb:discharg :	ECCd
bb:discharg by	eAB9
bb:discharge :	GFGc
bb:discharge date	8?Ej
bb:disregard the	?KJa
bb:do it	5=_W
bb:do not	>@YZ
bb:do on	f@@<
bb:do so	]]R'
bb:dob :	A;Cm
bb:doc no	<GLc
bb:done :	[8DX
bb:done by	>7aS
bb:done on	2j>?
bb:door #	<DHd
bb:door is	A7Ii
bb:door on	AAKc
bb:door open	DKJa
bb:dose #	;D]J
bb:down as	FaL@
bb:down for	a6HJ
bb:down on	2ZDR
bb:draft on	<KNe
bb:draw is	;IDh
bb:drop in	>J7j
bb:drop it	P=aL
bb:drop off	J_;L
bb:du #	8AHl
bb:du {x}	JV>O
bb:due #	iJL6
bb:due :	OaW=
bb:due after	eAI=
bb:due around	?>;g
bb:due at	c<9M
bb:due back	3;k<
bb:due before	?d(V
bb:due by	Ia=Q
bb:due date	{"01
bb:due dt	hEA8
bb:due for	7WLU
bb:due in	>9Na
bb:due no	Da:T
bb:due on	L"U[
bb:due the	jIE5
bb:due to	"X9t
bb:e #	CDHa
bb:e .	^OA?
bb:e f	W9CW
bb:e mail	4WWS
bb:each month	>@Lg
bb:each to	]G<J
bb:early bird	?DFa
bb:early on	:@Lh
bb:ee ee	EFBb
bb:effect from	8XDP
bb:effect on	:aFN
bb:effective :	D>Hl
bb:effective date	a"IT
bb:effective from	G9Mh
bb:effective {x}	JuJ+
bb:einlösbar bis	<c;F
bb:el importe	]>9L
bb:el recibo	BDKa
bb:electoral roll	GC@d
bb:emisión :	AECb
bb:empiezan el	EBBb
bb:employment :	EDJa
bb:en la	E=[Q
bb:en met	OUW@
bb:en su	]=DG
bb:en vigor	;N:Z
bb:end :	7LCY
bb:end date	.u@/
bb:end of	f_82
bb:end on	?W>P
bb:ended on	9/<r
bb:endet am	4U5V
bb:endet somit	=hH9
bb:ending at	EgM8
bb:ending balance	?IOc
bb:ending on	CaMA
bb:ends :	AP9S
bb:ends at	>X<N
bb:ends on	"b-M
bb:ends when	@SFW
bb:entitl to	>=Lf
bb:entre le	;AUW
bb:entro il	YU],
bb:envelope by	_JS=
bb:erfolgt bis	>GHa
bb:erlischt am	AhE7
bb:est valable	GaEA
bb:estimat delivery	D<>e
bb:et le	P?WL
bb:eur #	aIGB
bb:even with	DZ;S
bb:every day	DELa
bb:exam :	GDf<
bb:exam is	4C:k
bb:examination :	IEHb
bb:example is	IjG6
bb:exchange rate	>5Dj
bb:exigible le	c;GA
bb:exp .	6PAU
bb:expect it	FC=^
bb:expect to	)73x
bb:expens claim	>NMb
bb:expir #	5]EG
bb:expir :	X^:<
bb:expir at	6dMC
bb:expir end	HaN>
bb:expir on	"f5H
bb:expiration #	JaNA
bb:expiration :	Am<5
bb:expiration date	5d?A
bb:expire le	CM<Y
bb:expire on	,Y_A
bb:expiry :	7F6a
bb:expiry date	4~?%
bb:expiry of	FhL7
bb:extraction on	FEKa
bb:eye test	J@aP
bb:facturación :	@EGd
bb:facture n	BHLc
bb:factuur #	BDKc
bb:faire parvenir	cF@A
bb:fait à	?99l
bb:fall away	4_LP
bb:fall due	oO51
bb:fall on	a0AH
bb:far as	?fF;
bb:fare #	T>LW
bb:february and	;^GI
bb:fecha de	G?WS
bb:fecha límite	hEF8
bb:fee due	7?:k
bb:fee for	?ADf
bb:fee from	RC=Y
bb:fee letter	=LNb
bb:fee must	hFA8
bb:fee period	:DMj
bb:fees on	Z@IK
bb:fell due	@7<f
bb:file #	@FI^
bb:file :	;II^
bb:file form	UD<P
bb:filed :	CCEd
bb:fill in	BIf;
bb:fill on	8KOh
bb:fin le	5W6R
bb:final balance	cHE;
bb:final bill	=IGb
bb:final date	iBJ7
bb:final day	DV9R
bb:final instalment	P=GX
bb:financial year	DCMa
bb:finanzreport nr	CDLb
bb:findet am	AEBd
bb:fine of	eFE<
bb:finish by	;.:q
bb:finish on	Al;;
bb:first collection	iLM6
bb:first day	F*Sa
bb:first lesson	6EaU
bb:first match	;H:h
bb:first of	gBH<
bb:first one	dG@A
bb:first payment	?@Cf
bb:first register	?CFb
bb:first time	^;IK
bb:first £	ACNa
bb:five year	KaM@
bb:fixed for	DBEe
bb:fixed until	>TGP
bb:flat #	;KCb
bb:flat on	:GMf
bb:flower rota	FJd:
bb:flu clinic	IKf:
bb:fly home	A7aL
bb:fly on	<7Ak
bb:follow by	7>7k
bb:for #	8[RQ
bb:for $	=EJe
bb:for :	-Vh:
bb:for all	a]H?
bb:for an	8CUc
bb:for another	8RCa
bb:for anyone	?DAc
bb:for beginner	IC@d
bb:for by	IB;a
bb:for collection	;XD]
bb:for delivery	8==i
bb:for detail	LbE?
bb:for fees	aLM?
bb:for five	KaM@
bb:for four	@BAd
bb:for free	?eV6
bb:for good	aFBD
bb:for it	i1+E
bb:for more	ABEa
bb:for new	>1Fn
bb:for one	;NHW
bb:for our	8_AT
bb:for over	HIBa
bb:for payment	m<A6
bb:for renewal	8]>K
bb:for service	@@Hg
bb:for stay	=;Fh
bb:for that	a?DE
bb:for the	[:;Z
bb:for this	TMaA
bb:for travel	?[JK
bb:for two	8dGB
bb:for until	?W5W
bb:for which	YYF?
bb:for you	?ap7
bb:for {x}	Z1TN
bb:for £	IC?]
bb:force until	EW@M
bb:force up	>MAY
bb:forget about	6HAh
bb:form #	QC:U
bb:form back	DMh6
bb:form by	O=TL
bb:form of	=HGh
bb:form to	9GYN
bb:forward #	DLIb
bb:found on	fHC;
bb:four week	P<WP
bb:free delivery	H9Kh
bb:free entry	6T9U
bb:free for	@:>j
bb:free on	EIHa
bb:free until	Z7SQ
bb:fri {x}	JIDa
bb:from #	""ah
bb:from :	>4Is
bb:from last	?MaG
bb:from monday	9DDk
bb:from sunday	9EHh
bb:from the	4H^[
bb:from us	MR4T
bb:from you	|;S&
bb:from your	}:4+
bb:from {x}	<kI<
bb:fuel payment	6EEj
bb:full amount	jFH6
bb:full by	eBBA
bb:full payment	fGL9
bb:fund by	W86W
bb:further to	;=Ei
bb:fällig :	5aU:
bb:fällig am	W"a@
bb:fällig zum	KB<Z
bb:für die	/VSO
bb:für sie	@EE_
bb:galette des	EJFa
bb:garden waste	6>>l
bb:gas used	F8Nh
bb:gate on	??Ef
bb:gave on	GCIb
bb:gave you	W[B@
bb:gave your	<[HO
bb:geb .	EAGd
bb:geboren am	D>Ff
bb:geldig tot	<V>P
bb:get it	X.OQ
bb:get the	Ua@E
bb:get to	VDU=
bb:get your	<=cI
bb:get £	jIB7
bb:gibt es	<;<k
bb:gift card	4;Cn
bb:gilt bis	=N<^
bb:give it	O<ZU
bb:give you	fJ4D
bb:given :	D>Dg
bb:given to	bIB?
bb:given until	aELC
bb:go back	/96v
bb:go by	ZJ?S
bb:go into	BKNa
bb:go off	e=L?
bb:go on	QJ<U
bb:go out	VQ8M
bb:go to	P6OY
bb:go up	2EGn
bb:goes back	8CAj
bb:goes on	0U:[
bb:goes out	_*GJ
bb:goes up	0@Hp
bb:gone on	?VBT
bb:good after	:gG@
bb:good for	6gDG
bb:good on	aOBA
bb:good through	7ZAN
bb:good till	@GG^
bb:good to	9N?Y
bb:good until	&Q4Y
bb:good up	:]DJ
bb:goodbye on	7]CN
bb:got it	_F?E
bb:got your	-BCr
bb:grace period	dG?6
bb:grant for	JdM<
bb:grant on	I=Le
bb:grant to	[aK:
bb:grant up	@VJO
bb:grateful for	aLCB
bb:grateful to	bKH@
bb:green on	<WAW
bb:ground rent	c@HB
bb:guarantee on	<qF1
bb:gültig ab	E7Hi
bb:gültig bis	6Z.Q
bb:h #	X@AS
bb:had been	G:Lh
bb:had the	6CJm
bb:had your	P9=a
bb:half $	hMK8
bb:half price	17Ap
bb:half term	K:8a
bb:half was	=OLc
bb:half year	a>DC
bb:hall for	:ICf
bb:hall on	<AXW
bb:hand by	XWX8
bb:hand in	F]a6
bb:hand it	FA<g
bb:hand on	a><M
bb:hand out	Q7>_
bb:hand over	R9<]
bb:hand the	fCP6
bb:has been	a8SP
bb:has not	OB?Z
bb:has promis	4FDi
bb:has until	%-a_
bb:hasta el	9PUQ
bb:have a	Da[8
bb:have been	<O?_
bb:have effect	GgG8
bb:have left	:k88
bb:have not	TZ>D
bb:have paid	9?Ik
bb:have the	:KGa
bb:have this	dJ@@
bb:have until	s@06
bb:have you	=TEQ
bb:have your	f]Z"
bb:haven't had	T@<]
bb:health form	AHd;
bb:health plan	<TZP
bb:hear from	S3WN
bb:hear on	HF@_
bb:heard from	<aDD
bb:heard on	HCLa
bb:heat in	?<Ce
bb:held at	7DDk
bb:held on	9FDk
bb:held until	d5BB
bb:here by	s<40
bb:het bedrag	d<5D
bb:het openstaande	SE?U
bb:hiermit bestätigen	K@Ja
bb:him by	=CQ_
bb:hire :	Y<FN
bb:hire date	>aKC
bb:hire of	?hC;
bb:hire £	mKJ3
bb:history :	IBGa
bb:hold for	?hE=
bb:hold good	89@k
bb:hold it	[<MK
bb:hold on	>V:Z
bb:hold until	5Y5X
bb:hold with	EbH>
bb:holder's signature	CeA:
bb:holiday year	H@Nb
bb:home on	^4aB
bb:hope to	W@6S
bb:höhe von	aCHC
bb:i do	hEE7
bb:i e	_WC4
bb:i have	hI?@
bb:i will	P6IU
bb:i'd like	aDR<
bb:if it	[.?X
bb:if it's	cEG=
bb:if not	aMNC
bb:if paid	a>>I
bb:if receiv	YGZ?
bb:if the	ZSR?
bb:if we	Y^V1
bb:if you	/DCq
bb:if you'd	SDb5
bb:if your	:@Ha
bb:if £	U;=U
bb:ignore the	1GDn
bb:ihr auswei	FaE?
bb:ihr personalauswei	IaFA
bb:ihr vertrag	FAEc
bb:ihre kündigung	;[AO
bb:ihre zahlung	Y;@R
bb:in #	d[?7
bb:in :	GLIa
bb:in a	]?7S
bb:in advance	iHF8
bb:in and	YEW<
bb:in any	5>Gk
bb:in at	G@aG
bb:in before	]Ha9
bb:in block	@MBZ
bb:in by	r"U0
bb:in for	V:,a
bb:in force	2^.N
bb:in from	CEg:
bb:in full	Z1=V
bb:in my	DaT8
bb:in on	R)+c
bb:in one	h>C<
bb:in order	Ac=?
bb:in our	g@;B
bb:in shop	@TER
bb:in store	BLBa
bb:in the	M5fH
bb:in this	<?Ee
bb:in three	4FOm
bb:in use	H=Ad
bb:in writ	/]b)
bb:in your	"YTh
bb:inc .	CCCc
bb:includ in	R@FT
bb:information as	C>Mf
bb:information on	bIL?
bb:information section	LbE?
bb:inspection :	KDKa
bb:inspection due	AcK8
bb:inspection on	H>Cd
bb:inspection sticker	LeM:
bb:install on	NANa
bb:installment $	hEK:
bb:instalment #	_D@D
bb:instalment will	EGGb
bb:instead of	E3Dh
bb:insurance :	?fC=
bb:insurance you	AfJ<
bb:insurer must	58<m
bb:interest certificate	H8Kh
bb:interest free	=iH9
bb:interest from	cIL>
bb:interest on	3QKd
bb:interest paid	;=Mn
bb:interest rate	5ULW
bb:interest was	=JMd
bb:into a	_OH@
bb:into the	V9DT
bb:into your	"BB~
bb:inv #	;ILg
bb:invoice #	5G>q
bb:invoice :	U>LV
bb:invoice date	J8D^
bb:invoice number	aIM?
bb:is #	T=@Q
bb:is accept	<h8=
bb:is asked	tBH+
bb:is at	=DaF
bb:is available	^^J5
bb:is back	FLEb
bb:is being	4IBc
bb:is book	(=Nj
bb:is by	S1c<
bb:is clear	jBD7
bb:is clos	&0-{
bb:is coming	CR?Z
bb:is dated	<fJG
bb:is done	<aBI
bb:is due	YHa>
bb:is effective	7BFj
bb:is expect	E?Ka
bb:is expir	?eN<
bb:is free	99?l
bb:is from	=YIP
bb:is geldig	CU@O
bb:is going	>OL[
bb:is good	1c;F
bb:is grant	<cHA
bb:is held	e9=A
bb:is in	@N)a
bb:is left	eUF2
bb:is made	U>FW
bb:is need	U)XV
bb:is no	;NFX
bb:is not	5I?c
bb:is now	_6ZF
bb:is on	3%Wl
bb:is only	;X7N
bb:is op	38aa
bb:is open	X@aD
bb:is over	8_4O
bb:is owed	gGG8
bb:is paid	lY@0
bb:is payable	b4>I
bb:is plann	T@EV
bb:is receiv	E@K_
bb:is register	KeF<
bb:is requir	@7Dd
bb:is shut	;4?n
bb:is spent	]WF8
bb:is terminat	HaL@
bb:is the	<ZIV
bb:is to	r6-9
bb:is under	?ZDL
bb:is until	Xd@6
bb:is up	0r/:
bb:is valid	.U;W
bb:is with	PO9V
bb:is your	Cq7;
bb:isn't here	aGCD
bb:isn't with	H?VS
bb:issu :	@=Ek
bb:issu by	<R;Z
bb:issu on	F-Kx
bb:issue :	:KH_
bb:issue date	,FGj
bb:issue of	=VGN
bb:ist am	[)6Y
bb:ist bis	?Z[<
bb:ist fällig	a[9;
bb:it :	Y]G8
bb:it arriv	hDH5
bb:it at	O^=G
bb:it by	R<NT
bb:it can	8l;<
bb:it come	=dKA
bb:it could	h@>;
bb:it ends	GgM8
bb:it finish	E6Kj
bb:it from	Q45^
bb:it in	ZXG?
bb:it into	<IV^
bb:it is	gYP+
bb:it isn't	S9SN
bb:it must	]8@O
bb:it no	[<T@
bb:it off	cXT+
bb:it open	=UCX
bb:it out	H=XT
bb:it reach	hG:=
bb:it replac	ACGa
bb:it runs	=fL<
bb:it should	R?;Y
bb:it so	^HP=
bb:it stop	0ZIT
bb:it until	N5gG
bb:it up	lJ<7
bb:it was	5N@h
bb:it we'll	dGK<
bb:it will	%N8d
bb:it'll be	96Xc
bb:it's due	Q^@E
bb:it's gone	?MB^
bb:it's good	B<Je
bb:its close	>M>W
bb:its door	9?Hj
bb:its end	FdK?
bb:its final	<@Je
bb:its natural	EeF;
bb:its term	DdM9
bb:its way	AIMa
bb:judg on	DGDd
bb:junta del	CFIa
bb:k #	I<Nf
bb:kaution von	gEJ9
bb:keep it	PZa-
bb:keep the	^U<H
bb:keep your	m=<1
bb:keys on	IeC9
bb:kindly pay	iKG8
bb:kindly remit	aED@
bb:kl #	D@Gf
bb:know by	-Vg8
bb:ksh #	b<7E
bb:kundennummer #	CBHb
bb:kwh on	CBKb
bb:können sie	8dT5
bb:kündigung vom	J9Ih
bb:l #	J@Lc
bb:la comunidad	XC@O
bb:la cuenta	XI>N
bb:la devolución	6D8n
bb:la junta	CFIa
bb:landlord has	CCDa
bb:laps on	-W;T
bb:lapse on	<XDM
bb:las clas	C8Ch
bb:last #	F@B]
bb:last date	rNC-
bb:last day	LaS?
bb:last done	>>Ah
bb:last instalment	2AGq
bb:last one	[>JI
bb:last pay	;IMe
bb:last payment	(>Kw
bb:last premium	^9HG
bb:last servic	D9Ff
bb:last service	=LIZ
bb:last test	H<Mc
bb:last until	0o78
bb:last updat	A@Ka
bb:last used	E9Kg
bb:last year	aBZ:
bb:late fee	=EHe
bb:late on	S@AV
bb:latest by	SDa5
bb:le {x}	PaY8
bb:lease expir	McO=
bb:lease term	8KK]
bb:least #	5a=a
bb:leav on	6CKl
bb:leav the	/S@f
bb:leav us	59<p
bb:leav your	}<G"
bb:leave begin	GCLc
bb:leave canada	Nb?;
bb:leave it	iBA7
bb:leave to	;aCR
bb:leave your	cBFA
bb:left the	<e<B
bb:left your	6?Nl
bb:let me	E=g?
bb:let the	Q=a:
bb:let us	XdC0
bb:let you	7R4b
bb:lets you	HgL9
bb:letter of	5?Ir
bb:letzte frist	cBF>
bb:level #	C;>o
bb:library card	MaM@
bb:licence for	7OGX
bb:licence is	JdN=
bb:licence to	@kF5
bb:lieu le	<<SV
bb:like to	aEX@
bb:limite de	]VB=
bb:list for	7;ZT
bb:loan was	E@Kb
bb:loan xx	CBJa
bb:lodg at	[Z67
bb:lodg by	I?g1
bb:lodg with	H;P]
bb:long as	fGB;
bb:longer be	<TDR
bb:look after	aJCJ
bb:look again	<JaP
bb:look at	,6]g
bb:look for	OC<Z
bb:look forward	NFaC
bb:look out	G<7a
bb:loopt af	AaDC
bb:loopt tot	?W8O
bb:lot #	:AIk
bb:lovely you're	JKe<
bb:lump :	@FOa
bb:läuft am	:V;N
bb:m .	JO@V
bb:made by	FIaH
bb:made on	J<?_
bb:mail by	8:Nd
bb:mail date	IDGb
bb:make payment	aJFB
bb:make your	H>XX
bb:manufacturer's guarantee	LBLa
bb:match on	8>Kk
bb:maternity pay	;DJf
bb:matur on	7a?M
bb:maturity date	.fD@
bb:may be	ECbL
bb:may we	aKEA
bb:mckinnon corporation	CCDa
bb:me before	eG:C
bb:me by	mLG3
bb:me have	MJa@
bb:me know	@?aJ
bb:me on	8F?j
bb:me your	SBa4
bb:meet :	?I9f
bb:meet on	aG?F
bb:membership expir	JaL?
bb:membership will	LaOA
bb:merci de	KFd9
bb:met by	N=D[
bb:meter read	=E:m
bb:mid term	KDHb
bb:midnight of	JhK8
bb:midnight on	Ja=E
bb:minimum term	:qL0
bb:minut of	=CDd
bb:mise en	=B?g
bb:mit dem	?aHH
bb:monday {x}	=KBi
bb:money by	j36C
bb:money in	kH=5
bb:money on	aAAC
bb:money should	9Y;[
bb:month :	2TJa
bb:month and	HiL7
bb:month commenc	5YKO
bb:month end	_5DN
bb:month ending	@^JE
bb:month of	B?Ib
bb:month so	7aFP
bb:month start	hEI9
bb:month this	IANa
bb:month to	9@Ii
bb:month until	:=Dl
bb:month will	9JOg
bb:move in	XF;P
bb:move out	;Q;W
bb:move to	S<1a
bb:moved in	FAFb
bb:moved out	DV@S
bb:moved to	=;_N
bb:muss bis	aUH:
bb:must arrive	Q?f5
bb:must be	[[Z/
bb:must come	TK^6
bb:must decide	=A<e
bb:must end	?=Cc
bb:must go	><U_
bb:must have	QiJ"
bb:must leave	=d?>
bb:must pay	K?>a
bb:must reach	U0[A
bb:must receive	dHD>
bb:must refund	VB@P
bb:must tell	BdBG
bb:my account	Wa:4
bb:n #	7LBa
bb:nacimiento :	EDCd
bb:name :	:=@o
bb:name for	JEb=
bb:name on	^C];
bb:national insurance	DCKb
bb:nd half	kNI5
bb:nd installment	<LNd
bb:nd payment	fON9
bb:need before	BX2V
bb:need by	>]a+
bb:need it	kG<9
bb:need not	.<Es
bb:need the	jaH.
bb:net pay	>LNb
bb:new car	J?Jb
bb:new card	:=?i
bb:new deal	?bI?
bb:new lease	C;Me
bb:new policy	MfN:
bb:new price	Va>6
bb:new rate	9:Mn
bb:new tariff	D;If
bb:new year	D1_K
bb:next :	]/a>
bb:next bill	FS:V
bb:next check	.d3W
bb:next clean	@HBb
bb:next draw	GIDb
bb:next due	1:^W
bb:next inspection	4aPE
bb:next meet	+=ZV
bb:next meter	CIAd
bb:next payment	O=@V
bb:next read	KCBb
bb:next schedul	<ABi
bb:next service	9P^D
bb:next statement	:F@l
bb:next test	=p/3
bb:nicht bis	]a;3
bb:night :	[F[<
bb:night of	::Ak
bb:no .	4H?h
bb:no :	FFGe
bb:no good	>XaF
bb:no later	WJV@
bb:no lesson	?IHc
bb:no longer	9fA?
bb:no payment	2<Gm
bb:noch bis	.SJU
bb:nominat account	:JKg
bb:nomination for	:Aj6
bb:noon on	[Ta4
bb:normal pension	CIMa
bb:not after	hCG2
bb:not be	.e3W
bb:not have	F>@c
bb:not paid	z<A&
bb:not taken	?b?E
bb:noth is	14>p
bb:noth to	3FIm
bb:notic that	LeH;
bb:notice :	9RXU
bb:notice date	?7Jo
bb:notice of	FCKd
bb:notice on	?cFA
bb:notice to	8_<X
bb:nous faire	aHCD
bb:now on	?JM]
bb:nr .	9_GI
bb:number #	ZT;F
bb:number :	%8<{
bb:number on	HG:d
bb:nur noch	>S=T
bb:ny #	bML?
bb:née le	FAEa
bb:o #	AAHe
bb:o b	D9Ij
bb:of #	c7:N
bb:of account	=@Hi
bb:of assessment	DDLd
bb:of birth	FAIj
bb:of busines	PQ=P
bb:of charge	>9aS
bb:of commencement	JCMa
bb:of contract	GiH5
bb:of cover	@VFO
bb:of date	DiL6
bb:of each	K?LZ
bb:of employment	FDKa
bb:of examination	FDGe
bb:of expiry	8wA+
bb:of grace	m<A1
bb:of hire	FCKc
bb:of issue	V9EY
bb:of it	UUV<
bb:of membership	<F<a
bb:of one	>DOg
bb:of our	96^X
bb:of registration	>9Lk
bb:of service	?RCT
bb:of ten	=JLb
bb:of term	bIN@
bb:of the	9XVO
bb:of these	SaM:
bb:of this	OZ;J
bb:of travel	=aHE
bb:of which	AhI9
bb:of work	C4Lm
bb:of your	bPS9
bb:of {x}	UN?N
bb:of £	><Bh
bb:of €	@CFc
bb:off a	@=Ic
bb:off for	_<DJ
bb:off from	>7Hl
bb:off in	<]>J
bb:off on	Ej-@
bb:off the	7hW?
bb:off to	L<9a
bb:off your	qGE2
bb:offer clos	KIDa
bb:offer ends	K<Jb
bb:offer of	H>Jc
bb:offer valid	L>Kc
bb:office :	XD>T
bb:office by	EZj1
bb:office clos	a9/P
bb:office is	]27]
bb:office not	aBX;
bb:office of	>@:e
bb:office on	/FCr
bb:office until	a_67
bb:officer by	FHc;
bb:ohne abzug	cDE=
bb:old passport	L@L_
bb:on #	;GFi
bb:on :	&E&v
bb:on account	cNN=
bb:on anyth	a?AD
bb:on friday	hT<8
bb:on from	?BJg
bb:on it	aO4O
bb:on loan	=DaH
bb:on monday	Q/QV
bb:on new	<;Fh
bb:on order	GKAc
bb:on our	PZ9I
bb:on sale	@;Cj
bb:on sat	H;bH
bb:on saturday	FHk8
bb:on sunday	cBa5
bb:on their	V@=R
bb:on this	3a?P
bb:on thur	=HFg
bb:on thursday	F1jC
bb:on till	7W6U
bb:on to	3RVP
bb:on tuesday	L2WT
bb:on until	8KA^
bb:on wednesday	D3m>
bb:on your	CnL=
bb:on {x}	R7UY
bb:once more	CPc8
bb:one go	e?A?
bb:one in	>^BL
bb:one year	<VES
bb:online before	bGV8
bb:online by	^=RC
bb:online from	BJ@c
bb:only if	QZa3
bb:only till	>TFW
bb:only until	?gA>
bb:only up	=O?X
bb:op on	>FHg
bb:op zaterdag	@E>d
bb:open balance	1HHq
bb:open date	CHHe
bb:open day	W@VF
bb:open for	2L8d
bb:open from	C4^N
bb:open hour	LGAb
bb:open late	9HFh
bb:open on	-:-z
bb:open the	AkH5
bb:open to	b?BB
bb:open until	V<ZI
bb:open {x}	=DbE
bb:openstaande bedrag	SE?U
bb:or about	9?>p
bb:or after	33Es
bb:or before	bPP7
bb:or by	^B5M
bb:or on	V]J<
bb:or this	CL>b
bb:or transfer	kFA7
bb:ord #	GJJa
bb:order :	9ZKU
bb:order before	8:=m
bb:order by	4NKd
bb:order for	IL<a
bb:order of	?JHe
bb:order plac	:>S[
bb:order until	?]<F
bb:order your	@DBd
bb:other driver's	U==Y
bb:other half	eMD;
bb:other party	<GaQ
bb:our #	=bKC
bb:our account	nFH2
bb:our client	cBE@
bb:our engineer	HOaC
bb:our invoice	aLM@
bb:our office	>]JP
bb:our showroom	I?Lb
bb:our £	V?NN
bb:out :	Ck;7
bb:out at	0TFf
bb:out by	5QVY
bb:out for	K64a
bb:out in	;;a]
bb:out of	RHl9
bb:out on	RW/L
bb:out to	6V>b
bb:out {x}	X8IW
bb:over #	6]@W
bb:over at	:]ES
bb:over on	%[7[
bb:over the	OC@^
bb:over to	TC?W
bb:owe the	]>BM
bb:owes you	3<?m
bb:p #	4AaT
bb:p a	X9LT
bb:paga hasta	d@A?
bb:page #	";M~
bb:pago :	X?BP
bb:paid $	5MOj
bb:paid at	nDB5
bb:paid back	aGFF
bb:paid by	X"1W
bb:paid for	>cAI
bb:paid on	X)@V
bb:paid out	25Hs
bb:paid the	4CJj
bb:paid to	6Y=X
bb:paid until	gWF,
bb:paid up	Xs=&
bb:paid with	3AHn
bb:paid within	oDA3
bb:paid you	M9?[
bb:paid £	@BNd
bb:paid €	?MMb
bb:paint :	^>BO
bb:para el	1=Aq
bb:parent even	3=/{
bb:parish hall	FJ@c
bb:park permit	FbHA
bb:part #	G<Da
bb:part of	^VB;
bb:parte il	;GId
bb:partir del	@AAd
bb:pass is	FgI6
bb:passport expir	E@:d
bb:passport runs	>QCV
bb:past due	dAI?
bb:patient :	?CId
bb:pay #	hBF<
bb:pay $	hKM9
bb:pay and	jIE9
bb:pay at	lK=8
bb:pay before	Y83Q
bb:pay by	~8(-
bb:pay date	'=L{
bb:pay for	Xa:?
bb:pay in	aGGA
bb:pay increase	;IMe
bb:pay it	GE=a
bb:pay no	eKI<
bb:pay noth	5ELl
bb:pay on	]G@F
bb:pay online	tD;-
bb:pay out	-EJq
bb:pay period	/9Lu
bb:pay the	d4/G
bb:pay until	8^GL
bb:pay up	g@K9
bb:pay within	iMK7
bb:pay without	bFH>
bb:pay you	"CB~
bb:pay your	a::L
bb:pay £	fHL;
bb:payable by	_98I
bb:payable on	a5?E
bb:payable to	#77~
bb:payable with	BDCb
bb:paying the	_>8G
bb:payment :	b?AA
bb:payment and	LbE?
bb:payment by	sA72
bb:payment date	2FLo
bb:payment due	H8+^
bb:payment is	F2>d
bb:payment must	nE48
bb:payment of	9=8m
bb:payment on	M<FX
bb:payment plan	V3BO
bb:payment receiv	%LM{
bb:payment to	<@:h
bb:pays by	[C@I
bb:pays the	3ADi
bb:penalty by	dKC=
bb:pencill in	CJ<g
bb:pension date	CIMa
bb:per person	DLKa
bb:period :	8Q?Y
bb:period beginn	D;If
bb:period cover	?VLQ
bb:period end	::Nj
bb:period from	IcK>
bb:period is	DcK@
bb:period of	X_D:
bb:period {x}	4_GJ
bb:periodo :	=ABo
bb:periodo de	@EGd
bb:permanent resident	L@La
bb:permit for	EdG?
bb:phone by	SF<Y
bb:phone line	=J>]
bb:photo of	><i7
bb:photograph at	@Fh:
bb:piano lesson	[>>M
bb:pick up	J,^U
bb:plac on	?G:g
bb:place at	DBFc
bb:place on	4@Dk
bb:plan by	Z;a?
bb:plan end	CfI:
bb:plan ends	IfI9
bb:plan for	Cga1
bb:plan is	6eKG
bb:plan of	aFOB
bb:plann for	W9)U
bb:please collect	AHaB
bb:please do	h@9C
bb:please let	VDS7
bb:please make	aJGD
bb:please pay	zE=)
bb:please remit	fDB>
bb:please send	_@LE
bb:please sign	@FUQ
bb:please tell	BGc>
bb:please transfer	dA?>
bb:plot #	DP<Y
bb:pls pay	fLM;
bb:po box	?SAW
bb:policy effective	C.Lu
bb:policy inception	@:Bh
bb:policy number	N8Ij
bb:policy period	?o@5
bb:poll day	DD@a
bb:pop round	@F[N
bb:pos :	DFJc
bb:post by	P<:Y
bb:post dated	kMM5
bb:post it	CHb>
bb:post on	ECFd
bb:post the	VI7]
bb:post to	@DCf
bb:postmark by	iGD8
bb:pour le	X5a8
bb:premis on	9g>@
bb:premium of	gBJ9
bb:prend fin	>[?J
bb:prepaid card	=GGd
bb:prepar :	FDHb
bb:previou balance	:NNd
bb:previou inspection	JEJa
bb:pric valid	L=Lc
bb:price for	D9Lf
bb:price good	F<Mc
bb:price held	9ELe
bb:price is	hFB>
bb:price on	@QJ[
bb:price until	6VC^
bb:print :	IC<b
bb:print date	9CEj
bb:print on	bGF?
bb:print time	HLFa
bb:prior read	bON=
bb:prior to	DHLa
bb:pro is	=VKQ
bb:prochain relevé	:@;i
bb:produc on	AHNc
bb:promis for	aA?J
bb:promis to	6?Cj
bb:promoción válida	BBGd
bb:proof of	8;k7
bb:protect you	DeH=
bb:protection is	?WKP
bb:provid the	eMN;
bb:prélevé le	eFJ:
bb:prélèvement à	cFK=
bb:public on	@GGb
bb:publish on	FCMa
bb:purchase date	=<Kf
bb:put it	ZF>R
bb:période du	A:Ll
bb:quarter to	U=>U
bb:que su	@^HE
bb:quimper le	FCFa
bb:r #	a-0N
bb:rabi #	<4aF
bb:ran out	E:Id
bb:rata entro	bFF?
bb:rate #	dKJ<
bb:rate of	:TIW
bb:rate on	7jH9
bb:rate shown	>:Ig
bb:re :	:??m
bb:reach the	MIa>
bb:reach us	l0U/
bb:reach you	#-4~
bb:reach your	0EBp
bb:read by	CAbA
bb:read date	CFMb
bb:read on	;FDf
bb:ready by	=8:i
bb:ready for	=HcH
bb:ready from	FGLa
bb:ready on	aJHC
bb:receipt :	EGAa
bb:receiv $	:OOf
bb:receiv :	CLId
bb:receiv by	e5d%
bb:receiv from	=KLd
bb:receiv on	EGKa
bb:receiv thank	aOO@
bb:receiv £	?OOa
bb:receive it	dFAB
bb:receive the	AGLb
bb:rechnungsdatum :	>BDc
bb:record date	6?Fl
bb:redeem by	88=k
bb:ref :	;:Dm
bb:reflect in	fLH;
bb:refund to	7DKj
bb:register by	A?l4
bb:register on	G?Db
bb:register through	KcG>
bb:registration as	HaLA
bb:registration expir	?YLI
bb:releas on	H>F]
bb:relevé de	;@>f
bb:remain in	JcK?
bb:remit by	fCA:
bb:ren #	=WDO
bb:rendez vous	;H@g
bb:renew automatically	<9Mk
bb:renew by	3j-F
bb:renew on	b5BV
bb:renew so	<OKV
bb:renew your	<KCc
bb:renewal date	<fF<
bb:renewal notice	M3Kk
bb:renewal on	7a@L
bb:rent $	aON@
bb:rent account	BHJa
bb:rent for	8GGe
bb:rent is	[=EO
bb:rent to	dVC9
bb:reopen on	ADDd
bb:repay your	aADC
bb:replac the	?BGb
bb:reply by	6?Hc
bb:reply to	7<;k
bb:report date	JHKa
bb:report on	<@Bk
bb:report period	N@La
bb:report to	;:[T
bb:request on	KI>c
bb:requir by	Tf61
bb:requir to	<[6Y
bb:resident park	BV=T
bb:resolv on	<JKg
bb:rest by	[J@N
bb:rest on	2UEX
bb:retir on	D@Gb
bb:return :	9:QX
bb:return by	ABe>
bb:return for	=<Wa
bb:return is	=G[O
bb:return it	@JS[
bb:return or	CL>b
bb:return submitt	IJDa
bb:return the	=HWP
bb:return to	16gP
bb:review your	D:Hh
bb:ridgefield washington	<eK=
bb:right to	8KZK
bb:rijbewij is	GgD6
bb:ring us	7@l6
bb:road clos	G:Fe
bb:road tax	Mh9:
bb:roll :	A@aI
bb:room #	9@Fh
bb:room from	C@<j
bb:round on	H>UU
bb:row f	aA@K
bb:royalty statement	ADEg
bb:rs #	N?0a
bb:rs .	j=Z2
bb:rt #	CCIe
bb:run of	7JKh
bb:run out	Zg<-
bb:runs from	B=Ji
bb:runs on	Y7DW
bb:runs out	Dx;,
bb:runs to	0J5_
bb:runs until	3A2e
bb:runs up	?FGa
bb:régler avant	a;<M
bb:s $	f9E?
bb:s :	8YEL
bb:safe deposit	<gF?
bb:safety certificate	KcL<
bb:sail on	:@Bg
bb:salary on	V=HP
bb:sale until	IBFb
bb:salt road	CIFc
bb:same day	JT^;
bb:sans règlement	gEI8
bb:sat {x}	D?=g
bb:saving account	Z?IL
bb:saving on	?FHc
bb:saw you	I?Kc
bb:say so	8EgB
bb:scaffold goes	ABKc
bb:schedul for	P?@W
bb:schedul read	>CGf
bb:school by	?=eE
bb:school clos	DCEb
bb:school office	cHM8
bb:scrutineer by	DFa@
bb:se cargará	a?FH
bb:season on	6L>^
bb:season open	;CAf
bb:second payment	hNM7
bb:secretary by	NGa;
bb:section #	H>Lb
bb:section for	LbE?
bb:see it	J@D_
bb:see you	;G6i
bb:seit dem	D<He
bb:send a	OaY/
bb:send back	>Ei9
bb:send by	L45_
bb:send in	[BX@
bb:send me	SBa4
bb:send the	]Ga.
bb:send us	O>b2
bb:send you	5KKk
bb:send your	7=>k
bb:sent by	;IFf
bb:sent out	LBKa
bb:sent to	Y@TJ
bb:sera fermée	AEIa
bb:sera prélevé	mDG2
bb:sera versé	?FKc
bb:serv by	F@@f
bb:service :	9T9S
bb:service charge	R8Ia
bb:service date	)a<G
bb:service due	7dR>
bb:service from	H;Mh
bb:service period	G7Km
bb:será el	7T>V
bb:session #	@;f?
bb:set up	R3<[
bb:settl at	d=?C
bb:settl by	m>?3
bb:settle by	_=<I
bb:settle up	h<@=
bb:settle your	fDH9
bb:settlement date	eFL<
bb:shall be	=O9a
bb:shall commence	@DMb
bb:share of	JA=a
bb:sheet #	:HHh
bb:shop by	VdA-
bb:shop for	aABE
bb:shop until	<DBc
bb:should arrive	L<9_
bb:should come	a?CX
bb:should have	9E>j
bb:should reach	19]Z
bb:should see	;HKe
bb:should show	DIJa
bb:should the	^a=2
bb:show on	R@GV
bb:shown are	=:Hh
bb:shut at	aG@B
bb:shut from	HGKa
bb:shut to	DBFd
bb:si no	8=YV
bb:sich bitte	=GcB
bb:sie am	T09[
bb:sie bis	4I^R
bb:sie den	d=W.
bb:sie sich	@@aE
bb:sie sind	C?Bb
bb:sie spätesten	fHG;
bb:sie uns	MVU?
bb:sign and	BCaC
bb:sign before	?<SZ
bb:sign by	7@YZ
bb:sign on	S7BZ
bb:sign the	DKaA
bb:sign up	054v
bb:since {x}	GcL?
bb:six month	9:aP
bb:slip back	>De>
bb:slot on	DFBd
bb:small busines	@KKd
bb:so before	aAR5
bb:so by	G6aL
bb:so is	KR^7
bb:so it	kA86
bb:so look	3GBl
bb:so on	:aEI
bb:so that	T?YD
bb:so the	RL5P
bb:so we	S^R8
bb:so you	OR@P
bb:so your	2Q@d
bb:son terme	IaJ?
bb:sort it	kF>8
bb:spare part	9FDd
bb:spend it	3cIN
bb:spent on	]WF8
bb:spätesten zum	bLH@
bb:st dose	<D^J
bb:staat uiterlijk	=IGb
bb:stand order	O>WP
bb:start :	C=@i
bb:start again	PA9X
bb:start date	/D;l
bb:start from	<aJK
bb:start of	F8Hh
bb:start on	EJ4_
bb:start with	aGI@
bb:start your	AIFe
bb:start {x}	IpF3
bb:state pension	CCHa
bb:statement clos	CBHe
bb:statement date	3DHs
bb:statement ending	D9Ff
bb:statement for	B<Lf
bb:statement is	BGJc
bb:statement period	L6Km
bb:statement to	G<Df
bb:statement will	?GLe
bb:statement {x}	EFLd
bb:stay date	NaO@
bb:stay on	X>CY
bb:stay up	C8Fi
bb:still be	9NRR
bb:still unpaid	dII:
bb:stop on	Ah-D
bb:stop work	8l?9
bb:street on	FFEc
bb:strike on	IBHa
bb:student account	?FLc
bb:su contrato	:iB8
bb:su póliza	<R@Y
bb:su tarjeta	UeD2
bb:suite à	8CHg
bb:sum must	aNG>
bb:sum not	dGC>
bb:summon to	?FFd
bb:sur votre	O6UP
bb:switch off	=RJU
bb:switch to	:=ZS
bb:table for	=AaG
bb:take it	MDbA
bb:take place	.:<t
bb:take the	a<=N
bb:take until	<=<h
bb:take your	8a?G
bb:taken away	=EFb
bb:taken by	-]UL
bb:taken off	dIN=
bb:taken on	d15G
bb:tariff finish	L>Ob
bb:tarjeta de	CeG;
bb:tast is	:G?h
bb:tax #	.;Ew
bb:tax expir	KaO?
bb:tax for	>YLL
bb:tax invoice	>EIk
bb:tax of	c9J@
bb:tax on	O_<F
bb:tax return	;BXV
bb:tax year	/'H~
bb:tell me	:Vb?
bb:tell the	2XJ[
bb:tell us	.Vm%
bb:tenancy began	HDGa
bb:tenancy is	BhK:
bb:tenancy start	D=Je
bb:term and	BeJ;
bb:term are	eHL;
bb:term ends	@L<Y
bb:term is	;_HG
bb:term of	;AEc
bb:term on	;kJ5
bb:term {x}	KAKb
bb:termin :	BAFb
bb:termina el	TW?F
bb:terminat on	6^>J
bb:terminate on	@hC;
bb:test :	D=YY
bb:test due	<aZ1
bb:test on	@9>n
bb:th ave	K4Mm
bb:th st	?HOe
bb:than #	>;V^
bb:than the	cLD>
bb:thank for	4CBp
bb:thank you	W>CO
bb:that by	aLDF
bb:that come	FkM6
bb:that fell	;F?e
bb:that is	XK^:
bb:that it	fFP6
bb:that make	<Q;[
bb:that mean	RAZ<
bb:that take	a@?K
bb:that the	:8?o
bb:that was	OC@W
bb:that you	cf82
bb:that your	=]>K
bb:the #	WC,R
bb:the $	EC?d
bb:the account	f>C>
bb:the agm	O:6[
bb:the agreement	6@Ip
bb:the amount	aNMB
bb:the annual	9HaK
bb:the arrear	cJC=
bb:the assessment	aJIB
bb:the baby	RC>S
bb:the back	aEO?
bb:the ballot	:A=i
bb:the bank	R4PS
bb:the blood	FGc?
bb:the board	6=bP
bb:the boiler	<5Ci
bb:the book	a8d6
bb:the box	:D][
bb:the car	TX?G
bb:the cash	?::m
bb:the claim	@Gf<
bb:the clerk	UG5^
bb:the close	[T@F
bb:the clubhouse	T>CU
bb:the collection	;KJe
bb:the company	4V@b
bb:the concert	O?0]
bb:the consultation	S?GV
bb:the council	AS8]
bb:the counter	CDbK
bb:the courier	=FFd
bb:the court	^2AM
bb:the date	Y<;Q
bb:the day	r*O7
bb:the deadline	UB=U
bb:the deposit	]X>@
bb:the desk	KT;V
bb:the difference	XE@M
bb:the draw	>FEf
bb:the driver	XG];
bb:the election	D;Fe
bb:the embassy	=H=i
bb:the end	[c?6
bb:the fee	W=<Z
bb:the flat	4[6R
bb:the flood	D<Ge
bb:the follow	<GaN
bb:the form	c;8V
bb:the free	7d>E
bb:the full	aF9L
bb:the garage	ZR=J
bb:the gate	1Z7]
bb:the green	>I@h
bb:the ground	a@HJ
bb:the half	/IMo
bb:the hall	399s
bb:the harbourmaster	UH@S
bb:the hear	V;JS
bb:the heat	b;FE
bb:the hedge	;8Yb
bb:the holiday	]@;J
bb:the hospice	JBDb
bb:the house	U4?T
bb:the insurer	7[BY
bb:the judge	bDFA
bb:the key	aHED
bb:the keys	IeC9
bb:the kitchen	KB^@
bb:the landlord	Q@BY
bb:the last	Pg&C
bb:the late	7GFj
bb:the latest	iD7;
bb:the lease	=VJR
bb:the library	UV:N
bb:the lift	6DCh
bb:the link	>GWZ
bb:the lock	<AaR
bb:the lot	ZI@L
bb:the mail	/a2Y
bb:the money	|L()
bb:the month	gG8B
bb:the next	R/.h
bb:the night	6S9^
bb:the notice	U@XK
bb:the offer	>>Fh
bb:the office	O.^G
bb:the old	ES>V
bb:the one	3S8g
bb:the open	Z69[
bb:the original	=H[T
bb:the other	^IX>
bb:the panto	L==a
bb:the parish	cTA8
bb:the payment	@E;d
bb:the penalty	aECC
bb:the plan	6W<V
bb:the pool	>_<H
bb:the portal	D=bD
bb:the post	3AQf
bb:the practice	gHB;
bb:the premis	<h?;
bb:the present	?gL9
bb:the price	;LMa
bb:the public	<EGe
bb:the publisher	<CCc
bb:the rate	]=>R
bb:the register	a[A9
bb:the registrar	XBQ@
bb:the rest	e=7D
bb:the result	FJCa
bb:the revenue	L?>]
bb:the right	=_BI
bb:the roman	@HCc
bb:the room	c]<6
bb:the sale	ACLc
bb:the same	eC3H
bb:the scheme	9]HR
bb:the scrutineer	<?h9
bb:the season	+L8c
bb:the second	jHC6
bb:the secretary	TXY5
bb:the seller	aC@N
bb:the shar	P>_E
bb:the shed	9XVY
bb:the shelf	78dM
bb:the shop	P2P_
bb:the slip	8EaN
bb:the snow	;>Ih
bb:the stand	W@GR
bb:the statement	AbKF
bb:the sum	gEA<
bb:the summer	MQ?X
bb:the survey	A?YW
bb:the tenancy	8aKL
bb:the tenth	k>E5
bb:the term	XeA8
bb:the test	@GGd
bb:the third	Y?_>
bb:the three	]<IJ
bb:the time	UeT6
bb:the treasurer	S=;Y
bb:the trout	N8?d
bb:the two	:9>k
bb:the van	QO<R
bb:the wedd	U<7U
bb:the week	ZD3O
bb:the whole	^ZE<
bb:the will	W7GO
bb:the winter	AAJb
bb:the work	GN?a
bb:the year	KM4X
bb:the £	W@6N
bb:the €	IJ=]
bb:them in	aET7
bb:them to	SC?Z
bb:there are	@HJf
bb:there by	B4<h
bb:there is	;NJb
bb:they'll be	:?e?
bb:thirty days	U^D8
bb:this agreement	EALh
bb:this amount	BK=b
bb:this bill	R9Da
bb:this by	sBO)
bb:this card	BH>_
bb:this certificate	KdK;
bb:this flyer	@ADc
bb:this form	=DAg
bb:this invoice	??Mf
bb:this is	_=AI
bb:this isn't	UF>P
bb:this letter	L^K<
bb:this month	B:Gb
bb:this must	g@E<
bb:this notice	E;Gh
bb:this office	A@aT
bb:this one	Zh=4
bb:this period	3IJm
bb:this policy	CeF@
bb:this price	.9Bq
bb:this section	H>Lb
bb:this summon	IGaC
bb:this to	G?>a
bb:this up	eE;D
bb:this year	c9FH
bb:this year's	Y>Fa
bb:those of	U;GT
bb:three days	P>=a
bb:three lump	@FOa
bb:three year	DdL>
bb:through :	6e>C
bb:through on	L4H^
bb:through the	]]<B
bb:through to	=WEO
bb:through your	S5]J
bb:ticket #	=VIU
bb:ticket is	=GD_
bb:ticket on	CU?[
bb:ticket to	[_?=
bb:till #	4cDF
bb:time :	5B@r
bb:time and	>RFY
bb:time between	@J@e
bb:time limit	kEI5
bb:time on	e[78
bb:time to	a=_4
bb:time until	?H_D
bb:time up	cHL6
bb:title title	EFKa
bb:to #	CK"e
bb:to :	R^<C
bb:to a	/[4U
bb:to an	<Q@T
bb:to any	U9WE
bb:to appear	>ACg
bb:to arrive	kC4>
bb:to be	sFa#
bb:to change	?Jd=
bb:to clear	jF9>
bb:to come	ZV8F
bb:to date	n[?,
bb:to do	F^N?
bb:to drive	ReI3
bb:to finish	9-:p
bb:to follow	IC?[
bb:to give	UR7V
bb:to have	a_J5
bb:to its	2]9L
bb:to keep	[ST@
bb:to leave	1a=R
bb:to look	==cJ
bb:to make	J>B^
bb:to me	p?N/
bb:to midnight	XgH5
bb:to mr	W=h0
bb:to our	9BFk
bb:to pay	T%'_
bb:to reach	j1Q:
bb:to remain	JeB;
bb:to renew	?0Lg
bb:to repair	E<Hc
bb:to run	Ae=?
bb:to say	]UG?
bb:to see	l>B8
bb:to send	J;5e
bb:to start	>H?d
bb:to stay	Qm=-
bb:to stop	UB9V
bb:to take	?DAf
bb:to the	_>a<
bb:to this	89j<
bb:to those	dER5
bb:to us	g>Y6
bb:to you	"N9~
bb:to your	--D~
bb:to £	=JId
bb:took out	HfK:
bb:top it	dBE>
bb:top up	MT6R
bb:tot en	OUW@
bb:total #	BGJb
bb:town hall	SH=T
bb:trade in	<ECh
bb:train #	Q;D^
bb:train on	J>Ec
bb:transaction date	9LNg
bb:transfer it	]@?K
bb:transfer on	CDHa
bb:transfer the	aH?E
bb:transferr to	BCMa
bb:travel cover	HaEA
bb:travel insurance	>UFS
bb:treasurer by	jB=7
bb:trial of	AoK.
bb:try again	TK@Q
bb:try your	h>I8
bb:tuesday {x}	?EaN
bb:turn #	@YIN
bb:turn into	aPH>
bb:twelve #	H<Oc
bb:twelve month	JeM;
bb:two days	^:@K
bb:two week	CE<c
bb:two year	8qB2
bb:u het	K@:]
bb:u krijgt	:<Cf
bb:uiterlijk op	];]3
bb:uiterste betaaldatum	gAC:
bb:um ausgleich	dE<C
bb:under the	U88W
bb:under your	ChN8
bb:unfit for	NAMa
bb:unit #	2VZN
bb:unles you	An3>
bb:unpaid after	C<Fc
bb:unpaid on	lBF2
bb:until #	1R:^
bb:until :	9a6F
bb:until after	F0@i
bb:until midnight	Z;C[
bb:until the	ZR8H
bb:up at	5T=^
bb:up before	T;@]
bb:up by	gH:H
bb:up for	?OIW
bb:up from	@BJe
bb:up is	;<bH
bb:up on	&r&I
bb:up till	<WBR
bb:up until	C.aa
bb:up with	c61L
bb:us a	<>j6
bb:us before	R#hB
bb:us by	Z]X+
bb:us have	h=N1
bb:us in	J9Pa
bb:us is	<d:F
bb:us know	6i??
bb:us no	R?[F
bb:us on	OB"a
bb:us the	[7XA
bb:us to	_>a0
bb:us until	44Pf
bb:us what	IAb?
bb:us your	=:eK
bb:usd due	bLK@
bb:use by	1<Gi
bb:use code	99aO
bb:use it	2f4P
bb:use them	Ai;7
bb:use until	EH?a
bb:used by	8h>C
bb:used for	7]DN
bb:used until	ElE3
bb:used up	8^>L
bb:using the	EaCA
bb:uw betal	CAEa
bb:uw rijbewij	GgD6
bb:v #	=PST
bb:valable jusqu'au	=K9a
bb:valid #	@YIN
bb:valid for	9QG[
bb:valid from	D>Ff
bb:valid only	>S@T
bb:valid through	?bK@
bb:valid thru	?[AI
bb:valid to	?a8E
bb:valid until	9T'U
bb:valid up	ClE5
bb:valid upto	?aHH
bb:validity :	HaBA
bb:validité :	<f<=
bb:value date	X:>T
bb:value of	@AHf
bb:van de	:9aK
bb:van {x}	aT2@
bb:van €	G;<^
bb:vence el	XbC4
bb:verloopt op	;];J
bb:vers le	==WY
bb:versé le	<DCh
bb:vertrag läuft	LBMa
bb:verzoeken u	aJE>
bb:visit :	A4Co
bb:visit of	cB?C
bb:visit on	CDDd
bb:void after	5h<B
bb:von #	P5<Z
bb:voor de	8Z^>
bb:voraussichtlich am	;DJh
bb:vote by	>De>
bb:votre abonnement	IV>O
bb:votre carte	>d9D
bb:votre compte	P=XL
bb:votre contrat	@aEC
bb:vous avez	S;VD
bb:vous disposez	QC[>
bb:vous est	;B@f
bb:vous seront	?KHc
bb:válida del	DHHa
bb:válida hasta	:[=M
bb:w e	W9CW
bb:wage on	[9=L
bb:want by	a/QI
bb:want it	dD[0
bb:want the	YXM9
bb:ward #	@DEd
bb:warranty ends	MhJ7
bb:warranty on	<WES
bb:was cancell	M9Mc
bb:was due	F;0g
bb:was for	GdM?
bb:was install	NANa
bb:was last	K;Nf
bb:was on	GALb
bb:was paid	4DKl
bb:was payable	8MMh
bb:was taken	9BJn
bb:was to	C;Ij
bb:was written	M<Md
bb:wash machine	B]=T
bb:washington #	<eK=
bb:water from	?MKX
bb:water on	JDKa
bb:way and	BILa
bb:we are	P;>a
bb:we can	Y0QS
bb:we confirm	D@Ld
bb:we expect	dKF@
bb:we get	bBH?
bb:we got	2FFn
bb:we had	R>FT
bb:we haven't	V]8A
bb:we hope	aI=J
bb:we keep	]aD8
bb:we must	eR;<
bb:we need	_:c%
bb:we receiv	4KJm
bb:we receive	bNN>
bb:we renew	ABJb
bb:we shall	kO69
bb:we start	T=AX
bb:we want	G>A_
bb:we will	UW4I
bb:we won't	;JNe
bb:we wrote	=?Kg
bb:we'll charge	eHL:
bb:we'll collect	iJD7
bb:we'll have	a18R
bb:we'll keep	UP]/
bb:we'll look	O@8Y
bb:we'll pay	/KGq
bb:we'll send	476q
bb:we'll take	hCL9
bb:we'll try	b??D
bb:we're clos	:[<R
bb:we're open	DJJa
bb:wedd of	:><g
bb:week #	B8W]
bb:week :	WI^@
bb:week ahead	a<V;
bb:week and	RaH=
bb:week commenc	BFFa
bb:week ending	:>Jf
bb:week from	ALKb
bb:week of	-;7}
bb:week start	=aCK
bb:weekend :	D=Ke
bb:well fargo	;GJe
bb:went through	9COg
bb:went to	GBIa
bb:what you	[:ZD
bb:when :	c5RA
bb:when it	Z^O7
bb:when the	_Y<;
bb:when we	aKMB
bb:when you	l*4H
bb:which by	AAd>
bb:which is	aK5E
bb:which should	cJ??
bb:which was	FCKb
bb:which we	NO@R
bb:which will	Y;b<
bb:which you	KZZ=
bb:will arrive	7?El
bb:will be	2T;k
bb:will bring	8B?h
bb:will call	7VYL
bb:will cease	:_AE
bb:will close	6J@c
bb:will collect	fMF;
bb:will come	?I=d
bb:will commence	CGJa
bb:will expire	/ObE
bb:will go	l6C=
bb:will have	/O6j
bb:will no	<^CG
bb:will not	5A@l
bb:will pay	-[Fa
bb:will reach	1;Hp
bb:will renew	h6L<
bb:will send	2HGo
bb:will show	>JMc
bb:will stop	=gG<
bb:will take	iLL9
bb:will telephone	EFKa
bb:will terminate	GhI9
bb:wind up	;YAM
bb:window clos	a@=E
bb:wiped on	:]EM
bb:wir am	N9>Y
bb:wir bestätigen	?WDP
bb:wir bitten	cGB>
bb:wir buchen	iKN6
bb:wir ihnen	<FJe
bb:wir überweisen	9JLf
bb:wird am	OT7N
bb:wird bis	:EFf
bb:wird ihnen	?MLa
bb:with a	T?TM
bb:with code	BCIe
bb:with effect	8XDP
bb:with fine	j>F6
bb:with me	iH=;
bb:with our	@<Eg
bb:with this	9?cS
bb:with us	JX3X
bb:with you	"Q)u
bb:with your	>RaR
bb:withdrawal date	gBM:
bb:withdrawn on	UaI?
bb:within #	_3a2
bb:within the	^C5L
bb:without a	>4ZV
bb:without fine	eFI;
bb:without hot	G<Fd
bb:without it	R??V
bb:without surcharge	aEH@
bb:won't be	,4?v
bb:wordt op	]?CK
bb:work :	;NBZ
bb:work at	?VGQ
bb:work day	=eGB
bb:work days	:=:k
bb:work in	7?;k
bb:work on	>X>O
bb:work out	C:Jg
bb:world book	EFAa
bb:would have	.4>t
bb:would like	hH?<
bb:would you	XCY=
bb:writ by	6fM7
bb:write to	5Wd?
bb:written off	<FJf
bb:written on	BCMc
bb:wrote on	@IM_
bb:wurde am	B<Kd
bb:x #	=?Af
bb:year #	A16r
bb:year and	5{>'
bb:year clos	AlH3
bb:year ended	;<Hj
bb:year ending	(DDf
bb:year ends	H9Ki
bb:year from	,0M{
bb:year guarantee	GaL@
bb:year on	8[GX
bb:year start	9aML
bb:year to	NF:X
bb:year {x}	A,Jx
bb:year's cover	M?Nc
bb:yes by	=;S^
bb:york ny	aNL@
bb:you #	18<s
bb:you :	Z68P
bb:you a	[M?F
bb:you and	T7]F
bb:you are	8c%P
bb:you as	WeG3
bb:you asked	?OH[
bb:you at	.j9P
bb:you book	1JNb
bb:you bought	6WBX
bb:you by	:B:n
bb:you can	?AjE
bb:you can't	:@aT
bb:you cannot	X^E<
bb:you collect	fLF<
bb:you come	=VE[
bb:you could	^@?N
bb:you do	_<6J
bb:you fly	?2aR
bb:you for	@==h
bb:you gave	=XIQ
bb:you get	YaA>
bb:you had	9CDj
bb:you hand	P@<W
bb:you have	Vk76
bb:you haven't	3]SI
bb:you hold	)z7/
bb:you in	89aV
bb:you is	:VFR
bb:you join	DCFa
bb:you last	?8Ej
bb:you let	QMY?
bb:you may	)TYN
bb:you moved	E>Da
bb:you must	HhZ&
bb:you needn't	7@Ai
bb:you no	<X>[
bb:you on	O"Hc
bb:you order	T39a
bb:you owe	n578
bb:you paid	"F?y
bb:you pay	w7Q)
bb:you pick	fDJ=
bb:you sent	BJHa
bb:you settl	/BJp
bb:you settle	dGH:
bb:you should	)]5e
bb:you sign	*aOM
bb:you sort	aIG@
bb:you stay	AZ<U
bb:you tell	6bR@
bb:you the	%<6~
bb:you through	9[AP
bb:you told	I=Fe
bb:you took	HfK:
bb:you travel	cQ=:
bb:you until	fHa7
bb:you up	Y_97
bb:you used	@=Hf
bb:you were	J0=f
bb:you will	LO8V
bb:you with	J@DZ
bb:you £	@EJa
bb:you'd like	SH]@
bb:you'll be	;8Xc
bb:you'll have	/Q7k
bb:you'll see	Z??M
bb:you're in	JKe<
bb:you've got	YB[>
bb:your #	^X5C
bb:your account	Y4+Y
bb:your addres	@]NI
bb:your agreement	KaNA
bb:your application	L??_
bb:your appointment	@5Go
bb:your balance	,dMG
bb:your benefit	];@M
bb:your bill	R=HW
bb:your by	cEAA
bb:your car	>E=b
bb:your card	aC"O
bb:your case	S5:[
bb:your check	^=>M
bb:your cheque	p>;6
bb:your child's	/UPW
bb:your claim	9<@p
bb:your complaint	@B>f
bb:your contract	9h>@
bb:your course	L>Hc
bb:your cover	AaIB
bb:your delivery	FaNA
bb:your deposit	P<@^
bb:your domain	@LF]
bb:your door	:IA_
bb:your electricity	?<_V
bb:your employer	;GFe
bb:your favourite	=J@]
bb:your firm	U:CS
bb:your first	,FWd
bb:your flat	4C?g
bb:your flight	I@Kb
bb:your form	9BaO
bb:your free	]N[;
bb:your gas	F?ZR
bb:your gym	BeH=
bb:your health	A?aK
bb:your home	KbH@
bb:your invoice	7KOh
bb:your is	CcLI
bb:your kitchen	BB;b
bb:your landlord	?FKa
bb:your last	2IAc
bb:your late	[K>L
bb:your lawyer's	I;?b
bb:your lease	<RFS
bb:your letter	ICMa
bb:your library	KaM=
bb:your long	I>Na
bb:your membership	=FG^
bb:your money	T[I<
bb:your name	=jc/
bb:your new	J"Zi
bb:your next	Y)PT
bb:your nominat	9IKh
bb:your number	Q<ZN
bb:your old	KT9Q
bb:your on	Q:=Y
bb:your own	AV_>
bb:your parcel	9:<i
bb:your passport	:Zf1
bb:your password	?T?R
bb:your payment	W/?T
bb:your place	a@;M
bb:your plan	;hK;
bb:your policy	8WDP
bb:your post	AcF>
bb:your premium	gCK8
bb:your prepaid	_ZI9
bb:your present	FkI2
bb:your previou	I3Ll
bb:your registration	AaKD
bb:your renewal	M@Ja
bb:your rent	aJ@C
bb:your replacement	>A?e
bb:your request	B<YX
bb:your return	=A0o
bb:your road	<?<e
bb:your roof	>Y?Q
bb:your salary	D<Hb
bb:your saving	@;Aj
bb:your scan	FIBc
bb:your season	EcH?
bb:your seat	aE^4
bb:your share	e?=@
bb:your shop	aYB9
bb:your spring	J8>b
bb:your start	==Z^
bb:your state	CCHa
bb:your statement	d@J>
bb:your storage	EcI>
bb:your street	@7Bn
bb:your tax	N4cB
bb:your ticket	L^=I
bb:your to	kE<;
bb:your trial	DcK>
bb:your two	;gDD
bb:your until	<oC2
bb:your van	IgG9
bb:your vehicle	J^=B
bb:your wage	a9[=
bb:your wallet	dO>@
bb:your water	b8HL
bb:your way	?CHe
bb:your will	8d]8
bb:your work	;h=A
bb:your yearly	aCGJ
bb:your £	M@GX
bb:yourself by	iG?6
bb:zahlbar bis	a33P
bb:zahlen sie	mB5;
bb:zahlung bis	eCD=
bb:zeit vom	MBNa
bb:zeitraum {x}	B>Kg
bb:ziehen wir	cCD@
bb:zone #	FDEd
bb:zwei wochen	gL<7
bb:{x} #	T^3C
bb:{x} $	X6FJ
bb:{x} :	gQ<;
bb:{x} ;	OQb>
bb:{x} a	>;Hj
bb:{x} al	Z=7P
bb:{x} and	Q@NX
bb:{x} annual	CE@k
bb:{x} at	V]a2
bb:{x} au	7^DH
bb:{x} balance	CLNa
bb:{x} bis	/a5J
bb:{x} date	iFF?
bb:{x} direct	>NNa
bb:{x} ending	IfO9
bb:{x} expir	NcN<
bb:{x} for	9?Gj
bb:{x} in	W>JT
bb:{x} interest	;LMg
bb:{x} is	V7Jd
bb:{x} issu	N:Og
bb:{x} late	;HMd
bb:{x} lift	A?Fd
bb:{x} not	;9Lm
bb:{x} on	eBJ?
bb:{x} or	M:RS
bb:{x} paid	;aOD
bb:{x} payable	<MOc
bb:{x} payment	Q9Lc
bb:{x} r	1KMp
bb:{x} rt	DIJa
bb:{x} so	U<8W
bb:{x} through	2GAa
bb:{x} thru	C4Hn
bb:{x} till	F:Ng
bb:{x} to	+a8W
bb:{x} tot	CY<M
bb:{x} until	-XZG
bb:{x} will	=DEi
bb:{x} y	Z=FO
bb:{x} you	]=LR
bb:{x} your	F?Kd
bb:{x} {x}	[8CP
bb:{x} £	u8?.
bb:£ #	k)-P
bb:ª parte	;GId
bb:ª rata	bFF?
bb:à la	bB>C
bb:à payer	a28J
bb:à quimper	EDGa
bb:à rendre	F7i4
bb:à régler	a7;M
bb:à son	IaJ?
bb:à échéance	9TBS
bb:échéance :	a[I6
bb:échéance le	;WDO
bb:über #	79Fl
bb:überweisen sie	fE;?
bb:überweisen wir	<HJe
bb:überweisung bis	l=;3
bb:€ #	O3-f
bb:€ am	dHL<
bb:€ bitte	fF==
bb:€ fällig	dFH=
bb:€ jusqu'au	iIK7
bb:€ le	pGI1
bb:€ si	cLC?
bb:€ vous	@LLa
bb:€ wird	4HKk
bb:₹ #	?LJb
f:!	*Y[S
f:#	=BDp
f:$	ML?Y
f::	AFIb
f:;	WTa;
f:?	aVG:
f:aan	C]^:
f:ab	@]TA
f:able	aY:>
f:abonnement	@aLH
f:about	%T;j
f:above	Q[7G
f:abschnitt	BBFb
f:accept	@DYY
f:acces	;9ZZ
f:account	YB@T
f:accountant	=V@Z
f:accru	f<C?
f:ach	?LMb
f:act	?@He
f:action	Z=FL
f:add	a]57
f:added	c;AH
f:addres	La=E
f:adds	HABb
f:adeyemi	J@La
f:adjust	>INe
f:adjustment	@GKa
f:admin	<BJi
f:administration	=CBh
f:adult	C@=i
f:advance	1QTS
f:advice	W?EW
f:advise	DEMa
f:affect	>S[E
f:afresh	AiA7
f:after	id5/
f:afterward	Ga=M
f:again	=o8C
f:age	8UC^
f:aged	M@Nb
f:agency	BM@Z
f:agent	X4@Z
f:agre	_=FK
f:agreement	_==L
f:agréer	RL=T
f:ahead	=XNQ
f:aid	9UC[
f:akela	ZG@N
f:al	WO=M
f:all	>9Km
f:alle	7W9V
f:along	=FAi
f:already	R32f
f:also	eMR=
f:alter	X_J:
f:alway	a/Da
f:amount	TN+P
f:ams	CJFe
f:amt	aD=I
f:an	?aMG
f:and	HEaM
f:andernfall	a8Y<
f:another	RhH5
f:answer	2Da^
f:ante	aJ4D
f:antrag	?^EI
f:anybody	?U>Y
f:anytime	::?h
f:apk	DAEd
f:apologi	2GEn
f:appeal	fC8J
f:appli	UX0M
f:applicant	FALb
f:application	Fa_<
f:apply	6UF[
f:appointment	1EjE
f:approv	>5:q
f:apr	8AHj
f:april	9MCa
f:aprè	]39V
f:apt	HELa
f:arbeiten	aSH=
f:are	a^C7
f:around	2o7@
f:arrang	^=<X
f:arrange	E_^5
f:arrear	k;<<
f:arrest	7=aN
f:arriv	8?YW
f:arrive	:G]W
f:as	1A]^
f:asked	;LaM
f:asking	B@Ef
f:asks	Daa;
f:assessment	=2Av
f:assessor's	FBKa
f:assur	VX<F
f:attach	a@@O
f:attend	/LSX
f:attestation	C@Id
f:attract	c8U7
f:auch	=Fa?
f:aucune	@:Gi
f:auf	K^3M
f:aufmachen	FFFa
f:auftrag	Y@CQ
f:authority	LX?M
f:auto	5^1M
f:automatic	KbE>
f:automatiquement	I6Lj
f:available	gMV7
f:avant	?_SH
f:avec	@aBM
f:average	>YJM
f:avis	kE@6
f:avoid	]B>I
f:award	3ACq
f:away	bg;3
f:b	?W.X
f:back	JS+]
f:bag	FQ;c
f:bags	;<X^
f:bal	7fM@
f:balance	*EBy
f:balie	FaD@
f:ball	T=^>
f:band	?M?c
f:bank	L98g
f:bar	c<>A
f:barclay	BKKa
f:barn	9:bJ
f:base	<;@n
f:basic	7VJX
f:battery	NaK@
f:baz	a;:E
f:be	CbZA
f:because	KY:P
f:bed	D=7f
f:bedrag	5:9r
f:begin	iOC:
f:beglichen	A?Kc
f:behalten	?[IM
f:behind	aLDG
f:bei	]K/M
f:beim	Qb?=
f:being	UG<T
f:beitrag	PI<V
f:bell	8B>k
f:belong	BDLb
f:below	9S8Z
f:benefit	971u
f:best	A2Tf
f:betrag	KN9W
f:better	Dh>A
f:between	+,U_
f:beyond	;a>I
f:bezahlt	U=HQ
f:bien	K@F[
f:big	/GeB
f:bij	TV=H
f:bike	BHGb
f:bill	a.-X
f:biller	iG?7
f:bin	U9DV
f:bins	aQG@
f:birth	JL@Z
f:bis	QZ&H
f:biscuit	@GMZ
f:bit	;RYM
f:bite	fBB?
f:bitte	SV"O
f:bitten	?;Ef
f:bizum	N>FU
f:black	C6h>
f:bleibt	a>CJ
f:blijven	9m86
f:blind	GGIa
f:blood	?N=a
f:board	>V;Y
f:boat	a^F7
f:body	GBDa
f:boiler	9NbG
f:bond	W5YL
f:book	<BmF
f:booklet	:@]J
f:borrow	7J@h
f:borrower	J@Nd
f:both	4F_M
f:bowl	DKLa
f:box	/HU^
f:boy	FDDd
f:bpay	dC8A
f:branch	<XSP
f:break	:a:J
f:breakdown	9PLZ
f:brief	>Yf4
f:broken	=FIf
f:brought	9]@M
f:building	MbN>
f:bus	B9Rc
f:buse	GA?g
f:busines	aH;N
f:by	L=M^
f:c	LU/Q
f:ca	<>4p
f:cabin	TM_>
f:cachet	IaH@
f:café	>>7h
f:cake	[IY@
f:calendar	AaGH
f:call	.YhA
f:came	W>RI
f:can't	:r],
f:canal	AH;i
f:cancel	aOa8
f:cancell	S8@a
f:candl	?EHe
f:cannot	JaZ7
f:car	DaIF
f:care	4[EX
f:carpet	=@?d
f:carri	?O^N
f:carry	<k>=
f:cars	;C<f
f:carte	@a?E
f:case	@PDX
f:cash	bUZ3
f:cashier	4=;~
f:cat	CDEc
f:caus	BBJa
f:ceas	J@Ka
f:cent	F]>H
f:centre	XUZ7
f:certificat	:M:^
f:certify	C;Ii
f:cette	I[>J
f:chair	bLJ?
f:chairman	a:=P
f:chambre	A?Dh
f:chang	IS:T
f:change	CS>Y
f:charg	SF5X
f:chat	Y=>V
f:cheer	EQ.l
f:chequ	gGF=
f:cheque	aL6C
f:chf	H9Ij
f:child	G41q
f:chocolate	<EBe
f:choose	-jM@
f:chp	GJHa
f:christma	,C1x
f:ci	Q^=F
f:ciao	O>D^
f:claim	DI5e
f:claimant	CDHc
f:class	SZ?D
f:clean	RO>T
f:clearance	<NOd
f:clerk	F>>g
f:client	IACd
f:clinic	P4QY
f:clos	4KUa
f:close	SN3X
f:cloth	V>MQ
f:club	T@CU
f:coach	6DVS
f:coffee	@T^?
f:cold	V;XO
f:collect	4aIX
f:collection	a]C>
f:com	eB=J
f:comment	C>_H
f:commission	:=VT
f:committee	?8dN
f:company	J]5M
f:con	5Z3Z
f:concern	?@Hg
f:concert	S5FX
f:concession	8<=l
f:condition	6aAK
f:confidential	9;@h
f:confirm	1<Av
f:confirmation	899m
f:consumption	E=Kh
f:contact	68Xd
f:continue	@kG7
f:continuou	D=Ee
f:contract	+Y7V
f:contribute	e?D?
f:contribution	.:^Z
f:contrôle	AEFc
f:copi	MF6_
f:copy	IS1U
f:corner	@B?l
f:corporation	_?>Q
f:corrigan	ECEb
f:costume	c:>U
f:cottage	P?[G
f:council	1F:n
f:count	WL:Q
f:country	IZ@M
f:county	?O<a
f:coupon	E@Ce
f:course	Ph;9
f:court	a9/U
f:cover	O]>F
f:coverage	Qa8H
f:cr	;JIe
f:credit	%OLu
f:cross	bJ9B
f:crown	@^HF
f:cs	>IFd
f:cuenta	G?Mc
f:current	1X?Z
f:customer	]L2L
f:cut	;BBk
f:d	AT.X
f:da	Og4;
f:daarna	]j,0
f:dahin	aK@H
f:daily	aYC?
f:dal	BB@b
f:dan	Tb6;
f:danach	ff-/
f:dank	;;Ai
f:dann	>cBB
f:data	Ta<A
f:dated	K5<i
f:daten	?KJa
f:day	P^L@
f:days	UZ6I
f:de	BhP:
f:deadline	5CKl
f:deal	A9=k
f:dear	".]]
f:death	>9Im
f:debit	H"Fx
f:debt	l==8
f:december	k8A5
f:decision	L>_H
f:declan	F=Db
f:deduct	;>Jj
f:deductible	7_BJ
f:deduction	W?MN
f:default	cEL>
f:del	H0Va
f:delay	V<:[
f:delight	aOa6
f:delinquent	cKM>
f:deliver	L2Bk
f:deliveri	CAEg
f:delivery	(-Gy
f:delà	aZ?<
f:dem	ZX7C
f:demande	:]<K
f:den	S_%I
f:departure	B@Ie
f:deposit	->Ya
f:depot	ZF];
f:desc	CHFe
f:description	Z@5P
f:desk	Mg7@
f:despué	aG]8
f:deux	8GHb
f:di	/JeA
f:diagnosi	AFHc
f:dial	ZaM8
f:did	M;>a
f:didn't	=FDh
f:die	Of(D
f:dies	B@Ha
f:dieser	?GLb
f:dinner	6X_?
f:direct	7#L~
f:director	?GKb
f:disc	=OPW
f:discharg	^=9N
f:discharge	A>Ik
f:display	:gCE
f:disregard	@@Lg
f:distingué	RL=T
f:district	?IA_
f:diversion	E?SX
f:do	+OUb
f:doctor	Hh>>
f:documento	@KAa
f:doe	MaO?
f:doen	<8Ij
f:does	?^3U
f:doesn't	LE8a
f:dog	DaCL
f:dogs	=JGe
f:doing	2U^E
f:don't	5uN8
f:donc	;CJf
f:done	AAeO
f:door	G)Rc
f:dose	8C7m
f:down	G_7P
f:dr	6@5u
f:draft	bD<E
f:draw	KS@Y
f:driv	Rj64
f:drive	;TRN
f:driver	aETE
f:drop	J8YT
f:du	V(QT
f:due	Y*<[
f:duration	H_I@
f:dust	@GFb
f:duty	bS::
f:défaut	gGK:
f:démarche	E;Hf
f:día	OZ:H
f:días	?M@c
f:dû	7LMi
f:e	=Q[L
f:each	NLbA
f:earlier	3m9E
f:early	8;4p
f:earning	J7Ke
f:easter	Aa2X
f:easy	EMb;
f:eat	<Z5O
f:economy	<:2o
f:education	A]@M
f:ee	?>?f
f:een	4b0O
f:eerste	AKKa
f:eigen	@a:H
f:ein	_].;
f:eine	Nd<@
f:einen	=aIJ
f:einfach	4IaH
f:eingegangen	]>KF
f:either	R;TO
f:el	Hd"K
f:electric	<HJh
f:electricity	c;GD
f:eleven	A?Cf
f:elsewhere	EbIJ
f:email	)NWd
f:employee	A8Gj
f:employer	>JEb
f:employment	8N;a
f:empty	8kV7
f:en	aLGE
f:enclos	AU:]
f:end	G@0g
f:endet	B:@h
f:ends	U'TS
f:energy	a<AS
f:enforcement	fHH>
f:engineer	<+cQ
f:enjoy	4__D
f:enough	jM<5
f:enroll	A7Fm
f:enrollment	CFGa
f:enrolment	a=CH
f:enter	=I=j
f:entitl	FCHb
f:entri	NaZ5
f:entro	R5_B
f:entry	0MZV
f:entstehen	ECDc
f:envelope	K=Qa
f:equipment	DI?b
f:er	7M@f
f:eras	Ee??
f:erhalten	./<w
f:erhoben	kCG3
f:erledigt	>EKc
f:error	=a@I
f:es	I?^P
f:ese	@e?>
f:este	4DEl
f:et	<aVH
f:eur	9NPW
f:euro	N,6f
f:even	E3S^
f:evening	GGDa
f:event	FBJc
f:everybody	5ARb
f:everyone	MO6W
f:everyth	[?MO
f:exactly	G?Kc
f:exam	a06V
f:examination	c>:F
f:example	7;Lp
f:except	bDI>
f:exces	F;Ge
f:exchange	;a?Q
f:excit	8KBg
f:excus	GDAc
f:exmatrikuliert	W@JL
f:expect	6SP[
f:expens	;@aM
f:expense	@VHR
f:expir	E;aP
f:expiration	A=Kl
f:expire	Pa:B
f:expiry	3??n
f:explain	<CCh
f:extend	5c9E
f:extension	aW:B
f:extra	La<M
f:f	7SaC
f:face	a9JY
f:facture	Ta?=
f:fail	g^;4
f:fair	@b7W
f:faire	D9Eh
f:fait	?_FE
f:faithfully	cHL>
f:fall	cM7B
f:famili	eBQ<
f:family	7Fi=
f:fare	3VRU
f:fast	:[RL
f:father	ZKY?
f:fault	?Q>[
f:fecha	D=?g
f:fee	N7bL
f:fees	9SNW
f:feet	8Z[F
f:female	BBIc
f:fergal	_@MV
f:fetch	=VCV
f:file	bRK>
f:fill	(f=W
f:final	e3GJ
f:finance	CZ;Q
f:financial	aB>D
f:find	2COl
f:fine	fCL@
f:fined	?Ge9
f:finger	]<HT
f:finish	FW2P
f:fiona	]6Jd
f:first	N]U<
f:fit	a=DI
f:fitt	@TVM
f:five	WS^;
f:fix	a?IF
f:fixed	8EAf
f:flat	Q3]K
f:flight	[SV>
f:floor	9RaI
f:flower	E@;i
f:fly	O_@G
f:flyer	=FMb
f:fob	W<IW
f:fois	]@KI
f:folio	NAOa
f:follow	gZO4
f:food	c<V8
f:for	=T]I
f:force	D>Lf
f:forget	;aEK
f:forty	;aCQ
f:forward	:@Dl
f:foto	@HYS
f:found	=a:J
f:four	WUV9
f:fr	7>g=
f:frai	@]5O
f:frau	I:=d
f:free	E>Fc
f:fresh	3X@_
f:freundlichen	>XKV
f:fri	92^S
f:friday	T79a
f:fridge	7>:k
f:friend	:a=R
f:frist	?VFR
f:fristgerecht	Z^D9
f:from	@YCV
f:front	2M>r
f:ft	HFFa
f:fuel	@=Hf
f:full	#TIo
f:fully	@HaI
f:further	U@9^
f:fällig	@>Dh
f:für	Jg8<
f:g	<R2a
f:gaat	Y<8S
f:game	SZ<E
f:garanti	W@MR
f:garantie	@7Fh
f:garden	AECc
f:gas	8CGl
f:gb	QfF9
f:geben	_9AK
f:geehrte	A>Ad
f:geehrter	A=Bd
f:geen	87:n
f:gegen	dCJ@
f:gegenstandslo	X<EO
f:geht	a5a<
f:general	:aZ?
f:gern	PcT4
f:get	8]8Z
f:gets	MOk:
f:gift	1R8^
f:give	-g8R
f:given	Nc5E
f:giving	@6]T
f:glass	B8eA
f:going	KaKF
f:got	LaO?
f:grab	9[BM
f:grace	eN@3
f:gracia	[a:9
f:grant	EP0g
f:grati	;;<n
f:green	gG2@
f:groetj	^3Y=
f:gros	X.=d
f:ground	?@Eh
f:gruß	W^:?
f:grüße	ADDa
f:grüßen	>XKV
f:gst	<:;q
f:guarantee	;3Ar
f:guest	F:_H
f:gute	7a;P
f:h	U11[
f:haben	S^@B
f:hacer	;GFd
f:had	>0aS
f:hall	-8Mh
f:hand	_aJ8
f:hang	8WK[
f:happen	=a:K
f:hard	h;;@
f:hasta	E?@d
f:hat	_0c:
f:hate	PaG@
f:have	@TNU
f:haven't	b1OM
f:he	VWc5
f:he'll	0<Th
f:he's	8c<P
f:head	SQ.]
f:hear	%_ZI
f:heat	?0]Y
f:hebt	@>Fi
f:height	IHIa
f:hello	CD9f
f:herr	RW2Q
f:hi	:6bG
f:high	bUV9
f:hire	9Y_@
f:history	AKLa
f:hoa	a?AM
f:hoeft	61@r
f:hold	K?Ma
f:holiday	O='b
f:home	7HYX
f:hon	h6T9
f:hope	4c<W
f:hora	]:9O
f:hospice	a:UA
f:hospital	?X[F
f:hotel	E>Fe
f:hour	1V2a
f:hous	4aHS
f:house	YE8O
f:how	G<SY
f:hui	Z@KL
f:hut	I@_I
f:i'd	[R?C
f:i'll	7;Ul
f:i'm	8a1Z
f:i've	EWb<
f:iban	fCA>
f:id	aGX@
f:identification	>aDF
f:if	lcI&
f:ihn	Y;E[
f:ihnen	/Ga[
f:ihr	:WES
f:ihrem	;DGd
f:ihren	a<GI
f:il	=N_J
f:im	R[@G
f:immediately	G@Jc
f:importe	;7Do
f:inc	CDHa
f:includ	Tb0@
f:include	@?Ie
f:income	V//i
f:increase	7UJ_
f:information	'H6u
f:inside	@b=C
f:inspect	LBLa
f:inspection	aUDB
f:inspector	;a:I
f:installation	B<>g
f:installment	dMN<
f:instalment	a<:O
f:instead	<Q9d
f:instruction	1O?c
f:insur	Da;K
f:insurance	.^DO
f:insurer	9Y8U
f:interest	kQ0:
f:internet	=_EN
f:into	,V<d
f:invoice	L0@c
f:iron	9?Dk
f:is	;ZPR
f:isn't	[,DX
f:issu	ET6a
f:issue	3e>D
f:it	;WHZ
f:it'll	aX?<
f:it's	VfE9
f:item	L>?a
f:its	1A:t
f:itself	SZ0K
f:j	6_<J
f:jahr	@[GK
f:january	NU?Q
f:je	@g"G
f:join	4I8j
f:joint	?aGG
f:jour	;aIP
f:july	/CEr
f:jun	>GE_
f:jusqu'au	W[1D
f:k	3KCb
f:kan	e_D/
f:kann	R@?U
f:karte	1f@L
f:kaution	FDMa
f:keep	Rb=C
f:kein	][?<
f:keine	WW;I
f:kept	:]YE
f:kettle	7B@m
f:kev	8aHX
f:key	gEW8
f:keys	8b8T
f:kg	CB=f
f:kind	Q?[E
f:kinderen	@6aG
f:kindly	BW:Y
f:kit	SD;]
f:kitchen	;ZTG
f:kl	NE@a
f:km	92o4
f:know	KU2X
f:kommt	?a8O
f:konto	Z7BL
f:kost	?<]I
f:kosten	R6>a
f:ksh	e35F
f:kunt	WbA7
f:kwh	a#3U
f:können	9W<S
f:kündigen	?XFP
f:kündigung	=[CJ
f:l	9AEi
f:la	7Y_G
f:laat	AW>T
f:lads	aGDA
f:lamb	_ZN;
f:land	NM9Y
f:landlord	Ea0S
f:laps	bCT:
f:large	=@ZV
f:larkspur	?@U_
f:las	g2Y9
f:late	_"_=
f:later	^l6.
f:latest	*4aT
f:le	iV%>
f:lead	fHL:
f:leak	=]EL
f:learn	?IHc
f:lease	TQ<M
f:least	VF@V
f:lee	R@?V
f:left	LH)^
f:leider	>gG9
f:leisure	aB@B
f:lens	A?Fe
f:less	4b;V
f:let	4^DY
f:letter	N:ZV
f:lettre	@iH6
f:levy	@XJM
f:library	@DAf
f:liebe	@8Z[
f:lieferung	DDEa
f:lieu	Z.Ad
f:life	F7Hj
f:lift	]/1a
f:like	:RQU
f:limit	V5Dc
f:line	T8IS
f:liste	9BaF
f:little	C:]O
f:live	4Z:X
f:loan	8DaP
f:location	<JFc
f:lock	4V>a
f:lodg	aS6F
f:lodge	BY@P
f:log	?aKO
f:longer	Hh9C
f:lose	@Ve9
f:loss	U?G]
f:lot	M@g;
f:lower	aQa/
f:ltd	GdFA
f:luck	??De
f:lunch	:SbE
f:m	=WMR
f:machine	9UC_
f:madame	3?V]
f:mahngebühren	R@G]
f:mahnung	;CIg
f:main	BCHf
f:maintain	nAH5
f:making	=aBG
f:manage	Z;BQ
f:management	S<DY
f:manager	7a;N
f:mandat	cCF?
f:mandate	<VKZ
f:many	.jWK
f:marcu	I:Cb
f:margaret	^VG@
f:mark	Z>IP
f:material	EEKa
f:maternity	>_KD
f:maturity	XUU?
f:me	GBEa
f:mean	YdA5
f:meanwhile	aKHC
f:measure	DGFb
f:medical	5a-b
f:mee	QBa@
f:meer	7F?d
f:mehr	5e;F
f:melden	I<Me
f:member	Sa:D
f:membership	;Y<V
f:mend	O?RS
f:menu	bCY6
f:merci	(GEp
f:merry	9JBg
f:mes	LaID
f:messag	KaDA
f:message	T<EZ
f:met	L.m7
f:meter	g8:G
f:method	7MMi
f:midnight	Q(1k
f:midwife	>BBd
f:mijn	a?BF
f:mile	5XQM
f:mileage	;>Gi
f:milk	aE<M
f:mind	^H<N
f:mine	?<;i
f:minimum	NB_>
f:minut	B=aR
f:minute	DM=e
f:miss	b^K7
f:mit	Mb;?
f:mm	CDEa
f:mo	BJMa
f:model	GaMB
f:modem	FAOb
f:mon	71aL
f:monat	bO@C
f:monday	3?=n
f:montant	_7BE
f:month	k^34
f:monthly	La9N
f:more	?N-_
f:morn	V<MT
f:most	3_5S
f:motor	EX>S
f:move	6h9L
f:moved	Z3OS
f:moving	?IH]
f:mr	C4;m
f:mrs	R0*b
f:ms	9<@i
f:much	S7Da
f:mump	ADEf
f:mushroom	I>Id
f:muss	?WGP
f:must	:a^C
f:mutual	87Sf
f:my	>c'Y
f:möchten	AbDA
f:möglich	ZQ@G
f:n	9^YB
f:n'avez	H;Kd
f:nachzahlung	@]JH
f:nada	,BGq
f:name	OHbD
f:named	:M<^
f:nd	dD>B
f:ne	<q3:
f:near	;NAf
f:nearly	CLa@
f:need	7OJ_
f:needn't	?>Kh
f:neither	p:5;
f:net	;BJj
f:neue	3n<8
f:neuen	8d9I
f:neuer	8XGb
f:never	3N>f
f:new	:fBJ
f:next	DV=Y
f:nicht	=a+P
f:niemand	R;_=
f:nieuw	?l>4
f:nil	2K=o
f:nine	Q8EX
f:no	:a/]
f:noch	L;>^
f:nominate	oB>5
f:non	[FY?
f:none	;8Kq
f:nor	g;8H
f:normal	I?Ac
f:nos	1a7P
f:not	@YAW
f:notary	<;]P
f:note	2LAg
f:noth	-]F_
f:notic	IZ^>
f:notice	E=Ld
f:nous	#_YI
f:now	FdHH
f:nr	C@ZL
f:nt	bFH@
f:number	aN;F
f:nurse	7?bM
f:objection	f]M4
f:oe	E;Cg
f:off	UV5K
f:offence	8SWO
f:offer	aPU@
f:officer	=L[M
f:official	JAHd
f:ohne	Zb@8
f:ok	^:?O
f:oktober	?cH@
f:old	Me:C
f:om	B4aH
f:once	gVX0
f:ones	@f=C
f:online	KhR:
f:only	S"Ra
f:ons	9aDU
f:operat	Ea=C
f:operation	HDDb
f:opt	BHGa
f:or	aUZ0
f:order	Z;2W
f:ordinary	R<BW
f:original	<=Fo
f:ort	FHIa
f:other	WS/J
f:otherwise	nYH(
f:our	=SJ]
f:out	8[QQ
f:outside	S;:Z
f:outstand	7>=r
f:over	CfMB
f:overall	FBJa
f:overdue	jKF7
f:overleaf	@;>k
f:overtime	BBJe
f:owe	17=x
f:owed	G/Le
f:owing	0K>r
f:own	+UWS
f:ownership	I=Od
f:package	@FGa
f:page	38Sf
f:paid	>"@z
f:pancak	?E7i
f:paper	?4]T
f:par	PU?N
f:para	.e9E
f:paragraph	7NMi
f:parent	2=gM
f:park	1@Lf
f:part	YV?D
f:parte	=KJd
f:partner	SRa8
f:party	aQ9E
f:pas	Ug=4
f:passe	>KA]
f:passenger	F?He
f:passport	]'aE
f:passé	DaOI
f:past	=ZWH
f:patience	:aIS
f:patient	834v
f:paulo	DCAc
f:payable	FE.k
f:paying	XL3Q
f:payment	T7QT
f:paynow	?A>e
f:payroll	D:X]
f:pays	4WXI
f:penalti	?aJI
f:pencill	cU@=
f:pendiente	4GMk
f:pensez	DhG7
f:pension	@6?n
f:pensioner	RA>^
f:performance	?EGd
f:period	XK5R
f:periodo	@<Ch
f:permanent	BIGd
f:permission	ZC=S
f:person	PB8Y
f:personal	@S=Z
f:pets	?IBc
f:phone	=KWX
f:photo	aa_*
f:pick	4O>g
f:pin	:NG_
f:pint	CKGa
f:plac	Sa_4
f:plann	KACb
f:plaza	nBY/
f:plenty	BIEd
f:plot	UCa>
f:pls	e=CE
f:plus	.^6[
f:pm	66Of
f:point	Xa7@
f:policy	SM7S
f:policyholder	H=Le
f:pool	c><G
f:pop	:kC9
f:por	Sg/8
f:port	=K6c
f:pos	EGCe
f:position	D@WY
f:possible	aLJB
f:pot	=ILf
f:potato	C:Af
f:pour	2eNB
f:pp	@K]K
f:practise	EY];
f:premium	Fh8>
f:prepar	_X>C
f:prepayment	]<FR
f:prescription	KaGB
f:prevail	8]LL
f:previa	?bEA
f:previou	aJAG
f:pric	6<4s
f:price	_J%R
f:primary	H=Me
f:principal	UM;Q
f:print	N36i
f:prior	XcK9
f:private	>;Za
f:prize	W;e9
f:probably	cB]:
f:prochain	a@EC
f:product	=DFk
f:programm	EdE?
f:promis	aGa8
f:proof	5W6Z
f:properti	BHNb
f:property	UbO<
f:proprietor	:aHJ
f:protect	=J7b
f:provision	<AJf
f:prélèvement	[=IT
f:pt	GIIa
f:puede	eU@5
f:purchas	=9Il
f:purchase	P2?g
f:purple	QX<N
f:put	?S[H
f:qty	_A>F
f:que	a/3O
f:queda	4DMl
f:queri	fAN=
f:questionnaire	HH9f
f:quick	?S>]
f:quiet	bMAA
f:quill	]>?L
f:quit	>CJb
f:quota	IR@X
f:quote	AIMa
f:rabi	;Rc>
f:rail	BALf
f:rain	KGGa
f:rate	LQ?T
f:rd	=EGh
f:re	6=>k
f:reach	03Vg
f:read	cIW<
f:ready	NS2Y
f:real	;=6o
f:reason	J[1N
f:recargo	eED=
f:receipt	N"Fa
f:receiv	<EaX
f:receive	/TCa
f:rechnung	AEMc
f:rechnungsbetrag	<CMg
f:rechtzeitig	Na?D
f:recibo	R<IZ
f:reconduit	<SDS
f:reconnection	aGI@
f:record	1RV[
f:red	?aFI
f:ref	J;;e
f:reflect	9SJX
f:refresher	Bi>8
f:refund	:_,R
f:refundable	F?;i
f:refuse	@fK=
f:reg	A=@d
f:register	B::n
f:registrar	DEKc
f:rehearsal	@@6k
f:reken	@8;k
f:releas	=b<Q
f:release	A?Gd
f:rely	DI?b
f:remark	EcKC
f:reminder	AB?g
f:remit	I>L^
f:remitt	=H=e
f:remove	Ra=@
f:rendez	>Y[@
f:renew	"xW0
f:renewal	/hI>
f:renouveler	GeJ9
f:renouvellement	;aEJ
f:renovarla	CaFB
f:renovarlo	@bG@
f:rent	MV1T
f:repaid	;HX_
f:repair	9H;b
f:repay	8CLi
f:repayment	XQ_9
f:replac	N_R>
f:reply	D3Mg
f:report	@DdJ
f:requir	6[N^
f:reserv	=AaN
f:reserve	FJKa
f:resident	:S[L
f:rest	aR[8
f:reste	26Du
f:result	,H_U
f:retail	;@@k
f:retest	ES:U
f:retirement	AFNa
f:return	J2VY
f:review	jU:6
f:reçu	E:Gf
f:right	R;G_
f:ring	?K_N
f:rise	IE;a
f:risico	@a:H
f:rm	?QCW
f:rn	KAKa
f:roll	6l2A
f:ron	:@<k
f:roof	<;Qa
f:rota	A6Y^
f:round	Kf%D
f:row	>ARS
f:rs	@VMT
f:rule	:BKh
f:run	PI;X
f:runn	:E^P
f:runs	XV4K
f:régler	>>Lf
f:s	.KVa
f:sad	8E=k
f:safe	FJ:c
f:safety	Rd>;
f:said	Z;IJ
f:salary	=@Ik
f:saldo	_8_9
f:saludo	:HBh
f:salutation	RL=T
f:same	H7Rd
f:sample	C9@h
f:san	aDJB
f:sans	Kc/B
f:sat	6QVQ
f:saturday	9>>n
f:save	SI<W
f:saving	=RIX
f:say	)YO]
f:says	HY@Q
f:scan	?DbP
f:schicken	F@R[
f:school	I@RU
f:search	FCAe
f:season	=dY;
f:seat	^KZ;
f:second	a8FQ
f:secretary	aZM?
f:section	Z=VD
f:security	O]:G
f:see	2aKU
f:seen	5FaP
f:sehr	:5:m
f:sein	YVH@
f:seit	C=Ff
f:seller	=^DP
f:senior	VW5N
f:sent	gE1C
f:sepa	cCF?
f:sept	9CbE
f:sera	bA(P
f:seront	Y_D9
f:serve	EADc
f:server	B<Fm
f:servic	D2@n
f:service	cECG
f:session	@L5n
f:set	<=Mi
f:settl	U0AX
f:settle	HG@d
f:sex	@PBW
f:sgd	?AGj
f:shall	KcP?
f:shar	9;7s
f:share	Z5=S
f:she	?aQN
f:shed	Da@O
f:shift	<aZB
f:shoe	>AGe
f:shop	[H<K
f:shopp	9^EW
f:should	3UF_
f:shout	K?B^
f:show	9T.b
f:shown	;IG_
f:shut	NU>P
f:si	/bYB
f:sich	[S4G
f:side	E@]J
f:sie	GV?S
f:sight	KFDa
f:sign	4JaT
f:signature	0^WC
f:sim	@SJT
f:sin	=a8T
f:sincerely	8>WT
f:sind	*VN]
f:singapore	9Fb@
f:single	?XJO
f:sister	<XQR
f:site	W@US
f:six	@e8I
f:skip	d?D?
f:sleev	EEaA
f:slip	f[3=
f:slot	=A]U
f:small	;A<k
f:smell	<^GS
f:smt	I=Nc
f:so	@J?_
f:society	;JYX
f:sofern	<Na;
f:soft	bK?@
f:software	_D>G
f:solicitor	eUH7
f:solidarity	7<Ta
f:solo	U^@>
f:someth	1l0H
f:somme	P:JX
f:son	5H_J
f:soon	6j7Q
f:sooner	a;<L
f:sorry	8L:l
f:sort	aW-G
f:soup	@IFc
f:southbound	EGGa
f:spare	C;Ii
f:spend	2MMc
f:sponsor	WF@S
f:sport	>DS]
f:spot	?aAM
f:spring	T<SR
f:spätesten	1VBV
f:st	nC4A
f:staat	:>bG
f:staff	8O7d
f:stall	W<[C
f:stamp	fT8;
f:stand	5WUY
f:standard	DcAB
f:state	6R>Y
f:station	KW5Q
f:statu	*;4z
f:stay	"f=R
f:stellen	>TWM
f:step	a?DO
f:steuer	G8Ij
f:sticker	[G>P
f:still	Il4<
f:stitch	cF>F
f:stop	RP3R
f:stopp	FEGc
f:storage	G:Gh
f:strand	7DcE
f:straße	I?Ld
f:street	645v
f:stub	CCHa
f:sua	B;;i
f:subject	W:UR
f:submitt	K?Lb
f:subscription	98Nh
f:successful	;LDg
f:sufficient	pDM/
f:suit	HCCa
f:sum	hY:8
f:summer	J]3M
f:summon	V<BY
f:sun	H:WP
f:sunday	^K?E
f:sur	f)6I
f:surgery	7TTP
f:surveyor	Z=GV
f:suspend	gBB=
f:swap	1BAo
f:swimm	L?;c
f:switch	TcC?
f:system	<GaS
f:t	;@5j
f:ta	V::P
f:table	65a^
f:tag	=cED
f:tags	^VK?
f:take	PaP>
f:taken	W?NT
f:taking	7a];
f:talk	9^3M
f:tan	C@Gd
f:tank	MU4X
f:tanker	@:>h
f:tap	/AXa
f:tard	=QKa
f:tariff	KdJ;
f:tarjeta	cW^2
f:tast	fED;
f:taste	5<Sa
f:tax	H=Fb
f:taxable	IFMa
f:te	7Q-^
f:tea	aDT?
f:teacher	88eG
f:team	G9O^
f:tear	6=:s
f:telephone	LP<X
f:tell	>J=e
f:ten	[QR<
f:tenant	TK=V
f:term	T>QP
f:terminat	HEMa
f:text	><V_
f:th	FT;a
f:than	QfE<
f:thank	C4V_
f:that	OoC5
f:them	ShD6
f:then	[x0(
f:there	5?Ao
f:there'll	<ADm
f:there's	OaX?
f:thereafter	oN;.
f:therefore	=?Dm
f:these	=T7b
f:they	SV*R
f:they'll	Ea@K
f:thing	N?UV
f:think	@PC_
f:third	=NMc
f:thirty	B]Z@
f:this	?BBh
f:those	cL2C
f:though	=mG4
f:three	H@Ec
f:through	^JQ:
f:thu	B7g@
f:thur	@H?f
f:thursday	Ya.C
f:thx	BH@b
f:ticket	9NcL
f:tie	MAe;
f:tien	=BGc
f:tiene	?II_
f:till	D:5m
f:tin	fO<>
f:title	U8AU
f:to	L^?L
f:today	2TSQ
f:together	Z/7f
f:token	>>Dg
f:told	@JF]
f:toll	?;?q
f:too	jd1/
f:tooth	;AGf
f:top	[N;J
f:tot	E]1N
f:total	I@L[
f:touch	A?Ch
f:tout	LO<X
f:tow	?ZIN
f:toward	W@HV
f:town	?T8[
f:trade	aF?N
f:traiga	WS]:
f:tran	GBIa
f:transaction	8>Eo
f:transfer	Y7-b
f:transferable	HdF?
f:transferr	J>Ob
f:transport	;d@A
f:travel	2eHH
f:treasurer	J9[O
f:treat	WK;U
f:treatment	HgN=
f:tree	>@:m
f:trent	<LLc
f:trimestre	=DIg
f:trip	XhB3
f:truck	RA?Y
f:truste	^H_:
f:try	P0Ac
f:trésor	iAG7
f:trésorier	CCGa
f:tuesday	V86_
f:tun	X;K]
f:turn	I5Pa
f:tv	AG=h
f:twelve	>]WA
f:twice	4HIm
f:two	"faF
f:type	;gG?
f:tyre	;;=l
f:u	KV:Q
f:uiterlijk	ACIc
f:um	FJ=]
f:un	5_VH
f:una	9h:<
f:und	.f=L
f:understand	F@;f
f:underwritten	MgN:
f:une	ZLX@
f:unique	<BbB
f:unit	MZ,R
f:unles	Fh:?
f:unpaid	t=@/
f:uns	=Y4U
f:unser	?;ZO
f:unter	V??W
f:until	TB=Z
f:unus	@bDD
f:update	a[>7
f:upi	?X_?
f:upload	NSb4
f:upto	S>LX
f:usd	=^JG
f:used	AI;b
f:user	DEKe
f:usual	SJ>S
f:uur	<6ZS
f:uw	L1TX
f:v	D?^I
f:vaccination	>[j1
f:vaccine	@C@c
f:valable	A=Cg
f:valid	=AIe
f:validity	@X@M
f:valuation	bDM@
f:value	a_:8
f:van	J-ZW
f:vanaf	J;Df
f:vanzelf	8V>Q
f:variable	LcL<
f:vat	9<El
f:vehicl	8bBH
f:vehicle	Ii<:
f:verbrauch	79>p
f:verlengen	8d;@
f:verlängert	6V9T
f:verlängerung	CeF<
f:vermieter	E=De
f:vers	bLN>
f:vertrag	Ba>D
f:very	<kD?
f:vets	Z9a5
f:veuillez	OI6Z
f:via	[>VB
f:viajar	GeJ;
f:view	YK:T
f:village	9E>j
f:visit	?Ya?
f:voice	@FOa
f:void	aQH?
f:vollständig	?EKd
f:vom	K6Be
f:von	1K4c
f:voor	]S<C
f:vorauszahlungen	?;Ck
f:vorgang	L@GZ
f:vorher	WU=H
f:vos	PT<P
f:votre	8[%[
f:vous	0fQC
f:vóór	9R=[
f:wait	aR;F
f:waiv	Y;>[
f:walk	6D[Q
f:want	;w1D
f:ward	?S]D
f:warden	GgN9
f:warm	VE_<
f:warrant	h<H<
f:warranty	HaIB
f:was	.>Gx
f:wash	:CCg
f:watch	9]BI
f:water	A7=m
f:way	aL;L
f:ways	YH?P
f:we'd	4J>l
f:we'll	G8Of
f:we've	I>aP
f:wear	a=MH
f:weather	VH9U
f:web	aAFC
f:website	Z^5>
f:wed	?<El
f:wednesday	DBDf
f:week	3aBR
f:weekend	Pd9;
f:weekly	GGKa
f:wegwerfen	?BHe
f:wei	ECIa
f:weiter	:b<E
f:welcome	@;9l
f:well	@JUW
f:went	:>Vh
f:wer	aDKA
f:werden	Q5HZ
f:were	0B@s
f:werkstatt	9g@<
f:wet	P9=b
f:wharf	KR@X
f:what	]T3H
f:what's	a=9L
f:whatever	PfD8
f:wheel	^@II
f:when	O@KY
f:whenever	;@Ii
f:where	3K8c
f:whether	DHaG
f:which	DhBC
f:while	>hH=
f:who	[P+L
f:whom	A>Gg
f:whose	E>WW
f:why	T?:Y
f:wie	A8Ji
f:wieder	8@]R
f:wife's	>@Lf
f:wij	8G;a
f:wilt	>bEE
f:wind	Ad7T
f:window	14:w
f:windscreen	KeN:
f:wine	BK>f
f:wish	NT_@
f:withdrawal	@DGh
f:withdrawn	=KLe
f:without	PkN1
f:wochen	9TFV
f:word	]=>R
f:wordt	P_4D
f:work	6NY[
f:world	G7?j
f:worri	=[a?
f:worth	BP:Z
f:writ	5YWL
f:write	Q8:a
f:written	=FLb
f:wrong	O9Aa
f:wurde	=WBQ
f:würden	@FJa
f:x	OF.a
f:xmas	?KMa
f:y	R<h@
f:yard	dJJ;
f:year	=Q@[
f:year's	?lC8
f:yearly	FHNa
f:yes	Ka]>
f:yet	8WAT
f:york	AK?d
f:you	AU?]
f:you'd	0daF
f:you'll	"jXF
f:you're	aOE?
f:you've	4^.Q
f:your	/J[a
f:yourself	4D]V
f:yourselv	P=NU
f:zahlschein	dFJ>
f:zahlung	M/;a
f:zazzl	@FCd
f:zinsen	JDJa
f:zolang	?ABg
f:zone	<eDB
f:zu	LS3T
f:zum	MM:U
f:zurück	?<Hg
f:zwei	;EJf
f:{x}	I5Em
f:£	D:Qc
f:à	Gc(K
f:è	Z27V
f:échéance	58Fr
f:été	HALb
f:über	=QF[
f:überweisen	Q6?X
f:überweisung	X?HP
f:€	RK;V
f:₹	ICLc
ff:! !	RQ>O
ff:# !	@a@O
ff:# #	GO-a
ff:# $	RD@S
ff:# .	KX@Q
ff:# :	EHaH
ff:# a	;P.b
ff:# am	S(aH
ff:# and	>7aR
ff:# appli	d?EB
ff:# as	=EaF
ff:# at	V2ZL
ff:# b	MaBF
ff:# before	=EMe
ff:# bis	M=Oc
ff:# book	H;Lf
ff:# by	D/Ne
ff:# c	>T;Z
ff:# cash	UAa?
ff:# cent	KaGA
ff:# clos	M;Jg
ff:# cr	=JIc
ff:# d	CZ<K
ff:# day	R;Bc
ff:# days	Ha/J
ff:# deposit	46Od
ff:# each	[@8P
ff:# eur	.P8]
ff:# euro	N,6f
ff:# fee	gFD:
ff:# from	63Gv
ff:# gb	QfF9
ff:# goes	FGLa
ff:# gst	ICDf
ff:# h	S63[
ff:# has	N3]P
ff:# hour	CX;P
ff:# if	H7=g
ff:# in	04/~
ff:# is	1DaP
ff:# issu	:_NX
ff:# k	>3Em
ff:# km	92o4
ff:# ksh	eFH=
ff:# kwh	J%:v
ff:# left	?:Fl
ff:# m	DS4[
ff:# mile	C8S_
ff:# minut	@=Dl
ff:# must	AGDg
ff:# nd	dD>B
ff:# on	oNW0
ff:# or	>M+b
ff:# over	>BHf
ff:# p	P=VT
ff:# paid	3>T_
ff:# payment	jNL6
ff:# per	^hB1
ff:# plus	?GKg
ff:# pm	66Of
ff:# point	^WF>
ff:# r	>VMQ
ff:# receiv	=B^L
ff:# room	FBGd
ff:# san	bELA
ff:# shall	7@Kl
ff:# sharp	<B]J
ff:# single	BBMe
ff:# so	RU@M
ff:# st	gRG=
ff:# th	FT;a
ff:# total	GI=h
ff:# unit	ABJb
ff:# uur	<6ZS
ff:# was	G?Gh
ff:# week	6_XD
ff:# when	aNOA
ff:# will	P0UY
ff:# with	>C;h
ff:# x	39?q
ff:# year	OR>R
ff:# {x}	rT=0
ff:# £	a7VC
ff:# €	TC0Z
ff:$ #	KL@Y
ff:% #	<@Ed
ff:% .	RH>T
ff:% and	W_C<
ff:% less	IY@T
ff:% of	fN;;
ff:% off	^99K
ff:% on	aHAE
ff:% p	aBCF
ff:% penalty	UK[:
ff:% per	_8EH
ff:. :	@TFT
ff:. accru	fIK<
ff:. by	<J_I
ff:. {x}	;=@n
ff:: #	D?Ta
ff:: $	Maa=
ff:: a	Q9aH
ff:: dr	ABBj
ff:: it	I7Li
ff:: k	K>]G
ff:: mrs	>HEd
ff:: n	IaM?
ff:: nil	2JLp
ff:: no	@f?>
ff:: none	=:Km
ff:: off	JlH3
ff:: one	==If
ff:: please	9C^N
ff:: s	IDJa
ff:: see	eHD>
ff:: send	M=A]
ff:: the	bJA?
ff:: yes	]aM;
ff:: you	T:]G
ff:: €	@9Gl
ff:; it	:RH_
ff:; no	^NI>
ff:; the	XK_>
ff:? #	BKMa
ff:a $	a;Z=
ff:a .	]26O
ff:a bill	1DDq
ff:a charge	==Jj
ff:a check	;Xa>
ff:a cheque	>GId
ff:a day	.KPZ
ff:a fine	_[I;
ff:a free	L??d
ff:a full	?_;N
ff:a head	:EAk
ff:a kettle	CDAd
ff:a las	6;]M
ff:a late	cLL=
ff:a look	?c>E
ff:a m	FW^@
ff:a member	GLAa
ff:a month	Xa8@
ff:a name	CHGb
ff:a new	%mBC
ff:a pagar	BDHd
ff:a payment	CJLa
ff:a penalty	eS=6
ff:a place	CEAb
ff:a prepayment	]<FR
ff:a quiet	cEC@
ff:a register	S>NV
ff:a request	7LHi
ff:a review	gP?9
ff:a second	a?HW
ff:a short	;QPT
ff:a sign	N??b
ff:a slot	EDaB
ff:a tow	@_OE
ff:a very	ADCd
ff:a warrant	h<H;
ff:a week	1D?q
ff:a year	7MB[
ff:a été	HALb
ff:ab #	L7]I
ff:able to	aY:>
ff:about #	@@;f
ff:about $	BiM7
ff:about a	A[Z<
ff:about the	.7Hw
ff:about {x}	97@r
ff:accept that	=HLf
ff:account .	P[@H
ff:account :	R:K^
ff:account by	CGFg
ff:account is	08Au
ff:account number	g>A=
ff:account of	PKa=
ff:account on	F@Ad
ff:accru daily	eMJ;
ff:added to	aGLB
ff:addres :	a6GL
ff:admin fee	DILb
ff:after #	S7JY
ff:after .	cNR8
ff:after due	lML4
ff:after that	^hF.
ff:after the	AY=T
ff:after this	EaND
ff:after {x}	eB6J
ff:afterward .	O<A_
ff:again .	Go3<
ff:again before	VdI5
ff:again by	9ILi
ff:again from	ADHe
ff:again this	=?Ke
ff:against the	EaEC
ff:aged #	M@Nb
ff:ahead .	8S<a
ff:all !	2KZa
ff:all .	YPZ:
ff:all at	a=>G
ff:all day	FJ>a
ff:all of	^=>M
ff:all paid	7CDj
ff:all the	N:<e
ff:along with	EKJa
ff:already paid	aHJC
ff:am .	]@BO
ff:am on	?HJg
ff:am {x}	GY@Q
ff:amount :	>0@v
ff:amount due	l7<:
ff:amount payable	=MOc
ff:amount £	5<<n
ff:an .	Z]7;
ff:an account	?]AI
ff:an extra	:_IK
ff:an hour	9:<q
ff:an offence	?T]E
ff:and #	L7h8
ff:and a	[OY;
ff:and all	[>JK
ff:and any	TT_<
ff:and bring	7V6]
ff:and come	MAOa
ff:and cost	[?ZB
ff:and email	=KEZ
ff:and get	>EAd
ff:and i'll	>OOb
ff:and in	IBKa
ff:and includ	GAEc
ff:and is	W8SS
ff:and it	=H>c
ff:and it's	ReF9
ff:and mail	V@HY
ff:and no	UU]:
ff:and other	?JMa
ff:and paid	BKGa
ff:and pay	;XAW
ff:and return	89<p
ff:and send	BdED
ff:and tell	:LLg
ff:and the	YF/Y
ff:and there's	G=Ad
ff:and we	_>ZC
ff:and we'll	XS3N
ff:and will	2V1j
ff:and you	GS-[
ff:and your	8SZN
ff:and {x}	B7=n
ff:annual review	bJN>
ff:annuelle :	G<Le
ff:another one	G>Hd
ff:ante del	T79X
ff:antrag auf	DdG>
ff:any .	_?GE
ff:any more	L6Kj
ff:anyone .	>IDf
ff:anyone wish	IGGa
ff:anyth .	P5Hd
ff:app or	@[LW
ff:appli .	P??a
ff:appli for	@=Hg
ff:appli to	]ZI?
ff:application .	MaKB
ff:apply .	:>U^
ff:apply for	HM:[
ff:appointment .	C;bD
ff:appointment {x}	EEAf
ff:are .	X4?j
ff:are free	.T6a
ff:are no	:NC_
ff:are not	aKP=
ff:are on	dHAE
ff:are still	9YIY
ff:around {x}	8WD[
ff:arrear will	cMH>
ff:arriv {x}	@JGd
ff:as a	,KSd
ff:as agre	J>Od
ff:as before	Q6Je
ff:as it	?C^O
ff:as per	@JNa
ff:as the	_B@H
ff:as this	JNe=
ff:as usual	R=AW
ff:as we	?dE@
ff:as well	W7<^
ff:as you	D?Ae
ff:ask again	;QIY
ff:ask us	U@DR
ff:asked for	><Wc
ff:asks for	HaEB
ff:assessment no	JDNa
ff:at #	W7PT
ff:at a	JU@T
ff:at all	YRZ=
ff:at any	^]7>
ff:at home	M>8e
ff:at least	VF@V
ff:at noon	<c?G
ff:at once	Y;VH
ff:at six	FBLa
ff:at your	^J1N
ff:at £	I?ZV
ff:attach .	d>G@
ff:attend .	AIbB
ff:attract a	f><=
ff:au delà	aZ?<
ff:au plus	=QKa
ff:au {x}	:GGi
ff:aucune démarche	E;Hf
ff:auf dem	aTC@
ff:auf ihrem	>IKb
ff:auf verlängerung	FaHB
ff:aufmachen !	FFFa
ff:auto renew	;c8C
ff:automatic renewal	DaHC
ff:automatically .	;UIR
ff:away .	^aH:
ff:b $	_7J[
ff:b .	F>Fa
ff:back .	Fb4F
ff:back by	eS<@
ff:back for	AC7j
ff:back from	;N:c
ff:back in	Ba<N
ff:back on	Q;Aa
ff:back to	??Qa
ff:back {x}	ZB=K
ff:back £	F;Jh
ff:bailiff get	aON?
ff:balance $	@<Hf
ff:balance :	96Mr
ff:balance nil	7DAi
ff:balance of	U?C[
ff:balance on	;H_I
ff:balance s	KbL>
ff:balance £	2BKs
ff:bank .	R^=I
ff:bank account	^6FP
ff:bank by	@KLd
ff:bank on	U?LS
ff:bank transfer	?MOa
ff:base #	CHDe
ff:basic #	:JOf
ff:be able	_J<K
ff:be allow	BdM;
ff:be at	Z?EU
ff:be back	>X7W
ff:be carri	BXY<
ff:be charg	=^GR
ff:be claim	KcM<
ff:be collect	U>>S
ff:be credit	:HFj
ff:be empty	FdY6
ff:be given	8eDL
ff:be hand	ZKa=
ff:be in	a=aB
ff:be issu	Y>GO
ff:be lodg	][@A
ff:be made	8ZGa
ff:be moved	AI@]
ff:be no	>SGZ
ff:be off	EDAe
ff:be offer	RaE?
ff:be on	64aN
ff:be out	=]a<
ff:be paid	8FeH
ff:be pick	?EAf
ff:be put	a?YB
ff:be refund	;A?l
ff:be return	9T^U
ff:be seen	=RXO
ff:be sent	dBEA
ff:be serv	W@WF
ff:be turn	bKL@
ff:be used	C>Fd
ff:be with	.D9y
ff:because the	EdK>
ff:been paid	T6Fa
ff:been told	FELb
ff:before .	TG6X
ff:before send	]>KT
ff:before that	Lz?"
ff:before then	Pe7=
ff:before we	9V=_
ff:before {x}	R,D_
ff:begin :	EFAf
ff:begin on	:WMR
ff:begin {x}	n8E8
ff:beglichen .	A?Kc
ff:behind .	eFL<
ff:behind the	?AIe
ff:bei der	[7IT
ff:bei uns	6W@W
ff:below and	DFJa
ff:benefit $	I9Ef
ff:between #	8;dD
ff:between {x}	CFEc
ff:bill #	JAHf
ff:bill $	a8LG
ff:bill .	K?NY
ff:bill is	@JMb
ff:bill period	dFD>
ff:bill to	i87>
ff:bill will	8^NR
ff:bill you	@CMd
ff:biller #	iG?7
ff:bis #	I;Mg
ff:bis dahin	aK@H
ff:bis spätesten	GENa
ff:bis zum	Q"=e
ff:bis {x}	Gj+<
ff:bite :	HGEa
ff:bitte bis	T]@C
ff:bitte geben	[?DM
ff:blood count	HAGc
ff:book before	>;]Z
ff:book by	BFFh
ff:book day	H<Cf
ff:book on	=PGa
ff:book the	AVa@
ff:book with	9AaI
ff:bought {x}	G>Cb
ff:box #	8;Co
ff:bpay biller	iG?7
ff:bring a	j4HC
ff:bring it	8X=X
ff:bring the	>Y[F
ff:bring this	0FaK
ff:but the	BT^@
ff:but you	_PC<
ff:by #	<L[N
ff:by :	?DFk
ff:by cheque	[aH<
ff:by direct	G)Gw
ff:by giro	L;Jf
ff:by our	?FJe
ff:by paying	a<9O
ff:by phone	MU<S
ff:by post	eAE>
ff:by that	YNa3
ff:by then	qc6"
ff:by {x}	<4Xh
ff:c #	MH<[
ff:c $	ABJf
ff:c .	1YFV
ff:ca #	F@:i
ff:cachet et	IaH@
ff:call .	DS;Z
ff:call out	FBCc
ff:call the	A?X[
ff:call to	S9]F
ff:call us	JZ]:
ff:can ask	cUB:
ff:can be	>_QL
ff:can do	=]@O
ff:can get	@RGV
ff:can keep	;>Hh
ff:can leave	H[^>
ff:can only	_?HD
ff:can take	ZI=S
ff:can you	O:BZ
ff:can't be	1_e1
ff:can't come	9;ZX
ff:can't keep	[?IN
ff:can't let	BZ[?
ff:can't make	;9Ua
ff:can't manage	X?CQ
ff:can't pay	>L]E
ff:cancell it	N@Ma
ff:cancell on	?JKd
ff:cannot be	>]QE
ff:card .	W?HQ
ff:card :	h<I9
ff:card and	DECc
ff:card ending	>HZS
ff:card on	4M>j
ff:card or	W]A:
ff:card will	>WBP
ff:card you	MN;Y
ff:carri forward	?NNa
ff:carri on	RM:S
ff:carri over	=PVO
ff:carry on	?dDC
ff:cash in	S_N>
ff:cash or	X@YC
ff:cashier :	CCAl
ff:cashier user	EHMb
ff:certificate .	G7Kk
ff:certificate is	=YYH
ff:certificate no	NdM<
ff:certify that	C;Ii
ff:cette date	>_@I
ff:chang .	<]HI
ff:change given	>aAC
ff:change the	;NG_
ff:change your	a>OF
ff:charg #	a>FE
ff:charg .	BL?^
ff:charg on	8HMj
ff:charge $	ACIa
ff:charge .	+NaX
ff:charge :	@H_H
ff:charge for	GFKa
ff:charge you	Ea@O
ff:charge {x}	^YJ?
ff:charge £	?;In
ff:check #	8IJj
ff:check .	^H<S
ff:check or	aQI>
ff:check our	aJDC
ff:check out	]?HX
ff:check to	7Y_D
ff:check your	Dac6
ff:check {x}	WG=]
ff:chequ to	hKG8
ff:chf #	H9Ij
ff:claim :	L=Nd
ff:clear .	f=BJ
ff:clear fund	BFLb
ff:clearance is	=NOb
ff:clos #	?DCe
ff:clos balance	AFKf
ff:clos for	TF:R
ff:clos on	:DdF
ff:clos the	<ZGY
ff:clos {x}	QVU@
ff:close on	FCJa
ff:coach leav	@GaC
ff:collect from	;^>L
ff:come .	aN;G
ff:come back	?N<Y
ff:come first	DKKa
ff:come home	E=ZQ
ff:come in	aMd5
ff:come off	iKG9
ff:come on	;W9]
ff:come out	F0;t
ff:come to	WG8Q
ff:come with	=F@f
ff:coming back	BR?]
ff:company .	YaI9
ff:company will	DFEf
ff:con el	TcH:
ff:confirm that	EALb
ff:confirmation of	<?@f
ff:consumption #	GGLb
ff:contact us	?HMd
ff:contribution $	:MNf
ff:copy of	?BFf
ff:cost $	a;>]
ff:cost .	@]EJ
ff:cost noth	@F[J
ff:cost of	>EKf
ff:cost you	^bK4
ff:cost £	@=Ci
ff:could you	^>>L
ff:cover for	:]EM
ff:credit .	CDMd
ff:credit card	HENa
ff:credit of	@JBe
ff:credit to	;JGg
ff:customer name	dF@>
ff:d #	AX9O
ff:d .	P?@X
ff:dahin können	E?De
ff:damit ist	@FMa
ff:danach verlängert	Ab?B
ff:date .	<Uc=
ff:date :	H0;h
ff:date of	IG=]
ff:date rs	lNM3
ff:date {x}	C"Cl
ff:dated {x}	P8>a
ff:day after	LkG3
ff:day and	C];M
ff:day at	LBJb
ff:day for	D@=c
ff:day is	=AFg
ff:day of	N9Ha
ff:day or	>W^A
ff:day {x}	9N:b
ff:days .	^M<M
ff:days before	7LI_
ff:days of	SVT>
ff:days so	^>Z@
ff:days £	>DDj
ff:de #	[4BN
ff:de la	@RXP
ff:de votre	N_6F
ff:dear mr	1G7d
ff:dear mrs	?==e
ff:death benefit	D>Mf
ff:decision by	9ObD
ff:del {x}	,N4g
ff:delinquent after	aKN@
ff:dem {x}	?ZBJ
ff:den antrag	DdG>
ff:den {x}	EdK<
ff:deposit #	EHKa
ff:deposit $	AAIh
ff:deposit of	=DdE
ff:deposit £	Ca:N
ff:der beitrag	S;FU
ff:detail are	eKY8
ff:detail before	aLN@
ff:di €	;9_G
ff:diagnosi :	DGJa
ff:die lieferung	DDEa
ff:die mahnung	;CIg
ff:direct debit	F)Ms
ff:direct deposit	8MNi
ff:discharg :	JGEc
ff:discount £	BBMe
ff:distingué .	RL=T
ff:do .	G;Me
ff:do anyth	>>Fh
ff:do it	DiB<
ff:do not	"B[m
ff:do noth	=b=J
ff:do so	>VFX
ff:do the	Wa@>
ff:do write	;MMe
ff:doen .	F<Ld
ff:does .	GENa
ff:does not	.R?p
ff:doesn't suit	FGDd
ff:don't hear	KbED
ff:don't want	Z:aA
ff:done !	>CTY
ff:done .	E8aS
ff:done the	I>Nc
ff:door .	T7PT
ff:down .	9aIU
ff:dr .	?NA_
ff:driver :	aKDD
ff:driver will	=EJf
ff:drop it	X=<Y
ff:due $	c<IC
ff:due :	H<?a
ff:due by	6HIl
ff:due date	I;F^
ff:due on	_H^9
ff:due to	:CGh
ff:due {x}	X,0W
ff:démarche à	E;Hf
ff:dû :	<LNe
ff:e oe	I<Gd
ff:e transfer	ED=f
ff:each .	9H[K
ff:each month	eWE>
ff:each time	PD7a
ff:earn #	]SI?
ff:ee ee	ECCa
ff:een nieuw	HgE8
ff:eigen risico	@a:H
ff:ein .	[E@K
ff:eine monat	dID?
ff:einen neuen	IbJ=
ff:el recibo	D=Jf
ff:el {x}	;U.[
ff:empty .	>aY<
ff:en #	EDKa
ff:en la	^RX;
ff:en met	X>DU
ff:enclos .	UV@K
ff:end of	GJ7_
ff:end {x}	XB@U
ff:ends {x}	;87n
ff:enough .	EEIb
ff:enough in	jAI5
ff:enroll in	K6Lj
ff:entri #	HdI=
ff:entro il	Z@AP
ff:erhalten .	B@Cb
ff:erhalten sie	C@Jc
ff:es am	@IJb
ff:et le	:RDa
ff:et signature	IaH@
ff:euro .	T;EV
ff:even if	NM=T
ff:every four	AFLd
ff:every month	SaJ?
ff:excit !	8KBg
ff:exmatrikuliert .	W@JL
ff:expir on	X1TV
ff:expir {x}	6(bO
ff:expiration date	CBMf
ff:expiry date	88Fo
ff:expiry {x}	@8Dh
ff:f seat	?J^D
ff:fail which	[aG:
ff:fair wind	Ad7T
ff:faire .	D9Eh
ff:fall away	6aKQ
ff:fall due	c@M?
ff:fecha de	6=Bo
ff:fee $	6JCf
ff:fee .	Y8=Y
ff:fee :	;@k8
ff:fee is	b.4T
ff:fee of	XJ_>
ff:fee rs	bGa6
ff:fee £	EC8i
ff:fees and	cBDB
ff:file .	aK[<
ff:fill a	CDAd
ff:fill in	6N6g
ff:fill up	=fO5
ff:find a	IFGa
ff:find it	BELa
ff:fine .	:SK_
ff:fine £	8?Bn
ff:finish {x}	=>@g
ff:first .	X?aA
ff:first day	:9bP
ff:first half	DFEd
ff:first of	^ZG;
ff:first on	J@Mb
ff:first one	fDF>
ff:first payment	1gF@
ff:first repayment	G<aC
ff:five minut	CHg9
ff:fixed rate	@HMd
ff:flower rota	GB<g
ff:follow .	;Za?
ff:follow without	eLM;
ff:for #	2IXa
ff:for $	<]GL
ff:for .	d<DD
ff:for :	9Z;O
ff:for another	:[WA
ff:for cash	B5^W
ff:for each	UU<Q
ff:for everyth	_O?@
ff:for free	DCGa
ff:for it	49Zd
ff:for money	:=Fk
ff:for more	GBHa
ff:for now	;XGS
ff:for one	>SZH
ff:for payment	6LGk
ff:for renewal	>M?[
ff:for that	KU<R
ff:for the	5][I
ff:for this	aXE@
ff:for those	@EEf
ff:for three	EBFa
ff:for two	AbDA
ff:for up	AECa
ff:for which	^UF>
ff:for you	h=WD
ff:for your	IL9a
ff:for {x}	D4X[
ff:for £	Rk96
ff:force until	G>Mc
ff:forget it	?]GG
ff:form back	aJDD
ff:form by	;=Rb
ff:form to	IAEb
ff:form you	:IJh
ff:free .	VaU<
ff:free for	F7[a
ff:free if	C>:j
ff:free of	[Qf6
ff:free until	>GAd
ff:fresh water	FAGi
ff:freundlichen grüßen	>XKV
ff:fri {x}	9:^M
ff:friday {x}	8E<o
ff:from #	<X;S
ff:from :	?9Hl
ff:from all	_C=L
ff:from midnight	D@Ah
ff:from month	I<Md
ff:from mr	JCFb
ff:from smt	I=Nc
ff:from the	]aW6
ff:from then	=]HM
ff:from you	QcM:
ff:from your	BH9c
ff:from £	3L@d
ff:full year	GB?c
ff:fund $	<:Hl
ff:fund .	FW_<
ff:fund by	CGMa
ff:further notice	aJJA
ff:further to	AJMb
ff:fällig {x}	GCDb
ff:für die	=bFB
ff:gate .	[SW7
ff:gate on	P>H]
ff:geben sie	[?DM
ff:geehrte frau	A>Ad
ff:geehrter herr	A=Bd
ff:gegenstandslo .	X<EO
ff:get in	J>Kf
ff:get on	8KKh
ff:gibt es	CGHd
ff:giro .	V@KS
ff:give it	?bBE
ff:give the	GT]?
ff:give you	FCLa
ff:given .	6YFY
ff:given out	WcB9
ff:given {x}	HCGe
ff:go .	7Q?f
ff:go ahead	=CMd
ff:go on	Wa>?
ff:go out	S>aG
ff:go to	LG?_
ff:goes back	QO^<
ff:goes to	iK9;
ff:going home	UXY=
ff:good enough	EEIb
ff:good for	AT?T
ff:good luck	??De
ff:good through	:XYG
ff:good until	XcI5
ff:got your	_YZ5
ff:grace .	[NK6
ff:grace are	DEJa
ff:grant {x}	?KLc
ff:gst #	BCFd
ff:guest .	@J[L
ff:h .	a>ED
ff:hacer nada	=IIa
ff:had your	UB<X
ff:half $	dNN<
ff:half of	=IMf
ff:half off	HFIb
ff:half term	9XPR
ff:hand in	XL;N
ff:hand it	X_F<
ff:hand over	e>@B
ff:happen .	<[FL
ff:has a	;9Ap
ff:has already	U9Fa
ff:has been	:AFl
ff:has chang	X]I?
ff:have a	Ja4N
ff:have been	S8[L
ff:have gone	9b];
ff:have it	;PaL
ff:have noth	:VHZ
ff:have the	Oa7L
ff:have to	-REg
ff:have your	RWb8
ff:have £	ICMa
ff:he is	XAa;
ff:he's coming	>DBh
ff:health form	U@=S
ff:hear from	>bZ4
ff:het niet	dEC<
ff:him a	Z=:P
ff:hire £	GKHa
ff:hoeft niet	;<Ch
ff:hold for	CINa
ff:hold it	LDGa
ff:holiday .	C@Fd
ff:home and	VaL?
ff:hon .	h6T9
ff:hour .	9V?a
ff:hour ahead	FDKb
ff:hour rate	I7Ki
ff:how much	AILc
ff:hui min	Z@KL
ff:i am	HF>a
ff:id .	V>]B
ff:id :	EDFh
ff:if it	5N_X
ff:if it's	QT9O
ff:if that	e=AD
ff:if the	jLI6
ff:if this	g6<C
ff:if we	W[M?
ff:if you	NlM5
ff:if your	U;4[
ff:ignore the	<JaM
ff:il sera	<LE[
ff:il {x}	T+YK
ff:in #	?6Bp
ff:in .	N/Va
ff:in a	EY=R
ff:in and	=YGP
ff:in arrear	iFF:
ff:in by	cV=8
ff:in cash	_X6@
ff:in die	Q]@B
ff:in for	OR5W
ff:in force	G>Mc
ff:in full	+>Pn
ff:in it	bP=6
ff:in my	8:@n
ff:in no	;ZXJ
ff:in one	g5F=
ff:in our	.9=y
ff:in person	XO@K
ff:in solidarity	G>TT
ff:in the	]?HP
ff:in them	QH@Y
ff:in time	8UH^
ff:in touch	C@Fe
ff:in writ	@Q^F
ff:includ .	Ec<J
ff:includ {x}	GAEc
ff:income $	IENa
ff:instalment #	fNM:
ff:instalment of	/XG_
ff:instalment {x}	5JLl
ff:instead .	>W<_
ff:instruction :	E;Me
ff:insurer has	HCGb
ff:interest #	Q9LZ
ff:interest added	=OOd
ff:interest of	aHJ@
ff:interest rate	>MNa
ff:interest runs	eEM:
ff:into a	;aMS
ff:into your	8>Hm
ff:invoice #	EFKb
ff:is $	AAIf
ff:is .	@EaF
ff:is a	?G=g
ff:is added	jFF8
ff:is at	aP>?
ff:is attach	5>Im
ff:is clos	<GbG
ff:is coming	GId@
ff:is due	MYZ?
ff:is enclos	<XI^
ff:is fixed	D>Fe
ff:is for	9;Dl
ff:is free	>RVP
ff:is going	]NR9
ff:is in	CDLc
ff:is issu	Q?JV
ff:is need	E;Db
ff:is no	6X>T
ff:is not	.U4o
ff:is noth	:7Hr
ff:is now	9MDe
ff:is off	Ya[4
ff:is on	3]QP
ff:is owed	<CaT
ff:is paid	b6BJ
ff:is payable	PG3f
ff:is switch	JiK7
ff:is the	6_CL
ff:is your	9KaU
ff:is {x}	LO3Y
ff:is £	CD9k
ff:issu :	E>Bh
ff:issu on	GDGd
ff:issu {x}	7^L[
ff:issue date	I>Ke
ff:ist am	b9BE
ff:ist damit	?EKd
ff:ist nicht	?YJT
ff:it .	Ha6L
ff:it ?	aE:I
ff:it a	<ELc
ff:it again	@c=E
ff:it and	haF3
ff:it at	CBHb
ff:it back	=^=M
ff:it before	XU=G
ff:it by	.@Xb
ff:it does	9aA_
ff:it for	8g8E
ff:it from	<SHW
ff:it has	T?@^
ff:it isn't	1JAn
ff:it land	FJBa
ff:it last	DA=i
ff:it may	=@Hi
ff:it out	Q<Da
ff:it ring	ZBa@
ff:it the	IBa>
ff:it to	Za5<
ff:it turn	IDNa
ff:it was	K?Eb
ff:it will	.F?q
ff:it with	^[G:
ff:it's the	V:PY
ff:itself .	a[H8
ff:itself is	eNE=
ff:j .	<bAB
ff:je hoeft	?ELb
ff:join fee	;DAe
ff:jusqu'au {x}	W[1D
ff:k #	D8Jf
ff:k .	B9aO
ff:kaution von	GGNa
ff:keep #	bS><
ff:keep it	;a>F
ff:keep the	JaRB
ff:keep this	K=Aa
ff:keep work	@VM[
ff:keep you	5:Dp
ff:keep your	>_5^
ff:kl #	GJEc
ff:know by	<L@^
ff:konto .	Y<DK
ff:ksh #	e35F
ff:kwh #	9BDj
ff:können sie	=J?a
ff:la plaza	h=^2
ff:la sua	B;;i
ff:landlord is	=V;V
ff:last day	.F9k
ff:last one	U=IP
ff:last year	aVC>
ff:last year's	HcH@
ff:late ?	fFB=
ff:late payment	K6SW
ff:later .	aa64
ff:latest .	5AYY
ff:le trésorier	CCGa
ff:le {x}	ZW8F
ff:lead to	fHL:
ff:leav at	@GaC
ff:leave at	FE>f
ff:leave it	bH>F
ff:leave the	?AXS
ff:left #	E7Jj
ff:left to	4@Eo
ff:leider nicht	>gG9
ff:less than	JjH6
ff:let us	5L9h
ff:let you	KgN9
ff:letter .	J;He
ff:letter of	=NOb
ff:licence .	OdI:
ff:lieu le	aJG?
ff:life .	I8Hi
ff:lift a	[;KU
ff:lift b	@@Hf
ff:like .	K5_M
ff:like to	3RDc
ff:list .	bP3A
ff:list above	=XKS
ff:list of	>TEU
ff:list will	OE?[
ff:location :	HCJd
ff:lodg by	bWD=
ff:look at	8XPL
ff:loss of	V@H[
ff:m .	?[JK
ff:made to	=IJc
ff:made {x}	_HU?
ff:mail addres	LBJa
ff:mail it	69aY
ff:mail {x}	dHI>
ff:maintain sufficient	pDM/
ff:make it	98Tc
ff:make sure	aFMA
ff:make them	BKOa
ff:manage it	aILC
ff:maternity pay	>_KD
ff:maturity .	d6X;
ff:maturity :	9ZLP
ff:may apply	;KXU
ff:may be	Y7:Y
ff:may concern	CAId
ff:may follow	gLL9
ff:may have	Y_B:
ff:may lead	fHL:
ff:may need	G?Gc
ff:may renew	DN^@
ff:may tear	<NNc
ff:me .	]S>F
ff:medical aid	AJKc
ff:medical equipment	DI?b
ff:meet on	A@]P
ff:mehr .	FeI:
ff:menu tast	dED=
ff:merci de	8T3d
ff:met {x}	X>DU
ff:method :	7MMi
ff:midnight .	G?<f
ff:midnight on	[<IL
ff:minut .	N8Qa
ff:miss payment	eNL<
ff:miss you	:[LM
ff:mit .	X<FO
ff:mit freundlichen	>XKV
ff:mon #	JIb@
ff:mon {x}	:>WR
ff:monat möglich	aKMA
ff:monday {x}	<:>k
ff:money .	1_TS
ff:money is	;L]T
ff:money no	kHB4
ff:money on	9@bI
ff:money order	aIID
ff:month .	abO-
ff:month and	a8KX
ff:month on	S8Mg
ff:month to	NT?N
ff:month until	jHH6
ff:more than	D;Cj
ff:morn !	;=Ek
ff:morn .	>NQW
ff:move to	HaJD
ff:moved in	M@M_
ff:mr .	.M:a
ff:mrs c	aMM?
ff:ms .	ECJd
ff:must be	SaN>
ff:must have	4TaQ
ff:must tell	??Of
ff:n #	@ZEL
ff:name :	RW6J
ff:name of	a=<G
ff:name to	IIBd
ff:ne #	=FNd
ff:need .	'9Sg
ff:need a	Q>Ka
ff:need not	<MNe
ff:need to	,a+_
ff:neuer saldo	9KJh
ff:new balance	ADJa
ff:new card	1e=G
ff:new customer	GAFd
ff:new glass	B8eA
ff:new monthly	H>Of
ff:new one	5U?U
ff:new ones	FfK:
ff:new rate	HELb
ff:next bill	6]KS
ff:next draw	BKJa
ff:next statement	eNO<
ff:nicht .	26>s
ff:nicht mehr	<]BL
ff:niet meer	:RCZ
ff:niet te	;5Bm
ff:night .	WaZ4
ff:night before	^E>G
ff:nil .	>NOb
ff:no .	X?1a
ff:no :	WP>M
ff:no cash	AbAC
ff:no change	2X=Y
ff:no charge	>ZZE
ff:no child	SD?Y
ff:no es	<CGh
ff:no fee	Y5:a
ff:no fine	JALa
ff:no form	?;Ua
ff:no further	VR=M
ff:no hurry	@HNc
ff:no join	;DAe
ff:no longer	BiAJ
ff:no money	bGX:
ff:no more	UY?D
ff:no need	1O;c
ff:no refund	ShK6
ff:no rehearsal	B@;h
ff:no tiene	?II_
ff:no use	IDKa
ff:nobody will	<cHD
ff:noch bis	W:FQ
ff:nomination for	YKa@
ff:noon on	>cDF
ff:not .	bIEE
ff:not a	*B<x
ff:not be	YW>F
ff:not for	cXE6
ff:not have	<6Fp
ff:not in	c@;A
ff:not later	>VEY
ff:not need	:]IT
ff:not paid	S7=_
ff:not pay	;=Bp
ff:not receive	>NMb
ff:not renew	JmJ3
ff:not send	<F[V
ff:not the	^@LI
ff:not to	:M;]
ff:not transferable	HdF?
ff:not valid	><7j
ff:noth .	.]SM
ff:noth and	Ca=K
ff:noth for	a8IP
ff:noth further	9<Ln
ff:noth is	/=It
ff:noth left	GAFc
ff:noth more	?KJb
ff:noth to	<?Fi
ff:noth will	:fCC
ff:notice .	c0>a
ff:notice :	J<Ia
ff:now #	MbO>
ff:now .	1YXS
ff:now :	aXH:
ff:nr :	ICKb
ff:number #	R:B]
ff:number :	U9CW
ff:number amount	jJE7
ff:number and	QR@S
ff:number of	@aED
ff:number stay	:GaL
ff:o #	DLNa
ff:of #	VH<T
ff:of account	@BIa
ff:of any	<BFg
ff:of assessment	FHFb
ff:of birth	=MCa
ff:of busines	ZSD@
ff:of charge	YPf8
ff:of clearance	=NOb
ff:of each	cPHD
ff:of entri	HdI=
ff:of examination	a=GH
ff:of expiry	=9Hm
ff:of grace	[S@>
ff:of it	TR;O
ff:of our	@UH^
ff:of payment	ABNg
ff:of rs	P/=^
ff:of s	I?aO
ff:of that	H<Hc
ff:of this	bLAI
ff:of what	CGKc
ff:of your	DK6f
ff:of {x}	E0Lk
ff:of €	F=Gd
ff:off .	YZK=
ff:off a	?[CP
ff:off and	X_I:
ff:off for	gB@A
ff:off on	HBLc
ff:off the	b8U@
ff:off your	?CEe
ff:offer to	gL==
ff:office clos	A<_S
ff:ok ?	S?FV
ff:old one	HBJb
ff:old phone	HEMa
ff:om #	D@b@
ff:on #	fTJ8
ff:on .	8V9_
ff:on :	;eDG
ff:on a	6_BP
ff:on account	cIX7
ff:on any	MaB=
ff:on anyth	H<RT
ff:on as	^;LN
ff:on file	8YYF
ff:on from	C;bO
ff:on it	Qa@G
ff:on medical	DI?b
ff:on or	>KS[
ff:on saturday	BJIb
ff:on that	iAE6
ff:on the	aHBK
ff:on this	4OHa
ff:on thur	BLHa
ff:on time	bHJ>
ff:on {x}	>A[[
ff:once .	7?Bi
ff:one .	MX>I
ff:one ?	E99d
ff:one a	N:^I
ff:one and	DHHa
ff:one day	XJb;
ff:one go	a>HB
ff:one in	XaI<
ff:one is	MaKD
ff:one miss	fMM:
ff:one the	^A]8
ff:one year	@SCT
ff:ones are	GeK;
ff:online or	FdI=
ff:only .	5<Z]
ff:only if	X<LQ
ff:op tijd	HbD?
ff:op {x}	L&TZ
ff:open .	T>EZ
ff:open balance	HHNa
ff:open day	V]C@
ff:open on	S@C^
ff:open the	6cKT
ff:open {x}	@=[O
ff:or #	<;j7
ff:or a	S>9a
ff:or about	CIGb
ff:or before	@<XZ
ff:or in	Y]M<
ff:or not	PZW=
ff:or online	aVF@
ff:or return	O@Oa
ff:or the	:E@k
ff:or two	DBHb
ff:or {x}	Y?>Q
ff:or £	;B?g
ff:order by	B;Bn
ff:other half	aMGB
ff:other £	I@Ld
ff:our bank	_Ja:
ff:our company	DAKe
ff:our standard	LhO8
ff:out .	SP<Q
ff:out and	Kc?>
ff:out at	;=R[
ff:out by	5aAW
ff:out from	IFEa
ff:out in	<H^K
ff:out of	?dNC
ff:out on	P/Y^
ff:out to	[C@Q
ff:out {x}	F@aK
ff:outside the	CJIb
ff:outstand :	4NNm
ff:over #	P][;
ff:over .	;a?F
ff:over to	Z6Lc
ff:owe $	?HMc
ff:owe us	>G@g
ff:owed #	J?Jb
ff:owed .	7BJk
ff:owing .	>TLZ
ff:own .	?RK[
ff:ownership transferr	J>Ob
ff:p .	ACcJ
ff:p a	aBCF
ff:p m	W7WR
ff:pack to	@]MR
ff:page #	F2=n
ff:paid #	FGHa
ff:paid $	8ZRK
ff:paid by	:7_[
ff:paid in	1B?u
ff:paid on	/=Ev
ff:paid to	<;^O
ff:paid up	:<Ej
ff:paid within	^9GW
ff:paid you	8ICh
ff:paid {x}	7E>l
ff:paid £	KLCa
ff:para el	?AEd
ff:park .	@HMc
ff:part is	[?OG
ff:pass {x}	K@Mc
ff:passport expir	F>ZM
ff:passé cette	X_E6
ff:patient :	ACAd
ff:pay $	2>Ir
ff:pay .	@NWW
ff:pay :	;?Sa
ff:pay by	S=C^
ff:pay date	G@Ne
ff:pay for	<^AL
ff:pay in	jGG6
ff:pay the	NW>M
ff:pay this	ILDa
ff:pay until	DGJa
ff:pay you	?HaM
ff:pay £	?aND
ff:payable .	B7Mj
ff:payable by	8E8n
ff:payable in	aSG=
ff:payable to	=@Kg
ff:payer :	FEMa
ff:payment .	I-Me
ff:payment :	;7Kq
ff:payment and	aGMF
ff:payment by	a=CD
ff:payment due	5HKn
ff:payment for	HEHa
ff:payment is	HaKD
ff:payment of	U:]K
ff:payment on	gMH;
ff:payment plan	hHC9
ff:payment {x}	<XHS
ff:payment £	a^J8
ff:penalty $	;G?i
ff:penalty is	W>JP
ff:penalty of	b:AE
ff:pensez à	GeJ9
ff:per month	f8F?
ff:per week	?cK>
ff:period .	@VLO
ff:period {x}	fAF=
ff:person .	V<CP
ff:person discount	BBMe
ff:phone by	ENCa
ff:photo id	T:a?
ff:pick up	7A>o
ff:pinch .	bIKA
ff:place .	?dFB
ff:place of	BGFa
ff:place on	dGF=
ff:plan .	9BAd
ff:plan carri	^XN=
ff:plann .	<FKf
ff:please !	]?2T
ff:please .	XQ8O
ff:please check	aAHC
ff:please clear	DX>Z
ff:please come	7=Bn
ff:please do	>HgC
ff:please don't	=HAf
ff:please have	XK^>
ff:please keep	R;FZ
ff:please leave	GBGc
ff:please pay	;SG]
ff:please sign	8S8g
ff:please take	=^FL
ff:please tear	>NNb
ff:please tell	>?VY
ff:plus tard	=QKa
ff:pm .	N;0h
ff:policy laps	[JH;
ff:policy number	CGNa
ff:policy period	>@Li
ff:post office	K:<a
ff:pour un	JP=U
ff:premium :	>]KG
ff:premium is	LaJ<
ff:previou balance	aDLD
ff:previou read	DBMf
ff:price $	>9Cj
ff:price .	A^>R
ff:price :	J7Mj
ff:price is	I@Mc
ff:primary account	H=Me
ff:prior to	YYM@
ff:proof of	=a<L
ff:provid .	aX>C
ff:public .	[aC:
ff:put in	W]^8
ff:put the	;U[E
ff:put your	?KYR
ff:que hacer	;GFd
ff:question ?	QA?]
ff:quiet word	cEC@
ff:r #	Z:4V
ff:r .	DIIa
ff:rabi #	?5dA
ff:rail £	BALe
ff:rate #	16Hv
ff:rate now	MbO>
ff:reach you	>FIe
ff:read #	DCMe
ff:read by	cKM?
ff:ready .	=[@X
ff:real tree	GFBc
ff:receiv .	F=^M
ff:receiv after	gKE:
ff:receiv from	@<Lk
ff:receiv with	>KJc
ff:receiv within	KaF?
ff:receiv {x}	27^R
ff:receive the	HFNa
ff:refund .	;dL@
ff:rely on	DI?b
ff:remain balance	:KNh
ff:remain £	[H^=
ff:reminder dated	@OMa
ff:rendez vous	>Y[@
ff:renew at	>jG9
ff:renew before	LaM@
ff:renew by	>aCI
ff:renew for	KaFA
ff:renew is	LgB;
ff:renew it	EdE?
ff:renew principal	5RKZ
ff:rent $	<WFO
ff:rent is	2>Nl
ff:rent stay	J?Id
ff:rent £	=[MJ
ff:reply to	E:Gh
ff:request .	E?Lc
ff:requir .	5BEp
ff:reserv .	ABEg
ff:reste dû	7LMi
ff:result :	ICHb
ff:return it	C9Jj
ff:return the	C7;h
ff:return to	>Z^=
ff:review {x}	aDIB
ff:right thing	I>Nc
ff:right to	]H@K
ff:ring road	E>Lc
ff:ring us	aZJ8
ff:roll over	>jG5
ff:room #	IAKd
ff:rota for	F?aO
ff:rs #	?=7i
ff:rs .	N_U>
ff:runs from	X<IV
ff:runs {x}	?BFd
ff:s #	GAGc
ff:s $	3TPS
ff:s .	<=Nd
ff:s :	HCKb
ff:salary #	CFLb
ff:saldo :	9JJi
ff:salutation distingué	RL=T
ff:same .	9BJh
ff:same account	>EGe
ff:same day	^QX:
ff:same term	I<Me
ff:sat {x}	;CWT
ff:saturday {x}	:ABl
ff:save #	Z9CR
ff:schedul for	9EKk
ff:search :	GECb
ff:seat #	5;TS
ff:second payment	iNI8
ff:see it	?YGO
ff:see the	XN8Q
ff:see you	7WVX
ff:sehr geehrte	A>Ad
ff:sehr geehrter	A=Bd
ff:sein .	YVH@
ff:selbst .	D=aQ
ff:sell you	BFLa
ff:send a	4QbG
ff:send anyth	aLN@
ff:send back	K=Gf
ff:send it	YO@J
ff:send money	9E[W
ff:send the	DM=^
ff:send us	e99O
ff:sepa mandat	cCF?
ff:sera reconduit	?LEZ
ff:server :	FHJb
ff:service {x}	?HAf
ff:session #	CL>h
ff:settl .	V<FX
ff:settl {x}	BMNa
ff:sex :	KEHa
ff:sgd #	?AGj
ff:shall be	U<AT
ff:shall we	2gIK
ff:share #	DBKd
ff:share of	cLO>
ff:she is	G^[;
ff:shed and	IbJ@
ff:short .	@VET
ff:short sleev	EEaA
ff:should be	3N;m
ff:should take	?T@X
ff:should we	AY_=
ff:should you	BaLB
ff:show the	CCNd
ff:show this	;DGg
ff:show up	<?Ef
ff:show week	DDIc
ff:si vous	RcI;
ff:sich bitte	W<KU
ff:sie #	AZ@J
ff:sie bitte	;^IQ
ff:sie den	WN<M
ff:sie die	>VIO
ff:sie es	ZYG:
ff:sie exmatrikuliert	W@JL
ff:sie nicht	AdGB
ff:sie rechtzeitig	L_K@
ff:sie uns	A<Kg
ff:sign .	3VSZ
ff:sign before	GFc>
ff:sign by	7<]Y
ff:sign up	:N?[
ff:signature .	B7^R
ff:since {x}	:W>R
ff:singapore #	FJIb
ff:single person	BBMe
ff:six .	FBLa
ff:six month	>jF;
ff:slot .	Y>AU
ff:slot on	KBKa
ff:smt .	I=Nc
ff:so don't	aFGJ
ff:so forget	HCJa
ff:so no	?<;k
ff:so noth	@^GE
ff:so that	8JKe
ff:so the	LANa
ff:so there's	=YHU
ff:so this	?DLd
ff:so we	<aDG
ff:so you	6Z@T
ff:so you're	BKJa
ff:so your	W>BW
ff:some hour	H]>J
ff:somebody over	LJaA
ff:soon .	6j7Q
ff:sorry !	<V@Z
ff:sorry for	S?CU
ff:sorry to	9eIF
ff:sort it	XB?O
ff:spend it	9BEh
ff:spätesten am	8PEa
ff:spätesten {x}	GENa
ff:st of	ZaM@
ff:stand .	?HCe
ff:standard rate	LaO@
ff:start :	HFMb
ff:start date	HFJb
ff:start on	a0<^
ff:start {x}	=O_M
ff:statu :	7F7l
ff:stay #	Da>I
ff:stay at	EDFc
ff:stay on	8mY9
ff:stay the	>ELf
ff:stay with	Ya@A
ff:steuer #	G8Ij
ff:still open	X[G@
ff:still to	EDKc
ff:still unpaid	eAL?
ff:stop on	13?v
ff:straight away	<ZZS
ff:street .	B@Db
ff:sufficient balance	lEM3
ff:sum assur	]aA:
ff:sum of	K;Nf
ff:sur votre	N?HZ
ff:surcharge £	DIJa
ff:swap it	:GId
ff:switch off	@eEI
ff:system .	>LaO
ff:t #	F>Je
ff:t .	BD;e
ff:table .	H<Ag
ff:take #	WbH7
ff:take away	AcMB
ff:take five	U_Z7
ff:take it	GGCe
ff:take place	dGF=
ff:take the	K_=N
ff:take your	XQ^>
ff:talk to	HdC>
ff:tan wei	ECIa
ff:tard le	=QKa
ff:tariff which	KdJ;
ff:tast is	fED;
ff:tax .	a<>F
ff:tax deduct	7GNk
ff:te doen	<8Ij
ff:tea .	fK2@
ff:tear up	7LNi
ff:tell the	;[KS
ff:ten instalment	=[KL
ff:ten work	;;ZT
ff:term #	47Gq
ff:term :	aMMA
ff:term so	CIEa
ff:th of	E:Jc
ff:than #	LaJA
ff:thank from	@JMa
ff:thank you	I7WY
ff:that .	Dc;C
ff:that date	dT](
ff:that day	_a>/
ff:that is	GEJd
ff:that it	aT@;
ff:that night	U_@>
ff:that the	@8@k
ff:that was	:?Hm
ff:that we	=<Eo
ff:that would	aTI?
ff:that you	<=Z^
ff:that you'd	@_CI
ff:that £	^@NO
ff:that's all	2KZa
ff:that's £	@H>h
ff:the #	La7J
ff:the $	A=El
ff:the above	=WFQ
ff:the account	h:B=
ff:the agreement	bGM@
ff:the annual	fKM:
ff:the back	[X:G
ff:the bailiff	aON?
ff:the balance	_X@A
ff:the bank	S6;a
ff:the best	68@m
ff:the bin	=<Ji
ff:the board	RB@[
ff:the boiler	?HdC
ff:the book	^3b<
ff:the bowl	DKLa
ff:the branch	:U@T
ff:the case	GGHa
ff:the charge	hGH8
ff:the coach	@GaC
ff:the committee	E?h>
ff:the company	DHBg
ff:the cost	AIJc
ff:the council	5Z?^
ff:the counter	P=ZU
ff:the country	JZ@L
ff:the date	7_IO
ff:the day	La6J
ff:the deposit	fDA?
ff:the desk	6gEE
ff:the director	?GLa
ff:the door	77cK
ff:the draft	iF<=
ff:the driver	;@]M
ff:the enclos	6P3e
ff:the end	3L=c
ff:the envelope	:BEg
ff:the even	EGCc
ff:the family	<QJa
ff:the fee	[/TK
ff:the file	aON?
ff:the first	VR)M
ff:the flower	EA?f
ff:the form	9XF_
ff:the free	AAEb
ff:the friday	aAJC
ff:the fridge	7>:k
ff:the full	AG<f
ff:the hall	?FZM
ff:the hear	EFIc
ff:the hospice	a:UA
ff:the hospital	MKaB
ff:the keys	Af>@
ff:the lads	aGDA
ff:the landlord	<J;d
ff:the last	eL6>
ff:the latest	9<XY
ff:the league	[ZG?
ff:the lease	;eB?
ff:the lift	@HC^
ff:the list	=FKc
ff:the lock	=aIP
ff:the lot	=K]J
ff:the monthly	AcMC
ff:the new	([HX
ff:the next	>W6a
ff:the night	bE<C
ff:the number	?Y@Y
ff:the office	9P9g
ff:the old	[N?L
ff:the one	a69H
ff:the original	FGJb
ff:the other	GaBC
ff:the pack	>VJX
ff:the payment	>CGg
ff:the period	AJOc
ff:the permit	F9Ya
ff:the plan	AEIa
ff:the policy	a8FM
ff:the price	<8An
ff:the public	?a?D
ff:the record	D?YW
ff:the remain	[D]?
ff:the reminder	@NMa
ff:the rest	cZD9
ff:the result	8DeH
ff:the right	V6Aa
ff:the road	HdL=
ff:the same	M<W[
ff:the school	_GW?
ff:the second	=?Bk
ff:the slip	Pa?C
ff:the sum	J>Nd
ff:the summer	GdB?
ff:the tax	d;;B
ff:the term	A?Hf
ff:the test	cYA8
ff:the unit	>ZIS
ff:the van	=JNd
ff:the wait	d[66
ff:the wash	>GFc
ff:the week	?Y8Y
ff:the yard	dJJ;
ff:the year	JT;[
ff:the {x}	aA7I
ff:them .	.[<g
ff:then .	Sa6A
ff:then and	]VB?
ff:then if	_UK<
ff:then you	TfL8
ff:there .	<WMZ
ff:there is	.F>k
ff:there'll be	<ADm
ff:there's a	<e=D
ff:there's no	,]aD
ff:they are	[6@g
ff:they can't	CIEa
ff:thing .	=8Al
ff:this book	B<8l
ff:this booklet	;A^H
ff:this card	[[E@
ff:this certificate	B5Dn
ff:this flyer	=FMb
ff:this is	6;Qi
ff:this letter	T6VX
ff:this month	k:;7
ff:this one	UT>K
ff:this summon	E?Fe
ff:this time	DC;g
ff:this up	6@On
ff:this week	I:Gg
ff:this year	>ZYF
ff:those who	]?9L
ff:three year	B>Af
ff:through :	9S@V
ff:through the	9I]N
ff:through {x}	Z4OR
ff:thu {x}	C9h=
ff:thur {x}	@H?f
ff:thursday {x}	W;9Y
ff:ticket bought	MQ[@
ff:tiene que	?II_
ff:till #	D;Ki
ff:till .	B?Id
ff:time #	AY?P
ff:time .	AP8e
ff:time :	??Ap
ff:time before	GAMa
ff:time of	GBJc
ff:time on	aGJA
ff:time to	=XKW
ff:to #	Aa&R
ff:to :	5DHo
ff:to a	aP9G
ff:to add	]=DJ
ff:to akela	VH@S
ff:to and	GAEc
ff:to any	aeB.
ff:to apply	@ZBR
ff:to avoid	fIH;
ff:to be	6KXZ
ff:to book	:7h?
ff:to cancel	@DXS
ff:to claim	FDFf
ff:to come	>ZCR
ff:to contact	>LNc
ff:to continue	CoJ2
ff:to date	?@Lf
ff:to do	U@6Y
ff:to eat	HD>c
ff:to extend	EaI@
ff:to find	:LUa
ff:to go	BV1a
ff:to have	Ra@D
ff:to keep	;{>)
ff:to late	bLN>
ff:to look	Lc=F
ff:to make	?HKf
ff:to month	9UAS
ff:to mr	S69c
ff:to our	EbNA
ff:to pay	B<Jd
ff:to previou	>IF^
ff:to put	FcL>
ff:to reach	<H]K
ff:to renew	BqG1
ff:to repay	?DLc
ff:to see	7lBL
ff:to sign	=X:R
ff:to stay	BoE2
ff:to stop	DcKA
ff:to the	c;KM
ff:to this	A9Ek
ff:to us	Ca<L
ff:to whom	DCJb
ff:to work	@aDO
ff:to you	HO7[
ff:to your	J--t
ff:to {x}	P%<d
ff:to £	ZH;K
ff:together with	[8G[
ff:told .	FELb
ff:toll $	BLBd
ff:tot en	X>DU
ff:total #	;<Im
ff:total $	C>Cd
ff:total a	BDHd
ff:total amount	hGK:
ff:total charg	CAHh
ff:tow cost	@_OE
ff:train on	OE;V
ff:transaction :	EGIa
ff:transaction history	BLMa
ff:transferable .	HdF?
ff:transferr from	J>Ob
ff:try your	@>Mf
ff:trésor public	iAG7
ff:turn away	aF@P
ff:turn up	;=]V
ff:two more	?cGB
ff:u hebt	G>Hd
ff:u het	bAAB
ff:u hoeft	>5Al
ff:uhr .	K8]J
ff:un an	<Q>X
ff:under the	ZK[?
ff:underwritten by	MgN:
ff:unit #	aD;N
ff:unles you	:eFC
ff:until #	DRa=
ff:until :	I:Kj
ff:until then	8<Dk
ff:until {x}	KI&a
ff:up !	>]<J
ff:up .	0XJa
ff:up and	;ZIT
ff:up at	E8Y]
ff:up before	a<KL
ff:up by	SL?Q
ff:up for	?JZO
ff:up front	AJJb
ff:up on	EGAf
ff:up the	N@G_
ff:up until	;?<l
ff:up {x}	dMJ=
ff:update your	bYA4
ff:us .	5[LV
ff:us :	N@Oa
ff:us a	iBW:
ff:us before	V]K>
ff:us for	EZa<
ff:us how	;MMe
ff:us know	7Y=^
ff:us that	HBNb
ff:use the	a;^F
ff:used #	;EKh
ff:used .	BEHb
ff:usual .	:JJf
ff:valid to	H<Jb
ff:van €	==Eh
ff:verbrauch #	:ACi
ff:verlängert sich	B^?F
ff:vers le	bLN>
ff:veuillez agréer	RL=T
ff:visa #	aKN?
ff:visit .	DBaG
ff:voice .	@FOa
ff:vom {x}	M9Da
ff:von #	>PDY
ff:vorauszahlungen #	B@Gf
ff:votre compte	;=Bj
ff:vous n'avez	H;Kd
ff:vous ne	AdA?
ff:vóór {x}	<9?m
ff:wage on	DCJa
ff:wait .	24Gn
ff:wait list	ba65
ff:want a	?@?e
ff:want it	_TD?
ff:want to	Ui?4
ff:ward #	@A]I
ff:warm up	YF_:
ff:was a	A=Gd
ff:was due	@DKh
ff:was to	CGJa
ff:was £	[F_9
ff:water $	HHJa
ff:water £	FBFa
ff:way .	CI@b
ff:we are	[_=<
ff:we ask	?C]M
ff:we can	W.3_
ff:we can't	OiN4
ff:we do	:dEA
ff:we don't	IlK5
ff:we had	?CRY
ff:we haven't	U;@Z
ff:we hold	3QFg
ff:we hope	4a<Z
ff:we look	B>Ae
ff:we may	[Z:C
ff:we must	=AJi
ff:we need	6aXC
ff:we take	b=NL
ff:we will	R49j
ff:we won't	Q@?_
ff:we would	;GIa
ff:we'd hate	PaG@
ff:we'd love	:NMf
ff:we'll charge	X:Ic
ff:we'll pay	?CUX
ff:we'll post	EFLb
ff:we'll put	JX=O
ff:we'll renew	M7Li
ff:we'll try	>EKe
ff:we'll write	E:Jh
ff:we've cancell	N@Ma
ff:we've got	_@Z<
ff:wear a	ST;V
ff:weather allow	VH9U
ff:website .	cU@<
ff:website and	<YDM
ff:wed {x}	@>Hk
ff:week #	JEKa
ff:week .	AW;T
ff:week :	C@Be
ff:week before	SS?O
ff:week from	LaM?
ff:week of	@UDW
ff:week start	EHFa
ff:wegwerfen .	?BHe
ff:well done	8@^Q
ff:well soon	<HFf
ff:wenn sie	GcG<
ff:went out	:>Vh
ff:werden sie	W@JL
ff:what you	QR>R
ff:whatever is	GaKC
ff:when i	iIK6
ff:when it	MG=^
ff:when you	5;V]
ff:whenever you	;@Ii
ff:whether you	KMDa
ff:while you	?ZBM
ff:whom it	DCJb
ff:will come	<T6W
ff:will leave	;ZHX
ff:will not	^l=/
ff:will only	<BKg
ff:will reach	BELb
ff:will ring	BCDe
ff:will show	=KNd
ff:will still	AcG@
ff:wilt u	>bEE
ff:wir .	@;[P
ff:wir am	>aUD
ff:wir bitten	?;Ef
ff:wir den	aWD=
ff:wish to	Aa<G
ff:wish you	[:aF
ff:with a	cQR:
ff:with by	JG?e
ff:with fine	bGI>
ff:with kind	ZJ@O
ff:with thank	4G9n
ff:with the	6DWa
ff:with this	b;Y9
ff:with you	9YC^
ff:with your	;:2r
ff:withdrawal #	BLJb
ff:within #	FE<e
ff:without a	:aQF
ff:without any	G;Lg
ff:without further	qGI/
ff:without it	=h[/
ff:without one	IbL=
ff:won't ask	=?Ke
ff:won't open	AdK<
ff:work .	9IJd
ff:work :	EAKd
ff:work again	E<Nh
ff:world book	H<Cf
ff:worth a	EK;^
ff:would love	aZG;
ff:writ by	G]^;
ff:write again	G?Kc
ff:write and	;MMe
ff:write to	aMGI
ff:wrong with	KAJa
ff:x #	;8Am
ff:x £	=AHg
ff:year #	???g
ff:year .	9X+Y
ff:year at	HaJ@
ff:year of	LaM?
ff:year £	V<?a
ff:you $	5LNk
ff:you .	TaD@
ff:you ?	k[@.
ff:you and	?:An
ff:you are	MN9X
ff:you ask	@@Kd
ff:you asked	<FGd
ff:you book	7OId
ff:you by	NW=M
ff:you can't	JbLC
ff:you do	=JS^
ff:you don't	.dTC
ff:you earn	V@FQ
ff:you for	/8aa
ff:you get	88Xk
ff:you go	2JEi
ff:you had	6=[R
ff:you have	173}
ff:you in	DM;_
ff:you let	cKH>
ff:you like	D:?g
ff:you must	ET@X
ff:you need	:[DY
ff:you needn't	?>Kh
ff:you now	DFLb
ff:you on	0CYa
ff:you owe	7DCm
ff:you paid	aSM<
ff:you ring	aa;:
ff:you said	a?KA
ff:you send	^[L;
ff:you should	8G>e
ff:you sign	7S?[
ff:you start	<XJ_
ff:you take	9L6e
ff:you tell	;8Dn
ff:you then	B>Ld
ff:you to	TL?P
ff:you told	M@Ma
ff:you used	BFHa
ff:you wait	8VBU
ff:you want	OP>S
ff:you will	JP@V
ff:you won't	ZO@J
ff:you write	CAMb
ff:you'd have	<e[5
ff:you'd like	<_EI
ff:you'd rather	59aZ
ff:you'll be	8JaI
ff:you'll get	:VJZ
ff:you'll need	GdW:
ff:you'll see	CENb
ff:you're all	=9Jj
ff:you're not	_G@A
ff:you're on	L]=L
ff:you've already	=GHb
ff:you've done	E?Ic
ff:you've paid	Z:A_
ff:your #	^T@D
ff:your .	P>FU
ff:your account	2T;a
ff:your addres	;aHO
ff:your badge	HfI:
ff:your balance	7YMV
ff:your bank	6UBa
ff:your borrow	?MMb
ff:your car	;YZI
ff:your check	bDCF
ff:your child	GBIa
ff:your contract	A>Kh
ff:your employment	IGIa
ff:your faithfully	cHL>
ff:your feet	?BaK
ff:your final	L8Nh
ff:your first	?<]N
ff:your id	GfI=
ff:your last	G:Ua
ff:your letter	=[NT
ff:your membership	;Y<V
ff:your money	<ZFY
ff:your monthly	TK@W
ff:your name	=Kf:
ff:your new	X8>a
ff:your number	W8@a
ff:your old	DiC7
ff:your ordinary	aGD@
ff:your own	;RVQ
ff:your passport	>CbB
ff:your payment	E?Ec
ff:your permanent	BGId
ff:your present	]:EM
ff:your right	=YJS
ff:your share	FDMc
ff:your ticket	?AbF
ff:your visa	>JLc
ff:your voice	@FOa
ff:yourself .	@:^P
ff:zolang de	?ABg
ff:zu .	aO>A
ff:zum {x}	P"<f
ff:zurück .	?<Hg
ff:zwei wochen	;EJf
ff:{x} !	9hV6
ff:{x} #	X,B[
ff:{x} $	a2=H
ff:{x} .	L8Ma
ff:{x} :	0<>v
ff:{x} ;	NNaD
ff:{x} ?	9FXa
ff:{x} a	D7:k
ff:{x} after	=DCd
ff:{x} all	>X7V
ff:{x} an	EFMa
ff:{x} and	%BJu
ff:{x} are	F?If
ff:{x} as	=^AJ
ff:{x} at	Q"Kd
ff:{x} auf	<?Ih
ff:{x} back	@CPW
ff:{x} bei	?OGZ
ff:{x} bring	YB8Z
ff:{x} et	;YJU
ff:{x} for	:[=Q
ff:{x} free	:CaP
ff:{x} from	9Y@_
ff:{x} home	?D^F
ff:{x} if	M=M[
ff:{x} im	R=YL
ff:{x} in	L]9J
ff:{x} interest	BGHa
ff:{x} is	8AWa
ff:{x} ist	?BGd
ff:{x} it	@FMd
ff:{x} late	0IDm
ff:{x} mon	EK=f
ff:{x} no	:7Aq
ff:{x} now	<JKe
ff:{x} on	6WZN
ff:{x} or	I-0m
ff:{x} page	9NOh
ff:{x} payment	1KKp
ff:{x} please	W::U
ff:{x} so	/OR]
ff:{x} through	Z>AO
ff:{x} to	^32T
ff:{x} und	BBIc
ff:{x} was	ZC^<
ff:{x} we'll	@ZIL
ff:{x} whether	N@<e
ff:{x} will	^>DK
ff:{x} with	6@Ek
ff:{x} y	G=Ff
ff:{x} you'll	?WIU
ff:{x} your	?YDS
ff:{x} {x}	AL4a
ff:{x} £	p.X1
ff:{x} à	a?EL
ff:{x} €	fAE>
ff:£ #	D9Rc
ff:à #	a]D:
ff:à défaut	gGK:
ff:à faire	D9Eh
ff:à la	,W:c
ff:überweisen sie	Z@AJ
ff:€ .	RJ<Q
ff:€ jusqu'au	aKHA
ff:₹ #	ICLc
first	7,,v
last	,V1x
n:!	KT5U
n:$	h><C
n:%	NY?J
n:.	NP;S
n:;	C"Kj
n:a	?HH_
n:aa	>?@g
n:aais	E@Ae
n:ab	G=;f
n:abc	<]CI
n:able	CfB<
n:ablesung	FCHa
n:abonará	<GFc
n:abonnement	@UAR
n:about	0BPd
n:above	F@Fc
n:abrechnungszeitraum	C<Ai
n:abschlag	QF@V
n:abzug	aEEA
n:accept	a8a9
n:acces	9l>6
n:accident	:8Al
n:accommodation	;WIX
n:account	V<>V
n:active	>b=B
n:activity	?>Df
n:actual	EFHc
n:added	)<?w
n:addres	:2Pf
n:admission	>?:h
n:admit	7^<H
n:admitt	;7Bm
n:adult	H_<Q
n:af	AaDC
n:after	G_4J
n:again	M%VZ
n:agent	K8RX
n:agm	G5-f
n:agre	EP6[
n:agreement	@O<a
n:ahead	a6RI
n:aid	@:UV
n:airport	HCJa
n:al	N3XP
n:all	dB)L
n:allow	LM:R
n:also	aVF8
n:amount	a=6H
n:ams	GDEe
n:an	5PTV
n:angebot	@;@d
n:angegeben	BGGa
n:anna	EEKb
n:annual	A2[U
n:another	JS8V
n:answer	+:9s
n:any	W1QT
n:anyone	@ECb
n:appeal	*8[U
n:appear	5A@p
n:appli	@WLO
n:application	30Qd
n:apply	:;;m
n:appointment	/S8_
n:approv	3L@f
n:apr	Y>@N
n:aprè	=gB9
n:are	bFKG
n:around	3C-q
n:arrear	JB@]
n:arriv	E26n
n:arrival	<56r
n:arrive	?GBe
n:as	-NFg
n:aside	[T@;
n:ask	<?aR
n:asked	D53g
n:asking	:JHf
n:assembly	@@@i
n:assess	BJKc
n:assessment	N3K_
n:assurance	Aa>A
n:at	G<>j
n:attend	GGBb
n:auction	5?An
n:auf	>@V]
n:australia	@PE^
n:auszahlung	0@@q
n:authoris	HdJ<
n:auto	]XH>
n:automatic	W;JO
n:automatically	R4I^
n:available	/O:a
n:avez	V@V6
n:avis	D?=c
n:avise	>Bd<
n:award	TE4Y
n:b	>WCR
n:baby	J7-h
n:back	F2_S
n:balance	VB4X
n:ballot	9@YZ
n:banco	eIJ:
n:bank	X#IS
n:bar	8DEj
n:bath	EbDE
n:bay	CDbB
n:becom	_@LS
n:bedrag	[6-S
n:bedroom	ACKb
n:been	Q>F[
n:before	?Q_M
n:befristet	<U4T
n:began	86>o
n:begin	2"-~
n:beginn	C4=i
n:beginner	IC@d
n:beginnt	D<Ed
n:begun	@]IK
n:behandlung	@BKh
n:behind	1ST[
n:bei	PN7S
n:beim	XH@P
n:being	NY9L
n:below	O@TQ
n:bescheid	;DDe
n:best	?I>]
n:bestellen	DDEa
n:betaal	cCB=
n:betaaldatum	U=AN
n:betal	=ADd
n:betalen	d?<@
n:betrag	X:9Q
n:between	6?Ax
n:beyond	9fA@
n:bike	RH<T
n:bill	<:9u
n:birth	E@Em
n:bis	IW]?
n:biscuit	@XJU
n:bitte	_.b&
n:bizdate	EFIa
n:block	?8_P
n:blood	67XV
n:board	),b]
n:boiler	CAAd
n:bond	HN;[
n:bonu	=U[E
n:book	>S?a
n:booking	?@:k
n:booster	?<d?
n:born	76:w
n:both	WD;W
n:bought	352w
n:box	;L-h
n:branch	G;^N
n:break	Q?aA
n:bremen	BEFa
n:bring	T:4Y
n:broadband	9YI[
n:brought	;F]K
n:buchen	dIM;
n:build	>;Ee
n:built	B9Gf
n:bulb	=IGf
n:busines	aL>H
n:but	^]6=
n:buy	@??c
n:by	XCd;
n:c	M@SR
n:caduca	-a<J
n:cake	N<BZ
n:calendar	b=DB
n:california	DB@b
n:came	K3:i
n:camp	29h@
n:can	D-Ua
n:can't	6[;T
n:canada	KY6R
n:cancel	<Rb2
n:cancell	1QW]
n:care	M=;]
n:cargo	Z@=J
n:carri	/O2]
n:cash	U:3X
n:cashier	?>;m
n:ceas	@kA5
n:cease	7c@B
n:centre	=AXV
n:ceremony	::[R
n:certificate	6SLS
n:chang	NC-_
n:change	9AXX
n:charg	d(>M
n:charge	W-LX
n:check	]a"F
n:chequ	fJL:
n:child	aBQ@
n:child's	>CBf
n:chk	FGDd
n:choic	=;k8
n:choir	<]EL
n:choose	=[_9
n:christma	C44j
n:city	EHEa
n:claim	Q8QV
n:class	?>@h
n:clean	@L=a
n:clear	b);O
n:client	[@?I
n:clinic	.BZW
n:clock	3A_a
n:clos	PN@S
n:close	GQg>
n:clubhouse	T>CU
n:co	9SXP
n:coach	Y@:R
n:code	FK/]
n:collect	j&EE
n:collection	cH:@
n:college	Ba@A
n:columbu	CCDa
n:com	UV@H
n:come	JF5b
n:coming	K09b
n:commenc	33@q
n:commence	?*Cx
n:commencement	?8Dh
n:commission	@C@b
n:commissioner	@=_L
n:committee	XE8R
n:company	7TE^
n:complaint	@B>f
n:complet	1W8_
n:complete	:NSX
n:completion	X@BO
n:compte	U>WH
n:compteur	@ACc
n:con	;BEd
n:concert	B;/j
n:conclud	3q:4
n:conferr	?=<g
n:confidential	>:;f
n:confirm	G.eE
n:constaté	?IId
n:continu	<R?Y
n:contract	+Z2U
n:contribution	T68a
n:contrôle	A<Ce
n:cook	A>]K
n:copy	6MJ_
n:corolla	?RGV
n:corporate	CCDa
n:correct	:CDe
n:cost	<=ZZ
n:cottage	DCLd
n:council	@R>[
n:count	B7Pd
n:county	FD@_
n:coupon	6,@u
n:courier	=DEe
n:course	5B9k
n:cover	;d1I
n:coverage	1V8T
n:cr	=MMa
n:creat	ABCa
n:credit	5Q,h
n:cros	BJJa
n:cross	@KLb
n:crown	@@cA
n:cs	BEIg
n:cuenta	a@BB
n:customer	G;Kb
n:cut	e17N
n:cycle	9:Gk
n:d	0X7Q
n:d'ici	d<Y3
n:da	T39]
n:dagteken	<<Ak
n:daily	B97j
n:dan	:V]9
n:dance	@ACa
n:dann	?@_F
n:das	OK;V
n:dat	a:SB
n:data	:>7k
n:date	QH?Z
n:dated	I:9j
n:datum	86?u
n:daughter's	:NKa
n:day	SO?P
n:days	aW:B
n:dd	P:@a
n:de	O=GY
n:deadline	X-a>
n:deal	1^AP
n:debit	r%G;
n:december	?DJe
n:decide	<?;f
n:decision	1:Md
n:declaration	;O]L
n:deduction	o:B6
n:deed	<B:g
n:delinquent	c3@D
n:deliver	/2ZX
n:deliveri	?EIb
n:delivery	8L+i
n:dem	OQ9Q
n:den	K5G_
n:dep	?ILb
n:depart	B@Cl
n:department	;=[W
n:departure	E>=h
n:deposit	A:Ne
n:des	UW1H
n:description	=JKa
n:detail	%RbO
n:devolución	79]L
n:did	47Do
n:didn't	=<Ah
n:die	J4?m
n:died	EFGa
n:dienstag	^?S>
n:dies	JjF6
n:digital	H?Fb
n:dinner	@BWW
n:direct	C5Nb
n:disappear	4_ZB
n:discharg	]3;]
n:discharge	Z46V
n:dishwasher	C>Kc
n:district	4I8l
n:dit	WA:R
n:dividend	>HHa
n:do	]=RD
n:dob	929v
n:document	>>R^
n:does	a?@M
n:dollar	N>E_
n:donation	=@7k
n:door	<(5z
n:dose	*3bO
n:dr	N::a
n:draft	L5;^
n:draw	*25~
n:driv	4;cQ
n:drive	1aJI
n:driver	WGa=
n:drop	F<_L
n:dropp	C@Hf
n:dt	gD?:
n:du	6KO]
n:due	a:f:
n:délivré	I5Kk
n:día	@S@a
n:each	Q8:W
n:earlier	F[[5
n:earliest	:FYO
n:early	39>q
n:earn	D>Ce
n:east	?GGd
n:easter	6@Ta
n:eat	T>A]
n:edition	ADEd
n:ee	@C@g
n:eerste	>JKd
n:effect	1_.S
n:effective	F==d
n:eft	8HGj
n:eight	BEFd
n:einddatum	Al=2
n:einlösbar	:a;J
n:einspruch	DCd<
n:el	IP'Y
n:election	IEBa
n:electric	XF>O
n:electricity	.SSW
n:email	<>a^
n:emergency	CFIa
n:emisión	<A?f
n:empiezan	EBBb
n:employment	C>Fe
n:empty	J/Oa
n:enclos	?FNX
n:end	4h,J
n:ended	'J4h
n:endet	Fe(B
n:ending	La7G
n:ends	"h6I
n:energy	a89I
n:engineer	4;>n
n:enrol	=BRa
n:enter	AP;[
n:entre	CJ=e
n:entro	YU],
n:entry	XP4M
n:envelop	6CDi
n:envelope	eJR8
n:er	WT>G
n:erfolgt	:EFf
n:erhalten	:?>f
n:erlischt	AhE7
n:est	YW5H
n:estimat	7FSY
n:et	G3[S
n:eur	U<6V
n:euro	P2;a
n:even	R5C]
n:event	BAaI
n:ever	@YFO
n:every	@3[]
n:everyone	;;?j
n:everyth	?=Bh
n:exam	,5eS
n:examin	A:Gd
n:examination	14bY
n:exchang	=<Af
n:exchange	<=Bm
n:exercis	A>Bh
n:exhibit	A=Ce
n:exigible	e;G?
n:exp	*f/E
n:expect	Z@.S
n:expir	,q(@
n:expiration	3~6"
n:expire	4nR3
n:expiry	"|0.
n:extend	;a@G
n:extension	I?La
n:extra	0>Vj
n:extraction	FEKa
n:eye	>8dK
n:f	GN<Z
n:faciliti	AI;c
n:facture	7:@n
n:factuurdatum	=@Ac
n:fahrzeug	?S;[
n:fail	9?Fk
n:fair	>JZQ
n:faire	T[B>
n:fait	>:;l
n:fall	a=/K
n:family	FEFa
n:far	7b>Q
n:fare	=MH_
n:farm	DI@_
n:faro	J>Df
n:fast	;?=h
n:february	aIEC
n:fecha	S?UK
n:fee	a,"V
n:fees	n5<9
n:fell	G<>a
n:fermée	AEIa
n:fernfest	?<f:
n:fetch	@Yb@
n:figur	=HUY
n:file	R@ST
n:filed	;4eJ
n:filing	5:j9
n:fill	R8:[
n:fin	HW)O
n:final	UN)P
n:financial	BBIe
n:findet	AEBd
n:fine	X04Q
n:finish	"k"S
n:fire	@P8a
n:first	U"C^
n:fiscal	CAIc
n:fit	3U=a
n:fitt	E00l
n:fitter	S?HY
n:five	RF@U
n:fix	Yb=8
n:fixed	>X2R
n:flat	-S3_
n:flight	95:t
n:fly	/V^N
n:flying	V:<U
n:follow	M1/^
n:food	9BBj
n:for	H4Ob
n:force	1^/N
n:form	H)hA
n:fortnight	P=TQ
n:forward	6>[a
n:four	BK3d
n:fr	?BcA
n:free	:HAc
n:freiburg	EAEa
n:fri	Z)_;
n:frist	f:>?
n:from	=@4r
n:front	bDBC
n:fund	SW,O
n:funeral	<@>e
n:fällig	QHe4
n:fälligkeit	V?BQ
n:fälligkeiten	dHI=
n:für	T16X
n:g	:.Aq
n:gala	LC?_
n:game	5CBl
n:gaps	?CFb
n:garage	PT<Q
n:garden	;M6_
n:gas	M4Wa
n:gate	VU;J
n:gave	P=@Z
n:geb	EBGc
n:geboren	>9@k
n:geldig	7Y8O
n:generat	?A=j
n:gets	^E<H
n:gett	<IaK
n:gibt	A?UZ
n:gift	K<;a
n:gilt	PU4Q
n:give	_?/R
n:given	M?"g
n:go	^D"U
n:goes	WY,H
n:gold	C@Ac
n:gone	+V6^
n:good	?^&P
n:goodbye	7]CN
n:got	P7RV
n:graag	Z8^A
n:grace	mC:*
n:grant	CD7c
n:green	9[XF
n:grove	JFIa
n:gst	IJCc
n:guarante	7i=<
n:gutschrift	<@?g
n:gym	YgF7
n:gültig	0Z,S
n:h	PN3U
n:had	U,CZ
n:half	_)NL
n:hall	,KRc
n:hamburg	E?Be
n:hand	J7P]
n:happen	m>C4
n:harbour	?QCY
n:hat	FV;V
n:have	a]C<
n:he'll	PA<X
n:head	BGJa
n:health	Q@dG
n:hear	K+ZV
n:heard	FBLa
n:hedge	=96o
n:held	a.0O
n:her	K,RZ
n:here	[O,P
n:hereof	W=GY
n:hexavalent	?H>g
n:high	CIIa
n:him	=5V^
n:hire	JM<V
n:his	Z/IR
n:history	7A?m
n:holiday	KE4]
n:home	=<Mf
n:honour	WU<E
n:hospice	8@^I
n:hot	<X>O
n:hotel	>;Ta
n:hour	C<Kf
n:house	QQ;R
n:hrs	9OaH
n:hygienist	B@ZN
n:i	JM4Z
n:i'm	5ABj
n:i've	]>EK
n:ich	a;>M
n:id	<Ua?
n:ie	;<<k
n:if	U4UO
n:ignore	2BGm
n:ihn	[Z:=
n:ihnen	:9?m
n:ihr	3c1N
n:ihrer	G>Ec
n:ii	?@Ed
n:ill	:IVY
n:impos	?ABf
n:in	@@Pb
n:inc	CCCc
n:inception	@:Bh
n:income	9CaT
n:increase	;ELg
n:information	a;JG
n:inspect	:9@l
n:inspection	2<Z[
n:install	>>Aj
n:instalment	d-5F
n:insur	1Q6^
n:insurance	(L4b
n:interest	DJ>_
n:internet	IC@a
n:interview	?7cE
n:into	3M>f
n:inv	=EHf
n:invoice	B05k
n:iss	B9Ei
n:issu	+/:~
n:issue	BK3b
n:it'll	_SB>
n:it's	ViI3
n:itself	S>:W
n:jab	@;]a
n:jan	Z;AL
n:january	SG:T
n:je	4X_E
n:joan	O@ZK
n:job	IBGa
n:join	11<w
n:jour	S=Ca
n:journey	A_=K
n:judg	ACBh
n:junta	CFIa
n:just	J1Za
n:k	6_;I
n:kann	EBc<
n:key	^f:)
n:keys	:bBJ
n:kindly	]Ac.
n:know	)ab*
n:kommt	=>:h
n:komt	];WA
n:kowalchuk	G@I^
n:krijgt	:<Cf
n:ksh	c<9C
n:kwh	?aII
n:können	?XY;
n:kündigung	4e9G
n:l	AECg
n:l'échéance	X@IO
n:la	RL5W
n:laatste	FCEa
n:lake	D@Db
n:land	T58c
n:landlord	_G8J
n:laps	+m3=
n:lapse	5f<>
n:las	CA?d
n:last	MQ"Y
n:late	RF-W
n:latest	o6Q2
n:launch	>:Hi
n:leaflet	G>Ib
n:league	8CEi
n:lease	DP6Y
n:least	aD:N
n:leave	?I*m
n:lectur	?JKb
n:left	2W0e
n:leistungsdatum	<BHg
n:les	_D=H
n:lesson	PJ"Z
n:let	AVc3
n:letter	W1MQ
n:letzte	cBF>
n:letzter	_G;<
n:level	A^>I
n:levy	>KNd
n:lhr	E?m4
n:library	NUa>
n:licence	;f4D
n:licens	9bNB
n:lieu	;9SZ
n:lift	K=7_
n:like	eTV-
n:limit	S;?X
n:limite	iN?4
n:line	4GJ^
n:lis	E?m4
n:list	<CTY
n:live	B9Eh
n:llu	aADA
n:load	N?;a
n:lock	/Rj,
n:lodg	@4Pd
n:lodge	V6@[
n:longer	LaN=
n:look	K.TZ
n:loopt	6[0O
n:loss	<@Eh
n:lost	9^BO
n:lot	Z>>T
n:low	C@Db
n:lump	@FOa
n:lunch	@DEa
n:läuft	7a8E
n:límite	d@B>
n:m	9d0F
n:machine	>KJZ
n:made	3/Rq
n:mahnung	CBHa
n:mail	"POf
n:maintenance	<?Ih
n:make	aJ%R
n:man	SF>S
n:management	[<WD
n:manager	C@Ca
n:manufacturer's	K7Kh
n:mar	U<=R
n:marri	B@@d
n:mart	@>=f
n:match	4;8q
n:matur	TZ;C
n:maturity	@n56
n:mckinnon	CCDa
n:me	a/MM
n:mean	RB]=
n:meet	N3"i
n:member	LT3Q
n:membership	,d8G
n:menu	<86p
n:meter	97In
n:mid	KDHb
n:midnight	Na-E
n:mile	=aFD
n:mill	[[E;
n:minimum	HaDM
n:minut	>>?g
n:minute	EIaB
n:mir	^ER<
n:mise	=B?g
n:miss	G1P_
n:moira	>K=Y
n:mon	O,k?
n:monday	R:VQ
n:money	q<%<
n:month	SO2Q
n:monthly	d;7B
n:more	8SNa
n:morn	X@=N
n:mortgage	*YA]
n:mot	3g2P
n:move	EE?a
n:moved	+Ba^
n:mr	L+La
n:mrs	4:Qg
n:mulhearne	<=Di
n:mum	>BHe
n:muss	]S=A
n:my	a0OU
n:möglich	<WPO
n:n	=CFj
n:nach	VR[9
n:nacimiento	DDBa
n:name	9OaL
n:namely	bLI@
n:natural	KbH>
n:ne	>BDd
n:net	c9=B
n:new	LO-Y
n:next	R[S9
n:nicht	R[4L
n:niet	7_>S
n:noch	?aDN
n:nominat	:JKg
n:non	UC?P
n:normal	]@DI
n:normally	@?<e
n:northbound	?HGe
n:not	FK=a
n:notary	JiI9
n:noth	@,4m
n:notic	@F@b
n:notice	"]'r
n:nr	;3Fq
n:number	R0h:
n:nur	/K1g
n:nächste	1L^F
n:nämlich	[]J7
n:née	FAEa
n:o	FG=a
n:oe	CHKa
n:of	B>?m
n:off	Ma>C
n:offence	3<Cn
n:offer	/%Tw
n:officer	;QaK
n:ohne	aEEA
n:old	B>7k
n:on	NF@a
n:once	4dUF
n:one	V<6a
n:one's	3=<n
n:online	P0aD
n:only	"ZQW
n:op	FO>X
n:open	52Rj
n:openstaande	SE?U
n:operation	YA>a
n:opt	F@aK
n:orchard	>JCe
n:ord	GJJa
n:order	>G6i
n:ordinary	<:Jm
n:original	<:>k
n:originally	8KJg
n:other	I:TY
n:our	Z<DR
n:out	5h#V
n:outstand	eBF<
n:outward	BD:h
n:over	/_"a
n:overdraft	HGLa
n:overdue	CLMa
n:owe	a8<L
n:own	?:XZ
n:owner	V=9Z
n:p	>We<
n:pack	;HZP
n:package	Pg@6
n:paga	p<:1
n:pago	P79Y
n:paid	SM/V
n:paiement	aCIB
n:paper	863t
n:par	]Q7G
n:para	+Lae
n:parade	?=Bf
n:parcel	X=FT
n:parent	OM/V
n:parish	aD;V
n:park	.JaN
n:part	g0;F
n:partir	T?@W
n:party	?80l
n:pass	,H.h
n:passport	1BQc
n:password	BH@a
n:past	[X;A
n:pate	HA?e
n:patient	=T=Z
n:pay	p/+E
n:payable	i&,E
n:payer	RN8P
n:payez	^>CJ
n:paying	[<<K
n:payment	g",R
n:payroll	5@Sk
n:pays	Z66Q
n:penalty	d;9D
n:pencill	AI:i
n:pension	Q>9a
n:people	@ICa
n:per	LL?X
n:period	AH@d
n:periode	E=Ih
n:periodo	/9Cz
n:person	DIJa
n:personal	?C@b
n:pfizer	?C<e
n:phone	P1=h
n:photo	T?AZ
n:piano	[>>M
n:pick	4.ac
n:plac	%2]a
n:place	BQ&a
n:plann	P6>a
n:play	1U8W
n:plot	9X>Q
n:pls	mE@3
n:point	81Z[
n:policy	+Z3V
n:poll	@><e
n:pool	BN=Z
n:por	Z8ZH
n:port	>K9^
n:portal	76fJ
n:portrait	AB=e
n:pos	EFJb
n:position	?XGS
n:post	R(Ca
n:postmark	^72N
n:potato	CGCa
n:pour	X5YC
n:power	=<Bh
n:pre	AAbD
n:premis	5i=@
n:premium	MO9V
n:prend	>[?J
n:prepar	88<t
n:present	Mk=9
n:previou	66Cr
n:pric	:1;q
n:price	M=+e
n:print	BF;b
n:printemp	@@[N
n:prior	N@Ka
n:pro	6LEa
n:process	:6Bm
n:prochain	K:b@
n:produc	@GLe
n:project	U=DY
n:promis	f=<?
n:promotion	A3Im
n:property	X3:[
n:protect	6i7>
n:protection	Y_E9
n:prélevé	eFJ:
n:prélèvement	[?DM
n:próxima	<[?N
n:public	=EGf
n:publish	@AHc
n:pump	N8SS
n:pupil	EKKa
n:purchas	1J?f
n:purchase	2NFf
n:purchaser	gAD<
n:put	_K7P
n:période	A:Ll
n:q	BA=i
n:quarter	U.9a
n:quarterly	9ZFV
n:que	^9U=
n:questionnaire	?@h9
n:quid	a?9M
n:quimper	FCFa
n:quotation	E>Id
n:quote	;8Dj
n:r	><1k
n:rabi	:I_G
n:race	7DEi
n:railcard	MjI6
n:rais	5EIm
n:ran	?0Co
n:rate	SV2L
n:rawcliffe	EGGa
n:rd	N<;[
n:reach	]N;L
n:read	(HNc
n:ready	>0*p
n:real	dIG=
n:receipt	/4Ll
n:receiv	43Dw
n:receive	NZ6Q
n:rechnungsbetrag	EF?a
n:rechnungsdatum	7ACi
n:reconfirm	Fa=G
n:record	OG1^
n:redeem	AM4a
n:reduc	NaK@
n:refresh	Bg<8
n:refresher	7W<V
n:refund	*;Cw
n:reg	=A;l
n:register	75^a
n:registration	CT9V
n:rego	;l:5
n:rehearsal	8AR_
n:reiseversicherung	@V>P
n:releas	H7B_
n:relevé	7;6n
n:remain	D^:K
n:reminder	9E>j
n:remit	j12H
n:ren	=WDO
n:rendre	O5g3
n:renew	OQ5T
n:renewal	"X.Z
n:rent	S>KR
n:rental	VgD6
n:reopen	=:>i
n:repair	2Z:T
n:repay	EGJa
n:repayment	h87?
n:replac	8W9a
n:replacement	]<LH
n:reply	*4Sa
n:report	K<?e
n:request	=5bP
n:requir	Ye29
n:reserve	;A=i
n:resident	ACEb
n:resolv	<JKg
n:respond	??>c
n:rest	QO3W
n:restart	8E?l
n:result	?<>j
n:resume	BCBd
n:retir	B>Cf
n:return	"0lV
n:rev	A>@f
n:revenue	R>=X
n:review	&.Up
n:reçu	3GDl
n:reçue	<a?M
n:right	O/YV
n:ring	H6_L
n:road	?Y2S
n:roll	@?aK
n:roof	5HXS
n:room	U<UK
n:rosslare	KGCb
n:rota	8@Kb
n:round	[9ML
n:row	>RHT
n:rs	V84S
n:runs	AX(S
n:régler	f8;B
n:s	,gLD
n:sail	C^<E
n:salary	M8D[
n:saldo	AEEd
n:sale	/';~
n:same	X;WF
n:sampl	C?;d
n:sample	GHBc
n:sans	QVa8
n:sat	J"bI
n:saturday	[4[C
n:save	>JKb
n:saver	?aDH
n:saving	N4=_
n:saw	B;Gg
n:say	a>X9
n:says	CW)V
n:scaffold	B@Kc
n:scan	;9Q_
n:schedul	c42F
n:school	M"?l
n:screen	?OZK
n:scrutineer	:<k6
n:se	"S-e
n:seal	=?SY
n:season	"HOb
n:second	k2+C
n:secretary	?Ma@
n:section	@ZY@
n:security	Q=?a
n:see	C@3d
n:seed	;A8g
n:seen	F<<g
n:seit	73=o
n:send	U<DW
n:senior	:L@a
n:sent	+5Ns
n:sera	V88U
n:seront	;FAg
n:serv	92<t
n:servic	0ELf
n:service	+KHb
n:será	;T@T
n:session	H1[N
n:set	S33a
n:settl	U'3b
n:settle	p548
n:settlement	oBE2
n:sgd	BKKa
n:shall	Ea9J
n:shar	9>^Q
n:shed	9XVY
n:sheet	7BWd
n:shift	NR;U
n:ship	[1<M
n:shoe	:E]P
n:shop	HR4^
n:should	:J+p
n:shout	CDd;
n:show	L>5c
n:shown	GEDa
n:showroom	I?Lb
n:shut	<SLS
n:si	];7P
n:sich	=GcB
n:side	59<o
n:sign	6EGg
n:signature	1PLV
n:signé	=C]L
n:since	("0~
n:sind	X9WI
n:singapore	=BbC
n:sit	S:Ea
n:site	=HCc
n:sits	=E9h
n:six	]<QD
n:skip	?DS[
n:slot	7=Oa
n:small	9@Ch
n:so	f@M@
n:soit	g8T5
n:sold	6;3p
n:solde	?CHb
n:solicitor	A@@b
n:some	BC>g
n:someth	:]SA
n:somit	Lc@?
n:son	=WAU
n:sonntag	@A@e
n:sorry	[=?L
n:sort	a?:R
n:space	GgG:
n:spare	:<;i
n:special	C>Le
n:specimen	?=?c
n:spend	0fCL
n:spent	Ro9+
n:sport	=CCe
n:spring	F<Fg
n:spätesten	Ta?F
n:staat	4C?l
n:staff	6?Pc
n:stairlift	>UCQ
n:stamp	b7>E
n:stand	A@/h
n:standard	DEHa
n:start	@9Oe
n:statement	=:Co
n:station	3KZW
n:stay	'W(^
n:step	JBaE
n:sticker	?R>V
n:still	c)ZG
n:stitch	@IGc
n:stop	?t"9
n:stor	GIGa
n:storage	9:Vh
n:straight	?JMc
n:street	-,Tj
n:strike	IAIb
n:student	00>w
n:studio	@HBa
n:study	HcG?
n:su	OK4U
n:submitt	H9[O
n:subscription	]aA5
n:such	U?FS
n:sum	e<BB
n:summary	7?Il
n:summer	=2aY
n:summon	>E^S
n:sun	:4bI
n:sunday	Z*UR
n:supper	5<Ng
n:supply	DDJb
n:support	>K?_
n:sur	]B:F
n:surcharge	dCG<
n:surgery	UA:U
n:suspend	9HBd
n:switch	3ZBR
n:t	@EB^
n:table	M=8d
n:tablet	<NaD
n:tag	7aDQ
n:tagen	W?DP
n:take	]:%X
n:talk	;CAd
n:tank	4=Sa
n:tariff	=Z=M
n:tast	:G?h
n:tax	LW0O
n:te	d4/M
n:tea	L;BZ
n:teacher	A9YU
n:team	?_c4
n:technician	<<?h
n:telephone	7<>j
n:tell	)ai"
n:ten	7EEj
n:tenancy	7A;h
n:tenant	1aUJ
n:term	/FAl
n:termin	6==l
n:termina	OS:O
n:terminat	0v43
n:terminate	:kU5
n:terrace	:?VT
n:test	&HHi
n:text	@?N^
n:th	X@@P
n:thank	>IEc
n:that's	pL1-
n:the	M>YT
n:their	N3Aa
n:them	<TXL
n:then	J64h
n:there	5W3b
n:they	4i5>
n:they're	Z[=@
n:third	PE<W
n:this	V"Fa
n:those	F<Ra
n:three	cJ<A
n:through	:f&M
n:thru	1_5L
n:thu	;7YX
n:thur	K74b
n:thursday	Z6RL
n:ticket	2YKP
n:tiene	0X@O
n:til	<aAO
n:till	PZ=F
n:time	_6AQ
n:timetable	:3;p
n:tine	JGIa
n:title	EBDf
n:to	?^KO
n:today	;>Gj
n:tomorrow	]?<Q
n:took	=:7j
n:top	MN7X
n:tot	<NJY
n:total	X8?Q
n:tournoi	::?h
n:toward	<_^=
n:town	VB:V
n:trade	@CGa
n:train	DK@a
n:transaction	R;>[
n:transfer	UC/W
n:travel	LS-P
n:treasurer	_;:M
n:trial	2M=a
n:trip	//7x
n:trout	N8?d
n:truck	;:Cf
n:truste	>FAd
n:try	_<>I
n:tue	9;fB
n:tues	b8[?
n:tuesday	N)aO
n:turn	BE8f
n:two	QW=P
n:typed	EEAd
n:u	cM?A
n:uiterlijk	aBX8
n:uiterste	S=AP
n:um	gB;A
n:und	=7@m
n:under	3P:e
n:unit	2[FY
n:university	?SHV
n:unles	aIE@
n:unpaid	_/7M
n:uns	6]V;
n:unser	GB?c
n:until	:dHI
n:updat	;KD_
n:update	b9DI
n:upto	^a:8
n:usage	D>Df
n:usd	aLKB
n:use	;g:L
n:used	+b6S
n:using	5a;T
n:usted	bI=H
n:usual	Y@EM
n:utrecht	@;@g
n:uw	.cPA
n:v	06Y_
n:va	:LYL
n:vacat	6g:B
n:vaccination	4FaP
n:valable	8V5X
n:valid	/a5M
n:validity	,i*?
n:validité	<f<=
n:valuation	8:TZ
n:value	/3_Y
n:vat	BIKa
n:vehicle	Ba>H
n:vence	Vk:.
n:vencimiento	][C;
n:verloopt	8a8F
n:vers	==WY
n:versammlung	IM@a
n:versement	RA8W
n:versé	<DCh
n:vertrag	:aAI
n:view	B<?g
n:vigor	;N:Z
n:village	;=UY
n:virement	?GJa
n:visit	B?Ke
n:void	5k;>
n:vom	8>=s
n:von	hZH0
n:voor	RLa8
n:vor	T;?U
n:voraussichtlich	:DJi
n:vos	8::l
n:vote	9E_S
n:votre	K/J^
n:vous	M%[W
n:válida	6Z:P
n:vóór	>Ug4
n:w	O<ZM
n:wage	O49[
n:wait	e8TA
n:walk	E>Ch
n:wallet	TD@Z
n:want	g"FD
n:war	X@EN
n:ward	:9@l
n:warehouse	CHFb
n:warranty	=a3G
n:was	0+A~
n:wash	>X:Z
n:water	38An
n:way	8>Fl
n:we	Z;LN
n:we'll	O>SQ
n:we're	HV3V
n:wed	S1g;
n:wedd	[:WG
n:wednesday	V=TJ
n:weds	S>_B
n:weekend	C9Hi
n:well	Oa@J
n:went	44Es
n:were	I>@a
n:what	O>_G
n:which	S>cI
n:who	C.Ua
n:will	ES=Z
n:wind	:X?O
n:window	Q;3a
n:windscreen	DkA5
n:winter	65?q
n:wiped	9aEO
n:wir	PK1W
n:wird	BK0a
n:withdrawal	_=HE
n:within	T82Z
n:without	b.UN
n:won't	6S@a
n:wordt	V2<[
n:work	-WKT
n:workshop	L=Ic
n:world	DF@a
n:worm	B<YS
n:would	2,-z
n:writ	5aV5
n:write	9Ck8
n:wrote	@IL_
n:wurde	@;Gf
n:wurden	?FAf
n:x	DJLa
n:xx	J;H^
n:y	PZ9H
n:year	@M,a
n:year's	;UAX
n:yearly	7D@h
n:yes	<;Hc
n:yet	?T>T
n:you	N4Be
n:you'd	B?;e
n:you'll	"]1u
n:you've	TVW=
n:yourself	fD<@
n:zahlbar	]/0P
n:zahlung	Z5<S
n:zahlungsziel	fAB:
n:zaterdag	@E>d
n:zeitraum	:9Dq
n:ziehen	aDFB
n:zone	4U>b
n:zu	b@AA
n:zur	>9X[
n:{x}	N]3P
n:£	l62@
n:ª	U@AR
n:à	RaK;
n:échéance	TQ7M
n:été	47?t
n:überweisen	@BBc
n:überweisung	[70R
n:€	i#0J
p:!	66Qo
p:#	bA@V
p:$	x+,I
p:%	BD.j
p:;	L-QX
p:?	%IiS
p:a	=XNV
p:aan	Q_??
p:ab	'KW]
p:abbiamo	a<:O
p:abc	?dE?
p:abgerechnet	eC3@
p:abiodun	QdI;
p:ablauf	D>Cb
p:abonnement	?VGR
p:about	"PrI
p:above	PT:R
p:abroad	0[[R
p:accept	M;&l
p:acces	@F^I
p:accident	A<Bg
p:account	U3MZ
p:achebe	G:Sa
p:acknowledge	JBGa
p:acorn	_E>J
p:action	AQ=a
p:activa	I=Oc
p:add	L7Oa
p:added	OA?X
p:additional	bFIC
p:addres	DZ6U
p:adebayo	F>Kb
p:adeyemi	HCLa
p:adjust	::^[
p:adjustment	BGKa
p:administration	EEIa
p:administrator	CD;j
p:admission	X3)a
p:admit	?VIU
p:admitt	DDBd
p:adult	Ie9C
p:advance	]1&R
p:advice	9=Hm
p:ae	?X<R
p:aeaf	kFN4
p:aed	_?EE
p:affect	<CX_
p:afterward	9_[<
p:afvalstoffenheff	BHIa
p:again	P?aG
p:against	Ca6Q
p:age	436u
p:agency	Wa<A
p:agent	4e8O
p:agm	c>P>
p:ago	GeG:
p:agre	X[I>
p:agreement	8PaL
p:ahead	*ClO
p:ahoy	>T?a
p:aid	?[f0
p:air	>ZAP
p:al	ZD3Q
p:alarm	=Sa9
p:all	E+Uf
p:allotment	^;]I
p:allow	__H7
p:allowance	=aLI
p:almost	0[E[
p:along	3X8^
p:already	*c2m
p:alter	AMGa
p:alto	DI?f
p:am	*MiM
p:amahle	BHGa
p:amende	cMM>
p:amount	S@OP
p:an	2_<a
p:angekommen	>[a=
p:angela	@QLU
p:angestellt	>GVS
p:anke	1NXY
p:annika	MCaE
p:anniversary	>g@<
p:answer	S8I[
p:antrag	=GFe
p:anx	H<Me
p:any	"4C~
p:anyone	8N7c
p:anyth	<W]C
p:app	aFID
p:appeal	3C4r
p:appear	U:RW
p:appli	QK-a
p:applianc	W>@_
p:applicant	4HW[
p:application	L4aQ
p:apply	9@Oe
p:appointment	MA2b
p:appreciate	aMI@
p:approv	'=Ps
p:apr	C6Gj
p:april	b@BA
p:aprobó	hHA8
p:around	7AbK
p:arrang	FdG>
p:arrear	j36>
p:arreglar	hHA8
p:arrival	HADa
p:arrive	N[(Q
p:arrivée	BGEc
p:as	J+Rd
p:ascensor	gB?;
p:asks	BY>X
p:assess	iCB9
p:assessment	j)DF
p:assessor's	CJNa
p:assignment	@e>=
p:assistance	;TVT
p:assur	9aID
p:at	AOdE
p:attend	64[_
p:attestation	B:Eh
p:auction	<<7l
p:aucune	<;Ai
p:auf	T%H[
p:aunt	Ra8A
p:aus	HcEA
p:authority	L>C]
p:auto	SA3Z
p:automatic	iBC9
p:automatically	_7FY
p:autopay	Q<JZ
p:autumn	5M>i
p:aux	CDHc
p:avant	<-gF
p:ave	U=?W
p:average	C?Me
p:avi	FBHc
p:avis	L;A[
p:avoid	2HbX
p:avon	L9bH
p:award	"W3o
p:b	9YVD
p:baby	;^a@
p:back	?"Tn
p:bad	CV9a
p:badge	Fc6H
p:baggage	eEG?
p:bags	FO<Z
p:balanc	W<HW
p:balance	HB4c
p:balcony	8>Cj
p:ballot	>CRV
p:band	T@@X
p:bank	L/Oc
p:bankverbindung	@>]H
p:barclay	<E?e
p:barn	KfH>
p:based	GDJa
p:basic	A9Kk
p:batch	G;<h
p:bay	K6;f
p:be	BGhG
p:beach	FDEf
p:bear	9?Be
p:beaten	;_?M
p:beatrix	L?g=
p:becom	]@BL
p:become	<FAi
p:bee	=e6>
p:been	>kDI
p:before	gG9D
p:begin	cAEG
p:beginner	aFFE
p:begun	<=Hf
p:behind	f=V>
p:bei	53[^
p:being	CdLF
p:beitrag	p=A2
p:beitragsrechnung	F@Fc
p:bell	PE1]
p:below	X3NV
p:beneficiary	<6Hr
p:benefit	;6Hr
p:bent	;AWX
p:berechnen	k8a-
p:bereit	:@Ch
p:bergsig	BV4a
p:berth	P1@k
p:bescheid	D@Be
p:bestätigen	:L8f
p:betalen	kA>8
p:betrag	;2a^
p:beträgt	j>:9
p:better	<V@]
p:between	E;S]
p:bewoner	;?;m
p:bezahlt	J;Ba
p:bic	@GHc
p:bicycle	Ea@L
p:bid	cGDB
p:big	JX:Q
p:bij	D5eG
p:bike	BKe8
p:bill	q"2M
p:bins	HIFa
p:bird	=@_L
p:birth	5PaN
p:birthday	<R9_
p:bis	>KO[
p:biscuit	G7aX
p:bit	^B9R
p:bite	iGI8
p:bitte	O0US
p:black	CDaA
p:bleibt	R=Fa
p:block	N<MZ
p:blood	.C^Y
p:blue	Jc>D
p:board	e'OE
p:boat	9_BO
p:body	=LMc
p:boerewor	?JFc
p:bonjour	+[YJ
p:bonu	1=Ol
p:book	P3VX
p:boot	?ILd
p:born	4@S[
p:borrow	g>@<
p:borrower	Y=KN
p:bosh	@XHK
p:both	X=RM
p:bought	H}''
p:bowl	STf1
p:boxe	;TOQ
p:boxing	GBOb
p:braai	G@Mb
p:bramble	NaA<
p:branch	'TWR
p:brandt	@Z+T
p:bras	A@]J
p:breach	DHEc
p:break	k[3/
p:breakfast	=;[U
p:bridge	a9BE
p:brigade	@EIb
p:bring	D:dO
p:bristol	=aKL
p:broadband	>aLL
p:broken	XB?P
p:bronwen	;HFg
p:brother	_=9M
p:brought	Ja<K
p:brow	?aKI
p:bs	?[KK
p:budget	a?_:
p:build	>^HK
p:builder	^ZI;
p:bundle	@^^3
p:bureau	GE;c
p:burial	jJ?3
p:burn	CK?f
p:bursary	8?>l
p:bus	ab47
p:busines	ZXH?
p:but	uHH,
p:buy	:'Iy
p:buyer	C;>f
p:by	Q>ST
p:c	<SOV
p:ca	9NUY
p:cable	I@Ba
p:cactu	G>Cf
p:cada	5ICj
p:cadeau	8[FT
p:cake	=RE[
p:callum	?AEe
p:camille	GGJa
p:camp	d>EC
p:canada	>a@E
p:cancel	-KZY
p:cancell	%B0|
p:cap	OJd=
p:capital	[F:J
p:captain's	P@BV
p:car	^;4Z
p:card	?v2C
p:care	>D^Q
p:carer	:aa8
p:carol	L5Sb
p:caroline	C:Oh
p:carpet	>A[U
p:carri	6V]F
p:carrowbeg	?MWO
p:carry	fBN<
p:carte	(nV7
p:case	-X3l
p:cashier	5;1~
p:casual	BKPa
p:ce	?64l
p:cellar	9c9a
p:center	I?Id
p:centre	7DYW
p:century	<a]:
p:cert	Dc=?
p:certifi	bJ@C
p:certificat	?PA[
p:certificate	"cK[
p:certify	AFCd
p:chairman	?ULU
p:challan	7LJj
p:chang	T1=a
p:change	GU7T
p:chapel	>EIf
p:character	@GUW
p:charg	YA;T
p:charge	y-E;
p:checkout	LCFc
p:cheque	o)P0
p:cher	UT[?
p:chf	[L<J
p:child	c@V;
p:child's	O?XN
p:children	9MWW
p:chip	CdI<
p:choose	65eP
p:chose	^5CG
p:chosen	ZW<F
p:chowdhury	NIaB
p:church	h?6=
p:chèque	:JHh
p:chère	GaGA
p:ciao	@Y;O
p:circulation	F@He
p:citation	aH=D
p:city	=6Hq
p:civic	G>If
p:claim	"1hw
p:claimant	C:Oc
p:clas	,gWA
p:class	Ba8O
p:clause	J]7S
p:clean	@0Sc
p:clear	fC=C
p:clearance	^P:J
p:clerk	ACdH
p:client	YO>J
p:clinic	3CTW
p:clos	8@W^
p:close	e5.E
p:closure	KBNa
p:cm	4>bT
p:co	CS7a
p:coat	K8=i
p:coche	1a9Z
p:code	="E~
p:cold	X9_B
p:colin	EKIa
p:collection	f=6?
p:college	>Z8X
p:collision	C:Lk
p:colour	<@[U
p:com	[4@O
p:come	f8KE
p:commenc	:^XG
p:commencement	<ADg
p:comment	?DXT
p:commission	*I4u
p:company	<MFa
p:compensation	1>Cr
p:complaint	<<Ig
p:complet	-T7f
p:complete	;VAP
p:compte	M@@^
p:con	D]6S
p:concern	HHKa
p:concert	[@RA
p:concession	Y>BO
p:condition	B<;j
p:conduct	EHGa
p:confidential	C>Ef
p:confirm	%_Cg
p:confirmation	;96r
p:congratulation	:?Qh
p:connection	]?GI
p:consent	HY?O
p:conservancy	dKD@
p:constaté	aLIA
p:consular	WA@T
p:contact	7^@T
p:continuou	H<Ga
p:contoso	;KMh
p:contract	Mj->
p:contrat	7h-K
p:contribution	aO4E
p:cook	HHGa
p:coolabah	AFBg
p:copy	=U7^
p:corn	[83U
p:corner	a<<L
p:corporation	E@Mf
p:cort	CCDe
p:cost	r4G8
p:costume	iG<8
p:cotisation	k6:;
p:cottage	U^?A
p:could	U1Aa
p:couldn't	aRG=
p:council	a;=O
p:count	[:YI
p:counter	h@>>
p:country	8=Ya
p:county	F@VX
p:coupon	M+9s
p:coupée	<@]L
p:course	cIX3
p:court	bA9M
p:courtesy	@RGY
p:courthouse	CId=
p:cover	Tl/8
p:coverage	Op80
p:cr	)D3x
p:crane	BDBf
p:credit	HL"a
p:creek	?C^H
p:cres	BLOa
p:cros	=[DQ
p:crown	d4EG
p:cs	<?Bn
p:cuenta	<GGc
p:current	FT5V
p:currently	?_Z=
p:curti	F?Jc
p:custom	W=<Y
p:customer	c:*O
p:cut	O</d
p:d	R^*G
p:d'activité	4Caa
p:d'un	8X?a
p:da	7W8a
p:dagteken	EIIb
p:damage	EE;b
p:danach	PX=Q
p:dance	_AX=
p:daniel	RV:K
p:danke	JCFb
p:dann	d?6G
p:darnell	L@Kb
p:das	[2MQ
p:dass	G2>h
p:dat	<ABg
p:data	*Q=l
p:date	qP:7
p:dated	<D<k
p:datum	3+3x
p:daughter	C>?f
p:day	S&TY
p:days	SaL<
p:dc	nFG3
p:de	=LWW
p:deadline	;AHh
p:deal	?HWY
p:dear	/I^_
p:debit	e1PB
p:debt	j2R6
p:dec	BA=d
p:december	TN0S
p:declin	dS<<
p:decorrenza	EFIa
p:deduct	I<A^
p:deduction	X@ZD
p:default	@^FH
p:del	g"_7
p:delay	??Bg
p:delight	4CLf
p:delinquent	8FBl
p:deliver	@KGa
p:delivery	H>:c
p:delorme	<:Ii
p:dem	Y@Z>
p:demand	p>A4
p:demande	D4>l
p:den	BO?[
p:dental	QK8V
p:denver	ID?c
p:dep	HB@i
p:depart	IECa
p:department	:2Hv
p:departure	cB<B
p:deposit	d>6O
p:depot	R>Fa
p:der	F7Lc
p:dermot	=Gd@
p:derrama	eB=>
p:des	G3dM
p:description	ALMa
p:deshalb	P:aH
p:deshkar	Z;=U
p:designation	A@Le
p:detail	7IaS
p:deux	ACFc
p:development	]@@I
p:deze	FC8i
p:dezember	aFLC
p:dhr	ECIb
p:di	QN]?
p:did	M]=J
p:didn't	b@J@
p:diese	<:]R
p:diesel	HX:X
p:different	;Ej7
p:digital	ZL=R
p:dinner	4b;Y
p:dir	N;]I
p:direct	S1VO
p:directly	<JCf
p:director	8>a[
p:disc	>aHF
p:disclosure	EEJa
p:discount	=_GM
p:distribution	<HNe
p:district	F<VX
p:dit	[=QD
p:divid	HC9a
p:dividend	,<Uk
p:dlamini	=FKh
p:do	45gU
p:dob	7c2I
p:doc	ABJd
p:doctor	O6WT
p:doe	H?@f
p:does	;QF[
p:doesn't	e9W6
p:dog	Ca:N
p:doing	9S_C
p:dollar	@S8[
p:domain	5V:P
p:don't	cBAH
p:door	42Kp
p:dose	-4Tf
p:dossier	[:WA
p:dot	U=>R
p:double	P?[L
p:dove	>_IF
p:down	ZF-S
p:dozen	I8Lg
p:dr	?05u
p:draft	a3YJ
p:drain	U<9V
p:drainage	[?<K
p:dram	BLIa
p:draw	C;7q
p:drawn	L9VQ
p:dres	M:Jb
p:driv	TU@E
p:drive	2Ji@
p:drop	a>>P
p:drove	U?IP
p:dry	IR;[
p:du	S;B^
p:due	a1HP
p:dues	a6XC
p:during	aR<J
p:duty	s<27
p:dwayne	=_DC
p:décembre	Y=BO
p:día	1>Nh
p:días	aW@@
p:e	CI%f
p:early	V=9U
p:earn	3VVR
p:earning	<BLh
p:east	H8Ng
p:easter	9CKg
p:easy	H;YR
p:eat	>X<Z
p:eb	GELa
p:ee	BFJa
p:eee	AEEd
p:een	O@=]
p:eerste	AA?b
p:effect	6H>l
p:effective	?m+@
p:eggs	DE=d
p:ein	QE2Y
p:eine	>NAc
p:eingegangen	D:Cj
p:einkommensteuer	GDKa
p:either	B:8m
p:el	_@;O
p:election	;>f@
p:electoral	I?Hc
p:electric	+PEj
p:eleven	=eSC
p:eligible	8KKi
p:else	:UIW
p:emil	bK8F
p:employ	Q7TY
p:employee	0+E~
p:employer	13^^
p:employment	+@Ve
p:en	N9IY
p:enclos	M&W[
p:encore	Y@BN
p:end	Kj;;
p:ende	<[Y9
p:ended	>>Ta
p:endet	5<Ih
p:ending	>aRG
p:endorsement	KdL<
p:ends	RbC>
p:endur	BCFe
p:energy	KY>R
p:enfant	F?Lf
p:engineer	X7UQ
p:enjoy	W8Kb
p:enough	@JJ_
p:enrolment	Q@>Z
p:entitlement	TZ9I
p:entro	W88a
p:entry	UK0R
p:equipment	HcY9
p:er	O<MV
p:erhalten	A??d
p:erreur	d:8E
p:error	:??j
p:erstattung	:FFe
p:es	F7If
p:esposito	BO?X
p:essensgeld	gDJ=
p:essential	aHM@
p:est	T,<Z
p:estimada	,Y<V
p:estimado	/[A]
p:estimat	h<>>
p:estimate	V1:b
p:está	Q>?T
p:et	:WPS
p:eur	h"EL
p:euro	a#-V
p:even	N=]E
p:evening	gDI9
p:event	3EBd
p:every	0F?t
p:everybody	<A_O
p:everyone	2XJ]
p:examin	WZV7
p:examination	n:66
p:example	-a5O
p:exception	?JAd
p:exces	AB>g
p:exchange	]:HJ
p:excit	eEJ<
p:exemption	:^KI
p:exigible	Q<:a
p:exp	D>Gf
p:expect	>Bs*
p:expens	G>C_
p:expir	N^*J
p:expiration	Ac@>
p:expire	:]YA
p:expiry	)q*:
p:extend	'r,C
p:extension	bC@B
p:extra	aJ7O
p:eye	EL;f
p:eyes	9>T_
p:f	3Q2e
p:facture	^<CM
p:fahrzeug	?X=M
p:fail	]XR=
p:fairbairn	I>Nc
p:fall	Z;>Q
p:famili	[3WJ
p:familie	Pa;H
p:family	PPf9
p:fancy	8<Q_
p:far	dS;>
p:fare	G<]M
p:farm	Ca<J
p:fast	3^@U
p:favorable	=L>^
p:fd	=TLU
p:feb	jI<7
p:february	H?YT
p:fecha	EX3R
p:fed	FDNa
p:federal	<HHi
p:fee	r?-=
p:fees	o"1E
p:feet	AAd@
p:fell	^<HJ
p:fellside	>U@a
p:femi	BH<d
p:fence	[[:>
p:ferreira	5PI_
p:ferri	M>Mc
p:fetch	a>Z@
p:fibre	FAHd
p:field	V@@U
p:fiesta	L?Mb
p:file	NR3T
p:filing	[=EZ
p:fill	Z7.d
p:final	:N?i
p:finance	c?9C
p:finch	FR>U
p:find	YP=Q
p:findet	<;Ta
p:fine	d=LB
p:fire	/^ZB
p:firm	OJ@a
p:first	a.QO
p:fish	9X7Z
p:fitnes	;f=F
p:fitt	@)Am
p:five	Va+?
p:fix	;aJF
p:fixed	XnB,
p:fk	@FBa
p:flat	aa+@
p:flexible	9<dD
p:flight	B,Ji
p:flood	<O6h
p:flower	R@]>
p:flown	WaB=
p:flue	Q=HY
p:flush	HHJa
p:fly	ACbB
p:food	7aa?
p:ford	@WIO
p:forgiven	BGKb
p:form	@*jB
p:fortnight	dQB7
p:foster	>U>Y
p:found	OY:O
p:four	HP/^
p:fr	A>]L
p:free	42;{
p:freeze	C>;f
p:fresh	;>YT
p:fri	E=aH
p:friday	=2Ek
p:fridge	7UZK
p:friend	VG2W
p:frist	XH=O
p:from	8YLX
p:front	D@Ea
p:frozen	[F?J
p:fuel	_;CR
p:full	MX?N
p:fully	4AXc
p:fund	e9?E
p:funeral	iIB5
p:furniture	?DEg
p:further	74Wf
p:fällig	?EAg
p:für	NO>S
p:g	NS;P
p:g'day	=J]P
p:gafa	BBGd
p:galette	?C>h
p:garden	;EYa
p:gas	<XSL
p:gate	U5b@
p:gavin	<@Gi
p:geachte	aC?E
p:geb	FFFd
p:geboren	?@Dg
p:geehrte	EW=Q
p:geehrter	9W>T
p:geld	FC?c
p:gemeente	BDAf
p:gender	AGBh
p:general	3R?e
p:gentile	/@U_
p:gentle	[ZB=
p:gesamt	^C@E
p:get	&N/s
p:gethin	<SMX
p:gets	b5EF
p:gett	3aWF
p:gift	&g+N
p:giro	cE]8
p:giving	=>W^
p:glas	>KHb
p:glass	G<RW
p:glycin	G=If
p:gmbh	=?Ad
p:go	V>PN
p:goes	H8L]
p:going	>b*Y
p:gold	>4Cn
p:golden	BDDa
p:gone	F;1h
p:good	BdBI
p:got	:DWa
p:govern	:ILh
p:gr	?YEW
p:grade	VYV>
p:graduation	HJaB
p:grant	@M:c
p:grati	7DP^
p:green	@bED
p:gros	?]HN
p:ground	]<SE
p:group	ZD@O
p:grove	QB;[
p:grower	@LIb
p:grupo	8D;j
p:gst	]:1Y
p:guarante	>LKa
p:guarantee	:]^A
p:guest	;=Z[
p:gunsten	J<B]
p:guten	:P>Y
p:guthaben	%6Sq
p:gutter	O=?Z
p:gwen	:GEa
p:gültig	4l9<
p:h	U/^K
p:ha	H>0b
p:haben	Ia+K
p:had	ab;6
p:haggi	?BP_
p:hale	^?BK
p:half	k23K
p:hall	OKh9
p:hallo	IfC<
p:halv	mGF3
p:hang	XU>I
p:hannah	E;Cg
p:happen	d=JG
p:happy	aYD>
p:harbour	=SOX
p:hard	?>:i
p:hart	>FNg
p:has	QV4R
p:hasn't	Ph99
p:hasta	=95n
p:have	4PfO
p:haven't	?mQ4
p:having	<^@S
p:he'll	;F]R
p:head	oR80
p:health	Laa7
p:hear	3CZa
p:heard	JeW4
p:heat	7]8a
p:hebben	X7D]
p:hebden	JX]=
p:hebt	@<@g
p:hedge	JU=V
p:heeft	[76N
p:held	b.MN
p:hello	1mi/
p:help	*ZCb
p:her	cQ?E
p:here's	S[W<
p:hereby	WEe8
p:herr	2h7B
p:het	eRS/
p:hi	EQhB
p:hiermit	5V>T
p:high	e7?G
p:hill	GFHa
p:him	S92Z
p:hire	TG@S
p:his	b8=L
p:history	AAGg
p:hiya	I_<K
p:hoa	fAT;
p:hobart	U;?b
p:hola	*^9O
p:hold	[7TP
p:holder	9a2I
p:holiday	V*YV
p:holli	AGaD
p:home	H:eK
p:honda	E6Mk
p:hook	NA=a
p:hope	TR<Q
p:hospital	cF.I
p:host	9WHT
p:hotel	87;s
p:hour	=EXa
p:hous	T0B]
p:house	VG;S
p:household	G6WZ
p:how	JdDD
p:hr	7>>m
p:hull	HDCb
p:husband's	>FJd
p:hut	?<]O
p:huur	[:SE
p:huurcontract	=WCQ
p:huésp	>GNd
p:hx	CaHD
p:hyde	M?Kc
p:hydrant	HHJa
p:i'd	_?7M
p:i'll	aW4D
p:i'm	aFO?
p:i've	]^S6
p:iban	?AEf
p:ice	^B>R
p:ich	a]3<
p:id	7XVJ
p:if	Z*IY
p:ignore	@GAe
p:ihn	S@@W
p:ihnen	(aIW
p:ihre	+fAW
p:ihrem	4XNU
p:ihren	?[:Y
p:ihrer	:W<S
p:ik	a<<C
p:il	HaFH
p:im	Na=E
p:important	>?Kh
p:importe	L<^L
p:impos	ZDZ;
p:inc	E;Bh
p:inch	?=Mh
p:incident	C>Ig
p:incl	c=KJ
p:includ	[P8J
p:income	47Qe
p:increase	>B_O
p:inform	bYC8
p:information	/L4i
p:inspect	9]LH
p:inspection	6JNa
p:install	4Z?[
p:installment	IP:Y
p:instalment	vR,,
p:instead	/aUP
p:instruct	I>Hb
p:instruction	OI?Y
p:instrument	>CKh
p:insur	?[>N
p:insurance	@o+@
p:insurer	_IY<
p:int	3@Hm
p:interest	M==a
p:interim	7@Gj
p:international	KaL@
p:internet	=YLR
p:interview	_HT<
p:interviewer	BEc>
p:into	UMb:
p:inv	Q>?X
p:investment	A8Hj
p:invit	7_XB
p:invitation	=W;_
p:invoice	f&(O
p:ip	BJMa
p:iqbal	I?Jf
p:iron	ZB=M
p:ironbark	>MCa
p:island	@=Lk
p:issu	a[D;
p:issue	Sg.?
p:it	RSZ?
p:it'll	<YCO
p:it's	ITm7
p:item	D=^P
p:its	?6;p
p:itself	9;Qf
p:j	2=5s
p:jab	8:>j
p:jahr	dJA=
p:jahre	;YEU
p:jahresbeitrag	_D=F
p:jame	@XHK
p:jan	oGC3
p:januar	fGE;
p:january	e33J
p:january's	@XHQ
p:janvier	OE>V
p:je	5JOa
p:jean	@JKa
p:jess	9LNh
p:job	2F;n
p:john	5<Er
p:join	)=_[
p:jonna	S@FU
p:joseph	;AAf
p:journey	D9Hj
p:judgment	X@AO
p:julie	I>Md
p:jullie	93^S
p:july	:;Za
p:june	S;<]
p:junior	c2a=
p:junta	eB9>
p:jury	80]a
p:jusqu'au	Ca3C
p:k	JW.R
p:ka	B6Jm
p:katz	FBHc
p:keeper	aDa<
p:kein	Y]D;
p:keine	;AJg
p:kennel	=N?a
p:kenneth	HFFc
p:kennzeichen	FbI@
p:kenteken	I@Cb
p:kestrel	ECHb
p:kettle	FIAe
p:kg	OV@N
p:kia	=B[V
p:kids	>7aZ
p:kind	IY7Q
p:kindly	Q8MV
p:kit	9YUQ
p:kitchen	KD2b
p:kl	;a=K
p:klaar	1CY_
p:klantnummer	_?KF
p:km	_FY9
p:know	<WPR
p:kommt	>U8U
p:konto	L8SU
p:kowalchuk	TV?I
p:krijgt	*7Wh
p:ksh	p""G
p:kw	??Aj
p:kwabena	CCGd
p:kyc	?@aM
p:kyle	HGIa
p:küche	[[D;
p:kündigung	0S2a
p:l	,GPg
p:l'année	E?=e
p:la	e6X>
p:label	Gb:B
p:labour	8]KZ
p:ladi	bF8C
p:lady	9LIh
p:lakeshore	@NOa
p:lamb	CDHa
p:lamp	A;^O
p:land	^?WA
p:landline	Y>@U
p:lane	I=ZS
p:lantern	<A7p
p:laptop	BB:b
p:large	7=_V
p:las	.1eK
p:late	S-VR
p:later	+.Rk
p:latest	29Rn
p:law	:PE]
p:lawn	@<?h
p:ld	EIOa
p:le	OCeB
p:league	AJKa
p:leak	UVU>
p:leanne	HFGa
p:learn	<EAh
p:lease	"e-V
p:least	>]CL
p:leav	<UJV
p:leave	@RaF
p:leclerc	Uc<=
p:lee	DGHa
p:leed	9Ag?
p:left	?vB5
p:legal	?@Ag
p:leider	UQY9
p:lender	R9<_
p:lens	BbH@
p:leo	^H_8
p:les	a,VG
p:lesen	DDEa
p:less	O20h
p:lesson	d'4H
p:let	iL-@
p:lets	<fBA
p:lett	8XBU
p:letter	Z0NR
p:letting	F5Jl
p:lettre	A;=g
p:levy	b1-F
p:lhr	FBd>
p:liable	m@B4
p:library	OKg=
p:licence	;f?G
p:lidl	DCEc
p:liebe	[&aB
p:lieber	5UB]
p:liegt	>U?X
p:life	>aJI
p:lifetime	HdE<
p:light	8V;Z
p:lighthouse	@GXU
p:like	VJc9
p:lime	EBAa
p:limit	X_8J
p:lindqvist	CL4a
p:line	;/In
p:ling	ADGa
p:lion	??YP
p:lis	EBc?
p:lisbon	E=Eg
p:list	#/lf
p:listen	JCDb
p:litr	ZE@O
p:litre	>=Gi
p:little	T/,a
p:ln	<BFi
p:loan	Q:]L
p:local	8:=o
p:location	Aa>D
p:lock	ZJY?
p:lockridge	?ZFL
p:lodg	<JcB
p:lodge	BIGc
p:log	?F<e
p:logement	a=CM
p:long	KX8Q
p:longer	NWY=
p:look	AfOD
p:los	=B_N
p:lose	Q??^
p:lost	V9FR
p:lot	a6-R
p:lots	cH_5
p:love	CbME
p:lovely	5RaN
p:lover	9FIh
p:low	MR=R
p:lowe	BKKa
p:lower	N7ST
p:loyer	J<@a
p:ltd	E.<s
p:luc	@aHI
p:luck	BL<f
p:lucky	<AAi
p:lump	;EFh
p:lund	BL5]
p:läuft	=gA=
p:ma	W=FU
p:macht	VD=V
p:madame	OQ-T
p:mahnung	X@DQ
p:main	Q5WT
p:maintenance	r+4=
p:make	?M=b
p:making	R7WT
p:male	B:@h
p:malik	EeC<
p:man	KN7^
p:management	BEDf
p:manager	M;Kg
p:mandat	6c?B
p:mani	J<Jd
p:manoel	CCDe
p:many	19hN
p:maps	QT^?
p:mar	^??H
p:march	i?C;
p:marco	;;:k
p:mardi	T@;X
p:margaret	Ca:R
p:marine	@YJV
p:marisol	Ah=?
p:marital	C::i
p:mark	9X@Y
p:market	E>X]
p:mary	;G=h
p:masern	HFHa
p:massage	KCLa
p:mastercard	_8DX
p:mat	6>]f
p:match	Z?6]
p:mateo	[2>X
p:material	8ADm
p:maternity	4QW_
p:math	>GCf
p:matter	X8ZF
p:matur	.XcG
p:maturity	4]HQ
p:maximum	CL>b
p:md	EBHb
p:mdm	QS8T
p:me	_<GO
p:measure	EAaC
p:medical	>TFZ
p:meet	C%y1
p:mehr	@a=U
p:mei	ADaE
p:member	K<cP
p:membership	Wh77
p:menb	8=e>
p:mend	BEh:
p:mendez	CCDe
p:meneer	BO?U
p:menon	N7Oi
p:merci	:9YT
p:mes	[??M
p:mess	?GJd
p:message	A;Ij
p:met	/:]Z
p:meter	[1BV
p:method	U3YL
p:mevrouw	WP>K
p:mick	BDEa
p:microsoft	M@Na
p:midnight	@1aN
p:miete	:=cB
p:mieter	BGIa
p:mile	C_Y>
p:mileage	?BHe
p:milk	X@BM
p:mill	X?]A
p:millbrook	=DFj
p:million	8HIh
p:milner	AF?f
p:min	jEF9
p:minimum	[I7J
p:minorée	cMM>
p:minut	)?8z
p:minute	DK?g
p:mir	OG?a
p:mise	HCMa
p:miss	K.Gd
p:mit	(HVa
p:mme	8ZTJ
p:mo	@ZDO
p:mobile	i]<3
p:mode	^A>H
p:mois	:?YX
p:mokoena	bHCH
p:mon	32[V
p:monat	aK@G
p:monatlich	=HLd
p:monday	AN4j
p:money	a?<R
p:monsieur	@^0P
p:montant	P=FV
p:month	VM*U
p:month's	U<=Z
p:moor	[a?=
p:more	b^::
p:morn	*V^J
p:mortgage	<QPW
p:moss	<8Go
p:most	R;QT
p:mother	EECd
p:mother's	KELa
p:motor	:^8V
p:move	IE;k
p:moving	#a?a
p:mr	#WU[
p:mrn	B<Cj
p:ms	0BYb
p:mt	GaFC
p:much	c8>J
p:mulhearne	Ld7B
p:mum	?Wf7
p:mumbai	H9Dk
p:mump	HFHa
p:music	=]YC
p:muss	BFGc
p:must	^_N6
p:mutuelle	X16]
p:my	Y?MP
p:möglich	:B>g
p:n'a	_@@I
p:n'est	<bAI
p:naar	OWW=
p:nach	b59G
p:nachzahlung	J?B[
p:nadia	FIDa
p:nair	JJa@
p:nairobi	@DSV
p:name	6PCb
p:nashik	aFFC
p:national	:a@P
p:nd	R:8U
p:ne	IS;W
p:nearly	Lt32
p:nee	;FJf
p:need	0McX
p:neft	<H^K
p:neighbour	H5TY
p:neo	@VKV
p:net	X',W
p:netto	1>Bp
p:network	;SAU
p:neue	<@Qb
p:neuer	AEJa
p:neuter	IO?[
p:never	h]3/
p:new	H"Kn
p:news	.Z_H
p:newsletter	FAKa
p:nexgen	:f-@
p:next	R:YO
p:nf	4:6m
p:ngozi	?XMQ
p:ni	:?<h
p:nicht	^:e1
p:niet	a(^C
p:nieuwe	7AHk
p:nil	P>0a
p:nimbusbox	=aJC
p:nine	HaV>
p:ninety	a@KH
p:no	/aQT
p:nobody	^X@<
p:noch	]XJ:
p:nog	a^-9
p:non	R66Y
p:none	U8KT
p:noon	58Le
p:noreen	Tg?7
p:normal	BB<i
p:normally	?HGe
p:northern	9>aY
p:not	B^5a
p:notary	47Sm
p:note	XNZ=
p:noth	4I<k
p:notic	PH2[
p:notice	K0Pc
p:notre	Za1<
p:nous	;DdM
p:november	jC:=
p:novembre	a:AE
p:now	bMT8
p:nowak	J@^N
p:nr	,_8V
p:nudge	SR]<
p:number	Y[3E
p:numéro	;lB4
p:nur	42Hp
p:nursery	bL@E
p:o	RC8a
p:ob	>@Hf
p:ochoa	Ba@H
p:october	f<?B
p:oe	KHFc
p:off	E(4}
p:offen	l67:
p:offence	J5Ra
p:offer	/PCh
p:offerte	9Y9U
p:official	@UIZ
p:oh	>IEe
p:ohne	<TFY
p:oi	<SMX
p:oil	HKEa
p:okafor	@BCe
p:okonjo	9hH;
p:okoro	LaJC
p:old	<J[V
p:oluwaseun	;aCJ
p:once	VC.X
p:online	a0ZB
p:only	<A-n
p:ons	;GaI
p:oops	i>C;
p:op	5PCd
p:open	F#aZ
p:operation	aONA
p:optician	;KcA
p:optional	F=Ec
p:opzegg	?/>n
p:or	=,a_
p:ora	=B[V
p:order	W"=e
p:ort	=7Ao
p:ortega	>QM^
p:other	V0.b
p:otherwise	<99n
p:ours	=XZO
p:outage	EGFd
p:outside	V]6A
p:outstand	]%TI
p:outward	Mb7D
p:overdraft	Q[=I
p:overdue	i13C
p:overnight	aHHC
p:overpaid	H@B^
p:overstay	A=Ie
p:owe	bK?H
p:owed	;@;k
p:owes	dGC=
p:owing	]-7Z
p:own	=J=j
p:owner	aM=E
p:ownership	?BJc
p:oyelaran	D>Ei
p:p	>YMP
p:pa	2u>-
p:paciente	O:GY
p:pack	Qa,F
p:package	4]BZ
p:paga	Y89Q
p:page	a"<S
p:pago	k??7
p:paid	XD-[
p:paiement	bD@B
p:panel	6hC?
p:papadaki	AHDg
p:paper	c.S?
p:par	Oa%N
p:para	_82K
p:parade	<[HK
p:parcel	I>MZ
p:parent	K"m@
p:parfitt	I>Md
p:park	:eOD
p:part	iKa)
p:parte	TD>U
p:parti	<HHe
p:participat	BCFe
p:partir	4B9p
p:pas	ZG2P
p:pass	3kE@
p:passenger	@DaF
p:passport	<XCU
p:passé	CB>b
p:patience	?MLb
p:patient	?2Uc
p:patron	=<5l
p:paul	B@Je
p:pavilion	JIe<
p:pax	DGFi
p:pay	Y"NY
p:payable	@%_]
p:payer	_7UA
p:payment	yI>1
p:paynow	<:aX
p:payout	6CCj
p:payroll	@BaY
p:payslip	8KOh
p:pedi	J<Jd
p:penalty	W.SK
p:pennine	8<Fm
p:pension	G%6s
p:pensione	CDHa
p:people	a>Z>
p:per	XN?J
p:perform	5<_Y
p:permanent	M>Oc
p:permission	BcJ>
p:permit	HlH7
p:person	E0.t
p:pesa	<E<j
p:pest	LaNA
p:pet	S?7b
p:peter	>?:o
p:peugeot	GELa
p:photo	2HbE
p:photograph	9A[[
p:piano	eD=D
p:pick	D2[X
p:pink	cKG>
p:pizzeria	E>Cc
p:plac	GB>c
p:plan	MeZ5
p:plann	PC>a
p:plate	MlQ1
p:platinum	CAJe
p:play	3W=c
p:plaza	K=b@
p:pleas	;AEh
p:please	H#hO
p:pleasure	>3:s
p:pledg	_=?K
p:plot	fKS:
p:pls	fFC<
p:plumber	PB=[
p:plus	C)Jf
p:pm	&GjN
p:pnr	GDLa
p:po	eRE;
p:pocket	hY74
p:point	IZ9M
p:policy	:lG>
p:policyholder	:JE^
p:poll	9EZO
p:pool	@:2o
p:poor	@MKa
p:por	a01O
p:port	CDKd
p:portal	^@W?
p:portion	X>6V
p:pos	?C8s
p:position	@PAb
p:possession	>Za@
p:post	DTaA
p:postpon	I@Ic
p:pottery	?PaH
p:pound	m7M/
p:pounder	>?Ch
p:pour	a(A_
p:pp	<FCi
p:practice	CCFe
p:practis	IcU9
p:prairie	=W@S
p:pre	@65o
p:premier	@B?e
p:premis	?g@<
p:premium	h]%6
p:prepaid	2i8C
p:prepar	TdD9
p:pres	UC=U
p:prescription	4aMQ
p:present	/EKd
p:presentation	GNAb
p:president	@CHi
p:pressure	=@[Q
p:previou	0CJu
p:price	<<"t
p:primary	@DLb
p:prime	@=V[
p:principal	7^YE
p:print	J5TZ
p:prior	[K?L
p:private	aT;I
p:priya	?OEZ
p:prize	L<>[
p:process	6[DW
p:produc	8FKk
p:product	8_8P
p:program	97;o
p:programme	EAId
p:proof	;DaK
p:propane	FIGa
p:property	^Z9>
p:propos	E?XT
p:proprietor	;aJG
p:protea	bXK8
p:protect	=aIF
p:protection	IM;W
p:provid	Z?HR
p:provider	9aEC
p:provision	gJK9
p:pruitt	W@CN
p:prämie	;VH]
p:prélèvement	eEC@
p:préstamo	]8e2
p:pt	?GJc
p:pta	aDT=
p:pty	GBGa
p:public	43Yc
p:pugh	@MKd
p:pump	4X[I
p:pune	?^JQ
p:purchas	=b9R
p:purchase	O4Ba
p:purpose	;1Dr
p:pvt	F:If
p:póliza	K[7N
p:qn	GELa
p:qty	GKCc
p:qualify	=YLW
p:quarter	j53B
p:quarterly	Ka=E
p:que	Mj)?
p:question	37Tb
p:questionnaire	C=^J
p:quick	Xa<=
p:quickborn	FHLa
p:quintero	F9Mf
p:quiz	:A<g
p:quot	>LHe
p:quote	EB=d
p:qx	VW>J
p:r	p'7H
p:ra	AC>f
p:rabi	4@iB
p:rack	JD;_
p:rahul	FHKb
p:rais	eF??
p:random	<GVT
p:rappel	_>U:
p:rate	Pf0D
p:ratenkauf	=C?g
p:rather	^8d5
p:rawcliffe	Ta;E
p:ray	2KW[
p:raymond	Ia[?
p:rd	bG=L
p:reach	RR=O
p:read	E9Jf
p:reader	3B8l
p:ready	_/g-
p:reason	6/Rg
p:rec'd	f>A@
p:recall	38dV
p:receipt	=(Ft
p:receiv	M3:g
p:receive	<UKW
p:reception	aCN>
p:rechnung	E,6o
p:rechnungsbetrag	eEH:
p:rechnungsnummer	@DLc
p:recibo	aA<H
p:recipient	@b<D
p:reckon	?=Hi
p:reconduit	=a9P
p:red	>a?R
p:reds	B@Ff
p:redundancy	MCJa
p:ref	2JBe
p:refer	aHJA
p:reference	WI<N
p:refill	EeL:
p:refund	1/Os
p:refundable	f>?G
p:reg	6^=M
p:regal	AAEg
p:registration	ah16
p:registry	RG=]
p:regret	RC;W
p:regular	eEG<
p:rehearsal	59Gm
p:reimbursement	JeK<
p:releas	:AAh
p:release	>>;g
p:relief	7GMk
p:remainder	>Y^?
p:remboursement	8ECi
p:remedio	B9=j
p:remember	<Q[U
p:remind	eID>
p:reminder	oP06
p:remov	8:@o
p:removal	@CJe
p:renew	T^)K
p:renewal	dQ2G
p:renshaw	HGIa
p:rent	u@52
p:rental	Haa>
p:rente	EB@a
p:reopen	?M_D
p:repa	jBF7
p:repair	U7[P
p:repay	d<9D
p:repayment	p:92
p:replacement	M<8]
p:reply	5<-v
p:report	42iR
p:representativ	CGCb
p:republic	?@Al
p:request	H"Ve
p:requir	@CDc
p:reserv	k0_,
p:resident	/Y5Z
p:residential	DC?i
p:resignation	B4Fl
p:resolv	_H@D
p:resort	C@Je
p:respondent	8FCi
p:rest	J:XM
p:restart	b;9G
p:reste	hg/(
p:retain	Cb:D
p:retir	;O^F
p:return	a<MD
p:revenue	a?CM
p:reward	F?L_
p:reçu	T1<a
p:ridzuan	CFGa
p:ring	L;UU
p:rise	WE_>
p:river	:5:k
p:riverside	JN?[
p:rm	M=>^
p:roam	U]??
p:rod	?aCD
p:roll	=P3a
p:roof	W@@Z
p:room	OT]9
p:root	CGJb
p:rosalind	EcDB
p:rota	<FX[
p:rotten	ALHb
p:rout	CBKd
p:row	8TVR
p:roy	GCJd
p:rs	kA)C
p:rue	C:T]
p:rule	nT8.
p:run	[@FN
p:rush	D=>f
p:règlement	@@=d
p:réception	AAHa
p:réglé	@<4m
p:réglée	S@IT
p:régulariser	GE<d
p:résidence	]VK?
p:röteln	HFHa
p:s	4VCc
p:s'élève	lKL4
p:sa	EAIg
p:sacco	:KEh
p:safe	9>?h
p:safety	3_OF
p:said	fY';
p:salary	;1Ar
p:saldo	F;Bb
p:sale	N-Oa
p:salina	E<Ge
p:salty	C:Oh
p:same	3K[a
p:sample	FN?X
p:san	VQ^9
p:sander	U=FV
p:sanz	AAHf
p:saoirse	L?;b
p:sat	N4KZ
p:satisfactory	@=6n
p:saturday	B2[Y
p:sauf	c31O
p:save	R44_
p:saved	RL@W
p:saving	-@Bt
p:say	5cSF
p:says	S1I[
p:sc	VP6R
p:scan	_>a8
p:schedul	>7W]
p:schedule	gO;B
p:scheme	e<1E
p:schlussrechnung	Q?EV
p:scholarship	0MbG
p:schon	@GYV
p:school	L0@c
p:schule	A];J
p:science	]>8S
p:scout	]?[>
p:scrap	<NNc
p:screen	AK?b
p:sdge	aB@F
p:se	8NJc
p:sea	?FYO
p:season	Lh%E
p:seat	GcHF
p:second	U?c>
p:secondaire	]VK?
p:section	S,3c
p:secure	G@G_
p:security	?F?e
p:see	B9Aj
p:seeing	>CW]
p:seen	0KY[
p:sehr	9_6O
p:seit	SP7Q
p:selangor	;ECi
p:selbstbeteiligung	<DAk
p:select	<<=n
p:self	a=@G
p:sell	5C2o
p:seller	CJa?
p:semester	[Z<C
p:semesterbeitrag	R?FS
p:send	QN<V
p:senior	SO@O
p:sent	b-OI
p:separate	BHHa
p:september	;I@g
p:sera	0E]T
p:serial	9^>J
p:serv	Y2BX
p:serve	EId>
p:server	7ILi
p:service	3PPa
p:session	cA1M
p:set	a#YI
p:settl	GW2d
p:settle	L9E]
p:seven	3YIS
p:sewer	i>H6
p:sex	<M;]
p:señora	AbJ@
p:shall	CeJ@
p:shar	L;QV
p:share	N0KX
p:sharma	GHLa
p:she	87ZY
p:shed	=VOV
p:sheet	3@3s
p:shift	7:Cq
p:ship	X>GP
p:shop	MW,S
p:short	T/QU
p:shot	I^<P
p:should	GKi:
p:show	M#Ho
p:shown	B7Be
p:showroom	AcBE
p:shri	9>Il
p:shut	/Ca_
p:si	ab73
p:sich	S<a@
p:side	8QKa
p:sie	@@?i
p:sig	BD@g
p:sign	C=iD
p:signature	e0DJ
p:signor	9F]M
p:silver	76Z_
p:sim	4^9Y
p:simply	FJGb
p:since	ZhE2
p:sind	W3JS
p:singapore	a;[<
p:single	^C^?
p:sink	_6:N
p:siobhan	==Lj
p:sister	@88o
p:sit	EIGb
p:site	;j,I
p:sitt	Wa:=
p:situé	EDJa
p:six	QT[@
p:sk	=e5>
p:skiing	DC@f
p:slat	GO?Z
p:sleep	3U?X
p:slip	QP:T
p:slipp	OU;S
p:slx	KbL>
p:smallest	iJ;>
p:smith	;AIk
p:smoke	=_P=
p:smt	;6En
p:so	G@UX
p:society	^IZ;
p:sock	8Eg?
p:sofa	?>T]
p:software	A<Ji
p:softwork	G>Jc
p:soit	Q?TL
p:sold	,J^Y
p:solicit	@Hb@
p:someone	>Ci8
p:someth	0:eW
p:somme	N9TR
p:son	QSe9
p:sons	47Zg
p:soon	O^=K
p:sorry	a&2d
p:sort	J7=f
p:source	HBMa
p:souscrit	C<Ed
p:spa	<^DN
p:special	@3Wg
p:spectacular	JX]=
p:speed	:BY[
p:spend	/-a^
p:spent	>bP=
p:split	a?@F
p:sport	UXZ=
p:spread	r:X'
p:spätesten	9CY]
p:squad	iGC7
p:square	E>Xa
p:sr	66Cv
p:sra	:LD^
p:st	K?Db
p:stadtwerke	CAEa
p:stage	Y>AN
p:stair	8aY:
p:stall	dBG=
p:stamp	MK4a
p:stand	aHMA
p:standard	1X6_
p:start	DN=[
p:state	H7Dm
p:statement	a"5j
p:station	/KaQ
p:stationnement	YW_5
p:statt	K8WR
p:statu	<T(b
p:stay	ZWa2
p:steht	:ZGU
p:step	T=a@
p:still	qQM)
p:stock	IKEa
p:stop	B5aV
p:stopp	W?0^
p:storage	d^92
p:store	KU=S
p:storytime	CEaB
p:straight	;E?f
p:strand	CaGB
p:strata	aI>E
p:street	G[;T
p:student	hAJF
p:studio	^:CR
p:sub	UaF<
p:subject	SK.c
p:submitt	S<VM
p:subs	Ra=E
p:subscription	l]'5
p:succeed	?XLW
p:such	@<Ah
p:suit	??X[
p:suite	lFB6
p:summary	5?Eq
p:summe	Z?EN
p:summer	[aT8
p:summon	YA^?
p:sun	;7aa
p:sunday	H5Q[
p:super	:DKj
p:supper	GJAa
p:supplement	CLNa
p:supply	PC?Z
p:support	YZ=A
p:sur	AH<c
p:surcharge	aBKC
p:sure	E<[T
p:surf	>:Gi
p:surgery	U5-_
p:survey	82Kh
p:surveyor	SG@U
p:susan	CJLa
p:suspend	S=[H
p:svwz	45@s
p:swap	:DW_
p:swim	CU?Y
p:swimmer	aWO:
p:switch	3?Qj
p:sydney	><Ya
p:system	AI;f
p:szymanski	HALa
p:t	:UJ[
p:tab	^98N
p:table	b+AM
p:tacitement	=g>:
p:tag	/a,]
p:tage	@AGd
p:take	L5YW
p:taken	>dLJ
p:taking	<a?G
p:talk	95Wl
p:tamil	CEaB
p:tan	6/?t
p:tandartspraktijk	E@Ic
p:tank	L[V<
p:tanvi	d?8B
p:tap	82?m
p:tard	9B5l
p:tare	8P?[
p:tariff	O87c
p:tarjeta	<;U]
p:tax	a4:Q
p:taxe	Z@BM
p:taxed	7HFk
p:taxpayer	=BKj
p:tb	?RGX
p:tds	5GEk
p:te	e7;H
p:tea	?;<j
p:teacher	:AaO
p:team	MN:V
p:technique	HGIa
p:tel	W@ES
p:television	CDHc
p:tell	W?XP
p:temporary	EcG>
p:ten	Zf?3
p:tenancy	F]>K
p:tenant	6URX
p:term	a[5@
p:termination	=XFP
p:terrace	HV=U
p:terug	/<9r
p:test	4S]J
p:th	cEe,
p:than	ME;_
p:thandeka	XdI7
p:thandi	BCIf
p:thank	;6Nk
p:that's	ML"e
p:their	Aa[>
p:then	0G=r
p:there	68No
p:there's	RS];
p:thereafter	>DIb
p:therefore	MWT>
p:therm	EIIc
p:thesi	S@XG
p:thing	8FU]
p:think	79Qj
p:thirty	>CNf
p:thornbury	CC<e
p:three	Zj"=
p:through	.[XO
p:throw	FBBc
p:thru	;O<]
p:thu	77l8
p:thur	<8^e
p:thursday	aHND
p:tick	[=DN
p:ticket	6^BX
p:tidwell	cV?:
p:tiene	P:<^
p:tijd	7]=L
p:tile	?G[P
p:till	k,DQ
p:time	OaT?
p:tin	ON3Y
p:titl	BCFe
p:title	6.-}
p:titre	@YWE
p:titular	;]>N
p:to	;B][
p:today	[4TO
p:todmire	=FHf
p:together	K63i
p:toll	^J=J
p:tomato	FEEa
p:ton	C=@b
p:too	K5YQ
p:took	4[>X
p:tot	YF<S
p:total	e"CL
p:tour	S=a>
p:tout	B<?f
p:toward	H>8a
p:towing	EADa
p:town	:9Bn
p:trade	8UGZ
p:traffic	EJ<i
p:traiga	7CRa
p:train	1DQ_
p:transaction	116x
p:transfer	4,Kp
p:transport	^LI@
p:travaux	aD?I
p:travel	+mS<
p:treasurer	IX0X
p:treat	B-4i
p:trial	e[Y/
p:tried	iP>3
p:trim	lIJ4
p:trimestre	j<?9
p:trip	ZR3I
p:troi	U>AW
p:truck	Ai2:
p:trust	ZXa0
p:truste	2DLo
p:try	/U1j
p:ttc	_@DE
p:tu	HB3e
p:tucson	LBJa
p:tue	7<XX
p:tuesday	R<[D
p:tuition	@P:a
p:turn	:O,b
p:tv	>7aM
p:tva	fIG;
p:twelve	5VEX
p:twice	*IBs
p:twin	G?RW
p:two	Ea=L
p:type	%dV@
p:tyre	Y6;V
p:tyrecredit	lCM4
p:u	?EL^
p:uhr	H-XT
p:um	U3QN
p:un	(UM^
p:una	ZB>L
p:unable	[bI4
p:uncle	9H>_
p:und	I*>g
p:under	8KNd
p:understand	@7Bi
p:une	R;>_
p:union	Za>@
p:unit	g+2N
p:university	A_]@
p:unles	/1Tk
p:unpaid	d5)L
p:uns	J>XS
p:unser	6:Fh
p:unserer	A<?f
p:unter	8BNf
p:unus	;iI8
p:updat	0=eT
p:update	93[a
p:upkeep	]C>G
p:ups	Da]8
p:upstair	XD>V
p:upto	@KMa
p:ur	X=a@
p:urn	FFCc
p:us	LN&c
p:usage	LJ@[
p:usd	O?;U
p:use	?*Gq
p:using	G]?[
p:usual	S9RW
p:uw	C;Ef
p:v	?GJ_
p:vacat	F;Lf
p:vacate	B=aO
p:vaccination	=Gk6
p:vaccine	6:6v
p:val	@FCg
p:valable	HBBc
p:vale	?GDf
p:valid	:Q]G
p:valu	8B=o
p:value	X7GS
p:van	A6W[
p:vanaf	3CYY
p:vat	o#UH
p:vehicl	CdC@
p:vehicle	<d/K
p:veos	CEFc
p:vereinskonto	aCBD
p:verification	JFHa
p:verlängerung	CIIa
p:vertrag	>RNU
p:verwarnungsgeld	i:?9
p:very	)1aZ
p:vi	W^;?
p:vicarage	<@Af
p:vice	DEKd
p:vier	FCBa
p:villanueva	<;Gj
p:villier	AFf>
p:vin	=dG=
p:violation	EEHa
p:visit	;e@L
p:visitor	D]c8
p:visser	G:Ld
p:vo	BEGc
p:vom	HE?a
p:von	R*A^
p:voor	TO(Q
p:vor	aX-?
p:vos	3n_+
p:voted	>HMb
p:votre	7VWS
p:voucher	Ja+F
p:vroom	2_;M
p:vóór	JC?c
p:w	?ROS
p:wage	(&Vw
p:wait	WR?L
p:waiver	dHJ>
p:walk	<=aI
p:want	@MYQ
p:war	:<Qa
p:ward	<W7^
p:warehouse	F]?H
p:warm	@F]G
p:warrant	9b:K
p:warranty	<i?<
p:wasn't	xM6&
p:wasser	S:RO
p:watch	@dBG
p:water	[+&d
p:wattle	MZ]<
p:way	RR5Q
p:ways	hDC;
p:we	RLaB
p:we'd	QiG5
p:we'll	8>@u
p:we're	L?SV
p:we've	NQ<T
p:wed	R?d?
p:wednesday	9GaT
p:weds	N>[I
p:wee	BLIa
p:week	G]a@
p:weekend	K4aP
p:weekly	P9VP
p:wegen	>Z7T
p:wei	?8Dg
p:welcome	B8Zc
p:well	,EPe
p:went	XA.Z
p:werden	9?^S
p:were	]P'J
p:what	]B)T
p:what's	UN/[
p:when	CL1c
p:whether	GA?d
p:which	bW??
p:while	.96p
p:whitby	<8?k
p:white	FgN9
p:who	:1Yc
p:whole	C-Kj
p:why	?75l
p:wick	]M5]
p:wie	6?Rf
p:wieder	9aTE
p:wife	H?Gd
p:wij	J9QY
p:will	3GnL
p:wilt	<a;K
p:window	c6HJ
p:windscreen	;[;Y
p:winifr	;GDi
p:winner	;HJg
p:winter	L9,m
p:wir	?XYI
p:wird	M*aB
p:wish	=Z8V
p:wit	?I?a
p:with	=LM]
p:withdrawal	3:Qf
p:withdrawn	-<;x
p:within	C/aZ
p:without	T>SP
p:witnes	>@WZ
p:wochen	ACBc
p:wohnung	EE>c
p:won	68Nl
p:work	A@Kd
p:worker	7R>b
p:world	A@VR
p:worry	IB@b
p:worth	0aVD
p:would	>K]N
p:wrist	?S@W
p:writ	9W=S
p:write	R:7_
p:written	Eb0O
p:wrong	4ALl
p:wrote	]M<H
p:wurde	?;:k
p:www	;FDh
p:x	_E)N
p:xx	GL>[
p:y	H%La
p:ya	WC=M
p:yard	JHJa
p:year	@~Q"
p:year's	c[[,
p:yearly	bV8=
p:yes	U5.Z
p:yet	a[6<
p:you'll	?+En
p:you've	GpP3
p:your	Bd[>
p:yourself	??cD
p:yr	H>7_
p:yusuf	VdC9
p:zahlen	H8XW
p:zahlung	=>;h
p:zara	@[CV
p:zero	a79K
p:zone	Yc69
p:zum	WUR;
p:zur	?1:p
p:zurück	@XGS
p:zwei	@ZFU
p:zürich	=:=g
p:{x}	<MbO
p:£	|%+L
p:à	jL@;
p:échéance	Gg;3
p:été	S4SQ
p:über	RW5K
p:übergeben	;HCf
p:überwiesen	<DUW
p:€	~%"@
p:₹	M7<a
p:⏎	;JOe
p:期	;IFe
p:第	;IFe
s:! #	^=ZC
s:! biscuit's	F=Eh
s:! book	@FCd
s:! by	a=?P
s:! can	?ZAQ
s:! day	=T?U
s:! it	G6:c
s:! last	H-ZX
s:! our	I@aI
s:! we're	_Hc5
s:! your	9Y=W
s:! {x}	F?Kc
s:! ⏎	:?WU
s:# $	ZL7M
s:# .	SP1U
s:# :	GUh5
s:# ;	=GAg
s:# a	<-:r
s:# after	gAT6
s:# ahead	;WQX
s:# all	?K>e
s:# am	Z_5:
s:# ams	GDEe
s:# and	UO^@
s:# ante	JF?Z
s:# any	<9Ij
s:# appointment	BB?i
s:# apr	D=Lg
s:# are	h@:D
s:# arrival	A7=l
s:# arrive	K8Eh
s:# asked	7LGj
s:# at	b16P
s:# au	J=B[
s:# auf	I6<e
s:# auszahlung	<BFd
s:# ave	OT=N
s:# b	V7E^
s:# back	S?7T
s:# band	ICMa
s:# bank	U=:T
s:# be	fK0D
s:# before	P0WN
s:# bezahlt	8?Kj
s:# bis	7/Zc
s:# bitte	fF==
s:# bizdate	EFIa
s:# bond	iHE8
s:# book	>[SG
s:# both	eKK;
s:# bought	9HHf
s:# bring	hFP7
s:# by	f"(N
s:# c	@V:T
s:# call	YA^:
s:# card	9/8o
s:# cash	jGX2
s:# change	CJAe
s:# charge	jAI8
s:# check	P>EY
s:# chhaya	=DLd
s:# claim	?QIU
s:# clear	bKK>
s:# clos	/;Es
s:# close	aLHB
s:# code	Z9Ea
s:# com	bKE?
s:# come	O;8a
s:# commenc	1aHM
s:# contract	dO@<
s:# could	>FZ]
s:# credit	7fDI
s:# date	P==a
s:# dated	3EJo
s:# datum	GEJa
s:# day	CJCa
s:# days	9a;O
s:# de	8ZUI
s:# deal	@KK[
s:# debit	h?B;
s:# delinquent	i<I7
s:# deliver	AJFb
s:# depart	HCLb
s:# deposit	HD>f
s:# des	^<FG
s:# die	CHLa
s:# discount	l;J7
s:# dl	B>Df
s:# dose	4<XX
s:# down	/^JS
s:# draft	hEK9
s:# due	^4JE
s:# e	:MMg
s:# each	aC=E
s:# effective	67Jo
s:# ending	5[JM
s:# ends	GdJ>
s:# entry	JDLa
s:# et	>EZO
s:# exp	?oC0
s:# expect	f@F>
s:# expiration	DfI:
s:# expiry	;lG7
s:# fall	aKL?
s:# farmer	_?EE
s:# fecha	X>BN
s:# fee	[==K
s:# fees	hHK7
s:# file	=?^K
s:# filed	GHGa
s:# final	laJ-
s:# finish	DaBA
s:# first	_9AG
s:# fixed	@RIU
s:# floor	BGbG
s:# for	@&dT
s:# free	G8Ai
s:# freiburg	EADb
s:# friday	?BGb
s:# from	EE:b
s:# full	h>E;
s:# fund	OY?H
s:# fällig	S7:V
s:# für	@@Ih
s:# gas	FALb
s:# gift	6HGl
s:# given	CC@h
s:# go	c96H
s:# goes	F8@c
s:# good	.aBP
s:# guarantee	FgJ:
s:# gültig	HbK?
s:# h	>BEk
s:# half	aA<F
s:# has	bR>>
s:# have	Q:9c
s:# head	a8;Q
s:# holiday	E>Ld
s:# house	f@G<
s:# i	MJ@X
s:# i'd	gIB:
s:# if	a6KI
s:# includ	8LLh
s:# information	CCMc
s:# instalment	9GGi
s:# interest	]<FI
s:# invoice	dBJ>
s:# is	XG9Q
s:# issu	C7Km
s:# issue	6AMo
s:# ist	^=CG
s:# it	dS'H
s:# it'll	dHH<
s:# it's	^?IV
s:# je	8CEi
s:# jusqu'au	aB?I
s:# kindly	rC85
s:# last	VP:L
s:# late	0MMq
s:# later	H<<a
s:# le	fH>A
s:# lease	BBLc
s:# left	1aZC
s:# lodg	QB?Y
s:# m	?RVP
s:# march	@JMe
s:# maturity	SaD9
s:# member	h?E9
s:# meter	DKHc
s:# minimum	R_O>
s:# minut	CGIa
s:# mise	ADFd
s:# miss	U;BS
s:# model	M=Ne
s:# money	fG@=
s:# month	TV>K
s:# move	CGJa
s:# mr	DLLa
s:# mrs	GBIb
s:# must	_86N
s:# nanganallur	DGGc
s:# nd	FFHa
s:# need	]>=R
s:# net	P=<V
s:# new	dCF@
s:# next	D0/i
s:# night	<FIe
s:# no	;@0n
s:# not	SC2V
s:# notice	;9@k
s:# nur	@@Fc
s:# o	@=Gg
s:# off	E&2y
s:# offer	@?Ge
s:# office	>DFe
s:# only	B9Dg
s:# op	M=JW
s:# open	O9@^
s:# or	YNd,
s:# ord	GJJa
s:# order	V=CS
s:# out	i6H<
s:# outstand	YE>Q
s:# owed	aJIA
s:# paid	O(=^
s:# parade	>[JJ
s:# parte	;GId
s:# pass	;UGV
s:# past	i<F:
s:# pay	z074
s:# payable	]88J
s:# payment	X>;P
s:# per	?Y>S
s:# period	,mB<
s:# periodo	BAKh
s:# person	;DDj
s:# plan	3Z?Y
s:# please	hRT"
s:# pls	dL<?
s:# pm	CGGb
s:# policy	9aFK
s:# postmark	gFE;
s:# premium	A<:e
s:# prepaid	<EIg
s:# price	=BNd
s:# print	=GKj
s:# prior	bON=
s:# prélèvement	bNN>
s:# put	G>b<
s:# quarter	aDKC
s:# que	CIAa
s:# r	dQ?<
s:# rata	bFF?
s:# rate	j_H+
s:# reach	9=?o
s:# read	AGJa
s:# receiv	IA@]
s:# registration	]]H8
s:# renewal	?]MF
s:# rent	4[Ld
s:# return	T2-n
s:# review	AC@d
s:# road	>WLS
s:# room	BFj5
s:# row	HAMc
s:# s	G=Db
s:# sale	HEMa
s:# sat	B@XS
s:# saving	E=Ke
s:# school	CFIa
s:# second	DFAa
s:# send	?JV]
s:# sent	>KGd
s:# sera	J?Aa
s:# settl	a=@a
s:# settle	lH@6
s:# si	WB_0
s:# since	BHNb
s:# singapore	DHHd
s:# skonto	aGL@
s:# so	LG9Z
s:# spätesten	bLH@
s:# st	4OJf
s:# start	[]B?
s:# statement	?DKh
s:# statt	BHHa
s:# still	V[B7
s:# stop	SfJ7
s:# street	]8CK
s:# sunday	AH=h
s:# sur	L?=Y
s:# t	=@Jg
s:# take	_@>H
s:# taken	R;Ea
s:# tax	<@Fj
s:# tb	<HMd
s:# term	Nb7D
s:# terminate	H>Lb
s:# th	;MOf
s:# that	>IdE
s:# the	g56I
s:# they	=iC7
s:# this	RW0M
s:# through	2DHp
s:# till	W==Y
s:# to	[9<U
s:# total	e:8D
s:# until	Ua>A
s:# up	XmC0
s:# update	;KJf
s:# us	WD>R
s:# use	9Z7U
s:# v	BEIc
s:# valid	-C;f
s:# van	::6i
s:# visa	>AEh
s:# vom	FHLa
s:# voucher	R8<c
s:# vous	=FGf
s:# was	T>DQ
s:# way	V=E[
s:# we	j.(F
s:# we'd	XD7P
s:# we'll	U9XJ
s:# wednesday	???i
s:# week	X6;O
s:# when	Y88T
s:# which	X53U
s:# whole	jBJ8
s:# will	HV?V
s:# with	8]WQ
s:# withdrawal	n@M3
s:# work	DaJB
s:# would	CFFb
s:# yard	H6Nk
s:# year	Q;FW
s:# you	UI3U
s:# you'll	2ZFf
s:# your	XN&P
s:# zahlbar	c=:B
s:# zu	Y<:O
s:# {x}	8HS]
s:# £	IZ7S
s:# à	7/fJ
s:# €	V7>T
s:# ₹	aDLE
s:# ⏎	VQ;O
s:$ !	CFJa
s:$ #	'XLk
s:$ $	6>Jo
s:$ .	h@@A
s:$ :	aFJA
s:$ a	QU;N
s:$ and	P:]G
s:$ at	dFG=
s:$ by	M:3[
s:$ cad	@GMe
s:$ cash	>MNc
s:$ come	fFM9
s:$ cr	;KFe
s:$ deposit	XI<M
s:$ done	bLN?
s:$ due	:@;i
s:$ for	H8>a
s:$ from	dCO=
s:$ gets	hDG:
s:$ has	@C<h
s:$ in	T7^F
s:$ is	i@B;
s:$ of	U;JU
s:$ off	<1Jn
s:$ on	=+:k
s:$ so	RK@W
s:$ statement	>FOd
s:$ that	@NMa
s:$ through	SB8S
s:$ till	AIIa
s:$ to	j@:?
s:$ was	Z5?O
s:$ will	RP?P
s:$ within	B@?b
s:$ you	9LFg
s:$ your	?JMc
s:$ ⏎	VB-X
s:% %	McN=
s:% added	;CJf
s:% for	VC?P
s:% new	?eMB
s:% on	VeC8
s:% until	@PIW
s:% you	a8EN
s:% your	=RNW
s:% ⏎	PABa
s:. #	QS<R
s:. $	a3UE
s:. .	;h.E
s:. :	W3BY
s:. a	2jCJ
s:. abonnement	ECGa
s:. account	m98H
s:. agm	<JFd
s:. all	V??R
s:. am	>BDe
s:. annual	DK?a
s:. are	UU0L
s:. arrangement	<NNc
s:. as	C:^L
s:. at	M<aL
s:. balance	DKEa
s:. be	]+a?
s:. before	N6VP
s:. begin	/WA]
s:. bill	J;Fa
s:. bis	;U>^
s:. bitte	@=h8
s:. bitten	dHC<
s:. book	QA@a
s:. born	I@Ld
s:. call	W;;]
s:. can't	<hQ4
s:. check	/9=s
s:. clean	@HBb
s:. clos	9@=k
s:. collect	S?_9
s:. come	JZ2P
s:. concert	FG<g
s:. counter	<>;i
s:. course	J?Gc
s:. cover	BfK?
s:. current	DiH7
s:. date	^F%L
s:. dated	<F<m
s:. day	jQA0
s:. de	c8<D
s:. dem	ADLc
s:. deposit	8C_V
s:. die	N85]
s:. do	iF2N
s:. done	898n
s:. drop	8DaD
s:. due	YC7N
s:. elle	M;E^
s:. en	?97k
s:. ends	@fB=
s:. es	DFEc
s:. exam	RD;X
s:. fait	EBBb
s:. fee	aEEC
s:. final	:HHe
s:. first	NJ:V
s:. for	J4N^
s:. free	:a=V
s:. from	^:?I
s:. geboren	CACd
s:. geld	L>IY
s:. given	6GHh
s:. good	<@Fc
s:. got	_W>>
s:. had	9FKh
s:. half	IGDb
s:. has	.SdF
s:. hold	^BW:
s:. i	a62N
s:. in	[:CR
s:. is	g7"Q
s:. ist	3WYL
s:. it	RZb.
s:. jeevan	=DLd
s:. join	FJBa
s:. keep	Nd5@
s:. la	EFCe
s:. landlord	WA:U
s:. las	GDBa
s:. le	[;2O
s:. lease	;GI]
s:. lesson	P>aB
s:. let	NUZ8
s:. letter	DGAc
s:. look	SE:W
s:. love	aG?O
s:. mail	D=;h
s:. make	OJ,W
s:. maturity	4aAJ
s:. may	2O<f
s:. me	[9Z5
s:. meet	6G6n
s:. money	mDA2
s:. month	[>NP
s:. more	>CEd
s:. must	WaL3
s:. name	JLa?
s:. need	]0@R
s:. needn't	9BAg
s:. new	-Y:]
s:. next	RN"^
s:. nomination	?FLa
s:. not	^4^<
s:. notice	<BDf
s:. of	n=;F
s:. off	e>=?
s:. office	?D6k
s:. old	H:Kf
s:. on	CK&a
s:. one	iDE8
s:. only	>@]U
s:. open	B=VT
s:. or	Q_;;
s:. order	ZB;L
s:. other	jGE7
s:. our	a?TE
s:. out	E=^N
s:. owe	bD@@
s:. owed	3CCn
s:. pay	I@5a
s:. payment	i<<<
s:. period	a0HR
s:. policy	GjC8
s:. present	Ac@D
s:. promotion	E;He
s:. put	eDQ;
s:. r	;CHh
s:. race	8FIg
s:. receiv	8LMh
s:. replac	ACGa
s:. result	@HAc
s:. room	@h9<
s:. runs	_QF?
s:. règlement	hEI7
s:. said	p?I0
s:. says	XRa4
s:. section	H>Lb
s:. send	J9^O
s:. service	6S<[
s:. set	<BCf
s:. shall	F@>_
s:. should	7AQa
s:. show	CJEa
s:. sie	fM0C
s:. sign	;9Fi
s:. sind	]>?P
s:. start	R95[
s:. still	NM9U
s:. stop	9Ta@
s:. subscription	EaLC
s:. swap	RD8W
s:. take	c:Z6
s:. tell	HDaA
s:. tenancy	DaHE
s:. th	cAC@
s:. that	_S;G
s:. the	jHA?
s:. them	Nb<?
s:. this	RF<X
s:. till	;gC9
s:. time	H[;O
s:. to	UCl1
s:. toward	3EW[
s:. transfer	o?;2
s:. trial	>dI>
s:. two	gYJ5
s:. u	GaW:
s:. up	e15S
s:. upload	9BaS
s:. upto	V:GV
s:. us	N.j6
s:. use	EGHa
s:. valid	B9^Y
s:. visit	>^GS
s:. vous	YT[5
s:. was	=XDU
s:. we	aHK?
s:. we'll	V5XK
s:. we're	<IDe
s:. we've	HC7l
s:. when	a?DF
s:. who	ObB<
s:. will	HX#U
s:. winter	?VGY
s:. wird	<>Ck
s:. would	N@^G
s:. year	>IGa
s:. you	dJJ:
s:. you're	b>H=
s:. your	N=I^
s:. £	Q64Y
s:. ⏎	9d9M
s:: #	X<7a
s:: $	n@F4
s:: %	L/;e
s:: .	?aAM
s:: :	8/2~
s:: a	8DNa
s:: am	KpT/
s:: and	4NVR
s:: are	?U[:
s:: at	D5[T
s:: away	BHNa
s:: be	D9j2
s:: bill	A?Kf
s:: blood	AF=f
s:: by	T_)G
s:: can	ZU?C
s:: cashier	GIEc
s:: corporation	M@Na
s:: d	:c=D
s:: date	UN?N
s:: day	=MDa
s:: days	^aC2
s:: due	Q@SM
s:: e	I@Ec
s:: en	9HGi
s:: eur	a<CF
s:: euro	]=>K
s:: example	>eI<
s:: f	EEKa
s:: father	AILb
s:: fee	ME>]
s:: first	fAJ=
s:: for	DCId
s:: from	a>FE
s:: hrs	8a_=
s:: in	H=Ic
s:: is	V0=Z
s:: j	D?>h
s:: kropp	GBKb
s:: la	=cEA
s:: le	aW[3
s:: left	9=Ji
s:: lop	<IOe
s:: m	Z:a?
s:: month	VJ;T
s:: n	F@Hc
s:: need	gCa.
s:: next	P:Ja
s:: of	IRd<
s:: off	Y;FO
s:: office	?HDa
s:: on	RQ[?
s:: order	^]B8
s:: out	<PJX
s:: p	7aEG
s:: pay	a==D
s:: payment	H=F]
s:: pays	c@;B
s:: pm	?^EJ
s:: president	CDKc
s:: print	HLFa
s:: roy	GGJa
s:: shall	>=Ae
s:: smith	GDLa
s:: su	=_CG
s:: tax	_>@I
s:: term	>XAR
s:: the	aGCD
s:: uhr	F?Ag
s:: until	>cY;
s:: up	8_?K
s:: visit	GZ@P
s:: w	MBKa
s:: week	:aAE
s:: will	bKCA
s:: with	Y=]A
s:: x	kCL5
s:: year	RcE;
s:: you	E><b
s:: {x}	ak&8
s:: £	lEG6
s:: €	]"EM
s:: ⏎	>UWJ
s:; #	F@Ba
s:; by	YI^>
s:; is	b8DF
s:? by	V[G7
s:? can	H<e9
s:? dan	>[U=
s:? free	E?[M
s:? in	8BSU
s:? it	83ga
s:? sie	@>c?
s:? statement	M=Nd
s:? the	D=cI
s:? us	9gJ1
s:? you	DR=d
s:a #	D+Sc
s:a ?	@LTY
s:a abc	?YDK
s:a and	VW9I
s:a at	X4,a
s:a before	]3JP
s:a bill	ZB<X
s:a brandt	U9@Z
s:a by	^Qa%
s:a cheque	5Lk8
s:a clos	DJLa
s:a date	?6Eo
s:a deal	>aH@
s:a del	@AAd
s:a fee	bFV:
s:a for	"I]Y
s:a from	=R/l
s:a in	7GT[
s:a of	ESl9
s:a off	a>ER
s:a on	2XMS
s:a one	Q];G
s:a or	8ZWM
s:a payment	bOO>
s:a period	bTA4
s:a plan	c6]8
s:a so	fE=?
s:a until	6M8^
s:a up	;LVZ
s:a will	^;3P
s:a with	]:Z@
s:a without	;;aD
s:a xx	aDKA
s:a year	:j89
s:a you	GcB?
s:a zone	GFGc
s:a {x}	;cFB
s:a ⏎	;Q3b
s:ab €	@9Jf
s:ab ⏎	IY@N
s:abc {x}	;nC5
s:abonará del	<GFc
s:about .	>DaI
s:about the	AA>c
s:abrechnungszeitraum bis	G?Gb
s:accept {x}	?E;f
s:accident used	GCDa
s:account #	X2>a
s:account :	29]U
s:account account	FKHa
s:account be	a^;8
s:account date	dKM<
s:account from	IBLb
s:account later	Ra<7
s:account on	fFK<
s:account the	g0:C
s:account to	P<aM
s:account your	T_F>
s:account {x}	Y78X
s:account ⏎	a*(R
s:acct #	BILc
s:ach $	<NOe
s:achebe ⏎	LI;f
s:activity to	<=Dh
s:added your	S?AR
s:addres #	[8EQ
s:addres date	>?Hg
s:adjust .	I=Kc
s:admission :	@EKc
s:admission guilt	aIGA
s:admit :	<;Gj
s:admitt {x}	FEGa
s:advance #	Z?GL
s:advice ⏎	AFNb
s:ae se	I=<k
s:aeaf ⏎	kFN4
s:after $	6IHk
s:after on	j=F:
s:after the	[bE4
s:after wednesday	CEIa
s:again {x}	@H6m
s:again ⏎	>FaG
s:age #	DHLa
s:agency ⏎	DaAB
s:agreement agreement	FGIe
s:agreement made	CCIg
s:agreement terminate	B=Mh
s:agreement the	FaKE
s:agreement to	KcL=
s:agreement {x}	L7]H
s:agreement ⏎	U<DY
s:all .	_97T
s:all :	?HMb
s:all by	qA</
s:all days	DLJa
s:all from	=>Bd
s:all ⏎	67@q
s:allow ⏎	:F]S
s:am #	36Tf
s:am .	/MRa
s:am expiration	LaEA
s:am {x}	^<CP
s:am ⏎	.gW7
s:amende #	cKM>
s:amount #	RE-T
s:amount $	bX-?
s:amount :	W@>S
s:amount by	dE9C
s:amount owe	dDH=
s:amount paid	6LMj
s:amount pay	cHL=
s:amount to	BLFa
s:amount {x}	AJNa
s:amount ⏎	cDF@
s:an #	<>Ig
s:an by	aVO=
s:an fee	F=?f
s:an is	dD=@
s:an on	2Y8Q
s:an with	[8C]
s:and !	E8=h
s:and #	ZJ,P
s:and $	EDHa
s:and .	9YTT
s:and :	W4/]
s:and a	@7Bj
s:and again	BI?g
s:and agreement	9?Hi
s:and are	U^4H
s:and ask	cJAA
s:and at	J_]9
s:and back	CEa@
s:and be	H5-m
s:and before	@X7]
s:and bill	d>HA
s:and by	a_:;
s:and can	IV9S
s:and card	]@IO
s:and day	RFa>
s:and due	lS53
s:and first	dDL?
s:and hand	6??k
s:and in	;^]>
s:and information	LbE?
s:and is	aQF?
s:and it	H)t3
s:and last	_cF1
s:and like	fE<=
s:and me	8Jf@
s:and noth	=FKe
s:and notice	H@Mb
s:and off	S:CT
s:and on	AdWA
s:and one	K>dE
s:and return	FK@a
s:and runs	EaGC
s:and short	SE@_
s:and should	:<?i
s:and show	DGIa
s:and that	HcB@
s:and the	?,Hk
s:and this	WF[<
s:and to	Cf;L
s:and two	@:Bl
s:and until	Jp7.
s:and up	b:9R
s:and us	;K_O
s:and you	Ga:I
s:and your	8J3j
s:and {x}	a<EN
s:and £	?JJa
s:andheri mumbai	I;Gh
s:andrea ⏎	ECKd
s:angebot bis	@;@d
s:angela ⏎	@QLU
s:annual #	DEKd
s:annual for	_UJ<
s:annual is	@OaG
s:annual meet	8>WT
s:annual notice	DEMc
s:annual statement	F=Df
s:annual to	TC9]
s:annual ⏎	>NEY
s:another .	:X;Q
s:another on	U;IT
s:any after	4W8_
s:any between	@J@e
s:any by	T6e4
s:any in	D;V]
s:any on	Y^K=
s:any or	>D>e
s:any to	<FCf
s:any until	LQ]>
s:any up	g3CN
s:appli your	C=Hg
s:application #	>@Gf
s:approv #	2BEo
s:approv ⏎	O>UO
s:apr #	=>@g
s:apt ⏎	I?Ke
s:are !	A>Ai
s:are #	OC;W
s:are .	aa%A
s:are at	6?aa
s:are be	8>We
s:are by	QA=V
s:are days	hAF=
s:are fit	JbL?
s:are for	]2.U
s:are from	Y8XG
s:are in	]=DN
s:are on	PiP8
s:are out	QY<H
s:are returnable	HFCd
s:are the	9GEk
s:are through	F=Kd
s:are till	WfE7
s:are to	Ka.M
s:are until	^G,S
s:are up	SXX8
s:are us	I8=f
s:are with	9A>h
s:are your	RYT9
s:arrangement pay	<NNc
s:arrear #	aGIA
s:arriv {x}	8[AU
s:arrive :	?8Cn
s:arrive échéance	<WDO
s:as .	C=]P
s:as :	a<CL
s:as and	Z]I;
s:as as	Mk@0
s:as asked	aKLE
s:as like	]VJ<
s:as with	cAM@
s:as {x}	F=Gg
s:as ⏎	ZF@Q
s:ask a	P?e6
s:ask it	TF@S
s:ask the	aCDD
s:ask to	TZW/
s:asked by	CFAa
s:asking to	D?Ea
s:assessment #	dFN>
s:assessment {x}	aCBG
s:assessment ⏎	AKDe
s:at #	SX%L
s:at %	aR?E
s:at .	C5_R
s:at :	Vf34
s:at addres	Aa>O
s:at am	WQ2N
s:at and	CCAe
s:at back	@IYS
s:at bank	RJa;
s:at christma	8IJh
s:at corn	DKIa
s:at cottage	DCLd
s:at counter	cQY/
s:at desk	J47d
s:at end	aU;E
s:at is	L9Fe
s:at latest	a?MG
s:at of	La_9
s:at office	2aWH
s:at on	>Q"a
s:at open	UB;S
s:at pm	T@VN
s:at price	H9>a
s:at request	@CKf
s:at street	B>^I
s:at ⏎	eM.C
s:attend #	C@Bf
s:attend crown	D;YO
s:au .	@A<g
s:auf konto	:B<g
s:aunt ⏎	[a@<
s:aus ⏎	@H]K
s:author with	IF=a
s:auto ⏎	<TDS
s:automatic up	V=JR
s:automatically your	P=La
s:avi ⏎	IDLa
s:avise del	>Bd<
s:award on	dZJ2
s:b #	^X4A
s:b .	D=aD
s:b on	J;]L
s:b ⏎	4XAS
s:baby due	8DR]
s:back .	F@YP
s:back our	@b<D
s:back the	&PdK
s:back this	aD@D
s:back us	<CZN
s:back you	KQ?W
s:back your	=2Qe
s:back {x}	?LDc
s:back ⏎	B7=m
s:badge :	U>GU
s:balance $	<TFa
s:balance :	XZM?
s:balance by	bLFB
s:balance due	[K>I
s:balance {x}	@HFa
s:balance £	^XA<
s:balance ⏎	S*Ak
s:band ⏎	ICMa
s:bank #	;D]W
s:bank .	_BX7
s:bank be	O7ZM
s:bank by	9>]Y
s:bank no	eDD<
s:bank on	cCE@
s:bank or	cHH@
s:bank the	:aMS
s:bank your	Z6BQ
s:bank ⏎	6==o
s:barcode the	:ILg
s:bd #	N=Od
s:be #	aWA@
s:be $	Q>^F
s:be .	PN9V
s:be :	T5>]
s:be ;	>aMD
s:be after	@a7Q
s:be along	XJ<M
s:be and	0q08
s:be as	cTB;
s:be at	^[#A
s:be automatically	U7Hd
s:be back	Z;aB
s:be before	?VLV
s:be from	hADD
s:be in	a8e7
s:be no	]F@G
s:be of	9S>Y
s:be on	V;6^
s:be online	MJ;]
s:be our	oF?3
s:be out	G4Fa
s:be over	U;[K
s:be that	>F<a
s:be the	M:UT
s:be through	e9E@
s:be twelve	H<Oc
s:be until	^N^6
s:be up	X[U;
s:be us	Z22U
s:be within	^@Y9
s:be you	,Q7k
s:be your	1N3l
s:be {x}	B:Ua
s:becom on	a@MU
s:been .	>a9M
s:been at	bT;>
s:been by	RJ5X
s:been for	IcUB
s:been in	W;WJ
s:been on	aOAB
s:been out	@?Mf
s:been since	6_?I
s:been the	S<Cb
s:been to	@5Td
s:been with	?FLe
s:been you	Sa@D
s:before $	cH@E
s:before .	F8Bd
s:before :	::@k
s:before agm	a>RC
s:before and	AV^=
s:before day	aa?5
s:before leave	V^?@
s:before on	P=VO
s:before pm	aGY8
s:before ⏎	MY;J
s:began {x}	IBKa
s:begin .	[=^6
s:bei bis	S9FR
s:being .	5QCa
s:being by	E?Ba
s:being for	6SK_
s:being on	[aL=
s:being to	^XH?
s:benefit #	1EJp
s:berth #	a7AK
s:beschreibung teilzahlung	=ABb
s:beste de	WN=O
s:beste ⏎	3-dI
s:bestellen bis	DDEa
s:betrag #	aIHC
s:between and	J66h
s:bien votre	F<Hc
s:big on	CG>d
s:bill #	Q:TQ
s:bill $	kEL6
s:bill :	J+@m
s:bill for	DCMe
s:bill invoice	@LNa
s:bill make	:ILg
s:bill ready	;BLe
s:bill your	a4EN
s:bill {x}	aV9F
s:bill ⏎	=EWa
s:bird €	@LKa
s:birth {x}	G6Gn
s:birth ⏎	KFKa
s:bis #	V=DR
s:bis {x}	58[Z
s:bis ⏎	@W@V
s:bite :	dJL<
s:bitte bis	]GP@
s:bitte sie	R.k1
s:bitte zum	a@Q9
s:block will	:K@_
s:blood taken	JIFa
s:bond #	8R[W
s:bond $	DF@f
s:bond on	8OYU
s:bonfanti il	GCCa
s:book #	7ZQM
s:book .	B;_N
s:book :	@CJf
s:book free	C>>f
s:book from	CCh:
s:book in	=9]b
s:book is	SF@Y
s:book midnight	FFEc
s:book the	SC1_
s:book {x}	Y6MP
s:book ⏎	U9aB
s:born {x}	EAAb
s:born ⏎	87YV
s:bought ⏎	Qg<7
s:braai r	E?Ld
s:brandt .	AJMa
s:brandt ⏎	A^@I
s:bring account	jEE6
s:bring on	8D]R
s:bristol #	>XLN
s:bs #	>XLN
s:buchen am	dIM;
s:bundle ⏎	E[_4
s:busines $	ALNa
s:busines ⏎	a=IK
s:but do	fID;
s:buy pay	@?Le
s:by #	R9=W
s:by $	bKJ?
s:by .	6DLi
s:by :	U87[
s:by ;	QA3^
s:by ?	9KAg
s:by am	6Ui5
s:by bank	J=:f
s:by before	XB<P
s:by by	jF@7
s:by debit	NF;W
s:by eve	VG;Q
s:by in	ZG<L
s:by month	hBJ:
s:by of	V5BR
s:by on	=PCd
s:by or	Y=IL
s:by parti	AIIb
s:by please	;JEf
s:by pm	Z1];
s:by registry	RJ<W
s:by so	8JFh
s:by term	aG?M
s:by the	dK@=
s:by to	dID?
s:by transfer	6<Bl
s:by until	MD=_
s:by you	a:c=
s:by your	=^YB
s:by {x}	OM+X
s:by ⏎	R>AW
s:c #	eC7B
s:c the	AFKc
s:c ⏎	>=]K
s:ca #	>QKV
s:cad :	CJNa
s:caduff .	HEHa
s:call #	Ra>D
s:call .	@CBb
s:call before	?:Ka
s:call by	7HaY
s:call it	[>?L
s:call the	gYB3
s:calle #	=XHM
s:came on	'?C{
s:camille ⏎	GGJa
s:can be	8JVS
s:can collect	QF=]
s:can exercis	>DNd
s:can from	:HFj
s:can get	bD?M
s:can have	gHA8
s:can it	dWM1
s:can off	]?AQ
s:can on	:Z<_
s:can paid	k:I6
s:can put	:YaB
s:can seen	BEBa
s:can spent	@QBW
s:can the	MH._
s:can this	9E]Q
s:can until	><ZS
s:can used	,U5[
s:can without	8RM]
s:can you	5]AQ
s:can your	a<ER
s:can't them	BJ?a
s:cancel #	<ME_
s:cannot this	aMI@
s:car ⏎	B9Ih
s:card #	KV9P
s:card .	VaA<
s:card :	CjI6
s:card be	dMI;
s:card by	08af
s:card card	N<Nd
s:card file	bCK@
s:card is	_@IM
s:card no	]_A;
s:card on	c<EK
s:card paid	@RHZ
s:card three	@FOa
s:card to	?a:R
s:card until	NfN:
s:card you	GeBA
s:card {x}	:U9_
s:card ⏎	?_GK
s:cargará su	a?FH
s:carol candlelight	D@<g
s:cash card	aA<O
s:cash on	=>Dh
s:cash receipt	CGGa
s:cease be	=kF6
s:centre ⏎	@ERY
s:certificate #	<b=G
s:certificate be	?aW=
s:certificate in	McL<
s:certificate valid	MfL;
s:certificate your	@rB/
s:certify the	?YFV
s:chang #	><[X
s:chang on	LG?g
s:change #	3A5w
s:change you	[;QR
s:change your	A?WZ
s:charg #	]@@H
s:charg :	1F?q
s:charg by	dON<
s:charg credit	ePO;
s:charg on	g>K<
s:charg the	-=Fr
s:charg {x}	N?FZ
s:charg ⏎	a.ZH
s:charge #	j88@
s:charge .	C?Da
s:charge for	BGAd
s:charge to	D^R<
s:charge ⏎	W;DX
s:check #	5GLo
s:check :	TcG<
s:check be	9AGi
s:check is	>1cS
s:check on	T6JZ
s:check room	EHHb
s:check the	LG;a
s:check {x}	c4:V
s:cheque .	>DLe
s:cheque {x}	bGL>
s:chf ⏎	Y?DN
s:choose new	?Ld<
s:chp ⏎	BGGb
s:christma on	=IWY
s:circulation {x}	HCMa
s:claim #	26@y
s:claim .	L?Na
s:claim :	DP@X
s:claim the	:DAg
s:claim {x}	DFAe
s:claim ⏎	IHGa
s:clas :	5e>F
s:class {x}	CJFa
s:clear #	^<CP
s:clear by	r;94
s:clear {x}	6HLi
s:client #	X>LR
s:clinic ⏎	@AaE
s:clos #	R89d
s:clos :	83]T
s:clos book	u99+
s:clos on	2ZJS
s:clos the	aF?H
s:clos {x}	78]b
s:close busines	PQ=P
s:club the	N@BX
s:co #	YT>H
s:coburg #	=IOf
s:code #	0'2~
s:code ⏎	^=IX
s:collect by	B@]U
s:collect on	cIE?
s:collect you	5?^V
s:collection for	7BGh
s:columbu corporation	CCDa
s:come $	gKF:
s:come .	JCEc
s:come a	6aZB
s:come an	=PAV
s:come by	QJ?V
s:come its	6_:H
s:come of	a?IC
s:come on	ML1W
s:come the	Ch.H
s:come thursday	a;<H
s:come to	U]?D
s:come you	gCG9
s:come your	a5@J
s:come {x}	P@ZM
s:come £	3MJm
s:commenc ending	IfO9
s:commenc {x}	?iL7
s:company the	<CGe
s:compensation #	3DFm
s:concert the	@L8i
s:confirm the	<JFb
s:confirm your	LANa
s:confirm ⏎	9BIi
s:connection is	]?LH
s:consent the	BABc
s:content be	@LNa
s:contract #	;hG9
s:contract :	DfL;
s:contract date	=eH<
s:contract due	f<@>
s:contract the	CAKa
s:contract to	^6^C
s:contract your	@kK5
s:contract {x}	L9Mi
s:contrat n	E3Jk
s:contribution #	mCL2
s:copy the	AE<g
s:copy your	DX^=
s:corner ⏎	GGCc
s:corporation service	M@Na
s:cost #	LL6Y
s:could have	BE>c
s:could it	d=>J
s:could on	9ELh
s:count receiv	YKY;
s:coupon that	fHG8
s:course on	ECIa
s:court its	?LJa
s:cover #	a_N9
s:cover :	@i<;
s:cover bill	=FKd
s:cover the	_WI9
s:cover this	>^LH
s:cover to	:k@:
s:cover until	C8Hi
s:cover was	E=Ne
s:cover your	7_EL
s:coverage :	=ZEJ
s:coverage section	LbE?
s:cr #	<J<f
s:credit #	?;Ej
s:credit on	P;MW
s:credit the	gCB;
s:credit your	/CHs
s:credit ⏎	<<Fj
s:crouch mrs	I>Le
s:cs date	@DIe
s:cs ⏎	?ACm
s:current :	>ULT
s:current due	eON;
s:customer #	d[@7
s:customer .	_?LD
s:customer :	?9Km
s:customer for	BLNa
s:cut and	X7:a
s:cut for	AIFa
s:cut on	B>Jd
s:d #	?I7c
s:d b	?,Cv
s:d pringle	JALc
s:d shall	H>Lb
s:d ⏎	6R>X
s:d'expiration de	@CCa
s:dagteken ⏎	EIIb
s:daily #	D>Je
s:das #	E6Ac
s:das von	;NNd
s:das wird	=EKe
s:data :	E<Jf
s:data of	B=Ce
s:date #	IY8N
s:date .	W=IO
s:date :	ZP)N
s:date amount	1JLq
s:date birth	B8Dv
s:date commencement	B3Io
s:date de	aCIB
s:date délivrance	@BEa
s:date examination	FDGe
s:date expiration	=TCP
s:date expiry	7~A#
s:date fine	aKN@
s:date hire	FCKc
s:date issue	W<;[
s:date maturity	8XEP
s:date offence	?EMd
s:date on	CGMa
s:date paid	gE@:
s:date payment	e@I=
s:date registration	;3Kq
s:date service	A9Jo
s:date statement	BIKb
s:date the	X?YD
s:date this	DaBC
s:date time	AFEh
s:date to	::@n
s:date your	9@Cm
s:date {x}	Z]=?
s:date ⏎	qT@/
s:dated .	D=Bf
s:dated for	eNX8
s:dated of	HCJe
s:datum toelat	GBDc
s:day .	65:s
s:day :	?4Eq
s:day day	AF<f
s:day fri	GM=d
s:day payment	M;>[
s:day saturday	EI;e
s:day the	aB/U
s:day to	X@DU
s:day travel	=aHE
s:day us	;ITW
s:day we	@HaD
s:day which	H=]K
s:day work	@VGO
s:day {x}	5?T]
s:day ⏎	FHEa
s:days #	7XHS
s:days .	?f8C
s:days :	a]L6
s:days grace	aIB9
s:days it	=KId
s:days out	a;GF
s:days pay	^B]0
s:days so	bHM>
s:days that	aO?=
s:days the	2_?W
s:days this	hDI9
s:days to	bJL?
s:days you	QUV?
s:days your	K<aO
s:days {x}	a/<P
s:dc aeaf	mFK3
s:de %	T7HZ
s:de ?	E?VT
s:de avant	M7QT
s:de b	HGJa
s:de calle	<aGC
s:de comunidad	XC@O
s:de de	>AbH
s:de est	;ZSH
s:de faire	dGC>
s:de le	aa71
s:de n	>U:W
s:de op	3b?M
s:de su	@^HE
s:de van	ICfA
s:de €	M,0^
s:de ⏎	BK%a
s:deal on	?dL?
s:dear and	<H]N
s:dear bill	BLNa
s:dear of	;S?a
s:dear parfitt	J>Md
s:dear the	=;Bh
s:dear your	8oG7
s:dear ⏎	)=Qi
s:debit #	bKK>
s:debit :	_IY<
s:debit date	aHLA
s:debit the	lGI6
s:debit ⏎	i;A9
s:december ⏎	@Y<W
s:declaration your	M@Ma
s:declaration {x}	NeM:
s:decorrenza ⏎	EFIa
s:deduct #	aHKB
s:deduct your	nEM2
s:deduction the	J><a
s:del .	39Ta
s:del :	_;=H
s:del al	Q7^H
s:deliver your	EJCa
s:delivery #	AAMb
s:delivery of	=LMc
s:den .	TB=V
s:den ihrer	K<Id
s:depart :	HCKb
s:deposit #	YK=K
s:deposit $	V?:S
s:deposit :	M2=a
s:deposit be	<G>f
s:deposit the	gFB=
s:deposit ⏎	eBD?
s:der am	_=b6
s:der ist	j;D4
s:der kommt	:66m
s:der vom	@9Ah
s:der von	cFH@
s:der wurde	CCAa
s:dermot lovely	JKe<
s:des date	hJJ9
s:des de	LH@Y
s:des ⏎	G>Bg
s:detail in	FIHa
s:detail on	e?@@
s:detail ⏎	FBIa
s:die #	>JNc
s:die am	9:Rc
s:die ihre	FdH<
s:die ist	XW?C
s:die vom	E9Fi
s:diese bis	S9VM
s:direct .	<IMg
s:direct by	=J_R
s:direct of	9KLg
s:direct ⏎	hLJ8
s:discharge :	8?Ej
s:dividend #	9KFg
s:do .	F>YU
s:do before	S9_4
s:do by	b<D<
s:do have	7?Ah
s:do three	DIHd
s:do ⏎	]J>J
s:dob {x}	GcI?
s:dob ⏎	9L7e
s:doc .	BDJb
s:document :	@9aW
s:don't it	CCLa
s:don't the	;D[[
s:don't to	=;;h
s:done the	2gCB
s:door #	>WDX
s:door the	CHKb
s:dose #	@@Ag
s:dose :	==cA
s:down #	bG9F
s:down the	cN=>
s:dr .	6?9m
s:dr retir	FAGa
s:draft {x}	?LNa
s:draw on	<DZR
s:drop your	=YJM
s:du au	JW@M
s:du soit	cAF?
s:du ⏎	_W4>
s:due #	]*MF
s:due .	M>8]
s:due :	l%^/
s:due be	8;;n
s:due by	?MDa
s:due delinquent	?NNa
s:due later	Da:T
s:due of	2DCq
s:due receipt	oG<3
s:due renewal	;]?J
s:due rs	lMG4
s:due total	0NLo
s:due you	*71y
s:due your	.5Pl
s:due {x}	CHdG
s:due ⏎	Y:1L
s:dues #	aAIC
s:dû la	aIM@
s:e .	[3@Q
s:e by	XD]9
s:e until	5WJa
s:e ⏎	BF=g
s:each .	6Z:X
s:each on	BDHa
s:each the	W@DO
s:each ⏎	gED;
s:ee ee	=BAh
s:eerste :	?ACh
s:effect {x}	G@Dc
s:effective :	2HCf
s:effective to	LqK/
s:effective {x}	LaEA
s:effective ⏎	Cd:?
s:eingang kündigung	K<Id
s:einspruch bis	EDaA
s:el .	V79X
s:el ante	V>6U
s:el de	4U:]
s:el del	L?_D
s:el se	U<AY
s:el y	T<?V
s:el ⏎	YT6H
s:electoral :	GAAe
s:employee :	H@Md
s:employee this	H>Lb
s:employment ⏎	9^BM
s:en :	Z9a@
s:en cuenta	Z=7N
s:en el	85:n
s:en le	S@?T
s:enclos and	BHd<
s:enclos so	bKI=
s:end :	5aGD
s:end january	hBJ8
s:end the	c&DX
s:end your	CeN;
s:end {x}	6m@8
s:end ⏎	ag91
s:endet am	YY:@
s:ending is	CbN>
s:ending midnight	EgM8
s:ending on	S2HU
s:ending ⏎	abI:
s:ends #	8g;@
s:ends {x}	^=;N
s:ends ⏎	YaC;
s:energy ⏎	@NOa
s:entre {x}	?AZO
s:entro {x}	W88a
s:epotnt #	:4Dm
s:es .	8=Mc
s:es bis	2KWS
s:est jusqu'au	GaEA
s:estimat :	@T<[
s:estimat voucher	aGFA
s:et ⏎	<;Ik
s:eur .	_=>H
s:eur am	@GHb
s:eur die	V?JN
s:eur ⏎	_78N
s:euro wir	cKF=
s:euro ⏎	F5Ka
s:even with	LI<g
s:every from	EEKc
s:every you	ZB:O
s:example register	KO<_
s:exces #	C;Kc
s:exhibit #	F>Jb
s:expect in	<FCd
s:expir of	HaN>
s:expir the	3cFE
s:expir {x}	H9Mh
s:expir ⏎	R[>G
s:expiration :	<kF7
s:expiration d'expiration	@CCa
s:expiry :	:lC6
s:expiry {x}	;4Dl
s:f #	8IKh
s:f judge	B@Je
s:f ⏎	CAIc
s:facturación del	DJJa
s:facture le	@FFc
s:factuur #	=AFf
s:fahrzeug kombi	?S;S
s:fake triddel	bKE?
s:fall be	aXG8
s:fall on	cV@9
s:familie ⏎	?@Je
s:family #	AH>h
s:family .	JI@d
s:family ⏎	S<9X
s:farm ⏎	GaE@
s:fax #	8EKj
s:fecha cargo	UA>O
s:fecha emisión	=A?e
s:fecha la	;GIh
s:fecha nacimiento	=>9j
s:fee #	NM0W
s:fee .	Z9GV
s:fee be	b8Y6
s:fee due	LK=X
s:fee of	hCI9
s:fee the	E@Ec
s:fee you	;D@i
s:fee ⏎	c@C>
s:fees #	gFF:
s:fees .	8DHj
s:fees effective	HEJc
s:fees payable	_MM@
s:fees the	W?<R
s:fiesta register	K@Mc
s:file #	TC=P
s:file return	<DYR
s:filing d	K>Nb
s:fill the	DJf:
s:final :	aDLB
s:final for	g@Z1
s:final is	fXH1
s:final of	aKOA
s:final on	N;B[
s:final ⏎	AGJe
s:finanzreport .	CDLb
s:fine #	R9>T
s:finish {x}	k5G<
s:fire on	@:@h
s:first #	j;I<
s:first $	mOM3
s:first :	UB=R
s:first at	^:4P
s:first certificate	Ad>>
s:first cover	?EMf
s:first due	=MJd
s:first expect	2LaM
s:first free	=UCT
s:first given	DH<e
s:first in	EE9d
s:first is	H=C_
s:first of	YG=P
s:first on	_K9J
s:first {x}	i=7@
s:fitt #	=I>e
s:five .	CcB?
s:five and	>QaA
s:fix up	bF@A
s:fixed ends	McL>
s:fixed on	CcN>
s:flat you	YB7X
s:flat your	CaJB
s:flight #	AB>g
s:for !	BJLa
s:for #	4^I[
s:for :	m=W8
s:for ?	>WQH
s:for a	]J?M
s:for about	LbE?
s:for and	e?U=
s:for before	^>^;
s:for book	;]c7
s:for born	GJIa
s:for by	=0Ek
s:for cheque	EI@a
s:for christma	aKHB
s:for council	;V>Z
s:for damage	<BaX
s:for days	<G6e
s:for due	XDZ@
s:for favourite	=J@]
s:for first	T6ZK
s:for flat	Y[C>
s:for free	@:Ik
s:for fridge	DX^=
s:for from	AFBa
s:for gift	:>@j
s:for half	b@CA
s:for house	;VFR
s:for in	cE^6
s:for is	fFM<
s:for late	NeE=
s:for made	?FIa
s:for month	:g2Q
s:for new	8;bI
s:for of	aWH?
s:for on	bIS?
s:for pay	bHA?
s:for period	0O?a
s:for price	?2Do
s:for quarter	U@AP
s:for rent	BINb
s:for review	L:f3
s:for runs	_6CR
s:for school	YkB/
s:for season	8aZ>
s:for service	F:?i
s:for support	HCFa
s:for tax	=FKd
s:for term	?M_D
s:for that	=ASa
s:for the	Y3ZK
s:for time	:]DT
s:for to	R@UO
s:for until	VZY8
s:for up	9P9]
s:for week	]_>7
s:for who	8?;k
s:for winter	@AIc
s:for year	%iHF
s:for you	>aHD
s:for {x}	0+Tb
s:for £	8EIk
s:for ⏎	]*YB
s:ford first	K@Mc
s:forgiven the	AKKa
s:form #	=?Sc
s:form interest	UD<P
s:form the	=KDa
s:form to	FLa;
s:form {x}	6TSQ
s:fr #	?DJf
s:frai #	4JGk
s:frau caduff	HEHa
s:frau ⏎	/O<_
s:free charge	A<YT
s:free for	DJGe
s:free gb	8o=2
s:free is	MaH@
s:free of	3UBT
s:free on	>Q5X
s:free the	<A8l
s:free until	@iG6
s:free week	J?Jb
s:free with	6I9a
s:free you	aE@C
s:free {x}	<aX@
s:free ⏎	@.=r
s:fri .	>JN^
s:fri mon	DF>g
s:friday .	:A>j
s:friday monday	GHEa
s:friend the	6[?K
s:from #	8fIH
s:from .	aEID
s:from :	aG4G
s:from account	c?F@
s:from am	5;Hl
s:from and	?_=N
s:from bank	qQG+
s:from card	a3HH
s:from date	8^HM
s:from finish	BBId
s:from is	^eA/
s:from on	k(8A
s:from pm	>>UY
s:from so	aAGH
s:from through	<OCY
s:from till	?4Mm
s:from to	<_aC
s:from until	.HWX
s:from up	[aB9
s:from year	?MaG
s:from {x}	9K2j
s:from ⏎	X]%E
s:front .	;C_N
s:frozen ⏎	a=EG
s:full #	HI>]
s:full :	;<Ci
s:full must	fGF:
s:full {x}	aLKA
s:full ⏎	>KKg
s:fund :	_<LE
s:fund arrive	E=E_
s:galette rois	EJFa
s:gas check	J9Gi
s:gas will	N@Na
s:gas ⏎	IHDb
s:gave is	AfL:
s:geb {x}	GHFc
s:gender male	HGJa
s:general ⏎	BI9f
s:gesamt €	aIK@
s:get #	J4<b
s:get by	U67[
s:get free	D:Fg
s:get from	T=MR
s:get to	_9MA
s:get us	VDU=
s:gets on	e=AA
s:gets the	e?==
s:give from	BJCc
s:give the	:RPX
s:give until	g:>C
s:go into	AMLa
s:go on	P)-a
s:go the	e7:E
s:go to	28Fq
s:go {x}	bNM?
s:goes by	D@Fa
s:goes on	TV7J
s:goes the	X:5a
s:goes to	8O3h
s:goes until	;WES
s:goes your	:;Fl
s:good #	;7Gl
s:good .	<T<a
s:good are	U>?a
s:good to	=V>R
s:good {x}	Na6I
s:got on	1JLo
s:grade ⏎	@F]G
s:grant the	DpI0
s:grant to	2b<V
s:grant we	X:JN
s:grant you	AhF8
s:green ⏎	Kb6=
s:gst #	?@Me
s:guarante to	<bMD
s:guarantee your	=qG/
s:guten frau	D3Fl
s:guthaben #	5FJj
s:guthaben €	/AFn
s:gültig {x}	Aj?9
s:h #	?WXH
s:h date	?BKg
s:h m	CCLe
s:h ⏎	7;g?
s:haben sie	[J@R
s:had #	KY=Q
s:had for	aMK@
s:half #	ZB]=
s:half .	L?H_
s:half in	daB5
s:half on	3[GX
s:half service	_@LG
s:half the	_<2L
s:half until	;>Eg
s:half {x}	AF>d
s:hall #	?GHf
s:hall {x}	XI?X
s:hand #	cL@A
s:hand at	=Jf?
s:hand out	<CEe
s:hand the	GZ;T
s:hand to	aC?L
s:hand {x}	@E<f
s:has be	p?b"
s:has been	kAD6
s:has come	G^@D
s:has extend	BcD@
s:has in	8[?U
s:has made	MJaB
s:has pay	6DGh
s:has receiv	cC7D
s:has the	Y=GV
s:has to	B9:g
s:has told	:EUa
s:has us	H=Ad
s:has withdrawn	FAIc
s:has you	fHK<
s:has your	QcK6
s:hasta {x}	P=D[
s:have #	I-/f
s:have .	aH>N
s:have be	KnK+
s:have been	9AGg
s:have by	<KYZ
s:have check	fC<C
s:have cheque	gG:A
s:have clear	fCE;
s:have due	?KGa
s:have for	O>>d
s:have money	X@=S
s:have on	@GVX
s:have out	Xa9=
s:have pay	Y56T
s:have the	Vm56
s:have this	DEHb
s:have to	hT<8
s:have you	=FJe
s:have your	0;?q
s:haven't by	LO_;
s:hb #	GaHA
s:head to	A<Jf
s:health on	HDHb
s:health to	@R]C
s:health ⏎	?KD^
s:hear for	CGGa
s:hear us	a;@F
s:hear you	<W_K
s:heard you	7hB<
s:held the	?H^I
s:hello !	EHcA
s:hello .	NaN?
s:hello ⏎	2Qp3
s:her on	N16e
s:hereby that	BHLa
s:herr ⏎	8Z>P
s:het bedrag	QD?X
s:het op	Z65T
s:hi !	aMN;
s:hi ⏎	9OXM
s:hiermit ich	@A^H
s:hiermit wir	K@Ja
s:hire #	_;CR
s:hire the	;eGB
s:his on	N<A]
s:ho #	IaLB
s:hold on	3f@E
s:hold the	9a;S
s:hold to	9d=D
s:hold until	V+bS
s:hold us	DcH=
s:holder you	HeJ;
s:holiday :	G9Kc
s:holiday runs	E<Nf
s:holiday {x}	IH?e
s:home #	_>;J
s:home book	@bBB
s:home is	>FCa
s:home on	>OXS
s:home your	9?Y]
s:home ⏎	@NaC
s:hospital #	Y=AK
s:hour #	?FHe
s:hour ⏎	LL@]
s:house #	9EKd
s:house the	YY?A
s:house ⏎	R:SS
s:höhe #	LD>[
s:i .	_S>;
s:i have	NDa8
s:i it	aG@F
s:i my	aFDE
s:i on	GBIb
s:i the	P@F]
s:i to	:BGh
s:i you	.TAi
s:i your	R?:_
s:i ⏎	8aZ>
s:i'd it	n?;6
s:i'll it	;IHd
s:i'll the	=HFe
s:ich um	dF<D
s:id #	*K;l
s:id de	D>Ff
s:if #	a9;N
s:if after	X>CN
s:if book	7C9k
s:if by	V=d6
s:if can't	<=g>
s:if cannot	_I?K
s:if could	u;6+
s:if do	H8_L
s:if don't	6kJ:
s:if have	QXW6
s:if haven't	IbGE
s:if is	ZV>D
s:if look	F@b;
s:if need	B>cH
s:if order	<7:o
s:if out	eD>@
s:if pay	hGC7
s:if rather	U^E;
s:if receive	bNN>
s:if ring	AMGa
s:if sign	FFAb
s:if think	GFc<
s:if want	8cM<
s:if £	mNF3
s:ihnen €	4FLk
s:ihr endet	@Z[>
s:ihr ist	EbC>
s:ihr vom	M>Lc
s:ihr ⏎	GIFa
s:ihre #	EgG9
s:ihre :	BDBa
s:ihre am	^9HI
s:ihre bis	]IO8
s:ihre ist	2YYN
s:ihre vom	?OFX
s:ihrer vom	K<Id
s:il abbonamento	<Z8O
s:il ⏎	P6;_
s:important and	LbE?
s:in #	"<Yc
s:in :	i5)F
s:in account	?Y3a
s:in and	LjT4
s:in area	JIBa
s:in at	CE<e
s:in ballot	?HK]
s:in bank	(;4}
s:in bite	dML=
s:in by	n_@-
s:in c	?KAa
s:in card	IJ=a
s:in case	QQ@M
s:in client	aON@
s:in draw	>FJd
s:in envelope	gFR7
s:in from	::Jr
s:in go	i?@;
s:in hall	EY8Y
s:in hand	YD^9
s:in house	PJY?
s:in hut	aGCC
s:in library	IM>d
s:in mail	5D<l
s:in name	Bka2
s:in of	QU6a
s:in office	[?NH
s:in old	E?Ic
s:in on	@18p
s:in part	Z;GL
s:in phone	PI?Z
s:in post	8D>j
s:in road	K<He
s:in shop	bVI>
s:in street	A8Bo
s:in the	e68L
s:in time	9A<j
s:in tin	]LX8
s:in uk	MM<e
s:in until	(ZNK
s:in up	;I;]
s:in von	V><S
s:in wage	:KLf
s:in week	YG9S
s:in whereof	CHGa
s:in year	AEIb
s:in your	bQ:?
s:in zone	?>Ce
s:in {x}	OL-X
s:in ⏎	L>Ia
s:inc ⏎	AEIa
s:incident ⏎	C>Ig
s:income ⏎	CDMa
s:informamo que	@^HE
s:information for	LbE?
s:information of	C>Mf
s:installment #	a@KC
s:instalment #	hHJ:
s:instalment $	nIL2
s:instalment be	;FGk
s:instalment of	S>DP
s:instalment on	<LKd
s:instalment ⏎	aZA?
s:instead {x}	T<KX
s:insurance at	6]EH
s:insurance your	IlI4
s:insurance {x}	KoK1
s:interest #	YaI?
s:interest $	?NPa
s:interest %	_UK;
s:interest added	?IFd
s:interest file	UD<P
s:interest for	H8Kh
s:interest to	<:Im
s:interest {x}	@FKe
s:internet #	CJKb
s:into account	&@aj
s:into bank	>MGc
s:into on	:>Jk
s:into pay	BKOa
s:introductory on	CaMA
s:inv :	CDHi
s:invoice #	]19J
s:invoice :	Y<9P
s:invoice date	@DJh
s:invoice due	+JAw
s:invoice for	?KMc
s:invoice {x}	[;=P
s:invoice ⏎	9>7m
s:ip server	BKNa
s:is !	G.6j
s:is #	t"(=
s:is .	]H^9
s:is :	]>7P
s:is ;	?8Oe
s:is a	5Y6_
s:is after	.VRd
s:is again	K?PU
s:is and	S?5a
s:is as	U^I>
s:is at	iX2-
s:is back	L5_K
s:is be	~.-,
s:is before	K,3c
s:is by	mOQ&
s:is clos	8H?k
s:is for	Ga.P
s:is force	=X?O
s:is from	[(3a
s:is good	WH<P
s:is here	?YIR
s:is if	VB=V
s:is in	^<>S
s:is into	IFKa
s:is its	:B?j
s:is off	;<Ih
s:is on	NaMB
s:is one	<gI=
s:is only	>S@T
s:is or	Y=FS
s:is our	aLNA
s:is paid	dEJ=
s:is say	]UG?
s:is so	eX74
s:is the	a>HM
s:is through	WgC8
s:is till	RX>G
s:is to	9c"Z
s:is tot	4K0_
s:is up	Hp88
s:is with	MB<]
s:is within	fCE@
s:is your	9?;j
s:is ⏎	5>5o
s:isn't by	l57D
s:issu :	CU@Q
s:issu expiry	N>N_
s:issu {x}	bA7E
s:issu ⏎	eU5A
s:issue :	<JI[
s:issue de	>>De
s:issue ⏎	Pa=C
s:ist zum	FP^@
s:ist {x}	9X@W
s:it .	@<bN
s:it a	]^7@
s:it arrive	@HGa
s:it at	N<YJ
s:it be	G]"R
s:it before	iD:=
s:it by	a(PE
s:it due	BC@e
s:it for	^^;<
s:it from	?ZDU
s:it good	>V@a
s:it here	aFBD
s:it later	d:R8
s:it me	oC57
s:it monday	D><f
s:it no	E8;h
s:it now	[>a<
s:it on	>Y,X
s:it or	aD1O
s:it paid	fIJ;
s:it so	EJa@
s:it take	H>WW
s:it the	D,]a
s:it to	I_6P
s:it us	J2aJ
s:it we	Z:^3
s:it with	T?XF
s:it you	iB?<
s:it your	I*S^
s:it {x}	0SWZ
s:it ⏎	]Y1F
s:it'll in	6D=l
s:it's in	aFCD
s:it's on	8c>G
s:it's until	;T>U
s:its and	>HKd
s:its by	I?RV
s:its on	FR2R
s:jahresbeitrag #	bJL?
s:jan #	dJI=
s:je is	857m
s:john ⏎	;AIk
s:julie ⏎	J>Md
s:jury ⏎	F:aL
s:just #	?HHb
s:just nudge	HdE>
s:k ⏎	6]9P
s:katz :	FCHa
s:katz date	IDLa
s:keep the	M_?H
s:kids free	FAAa
s:kindly by	MFb8
s:kindly it	fKJ<
s:kindly that	WaD>
s:kindly this	aGS4
s:kraftfahrtversicherung .	JFJa
s:ksh .	G;@d
s:ksh receiv	@NJa
s:ksh {x}	cGL=
s:ksh ⏎	^57Q
s:kundennummer #	DCIa
s:kwh #	>KMf
s:kyle born	FEGd
s:können bis	?XY;
s:kündigung am	>PHZ
s:l d	KDMa
s:la .	<?YU
s:la :	1B?q
s:la ante	X<OL
s:la de	^YK9
s:la del	E3;i
s:la des	JL>d
s:la disdetta	>?:f
s:la el	a=?F
s:la patente	I3Il
s:la sera	N:7^
s:landlord the	N@AW
s:landlord until	CCDa
s:landlord you	ABMc
s:lane :	BLLa
s:lane view	F5Nj
s:las empiezan	EBBb
s:last #	dFL=
s:last .	O_J>
s:last :	JQ1U
s:last by	Z?5Q
s:last day	Bk:A
s:last for	dRV7
s:last increase	;IMe
s:last is	KcB@
s:last of	Sa-D
s:last on	>YaI
s:last payment	]TO@
s:last receiv	6=Lo
s:last to	U@[E
s:last was	;?Fm
s:last with	=[]@
s:last without	bIM>
s:last work	C3Dp
s:last you	V^E=
s:last your	8[@M
s:last {x}	SaS@
s:lastschrift diesmal	aIJA
s:late :	_G@I
s:late of	aFLB
s:late {x}	@D_O
s:later .	EFEb
s:later the	hH@:
s:later {x}	=BU]
s:latest .	5H?l
s:lawn ⏎	B>?f
s:le .	YG@R
s:le de	Ya3?
s:le el	:<=j
s:le et	J?YM
s:le la	4D8p
s:le que	b?<B
s:le sera	9=_S
s:le versement	AF@c
s:lease :	>KKZ
s:lease be	H<Oc
s:lease commence	I8Oh
s:lease is	<aIE
s:lease on	EfK=
s:lease the	<QGV
s:lease up	?WGM
s:lease your	DgL:
s:lease {x}	Y8JT
s:lease ⏎	G6Jg
s:leav account	sBJ,
s:leav bank	bBW6
s:leav on	-V;a
s:leave :	@DCh
s:leave by	=d?>
s:leave in	cA8F
s:leave on	TV6K
s:leave remain	DcC?
s:leave {x}	=aHE
s:left #	EcJ?
s:left from	U9^I
s:left the	Y^B8
s:left your	EbF>
s:left ⏎	4Z4S
s:les de	c95F
s:less #	=TaK
s:lesson on	OX>L
s:let have	S%ZK
s:let know	&b]6
s:let office	BAc@
s:level at	_=9M
s:levy #	bFE@
s:levy r	AMNa
s:lic anx	G;Mf
s:licence #	9g5@
s:licence hold	FbM=
s:licence occupy	EbJ?
s:licence since	H>Jd
s:licence the	3VDU
s:licence you	HfC=
s:licence your	GdK<
s:liebe ⏎	FADg
s:lift ⏎	Y13Z
s:limite paiement	aCIB
s:line #	7>Dn
s:list ⏎	6=aa
s:loan #	S2BW
s:loan c	gFM9
s:loan on	<YHP
s:loan paid	AFMa
s:lodg the	]6OE
s:look .	E[?L
s:look for	K>4]
s:look it	N?JW
s:look the	=>;j
s:look your	6J9b
s:loopt op	AaDC
s:lop :	<IOe
s:lot {x}	CBMc
s:lot ⏎	T<7a
s:lovely in	JKe<
s:ltd #	=MMb
s:lucky .	JFHa
s:límite pago	a@@J
s:m #	FBDe
s:m .	FHDd
s:m verhoeven	CACd
s:m ⏎	Q.bF
s:madame ⏎	:OJa
s:made you	W>^B
s:made {x}	>KKc
s:mail a	Y@<Q
s:mail later	@IDc
s:make #	;IGg
s:make by	SJZ>
s:mandate cineplay	:TK]
s:marble cookware	C:Cf
s:martha example	<IG^
s:masern röteln	GEHb
s:maturity ⏎	7]IO
s:may be	BEHa
s:may have	eKE<
s:may in	O;TT
s:may the	:RSQ
s:me #	P<]I
s:me by	W<[9
s:me it	MJa@
s:me sat	GK?a
s:me {x}	@C>h
s:medical ⏎	KE>h
s:meet the	F=Ah
s:member #	GCHa
s:member the	9cII
s:member {x}	EaV=
s:membership on	?@?d
s:merci nous	Z<[4
s:meter {x}	bKGB
s:mevrouw wit	G3Ik
s:microsoft ⏎	M@Na
s:mid {x}	DAIe
s:midnight {x}	ADDd
s:mile date	H9Jg
s:mileage #	EGKa
s:mill ⏎	A@^I
s:min #	U]D?
s:minimum #	SH?U
s:minimum $	9LMg
s:minimum is	FgN9
s:minimum £	aMEB
s:minorée €	cKM>
s:mise circulation	ADFd
s:miss of	iMM7
s:mois décembre	DBCd
s:mon thu	C=[P
s:mon ⏎	FHBb
s:monday .	;E@h
s:money #	iJG7
s:money be	<IKc
s:money by	gF@<
s:money in	bLD?
s:money the	nF=3
s:money to	@ILb
s:money your	^H]7
s:money {x}	:BDg
s:month $	<GFg
s:month :	@[BQ
s:month be	Z>FL
s:month from	cZH8
s:month of	fJL;
s:month policy	IANa
s:month so	g@B?
s:month the	2a3b
s:month your	4]HZ
s:month {x}	blL)
s:month ⏎	X*6a
s:monthly #	c?A?
s:monthly $	K;KY
s:monthly fee	:DMj
s:monthly parasite	GEHa
s:monthly pass	CN?X
s:more a	FJFa
s:motion reach	ELb;
s:motor ⏎	<THa
s:moved on	=;Dk
s:mr .	2N=h
s:mr by	<Fg:
s:mr mrs	>KF[
s:mr the	[:DQ
s:mr your	?dZ9
s:mr ⏎	7K6b
s:mrn #	I=Ff
s:mrs .	a>=U
s:mrs by	:FaW
s:mrs ⏎	4OA[
s:ms ⏎	>KCa
s:mump #	GEHc
s:must back	aQF=
s:must be	cUE9
s:must canada	=d?>
s:must done	Y>WG
s:must in	s?60
s:must left	9i6B
s:must lodg	?[a5
s:must out	=H<^
s:must paid	e27E
s:must postmark	bGH?
s:must receiv	_5SA
s:must renew	DbH@
s:must replac	AbD>
s:must the	7%bX
s:must this	X<QJ
s:must us	^UQ,
s:must with	D;L]
s:must you	.X7o
s:must your	8HNa
s:my by	jEW.
s:my on	?GFf
s:n #	LA@a
s:n .	JCKa
s:n ⏎	WY5E
s:na #	HDLb
s:nachzahlung €	I>>]
s:name microsoft	M@Na
s:name the	FKb>
s:natural on	EeF;
s:nd due	?LGc
s:nd ⏎	aAAD
s:ne pas	7?Fk
s:nearly .	?MJ]
s:need #	z@6(
s:need $	hFA;
s:need be	8gRG
s:need by	nC;8
s:need pay	>=?g
s:need ⏎	M?Ld
s:net #	'FJz
s:net .	hG;<
s:net ⏎	i:5@
s:new #	X5BU
s:new .	=EEh
s:new :	Y3SL
s:new by	L^>E
s:new expir	=EF_
s:new for	R@KU
s:new from	Y<YO
s:new in	5]3d
s:new is	^89V
s:new ny	fMI;
s:new of	C=Mg
s:new on	J27g
s:new start	9YAN
s:new will	,7?x
s:new ⏎	@=;l
s:next .	@D[I
s:next :	a>9M
s:next around	CDKa
s:next come	18dL
s:next date	YT>E
s:next day	_:3K
s:next due	"f[=
s:next is	A8]Q
s:next of	J_>F
s:next on	K77c
s:next payment	h8GC
s:next read	6;;s
s:next to	X>8Z
s:next will	D=Je
s:next {x}	>>VZ
s:next ⏎	Y;K^
s:ni #	BEIb
s:nicht .	M4_E
s:niet .	iB:9
s:night £	>EGg
s:no !	>HXX
s:no #	E]5R
s:no .	b17W
s:no :	e;CA
s:no after	=fC>
s:no be	<TDR
s:no cs	GIJa
s:no fee	;@@i
s:no for	B>Gf
s:no h	HLDc
s:no in	<AU^
s:no need	=D[X
s:no on	HF9e
s:no up	?TFX
s:no will	9BEi
s:no ⏎	N?aI
s:noch zum	DeF;
s:normal date	CIMa
s:normally #	DFMa
s:not !	CADc
s:not .	FCBd
s:not :	UdD8
s:not after	4^BJ
s:not bill	FDDa
s:not for	HgB>
s:not in	cK_4
s:not on	D/>o
s:not receiv	cLI=
s:not renew	BdL<
s:not so	XZL;
s:not the	ZSP@
s:not to	D.8o
s:not until	F8Ee
s:not you	:_R>
s:not ⏎	4SFi
s:note #	CKKa
s:note the	W?IO
s:noth pay	1B?p
s:noth the	;]FN
s:notice #	ECHd
s:notice .	F=Jh
s:notice :	L0Ej
s:notice annual	B><k
s:notice the	3J=g
s:notice you	@V?Z
s:notice your	;RGV
s:notice {x}	G<Lg
s:notice ⏎	L96e
s:nous parvenir	fF@=
s:now #	iTZ-
s:now $	C>Jd
s:now .	HG>a
s:now by	N=;Y
s:now it	Fc?<
s:now noth	EAMa
s:now until	cS><
s:nr #	/]AQ
s:number #	]K:L
s:number b	=COf
s:number be	=EDc
s:number date	X?6N
s:number dc	kFN4
s:number deposit	>FOd
s:number page	AMLa
s:number {x}	Ra<E
s:nummer rond	=]<J
s:nur bis	=Y:P
s:nur €	:8Aj
s:o #	_3AK
s:o box	E?Ha
s:objection the	?Df=
s:of #	ZJ1Q
s:of $	=HKe
s:of %	TF?V
s:of .	T7-^
s:of :	CbLG
s:of account	eAK>
s:of are	a,9a
s:of award	^5JL
s:of back	DJHa
s:of bill	9HKh
s:of by	U:ZD
s:of card	DeL=
s:of charg	@KNa
s:of company	BI;g
s:of date	/]6Q
s:of deposit	a[G9
s:of due	3JCm
s:of employment	J@J^
s:of euro	_??H
s:of expir	6ZBK
s:of flat	9^IL
s:of for	W?GQ
s:of goes	GaJJ
s:of holiday	FB?d
s:of is	aP=@
s:of ksh	dHN<
s:of last	;IMe
s:of letter	?bN?
s:of library	_7:X
s:of month	UG8Q
s:of new	:<aI
s:of on	Sf3<
s:of parti	?HIa
s:of passport	IV]>
s:of per	bKL>
s:of period	[:J[
s:of premium	<gL:
s:of receiv	AJNa
s:of season	;IIa
s:of security	CCJc
s:of test	KGKa
s:of to	Fa?K
s:of until	G0Gq
s:of was	3IKm
s:of wedd	Q@GT
s:of will	@1Za
s:of you	bIK=
s:of your	6<Il
s:of {x}	[e68
s:of ⏎	a]>7
s:off #	>6;n
s:off :	;<Ff
s:off card	I1?d
s:off cheque	aLO?
s:off from	@AAg
s:off monday	G>@g
s:off on	MaL@
s:off you	T;6_
s:off your	D<]P
s:off {x}	467w
s:off ⏎	:MPX
s:offer on	JAMb
s:office #	CEHa
s:office later	aBX;
s:office on	S^@A
s:office the	O<9a
s:office to	F<_J
s:office your	T=aA
s:office {x}	5E=l
s:office ⏎	@?Hf
s:ohne bis	aEEA
s:old #	G;Mh
s:old :	9/Av
s:old is	b7AO
s:on !	X;ZI
s:on #	;FTa
s:on :	FJ8^
s:on ;	^2PG
s:on about	9?>p
s:on account	Ee=F
s:on after	+K<o
s:on and	QP1V
s:on at	KaY?
s:on back	cB>D
s:on but	b;5L
s:on by	X;TJ
s:on card	0Y3e
s:on day	f>;A
s:on first	c;Y7
s:on for	Z]7A
s:on if	?GFd
s:on it	6KXR
s:on last	,QGh
s:on next	Y7=Q
s:on not	O?BY
s:on of	SA@V
s:on or	@EKb
s:on phone	CJDb
s:on roof	>X_<
s:on saver	?aFB
s:on so	cX18
s:on statement	YC_<
s:on term	MY<T
s:on that	eAD@
s:on the	5NcN
s:on two	3CAj
s:on until	-A1m
s:on van	T;aF
s:on way	N@>a
s:on we	E;Eg
s:on will	FECb
s:on window	<WMT
s:on with	=JLf
s:on year's	R3d?
s:on you	O9aN
s:on your	aW:A
s:on {x}	7MXY
s:on £	fID=
s:once know	]C@J
s:one .	8PDd
s:one :	c>:G
s:one and	EEdA
s:one by	pEP,
s:one from	a>BE
s:one get	U>E]
s:one on	@W@U
s:one start	<bJC
s:one the	9;]]
s:one to	ZWL<
s:one you	BcH@
s:one your	=_AL
s:one ⏎	P=Aa
s:only #	-R;p
s:only the	^dA1
s:only up	<hG?
s:only {x}	?9@j
s:op .	[EX?
s:open #	S9DZ
s:open :	>DaJ
s:open at	:WDV
s:open on	@TYJ
s:open the	53Ti
s:open {x}	82jA
s:or #	C9_K
s:or .	>BYW
s:or :	BCJa
s:or a	bGI@
s:or barcode	ANMa
s:or by	F]Z4
s:or form	CL>b
s:or in	_HN=
s:or it	gDJ:
s:or the	Y<OK
s:or up	Ua==
s:ord reg	GJJa
s:order #	;DGh
s:order be	Q8>a
s:order by	<FQY
s:order date	@HMd
s:order noon	CKEa
s:order set	U>ES
s:order the	;Faa
s:order to	F@Jb
s:order your	AbHA
s:order {x}	:D;l
s:original date	A=>f
s:other #	a?AL
s:other .	N@B]
s:other are	][H9
s:other has	:ICf
s:our #	T:MQ
s:our .	H?7g
s:our :	9BFj
s:our account	hNM8
s:our and	AKDc
s:our at	H;Cb
s:our by	Z]T1
s:our clinic	GJf;
s:our for	8>[U
s:our from	:HCg
s:our on	@P9[
s:our says	BBGe
s:our will	3ABo
s:our with	><Hk
s:out #	7Bm9
s:out .	aO>H
s:out date	<mD5
s:out it	BB9i
s:out on	>VHQ
s:out the	I>i?
s:out your	d%BL
s:out {x}	a<LF
s:out ⏎	:7Oh
s:outside .	@bCB
s:outstand #	Z<7P
s:over #	3S]M
s:over last	=ZZ>
s:over month	@OOa
s:over s	:GBj
s:over the	aLCA
s:over your	aCCB
s:over ⏎	>G>f
s:overdue :	CH9f
s:owe #	o9A6
s:owe service	@WFN
s:owe £	6GKi
s:owed you	ZF@M
s:owes #	H<<_
s:owing #	cMJ;
s:owner pay	eNJ:
s:oyo resort	DGGc
s:p #	d@F?
s:p a	GbK?
s:p ren	@XFK
s:pack #	K=Mc
s:paga el	h>?:
s:page #	1CGo
s:page of	Q">a
s:page ⏎	DAHf
s:paid #	O25[
s:paid .	a9=M
s:paid :	*]IM
s:paid by	[-3Q
s:paid card	.4Et
s:paid off	_bE2
s:paid on	a0MP
s:paid or	hFE<
s:paid the	a.PE
s:paid to	FcDA
s:paid too	<I?g
s:paid you	L0U^
s:paid your	4@En
s:paid {x}	@V8[
s:paid £	cLG@
s:paid ⏎	a08I
s:painter on	CB?e
s:pan #	FAIb
s:paper the	^?[;
s:par .	G@@a
s:par avant	cIC>
s:par le	T?7[
s:paragraph the	EKaB
s:parent :	C??e
s:park #	EN?]
s:park a	CB?d
s:park at	?]<L
s:park is	>V@U
s:park on	@HD]
s:park ⏎	>@Eg
s:part labour	=^CK
s:part the	Y9ZC
s:part ⏎	^LD@
s:parvenir le	Z@?N
s:pass #	Pa?F
s:pass ⏎	;Q8Z
s:passport :	aX:@
s:passport on	CQ?U
s:past after	dAI?
s:patient #	SB=S
s:patient :	EDMb
s:patrick's clos	DIHa
s:pax ⏎	HIJa
s:pay #	e+,K
s:pay $	I>E[
s:pay :	<2Cq
s:pay amount	fCA=
s:pay bill	aMI@
s:pay by	eA<D
s:pay claimant	kLH5
s:pay date	dNN<
s:pay for	^;ZA
s:pay later	eKI<
s:pay of	5GKj
s:pay on	B;Bb
s:pay or	i?A>
s:pay penalty	eKF;
s:pay sdge	bHA?
s:pay the	_A.J
s:pay this	@]LI
s:pay to	a>IH
s:pay until	8THa
s:pay your	B?=c
s:pay {x}	)?aj
s:pay £	AGIa
s:pay ⏎	a:BP
s:payable #	T5SO
s:payable :	OF@Y
s:payable advance	aKFB
s:payable full	kJL5
s:payable or	V??P
s:payable the	T?@P
s:payable you	T=BT
s:payable your	5AIk
s:payable {x}	2FIp
s:payer le	S6<U
s:payment #	j;5=
s:payment .	e7HA
s:payment :	48>r
s:payment account	hLF:
s:payment be	L45^
s:payment by	m@C2
s:payment coverage	LbE?
s:payment date	c<@A
s:payment for	<GLf
s:payment the	H@?]
s:payment to	S@AR
s:payment you	E97a
s:payment your	eaJ3
s:payment {x}	C6Q[
s:payment ⏎	a69G
s:payout #	3@Em
s:pencill in	FG@e
s:pennine bank	A<Bh
s:pension up	F@Ld
s:people .	_@KD
s:per .	bYR6
s:per ⏎	U_>B
s:period :	A7Mk
s:period charge	BBMe
s:period insurance	EaEC
s:period lot	?BJf
s:period on	]VJ:
s:period the	F;Hf
s:period to	M^>E
s:period {x}	Ge=A
s:periodo :	U>CQ
s:periodo del	DLFc
s:periodo facturación	@EGd
s:periodo {x}	E?Lf
s:permit the	>gD=
s:permit to	JnJ/
s:permit ⏎	Z9ZB
s:personal .	_?DF
s:pesa show	XH=Q
s:phone is	U_M<
s:phone on	=A@h
s:pick from	=;Ah
s:pick until	<=dC
s:pick up	M9=a
s:plac {x}	FIFa
s:place the	=cY;
s:place to	Q@a<
s:plan #	Mc1H
s:plan :	Y9YF
s:plan by	@9T[
s:plan on	QG:X
s:plan you	C@]P
s:plan your	IfH9
s:please $	jKK7
s:please and	>[LS
s:please before	N]<@
s:please by	]97Y
s:please in	TFc3
s:please it	E1j,
s:please or	SE5]
s:please that	a==J
s:please the	.@uK
s:please this	dT:=
s:please us	m2?C
s:please your	D^h/
s:please £	WK>L
s:plot :	G>]V
s:plot b	A9Ai
s:pls by	bJE>
s:plus .	>9=h
s:pm to	Kk>6
s:pm {x}	7=^M
s:pm ⏎	<?WT
s:po #	PY>K
s:point #	A:Bi
s:policy #	;XFM
s:policy $	GbJ?
s:policy .	7WGT
s:policy :	=h?>
s:policy date	=OCZ
s:policy on	:T@R
s:policy renew	K@ZP
s:policy {x}	YyI%
s:policy ⏎	F@Eg
s:pop and	UA>Y
s:por ante	aF_3
s:pos #	EH>h
s:pos ⏎	HMFb
s:post back	=Fg@
s:post by	=HTU
s:post you	>[9U
s:postmark later	aGA@
s:pour période	BHLa
s:power attorney	DeL?
s:power be	Q>AZ
s:power ⏎	HFOa
s:premis #	F>Md
s:premium #	aa??
s:premium due	T<DS
s:premium ⏎	a4CI
s:prend le	>[?J
s:prepaid #	<BDg
s:present ⏎	BJKa
s:presentation {x}	JMBa
s:president title	DDKb
s:previou $	=OPd
s:price #	9CGf
s:price due	qF</
s:price on	:7Kl
s:price one	B@Ed
s:price to	K>F[
s:price until	A?Lc
s:print :	?A<q
s:prior :	bON=
s:promis pay	>GCd
s:promoción del	DHHa
s:promptly if	aMI@
s:prélèvement #	lHM4
s:próxima :	<[?N
s:pump ⏎	?<[Q
s:purevax vaccine	IFBc
s:put in	IH@]
s:put on	[3QI
s:put right	cG?B
s:période {x}	D:Kh
s:qty ⏎	GKCc
s:quarter {x}	e;FI
s:quickborn finanzreport	FHLa
s:quote until	D9Hf
s:r #	h*5E
s:r .	aGCC
s:r paid	@@Mf
s:r ⏎	T;4X
s:ra bonfanti	GCCa
s:ra ⏎	CDAd
s:rabi #	IFBc
s:rabi :	<4aF
s:rabi given	EJ:^
s:ran on	D9Ie
s:rata il	bFF?
s:rate are	>:Ig
s:rate from	C?Ne
s:rate the	caN6
s:rate your	3mE9
s:rate €	g@M:
s:rate ⏎	8VBZ
s:rather it	B>k8
s:raúl sanz	CBFf
s:re invoice	=NId
s:reach .	bBCA
s:reach bank	<IBg
s:reach by	[+LQ
s:reach in	BLHa
s:reach on	4R>b
s:reach treasurer	HCCe
s:reach ⏎	Rf87
s:read #	dIF?
s:read .	^]E9
s:read :	D:Jj
s:read {x}	S<C^
s:read ⏎	B=@f
s:ready collection	aA8K
s:rebate #	hIK7
s:recall ⏎	D@Ea
s:receipt #	=GDk
s:receipt :	ADJh
s:receiv #	GB7d
s:receiv the	[?]7
s:receiv you	bKL@
s:receiv {x}	T?B[
s:receiv ⏎	8WDT
s:receive #	>DIe
s:rechnung #	)8Ay
s:rechnungsbetrag €	cIJ=
s:rechnungszeitraum {x}	JCHa
s:recibo #	7JNh
s:record your	>JaB
s:record {x}	J9Lh
s:ref #	5QCa
s:reference #	l7@8
s:reference ⏎	E>Hd
s:refill #	>]CI
s:refund #	;<8m
s:refund :	AEGa
s:refund the	V>AQ
s:refund {x}	=E?f
s:register #	;HaZ
s:register your	N>Ic
s:registration .	O1Fg
s:registration a	?UHP
s:registration {x}	cfK0
s:reiseversicherung am	@V>P
s:releas {x}	1ADp
s:relevé compteur	@ACc
s:remain #	Wa?1
s:remain .	_:X<
s:remain force	JcK?
s:remain until	;cFH
s:remainder #	MJ_:
s:remedio ⏎	HBFc
s:remind that	PaG;
s:reminder {x}	:MHg
s:remit #	bMI?
s:ren {x}	HgL9
s:renew domain	@IK]
s:renew it	:SFU
s:renew the	cZC;
s:renew your	>aGH
s:renew ⏎	d>M@
s:renewal ⏎	_KL@
s:renshaw {x}	HGIa
s:rent #	b5?F
s:rent for	eA?A
s:rent not	D><c
s:rent paid	=IMd
s:rent the	_;<G
s:rent you	fVK7
s:rent {x}	>KKd
s:replacement should	>A?e
s:reply by	CFh6
s:reply this	GGc>
s:report :	DAAg
s:request you	[=AQ
s:request ⏎	:<?k
s:requir pay	aMO@
s:reserv you	HCId
s:residence .	IANa
s:resort ⏎	DAKd
s:restart {x}	d=BA
s:restmüll {x}	G=Lg
s:result be	@FDf
s:retail #	I?La
s:return #	jIA8
s:return by	@DeA
s:return christma	CEIa
s:return this	CL>b
s:return to	??=h
s:return you	7A:m
s:return ⏎	BX=M
s:ridgefield #	<eK=
s:ridzuan ⏎	CFGa
s:right the	QT7R
s:right use	CM@Y
s:rijbewij geldig	IaF>
s:ring by	?FaH
s:rm ⏎	M=?]
s:road be	?9Ah
s:road on	PX=J
s:road ⏎	@aa?
s:roll #	cNN?
s:roll .	<OG[
s:room #	9V:c
s:room .	><Vc
s:room the	FDAb
s:round the	?@De
s:roy date	GGJa
s:rs #	e)QA
s:rs due	lJA4
s:rs is	dHI;
s:rs ⏎	g33D
s:rue ecol	hJJ9
s:run :	GaHA
s:runs on	Yl>/
s:runs {x}	a4PV
s:régler le	^:<K
s:röteln :	GEHc
s:s #	S"ZP
s:s date	CBCi
s:s katz	FBJb
s:s {x}	@vJ*
s:s ⏎	ICIe
s:sa #	@LJa
s:safety ⏎	CY?O
s:said .	dNC:
s:sale :	GAJa
s:sale {x}	=:@l
s:sat #	;A4o
s:saturday and	WIa?
s:save #	?IIe
s:save %	><?f
s:saving ⏎	@:Fi
s:saw on	C<Gg
s:say by	3;eU
s:say the	V:BX
s:sc ⏎	?RGS
s:scaffold up	ABKc
s:schedul date	K>VR
s:school at	CF<i
s:se ante	4EBk
s:se el	1N8^
s:se en	S=ER
s:se le	@Y?O
s:season on	<DDg
s:season £	>LNb
s:seat a	I8WT
s:seat ⏎	;[AY
s:second #	mHD6
s:second of	P?DT
s:second on	aDBC
s:second payment	hMK8
s:second £	dOO<
s:second ⏎	dX<:
s:section d	H>Lb
s:section detail	LbE?
s:see by	_C?G
s:see important	LbE?
s:see on	W:<R
s:sees through	KaGE
s:sehr frau	3O<[
s:sehr herr	?SAT
s:semesterbeitrag #	V?IM
s:send #	aF0T
s:send a	>@g:
s:send back	:a[D
s:send before	Q<8]
s:send by	e7FA
s:send on	BIHa
s:send photo	@Bd>
s:send the	MFaA
s:send to	P<Fa
s:send your	RSa3
s:sent on	IGIa
s:sent the	aDEF
s:sent your	9<>m
s:sera .	E=aL
s:sera au	<ELd
s:sera le	W99S
s:sera sur	W=UH
s:serial #	=WCP
s:seront le	?KHc
s:server #	BKNa
s:service #	_VD?
s:service .	GAbD
s:service :	4b,P
s:service be	a8MU
s:service bill	>?Hg
s:service date	H2Ko
s:service s	6]DI
s:service will	;@Lf
s:service {x}	6]<M
s:service ⏎	/a3M
s:session {x}	BK:h
s:set on	DA?b
s:settl the	jE@7
s:settle with	bBBE
s:sex ⏎	I@Fa
s:shall credit	8GIi
s:shall for	a;FP
s:shall in	YZL>
s:shall on	4cCF
s:shall the	aX@>
s:shall your	_>HF
s:share #	gFH:
s:share the	I;;^
s:sheet of	:HHh
s:sheet the	T>VO
s:should by	T54[
s:should come	:IGg
s:should here	]:LC
s:should in	VD0X
s:should it	/A?q
s:should the	9IaL
s:should to	B>aT
s:should with	M:PW
s:should you	7==k
s:show #	69_Z
s:show the	aJ@L
s:show your	;FGi
s:shut #	^B;G
s:shut {x}	GEBe
s:si ante	FJb8
s:si hasta	aHIA
s:si payez	aJEA
s:sich bis	=GcB
s:sie #	=@=h
s:sie .	D<>g
s:sie am	R?VL
s:sie bis	=UNZ
s:sie bitte	a?R<
s:sie das	V@NN
s:sie nicht	;aBU
s:sie rechnungsbetrag	aMI>
s:sie zum	H9g=
s:sig teresa	GCCa
s:sign and	:>XX
s:sign before	:BUY
s:sign by	38El
s:sign send	HLa@
s:sign the	:@@j
s:sign {x}	T@CU
s:signature du	CeA:
s:since .	@kZ.
s:since and	>V]E
s:since ⏎	:O;Z
s:small check	ALNa
s:so #	[B@L
s:so .	WP=M
s:so as	cJD>
s:so can	:ICh
s:so come	<aBV
s:so do	e]<1
s:so i	aBa6
s:so is	J?;d
s:so it	jFP2
s:so need	Va<3
s:so to	[E;Q
s:so we	_=S=
s:soit plus	eBB?
s:sold not	GB@h
s:sold your	>THX
s:solde au	?CHb
s:sorry the	AIMb
s:sort by	jG?9
s:souscrit {x}	C<Ed
s:specimen :	;EBf
s:spend #	8BGk
s:spend before	;]<O
s:spätesten {x}	:CZa
s:sr %	B9Il
s:st #	KDNa
s:st $	dLN=
s:st due	fNL:
s:st hospital	AD=l
s:st scout	KGFa
s:staat .	6GIi
s:stall the	>DG_
s:stamp your	>V?O
s:stand on	RaM?
s:start #	GR=S
s:start .	V:Fa
s:start on	N6^J
s:start the	YHa@
s:start your	?6Jj
s:start {x}	6VCQ
s:start ⏎	9^=I
s:state statu	K>Nb
s:statement :	I4Fi
s:statement account	6>Gp
s:statement be	>FKf
s:statement for	@AIf
s:statement from	M=Nd
s:statement the	AFaH
s:statement this	HFMa
s:statement your	D9Jh
s:statement {x}	L4Gk
s:statu #	@;Lh
s:statu active	FaK@
s:statu approv	=DFd
s:statu ⏎	@8:m
s:stay h	EGNa
s:stay until	:2?p
s:stay {x}	a?ED
s:still .	bBDC
s:still claim	>KVO
s:still on	cBD@
s:still the	ZAa:
s:still to	W@JO
s:stop at	?VGQ
s:stop on	ClG4
s:stop the	>^HI
s:straight the	8IEf
s:street #	HAKe
s:street on	?=_J
s:street {x}	IA@h
s:student :	F<Id
s:student is	IS5U
s:student ⏎	IfM;
s:su de	Eh;>
s:su el	T8BR
s:subscription on	AeJ<
s:such .	?;Ch
s:sum be	eJB<
s:summon appear	?FFd
s:sunday thursday	DGCa
s:supplement #	CLNa
s:supply be	H=Ch
s:sur compte	N=UP
s:surgery flu	HIBa
s:svwz #	DGJa
s:switch on	=RJU
s:t #	=UFW
s:t d	]^K7
s:t ⏎	:[GO
s:table #	CFd@
s:take #	jBM6
s:take on	Q-:d
s:take to	b=O@
s:take up	<CSa
s:taken of	iCC<
s:taken your	a;PG
s:tan ⏎	:CEh
s:tard {x}	DG=e
s:tax #	a8>H
s:tax %	;EMg
s:tax :	D[?R
s:tax ended	<DJf
s:tax ending	@5Mk
s:tax file	CL>b
s:tax for	?5>n
s:tax on	Y_M:
s:tax rd	aDIB
s:tax the	WN<L
s:tax to	5aDD
s:tax your	6EDh
s:tax ⏎	&O8k
s:tb #	AHLa
s:te vóór	]@:I
s:tel #	BBJh
s:tell by	*Yh)
s:tell what	IAb?
s:ten days	7=Nh
s:tenancy #	]^H8
s:tenancy on	H>Kd
s:tenancy the	;dE?
s:tenancy ⏎	A<Hi
s:teresa nata	GCCa
s:term #	rTJ,
s:term :	:JB^
s:term for	U^C?
s:term to	T[?F
s:term {x}	(S2k
s:term ⏎	UW9M
s:termination employee	H>Lb
s:terug ⏎	<B@f
s:test on	B>?g
s:th .	YH];
s:than #	bJI@
s:than .	W<IS
s:than on	H>a=
s:than paid	kLI5
s:thank !	;E<i
s:thank .	^<RD
s:thank for	D9>h
s:thank the	@^KH
s:thank your	;F]S
s:thank £	dMO<
s:thank ⏎	>=Ci
s:that #	cB;G
s:that .	S]S>
s:that agreement	LaNA
s:that arriv	]IT?
s:that be	;;Gi
s:that by	X,a:
s:that can	9X1^
s:that due	O;;[
s:that have	TP_;
s:that hold	QT5S
s:that is	W^J:
s:that on	?A^S
s:that passport	ImD2
s:that the	8YaE
s:that third	eDH<
s:that to	MT;R
s:that until	[aC<
s:that us	d=>E
s:that work	KAaJ
s:that you	>gGI
s:that your	9GGh
s:that {x}	cG@@
s:the !	PCaB
s:the #	OU-V
s:the $	f8:@
s:the %	R^J@
s:the .	U8?a
s:the ;	[U<F
s:the ?	W?AU
s:the a	aH]4
s:the about	47_Z
s:the account	l4W1
s:the after	dZK/
s:the are	I5-d
s:the as	]YD@
s:the asking	2FCm
s:the assessment	DLJa
s:the at	kB'E
s:the back	Ia8P
s:the bank	a?>J
s:the before	m)P;
s:the begin	]aJ>
s:the being	Pa=G
s:the below	R8NZ
s:the board	]F[;
s:the bond	@NYR
s:the book	i7<?
s:the box	WS>L
s:the by	TEe7
s:the call	]HY?
s:the car	CY]?
s:the card	5q9<
s:the centre	8:8n
s:the certificate	BbDC
s:the claim	aIO@
s:the clas	J?@b
s:the clos	hLZ/
s:the come	V[;B
s:the company	a;DS
s:the contract	LA3d
s:the cost	hG=;
s:the coupon	^@GP
s:the course	=;]S
s:the court	Z<9O
s:the cut	A9Ih
s:the date	<8Hl
s:the dated	M4Ca
s:the day	X_N:
s:the days	e07O
s:the desk	V<X@
s:the driver's	U==Y
s:the due	6;*s
s:the ended	@FKa
s:the ending	][>=
s:the family	HaI@
s:the fee	g38C
s:the figure	aJFB
s:the finish	FcJ>
s:the fixed	<XEP
s:the flat	?ELd
s:the follow	aJGC
s:the for	M@MY
s:the form	3Dj;
s:the from	7RVZ
s:the front	DKEa
s:the fund	^A>L
s:the gate	9BEh
s:the gave	NE>X
s:the gets	^9;N
s:the give	]=:N
s:the go	FC3f
s:the goes	WL>O
s:the group	ID?a
s:the half	iKC6
s:the has	M?"l
s:the health	?TLQ
s:the home	I>Dd
s:the house	W8KS
s:the i	>GId
s:the if	4GMd
s:the in	>RNT
s:the insurance	FqI.
s:the interest	6fIB
s:the is	MB<_
s:the isn't	kDC4
s:the know	>:aO
s:the last	=GF_
s:the law	?2Kn
s:the lease	[Q@J
s:the lesson	TZ9G
s:the letter	eJH<
s:the licence	;W8V
s:the line	BFBa
s:the list	5EXY
s:the loan	b]N7
s:the market	9QGY
s:the match	6K?k
s:the matur	<da9
s:the may	HS;W
s:the meet	aF=H
s:the money	Z@DJ
s:the month	8aES
s:the must	65;p
s:the night	BAIe
s:the not	U;3V
s:the number	Ba=I
s:the of	XR:M
s:the off	DHIa
s:the office	hAe+
s:the officer	CQf5
s:the one	PJ9W
s:the open	A<:m
s:the or	eS6?
s:the orchard	;ICg
s:the out	Z5RJ
s:the pack	[N;P
s:the park	E=?e
s:the part	=4>k
s:the payment	VY5G
s:the period	V<A_
s:the person	;J?c
s:the plan	7h><
s:the plann	;KIe
s:the pot	XI>Q
s:the premis	IANa
s:the price	Za97
s:the r	YB>M
s:the rate	KcHC
s:the rent	b1FH
s:the report	.[^M
s:the roof	V<A_
s:the rota	AJe<
s:the run	7D_O
s:the runs	(S=Y
s:the safety	HaV@
s:the said	dDF=
s:the says	W[=B
s:the season	Y;C[
s:the service	^VZ8
s:the shall	E-Dd
s:the shop	aADF
s:the should	0JQa
s:the show	[@DJ
s:the shut	SW<J
s:the side	5=?m
s:the since	FDIc
s:the sits	=E9h
s:the slip	ZEc6
s:the stand	aFMA
s:the start	TC/[
s:the station	@:@h
s:the stop	3f<D
s:the sum	S:=X
s:the tax	d8G@
s:the team	V@XG
s:the term	>J4^
s:the th	[:9M
s:the that	F5Pc
s:the the	a17O
s:the three	a>FQ
s:the ticket	>i=9
s:the till	jE>8
s:the to	a.NO
s:the two	^aH5
s:the under	FcJ?
s:the until	2PYR
s:the want	GB8b
s:the was	)QTW
s:the water	:@Cj
s:the we	gG?A
s:the week	:cIC
s:the were	@LKb
s:the which	eG?>
s:the will	24<y
s:the with	U/cC
s:the would	MG;Z
s:the year	RY:E
s:the you	GY0S
s:the £	a=9I
s:the €	bGF@
s:the ⏎	Y=MQ
s:their #	NM?V
s:their to	Q:Ra
s:them the	[GW@
s:then it	GEEa
s:there be	<?@m
s:there noth	=JHe
s:therefore on	^aH7
s:they'll on	;5l7
s:third the	aK@B
s:this #	@PFZ
s:this .	^&^H
s:this :	GT?X
s:this agreement	HDId
s:this are	CBIa
s:this back	aI9N
s:this be	YU>H
s:this by	K1SU
s:this cover	<4Jq
s:this direct	iNI6
s:this is	EW1Y
s:this not	D>R]
s:this shall	3b?J
s:this since	EDHa
s:this so	DR@Z
s:this taken	bEDB
s:this the	QZ<J
s:this to	AEFd
s:this until	PJ8U
s:this you	V=XG
s:this your	M>EY
s:this ⏎	C>Cd
s:three .	ON5T
s:three and	J_>G
s:three for	9BHj
s:through .	G[?L
s:through door	W@MP
s:through {x}	gAE;
s:ticket #	>WC[
s:ticket .	;>Hk
s:ticket :	[<=M
s:ticket be	>A_H
s:ticket the	OR:T
s:ticket to	;Pb<
s:ticket you	@[FL
s:tiene hasta	;^CI
s:time compliance	V:>W
s:time lifetime	<^?L
s:time pay	mBN3
s:time sunday	>KJc
s:time the	UTV@
s:time to	bGK9
s:time we	bKFA
s:time ⏎	BF=g
s:title ⏎	JAIa
s:to !	N_?I
s:to $	BJ@a
s:to %	C7Gi
s:to .	P)aO
s:to :	MB"^
s:to a	?<pB
s:to account	63Aq
s:to again	;AcI
s:to all	;=@f
s:to am	?>?j
s:to and	L[<N
s:to any	:Y@^
s:to anyth	F?B_
s:to as	;DaF
s:to away	:NJ_
s:to back	_?OB
s:to bank	>=Ub
s:to before	I9K]
s:to by	O?TP
s:to card	BD4g
s:to clear	mFB4
s:to close	;V<O
s:to court	F;k2
s:to debit	VIa9
s:to door	CIAb
s:to effect	Dd@@
s:to end	-^8L
s:to ends	D?aI
s:to form	UD<P
s:to from	N/TX
s:to given	aB[.
s:to hand	LAaI
s:to here	bHC@
s:to in	c=JE
s:to is	>ZDL
s:to issu	F:Lh
s:to it	g".U
s:to last	CBJa
s:to lodg	Z;R?
s:to mrs	bGMC
s:to natural	EeF;
s:to off	;[;X
s:to office	<Ge>
s:to on	GEDa
s:to our	.]VK
s:to out	2c9O
s:to paid	a@4G
s:to pm	=c^9
s:to public	@GGb
s:to renew	CdG:
s:to rent	lDC6
s:to return	8C^[
s:to road	];=U
s:to settl	v;6-
s:to shop	bY<7
s:to should	Ma[1
s:to sign	e??@
s:to so	:bPD
s:to start	9DAi
s:to submitt	<8h;
s:to summon	GGc>
s:to that	KS9X
s:to the	;DLe
s:to their	fE<>
s:to them	9PaA
s:to there	^YL?
s:to this	g>6D
s:to to	j[Z,
s:to under	HaLA
s:to until	"ai7
s:to up	&[]I
s:to us	X@KN
s:to visa	X@JM
s:to who	@DWW
s:to with	aLK<
s:to within	ME<[
s:to you	"?T~
s:to your	_J3O
s:to {x}	3:Gq
s:to £	Q4.Z
s:told on	KFGa
s:told pay	RJ?S
s:toll :	S7]G
s:too ⏎	FIKa
s:top on	;BMe
s:top up	g=E<
s:topical contr	GEHa
s:total #	X?1P
s:total .	bHDA
s:total :	?F@e
s:total due	iC?<
s:total pay	aNKA
s:total ⏎	aIFA
s:toward due	7G=i
s:town by	eGFB
s:tran #	:8>j
s:transaction {x}	6?>j
s:travel ⏎	>QZF
s:triddel fake	bKE?
s:trust ⏎	ZXC>
s:try card	j=H6
s:turn a	aPH>
s:turn by	;B<g
s:turn on	G@Lc
s:turn so	ZaJ6
s:twelve month	@]MG
s:two #	K;I^
s:two .	=n<=
s:two and	2KT]
s:two be	aB;P
s:two by	[KV@
s:two for	3<aP
s:two from	FAGd
s:two of	V;JU
s:two ⏎	aMFF
s:type .	@B6l
s:u .	GLHa
s:u de	[O8H
s:u het	R;>]
s:u niet	A@WU
s:u op	Z39P
s:ueber vom	DFJb
s:uhr .	6@?k
s:uiterste :	^@]:
s:um bis	fC;D
s:um uhr	<DFe
s:un .	<S5[
s:un de	:bFC
s:und :	CIJa
s:und ⏎	<;Ak
s:under #	<IHa
s:under s	V;CS
s:unit ⏎	W8GR
s:unles #	l=G8
s:unles is	i=J9
s:unles tell	:g:F
s:uns .	D:Cj
s:until .	9NK[
s:until :	;jF8
s:until on	?GG]
s:until pm	:;@k
s:up #	FN=X
s:up .	ID:]
s:up book	FDDb
s:up date	^^B9
s:up level	bHA?
s:up midnight	aaL9
s:up the	eS4B
s:up your	Z_H<
s:up {x}	7-7v
s:up £	0FaY
s:up ⏎	_]<=
s:ursina geb	HEHa
s:us #	c5a=
s:us any	GDaA
s:us by	RaF:
s:us in	Hf;>
s:us later	R?[F
s:us look	@HbA
s:us on	>E>a
s:us or	O]E@
s:us that	=9Ej
s:us the	dN4C
s:us this	hE><
s:us you	F5cK
s:us your	U=PU
s:us {x}	;U5^
s:us ⏎	T<=X
s:usd #	CJNa
s:use #	ABaC
s:use before	?Y<Q
s:use by	8k6@
s:use the	AfY3
s:used #	F=Hb
s:used accident	E>Db
s:used the	<NJ[
s:used to	=P?Y
s:usual new	CGCa
s:uw is	=[;P
s:uw op	=39l
s:uw van	9;9m
s:uw verloopt	BhA7
s:v #	=3=p
s:v ⏎	K>Mc
s:vaccine year	IFBc
s:val ⏎	GHFa
s:valid #	;XJR
s:valid :	8a8J
s:valid to	=X9O
s:valid until	K>Kc
s:valid {x}	C]>H
s:validity your	FcF>
s:value #	?aKC
s:van #	:D/l
s:van tot	EZ=L
s:van ⏎	J?^L
s:vat #	_9FY
s:vehicle #	8W?X
s:veos ridzuan	CFGa
s:vic issue	EFNa
s:vigor el	=[EL
s:vin #	HaNB
s:visa #	<@Ig
s:visa a	EFHb
s:visa you	KbL=
s:vo {x}	EFIa
s:vom bis	=T?T
s:vom ist	K>Mc
s:von euro	^@@G
s:von €	M46^
s:vote the	=EXU
s:vote your	DC@a
s:votre :	_Aa6
s:votre a	99;j
s:votre avant	XFa;
s:votre de	WV6G
s:votre du	?AFg
s:votre est	?<?e
s:votre le	Q>6W
s:votre santé	F8Jf
s:votre sera	N?BY
s:voucher #	=CHf
s:voucher ⏎	_WF<
s:vous #	6EGk
s:vous avant	[;?W
s:vous de	jO6/
s:vous jusqu'au	X:]2
s:vous le	>a;I
s:válida el	;GB^
s:wage #	:QMa
s:wage be	?KMb
s:want #	fA??
s:want by	aLX;
s:ward #	FDNb
s:ward {x}	FELa
s:was #	3M@h
s:was and	JcL?
s:was before	I:Je
s:was by	:6Mk
s:was for	4eGJ
s:was from	?QLV
s:was in	89Ir
s:was on	L>;c
s:was out	F=Kd
s:was to	M1;c
s:was with	D@Lg
s:was {x}	O@=]
s:was ⏎	<D?e
s:washington next	<eK=
s:water :	O?J_
s:water be	B<Lf
s:water ⏎	a@DD
s:we !	J@Bi
s:we #	[;=L
s:we .	YaZ4
s:we a	=H_G
s:we after	aP@H
s:we ask	aa;0
s:we asked	:JJc
s:we at	RD>V
s:we book	9C=i
s:we by	R>CT
s:we debit	mHM3
s:we for	hG/B
s:we have	EaMB
s:we hold	[7VF
s:we in	L5UX
s:we it	a-GT
s:we keep	d]E3
s:we need	E_X:
s:we off	RB8X
s:we on	S5IY
s:we only	=d]4
s:we pay	6HKj
s:we put	/BBq
s:we review	G@Mb
s:we send	7IJk
s:we take	dC@B
s:we that	FQ?X
s:we the	Z<DM
s:we them	<aAP
s:we to	G,Ig
s:we you	/X7g
s:we your	J*Gm
s:we £	BBDb
s:we ⏎	Sd29
s:we'd to	=Y-b
s:we'll again	OJ:X
s:we'll it	>RUW
s:we'll on	SOe=
s:we'll the	_82M
s:we'll them	8;=k
s:we'll to	W=2d
s:we'll you	.6Hs
s:we'll your	k:2@
s:we're for	FKJa
s:we're from	@JKc
s:we're on	QD:W
s:we're our	AFMc
s:we're to	_D]9
s:we've on	AKGb
s:we've the	J?NY
s:we've you	6XKU
s:we've your	:+Gr
s:wedd is	aE@E
s:wednesday ⏎	<[;P
s:week .	XG[:
s:week in	aGGD
s:week is	G@<b
s:week on	l_a(
s:week the	BaEP
s:week to	V=G]
s:week which	Z>a<
s:week you	P<;]
s:week {x}	:[4Y
s:week ⏎	UC?R
s:weekend {x}	CFBb
s:weekly from	HDFb
s:went on	>>Hh
s:were for	W=FS
s:were on	D?Dd
s:what owe	h@?9
s:what paid	5J;m
s:wheeler xx	:EKg
s:when fetch	aKIA
s:when file	UD<P
s:when spend	FBMa
s:which #	5jF8
s:which be	f;;D
s:which due	:P@b
s:which on	a5YH
s:which to	d8@K
s:which you	W[?E
s:who by	<FCd
s:who on	DFGb
s:who up	@C@d
s:whole paid	a<NW
s:wij het	Q?AV
s:wij u	j>V0
s:will #	<BGh
s:will a	<@Ii
s:will added	U?DU
s:will asked	Y?_=
s:will at	9X8Y
s:will back	=G?e
s:will be	LE<a
s:will between	GFHa
s:will bill	jGO5
s:will by	A@Ac
s:will cancell	@fJ>
s:will charg	iJ?9
s:will clos	8WFT
s:will collect	^G@I
s:will credit	8?Li
s:will debit	c4AJ
s:will draft	<KNe
s:will drawn	aBLB
s:will for	L];G
s:will from	g:G=
s:will hand	5DIj
s:will heard	HCLa
s:will held	:F]N
s:will in	>Q=a
s:will includ	2DLo
s:will into	BKNa
s:will it	H-/i
s:will longer	8d@A
s:will made	2HHo
s:will mail	=@aO
s:will off	]E?L
s:will open	Xa?>
s:will out	NK:V
s:will outside	FJIa
s:will paid	39Hr
s:will post	;<Bk
s:will produc	AHNc
s:will publish	FCMa
s:will put	a=BH
s:will ready	;=_O
s:will releas	<CDg
s:will sent	=ADh
s:will shut	75Br
s:will taken	h6A?
s:will the	GY3U
s:will to	?h[:
s:will with	=aFN
s:will you	1a1e
s:will your	[N6I
s:wind on	;YAM
s:winter at	E?Jb
s:winter payment	3EDm
s:winter {x}	MBMa
s:wir #	aABC
s:wir sie	aIGE
s:wir um	P;_=
s:wird am	<CT]
s:wird bis	9DFg
s:wit uw	?I?a
s:with .	WG^?
s:with :	d7AL
s:with before	Y5VL
s:with by	aO?I
s:with card	IO7Y
s:with due	9KIg
s:with for	K><a
s:with from	.UAY
s:with is	?WGR
s:with january	BGJb
s:with on	a_27
s:with one	R^L=
s:with salary	7GKg
s:with this	U?IP
s:with until	=C1g
s:with wage	-=8t
s:with will	=a^9
s:with ⏎	A7dD
s:withdrawal #	<J=g
s:withdrawn you	:IIg
s:within days	Y(YH
s:within hour	>IYY
s:within week	EA5d
s:within work	5D?k
s:without .	N@Ca
s:without until	S:aR
s:without up	V>a;
s:won't on	F>Jb
s:work #	O>=Z
s:work .	_7TI
s:work :	=g;?
s:work children	JaIA
s:work issu	L=Be
s:work of	?bMD
s:work on	LANa
s:work the	=FBa
s:work your	C9Gj
s:work {x}	<<[]
s:world day	=<WV
s:worth #	8aKE
s:would been	7KFg
s:would grateful	bLE@
s:would to	aKAC
s:writ {x}	A<>i
s:write the	DEa>
s:write us	=^[>
s:wrong us	BGb@
s:wurde .	ALMa
s:x #	c:BA
s:x canterbury	:NOf
s:x issu	MfK<
s:y #	@KFc
s:yard ⏎	JHJa
s:year #	N<L_
s:year .	;iU4
s:year clos	?aLD
s:year date	EGNa
s:year for	MTa;
s:year it	=cF@
s:year on	NaC@
s:year rate	HCNa
s:year to	>PXO
s:year up	;fI=
s:year we	:]GN
s:year you	CcE@
s:year your	BiG7
s:year {x}	c0DJ
s:yearly of	R@LW
s:york #	fMI;
s:you !	X<=Q
s:you #	"X&~
s:you $	;:3n
s:you .	Xg,=
s:you :	ZQT=
s:you ;	4P<g
s:you a	%TR^
s:you after	?J=^
s:you and	P@DW
s:you another	DDDc
s:you as	;dLD
s:you ask	:FbK
s:you at	0N=m
s:you be	'iPA
s:you been	XM@N
s:you before	9,Og
s:you book	=aGO
s:you by	O+OU
s:you canada	V^?@
s:you cancel	?T[8
s:you change	B@h7
s:you come	1E_V
s:you cover	Y^H>
s:you do	96eQ
s:you drive	?OBW
s:you from	XaB?
s:you full	=_9V
s:you get	P55g
s:you had	F@?e
s:you have	?Y#b
s:you her	Z>YB
s:you home	=6aN
s:you in	]k73
s:you is	7sY(
s:you it	xVF"
s:you it's	KYY?
s:you later	7U=c
s:you leave	EO=^
s:you look	9FMe
s:you make	Y7]=
s:you me	aH=F
s:you month	FU@U
s:you no	;a=Z
s:you not	+SPd
s:you noth	0PEl
s:you one	b@CD
s:you our	a>?F
s:you out	>d?E
s:you owe	eGH;
s:you paid	N7>a
s:you pay	i3/E
s:you requir	Ta??
s:you see	.EFq
s:you send	7b2^
s:you settl	;JFe
s:you sign	A_U<
s:you spend	=Ve5
s:you stay	:eDD
s:you still	H67g
s:you stop	cW98
s:you tell	?^N=
s:you that	XaL>
s:you the	dMO:
s:you to	VgO-
s:you tuesday	EIHa
s:you two	5[=a
s:you under	CBIa
s:you until	cK0C
s:you up	U:HZ
s:you use	>R@X
s:you we	;[YI
s:you will	UbB;
s:you with	1_FR
s:you you	;W[D
s:you you'd	dEI<
s:you your	aC?R
s:you {x}	CY<X
s:you £	C?:b
s:you €	>IMd
s:you ⏎	Z4PK
s:you'll #	5B?l
s:you'll be	BW>O
s:you'll it	5PCe
s:you'll no	CEFa
s:you'll paid	4GKl
s:you'll the	6WEc
s:you'll to	gTD4
s:you're .	P6GZ
s:you're by	JHa?
s:you're on	AA:f
s:you're the	Z?a>
s:you're to	&SaS
s:you've #	H<C_
s:you've it	aG];
s:your !	:<gB
s:your #	TU)N
s:your $	a?;N
s:your %	FhN8
s:your ;	L>UQ
s:your ?	?>bK
s:your again	bABE
s:your amount	@IKc
s:your and	[>ZH
s:your are	8o89
s:your as	OR:Q
s:your at	aVa8
s:your back	a4;I
s:your balance	<]MH
s:your before	EcU7
s:your begin	J?Ke
s:your bill	Y2;a
s:your by	2"M{
s:your car	7X=[
s:your certificate	@E]S
s:your claim	>NMb
s:your come	9]DI
s:your company	>C@f
s:your count	HK<a
s:your credit	?dC>
s:your date	R:8X
s:your dated	-ELs
s:your day	/PRY
s:your deposit	8VBW
s:your detail	02eV
s:your direct	aCEG
s:your due	>^<U
s:your ends	Sw6(
s:your expir	?SEQ
s:your eye	@BaD
s:your finish	AgI:
s:your for	8TRT
s:your free	IhG8
s:your from	R+^T
s:your goes	@SGU
s:your in	9X[N
s:your indemnity	AbK@
s:your insurance	?gE<
s:your is	;YKU
s:your laps	X_F:
s:your lease	=aKC
s:your licence	8YBN
s:your mandate	:TK]
s:your may	67:m
s:your medical	@fa4
s:your membership	=fE>
s:your meter	C?WV
s:your must	['VQ
s:your no	8^QO
s:your of	0b2b
s:your on	a?II
s:your or	IH;a
s:your order	M3XX
s:your paper	GN@[
s:your park	Bk?6
s:your pass	0WTQ
s:your passport	AU<S
s:your pay	I8Ib
s:your payment	N>4a
s:your pension	93Dn
s:your phone	@@Pb
s:your plan	h8PK
s:your policy	==ab
s:your premium	_UM<
s:your promptly	aMI@
s:your protection	IbC<
s:your rate	9WLO
s:your reach	;WDa
s:your read	F@d=
s:your registration	JdH9
s:your renew	Z_=<
s:your return	1=dP
s:your runs	8NAV
s:your says	9Z>L
s:your seat	Q=D_
s:your service	43Jt
s:your should	aFGC
s:your signature	8@X]
s:your start	>,Ht
s:your statement	W<@W
s:your stop	?iI>
s:your subscription	RT7O
s:your switch	CTa=
s:your term	DdL=
s:your test	E?9h
s:your the	ZA;R
s:your ticket	QS:U
s:your to	=f6L
s:your travel	HaHA
s:your trial	GhM8
s:your until	Xf/4
s:your up	UL;T
s:your valid	B?Oc
s:your visa	Yh:2
s:your wage	H:Aa
s:your was	:B=p
s:your week	h_G1
s:your which	GENa
s:your will	YV(J
s:your within	4@=n
s:your work	IfI:
s:your year	]_@;
s:your yearly	BFKb
s:your you	OQ;R
s:your {x}	C@Q]
s:your £	;DEi
s:your ⏎	@@XX
s:zahlen spätesten	YDZ?
s:zahlung am	:ACh
s:zone for	YZF=
s:zone runs	JaM?
s:zu #	a@?J
s:zu %	8;Ei
s:zusätzliche #	BKNa
s:{x} #	eM;@
s:{x} $	b2>G
s:{x} .	:0Ll
s:{x} :	/SLW
s:{x} aais	E@Ae
s:{x} account	EC?d
s:{x} after	8XId
s:{x} all	?F@f
s:{x} am	/6Xa
s:{x} amount	dJE@
s:{x} and	Z/;Z
s:{x} annual	HH?b
s:{x} application	FLa@
s:{x} are	QD=[
s:{x} asked	=NKd
s:{x} b	EfJ:
s:{x} back	BCEa
s:{x} balance	d=;D
s:{x} be	a69Q
s:{x} been	?aa;
s:{x} bill	?:Gn
s:{x} bis	=8bI
s:{x} book	BB?f
s:{x} by	5@<m
s:{x} c	@gE;
s:{x} can	f<B?
s:{x} check	?;Ij
s:{x} clos	FD@d
s:{x} collect	U:WO
s:{x} concert	AIHa
s:{x} das	VbG8
s:{x} date	XH0R
s:{x} day	189w
s:{x} de	?e<=
s:{x} departure	HADa
s:{x} deposit	[>HN
s:{x} die	F?Ca
s:{x} direct	>HDe
s:{x} discharg	DDBd
s:{x} due	]8TA
s:{x} en	<;=m
s:{x} end	@pH/
s:{x} ending	PkL3
s:{x} ends	=eZ:
s:{x} even	HI4n
s:{x} expect	BHGb
s:{x} expir	DpE0
s:{x} fecha	Y>9Q
s:{x} final	aIE=
s:{x} first	X9,Y
s:{x} for	;8Dq
s:{x} fri	FICb
s:{x} friday	FGCa
s:{x} from	U(G]
s:{x} good	BgJ9
s:{x} half	aKMB
s:{x} have	aA5M
s:{x} he	aIFB
s:{x} i	.FCt
s:{x} i'll	@JJb
s:{x} if	ABaL
s:{x} in	<GM^
s:{x} instalment	dMM<
s:{x} it	742t
s:{x} july	==Ki
s:{x} l	I>Le
s:{x} la	KX5O
s:{x} last	c<6G
s:{x} m	T/Ec
s:{x} mar	aHLA
s:{x} may	S<Kb
s:{x} meet	EMEa
s:{x} member	V@=Z
s:{x} mile	F6Hi
s:{x} must	JY?Q
s:{x} new	U2Ad
s:{x} next	?NXN
s:{x} no	7O0f
s:{x} not	3:aV
s:{x} notice	G;Ic
s:{x} of	>aHF
s:{x} off	=:Bk
s:{x} on	R@:a
s:{x} op	?8Dj
s:{x} open	AHAf
s:{x} our	;IEe
s:{x} out	7CMl
s:{x} paid	Z3@P
s:{x} pass	H9Kg
s:{x} passport	B7Z^
s:{x} pay	o?;3
s:{x} payment	c=@C
s:{x} period	B:Mk
s:{x} pm	@=3q
s:{x} pressure	GFGa
s:{x} print	:EGg
s:{x} rabi	D?[L
s:{x} real	CJ?d
s:{x} receiv	;HDi
s:{x} reopen	EEGb
s:{x} room	:GLh
s:{x} s	8CHj
s:{x} second	lE:<
s:{x} send	aBY4
s:{x} service	1a3R
s:{x} sgd	BKKa
s:{x} she	EFDb
s:{x} should	>>>j
s:{x} sign	GCFa
s:{x} spend	?j75
s:{x} stand	aKN@
s:{x} start	CFKa
s:{x} stay	?LAa
s:{x} term	B8Bm
s:{x} thank	P;FW
s:{x} that	7]@W
s:{x} the	b?6L
s:{x} there	=XIT
s:{x} three	hJM7
s:{x} through	B@Hf
s:{x} ticket	C@Eh
s:{x} to	.lX>
s:{x} travel	E;Ee
s:{x} u	;??n
s:{x} unpaid	8EKi
s:{x} until	FnE2
s:{x} up	>S@S
s:{x} us	=FDe
s:{x} valid	;p:4
s:{x} we	UO%Q
s:{x} we'll	Q0WT
s:{x} we're	QB=Z
s:{x} you	aGMC
s:{x} you're	aJ>L
s:{x} your	I2Z^
s:{x} {x}	K.Al
s:{x} £	V8BS
s:{x} €	]B@G
s:{x} ⏎	-5]g
s:£ !	GJHa
s:£ .	f9"L
s:£ a	^F8L
s:£ and	WA9S
s:£ are	bECD
s:£ back	2I;q
s:£ cash	6_CO
s:£ come	:<Mk
s:£ due	FA2a
s:£ each	VC>O
s:£ fitt	BJBb
s:£ for	^2SF
s:£ goes	a<KG
s:£ has	iIA<
s:£ if	V>4R
s:£ in	;ASc
s:£ is	e>6D
s:£ must	aJEA
s:£ now	cFO=
s:£ of	;]DS
s:£ off	>CGf
s:£ or	eF<B
s:£ over	@OOa
s:£ paid	8DEk
s:£ per	^G?F
s:£ please	kLC5
s:£ pp	ALIc
s:£ receiv	@LMa
s:£ settl	6LHj
s:£ through	dCL=
s:£ to	dU,=
s:£ total	:NKf
s:£ was	7HMl
s:£ will	Z;EL
s:£ with	U>FP
s:£ within	Y?JK
s:£ you	;JNe
s:£ {x}	aAY<
s:£ £	S?DS
s:£ ⏎	W0&a
s:ª entro	bFF?
s:ª il	;GId
s:à au	S@DS
s:à avant	Ld#I
s:à de	K3M[
s:à du	M=F[
s:à h	I>f8
s:à pour	X5YE
s:à terme	IaJ?
s:été le	36=u
s:über eur	@GHb
s:überweisen den	gG;>
s:überweisen ihnen	?JLb
s:überwiesen ⏎	<EWT
s:€ #	cFF@
s:€ .	h3.H
s:€ abbuchung	f?a2
s:€ am	8^?R
s:€ auszahlung	:BBf
s:€ bitte	eF=?
s:€ by	gC6?
s:€ clear	=NOb
s:€ con	bHG@
s:€ das	J<Ja
s:€ el	Z6GJ
s:€ exigible	hGJ8
s:€ for	Z;AM
s:€ from	W?KO
s:€ fällig	hCF8
s:€ ihnen	@LJa
s:€ in	2>>o
s:€ is	@CBe
s:€ la	<?<g
s:€ le	W=FN
s:€ noch	j>=;
s:€ paga	JIa8
s:€ per	5cCG
s:€ plus	W?AN
s:€ prélèvement	jJN6
s:€ total	eMO;
s:€ until	T=CU
s:€ voor	;GId
s:€ votre	OB?U
s:€ vous	bJF?
s:€ want	NJ_9
s:€ will	7>Lk
s:€ wir	L>A[
s:€ wordt	oGL0
s:€ {x}	b>FB
s:€ à	i>=;
s:€ échéance	j<K6
s:€ €	CCKd
s:€ ⏎	^9"M
s:₹ ⏎	=CGf
s:⏎ #	aUF=
s:⏎ $	Y6:N
s:⏎ %	a2@J
s:⏎ .	6S)a
s:⏎ :	6QJ_
s:⏎ ab	@8Gj
s:⏎ about	JA@c
s:⏎ above	bCAE
s:⏎ accept	3f7S
s:⏎ after	gL98
s:⏎ agreement	3OKf
s:⏎ alarm	EBHc
s:⏎ am	FH'a
s:⏎ amount	aGHB
s:⏎ and	IR;]
s:⏎ annual	8E;n
s:⏎ application	<B=h
s:⏎ as	7GFg
s:⏎ b	Gs8-
s:⏎ back	;AbH
s:⏎ balance	O=Da
s:⏎ bank	jLN5
s:⏎ be	HD=a
s:⏎ bedrag	<KLa
s:⏎ before	JlA9
s:⏎ begin	<?Ek
s:⏎ beginn	CEIa
s:⏎ bestätigen	@WGO
s:⏎ betaaldatum	fGI8
s:⏎ bill	G=Be
s:⏎ bitten	cJI?
s:⏎ blood	FCEb
s:⏎ book	U1aH
s:⏎ by	Ea*X
s:⏎ c	<<UZ
s:⏎ camp	KGFa
s:⏎ can	T9^E
s:⏎ card	aO<E
s:⏎ carte	DiD8
s:⏎ change	@Hc<
s:⏎ check	/VIY
s:⏎ cheque	;MJe
s:⏎ cita	>=Fh
s:⏎ clear	A@=c
s:⏎ clos	'0Y[
s:⏎ code	8;@n
s:⏎ collect	aG;J
s:⏎ collection	fHJ8
s:⏎ com	:UES
s:⏎ come	6@<n
s:⏎ committee	[I<L
s:⏎ concert	?K>i
s:⏎ confirm	4G<o
s:⏎ contract	E<Jj
s:⏎ court	9DDi
s:⏎ cover	FDKa
s:⏎ current	@VLK
s:⏎ date	SO=O
s:⏎ days	hDK9
s:⏎ deadline	PB6[
s:⏎ debit	^T@B
s:⏎ dem	A;Jf
s:⏎ deposit	8JKj
s:⏎ der	W]W7
s:⏎ des	B@Eb
s:⏎ die	7aJL
s:⏎ disc	HcF?
s:⏎ do	O@MX
s:⏎ dob	D;Ki
s:⏎ draw	CFFd
s:⏎ drop	=KFf
s:⏎ effective	>.Ly
s:⏎ el	1LaN
s:⏎ end	3T<U
s:⏎ ending	;LEa
s:⏎ ends	;t:-
s:⏎ even	>@RX
s:⏎ expect	aE@K
s:⏎ expir	:a7K
s:⏎ fee	RH:T
s:⏎ fine	hBE8
s:⏎ finish	G;Kf
s:⏎ first	=7Do
s:⏎ food	;XB[
s:⏎ for	"8Vp
s:⏎ force	Hh><
s:⏎ form	PAbD
s:⏎ free	a3UN
s:⏎ friday	JEDb
s:⏎ from	aI9L
s:⏎ fällig	::aS
s:⏎ für	>IVT
s:⏎ get	;DAg
s:⏎ girl	II?_
s:⏎ guthaben	BINa
s:⏎ had	BKFc
s:⏎ half	YB@L
s:⏎ hall	DH;i
s:⏎ hand	aDU<
s:⏎ has	a<JG
s:⏎ have	_>7N
s:⏎ hear	HEFc
s:⏎ held	;CHf
s:⏎ hire	>aKC
s:⏎ hold	XO]6
s:⏎ holiday	9FLg
s:⏎ home	<BDf
s:⏎ hope	=M@f
s:⏎ id	DHMa
s:⏎ if	]WP;
s:⏎ il	D<?i
s:⏎ in	D)Oa
s:⏎ informamo	@^HE
s:⏎ inspection	;+Y^
s:⏎ instalment	[?AI
s:⏎ invoice	)B?{
s:⏎ is	W8IU
s:⏎ issu	:;Fq
s:⏎ issue	<ZHK
s:⏎ ist	P:VO
s:⏎ item	:CYW
s:⏎ jan	aVK@
s:⏎ ksh	bIL>
s:⏎ kündigung	N@Oa
s:⏎ la	k9<7
s:⏎ laps	KeI;
s:⏎ last	o:E6
s:⏎ late	b?KD
s:⏎ later	u66.
s:⏎ le	HJ"X
s:⏎ lease	:bGD
s:⏎ leav	CIBa
s:⏎ leave	U^<B
s:⏎ left	GCHb
s:⏎ lesson	0IGq
s:⏎ let	^>X6
s:⏎ licence	BeD<
s:⏎ limite	bDL?
s:⏎ lodg	=I?j
s:⏎ look	X7aA
s:⏎ love	VLa=
s:⏎ m	=NFY
s:⏎ made	@B=m
s:⏎ mail	2<5r
s:⏎ make	aLIC
s:⏎ mar	:>>h
s:⏎ may	:ChD
s:⏎ mean	iC@:
s:⏎ meet	.:U[
s:⏎ month	F@Id
s:⏎ monthly	YB@R
s:⏎ move	=7_P
s:⏎ must	eBk"
s:⏎ n	V1J[
s:⏎ nd	aF@F
s:⏎ need	La,R
s:⏎ new	DV8T
s:⏎ next	Y<=P
s:⏎ night	@]AJ
s:⏎ not	L8]Y
s:⏎ notice	J=Fa
s:⏎ now	RaL?
s:⏎ nr	B:Kj
s:⏎ number	.:D|
s:⏎ o	A<Eg
s:⏎ off	<8Fn
s:⏎ old	GANc
s:⏎ on	S5AZ
s:⏎ one	W3UP
s:⏎ online	7GP_
s:⏎ only	E;>g
s:⏎ op	68:o
s:⏎ open	3?3y
s:⏎ or	N:WN
s:⏎ other	]]F9
s:⏎ our	dAD?
s:⏎ out	KM2W
s:⏎ paid	6:Hm
s:⏎ paper	CH9i
s:⏎ pass	ZA@S
s:⏎ pay	f=9E
s:⏎ payable	X?HO
s:⏎ payer	eBE9
s:⏎ payment	=>?h
s:⏎ paynow	iK::
s:⏎ pension	?ELe
s:⏎ period	:]GO
s:⏎ plan	<fa3
s:⏎ policy	:jE;
s:⏎ post	EG?f
s:⏎ prepar	<>El
s:⏎ present	K^L@
s:⏎ price	Q6GZ
s:⏎ process	?GJb
s:⏎ property	eEC>
s:⏎ prévu	?IKa
s:⏎ q	DFAd
s:⏎ rate	9VMS
s:⏎ reach	f^09
s:⏎ read	Z=;V
s:⏎ ready	9FYU
s:⏎ receiv	;G?l
s:⏎ reducción	fED<
s:⏎ registration	T>B[
s:⏎ reminder	=MHd
s:⏎ remit	gCB=
s:⏎ renew	?eD@
s:⏎ repayment	cED>
s:⏎ reply	?DVQ
s:⏎ report	V=SM
s:⏎ request	B;S^
s:⏎ resolv	=NIf
s:⏎ review	C>;i
s:⏎ room	LGaB
s:⏎ runs	CmH5
s:⏎ régler	j>A7
s:⏎ safety	D^?D
s:⏎ saldo	CEEb
s:⏎ sale	CBGb
s:⏎ school	MF@a
s:⏎ second	Z>DN
s:⏎ send	4@VZ
s:⏎ servic	J@Ga
s:⏎ service	9SOO
s:⏎ set	=ICg
s:⏎ shar	DJEb
s:⏎ should	:@Ra
s:⏎ show	AHJa
s:⏎ sign	GEe<
s:⏎ signature	GDJb
s:⏎ sold	GGJa
s:⏎ st	]A=I
s:⏎ start	,D/u
s:⏎ statement	:=<q
s:⏎ stay	Z;C]
s:⏎ still	::Gk
s:⏎ sub	R9;X
s:⏎ sum	8KMj
s:⏎ sunday	0@^O
s:⏎ take	AF@c
s:⏎ tarjeta	DdG;
s:⏎ tax	@D;g
s:⏎ test	<_JD
s:⏎ this	g5,O
s:⏎ three	;PG^
s:⏎ through	0f=A
s:⏎ thru	?hB;
s:⏎ thursday	@A_F
s:⏎ till	4T[J
s:⏎ time	R1/c
s:⏎ tine	JGIa
s:⏎ titre	@OEY
s:⏎ to	I>OZ
s:⏎ told	G@De
s:⏎ total	Y>LK
s:⏎ transfer	GEHd
s:⏎ tree	:?[Q
s:⏎ tuesday	ADaD
s:⏎ tuo	<Z8O
s:⏎ typed	EEAd
s:⏎ until	Lh/<
s:⏎ up	XVQ>
s:⏎ us	@CaE
s:⏎ used	ICKa
s:⏎ v	F<Ai
s:⏎ valable	D<Gc
s:⏎ valid	<f7@
s:⏎ value	C>Ag
s:⏎ vertrag	J<Le
s:⏎ visit	;EFh
s:⏎ vos	79ZX
s:⏎ vous	UH<T
s:⏎ válida	BBGd
s:⏎ war	X@EM
s:⏎ was	8:Bt
s:⏎ we	XZM=
s:⏎ week	T1_E
s:⏎ were	Z:KO
s:⏎ who	b:DH
s:⏎ will	D"0n
s:⏎ window	a@=E
s:⏎ wird	8?@l
s:⏎ with	f,Z;
s:⏎ without	WC>S
s:⏎ work	[V?C
s:⏎ wrote	BGKa
s:⏎ year	e*:[
s:⏎ year's	Y<I^
s:⏎ yearly	>KH[
s:⏎ yes	>>:i
s:⏎ you	+@]]
s:⏎ you're	B;n4
s:⏎ your	?Dl>
s:⏎ zahlung	P?GU
s:⏎ {x}	@e(I
s:⏎ £	f@C=
s:⏎ ª	U@AR
s:⏎ à	T57a
s:⏎ €	aAEE
s:⏎ ⏎	oOM0
t:! ! ⏎	>BZP
t:! $ #	bJE@
t:! the last	Q;EY
t:! £ #	NJ@V
t:! ⏎ #	=CbE
t:! ⏎ book	@FCd
t:! ⏎ last	E@Ab
t:! ⏎ our	I@aI
t:! ⏎ we're	_Hc5
t:! ⏎ you	?a@K
t:! ⏎ your	9Y=W
t:# ! ⏎	CEGe
t:# # #	3I?r
t:# # $	4INl
t:# # .	<RB^
t:# # :	NK8a
t:# # band	ICMa
t:# # before	^Da7
t:# # bill	7EJn
t:# # freiburg	EADb
t:# # issue	<KOe
t:# # m	>C=d
t:# # on	a/8O
t:# # payable	aMN>
t:# # pm	CGGb
t:# # r	5UFV
t:# # t	=BKf
t:# # tb	<HMd
t:# # th	;MOf
t:# # visa	GDHa
t:# # vom	FHLa
t:# # {x}	.YAa
t:# # €	N=CZ
t:# # ⏎	Qa4I
t:# $ #	F6Ce
t:# % #	c[F9
t:# % $	UXK@
t:# % .	;WGR
t:# % auf	>9=h
t:# % for	BCKc
t:# % from	E=Nh
t:# % of	J?Ma
t:# % off	>27s
t:# % on	HS>V
t:# % penalty	DCGb
t:# % rate	>hN8
t:# % skonto	aGL@
t:# % until	Y^L>
t:# % ⏎	WK9P
t:# . #	An>1
t:# . bis	;6aQ
t:# . could	9Faa
t:# . date	1N3h
t:# . due	bE:C
t:# . if	_G]3
t:# . it	eVF6
t:# . kindly	lJ?3
t:# . lease	I8Oh
t:# . miss	W@GM
t:# . next	XC=N
t:# . no	<:@j
t:# . pay	jB<:
t:# . please	R:d5
t:# . rate	g@M:
t:# . term	@RNS
t:# . that	V?D^
t:# . the	Y+2U
t:# . we	^?:I
t:# . when	fGF:
t:# . you	K75_
t:# . your	4;Fo
t:# . ⏎	K8^O
t:# : #	7aSH
t:# : {x}	YKj.
t:# a #	F>Kd
t:# a .	3iE=
t:# a head	gA>D
t:# a m	<ba7
t:# a month	G^9O
t:# a week	e8=B
t:# a year	>GKa
t:# abc #	6d=B
t:# aeaf #	mFK3
t:# am .	@;]U
t:# am on	AVb?
t:# am to	@[]A
t:# am ⏎	=aVD
t:# and #	E;XX
t:# and must	A@@b
t:# and the	^T@B
t:# and we'll	L<_H
t:# and you	[8CO
t:# at the	O=]J
t:# b #	C@_J
t:# b .	OiD6
t:# b :	:5dC
t:# b exp	BjG7
t:# b ⏎	EM<^
t:# back by	7J<l
t:# bill period	@bJB
t:# book before	ALKa
t:# by close	aLHB
t:# by {x}	'>ap
t:# c #	@G?e
t:# c .	DaL@
t:# cad account	CJNa
t:# can be	SgG3
t:# cashier :	FGCf
t:# clear on	=NOb
t:# cm ⏎	:BBi
t:# come off	[=GO
t:# come out	e@L=
t:# cr ⏎	4JCm
t:# current charg	bON=
t:# date :	0;Fw
t:# date of	AFNd
t:# days .	b9Z8
t:# days :	aHGA
t:# days after	KU=V
t:# days ahead	L]8M
t:# days and	<[UN
t:# days from	?_NG
t:# days left	EaJ@
t:# days so	S:CU
t:# days that	=[]G
t:# days which	eHBC
t:# dc #	mFK3
t:# delinquent after	cHM>
t:# deposit $	>FOd
t:# due date	|::*
t:# each .	jC>:
t:# eur .	N8;[
t:# eur fällig	@GHb
t:# eur ⏎	n'/=
t:# euro .	b81J
t:# expir on	FeO9
t:# f #	EFNa
t:# fake com	bKE?
t:# fall on	]@LF
t:# fk #	F9Id
t:# for #	E54k
t:# for the	f*(M
t:# for your	J;Fa
t:# from the	TD^6
t:# from you	q<F0
t:# from your	nUB-
t:# g dl	CAEd
t:# g ⏎	D>Ec
t:# goes back	DIJa
t:# goes out	a@M@
t:# h .	=A_H
t:# h ⏎	:;:j
t:# has to	^C:H
t:# hour of	=MMd
t:# if we	lII5
t:# if you	197t
t:# in credit	AJKa
t:# interest ⏎	UD<P
t:# is being	5ZGY
t:# is due	x306
t:# is paid	h<H>
t:# is still	S[B9
t:# is to	a;7G
t:# is valid	HdM:
t:# issue date	N?JZ
t:# jeevan chhaya	=DLd
t:# k #	;1?t
t:# kg ⏎	>YGO
t:# km h	?GFi
t:# ksh #	g>J<
t:# kwh on	CBKb
t:# l mrs	KDMa
t:# l ⏎	CCMc
t:# leav your	hCM8
t:# lop days	<IOe
t:# m ⏎	>:@g
t:# mile ⏎	=aBC
t:# month $	bEID
t:# month commenc	2^IJ
t:# month contract	f<@>
t:# month this	IANa
t:# month ⏎	8^GM
t:# must be	^1)O
t:# must reach	aHFC
t:# nd dose	AC@c
t:# nd installment	<LNd
t:# nd instalment	-NLr
t:# nd payment	kON4
t:# next bill	;dJ>
t:# no later	]?>K
t:# o #	FJLa
t:# of #	fK.?
t:# of your	TM7N
t:# off a	?<Ff
t:# off when	FBMa
t:# on all	K@Lc
t:# on or	c=a1
t:# on sat	:IaJ
t:# on your	3_Ad
t:# on {x}	cHT=
t:# one way	DAIe
t:# ort ⏎	KDJb
t:# out of	mFM3
t:# outstand .	aJKA
t:# over #	@OOa
t:# p #	:EIi
t:# p per	:cHO
t:# paid {x}	aMO@
t:# pax s	EHHf
t:# payable to	8MOg
t:# per person	?IFe
t:# pm .	A8Fa
t:# pm ⏎	2bNK
t:# policy number	KAOa
t:# pos :	DFJc
t:# pp ⏎	ALHb
t:# quickborn ⏎	FHLa
t:# r #	2KJd
t:# rate #	Z3KV
t:# receiv {x}	?ZHL
t:# resort nanganallur	DGGc
t:# s $	gGK8
t:# server #	BKNa
t:# shall be	ACFa
t:# shall terminate	H>Lb
t:# should be	e=X7
t:# so the	KO?U
t:# st dose	<D^J
t:# st installment	aMO@
t:# st instalment	@ONa
t:# st payment	gON9
t:# statement date	=FNe
t:# stop work	EaL@
t:# t #	:cHE
t:# t ⏎	:@]T
t:# th so	TI@Q
t:# th st	:CMk
t:# that was	;NLf
t:# the whole	aFO@
t:# ticket no	B?Ih
t:# to #	6(aZ
t:# to be	j--B
t:# to pay	kMJ5
t:# to the	oIH0
t:# to you	;GOg
t:# to your	4HEl
t:# total £	:NKf
t:# toward premium	7G=i
t:# uhr statt	BHHa
t:# uhr ⏎	IGEa
t:# up to	jBE5
t:# usd $	CJNa
t:# usd due	bLK@
t:# v #	BF?a
t:# vos :	+k+<
t:# week #	HIIa
t:# will be	UN5O
t:# with the	bKE@
t:# within #	a;AD
t:# x #	SS5Q
t:# x r	lCM4
t:# x £	5KNk
t:# year .	=]FP
t:# year from	>6Nm
t:# year to	<^LG
t:# year {x}	J8Cl
t:# year ⏎	>ND^
t:# you :	g9;@
t:# zürich ⏎	=:=g
t:# {x} #	R5RP
t:# {x} $	gFL:
t:# {x} march	@JMe
t:# {x} r	.KNr
t:# {x} to	L@Lb
t:# {x} {x}	-]=P
t:# {x} €	hLN8
t:# £ #	V7>Q
t:# ª parte	;GId
t:# ª rata	bFF?
t:# € .	Z"%U
t:# € am	gEK:
t:# € bitte	fF==
t:# € fällig	dFH=
t:# € jusqu'au	iIK7
t:# € le	pGI1
t:# € que	CIAa
t:# € sera	J?Aa
t:# € si	QGa5
t:# € vous	?ILc
t:# € wird	CEHa
t:# € zu	QA?T
t:# € ⏎	k""N
t:# ⏎ #	VI/O
t:# ⏎ arrival	A7=l
t:# ⏎ bill	H;Lb
t:# ⏎ bizdate	EFIa
t:# ⏎ book	?aBM
t:# ⏎ bought	ABMc
t:# ⏎ by	g>3=
t:# ⏎ charg	5HLj
t:# ⏎ check	;EKi
t:# ⏎ clear	_NK@
t:# ⏎ clos	3CGu
t:# ⏎ cover	J;Og
t:# ⏎ credit	>INa
t:# ⏎ data	GAKb
t:# ⏎ date	B/Fm
t:# ⏎ dated	7ILj
t:# ⏎ dd	CFGa
t:# ⏎ debit	iEG7
t:# ⏎ delinquent	f>J:
t:# ⏎ depart	IDLa
t:# ⏎ deposit	6DIo
t:# ⏎ die	CHLa
t:# ⏎ discount	mDM3
t:# ⏎ draft	hEK9
t:# ⏎ due	R&KQ
t:# ⏎ effective	88Kn
t:# ⏎ ending	?IOc
t:# ⏎ entry	JDLa
t:# ⏎ exp	HaI?
t:# ⏎ expect	9FHf
t:# ⏎ expir	?NFU
t:# ⏎ expiration	DfI:
t:# ⏎ expiry	FeM;
t:# ⏎ file	=?^K
t:# ⏎ final	gaK1
t:# ⏎ first	Z<CL
t:# ⏎ from	@9Ml
t:# ⏎ fund	OY?H
t:# ⏎ good	<ZGN
t:# ⏎ gültig	HbK?
t:# ⏎ in	P[:H
t:# ⏎ information	CCMc
t:# ⏎ invoice	gCJ<
t:# ⏎ issue	FDNa
t:# ⏎ it	@CGd
t:# ⏎ kindly	dHB@
t:# ⏎ last	UN?L
t:# ⏎ late	9NNh
t:# ⏎ maturity	>dE>
t:# ⏎ must	aJCC
t:# ⏎ net	7D=p
t:# ⏎ new	hHI8
t:# ⏎ next	A79h
t:# ⏎ not	lP<1
t:# ⏎ only	C:Ge
t:# ⏎ open	:?Hm
t:# ⏎ ord	GJJa
t:# ⏎ paid	"5H~
t:# ⏎ pay	g;D?
t:# ⏎ payable	U?@O
t:# ⏎ payment	O@:W
t:# ⏎ period	5ZEM
t:# ⏎ periodo	BAKh
t:# ⏎ please	oZ2%
t:# ⏎ policy	@SIS
t:# ⏎ price	>CNb
t:# ⏎ print	GGKb
t:# ⏎ prior	bON=
t:# ⏎ return	HE8k
t:# ⏎ settle	bIJ>
t:# ⏎ statement	EFLb
t:# ⏎ term	Nd?C
t:# ⏎ the	ME=Z
t:# ⏎ to	SI4S
t:# ⏎ use	;a:P
t:# ⏎ valid	0C?d
t:# ⏎ we	a63J
t:# ⏎ we'd	MI9Z
t:# ⏎ we'll	KG?Z
t:# ⏎ when	H@?]
t:# ⏎ wij	CFHa
t:# ⏎ withdrawal	gBM:
t:# ⏎ you	B6U_
t:# ⏎ your	YG@T
t:# ⏎ zahlbar	jCE4
t:# ⏎ {x}	K#@e
t:# ⏎ £	fMM;
t:$ # !	CFJa
t:$ # #	'XLk
t:$ # $	6>Jo
t:$ # .	fA@B
t:$ # :	aFJA
t:$ # a	QU;N
t:$ # and	P:]G
t:$ # at	dFG=
t:$ # by	M:3[
t:$ # cad	@GMe
t:$ # cash	>MNc
t:$ # come	fFM9
t:$ # cr	;KFe
t:$ # deposit	XI<M
t:$ # done	bLN?
t:$ # due	:@;i
t:$ # for	H8>a
t:$ # from	dCO=
t:$ # gets	hDG:
t:$ # has	@C<h
t:$ # in	T7^F
t:$ # is	i@B;
t:$ # of	U;JU
t:$ # off	<1Jn
t:$ # on	>,;j
t:$ # so	RK@W
t:$ # statement	>FOd
t:$ # that	@NMa
t:$ # through	SB8S
t:$ # till	AIIa
t:$ # to	j@:?
t:$ # was	Z5?O
t:$ # will	RP?P
t:$ # within	B@?b
t:$ # you	9LFg
t:$ # your	?JMc
t:$ # ⏎	VB-X
t:% # #	CDJe
t:% # %	McN=
t:% $ #	UXK@
t:% off your	BBOa
t:% off ⏎	FCHb
t:% penalty added	;CJf
t:% until {x}	^@OJ
t:. # #	7[@S
t:. # .	T:@X
t:. # :	T68W
t:. # is	fRF8
t:. # jeevan	=DLd
t:. # month	IANa
t:. # shall	:GJg
t:. # toward	3EW[
t:. # {x}	HDJb
t:. # ⏎	OV,L
t:. $ #	iCE;
t:. : #	7GKl
t:. ab dem	ADLc
t:. box #	E?Ha
t:. c #	GEJa
t:. can you	]a86
t:. could i	eLG<
t:. could you	[;NG
t:. das geld	L>IY
t:. end of	[=Ka
t:. expect it	7F?i
t:. if it	^?W4
t:. if we	KaR9
t:. if you	CdZ3
t:. if you're	b>H=
t:. it is	YO@J
t:. it replac	ACGa
t:. it will	4SDV
t:. it'll be	N:[L
t:. last date	baJ7
t:. last day	aXD7
t:. lease term	I8Oh
t:. merci de	kFD5
t:. next clean	@HBb
t:. no .	;^JG
t:. p .	DBLc
t:. pay at	cLH>
t:. pay by	bEV0
t:. pay the	bLG=
t:. please do	h@9C
t:. please pay	hMA:
t:. please transfer	dA?>
t:. pringle born	JALc
t:. rate #	g@M:
t:. sie sind	C?Bb
t:. tell us	EBd=
t:. that make	=P;[
t:. the $	4DCm
t:. the arrangement	<NNc
t:. the last	K[a:
t:. the lease	>[LK
t:. the new	4aAL
t:. the next	U<=V
t:. the other	jGE7
t:. the promotion	E;He
t:. this section	H>Lb
t:. update your	H?C_
t:. use it	;_;R
t:. use them	CdA<
t:. verhoeven geboren	CACd
t:. we can	h?A8
t:. we have	OWa2
t:. we hold	^BW:
t:. we must	f?@C
t:. we'd like	?HYV
t:. wir bitten	dHC<
t:. would you	fD?:
t:. you are	PU=N
t:. you have	ZX0E
t:. you may	6U?^
t:. you must	4gO9
t:. you need	X<NK
t:. you needn't	9BAg
t:. you owe	bD@@
t:. you said	lAK4
t:. you will	?UGU
t:. you'll have	=SG]
t:. your bill	?MNb
t:. your check	:EAi
t:. your cover	HiM7
t:. your is	=aHM
t:. your landlord	>DBd
t:. your next	5CBk
t:. your subscription	EaLC
t:. {x} #	EhL8
t:. {x} ⏎	B?Ob
t:. £ #	_N?C
t:. ⏎ #	K7UU
t:. ⏎ a	9HEk
t:. ⏎ agm	<JFd
t:. ⏎ all	cEB@
t:. ⏎ am	>BDe
t:. ⏎ annual	DK?a
t:. ⏎ at	CLMa
t:. ⏎ balance	?KFb
t:. ⏎ bitte	>?f:
t:. ⏎ book	=FBi
t:. ⏎ by	[^6E
t:. ⏎ call	@>?j
t:. ⏎ can	Z@^3
t:. ⏎ concert	FG<g
t:. ⏎ date	W,6a
t:. ⏎ dated	=G<m
t:. ⏎ de	Z=EK
t:. ⏎ die	G=9b
t:. ⏎ fait	EBBb
t:. ⏎ fee	AJLa
t:. ⏎ first	Q;<V
t:. ⏎ free	LFBd
t:. ⏎ from	:GLl
t:. ⏎ half	9LHh
t:. ⏎ het	8EHf
t:. ⏎ i	]>>I
t:. ⏎ if	URT=
t:. ⏎ in	VG@S
t:. ⏎ join	FJBa
t:. ⏎ kindly	^HZ:
t:. ⏎ la	EFCe
t:. ⏎ las	GDBa
t:. ⏎ last	8:Dq
t:. ⏎ le	YC:P
t:. ⏎ letter	DGAc
t:. ⏎ mail	D=;h
t:. ⏎ name	JLa?
t:. ⏎ new	JLEa
t:. ⏎ next	WW"P
t:. ⏎ no	CHEd
t:. ⏎ nomination	?FLa
t:. ⏎ office	@E8i
t:. ⏎ old	L>Kb
t:. ⏎ on	[[C@
t:. ⏎ open	HD=g
t:. ⏎ order	=GCh
t:. ⏎ our	X@VG
t:. ⏎ pay	5CGm
t:. ⏎ payment	3LJm
t:. ⏎ period	M;Lf
t:. ⏎ send	XEb5
t:. ⏎ sie	aA?K
t:. ⏎ sign	@;8n
t:. ⏎ the	k'7N
t:. ⏎ this	]7CL
t:. ⏎ time	M@CZ
t:. ⏎ to	A?j8
t:. ⏎ use	EGHa
t:. ⏎ vous	S:^@
t:. ⏎ we	d1MD
t:. ⏎ we'll	V5XK
t:. ⏎ we're	<IDe
t:. ⏎ you	P"Va
t:. ⏎ your	0C/u
t:. ⏎ £	0KBq
t:: # #	4;4x
t:: # $	@KNc
t:: # %	L/;e
t:: # :	>32z
t:: # a	A[?L
t:: # am	KpT/
t:: # by	[>=L
t:: # cashier	GIEc
t:: # days	^aC2
t:: # eur	a<CF
t:: # euro	]=>K
t:: # f	FGNa
t:: # first	=EMf
t:: # hrs	8a_=
t:: # lop	<IOe
t:: # month	VJ;T
t:: # on	LU4M
t:: # order	@HMd
t:: # p	;WJS
t:: # pm	?^EJ
t:: # to	X>IX
t:: # uhr	F?Ag
t:: # x	kCL5
t:: # year	4dEC
t:: # €	["EO
t:: # ⏎	S7Ca
t:: $ #	]T,D
t:: a ⏎	EFIc
t:: andrea kropp	GBKb
t:: anx #	G;Mf
t:: approv ⏎	<FGd
t:: b #	?LOa
t:: c #	97Jl
t:: camille roy	GGJa
t:: chf #	S=EV
t:: cs #	GHJb
t:: de #	D>Ff
t:: del {x}	aFFD
t:: from {x}	LlM4
t:: h .	?=8n
t:: invoice date	8LOi
t:: it can	>ZAP
t:: john smith	GDLa
t:: m .	CaFC
t:: microsoft corporation	M@Na
t:: o #	MANb
t:: our office	?HDa
t:: r #	E@Da
t:: ridzuan #	CFGa
t:: rs .	jIF8
t:: you have	WYM@
t:: you pay	eDG<
t:: {x} #	R]O@
t:: {x} .	72Tb
t:: {x} and	BD@d
t:: {x} date	iYF3
t:: {x} to	6S;T
t:: {x} {x}	/,>~
t:: £ #	O@HW
t:: € #	j(;A
t:: ⏎ #	jIH8
t:: ⏎ $	jIL6
t:: ⏎ date	8CKl
t:: ⏎ la	=cEA
t:: ⏎ le	@<Kh
t:: ⏎ print	HLFa
t:: ⏎ su	=_CG
t:? account statement	M=Nd
t:? tell us	J@]I
t:a # abc	?YDK
t:a # zone	GFGc
t:a # ⏎	<>Hm
t:a $ #	T89W
t:a . brandt	U9@Z
t:a . {x}	CdJ=
t:a . ⏎	=_GF
t:a c #	@IJe
t:a c xx	aDKA
t:a cheque for	4KBk
t:a late fee	hJM7
t:a m .	9[a>
t:a month .	FR>Z
t:a new deal	>aH@
t:a partir del	@AAd
t:a photo of	@>g:
t:a second payment	bOO>
t:a vroom ⏎	CBKa
t:a week ahead	BEaD
t:a week ⏎	9?Gk
t:a year and	CdI?
t:a ⏎ clos	DJLa
t:ab # €	@9Jf
t:abc # {x}	;nC5
t:abonará ante del	<GFc
t:about {x} .	KHc?
t:abrechnungszeitraum {x} bis	G?Gb
t:accident {x} used	GCDa
t:account # #	6@Lo
t:account # ⏎	?MOc
t:account : #	?EMg
t:account ending #	?LMb
t:account for :	HEHa
t:account for the	V@JP
t:account number :	?ILg
t:account number ⏎	aE9C
t:account on or	?EJd
t:account open {x}	?EEe
t:account statement ⏎	D8Jn
t:account summary ⏎	>GLc
t:account up to	_@ER
t:acct # #	BILc
t:ach deposit $	<NOe
t:add it to	gHD9
t:added to your	S?AR
t:addres : #	[8EQ
t:addres bill date	>?Hg
t:admission date :	@EKc
t:admission of guilt	aIGA
t:admit date :	<;Gj
t:admitt : {x}	FEGa
t:aeaf # ⏎	kFN4
t:after christma wednesday	CEIa
t:again at the	FIIa
t:again from {x}	FKCa
t:agreement come to	KcL=
t:agreement is made	CCIi
t:all three days	DLJa
t:am . ⏎	@;]U
t:am to #	@?]N
t:am {x} .	07Sc
t:am {x} ⏎	7n98
t:am ⏎ expiration	LaEA
t:amende minorée #	cKM>
t:amount $ #	lT?2
t:amount due #	>H;d
t:amount due $	bI;C
t:amount due :	dHC@
t:amount due by	QI@T
t:amount rs #	<CKf
t:amount will be	8KJi
t:amount you owe	gDH9
t:amount £ #	8FHk
t:amount ⏎ {x}	AJNa
t:an end on	5Z=M
t:and # on	7AKk
t:and come to	LbL=
t:and coverage information	LbE?
t:and credit $	ePO;
t:and end on	JaO@
t:and file your	CL>b
t:and it will	A?Gd
t:and let me	>NdE
t:and open again	HKAd
t:and ought to	A@Ee
t:and reopen on	EFHa
t:and return it	]JR?
t:and send back	HLa@
t:and send it	=Fg<
t:and should be	U69b
t:and the first	dDL?
t:and the last	_XL8
t:and will be	B>Jg
t:and your card	]@IO
t:and your return	FK@a
t:and {x} .	<@Pa
t:and {x} ⏎	@;9l
t:and £ #	kF<;
t:andheri east mumbai	I;Gh
t:andrea kropp ⏎	ECKd
t:annual benefit statement	J@Fa
t:annual general meet	?AYO
t:any allergi by	>LaF
t:any sunday to	DGCa
t:any time between	@J@e
t:any time up	e<N5
t:appointment with the	DE7i
t:approv $ #	:FIg
t:apt # ⏎	I?Ke
t:are # days	fBH>
t:are invit to	HFAb
t:are moving !	E?Hd
t:are not fit	JbL?
t:are not returnable	HFCd
t:are over on	YYJ>
t:are requir to	Ta??
t:are to be	8>We
t:are up on	MoC0
t:arrangement to pay	<NNc
t:arrive date :	FAJf
t:arrive à échéance	<WDO
t:as agre with	cAM@
t:as far as	?fF;
t:as of {x}	GFLa
t:as you asked	aKLE
t:as you like	]VJ<
t:ask for a	P?e6
t:ask for the	aCDD
t:ask us to	@HbA
t:ask you to	Z_:4
t:asked for by	CFAa
t:at # %	aR?E
t:at # .	B6Nd
t:at # :	Vi9.
t:at # am	WQ2N
t:at # on	.<?t
t:at # pm	T@VN
t:at # ⏎	G>Ag
t:at close of	9^IJ
t:at least #	5a=a
t:at midnight on	2bGD
t:at noon on	aI4M
t:at number #	?PGW
t:at the back	@IYS
t:at the christma	8IJh
t:at the corn	DKIa
t:at the counter	aRZ4
t:at the desk	L<:^
t:at the latest	a@1H
t:at the office	?DXX
t:at the open	UB;S
t:at train on	EICa
t:at your addres	B]>M
t:at your request	@CKf
t:at ⏎ #	7[FJ
t:auf ihr konto	:B<g
t:aus . ⏎	@H]K
t:automatic top up	V=JR
t:autopay mandate for	:TK]
t:avi katz ⏎	IDLa
t:avise ante del	>Bd<
t:b # #	R>HZ
t:b # ⏎	@>Ii
t:b $ #	gGA;
t:b a #	EFHb
t:baby is due	8DR]
t:back . ⏎	<DBj
t:back of this	aD@D
t:back on your	M=;Y
t:back to the	1TUQ
t:back to us	<CZN
t:back to you	/B;r
t:back to your	<FEe
t:balance # ⏎	C*Dt
t:balance $ #	3@Ap
t:balance : $	<EIe
t:balance £ #	N=SQ
t:bank account by	2IAo
t:bank account on	fDJ<
t:bank holiday the	ANOa
t:bank on or	cHH@
t:bank said no	eDD<
t:bank will be	a:a;
t:barcode on the	:ILg
t:bd # #	N=Od
t:be able to	L[8K
t:be asked for	Y?_=
t:be at the	=DIe
t:be back on	DGEb
t:be back with	@GaM
t:be charg on	Y>IM
t:be charg to	bYA9
t:be clos for	A8Kh
t:be clos on	?[IK
t:be collect from	CFEc
t:be credit on	EGLa
t:be credit to	S:>U
t:be debit on	H9Ga
t:be done by	A7aP
t:be draft on	<KNe
t:be finish by	@5Ck
t:be for twelve	H<Oc
t:be given to	TC]9
t:be grateful for	aLCB
t:be grateful to	bKH@
t:be hand in	ZDa2
t:be heard on	HCLa
t:be in by	U9,Z
t:be in our	mFA5
t:be in the	c?0L
t:be in your	8O8f
t:be includ in	2DLo
t:be lodg at	[Z67
t:be lodg by	BBh4
t:be lodg with	^>Q;
t:be made in	?IQY
t:be off for	LAKb
t:be on the	J>e9
t:be out by	=a<K
t:be out of	9S>Y
t:be paid at	bJJ?
t:be paid by	EK6_
t:be paid in	mFH3
t:be paid on	c/GH
t:be paid to	N>GX
t:be paid until	l8I5
t:be paid with	?MNb
t:be paid within	iFE7
t:be post to	:a7X
t:be produc on	AHNc
t:be publish on	FCMa
t:be receiv by	g?P2
t:be releas on	DFFa
t:be renew .	^RF:
t:be renew automatically	IANa
t:be return by	DDbA
t:be return to	?KFb
t:be settl by	hED9
t:be shut on	?ANd
t:be shut to	DBFd
t:be start from	DGFc
t:be taken off	eFX9
t:be taken on	dDG>
t:be used for	<SIV
t:be used until	ElE3
t:be used up	?Z>O
t:be with the	9>aT
t:be with us	d;8D
t:be with you	-8:w
t:been paid .	^?GF
t:been told to	RJ?S
t:before # pm	aGY8
t:before the agm	a>RC
t:before then .	:ABg
t:before you leave	V^?@
t:before {x} .	2BIi
t:before {x} ⏎	MY;J
t:began on {x}	IBKa
t:begin : {x}	>9Dk
t:begin on {x}	XaM=
t:begin {x} .	[=^6
t:bei zahlung bis	cHL<
t:beschreibung fälligkeit teilzahlung	=ABb
t:bestellen sie bis	DDEa
t:betrag von #	aIHC
t:between # and	@DHf
t:between {x} and	>@@p
t:bien reçu votre	F<Hc
t:big day on	CG>d
t:bill : #	=DEk
t:bill date :	J3Cd
t:bill date {x}	i=B>
t:bill for your	BLNa
t:bill is ready	;BLe
t:bill no #	=G@j
t:bill no .	8ELb
t:bill of $	dEM<
t:bill period :	F9Lm
t:bill period {x}	UaH=
t:bill promptly .	aMI@
t:bill to make	:ILg
t:bill to your	kFO4
t:bill ⏎ for	GCMc
t:birth : {x}	K?He
t:bis zu #	<@Id
t:bis zum {x}	C=]J
t:bis {x} ⏎	@W@V
t:bite # :	dJL<
t:bitte bis zum	a@Q9
t:bitte zahlen sie	]@II
t:bitte überweisen sie	dH@>
t:bond matur on	<OYR
t:bond of $	FG@c
t:bonfanti nata il	GCCa
t:book by midnight	FFEc
t:book for {x}	]HY>
t:born {x} ⏎	87YV
t:bought {x} ⏎	?h=;
t:bring it on	8D]R
t:bring the account	gKE8
t:bristol bs #	>XLN
t:bs # #	>XLN
t:buchen wir am	dIM;
t:busines check $	ALNa
t:buy now pay	@?Le
t:by # :	bCHB
t:by # am	6Ui5
t:by # pm	Z1];
t:by bank transfer	<=Cg
t:by card on	B@Me
t:by close of	Y9DN
t:by direct debit	NF;W
t:by friday {x}	;B@i
t:by half term	aG?M
t:by noon on	>]JO
t:by the parti	AIIb
t:by the registry	RJ<W
t:by us until	?E=c
t:by you on	tA?-
t:by you ⏎	b:DB
t:by {x} .	"DPs
t:by {x} ;	QA3^
t:by {x} ?	9KAg
t:by {x} and	U>PN
t:by {x} please	;JEf
t:by {x} so	8JFh
t:by {x} ⏎	"JGt
t:by £ #	=FJg
t:by ⏎ $	gLL9
t:c # #	a1CK
t:c # ⏎	FDGc
t:c xx #	aDKA
t:ca # #	@RLT
t:cad account :	CJNa
t:caduff geb .	HEHa
t:came in on	1EIp
t:camille roy ⏎	GGJa
t:can be collect	>H?g
t:can be exercis	>DNd
t:can be paid	k:I6
t:can be put	:YaB
t:can be seen	BEBa
t:can be spent	@QBW
t:can be used	,U5[
t:can hold it	dJC9
t:can i have	eKD:
t:can spend it	=Ve5
t:can still be	>KVO
t:can't make it	T;X=
t:cannot pay this	aMI@
t:card again on	a=HL
t:card in three	@FOa
t:card on file	bCK@
t:card on {x}	?a;U
t:card valid until	NfN:
t:card will be	f:J>
t:card you paid	BBJb
t:cargará en su	a?FH
t:carol by candlelight	D@<g
t:cash or card	aA<O
t:cash ⏎ receipt	CGGa
t:cease to be	=kF6
t:certificate for your	DdI>
t:certificate is in	McL<
t:certificate is valid	NaMB
t:certify that the	?YFV
t:charg # ⏎	dFB=
t:charg $ #	eFD>
t:charg and credit	ePO;
t:charg due by	bON=
t:charg for the	;FJd
t:charge . ⏎	<;Ej
t:charge of #	X>BS
t:charge £ #	bNM?
t:check $ #	9INi
t:check by {x}	cIJ;
t:check in {x}	H=Lc
t:check out room	EHHb
t:check up is	88fB
t:check will be	9AGi
t:cheque account on	aLO?
t:cheque no .	>DLe
t:chf # ⏎	Y?DN
t:claim : #	D?Ih
t:clear by {x}	<HMd
t:client # #	X>LR
t:clos : #	AEFl
t:clos balance on	:JOh
t:clos from {x}	JCEe
t:clos on {x}	=GaI
t:clos the book	hFB9
t:close of busines	PQ=P
t:coburg vic #	=IOf
t:collect it by	4Ba]
t:collection plann for	;KJe
t:columbu mckinnon corporation	CCDa
t:com triddel #	bKE?
t:come down on	=@Mc
t:come in on	9HIh
t:come off on	9aIS
t:come off the	8k>:
t:come off your	c8AG
t:come out of	a?IC
t:come out on	]J?H
t:come to a	7]8M
t:come to an	=PAV
t:come to its	8]:J
t:come to £	3MJm
t:commenc on {x}	DdM<
t:commenc {x} ending	IfO9
t:confirm that the	<JFb
t:confirm that your	LANa
t:connection # is	]?LH
t:content will be	@LNa
t:contract for your	AiK6
t:contract with the	CAKa
t:contract ⏎ due	f<@>
t:corporation ⏎ service	M@Na
t:cost $ #	;[D^
t:cost £ #	U9@R
t:could i have	gLF;
t:coupon so that	fHG8
t:cover start :	K8Jj
t:cover you until	C8Hi
t:coverage information section	LbE?
t:credit note #	7JKh
t:credit to the	gCB;
t:credit to your	7GIk
t:crouch {x} mrs	I>Le
t:cs # date	@DIe
t:cs # ⏎	?ACm
t:current charg due	bON=
t:current month :	?EMg
t:customer bill for	BLNa
t:customer name :	K@Nb
t:customer no .	_?LD
t:d # b	H9Gg
t:d # shall	H>Lb
t:d # ⏎	>HG]
t:d . pringle	JALc
t:d . ⏎	@[CK
t:d o b	C8Ik
t:dagteken {x} ⏎	EIIb
t:date : #	?WFO
t:date : ⏎	6aFK
t:date amount ⏎	mJG4
t:date de délivrance	@BEa
t:date description amount	?LMb
t:date due :	vEA*
t:date expiration #	CdB;
t:date filed :	CCEd
t:date for payment	kEJ2
t:date issu :	HCMb
t:date limite de	aCIB
t:date of birth	B8Dv
t:date of commencement	B3Io
t:date of examination	FDGe
t:date of expiration	@NCV
t:date of expiry	7~A#
t:date of hire	FCKc
t:date of issue	W<;[
t:date of maturity	8XEP
t:date of offence	?EMd
t:date of registration	;3Kq
t:date of service	A9Jo
t:date of statement	BIKb
t:date of this	8aCH
t:date of your	=CEi
t:date s :	8YEL
t:date time :	CMMa
t:date without fine	aKN@
t:date {x} to	EDOa
t:date {x} ⏎	bKF>
t:date ⏎ {x}	daM1
t:dated as of	HCJe
t:dated chequ for	cOX:
t:dated {x} .	D=Bf
t:datum eerste toelat	GBDc
t:day . ⏎	W@VI
t:day for payment	N;>Z
t:day for the	aD:G
t:day in the	DBIc
t:day new day	AF<f
t:day of travel	=aHE
t:day up to	X@DU
t:day with us	>K9a
t:day work :	H5Hl
t:day {x} ⏎	=56q
t:day ⏎ fri	GM=d
t:days : #	:XJQ
t:days of grace	aIB9
t:dc # aeaf	mFK3
t:de # %	T7HZ
t:de # €	M,0^
t:de $ #	j>J8
t:de cargo :	PB@T
t:de facturación :	@EGd
t:de la comunidad	XC@O
t:de nacimiento :	=>9n
t:de nous faire	dGC>
t:de pago :	e9:B
t:de que su	@^HE
t:de validité :	<f<=
t:de visa b	HGJa
t:de wit ⏎	?I?a
t:dear customer bill	BLNa
t:dear customer your	=^KF
t:dear customer ⏎	FFLa
t:dear julie parfitt	J>Md
t:dear parent and	CGbA
t:declaration effective {x}	NeM:
t:declaration ⏎ your	M@Ma
t:decorrenza {x} ⏎	EFIa
t:deduct from your	nEM2
t:del # al	4DaE
t:del {x} .	;B7j
t:del {x} al	[=8N
t:den eingang ihrer	K<Id
t:depart date :	IDLa
t:deposit of #	2DBp
t:deposit £ #	eKI=
t:der betrag bis	cHD>
t:der klasse #	?8aR
t:dermot ⏎ lovely	JKe<
t:des ecol date	hJJ9
t:die zeit vom	MBNa
t:direct debit .	<IMg
t:direct debit of	>LNb
t:discharge date :	8?Ej
t:dividend of #	9KFg
t:do not have	7?Ah
t:do so before	[BR<
t:dob : {x}	GcI?
t:dob {x} ⏎	9L7e
t:doc no .	BDJb
t:don't have to	9?Bh
t:draft on {x}	?LNa
t:draw is on	>E[M
t:drop off your	@aLB
t:du {x} ⏎	]^;9
t:due # ⏎	B@9c
t:due $ #	d=7B
t:due back by	?MDa
t:due by {x}	9FEf
t:due date :	l(Q6
t:due date of	7DCl
t:due date total	0NLo
t:due date {x}	B-a[
t:due for renewal	;]?J
t:due in the	@IS[
t:due in your	0G?q
t:due no later	Da:T
t:due on {x}	^I^:
t:due to be	>;=i
t:due to you	.=6u
t:due {x} #	;IFe
t:due {x} $	6MMi
t:due {x} .	/EBp
t:due {x} delinquent	?NNa
t:e . by	aHLA
t:e . until	5WJa
t:e f .	W9CW
t:each . ⏎	dGE=
t:ee ee ee	?EFd
t:eerste toelat :	GBDc
t:effective : {x}	LaEA
t:effective date :	2HCf
t:effective {x} to	LqK/
t:effective {x} ⏎	Cd:?
t:eingang ihrer kündigung	K<Id
t:el recibo de	CACb
t:el {x} .	7<Ci
t:el {x} y	T<?V
t:el {x} ⏎	[:9P
t:electoral roll :	GAAe
t:employee . this	H>Lb
t:employee name :	IANc
t:en la cuenta	XI>N
t:en su cuenta	U@CP
t:enclos coupon so	bKI=
t:end date :	7aHB
t:end of january	hBJ8
t:end of the	e,GQ
t:end on {x}	8e@@
t:endet somit am	6_>M
t:ending # is	CbN>
t:ending # on	U3HS
t:ending # ⏎	JbN>
t:ending at midnight	EgM8
t:ending {x} ⏎	aMKA
t:ends at #	>c;C
t:ends on {x}	^=;N
t:ends {x} ⏎	a:HK
t:entro il {x}	W88a
t:epotnt expiry #	:4Dm
t:est valable jusqu'au	GaEA
t:estimat tax voucher	aGFA
t:eur . ⏎	]=DH
t:eur fällig am	@GHb
t:euro . ⏎	J:L[
t:expect it in	<FCd
t:expir end of	HaN>
t:expir on {x}	H9Mh
t:expiration date :	<kF7
t:expiration date d'expiration	@CCa
t:expiry date :	?nH3
t:f # ⏎	FFMa
t:f . judge	B@Je
t:facturación : del	DJJa
t:factuur # #	=AFf
t:fahrzeug : kombi	?S;S
t:fake com triddel	bKE?
t:fall away on	4_LP
t:fall due on	q:B2
t:fall to be	aXG8
t:fecha de cargo	UA>O
t:fecha de emisión	=A?e
t:fecha de la	;GIh
t:fecha de nacimiento	=>9j
t:fee must be	gF@;
t:fee of #	aCDB
t:fee r #	9WKa
t:fees are payable	_MM@
t:fees £ #	fMI:
t:fees ⏎ effective	HEJc
t:fiesta first register	K@Mc
t:file form #	UD<P
t:file your return	<DYR
t:filing statu d	K>Nb
t:fill in the	FKc=
t:final date for	]B[9
t:finanzreport nr .	CDLb
t:fine $ #	>HIc
t:finish on {x}	l7L:
t:fire station on	@:@h
t:first aid certificate	Ad>>
t:first check cover	?EMf
t:first dose given	DH<e
t:first half $	bON>
t:first payment on	eOL;
t:first time on	W<IR
t:first £ #	P@NT
t:five year .	CcB?
t:fixed rate on	CcN>
t:for # #	a^M8
t:for # days	-Q@c
t:for # month	2aDZ
t:for # on	9CbE
t:for # to	bD>C
t:for # ⏎	><Dh
t:for $ #	48;s
t:for a free	@:Ik
t:for a review	7Dj9
t:for a year	AiG9
t:for another year	C;Ei
t:for detail about	LbE?
t:for edie born	GJIa
t:for five year	KaM>
t:for good on	cE9G
t:for it .	:G[Y
t:for it by	HE6a
t:for it on	aDEC
t:for jury service	LCBa
t:for level pay	bHA?
t:for one year	<cHA
t:for over #	HIBa
t:for payment :	g?>B
t:for renewal on	:]@J
t:for six month	@ZCS
t:for the first	T6ZK
t:for the month	DDGa
t:for the period	4F?d
t:for the price	?2Do
t:for the season	MBAa
t:for the tax	=FKd
t:for the time	?aHF
t:for the winter	@AIc
t:for the year	NI5Z
t:for this month	N?JX
t:for three year	5]ES
t:for twelve month	KdK<
t:for two year	9pB2
t:for which you	>aHD
t:for you .	6E@j
t:for you ?	@XRD
t:for you on	7=cN
t:for you to	Z;YG
t:for you until	a]Z(
t:for you ⏎	<D]J
t:for your favourite	=J@]
t:for your flat	Y]J7
t:for your house	?VGO
t:for {x} and	aCO@
t:for {x} to	=?YT
t:for £ #	1.Qn
t:ford fiesta first	K@Mc
t:form # by	UD<P
t:form # interest	UD<P
t:form back by	FMaG
t:frai de #	4JGk
t:frau ursina caduff	HEHa
t:free # gb	8o=2
t:free . ⏎	HBLa
t:free of charge	A<YT
t:fri {x} .	>JN^
t:fri {x} mon	DF>g
t:friday {x} .	:A>j
t:friday {x} monday	GHEa
t:friend of the	6[?K
t:from # :	?MAY
t:from # am	5;Hl
t:from # pm	>>UY
t:from # to	;>g>
t:from $ #	22Bw
t:from last year	?MaG
t:from r #	<GDg
t:from the date	9^NJ
t:from us on	a;HF
t:from us through	@XFT
t:from you by	oQ[%
t:from you on	a:HD
t:from your account	^@HE
t:from your bank	qQG+
t:from your card	]5HK
t:from {x} #	Hr9/
t:from {x} .	a1JI
t:from {x} and	?_=N
t:from {x} finish	BBId
t:from {x} so	aAGH
t:from {x} till	F:Ng
t:from {x} to	AaLE
t:from {x} until	8OXN
t:from {x} ⏎	a^%A
t:from £ #	+X@[
t:full . ⏎	@MNb
t:full amount by	cKI>
t:galette des rois	EJFa
t:gas safety check	J9Gi
t:geb . {x}	GHFc
t:gender : male	HGJa
t:gesamt # €	aIK@
t:get $ #	<@If
t:get it to	a?Q;
t:get one free	E:Gf
t:get to us	VDU=
t:get £ #	WG@N
t:give again from	BJCc
t:given {x} ⏎	?MRT
t:go off on	c=LA
t:go out on	K9<_
t:go to your	:DAj
t:goes back to	=GBe
t:goes on until	;WES
t:goes out on	d-HD
t:goes up by	>HNe
t:good for #	=9Kh
t:good sold are	GB@h
t:good up to	4V?S
t:grade # ⏎	@F]G
t:grant for the	JdM<
t:grant to you	GbL>
t:grant up to	@VJO
t:grant {x} ⏎	HaHC
t:gst $ #	@COb
t:guarante up to	<bMD
t:guarantee on your	=qG/
t:guten tag frau	D3Fl
t:guthaben # €	7BGh
t:guthaben von #	5FJj
t:gültig vom {x}	GaHA
t:h # m	CCLe
t:h # ⏎	;?[N
t:half of the	X<3S
t:half price .	E?Ib
t:half price until	AGEa
t:hall on {x}	XI?X
t:hand over {x}	@E<f
t:has been extend	BcD@
t:has been made	MJaB
t:has been receiv	cC7D
t:has been told	:EUa
t:has been withdrawn	FAIc
t:has not been	lBD3
t:has promis us	7GDg
t:has to be	p?b"
t:has to pay	6DGh
t:hasta el {x}	P=D[
t:have been due	?KGa
t:have effect on	GaCD
t:have it by	?-Tb
t:have left the	=f<=
t:have not been	?FKa
t:have the #	A<@f
t:have the money	QI@W
t:have to be	NdM2
t:have to pay	Y56T
t:have your #	]=>R
t:have your check	jGB5
t:have your cheque	bH@C
t:have £ #	9H@g
t:health ⏎ on	HDHb
t:hear from us	a;@F
t:hear from you	?:aR
t:heard from you	7hB<
t:hello dermot ⏎	JKe<
t:het openstaande bedrag	SE?U
t:hiermit bestätigen wir	K@Ja
t:hire £ #	fEF>
t:ho # #	IaLB
t:hold it until	S8RS
t:hold with us	DcH=
t:holder : you	HeJ;
t:hour . ⏎	LL@]
t:house ⏎ the	_?CG
t:höhe von #	LD>[
t:i do my	aFDE
t:i e .	^WB8
t:i got your	BF>b
t:i have it	aOL?
t:i owe you	9JJf
t:i'd like it	i@?8
t:id # #	>^OG
t:id # ⏎	ZA@L
t:id : #	CCKg
t:id : de	D>Ff
t:if it could	h@>;
t:if it is	b[D6
t:if the £	mNF3
t:if this is	hGF8
t:if this isn't	TE=S
t:if unpaid after	aGJ@
t:if we don't	<aUH
t:if we haven't	V]8A
t:if we receive	bNN>
t:if you book	7C9k
t:if you can't	<=g>
t:if you cannot	aMI@
t:if you do	J:ZR
t:if you haven't	:[NO
t:if you order	<7:o
t:if you pay	hGC7
t:if you ring	AMGa
t:if you sign	FFAb
t:if you think	GFc<
t:if you want	8cM<
t:if you'd rather	U^E;
t:if you're out	eD>@
t:if £ #	U;=U
t:ihnen # €	4FLk
t:ihr vertrag läuft	LBMa
t:ihrer kündigung vom	K<Id
t:il tuo abbonamento	<Z8O
t:il {x} ⏎	P6;_
t:important payment and	LbE?
t:in . ⏎	dGA?
t:in a #	GDFe
t:in advance ⏎	e>F@
t:in by the	bGAA
t:in by {x}	I@7a
t:in force until	EW@M
t:in force up	>MAY
t:in full by	kAA:
t:in full on	JAHa
t:in höhe von	V><S
t:in one go	i?@;
t:in order until	Ac=?
t:in our account	aNN?
t:in our client	aON@
t:in respect of	?aMK
t:in the ballot	?HK]
t:in the envelope	ZK[?
t:in the hall	IF:i
t:in the hut	aGCC
t:in the last	X8DR
t:in the library	IM>d
t:in the mail	5D<l
t:in the post	8D>j
t:in the shop	a8QM
t:in the tin	]LX8
t:in the uk	MM<e
t:in the week	8H<n
t:in three lump	@FOa
t:in time we	7IKi
t:in use until	H=Ad
t:in witnes whereof	CHGa
t:in writ by	1aKM
t:in your account	"@>}
t:in your area	JIBa
t:in your bank	#;4~
t:in your case	QQ@M
t:in your name	Bka2
t:in your road	N@Na
t:in your street	JAJb
t:in {x} ⏎	?3:n
t:inc . ⏎	BFId
t:informamo de que	@^HE
t:information as of	C>Mf
t:information section for	LbE?
t:installment $ #	a@KC
t:instalment # of	T?DO
t:instalment will be	;FGk
t:instead of {x}	T<KX
t:interest # %	_UK;
t:interest certificate for	H8Kh
t:interest rate #	W_N:
t:interest rate on	:OLY
t:interest ⏎ file	UD<P
t:into your account	+Aac
t:into your bank	>MGc
t:inv no :	CDHi
t:invoice # #	9KEj
t:invoice # due	5L@n
t:invoice # ⏎	9>7m
t:invoice : #	?IKb
t:invoice date :	a>>F
t:invoice date {x}	bLI>
t:invoice no .	CGMe
t:invoice no :	+HKy
t:invoice number #	m?J5
t:invoice number :	cEM?
t:invoice ⏎ date	ADKf
t:ip # server	BKNa
t:is # .	aF6L
t:is $ #	I-3e
t:is about to	FaHB
t:is back from	EJAf
t:is book for	O3/f
t:is clear by	gDG:
t:is clos on	7:5m
t:is coming to	>NA[
t:is done on	<aBI
t:is due .	>ab9
t:is due at	^F=G
t:is due back	9BaK
t:is due by	EVX7
t:is due for	@TAR
t:is due on	J,eM
t:is due to	6h9M
t:is effective from	G9Mh
t:is for a	CdG=
t:is for one	<bJC
t:is for the	?YJQ
t:is free for	;97n
t:is geldig tot	CU@O
t:is going to	>OL[
t:is good for	AjG6
t:is good until	@PGT
t:is grant up	@VJO
t:is in force	=X?O
t:is made on	Z?HN
t:is need before	W:JV
t:is not a	?@:h
t:is noth to	=JHe
t:is now clos	8H?k
t:is now on	?JM]
t:is on its	:B?j
t:is on {x}	O?XL
t:is open until	=E^J
t:is over on	Ba<K
t:is owed to	aFDC
t:is paid by	m=L6
t:is paid for	@YIN
t:is paid up	BhL:
t:is payable on	F@I_
t:is payable to	cGJ@
t:is ready .	FCc<
t:is set to	@TMR
t:is spent on	]WF8
t:is to be	~.-,
t:is to say	]UG?
t:is up on	"l4B
t:is valid only	>S@T
t:is valid till	<hL:
t:is valid up	MaMA
t:is your to	Y]C;
t:is your until	@iI8
t:is {x} .	8DHc
t:is {x} and	cG@B
t:is £ #	c<;C
t:is € #	aMKA
t:isn't here by	aGCD
t:issu {x} expiry	N>N_
t:issu {x} ⏎	fV6?
t:issue date :	A>Mi
t:issue date de	>>De
t:issue {x} ⏎	X_B>
t:ist am {x}	9X@W
t:ist bis zum	FP^@
t:it . ⏎	I89c
t:it arriv by	]IT?
t:it before we	c@B?
t:it by {x}	9F@j
t:it can be	4h7E
t:it could be	h@>;
t:it ends on	GgM8
t:it finish on	E6Kj
t:it in your	2BAn
t:it into your	<MGd
t:it must be	Z9BQ
t:it no later	^;T=
t:it on or	XH8O
t:it on {x}	:]<S
t:it reach us	hG:=
t:it replac the	ACGa
t:it should arrive	@HGa
t:it stop on	0ZIT
t:it to me	lD79
t:it to the	A>Md
t:it to us	J<g0
t:it to your	J?Ga
t:it up by	l;9=
t:it was a	JBLa
t:it was due	2IFm
t:it will be	+O;b
t:it'll be in	6D=l
t:its close on	>M>W
t:its end on	FdK?
t:its money on	:HLh
t:its term on	DdM9
t:its way and	AILa
t:jahresbeitrag von #	bJL?
t:john smith ⏎	;AIk
t:julie parfitt ⏎	J>Md
t:just a nudge	HdE>
t:k # ⏎	BGBb
t:katz ⏎ date	IDLa
t:kindly let us	iE8@
t:kraftfahrtversicherung nr .	JFJa
t:ksh # .	G;@d
t:ksh # receiv	@NJa
t:ksh # {x}	cGL=
t:ksh # ⏎	^57Q
t:kyle renshaw born	FEGd
t:können sie bis	?XY;
t:l mrs d	KDMa
t:la junta del	CFIa
t:la période du	AHKb
t:la sua patente	I3Il
t:la tua disdetta	>?:f
t:landlord has until	CCDa
t:lane mountain view	F5Nj
t:last bill $	<NPe
t:last date :	X>KK
t:last date for	j[H1
t:last date without	bIM>
t:last day :	2TBV
t:last day is	:gK:
t:last day of	&d6K
t:last day with	E;Cf
t:last day work	H5Hl
t:last pay increase	;IMe
t:last payment receiv	>NOb
t:last service :	=[=L
t:last time on	VaI@
t:last work day	:cCF
t:later than the	cLD>
t:later than {x}	=BU]
t:lawn care ⏎	6CHi
t:le informamo de	@^HE
t:lease : {x}	I;Ki
t:lease expir on	McO=
t:lease is up	@OJU
t:lease on the	>_KF
t:lease shall be	H<Oc
t:lease shall commence	I8Oh
t:lease term :	?aMI
t:lease term is	<bJC
t:lease term ⏎	H7Ke
t:leav us on	59<p
t:leav your account	sBJ,
t:leav your bank	bBW6
t:leave canada by	=d?>
t:leave canada on	V^?@
t:leave it in	cE9C
t:leave to remain	DcC?
t:left # ⏎	>e@>
t:left . ⏎	>F?a
t:left : #	HdJ=
t:let me have	OJ_?
t:let me know	@?aJ
t:let the office	BAc@
t:let us have	g5R+
t:let us know	3f>U
t:level pay at	bHA?
t:levy $ #	aJLA
t:lic : anx	G;Mf
t:licence for the	@LLW
t:licence for your	GcK=
t:licence to occupy	EbJ?
t:licence valid from	N<Nd
t:licence you hold	FbM=
t:limite de paiement	aCIB
t:list . ⏎	9?>i
t:loan # #	aGLA
t:loan a c	gFM9
t:loan number :	DINa
t:loan xx #	CBJa
t:lodg with the	K>TV
t:look at the	?@=h
t:look at your	;G>j
t:look for it	OC<Z
t:look out for	K:4^
t:loopt af op	AaDC
t:lop days :	<IOe
t:lot # {x}	CBMc
t:lot . ⏎	CLEa
t:lovely you're in	JKe<
t:límite de pago	a@@J
t:m # ⏎	U??U
t:m . verhoeven	CACd
t:m . ⏎	<Ag<
t:mail no later	@IDc
t:mandate for cineplay	:TK]
t:marble coat cookware	C:Cf
t:march ⏎ #	@JMe
t:martha quilt example	<IG^
t:masern mump röteln	GEHb
t:me by sat	GK?a
t:me by {x}	7GBk
t:me have it	MJa@
t:me know by	@?aJ
t:member # #	G?Id
t:member since {x}	GaH@
t:merci de nous	Z<[4
t:meter read {x}	cLG@
t:mevrouw de wit	G3Ik
t:microsoft corporation ⏎	M@Na
t:mid term {x}	DAIe
t:midnight on {x}	ADDd
t:minimum payment #	MI@[
t:minimum payment $	9LMg
t:minimum payment £	aMEB
t:minimum term is	FgN9
t:minorée # €	cKM>
t:mise en circulation	ADFd
t:mois de décembre	DBCd
t:mon {x} ⏎	FHBb
t:monday {x} .	;E@h
t:month $ #	bEID
t:month . ⏎	K1?g
t:month commenc on	9WKP
t:month commenc {x}	FiN7
t:month contract ⏎	f<@>
t:month this policy	IANa
t:month will be	9JOg
t:month ⏎ from	fHI;
t:monthly amount $	bJN>
t:monthly service fee	:DMj
t:monthly topical parasite	GEHa
t:mr b .	=DFd
t:mrn : #	I=Ff
t:mrs d .	aALG
t:mrs f .	JDKa
t:mump röteln #	GEHc
t:must arrive by	Q?f5
t:must be done	Y>WG
t:must be in	oC?2
t:must be lodg	?[a5
t:must be paid	e27E
t:must be postmark	bGH?
t:must be receiv	_5SA
t:must be renew	DbH@
t:must be replac	AbD>
t:must be with	D;L]
t:must have left	9i6B
t:must have the	^IY4
t:must leave canada	=d?>
t:must reach the	C7[O
t:must reach us	X>W=
t:must tell us	GdAG
t:n # #	9GFb
t:n # ⏎	Z]9>
t:nachzahlung # €	I>>]
t:name : microsoft	M@Na
t:need . ⏎	M?Ld
t:need it by	iH>;
t:need the $	cNE?
t:need to be	DjR1
t:need to pay	L>Aa
t:net # .	hG;<
t:net # ⏎	j:5>
t:net pay #	;GLg
t:new amount will	<KNe
t:new balance #	S?L[
t:new day ⏎	FL=f
t:new lease :	LDKa
t:new rate #	J?Oc
t:new rate will	@KMa
t:new year's day	T9ZJ
t:new york ny	fMI;
t:next bill around	CDKa
t:next bill date	WaC;
t:next meter read	CIAd
t:next schedul read	;<Bm
t:night from £	CJJc
t:no # #	<CHk
t:no . #	Nc0E
t:no . :	7DIj
t:no : #	6;Ex
t:no : cs	HJJa
t:no charge .	F;Ed
t:no cs #	CGLa
t:no join fee	ACAd
t:no longer be	<TDR
t:noch bis zum	DeF;
t:normal pension date	CIMa
t:not a bill	FDDa
t:not be renew	BdL<
t:not fit for	JbL?
t:not have to	7?Ah
t:noth to pay	1B?p
t:notice . ⏎	K;8e
t:notice date :	GBLc
t:notice given :	C6Hl
t:notice no .	I>Ke
t:nous faire parvenir	fF@=
t:now $ #	?GaC
t:now : $	@MOa
t:now clos .	8H?k
t:now pay noth	EAMa
t:now £ #	S]L?
t:nr . #	/]AQ
t:number # #	a[@;
t:number # dc	kFN4
t:number # deposit	>FOd
t:number $ #	lNM4
t:number : #	W?CV
t:number : ⏎	;@Nl
t:number will be	=EDc
t:number ⏎ #	?GCd
t:number ⏎ page	AMLa
t:nummer valt rond	=]<J
t:nur # €	:8Aj
t:nur noch bis	=R<W
t:o # #	a7CH
t:o . box	E?Ha
t:o b .	C8Ik
t:of # %	TF?V
t:of # :	Z7EO
t:of # euro	_??H
t:of # is	V7IT
t:of # ksh	dHN<
t:of # on	a;ML
t:of # per	bKL>
t:of # was	9JMf
t:of # will	L<G]
t:of # ⏎	lM-:
t:of $ #	UG8Q
t:of birth :	G<Gl
t:of date on	DhM7
t:of each month	J?Ja
t:of employee .	H>Lb
t:of employment :	FDKa
t:of examination :	IEHb
t:of expiration date	@CCa
t:of expiry :	LcM=
t:of expiry date	?l@4
t:of expiry ⏎	9l:4
t:of grace are	i6F<
t:of issue :	:KH_
t:of issue date	>>De
t:of issue {x}	a_@;
t:of it by	YBY<
t:of ksh #	K9E_
t:of registration :	HEOa
t:of registration {x}	I>Nc
t:of rs #	MI@Y
t:of service :	IbI?
t:of the month	^I?H
t:of the parti	?HIa
t:of the season	;IIa
t:of the wedd	Q@GT
t:of this bill	:ILg
t:of this lease	H<Oc
t:of usd #	c;GD
t:of your account	fFL;
t:of your passport	IV]>
t:of {x} .	J=Ha
t:of {x} to	HgN9
t:of £ #	V.9X
t:of € #	>O7a
t:off . ⏎	BNAb
t:off when you	FBMa
t:off your card	L7A_
t:off your cheque	aLO?
t:office not later	aBX;
t:office of the	:?;i
t:ohne abzug bis	aEEA
t:old lease :	I<Nf
t:on . ⏎	CFFe
t:on : {x}	NI9[
t:on file :	;II^
t:on its way	MA?a
t:on new year's	T9ZJ
t:on or about	9?>p
t:on or after	1IBp
t:on sale until	IBFb
t:on the back	cB>D
t:on the first	l??:
t:on the last	,QGh
t:on the new	@MFW
t:on the night	@DEc
t:on the van	T;aF
t:on the {x}	O?Fa
t:on to it	9>[R
t:on tuesday {x}	>DaO
t:on us .	AEEa
t:on your account	4g@P
t:on your card	3Z5b
t:on {x} !	ABaK
t:on {x} #	B?;e
t:on {x} :	N[>M
t:on {x} ;	J6QT
t:on {x} and	QL1Y
t:on {x} at	MaY>
t:on {x} for	^==O
t:on {x} or	@EKb
t:on {x} so	[Y3?
t:on {x} will	FECb
t:on {x} with	?JMc
t:on {x} ⏎	Q[O@
t:on ⏎ #	1RHZ
t:one cheque by	aNM@
t:one go by	iME8
t:one in your	>^BL
t:one way ⏎	FCLa
t:one weekend :	AGBa
t:one year start	<bJC
t:only if the	a[E5
t:only up to	=O?X
t:op {x} .	[EX?
t:open balance #	@KKc
t:open date :	CEHg
t:open from {x}	H6^L
t:open late on	5D^M
t:open until #	==Bh
t:open {x} ⏎	;VXI
t:or before the	hGG8
t:or before {x}	LB9[
t:or the barcode	ANMa
t:or this form	CL>b
t:or transfer it	bJDA
t:ord # reg	GJJa
t:order # :	ANEb
t:order by noon	CKEa
t:order date :	aGLA
t:order you set	U>ES
t:original hire date	BCIc
t:other £ #	eII>
t:our account by	hHI7
t:our client account	aON@
t:our office by	KbO5
t:our record show	UWZ;
t:our ref :	DFMa
t:our term are	eLM<
t:our £ #	U;MP
t:out for it	5E>k
t:out for the	R@GU
t:out of date	?mE3
t:out of the	0Ql5
t:out of your	c/KE
t:out on {x}	aEQ=
t:over # month	@OOa
t:over # s	:GBj
t:owe $ #	bBFE
t:owe you £	6GKi
t:owe ⏎ service	@WFN
t:owed to you	@JHa
t:owing $ #	hOL8
t:oyo # resort	DGGc
t:p o .	E?Ha
t:p ⏎ ren	@XFK
t:paga hasta el	h>?:
t:page # of	Q">a
t:paid $ #	*F>v
t:paid . ⏎	a:BB
t:paid by card	/5Er
t:paid by the	1DDo
t:paid by {x}	EY=S
t:paid days :	<IOe
t:paid for by	RE@S
t:paid into your	9HLf
t:paid on or	hFE<
t:paid on {x}	BHFa
t:paid to the	iIF8
t:paid to you	23Hu
t:paid to your	BGKa
t:paid up by	jBG6
t:paid up to	>gG;
t:paid £ #	>ALh
t:paid € #	?MMb
t:paid ⏎ #	bDG?
t:painter start on	CB?e
t:part and labour	=^CK
t:pass {x} #	F6Hi
t:past due after	dAI?
t:patient id :	EDMb
t:patrick's day clos	DIHa
t:pax s ⏎	HIJa
t:pay # ⏎	AILa
t:pay $ #	]A<J
t:pay at sdge	bHA?
t:pay at the	jK;:
t:pay by {x}	6IbS
t:pay by ⏎	gLL9
t:pay date :	<IOe
t:pay no later	eKI<
t:pay online before	fJJ:
t:pay online by	bOL>
t:pay period {x}	?ENe
t:pay the claimant	kLH5
t:pay this amount	fCA=
t:pay this bill	aMI@
t:pay this by	aMM>
t:pay you #	8LLh
t:pay you the	6JKi
t:pay £ #	^95I
t:payable $ #	Z?:P
t:payable by you	oKJ0
t:payable by {x}	8MKg
t:payable in advance	aKFB
t:payable in full	kJL5
t:payable on or	V??P
t:payable to the	T@BP
t:payable to you	->Du
t:paying your bill	aMI@
t:payment # $	iNN7
t:payment # ⏎	bJB@
t:payment $ #	H@IZ
t:payment and coverage	LbE?
t:payment date :	-JNs
t:payment due :	8BBi
t:payment due date	U<@O
t:payment due on	8NKh
t:payment is due	eFF?
t:payment of #	gII:
t:payment of $	(HKx
t:payment on account	hLF:
t:payment term :	gJM:
t:payment to you	2>=o
t:payment will be	H==_
t:payment £ #	aF;H
t:pencill you in	FG@e
t:period # ⏎	P9VZ
t:period . ⏎	;YZH
t:period : {x}	@bCC
t:period from {x}	JkL6
t:period of charge	BBMe
t:period of insurance	EaEC
t:period up to	HaBB
t:period {x} {x}	V@LN
t:period ⏎ lot	?BJf
t:period ⏎ {x}	:7Bl
t:periodo : del	DLFc
t:periodo : {x}	IDMa
t:periodo de facturación	@EGd
t:periodo facturado :	:AIj
t:permit for the	DcF?
t:pick it up	?:>g
t:pick up from	=;Ah
t:pick up until	<=dC
t:place in the	@_Z=
t:plan : #	;kH5
t:please ignore the	>GHd
t:please let us	lH7?
t:please note the	6;?m
t:please pay by	bHS8
t:please pay the	bMG>
t:please sign the	DKaA
t:plot # b	A9Ai
t:pm . ⏎	?H]J
t:pm on {x}	=A>l
t:pm ⏎ to	Kk>6
t:po box #	PY>K
t:point : #	H@Hb
t:policy # #	KBMa
t:policy bd #	N=Od
t:policy declaration ⏎	L9Hg
t:policy effective date	A,Kw
t:policy expir on	MeH<
t:policy no .	;DLd
t:policy number :	;MCY
t:policy period :	HjC9
t:policy period {x}	JvM*
t:policy premium $	GbJ?
t:policy to renew	K@ZP
t:pop in and	UA>Y
t:pos : #	EH>h
t:post to you	>[9U
t:postmark no later	aGA@
t:pour la période	BHLa
t:power of attorney	DeL?
t:power will be	Q>AZ
t:premis . #	IANa
t:premium $ #	WaC=
t:premium fees ⏎	HEJc
t:prend fin le	>[?J
t:previou balance $	=OPc
t:price is due	oF=1
t:price of #	ADGa
t:price of one	B@Ed
t:print time :	HLFa
t:prior read :	bON=
t:promoción válida del	DHHa
t:promptly . if	aMI@
t:purevax rabi vaccine	IFBc
t:put it right	cG?B
t:put you on	O?WN
t:période du {x}	D:Kh
t:qty : ⏎	HLFa
t:quickborn ⏎ finanzreport	FHLa
t:r # #	i*5E
t:r # .	aGCC
t:r # paid	@@Mf
t:r # ⏎	NF6X
t:r . ⏎	;>In
t:ra teresa bonfanti	GCCa
t:rabi # :	<4aF
t:rabi vaccine #	IFBc
t:ran out on	E:Id
t:rata entro il	bFF?
t:rate # €	g@M:
t:rate of #	<PKW
t:rate on your	7dKC
t:rate shown are	>:Ig
t:raúl prieto sanz	CBFf
t:re : invoice	=NId
t:reach the treasurer	HCCe
t:reach us .	bBCA
t:reach us by	k6R3
t:reach us on	=>Aj
t:reach you by	-5;w
t:reach you on	>EKd
t:reach your bank	<IBg
t:read date ⏎	ECHa
t:ready for collection	aA8K
t:receipt no :	DEKe
t:receiv $ #	OL@V
t:receiv thank you	eMO<
t:receiv {x} ⏎	;XER
t:rechnung # #	/<Bs
t:rechnungsbetrag # €	cIJ=
t:rechnungszeitraum : {x}	JCHa
t:recibo de #	7JNh
t:ref : #	D@Kc
t:refund $ #	@D<e
t:registration as a	CcK?
t:releas on {x}	1ADp
t:remain $ #	K_J;
t:remain in force	JcK?
t:remain £ #	aOFA
t:remind you that	LbH<
t:ren # {x}	HgL9
t:renew your domain	@IK]
t:renshaw born {x}	HGIa
t:rent # paid	=IMd
t:rent for the	f<<@
t:rent £ #	aIK?
t:reply to this	GGc>
t:report date :	JHKa
t:requir to pay	aMO@
t:residence premis .	IANa
t:restmüll : {x}	G=Lg
t:return after christma	CEIa
t:return is due	=G[O
t:return or this	CL>b
t:return to you	9A;k
t:ridgefield washington #	<eK=
t:ridzuan # ⏎	CFGa
t:right to use	CM@Y
t:rijbewij is geldig	IaF>
t:ring us by	EGa>
t:rm # ⏎	M=?]
t:road tax on	PX=J
t:road will be	?9Ah
t:roll over .	=XHT
t:roy ⏎ date	GGJa
t:rs # due	lJA4
t:rs # is	dHI;
t:rs # ⏎	g33D
t:rs . #	e)QA
t:rue des ecol	hJJ9
t:runs from {x}	_4TL
t:runs out on	Gb@C
t:runs up to	?FGa
t:régler avant le	a;<M
t:röteln # :	GEHc
t:s # #	C=Jf
t:s $ #	Y)RM
t:s : {x}	AuL+
t:s avi katz	FBJb
t:s ⏎ date	GHHd
t:safety certificate for	LaN?
t:said no .	dNC:
t:sat # #	>ELb
t:save # %	><?f
t:save r #	BIKb
t:saw you on	I?Kc
t:say so by	8EgB
t:sc # ⏎	?RGS
t:scaffold goes up	ABKc
t:schedul read date	?AGg
t:se abonará ante	<GFc
t:se cargará en	a?FH
t:seat # a	I8WT
t:second £ #	fOM:
t:section # d	H>Lb
t:section for detail	LbE?
t:see the important	LbE?
t:see you on	:D@j
t:sees you through	KaGE
t:sehr geehrte frau	3O<[
t:sehr geehrter herr	?SAT
t:send back the	BHbA
t:send it back	:a[D
t:send it before	Q<8]
t:send me your	SBa4
t:send us a	>@g:
t:sent to your	>?Dh
t:sera prélevé le	cFK<
t:server # #	BKNa
t:service addres bill	>?Hg
t:service date :	9YAL
t:service date s	6]DI
t:service from {x}	J;Ng
t:service period :	J8Lk
t:service period ⏎	?BJf
t:service start date	K8Mi
t:service will be	a8MU
t:session # {x}	BK:h
t:shall be credit	8GIi
t:shall be for	E;Oe
t:shall commence on	@DMb
t:share $ #	hML7
t:sheet # of	:HHh
t:should arrive by	Q>;Y
t:should be in	OE5]
t:should be with	M:PW
t:should reach the	9IaL
t:should reach you	7==k
t:should see it	;HIe
t:show in the	bGAC
t:show on your	EJGa
t:shut at #	^B<G
t:si paga hasta	aHIA
t:si vous payez	aJEA
t:sich bitte bis	=GcB
t:sie bis zum	L:_E
t:sie den rechnungsbetrag	aMI>
t:sie mir das	Z@NI
t:sie spätesten am	R?VL
t:sig ra teresa	GCCa
t:sign and send	HLa@
t:sign on {x}	X@HQ
t:sign up before	@CCd
t:sign up by	7;8o
t:since {x} .	Cd[4
t:since {x} and	>V]E
t:since {x} ⏎	<F<a
t:small busines check	ALNa
t:so could you	aIFB
t:so if you	XO<V
t:so that it	^GS>
t:so that we	V>VE
t:so you can	>IDd
t:so £ #	bFF@
t:soit au plus	eBB?
t:sold are not	GB@h
t:sort it by	jG?9
t:souscrit le {x}	C<Ed
t:spend £ #	@MJb
t:spätesten am {x}	:CZa
t:sr # %	B9Il
t:st patrick's day	DIHa
t:staat klaar .	6GIi
t:start : {x}	I@Ed
t:start again on	TI@P
t:start date :	;KDZ
t:start from {x}	FaHC
t:start on {x}	=aPI
t:start {x} #	HS>Q
t:start {x} .	V:Fa
t:start {x} ⏎	?g?<
t:state filing statu	K>Nb
t:state pension on	DDHa
t:statement date :	J:Gc
t:statement of account	E=Gf
t:statement period {x}	L:Nh
t:statement will be	?GLe
t:statement ⏎ for	FEMa
t:statement ⏎ from	M=Nd
t:statement ⏎ this	HFMa
t:statu : active	FaK@
t:statu : approv	=DFd
t:statu d #	G;Md
t:stay # h	EGNa
t:still be claim	>KVO
t:still unpaid on	dII:
t:stop work at	?VGQ
t:stop work on	EjI5
t:summon to appear	?FFd
t:sunday to thursday	DGCa
t:sur votre compte	N=UP
t:surgery : flu	HIBa
t:switch off on	=RJU
t:t # ⏎	<ZIN
t:take place on	4@Dk
t:taken care of	bEDB
t:taken off your	aATB
t:tard le {x}	DG=e
t:tariff finish on	L>Ob
t:tax # %	;EMg
t:tax # rd	aDIB
t:tax $ #	eLN;
t:tax and file	CL>b
t:tax expir on	KaO?
t:tax invoice ⏎	0<A{
t:tax on the	PX=J
t:tax parcel #	<MKe
t:tax voucher #	aGFA
t:tax year #	IFLa
t:tax year ended	<DJf
t:tax year ending	@5Mk
t:tax year to	I9Mh
t:tel : #	CCKf
t:tell me by	>X[D
t:tell us by	4_W7
t:tell us what	IAb?
t:ten work days	7=Nh
t:tenancy of the	?lM4
t:tenancy start date	E>Kd
t:teresa bonfanti nata	GCCa
t:term # {x}	B9Hj
t:term : #	iX;4
t:term are #	jDL6
t:term begin :	C8Fj
t:term due {x}	;IFe
t:term is for	<bJC
t:term {x} to	B=Hh
t:term £ #	BJKa
t:term ⏎ the	?ULP
t:termination of employee	H>Lb
t:terug . ⏎	<B@f
t:than you paid	kLI5
t:than {x} .	>BVZ
t:thank for your	;F]S
t:thank you !	=F@f
t:thank you .	^<RD
t:thank you for	D9>h
t:thank you £	dMO<
t:that fell due	;F?e
t:that is by	S1b>
t:that is until	[aC<
t:that it arriv	]IT?
t:that was due	]?EK
t:that was to	E?Ke
t:that we have	XCa5
t:the # %	R^J@
t:the # th	[:9M
t:the $ #	=95o
t:the agreement is	=GIf
t:the arrangement to	<NNc
t:the back of	aC?E
t:the bank said	dDF=
t:the bank will	dDK?
t:the barcode on	:ILg
t:the book for	DJd@
t:the card on	R<LW
t:the card you	:7Em
t:the close of	gQ=9
t:the collection plann	;KJe
t:the content will	@LNa
t:the contract for	?fK;
t:the date of	X^J<
t:the day after	a8?S
t:the day before	m=89
t:the day you	DBKa
t:the desk by	GF@]
t:the draw is	@FaI
t:the enclos coupon	bKI=
t:the end of	[[9?
t:the even of	mKD3
t:the fire station	@:@h
t:the first deposit	<HDf
t:the first of	mBG3
t:the first on	AJLa
t:the first time	W<IR
t:the flower rota	AJe<
t:the form by	aC@R
t:the free #	8o=2
t:the full amount	aMKA
t:the full sum	cCG@
t:the gate on	<QDa
t:the ground rent	]@HI
t:the heat in	?9Cg
t:the important payment	LbE?
t:the instalment that	bMK>
t:the insurer has	@BGb
t:the keys on	IeC9
t:the last #	F@B]
t:the last day	5c[@
t:the last time	VaI@
t:the lease shall	I8Oh
t:the lease term	7_II
t:the lot .	VJ@R
t:the mail by	=D;g
t:the money by	^I@H
t:the money on	kBB5
t:the money should	>Y>V
t:the new price	Xa>2
t:the next one	K?EZ
t:the night of	Y<<V
t:the office by	ZIX<
t:the old one	G:Mf
t:the other driver's	U==Y
t:the other half	eMD;
t:the other side	<FHd
t:the other £	eII>
t:the pawn shop	aADF
t:the payment of	0I>p
t:the period :	@4Eq
t:the period ending	YZM@
t:the post by	9E?i
t:the premis on	<h?;
t:the price of	7,Dx
t:the public on	@GGb
t:the registry on	9CaZ
t:the relevant law	?2Kn
t:the remain £	aOFA
t:the reminder dated	>NIc
t:the residence premis	IANa
t:the rest by	[J@N
t:the right to	=UaF
t:the school office	bGL;
t:the season on	:XAQ
t:the secretary by	BJc>
t:the shop .	[^H8
t:the tax and	CL>b
t:the tax year	=FKd
t:the tenancy is	DcM>
t:the term of	<aJD
t:the treasurer by	jB=7
t:the validity of	B^[:
t:the week of	5H@q
t:the year .	cAEE
t:the year ending	<XIL
t:the year to	Y1C]
t:the £ #	W52T
t:the € #	OB;Y
t:their £ #	NM?V
t:there is noth	=JHe
t:there will be	<?@m
t:this agreement is	FHLc
t:this bill by	aMI@
t:this bill to	8GBk
t:this by direct	iNI6
t:this coupon .	F;Bg
t:this is not	ABAd
t:this letter .	MBb;
t:this policy will	IANa
t:this price is	=RHa
t:this section #	H>Lb
t:this up by	cHA>
t:this year .	U<RO
t:this year's cover	L>Nd
t:three lump :	@FOa
t:three week .	T?BU
t:three year .	7VFZ
t:three year and	AeK;
t:through on {x}	gBJ9
t:ticket for the	SU<N
t:ticket no .	;>Hk
t:time for compliance	V:>W
t:time up to	cHK7
t:to # %	C7Gi
t:to # :	?]?K
t:to # am	?>?j
t:to # on	:=?k
t:to # pm	=c^9
t:to # ⏎	?CXR
t:to an end	4Z;N
t:to be clear	mFB4
t:to be given	aB[.
t:to be hand	LAaI
t:to be here	bHC@
t:to be in	l81=
t:to be lodg	Z;R?
t:to be on	a?W=
t:to be out	>M@a
t:to be paid	c@4E
t:to be renew	CdG:
t:to be settl	s<60
t:to be submitt	<8h;
t:to be with	U7]A
t:to clear by	gG<@
t:to do so	B_T9
t:to end on	9[CO
t:to file form	UD<P
t:to have effect	Dd@@
t:to have it	oD>1
t:to hear from	D?aR
t:to its close	>M>W
t:to its end	KjN6
t:to its natural	EeF;
t:to keep the	UW>O
t:to keep your	a=9N
t:to look after	IaKC
t:to me by	Z>KK
t:to midnight on	aaL9
t:to pay .	kFB7
t:to pay :	fBL;
t:to pay anyth	;@Ce
t:to pay before	=JFc
t:to pay by	GD>]
t:to pay it	_B>G
t:to pay r	<NNc
t:to pay the	S::V
t:to pay until	@IHb
t:to pay without	aKL?
t:to pay you	#BC}
t:to pay £	X>=O
t:to reach the	WAY?
t:to reach us	b?PA
t:to reach you	;C@h
t:to run out	EfF9
t:to send it	^D<J
t:to tell you	KU=[
t:to the card	77Bo
t:to the court	LHc8
t:to the end	?OGV
t:to the office	?I_E
t:to the public	@GGb
t:to this summon	GGc>
t:to us before	@HOW
t:to us by	_NW3
t:to use the	CM@Y
t:to you .	<KDd
t:to you :	%E@}
t:to you and	BEGa
t:to you by	,B6x
t:to you for	=RN[
t:to you on	<O3h
t:to you until	?Va7
t:to you up	@ZGK
t:to you £	7MLh
t:to your account	?6Fi
t:to your bank	=C>h
t:to your card	BR:]
t:to your door	CIAb
t:to your visa	X@JM
t:to {x} .	K*[U
t:to {x} :	hDH8
t:to {x} ⏎	Y0*[
t:to £ #	9a[N
t:told to pay	RJ?S
t:told us on	KFGa
t:top it up	g=E<
t:topical parasite contr	GEHa
t:total # #	CEJc
t:total # ⏎	aIG@
t:total $ #	TD:Q
t:total qty :	HLFa
t:total rs .	aKL?
t:toward premium due	7G=i
t:triddel # fake	bKE?
t:try your card	h>I8
t:ttc : #	cIK=
t:turn into a	aPH>
t:twelve # month	@]MG
t:two bags of	I=Mb
t:two year .	?kH5
t:ueber internetbank vom	DFJb
t:uhr statt .	BHHa
t:uiterste betaaldatum :	^@]:
t:um # uhr	<DFe
t:under # s	V;CS
t:under the plan	S=FW
t:unit # ⏎	Z;IN
t:unles it is	bDL@
t:unles you tell	:g:F
t:unles £ #	eAN@
t:uns eingegangen .	D:Cj
t:until # :	AaIE
t:until # pm	:;@k
t:until {x} .	;NLZ
t:up by {x}	:IBg
t:up for level	bHA?
t:up for the	9JMh
t:up front .	ID:]
t:up to #	8^CN
t:up to date	^^B9
t:up to midnight	aaL9
t:up to {x}	Q3@a
t:up to £	0HaV
t:ursina caduff geb	HEHa
t:us by #	@FcB
t:us by {x}	@Z8W
t:us have this	hE><
t:us know by	;^MF
t:us know that	B:Fg
t:us no later	R?[F
t:us on or	O]E@
t:us to look	@HbA
t:usd $ #	CJNa
t:use it by	;d<K
t:use of the	GiL6
t:used up to	=R?X
t:used ⏎ accident	E>Db
t:usual day new	CGCa
t:uw rijbewij is	GgD6
t:v # #	?4=n
t:v # ⏎	K>Mc
t:vaccine # year	IFBc
t:valid from {x}	Ed>A
t:valid up to	ClE5
t:validity of your	FcF>
t:value £ #	?aKC
t:van {x} tot	EZ=L
t:van € #	B69d
t:veos : ridzuan	CFGa
t:vic # issue	EFNa
t:vigor hasta el	=[EL
t:visa b a	EFHb
t:vo decorrenza {x}	EFIa
t:vom {x} bis	=T?T
t:vom {x} ist	K>Mc
t:von # euro	^@@G
t:von # €	M46^
t:votre compte le	XB6N
t:votre contrat santé	F8Jf
t:voucher # ⏎	aGFA
t:vous avez jusqu'au	V@V6
t:válida hasta el	;GB^
t:w e f	W9CW
t:wage will be	?KMb
t:want its money	:HLh
t:was $ #	B:Fd
t:was declin .	^TD?
t:was due on	aH>I
t:was due to	L;Ke
t:was install on	NANa
t:was paid in	@HNb
t:was taken on	AGLd
t:washington # next	<eK=
t:water will be	B<Lf
t:we ask for	iA9<
t:we can hold	d98L
t:we can only	=d]4
t:we confirm that	AALf
t:we expect to	BMEc
t:we gave you	9aBD
t:we got your	6GGj
t:we had your	@ANg
t:we have it	AAaS
t:we have your	iM=?
t:we hold it	dR9=
t:we hope to	ZF;M
t:we must have	TQT9
t:we need it	cKE>
t:we need the	_MU<
t:we need to	PF[=
t:we owe you	0BKq
t:we pay you	;IId
t:we receiv your	=KLd
t:we set off	UD?R
t:we will collect	jGI7
t:we will pay	6HKj
t:we will send	7MJi
t:we'd like to	HJ<d
t:we'll collect this	dLF<
t:we'll have the	?<@c
t:we'll keep it	JU_3
t:we'll take the	kLO5
t:we'll try again	TK@Q
t:we're chang our	AFMc
t:wednesday {x} ⏎	<[;P
t:week # in	HIIa
t:week . ⏎	ZC@L
t:weekend : {x}	CFBb
t:went through on	BDOa
t:what you owe	h@?9
t:what you paid	6J;l
t:wheeler loan xx	:EKg
t:when to file	UD<P
t:when you fetch	aKIA
t:when you spend	FBMa
t:which was due	FDKa
t:wij verzoeken u	aJE>
t:will be a	=EKf
t:will be added	U?DU
t:will be asked	Y?_=
t:will be at	5XB[
t:will be back	@LKb
t:will be bill	jGO5
t:will be cancell	@fJ>
t:will be charg	iJ?9
t:will be clos	9XGR
t:will be collect	^G@I
t:will be credit	8?Li
t:will be debit	a5CP
t:will be draft	<KNe
t:will be drawn	aBLB
t:will be hand	5DIj
t:will be heard	HCLa
t:will be held	:F]N
t:will be in	%W/h
t:will be includ	2DLo
t:will be made	2HHo
t:will be mail	=@aO
t:will be off	;K@g
t:will be on	%FZ]
t:will be outside	FJIa
t:will be paid	39Hr
t:will be post	;<Bk
t:will be produc	AHNc
t:will be publish	FCMa
t:will be put	a=BH
t:will be ready	;=_O
t:will be releas	<CDg
t:will be renew	D:Lh
t:will be sent	=ADh
t:will be shut	75Br
t:will be taken	h6A?
t:will be with	?JIa
t:will bring it	>G?g
t:will cease on	?UGN
t:will cease to	FeG;
t:will collect £	lGN4
t:will come on	BIDd
t:will expire on	/KbI
t:will go into	BKNa
t:will go off	^@MG
t:will go to	M@Aa
t:will have the	9HFf
t:will leave your	bEI?
t:will no longer	8d@A
t:will pay the	<HFf
t:will pay you	9HLf
t:will reach you	7;Jk
t:will reach your	@MNa
t:will show on	=IGf
t:will stop on	EeL<
t:wind up on	;YAM
t:winter fuel payment	5EEj
t:wir bitten um	P;_=
t:wir buchen den	aNO@
t:wird ihnen bis	@LJa
t:wit ⏎ uw	?I?a
t:with $ #	U?<V
t:with effect from	8WBR
t:with me by	iH=;
t:with the one	R^L=
t:with us before	T5WP
t:with us by	ja7&
t:with us is	@W=T
t:with us on	RcD;
t:with you by	*50}
t:with you on	BHHc
t:with your salary	9HKf
t:within # days	c*]9
t:within # hour	>IYY
t:work : {x}	N;Ke
t:work with children	JaIA
t:world book day	=<WV
t:would be grateful	bLE@
t:would have been	7KFg
t:would like to	aKAC
t:write to the	DEa>
t:write to us	=^[>
t:x r #	lCM4
t:year # ⏎	VNa>
t:year . it	=cF@
t:year . you	IaLA
t:year . your	DfI;
t:year . ⏎	/<Ip
t:year fixed rate	HCNa
t:year {x} to	G6Ll
t:york ny #	fMI;
t:you # by	=NKc
t:you $ #	,7?v
t:you . the	X^@:
t:you . your	=EMg
t:you . ⏎	Q9QS
t:you : #	U=>Q
t:you are requir	Ta??
t:you are to	aB;N
t:you asked .	c]D5
t:you at the	*T[^
t:you book before	CHEa
t:you book by	5CU]
t:you can give	WJ>Y
t:you can spend	=Ve5
t:you can still	M<9_
t:you can't make	AFaE
t:you cannot pay	aMI@
t:you do not	38]a
t:you don't have	=CFd
t:you down for	<XQO
t:you fly home	A7aL
t:you for settl	;JFe
t:you for your	O8F_
t:you have #	Si?1
t:you have a	Na[3
t:you have been	_N@F
t:you have not	Q]@>
t:you have the	IH4a
t:you have to	U;a8
t:you have until	eH3@
t:you hold for	DiG7
t:you hold with	DcH=
t:you leave canada	V^?@
t:you let us	WSQ?
t:you must have	6n2:
t:you must tell	@bGD
t:you need not	:IIg
t:you need to	hBZ)
t:you no later	<X>[
t:you on tuesday	EIHa
t:you on {x}	;a8P
t:you order by	BHBd
t:you owe $	bBFE
t:you paid $	9K>h
t:you paid for	D;aa
t:you paid on	6LHk
t:you paid with	BBJb
t:you pay the	cJJ<
t:you rs #	@LMa
t:you said you'd	dEI<
t:you set up	U>ES
t:you should see	8GIg
t:you sign up	BDAe
t:you sort it	aCC@
t:you tell us	<aKG
t:you that the	RD>]
t:you through to	<TCR
t:you to pay	Q@=Z
t:you to stay	;gE>
t:you told us	G@De
t:you took out	HfK:
t:you up to	Y_97
t:you will be	?^DH
t:you will have	8aE^
t:you will not	?PFZ
t:you won't be	:7Fj
t:you £ #	%:?~
t:you'll be paid	4GKl
t:you'll have it	;RD_
t:you'll have the	<WEa
t:you're in the	JKe<
t:you're on the	_D?I
t:your # %	FhN8
t:your # month	8oI3
t:your $ #	K:;^
t:your . ⏎	=JDe
t:your account by	.@Cu
t:your account on	]7BL
t:your agreement for	GjK5
t:your annual statement	CCHb
t:your appointment with	DE7i
t:your autopay mandate	:TK]
t:your bank account	UY9I
t:your bank by	0C7s
t:your bank on	l;B7
t:your bank within	=DDf
t:your bill promptly	aMI@
t:your card .	:SAa
t:your card again	a=HL
t:your card by	F86a
t:your card ending	bPM=
t:your card in	@FOa
t:your card on	XI:M
t:your card says	:aEI
t:your card will	fGJ<
t:your check by	fHG8
t:your check up	FDBc
t:your cheque account	aLO?
t:your cheque for	bIBD
t:your claim for	LCMa
t:your claim on	=KMd
t:your deposit of	AJHb
t:your driv licence	MaM@
t:your employer has	;=Fe
t:your energy bill	?MNc
t:your expens claim	>NMb
t:your first day	68[a
t:your fixed term	LaN>
t:your form of	EHHc
t:your free month	^,E_
t:your free trial	GhM8
t:your in by	aHCF
t:your june payment	a@;E
t:your letter of	IAMb
t:your maternity pay	E?Nd
t:your moor at	9KG[
t:your move :	CCIa
t:your name on	:=aK
t:your new car	J?Jb
t:your new card	:=?i
t:your next bill	3CHk
t:your next £	BKOa
t:your nominat account	:JKg
t:your old passport	L@L_
t:your old phone	G>UY
t:your payment by	dKJ=
t:your payment of	2HKo
t:your payment on	/IMq
t:your professional indemnity	AbK@
t:your registration as	DaL@
t:your return is	FK@a
t:your return or	CL>b
t:your right to	BgE:
t:your salary on	L>IZ
t:your saving account	[@KJ
t:your share of	JA=a
t:your state pension	ABHc
t:your student visa	FhH8
t:your tax return	4AaR
t:your trial of	aUL1
t:your wage on	h@@<
t:your £ #	U7>S
t:your € #	a[H7
t:zahlen sie spätesten	YDZ?
t:zu # %	8;Ei
t:zu zahlen #	aDJ?
t:zusätzliche ip #	BKNa
t:{x} # #	/:A~
t:{x} # $	<ELg
t:{x} # am	6=ZT
t:{x} # b	EbK?
t:{x} # mile	F6Hi
t:{x} # pm	@=3q
t:{x} # to	H>SR
t:{x} # €	aEDB
t:{x} # ⏎	=0Sf
t:{x} $ #	V3@O
t:{x} . balance	aECC
t:{x} . first	[>5M
t:{x} . from	Z>JJ
t:{x} . if	40eR
t:{x} . it	EAEc
t:{x} . la	8ACh
t:{x} . no	=D@e
t:{x} . on	2]GR
t:{x} . pay	eIC:
t:{x} . the	a?EI
t:{x} . we	IZ8P
t:{x} . we'll	57[]
t:{x} . we're	SE?W
t:{x} . you	bDDM
t:{x} . your	T64a
t:{x} . ⏎	"2ci
t:{x} : #	Z?:S
t:{x} : $	dCJ<
t:{x} ; the	bSB:
t:{x} ach deposit	<NOe
t:{x} after #	AHHc
t:{x} and end	JaO@
t:{x} and ending	PkL3
t:{x} and have	dBD@
t:{x} and open	ILDa
t:{x} and reopen	EEGb
t:{x} and should	>>>j
t:{x} and the	T03^
t:{x} and we	aG?C
t:{x} and your	>6_b
t:{x} and {x}	*0Fz
t:{x} at #	;aTG
t:{x} at the	RC9Y
t:{x} bis {x}	RU@N
t:{x} date :	B@Le
t:{x} date due	nJJ2
t:{x} date of	GbL@
t:{x} delinquent after	?NNa
t:{x} from #	?DJa
t:{x} march ⏎	@JMe
t:{x} mon {x}	FHBb
t:{x} mrs l	I>Le
t:{x} paid ⏎	pAA1
t:{x} purevax rabi	IFBc
t:{x} r #	X?GL
t:{x} rt #	DIJa
t:{x} so the	9JIh
t:{x} to {x}	f=LD
t:{x} tot en	=<Bm
t:{x} um #	BHHa
t:{x} up to	BaJB
t:{x} used ⏎	GCDa
t:{x} will be	LBCa
t:{x} {x} #	FIKa
t:{x} {x} july	==Ki
t:{x} {x} {x}	V;C[
t:{x} {x} ⏎	FS-W
t:{x} £ #	g5S:
t:{x} € #	gHJ:
t:{x} ⏎ #	cd"2
t:{x} ⏎ $	p@J2
t:{x} ⏎ a	ZZH@
t:{x} ⏎ aais	E@Ae
t:{x} ⏎ account	EC?d
t:{x} ⏎ amount	cLG=
t:{x} ⏎ application	FLa@
t:{x} ⏎ balance	cFA>
t:{x} ⏎ bill	?:Gn
t:{x} ⏎ book	DCBc
t:{x} ⏎ check	H;Kd
t:{x} ⏎ collect	Y<=U
t:{x} ⏎ concert	AIHa
t:{x} ⏎ date	SD6[
t:{x} ⏎ departure	HADa
t:{x} ⏎ die	F?Ca
t:{x} ⏎ discharg	DDBd
t:{x} ⏎ due	F<UT
t:{x} ⏎ end	FcI=
t:{x} ⏎ expir	DpE0
t:{x} ⏎ fecha	Y>9Q
t:{x} ⏎ final	aIE=
t:{x} ⏎ first	<@<h
t:{x} ⏎ for	>9Dn
t:{x} ⏎ fri	FICb
t:{x} ⏎ friday	FGCa
t:{x} ⏎ instalment	dMM<
t:{x} ⏎ last	j<7@
t:{x} ⏎ new	X4B^
t:{x} ⏎ notice	G;Ic
t:{x} ⏎ on	E<Fe
t:{x} ⏎ paid	;:Fj
t:{x} ⏎ pass	H9Kg
t:{x} ⏎ passport	B7Z^
t:{x} ⏎ pay	cIH>
t:{x} ⏎ payment	cIE?
t:{x} ⏎ period	B:Mk
t:{x} ⏎ real	CJ?d
t:{x} ⏎ receiv	>LEe
t:{x} ⏎ second	eF:F
t:{x} ⏎ service	6]8M
t:{x} ⏎ start	CFKa
t:{x} ⏎ tax	EaLC
t:{x} ⏎ term	B8Bm
t:{x} ⏎ the	Ia@I
t:{x} ⏎ to	,rA7
t:{x} ⏎ u	>ABj
t:{x} ⏎ valid	>t:.
t:{x} ⏎ we	5F?k
t:{x} ⏎ we'll	a@@C
t:{x} ⏎ you	P9]L
t:{x} ⏎ your	;M5]
t:{x} ⏎ {x}	KHCc
t:£ # !	GJHa
t:£ # .	f9"L
t:£ # a	^F8L
t:£ # and	WA9S
t:£ # are	bECD
t:£ # back	2I;q
t:£ # cash	6_CO
t:£ # come	:<Mk
t:£ # due	FA2a
t:£ # each	VC>O
t:£ # fitt	BJBb
t:£ # for	^2SF
t:£ # goes	a<KG
t:£ # has	iIA<
t:£ # if	V>4R
t:£ # in	;ASc
t:£ # is	e>6D
t:£ # must	aJEA
t:£ # now	cFO=
t:£ # of	;]DS
t:£ # off	>CGf
t:£ # or	eF<B
t:£ # over	@OOa
t:£ # paid	8DEk
t:£ # per	^G?F
t:£ # please	kLC5
t:£ # pp	ALIc
t:£ # receiv	@LMa
t:£ # settl	6LHj
t:£ # through	dCL=
t:£ # to	dU,=
t:£ # total	:NKf
t:£ # was	7HMl
t:£ # will	Z;EL
t:£ # with	U>FP
t:£ # within	Y?JK
t:£ # you	;JNe
t:£ # {x}	aAY<
t:£ # £	S?DS
t:£ # ⏎	W0&a
t:ª parte il	;GId
t:ª rata entro	bFF?
t:à # h	I>f8
t:à régler avant	a;<M
t:à son terme	IaJ?
t:à échéance le	<WDO
t:über # eur	@GHb
t:überweisen sie den	gG;>
t:überweisen wir ihnen	?JLb
t:überwiesen . ⏎	<EWT
t:€ # .	c73K
t:€ # by	gC6?
t:€ # clear	=NOb
t:€ # for	Z;AM
t:€ # from	W?KO
t:€ # in	5DBl
t:€ # is	@CBe
t:€ # per	5cCG
t:€ # until	T=CU
t:€ # voor	;GId
t:€ # want	NJ_9
t:€ # will	7>Lk
t:€ # wordt	oGL0
t:€ # €	CCKd
t:€ # ⏎	WB"O
t:€ . das	O@KU
t:€ . ⏎	]52L
t:€ ist am	=GNe
t:€ le {x}	cKK>
t:€ si paga	JIa8
t:€ si vous	aKH@
t:€ wird ihnen	@LJa
t:€ ⏎ #	bMN>
t:€ ⏎ auszahlung	:BBf
t:€ ⏎ bitte	eF=?
t:€ ⏎ con	bHG@
t:€ ⏎ der	BECa
t:€ ⏎ exigible	hGJ8
t:€ ⏎ fällig	hCF8
t:€ ⏎ la	CBCa
t:€ ⏎ prélèvement	jJN6
t:€ ⏎ total	eMO;
t:€ ⏎ à	kBC6
t:€ ⏎ échéance	j<K6
t:₹ # ⏎	=CGf
t:⏎ # #	"6E~
t:⏎ # %	a2@J
t:⏎ # .	#54~
t:⏎ # :	7[FJ
t:⏎ # b	?nB2
t:⏎ # dob	D;Ki
t:⏎ # ksh	aJL?
t:⏎ # n	K4Mm
t:⏎ # nd	aF@F
t:⏎ # st	]A=I
t:⏎ # week	54cJ
t:⏎ # {x}	a+DE
t:⏎ # ª	U@AR
t:⏎ $ #	{-7.
t:⏎ a check	CHJa
t:⏎ a cheque	;MJe
t:⏎ a second	dLL<
t:⏎ aais :	E@Ae
t:⏎ ab #	BAJb
t:⏎ abrechnungszeitraum :	JFIa
t:⏎ account #	CKNa
t:⏎ account :	?CLe
t:⏎ admitt :	GEIa
t:⏎ agreement #	KEIa
t:⏎ all on	@GHa
t:⏎ annual meet	BI;d
t:⏎ at the	7IJj
t:⏎ balanc payment	bNM>
t:⏎ balance on	@MM[
t:⏎ bei zahlung	bHL>
t:⏎ bill date	E6Ff
t:⏎ bill period	@.Ky
t:⏎ bill to	jCI7
t:⏎ bite #	dJL<
t:⏎ bizdate :	EFIa
t:⏎ book #	ICMb
t:⏎ book by	=[:R
t:⏎ book on	AGMc
t:⏎ can you	NAb9
t:⏎ card expir	IkM5
t:⏎ check date	@@Mg
t:⏎ check in	FHIa
t:⏎ clas #	AcB@
t:⏎ clos :	<BCp
t:⏎ clos date	@DKe
t:⏎ clos for	GGBd
t:⏎ come and	GC9i
t:⏎ con reducción	bHG@
t:⏎ could you	cLC=
t:⏎ cover effective	GAOc
t:⏎ coverage :	=e=@
t:⏎ d #	=c>?
t:⏎ das guthaben	BINa
t:⏎ date :	""J~
t:⏎ date due	g3Z*
t:⏎ date issu	HDMb
t:⏎ date limite	bDL?
t:⏎ date mail	BCKc
t:⏎ date of	F=U[
t:⏎ date prepar	HAKb
t:⏎ date time	AIJd
t:⏎ dated :	79@u
t:⏎ datum :	D>Eh
t:⏎ dd :	>CAi
t:⏎ delinquent after	k8H5
t:⏎ delinquent if	cIJ<
t:⏎ depart date	IDLa
t:⏎ deposit receiv	?ONa
t:⏎ discharg :	HEDb
t:⏎ dob :	H@Ef
t:⏎ doc no	=GLc
t:⏎ door open	ELJa
t:⏎ due :	a/Z8
t:⏎ due by	PG/Z
t:⏎ due date	X*JK
t:⏎ due in	PH;Y
t:⏎ due on	mDG4
t:⏎ due to	9J?i
t:⏎ effective :	F?Ij
t:⏎ effective date	?7Ko
t:⏎ effective {x}	LiM7
t:⏎ ending balance	?IOc
t:⏎ exp .	=TEP
t:⏎ expiration :	Ei@9
t:⏎ expiration date	GaL?
t:⏎ facture n	CILb
t:⏎ factuur #	BDKc
t:⏎ fait à	B<;h
t:⏎ fall due	bCG@
t:⏎ fecha de	N-^K
t:⏎ file form	UD<P
t:⏎ final date	aFOA
t:⏎ finanzreport nr	CDLb
t:⏎ first day	<A?j
t:⏎ first lesson	7MKh
t:⏎ flat #	Y,:U
t:⏎ for the	E9Kk
t:⏎ fri {x}	JIDa
t:⏎ from {x}	=a:B
t:⏎ fällig am	a6:H
t:⏎ für die	7aJL
t:⏎ good for	<NIa
t:⏎ good until	GhK6
t:⏎ gültig ab	F;Hf
t:⏎ gültig bis	AP=S
t:⏎ gültig vom	KcL=
t:⏎ health form	GKb<
t:⏎ het bedrag	<KLa
t:⏎ hiermit bestätigen	K@Ja
t:⏎ if it	N9FZ
t:⏎ if we	[]R0
t:⏎ if you	-RST
t:⏎ ihr vertrag	J<Le
t:⏎ ihre kündigung	N@Oa
t:⏎ il tuo	<Z8O
t:⏎ in force	Hh><
t:⏎ in your	BHCc
t:⏎ instalment #	iMM6
t:⏎ instead of	?@Lf
t:⏎ interest rate	?KOc
t:⏎ inv #	?LOb
t:⏎ invoice #	=KFf
t:⏎ invoice date	]<DI
t:⏎ issu {x}	GdO@
t:⏎ issue date	N7Hd
t:⏎ it is	>@aH
t:⏎ it was	H?Je
t:⏎ it will	FBLa
t:⏎ it'll be	CEJb
t:⏎ la signature	GDJb
t:⏎ last date	j9I9
t:⏎ last day	JY4M
t:⏎ last service	C2Jn
t:⏎ le informamo	@^HE
t:⏎ lot #	?BJf
t:⏎ lovely you're	JKe<
t:⏎ mail date	IDGb
t:⏎ maturity date	;_HG
t:⏎ merci de	NCc9
t:⏎ net #	6IJj
t:⏎ net pay	?MOa
t:⏎ next :	e5e-
t:⏎ next bill	=GKc
t:⏎ next due	6=WY
t:⏎ next inspection	@0_R
t:⏎ next meet	8@]K
t:⏎ next payment	>FDd
t:⏎ next service	F^U<
t:⏎ next statement	>KCf
t:⏎ normal pension	CIMa
t:⏎ not later	p9:3
t:⏎ not valid	HaFC
t:⏎ notice date	A:Kk
t:⏎ office clos	9B5p
t:⏎ open balance	AMNa
t:⏎ ord #	GJJa
t:⏎ order by	@JHd
t:⏎ owing to	=LNb
t:⏎ page #	=DKi
t:⏎ paid by	>LNc
t:⏎ paid in	8LMf
t:⏎ paid to	AAMc
t:⏎ parish hall	FJ@c
t:⏎ pay by	pGJ/
t:⏎ pay date	/FMr
t:⏎ pay on	cJM>
t:⏎ pay period	:@Ml
t:⏎ pay this	aNN?
t:⏎ payable by	qKI.
t:⏎ payable in	mIL3
t:⏎ payable on	tIL,
t:⏎ payable to	3IHl
t:⏎ payment #	eLN;
t:⏎ payment date	3LNm
t:⏎ payment due	R?6R
t:⏎ payment receiv	;OOe
t:⏎ payment term	gJM:
t:⏎ period :	GAHb
t:⏎ period ending	I7Li
t:⏎ period of	:VDO
t:⏎ period {x}	A%K~
t:⏎ periodo :	=ABo
t:⏎ pick up	C?<i
t:⏎ please let	T>]:
t:⏎ please pay	pHF2
t:⏎ please remit	dEC?
t:⏎ please send	?GSR
t:⏎ please sign	JK]@
t:⏎ policy effective	C4Mq
t:⏎ policy period	GdC>
t:⏎ price held	?FMa
t:⏎ print :	KH?e
t:⏎ print date	9CEj
t:⏎ print time	HLFa
t:⏎ prior read	bON=
t:⏎ promoción válida	BBGd
t:⏎ période du	K=Ne
t:⏎ r #	]<BG
t:⏎ re :	ALIa
t:⏎ real tree	>A[N
t:⏎ receipt :	EGAa
t:⏎ record date	<ELf
t:⏎ ren #	=WDO
t:⏎ renew by	:i<6
t:⏎ renewal date	=gH;
t:⏎ rent for	=JL^
t:⏎ return to	DAf=
t:⏎ see the	GaBE
t:⏎ see you	=H?c
t:⏎ serv by	F@@f
t:⏎ service date	-b<F
t:⏎ service from	I;Mh
t:⏎ service period	H:Li
t:⏎ session #	>J4n
t:⏎ sheet #	>JJe
t:⏎ spend £	AMKa
t:⏎ start date	>>Hh
t:⏎ start your	AKGc
t:⏎ start {x}	FpJ/
t:⏎ statement date	;FIk
t:⏎ statement period	N@Nb
t:⏎ statu :	GdI<
t:⏎ suite à	8CHg
t:⏎ tax year	G4Lm
t:⏎ thank for	9ILh
t:⏎ thank you	=EJh
t:⏎ the agreement	5INm
t:⏎ the committee	[I<L
t:⏎ the concert	?K>i
t:⏎ the court	:DDh
t:⏎ the last	aBJA
t:⏎ the lease	?ULP
t:⏎ the new	D9Ik
t:⏎ the next	BJFa
t:⏎ the other	]]F9
t:⏎ the payment	;NLe
t:⏎ the tax	CL>b
t:⏎ this agreement	LDNa
t:⏎ this certificate	LbK>
t:⏎ this is	;OIa
t:⏎ this price	=BNd
t:⏎ this sum	>KNd
t:⏎ this year's	L>Nd
t:⏎ to be	BL@a
t:⏎ to change	?Jd=
t:⏎ to reach	aH;M
t:⏎ total amount	rMK-
t:⏎ uiterste betaaldatum	fGI8
t:⏎ use by	>I7b
t:⏎ use code	EGHa
t:⏎ v #	BF<j
t:⏎ valid thru	JdI=
t:⏎ valid till	=N_J
t:⏎ valid until	DJ:Y
t:⏎ valid {x}	GcK>
t:⏎ validity :	HaBA
t:⏎ void after	?SJU
t:⏎ vom {x}	LALb
t:⏎ votre carte	EdI<
t:⏎ ward #	CHJa
t:⏎ was due	BMDf
t:⏎ we are	L=;e
t:⏎ we can	W@]B
t:⏎ we have	BDEg
t:⏎ we hope	=M@f
t:⏎ we need	iG>8
t:⏎ we'll be	HKDa
t:⏎ we'll collect	fKG9
t:⏎ we'll drop	>LLc
t:⏎ when :	V9UK
t:⏎ wir bitten	cJI?
t:⏎ wir überweisen	=KMb
t:⏎ withdrawal date	gBM:
t:⏎ you are	>[.R
t:⏎ you can	V4]B
t:⏎ you have	aJ@D
t:⏎ you may	8Ke@
t:⏎ you must	S7g9
t:⏎ you paid	4BLk
t:⏎ you told	G@De
t:⏎ you were	[<LM
t:⏎ you will	4DJm
t:⏎ your #	;NIV
t:⏎ your balance	7FOj
t:⏎ your bill	EDKc
t:⏎ your current	@VLK
t:⏎ your first	I;Gf
t:⏎ your last	cEJA
t:⏎ your new	SaJ>
t:⏎ your next	BKLa
t:⏎ your present	K^L@
t:⏎ your yearly	>KH[
t:⏎ zahlbar bis	T:<S
t:⏎ zeitraum {x}	IANa
t:⏎ {x} #	5kI9
t:⏎ {x} through	;NLX
t:⏎ {x} to	?J@Z
t:⏎ £ #	a:;J
t:⏎ à payer	eBE9
t:⏎ à régler	j>A7
t:⏎ € #	^;EJ
w:!	;5Bp
w:#	W@C^
w:$	u9.E
w:%	OK0Z
w:.	IDJb
w:?	{1@;
w:aa	5M=f
w:aadhaar	@F^L
w:aais	E@Ae
w:ab	[C+V
w:abara	?SIT
w:abbiamo	DF@b
w:abbonamento	<Z8O
w:abbuchen	=JKc
w:abbuchung	kBD4
w:abc	:aBL
w:able	@R2Y
w:ablesung	DAFc
w:aboard	E?d@
w:abonar	[:;N
w:abonnement	IW6Q
w:about	)PY[
w:above	NY,P
w:abrechnungszeitraum	A<@j
w:abroad	S>ZT
w:abschlag	SE@T
w:abzug	l<=7
w:accept	PQa;
w:acceptance	T<?]
w:acces	Mn33
w:accident	U7@[
w:accommodation	4ZSQ
w:accord	BWa<
w:accordance	W:NX
w:account	e5LJ
w:accreditation	>FG]
w:ach	-HLs
w:achat	E=Hf
w:achetée	=8Ji
w:acquitter	kCG4
w:acros	U;DV
w:act	<LLb
w:actie	=,<r
w:action	[2SM
w:active	;_:H
w:activity	;9Cm
w:actual	DFCb
w:add	dBK@
w:added	6/6v
w:additional	V>DW
w:addres	7]LO
w:adeyemi	R;DV
w:adjust	@JNc
w:adjustment	5CIm
w:administration	Q=ET
w:administrator	>B]R
w:admission	L86g
w:admit	5c8D
w:admitt	F:=j
w:adult	?V9a
w:advance	l(4B
w:advise	^^D<
w:ae	FHDd
w:af	aZ:>
w:affect	56Dp
w:afresh	DeG:
w:after	Nj6>
w:afterward	<_4Q
w:again	?DEc
w:against	b2ND
w:age	><?k
w:agency	cXT8
w:agent	>UMV
w:agm	K4WU
w:ago	XdE:
w:agre	XW*H
w:agree	Q?YJ
w:agreement	2m?K
w:ahead	a7?N
w:aid	E_^?
w:aids	BbDD
w:aim	9B=h
w:airline	@@<d
w:airport	?:Ah
w:al	[0UI
w:alegacion	7<n4
w:all	K><d
w:alle	5/^R
w:allergi	7Dl5
w:allotment	Q]>C
w:allow	GW,R
w:allowance	7CKj
w:along	M50d
w:alquiler	TfF5
w:already	)"5~
w:als	YI;P
w:also	ULd8
w:alter	DGEb
w:alto	;[>X
w:altri	>=?e
w:alway	bW:5
w:amazon	AKLa
w:amend	EGKa
w:amende	cED@
w:among	98Jl
w:amount	h2/K
w:ams	GDEe
w:amy	:;Cj
w:angebot	?:@e
w:angegeben	AFFb
w:anke	IaGD
w:anna	EEKb
w:anneli	QJ@U
w:annika	CGGe
w:announc	;6Im
w:annual	ZGa7
w:annuity	>QD]
w:another	ImD7
w:answer	2,;y
w:antiviru	=]>J
w:anträge	?Ca@
w:any	@FdO
w:anybody	Oe@>
w:anyone	Z3c<
w:apartment	S6Ed
w:apk	CQ;X
w:appeal	>,lC
w:appear	L0SY
w:appli	FR>W
w:applicable	K>Ld
w:applicant	5=Am
w:applicant's	>HMc
w:application	@AR^
w:apply	2aMO
w:appointment	6JYV
w:approv	C37o
w:approval	>e9C
w:apr	V<AT
w:april	N:TS
w:aprè	Cg?9
w:apt	@OCY
w:arbeiten	A?Cb
w:area	@E=h
w:aren't	6S>c
w:around	7@)t
w:arr	JCHc
w:arrangement	fO?:
w:arrear	Q2-]
w:arriv	M.2m
w:arrival	O0aQ
w:arrive	PH5^
w:artikel	FAMa
w:asbesto	<ZJQ
w:ascensor	CFIa
w:ash	;@Gh
w:aside	TM6R
w:ask	]Je1
w:asked	FL&c
w:asking	O7:[
w:asks	ZT?C
w:assembly	>>aN
w:assess	Y<?P
w:assessment	F?XV
w:assistant	H:Ih
w:assurance	=c>@
w:ate	BC>a
w:atm	@GHg
w:attend	A+[[
w:attestation	CHGa
w:attorney	QiI5
w:attract	iAA8
w:au	QL8T
w:auction	M4RX
w:audition	AABd
w:auditor's	K=Ma
w:auf	D:8k
w:auffrischung	==_I
w:aug	JEMa
w:aunt	a?HN
w:auntie	7?aL
w:aus	-bJI
w:ausgleich	dE<C
w:australia	<MDb
w:auswei	P_@=
w:auszahlung	&67z
w:author	9F<j
w:authoris	=cHG
w:authorisation	G^a5
w:authority	PiJ4
w:auto	Kb0E
w:automatic	T2BU
w:automatically	_6FS
w:autopay	lF@5
w:autumn	:O?X
w:available	KJ8[
w:ave	aaC8
w:avec	=V<V
w:average	:JOg
w:avez	Q5UL
w:avis	M?>_
w:avise	>Bd<
w:avoid	a^M8
w:avon	89WZ
w:baby	;)Co
w:bachelor	AAAd
w:back	/?jZ
w:bacs	=EAg
w:badge	Ed9G
w:bags	8:<p
w:bail	BR8X
w:bailiff	@V=U
w:bakery's	8EHf
w:balance	[S/M
w:ballot	10gO
w:banco	d?I@
w:band	j91A
w:bank	Y6EU
w:bank's	<^FH
w:bar	Q<6X
w:barauszahlung	CHIb
w:barclay	<E?e
w:barcode	7>Dk
w:bargeldauszahlungsgeb	CHIb
w:barn	EF8a
w:barnsley	H=Lf
w:base	4YCX
w:based	W@HT
w:basi	?BHc
w:batch	97;o
w:bath	=]<T
w:baz	QF@U
w:be	_UF?
w:beach	@UFU
w:bean	:8]R
w:bear	W1;a
w:becom	aL:J
w:become	6cTH
w:bedrag	Z3+T
w:bedroom	ACKb
w:been	>BFg
w:bees	MCh9
w:before	YPR@
w:beforehand	aUI:
w:befristet	8X1S
w:began	O*<j
w:begin	?MDa
w:beginn	MC;a
w:beginner	@@=h
w:beginnt	D<Ed
w:begleichen	lA:5
w:beglichen	BBDd
w:behandlung	@BKh
w:beim	P>6_
w:being	]a%?
w:beitrag	G?F_
w:beitragsrechnung	FDFa
w:belastung	@HHe
w:bell	YA8N
w:below	[6UG
w:bench	Q@AY
w:benefit	?a5U
w:bent	;Y^@
w:bereit	@CGc
w:berlin	DEAa
w:berth	eTE:
w:bescheid	T1]F
w:beschreibung	;?<e
w:best	<@=f
w:beste	=UFX
w:bestellen	DDEa
w:bestätigen	6OWU
w:betaal	cCB=
w:betaald	Z87R
w:betaaldatum	U=AN
w:betaalt	_/*N
w:betal	=ADd
w:betalen	T46V
w:betrag	a1JF
w:between	F7Lh
w:bev	8IF_
w:beyond	.i3C
w:bezahlt	3<Do
w:bezwaar	96]V
w:bic	8MKi
w:bicycl	<Ee>
w:bicycle	9EZY
w:bien	L8;a
w:big	88Ne
w:bij	34Wa
w:bill	g0<S
w:billet	;9aO
w:bin	HZ5V
w:binnen	]2_3
w:bins	7>Dn
w:bird	S8=a
w:birth	9:Ms
w:birthday	4D&n
w:biryani	?AId
w:biscuit	ES@[
w:biscuit's	>KA_
w:bit	VaP8
w:bite	aHEC
w:bitte	h"o"
w:bitten	[9]0
w:bizdate	EFIa
w:black	:>YU
w:bleibt	@79i
w:bles	g:C@
w:blind	N?D_
w:block	6VZN
w:blood	4.]Z
w:board	?%_[
w:boat	UZ<J
w:boathouse	FaLB
w:body	Q=Ga
w:boiler	L46h
w:bond	DJ5c
w:bonu	/BWb
w:booking	89]O
w:bookkeeper	eGM<
w:booster	;Jg9
w:born	75;y
w:both	aSb0
w:bottl	A@S[
w:bounc	E=Cc
w:bound	:aZE
w:box	.aUQ
w:boxe	8W?U
w:boys	BOaC
w:branch	<=Se
w:bras	@C@i
w:break	L9bM
w:breakdown	8nE5
w:breakfast	J6RW
w:bremen	?BCf
w:bridge	1E;i
w:bring	a,IP
w:broadband	SY6G
w:brochure	A<Id
w:broken	D>TW
w:broker	W?GX
w:brokerage	@OOa
w:brought	N8SX
w:brown	FS?Z
w:buchen	qFL-
w:budget	>AHd
w:build	SV3K
w:builder	J1;j
w:built	A8Fg
w:burial	NfK=
w:burn	;FEh
w:burnley	DGJa
w:bursary	IG@a
w:burst	<=Dl
w:bus	LD6]
w:buse	=H=b
w:busines	fC:A
w:but	S=?]
w:buy	2H;k
w:buyer	I/]X
w:by	S@[J
w:c	MH?Y
w:c'est	a>?A
w:cabin	_B>J
w:cad	CJNa
w:caduca	,^;N
w:café	P?>Y
w:cake	I74d
w:calendar	i7;?
w:california	DA@d
w:calle	8bAE
w:came	A,/y
w:camp	?7i?
w:can't	Cg_3
w:canada	Ka6P
w:canal	=3aP
w:cancel	=Kk6
w:cancell	;EGg
w:candidat	T?CR
w:candlelight	<@:h
w:cannot	Vk32
w:canteen	CC<d
w:cantine	L@BZ
w:cap	DXc;
w:car	:aHL
w:caravan	^M@C
w:card	Ta8G
w:caretaker	G:aS
w:cargará	W=EN
w:cargo	Z@=J
w:carnet	>aX9
w:carol	6;Ii
w:carpet	?@Sa
w:carri	6IaT
w:carry	@iK?
w:cars	>:e?
w:carte	5aFL
w:case	M48g
w:cash	j%"R
w:cashback	8=Ki
w:cashier	V35]
w:cast	BDCa
w:castle	>[<M
w:cat	??Bf
w:catalogue	>9;h
w:catch	BDMc
w:category	E@@c
w:cats	?NFX
w:ceas	:v=*
w:cease	,x6-
w:cell	EDHb
w:cellar	AFFa
w:cemetery	HB<^
w:cent	8AAl
w:center	BLJb
w:centre	93Pi
w:ceremony	::[R
w:certifi	a_D:
w:certificate	"sD?
w:certify	5=;p
w:cessera	;c>A
w:cette	[KU;
w:chair	G9aM
w:chance	hHA:
w:chang	7J_V
w:change	3%qN
w:chapel	FJKa
w:charg	e1/R
w:charge	pH8:
w:charity	>0fX
w:chat	:LAi
w:che	aQ>B
w:check	FQ8a
w:cheer	9C=j
w:cheese	@;aV
w:chemistry	DD=h
w:chequ	b8U<
w:cheque	b2LG
w:ches	;GAa
w:chez	:03q
w:chf	Y@GL
w:chicken	:GW]
w:child	a2@Q
w:childcare	YaC<
w:children	9T?Y
w:chimney	9CBh
w:chinese	CEaB
w:chk	FGDd
w:choic	;:j:
w:choir	VU8J
w:choose	#[l2
w:chp	AFFd
w:chrg	DJJa
w:christma	U.(a
w:church	T9<T
w:chèque	_55L
w:ci	;:]T
w:cineplay	:TK]
w:cita	;4Do
w:citizen	V@^C
w:city	<7?o
w:claim	-RdP
w:claimant	E;TY
w:clas	@TLT
w:class	[3:V
w:clause	O=A_
w:clean	OC6^
w:clear	h79I
w:clearance	2F<d
w:clerk	[5,a
w:client	bI+F
w:clinic	&8a^
w:clock	G<^N
w:close	PSa=
w:cloth	DHEc
w:cloud	<b=D
w:club's	CeH>
w:clubhouse	N=YP
w:coach	V-MR
w:coal	5;<m
w:coat	TI?V
w:code	3MU^
w:coffee	A8Di
w:cold	9EDj
w:colin	G@<d
w:collect	e(YA
w:collection	a0EK
w:college	aZ5A
w:colour	4Z7a
w:columbu	CCDa
w:com	GK@^
w:combo	GEIa
w:come	VZ=F
w:comme	X8^=
w:commenc	->?k
w:commence	7@@m
w:commencement	<3Cl
w:comment	8.p@
w:commission	3C=h
w:commissioner	G=_H
w:committee	L2UZ
w:communication	[?BO
w:community	C>VU
w:company	=/9w
w:company's	C?Hc
w:compensation	9EIh
w:competition	?CFb
w:complaint	F=;f
w:complet	/U8c
w:complete	L7aF
w:completion	^R>E
w:compliance	?QB_
w:complimentary	><:g
w:compression	7JMi
w:compte	V.NP
w:compteur	@ACc
w:comunidad	_B9I
w:con	QT,S
w:concern	9CDi
w:concert	24Dq
w:conclud	3q:4
w:conferr	<=;j
w:confidential	=:<h
w:confidentiality	GDIb
w:confirm	C"eW
w:confirmamo	EDMa
w:congratulation	H@Nc
w:connection	JZ@T
w:consent	7^_@
w:consommation	ABMd
w:constaté	cD@B
w:consular	bKW3
w:consult	<UCY
w:consultation	G5;j
w:contact	3HXa
w:content	KR<S
w:contest	A:^_
w:continu	<S?Y
w:continue	Jl>8
w:continuou	=?Hg
w:contr	EFFa
w:contract	&t7@
w:contractor	943m
w:contrat	TP=P
w:contrato	1q[(
w:contravention	BIJd
w:contribution	j+1M
w:contrôle	;X:U
w:convict	CCFg
w:cook	><aO
w:copi	B8lB
w:copy	4HVY
w:corn	PE@Y
w:corner	TE:Y
w:corolla	?RGV
w:corporate	P@D[
w:corporation	X@CR
w:correct	O=ST
w:correction	U<f9
w:cost	b7EJ
w:cotisation	H@F^
w:cottage	aJ?H
w:cough	aTX6
w:could	f&9Q
w:council	4SCb
w:counsel	?IIa
w:count	_)TQ
w:counter	gDZ2
w:counterbalance	9a=E
w:countersign	?;Hf
w:country	<_CN
w:county	KD4a
w:coupon	D#9w
w:coupée	ICFa
w:courier	348r
w:cours	MB=b
w:course	"N]U
w:courtroom	@DDe
w:cover	=l0D
w:coverage	'mF<
w:cp	>BLe
w:cr	*GEr
w:crag	@JMb
w:crat	;=aI
w:creat	ABCa
w:credit	"V<q
w:cricket	W=BQ
w:cros	]J>I
w:cross	3=Aq
w:crown	4KaF
w:cs	:3Br
w:cuenta	f6+A
w:cuisine	D:?e
w:cuota	c78F
w:current	CW=U
w:customer	NQ9R
w:cut	i"DT
w:cutt	JA@a
w:cycle	8:Gm
w:cylinder	U=@a
w:d	>b4F
w:d'expiration	=TAR
w:d'ici	d<Y3
w:da	bK.F
w:dacosta	F:aK
w:dagteken	<<Ak
w:daily	,5Rs
w:dal	6K:b
w:damag	PC=V
w:damage	7F^T
w:damit	;7Wa
w:damp	@aDO
w:dan	/aa,
w:dana	?>Dg
w:danach	Bl43
w:dance	?=Bd
w:dann	]6X?
w:dans	]=CP
w:dark	6dAC
w:das	TB-a
w:dass	WLX=
w:dat	YTQ>
w:data	6N6a
w:date	QI<a
w:dated	G:9l
w:datum	5L=g
w:dauer	5;Dm
w:daughter	F=?d
w:dave	T6=_
w:dc	cNJ?
w:dd	T:?[
w:dead	0i<D
w:deadline	Z)aC
w:deal	-T2^
w:dean	XF@P
w:dear	HR<Y
w:death	;aGG
w:debe	o<55
w:debit	|"A5
w:debt	g3V9
w:dec	@>?k
w:deceas	8=Cj
w:december	E5Cg
w:decid	ADaG
w:decide	C99e
w:decision	&PEf
w:declan	eI7L
w:declar	EEMa
w:declaration	7OaK
w:declare	DLa>
w:deduct	f>F>
w:deductible	=UGT
w:deduction	X15S
w:deed	F=F_
w:defaulter	bHAA
w:defence	94Qa
w:defendant	?85i
w:degree	;4a^
w:dein	=ACd
w:delay	2:Vi
w:delet	4ZG_
w:delhi	EHJc
w:delinquent	g2:@
w:deliver	4QXS
w:deliveri	>CFe
w:delivery	:?#s
w:dem	ZG+T
w:demand	c;>E
w:demande	96Oa
w:demeure	hGI:
w:den	Z9RH
w:denn	@b>D
w:denpasar	GE7g
w:dental	=Z=R
w:dep	:DEj
w:depart	:N@g
w:department	L4R]
w:departure	57:r
w:deposit	]64V
w:depot	<@VZ
w:der	dAOB
w:description	4FJh
w:design	=>Ai
w:desk	^a=:
w:destroy	>Ie7
w:determination	A?Z[
w:deuxième	TF?W
w:development	=XEU
w:devez	m@E1
w:devic	<T>T
w:device	<HOe
w:devolución	.6[W
w:dex	HDHa
w:di	ORh4
w:diary	V7OZ
w:did	")5~
w:didn't	;;Aj
w:die	HI<a
w:died	BDAf
w:dienstag	^?S>
w:dient	cC;C
w:dies	HpB1
w:diesen	HYZ;
w:difference	]@:I
w:digg	M9=d
w:digital	@OAZ
w:dinner	=9U^
w:direct	H%Rd
w:direction	<CIh
w:directly	@FIc
w:disability	?BOe
w:disabl	HeL;
w:disagree	=Ai5
w:disappear	0^YE
w:disc	DiE9
w:discharg	T49d
w:discharge	O*_M
w:disclosure	EEHc
w:disconnect	;BGd
w:disconnection	pAA1
w:discount	[J7P
w:dishwasher	=@@e
w:dispatch	>DDe
w:display	?Q<^
w:disposez	[AZ:
w:dispute	OJ^=
w:disregard	%@>|
w:district	55*u
w:dit	S?9X
w:diversion	A9Mi
w:dividend	(B@t
w:diwali	;@dD
w:dob	809y
w:doc	<GLc
w:doctor	9QXP
w:document	38^Z
w:does	Z]0E
w:doesn't	]=_>
w:dog	?P?[
w:dogs	@KLb
w:doing	W<JZ
w:doit	WX>A
w:dollar	b>-N
w:domain	;[=N
w:donate	?CEc
w:donation	M>6e
w:door	<>*o
w:dos	d=6H
w:dose	+2gG
w:dossier	4=dS
w:double	,*a]
w:download	>a[3
w:dr	T3:[
w:draft	Z/RH
w:drawn	a:DK
w:dres	<>>g
w:drink	4J4k
w:driv	>fY<
w:drive	2e<O
w:driver	^5VJ
w:drop	S<YI
w:dropp	RO>N
w:dry	/V;_
w:dt	fD?<
w:du	>LMY
w:dublin	>9Cn
w:due	a8d<
w:dues	d1(L
w:during	BACg
w:duty	TH9T
w:dwarka	EHJd
w:décembre	=BaM
w:délai	aa<8
w:déposer	]?X@
w:día	Kf6A
w:dû	aIM@
w:dürfen	U_>8
w:ea	CFGd
w:each	d.QE
w:earliest	:FYO
w:early	";Xo
w:earn	*U9_
w:earning	;C[T
w:east	JM?Z
w:easter	<IV[
w:eat	>=Jf
w:ed	cDA@
w:edition	<@Bg
w:edwin	AHDc
w:ee	>A?k
w:een	+JTY
w:eerste	>JKd
w:effect	7[+W
w:effective	AC?c
w:effectué	<>@i
w:eft	WA8Q
w:eight	4WB[
w:ein	bQI<
w:einddatum	Al=2
w:einem	E>Ec
w:einen	:MDc
w:einer	[_94
w:eingeht	gA>:
w:eingezogen	c7A@
w:einlösbar	:a;J
w:einspruch	AAg:
w:either	VY@G
w:election	4K8c
w:electric	O=:b
w:electrical	CW=U
w:electricity	<ULS
w:electronic	3M_Q
w:eleventh	7DIj
w:elle	Ca<F
w:else	WaI+
w:elternabend	=@YT
w:email	'[cJ
w:embassy	]A7L
w:emergency	1AAp
w:emi	a<BG
w:emisión	<A?f
w:empiezan	EBBb
w:employ	S@AZ
w:employee	>?Dn
w:employer	"=5~
w:employment	8R?X
w:empty	Ie@H
w:en	PGj=
w:enclos	>C[T
w:end	?k6B
w:ended	;<2n
w:endet	>_NE
w:ending	Lb9F
w:endorsement	B?Hc
w:ends	%k4F
w:endur	CCDe
w:energy	a:6P
w:engineer	&TSY
w:enjoy	(X.h
w:enough	RE?U
w:enrol	M=QV
w:entfällt	J@]M
w:entitl	/d<M
w:entre	58Qc
w:entri	iV1:
w:entrichten	aA@D
w:entro	bSa'
w:envelop	C?7e
w:envelope	qWO%
w:equal	dGH>
w:erfolgt	:EFf
w:erhalten	0O7e
w:erlischt	AhE7
w:erneuert	CIOa
w:erreur	P<LV
w:error	A8aZ
w:es	@bEL
w:est	5CCl
w:establish	?8Jk
w:estará	C?Fc
w:estate	S<>T
w:estimat	/5Ve
w:estimate	6.Tk
w:eur	i+R>
w:euro	g'0J
w:evaluation	BGHa
w:event	5J_O
w:ever	DJ9^
w:everybody	BP:a
w:everyone	O47b
w:everyone's	aEDB
w:everyth	P.5i
w:evidence	>@[a
w:ex	69>n
w:exam	K?dB
w:examin	@EEa
w:examination	Y4aA
w:example	,V3c
w:except	P9Ec
w:exception	Q>ZK
w:exces	_1=O
w:exchang	=:@h
w:exchange	71<t
w:exclusive	>Q=Y
w:exe	8h:8
w:execut	7J?g
w:execution	@EJe
w:executor	L?B]
w:exemption	8iI<
w:exercis	68Br
w:exhibit	G7<i
w:exhibition	R-:h
w:exigible	h:F;
w:exit	.WVU
w:exp	(i.C
w:expect	Q4"d
w:expens	;KMf
w:expense	UaH>
w:expir	.s%>
w:expiration	+v23
w:expire	3jQ8
w:expiry	"~0*
w:export	DCLa
w:expres	<EEf
w:extend	Lj56
w:extension	UPa>
w:extinguisher	FhH8
w:extra	ACLc
w:extraction	FEKa
w:eye	G?eD
w:f	BN>]
w:faciliti	AI;c
w:factory	VR?Q
w:factura	5<aJ
w:facturación	>DFf
w:facture	J+7e
w:factuur	BDKc
w:factuurdatum	=@Ac
w:fahrzeug	?S;[
w:failure	>;Ch
w:fair	7/Vm
w:faire	WRV2
w:fait	=68n
w:fall	cW(=
w:fallen	Z<DN
w:famili	aC:O
w:family	P[2M
w:far	3a<W
w:fare	eE-G
w:fargo	:FJg
w:farmer	R<AS
w:faro	J>Df
w:fast	5IV[
w:father	@ILb
w:fault	9UA]
w:favour	[T8M
w:favourite	=J@]
w:fax	;ICg
w:fb	H>Lc
w:feb	cDAF
w:february	a[:<
w:fecha	S8RO
w:fed	BILa
w:fee	t&%I
w:feed	b@GA
w:fees	w<":
w:fell	9INb
w:female	>=@d
w:femi	LC?_
w:fence	7;:l
w:fermée	AEIa
w:fernfest	?<f:
w:ferry	E18n
w:festival	H2@k
w:fetch	4X]Q
w:fever	HHaB
w:few	9NDa
w:fh	=^CK
w:fibre	U<@[
w:field	8^;M
w:fifty	5[HS
w:figur	6BTa
w:figure	]>DK
w:filed	4PaI
w:filing	H5h8
w:fill	EKn;
w:film	7@>h
w:fin	?WSJ
w:financial	@APd
w:finanzreport	CDLb
w:find	RM1X
w:findet	AEBd
w:fine	l=%?
w:fingerprint	6>eK
w:finish	-h"R
w:fire	5X/^
w:firm	LO<T
w:first	^16[
w:fiscal	CAIc
w:fit	VaA?
w:fitnes	>HCa
w:fitt	A+%u
w:fitter	E8W^
w:fix	ag24
w:fixed	DnB8
w:fixture	;9Hi
w:flat	?dR@
w:flight	1NYS
w:flood	;H@a
w:floor	<+Rf
w:flower	<9W_
w:flu	87bQ
w:fly	5ZbA
w:flyer	@ADc
w:flying	W:<T
w:fob	8^DI
w:fois	7aJU
w:follow	S;BZ
w:food	;NYR
w:force	1]/P
w:forderung	<MOd
w:forfeit	Sc=7
w:forget	JH,c
w:forgiven	BMLa
w:form	10rJ
w:formaliti	O@Oa
w:fort	?B=g
w:forty	6Z7f
w:forward	91Ya
w:found	]C.M
w:fr	?AcC
w:frai	S5YH
w:fram	<GFc
w:frankfurt	?HCe
w:free	*IIj
w:freiburg	EADb
w:freight	aCAD
w:freitag	UX?F
w:fresh	2g;B
w:fri	aKa6
w:friend	,fSD
w:frist	bQ:<
w:from	UI=W
w:front	gI/I
w:fuel	PE3Y
w:full	V]J>
w:fully	0M@^
w:fund	^Y"E
w:funeral	H75e
w:future	VFW9
w:fx	AILd
w:fällig	cOg"
w:fälligkeit	V?BQ
w:fälligkeiten	dHI=
w:g	=M4c
w:g'day	?IG[
w:ga	a:U?
w:gal	:BAm
w:gala	JD>a
w:game	3CAn
w:gap	[9YM
w:gaps	?CFb
w:garage	NP2U
w:garanti	cF<C
w:garantie	9p<2
w:garden	5D,i
w:garside	KE@a
w:gas	HBDb
w:gate	R["P
w:gave	7Y0Z
w:gb	0h0D
w:gbp	?BDd
w:geb	EAGd
w:geben	PXT:
w:geboren	=8?m
w:gebucht	DKLa
w:gebühr	;A@k
w:geld	k3?;
w:geldig	7Y8O
w:gemeente	G=]M
w:genau	acC5
w:gender	A8:j
w:general	=OYO
w:generat	K@<d
w:gentlemen	<bFD
w:geschlossen	F;Ee
w:get	M@@_
w:gets	nW+4
w:getyourguide	DEAa
w:gibt	<8Sc
w:gift	I"6n
w:gigoptix	GGKa
w:gilt	MT3T
w:girl	F@<d
w:given	JN>Y
w:giving	EW;S
w:glas	H5;d
w:going	RP4P
w:gold	2T9X
w:golf	][I=
w:gone	"aWM
w:good	Mb=A
w:goodbye	2a=N
w:got	@PRY
w:gp	DT@U
w:graag	a7a=
w:grab	N=5_
w:grace	w83'
w:gracia	T8<V
w:grade	=6Vd
w:grange	;:An
w:grant	4a,X
w:gras	J=Aa
w:grateful	eB9C
w:gravel	R>CS
w:green	2dHJ
w:greenleaf	:EFf
w:grey	>DHc
w:gros	5=Em
w:grote	===i
w:ground	a-GO
w:group	9C9g
w:grove	JFIa
w:gst	D?:h
w:guarante	5g<@
w:guarantee	+u54
w:guichet	aIG?
w:guilt	aGFC
w:guitar	N?J]
w:gunroom	N@Ma
w:guthaben	0BIn
w:gutschrift	7==n
w:gwen	N=R[
w:générale	A<:h
w:gültig	.]*Q
w:gültigkeit	DeF:
w:h	?A[R
w:ha	88=m
w:haben	:D1n
w:had	0;So
w:halben	@G;_
w:half	q%O@
w:hall	;AZX
w:hamburg	E?Be
w:hammer	9FLg
w:hamper	F=Cb
w:hand	V>KQ
w:handl	?KLc
w:happen	k12J
w:happy	[59X
w:harbour	TP6R
w:harbourmaster	UH@S
w:harvest	3=9n
w:has	DE=g
w:hasn't	i71O
w:hate	X^I9
w:hauptuntersuchung	7o-:
w:having	X6]E
w:hcp	CCHd
w:he	M4J^
w:he's	d<Y<
w:head	NA8_
w:health	>DdK
w:hear	=I[U
w:heard	,H<j
w:heat	SE4X
w:hebben	=>W]
w:hebt	8U<X
w:hecho	<HGh
w:hedge	95Rh
w:heeft	<I4_
w:held	R+Ea
w:hello	Ja:N
w:help	hV36
w:henrik	?BJd
w:here	VH5X
w:here's	aHFD
w:hereof	a:CK
w:heritage	;Z:[
w:herrn	@RKU
w:hers	4=Gn
w:hexavalent	?H>g
w:hiermit	T7[M
w:high	FB=f
w:him	;4Pg
w:hire	]U+F
w:history	2;>s
w:hiya	8M<a
w:hm	Y>CR
w:ho	JcG=
w:hoa	=?=f
w:hold	M_X=
w:holder's	CeA:
w:holiday	a-,Y
w:home	>AR^
w:honour	L_5C
w:hook	NY>P
w:hope	J.0n
w:hospice	Y:[E
w:host	JA;c
w:hot	4S;Z
w:hotel	a,NK
w:hour	,KX_
w:household	>@Bg
w:how	f4XD
w:hr	:JbH
w:htm	HDHa
w:html	LJAb
w:hull	DFDc
w:hundr	-L:i
w:hurry	Q>Ba
w:hut	^WZ2
w:huurcontract	>c@@
w:hygienist	B@ZN
w:höhe	I><a
w:i	aG2P
w:i'd	hDI;
w:i'll	T&'b
w:i'm	K:"m
w:i've	IC2a
w:iban	4ECr
w:ich	k+J>
w:id	-OaR
w:ie	;<<k
w:if	ZIi0
w:ignore	726t
w:ihn	Y^8<
w:ihnen	5.7v
w:ihr	"t>E
w:ihre	LdM@
w:ihren	a]J:
w:ihrer	=Z;P
w:ii	F<Be
w:ik	QC>Y
w:ill	;FU[
w:im	Y0WI
w:important	LbE?
w:importe	I5UU
w:impos	C=<f
w:inc	@GFh
w:incasso	Y>aB
w:inception	X8@]
w:incident	GDFc
w:incl	QV@K
w:include	;FAl
w:incom	@LNa
w:income	@I[S
w:increase	T;GU
w:indemnity	MaJ@
w:individual	DFMa
w:information	VV?G
w:ingegaan	G3Ik
w:ingresaremo	6JBk
w:inscription	>J@_
w:inside	JU=P
w:inspect	45?q
w:inspection	&[HW
w:install	;C@i
w:installation	>KAa
w:instalment	k(0D
w:instead	Q([Y
w:instruct	k<B7
w:insur	4l2D
w:insurance	8q*C
w:insurer	2X.d
w:intend	>_IO
w:interest	]U,I
w:interim	_[J=
w:internet	7EBm
w:interruption	9[EX
w:interview	:-^S
w:into	8S=b
w:introductory	/fBC
w:inv	7BEo
w:inventory	BEFd
w:investment	@HKa
w:invit	7ESY
w:invitation	:4Om
w:invoice	P%/c
w:inès	DCHa
w:ip	BLMb
w:is	SQ;S
w:ish	;PA^
w:isn't	V];F
w:iss	@PDV
w:issu	(I1r
w:issue	EN;[
w:it	aaK9
w:it's	FaU@
w:item	09fO
w:itemiz	EIAa
w:its	GW1V
w:j	8<;p
w:jaarabonnement	Wf=2
w:jab	?EaW
w:jahr	R[=D
w:jahresbeitrag	n??3
w:jan	L<<^
w:january	Q<C[
w:january's	cKL>
w:jo	?N;^
w:joan	G=VY
w:job	0R5g
w:john	FFKa
w:join	=6)t
w:joseph	<AQa
w:jour	]7WJ
w:journey	?^UC
w:judg	ACBh
w:judge	X:=S
w:judgment	6CZa
w:jullie	;QSP
w:jun	S98X
w:junta	CFIa
w:juror	>C@f
w:jury	;OXV
w:just	8_VM
w:k	>b3M
w:kan	:9f?
w:kann	CAe9
w:karim	V;IY
w:karte	K6?f
w:kartenzahlung	BEIc
w:kaution	[:=M
w:keep	eYB9
w:keeper	R<B_
w:kein	_G=L
w:kennel	:MVW
w:kept	N8WY
w:kerb	@_a9
w:kes	j;C7
w:kettl	@?Jg
w:kettle	Q5]L
w:key	W^J;
w:keys	:kSA
w:kfn	HCHb
w:kg	[@AK
w:kick	X?AV
w:kids	C?<e
w:kind	XTS?
w:kinderen	9=Sb
w:kindly	aEa2
w:kit	jFA7
w:kl	U=ET
w:klasse	?5[U
w:km	?@QZ
w:knee	?BDh
w:knock	];AN
w:know	1]e:
w:known	8UIX
w:kommt	58Ki
w:komt	];WA
w:konto	W59X
w:kontoauszug	FGJb
w:kontostand	4:Bm
w:kosten	cQ;<
w:kowalchuk	=^FF
w:krijgt	696m
w:ksh	^50L
w:kundennummer	??Ef
w:kw	:NMe
w:kx	@J@a
w:können	OaO6
w:kündigen	Rc<8
w:kündigung	+jR8
w:l	IN9Z
w:l'amende	Y70^
w:l'échéance	X@IO
w:laat	=Be=
w:laatste	FCEa
w:lab	XB>Y
w:label	O9h7
w:labour	6Q6c
w:ladi	ZaA<
w:lake	D@Db
w:lamb	[<CQ
w:lamp	5:V]
w:land	A)Go
w:landlord	_=.R
w:landlord's	U5GY
w:lane	KH5_
w:lang	BDBd
w:lange	7f:F
w:lantern	<;?h
w:laps	)m,E
w:lapse	0e<@
w:large	A??d
w:lastschrift	a>AD
w:late	_6+T
w:later	_RQ7
w:latest	m<H<
w:launch	;7Dm
w:lave	=H;b
w:law	VWR>
w:lawn	a@JW
w:laws	HAFb
w:lawyer	X?FQ
w:lawyer's	I;?b
w:lbs	CCCd
w:leaflet	F:If
w:league	>PC_
w:leak	H<@c
w:learn	B2]R
w:lease	@o.?
w:leaseholder	^B]=
w:leave	RXX6
w:leclerc	?[FI
w:lectur	?JKb
w:ledger	aAFE
w:leed	=6Aq
w:left	5bCP
w:leider	;PE^
w:leistungsdatum	<BHg
w:lens	=f>B
w:lent	:?Cj
w:leo	>CDh
w:les	X?LL
w:lesson	G@]T
w:let	IXf/
w:let's	cAV0
w:lets	TgB6
w:lettre	9n65
w:letzte	cBF>
w:letzter	_G;<
w:level	8V9X
w:levy	i1:D
w:lhr	E?m4
w:liable	T8CY
w:licence	;y"7
w:licens	-S?b
w:license	:]IU
w:licensee	aMN@
w:lien	cK=?
w:lieu	I7QY
w:life	DEbJ
w:lifeboat	:HCe
w:lift	N77c
w:light	U9?a
w:ligne	a;TD
w:like	aNW6
w:likely	@HLc
w:limit	IR7Y
w:limite	iN?4
w:lindqvist	JiE8
w:line	>X,Z
w:lis	E?m4
w:lisbon	KP>X
w:listen	C<bA
w:litr	6B2p
w:little	HX4Y
w:live	L;-c
w:livraison	=A>h
w:llc	:MGa
w:llu	aADA
w:ln	?ZMM
w:load	GE4c
w:loan	a<MI
w:location	>WIR
w:lock	8aa<
w:locker	+aPN
w:lodg	<HaT
w:lodgement	:IKg
w:log	:AVa
w:logg	9JF^
w:long	a5OY
w:longer	Or:/
w:look	<GWZ
w:loopt	6[0O
w:lorry	JS=W
w:los	EW6Y
w:lose	CZ;L
w:loss	SB<U
w:lost	=l&E
w:lot	Z'7a
w:lots	YF:[
w:lottery	dJJ<
w:love	a;SL
w:lovely	@<cN
w:low	;R:a
w:lower	La=D
w:loyalty	@7:k
w:loyer	a8@N
w:ltd	8CFf
w:lucky	9=Di
w:ludlow	I=Hg
w:lump	J<A]
w:luna	AeJ=
w:lunch	2=9o
w:lyon	EADa
w:läuft	0k5;
w:límite	d@B>
w:m	,aHM
w:maak	^AU=
w:maar	BCCa
w:machine	:JI]
w:madame	T@HS
w:made	>6Pi
w:mahnung	CBHa
w:mail	7RNa
w:mailbox	XbF9
w:main	9J8h
w:maine	UD<P
w:maintenance	PJ<T
w:maison	<?=f
w:make	oAI7
w:maken	X;UH
w:maker's	BcGA
w:male	=5<i
w:malta	Q>Ga
w:man	Y93W
w:manage	]BW@
w:management	a5SH
w:manager	2N>a
w:mandate	M@WY
w:manor	<ICg
w:manque	]:a3
w:manufacturer's	F@Gc
w:manuscript	@FUR
w:mar	N5;]
w:mardi	CDEe
w:margaret	FaU@
w:marina	=SBS
w:marine	CDGc
w:mark	CA7g
w:market	LZ?K
w:marquee	P?Ga
w:marri	511q
w:marriage	AEMa
w:mars	X=?R
w:mart	V;:]
w:mastercard	j8L8
w:match	ME4_
w:mate	VQ@J
w:material	O;?[
w:maternity	:OIa
w:math	8R<b
w:matrícula	h@/E
w:matter	j:=B
w:mattres	5L:e
w:matur	S[;C
w:maturity	<lM8
w:maureen	=[QH
w:max	;AVc
w:may	P@RT
w:mayor	?PXK
w:mckinnon	CCDa
w:me	i*JG
w:meal	ZM[=
w:mean	hbQ%
w:meanwhile	5>eT
w:measl	8=]M
w:medical	-OkR
w:mee	]?X<
w:meer	<WVF
w:meet	J+Ka
w:mehr	=IEd
w:melden	9V^?
w:member	aN%M
w:membership	<l0@
w:memory	FJEa
w:men	AB;j
w:mend	3_<M
w:menu	20Pq
w:merchant	=>>i
w:merci	Y.e8
w:meridian	aaH>
w:merit	=?@e
w:merry	7CEg
w:met	@LPY
w:meter	G*Hp
w:mi	KR0V
w:mick	JF@^
w:mid	KDHb
w:middle	?KMc
w:midnight	K[,I
w:miete	a9CC
w:might	b>;K
w:mijn	DB=e
w:milan	AMj6
w:mile	1[@U
w:mileage	FCKa
w:milk	8>Ek
w:mill	RG<X
w:million	<GMh
w:min	R[?F
w:mine	<B^I
w:mini	@EMd
w:minibar	<CKf
w:minimum	GkDD
w:minorée	aGEC
w:minut	-9Ok
w:minute	<BaT
w:mir	c:V5
w:mise	FA<e
w:miss	i7MC
w:mit	*RW[
w:mm	C?Fh
w:mo	U?HT
w:mobile	EQ3Z
w:model	GFMa
w:module	<?bD
w:moet	XVZ2
w:moira	>K=Y
w:mois	8Z[D
w:mon	LHdA
w:monat	a>BD
w:monday	O.R]
w:money	n?-C
w:money's	<MHe
w:moneylink	=MNc
w:montant	dBE>
w:month	a_=9
w:month's	^4=U
w:monthly	aY0B
w:more	9Y?_
w:morn	W7BT
w:mortgage	OS'Q
w:most	5CWa
w:mot	/g2U
w:mother's	9[CY
w:motion	?A_J
w:motor	0IA_
w:move	)PR[
w:moved	8<Se
w:mph	KIFa
w:mr	F/Ng
w:mri	ICCf
w:ms	6L?e
w:much	4X]O
w:mulhearne	<=Di
w:multa	Y>=Q
w:mum	W:;U
w:mump	CBFd
w:museum	;GDb
w:muss	_[49
w:must	^aS-
w:mustermann	@FHf
w:mutual	@VKU
w:mv	IAKa
w:my	UE?U
w:möchten	;T[<
w:möglich	7P^G
w:n'est	ZS?A
w:naar	,<eP
w:nach	VZS9
w:nacido	D?Je
w:nacimiento	DDBa
w:name	>TfE
w:named	YP.Q
w:namely	aKHC
w:nationality	C<Eh
w:natural	<c<F
w:nd	I9_M
w:ne	"mOJ
w:near	=;Sa
w:nearly	?aJG
w:need	UUd7
w:needn't	5>?k
w:neft	<HHf
w:neighbour	3;8p
w:net	T6;S
w:nets	T=>U
w:netto	iCH7
w:neuter	D@_D
w:never	P=<X
w:new	=XBY
w:news	]J@M
w:ni	CDIb
w:niet	"cGU
w:night	EFGa
w:nil	"<=}
w:nitrom	IEIb
w:no	?KDc
w:nobody	OG@]
w:nog	7O7_
w:noise	A:Dh
w:nominat	3FGo
w:nominate	MAc;
w:nomination	1;fE
w:non	C?6g
w:nondisclosure	GHMa
w:none	9[;O
w:noon	@KaL
w:normally	:;:l
w:northbound	6BDo
w:nos	=6<i
w:nota	E=Df
w:notarial	bADQ
w:note	>F*k
w:noth	)I;v
w:notic	>a<Q
w:notice	:aFR
w:notre	Q]>E
w:nous	KTf;
w:nov	ABHg
w:november	DIHa
w:now	SF4Z
w:nr	2Z@U
w:nudge	XaF?
w:nummer	BDGd
w:nur	5S._
w:nurs	]QD?
w:nurse	7GHa
w:nursery	Zb>;
w:nutzungsrecht	@]JF
w:nz	^<GN
w:nächste	9R[C
w:nämlich	[]J7
w:née	C@Dd
w:o	d8GS
w:o'clock	Q:8Y
w:oa	DJJa
w:oak	>XGO
w:oakhanger	@<Ci
w:object	F;bC
w:objection	%1~,
w:oblig	SH;V
w:occupy	EbJ?
w:ochoa	[6GT
w:oct	EEKc
w:oder	f:E@
w:oduya	BBcT
w:oe	CHKa
w:off	IY7T
w:offence	F9?g
w:offer	1/K{
w:offert	V27_
w:offerte	@?Ag
w:office	S:_N
w:officer	3G_a
w:offre	:<Bh
w:ogunleye	A>>c
w:ohne	_Y1A
w:oil	H?UU
w:ok	BIGa
w:old	.V2b
w:oluwaseun	D>Bc
w:om	JX5R
w:one	ZX>E
w:one's	17Tf
w:ones	K=WS
w:onion	BHFa
w:online	W.XK
w:only	9VYO
w:ons	95^U
w:onto	7TKa
w:ontvangen	1>?p
w:oom	DDDa
w:op	DU9W
w:open	M8P[
w:openstaande	SE?U
w:operation	U9LW
w:opt	=9f>
w:optician	EbE@
w:optionholder's	?BOe
w:or	cKX4
w:orchard	;C>j
w:ord	GJJa
w:order	O=7b
w:ordinary	/S9d
w:oregon	@@Gc
w:organ	GB?d
w:original	*EPk
w:originally	7KJh
w:orla	]R=B
w:orlando	HZa7
w:ort	CGHb
w:other	bUK;
w:otherwise	daV"
w:ou	a<a1
w:ought	?PFa
w:our	M%2{
w:ours	TJ>R
w:outage	D7?j
w:outstand	X+OQ
w:outward	BD:h
w:overdraft	3_DW
w:overdue	a9.P
w:overleaf	W=>Z
w:overmaken	dF<A
w:overpaid	T:BX
w:overpayment	O@4Y
w:oversea	>IV[
w:overtime	07ab
w:owe	f*6L
w:owed	W23U
w:owes	-6;s
w:owing	a;X=
w:p	AGcL
w:package	Md:>
w:packet	LE8d
w:paga	Z8[A
w:pagar	e?>?
w:pagará	VA=Q
w:pago	a55K
w:paid	M9-k
w:paiement	aCIB
w:paint	O0Sa
w:painter	87V]
w:pair	?5;n
w:pan	[>;^
w:pancak	GHBc
w:panel	<:8j
w:panto	H=6d
w:paperles	:CMe
w:par	E>K]
w:parade	><@h
w:parasite	EFFa
w:parcel	O-M]
w:parish	ZJ2M
w:park	HEdF
w:parti	M=>b
w:participat	CCDe
w:partir	O;YK
w:partner	P<G[
w:parvenir	VST;
w:pas	La+K
w:pass	,v,?
w:passenger	AJFa
w:passport	<EaR
w:password	?T?R
w:past	Xe26
w:pate	HA?e
w:patente	BO?X
w:patient	NE+a
w:patio	;A^R
w:paul	8BEh
w:paulo	<<YR
w:pawn	aADF
w:pay	~"*?
w:payable	e&&N
w:payer	kA(I
w:payez	g:8A
w:paying	a<@H
w:payment	q"/N
w:paynow	b;4I
w:payout	2AHm
w:paypoint	fJJ;
w:payroll	5:Yf
w:pays	I2.d
w:payslip	]>KG
w:payé	BHFb
w:peak	99Em
w:penalti	]C^6
w:penalty	X/VI
w:pencill	;A1t
w:pend	:RC[
w:penny	aDJG
w:pension	E=R^
w:people	>IXT
w:people's	@BHb
w:per	e24S
w:period	;a?T
w:periode	C;Hk
w:periodo	Y57U
w:permanent	H>Ff
w:permission	/oP7
w:permit	?tF2
w:permitt	;I5i
w:person	I=aN
w:personal	<B?d
w:personalauswei	IaFA
w:pesa	RB>W
w:peter	>[IJ
w:pets	6NNi
w:pfizer	?C<e
w:ph	A@Ge
w:phil	3LaW
w:phone's	Xa>C
w:photo	:Z^H
w:photograph	36p>
w:piano	U<NT
w:pick	3TSY
w:piece	BGLa
w:pillow	?L^F
w:pin	F:Za
w:pink	aGY8
w:pipe	?BGg
w:pitch	HlA<
w:pizza	CBIc
w:plac	;?Va
w:plan	XlK/
w:plant	:97l
w:plate	=Y8S
w:play	B_1L
w:plaza	O<9a
w:plazo	O;aI
w:pleas	B=Fj
w:please	aJb*
w:pleasure	?FJd
w:pledg	IDAa
w:pledge	i6:>
w:pls	n:W)
w:plumber	EC?a
w:plus	aV<?
w:pm	9<aV
w:pneumococcal	<BaJ
w:po	JX9O
w:point	"CMl
w:police	<Q_F
w:policy	(pG?
w:poll	<58n
w:pool	+QMW
w:pop	aGMC
w:port	4E3g
w:portal	45eQ
w:portion	a6:a
w:portland	;=Ah
w:porto	^9?M
w:portrait	AB=e
w:portugal	Q<D]
w:pos	BCGg
w:position	<UE[
w:possession	9^CK
w:possible	_@BJ
w:post	A9Wa
w:postal	:_VH
w:poster	?WaI
w:postmark	a61M
w:pot	RA<Z
w:potato	RD<Z
w:pound	V<7S
w:pour	?ObG
w:pouvez	@Qc8
w:power	Ma0I
w:pp	@OJa
w:pr	>A7q
w:practical	HIHa
w:practice	SO7O
w:practis	FbE@
w:praxi	LCDe
w:pre	0QdM
w:prei	=>7f
w:premis	1n;;
w:premium	hA2G
w:prend	>[?J
w:prepar	B5:r
w:prepare	BFDc
w:prepayment	a>EM
w:prescription	?Y?P
w:present	Od,D
w:presentation	EJcA
w:president	8::r
w:pressure	=;?j
w:prevent	FFLa
w:previou	@(E{
w:pric	%(.~
w:price	>E"n
w:primary	ACBb
w:prime	K>KZ
w:primer	8FDe
w:principal	R3TW
w:print	@P2_
w:printemp	@@[N
w:prior	X<HR
w:private	:ZCM
w:prize	K14k
w:pro	_;;N
w:probation	F=Hb
w:proceeding	gDD=
w:proces	a@GK
w:process	05?u
w:prochain	B2_K
w:produc	@GLe
w:product	4^;L
w:professional	][B7
w:program	X@BS
w:project	Q=B]
w:promis	LH/_
w:promise	8f;P
w:promo	=8Jk
w:promoción	38Cl
w:promotion	?.Ep
w:prompt	=FEf
w:promptly	9XUO
w:proof	3Pm5
w:propos	?LBe
w:protect	3j5>
w:protection	Gq>0
w:provid	S::^
w:provision	bI<C
w:prélevé	nDG0
w:prélevée	dFA?
w:prélèvement	n9A:
w:prévu	D:WV
w:próxima	8P;Z
w:pub	BGCc
w:public	^K8H
w:publish	<><i
w:publisher	<ACd
w:puc	@VJN
w:puede	X7j*
w:pumpkin	?^HE
w:pup	;><f
w:pupil	P;=a
w:puppy	a<CR
w:purch	CKNb
w:purchas	SE:Z
w:purchase	OK2W
w:purchaser	[=BI
w:purpose	DINa
w:pursuant	UaJ>
w:put	R0_N
w:putt	bML>
w:période	>ZHL
w:póliza	6N9^
w:q	N;6a
w:qty	=EIe
w:qualify	U4=e
w:quarter	a;.S
w:quarterly	<WBX
w:quay	6@Af
w:queda	CFEa
w:question	2NRa
w:questionnaire	9<s.
w:questrade	CJLb
w:qui	:XBZ
w:quick	XXZ9
w:quid	j=1@
w:quimper	BACe
w:quot	R=?^
w:quotation	56:q
w:quote	43>r
w:r	a69Q
w:rabi	4Ng?
w:race	R41^
w:raffle	26Yc
w:rahul	HI@f
w:rail	6HNl
w:railcard	DcE@
w:rain	535s
w:rais	):Vt
w:raise	BEJd
w:ramp	FFLa
w:ran	9.Ar
w:rata	N<>X
w:rate	Na3L
w:rather	[bE8
w:ravi	J@5_
w:ray	>aCQ
w:rd	Q76[
w:re	O1F^
w:read	%:Xl
w:reader	2aTL
w:reader's	IbJB
w:ready	I"[X
w:real	]<UC
w:reapply	Cn@3
w:reason	4S_K
w:rebate	C6;g
w:recall	?;>f
w:receipt	N#YU
w:receiv	@*Eo
w:receive	=_9V
w:reception	QC6^
w:recevrez	BJDb
w:recharge	abJ4
w:rechnung	X;?U
w:rechnungsbetrag	LD?[
w:rechnungsdatum	7ACi
w:recibido	5ADh
w:recibirá	;FDh
w:recibo	O05a
w:reckon	IL<a
w:recommandée	=i8:
w:reconfirm	Ba<M
w:recover	_@MD
w:recovery	^;>I
w:red	/[RT
w:redeem	@R2^
w:reduc	Ia@L
w:reducción	fED<
w:redundancy	=ZGQ
w:reduziert	<AJe
w:ref	FR?V
w:reference	J:Ra
w:refill	=Q=Z
w:refresh	Bg<8
w:refresher	4Z9U
w:refund	"20~
w:refundable	@LGc
w:refus	Vf<:
w:refuse	5:jC
w:reg	P<7a
w:regatta	MD@[
w:register	0GgP
w:registrar	U?OJ
w:registration	hV)9
w:registry	P6^F
w:rego	Df5J
w:regret	NHa8
w:regular	_A;E
w:rehearsal	J7I_
w:reimburse	Q4A^
w:reimbursement	6?@j
w:reiseversicherung	@V>P
w:reject	@BeB
w:reken	T78U
w:releas	I)8g
w:release	O18_
w:relevé	6:5o
w:remain	i[&6
w:remainder	qK>1
w:remboursement	;<@j
w:remind	So9.
w:reminder	1JPa
w:remise	8W_C
w:remit	j)*K
w:remitt	S?=S
w:remov	:_;W
w:ren	=WDO
w:rendez	K<VR
w:rendre	O5g3
w:renew	=v.8
w:renewal	,p9A
w:renouvellement	A?XQ
w:rent	lD<?
w:rental	RaM>
w:renter	@XFK
w:reopen	-89p
w:rep	MH^@
w:repaid	N@CZ
w:repair	,J-h
w:repay	[8<Q
w:repayment	x&/3
w:repeat	AZ@U
w:replac	.W3b
w:replace	PR5X
w:replacement	aE7N
w:reply	3(Z[
w:report	4GX^
w:request	J"fR
w:requir	M_H@
w:require	iV@/
w:requirement	>EHg
w:reserve	@98l
w:residence	C]<J
w:resident	3V5Z
w:residential	FCJe
w:resign	cJK>
w:resourc	G^@I
w:respond	97<j
w:respondent	<L^P
w:rest	rAR1
w:restart	8E?l
w:reste	Z<CQ
w:restriction	?U@S
w:result	MI6^
w:resume	SA@[
w:retail	CEHb
w:retainer	LA@Y
w:retest	BSb<
w:retir	A=@h
w:retirement	=HId
w:return	%/na
w:rev	A>@f
w:revenue	a5:P
w:review	-,Wn
w:revis	;=Fj
w:reward	FDJa
w:reçu	/;<t
w:reçue	7Z=T
w:ridgefield	IdE<
w:riding	O?>X
w:rien	3c?L
w:rijbewij	Ej?4
w:ring	W%NY
w:rink	XF?Q
w:rinnovata	BO?X
w:rise	Q9?a
w:river	9YWH
w:riverside	?@Ab
w:rm	CG:i
w:road	<KH_
w:roast	?:Bh
w:roebuck	JX]=
w:rois	EJFa
w:roll	B<aW
w:roman	8>9j
w:roof	K@La
w:roofer	[@?O
w:root	JM?d
w:rosslare	KGCb
w:rota	4NN[
w:rotaviru	>BAg
w:round	M0Ma
w:route	F5Ik
w:rover	;R;a
w:row	QK6U
w:rs	b"@P
w:rsvp	54gE
w:rt	CBIe
w:rue	aFFA
w:rule	IY^<
w:run	EWaA
w:runn	GS?U
w:runs	E[7L
w:rush	[G@L
w:règlement	i9>=
w:régler	m.2=
w:régulariser	fDH:
w:résilié	I?D]
w:sa	;SFa
w:sacco	k>E5
w:safe	PP;Q
w:safely	F>Ed
w:safety	5d>H
w:said	_6;S
w:sail	7ZWJ
w:salari	BEMa
w:salary	7,@r
w:saldo	W7:T
w:sale	."3~
w:salt	:=ZZ
w:same	Z6FU
w:sampl	C?;d
w:sample	==Wa
w:san	9LaC
w:santé	Q6ZU
w:sat	@AaJ
w:satellite	CaMA
w:saturday	U0VP
w:sausag	BHHb
w:save	.0:x
w:saver	5f@?
w:saving	NJ5X
w:saw	7WBX
w:say	QS_8
w:saying	5EHl
w:scade	Cb@A
w:scadenza	NY=H
w:scaffold	5<9o
w:scan	-,Yf
w:schedul	g23C
w:schedule	*4bd
w:scheme	4V6f
w:school	:TZP
w:school's	V?@W
w:schriftlich	;Mb:
w:schrijven	f:@E
w:schwab	@OOa
w:score	C:ZT
w:scout	IN6a
w:scrap	T5BX
w:screen	7EV]
w:scrutineer	99i<
w:seal	69Lf
w:search	A;Dh
w:seat	k9a7
w:seattle	@FHa
w:seawell	CBFa
w:second	w""=
w:secondaire	FaLA
w:secretary	RF^?
w:section	5SUS
w:secure	8GDi
w:see	[@0X
w:seed	F?,j
w:seeing	@^CJ
w:seen	I4De
w:segundo	bIGA
w:seguro	GN4a
w:sein	aU:7
w:seit	62=p
w:seite	FHLa
w:seizure	I>Nc
w:selbst	N=[U
w:selbstbeteiligung	8LNh
w:self	S:>^
w:sell	6Y5a
w:seller	?<;h
w:semester	O=YL
w:send	F7fO
w:sender	@>Va
w:senior	YR:J
w:sense	DY_?
w:sent	%"Wy
w:sep	CHMb
w:separate	7ZCY
w:september	8ZPL
w:sera	XJ"T
w:seri	BHIb
w:serial	;_?D
w:seront	V:QM
w:serv	(ZIa
w:servic	+PIa
w:service	/YA[
w:será	7T>V
w:set	Y=+X
w:settl	E,%t
w:settle	~%".
w:settlement	g/8B
w:seven	V=AW
w:sewer	US:L
w:sex	HBJc
w:sf	=MOd
w:sg	N@Lb
w:sgd	a8@D
w:shall	R[=K
w:shar	I,bL
w:share	VE.T
w:sharma	HI@f
w:sharp	EA=g
w:she	LcHF
w:she'd	XY?A
w:shed	0fFU
w:sheet	87fO
w:shelf	4IcI
w:shelv	79Ej
w:shift	HK:]
w:ship	S1<T
w:shipper	]@7I
w:sho	GFFa
w:shoe	8B[T
w:shop	PW3Q
w:shopp	O=<^
w:short	+QX[
w:should	M:WU
w:shout	=J_K
w:show	K6>i
w:shower	@PBW
w:shown	I,3p
w:showroom	G?Kc
w:shut	MQ?O
w:si	O_c+
w:sich	>^Y>
w:sick	7XM]
w:siddiqui	EGJa
w:side	F/2m
w:sie	MY]6
w:sig	?DGg
w:sign	;NgG
w:signature	.<Yb
w:signé	<AaP
w:silver	/X8W
w:sim	9]AN
w:simply	G=W_
w:sin	aA:F
w:since	&LBj
w:sind	^4TF
w:sing	<B@g
w:singapore	05]P
w:singer	aHEB
w:single	N@;[
w:sink	=_IG
w:sister	:8?m
w:sit	m/1I
w:site	>e3F
w:sits	VC5X
w:situation	cAIA
w:six	>D]W
w:sixty	3JJh
w:skin	BDKb
w:skip	EZ2[
w:skonto	jDH5
w:slat	BBLc
w:slip	TMm1
w:slipp	^>LH
w:slot	5.Sh
w:small	P4Ac
w:smt	K?Mc
w:snow	M>B]
w:snowdrop	>GId
w:social	M=B]
w:sofa	K5UY
w:sofern	OV@Q
w:soit	q0Q.
w:solar	=:Ii
w:sold	?'Ol
w:solde	S@ET
w:solicitor	Z25Y
w:solicitor's	aHGB
w:solo	??La
w:solution	C;Lf
w:some	5BGi
w:somebody	AKAd
w:someone	=SXN
w:someth	0VQW
w:somit	Lc@?
w:somme	a5-N
w:son	7f>E
w:sonntag	<;ZR
w:sont	C@?d
w:soon	6D@d
w:sooner	4GPd
w:sorry	YI,Q
w:sort	[K+Q
w:souhaitez	7o8/
w:soup	>D^H
w:sous	[[H9
w:souscrit	D?He
w:south	]A>L
w:southbound	;JFh
w:space	;NXT
w:spare	2QIZ
w:speak	O^?I
w:special	B2>o
w:specimen	?=?c
w:speed	J1Aj
w:spell	::Wa
w:spend	%gEN
w:spent	Oa5A
w:splash	;<?j
w:sponsor	D:Xa
w:spot	YY=F
w:spread	Z>GM
w:spring	G6-m
w:spätesten	Ta?F
w:squar	LE@]
w:square	P>:Y
w:sr	T7D[
w:sri	?AJb
w:st	U>HR
w:staat	7><m
w:staff	A8Eg
w:stage	f@C<
w:stair	>9aO
w:stairlift	=UBT
w:stairwell	NN?T
w:stall	=R:Z
w:standard	7]@Q
w:star	;HIf
w:start	P5Ja
w:stat	:ZZE
w:state	:[8Z
w:statement	2,Oz
w:station	;ER_
w:statt	5<<n
w:statu	1c2L
w:stay	BZ;Q
w:steigt	ICBa
w:step	O9aJ
w:sticker	7h2F
w:stitch	:<:k
w:stock	1+5|
w:stood	?A^T
w:stop	MjT0
w:stopp	.Q_Z
w:storage	AkP9
w:store	=SVR
w:storniert	;@Bg
w:straight	R<7[
w:street	"5Lu
w:stretch	KX@O
w:strictly	hII8
w:strike	22@w
w:string	5^BK
w:struck	QE?T
w:stub	^MR:
w:student	8RH]
w:studio	TS2O
w:study	GeF=
w:su	<iMA
w:sua	BO?X
w:subject	FK>]
w:submission	>:j6
w:submit	9;cQ
w:submitt	>1aS
w:subs	aY8B
w:subscription	Kv-2
w:subsidy	3D]d
w:subtotal	@JNa
w:such	?1@p
w:suffer	NALa
w:suit	hFM7
w:suite	7BEi
w:sum	|'":
w:summary	2;Gq
w:summer	37e[
w:summon	S9YL
w:sums	D@aO
w:sun	3/_Q
w:sunday	]%OT
w:sunset	@?Md
w:suo	9O>^
w:supermarket	JBMa
w:supper	47Ml
w:suppli	<eCD
w:supplier	G=9b
w:supply	@,6x
w:support	Ga6J
w:sur	]?c8
w:surcharge	a:<D
w:sure	mA58
w:surgery	O9*c
w:surplu	L=A[
w:survey	;5cX
w:surveyor	I=Fc
w:surybk	:EKg
w:suspend	^A<J
w:svwz	FEHb
w:swap	@RUT
w:sweep	:HAh
w:sweet	?JDa
w:swim	BS=U
w:swimm	=Q<[
w:switch	"bRM
w:syndicate	KI@X
w:system	S:VM
w:séjour	@a@K
w:t	;I3c
w:ta	QaCA
w:tab	a7=N
w:table	D2WW
w:tablet	1UaK
w:tabs	U[=B
w:tag	Hb?G
w:tagen	W?DP
w:take	b=DK
w:taken	K6Fa
w:taking	j6W7
w:talk	GX:U
w:tank	X1d=
w:tap	VA<U
w:tarde	WaE8
w:target	FIIa
w:tariff	4b8G
w:tarjeta	PkA.
w:tarn	4=^O
w:tast	5==n
w:taste	?DAb
w:tate	LJDa
w:tax	^I6M
w:taxe	IE>^
w:taxed	O8Ec
w:taxi	JY9S
w:taxpayer	FDGb
w:tb	?UIV
w:te	Z<CS
w:tea	J/P]
w:teacher	1H_P
w:tear	;BaY
w:technician	9:>k
w:technique	=_>H
w:tee	D>Jd
w:telephone	C6:c
w:television	aaK9
w:tell	"WqA
w:temporary	4c7J
w:ten	HM-]
w:tenancy	=j8A
w:tenant's	:Z>T
w:tenth	f8;@
w:term	LcGA
w:terme	IaJ?
w:termin	N74e
w:termina	OS:O
w:terminal	[Ob7
w:terminat	-q4<
w:terminate	-eRC
w:termination	P>Ib
w:termine	?Z?O
w:terrace	9<VW
w:terug	/?_Z
w:test	%OR]
w:tetanu	DS?a
w:text	7XSQ
w:than	XOR?
w:thank	?%1z
w:that	OjF8
w:that's	lRB4
w:the	Y@JU
w:theatre	3Y=S
w:their	R.TU
w:then	PdK6
w:there'll	;aGN
w:there's	A=Le
w:therm	@DHh
w:these	Ta=C
w:they	:aa<
w:they'll	4]a<
w:they're	aUU9
w:thing	BJaI
w:think	'Jt?
w:third	q)Q6
w:those	nLO3
w:thousand	1QG_
w:three	UB3[
w:through	EZ0S
w:throw	:D>k
w:thru	.a1Q
w:thu	8>eG
w:thur	I72c
w:tick	T=a<
w:ticket	8VKW
w:tidy	R<XM
w:tie	:?YT
w:tiene	LS:P
w:tier	>K=]
w:tijd	>e??
w:til	;]ON
w:timer	;BFe
w:timesheet	=A_O
w:timetable	319t
w:tin	eBR9
w:tine	JGIa
w:titl	BCCf
w:title	E5]Q
w:titre	<V;T
w:tod	C=Lg
w:today	NC/_
w:together	T]9H
w:token	]XJ@
w:told	74?t
w:tomorrow	a=;S
w:too	G@aP
w:took	LT3S
w:tooth	?OG[
w:top	ZM)P
w:topical	EFFa
w:topp	2?Hm
w:tot	8KH^
w:total	TA7Z
w:touch	2N;a
w:tour	J33i
w:tourist	L]J=
w:tournoi	B9=f
w:tout	57_S
w:toute	<A4g
w:towel	BK?a
w:town	E69l
w:toy	S<SN
w:tractor	^<KK
w:trade	;^6N
w:train	1N*h
w:tram	9ME[
w:tran	PK:T
w:tranche	e;G>
w:transaction	E7:i
w:transfer	VL*V
w:transferr	D?Dc
w:travaux	BDDc
w:travel	6]WK
w:travell	V=9b
w:treasurer	eI/A
w:treat	=;Qd
w:treatment	2Q]K
w:tree	4=Wa
w:trent	7OOi
w:trial	PW5K
w:tribunal	=A9h
w:tried	?KMc
w:trip	PS?T
w:trout	MD?_
w:truck	>N:a
w:trust	FY0T
w:truste	O@YK
w:try	d6:E
w:tt	Lg76
w:tu	Hr:,
w:tue	69aI
w:tues	a8[?
w:tuesday	H>^O
w:tuition	W?:U
w:tuo	<Z8O
w:turn	TN,W
w:turnhalle	><XU
w:tussen	6>aR
w:tv	DF?_
w:twelfth	aYC4
w:twelve	5Z:W
w:twenty	LL;Z
w:twice	9KLe
w:two	7QZR
w:tx	M@HZ
w:txt	]H:J
w:type	14>t
w:typed	CD?f
w:tyre	=N?Z
w:uhr	E%Kc
w:uiterlijk	aBX8
w:uiterste	S=AP
w:uk	>LJd
w:un	Ga4F
w:una	=L>i
w:uncle	<?]T
w:und	]G(T
w:under	LY'S
w:understand	CJJa
w:undertaker	P?D]
w:une	:7X^
w:unfit	NAMa
w:uniform	L@FZ
w:unit	DaCO
w:university	Ib@C
w:unles	r|""
w:unpaid	i*3F
w:unser	DW<V
w:unsere	Q;Da
w:unserer	<aIL
w:unten	]LU<
w:unter	REY>
w:unterricht	a>BI
w:until	?^FN
w:unus	8ZaS
w:updat	9RC[
w:upgrade	>=Ae
w:upheld	aBFB
w:upi	P:=[
w:upkeep	N68[
w:upload	.4v>
w:upon	e^;4
w:upper	=??e
w:upstair	699o
w:upto	da:4
w:ur	?j@@
w:usa	aDW;
w:usage	@<Cj
w:usd	VM>P
w:used	2j%P
w:user	CDFc
w:usted	aI1O
w:usual	UQ9M
w:usually	CF?a
w:utc	:N@]
w:utrecht	@;@g
w:uur	2<ZT
w:uw	AeJA
w:va	6JXQ
w:vacacion	8<7j
w:vacat	-k8@
w:vacate	BdM7
w:vaccination	0Q_J
w:vaccine	8?Dn
w:vaisselle	AL=a
w:valable	8W5W
w:valentine's	DEBa
w:valid	&c4N
w:validity	2qE3
w:validité	<f<=
w:valley	;;Ck
w:valuation	48^W
w:value	0@Vc
w:van's	>aHJ
w:vanish	@l73
w:variable	=fK;
w:vat	M>>c
w:vehicle	KbI?
w:vence	Vk:.
w:vencimiento	][C;
w:vente	AEEc
w:verfällt	;h8=
w:verifi	F@Gd
w:verification	FAHg
w:verloopt	8a8F
w:verlängert	3a1Q
w:vers	:<Va
w:versement	RA8W
w:verser	oAE0
w:version	<EGb
w:versé	0:>t
w:vertrag	2_:I
w:very	R1a?
w:verzoeken	aJE>
w:vest	;?Lk
w:vet	<SH[
w:vi	=8>n
w:via	a<?P
w:view	??3i
w:vigor	:M:a
w:villa	CHJa
w:village	3[RK
w:virement	-<;t
w:visa	BE0g
w:visit	7JPb
w:visita	:3aJ
w:visitor's	a:EJ
w:vivienda	=^JJ
w:vj	HCHb
w:vk	:EKg
w:void	.bJR
w:volgende	39f@
w:vollständig	DBBc
w:vom	1CFn
w:von	X=GT
w:voor	O1aL
w:vor	N37a
w:voraussichtlich	5]BP
w:vos	S-YM
w:vote	49pK
w:voting	Z@;U
w:votre	IkC@
w:voucher	5AHi
w:voyage	=VHU
w:válida	6Z:P
w:vóór	>Ug4
w:w	EW_>
w:wage	X.IQ
w:walk	4W[Q
w:wallet	^L>I
w:want	mHT.
w:war	K<B]
w:ward	67<q
w:warden	GcH@
w:warehouse	@GEe
w:warm	HEb?
w:warranty	8i,C
w:was	"9:~
w:wash	=U9]
w:washington	7dF@
w:wasn't	9DEm
w:waste	AX9W
w:watch	<O7^
w:water	]P)L
w:wave	AcBB
w:wdl	GJKa
w:we	Q<Aa
w:we'd	fKH<
w:we'll	f)KL
w:we're	a7KI
w:weather	/K3i
w:web	AGAc
w:website	LhC5
w:wed	QBi6
w:wedd	L>KZ
w:wednesday	I1RZ
w:weds	S>_B
w:weekend	4+/{
w:weekly	2Y?W
w:wegen	??Ac
w:weight	9@=l
w:weiter	>GKb
w:welcome	;"To
w:well	FM2_
w:wenn	iV9/
w:went	.6=y
w:wer	J8^M
w:werden	;<Ua
w:were	544|
w:wet	=M:[
w:weten	=Be=
w:what's	ZSS:
w:whatever	8Tf5
w:wheelchair	Z6K]
w:when	nO/>
w:whenever	U88c
w:where	:]UF
w:whereof	;E@i
w:whether	G4aN
w:which	YTX:
w:whichever	3G3m
w:while	FJ7d
w:white	8>[^
w:whitlock	ACIc
w:whole	aM2H
w:whose	m;?5
w:why	7BTa
w:wi	@LFX
w:widerspruch	D?aA
w:wie	OY5M
w:wieder	Z8AS
w:wife	M?<]
w:wij	['SG
w:wildlife	BAk5
w:win	79Aq
w:wind	:X?O
w:window	_@&Q
w:windscreen	Nh6:
w:winner	9BEf
w:winter	WA.U
w:wiped	2e<I
w:wir	UG<S
w:wird	F:Ia
w:wish	NYa8
w:withdraw	?[a:
w:withdrawal	Z:EM
w:withdrawn	LU;Q
w:withhold	JY:V
w:within	K%[X
w:without	R=^K
w:witnes	4BZ]
w:woche	b?=B
w:wochen	c]8/
w:wohnung	2aBN
w:won	>@Ff
w:won't	:c5X
w:wordt	KS.T
w:work	%U6i
w:worker	<SDZ
w:workshop	V=?a
w:world	?MTS
w:worm	B<YS
w:worth	FZ5U
w:would	hCD?
w:writ	+MaJ
w:write	#TdQ
w:written	BN<]
w:wrong	,;jS
w:wrote	,J9k
w:wurde	80@r
w:wurden	?FAf
w:x	3A=r
w:xx	TE>U
w:y	E@TY
w:yard	?O<^
w:year	If??
w:yellow	=Of9
w:yes	@MDa
w:yet	dZM5
w:yo	LK<V
w:york	[F9S
w:you	AdEN
w:you'll	1lAU
w:you're	NZZ@
w:your	CyD9
w:yourself	Z9a>
w:yr	_RU:
w:z	?J@d
w:zahlbar	e)(J
w:zahlen	Z7/Y
w:zahlung	b/8L
w:zahlungsziel	fAB:
w:zapato	BHb?
w:zaterdag	@E>d
w:zazzl	BBGd
w:zeit	YYJ@
w:zeitraum	M8Dc
w:zero	dP:?
w:ziehen	l?A6
w:zijn	XJa;
w:zinsen	9B>i
w:zone	=]3T
w:zu	Z'/Y
w:zur	63Sf
w:zurück	0:kB
w:zwei	i=5G
w:{x}	A4B|
w:£	k6/Q
w:ª	U@AR
w:à	]MV>
w:è	A5<k
w:échéance	SQ7M
w:établie	A?Ef
w:était	59Dl
w:été	+09}
w:être	O@BW
w:über	/L<k
w:überweisen	W6+[
w:überweisung	Z5.U
w:überwiesen	6CKk
w:€	p.(H
w:₹	V>CP
w:⏎	]N+L`,
};
export const LETTER_TABLE: LearntTable = {
  scale: 0.0512,
  lines: `!	,;QTsH
! !	SISOe"
! $	e=O5V5
! .	WOV=<I
! a	A=]?VJ
! deinen	>=HXIW
! if	<KAA9i
! it's	IXa@@6
! our	??@?e?
! thank	_G?NEG
! the	WKOSD?
! to	fL;?:D
! tu	[IB6:[
! valid	D;a?V8
! we	XG0.^Q
! x	JG@BB_
! you're	@_FBAR
! your	RYPS;3
! £	X;TMH9
! €	[>VBD?
! ⏎	/EZDt?
$	~"[Oa"
$ $	gOR6J=
$ %	PXTRK>
$ .	pC?KR.
$ after	N<>E]N
$ and	bSZ01+
$ annual	DLEaS?
$ appli	WaHEK?
$ at	i>9=R4
$ before	STC@Y=
$ beginn	a<A:KQ
$ by	c3<TW0
$ cash	HB=^;T
$ come	j88K?8
$ cr	GFT[K:
$ day	bLDP>:
$ deposit	MBbJA7
$ down	jA99H?
$ due	?RYa=6
$ each	ZCE2d)
$ feb	X[EED=
$ fee	e@>JE<
$ for	Z>ZM??
$ from	[BTS>8
$ gets	mA>5A<
$ gst	POCVK@
$ has	Y/(e_.
$ in	T%G.bQ
$ interest	OG^CM=
$ is	j(a"8E
$ january	l=9<B6
$ left	;?N^G[
$ million	<@VEYV
$ month	5d@a@5
$ of	a=R9LD
$ off	3+>8s5
$ on	U-NdK"
$ or	GaFDV@
$ paid	FV3]>N
$ payable	LFc?G<
$ per	NU.KSM
$ plus	f9T9>9
$ receiv	QL<PKY
$ that	YB@XL?
$ this	K?VE[=
$ to	c#?V(Z
$ usd	AcNBOH
$ was	QH2S[.
$ which	BFb=W9
$ will	VLe232
$ with	S@aDH>
$ you	8JVdLE
$ ⏎	t1]KB(
%	>:AA~3
% $	P^I4?Q
% .	?_GQa6
% and	Wh9>=3
% apr	8>E@^W
% auf	A+6?n5
% from	@A_DIS
% gst	HMMjM=
% less	@>C?f>
% of	^HSX=,
% off	)12,~"
% on	Q;<<d:
% p	Il;8A9
% penalty	lEA8FA
% per	_;TCCG
% skonto	aGBE@F
% to	??FFbM
% vat	>L[TFO
% £	QJS=GW
% €	<=BV<f
. $	bCMIU5
. %	IGR<[N
. :	=HCOBd
. ab	1MQW?Z
. abernathy	PN?RDT
. accru	eGI@JF
. add	eBFCG@
. after	S_WDI+
. all	FGU^Y4
. allow	?FaAEJ
. already	Y=HBaA
. also	aJLKMA
. am	Tc;CH>
. amount	EVYWK=
. an	WPN<=V
. and	7YWQ^;
. any	9P4];[
. anyth	;eJGGH
. april	-L338o
. as	eV3MR4
. auf	bE5<GS
. august	>9@]D[
. auto	HhI@D9
. b	N@Z9B[
. balance	8YFcF=
. bank	aDQBJ>
. because	W;;aFR
. before	OG=E[Q
. bei	S@FCG[
. bhd	LMNaOE
. bis	dJ<VC3
. bitte	J0%NcU
. book	;[::aS
. box	M=^NKR
. brandt	HZL:=O
. bring	W+RL=a
. by	aP2W8<
. call	Bh97Y8
. can	RI6;?[
. cash	c;<6Z3
. castellano	E_ODF<
. check	X8R/@a
. chequ	aDGGGL
. claim	<CeJI<
. collect	:?O[FY
. com	FJMdKA
. come	@.JU,l
. could	u.154F
. credit	CCL^W>
. customer	EGECJd
. cut	eEDEBA
. daarna	JaW=A5
. damit	?]?YF8
. danach	Yd@2L(
. das	<[OS;L
. date	Y9OOGR
. de	8J1^9Z
. deadline	SA=PT?
. december	];U>T:
. der	H2HV;d
. deshkar	S:a>H<
. dezember	TLc"D@
. dial	8Q]:5R
. die	1NWaO8
. diese	QVSDE=
. dlamini	^?K<LJ
. do	9eANY9
. don't	/W^L6V
. due	fF@GI6
. e	bT;9@H
. early	SZ@IU@
. eine	;b<XI>
. either	5XGIGa
. el	ZN.V6O
. ends	ACGDf8
. enjoy	:=<eKV
. envelope	aLKLID
. er	>OA@D_
. es	=Q>bK:
. f	[cGMK9
. failure	9LADdF
. fast	F@KDEc
. februar	GAO;]Q
. fees	YAC[J=
. feldman	YDF?HX
. ferreira	BN?aFL
. fill	P?<EFc
. form	GaHKNE
. free	H9E_]G
. from	HY3K,b
. für	Q^MBH=
. get	XF:8UX
. give	3WBf:4
. go	HBE[@U
. god	>CCGcF
. good	<@P_U?
. gracia	J9@cA?
. half	iQ78D9
. hand	LX:DFW
. happy	8FaP;R
. have	OQ8@;^
. he	T<YQW.
. he'll	8=@[Da
. her	UC>GK_
. here's	f@M3U;
. het	Ta<=EL
. his	1Z7R?c
. i	UO2TTD
. i'd	dJAEC>
. i'll	G:a7:W
. i'm	HIk98+
. i've	:OLa6T
. ich	UAXJI;
. if	Ji6D9S
. ihr	HSIQX=
. ihre	KFT^E8
. il	FA62?k
. interest	ZRS:A6
. iqbal	@_HUH9
. is	e:RAD=
. it	8[E8+k
. it'll	T4^P2M
. it's	WY5@KO
. jalan	KMMiN6
. jan	LD;aR=
. januar	L)IB^W
. je	>KXb9/
. juli	=aO>GL
. k	PX>AKT
. keep	@=1Mab
. kindly	eW65?;
. kowalchuk	RJUYI.
. kowalczyk	NRX8?N
. kulkarni	=EXQMY
. la	CL(_;W
. landlord	;Y^EKD
. last	UE6MSR
. late	_CC@DN
. le	W2OU?S
. leave	E:V>:a
. les	7Q<aFV
. let	@>E0Rh
. lindqvist	YN=XE:
. look	KNb;I;
. los	^@FBJT
. m	R;PN?[
. mahnung	g?C;E@
. mai	2>7U[[
. mail	ba@8D8
. make	e_95</
. many	I]HFV:
. med	aV?IDA
. member	VTE<FQ
. merci	S=6a=3
. merry	BG<fD=
. miss	aXO3;G
. mr	U=@@Ea
. mrs	[9YN;=
. mulhearne	POUR@6
. my	Bg3@Y<
. märz	H[D/OS
. n	RCHZJ=
. name	@DLILd
. need	bDEE@N
. new	CL7dW,
. next	G4-o5D
. no	?H%oLQ
. nobody	:XCeE@
. non	6R<c>>
. not	FVU5TE
. noth	%LNjDD
. nous	XU=6DP
. november	TLWHP8
. number	bRP>A2
. ochoa	a9@=B]
. of	a1MNCT
. og	N=[?FN
. on	Fo'LC=
. once	CY?XEG
. one	>-7LlI
. only	9>Y@VY
. op	:_AWBH
. or	^FA>UI
. order	Aa:<^3
. other	Z?HJIY
. otherwise	d9EGGP
. our	ZI+BcB
. p	FXY3CP
. paid	E_BUE?
. para	AfCDH9
. passé	R^GBF>
. pay	r+,,_#
. pensez	BaICG>
. per	]?X=@<
. pick	8aVBL:
. please	DP8NBd
. pls	gQ=7D:
. pour	>cD:@O
. pric	HBLLaE
. pringle	QFBVa8
. r	b8RS?6
. rate	aFAHID
. receipt	>H@cMB
. receiv	@DS>K^
. registration	LZGEZ>
. renew	1{@/.)
. renewal	FbKDI@
. rent	JTH6I[
. reply	6LA<a[
. return	SD<CDd
. ring	IZN7OQ
. rs	dS4T;/
. s	UPPYF8
. same	R@P5D_
. sans	cS9)O6
. security	=[=_I=
. see	72;eRX
. send	5;:@ca
. september	AJA?Ka
. shall	CQe<F;
. she	<[?ZGO
. she's	QC?^D@
. should	abB;=,
. show	[dA9K6
. si	LY<8=U
. sie	23aX8Z
. since	6ON]EO
. skip	PFBaG@
. so	_.-MI]
. somebody	=DB[EY
. sorry	78aY4]
. st	[RM?MP
. stay	<g?ABA
. stock	Q7UGUQ
. student	LV>CHW
. sunday	;ZD?VN
. ta	SU>VA5
. take	JBSZ>P
. te	;C]SCW
. tell	@D2QNd
. term	<VJEXT
. text	Ia::[7
. thank	@'Ba,e
. that	>bOI^'
. that's	U=>_UF
. then	>cI@EN
. there's	+YY^EB
. thereafter	SY@BJF
. they	YNP83R
. they're	[ZCG>A
. this	7[QUJO
. thoma	<CIaKQ
. those	a^:<@2
. threlkeld	aT<FY;
. ticket	MA<[>X
. to	^V*%NT
. together	aKHJKE
. total	Q<WTE8
. travel	@_EHS>
. treasurer	aJ:Z:5
. u	K5.g=P
. under	[HMQA8
. unles	_W>EH=
. unpaid	kG:;A;
. unser	A7A]]A
. until	@THCa<
. update	N=A<cA
. use	Dn//DB
. uw	X:;SHY
. v	I6<_=N
. van	6:dAJY
. vat	OC7JTY
. verhoeven	NC]@DA
. visit	Ja?[@2
. vom	VB@YH?
. votre	<N7]=T
. vous	C@>fF=
. vroom	^VE>B=
. we	aMKZ2@
. we'd	P[<>=R
. we'll	@(ZSJd
. we're	C;LS*a
. we've	Z@7fU*
. wear	U6>B6a
. well	2QaP?K
. wenn	^U=:J9
. what's	Y[IED=
. wij	VA[);Z
. will	Y?YHEA
. wilt	:XC??[
. wir	a9JJR6
. with	aFCBGD
. without	Dd<;@U
. worth	EYEGW:
. would	fP:?B:
. year	?NLEM_
. yes	QVFDV@
. you	>?Ge1f
. you'll	3A_^6M
. you're	@ZLU<J
. you've	TbR#CE
. your	,PQvB9
. £	Y-M_=C
. €	PJX,];
. ⏎	^;RDE^
:	[IIF8b
: $	UHac'-
: %	F29@gP
: .	B)U'Mr
: :	78B_En
: a	IJBAIf
: all	6FWODa
: am	JE2_@X
: an	A^EVY8
: and	;=[HGZ
: approv	ASa=<B
: apr	QC@[IN
: april	3<eO?V
: ask	cMHBOA
: at	>EHGJc
: august	@UA?K]
: auto	E?JMMb
: between	@HQFI_
: bis	RJEU@O
: biscuit	aYD?H6
: c	CVF:Le
: cancell	=FBdLC
: car	?EF]HT
: cash	ALNCNb
: cashier	JNNaOD
: check	J>WVLH
: chf	KXTG@F
: claim	F]aDO:
: customer	PAJaJ=
: d	Eb9T=E
: date	>_FAJT
: days	_SL:=D
: de	a2?NEO
: dear	GW>^F;
: dec	]6M?3S
: december	JGY>UG
: del	NCc;@4
: dr	-6SLCi
: e	RFI@La
: er	;cKGMA
: es	NC;9Ke
: eur	G/:TFd
: euro	aZF:73
: expiry	OaONO?
: f	:NBRHa
: familie	VEU=GB
: feb	T?0BT[
: february	P2c%A]
: flat	<SYJKP
: free	I7@BbJ
: from	8eJ=GS
: full	JY:@CU
: gb	XYCCI<
: h	G9NYE[
: health	HaKaN5
: hi	aJN;8O
: home	aDFGMA
: honda	^@HBMR
: hr	?=bGIN
: hrs	MPH<Ca
: i	Q=H[HT
: if	L@G_GG
: in	aFAAJR
: inv	aOOGO@
: invoice	TCBaC@
: it	3@^MaG
: j	QNMR@H
: jan	VURHK5
: januari	M8QO[4
: january	=N[B>^
: jun	BJH=Kc
: june	:DBXJd
: kitchen	Fa[CC<
: ksh	XIAXG;
: kwh	R?C;L]
: l	_F<AEQ
: m	M[7Q?J
: main	]UNIN=
: male	M?ONNc
: mar	;CCMaW
: march	I?0P'k
: margaret	T]IEH>
: may	MG:L>a
: miss	U[@EKJ
: month	JWQ>FQ
: mr	GVNE5V
: mrs	a2GVSJ
: ms	N[8TAK
: mulhearne	V>UGHS
: must	aWNGH@
: n	YSR?GD
: nil	3UUbGB
: no	JKV>;[
: none	/D7_OZ
: noreen	KZ?XF@
: not	[UHHM@
: nov	8AOXJW
: november	8PU^IC
: oct	Va>IA@
: october	D9UKIb
: of	AbJCHF
: on	VO=<>X
: one	KHLS]>
: order	AGMHIb
: owner	JCVZ@G
: p	9Y@@Ba
: paid	<E>bKJ
: passport	AJD>Mb
: payment	hB=2CK
: personal	VXCQM@
: pm	=L9h2X
: post	=CAGZZ
: r	XKNV1@
: re	@EPdI;
: receipt	AEHdM=
: refund	;BaCMU
: remedio	LV@<CV
: rent	VHB]J?
: rm	EZLaM6
: rosalind	<b^@J6
: rs	UWZP9&
: s	aB;K@R
: see	hO=BF>
: send	^XFCK@
: shri	W>HRNR
: sipho	]:GGMX
: statement	4GD^Lc
: su	Z;@Ca=
: t	>bQVC@
: tan	aKQ?KM
: th	]aC@F9
: the	aRD9@K
: tidwell	ZNVBK9
: to	XMY4CJ
: total	UWMWO@
: tuesday	Y=BE:Y
: uhr	V7117f
: utc	;^H>DY
: visa	R?DTGP
: votre	;>9;aX
: w	LK@UOa
: warehouse	=XS@CR
: wash	J^DZ@4
: we	MSH;VR
: whitsun	RHSTM?
: with	I?B?Da
: x	a7>8@V
: your	Qq?AL)
: £	j"aT,-
: €	a"fY"1
: ⏎	DU@I5n
;	Y[>R-N
; after	SaSED9
; from	U]GCF@
; if	QeFHJ5
; it	@DiBB7
; otherwise	aU?HD7
; the	WXHa9%
; we	@KHGHb
; you	KKZSG>
; ⏎	?BSTK^
?	nA)"hM
? ?	aDINKC
? a	H@UJI[
? ask	dJCEE?
? call	Z0P-IY
? cancel	dM@?66
? i've	dHEEGD
? let	5a>DCU
? no	HY>Y^4
? reply	UM=aI7
? ring	P^AE?G
? switch	K]BA<T
? tell	K=CI@f
? thank	aJIBJD
? the	]UA=Q9
? then	J;D_@O
? we	X:D>]A
? we'll	XaF=J;
? we've	4d:@RR
? yes	8[EFZL
? you	aOA=EO
? your	BeHJA>
? ⏎	F5/,}H
a	CQ@K_U
a $	Z+VYQ/
a %	fAO:X3
a .	?b6G9Z
a :	M9@;Ag
a a	FTLeM>
a balance	aK>HKA
a battery	@ZILX@
a bill	'@WZLa
a bit	?SX:?a
a book	;OB]Z:
a brandt	bHBEIH
a busines	<Jc@GC
a c	TGYM5E
a call	Yc==:0
a car	VSY7C:
a card	e:4/6c
a case	::ACi=
a certificate	DAFEHd
a chara	TaP>B1
a check	PEj3K&
a cheque	SFi.7(
a claim	5h8O;D
a close	LgDJC8
a collection	jGABL?
a computer	=XHaJ;
a copy	NSa@D@
a courtesy	8H=YXR
a credit	8[XaB-
a current	?hJDH8
a day	RRZ.JG
a debt	hBEBJ;
a deposit	b;?D?S
a different	XX=BDN
a doctor	?P[JJO
a ee	H=K[LW
a es	PYNZN>
a few	QJ<VNQ
a fine	ROD>ZF
a finger	c8DVG8
a first	?F]DCU
a flight	>DCAaX
a form	<KZJKY
a fortnight	_U277N
a free	IL4Nc0
a fresh	5i8H@P
a friend	;IB]a7
a further	a^=8E;
a gap	WUKIH@
a gift	9K@Z@Z
a good	aAB@9W
a half	?TE@c9
a head	lG63R*
a house	i=EH;=
a iss	JcLLM8
a jalan	LNNdO>
a las	HIT97[
a late	XWEQF?
a licence	LbLAF?
a list	DG?KLc
a little	5DT=dO
a look	1a<ZOG
a m	CW4IIb
a medical	:aDaD>
a member	H@LVF[
a month	;aDUW7
a monthly	@YNLNV
a name	9BHIX^
a neighbour	?DaKIN
a new	Am8=<P
a nudge	@ZHHJS
a one	IVTWH=
a paid	NKE^B?
a partir	4SVVX8
a payment	^=:MBS
a penalty	eaA091
a penny	]UCJ@D
a personal	aE>?HJ
a photo	ID?CBe
a place	h67;3P
a plan	H[DFW>
a pleasure	EG>VI[
a prepayment	h>EC>>
a private	RXMNX?
a public	WZHII;
a quick	;iDR=:
a quiet	_DFHX<
a r	R=Y<FW
a refund	4F3daP
a register	V?IIKa
a renewal	>NE=L_
a request	4ME]N^
a return	[=Y?I:
a review	]WI;BA
a saving	F>II_L
a second	UGJ8aF
a security	BcKIJ?
a short	<KZEBX
a sign	Y@FE?X
a single	aTA<LA
a small	gR69E=
a statement	<F[KKY
a student	_?HDK[
a summon	aHJBJC
a table	PAC?WV
a tenner	E>@X_9
a van	W=?T>U
a very	NCH^C?
a vroom	Q;<MXR
a warrant	jB@7=K
a week	D@ZKKV
a year	"o@FRO
a £	XF]4X+
a été	.-Tg9U
a €	?Q9Ua:
a ⏎	GI8TBe
aa	9QXHCR
aad	F>GCEc
aadhaar	T9ADEc
aadhaar no	J?LJMa
aan	LYPG4K
aan de	Ia>QAC
aanslag	V>;[B=
ab	@Y%0[c
ab .	Ka@KP@
ab :	:WBCAW
ab dem	/R4PAb
ab uhr	?.4@Rg
ab €	;<@Ae?
ab ⏎	9aDCCS
abara	3J]:Ia
abbey	L;QCD_
abbiamo	V3=VCU
abbonamento	;_CUA7
abbuchung	i93Q>6
abernathy	XM=PDQ
abernathy ⏎	SH@SGV
abgebucht	G93VDe
abgebucht .	G93VDe
abgerechnet	b9QE@8
ablauf	:H<?Fd
able	R]L@N<
able to	S^L6O=
ablesung	S>Y9C@
abn	VBORH<
abn ⏎	VBORH<
abonar	^=0OZ4
abonnement	Hi)[-"
abonnement €	cE?<GH
abono	QXX885
about	"VKa<i
about $	>gJI@@
about any	D?HGDe
about april	S[><AP
about february	6=8g<X
about march	>AWCXW
about the	'5aS2g
about to	4]T@7S
about your	<jWH>0
about £	;NJPQZ
above	V["KUI
above the	^J7?TN
abrechnung	K3]N:H
abroad	4_Q=VH
abschlag	bACEJG
abschnitt	>HKKKa
abzug	j8N468
abzug bis	hB<:;A
ac	^A>EEW
acacia	;Y?9aG
academic	M2BCAe
academic year	S8EFFa
academy	YKTJ;G
academy trust	FBCLNa
academy ⏎	TCZQC>
acc	aL>RB9
accept	]+eW?:
accept .	VI]:KE
accept our	;?gDE>
accept that	=B][LA
accept this	?I@BaW
accept your	>7VfA:
accept £	hEBAE@
acceptance	B>X@]S
acces	Ya@3=L
accord	RKB?Ea
accordance	BANNNf
accordance with	D>NNNf
account	Z,bX0M
account .	DXIh%5
account :	J@XGCY
account activity	HHFCAa
account and	@?JQ]O
account at	=DGALd
account balance	@EA]K]
account band	IHJ^N?
account before	TS>9YB
account bill	]I;PL;
account by	MBz"."
account clos	EAPgG7
account for	VJ6Q>T
account from	Te6<88
account goes	iB<?KA
account holder	M=?9Ci
account is	D)>qR<
account jan	@Jd@M>
account name	E@AAIg
account no	YXA6EQ
account number	LE;3Im
account of	<:/a=b
account on	]&[JM<
account open	@B^BIR
account statement	;B>=Kn
account that	ANaDLA
account to	g<B?CD
account up	iDJ4I8
account we	<:XaNX
account with	a??@KS
account within	OEQ>MX
account £	jHF;C2
account ⏎	LCNF3a
accru	bCW5B=
accru daily	iI9IKD
acct	m:2Q<*
acct ⏎	TG<^E:
achebe	MQNV;L
achebe ⏎	TC?UEY
achetée	6^76[6
achieng	a?:DUH
achterberg	N[IOY7
achterberg ⏎	PWRRJ@
acknowledgement	;H@^J]
acknowledgement ⏎	9KBaK[
acorn	S7?V;T
acorn nursery	I>7[DW
acquitter	fEBAEE
acre	Zb=?G<
acros	U>AG[E
act .	I?IINb
act for	?ADC]Z
action	K5UUMV
action is	8A?_HZ
action need	:C[aJ7
action ⏎	BCQ?Mb
active	8k@C@B
activity	R<=LSY
activity ⏎	;GERAa
actual	aBV4GK
ad	<CFbOQ
add	wI)1T5
add $	hDD?G?
add a	??HKd@
add it	jD:IJ<
add ⏎	FaLHME
added	a?SF;I
added .	dHL>LJ
added for	?TbKMG
added to	gCS6EA
added £	BGC@La
addition	@OCLMd
additional	aL9@ER
addres	7e@=I^
adds	YABT@Q
adebayo	<OAXIW
adeleke	QW>YD:
adeyemi	<LUULR
adj	PMLfM<
adj ⏎	JMNbNA
adjust	45Sd;T
adjust .	HA]7FU
adjustment	ABJgKL
adjustment :	AOMaOI
adjustment ⏎	CNJeNJ
adm	NIK_M@
admin	Z=OTD:
admin fee	YFX<IH
administration	?<;@Yh
administrator	O@aTG6
administrator ⏎	<EaYN?
admission	H.<RRa
admission :	GENFOb
admission of	SEEYK?
admit	Ga?B?I
admitt	H9>Y@[
adomeit	:aa;G8
adomeit ⏎	:aa;G8
adoption	F>JZKV
adult	IaECHI
adult education	KFZHV@
adult ⏎	<YB=RR
advance	aAXM3:
advance of	]GNAH<
advance ⏎	aFGFGC
adverse	JALKOb
advice	+Sp69D
advice ⏎	%Os/>D
adviser	@VFXX?
ae	8N>aAW
ae ⏎	=QFWGW
aes	LNOaOD
af	RS2c81
af op	=eCLE6
affair	DKDBEc
affect	2>9CCo
affect .	:8;DGj
afraid	M^YEH8
afraid .	PQ[FI?
afresh	CcHLIB
afresh .	DaJMIE
african	POW?LJ
african revenue	SEX@NI
after	co3(M4
after .	M[*ENV
after all	A:BWKc
after and	bXI@B@
after april	RL9=>a
after days	A@^KKO
after december	^OT;S/
after deduction	JEaJE@
after due	fF?;K@
after feb	IY?]D=
after february	L_:;UB
after it	cICAKB
after january	LH87h+
after march	Fd8RV6
after midnight	EAKGKc
after pm	@BCZGR
after that	Us;-D4
after this	]V;9TB
after which	SaDGI=
after year	=YEGYQ
after your	UUT7<I
after ⏎	G_:UV&
afternoon	IW42:a
afternoon tea	@]@;?T
afterward	BT86J]
afterward .	N?==?g
afvalstoffenheff	OB=^F@
ag	QBIS6Y
ag ⏎	VI?T<P
again	JS>U3a
again .	EjUN?3
again because	SDYEL=
again before	KcCBJF
again by	5?JUDb
again from	7985Nl
again in	I6KHKg
again on	W/?;Ij
again ⏎	BIGeJR
against the	9[CCK_
against you	dFCDJ@
age	8C@MQi
aged	a<K?CH
agence	FQTRW:
agence immobilière	WYI?KC
agency	DJRJ6_
agency .	a@BTL>
agency ⏎	ESUT8F
agent	@XMGb6
agm	aIH86P
agm on	[VFEA@
ago	GeFF:D
agre	WCc=.D
agre .	7QCYIZ
agre by	AHaMMB
agre on	a;V<ER
agre the	]DQ?JA
agre to	;]OSHP
agre with	f@HAF9
agre ⏎	=CdIGD
agree	a5R5NU
agree :	BEaFKH
agreement	?f9T)Y
agreement and	AHNLOc
agreement come	AdKMM>
agreement is	<UB_II
agreement made	>GCYIa
agreement no	9V=:Cb
agreement sign	<KHDCb
agreement will	U>F[MI
agreement with	CEONOa
agreement ⏎	?]4J9c
agriculture	<Oa>KO
agua	=BZXHI
ahead	PF>RAY
ahead .	5SNZET
ahead of	W7:MC[
ahead which	aJHJI@
ahmed	?]HHZ4
ai	L6B_FN
aid	GW<V:V
aid :	EILaKG
aid at	FlHGA3
aids	?aHEW:
air	IV8WFQ
air zone	V=?ZEA
aircon	aW<BH@
aircon servic	aW<BH@
airlin	NTT@IR
airport	:FV_GK
aisha	X>9ZGV
ak	NGGaJR
akela	_I<=<Q
aktenzeichen	A@9bIR
al	HPS.QX
al de	J4V.aL
al ⏎	I?[HJT
alarm	IH.J4f
alarm ⏎	QPBB@[
alder	TOAB?[
aldou	_UN>AC
alejandro	@>BC@b
alf	DX<bB6
alignment	[?FCUE
all	4CHaSX
all .	CFMH5c
all at	NIV^=1
all in	cKJCJ?
all member	D<;TDa
all of	P.WQEW
all on	S?JFKa
all paid	6:Za@F
all right	aJHFMC
all set	@:>GDd
all sort	>AaPJE
all staff	6[_=AH
all your	JM3aS:
alla	3N;XBa
alle	;G@>Ii
alle gute	::^>Ea
allen	aEDUI@
allergi	L>HDCd
allgemeine	@9>YH_
allocation	BFaEIB
allotment	TV.Y;L
allotment association	IKH]J?
allotment society	=aESFK
allow	:d[B2J
allow until	??h9B;
allowance	BJt=;#
allowance .	EaKGKA
allowance £	>LX[NE
allowance ⏎	V>]CG=
almendro	P:<?Da
almendro ⏎	Q=>BEa
almost	Sa8R?7
along	XbX3H-
along with	J]a:F:
alpina	TS9BGS
alpina krankenkasse	TS9BGS
alquiler	MY=QCN
already	B9YLR^
already .	=dICV;
already paid	SXX:?E
als	QF4/Re
also	s@HK34
also bis	h:AEFB
alte	NRY@H?
alter	>Q>UFa
alter saldo	GEFDJa
alto	OEHH>]
altogether	g=G>CF
altogether .	h>H?D>
altri	8J=T@Z
alway	PF:K8_
alway .	U7BJBa
am	DORG9a
am .	VRID@M
am and	;D=BBk
am auf	;EdFJC
am bei	?TG]KD
am fällig	UY?HG@
am in	;:?FGh
am on	FZ5Q9X
am pleas	>9VQK_
am pm	OVaBC5
am seine	DdF?L<
am to	;8F9Gp
am um	ZQN4>H
am von	L;1_TG
am wurde	UB6aJ>
am ⏎	IY9D3W
ama	HFJFKb
amalgamat	U:6^7M
ambulance	aK?PG9
amende	bFGCED
amende minorée	bFGCED
america ⏎	KaNLL@
amount	b:^V<6
amount $	]WR99C
amount :	@AW^BL
amount by	kAU6<5
amount due	mR;FC0
amount from	>G^FKN
amount is	O?WaJ8
amount payable	W@P[I2
amount receiv	1F;oI<
amount rm	HLMiLA
amount rs	ZSKNE7
amount tax	LNNhN?
amount to	S=M?G^
amount will	>FYaGH
amount you	IV6aJB
amount £	49[Z>X
amount ⏎	aA[9CM
amt	[=SJR2
amt für	K@^BEA
amt ⏎	HMNhM;
amtsgericht	a?;U<?
an	AoI7HM
an .	LkNH-1
an additional	_LALD?
an appeal	aF<LJV
an appointment	@WHFEX
an den	7;X[HS
an der	WQ6X@E
an die	K4M73d
an empty	bU>?@=
an end	@^HS1L
an engineer	AXCG=W
an entry	J>NNNc
an envelope	[P[EH6
an extension	[ZIGK>
an extra	6_[BU6
an hour	8EX:]S
an ihrem	<^X=G<
an inspection	BgJLG;
an interviewer	>@DI>e
an invoice	W=?[Z8
an offence	FeDDAB
analysi	A@]EMV
anchor	>EG_GT
and	FN:HZa
and $	M@bCHB
and %	AWIG^>
and .	N0VM9Z
and a	M;DLZW
and after	BYDLa=
and again	P=@bA:
and all	I7SaAU
and am	?HADEd
and an	@gHIC=
and april	_<<4UQ
and back	RB@PZ?
and be	>ODCDa
and benefit	=DP?Gd
and between	G@OOOd
and bring	CXN@BX
and can	XE@BOX
and collect	<EEZMW
and come	WI6U;Q
and complete	B?LDLd
and confidential	EaEGJE
and content	BSJ[P=
and cost	E>ZTBW
and december	M:OO8^
and don't	T9BXT;
and e	GaLHLA
and each	bJ<CLM
and email	LJNaJ@
and ends	AaHXJ8
and expir	@GFHIa
and february	"D2Uc_
and for	B>GXIa
and from	BdMJKC
and get	>;0AmE
and go	YDD[I;
and have	[SB6OK
and help	C[=GZB
and i	]N[;?5
and i'd	LZX>F>
and i'll	G>g2Y7
and i'm	iL?DD7
and if	aCB[>9
and includ	Wb32K=
and insurance	:RBDXW
and interest	^a;>E>
and is	d:S/3[
and it	XNS;QE
and it'll	INS@^6
and it's	O]R=H7
and jan	WD<A^<
and january	H/N:Rb
and july	7TC[NT
and keep	RAB>^A
and last	HZC=KT
and let	9^ULLP
and look	X=DH[K
and mail	GaC=HN
and march	33)XRo
and may	[F>@]H
and money	aGIFW?
and month	_@GCJV
and mr	eW38?=
and must	=OZJ[9
and my	@[CDYF
and need	Z439>i
and never	_TC>KG
and no	IX1RHL
and nobody	R??RaA
and not	Ra5::W
and noth	P@VRAT
and november	Z6S>BQ
and on	DG]<FT
and only	S;ZBF[
and open	>?E<Bj
and other	CBJKMf
and our	aCA7KV
and out	?RHHXS
and paid	>?8iEB
and pay	]I-,a@
and payment	aXGE?H
and phone	@cDEAL
and place	J>NNNc
and post	U@DJA^
and re	N;C<YX
and reopen	AICHKb
and return	DH;ADm
and save	?EGDd>
and say	;aDXA>
and send	,Y3T4a
and should	+7pQ7?
and sister	ZDFA?Z
and so	XaQN<+
and stop	[;FU>S
and take	:Zb@R4
and tell	6FV=>d
and that	MI@Q@]
and that's	;eRX?3
and then	6f3T0X
and there'll	>MDEXU
and there's	:6>UUd
and turn	GDG^T?
and two	E]FaH:
and was	a@8PMY
and water	K>GE?a
and we	WaTNC'
and we'd	Y[B=L9
and we'll	M7C(xE
and we're	?CXAF^
and we've	TR>P>P
and will	+B[aPV
and with	AfIIH<
and without	@IJIL_
and would	e;RII:
and you	US;YF?
and you'd	?a;?>Y
and you'll	BR>1Ed
and you're	<__7;D
and your	H_2XBK
and £	iJR0@9
and ⏎	]G<O?X
andernfall	a]=A?9
ane	?VDIAX
angabe	ZAA@IQ
angebot	3K9:bY
angekommen	LUX>G>
angekommen .	LUX>G>
angel	[=HCC[
angel brown	ECMKMa
anil	TX<P?M
animal	Te8-4I
animal servic	<cIDD@
anke	NaV&5R
anke brandt	A[C=?[
anneli	a[<>:K
anneli !	UWA<@V
anneli your	QPD=Ga
anneli ⏎	L[PT7E
annika	Ra7&0]
annika brandt	Y=AFJY
announc	P;FDUW
announc on	X>IHCU
annual	GZ&R?a
annual assessment	eIBDK>
annual benefit	CE@GLd
annual fee	e57SW6
annual general	<GFMJf
annual leave	@]aHL:
annual meet	Q=>@B]
annual multi	DdKJE<
annual pass	EeFD<?
annual percentage	>JNLOc
annual rate	XJJYP>
annual service	VEGXJ>
annual statement	4C:7Fn
annual travel	:GICVa
annuelle	OaECF9
annulée	/6>p;3
another	Hl7U;9
another $	g>D?B<
another one	=LBdE9
another plan	AcHIEC
another twelve	BbKKL>
another year	G[<S7M
ans	8f@DV5
anselm	YVS@?5
answer	B5E7Ri
answer by	9D]HIX
answer to	BBFIEa
ante	QOW"IF
ante de	[XHDL9
ante del	FIX"NL
anteil	X;KUC8
anti	:^FC^C
antonia	<SIFI[
antrag	1SaG:L
antrag auf	9dPTB0
anual	Z=GMJQ
any	9E:KnP
any branch	sF>*@/
any city	ALIHOa
any error	=GA>?h
any further	U=IEKa
any liability	KHaNOC
any longer	>a>_G>
any more	;B8a@a
any payment	8EWZLS
any paypoint	f>ICJA
any post	P^H9IH
any repair	GaJJC>
any service	KbMGL@
any stand	ABEdI?
any time	UC)PYP
anybody	CeA89W
anyone	M8@BdO
anyone .	<FTX[@
anyone who	L5E?ZW
anyth	GAQaAO
anyth .	?+NbBa
anyth and	E?ZBM]
anytime	KG?^DJ
anywhere	=_FCQM
ao	G<KVI^
apartment	FW?<VR
apartment ⏎	PaA=BO
apologi	9CbREM
app .	QKa0@N
app and	@JHNG_
app before	AdIHG?
app or	[ZLBK@
app store	@AGcM>
appartement	NAB^B=
appartient	XZGJJ;
appartient de	XZGJJ;
appeal	>7"mNX
appeal .	EE@JaV
appear	U03W:a
appear on	Z99]C5
appearance	>ICbJE
appel	eHA:FA
appel de	aJE@IF
appli	Ba9VY>
appli .	SH/?]P
appli after	DcCHJA
appli to	FZ@N]7
applianc	AT?<WT
applianc ⏎	8DF@Yb
appliance	8d>[F5
applicant	)?U5Lq
applicant :	2E]1;i
application	CWH?F^
application for	hI5GFB
application ful	A<CFHf
application ⏎	OP7?>a
apply	AeD@[E
apply .	4C@TbS
apply for	ZgV03.
apply from	FXJJ^=
apply to	@LEIFb
appoint	ACKKJc
appoint my	ACKKJc
appointment	2<(+Ux
appointment .	=?AEBg
appointment ⏎	A>HHFg
approv	8Ct>R4
approv $	<CdAC>
approv .	37[DZ_
approv :	XFW?JD
approv by	YEVGG@
approv on	@Oa?KO
approv ⏎	3GlQ59
approval	K[R8WM
apr	J>DCV_
apr $	VHSOH=
apr .	*HXK@a
apr jun	]HEPI@
apr ⏎	YU3QS=
april	3XIF:k
april $	G@TaLH
april .	4[TP4W
april ;	a;@CYG
april and	M:,ZaP
april as	=bBXL9
april at	?EKKMc
april but	M;GCGd
april if	I?JGUX
april in	<L?9Wa
april to	:@X5W_
april you	DbJKKC
april your	Q=M:E_
april £	Q@MFGZ
april ⏎	6RZ3<a
aprile	W7;RDP
aprile ⏎	a>ATG7
aprobó	aGDDIC
aprè	R_7S:-
aprè le	8kA?D6
apt	]];UF;
apt c	T^HDJ<
apt ⏎	Y@AXJM
ar	F8JQJb
ara	JaKTJ:
arbeitsprei	RW@BFP
arcade	=Ka?]A
are	ULF;Ea
are .	R5P:Aa
are a	B:@@^_
are about	AMFG?^
are asked	_Z=HK>
are at	6[CETX
are available	aLKPO>
are below	dLF@G?
are chang	>V=<G^
are coming	ABGJKc
are days	cGECHE
are due	C/R/3i
are entitl	6X]DJW
are free	1T?9Cd
are given	[S?EEK
are giving	6TCVGT
are going	9WGHb8
are hereby	[?H@JS
are in	H:a]C<
are includ	OSJLY?
are no	2Z5a6O
are not	KRN]=H
are now	aECJIN
are on	V33U?a
are only	=B?DY^
are out	WaHIJ>
are paid	TA9SAU
are payable	^<S9=I
are pleas	5TaEIS
are protect	?aBBDU
are ready	W<6V8Z
are request	]OG8JM
are requir	STX9CG
are return	XL<ZE=
are send	58d>YG
are still	<PL_Y/
are struck	b?IGHE
are the	9?aCJa
are to	HJf8BA
are unable	DaHFLG
are up	PkJDG4
are very	>GaJ]A
are wait	:Z>CK[
are welcome	a>FEEX
are you	2QEBbI
are your	UK:TFU
are £	cB2XQ4
area	7LO2]a
area ⏎	H@LLH_
aren't	GcDC=J
around	4POVLV
around february	B?[XGJ
around january	?FNYKV
arr	=<CaGT
arrang	bB7HHW
arrange	=a???T
arrear	k"YY4"
arrear of	?CMdJ@
arrear will	]KVEL:
arrear £	XGZ@I>
arrear ⏎	bHCGMA
arreglar	aGDDIC
arreglar el	aGDDIC
arrest	F?HFZY
arriv	?@oI%K
arriv by	_FT@KE
arriv on	BLaN9P
arrival	<:]4Eb
arrive	IS[:OE
arrive by	S7c=@2
arrive à	9b?6@Q
arrivée	=WDAZI
art	MO==A[
as	Q>C_:^
as :	XWREK?
as a	I=RaJO
as agre	aLL4?L
as at	A728>q
as before	T3:aCQ
as far	?gKJG=
as follow	S8^LNN
as from	:ZAZHE
as is	DFIC@c
as it	S6a6=X
as long	HP=:9c
as much	?_IGET
as normal	=:@@Jj
as of	SF9aRJ
as on	?BEYKY
as one	FDHHa>
as per	YX5V>A
as proof	CPGaN?
as request	M68kG:
as soon	QRGKZ=
as the	_HU9Z5
as they	>PCEHa
as this	bB?TE;
as to	;aGHMQ
as usual	K:XE@a
as we	OUQ1@Q
as well	K<d5ZA
as you	&IR^PX
as you've	JCAbD:
as your	@]HGFS
as ⏎	=X>BGa
ascensor	a@5WC2
ascensor .	aGDDIC
ashdown	>aT<DR
aside	L7UUTK
ask	eQO5=F
ask again	;U9dI=
ask for	oKF)H8
ask the	G[[EH;
ask us	W=N:?X
ask you	ISR?HU
asked	J43o(a
asked for	D+Je7Z
asked to	Ta4^B0
asked us	X16W@Z
asked you	;J>fLE
asking	<F=f5U
asking for	>HEd;M
asks	Jg?C;E
asks for	NcGII;
assess	_?HFGQ
assessment	a-HICQ
assessment :	S;ETFY
assessment on	=HLYKU
assessment original	OKH[N>
assessment statement	[KI9HO
assessment year	;CXPKX
assessment ⏎	fEOLD8
assessor	?=X?Q_
assessor's	PHaHL@
assignment	>dR=C9
assistance .	?PLCOa
assistance ⏎	U^GMK@
association	a?KUP6
association ⏎	WLPY9.
assur	?aFXCB
assur :	WKFXM?
assur shorthold	?aJKMD
assuranc	STEWG<
at	II<<Vk
at $	MXIZO0
at %	^RPEO9
at .	K942=p
at :	RG-CDf
at a	][I=O8
at again	:RW=EW
at all	JC>XKW
at am	BF.5Dm
at any	VR0IWD
at december	@U<@?c
at every	BYIJ[;
at h	^HB?DP
at half	@NTIXM
at home	O:;APa
at it	ZFU=FL
at least	LXA;LS
at midnight	-d;O[8
at milner	>NB[FU
at mine	9DFHFg
at no	N3:?iN
at noon	SO<LYF
at number	A@FJaM
at on	HD>DEa
at once	N>aRB:
at our	BZU4YC
at pm	D/1OAi
at present	2j<aA>
at public	gCF@L@
at reception	Z[E=V4
at six	A>aGTI
at the	]BT;HR
at this	=:JGbN
at train	5>TeE5
at with	>ED@Jf
at work	<nVC<.
at you	aY@CJB
at your	E]VF,R
at £	HW=IGX
at ⏎	G2BMCl
ate	ABHKCc
atención	?eB?G?
atla	LCZ_93
atlanta	=JUH]K
atm	5BDAIj
attach	_SKK;3
attach .	kG/C?3
attend	D<PHHb
attend .	>FEYKX
attendance	D7?FEh
attendance ⏎	IBHKKa
attention	6R?Ah=
attention :	@CDIcB
attestation	>CZ=E]
attorney	RJ;OXP
attract	iD729G
attract a	jDD;B<
au	N=X<[H
au delà	aSEBC@
au décembre	W@]3AG
au février	58;5]a
au guichet	[XABC?
au janvier	i9;FY1
au lieu	;DEB]X
au novembre	SG[?GB
au plus	YHX"HG
au ⏎	RQ?;@T
aubrac	[XF@I=
auch	OP@=BZ
auction	PNS5ZB
auction on	R>X<ER
aucune	@0X^<T
aucune démarche	K1ZT>V
aud	@ZSXB:
audition	XBEC@Y
auf	89o6a>
auf das	];X8B5
auf dem	gFE72H
auf ihr	.@r7?<
auf ihrem	3BhDEJ
auf verlängerung	@eFHF9
auf ⏎	S>[=H@
aufenthaltserlaubni	@eFHF9
auftrag	AQ:XDT
aug	EW5:8_
aug ⏎	Nb<IAD
august	DFFU*e
august .	FCOQ7^
august and	]GX=C1
august at	@EONOa
august to	J_NLP@
august ⏎	CR5C@e
aunt	6XV78[
auntie	Ya8P99
aura	Y;BRBQ
aura lieu	Y;BRBQ
aurora	F<A<Zd
aus	M^A2SH
aus .	2bO?@S
aus der	hB>@B:
ausbildungsförderung	K@^BEA
ausbildungsförderung ⏎	K@^BEA
ausgestellt	<j<F>9
ausgleich	bDCGIA
ausländerbehörde	BbHJH<
australia	5SU;a?
australia ⏎	@L]JJO
austritt	8UCUDR
auswei	VS77;U
auszahlung	#5v*V5
auszug	==SGMa
auth	FKJdI@
auth code	HKNaKC
author	8C_@SV
authoris	6f@NDM
authority	>gNCAG
authority for	AfIBI<
authority ⏎	[OV>F?
authoriz by	GDMIOa
auto	XZ"b;7
auto insurance	JgONO:
auto loan	a?8MDJ
auto policy	dHC<N@
auto renew	NP=T6P
auto renewal	LB?d=6
autohau	0a._4G
automatic	>U<XNL
automatic renewal	:WD:BX
automatically	N@T[=N
automatically .	1W:VDX
automatically on	Q:GcH:
automatiquement	<F[5B[
automatisch	aK58Z4
automatische	a6=U@L
automatische incasso	a6=U@L
automobile	IaMKK<
autopay	g7+J4U
autopay mandate	9U=SEX
autorité	LANLMa
autumn	8RYV:S
autumn .	:SXDCX
aux	53H[M^
available	aLF>TD
available .	aGGINJ
avant	?OEDQZ
avant cette	BeICJ<
avanza	@[VJLG
ave	KMJ6Fc
ave ⏎	P>JBJf
avec	<WPQ7R
avec le	KZF<FS
avenue	CR;MQW
average	;[O;<_
avez	NM@V>S
avg	aNKBNH
avis	kF0"4S
avis aux	>HHEBb
avis d'échéance	aTB5F;
avis de	q=?6@5
avise	85CEEk
avise ante	85CEEk
aviso	;8BC]^
avoid	[P3(_A
avoid a	RDG>aA
avoid being	?aNHCM
avoid disconnection	dJJDGE
avoid return	HADDc@
avoir	<AAeGB
avon	B5SO>b
avon bien	C=YVHT
avril	JbT3;B
avril .	JbT3;B
award	%?vGFI
award a	=IaHKK
award of	T=?C?_
award you	4BaXCH
award ⏎	;CcQLD
away	XR3@TG
away .	QMK;DV
away for	[?EIZ@
away from	fF<DJC
away on	YaEC@8
away with	AG>DW]
axis	CZJ=LW
axs	aSI8IC
aydın	PE;^G=
aydın ⏎	PE;^G=
ayuntamiento	V[T9=4
ayuntamiento de	V[T9=4
az	T[HYL<
b	K]>B4_
b $	gE?@I7
b :	AJ888b
b b	DaIFX9
b f	CP;VFZ
b from	CHHMNb
b is	TNZ@F;
b on	;aHJJO
b v	:AaAEM
b ⏎	GP9Y@Z
ba	?XC9Bd
baby	LPO+G[
baby is	QH<?AZ
bachelor	FDJKMa
back	4AcEK^
back !	MJ8ZT<
back .	9UWNOM
back and	:PKQUY
back at	>R_[@0
back by	VMS)MM
back door	J;@HZT
back for	MaQ<K?
back from	7WA>]J
back in	UOF:7Z
back into	QRZCA;
back january	]DO?=Q
back of	O5T:@e
back on	<9gD0_
back pain	L=LLNd
back so	8ZC^EG
back the	BBh<<G
back to	8Qr;(O
back with	DUV?:W
back your	R@=aIU
back £	c:JT=2
bacon	=U_HE>
bacs	9=h<HT
bad	6R2X_F
badge	:cH]K6
badge .	@aDFY9
badge is	=9WaGU
bag	2XQZTE
bag .	<SF^=P
bag ⏎	AGYE[?
baggage	9;Y;Na
bags	AB18Te
bags are	?DHA?d
bail	MOC9H^
bailiff	bXE<CA
baja	8IAW8Z
bake	;>BC=g
bakery	UVIHX9
baking	=<?GDf
bakker	YN:=CS
bakker ⏎	=UCEIZ
bal	EaP9>>
bal .	U[@CF>
balanc	c@23QP
balanc payment	]M6;IR
balance	KA.s-J
balance $	K1K^9T
balance .	IILa3M
balance :	8_Jb9@
balance after	aFE=IL
balance at	>VJFC]
balance brought	NH_JJ:
balance by	UGA^I9
balance carri	@FJCHa
balance due	t?3;@B
balance in	H?DRG^
balance is	k1EWA,
balance nil	<EDfM;
balance of	QP?VS9
balance on	2F/a<c
balance owing	eLF@M@
balance £	H4GW<]
balance ⏎	86/[Ei
balcony	^?E?_6
balie	>e>?E:
ball	[=GNEX
ballarat	APA@^F
balloon	MV;?[7
ballot	>568=p
banco	h>9.FV
band	Y9BTPF
bandar	HKMiKA
bank	R?dHI@
bank .	EXOX:C
bank :	M[Y=@5
bank account	S?aTC9
bank ag	?>CAKf
bank by	:=q8>F
bank card	;QF@YV
bank credit	VL?UN=
bank detail	V:f;>0
bank has	WVJ>NO
bank holiday	E?a=FP
bank ltd	QAQ@K[
bank on	j3FRA2
bank or	JALLNb
bank said	bFEFLB
bank statement	@>QEBc
bank terrace	XS>AY:
bank transfer	TI^LA.
bank will	^958c3
bank within	=DQ]E>
bank ⏎	"[IOa_
banksia	>BJhA<
baobab	YQO>B;
bar	ROBaE1
baraka	bJDJJC
barbecue	RHZIK@
bare	V>:CWQ
barn	VZ24^5
barnaby	9QcFH?
barrier	S^E=<L
base	U?W7JM
base rate	aGAINI
basic	7Qs+=E
basic pay	BFaGKA
basic salary	IGdLN<
basin	Ga@ZH8
bastien	S_A:9:
batch	O:W?ST
batch ⏎	>E_FKO
batteri	JfB;:H
battery	VW;4YH
bay	XC:P7Z
bay ⏎	C?EWH[
baz	a@:JR=
bd	;6ESGf
be $	6I:XG]
be a	DcEC>Q
be able	L]@:SG
be added	BIcDJA
be allow	<^@?HX
be announc	T<FFUQ
be appli	@aIYL>
be asked	WN<NCV
be at	>6Y77i
be auction	Y[DDF>
be back	P7X;:a
be bill	UU4K=R
be block	N==a^<
be cancell	jN51H8
be carri	>X?ADZ
be charg	aa#S5D
be claim	_a?BJ@
be clear	hEB@F?
be clos	A=7RBe
be collect	T/VT9V
be cover	ZPMML?
be credit	3+kE9Q
be cut	bGEHHA
be debit	[60fE5
be delet	7gD>W=
be deliver	1KM0]a
be disconnect	LNA_D8
be driv	@eLJHC
be empty	6nDB@1
be extend	BcGLMA
be given	TZQ9N;
be grateful	m<>AH:
be had	?GEId9
be hand	XE@4;_
be held	U?;DR[
be here	]>;BIW
be in	V?U<DV
be includ	:FdHKC
be issu	H8aTBJ
be kept	NF=[AX
be left	aNDGJ>
be levi	FABDJd
be limit	DaLLMB
be lodg	pCB9>4
be look	W^EJJ9
be made	@KfS>A
be mail	G0aV>N
be no	0LX=;e
be oblig	f@=FGA
be off	6K;=;k
be offer	OgA?E4
be on	,RSNUX
be out	8g>A@J
be paid	O%z;A%
be pick	@?VEFa
be post	;AbaA8
be present	@FaZG<
be put	_GT(Z2
be read	RRB[M>
be ready	SR@YL=
be receiv	a=DIY;
be refund	.7hTCI
be releas	C;aRCS
be remitt	V=YDF?
be renew	CA5W8a
be replac	?ODFF_
be return	?a_8HL
be seen	:LaJNQ
be sent	W9a1CK
be settl	^?AAa>
be shut	;<CAGi
be sold	VAE?]=
be suspend	TF=B^:
be switch	LOF@JY
be taken	XC"e>P
be there	8:^=D^
be uninsur	?QJGKY
be used	-g6;FR
be valid	JaMNJD
be with	R(^H4S
be withheld	cGAAL=
be your	SbA=@@
be £	J@7YVV
be ⏎	<I]VJQ
beach	_V:49O
beacon	/O;W?_
beagle	QPH6KZ
bean	3M3;Uc
beantragen	?XBCAW
beantragen sie	DaHFK=
bear	Q@3:aW
bear the	H:=JZ[
beatrix	GSXC@P
beatriz	Rd8XC/
beaver	ZI=RFA
beaver valley	ZI=RFA
because	I[_Y@&
because of	5Se/SD
because the	^V5R>6
because you	;4UkGJ
because your	K^]8E3
bed	aS???O
bedankt	?7BUFa
bedankt voor	?7BUFa
bedrag	^1dP0"
bedrag staat	5Ch<HC
bedrag uiterlijk	j?4;G?
bedroom	QM=SZ9
beds	?W>?Y;
bee	KOFV@U
been	APHiN<
been a	6OJPRW
been accept	PI_;JE
been award	6>lAG;
been cancell	:=EjG<
been due	9ABgG>
been forgiven	@GHbKC
been grant	=cU<K>
been in	cEGFC?
been inform	GBHLNa
been made	a@@JCP
been on	V^KML=
been paid	^,PR8I
been paying	@gFF??
been receiv	g?9;[1
been remov	AK@aNF
been renew	QM=L?Y
been select	<D?EgB
been sold	6@jAJ>
been taken	=GUTIY
been told	=K8SE^
been withdrawn	;DTbI7
been written	SIIaN9
been your	OeC:>:
beendet	=V<^I8
bees	IFW<FV
before	lV8-k(
before .	K*JePR
before and	66<fa5
before april	SL7>@d
before christma	PGVHV=
before dec	KE[=WB
before december	VU88NP
before feb	KS>B^E
before february	S<Q(k<
before i	n:@:9;
before it	DW=XX0
before jan	U>R<WM
before january	X'N=g=
before june	BcEACD
before march	>[I8b/
before me	F@NMLa
before midnight	5UARc9
before or	RS>C8X
before send	dM?IKA
before september	D^YJL<
before tax	9Z[AFP
before that	*~96:4
before the	fU,6V3
before then	cb*%3G
before they	X[@JEB
before this	=[BYGJ
before to	O>>AXW
before we	W;ZGO;
before you	eCDM:K
before your	X?G]H>
before ⏎	X[80Y:
beforehand	Tb011R
beforehand .	VR9@AV
befristet	>aBFGQ
began	AW9X=U
began on	:BHDFe
begin	S9OAJ]
begin .	Z;[2DI
begin february	gD=@<F
begin on	1FM8dV
begin ⏎	?QTGDZ
beginn	dA=03[
beginn balance	3C=AKm
beginn february	f<?;KG
beginn with	dC@>FD
beginner	JWO:DR
begleichen	m87;<7
beglichen	;:AgIB
beglichen .	;:AgIB
begun	7QBdFA
behandlung	fBACH@
behind	hB@>QJ
behind .	l=D8F=
behind the	3@OW^U
bei	Z2HGQU
bei .	[NJ;HN
bei allen	cGGJK>
bei der	D1aQ>J
bei mir	_A:CGT
bei uns	RS@Z8D
beim	Wa4GDC
being	MaY@=C
beitrag	]@%S:T
beitrag €	LB;aFS
beitragsnummer	^>6XB6
beitragsnummer ⏎	^>6XB6
beitragsrechnung	bB=>DJ
beitragsservice	^>6XB6
beitragsservice rundfunk	WB8[D:
beiträge	AG>eG7
bel	@[CUAG
believe	DaMKJE
bell	MUFJ3Y
bell ⏎	?aCHMP
bellerive	L^EPF?
bellwood	;Z_JHA
bellwood ⏎	=TaKJE
belong	_:RTFC
belong to	];SUFE
belonging	I_KLJ?
below	P8BAa[
below .	aO3=c.
below and	OB>JBa
below by	a9A8Ha
ben	ND_DE=
benali	XN=89W
benali ⏎	aVD?G:
bend homeowner	RJYIH>
beneficiary	?K_@DW
benefit	@GhD2S
benefit $	39k?DN
benefit .	<AdANB
benefit amount	>HbIHJ
benefit centre	SGXFL?
benefit statement	BC=FKf
benefit was	XDU?L<
benefit ⏎	EB]3E[
bent	A0HUWU
bent u	XBF6H]
berechnen	iL1@G9
berechnen .	_R=GJ=
bereit	G?R]V5
bergsig	_M;66S
berth	WN6R5M
berth d	RMJ@FX
bescheid	Y4c16-
bescheid über	LAa@D=
beschlossen	a=N@B;
beschlossen .	a=N@B;
beschreibung	BJJGMa
best	>PaABW
best .	cD==GO
best wish	/Q]MIV
beste	K[CT<G
beste meneer	CZJE=V
beste mevrouw	FaES0@
beste ouder	_<>AIQ
bestellen	?=?FdA
bestellen sie	?=?FdA
bestellung	<=[ODV
bestätigen	2@0n;N
bestätigen wir	D5DcLU
betaald	24jA4M
betaaldatum	D;R^:>
betaalt	Z8:XFP
betaalt u	V:=XGR
betalen	d-DTN)
betalen :	XA=UDA
beth	_V=:9H
betrag	f?7WD7
betrag bis	f:O;E2
betrag eur	N@@ZIQ
betrag von	aGH@GB
betreft	HH@ADa
betreft :	HH@ADa
betriebskostenabrechnung	N=a9E;
betriebskostenabrechnung ⏎	VEU=GB
beträgt	e<>[G/
bets	Y@KFB[
better	?gLI6O
between	71Y&Uq
between :	=SaIDK
between am	;E>CCj
between and	D'PC6l
between december	>BCAMd
between february	7?BHRb
between january	:=@HaZ
between march	;>ZBZK
between november	CKaEHB
between the	_R<GGI
bev	L>;N>b
beware	?QW=GT
beware of	?QW=GT
bewoner	639O]W
beyond	L}*29(
beyond the	Wg7DF8
bezahlt	MMPU7G
bezahlt .	T9Q;H[
bezwaar	fEG8GE
bh	FMJBMa
bhd	DJKgKI
bhd .	LNOdO?
bhd ⏎	FJLeLF
bho	NNO;Og
bho ⏎	NNO;Og
biarritz	ZXBDG@
biarritz ⏎	ZXBDG@
biblioteca	73X>Ba
bic	>AB@Ii
bicycle	5P];?X
bid	aQB8CK
bielefeld	Y@IWB=
bien	L0Lg;E
bien reçu	C=YVHT
bientôt	@^BWG<
bij	aDA2NY
bill	g4"l2>
bill $	N4SGCa
bill .	?GEaMS
bill :	E_RG>R
bill again	QUFRD<
bill amount	YKAQN<
bill cycle	bFIBLD
bill date	kJ/9EF
bill due	BKAeK9
bill for	c97ZO0
bill information	TRMVO?
bill is	N;7cHL
bill no	WC@[K?
bill of	H6-i:Q
bill on	LHCaHA
bill period	aZC7M6
bill to	bM07NQ
bill which	=LFbLB
bill will	[C<ZA=
bill you	4f<[=@
bill ⏎	W2C@8e
bill's	dI@AHD
biller	_LI@LI
billet	UCY42W
bin	E?9[?d
bin .	FFV^K=
binnen	pL1678
binnen eine	bGBFIG
bins	a:5L2Z
bins will	R@CYLM
bio	DDLJNa
biology	>CFIKc
birch	[CFPK=
birchmount	_B=IHQ
birchmount garden	aC>IHN
bird	E0HHhG
bird of	HFYZJ:
birth	6_?5G_
birth :	8[D@FX
birth certificate	Z7IBLa
birth date	KfNML>
birth lieu	M_NNM>
birthday	Qa,+JN
birthday .	FULLX@
birthday ⏎	aXDIC;
bis	J[:)hF
bis .	GDO"[V
bis :	D];U=J
bis bei	i>:>I=
bis dahin	YK:]E3
bis einschließlich	RSX>CA
bis spätesten	MZ]8D0
bis uhr	;5?BSd
bis zu	6:89k@
bis zum	YQI'YH
bis ⏎	=e2JTA
biscuit	=O*RL[
biscuit .	=>GBW_
biscuit's	JH?e>5
bit	J]JI4N
bite	s<:8@2
bite :	fDADE:
bitte	[@"B@i
bitte beantragen	DaHFK=
bitte bis	Y@'/(f
bitte geben	UCD>HY
bitte sorgen	VB?GDX
bitte zahlen	Q<*;^S
bitte überweisen	a</aB0
bitten	s4%P>0
bitten um	d:4VB8
bizum	U88Y;6
black	P>;A6f
blanket	@UUaC4
blatt	QA?8Fa
blazer	QB?>ZP
bleiben	9M:T?a
bleibt	W3Q:=V
bleibt die	T?@GE[
bles	a60P^4
bles you	_:6:[?
bless	6I:<eP
blijft	;ID;Fd
blijven	Bm217<
blk	UK<WB=
block	_>4UNR
blood	,Q957r
blood test	B@HIKb
blowout	?CBFc@
blowout ⏎	BFDGaF
blue	NGTQ@R
blue badge	:RBXJV
bluebonnet	PXE>[;
blvd	F@RCIa
board	NHY2_G
board has	NDP[E;
board of	Pa8=?S
board ⏎	=P^CQI
boat	]X3FT0
bodily	H]MMN@
body	aG7XS=
body corporate	aC>VD7
boete	9a>a?7
boiler	/[6GBa
boiler care	@QDAK[
boiler plan	@QDAK[
boiler ⏎	@KCAOa
boise	XL?NFQ
bon	4044fZ
bond	?Ff,PM
bond matur	@]VFFB
bonjour	4TdK"N
bonjour inès	@RVV@=
bonne	<=S;XX
bonu	8,m1QV
bonu ⏎	><[CH_
book	=D6Kb[
book .	CSIU<X
book :	a=@>AP
book a	7OAAg>
book and	8^8[;L
book before	6<>?iN
book by	)Q2:u*
book club	WAFA@Y
book confirmation	VJLZL=
book day	BFLHHa
book for	ZIUA.Q
book form	MBBbI=
book in	D=HHTa
book of	GCYMY>
book on	bZP5;6
book online	<JGNEb
book reference	JDLGJa
book show	a==[9:
book the	PPD>TR
book with	I9A>Pa
book ⏎	NKG78a
booking	I]??a?
bookkeep	dF<BHG
booklet	BDJJKa
bookworm	8WAGFa
booster	U697VY
boot	I8QQXQ
booth	bBCEU=
born	)>a.Ko
born august	CaB;GX
born may	7DCT[W
born on	@:FDMi
born ⏎	6BY8Cc
borough	FSO]=D
borough council	Y=RALP
borough of	>ZBaBK
borrow	LL0eO>
borrower	V/:U=X
borrower :	S5B]EK
bos	<U@[@B
both	^NP%?N
bottl	68[@_R
bottle	=@CGWa
bottom	I_GZG<
bought	<~"5"F
bought .	i?:?C9
bought a	?dKJEF
bought by	Af=@>@
boulangerie	4>L]WI
bounc	bF>CFE
bounce	dKC5DP
bounce charg	hBD7FD
bowl	TOB@JU
bowl club	Z?FDAW
box .	Pa8W>>
box :	VA9aFA
box and	<[FDSR
box for	JFaBC@
box is	7]>aC8
box office	T6V@aE
box ⏎	_P>@TK
boxe	.JF[WR
boxing	Y>C?]<
boy	P:G^>J
bp	A7E9Io
bpay	XA>VG@
bpay biller	_LI@LI
braai	N@E<a=
bracket	ZMR@EG
brak	>LLaJ?
brake	EPH<M^
branch :	>B?>Je
branch by	_FE;JO
branch to	>i?DG6
branch treasurer	7@VYET
branch ⏎	NDOb0G
brand	A:]:K_
brandt	V_6>"S
brandt rawcliffe	[^E/1F
brandt ⏎	O^AE4J
bras	:@D@Gh
brazo	GAY[J;
brazo steel	GAY[J;
break	SZHSJ4
breakage	]CTFD<
breakdown	1kVQ>/
breakdown cover	8^D^B5
breakfast	KIFM5a
breast	E?IJMb
breeze	J^ATI?
bremen	E<[3:a
bremen ⏎	S:V?FV
brendan	aDCQJ@
brian	TWKRJ@
bridge	X/:I3c
bridge street	d<FCGI
bridget	OVTO:F
brief	:Q@UEW
brightmoor	VW=WG;
brightmoor energy	VW=WG;
brightwater	FEPdN8
brightwell	^a9>MC
bring	U4GDMZ
bring a	PIU)HU
bring it	PGYM5O
bring the	bCG3TJ
bring this	H7:6fT
bring your	NI:OQV
bristol	;YDEZR
bristol bs	?[FGMU
bro	HeLTK4
broadband	U_=NO1
broadband ⏎	UdC<B<
broken	P6aD@K
broker	WW5NR3
broker ⏎	K]=S=?
brokerage	@HFDAc
bronwen	:E[FF^
bronwyn	5SJWBZ
bronwyn ⏎	<VLaE@
brother	c/0aF@
brother and	KJGEBa
brother sister	XFCYG>
brought forward	G>ZECZ
brought to	OYAHa9
brow	@OIKaI
brown	KS;9?a
brown bin	TV=<AS
bruto	65n:>7
brutto	9<_<C[
bs	8]=?CZ
bsb	=KZCNa
bsc	BDJKNb
bst	MNObN=
buchen	iA5H92
buchen wir	_J>UI7
buchung	@??@Hd
budget	U?TAGU
bueno	=aZPG6
build	9]HT/Y
build society	4WP[3S
builder	8RDB@c
building	;b@VI4
building and	BSJ[P=
buiten	:Q><Ba
bukit	=Q@aBW
bukit serai	?WCXEU
bulb	UHEB]<
bulletin	AWY?FQ
bundle	YHA9?a
bunk	cEEEFB
bureau	IMOV8Q
burial	iV.P91
burn	D<9UaS
bursar	aDSEB=
bursar's	METaD4
bursar's office	METaD4
bursary	8?mT=6
bursary of	9FhAKB
bus	f?(FFY
bus .	QNA>DY
buse	:?8E;l
busines	VHa"RP
busines !	[KJ>MR
busines .	WM?@[E
busines day	?IbGLB
busines on	R>UDGL
busy	HgCAC6
but	oP5'.Z
but i	e>B:EQ
but not	XIE=Ja
but only	9^JC@U
but the	kJ45CB
but you	XR>.>Z
but your	K^AWE7
butcher's	FB]@W>
butter	K.=<a]
button	]DAG?T
buy	8XE3s(
buy a	CeHHE=
buy now	W=BE];
buy the	UZJDQ;
buy two	D;CBe>
buyer	C=H1^_
buying	DaFGV9
bx	D<=WMa
by	e7^3PO
by !	DcEFF@
by %	=<[^V7
by .	g4d98A
by :	]GH_:?
by ;	KPHZM@
by a	?2YN?b
by am	9@A]Ea
by and	Q<RFST
by any	W@IFJY
by apr	J=A=Gf
by april	aR?"HT
by august	M-dQ>Q
by bank	HP_CH=
by candlelight	;HC@Cf
by card	'11v7U
by cash	eJJ>LA
by cheque	8YV=CU
by close	bHP>>3
by credit	DGDMMc
by dec	f*e3%?
by december	;-j&VY
by direct	:7Cv@D
by either	FGNOJa
by email	=KaHMN
by feb	]@P;X;
by february	P"O6bc
by fri	]:?9:Z
by friday	T@H-N]
by giro	Y9DWGW
by half	^@DCCS
by instalment	fHACL@
by itself	2K;a>Z
by jan	k<L;P>
by january	a"P6aV
by jul	cKNFO>
by july	FHa;=U
by june	HMa17R
by law	8UEHGb
by mail	SbHEJ7
by mar	KSE7FY
by march	R?L"Sb
by may	]a?&F>
by midnight	a@@C_:
by mistake	aH;WL=
by monday	^c<E>3
by noon	<N9=aU
by nov	=6Z<ZV
by november	Ld;.3O
by october	WAT;?N
by on	9e;]A5
by or	pJ32BD
by our	[>>V?H
by paying	h=HDH>
by phone	jFF4;G
by pm	dH8?<O
by post	[5?GD_
by sat	gEBD?B
by saturday	YA?LEY
by september	BVZD@K
by sunday	dBBECB
by telephone	IEaIJ?
by th	_8V/SE
by that	La74FQ
by the	h<FJBN
by then	ii*%>"
by this	bTM>O<
by thursday	aQ?=FM
by to	gFC<A<
by transfer	OFE5ZY
by upi	TCF_K=
by wednesday	aKBGBF
by which	S>XFJH
by you	aa/3<E
by your	:EVg@H
by £	ON]MG7
by ⏎	n=P@F9
bye	[RLKM?
c	JNGDAd
c $	dDJ<GR
c .	Db=@=U
c a	E;LAW^
c c	MNO@Pa
c d	I?XKNY
c o	]@DEHW
c xx	J;ZWEA
c ⏎	CZL@9a
c'est	ZY98@J
ca	GR]V:D
ca $	:>eU@@
ca ⏎	TdBDHB
cabin	^=;6YR
cabinet	i;=7F?
cable	EY?YDK
cable ⏎	BaBZG?
cactu	b;X5D:
cade	K=MOMb
cadeau	5g.PP5
caduca	1j74Y1
caduca el	1j74Y1
café	BQCBb9
caisse	O6X0SS
caisse d'allocation	Q>U<DV
cake	UKS9ER
cake .	aGA>S<
cake ⏎	IOYC6U
calculat	;IXAM^
calculation	7?Y<]S
calculation for	=L]BMU
calder	,QGPYY
calder joinery	<GXFHY
calendar	aND89S
calendar year	c@@@IC
call	DS3"^h
call .	LN^)=R
call :	cK:MLI
call for	TM=F?Z
call in	_G?DTB
call me	6b?A^=
call off	4hM8:7
call on	ZC1?@b
call or	aXJLI>
call out	r<<=81
call the	J0=UDh
call to	[KNG;O
call us	;N983k
call your	>^YIG?
calle	EP)TOW
calle olmo	CM6P>a
calloway	Qf8?BD
calloway county	Da=DGS
callum	NN(X4_
callum ⏎	XY7BAS
came	PJj[""
came back	a<a=<6
came from	HAe9H?
came in	G.*r;<
came out	]QY<A<
came to	gCN1=H
came up	6UdEBC
camera	Q5:6Wa
camille	9UEEH_
camp	c:0NPH
camp ⏎	b>BOQA
campu	[QE=HU
can	MZ@>IV
can apply	X]HHN?
can ask	aW?FG9
can be	9VQ5XM
can change	18@XGe
can claim	@@GLGe
can come	N;[GFT
can cost	?YMJYD
can do	JU<BZK
can get	:WDaDT
can give	U@?ARZ
can go	>O_5XL
can have	I4WES[
can hold	b;:CZ:
can i	aDJFEF
can keep	TM8aA3
can leave	VaDGD:
can move	YUJHH@
can only	LR<>OW
can pay	a?D@@V
can see	O[?>DQ
can spend	<MFBCc
can still	OWF3WK
can stop	MF=_V1
can switch	]aG9C9
can take	EFL6>d
can u	eCAAG@
can use	IcHHI>
can vote	PBAa;O
can you	SQH34X
can't	E~3"7>
can't be	EsB-05
can't carry	T]EFC8
can't come	L=BBDd
can't do	=aCDEV
can't extend	DbKKIG
can't make	N4XD>Y
can't refund	DaKLKF
can't renew	I^LKK@
can't take	4BDKZa
canada	MD^9BT
canadian	C@IIDc
canal	<O<[UI
cancel	R=3bDR
cancel .	L1>]Be
cancel any	e5?V=>
cancel in	7iGC=>
cancel your	T=B[IK
cancell	(=S~'4
cancell .	F<@iF8
cancell and	a77aF5
cancell on	E<_YIF
cancell with	=TNZGD
cancell your	>=>eFM
cancell ⏎	-<ZiFJ
cancellation	M79lC.
cancellation ⏎	B>CgJ8
candidate	SP=B<W
candidate ⏎	N>AHDa
candlelight	;HC@Cf
cannot	HcC*YF
cannot be	6cA=PR
cantine	XA8Y@:
caoimhe	@BbFHC
cap	M[P?EO
cape	OBOS[<
capital	a;*VBS
capital credit	LG8RG[
capt	LRD[A@
capt .	LRD[A@
captain	QU<a;@
captain's	aAAT=@
car	VG:TSL
car .	UCZQI9
car insurance	[;@8M_
car loan	aG@TG?
car or	AcJHF<
car park	^M?@TJ
carbon	ZLM@NW
card	Ia@TED
card !	M;?XBZ
card $	=YA>@a
card .	Q?GYLL
card :	ZVAKE9
card and	MFU6RV
card as	K3D6Im
card at	F]BY?:
card by	6&o(aH
card card	H;LKNd
card detail	>a>@a=
card ending	NY<a(>
card expir	AXH@FR
card for	Zb;=??
card holder	ZT?EU<
card in	6W@UAS
card is	KH[O8I
card no	XYQJ>7
card number	a^C>U3
card on	RRWN&H
card or	XV?BU?
card payment	BH>cHD
card says	?LFDJ^
card statement	PM>[K7
card that	=^K>HV
card to	bEF;JO
card was	TY]?<5
card when	;VH_HQ
card will	d@/N<]
card won't	FdIEK9
card you	2Ls.:@
card ⏎	Ir"D/E
cardholder	@_@WG<
care	GO?bII
care .	<THdC9
care home	@OOCHa
care of	d:*WA0
care plan	;YE[=M
care ⏎	HW<YFN
carer	RQ]2;E
carer ⏎	]>HHIP
carer's	>HdEF@
caretaker	_?:<GT
cargará	^8<QCA
cargará en	^8<QCA
cargo	fA<9FH
carlo	_ND@LG
carmen	Ka9=:P
carnet	7b<;=M
carol	*CQ08r
carol by	;HC@Cf
carpark	>NGXDU
carpet	48aAh@
carri	:U"W+e
carri forward	5DA^G_
carri on	FQ1M4a
carri over	8L=DFg
carriage	>aaIJ@
carrowbeg	;K9<Uc
carry	F['JMV
carry on	Mb96GH
cars	MACB9h
carte	&w9AJ3
cascade	ICONNa
case	1ROK]U
case is	NQCSW@
case no	<BKHMf
case of	>SZGUF
case you	FbFHA=
cash	L9CmOE
cash .	VNGTO@
cash in	SS;Y<7
cash on	8GA^?a
cash or	c71>YB
cash receiv	DHFa?S
cash rm	FKLmJ4
cash sale	?KAfDC
cash to	a>S5P<
cash withdrawal	8YDEG^
cash ⏎	?EHgJL
cashier	?JKvL9
cashier :	?IIjKC
cashier ⏎	GLNfOB
castellano	9^U;@J
castellano ⏎	;K]@GW
castle	8]052k
casualty	>lJEM5
casualty company	CdLHN<
cat	aN1D2T
cat .	cECAJA
cat ⏎	X^KDI>
catalogue	XD@US>
cataract	T>FGIa
catch	OCBZV@
category	?n=@@7
category :	GaAFEC
category ⏎	LdMMM;
cats	;bHVD<
cb	aAGPLB
ce	?KW-WU
ce délai	QN:9WQ
ce jour	CdFCC=
ceas	<gDDE;
cease	6r:B?1
cease to	6r:B?1
cedar	YOR8CH
cee	IGKhLF
cellar	MP;>ZN
cello	SKP;9X
cemetery	bQDEC=
censu	dAEFKB
censu date	dAEFKB
cent	APQa?J
cent je	;[BDIU
center ⏎	TI[OL=
central	OQ8:@^
centre	C^?AIW
centre .	<]IHJT
centre ⏎	KdMSD5
centro	KY?>DS
centro de	@MFHGa
century	=aGCUK
ceremony	=@ZIK^
cert	V]>@C@
certifi	XQ9=<[
certifi copy	J>NNNc
certifi that	@XHEDX
certificat	/i41DR
certificate	"o3@=c
certificate .	E5EZGe
certificate holder	F[KYK;
certificate is	:aT7=L
certificate no	7hA7DJ
certificate number	K:EYCa
certificate of	*X-.Hi
certificate will	DPK^L<
certificate ⏎	8a4S@R
certification	_B@@LV
certify	91P;Et
certify that	92Q;Er
cess	DJJcN>
cessera	@gC@F;
cette	ZU3a8"
cette date	:^CWC1
cette somme	b:;R@7
cf	A@LUN]
cgst	OFH?L^
cgst %	OFH?L^
ch	@UJPKS
chair	f;473V
chairman	aF?Q>C
challan	RG@ZJD
chamber	WS>KU=
chambre	B9YV?S
chance	aS>HY0
chang	Q3PH;d
chang .	PaT.Y6
chang on	c>CGIK
chang our	;H<@;g
chang to	>H7=9l
chang your	THVXG8
chang ⏎	0QCW?Z
change	<;?b5i
change .	R6K^9Q
change :	JONeN@
change due	>CCABb
change from	>DFBAd
change given	@_BCU:
change or	K?BRI[
change rm	JLMdK<
change the	DY;U@U
change you	KET@JX
change your	ON<MGZ
change ⏎	NPGaGE
channel	_8:]<=
chapel	DA>XB]
chara	TaP>B1
chara ⏎	TaP>B1
charg	e5CZ.F
charg $	aIOD@M
charg .	PC;f@F
charg :	P>9_FC
charg a	_VB;@>
charg and	Y>JGLY
charg for	IWA]G=
charg on	bQ5GCL
charg rs	QD[=GK
charg to	R@-e<@
charg you	A;i>D5
charg £	==_0Ba
charg ⏎	F4?ZFZ
charge	pG#PAJ
charge $	nG8<=E
charge :	a<7XH6
charge for	ZB=6A]
charge has	I?C]BP
charge is	e87MEO
charge notice	a;FHHQ
charge of	aK5=^7
charge the	QOE[E9
charge you	BjFEK7
charge your	_N;VF9
charge £	R9M_>0
charge €	f<5WD:
charge ⏎	M7XK=Y
chargeable	LYEYE:
chargeable income	OKH[N>
charity	5HDL9g
chart	>=JEKe
chassi	GbLCM>
chassi no	HaLCM>
chat	ZU=8Y?
che	WWA:EI
check	V4cF/Y
check $	<B^AMY
check .	RW:ZP:
check :	Z>JWLQ
check at	bC9LMI
check by	pC<2B:
check date	YF[>I@
check for	E>eM@7
check in	Z22RDX
check no	K<]CGR
check on	eIP8=4
check or	nGIDF4
check our	gK:KLD
check out	N0K]8U
check payable	aLCANE
check that	@LYOKW
check this	@EOMLd
check to	lS3<?4
check up	A89@aa
check will	2?o8J9
check your	5ZX5?N
check ⏎	<;3UAl
cheer	CDMaSD
cheese	8<@OfK
chem	RFC@F[
chemical	aZAFE9
chemist	APD@XT
chemistry	P9SVCU
chequ	oGM-5=
chequ to	bDX>@5
cheque	d6n-3(
cheque .	XN9==Z
cheque account	aICCEF
cheque by	a@U?C@
cheque for	<>jM@6
cher	bQ1O4;
cher monsieur	Z^B7C<
cher parent	Y88X=H
chera	JNNhN=
chera ⏎	KNNbOC
chest	cIFEMD
chez	<K=6aW
chf	[OO<>D
chf ⏎	_3Q=AH
chicken	=NCQB^
chief	X;GEKa
child	b5N'0[
child :	@<GGFe
child benefit	MCR;JY
child's	EKaS=Q
childcare	Ea?_A?
childcare account	Cd>MGI
children	4Q;3=k
children's	RPS<RJ
chimney	DU<:c=
chiropody	dDDAF@
chocolate	6;CFEh
choir	^F?JAL
choose	)oF3LK
choose a	9^AESP
chop	C>KVQ^
chose	a;[7=6
chosen	M3A*Hp
christma	R.ZNNI
christma .	]PPI>B
christma do	ICcAA=
chs	cCBEL@
chua	aD<]H4
chur	:V>CGa
church	fB8=9G
chèque	R0BXZ-
chèque ou	hIC7GE
chère	7eCT>7
chère madame	<ZHaD?
ci	>F<S>]
ciao	FU=a:3
cif	:LJ@Mf
cinema	AWEJY>
cineplay	9U=SEX
circle	V9?@=]
circular	VL>DES
circulation	:Y@SEN
cita	@U<R@X
citation	^SKGJ>
citizen	E>CDDj
citizen ⏎	C<EFGi
citizenship	CDC@Jd
city	OW@R@L
city ⏎	G^@AUI
civic	ME@;Gb
civil	>MOKHa
ck	@GGdD=
ck ⏎	@GGdD>
claim	&C~7P;
claim .	G^_25G
claim :	:>aEG]
claim and	CTBaM?
claim bonu	Y7B?Fc
claim for	??m6@F
claim no	OBU=JU
claim number	:JRWZK
claim on	X@IYGH
claim receiv	?C_7CU
claim was	IEcCL<
claim ⏎	HEiP;(
claimant	H6dE9H
claimant :	DDa@JS
claimant £	fL>HL9
clarion	E?DFcB
clas	=pK-?M
clas .	=R_DHD
clas :	-aIQ>S
clas c	G_KKL@
clas is	XKGKa9
clas ⏎	S?KKJ]
class begin	DAT[V@
clause	SbN>E1
clean	N:]QAO
clean .	;=_LFV
clean air	V=?ZEA
clean and	TcH?>=
clean £	MCa>FD
clean ⏎	KATaG;
cleaner	W?=]D=
clear	oA)a=3
clear .	_=<aB<
clear by	l>N0=8
clear fund	p99DC:
clear on	CJHbK@
clear the	NS*L4a
clear this	cKIBKA
clear £	P@;>c:
clearance	=]K]Q5
clearview	Y>IIXN
clerk	K;[ART
client	a>4&Ra
client :	^W9@AH
client account	jF6JJA
client ⏎	aRIBMI
climb	9e>B?L
clinic	GD&P0j
clinic .	AAJHLd
clinic ⏎	TV4O>L
clinique	KV@YF?
clio	?UD=HW
clio ⏎	?UD=HW
clive	WZFEW>
clock	a?U8L7
clog	G@CaDR
clos	0>8aUe
clos .	8L-w5:
clos :	B>FMIc
clos and	UQZCJ=
clos balance	K;4G@e
clos date	YGH@LU
clos december	@GaCMP
clos down	9ALEgA
clos feb	?X:QY;
clos for	@U3PDa
clos from	?BED>g
clos on	:YVCLU
clos the	XPC@BS
clos ⏎	ID3_QK
close	^aE#BA
close of	aRM;<8
close on	CdW<T1
close the	S>ADA]
close your	@aHIJI
closure	6<:Y^U
cloth	X;5Q2a
cloth .	W@>C9[
club	cF5Z<;
club account	a[;D<=
club de	EI7e9;
club ⏎	sK(M73
clémence	aBGV>=
clínica	^5:O<Q
clínica dental	a=;O?8
cm	E=6@Rd
cm ⏎	@F?B@c
cn	>KA_FQ
cn ⏎	BRFaI?
co .	NSSaS+
co op	J9_QFK
co operative	TGVL?G
co ⏎	[R>1Ea
coach	X>DXHH
coal	PAA@F]
coast ⏎	cEK?T<
coat	RQPEZ7
cobbler's	<ZG]CH
cobra	UI<?HY
coche	TS@<a=
cod	C?aHZF
code	AFC9tL
code amount	YKH^N=
code at	CDDHDd
code chang	h;HGB;
code code	NaONN@
code for	LA@=Ld
code on	Y;EHWP
code ⏎	PEKDRa
codice	?aY?F:
codice fiscale	?aY?F:
coffee	;@JWVX
cognome	>TZ@JM
cognome e	@=[BLU
coimbatore	=EGD]V
coin	X>?TX7
col	bVCGE8
cold	M7:PaS
cole	=OTVZ<
coli	G;=:aQ
colin	N?IU;Z
colleague	C<CaJY
collect	_/Cd'G
collect by	TJFXN>
collect from	TPWY=5
collect it	4=YaD[
collect on	h;3HBK
collect the	CI7aVJ
collect this	]G<.G[
collect £	UR2a@-
collection	dUKK(=
collection agency	fJCJN@
collection ⏎	TN=>B[
collector	iGK>E7
collector ⏎	cKEHM@
college	OLdGG4
college of	aWDGH=
college ⏎	PKaO79
colorado	9WK=Ka
colour	<YEQXF
colour .	EaHUF?
come	REFi3O
come .	AVaP;J
come again	IMNnN6
come and	=Y-LOV
come back	;WQaQ7
come by	Z7S0;a
come down	VD?<?_
come first	?=GL_S
come home	K>UW:S
come in	NHaI/L
come into	;_AHLP
come off	dJ2]3(
come on	=>Fa0b
come out	a1Ag>6
come through	9>XaGQ
come to	]X97KN
come up	^=BBDW
come with	JNR8UV
coming	XAF@PW
coming back	9[a<CM
coming up	bFD@BN
comme	WQ<=BS
commenc	H]M?W;
commence	Y?D@GV
commence on	>GLCKb
commencement	JdGRI3
comment	H2BA?l
commission	1Kj7HU
commission %	:IfE@A
commission consular	AaUNK<
commission expir	ATGF=_
commission ⏎	?OBEGa
commitment	J>WFZH
committee	V2GI,f
committee ⏎	Y:XB9L
common	Fd>AAG
community	QTRF+Q
community college	a9T9@N
commuter	DTIK[?
como	TV85?X
compact	AeFHD9
company has	FaMMI?
company reg	JMNaNC
company will	<AeFJC
company ⏎	DP4N>c
compensation	BEd9@W
competition	?>ZGE^
complet	/b2QNR
complet by	<aEMIM
complete	7DD^M[
complete .	78=_GY
complete ⏎	5ICiDA
completion	HJW7;Z
compliance	RG[EA@
composition	a:G@FW
comprehensive	[YG>D5
compte	I3K^([
compte se	SB:[D>
compulsory	=]ILJV
computer	LW>VU?
computer generat	=XHaJ;
comunidad	SN4S<P
comunidad de	SN4S<P
con	Y]"PG9
con el	H[;V>A
con la	T:GBH[
con reducción	aFEDGG
concern	8F_OLQ
concert	Q7J2-j
concert is	AGKIDa
concession	XOBUB?
conclud	:m@CC1
conclud on	=hBIG<
condition	IU>AEa
condition :	EaKKKA
condition report	C@EKLa
condominium	cC>DFJ
cone	S?FDZM
conference	<AQVGZ
conferr	A?IKHc
confirm	"0SwCV
confirm .	7CWYBU
confirm by	?ZBGDa
confirm that	':Kj?X
confirm your	5IaTGW
confirm ⏎	<<^^@8
confirmamo	8<<^Ga
confirmamo que	8<<^Ga
confirmation	(6+a5r
confirmation of	?6BaI]
confirmation ⏎	<38]?b
congratulation	4+bRF^
congratulation !	4?^SVL
congratulation mr	ABWaP@
connect	S?JHYT
connection	_O;S:C
connor	A?FBEd
conservancy	VG;WH9
conservancy charg	VG;WH9
conservatory	[;==^;
consideration	7BDC@k
consideration ⏎	??IG@f
consommation	hD>:G=
constabulary	KTB<GW
constaté	W@C[?>
constaté le	W@C[?>
consular	SRGS9H
consular section	Z56Y<P
consult	OWXDK;
consultation	G=XPCS
consultation ⏎	:GXPGS
consumer	gLM4E@
consumer name	bGHJO?
consumer no	bC@:HR
consumption	V9BRIP
contact	;OIRWW
contact lens	CdJHDA
container	F@EGG_
content	O^GQ@?
content cover	BSJ[P=
content will	aEJHLC
continu	BY:^BJ
continu on	L]O]O:
continuation	BO@EIa
continue	,i8OV8
continuou	R@JKMa
contract	MfDF/L
contract for	?ZGZIG
contract is	@aBJCQ
contract ⏎	R]R;AA
contractor	c:R<BD
contrat	N]+P7J
contrat santé	SM:WCI
contrato	1e=5AT
contrato de	9a@<GQ
contravention	b?DABN
contribute	a8?=DT
contribution	e=G6BP
contribution $	R@F?A^
contribution of	Z@EEaA
control	=gBCX=
convenience	cJLHN;
convert	5c>UBP
conviction	P:HaJS
cook	QKC<Aa
coolabah	[C<9EZ
coolabah bank	YIA@HV
cooperative	XH<RMH
cooperative ⏎	VI<SMJ
copay	IF=@Da
copi	U2Z3LS
copi £	RKZ@E>
copper	EX;T9N
copperline	QIG7Ka
copy	(=BVJo
copy .	6ECWBa
copy for	?XEFHW
copy is	?CFZLY
copy of	9B[CD_
copy to	B?G@Jf
cork	W?=<a>
corkscrew	;TDCXT
corn exchange	R79:YZ
corner	QSW:CN
corner sofa	TC[<MG
corolla ⏎	HFLGKa
corporate	aL>UD:
correct	9M?DOf
correspondence	aGJIMA
corrigan	WF?KYI
corsa	8^=VAJ
cost	gSD4DK
cost $	gL6G:F
cost %	AeKMK=
cost .	K[7=OU
cost :	O=F:G_
cost and	OUHYH@
cost of	K4c1TH
cost you	Wa?9Q8
cost £	m.3UM<
cost €	9gLDHE
costa	QM8OSR
costume	l797/O
cot	:>Y=A_
cotisation	g'GW/,
cottag	^CUCV8
cottage	[NBVS3
cottage ⏎	X9CPVP
cough	dH;<:Q
cough up	k=<?A;
could	bB"0iF
could be	aS=HP;
could get	VQ@?;a
could have	I;GCdF
could not	+L5RiP
could you	uH(-6E
couldn't	eR;5D8
couleur	M<NLNc
council	M[1L+a
council of	V[E>GD
council tax	F5Cc@U
council ⏎	H]FM4L
council's	Y]?EC9
count	]A&9Ja
count .	TIBC@[
count the	f>ADF<
count ⏎	F?KbKa
counter	c9Ea3B
counter by	e>GCEF
counterbalance	B^JFX:
countersign	CKHEIa
country	IV73RX
county	KJEZ-a
county .	>cFILE
county council	TQL8DS
county court	YC5QET
county emergency	>PXGHX
county government	ERH]K=
county of	J;?UJ_
county treasurer	OHXRG9
county ⏎	QIT:@Z
coupon	8*/0z)
coupon expir	BAFGaH
coupon per	C?JGcF
coupon ⏎	LD@CaF
coupée	<A?BCg
coupée le	BB@CHd
cour	HAa@Z;
courier	.77]hM
courrier	XB^>C;
cours	JM;@]P
course	RV;EJP
course .	XK>>AZ
course of	>@GJFf
course on	XVPFM:
court	^5E^)L
court .	[MP=BJ
court :	W<DBH^
court at	[7A/6f
court on	;:F=Hk
courtesy	:N;XVO
courthouse	EECHJa
cover	U]4c4;
cover .	Xf:W?+
cover :	8[EaB6
cover by	DD:cHO
cover ends	FcLDI>
cover for	^a?<>3
cover from	@HHFCb
cover is	]L>YF2
cover it	TF9^C9
cover on	:^YPF=
cover start	CZMWJ@
cover stop	>jM?H>
cover the	HFB;Ic
cover this	?PBcKE
cover to	AeIFH<
cover will	?TGaJ=
cover you	VV@DBN
cover ⏎	aGaEK=
coverag	GeOMO<
coverage	=vM7?5
coverage and	JdJJN=
coverage for	[RKNM@
coverage is	>iJKG9
covey	QG@aF>
covey ct	QG@aF>
covid	F:HFFf
cowl	JXAVE=
coût	SD@?9a
cp	aD;>La
cpf	?KcDLE
cr	E>Y^D>
cr ⏎	LFTXG@
crack	X7X<LS
crane	W=BHYQ
cream	cA>=>Q
creat	GCMLNa
credit	"Sr_;?
credit $	L9N0H_
credit .	1PBZUV
credit :	2aWBCK
credit balance	0FUhKB
credit by	R;b=@7
credit card	].HMXH
credit file	aBBPHA
credit for	AEQbH>
credit is	JV;YDJ
credit limit	lK=8M9
credit note	-e2f61
credit notice	;HfBLA
credit of	(hFY=N
credit on	09eQHS
credit s	?CaDKR
credit so	@Jh;L:
credit to	1)rX5,
credit union	W=6HOa
credit ⏎	5SJ_4O
cres	R?AOKY
crew	aZ5D<I
criminal	L@NLNc
criminal record	N;NMOe
cros	MU,I8_
cross	CL6fS:
cross with	NC>b<=
crown	TF-FWX
crown court	?=EJEh
cruis	OF@<aG
cruis guest	^LF@NN
cruise	a;:5e@
crèche	O<;Y<T
crèche les	K=<[=U
crédit	<QB>VV
cs	CIG^a?
cst	L[NYO@
ct	MI=TCW
cu	^_EBB9
cuenta	a(]O7"
cuenta el	U9CVHG
cuisine	D>FHa@
cum	8aDWGH
cuota	F-.j2R
cup	bCDQGA
current	PeLG0F
current $	CMaMNB
current .	QRKYH=
current account	,Ka2?a
current charg	aH<QMC
current licence	NaJDG<
current plan	_=D9F[
current read	aILIN=
current year	_=VEIC
currently	6WXECX
curry	<SB^CL
custom	N?;OPY
custom ⏎	LCB3Cd
customer	;LDDca
customer :	8JTX=W
customer care	;@]B^B
customer id	L^I>LJ
customer no	bDJ?NI
customer reference	4;[;Kb
customer relation	JIR?NX
customer your	8a5Pb4
customer ⏎	+R/UQ^
cut	M>SOVG
cut off	[/b,7R
cv	FIMMIa
cx	YURGI>
cy	N<MOK_
cy ⏎	N<MOK_
cycle	jOP.84
cycle :	e>CBJB
cylinder	R<MOAU
cylinder ⏎	UA>TCO
czech	R]LGL?
d	9]5R=a
d .	CX8[SH
d b	IHMDOa
d c	K@MKNa
d d	EaGDLG
d o	A8IEJi
d ⏎	JM;XAY
d'activité	8EaAAY
d'allocation	Q>U<DV
d'armor	MTA;AX
d'armor ⏎	MTA;AX
d'assurance	@TX?DQ
d'habitation	gDB=FA
d'habitation sur	dFF>HB
d'ici	aS;,7M
d'un	KW?XX4
d'une	D7<;bR
d'échéance	aTB5F;
d'échéance ⏎	aHI;JH
da	[b<2N>
da .	V?=HH]
da sie	VYHGF<
daarna	OcJS6'
dacosta	?9JKKg
dad	QXM67U
dadurch	R:V;KW
dafür	c?O?F:
dag	=]<@?U
dagteken	W=OS?<
dagteken :	UD;VGD
dahin	YK:]E3
dahin können	GCJbK>
daily	fXBC69
daily charge	eJC>I@
dak	?AS@_<
dal	=T3g>F
dale	X9]1XI
dale motor	[FX=MB
damage	>[a@CF
damit	6SGb5K
damit ist	=?@eIB
dan	Qk.1%S
dana	<TB]HJ
danach	ag4C@"
danach verlängert	B_HHF?
danforth	KVEI@X
daniel	WOT;W;
daniel mokoena	EEZZE?
daniel t	V6T?BS
dank	<51h8P
dann	X_'2S8
dans	V?CBYL
dans la	WGDDY>
dark	9UGPG[
dart	aDV9E>
dart dale	[FX=MB
das	L:dB"V
das geld	a5URF2
das guthaben	5Al<G@
das nutzungsrecht	AW?^K:
das verwarnungsgeld	FC=cH>
dass	UKHZ4B
dass sie	VX>8HU
dat	SV+V4L
data	?R]"TT
date	VUAQ7Y
date .	0X9g8N
date account	bNJIN@
date amount	_:Z1E<
date and	aII5@V
date by	aCEGML
date dec	GC<cC;
date december	aYS;D3
date description	LC=<Md
date feb	WB;[GC
date for	qE0-7H
date in	F?MLMb
date is	N=<>Eg
date issu	8Y?=D[
date jan	a7RGCH
date january	EX[V;A
date july	XLF@IT
date jun	iTJ@N5
date june	GAIFMa
date limite	k<99?7
date mar	P_MKL>
date march	USH>KO
date nov	XI<SMA
date of	CTBK?a
date on	<H9JDc
date rs	dG@>LB
date september	]@JHNT
date the	XBYFI@
date to	cBFBH>
date transaction	KIB<Ma
date without	aDA@GE
date you	T^JJL<
date ⏎	[RNN;@
dated	;;Al3X
dated :	DFIJMa
dated december	6>LaG^
dated february	RKV@BP
dated january	<@6jBH
daten	=C_EKY
datum	QUI@9S
datum :	M4TPAU
dauer	3A9?>g
dauerauftrag	_@?CKQ
daughter	TLQF:R
daughter funeral	cH@JLB
dawn	L5CDEg
day	OZ5.YZ
day .	EMY;;]
day :	AFZ7aL
day after	^X=-<K
day and	TU;5PU
day april	?^GI>S
day before	YQ;V<E
day blowout	ADDGaD
day december	bDA?NB
day feb	O@IBZO
day february	NNGIZ?
day for	aC/LOI
day is	T[08IS
day march	a>CC@V
day new	;HE@Ef
day of	*TSDKb
day or	<[TFJM
day spa	@]LJW:
day to	aYABT3
day tour	UHDTF@
day trial	>YEHYB
day with	9P@OJZ
day you	;aO<=S
day your	U_JHI:
day ⏎	[/87R^
days	_VC<AK
days .	MC"W]Y
days after	Z@?DDZ
days ahead	cX>;G7
days and	KX]:<G
days before	?P<j<0
days for	EBFIDc
days from	TR9;VO
days holiday	TY?JMQ
days i	S?BSV@
days later	OVVGE@
days left	3t>:<2
days of	UKU1NM
days prior	[?HGMU
days so	k8;?EJ
days that	ScN?F1
days to	=HSDaU
days written	>YNMNV
days x	MHA]G8
days £	]HU@H=
days ⏎	HZP5RN
dazu	A<CCUa
db	=RFS[>
dd	N]OD?J
dd k	[FX=MB
dd ⏎	G^RRL:
de $	fAE?C:
de .	H_KZQ"
de :	E9;WBb
de a	@WaEKB
de alquiler	N[AUJ=
de bic	;HIFMf
de contravention	bFGCED
de diciembre	G%a[+M
de décembre	^AWSC1
de electricidad	YH@@KT
de emisión	OBI@L[
de enero	V(V<RQ
de fin	PTX>D=
de fond	aJE@IF
de garantie	A^_5;8
de h	79<:Sh
de junio	Xa:9DE
de kies	Q=;^A<
de l'année	TC9:ZQ
de la	RVKE"R
de linde	ZO88BV
de loyer	=FCeH@
de m	F?AcD<
de ma	a<HCKX
de marzo	UTFM3J
de mayo	TV<8ET
de maître	e@EDG?
de naissance	CjHGH;
de notre	]@BTGA
de nous	Xa@5E8
de noviembre	a:6<>[
de pago	ZA>;DX
de paiement	ZFaEI9
de propietario	U85T=U
de que	UY8N@<
de saint	RF8I8Z
de salud	@JEGG^
de su	RUZ8E<
de séjour	EcGGF;
de temasek	MEBaF?
de votre	KUVSP6
de vous	TUC=BU
de wit	1XR1AX
de y	[3<M[<
de €	W"Ndb"
de ⏎	Q=TNFR
dead	Ta;H>N
deadline	E--^a@
deadline .	:BCaEa
deal	-CC'tE
deal on	BLE>aP
dealer	<aDCZ=
dear anke	aVC@IC
dear anneli	aSA@H<
dear brother	aCFTG;
dear callum	WB7^BO
dear customer	8^"SaL
dear declan	aW>=AJ
dear dr	6Vg<ED
dear famili	=<DIEg
dear friend	X@7R^B
dear hannah	?WG>Mb
dear homeowner	CWEK^;
dear investor	HAV@]?
dear margaret	hGK4D4
dear mdm	UET<?Z
dear member	TL>a8B
dear miss	-IaQI^
dear mr	UeGB3E
dear mrs	:bcZ36
dear ms	>YPO.U
dear neighbour	X19>bT
dear noreen	]NF?@M
dear oluwaseun	ZH=EPQ
dear owner	MPFaF=
dear parent	]7YX4=
dear policyholder	T@UTNE
dear reader	/W8^OI
dear resident	M5REYV
dear sir	Y@BIWL
dear subscriber	]L;V9;
dear tanvi	YDBYG@
death	GSQA?Y
death benefit	A>YJI^
deb	S<EaH<
debe	_O15Z5
debit	o%"q5A
debit .	,:?kWN
debit :	RI=XKI
debit card	@[>7?X
debit credit	<I?aNO
debit date	bDBLL>
debit for	kC51IS
debit from	C>7lJ5
debit on	HC8lA9
debit order	rA72B3
debit so	BKJaK:
debit the	RXCZM<
debit went	?@aTIS
debit ⏎	^DV6@K
debt	z=+M5&
debt and	bMDKM?
debt recovery	aFDGGE
debt to	aXJ@I<
debtor	J?@bG>
dec	U"NWGV
dec $	c=HQ;)
dec .	O-XR+[
dec :	:9<d;V
dec ?	nA:8:;
dec and	F91e]1
dec dec	O>a?AN
dec is	_B;XB2
dec or	ZA8?@Z
dec to	PA7a<P
dec £	aF<PH;
deccan	KV8LBW
deccan bank	MT;OET
deceas	F?aEFK
december	X,a@OL
december !	Q>K?Oa
december $	K@PS>V
december .	X%kBK@
december :	P8UE=X
december ;	b9R7>C
december ?	iBF>=:
december and	a6@@K[
december at	4CTDJ_
december between	=B[IFU
december december	9HW>@b
december for	XBL>Y5
december has	CE>aLU
december if	K8AHEd
december in	b>APCA
december is	<BNaDW
december op	WaW<@3
december or	=3c88a
december so	m5AL60
december through	W?BE;a
december to	9Ub"AX
december unles	RXTAH=
december with	WB@TIO
december £	OK*U6a
december ⏎	D=MUD^
decid	1T9YSY
decid to	@YH^G=
decision	37_V=a
declan	bT@,:N
declan mulhearne	]VCDF>
declan ⏎	S]C@IK
declar	UXWBF6
declaration	AeGGJG
declaration ⏎	DeJKL8
declin	_V>GF7
decreas	GaFDME
deduct	H;KO>b
deduct from	^P<JNO
deduct ⏎	HEAFLa
deductible	<fY:D?
deductible $	8cX=FE
deduction	P1jV7,
deduction of	9ChAHF
deduction ⏎	[;_:D8
deed	H9:^C]
deed ⏎	@@GIKg
default	mH:1C>
default .	bJIBKF
defaulter	i==>I<
defendant	[7FU?P
defendant :	S>;SG[
deferr	aF?EJL
degree	H>GIGe
dei	N7AVFV
dein	O8SXC=
deine	9X]BCP
deinen	V9;TDT
deinen austritt	>=HXIW
del %	cH?FCF
del .	A3U<?b
del al	M:i2<0
del de	C%^>^P
del valle	W@9XF<
del ⏎	a@W?B8
delaware	LAONNb
delay	/=kOX5
delay compensation	@NaIHI
delet	4j@NT8
delet .	7gD>W=
delgado	SUETI?
delight	QDS?>X
delight to	S>T?BX
delinquent	rA37;;
delinquent after	mD;?A<
deliver	;;Ie[B
deliver :	IFB_?D
deliver on	Q84Y7a
deliver to	>6RYVR
deliveri	=EQGb@
delivery	HE>H_R
delivery .	?>A;Be
delivery is	CZc?C5
delivery on	=>FDg9
delivery ⏎	]F<=AY
della	ROY/BO
delorme	_VC;F:
delà	aSEBC@
dem	VHLK"W
dem .	;fSQA6
dem konto	^7Y:<3
demand	a<-YKH
demand ⏎	hC@@G<
demande	1T5aUF
demeure	e@G?GB
den	XTC@>Q
den .	7[ZAEH
den antrag	>iCCE5
den betrag	bXE3;0
den zeitraum	QFNUH@
denise	LT7T:V
denn	<_AADT
dental	U@>_.L
dental and	HTH]K?
dental plan	5XBUEY
dental surgeon	TF@XLA
denuncia	bDBCEE
dep	9;>YEa
depart	9I@aZ=
department	?a[:CR
department of	H[];;H
department ⏎	Aa@SQH
departure	6=BAFk
deposit	V/wCE.
deposit $	YMW5@D
deposit .	bMFBND
deposit advice	:ZRFFL
deposit are	=DBC][
deposit at	UE]DE3
deposit by	JHaDF@
deposit date	:ZdGK6
deposit held	>@[CIY
deposit is	?JS;XX
deposit of	S>?Za:
deposit on	:>WbB<
deposit paid	P7XJ=X
deposit receiv	rA<2?7
deposit to	OFaCD9
deposit £	tFM'3%
deposit ⏎	?JVOEU
depositor	@VBJKT
depot	9F<JRe
depot .	HDBGDb
dept	X-TBaI
dept .	[8H>XM
der	a4PG,[
der .	aAN:GB
der beitrag	S4:RF^
der betrag	k-AK:4
der jahresbeitrag	kC6;A<
der rechnungsbetrag	;F>cHK
der unterricht	WC?EEV
der vertrag	Ad@DI8
dermot ⏎	MFRSW<
dernier	87?2_a
derrama	R97U>V
des	FFF@Hf
des deux	N>QT@Q
des eaux	R=6LA]
des glycin	KD@YDT
des impôt	eFB>IB
des rois	I><6WZ
des tanneur	I@BUYL
des tilleul	@XF@Ea
desc	UNMfM7
description	EQCFHe
description amount	A^>=L^
description charg	aJGWN>
description rate	LKH?O]
descuento	B??<cF
desert willow	=QIXKR
deshalb	LaW;F9
deshkar	HI[Q3I
deshkar ⏎	9VWAEV
deshpande	LMZSK<
deshpande ⏎	MN[OL=
desk	QkME:6
desk .	NW_<>4
desk by	IU:DS[
desk ⏎	OG^=PG
despué	_P:??Q
detail	WUM=OH
detail .	KYVTK:
detail are	cW;WE+
detail by	TaTGC9
detail ⏎	EGCMKd
deutsche	F<V@A_
deutschland	CcJJHD
deux	NOG_8=
development	R;OEE_
devi	[8CXDB
devic	N^;QT/
device	]BSJ>K
devolución	H6^/4X
devolver	CHb=IA
deze	2,:M[_
deze brief	=:EVFZ
dezember	VHe"B<
dezember .	R>f7:*
dezember bei	IFY?GS
dezember ⏎	6]WEAA
dh	[FB;IV
dhr	R>WCEO
dhr .	R>WCEO
di	SJHP2P
di €	a>ATG7
dial	5VX7KK
dial to	;H^<8T
diciembre	G%a[+M
diciembre .	a>6:FX
diciembre de	/<abDI
did it	NEWWH?
did not	g>;AKL
didn't	^3Y/6U
die kaution	U=[?I@
die lieferung	?=?FdA
die mahnung	5C?jG<
die rechnung	BA@fI:
die wohnung	=Xa9E=
die zeit	K>VFGX
die überweisung	=AdBB@
died	[>>GZI
dienstag	RI6>XR
dienstag .	T68@YU
dies	<]>SWF
diese	Q@SN:Q
diesel	eG;PE<
diesem	ZBD;OY
diesen bescheid	TGWGI@
dieser	:TRF]>
diesmal	e<Q8:7
difference	Z7^3==
different	UW=CEU
digital	BJL<XX
digital ⏎	@XJCY=
dining	L[?@MB
dinner	9aMKIV
dinner money	D;aVJP
dinosaur	IS;7>e
diploma	>8WEHg
dir	H8d;B>
direct	9"QsBU
direct debit	E"0zGH
direct deposit	2?p9D:
direct ⏎	;CTAHa
directly	<DY[GF
director	P=MACc
disability	=EVJL]
disabl	>bZBD3
disabl park	FX]FH8
disagree	R;N>A_
disappear	9F;4a_
disappear on	B;DE[a
disc	GY8d;;
disc ⏎	A^I_I7
discharg	X:8WBW
discharge	V-U0<c
discharge summary	DCIBJb
disclosure	?N[AMW
disclosure ⏎	AT^?NK
disconnect	LNA_D8
disconnection	oB>4@9
discount $	aaFAO8
discount £	FFHbK@
discount ⏎	TaM[M5
discretion	_NKNL=
disdetta	=PCWDO
dishwasher	BTDMa7
dismiss	@FBcJ=
display	=_@VDG
disposal	bHIBEH
dispute	VFA[J?
disregard	,3/u@D
disregard the	.BAmI9
distribute	=FdGLF
distribution	H>Y>KY
district	R;LA1f
district council	BT>P=_
district ⏎	]:J<@Q
dit	X2a&6O
dit bedrag	W?[5C<
dit jaar	;@^<DV
diversion	?GEBFc
dividend	%3u5<L
dividend ⏎	>CcCDA
dl	7gFGHJ
dl ⏎	JaMIND
dlamini ref	SEX@NI
do	GP?SBZ
do .	X/@Z>Y
do :	eB?<HF
do anyth	</[e?M
do it	_a54Q:
do my	dBEFAA
do not	63DmXW
do noth	.kNJ9L
do so	ZXC1S=
do that	:fYFF4
do the	Cb;87X
do this	=YI<J^
dob	:X7A>a
dob ⏎	CQ;HA_
dock	UG9Q@Y
doctor	>aBK8X
doctor :	?aKBJQ
doctor's	:[BCIY
document	:N?P:f
document .	9H=SG]
documento	7Y?:Da
doen	,CHg>Q
doen .	40Q_DU
does not	-YgPDL
doesn't	_-GV3]
doesn't suit	@AHDEf
dog	%U5_WJ
dog ⏎	@@DdEA
dogs	NL8SaG
doing	7R?WNY
doit	YOD?X>
dollar	8R6Lh9
domain	>aF4VN
domain name	D]HA[;
domestic	]aEBG3
don	ZCGLZ<
don't	FXRV%Q
don't have	9LaXNB
don't hear	BhCEEE
don't let	8WY<CP
don't make	c=?>DR
don't miss	XSIFX?
don't need	F,aY:a
don't pay	?T<^QI
don't want	H?E[;b
don't worry	V>GEJ^
donation	:?>K=g
donc	9OKd>;
done	YILU0L
done !	I9aN<F
done .	OK8^<L
done :	HWE?KX
done today	aE?N@?
done ⏎	i@=7CU
donkey	<CC?Ya
door	A3AIcb
door .	OF*Qf>
door at	NWGIV@
door on	B=Z>I^
door open	?=E@W]
door ⏎	BS5SRW
doorway	?G^@FP
doreen	a@a;H:
dos	^486ZM
dose	F285<m
dose ⏎	G@MIJb
dossier	T1:USR
dossier :	TAF[C@
dot	]=YAC9
double	=,@LeH
down	cJ"DSH
down .	RQ@WR3
down and	]]FE@<
down for	]J<Q6G
down on	_<C=FZ
down the	<QHZHO
download	<a>HRJ
downstair	RBE<Kb
dozen	,J7ShE
dozen for	C7C@aV
dozen ⏎	:OH^S?
dr	R?M<)e
dr .	YEO3.W
dr f	GC_RL=
draft	W5F_9F
drain	[A6E>]
drama	c>EPE;
draw	GCd0a%
draw is	]UNA=<
draw of	:EaJZH
draw ⏎	P8Z?Z9
drawn	d8P+[+
drei	<JDEaP
dres	Y<@V7R
drie	=Q<aY:
drill	AaEA[7
drink	EIQJa6
driv	>yHE<#
driv licence	=qFCE,
driv without	AfJFGA
drive	JWG7PR
driver	PM]9;P
driver :	OKY@AO
driver will	;?b8BT
driver's	GeE@@K
droit	Q@a@JA
drop	OMO["O
drop in	TR=>AW
drop off	@S=^9X
dropp	a/@[8H
drum	Y<a?9>
drury	AB]XH>
drury ⏎	AB]XH>
dry	KVKI>U
dry .	>OIFC_
dry fork	RE[<G>
dt	b>;=?C
du	FEMa?G
du au	WP3EY3
du décembre	8?aaC;
du er	?:Y;WW
du janvier	90-d[K
du littoral	SFT<FV
du novembre	MAU[B>
du rhône	>FX;KZ
du val	>EJX?[
du ⏎	HRVW:9
dublin	=AWGH]
duches	fC@>B@
due	K"=W"~
due $	~>1=F3
due .	XM%S7Q
due :	GQSA8W
due after	bF@DGB
due amount	YJ];M>
due and	cD@NG4
due around	GAO;Aa
due at	U99[<N
due back	76;0=o
due by	T8JY>E
due date	i,%n?%
due dec	LG>aA8
due december	H7C]CP
due dt	fC=<A9
due feb	644?5m
due february	=8*^6Z
due for	)S[OIS
due from	;E_>GU
due in	D3^"-h
due jan	N1#l9D
due january	XA/Y4L
due july	QNF[N?
due june	]IE@LP
due march	N13I5c
due may	Z4>QBT
due nov	MA7ZCM
due on	[0aH9M
due r	KLEaM>
due to	4Dp"/R
due upon	fMKBO;
due usd	AbHWO;
due within	aLIINB
due £	QFa,@H
due ⏎	H""a+a
dues	a')e2?
dues ⏎	NGE_H:
dunmore	ESO_9E
dunmore ⏎	CU9dD7
duration	DdHGF>
durban	N[@XD9
durban ⏎	OWAYE<
durch	>^>@[B
during	aKPBEI
during our	XRLHK@
dust	4X9X:Z
duty	]S9GPH
duty $	V?GWKG
duty to	DaLNJB
dvla	IaNKN@
dwell	5mEDJB
dy	AL@QKa
dès	?Q7[3U
décembre	U"cIQ8
décembre .	C8aR5M
décembre ⏎	QKZO>7
défaut	cBI@HD
délai	VR77VL
délivré	CeGHF:
délivré le	CeGHF:
démarche	K1ZT>V
démarche à	K1ZT>V
déposer	[aDCH9
dépôt	<=g:DA
día	Oa)E0N
día .	VND?CU
día de	LR7R@R
días	=^a+6O
dû	O=QZ?6
dû :	=I:gHC
dürfen	DdR?B6
e	HG=XKU
e .	d21aA:
e book	=]aAB5
e c	CMFDNa
e mail	)[Uc:I
e nome	@=[BLU
e non	W2BTDR
e oe	B@F=d<
e ticket	:7<R@a
e transfer	J@>f=3
e v	ZWT9;4
ea	>^DQEK
ea ⏎	L[N]O<
each	i=];H8
each .	e0U+S:
each and	SD]BB?
each flat	OKYKM@
each month	UNBY;J
each party	DEINMb
each time	P^BC?N
each year	IN6ZFR
each ⏎	dJ@@C?
ean	OOOcP>
earlier	Ja7<AQ
earliest	BW<;;c
early	/A_UaF
early .	?>aFC[
early bird	D:5<m4
early termination	EaOMNE
earn	8Y_:?R
earning	+8oF>M
earning $	@FUFH]
earning statement	:GkIL5
east	NC4_GS
easter	8V3SMa
easter .	aQIEC@
easy	bS5U>8
eat	6U<G6g
eat after	EAKGKc
eaux	O:4U?Z
eaux du	UA7XCK
ec	?@F]B[
economy	Z<@J@Z
ed	COHBHb
edelweis	KFZZL?
edelweis walk	KFZZL?
edition	>[WBFQ
education	>VUAUK
education ⏎	@@GJW^
edwin	?EIXK[
ee	;AFNBk
ee ea	NCNHNa
ee ee	HHLaKJ
ee eee	G@K]LT
ee es	NNOaOA
eee	=?EZEa
eee ee	ILMbMF
eek	^AA@BV
een	=gD&WG
een nieuw	<dGBG?
een ⏎	NEO@Od
eens	_=C5FZ
eerste	.Ok09J
ees	F<LKJb
effect	5hUJ8?
effect .	O[XCI;
effect from	5QSTCU
effect on	@eAFE=
effective	BbKE?M
effectué	=?g;C;
eft	Z;aDA0
eftpo	BG?eB>
eg	GM^9<K
eg ⏎	IM^4;H
egg	JLOaOD
eggs	f:78=T
ei	G@RHNa
eigentümerversammlung	a;9C?Z
eight	P[]EG7
eight .	:VcEF=
eight week	CaACV?
eighty	?FKDLd
ein	Xa<ND8
ein .	_;@ADX
ein guthaben	=FbFKI
ein jahr	DaJIHA
einddatum	9k;<@4
eine	KcJHN;
eine monat	gB;ACC
einen	,YQ-]O
einen neuen	DgE;H9
einer	S[A>>M
einfach	=^7YCI
eingang	WO?UFD
eingegangen	K>1mA/
eingegangen .	;9DkH?
eingegangen sein	aQ:AJ=
eingeht	eGCGL;
eingeht .	eGCGL;
eingetragen	>=HXIW
eingetroffen	8T=E[T
eingezogen	X6+f=6
eingezogen .	O72g?8
einkommensteuer	V<Z=?<
einlösbar	8i38H<
einschließlich	RSX>CA
einspruch	ZBUED=
einspruch ist	aI;LLJ
either	GP56Ch
either party	>LJLLa
either side	B;F@Gi
el	MPJN<N
el .	De/O9F
el ascensor	aGDDIC
el contrato	@gC:E7
el de	IVTR2J
el día	]6<HEY
el importe	^;=UGA
el recibo	]+-a<3
el y	3Pb5@U
el ⏎	LaMZ9+
election	17;A<s
election ⏎	CDHLDa
electoral	@>C?Gh
electric	MDRN<W
electric cooperative	VI<SMJ
electric service	aMNMO@
electricidad	YH@@KT
electricity	WFL"I[
electricity bill	cC8;LP
electricity kwh	PLG>N[
electronic	QET;[I
electronically .	aQGHOE
eleven	SZFT4A
eligibility	K_JH]6
eligible	J?ZK[:
elle	Qd6K84
elm	O7T5M^
elphin	m<:?C<
elphin ⏎	g>AGF@
else	M^HU6A
else .	_AVBF=
else can	?OIKL]
elsewhere	9];CIY
elsewhere .	>S=FK^
eltern	a<=DDS
elternabend	?ILLL_
em	DHDfE9
email	=JOTTT
email your	A?D>Fd
embassy	^N9X><
embassy of	aH:Y@5
emeka	3a9:5a
emergency	bLIA;M
emergency contact	LBIGNa
emi	cK4P?9
emi of	Q?C]EB
emil	oLR16)
emisión	GAH>La
emission	DaMIM@
employ by	JCMKMa
employee	43p8@S
employee :	6=b?G[
employee name	@GbILB
employee no	EFfJN>
employee's	BDJHLf
employer	"FIU:o
employer .	>X[EIJ
employer :	>Q>WJU
employer contribution	>CRDGa
employer has	G>>?Kh
employer name	HFHJOa
employer to	<C@fG=
employer's	CDEGGd
employment	FU>:?f
employment tribunal	aE4HFW
employment with	Ea?FJT
employment ⏎	G??GJg
empti	b>CCJJ
empty	Dp0OA6
empty .	:hFFH>
empty by	W^?BA=
en cas	LAFDHa
en el	IPa8:D
en la	S@KW-M
en ligne	[YEAH<
en met	TKE8OX
en recepción	J@CWEW
en su	R1WVB;
en vigor	6aFWE<
en zona	aEDEGF
en ⏎	EG^OL=
encina	N;8TC[
encina ⏎	N;8TC[
enclos .	aS5XG8
enclos certificate	A<B]KX
enclos form	?]<FaE
enclose	aJAWLA
encore	aP>2>Q
encumbranc	I?NGOb
end	Qj?BG7
end .	YaDAG:
end date	3hO8DL
end of	ZV7S8G
end on	Kb1X57
end ⏎	L_FFE@
ende	IT9<D[
ended	9MS_=P
endet	>X/Fh?
endet am	>E;Qc5
endet somit	>iA<G9
ending	J]FJ"[
ending .	aTC(@H
ending :	JES_O:
ending april	BE=?Ld
ending balance	2C;?Kn
ending in	Q=9cDB
ending is	GaJHDD
ending march	?S;6Cd
ending on	^VES8.
ending ⏎	@_ZO7@
endorsement	@]EIIL
ends	'h"3m?
ends :	?XHCRO
ends at	CbLIT:
ends february	>QFHI[
ends jan	YNE@Z=
ends january	EEEDc<
ends march	5M66Na
ends nov	GbGFH>
ends on	"i8XFA
ends ⏎	LaFC;X
ene	JBMdMK
ene ⏎	RCNaOK
energie ⏎	c=7SG;
energy	cRICAE
energy .	KaKJFC
energy used	[LV;OF
energy ⏎	NPOU=E
energía	YH@@KT
enero	V(V<RQ
enero .	G,_*OY
enero al	AD>Gb?
enero de	T<YOO8
enero y	9:;DYb
enfant	[EESF@
enfant :	[EESF@
enforcement	[K?VHC
eng	ZA?NLW
engagement	QDEB^;
engine	Y]A;Y3
engineer	,VB;Jh
engineer :	>7BUJb
england	9CBZJ_
england no	>LNMOc
english	K3<:Bm
enjoy	GXKO,S
enjoy the	V?LVAG
enjoy your	7DY>Cc
enmore	OCDaC@
enough	fHT(L?
enough .	;BeHGA
enough in	kE?9L8
enquiry	@?BVaQ
enrol	SIGEa?
enroll in	FB<]CY
enrollment	E;JIMh
enrolment	]28;VV
enter on	LaQHH>
enterprise	HMNdN@
enterprise ⏎	HMNdN?
entfällt	X<JXA?
entitl	Aca4AA
entitl to	<aa8CE
entitlement	LZ7?:R
entitlement to	?dDKLF
entity	^@HMNI
entre	@Hc3>P
entri	VX012V
entrichten	^=49Y=
entro	kI.":T
entro il	eL0&;W
entry	LaAYP8
entry of	J?MLNb
entstehen	M@@VDY
envelop	N8UZ>M
envelope	cEX4>D
ep	?TFNBV
eqk	SaHDD?
eqk v	SaHDD?
equal	eD<<IH
equipment	4S:<Wb
er	=B9U>l
er février	Y8A>YS
er janvier	a@>QD?
er mars	PYA:FO
er trimestre	ME:aE>
eras	7jC>BD
ercole	9Y@N?S
ere	GKMkL7
erf	YPCXG:
erfolgt	G9i9:>
erfolgt bis	?>dBAA
ergibt	W8]6ED
ergibt sich	b=S;H3
erhalten	%"coGA
erhalten .	I4MXB]
erhalten sie	-:e^@2
erhoben	d?-<BT
erledigt	@@Sa@5
erledigt .	;CV]B=
erneuert	VC;<Ea
err	PMOaNB
erreur	Z8=XBG
erreur de	c;@RE;
error	+HCZ5a
erst	S9?BO[
erstatten	H?RYDO
erstatten wir	:@UZHQ
erstattung	3ClAC@
erste	U<[?T9
ersten	d<LDA9
es	9GOJDd
es a	MOOaOB
es am	XY:@EJ
es bitte	aVE=EB
es ihnen	D5a>DX
es ⏎	?NDCEa
escrow	;GaWI4
escrow account	:IdHJ=
escuela	R;:_A8
ese	Ma?B?D
ese mismo	W]D@G7
esplanade	??G[AS
esposito	:VF>FZ
essensgeld	p75:7;
essential	E?HJAd
est	B4SdKK
est donc	>@:gCA
establish	_VB<@K
estacionamiento	@YACCZ
estacionar	dC<DGE
estacionar en	dC<DGE
estate	WEYR:@
estate account	;G]IMW
estate of	T;e4?>
estate tax	XKCVL=
este	5><[bC
esther	=C^CEP
estimada	M[AY56
estimada señora	=^Z?G<
estimada sra	UU8V@5
estimado	8WXPUB
estimado sr	<3e:FS
estimado vecino	]UBAG@
estimat	TTP(<X
estimat tax	[W:?HD
estimat ⏎	a[NKN>
estimate	UDJ2E^
estimate of	U]OOP@
está	MS3L;X
et le	RIS7?W
et nous	LRE@DY
etwa	3Og@C6
eu	DW?VCO
eur	i*aE2<
eur .	Q0a0VF
eur ⏎	j=a5%9
eure	]=Z@B8
euro	e-=Yh"
euro .	]%KFe,
euro ⏎	[C@YG<
eve	H7:>^[
even	T?5NMZ
even .	S><Z=G
evening	_>E<@X
event	L?Y9^@
event :	a@EA];
ever	A6PLMb
ever .	=:T>Pa
evergreen	ZE9Na@
every	0V7>nN
every day	T@CGaJ
every four	@DcKE@
every month	Ka>W;E
every thursday	]TAFG?
everybody	QNK,2a
everyday	=RAAF^
everyone	Ma;FRE
everyth	I5GAaa
everywhere	H>X@@]
everywhere .	H>X@@]
ew	U:JJMa
ewan	:HaBC^
exactly	?@@OLb
exam :	DFKKHa
examination	Y9T%4_
examination form	aAGAKG
example	"X2ElT
example .	B>H<Z_
example ⏎	+a=HZS
excel	=<@D[Z
excellent	aHFEJH
except	[FT=FK
exception	h7@;BG
exces	NMi0;*
exces £	WZ<GI@
exchang	F:K^<O
exchange	>J4T^Q
exchange on	;T=AK_
excit	aAW=>7
excl gst	KNObL@
exclusion	KcOOP=
exclusive right	Wa@FGC
execut	=UEGJZ
executor	H?aSD?
exemption	T=:TFa
exigible	fCA;DB
exit	>Y?UAL
exit fee	AdGGG<
exp	-_N-UG
expect	BBs"+P
expect it	SVZBL3
expect to	;<Z?Dc
expens	FKd1>N
expens claim	>Mc@LF
expense	I[?_CE
experience	;]=YN9
expir	8}""b*
expir :	1a@8^0
expir feb	9]CW<N
expir jan	=_LGRI
expir meter	c?KGIE
expir on	?{/&07
expir ⏎	6f@@Z.
expiration	4_@6RM
expiration date	8PA;VV
expire	&r""OQ
expire le	>P=>a9
expire on	3V557b
expiry	0~8D9&
expiry .	HcIEM;
expiry :	EfLKL@
expiry date	7n@3AC
expiry ⏎	@fGXD/
explanation	EHa:NS
explanation of	CHa9NT
expo	B?KHb?
export	8Sk3B7
expres	?CB^Z<
extend	@x3A94
extend .	9mBEG6
extend it	@gCEE<
extension	NlM.>:
extension .	_^H;C2
extra	4JZM_B
extra .	Q;IAb<
extra to	LHX=FY
extract	>MHII^
extraction	S;9aD5
extraction on	PDD[K@
eye	G877<m
eye clinic	S?KJH]
eyes	MbN?A@
ez	:YE?Ia
f	9[4[3_
f .	Y@Hb?4
f o	YZOKO?
f ⏎	/Q<bAR
fa	1RCM@^
fa ⏎	?]IFIP
facial	?3DDcW
fact	=CJFDg
factory	?aCK@X
factura	S7PP7R
factura de	YH@@KT
facture	J=7j*<
facture du	_C7OC=
facture n	TA@]C:
facture ⏎	X?BNER
factuur	G:5g=9
fahrzeug	7f=;@H
fahrzeug :	:hBAB:
fail	rNE)5A
fail which	mS<4D0
failure	EC;8fG
failure to	ED;8fF
fair	%Bd5Jb
fair wind	?UJEKX
faire	O4UV8T
faire .	31Z_>U
faire parvenir	eEE8FB
fait	9L3DKa
faithfully	J<CVL^
faithfully ⏎	C>JHMd
fall	f=DPC:
fall away	9WUaC0
fall due	p<2OF2
fall on	g5K6PA
fall to	dN>BJ<
fall ⏎	??GTAa
fallen	]?@?EU
false	RTEZL9
famili	f9C.+Z
famili of	UDXEI@
famili who	e@CCG?
famili ⏎	@8ID?h
familia	b7;>IU
familial	8B]>EU
familial du	8B]>EU
familie	TjNB,(
familienkasse	=Ee@E;
famille	IODaI>
family .	R;DaV@
family assistance	7Ta=IW
family court	@HEDFd
family of	EJUaH?
family portrait	EG@]Z@
family ⏎	SYQ?K>
fancy it	:PWCBY
far	f[86;B
far as	?gKJG=
fare	Q68fR@
farm	PQ6XHP
farmer	NQV?>Q
farouk	L>OE?_
fast	-a56YZ
fast .	=UJJA^
faster	>[GGSP
father	Z?8NE^
father :	J<MLLc
father ⏎	X7IIJb
father's	P8FPHe
father's name	D<KTJd
fatima	7;Z=Cb
fault	0m9_3>
favor	aA:<EZ
favour	5WfFD;
fax	9LEVJ]
fax :	;GIUK[
fay	FbKML;
fay ⏎	FbKML;
fc	AK?^MO
fd	<SPVHO
fdic	?KHGMb
fe	47EVCe
featherstonehaugh	UZW:F6
featherstonehaugh ⏎	@__BJ?
feb	RM:<^N
feb $	aD;UF6
feb :	V7<95k
feb ?	iO;=>4
feb am	XB_>B8
feb and	UOT%a8
feb as	M<CBGa
feb at	KDEBDa
feb feb	I??]ZC
feb for	S;_9>Q
feb is	M5BBGf
feb mar	aBD@BS
feb or	OW?>=V
feb please	iFDAD8
feb pm	R8@ORU
feb so	YNF@BT
feb thru	O>H@a=
feb to	AJU0]K
feb ⏎	gNAE]#
febbraio	N<@cE5
febrero .	KL4.7f
febrero de	GTFPa"
februar	NHK5ZN
februar .	>QJ7[S
februar auf	ADdFKA
februar und	B>CIc;
februar ⏎	EW@WW@
februari	BE@:oB
februari .	U^EN32
februari ⏎	[567_:
february	PJF@XQ
february !	]C@@W=
february $	ZHDXM;
february :	T+PD8d
february ;	IVH/LY
february ?	fL8@:F
february after	=7]>WX
february am	5@BG@k
february and	SG>D_H
february at	A)K,Au
february between	?>:@Dj
february fees	KJC]G:
february for	MZT@Y7
february from	X4C@<c
february has	>IBcKA
february in	NZZEE:
february is	RG;_=N
february or	sI4758
february pm	N698YY
february so	NZQJ8E
february then	>Z;AZJ
february to	LFG/_R
february unles	MeCAC;
february until	=CKJVa
february we	WaGHB=
february we'll	KY5SNK
february will	Y?:@Ea
february you'll	EaDJGO
february your	=YUZ6E
february £	_=LQS*
february ⏎	M@5BS^
fecha	QG>K2a
fecha de	QEF+;a
fed	:CeGLI
federal	E5FLRk
fee	l+?dZ#
fee $	o/*NG8
fee .	dB"IXF
fee and	?FLK_X
fee due	9BXd>5
fee for	L?AQaI
fee is	e14WLM
fee of	m:FI^"
fee r	X9>J?[
fee receipt	;REfJ=
fee rs	^7V1>O
fee waiv	6HTcB<
fee will	aNKHPG
fee £	g3SG96
fee €	JDEaA@
fee ⏎	9;a]Z9
feed	E8aU@I
fees	y+/V"C
fees $	_H7W>C
fees .	CM?[GR
fees :	TUBVF8
fees and	Q:TXDM
fees are	^KE@MR
fees for	c;6U<&
fees of	aEBJLI
fees £	gV7:B7
fees ⏎	cC;SC=
feet	BPaQW1
fehlen	O6Z?CR
fehlt	i9=AH=
feld	AW@^K9
feldman	Y@C9Ea
feldman ⏎	YDF?HX
fell	iA89@M
fell due	j9AAK>
fellside	5YaC[8
felt	=QEAUY
female	QUH>ER
female ⏎	KBLKLa
femi	EBW06e
femi ⏎	CHQA@_
femke	BaCZG<
fen	FbHIL?
fenc	^A?GW>
fence	NT^PG%
fence weld	aQY>G2
fennel	<W[V==
fenwick	E?WFF[
fernand	@VGGHX
fernhill	B<?aDT
ferrante	KFX?MQ
ferreira	FSU]>=
ferreira ⏎	5YXa?1
ferry	LcP@C4
festgesetzt	Y>[?@5
festgesetzt werden	WAVBF@
fetch	>]C0E_
fetch it	8?SAPb
fever	Q;HIHd
few	RH;SMV
few days	_>EZH=
few week	FXJMX@
fiat	W:8[?>
fibre	9B9UeN
fibre has	B>JHdB
field	SZ1K7R
fiet	8HO9e6
fifty	8XAQ]G
fifty year	FcFHI@
figure	WK_@D5
file	R_28>X
file .	fG:2CV
file stay	;LC?Ha
file ⏎	DPN=GX
filed	XC<FI^
filiale	C?FJWa
filing	g?L6?E
fill	=L?KRc
fill a	BGHIHb
fill in	/JT=U_
fill up	7[IJWP
film	?W@HUR
filter	8A>6Cl
fin	?jE7Z"
fin :	BaLHLD
fin de	HaT9=8
fin le	2P<Pa3
fin ⏎	CdGDG<
final	Q-LaV>
final balance	XARRD>
final bill	4BKdKK
final date	fDC:H@
final day	?J=C^N
final demand	NF:aF>
final notice	K=E>e;
final payment	f?7ME9
financ	?DFHRd
finance	aPU1O>
finance desk	cE>JIB
finance ⏎	c7SMB>
financial aid	WGW:J@
finanzamt	S:Y;?N
finca	aF:9ET
finch	[Q36HT
finch ⏎	RZ:;@S
find	E@VJXS
find a	6BRELa
find it	;<RYaC
findet	F7U<YV
findet am	F7U<YV
fine	l6"d29
fine $	FBAc?;
fine .	YCB8=_
fine and	[@?[@;
fine of	eMFDD;
fine £	OHC]F>
finger	b8KUF7
fingerprint	B>JHLg
finish	%s"KaC
finish by	@OE?Ca
finish on	2q#=:Q
finish ⏎	<WCSY>
finkwik	aD?IJ>
fiona	P9CNFb
fire	HPGB6_
firearm	BaD>DI
firm	ZS>>HO
firma	57[PZS
first	S1Z6_V
first $	S^=9>P
first .	HYM9HV
first aid	Ha;:4R
first being	a?UGBA
first come	?=GKXZ
first day	HN:;Ta
first deposit	6DkDE5
first half	aFKY:4
first is	cC@FHD
first lesson	SXJHR=
first match	VAY?R:
first month	U4U:i2
first of	oF2E<3
first on	6>CbBY
first one	jO56?E
first part	D<=AHe
first payment	P5mCA5
first prairie	QJZ@EB
first prize	HEZEX<
first repayment	RB@;QY
first serv	:<AEUa
first three	LBHFa>
first time	^EXFG;
first £	G:Z^B?
fiscal	F7>?[^
fiscal year	WCH@JX
fiscale	?aY?F:
fish	FSL;Ia
fish or	=BFDTa
fit	dc9A<.
fit a	bDIDHD
fitnes	Ba<RS?
fitt	A="DmP
fitt .	L?;;aW
fitter	W;DF[@
five	AiT?"K
five days	YOUAE>
five minut	=QFIFa
five work	]CG<LT
five year	1qB?7?
fix	cO:3MD
fixed	Pj-;<L
fixed deposit	@VBJKT
fixed for	K?JGGa
fixed penalty	aBJJLE
fixed rate	6]<@PU
fixed term	:dFGKF
fjord	J?B?e9
fk	L;YW@=
flash	FHJR[@
flat	GWV*CT
flat %	FDHIaC
flat b	ZD@LKR
flat rope	TQ?ZH@
flat ⏎	3ZW7NP
flexible	>X@Y?O
flight	N=T"Pg
flight from	R<S>YJ
flood	.H[A<c
floor	=JLCGf
floor ⏎	<=HMWa
flow	@aFBT9
flower	I;UE@[
flown	Xc;=<5
flu	7M<=<h
flue	RN:W<K
flue swept	V=BXC?
fluid	?EMBOc
fly	6k2QIC
fly on	>[H[B@
fly to	HQGUZ;
flyer	=PBEa9
flying	QN;;_;
fm	LMMaOE
fo	BO=C@_
fob	[<;_@@
fois	MITYR4
folder	:PaBCY
folio	3>QTIZ
folk	QWCWU>
follow	cBBO>N
follow .	^@=RCM
follow :	H2ZGZS
follow account	FEJINb
follow by	FC^UA7
follow on	YV>WJ<
follow without	^KI@MH
fond	j=61>I
fond er	aJE@IF
food	FT:TC_
food and	@JISHa
food ltd	M?TJIR
food ⏎	MO?CG[
foot	H?[EGY
foot at	FCMKIa
for	OJCGaQ
for $	4JYGk:
for %	<;C?i9
for .	m=AF1B
for :	GX?cJ<
for a	9h<>]K
for an	>R:<;c
for another	UK4L+[
for anyone	8;FEj9
for apply	AGEIEb
for beginner	JWO:DR
for bill	?NLWNZ
for by	G7Qc4L
for cash	?7V?Y[
for christma	PDXFV:
for cineplay	9U=SEX
for claim	B[CDX@
for collection	LT[;CJ
for days	CY92cG
for december	aA7ZCK
for delivery	4>:VaT
for detail	^TONP?
for each	[_@?I9
for easter	@aLNHG
for every	TD>8P]
for everyone	aGAFEK
for everyth	TTKVG=
for feb	c:Y7=<
for february	S1/c7Z
for fees	dGBBGD
for finish	=JEZEW
for five	@]KKKU
for free	PMA?^E
for giving	@?BRE]
for good	_T@U<4
for has	HCQaE<
for her	HeGJC<
for his	KaHGH?
for home	L=EAZR
for income	BB>[HX
for information	@9;:Em
for is	i9@<@H
for it	].n2//
for jan	a8SD:R
for january	]09YJN
for jury	BDFKHb
for lett	;REaHM
for life	C3HESh
for march	W7=W>V
for me	]8=CD]
for money	L3NSCa
for month	Ab8GZ4
for mr	UO9LJP
for new	2M<OcH
for next	T:A9<c
for no	@_NIKP
for non	IaNKOA
for noth	9WFERS
for now	VM;7?]
for october	[FD[K4
for on	B075n7
for one	F^3Xa,
for our	UDHI[?
for paying	1L?nMB
for payment	^7&_8A
for renewal	&Z9TSR
for return	<D;aLS
for rs	;YXBIU
for six	>bRIG>
for some	EBJLMa
for spring	X>C@VT
for stay	>FC1aX
for taking	b[B=F:
for tax	S;@CVY
for that	ENQU;Y
for the	R<OGJ[
for this	MdZ=L7
for those	=:S>Ag
for three	GfWO9*
for to	KEI?Ha
for twelve	4fS>==
for two	%~K&G#
for until	IaLHKF
for up	=O[<=U
for week	;WA@@a
for which	cV:GG>
for work	5da7B;
for year	8W?@?_
for you	XH^<DH
for your	^H6MJR
for £	;T4Cr,
for €	U;SRY:
for ⏎	J=GQYR
force	:f<7=N
force until	CbB=BH
ford	CQB@XR
forecast	TAEDBa
foreign	:jEJJ=
forfeit	Z[9=M1
forget	+K/r6J
forget about	ABChD4
forget the	HBEaK?
forgiven	>A<l=3
forgivenes	@XM^OE
forgot	ZKWDD?
fork ⏎	JJa@IH
form	3DD<>~
form .	B=YJL_
form a	HgMLM:
form and	FDHDLc
form by	=7VDEc
form i	EDECNb
form int	IGENOa
form no	=9Y?Ea
form of	E9L_HT
form to	2RS;Fd
form with	AN[G[8
form ⏎	SZ<GAO
fort	5XBBXW
fortnight	_VR.=@
forty	=aKUY;
forward	?:UN8a
forward $	?KBdNB
forward to	PNR>JS
forward £	CGa8FZ
forward ⏎	?AB@Kd
foster	DZZDJ>
fotal	MNOaO?
foto	MVEH@S
found	TcIMJ%
found .	QSEZL=
found no	=Dg@GA
four of	ZWF?C@
four week	SJi?9*
four year	@h@NF6
four ⏎	@CG??f
fourteen	c@HQC<
fourth	_SL@F=
foyer	g@@>D>
fr	,@;=Bt
fra	AVD>EV
frai	DH/I_O
frai de	IH6Qd1
fram	ZBFF[>
frame	_>CDCY
francaise	EUG?HT
francaise ⏎	EUG?HT
france	S=BNCa
france ⏎	P6HAGc
franchise	cBGMN<
francisco	AGFJLd
frankfurt	?FHAKd
française	=WEFEZ
frau	BQL]9H
frau aydın	PE;^G=
frau brandt	A^KL7K
frau dr	Yc=CK4
fraud	<TEIXT
free	"@'%~O
free .	>C'VV]
free advice	^SDFG?
free childcare	J]<MGP
free entry	:SEZQ1
free for	O.:<^a
free gb	=gIFD;
free hear	>BEIe<
free month	UV9;7W
free of	?Ga82]
free on	5^BAIV
free plan	aECHND
free to	3]<AaF
free until	?AIA>e
free with	G>FDc@
free ⏎	B39;m6
freehold	dA==JL
freeze	RFBYT9
freiburg	<FI[JT
freiburg ⏎	<AI[KV
freitag	a]@A?6
fresh	=iOO8G
freya	k?=<=A
fri	E(%Z"p
fri dec	XC<D?^
fri feb	E;@a7T
fri jan	R=<I<a
fri ⏎	DJIGDa
friday	T<j8.K
friday before	[P@DHJ
friday december	S=Z9<Q
friday february	DNd@B7
friday march	X;a9BH
friday th	W>Y>BK
fridge	=6PN8b
friend	EI4RfD
friend .	aJCB;K
friend and	O>GGV]
friend of	,F,Wa^
friend ⏎	Ma<?YF
friendly	aKC;NJ
frist	aU+F7H
fristgerecht	Ma?XH5
from	3FDLa_
from $	-41RkN
from .	L4T0Fh
from :	@YDTOJ
from account	;VaIIK
from all	Z<ZN?8
from am	9>?:>m
from april	=aKB0V
from aunt	@_B=?Q
from check	RF?[EB
from date	>>CILh
from dec	WQGVD@
from december	VIO"WR
from feb	<DRCXW
from february	BH9A][
from home	?U@FZS
from january	HLO/_K
from july	BAQ>La
from june	8YE=J_
from mar	R?R=ZL
from march	W;@VDY
from may	8F[DUU
from me	TJ@a@5
from midnight	A=G@Ae
from monday	;CFWLa
from mr	ZJIXN@
from mrs	@BJZ[C
from nov	=?STa=
from november	3=fO>M
from october	>>a>DO
from our	9TYEXJ
from pm	5=D=<n
from r	6Q<AeF
from september	K:UZGG
from sunday	7@ZWBU
from the	aJ0H:]
from then	JaB>O:
from this	VWC>DN
from to	HG-EQf
from us	Q;VSGR
from you	ZdECA<
from your	]R"k%A
from £	'U6Mv2
from ⏎	9cBR8M
front	]?Q;IO
front .	MFACa<
front and	SS>NY8
front back	hF><B@
front desk	KWXR=E
front tyre	=9ED>h
frozen	SGZ8Y=
ft ⏎	CXHaJ=
fuel	[AR6^/
ful	A<DIHf
ful ⏎	B=DJId
full	<SCdNI
full .	.NDZBc
full amount	nIB4<D
full by	l:F1R:
full days	LJBaG:
full fibre	@:GFcS
full name	?HHD[W
full on	HD=_LO
full payment	]EV>J>
full price	UKI?XF
full year	?;:?Uf
full ⏎	<^:O<R
fully	+FFlT?
fully insur	Q?II_?
fully paid	6OHi<8
fully settl	BLEaMD
function	OM>E@[
fund	WMcA1@
fund $	^DJT=7
fund .	^I56D[
fund hour	dKCBLA
fund in	WFB]H;
fund ⏎	=8lJ<M
funeral	a;-aR1
funeral director	kD6GI@
furniture	;IX>F^
further	V;Bf2G
further notice	^AB9@U
further to	:>W]HR
future	K@HFUZ
fällig	X<9R"Z
fällig .	lX,+B2
fällig am	O-B[5P
fällig zum	Q;WQ:B
fälligkeit	O=.^@N
février	KR"7^Q
février .	A[%JEU
février au	=aFBY;
février à	P5>5;f
février ⏎	YS=;UF
fête	GQ>@XS
füllen	<OCDEa
füllen sie	<OCDEa
für	RXD#RP
für ausbildungsförderung	K@^BEA
für das	ZJ+99V
für den	VM=R9K
für die	TIR17U
für ihr	<BfFF<
für ihre	ZTLBI>
für sie	:Z@AZI
fürs	YAC@IU
fürs zweite	YAC@IU
g	@P<DSa
g .	RN;CMW
g ⏎	5QQKMW
g'day	9YTIIP
ga	[HAG:W
ga ⏎	E>PLF]
gaat	V97a[0
gafa	@??AdA
gal	j94AM5
gal ⏎	aECP?A
galette	I4/X[J
galette des	I><6WZ
gallery	PABEDb
gallon	aMMI@F
galway	XKT6OJ
galway ⏎	QBW:QP
game	Qa62R?
ganz	CHFBIa
gap	]^><B8
gaps	S7BJWX
garage	SS/O0W
garanti	T9@VHV
garantie	7ka071
garden	VJHT-T
gardener	[P<T?:
gardener ⏎	RT>WC;
gareth	DbEKII
garnier	?DOCK^
gas	OU%RFU
gas bill	bJKBN>
gas main	GBKLFb
gas safety	Ia>;AO
gas ⏎	S_AV=7
gate	S_F>N>
gate .	YXR93F
gate code	_7FSBN
gate on	KLWC;[
gave	8Ya=@Y
gave on	@CBFDd
gave us	DQW=PP
gave you	7nFFF4
gavin	AO?bH@
gaz	O7>Z<[
gb	B[J@QH
gb plan	MM?_F5
gb ⏎	EdHGG;
gbp	R7>Qg6
gd	HBJHDa
geachte heer	?UQRW3
geben	aN48DP
geben sie	UCD>HY
geboren	EQW86U
geboren am	:SS?;W
gebühr	X45Ta4
gebührenbescheid	fB9A@?
geehrte	8KZUGR
geehrte frau	8J^WHJ
geehrter	]M>U5E
geehrter herr	]M>U5E
geelong	CXMMZ@
geen	S+)KVc
geeta	>CEAJf
gegen	a<M;[1
gegen diesen	TGWGI@
gegenstandslo	M@=aH=
gegenstandslo .	M@=aH=
geht	V9V9GT
geld	l,JD=0
geldig	7b96a4
geldig tot	:X<;a=
gemeente	FQJV9R
gemeindesteuern	[BUCC<
gemeindesteuern ⏎	[BUCC<
genau	Sa;BC=
general	2gERLM
general insurance	<WWWB9
general meet	<GFMJf
general ⏎	N@MLM[
generat	V];QG7
generat receipt	CFIbL=
gennaio	U<YQD5
genoeg	bX85?<
gent	=<?bCX
gentile	ES6J;[
gentile signor	:R@;B_
gentle	cRDAI;
geoff	S?BXJQ
george	aGDDJG
geprüft	R=TVH;
geraghty	^:YEK@
gern	Ka;TC?
gesamt	fB;=?H
gesamt €	gC;>?@
geschlossen	M;=EAb
geschlossen .	M;=EAb
geschäftsführer	CMKGNa
geschäftsführer :	CMKGNa
get	>5b6y3
get $	;@cGX=
get a	CBJLi@
get from	fC@@A@
get in	;:Z@9e
get it	cAASR1
get on	:V]?X:
get that	aPFIAC
get the	?XS+_H
get them	>8UBXY
get to	NAEEIa
get you	>bKJHC
get your	SM@IYK
get £	?1l6Z?
gethin	9RIYFT
gets	t;B;L:
gets you	PSVX=6
gett	?^V1SK
gett your	GaLKK>
gewohnt	ACWaI=
geyser	R@AaJ:
gezahlt	H;c8:>
gg	>_G=@Q
gh	<bLQIE
gh ⏎	BbLQI=
gibt	G?9?Z^
gibt es	9GBE[[
gift	"j5UFN
gift card	(aFPSD
gift subscription	CXD=DW
gift voucher	=j;97<
gile	DR[?MU
gilt	=e67?V
girl	a./]4?
girl hostel	W>;_E=
giro	V@-[BN
give	Rk9BDE
give blood	CEJIFa
give it	8]RP9Q
give me	6[BRCX
give the	Q]B9:Q
give us	2oEDC;
give you	aEX-a3
given	Ra8>KS
given .	QU>CW>
given :	>N[FFQ
given in	?AUPGZ
given name	GkJHI9
given out	WbDAD:
given that	?EELLe
given to	J>:>bQ
giving	6B[QWQ
giving up	<FGWKV
giving you	=eX>O5
glas	TRV<OC
glass	P348Qi
glaz	NG?FaT
globetrot	?LJEH]
globetrot annual	?LJEH]
glov	;BGAOc
glycin	M:VS=M
glycin ⏎	I;WU?N
gmbh	IJDS?Y
gmbh ⏎	LK5T?X
go	dK0BWN
go !	[L4Z98
go .	IN1T^C
go ahead	9MA]]<
go back	TIQ1XN
go by	[ZCIT8
go in	?VXBZ;
go into	V<VCVB
go off	g89U79
go on	K^,ANT
go out	GHQ4UZ
go to	LCUE6a
go up	WXL9SB
go ⏎	9EEYNY
god	L=:V_C
god bles	C>>Ya:
goes	J2fRKB
goes back	=8XO[G
goes from	44:aAh
goes in	Y<WER@
goes on	+PTbBQ
goes out	^:MKAN
goes to	v+Z@+&
goes up	7E]MUP
going	Ag^8a"
going back	:?fCCA
going home	O_IKG>
going to	bILLD6
gold	W=5]HH
golden	SJ@Q[6
golden leaf	UHDTF@
golf	Fa9a=0
golf club	Y9AaA<
gone	1cJOWB
gone .	;GJZ9]
gone by	AeFGF?
gone on	=aEER;
gone ⏎	>DbBT@
good	9oAHJH
good .	?_EUAB
good after	@eCJD@
good and	a=GOLU
good for	+s:.U?
good luck	?CQ_JA
good on	cQBE@:
good sold	LMNoN7
good through	2]:Q]=
good till	:NIF[T
good time	DX>W<N
good until	=i5(JG
good up	@UDE[A
good ⏎	=BXHL^
gorse	:[Q@A[
got	@MWe(N
got a	VG/2OZ
got it	R:4f>3
got this	<UaII@
got your	GNEY4U
government of	<^AQEN
gpa	DBIEKc
graag	f577=R
grab	>[><^C
grace	nM5,6A
grace .	e;H>JF
grace are	d=CDMD
grace period	OaKJH?
grace ⏎	YVIJJ@
gracia	QK;a96
gracia por	6RCeC@
grade	hBSI39
grade ⏎	V;PO@P
graduand	dF@=KB
graham	UEJ@MX
grameen	@RBEHZ
grand	@-HTdR
grandad	Z?G?UQ
granny	JW@GIU
granny flat	JW@GIU
grant	:g^0P9
grant .	Je7=AF
grant of	]=F>VQ
grant on	K[ZDJ=
grant ⏎	H^RFG?
gras	X64FXY
grateful	m<>AH:
grateful for	dFFFK@
grati	)EB.lM
gratuita	RL>=aK
gratuite	87A7Ue
grave	[]@AE;
grave c	GaIHIB
gravel	i@BC?;
great	LV/U[G
green	Ob.LK?
green ⏎	>?@PSa
greenhouse	[>LSHK
gregory	^BD@FT
grey	7ETV>^
groet	IaR6>D
groetj	[45<<a
gros	=Ag7>U
gros earning	HJaLN?
gros pay	=IeIK<
ground	a?);I_
ground rent	t742<1
group	LW'EMY
group is	IaFJLA
group ⏎	f7;<FV
grow	YF;ZT9
grower	8?f<=H
grown	Y7S;9T
grown ups	T?WDBL
growth	?GCELb
grundschule	U=??>[
grundschule am	IABDDa
grupo	P<<B[Q
gruß	Pj36A3
gruß ⏎	Ah?<G:
gráinne	@R_EHF
grüße	6Y:b@L
grüße ⏎	:BIaKT
grüßen	@VMQIN
gst	X9BlT/
gst $	PC;TZ:
gst %	QPKeK8
gst .	ZHISL;
gst :	HFLjL;
gst id	IMMrL6
gst summary	IMNaMG
gst ⏎	Y9GSQP
gstin	LNG=K^
gt	NaOXO@
guarante	3W6SVQ
guarantee	?g6-8V
guarantee ends	CbGFG=
guest .	@D[BVL
guest :	GB<TIY
guichet	aU@<B:
guild	_?BBCN
guilt	SEEYK?
gun	SZ<[D8
gunsten	I@aBA@
gute	1HVT:a
guten	MQIW5K
guten tag	MQIW5K
guthaben	"3wZ94
guthaben von	;FdEJH
guthaben €	1=]a@=
gutschrift	58j=>F
gutter	F95JeP
guy	dPBDD<
guys	aFFAJC
gwen	5BST4c
gwen ⏎	=XZQN@
gym	QJ?>_<
générale	SA?@G]
göttingen	VaNKL?
göttingen ⏎	VaNKL?
gültig	%q))S=
gültig ab	>[B@=P
gültig bis	7f9=P/
gültig vom	=a;9V4
gültigkeit	>f=;HH
gültigkeit .	Aa@<JM
h	S(MJ1d
h $	EZVTE=
h .	W6MI)^
h in	HEDY[<
h on	WE<TIO
h à	BD?BAd
h ⏎	J?E21r
ha	E)baR1
ha sido	8>ZVa8
habe	]>9=E[
habe ich	SCC?F]
haben .	JQ;[@M
haben sie	LCb6>L
haben wir	HP.U@W
habitation	SS<4DX
hacer	78aZ>9
hacer nada	;AcNA>
had	[J8?ST
had a	UI=BVM
had been	RQOVD<
had it	VV?FGS
had no	bQEAC?
had to	;EbCDM
had your	Y4V4ZK
had £	aA;EKS
haddad	BVE<F^
haggi	=GBEaO
hail	>J]DET
hair	acEEB3
hairdresser	^A@<BU
halben	@EABd9
halben prei	@EABd9
halbjahr	WTA?EO
half	s"?Kc+
half $	jFC?C9
half board	UACE^=
half hour	BOA^V=
half is	cFAHGE
half now	XCFHZ7
half of	WCKZ78
half off	>@GEf<
half on	NA_8?R
half price	DA2.r*
half term	UF9SY@
half was	iH=BF?
half year	g359;_
half yearly	aFSAB9
half £	cMDJDG
halfway	9Y_B?:
halfway through	9Y_B?:
halifax	SRQ9EM
haliford	ZQCCV;
hall	RJK6=a
hall .	Z=a9?D
hall february	B@IGZX
hall for	SIHIa@
hall ⏎	aX38FI
hallo	N_ZM)"
hallo frau	;P]TE>
hallo herr	W^:CH;
halv	aD=9?T
hamburg	CABCJb
hamish	]=BECX
hammer	UJOT3F
hamper	4>P9Za
hand	_OBO-N
hand back	=T=^GU
hand by	_UBJL<
hand in	TV9=IR
hand it	BAdW:B
hand out	S6J8<a
hand over	dWJ<>>
hand the	YU?DFN
hand your	?bU=C6
handel	=EBBZ]
handl	Y@9Z@=
handy	N[X9@;
hang	:ZTX;P
hannah	<KT5Bd
happen	mF>A5F
happy	LgPV"A
happy .	k=?=E:
happy birthday	;f<75W
happy to	aGAH>P
harbor	>>HULa
harbottle	<?VaS>
harbour	@]IXO?
harbour council	ZXF@E=
harbour office	?RAaCT
harbour row	AaKVI?
harbourmaster	U;>ZB=
harcourt	OYHXF9
harcourt letting	TQ?ZH@
hard	bG8??R
hardship	ZHHXJ=
hardware	JB=aY9
hardware ⏎	ZIFZK?
harold	Y>?EFa
harriet	BEHJJb
harrogate	GAaHU@
harrow	>KD>Ic
hart	@C]GIT
hartley	]aCDI<
harvest	BaJ>NW
has	HJIg?K
has a	?0T4Io
has already	T-L3Ai
has arriv	>?aUK?
has been	=1FuHL
has chang	Da?WGF
has come	;CL[QY
has days	BcFEK@
has given	]@EDFU
has gone	6f9ZB?
has no	[ID?FR
has not	^UO1CB
has now	N@ZUBF
has paid	?MFaEI
has reach	:JCVZQ
has set	JEYXD9
has to	nU3"CH
has your	:TAdK<
hasn't	g_@(5*
hasn't been	aa58>6
hasta	TQ%KYD
hasta el	SQ1PLK
hat	T2Xa0;
hat sich	OEAaD<
hatch	]7DUCM
hatch ⏎	T=J[JK
hatchback	[YN<A4
hatchback ⏎	SaEFC9
hate	Km=1C2
hate to	NgD9A=
hauptuntersuchung	@f>CD9
hauptzollamt	h=64BT
haus	@PBEWV
hausratversicherung	?U<TFP
hausverwaltung	K1dL51
haut	NS]GI<
haute	CeFEE8
have $	b>D?DK
have .	DUbCK4
have a	QN(KPY
have agre	;G_JKT
have an	>KNLaP
have been	5SLgU:
have both	@OZIVD
have chang	UG[IM@
have come	OFW=DW
have coverage	CaDJLB
have gb	;JCDVZ
have gone	:jDEF8
have had	N_<DFR
have it	[aQ-5A
have left	<g=CB9
have moved	TaTCB;
have not	h?=BBH
have noth	<UV_J:
have paid	LA^5BR
have receiv	C4aVAH
have that	dIFKC;
have the	NOZKD?
have this	hU9=C8
have told	MDEe@4
have two	>KHF^G
have until	^I8G]2
have won	:@YE_A
have you	OF?F^B
have your	a86FD_
have £	I9Z@?U
haven't	a_5-DH
haven't had	P:C@aT
haven't paid	eACJK>
haven't seen	ORB?SR
haven't used	?UHH;[
having	JXPP6L
hawthorn	a@T=L@
hay	k<:;A7
haya	]HFSF@
hb	ZIKD<P
hc	]WIEK@
he	O6YOGU
he can	SLI?HY
he is	R<>=WX
he'll	&NSV;_
he's	PVS35Q
head	ea@HC.
head .	bC@?W5
head up	Eo<:44
health	AYN1*f
health card	?^GCDU
health care	D<FaHZ
health centre	@[GDIO
health coverage	;U]CJJ
health form	I89;Ci
health fund	D;XWDP
health insurance	MeDFK;
health medical	OM9BDa
health plan	YH=;FZ
health ⏎	VO?>EW
healthy	EVKZJ?
hear	5^FLRU
hear about	>?MVI]
hear from	?a@2Ma
hear noth	9bWFF9
hear test	DCGKaB
hear your	>XJKJX
hear ⏎	;TAGXS
heard	FcN2LL
heard from	JdU7<7
hearse	X?@[GA
hearth	RF?:TZ
hearthstone	BSJ[P=
hearthstone home	BSJ[P=
heat ⏎	aPO>E:
hebben	X.3b7F
hebt	IOLU=O
hecho	aEDEGF
hecho :	aEDEGF
hectar	LC]>JA
hedge	HS@Y?U
hedgerow	CIH[Y?
heeft	OIMP/Q
heer	8TPQWF
held	I4S"ba
held at	FaRKI?
held in	;;AFTf
held on	68T<Nc
held until	_:@8_5
hello	BY[M(N
hello dermot	RHSTM?
hello mr	XKX4BL
hello mrs	@R^WB:
hello ⏎	V9@K@a
help	WSM.TD
help .	MSB@B[
help was	?XVCFE
help you	MSEJ[?
help ⏎	YHR?GA
hem	:SX;=Y
hemi	>c>UD<
hendrick	;<a@Da
hendrick ranch	:D_CES
her	YRFI<O
her by	8bGJ?N
here	eFO?V:
here !	WA>DUP
here .	]NIMR8
here by	s;5<C3
here is	IBV]I;
here's	i)O'a;
here's a	V<@Ia@
here's how	]?]6E<
here's what	dBA>LI
hereby	HCB;Ik
hereby certify	HHKIMa
hereby given	V@BAJa
hereby summon	@IMMMa
herein	F?QLNc
hereinafter	?UHLMZ
heritage	?L@UI]
heron	GMQ=TT
herr	[XPE"@
herr adomeit	>bU<H<
herr yıldız	ZJ7QEP
herrn	DPEY@T
herzlich	9@IAIg
herzliche	P@D[IJ
herzliche grüße	P@D[IJ
het	gJK2"Q
het bedrag	e2Y3@3
het niet	aEF>IE
heur	d@GAGB
hey	V[ER?8
hh	;TU[KD
hh ⏎	AVIZO;
hi	]MLV(K
hi !	Kd;U88
hi .	=JCaGN
hi all	eK?<AH
hi anneli	Wa.A4P
hi bronwyn	;UT[D>
hi gwen	CC[aD=
hi its	T<>OF[
hi margaret	KB=aHC
hi mrs	DU@^FA
hi priya	>=GWIa
hi rosa	XKEWJ<
hi tanvi	jB99>8
hier	YJKaK>
hiermit	JU7ZAI
hiermit bestätigen	D5DcLU
high	U?>>Ua
high commission	WUQKD8
high school	E9CUEc
highland	@TGI^@
hija	SUZ<H7
hill	],,ERa
hilux	@PMaK;
him	S8FaLG
him a	VA@]?9
him by	7C[C[V
hin	F>GRL^
hinge	aC@=AR
hire	oY')E7
hire of	^VEFE=
hire £	m?>;83
hired	YZIKE?
his request	KGaMOD
history	Q=8ZFX
hiya	KXPVI0
hl	QYRNJ?
hm	EPF/Va
hm revenue	NBE6[X
ho	?]FU@K
hoa	H?HXEa
hobart	UN88aB
hoeft	&"Rj:T
hoeft niet	908aE^
hoeft u	>9DcGL
hoekstra	N[=a@4
hoekstra ⏎	8^?^C6
hof	VT<FZ8
hogar	WYDHC?
hogar ⏎	TZDIC@
hoi	LR.X5S
hold .	?=A_NZ
hold a	LF7a@T
hold and	9AJ=Nh
hold for	AM@E@b
hold it	W:Q<SQ
hold on	>WMaIE
hold the	^DN<@I
hold until	FXDGV=
hold your	mKG89+
hold ⏎	PELD>^
holder	7^[6QG
holder :	AeOL0B
holder of	LI[8a;
holder ⏎	::dC<U
holder's	CaXIM;
holder's signature	LbNJN;
holiday	I2s@G@
holiday .	Y3_2;J
holiday :	HJ@aVB
holiday ltd	KFZZL?
holiday pay	?Ya@I?
hollin	G;=CGb
hollow	aCKR5B
hollow homeowner	TD?ZF=
holloway	AdW>K8
holy	D?IKFd
home	X5;VSV
home .	J.V8La
home affair	C<JKJe
home and	bPFBG;
home by	>ULMD[
home help	]HL@IB
home in	5UX[?M
home insurance	>^HYN4
home january	J<IF<f
home loan	VWX<F9
home on	aB77<Y
home owner	LAMLMa
home phone	=CJcGC
home with	DaK[M?
home ⏎	]E+W1S
homeowner	VSHVY"
homeowner association	[APS?/
homestead	=Q^DUF
hon	aN6K6H
hon .	aN6J6I
honda	OE>5Ed
honour	Y^==@8
hook	T^IIF=
hooray	G=WAB]
hoov	@_IYD:
hope	TGTK/R
hope the	RUJWL<
hope to	<LX=C]
hope you	:O[=JZ
hoping	aE<Y;9
hora	KR?@AY
hospice	^@J;=V
hospital	M67b+b
hospital ⏎	a,,S:W
host	Mg>7@;
hostel	[4TW85
hot	4bR?S@
hotel	H?bOGJ
hotel ⏎	R5Z2[T
hour	CVa,MN
hour $	^HQDK@
hour .	9XK4aO
hour at	J=T^DE
hour free	Ae=9SH
hour late	>McIMA
hour of	H[YDW3
hour £	kH?3H<
hour ⏎	hNODA?
hous	XLd9N1
hous benefit	aAL:F@
hous payment	RUATM?
house	SPK<]@
house .	SM/KXF
house has	V?_GD<
house is	AJ?aGJ
household	M9P4Ka
householder	::CD_U
householder ⏎	BAJIb>
how	VQU:@P
how many	?CDKHc
how much	WI=]K6
how we	BEFIEb
how your	?B^HIP
hr	6[c"UM
hr .	GAFQ_?
hr shar	<]UEF;
hr ⏎	EST9YF
hrs	IB]1=Z
hrs ⏎	OCb:AL
hst	dAE>RA
hst $	fDF?DD
hub	gJHAI=
hugh	6aDFGR
hugo	@:Z;Ba
hui	Q<:RZN
hui min	N;;SZP
hull	@aBSV4
human	@LEDGa
hundr	<8Ja:_
hurry	S3O<d0
husband	9gAFK@
hut	QP8a;I
huur	Y4<RAV
huurcontract	>^DCGK
hx	9aRBFX
hydro	bD6MH9
hydro ⏎	YG=RI@
höhe	I;ZIZ8
höhe von	I;ZIZ8
i	gSLH<;
i .	?WJMKW
i am	5EX9^Y
i can	?eCEX:
i can't	aQGE@8
i certify	IAKMNb
i come	l9;<D9
i do	aU::W.
i don't	bSCED;
i e	aG7LQ3
i go	bKGIGD
i got	a@E<GT
i have	ZLBC?S
i know	^?GEJN
i must	CbWAH;
i need	dS?BB5
i owe	3Gj?@E
i saw	?[AWJI
i shall	W]HHJ<
i understand	ZSG@IP
i will	SHY8AR
i'd	lII03>
i'll	H+rGF:
i'll be	dE?IA?
i'll put	;?eHDC
i'm	]DbJ"7
i'm afraid	M^YEH8
i've	WGLT%S
i've been	>eGKK=
i've got	G[CXH@
ib ⏎	GfSJK5
iban	Z6R/?W
ich	aN;C.P
ich bitte	WDE?KX
ich den	>iA<G9
ich die	K=B^AR
id	9VJH?e
id :	4CKKHj
id card	PaB@BE
id ending	KEH_O>
id ⏎	?_SQBH
idea	@UITGY
identification	?OFACb
identity	=K;<?e
identity card	C@C@Ch
ies	[@AQKP
if	aa0*VP
if a	7NWYLW
if any	ALJV=Y
if it	ONaD+I
if it's	SeC=?<
if not	c;5-a5
if noth	XVW>C8
if paid	k@9;N?
if payment	bNMJPA
if receiv	ND>?G_
if she	?PLIK]
if that	aMX9>;
if that's	Z:@?D^
if the	bX8A2K
if there's	CULJ[>
if thing	aJIJLA
if this	v.#(SI
if we	We><P9
if you	<d="bW
if you'd	LS?/Ad
if you're	aH:R*L
if you've	GH7dW6
if your	H;NNWZ
if £	]DBXG<
ifsc	@ZFHMT
ignatiu	F9a>9]
ignore	91CtS+
ignore if	eJE>MC
ignore the	'>:wE4
ihn	TYG6AH
ihnen	/;oNGQ
ihnen am	>@[ZL>
ihnen bis	2;m8A<
ihnen wird	_C@@HJ
ihnen €	.<n?JB
ihr	2^V?UK
ihr anteil	P=OXF?
ihr konto	G4m0>:
ihr personalauswei	EaKJL@
ihr team	?THUIS
ihr vertrag	=K>ZDW
ihre	=dVE+Q
ihre bestellung	=>aPDS
ihre kündigung	0b7RAL
ihre vorauszahlungen	XAU;HA
ihre zahlung	Y<>VDB
ihrem konto	X9YR;2
ihren	R:S;TZ
ihren gunsten	5DiDEB
ihrer	%PSfY3
ihrer kündigung	CMA_I:
ii	NHP;D_
ii ⏎	VMS=HK
iii	J?FTMa
ik	a<:A>S
il .	D5UY<U
il aprile	L<>WFU
il febbraio	N<@cE5
il ne	<aC;XK
il reste	aQ@9E<
il sera	2GR5aS
il tuo	;_CUA7
il vous	XZGJJ;
il ⏎	O8QT;Q
illnes	<8U@]X
illnes .	?>XB^A
im	ONA?aK
im auftrag	<ZB^J6
im neuen	HEaBGC
im vereinsheim	a>S?8=
imag	=AFDJe
immatriculation	?dG?G@
immediate	;RKKJa
immediately	E@ECaY
immer	R6RR;Q
immigration	M=7.?m
immobilière	WYI?KC
immunisation	B=GHDc
imogen	?Oc@AJ
impayé	k;>3C<
impfung	?<AAEc
import	_a<CE9
import vat	gF?EG>
important	KT<<YW
important notice	CYCHa=
importe	e&JT1:
importe :	a@O9@=
importe total	ID<[LR
importo	H?VZ@?
impos	eLG>MF
impound	[@?Z@9
impression	GCMLNa
impuesto	ZI>@EW
impôt	V@R7AU
imran	X@U<TI
in !	DBbUB2
in .	^>9[ME
in :	d=EO>H
in ?	QDWC]8
in a	SJ>M^B
in accordance	BANMNf
in advance	kP3M?1
in an	^J6>^3
in and	bG-VCK
in any	6TCNaP
in april	BfGGK;
in arrear	q:27E?
in at	IT56G^
in august	aJCJMC
in balance	BEFFMa
in before	^;<QPJ
in bremen	C;[BDW
in by	q6;GQ9
in case	HaLOMA
in cash	?QM^W/
in court	aHLGMC
in credit	H/eWA4
in days	]LF8XD
in de	-R2UYR
in der	J;SE;]
in die	Na7>DG
in effect	IdONN=
in england	<HLJNd
in error	>BV_G>
in february	2HXLHZ
in for	MSB8GZ
in force	<h<7=I
in four	XDF]G9
in full	8NJo7D
in good	TT:M:S
in hand	MW=]D6
in höhe	I;ZIZ8
in ihrem	D?EILb
in it	]]?;@8
in january	bU12GI
in march	>^CXEB
in monthly	P9Y7GZ
in my	fC::9Q
in no	EOS@SQ
in october	a;I>GN
in on	0-DoOQ
in one	rD8O8/
in open	?AEVEX
in our	S=[4VH
in person	WSS@FE
in place	=QFEXV
in re	N?]:GH
in return	??D@Be
in so	YaCBJ?
in solidarity	B54a?a
in statement	XJZ?C?
in store	IA<>^T
in term	W]LGN?
in the	L>HACj
in them	PSY;=N
in there	OWF[G>
in three	^;GUK4
in time	?HQRaG
in total	fA>KF;
in touch	AAbWH=
in two	VPX1P<
in with	7^YFX7
in writ	.W9@?g
in yet	aW@B;;
in your	"R~/aA
in £	@=O<Wa
in één	XZC@HA
in ⏎	[FFA;]
inc	H<KH^W
inc gst	>@HMcA
incasso	Y3:a>I
inception	Z@LJKV
inch	G?HGc?
incl	]<BaO?
incl .	PCCbRD
incl gst	_>KPJC
includ	OWRLV3
includ .	W[U0X4
includ a	^DFIW<
includ feb	>ZIBY<
includ in	@La_J1
includ ⏎	<aIKVI
inclusive	CNKgLG
inclusive gst	JLNgN=
inclusive of	IMMaMH
income	P.TJE]
income $	MFaTJ;
income tax	E7NRG^
income ⏎	CCMIKb
inconvenience	:CaDJ_
increas	UE:]FF
increase	3T^O@R
increase of	@VXFIM
incur	KJG?J]
index	8V?ZCZ
individual	MCBCKb
ine	:N=6Ah
ines	?RDQ@]
infant	<?_DLW
infirmary	O9HCGe
infirmary ⏎	S=IDLb
info	:XDJTZ
inform	AU@SSW
inform that	U^FHK9
inform you	;PNBXY
informamo	UY8N@<
informamo de	UY8N@<
information	5>;OIz
information .	JBJIMd
information in	HFNNOa
information only	;E@]LZ
information ⏎	I@A?Il
infringement	M@9dG8
infringement ⏎	FC=cH?
ingrid	8Q^GVO
inkl	M9<<Ed
inkl .	M9<<Ed
inmobiliaria	=S?bI8
inner	NW<Y=8
inner harbour	ZXF@E=
innerhalb	X=;VEQ
innert	[BUCC<
innert tagen	[BUCC<
inps	Q>b9D<
inr	YBD>N[
ins	IGT@^D
inscription	^QA<Y8
inside	8]4UYK
inside .	<@>=_X
inspect	-aNN;Y
inspect on	=[Y@GL
inspection	EXK2;]
inspector	>a===V
install	Aa=6_E
install on	EaIHHE
installation	B7S<[Z
installer	]TM;G9
installment	k4']="
installment $	_A6U@:
installment .	aONBNE
installment agreement	^@=XJ9
instalment	u"%j7"
instalment $	dEHCGB
instalment :	JJI@La
instalment is	k?<=L<
instalment of	P,-eN:
instalment on	fD>8KE
instalment premium	_@HPMA
instalment £	M@Z<AR
instalment ⏎	h?;GA:
instant	><X>^B
instead	1;QPNg
instead of	4AQKUa
institute	Z6a?FE
institute of	e=CDHD
institution	CaG?YQ
instruct	e9;U;9
instruction	8XRY?G
instruction for	MH_HK?
instrument	U>ABE^
insufficient	aHHDLJ
insufficient fund	bIHDLF
insur	Hr<*N5
insur .	QNKF[>
insur :	0b;<FU
insur person	HaLJI@
insurance	?oK1LE
insurance $	O<Z;FW
insurance .	6_CBRR
insurance :	EcLJN=
insurance and	DDAALb
insurance broker	GW=SX6
insurance company	Ba@FKL
insurance from	IbMJME
insurance number	AFMGNa
insurance paid	SBVQK9
insurance payment	=MBFaM
insurance policy	>aHELL
insurance renewal	CgMIO;
insurance £	VMXKI>
insurance ⏎	;fX>1C
insure	:JMJ]T
insurer	=a*^7E
insurer has	T?HXNQ
intend to	LZZGL>
interest	iB]"?H
interest $	]7Z9FG
interest %	RRYHI;
interest .	aP;CT6
interest added	>E@:If
interest at	aXDDB<
interest earn	DKaHK@
interest free	[[CBR9
interest from	V;]<@F
interest of	a@Z6G8
interest on	RX[?C@
interest paid	>@;@Ij
interest payable	>FaIGJ
interest rate	aX4PG<
interest runs	lD9DF<
interest ⏎	BT<?J_
interim	NCaAE=
interim dividend	=FbGGE
internacional	=XB@]D
international	ET8^TB
internet	U^TEM1
interruption	A?D>Eg
interruption ⏎	@@GCFc
interval	@HM[LO
interviewer	>@DI>e
into	C]q"D8
into a	WSN?N=
into the	JYS3GR
into your	"7~-<+
introductory	7^C?[:
inv	Y<Ea;4
inv ⏎	jB5OB+
investment	7L7BUg
investor	??a;X=
investor ⏎	DBaBA<
invit	49W:Of
invit to	?;FIWa
invitation	E17TdS
invoice	j22p<1
invoice .	=;UMYY
invoice :	aBB]I4
invoice date	nS0"CJ
invoice dated	=KaTNE
invoice due	5A9oB3
invoice for	i97TB2
invoice inv	WHWGJ<
invoice no	a<;IIT
invoice number	PBB0Hc
invoice of	eFFHC<
invoice receipt	@MIbL@
invoice ⏎	kE;MEC
inès	8NUS>S
inès ⏎	CU_<F@
iqbal	P[QNE;
ireland	VKO=TI
ireland ⏎	XPR?AL
iron	WE<a>K
irs	QE>KJ_
is	SSOM4Y
is $	aO[?G*
is .	N4Q99f
is a	TRKS=H
is about	AgWFE-
is added	eAQLE0
is all	XE9^>;
is an	;ZGOOO
is and	Q;DF[U
is approv	H<H<_V
is at	aG68LN
is attach	@ZRaA7
is available	dMLLK<
is back	:VB?[M
is being	"R_QUI
is book	QT.74]
is by	YCP<CO
is cancell	7::mF@
is chang	>M9hC=
is charg	cKJANF
is clear	h>?LG;
is clos	1[7c9O
is complete	6CX^?J
is confirm	[B?:Ea
is cover	VL9AI]
is dated	@]ZGBA
is december	hBBBA;
is down	]>FABU
is due	H@a1'c
is effective	=P^GMO
is enclos	VE9]IK
is expect	YKW>KF
is expir	YVE?@=
is february	aJIK.G
is finish	:RAbD:
is for	;@LZC^
is free	<35/_k
is fully	=JCcKB
is geldig	?aIFHB
is gett	H[>DUO
is going	RLa><0
is gone	9SVXAP
is good	-s:50J
is held	=?CH[a
is hereby	;QEILa
is in	8M[MHT
is includ	JF_TC6
is january	@8[5QX
is late	aF?AFV
is leav	9Z;DaV
is lost	Ke;<:D
is march	V<;Y<I
is more	;XLJLa
is nearly	?nM6H&
is necessary	>ICaJF
is need	H>[[>L
is no	CP]I9Q
is not	9PP^PO
is noth	%1cTFe
is now	M,J[9[
is off	aZS@>A
is on	?/KKgZ
is only	Nh=;K/
is order	WEU<GL
is out	^WA<L>
is over	Fo<3L)
is owed	5CW[ET
is paid	OWJD:P
is payable	9;aW8a
is r	_?8^E7
is ready	P,21;o
is receiv	l<;9IC
is register	FcJBEE
is replac	]CI9IR
is request	bFBGL@
is requir	GK7RD]
is right	9Ka>CY
is runn	=ZE[EL
is set	@Q?:@a
is still	aKL%JT
is switch	CgI<B;
is that	RVGIV@
is the	FgKK:I
is then	?SLaID
is therefore	8U^ADL
is to	X>VG8U
is until	V[FLK?
is up	Df*MKG
is used	VN<[I>
is valid	3oAT=9
is verwerkt	=:WVHZ
is very	=aBTGF
is wait	8<Y@UW
is what	cR=@J=
is withdrawn	IA@cF>
is your	%^n3Q;
is £	~%4B'7
is €	s:73B7
is ⏎	[=?II[
ish	QK==MZ
isla	?G]GGX
island	N=BA]L
isle	7[aNEJ
isn't	PKX"LV
isn't a	GC@>Dd
isn't here	bFCGKC
isn't paid	hI?AKA
isn't there	8DhGE?
isn't with	KEVE[=
iss	FdILJG
issu	HaHANB
issu .	F8=dDU
issu :	A]I?HR
issu at	J@JJMa
issu by	KSZ<HJ
issu december	]B@VFA
issu for	4QADbG
issu in	<U>]CE
issu on	UYV9D<
issu ⏎	Y]:O;B
issue	Mh/E@H
issue a	RT?FIV
issue date	[aC6FC
issue feb	HaLLK=
issue of	4Q?RVW
issue ⏎	PnF>G-
ist	QHHb3B
ist .	YE<BFY
ist am	_="[9H
ist bei	J;^aH>
ist bis	XZE8<I
ist damit	:ASaB>
ist der	]AO?JD
ist die	]C?UHD
ist nicht	CU)aBH
ist ⏎	9XHWKP
it	cYX>.F
it !	S<;O;a
it .	CcRB:O
it :	aR?9FI
it ?	aNU7??
it a	TVO:CV
it again	CcM<>N
it all	PLY>?N
it and	a[O46=
it any	GJ@XGT
it arriv	hE;<JF
it as	@ETcJ;
it at	PXZ>T.
it back	2XaU=R
it before	fTG2I)
it being	_@OMNG
it but	aJA?Z9
it by	];R*(_
it came	6Lh?A<
it can	BRR8a-
it can't	<YXDFI
it come	dIQ?@7
it could	gC>GI<
it does	5Vc<GN
it doesn't	K;XaFR
it expir	KaNJNC
it february	gB@AC=
it finish	7JA6>g
it for	<gI9SH
it from	KNH[W<
it goes	HTbP,6
it has	ISNW>I
it hasn't	SaP>E>
it if	MD[?EW
it in	THRU)K
it into	AZd?K5
it is	aXB#AW
it isn't	;Vm496
it just	EU]?E<
it last	@TIJYM
it look	b;BQF?
it must	_AEUI?
it no	Z?HHLV
it now	9FC9Cj
it off	^K:W>7
it on	N?dU%D
it once	PR[GJ?
it open	>SJFUO
it out	MFMY:P
it over	EY^AB8
it replac	R?GYIR
it right	URYGK9
it run	;R8AGc
it runs	AgLEG;
it should	J<i@?>
it so	lG89B@
it the	YM@<=Y
it through	eN@>?>
it to	[L[6'I
it turn	EQE@D[
it until	HPX2LR
it up	aDT&;P
it was	G=Ka4T
it we'll	d=9?BU
it will	6HL^NU
it with	[T]7A2
it won't	LMM0Ca
it would	cGJHI@
it'll	S<aJMB
it'll be	V)i(N<
it's	ReE6@C
it's been	:PT;YS
it's due	XXT>G7
it's free	[IBC>V
it's gone	;MAAV[
it's good	EDGLaD
it's the	GcGB>J
it's your	<K[YN>
it's £	WLT8U3
ita	[DZ@O>
ita notice	[LZ@O9
item	GETa9L
item :	IEaaG6
item count	MNObOB
item description	gWMBO4
itemis	TI^@K?
itemiz	CNV]N?
iten	KOOaOE
its	>b]G/M
its door	D<CCUa
its end	;jFIB:
its final	OFaBMG
its own	@aCXEA
its way	HOlL4%
its ⏎	=EDLCd
itself	^I,W1P
itself .	WXFS?4
itself and	F;JUM^
iturralde	@]Z>D9
iva	H@8Y?a
iva %	5DD[Da
jaar	-Wa1=O
jaarabonnement	aZ8:@3
jaarkaart	;i;:?4
jab	=M5S:]
jab is	A>G[JZ
jack	DJMJAa
jackdaw's	XWG>GA
jackdaw's nest	XWG>GA
jahr	QZG02S
jahr .	:aC@DW
jahre	;aCA<Y
jahren	=YBGHW
jahresabrechnung	XCWCB;
jahresbeitrag	s;0591
jahresbeitrag von	dDDC@=
jalan	GJKpK>
jam	MBa?FP
jan	]8Ga8I
jan $	Y=LW:&
jan .	]FV?<K
jan :	Q/6Z7[
jan ?	iCF?C;
jan am	G:]96a
jan and	6IGX[Q
jan at	W5I3Ka
jan feb	aBD@BS
jan if	OC=aH@
jan is	LV7]@5
jan jan	GI]4IX
jan mar	fED9E@
jan payment	LNR?MX
jan so	D44i>Q
jan to	I9I6dL
jan will	YC;9H^
jan £	G>AaR<
jan ⏎	QLEaE<
januar	Q%T=ZT
januar .	Y0HUND
januar :	U]:@N?
januar auf	@@dEE>
januari	E?Y@VS
januari .	A]WQ8.
januari op	5Ch<HC
januari tot	Q=U?a:
januari €	1Pa>@Q
januari ⏎	X<NQ@;
january	Q'RJ^X
january !	CGFHe?
january $	WEO?GV
january .	X8WGIM
january :	P3JJMZ
january ;	P[BE7V
january ?	sEE429
january am	<?BG>i
january and	BADIcY
january as	<SIV>[
january at	NE04Qd
january between	:@UAFa
january by	H7@]VR
january february	:DMCXZ
january for	GQR;a.
january has	4UKhD7
january if	U=;=9b
january in	W@<7>c
january january	CBCEAh
january no	8>ANZZ
january on	8U@ZYM
january or	N:4L[X
january otherwise	YMFBY=
january pm	O;;<Ka
january r	XGA[E<
january so	S((TgE
january that	Ja@W?<
january the	G'2aMd
january then	VAQ?[;
january till	K?KMT[
january to	#LS<fP
january until	E>JJId
january was	6CRP?_
january we'll	K>DZCW
january whether	G?SEE]
january will	a=?]B:
january with	KK?aSE
january won't	=IGbLB
january you'll	:WaGAJ
january £	]5KT3C
january ⏎	G?FHNa
january's	NQ[;U7
janvier	B2E[TW
janvier .	FMCb#N
janvier :	WIa>K>
janvier au	I:62_T
janvier sur	YD=SFB
janvier à	cF@<X4
janvier ⏎	ZE0GMQ
japan	ZXQHI<
jardin	aVB7Y=
jaya	EJKcJI
jaya ⏎	GMLlK7
je	5[[B?R
je hebt	;VWTD<
je hoeft	?;>gF<
je kilowattstunde	;[BDIU
je vous	a8W9CR
jean	UL]??B
jeder	=LBFZQ
jeevan	V<RWM@
jersey	bFEKJB
jess	Q?ATFZ
jeudi	GVV7AT
jim	ZPC@@Q
jin	LOObOA
jl	><D;Fi
jln	CHLaMJ
jn	@CRCL_
joan	I<Ma:O
joanna	ABA@X^
job	QLVJ1P
job .	7MZ_H8
job :	KJR;;]
job sheet	bBCXJ6
jobseeker's	@P^CK<
jochen	?EI@Kc
joe	eJAF>C
john	=NDDEf
john smith	BNL?Mb
join	":N0o^
join fee	C9@?i9
join the	9HEFaX
join us	?SQFE[
joinery	>GLT@a
joinery ltd	LHYWG>
joint	;WV>CU
jon	@BD@Eb
jona	GX4a6B
jonah	gFAEA@
jone	ASD]M?
jonna	U]Z4C2
joseph	>9[FF]
joshi	?DERL_
jour	HD/JaS
journey	BJZ:=]
journey .	M<EBBa
juan	A>CAFe
judg	8?a<?a
judgment	L@Da@N
judgment ⏎	PKE_J=
juin	3c;:7S
jul	^=W0BW
jul $	ZKYBM<
jul to	dOLBPC
jule	S:@@Ga
juli	5]LNAQ
jullie	5P@>?e
july	VLRJ%U
july .	^-WI3Q
july to	b<YN=3
july ⏎	MODN7Z
jump	?UBEXT
jun	Sg@10O
jun ⏎	XS<LFL
june	5I>>Hx
june $	U@:XHO
june .	HN-QRW
june and	KKL9Q[
june for	A>@GDd
june the	>VHEL^
june to	=QKDF^
june ⏎	@E:4<t
juni	JP:KWP
juni .	YC?;[E
junio	Xa:9DE
junio de	RXF@GM
junior	k6:SL0
junior ⏎	cFBAJA
juniper	PK?MB[
junta	]>9[B2
junta del	SB?]F8
juror	4?[AEd
jury	3:a?@d
jury service	:<XAFb
jury summon	@@GLGe
jusqu'au	=U""cR
jusqu'au .	H>B@L^
jusqu'au décembre	G;;>d:
jusqu'au février	H_F??L
jusqu'au janvier	IHA>b8
jusqu'au ⏎	XDFEY>
just	9a<WYF
just after	QG@ZH@
just for	JMMN]@
just to	;bBF@N
just £	?EFGd?
k	7dQJ-T
k .	ETX<8T
k is	MZ@XD<
k l	HaMKM@
k qz	WI?EMV
k ⏎	Eh[:=?
ka	5d>IBJ
kaap	[M>=@O
kaap mutual	[M>=@O
kaltmiete	<AZYEM
kan	^N2.6X
kann	X8E9SR
kanoma	KEH_O>
kanoma department	KEH_O>
karte	Ac5TT6
kassel	?RATSN
kassenwart	PCA^F;
kassenzeichen	hA9=B;
kassenzeichen ⏎	dD<?DA
kate	@VYJKL
kaution	N9d8C;
kaution von	R:a:F>
kaylee	JX@IEX
kd	W[MBB<
kd ⏎	_W?DF>
keene	F<IFHd
keep	Sd-DDL
keep .	;9XAZ^
keep for	WEP=HX
keep insurance	;aF@CU
keep it	YbAC*=
keep the	bPI22M
keep them	?UFC>X
keep this	;LOYCY
keep using	BKIaM=
keep you	GiR@>/
keep your	Ka//aO
keeper	FM?IEa
keepsafe	RS=[H:
keer	VD[;ED
kein	SPT3Z*
keine	PX=DBT
ken	dIGA<?
kennel	PS:X<N
kennel ⏎	IC>[EW
kennzeichen	[=;>DZ
kept	F^4N2X
kept until	A=CUCb
ker voaz	]CB:BS
kerosene	PF@[DF
kes	_BLHZ:
kessler	BTA@]G
kessler ⏎	BTA@]G
kestrel	LFVX9H
kestrel bank	<BZ^H?
kestrel food	N?UJIP
kettle	X5QJ6^
kev	6QAZaH
kevin	LbGGK<
key	RX,1JW
keys	Op/XJ"
keys .	=_EGY=
keys on	<gHGH<
kfz	UJPP>I
kg	0MQQaB
kg ⏎	2NYXV9
khumalo	aH<CKP
khumalo ⏎	aH<CKP
kia	3PONYM
kia ora	3NPNZO
kiara	=VDQIY
kick	d?F?I@
kick off	d?F?I@
kid	_S<A9I
kids	>C.TeD
kies	LJ4Z8T
kilowattstunde	;[BDIU
kilowattstunde .	;[BDIU
kim	cCG>JH
kin	>UEXZ<
kind	LPTN5I
kind mit	@TJILZ
kind regard	:J<aCX
kinder	bFGHE?
kinderen	J47<W^
kindergarten	;DHKGd
kindergeld	6@k;;<
kindertagesstätte	cDDDJ=
kindly	rL;I.:
kindly let	l=@@H:
kindly make	aIGDNG
kindly pay	hJK8LK
kindly remit	d?DCJD
king	a;<>NR
kingdom	TZMKM@
kiosk	BaGDY=
kirti	^Y?CE8
kirti mandir	^Y?CE8
kita	jV37>8
kitchen	=PKPaC
kitchen ⏎	2S:8Za
kk	J>LSM]
kkk	<;>DBd
kl	ZP7PAK
kl ⏎	aW=HC?
klaar	7PV=Ba
klaar .	:R=AG_
klang	KMNaOB
klasse	FS7:Aa
klasse b	R;?DF]
kloofnek	QC>VHU
kloofnek primary	SE>VIQ
km	a=<N0N
km h	d==S@1
km ⏎	aAF[J;
knee	X==XGN
knock	YSL5Y/
know	?XQ7;c
know .	I=VDYS
know by	"X2>4p
know that	<LB^FQ
know what	]@EAGV
know you	>aY=S:
know your	^R>JO>
kofi	UCa@II
kombi	?hCBE5
komen	75;@9k
kommt	8Rf34I
komt	YMU5?M
konto	T"t6%.
konto .	=4r198
kontoauszug	>AA@Hd
kosten	[BJC6V
kosten €	b>L5E<
kostenrechnung	_A=SC=
kowalchuk	HT[[>"
kowalchuk m	OEaAE;
kowalchuk ⏎	UU:a3*
kowalczyk	CMa<:S
kowalczyk ⏎	CK?OG]
kowalski	[E??BX
kowhai	FE>=Kb
kq	RA=XCW
krankenkasse	GDc.9T
krankenkasse ⏎	U:W:KV
krijgt	"JeKQL
krijgt u	2[3[;P
ks	O?GCMb
ksh	n"VPT"
ksh .	V=9^R5
ksh by	WH[IH>
ksh ⏎	e/Q=Z%
kt	PgN=F5
ktr	THB=KZ
kuala	AIKbLL
kuala lumpur	BJLbLJ
kulkarni	1;_WDT
kulkarni ⏎	@EXULR
kundennummer	JV?=F[
kundennummer :	DKJHNa
kundenservice	R]ICJ<
kunj	[D@HMQ
kunt	U_=4AG
kunt u	TTF<HS
kurian	>YGZNH
kurrajong	=aJIBS
kvp	aUH@G=
kw	?:=QaW
kwabena	ALMBGa
kwame	W@^6>Q
kwh	YJM?VJ
ky	L]M=HP
ky ⏎	M^NGI@
kyc	??@@^V
können	@b8Z1E
können sie	:V=b4N
kündigen	Uf66B-
kündigen .	9n?BE0
kündigung	"j#[4K
kündigung ist	;U;WGQ
kündigung vom	BaBPG7
l	FKBK@e
l .	;=YQTQ
l ⏎	RW39=[
l'accueil	F_JDG>
l'année	L=V5XO
la	HTJE%b
la calle	=]>YH9
la cotisation	dDH;HA
la cuenta	a8]5A2
la encina	N;8TC[
la factura	?C_<DW
la galette	eAA9Z5
la haute	CeFEE8
la junta	]>9[B2
la oficina	9dY@I6
la plaza	^M=<?P
la provision	QCFaF@
la signature	a=?V@5
la somme	L><eC6
la sua	KT>TBK
laat	5W8;<a
laatste	;b?;FJ
lab	TR?=@[
label	JaOM@D
labor	JE@:Ed
labor ⏎	>KLENa
laboratory	KCG@Ja
lachlan	FEDcI?
lad	O=YDYA
ladi	YQ89TI
ladi and	<[KKKW
ladle	:a<>a7
ladle ⏎	:a<>a7
lads	b=897X
lag	P=RVE=
lake	NO4TQN
lakeshore	V6LK@Z
lakeside	;OA9XX
lakshmi	_HAOS;
lamb	BU:?]H
lamp	D?^9<]
lancaster	?G<?Mi
land	@ON]4P
land on	9MFBO^
land registry	B?HaHU
landlady	MSG[B=
landline	N@AHAa
landlord	1a[R3J
landlord and	:cZFJ<
landlord ⏎	?_ILLL
landlord's	Hi:5=M
lane	O/A-2y
lane allotment	H?J;Jd
lane surgery	??EHHf
lane ⏎	M?O9:d
lang	:Y7>a8
lange	5c@]D:
lantern	<a?U[8
laps	Uj20R"
laps if	a;HC]?
laps on	Qa@DN2
lapse	@i4==?
lapse on	AV>RFM
laptop	MO1Bd9
larch	=a5TX@
large	N7>AWa
large print	<GIFCc
larger	V@CJYE
larkfield	VaO@A2
larkspur	XFI6XH
las	TJA#Ba
las :	5T?D?]
lassen sie	U]CID:
last	L_"VGJ
last .	@[F>_;
last chance	UYD7[7
last date	o@7=7.
last day	9PUJd?
last direct	[@>PJV
last instalment	YB;YI?
last lesson	RNC:@[
last of	>cEZG;
last on	TCC[H?
last one	Z78e3/
last repayment	S<<R=X
last service	DbJEH>
last test	@^KEDO
last time	LC5[HT
last two	^V9:F<
last until	<cDB<K
last week	=XJWDO
last will	<>HGKg
last work	?WaEK9
last year	aQ1H3M
last year's	6c>64]
last ⏎	e@FBBE
lastschrift	aB3a@>
late	a(NJLQ
late .	R>Z?KM
late fee	XH7[T5
late night	;UI^U<
late payment	[JLQE<
latecomer	OFBY;U
later	iWJ/??
later .	VaK==B
later is	QTC;HV
later than	i?Q1IA
latest	m#N"PL
latest .	d/d/28
latest by	XB>@FU
latest jan	VI?A[D
launch	Q:?=a@
laundry	7YK9=a
laut	PDa9@N
lave	5]<9^6
lave vaisselle	>MCB_>
law	NaN5@L
law and	UXHKL?
law to	>]EDLU
lawfully	HaLKKC
lawn	?K7aYD
lawn care	CD>]WE
lbs ⏎	GAJLLa
ld	CPGHLa
le :	^X@BC<
le avril	PaX8@3
le compte	gEEAI<
le confirmamo	8<<^Ga
le décembre	c2SF)D
le er	aC3H=R
le est	6>>dCT
le février	NN"B^G
le informamo	UY8N@<
le janvier	<@RME_
le mai	BK>?Gc
le mars	N_P&2O
le novembre	c>8LD=
le service	IY=ADU
le trésorier	R?@[G@
le virement	:>gAG?
le à	V>BZ?G
le ⏎	6QSN&b
lead	N6?6aW
lead to	PA<8aD
leaf	QR9WLF
leaf day	UHDTF@
leaflet	H<CBd=
league	aK;PO6
leak	NaHU9G
leanne	EDDZY=
learn	W1>-gN
learn hub	bKHEIC
learn more	aTOOP@
learn to	JCDEa<
learner	IZ@UEO
leas	BdIFJB
lease	9~+I27
lease agreement	<cMIJJ
lease is	AeKEJA
lease term	AbNLMC
least	RX@:KR
least days	<YJKLU
leav	N?SNQR
leav on	VABD[>
leav you	VYN=H>
leav your	mV/*<8
leave	F]QE%W
leave .	=mA;M9
leave a	VC?JK]
leave begin	:7dADR
leave it	d@OK5B
leave the	BU7?VY
leave to	:]>aK?
leave us	8Qg<?:
leave your	O84]Aa
leaver	;YWEIN
leclerc	aa-I0:
leclerc luc	_MD=FR
leclerc ⏎	La9V75
ledger	QDD_H7
lee	W89U;V
leed	4_L8;Z
leed ls	HH@BNb
left	EnLBB8
left .	H^16a,
left :	@l657B
left after	OQD@CY
left for	n?3=IP
left in	a;DHFY
left on	7kHP;5
left over	H>^FHU
left the	CR:cC9
left this	Z?Y9LN
left to	-KG^:a
left with	MN]@E<
left your	jE7GJ?
left ⏎	GoJ672
legal	SBH9Ta
legen	5k>CD8
legend	]@HMCD
leiden	a<>E@U
leider	Ra/1AL
leider nicht	<^;7GV
leisure	MI>]@R
leisure centre	?>BYGa
lemon	E@YB=]
lend	Db=ABR
lend llc	CHKHNa
lender	BR>9Ae
lens	Q]>SP5
lent	_?FEFQ
leo	h>ADFF
leonie	PLO=LV
leonie strand	LNR?MX
leopold	7Ya=CF
lerato	VZ@RH>
les	a>3AZR
les frai	9YEDb?
les glycin	Q@[>FA
lesen	?=?FdA
less	S=ZEb*
less .	;@DY]O
less deposit	jI=7ED
less exces	BHaIIE
less than	6[_;SK
lesson	a?%FaE
lesson .	]DF?HT
lesson :	bHABE@
let	HdC63]
let it	PP137d
let the	KFV_:E
let us	TdR-/?
let you	Fk@A;C
let's	gOCB=8
lets	5xS<7-
lets you	9o@B>7
lett	2aCYAC
letter	N2*gC]
letter .	a6*8Md
letter is	@CRZHU
letter of	<?9bA]
letter will	GTG^J:
letter with	?AZBH_
letter ⏎	E?;[WQ
letterbox	aZJDL>
letting	RWPU;;
lettre	=]>ZW2
lettre recommandée	MaIGH<
letzte	aW;;B;
letzte frist	b@==FF
letzten	<S@AD_
leur	I?GEH_
level	LQJB3^
levi	W75X@M
levi .	bJG@KG
levy	k8.[<2
levy $	]W9O9;
levy for	e=;R<=
levy statement	^JGSI:
levy ⏎	Q@NPER
lf	aEGFKN
liability	XbMLG,
liability $	EaMLM<
liability on	UHaNO>
liable	hK>>F6
librari	GM:Y=V
librari ⏎	TO?]A:
library	QC?U9Y
library ⏎	^=HR<F
libro	62S;>d
licenc	CdFGB?
licence	H}"H6)
licence .	K_CS@9
licence for	<hHCB:
licence is	PLG6C_
licence key	?dGFE?
licence no	V:CX?U
licence number	ZPI?DN
licence renewal	FaMIME
licence ⏎	Yh7?K'
licens	NU8S6K
licens ⏎	TJBP?V
license	Oc73NE
license ⏎	=cAC:K
lichtbild	DaHFK=
lichtbild und	DaHFK=
lido	<RIaGK
liebe	^IO8'J
liebe eltern	a<=DDS
liebe familie	QVLSB=
liebe frau	Ka69BS
liebe mitglieder	eEEGH<
lieber	5gaO5#
lieber herr	OaQBD9
lief	@BGFDc
lieferung	N<<=b@
liegt	]KD5=T
liegt bei	YCH7EZ
lien	_F<2TN
lien on	EBLGNa
lien sale	eAG@A=
lieu	K?1aPJ
lieu de	>]E@]<
lieu le	Q7<^9I
life	=CTKS_
life .	A0HDRl
life assur	HV=QIQ
life assurance	T?GNMV
life insurance	AP?SLZ
life ⏎	8WTOSN
lifeboat	7@U[FW
lift	b0,7Mh
lift a	a5CTBM
lift ⏎	b8GC>V
lighthouse	QB:U>Y
ligne	aU96AL
like	WH"<Kd
like .	L884a_
like a	BR@[W=
like last	]AB=@Y
like the	]@XAG?
like to	BY91;h
like your	V@JI]@
likely	@FZLG[
lim	WAQV<H
lime	O?TPKT
limit	]VA%XI
limit .	XT?6SP
limit and	EaMLM=
limit of	JaONOB
limit ⏎	PKX?IQ
limite	iX74<1
limite de	V^E@J9
linda	UUYCB>
lindau	V@?EIa
linde	XV77@S
linde ⏎	ZO88BV
lindenau	]?UCLJ
lindenhof	d?5SG?
lindgren	7=Q<Hi
lindgren ⏎	<BW@Ja
lindqvist	aB@B<Z
lindqvist ⏎	HC=RHa
line	LK>@V^
line ⏎	Ka>D@P
ling	@Z[RK;
linge	L]=:W:
link	EAA&nK
link .	JZAA^<
linkway	f>G=CE
lion	F?;9Nf
lion city	EOG@H[
lion ⏎	T?BEGZ
lisbon	HFT:=a
list	U6#WSU
list .	ZF?cI"
list for	J7ALDg
list of	>R=GKc
list on	bIDGHG
list will	ES@aF6
list ⏎	9B?7Mg
liste	:ECJJe
listen	@YUHVC
litr	F?BQXW
litre	RK<RSP
little	U2KCQ]
little .	CJcGLB
little acorn	M7AW;[
littoral	Q@R8ZO
littoral ⏎	SFT<FV
live .	AOE>A_
living	6Oa=LQ
livraison	Q<X2^3
ll	CGD;Oh
llc	ZLM5BS
llc ⏎	RLO;CV
llp	UMV?FG
ln	>RFNI[
lo	M]4J=M
load	W>];GK
loan	Q;8UGa
loan .	:@H>Ch
loan a	k@88HA
loan date	E=^SH>
loan ending	U>6]B=
loan from	A>:aaM
loan is	5E[cI:
loan number	USC@LS
loan of	NY99a6
loan was	aH7XMR
loan xx	M@GaH@
loan ⏎	S?QP6Q
local	a<EGd8
local property	gA==KD
local tax	?KJZ]@
locataire :	aHKBLJ
location	OeG>BD
location :	KcDAFG
lock	aa*AX'
lock in	MT<A^6
locker	.d6WP8
locker and	7aCYB:
lockridge	[cT%)9
lockridge state	ZV97GR
lodg	a7MOS:
lodg by	m@7GE:
lodg with	B>>aaA
lodge	MaL41I
loft	S:NRa5
loft ⏎	VFRSK=
log	Sa=9;M
log in	Y^B=?<
logement	S7VV@J
logg	Y_FAI=
logistic	N5X?EU
logistic pty	YARHL@
lomax	F@LILd
london borough	=[KMJR
lone	BTXG[<
lone pine	BTXG[<
long	UD,JRZ
long as	PO<89a
long term	J@FFMb
longer	3p9bD)
longer .	MU=Z@J
longer appli	;?G]FY
longer be	GdIGE;
look	RUV/AR
look after	Z^OA>2
look again	Q@EAGa
look at	)eRKES
look for	NR]=H7
look out	Q?b:I=
loon	aA[FI<
loop	R?GEXU
loopt	+a4Ga7
loopt af	=eCLE6
lorraine	S=?[JN
lorry	JW>@JW
los	A>PCXX
lose	GV.O,^
lose you	8a;]>7
lost	Om+9>K
lost .	Wj378(
lot	_6F^E=
lot .	N7S<a@
lot :	UI@SHT
lot ⏎	l<:L93
lote	B9^AHW
lots	c657YF
lots of	dEDBGB
lou	8M9a>U
lourd	dFAH?>
love	R;UNQK
love to	cC9BY7
love you	XUI?GP
loved	?MbHG>
lovely	aDMO6J
lover	42@>p6
lover ⏎	=9CCi=
low	]3O,OV
low .	a>F;>R
lowe	QNI@G[
lower	aS877R
lowther	5VeIGJ
loyalty	?aWUD=
loyer	Z<;[A6
loyer de	^@@PD=
lp	5;aLB]
lp ⏎	:D_CES
ls	CR@CMa
lt	JWN^L<
ltd	ZD_@CB
ltd .	^F>HFR
ltd ⏎	WEh:F;
luc	]YJ2<G
luc ⏎	_DQ@FD
luca	NTDaI4
lucia	LBLJMa
luck	4>_YEL
lucky	4@T>h:
lugar	C<EBEg
lugar de	G>IHLc
luis	=EI[Ma
lump	C7aW<O
lump sum	?J[JM]
lumpur	AJLdLI
lunch	LF2CT]
lund	:@@@Ej
lund ⏎	ADKDJb
luz	TPA;HW
lx	KaFKI@
lycée	?;?aC^
lyle	P?EEXW
lyon	:RBNGc
lyon ⏎	5HERJd
läuft	'n)*7O
läuft am	BaB?GP
m $	aLFBHE
m .	Ra=PD?
m k	8?<;Ai
m pesa	R>eO<1
m ⏎	FJZ^7B
ma	MAA9@i
maak	dP@:E=
maak dan	]SI>KH
maand	FT_5<D
maand .	7<hCC?
maart	GY?P-Q
maart .	LQEL.V
mac	=GCACd
machin	A^F@Z:
machine	2V3Y4a
madam	>kS@T,
madam ⏎	HXWCW;
madame	TNAE>Y
madame monsieur	LV@=ET
madame ⏎	QT>OCM
maddox	aCIHJL
made	H7_SLO
made .	aI>RD?
made for	>QaGTJ
made on	2HZ[<]
made the	Z=C[GE
made to	QERB^<
madrid	:Y96A_
madurai	?AHGLd
magistrat	Z47X>R
magistrat court	V99Y@P
mahnung	a-0a<0
mahnung ⏎	l<@4C>
mai	+G/SVb
mail	?alM44
mail .	N<McE9
mail by	5CcPEL
mail it	K8b8BK
mail on	@S[GLO
mail payment	>LM[OU
mail to	d78L>W
mail ⏎	KZb;93
mailbox	]PUFD<
mailbox by	[IVGE?
main	FZ'2Ff
main street	MaD?OG
main ⏎	AHDFJa
maintain	cF78HX
maintain sufficient	lA77G@
maintenance	f;D(1a
maintenance ⏎	JEJBLc
mairie	IK6G*b
mairie de	OO;L1Y
maison	>8?;gC
make	mL@:@H
make a	KgIIB9
make it	a7R;QI
make payment	aIEDKA
make sure	kV9BA-
make this	a=EEAS
make your	h:B=CT
make £	JATaA=
maken	]8T.=S
maker	AJKTa?
making	HM;<cJ
malabar	;[>DGT
malabar grameen	@RBEHZ
male	O<E=Fl
male ⏎	GCKIKe
malerbetrieb	fE<D?D
malik	>_GDFK
malik ⏎	BaGEGB
mall	BbEJ?>
mam	<W=;=d
mama	a?V68F
man	Z<B*La
man was	DX?DHa
manag	=WETLS
manage	aI=;FR
manage it	aEHCNA
management	]HF2RQ
management office	aC>KKL
management ⏎	PUS<Y?
manager	9QONPW
manager :	<:MIJi
mandat	aV<BA9
mandate	=M5bBS
mandate for	9U=SEX
mandir	dW<@B3
mandir college	^Y?CE8
mani	F>JOaD
manor	[;B?aE
manque	b8609_
manufacture	X?IJD[
manufacturer	<NFOKa
manufacturer's	;PDG^D
many	7G0_Ra
many of	?CGKJd
many people	=DGKaX
many thank	D>Ca?S
maple	SW7NSD
maple harbour	TR>;TS
mar	LU+<[S
mar at	XMH<CV
mar mar	H?MJMa
mar to	C9RSZQ
mar ⏎	NZ/?VJ
march	OW1/Y_
march !	LZ362_
march .	H^6AWM
march :	K<7S<d
march ;	NXW89H
march ?	g=@DAC
march and	1WMBkE
march are	ZXIJI7
march as	ROD[M>
march at	S4O88c
march by	:QZFMa
march has	>U>@F]
march if	Y6DDAa
march is	5PBaFO
march pm	WHEG@V
march so	Z<W?HN
march that	N]HJK<
march the	ORT7V@
march to	LI,EU]
march unles	_Y>CG7
march will	X<a:Y7
march £	]MS9I?
march ⏎	EW&AHc
marco	=SBNGU
marcu	GN967f
mardi	K9<88f
margaret	T^>Z%:
margaret kowalchuk	:U=bGD
margaret your	R[EEG>
margaret ⏎	PPTU>2
marguerite	cU8@HH
maria	HkIGI5
marina	SM<3[N
marine	4^ABC[
marisol	OcI4BG
marisol ochoa	9i?C?F
marisol's	MY[G9=
marisol's cake	MY[G9=
marital	TaPGL@
maritime	>XE@CW
mark :	EgLHM8
market square	OHKYQ@
market ⏎	a:;?V;
markt	<ZCHIU
marlow	KLM>H_
marlowe	WUCT@@
marri	2BRCAk
marriage	J86V?c
marriage certificate	UB>[EG
marrickville	dRAG=?
mars	[aG?)E
mars .	N[RP99
mars ⏎	OdBBG9
marsh	@[W<VB
marsh ⏎	LY]BF8
mart	B4[NWO
marta	P8:W@W
marta ⏎	:DD=Gf
martha	:CIWI^
martin	7aC=GX
mary	O?ZDCO
marzo	PWLR.C
marzo .	MB.[;Z
marzo de	C_SS<8
massage	6kD@Q1
master	];9[?3
mastercard	e.9a?0
mastercard ⏎	REIaL<
mat	ED=XOY
match	W.bHGC
match on	X=TZDC
mate	DE7VXX
mateo	ZM7Q=N
mateo ⏎	>a@JFT
mateo's	fTDD=5
material	MIGS=R
maternity	BHn3<8
maternity leave	C^@GMN
maternity pay	54h>AP
math	.HR6[a
mathematic	M@a=EO
matrícula	PZ;<Y7
matter	d,8YKM
matter is	OFE_L>
mattres	;L;ULX
matur	Bc_=;-
matur on	5^b@A2
maturity	BhWE74
maturity .	[PWGD6
maturity date	8]QBFM
maturity value	?SQHJQ
maturity ⏎	^@EUL@
maureen	XbY680
max mustermann	AILKNa
may	L_3BDa
may !	K_FCB?
may .	Km4IK=
may also	[YONP@
may and	:=>YW^
may ask	HZX@?L
may at	S=FIGa
may be	_D42Ja
may cancel	@OKHM[
may concern	?<aFLV
may enter	@PJaJI
may follow	hCF8I?
may i	UYDIJ?
may lead	eJH?GE
may need	DG:<]T
may not	QbF=DG
may pay	_@H>IQ
may renew	@UGBKX
may so	:QWCHa
may start	;;FIX_
may take	MaLCLK
may the	>EF]KT
may to	ULLO>O
may we	a8SW@8
may ⏎	EFS;Q^
mayo	JO6a>L
mayor	3K=?a]
mazda	Y<?ZU8
mazda hatch	T=J[JK
mazda ⏎	XIE@X;
maître	n;<5?5
mbbs	D@JILa
mbeki	M[O?IL
mcst	OAT9A^
mcst ⏎	VBU;DW
md	CIF<Fh
mdm	ROUH8L
mdm brandt	Q[CRG;
mdm lim	XPZCA>
me	zD"KGB
me !	>SE^BF
me .	YY<:@J
me a	SK<N>V
me before	_9>>VM
me by	g<*1WG
me on	^>?BIU
me the	9TD^FM
me till	ZG@QA>
me £	h>?>BC
me ⏎	?FKNL_
meadow	^DCSK@
meal	I;Q<[U
mean	^dE.3H
mean a	bH>FFI
mean you	WP]DH9
meanwhile	Z=[>BM
measur	R?HI_A
measure	>;a=]M
measure your	?G^@FP
med .	aV?IDA
medical	GU7HDc
medical aid	R@8WJT
medical card	a^@EK7
medical center	b<?RJ?
medical centre	AIKFKa
medical insurance	G?UKN]
medical payment	IbOOO>
medical scheme	VDK7?[
medical ⏎	G<CZZG
medicare	X;H67_
medicare $	^IPIM@
medication :	DGNJOa
medico	;aB4BQ
medien	O9:E@a
medifirst	CEZ<JW
medifirst health	CEZ<JW
mee	VN:K@T
meer	E?-i9L
meet	a+;%@k
meet :	aIKEHE
meet january	<MGJMd
meet of	[G@CIR
meet on	Z4:?>a
meet you	;<AE]^
meeting	@?aIHU
mega	RGGK_<
mehr	,^4a@F
mehr .	EaGGID
mei	T;0R5_
meine	[4Z?>5
melden	8P:?Ed
member :	=Pa,<Z
member are	DAa?CS
member fdic	?KHGMb
member id	?ULAIV
member mrs	EFaTI>
member no	<XGDHX
member of	O8MX@N
member since	=^AE@Q
member statement	?C?FGe
member who	OXVSD;
membership	4r%T"M
membership card	GdKH:A
membership is	IR?0@a
membership will	<eGDK?
membership ⏎	:_AE?W
memo	^J6L?L
memorial	S?UV?9
mend	V6LF6Z
mend .	ODY@IQ
meneer	CZJE=V
meneer de	DRC<I[
meneer hoekstra	TVBWF;
menon	>EQCHa
menu	a;8JRO
merchandise	<c:9;a
merci	F2NaFT
merci de	^BF"PS
meridian	@G@aGa
merlion	8XW<BY
merrion	=PAVaB
merry	=BQe=7
merry christma	OH=aG>
mes	UVTP:5
mes de	>aGDJJ
mese	GOQ8aG
mess	SE9^H@
messag	R[E=FT
message	<T>^>S
messr	XC:aKD
met	3KESO[
met by	6I:lK>
met de	N?]9E@
met december	_=R9@;
met februari	@YB@a:
met maart	VNGUG?
meter	n*NC4F
meter .	hABAE=
meter read	]DY4IM
method	U?RDGV
metro	L>GZHV
mevrouw de	JU3S9S
mevrouw terpstra	YPP;HB
mevrouw vroom	ROB9>Y
mews	IZ;_E8
mews ⏎	D[=aE:
mg	9ST<?]
mh	FeDHJ:
mi	@YPILS
mi ⏎	>NTJNa
mick	3@U?Ad
mid	>@B^F_
midland	=PLAbA
midnight	;V(;iN
midnight .	?=FD?g
midnight on	Oa.Fa8
miete	I0']?a
mieter	V.Y5?P
mieter :	S>T<FT
might	^X<E@D
mijn	a37:<^
mila	?LWFIW
mile	>_H4.Z
mile ⏎	:ZB?FZ
mileage	<Zg2CG
mileage $	UHYAL@
mileage ⏎	=WZHLQ
milk	a>EFJL
mill	=XX2KV
millbrook public	DH]ZI=
million	12MLjI
milner	aH:T=F
min	WT%IYH
min .	QZB?R>
mind	bI-R5B
mind ?	RKI^J9
mine	ISQ@7[
mini	?3;W_N
minimum	iS*6=R
minimum payment	iC6EF7
minimum term	5bG@>X
ministry	8Z^<BE
ministry of	8X_<BF
minorée	bFGCED
minut	)HKFIl
minut .	UN8=OW
minut and	EDJKKa
minut before	?=A[BR
minut of	3DBDUe
minute	7RBOYR
minuten	D@YFCX
mir	b0I59U
mir das	c@9?IO
mirador	8CXZV<
miriam	aD:CGM
mirror	AcIFDE
mise	XWS9BF
mise en	TY@<DJ
mismo	W]D@G7
mismo día	W]D@G7
miss	SJWI@O
miss .	I]TFJ@
miss a	QDH<E]
miss payment	iCB9HA
miss the	GPa6U;
miss you	JL5YUM
miss your	?F^UKE
mit	0bWPQ<
mit dem	2]]=DM
mit ihrer	;PDbH@
mit verwarnungsgeld	jDABH5
mitbringen	SU<DIU
mitgli	QbA;@7
mitglieder	eEEGH<
mitglieder ⏎	eEEGH<
mithin	aALC>?
mitte	V@W=HJ
mitte ⏎	V@W=HJ
mittwoch	;WYABN
mitzi	[QFBF@
mitzubringen	DaJJL@
mitzubringen sind	DaJJL@
mixed	C@CGbE
mme	DHYN0W
mme solène	=aFAHU
mn	BMIKJa
mn ⏎	9OJJLc
mo	Ea?FPL
mo ⏎	AbEFH?
mobile	XNDE+Y
mobile ⏎	]F8R=J
mode	GRFcI?
mode of	CaOYN<
model	=RB;XU
modem	Q@>aI?
moet	^a6<E3
moin	GVJJZ@
moira	=UEDKZ
mois	7UYSQH
mois de	>F[^I:
mokoena	^SEN3E
mokoena n	eG?DJB
mokoena ⏎	WP>RAJ
moment	XW@EB<
mon	J9A2Kl
mon dec	IA@:O_
mon feb	=Aa?B^
mon jan	Q5C89f
mon to	=?;EXa
monat	oO,6;1
monate	BgQ1<F
monatlich	B>b9<R
monday	aG2@PX
monday .	eAGGC@
monday april	8LCTKa
monday february	?CFJV^
monday january	i666EK
monday march	EP?Z?U
monday th	_HE?HP
money	q3SCK3
money .	>EUWWN
money and	aJIIHD
money back	S]H??N
money by	n5EH>2
money in	_F1OY7
money is	W;V4RJ
money no	i>>;<@
money on	gJ;:9H
money order	m>?5BO
money's	NBM@[K
monitor	aTS8=6
monsieur	Ea?E1U
monsieur ⏎	NV7U<K
montant	^-FI0N
montant :	A?WaC<
month	RcGBR0
month $	l1=OM:
month .	5[QN^:
month :	SAL7SW
month after	V?_CB=
month and	_Z)M@D
month at	Af8R;F
month deal	=hKDD@
month end	s/U)5/
month for	=B<7gQ
month free	OEBAa<
month is	[B^6M6
month left	IaNMNF
month notice	?hDHI;
month of	=gZJ64
month on	R?E@[V
month so	0Yc;Y7
month to	GZW/1S
month ⏎	MMP@HW
month's	L2._>Y
monthly	P?KB3h
monthly amount	VBa?I;
monthly contribution	ZS9GDL
monthly payment	Q@OM?W
monthly rent	3lKFID
moon	H899Ya
moor	ba=4?:
more	GaIU4Q
more .	Ba<a>C
more days	FaJJH@
more from	dC;FW=
more than	QFU.M[
more to	<KaXKK
moreno	B@JYM[
morgan	IELIOa
morn !	9=D[d7
morn .	;[[6LL
morn of	eB@FI@
morning	iIC?E@
mortgage	C](c/L
mortgage account	:PAZHV
mortgage company	KFAfH5
mortgage interest	BIDBIa
mortgage statement	aMKHPH
mortgage ⏎	QXG?@V
moss	90X4Sf
most	JVT6IT
mot	SGBX;P
mot test	[ZKLD?
mother	Q5>EY_
mother's	N6HL[Z
mother's name	I;MKMd
motion	BJHNMa
motor	Hb@GQ@
motor finance	NE@ZKS
motor insurance	QUS4AM
motor vehicl	JP?7Ea
motor vehicle	=[HRJP
motor ⏎	Ga@Y?<
motorist	EfLLJ:
motorist ⏎	J^NNM@
mount	LIIJa7
mountain	aMEUJ;
mouse	bKHFHA
move	0]SD@Y
move from	9U^JAH
move in	^?>C;W
move out	<YI_HA
move to	1d9T9O
move two	;G[Ba9
moved	QQQ*(^
moved in	bV69CJ
moved out	CRe:H6
moved to	RS6Q;X
moving	3]0UVK
moving !	A>CHV^
mp	LaMTM>
mph	N@IJJ^
mr	U[JD@J
mr .	5NNW]K
mr achebe	@CDFKd
mr b	?M@=aU
mr desmond	LHZZJ:
mr e	^GJ>AU
mr j	@USBES
mr leclerc	fH@@HC
mr lee	UJGYG>
mr mokoena	aU?BG9
mr mrs	<].PXR
mr mulhearne	M@aEHD
mr osei	W@U7F]
mr oyelaran	@NDaFR
mr r	2]d?J<
mr rawcliffe	_I?AU=
mr s	OWOU>2
mr stanley	T?GFGa
mr t	ND<XBW
mr van	QXBXG<
mri	>AGHKd
mrs	LGW_J=
mrs .	KS?Y:Q
mrs a	QH5[@R
mrs adeyemi	BSJ[P=
mrs c	MH?XMT
mrs d	HBCTc?
mrs e	dL<JK>
mrs f	6PBbDM
mrs l	:>@@Kh
mrs mulhearne	W?^:C=
mrs rawcliffe	LGY9Z5
mrs s	>UIBF]
mrs winifr	PZREG<
ms	H_CO.U
ms a	m@;;E:
ms daniel	cQ=BG;
ms leonie	LNR?MX
ms r	?DIDJa
mt	>c=XE7
much .	iO6EF;
mud	V:9aJK
muddy	CE9ZVU
mulhearne	gL]8*-
mulhearne ⏎	aWQ%3<
multi	<cDACU
multi trip	DdKJE<
mum	Qa2O2H
mumbai	>U;RDZ
mumbai ⏎	<TEEKa
municipal	]MKM9F
municipal court	Z@ETFL
municipal de	OP;DCX
municipale	U@C[B?
municipale de	U@C[B?
municipality	SE@WGN
municipality of	L;EXGY
museum	;eR0J>
museum ⏎	:VW@SG
mushroom	AE^HW>
music	OE9K7a
muss	a]8G=F
muss bis	bX5EF>
must	jf("W:
must be	iY";KD
must come	:bH@FL
must end	ADHHa>
must go	@TLG^>
must have	NaF67N
must pay	O?VA_8
must reach	m@38@I
must send	BD;LId
must tell	?aZEJ;
mustermann	=SGDI^
mustermann ⏎	>WIELZ
mutual	SbF<9L
mutual bank	Ja?@AV
mutual ⏎	9eBTF=
mutuelle	KUSO.E
mutuelle des	JXVJ;F
mutuelle du	WL4Q?Q
mv	=ZGN]C
mwst	e<N8:F
mwst .	cBP:<=
my	jW*??I
my account	p>7>F6
my card	aCHFIE
my daughter	>ZCFKU
my last	@ZB?DU
my wife	a?HHEP
myself	XQW@C;
mytholm	^BEE@S
más	J.:_RS
mängel	;aWCF;
märz	H[D/OS
märz .	VRU?A<
märz im	WCWBC?
märz ⏎	:;BGaW
möbelhau	QCBQa:
möchten	<p9=C0
möchten sie	;h?GG:
möglich	XOE2@V
möglich .	^<M>CF
mühlgasse	OCM>Ha
n	Kk,V2K
n .	aUEH;9
n a	5MPcLM
n mulhearne	[D@BJU
n th	:aIWNP
n v	DaIINE
n ⏎	R^9F/R
n'a	^@D<Y:
n'a pas	^@D<Y:
n'avez	H15cAW
n'avez aucune	Q3<XFa
n'est	<f=WAA
naar	VEM0VO
nach	ZP>WI5
nach dem	ZOR<F>
nachzahlung	R4_I30
nachzahlung €	U:OQ8@
nacional	BS@=H]
nada	*8[i;4
nada .	;AcN@>
nadia	@P8EEa
nagpur	N=TSMV
nair	5H;LQd
nair ⏎	=L>NHa
nairobi	a.X1OK
nairobi ⏎	b7a9<8
naissance	CjHGH;
nakagawa	3YCcFF
nakamura	aBBGGM
namaste	Xd7:77
nambiar	BHDGIa
name	<d76Ih
name .	a[GEF5
name :	<YI;9e
name a	H=NLNd
name and	W:D?Fa
name are	DHEEJa
name for	@AEFWa
name has	aZD@B:
name in	8W=EDe
name mrs	HbMLMC
name on	_I7<VE
name to	;EILIb
narrow	UH[FG?
nashik	K<a;DU
nashik ⏎	O?^<GH
nat	B@W<Jf
nata	SB[;FC
nathan	AKC?L_
national	GU_3IK
nationality	DhHEF@
natural	mY62=6
natural gas	aJLGN<
nature	^8S@FO
nc	bMODO@
nct	W_C@A>
nd dose	FBLHKa
nd february	RAYCS>
nd half	eGBAD@
nd instalment	>H^BHZ
ne	<g0XCK
ne pourra	O_DBG>
near	L5Q88f
near you	>7=A@k
nearly	8iF+UB
nearly here	>MWHYA
nearly over	=gLK>?
nearside	W<GIB^
nebenkosten	P9UHHT
necessary	7KB[XO
necessary .	<BBaZ?
need	GP;WLU
need .	3:^aaA
need a	RY-B[>
need an	GaDKJE
need before	ORBa<9
need by	?UEZBL
need do	==X:H_
need for	EAFHMb
need it	o<86?C
need not	9;LkBE
need the	aP9'XM
need this	IB<@Dc
need to	;QHX&_
need your	VU5FUC
need ⏎	>MZ@GW
needn't	'+aa<a
neft	<Gb@JM
negative	CEIEFc
neighbor	X<GD@Z
neighbor ⏎	R=HEA^
neighbour	M1Q0kF
neighbour of	];DBVN
neighbour ⏎	_>BHW>
neither	k0=<CR
nel	]LB@HL
neo	bJH03N
neo ⏎	_WS=?4
nest	ZTF=FI
net	R+{91+
net .	aLHDKG
net loft	RHSTM?
net pay	3BtBH.
net payable	[BTBH@
net to	9GhFD?
net ⏎	a@^;?D
netball	WA=WDK
nether	_H@JKO
nett	=GUaJK
netto	G/l/5<
netto €	8Bc?CO
network	8]AU<R
network ⏎	C?KJGa
neu	TD38XW
neue	Cb.(<U
neuen	QcQ):=
neuer	DERJ?X
neuer saldo	;A<UEa
neuter	a?C;F]
never	OBQ/SZ
never ask	>Ab?CU
never came	Mb9C@D
new	KM.EWa
new agreement	FaNNNA
new amount	D=JZDW
new balance	E?9iG5
new card	8YFU7W
new certificate	>bCZF0
new charg	gNK>OB
new customer	H:GDg9
new day	;HE@Ef
new deal	Lg=;8F
new document	9=GaEW
new monthly	7B^XIN
new one	HbFOC<
new ones	:jJ?<?
new place	98ZUGW
new plan	aYJ=J?
new policy	@PJEOY
new price	UL=U=P
new rate	L9g:B?
new season	CaGAT7
new year	T40,kM
new year's	XaADG9
new york	dLLDMK
new ⏎	;EKLKd
newcastle	?G>H]Z
news	F>bVJG
news !	5SYSa1
news about	FDaSI9
next	DA;RBj
next :	X@IDJa
next ?	@aMLNM
next bill	HQLe?-
next check	FaBZG;
next clean	AH?cE?
next day	7XE??Z
next door	@FSQYQ
next draw	@IbEBF
next due	8AVCHb
next in	=[HGEW
next inspection	B9@DBe
next meet	FECDDd
next one	EWP;TM
next page	JaO]O7
next payment	G9e9GK
next season	;AI[Ha
next service	=:BUF_
next three	OHYAV@
next time	YJZBE=
next twelve	=IHDE_
next visit	BGIGJb
next year's	U=H@Fa
next ⏎	:??DDf
ng	YRA>FX
ngozi	<OaKT9
nguyen	M^SJ?9
ni	A;V?Ji
ni ⏎	KGTBNa
nibbl	OB>;Na
nicely	N_?DT;
nicht	7Z;l"K
nicht .	@.1j@S
nicht bis	aX<1F6
nicht mehr	0[9_CI
nicht nötig	>SO;JW
nicht von	=hDEF6
niemand	M9Z?CW
niet	CN/V"e
niet meer	5I6e@I
niet te	,#Zd>S
nieuw	9hD=D:
nieuwe	JL7Z@S
night	LNBId;
night .	PZG?TC
night before	KGCDEa
night from	BBKKc@
night of	_88AUH
night ⏎	XVQZ:+
nil	"<N~9=
nil .	9??bJU
nil ⏎	>NRl=%
nine month	=QYCJN
nineteen	]RIDG?
ninety	bL=HG?
nl	;JYGaK
no	7XD^C^
no .	M_MK8K
no a	Q]NQK@
no action	*6RnBQ
no balance	ID>b>7
no card	[LA=V:
no cash	ca;;O.
no change	J]?>SC
no charge	@;T0Xd
no child	eGFJC>
no claim	TC?<Ea
no court	<FA_HR
no exception	j:A=B8
no exit	ASFaJ?
no fee	L<>WBZ
no fees	A<A?Cf
no form	>>^?IY
no further	LOOh<*
no good	:JCNBa
no hurry	^@YEH8
no interest	SY?AVD
no join	:<BAi:
no later	cEZ"@B
no longer	+mFe/-
no medical	CaIC[4
no money	Y9X-<[
no more	LN2e?0
no need	)K]S<W
no new	7Ke8CK
no obligation	15;;dW
no payment	J;5bBJ
no penalty	5BCjJC
no play	VCH@>[
no problem	::>[[Q
no puede	a7EFE[
no refund	Sa4Q6=
no rehearsal	=DHICc
no rush	a:BEDa
no se	-@:fEa
no signature	QZIVJ<
no tax	VWZCI:
no tiene	9;TYFW
no valid	MaGVJ;
no water	?FIKHb
no ⏎	AYWY=D
noa	bDACKK
noah	=FH_MO
noah's	:YG?Jc
noah's place	:YG?Jc
nobody	<S>aXD
nobody will	6_DaE>
noch	mc)"8;
noch bis	Cd,7QN
noch zu	_H@LJJ
nog	bW)R27
noise	>JHIFa
nom	DgB9=F
nom ⏎	LaMMM=
nombre	X;>CJa
nome	8SX?HT
nome name	=HHELa
nominat	BKdCL<
nominat account	CMaFL?
nomination	>SADDe
nomination for	HIKKGa
nominee	:aDEKO
non	[M7R1O
none	@A-bFa
none .	@?J@Cd
none ⏎	8W<SUN
noon	OD"8]a
noon .	?L>?aP
noon on	OS2LaA
noon ⏎	X=@;OY
noor	6]@<UT
nor	Y/:W@W
nord	PH]O@:
nord ⏎	KH^Q@;
nordlicht	9U]6FQ
nordlicht versicherung	AZC:JU
noreen	ZNS>-I
noreen mulhearne	Xb@@F7
noreen ⏎	a4]86H
normal	G-I?Rh
normal day	8D=AWb
normally	79h;];
norman	TBIK?a
north	HI>M9a
northern	c.Z59J
northgate	AUMG]>
northline	?OCcG<
nosotro	3aBUD?
not	MV>TWD
not .	Z;KBMV
not a	0GSZI_
not attend	SEB]K?
not be	?Q-[ZR
not been	dS;2@H
not cover	WWQ1BN
not drive	B8FDMh
not even	?cMLJB
not for	Wc57K-
not get	MQGDa>
not had	aTEGI<
not have	56T5Ho
not hear	>_TGLL
not in	e>X@87
not later	YPC7XD
not make	6=XUGa
not need	2VVa;F
not paid	r1T08&
not pay	.AIzC2
not reach	d>Q=K@
not remove	FdIBG;
not renew	;sI:@,
not reply	ZKD@GU
not return	cHHBEC
not returnable	LMNbMF
not send	D@B_JY
not take	7SYTLO
not taken	;iCEE7
not the	ZQXFD1
not to	YSBTT8
not transferable	ChFC=:
not valid	1X=9_J
not you	5PgGBC
not your	@BICKb
nota	U;S9CY
notarial	U;EaDF
notary	5SV?RW
note	Q_"W3K
note .	T<@;Ga
note cn	CDGaJC
note no	YXGEL?
noted	=<JXLZ
noth	"I@{AZ
noth .	-VDXZN
noth and	=bAR=J
noth else	<SEbG8
noth for	R3=UZR
noth further	8D<cIQ
noth is	2QNY6U
noth left	<7BMGh
noth owing	<EBaGV
noth to	&#RiLd
noth will	2b4TBQ
noth you	V<VEJM
notic	SbA8>M
notic that	U]JDI8
notice	[@<S8[
notice .	PE2L>d
notice :	?A7QcW
notice about	IaGJK@
notice cp	dJ;?MO
notice date	V6IRHS
notice for	LPK=Na
notice in	DL@bCH
notice is	UD=DD[
notice no	ZCBYH6
notice of	a.TB9X
notice on	<^KJJR
notice that	Za8;CB
notice to	RJCM9[
notice ⏎	]JN1,Y
notifi	@eGDLC
notification	MRII]<
notre	UT7[:/
notre part	]@BTGA
nous	G[LZ"D
nous avon	J7UR@a
nous faire	aIF=IF
nous vous	FWW1AO
nov $	RAH_C0
nov .	R<QFNS
nov :	]E7TD8
nov and	TGMaC5
nov to	U9DF^F
nov £	nB43>:
nov ⏎	@OFSKQ
november	[9]D:I
november .	IIYBU@
november :	K;QL:Z
november and	N,[N4a
november at	@?HIV]
november is	]ZDCD:
november ist	P7QAKa
november so	KDa?FM
november to	AFaGHB
november was	X@RAI@
november you	bF>FDK
november ⏎	ZQAK-T
novembre	_*D[-D
novembre .	[;VPA8
novembre :	UA6Y?=
novembre ⏎	^B=NEC
noviembre	c74:8V
noviembre .	P=@FA]
noviembre de	hD<?A=
now	<J7eXN
now $	DYCAZ?
now :	HN9dF8
now and	?[MJ]A
now clos	8G;jJ?
now due	eD4GHH
now have	IB<aQU
now on	F:^=CY
now paid	>GHaKR
now pay	X>BE[=
now runs	AQE:G^
now so	8X[W?<
now £	@P7V[G
nowak	QI:]HN
nr	7Z]P-D
nr .	8W^R-C
nr :	UUZ=G@
nric	EX]@L?
nsw	aWC<I>
nsw ⏎	[aF?J<
nu	7aAFFW
nudge	aSB@DH
nudge from	a@FEHU
nuestro	[?9>@[
nuevo	3RWWY6
num	=@CKAd
number	HQC/Pk
number .	LCJ8Ua
number :	4^@:Fl
number and	FaAF;X
number by	dCIFE:
number has	V=?9Ad
number in	R?KJM_
number of	CeY>B>
number on	OIb3W.
number stay	@DGYGZ
number to	AZ@GGZ
number will	9T?X[<
number ⏎	_FD>Aa
nummer	XQ=6AW
numéro	DaC=ES
nun	_FEUI<
nur	0V")v%
nur noch	:eBEX3
nur €	957=jA
nurs	ea94>1
nurs council	FaKGL?
nurs home	aHJHKC
nurs ⏎	aNGHJA
nurse	6OL?Ac
nursery	GV,X:V
nursery ⏎	E96[?^
nutzungsrecht	AW?^K:
nwosu	]A6<NZ
nwosu ⏎	XE7@Ac
nz	H;JHLc
nº	XQ;5@Y
nº ⏎	cF@;EA
nächste	.EC28j
nämlich	Sa=>I6
née	;>M=Hc
née le	;>M=Hc
nötig	4Ra8FV
nötig .	4Ra8FV
o	aE?;Ca
o .	]=WHCO
o b	M9IEKe
o'clock	a>IDGE
oa	??WZLR
oak	VO;6Ha
oat	BDJEHc
oath	I@FHNc
ob	E?CMCc
object	XAT?FS
objection	iX>7H6
objet	TL5O>W
objet :	]Q:8AR
oblig	aJ;BCO
obligation	=7=Ia[
obligation .	59?OXa
obligation to	DAGIbA
obuya	?bFDGP
occupancy	;WHFWV
occupational	BbBKHF
ochoa	[[@/1G
ochoa :	kA=7A3
oct	USMF=K
oct to	SJa:KB
october	MCRD#i
october !	CLFDDa
october .	QIVF1V
october and	SFHD@]
october to	UOIW>F
october ⏎	O7O?Aa
octobre	]ER5AN
oder	p2/48H
odometer	B?JFHd
oduya	1X_CFV
oe	5:BVZZ
of $	]=0Nm9
of %	[UD/OL
of .	V>QL8Q
of :	Oa8[>5
of a	M^C?KO
of account	O@9[JO
of action	FEECNb
of admission	DAKKLd
of an	IBNMNb
of any	BNJHLb
of april	AADLMc
of assessment	X4aIEF
of attendance	IBHKKa
of august	a<Y>MR
of bank	aIIHLD
of benefit	9Oa9MN
of birth	4_A8G^
of busines	]MP?>B
of cancellation	TE>_J9
of certificate	H<MKJb
of charge	>L]T4R
of claim	aI>ILU
of course	];P:GU
of court	>HaCMU
of cover	7eEXB5
of coverage	IfJJN:
of date	GtI7@%
of dec	@J^TJB
of december	W(KNLU
of deposit	8?[E[W
of each	MOCaAG
of earning	@GPWGU
of employment	D;>IJl
of enrolment	A<BA[[
of eur	[<@FZ8
of euro	O@<ZX?
of examination	c=DADI
of expiry	>~F>E"
of feb	Z7A9Jd
of february	aEV0;P
of foreign	MaONO@
of grace	l>?:I=
of gst	INNeNB
of guilt	SEEYK?
of hear	AHGMLa
of home	C<JKJe
of insurance	7q?BE.
of interest	6a9@FX
of invoice	CIEBMd
of it	[XP%3L
of item	GKMbK?
of january	K=4Z3e
of kanoma	KEH_O>
of ksh	a<QP>2
of land	I9]=IV
of legal	M?ONOc
of maturity	KM[TI=
of may	7RZQ?L
of medical	IcIJI<
of money	LI@D^F
of motor	DV<LDV
of mr	R>CGM_
of ms	U>LJIZ
of my	XK?FIZ
of notice	P@BZKN
of november	CJXZ8N
of nurs	DaLEHE
of october	MMM@FZ
of offer	ICGLIa
of one	R3A8hC
of our	B4VK[X
of paper	DZK@IT
of payment	/RGiBI
of pension	@GaJLM
of port	QAN]C9
of premium	FcCCKB
of purchase	G?KWH_
of r	fDLTO"
of registration	<MH?Fa
of rent	8J=QHa
of revenue	KO[ZJ1
of rs	d;W[."
of s	aTS9=9
of service	U:9VIS
of shar	a;T@?<
of six	RMIEZ@
of social	=OcAJ:
of st	f<<T>?
of statement	K=JJOc
of stay	FiIPC2
of student	=[]FIA
of study	F>LMJb
of tea	^?AEWA
of ten	C;Ba]?
of term	IaFJKF
of termination	CaLLNC
of that	aNLXH4
of their	;ASIGf
of them	]A?=QW
of these	IcT;@>
of this	LS.ETZ
of those	cGFGN=
of time	bBIFMI
of title	E@MIJb
of truste	=RCII[
of two	>KHGKa
of unit	ZLE?MZ
of up	IT?QQT
of us	N+cN3L
of which	QXB:IT
of work	M6;V?]
of year	;J>[Ha
of you	aPH;:N
of your	FLNbGD
of £	r"DbP%
of €	M<NaVD
of ⏎	aP=9NU
off	A?-M~?
off :	Q??H>a
off a	6G7@l8
off and	RgDAD4
off by	^?<V@@
off for	WFQ+[S
off from	?CWGSV
off if	[BEBX?
off on	KC&R]V
off so	FY]<F?
off the	TF5MSQ
off to	VOLW<B
off until	MQJH[:
off your	V'4[bI
off ⏎	5R;Yc-
offen	l4.N=5
offen .	d=9SH;
offence	X_6M>=
offence .	BhEFBA
offence :	cGJIMB
offer	6BG1|5
offer .	:B]L_9
offer of	K7RDGb
offer to	iO457F
offer you	TT<CCW
offert	B<DBf:
offerte	5L=4cM
office	MLYD'W
office .	0hCO@P
office :	;aNDGR
office by	YK<54a
office clos	g@?>AH
office notarial	U?FaD<
office of	RJVO>K
office on	6?_aF:
office or	gFF<J>
office will	:NCVJa
office with	@aWILF
office ⏎	WFJI:R
officer	@7/Kcb
official	7N;_TL
official receipt	DGDcI?
offre	;=9X]P
oficina	.eQ,@T
oficina de	@ZA>HT
og	M<[7FW
ogunleye	=QXFRN
oh	HN?P:]
oh ⏎	J<IXIZ
ohio	MALJHa
ohne	_h-#K2
ohne abzug	k@89:>
oi	;XH_F=
oil	8::^TY
ok ?	W>_:V5
okafor	CX5=Bb
okafor ⏎	>aDEHM
okonjo	;eML@;
okonjo ⏎	;eML@:
okoro ⏎	FcNLI<
oksana	?SEGK^
oktober	=Nd9;I
olave's	aB?ACS
old	/MYGJ[
old .	IXJKW@
old card	=.@=Cr
old cloth	Y@?Y9O
old one	:C_U7T
old phone	><YDa9
olga	UDV<LL
olivar	H>;]HS
olivar ⏎	H>;]HS
oliver	5=YQC_
olmo	CM6P>a
oluwaseun	K97VKa
oluwaseun ⏎	aCDLIN
om	/[5JWU
om uur	;dA?AK
ome	LLN]N=
on .	@VP_;>
on :	8IFcAY
on a	?fDDDP
on account	_=G1>Z
on all	5BR<j=
on and	8HUF5f
on any	GX>Ba=
on anyth	N7V<ZS
on apr	5X^JJL
on april	.[aUO@
on as	V9EOJY
on at	?>@XMb
on august	;RWQGQ
on auto	[@GYD<
on board	?EQD[V
on by	VAR=HS
on check	aNGJMG
on collection	hG<8EC
on dec	TCIV"R
on december	a'eM"F
on feb	MO3NQS
on february	U^L<.S
on file	H]@8<X
on foot	??[FG]
on for	Z]8U:*
on friday	UJ_M>.
on from	><C<Zb
on hold	2?<:b_
on in	<ZBaC<
on it	AW1NTQ
on its	=[kS0"
on jan	NUYVC1
on january	@@R^GW
on july	J;aP=S
on june	Ma(3QM
on late	ZHR=IB
on mar	QM6S6X
on march	EcG9LM
on may	%VDdIQ
on me	ZBEQB=
on monday	QP7P8V
on new	PYDHS<
on next	@cFFJF
on nov	PHUP?M
on november	W(]EBR
on october	RCN09d
on or	UAi,8J
on our	HN,NPX
on page	Y@DGL]
on receipt	j=A@D;
on sale	QM:5aB
on sat	I4a63X
on saturday	>Fc9VI
on sept	JD>[@V
on september	O]4/>Y
on st	SaY:D/
on sunday	[@;6MZ
on that	aLX><<
on the	_BCM<V
on their	ZO<ADS
on this	Aa?c@3
on thur	KB6NDa
on thursday	S?WN3P
on time	S?VCFY
on to	CaDX<A
on top	PI_DN>
on trust	hAAEA;
on tuesday	LH]65V
on unles	[a:6IB
on until	<9EhI=
on us	%(IVz-
on wednesday	HGM;?f
on without	;NA^[8
on work	CZE@FZ
on your	DlZG:+
on ⏎	Y<^75X
once	]dJL@+
once .	9GeBFC
once it	_XBAC7
once more	9AXaES
once the	S[L0Y:
onder	dE>@I@
one	ZW*L[A
one !	aOI=T=
one $	HEEaD?
one .	HYJYC8
one ?	:DAFDg
one and	Ha=G[7
one come	FC@?Ic
one coupon	C?JGcF
one day	P@JDaI
one dead	eD@AHC
one from	7aAVGI
one go	dE=YD4
one in	T^EEE9
one is	JP^9;J
one month's	B<H]KW
one of	8T]0a@
one on	N:7a:P
one payment	UV<YFC
one per	?;CDg?
one photograph	BEGEKb
one runs	>JHW]?
one stop	SHD<KZ
one the	SZI;HO
one time	cTLBL@
one to	nB<1F@
one way	CAGHaE
one will	D9J^IY
one year	?^MXQ,
one ⏎	U4:P[Q
one's	T54a<W
ones	Ei.SO6
ones are	EcLDEA
ong	[O?NEH
online	Nb2<PN
online .	Ja73AU
online at	CdHHLK
online bank	;FDE_S
online by	^7=;[I
online from	IFaCR9
online or	P^@EDJ
online ⏎	aUNON?
only	8O/=sS
only .	68'Fga
only as	HaNMNA
only good	@dJDE=
only hold	=TDGWV
only if	ZO=X<K
only the	K9?[I_
only till	:Y@@a;
only until	<aJB?T
only £	<CEHe@
only ⏎	D1Ea^I
ons	@OP>3a
ont	?XaCHB
ontario	RaU=C<
onto	?RR=GY
ontvangen	==:_Z=
ontvangt	8:_YAA
onward	T=>C]J
onze	Y^;AG?
oo	:MCTA]
ook	ZP<<ET
oon	LZO]N@
op	<QaU,P
op .	;gT5D?
op de	MN9[>J
op december	D(Cf1T
op februari	OUMO)F
op januari	GK[C&T
op maart	;W1L:a
op on	aJDBS=
op tijd	>kD8G6
op uw	2:eVD:
op zaterdag	>8X>[P
op €	MV8aAA
op ⏎	^=96?V
open	IL"8Yd
open .	r4=G82
open again	@W=5=b
open at	>=GaMT
open balance	H;7D>h
open day	[P>A9N
open on	OB9MXR
open the	Ff@=Z2
open ⏎	YU@>QJ
operative	TGVL?G
opt	E=R?^S
opt out	H?B=_N
optician	CY6aTE
optician ⏎	MU?ZCG
option	fJS?@?
opzegg	9.=hAP
or	oa:"HJ
or a	ZMT9>Q
or about	66c>>_
or after	3LFCPh
or ask	aNDEI@
or at	aaE:F<
or before	fGf"/'
or by	f<^3C2
or call	KgIHG:
or card	X:?5UT
or cash	fDKDE=
or check	hI>FE<
or cheque	aGIJEB
or exchang	>DG]EQ
or february	@AJFcA
or give	@dGHD<
or go	=cMMJB
or if	BKFOFa
or it	_B7<>V
or jan	8?UDX^
or january	8=>?Hj
or just	PE@XEN
or km	<JCBCb
or leave	3[C?KZ
or money	fGILG>
or more	CIIJaE
or no	^Q=A<L
or not	ET>HEa
or on	RVFF=S
or online	IhF=A6
or pay	gJGBI=
or phone	gEBDJ<
or post	aHFJNI
or send	c?EBKR
or set	eHI=LC
or shop	R[G>CG
or the	cQK.O:
or through	dKKJK>
or to	D]>IIX
or transfer	hBBJA>
or two	A?VKG^
or we	a?DIJV
or you	O[GZJ5
or you'll	?fIF@>
or your	RZ96a<
or £	]:WEW4
ora	0MNLYT
ora hemi	?d>VF6
orchard	P<0UQW
orchid	[P>AEL
order	Q2AOmB
order $	_I?7E[
order .	J?>LZS
order :	HXXS9E
order a	IX?@a=
order by	2Q7@l=
order date	^??R?D
order for	LC<aA:
order from	6=c@Z<
order on	[?>BCX
order plac	??EGaK
order that	^B6=DX
order the	[D@GVA
order ⏎	i6:S3F
ordinary	I-g4TN
ordnungsamt	D@;bEP
ore	?MX?GW
org	UA]@M@
organ	JaMKL=
original	3VDc?N
orla	NT:?OT
orlando	aY>@C9
ort	D?JBJg
ortega	?JPFL_
orthodontic	a?>TC1
orthodontic ⏎	cA@MD4
orthopedic	YBY;K9
os	K>LOJ]
osei	ZLA/=Z
osei ⏎	]LI1BS
ostertor	Z=N<BR
ostrowski	?QIYGS
ot	7MYH@Z
other	kED>CL
other $	]RW<@6
other half	aFMDG@
other party	a>EGKM
other £	b@<==Y
otherwise	uV+%9@
otherwise .	mE>6@9
otherwise the	_:?<XI
otherwise we'll	TaAA=<
otieno	>?OZKW
otis	lHC2G:
otra	=TF?C]
otro	LZ??UI
ottawa	VTQFM@
ottawa on	VTQFM@
otter	B>YVBT
ottilie	G?[HGQ
ou	i95+=X
ou par	XE>>FV
ouder	_<>AIQ
our	GBF?uG
our account	oD3FH<
our agent	=M?FbA
our assessor	=GXGUV
our bank	jC9HD?
our book	SN?a:?
our client	lI0>CF
our fee	e?@CPB
our fees	1BWTIc
our hand	bHJMLA
our invoice	TDD[B;
our last	:UA^EJ
our member	PEVKX=
our new	A<CAdA
our office	Ka[CD=
our privacy	ADFFMb
our ref	TNC>I]
our reference	@EEINc
our showroom	@aHMWD
our standard	@kCDD8
our team	X<X7BP
our term	^J;9?V
our van	@@[Ga=
our warehouse	:Ch=?@
our website	N>DGIc
ours	NaJJJ>
out .	I]<Q0R
out :	=2U=Mf
out and	PYK9[3
out at	B3[U5S
out by	-aZX6Q
out december	<Jg;FB
out for	JP]W?2
out in	7I=SQa
out january	@YSHW@
out of	Q[A_5>
out or	@^LGTC
out the	C;=]8d
out to	ROR@ER
out your	L=RMFW
out ⏎	U>=B@b
outer	hAE9K@
outpatient	?>LILf
outside	e-6BLZ
outside the	W@GIWN
outstand	V']_2"
outstand $	XD@ZE?
outstand .	SFBaK?
outstand :	:EX]F?
outward	B]?2<_
oven	JZWAS:
over	LcA7WF
over .	7hNMID
over and	:>GKWc
over at	4acAA4
over christma	ZE:<Ba
over for	4JaaC:
over from	]J8BAU
over on	Md><I3
over s	>?S@aN
over so	?WIHJU
over te	a>;7DT
over the	NI2L9^
over to	WN?<FV
over £	P<8Wb6
overdraft	SPS3CO
overdue	bC.S7H
overleaf	]CP@OH
overmaken	j>8B?8
overpaid	F>aQ@:
overpayment	hA3TF7
overstay	[XH@D:
overtime	@<_CDQ
owe	e,YU<1
owe $	i;,TB2
owe noth	A@DaIW
owe us	CAO^V;
owe you	"Bx-<F
owe £	uE.;A5
owe ⏎	aWE<LH
owed	T+Ph.>
owed .	9F>iF?
owed :	]CCQJ?
owed to	?Id@J>
owen	B8DAKj
owes	PA_@H>
owing	Q8,p39
owing $	cKD@MA
owing .	@S?eC8
owing :	cH9NK=
owing on	N;@WIX
own	Fb<@]C
own .	=_@[B7
own cost	FfKKL8
owner	OZ9[9C
owner .	@HFHLb
owner :	?^;0CZ
owner has	<NLFM]
owner name	BcDXN7
owner of	VN>RDP
ownership	E<MJMh
oyelaran	TIPX?E
oyelaran ⏎	QNPYC@
p	>ZE9Ff
p .	GRQ?DY
p :	?BDHIa
p a	Gl,P:;
p m	aG=6<Z
p o	Z6]IIP
p per	>bVDC9
p s	JKUaN@
p ⏎	6VDGO]
pa	1]9OD^
pa ⏎	8XCSDU
paciente	T8;Q?[
paciente :	T8;Q?[
pack	Qc"PP=
pack lunch	aFIINF
pack to	HX?_H:
packag	9XaMK;
package	Fb1L[<
packet	?EIPd=
padlock	[TDGK@
paediatric	RY?AHR
paga	I1KSXQ
pagado	M=8aFO
pagar	TEH>KV
page	HH<H<i
page :	?CFGMd
pago	[1LQ7H
pago :	O?Z7DT
pague	eD=8Y:
paid	I%a~"6
paid .	U@CI;]
paid :	JVH_H9
paid at	m66LA6
paid by	H"OyE,
paid for	ZCDY/L
paid in	:NPX/]
paid into	CFaHMI
paid it	ZHNRJ?
paid january	FE]XD8
paid on	>ClV59
paid out	HFf7D>
paid r	_=8YC4
paid the	W8H_B8
paid this	XLW?MP
paid time	JMaXO@
paid to	LG[T>@
paid too	@KaANR
paid up	8QOj1:
paid with	-IZf<?
paid within	R<O8Ca
paid you	J;]N:G
paid £	[.PF8Y
paid €	D9T]8P
paid ⏎	I]OR.A
paiement	S@W>XC
pain	J;KLMf
pain ⏎	M>MONa
paint	Q9TCWM
painter	;CHEDe
pair	2TZ3YP
pair of	C[GIX>
palestra	5T=[<K
palestra ercole	9Y@N?S
palm	gAHGD;
pan	IICKEa
pancak	>EGGCb
panda	PI:aB@
pane	bCDGID
panel	8bU;]9
panto	RC@GUQ
papadaki	?Q>aAQ
papadaki ⏎	9XDbCB
paper	GE*NEl
par	C<=cSO
par .	YD=SFB
par chèque	SB8]?:
para	Kb#KSA
para el	HP4^RF
parade	FG:B:e
parcel	F?GZBW
parcel ⏎	UFWQA2
parent	[6?X&[
parent :	Y@FXG>
parent even	J<AC=c
parent of	^=9WEI
parent or	^<LLJS
parent ⏎	P0NS:a
pargeter	DdFLJ>
parish	V?P5OU
parish of	cUA@B<
park	Bg5VI<
park .	KPE@PX
park badge	IR]FK;
park charge	U=?^H=
park in	U>JJ]@
park is	BDJLGb
park on	M:JHAc
park servic	:ONAJ_
park ⏎	SV8L7T
part	XGTD5U
part .	>R>Y>[
part is	57]<Eb
part la	]@BTGA
part of	VKR.B[
part on	M>_@JH
part time	?Z_EI@
part timer	>CSUGT
part ⏎	MJI2=e
parte	TA>^E7
parti	@@>ZHc
participant	HaGBMI
participat	J:JIaV
partir	4MTRaI
partir de	=>GAXZ
partir del	4SVVX8
partner	P7VBE_
partner lp	:D_CES
partner ⏎	YB;=B[
party	kC3?9Q
party may	>LJLKb
party of	c@DFGE
parvenir	eOA7E?
pas	_i-GI"
pass	7vE8M4
pass .	NTV7FO
pass has	AL?dI;
pass is	:ZB;VN
pass no	HaHHE@
pass on	WaEIL>
pass to	b@:?Y<
pass ⏎	6s85-?
passe	6^>S7R
passenger	FDX<.c
passenger :	U5AL<Y
passeport	;]B;BT
passport	CfD6*T
passport no	CcXEI7
passport number	LbOON?
passport office	?L>=Hb
passport passeport	HcLFH;
passport ⏎	=^EQFG
passé	Ab1QOA
passé ce	OW86UM
passé cette	U_G@J<
past	MjL(;K
past due	lE94DB
past that	@gIJJ=
pastor	O<Z@CW
pat	EK;WKT
pat ⏎	@SCaE;
pate	L[O[N=
path	W7A=Db
patience	=S==aW
patient	SB7N=a
patient .	F<THKa
patient :	FU/I=]
patient account	h>??J;
patient name	<DJ@Me
patient ⏎	>NC@Di
patient's	L>MMN^
patio	D<D@W^
patrol	<[CB;a
patron	O;<b?<
paul	A]B=@R
paulo	D?FZGV
pavilion	J:TFKa
paw	@dJCEA
paws	CS4h?B
pax	MNOaO?
pay	t"bQR"
pay $	W8MTU?
pay .	JPQN<O
pay :	>CK[G[
pay a	V[:MMA
pay all	[KMaN=
pay any	^YFGC=
pay at	s;==U(
pay before	W-2Lc/
pay by	~-"Y5"
pay date	3@dADM
pay electronically	aNGHOD
pay for	/W=1_X
pay in	Y:Q/ZE
pay is	HTYGK>
pay it	OI_WB.
pay no	_>BBX@
pay noth	P<GCb;
pay of	[BR=FQ
pay off	cIC?LA
pay on	d.DY49
pay online	x5<;C2
pay or	aHGFKF
pay period	6BiDH9
pay r	@C]ZFA
pay slip	?L]IJJ
pay the	VJXSR#
pay them	E=]AF[
pay this	q>D+CC
pay to	E8^6Fa
pay until	7<UaWK
pay up	VIF=aB
pay within	Y;U9CR
pay you	*Eg_>I
pay £	OCL^@I
pay €	<IRAaY
pay ⏎	J.XKQS
payable	O(v[&1
payable $	RD5aH3
payable .	3>UbBL
payable after	VC:SFY
payable at	XB@^F6
payable by	[74a>O
payable february	FBXZ<;
payable in	[KW2>F
payable january	?HaDEE
payable on	YOT":N
payable r	lG9:H<
payable to	21y,9I
payable with	L>e9E=
payable ⏎	HLL=Nh
paybill	kB?;A@
paycheck	@ECYK[
payday	Q?_:C<
paye	=>bAGP
paye ⏎	CEaFIB
payer	^8"a*D
payer :	C?5WAa
payer €	jAA8E;
payg	KCO?GZ
paying	XA9]U>
paying %	CdDJJD
paying by	[=JTKL
paying for	ZF@aA;
paying the	aMDEGB
payment	l"je8"
payment $	OY3S<Q
payment .	O9@m:F
payment :	UAHd<5
payment and	bPA;NP
payment are	ZSVBD;
payment at	BDaJLC
payment before	f@B@B@
payment by	a96X:>
payment card	bFI<KP
payment date	3En7H8
payment detail	>GMS^M
payment due	g8_B<"
payment february	FC?aGA
payment for	mV,==4
payment is	M6cNHB
payment made	7IY_DB
payment of	>"N[_W
payment on	a<VKA.
payment plan	o=/LB*
payment receipt	?QIaMJ
payment term	iEA?H;
payment thank	RL<8Ma
payment to	7ZcMBC
payment will	IMf=E-
payment would	AhEE>>
payment £	h5LC8<
payment ⏎	GZ_B:F
paynow	]4]N3'
paynow by	SGYGJ?
payout	(<u98/
paypal	8XYU<A
paypoint	k<G8GE
payroll	L2b=;R
payroll ⏎	VWVFM?
pays	;O^KSM
payslip	./{H<"
payslip ⏎	99n=G1
payé	4<_V;N
pc	5_?WS;
pcc	_SJLH<
pd	<BEaD^
peace	@X[HFB
peak	<^L?BY
peanut	a<BGBP
pecan	eS??9D
peco	^B?@FW
peco mutual	^B?@FW
pelican	m=:;A9
pell	FDKINa
pemberton	<]EFHW
pen	=DJLaR
penalti	W^@RF3
penalty	mC/[*7
penalty is	a=@XB9
penalty of	q4==?;
penalty £	gCC=E@
penalty ⏎	]ATAE?
pencill	WK<@;Y
pencill you	>JEFDa
pendant	XZFIG;
pendiente	<<1mD8
penhallow	9G^<[V
penny	]UCJ@D
pensez	Mi?2?3
pensez à	VaC6C<
pension	;"r"/_
pension fund	ACcIID
pension goes	CGbJJ>
pension is	FHaMN>
pension on	YJNGL?
pension was	^GMFL:
pension ⏎	B:a7@S
pensioner	F9aNSJ
people	NMR)YO
people to	@WEIYR
per	^FM<^:
per child	dECGC@
per kwh	XcA:D:
per lastschrift	hD9FB=
per maand	4O_@EQ
per month	S:L=M_
per person	<GFHh8
per scout	aFJFKC
per share	EAdEB<
per week	<]=FIX
per year	T]@DGG
percentage	=CMKOg
perderá	Sb@=C:
pereira	P=a?BQ
perform	L?DFDa
period	:mQ2>R
period .	;VRELW
period :	]SX?G:
period december	7YI:A]
period ending	9S]9JY
period from	Be@EC>
period of	6kBSY1
period to	=8KGAh
period ⏎	ZWO<BD
periode	J6j7<4
periodo	X(TV1?
periodo :	E5aU>A
permanent	0NS4ZY
permi	EdGCGB
permi de	FfJHJ:
permission	JgABFD
permit	Aw:%0A
permit .	QI?CKa
permit holder	DM=GJ_
permit no	FbKKL<
permit zone	@bJFD?
permit ⏎	3rDCE4
permitt	HQ2a8W
permitt .	CS>bB>
pers	><_ADR
persian	^WA@F>
person	FNBNgE
person .	WM?DTM
person discount	JEEaH<
person who	RC@GH]
personal	MX2D[L
personal liability	FdNMO>
personal loan	KO4^7V
personal property	BaKJLB
personalauswei	CeIFI6
pesa	M=bY</
pet	FH5aRK
pet :	T]JFN<
pet insurance	CJK9Mb
pet plan	?]IYH=
pet ⏎	DGNHOa
petal	X?>gR,
petal jaya	HMMlK:
peter	6DBV@b
petersham	XJ<LAT
petersham property	ZM>OCM
petit	KO@Z=L
petrol	bBIYF:
pets	GT>ZXF
pf	CBf?@6
ph	G>KQLa
pham	V?@XGD
pharmacy	I_;0;W
pharmacy ⏎	NRC8E[
philippa	GZ=[V7
philippin	JcLLM;
philippin ⏎	LbMMN>
philomena	WO:?BX
phon	Q=>??d
phone	RAQ=PV
phone .	THTS6K
phone by	HBa@WF
phone on	[DQBW>
phone or	aSJBF=
phone us	AD^=JV
photo	KV@;9^
photo id	U6O<@^
photo of	=PDHI]
photocard	>jKDE9
photocopi	c@BEV?
photograph	IM8M?^
photography	aKBF=Q
photography ⏎	aKBF=Q
physician	@EIYLU
physio	N?a;DV
physiotherapy	a=@>A[
physiotherapy ⏎	]?CDBV
piano	WA7D=]
pick	CFg>BQ
pick a	9iACL6
pick it	KN_E>?
pick up	H*gI4T
pickle	IN=]AR
pickup	9LPYSN
picture	P:Z=RS
pie	@?JL_O
piec	aZD?FD
piece	aBXDH>
pier	]ZA=H@
pies	=GCEQ_
pike	[P<UC>
pike ⏎	FYEYK?
pillai	BaIIMG
pillay	PSGVM@
pin	BQSF?Z
pinch	XEYBH@
pink	]SL9;K
piotr	IJ@UKW
pipe	O/OT9a
pipe ⏎	GAY[J;
piped	QE?XFR
piso	^_>8@5
pitch	]WU9J+
pizza	<7?Ud9
pk	DB@aDa
pkw	FFDEIe
pl ⏎	>WLGN[
plac	PQ@0i0
plac for	T@VEYA
plac on	FcILI?
place	JYF/Aa
place !	V>?Y;P
place .	OXU/=X
place in	Ma><>K
place of	6SBAQ]
place on	a946WO
place ⏎	;[?@FZ
plain	hEHGI:
plan	bW8B5S
plan :	nF-NE?
plan and	>OHB[Q
plan at	>RIaM;
plan by	Ac@FDA
plan carri	ZSE9EP
plan discount	YaKKO?
plan for	ZM:M@L
plan is	SF?aX3
plan no	BbLKHB
plan on	aRHB>A
plan paid	K>=>Kb
plan renew	f7>1HX
plan will	aQ:ME6
plan year	FHP@KZ
plan you	>^GFMU
plan £	TbC<>B
plann	&6)c*v
plann for	;5;g8a
plant	Ta4WP'
plas	gECJF;
plastic	I=GSS[
plat	^TA>IQ
plate	^POD0E
plate ktr	THB=KZ
platinum	ZKI<[B
platinum card	YHI;aG
play	@a7T5R
player	=_?GT:
playhouse	BW;Va6
plaza	_F,@UN
plazo	N<7^;=
plc	2UZBG[
plc ⏎	4RUFH^
pleas	:G_JCX
pleas to	:G_JCX
please	aH2F4i
please !	XC9AC]
please .	YJ*@,a
please accept	:a_=E6
please apply	@kIFI5
please ask	?cHEKC
please be	@QJHL^
please book	>P?@Ab
please bring	aQ><FH
please check	LF4NI_
please clear	A^78C^
please collect	O:FABa
please come	HOJiU6
please disregard	DG?eJ:
please do	A:K[E]
please don't	QAI^@J
please fill	@IKMNa
please hand	_W=CEF
please have	G=FEXZ
please ignore	;@XdK;
please leave	SRA@GV
please let	aK1@D]
please lodge	W>T@@S
please measure	?G^@FP
please move	@GIJLa
please pay	|60;:(
please put	HFCcJ<
please remit	mC6@E=
please reply	>=GKaX
please see	aEJENM
please settle	dKJFK=
please sign	4E;CFp
please take	BZ[>@E
please tear	:GGeLD
please tell	:YFFFa
please visit	M_LQM@
please wear	]IJXI9
please ⏎	<PNMOa
pleasure	8K9TBb
pleasure to	AN>@Ha
pledg	e<4]62
pledge	o<4869
plenty	W?IFRV
pllc	LBY>KT
pllc ⏎	LBY>KT
plot	^E-U,V
plot b	_W=I=A
plot goes	KSG]J;
plot no	I>XLNY
ploumazec	LSB=XK
plow	cIHJF@
pls	sG)23J
plug	7<A^@d
plumb	X^ARE5
plumb heat	aLFGLD
plumber	O:;DGb
plus	VZV0M>
plus rien	?PCVFV
plus tard	YHX"HG
plus vat	cGAHEF
plus £	YF[BH>
plus ⏎	Fa@AU?
pm	E,*KHy
pm .	I&2ITg
pm on	KL?(Hh
pm to	a>BC?M
pm ⏎	?;D_E_
pnr	@<B;Gh
pnr :	CBFAIc
po	Pa:2C_
po box	L_@@IU
po ⏎	[ID>IW
pocket	YS=AAU
podrá	<WA^:<
point	EL@UaJ
point .	GaDE>=
point ⏎	ZOMWN?
pointe	XA^=C9
polderzeker	B^C;JR
poli	:a=9FY
police	DY=[MA
policy	Ej=Z45
policy .	=^WEKH
policy dd	[FX=MB
policy for	IdNFMA
policy hh	AVI[O:
policy is	HWF6KY
policy laps	e=ICLF
policy no	RXKVE7
policy number	4l:9GG
policy period	>kHEK2
policy schedule	>gFEH;
policy to	LaOOOA
policy will	[F;WIK
policy ⏎	L^TLD8
policyholder	HgHH><
polish	aGBDFN
poll	7B]=Ia
polytechnic	AOF@H]
poor	;UW=]:
pop	ZLP@6S
pop it	mL::=4
popcorn	>YC?Z=
por	PVMNU3
por bizum	k>>6@9
por su	L>7YZ:
porch	Q[:<FV
port	OI>b]#
portal	J[7A>W
porter	E^FIW7
portfolio	>ED@Ec
portion	^AQPH:
portion with	gMOMO9
porto	T4@=<d
portrait	IA=[SO
portugal	bJJJGB
pos	<TIjHD
pos :	D[LaI<
position	5A?AEp
possession	ChFGHA
post	5CVUZU
post .	Q:OY;T
post by	QC^BJ?
post it	67@aAd
post office	OQV*:W
post on	U=X?GT
post the	@T@CTY
post to	;BcEBN
post with	PaEII@
post ⏎	LYKWL?
postage	9BZ7_O
postal	7CZ@He
poster	K;;M<[
postmark	hF:AGA
postmark by	cL>GJE
pot	KQ0XLQ
potato	>DAHTV
pots	T?@7Mc
pottery	H^MT/J
pound	Y:>P_E
pounder	N?UJIP
pour	=BAEX[
pour la	PV_>8<
pour le	Q+IO.^
pour toute	JM@;b5
pour un	LP@?EZ
pour vous	bUICH<
pourra	S_CAE>
pourriez	W@D;Ca
pouvez	[FD?FT
power	KBWZK@
pp	<EBFaT
pq	>?HBJe
practical	IDDIDa
practice	e[.;5F
practis	<lA=@4
practis certificate	GbLEH?
practitioner	?LAJK_
prairie	P]a79;
pre	/OAXcE
pre select	?BE@e<
preciou	eW7>G6
prefer	ZG>LCX
prei	1G58bZ
prei .	>]FH[8
premie	7W<YDL
premier	Z:OJY3
premis	Ak6OB?
premium	kS:H85
premium $	aS@>GE
premium :	TVPKJ7
premium due	GNXWM>
premium for	YOLRJ?
premium is	fJ?<J>
premium notice	i:G@L?
premium of	h/9SCT
premium receipt	?PJ^NC
premium ⏎	>jKHM<
première	=VGFFX
prend	He?:B>
prend fin	;fB?CB
prendra	@TFYBA
prendra fin	@TFYBA
prenom	LdMKL:
prepaid	#iGa'F
prepaid card	>X_;=A
prepar	^P::MR
prepar for	WGC?KZ
prepare	F9Z=aC
prepayment	^D;[8E
prepayment certificate	QLBaC@
prepayment meter	bDIDHD
pres	U;^<?A
prescription	;^6U3Q
prescription ⏎	FcIDH@
presence	;=FEGk
presence of	@AJHKe
present %	GaIJGC
present .	<TDaHE
present :	>MHIKc
president	FMCGa>
president day	GAABb?
pressure	9A;P?h
prestige	?GHFLb
prevail	CaGLJB
previou	j<K3ET
previou balance	eI>DLC
previou bill	aNMHOD
previou read	aILIN;
pric	3E7Ho>
pric .	@ZDD=[
price	,5/9~=
price $	P7=8Sc
price .	7j<7Y*
price :	N4:KR_
price amount	bHLWM8
price disc	KNNbN@
price for	=PEBa@
price good	9>FDg=
price held	>A>De=
price is	A9UfUB
price of	>CD5o*
price €	:;B=Vc
price ⏎	5<=PYZ
prima	DaIBHB
primary	P<-V4d
primary school	B=;aIU
primary ⏎	IADS?_
prime	C9aN:R
prime d'activité	8EaAAY
prime de	QBVVF@
primer	I?WUIK
prince	WBBZB9
prince regent	WBBZB9
principal	[a-5:O
principal and	YZ@CD?
principal officer	?UDKLX
pringle	QFBVa8
pringle born	<LHX]>
print	>F>ERe
print and	B5aBI_
print on	^T?=II
print ⏎	[<EFGZ
prior	aBCBG[
pris	[HU<IG
pritchard	=VMJF]
privacy	H@FFMd
privacy notice	D?HKMb
private and	EaDFIC
prix	]BEHZ<
priya ⏎	:LFWH[
prize	N-oFE5
prize :	@IVIaC
pro	fU-@H8
probate	W@Y8AF
problem	47=YY[
problem at	A<GaDU
proces	^FS@IE
process	<RX.RZ
process .	<@Y;G]
prochain	K5CO<a
prochaine	WGD<FX
produce	@V^NIC
product	.[RL@^
product :	BOB^V:
prof	CWBA:]
prof .	CWBA:]
professional	aX?=AL
profile	8C<]XD
profit	KCU:ZK
program	<aNTKE
program .	DJKaNC
program ⏎	D]TE?<
programm	8^?8BV
programme	=EGF>d
project	RM=B[N
promis	bU;86M
promise	/]IXWG
promise to	<^JIE[
promoción	;;<@h;
promoción válida	@??AdA
promotion	/.;Pq6
promptly	6D]cHB
proof	DYGI/]
proof of	0USN@Z
propane	]@;NQ>
propane ⏎	[A;OQ>
property	S^Q1CK
property $	EaLJL>
property :	KMU?HW
property id	^=T<IA
property management	UWA9ZE
property partner	aO?TD6
property rate	bMKBO@
property tax	Q8aN>-
property ⏎	PL@AKY
propietario	U85T=U
propietario calle	N:8V?W
proposal	T@HGI[
proprietor	;gIAFI
propriétaire	<OAUFY
prosecution	Q7F=aY
protea	TF:<R[
protect	@d4DQI
protect .	YODUC3
protect up	?aBBDU
protection	9bB'WQ
protection is	:[@:BZ
protection ⏎	?VHIBV
provid .	SZWQ=.
provident	8JY>YR
provider	?OXMET
provider .	<UE>G[
province	?SGHJ_
provision	bIIPC;
provision sur	X@EZC=
prämie	8aaIIE
prélevé	fG>9GA
prélevée	[B?UG=
prélèvement	j75V<3
prénom	AaF?@J
présentation	>QA?c8
prévu	A6f,6T
prévu le	?=i2<>
próxima	LYEXH;
ps	?EGUGa
pt	JJQ=SY
pt ⏎	MZTMM@
pta	-=3<Vl
pte	VPa:BG
pte ltd	PQa<DK
pty	DNW5XI
pty ltd	DNW5XI
pub	?HIJGa
public .	bU=;>8
public auction	gCF@L@
public library	I?Rb@5
publish	PJAFJa
puchong	LOObOB
puede	oK1(9G
puff	@DaGGF
puffin	aHS7ID
pull	h?>DE<
pump	ZP0:4a
pune	QWRJ=I
pupil	L4:<Wd
purchas	Pa-^2A
purchas .	MU=K<X
purchase	QAJ1aX
purchase .	[C_;A6
purchase of	d[5FF7
purpos	?YERIU
purpos ⏎	HaIWK>
purse	W>Y?AP
put	JUZA:N
put $	g?B=GD
put in	aQBAGF
put it	N>eP9D
put right	CcGK>O
put the	8VSN<W
put you	RI;:>a
put your	:M[>=Z
pvt	P@KCLa
pvt .	ECIJNa
px	<JVXML
pym	]UN?E=
période	SAYPF>
période du	MDZRG@
póliza	Na8R;2
póliza de	TI;XB?
q	F?Y3]T
q :	JBSH[?
q ⏎	K:FEW[
qn	=aDAIM
qt	:;GKLk
qt ⏎	<CJKOf
qty	Q@DQ?^
qty price	=JGYBZ
qty rate	QFK@La
qty u	KLOaOD
qty ⏎	aLMaL0
quai	ECFaC@
quai des	ECFaC@
quail	QG@aF>
qualify	9TNUPQ
qualify for	AaIYH?
quantity	gDKLM:
quantity ⏎	dHMGO<
quarter	p"NKC.
quarter :	PFAaF?
quarter ⏎	Z<3W=T
quarter's	T@DZIB
quarterly ⏎	BVF@WD
quatre	^CB>WB
quaye	aIDJJ@
quayside	Z9;?Aa
que	]SMU"-
que el	OM8QET
que hacer	78aZ>9
que su	G]8W@<
queda	H5+n<7
queen	?FEDT^
queensland	K>JaUH
queri	c?D?GB
question	OSD>@]
question :	^L>@LS
question ?	_UQMD2
questionnaire	??EKGe
queu	@eECG>
qui	8XE_A=
quick	Ih6QL9
quick one	A_@VFH
quid	PAUYB>
quiet	GO9YXL
quiet .	<CCVWa
quiet word	cHIKJ?
quill	UVDF@P
quimper	KVF@JU
quiroga	=[CaE>
quispe	GAa@ER
quit	VI>TAM
quittance	E?>aCL
quittance .	aHKBLJ
quittance de	=FCeH@
quittung	=B7gD9
quot	R>X@ZB
quota	QMDYI<
quotation	16>8c_
quote	>;U1o=
qureshi	DEGJNa
qx	T<S0=a
qz	QH>YIR
r	j*[VG3
r .	[TT6)J
r a	U<EDUS
r before	^>O>E=
r by	a@AWG=
r cr	9MDfN?
r for	e6VI?6
r in	aMIRV0
r l	9?^_B<
r on	l@D@E4
r payable	=D^CAU
r r	Z<X2<Q
r receiv	GC@cI>
r to	]S>>HM
r ⏎	r(=YM+
ra	LESaA5
rabattkarte	EaIGFA
rabi	;b=E<P
race	R=>a<B
rad	L9VMDX
radiology	N?GZLO
raffle	F>N77e
rahul	F>RD^H
rahul sharma	F?SD^F
rail	:UJOUY
rail ⏎	CP>@[T
railcard	Bi=89T
rain	D:SAWX
rais	UHAL9Y
raise	X?]DL<
rajesh	]PEAU@
ram	IB>KL_
ramp	<;EC>h
ranch	K>^<CQ
ranch partner	:D_CES
rappel	SPW4:O
rata	TC[5GI
rate	_Te%<<
rate $	^@[:E7
rate %	ZG40:_
rate amount	VCO9JZ
rate at	GaIJGC
rate clearance	DMUaK<
rate is	8d@[I:
rate notice	a>WAG<
rate now	FdFFEB
rate of	Cb:;SH
rate on	AcFJDE
rate p	@aaCH@
rate €	PEZ@DD
rate ⏎	JQO>D]
rather	[>U#DU
rather do	UB@JCa
rather than	_BO:8O
rattle	BcLMDB
ravensberger	:ZV?FW
ravensberger volkskasse	:ZV?FW
ravi	UCCP@V
rawcliffe	g_E"I<
rawcliffe ⏎	Ri7"OJ
ray	cKZN-"
ray :	YBZAC9
ray ⏎	WLX;D>
raymond	Oa><;Q
rd	[J#HLY
rd ⏎	V?=NMX
re	?PRfB>
re :	CUYf51
re ⏎	<WC]IM
reach	Q8VJKU
reach its	;^A?FV
reach the	BK0Z9d
reach us	x-"O4A
reach you	':rB[=
reach your	:>_QUH
read	JS:FA]
read by	_<A=H]
read current	_JMJN?
read on	I?V[G9
read the	9@@?Ud
read ⏎	_QC>EM
reader	(NLYc>
reader ⏎	2X;XQL
ready	R5._JY
ready .	ML0-1g
ready for	VAY:BL
ready on	HJ>aG?
ready to	YA7@WU
real	Ca4J<a
real estate	SaASK>
real tree	?JFFFa
really	MLL<[K
rear	AJ2eZ;
reason	IQ4WVR
reason :	EP@aHI
reason for	EIJDNa
rebate	1/sZA"
rebate ⏎	@Ie=JA
rec'd	J?;d5:
recall	_6O-<Y
recall :	><T>Gb
recargo	eF><DA
receipt	""G~EE
receipt .	7M;]?V
receipt and	[@QDFT
receipt date	>AHbNI
receipt for	::P]BY
receipt from	@G?e@@
receipt no	*9Ov@-
receipt of	W>GVJK
receipt ⏎	";"~7I
receiv	E"M~3=
receiv $	^BHXD5
receiv .	V5a%TZ
receiv after	gM@=KI
receiv at	:FYXJL
receiv by	R94f9J
receiv dec	?K>eE@
receiv december	ZJ@WKH
receiv from	-;6nAS
receiv jan	=@9iDG
receiv january	6@[Y:]
receiv on	:?IjD6
receiv rs	ED?gL@
receiv thank	iH=JJ3
receiv the	aEAAHS
receiv with	BD=iE7
receiv within	gD??MA
receiv your	I2H^?Z
receiv £	G<]?AV
receiv ⏎	L6ZZ>I
receive	;GeHa=
receive a	@BEGcF
receive the	LRaEK@
receive your	PI=QXK
receive £	GEbGS:
recepción	J@CWEW
reception	^Q52EQ
reception .	UDGOZ@
recevrez	@Dc>BA
recharge	Hb.?QK
rechnung	a""l(0
rechnung vom	D<9j<7
rechnung ⏎	T34a84
rechnungsbetrag	a<1T8A
rechnungsbetrag €	jC<2=E
rechnungsnummer	aA>FCJ
recht	YBU:EA
rechtsanwältin	[<QCIA
rechtsanwältin dr	[<QCIA
rechtzeitig	On5:A+
recibido	a?:XH=
recibirá	5VX=AW
recibo	L"=l2D
recibo de	@/Ng;L
recipient	9[SG>O
recipient of	BL[>N[
reckon	e37VV5
recliner	AGW>ZE
recommandée	MaIGH<
recommend	=JH]KR
reconduit	:XA;DY
reconduit automatiquement	DFE@Jb
record	0XNGJa
record .	:L[a@H
record at	a@EALR
record date	=GdCJB
record for	8ZH^M@
record of	=F[DI]
record show	@O84Y]
record ⏎	Ia6I;T
recover	G8^]@5
recovery	^JZ:E7
red	EV4gDA
redeem	4W/Mf5
redeem by	8:7Qg=
redirection	GbBSF8
reds	@C@Gd@
reduc	?;OR_L
reducción	aFEDGG
ree	CIHHEb
ree ⏎	IBLGKc
ref	O:;X>[
ref :	KLI6S[
ref ⏎	R5OP@X
refer	dNAQH:
refer to	ZVGTI@
referenc	D@MLaP
reference	@D?EIn
reference .	N^9aB1
reference :	-5>:Ys
reference k	B?[<LZ
reference ⏎	M9GSN]
referr	@[IFLU
referr to	EaLMNE
refill	1Q9Z;a
reflect in	aNHGK>
reflect the	@N^LKG
refresher	R]CA;I
refund	"A~J7?
refund $	;>kGD?
refund .	6_4Y=I
refund due	<JZENY
refund for	<J_;IZ
refund is	=DSIM_
refund of	04OaZQ
refund or	:RE_EO
refund the	V@[>HE
refund to	9Bi=D=
refund £	BBZ=NT
refund ⏎	6>cSFF
refundable	J?SZWC
refundable .	MAHaM@
refuse	Y_:R=,
refuse r	ZJEPM>
reg	UTH^J6
reg .	KR@LQP
reg :	TWJaG;
reg ⏎	F]FaI9
regal	DXFBW@
regard	MORYA@
regard to	b?KJIF
regard ⏎	:R>RNU
regd .	P_LJL?
regent	WBBZB9
regent hospital	WBBZB9
regional medical	cJKHM<
register	5^:@%p
register .	Q[HSL;
register addres	J=JXKU
register authority	FaOMOC
register by	8;XF;e
register in	:JHVMb
register no	HaNFOD
register office	7TEGFa
register to	EeIBDC
register ⏎	LWQ=?R
registrar	8LC?Fh
registration	Og.HL>
registration :	V8LBIZ
registration district	J@NNNa
registration expir	9[J[H>
registration mark	HeMMM:
registration renewal	d@BVB8
registration ⏎	?ZCQAO
registry	U7@a7Y
registry ⏎	TO;YAH
rego	XFD^=9
regret	N7WZBN
regular	VQ^CJ3
regular ⏎	PI^LN<
regulator	8^DKET
rehearsal	L6<>4i
reid	FDIIHa
reihe	>V=aJF
reimburse	V>^6U8
reimbursement	9]^AJF
reject	R[XMB7
reject the	Da[PB9
reken	X?bN3&
reken .	/4lOD9
relai	R@@>H_
relation	]AN:ET
relay	KMO@Pc
releas	96Zi6E
releas .	@DZaI<
releas on	E6XYBM
releas to	QQa:GA
release	J3XFaD
release the	@I_GNK
relevé	I7UU:U
relief	1LdMSH
relight	E>DLEd
relight your	E>DLEd
remain	WY%YAD
remain $	P]9G@:
remain balance	FDFaHN
remain in	OaF;FH
remain £	dFBKBA
remainder	hS@@F8
remark	AcGBBK
remboursement	6<o0=5
remboursé	:Pa;U8
remedio	LV@<CV
remember	ZY><:M
remember the	^YCA?8
remettre	c;@5ES
remind	dW9;A2
remind you	Za>AH;
reminder	]Y)T+H
reminder .	TaA4CL
reminder :	P?>=Ma
reminder dated	<J@cIE
reminder from	XXIFL?
reminder notice	dMK>OI
reminder of	U:V:Ha
reminder that	;QDeE9
reminder ⏎	]_88>E
remise	:J?AFf
remit	t6..>K
remit $	WJF?D[
remit by	kB7=J>
remitt	M9U_>4
remittance	><k1EO
remittance advice	0Cm8GC
remov	GQ8h:)
remov .	6Z@bK;
remov from	K^ISM>
removal	iA;BD=
remove	BhGAF9
renault	?UD=HW
rendez	CU>?B[
rendez vous	CU>?B[
rendre	E<U,0e
renee	AI]@KX
renew	/{"P"J
renew .	UO:Y@G
renew :	INN<KY
renew and	YPFXD2
renew at	<kJE@7
renew automatically	I=CaDZ
renew before	BbKGJ?
renew by	Kb=A<G
renew for	7YET@T
renew in	>YIIIR
renew is	BlI?B5
renew it	Ec6CBP
renew on	F<3<Vh
renew online	7a>;JY
renew principal	?XCHGT
renew soon	l8B6I9
renew your	<]EaE1
renew ⏎	CaMFDA
renewal	D_(a0B
renewal .	TdFDH6
renewal :	8bEUG:
renewal date	5TB8I^
renewal for	ALBa>7
renewal invitation	[CA:>a
renewal is	?ZH>GW
renewal notice	JaBRH/
renewal on	PQ=PFP
renewal premium	QSAWH<
renewal team	BSJ[P=
renewal ⏎	kGD>B3
renouveler	G^K@DC
renouvellement	<^D>EP
renovarla	9fDBI@
renovarlo	9d:7EP
renovation	TD_;C8
rent	z8=L"=
rent $	M;?aDR
rent .	RN=;IZ
rent :	<aHEMU
rent a	_>X6D8
rent account	N7QLEV
rent for	h6:Y?-
rent is	mG:.=E
rent of	[H3c?2
rent receipt	9E<mI5
rent stay	74@=Ep
rent will	?HGCMd
rent £	nO;2;5
rental	OPOR5M
rental agreement	>K:[H[
rental ⏎	gBC<G<
rente	J<e5A<
rentenkasse	V@W>HC
rentenkasse mitte	V@W>HC
renter	;e@AXH
reopen	6@9AUi
reopen on	?HAHY]
rep	UKQ:@V
repa	hBD7GA
repaid	T:@WDY
repair	Bg=*BX
repair .	=YFIBa
repair or	V^ONO>
repay	U3K^;K
repayment	o;3NA?
repayment of	p>87@5
repeat	?TE?SX
replac	mL+92P
replac .	UO@=AY
replac by	]CE;MR
replac the	P<EXFY
replace	[a>1L@
replacement	ZRKE0Q
replacement cost	[aKHO>
reply	4;N:fc
reply .	:MX8M[
reply by	9?CEa]
reply to	V<>UBW
reply yes	?THHUS
report	;E:D/v
report :	DIJKLa
report and	c=;WH5
report to	>Q=HIa
report ⏎	;2BEFm
republic	F^F.OQ
republic day	;<;?[a
republic of	C_C=@R
republic ⏎	GdY<I7
republique	CUD;EW
request	6#Ku.]
request .	5BRXCZ
request :	[?D]J?
request for	48NOCm
request on	DH[@IV
request the	;C?[F[
request to	T:4c<R
request without	JFaMOG
request your	T>=_KG
requir	9OUaRH
requir .	1?YX^N
requir :	F^WKM>
requir to	TR;ZGI
resale	=YDH[G
rescue	LV9^<C
rescue ⏎	D]DXE=
reserv	a:;<SR
reserv for	a=HIY?
reservation	Y9X2@X
reserve	;63LeW
reserve fund	LI=SIZ
reserve your	?GEHb?
residence	7R@9Ba
residence ⏎	HAMIMc
resident	HaB*;Z
resident :	aaC?E4
resident of	:5;?Eq
resident permit	A]UEH<
resident since	M_NNN>
resident ⏎	9TVEHW
residential	MWIB=W
residential lease	CbMKLA
residential tenancy	?WEHKX
resignation	@8BgC@
resolv	]HAXG:
resort	=@FFbV
respect	XRMME?
respect sir	TYR<K>
respond	?BCAcB
respondent	J=Y>9[
responsibility	TC;9Fb
rest	pAD:AC
rest by	eI>HGA
restaurant	@FWKVN
restaurant ⏎	FLaPK>
reste	QU"[,D
reste dû	S@4[B:
reste à	S>?YE>
reste €	aQ@9E<
restmüll	Q@DDA]
restrict	gCGEKC
restrict without	bGIFND
restriction	8CIIAi
result	5MMAAn
result in	KbKKKE
result of	EDJJMc
result ⏎	=N[UKF
retail park	a?GIRD
retailer	A>ED^Y
retainer	e=9QB5
retard	ZBU=AO
retest	NRBC;Y
retir	YDN6WI
retir teacher	[R?HT=
retire	A@VAD_
retirement	+OI7@o
return	CNT:<f
return $	dK?IFB
return .	CKNQ4[
return :	V@A>JY
return by	^RL4@M
return for	[CF;C[
return it	<7bVFW
return of	7DXBHc
return on	@F^ILO
return receiv	>KdIJE
return submitt	REX@ML
return the	9La8SW
return this	a8?CaL
return to	4[VOXD
return your	EC=ZKW
return ⏎	3cJ:9P
returnable	KLMfMC
returnable ⏎	NOOaOC
rev	G>@V@b
revenu	4>V6@h
revenue	T5ZKMN
revenue custom	PKH9Ja
revenue ⏎	NUXWF4
revers	7?b[DA
review	SLQ<7[
review .	WDT?MS
review of	SYTGM=
review your	YLSLK4
revis	JFZ?KU
revok	=BA=Hi
revoke	>@JHKd
reye	hS::@@
reye ⏎	]Q=ABM
reçu	9*<p/N
reçue	4N@hB9
rhiannon	8^U<GK
rhône	>FX;KZ
ri	CIKaMR
rice	<AKaBT
ride	<^V<Z3
ridge	J9;aBQ
ridgefield	H]K<MW
rien	1^;_<H
rien à	;=DaHV
riesl	IOC^F>
right	Q]N,+X
right .	JU7ODW
right away	]MFDK@
right of	HaGHIE
right to	W]:8@O
ring	<Q6"^h
ring .	9E]KHZ
ring before	M_8FT8
ring by	>ICKd?
ring me	OXJJT@
ring road	@<IF[X
ring the	IZ>B:V
ring to	><CGDf
ring us	SXK56P
ring you	Q<=D[X
rink	OACADa
rise	RVL8[=
rise ⏎	;cEIGO
rit	C?FPC^
river	FL3S=_
rivera	>EM[N^
rivera ⏎	>EM[N^
riverside	;XEXEQ
rm	?JAuJ>
rm tax	KNNeN?
rm ⏎	AMApJ?
rmo	KLNgL=
rn	<aR]@E
rn ⏎	HaGWE=
road	HV(ANd
road .	M_F=DM
road tax	:[H[J>
roadside	?YDQCN
roadside rescue	@aERF:
rod	HaIMBA
rod licence	HaIJBB
rohan	BH_?JH
rois	I><6WZ
roll	=ZFNLR
roll .	ITH[K@
roll no	Z:GFLU
roll on	=WKDKW
roll over	-ZX]S/
roll ⏎	TXIMQ<
roman	:ACGZ[
ron	AET]U?
rond	BHaT9F
roof	K2O)bZ
roof .	eBG?<F
roof ⏎	;QVPa4
rooftop	bV9CW;
room	XQ;>GX
room .	L_?FCL
room :	IGF8Ne
room charg	?JMCOc
room from	[AGJY=
room is	K_?HJE
room ⏎	KF5aEG
rope	PL>XCR
rope walk	TQ?ZH@
rosa	WB@SHU
rosalind	=f[R@3
rosalinda	AbG@BI
rosalinda d	GfJJE6
roscarra	ZUNEH:
roscarra county	a=UGJ>
roscommon	TC@BXW
rose	Y537]R
roster	?RCDA]
rota	4>:R9k
rotterdam	@>HJcB
round	I[NZN7
round .	DLLX[<
round adj	JMNfN?
round adjustment	IJNkN9
route	M363]a
route :	<;F@aV
rover	<M_aA8
row	OT/a3I
row f	^RAS<4
row k	5UCaAJ
row whitby	AaKVI?
rowan	I]:<<W
rowe	>a@IIQ
roy	aKHDMF
royal	NY7^<=
royalty	9JhAB<
royalty statement	9JhAB<
rp ⏎	GBG@Ib
rr	9A>SAa
rs	x/[=M"
rs .	mEW?F%
rs for	aFEBHC
rs ⏎	n1R6K5
rsp	OOOAPa
rt	7C[]HN
rue	950TMm
rue des	>8:NTg
rufen	<f=DG>
rufen sie	<f=DG>
rugby	8RFVWK
rui	iC?>G:
ruiz	^UD@FG
rule	kU+K1D
rule .	ZW>WC6
run	Q>Q2Dc
run of	<Je?I@
run out	GD[:@a
rundfunk	WB8[D:
rundfunk ⏎	WB8[D:
runn	*^WMGV
runner	RDU=OU
runs	Kv';N=
runs from	b?<U?H
runs out	"}48I3
runs to	@G7=]Z
runs until	5U?a@O
rupe	4QMaIL
rupe twenty	DWK^M>
rupert	VSVCD<
rush	XP@B<V
ruth	9OQ<XX
rx	;THEDa
rx ⏎	AEMKIa
ry	K^NWN<
räumungsverkauf	A>ACd=
règlement	n67D<<
réception	Q=?bH8
régie	cC8PE<
régie des	[H<SHB
régler	g30SO-
régler avant	aA=T?<
réglé	5<IeX3
réglée	F@>cG;
régulariser	hBC9G:
république	=WEFEZ
république française	=WEFEZ
résidence	OYU8@?
résidence secondaire	X]<=DD
résiliation	C<@[F^
résilié	_;<XD<
s	AILX<_
s $	[IZ]%(
s .	CFMP:c
s a	U99<T_
s d	TLFYK<
s l	5CZ:aS
s p	N7:]HH
s r	A@ZWKI
s'élève	kC<7C=
s'élève à	kC<7C=
sa	@OIdDH
sa ⏎	Y>QKNL
sacco	d=T6;<
sad	MO@XGK
sad but	XPF?HS
safe	>QTa7F
safe .	P3RXDR
safe travel	?RD]I<
safely	>?^AE[
safety	6m/2FP
safety check	F;C=Fe
safety record	=hEDI=
sage	PGV?JR
sahyadri	FQa:AP
sahyadri bank	?Z[CDA
sai	bKKLN<
said	p8>M"<
said .	V<QZ?3
said no	aOEDK@
said you'd	OWCU>;
sail	LW2C[J
saint	Z8/G4_
saint aubrac	[XF@I=
saisie	Y;GWBE
sala	?[GRKJ
salari	8A_EHM
salary	A.n#8X
salary on	W<^8H5
salary ⏎	>CWCHZ
saldo	_(S:1O
saldrá	8:9aAa
sale	A+^>s9
sale .	OF_;CM
sale and	ZZF@JA
sale deed	BAGILe
sale inclusive	KMNfN@
sale of	NHY@CS
sale ⏎	G99Q^O
salina	BDF<Me
salt	;UL=TZ
salt road	LE?DXW
saltmarsh	]NAD@P
salud	@JEGG^
salud las	@MFHGa
saludo	0TaS@B
same	IDDH7i
same .	:=VPG_
same account	Y:X4IX
same as	Pc@RD5
same date	AfE=J9
same day	aY=U@8
same term	H>KKNc
sampl	E?VBHa
sample	CX?5US
sample ⏎	;bC:=P
san	O?1/<k
san francisco	AGFJLd
sanction	>X^BKI
sander	L;R;?b
sandhu	?aZFJ<
sandy	YX;SI<
sane	MMNgN=
sanjay	8IZA>a
sankt	Y]G484
sanne	7O7I=_
sans	QT+JXD
sans frai	K<AALa
santé	FTSP7M
santé n	>YHELS
sanz	:Qa=KT
saoirse	XF:YSA
saoirse ⏎	X<=AXM
sars	dE;DMI
sat	JAEIEa
sat april	[;?[I:
sat dec	U@@W@M
sat feb	L;[?<V
sat jan	P6T/G]
sat january	=EW@WR
sate	HBMLMa
satisfaction	=I@dJD
satisfi	NSD^I<
satisfy	AcLBK@
saturday	M%P;][
saturday december	d;J=7O
saturday february	>ECH[V
saturday january	A7L4Oc
saturday march	JR?Ec<
saturday th	J@WFUO
sauf	gQB5B8
sauf erreur	j=D7F<
save	5:-9~3
save $	@BFIaG
save %	@9C>k5
save a	K?EPd;
saved card	THPUI=
saved you	AaGHY@
saver	/^G4=f
saving	MGL7YQ
saving .	WM@[L@
saving account	VCR>LT
saving bank	SVP;>N
saving of	GCKK_@
saving on	C<Q@_B
saving ⏎	8_QDRL
saw	>Z@VJM
say	F]Y9KF
say so	7SaJBR
say that	:]VQBG
saying	@B;iE;
says	a=QE%a
says .	?LFDJ^
sc ⏎	>D]IMQ
scadenza	VJ3T?J
scaffold	2@>>Ug
scale	GNWaF:
scan	>DV3Ub
schade	5[=WDL
schade dass	;a@WG8
schaden	O7d8I:
schaden nr	O7d8I:
schautag	EGFKaB
schedul	L<Qa;N
schedul for	>;S_;V
schedule	L[J;3U
schedule :	UF=DJY
schedule ⏎	[[K;C7
scheme	XFY+SF
scheme ⏎	MIa=4H
schicken	<9?;Hj
schlussrechnung	N;XWA<
scholarship	:PY[HA
schon	D8Y>SV
school	O&HNZ[
school :	:@IXIb
school clos	>IIHKb
school office	a=8Z>J
school photography	aFBF=S
school ⏎	b2DZ6D
schreiben	OB?]IL
schriftlich	=UVF?V
schrijven	[27d>/
schule	KV>AJT
scienc	bFIEIE
science	VF77:c
scolaire ⏎	_DG?HO
scor	OT3BA_
score	?FDGIe
scout	a9>T;N
scout ⏎	cDFEAF
scratch	VQSU70
scrutineer	<?AIEe
scrutineer by	<?AIEe
sdn	EJLfKI
sdn .	MNOaOD
sdn bhd	EJLcKK
se	>KVT%a
se cargará	^8<QCA
se terminant	SB:[D>
sea	JE<Va?
seal	H5JXA_
search	H:><Za
season	E_'VU;
season .	TN9_N1
season on	8OC]AP
season park	RTEWC:
season ticket	;iFN5D
season ⏎	RT@Q<R
seat	YB6TVE
seat .	bEZ>C9
seat and	XK@X>B
seat ⏎	4R>KVV
seattle wa	aMOIOB
sech	>@DYK[
second	r+^%K9
second half	f;WE>+
second notice	cHF@LG
second payment	kJ5AI8
second year	:^QDCL
second £	aJAHGC
secondaire	W_<=C@
secretary	aa-+5T
secretary of	DbIKIB
section	[C;W8P
section of	F[?ZLF
section ⏎	c@2Z6@
secur	e?CEIB
secure	HBC@h:
security	9^UPIF
security deposit	9[V^=:
security devic	ETJYK@
security ⏎	?QA<Cc
sede	G7<aCP
see an	aQMDO?
see him	ZDE?J]
see it	OFkG8)
see that	eFG@I@
see the	UMD9]E
see this	^DS?C?
see us	MXEXC?
see you	@O7gNG
see your	Oc>?BB
seed	09VSR[
seeing	>aIIKK
seen	7IKFWa
sees	:b@ZB?
segundo	e4.6SU
seguro	:[+WaH
seguro la	OXAUC;
sehr	HPMX=L
sehr geehrte	8KZUGR
sehr geehrter	]M>U5E
sein	hZA38,
sein .	c]D59,
seine	DdF?L<
seine gültigkeit	DdF?L<
seit	LCSV8U
seit dem	8>[XJO
selangor	GKLaKK
selangor ⏎	HKLcMH
selbst	JC44Sb
selbst .	=M=AV[
selbstbeteiligung	N9_8JN
selbstverständlich	?[GUG=
select	F069qF
select for	:B>Ah<
self	[<@KJT
self storage	bB?NCH
sell	6aA-cM
sell .	OaFJF?
sell it	PQJIY<
sell the	O^?AGK
sell you	>aYDC<
seller	AId22X
sem	eDCOF;
semester	bN4@BM
semesterbeitrag	^AT8BB
send	C?^TSI
send an	BAIfJ>
send anyth	dL>LLD
send back	:6YaCX
send by	E<T?YR
send her	aXCIE;
send in	>:>d=S
send the	JW8/aQ
send us	a1AP@Z
send you	-7e2aZ
send your	IOW?NU
sender	L94=]Y
sender .	cA9D?V
sendung	F<=:aW
senior	>aC6OU
sennestadt	Z=?B;W
sense	Y_III>
sent	L3VP=^
sent back	ZWBHI@
sent by	@FgEJ@
sent it	HTT]C7
sent to	I<UM?Z
sentinel	XEXFF<
sep	Zd<27;
sep ⏎	aXMHN?
sepa	a@<ACQ
sepa mandat	dC>DD<
separately	MJZ?HT
sept	AJCU9a
sept .	<EDXBa
september	AQI76j
september .	AR]D7U
september to	P?GIUV
september ⏎	MU'DFa
ser	:REAGd
sera	a7V*YR
sera prélevée	gGE:J@
sera reconduit	>NCAG^
sera résilié	_;<XD<
serangoon	8LU=?b
serangoon crest	@OYBEW
seri	a?PFIS
serial	Il<7/>
serial ⏎	EaC@=U
seront	DN[0:Y
serv	HJ?@F_
serv .	E;<O@f
serv by	GZK^K>
serv on	bIFHM@
serve	@EKKMa
server	A?HXF_
servic	;_E=6d
servic .	[IHXL?
servic ⏎	6aWC8Q
service	NW?A3^
service $	dRNLO:
service .	TH<HYO
service :	L^<GGR
service addres	gKLCO<
service centre	@bNJMF
service charg	dJJ@OB
service charge	g75WCF
service conservancy	IHE^L=
service date	WSUYN6
service des	F^Z@C7
service due	?^F>FS
service fee	AJHFMa
service from	jLF=M<
service on	OBY>?U
service period	bMOMO?
service plan	F@JHKb
service will	G?DcL<
service ⏎	F=XCI_
servicio	>YUSGL
será	8W[;BO
será el	8W[;BO
ses	F@AEV]
session	fHE>-O
session £	bEIHEH
session ⏎	eEHDCB
set	P*,Waa
set aside	5IYYKU
set the	L@;[EU
set to	>[>;BY
set up	k0,UKM
set ⏎	?G?@[Z
sets	L?^?S>
sett	bHD@KF
settl	=8MwE*
settl .	F@?fE9
settl by	j:>?J>
settle	|-::,@
settle by	YB@XF=
settle up	k=@>@>
settlement	_>^93=
settlement administrator	QHZ:I?
settlement date	_FM=@A
settlement ⏎	;Ua<JN
seven	JNO4RX
severn	I>;]C[
severn vale	K@BaFI
sewer	eO>>@;
sewer $	aFBCGE
sewerage	^BBUI=
sex	9aD=BU
sex :	@SIDGY
sex sexe	JfLJK:
sexe	HdKDJA
señora	Q]X:>1
sg	LI@JC[
sgd	Y6Ka6<
sgd ⏎	P>?[BI
sgst	OFH?L^
sgst %	OFH?L^
shaker	ADDBd<
shall	Yaa64;
shall be	CNi9?O
shall i	R^BLJ;
shall pay	[K;GHS
shall we	O^JJH?
shane	C=]=FY
shanice	^aB?J<
shannon	=AVMJ[
shannon western	>DXOJW
shanti	a=D<JS
shanti kunj	[D@HMQ
shar	G@m%KA
shar held	CMaGNG
shar servic	<]UEF;
shar ⏎	@C^CYB
sharda	W>;_E=
sharda girl	W>;_E=
share	a6m62%
share $	lD7@L;
share of	]@Y@B.
share ⏎	TTa;D8
shareholder	?BaFNZ
sharma	<6PA]Z
sharp	Z?CBLS
shaw	>ST;B^
shaz	aJR><>
she	@W(WFa
she has	>YEJL]
she is	<d>=FP
she will	DLJ?L_
she'd	[UGHD?
she'll	HE5f:L
she'll be	^WEAJ@
she's	ZW5X<9
shed	1cTa6B
shed and	=dF@EM
sheet	K@<;/n
sheet of	_L@DNJ
sheet ⏎	=EK8Gf
sheila	DQL>J[
shelf	FS=b>7
shell	KYN_O=
shield	>PEaLE
shieldfox	@NC<E_
shift	IUI@SQ
ship	QQMJY=
ship to	_GI>JM
shipp	AOc1Y>
shipp via	aOOIOA
shire	WGZIS/
shire council	YG]GO:
shire of	Y?W?GB
shirt	WB6]?0
shoe	C5VJR[
shop	PeJJ^"
shop .	OT<>a6
shop by	Lb=E>:
shop for	dCDFEA
shop with	[ZMEL?
shop ⏎	:XMaI;
shopp	NYQSM=
shopp with	CWZNI?
shopper	MTX9OH
short	@DSH8c
short .	YP;>BU
short sleev	>=HGCf
shortfall	g@<CHD
shorthold	?aJKMD
shorthold tenancy	?aJKMD
shot	6cA9=R
should	<Ak3@[
should arrive	<IfFM?
should be	85cO1a
should have	h:L8@4
should reach	HAU=E_
should see	9Hh?I;
should the	@U^HH=
should we	6aJD=_
should you	aPIAX1
shoulder	_ODGI@
shout	<Y<U8Z
shout .	?ADVF_
shout if	C_MVK?
show .	NDXYH=
show a	KZB=ZA
show in	cG?>GL
show it	>cCYI=
show on	L6n2<1
show that	PKEE@]
show the	;@IULc
show this	8;=Ck<
show up	5LaZ=8
show you	J;:Wa<
show your	8V7XOT
show ⏎	cSK?M;
shower	JUVHW<
shown	WI=^AE
showroom	=YEJ]?
shut	QLGK%Y
shut at	Y;[<@G
shut from	=D?WDa
shut to	>OHBGa
si	Nj"7EO
si no	JU;3=]
si paga	fA;?FB
si vous	NbA8CF
sibl	hJC=GA
sich	XX3D-U
sich bitte	M8BDEb
sich eine	a>U<J:
sich nicht	BgEDF5
sich um	@iF9G?
sick	:TODL]
sick pay	@V?IL^
siddiqui	GaKKMH
side	=>E6Jp
side .	@IF>Ld
sido	8>ZVa8
sie am	aSN9<8
sie bei	aQ8RH<
sie bis	27a3Z]
sie bitte	A^[6CE
sie den	eK/,:T
sie die	G]/9_G
sie erhalten	=<a@X<
sie es	[d@8D5
sie haben	:Va:a6
sie ihn	PcBAH6
sie mir	c@9?IO
sie mit	=Q@>_L
sie monatlich	=FdEI?
sie nicht	5[=cBF
sie rechtzeitig	AfFGF8
sie sich	JO8@?^
sie spätesten	mD-GHE
sie uns	QJL5@a
sie €	]CM@CC
sig	S<WRB;
sig ra	T<WRB6
sight	TTD@HO
sign	2J3:Ry
sign .	NR6J?a
sign and	L=>D>e
sign before	?=E?Ma
sign by	&PR4Vc
sign for	QGX:@T
sign of	C;HEJf
sign on	W5NQQN
sign the	G^I7EW
sign up	/N=>o/
signature	MP3MH[
signature .	Q4=JDf
signature :	7SMJNa
signor	:R@;B_
silk	@VFJ]B
silver	FOO1P[
silver ⏎	CQ?AaK
sim	=l6/a&
simon	Li3A4S
simon rawcliffe	A_?=EY
simple	Y=DB[P
simply	8L4PEf
sin	XOM=X3
since	Fb?67[
since :	[cEGK4
since january	C:ADFf
since last	8PDXGY
since march	?_JKJL
since november	KW=A@U
since september	A;FHLe
since the	SaIADD
since then	QG]JK>
since you	[[HV:)
since your	G:RCZ[
since ⏎	:@A=>n
sincerely	OFEBEe
sincerely ⏎	,EPLIk
sind noch	Y;A@H[
sing	N<BCUa
singapore	9<J?Nm
singapore ⏎	;8SDAg
singapur	eGD@CA
singer	b=A>9Q
singh	@OFDKc
single	YO.W=I
single person	JEEaH<
sink	n@9CG@
sink fund	hC@?I>
siobhan	P9a4Ea
sir	]fE1L*
sir ⏎	TaP:G?
sister	GI[Y=G
sit	aK=WJ2
site	4_A<P[
site .	U^GG@E
sitt	YX.EW:
situation	cDIFL=
six	GWa<UA
six .	[7Z@RA
six month	/aa:PC
six monthly	=9HEIi
six week	Na>DZ4
sixty	Q9L_GI
ski	aQ86T;
skill	@[FF[=
skip	]F2SR1
skipp	O@LHO_
skoda	GdMAN>
skonto	aGBE@F
sl	=_HHIJ
slat	IK?JaK
sleep	?H5JaQ
sleev	>=HGCf
slice	IHLaW@
slide	cHCE:L
sligo	WTADW@
slip	SSM@NF
slip below	HaE=GU
slip in	?YBA_=
slip ⏎	=LUBWM
slipp	dS;7<J
slot	BD/5Mj
slot .	D??GU_
slx	IbHCF?
slx b	IbHCF?
small busines	HXZ=SC
small claim	BGaFBI
smart	aAA>GV
smell	N^MGH=
smile	]==9>_
smith	?UJBK]
smith ⏎	BSN?La
smok	;ABEZa
smoke	;HCAFd
smoke alarm	<<CAFg
sms	ZC<5P]
smt	K4J5@m
smt .	O7M6Bh
sn	=?IGKf
snap	aNECS?
snip	QXE?X9
snow	K@NPTT
so	ZQaN+C
so .	YOSGC=
so a	XH@ZK<
so before	]?BEDS
so by	E;a=AT
so can	k>>@BA
so do	[YA>T>
so don't	dB=<FR
so far	l<:6@L
so i	UOZ6S2
so i'm	<OZaG?
so if	W_FHE9
so is	OY[D?;
so it	]EU;@H
so it's	KTUUC;
so jan	V><XF<
so let's	^UHF>>
so look	=IcCLD
so no	33XL>f
so noth	BUA>HX
so part	SIXEL9
so please	X^.Z72
so send	TF<CaB
so someone	?OIKL]
so sorry	;CaSH<
so that	aKR"9V
so that's	kM68D;
so the	8VWU;S
so there	4PZ>>a
so there's	G<7P7g
so this	SZ:V>;
so we	DVT-MX
so we'll	LC[SL@
so we're	@AJeE=
so we've	RFM<_9
so you	=[-a/Z
so you'll	X_D=H8
so you're	8AaWIE
so your	FNKJ7^
so £	]A@<DU
so ⏎	aKO:AR
social	H>e-GU
social insurance	CJFGNa
social security	@<Y?Ca
society	Ga=aAH
society ltd	aCK>M@
society ⏎	8WF]DO
sock	B55V>f
soe	KLNhN<
sofa	V1N,Ba
sofa .	=AJIT_
sofern	GECCFc
soft	NMC]G?
soin	9Bi=A=
soit	n2L-7J
soit €	a@W<D=
sokolova	ZAF?HX
sola	b;:>JU
sola health	a;;@KW
solar	D0SSf1
solar ⏎	L>OaU;
sold	12rSNP
sold .	,Mf6FW
sold are	JLMlM@
sold at	V@[>F=
sold by	HKOP^@
sold the	9K]YP;
sold ⏎	YAWNM>
solde	IJZN9M
solicitor	eOE67B
solicitor ⏎	Z@KBET
solidarity	:4T]9Y
sollte	j>><H;
solo	O]>R>:
solène	4TCYET
some	DaJD9R
some of	@UMMKZ
somebody else	Z[EII;
somebody over	BC@FDe
someone	AO007l
someone else	D]>CFR
someth	%cQFOT
somewhere	NG?]G;
somewhere safe	QKCVK?
somit	McS8>4
somme	a/+e6&
somme de	:B@gG=
somme à	eJH;J@
son .	=<eNCE
son bhd	KLMmN1
son terme	CeGAE<
sonntag	?8>C_X
sonntag .	@;@F[[
sons	_T4VH0
sonst	@V=>VQ
sont	3A@fZC
soon	[W5VP%
soon .	IaAa>-
soon as	QRGKZ=
soon ⏎	dJB8J9
sooner	_37C]N
sorgen	VB?GDX
sorgen sie	VB?GDX
sorry	E6jT1K
sorry !	7GV^X<
sorry .	[YJ:<C
sorry about	;BdN@N
sorry again	MB_CI?
sorry for	L9R>B^
sorry to	=NV]7E
sorry we	e;:9DS
sort	bEHG/H
sort it	l=><E8
souhaitez	=eJGL;
souhaitez pas	=eJGL;
soup	6;<S=d
source	GBREMa
sous	^U??EC
south african	SEX@NI
south ⏎	??JaH]
soy	d=@?AH
sp	9[IETa
spa	0g2BNF
spa ⏎	8]?=QP
space	LcC@O=
spain	L;KFKa
spain ⏎	L;KFKa
spanish	=YB9_<
sparbank	:ZCFGZ
spare	5;>[Pa
spark	6V]U@M
sparkle	FB9^W;
speak	Qa?>V/
speak to	WYB@S8
spec	SL]=D>
special	M,5LhH
special assessment	^A9BBW
special levy	YC?^E5
specialist	??U@Hb
specimen	CXJ@GT
speed	]?BUMG
spell	7VGE;f
spend	#YM2cN
spend $	<<A?cS
spend it	0X_9:T
spend £	DFCHa=
spend €	C=HJb@
spent	HjL=;1
split	b:X;@8
split .	FAaHKF
sponsor	aE>]@.
sport	UM4P[C
spot	OZ:NGM
spot .	HKBaS<
spott	?WaAG@
spray	TR?CDV
spread	t001U/
spread it	j=?GF=
spread the	VGDCa@
spring	RJ<Le:
spring .	EZMDW?
spring term	W<;a:I
spätesten	Ya]#5/
spätesten .	MZ]8D0
spätesten am	VVX4A+
spätesten zum	bDCAIB
sq	@KGVJa
squad	a;EaB6
squad fees	Q>G_J>
squar	D>;gJ8
square	VN9b@0
square ⏎	TJLYJ<
sr	H6Y]JG
sr %	LNNdN@
sr .	O/bACO
sr :	JOO;Oe
sra	RO6U=M
sra .	RO6U=M
sri	SO>VLN
sri lakshmi	aDCCT@
ss	?PJZDQ
ss a	J?N^JZ
ssn	;Lb<HG
ssn ⏎	@>bBJF
st	aA2CCd
st .	ZG4HAW
st february	C4UW5V
st half	aIGCH@
st installment	bKGGIA
st march	<bJCZ5
st st	@HLLO^
st ⏎	IR<ETZ
staat	X<_5*Q
staat klaar	:R=AG_
staat op	;?VVFQ
staat uiterlijk	:=g=HB
staat und	[BUCC<
stack	M>ICDa
stadt	EN3N8a
stadtbücherei	I>3C8b
stadtwerke	c7>QBM
staff	=_V<.Q
staff ⏎	8Va;AI
stage	j728KG
stair	,IF2;r
stairlift	J]B@a8
stall	O:5XaE
stall row	KDIU@V
stamp .	>>YYY6
stamp duty	SE<9XZ
stamp on	QdE>:A
stand	JX>a3C
stand :	bET6N@
stand at	??WYDL
stand order	G=<^EX
standard	+kPQ>G
standard rate	<hQ>@K
standard time	GaJKL@
stanley	T?GFGa
star	QN;Wa4
start	)H?IWj
start .	MSD=NV
start :	/ISP8a
start again	MB;O@a
start at	><GZWT
start by	>RACH]
start date	3W>8Hd
start february	KQ@HDa
start jan	:eD;G?
start january	R7RQ8S
start march	GaC[?6
start of	EaHJLD
start on	R<HM+b
start your	7J[Ef4
start ⏎	=THHFZ
starter	T]KOL=
stat ⏎	PaKKL?
state	I^R@@Q
state bank	YV:7GS
statement	S'QI.l
statement and	]B@EMQ
statement as	9EQNJ_
statement balance	BJ@aKU
statement date	c3N0CV
statement for	G=SED_
statement is	DJe9MJ
statement no	>KTYLK
statement of	FM<>;i
statement period	O?:6Gf
statement to	9F<BHh
statement will	?B:SCe
statement ⏎	J1U-9p
station	@i.:GO
station parade	DRCF@]
stationnement	IRBY<K
statistic	@BEJ@d
statt	D+QT_J
statt .	F7U<YV
statt euro	Q>G[IJ
statu	89OYYV
statu :	(DR^aI
statu ⏎	[XALJ<
stavro	UT@9:Y
stay	8f8D:a
stay .	8pK=I5
stay as	8BWEBa
stay at	27V5Kl
stay in	7aPHVE
stay on	0d5b4@
stay protect	[GFVF9
stay the	A;GWBa
stay until	H?DG]S
stay where	;:@?Eh
stay with	Mc;+8V
std	XDFVH@
steel	I<aU>=
steel pipe	GAY[J;
steht	:UaBJA
steht ihnen	:UaBJA
steigt	aYBED7
steigt ihr	U[EGK9
stellen	8WBD@]
stellen sie	BbHJH<
step	Z3LJOR
steuer	hD==F?
steueramt	[=RA??
steve	ZF[DA@
stick	Q>6:VZ
sticker	Vi6E<"
still	Y_%ND>
still be	CBAa=N
still come	@LCcE:
still got	K]FB:R
still have	^Y@DD7
still haven't	LSF>KV
still in	X[>;@E
still need	?S=6Ch
still open	bVA@D8
still owing	aUAAE?
still right	BSJ[P=
still to	R@?XV:
still unpaid	k<F7@?
still want	;^MJHQ
still your	9?VaES
still ⏎	bHCF@F
stitch	S9:TAX
stok	DFCKNc
stone	CaBaD?
stonebridge	:a^JND
stop	Hi"aa.
stop .	6X?V^@
stop at	Na=W8/
stop by	c@EBCD
stop on	Ko&0QB
stop that	V^GAF;
stop the	RYK@GR
stop to	SOF=a:
stop using	B@TBI^
stop work	Xe@M<*
stop your	S@F_><
stopp	GZ6O;S
stopp .	A^GTL@
stopp the	U8AQCY
stor	8XRYW?
stor ⏎	>ZGUTA
storage	gZ'E6C
storage unit	RS=[H:
store	N9)R[U
store .	eJJDK9
storey	FAJLJb
storm	XAM?MP
storniert	/<>pE4
storniert .	?CDdL=
story	N>aBD<
stove	8S?>Ae
straight	>HZ^Q<
straight away	LYRDU6
straight to	=DdDH@
strait	RZ@<GX
strait bank	D[A?HZ
strand	?SJ7S_
strand utr	LNR?MX
strata	aA7U?3
strata plan	UC?_C7
straße	CBJIJa
streak	9jE:B;
stream	:EFCaX
street	<C+'ds
street !	?HEEe?
street .	?ABGZ_
street addres	S:IFLb
street invoice	_NMGO@
street on	@DBJ]Q
street ⏎	N]G7FQ
streichen	aHCHDF
strictly	GG:WTX
strike	>EZR<_
string	SMT==S
strip	79@HbS
strip and	=?EB[[
strokestown	a@@@FW
strokestown ⏎	a@@@FW
strom	aIEDNA
struck	b<?=DQ
struck off	c?HDFD
struggl ?	cDGHGC
stub	RCP6DW
student :	[?DUGK
student award	T>KYIM
student finance	Z?OBHP
student loan	:CG<Dh
student ⏎	YCU:IC
studi	_?ICHT
studierendensekretariat	^AT8BB
studierendensekretariat ⏎	^AT8BB
studio	WR._N(
study	9a;;B[
study permit	JbILN>
stump	bGIEGC
su	MV]M=1
su cuenta	I6YZD>
su póliza	P:A^HF
su tarjeta	SZ?;GO
sua	ZQ8N@F
sub	3^RRDT
sub :	9a]DK>
sub total	7[HRLW
subject :	PMNaM6
submission	@N]@CR
submit	>TQC[H
submitt	KFG-:c
subs	i00X+<
subscrib	]A<MJX
subscriber	Z[9Q7>
subscription	_U"Z<@
subscription .	8Z:]>I
subscription £	U;D@EY
subscription ⏎	<eF4FP
subsidy	K?DeC5
subtotal	i<EMDE
subtotal $	iCJMJ4
subtotal ⏎	gCGAGH
succeed	<ZAaH>
successful	A8Oe8E
sue	PTHSX=
sufficient	bE6OG>
sufficient balance	b?7QG@
suit	V+)X.a
suite	X@XL>H
suite à	T;_=E<
sum	gNDPF%
sum $	WC?ZBB
sum assur	8Z?VFR
sum insur	=iFBJ9
sum is	aBS>D>
sum must	aKHJLB
sum of	Y55][<
sum to	aAKAF<
summary	3H;aJg
summary amount	HMNhN=
summary for	7G9DIi
summary ⏎	<NGFIf
summe	^BS@?@
summer	JY"YSC
summer .	DQ8aMC
summer camp	aGIHGH
summer school	I;@@YV
summer term	RHG_G6
summit	MG:YQN
summon	U35P=a
summon to	]CG>GQ
summon ⏎	=>CLEi
sums	F;VV@T
sun	9)NC^c
sun feb	@;GHBf
sun jan	J;W2L_
sunday	Z0/W^I
sunday .	@HIK[T
sunday december	ZF=XB=
sunday january	J0S=T[
sunday morning	cLJ@ME
sunday the	AGAaCO
sunil	>THFM_
sunita	T@<KDZ
sunny	X@V@Y6
sunrise	BACKIa
suo	?V1h=2
superintendent	F@MMJb
superior	8:=O^W
superior court	=EGYJX
supermarket	CVVMV@
supper	L>Q4Q[
supplementary	_:T@I:
suppli	Q[?DYI
suppli ⏎	IGK1Nm
supplier	O?UYG<
supply	Z/4IM]
supply will	V@FIH^
supply ⏎	a=B:UR
support	;RqM5"
support agency	<Ua<E=
support ⏎	V>WNFM
sur	J:BHgG
sur frai	X@EZC=
sur la	AaFCGD
sur le	V:Q0SS
sur les	T?=:_K
sur présentation	>QA?c8
sur votre	V6VK;M
suraksha	UNIXM>
surcharge	g>1W7-
surcharge £	PHB]E>
sure	nS9BA3
sure the	T^KIN<
sure there's	aDAMF?
surf	L9@?ZU
surgeon	YC=WJ?
surgery	4MD+.s
surgery .	IIHFJa
surgery :	@BHHDd
surgery ⏎	U8>CBa
surname	=YDDSP
surname nom	M]NNM@
surplu	3Hl;H=
surpris	<]]><<
surrender	6SHXHR
survey	>&*Ean
survey ⏎	;9<VZZ
surya	ECIaKA
surya bank	ECIaKA
surybk	ECIaKA
surybk :	ECIaKA
susan	?[JFJO
suspend	_510cB
suspend .	^<?C];
suspend on	EE?<^T
svc	aEAPH;
swap	:J3^F[
swap it	>aGG@W
swapp	U4@;Cd
sweep	EP:U]7
sweet	KUaAG:
sweet marisol's	MY[G9=
swept	XS:S@:
swim	Kd<O8E
swimm	ZPC=?T
swimmer	YVC?>Q
switch	7c93cH
switch off	?h:/QG
switch to	741QjM
sydney	WJ6>QU
sympathy	O<XZH<
syndicat	G@C<Fb
syndicat des	G@C<Fb
syndicate	7Gg>BE
system	]GH_?7
szabo	>[EIYI
szymanski	RTYCD>
séjour	Ha=VB7
t	1JIGXb
t .	7KNaBV
t cs	FIGFa@
t m	L.4EcE
t ⏎	85ZA<f
ta	MU-h/,
ta .	R?AaDD
ta licence	SPES?C
tab	[88TCQ
tab .	W>EAJ[
tabby	;TDDB_
tabl	M@BSWR
table	]0?R]A
table .	=@YC_=
table ⏎	@KHYOT
tablet	=YANBY
tae	LNOcN>
tag	B_;NJH
tag frau	LX,^<<
tag herr	OCZ4@X
tag ⏎	KPD]?A
tage	KG;=UZ
tagen	VHR>>M
tags	Sa@Q@8
tail	G^LSH@
take	MW9SKM
take a	X@HXRB
take about	DaC@BW
take any	F?JdNC
take away	>]KUJK
take care	C?EeB<
take five	GaBHFG
take it	;=(]Oc
take notice	^R=BEJ
take out	9ICJe:
take place	P2N3X[
take the	LVK,OU
take this	NO@[X3
take two	BfHIB:
take up	<^YGKI
take you	_LK3@U
take your	EUPE>X
take £	IO<T=Y
take ⏎	f@>AKB
taken	NG"h=W
taken .	7WB_FK
taken away	<^JFKY
taken by	.[8a<Q
taken from	Z6@ND]
taken off	a;HTBK
taken on	_P2H5V
taken out	Y^9YI7
taken over	<?CS]Q
taken up	ZaG?D:
taken ⏎	:aA_IB
taking	I_1P8S
talk	Hi02?O
talk about	:[DCKa
talk to	Tf?CE6
taller	EZ=V>L
tama	I>LMDc
taman	ILNnN5
tamarack	K>U_C=
tamika	B[VVK9
tan	OB?LRa
tan wei	?KOEK^
tandartspraktijk	X97[;7
tandartspraktijk de	X97[;7
tank	ND1/Za
tanneur	I@BUYL
tannie	a@?=AT
tanvi	[LYL=:
tap	BO1[OU
taps	9cEB?Q
tar	FKMbM=
tard	YHX"HG
tard le	QI[%KI
tarde	aN3;>P
tare	FaLDLA
tarif	IZ82<U
tariff	Pa=;>N
tariff which	BdJJEC
tarjeta	>Z._3M
tarjeta de	8gD@D;
tarn	R=EEUX
tarrant	>BYFaE
tast	gGBC=C
tast is	gGBC=C
taste	M>CEaD
tax	W0aZ>N
tax $	c;T8=J
tax %	KbGBKD
tax .	^TWE@:
tax and	E?Q>Ff
tax bill	YE;FHT
tax calculation	=L]BMU
tax code	??ZKH[
tax deduct	<?Q<Gf
tax due	fK>FM;
tax id	>WWaK9
tax notice	QKGZM<
tax office	:cM=JM
tax on	]MP;JF
tax payable	UI?ULH
tax receipt	CVJaM;
tax report	aACMNG
tax return	VAH>H^
tax rm	JMNdMD
tax statement	RH?WKP
tax withheld	9EEBIk
tax year	a0C?<a
tax you	aM=AOW
tax ⏎	]8SRDK
taxable	S?QFJT
taxable income	XFX?LC
taxe	b1SXO7
taxe d'habitation	gDB=FA
taxe withheld	CMaMNB
taxed	B;a[G;
taxi	@JaCKI
taxpayer	hDIUA3
taxpayer :	fCP4KA
taxpayer id	PEE^M=
taxpayer ⏎	XD@ZIG
tb	Pc;>CH
td	HbKOKA
tds	6Wa<GQ
te	M/>kKM
te betalen	_72[85
te doen	/*Li@Q
te maken	a>;7DT
tea	bJ5JEQ
tea .	dN;C<I
tea and	7AFFYa
tea for	MbD?B;
tea ⏎	IKOgO>
teacher	B0^2Ta
tear	)A9mXF
tear up	0<=oD:
tech	OWF=<[
technician	^?VWG>
technique	>[E>IO
ted	JR?aDM
tee	OEHaI@
teh	@FJFJ^
tel	9AHhJW
tel :	>CIdJP
tel ⏎	?DG^KS
telecom	VCBaJ?
telefonisch	?RD>K]
telephone	=J[DPX
telephone .	TB@M]H
telephone :	>GLMNc
telephone number	JHJMKa
television	TD=V_5
tell	&YOA4o
tell me	UO9;;a
tell the	:YZ[C6
tell us	8aPC<X
tell you	6FZPJZ
teléfono	UB;YK9
tem	MNOBOa
temasek	MEBaF?
temp	SWXEI?
temporary	Qa;DBA
ten	K]EcF2
ten days	a8R>GO
ten instalment	T9?a?8
ten minut	JL;FT[
ten year	@mAS:6
tenancy	)kF[9E
tenancy agreement	8WBDJZ
tenancy deposit	<RZFMT
tenancy is	;bHZI2
tenancy start	K>FXK[
tenant	@dH@3W
tenant .	8]?BD[
tenant :	DS9KF]
tenant ⏎	>hDGL<
tenant's	aW<CIH
tender	C?abD=
tenner	E>@X_9
tenni	aH>P?;
tenni club	^9AVD@
tenth	c:;=XG
teresa	QS[;F<
term	^k1I;;
term .	GYP5>T
term :	aT-X6/
term are	jAA?E=
term assurance	<^CTH@
term begin	<YIJLQ
term due	dKMEN9
term ends	Y<JFHX
term is	@oEDB3
term of	EVF@HY
term on	9k;>HE
term visit	HABCLb
term £	eDCEE>
term ⏎	Na6S=K
terme	CbGIE@
termijnen	OD[@GB
termin	6X:;:a
termin :	<:@?Dg
termina	>KBVET
terminal	V:@IJa
terminant	SB:[D>
terminant par	SB:[D>
terminat	5l>PF5
terminate	Mi?=D=
terminate on	@gCEI=
termine	AgC=I7
terminée	=>Y?F]
terpstra	YPP;HB
terpstra ⏎	YPP;HB
terrace	GY2>aK
terrace ⏎	X^CMI:
terrier	BYJ>KZ
terug	.AnI5B
terug .	;NbS?1
tes	@cC6DN
test	GX3"Jg
test :	@cJCJD
test centre	HfJIF5
test due	>PD@Ca
test on	C;]DEW
test ⏎	HJ@9;a
texa	Fg=>;D
texa ⏎	=[DGDX
text	0PH@dV
text me	BOGE?]
tf	SE@LGY
th .	DE4d:P
th and	9KVUPP
th ave	?]J:Ma
th day	6GHEIk
th dec	jAC@B;
th december	K@8XTR
th feb	[EF>EX
th february	@HYN[C
th floor	8X@BH^
th jan	M?[BSI
th march	UaSD:8
th october	FGGKMa
th of	Z=4a>A
th so	X:]:B9
than	hIR"OC
than a	;[ZFIL
than december	e8?>=W
than february	aP-:SH
than january	R3a>[0
than that	VWCNI;
than you	p891>H
than your	Ba@IHU
than ⏎	aIFIJE
thandeka	GdCPF;
thandi	f;-(:^
thandi ⏎	S9B:@a
thank	;,>~/M
thank .	9UVbC2
thank for	;L@eFP
thank from	5GFjH:
thank to	E?C;<h
thank you	E,@w9Q
that	Ww;K86
that .	PkJK."
that :	[;JFN^
that and	AaIKKC
that are	SaMKL:
that come	6m@<=:
that date	a[32BP
that day	Il:6.O
that have	L^IIL@
that i	5bIFJU
that is	dRF2=F
that it	hN94FH
that leav	H:Z;Ia
that make	TJ?=WS
that morn	XLS>BO
that night	ObKDB?
that no	?Q?^B?
that one	RU@SU>
that price	<?FJdA
that take	S:>a9S
that the	SGK[7T
that time	Jb<A?G
that unles	dKBFK=
that was	=/GeYI
that we	KVOM<O
that were	@QD_MF
that will	Ne@:A;
that without	FaKLMB
that would	_J>WD<
that you'd	S_?CE@
that you're	=TGaJ;
that your	KgCOA=
that £	_>VEE<
that ⏎	;SOFC^
that's	VSMVB:
that's a	NA[T?;
that's all	G=C_GR
that's the	VaD?H=
that's you	5B@iB<
that's £	]@^<<6
the $	W:Wh,"
the %	AaJNGE
the above	>c7TEM
the account	k&T@3F
the addres	QMEEa?
the agm	bR@??D
the agreement	VT=RIG
the amount	BJbSY>
the annual	aB<AHT
the app	URVD1M
the applicant	@HZJEa
the application	M]@@MT
the arrear	<G[]LA
the assessment	GCNaD:
the autumn	AXV=@T
the baby	?XY@U:
the back	^8B,Qa
the balance	ZQ@]61
the ballot	ZGI@IW
the bank	a0OXM@
the bar	d8:P?L
the barn	aPAG?=
the barrier	CaGBAN
the bill	V:>cE1
the bin	?=UaHX
the bins	H>F[JX
the blood	@?HJGc
the blue	NHW??W
the boiler	O9BABc
the bond	DLR@aI
the book	u'>I/C
the bottom	=aJ^I9
the box	CNU;=[
the branch	QW9=WE
the buyer	8AB=dS
the captain's	ZDEW@C
the card	8i_77E
the case	DU6@Pa
the cash	URMRN8
the certificate	@OAWZJ
the change	UCP@JV
the charge	p39O@<
the check	J>^UGE
the cheque	CHbFF@
the christma	M8ZS;L
the claim	OCO@F[
the claimant	]?MP=D
the clerk	aACJIO
the clinic	<?JHIf
the close	XZ@GKF
the club	aP:@T7
the co	N@4cO8
the coach	aD@FJK
the code	9MQA^M
the collection	:V[VA7
the committee	L@7R=b
the community	OD=GE_
the company	5Pc;>T
the concert	:<VEDa
the content	fPB:H9
the contract	ZU<TF?
the copper	Bc@X@4
the corn	E7U;YX
the cost	]8S:UD
the cottage	aOW@=7
the council	KX;>BZ
the council's	Y]?EC9
the counter	VCSH9U
the country	J];:[;
the county	P5.a=W
the courier	:9CdY=
the course	a6BG@Y
the court	U8O];?
the credit	G_K[6/
the current	6cWCE?
the daily	<eBV=?
the date	:a<]QN
the day	VW"V4R
the days	aBIDNJ
the debt	gA?CB?
the defendant	[JQGH<
the delivery	AFVE_?
the deposit	g?I+OF
the desk	AjLXJ%
the difference	UAa8D8
the dinner	IB<TE[
the direct	_I@QIC
the director	=H^HHS
the disc	?cKHH@
the district	?JHJL^
the door	H2-HYe
the draft	aB@>DW
the draw	RK^9N5
the driver	;:k6DF
the due	JI@bJ?
the earliest	[XKGL?
the embassy	SA=ZEK
the employee	JHDMNa
the enclos	=XRKRM
the end	Ga?[@?
the estate	Q=a<EC
the even	[A>ECW
the executor	7KZaLQ
the extra	:STM>T
the factory	?[CK@Y
the family	=EM^UF
the february	W=>U>O
the federal	P@BJWY
the fee	m7<V/B
the fence	QD^C?B
the file	YUGPI@
the financial	@VJINX
the fine	cHKFJB
the fire	7SU7E]
the first	l9_@K.
the fixed	@_FE;T
the fjord	U@GB_>
the flat	GeS8FA
the flood	=^XKK?
the floor	Y>UHAL
the follow	9G>PUd
the food	aDBKFH
the form	IJ;UXO
the free	,b8/[J
the friday	eK4?FD
the fridge	Q>Q=EU
the friend	:^FaDD
the front	SLVR@C
the full	PUZJ2C
the gate	La?.UG
the grand	F=ULUX
the grant	V:XDGT
the gravel	eFGF@>
the green	XSIEM?
the greenhouse	a>ATHM
the gst	GCUAa@
the gutter	=GGUL^
the half	SGX9@R
the hall	aB<@BQ
the harbourmaster	P=AaF@
the health	@aLJIQ
the hear	cA8MGL
the heat	<BUG[O
the hill	R?HUBU
the hire	SaDF@A
the holiday	X2POHJ
the home	<PWH[G
the hospice	VEN@AX
the hospital	KSVR=?
the hotel	_@GGHU
the hour	?aXB<J
the house	DKFaa<
the hut	dLE@EE
the instalment	4;3uC.
the insurance	F[?JJR
the insurer	Nb@9?F
the invoice	K?AcFF
the irs	TF?KJa
the issue	8TASFU
the january	8KcKJE
the judgment	7I;cIP
the keys	Pj<?N+
the lads	Z@;?:Z
the landlord	Jf>?BH
the last	^UIa9+
the late	W4aI<8
the latest	i,a35B
the law	Y]D8ED
the league	RWD@WE
the lease	EuA7B2
the letter	?IKaMG
the library	]7<<UO
the licence	NdGAA9
the lifeboat	8AWYFY
the lift	3B9:_b
the lighthouse	>EHPCa
the limit	R_HJH=
the link	:a@<dA
the list	^*5V]<
the little	?PHIa?
the local	@NKJ^J
the lock	G^?XAE
the lot	G<:_]2
the magistrat	fHGBK=
the mail	;CbWE5
the main	;cB?CN
the manufacturer's	FaLNFE
the marriage	EFFFGb
the matter	f6<UBE
the minimum	X<GBIa
the moment	aNBJD@
the money	dTT/N"
the money's	QCNBa<
the month	_:XKO4
the monthly	;dEWH>
the morn	c7U9NA
the mud	Y:9]:M
the name	QaQ>G@
the net	RHSTM?
the new	GOBB;j
the next	4X]HIO
the night	ZT4I5Q
the notice	O8<^GR
the number	bYIDJ/
the offer	G8_<Z>
the office	;FVQ.c
the old	3N]@6b
the one	SJCO/a
the online	MU=CCZ
the only	CBJJJa
the open	aKB>=N
the order	=DHUMa
the ordinary	L@OOHa
the original	=WOVHO
the other	o?R(.?
the owner	Q[64;W
the pack	BS>dG6
the paper	]E-TW?
the parti	OIEKNa
the pass	;cD;CO
the pay	X=T=BR
the payment	<2fICR
the period	GP<XFU
the person	H>ULG^
the phone	_>a57H
the pink	_S??GH
the place	WPUHH@
the plan	#gQO8M
the plant	VG=YB@
the playhouse	EZ>WV<
the plot	FZEaI=
the police	AbGAW:
the policy	WXIVL4
the pool	aGAAAP
the portal	A]=DBW
the position	AC?IJd
the post	3?_YNR
the premium	QJX<MT
the presence	@BJHKd
the price	>D;Il1
the promotion	?6DFi;
the property	Mc?EJD
the pta	9FCE]X
the public	M[@PP:
the quarter	WE?VHA
the r	O=@^HB
the rate	YTKLT;
the record	;RFZIR
the red	8QDYD]
the reference	;aECEU
the register	7_BPGS
the registrar	A?JJMf
the registry	_?QGED
the remain	gT4K:0
the reminder	7B=bBW
the renewal	8YHaA4
the rent	T>Y1B[
the republic	_LXAH7
the respondent	LA[C=P
the rest	m?G)GB
the result	;:F@@i
the reverse	cJGIJ@
the right	QAY4HZ
the road	TaF:@:
the roof	L?[9@W
the room	[T@E@L
the said	YH=GKW
the salt	?=N<Va
the same	CHEMAf
the scaffold	@NDHUW
the scheme	PaU5D:
the school	Z87Z2Z
the season	LD<TRS
the second	a*_?>@
the secretary	3iCEEO
the sender	]A8C?]
the settlement	aFEHJE
the shar	RC[GF>
the shed	G^C[E1
the shop	mJ5=C/
the show	]@J=IS
the sign	;AUPDa
the sim	BgHG@>
the site	GaEFHG
the slip	R[>M@G
the spot	BaBZB9
the spring	aM:TR5
the st	aJP58H
the staff	LD@JIa
the stair	,M6:Bp
the standard	AcGEHA
the statement	JC>_JL
the sticker	=lC<H7
the stub	cKHFJF
the sum	Y:@YSG
the summer	JiC>=>
the surgery	=fF@>D
the system	e?>DGL
the table	Y=YBAK
the tax	a</UHM
the tea	^BE?@Q
the tenancy	9aFYGC
the tenant	8h;CDT
the term	?hGGKB
the test	cU;7AH
the th	UA?ZDS
the third	U1[P=G
the three	O_8Y56
the ticket	B^R[@3
the till	N9DF_U
the time	Ja5;@Z
the title	ZA=QFL
the top	L;JFAa
the tour	]EVFI>
the town	KLD=QZ
the treasurer	Y@>_C/
the treasury	ZK@FNW
the truste	5Ak>C>
the two	:KaY?L
the undersign	D?LJMc
the unit	DSW<QT
the usual	PWU;:P
the validity	EaHMKB
the value	J9aAS<
the van	[>>AWR
the very	a?>?BX
the wait	^U6,4T
the wall	X<@DYK
the wash	?JIG=a
the website	>OHHKa
the weekend	cGIBED
the weekly	>UJYMQ
the western	O:=DZY
the whole	NR]]6(
the winter	5HACSb
the work	W=48T_
the wrong	;GaZH@
the yard	dDCCAF
the year	W2RGEY
the yearly	S=HGJ_
the yellow	YA?9E[
the £	U"XcE3
the ⏎	Y>TG6[
theatre	ATCZZ7
theft	:QVACa
their	W<Z%3_
their name	K=GJJa
theke	Za=A?8
them	DaFBHN
them !	@SaPE;
them .	DWR@GT
them :	B^WGL>
them by	@Ta:EN
them for	OP[=R>
them on	d=;=>T
them to	GGYC:a
them up	QcB=>9
then	Om-BC@
then $	RZIK@E
then .	^SG9<N
then and	ZA8>Q[
then every	:ZZE?V
then if	XaC>A8
then it's	TIA@:^
then on	X^?7L:
then or	_OHJE@
then to	9gDF>?
theory	a<IGAa
there	&Kk@aM
there by	BSbDAE
there is	8=mGKT
there will	9]:@DZ
there'll	/KV:Oa
there'll be	/KV:Oa
there's $	LQ@<RX
there's a	Ja@>>T
there's enough	dCC<KD
there's no	1b]3FN
there's noth	C#0d2g
thereafter	gV@,M8
thereafter .	_PJ>G?
therefore	[[M1;?
these	@YDF2e
they	IiD+5R
they are	O;8>Be
they go	LUH?DX
they vanish	<gC@?<
they were	]BF>@V
they will	LdLFJ8
they'll	CXKU/N
they'll be	LVPY::
they're	bK/5^(
thing	MHPN-[
thing .	@<O;Ff
thing are	aOIJL?
think	/UN,cT
think about	EHEIaB
think of	<OBFf;
think we've	=CaHKU
third	VEX>BL
third instalment	cECFLG
thirty	NYA9OR
thirty days	]SA@DK
this	IO<IaU
this .	=[OZJD
this :	hJ>;I<
this account	fFH;KD
this agreement	>_GBHY
this amount	b;S2GF
this as	@bEILC
this bill	CE?iF1
this book	[CGK>U
this by	y>:&<8
this card	9b65VI
this certificate	<IW<Aa
this clear	LD>aI<
this deal	=;HCf?
this for	U9:R@a
this form	>PA@Ee
this house	@dF@B@
this invoice	aCLBHH
this is	Q<?W8a
this isn't	O>17Z_
this lease	@aNLNO
this letter	H7KLNf
this message	>bJVJ;
this month	aAUKD4
this month's	VG:RLN
this must	gI=LN;
this notice	EN:PC_
this on	XDS5EV
this one	RcVU;&
this order	ND?bF>
this payment	aYHKM@
this period	2T^BJT
this plan	MeD?J:
this plot	;LCaMQ
this policy	BcLEKI
this price	36@?n5
this receipt	7>@]YO
this sum	h9L>F8
this summer	GYCaH=
this summon	DAIMHc
this tax	CDGGFb
this term	MPX]C4
this text	?RKE_>
this th	:JJGKf
this time	MaP-7R
this to	A9WBA_
this up	Z@?UU8
this voucher	=EZ?VW
this week	BK;;bK
this year	HUWS/F
this year's	@OEWFV
this ⏎	@NHDJd
thornaby	QGO>CZ
thornbury	P?SM<Z
those	gFT,/K
those who	]5aA8E
though	a[=B97
thousand	'LU]XJ
thousand three	@CJVL]
three	W]F:a1
three .	aT@FVB
three days	ZNY@C;
three hundr	<GIQL_
three lesson	VHLKX?
three month	CJ9SaD
three week	Wb<83=
three work	G@aJH@
three year	'sOK57
threlkeld	aT<FY;
thrissur	CABALd
through	6]FKaM
through .	<SAXQQ
through :	SZDBX5
through a	WaHEC;
through february	;c@APJ
through his	RAGC_@
through january	SL?CVO
through march	=aIF=T
through on	O9Pa?L
through the	aGN,SG
through to	<j@GC:
through your	)F[[XP
through ⏎	:U9KWW
throw	9E<J_V
throw in	COHHa<
thrown	>=JFg>
thrown in	>=JFg>
thru	FX'"iI
thru .	G<DCQc
thru feb	;THDb=
thru ⏎	<dAA?J
thu	F>5OZ]
thur	=*RPEd
thur feb	8@]7@a
thur jan	D98KHg
thursday	a2JCLQ
thursday .	]aD<P4
thursday december	RB_=BF
thursday february	b686:[
thursday january	E-UVD[
thursday june	@JB?Jb
thursday march	W5U]R>
thyroid	D?D[JT
tick	_KED.U
ticket	?b@ZDB
ticket .	MP9>C_
ticket are	]N::UI
ticket for	8:?^UT
ticket number	CDW>Ha
ticket receipt	?AB_GN
ticket to	SFXHQ@
ticket will	URTSC7
ticket £	U?S:PS
ticket ⏎	K=O?Kc
tidewater	HZ9OOI
tidwell	gQ[25"
tidwell fence	aQY>G2
tidwell ⏎	NUZE@<
tidy	Y5>WER
tie	RM<3<c
tien	:SZU?9
tiene	OSFR;N
tiene que	O9MWAR
tierarztpraxi	UV;THC
tiger	UH[F@?
tijd	7o<0?;
tijd .	@aB>DI
tijd een	BfFDH8
til	7U@CEa
tile	[D;?RQ
till	DN64w3
till .	3D8<cW
till dec	9D><h?
till december	W@AE[>
till feb	DM?Ra;
till february	5SEGh3
till march	MX@YQ3
till the	QQT;RA
till we	7>i=L:
till ⏎	MUFFY<
tilleul	@XF@Ea
timber	N@LZF@
time	PSFE:[
time !	ZM[9E?
time .	AC@WLa
time :	:5AIIo
time before	T5CaAY
time for	X?[CA8
time in	ZMDYF3
time on	_bH.C/
time so	VaFDK<
time to	X[P:BF
time up	a@JCJP
time £	ZB@[KA
time ⏎	?UVNDV
timer	L@QSFQ
tin	ZV7:XC
tip	QM4a8M
tip :	U>I]MA
tips	8EeLAI
tire	IEa;?G
title	S)@D1v
title .	FFJF@c
title number	E@MIJb
titre	9^>R@K
titre de	BfFFE8
titulaire	DdHDD>
titular	YZ67@N
titular :	Z]7:@F
tl	?_IDIX
tl ⏎	@aJGJS
to	MLa5OW
to %	@ADDcN
to :	@WZEBS
to a	NXP5RF
to accept	aJHKGC
to add	XCB?GZ
to all	9J7BVk
to am	=<G@=i
to an	=^@QOK
to and	V_42KD
to another	NS<[U7
to answer	>@DEaY
to any	RZF;FR
to appear	a?C<EU
to apply	IaBaE-
to apr	aAH=KZ
to april	(551Vv
to arrive	i=5A?G
to ask	>RaFAM
to attend	?CGHGh
to august	JLD>C^
to avoid	]V4)]3
to award	EGaFGB
to bank	?D_GLO
to be	eRN17H
to book	<D?APd
to borrow	?XC@YH
to bring	BbJJKH
to buy	PCZGW;
to call	4<ZZWY
to cancel	H<JY8a
to carry	GYB@=X
to certify	?9V=Ff
to change	AX:;?b
to charity	?KIJ?a
to check	Y8a16X
to claim	2<_SYO
to come	=_VS<K
to confirm	5P7P@d
to contact	>MWZMJ
to continue	6h=;X5
to court	XCE=KZ
to cover	Za==K>
to date	L0EaBY
to days	a^>?GE
to debt	aFDGGE
to dec	^=JOP4
to december	@a]2W3
to distribute	=JdGLB
to do	N0RYKR
to drive	WX<:X5
to end	?MF;V^
to enter	GBHMHa
to every	K9L<]T
to everyone	;dFFBL
to extend	>jAED3
to feb	AUR6^B
to february	,pLGY=
to fill	@D^YI7
to find	SPGPZ6
to follow	]J@FFN
to get	[S3=OO
to give	]KF5SH
to go	VF"ERe
to hand	ST<]K:
to have	WbD-P3
to hear	7JHPGc
to hold	mIF00B
to holder	O=aGA:
to how	CBFIEb
to inform	;PNBXY
to invoice	aNOHOA
to it	aM<7AQ
to its	Gg?DDQ
to jan	QH9aY-
to january	.U^%aN
to join	BBGHKb
to july	^6SX@@
to june	QOJG=W
to keep	R~<"6"
to late	dMADL@
to leave	4gAW?A
to live	?TYJX@
to look	WCN@FW
to lose	8a;]>7
to maintain	aH>CNP
to make	hE7PCE
to march	*P?IjT
to may	O9QOTU
to me	p;:>=9
to measure	G@HI_K
to meet	A;?Da]
to midnight	ZTD9V:
to miss	dVCIJ9
to month	,gA=>V
to mr	^D-7>_
to my	P9DEDb
to nov	CEPWW@
to november	RUZ1CE
to offer	Oa<?BU
to on	>;EJMh
to order	>CEC_P
to other	aVCCD?
to our	G^I<XJ
to patient	HHKEKa
to pay	W*>qL:
to pm	H;48?m
to put	MhS?:6
to r	aM>BFH
to reach	WC]*QI
to read	AGGLEb
to receive	;Dm4Y.
to relight	E>DLEd
to remain	Q]@AFK
to renew	L_0J9K
to repay	i<7WA:
to reply	D8D@Jj
to resident	FDKMKa
to return	^H;WG;
to run	A[FHX:
to say	7ma@92
to school	VFGE>Y
to see	Vg?H):
to sell	<^XDa5
to send	B>a_O/
to september	UIX:RB
to settle	O?TNIS
to show	:Y_CE<
to sign	INP8?_
to spend	@<[>LW
to spread	k:B<D>
to stay	?t?N:"
to stop	?]1aBF
to switch	b?CBJM
to take	LTNM_.
to tell	8eZ?I@
to tenant	K@e?H<
to th	UNLHZ@
to that	MSSUL<
to the	cAL?AS
to this	D?SPEa
to those	c@>IEM
to three	@?YLF[
to thursday	B=EL^S
to turn	U>XVCC
to us	TS@6aB
to use	CaKAEM
to vacate	IXA]I;
to visa	:EYX@P
to whom	?<]GLU
to work	5ZXWF7
to year	=?>@Eg
to you	"<~(7C
to your	2*{QCK
to £	c4MHQE
to €	f8V<H7
to ⏎	JZ@*R_
tobia	:SWREQ
tochter	VPC>[7
tod	]RP@K>
today	KR-LaF
today !	M=CHd7
today .	>O5^9X
today and	:O=Tc:
today ⏎	aA89[H
together	_NC*QL
together with	T@S0QZ
token	J^MX7B
told	A?@j1Q
told .	E;=OFb
told us	QARS:U
told your	<C@fG=
toll	S0BVQN
toll $	PHGZK@
tollgate	QhA;F3
tom	WQ9:;Z
tom ⏎	QaA<HS
tomasz	T<WNDH
tomasz ⏎	a=PFEI
tomato	Q;AWaK
tomorrow	c@<EAK
ton	Y9;a:>
tonight	TaV9=3
too	bCL%aH
too !	R_A<=>
too high	_HK>I<
too little	4KhFNB
too much	e20/ZV
took	KfQB-E
took out	BeCHD?
tool	:NUTPQ
tool library	=LYDGV
tooth	OR?RES
top	Q=5SRY
top it	a?F@W@
top up	LM-]/X
topp	C@FUJY
torch	OC?E<b
toronto	FG>bJE
tot	AO&TYU
tot en	TKE8OX
tot ⏎	ZZ??BB
tota	VLMaN=
totaal	ND9]AA
totaal €	ND9]AA
total	i7?Z=Q
total $	fI?M5D
total .	a@ARF@
total :	T>6YDQ
total amount	_>@HLS
total charg	;A:VIc
total deduction	AHcHL=
total due	Z;RTF<
total inc	QGHHa<
total incl	AFLaY;
total now	WLATM=
total of	EECDMg
total paid	@^JZJ:
total pay	IFGJMb
total premium	CdLKM;
total qty	HMMlM9
total rm	IJNnN8
total rs	Z8>3Dd
total s	IKGaMC
total sale	JKMnM8
total security	@ZGWI?
total tax	LC@DJb
total to	NCP?G[
total total	?UNKO[
total ttc	g@:.AT
total £	U:=a6I
total à	bILEMC
total €	M,TS;T
total ⏎	X8:WEY
totale	N79[HI
tote	H_IHU;
touch	ONWO@I
touch .	@ZaDH;
tour ⏎	TCASV=
tournoi	[:FVCE
tout	G?WIXM
toute	DT?9b3
tow	]^:42H
toward	WAQSU)
toward the	d<QP50
tower	NXQ@QG
town	GEDFNa
town council	MH:VDT
town hall	ERA7@b
town of	W;G<<_
toy	OA;6Aa
tq	FKHbM?
tr	;QHTWW
tracker	QIA]O@
trad	Sa>BAO
trade	FK36aU
trade in	M:<Af;
trader	WC=?a;
traffic	FQ?ODa
traiga	UW?@BG
trail	APB<]H
trailer	[T@A8T
train	<aQR:L
train and	PHG]L>
train on	D8S^9M
train ⏎	Ta@>O?
tran	RV?GBQ
transaction	Q:=KGc
transcript	><JIHe
transcript ⏎	><JIHe
transfer	K#jIW=
transfer .	bHA<ET
transfer before	MB[7XC
transfer for	8?BTXa
transfer it	b@UEA8
transfer of	5@IbHW
transfer on	B=g<B8
transfer the	eFCIB?
transfer this	CDe?B>
transfer to	UHX=V;
transfer ⏎	7FGgJ=
transferable	ChFC=:
transferable .	ChFC=:
translation	Z?WAJS
transport	QZ7a2>
transport ⏎	@[JIGT
transportation	KY_MO:
tranter	>DQQ]<
tratamiento	Y@ATD=
tratamiento de	Y@ATD=
travaux	RED=A^
travel	1nDKL>
travel .	DeLAK?
travel card	=a?aC2
travel cover	>@JEY^
travel document	_QEHG=
travel insurance	@aGEW=
travel ⏎	N_BWE6
tray	HBDICa
treasurer	k3F_+#
treasurer ⏎	TI<]I:
treasury	]J>DLW
treasury ⏎	^N@FOO
treat	LO6,ZX
treat as	aHHGJD
treatment	@V4ITW
tree	P;:MDa
trelawny	>YJTLX
trench	?gHIJ;
trent	DI@ZYM
trente	dGDBHG
trente jour	dGDBHG
treppenhau	bH@FAH
trevanion	GJZ9DW
trevor	;Af@CJ
trial	SQ1*RQ
tribunal	P<]B=H
tried	iR>:E3
tried to	b[A=I7
trim	gF;:?K
trimestre	^0#a6?
trimestre ⏎	aGFBFF
trip	Pa9E'U
trip ⏎	VOA8@X
trish	;[YA?O
troi	LR^3<H
troi fois	X?Z=C?
truck	[K3-^C
truck ⏎	TaD@X5
trust	QdP=@?
trust ⏎	@a=B=U
truste	NGg4;H
trx	?WGDGa
try	JDD3k8
try again	]:UA?L
try the	@<GLeB
trägt	:9=>Fj
trésor	k>?9D>
trésor public	k>?9D>
trésorier	R?@[G@
tsv	QMQP:J
ttc	p<5)>K
ttc :	iE=8F?
ttc €	_DA4EW
tu	M^)GHM
tua	;-CbAV
tube	PUBK@T
tuck	WR>D[9
tucson	X@YKF;
tue	M;>J>a
tues	i8437U
tuesday	W2H"X[
tuesday .	aZ<DB=
tuesday february	=8bBBX
tuesday from	a?=D7P
tuesday january	9=<C<k
tuition	X=ZW69
tuition $	[BU7I>
tuition fee	=>]VFP
tuition ⏎	?GAdME
tull	NZCYL>
tulsa	?DBYF^
tun	R<YHJV
tunde	MS]CL>
tune	@QF@?]
tuo	;_CUA7
tuo abbonamento	;_CUA7
turkey	JRW6[6
turn into	[L>AS@
turn off	M>;g8D
turn on	Q9a;>X
turn up	42[ZQZ
turner	W=BB@^
turnpike	ZIIYM9
tussen	<27?aa
tutor	B?WCGa
tv	a;4%^Q
tv licence	USC8ZK
tv licens	a7G4Bb
tva	_=;6BU
twee	[UA<DJ
twelfth	aS0P:E
twelfth night	^BAV?;
twelve	:aP;RG
twelve bottl	@@IGcC
twelve month	HaM93J
twelve week	NeE@@;
twenty	DVAV>P
twice	6<Ks=2
twice .	;@FhL@
twin	X><;?a
twist	=W>?TW
two	Fk@KP4
two .	N:NAUa
two and	7E@Baa
two days	S5NYZ0
two direct	;G[Ba9
two extraction	ODF]I?
two flue	[8@X@=
two minut	[ZHGA3
two month	BZ=XZ0
two more	>aTFF>
two payment	]IS=E?
two photograph	EaMNJD
two seat	=aZOF=
two week	BDLfE<
two wheeler	ONB^F=
two year	+q-%IL
two ⏎	>hC@@9
tx ⏎	?VHFMY
txt	SZ=<Y>
tyne	LT]9HN
type	8u@3HG
type :	;gB=UC
type p	MaNMN<
typed	D<IHGd
tyre	MQ/NWK
u	ZIKU:K
u .	9BCgIL
u hebt	WH><Ga
u heeft	SCWZ6(
u het	]>C4EY
u hoeft	1/aKCa
u krijgt	05j8:O
u niet	2[;YAL
u ontvangt	8:_YAA
u price	LOOaOC
u s	a4:4Mf
u €	]852=_
u ⏎	QVDaG5
ue	IDMFKa
uhr	B.*"H~
uhr .	T2M:?^
uhr statt	<FJLJc
uhr ⏎	K08:Va
uiterlijk	j=T",E
uiterlijk december	a[8>>;
uiterlijk februari	_=SBH?
uiterlijk januari	J=a8A>
uiterste	I?<a?B
uiterste betaaldatum	I?<a?B
uk	IVF;[N
ul	F?LSMa
um	bOC=0N
um :	XH;=EU
um ausgleich	bDCGIA
um uhr	HJP:=_
um überweisung	fF<8GC
umhlanzi	Y;IADV
umhlanzi health	Y;IADV
un	:aZ&UM
un an	;VA?D[
un saludo	3VYTCF
una	BkT4O"
unable	BbHELF
unable to	BbHELF
unclaim	Q@A=]T
uncle	8J[JTR
und	XF@<VO
und .	I;AEaQ
und der	XZBGJ>
und gemeindesteuern	[BUCC<
und ⏎	a?@GEE
under	PNPM>S
under clause	ZGPBI@
under s	VX=WB:
under section	U@ESGU
under the	UQNS9E
under which	=ZHGJ[
under your	FFb?HD
undersign	D?LJMc
understand	]@GWBK
une	EC2DSb
uni	BaILI<
uninsur	=ZJGKS
union of	<?_]B>
union ⏎	Q5@TVR
unique	>ABEIf
unit	bU:GED
unit .	dED>GG
unit :	a:?@DW
unit b	aYA>B7
unit c	V>EYFE
unit price	fFF:GQ
unit stat	LaIJJD
unit strait	D[A?HZ
university	V3E.:i
university of	^@G9AW
university ⏎	C=@FKf
universität	^AT8BB
unles	b~:"8'
unles it	bFDELC
unles the	bKW/<6
unles we	YNT>LB
unles you	"~4"J:
unles you'd	cQ=HE>
unlimit	b^M4?3
unlock	VU8=<[
unpaid	t1#EQ2
unpaid .	X8AVAM
unpaid on	fBD;CA
unregister	XSETI<
uns	GQAN'c
uns eingegangen	JB7gF6
unser	JJ:ZYD
unsere	P;8Z?Y
unserer	3X899_
unsubscribe	??CDg:
unter	F5Y6Bb
unter angabe	ZAA@IQ
unterricht	WC?EEV
until	0n'=n<
until .	N]N7DK
until :	4k=?BI
until april	;SBUGY
until dec	ANG<aR
until december	WBA_T9
until feb	3a^6GB
until february	@lA7_&
until it	RE8YKY
until jan	^@VSC9
until january	OV"LWO
until june	=Y>8a4
until mar	HFEBEa
until march	0h)LUE
until may	2Z9K8a
until november	1VU5RV
until the	TK*QUL
until then	F,MT?j
until we've	h@;<P:
until you	?E[>FZ
until you've	Y]HFG<
until ⏎	5h7Jf#
unus	0lX44-
unverändert	E8V@B^
up	LZ7TTD
up !	A[KE:X
up $	g>HDJB
up .	?2DqRD
up :	H=XTFR
up a	]AX2@P
up after	@BCBXa
up again	PbC>9I
up and	R]=1a6
up before	Y>N;a0
up by	aUBCV.
up for	8<5MRl
up from	HW^7:E
up front	a;QNZ%
up in	JFbU7=
up is	9OBFDc
up on	FpABK5
up or	SNXFC=
up the	8<+p/U
up to	Hp-9Z>
up until	<CVT@^
up with	d8=:KS
up your	[LM5;X
up ⏎	n:@.HF
updat	<ZP<EY
update	QAX*VT
update our	K_MLI?
update your	a<<5a6
update ⏎	9AZ><a
upgrade	Wa=9O5
upi	SDIc<=
upi ⏎	BFIaIA
upkeep	gD=BFB
upload	NC6;Sa
upload your	>D@FHg
upon	cJG3HR
upon receipt	dMEDNB
upon the	a@HILJ
upper	XD:=Aa
upright	H99[D[
ups	WVP8O<
upto	_Q21XB
ur	QDB>?f
us !	:NVUSS
us .	NUUON8
us :	J=LGLc
us a	OUL58X
us about	Y=CACa
us again	RbDGK;
us and	>Pa=ZI
us any	@??dDM
us at	^X@DJH
us before	_N38KS
us by	iS:*#Y
us for	0pQ65E
us have	r6I;<+
us if	1dK7QQ
us is	9Na>N]
us know	%_XR6P
us no	D?DJIe
us not	DaKKMD
us noth	8EE^ZD
us on	OIYO-M
us since	^G_KM9
us so	a[6FEB
us that	Y5@aCR
us the	aH/LVJ
us to	]N3GBX
us what	AX?IIZ
us with	hDECI=
us within	bJIFK?
us you	99X_MX
us ⏎	=CPFYY
usa	KP<:;[
usage	gQ@5FE
usd	AY9Sa:
usd $	GbN<OB
use	Af'4Dd
use .	=F<ZG^
use by	@OBCYQ
use code	@AFH[T
use it	)e23K[
use the	f81C3d
use them	;iD@=:
use ⏎	^a?ND2
used	PjO<,@
used .	7af@G<
used :	PWMVN@
used by	8_]BD8
used up	ZU3S:H
used ⏎	TIOYK?
using	LHFN@]
using your	G?U]KF
ust	H@>=Y_
ust .	CFB?[]
usted	:UX7FY
usual	BKZ3Ac
usual .	B:[<@_
usually	?8AD[d
utama	HKMhN=
utama ⏎	HKNfN?
utc	;^H>DY
utr	NNP=LW
utr ⏎	NNP=LW
utrecht	CZ<<JZ
utrecht ⏎	:aFCMZ
uur	&MF'Si
uur .	AT@AAZ
uw	GYISR9
uw abonnement	=NB^E=
uw nieuwe	MQ8QAU
uw opzegg	>4AaDV
uw reken	Z;]1@<
uw verzeker	APB:H^
v	?UKKWM
v .	UYY9P7
v :	??DSBa
v ⏎	AV=GZ=
va	;WM8Aa
vacat	QTD[E:
vacate	HaAaH9
vaccination	;I<6=n
vaccination record	I@IFNa
vaccine	V3B>Ac
vaisselle	>MCB_>
val	7AGVPa
valable	0X2,cM
valable du	;a<7aK
valable jusqu'au	>I?;aS
vale	DH?^XB
vale water	NIKaM?
valentine	T?DI]>
valentine's	J??@d8
valid	"o-7j:
valid after	:eB:J:
valid for	/X>>SY
valid from	<a@VP?
valid thru	B]HCT:
valid till	JW6IKP
valid to	-MQEFY
valid until	3i85a.
valid up	IaMLL=
valid without	BBLKHa
validity	@hDCH:
valle	W@9XF<
valle ⏎	W@9XF<
valley	PN9KVS
vallé	>XUBIQ
vallé ⏎	>XUBIQ
valt	IP=WGP
valu	:AbFRK
valuation	T2N5L^
value	COX([T
value $	c9?>EV
value of	K:^LW>
value rs	@VBJKT
value £	PX:CCX
value ⏎	UJ?DHW
van	JN@XX@
van de	W+LN<Y
van je	Ka;UA7
van ons	73Q:@f
van uw	_S6U=6
van will	;WZFX;
van wyk	W@O]G=
van €	IEQcR"
vanaf	;4XAHc
vanish	?j=;85
vanzelf	5V;Y=Q
varga	9IC@Ke
variable	>bGFW>
variable rate	IaKJFG
varifocal	KAYVA;
varifocal are	KAYVA;
vasseur	WD@XD;
vat	t/23RR
vat %	^GG=GR
vat .	AGLaX;
vat £	pB79A6
vat ⏎	]4O@UH
vault	<^ZHLB
vaut	X@HA]A
vecino	]UBAG@
vecino :	]UBAG@
veel	9WXXE2
veg	V68YNO
vega	@aHHKO
veh	ZVJLF=
vehicl	Ba9.9[
vehicl ⏎	JVA9CV
vehicle	Li1S<9
vehicle :	[L;HAP
vehicle licence	CbNIOB
vehicle no	FaLGNB
vehicle registration	NYDT@>
vehicle tax	RNE[K;
vehicle ⏎	<WJSFS
vence	aX@6@5
vence el	eJC9C;
vencimiento	Wa7P@<
vendor	FDaAV?
vendredi	R>CD=_
venir	[5B:@a
vente	SN@?WN
venue	AGI@Id
ver	BbIAGI
verbrauch	]>V8D6
vereinsheim	a>S?8=
verfahren	FC=cG<
verfällt	7h44M5
verhoeven	NC]@DA
verification	AA>BKh
verification of	BECJNb
verify	?X?F]R
verlengd	?aDVD5
verlengen	8k=5CE
verliert	DdF?L<
verliert am	DdF?L<
verlängern	8[D?FT
verlängert	-_1L8X
verlängert sich	9k>3AA
verlängerung	>kA=E4
verlängerung bitte	BbHJH<
vermieter	IXP?IM
verrechnen	7BdGJW
vers	U8RN<O
vers le	K:UP?T
versement	@<eP@;
versicherung ag	PYN1GO
versicherungsnummer	W=]9E<
versicherungsschutz	S]EDK=
version	7X=<;a
versé	?7j+;K
versé le	J<k2?2
vertrag	)_,[<H
vertrag zum	=b>RI8
vervaldatum	::;dEY
verwarnung	_C@@HJ
verwarnung mit	jDABH5
verwarnungsgeld	R<8aBE
verwarnungsgeld ⏎	hFCCI6
verwerkt	=:WVHZ
very latest	bJCHDC
very patient	Q<SJK]
very sorry	8_STDG
verzeker	APB:H^
verzekeringen	9h<=A:
vessel	HT?X?M
vet	?XFA?[
veterinary	IS2k?'
veterinary clinic	GHFaL?
vets	QN3V:R
veuillez	SI[9CJ
vi	DG<NDa
via	^>Ia3(
viajar	@dD@G>
vic	cFNJPC
vicarage	U>CGD^
victoria	JXA>^A
video	><B@X_
viel	??]YGM
viel entrichtet	BJbGLI
viele	>bFHEF
vielen	N;=[ES
vielen dank	QECaG>
vier	AR:=bD
viern	aJAD@<
viern de	aJAD@<
view	[<1P^G
vigor	2[BaA5
vijay	;VBR^:
village	N7?@Jc
vin	-]>18g
vin :	9aG<HQ
violation	SR?^F7
violation ⏎	dGFBLC
virement	.1qH2?
visa	-[Mc8N
visa $	2DaM?_
visa card	:aCXKF
visa has	QXV=J:
visa ⏎	QO7_=C
visit	Ai8Y6K
visit $	VHFYG@
visit .	6QCVE[
visit :	U?>VLS
visit jan	XFAXJ;
visit of	VCTLJ:
visit on	LDAbD8
visit pass	HABCLb
visit the	GdJJL<
visit ⏎	FcR?38
visita	Q7AW@S
visitor	Ga@1:Q
visser	;XFNLW
vito	O@=_BB
vk	ECIaKA
vk surybk	ECIaKA
vo	SB[<FA
voaz	]CB:BS
vodalink	S_D@F?
voice	WCEYJ=
void	*aEZa-
void after	/hN5R0
void if	<9B<dQ
void ⏎	;GCdKC
vol	@<<SaA
volgende	83H7Na
volkskasse	:ZV?FW
vollständig	=;?aHZ
volunteer	F@AC>i
volunteer ⏎	?CFJAd
vom	99F_SW
vom .	>7KZ^U
vom bis	;R*C[U
vom ⏎	P0M[-S
von	O/OYPJ
von bis	P;PART
von eur	Q7a1?P
von euro	a6FHW,
von ihrem	d>/VA7
von selbst	9H86Ya
von €	J"[ZS"
von ⏎	7PXCJ[
voor	KOC<WR
voor de	KV:U@M
voor het	b9;TB9
voor uw	]AT;D@
vor .	MN<WAS
vor ablauf	>UADHY
voraussichtlich	1Ob6=W
voraussichtlich am	<B^@FU
vorauszahlungen	Y3WH:2
vorauszahlungen €	Y:PO@8
vorbei	9RXEIV
vorgemerkt	<SFHGY
vorgeworfen	_C@@HJ
vorgeworfen am	_C@@HJ
vorher	WLT:<D
vos	KL_8,P
vote	Q7:X6]
vote by	ACILJa
vote on	WDAa<?
voted	A>aU@P
votre	0YXOSD
votre abonnement	7b@R<6
votre carte	9gX5:-
votre charge	a[=5F8
votre chèque	VESRA=
votre coli	;=?>aT
votre compte	K7CV<]
votre contrat	RY2N=J
votre demande	;;@dEU
votre facture	UERPH<
votre fils	FW]AI<
votre lave	>MCB_>
votre règlement	[E@VGB
voucher	.rWBE*
voucher .	[CB9UV
voucher a	;C_XGB
voucher for	;RbPA:
voucher no	:a>A8X
voucher £	5c>a?:
voucher ⏎	R[S5;D
vous appartient	XZGJJ;
vous avez	NM@V>S
vous n'avez	H15cAW
vous ne	8gBUE5
vous pouvez	[FD?FT
vous sera	VEUBZ;
vous seront	;?a?CS
voyage	RP>A9]
vroom	_M?;HN
vroom anneli	VJXTH6
vroom ⏎	]R/)1Y
vu	>?Y?@^
válida	@??AdA
vóór	>c45RM
vóór december	3f3U0U
vóór februari	83:6fU
vóór maart	dHD;KG
w	aGFHQI
w .	WVP?AC
w ⏎	[=OJHN
wa	XJF?Fa
wa ⏎	PWH?GW
wage	56p@-Y
wage on	E@m9@2
wage ⏎	:EdHGK
waggington	^8FAWN
wait	RSM4ML
wait .	9OEYWM
wait at	<??D@h
wait for	NMa-4N
wait list	b[:-8@
wait until	ZEXFR>
waiv	I3Mc8G
waiv .	UEBXH@
wake	RMA[D?
wale	=YIBWH
walk	4IKeZB
walk holiday	KFZZL?
walk in	9:>aYK
walk ⏎	@PC[GR
wall	KW7XR<
wall .	U:=]@:
wallet	M=UOaA
walt	D??aAX
want	a["BSB
want a	IHAC:f
want by	kH:@<<
want it	ba<7=7
want its	dDEAJ>
want paying	aJDJBG
want the	YJ9AWP
want to	3X3^a;
war	@0Lc8U
ward	)NXM2a
ward ⏎	8R86<i
warden	NfD=C@
warehouse	=Bc%bF
warehouse jan	:A]?Ba
warehouse on	BGaBCF
warmly	WAD>XS
warmly ⏎	WAD>XS
warmth	BHbEKB
warrant	aY7FO:
warranty	ClA:8J
was	=;[v8@
was $	E4<Nd=
was a	[7PX4B
was approv	9Lg9CG
was cancell	M@b/GX
was due	@-Hq?3
was for	Y[EBA>
was grant	PgS8A2
was issu	UV8BCO
was not	XZIJM>
was on	=?UFIb
was paid	aS-O<M
was payable	MC<XM[
was receiv	=H[ZIB
was taken	GV>T[6
was to	:@EfJK
was too	]ER;J8
was within	9H^UMJ
was work	VFPUL?
was £	I1SGM^
was ⏎	?DG^DM
wash	6M3KKd
wash machine	8_DT?O
washington	:aK?Nc
wasn't	pDA8B4
wasser	Y6O96X
waste	LI-d9K
waste co	Y?BYK>
watch	?WPTKG
water	j#:W3W
water .	fCJ@C;
water kl	cMJ?N@
water refuse	BEFbLA
water scheme	ZCAXE@
water sewer	aEEEEE
water £	SO;^A<
waterproof	bILHNC
waterschap	FBSZB=
wattle	V6:;De
wattle creek	M@GEKa
wave	EaHJM<
way	aIaC@8
way .	D]Ha6:
way and	7Ag?CI
way to	[Z@EHB
way ⏎	J5Y9RW
wayne	aKMHIE
ways	eR=CAG
ways to	dHGJJC
we	^KRPG?
we accept	@?NbFD
we agre	mT34D3
we all	FbDGI>
we are	NXQ"JV
we ask	tB15G*
we bill	WHD[J>
we can	c2<.[S
we can't	B{8,.B
we cannot	URO4Z4
we check	@WFDFZ
we collect	D@a;Y?
we confirm	2::oFB
we could	@JHMbI
we couldn't	^Y?;H=
we count	aVAGB;
we cut	J@WZ??
we do	Ha6L:U
we don't	Gw5096
we gave	<jHHI8
we get	]:=^D5
we give	aPEAF@
we got	,TcY?=
we had	YE9]G>
we have	L1EoMF
we haven't	^^5,Z+
we hear	3WWFa6
we hereby	?:HBLi
we hold	OGY.>W
we hope	=POT;X
we inspect	:SGGNa
we keep	U]JFE>
we know	FM?;X[
we like	_>EBBS
we look	aCF7BU
we may	V^=;[2
we miss	Q;=>[Y
we must	fKT6A2
we need	fE9"GV
we never	]EP29W
we no	:TGYFO
we notic	ZSLHM>
we owe	/Ho3FJ
we paid	dA5@HR
we pay	6>m79D
we receiv	<7GbGX
we said	OOXRD8
we say	cFCFJC
we sent	TI@AK_
we shall	^VNT>,
we should	[N<@Y?
we start	Fa]T62
we still	DA>5Gk
we take	e499@]
we tried	eV?<J7
we will	R=WLEP
we wish	Z5T=;W
we won't	CN)k5C
we would	@[<@UY
we write	:_=G@V
we wrote	[QBTC=
we ⏎	_K?PMK
we'd	]T6JND
we'd be	a9<>Z5
we'd hate	Oi?6<5
we'd like	ID9>Nd
we'd love	T;aGQ7
we'd need	a@:>;R
we'd rather	WLECZ=
we'll	I,QJQh
we'll add	V>@I_;
we'll be	=?@EDg
we'll charge	aB4Z;J
we'll collect	MX8Z?G
we'll give	F2>VdG
we'll have	a:O49X
we'll keep	c52b>0
we'll knock	NDDIc=
we'll pay	&Nm2PI
we'll post	G;@_=X
we'll put	WYRBB:
we'll renew	=OCPHY
we'll send	K3PJWY
we'll set	H;?>Hg
we'll stop	>L;^]5
we'll take	R_/PM?
we'll try	]:UA?L
we're	E7UQ@^
we're chang	86>@<o
we're clos	DUY[?4
we're in	?A=E]X
we're sorry	KLaXD-
we're work	?CDKbL
we've	MDAlK>
we've been	Ul:8;3
we've cancell	?8>dHQ
we've given	VF?@_:
we've got	S4RX?L
we've had	H?U=Q[
we've heard	UVC@W>
we've look	4Ed=ZJ
we've not	a[DFF9
we've put	<Z6UVM
we've stopp	RaA2Ea
we've told	=D?eHA
wear	S;3G/e
wear short	BCJJEa
weather	OK6a;L
weather permitt	EE?cCB
webb	TaB@II
website	FdC58Y
website .	VMG:@X
website and	FcHEGG
wed	I1'W=i
wed feb	R<@<=b
wedd	[UQ5L:
wednesday	C5B%Gv
wednesday february	8BJKGf
wednesday january	U9>EN_
weds	Y?R8>Z
wee	9FDUaH
week	LbKMI<
week .	5Kb[GL
week :	P=YEWK
week ahead	ZG8U:L
week and	=g3P?I
week at	UTMGR4
week before	]@B[?C
week for	V:=Ed9
week from	I^XBC<
week in	B?DKaY
week is	MbEEI>
week left	CbGBE@
week only	@>FGdA
week so	KRY;CS
week start	M<MA>a
week to	OV;WQ:
week £	OE=aE8
week ⏎	E6fN>F
week's	eEBECB
weekday	=A=WUZ
weekend	L?(FhJ
weekend .	U=:VNL
weekly	DAj>?M
weer	B^HQM@
weg	S]AGI>
wegen	=VKQLR
wegen der	MYYBD3
weigh	;@aL;a
weiter	+aAS7V
weitere	9aJWG9
weken	6aA?AU
welcome	@CLZXO
welcome to	<?]QIV
weld	^SX<D2
weld llc	aSOBH4
well	;4cQRO
well .	P<^0>Z
well done	;>eW8D
well soon	R?D_I;
welli	T<;=:b
wendy	?[CVBO
wenn	__5-E:
wenn sie	8iA?JD
went	=4@_/c
went out	@;TbGK
went through	@X?aC>
went to	<7;OAi
wer	e07;=V
werden	M+HQEa
were	[8Pa,K
were out	]HNEF;
were so	<CW^J:
were ⏎	H@IaMF
werkstatt	JYH4;U
wes	D=@KAc
west	U<O@B^
west ⏎	O=UNFV
western	O-PBZS
western bank	>DXOJW
wet	JQ@U=Q
weten	77;A>k
wharf	JK?XZ;
wharfside	=BE^Ka
wharfside build	=BE^Ka
what	DINa1[
what a	@F]HGQ
what it	A<BfIB
what to	Y]@EID
what we	WA6QGV
what you	QM;@:f
what you'd	?MYFVM
what you'll	9UcHH@
what's	UU1DNO
whatever	@_4N9U
whatever is	;bGBGO
whatever you	?XHGJX
whatsapp	ACCEbB
wheel	cKA:Q:
wheeler	ONB^F=
wheeler loan	N@E_H@
when	[@>1YV
when :	K>VBE^
when i	o85<D9
when it	@V8;VY
when it's	<;ENaX
when the	XS+@PR
when we	jN:@>6
when you	a81)^Z
when your	YS@AKU
whenever	8AN0__
whenever you	=C7:bZ
where the	PZ@HHN
where they	<OA@E^
where to	JZaHH8
whether	9JMBBh
which	hMJO@7
which a	bJDGME
which by	<aZGH=
which includ	BNb?OC
which is	]?9X>O
which leav	aQBEG<
which make	aDHJJC
which mean	aa3D>F
which the	_U?AGE
which we	LP@[IL
which will	@=QFH]
which would	=EEaJS
which you	>JBT_M
which you'll	>Ge@K?
whichever	>OEF^Q
while	Ao+9a0
while it's	BdKJGA
while the	SVGA>S
while we	PED9Ea
while you	Bc:<]0
whisker	@cIBT:
whit	B7DFaa
whitby	9UFSFX
whitcombe	dMD>HA
white	DZ4R-^
white ⏎	EVDaHB
whitlock	BR8YGV
whitlock ⏎	=OFaKF
whitsun	RHSTM?
whitsun week	RHSTM?
who	M@L8]Y
who has	R>IEA^
who haven't	_DATI?
whoever	>[GHGU
whole	EE_YR:
whole life	K:GGKc
whole of	FaFVL9
whole sum	cL@DHD
whole £	]BY>KA
wholesale	?OM^NF
whom	56Z@Fc
whom it	?<]FLU
whose	uB91<4
why	V=>=[T
wi	aOAHIH
widerspruch	_>N>B>
widerspruch ist	[?Q?D@
widow	A=EH_P
wie	B<Q_UH
wie gewohnt	ACWaI=
wie immer	W>TW@7
wieder	FKS;;[
wife	BI>aNQ
wife ⏎	;@I[@]
wij	R+L]JH
will	>Iia0L
will .	]TB<IH
will accept	dGECJD
will adjust	A>@SCb
will be	<D_a=Q
will bring	J6h3<I
will call	H5OA<f
will collect	g=,MGD
will come	*KXQMV
will deliver	F?a[HA
will drop	V>WYGC
will expire	;E>C@g
will follow	8A7iAM
will get	>DgEE;
will give	TaIEC>
will hand	:Dg?C=
will have	KVX45R
will keep	aW;TJ>
will leave	RT8OHU
will need	AcIDIE
will never	=IbGNE
will no	Oi?8=<
will not	XV5[9D
will pay	<O]Z8G
will reach	62gXBK
will receive	FD=GMf
will renew	^:A[EL
will ring	R?AGE^
will see	A[aBE<
will send	*<eRFS
will show	;;e[B5
will start	@<^]K:
will still	?cD?EI
will stop	1m6S=?
will terminate	FaKMNA
will then	PW<YH<
will transfer	9=bEa?
will you	T8OKBa
will ⏎	I@a@GK
willen	79B:Ck
willow	>a>RPD
wilma	=YGBBU
wilt	Ba:;<S
wilt u	?a:==T
win	B9aL_5
wind	KXO6WF
wind up	B_CDW<
window	[3"aRH
window .	aFFJS?
window done	TD:a><
windscreen	FhF5G=
wine	0PP;k2
wing	=QR:YR
winifr	KVa<C:
winn	RF7B_?
winner	15VNcK
winston	7Z<a?L
winter	B=CJiK
winter .	?JCEWX
winter berth	P=AaF@
winter sport	BXLJV?
wiped	,b/_DM
wiped on	9a:3K[
wir	YHEI.V
wir am	CNa6?N
wir bestätigen	7T6g>5
wir bitten	q2&Q@2
wir den	E^:WB8
wir ihnen	(N[3XZ
wir überweisen	0@o7FA
wird	4:bK=_
wird am	7S6a9a
wird bis	7EaEAY
wird der	UQ=@AU
wird ihnen	9Bf<EA
wird nicht	8Y<UFN
wird vorgeworfen	_C@@HJ
wird wie	P<X>CX
wireles	YN>OS?
wirksam	W?SFL@
wirrabeen	SP@V@E
wirrabeen st	JYGYF;
wish	KMMQ0W
wish to	Nd@M?D
wish you	^5788_
wish ⏎	5QDPK^
wit	1XR1AX
wit ⏎	1XR1AX
with $	i;D=CA
with a	KNIEc7
with all	Z^E?KD
with an	PaLKK?
with any	A<HFdG
with best	8>_UJS
with by	CCaENF
with children	BPF<Ga
with code	CGDFc<
with days	L:KGHb
with dr	D;Q8De
with effect	5QSTCU
with fine	aFKDLB
with her	_@DEFS
with him	OC?B[Q
with it	Wq,17'
with kind	[E>[J@
with me	fJ8==J
with no	AaS>T7
with one	@=CIa[
with other	E?IHbC
with our	7KTAeA
with payment	d?=S<;
with photo	[V]>I8
with receipt	HIFeI>
with thank	-A0w<,
with the	GKQH9a
with their	@GJJGa
with this	C=2YbF
with us	XeF7J?
with you	<QYNKL
with your	A?f?aM
with £	I>bKJB
withdraw	EU2JUY
withdrawal	7@MAPj
withdrawal deposit	BLGCNa
withdrawal ending	@KEKOa
withdrawal ⏎	9@=WGc
withdrawn	3/FxR"
withdrawn .	=?;mD9
withdrawn and	=HDbID
withdrawn on	XA9XE@
withdrawn ⏎	8IAgF@
withheld	SEI9Ga
withheld ⏎	GIHLMa
withhold	<HL@Ld
withhold tax	>FSDN^
within	>8^IG^
within a	=ODTEa
within days	WNEI.Z
within hour	DEe>LD
within ten	?LaEKH
within the	@JXFa?
within three	BXaSI;
within two	>8NV?c
without	dr5'56
without a	Cl8?@I
without any	K=bAGT
without fine	aFKDLB
without further	i@A;I;
without insurance	=dGBKC
without it	Ap768H
without one	?iICD6
witnes	>GJIJe
witness	>[JHJU
wks	bG=DDD
wn	MZOUO@
wo	BCKFKb
wochen	OZ,JZ7
wohnung	QUX-6K
wohnung .	L>AIC_
won	'5m6^0
won !	9GfCB>
won't	2V<m7P
won't be	GE5pC?
won't go	OJF[L?
won't open	@bHDEM
won't take	9E?aDV
won't work	?aDHEU
woo	W[KJH=
wood	WNA9>V
wooden	R@=;TV
woohoo	OCXW=;
word	S6S:;a
wordt	T]<%.V
wordt niet	C]D>CN
wordt op	Z2T<?V
work	.XeCCU
work $	TK>VLE
work .	,TPU-^
work :	@EWDKa
work after	AYJYG=
work day	VR]:H:
work days	D@eH<M
work for	aFDIMG
work from	@DCEZ]
work hour	CT@YBT
work in	8LTGaK
work is	_U8AKO
work on	@P]>MQ
work out	X5YGBD
work permit	FfKLL5
work with	:W:SFU
work ⏎	L_OVN0
worker	.WOZU@
worker :	>aW:DK
worker branch	9?<[F[
worker ⏎	BLV_?5
workshop	JS=X:V
world	@QLHH]
world book	BFLHHa
worldwide	?UKIUN
worri	@[HDQJ
worry	@;8OOh
worth	7ZX/g'
worth $	>ZEGa>
worth a	EYEGW:
worth £	2T[E^6
would	dU4HAE
would be	cZ541H
would go	AhEE>>
would have	458gDY
would suit	dGCBJB
would you	aKR?A7
wp	G]NWO>
wrap	NP>QNP
wrap up	=TE>UV
wren	:WZVHL
wrist	I^V<CE
wrist .	?WZDDL
writ	/cLG2[
writ by	6aCCCX
writ of	<MaKGI
writ to	OW=EGR
write	LLOD=^
write again	G9IILe
write to	O_G:8R
written	O^>YC;
written notice	8aLJLX
written off	KCCeJ5
written on	_UBDJ=
wrong	O?_PN;
wrote	PF@aB=
ws	>4DQBg
wt	DaLOM@
wurde	<"PfRT
wurde am	@2PZ?]
wurde die	aBLABA
wurden	R;[@EA
wv	FEKBKb
www	ECHMKf
wyk	W@O]G=
wäre	U7@cJ<
x	[HDN:R
x $	jA;;E:
x cm	>BDGY[
x l	?FLJMb
x £	h4VA58
x €	dFE?FD
ximena	^<84D]
xmas	WF:XCD
xp	FaKXH;
xx	T9SX0Q
xx ⏎	OEV@GZ
xxx	R7W@EZ
xxx xx	>BYGLa
xxxx	WS;aF7
xxxxxx ⏎	TRNZN?
y	??PLIh
y .	=C[FJW
y b	TYILJ@
y el	LNR8=W
y la	a677?a
y ⏎	DDJ?Kk
y'all	WC[H==
ya	QI+a2Q
ya está	W<:YI9
yann	c>C8GZ
yard	[AEV-M
yd	lEB9<8
yd kvp	aUH@G=
year	;u2<=_
year !	[SHG;L
year $	?cDEFB
year .	'hAIGU
year and	MkJ'GB
year are	<_IBCW
year as	@dJGJA
year at	<_GFa5
year end	[>TEH7
year ending	<=64Ao
year ends	=HC=Ba
year fixed	BbDLJD
year for	F@KFLb
year form	XLUIO?
year guarantee	DgFDB;
year have	DbGID@
year in	^Z@@C=
year is	TSCD?U
year of	LOMY6K
year old	;XUEQG
year or	I[]MM5
year protection	@SHF[;
year so	?fGGH>
year the	bILDG=
year to	0UI05k
year we	;dBUGF
year which	DfKNK;
year with	<;<c;Y
year £	SG=_D6
year ⏎	OO9EQV
year's	Qa+:'Y
year's day	QaEII>
yearly	VJS?3T
yellow	YT57:Y
yellow fever	V@JLK[
yes	DP9-gL
yes by	A>EI^S
yes ⏎	?XGGHU
yet	W^1<RD
yet .	K_F=CN
yildiz	NBRZH?
yo	gH<C<H
yoga	@ZDBZ;
york	aCE6Ha
york ny	dYMHO9
you	7Ph^I?
you $	84qN9G
you .	JNaQO8
you :	0Qj3;T
you ?	QXQ1U6
you about	:FFWK_
you accept	7;aE[P
you all	<C]I?Z
you already	HX?SDR
you another	EdFEC>
you are	93QQQi
you as	GYO:a>
you ask	=DSDQa
you asked	Y?MF9]
you at	A;d,KX
you back	MC]BV:
you before	LJaWJ9
you believe	DaMKJE
you book	.F<SgG
you both	e?@FBM
you bought	.aHT4W
you by	44q6FQ
you call	H>DCaC
you can	AUCU4a
you can't	0Z14[R
you choose	B]EFX=
you chose	a;[7=6
you come	MLL^M@
you could	<T7E]N
you cr	WM=:MU
you did	KBC^@S
you didn't	]CRCJ?
you disagree	Q;N>Aa
you do	XCER/X
you don't	3L^a9O
you down	KV?U;L
you drop	gBFEE:
you earn	Y=S8FV
you fancy	7TUB@Z
you fetch	RDA?HY
you fly	:VAR;[
you for	@?Vi1L
you from	LP?a<9
you gave	IS^11R
you get	T.h1:O
you go	?ULY;M
you got	?Q@Q?[
you had	I:AMOb
you haven't	Bf8=4P
you hold	@MT_?H
you if	MaHJKF
you in	9E&_]W
you join	>EEEV^
you keep	UXKIJ?
you know	N[S0HK
you last	<@_EJU
you left	^5X;B@
you let	fKJFA8
you like	NE/-^X
you may	+nEUHO
you miss	fAI7R?
you moved	@l^5?+
you mr	AI<iH5
you must	Mm;-U8
you need	L^9X6K
you needn't	'+aa<a
you no	>gDSF8
you now	@>8gCP
you of	G;ZQJU
you on	4Fv14S
you only	bNHHJ>
you order	EI58cP
you out	QS[@L?
you overpaid	9I[ZIH
you owe	t-"]H0
you owed	YL>ZL<
you paid	6<^i<=
you pay	KQC^1Q
you paying	AAMNaE
you pick	f<K@>@
you please	[HGaL7
you purchas	DaHEBC
you r	LHaMI<
you return	O[AU@=
you ring	[E<F_/
you said	iJ4K3.
you say	5VQ=[J
you see	aQH>HA
you send	[]C9A>
you settl	9DZ^JE
you should	YAS/WD
you sign	VU'L^6
you sort	aFHEJF
you start	8XfIC5
you still	Vj738;
you tell	+Z[6@X
you that	GSW8SM
you the	A9h1NR
you then	=?aAa=
you think	BLL69f
you this	PTI?aE
you through	/aS8^+
you to	SW1X6N
you told	KEQ=D_
you took	@jG<8O
you travel	^XDCE?
you turn	A@@a=V
you two	Za@D;3
you until	aWT570
you up	Tf@;S/
you use	X_GDC=
you used	Z6b3E5
you very	^DA[B6
you wait	1_[8a2
you want	TY27LP
you were	o;9^41
you when	0>YA;d
you will	9]_J5L
you wish	Ca@_F5
you with	PUC@IR
you won't	B@RdJF
you would	EhZ;H7
you write	B^XGH<
you £	8Cy>?*
you'd	McF;CP
you'd be	8a??OU
you'd have	9iTBF6
you'd like	>_5TFP
you'd paid	QJ^9MC
you'd rather	VEN85[
you'll	"nt8"G
you'll be	<ag%0G
you'll find	@SYFGT
you'll get	AHn.3F
you'll have	.FX<?d
you'll need	Sh;;F8
you'll receive	ATaKE<
you'll see	;BfSF2
you're	MTP^)G
you're a	HYMH<V
you're all	60XX?V
you're away	P>BFEa
you're cover	;[EZHE
you're entitl	@_V9D;
you're in	DCaMD>
you're leav	@ERaL=
you're not	a6BT>S
you're on	gO3K6-
you're out	a?>]E:
you're pre	CDGBb?
you're still	<aXIHN
you've	LaFR2G
you've already	KH?7Id
you've been	OTC2OU
you've chosen	W:>;Hc
you've given	MIHaG?
you've got	fFI7:H
you've had	Zg8505
you've left	@VC]HB
you've paid	N-WL@_
your	:acS?C
your $	N9fI@/
your .	K+kWN"
your aadhaar	J?LJMa
your acces	aY@HI=
your account	?<nR=H
your addres	<^T@CP
your agent	@[]HF=
your agreement	3e?^E2
your annual	XL0VAW
your application	XOM>>Q
your appointment	;98;Hn
your area	<N;Hf:
your autopay	3F7UBc
your award	DU[<H?
your badge	@cW@A1
your balance	.ZS]8<
your bank	D=yU9"
your bill	SN+jM&
your birthday	@I==cK
your boiler	4Z9<;a
your bond	T?aC@=
your book	R8=Y@T
your borrow	RF>aG:
your breakdown	9gDJG9
your building	BSJ[P=
your busines	QFB8[U
your car	KN>NGX
your card	a:bc*.
your case	Q4aCCO
your certificate	EcIRG4
your check	e;NCCI
your cheque	g:5EU4
your child	X@X@HE
your child's	RCY@AQ
your claim	14v0P>
your clean	<DAPFc
your code	Ab;>XE
your college	:Je8C<
your company	]A9;B[
your complaint	>IcMMF
your computer	AbJCLE
your consideration	ADJHAa
your contact	;aEAZG
your contract	5c;_D;
your contribution	@IRIL]
your cover	-[QK>S
your coverage	XaILL7
your credit	F22a?b
your current	aJO.=T
your date	B;FJ[[
your day	E^>47V
your delivery	KLaGM:
your deposit	ZD[R:1
your detail	<fPEI=
your discount	W]EA=A
your doctor	?SEAHY
your document	^QDEE?
your domain	IFM>M_
your door	L5_Na.
your doorway	?G^@FP
your driv	FdKLL>
your e	<V?THZ
your electricity	ZBU9JE
your employer	/>Ka>a
your employment	Ca<BGV
your energy	DdIFAO
your entitlement	W]AJD<
your estimat	TY=ELM
your faithfully	J=CVL^
your family	XJ8YR5
your father	[<>WJO
your favour	<X_HI?
your feet	HF_SE:
your file	F::RFe
your final	X9KUFL
your first	<<B/oY
your fixed	HZ>??T
your flight	[MS<<E
your for	@FTFDc
your form	;COYKZ
your fourth	[X?GKB
your free	Mc4,5U
your freeze	WHDZ<=
your gas	X:=^AJ
your gb	PE<:E^
your gift	PK=VCU
your glass	UFB>F^
your gold	>TK[LE
your half	lQ4:79
your hand	S>aIIC
your health	C<=Y<c
your holiday	7>e?HY
your home	PS6UZ:
your hour	<cXEL;
your hous	TWU?L>
your house	Y?YHCN
your household	>GBI>e
your id	;cBA@U
your income	XE@FK[
your information	7><aGa
your installer	^GN>I<
your installment	W?BaM;
your insurance	SP>9IZ
your insurer	SZ9NHF
your interest	GX@]J<
your is	OT]?A<
your job	:<XZES
your landlord	2;aXBZ
your last	OC5TD^
your late	Ea=^I?
your lease	3n7YC.
your letter	0H6cBU
your library	<Ka?FV
your licence	WR68PQ
your life	^>FKJT
your loan	;J)TXd
your locker	8X>YU8
your maternity	><bEHP
your medical	7I;XJa
your membership	"h-K,Y
your mind	_K<PA?
your minimum	IdHQB>
your money	7]Q=;Z
your month	)|63.1
your monthly	SFQU:M
your mortgage	HI8g?G
your name	F?*2da
your neighbour	AEUCa?
your new	l.*c-N
your next	U%AQ[a
your no	]PFEI?
your nominat	BKdCL<
your note	aQA7CR
your notice	/MSW@Y
your number	YE/MPV
your old	/W]'QP
your on	IHaDN7
your one	@U]FHB
your order	I7[M7V
your ordinary	aBXBE?
your own	KcH1PL
your package	EMEBa>
your parcel	:B:UAd
your passport	A^XV8:
your pay	[2RM<O
your payment	QE7ca3
your paypal	8YYV<<
your pension	a+^-7Q
your permanent	?@_AFS
your personal	;TC@aK
your pet	<DD[Ka
your photo	YRZ>=8
your pin	7aVBEU
your plan	UEIS3Q
your pocket	Z[@JED
your policy	^KL1IQ
your present	YB7TVL
your price	7Z=YRE
your profile	9D<]X;
your protection	TJA:C]
your purse	a@BADW
your railcard	CYG=D]
your rate	?XcFH2
your receipt	8@PA[X
your record	@3IZ<d
your refund	9Ca?MV
your register	PB?aM@
your registration	7R@8[V
your rego	:KJbGA
your renewal	?9F=Jk
your rent	WO=[D9
your rental	<]VFF;
your request	+(Ee:a
your return	L4d5=N
your right	HfFHJ@
your road	<JEDVa
your roof	CN?EYR
your room	Ta@GC7
your salary	b5O8BE
your saved	THPUI=
your saving	Y>Z6T<
your say	B;IH?h
your scan	W?OAIN
your school	<W_BG@
your season	<L;]HU
your seat	aE0TV1
your second	T?SGKW
your service	O@M8[T
your share	ZDd:>)
your shed	:YZ?EM
your sim	:T><b9
your sister	<W_DC=
your slot	fEDH@@
your sofa	aDG==V
your son	M?OEK^
your start	@AA[KU
your statement	KHK<La
your stay	aLHFJ?
your street	/A98r;
your student	:OWFJ[
your subscription	]P0[4>
your switch	8@ZB^O
your tablet	CaGELD
your tax	N/;O<g
your tb	?fJGH;
your tenancy	0a9VIL
your thing	BdEGI:
your three	JfCA8:
your ticket	:N_V6P
your time	L[O:VE
your to	Q;aUR-
your travel	>_M?U>
your trip	BSGJ?[
your two	Bd;Z;A
your until	;WG@H^
your upi	aOSA@=
your varifocal	KAYVA;
your vehicle	eTDFB6
your visa	K9XVR?
your wage	F?^M2R
your wallet	HLA>aT
your water	UC>=VT
your website	HcLGI>
your week	aD>=a:
your will	WbBIJ?
your window	OXFGV@
your windscreen	U_CEP:
your winter	WTU@J?
your work	<LW<DY
your yearly	YBR0Fa
your £	#QU]MN
your €	QV?ZAC
your ⏎	=AV_:S
yourself	;D^BK]
yourself .	79b<GY
yourselv	M>CYCP
yr	R^RF:B
yrs	=YCGIY
yt	LZNZN>
ytd	;FgUL;
ytd ⏎	BIcLO@
yusuf	Na^?8)
yıldız	ZJ7QEP
yıldız ⏎	ZJ7QEP
z	8?PJ@h
za	JBI@R[
zahlbar	T+S]?(
zahlbar bis	B8*mQ4
zahlbar ohne	eG>>AC
zahlen sie	RL<6[M
zahlschein	^>S1D>
zahlung	a"MWE5
zahlung ist	:BRbGA
zahnärztliche	aHGHJF
zahnärztliche abrechnungsstelle	aHGHJF
zara	QRI;FX
zaterdag	>8X>[P
zeitraum	X:JV>;
zeitraum ⏎	aCL8GG
zelle	ZA?AZ@
zero	bJ)MT>
zero .	Y;8^L=
ziehen	k=8?A<
ziehen wir	bADDDD
zijn	DTS5@X
zimmer	=WAGDa
zinsen	=CbAGO
zo	;P@7aU
zona	ZQA>CP
zonder	=bC?GG
zone	Im-M(<
zone c	BR=DH^
zone ⏎	S]>W=3
zorgverzekeraar	LW@DIT
zorgverzekeraar de	LW@DIT
zou	^9@DA[
zrl ⏎	KNNaNA
zu	[8HRZ9
zu %	A>ACd=
zu .	HYU2>Q
zu berechnen	e=?IKA
zu entrichten	^=49Y=
zu haben	MB<aCM
zu ihren	BBdAD=
zu zahlen	]B5WAA
zum auf	QD[>E@
zum halben	@EABd9
zur	3BRDQb
zurück	,9GJ2l
zurück .	3KOP>a
zwei	TNI5LQ
zwei wochen	aM9>P9
zweite	UR@>DS
zweite halbjahr	WTA?EO
£	~"a[Y"
£ !	:?==bU
£ .	~-:/D6
£ :	l<;?D9
£ a	LMQM_3
£ altogether	cAI@HH
£ and	j(U@E;
£ arriv	S>V[H8
£ as	iFA@K:
£ at	G2_;VM
£ back	9@l?<4
£ behind	h=F@F>
£ between	WGVFD?
£ by	e#KFRH
£ cash	@IAdD>
£ come	71Qa@Z
£ cost	YI;QJO
£ december	dH8MC=
£ deposit	b5I.VU
£ due	RA?d9+
£ each	]KZ4E.
£ fall	aHGFKE
£ fitt	F>8:bS
£ for	h3eCF"
£ from	](JCK^
£ goes	DNc8@J
£ has	d97]?2
£ have	N>=bHC
£ if	E'4>nE
£ in	ALc^D%
£ inc	VEFB[?
£ instead	;RFBV]
£ into	Z9aBB:
£ is	Q8aNII
£ january	gFH5?5
£ left	^CO>H<
£ less	JE^AT?
£ march	fB=FF=
£ more	aa9FD<
£ must	gH<AD>
£ not	=<]8XY
£ of	VWS:A<
£ off	379>p1
£ on	RRMZA(
£ or	[F<@a/
£ over	GL@WJX
£ paid	>5Uf9;
£ per	bV07S9
£ plus	k@E@A:
£ receiv	3;7bEa
£ should	VB]>E<
£ single	MDJ]J@
£ so	eDG;HG
£ this	@U]BFP
£ to	hBKR);
£ total	SE:Q@Y
£ vat	c>HDFE
£ was	A80mLC
£ water	bEIDIA
£ which	GBUaD>
£ will	I)pQ="
£ with	UEOBa:
£ £	k4QN/"
£ ⏎	i2aJF'
ª	P@BWHK
º	ZB65D]
º b	HFG@La
à	UY(K>R
à défaut	cBI@HD
à faire	31Z_>U
à h	W-.K/c
à l'accueil	F_JDG>
à la	dN)'OV
à partir	I>GAXV
à payer	Z.)]3;
à régler	d51UP/
à son	CeGAE<
à votre	TPZT?,
à vous	IPaAH=
à échéance	6Z>RCS
à €	dD*FZ,
änderung	OE>?A_
è	W-<a?L
é	J@MSLa
échéance	5_+e8D
échéance :	]YA=FA
échéance le	5[>SCT
étranger	EaIHJ=
étude	g>E@F>
étude de	g>E@F>
été	='Zi5J
één	XZC@HA
être	X==7a;
ó	AZ_BN;
özdemir	JR[>E<
özdemir ⏎	JR[>E<
último	PfB7A8
über	@XA[DG
über die	A]@9GW
über einkommensteuer	Q?]?A>
über €	=XAb15
übergabe	A_?:]7
übergeben	?FbBHD
übergeben .	?FbBHD
überweisen	M#ba1&
überweisen ihnen	<FbDKG
überweisen sie	p0.Q>0
überweisung	S/dE08
überweisung bis	n>53>>
überweisung erfolgt	=AdBB@
überwiesen	3DjACC
überwiesen .	;JcGKH
€	z"kQM"
€ !	@@?@d@
€ .	p1e%L"
€ a	Y1FS>X
€ and	h>>HB<
€ bitte	m68@>?
€ by	a9M>W5
€ each	^@WJHA
€ en	:<dQ@:
€ for	W:GQ]6
€ from	RU5RU9
€ in	I=dHD@
€ incl	WKHaG8
€ is	X>aAD8
€ ist	Z=2]B?
€ jusqu'au	bFGCED
€ off	L<<?g;
€ par	VC_<D<
€ per	@aO:PC
€ por	eA@>G>
€ pour	]:@W<:
€ pro	Y=<DUM
€ que	H>W]D9
€ si	bDEAFC
€ until	U:?Ga<
€ voor	SARWF@
€ vous	<Bh9C:
€ will	?BcGLG
€ wird	B=h6=;
€ wurde	><<_EY
€ zu	W:VAD=
€ €	n44/6N
€ ⏎	g5UGK"
₹	c+_BS'
₹ ⏎	L=YPW7
⏎	=YFEV]
⏎ !	VMYTO@
⏎ $	bI=Q:@
⏎ %	Q:NNd7
⏎ .	;L3?2z
⏎ :	C99V<g
⏎ ;	IKD?Ha
⏎ a	HOeBDI
⏎ aa	E7[EIT
⏎ aanslag	XB=SDB
⏎ ab	:@R9ZZ
⏎ ablesung	S>Y9C@
⏎ abonnement	dW<8E;
⏎ above	B=IJaT
⏎ abrechnung	A>_S=<
⏎ acces	@XIECX
⏎ account	a4BM:X
⏎ acct	aC=SF7
⏎ activity	aHIWJ@
⏎ actual	GN_@OA
⏎ add	e@@DU@
⏎ addres	I^D7FW
⏎ admin	W@QOF?
⏎ admit	@aEFBE
⏎ admitt	G<D?Ef
⏎ adult	VRC7@Z
⏎ advance	9:c6Da
⏎ after	MYN*OM
⏎ age	HBMLNb
⏎ agre	aAa<@4
⏎ agreement	SVJQ7F
⏎ airport	>HGbIE
⏎ aktenzeichen	LB:cI=
⏎ al	<5B;Am
⏎ all	8TRYJQ
⏎ alle	I5Z:?a
⏎ already	@DaAa7
⏎ also	f^BAI2
⏎ alter	FDEDJa
⏎ am	9V:A]R
⏎ amende	bFGCED
⏎ amount	S:Li6=
⏎ amt	dD?AC:
⏎ an	WVFF2N
⏎ and	U45FKk
⏎ andrea	:aNVOK
⏎ angel	ECMKMa
⏎ anke	G[>36b
⏎ anneli	Z663OZ
⏎ annual	JM2R4c
⏎ anti	HaONO@
⏎ any	3RBVTT
⏎ anyone	V=GD:]
⏎ appel	bIC=HB
⏎ applicant	.FZ;;l
⏎ apply	TaG<Z;
⏎ appointment	EEILa>
⏎ april	a2FVEG
⏎ apt	ZbLEK7
⏎ are	JELKLa
⏎ arrear	R0^Z;-
⏎ arriv	G:aU;C
⏎ arrival	<EG8Ki
⏎ as	L>[LLT
⏎ ask	DY??QR
⏎ assess	XL>NLR
⏎ assignment	CaUAF?
⏎ at	[JK5SK
⏎ attestation	>CZ=E]
⏎ au	O:TQ;T
⏎ aucune	:E^YB<
⏎ ausgestellt	<j<F>9
⏎ auszahlung	+=r79A
⏎ authoris	=ZGDKX
⏎ auto	QQ;XBH
⏎ automatic	XZMEL=
⏎ autopay	YEATA<
⏎ average	CaYD>O
⏎ avis	fJ3'9R
⏎ avoid	=AIG]Z
⏎ award	<XAH=V
⏎ b	Q^@SFC
⏎ back	2RJ5<g
⏎ bag	HM[UK?
⏎ baggage	DFJCHa
⏎ balanc	dMAFK@
⏎ balance	BA<r2B
⏎ bandar	KNNiO<
⏎ bank	Z9HJ?Y
⏎ base	a>=EIN
⏎ based	]YDIO@
⏎ basic	@Pw.A"
⏎ battery	?PGCV[
⏎ be	NO?ZEO
⏎ because	AL_]<8
⏎ before	SK]9@M
⏎ beginn	G?K:>f
⏎ bei	_1T36O
⏎ beitragsnummer	^>6XB6
⏎ beitragsrechnung	bB=>DJ
⏎ benefit	3TXUBO
⏎ berth	_YD<?<
⏎ bescheid	L:f6>5
⏎ best	7^S<ES
⏎ beste	aZ1FFH
⏎ betrag	4>9fV<
⏎ betreft	HH@ADa
⏎ betriebskostenabrechnung	WAV?H>
⏎ between	MRP<>X
⏎ bh	GAKFMd
⏎ bic	@HHGLa
⏎ big	O[EIW8
⏎ bill	cCFLA?
⏎ bird	F@YY@P
⏎ bis	ND=Ra;
⏎ bitte	TC"M'f
⏎ bo	I>JPKa
⏎ boat	F<AYa@
⏎ bond	98[BDb
⏎ bonjour	:UbE-K
⏎ bonne	?@VAYM
⏎ book	AYDJg1
⏎ borrower	P<B[FN
⏎ both	LKa=DL
⏎ bought	;k235S
⏎ box	U9S0VN
⏎ bpay	_LI@LI
⏎ branch	A5[YSG
⏎ bremen	CJBCGa
⏎ bring	D?BPPa
⏎ brother	i@?7=M
⏎ bst	MNOaN=
⏎ building	BcCHI@
⏎ busines	KR@KLZ
⏎ buy	7RR?[P
⏎ by	NHHK/b
⏎ calendar	aJBBJ<
⏎ call	BO=6aT
⏎ calle	MBC@ZT
⏎ camp	UCFZK>
⏎ can	_DW34P
⏎ can't	J6X=9Z
⏎ canada	?BaHKU
⏎ cancel	9XHQY>
⏎ cancell	W=A^F<
⏎ candidate	JR@EBY
⏎ capacity	HAJLLa
⏎ capital	MB4ZEV
⏎ car	N]:^;4
⏎ card	Pc2^.8
⏎ cardholder	B[AYJ>
⏎ care	cPC=I<
⏎ cargo	hE@=G9
⏎ carry	:U??aO
⏎ cars	GGLLBa
⏎ cas	MMObNC
⏎ case	:REV5a
⏎ cash	7BCjDX
⏎ cashier	>JJoL@
⏎ category	IaLIH>
⏎ ce	bTA9FI
⏎ censu	dAEFKB
⏎ centre	AX@=DT
⏎ certificat	?YBBDT
⏎ certificate	#a.EKa
⏎ cgst	OFH?L^
⏎ chambre	KA@YBV
⏎ chang	>V=[DS
⏎ change	KCFgGJ
⏎ charg	EAaO:K
⏎ charge	W7K[?A
⏎ chargeable	OKH[N>
⏎ chassi	GbLCM?
⏎ check	@2bN;Y
⏎ cheer	=JTUUK
⏎ chequ	XCW:AP
⏎ cheque	X?Y?@D
⏎ cher	_Q4O6>
⏎ chera	KNNaOE
⏎ chief	Y;GDJa
⏎ child	Q@DCF[
⏎ chiropody	aHGCHE
⏎ chère	9cEU@:
⏎ ciao	HN?b<6
⏎ cif	:LJ@Mf
⏎ city	;XFWHI
⏎ claim	B;b?TM
⏎ claimant	HHZ?LR
⏎ clas	7fSDS3
⏎ clear	i?@>G>
⏎ clearview	Y>IIXN
⏎ client	K3J43l
⏎ clos	M6CFSa
⏎ co	IYWOE?
⏎ coach	S59a=G
⏎ code	749QhI
⏎ cognome	>TZ@JM
⏎ col	bVCGE8
⏎ cold	VVNUM>
⏎ collect	SAL^94
⏎ come	AGEdVB
⏎ commission	8TdB<@
⏎ compensation	AFaCKH
⏎ complet	CcKH@;
⏎ con	aFEHGF
⏎ conference	=CRVHW
⏎ confirmation	:;D:?n
⏎ congratulation	D=YY:R
⏎ consideration	>:FGKh
⏎ consommation	eD>:GC
⏎ consumer	fH>8GF
⏎ contact	AO@aHV
⏎ content	6aPCFT
⏎ continu	EVJ[Y=
⏎ contract	M_X19D
⏎ contrat	C_=QEI
⏎ contribution	aI6;=T
⏎ copy	4O?QGd
⏎ cost	VXKW69
⏎ could	dT8:J6
⏎ council	;;:eDa
⏎ coupon	8.@Gm5
⏎ course	<VDEEV
⏎ cover	QR8W6K
⏎ coverage	ThEFJ0
⏎ credit	.2ma:B
⏎ crown	[E>SL@
⏎ customer	O1T=9d
⏎ cut	:A?W^=
⏎ d	A_H:=V
⏎ da	iN79C5
⏎ dagteken	W=OS?<
⏎ daily	gHC=IB
⏎ danach	bV9D:>
⏎ das	9Ce[7C
⏎ data	RU==HT
⏎ date	3KLL>q
⏎ dated	F8:;Hm
⏎ datum	QXBG;R
⏎ day	DCFO?b
⏎ days	PeC@H;
⏎ dd	FaIKKG
⏎ de	IS8S)Y
⏎ deal	FCFCa?
⏎ death	?FYII[
⏎ debit	g=19AU
⏎ debtor	J?@bG>
⏎ dec	M.KU&a
⏎ december	Y:_GC;
⏎ decision	7DLTBc
⏎ declan	Z]<:9G
⏎ declaration	IcNMN>
⏎ deductible	9_X>FK
⏎ default	eIA:H?
⏎ defendant	ZC8ZFF
⏎ dein	O8SXC=
⏎ del	W<X=W9
⏎ delinquent	hD:@=E
⏎ deliver	W:6_M8
⏎ delivery	_<JI6R
⏎ demand	<AKRNa
⏎ den	VTN7DK
⏎ departure	BBGBJc
⏎ deposit	]?RGFJ
⏎ der	a2NO(R
⏎ desc	LOOaNC
⏎ device	VD[@CF
⏎ dhr	R>WCEO
⏎ didn't	>?^;<[
⏎ die	K7T]BM
⏎ dies	:TATYQ
⏎ diese	3AZ[DH
⏎ diesel	aJ<SJ>
⏎ dinner	6cL;:P
⏎ direct	H9Z[A<
⏎ director	>IEHIc
⏎ disconnection	cLJ>NC
⏎ discount	bNCBTB
⏎ dividend	=?aBIU
⏎ dl	IgLRJ5
⏎ do	7LL^MN
⏎ dob	?_GCFM
⏎ doctor	YOC?KQ
⏎ document	:ZDCJZ
⏎ doe	LaNLN@
⏎ dogs	UH?WW@
⏎ domain	KIN>K]
⏎ don't	TOW3AL
⏎ door	59?GcW
⏎ dossier	TAF[C@
⏎ double	L9?B[Y
⏎ dr	[OP+@Q
⏎ draft	aCQ;@<
⏎ driv	@cJEI?
⏎ drive	><]=A_
⏎ driver	YMMN6H
⏎ drop	RK3S>U
⏎ due	Z%HZ(H
⏎ dues	HA<dB;
⏎ during	aCLHN<
⏎ duty	aVCQ@6
⏎ e	E:EL[]
⏎ ea	EbGGHG
⏎ each	3LaQDU
⏎ early	9B>AeL
⏎ earn	CaSRA6
⏎ earning	0=n=DH
⏎ effective	6eBO?F
⏎ eft	W?[MF7
⏎ eight	X?AFMR
⏎ ein	Ra>FF>
⏎ einlösbar	8i38H<
⏎ el	XGQH6M
⏎ electoral	CEDAJd
⏎ electricity	WNP,?T
⏎ email	XJI@LX
⏎ emergency	gQ<5@G
⏎ emil	bDGGHB
⏎ employee	78l9?P
⏎ employer	0NFM@f
⏎ employment	:NYGIU
⏎ en	Y.23WY
⏎ enclos	?EXIIY
⏎ end	OO:8<b
⏎ ending	8V@>Id
⏎ ends	9S@=d4
⏎ energy	a=N1IY
⏎ engine	][EAH;
⏎ engineer	GZ=MEP
⏎ english	B>GGJd
⏎ enjoy	SNX6<T
⏎ enter	7a>WSB
⏎ entitlement	:UBFAX
⏎ entity	aBGNN@
⏎ er	V80W?Z
⏎ es	Q3E>;h
⏎ estate	[>Z:CB
⏎ estimada	RVEV7:
⏎ estimado	8WXPUB
⏎ estimat	LLY>BR
⏎ estimate	aN@ILG
⏎ eur	a@P<E?
⏎ euro	R@ABLa
⏎ ex	>LWRNU
⏎ exam	b<@I8O
⏎ exces	GQ]DF?
⏎ exchange	@RCT[;
⏎ exclud	JIE>_V
⏎ exigible	aJE@IF
⏎ exp	4a98Z8
⏎ expect	14i;=W
⏎ expir	Cj4-X%
⏎ expiration	HeNMM6
⏎ expiry	Bo?1<=
⏎ extension	EcEED?
⏎ extra	b83=>_
⏎ f	EBLGFc
⏎ fa	@@JGKb
⏎ facebook	ONN^N@
⏎ factura	FC?[DT
⏎ facture	[1/Y5>
⏎ factuur	C;6i==
⏎ fahrzeug	:hBAB:
⏎ failure	ZCC=ZH
⏎ fair	?UJEKX
⏎ fall	K4WS:X
⏎ famili	WHXCF?
⏎ family	K_FR/K
⏎ fancy	ZAHQV>
⏎ fare	=08e9X
⏎ father's	F5KUKf
⏎ fax	DJKGMb
⏎ fay	FbKML;
⏎ fd	<RPVHP
⏎ feb	hF04LP
⏎ february	j9D=2P
⏎ fecha	RED<:^
⏎ fed	CIaLNC
⏎ federal	?=MFLf
⏎ fee	a.Dd-0
⏎ fees	[B4U?R
⏎ festgesetzt	WAVBF@
⏎ field	^C><GW
⏎ file	?aTAFO
⏎ filing	aGAFKG
⏎ fill	@PEEG_
⏎ fin	AeD@A:
⏎ final	a4QTU*
⏎ financial	YAV>CC
⏎ fine	e-0b8%
⏎ finish	?[IISL
⏎ first	W(QF[R
⏎ five	?]WFCA
⏎ fixed	L]=FIJ
⏎ flat	WTDPT@
⏎ flight	8I[:>^
⏎ food	NOQT<O
⏎ for	4O=_Na
⏎ form	KFQK@Z
⏎ four	bRA@=9
⏎ frau	UO/7Ca
⏎ free	599;t=
⏎ fri	NACX?T
⏎ friday	=JCFFd
⏎ friend	O=@AZU
⏎ from	2MOS8g
⏎ front	aM?6?Q
⏎ full	M7<S[I
⏎ fully	NBI>F_
⏎ fund	H[V/:L
⏎ further	:3ZaCR
⏎ fällig	f8-Q;3
⏎ für	U.Y*,[
⏎ g'day	5a=OOP
⏎ garage	RBF^J>
⏎ gardenia	MNN;Od
⏎ gas	YX<?RE
⏎ gaz	O=HUHZ
⏎ geachte	ZJMM1L
⏎ gebühr	fB==>?
⏎ gebührenbescheid	aG@DDC
⏎ gegen	Q@SDa7
⏎ geht	gD<=K?
⏎ gentile	IN9R?W
⏎ gesamt	fB;=?H
⏎ get	W6:U^=
⏎ gift	9gLW0.
⏎ give	3e=FFU
⏎ given	:gDD@J
⏎ going	DaUHB=
⏎ good	4hPHJ7
⏎ granite	W^CGG?
⏎ grant	+[g3Y%
⏎ grave	[]@AE;
⏎ groet	:_[?C8
⏎ groetj	[45<<a
⏎ gros	IBc0>K
⏎ ground	d>?IHO
⏎ gst	QJHjK=
⏎ gstin	LNG=K^
⏎ guest	P@=YHO
⏎ gute	=R>Y?U
⏎ guten	JTON8P
⏎ guthaben	4Am;G@
⏎ gutschrift	><d@@B
⏎ gültig	2q56I2
⏎ h	a<C@GZ
⏎ hairdresser	]BA<BU
⏎ half	e;R1S6
⏎ hallo	OcZ,0'
⏎ happy	4[6d7V
⏎ has	C?IIIg
⏎ hausratversicherung	AZC:JU
⏎ have	>=AHVi
⏎ he's	c=;>BQ
⏎ head	@XDEH]
⏎ health	R:CDFb
⏎ hear	E?>MGd
⏎ heat	fHDGK=
⏎ hecho	aEDEGF
⏎ held	=SDID_
⏎ hello	ROFY%K
⏎ help	aIGDCK
⏎ here's	S@=A]O
⏎ herr	LPa:7K
⏎ herzlich	<BJAId
⏎ herzliche	P@D[IJ
⏎ het	97k3BL
⏎ hey	VV>KO4
⏎ hi	aCIT8F
⏎ hiermit	7W:[DK
⏎ high	EALLJb
⏎ hire	mA?>A6
⏎ hiya	Y[>@D9
⏎ hola	,[2[NC
⏎ hold	S?SY@6
⏎ holder	BsV51#
⏎ holiday	P@^;<R
⏎ home	K6;Y>]
⏎ hon	[<?@E[
⏎ hour	EURI<U
⏎ hous	O@iCK8
⏎ house	X@SRFD
⏎ household	]IU>HB
⏎ how	UXETW;
⏎ hr	MTd1B;
⏎ hurry	>?<BeA
⏎ i	ZPAH;T
⏎ i'll	WD]<@9
⏎ i'm	aM=39T
⏎ i've	aT@CG>
⏎ iban	];72A[
⏎ ich	_77VAD
⏎ if	WTS"8^
⏎ ignore	PE>^G8
⏎ ihnen	_C@@HJ
⏎ ihr	@ZOH%V
⏎ ihre	KZP=4P
⏎ il	GiPE4;
⏎ im	5]7XBL
⏎ immediately	OBGE_@
⏎ importe	W8NY=C
⏎ importo	H?VZ@?
⏎ inclusive	MMNaOF
⏎ increase	>JdFG=
⏎ ine	<Q>6Ad
⏎ inspect	FV;?AZ
⏎ inspector	DAFJIb
⏎ install	LNH=ZR
⏎ instalment	|.(38B
⏎ instruction	@VAJGX
⏎ instrument	O>LJM]
⏎ insur	8qH58>
⏎ interest	cAU"9V
⏎ internet	[LH?LO
⏎ interview	U@IWGK
⏎ inv	LC7o?/
⏎ invoice	c@7X<E
⏎ iron	=LG]CR
⏎ is	H6WHT]
⏎ issu	Rb.IL?
⏎ issue	UaGGJ3
⏎ it	LAiDJE
⏎ it'll	<Za<><
⏎ it's	G7BN[a
⏎ iva	5DD[Da
⏎ j	YRXSI9
⏎ jalan	BIJaIM
⏎ jan	X"GBEb
⏎ january	JKW?HU
⏎ je	/^VM-K
⏎ job	_NIK3L
⏎ join	<?Z?fD
⏎ jul	=D_AF[
⏎ july	]QW;J@
⏎ jun	UA[;FK
⏎ june	Q5?UGa
⏎ juror	:?SEFf
⏎ just	Ta7N>K
⏎ k	6QSSJW
⏎ keep	;GQCQd
⏎ kennzeichen	_>=?FT
⏎ keys	RYDVK?
⏎ kia	DJIIa7
⏎ kiara	>WEYJO
⏎ kind	7LBTEa
⏎ kindly	h.BM9I
⏎ kitchen	PXCZG=
⏎ kl	5LFVIa
⏎ kowalchuk	FV[GF>
⏎ ksh	aG7X?8
⏎ kuala	GKLcMG
⏎ kundennummer	LV@?FW
⏎ kw	?FMIaV
⏎ kwh	RDTBY?
⏎ kündigung	>ZEGCW
⏎ la	:ISG=d
⏎ lake	ANOMOa
⏎ lancaster	?G<?Mi
⏎ land	FS?YJM
⏎ landlord's	<^CJIT
⏎ laps	AbJJI>
⏎ laptop	PVBA]8
⏎ large	<DHLR^
⏎ las	W827>e
⏎ last	Fa9AYK
⏎ late	W95aGM
⏎ le	FOZA"Y
⏎ learn	8@EGbQ
⏎ lease	]cCAA3
⏎ leav	N8>7Vc
⏎ leave	ZFS46U
⏎ leclerc	YNE:GX
⏎ left	S^2a;*
⏎ les	c?96X5
⏎ less	i?GP6-
⏎ let	/M=a9a
⏎ letter	T@99?f
⏎ letzte	aY@>D<
⏎ levy	cDBUA5
⏎ licence	Uc5L-:
⏎ liebe	aR1B0O
⏎ lieber	-c_T:0
⏎ life	FV@BJa
⏎ lift	^7C9>^
⏎ line	O:CIBa
⏎ lis	^FLUH<
⏎ litr	KFBHa>
⏎ lo	>TD4G^
⏎ loan	MTJX;F
⏎ local	YGKKZ>
⏎ location	?YNGKS
⏎ lost	bGICME
⏎ love	XK:SQH
⏎ lovely	TH?XKO
⏎ loyer	VD@VDA
⏎ m	QTN;W?
⏎ madame	_LDC.R
⏎ madrid	?Q<:Bb
⏎ maharashtra	KAMKMa
⏎ mail	MS[7IF
⏎ main	]Z;8CM
⏎ maintenance	Z;=<H[
⏎ manager	<LDTK]
⏎ many	JD@a>U
⏎ march	UQL>>R
⏎ marcu	O>F@Bb
⏎ margaret	_R5P87
⏎ market	?cIFGF
⏎ martha	<LL]IR
⏎ material	HHEY<S
⏎ math	DADEUa
⏎ matrícula	XB@B[>
⏎ maturity	7bOBBE
⏎ max	W?GHL[
⏎ may	XQ7aC@
⏎ mc	ILMaNC
⏎ me	a?BCHO
⏎ medical	IZ7PET
⏎ medicine	B>FYF[
⏎ meet	Z@T?=G
⏎ member	EPb59Q
⏎ membership	[f=22;
⏎ menu	cFAEBH
⏎ merci	B>[EPV
⏎ met	;[CCHU
⏎ meter	f<Z*?C
⏎ michael	_PPGK>
⏎ mid	=GJUJc
⏎ mieter	S>T<FT
⏎ mile	HaJJL=
⏎ mileage	KXX@LH
⏎ min	bFD=T>
⏎ minimum	lJ3GB-
⏎ miss	P46a>R
⏎ mit	3jCDM@
⏎ mme	NUSSD;
⏎ mo	@^KLMP
⏎ mobile	IC?BIf
⏎ mode	>VMcL6
⏎ model	:RECWS
⏎ mokoena	LH@AEa
⏎ mon	[<<T;U
⏎ money	^EMI<L
⏎ monsieur	Ba:W?J
⏎ montant	Y/GL4P
⏎ month	aVM8N<
⏎ monthly	aPE33W
⏎ mortgage	?V9M9^
⏎ morwenna	RHSTM?
⏎ mot	cGGAAL
⏎ mother	KAMLNa
⏎ mother's	P7HM[X
⏎ motor	>pJ>J4
⏎ mountain	aKNFNF
⏎ move	25T>Jf
⏎ mr	ERR2Ma
⏎ mrs	eMQ@>B
⏎ ms	KU:R4W
⏎ municipal	cZMGO9
⏎ must	G_AIV3
⏎ mwst	aET>A?
⏎ my	a2AG=a
⏎ n	>eHQKG
⏎ nach	d;O9>?
⏎ nachzahlung	]B=TDB
⏎ name	-u=F-Q
⏎ named	@PFFGY
⏎ nationality	HfJIK8
⏎ nature	Y@JGNW
⏎ nd	gB8<BP
⏎ need	dGFA?I
⏎ net	E3x=5-
⏎ nett	CHV]K?
⏎ netto	26p7?7
⏎ neuer	7<WPAX
⏎ new	U"<UFg
⏎ next	I3SN;]
⏎ ni	F@NNMc
⏎ night	M2N5XY
⏎ no	)JGcGd
⏎ nobody	VaEEG>
⏎ noch	Va=G<B
⏎ nom	O^FC@D
⏎ nombre	H@IHL_
⏎ nomination	ADDFFg
⏎ nominee	:aDEKO
⏎ none	7V@_BP
⏎ noreen	OaLHK@
⏎ normal	D;I?Sa
⏎ north	A<GFBe
⏎ nos	7WXM;R
⏎ not	RVD#^A
⏎ note	k?<3NK
⏎ noth	535iJZ
⏎ notic	cAFIKE
⏎ notice	WHBV8P
⏎ notre	GXBaA=
⏎ nous	3<^_>P
⏎ nov	B;+ULc
⏎ november	T6a;?O
⏎ nur	979Ci;
⏎ nächste	4G43:g
⏎ o	<MGLF_
⏎ ob	ADICJc
⏎ objection	eKE=MC
⏎ objet	bCHDID
⏎ october	CLMMMa
⏎ oe	>BFcDR
⏎ of	SKEK5]
⏎ off	;X>X9]
⏎ offence	d=>LHJ
⏎ offer	+,15uC
⏎ office	T:=<Bh
⏎ ohne	Ya5899
⏎ old	H)WFEf
⏎ on	i>F,QJ
⏎ one	_U5EKE
⏎ online	]WKVC=
⏎ only	e959Y9
⏎ op	I-,HUd
⏎ open	=G=@Kl
⏎ operat	^RKKJ<
⏎ option	g<GCCE
⏎ or	U?@;A_
⏎ order	6D_He<
⏎ ordinary	@@_CRM
⏎ otherwise	WYFGF@
⏎ our	V7@:eQ
⏎ out	S25]9Q
⏎ outstand	G9[a?,
⏎ outward	B]?2<_
⏎ over	RA@Ca:
⏎ overdue	XE=ZF6
⏎ overpaid	UGVCH@
⏎ overtime	7@_EGQ
⏎ owe	Z@JKKU
⏎ owed	ZIR@GG
⏎ owing	@AKaDN
⏎ owner	N_4a?-
⏎ p	EQY>>Y
⏎ paciente	T8;Q?[
⏎ pack	]W;C=H
⏎ page	CFI:Dd
⏎ pague	eD=8Y:
⏎ paid	"CS~'D
⏎ pan	T?JPHX
⏎ paper	?JCBEa
⏎ para	a;75[=
⏎ parcel	K@WLBV
⏎ parent	H:@XC^
⏎ parish	<AIJZ[
⏎ park	L?4ZP[
⏎ part	T8V7@]
⏎ party	]GKTC@
⏎ passenger	T><G<]
⏎ passeport	F7IAJl
⏎ passport	Ga7,8]
⏎ passé	LV:8VO
⏎ past	^;;<BV
⏎ patient	NM6HF]
⏎ patient's	L>MLN^
⏎ pay	r*Y"CC
⏎ payable	a.m1*,
⏎ paye	CGaGI@
⏎ payment	T1fX65
⏎ payout	<FdEB<
⏎ payslip	@CgFH:
⏎ penalty	SM4X>M
⏎ pensioner	LCa8;S
⏎ per	9?ScBF
⏎ period	G]7FMZ
⏎ periodo	M,VZ3E
⏎ permission	Z^GJL:
⏎ permit	SkM88)
⏎ personal	T[BSC;
⏎ petal	ELMnJ6
⏎ peter	=AJACd
⏎ phone	KFEFJa
⏎ photo	Xb<9@A
⏎ pick	;>_WQ<
⏎ plac	V=EI_;
⏎ place	I@HIJe
⏎ plan	ZKOE>N
⏎ plate	]W>F9?
⏎ plazo	I==a?@
⏎ please	[?DM:V
⏎ plot	FXGa;E
⏎ pm	YPHVM?
⏎ pnr	A=B>Hf
⏎ po	fU?EKC
⏎ point	KLNfO=
⏎ policy	Dj@H<>
⏎ policyholder	Gd>??G
⏎ poll	AFILKa
⏎ pool	NE@aCK
⏎ pop	V=Z>8a
⏎ por	6X>?aT
⏎ porto	Z<F@D[
⏎ pos	;VHaHJ
⏎ position	I>QLLb
⏎ pour	4G?HeM
⏎ premis	;gAFID
⏎ premium	k?0UB?
⏎ prepaid	B]6W@;
⏎ previou	l@P=GD
⏎ pric	??EDe>
⏎ price	<&PEdV
⏎ principal	dP15=N
⏎ print	AOGaQD
⏎ private	@_OCKF
⏎ pro	aEBJGB
⏎ probate	;MdHNK
⏎ process	MaZBH:
⏎ prochaine	WGD<FX
⏎ product	5a:NBW
⏎ promoción	;;<@h;
⏎ promotion	BEIJ^@
⏎ proof	W<CE@a
⏎ property	TTT9?L
⏎ proprietor	BaKELJ
⏎ protect	=]EACQ
⏎ protection	AZDCY?
⏎ provider	@NX@LU
⏎ provision	aHKBLK
⏎ próxima	LYEXH;
⏎ pt	ECK?Md
⏎ purchas	O_BYD3
⏎ put	;QBaFT
⏎ póliza	T]<L>6
⏎ q	AFHJIa
⏎ quarter	m@=5@:
⏎ quarterly	BC^YJ=
⏎ queri	cAFCJ;
⏎ quick	c@IGGB
⏎ quotation	6;GBj>
⏎ quote	@DWBc4
⏎ r	Q0_W;?
⏎ rate	S^^J8#
⏎ rating	V^NLJ>
⏎ ray	QOd.8/
⏎ raymond	@^LLMG
⏎ re	XaGZ2-
⏎ reach	9BW^ES
⏎ read	[E7F6a
⏎ ready	Z79^6/
⏎ real	SE<ICa
⏎ reason	O]=RDO
⏎ rebate	3A^[FC
⏎ receipt	C2Io5>
⏎ receiv	"3Eu9O
⏎ rechnung	a1(]/3
⏎ rechnungsbetrag	cGC<AG
⏎ recibo	1@UaAR
⏎ recipient	DaAD?E
⏎ record	>EcCKF
⏎ red	^EKVK?
⏎ redeem	;Z9>_>
⏎ ref	>HKaPL
⏎ reference	UHH[V3
⏎ refill	@[>^D8
⏎ refund	"7z09M
⏎ refuse	eJF:L>
⏎ reg	XPWK<<
⏎ regard	Pb[@@0
⏎ register	2eP6<U
⏎ registration	Wa?1<F
⏎ regular	@HbKNC
⏎ rehearsal	=BIHAe
⏎ reimbursement	?UaEKJ
⏎ relevé	T<NK@V
⏎ relief	=E[^KA
⏎ remain	2]BbB5
⏎ remark	FeIBDI
⏎ remember	M_JLD@
⏎ remittance	6Ea>Ha
⏎ renew	Cr@78'
⏎ renewal	SV2Q8H
⏎ rent	_JDU5>
⏎ repa	hBD7GA
⏎ repair	PGC@UV
⏎ repayment	VXLAC?
⏎ replace	gBI>I>
⏎ replacement	UL2T<V
⏎ reply	>?;;dW
⏎ report	?+5T0l
⏎ request	4CZ@Bc
⏎ reservation	cFE<FH
⏎ reserve	KBBU^<
⏎ resident	Sh>;4D
⏎ respect	XPV7I=
⏎ reste	O8.b>6
⏎ restmüll	Q@DDA]
⏎ result	DNL;M^
⏎ retailer	A>ED^Y
⏎ retainer	[E<TG=
⏎ retirement	>D>ELd
⏎ return	AHGDJe
⏎ rev	N>E[HV
⏎ review	:NFFFb
⏎ ridgefield	E]K<Na
⏎ right	NW@A<T
⏎ ring	@H>FX[
⏎ rn	UUIYI?
⏎ road	;NATHa
⏎ roll	b:BARE
⏎ roof	V?C<A]
⏎ room	CS9Q8[
⏎ round	JKIeHF
⏎ route	Z:><^F
⏎ rue	JBB>[V
⏎ runs	<ODASX
⏎ rupe	<FSUKW
⏎ safe	GVCaI6
⏎ salary	57gBDP
⏎ saldo	I:a>?A
⏎ sale	>4eKY@
⏎ same	ID@ZGX
⏎ sample	QaHCF?
⏎ sans	:YGAa>
⏎ sat	><AU[R
⏎ saturday	4:GVS[
⏎ sauf	bEK@JB
⏎ saving	Ea;JNY
⏎ scan	A^GFQ>
⏎ schade	9a?GFQ
⏎ schaden	O7d8I:
⏎ schedul	YOZ@C9
⏎ school	X8=a@J
⏎ se	7;cE8]
⏎ season	S_AQ>6
⏎ seat	SSP6Z>
⏎ second	l;H@1?
⏎ secretary	dEBEL>
⏎ section	?ZKPMO
⏎ security	G[a8=F
⏎ see	23Ja]W
⏎ seen	ZYJJJ>
⏎ sehr	ILNV+R
⏎ selangor	INMdNA
⏎ self	JEP>L^
⏎ send	Q2X4IV
⏎ senior	NJU;VO
⏎ sep	_UK>LD
⏎ serial	Dr@:5+
⏎ serv	YUE]H6
⏎ servic	IPA3Ha
⏎ service	Ua=T<=
⏎ session	D<X>Aa
⏎ settle	hD?CA?
⏎ settlement	]?R9<I
⏎ sewerage	aMJCMC
⏎ sex	<JD@Ac
⏎ shall	>bLMJD
⏎ shar	6:a<B]
⏎ ship	]GI>JM
⏎ shipp	LVI@FX
⏎ shoe	A@JXK[
⏎ shop	;XDFA[
⏎ should	KNVF;U
⏎ show	<IH3dP
⏎ si	Ta35>Q
⏎ sibl	hJC=GA
⏎ sie	>_VKW5
⏎ sign	&I1:Or
⏎ signature	@DFTC^
⏎ simon	;]ASGV
⏎ sincerely	;SEDIa
⏎ single	RaIWJ8
⏎ sink	eGIEL=
⏎ sir	HhDHG5
⏎ sister	HA;f>F
⏎ site	IFPF<^
⏎ six	d;@7LP
⏎ so	GA^]?5
⏎ sold	;BPFOa
⏎ solde	F6[O=T
⏎ somme	hHG9G?
⏎ son	9P<TFa
⏎ sorry	B,^R6Z
⏎ special	@GKZZ8
⏎ specimen	CSJ@HZ
⏎ spend	5e?3Y0
⏎ spring	a4O3RD
⏎ sr	ILLeMB
⏎ st	V>TD?S
⏎ staff	;YX[G<
⏎ stamp	aEO.?Z
⏎ stand	bPA8AM
⏎ start	"e?*f=
⏎ statement	[*LH<Y
⏎ station	>]JGJN
⏎ stationnement	OCE]B@
⏎ statu	.TThF4
⏎ stay	BaTQF1
⏎ steve	ZF[DA@
⏎ sticker	aFGMLE
⏎ still	W65a88
⏎ stop	^:T?AN
⏎ street	:DGCDj
⏎ strip	=?EB[[
⏎ struggl	cDGHGC
⏎ student	^FITJ5
⏎ su	HbaI6(
⏎ sub	1aC[IO
⏎ subject	L2OHYX
⏎ submission	@N]?CR
⏎ subs	_AGVD<
⏎ subscription	gA81;P
⏎ subtotal	j=EMDD
⏎ suite	V8a8CG
⏎ sum	RZ:T8D
⏎ summe	^BSA>=
⏎ sun	B;CTaK
⏎ sunday	R@F^P=
⏎ supplementary	_:T@I:
⏎ support	[aKGI6
⏎ surgery	@ELDLd
⏎ survey	EEICDd
⏎ swap	@CA?Lb
⏎ t	LP=a?K
⏎ ta	XU>U94
⏎ table	XGJfJ7
⏎ tag	=_E?V<
⏎ take	O[EU5C
⏎ taken	FS=^=M
⏎ talk	;aEJDQ
⏎ taman	KMNiN<
⏎ tax	Q;O_EK
⏎ taxable	<IZEL[
⏎ taxe	h;T.PA
⏎ taxpayer	h7NPF9
⏎ tds	<EaCHP
⏎ te	kZ6/8=
⏎ tea	H>Fa=[
⏎ tel	?EIiJO
⏎ telephone	>GLPOc
⏎ tell	5a[A:U
⏎ ten	aZ@L<9
⏎ tenant	GaNFEF
⏎ tender	DMFfI>
⏎ test	<W?B?[
⏎ text	<AZ@aN
⏎ th	SG<>VV
⏎ thandi	aKB>R<
⏎ thank	ADSeAI
⏎ that	O:3e?<
⏎ that's	U9_PE<
⏎ the	QQWD>S
⏎ then	YH7JVH
⏎ there	=HbV8K
⏎ there's	]RSE;;
⏎ thereafter	aBECKG
⏎ these	1BWJ<f
⏎ they	9hH;>:
⏎ this	+L3]Km
⏎ three	SE7<ZT
⏎ thursday	_SE@D<
⏎ ti	DVG9IW
⏎ ticket	)VR[W=
⏎ tie	bIDCEJ
⏎ time	I^YF=H
⏎ tip	K>BW>Y
⏎ title	;8E?Hm
⏎ titular	YZ67@N
⏎ to	XVL@;L
⏎ token	<AAaNP
⏎ toll	Q<NQAT
⏎ top	Q3;a5Q
⏎ tot	QU8Q=P
⏎ totaal	ND9]AA
⏎ total	a<Ea@N
⏎ totale	N79[HI
⏎ tow	dDEI=>
⏎ town	1M^B<Z
⏎ trade	;XA?XU
⏎ transaction	F@@QKb
⏎ transfer	B=UVLX
⏎ transport	WOAaC.
⏎ travel	DO^?X>
⏎ treat	@>E@Ta
⏎ trial	HSA>PW
⏎ tu	S]5;?P
⏎ tuition	Y41^AH
⏎ tv	U@EEF^
⏎ tva	]@=:CT
⏎ twelve	>FFIeB
⏎ two	eG=K=L
⏎ type	:b>JRE
⏎ u	>)]KHa
⏎ uiterste	WA>X@D
⏎ un	'J]J5_
⏎ under	AFVS=]
⏎ underwritten	FaNLO@
⏎ une	FCEB9b
⏎ unique	GDKHKb
⏎ unles	gO?8F@
⏎ until	5LIG[V
⏎ up	Z?AHST
⏎ upload	JED?VY
⏎ upon	>]IINU
⏎ usa	G3A??e
⏎ usage	fWG9H;
⏎ use	FQ59]P
⏎ user	aHNZN<
⏎ uw	OXHC.N
⏎ vaccine	E;KJHb
⏎ valable	<e=:[4
⏎ valid	"["MaB
⏎ validity	I_IGK@
⏎ valuation	c7T:D=
⏎ value	5N^=AZ
⏎ van	?X?Ea:
⏎ vat	Z@>=B[
⏎ vehicle	<s2K6<
⏎ versicherungsnummer	W=]9E<
⏎ vessel	JWAaA:
⏎ vet	@QGCA_
⏎ veuillez	TJ[9BI
⏎ vi	EIKCJb
⏎ via	HH[RL@
⏎ vin	6YE7Fa
⏎ virement	9@j5><
⏎ visa	.^;j=E
⏎ void	5aK7S8
⏎ vom	HD>;aX
⏎ voor	_W=>B;
⏎ vos	;ZTHJQ
⏎ votre	0jYP9?
⏎ voucher	=[D;NR
⏎ vous	YIJU/F
⏎ vroom	FNZWK=
⏎ want	CV:=d/
⏎ ward	<=L;Jc
⏎ warmly	WAD>XS
⏎ was	H@2f>I
⏎ washington	>DMLNg
⏎ water	Z-*RF^
⏎ we	R6ZV2W
⏎ we'd	S:N0H]
⏎ we'll	H(aO"c
⏎ we've	H?UZIS
⏎ wear	=AGHGc
⏎ wedd	ca=<;8
⏎ week	dDAENH
⏎ weekend	>aIHR?
⏎ weekly	N>c;FB
⏎ wegen	:Z<CC]
⏎ welcome	?@^FRS
⏎ wer	a<AFIN
⏎ what	DLbF;M
⏎ when	:^aL6F
⏎ where	QIEBHa
⏎ white	JYM^H>
⏎ who	@HL>Eh
⏎ wie	5R?_DP
⏎ wij	Q:NZ<8
⏎ wilt	OaAJJ<
⏎ window	?AFVZM
⏎ winter	P20UaI
⏎ wir	D@O[+Y
⏎ with	S3MdU?
⏎ withdrawal	W=:=Ed
⏎ without	aD?DIQ
⏎ work	E==B=k
⏎ worker	<bU:BE
⏎ written	ZXGGL>
⏎ www	ODKBMa
⏎ x	J3Ua<R
⏎ y	<6XBC^
⏎ you	ZFQW9I
⏎ you'd	VH]9IE
⏎ you'll	@EdH0S
⏎ you're	ZAQG8V
⏎ you've	>aNM=I
⏎ your	QYXL"P
⏎ ytd	CKcLN@
⏎ zahlbar	a1XAB1
⏎ zeitraum	Y@JRC9
⏎ zrl	KNNdN>
⏎ zu	H?TVCQ
⏎ zum	RE>AA[
⏎ £	r"G[D"
⏎ à	bYC"F=
⏎ échéance	P]:UA4
⏎ €	W"YLOJ
⏎ ⏎	G:@P7|
令和	A1432i`,
};
