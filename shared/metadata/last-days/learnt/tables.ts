// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [[1.055,0.413,-0.023,-0.109,0.007,0.891,-0.005,-0.03,0.11,0.115,0.095,0.373,0.09,0.031,-0.255,0.773,-0.01,-0.266,0.11,-0.044,-0.11,0.089,-0.133,-0.018,0.142,0.034,-0.271,0.295,-0.147,0.218,0.618,0.904,-0.002,-0.042,0.41,-0.258,0.529,0.029,-0.356],[0.84,-0.076,0.478,-0.016,-0.016,-0.09,0.632,0.036,0.014,0.13,-0.081,-0.2,0.489,0.009,-0.145,0.007,0.21,0.124,-0.277,0.011,0.591,-0.087,-0.213,0.091,0.056,0.089,0.806,0.021,0.065,0.16,0.624,-0.027,0.605,-0.116,-0.246,-0.728,0.421,-0.263,-0.29],[0.178,-0.164,-0.031,0.503,-0.047,0,0.102,0.038,0.022,0.037,0.208,-0.203,-0.069,0.608,-0.134,-0.086,0.012,0.534,0.084,0.029,-0.13,0.528,0.007,-0.144,0.323,0.223,0.977,0.135,0.483,0.12,0.627,0.047,-0.138,0.417,-0.206,-0.026,-2.481,0.361,-0.251],[-1.516,-0.001,0.081,0.069,0.219,-0.102,-0.083,0.105,0.059,-0.063,0.065,-0.07,0.025,-0.169,0.367,-0.087,-0.171,-0.027,0.296,0.101,0.031,-0.328,0.33,-0.047,-0.224,-0.068,-0.425,-0.361,-0.289,-0.286,-0.961,-0.147,-0.05,0.077,0.553,0.484,-0.042,-0.368,0.1]];
export const DATE_TABLE: LearntTable = {
  scale: 0.05303,
  lines: `a:!	'3F}
a:#	@-Ix
a:$	ZF3S
a:%	JT1U
a:.	HAKc
a::	6LGf
a:?	{0;7
a:a	DQ:a
a:aa	DHLa
a:aan	<JWS
a:ab	cK4D
a:abbuchen	<JKd
a:about	=aCV
a:abzug	hBD7
a:acces	d;DH
a:ach	1KLl
a:acros	:?Hi
a:action	L=WS
a:actual	GIFd
a:add	aQD?
a:added	K9A^
a:adjust	BKOa
a:adjustment	?IJb
a:adult	FCIa
a:advance	Z5DU
a:af	f;AE
a:affect	;CLh
a:afresh	FdG;
a:after	MiG:
a:afterward	<_:P
a:again	>K,d
a:against	S>VK
a:agency	eUA9
a:agreement	E[=S
a:ahead	LH=Y
a:al	7ICn
a:all	6D=k
a:alle	73bG
a:allergi	BFb=
a:allow	J-=m
a:along	J;@d
a:already	1,7{
a:als	:DGf
a:also	_CV;
a:altri	=<?f
a:alway	gF>8
a:am	"UQ^
a:amazon	@LMc
a:among	G=Ld
a:amount	l6=?
a:an	TSU?
a:annual	>BEj
a:another	=rF8
a:answer	A<Bj
a:anyone	cA@A
a:anyth	;SAa
a:appear	BBFc
a:appli	B?>h
a:application	JRd8
a:apply	)mEC
a:appointment	?IZZ
a:approv	82Ap
a:april	@BLc
a:are	<[^H
a:aren't	=>Ae
a:arrear	eLI=
a:ash	KM>d
a:asked	:^?S
a:assessment	<YHS
a:at	9IS]
a:atm	AHIg
a:attend	[D9U
a:au	RE4[
a:auction	a?Z3
a:auf	O+/d
a:auntie	<@aK
a:aus	1UMR
a:authority	DeI<
a:auto	<QJW
a:automatic	@KMb
a:avoid	EgX?
a:award	BFKa
a:away	:KHe
a:b	RF9V
a:baby	B>Ab
a:badge	T=CV
a:bag	RW:O
a:balance	<N>i
a:band	]A4Q
a:bank	S7-]
a:base	<@Jg
a:batch	;9;l
a:bear	97>l
a:become	4^@M
a:been	:<>r
a:beer	AGLc
a:before	Ia0L
a:beforehand	ZWM?
a:begin	[aa/
a:beginn	7EKj
a:beglichen	AADe
a:being	b_<5
a:beitrag	9JKh
a:belastung	DKJa
a:below	eB?@
a:berlin	DFCa
a:beschlossen	JCMa
a:betalen	C@Fe
a:betrag	NDaB
a:between	G;Na
a:beyond	CfE:
a:bezahlt	BDFa
a:bij	86ZZ
a:bill	>UXP
a:birthday	?a?V
a:bis	S%8e
a:black	>@[P
a:bles	g8B?
a:blue	^C:L
a:board	8A>k
a:bond	:a?P
a:bonu	:8Lj
a:book	JV^@
a:borrow	G;Hb
a:both	@cc4
a:branch	MR?V
a:bras	GIAb
a:break	BD@a
a:breakdown	FjJ6
a:bridge	?DJd
a:burst	DBLb
a:buse	FBIa
a:busines	eDB=
a:but	D/7u
a:buy	<T;T
a:by	?A0s
a:c	%E&r
a:cake	bMH@
a:call	I?5b
a:came	/@@w
a:can't	WV^4
a:cancell	%N6s
a:cannot	@bDC
a:card	aV-C
a:care	5^AO
a:caretaker	C=Ie
a:carri	8V_C
a:carry	7aRF
a:cash	J,,f
a:ce	><Aj
a:cent	FDJa
a:centre	:F@f
a:chang	@^5X
a:change	U>EW
a:channel	BbM?
a:chapel	FJKa
a:charg	SV6L
a:charge	R_0H
a:charity	6@gA
a:chat	9KBi
a:cheer	8A>j
a:chequ	W>a>
a:chf	=DHf
a:chp	@FGa
a:christma	NA:c
a:chèque	a<=E
a:city	=DIg
a:claim	0nE>
a:clas	9?YT
a:clause	[:F[
a:clean	^<GV
a:clear	Q:@W
a:client	_Y;@
a:clinic	=5:p
a:clos	9Caa
a:close	L56h
a:clubhouse	;J]H
a:coach	C4SX
a:code	'UYZ
a:collect	YO<L
a:collection	Q;SQ
a:colour	<^;T
a:com	FCLe
a:combo	GEIa
a:coming	^Sf+
a:commission	>AKe
a:communication	aIHA
a:community	;F@d
a:company	<@Nd
a:complete	;@RX
a:completion	EaOA
a:compte	aB>E
a:condition	EBGd
a:consult	BCHb
a:contact	8:Gk
a:content	bBHG
a:continue	@^LF
a:contract	6m:;
a:corner	F?Jc
a:cost	WE3S
a:could	5;<q
a:council	B?]I
a:count	T7aG
a:county	4T?]
a:course	?^b9
a:court	V0UN
a:courtroom	?DDe
a:cover	QW6K
a:coverage	AdD@
a:cr	/HGn
a:credit	%ZFi
a:cross	;BEh
a:crown	CBId
a:cuenta	ZA:K
a:current	;:Mj
a:currently	K:Lh
a:customer	<BAc
a:cut	a5FP
a:cylinder	X>AZ
a:d	B>Ih
a:daily	5@af
a:damit	F>TZ
a:danach	Ke;8
a:dann	c@>@
a:das	gS:;
a:dass	_YC8
a:date	XU@H
a:day	aRH@
a:days	>GR^
a:de	24[e
a:dead	<iL=
a:deadline	FB>a
a:debit	U16W
a:debt	aI_6
a:december	;?Gh
a:deductible	>WHQ
a:del	]M8K
a:delay	=<Ji
a:delet	7_I[
a:delight	FIJa
a:deliver	UU[=
a:delivery	Y99Y
a:dem	^85O
a:den	U;PN
a:dental	?aJB
a:dep	DIGc
a:deposit	>M<c
a:depot	FHIa
a:der	I2Ic
a:design	?GFb
a:desk	Ga:J
a:destroy	>Kf7
a:did	84>t
a:die	2L@h
a:direct	^6BL
a:discharg	ALKb
a:disconnection	eMK<
a:disregard	6EIk
a:document	A9YV
a:does	Kd;L
a:dog	GDGa
a:done	<SVU
a:door	5=8r
a:dr	c/CF
a:drink	@?>f
a:driv	Wb@6
a:drive	Fa5P
a:driver	f>A>
a:drop	D?=e
a:dropp	[?HJ
a:dry	3G;h
a:du	OO<Y
a:dublin	HGFb
a:due	[1/U
a:dues	RA>T
a:duty	>IKd
a:dwarka	FJKa
a:día	a[B>
a:e	6/Ok
a:each	eEFA
a:early	6SaL
a:easter	Z;:T
a:een	-KTV
a:effect	E@Kb
a:eft	aLN@
a:eight	@YSP
a:ein	bE;J
a:eine	7O_F
a:einen	;TF]
a:eingeht	hA?9
a:eingezogen	a:BC
a:el	W'EV
a:electricity	?DKe
a:electronic	9=aM
a:else	aQN2
a:email	=W[G
a:emergency	9>Ho
a:emi	DKKa
a:employee	ECFb
a:empty	AhBE
a:enclos	:QLV
a:end	C^;J
a:endet	8DEk
a:ending	;QI]
a:endorsement	FFNa
a:ends	1QLU
a:engineer	@XGO
a:enjoy	?>@f
a:enough	TD@Q
a:enter	f@F=
a:entfällt	:EbO
a:entre	BD>g
a:entri	9WGP
a:entry	9>Bi
a:envelope	V]Z1
a:equal	bLL@
a:er	:S5_
a:erhalten	5XAT
a:error	6;Bl
a:es	>V@X
a:est	+-4|
a:estimat	K<Hg
a:et	ZY#K
a:eur	S5aE
a:euro	e?E=
a:even	=BiD
a:ever	L:@^
a:every	ZG>M
a:everybody	.YHh
a:everyone	?CGf
a:everyth	C:Fc
a:exam	]VC>
a:example	5B?l
a:exception	pA]*
a:execution	DJLa
a:exit	9aGL
a:expect	ZG@R
a:expir	:j<=
a:expiration	DHKa
a:expiry	9CJf
a:extend	@cGA
a:extra	Z?;S
a:f	2>Ig
a:fail	^RJ<
a:fall	R[>D
a:fancy	4bAM
a:fare	i2CD
a:faute	WGa<
a:fee	EB@a
a:fees	)V<d
a:female	?=@c
a:fetch	;TDa
a:fifty	;<Ik
a:file	jM-B
a:final	9a<N
a:find	aC8M
a:fine	m>B8
a:finish	17Ct
a:fire	?@<h
a:first	F4Bg
a:fish	?>X^
a:fitt	8FGi
a:five	6QGa
a:flat	L@VO
a:floor	G>VT
a:fob	:cHB
a:follow	QR3U
a:for	F?=f
a:forfeit	Tc=7
a:form	4FaM
a:forward	6>?m
a:found	VO>N
a:four	7;@p
a:free	"AKz
a:fresh	AaFB
a:fri	X]9A
a:friend	7N^E
a:full	QR_?
a:fully	ADIa
a:further	TT9O
a:fällig	fUZ-
a:g	85=m
a:gal	EFGd
a:gap	O>ZX
a:garanti	aF=C
a:gas	b?BK
a:gate	KN6Z
a:gb	=Q<X
a:gebühr	GDFa
a:general	CDFa
a:geschlossen	E;Eg
a:get	:C@k
a:gets	;YA]
a:getyourguide	DFCa
a:gift	7=>k
a:giro	fLL:
a:give	7e/X
a:given	2aTS
a:glas	J9=a
a:goes	YJf4
a:gold	?ZBM
a:gone	/TaH
a:got	F8XW
a:grab	YF;T
a:gracia	T8=V
a:grade	>=[[
a:grant	JBLa
a:green	@^;R
a:ground	?FX]
a:guarantee	@SHT
a:gültigkeit	H_I@
a:h	)HXW
a:ha	99=j
a:haben	40=s
a:had	>B^T
a:half	O3QU
a:hall	F5[R
a:hand	[V>@
a:happen	R;7a
a:has	N2Ah
a:hasta	?9Bg
a:hate	W^J8
a:have	aHR?
a:having	V;@a
a:hcp	GEIa
a:he	?GT[
a:hear	@b<L
a:heard	DGOa
a:held	;KJe
a:help	bBJA
a:hence	@MHa
a:here	DP4a
a:het	:YZC
a:high	EIGa
a:him	9>Jl
a:hire	8Q?a
a:his	[6>X
a:hold	>0Y^
a:hope	I4>i
a:hospital	6=cG
a:hotel	aF?F
a:hour	1]aF
a:house	3P>a
a:how	^:QE
a:hrs	S.7f
a:html	KJAa
a:hut	KG_@
a:höhe	7LJk
a:i'll	b05P
a:i'm	aO5G
a:i've	Q<H^
a:ich	R?PS
a:id	=W@X
a:if	aMO>
a:ignore	a:FN
a:ihnen	BDIb
a:ihr	>PHZ
a:ihrem	T@PN
a:im	U6]F
a:inc	EFLa
a:includ	1_<P
a:income	<JAa
a:increase	hLL:
a:instead	S7OT
a:insur	@kF6
a:insurance	TS=I
a:interest	Va6D
a:into	Qm66
a:invitation	=FGe
a:invoice	V?AT
a:is	CJ>d
a:isn't	-a9^
a:issue	f>N<
a:ist	1FPd
a:it	8aVL
a:its	_K:N
a:j	>GHg
a:jan	;@Ek
a:january	DB;i
a:je	ZV6D
a:joan	;KEc
a:job	AZ=Z
a:join	86?m
a:just	.W;V
a:k	M:@_
a:key	:OJU
a:kg	BFFb
a:kilowattstunde	FDJa
a:kinderen	?>TZ
a:kitchen	EABb
a:km	9DQX
a:knee	CGIc
a:konto	S7;X
a:kontostand	<@Fd
a:kwh	-NCa
a:können	_A:K
a:kündigen	W]?;
a:kündigung	?Z]6
a:l	<S>[
a:l'amende	a;4X
a:la	_2[>
a:land	5AEm
a:landlord	eWE9
a:lange	:f<@
a:las	TO5O
a:last	X/Bd
a:lastschrift	eDG<
a:late	X8MN
a:later	[_:=
a:le	_9>Q
a:lease	<]BI
a:leav	SF8W
a:leave	ZO9M
a:left	%ZRX
a:less	/YAe
a:lesson	<>Kh
a:letter	RK3W
a:levy	@ELb
a:library	d?;H
a:licence	YaB:
a:licens	749k
a:life	8<?l
a:light	I?A_
a:like	2]Ia
a:lindqvist	CgF;
a:line	MY6R
a:link	8ZAa
a:lisbon	GFEd
a:list	aQ)K
a:little	a?AL
a:live	T6<Z
a:loan	AEId
a:lock	Wc<9
a:lodge	9R=a
a:long	Y8B]
a:longer	Cn9=
a:look	BW4V
a:lose	Nc>6
a:lost	Ep-5
a:lot	7=Jh
a:love	X?@W
a:lovely	B>Fd
a:ltd	<KHc
a:lunch	>E?g
a:m	"OS]
a:made	X>7U
a:mail	?G:j
a:main	HFGc
a:maine	UD<O
a:maintenance	=[II
a:make	iRW/
a:maken	dF@:
a:male	=6>g
a:man	Z>;Y
a:manor	?KDd
a:mar	;AFj
a:marri	?;@d
a:material	S?FR
a:matter	k:><
a:maturity	?KaR
a:may	T<E^
a:mean	a@CH
a:meer	?[?K
a:mehr	>IEc
a:member	RO>Q
a:menu	FAHa
a:meridian	]_J:
a:met	BS:^
a:mile	@AKc
a:mind	9TXQ
a:minorée	>LMc
a:minut	>L7h
a:mit	+MMh
a:mon	OX'R
a:monday	J>@b
a:monthly	@^AM
a:more	K]7L
a:morn	G;;a
a:mortgage	NaAC
a:move	'a4T
a:moved	XJ6Z
a:mr	1S9_
a:mrs	KZ>L
a:ms	8:8m
a:mum	ZB<K
a:must	Sa??
a:my	X95a
a:möglich	?6aN
a:n	_*;P
a:naar	7>g>
a:name	8f1Q
a:named	OP9U
a:nd	;@bF
a:ne	T_I;
a:need	3XaP
a:neft	DKKa
a:neighbour	JJEa
a:new	DZ.U
a:next	@YaE
a:nicht	-ZUS
a:niet	.]2W
a:night	-R9^
a:nil	"==~
a:nine	=TUQ
a:no	>QE^
a:noch	d@L>
a:non	9=<i
a:none	;];L
a:noon	"E[_
a:northbound	@HKc
a:not	OU;R
a:noth	.IKl
a:notice	]_=;
a:now	Z:.W
a:number	XQ.N
a:o	a8=V
a:o'clock	S98Z
a:oder	a>7M
a:off	JR=X
a:offert	GDIb
a:office	RJ>U
a:ohne	_S<A
a:old	,[7W
a:om	PY8L
a:on	dIAF
a:once	RC>W
a:one	=QKZ
a:ones	<AWZ
a:online	YE1X
a:only	NAaJ
a:ons	;;_M
a:ontvangen	;?Df
a:onward	VDaA
a:op	@^&a
a:open	g3-N
a:operation	GFHa
a:option	4OCh
a:or	ea_"
a:ordinary	?]KH
a:original	<PPU
a:ort	BGIc
a:other	_GQ@
a:otherwise	UY[3
a:ou	bFAC
a:our	IY(U
a:out	X9fC
a:outside	];W>
a:outstand	7<Gg
a:overdraft	ECKa
a:overleaf	N?<a
a:own	TU@L
a:owner	3b>O
a:p	B._S
a:pack	9=Ej
a:page	Q6:]
a:paid	<"Dw
a:paint	>D]Q
a:pancak	HHDa
a:paper	h:5J
a:par	HR7[
a:parent	5<cJ
a:park	D9]M
a:part	%PeG
a:party	SO@Q
a:pas	aBDJ
a:passport	ID4c
a:pay	q#EB
a:payer	e;5Q
a:paying	>ER_
a:paynow	BELa
a:penalti	VD^<
a:penalty	Z:=P
a:penny	bEJE
a:pension	><]a
a:per	Y,3a
a:permission	:r=/
a:permitt	CL;a
a:phone	NaM?
a:photo	=bFE
a:pick	;e>E
a:pin	EAJc
a:pipe	DBLc
a:plac	RW>N
a:place	_7MO
a:plan	QcK<
a:plann	;EaJ
a:platinum	DCLb
a:play	NbAD
a:plaza	V<=X
a:please	fBY6
a:pls	kDa)
a:plus	aS8?
a:pm	37We
a:point	9ZBV
a:policy	:gO>
a:pool	EZa@
a:por	]>;I
a:port	@;Ch
a:pound	7GGk
a:pp	ANKa
a:pr	@D8l
a:prei	BK<]
a:present	MA>^
a:pric	>4Ak
a:price	)e9V
a:principal	ECLa
a:print	;W;V
a:pro	HEDa
a:proceeding	gCC>
a:promise	>DJd
a:property	UaC?
a:provid	8?@i
a:pub	CIDb
a:public	a?DF
a:pump	><Ef
a:pupil	U=@[
a:purchase	DABc
a:pursuant	DaM@
a:qualify	[=@Y
a:questrade	CJLc
a:quoi	WGa<
a:r	bM:B
a:rabi	KFb?
a:rahul	KJAa
a:rain	E>=d
a:rate	RaD=
a:rather	Xa5G
a:rd	?EGb
a:reach	2a5a
a:read	B>Qa
a:ready	cBDA
a:reapply	Bo@1
a:reason	BBMc
a:receipt	G4aN
a:receiv	1@Bs
a:receive	?aFD
a:reception	DF?_
a:recharge	ZbJ4
a:record	B@Bg
a:red	5::n
a:refund	=LD]
a:register	:aYE
a:rehearsal	?CDg
a:reken	X;@N
a:releas	a:EP
a:release	V<DT
a:remain	aT@=
a:remov	D^?K
a:renew	"t48
a:renewal	BlF3
a:rent	XSQ@
a:reopen	8KFh
a:repair	=Q?V
a:replac	?WDQ
a:report	<W<[
a:request	>DJe
a:requir	8=bI
a:requirement	CGJa
a:rest	^7a3
a:result	]S6D
a:return	CJAa
a:revis	@BJc
a:ring	R:-f
a:rise	Z=BX
a:rm	EH;i
a:road	FK9_
a:room	99Y[
a:root	JM?d
a:rover	>W;Z
a:rs	^.?R
a:rt	EJKa
a:run	<=g>
a:s	GT?V
a:safe	CBLa
a:safely	HAHa
a:said	/;6x
a:salary	:BGf
a:sale	P=;^
a:same	MC=a
a:saturday	<;aW
a:save	=9<h
a:says	V8=b
a:school	HUk5
a:schriftlich	>Oa=
a:schrijven	Z<BQ
a:season	<:Fi
a:seat	U>XH
a:seattle	?FHe
a:second	RD>U
a:security	Hda6
a:seen	C@Sa
a:sein	aa>9
a:seine	H_I@
a:selbst	@?^S
a:sell	X_J9
a:sense	FMaB
a:sent	E8S^
a:sera	aa4;
a:seront	_AW:
a:serv	;_YA
a:service	<aII
a:session	AU@T
a:settl	3?;n
a:settle	YC>N
a:seven	9DFe
a:sgd	_:DF
a:shall	aJR9
a:shar	aC_<
a:sharma	KJAa
a:sharp	IA=f
a:she	ca49
a:she'll	XDV@
a:sho	FGFa
a:shop	VYY7
a:short	7?aY
a:show	:=5o
a:shown	S;=a
a:shut	5_:H
a:side	[<EQ
a:sie	Qk/:
a:signature	A1c[
a:silver	8XBO
a:singapore	ECEb
a:single	>;@d
a:sister	97@n
a:sit	eDE?
a:site	=ZCN
a:six	@P]M
a:size	EAFe
a:skonto	bJK=
a:slot	X>CV
a:smt	L@Na
a:so	A@][
a:sofa	>?XU
a:sold	X8a;
a:someone	M;]G
a:somme	VH@P
a:soon	3J@_
a:sooner	6I=i
a:sorry	R=AZ
a:sort	YP6K
a:space	=GaY
a:speed	N<Lb
a:sport	G[d:
a:spring	2:>n
a:st	6A>q
a:staff	<:Ah
a:stamp	I7Qa
a:stand	ba25
a:standard	:_CK
a:start	_O2J
a:stat	=[ZC
a:state	9DHh
a:statement	>?Ch
a:station	SS;P
a:statt	<CBh
a:statu	9V7W
a:still	@dBI
a:stock	@A;g
a:stopp	6CaY
a:storage	V[@E
a:store	X?KM
a:storniert	BGIa
a:straight	NJ?b
a:straße	DCDa
a:street	=4<r
a:student	?@Ee
a:su	86_U
a:subject	=7Cl
a:subscription	?aID
a:suit	l:=9
a:sum	m3>7
a:summer	H;YX
a:sun	?A@l
a:sunday	@A@f
a:supply	W=H_
a:support	AEGa
a:sur	[C@I
a:surgery	A?>e
a:surveyor	H<Gd
a:suspend	fBG9
a:system	bABE
a:t	509t
a:ta	X>LL
a:tablet	9IHa
a:taken	7@Tf
a:taking	f=EA
a:talk	HeJ<
a:tank	D>h<
a:tax	@HJa
a:taxpayer	FDGb
a:te	V4QL
a:tea	P;>Z
a:team	:IFa
a:ten	RD;X
a:tenant	HBIa
a:terminat	DDNa
a:terminate	@ENb
a:text	<UDW
a:th	PF>T
a:than	Ka9F
a:thank	I05i
a:that	QkM2
a:that's	a2JK
a:their	]T:D
a:then	VmF/
a:there's	=;aZ
a:thereafter	a^I8
a:therm	CFJb
a:they'll	?]8Q
a:they're	2TBa
a:think	<_IN
a:third	?AKh
a:this	JS"Z
a:those	p>H1
a:three	6I8g
a:through	?"9|
a:throw	?FCc
a:thru	EIEc
a:thursday	JB6f
a:ticket	QH1[
a:tijd	Ac@B
a:till	"GeI
a:time	OW<P
a:timer	:BFf
a:title	[Hb:
a:today	3?Eo
a:too	AERa
a:top	XT8J
a:tot	@9@l
a:total	TI7T
a:tout	:8R_
a:town	BE9h
a:train	:B?e
a:tran	^aI;
a:transfer	8IGo
a:travel	>5bK
a:trust	:=Fi
a:tuition	DHIc
a:turn	2KCk
a:tussen	<B]K
a:twelve	9IAf
a:two	"@Zb
a:u	HP)[
a:uhr	I'M_
a:um	8F>g
a:un	V^<?
a:una	?K?f
a:und	aI0P
a:under	OU7R
a:une	G?Gd
a:unit	MX9N
a:unles	Yy1&
a:unpaid	aBHE
a:uns	JH@a
a:unten	^ML@
a:unter	SDZ=
a:until	T"Lq
a:up	P@IZ
a:update	<ZF_
a:upi	S>CT
a:upon	a_G7
a:upstair	CJ?e
a:us	NN"_
a:use	L7WV
a:used	<a:Q
a:using	S:e;
a:usted	2WAa
a:usual	LV?R
a:utc	:OAa
a:uur	2=YT
a:uw	a3=J
a:vaccine	EDHd
a:valable	I5Ek
a:valid	<NGZ
a:value	D6Mi
a:van	bS0?
a:variable	<jL9
a:vat	@CLe
a:vehicle	XL>O
a:verifi	IAJa
a:verlängert	BP?X
a:very	Z>:U
a:via	N>C_
a:view	VB@R
a:visa	C5?i
a:visit	>R^C
a:void	5<Fn
a:vollständig	CABe
a:vom	@I[O
a:von	Y0SV
a:voor	Q6AY
a:vor	>ECg
a:vos	W>8W
a:votre	]>NH
a:vous	ZTP=
a:w	;]BO
a:wage	a@>^
a:wait	eM8@
a:waiv	<NId
a:walk	;W^K
a:war	DILa
a:warden	BeI?
a:warm	JGa?
a:was	:C6m
a:wasn't	?GIg
a:water	;9>q
a:way	[;JY
a:we'd	VN9N
a:we're	a2<Q
a:we've	CG>c
a:weather	5H8i
a:web	D?Hd
a:wednesday	>=4o
a:week	I@,g
a:weekend	GBAc
a:weekly	8TGX
a:wegen	BBBa
a:weiter	?GKb
a:welcome	E-Bl
a:well	F9;i
a:went	DGKa
a:werden	9@[Y
a:were	;0Cy
a:what	-bCW
a:whatever	;Vb6
a:when	V^0E
a:whether	K1bP
a:which	_UC?
a:whichever	4H3l
a:while	@BCg
a:white	:F]V
a:who	j7O=
a:whole	eACA
a:why	:;T_
a:wieder	[=DK
a:will	XaK8
a:window	l:?A
a:winner	AFGa
a:wiped	BaDF
a:wir	JS6X
a:wird	7-Xh
a:wire	DLNa
a:wish	:QKV
a:with	:HaY
a:withdrawal	1GGi
a:within	A9Em
a:without	@[RK
a:won't	>h@J
a:word	SI@_
a:wordt	?e><
a:work	-TQ]
a:worth	;BDm
a:would	lR0;
a:write	*P5m
a:wurde	C=Jh
a:x	=@Eg
a:y	R+PV
a:year	5VGY
a:year's	aYD@
a:yet	j[I2
a:you	8aLQ
a:you'll	5pU;
a:you've	WM8L
a:zahlen	CDDa
a:zapato	AHb@
a:zero	R8DZ
a:zijn	XLZ9
a:zu	U-5X
a:zum	>G8c
a:zurück	3=eK
a:{x}	D"B~
a:£	ZI.R
a:à	J6@c
a:été	:AFi
a:über	?KFc
a:überwiesen	AFLa
a:€	oE59
a:⏎	_M-L
aa:! !	7=Ra
aa:# #	#>Lv
aa:# $	99>n
aa:# %	TR5N
aa:# .	U;aH
aa:# :	"UaY
aa:# am	&YTU
aa:# and	M8L[
aa:# at	7>ZT
aa:# b	77Dp
aa:# by	d=CB
aa:# c	;QDW
aa:# consult	CJOa
aa:# cr	/HGn
aa:# day	>^HE
aa:# days	CF?c
aa:# de	CGKa
aa:# direct	aKL?
aa:# done	-MMs
aa:# dr	UC9T
aa:# e	:ILh
aa:# each	a_@2
aa:# en	<B]K
aa:# eur	a7AH
aa:# euro	fAF<
aa:# f	7MQX
aa:# for	a6d7
aa:# from	W:BR
aa:# gal	EFGd
aa:# gb	=Q<X
aa:# h	""__
aa:# hour	?WJR
aa:# hrs	A.9q
aa:# in	h9[6
aa:# is	O>@Z
aa:# k	S@DW
aa:# kg	BFFb
aa:# km	<JTS
aa:# kwh	93Et
aa:# l	EDKb
aa:# late	AKMa
aa:# m	@C=m
aa:# month	Y<@Q
aa:# n	D:Bg
aa:# nd	<A[M
aa:# no	GLg;
aa:# o'clock	Z@=L
aa:# of	T9:X
aa:# off	?CEf
aa:# open	pAB2
aa:# or	:G[[
aa:# p	84_O
aa:# paid	"HG~
aa:# per	QA;V
aa:# please	CIFb
aa:# plus	aBM@
aa:# pm	49Wb
aa:# pp	ANKa
aa:# pr	@D8l
aa:# receiv	3ILl
aa:# return	DKHb
aa:# seat	HGa@
aa:# service	?ZIK
aa:# sho	FGFa
aa:# slip	KHHa
aa:# th	aKDD
aa:# then	M9aI
aa:# therm	CFJb
aa:# till	45dH
aa:# to	-"Nq
aa:# uhr	K)Na
aa:# utc	:OAa
aa:# uur	4?4p
aa:# will	a4a<
aa:# with	><_J
aa:# x	BFDb
aa:# year	Ab:D
aa:# you	5TJY
aa:# {x}	H8B_
aa:# £	2DHs
aa:# €	t8"5
aa:# ⏎	a,7S
aa:$ #	Z87X
aa:% #	4BJm
aa:% .	>@Lh
aa:% of	F?Je
aa:% skonto	bJK=
aa:. after	[gF2
aa:. ask	8P>]
aa:. bles	a<EN
aa:. don't	<CCg
aa:. if	DP<_
aa:. ignore	jJK5
aa:. it	>a?M
aa:. no	KG8a
aa:. pay	a=GC
aa:. please	@a:O
aa:. renew	CcH=
aa:. see	@QAY
aa:. sum	^>FE
aa:. this	cAIB
aa:. we	=?Eh
aa:. you	M@*f
aa:. your	BK;_
aa:. £	/BMs
aa:: #	@MRW
aa:: $	cM;?
aa:: a	=V@T
aa:: cancell	==Cf
aa:: it	GGIa
aa:: no	Z?:O
aa:: none	AdH;
aa:: pass	BCDa
aa:: {x}	j8a8
aa:: £	?E@i
aa:; after	NL]8
aa:; from	KL=U
aa:; if	L_=I
aa:; no	7<Eh
aa:; otherwise	bY:3
aa:; pay	a>LJ
aa:; the	VO;M
aa:; we	<5[b
aa:; we'll	4P:g
aa:; you	?Z7X
aa:; your	I@Ba
aa:? #	:HLg
aa:a #	P15d
aa:a $	@JLa
aa:a .	QQ8T
aa:a collection	d@E;
aa:a day	aN_/
aa:a free	9?Ge
aa:a las	UQ8L
aa:a m	;ZFO
aa:a month	kU=2
aa:a new	>o5:
aa:a period	I:Oe
aa:a week	18@u
aa:a year	G?Lb
aa:a été	>HMe
aa:ab #	9EBm
aa:ab .	g_B1
aa:acces to	f@H>
aa:account :	4=?m
aa:account ending	7MOi
aa:account goes	aIBC
aa:ach deposit	7LMe
aa:added no	9@Gg
aa:af .	c?CL
aa:after #	G<=a
aa:after .	cEBC
aa:after due	hLJ9
aa:after that	L^T=
aa:after the	d]F3
aa:after which	Oa8K
aa:after you	;=Hh
aa:after {x}	Z@JN
aa:again .	*5:u
aa:agre .	M<JX
aa:ahead .	4YFc
aa:ahead of	?MNa
aa:al {x}	7ICn
aa:all day	D>Ef
aa:all paid	?7Di
aa:allow .	G>Ed
aa:alway .	gF>8
aa:am #	U6;a
aa:am $	Jj?7
aa:am .	//m@
aa:am at	JALa
aa:am policy	JaJA
aa:am to	D>3r
aa:am {x}	6=Go
aa:amazon pay	BMMa
aa:amount by	aMN@
aa:amount due	aOO@
aa:an .	6Z@Y
aa:an end	=dL?
aa:and #	R<YL
aa:and a	4SVP
aa:and all	>LLd
aa:and are	=VD^
aa:and come	@BLc
aa:and continue	I:Oe
aa:and cost	CENb
aa:and end	I:Oe
aa:and ending	HANd
aa:and from	>oM2
aa:and get	0;;r
aa:and have	F@ZO
aa:and i'll	_3;M
aa:and if	TB<Y
aa:and is	U;<[
aa:and it	Y?BQ
aa:and it's	C:Gg
aa:and must	@XBT
aa:and no	OqF/
aa:and not	]_?2
aa:and noth	W]F<
aa:and open	@FMa
aa:and our	58Io
aa:and pay	DE:b
aa:and reopen	BMGc
aa:and save	C?>c
aa:and so	c_D4
aa:and that	=HJ_
aa:and the	dK'I
aa:and then	2h]:
aa:and there's	L:aF
aa:and we'll	G4Ob
aa:and we've	<CFf
aa:and will	6[<T
aa:and you	Bb,R
aa:and you'll	9Z]D
aa:and you're	BS?_
aa:and your	ER?Z
aa:and {x}	T@;]
aa:and £	gNM8
aa:another year	CaW?
aa:apply for	EiL7
aa:are coming	CBaD
aa:are given	8^YA
aa:are not	71Ds
aa:are on	@A>e
aa:are still	?IGa
aa:are to	K?A_
aa:as a	F8Lj
aa:as its	[eH6
aa:as normal	CIMa
aa:as usual	_@EG
aa:as you	=3Oo
aa:as your	E?Gd
aa:at #	"KaX
aa:at all	3B?n
aa:at any	aa>?
aa:at noon	2<Y[
aa:at £	BILc
aa:au {x}	@3@p
aa:auf das	aD=F
aa:auf dem	a??E
aa:auf ihr	6CJj
aa:auf ihrem	4GHk
aa:aus .	2WNO
aa:away .	>LO^
aa:away with	JBHa
aa:back .	19]f
aa:back in	>MUa
aa:back into	HaHC
aa:back on	d=6K
aa:back to	VG^<
aa:balance #	2BLo
aa:balance $	-CLr
aa:balance carri	@KLa
aa:balance £	?NOa
aa:bank statement	BDHa
aa:bank transfer	EKFa
aa:base $	E@Ld
aa:be $	9DMj
aa:be asked	JaFH
aa:be charg	UZ:F
aa:be clos	DCe>
aa:be cover	:MKZ
aa:be made	;RCZ
aa:be releas	J@M]
aa:be sent	Z@ET
aa:be sold	Z:a2
aa:be stopp	:;eM
aa:be taken	=ON_
aa:be £	:INg
aa:because of	58Ep
aa:because the	PfE9
aa:because you	:YHa
aa:been cancell	;KHe
aa:been waiv	?NIa
aa:before .	W7J[
aa:before that	@KFZ
aa:before the	L@QV
aa:before then	Sb<9
aa:before you	Ra[5
aa:before {x}	G;Fh
aa:begin .	I<c=
aa:begin at	DcG@
aa:beginn balance	:FMg
aa:beglichen .	AADe
aa:bei uns	UM6Q
aa:berlin de	DFCa
aa:beschlossen .	JCMa
aa:between #	R;WN
aa:bij ons	;;_M
aa:bill .	=>Ra
aa:bis {x}	7);~
aa:bles you	a<EN
aa:board #	<FBf
aa:book .	S??T
aa:borrow .	LD>]
aa:both days	@a]9
aa:bring your	MK@V
aa:burst pipe	ECLa
aa:but your	>AIg
aa:by #	EDCc
aa:by and	ICLc
aa:by bank	BMHa
aa:by direct	^?LG
aa:by phone	M=J]
aa:by the	%M;p
aa:by then	pSB(
aa:by visa	@MOa
aa:by your	>EKc
aa:by {x}	@P'i
aa:c #	<EEh
aa:c .	=<Ai
aa:came in	;NMd
aa:can be	4XYP
aa:can have	D?aV
aa:can't come	?6Qg
aa:cancell .	?HJc
aa:cannot be	J_I:
aa:card on	IaO@
aa:carri forward	@KLa
aa:carry on	>UaC
aa:cash #	7B9j
aa:cash to	T=DO
aa:chang .	M9=a
aa:chang the	AcK?
aa:change .	?DaS
aa:charg .	Q];I
aa:charge .	aOD?
aa:check #	5KJl
aa:check out	@KMd
aa:check the	>DDf
aa:chf #	=DHf
aa:city tax	@EJb
aa:clos .	MTa7
aa:clos balance	>KNe
aa:code #	>AaW
aa:code s	EtM+
aa:colour :	<^;T
aa:combo vaccine	GEIa
aa:come and	?UCU
aa:come first	>@XX
aa:come off	_OJ>
aa:come out	=K_M
aa:come to	/fGL
aa:community centre	=IFa
aa:consult servic	CJOa
aa:contact us	KDNa
aa:content will	cKL=
aa:continue for	I:Oe
aa:could not	>IJd
aa:cover by	:IL^
aa:cover for	FaJA
aa:credit #	=GIc
aa:cut off	JAMa
aa:d #	C>Jg
aa:das unten	^ML@
aa:date .	R<AW
aa:date :	G@La
aa:date due	8OOi
aa:date subject	KBNa
aa:date {x}	[a@=
aa:day .	V;6a
aa:day and	bJL?
aa:day for	6Q>^
aa:days .	Y@CM
aa:days before	W=DQ
aa:de #	C;RZ
aa:de la	]?<L
aa:de quoi	WGa<
aa:de visa	CDIe
aa:dem konto	aDFC
aa:deposit $	7LMe
aa:desk for	WY?A
aa:did not	I>He
aa:direct debit	e>C?
aa:do not	N5YQ
aa:do noth	<9;j
aa:do the	>C[P
aa:does not	9eLQ
aa:don't make	fBa2
aa:done .	aQ<E
aa:door .	EKKa
aa:dr .	BECe
aa:due :	8OOi
aa:due date	X>>P
aa:e #	GDHe
aa:e m	:ILh
aa:each month	hMO8
aa:easter .	[>=Q
aa:effective date	G?Lg
aa:ein .	b8?H
aa:eingegangen .	7DJj
aa:eingeht .	hA?9
aa:eingezogen .	a:BC
aa:el {x}	d6BG
aa:en #	W>[C
aa:end of	Od<;
aa:end on	H3Nk
aa:ending balance	9KNg
aa:ending {x}	F3Lk
aa:ends .	5M>Y
aa:erhalten sie	<]HH
aa:et le	XK=P
aa:eur #	2EcI
aa:eur .	W?IQ
aa:even if	S>^<
aa:exist .	=NNc
aa:expir on	JbN?
aa:expir {x}	K@Hd
aa:expiration date	F5Lh
aa:expiry date	D@Ma
aa:expiry {x}	DCOd
aa:f #	C>@f
aa:fail .	Z=HK
aa:fail which	ZaM*
aa:fall away	6SJ^
aa:faute de	WGa<
aa:fee #	8LNi
aa:fee :	?ZGI
aa:fee for	9FKh
aa:fee of	@KLa
aa:final day	6[?S
aa:find us	JCIb
aa:first month	:BHi
aa:first three	BA@c
aa:for #	AHe@
aa:for $	k3K;
aa:for .	:GXb
aa:for a	5Z;]
aa:for another	<U<V
aa:for christma	O;Db
aa:for delivery	>DFa
aa:for free	BB@c
aa:for good	:GEa
aa:for next	aUa/
aa:for one	]7JO
aa:for payment	_I@I
aa:for sale	9OE_
aa:for the	UM(R
aa:for two	;@Eg
aa:for you	F^Z4
aa:for your	Y64Y
aa:for {x}	KKaA
aa:forward #	8FEi
aa:four week	ALMa
aa:free .	26^X
aa:from #	%-cU
aa:from $	=>Hf
aa:from the	Gc>G
aa:from then	FV=M
aa:from your	6MIc
aa:from {x}	BaKH
aa:from £	AELg
aa:full .	6;Lo
aa:further .	MaM@
aa:fällig .	ta;"
aa:geschlossen .	E;Eg
aa:get a	8G=g
aa:get the	:;Gh
aa:get your	@=aM
aa:get £	BIJa
aa:getyourguide ticket	DFCa
aa:give you	7O;e
aa:go ahead	W;?R
aa:go on	=QRU
aa:go to	PP[?
aa:go up	F>Lf
aa:goes from	69Fl
aa:goes to	f.a-
aa:goes up	;ILg
aa:gone .	8=eP
aa:gracia .	T8=V
aa:gültigkeit .	H_I@
aa:h #	&5"~
aa:h .	:9bG
aa:h à	IKCb
aa:haben wir	>;Ef
aa:hall .	:C:n
aa:has been	*C7|
aa:has come	=TEa
aa:has to	aaC6
aa:have a	YE@W
aa:have been	V2QV
aa:have not	a[I<
aa:have paid	Z;GM
aa:have the	7?aS
aa:have to	Q@f<
aa:have your	a6LC
aa:hcp combo	GEIa
aa:holiday .	S=HU
aa:home .	a=W>
aa:home loan	DKKa
aa:hope to	<GCd
aa:hour $	CJOa
aa:house is	?NIX
aa:höhe von	7LJk
aa:if it	@X;W
aa:if you	VLi0
aa:if you're	V9FV
aa:if your	JR[@
aa:ignore the	9JNg
aa:ihr konto	6CJj
aa:in .	OXZ<
aa:in a	Z:OL
aa:in by	P>XL
aa:in credit	8CEj
aa:in der	27Ni
aa:in full	=VBV
aa:in höhe	7LJk
aa:in maine	UD<O
aa:in on	;ONe
aa:in our	a?GE
aa:in the	'MUa
aa:in your	a+6Q
aa:instead .	;F:f
aa:instead of	hLK9
aa:insurance #	]XD>
aa:insurance payment	>JKa
aa:interest party	9@Gg
aa:is #	aDKB
aa:is cancell	?IKb
aa:is coming	?[[>
aa:is enclos	@=Jh
aa:is gone	6_UD
aa:is in	3Y?^
aa:is lost	:l?5
aa:is no	=:Bk
aa:is not	Y<>R
aa:is now	D>Cd
aa:is off	A_?O
aa:is on	48@p
aa:is paid	?FGa
aa:is the	_SE=
aa:is void	;FHe
aa:is your	iC=E
aa:is £	aBKC
aa:issu on	MeO;
aa:ist nicht	:S]J
aa:it !	gLI8
aa:it .	Q0Fa
aa:it as	=EGa
aa:it back	1TWb
aa:it for	7WHc
aa:it goes	8<mF
aa:it in	7>V_
aa:it is	>g;G
aa:it or	AcJ?
aa:it to	aBQD
aa:it up	5XDR
aa:it was	<UEQ
aa:it will	Oc9C
aa:its last	]^K;
aa:j #	BJLa
aa:join fee	?JGa
aa:keep borrow	LD>]
aa:keep it	I7ZY
aa:keep the	[E^8
aa:keep your	NR>R
aa:konto .	7DEk
aa:konto ab	dJN;
aa:kwh #	=GLd
aa:l #	KFEb
aa:las #	1T5U
aa:last one	XA<Y
aa:late .	BJNa
aa:late fee	9EJi
aa:later .	a?FL
aa:latest .	a1=T
aa:le {x}	J47i
aa:let us	PB>[
aa:life insurance	>JKa
aa:like to	>aGA
aa:live in	UD<O
aa:loan emi	DKKa
aa:lock .	^ZC:
aa:longer appli	=HGe
aa:longer be	AhK9
aa:longer exist	=NNc
aa:look at	WF;W
aa:lost .	<h;9
aa:m #	AF>j
aa:m .	)[RQ
aa:maine you'll	UD<O
aa:marri licens	A@Ba
aa:matter goes	eHC<
aa:may be	fZ>,
aa:mon #	=;:o
aa:mon {x}	FMAa
aa:money in	2AZZ
aa:month .	R>M[
aa:month after	TdK6
aa:month are	CDCa
aa:month to	=f9<
aa:morn .	@I@e
aa:must be	8a7N
aa:must have	Z^W0
aa:möglich .	?6aN
aa:n #	g6HA
aa:n page	,BEs
aa:need .	37Xl
aa:need do	<9;j
aa:need not	XJ>Q
aa:need to	DhT@
aa:net #	=LMb
aa:net pay	3JMn
aa:new one	<aFC
aa:niet meer	?[?K
aa:night at	DFGc
aa:no change	8;Bk
aa:no exception	dLK<
aa:no further	<_AV
aa:no longer	"p7F
aa:no more	[[L@
aa:no need	Y>XE
aa:noon .	6WPK
aa:normal .	A?Eg
aa:not .	7HAg
aa:not a	gT?4
aa:not be	%4bi
aa:not need	7=Cl
aa:not take	XH<X
aa:not the	kWF0
aa:noth .	/7>s
aa:noth is	P^E@
aa:noth to	5BfF
aa:now .	4<Lq
aa:now clos	>KMb
aa:number .	V9AZ
aa:number of	?AKj
aa:of #	bE7G
aa:of $	[96M
aa:of it	N:Jb
aa:of the	W?ZC
aa:of this	=DIb
aa:of unit	DBKf
aa:of your	3_9S
aa:of {x}	i2ID
aa:of £	7EFo
aa:off .	)_Ak
aa:off your	=X^?
aa:offer to	[^?@
aa:ohne abzug	dDF;
aa:on .	4>]Y
aa:on a	:ZMa
aa:on date	MeO;
aa:on file	<dIA
aa:on for	=]OR
aa:on it	F=Ic
aa:on our	;EJb
aa:on the	U<#]
aa:on this	;CBf
aa:on top	hIL:
aa:on us	6<=n
aa:on you	aTL8
aa:on your	*>Qo
aa:on {x}	Y+LU
aa:one .	=2Jj
aa:one year	Z4IW
aa:only .	?IF^
aa:ontvangen .	;?Df
aa:op .	?^:N
aa:op uw	:EIe
aa:open .	E=>d
aa:open again	:=Hg
aa:open the	Q^C?
aa:or ask	fJA9
aa:or by	7JXV
aa:or it	KT^-
aa:or no	iG@7
aa:or the	_Pa"
aa:or we	M9i,
aa:or you'll	:Y]:
aa:or {x}	8G;p
aa:order the	LI^;
aa:our client	e[>6
aa:our new	B<Ne
aa:our standard	K0Op
aa:out .	NX@L
aa:over .	?a_9
aa:over te	dF@:
aa:over to	5aI]
aa:p m	=?dD
aa:page #	T69Y
aa:paid for	N6?^
aa:paid in	9HKi
aa:paid on	>MLb
aa:paid thank	8NOg
aa:paid up	aAKB
aa:paid £	>JLc
aa:part of	9>^P
aa:party added	9@Gg
aa:pass .	JeL:
aa:passport office	@NDX
aa:pay #	<AHh
aa:pay for	;=aJ
aa:pay in	a>?E
aa:pay noth	@EEb
aa:pay now	f<H=
aa:pay purchase	BMMa
aa:pay the	r237
aa:pay your	=HJb
aa:pay £	a@KG
aa:payable by	aMM@
aa:payable {x}	=NLc
aa:payment #	7IJh
aa:payment .	ZB^?
aa:payment credit	>JKa
aa:penalty .	cGK<
aa:per lastschrift	iHH5
aa:period of	I:Oe
aa:permitt .	>@?g
aa:plac go	WO@R
aa:please .	_+SE
aa:please pay	fHH;
aa:plus £	:MOg
aa:pm #	9HUU
aa:pm .	K6aH
aa:pm and	K?>i
aa:pm or	BN@e
aa:pm rm	EH;i
aa:pm upstair	DM@c
aa:premium rule	KBNa
aa:price is	<_MH
aa:purchase upi	@MMb
aa:pursuant to	DaM@
aa:questrade inc	DKNa
aa:r #	a9;F
aa:rate .	UaK9
aa:reach us	FMHa
aa:reach you	<EId
aa:read week	?MOa
aa:receiv thank	6OOj
aa:reken .	8DFg
aa:renew .	@qH.
aa:renew it	>OBX
aa:renew or	DaN@
aa:reopen on	AMHd
aa:replac by	KCMa
aa:republic day	GGKa
aa:result :	=?Id
aa:return to	I=6b
aa:room #	9<[X
aa:rs #	:8Jm
aa:rs .	eFC@
aa:rt #	EJKa
aa:runn .	Y@GR
aa:s $	P=FT
aa:seat #	AFaB
aa:see the	U5ZU
aa:see you	<8>l
aa:sein .	aa>9
aa:seine gültigkeit	H_I@
aa:send it	<JHd
aa:send the	Za<8
aa:send you	7@Ag
aa:servic #	CJOa
aa:service code	?ZIK
aa:settl .	;IKe
aa:sgd #	@GIe
aa:shall be	O>a@
aa:shall have	R@[G
aa:should be	8B=j
aa:sign .	CP@Y
aa:single licens	>;@d
aa:six month	<]_D
aa:slip .	]HT@
aa:so come	9@Hg
aa:so does	]ZI>
aa:so don't	_@@E
aa:so ignore	?ANh
aa:so it's	8AHi
aa:so no	9<cK
aa:so please	_c33
aa:so that	_6a*
aa:so the	.<Yk
aa:so there's	5@Io
aa:so you	SE>[
aa:so you're	>FId
aa:someone else	S?WF
aa:sort it	ST@N
aa:stand .	_B=H
aa:start {x}	dFLA
aa:statement .	:ILb
aa:statement will	=DJb
aa:statt .	BFBc
aa:stay until	FCIc
aa:stop .	FgD;
aa:subject to	=7Cl
aa:suit me	cKK=
aa:sum :	f=F<
aa:sun #	AADi
aa:t #	AADe
aa:take it	K9[S
aa:take place	XH<X
aa:taken .	9GKg
aa:tax #	/@Er
aa:te maken	dF@:
aa:tell us	>RXP
aa:term ends	GW4c
aa:thank .	7JMi
aa:thank you	F7<g
aa:that day	F;Da
aa:that is	0UBd
aa:that the	JW[<
aa:that there	bVJ:
aa:that we	O8e<
aa:that's when	A:YZ
aa:the #	o8B4
aa:the $	m:I7
aa:the addres	KAMa
aa:the advance	aMJA
aa:the amount	bWN;
aa:the app	Da@B
aa:the balance	[WA:
aa:the bill	YKY@
aa:the card	WgL3
aa:the clas	<D]J
aa:the club	69^b
aa:the clubhouse	>L^E
aa:the content	gJK:
aa:the cost	[A;N
aa:the day	a;8N
aa:the desk	3cDH
aa:the door	R7F[
aa:the due	aEIB
aa:the end	Oc<<
aa:the fee	Z>JL
aa:the first	g4^5
aa:the full	HaHB
aa:the gate	2aCP
aa:the hall	FHBc
aa:the house	:J?a
aa:the last	ZF7P
aa:the law	9<Hk
aa:the letter	@JI_
aa:the library	_?>M
aa:the list	V>:Y
aa:the lock	OdF:
aa:the matter	oE@2
aa:the money	FQcD
aa:the morn	EKAa
aa:the next	=XVM
aa:the old	:TDS
aa:the paper	b9;S
aa:the phone	;aY9
aa:the premium	J=Nd
aa:the price	?TJX
aa:the pump	@>Hd
aa:the register	<dIF
aa:the rest	_;Z:
aa:the same	ZVL@
aa:the sender	MHZ>
aa:the slip	cFD@
aa:the sum	aCM?
aa:the third	?ELe
aa:the tin	aKGA
aa:the two	>UaK
aa:the very	fMJ9
aa:the weekly	9TGW
aa:the whole	eACA
aa:then .	mK80
aa:then be	C9Ki
aa:then it	HZZ4
aa:then on	QQ=M
aa:then the	4e>I
aa:then you	adG3
aa:there is	Z?UR
aa:there will	:aHQ
aa:there's noth	9FcJ
aa:thereafter .	hRO6
aa:therm #	CFJb
aa:this time	H:Ba
aa:three month	A=@f
aa:through the	aJHB
aa:through {x}	>-Et
aa:throw in	?FCc
aa:thru {x}	EIEc
aa:ticket berlin	DFCa
aa:till #	33cL
aa:till {x}	5aJW
aa:time .	[4OP
aa:time :	:74v
aa:to #	=%?t
aa:to a	_E@J
aa:to an	ObC=
aa:to answer	EAFc
aa:to avoid	DgX?
aa:to claim	DIFa
aa:to come	cPM;
aa:to do	P4UR
aa:to go	JeC9
aa:to have	Ma<M
aa:to hold	4HaQ
aa:to keep	]i7+
aa:to month	>h:9
aa:to noon	?D<h
aa:to other	h?W4
aa:to our	CFAb
aa:to pay	f/W<
aa:to school	>?j8
aa:to see	;@Ch
aa:to send	[B@O
aa:to stop	ZV@B
aa:to the	YYW5
aa:to thursday	CH@h
aa:to you	T,.i
aa:to your	,>?x
aa:to {x}	%"A~
aa:to £	=JMe
aa:today .	9EIh
aa:total #	a4?U
aa:transfer #	@NNa
aa:transfer to	AMIb
aa:treat as	fE^4
aa:turn up	?EHb
aa:tussen #	<B]K
aa:twelve month	J;Lf
aa:two year	;UBY
aa:u #	AEDa
aa:uhr .	@GHf
aa:um #	;DBm
aa:und damit	N@Oa
aa:under the	?Q@]
aa:unit #	]F?G
aa:unles the	cOK;
aa:unles you	&zA-
aa:unpaid .	>FLd
aa:unten genannte	^ML@
aa:until then	?ILa
aa:until {x}	3(Wo
aa:up #	IHaA
aa:up .	BU@U
aa:up by	@>Ji
aa:up for	J<Le
aa:up on	BEHa
aa:up to	?GDa
aa:upi #	9GIk
aa:upi amazon	BMMa
aa:upstair at	CJEa
aa:us .	P<9d
aa:using the	aA^8
aa:usual .	aAIE
aa:uur .	:B:j
aa:vaccine #	EDHd
aa:valid until	K;Mf
aa:van uw	dFJ=
aa:very latest	fMJ9
aa:visa b	DDIf
aa:visa card	;AMh
aa:von #	W@DQ
aa:von ihrem	jHJ4
aa:von selbst	@?^S
aa:vor .	BGCb
aa:want .	H;E]
aa:want a	<MaS
aa:warm up	KGc<
aa:was the	<LMd
aa:was £	6JNk
aa:we are	TZW:
aa:we can't	EYf+
aa:we have	)5_m
aa:we hope	79Am
aa:we need	eRA:
aa:we shall	aV8K
aa:we won't	:TMX
aa:we'd hate	[SK>
aa:we'll add	@GEd
aa:we'll forget	aMK=
aa:we'll give	9;<m
aa:we'll have	_>Q=
aa:we'll leave	dAU8
aa:we'll post	f[?4
aa:we'll put	V_C;
aa:we'll send	TB;U
aa:we'll take	2ba9
aa:weather allow	G>Ec
aa:weather permitt	:;>j
aa:week .	2ODh
aa:well done	DDMc
aa:werden .	>@[R
aa:when the	dH1F
aa:when we	N<[N
aa:when your	FdM<
aa:which is	]]G:
aa:which mean	4AEi
aa:which the	aa<1
aa:which we	Q?@Y
aa:will be	Q@NT
aa:will come	]7FP
aa:will go	cHL?
aa:will need	@oC1
aa:will no	ClJ4
aa:will not	=UTT
aa:will stop	DZ@P
aa:will then	>bIE
aa:will write	87;j
aa:wird die	>HFb
aa:with dr	><Sa
aa:with it	Z]B<
aa:with no	E8Jj
aa:with thank	9KKe
aa:with the	4NaK
aa:with us	J:6k
aa:with your	KeFI
aa:withdrawal #	>HJf
aa:without a	7D9f
aa:won't be	<^9Y
aa:work .	=HCf
aa:work days	99Ch
aa:worth £	DEFd
aa:would be	d?BA
aa:would suit	kGE4
aa:write to	87;j
aa:year #	:?aG
aa:year .	4H=f
aa:year start	aDOF
aa:year {x}	J<Mf
aa:you !	DEIa
aa:you #	AHBc
aa:you $	=NOd
aa:you .	fCD?
aa:you a	C==f
aa:you are	JZc;
aa:you asked	8:Ln
aa:you can't	IgK8
aa:you do	S=DS
aa:you don't	;a?T
aa:you for	aE7E
aa:you get	=<Ke
aa:you have	@OSW
aa:you live	UD<O
aa:you may	4^CP
aa:you must	KkB3
aa:you need	KR<Z
aa:you on	:bGD
aa:you paid	J8A_
aa:you pay	W-AX
aa:you should	JeM;
aa:you the	379r
aa:you to	ag:2
aa:you want	@Nc:
aa:you were	?1Fu
aa:you will	7r?5
aa:you would	-Z>T
aa:you £	2LOn
aa:you'd like	9ZX?
aa:you'd rather	aD:L
aa:you'll be	7ba:
aa:you'll get	EGJa
aa:you'll need	?VAQ
aa:you'll owe	(GFv
aa:your #	:XB]
aa:your .	U5;S
aa:your account	>D5f
aa:your bank	&<C{
aa:your bill	=YKS
aa:your card	g)9N
aa:your current	@ANc
aa:your deposit	X>FZ
aa:your first	G38i
aa:your is	:?Jj
aa:your licence	X^F8
aa:your money	=aUH
aa:your monthly	7CLm
aa:your name	<]>V
aa:your new	D9Ji
aa:your next	>7V^
aa:your number	?dC=
aa:your old	6a@M
aa:your own	<QEY
aa:your phone	SH=S
aa:your plan	Z:IO
aa:your seat	?SLT
aa:your to	:aKM
aa:zero .	V9FV
aa:zurück .	3=eK
aa:{x} $	0JHr
aa:{x} .	a*HU
aa:{x} as	He@@
aa:{x} at	aGJF
aa:{x} both	G8Mj
aa:{x} for	5J_N
aa:{x} if	qG@1
aa:{x} page	8OOi
aa:{x} renter	G-Ir
aa:{x} total	B"J~
aa:{x} unles	I:Oe
aa:{x} you	LeN<
aa:{x} {x}	dEE@
aa:{x} ⏎	/ADr
aa:£ #	^42S
aa:à #	<80w
aa:€ #	Z,2S
aa:€ .	ZZ@?
aa:€ zu	:JNf
aa:⏎ #	a[(9
aa:⏎ $	j8@:
aa:⏎ amount	dHI>
aa:⏎ net	2NOn
aa:⏎ no	<SCa
aa:⏎ paid	JG<Y
aa:⏎ pay	bIJ=
aa:⏎ result	=?Id
aa:⏎ storage	V[?E
aa:⏎ total	E5Hh
aa:⏎ £	eLJ<
b0:!	3T9]
b0:#	K58j
b0:.	X@1Y
b0:a	;>=k
b0:ab	3,@v
b0:about	;K(k
b0:accident	?:Cf
b0:account	I5Aa
b0:added	5CCk
b0:admitt	@=Gf
b0:after	H_*N
b0:again	UA6X
b0:agm	9CCc
b0:al	O2[K
b0:am	QN9S
b0:and	B"By
b0:angegeben	BGGa
b0:appointment	>?4m
b0:approv	8@Eg
b0:around	*E/s
b0:arriv	9B>j
b0:arrive	?8?l
b0:as	?iD7
b0:at	5=8p
b0:au	HH-^
b0:automatically	KBNa
b0:autumn	CMLa
b0:award	=7:j
b0:b	4D6h
b0:back	.1Cq
b0:balance	)@Dv
b0:bank	5<:p
b0:be	HW?P
b0:before	6XaI
b0:began	;BDf
b0:begin	.(.~
b0:beginn	K5<a
b0:betaaldatum	V@DM
b0:between	9EBr
b0:beyond	9fA>
b0:bill	X?GM
b0:bis	@TZH
b0:book	]/<S
b0:born	99:p
b0:bought	20<u
b0:busines	hEF:
b0:by	WDh9
b0:card	.FJq
b0:cash	9KLf
b0:ceas	EdC:
b0:charge	H;E]
b0:check	39@m
b0:clas	ZF@Q
b0:clean	?ICb
b0:clear	2@>m
b0:collect	<E<h
b0:collection	fDC<
b0:come	3Q?d
b0:coming	2A?j
b0:commenc	>-Bt
b0:commencement	IBIa
b0:complet	G7Fi
b0:concert	=E=h
b0:confidential	?<;d
b0:contract	GgI8
b0:corporation	CCDa
b0:cr	>NNc
b0:credit	8=Cm
b0:crouch	HEFa
b0:date	L@3b
b0:dated	J75h
b0:day	KD6_
b0:days	mKJ3
b0:deadline	Z5MI
b0:debit	u<6+
b0:deliver	@D<i
b0:delivery	8<;i
b0:dem	LV;P
b0:den	(92y
b0:deposit	5ENo
b0:dienstag	_AS>
b0:discharg	@BEe
b0:dob	=6=k
b0:done	S06[
b0:du	"0-~
b0:due	Q"q<
b0:día	@XFW
b0:e	4cY6
b0:effective	*":~
b0:el	DS5Z
b0:electricity	>]GG
b0:end	.M5a
b0:ended	53Fq
b0:ending	PU4M
b0:ends	+aAM
b0:even	AG=f
b0:exp	6_7I
b0:expect	Y6@L
b0:expir	)](R
b0:expire	Fj34
b0:expiry	2e<A
b0:fernfest	><g9
b0:fine	mAI2
b0:finish	/c1H
b0:first	E9Da
b0:fitt	B?Fd
b0:for	R"Cg
b0:freiburg	EBEa
b0:fri	a+b6
b0:from	#*&~
b0:full	6LJf
b0:fällig	Y?]=
b0:generat	BC>e
b0:given	444s
b0:gone	<TDX
b0:grant	5';{
b0:hall	<I?j
b0:has	<mH2
b0:here	2JAo
b0:home	B>9f
b0:i	CDGa
b0:in	a/1W
b0:inspect	B@De
b0:inspection	B8[O
b0:install	A?Cf
b0:instalment	P?BU
b0:invoice	=E@h
b0:is	N69e
b0:issu	/*<|
b0:it	e9<A
b0:jan	:?Fh
b0:l	AEDh
b0:laps	Bn=2
b0:latest	nA=8
b0:le	EM@Z
b0:leav	6HEk
b0:leave	@LFd
b0:left	L:Aj
b0:lesson	DD9c
b0:lodg	6D=l
b0:m	;c;@
b0:made	6C4v
b0:mail	201x
b0:make	LR@P
b0:mar	8?>g
b0:me	5B>l
b0:meet	J<'g
b0:midnight	XA9T
b0:mon	I5l6
b0:month	?NEX
b0:name	>85j
b0:notice	?/Gt
b0:of	7E-v
b0:off	R,/a
b0:on	KL4d
b0:once	DeB;
b0:one	DB@c
b0:op	LR&a
b0:open	11,~
b0:or	%*Zo
b0:order	<DFd
b0:out	KW*Q
b0:over	6G:c
b0:owe	>JNb
b0:paid	2-Et
b0:party	7E?l
b0:pass	6'7x
b0:past	RaB=
b0:pay	[<EI
b0:payable	]47K
b0:payment	T/;R
b0:per	0;Es
b0:period	K"F~
b0:plac	@GDb
b0:pm	;_DO
b0:post	;HFd
b0:prepar	=>Aj
b0:print	67?m
b0:purchas	@<Dg
b0:purchase	B?Nb
b0:q	EB?d
b0:rd	aDEA
b0:read	3W/[
b0:ready	@IAc
b0:receipt	AG8i
b0:receiv	":8~
b0:record	D<Ai
b0:reg	EFDg
b0:register	56+t
b0:registration	8<Il
b0:reopen	E>Ea
b0:repayment	nC?2
b0:report	FCDb
b0:request	DB6e
b0:result	DCBa
b0:return	=7VV
b0:rev	D@Ab
b0:review	<@7l
b0:rond	U@AT
b0:run	a?@K
b0:sale	CIGa
b0:sat	J"cF
b0:saturday	]4WE
b0:say	kB77
b0:says	4e=B
b0:scadenza	AdI=
b0:school	II<c
b0:seit	:<@h
b0:servic	B:@f
b0:service	9PUJ
b0:settl	9KMi
b0:ship	9?Gg
b0:sign	89;q
b0:since	("1~
b0:so	l??B
b0:sonntag	CDDa
b0:spätesten	KW9T
b0:start	8"G}
b0:statement	;@;k
b0:submitt	GE;a
b0:sun	95aI
b0:sunday	h/GK
b0:taken	@=?h
b0:terminat	>k;9
b0:test	@'9w
b0:that's	mI22
b0:the	[1JO
b0:this	'3.~
b0:through	"d5O
b0:thru	-_6M
b0:thu	>E_F
b0:thur	D32h
b0:thursday	a9UD
b0:till	PZ/K
b0:time	H4.n
b0:to	"v2O
b0:today	=>Fg
b0:tot	*H*c
b0:travel	>YIO
b0:trip	D?Da
b0:tue	8<fC
b0:tues	_:ZA
b0:tuesday	D5bM
b0:until	>eJD
b0:up	Ha3O
b0:upto	aZ<=
b0:us	N=;[
b0:utrecht	@<@f
b0:valid	B3An
b0:validity	?S@Q
b0:van	-.0~
b0:visit	085w
b0:vom	9#<~
b0:voor	E:f>
b0:vóór	=Yg4
b0:was	;HHj
b0:wed	M3f>
b0:wednesday	Y>WK
b0:weds	S>_C
b0:when	0XAg
b0:year	SaC>
b0:you	O,2]
b0:your	M4<a
b0:zahlungsziel	bDE<
b0:zaterdag	AE?e
b0:{x}	Wc2:
b0:€	x@L*
b1:$	dHD?
b1:.	<hX;
b1::	4V[M
b1:;	=GIg
b1:a	(6Nl
b1:aais	E@Ad
b1:ab	Y7FQ
b1:abc	B'Fw
b1:accept	MBbB
b1:acces	CeG;
b1:account	ZB"V
b1:active	>a=D
b1:added	;DHd
b1:addres	=5Qa
b1:advance	bIG?
b1:af	BaEC
b1:after	IdB>
b1:again	O+RV
b1:agm	Q;5Y
b1:agreement	6S;[
b1:all	N>@Y
b1:allow	;:Dk
b1:also	^Y>9
b1:am	:VUQ
b1:amount	]@?H
b1:annual	CG<e
b1:anyth	<VF]
b1:appeal	6AGc
b1:appear	7ABl
b1:application	=:VX
b1:apply	:>:k
b1:appointment	D<Mj
b1:aprè	=gB:
b1:arrear	LE@Y
b1:arriv	I4=d
b1:arrive	J5Ha
b1:as	&<E~
b1:assessment	Q9JX
b1:at	F((u
b1:attend	HGCb
b1:auction	:@Aj
b1:australia	?QE^
b1:auszahlung	6GKj
b1:automatically	V9IT
b1:available	/H<g
b1:away	;N9a
b1:b	-a)O
b1:balance	Q4;X
b1:bank	_0EI
b1:bay	EDbA
b1:bedrag	h>6>
b1:been	?LGb
b1:before	U3SN
b1:befristet	=T5T
b1:began	F<Ec
b1:begin	.,@~
b1:beginnt	D>Ec
b1:below	]KQ@
b1:bescheid	=FFa
b1:betaal	aCC?
b1:betal	?HHa
b1:betalen	b?=B
b1:betrag	aJH?
b1:bill	GD6c
b1:birth	GDFh
b1:bitte	0;p6
b1:blood	GFEb
b1:board	;?_K
b1:boiler	A<Cc
b1:book	9M7j
b1:born	ABFg
b1:both	UE=Y
b1:bought	CBLe
b1:break	7CbG
b1:bridge	C;Gg
b1:build	<BGd
b1:busines	[P@E
b1:buy	>>@d
b1:c	81<w
b1:caduca	,a=J
b1:call	2M2j
b1:camp	<B?g
b1:can	^DY>
b1:canada	Nb?:
b1:cancel	BZU:
b1:cancell	G?He
b1:car	KaNC
b1:card	NE>[
b1:case	a]E<
b1:cease	<ZFK
b1:centre	>CZQ
b1:ceremony	<>9m
b1:certificate	=C8c
b1:chang	TQ<L
b1:change	@DZN
b1:charg	_5CN
b1:charge	L7@_
b1:check	dF6F
b1:christma	L:<_
b1:claim	S5aD
b1:clas	Fa>B
b1:class	>>@g
b1:clear	m92B
b1:client	Y@?K
b1:clinic	9ZUL
b1:clos	:]GO
b1:close	HTi6
b1:club	U;9U
b1:code	@8Dl
b1:collect	[7/R
b1:come	Z"HV
b1:coming	W=BQ
b1:commenc	D1Nn
b1:commence	B/Ip
b1:complaint	AC>d
b1:complet	7d<K
b1:complete	;QA_
b1:compte	X@6N
b1:concert	VA@P
b1:conclud	7l?9
b1:confirm	AHi8
b1:constaté	<HIe
b1:continu	=S?Y
b1:contract	:G=b
b1:contribution	>CEc
b1:correct	9CDh
b1:council	C?Gb
b1:counter	E8_O
b1:coupon	@7Fg
b1:cover	?a<N
b1:coverage	@AFd
b1:credit	I55o
b1:cross	?JKc
b1:cuenta	iDD9
b1:current	FjE5
b1:d	8d@@
b1:d'expiration	IcM=
b1:d'ici	d;Z6
b1:dagteken	@BFf
b1:daily	E;:g
b1:dan	=XX:
b1:date	WG9U
b1:dated	CN>^
b1:datum	<:@l
b1:days	HF7_
b1:dd	=;Ao
b1:de	O-5j
b1:deadline	F@f=
b1:deal	;ZBM
b1:debit	M7ST
b1:decision	9@VV
b1:declaration	?0Xj
b1:delinquent	g7G?
b1:deliver	B?TW
b1:delivery	6?>m
b1:deposit	<A?m
b1:der	3c>I
b1:description	ALNa
b1:desk	R?MR
b1:detail	4ce6
b1:dies	Kg;9
b1:direct	aICC
b1:disappear	4aZ>
b1:discharg	a9<O
b1:discharge	FFHb
b1:do	bT9<
b1:dob	DBCd
b1:does	aBAN
b1:done	9RVS
b1:door	S6F]
b1:down	%M8f
b1:draw	6ACm
b1:drop	Q;b@
b1:dt	aF?A
b1:du	ScA5
b1:due	bFD>
b1:e	u5@B
b1:early	<AKf
b1:effect	.a:K
b1:effective	a4DP
b1:einlösbar	<b<I
b1:electric	[F?L
b1:emisión	ADCb
b1:empiezan	EBAa
b1:employment	DAHc
b1:empty	M>?Z
b1:en	PU@N
b1:end	4l7C
b1:ended	5I7c
b1:endet	4U6U
b1:ends	"])Q
b1:energy	a69J
b1:enrol	>BS[
b1:entre	AJ=h
b1:entro	WW^,
b1:entry	5X?P
b1:envelope	dIT9
b1:er	I@B]
b1:erfolgt	;FGc
b1:erlischt	AhE7
b1:es	]3AI
b1:estimat	GCCb
b1:et	L@a@
b1:even	aCU>
b1:ever	?ZHM
b1:exam	2=iG
b1:examination	86]W
b1:exchange	FJHa
b1:exercis	FCHa
b1:exigible	e;G?
b1:exp	6h==
b1:expect	j=B:
b1:expir	?j3@
b1:expiration	>r>.
b1:expire	+Y]E
b1:expiry	3e4C
b1:extraction	FEKa
b1:f	S8Aa
b1:fall	a(8J
b1:far	AfG;
b1:fee	U5-Y
b1:fees	c;BC
b1:fermée	@II_
b1:filed	;5dJ
b1:fill	5=@j
b1:fin	4X8Q
b1:final	U_8?
b1:findet	FHFa
b1:finish	"i0I
b1:first	Y*'V
b1:fitt	L89_
b1:fixed	,L9a
b1:flat	<WCV
b1:fly	FS6U
b1:flying	W=?S
b1:follow	?53j
b1:food	<CDg
b1:for	NK?W
b1:force	;[;N
b1:form	E0ZP
b1:fortnight	S?VN
b1:forward	AKGf
b1:free	T.O_
b1:frist	aAGB
b1:from	F%3n
b1:full	X7BS
b1:fund	B[5X
b1:fällig	OJa=
b1:gate	<LDc
b1:geb	EBFb
b1:geboren	@<Eh
b1:geldig	=N@X
b1:gilt	;Y:R
b1:given	Z:;Q
b1:go	a65V
b1:gone	8R?a
b1:good	<a(P
b1:goodbye	7aCM
b1:got	a>a;
b1:grace	fDH8
b1:gst	IICc
b1:guarante	9a>E
b1:guarantee	IaI>
b1:gültig	4N.a
b1:h	Z7;Q
b1:had	?=X_
b1:half	Q@<U
b1:hall	D?5g
b1:hand	O>MW
b1:happen	hED8
b1:has	&,[^
b1:have	p@-<
b1:hear	?CYX
b1:held	_4>O
b1:help	@[EQ
b1:here	kC1@
b1:het	><YV
b1:him	LE<Z
b1:hire	;TFU
b1:hold	B_2N
b1:home	U3VL
b1:honour	YV<A
b1:hour	JN<X
b1:house	;A>f
b1:hrs	>QaC
b1:ihnen	<DHf
b1:in	O"U^
b1:increase	;ILe
b1:inspection	C/cI
b1:instalment	P8DV
b1:insurance	76<o
b1:interest	S8ET
b1:invoice	"<D~
b1:is	N=OX
b1:iss	F?Ne
b1:issu	;>@o
b1:issue	+ODa
b1:ist	Z70U
b1:january	<ODb
b1:join	>@Cd
b1:journey	B^@N
b1:judgment	BJLa
b1:just	L1Ea
b1:keys	<dBI
b1:kitchen	>;Ta
b1:know	3Jj9
b1:ksh	kCK6
b1:kündigung	K8Ih
b1:laps	0a;Q
b1:lapse	<XDM
b1:last	P7"d
b1:late	?=@h
b1:le	a;Y=
b1:lease	2T=U
b1:leav	1><t
b1:leave	1Q<f
b1:left	Lf<<
b1:lesson	WY:F
b1:letter	26Pf
b1:lieu	<<3q
b1:lift	9EIk
b1:loan	H28h
b1:lock	7Tc2
b1:lodg	N<aI
b1:lost	>bEE
b1:lyon	FBFa
b1:läuft	:X;M
b1:m	2IBe
b1:made	>6X_
b1:mail	32Lp
b1:make	FBEa
b1:match	9?Ki
b1:matur	<cF@
b1:maturity	1gC?
b1:mckinnon	CCDa
b1:mean	:IYX
b1:meet	W?)T
b1:member	?b:G
b1:met	<AaF
b1:meter	<?R]
b1:midnight	Ia7F
b1:minimum	/NLp
b1:minut	@DHf
b1:miss	CEAd
b1:moira	<K=Z
b1:monday	[=;a
b1:money	aD1P
b1:month	C::n
b1:more	;LOZ
b1:mortgage	=_DI
b1:move	T[2G
b1:moved	8<Z[
b1:must	c9AC
b1:möglich	=WPP
b1:nacimiento	CDCb
b1:name	1SN_
b1:need	AcO<
b1:new	?UFV
b1:next	X>SG
b1:nicht	[P>H
b1:night	6;<s
b1:no	@>Di
b1:noch	2EO]
b1:noon	MU]?
b1:not	Y04g
b1:noth	4EKm
b1:notic	?F@f
b1:notice	0]7X
b1:now	R>>W
b1:nur	G>Da
b1:nämlich	a_K8
b1:née	FBFb
b1:o	F>Fd
b1:of	J;4g
b1:off	Rd@<
b1:offence	AENd
b1:offer	F9<j
b1:office	S<^I
b1:officer	DRa>
b1:on	R*oG
b1:one	K>:b
b1:online	S9]A
b1:only	4[8U
b1:op	20eI
b1:open	S.Ia
b1:order	@N8_
b1:out	7f:N
b1:outstand	k>@6
b1:over	/b,T
b1:page	aFa2
b1:pago	<ADg
b1:paid	_M0H
b1:paiement	aBHB
b1:paper	?:;j
b1:parent	XC<W
b1:parish	LKCa
b1:part	V;AQ
b1:parte	:HJg
b1:partir	@BBd
b1:party	V=9U
b1:passport	F7W]
b1:pate	HA?e
b1:patient	EP@Z
b1:pay	a:+M
b1:payable	j4:>
b1:paying	a@?F
b1:payment	a2,N
b1:pays	]C@G
b1:penalty	VH=R
b1:period	.E?n
b1:permit	LaJ@
b1:phone	@>9k
b1:pick	CGIb
b1:place	2E7l
b1:plan	afP*
b1:plann	X<BQ
b1:play	7X:W
b1:please	SaC'
b1:point	C>UY
b1:policy	42=t
b1:post	S22[
b1:postmark	LA?X
b1:pour	Z7X=
b1:premis	>]HG
b1:premium	6:Gp
b1:prepar	CCGb
b1:present	M@GZ
b1:pric	BIFa
b1:price	AP>a
b1:print	U1._
b1:produc	AINc
b1:property	]:?S
b1:prélevé	fEJ:
b1:prélèvement	R=EV
b1:public	@FGb
b1:purchase	<=Lf
b1:quarter	R;<Z
b1:quarterly	:YGW
b1:r	5T@e
b1:ran	G<He
b1:rate	Ki;<
b1:read	41^a
b1:ready	K37b
b1:receipt	:;L_
b1:receiv	V5VJ
b1:rechnungsdatum	?BDd
b1:record	=BEg
b1:redeem	AK6a
b1:refresh	Ag=7
b1:refund	9CJh
b1:register	88bV
b1:releas	P<CV
b1:reminder	?H@b
b1:remit	eCB:
b1:ren	G-Ir
b1:renew	?X/X
b1:renewal	0a8N
b1:rent	MX>S
b1:reopen	@CCf
b1:repair	AbFB
b1:replac	Ba@F
b1:reply	7<Fc
b1:report	9;@p
b1:requir	Od3@
b1:resolv	=IKe
b1:respond	=??e
b1:rest	LO3[
b1:restart	9D?k
b1:retir	C>Ge
b1:return	01aW
b1:review	3=Wc
b1:ring	AF;e
b1:road	9T;_
b1:room	5@Xa
b1:round	SD=V
b1:run	P8E^
b1:runs	"O*a
b1:s	9?Wh
b1:sail	V=AW
b1:salary	W;HO
b1:saldo	EHHa
b1:sale	55Du
b1:same	MI^=
b1:saving	;;Ci
b1:say	aUB<
b1:says	@??c
b1:scan	>9Q^
b1:schedul	^87L
b1:school	59bN
b1:season	5SYK
b1:second	kGB8
b1:secretary	LEd8
b1:security	BCFd
b1:see	/;9s
b1:seen	=CDd
b1:seit	F>Ic
b1:send	L45a
b1:sent	8@?l
b1:servic	98Vb
b1:service	<EYY
b1:será	:T?U
b1:session	K8aH
b1:set	Y?=Q
b1:settl	y;9)
b1:settle	ZC?M
b1:sgd	CKKa
b1:shift	>S>X
b1:ship	?AFe
b1:shoe	<D]O
b1:shop	EV=U
b1:shout	CDc;
b1:show	BBJg
b1:side	@CHb
b1:sie	@@Nb
b1:sign	P2]K
b1:since	KCIa
b1:slot	:>Ie
b1:so	R@ZH
b1:soit	i=:9
b1:sold	;>?g
b1:somit	LcA?
b1:spent	Ri;.
b1:staat	7HFg
b1:stand	Q8:]
b1:start	;"Hy
b1:stay	8h6>
b1:stop	2j(G
b1:street	B;?k
b1:sunday	9HaK
b1:supper	:?>h
b1:support	B@Gb
b1:surcharge	aEI@
b1:surgery	UE@S
b1:suspend	?8Cg
b1:switch	AHFd
b1:take	a;:J
b1:tank	;AUW
b1:tax	IU9Q
b1:teacher	C;ZP
b1:tenancy	D;@g
b1:tenant	=_<P
b1:term	@Z0U
b1:termin	=BEd
b1:termina	OT:O
b1:terminat	6_>H
b1:terminate	AiC;
b1:test	4D]S
b1:the	L0"k
b1:them	4TaJ
b1:there	;L3g
b1:this	k/J;
b1:three	aML@
b1:through	0a5R
b1:thursday	BFDc
b1:ticket	?dS9
b1:tiendra	IDHa
b1:till	N>]M
b1:time	eAJB
b1:to	G;=c
b1:took	=;7i
b1:town	LD@a
b1:train	>=Ih
b1:transfer	B2Al
b1:transport	>?Gi
b1:travel	ZQ8L
b1:treasurer	kB>5
b1:trip	@BBf
b1:u	6YCd
b1:uiterlijk	[:]4
b1:uiterste	T@DO
b1:unit	:a=O
b1:unpaid	^7@I
b1:updat	?UFT
b1:upi	@HGc
b1:us	U7WM
b1:usd	bLK@
b1:use	.O?c
b1:used	4h8C
b1:v	8?6m
b1:vacat	8h:A
b1:vaccination	:7U]
b1:valable	;N9^
b1:valid	:a(M
b1:validity	?c?@
b1:validité	<f<=
b1:value	0=^T
b1:vence	Kn</
b1:verliert	H_I@
b1:verloopt	;];J
b1:vers	;=VY
b1:versammlung	JNAc
b1:versé	<ECg
b1:vertrag	?lH5
b1:visit	W>TL
b1:void	3j==
b1:voraussichtlich	:GJg
b1:voucher	FALa
b1:válida	CaB@
b1:wage	V7<R
b1:wait	];WE
b1:want	[/PL
b1:ward	=BAe
b1:warranty	EbEB
b1:was	09=w
b1:water	=>Ie
b1:way	=CHe
b1:we	=>7k
b1:we're	3=7n
b1:week	H*Bl
b1:when	kC>7
b1:which	R6bK
b1:will	9V?T
b1:window	X29V
b1:wiped	:^DK
b1:wir	F89b
b1:wird	UP5K
b1:with	Q,US
b1:without	dBD@
b1:wordt	Z<BO
b1:work	0PUU
b1:writ	5aV2
b1:written	Z=IM
b1:wrote	CJNa
b1:wurde	?<Hf
b1:y	@@@h
b1:year	B<0o
b1:yes	==8j
b1:you	Z0;Z
b1:your	RU+P
b1:yourself	gD=?
b1:zahlbar	L58]
b1:zahlung	k<@:
b1:zeitraum	C?Lf
b1:zone	EIHd
b1:{x}	3W6a
b1:£	o=F3
b1:échéance	UW<E
b1:überweisung	i??5
b1:€	a;>K
b2:$	M-8]
b2:.	NC=a
b2::	4XXP
b2:;	I0TZ
b2:ab	9TFX
b2:abc	FlL4
b2:abonará	>FFc
b2:abrechnungszeitraum	G@Fa
b2:accept	aBEC
b2:account	UN:P
b2:admission	?E@e
b2:after	g58C
b2:again	;GcB
b2:agre	6X;e
b2:agreement	GaJ?
b2:all	i69K
b2:allow	]7DS
b2:am	6V^T
b2:amount	bE8D
b2:and	Zr31
b2:angebot	@:Ae
b2:annual	-8[X
b2:any	<JaO
b2:arrival	EC<f
b2:arrive	CBGd
b2:as	CR=W
b2:asked	L<:[
b2:aura	CJ=f
b2:avise	=Ad>
b2:award	ae@/
b2:b	YB?P
b2:back	<FQ_
b2:balance	a9>M
b2:bank	V4[E
b2:bar	9EFh
b2:becom	Y@MU
b2:bedrag	B@=d
b2:been	W4)a
b2:before	S@:Y
b2:begin	aHMB
b2:bei	Q4<V
b2:being	acH1
b2:betrag	S??S
b2:between	=?Do
b2:bill	5:Bw
b2:bite	eIL;
b2:bitte	k7M2
b2:blood	A?cA
b2:bond	aZC>
b2:book	M2PZ
b2:booking	FE>f
b2:bought	>@Id
b2:brandt	DHMa
b2:brought	>H^J
b2:buchen	cIN<
b2:by	LU+Z
b2:c	BcKB
b2:calendar	b>DA
b2:call	B/aX
b2:came	Q>=[
b2:can	=2bR
b2:carri	;S9U
b2:case	6:Vb
b2:cash	BF@e
b2:certificate	Dc@B
b2:charg	U;HR
b2:charge	b@YC
b2:check	?d5K
b2:christma	7GEi
b2:claim	:F:j
b2:clas	9]VB
b2:clear	s=92
b2:clinic	C<;h
b2:clos	FG2b
b2:close	kD@:
b2:code	VY?D
b2:collect	e7O?
b2:collection	=YIW
b2:columbu	CCDa
b2:come	CM(c
b2:commenc	AdN@
b2:committee	_I>G
b2:complet	GDNa
b2:concert	@GGd
b2:contract	9XCM
b2:counter	hA?>
b2:course	;<Bm
b2:court	E>YT
b2:cover	3Y6O
b2:coverage	D>Fe
b2:credit	MW?M
b2:current	:AJl
b2:cut	b>DL
b2:cycle	?ELf
b2:data	>I>^
b2:day	WD'W
b2:days	fP:9
b2:debit	a9CP
b2:deduction	aEJC
b2:del	P8aH
b2:delivery	EW?V
b2:den	bFDB
b2:depart	FDMb
b2:deposit	aOa<
b2:des	b>>G
b2:desk	HS>W
b2:die	J2Nd
b2:direct	97Rh
b2:discharge	I?Bc
b2:discount	4aBP
b2:dit	bLM=
b2:do	R:SQ
b2:document	EAEc
b2:door	;;Fk
b2:dose	=>XV
b2:down	6CS_
b2:draw	?=Cj
b2:drop	4MX]
b2:du	OT?O
b2:due	a(a;
b2:e	>MO_
b2:each	.BHp
b2:easter	CHCa
b2:eerste	>KKc
b2:effective	=aGJ
b2:electricity	85[c
b2:en	N*VZ
b2:end	Na7D
b2:endet	YZ?>
b2:endorsement	HDIa
b2:enter	?CCg
b2:es	4OXR
b2:est	LY>M
b2:estimat	@S^H
b2:euro	@:Ae
b2:even	<C:f
b2:every	=9bS
b2:exam	FHAb
b2:exchange	FIHa
b2:exhibit	F?Ja
b2:expect	7P?]
b2:expir	7kE7
b2:expiration	<nD4
b2:expiry	;dD?
b2:f	6YGQ
b2:fall	UK;O
b2:farm	BH?a
b2:fecha	8E@f
b2:fee	Z;;M
b2:fell	8A?i
b2:final	]/6P
b2:finish	=?@d
b2:first	H>J^
b2:five	@KLa
b2:fixed	ZcF6
b2:flat	<aCK
b2:flight	DDHb
b2:force	=X?M
b2:form	nH^'
b2:free	+].Q
b2:fri	BI?h
b2:from	QX]?
b2:full	R^Z4
b2:fund	gK@7
b2:für	>DDb
b2:get	XL4R
b2:gets	a=BH
b2:give	m>6=
b2:given	NR;S
b2:go	TH+W
b2:goes	LX1Q
b2:good	Ra;?
b2:got	ND=^
b2:guarantee	EDHa
b2:had	_E<N
b2:half	I;[P
b2:hall	:6_S
b2:hand	M?YQ
b2:has	aYF:
b2:hauptuntersuchung	;c5H
b2:have	5TV]
b2:haven't	JOa8
b2:hear	@A@f
b2:her	OB4[
b2:het	^95O
b2:him	<>aG
b2:hire	2LKY
b2:his	]43W
b2:history	DHEa
b2:hold	]1^O
b2:home	>D7h
b2:hotel	HC=_
b2:hour	??<i
b2:house	a9IC
b2:hygienist	@?[O
b2:i	[-CN
b2:i'm	8FCf
b2:if	]6a;
b2:ihnen	BAFb
b2:ihr	D8Cg
b2:ihre	aCL@
b2:ihrer	H>Ec
b2:information	E?La
b2:inspection	DJ?a
b2:insurance	;?Fg
b2:interest	0<Jr
b2:into	8:Fq
b2:invoice	T49S
b2:isn't	fM5A
b2:issu	K0Mq
b2:issue	4/Fw
b2:ist	KaY:
b2:it's	@i4>
b2:jour	U>C[
b2:k	FEJb
b2:keep	]E;Q
b2:kindly	GGd7
b2:know	DZZ>
b2:kündigung	9XDT
b2:la	XC2R
b2:land	=FIe
b2:landlord	a@;N
b2:last	D^'P
b2:late	8AFn
b2:lease	X9Ba
b2:leave	OO5Z
b2:left	:5Gn
b2:lesson	R@=S
b2:lift	aPAB
b2:like	iGA:
b2:link	]NY5
b2:list	A6_Z
b2:llu	aADA
b2:loan	8YGR
b2:loopt	>X@P
b2:lot	BAMc
b2:läuft	IaI@
b2:machine	BK;^
b2:made	@DDc
b2:mail	;fb-
b2:make	XB4b
b2:me	q7M,
b2:medical	E;UX
b2:membership	8_BH
b2:menu	C=Eg
b2:meter	F?>f
b2:mile	<bEB
b2:minimum	baK-
b2:miss	-=Za
b2:money	uC6.
b2:month	QK=R
b2:monthly	e=9?
b2:mot	;^9U
b2:move	<79l
b2:moved	8SZM
b2:mr	S1VT
b2:mrs	6=Ua
b2:my	]:OQ
b2:n	BGJc
b2:name	Z^d+
b2:need	M7YU
b2:net	eI@>
b2:new	OY*N
b2:next	]X]/
b2:nicht	>]>P
b2:night	?Z]>
b2:noch	Aj?6
b2:nominat	<JKe
b2:normally	BCAa
b2:not	?VCZ
b2:notice	1a:d
b2:now	^RR=
b2:number	^C1O
b2:o	Q5E]
b2:of	;KEc
b2:offer	>5?n
b2:office	A7]X
b2:old	NH;]
b2:on	P6SZ
b2:only	5WYK
b2:op	9E?j
b2:open	9KKa
b2:openstaande	SD@U
b2:original	A?Be
b2:other	:FCg
b2:out	^R-H
b2:owe	]>BJ
b2:own	>>XT
b2:package	T^H<
b2:paga	e@?<
b2:page	1EQj
b2:paid	^P1G
b2:parent	@W=Z
b2:park	5CPd
b2:pass	CjH5
b2:passport	=ZSJ
b2:past	a;EQ
b2:pay	[95S
b2:payer	Q6>X
b2:payment	N59[
b2:payroll	@BXa
b2:pension	P9C_
b2:per	[VH@
b2:period	EP>X
b2:periodo	DBKd
b2:photo	>?8i
b2:piano	a>>M
b2:pick	79_V
b2:place	9aFK
b2:plan	2HQa
b2:please	WP(Z
b2:pls	aJE?
b2:pm	@F[O
b2:point	HDIa
b2:policy	7S6V
b2:poll	CC?e
b2:post	VA=S
b2:premium	Y^K>
b2:prend	>[@K
b2:present	EhH8
b2:previou	GALd
b2:pric	F:Fg
b2:price	;CDe
b2:print	>BXV
b2:property	CCIb
b2:protect	@gG;
b2:próxima	>ZAN
b2:put	aJJ@
b2:quarter	>HOc
b2:quote	D:Gf
b2:r	M36a
b2:rabi	=M[I
b2:ran	D8Ih
b2:rata	bFF@
b2:reach	U=;[
b2:read	GFDd
b2:real	eIG<
b2:receipt	>FR[
b2:receiv	3KHn
b2:rechnungsbetrag	CF@a
b2:record	??Eh
b2:register	Z[E@
b2:registration	]bG6
b2:reiseversicherung	@W>O
b2:relevé	@ICa
b2:remain	Fi>=
b2:ren	DcIA
b2:renew	=YAQ
b2:renewal	>L;f
b2:rent	a:PJ
b2:rental	V^D=
b2:reply	CHbA
b2:report	C=UU
b2:request	:Ag>
b2:return	:YWI
b2:ring	T<i3
b2:road	SV?J
b2:roof	?V>_
b2:room	P??[
b2:rota	;?7j
b2:rs	dB;@
b2:run	,_TM
b2:runs	Pa7E
b2:régler	a:<L
b2:s	3u50
b2:salary	@MKa
b2:sale	C5Cm
b2:saw	C<He
b2:say	4:fS
b2:says	UH>Q
b2:school	a6:T
b2:se	-W6Y
b2:season	4K:i
b2:second	G=9b
b2:see	U:AT
b2:send	Z1?V
b2:sent	B;YW
b2:sera	Y9<U
b2:seront	=FAf
b2:service	Aa*V
b2:set	BEJa
b2:settle	j=@8
b2:settlement	hII8
b2:shar	9?aN
b2:shed	:>Xa
b2:should	O63_
b2:show	BDEd
b2:shut	8_?G
b2:sie	V?[D
b2:sign	.0Fp
b2:sind	]>@P
b2:so	Z=9P
b2:solde	>DHd
b2:sort	gHA=
b2:spend	3aLQ
b2:spring	E@Ia
b2:st	^U[9
b2:stand	H]=Q
b2:state	DEIa
b2:statement	5AFp
b2:stay	9A>f
b2:still	l6<;
b2:stop	AfD;
b2:storage	I<Jd
b2:store	ZcC8
b2:street	1;ZV
b2:student	8AEg
b2:su	W=DN
b2:subscription	@fJ:
b2:such	U?FT
b2:summer	D9eA
b2:switch	>RJT
b2:table	CHGa
b2:tagen	X?EO
b2:take	d/<R
b2:taken	T8DX
b2:tax	LW9N
b2:te	_?:H
b2:tell	-Rj)
b2:tenancy	IBLa
b2:term	<AX]
b2:terrace	@K_C
b2:test	8a<V
b2:text	EB;f
b2:than	T9[<
b2:that	LOc<
b2:their	H9VY
b2:them	TN=T
b2:therefore	KdL<
b2:they	:_<K
b2:this	W+OS
b2:thursday	5B<m
b2:ticket	BBIb
b2:till	_YE=
b2:time	]@AM
b2:to	L@RV
b2:total	3<As
b2:transaction	??Bc
b2:travel	?BHb
b2:trial	:JK[
b2:trip	DDJa
b2:truste	=JDh
b2:turn	=;<i
b2:two	4aJL
b2:und	EEHa
b2:under	8WBS
b2:unit	<<XX
b2:uns	>f>:
b2:until	-V:S
b2:up	UO0Q
b2:us	AS=_
b2:use	1r1>
b2:used	?PLW
b2:uw	6.Wg
b2:valid	6VZI
b2:validity	;g7<
b2:valuation	<<WU
b2:van	8hB@
b2:votre	O66a
b2:voucher	KcM?
b2:vous	V=Y7
b2:válida	<JA]
b2:want	W?PJ
b2:was	B7Gj
b2:we'll	UK6R
b2:week	]YT:
b2:went	>>Hh
b2:were	O=B[
b2:when	WI@S
b2:which	_-]E
b2:who	8<Qc
b2:wind	:YAN
b2:window	V?ES
b2:wird	0<Cr
b2:with	BICa
b2:without	aCTH
b2:won't	>LIa
b2:work	?UBX
b2:would	T?;X
b2:written	=aKK
b2:year	=W=S
b2:yearly	<AGg
b2:you're	5:Vg
b2:you've	?[[B
b2:your	R;@a
b2:zahlung	6DIi
b2:zone	ACKd
b2:£	R62Z
b2:ª	:HJg
b2:à	@PWJ
b2:été	66@r
b2:€	M)0a
b:!	^K9G
b:$	h/6K
b:%	SQ0R
b:?	6;aa
b:a	KFaJ
b:aa	;Q>a
b:aais	E@Ad
b:ab	I=5e
b:abbonamento	<[8N
b:abbuchung	k@D5
b:abc	<aCI
b:able	MZ8K
b:aboard	F@c@
b:abonar	a==E
b:abonnement	ON<S
b:about	/=a]
b:above	P^2F
b:abrechnungszeitraum	B=Ah
b:abroad	S<YT
b:abschlag	VF@R
b:accept	OZW:
b:acces	:u7+
b:accident	=6Bi
b:accommodation	;VIY
b:accord	CTb?
b:account	a9CO
b:accreditation	>FG]
b:ach	9KNg
b:acquitter	kCJ5
b:acros	dDJ<
b:actie	>*=p
b:action	U?CS
b:active	>b=B
b:activity	:;Bk
b:actual	FFHd
b:add	U6QM
b:added	25:v
b:additional	Z@GP
b:addres	=RQS
b:adeyemi	S=GT
b:admission	O<9c
b:admit	5d8E
b:admitt	D>>i
b:adult	H_=R
b:advance	a8>K
b:ae	GJIa
b:af	BaEC
b:after	Qa3E
b:again	J%Q_
b:against	W?GN
b:age	?>?j
b:agent	D?Pa
b:agm	G83d
b:ago	XeE9
b:agre	WQ0M
b:agreement	4l<H
b:ahead	b1DI
b:aid	,a^G
b:airline	AA=b
b:airport	@:Ag
b:al	_+VE
b:alarm	=LVV
b:all	[F@P
b:allotment	Ra=E
b:allow	LX4K
b:allowance	7CKl
b:along	RC6X
b:already	:9Kn
b:als	_M@G
b:also	JPc=
b:am	MN@R
b:amende	hGE9
b:amount	f4.I
b:ams	GDFe
b:amy	:<Ci
b:and	QPc?
b:angebot	?9Ag
b:angegeben	BGGa
b:anke	GaGD
b:anna	EFKa
b:anneli	5=Aq
b:announc	B8Kj
b:annual	TLc8
b:annuity	>QDZ
b:another	Y]O:
b:answer	64=p
b:antiviru	=]?K
b:anträge	>Bb?
b:any	D2cX
b:anyone	I;cF
b:anyth	cJW7
b:app	K=^H
b:appeal	8/oC
b:appear	E5WY
b:applicable	K>Ld
b:applicant	4=Bk
b:applicant's	=HLd
b:application	D%Nh
b:apply	I3U]
b:appointment	-HWY
b:approv	EF=a
b:approval	<f9B
b:apr	X=AP
b:aprè	=gB:
b:apt	?CKh
b:arbeiten	@ACa
b:are	aNL?
b:around	7A+s
b:arr	ICHc
b:arrangement	cU?<
b:arrear	=62n
b:arriv	J*4l
b:arrival	90[X
b:arrive	KL6_
b:as	Ka;K
b:ash	AD8i
b:aside	WL5O
b:ask	^Bi)
b:asked	QF*a
b:asking	F9<a
b:assembly	?>Mb
b:assess	4=Fq
b:assessment	I([U
b:assistant	KAMa
b:assurance	:_@F
b:attend	/*_X
b:attestation	BHHa
b:attorney	IdM<
b:au	TP?O
b:auction	6@An
b:audition	AACd
b:auditor's	J=Mb
b:auf	:8Qe
b:aunt	^;HQ
b:ausgleich	eE;B
b:australia	?QE^
b:auszahlung	%9:y
b:author	IE<c
b:authoris	>cHG
b:authority	W_O<
b:auto	Vg85
b:automatic	[2BN
b:automatically	L2Ha
b:autumn	>U@R
b:available	KJ8Y
b:avec	@^CI
b:avez	S4TK
b:avis	C@>d
b:avise	=Ad>
b:avoid	a>;G
b:avon	DC?b
b:award	EI,_
b:away	IR@V
b:baby	@.Ij
b:back	3AhV
b:badge	1d<J
b:bag	@V_D
b:bags	D?He
b:bail	9VAT
b:bakery's	9DIf
b:balance	_Q-G
b:ballot	-5gN
b:banco	dIJ;
b:bank	T,OV
b:bank's	<^FH
b:bar	^=8J
b:barcode	8?Di
b:bath	EaDD
b:bay	9E^Q
b:beach	@TFT
b:bean	>8[U
b:bear	a>IF
b:because	U^>A
b:bedrag	_5.O
b:bedroom	@CKd
b:been	S>PU
b:bees	LCg<
b:before	XHV>
b:befristet	=T5T
b:began	6,<v
b:begin	7B-p
b:beginn	UE<S
b:beginner	AA<h
b:beginnt	D>Ec
b:begleichen	cD>?
b:begun	TaC=
b:behandlung	@BKg
b:bei	]D2K
b:beim	XH@P
b:being	SQ,R
b:beitrag	H@Ha
b:beitragsrechnung	FDFa
b:bell	W@8P
b:below	L<aP
b:bench	R>BY
b:benefit	E]6Q
b:bereit	BDGa
b:berth	iKA:
b:bescheid	U6RQ
b:beschreibung	:?<f
b:best	??>f
b:beste	<WIV
b:bestellen	EDEa
b:bestätigen	8LWU
b:betaal	aCC?
b:betaaldatum	U=AO
b:betaalt	b88F
b:betal	??Dd
b:betalen	W=;P
b:betrag	_40O
b:between	B8Ki
b:beyond	2_9N
b:bezahlt	7FLh
b:bezwaar	DAb=
b:bicycle	7GYY
b:bien	X:>X
b:bike	6aaB
b:bill	d,5X
b:bin	:Z6X
b:binnen	i;7=
b:bins	5?Hp
b:bird	58An
b:birth	A:Bp
b:birthday	C68l
b:bis	HV[@
b:biscuit's	?KB_
b:bit	WcC8
b:bitte	d"p"
b:bitten	Z;_1
b:block	(UVU
b:blood	41aX
b:blue	@UTR
b:board	B)eS
b:boiler	==<j
b:bond	HM?[
b:bonu	:LXS
b:booking	==VT
b:bookkeeper	eGM<
b:booster	:;i;
b:borehole	UZ@D
b:born	65;y
b:borrow	_TH@
b:both	mAE;
b:bought	KC0_
b:bowl	N?CX
b:box	6VGa
b:boxe	=?Df
b:branch	C/Ya
b:break	P9d?
b:breakdown	DaJB
b:breakfast	Q9TO
b:bremen	@DDa
b:bridge	9I>a
b:bring	k"@J
b:broadband	JK8Z
b:brought	P:ZO
b:brown	ET@X
b:buchen	pFM/
b:budget	=@Ig
b:build	PW3M
b:builder	N3>g
b:built	C:Ge
b:burial	BcM>
b:burst	CEGc
b:bus	HH;Z
b:busines	XH>N
b:buy	40>s
b:buyer	W3aK
b:by	aAb<
b:ca	aWI?
b:cad	CJNa
b:caduca	,a=J
b:cake	J88d
b:calendar	i;?9
b:california	DAAe
b:calle	:bCC
b:came	H08n
b:camp	/8iC
b:can	S6TT
b:can't	-fWG
b:canada	Ja6N
b:cancel	0Mi8
b:cancell	:NQ[
b:cannot	Ua=B
b:cantine	L@B[
b:car	<UIV
b:caravan	YO@E
b:cargará	a?FH
b:cargo	Y@=K
b:carnet	?bY7
b:carol	BHCb
b:carpet	??UZ
b:carri	@DWZ
b:carry	Ra;B
b:cars	<:e?
b:carte	*aGL
b:case	K=G_
b:cash	j:%G
b:cashback	9=Lj
b:cashier	[97X
b:castle	@Z=M
b:catch	BDMb
b:ce	TX[8
b:ceas	<v>(
b:cease	.v7/
b:cell	GDHa
b:cemetery	GD=_
b:cent	<JEg
b:centre	G2Y_
b:ceremony	::[R
b:certifi	XcI8
b:certificate	"qF?
b:certify	:N@b
b:cessera	=j>6
b:cette	aP8B
b:chair	L:YL
b:chance	gI@<
b:chang	8=dU
b:change	"(wF
b:channel	W5HU
b:charg	a"8W
b:charge	p1G=
b:charity	=;Gi
b:check	ER7]
b:chemistry	GFCb
b:cheque	a+CL
b:ches	:HA^
b:chez	B4Bh
b:child	^:?N
b:childcare	FbEA
b:chimney	:CAh
b:chk	GFEd
b:choic	=;h;
b:choir	PY;M
b:choose	(Pn8
b:christma	Z+1V
b:church	X>BL
b:cineplay	9VK]
b:cita	<5Cl
b:citizen	T@^B
b:city	I8Bd
b:claim	6%d_
b:claimant	FH?_
b:clas	?UAU
b:class	]4;T
b:clean	GM;]
b:clear	o<>:
b:clearance	5F=d
b:clerk	W>/a
b:client	[46M
b:clinic	-A_T
b:clock	F<^P
b:clos	RJ>W
b:close	NYc6
b:cloth	EJHa
b:cloud	=b>D
b:club	?YEW
b:clubhouse	T?DW
b:coach	Y63U
b:code	7LQa
b:colin	G?=d
b:collect	a"aE
b:collection	g;3G
b:college	Ta>C
b:columbu	CCDa
b:com	OL?S
b:come	SZ;K
b:coming	C>1g
b:commenc	(=?o
b:commence	7@@k
b:commencement	?8El
b:comment	8-pA
b:commission	=D@c
b:commissioner	I>_F
b:committee	O=UN
b:community	?D^J
b:company	C14o
b:compensation	9EIi
b:competition	@DIb
b:complaint	F:<e
b:complet	0V7b
b:complete	N?^E
b:completion	Z9BS
b:compte	T4RN
b:compteur	B@Da
b:con	SS/P
b:concert	94&y
b:conclud	4q;3
b:conferr	>=;g
b:confidential	><<f
b:confidentiality	IFLa
b:confirm	=&fY
b:connection	<IDe
b:consular	aMX6
b:consultation	H3<g
b:consumer	<@_S
b:content	3U@Y
b:continu	=S?Y
b:continue	Rf?:
b:contract	-k;F
b:contractor	;32n
b:contractor's	?WCN
b:contrat	MP>S
b:contrato	4rA/
b:contravention	DJKb
b:contribute	?C^J
b:contribution	e-2R
b:contrôle	<W:V
b:convict	FDGd
b:cook	C>]J
b:copi	N<h<
b:copper	^X_4
b:copy	6LWW
b:corn	BIGc
b:corner	WP=L
b:corolla	?RGV
b:correction	/?eH
b:cost	]/OM
b:cotisation	E@Gb
b:cough	dWI8
b:could	k%CH
b:council	/N,n
b:count	a0JT
b:counter	a@a9
b:country	AaDB
b:county	WD>Y
b:coupon	N#:r
b:coupée	ICFa
b:courier	7:=l
b:cours	ANCb
b:course	)=Vg
b:cover	5k+H
b:coverage	.gJC
b:cr	>NNd
b:crat	>=_I
b:credit	-HBq
b:cross	>HHf
b:crouch	GCFc
b:crown	?MaA
b:cs	BEIh
b:cuenta	e<7A
b:cuota	e6:D
b:current	:e<I
b:customer	BZ@L
b:cut	e#LP
b:cutt	;OLe
b:cycle	8:Gl
b:d	Ca5G
b:d'expiration	<V@Q
b:d'ici	d;Z6
b:da	bD0E
b:dacosta	F:_K
b:dagteken	<<Am
b:daily	B:8j
b:dal	C;Fe
b:damage	8H^U
b:dan	7Rb3
b:dann	>@_F
b:das	HA7c
b:dat	XTQ=
b:data	:O7[
b:date	QH=a
b:dated	F;:m
b:datum	74=t
b:daughter	M>@_
b:days	gU5<
b:dd	U9@Z
b:dead	;W?X
b:deadline	],_<
b:deal	1Z4X
b:dear	5ZEX
b:debe	m>47
b:debit	}+E.
b:debt	c8=G
b:dec	@ABi
b:deceas	8@Bg
b:december	Q>HW
b:decide	C8:f
b:decision	+6Kl
b:declan	WH9[
b:declaration	7PaJ
b:deduct	f>F<
b:deduction	]06L
b:deed	1>Hj
b:defence	86S_
b:defendant	7>:n
b:degree	=4[a
b:dein	B?Da
b:delinquent	h5?A
b:deliver	,2X_
b:deliveri	?DGc
b:delivery	1E,r
b:dem	PN8V
b:demand	]:>L
b:demande	;62p
b:den	[?OJ
b:denpasar	GE8g
b:dental	E>Bl
b:dep	AHLb
b:depart	A?Ck
b:department	:4Td
b:departure	9;=n
b:deposit	_8;O
b:depot	@FXQ
b:description	6GLl
b:desk	aSCA
b:detail	BJaN
b:development	>YET
b:devez	n@E1
b:devic	<MB[
b:devolución	,5[W
b:di	YW6E
b:did	,2Aw
b:didn't	<<Ai
b:die	NN>V
b:died	DFFb
b:dienstag	_AS>
b:dient	bC<C
b:dies	IjG5
b:difference	UC?O
b:digital	D@Dh
b:dinner	?=WZ
b:direct	A.Kh
b:directly	CFIb
b:disappear	1eY<
b:disc	GfF<
b:discharg	[38a
b:discharge	X4JV
b:disconnect	@QLT
b:disconnection	fHH;
b:discount	aD5R
b:dishwasher	@A@f
b:disposez	SC[@
b:disregard	.HBs
b:district	8>4m
b:dit	SA9X
b:dividend	'B?y
b:diwali	<?dD
b:do	aMZ6
b:dob	8/9t
b:doc	<HMh
b:document	<<aT
b:does	aG@K
b:doesn't	d@c/
b:dollar	b.-S
b:domain	>Z>P
b:don't	%a@k
b:donation	<A8j
b:door	@I2e
b:dos	jG@7
b:dose	,3dN
b:double	1+^Z
b:download	@_a4
b:dr	<5+r
b:draft	T2OQ
b:drawn	b>GB
b:drink	9QA^
b:driv	1R_L
b:drive	5aHJ
b:driver	A?Y]
b:drop	U@aA
b:dt	gF?9
b:du	6QRZ
b:due	]9d5
b:dues	]93O
b:duty	[D;M
b:décembre	>AaM
b:déposer	V@YE
b:día	=b@L
b:dû	aIM@
b:each	Y+YK
b:earlier	?XXM
b:earliest	:=ZS
b:early	"9Dx
b:earn	3E<i
b:easter	)NaZ
b:eat	B>8h
b:edition	ADDc
b:ee	@C?h
b:eerste	<JKd
b:effect	>^-R
b:effective	D<=e
b:effectué	:=Bi
b:eft	IE9a
b:eight	N:<a
b:ein	WYZ1
b:einddatum	=o<1
b:eine	W[:B
b:einer	_Y;7
b:einlösbar	;a<K
b:einspruch	ECd9
b:el	PN@Q
b:election	3M8a
b:electric	RL>T
b:electrical	CV?W
b:electricity	-ZPP
b:eleven	>PFV
b:elternabend	<@YS
b:email	9UaJ
b:embassy	PC;[
b:emergency	?QG]
b:emisión	=A@d
b:empiezan	EBAa
b:employee	DILa
b:employer	#26~
b:employment	=OBY
b:en	FChC
b:enclos	A0aU
b:end	Gf4C
b:ended	9L2d
b:endet	EaNA
b:ending	Je7E
b:endorsement	HDIa
b:ends	*l3E
b:energy	]C5L
b:engineer	-@Tb
b:enjoy	0b8]
b:enrol	L<RV
b:enter	5LWW
b:entitl	7RC_
b:entre	6=UZ
b:entri	mP65
b:entro	_T](
b:entry	UaL@
b:envelop	M@=]
b:envelope	q>B3
b:erfolgt	:EFe
b:erhalten	6>>k
b:erlischt	AhE7
b:error	aH]:
b:establish	B=Kd
b:estate	J>>a
b:estimat	7AYZ
b:estimate	95:o
b:et	.=iN
b:eur	j3,B
b:euro	X,4V
b:event	>QaB
b:ever	?YFO
b:every	V<OT
b:everybody	V?=T
b:everyone	K98e
b:everyth	Y99^
b:ex	7;>l
b:exam	A.fJ
b:examin	>NFa
b:examination	G.cJ
b:example	>Z>O
b:exces	_7EL
b:exchang	<:Bg
b:exchange	72>t
b:exclusive	>N=a
b:execut	BBBc
b:executor	Q?AX
b:exemption	:eJ?
b:exercis	:9Cm
b:exhibit	<:?k
b:exhibition	<-?s
b:exigible	h:F;
b:exit	3@X^
b:exp	+j1B
b:expect	N5"f
b:expens	<LMd
b:expir	3o(B
b:expiration	/v40
b:expire	7lR7
b:expiry	"~0'
b:extend	T^8?
b:extension	Z=KV
b:extinguisher	FeH:
b:extra	5QW_
b:extraction	FEKa
b:eye	@8cI
b:f	RZ2F
b:faciliti	@K:c
b:factura	6AaJ
b:facturación	?EFd
b:facture	K+8d
b:factuur	BCKd
b:factuurdatum	=?Af
b:fahrzeug	?U9Z
b:fail	3<Do
b:fair	M5V[
b:faire	aW;7
b:fait	=78k
b:fall	bQ,@
b:family	JS8V
b:fancy	a:RO
b:far	9a?R
b:fare	DW4V
b:fargo	;HJc
b:farmer	R;AS
b:faro	J>Df
b:fast	6:Ya
b:father	AJLa
b:favour	[X;L
b:favourite	>K@a
b:fax	<IDg
b:february	eZ?6
b:fecha	T7RO
b:fed	CILa
b:fee	q+(G
b:feed	b>GB
b:fees	z,%3
b:fell	:M;f
b:fence	7<;l
b:fermée	@EIa
b:fernfest	><g9
b:ferry	S7;c
b:festival	M<Fb
b:fetch	>VaF
b:few	?PDa
b:fibre	Y?AS
b:field	8]<N
b:fifty	FfN>
b:figur	>HVY
b:figure	^>DH
b:file	7GgS
b:filed	9PaC
b:filing	I4g6
b:fill	J7_M
b:film	9>?j
b:final	dHFA
b:finance	IADa
b:financial	>BOc
b:finanzreport	DDLd
b:find	CX9a
b:findet	BFBc
b:fine	i'*F
b:fingerprint	5>eL
b:finish	3k"K
b:fire	<a7P
b:firm	NE<Y
b:first	a3;W
b:fiscal	C@Id
b:fish	PfN;
b:fit	Rb:B
b:fitnes	?FC^
b:fitt	I,/j
b:fitter	O:Aa
b:fix	_j5-
b:fixed	Bi0C
b:flat	8^UI
b:flight	303|
b:floor	91Hq
b:flower	?;aV
b:flu	A7bQ
b:fly	3RaN
b:flyer	?@Dd
b:flying	W:<U
b:follow	R'MX
b:food	5GNd
b:force	0^/N
b:forderung	<LOd
b:forget	2R7k
b:form	8/nH
b:fortnight	b6KE
b:forward	H9aI
b:found	^7<L
b:four	LU>R
b:fr	?Ac@
b:frai	M=aH
b:fram	<IEa
b:free	3PHa
b:freeze	N@La
b:freiburg	DAEb
b:fresh	?XAU
b:fri	Z*a;
b:friend	7g5H
b:frist	cR;:
b:from	T>:a
b:front	aE9Q
b:fuel	GL;a
b:full	aZ9@
b:fully	7aCQ
b:fund	WX'L
b:funeral	?>:g
b:further	T9QU
b:fällig	VEd5
b:fälligkeit	W?BQ
b:fälligkeiten	eHJ<
b:g	HV9S
b:g'day	@GH]
b:gala	JA>a
b:galette	DIFa
b:game	5CCl
b:gaps	ACFd
b:garage	MO7U
b:garantie	9o=5
b:garden	1G,i
b:gas	<EKb
b:gate	L](M
b:gave	;a0X
b:gb	:l=6
b:geb	EAFc
b:geben	?[W@
b:geboren	>9?i
b:gebucht	CLLa
b:gebühr	=JHe
b:geld	f6@@
b:geldig	8X;Q
b:generat	@B=g
b:gets	oL35
b:gett	8G[Q
b:gibt	=8S_
b:gift	K&/g
b:gilt	PY3N
b:girl	@@=g
b:give	]SI>
b:given	UN"W
b:giving	8Y<R
b:go	YC=T
b:goes	HH"c
b:going	LP:V
b:gold	=L@[
b:gone	+a4V
b:good	@a@F
b:goodbye	3Z@R
b:graag	_8a;
b:grace	s=8*
b:grand	FIDa
b:grant	.e.V
b:gras	J>Aa
b:grateful	gH?:
b:gravel	S?BR
b:great	?BDe
b:green	6aVG
b:gros	>CFd
b:ground	_7=N
b:group	8K>a
b:grove	KFIa
b:gst	8A;r
b:guarante	5c=C
b:guarantee	1u80
b:guest	7C?l
b:guilt	aHFA
b:guitar	M?Ia
b:guthaben	0@Ho
b:gutschrift	8?=i
b:générale	A=;e
b:gültig	/[+T
b:haben	CU9[
b:had	5+Hv
b:half	r+A?
b:hall	?MK[
b:hamburg	F@Ca
b:hammer	:FLg
b:hamper	G>Cb
b:hand	O=NW
b:hang	YCa@
b:happen	m=B5
b:harbour	QQ8R
b:harbourmaster	TG@T
b:harold	@EG_
b:harvest	5=9n
b:hasn't	l93K
b:hauptuntersuchung	5i-C
b:haven't	IeF<
b:having	NCbA
b:he	T+IU
b:he'll	F[4S
b:he's	iBX4
b:head	MC9_
b:health	FHiL
b:hear	A6aU
b:heard	9ZAQ
b:heat	UJ7S
b:hedge	76Sf
b:heeft	>N;Y
b:held	W+Fa
b:hello	/b@X
b:help	aJ8G
b:her	K7Be
b:here	]@@N
b:hereby	K[?H
b:hereof	W=GX
b:heritage	;Y<a
b:herrn	@SLS
b:het	T>LS
b:hexavalent	?H?h
b:hey	?UXH
b:hiermit	S6XM
b:him	C;R]
b:hire	XW.H
b:history	6?@o
b:hiya	8L=c
b:hm	a>CL
b:hold	JcT<
b:holder's	DdB:
b:holiday	[*,Y
b:home	:BLd
b:honour	La6C
b:hope	O;5^
b:hospice	F=]O
b:hospital	[^0A
b:host	KB<a
b:hot	;V>Q
b:hotel	V.PQ
b:hour	55Nr
b:hr	@^OG
b:hrs	9WaB
b:hut	aZ>8
b:huurcontract	?dA?
b:hygiene	DaBD
b:hygienist	@?[O
b:höhe	RA@U
b:i	Q;7^
b:i'd	v9K*
b:i'll	I31c
b:i'm	&62~
b:i've	S9=[
b:ich	f1HB
b:id	8I_T
b:ie	><<i
b:if	QDb@
b:ignore	":8~
b:ihn	[a9=
b:ihnen	<19o
b:ihr	"nA>
b:ihre	KdN;
b:ihrer	AW@R
b:ii	G<Bd
b:ill	9GVZ
b:im	Z@BP
b:important	LbF>
b:importe	Y<8T
b:impos	@@Bf
b:inc	CBCc
b:inception	W9A]
b:income	GKaE
b:increase	3=In
b:indemnity	JaK=
b:inform	<NTX
b:informamo	@_HE
b:ingresaremo	4JDl
b:ins	DENa
b:inscription	?HBa
b:inside	BZ@M
b:inspect	45?t
b:inspection	)YIV
b:install	=6Am
b:installment	N9HX
b:instalment	f)2F
b:instead	<.aa
b:insur	:U4Y
b:insurance	"p.H
b:insurer	4K3l
b:interest	QD2[
b:internet	;H@g
b:interview	>.aS
b:into	:>Jk
b:introductory	4hB>
b:inv	6CFn
b:invit	=;VV
b:invitation	B7Th
b:invoice	N+3c
b:inès	DDIa
b:is	YU8M
b:isn't	aSC?
b:issu	"@2{
b:issue	>Q1_
b:it	_RL;
b:it's	QfW.
b:item	6>iD
b:its	;W7a
b:itself	[@ML
b:jab	=>ZZ
b:jahr	Y^A;
b:jahresbeitrag	m@@3
b:january	Q@OT
b:jo	BN;a
b:joan	P?[L
b:job	8V@Z
b:john	FHLa
b:join	<)-r
b:jonna	a[E>
b:joseph	<AS]
b:jour	a=AT
b:journey	=aUC
b:judg	BECe
b:judge	W<<Q
b:judgment	9FIj
b:jullie	=TTL
b:juror	<DCe
b:jury	=S9]
b:k	Ga7K
b:kan	;<f>
b:kann	EBb;
b:karim	W<IY
b:karte	B8Eg
b:kaution	a;>L
b:kayak	<VGT
b:keep	]bD6
b:keeper	S>JY
b:kept	P8WT
b:kerb	@aa7
b:kes	a=EC
b:kettle	?7aM
b:key	QbJ<
b:keys	@kM=
b:kick	X@@T
b:kindly	gJZ,
b:kitchen	=M]M
b:kl	T9BV
b:klasse	>4ZU
b:km	?HKd
b:knock	_;CJ
b:know	.ah/
b:known	?^KH
b:kommt	698m
b:komt	a;VC
b:kowalchuk	BaEA
b:krijgt	;;Bf
b:ksh	]61M
b:kundennummer	DCHa
b:kw	<NMe
b:kwh	7^HN
b:kx	?LF]
b:können	8dU3
b:kündigung	2f;E
b:l'échéance	Z@IM
b:la	TK9U
b:laat	=Ae?
b:laatste	ECFa
b:labour	<V;X
b:lake	FADa
b:lamb	Z;BR
b:lamp	<;WW
b:land	Q.Ia
b:landlord	X61a
b:lane	HA7g
b:laps	/n-A
b:lapse	;e>>
b:laptop	dQG:
b:las	11[_
b:last	H_?K
b:late	[>"T
b:later	]NS;
b:latest	o6M4
b:launch	<8Dm
b:lawyer's	H9?c
b:lbs	CCCe
b:leaflet	H;Jf
b:league	?CDe
b:leak	:BFf
b:learn	@:aH
b:lease	Cf1D
b:leave	GRd@
b:leclerc	@[GJ
b:lectur	@JKa
b:ledger	a@FE
b:leed	B=Fh
b:left	Ca<N
b:leistungsdatum	<BHf
b:lent	<AGi
b:leo	>IFd
b:les	^*AR
b:less	V8WK
b:let	DYg-
b:let's	kA68
b:lets	>mG2
b:lettre	=j;9
b:letzte	cAF>
b:letzter	^G;<
b:level	?[>N
b:levy	f1<C
b:lhr	D?l4
b:library	3QXa
b:licence	*u#?
b:licens	9aMC
b:lieu	97P[
b:life	Na[3
b:lift	U6.a
b:light	]>JS
b:ligne	S;UL
b:like	o?X-
b:likely	@GLb
b:limit	IM8a
b:limite	kO?2
b:line	.U4[
b:lis	D?l4
b:list	-B[^
b:listen	C>bB
b:litr	:D5m
b:little	=X>_
b:live	FL9a
b:llu	aADA
b:load	HE4e
b:loan	aAQD
b:lock	#KdI
b:locker	.cQL
b:lodg	=I_T
b:lodge	Y2YM
b:log	=AWX
b:logg	97Hl
b:look	92]a
b:loopt	5[1P
b:lorry	IU>W
b:los	??>g
b:loss	9GBf
b:lost	UP=L
b:lot	f9<B
b:love	W>YD
b:lovely	JKe;
b:low	?P@Y
b:lower	?eA@
b:loyalty	B7:k
b:loyer	^;AG
b:ltd	CEKd
b:lucky	9>Di
b:lump	X<IP
b:luna	BeJ<
b:lunch	9ADe
b:lyon	FBFa
b:läuft	4f6?
b:límite	d@B?
b:m	>c+I
b:maak	aAV9
b:machine	<JJ]
b:made	=.Nj
b:mahnung	DBHc
b:mail	8NR[
b:main	>@Ae
b:maintenance	U8CT
b:maison	;@?f
b:make	d@FD
b:man	W?<Q
b:management	Z:VH
b:manager	>SBW
b:mandate	0@Xf
b:manufacturer's	HAJb
b:mar	R<?V
b:margaret	Ra8A
b:marina	<RBU
b:marine	BCHe
b:mark	BA>f
b:marri	<=8k
b:mars	W:@R
b:mart	?>>f
b:match	;96p
b:maternity	:PJc
b:math	:Q>a
b:matrícula	h>/G
b:mattres	<<=g
b:matur	Qa:B
b:maturity	?m57
b:max	BHIc
b:mckinnon	CCDa
b:me	_&LL
b:meal	YM[>
b:mean	e^V)
b:medical	0MjD
b:meet	H*Ma
b:melden	BBaE
b:member	aN4I
b:membership	"k/E
b:mend	?T?X
b:menu	24Qm
b:merci	a6f/
b:meter	43Jq
b:mi	M31]
b:mick	JH?^
b:mid	JCHa
b:midnight	P]0G
b:miete	n<E1
b:might	b@;K
b:mile	4aCI
b:milk	6CEi
b:mill	QG<Y
b:mind	S=QN
b:mine	@E_F
b:mini	@ELa
b:minimum	IkD<
b:minorée	eJG<
b:minut	59X]
b:minute	>B[T
b:mir	_BW9
b:mise	=B?h
b:miss	j5F@
b:mit	<WXJ
b:mm	HAHd
b:mo	>BJh
b:mobile	FT8Y
b:module	=?bE
b:moira	<K=Z
b:mois	;a[@
b:mon	N/kC
b:monday	V6SV
b:money	{2"=
b:montant	aGGA
b:month	Z^;?
b:month's	L9?e
b:monthly	eO1;
b:more	2SJ_
b:mortgage	PM,U
b:most	A>^N
b:mot	.l0K
b:motion	>A^J
b:motor	/SGX
b:move	9;Xa
b:moved	&8Zj
b:mr	L,Wa
b:mrs	M8Cb
b:much	4Y[M
b:mulhearne	<<Dk
b:multa	Y==Q
b:mum	@CKa
b:museum	:EJb
b:muss	Z]9=
b:must	YZQ:
b:mv	J@Kb
b:möchten	=S]>
b:möglich	=WPP
b:n	NT<P
b:n'est	^WC9
b:na	IDMb
b:nach	XXT9
b:nacimiento	CDCb
b:name	4ElJ
b:named	fH;?
b:namely	bKI@
b:national	?HCa
b:natural	DgA9
b:ne	&^7a
b:near	D<Bg
b:nearly	<bJH
b:need	_Oa,
b:needn't	6>Bi
b:neighbour	8:>m
b:net	a9<J
b:nets	T;?U
b:netto	fDI9
b:neue	TWP;
b:neuter	B@^G
b:new	=GO^
b:newsletter	C@]L
b:niet	6a=Y
b:night	M>KZ
b:nine	J?C^
b:no	<ELg
b:nog	@W>Q
b:nominat	:IKg
b:nomination	1<eE
b:non	N;?a
b:noon	WQ[;
b:normal	T?9]
b:normally	9;9j
b:northbound	?HHf
b:nos	?9>i
b:nota	E=Df
b:note	H;.h
b:noth	>K%g
b:notic	=c;M
b:notice	7UA^
b:notre	Y_C<
b:nous	PVX?
b:nov	CDJd
b:november	DIIa
b:nr	3[CQ
b:nur	5S0b
b:nurs	]QD@
b:nurse	7IK^
b:nutzungsrecht	@^JF
b:ny	dNL=
b:nächste	=S]@
b:nämlich	a_K8
b:née	FBFb
b:o	IC;b
b:oa	DIKa
b:objection	+6w0
b:oblig	HC?^
b:ochoa	Z5FV
b:oduya	E]b4
b:oe	CIKa
b:off	QX?J
b:offence	07Av
b:offer	&"M~
b:offert	W3;Y
b:office	R2aN
b:officer	5K]T
b:offre	8;Bh
b:ohne	_U9B
b:old	+Q7d
b:oluwaseun	C>Ad
b:once	VZM=
b:one	cSA@
b:one's	4?<p
b:online	T(aD
b:open	=<Va
b:openstaande	SD@U
b:operation	N?RX
b:opt	;9g?
b:optician	DaEC
b:orchard	>JCe
b:order	J=4d
b:ordinary	69;p
b:organ	GA?e
b:original	67Ug
b:originally	:JJd
b:orlando	HZa9
b:otherwise	o_:,
b:ou	N@a5
b:our	I":~
b:ours	:OB]
b:out	;_JO
b:outage	E7@j
b:outside	5T=V
b:outstand	c4P@
b:outward	AE9i
b:overdraft	6eFL
b:overdue	T:6a
b:overpaid	U=JY
b:overpayment	Z@<M
b:overtime	4@ba
b:owe	d&2K
b:owed	[43M
b:owes	1<?m
b:own	8CT^
b:owner	a)NK
b:package	Me@9
b:paga	_;].
b:pagará	Y>;N
b:page	>EaT
b:pago	X69P
b:paid	RG-a
b:paiement	aBHB
b:paint	Y19_
b:painter	;97l
b:pair	DDDe
b:pan	GAIb
b:panel	D?Dh
b:panto	G<8f
b:paper	/cPO
b:par	H;VY
b:parade	?<Bf
b:paragraph	>E]J
b:parcel	>1Mh
b:parent	LP%]
b:parish	bQ6?
b:park	LHcE
b:part	k8"D
b:parti	O?@a
b:partir	V@AU
b:party	75We
b:parvenir	_T7=
b:pas	Ga4O
b:pass	'v'C
b:passenger	AJFa
b:passport	"EjR
b:password	@S?S
b:past	Z^8;
b:pate	HA?e
b:patient	RF3Z
b:pawn	aAEF
b:pay	{)"H
b:payable	h"'L
b:payer	aK7D
b:payez	d:=C
b:paying	c-EF
b:payment	p""O
b:paynow	eB5B
b:payout	4AHl
b:payroll	4>On
b:pays	L/1c
b:peak	=EGh
b:penalty	a;6G
b:pencill	<C3q
b:people	5=Va
b:per	]J3H
b:period	>[@V
b:periode	B;Hk
b:periodo	O58_
b:permanent	J?Gd
b:permission	;SRU
b:permit	,{F)
b:permitt	=RDa
b:person	F?aU
b:personal	=A?d
b:pesa	YD@N
b:pfizer	@C=e
b:phil	>Na?
b:phone	P@UT
b:photo	C<aN
b:photograph	49mA
b:piano	YA;T
b:pick	<AV]
b:piece	AGLa
b:pink	aHZ8
b:pitch	UlC0
b:plac	:1[^
b:place	AaDL
b:plakette	=k?4
b:plan	LpP3
b:plann	R5:_
b:plant	::9k
b:plate	7a@K
b:play	HX9O
b:plazo	K;aL
b:please	XOc-
b:pledge	j7C;
b:pls	_@O?
b:plumber	EC@a
b:po	>QAX
b:point	+/Oo
b:police	>OaA
b:policy	%oFA
b:poll	;68n
b:pool	1L3b
b:port	?K9^
b:portal	86eL
b:portion	f7<U
b:porto	[8@N
b:portrait	@B=e
b:pos	BCHf
b:position	?WGW
b:possession	9_BJ
b:possible	jAC8
b:post	E:S]
b:postal	AcW?
b:poster	@Ya@
b:postmark	_72O
b:pot	QB<Z
b:potato	UE>W
b:pound	a>:G
b:pour	<PaN
b:power	E^0J
b:practical	HJHa
b:practice	TY=K
b:practis	EbF@
b:pre	4PbK
b:premis	2n<:
b:premium	kE3>
b:prend	>[@K
b:prepar	57<t
b:prepayment	]>FN
b:prescription	>T?S
b:present	Ix56
b:presentation	CIb?
b:president	;@Bh
b:pressure	A@Cc
b:previou	1*@~
b:pric	155s
b:price	I8"n
b:primary	BCFd
b:primer	8FDg
b:principal	W5WK
b:print	GB;_
b:printemp	@A[M
b:prior	^@JK
b:private	F?Ab
b:prize	159r
b:pro	c>CG
b:probation	E=Gh
b:process	56@u
b:prochain	A3aI
b:produc	@GMf
b:product	6_=I
b:professional	JaK=
b:program	GGEa
b:project	R=BZ
b:promis	N2.b
b:promise	Ei?7
b:promo	;7Ik
b:promoción	37Cm
b:promotion	@0Do
b:promptly	;ZVJ
b:proof	62n:
b:property	Y09]
b:protect	4m5?
b:protection	Nl?3
b:provid	gJI<
b:prélevé	nDG1
b:prélèvement	m8B<
b:prévu	E:WV
b:próxima	:Q<[
b:pta	@DTa
b:publish	:?=k
b:publisher	<ACd
b:puede	P8j/
b:purchas	JJ?Z
b:purchase	=R>_
b:purchaser	g@C;
b:put	X/YK
b:période	>ZHL
b:póliza	5M<_
b:q	V<:Y
b:qty	>EJd
b:quarter	T=3Y
b:quarterly	9VEY
b:quay	7@Cd
b:que	bGGB
b:question	@VVL
b:questionnaire	<?m1
b:qui	<YBY
b:quid	a=4G
b:quimper	DADa
b:quiz	:DEf
b:quot	:<Gg
b:quotation	47;n
b:quote	66Dn
b:r	R,>[
b:rabi	2PaF
b:race	Q63^
b:raffle	8:aZ
b:railcard	CeE>
b:rain	99>l
b:rais	+=Wn
b:ramp	FFLa
b:ran	?/Dr
b:rata	O<?X
b:rate	RY-L
b:rather	O[S5
b:rating	Z>IL
b:ravi	NC8X
b:rawcliffe	XA@S
b:raymond	Y6BS
b:rd	T:;S
b:re	E3Na
b:read	1<Xb
b:reader	Ba<B
b:ready	?"Va
b:real	_=X>
b:rebate	B4;h
b:recall	><>f
b:receipt	S-MW
b:receiv	E+Hi
b:receive	CO,b
b:recevrez	CJEa
b:rechnung	W;CS
b:rechnungsbetrag	LE@Z
b:rechnungsdatum	7ACk
b:recibido	6AEh
b:recibirá	=HFf
b:recibo	S69Z
b:reckon	HN<a
b:reconfirm	Ba<L
b:recovery	Y?@P
b:red	?aa7
b:redeem	@Q2_
b:reduc	RaA>
b:reducción	dDC=
b:redundancy	?ZHM
b:ref	6SBa
b:refill	?Q>]
b:refresh	Ag=7
b:refresher	:X<V
b:refund	%+2~
b:refundable	;OOf
b:refus	Yg?2
b:reg	=A<q
b:regatta	NB@[
b:register	8;bV
b:registration	ZW3E
b:registry	Q<WN
b:rego	Dd4I
b:rehearsal	L;MY
b:reimburse	O3C^
b:reimbursement	7?Aj
b:reiseversicherung	@W>O
b:releas	?1=j
b:release	E<?d
b:relevé	496o
b:remain	dU)@
b:remainder	iL=8
b:remind	RcF8
b:reminder	*7Si
b:remit	k)+K
b:remitt	TA>R
b:remov	@RHY
b:ren	?UEP
b:rendez	R><X
b:rendre	M5g3
b:renew	Lb7E
b:renewal	.g%M
b:renouvellement	>>YP
b:rent	e?:J
b:rental	WaM8
b:reopen	;7<k
b:repair	+B3l
b:repay	^7;N
b:repayment	v,36
b:replac	5R7g
b:replace	WO6T
b:replacement	X0<X
b:reply	%'[^
b:report	?CV[
b:request	S"bI
b:requir	Sh(?
b:reserv	:MSW
b:reserve	>@=f
b:residence	B]<J
b:resident	5U5Y
b:respect	@]MJ
b:respond	=??e
b:rest	mG(A
b:restart	9D?k
b:result	5F/n
b:resume	CBBb
b:retail	FFJb
b:retest	CYe2
b:retir	A;Ah
b:retirement	>GJd
b:return	'-mX
b:rev	@?@e
b:revenue	W<<U
b:review	"#Yu
b:reward	FDJa
b:reçu	2B>p
b:reçue	7Y=U
b:ridgefield	=eJ<
b:riding	P@?W
b:rijbewij	Dl@2
b:ring	K/aH
b:rink	XF?P
b:rise	?@Je
b:river	9[XH
b:road	@KL[
b:rois	DIFa
b:roll	?CZP
b:roman	?HCd
b:rond	U@AT
b:roof	=DLa
b:roofer	YA@P
b:roscommon	KHEa
b:rosslare	KGCb
b:rota	6;X]
b:round	Q-Fd
b:route	E6Hk
b:row	ZR<D
b:rs	W-HS
b:rsvp	83hE
b:rt	AAGg
b:rue	cIK<
b:runn	:TFZ
b:runs	Ha(N
b:règlement	i8>=
b:régler	k-3>
b:régulariser	bEH?
b:s	NaY:
b:sa	<TIY
b:sacco	k>E5
b:safe	RY=H
b:safety	;iA;
b:said	d:M@
b:sail	;]8K
b:salari	BEMa
b:salary	A.Ak
b:saldo	X9<R
b:sale	4":~
b:salt	;=aY
b:same	S<PS
b:sampl	B@;d
b:sample	>;Z_
b:sans	YI[?
b:santé	A5aa
b:sat	@;aJ
b:saturday	X<XG
b:save	6BFm
b:saver	;fB>
b:saving	OH8X
b:saw	9;Fl
b:say	aB];
b:saying	9GHh
b:says	XTW@
b:scadenza	PX>H
b:scaffold	2;9p
b:scan	2-Vf
b:schedul	^23N
b:schedule	4=fO
b:scheme	7O8e
b:school	9SG_
b:school's	T;@V
b:scout	NP?T
b:scrap	U<CQ
b:screen	:FW^
b:scrutineer	;>k5
b:seal	69Kg
b:search	A<Dg
b:seat	n8X3
b:second	x&%8
b:secondaire	GaLA
b:secretary	TIa=
b:security	KJ?[
b:see	]H"Q
b:seed	J@7b
b:seen	H:9g
b:seguro	JQ4Y
b:seit	63=q
b:self	_=CV
b:sell	4K7g
b:seller	B;9f
b:semester	O>ZM
b:send	E3lG
b:senior	YS9J
b:sent	,(Yp
b:sera	P))c
b:seri	CGIb
b:seront	LD;a
b:serv	0H2x
b:servic	.QI[
b:service	;UAV
b:será	7S>W
b:set	U2,]
b:settl	R0'c
b:settle	~(#-
b:settlement	l9=8
b:seven	aCI@
b:sewer	M9?a
b:sg	N@Ma
b:shall	FY5U
b:shar	:0Xe
b:share	UJ3P
b:she	,QPa
b:shed	0gGS
b:sheet	<9hJ
b:shelf	76cM
b:shelter	Ea@P
b:shift	NR<U
b:ship	[4=M
b:shoe	:D]Q
b:shop	LR)a
b:shopp	VA>T
b:short	>VLY
b:should	I7ZY
b:shout	:<aM
b:show	P7Fa
b:shown	9<>m
b:showroom	I?Ld
b:si	KIc?
b:sich	/Y_B
b:sick	>[NX
b:side	287t
b:sie	LL^>
b:sig	BDFb
b:sign	:FcP
b:signature	,JGb
b:signé	;BaN
b:sim	>[KM
b:simply	J>Ld
b:sin	_@:F
b:since	"?@|
b:sind	^7WD
b:sing	<BBh
b:singapore	5:_H
b:sit	[78]
b:site	Ef9@
b:sits	QC8_
b:skip	AU9^
b:slip	OEs*
b:slot	-4Xe
b:small	6;Em
b:snow	N<C]
b:so	eWD7
b:social	5@Ek
b:sofa	Z<BU
b:sofern	OV@Q
b:software	BEJa
b:soit	q2R,
b:solar	>;Hf
b:sold	).2|
b:solde	>DHd
b:solicitor	0<8o
b:some	>C=h
b:someone	?AIf
b:someth	6ZOR
b:somit	LcA?
b:somme	^75K
b:son	:f?C
b:sonntag	@BAc
b:sont	DBCb
b:sorry	U8;U
b:sort	V<8Y
b:sous	Y[H>
b:south	^A?I
b:space	GeH;
b:spare	6:9m
b:special	64>r
b:specimen	=>?c
b:speed	K8Fa
b:spend	%cFR
b:spent	Pf58
b:sponsor	<:Y]
b:sport	GG8a
b:spot	X[?H
b:spread	]@JG
b:spring	O:5a
b:spätesten	SZ?F
b:square	PE;W
b:sr	X<MS
b:staat	4C@l
b:staff	7BKf
b:stair	AFbB
b:stairlift	?UDR
b:stairwell	6M@a
b:stall	2Q?[
b:stamp	Wa6?
b:start	>6Jj
b:state	Ja>E
b:statement	0.J{
b:station	0@Xc
b:statu	:c@H
b:stay	EV,W
b:step	Y<]<
b:sticker	;a9H
b:still	[?MM
b:stitch	6:=l
b:stock	<6Dh
b:stood	=B^U
b:stop	HiP5
b:stopp	0ZIa
b:storage	1eW@
b:store	?[YH
b:storey	K@Lb
b:street	%;Pk
b:strike	/1Ay
b:string	:ZIK
b:stub	^MR9
b:student	3Z+[
b:studio	WV8H
b:study	GfF;
b:su	Dl@D
b:submission	>9k6
b:submit	;;dO
b:submitt	@4aN
b:subs	[Y<C
b:subscription	Os13
b:such	U?FT
b:suite	9BHj
b:sum	p;(>
b:summary	49Fq
b:summer	G1aa
b:summon	9<[[
b:sun	95aI
b:sunday	a%SO
b:supper	46Nk
b:suppli	FdG=
b:supplier	G>8b
b:supply	758t
b:support	<a:I
b:sur	JGgA
b:surcharge	a:<G
b:sure	iE9;
b:surgery	P:5a
b:survey	A>cN
b:suspend	;JBb
b:swap	M4XQ
b:sweep	;FAf
b:swim	DR>U
b:swimm	?S<Y
b:switch	"_TQ
b:syndicate	KJ@X
b:séjour	@Z@M
b:tab	iAA:
b:table	F8XU
b:tablet	9Y_=
b:tag	JdAE
b:tagen	X?EO
b:take	g6@M
b:taken	W:9Z
b:taking	X=ZD
b:talk	.;=o
b:tank	a7PG
b:tanvi	=ZFM
b:tap	QI@X
b:tariff	6b8H
b:tarjeta	PkA.
b:tarn	:@^K
b:tast	7=>n
b:tate	LIDa
b:tax	SQ9P
b:taxi	JY9P
b:tb	>TIY
b:te	V1-_
b:tea	G;YT
b:teacher	6LVU
b:technician	<=@h
b:technique	Ba@A
b:tee	D>Jd
b:telephone	E8<a
b:tell	"Vq:
b:temporary	1a8L
b:ten	BA7f
b:tenancy	7c>I
b:tenant	;IM_
b:tenant's	;Y<T
b:tenth	g:A=
b:term	N^:I
b:terme	IaI?
b:termin	Q83a
b:termina	OT:O
b:terminat	.r27
b:terminate	7hR=
b:termine	>Z@N
b:terrace	:>VT
b:test	#KNc
b:tetanu	FR?Z
b:text	6WTP
b:thank	>0:p
b:that's	gbB&
b:the	V?MU
b:theatre	7N>a
b:their	O%[U
b:then	B+a_
b:there	7PDf
b:there's	E26k
b:therefore	ZM@H
b:these	Z]=>
b:they	<hQ5
b:they'll	8Oi3
b:they're	aSZ5
b:thing	DIfG
b:think	:4nA
b:third	n0Q7
b:thirty	S^?>
b:those	cQ@A
b:three	dG,E
b:through	Hh3D
b:thru	0a4O
b:thu	:@[T
b:thur	H3/f
b:tick	aAZ;
b:ticket	0YPS
b:tiendra	IDHa
b:tiene	QT=K
b:til	<aAR
b:till	Ja=I
b:time	d=IH
b:timesheet	=C]M
b:timetable	:2<p
b:tin	WLW@
b:tine	KGIa
b:tip	@TER
b:title	:9=s
b:titre	;T<V
b:tod	C>Mg
b:today	^K4M
b:together	Wa<>
b:told	D0Kg
b:tomorrow	]?=Q
b:too	M:_I
b:took	.a6_
b:top	ZI2N
b:tot	<MJV
b:total	U77U
b:tour	66;p
b:tourist	K^I=
b:tournoi	8:?j
b:toward	5VcH
b:town	M8Ea
b:toy	V?VJ
b:tractor	_;LF
b:trade	?b7J
b:train	8W0]
b:tram	;LGa
b:tran	87@l
b:tranche	f9G=
b:transaction	J7=b
b:transfer	[M+P
b:transferr	E?Da
b:travaux	BDDc
b:travel	8^BQ
b:travell	B@<f
b:treasurer	]P4G
b:treat	2C=g
b:treatment	8OaL
b:tree	7?YV
b:trial	JW5M
b:tried	>KMd
b:trip	@@Ge
b:trout	M8@c
b:truck	9:Bh
b:trust	Kb:G
b:truste	WC?P
b:try	d8;D
b:tt	6h::
b:tu	Kp:/
b:tue	8;aI
b:tues	c9Y?
b:tuesday	E>_O
b:tuition	YD=O
b:tuo	<[8N
b:turn	XN-S
b:tv	;9Bn
b:twelfth	a[C4
b:twelve	<dEF
b:twenty	NU?Q
b:twice	9KLf
b:type	48?r
b:typed	FFAe
b:tyre	>OAX
b:u	a>EI
b:uhr	D<^K
b:uiterlijk	a@U8
b:uiterste	T=AP
b:um	XZK2
b:un	Ca@J
b:und	X0:X
b:under	SY+J
b:une	>AaQ
b:unfit	NAMa
b:union	>QHa
b:university	5aBN
b:unles	}a,"
b:unpaid	d-4H
b:uns	9Yc/
b:unser	CW<V
b:until	=dIG
b:unus	;>_[
b:updat	7JCd
b:update	M1WS
b:upi	HDBa
b:upload	/4u>
b:upon	]YF=
b:upto	ca94
b:ur	Al:A
b:us	LHa?
b:usage	C>Df
b:usd	[R?H
b:use	?eBJ
b:used	"e*Y
b:using	3_;V
b:usted	fF9G
b:usual	Y>DL
b:usually	BF@b
b:utrecht	@<@f
b:uw	'kNA
b:va	:LZL
b:vacacion	9<7g
b:vacat	8h:A
b:vacate	<cP9
b:vaccination	4Wf?
b:vaccine	<FIi
b:valable	7[7R
b:vale	@@VR
b:valid	)a5Q
b:validity	2oF4
b:validité	<f<=
b:valuation	35aX
b:value	:GXZ
b:van	?PNX
b:van's	=aHK
b:vehicle	9hN<
b:vence	Vl:-
b:vencimiento	[aC<
b:vente	AEFe
b:verliert	H_I@
b:verloopt	8a9F
b:verlängert	=[>S
b:vers	;=VY
b:versement	S?8W
b:verser	eDH;
b:versé	4BCn
b:vertrag	7Y>M
b:very	J<f7
b:verzoeken	dID<
b:vest	DELc
b:vi	=:?m
b:view	4B=j
b:vigor	;M=[
b:village	4[RL
b:virement	.=As
b:visa	KM1Z
b:visit	4J@j
b:void	6fLD
b:vom	8A<m
b:von	TO1P
b:voor	P:aD
b:vor	S7=Z
b:voraussichtlich	6]CP
b:vos	M4aF
b:vote	'8nQ
b:voting	98El
b:votre	:l@E
b:voucher	4<Ml
b:voyage	<WHT
b:válida	4Y9R
b:vóór	=Yg4
b:w	MKd>
b:wage	O5RS
b:wait	P=I[
b:waiv	SH_:
b:walk	<T?Z
b:wallet	]L>H
b:want	hJU0
b:war	V?DP
b:ward	98>l
b:warehouse	DIGa
b:warranty	/k0C
b:was	#,A~
b:wash	=S:_
b:washington	=eJ<
b:waste	<I>b
b:watch	8M7c
b:water	VW0G
b:way	I8UZ
b:we	b0;Z
b:we'll	^(=V
b:we've	;QVU
b:website	JeE8
b:wed	R0h9
b:wedd	M=KZ
b:wednesday	P:UT
b:weds	S>_C
b:weekend	4-6t
b:weight	>CCh
b:welcome	;2[Y
b:well	KT9V
b:wenn	gW9.
b:went	4/Au
b:wer	O9WN
b:were	<<8p
b:what	b(^;
b:when	x3<=
b:whereof	CHHa
b:which	WI^?
b:while	9QBZ
b:whitlock	ABJe
b:whole	SW8N
b:whose	nB@1
b:wie	OX5N
b:wij	_,ZA
b:will	@S7b
b:wind	:X?O
b:window	FL/]
b:windscreen	Th>5
b:winter	W<4W
b:wiped	8]DN
b:wird	NG0X
b:wish	aaQ0
b:with	VQS@
b:withdraw	F<aE
b:withdrawal	f<H>
b:withhold	LX:U
b:within	L/O]
b:without	_-aL
b:witnes	@FFd
b:woche	b@>@
b:wochen	b]:1
b:wohnung	=aFF
b:won	=@Fh
b:won't	BI,c
b:wordt	O-7b
b:work	-X.f
b:worker	;TDY
b:workshop	<=Bf
b:world	CEAc
b:worm	D<YR
b:would	[9ML
b:writ	/Xb5
b:write	+Rk>
b:written	EB=c
b:wrong	2<kL
b:wrote	3:Ar
b:wurde	<:Ci
b:wurden	@FBe
b:x	5J:h
b:y	@KQY
b:yard	E5Gl
b:year	QfA<
b:year's	9SRS
b:yearly	VI7S
b:yellow	AZ[@
b:yes	;9Fd
b:yet	<RQP
b:yo	9L=^
b:york	dNL=
b:you	GbGK
b:you'll	/V*o
b:you're	PWb9
b:you've	W;ZG
b:your	8xHA
b:yourself	Z:a:
b:zahlbar	g*)G
b:zahlen	g94I
b:zahlung	c08J
b:zahlungsziel	fCB9
b:zaterdag	AE?e
b:zeitraum	L7Ea
b:zero	a^G8
b:ziehen	k?@6
b:zinsen	=HDe
b:zone	;[3W
b:zu	i38A
b:zur	97Vb
b:zwei	kK;3
b:{x}	PW?Q
b:£	n/1L
b:ª	V@AQ
b:à	bZV1
b:échéance	UO7M
b:été	55>s
b:über	4NBc
b:überweisen	N6,d
b:überweisung	a51R
b:€	a,,V
b:₹	@HIc
bb:# #	5M>m
bb:# $	L?DZ
bb:# %	QR1R
bb:# .	;_VG
bb:# :	Ip;<
bb:# a	aU3C
bb:# abc	<aCI
bb:# al	5DbB
bb:# am	5e]>
bb:# and	f<LE
bb:# are	SbD:
bb:# as	T?JX
bb:# at	TR?L
bb:# b	"_QN
bb:# back	A<*i
bb:# before	d(W>
bb:# bill	/WHV
bb:# bought	>BLg
bb:# by	x#38
bb:# cad	CJNa
bb:# can	ShG0
bb:# cash	7JMj
bb:# charg	4FMk
bb:# check	9ILh
bb:# clos	aJLA
bb:# come	X9KL
bb:# cr	>NNc
bb:# credit	5EKl
bb:# date	97Ew
bb:# dated	:IMh
bb:# days	YYJ?
bb:# de	?@Le
bb:# delinquent	aIL@
bb:# deposit	RN?V
bb:# devic	EaNB
bb:# dob	C;Ki
bb:# dollar	j34F
bb:# drop	:@Bi
bb:# du	BGLb
bb:# due	R.[K
bb:# e	HLaA
bb:# ends	?kH8
bb:# eur	_;:G
bb:# euro	U/5V
bb:# exp	?CI_
bb:# expir	6bHE
bb:# fall	aXI>
bb:# fecha	9>>m
bb:# first	:EMg
bb:# for	XL.N
bb:# from	fI=@
bb:# gb	AaCC
bb:# goes	M4Fa
bb:# h	ZO4J
bb:# has	V64U
bb:# have	;OIY
bb:# hrs	9WaB
bb:# i	3EHl
bb:# if	Y>5R
bb:# in	F3YX
bb:# interest	9KNg
bb:# is	~@7,
bb:# issu	7VE[
bb:# issue	>JOd
bb:# km	@ILb
bb:# ksh	g>J;
bb:# kwh	CBKb
bb:# l	M7A]
bb:# last	B;Jb
bb:# leav	gBL:
bb:# left	P:Ia
bb:# month	:o9=
bb:# must	U2/V
bb:# nd	LF?Y
bb:# need	eJH=
bb:# next	HdF<
bb:# no	]<<L
bb:# not	AFKa
bb:# notice	AIMb
bb:# now	dFO=
bb:# o	EJLa
bb:# of	QL1R
bb:# off	W2CV
bb:# on	h@N?
bb:# open	<GHf
bb:# order	:CKk
bb:# out	c<JA
bb:# p	Ea:J
bb:# paid	65Ho
bb:# payable	H>>]
bb:# payment	eML;
bb:# please	fMJ:
bb:# pos	DFKc
bb:# post	?FIf
bb:# pound	hH@:
bb:# previou	BMNa
bb:# r	9RHZ
bb:# receiv	*IGv
bb:# reg	GJJa
bb:# return	FEJc
bb:# room	:FKh
bb:# s	R3WO
bb:# sat	QA=V
bb:# shall	<THa
bb:# should	;CZa
bb:# so	XT7J
bb:# st	T=YG
bb:# start	ALJa
bb:# still	K=KZ
bb:# tagen	X?EO
bb:# taken	/LLq
bb:# th	O'9a
bb:# that	4IKl
bb:# this	;ELg
bb:# through	_56H
bb:# till	:?Ji
bb:# to	l"GC
bb:# total	?MKb
bb:# toward	9NaG
bb:# until	K7Aa
bb:# up	iAE7
bb:# usd	bLK@
bb:# vom	EBIb
bb:# was	I8Eb
bb:# week	IPe?
bb:# went	>>Mf
bb:# were	/LJq
bb:# which	O:;Z
bb:# will	Q@=W
bb:# within	<;=h
bb:# wordt	nGL0
bb:# x	@:Gi
bb:# year	(a@M
bb:# your	:eJB
bb:# {x}	4m@J
bb:# ª	V@AQ
bb:# €	_/(T
bb:$ #	g:2I
bb:% #	9BLk
bb:% $	8aNI
bb:% for	CBKa
bb:% from	D<Nh
bb:% off	O6E^
bb:. #	JbCE
bb:. bis	:5_Q
bb:. by	SDa<
bb:. date	D?Hb
bb:. on	WaE?
bb:. €	bNM>
bb:: #	JT>S
bb:: $	X>DJ
bb:: a	aCEA
bb:: clos	8dC@
bb:: date	;XIQ
bb:: del	VD<O
bb:: friday	7B<n
bb:: in	XaD:
bb:: invoice	6KHl
bb:: it	<jG6
bb:: last	0EEp
bb:: monday	VJ^@
bb:: mr	GHFa
bb:: mrs	DF@b
bb:: must	K]V9
bb:: no	6A8l
bb:: on	BGKb
bb:: our	?FEb
bb:: pay	W>BN
bb:: saturday	9AZL
bb:: the	PK(V
bb:: thursday	EGAe
bb:: to	CZ[>
bb:: town	;JBg
bb:: tuesday	aHE@
bb:: we	IH=X
bb:: you	bY,=
bb:: your	daL-
bb:: {x}	Po96
bb:: £	]8;I
bb:: €	P@HS
bb:; pay	fKL:
bb:; the	VX4H
bb:; we	T>AR
bb:; your	@FBc
bb:? #	@HEb
bb:a #	JS1T
bb:a card	fJ:M
bb:a check	c83I
bb:a cheque	k@3A
bb:a copy	@Zc9
bb:a free	I9Ej
bb:a friend	>_=L
bb:a head	cBFC
bb:a m	;VDS
bb:a member	S^?D
bb:a month	[@LI
bb:a new	BS6Z
bb:a partir	@BBd
bb:a payment	iEC8
bb:a photo	@>h:
bb:a review	@Gd?
bb:a table	CIe=
bb:a ticket	AP;a
bb:a week	bFDC
bb:a year	@^IF
bb:a été	66@r
bb:aais :	E@Ad
bb:ab #	;5Hl
bb:ab dem	9:Gk
bb:ab {x}	X?JP
bb:abc #	<aCI
bb:able to	MZ8J
bb:abonará ante	>FFc
bb:about the	4CaS
bb:about to	BaJB
bb:abrechnungszeitraum :	JFIb
bb:abzug bis	aDFB
bb:accept by	9cT4
bb:accept until	]?]7
bb:acces to	HeC:
bb:account #	>HLf
bb:account :	4<Ft
bb:account before	OT:V
bb:account by	NR%Z
bb:account for	J<@^
bb:account no	Ba@?
bb:account number	jGI7
bb:account of	=KOc
bb:account on	a,?J
bb:account to	];AM
bb:account was	=LNd
bb:account will	AXa5
bb:account £	aON@
bb:ach deposit	;NOe
bb:add it	eHI;
bb:added on	<KOe
bb:added to	J@Ha
bb:admitt :	GDJb
bb:af op	BaEC
bb:after #	>>Dj
bb:after your	<IE^
bb:again by	?GSa
bb:again from	BG<g
bb:again on	Z/)V
bb:agm :	?MGa
bb:agm on	YB@O
bb:agreement come	IgK9
bb:agreement dated	E@If
bb:agreement for	EeJ;
bb:agreement is	DCJh
bb:agreement made	KH@e
bb:agreement sign	=EJh
bb:agreement you	3ZFQ
bb:ahead which	OC[@
bb:all on	@FHa
bb:allow until	;?Dh
bb:along with	TI=Q
bb:also bis	dCA<
bb:am on	CTbA
bb:am {x}	]0VE
bb:amount :	>JMa
bb:amount due	[C=J
bb:amount will	>MKc
bb:an end	6Y<P
bb:an extra	_@W>
bb:and #	5;Eq
bb:and a	74Pi
bb:and come	Y^C>
bb:and confidential	B>>c
bb:and coverage	LbF>
bb:and end	HbJ=
bb:and ending	=kM6
bb:and file	CL>b
bb:and from	>PFW
bb:and has	aMM@
bb:and i	]=FH
bb:and is	q=[/
bb:and it	P;?a
bb:and it's	QcD<
bb:and labour	@ZDL
bb:and let	:MgC
bb:and must	I>@]
bb:and now	7e@R
bb:and on	hPE3
bb:and open	HJIa
bb:and pay	p;;6
bb:and payable	eNM<
bb:and post	?Ef=
bb:and reopen	DDHe
bb:and runs	JhJ9
bb:and send	/:s2
bb:and should	M;:d
bb:and the	Vab-
bb:and time	GIIa
bb:and two	:=Ta
bb:and we'll	U>a7
bb:and will	%W<g
bb:and you	U?>T
bb:and your	T0ZX
bb:and £	eLN;
bb:annual meet	9H5q
bb:another #	>YAZ
bb:any branch	V?TJ
bb:any day	P<;_
bb:any time	U;RR
bb:anyth not	UY<I
bb:appeal by	=HPX
bb:appear on	7FDk
bb:appli from	D5Jk
bb:appli until	:i??
bb:apply by	<A@e
bb:apply from	JHGa
bb:apply to	BACc
bb:appointment #	BaK@
bb:apr #	>@Ce
bb:aprè le	=gB:
bb:are cover	?VDP
bb:are due	M4[M
bb:are in	@K9a
bb:are made	@NGa
bb:are on	.O]L
bb:are open	>>^H
bb:are over	YYK;
bb:are those	T>HZ
bb:are to	<?Z^
bb:are up	JnC1
bb:arrear by	gJC6
bb:arriv by	N>FX
bb:arriv on	:AJk
bb:arrive by	Q+JV
bb:arrive à	;aBD
bb:as a	JqY+
bb:as at	42Fz
bb:as far	AfG;
bb:as from	7YIM
bb:as of	05G~
bb:as on	C;Ji
bb:as you	:YGU
bb:ask for	R<b>
bb:ask us	DKa@
bb:asked for	U67U
bb:asked to	Ga@V
bb:asked you	7MMi
bb:at #	VpT+
bb:at :	GFCf
bb:at any	W:]@
bb:at close	:^IJ
bb:at it	<GXX
bb:at its	CLMa
bb:at least	@UKV
bb:at midnight	OaA@
bb:at mine	@E_F
bb:at noon	]F2M
bb:at number	>OHW
bb:at our	1ZNV
bb:at the	bDU<
bb:at your	CCBd
bb:auction on	?EEf
bb:automatic top	U:JR
bb:automatically on	W:KR
bb:autopay schedul	aJL@
bb:available from	E1Fo
bb:available through	X^L7
bb:available until	>FEa
bb:avez jusqu'au	X?V8
bb:avise ante	=Ad>
bb:away from	1AIm
bb:away on	MaDD
bb:b #	KIg7
bb:b .	9fB?
bb:b :	aC<L
bb:b exp	EkI5
bb:baby is	:E4k
bb:back :	9GZZ
bb:back at	4YaB
bb:back by	@1YX
bb:back for	Kd=B
bb:back in	VMZ>
bb:back of	_C@E
bb:back on	[<HM
bb:back the	@4jF
bb:back to	>AaR
bb:back up	;LEf
bb:back with	=DZQ
bb:balanc payment	aNMA
bb:balance #	S@@U
bb:balance as	=GNh
bb:balance at	3CJk
bb:balance due	jG@6
bb:balance is	bJM>
bb:balance on	%?H}
bb:balance transfer	AkM6
bb:balance was	@OOa
bb:bank account	H[:R
bb:bank holiday	a?BK
bb:bank it	oKD1
bb:bank on	j6B;
bb:bank transfer	@:>f
bb:bank will	r:H2
bb:bank within	9L_X
bb:be able	MZ8J
bb:be added	J>D]
bb:be asked	aEFC
bb:be at	DQ7a
bb:be back	J1Lb
bb:be bill	k<N7
bb:be by	aG@B
bb:be cancell	CjM6
bb:be charg	w#@4
bb:be clear	p@>2
bb:be clos	2ID_
bb:be collect	E=7e
bb:be credit	G8Cb
bb:be debit	a=HC
bb:be deliver	@FZO
bb:be draft	>LNb
bb:be drawn	aCLA
bb:be exercis	ECGa
bb:be finish	ADEb
bb:be for	I;Od
bb:be given	kI>7
bb:be grateful	bIE?
bb:be hand	==aZ
bb:be held	9F]M
bb:be here	dC@A
bb:be honour	_OB<
bb:be in	aM"V
bb:be includ	2DLp
bb:be left	W;IV
bb:be lodg	U/e/
bb:be made	P<KV
bb:be mail	8==n
bb:be no	IGJa
bb:be off	4U:a
bb:be on	2;lI
bb:be out	1_4R
bb:be paid	f"2P
bb:be post	><Fk
bb:be postmark	bHI?
bb:be present	T@LU
bb:be produc	AINd
bb:be ready	==_N
bb:be receiv	c6O?
bb:be refund	<FKe
bb:be releas	>HMc
bb:be renew	9_CL
bb:be replac	Bb@D
bb:be return	CBaE
bb:be seen	QF@Z
bb:be sent	@<aV
bb:be settl	c;6F
bb:be shut	;:Jj
bb:be sold	AEEc
bb:be spent	6f?A
bb:be submitt	F9f7
bb:be taken	^7KM
bb:be there	LB>]
bb:be transferr	E@Da
bb:be used	-g2H
bb:be with	C(Nd
bb:bedrag staat	<JKc
bb:bedrag uiterlijk	bHD=
bb:bedrag vóór	fD=9
bb:been due	?;Fk
bb:been on	F8Bg
bb:been paid	SCa:
bb:been receiv	kLC5
bb:before #	_HX9
bb:before christma	<DEe
bb:before i	bII>
bb:before it	;B@k
bb:before the	q-"@
bb:before then	bJD?
bb:before we	a=PF
bb:before you	w001
bb:befristet bis	=T5T
bb:began on	E7Eh
bb:begin :	H@Ja
bb:begin on	2OAe
bb:beginn balance	>NOc
bb:beginnt am	D>Ec
bb:bei zahlung	_LN@
bb:below by	aHV>
bb:best before	@J?^
bb:bestellen sie	EDEa
bb:bestätigen wir	K@I^
bb:betalen vóór	b?=B
bb:betrag bis	^C>H
bb:between #	ABGg
bb:between {x}	?@Eq
bb:bill :	DFGc
bb:bill by	]?@J
bb:bill cycle	=DLg
bb:bill date	?OB_
bb:bill due	:JEg
bb:bill for	DDLc
bb:bill is	5@Ik
bb:bill period	2>Jn
bb:bill to	s:F/
bb:birth :	HDJg
bb:birth date	DAGf
bb:bis :	c80Q
bb:bis spätesten	KW9T
bb:bis zum	NP]@
bb:bite #	eIL;
bb:bitte bis	P1j+
bb:bitte zahlen	fE;C
bb:bitte überweisen	aI@A
bb:bitten um	P=a9
bb:blood cell	GDHa
bb:blood test	D>c=
bb:blue badge	@YHO
bb:book #	D=Gj
bb:book :	@:<j
bb:book a	D<;j
bb:book before	+<2y
bb:book by	&b;_
bb:book day	DFAa
bb:book for	J2XW
bb:book in	@=j>
bb:book on	o685
bb:book open	GKGa
bb:book with	>^;Y
bb:book your	E?aI
bb:born on	DGLb
bb:box #	6P:^
bb:box is	=lH5
bb:branch by	UIW@
bb:bring it	9EaT
bb:bring this	L:8e
bb:brought forward	CLGc
bb:buchen den	aNO?
bb:buchen wir	cIN<
bb:bus pass	?aJA
bb:busines on	[P@E
bb:but only	8c[;
bb:by #	SUk#
bb:by :	n,HD
bb:by bank	A=@d
bb:by card	:>Ck
bb:by close	a8AL
bb:by direct	PK?T
bb:by fri	aFFE
bb:by half	fJE;
bb:by monday	Rf85
bb:by our	aEED
bb:by paying	oB>1
bb:by phone	jJ;7
bb:by sat	hK@9
bb:by saturday	aFL<
bb:by sunday	bKI?
bb:by telephone	F>>]
bb:by that	?KaK
bb:by the	aE9K
bb:by us	6G:j
bb:by wednesday	_VI6
bb:by you	~0/)
bb:by your	:EJi
bb:by {x}	?,Hj
bb:c #	VS6J
bb:cad account	CJNa
bb:caduca el	,a=J
bb:call for	[Y9A
bb:call on	Q@ZK
bb:call us	<Xg3
bb:came in	ZC@N
bb:came on	BIKa
bb:can ask	BDe<
bb:can be	8THW
bb:can do	28Ra
bb:can give	XK?W
bb:can go	AaFM
bb:can hold	c;9L
bb:can only	5XWN
bb:can u	iLB7
bb:can vote	=GBe
bb:can you	XZU-
bb:can't be	8q:1
bb:canada by	=c@?
bb:cancel by	BZU:
bb:cancell on	KAKa
bb:cancell with	KaMA
bb:cannot pay	aMI?
bb:car park	KCBa
bb:card #	[2Ga
bb:card :	5gC?
bb:card again	a<GG
bb:card and	CKEa
bb:card by	F%Jc
bb:card expir	>[CK
bb:card in	=IK_
bb:card is	CcBJ
bb:card on	^,BO
bb:card payment	fCF<
bb:card says	=[FI
bb:card until	;a=J
bb:card valid	HmF4
bb:card will	jLN4
bb:card you	6R_I
bb:care of	[@?L
bb:cargará en	a?FH
bb:carri on	YT9I
bb:carri out	?EA_
bb:carte de	=X;R
bb:cash on	9ILf
bb:cash or	eFE<
bb:cashier :	FDAg
bb:ceas to	FfH8
bb:cease on	<ZFK
bb:cease to	7u<*
bb:certificate is	Da=C
bb:certificate laps	IbG>
bb:certificate valid	JkI5
bb:certificate will	AB<c
bb:cette somme	W>?Q
bb:chang on	Z[H=
bb:chang to	;4?o
bb:change due	FH_<
bb:change on	AJ=e
bb:charg due	dNM;
bb:charg for	<GJc
bb:charg from	>IMe
bb:charg on	d:JB
bb:charg to	Z/IN
bb:charg {x}	FBMa
bb:charge for	9>Fk
bb:charge of	9:=l
bb:charge the	hBI:
bb:charge {x}	<CNh
bb:check #	dJN=
bb:check $	:INh
bb:check at	dJB?
bb:check by	n>@0
bb:check date	<?Ji
bb:check for	7<>o
bb:check in	J;@k
bb:check on	i;G<
bb:check out	7YBO
bb:check up	97_V
bb:check will	9BGi
bb:chk #	GFEd
bb:choir is	<RA[
bb:choose a	@;]N
bb:christma :	>DCd
bb:christma do	5IFk
bb:claim for	?N[I
bb:claim of	>GJf
bb:claim process	K?Hb
bb:clas #	<j@;
bb:clas teacher	C=[M
bb:class start	FBEd
bb:clear by	x901
bb:clear fund	dCJ>
bb:clear it	VFW<
bb:clear on	9CCk
bb:clear the	WF^3
bb:clerk by	cJ7V
bb:clos :	:@Cr
bb:clos for	N51i
bb:clos from	D@Ic
bb:clos its	g:B=
bb:clos on	;eMG
bb:clos to	X4;a
bb:close of	XV6E
bb:close on	>Th8
bb:coach leav	9FGh
bb:code #	DAaC
bb:collect :	:HAk
bb:collect from	;;?m
bb:collect it	9DcX
bb:collect on	gCD>
bb:collect the	eJY5
bb:collect this	jKG6
bb:collection plann	=KJc
bb:columbu mckinnon	CCDa
bb:come and	6VPa
bb:come back	SV>K
bb:come by	b=/Y
bb:come down	X9IU
bb:come for	L<KZ
bb:come home	aC>F
bb:come in	PD>X
bb:come off	Oo76
bb:come on	",Z_
bb:come out	a??J
bb:come to	7]SH
bb:coming up	eaF6
bb:commenc on	>ELa
bb:commenc {x}	FhN8
bb:commence on	:AJf
bb:complet by	9c>K
bb:completion is	AJLb
bb:compte le	ZD<I
bb:concert is	:HHf
bb:conclud on	7l?9
bb:confirm by	A>_K
bb:confirm that	=>Dh
bb:confirm your	>HUZ
bb:constaté le	<HIe
bb:content will	ALNa
bb:contract clos	DaG@
bb:contract for	GaMA
bb:contract is	=kE:
bb:contract with	C:Ef
bb:contribute another	FDJa
bb:contrôle technique	Ba@A
bb:correct at	@DFb
bb:cough up	eHL<
bb:could be	g@?<
bb:could i	gMH<
bb:could you	e>=E
bb:county on	?HEd
bb:coupon expir	B>Jc
bb:course is	HAGa
bb:court at	]@AK
bb:court fee	CG7a
bb:court on	75_V
bb:cover begin	J?Ja
bb:cover effective	FAOc
bb:cover from	<BEb
bb:cover on	JaGF
bb:cover start	K5Im
bb:cover stop	JfK:
bb:cover to	BjB8
bb:cover will	IaKA
bb:cover you	<EB]
bb:coverage begin	L@K_
bb:coverage information	LbF>
bb:credit card	T7FV
bb:credit on	:DKi
bb:credit to	N:>]
bb:crown court	D<XP
bb:cs #	BGIg
bb:current charg	cON=
bb:current licence	KbN>
bb:current month	@ELh
bb:current until	IbG=
bb:cut off	h=A=
bb:d #	6a:G
bb:d .	?JJZ
bb:d o	B7Hk
bb:d'ici au	d@E>
bb:dagteken :	@BFf
bb:daily until	E;:g
bb:das geld	U9FS
bb:date and	FGHc
bb:date by	k>E7
bb:date de	<<Am
bb:date description	9HLi
bb:date due	|-T"
bb:date filed	DCFb
bb:date for	xT@%
bb:date is	1P>a
bb:date issu	EALe
bb:date limite	m6E4
bb:date mail	A?Ig
bb:date of	4OK_
bb:date on	;aDH
bb:date prepar	IAKa
bb:date s	6]CH
bb:date term	?<Lh
bb:date time	BIJc
bb:date transaction	<LMf
bb:date without	aIM>
bb:date {x}	cbK3
bb:dated :	:9Al
bb:dated as	ICJc
bb:datum :	C=Bg
bb:day :	#P.g
bb:day after	Z8EW
bb:day at	@?<k
bb:day before	h98E
bb:day for	cKa5
bb:day is	Jd9B
bb:day of	0a3O
bb:day on	<>aQ
bb:day to	fDa4
bb:day with	?K:a
bb:day work	I@Ma
bb:day you	=UET
bb:days :	k@E8
bb:days ahead	[B?L
bb:days and	9_SN
bb:days before	W;BS
bb:days by	;MKe
bb:days of	TO0O
bb:days so	M:@a
bb:de #	_G5G
bb:de $	j=I9
bb:de cargo	UA>O
bb:de emisión	>A@d
bb:de facturación	?EFd
bb:de la	Ia7Q
bb:de nacimiento	CDCb
bb:de nous	KUZ=
bb:de pago	c?A@
bb:de paiement	aBHB
bb:de validité	<f<=
bb:deal on	=>Kf
bb:deal with	H?Fc
bb:dear sir	C=Je
bb:debit balance	>JKa
bb:debit on	]=@H
bb:debit order	iFK7
bb:deduct from	oEM1
bb:deduction date	cFK@
bb:del #	N?a=
bb:del {x}	I=_J
bb:delinquent after	g7G?
bb:delinquent if	eIF7
bb:deliver by	=DQX
bb:deliver on	BBe@
bb:delivery on	C>Fd
bb:den rechnungsbetrag	aMJ>
bb:depart date	HDMa
bb:deposit back	;JCf
bb:deposit date	;FMg
bb:deposit of	@DEc
bb:deposit on	>HMd
bb:deposit receiv	?NLa
bb:der betrag	a>?C
bb:der rechnungsbetrag	;GCe
bb:des rois	DIFa
bb:description amount	ALNa
bb:detail about	LbF>
bb:detail by	;Za9
bb:dies on	Kg;9
bb:direct debit	K:MZ
bb:direct deposit	9MKg
bb:disappear on	4aZ>
bb:discharg :	ECEc
bb:discharg by	f@A9
bb:discharge :	FFHb
bb:discharge date	8@Fi
bb:disregard the	<LJf
bb:do it	6<^W
bb:do not	=@XZ
bb:do on	f@?<
bb:do so	^aS*
bb:dob :	A;Ai
bb:doc no	<HMh
bb:done :	[8CW
bb:done by	;7aQ
bb:done on	2i=A
bb:door #	<EHd
bb:door is	A8Ij
bb:door on	A@Lf
bb:dose #	;D]L
bb:down as	HaL@
bb:down for	a6HI
bb:down on	2[EQ
bb:draft on	>LNb
bb:draw is	9IFj
bb:draw of	EJMa
bb:drop in	>J7j
bb:drop it	M=[N
bb:drop off	I_;M
bb:du #	7AIl
bb:du {x}	IU>P
bb:due #	jJL5
bb:due :	PaS=
bb:due after	dBI>
bb:due around	A><f
bb:due at	b<:M
bb:due back	6;m8
bb:due before	@c)V
bb:due by	K^9S
bb:due date	z"32
bb:due dt	hFA7
bb:due for	;VJT
bb:due in	@7Nb
bb:due no	Ca:T
bb:due on	R"XT
bb:due the	kIE5
bb:due to	"V/w
bb:e #	BDIc
bb:e f	V9CW
bb:e mail	3WWT
bb:each month	<?Lg
bb:each to	^G=G
bb:early bird	?CGc
bb:early on	<ALf
bb:ee ee	EFBb
bb:effect from	6XCQ
bb:effect on	;ZGQ
bb:effective :	F>Hj
bb:effective date	Y"IV
bb:effective from	G:Mg
bb:effective {x}	JuJ*
bb:einlösbar bis	<b<H
bb:el importe	]@<N
bb:el recibo	BCJa
bb:electoral roll	GC?e
bb:emisión :	ADCb
bb:empiezan el	EBAa
bb:employment :	FCJb
bb:en la	E;YQ
bb:en met	QSW?
bb:en su	^>EG
bb:en vigor	;M=[
bb:end :	>KDa
bb:end date	0sA1
bb:end of	ja92
bb:end on	?Y?N
bb:ended on	:0<q
bb:endet am	4U6U
bb:endet somit	?gI8
bb:ending at	DfN9
bb:ending balance	@HOb
bb:ending on	DaNA
bb:ends :	BQ:S
bb:ends at	=Y;M
bb:ends on	"]-O
bb:entitl to	?=Mf
bb:entre le	8@UW
bb:entro il	WW^,
bb:envelope by	]JT>
bb:erfolgt bis	>GHa
bb:erlischt am	AhE7
bb:estimat delivery	E=@b
bb:et le	Q?VM
bb:even with	EY<R
bb:every day	DFLa
bb:exam :	GDf<
bb:exam is	5C;k
bb:examination :	IEHa
bb:example is	HiH7
bb:exchange rate	=6Ei
bb:exhibit d	HALa
bb:exigible le	c;GA
bb:exp .	9SAS
bb:expect it	HC>^
bb:expect to	-26y
bb:expens claim	?NMb
bb:expir #	5^EF
bb:expir :	Xa<<
bb:expir at	7cMD
bb:expir end	HaN?
bb:expir on	"g6J
bb:expiration :	Am<4
bb:expiration date	7d>@
bb:expire le	CO<W
bb:expire on	,YaA
bb:expiry :	7H6^
bb:expiry date	7|?%
bb:expiry of	FjK7
bb:extraction on	FEKa
bb:eye test	J?[Q
bb:facturación :	?EFd
bb:facture n	BGLb
bb:factuur #	BCKd
bb:faire parvenir	bFA@
bb:fait à	?99i
bb:fall away	6_LQ
bb:fall due	nL62
bb:fall on	a.@G
bb:fall to	cLM>
bb:far as	AfG;
bb:fare #	U>KX
bb:february and	:^GI
bb:fecha de	H>WT
bb:fecha límite	hEF8
bb:fee due	5@;k
bb:fee for	=ACf
bb:fee from	RC>Y
bb:fee letter	=LNc
bb:fee must	gEA9
bb:fee period	9DMk
bb:fees on	Z@IJ
bb:fell due	?8<g
bb:file #	AEIa
bb:file :	<II]
bb:file form	UD<O
bb:filed :	DCFb
bb:fill in	AIf<
bb:fill on	8JOh
bb:fin le	4X8Q
bb:final balance	dHD<
bb:final bill	;JGe
bb:final date	iDJ7
bb:final day	DU8R
bb:final instalment	L=F[
bb:financial year	CCLa
bb:finanzreport nr	DDLd
bb:findet am	BFBc
bb:fine of	eGE<
bb:finish by	</:r
bb:finish on	>l;<
bb:first collection	hLM7
bb:first day	E*Ta
bb:first lesson	8EaS
bb:first match	;H;i
bb:first of	i@G;
bb:first one	eG?B
bb:first payment	@@Cd
bb:first register	@DFa
bb:first time	T;IV
bb:first £	BCNa
bb:fiscal year	IBMa
bb:fixed for	CAEh
bb:fixed until	;TGP
bb:flat #	=KC_
bb:flat on	:GMf
bb:flower rota	EJe;
bb:flu clinic	HLg9
bb:fly home	A8aN
bb:fly on	=7Ai
bb:follow by	7>8k
bb:for #	=WRU
bb:for $	=DJh
bb:for :	,Xi9
bb:for all	aaG>
bb:for an	8CWc
bb:for another	9PCa
bb:for anyone	>EAd
bb:for beginner	ID?c
bb:for by	GB=^
bb:for collection	;WD[
bb:for delivery	7?=g
bb:for detail	LbF>
bb:for fees	_KL@
bb:for four	BCAa
bb:for free	?eV4
bb:for good	aFBE
bb:for it	j/,G
bb:for more	BBFa
bb:for new	=/Eq
bb:for one	=PGX
bb:for our	6_BT
bb:for over	HIBa
bb:for payment	n<?6
bb:for renewal	9a>K
bb:for service	@AHc
bb:for stay	>;Ff
bb:for that	aADC
bb:for the	a87V
bb:for two	8eGC
bb:for until	@W5V
bb:for you	?ao4
bb:for {x}	X4TQ
bb:for £	LB?X
bb:force until	DX?M
bb:force up	>LAX
bb:forecast if	FDJa
bb:forget about	6HBi
bb:form #	SB9T
bb:form back	CMg7
bb:form by	O=VG
bb:form of	=JHh
bb:form to	<GZN
bb:forward #	DKIb
bb:found on	fIC;
bb:four week	R;WN
bb:free delivery	G9Kh
bb:free entry	4T9U
bb:free for	B;>h
bb:free until	Z7SP
bb:fri {x}	IIDa
bb:from #	#"ah
bb:from :	?6Jq
bb:from last	@M]G
bb:from monday	9CFk
bb:from sunday	8FHi
bb:from the	8E[Y
bb:from us	QR6R
bb:from you	~<R#
bb:from your	z94/
bb:from {x}	>jH?
bb:fuel payment	6EEj
bb:full amount	eFG<
bb:full by	fBB@
bb:full payment	gGL9
bb:fund by	X97W
bb:further to	<=Fi
bb:fällig :	4^W9
bb:fällig am	X%aB
bb:fällig zum	LC=X
bb:für die	.VSR
bb:für sie	?EEa
bb:g #	=TFS
bb:galette des	DIFa
bb:garden waste	7>>j
bb:gas used	F9Mg
bb:gate on	==Ej
bb:gave on	HCJc
bb:gave you	W[A?
bb:gave your	<aHN
bb:geb .	EAFc
bb:geboren am	C>Ff
bb:geldig tot	;W>P
bb:get it	V/OQ
bb:get the	UZ@D
bb:get to	UES=
bb:get your	>@bJ
bb:get £	jJB6
bb:gibt es	>;<h
bb:gift card	6;Cn
bb:gilt bis	:W9V
bb:give it	N<YU
bb:give you	eI4D
bb:given :	G?Df
bb:given to	bIAB
bb:given until	aELB
bb:go back	197s
bb:go by	XI?T
bb:go into	@KMa
bb:go off	f=L=
bb:go on	TL<R
bb:go out	YQ8K
bb:go to	Q4PU
bb:go up	3EGo
bb:goes back	7BBm
bb:goes on	0U:Z
bb:goes out	a,FN
bb:goes up	0CGj
bb:gone on	@VBS
bb:good after	;fG?
bb:good for	6dCI
bb:good through	7YAL
bb:good thru	@ZEK
bb:good till	?JGa
bb:good to	8L>a
bb:good until	%M3]
bb:good up	;^DI
bb:goodbye on	7aCM
bb:got it	_F?E
bb:got your	.@Cs
bb:grace period	cGA;
bb:grant for	JcM=
bb:grant on	J<Lf
bb:grant to	Z[K;
bb:grant up	@XKN
bb:grateful for	dLC>
bb:green on	<YAX
bb:ground rent	b@HC
bb:guarantee on	<rF.
bb:gültig ab	F6Ii
bb:gültig bis	4[/O
bb:h #	Y?AP
bb:had been	F:Lg
bb:had the	3CJp
bb:had your	P9=_
bb:half $	hMK7
bb:half price	/=@m
bb:half term	I87d
bb:half was	>OMb
bb:half year	_>ED
bb:hall for	:HBh
bb:hall on	=BXW
bb:hand by	XVY8
bb:hand in	D^a6
bb:hand it	CA:h
bb:hand on	a==N
bb:hand out	R9>_
bb:hand over	U8=Z
bb:hand the	fCO7
bb:has been	[8SP
bb:has not	NB>[
bb:has promis	5GCi
bb:has until	&,[^
bb:hasta el	:OWQ
bb:have a	GZZ8
bb:have been	;NCa
bb:have effect	GdH:
bb:have left	9j99
bb:have not	V[>@
bb:have paid	8@Ik
bb:have the	7HEg
bb:have this	dI@@
bb:have until	tA14
bb:have you	=VEQ
bb:have your	eaY"
bb:haven't had	U@;]
bb:health form	<Hl6
bb:health plan	=TYO
bb:hear from	T2VN
bb:hear on	GF?a
bb:heard from	=aDD
bb:heat in	?<Be
bb:held at	6DDm
bb:held on	7GEn
bb:held till	AIMa
bb:held until	e7BD
bb:here by	r<41
bb:het bedrag	c=7E
bb:het openstaande	SD@U
bb:hiermit bestätigen	K@I^
bb:him by	=DR_
bb:hire :	W;FO
bb:hire date	=_KC
bb:hire of	?gD=
bb:hire £	lKJ4
bb:hold for	>gE<
bb:hold good	89@j
bb:hold it	Y>PK
bb:hold on	CT:Y
bb:hold until	5X6X
bb:hold with	EaH?
bb:holder's signature	DdB:
bb:holiday year	EANb
bb:home on	a3aB
bb:hope to	V?7U
bb:i do	hFE8
bb:i e	]ZD5
bb:i have	kI@@
bb:i will	R8IU
bb:i'd like	aDQ<
bb:if it	[.?Y
bb:if it's	gGH:
bb:if not	aPJC
bb:if paid	^>>G
bb:if the	YSQ@
bb:if we	Y_W2
bb:if you	/CAq
bb:if you'd	TDb6
bb:if your	;@I_
bb:if £	S;=W
bb:ignore the	.FDq
bb:ihr vertrag	FCDa
bb:ihre kündigung	<[AO
bb:ihre zahlung	X:?R
bb:in #	d]?5
bb:in :	GLIa
bb:in a	a@7U
bb:in advance	hHF9
bb:in and	XEX<
bb:in any	6?Ek
bb:in at	G?bD
bb:in before	ZHa;
bb:in block	@OCY
bb:in by	o%X1
bb:in for	X;.]
bb:in force	1]/N
bb:in from	DFg:
bb:in full	U2>Z
bb:in my	BaS7
bb:in on	M+,d
bb:in one	g?B<
bb:in order	Ac=@
bb:in our	gA<A
bb:in shop	?TFS
bb:in store	BLAb
bb:in the	O2eK
bb:in this	=>Ee
bb:in three	4FNn
bb:in use	H>Bd
bb:in writ	/]b(
bb:in your	"[Qg
bb:inc .	DDCb
bb:information as	E?La
bb:information on	aIK@
bb:information section	LbF>
bb:inspection :	KCJa
bb:inspection due	AcK7
bb:inspection on	I>Cd
bb:inspection sticker	L_M>
bb:installment $	gFK:
bb:installment due	?MNa
bb:instalment #	aD@A
bb:instalment on	P?KY
bb:instead of	E3Ch
bb:insurance :	?fC=
bb:insurance you	BgJ<
bb:insurer must	6:;l
bb:interest certificate	I8Lh
bb:interest free	>kI7
bb:interest from	cIL=
bb:interest on	4RJa
bb:interest paid	;=Lj
bb:interest rate	3TLW
bb:interest was	>JMc
bb:into a	_PH?
bb:into the	V3FT
bb:into your	%AA~
bb:inv #	:HLi
bb:invoice #	8E<m
bb:invoice :	R?LV
bb:invoice date	H7C_
bb:invoice number	aIL?
bb:is #	U=AP
bb:is accept	<h9=
bb:is asked	tBH+
bb:is at	=DaD
bb:is available	aaK5
bb:is back	ELFb
bb:is being	5IBc
bb:is book	*?Li
bb:is by	S1d;
bb:is clear	iBC6
bb:is clos	',3z
bb:is coming	ET?Z
bb:is dated	;dJF
bb:is done	<aBI
bb:is due	XG]>
bb:is effective	9BEi
bb:is expect	E?L_
bb:is expir	@hN9
bb:is fixed	EGIa
bb:is free	8=>k
bb:is from	>ZJM
bb:is geldig	BU@O
bb:is going	>PLZ
bb:is good	2d:D
bb:is grant	;dI?
bb:is held	f:=A
bb:is in	?O&b
bb:is left	dUF4
bb:is made	W?GS
bb:is need	U,ZX
bb:is no	<PFX
bb:is not	0J?f
bb:is now	a2[F
bb:is on	:%Xh
bb:is only	;Y7O
bb:is op	35aY
bb:is over	6a4L
bb:is owed	gFH9
bb:is paid	kW@4
bb:is payable	a3>G
bb:is receiv	F@J]
bb:is register	KbG@
bb:is requir	@7Cd
bb:is shut	;5@l
bb:is spent	]VF7
bb:is terminat	HbM=
bb:is the	<[JR
bb:is to	u5-8
bb:is under	@[DJ
bb:is until	We@4
bb:is up	.r/;
bb:is valid	1S<W
bb:is want	eFJ<
bb:is with	SO:W
bb:is your	Bo8=
bb:isn't with	H?WT
bb:issu :	B=El
bb:issu by	;S;X
bb:issu on	E.Kq
bb:issue :	=II_
bb:issue date	+FGk
bb:issue of	>VFO
bb:ist am	[(3V
bb:ist bis	FW]=
bb:ist fällig	a]9:
bb:it :	Z]H7
bb:it arriv	fDI9
bb:it at	V]:G
bb:it back	@R^L
bb:it by	R6NT
bb:it can	:k;=
bb:it come	=bKB
bb:it could	g@?<
bb:it ends	HaM;
bb:it finish	F7Ki
bb:it from	S16]
bb:it in	^VH=
bb:it into	<IVa
bb:it is	eZR,
bb:it isn't	S9TN
bb:it must	a8@P
bb:it no	X;UB
bb:it off	cYU*
bb:it open	>WDW
bb:it out	G=VV
bb:it reach	kH<:
bb:it replac	BBGa
bb:it runs	<eL@
bb:it should	Q?;[
bb:it so	cIM6
bb:it stop	/^GP
bb:it until	J1gK
bb:it up	hIB9
bb:it was	6N?j
bb:it we'll	eFJ:
bb:it will	%K8e
bb:it'll be	:7Wc
bb:it's due	Q^@E
bb:it's gone	?NCa
bb:it's good	A;Jg
bb:its close	?L?X
bb:its door	9>Il
bb:its end	FbLA
bb:its final	:@Jh
bb:its natural	FcF=
bb:its term	AhN8
bb:its way	?ILb
bb:join :	GHMa
bb:judg on	EGDd
bb:k #	I<Nf
bb:kaution von	gDK:
bb:keep it	OZ[.
bb:keep the	^T<K
bb:keep your	r6;0
bb:keys on	IdC9
bb:kindly pay	jKF8
bb:kindly remit	aEEA
bb:kl #	EAHd
bb:know by	,Uf7
bb:ksh #	a<7H
bb:kundennummer #	DCHa
bb:kwh on	CBKb
bb:können sie	8dU3
bb:kündigung vom	K8Ih
bb:l #	K@Mf
bb:la cuenta	XH?M
bb:la devolución	3A8o
bb:la période	CINa
bb:laps if	N[@I
bb:laps on	0V<V
bb:lapse on	<XDM
bb:las clas	C8Bf
bb:last #	I@C[
bb:last date	sOC+
bb:last day	MaU<
bb:last done	?>Bh
bb:last instalment	5AGn
bb:last look	HBLa
bb:last one	a?JI
bb:last pay	;ILe
bb:last payment	)?Kv
bb:last premium	^9HG
bb:last servic	C;Gf
bb:last service	=LI[
bb:last test	G9If
bb:last until	/o7:
bb:last updat	A=Kc
bb:last used	D<Jd
bb:last year	[CZ;
bb:late fee	;EHg
bb:late on	T?AU
bb:latest by	TD_0
bb:le {x}	QaY9
bb:lease expir	LeO;
bb:lease on	CBLa
bb:lease term	:JK]
bb:least #	5a<]
bb:leav on	4CKl
bb:leav the	/QAi
bb:leav us	69<n
bb:leav your	~=G"
bb:leave begin	GDLb
bb:leave canada	Nb?:
bb:leave it	kCA4
bb:leave to	<[DS
bb:leave your	dAF>
bb:left the	<e=B
bb:left your	6?Nk
bb:let me	?<i;
bb:let the	R>_;
bb:let us	YaA+
bb:let you	5R5a
bb:lets you	GdM<
bb:letter of	4@Hp
bb:letzte frist	cAF>
bb:level #	B;>o
bb:library card	M_M@
bb:licence for	7PGW
bb:licence is	IaM>
bb:licence to	AhE8
bb:lieu le	;:RX
bb:like to	]EY?
bb:limite de	[UB>
bb:list for	8:XW
bb:loan was	D>Kf
bb:lodg at	]Z6;
bb:lodg by	J>g2
bb:lodg with	J<Oa
bb:log in	@CL^
bb:long as	iG@9
bb:longer be	=RER
bb:look again	:J[Q
bb:look at	(9]e
bb:look for	PB<Z
bb:look out	I;9_
bb:loopt af	BaEC
bb:loopt tot	?X8O
bb:lot #	;@Ji
bb:lovely you're	JKe;
bb:lump :	@FOa
bb:lyon le	FBFa
bb:läuft am	:U<P
bb:m .	IO>W
bb:made by	DJaI
bb:made on	L<?]
bb:mail by	8;Pe
bb:mail date	JFHa
bb:make payment	_JF?
bb:make your	E=YZ
bb:manufacturer's guarantee	LAMa
bb:match on	9?Ki
bb:maternity pay	:DJh
bb:matur on	8a?L
bb:maturity date	.eDA
bb:may be	BEaN
bb:may we	aLEB
bb:mckinnon corporation	CCDa
bb:me before	bG<F
bb:me by	jJJ7
bb:me have	JJ^;
bb:me know	??cJ
bb:me on	9G@h
bb:me your	RBb5
bb:meet :	?J9j
bb:meet on	aG?F
bb:melden sie	BBaE
bb:membership expir	JcL<
bb:membership will	MbO?
bb:merci de	IGd:
bb:met by	N=D]
bb:meter read	<E9m
bb:mid term	JCHa
bb:midnight of	JgL8
bb:midnight on	M]>G
bb:minimum term	=kK1
bb:minut of	<CDf
bb:mise en	=B?h
bb:mit dem	>aHG
bb:monday {x}	>JCi
bb:money by	a25O
bb:money in	kH?3
bb:money on	aAAA
bb:money should	8Z<[
bb:month :	2UJ]
bb:month and	IiL7
bb:month commenc	8[KM
bb:month end	_4EN
bb:month ending	@^JD
bb:month of	A>Ie
bb:month so	8aFO
bb:month start	fFI:
bb:month this	KBNa
bb:month to	;@Hh
bb:month until	:<Dm
bb:month will	9JOg
bb:mot runs	GhJ7
bb:move in	YG<O
bb:move out	=P;Y
bb:move to	T<2a
bb:moved in	FBGe
bb:moved out	CV@S
bb:moved to	?;_O
bb:muss bis	aVH7
bb:must arrive	P?f3
bb:must be	Z]Y.
bb:must come	SL_6
bb:must decide	>A<e
bb:must end	<<Dg
bb:must go	==T]
bb:must have	TgL#
bb:must leave	=c@?
bb:must not	@MIX
bb:must pay	J@?a
bb:must reach	U0aA
bb:must receive	cIE@
bb:must refund	VB@P
bb:must tell	BdBF
bb:my account	Wa;3
bb:n #	8MC^
bb:nacimiento :	EEDc
bb:name :	;>?n
bb:name for	JFa=
bb:name on	^Ca<
bb:national insurance	CBKa
bb:nd half	nNI2
bb:nd installment	?LNb
bb:nd payment	eON;
bb:need before	@Y2W
bb:need by	@Za'
bb:need it	hG=;
bb:need not	,<Dt
bb:need the	jaJ-
bb:net pay	>LOb
bb:new amount	>LNa
bb:new car	J@Ia
bb:new card	=<@f
bb:new deal	AbH>
bb:new lease	C=Ld
bb:new one	O@C_
bb:new policy	NfN:
bb:new price	Ya?8
bb:new rate	;:Lj
bb:new tariff	E:Hf
bb:new year	E1aG
bb:next :	]/_=
bb:next bill	FV:T
bb:next check	.d5X
bb:next clean	?ICb
bb:next draw	HJEb
bb:next due	49aV
bb:next inspection	3aNG
bb:next meet	.>XV
bb:next meter	AI@d
bb:next payment	O=@U
bb:next read	KCAd
bb:next schedul	?BCg
bb:next service	9U]C
bb:next statement	:G@k
bb:next test	>p01
bb:nicht bis	[a<4
bb:night :	YBZ?
bb:night of	:9Am
bb:no .	4I>i
bb:no :	FFHe
bb:no good	=XZF
bb:no later	WKV@
bb:no lesson	@JHb
bb:no longer	9eB?
bb:no payment	4=Gk
bb:noch bis	-RKV
bb:nominat account	;IKe
bb:nomination for	9@j6
bb:noon on	aUa2
bb:not after	gFF3
bb:not be	+c2[
bb:not have	G?Ab
bb:not paid	~9?"
bb:not taken	>a@F
bb:noth is	24>p
bb:noth to	4GJm
bb:notic that	KcH<
bb:notice :	=QXS
bb:notice date	A6Kj
bb:notice of	FCKc
bb:notice on	@dF@
bb:notice to	9_=X
bb:now on	?JLa
bb:now runs	@XIL
bb:nr .	9_GJ
bb:number #	XQ?H
bb:number :	(6>y
bb:number on	HG;a
bb:nur noch	@T?U
bb:ny #	dNL=
bb:née le	FBFb
bb:o #	@AIh
bb:o b	C8Hj
bb:oa #	EJKa
bb:of #	a69M
bb:of account	>>Gj
bb:of assessment	EDKc
bb:of birth	E@Hg
bb:of busines	QO>P
bb:of charge	>:aT
bb:of contract	GgI8
bb:of cover	@XFL
bb:of date	DkL6
bb:of each	J?L[
bb:of employment	GDKa
bb:of examination	FCGd
bb:of expiry	6xA+
bb:of grace	l>B3
bb:of hire	GCLb
bb:of issue	U<EV
bb:of it	TVV<
bb:of its	EaOA
bb:of maturity	@ZJI
bb:of membership	:H<_
bb:of one	>DOf
bb:of our	96^W
bb:of registration	?9Lm
bb:of service	?SCS
bb:of ten	?KLb
bb:of term	aIN@
bb:of the	>UVO
bb:of these	UaM:
bb:of this	OX<K
bb:of travel	=aIE
bb:of which	BfI9
bb:of work	C6Lk
bb:of your	cQU9
bb:of {x}	VO?M
bb:of £	B:Bf
bb:of €	@CFd
bb:off a	@<Ie
bb:off for	a<CJ
bb:off from	>7Hm
bb:off in	>_?J
bb:off on	Gk,>
bb:off the	8gV>
bb:off to	M<:a
bb:off your	rJE2
bb:offer ends	L;Jd
bb:offer of	H>Jb
bb:offer valid	M@Ka
bb:office :	XD>S
bb:office by	FYj3
bb:office clos	a:1R
bb:office is	a37]
bb:office not	aBX9
bb:office of	;A9g
bb:office on	/GCr
bb:office until	]^67
bb:officer by	EHa?
bb:ohne abzug	cCE>
bb:old passport	K?La
bb:on #	:FGj
bb:on :	+C%u
bb:on account	eNN;
bb:on anyth	_?AG
bb:on friday	gV<9
bb:on from	@BJf
bb:on it	XP4O
bb:on its	@KNa
bb:on loan	ADaG
bb:on monday	Q/RW
bb:on new	;<Fi
bb:on order	GJBa
bb:on our	R[9G
bb:on sale	B;Ch
bb:on sat	J:bE
bb:on saturday	KJl9
bb:on sunday	bC_6
bb:on their	U>?T
bb:on this	3a?N
bb:on thur	=HFg
bb:on thursday	H/k@
bb:on till	7V6U
bb:on to	4SUN
bb:on tuesday	N4WR
bb:on until	5MA^
bb:on wednesday	F4m=
bb:on your	@nR<
bb:on {x}	Q7Q[
bb:once more	DQa<
bb:one by	S@DZ
bb:one go	d?@@
bb:one in	>]BM
bb:one on	^@FH
bb:one year	;XEP
bb:online before	_HV8
bb:online by	^=QC
bb:online from	AJAg
bb:only if	QZ[5
bb:only till	>WFT
bb:only until	?fBB
bb:only up	>P@X
bb:op on	?FGe
bb:op zaterdag	AE?e
bb:open again	FKEa
bb:open balance	2HIp
bb:open date	CIIe
bb:open for	2K9b
bb:open from	B3]Q
bb:open hour	LHBa
bb:open late	8HFh
bb:open on	,8-~
bb:open the	AjH6
bb:open to	c?AA
bb:open until	_8ZC
bb:open {x}	<CaH
bb:openstaande bedrag	SD@U
bb:or about	9@>o
bb:or after	34Es
bb:or before	aPO7
bb:or by	aB6O
bb:or on	X^J;
bb:or this	CL>b
bb:or transfer	kGA8
bb:order :	:ZKW
bb:order before	89=m
bb:order by	2NKc
bb:order for	HL=a
bb:order from	CLMa
bb:order of	?JHe
bb:order plac	:@Sa
bb:order until	?a<G
bb:order your	?DBd
bb:other driver's	U><Z
bb:other half	fLD<
bb:other party	<GaP
bb:our #	<cKB
bb:our account	lEH4
bb:our client	cBD?
bb:our invoice	bNM?
bb:our new	ICKa
bb:our showroom	I?Ld
bb:our £	W@NM
bb:out :	Bi<9
bb:out at	/UGa
bb:out by	0QVZ
bb:out for	K46a
bb:out in	;;][
bb:out of	QGj;
bb:out on	R[.F
bb:out to	8V>a
bb:out {x}	W7IV
bb:over #	5]@U
bb:over at	:]ER
bb:over on	)Z8Y
bb:over the	PC@^
bb:over to	QA?X
bb:owe the	]>DL
bb:owes you	1<?m
bb:p #	6BaR
bb:p a	W:LT
bb:paga hasta	b@B?
bb:page #	"<N~
bb:pago :	W?AO
bb:paid $	8MNg
bb:paid :	@JMc
bb:paid at	lDB5
bb:paid back	aFFE
bb:paid before	kJ?7
bb:paid by	X"2X
bb:paid for	PaA@
bb:paid on	S+?Z
bb:paid out	26Hs
bb:paid the	4AJl
bb:paid to	4X=W
bb:paid until	gUF-
bb:paid up	Ur?%
bb:paid with	0@Hs
bb:paid within	nDA2
bb:paid you	P9@Y
bb:paid £	ABNc
bb:paid €	=MNd
bb:paint :	_>AN
bb:para el	2<Ap
bb:parent even	6>0t
bb:parish hall	EJAf
bb:part #	F;Ea
bb:parte il	:HJg
bb:partir del	@BBd
bb:pass is	FjI5
bb:passport expir	F@:c
bb:passport runs	>PCU
bb:past due	bBI@
bb:pay #	fBF=
bb:pay $	jKM8
bb:pay and	hJF:
bb:pay at	nK=7
bb:pay before	W33Q
bb:pay by	~8)*
bb:pay date	(=Lz
bb:pay for	W_:B
bb:pay in	aFFA
bb:pay increase	;ILe
bb:pay it	LE:]
bb:pay no	hKJ9
bb:pay noth	4EKm
bb:pay on	aL@F
bb:pay online	vD;,
bb:pay out	/EKq
bb:pay period	29Ks
bb:pay the	f4/D
bb:pay until	7]GL
bb:pay up	i@K8
bb:pay within	jML7
bb:pay without	eFG;
bb:pay you	"DC~
bb:pay your	]98K
bb:pay £	lFI6
bb:payable by	^:8I
bb:payable on	c6?D
bb:payable to	"79~
bb:payable with	CBDb
bb:payer pour	eGJ;
bb:paying the	]=8I
bb:payment :	a?AB
bb:payment and	LbF>
bb:payment by	sA63
bb:payment date	1GLo
bb:payment due	G:-a
bb:payment is	A1>h
bb:payment must	oE75
bb:payment of	<:6j
bb:payment on	L=FX
bb:payment plan	U4AQ
bb:payment receiv	'LMw
bb:payment to	;A:i
bb:pays by	]C@G
bb:pays the	4@Dk
bb:penalty by	dKC=
bb:pencill in	CK<g
bb:pencill you	HKFa
bb:period :	8Q@[
bb:period beginn	D;Je
bb:period end	<9Mh
bb:period ending	@IC]
bb:period from	IcK@
bb:period is	DdK?
bb:period of	[aE:
bb:period {x}	1_GJ
bb:periodo :	<ABp
bb:periodo de	?EFd
bb:permanent resident	K@La
bb:permit ends	L@Ka
bb:permit expir	KcK>
bb:permit for	EaGA
bb:pet policy	LBLa
bb:phone by	SF<Y
bb:phone line	=K?a
bb:photo of	<;k7
bb:photograph at	?Eh<
bb:piano lesson	a>>M
bb:pick up	I,^U
bb:plac on	>F:i
bb:place at	DCFa
bb:place on	5>En
bb:plan by	]<a=
bb:plan end	DbI>
bb:plan ends	IeI:
bb:plan for	Dga3
bb:plan is	6cKF
bb:plan of	aFOB
bb:plan on	aJJB
bb:plann for	Y:+V
bb:please by	?cE3
bb:please collect	AHb@
bb:please do	h@:B
bb:please let	WCT8
bb:please pay	{D<(
bb:please remit	eDC>
bb:please send	a?KC
bb:please settle	eA@C
bb:please sign	?EUR
bb:please tell	?Fh<
bb:please transfer	gB?<
bb:plot #	CR=Z
bb:pls pay	eLM;
bb:po box	?QAW
bb:policy effective	C.Ls
bb:policy inception	@:Bf
bb:policy number	N9Ij
bb:policy period	?mA8
bb:poll day	DD@b
bb:pos :	DFKc
bb:post by	S<;W
bb:post dated	lLM4
bb:post it	>Gf>
bb:post on	DDFd
bb:post the	VI8a
bb:post to	ACDd
bb:postmark by	hGE9
bb:pour le	X6a8
bb:premis on	9f>A
bb:premium of	iAJ7
bb:prend fin	>[@K
bb:prepaid card	=GHd
bb:prepar :	FDGa
bb:present cover	IfO9
bb:previou balance	<OOe
bb:pric valid	L<Lc
bb:price for	D:Ke
bb:price good	F<Md
bb:price held	9EKd
bb:price is	fDBB
bb:price on	@MJ]
bb:price until	4SC_
bb:print :	JB;d
bb:print date	:BEi
bb:print on	aFFB
bb:prior read	cON=
bb:prior to	DHLa
bb:pro is	=WLP
bb:prochain relevé	8@:i
bb:produc on	AINd
bb:promis for	aB?L
bb:promis to	7?Bj
bb:promoción válida	BCGb
bb:proof of	9;l6
bb:protect you	EfI<
bb:protection is	?ZLM
bb:provid the	dLN;
bb:prélevé le	fEJ:
bb:prélèvement le	I?G]
bb:prélèvement à	eFK;
bb:public on	@FGb
bb:purchase date	<=Lf
bb:put it	YE=S
bb:période du	A:Ml
bb:quarter to	X?>R
bb:que su	@_HE
bb:r #	a-0L
bb:rabi #	>4aE
bb:ran out	D9Ig
bb:rata entro	bFF@
bb:rate #	fJI<
bb:rate of	:VIU
bb:rate on	8iG;
bb:rate shown	?:Ig
bb:re :	<??k
bb:reach the	QGb<
bb:reach us	l2S-
bb:reach you	&.6}
bb:reach your	4DBl
bb:read by	CCaA
bb:read on	:EDl
bb:ready by	>8<h
bb:ready for	<HcG
bb:ready from	EGLb
bb:ready on	aKGB
bb:receipt #	JMDa
bb:receipt :	EGAa
bb:receiv $	;OOe
bb:receiv :	ALJd
bb:receiv by	f7c'
bb:receiv from	=LLd
bb:receiv on	EGKa
bb:receiv thank	aOO@
bb:receiv £	?PPa
bb:receive it	aFBE
bb:receive the	?HLc
bb:rechnungsdatum :	?BDd
bb:record date	7?Fk
bb:redeem by	79?j
bb:ref :	=;Ek
bb:reflect in	eLG<
bb:refund to	6CJk
bb:register by	??l5
bb:register on	G?Cc
bb:register through	LdG=
bb:registration as	HbK?
bb:registration expir	>YLJ
bb:releas on	H>E]
bb:relevé de	<??e
bb:remain in	IcK>
bb:remit by	eCB:
bb:ren #	?UEP
bb:rendez vous	:G@j
bb:renew automatically	@9Mj
bb:renew by	4j0B
bb:renew on	W6Da
bb:renew so	<OKV
bb:renew your	<LDa
bb:renewal date	>gE;
bb:renewal notice	M3Ll
bb:renewal on	8[AM
bb:rent for	7FFi
bb:rent is	a@DO
bb:rent to	cWD:
bb:reopen on	ADDe
bb:repay your	aADD
bb:replac the	@AGb
bb:reply by	7<Fc
bb:reply to	7<>i
bb:report on	<?Bk
bb:report period	N?Lb
bb:report to	<;ZW
bb:request on	KI>f
bb:requir by	Sd70
bb:requir to	;Z4Z
bb:resident park	BV=U
bb:resolv on	=IKe
bb:rest on	2UDX
bb:retir on	C>Gd
bb:return :	9<QY
bb:return by	DBc?
bb:return for	<:W[
bb:return is	?GZN
bb:return it	@JSY
bb:return or	CL>b
bb:return the	>GWO
bb:return to	37gN
bb:review your	E;Gf
bb:ridgefield washington	=eJ<
bb:right to	6KaK
bb:rijbewij is	GkD2
bb:ring us	8Aj9
bb:road clos	D:Ff
bb:road tax	Mh::
bb:room #	8CFd
bb:room from	C@<i
bb:round on	I?TV
bb:row f	a@@L
bb:royalty statement	?EDf
bb:rs #	Q<0X
bb:rs .	k=Z3
bb:rt #	AAGg
bb:run of	7JKj
bb:run out	Zh=+
bb:runs from	A;Jl
bb:runs on	Y6DV
bb:runs out	Ev</
bb:runs to	0O1a
bb:runs until	3G3a
bb:runs up	>DG^
bb:runs {x}	?IKZ
bb:régler avant	Z;<N
bb:s $	f:E>
bb:s :	9ZEK
bb:safe deposit	<eFB
bb:safety certificate	LcL<
bb:sail on	:?Bh
bb:salary on	W;HO
bb:sale of	GAMa
bb:sale until	ICFa
bb:salt road	CJGd
bb:same day	JU^<
bb:sans règlement	fEI9
bb:sat {x}	F?<f
bb:saving account	Z?HL
bb:saving on	>EGe
bb:saw you	H?Kb
bb:say so	8Di?
bb:scaffold goes	BBKa
bb:schedul read	ADGc
bb:school by	==fC
bb:school clos	DCFb
bb:school office	dHL5
bb:scrutineer by	BFb@
bb:se cargará	a?FH
bb:se tiendra	IDHa
bb:season on	6M>]
bb:season open	;C@i
bb:second payment	kNM4
bb:secretary by	OHc9
bb:section #	H>La
bb:section for	LbF>
bb:see it	I@D_
bb:see you	<D3k
bb:seed potato	AICa
bb:seit dem	D=Hd
bb:send a	N]Y2
bb:send back	>Fh8
bb:send by	H46b
bb:send in	ZCX@
bb:send me	RBb5
bb:send the	_G]/
bb:send us	S?a1
bb:send you	7KKi
bb:send your	6>>j
bb:sent by	=IEc
bb:sent to	W?TK
bb:sera fermée	@EIa
bb:sera prélevé	lDG3
bb:sera versé	<GKc
bb:serv by	HAAd
bb:service :	;S9U
bb:service charge	P9Ha
bb:service date	*a;H
bb:service due	9dS>
bb:service from	I:Mh
bb:service period	E7Kl
bb:será el	7S>W
bb:session #	=9f?
bb:set for	aFEC
bb:set up	R6;[
bb:settl at	b=?D
bb:settl before	gJE9
bb:settl by	m>@4
bb:settle by	^=<J
bb:settle up	g>B<
bb:settle your	gDI8
bb:settlement date	cFL>
bb:shall be	=R9a
bb:shall commence	ACMa
bb:share of	IC>[
bb:sheet #	9HHi
bb:shop by	TdA,
bb:shop for	aBCF
bb:shop until	;CBc
bb:should arrive	L<:a
bb:should come	[?CV
bb:should have	9F@i
bb:should reach	3:a]
bb:should see	<HKc
bb:should the	]]>3
bb:show on	V?GR
bb:shown are	?9Hh
bb:shut at	aGAB
bb:shut from	GGLa
bb:shut to	EAGe
bb:si no	7=XV
bb:si paga	aJGC
bb:sich bitte	>FbC
bb:sie am	U1:[
bb:sie bis	2I]S
bb:sie den	e>X-
bb:sie sich	@@bC
bb:sie sind	D@Ca
bb:sie spätesten	eGH;
bb:sie uns	KWU>
bb:sight test	JCGa
bb:sign and	ADaB
bb:sign before	@<TZ
bb:sign by	9?ZZ
bb:sign on	S8BZ
bb:sign the	DKb>
bb:sign up	353s
bb:since {x}	HbL=
bb:six month	<9aP
bb:slip back	>Dh:
bb:slot on	CFCd
bb:small busines	?KKc
bb:so before	_AS:
bb:so by	D2_N
bb:so is	IR_7
bb:so it	l@86
bb:so look	4GBk
bb:so on	:bFH
bb:so that	S>YE
bb:so the	QL6S
bb:so we	U]Q9
bb:so you	QQ@O
bb:so your	1OAf
bb:son terme	IaI?
bb:sort it	jF?9
bb:spare part	9EBe
bb:spend it	/cJL
bb:spent on	]VF7
bb:spätesten zum	bLI@
bb:st dose	=D^J
bb:st installment	aOO?
bb:staat uiterlijk	>JHa
bb:stand order	O>WP
bb:start :	E;Bm
bb:start again	RB<U
bb:start date	0D;h
bb:start from	=]JJ
bb:start of	H7Hh
bb:start on	DJ4^
bb:start with	aFH@
bb:start your	AHFd
bb:start {x}	GpF2
bb:state pension	BDIb
bb:statement clos	DCIe
bb:statement date	5DGo
bb:statement ending	E8Fh
bb:statement for	C<Lf
bb:statement is	CGJa
bb:statement of	EaHD
bb:statement period	K6Ll
bb:statement to	H;De
bb:statement will	>GLe
bb:stay date	MaO@
bb:stay on	X9CX
bb:stay until	?ZCK
bb:stay up	C9Fh
bb:still be	:ORR
bb:still unpaid	iFG6
bb:stop on	Ag-D
bb:stop work	8k?9
bb:street on	FEEb
bb:strike on	IAIa
bb:student account	@FKa
bb:su contrato	:hC7
bb:su póliza	<Q@Z
bb:su tarjeta	TdD2
bb:suite à	9BHj
bb:sum must	aNH?
bb:sum not	eGC=
bb:summon to	@FFe
bb:sur votre	O6TQ
bb:switch off	>RJT
bb:switch to	;>ZR
bb:table for	=BaI
bb:take it	PE^>
bb:take place	/9=t
bb:take the	D<=f
bb:take until	<=<i
bb:take your	>a?F
bb:taken away	=DGc
bb:taken by	*]TU
bb:taken from	AFMb
bb:taken off	eJN<
bb:taken on	b46I
bb:taken out	a?NF
bb:tariff finish	LAOa
bb:tarjeta de	CcF=
bb:tast is	;H?i
bb:tax #	,;E{
bb:tax amount	CJOa
bb:tax expir	LcO=
bb:tax for	?WKN
bb:tax invoice	?CHk
bb:tax of	e7J?
bb:tax on	P_<G
bb:tax return	?BYT
bb:tax year	6)Hu
bb:tell me	=U_A
bb:tell the	2XI[
bb:tell us	+Vm%
bb:tenancy is	EfK;
bb:tenancy start	D?Je
bb:term and	BhK:
bb:term are	dIL<
bb:term ends	BP=W
bb:term is	;_HH
bb:term of	;DDa
bb:term on	7nJ5
bb:term start	HEEa
bb:term {x}	J@Ka
bb:termin :	BAFb
bb:termina el	SW@G
bb:terminat on	7a>K
bb:terminate on	AiC;
bb:test :	D=[W
bb:test due	>_Z0
bb:test on	@8@o
bb:th ave	K3Mm
bb:th st	?IOd
bb:than #	?;U^
bb:than the	aLDB
bb:thank for	3CBq
bb:thank you	X?CP
bb:that come	FjN7
bb:that fell	;F@f
bb:that is	UK^=
bb:that it	fFP8
bb:that make	;T;Y
bb:that mean	SAZ=
bb:that take	]??I
bb:that the	<3Aq
bb:that you	ae;3
bb:that your	=a?M
bb:the #	VD-T
bb:the $	FE?b
bb:the account	f>C=
bb:the agm	N:6a
bb:the agreement	6@Jr
bb:the amount	aMMB
bb:the annual	9HaL
bb:the arrear	bJD<
bb:the assessment	aJIA
bb:the baby	QC>T
bb:the back	aFP?
bb:the balance	aBBF
bb:the ballot	:A=i
bb:the bank	R-PR
bb:the blood	GFb?
bb:the board	5=bP
bb:the boiler	;5Ci
bb:the book	a9c7
bb:the box	:D_[
bb:the car	UW@H
bb:the cash	>:;n
bb:the claim	BGe:
bb:the clerk	VH5]
bb:the close	[T?F
bb:the clubhouse	T?DW
bb:the collection	=KJc
bb:the committee	K@YN
bb:the company	DT?Z
bb:the concert	O?1]
bb:the consultation	R>HU
bb:the corn	DKHa
bb:the council	AS8]
bb:the counter	EFbI
bb:the county	WE@X
bb:the courier	>FEc
bb:the court	a2BL
bb:the date	Z<;P
bb:the day	s+M:
bb:the deadline	X@=T
bb:the deposit	aX>C
bb:the desk	NU8V
bb:the difference	WD@M
bb:the draw	>FFh
bb:the driver	WGa:
bb:the election	D;Ff
bb:the embassy	>H?c
bb:the enclos	@DUP
bb:the end	]d?6
bb:the fee	W<>[
bb:the flat	4a6Q
bb:the flood	D:Gg
bb:the follow	<G[O
bb:the form	c;7V
bb:the free	:c=H
bb:the full	_F9J
bb:the garage	[T=F
bb:the gate	2[7]
bb:the green	>I@h
bb:the ground	[@HK
bb:the half	0INq
bb:the hall	3:9q
bb:the harbourmaster	TG@T
bb:the hear	T6KT
bb:the heat	b:FD
bb:the hedge	:8Ya
bb:the holiday	Z@9M
bb:the hospice	H@Dc
bb:the hospital	XaK@
bb:the house	X4?R
bb:the insurer	7ZCY
bb:the judge	aEEC
bb:the keys	IdC9
bb:the kitchen	KAa@
bb:the last	Rc'B
bb:the late	6FFk
bb:the latest	iC9<
bb:the lease	=TJR
bb:the library	VU;O
bb:the lift	6CCg
bb:the link	@GV[
bb:the lock	=@aQ
bb:the lot	ZH@K
bb:the mail	1a3V
bb:the money	vI*4
bb:the month	gE9C
bb:the morn	VB@O
bb:the new	>YMQ
bb:the next	S).g
bb:the night	6T:^
bb:the notice	T@WL
bb:the offer	=>Fh
bb:the office	N0]H
bb:the old	DP?Y
bb:the one	2S8h
bb:the open	Z59Z
bb:the original	<HaT
bb:the other	aJW?
bb:the panto	L=>a
bb:the parish	dT?8
bb:the payment	?D;e
bb:the penalty	aFCC
bb:the plan	7U>X
bb:the pool	>^;I
bb:the portal	D=bE
bb:the post	2ARg
bb:the practice	fHA<
bb:the premis	<i?;
bb:the present	@eK;
bb:the price	:IMd
bb:the public	<EGe
bb:the publisher	<CCc
bb:the rate	[<@R
bb:the register	]aA9
bb:the rest	d=8D
bb:the result	EJCb
bb:the revenue	M@>a
bb:the right	<aBF
bb:the roman	?HCd
bb:the room	b]<4
bb:the sale	@GL]
bb:the same	fD3I
bb:the scheme	9^HQ
bb:the scrutineer	<@h8
bb:the season	+N7c
bb:the second	pHD1
bb:the secretary	UZ[7
bb:the shar	O=_E
bb:the shed	8XVW
bb:the shelf	76cM
bb:the shop	O2Q_
bb:the sign	@LXO
bb:the slip	8CcL
bb:the snow	<>Ji
bb:the statement	AbKE
bb:the sum	gDB<
bb:the summer	LR@X
bb:the survey	B@YY
bb:the tenancy	8^JN
bb:the tenth	k>G5
bb:the term	Ye@7
bb:the test	AHGc
bb:the third	Y@^;
bb:the three	a:HL
bb:the time	SeT4
bb:the treasurer	T=<X
bb:the trout	M8@c
bb:the two	9:>k
bb:the van	TO<O
bb:the wedd	V=6V
bb:the week	YD3P
bb:the whole	a[E=
bb:the will	Y6HN
bb:the winter	ABJa
bb:the year	KK4[
bb:the £	G@8]
bb:the €	GJ=]
bb:them in	aDT7
bb:them to	UA@X
bb:there are	@HId
bb:there by	C5:g
bb:there is	<NIb
bb:they'll be	;?e=
bb:thirty days	T_D9
bb:this agreement	FALd
bb:this amount	EK=a
bb:this bill	O9Da
bb:this by	tCL(
bb:this card	@H>_
bb:this certificate	JdK<
bb:this date	<BAi
bb:this flyer	?@Dd
bb:this form	<FBg
bb:this invoice	A?La
bb:this is	a>@L
bb:this isn't	TF@Q
bb:this lease	FaIC
bb:this letter	K_K=
bb:this month	G;F^
bb:this must	g?E;
bb:this notice	F9Gg
bb:this office	>A_V
bb:this one	Yg<7
bb:this period	6JJk
bb:this policy	CdF?
bb:this price	+9Bs
bb:this section	H=La
bb:this to	J?>^
bb:this up	eD;E
bb:this year	c?EF
bb:this year's	Z=Fa
bb:those of	V;GT
bb:three days	P==[
bb:three lump	@FOa
bb:three year	DdK=
bb:through :	6e?C
bb:through on	N5H[
bb:through the	]]<@
bb:through to	?VEP
bb:through your	V4_E
bb:ticket #	>WIT
bb:ticket is	>GEa
bb:ticket on	CU?[
bb:ticket to	[^@=
bb:tiendra le	IDHa
bb:till #	3dDF
bb:time :	7BAp
bb:time and	?RFY
bb:time between	@J@d
bb:time limit	jDI6
bb:time on	eZ88
bb:time to	a>_4
bb:time up	bGI7
bb:title title	EFLa
bb:to #	DM"c
bb:to :	S^<C
bb:to a	0[4T
bb:to akela	UHW@
bb:to an	<QAU
bb:to any	U9WD
bb:to appear	@@Ch
bb:to arrive	lC5;
bb:to be	rI[%
bb:to change	@Je;
bb:to clear	lF:;
bb:to come	aW:B
bb:to date	qY>*
bb:to do	F^N@
bb:to drive	TeI4
bb:to end	@KJY
bb:to finish	9-;o
bb:to follow	LC?Y
bb:to give	ST7U
bb:to have	^]H7
bb:to its	0_7K
bb:to leave	0a;S
bb:to look	<=bK
bb:to make	G?Ca
bb:to me	p?N.
bb:to midnight	YfH4
bb:to mr	Y<h2
bb:to our	:BFh
bb:to pay	P"(a
bb:to reach	j2Q9
bb:to remain	HgB9
bb:to renew	;0Kf
bb:to repair	E;Gb
bb:to run	@e>>
bb:to say	]UH?
bb:to see	l?B8
bb:to send	H;5h
bb:to start	>F@e
bb:to stay	Sl@/
bb:to stop	W?9V
bb:to take	ADAd
bb:to the	^;a:
bb:to this	89i?
bb:to those	cFS8
bb:to us	g<[5
bb:to you	"O;~
bb:to your	)2F}
bb:to £	=KHe
bb:took out	IgL9
bb:top it	aBDB
bb:top up	NV6P
bb:tot en	QSW?
bb:total £	?KKa
bb:town hall	SG>S
bb:trade in	<DCg
bb:train #	R;Ea
bb:train on	J=Ed
bb:transaction date	:LNe
bb:transfer it	]@@L
bb:transfer on	CCIb
bb:transfer the	WH?O
bb:transfer this	<MNd
bb:transferr to	ADMa
bb:travel cover	IbFA
bb:travel insurance	=SGU
bb:treasurer by	kB>5
bb:trial of	>sK-
bb:try again	PI@U
bb:try your	h?I8
bb:tuesday {x}	@EaN
bb:turn into	aPH>
bb:twelve #	I;Od
bb:twelve month	JcL=
bb:two days	_<@K
bb:two part	BDMa
bb:two week	GE<_
bb:two year	8qC2
bb:u het	J@<_
bb:u krijgt	<;Ce
bb:uiterlijk op	[:]4
bb:uiterste betaaldatum	fBC:
bb:um ausgleich	eE;B
bb:under the	U:9X
bb:under your	DfN:
bb:unfit for	NAMa
bb:unit #	4WZP
bb:unles you	?o57
bb:unpaid after	K<Ea
bb:unpaid on	jCG4
bb:until #	0R<a
bb:until :	8b3C
bb:until after	G0@i
bb:until the	YS8G
bb:up at	4T=^
bb:up before	T;@_
bb:up by	dG6K
bb:up for	>NIX
bb:up from	ABJd
bb:up front	aHIC
bb:up is	=;aJ
bb:up on	(q'J
bb:up till	=VCT
bb:up until	E-a^
bb:up with	c72M
bb:us a	=?j7
bb:us before	Q"i@
bb:us by	aVX*
bb:us have	i<M-
bb:us in	J:QZ
bb:us is	<e;F
bb:us know	7h>>
bb:us no	R@ZG
bb:us on	HB"e
bb:us the	[5XD
bb:us to	_=a/
bb:us until	34Pf
bb:us what	IAaB
bb:us your	=:dL
bb:usd due	bLK@
bb:use by	3;Fl
bb:use code	>8aQ
bb:use it	1h4P
bb:use them	@i;8
bb:use until	DI@[
bb:used by	9f>A
bb:used for	7]CN
bb:used until	EkE3
bb:used up	7a>L
bb:uw betal	E@Fa
bb:uw rijbewij	GkD2
bb:v #	=PUT
bb:valable jusqu'au	=K;_
bb:valid #	@XIO
bb:valid after	BaJB
bb:valid for	9RGX
bb:valid from	E?Gd
bb:valid on	>MFW
bb:valid only	@SAT
bb:valid through	?cK?
bb:valid thru	@]BF
bb:valid to	>a8E
bb:valid until	8R&W
bb:valid up	ClE5
bb:valid upto	?_HE
bb:validity :	IaAB
bb:validité :	<f<=
bb:value date	X<?S
bb:value of	@BHe
bb:van de	89_L
bb:van {x}	aS1B
bb:van €	F:<_
bb:vence el	WbB2
bb:verliert am	H_I@
bb:verloopt op	;];J
bb:vers le	;=VY
bb:versé le	<ECg
bb:verzoeken u	dID<
bb:visit :	A6Dl
bb:visit of	d??B
bb:visit on	BBEh
bb:void after	3g>A
bb:von #	Q5=Y
bb:voor de	9Z]?
bb:voraussichtlich am	;DJh
bb:vote by	?De<
bb:votre abonnement	KV?O
bb:votre carte	@b<E
bb:votre compte	Q>WK
bb:votre contrat	@aED
bb:vous avez	T:TD
bb:vous disposez	SC[@
bb:vous est	:AAf
bb:vous seront	AKHa
bb:válida hasta	9a<K
bb:w e	V9CW
bb:wage on	[9=L
bb:want by	Y0PN
bb:want it	aCa0
bb:want the	[YJ9
bb:ward #	BDEb
bb:warranty ends	LdJ:
bb:warranty on	<YER
bb:was cancell	M:Nf
bb:was clear	@MNb
bb:was due	E:0f
bb:was for	FdM>
bb:was grant	LaLC
bb:was last	J?Na
bb:was on	G?La
bb:was paid	2EKm
bb:was payable	9MMh
bb:was taken	<BJk
bb:was to	A<Ij
bb:was work	HCLa
bb:was written	M=Ma
bb:wash machine	B]=V
bb:washington #	=eJ<
bb:water from	?NJX
bb:water on	JDKa
bb:way and	AJLa
bb:we are	Q=>Y
bb:we ask	aMFA
bb:we can	X1PT
bb:we confirm	E@Lb
bb:we expect	aKFB
bb:we get	aCIB
bb:we got	3FFm
bb:we had	R>GT
bb:we haven't	V]9B
bb:we hope	[J=J
bb:we keep	eXD4
bb:we last	JCHa
bb:we must	cR;?
bb:we need	]:d(
bb:we receiv	5KJm
bb:we renew	DBKa
bb:we shall	jR89
bb:we start	T>AW
bb:we want	E>Aa
bb:we will	UX6I
bb:we won't	8JNi
bb:we wrote	<?Li
bb:we'd be	cKF?
bb:we'll charge	fHL9
bb:we'll collect	hJD8
bb:we'll have	f28M
bb:we'll keep	VQ]1
bb:we'll look	RA9V
bb:we'll pay	,KGt
bb:we'll send	567p
bb:we'll transfer	:LIh
bb:we'll try	]??I
bb:we're clos	:[=R
bb:we've had	aGEA
bb:wedd of	9?=h
bb:week #	A7XZ
bb:week :	YI^>
bb:week ahead	a<V<
bb:week and	S_H>
bb:week before	i=;:
bb:week ending	9=Jl
bb:week from	@LKd
bb:week of	-:8}
bb:week start	?]DI
bb:weekend :	F<Jf
bb:well fargo	;HJc
bb:went through	:DNe
bb:went to	IBIb
bb:what you	a9XC
bb:when :	d6R@
bb:when it	Z]O9
bb:when the	^Y<<
bb:when we	cKN>
bb:when you	h*7K
bb:which by	@?f<
bb:which is	aN5G
bb:which should	dJ?=
bb:which was	GBKb
bb:which will	X;b<
bb:which you	M[Z=
bb:who will	ICMa
bb:will arrive	8>Em
bb:will be	3M>k
bb:will bring	9B>f
bb:will call	8VYL
bb:will cease	=aAE
bb:will close	5GAe
bb:will collect	dMG=
bb:will come	BG;e
bb:will commence	DGKa
bb:will expire	1NbF
bb:will go	k4D=
bb:will have	0M7g
bb:will no	<]DG
bb:will not	2?@n
bb:will pay	+]Fd
bb:will reach	2:Ip
bb:will renew	]7MM
bb:will send	1HGo
bb:will show	?JMc
bb:will stop	@dG>
bb:will take	fKL;
bb:will telephone	EEKa
bb:will terminate	GiI8
bb:will therefore	:PI]
bb:wind up	:YAN
bb:window clos	b?>E
bb:wiped on	:^DK
bb:wir am	M;>Z
bb:wir bestätigen	?WDP
bb:wir bitten	eGB<
bb:wir buchen	iKO7
bb:wir ihnen	;FJf
bb:wir überweisen	8JKf
bb:wird am	QS8L
bb:wird bis	<DFd
bb:wird ihnen	@ML_
bb:with a	V@RL
bb:with code	BCId
bb:with effect	6XCQ
bb:with fine	i?F7
bb:with me	gI=;
bb:with our	D;Ff
bb:with thank	@KLa
bb:with this	:;bQ
bb:with us	J]-W
bb:with you	"O*x
bb:with your	<R]T
bb:withdrawal date	fBM;
bb:withdrawn on	XaI=
bb:within #	b2a3
bb:within the	aF5M
bb:without a	>6ZV
bb:without fine	eFI<
bb:without hot	G>Gb
bb:without it	S?>X
bb:without surcharge	cEH=
bb:won't be	,2?v
bb:wordt op	^?DK
bb:work :	<MBa
bb:work at	?YGP
bb:work day	>fHB
bb:work days	??>h
bb:work in	6@;j
bb:work on	>X>N
bb:work out	B:Jj
bb:work until	HCaH
bb:world book	DFAa
bb:would have	16?r
bb:would like	fG?<
bb:would you	ZDY:
bb:writ by	5eN7
bb:write to	6Wd>
bb:written off	;GJf
bb:written on	BDMb
bb:wrote on	?IMc
bb:wurde am	@=Lh
bb:x #	=?Bg
bb:year #	D28p
bb:year and	7u>+
bb:year before	FDJa
bb:year clos	@kH5
bb:year ended	:<Hi
bb:year ending	.CEe
bb:year ends	G5Kk
bb:year from	,1M}
bb:year guarantee	FdL>
bb:year on	7[FX
bb:year start	9]MK
bb:year to	EM:[
bb:year {x}	?*Jy
bb:year's cover	M>Nc
bb:yes by	><Pa
bb:york ny	bNL?
bb:you #	39<q
bb:you :	Z69P
bb:you a	aK@F
bb:you and	T7^E
bb:you are	9b%R
bb:you as	UhG3
bb:you asked	@OG[
bb:you at	-k8P
bb:you book	1JOa
bb:you bought	6XBV
bb:you by	4D=o
bb:you can	=EkH
bb:you can't	?BaQ
bb:you cannot	X_E;
bb:you collect	gLF;
bb:you come	>TEa
bb:you contribute	FDJa
bb:you could	^A@M
bb:you do	b;6H
bb:you fly	L1_R
bb:you for	;B=k
bb:you gave	>YIR
bb:you get	VaA>
bb:you had	9DDj
bb:you hand	N>=X
bb:you have	Wm;2
bb:you haven't	3]SG
bb:you hold	*{8-
bb:you in	@9_S
bb:you is	:XFP
bb:you join	DCEa
bb:you last	@7Fi
bb:you let	MNZ=
bb:you may	-TWQ
bb:you moved	C9Dl
bb:you must	Hha)
bb:you needn't	6>Bi
bb:you no	;X>a
bb:you on	P"Hc
bb:you order	Q39^
bb:you owe	n599
bb:you paid	"F?|
bb:you pay	x8O(
bb:you pick	eDK<
bb:you sent	BKGa
bb:you settl	1CIm
bb:you settle	eFH;
bb:you should	*^6b
bb:you sign	-aPL
bb:you sort	aIFB
bb:you stay	?[>T
bb:you tell	5cP:
bb:you the	"=6~
bb:you through	8ZBO
bb:you told	I<Fg
bb:you took	IgL9
bb:you transfer	eHI;
bb:you travel	cO?:
bb:you until	eHa8
bb:you up	Y_:8
bb:you used	@>He
bb:you were	I1=g
bb:you will	MP8S
bb:you with	J?D[
bb:you £	?EKb
bb:you'd like	SHa@
bb:you'll be	=8Yd
bb:you'll have	+O7p
bb:you'll see	X<>M
bb:you're in	JKe;
bb:you've got	YCZ?
bb:your #	aX4A
bb:your account	V4+]
bb:your agreement	KaN@
bb:your application	K??a
bb:your appointment	B6Ho
bb:your balance	/eMJ
bb:your benefit	[@?M
bb:your bill	Q=IV
bb:your by	bEB@
bb:your car	<G=a
bb:your card	a>"S
bb:your case	Q6>a
bb:your check	];?M
bb:your cheque	q?<6
bb:your child's	1UPX
bb:your claim	;=@l
bb:your complaint	A@>e
bb:your contract	:g?A
bb:your course	L?Ia
bb:your cover	@VIN
bb:your delivery	GaNB
bb:your deposit	P<@^
bb:your door	:KA^
bb:your driv	NaO?
bb:your electricity	?<^W
bb:your employer	;HFe
bb:your favourite	>K@a
bb:your firm	U;BS
bb:your first	+HWa
bb:your flat	3C?h
bb:your flight	H?Kd
bb:your form	;BaM
bb:your free	[Oa;
bb:your gym	BdG>
bb:your health	C?aK
bb:your home	KaG?
bb:your invoice	=LOc
bb:your is	FbMF
bb:your kitchen	BF:a
bb:your landlord	?CKd
bb:your last	6GAb
bb:your late	ZJ>M
bb:your lawyer's	H9?c
bb:your lease	=UGQ
bb:your library	JaM>
bb:your long	H>Nc
bb:your membership	=DGa
bb:your money	VaI;
bb:your name	<jc/
bb:your new	J"Yg
bb:your next	W'RS
bb:your nominat	:IKg
bb:your number	M<[P
bb:your old	KU;P
bb:your on	Q9>Y
bb:your own	BU_>
bb:your parcel	;9=h
bb:your passport	9Wg8
bb:your password	@S?S
bb:your payment	].;N
bb:your place	[@<M
bb:your plan	<fK=
bb:your policy	:YEK
bb:your post	BbG?
bb:your premium	hCK8
bb:your prepaid	^[I9
bb:your present	DnH1
bb:your previou	I5Lk
bb:your registration	AbJB
bb:your rent	aL@C
bb:your replacement	BB@a
bb:your request	B;ZX
bb:your return	<A/q
bb:your road	;;=j
bb:your roof	BV?T
bb:your salary	C:Gb
bb:your saving	D9Ai
bb:your scan	FIBd
bb:your season	EcH?
bb:your seat	aDa2
bb:your share	f>=?
bb:your shop	aYC8
bb:your spring	I8?a
bb:your start	==Z^
bb:your state	BDIb
bb:your statement	d>I@
bb:your storage	FbJ=
bb:your street	A7Bl
bb:your tab	FGKa
bb:your tax	O4d?
bb:your ticket	N]>J
bb:your to	kI=;
bb:your trial	CeL>
bb:your two	:hDF
bb:your until	=nD4
bb:your van	JgG8
bb:your vehicle	Ka=@
bb:your wage	a9[>
bb:your wallet	dO??
bb:your water	_5GO
bb:your way	=CHe
bb:your will	7d]8
bb:your work	<j=B
bb:your £	O@FV
bb:yourself by	iG@4
bb:zahlbar bis	]33N
bb:zahlbar ohne	_GG@
bb:zahlen sie	lB8<
bb:zahlung bis	eBD>
bb:zeitraum :	JDKa
bb:zeitraum {x}	A>Lh
bb:ziehen wir	cCC?
bb:zone #	GDFe
bb:zwei wochen	fN=8
bb:{x} #	Z^4@
bb:{x} $	W8GJ
bb:{x} :	hR=:
bb:{x} ;	OQb?
bb:{x} a	?;Gj
bb:{x} al	Y>8P
bb:{x} annual	BF@i
bb:{x} at	X]b4
bb:{x} au	4_DH
bb:{x} balance	BLNa
bb:{x} bis	.^6L
bb:{x} date	kEG=
bb:{x} direct	?OOa
bb:{x} ending	IfO:
bb:{x} expir	MdN<
bb:{x} for	9?Fi
bb:{x} in	V>KS
bb:{x} interest	<LMd
bb:{x} is	T8Jb
bb:{x} issu	N:Of
bb:{x} late	9HMg
bb:{x} lift	?>Ff
bb:{x} not	<:Ll
bb:{x} on	dCJ?
bb:{x} or	L;SU
bb:{x} paid	X_L<
bb:{x} payable	;NOe
bb:{x} payment	R9Mb
bb:{x} please	AJCa
bb:{x} r	2LMn
bb:{x} report	IDJa
bb:{x} rt	EIKa
bb:{x} so	T<9X
bb:{x} through	2DBb
bb:{x} thru	B4Gm
bb:{x} till	F:Mh
bb:{x} to	*^9X
bb:{x} tot	BZ<L
bb:{x} until	.XYI
bb:{x} will	@DEg
bb:{x} y	Z<GN
bb:{x} you	a<LQ
bb:{x} your	F@Kc
bb:{x} {x}	a9CQ
bb:{x} £	s8@0
bb:£ #	m,-M
bb:ª parte	:HJg
bb:ª rata	bFF@
bb:à la	a@>E
bb:à payer	_2:J
bb:à rendre	E7i4
bb:à régler	[6;M
bb:à son	IaI?
bb:à votre	DEGa
bb:à échéance	:UBT
bb:échéance :	_[H6
bb:échéance le	<VDP
bb:über #	79Fl
bb:überweisen sie	fD<@
bb:überweisen wir	:GJe
bb:überweisung bis	l==2
bb:€ #	O5,a
bb:€ am	fHM:
bb:€ avant	hKJ8
bb:€ bitte	dE=?
bb:€ fällig	cFH>
bb:€ jusqu'au	fHJ:
bb:€ le	pGI0
bb:€ si	fLB=
bb:€ vous	ALLa
bb:€ wird	6HKj
bb:₹ #	BKJa
f:!	/XVU
f:#	>ACp
f:$	MM?Y
f::	AFIb
f:;	WQY>
f:?	bXF:
f:aan	Da_;
f:ab	7_SJ
f:able	^W:@
f:about	#U;j
f:above	P[7K
f:abschnitt	BBFc
f:accept	<EYa
f:acces	:9YY
f:account	[A@S
f:accountant	<X@Z
f:accru	b<CD
f:ach	?LMc
f:act	>AHf
f:action	S=FT
f:add	]^58
f:added	c9AF
f:addres	Lb=D
f:adds	IABa
f:adjust	>INf
f:adjustment	@GKb
f:admin	=CKi
f:administration	=CCg
f:adult	E@>i
f:advance	2PST
f:advice	Y?EX
f:advise	DEMa
f:ae	JBLa
f:affect	>Q]F
f:afresh	@h@:
f:after	kb90
f:afterward	H^;H
f:again	=p3D
f:age	8SC_
f:aged	M@Na
f:agent	U9B^
f:agre	a>FJ
f:agreement	a;=K
f:agréer	SM=T
f:ahead	<YOP
f:aid	:UCZ
f:akela	ZI@M
f:al	UP>M
f:all	A5Ml
f:alle	6T9W
f:allowance	@ZMS
f:along	<EBj
f:already	H52l
f:also	fNV:
f:alter	X^J=
f:alway	a/EZ
f:amount	TS,O
f:ams	CJGe
f:amt	]E>H
f:an	FaPD
f:andernfall	_6Y:
f:another	QjH:
f:answer	3C[a
f:ante	dL5A
f:antrag	?_EG
f:anybody	?U=Y
f:anytime	;;?h
f:apk	EAEb
f:apologi	2HEp
f:appeal	eA8M
f:appear	LI@Z
f:appli	TZ2N
f:applicant	GAMc
f:application	F__<
f:apply	7UHa
f:appointment	0EjE
f:approv	>4:r
f:apr	9@Hi
f:april	8LBa
f:aprè	_4:U
f:arbeiten	_SI?
f:are	a]C:
f:aren't	EaGE
f:around	6n6B
f:arrang	a=<X
f:arrange	D__5
f:arrear	g;=>
f:arrest	8=aN
f:arriv	9>WX
f:arrive	;G]V
f:as	-D_[
f:asked	;N_K
f:asking	A@Ff
f:asks	Ea[:
f:assessment	=2As
f:assessor's	GBKa
f:assur	TW<H
f:attach	Y=AQ
f:attend	/LSV
f:attestation	C@He
f:attract	c8T5
f:auch	=Ha=
f:aucune	B:Hj
f:auf	H_5K
f:auftrag	Y@CP
f:authority	LX?J
f:auto	:_2M
f:automatic	GaDA
f:automatiquement	I7Lh
f:available	gNV8
f:avec	;[BO
f:average	@YJL
f:avis	kEA6
f:avoid	]D?H
f:award	5ADp
f:away	af=2
f:b	>W/X
f:baby	aTAB
f:back	MQ.^
f:bag	FQ;d
f:bags	;=V_
f:bal	8gM?
f:balance	+BBy
f:balie	FaD?
f:ball	R=^?
f:band	?L?d
f:bank	M;:d
f:bar	b=>C
f:barn	8;bK
f:base	=:Bi
f:basic	4UIX
f:battery	NaK@
f:baz	c;9C
f:be	AbZA
f:because	IU:S
f:bed	D>6e
f:bedrag	1;9r
f:begin	jN=<
f:beglichen	A?Kc
f:behalten	?aIL
f:behind	aNDD
f:bei	_F0N
f:beim	Qa@:
f:being	TC:Y
f:beitrag	LI<Y
f:bell	9C?k
f:belong	BDKa
f:below	:T8Z
f:benefit	7=0s
f:best	C1Vc
f:betrag	GJ9a
f:better	Hj==
f:between	++X]
f:beyond	;b=I
f:bezahlt	U>IP
f:bien	L@E[
f:big	0IdC
f:bij	SX>G
f:bike	CGFa
f:bill	^--V
f:biller	iG?8
f:bin	T8DW
f:bins	_QG@
f:birth	KM@X
f:bis	Sa'F
f:biscuit	?JLY
f:bit	;RYN
f:bite	fCB>
f:bitte	US"P
f:bitten	@;Ee
f:bizum	N>FV
f:black	;7h?
f:bleibt	a>CI
f:blijven	6m96
f:blood	?O=]
f:board	;V:a
f:boat	_]F9
f:body	FBEb
f:boiler	7OaG
f:bond	X6WM
f:book	;@oD
f:booklet	<AaK
f:borrow	;I@g
f:borrower	J@Nc
f:both	6F_N
f:box	2KS_
f:boy	FDDf
f:bpay	cD8B
f:branch	6WSU
f:break	9_<L
f:breakdown	:OL[
f:brief	>Wf6
f:broken	>EIe
f:brought	8[@P
f:building	McN>
f:bus	B8Sd
f:buse	GA@e
f:busines	]D;P
f:by	J<Na
f:c	JT1T
f:ca	@>4l
f:cabin	TM^=
f:cachet	IbH@
f:café	><7j
f:cake	XHZ@
f:calendar	AaGI
f:call	1WfB
f:came	Z>RF
f:can't	=r].
f:canal	BH;j
f:cancel	]O[9
f:cancell	R7A]
f:candl	@FHa
f:cannot	Iaa6
f:car	DaIH
f:card	WQX?
f:care	5aEW
f:carpet	;?>i
f:carri	=K[S
f:carry	:gD?
f:cars	::;j
f:carte	M^?D
f:case	?QDV
f:cash	dVY1
f:cashier	6<;~
f:cat	CDEb
f:caus	DAIa
f:ceas	KAJb
f:cent	D^>J
f:centre	WT[;
f:certificat	:J:d
f:certify	B9Ii
f:cette	KZ>L
f:chair	aLJA
f:chairman	]<=R
f:chambre	A>Eh
f:chang	HQ;W
f:change	GQ>Y
f:charg	WB1X
f:chat	X<>W
f:cheer	GQ0h
f:chequ	fGE=
f:cheque	bJ6D
f:chf	H7Hj
f:child	H82n
f:chocolate	<EBd
f:choose	.hKA
f:christma	,B1y
f:ci	R^>D
f:ciao	O?Ea
f:claim	CK6d
f:class	UZ@C
f:clean	PQ>U
f:clearance	=MOc
f:clerk	E=?h
f:client	ICCc
f:clinic	N2PX
f:clos	5LWa
f:close	PK3Z
f:cloth	U?NP
f:coach	4EVT
f:coffee	AT_?
f:cold	W<WN
f:collect	3aJV
f:collection	a]C>
f:com	bB=K
f:come	O?aM
f:comment	B?_G
f:commission	;=TU
f:committee	?7gN
f:company	L_6I
f:complete	EbGA
f:con	6[4X
f:concern	>@Hg
f:concert	V5BY
f:concession	8=>m
f:condition	5cAK
f:confidential	8;@l
f:confirm	2=Cp
f:confirmation	8::l
f:consumption	F<Kg
f:contact	79X_
f:continue	?jG8
f:continuou	C>Fd
f:contract	*X7V
f:contribute	d?F?
f:contribution	.:^[
f:contrôle	BEGd
f:copi	GF7g
f:copy	HQ2W
f:corner	@B?n
f:corporation	^?=P
f:corrigan	ECEa
f:costume	c;?T
f:cottage	R@[G
f:council	2H;m
f:count	YO:O
f:country	HY@M
f:county	<Q;a
f:coupon	EBCc
f:course	Ni;8
f:court	a:/S
f:cover	PW>N
f:coverage	Oa<H
f:cr	<JJc
f:credit	#RMs
f:cross	aK:D
f:cs	=IFe
f:cuenta	F?Me
f:current	3Z?X
f:customer	]K1L
f:cut	<ABj
f:d	@W.V
f:da	Ff4C
f:daarna	aj,/
f:dahin	bHBK
f:daily	[YD@
f:dal	BA@c
f:dan	Ra7?
f:danach	he/-
f:dank	<:Ah
f:dann	>cBC
f:data	Q^<D
f:dated	J5<g
f:daten	>KIb
f:day	P]K?
f:days	TZ4I
f:de	JdR9
f:deadline	5BJm
f:deal	B8=l
f:dear	"1_^
f:death	>6Im
f:debit	P"Cr
f:debt	l>=8
f:december	j:A5
f:decision	L<^G
f:declan	E<Dc
f:deduct	8=Jl
f:deductible	7_CH
f:deduction	V?MO
f:default	eEM<
f:del	I0T]
f:delay	V<:]
f:delight	[La6
f:delinquent	cKM=
f:deliver	I0Cn
f:deliveri	B@Eh
f:delivery	%-Hz
f:delà	^[@:
f:dem	WY:D
f:demande	:]<I
f:den	Oa%N
f:department	@^DJ
f:departure	B?Ie
f:deposit	.;Wd
f:depot	XG^:
f:desc	CHGd
f:description	XB6R
f:desk	Lf6B
f:despué	aJ]6
f:deux	8IGb
f:di	0MdB
f:diagnosi	AEHd
f:dial	abM7
f:did	P;?]
f:didn't	=EDg
f:die	Pd*F
f:dies	A@Ia
f:dieser	@GKa
f:difference	MCMa
f:dinner	3V_@
f:direct	C"Hy
f:director	@FKb
f:disc	<ONV
f:discharg	[>:P
f:discharge	A=Ik
f:display	9fCD
f:disregard	AALf
f:distingué	SM=T
f:district	>KA[
f:diversion	D?TY
f:do	"MTh
f:doctor	Kj>A
f:doe	McN?
f:doen	;8Ij
f:does	=a2T
f:doesn't	MI8^
f:dogs	;KFh
f:doing	2U^D
f:dollar	EHIb
f:don't	8qN=
f:donc	;BJi
f:done	BCcO
f:door	C(Sa
f:dose	9B7n
f:down	K^9M
f:dr	:<5u
f:draft	cD<D
f:draw	MT@W
f:driv	Vh:7
f:drive	>UTO
f:drop	J7ZS
f:du	W(QU
f:due	X*;a
f:duration	HaJ@
f:dust	@FFb
f:duty	aS;8
f:défaut	fGJ;
f:démarche	G;Hg
f:día	OY;I
f:días	>O?b
f:dû	7LMj
f:each	MKdA
f:earlier	6l9E
f:earliest	Z[I:
f:early	894q
f:earning	D7Kg
f:easter	AZ3Z
f:easy	AOd;
f:eat	?]6N
f:economy	<:3p
f:education	@[@K
f:ee	B@Ab
f:een	4b0P
f:eerste	BLKa
f:eftpo	GMKa
f:eigen	A[;H
f:ein	W].C
f:eine	Md<=
f:einen	<bII
f:einfach	5JaG
f:eingegangen	]@KF
f:either	Q;SR
f:el	Gb"L
f:electric	=IKh
f:electricity	a<GF
f:eleven	@@Be
f:else	7VXM
f:elsewhere	FcII
f:email	*LXe
f:employee	@8Hm
f:employment	6L<a
f:empty	6kX5
f:enclos	AV;a
f:end	EA1g
f:endet	A:@i
f:ends	T'US
f:energy	[=@U
f:enforcement	aIIB
f:engineer	;)dQ
f:enjoy	5a^F
f:enough	kN<4
f:enroll	V7Ag
f:enrollment	AFFa
f:enrolment	]>DH
f:enter	=J>i
f:entitl	FCIa
f:entri	LaZ6
f:entro	Q5_B
f:entry	2KYW
f:entstehen	DBDb
f:envelope	L<O[
f:equipment	DI@b
f:er	7N?f
f:eras	Ff?>
f:erhalten	0/>x
f:erhoben	iBG6
f:erledigt	=FKc
f:error	=aAJ
f:es	F@[P
f:ese	Ad@>
f:este	3DEn
f:et	;[UI
f:eur	3MQY
f:eure	aIEB
f:euro	O,6f
f:even	D1T]
f:event	FBJc
f:everybody	3APf
f:everyone	JQ7Z
f:everyth	Z<MR
f:exactly	H@Kb
f:exam	Y17Y
f:examination	c>:G
f:example	9=Ln
f:except	cCH>
f:exces	E:Gg
f:exchange	?[AQ
f:excit	9LBg
f:excus	IDBc
f:exmatrikuliert	Y@JJ
f:expect	7SOa
f:expens	<AaM
f:expense	@WHQ
f:expir	B8aS
f:expiration	B>Kh
f:expire	Ma:@
f:expiry	2A?q
f:explain	<CCh
f:extend	5b;F
f:extension	XY=C
f:extra	OY<O
f:f	7SaG
f:face	a7IX
f:facture	W_?;
f:fail	g^;4
f:fair	?b9X
f:faire	;8El
f:fait	@_FE
f:faithfully	bIL@
f:fall	cN6A
f:famili	dCR;
f:family	7Fi;
f:fare	2SSX
f:fast	:[RL
f:father	ZKZ@
f:fault	>P?a
f:fecha	?B?i
f:fee	N8aL
f:fees	;UKW
f:feet	8[[D
f:female	AAIg
f:fergal	]@MT
f:fetch	=UDU
f:file	^RK>
f:fill	(e>X
f:final	e3HH
f:finance	GZ:N
f:financial	aB>D
f:find	7BOh
f:fine	gDN?
f:fined	;Dg:
f:finger	D>Ig
f:finish	GX2O
f:fiona	]4Kc
f:firm	D@^G
f:first	OaY>
f:fit	a?EI
f:fitt	@RVM
f:five	WR_<
f:fix	a?IF
f:fixed	9BCg
f:flat	P4]K
f:flight	[SU=
f:floor	9S[H
f:flower	E@;j
f:fly	P_@F
f:flyer	=FLb
f:fob	Y>HU
f:fois	[?KI
f:folio	N@Ob
f:follow	iWN2
f:food	b@X8
f:for	@W^G
f:force	D>Lf
f:forget	:]EK
f:forty	;]CQ
f:forward	7?Ep
f:found	I^:H
f:four	VSX;
f:fr	8>g=
f:frai	;_5P
f:frau	F;?b
f:free	@ALa
f:fresh	1WBa
f:freundlichen	?XKV
f:fri	71^T
f:friday	T69a
f:fridge	8?:i
f:friend	:a=Q
f:frist	?WFR
f:fristgerecht	Y]D8
f:from	<[BW
f:front	3J=m
f:ft	HGGa
f:fuel	B<Hg
f:full	#QGq
f:fully	?HaJ
f:further	Z98a
f:future	DHMa
f:fällig	@?Dh
f:für	Kh9<
f:g	@S2a
f:gaat	Y<8R
f:game	UZ=E
f:gap	KhN8
f:garantie	@7Fj
f:garden	AFAg
f:gas	7BFm
f:gb	SiF8
f:geben	a8@H
f:geehrte	B>Aa
f:geehrter	B>Ba
f:geen	75:p
f:gegen	cDI@
f:gegenstandslo	X=EO
f:geht	a5a;
f:general	<^ZA
f:generat	@^BG
f:gern	QaT6
f:get	7^6Z
f:gets	NPj3
f:gift	2S9]
f:give	*d;U
f:given	Kc4F
f:giving	>8]T
f:glass	B8f?
f:go	[M@L
f:goes	aBND
f:going	IaKF
f:got	LaP@
f:grab	8[BN
f:grace	cPA3
f:gracia	a_;:
f:grant	HP/c
f:grati	9:<o
f:green	eH1>
f:groetj	]4[:
f:gros	W.<b
f:ground	>@Dj
f:gruß	W^;?
f:grüße	@CCd
f:grüßen	?XKV
f:gst	;:=q
f:guarantee	;4Bs
f:guest	J:]H
f:gute	8a<O
f:h	U31[
f:haben	S]@A
f:hacer	;EGf
f:had	=3aS
f:hall	.8Lg
f:hand	]aK:
f:hang	8WKY
f:happen	9a;L
f:happy	+[R]
f:hard	h;;?
f:hasta	D<Af
f:hat	a1c<
f:hate	PaG@
f:have	?PLX
f:haven't	b6OK
f:he	TVb:
f:he'll	2<Th
f:he's	9d<O
f:head	RT0a
f:hear	%^XN
f:heat	A1^X
f:hebt	?<Fj
f:height	HGIa
f:hello	CC9h
f:her	IV_@
f:herr	PS3T
f:hi	94aI
f:high	cSW7
f:hire	9Za@
f:history	AKMa
f:hoa	b@AM
f:hoeft	71@q
f:holiday	NA(a
f:home	<KYT
f:hon	h5T8
f:hope	5e=V
f:hora	]99M
f:hospice	a<V@
f:hospital	@XaF
f:hotel	D>Fe
f:hour	1X8a
f:hous	6aIT
f:house	aB7O
f:how	H<SX
f:i'd	aQ?C
f:i'll	8:Vh
f:i'm	9_2Y
f:i've	JUb;
f:iban	dBB@
f:id	[LV>
f:identification	?_DF
f:if	mbJ%
f:ignore	N?VP
f:ihn	Z=EZ
f:ihnen	/G[a
f:ihr	;SET
f:ihrem	<DFe
f:ihren	a=HG
f:immediately	G@Kc
f:importe	;7Eq
f:incl	Z@KR
f:includ	Xa4?
f:include	??Ig
f:income	W,/h
f:increase	7SJ^
f:information	)K6p
f:inside	Aa<C
f:inspect	LBLa
f:inspector	=a;I
f:installation	A=>g
f:installment	cMN=
f:instalment	[;;P
f:instead	<N9h
f:instruction	0L?e
f:insur	DZ<N
f:insurance	1]CO
f:insurer	8[8S
f:interest	lQ/:
f:internet	=^FO
f:into	1R=e
f:invit	BEJa
f:invoice	A2Aj
f:iron	:@Ej
f:is	9VQV
f:isn't	].CW
f:issu	BR6^
f:issue	3f>D
f:it	=WIX
f:it'll	bW@:
f:it's	ShF9
f:item	M=@a
f:its	4@9s
f:itself	OT2S
f:j	4a=I
f:jahr	?[GJ
f:january	KV@S
f:je	>h"F
f:join	4G8k
f:joint	@^GH
f:jour	<aIO
f:july	0ADq
f:jun	<FEc
f:jusqu'au	X[1C
f:k	1KCg
f:kan	b_E0
f:kann	P>?Y
f:karte	1gAN
f:kaution	GENb
f:keep	T_@E
f:kein	c[@7
f:keine	WX;I
f:kept	:^XC
f:kettle	7CAl
f:kev	5aHZ
f:key	hCU5
f:keys	7b8S
f:kg	CC=f
f:kind	O?YD
f:kinderen	C7_K
f:kindly	DU9Y
f:kit	RD:]
f:kitchen	<ZTH
f:kl	MEAa
f:km	92o4
f:know	KQ/[
f:kommt	A^:T
f:konto	Y9BM
f:kost	?=]J
f:kosten	S5>Z
f:ksh	c35G
f:kunt	WaB7
f:kwh	a"4Y
f:können	9W=R
f:kündigen	@XFP
f:kündigung	>[BK
f:l	;FEf
f:la	=a[B
f:laat	AW>T
f:lads	aGDA
f:lamb	^ZN=
f:land	NN9Y
f:landlord	E^1P
f:lane	FHAa
f:laps	bDS>
f:large	<@[X
f:larkspur	=>Wb
f:las	f2Y9
f:late	_"_<
f:later	[l9/
f:latest	-5aS
f:le	gV&A
f:lead	gIM:
f:leak	>]FL
f:learn	?HIc
f:lease	TO=O
f:least	UH@V
f:leave	aQX>
f:lee	UB?V
f:left	OI,[
f:leider	>fF:
f:leisure	aBBC
f:lens	B@Fd
f:less	4a;U
f:let	7]DW
f:letter	K:ZX
f:lettre	AgH9
f:library	AFBa
f:liebe	=7[Y
f:lieferung	EDEa
f:lieu	Z0A_
f:life	G8Hi
f:lift	R32e
f:like	<SQT
f:limit	W5Db
f:line	V6JR
f:link	CIIa
f:lion	DFMc
f:list	aH?J
f:liste	:AaF
f:little	C8]N
f:live	5[:W
f:load	>DJe
f:loan	;J[N
f:location	=JFb
f:lock	4W?c
f:lodg	_S6G
f:log	>ZKN
f:lomax	FIOa
f:longer	Mf:A
f:look	?]JP
f:lose	@Se;
f:loss	T?G]
f:lot	J@g=
f:lower	aQa/
f:ltd	CcFD
f:luck	>?De
f:lunch	:TbD
f:m	<XNS
f:machine	:SDd
f:madame	3?X[
f:mahngebühren	Q@H^
f:mahnung	<CIf
f:main	CDHf
f:maintain	lBG6
f:making	<aBG
f:manage	Z<CQ
f:management	S=FX
f:manager	9a;N
f:mandat	V<DP
f:mandate	>WKZ
f:many	0jWI
f:march	>?aF
f:marcu	J:Ca
f:mark	Y>IQ
f:material	FDLa
f:maternity	=aKD
f:maturity	UUU@
f:me	GAHa
f:mean	VbA8
f:meanwhile	cKH@
f:measure	CFEd
f:medical	4Z.b
f:meer	7H@d
f:mehr	5f;F
f:melden	J<Ld
f:member	T_:F
f:membership	;X=W
f:mend	R?QR
f:menu	aDX9
f:merci	(FFq
f:merry	9IBi
f:mes	MaHB
f:messag	N_D@
f:message	U=E]
f:met	L.l6
f:meter	f9:F
f:method	9NMg
f:midnight	Q)3o
f:midwife	?DCd
f:mijn	_?BH
f:mile	2[PN
f:mileage	;>Gi
f:milk	ZE<Q
f:mind	aF;L
f:mine	@>;g
f:minimum	PB^:
f:minut	B:aU
f:minute	CK>d
f:miss	f_H3
f:mit	Od8>
f:mm	BBEc
f:modem	GCOa
f:mon	61_M
f:monat	aN@E
f:monday	1@<r
f:montant	_7BG
f:month	j_14
f:monthly	O^9H
f:more	?O._
f:morn	T<MU
f:most	4_4S
f:mot	]XF?
f:motor	HY>P
f:move	6g:K
f:moved	Z6OS
f:moving	?IH^
f:mr	C4<n
f:mrs	Q,(c
f:ms	7;?m
f:much	Q8D^
f:mud	V[C@
f:mump	ADDf
f:mushroom	I=Ie
f:music	@CKb
f:muss	@YGL
f:must	<_]B
f:mutual	98Se
f:my	=b'[
f:möchten	FcD>
f:möglich	YS@G
f:n	8]YE
f:n'avez	E9Ig
f:nachzahlung	@aJH
f:nada	,AGs
f:name	IJaF
f:named	9M<^
f:nd	aD>E
f:ne	<r3:
f:near	;NCf
f:nearly	BL_@
f:need	-PJe
f:needn't	5<Kq
f:neither	p;6:
f:net	;CJi
f:neue	4m<7
f:neuen	8d:I
f:neuer	7VGa
f:never	?N<a
f:new	<jBG
f:next	@W>a
f:nicht	>c+N
f:niemand	P<_=
f:niet	BaKE
f:nieuw	?k?4
f:nil	:J=h
f:nine	N8GX
f:no	=c/Z
f:noch	K9=a
f:nominate	lC>7
f:non	^K[>
f:none	;9Kq
f:nor	g<8G
f:normal	G@@g
f:nos	/b9M
f:notary	:<]P
f:note	3N@e
f:noth	"]Gf
f:notic	IX]<
f:notice	DAJb
f:nous	"aYG
f:now	?dGO
f:nt	cFI>
f:number	ZT<G
f:nurse	9<eR
f:objection	a[M:
f:oe	C<Dh
f:off	SY3K
f:offence	9UZM
f:offer	^QV=
f:officer	>LYO
f:official	KAHe
f:ohne	[b@7
f:ok	a;@P
f:oktober	@cH?
f:old	PcAA
f:om	D4aH
f:once	fWX/
f:ones	<g=B
f:online	OfS;
f:only	Q%Pa
f:ons	;[EU
f:operat	Eb>A
f:operation	GDEb
f:or	_UW3
f:order	Z<2X
f:ordinary	P<CY
f:original	=>Fm
f:ort	EHIa
f:other	RU-O
f:otherwise	nVJ*
f:our	:UI[
f:out	8ZQR
f:outside	U<;Y
f:outstand	8=>q
f:over	DfMA
f:overall	EAJd
f:overdue	kKG6
f:overleaf	B<>k
f:overtime	CAJd
f:owe	/8>z
f:owed	H0Mb
f:owing	/I?u
f:own	,TYQ
f:ownership	J<Oe
f:package	AFGa
f:page	39Pf
f:paid	:"?}
f:pancak	@E7h
f:paper	C7aS
f:par	QU?M
f:para	.d9H
f:paragraph	6NNj
f:parent	1<eQ
f:park	1=Ki
f:parte	>KKc
f:partner	SQa8
f:party	cR8@
f:pas	Xg;2
f:passe	>LA[
f:passenger	G?Id
f:passport	a&^E
f:passé	FaMI
f:past	7ZWH
f:patience	:]IS
f:patient	<33p
f:patrick's	IEJa
f:paulo	CDBc
f:payable	FE.k
f:paying	VI4T
f:payment	O=MX
f:paynow	C@>c
f:payroll	D;Xa
f:pays	2UZK
f:pencill	aUA>
f:pendiente	4GMk
f:pensez	DhG6
f:pension	@7@m
f:pensioner	RA>a
f:performance	>DGg
f:period	YJ5R
f:periodo	@<Cg
f:permanent	BIGc
f:permission	YD>U
f:person	QE8V
f:personal	AR>a
f:pets	@ICb
f:photo	_]a,
f:pick	3O?g
f:pin	<KHa
f:pint	CKGa
f:plac	Ta_3
f:plan	_ZB>
f:plann	J@Cd
f:plaza	kBZ1
f:plenty	CIEd
f:plot	WCa;
f:pls	e<CC
f:plus	4]6Z
f:pm	47Og
f:po	YHa@
f:point	Y^7A
f:policy	UK8R
f:policyholder	H=Ka
f:pool	c><G
f:pop	:lD:
f:por	Qh19
f:port	=M7c
f:pos	FGCf
f:pot	<ILf
f:potato	E:Ad
f:pour	+fJC
f:pp	@K]K
f:practise	EY[?
f:premium	Hh9;
f:prepar	_Z@A
f:prepayment	Z=FS
f:prevail	8^LI
f:previa	?aDB
f:previou	aOAE
f:pric	3;6t
f:price	ZN%S
f:primary	G=Lb
f:principal	SM<S
f:print	N25h
f:prior	VaJ:
f:private	>;Z^
f:prize	U=d<
f:probably	cBa9
f:prochain	aAEF
f:product	>DGg
f:programm	EcF?
f:promis	aGa8
f:proof	7W6V
f:properti	BINb
f:property	UbQ9
f:proprietor	;aIJ
f:protect	=L7a
f:provision	:@Kh
f:prélèvement	V;HX
f:public	WX?K
f:puede	fT?4
f:purchas	<8Ih
f:purchase	Q5?c
f:purple	RW=O
f:put	=S^G
f:qty	a@>C
f:qualify	UaFC
f:que	a,5O
f:queda	3DMl
f:queri	eAN=
f:questionnaire	IG:k
f:quick	@U@Y
f:quiet	aOB@
f:quill	]??L
f:quit	>AIc
f:quota	HR@W
f:quote	@HMc
f:rabi	>Rb@
f:rail	BALf
f:rain	KFGb
f:rate	GR?U
f:rd	5FGn
f:re	8;@i
f:reach	12Vf
f:read	aLW@
f:ready	QT2V
f:real	:>5o
f:reason	IX.R
f:recargo	fEE<
f:receipt	S#F]
f:receiv	<E[X
f:receive	.UC_
f:recharge	@YBQ
f:rechnung	@FMd
f:rechnungsbetrag	<DNf
f:rechtzeitig	Mb>A
f:recibo	R=J[
f:reconduit	=TDR
f:reconnection	eFI=
f:record	1SWX
f:red	=aFF
f:ref	G<;g
f:reflect	:RJX
f:refresher	Bl>4
f:refund	1a.T
f:refundable	F?:i
f:refuse	AdK@
f:reg	B>Ab
f:register	<@;l
f:registrar	EEJb
f:rehearsal	@@7j
f:reken	B8;j
f:releas	?b<Q
f:release	B?Hd
f:rely	DI@b
f:remark	EaJB
f:reminder	B@@g
f:remit	J?L]
f:remitt	=H>e
f:remove	Ra>=
f:rendez	>YZB
f:renew	"vW1
f:renewal	4gIA
f:renouveler	HfJ8
f:renouvellement	<aDI
f:renovarla	AbE@
f:renovarlo	@cF@
f:rent	MW2S
f:repaid	:HX^
f:repair	:K<^
f:repay	8CLi
f:repayment	WQa:
f:replac	L_R>
f:reply	F2Kg
f:report	CGaH
f:republic	EXa?
f:requir	2aOa
f:reserv	=AaO
f:reserve	FJKb
f:resident	9QaN
f:rest	[Sa9
f:reste	17Du
f:result	,DaU
f:retail	<@@k
f:retest	DQ;W
f:retirement	@FNa
f:return	H2VZ
f:review	kT:4
f:reçu	E<Ge
f:rien	:YEU
f:right	S:F]
f:rise	JJ;a
f:risico	A[;H
f:rn	KAKb
f:roll	5p1<
f:ron	9@<l
f:roof	<:Rb
f:rota	A7Xa
f:round	If(E
f:row	=ASR
f:rule	:CKh
f:run	OJ;Y
f:runn	;E]O
f:runs	VT2O
f:rusty	IDHa
f:régler	>>Ke
f:s	2MVX
f:sad	9E>k
f:safe	IG:a
f:safety	Ra>>
f:said	a<IH
f:salary	;@In
f:saldo	^6^;
f:saludo	:GBh
f:salutation	SM=T
f:same	G8Pf
f:sample	>:?k
f:san	aDJB
f:sans	Kf0>
f:sat	8RWQ
f:saturday	9>?l
f:save	SI>W
f:saving	>QIW
f:say	+XNa
f:says	GY@Q
f:scan	@EaM
f:schicken	D?T]
f:school	F@TV
f:search	FBAe
f:season	<fY:
f:seat	ZK[?
f:second	]5FT
f:secretary	aZO?
f:section	Y>VD
f:security	N];G
f:see	1_MU
f:seen	6IaM
f:sehr	;6;i
f:sein	[VG@
f:seit	B=Fg
f:seller	=]DO
f:send	R:PW
f:senior	WW8M
f:sent	hD2B
f:sepa	V<DP
f:sept	:BbF
f:september	_?CM
f:sera	aE)P
f:seront	X_D;
f:serve	EBEb
f:server	B=Fl
f:servic	H3@h
f:service	bHCD
f:session	AL7m
f:set	>?Me
f:settl	Y1AT
f:settle	GG?f
f:sex	@LAa
f:sgd	@@Hi
f:shall	ObN?
f:shar	9;7s
f:share	[4>Q
f:she	<YQP
f:shed	F]@N
f:sheet	DEFa
f:shift	<]YB
f:shoe	>?Gg
f:shop	aH=K
f:shopp	9]DX
f:should	5UGa
f:shout	M?B[
f:show	;T/b
f:shown	<IGa
f:shut	OU=Q
f:si	/aT@
f:sich	ZS5H
f:sie	FV>P
f:sight	KFCb
f:sign	7GbT
f:signature	0_VD
f:sim	@SJS
f:sin	:_8S
f:sincerely	8>YV
f:sind	*VNa
f:singapore	9Hb@
f:single	?XJO
f:sister	?WQQ
f:six	@d8J
f:skip	f?C>
f:sleev	EDcA
f:slip	e]2>
f:slot	>A^T
f:small	:A;k
f:smell	<^GQ
f:smt	J<Ne
f:so	DQ?X
f:society	=JXW
f:sofern	=Oa8
f:soft	aM??
f:software	_E>G
f:soit	I@Jb
f:sold	@FUY
f:solicitor	eUI6
f:solidarity	:<S_
f:solo	V_?>
f:someth	/k0H
f:somme	Q;IW
f:son	5GaK
f:sonntag	KCMa
f:soon	4g5S
f:sooner	b:=J
f:sorry	5M>j
f:sort	[W.I
f:soup	@JGc
f:southbound	EGGb
f:spare	B<Ih
f:spend	3LLd
f:sponsor	UF@U
f:sport	?DTa
f:spot	@]BI
f:spring	M=RV
f:spätesten	2VBU
f:st	mC4?
f:staat	:=cE
f:staff	:N7e
f:stall	Z;ZB
f:stamp	fW99
f:stand	7WSX
f:standard	DcAA
f:start	?IYV
f:state	7O?[
f:station	LX4P
f:statu	)=5{
f:stay	"g@R
f:stellen	@UVK
f:step	a?DN
f:steuer	G8Jj
f:sticker	[J?O
f:still	On89
f:stitch	cG>H
f:stop	RP2T
f:stopp	A?Eh
f:storage	F:Gh
f:straight	@NMY
f:strand	8DbE
f:straße	H@Ld
f:street	635v
f:stub	ACIb
f:sua	B;;h
f:subject	V?UO
f:submitt	KALb
f:subscription	;9Mg
f:successful	;LDg
f:sufficient	nEL1
f:sum	hY;9
f:summer	Z]2B
f:summon	W=BX
f:sun	H:WQ
f:supply	QC@a
f:sur	f,:I
f:surgery	8VVN
f:surveyor	W>HU
f:suspend	hAB>
f:swap	/BAo
f:swimm	N?;c
f:switch	[eC9
f:system	<GaS
f:t	<C0j
f:ta	V9<S
f:table	72aa
f:tag	?bEG
f:tags	^WK?
f:take	PaO<
f:taking	9]]<
f:talk	;a4J
f:tan	C@Fe
f:tank	OW4V
f:tanker	A:>g
f:tap	0AYb
f:tard	>QK[
f:tariff	KdJ<
f:tarjeta	bX]2
f:tast	dEF>
f:taste	6<Qa
f:tax	G<Gc
f:te	:L/_
f:teacher	:8eG
f:team	C9Q^
f:tear	4=:r
f:telephone	OP=U
f:tell	>I=e
f:ten	YNV?
f:tenant	RK=W
f:term	W?NQ
f:terminat	HELa
f:text	>;U_
f:th	ST:Q
f:than	QfD;
f:thank	B/Ua
f:that	Os@4
f:them	WhF5
f:then	[v0)
f:there	5F<l
f:there'll	<ADk
f:thereafter	oP=,
f:therefore	=@Fl
f:these	:T9c
f:they	OU(U
f:they'll	Da?K
f:thing	I@UY
f:third	<NMd
f:thirty	D]Y?
f:this	?EDh
f:those	bJ4E
f:though	=kG6
f:three	P@EY
f:through	[FP?
f:thu	B8h=
f:thur	@I@e
f:thursday	W]0C
f:thx	@G?d
f:ticket	,LaO
f:tie	LAe=
f:tien	=BGc
f:tiene	?IIa
f:till	E:6l
f:tin	fO<?
f:title	W9AT
f:to	L]@M
f:today	6RTR
f:together	a.7c
f:token	?>Df
f:told	?JE]
f:toll	?<@k
f:too	ka01
f:tooth	<AGe
f:top	]M;H
f:torch	Q@=_
f:tot	F^1N
f:touch	C>Cf
f:tout	HP=a
f:tow	>YIO
f:toward	W@HX
f:town	?U9[
f:trade	[F?N
f:traiga	VR^;
f:train	Ja@L
f:tran	GBJa
f:transaction	8>Ep
f:transfer	U6.c
f:transferable	HcG?
f:transferr	K=Oc
f:transport	;a@B
f:travel	2fJG
f:treasurer	L9ZO
f:treat	XK;U
f:treatment	GgN<
f:tree	?A9l
f:trent	>MMc
f:trimestre	?EJc
f:trip	ZmB2
f:truck	SA?X
f:truste	^H_:
f:try	Q0Bb
f:trésor	kAH5
f:trésorier	CCGb
f:tuesday	U87[
f:tun	Y:J]
f:turn	K;Q^
f:tv	AF=i
f:twelve	<^WB
f:twice	3HHn
f:two	"fbD
f:type	;fH>
f:tyre	:;=k
f:u	KX:Q
f:uiterlijk	@DIb
f:um	GI=]
f:umstellung	BLMa
f:un	4]QL
f:una	;h;<
f:und	.d@L
f:understand	G?;g
f:underwritten	MgN9
f:unique	=BbB
f:unit	KZ,R
f:unles	Gg;A
f:unpaid	q<B0
f:uns	:Q5a
f:unser	A;[N
f:unter	V??V
f:until	Y@AW
f:unus	=aDG
f:update	^a?9
f:upi	>Y_B
f:upload	PRb8
f:upto	S?LZ
f:usd	=^JG
f:used	CH;b
f:user	CFKe
f:usual	QI?U
f:uur	;5YS
f:uw	J2T[
f:v	D@^H
f:vaccination	=ak0
f:vaccine	?B@f
f:valable	A=Ci
f:valid	>=Dg
f:validity	AY@K
f:valuation	bEM@
f:value	c_:5
f:van	J,[V
f:vanaf	J9Di
f:vanzelf	8V?Q
f:variable	KbL=
f:vat	<<Ei
f:vehicl	7cBG
f:vehicle	Gj<;
f:verbrauch	;8Aj
f:verlengen	;c<B
f:verlängert	8W:T
f:verlängerung	DcG>
f:vermieter	D;Cf
f:vers	bKN>
f:vertrag	Aa?C
f:verwarnungsgeld	D;Ig
f:very	;mB<
f:vets	Z9a5
f:veuillez	PJ7[
f:via	_>VA
f:viajar	GeI;
f:view	[K:S
f:village	9F?j
f:visit	DZa=
f:voice	@FOa
f:void	aRH=
f:vollständig	@EKc
f:vom	L6Bb
f:von	/I3f
f:voor	[U<E
f:vorauszahlungen	B:Ee
f:vorgang	N@GX
f:vorher	YT=G
f:vorliegt	P7DY
f:vos	PV<P
f:votre	:a%Z
f:vous	/fUD
f:vóór	=R=Z
f:wait	aR?G
f:waiv	Y;>]
f:walk	6D[S
f:want	>t1F
f:ward	?SaF
f:warden	HfM9
f:warm	XE_<
f:warrant	g=H<
f:was	1>Fu
f:wash	:BBh
f:watch	<]CI
f:water	B5=q
f:way	aI;O
f:ways	XI?R
f:we'd	4H>m
f:we'll	I6Me
f:wear	a>PF
f:weather	WH;U
f:website	Z_5>
f:wed	?=Fn
f:wednesday	DBEf
f:week	4aCQ
f:weekend	Qa::
f:weekly	GGKa
f:wegwerfen	@AHd
f:wei	EBHa
f:weiter	:c>B
f:welcome	E;:h
f:well	=MRZ
f:wenn	FaGA
f:went	9?Vf
f:wer	aEKA
f:werden	N;IX
f:were	1B@r
f:werkstatt	:eB=
f:wet	Q;<a
f:wharf	LS@Y
f:what	aV4F
f:what's	_<8N
f:whatever	SgC8
f:wheel	^@IJ
f:whenever	;@Hi
f:where	2J9d
f:whether	DJbE
f:which	DhD?
f:while	?iE@
f:who	_O)M
f:whom	@>Gf
f:whose	C>WX
f:why	S?;[
f:wie	?:Kh
f:wieder	9A^P
f:wife's	>@Lg
f:wij	9G;a
f:wilt	=eDC
f:wind	@c9V
f:window	93:t
f:windscreen	KdN<
f:wine	BK>g
f:wir	@]HP
f:withdrawal	@DHh
f:withdrawn	>KLd
f:without	XhO0
f:wochen	8VFR
f:word	^<>R
f:wordt	Pa5D
f:work	8RWW
f:world	G7>j
f:worri	=[[A
f:worth	AQ;[
f:would	LaR?
f:writ	6ZWJ
f:write	R8:_
f:written	<GLa
f:wrong	Q9BZ
f:wurde	?WCP
f:würden	AHKa
f:x	NA.a
f:xmas	>KMb
f:y	Q;h@
f:yard	cJJ;
f:year	AO@[
f:year's	?lD7
f:yearly	EHNa
f:yes	J^a?
f:yet	7V@W
f:york	@K?e
f:you	=WBa
f:you'd	2cZF
f:you'll	"gXH
f:you've	2_.Q
f:your	1IZ^
f:yourselv	R>NT
f:zahlschein	bFK@
f:zahlung	M1<[
f:zazzl	>EDg
f:zolang	>ABf
f:zone	8bAF
f:zu	JP2V
f:zum	LL9X
f:zurück	?>Hg
f:zwei	:EKg
f:{x}	K5El
f:£	D9Ob
f:à	Ab(Q
f:è	Z38W
f:échéance	58Er
f:été	IBLb
f:überweisen	W5@R
f:überweisung	X@HM
f:€	PH:V
f:₹	HDLa
ff:! !	SR>M
ff:# !	>a@O
ff:# #	HM/^
ff:# :	AGbK
ff:# a	4P/d
ff:# am	S'aG
ff:# and	<:_T
ff:# appli	kAF@
ff:# as	=DaG
ff:# at	U3[L
ff:# b	MaBD
ff:# before	>FMd
ff:# bis	L?Oa
ff:# book	G:Lf
ff:# by	AAPb
ff:# c	@U<Y
ff:# cash	UAa>
ff:# charge	aGMA
ff:# clos	M:Jh
ff:# cr	>KJa
ff:# credit	GHJa
ff:# d	C[<J
ff:# day	S:C_
ff:# days	Gb0L
ff:# deposit	26Pa
ff:# each	[?8O
ff:# eur	.O7]
ff:# euro	O,6f
ff:# fee	gED;
ff:# from	94Hv
ff:# gb	SiF8
ff:# goes	FHKa
ff:# gst	ICFe
ff:# h	S63Z
ff:# has	L1[R
ff:# hour	C[=L
ff:# if	@8?l
ff:# in	04/~
ff:# is	,DbR
ff:# issu	9_NW
ff:# k	@1Es
ff:# km	92o4
ff:# ksh	dGH>
ff:# kwh	J%;s
ff:# left	=8Fm
ff:# m	DT4Z
ff:# mile	A7Sa
ff:# minut	A=El
ff:# must	@GEg
ff:# nd	aD>E
ff:# on	nNW2
ff:# or	AM-b
ff:# over	?BHd
ff:# p	P;UR
ff:# paid	-?Ub
ff:# payment	kNM5
ff:# per	aiC/
ff:# plus	<CGj
ff:# pm	47Og
ff:# point	^VF@
ff:# r	?WNQ
ff:# rd	:NLg
ff:# receiv	<C_J
ff:# room	FBGd
ff:# san	bELA
ff:# shall	6AKm
ff:# sharp	;B]J
ff:# single	BCMd
ff:# so	ST@L
ff:# st	fRG=
ff:# t	K@Ma
ff:# th	ST:Q
ff:# total	GI=i
ff:# unit	BBJa
ff:# until	LDIa
ff:# uur	;5YS
ff:# was	H?Hf
ff:# week	8^XD
ff:# will	Q0XW
ff:# with	?[9^
ff:# x	28=v
ff:# year	MR?S
ff:# {x}	sV?/
ff:# £	b6U@
ff:# €	SC1Z
ff:$ #	LN?Z
ff:% #	:>El
ff:% .	UG?Q
ff:% and	V^D<
ff:% less	HX@S
ff:% of	fL;;
ff:% off	a89N
ff:% on	cHAD
ff:% p	cBCE
ff:% penalty	TK]>
ff:% per	a8FG
ff:. :	@TGU
ff:. accru	eHK=
ff:. by	?K_G
ff:. {x}	;>An
ff:: $	N[[<
ff:: a	R9aH
ff:: dr	BCBf
ff:: it	J9Lh
ff:: k	K>^G
ff:: mrs	=IDg
ff:: n	IbM?
ff:: nil	2HKm
ff:: no	>e>?
ff:: none	>;Kn
ff:: off	JjI5
ff:: one	==Ij
ff:: please	9A_Q
ff:: s	ICJc
ff:: see	eHC>
ff:: send	O=AZ
ff:: the	aLB@
ff:: yes	a]L;
ff:: you	T;]G
ff:: €	?:Hn
ff:; it	:SIa
ff:; no	]OJ@
ff:; the	WLa=
ff:? #	AKMa
ff:a $	b;Y;
ff:a .	a18S
ff:a bill	9D@k
ff:a charge	<=Jk
ff:a check	;Za<
ff:a cheque	>GJc
ff:a day	4MQZ
ff:a fine	_aI;
ff:a free	L>?a
ff:a full	?_=N
ff:a head	:EAk
ff:a kettle	DEBc
ff:a las	6;^L
ff:a late	hLL9
ff:a look	>f>B
ff:a m	EW_@
ff:a member	FL@^
ff:a month	[X:A
ff:a name	BGHd
ff:a new	%mCB
ff:a pagar	ADIc
ff:a payment	CILa
ff:a penalty	gR>3
ff:a place	CEBc
ff:a prepayment	Z=FS
ff:a quiet	dED>
ff:a register	U>Na
ff:a request	7LHi
ff:a review	gP@8
ff:a second	_>HX
ff:a short	:RRS
ff:a sign	N>?a
ff:a slot	FCa@
ff:a tow	@_OF
ff:a very	@EBd
ff:a warrant	g=I<
ff:a week	3E?q
ff:a year	5MB]
ff:a £	aJMB
ff:a été	IBLb
ff:ab #	K7]H
ff:ab .	8ZD[
ff:able to	^W:@
ff:about #	@A<f
ff:about $	BhN8
ff:about a	BZ[<
ff:about the	/8Hv
ff:about {x}	:6@p
ff:accept our	FDLa
ff:accept that	>GKd
ff:account :	Q;Ja
ff:account by	DFFd
ff:account is	29At
ff:account number	f>CA
ff:account of	QKa@
ff:account on	A?@j
ff:accru daily	cMJ>
ff:added to	bGL@
ff:addres :	^6GJ
ff:admin fee	DIMa
ff:after #	R5JX
ff:after .	cNR9
ff:after due	lNM4
ff:after that	]hH.
ff:after the	@Z>W
ff:after this	EbND
ff:after {x}	cC4L
ff:afterward .	P<A_
ff:again .	Fo2;
ff:again before	WeI5
ff:again by	9JLj
ff:again from	CDIe
ff:again this	>?Ke
ff:against the	DbEB
ff:aged #	M@Na
ff:ahead .	9R;b
ff:all !	3L[b
ff:all .	XQY>
ff:all at	_>=J
ff:all day	GI>]
ff:all of	]>=O
ff:all paid	6DEj
ff:all the	M:<e
ff:along with	EKJa
ff:already paid	aHJE
ff:am on	?GJg
ff:amount $	X=CQ
ff:amount :	?.Ax
ff:amount due	m7=;
ff:amount payable	@MOb
ff:amount you	?NOa
ff:amount £	3<<p
ff:an .	X^:=
ff:an account	X^A?
ff:an extra	;^IL
ff:an hour	7<<q
ff:an offence	>U^E
ff:and #	N7i9
ff:and a	]R[9
ff:and all	a>IJ
ff:and any	UV_=
ff:and bring	7U5[
ff:and cost	[>YB
ff:and email	<JDa
ff:and get	>DAf
ff:and i'll	>OOb
ff:and in	IBKa
ff:and includ	HAEc
ff:and is	U9SS
ff:and it	>I=b
ff:and it's	TfF8
ff:and no	WVa:
ff:and noth	GAKa
ff:and other	AJMa
ff:and paid	BKGa
ff:and pay	<WAV
ff:and return	79=q
ff:and send	BeEF
ff:and tell	=KLd
ff:and the	ZI-V
ff:and there's	G?Ac
ff:and we	_>WC
ff:and we'll	YS5M
ff:and will	0U2j
ff:and you	IQ1]
ff:and your	;OYP
ff:and {x}	B7=p
ff:annual review	bJN>
ff:annuelle :	G=Le
ff:another one	GBHa
ff:ante del	T5:Y
ff:antrag auf	CcH>
ff:any .	_?GF
ff:any more	L7Kj
ff:any time	[ST>
ff:anyone .	AICc
ff:anyth .	98Hr
ff:app .	H@[P
ff:app or	>aMZ
ff:appli .	M@Aa
ff:appli for	@>Hg
ff:appli to	a[J=
ff:apply .	9?V_
ff:apply for	IL;Z
ff:appointment .	@;bG
ff:appointment {x}	FEAb
ff:are .	Y5?i
ff:are cover	DaIE
ff:are free	.T5_
ff:are no	;NDb
ff:are not	_MN>
ff:are on	bH@F
ff:are still	7YIZ
ff:around {x}	;VD[
ff:arrear will	dMI=
ff:arriv {x}	BJGc
ff:as a	,HSc
ff:as agre	J>Od
ff:as before	P8Jg
ff:as it	;B]O
ff:as per	AKNa
ff:as the	_A@H
ff:as this	JNd<
ff:as usual	R<AW
ff:as we	?dFA
ff:as well	N6>b
ff:as you	D@Af
ff:ask again	;SJV
ff:asked for	><V^
ff:asking for	CLNa
ff:assessment :	JDLa
ff:assessment no	ICNa
ff:at #	S5SY
ff:at a	]S=F
ff:at all	WQZ>
ff:at any	[^7@
ff:at home	M<8g
ff:at least	UH@V
ff:at noon	;b?I
ff:at once	X;UH
ff:at six	GBLa
ff:at your	]J1N
ff:at {x}	aCHC
ff:at £	I<XX
ff:attach .	a>GC
ff:attend .	BIbA
ff:attract a	g>=;
ff:au delà	^[@:
ff:au plus	>QK[
ff:au {x}	:FFk
ff:aucune démarche	G;Hg
ff:auf dem	^TC@
ff:auf ihrem	?JK_
ff:auto renew	;c9B
ff:automatically .	:THS
ff:away .	][I;
ff:b $	_8KY
ff:b .	F?Fb
ff:back .	Ed5F
ff:back by	gQ=?
ff:back for	@C7k
ff:back from	<O;a
ff:back in	B]<N
ff:back on	T:A[
ff:back to	??R^
ff:back {x}	YD=K
ff:back £	G:Jf
ff:bailiff get	aON@
ff:balance $	@8Hl
ff:balance :	=6Mn
ff:balance nil	8EAh
ff:balance of	U?Da
ff:balance on	9HaH
ff:balance s	MbM>
ff:balance £	-BLx
ff:bank .	[]<C
ff:bank account	]9FQ
ff:bank on	U@LU
ff:bank transfer	@MOa
ff:base #	CHEe
ff:basic #	8KOh
ff:be able	_J<M
ff:be allow	BfM;
ff:be at	Z>ET
ff:be back	<Z7W
ff:be carri	AYZ:
ff:be charg	?ZAW
ff:be claim	KfN:
ff:be collect	T>>T
ff:be credit	9GGk
ff:be empty	Ee[3
ff:be fined	CSa@
ff:be given	8eDJ
ff:be hand	ZLa>
ff:be in	a=^E
ff:be issu	Y?GP
ff:be made	0UCf
ff:be moved	BK@^
ff:be no	@PG]
ff:be off	DC@g
ff:be offer	R^F?
ff:be on	84aM
ff:be out	>]Z=
ff:be paid	LFdA
ff:be pick	?FBf
ff:be put	a>YA
ff:be refund	;A@m
ff:be renew	?XUH
ff:be return	8T^U
ff:be seen	>SXM
ff:be sent	hAF?
ff:be turn	cKL@
ff:be used	B=Fg
ff:be with	-D9x
ff:because of	CFLa
ff:because the	EfL<
ff:because you	7PGa
ff:been paid	U8Fa
ff:been told	FELa
ff:before .	PL4V
ff:before send	[>KU
ff:before that	My?"
ff:before then	Qb9>
ff:before we	:T=_
ff:before {x}	R+D_
ff:begin :	EGCf
ff:begin on	<WGT
ff:begin {x}	m:F8
ff:beglichen .	A?Kc
ff:behind .	dGL=
ff:behind the	@AIe
ff:bei der	Z7IS
ff:bei uns	3VBW
ff:benefit $	I8Eh
ff:between #	8;dC
ff:between {x}	BFDe
ff:bill #	JAHe
ff:bill $	a7LH
ff:bill .	O>MU
ff:bill is	?JMb
ff:bill period	dGD>
ff:bill to	i98=
ff:bill will	8]MS
ff:bill you	?CMe
ff:biller #	iG?8
ff:bis #	H;Mh
ff:bis dahin	bHBK
ff:bis spätesten	FFNa
ff:bis zum	P"=f
ff:bis {x}	Dj*=
ff:bite :	GGEb
ff:bitte bis	T^@?
ff:bitte geben	[?DM
ff:blood count	HAGb
ff:book before	?<a[
ff:book by	BFFi
ff:book day	H;Be
ff:book on	=PGd
ff:book with	;>bL
ff:bought {x}	F>Cf
ff:box #	99Do
ff:bpay biller	iG?8
ff:bring a	i;GB
ff:bring it	8X=Z
ff:bring the	@X[D
ff:bring this	2JaI
ff:but the	?V^?
ff:but you	_RB=
ff:by #	<MaN
ff:by :	ADFg
ff:by cheque	a]H<
ff:by direct	N+Am
ff:by giro	L<Je
ff:by our	?EJe
ff:by paying	a=:M
ff:by phone	VT=M
ff:by post	dBD@
ff:by that	ZNa5
ff:by then	qY6'
ff:by {x}	=9Wd
ff:c #	ML<X
ff:c $	BCKe
ff:c .	6XFW
ff:ca #	FA:g
ff:cachet et	IbH@
ff:call .	EU<Y
ff:call out	EADe
ff:call the	C?VY
ff:call to	Q8^I
ff:call us	IZa=
ff:can ask	cVB:
ff:can be	<aMN
ff:can do	=]@O
ff:can get	@QGW
ff:can keep	=@Ih
ff:can leave	GY]>
ff:can only	_@HD
ff:can pay	eGF<
ff:can take	WM=R
ff:can you	P:CW
ff:can't be	/af/
ff:can't come	;;[W
ff:can't keep	Z@JP
ff:can't let	CY[@
ff:can't make	;7Va
ff:can't manage	X?DP
ff:can't pay	?L]E
ff:can't renew	LiL6
ff:cancell it	N@Ma
ff:cancell on	?IKd
ff:cannot be	>^SC
ff:card :	h<J9
ff:card and	DIDa
ff:card as	R<M]
ff:card ending	?H[R
ff:card is	@WIM
ff:card on	4N>h
ff:card or	g]>/
ff:card will	<UCR
ff:card you	LM;Y
ff:carri forward	>NNb
ff:carri on	PK;V
ff:carri over	;PWN
ff:carry on	>bEE
ff:cash in	T^N?
ff:cashier :	CBAk
ff:cashier user	EHMa
ff:certificate .	H7Kj
ff:certificate is	=YYI
ff:certificate no	MbM=
ff:certify that	B9Ii
ff:cette date	>^@J
ff:chang .	=ZHM
ff:change given	>aAC
ff:change the	<NGb
ff:change your	_>NH
ff:charg #	a>GH
ff:charg .	EJ@a
ff:charg on	6GMl
ff:charge $	CCJa
ff:charge .	*Laa
ff:charge :	@F^H
ff:charge for	GFKc
ff:charge is	iHK7
ff:charge you	Da@O
ff:charge {x}	_ZK=
ff:charge £	><Il
ff:check #	8JKj
ff:check .	^G<T
ff:check or	cRI<
ff:check our	aIEC
ff:check out	^?GX
ff:check to	8YaC
ff:check your	D]d8
ff:check {x}	TI=]
ff:chequ to	gKG9
ff:chf #	H7Hj
ff:claim :	L=Ne
ff:clear .	e=BI
ff:clear fund	AFLb
ff:clearance is	>MOa
ff:clos #	@DBg
ff:clos balance	@FLf
ff:clos for	UE;Q
ff:clos on	9CdF
ff:clos the	<YGX
ff:coach leav	@IaC
ff:collect from	9a?K
ff:come .	[P;F
ff:come back	?P<X
ff:come first	EKLa
ff:come home	F=ZQ
ff:come in	^Pe2
ff:come off	iKG8
ff:come on	<Z8a
ff:come out	G0<t
ff:come to	VB7V
ff:come with	=DAg
ff:coming back	AQ>]
ff:company .	ZaI7
ff:company will	DFEf
ff:con el	UaH<
ff:concert {x}	bJL?
ff:confirmation of	<?@e
ff:consumption #	GGLb
ff:contact us	BHNa
ff:contribution $	:MOg
ff:copy of	ABFe
ff:cost $	_=>Y
ff:cost .	;^DT
ff:cost of	@EKa
ff:cost you	a_K;
ff:cost £	@=Cj
ff:could you	a<>N
ff:cover for	:aFM
ff:credit .	CDMb
ff:credit card	GENa
ff:credit of	@KBe
ff:credit to	:IGh
ff:customer name	fF@<
ff:d #	@Y:K
ff:d .	N=?[
ff:da uns	P?EV
ff:dahin können	F>Fe
ff:damit ist	>FMc
ff:danach verlängert	Ab@B
ff:date .	<Xc<
ff:date :	G?:d
ff:date of	JG<^
ff:date rs	iNM7
ff:date {x}	A#Co
ff:dated {x}	O8>a
ff:day after	NkG3
ff:day and	B^<O
ff:day at	LCJa
ff:day for	BM=^
ff:day is	>AFh
ff:day of	Q:HX
ff:day or	>V^A
ff:day {x}	7M:c
ff:days .	^K=N
ff:days before	7NIa
ff:days of	SWT=
ff:days so	a>ZB
ff:days £	<DDk
ff:de #	a2BK
ff:de la	?QWR
ff:de votre	La7F
ff:dear mr	/J6b
ff:dear mrs	<<=i
ff:death benefit	D<Mg
ff:decision by	9OaE
ff:del {x}	+L5f
ff:dem {x}	@aCH
ff:den antrag	CcH>
ff:den {x}	EdK>
ff:deposit #	GILa
ff:deposit $	AAIh
ff:deposit of	:BbF
ff:deposit £	Ba:O
ff:der beitrag	S;FT
ff:detail are	bK[;
ff:detail before	bLN?
ff:di €	:9_H
ff:diagnosi :	DGJa
ff:die lieferung	EDEa
ff:die mahnung	<CIf
ff:direct debit	S&Im
ff:direct deposit	8NOi
ff:discharg :	KHFb
ff:discount £	BCMd
ff:distingué .	SM=T
ff:do .	1:Js
ff:do anyth	:FGe
ff:do it	DgB>
ff:do not	%EYg
ff:do noth	<f<F
ff:do so	@XFV
ff:do that	?aFL
ff:do the	W]@<
ff:do write	>MMb
ff:doen .	E<Ld
ff:does .	FENa
ff:does not	-U>m
ff:doesn't suit	EFDe
ff:don't have	>RQT
ff:don't hear	KaED
ff:don't need	3HCi
ff:don't want	Z:[B
ff:done !	;@Ta
ff:done .	D7aU
ff:done the	H=Nd
ff:done {x}	IJIa
ff:door .	U5OV
ff:down .	9aGS
ff:dr .	?MBb
ff:driver will	?EIe
ff:drop it	W<<Y
ff:due $	d=JC
ff:due :	I=?a
ff:due by	6HIl
ff:due date	F=Gb
ff:due on	aH^:
ff:due to	:CHi
ff:due {x}	Y+1V
ff:démarche à	G;Hg
ff:dû :	;LNf
ff:e oe	I>Hd
ff:e transfer	FD=b
ff:each .	:H[M
ff:each month	fUD=
ff:each time	OB7]
ff:earn #	]TJ@
ff:een nieuw	HgE8
ff:eigen risico	A[;H
ff:ein .	aE?K
ff:eine monat	cIDA
ff:einen neuen	IcK<
ff:el recibo	D>Jg
ff:el {x}	9T1a
ff:empty .	=_a=
ff:en #	EAJc
ff:en la	^SX8
ff:en met	V=DU
ff:enclos .	UT?M
ff:end of	FI9^
ff:end {x}	YA?U
ff:ends {x}	977r
ff:energy bill	aML@
ff:enough .	EEIc
ff:enough in	k@H5
ff:enroll in	_9Fa
ff:entri #	IcJ=
ff:entro il	Y?AP
ff:erhalten .	C@Da
ff:erhalten sie	BAJf
ff:es am	@JJb
ff:et le	:SEa
ff:et signature	IbH@
ff:euro .	T;FW
ff:even if	PL=T
ff:every four	@FKd
ff:excit !	9LBg
ff:exmatrikuliert .	Y@JJ
ff:expir :	JDHb
ff:expir on	Z4SW
ff:expir {x}	4'cP
ff:expiration date	CBMf
ff:expiry date	9@Fi
ff:expiry {x}	?6Do
ff:f seat	=K^E
ff:fail which	[^F:
ff:fair wind	@c9V
ff:faire .	;8El
ff:fall away	4bKP
ff:fall due	bAM@
ff:fecha de	7=Bn
ff:fee $	6FCj
ff:fee .	X6>Y
ff:fee :	<Al:
ff:fee is	c/4Q
ff:fee of	YHaA
ff:fee rs	bGa5
ff:fee £	DC8i
ff:fees and	dADA
ff:file .	aNZ>
ff:fill a	DEBc
ff:fill in	7P6f
ff:fill up	;fO6
ff:find it	DDMa
ff:fine .	:SK]
ff:fine £	8@Cn
ff:finish {x}	<>@g
ff:first .	WBa?
ff:first day	;:aN
ff:first half	DFEf
ff:first of	aYG;
ff:first on	J@Mb
ff:first one	eCE?
ff:first payment	1fG?
ff:first repayment	F<aB
ff:five minut	CLh8
ff:fixed rate	@HMc
ff:flower rota	GB=f
ff:follow .	;[]>
ff:follow without	aLM>
ff:for #	5JX[
ff:for $	<^GL
ff:for .	d<DE
ff:for :	9Y;Q
ff:for another	:]X?
ff:for cash	A4_X
ff:for each	SV<Q
ff:for everyth	_N@A
ff:for it	69Ye
ff:for money	:>Ej
ff:for more	GBHa
ff:for now	<YHR
ff:for one	?RYK
ff:for payment	7LHj
ff:for renewal	>N@Y
ff:for some	HGBc
ff:for that	HU<S
ff:for the	7YaI
ff:for this	cWEA
ff:for those	AEFd
ff:for three	EAEa
ff:for two	@aCD
ff:for up	AEDa
ff:for which	aWF>
ff:for you	d>UC
ff:for your	HO:a
ff:for {x}	E2WX
ff:for £	Qj96
ff:force until	G?Md
ff:forget it	?^GF
ff:form back	aKDC
ff:form by	;=R^
ff:form to	I@Ec
ff:form you	;IJg
ff:free .	T^U9
ff:free for	F7[[
ff:free if	E<:l
ff:free of	ZOd5
ff:free until	>GAe
ff:fresh water	FBHf
ff:freundlichen grüßen	?XKV
ff:fri {x}	79^N
ff:friday {x}	9E<k
ff:from #	>X<R
ff:from :	@7Hn
ff:from all	aC=J
ff:from midnight	FABf
ff:from month	I?Lc
ff:from smt	J<Ne
ff:from the	Z[W8
ff:from then	:aDN
ff:from you	ScO:
ff:from your	@G:f
ff:from £	3L@b
ff:full year	GC?b
ff:fund $	=;Jj
ff:fund .	IWa>
ff:fund by	BFMa
ff:further to	AJMb
ff:fällig {x}	GCEa
ff:für die	=bFA
ff:gate .	ZTV<
ff:gate on	N=Ga
ff:geben sie	[?DM
ff:geehrte frau	B>Aa
ff:geehrter herr	B>Ba
ff:gegenstandslo .	X=EO
ff:get in	J=Kg
ff:get on	;KKe
ff:gibt es	BGHd
ff:give it	?bCF
ff:give you	FCKa
ff:given .	6XGX
ff:given out	WbB:
ff:given {x}	HDGf
ff:go .	9R?d
ff:go ahead	=CMd
ff:go on	Wa?@
ff:go out	T<]E
ff:go to	JK?]
ff:goes back	RO^;
ff:goes on	@XLT
ff:goes to	jI8:
ff:going home	UWX?
ff:good .	RS@Q
ff:good enough	EEIc
ff:good for	BU?T
ff:good luck	>?De
ff:good through	=WXH
ff:good until	VdI6
ff:got your	_YZ5
ff:grace .	aNK7
ff:grant {x}	@KLc
ff:gst #	BCGd
ff:h .	a@EE
ff:hacer nada	=IIb
ff:had your	VD=Y
ff:half $	bNN>
ff:half of	>IMd
ff:half off	IFJa
ff:half term	;XNR
ff:hand in	XN<O
ff:hand it	W^F<
ff:hand over	e??A
ff:happen .	?[FL
ff:has a	88Bq
ff:has already	W9Gb
ff:has been	:BFl
ff:has chang	X]I@
ff:has to	S]T<
ff:have a	I_5R
ff:have been	S9aK
ff:have gone	9b]9
ff:have it	;QZN
ff:have noth	:WHZ
ff:have the	Na9L
ff:have to	*TFg
ff:have your	PYc7
ff:have £	JCMa
ff:he is	XBa<
ff:he's coming	?BAh
ff:health form	T@=T
ff:hear from	?cZ5
ff:het niet	bED>
ff:him a	[>:Q
ff:hoeft niet	;<Cg
ff:hold an	aCKE
ff:hold for	CINa
ff:hold it	KCGa
ff:holiday .	C>Fg
ff:hon .	h5T8
ff:hour .	:W?^
ff:hour rate	I6Kk
ff:how much	BHLb
ff:i am	IG?a
ff:id .	V>]@
ff:id :	ECGj
ff:if it	8O^V
ff:if it's	QU9N
ff:if that	f=@E
ff:if the	jNI7
ff:if this	f6<E
ff:if we	Y[J=
ff:if you	OiN6
ff:if your	T@4Y
ff:ignore the	;IaO
ff:ihnen #	FDMa
ff:il sera	=MFY
ff:il {x}	T)XK
ff:in #	=8Bp
ff:in .	M7VY
ff:in a	CW;T
ff:in and	=YHR
ff:in arrear	iEF9
ff:in by	cU=:
ff:in cash	^W6@
ff:in for	LS7X
ff:in force	G?Md
ff:in full	)>Nq
ff:in it	cO<4
ff:in my	:<Ak
ff:in no	<YYK
ff:in one	g5F>
ff:in our	/<=u
ff:in person	UO@M
ff:in solidarity	G=TS
ff:in the	a;LL
ff:in three	EKIa
ff:in time	9VIZ
ff:in touch	E@Fd
ff:in writ	@P^G
ff:incl .	Z@KR
ff:includ .	Ga>J
ff:includ {x}	HAEc
ff:instalment of	/XGa
ff:instalment {x}	>ILd
ff:instead .	?X<a
ff:instruction :	E<Me
ff:insurer has	GDGa
ff:interest #	P9La
ff:interest added	;OOe
ff:interest of	bHK>
ff:interest rate	>MOb
ff:interest runs	fDM:
ff:into a	;ZMT
ff:into your	7>Hn
ff:is $	AAIh
ff:is .	@FaF
ff:is a	BI<d
ff:is added	lEG5
ff:is at	_Q>?
ff:is attach	6>Jn
ff:is by	KEJa
ff:is clos	<GbE
ff:is coming	FJcB
ff:is due	Pa[<
ff:is enclos	;XI^
ff:is fixed	E>Fd
ff:is for	8;Dl
ff:is going	^OQ:
ff:is in	BDLd
ff:is issu	P?KV
ff:is need	F:Ca
ff:is no	4b?I
ff:is not	1U4m
ff:is noth	<8Hq
ff:is now	9ODd
ff:is off	]][1
ff:is on	.^RS
ff:is owed	=DaQ
ff:is paid	a6CJ
ff:is payable	SH4c
ff:is requir	<UL]
ff:is switch	JiK7
ff:is the	4aCL
ff:is your	:KaT
ff:is {x}	QO4W
ff:is £	V@2a
ff:issu .	ECHa
ff:issu :	D>Bk
ff:issu on	GDGc
ff:issu {x}	6]Ka
ff:issue date	I=Kd
ff:ist am	a:BF
ff:ist damit	@FLb
ff:ist nicht	@YJT
ff:it .	Ja3K
ff:it ?	aB;I
ff:it a	>DMd
ff:it again	@d=D
ff:it and	iaG3
ff:it at	CCHa
ff:it back	;a<J
ff:it before	YU=F
ff:it by	3>Xf
ff:it does	7]@^
ff:it for	5g8G
ff:it from	=THV
ff:it has	V=A_
ff:it isn't	2JAm
ff:it land	EIBa
ff:it last	D@>h
ff:it may	=@Hh
ff:it out	P=Ea
ff:it ring	ZCa?
ff:it the	JAbA
ff:it to	[a5<
ff:it was	J>Ee
ff:it will	08?w
ff:it with	]ZG<
ff:it won't	TcE?
ff:it's the	Y:PY
ff:itself is	dNF=
ff:j .	;cAA
ff:je hoeft	@ELa
ff:join fee	;EBe
ff:jusqu'au {x}	X[1C
ff:k #	E7Kl
ff:k .	C9aQ
ff:keep #	bS><
ff:keep a	EaOH
ff:keep it	;c>C
ff:keep the	LaQA
ff:keep work	?VM]
ff:keep you	6;Eo
ff:keep your	BR5d
ff:kein sepa	iCG6
ff:kl #	GJFc
ff:know by	;KA_
ff:konto .	X>DL
ff:ksh #	c35G
ff:kwh #	9ADj
ff:können sie	<I?_
ff:la plaza	f<^3
ff:la sua	B;;h
ff:landlord is	@U<W
ff:last day	/B9p
ff:last one	T>JP
ff:last year	aUD@
ff:last year's	GcI@
ff:late ?	fFC?
ff:late payment	N6TT
ff:later .	^a63
ff:latest .	7AY[
ff:le trésorier	CCGb
ff:le {x}	YY8G
ff:lead to	gIM:
ff:leav at	@IaC
ff:leave at	EE>f
ff:leave it	bC>G
ff:leave the	@AZP
ff:left #	E4Il
ff:left to	2AFm
ff:leider nicht	>fF:
ff:less than	JgH9
ff:let us	5M9g
ff:let you	KaN@
ff:letter .	G;Ig
ff:letter of	>MOb
ff:licence .	NdJ;
ff:life .	I8Hg
ff:lift a	A=Lh
ff:lift b	@AHe
ff:like .	L5_L
ff:like to	2RDa
ff:list .	aR3A
ff:list above	>WKS
ff:list of	<SEW
ff:list will	QE?Y
ff:location :	IDKa
ff:lodg by	bUE?
ff:look after	7VMb
ff:look at	6ZRI
ff:look rusty	IDHa
ff:loss of	T@Ha
ff:made to	>IJb
ff:made {x}	^IU>
ff:mail it	69aX
ff:mail {x}	bII?
ff:maintain sufficient	nEL1
ff:make it	:6Ub
ff:make sure	aGM?
ff:make them	BKOa
ff:mandat vorliegt	P?EV
ff:maternity pay	=aKD
ff:maturity .	e6Y:
ff:maturity :	8ZLO
ff:may apply	;IXT
ff:may be	U6<a
ff:may concern	CAId
ff:may follow	fLK:
ff:may have	YaC8
ff:may lead	gIM:
ff:may look	IDHa
ff:may need	H@Gb
ff:may renew	GL^>
ff:may tear	=NNc
ff:me .	aT>G
ff:medical equipment	DI@b
ff:meet {x}	XCX@
ff:mehr .	FfI:
ff:menu tast	bEG?
ff:merci de	8T5e
ff:met {x}	V=DU
ff:method :	9NMg
ff:midnight .	H@=f
ff:midnight on	a<HM
ff:minut .	N5Ra
ff:miss payment	fNL;
ff:miss you	:aIN
ff:mit .	X=FO
ff:mit freundlichen	?XKV
ff:mon #	JIa?
ff:mon {x}	:>VT
ff:monday {x}	::>o
ff:money .	2_UR
ff:money is	:KaS
ff:money no	kHC4
ff:money on	;?bK
ff:money order	aIJB
ff:month .	cbM0
ff:month and	a8KX
ff:month on	Q6Lh
ff:month to	OR?Q
ff:month until	jHI7
ff:more than	C<Ch
ff:morn !	;<El
ff:morn .	<OSW
ff:mot runs	J@Ib
ff:move to	HaJD
ff:moved in	MANa
ff:mr .	0Q<]
ff:mrs c	aMN?
ff:ms .	GDJc
ff:must be	VaM<
ff:must have	2SaQ
ff:must tell	@@Of
ff:n #	?ZEN
ff:name :	RZ7G
ff:name in	?YDU
ff:name of	b=<E
ff:nd installment	aOO?
ff:ne #	>GNe
ff:need .	%<Th
ff:need not	<MMe
ff:need to	"a-f
ff:neuer saldo	:KJg
ff:new balance	ABJg
ff:new card	1f=F
ff:new customer	GBFc
ff:new glass	B8f?
ff:new monthly	F=Nf
ff:new one	7TAU
ff:new ones	HeK:
ff:new rate	HCLb
ff:next bill	7ZJU
ff:next statement	fMO;
ff:nicht .	34>t
ff:nicht mehr	<^BK
ff:niet meer	:SCY
ff:niet te	<5Bl
ff:night .	XaZ4
ff:night before	]E>H
ff:nil .	=MNc
ff:no .	X?0a
ff:no :	XP>K
ff:no action	2JJn
ff:no cash	@aAF
ff:no change	1Y>X
ff:no charge	?ZZF
ff:no child	SD@X
ff:no es	<AHg
ff:no fee	X4;c
ff:no fees	FDIa
ff:no fine	K@Lb
ff:no form	>:Ub
ff:no further	ZN<L
ff:no hurry	@HNb
ff:no join	;EBe
ff:no longer	NhAE
ff:no money	bFW=
ff:no more	WY@C
ff:no need	3P<_
ff:no obligation	AJMb
ff:no refund	UhL5
ff:no rehearsal	BA<f
ff:no tiene	?IIa
ff:no use	HCKa
ff:nobody will	=cHF
ff:noch bis	Y<FP
ff:nomination for	[Ka@
ff:noon on	>bDG
ff:not .	bIFF
ff:not a	,A>w
ff:not be	YV?F
ff:not for	cTE7
ff:not have	;7Gp
ff:not in	dA;@
ff:not later	>TEa
ff:not need	>]HM
ff:not paid	V9>^
ff:not pay	6;Br
ff:not receive	>NMc
ff:not renew	IoJ2
ff:not send	<GaS
ff:not to	:O:a
ff:not transferable	HcG?
ff:not valid	?=8i
ff:noth .	.^TM
ff:noth and	Bb>G
ff:noth else	:[MU
ff:noth for	a7ER
ff:noth further	7<Ln
ff:noth is	15Hw
ff:noth left	JAGa
ff:noth more	>LKc
ff:noth to	-ADt
ff:noth will	7eDA
ff:noth you	9Baa
ff:notice .	c2>_
ff:notice :	I<Ig
ff:now .	1ZWQ
ff:now :	aZI=
ff:nr :	IDKa
ff:number #	R9Ca
ff:number :	U8CU
ff:number amount	kJF6
ff:number of	BaFC
ff:number stay	=GaJ
ff:o #	DKNa
ff:obligation .	AJMb
ff:of #	RH=U
ff:of account	@BIa
ff:of any	;BFf
ff:of assessment	EGFa
ff:of birth	:OCZ
ff:of busines	ZSC?
ff:of charge	YOd6
ff:of clearance	>MOa
ff:of each	dOGC
ff:of entri	IcJ=
ff:of examination	a=GJ
ff:of expiry	=8Ho
ff:of grace	ZTA>
ff:of it	TQ;O
ff:of our	@UH[
ff:of payment	BBNe
ff:of rs	P/=^
ff:of s	H=aN
ff:of that	J<Ib
ff:of this	cLAH
ff:of what	DHKa
ff:of your	?P5_
ff:of {x}	@0Ml
ff:of €	D<Fh
ff:off .	]YJ;
ff:off a	@[DQ
ff:off and	XbI9
ff:off at	EJDb
ff:off for	hB@@
ff:off on	HBLd
ff:off the	b:V;
ff:off your	<DEi
ff:offence .	@V_C
ff:offer to	eO=>
ff:office clos	><_U
ff:ok ?	R>FU
ff:old one	JCJa
ff:old phone	FEMa
ff:om #	E@aC
ff:on #	fUJ9
ff:on .	2U:f
ff:on :	<dDG
ff:on a	6aBS
ff:on account	bIY8
ff:on any	MaB>
ff:on anyth	G=QU
ff:on as	]=LP
ff:on file	9XXF
ff:on from	F9bM
ff:on it	NY=M
ff:on medical	DI@b
ff:on or	@MRY
ff:on saturday	@JIc
ff:on that	jCD4
ff:on this	3OH[
ff:on thur	BLHa
ff:on time	bGI@
ff:on us	@EZQ
ff:on {x}	<E[[
ff:once .	7?Bi
ff:one .	PV>M
ff:one ?	E;7d
ff:one a	L;^J
ff:one and	CHGa
ff:one day	WJb:
ff:one go	a>IC
ff:one in	XaH=
ff:one miss	fLM:
ff:one of	_UH@
ff:one the	^A]9
ff:one year	?TCS
ff:ones are	IdL;
ff:online .	?U_E
ff:online by	aLFB
ff:online or	FfI<
ff:only .	79aa
ff:only if	Y<LP
ff:op tijd	HbE>
ff:op {x}	K'T]
ff:open .	T>E[
ff:open day	W]C?
ff:open the	8cKS
ff:open {x}	?>[P
ff:or #	:>j6
ff:or a	U>:_
ff:or about	CIGa
ff:or at	c[A9
ff:or before	A:XZ
ff:or in	WaN9
ff:or not	NXY@
ff:or online	^VF@
ff:or return	O@Oa
ff:or the	9E@k
ff:or two	EBHb
ff:or {x}	Z?>O
ff:or £	;BAh
ff:order by	B=Cl
ff:ordinary #	DEOa
ff:other half	bLG@
ff:other £	H?Gg
ff:our account	S@Ea
ff:our bank	_Ja;
ff:our company	E@Ke
ff:our standard	L_N@
ff:out .	UQ<N
ff:out and	Lb??
ff:out at	;>QZ
ff:out by	5aAV
ff:out from	IEDb
ff:out in	=IaK
ff:out of	<eLE
ff:out on	N.Xa
ff:out to	ZC?S
ff:out {x}	E@aM
ff:outside the	AIIb
ff:outstand :	3NMl
ff:over #	P[Z>
ff:over .	9c>D
ff:over to	Z7Ld
ff:overall assessment	JDLa
ff:owe $	=HMd
ff:owe us	?GAf
ff:owed #	I?Jb
ff:owed .	8DJi
ff:own .	?QK]
ff:ownership transferr	K=Oc
ff:p .	=AdI
ff:p a	cBCE
ff:p m	W6VP
ff:pack to	@XMQ
ff:page #	F4>j
ff:paid $	9ZTL
ff:paid by	=8_Y
ff:paid in	3CBq
ff:paid on	+=Ey
ff:paid to	=<^O
ff:paid up	:=Fi
ff:paid within	_;GW
ff:paid you	8IDg
ff:paid {x}	9E>i
ff:paid £	KLCa
ff:para el	@@Fb
ff:park .	AHMa
ff:part b	HBJb
ff:part is	Z@MI
ff:pass {x}	J?La
ff:passport expir	D>[L
ff:passé cette	X^E6
ff:patient :	CDBa
ff:pay $	/>It
ff:pay :	9?Ub
ff:pay by	L;Bf
ff:pay date	F@Nd
ff:pay for	?^BK
ff:pay in	hGF8
ff:pay the	OV?M
ff:pay this	ILDa
ff:pay until	CHIa
ff:pay you	@H]L
ff:pay £	;_IF
ff:payable .	A7Ml
ff:payable by	9F9m
ff:payable in	aSG>
ff:payable now	;OPe
ff:payable to	?AKf
ff:payment .	C/Mk
ff:payment :	<8Ko
ff:payment and	aGMH
ff:payment by	b@DA
ff:payment due	1HLp
ff:payment for	GDHa
ff:payment is	HaKD
ff:payment of	V9]K
ff:payment on	eLI<
ff:payment plan	fHC;
ff:payment {x}	<YIR
ff:payment £	c]J7
ff:penalty $	;G@i
ff:penalty is	U>JP
ff:penalty of	c;AD
ff:pensez à	HfJ8
ff:per month	h9G>
ff:per week	AcL>
ff:period {x}	eBF=
ff:person .	V=CQ
ff:person discount	BCMd
ff:phone by	FNBb
ff:phone or	aWJ<
ff:photo id	T:a@
ff:pick up	6C?n
ff:pinch .	aIJA
ff:place .	?aFC
ff:place of	@FFb
ff:place on	dFF>
ff:plan .	8CAc
ff:plan carri	^YN<
ff:plann .	9FLi
ff:please !	a>1V
ff:please .	XN8Q
ff:please clear	CY>X
ff:please come	6>Bl
ff:please do	8HgE
ff:please don't	4FAm
ff:please have	YL^=
ff:please keep	T<FZ
ff:please leave	HBHc
ff:please send	CHBc
ff:please sign	7R8g
ff:please take	>^FJ
ff:please tear	@NNa
ff:please tell	=?WY
ff:plus tard	>QK[
ff:pm .	M<1l
ff:policy laps	aJH@
ff:policy period	@@Kf
ff:post it	IDJb
ff:post office	M:<^
ff:pour un	GR?T
ff:premium :	>^LF
ff:premium is	NZJ=
ff:previou read	CBMf
ff:price $	A:Dh
ff:price .	B^>R
ff:price :	K7Mj
ff:price is	J@Nd
ff:primary account	G=Lb
ff:prior to	WXM@
ff:proof .	DDJa
ff:proof of	=_<J
ff:provid .	aW>D
ff:public .	Z[D;
ff:put in	W^]8
ff:put it	@UDV
ff:put the	;TZF
ff:put your	?JXT
ff:que hacer	;EGf
ff:question ?	Q?@^
ff:quiet word	dED>
ff:r #	X73V
ff:rabi #	@5dA
ff:rail £	CALf
ff:rate #	37Hr
ff:reach you	>FJg
ff:read #	DBMe
ff:read by	cKM>
ff:read {x}	aDGH
ff:ready .	=aAX
ff:real tree	FFAf
ff:receiv .	G=]L
ff:receiv after	eKE<
ff:receiv from	A=Lh
ff:receiv with	@KKa
ff:receiv within	LaF@
ff:receiv {x}	24^T
ff:receive the	GENa
ff:ref no	LEKa
ff:refund .	;cM@
ff:rely on	DI@b
ff:remain balance	:JMh
ff:remain in	AJIa
ff:remain £	[I]>
ff:reminder dated	@OMa
ff:rendez vous	>YZB
ff:renew at	=hG;
ff:renew by	=TBQ
ff:renew is	LfC<
ff:renew it	FbFA
ff:renew principal	4RK[
ff:rent $	=WGN
ff:rent is	2>Nn
ff:rent stay	I>Id
ff:rent £	=aMJ
ff:reply to	E;Hh
ff:request .	E>Lc
ff:requir .	0@Et
ff:reserv .	BBEf
ff:reste dû	7LMj
ff:result :	IDIb
ff:return it	C9Kj
ff:return the	=7;o
ff:return to	?[]<
ff:review {x}	aEIB
ff:rien à	>GIb
ff:right thing	H=Nd
ff:ring road	F>Lb
ff:ring us	aTI:
ff:roll over	>kG5
ff:room #	H@Je
ff:room .	Q^G@
ff:rota for	F@aQ
ff:rs #	A77g
ff:rs .	N_V>
ff:runs from	X<IU
ff:runs out	E[>S
ff:runs {x}	?BFc
ff:s #	FAHd
ff:s $	1RRT
ff:s .	;>Ld
ff:s :	HCKa
ff:salary #	BHMb
ff:saldo :	9JIh
ff:salutation distingué	SM=T
ff:same .	;BJi
ff:same account	:EFh
ff:same day	^TX9
ff:same term	I:Lh
ff:sans frai	Q?Aa
ff:sat {x}	<DXS
ff:saturday {x}	:ABi
ff:save #	[;DS
ff:schedul for	:EKi
ff:search :	GECb
ff:seat #	4;TT
ff:second payment	gNJ:
ff:see it	@WGQ
ff:see the	XQ9N
ff:see you	6WWY
ff:sehr geehrte	B>Aa
ff:sehr geehrter	B>Ba
ff:sein .	[VG@
ff:selbst .	U8[F
ff:send a	5ObI
ff:send anyth	bLN?
ff:send back	K=Gf
ff:send it	YL@K
ff:send money	;F[U
ff:send the	CL<^
ff:send us	Y8:U
ff:sepa mandat	V<DP
ff:sera reconduit	?NFX
ff:server :	FIKa
ff:service {x}	?G@f
ff:session #	CL>h
ff:settl .	W<FT
ff:settl {x}	BMNa
ff:sgd #	@@Hi
ff:shall be	W?AQ
ff:shall we	3hIM
ff:share #	BBKe
ff:share of	cMO=
ff:she is	F][;
ff:shed and	IaJ@
ff:short sleev	EDcA
ff:should be	3O;i
ff:should take	@SAX
ff:should we	AZ_<
ff:should you	CaLC
ff:show the	DDNb
ff:show this	9DGg
ff:show up	<@Ef
ff:show week	DEIb
ff:si vous	RaJ;
ff:sich bitte	W<KU
ff:sie #	B]@H
ff:sie bitte	9^JO
ff:sie den	^P=F
ff:sie die	>WIO
ff:sie es	aZF:
ff:sie exmatrikuliert	Y@JJ
ff:sie nicht	=dFA
ff:sie uns	B?Kc
ff:sign .	4WSX
ff:sign :	]?T?
ff:sign before	GFc?
ff:sign by	9;^V
ff:sign up	;O?[
ff:signature .	A7]S
ff:since {x}	;U?S
ff:singapore #	FJIa
ff:single person	BCMd
ff:six .	GBLa
ff:six month	>iF;
ff:slot .	Y?AU
ff:slot on	KBLa
ff:smt .	J<Ne
ff:so forget	GBJa
ff:so no	=;<l
ff:so please	dR]3
ff:so that	6_JP
ff:so the	LANb
ff:so there's	9YEY
ff:so this	>CLd
ff:so we	=aDG
ff:so you	8WBW
ff:so your	Y>AU
ff:soit #	I@Jb
ff:some hour	G^>H
ff:somebody over	MIaB
ff:soon .	6j8O
ff:sorry !	>V@a
ff:sorry for	T>DU
ff:sorry to	:cJG
ff:sort it	XA@N
ff:spend it	9CEg
ff:spätesten am	9QEZ
ff:spätesten {x}	FFNa
ff:st of	YaM@
ff:st patrick's	IEJa
ff:stand .	@HCd
ff:start :	HFMa
ff:start date	HFJb
ff:start on	_/<]
ff:start {x}	@L_O
ff:statu :	5E8n
ff:stay #	E^@E
ff:stay at	D@Fg
ff:stay on	9kW;
ff:stay the	BELc
ff:stay with	ZbA;
ff:steuer #	G8Jj
ff:still to	DDKc
ff:still unpaid	aALC
ff:stop on	14@v
ff:stop work	Y[@B
ff:straight away	9YXR
ff:street .	C?Cd
ff:sufficient balance	lFM3
ff:sum assur	^aA:
ff:sum of	K:Og
ff:sur votre	P>HY
ff:surcharge £	EJJa
ff:swap it	:GIe
ff:switch off	@fEG
ff:switch to	dOM:
ff:system .	?LbL
ff:t #	F=Kg
ff:t .	CD<b
ff:table .	G<Ag
ff:take #	V_I:
ff:take away	BaLB
ff:take five	Ta[7
ff:take it	GHDc
ff:take place	dFF>
ff:take the	H[=N
ff:take your	WQ^>
ff:talk to	IeC;
ff:tan wei	EBHa
ff:tard le	>QK[
ff:tariff which	KdJ<
ff:tast is	dEF>
ff:tax .	a=>D
ff:tax deduct	9GNi
ff:te doen	;8Ij
ff:tea .	eJ3B
ff:tear up	8MNh
ff:tell the	;]KQ
ff:ten instalment	>aKK
ff:ten work	<=YV
ff:term #	67Go
ff:term :	bMM>
ff:term so	AIDa
ff:th of	C:Ki
ff:than #	KaJB
ff:thank from	@KNa
ff:thank you	H6ZW
ff:that .	Eb<E
ff:that and	HaE@
ff:that date	eU^+
ff:that day	a^?.
ff:that is	FDJe
ff:that it	bW@6
ff:that night	U_@>
ff:that one	ZaE@
ff:that the	<<@m
ff:that there	KbO>
ff:that was	;>Hl
ff:that we	<>Em
ff:that would	^SI>
ff:that you	==[]
ff:that you'd	@_BH
ff:that's all	3L[b
ff:that's £	?H?g
ff:the #	L_5J
ff:the $	@>El
ff:the above	;YFS
ff:the account	g9B>
ff:the agreement	aGLB
ff:the annual	dKL<
ff:the back	XX;I
ff:the bailiff	aON@
ff:the balance	^W@C
ff:the bank	Z48Z
ff:the best	77@m
ff:the bin	?=Ji
ff:the board	RA@Z
ff:the boiler	>GcC
ff:the book	_5a<
ff:the branch	;UAV
ff:the case	GHIa
ff:the charge	gGH;
ff:the coach	@IaC
ff:the committee	E=j=
ff:the company	BGAh
ff:the cost	;HHe
ff:the council	5X@]
ff:the counter	P=ZU
ff:the country	IY@L
ff:the date	8_IP
ff:the day	Mb7I
ff:the deposit	fEA?
ff:the desk	5hEF
ff:the director	@FKa
ff:the door	88aJ
ff:the draft	iG<=
ff:the driver	=A]N
ff:the enclos	6Q3g
ff:the end	4K>b
ff:the envelope	;CEf
ff:the even	EGBd
ff:the family	<QJ_
ff:the fee	X/UM
ff:the file	aON@
ff:the firm	D@^G
ff:the first	XR'M
ff:the flower	EA?g
ff:the form	:XFa
ff:the free	B@Fc
ff:the friday	aAJC
ff:the fridge	8?:i
ff:the full	FJ=_
ff:the hall	@GYN
ff:the hear	DFIc
ff:the hospice	a<V@
ff:the hospital	NKaA
ff:the keys	Af=@
ff:the lads	aGDA
ff:the landlord	<K<a
ff:the last	eI7>
ff:the latest	;<Xa
ff:the league	[ZG@
ff:the lease	<fC=
ff:the list	>EKe
ff:the lock	>^IS
ff:the lot	=K]I
ff:the monthly	BcM?
ff:the mud	V[C@
ff:the name	YZ@B
ff:the new	'[FX
ff:the next	9Y6[
ff:the night	aD<E
ff:the number	AZ@U
ff:the office	;N:h
ff:the old	]L>L
ff:the one	b59G
ff:the original	EHKd
ff:the other	Ha?D
ff:the pack	=TJU
ff:the payment	>DGh
ff:the period	AJOb
ff:the permit	E;YY
ff:the plan	@DIa
ff:the policy	a8FN
ff:the post	ADMa
ff:the price	<8Am
ff:the public	>a@E
ff:the record	D?WX
ff:the reminder	@NMa
ff:the rest	aZD:
ff:the result	8CdH
ff:the right	X6A^
ff:the road	IdL=
ff:the same	N<Ua
ff:the second	<?Cj
ff:the slip	Pa>D
ff:the sum	J>Nd
ff:the summer	EcAA
ff:the tax	d=<B
ff:the term	@?Hf
ff:the test	bY@;
ff:the unit	>XJQ
ff:the van	=INd
ff:the wait	cX68
ff:the wash	=FEd
ff:the week	CX7W
ff:the yard	cJJ;
ff:the year	IR<X
ff:the {x}	aA7H
ff:the £	@EaK
ff:them .	.a<e
ff:then .	Sa6@
ff:then if	]VK9
ff:then to	JaO>
ff:then you	VdL7
ff:there .	>WMT
ff:there is	/P?_
ff:there'll be	<ADk
ff:there's a	:d>D
ff:there's no	.aaF
ff:there's noth	.CWg
ff:they are	[7@f
ff:they can't	CJEc
ff:thing .	56As
ff:this book	A=8l
ff:this booklet	=B^I
ff:this certificate	B5Dm
ff:this flyer	=FLb
ff:this is	6<Si
ff:this letter	S5UX
ff:this month	j9;7
ff:this one	UR?L
ff:this summon	E@Fe
ff:this time	CB:i
ff:this up	8@Om
ff:this week	H9Gh
ff:this year	=]YC
ff:those who	aA:L
ff:three year	B=Ad
ff:through :	;T@U
ff:through the	:F]Q
ff:through {x}	Y3OR
ff:thu {x}	D9i<
ff:thur {x}	@I@e
ff:thursday {x}	V;:Z
ff:ticket bought	MO[@
ff:tiene que	?IIa
ff:till #	C<Kj
ff:till .	B?Hc
ff:time #	BZ@M
ff:time .	CN:d
ff:time :	A?An
ff:time before	G@Ma
ff:time of	HCKc
ff:time on	bGJ@
ff:time to	<XJT
ff:to #	Ca'R
ff:to :	5EIm
ff:to a	aN:H
ff:to add	a=EL
ff:to akela	WI@R
ff:to an	@XJR
ff:to and	HAEc
ff:to any	]bB5
ff:to apply	?YBR
ff:to avoid	fJH9
ff:to be	9LVZ
ff:to book	<6h?
ff:to claim	FEFg
ff:to come	@aCR
ff:to continue	BmJ3
ff:to date	>ALi
ff:to do	@B6i
ff:to eat	ID?c
ff:to find	<MT[
ff:to go	AU1^
ff:to have	SZ@E
ff:to keep	=~>(
ff:to look	Nd=D
ff:to make	@HKe
ff:to month	:T@U
ff:to mr	P7;c
ff:to our	EbNB
ff:to pay	N:J[
ff:to previou	?GF_
ff:to put	FdL=
ff:to reach	?G]K
ff:to renew	ClG3
ff:to repay	>DLe
ff:to see	5kBK
ff:to send	EDLa
ff:to sign	>Y:R
ff:to stay	CnD3
ff:to stop	BdKA
ff:to the	a;IL
ff:to this	B8Em
ff:to us	Da;L
ff:to whom	DCJa
ff:to work	@_ER
ff:to you	FR8a
ff:to your	F2-t
ff:to {x}	T%<b
ff:to £	]F;L
ff:together with	[7Ga
ff:told .	FELa
ff:toll $	BLCc
ff:tot en	V=DU
ff:total #	;=Jo
ff:total $	C=Cd
ff:total a	ADIc
ff:total amount	iFK:
ff:total charg	BAIi
ff:total due	FEIa
ff:total £	KH@d
ff:tow cost	@_OF
ff:train on	PF<V
ff:transaction :	EGIa
ff:transferable .	HcG?
ff:transferr from	K=Oc
ff:tree will	HIDa
ff:try your	>>Mg
ff:trésor public	kAH5
ff:turn away	aF@P
ff:turn up	;>aW
ff:two more	@bGC
ff:u hebt	G=He
ff:u het	aBCD
ff:u hoeft	?4Bk
ff:uhr .	K7aJ
ff:un an	=S@V
ff:under the	]L[=
ff:underwritten by	MgN9
ff:unit #	[E:N
ff:unles you	;bGD
ff:until :	I:Ki
ff:until then	<;Di
ff:until {x}	LG&d
ff:up !	@^<I
ff:up .	.ZI_
ff:up and	;aIR
ff:up at	A8Y^
ff:up before	_<KK
ff:up by	VN?M
ff:up for	?IZP
ff:up front	@IJa
ff:up on	EGBe
ff:up the	KCGb
ff:up until	;?=m
ff:up {x}	dNJ=
ff:update your	bZB5
ff:us .	:YKT
ff:us :	N>Ob
ff:us a	j=W;
ff:us before	U]K=
ff:us for	FY[>
ff:us how	>MMb
ff:us know	7Y=^
ff:us that	IANa
ff:us £	CBAe
ff:use ring	IEMa
ff:use the	a;]D
ff:used #	<FKh
ff:used .	BEHb
ff:usual .	9JJh
ff:valid to	F=Jc
ff:valid until	@KHZ
ff:van €	<=Eh
ff:verbrauch #	:@Di
ff:verlängert sich	C]?H
ff:vers le	bKN>
ff:very good	@_BO
ff:veuillez agréer	SM=T
ff:visa #	bKN?
ff:voice .	@FOa
ff:void after	GEMa
ff:vom {x}	M8D_
ff:von #	@OEX
ff:vorauszahlungen #	C>Hh
ff:votre compte	;=Bj
ff:vous n'avez	E9Ig
ff:vous ne	@eB>
ff:vóór {x}	?:?h
ff:wage on	ECJa
ff:wait .	63Io
ff:wait list	b]66
ff:want a	@D?b
ff:want it	]UD>
ff:want to	Uk@6
ff:warm up	[Fa8
ff:was a	?=Gf
ff:was due	ADKf
ff:was to	DGKa
ff:was £	]G_8
ff:water $	HHKa
ff:water may	IDHa
ff:water £	DAGi
ff:way .	AJ@b
ff:we are	[a=9
ff:we ask	@CaM
ff:we can	V.4c
ff:we can't	QiN7
ff:we do	:eE@
ff:we don't	IkH6
ff:we had	@CQZ
ff:we haven't	V=@a
ff:we hold	2QFe
ff:we hope	6b=Z
ff:we look	A?Ad
ff:we may	Z[:D
ff:we must	<@Ji
ff:we need	7aXC
ff:we take	a=NN
ff:we will	S0:l
ff:we won't	RA@^
ff:we would	:HI^
ff:we'd hate	PaG@
ff:we'd like	LANa
ff:we'd love	;NMf
ff:we'll charge	W:Jb
ff:we'll pay	@BUZ
ff:we'll post	DFLc
ff:we'll put	IY=O
ff:we'll renew	M7Mi
ff:we'll try	?DKc
ff:we'll write	E9Ig
ff:we've cancell	N@Ma
ff:we've got	_A[<
ff:wear a	UU;W
ff:weather allow	WH;U
ff:website .	bU@;
ff:website and	;[DK
ff:wed {x}	@>Ik
ff:week #	JDKa
ff:week .	AV;V
ff:week :	C?Af
ff:week before	RS?O
ff:week from	KaM?
ff:week of	@TDY
ff:week start	DHGc
ff:wegwerfen .	@AHd
ff:well done	5>_R
ff:well soon	=HGf
ff:wenn sie	GcG<
ff:went out	9?Vf
ff:werden sie	Y@JJ
ff:what you	QR?S
ff:whatever is	GaJA
ff:when i	iIK7
ff:when it	MD=a
ff:when you	A;Va
ff:whenever you	;@Hi
ff:while you	>aAK
ff:whom it	DCJa
ff:will come	=S6W
ff:will go	?XKP
ff:will have	]VC?
ff:will leave	<XHW
ff:will not	_m=/
ff:will only	=ALg
ff:will reach	@ELf
ff:will renew	L.Lr
ff:will ring	CCCe
ff:will show	?KMb
ff:will still	AcG@
ff:wilt u	=eDC
ff:wir .	@;aO
ff:wir am	?]VD
ff:wir bitten	@;Ee
ff:wish to	A_=I
ff:wish you	[:aF
ff:with a	dPS:
ff:with by	JE@f
ff:with fine	bGJ?
ff:with kind	UJ@Q
ff:with thank	7F8l
ff:with the	3HTa
ff:with this	a<Y;
ff:with you	9WCc
ff:with your	C91l
ff:withdrawal #	AKKb
ff:within #	IE=d
ff:without a	GaQA
ff:without any	F9Lh
ff:without further	jHH5
ff:without it	>ga3
ff:without one	IbM>
ff:won't ask	>?Ke
ff:won't be	XN?O
ff:won't open	BeK<
ff:work .	9KJa
ff:work :	EAKd
ff:work again	E<Ng
ff:world book	H;Be
ff:worth a	DI;a
ff:would love	aYF9
ff:would you	BLOa
ff:writ by	G]^<
ff:write again	G?Jb
ff:write and	>MMb
ff:write to	aLFI
ff:wrong with	KAJa
ff:x #	<9Am
ff:x £	=CHg
ff:year #	=>?h
ff:year .	9X+X
ff:year at	GaIA
ff:year of	LbM@
ff:year old	KcN=
ff:year £	R<@]
ff:you $	6LOk
ff:you ?	lX@-
ff:you and	A=@k
ff:you are	KL8[
ff:you ask	AAKa
ff:you asked	=FGe
ff:you book	9NIc
ff:you by	QX=L
ff:you can't	JaMC
ff:you don't	.cWG
ff:you earn	V@GR
ff:you for	0:Zb
ff:you get	:7Yi
ff:you go	2JDi
ff:you had	7=aP
ff:you have	4;4y
ff:you haven't	WJX@
ff:you in	?O<c
ff:you know	aAHG
ff:you let	dJH>
ff:you like	F;>g
ff:you may	<UNT
ff:you must	DT@U
ff:you need	.]Da
ff:you needn't	5<Kq
ff:you now	EGLc
ff:you on	3CZ[
ff:you owe	5DDo
ff:you paid	^QL>
ff:you ring	^W<=
ff:you said	b?K@
ff:you send	a[K;
ff:you should	9G>c
ff:you sign	8R>^
ff:you start	:VIa
ff:you take	8M7a
ff:you tell	=;Cl
ff:you then	B?Lb
ff:you to	SK=R
ff:you told	M?Ma
ff:you used	CFHa
ff:you wait	7UAU
ff:you want	PP?R
ff:you will	KP?U
ff:you won't	ZP@K
ff:you write	DBMb
ff:you'd be	?NHY
ff:you'd have	<c[3
ff:you'd like	<^DI
ff:you'd rather	4:aZ
ff:you'll be	:I]J
ff:you'll get	:UJa
ff:you'll need	GiW3
ff:you'll see	CENa
ff:you're all	@9Kj
ff:you're not	]I?D
ff:you're on	Ma@M
ff:you've already	=GIa
ff:you've done	D?Id
ff:you've paid	[;A]
ff:your #	^T?E
ff:your .	Q?FU
ff:your account	1T;b
ff:your addres	;bHQ
ff:your badge	IeJ<
ff:your balance	6ZMU
ff:your bank	3UBb
ff:your borrow	?MMb
ff:your car	<YZJ
ff:your check	bECG
ff:your contract	A>Lh
ff:your deposit	CX:[
ff:your direct	@KLa
ff:your doctor	JaJA
ff:your employment	HFIa
ff:your faithfully	bIL@
ff:your feet	>A]J
ff:your final	L9Ng
ff:your first	@=]N
ff:your last	F<V^
ff:your letter	=YNT
ff:your membership	;X=W
ff:your money	<ZF[
ff:your monthly	UJ@W
ff:your name	;Le;
ff:your new	a6=^
ff:your number	[9A]
ff:your old	ChB9
ff:your ordinary	aGDA
ff:your own	:OWQ
ff:your passport	ACbE
ff:your payment	;<Bl
ff:your permanent	CFJc
ff:your present	a=FO
ff:your right	=[JP
ff:your share	FCMc
ff:your ticket	ABaE
ff:your visa	@ILc
ff:your voice	@FOa
ff:yourself .	W9]H
ff:zolang de	>ABf
ff:zu .	]O>B
ff:zum {x}	N"=i
ff:zurück .	?>Hg
ff:zwei wochen	:EKg
ff:{x} !	;hV4
ff:{x} #	U+Ba
ff:{x} $	[4?J
ff:{x} .	L7La
ff:{x} :	0<>u
ff:{x} ?	<CW[
ff:{x} a	D8;j
ff:{x} after	>CCe
ff:{x} all	@W8V
ff:{x} an	CFMa
ff:{x} and	%=Iw
ff:{x} are	E@Hg
ff:{x} as	=^AJ
ff:{x} at	T"Id
ff:{x} auf	=@If
ff:{x} bei	>NFZ
ff:{x} bring	TA7]
ff:{x} et	<YKT
ff:{x} for	8X<T
ff:{x} free	8CaO
ff:{x} from	:Y@^
ff:{x} home	@E^G
ff:{x} if	M:NY
ff:{x} im	S?WL
ff:{x} in	Ma:I
ff:{x} interest	DFIb
ff:{x} is	:AUa
ff:{x} ist	@BGd
ff:{x} it	AFLd
ff:{x} late	0ICr
ff:{x} mon	EK<g
ff:{x} no	97@q
ff:{x} now	=KKe
ff:{x} on	6WZN
ff:{x} or	H-1n
ff:{x} page	;NOg
ff:{x} payment	3KKk
ff:{x} please	O9:[
ff:{x} r	aIDB
ff:{x} so	-TQ]
ff:{x} through	W?BQ
ff:{x} to	^35U
ff:{x} und	CAHa
ff:{x} was	[C^<
ff:{x} we'll	?[HL
ff:{x} whether	O>;f
ff:{x} will	_<DI
ff:{x} with	7@Ej
ff:{x} y	F<Ff
ff:{x} you'll	?VHW
ff:{x} your	?YDR
ff:{x} {x}	BN4_
ff:{x} £	l0Y4
ff:{x} à	]?FL
ff:{x} €	f@E?
ff:£ #	D9Ob
ff:à #	]^D;
ff:à défaut	fGJ;
ff:à faire	;8El
ff:à la	+V:b
ff:überweisen sie	a?BC
ff:€ .	TP<N
ff:€ jusqu'au	aJGC
ff:₹ #	HDLa
first	9./r
last	-V2w
n:!	MR4U
n:$	i:<A
n:%	KU?P
n:.	PJ>S
n:;	E"Lf
n:aa	?@@g
n:aais	E@Ad
n:ab	F;8g
n:abc	<aCI
n:able	BgB<
n:abonará	>FFc
n:abonnement	@SAS
n:about	3CRc
n:above	GAEa
n:abrechnungszeitraum	B=Ah
n:abschlag	TG@T
n:abzug	aDFB
n:accept	b8_9
n:acces	;m?3
n:accident	=6Bi
n:accommodation	;VIY
n:account	V=AU
n:active	>b=B
n:activity	>?Ce
n:actual	FFHd
n:added	*=?u
n:addres	:2Ne
n:adeyemi	GFJb
n:admission	9A;j
n:admit	7_<H
n:admitt	<8Cl
n:adult	H_=R
n:af	BaEC
n:after	M^6I
n:again	L%VY
n:agent	J7SW
n:agm	G83d
n:agre	HQ6Z
n:agreement	=Q;^
n:ahead	Y5QK
n:aid	C<WT
n:airport	ICJa
n:akela	UHW@
n:al	M.XQ
n:all	eC*J
n:allow	KR:Q
n:also	aWH4
n:amount	a>6J
n:ams	GDFe
n:an	6QSW
n:angebot	@:Ae
n:angegeben	BGGa
n:anna	EFKa
n:annual	@0[X
n:another	IS9W
n:answer	,;9s
n:any	V6RS
n:anyone	?ECc
n:appeal	+8YY
n:appear	5@?o
n:application	1-Rg
n:apply	:;:m
n:appointment	2R:a
n:approv	5L?g
n:apr	Y>@N
n:aprè	=gB:
n:are	bGLD
n:around	3C.r
n:arrear	KC@[
n:arriv	E07l
n:arrival	<56p
n:arrive	?HAd
n:as	)RFg
n:aside	aS@<
n:ask	<?[R
n:asked	F44e
n:asking	:JHe
n:assembly	@??i
n:assess	CJKb
n:assessment	N3I]
n:assurance	=a@C
n:at	H;:k
n:attend	HGCb
n:auction	6@An
n:auf	?AUa
n:australia	?QE^
n:auszahlung	.BAq
n:authoris	HdI;
n:auto	]XG?
n:automatic	U<IQ
n:automatically	U3IX
n:autumn	@UAQ
n:available	.N:b
n:avez	X?V8
n:avis	C@>d
n:avise	=Ad>
n:award	SF1W
n:baby	H7+i
n:back	D0^U
n:balance	RC3[
n:ballot	8AYY
n:banco	dIJ;
n:bank	X"IV
n:bar	7CBk
n:bath	EaDD
n:bay	EDbA
n:becom	a@LQ
n:bedrag	[70T
n:bedroom	@CKd
n:been	R<Da
n:before	@MaL
n:befristet	=T5T
n:began	96>m
n:begin	4"-~
n:beginn	E4>g
n:beginner	ID?c
n:beginnt	D>Ec
n:begun	?aHL
n:behandlung	@BKg
n:behind	0RS[
n:bei	PL9S
n:beim	XH@P
n:being	P^7G
n:below	O@TR
n:benefit	IX@P
n:bescheid	<EFa
n:best	@J?^
n:bestellen	EDEa
n:betaal	aCC?
n:betaaldatum	U=AO
n:betal	??Dd
n:betalen	f><?
n:betrag	Z98O
n:between	6@Ay
n:beyond	9fA>
n:bike	SG<T
n:bill	;99v
n:birth	D?Ei
n:bis	IV[>
n:biscuit	@WJQ
n:bitte	^-b'
n:block	?7^P
n:blood	88WW
n:board	*.b[
n:boiler	DBAa
n:bond	HN;Z
n:bonu	>TZH
n:book	=S?a
n:booking	@A:j
n:booster	>=e>
n:born	66;w
n:both	WB;V
n:bought	742w
n:box	<N/f
n:branch	H;]N
n:brandt	DHMa
n:break	Q?a@
n:breakfast	]CX?
n:bring	S83W
n:broadband	:YI[
n:brought	<F]L
n:buchen	cIN<
n:build	;<Ei
n:built	C:Ge
n:bulb	;IGf
n:busines	[J>J
n:but	aa8=
n:buy	>>@d
n:by	YDe:
n:c	O@TR
n:caduca	,a=J
n:cake	O<BZ
n:calendar	b>DA
n:california	DAAe
n:came	J3:i
n:camp	6;h@
n:can	@.Ue
n:can't	5Z:T
n:canada	KX6Q
n:cancel	>Qb2
n:cancell	.OU^
n:care	K=;a
n:cargo	Y@=K
n:carri	.M0_
n:cash	V85X
n:cashier	?>=i
n:ceas	@kC3
n:cease	:b@C
n:centre	<AXW
n:ceremony	::[R
n:certificate	4SLS
n:chang	NC-_
n:change	;@XX
n:charg	c&=L
n:charge	X*KU
n:check	]["H
n:chequ	gKL:
n:child's	?DBe
n:chk	GFEd
n:choic	>;i9
n:choir	;^EM
n:choose	?[_7
n:christma	A55l
n:city	EHEa
n:claim	P:RU
n:clas	CaKC
n:class	>>@g
n:clean	<M>d
n:clear	a(>O
n:client	a@?H
n:clinic	/BXX
n:clock	3A_]
n:close	FRf<
n:cloth	EJHa
n:clubhouse	T?DW
n:co	7SXO
n:coach	YA:Q
n:code	EM-[
n:collect	f'DF
n:collection	dH;A
n:college	@_@D
n:columbu	CCDa
n:come	KF8b
n:coming	J3:c
n:commenc	/5?t
n:commence	?.Cs
n:commencement	?8El
n:commission	BDAa
n:commissioner	A>_J
n:committee	YF8P
n:complaint	A@>e
n:complet	1W8_
n:complete	>NSX
n:completion	W@BO
n:compte	U>VH
n:compteur	B@Da
n:con	;AFd
n:concert	B51m
n:conclud	4q;3
n:conferr	A=<e
n:confidential	?<;d
n:confirm	G.fH
n:constaté	<HIe
n:continu	=S?Y
n:contract	)[3T
n:contribution	T78a
n:contrôle	B<Cd
n:cook	C>]J
n:copy	8LIa
n:corolla	?RGV
n:correct	9CDh
n:cost	<=YZ
n:cottage	DCLc
n:council	AS=Z
n:count	D4Qd
n:county	DG@_
n:coupon	8,?s
n:courier	=DDd
n:course	5E8j
n:cover	?b2I
n:coverage	5V>U
n:cr	>NNc
n:credit	4R,j
n:cros	CJJa
n:cross	>IIe
n:crouch	GCFc
n:crown	BBb@
n:cs	BEIg
n:cuenta	b@BC
n:current	CaBL
n:customer	E:Jg
n:cut	b67P
n:cycle	8:Gl
n:d	0Z7P
n:d'ici	d;Z6
n:da	V39X
n:dagteken	<<Am
n:daily	B:8j
n:dan	;Ua7
n:dann	AAaD
n:das	OL:X
n:dat	]:TB
n:data	;A7g
n:date	QH=[
n:dated	H<9k
n:datum	96>r
n:daughter's	;LK]
n:days	ZX=C
n:dd	Q:A_
n:de	P?FZ
n:deadline	Z.a=
n:deal	0_AO
n:debit	k&FA
n:december	?DJe
n:decide	<>;g
n:decision	09Nf
n:declaration	:Q]K
n:deduction	m:B7
n:deed	9C;h
n:delinquent	d5AE
n:deliver	04]W
n:deliveri	AFIa
n:delivery	9M.j
n:dem	RQ9Q
n:den	K2Ga
n:dep	AHLb
n:depart	B@Dj
n:department	?>YW
n:departure	E>>g
n:deposit	E:Oa
n:des	UY3F
n:description	=KMd
n:detail	(TcR
n:devolución	77^L
n:did	47Do
n:didn't	<<Ai
n:die	F8Bl
n:died	DFFb
n:dienstag	_AS>
n:dies	IjG5
n:digital	GAGd
n:dinner	@@YU
n:direct	B6Nc
n:disappear	2aYA
n:discharg	[38a
n:discharge	[68W
n:discount	[C?S
n:dishwasher	D?Jc
n:disregard	?LKb
n:district	1H;m
n:dit	VB:T
n:dividend	>IHd
n:do	a:RD
n:dob	:19r
n:document	A=Q[
n:does	aBAN
n:dollar	K=Ea
n:donation	<A8j
n:door	=&7}
n:dose	,3dN
n:down	=RAZ
n:dr	N9:^
n:draft	M5;_
n:draw	)18~
n:driv	4:bO
n:drive	0aJH
n:driver	WGa;
n:drop	C?aN
n:dropp	C@Hh
n:dt	gF?9
n:du	5MQ^
n:due	Y:c8
n:délivré	I6Ki
n:día	?TB[
n:e	VQS>
n:each	Q9:W
n:earlier	FZa:
n:earliest	=E[N
n:early	47?r
n:earn	C>Cf
n:east	>GGd
n:easter	8=Wa
n:eat	U?B^
n:edition	BEFa
n:ee	@C@f
n:eerste	<JKd
n:effect	.^/U
n:effective	E=<d
n:eft	7IGj
n:eight	AEFc
n:einddatum	=o<1
n:einlösbar	;a<K
n:einspruch	ECd9
n:el	IR0Y
n:election	JECa
n:electric	XE?Q
n:electricity	/SRW
n:email	?@[[
n:emergency	CFIb
n:emisión	=A@d
n:empiezan	EBAa
n:employer	EFMa
n:employment	C<Fh
n:empty	@/Qb
n:enclos	@FOZ
n:end	4i.I
n:ended	(L5h
n:endet	Gc*C
n:ending	Oa7E
n:endorsement	HDIa
n:ends	"i6I
n:energy	a69J
n:engineer	4;?o
n:enrol	>BS[
n:enter	BQ;a
n:entre	AJ=h
n:entro	WW^,
n:entry	WQ4N
n:envelop	6CDj
n:envelope	dIT9
n:er	SU?L
n:erfolgt	:EFe
n:erhalten	6>>k
n:erlischt	AhE7
n:est	XW7I
n:estimat	;FRZ
n:et	G2YV
n:eu	HFLa
n:eur	a94P
n:euro	P2;Y
n:even	T5C]
n:event	A=bG
n:ever	?YFO
n:every	B3[a
n:everyone	<:?j
n:everyth	?=Bf
n:ex	CFFb
n:exam	)5eU
n:examin	?9Gi
n:examination	35aV
n:exchang	<<Bf
n:exchange	<>Bn
n:exercis	A=Cg
n:exhibit	@=Cf
n:exhibition	EBEa
n:exigible	e;G?
n:exp	+g1E
n:expect	ZA,R
n:expir	,q(A
n:expiration	4~9#
n:expire	7nS4
n:expiry	%{2/
n:extend	;d@D
n:extension	I>Lc
n:extra	0>Xl
n:extraction	FEKa
n:eye	@8cI
n:f	FP;Z
n:faciliti	@K:c
n:facture	79@l
n:factuurdatum	=?Af
n:fahrzeug	?U9Z
n:fail	=@Fe
n:fair	=IYS
n:faire	U[B=
n:fait	?:;h
n:fall	c=0I
n:far	9a?R
n:fare	=LIa
n:farm	BH?a
n:faro	J>Df
n:fast	:@>i
n:february	aHFA
n:fecha	R?TM
n:fee	^+%T
n:fees	k6<;
n:fell	G<>a
n:fermée	@EIa
n:fernfest	><g9
n:fetch	BXb@
n:figur	>HVY
n:file	Q@RT
n:filed	;5dJ
n:filing	4;j9
n:fill	Q9<Z
n:fin	HW,O
n:final	XN&N
n:financial	ABId
n:findet	BFBc
n:fine	W05S
n:finish	"j"R
n:fire	@Q8_
n:first	Y"AZ
n:fiscal	C@Id
n:fit	5W>[
n:fitt	D.1m
n:fitter	T>HW
n:five	PF?X
n:fix	Xc=8
n:fixed	CY4P
n:flat	,U4_
n:flight	75:u
n:fly	3RaN
n:flying	V:=V
n:follow	O20]
n:food	8BBj
n:for	G8Mb
n:force	0^/N
n:form	F(iB
n:fortnight	R<UQ
n:forward	5>ab
n:four	BM3a
n:fr	?Ac@
n:free	9IBb
n:freiburg	EBEa
n:fri	Z*a;
n:frist	f:?>
n:from	=C5q
n:front	dDBA
n:fund	RX.O
n:funeral	;A>f
n:fällig	TEe7
n:fälligkeit	W?BQ
n:fälligkeiten	eHJ<
n:für	T48X
n:g	9,Bt
n:gala	LC?^
n:game	5CCl
n:gaps	ACFd
n:garage	PV=P
n:garden	<N6a
n:gas	L3W]
n:gate	WW;J
n:gave	O:@[
n:geb	EBFb
n:geboren	?:@g
n:geldig	8X;Q
n:generat	@B=g
n:gets	]F<I
n:gett	;IaM
n:gibt	A>TY
n:gift	J;;_
n:gilt	PY3N
n:give	]@.P
n:given	M<#h
n:go	^A"X
n:goes	XY,D
n:gold	EACb
n:gone	-X8^
n:good	>^%N
n:goodbye	7aCM
n:got	S6PV
n:graag	Z:_?
n:grace	lE<-
n:grant	FC8d
n:green	;YWF
n:grove	KFIa
n:gst	IICc
n:guarante	7h><
n:gutschrift	=A?e
n:gym	ZeE;
n:gültig	1[-S
n:h	PL4W
n:had	T/@a
n:half	_)ML
n:hall	-KRa
n:hamburg	F@Ca
n:hand	I9P]
n:happen	k=C6
n:harbour	>RCW
n:hat	GV;U
n:hauptuntersuchung	;c5H
n:have	Z[A?
n:he'll	PA<X
n:head	?FLb
n:health	S@dH
n:hear	L&]R
n:heard	GBKa
n:hedge	<86m
n:held	a01P
n:her	K-S[
n:here	[O+Q
n:hereof	W=GX
n:hexavalent	?H?h
n:high	BIHa
n:him	>6V]
n:hire	ML9V
n:his	Z0LP
n:history	6B@m
n:holiday	PD3W
n:home	=;Mc
n:honour	UV<F
n:hospice	9B^I
n:hot	;X>O
n:hotel	=<S[
n:hour	C:Me
n:house	RP:Q
n:hrs	:PaH
n:hurry	CAJc
n:hygienist	@?[O
n:i	IN4Z
n:i'm	4DBj
n:i've	]>DK
n:ich	]:?K
n:id	>Wa@
n:ie	><<i
n:if	Z6SI
n:ignore	3BFl
n:ihn	aY:>
n:ihnen	:8?m
n:ihr	2a2L
n:ihrer	G>Ec
n:ii	??Ed
n:ill	9GVZ
n:impos	@@Bf
n:in	@?Ra
n:inc	DDCb
n:inception	@:Bf
n:income	9CaT
n:increase	;FKg
n:information	]<IJ
n:inspect	;9An
n:inspection	3@Y[
n:install	>=Ah
n:instalment	d/7F
n:instead	EKLa
n:insur	1P6a
n:insurance	(K5d
n:interest	EH>a
n:internet	HB@c
n:interview	>8eC
n:into	2O>g
n:inv	?FIb
n:invoice	A05j
n:isn't	aL@J
n:iss	C;Ed
n:issu	,0;~
n:issue	@N3a
n:it'll	aTA=
n:it's	SiH3
n:itself	R=;X
n:jab	>:[[
n:jan	];BL
n:january	SE;U
n:je	3XaD
n:joan	Q@[J
n:job	IBGa
n:join	52;r
n:jour	U>C[
n:journey	@b=K
n:judg	BECe
n:judgment	AILa
n:just	J.Xa
n:k	7^<K
n:kann	EBb;
n:key	^d:,
n:keys	<dBI
n:kindly	]Bd,
n:kl	a>DL
n:know	,^c-
n:kommt	=>:g
n:komt	a;VC
n:kowalchuk	G<He
n:krijgt	<;Ce
n:ksh	d<:C
n:kwh	?^IJ
n:können	?ZY;
n:kündigung	2g;D
n:l	@EDj
n:l'échéance	Z@IM
n:la	RM2X
n:laatste	ECFa
n:lake	FADa
n:land	T68b
n:landlord	_F9K
n:laps	-l3@
n:lapse	;e>>
n:las	CB?a
n:last	LR"Y
n:late	SG.U
n:latest	o6M4
n:launch	?:Hi
n:leaflet	H?Jb
n:league	9CDi
n:lease	BO4W
n:least	aE:N
n:leave	>L)l
n:lectur	@JKa
n:left	3W.g
n:leistungsdatum	<BHf
n:les	_D<I
n:lesson	MI"]
n:let	BVc5
n:letter	U2LQ
n:letzte	cAF>
n:letzter	^G;<
n:level	B_>I
n:levy	?KNd
n:lhr	D?l4
n:library	OUa<
n:licence	=e5E
n:licens	:aMB
n:lieu	:7QZ
n:lift	K;7_
n:like	gUV,
n:limit	S<?Y
n:limite	kO?2
n:line	2IG^
n:link	NMaE
n:lis	D?l4
n:list	=AUa
n:live	A>Ee
n:llu	aADA
n:load	N?<a
n:lock	.Si,
n:lodg	?5Qe
n:lodge	V8@a
n:longer	KeN:
n:look	O1QX
n:loopt	5[1P
n:loss	=?Dg
n:lost	8^AP
n:lot	W=>V
n:low	CADa
n:lump	@FOa
n:lunch	?DEa
n:lyon	FBFa
n:läuft	8_8F
n:límite	d@B?
n:m	8b0H
n:machine	>JKZ
n:made	5/Or
n:mahnung	DBHc
n:mail	"OMh
n:maintenance	<?Jh
n:make	^K&O
n:man	UE>R
n:management	[=XF
n:manager	A@Cb
n:manufacturer's	K6Lj
n:mar	S>>T
n:market	XYE@
n:marri	A@@d
n:mart	?>>f
n:match	4;9p
n:matur	R[;C
n:maturity	An55
n:may	IaJH
n:mckinnon	CCDa
n:me	[0MM
n:mean	S>aA
n:medical	?FPZ
n:meet	M0"h
n:member	MT5R
n:membership	,_9M
n:menu	:66s
n:meter	98Gk
n:mid	JCHa
n:midnight	Q]0E
n:mile	<bEB
n:mill	]^D:
n:mine	@E_F
n:minimum	FaEJ
n:minut	>@>g
n:mir	aER>
n:mise	=B?h
n:miss	K2P]
n:moira	<K=Z
n:mon	P/kA
n:monday	T<UR
n:money	m;%C
n:month	QQ1Q
n:monthly	f96A
n:more	8RJa
n:morn	YA>M
n:mortgage	+XA^
n:mot	2l0G
n:move	GE@a
n:moved	,B]_
n:mr	M+Kb
n:mrs	4:Rf
n:mulhearne	<<Dk
n:mum	@CKa
n:music	N@_@
n:muss	]S>A
n:my	^/N[
n:möglich	=WPP
n:n	<BFh
n:nach	WP[8
n:nacimiento	CDCb
n:name	9LaM
n:namely	bKI@
n:natural	KbG>
n:ne	<BDe
n:net	b:=B
n:new	EP.[
n:next	SYS<
n:nicht	Sa5I
n:niet	7^>V
n:noch	@ZDO
n:nominat	;IKe
n:non	TA@Q
n:noon	PRa@
n:normal	]@EH
n:normally	>?<e
n:northbound	?HHf
n:not	JI?]
n:notary	JhH8
n:noth	@,4n
n:notic	?F@f
n:notice	"Z(t
n:now	aNIB
n:nr	<3Fq
n:number	P.f?
n:nur	1L2i
n:nurse	@RMU
n:nächste	/J_F
n:nämlich	a_K8
n:née	FBFb
n:o	HF=_
n:oe	CIKa
n:of	@B?k
n:off	Na>E
n:offence	5:Dp
n:offer	.#Sw
n:officer	:Q_K
n:ohne	_=CI
n:old	AC8g
n:on	MF?a
n:once	3aTE
n:one	W;3^
n:one's	4?<p
n:online	O0aE
n:only	"YQZ
n:open	70Ql
n:openstaande	SD@U
n:operation	YB@Z
n:opt	C>^L
n:orchard	>JCe
n:order	<F5i
n:ordinary	<;Jl
n:organ	IHAa
n:original	<:>l
n:originally	:JJd
n:other	K8SX
n:our	[<FN
n:out	5f"V
n:outstand	j=@8
n:outward	AE9i
n:over	-a"[
n:overdue	CKMa
n:owe	_7>L
n:own	<9XZ
n:owner	U=9[
n:p	>Wf>
n:pack	;HZO
n:package	Pf@7
n:paga	n<;2
n:pago	Q7:W
n:paid	VL0T
n:paiement	aBHB
n:paper	875p
n:par	aS:D
n:para	+Lac
n:parade	?<Bf
n:parcel	V?FV
n:parent	ON1V
n:parish	YG;U
n:park	1JaN
n:part	h.9B
n:partir	V@AU
n:party	?80k
n:pass	+K-e
n:passport	3BTa
n:password	CI@[
n:past	XY;B
n:pate	HA?e
n:patient	>R;a
n:pay	q.,F
n:payable	i(.F
n:payer	QN9R
n:payez	a<CJ
n:paying	[<=K
n:payment	e",R
n:paynow	YC@N
n:payroll	6@Sl
n:pays	[68Q
n:penalty	d<9C
n:pencill	AJ;h
n:pension	R?:]
n:people	AICa
n:per	MJ@W
n:period	DHAe
n:periode	E;Ih
n:periodo	/9Cy
n:permit	@X@L
n:person	DIIa
n:personal	=A?d
n:pfizer	@C=e
n:phone	N1Ag
n:photo	T??Z
n:piano	a>>M
n:pick	6/ab
n:plac	'4^a
n:place	DQ'^
n:plann	T8?Z
n:play	7X:W
n:plot	;W?R
n:pls	jFA5
n:pm	QQa@
n:point	91[Z
n:policy	+[4V
n:poll	@><g
n:pool	AP=X
n:por	X8ZK
n:port	?K9^
n:portal	86eK
n:portrait	@B=e
n:pos	EEJb
n:position	?YGT
n:post	S)Ba
n:postmark	^83O
n:potato	BGCa
n:pour	X5VC
n:power	<<Bh
n:pre	BAaD
n:premis	5h=@
n:premium	NP8U
n:prend	>[@K
n:prepar	88<q
n:present	Ol:<
n:previou	76Cr
n:pric	81;s
n:price	O;,f
n:print	AE>a
n:printemp	@A[M
n:prior	I@Ka
n:pro	5MFa
n:process	96Bq
n:prochain	M;c=
n:produc	@GMf
n:project	T=DX
n:promis	f=<@
n:promotion	B5Hk
n:property	W4<a
n:protect	5l7=
n:protection	X^F9
n:prélevé	fEJ:
n:prélèvement	Y=DO
n:próxima	>ZAN
n:public	<DGf
n:publish	@AHd
n:pump	N8RS
n:purchas	2K@d
n:purchase	3MFg
n:purchaser	g@C;
n:put	^I5R
n:période	A:Ml
n:q	B@>g
n:quarter	O0;a
n:quarterly	:YGW
n:que	^6U>
n:questionnaire	@Bg8
n:quid	Z?:M
n:quiz	:DEf
n:quotation	E?Ic
n:quote	<8Dj
n:r	A;/f
n:rabi	6EaI
n:race	9DGh
n:railcard	MkH5
n:rais	3FHm
n:ran	?/Dr
n:rate	UU5L
n:rating	Z>IL
n:rawcliffe	EFGb
n:rd	U;;R
n:re	@DWV
n:reach	aP5M
n:read	(HOb
n:ready	@.-o
n:real	eIG<
n:receipt	/4Jk
n:receiv	73Ev
n:receive	NZ6Q
n:rechnung	a?CL
n:rechnungsbetrag	CF@a
n:rechnungsdatum	7ACk
n:reconfirm	Fa=F
n:record	NI.[
n:redeem	AJ5b
n:reduc	MbK;
n:refresh	Ag=7
n:refresher	:X<V
n:refund	*<Bv
n:reg	>@;p
n:register	5:^Y
n:registration	FV=R
n:rego	<j:3
n:rehearsal	7@R^
n:reiseversicherung	@W>O
n:releas	H6A_
n:relevé	4;5p
n:remain	F_8J
n:reminder	;F>g
n:remit	k03E
n:ren	?UEP
n:rendre	M5g3
n:renew	IR3Y
n:renewal	%Y.[
n:rent	U;KR
n:rental	ScC8
n:reopen	=9>i
n:repair	3X:V
n:repayment	h98B
n:replac	8Y9_
n:replacement	^;LF
n:reply	*/Ra
n:report	M==h
n:request	85aR
n:requir	Zd37
n:reserve	>@=f
n:resident	BEFa
n:resolv	=IKe
n:respond	=??e
n:rest	OO4Y
n:restart	9D?k
n:result	C=<g
n:resume	CBBb
n:retir	A<Ch
n:return	",lW
n:rev	@?@e
n:revenue	R>=Z
n:review	%,Tr
n:reçu	3FDm
n:reçue	;a?N
n:right	P/[T
n:ring	I4^K
n:road	?X3S
n:roll	B@[K
n:rond	U@AT
n:roof	9GWS
n:room	S?UM
n:roscommon	KHEa
n:rosslare	KGCb
n:rota	8=Oc
n:round	[;ML
n:row	?SHT
n:rs	U94U
n:runs	AZ)R
n:régler	e8;C
n:s	.fKE
n:sail	Da<C
n:salary	O6DZ
n:saldo	AEEe
n:sale	/);~
n:same	W;VH
n:sampl	B@;d
n:sample	HHCb
n:sans	PV^8
n:sat	I"bH
n:saturday	[2[C
n:save	>KLb
n:saver	@aDI
n:saving	O4>a
n:saw	C<Gf
n:say	^=X7
n:says	CX,T
n:scaffold	CAKa
n:scan	>9Q^
n:schedul	b32J
n:school	K">m
n:scrutineer	;>k5
n:se	#U2e
n:seal	=?TY
n:season	%KPa
n:seat	:Z9Y
n:second	h4,D
n:secretary	?O_@
n:section	?]X?
n:security	O=@_
n:see	E<2f
n:seed	:B9g
n:seen	A;:j
n:seit	73=o
n:send	X:CT
n:senior	9L@a
n:sent	.4Np
n:sera	W9:W
n:seront	=FAf
n:serv	:2<s
n:servic	0DJf
n:service	+JHe
n:será	:T?U
n:session	I3[K
n:set	S14a
n:settl	X)3^
n:settle	p459
n:settlement	mBE5
n:sgd	CKKa
n:shall	Ea9I
n:shar	8>^R
n:shed	8XVW
n:sheet	8BWd
n:shift	NR<U
n:ship	[5=M
n:shoe	:D]Q
n:shop	HR3a
n:should	;K*p
n:shout	CDc;
n:show	JA7c
n:showroom	I?Ld
n:shut	;SJW
n:si	_;7P
n:sich	>FbC
n:side	8:<n
n:sight	JCGa
n:sign	7EGh
n:signature	2QNW
n:signé	<D]K
n:since	)"0~
n:sind	X9YG
n:singapore	>AbA
n:sit	S;D_
n:site	<HCc
n:sits	<E:i
n:six	^;RD
n:skip	@FSa
n:slot	9<Pa
n:small	=@Dd
n:so	d=KC
n:soit	g8T5
n:sold	574r
n:solde	>DHd
n:solicitor	AA@a
n:some	BC=f
n:someth	;aSE
n:somit	LcA?
n:son	<WAX
n:sonntag	@BAc
n:sorry	[>@K
n:sort	a@;R
n:space	GeH;
n:spare	:;:j
n:special	B@Le
n:specimen	=>?c
n:spend	,fDL
n:spent	Rm9*
n:sport	>CCf
n:spring	Z=DO
n:spätesten	SZ?F
n:staat	6D@k
n:staff	5@Pc
n:stairlift	?UDR
n:stamp	d7?D
n:stand	AC1g
n:standard	DEGa
n:start	A8Me
n:statement	;:Dn
n:station	2LYX
n:statu	@PC]
n:stay	(V)_
n:sticker	@R>V
n:still	_'WL
n:stitch	AHGb
n:stop	@u"7
n:stor	HHGa
n:storage	;=Ve
n:straight	@JMb
n:street	,,Tf
n:strike	IAIa
n:student	-5>w
n:studio	@JB[
n:study	IdH=
n:su	OK6V
n:submitt	G9[P
n:subscription	[_A8
n:such	U?FT
n:sum	c=BD
n:summary	7@Gj
n:summer	K1aT
n:summon	?E]R
n:sun	95aI
n:sunday	^&UO
n:supper	5<Og
n:supply	EDJa
n:support	>K@^
n:sur	^C;F
n:surcharge	eCG;
n:surgery	TB=W
n:suspend	;JBb
n:switch	3[BQ
n:table	L<7f
n:tablet	<OaC
n:tag	7[ES
n:tagen	X?EO
n:take	_<%W
n:talk	8BAf
n:tank	3<Sa
n:tariff	?Y>N
n:tast	;H?i
n:tax	NW0N
n:te	c50O
n:tea	L<BZ
n:teacher	A7YV
n:team	Aaa4
n:technician	<=@h
n:telephone	7<=k
n:tell	'[g%
n:ten	6FEj
n:tenancy	8B:g
n:tenant	6aTK
n:term	,GEk
n:termin	5==n
n:termina	OT:O
n:terminat	/r26
n:terminate	>kU4
n:terrace	:>VT
n:test	'HIj
n:text	@AN]
n:th	[?@M
n:thank	;IEj
n:that's	pL.,
n:the	I=YT
n:their	P5Aa
n:them	:TXL
n:then	I64f
n:there	7U2c
n:they	6j5?
n:they're	W[?C
n:third	OG<X
n:this	W"B_
n:those	F;Q]
n:three	fI:?
n:through	=e&M
n:thru	0^5L
n:thu	;8[X
n:thur	I30e
n:thursday	[4QM
n:ticket	4[LM
n:tiendra	IDHa
n:tiene	2V@P
n:til	<aAR
n:till	O[>G
n:time	a9DN
n:timetable	:2<p
n:tine	KGIa
n:title	EBDe
n:to	>_GQ
n:today	=>Fg
n:toll	DJMa
n:tomorrow	]?=Q
n:took	=;7i
n:top	NN7V
n:tot	<MJV
n:total	Z6?N
n:tournoi	8:?j
n:toward	9_^=
n:town	WB;U
n:trade	@CGc
n:train	CN@a
n:transaction	R;>Y
n:transfer	WF/T
n:travel	JU/R
n:treasurer	_:;L
n:trial	0M=a
n:trip	107u
n:trout	M8@c
n:truck	:;Cg
n:truste	;FAk
n:try	a<>K
n:tue	8<fC
n:tues	d9Y>
n:tuesday	M*]O
n:turn	BF6f
n:two	ZV>I
n:typed	FFAe
n:u	aMCC
n:uiterlijk	a@U8
n:uiterste	T=AP
n:um	eA;C
n:und	97@n
n:under	2Q;e
n:unit	.ZFY
n:university	@QHU
n:unles	bJEA
n:unpaid	a.7K
n:uns	8[W<
n:unser	FC?b
n:until	:dHH
n:updat	9LD_
n:update	a:DI
n:upto	^b:7
n:ur	IW@Q
n:usage	D>Ee
n:usd	aLKB
n:use	<f6O
n:used	+a5R
n:using	5a;T
n:usted	aJ?I
n:usual	Q@EU
n:utrecht	@<@f
n:uw	,aMB
n:v	05Ya
n:va	:LZL
n:vacat	8h:A
n:vaccination	6JaO
n:valable	7U7X
n:vale	@@VR
n:valid	1a6N
n:validity	/i*>
n:validité	<f<=
n:valuation	:8VZ
n:value	.5^Y
n:vehicle	Aa>E
n:vence	Vl:-
n:vencimiento	[aC<
n:verliert	H_I@
n:verloopt	8a9F
n:vers	;=VY
n:versammlung	JNAc
n:versement	S?8W
n:versé	<ECg
n:vertrag	:a@H
n:view	C;?g
n:vigor	;M=[
n:village	;>UY
n:virement	@FJa
n:visa	DN@a
n:visit	CAHa
n:void	3j==
n:vom	8=<r
n:von	j[I/
n:voor	PLa9
n:vor	U:>V
n:voraussichtlich	:DJh
n:vos	8::n
n:vote	8D_R
n:votre	N,I]
n:vous	J#[W
n:válida	4Y9R
n:vóór	=Yg4
n:w	P;[M
n:wage	M5:[
n:wait	d7RC
n:walk	F>Dg
n:want	f"GF
n:ward	::@k
n:warehouse	DIGa
n:warranty	>_5J
n:was	1+A~
n:wash	?W;[
n:water	36@o
n:way	6>Fm
n:we	[;IN
n:we'll	Q?UO
n:we're	IW4X
n:wed	R0h9
n:wedd	Z;VG
n:wednesday	Y=VL
n:weds	S>_C
n:weekend	A8Hk
n:well	OZ@N
n:went	53Ds
n:were	J<@a
n:what	P>]F
n:when	a?GL
n:which	R@aG
n:whitlock	EJLa
n:who	E2Ra
n:will	CT<Z
n:wind	:X?O
n:window	O:4^
n:windscreen	DkA6
n:winter	66?o
n:wiped	9]DM
n:wir	PH/W
n:wird	CJ1a
n:withdrawal	a=HE
n:within	S81Z
n:without	d1WN
n:won't	4TAa
n:wordt	U1<Z
n:work	0YLS
n:workshop	K=Hb
n:world	CEAc
n:worm	D<YR
n:would	6..u
n:writ	5aV2
n:write	<Ci8
n:written	KC?_
n:wrote	@ILb
n:wurde	?<Hf
n:wurden	@FBe
n:x	CJLa
n:xx	G;Ha
n:y	OX:J
n:year	CN,a
n:year's	;TAZ
n:yearly	:DAf
n:yes	;:Gc
n:yet	>S>U
n:you	N5Ad
n:you'd	C?:d
n:you'll	"a1s
n:your	T?DY
n:yourself	gD=?
n:zahlbar	]/0O
n:zahlen	e>A?
n:zahlung	[5;R
n:zahlungsziel	fCB9
n:zaterdag	AE?e
n:zeitraum	98Et
n:ziehen	aDEB
n:zone	5R=a
n:zu	h==:
n:zur	=:XZ
n:{x}	R]1M
n:£	j62C
n:ª	V@AQ
n:à	SaJ<
n:échéance	UO7M
n:été	66@r
n:überweisen	CBBa
n:überweisung	a62P
n:€	k#0G
p:!	24So
p:#	b@@U
p:$	y--I
p:%	CH*i
p:;	L4RX
p:?	#IiO
p:a	>WMU
p:aan	Q_@@
p:ab	"TUY
p:abbiamo	[;9O
p:abc	@cEA
p:abernathy	[aA@
p:abgegeben	CJEa
p:abgerechnet	dC3A
p:abiodun	PdJ8
p:ablauf	D>Cb
p:able	CKaB
p:abonnement	?VHQ
p:about	"MrK
p:above	PV:P
p:abroad	1[]S
p:acc	aKIB
p:accept	P7%k
p:accident	A=Db
p:account	T3KZ
p:achebe	E:T]
p:acknowledge	IBFa
p:acorn	aB?H
p:act	M@F^
p:action	AQ=a
p:activa	J=Nd
p:add	J8P]
p:added	O@?X
p:additional	bEHB
p:addres	BW6Y
p:adebayo	F<Kf
p:adjust	9;^[
p:adjustment	BFJa
p:administrator	CD<i
p:admission	U2&b
p:admit	@WIT
p:admitt	DDCb
p:adult	Ii:D
p:advance	X1(V
p:advice	=<Ii
p:ae	?X<R
p:aeaf	kGN5
p:aed	a@EG
p:affect	=DWa
p:afterward	8_[>
p:afvalstoffenheff	BHJb
p:against	Ea6O
p:age	747q
p:agency	Ya<?
p:agent	5f9P
p:agm	a>R@
p:ago	FdH<
p:agre	WaJ?
p:agreement	7N^N
p:ahead	%DnN
p:ahoy	@S@a
p:aid	CZf2
p:air	>[BO
p:aktenzeichen	CIKa
p:al	YG4Q
p:alarm	=Ua7
p:all	H)Wd
p:allotment	a<]I
p:allow	aaI8
p:allowance	?aNK
p:almost	/aE[
p:along	2X8_
p:already	)_/n
p:alter	ANGa
p:alto	EH@e
p:altogether	RJ@Y
p:am	)PgN
p:amahle	AHFc
p:amende	bLM?
p:amount	R<PO
p:an	2[:b
p:and	J?J]
p:angekommen	@Z]<
p:angela	@PLV
p:angestellt	=EXQ
p:anke	3NXZ
p:annika	MDaF
p:anniversary	?fA=
p:annual	aLLA
p:answer	Q8Ka
p:antrag	=GFg
p:anx	H<Me
p:any	#9Ey
p:anyone	9N8d
p:anyth	<WaE
p:apk	BU@S
p:app	bFHC
p:appeal	5C5p
p:appear	S9RW
p:appli	PM.]
p:applianc	X>@^
p:applicant	4FX^
p:application	M7aQ
p:apply	;AMe
p:appointment	MD5b
p:appreciate	aMI?
p:approv	(:Ps
p:apr	B7Hi
p:april	b@BB
p:aprobó	hHA8
p:around	:AcL
p:arrang	FeG>
p:arrear	i16@
p:arreglar	hHA8
p:arrival	HADa
p:arrive	MZ+Q
p:arrivée	BGEc
p:as	L,Qc
p:ascensor	eB?>
p:asks	CZ=V
p:assess	hKB9
p:assessment	i+DH
p:assignment	Ae>@
p:assistance	;TUS
p:assur	:_HF
p:at	DNdF
p:attend	/4a^
p:attestation	B;Fh
p:auction	?<8l
p:aucune	<;Bj
p:auf	T)JY
p:aunt	Sa7B
p:aus	GaGB
p:auto	S@6Y
p:autohau	G=Ld
p:automatic	jBB7
p:automatically	a7FU
p:autopay	U9FW
p:autumn	PL=T
p:aux	BDHc
p:avant	>+fE
p:ave	U=@Z
p:average	C>Md
p:avi	GBHa
p:avis	L:B[
p:avoid	6HaW
p:avon	J:cI
p:award	"X6m
p:b	;XXG
p:baby	:^]?
p:back	B"Tl
p:bad	@V8d
p:badge	Ef6F
p:baggage	dEG@
p:bags	FN?Z
p:bal	aACD
p:balanc	V<GW
p:balance	EB7f
p:balcony	:>Dh
p:ballot	?DQY
p:band	T?9[
p:bank	L/Mc
p:bankverbindung	A>^I
p:barclay	<C?c
p:bare	BIOa
p:barn	KfG>
p:based	GCKa
p:basic	?;Kk
p:batch	F;=g
p:bay	H3;i
p:be	BKhE
p:beach	IEIa
p:bear	==Cf
p:beaten	<_?O
p:beatrix	K>g<
p:becom	^>AL
p:become	<FAh
p:bee	<e7>
p:been	9nBH
p:before	fF?E
p:begin	dAEF
p:beginn	@[ZI
p:begun	;?Hh
p:behind	g<T>
p:bei	62[a
p:being	BbLH
p:beitrag	m=@4
p:beitragsrechnung	FAFc
p:bell	PE2a
p:below	a5MS
p:beneficiary	=7Iq
p:benefit	:6Eq
p:bent	;AW[
p:berechnen	l:a+
p:bereit	:@Cg
p:bergsig	CW4b
p:berth	O1@j
p:bescheid	D@Be
p:bestätigen	9K9f
p:betalen	iB@;
p:betrag	<2_[
p:betriebskosten	JDKa
p:beträgt	i?;;
p:better	=V@^
p:between	E:T[
p:bewoner	<@:k
p:bezahlt	K<Aa
p:bic	AGHa
p:bicycle	CZ@M
p:bid	cFEB
p:big	LX:Q
p:bij	B8eF
p:bike	@If8
p:bill	p"3M
p:bins	IHFb
p:binti	GBBa
p:bird	=?^L
p:birth	5O[Q
p:birthday	:R;a
p:biscuit	H7cS
p:bit	_C8Q
p:bite	jGI7
p:bitte	R0RR
p:black	BDd?
p:bleibt	P>Fa
p:block	O=LZ
p:blood	-EaX
p:blue	Jd=C
p:board	f'OD
p:boat	:[CO
p:body	=LMc
p:boerewor	BJGa
p:boiler	@aVG
p:bonjour	)aYI
p:bonu	2<Ok
p:book	L7VW
p:boot	?ILc
p:born	2?T^
p:borrow	h>A;
p:borrower	X>KN
p:both	Z<SK
p:bought	F}(&
p:bowl	TVe0
p:boxe	;TNT
p:boxing	GBNc
p:braai	FAMb
p:bramble	NbB:
p:branch	+UYS
p:brandt	=Z,V
p:bras	>@]J
p:breach	CHEb
p:break	k^4/
p:breakfast	<<^U
p:bridge	a8@F
p:brigade	?DIc
p:bring	@<aQ
p:bristol	=aLM
p:broadband	=aLL
p:broken	XB?Q
p:bronwen	;IFg
p:brother	_<8M
p:brought	Jb<J
p:brow	?aKJ
p:bs	>aKJ
p:budget	_@_<
p:build	@aIK
p:builder	[YJ<
p:bundle	@__5
p:bureau	FC;e
p:burial	jK?3
p:burn	BJ?f
p:bursary	:?>k
p:bus	Z_2:
p:busines	aXJ?
p:but	wFF-
p:buy	8)Iw
p:buyer	D;?e
p:by	Q9QT
p:c	:SNW
p:ca	9NUY
p:cable	H@Bb
p:cactu	H=Cg
p:cada	6HCi
p:cadeau	8[FR
p:cake	=REZ
p:callum	>AEf
p:came	NaFC
p:camp	c>FB
p:can't	GMFa
p:canada	=_?G
p:cancel	/LYY
p:cancell	,?2z
p:cap	MJd=
p:capital	]G:G
p:captain's	N@BW
p:car	a>7V
p:card	?u/E
p:care	?E]Q
p:carer	=a_8
p:carol	K7Sa
p:caroline	C:Oh
p:carpet	>@^S
p:carri	;TaG
p:carrowbeg	>MXN
p:carry	fBM<
p:carte	'lV6
p:case	,U2o
p:cashier	7;3~
p:casual	AJPa
p:cd	HFDa
p:ce	=46m
p:cease	@ATX
p:cellar	7b;a
p:center	I@Ia
p:centre	8FVX
p:century	=_a<
p:ceremony	KLDa
p:cert	Cd=>
p:certifi	bJ@A
p:certificat	>RC[
p:certificate	"cKX
p:certify	BFDc
p:chairman	@ULU
p:challan	8LJj
p:chang	T1=^
p:change	DU:W
p:chapel	=EIf
p:charg	XC;U
p:charge	w,F<
p:checkout	LDFb
p:cheque	p)M1
p:cher	TTZ?
p:chf	[L=I
p:chief	GFKa
p:child	d@S;
p:child's	N>XM
p:children	;LWX
p:chip	CdI<
p:choose	65gM
p:chose	a6CC
p:chosen	YU=H
p:church	j?6<
p:chèque	:JIg
p:ciao	>a:L
p:circulation	G@Ie
p:citation	aG=E
p:city	;4Fs
p:civic	H>Ie
p:claim	"8hs
p:claimant	A:Na
p:clas	,hWA
p:class	F]9M
p:clause	Ha7S
p:clean	>0Ud
p:cleaner	@J_L
p:clear	hA;E
p:clearance	aO9M
p:clerk	BBcG
p:client	ZN>J
p:clinic	3BUY
p:clos	8CZ]
p:close	f4.G
p:closure	KBNb
p:cm	5AbZ
p:co	FN8]
p:coat	K9=h
p:coche	1a9Y
p:code	="@~
p:cold	Y9^B
p:colin	FJIa
p:collection	d<5B
p:college	=Z6W
p:collision	B:Lj
p:colour	>?[U
p:com	[7BQ
p:come	e4JG
p:commenc	:aXI
p:commencement	;BEe
p:comment	@DYS
p:commission	*K5s
p:committee	Q?YO
p:company	;QGa
p:compensation	4?Do
p:complaint	:;Ih
p:complet	-T8h
p:complete	;UBQ
p:compte	N?A]
p:con	Fa7R
p:concert	[@QE
p:concession	Z=CN
p:condition	A:;k
p:conduct	FGGa
p:confidential	B>Fe
p:confirm	"]Cj
p:confirmation	<:7p
p:congratulation	:BSh
p:connection	]?HI
p:consent	IY?P
p:conservancy	eJE?
p:constaté	aKH@
p:contact	9^@X
p:continuou	H<Gc
p:contoso	<KMg
p:contract	Jj2?
p:contrat	8g/M
p:contribution	]O6G
p:cook	GGGb
p:coolabah	AFBg
p:copper	@ZAU
p:copy	<V7a
p:corn	[94T
p:corner	b?=K
p:corporation	E@Md
p:cort	CCCe
p:cost	w2B7
p:costume	kF<5
p:cotisation	k7<<
p:could	W1A[
p:couldn't	aSG<
p:council	c;;L
p:count	a9XG
p:counter	h@>?
p:country	;=Wc
p:coupon	M*9s
p:coupée	9?]L
p:course	^HY:
p:court	b@>J
p:courthouse	CIb?
p:cover	Wl/8
p:coverage	Kp81
p:cr	*C4w
p:crane	DCBf
p:credit	LG"a
p:creek	@C]J
p:cros	=[CR
p:cross	B@Df
p:crown	c4GI
p:cs	=@Bk
p:cuenta	<GGd
p:current	KU5S
p:currently	?_Z=
p:curti	F>Jd
p:custom	U<;Y
p:customer	a@,R
p:cut	O</f
p:d	V_*F
p:d'activité	4C]a
p:d'un	9Z@a
p:da	<W9Z
p:dagteken	EHIa
p:damage	GF;a
p:danach	PX=O
p:dance	_@U?
p:daniel	QV:M
p:danke	IBFa
p:dann	a>6K
p:darnell	L@Kb
p:das	a2MQ
p:dass	I2>h
p:dat	<ABf
p:data	,P>m
p:date	qR87
p:dated	?F=h
p:datum	2,4x
p:daughter	D>?f
p:day	Q#Va
p:days	RbK;
p:dc	nFG3
p:de	:MUV
p:deadline	<AGi
p:deal	@GVZ
p:dear	1KYa
p:debit	e4LE
p:debt	l2S3
p:dec	AA?e
p:december	TK0R
p:declin	fR<9
p:decorrenza	EFJa
p:deduct	I=A]
p:deduction	Y@ZB
p:default	?aFF
p:del	g"a8
p:delay	??Ce
p:delight	7BKf
p:delinquent	9EAk
p:deliver	@JHb
p:delivery	I>:a
p:delorme	<9Hi
p:dem	[?a<
p:demand	n>A3
p:demande	B5>m
p:dental	NL9[
p:denver	ID?c
p:dep	GB@i
p:depart	JDCb
p:department	;0Iv
p:departure	d?<C
p:deposit	b73O
p:depot	T=JY
p:der	D>Oa
p:dermot	=FdB
p:derrama	dB<@
p:des	G8dK
p:description	@MNc
p:deshalb	N=]H
p:deshkar	Z;<U
p:designation	A@Le
p:detail	8JaS
p:deux	@CFc
p:development	[@@J
p:deze	FC8g
p:dezember	aELB
p:dhr	EBHb
p:did	Q[<J
p:didn't	a?L@
p:diese	=;]R
p:diesel	IW9X
p:different	<Fk6
p:digital	[L>Q
p:dinner	2a7^
p:dir	K;_H
p:direct	R/SQ
p:directly	=JBf
p:director	:=aa
p:disc	?bHF
p:discharge	X@BZ
p:disclosure	FFKb
p:distribution	<HNe
p:district	F=WW
p:dit	Z;QC
p:divid	IC8^
p:dividend	0?Uh
p:dlamini	=FJh
p:do	/8jU
p:dob	8e3F
p:doc	ABJb
p:doctor	O5XS
p:doe	G@@e
p:does	8RGZ
p:doesn't	f9X4
p:dog	C_;Q
p:doing	8R^F
p:dollar	@X8X
p:domain	3X9O
p:don't	bG=L
p:door	7:Im
p:dose	/4Tf
p:dossier	Z;XA
p:dot	U>>R
p:double	O>ZN
p:dove	>_IF
p:down	[B,S
p:dozen	H9Mg
p:dr	A34s
p:draft	_5YK
p:drain	T<:W
p:drainage	]B=J
p:dram	CLIa
p:draw	@;6r
p:drawn	M:VQ
p:dres	O<Ja
p:driv	RU>J
p:drive	1Jg@
p:drop	^>?N
p:drove	U?JP
p:dry	KQ;Z
p:du	V;A[
p:due	]4EM
p:dues	Z6WE
p:during	]Q;K
p:duty	q<47
p:dwayne	?_DD
p:décembre	Y=BP
p:día	0<Oh
p:días	aV@@
p:e	JJ#a
p:early	X<9T
p:earn	2VXQ
p:earning	8BLk
p:east	I8Oa
p:easter	8DMf
p:easy	I:ZQ
p:eat	=X<]
p:eb	GELa
p:eee	BFEb
p:een	M?=_
p:eens	DAaB
p:eerste	@@Ad
p:effect	5H>m
p:effective	<k-@
p:eggs	CF=d
p:ein	UC2V
p:eine	<MCc
p:eingegangen	D;Dg
p:einkommensteuer	FCKc
p:either	B:8m
p:el	^>;P
p:election	>>f>
p:electoral	I?Hd
p:electric	0REi
p:eleven	=fRE
p:eligible	:KKg
p:else	9UJV
p:emi	FBEb
p:emil	cJ8D
p:employ	P7UU
p:employee	0,E~
p:employer	23^]
p:employer's	EbFB
p:employment	(DVe
p:empty	X?@W
p:en	O8GZ
p:enclos	N'XZ
p:encore	Y@BN
p:end	Mh;:
p:ende	:YW;
p:ended	@<Ua
p:endet	2;Gk
p:endorsement	KcL<
p:ends	UaE>
p:endur	ACFe
p:energy	BZ?W
p:enfant	F@Lc
p:engineer	W<UM
p:enjoy	W8Ka
p:enough	?JIc
p:enrolment	R@>X
p:entitlement	UY9G
p:entri	U@VE
p:entro	W99]
p:entry	VK1Q
p:entsprochen	DKKa
p:equipment	GaW9
p:er	S>KT
p:erhalten	A=?e
p:erreur	c;9F
p:error	>?>g
p:erstattung	9FFh
p:es	D6He
p:esposito	BO@X
p:essensgeld	eCJ<
p:essential	aGN@
p:est	U+7Y
p:estimada	.X=W
p:estimado	0ZAa
p:estimat	h;?>
p:estimate	V2;_
p:está	Q=?T
p:et	<SQQ
p:etwa	CJEa
p:eur	h"BK
p:euro	a%0V
p:europe	CaDB
p:even	O>aF
p:evening	hEI9
p:event	4ECd
p:every	3E<u
p:everybody	=C^N
p:everyone	5XJ[
p:examin	UXT9
p:examination	m99:
p:example	0Z5Q
p:exception	BKCa
p:exces	=B=j
p:exchange	]9II
p:excit	dFJ=
p:exemption	@_KD
p:exigible	R<;a
p:exp	C=Gj
p:expect	@Bs*
p:expens	G<B_
p:expir	Qa,I
p:expiration	BcA>
p:expire	8^YA
p:expiry	)s+6
p:extend	&s+D
p:extension	aB@E
p:extra	ZJ9P
p:eye	DK:i
p:eyes	9?R]
p:f	3P3g
p:facture	]<CL
p:fahrzeug	AY=M
p:fail	_YR<
p:fairbairn	H=Nd
p:fall	X=<R
p:famili	[3VH
p:familie	P_<E
p:family	QPg9
p:fancy	7;S]
p:far	dO:<
p:fare	H;^M
p:farm	A_<L
p:fast	1_?T
p:favorable	=M?^
p:fd	=SKV
p:feb	jJ<7
p:february	?>Ya
p:fecha	DW6T
p:fed	ECMa
p:federal	=IHh
p:federation	J=Ne
p:fee	o>*B
p:fees	l#0I
p:feet	BAc?
p:fell	]>HJ
p:fellside	?WAa
p:femi	BG<d
p:fence	[[;?
p:ferreira	3QJ_
p:ferri	M?Mc
p:fetch	a@Y@
p:fibre	HAIa
p:field	V?@W
p:fiesta	L?La
p:figure	DLaK
p:file	NR2V
p:filing	Z<EY
p:fill	Y:.g
p:fin	KaM@
p:final	9OAh
p:finance	c?8B
p:finch	DS<U
p:find	ZO<P
p:findet	<:T[
p:fine	i<J>
p:fire	*][C
p:firm	NJ@^
p:first	a-LO
p:fish	8Y7Y
p:fitnes	:e=F
p:fitt	?*Fn
p:five	Y_+@
p:fix	:aJE
p:fixed	No?1
p:fk	?H@a
p:flat	^a+A
p:flexible	9;dC
p:flight	?.Kk
p:flood	;P5h
p:flown	UaB=
p:flue	P=HY
p:fly	BDaB
p:food	4X_E
p:ford	@WIO
p:forgiven	BFKa
p:form	@%kD
p:fortnight	gSB7
p:foster	AU>Y
p:found	PW;R
p:four	SQ1S
p:fourth	aIGC
p:fr	C>]K
p:free	144}
p:freeze	D?;c
p:fresh	=>YU
p:fri	D>aK
p:friday	>2Fm
p:fridge	6TZK
p:friend	VI/W
p:frist	XG=P
p:from	4aJY
p:front	GAGa
p:frozen	[G@I
p:fuel	b<DO
p:full	HZ=P
p:fully	6BWa
p:fund	e4BF
p:funeral	iJC6
p:furniture	=EEe
p:further	85Wd
p:fällig	?DAe
p:für	PT>P
p:g	NU;M
p:g'day	;GaR
p:gafa	BCGb
p:galette	=C=k
p:garage	YK?O
p:garden	:EX]
p:gas	:ZTI
p:gate	T4aB
p:gavin	=@Gg
p:geachte	_E?D
p:geb	FFEd
p:geboren	@?Dg
p:geehrte	DW>R
p:geehrter	9X>R
p:geld	GB?b
p:gemeente	CE@c
p:gender	AGCh
p:general	2N?h
p:gentile	/>W]
p:gentle	aZA:
p:get	%L-r
p:gethin	<UMW
p:gets	e5FD
p:gett	4_VF
p:gift	-g*N
p:giro	aEa:
p:giving	;BV]
p:glas	<KHb
p:glass	H<PX
p:glycin	G=Id
p:gmbh	<>Bg
p:go	Y>SJ
p:goes	I7J^
p:going	'b+a
p:gold	A3Dm
p:golden	AEEc
p:gone	GC/e
p:good	AdEG
p:got	>FVX
p:govern	;HLg
p:gr	=XDW
p:grade	UYU>
p:graduation	HJaD
p:grant	BM:a
p:grati	7BR_
p:green	?_FC
p:gros	@[GX
p:ground	Y<RG
p:grove	RB<[
p:grower	@LId
p:grupo	8C;j
p:gst	a;2X
p:guarante	?LKa
p:guarantee	:a^@
p:guest	:;Z[
p:gunsten	M=C[
p:guten	:R>V
p:guthaben	#6St
p:gutter	N>@[
p:gwen	;IF^
p:gültig	3k:=
p:gültigkeit	D@XS
p:h	V1^H
p:ha	H>1b
p:haben	F_,O
p:had	bb:3
p:haggi	?BPa
p:hale	_?BI
p:half	i23J
p:hall	NMg9
p:hallo	MeB=
p:halv	pHG1
p:handelsrechnung	GFKa
p:hang	YT?H
p:hannah	D;Ci
p:happen	h>JC
p:happy	aZE@
p:harbour	;UPW
p:hard	??9g
p:hart	>FOf
p:has	TY3O
p:hasn't	Qg<8
p:hasta	?96m
p:have	7MfO
p:haven't	ElR5
p:having	<]AQ
p:he'll	<G]R
p:head	iT57
p:health	Q_]6
p:hear	4HZX
p:heard	IdV7
p:heat	9^5^
p:hebben	X7C^
p:hebden	JWa?
p:hebt	>=@g
p:hedge	JT=U
p:heeft	[85N
p:held	a1NL
p:hello	2lj1
p:help	)YCd
p:her	aO@H
p:here's	S[X;
p:hereby	UEe7
p:herr	3h9B
p:het	eRS.
p:hi	?TdE
p:hiermit	8V>S
p:high	h7@C
p:him	Q93]
p:hire	VD>S
p:his	a6=N
p:history	BAHf
p:hiya	Hb<J
p:hoa	eAT;
p:hobart	W=@b
p:hola	,_<N
p:hold	c5LL
p:holder	9_2J
p:holiday	V)ZV
p:home	HJgB
p:honda	F5Ml
p:hook	M@=a
p:hospital	cG-K
p:host	8XHS
p:hotel	879s
p:hour	?HWY
p:hous	R2B_
p:house	VI7P
p:household	I6XW
p:how	LdCE
p:hr	7=@m
p:husband's	@FKc
p:hut	=<^O
p:huur	[;SD
p:huurcontract	>VCS
p:huésp	@HNb
p:hyde	M?Kc
p:i	FcGK
p:i'd	]>7P
p:i'll	]W3E
p:i'm	cGQ?
p:i've	a[S7
p:iban	@BEc
p:ice	_B=N
p:ich	Y_5=
p:id	3YXL
p:if	Z-HX
p:ignore	AHBb
p:ihn	TA@V
p:ihnen	)aLV
p:ihr	AZ@X
p:ihre	.dDU
p:ihrem	7RNZ
p:ihren	>Z;Z
p:ihrer	:W<T
p:ik	b==C
p:il	FbDI
p:im	M_@G
p:immer	EJDa
p:important	@@Lg
p:importe	L;]L
p:impos	ZDZ:
p:inc	E9Bi
p:inch	?=Mh
p:incident	C=He
p:incl	d=JI
p:includ	]P7I
p:income	85Ue
p:increase	>A_M
p:inform	eaC7
p:information	0K4j
p:inspect	8aLH
p:inspection	:MM]
p:install	8Y>Z
p:installment	IO;Y
p:instalment	yR/(
p:instead	0^WQ
p:instruct	I=Hc
p:instruction	RK@T
p:instrument	@BLg
p:insur	>[>N
p:insurance	9s-?
p:insurer	aIY8
p:int	4?Hm
p:interest	IC<a
p:interim	9CGf
p:internet	4VK_
p:interview	aFS=
p:interviewer	@Ee?
p:into	UNb9
p:inv	Q=@V
p:investment	A6Hi
p:invit	7a[A
p:invitation	<V;]
p:invoice	e%)N
p:ip	BJMa
p:iqbal	J@Je
p:iron	ZB<M
p:ironbark	>PCa
p:island	@=Lk
p:issu	__D8
p:issue	Rc/@
p:it	PPZ@
p:it'll	=ZCP
p:it's	HVk7
p:item	D=]O
p:its	?8=n
p:itself	BAMa
p:j	0<4u
p:jab	8;>j
p:jahr	aM@?
p:jahre	=YFT
p:jahresbeitrag	aA=G
p:jan	oGC2
p:januar	cHF>
p:january	c34J
p:janvier	PE?U
p:je	7LM_
p:jean	BKKa
p:jess	;LNg
p:job	1E<o
p:john	5=Eq
p:join	,8__
p:joint	Y[H@
p:jonna	T@GW
p:joseph	:ABh
p:journey	E8Hj
p:judgment	X@BN
p:julie	I=Md
p:jullie	;3aV
p:july	;;[b
p:june	R:<_
p:junior	b0a>
p:junta	dB9@
p:juror	B@^K
p:jury	81a^
p:jusqu'au	Fd5B
p:k	HY.R
p:ka	C4Io
p:katz	GBHa
p:keeper	aDa=
p:kein	Y]D<
p:keine	;AJg
p:kennel	9N?a
p:kenneth	HFFb
p:kennzeichen	GaIC
p:kenteken	HACa
p:kestrel	EDIb
p:kettl	XG<W
p:kettle	FIBd
p:kia	<C[W
p:kids	>8aZ
p:kind	IZ8Q
p:kindly	Q8MT
p:kit	9ZUQ
p:kitchen	N@1a
p:kl	9a:J
p:klaar	2CY_
p:klantnummer	a>KG
p:km	^GY8
p:know	5YPU
p:kommt	>S8V
p:konto	L:RV
p:kowalchuk	UV@G
p:krijgt	,8Xe
p:ksh	n""G
p:kw	?@Al
p:kwabena	CCGc
p:kyc	>?aM
p:kyle	HGIa
p:küche	Z[D<
p:kündigung	3Q4]
p:l	-GOh
p:l'année	D?>e
p:l'eau	@EWR
p:la	d7Z=
p:label	Gb:A
p:labour	6aLa
p:ladi	bF8C
p:lady	8KJh
p:lakewood	GFNa
p:lamb	BDIb
p:lamp	A;^P
p:land	a?UC
p:landline	[?@U
p:lane	H=ZQ
p:lantern	<B8m
p:laptop	BC;d
p:large	8<^T
p:larkspur	BFJb
p:las	,2eL
p:late	Q.SS
p:later	.-Vi
p:latest	19Sl
p:law	:QA]
p:lawn	@=>i
p:ld	DIOa
p:le	NFd>
p:league	AIJa
p:leak	TVW?
p:learn	AFBf
p:lease	"f-T
p:least	>aCM
p:leav	<THZ
p:leave	@U_D
p:leclerc	Tc=<
p:leed	8BgA
p:left	EwD5
p:legal	=@@g
p:leider	WOW<
p:lender	P9=a
p:lens	BdH?
p:leo	YH_=
p:les	^+VG
p:lesen	EDEa
p:less	O52i
p:lesson	h)2F
p:let	jN/<
p:lets	;eCB
p:lett	9XBR
p:letter	T1NT
p:letting	F6Jk
p:lettre	A:=h
p:levy	f1,C
p:lhr	EBc@
p:liable	l?C2
p:library	MGe?
p:licence	8e6F
p:lidl	DCEc
p:liebe	Z(bB
p:lieber	9RE_
p:lieu	M@VP
p:life	9_JN
p:lifetime	IcD=
p:light	8W;Y
p:lighthouse	@IXU
p:like	NLd;
p:lime	EBAa
p:limit	a]9E
p:lindqvist	BL4a
p:line	=-Gn
p:ling	@DGb
p:linge	@LD[
p:link	_ET@
p:lion	@?WR
p:lis	EAcA
p:lisbon	I=Da
p:list	(/lb
p:listen	JEDd
p:litre	>?Gf
p:little	U)+a
p:ln	=BGh
p:loan	O<aL
p:local	8:>n
p:location	Ed?B
p:lock	[IZ@
p:lockridge	?ZFL
p:lodg	@KaA
p:lodge	BJHd
p:log	@G<d
p:logement	[=CN
p:long	HY8Q
p:longer	NZZ=
p:look	@gLB
p:los	:C]P
p:lose	R?@^
p:lost	U9CT
p:lot	a8+R
p:lots	cG_5
p:love	@cNE
p:lovely	5R_J
p:lover	9EIh
p:low	@V>Z
p:lowe	BKJa
p:lower	O5UU
p:loyer	J<@a
p:ltd	G5<n
p:luc	@]HH
p:luck	BL<e
p:lucky	=AAg
p:lump	;FFg
p:lund	AL6]
p:läuft	>g@:
p:m	@LWT
p:ma	W=FU
p:macht	TC=X
p:madame	NU-S
p:mahnung	W@DR
p:main	S5XQ
p:maintenance	r,5>
p:make	>M>a
p:making	R7ZT
p:male	@8?q
p:malik	FeC<
p:man	JO7a
p:management	BDDf
p:manager	M<Ke
p:mandat	6c@D
p:mani	J=Jd
p:manoel	CCCe
p:many	1:eP
p:maps	SV^<
p:mar	a>>G
p:march	kBF9
p:marco	;::k
p:mardi	T@;X
p:margaret	Da;T
p:marisol	Aj<@
p:marital	C::g
p:mark	;XB[
p:market	E@X[
p:mary	:H>i
p:masern	HEIa
p:massage	KDKa
p:mastercard	a7CZ
p:mat	7A]d
p:match	X>6[
p:mateo	a2=W
p:material	7ADo
p:maternity	3PV^
p:math	>GDg
p:matrícula	EFFa
p:matter	W9[H
p:matur	-VaG
p:maturity	3aIR
p:maximum	CL>b
p:md	GAIa
p:mdm	QR:X
p:me	[8IP
p:measure	DCaF
p:medical	>RGY
p:meet	C'w2
p:mehr	A]=U
p:mei	BCbC
p:member	M7dO
p:membership	ad66
p:menb	8=f=
p:mend	DEg;
p:mendez	CCCe
p:meneer	AO?V
p:menon	N7Ni
p:merci	97YT
p:mes	Z??N
p:mess	?GJe
p:message	A;Jk
p:met	.:a]
p:meter	[.@W
p:method	X1ZH
p:mevrouw	VR?K
p:mick	DDEa
p:microsoft	MAMa
p:midnight	E1aO
p:miete	>>bC
p:mieter	AGIb
p:mile	D^X>
p:mileage	@BHc
p:mill	X>]@
p:millbrook	>DFi
p:million	8IJh
p:milner	@E@f
p:min	iEF9
p:minimum	XJ6N
p:minorée	bLM?
p:minut	+>8x
p:minute	DJ>f
p:mise	ICMa
p:miss	M,Gd
p:mistake	^@KE
p:mit	*HY_
p:mme	7aUH
p:mo	?ZDN
p:mobile	h_<1
p:mode	^B?H
p:mois	:?YY
p:mokoena	aICH
p:mon	62ZX
p:monat	aM@F
p:monatlich	>HLb
p:monday	BK8i
p:money	[B;Q
p:monsieur	Aa0N
p:montant	Q=EV
p:month	TM/V
p:month's	U;=[
p:moor	^Z>>
p:more	aa:>
p:morn	,V^I
p:mortgage	9RNW
p:moss	;:Gp
p:most	U:OR
p:mother	ECDf
p:motor	:d8R
p:move	JG<k
p:moving	)c?_
p:mr	%UWZ
p:mrn	B=Ch
p:ms	*EXc
p:much	b9@G
p:mulhearne	Nd6A
p:mum	?Vg7
p:mumbai	G8Cj
p:mump	HEIa
p:museum	?_LB
p:muss	AEGb
p:must	^_L8
p:mutuelle	Z29a
p:my	Y=JQ
p:möglich	7Z:U
p:n	aQO@
p:n'est	;bBH
p:naar	NWW<
p:nach	b5;F
p:nachzahlung	L?BX
p:nadia	FJEa
p:nair	IJaA
p:nairobi	@CQW
p:name	4PCc
p:nashik	aGGB
p:national	:a?Q
p:nd	U:8S
p:ne	JQ<X
p:nearly	Lt40
p:nee	<FJe
p:need	.LcZ
p:neft	>H^N
p:neighbour	F4TZ
p:neo	?VJW
p:net	U(/Y
p:netto	1?Bp
p:network	>RAT
p:neue	?AO_
p:neuer	@DKa
p:neuter	IQ?[
p:never	g]2/
p:new	I"Lj
p:news	1WaI
p:newsletter	F@Ka
p:nexgen	;f.@
p:next	T9]M
p:nf	4=9k
p:ngozi	?YMR
p:ni	9?=i
p:nicht	_<c1
p:niet	Y(^E
p:nieuwe	9BHi
p:nil	K?2c
p:nimbusbox	>aJD
p:nine	JaV<
p:no	/bPV
p:nobody	_XA;
p:noch	[WL:
p:nog	a^-8
p:non	U45W
p:none	U8FW
p:noon	87Kg
p:noreen	Sh>6
p:normal	CC=e
p:normally	=GGh
p:northern	;?a[
p:not	G^4W
p:notary	49Tl
p:noth	.N;n
p:notic	QD4]
p:notice	J-Qb
p:notre	[_1;
p:nous	8GcN
p:november	j@;<
p:novembre	a:BF
p:now	cPS8
p:nowak	J?^P
p:nr	-_8W
p:nudge	TSa:
p:number	ZY4F
p:numéro	=lC4
p:nur	42In
p:nursery	aL@F
p:nächste	B@RZ
p:o	OC8_
p:ob	>@He
p:ochoa	A^?G
p:october	f<?C
p:oe	KIGb
p:off	?+4|
p:offen	j67=
p:offence	K4TY
p:offer	4MDk
p:offerte	:X:T
p:official	@TJW
p:oh	?JFe
p:ohne	VP?K
p:oi	<UMW
p:oil	<KEh
p:okafor	BBCe
p:okonjo	;hI:
p:oktober	J@B[
p:old	=MXU
p:oluwaseun	<aCI
p:once	XB0X
p:online	Z1[B
p:only	>?,p
p:ons	;G_I
p:oops	i>C:
p:op	:PCa
p:open	M"YW
p:operation	aON@
p:operator	AaDB
p:optician	;LbD
p:option	KM@a
p:optional	E>Ea
p:opzegg	>/>n
p:or	:,^a
p:ora	<C[W
p:order	T"=c
p:original	@VSO
p:ort	=7Ao
p:ortega	>RL]
p:other	Y1._
p:otherwise	>99n
p:ours	;WZN
p:outage	EGEe
p:outside	W^6@
p:outstand	a%RK
p:outward	Mc8B
p:overdraft	T[>G
p:overdue	g25C
p:overnight	aHHB
p:overpaid	J?B]
p:overstay	A;If
p:owe	bI=E
p:owed	<><k
p:owes	eGC;
p:owing	Y+8Z
p:own	;J;l
p:owner	dL=C
p:ownership	@AIa
p:oyelaran	D>Dj
p:p	=ZPN
p:pa	0t?0
p:paciente	O:F[
p:pack	Qa-G
p:package	7^CY
p:paga	[79P
p:page	b"=U
p:pago	j??8
p:paid	YE-Z
p:paiement	YC@L
p:panel	9hB?
p:papadaki	AHDf
p:paper	c0T@
p:par	QV%Q
p:para	a72J
p:parade	=[HK
p:parcel	K>LY
p:parent	N"m>
p:parfitt	I=Md
p:parish	DGOa
p:park	6eKK
p:part	jMa)
p:parte	VC>S
p:parti	=GIg
p:participat	ACFe
p:partir	5B9n
p:pas	ZH3O
p:pass	2nC@
p:passenger	@FaG
p:passport	:ZES
p:passé	DA>e
p:past	a=LK
p:patience	?MLb
p:patient	@3Sc
p:patron	=;4m
p:paul	BAJe
p:pavilion	JIe<
p:pax	DFFe
p:pay	Z"MW
p:payable	A%_[
p:payer	a6U@
p:payment	yE@0
p:paynow	;9ZZ
p:payout	5CDk
p:payslip	7LOi
p:pedi	J=Jd
p:penalty	V.TJ
p:pennine	7=Fn
p:pension	I'6o
p:people	[>a?
p:perform	8=_Y
p:permanent	M>Oc
p:permission	BdJ=
p:permit	;nH9
p:person	H0.o
p:pesa	?F<g
p:pest	MaN@
p:pet	X?7a
p:peter	=?:p
p:peugeot	GELa
p:phone	Z@VF
p:photo	3HdE
p:photograph	;?ZX
p:piano	eD=C
p:pick	G2YU
p:pink	bLF@
p:pizzeria	E>Cb
p:plac	FB?d
p:plan	LfV4
p:plann	RC@a
p:plate	ImP2
p:platinum	DAKc
p:play	3W<d
p:plaza	L<bA
p:pleas	>@Fg
p:please	G"iN
p:pleasure	>39r
p:pledg	^=?L
p:plot	aJPA
p:pls	eFB=
p:plumber	RA=Y
p:plus	@'Ji
p:pm	-IkJ
p:po	cTE;
p:pocket	hZ74
p:point	KX;M
p:policy	?hFD
p:policyholder	;HFa
p:poll	<EYM
p:pool	;93s
p:poor	@NKa
p:por	a02O
p:port	CCLd
p:portal	^@V@
p:portion	Y>4T
p:pos	@C7n
p:position	?PBb
p:possession	<ZaA
p:postpon	I?Jd
p:pottery	?PaI
p:pound	m5N.
p:pounder	@?Df
p:pour	c*B[
p:pp	<EDj
p:practice	CCGe
p:practis	HcV8
p:prairie	=X@S
p:pre	>84o
p:premier	@A?f
p:premis	?fA=
p:premium	ga%6
p:prepaid	5g;D
p:prepar	RcD;
p:pres	VC=T
p:prescription	4_MU
p:present	4EKd
p:presentation	GN@a
p:president	BCHc
p:pressure	>AZT
p:previou	0BIt
p:price	<;%r
p:primary	?CNa
p:prime	@<U^
p:principal	7]XC
p:print	H6UZ
p:prior	[K@M
p:private	]S;H
p:priya	@MEa
p:prize	K<>[
p:process	1]EV
p:produc	8FKj
p:product	9^8O
p:program	87<p
p:programme	DBHe
p:proof	;DaK
p:propane	FHHb
p:property	a]8>
p:propos	C?ZT
p:proprietor	:bKG
p:protea	cZL:
p:protect	>aIG
p:protection	HM<Y
p:provid	X?HS
p:provider	9aED
p:provision	gJL9
p:prämie	:VHa
p:prélèvement	cDBA
p:préstamo	]8e1
p:pt	?GKe
p:pta	aDS;
p:pty	G@Hc
p:public	66Yb
p:pugh	@MKd
p:pump	<YYH
p:pune	@]JP
p:purchas	<b8P
p:purchase	O3Ca
p:purpose	<0Er
p:pvt	F:Hh
p:póliza	L^7L
p:qn	GELa
p:qty	HKCc
p:qualify	=ZLW
p:quarter	h32B
p:quarterly	Ka=E
p:que	Oh+?
p:question	/6Pc
p:questionnaire	B;cF
p:quick	Za><
p:quintero	G9Mh
p:quiz	8@<h
p:quot	=KHg
p:quote	D?@c
p:qx	UX>K
p:r	n':H
p:ra	CB>g
p:rabi	4BjB
p:rack	ID<b
p:rahul	FHKb
p:rais	fG@>
p:random	=FUS
p:rappel	_=S:
p:rate	Og5A
p:ratenkauf	=B>e
p:rather	_8c3
p:rawcliffe	S^<E
p:ray	3IW]
p:raymond	Ia[>
p:rd	cH<I
p:reach	PV=M
p:read	D6Jg
p:reader	7C:h
p:ready	_0h,
p:reason	6-Rg
p:rec'd	g>A@
p:recall	37eU
p:receipt	A(Hp
p:receiv	I49j
p:receive	<VKX
p:reception	aCO>
p:rechnung	E07k
p:rechnungsbetrag	gEH:
p:rechnungsnummer	AEMc
p:recibo	a@<H
p:recipient	@a<D
p:reckon	@>Hg
p:reconduit	<[9R
p:record	>SMV
p:red	@a?R
p:reds	BAFe
p:ref	2JBe
p:refer	aHKA
p:reference	XI<M
p:refill	DiL6
p:refund	//Os
p:refundable	g>?J
p:refuse	^GY@
p:reg	9[>P
p:regal	@BFd
p:registration	]e38
p:registry	RF>a
p:regret	SD;T
p:regular	eDG=
p:rehearsal	58Gk
p:reimbursement	KfK<
p:releas	9AAi
p:release	>=:h
p:relief	9GMi
p:remain	^KQ<
p:remainder	=Z_>
p:remboursement	6EDj
p:remedio	A9=l
p:remember	:PYU
p:remind	eHD>
p:reminder	nP07
p:remov	79@n
p:removal	@CJf
p:renew	Y],K
p:renewal	^H3O
p:renshaw	HGIa
p:rent	v>63
p:rental	H]a>
p:rente	FC@_
p:reopen	@M_C
p:repa	iBF8
p:repair	W8YR
p:repay	d;:C
p:repayment	q993
p:replac	DaTD
p:replacement	K=9a
p:reply	4</r
p:report	71fR
p:representativ	BGDb
p:republic	?@Am
p:request	O"Ub
p:requir	@CBf
p:reserv	h2^,
p:resident	2[6Y
p:residential	DD@i
p:resignation	@4El
p:resolv	^H@F
p:resort	CAJd
p:respondent	9FCh
p:rest	I9YN
p:restart	a<8H
p:reste	hg0+
p:retain	Bc;B
p:retir	=N^G
p:return	^=LF
p:revenue	^>CK
p:reward	F?La
p:reçu	U3<a
p:ridzuan	DGHc
p:ring	M<TT
p:rise	WE_=
p:river	93:m
p:riverside	JP@X
p:rm	L=>^
p:roam	V]??
p:rod	?aDD
p:roll	@Q5a
p:roof	Y=AX
p:room	QU^6
p:root	AGKc
p:rosalind	DeCB
p:rota	<EX^
p:rotten	@LHc
p:rout	CBJc
p:row	:UVQ
p:rowan	AdI?
p:roy	GCJc
p:rs	i?*F
p:rue	B8S]
p:rule	mV80
p:rush	F<?h
p:règlement	>>>f
p:réception	BAHb
p:réglé	?<3n
p:régulariser	GD=d
p:röteln	HEIa
p:s	3TCe
p:s'élève	iKM7
p:sa	EAIf
p:sacco	;KEh
p:safe	:?@g
p:safety	5aQE
p:said	e[&<
p:salary	:2Bq
p:saldo	H:Ba
p:sale	Q)Pa
p:salina	E=Fd
p:salty	C:Oh
p:same	5KZa
p:sample	FN?a
p:san	UR];
p:sander	V>FT
p:sans	A@XQ
p:sanz	@@Hg
p:saoirse	L?;b
p:sat	O3MV
p:satisfactory	B=5n
p:saturday	D2YZ
p:sauf	b33P
p:save	T45]
p:saving	-=Bw
p:say	2cTF
p:saying	[I@K
p:says	P.I[
p:sc	VP5Q
p:scan	_=_8
p:schedul	>7Yb
p:schedule	eK;D
p:scheme	d=2F
p:schlussrechnung	S?FT
p:scholarship	2NcJ
p:schon	@GYU
p:school	K3Be
p:schule	B]<K
p:science	a>8S
p:scout	[?[<
p:scrap	=NNc
p:screen	BJ?a
p:sdge	aC@F
p:se	7OIb
p:sea	@FYP
p:season	Nh&C
p:seat	QbHA
p:second	TAb@
p:section	T+4d
p:secure	E@Ga
p:security	AF?c
p:see	E<@h
p:seeing	@CT]
p:seen	6LY[
p:sehr	9a7O
p:seit	SQ8R
p:selangor	<FCh
p:selbstbeteiligung	:DAk
p:select	<==l
p:self	a=AF
p:sell	4E3j
p:seller	CJa>
p:semester	ZY<D
p:semesterbeitrag	R>FR
p:send	QN>W
p:sent	_-OK
p:separate	BHHa
p:september	>I?e
p:sera	,DaS
p:serial	:]>J
p:serv	Z2?X
p:serve	AHe?
p:server	7ILi
p:service	4SL[
p:session	dF1L
p:set	Y#VN
p:settl	EV2f
p:settle	O:FY
p:settlement	]@DI
p:seven	3ZIV
p:sewer	i>H7
p:sex	?K>]
p:señora	BaJB
p:shall	@eKA
p:shar	M<PY
p:share	N0I[
p:sharma	GHLa
p:she	87YY
p:shed	>VOV
p:sheet	3?3t
p:shift	88Cr
p:ship	X=GP
p:shop	LU,V
p:short	V/PT
p:shot	I[<P
p:should	FLk9
p:show	K(En
p:shown	C8Bd
p:showroom	AaDF
p:shri	8>Im
p:shut	.Baa
p:si	]_56
p:sich	T;_@
p:side	9SLa
p:sie	??=j
p:sig	BD@h
p:sign	A=iH
p:signature	c/FM
p:signor	9F]M
p:silver	77[a
p:sim	4^=X
p:simply	FJGa
p:since	[iD3
p:sind	U4JU
p:singapore	a;[;
p:single	^=_?
p:sink	^7:N
p:siobhan	=?Lh
p:sister	?99p
p:sit	EIGb
p:site	<h-G
p:siti	GBBa
p:sitt	W^;>
p:situé	EDJa
p:six	PVZ?
p:sk	<e5?
p:skiing	CC@f
p:slat	GN?[
p:sleep	4Z?U
p:slip	QQ:U
p:slipp	NS;T
p:slx	KdL<
p:smallest	iJ;=
p:smith	;BIi
p:smoke	=^Q<
p:smt	=7Dk
p:so	I<UX
p:society	^JZ:
p:sock	:Ee@
p:sofa	@=V_
p:software	@<Ii
p:softwork	G>Kc
p:soit	Q?VL
p:sold	+J^Y
p:solicit	@Gb@
p:someone	=Cg<
p:someth	0;dS
p:somme	O8TR
p:son	QQd9
p:sons	4;Ze
p:soon	Ma=M
p:sorry	S&/j
p:sort	L9>e
p:soup	>KPa
p:source	IAMb
p:souscrit	D<Ee
p:spa	;_CM
p:special	>1Zj
p:spectacular	JWa?
p:speed	<CY[
p:spend	2.a]
p:spent	FbPB
p:split	a>AD
p:sport	VWZ:
p:spread	r:W'
p:spätesten	8CZ]
p:squad	kGC6
p:square	F>WY
p:sr	95Cq
p:sra	;NCa
p:stadtwerke	B>Ef
p:stage	X>AO
p:stair	:aY:
p:stall	cAG@
p:stamp	LK4b
p:standard	2X6]
p:start	JM>Y
p:state	H8Ef
p:statement	["6j
p:station	2IaQ
p:stationnement	ZV_5
p:statt	J7WS
p:statu	=S)c
p:stay	[Ua3
p:steht	9ZGV
p:step	T=a>
p:still	oPO*
p:stop	B2aW
p:stopp	_<0V
p:storage	g]71
p:store	MR>R
p:storytime	DEaA
p:straight	;D@f
p:strand	DaGC
p:strata	aI?C
p:street	F_<Q
p:student	jAHE
p:studio	]:BT
p:sub	VaF<
p:subject	TM.b
p:submitt	R<VL
p:subs	UZ<D
p:subscription	h['7
p:succeed	?YLV
p:successful	CBCc
p:such	@;Ah
p:suit	??XZ
p:suite	kEA9
p:summary	6?Fq
p:summe	Z?EN
p:summer	]aT7
p:summon	XA_=
p:sun	;7_a
p:sunday	H5QZ
p:super	;CKj
p:supplement	BLOa
p:supplemental	KaJB
p:supply	OC?]
p:support	ZX>@
p:sur	DI>c
p:surcharge	bBKB
p:sure	E=aS
p:surf	>:Hi
p:surgery	W7.a
p:survey	73Nh
p:surveyor	SG@U
p:susan	CKMb
p:suspend	R=ZH
p:svwz	76@q
p:swap	<DVa
p:swim	BR?a
p:swimmer	aXP;
p:switch	0?Pl
p:sydney	?<Ya
p:system	CH;f
p:szymanski	KBLa
p:t	:VJY
p:tab	^99L
p:table	a*@K
p:tacitement	:f?>
p:tag	1],a
p:tage	AAHe
p:take	J0WY
p:taken	AdLI
p:taking	:a?H
p:talk	:4Xl
p:tamil	DEaA
p:tan	7/?t
p:tandartspraktijk	E@Jd
p:tank	KXV>
p:tanvi	e=8A
p:tap	90@o
p:tard	6A6p
p:tare	8R?X
p:tariff	O87d
p:tarjeta	<;T_
p:tax	a4>Q
p:taxed	6HFl
p:taxpayer	=AKk
p:tb	>RGX
p:tds	5HEi
p:te	d8<I
p:tea	?<<j
p:teacher	;@]O
p:team	KO:W
p:tel	X?ER
p:television	CDIb
p:temporary	EdH;
p:ten	[e<7
p:tenancy	E_?J
p:tenant	9XTU
p:term	aZ8B
p:termination	=XFQ
p:terrace	EV=V
p:terug	.=:s
p:test	8a[B
p:th	aGe0
p:than	JE=e
p:thandeka	YdI8
p:thandi	BCJf
p:thank	75Kp
p:that	>DYX
p:that's	KH)h
p:their	?^]=
p:then	2I:k
p:there	91Jq
p:there's	RT_;
p:thereafter	>DIc
p:therefore	LWS?
p:therm	FIHb
p:thesi	R@XI
p:thing	;FW]
p:think	79Rf
p:thirty	>BNe
p:thornbury	CD<d
p:three	Zk":
p:through	.^ZM
p:throw	EBBb
p:thru	9N=a
p:thu	87m8
p:thur	>8]d
p:tick	a@DM
p:ticket	@aBU
p:tidwell	cW@8
p:tiene	Q9<]
p:tijd	9^>L
p:till	k+CR
p:time	M^P>
p:tin	OP4[
p:titl	ACFe
p:title	6..|
p:titre	=YWF
p:titular	;]?N
p:to	;?]a
p:today	Z5UO
p:todmire	<EHf
p:together	N55h
p:toll	aG=E
p:tomato	EEEa
p:ton	C=Ac
p:too	F<[T
p:took	3a>V
p:tot	ZF<Q
p:total	i#AI
p:tour	T=_@
p:tout	@=?h
p:toward	F=7a
p:towing	E@Dd
p:town	:9Bq
p:trade	7VFW
p:traffic	EJ=h
p:traiga	6BRb
p:train	2BQb
p:transaction	425u
p:transfer	7,Kt
p:travaux	aD?I
p:travel	*mU=
p:treasurer	LW0U
p:treat	B.5l
p:treatment	AFHe
p:trial	eaX0
p:tried	jR>1
p:trim	kHJ5
p:trimestre	j=@9
p:trip	WO4O
p:troi	N?BZ
p:truck	Ai2:
p:trust	ZWc.
p:truste	4ELm
p:try	<U/f
p:ttc	bAEA
p:tu	HA4d
p:tucson	LBJb
p:tue	7;VX
p:tuesday	R<aE
p:tuition	?R:a
p:turn	:O-c
p:tv	B7aL
p:tva	hHG:
p:twelve	7TEY
p:twice	*GBu
p:two	G_=R
p:type	%dV@
p:tyre	[6:U
p:tyrecredit	kCL4
p:u	C@L^
p:uhr	H-YS
p:um	V2QO
p:un	-WI[
p:una	[B>J
p:unable	ZfI4
p:uncle	;F?a
p:und	I+;h
p:under	9LOd
p:understand	A8Bi
p:une	Q:?a
p:union	[[?A
p:unit	i,2L
p:university	@]_A
p:unles	20Th
p:unpaid	d2'M
p:uns	H<WU
p:unser	88He
p:unserer	C=@d
p:unter	9AOf
p:unus	<hI9
p:updat	09eV
p:update	<4aZ
p:upkeep	^D@F
p:ups	Daa8
p:upstair	[D>T
p:upto	ALMa
p:ur	X>a@
p:urn	FGCa
p:us	ML(b
p:usage	OL@V
p:usd	Q?:S
p:use	?+Dt
p:using	Fa?[
p:usual	W8PS
p:uw	?>Fg
p:v	>IJ]
p:vacat	F;Lg
p:vacate	B?aM
p:vaccination	?Gj8
p:vaccine	5;7s
p:val	@ECh
p:valable	HBBb
p:vale	?HDf
p:valid	7TZK
p:valu	7C>l
p:value	X7GS
p:van	=6U^
p:vanaf	2BYX
p:vat	q"WB
p:vehicl	CdC@
p:vehicle	=c2L
p:veos	CFGd
p:vereinskonto	aDAB
p:vertrag	=ROV
p:verwarnungsgeld	i;@8
p:very	(0^X
p:vi	V^;>
p:vicarage	<?Bg
p:vice	EEKa
p:vier	GCCa
p:villanueva	<<Gi
p:villier	BFe=
p:vin	=eG=
p:visit	;a8N
p:visitor	F]b6
p:visser	G;Ld
p:vo	BEHe
p:vom	EH<b
p:von	R+=a
p:voor	SQ*P
p:vor	cX->
p:vos	/n_*
p:voted	<HLd
p:votre	7TWS
p:voucher	L^+E
p:vroom	2_<N
p:vóór	IC?b
p:w	@TMR
p:wage	(&Wx
p:wait	]S@E
p:waiver	bIJ@
p:walk	?:aL
p:war	;=Pb
p:ward	<W8^
p:warehouse	F^?F
p:warm	@F^F
p:warrant	:a:L
p:warranty	=h?;
p:wasn't	yN6%
p:wasser	S9QP
p:watch	BeBE
p:water	[-&f
p:wattle	LZa?
p:way	VQ6R
p:ways	iCC9
p:we	TMa>
p:we'd	QhG6
p:we'll	:@Do
p:we're	N7SV
p:we've	LT?V
p:wear	@K]O
p:wed	P?b@
p:wednesday	1GZX
p:weds	L?YK
p:wee	CLIa
p:week	Caa>
p:weekend	K1]P
p:weekly	S:TL
p:wegen	AZ7U
p:wei	@8Dh
p:welcome	B:Yc
p:well	0GQd
p:went	T@/a
p:werden	9>^R
p:were	]P)I
p:what	_@*S
p:what's	RN/]
p:when	AN2a
p:whether	HA?d
p:which	aTC>
p:while	5:5m
p:whitby	>9?i
p:white	FeM:
p:who	51Ze
p:whole	B+Ki
p:why	@75m
p:wick	]M6^
p:wie	7?Qe
p:wieder	9YVH
p:wife	J?He
p:wij	H:RZ
p:will	2JnL
p:wilt	;^:O
p:window	c7EN
p:windscreen	;Z;[
p:winifr	>FDg
p:winner	<IKf
p:winter	M8,o
p:wir	>T[I
p:wird	R,^D
p:wish	?Y7V
p:wit	?I@a
p:with	?MM[
p:withdrawal	2:Rf
p:withdrawn	*=;{
p:within	A,^X
p:witnes	B@V[
p:wochen	ACBc
p:wohnung	FF?b
p:won	86Oj
p:work	BAKc
p:worker	7T=a
p:world	D@UR
p:worry	JBAa
p:worth	2aUF
p:would	>J_N
p:wrist	>RAW
p:writ	:X?S
p:write	R<7a
p:written	Ba1Q
p:wrong	6BNg
p:wrote	^L=H
p:wurde	<::k
p:www	:FDh
p:x	_I(L
p:xx	IK?Y
p:y	G#Kc
p:ya	WC=L
p:year	G~J"
p:year's	f[a,
p:yearly	aX8<
p:yes	T50Z
p:yet	]]8>
p:you'll	@+Cj
p:you've	AsO3
p:your	CfZ>
p:yourself	@@bF
p:yr	J>8^
p:yusuf	VeC6
p:zahlen	J8XU
p:zahlung	;>;i
p:zara	?[CU
p:zero	_9:L
p:ziehen	@IEc
p:zone	Xc38
p:zoo	WaE?
p:zu	U>@W
p:zum	WVR9
p:zur	>0:r
p:zusätzliche	BKNa
p:zwei	@ZFU
p:zürich	?:>e
p:{x}	;OaN
p:£	{(*K
p:à	jK@=
p:échéance	Gf=4
p:été	V4RO
p:über	SX5J
p:übergeben	=HDe
p:überwiesen	<EVV
p:€	~&"C
p:₹	P6<Y
p:⏎	:JPf
p:期	7IGh
p:第	7IGh
s:! #	b=X@
s:! biscuit's	G=Eg
s:! book	BGDa
s:! by	^>?N
s:! can	@ZAR
s:! day	?T>U
s:! it	H7;c
s:! last	I,Z[
s:! we're	aHb5
s:! your	:Y=X
s:! {x}	E<Kg
s:! ⏎	8>YU
s:# $	XL7O
s:# .	QO2W
s:# :	LUh6
s:# ;	<FAi
s:# a	;/<o
s:# after	f?Q9
s:# ahead	<WQX
s:# all	JK=X
s:# am	[a6;
s:# ams	GDFe
s:# any	=;If
s:# appointment	AC>i
s:# apr	E?Lb
s:# are	g>;C
s:# arrival	@7=k
s:# arrive	L7Fg
s:# asked	7MHi
s:# at	d0;O
s:# au	J=C[
s:# auf	K7=c
s:# auszahlung	:BFf
s:# avant	hKJ8
s:# ave	KV=P
s:# b	W9D[
s:# back	S?8U
s:# band	HCNa
s:# bank	U=:S
s:# be	fF2E
s:# before	T1YJ
s:# bezahlt	6@Jk
s:# bis	6-[c
s:# bitte	dE=?
s:# bond	jGE7
s:# book	@ZRI
s:# both	eKK;
s:# bought	;JHb
s:# bring	dHQ7
s:# by	g"+M
s:# c	>U:U
s:# call	W@]>
s:# card	809o
s:# cash	kFX2
s:# change	CJAd
s:# charge	jAI9
s:# check	S?EU
s:# chhaya	=CLd
s:# claim	?PIW
s:# clear	eKK:
s:# clos	-;E{
s:# close	bLHA
s:# code	X9E_
s:# com	aKF?
s:# come	O=:[
s:# commenc	3]IL
s:# contract	eQ@=
s:# could	>FY]
s:# cover	@[NI
s:# coverage	@]EF
s:# credit	7eDN
s:# dagteken	HFJa
s:# date	M9=b
s:# dated	:EJf
s:# datum	GDJa
s:# day	DLCa
s:# days	7b<P
s:# de	4ZUM
s:# debit	j?B8
s:# delinquent	j?I3
s:# deliver	CJGa
s:# depart	GCLb
s:# deposit	FA>f
s:# des	]=HH
s:# die	BILb
s:# discount	j;K8
s:# dl	C>Ef
s:# dose	6=YV
s:# down	0aKT
s:# draft	gEK:
s:# due	]1LF
s:# e	;MMg
s:# each	aB<D
s:# effective	45Jv
s:# ending	6[KN
s:# ends	GfJ;
s:# et	>EZQ
s:# exp	=pA0
s:# expect	fAF>
s:# expir	IaAC
s:# expiration	DgI9
s:# expiry	9mG6
s:# farmer	_?DE
s:# fecha	V>CO
s:# fee	a>>J
s:# fees	iHJ7
s:# file	?@^K
s:# filed	HHGa
s:# final	maI+
s:# finish	CaAB
s:# first	_9CF
s:# fixed	?TIR
s:# floor	@FbE
s:# for	C%cU
s:# free	G:Ae
s:# freiburg	DAEb
s:# friday	BDGa
s:# from	BF:c
s:# full	g;E=
s:# fund	NX@H
s:# fällig	U<:U
s:# für	??Ik
s:# gas	FALa
s:# gift	8HFi
s:# given	CDAh
s:# go	e87C
s:# goes	D:@d
s:# good	.aBP
s:# guarantee	EdJ=
s:# gültig	HcK?
s:# h	=BFm
s:# half	a?<F
s:# has	dP>>
s:# have	Q::e
s:# head	a89Q
s:# holiday	B?Le
s:# house	f@G;
s:# i'd	gJB;
s:# if	^6JF
s:# includ	9MLg
s:# information	CCMd
s:# instalment	@GGc
s:# interest	a<GJ
s:# invoice	dBI?
s:# is	UH9Q
s:# iss	@UIQ
s:# issu	C7Kn
s:# issue	7BMl
s:# ist	a>CF
s:# it	bS)I
s:# it'll	gHH8
s:# it's	Z@JS
s:# je	:DEf
s:# jusqu'au	b>?E
s:# kindly	kC88
s:# last	UM;M
s:# late	1LMp
s:# later	J:;]
s:# le	gI?@
s:# lease	BBMb
s:# leav	aJKB
s:# left	2b[E
s:# lodg	PC?Y
s:# m	?RVP
s:# march	?IMe
s:# maturity	UcD6
s:# me	ABaE
s:# member	h?E8
s:# meter	EKHb
s:# minimum	R]O>
s:# mise	ADGe
s:# miss	V<CS
s:# model	M=Ne
s:# money	fG@<
s:# month	ST>L
s:# move	CGJa
s:# mrs	FCId
s:# must	^86Q
s:# nanganallur	CGGc
s:# nd	FFHa
s:# need	a>>S
s:# net	O><W
s:# new	dCE@
s:# next	D00g
s:# night	=EIf
s:# no	<=1p
s:# not	UE3T
s:# notice	>9?g
s:# now	T@DS
s:# nur	@@Fc
s:# o	@>Hi
s:# off	D#3y
s:# offence	BENa
s:# offer	@?Fd
s:# office	?EFd
s:# only	B:Ef
s:# op	P=JU
s:# open	M:A]
s:# or	ZOe+
s:# order	T=CS
s:# out	c4GB
s:# outstand	[D>Q
s:# paid	J)>c
s:# parade	?aKI
s:# parte	:HJg
s:# pass	=VGU
s:# past	j=F:
s:# pay	{070
s:# payable	_88H
s:# payment	Y>;O
s:# per	CS?U
s:# period	,nC=
s:# periodo	AAKh
s:# person	<CCh
s:# plan	4[>U
s:# please	iRT"
s:# pls	dL<@
s:# pm	CGGb
s:# policy	9aGL
s:# postmark	eFE;
s:# premium	A<:d
s:# prepaid	<FJf
s:# price	=CMd
s:# print	=FJi
s:# prior	cON=
s:# put	R=b3
s:# quarter	aDKB
s:# que	DHBa
s:# r	dP?=
s:# rata	bFF@
s:# rate	j^H,
s:# reach	;<?l
s:# read	BFJc
s:# receiv	IB@a
s:# registration	[_H;
s:# rent	7aLd
s:# return	T1/n
s:# review	@CAe
s:# room	AFk6
s:# row	IBMb
s:# s	J=D]
s:# sale	IEMa
s:# sat	@AXS
s:# saving	E=Lf
s:# schedul	M@FX
s:# school	BFIb
s:# seat	9CKf
s:# sent	?KFc
s:# sera	L?Ba
s:# settl	_=AY
s:# settle	jGA7
s:# si	XA_/
s:# since	BHNa
s:# singapore	DGHc
s:# skip	@^EG
s:# so	MF9Z
s:# spätesten	bLI@
s:# st	1PJg
s:# start	[_B=
s:# statement	?DKj
s:# statt	AHHa
s:# still	XYB6
s:# stop	TdI9
s:# street	a7CL
s:# sunday	GH<d
s:# sur	L?>Z
s:# t	=AJi
s:# take	^?>G
s:# taken	R<E[
s:# tax	>?Fi
s:# tb	=INe
s:# term	Ka7H
s:# terminate	H=La
s:# th	;MOe
s:# that	BIcD
s:# the	i55H
s:# they	?hC6
s:# this	TX2J
s:# through	3DHn
s:# till	X>=Z
s:# to	[<;V
s:# total	a;8G
s:# uiterste	E@F]
s:# until	Sa=D
s:# up	VlD1
s:# update	<LKe
s:# us	WE>Q
s:# use	=Z8U
s:# v	BEIa
s:# valid	/C<g
s:# van	8:7k
s:# visa	;BFj
s:# voucher	O8<d
s:# vous	>FFe
s:# was	S?DQ
s:# way	W>EX
s:# we	i1)G
s:# we'd	ZC8Q
s:# we'll	K7XU
s:# wednesday	@?>k
s:# week	X6;O
s:# when	Z79R
s:# which	W54R
s:# whole	iDJ8
s:# will	GW>U
s:# with	5aWS
s:# withdrawal	m@M4
s:# work	CaID
s:# would	@GEc
s:# yard	I6Nj
s:# year	V8EV
s:# you	RG2W
s:# you'll	4ZGf
s:# your	VI(T
s:# zahlbar	b>;C
s:# zu	_88I
s:# {x}	8KV]
s:# £	MX7R
s:# à	C-eG
s:# €	X;>R
s:# ⏎	UT9O
s:$ !	DFJa
s:$ #	'YLk
s:$ $	9>Im
s:$ .	fC;B
s:$ :	aFJA
s:$ a	QT;N
s:$ and	O:^E
s:$ at	cFF>
s:$ by	L;3]
s:$ cad	AGMd
s:$ cash	?NNb
s:$ come	gFM9
s:$ cr	;KFe
s:$ deposit	WI=O
s:$ done	aLN@
s:$ due	:A;i
s:$ for	H9?a
s:$ from	cCO?
s:$ gets	hEG:
s:$ has	?C<g
s:$ if	cJJ=
s:$ in	S8aF
s:$ is	kAB:
s:$ now	bHHC
s:$ of	T;JU
s:$ off	;0Jp
s:$ on	=,:k
s:$ so	SK@X
s:$ statement	?GNa
s:$ through	QC8U
s:$ till	AIIa
s:$ to	hA:?
s:$ was	Z5?O
s:$ will	PP?P
s:$ within	D@@a
s:$ you	;MGf
s:$ your	@JMc
s:$ ⏎	WB/Y
s:% %	McN>
s:% added	9DJh
s:% for	UD?S
s:% new	?eMB
s:% on	WeD8
s:% until	@PIV
s:% you	a8EO
s:% your	=PNX
s:. #	QR;R
s:. $	Z2UG
s:. .	:i-D
s:. :	Y0AX
s:. a	6jBI
s:. abonnement	ECGa
s:. account	k<8I
s:. agm	<IEd
s:. all	VA@S
s:. am	=CEf
s:. annual	DL@c
s:. any	BDDc
s:. are	UU1L
s:. arrangement	=NNc
s:. as	C;_L
s:. at	M<[L
s:. be	^,a?
s:. before	J7WR
s:. begin	.VA[
s:. bill	G8F_
s:. bis	;T>^
s:. bitte	A<j7
s:. bitten	fHB:
s:. book	QB>_
s:. born	I@Lc
s:. call	X8;[
s:. can't	:fR4
s:. check	09>q
s:. clean	?ICb
s:. clos	:A?g
s:. collect	S?a>
s:. come	JX3P
s:. concert	EG=f
s:. counter	;<;k
s:. course	J@Hc
s:. cover	BfK@
s:. credit	?^KH
s:. current	DhH9
s:. date	_G&K
s:. dated	=E<j
s:. day	jS@.
s:. de	b8;D
s:. delivee	@[AJ
s:. dem	@DKb
s:. deposit	9AaY
s:. die	R75^
s:. do	gF5M
s:. dob	IHGb
s:. done	9:8k
s:. drop	7DaC
s:. due	a?4J
s:. elle	L;E_
s:. en	?:8i
s:. ends	BgC<
s:. exam	TE;W
s:. fait	CAAd
s:. fee	bDEB
s:. file	KaK@
s:. final	;IHd
s:. first	KI9Z
s:. for	F3Oa
s:. free	=[<U
s:. from	a:>K
s:. geboren	DACa
s:. geld	M?IY
s:. given	6GHh
s:. good	;?Fe
s:. got	^V?>
s:. had	7DKk
s:. half	HGBb
s:. has	/TdF
s:. have	@TYO
s:. hold	]DW9
s:. i	_74N
s:. in	Z;DQ
s:. is	i9"N
s:. issu	EIIa
s:. ist	4WZH
s:. it	RXa0
s:. jeevan	=CLd
s:. join	EKAd
s:. keep	Va6=
s:. la	EEDa
s:. landlord	W@;V
s:. las	FDAb
s:. last	VSS@
s:. le	]94L
s:. lease	<HIa
s:. lesson	Q>_D
s:. let	OSZ;
s:. letter	DG@e
s:. lift	BLKa
s:. look	TE:X
s:. love	]H?N
s:. mail	E=;k
s:. make	OJ.X
s:. maturity	4aAJ
s:. may	6O?e
s:. me	_;Y7
s:. meet	8G8k
s:. menu	>H[L
s:. money	lDA2
s:. month	Z>NM
s:. more	>CDd
s:. moved	I?Gd
s:. must	Y_L4
s:. name	ILa@
s:. need	]0@Q
s:. needn't	9@Bg
s:. new	/X:]
s:. next	SJ"a
s:. night	@H_C
s:. nomination	?GKa
s:. not	b.a<
s:. notice	<BEe
s:. of	o?<F
s:. off	d>=@
s:. offer	I@Db
s:. office	?D7i
s:. old	H:Ke
s:. on	@J'b
s:. one	iEE8
s:. only	>?]V
s:. open	?;XR
s:. or	Ra<:
s:. order	Y@;N
s:. other	hGE9
s:. our	a>UD
s:. out	B=[P
s:. owe	aDAA
s:. owed	6CBk
s:. pay	F@5b
s:. payment	g<:?
s:. period	_/IR
s:. policy	HjB:
s:. present	@c@C
s:. promotion	F9He
s:. put	eDO?
s:. r	<CHh
s:. race	8GJg
s:. receiv	7MNj
s:. replac	BBGa
s:. result	AGAb
s:. room	@h9=
s:. runs	_OF@
s:. règlement	fEJ:
s:. said	oAI0
s:. says	ZNc4
s:. section	H=La
s:. send	H9_P
s:. service	6S;[
s:. set	<ABg
s:. shall	GB@a
s:. should	7AQa
s:. show	DJEa
s:. sie	fO1?
s:. sign	;:Gh
s:. sind	_>@N
s:. start	P;7Z
s:. statement	BNMa
s:. still	ON:U
s:. stop	7]_<
s:. subscription	EaMB
s:. swap	QD;X
s:. take	c:Z5
s:. tell	IDb?
s:. th	c@B@
s:. that	aR;E
s:. the	kE>@
s:. them	Na<?
s:. this	QD;a
s:. till	:eB=
s:. time	I[;L
s:. to	QAj2
s:. toward	6DX[
s:. transfer	a?:F
s:. trial	?dI@
s:. two	dXJ7
s:. u	FaV;
s:. up	e15T
s:. upload	:AaR
s:. upto	U8FV
s:. us	O.h7
s:. use	DFHa
s:. valid	A9_W
s:. visit	>aGT
s:. vous	YS[6
s:. was	<YDU
s:. we	aKN?
s:. we'll	[6YD
s:. we're	>IDc
s:. we've	HB6l
s:. when	a?DG
s:. who	PbB=
s:. will	HW#U
s:. winter	?VGY
s:. wird	AACc
s:. work	IaHD
s:. year	>JHb
s:. you	aOL8
s:. you're	c<I?
s:. your	M9O[
s:. £	R54Y
s:. ⏎	9d:O
s:: #	X<7[
s:: $	mAG5
s:: %	K/;f
s:: .	:aDP
s:: :	6/2~
s:: a	8FP^
s:: am	MpS.
s:: and	4MVR
s:: at	G6[R
s:: away	BHNa
s:: b	>MC]
s:: be	G:j3
s:: bill	A?Kj
s:: blood	BF?e
s:: by	Ta)F
s:: can	XV?D
s:: cashier	GIFc
s:: corporation	MAMa
s:: d	:f=@
s:: date	RJ@S
s:: day	>MD]
s:: days	^ZD1
s:: due	Q@UJ
s:: e	I@Eb
s:: en	9HHj
s:: eur	a=CD
s:: euro	^>>J
s:: example	?dH<
s:: f	EFLb
s:: father	BHKb
s:: fee	OD=]
s:: first	eAJ?
s:: for	EBIg
s:: from	a=GD
s:: head	GGNa
s:: hrs	8a_>
s:: in	H;Jf
s:: instalment	K@BY
s:: is	V0<[
s:: j	E??e
s:: kropp	GBKa
s:: la	>bEC
s:: le	ZY[4
s:: left	;=Jg
s:: lop	=IOd
s:: m	[;a=
s:: month	VH;U
s:: n	H?Ib
s:: need	fC_+
s:: next	O:Ja
s:: of	LQe:
s:: off	X;FO
s:: office	?GEc
s:: on	SQa=
s:: order	_]A9
s:: out	=NJ[
s:: p	6_DH
s:: pay	a>=F
s:: payment	I<G[
s:: pays	d>=@
s:: pm	<_DM
s:: president	CDKd
s:: shall	==Ah
s:: smith	GDKa
s:: su	=_BG
s:: t	@XBK
s:: tax	_=@I
s:: term	=V@S
s:: the	gFDA
s:: uhr	E>Ah
s:: until	>eY7
s:: up	9_>L
s:: visit	GY@O
s:: w	LBLa
s:: week	9aAE
s:: will	cIC@
s:: with	Y>aC
s:: x	jCL5
s:: year	QcE;
s:: you	G><a
s:: {x}	Zh'9
s:: £	jEF8
s:: €	a"FN
s:: ⏎	?WVK
s:; #	FABa
s:; by	ZI^>
s:; is	b=DJ
s:? by	V[H8
s:? can	F=g8
s:? dan	=YU;
s:? free	E?ZO
s:? in	6BSU
s:? it	74g[
s:? sie	@;cA
s:? statement	M>Md
s:? the	A;eI
s:? us	7cK7
s:? you	AQ?b
s:a #	E+Rb
s:a ?	?KTY
s:a abc	?XDL
s:a and	TX8J
s:a at	Y1-a
s:a before	^4IO
s:a bill	UC;Z
s:a brandt	V9A[
s:a by	_P_%
s:a cheque	5Ll7
s:a date	>5Ep
s:a deal	@aH@
s:a del	@BBd
s:a fee	aFW=
s:a for	"I]Y
s:a from	:R/m
s:a in	7FTa
s:a of	ESk8
s:a off	a>DP
s:a on	5XOS
s:a one	S^;D
s:a or	:aWK
s:a paid	DX@P
s:a payment	aON@
s:a period	aRB5
s:a plan	d6a7
s:a so	gE=>
s:a until	6M9a
s:a up	=NUZ
s:a will	a94L
s:a with	_9[?
s:a without	<<bC
s:a xx	aEK@
s:a year	8j9;
s:a you	GcB?
s:a {x}	9cFA
s:a ⏎	<U5a
s:ab gültig	JBKa
s:ab €	?:Kg
s:ab ⏎	JY@M
s:abc {x}	<nC5
s:abonará del	>FFc
s:about .	>DaI
s:about the	AA>c
s:abrechnung betriebskosten	JDKa
s:abrechnungszeitraum bis	F@Gb
s:abschlag €	F>G^
s:accept your	LaNA
s:accept {x}	?E;f
s:account #	W4?a
s:account :	5;^R
s:account be	a];7
s:account date	bKM>
s:account from	HBKd
s:account later	Qa=7
s:account on	eFJ<
s:account the	g19D
s:account to	Q<ZM
s:account your	T_H?
s:account {x}	Y87X
s:account ⏎	a+*R
s:acct #	AILd
s:ach $	;NOe
s:achebe ⏎	KJ<g
s:activity to	;>Cg
s:added your	V?BO
s:added ⏎	AGKa
s:addres #	Z8EP
s:addres date	>@He
s:adeyemi {x}	KEKa
s:adjust .	J=Kc
s:admission :	@EKa
s:admission guilt	aHFA
s:admit :	<;Gj
s:admitt {x}	FDHa
s:advance #	[?GJ
s:advice ⏎	CFNa
s:ae se	I=<k
s:aeaf ⏎	kGN5
s:after $	5JHl
s:after on	l=F8
s:after the	[bE4
s:after wednesday	BEIb
s:again {x}	AG5n
s:again ⏎	@G_F
s:age #	EIMa
s:agency ⏎	EaBC
s:agreement agreement	FGId
s:agreement made	DCIg
s:agreement terminate	B>Lb
s:agreement the	GaLD
s:agreement this	JGKa
s:agreement to	KcL=
s:agreement {x}	N7_E
s:agreement ⏎	V<E[
s:all .	a78S
s:all :	@HMa
s:all by	oB<0
s:all days	EKIa
s:all from	<>Ae
s:all seat	cJL>
s:all ⏎	8:@n
s:allow ⏎	9E]Q
s:am #	05Tg
s:am .	0MQ]
s:am und	FFNa
s:am {x}	]<DN
s:am ⏎	1fX7
s:amende #	aKLA
s:amount #	LE,Z
s:amount $	cX,=
s:amount :	a@>K
s:amount by	cF8B
s:amount owe	eDI<
s:amount paid	6LMh
s:amount pay	cIL=
s:amount to	BMHa
s:amount {x}	@JOb
s:amount £	;JGe
s:amount ⏎	eFF=
s:an #	<BJc
s:an by	]YN:
s:an fee	G<@f
s:an is	fE<?
s:an on	2Z9Q
s:an with	[:B[
s:and !	E7<j
s:and #	ZN,L
s:and .	7YSR
s:and :	[4/[
s:and a	@5Cl
s:and again	CI?g
s:and agreement	9?Ij
s:and are	Xa5H
s:and ask	eJA?
s:and at	Ja^9
s:and back	BDf@
s:and be	D5.o
s:and before	?Y7a
s:and bill	f=G;
s:and by	]]9:
s:and can	IW9R
s:and day	QDa?
s:and due	kS44
s:and first	gDK<
s:and hand	5?@k
s:and in	8]_=
s:and information	LbF>
s:and is	_QF?
s:and it	G(s3
s:and last	_bF3
s:and like	fE==
s:and me	8Jg@
s:and noth	=FKd
s:and notice	H?Nd
s:and off	S<CU
s:and on	@fUA
s:and one	K>eD
s:and return	FK@b
s:and runs	FaGB
s:and short	TD?^
s:and should	:=?j
s:and that	IbCB
s:and the	@,Gk
s:and this	XEa;
s:and to	He<H
s:and two	?<Bk
s:and until	No7-
s:and up	b:8R
s:and us	;K_O
s:and you	Dc:I
s:and your	8M3i
s:and {x}	a<EM
s:and £	>IJc
s:and ⏎	QDbD
s:andheri mumbai	H:Ff
s:andrea ⏎	DCKd
s:angebot bis	@:Ae
s:angela ⏎	@PLV
s:annual #	BDKe
s:annual for	^VJ<
s:annual meet	9?XS
s:annual notice	DFMd
s:annual statement	F>Ce
s:annual to	UD9a
s:annual ⏎	<OEa
s:another .	;X<Q
s:another on	W;IS
s:another year	FDJa
s:any after	1V9_
s:any between	@J@d
s:any by	U6d6
s:any in	C:W_
s:any or	=D?h
s:any to	<GCe
s:any until	JRa>
s:any up	f3AP
s:any you've	@]TF
s:appli your	C;Hi
s:application #	?AHe
s:approv #	3CEl
s:approv ⏎	P>WT
s:apr #	==Ah
s:apt ⏎	I?Ke
s:are !	C?Ah
s:are #	PD;W
s:are .	ca&?
s:are at	3?]_
s:are be	6>We
s:are by	Q@<V
s:are days	hAF<
s:are fit	JcK?
s:are for	^3/V
s:are from	T6YK
s:are in	]<DN
s:are on	PiQ8
s:are out	QY<J
s:are returnable	HFBd
s:are the	9GDk
s:are through	G?Kb
s:are till	XgE7
s:are to	K^0O
s:are until	]F,T
s:are up	Q[X:
s:are us	I9>h
s:are with	:A=h
s:are your	P[U9
s:arrangement pay	=NNc
s:arrear #	aGIA
s:arriv #	L<Ah
s:arriv {x}	8ZBT
s:arrive :	?8Dn
s:arrive échéance	=WDO
s:as .	D>]P
s:as :	a<CK
s:as and	Z]H;
s:as as	Nk@.
s:as like	]VJ=
s:as with	bAMA
s:as {x}	H;Fj
s:as ⏎	ZG@T
s:ask a	R?e5
s:ask it	VE@T
s:ask to	XZU/
s:asked by	DGBa
s:asking to	C?Eb
s:asking £	bMK?
s:assessment #	aGNC
s:assessment {x}	cCBD
s:assessment ⏎	@JDc
s:at #	UW%L
s:at %	aR@D
s:at .	B;_Q
s:at :	Ve69
s:at addres	A[?Q
s:at am	VP3O
s:at and	CBBf
s:at back	@JZU
s:at bank	QJa9
s:at christma	7JIh
s:at corn	EJIa
s:at cottage	DCLc
s:at counter	cRX0
s:at desk	M45d
s:at end	aT<C
s:at is	M9Ge
s:at latest	a?LH
s:at new	bHIA
s:at of	Ja_9
s:at office	3aWE
s:at on	=R"^
s:at open	UB;S
s:at post	X@ZE
s:at price	G==b
s:at request	ACKd
s:at street	B?aJ
s:at ⏎	eK.C
s:attend #	BBBd
s:attend crown	D<XP
s:au .	?B=f
s:auf konto	:C>f
s:aunt ⏎	Ya@=
s:author with	IE<c
s:auto ⏎	;RCU
s:automatic up	U:JR
s:automatically your	3=Lm
s:avi ⏎	IDLa
s:avis contravention	AKMb
s:avise del	=Ad>
s:award on	b[I3
s:b #	aX1A
s:b .	E=aD
s:b on	I:]M
s:b ⏎	3XAT
s:baby due	:DS^
s:back .	E?XS
s:back our	?a;D
s:back the	6PdE
s:back us	@C[M
s:back you	JP@X
s:back your	>/Og
s:back {x}	?LCc
s:back ⏎	D7=i
s:badge :	V=FU
s:badge ⏎	J@Ja
s:balance :	Y[M=
s:balance by	aLFD
s:balance due	aK>H
s:balance on	aEID
s:balance the	aGJD
s:balance {x}	>HFh
s:balance £	TY6K
s:balance ⏎	U*Af
s:band ⏎	HCNa
s:bank #	;D]W
s:bank .	aBY7
s:bank be	P6aK
s:bank by	;>aY
s:bank no	eCD=
s:bank on	a@EH
s:bank the	;ZMS
s:bank your	Z8BR
s:bank ⏎	;=<k
s:barcode the	:ILg
s:bd #	N<Od
s:be #	_SA>
s:be $	Q?^F
s:be .	SJ7V
s:be :	M5>b
s:be ;	@cN?
s:be after	A^9R
s:be along	XJ=M
s:be and	0r07
s:be around	S_M>
s:be as	eTB:
s:be at	aX#B
s:be automatically	67Hq
s:be back	W;aE
s:be by	@WTM
s:be deduct	aMO@
s:be from	jA=D
s:be in	a7e6
s:be me	aNEC
s:be of	9T>X
s:be on	U8<^
s:be online	MI<^
s:be our	kF@7
s:be out	H4Fa
s:be over	S<[M
s:be that	AE=a
s:be the	L;XR
s:be through	c8FB
s:be twelve	I;Od
s:be until	YL]=
s:be up	XZV:
s:be us	a24V
s:be within	_@X9
s:be you	,P8l
s:be your	3P3k
s:be {x}	C:Va
s:becom on	Y@MU
s:been .	;a:Q
s:been at	bT;=
s:been by	QL6V
s:been for	FbTD
s:been in	X;VH
s:been on	aPB?
s:been out	>@Mg
s:been since	8^@K
s:been the	R<C_
s:been to	C8Sb
s:been with	@FLc
s:been you	Ta@C
s:before $	aI@H
s:before .	D8Cc
s:before :	<8Bj
s:before agm	^>SD
s:before and	@U_?
s:before day	^b@7
s:before leave	U]?A
s:before on	P=UO
s:before pm	_HX9
s:before ⏎	N[<I
s:began {x}	IBKa
s:begin .	[<^7
s:bei bis	R9FR
s:being .	7QD^
s:being by	F>Ba
s:being for	6SK^
s:being on	ZcK6
s:benefit #	0EHr
s:berth #	^7AL
s:beschreibung teilzahlung	=ABc
s:beste de	VM>O
s:beste ⏎	3-dI
s:bestellen bis	EDEa
s:betrag #	aIGC
s:betriebskosten zeitraum	JDKa
s:between and	L76f
s:bien votre	E=Gd
s:big on	DG?c
s:bill #	P:TR
s:bill $	hEL9
s:bill :	I*Am
s:bill for	DDMd
s:bill invoice	@LNa
s:bill make	:ILg
s:bill ready	<CMe
s:bill rs	aGHB
s:bill your	a3DP
s:bill {x}	]T:D
s:bill ⏎	?EV[
s:bird €	@LKa
s:birth {x}	G6Hm
s:bis #	U=DR
s:bis {x}	79Y[
s:bis ⏎	@V@V
s:bite :	eIL;
s:bitte sie	R,k1
s:bitte zum	b?Q8
s:block will	;MA^
s:boiler {x}	IR]@
s:bond #	8QZW
s:bond $	CG@d
s:bond on	7NVT
s:book #	;YPL
s:book .	@:^Q
s:book :	>CJg
s:book free	C?>h
s:book from	CCh:
s:book in	>7ac
s:book is	UD@Y
s:book midnight	FFEa
s:book the	UB1]
s:book {x}	V5LS
s:book ⏎	T9_D
s:born {x}	D?Ak
s:born ⏎	97YV
s:bought ⏎	Rg<6
s:box ⏎	Ja@J
s:braai r	CAMc
s:branch {x}	JGKa
s:brandt .	AINb
s:brandt ⏎	?_@J
s:bring account	jDF6
s:bring on	8D]P
s:bristol #	>WKN
s:bs #	>WKN
s:buchen am	cIN<
s:bundle ⏎	Ea_6
s:busines $	ALNa
s:busines ⏎	^=HL
s:but do	fJD;
s:buy pay	A?Kb
s:by #	U9=T
s:by $	bLJ>
s:by .	7CKf
s:by :	U87X
s:by ;	R@3[
s:by ?	9LAh
s:by am	6Si4
s:by bank	I><e
s:by before	VB=R
s:by by	mE@3
s:by debit	MG=X
s:by eve	VH;P
s:by in	]G=I
s:by month	iBI9
s:by no	gJ=<
s:by of	W4CR
s:by on	;KCg
s:by or	Y>HK
s:by parti	BHIa
s:by please	:IDg
s:by pm	Y1a<
s:by registry	QI=X
s:by so	7IGh
s:by term	[G?N
s:by the	cK@?
s:by to	eID>
s:by transfer	7<Bl
s:by until	ND=^
s:by validitesvalidity	@[AJ
s:by you	a9b<
s:by your	?_X@
s:by {x}	PN-W
s:by ⏎	QD>V
s:c #	eD7@
s:c date	GGKb
s:c the	AFKc
s:c ⏎	@;]K
s:ca #	=QKU
s:cad :	CJNa
s:call #	Ra>D
s:call .	ADBb
s:call before	@:La
s:call by	8G^Z
s:call it	]=?L
s:call the	eZB3
s:calle #	>XHM
s:came on	)ADx
s:can be	8KVR
s:can collect	QE=a
s:can exercis	>DMd
s:can from	;HFg
s:can get	_E>L
s:can have	gIB:
s:can it	_WO5
s:can off	a@AQ
s:can on	8Y<_
s:can paid	j:J7
s:can put	9YaD
s:can spent	?PBW
s:can the	OH.a
s:can this	7D^Q
s:can until	=;[R
s:can used	-V5[
s:can without	9PK_
s:can you	6^BO
s:can your	a=EP
s:can't it	A?ZX
s:can't them	@J?^
s:cancel #	>ND^
s:cancell direct	DIJa
s:cannot this	aMI?
s:car ⏎	D8Hf
s:card #	IX:Q
s:card .	W[B<
s:card :	DeH:
s:card be	eKI=
s:card by	19af
s:card card	N<Ne
s:card file	aCLA
s:card is	]?JL
s:card no	][A=
s:card on	d=EH
s:card paid	?QGa
s:card three	@FOa
s:card to	>^;S
s:card until	MaM?
s:card you	GgB@
s:card {x}	9U9a
s:card ⏎	?cII
s:cargará su	a?FH
s:carol candlelight	D?<g
s:cash #	HACa
s:cash card	aA<O
s:cash on	>>Dg
s:cease be	<jE7
s:centre ⏎	@DRW
s:certificate #	:a>I
s:certificate .	@[CM
s:certificate be	>]X=
s:certificate in	MaL>
s:certificate valid	MfL;
s:certificate your	BoB2
s:certify the	?YFU
s:chang #	?<aX
s:chang on	LG?g
s:change #	2?5v
s:change you	[<RP
s:change your	A?Y[
s:charg #	^>@I
s:charg :	/F?r
s:charg by	eON;
s:charg credit	ePO;
s:charg on	d=K>
s:charg the	/=Gq
s:charg {x}	N>F[
s:charg ⏎	].ZF
s:charge #	k98=
s:charge .	C?Da
s:charge for	BGAe
s:charge to	D]R:
s:charge ⏎	V<EX
s:check #	4GKo
s:check :	SbH>
s:check be	9BGi
s:check is	>0bU
s:check on	U6JX
s:check out	UW@H
s:check room	DGHc
s:check the	MH<[
s:check {x}	a2;X
s:cheque .	ADLa
s:cheque {x}	bGL>
s:cheque £	BNKa
s:chf ⏎	X?DO
s:choose new	=Od>
s:christma on	=IWY
s:circulation {x}	ICMa
s:claim #	25@{
s:claim .	L@Na
s:claim :	FO@Y
s:claim the	;EBg
s:claim your	:N_N
s:claim {x}	CGAd
s:claim ⏎	IHGa
s:clas :	6f>E
s:class {x}	BJFa
s:clear #	^=BQ
s:clear by	w;9/
s:clear {x}	7GMk
s:client #	X=LS
s:clinic ⏎	ABaF
s:clos #	O9:g
s:clos :	:3]R
s:clos book	t:9+
s:clos on	2YJT
s:clos the	aF@H
s:clos {x}	98]e
s:close busines	QO>P
s:club the	O?CW
s:co #	WW>H
s:coburg #	>HOe
s:code #	4(2~
s:code ⏎	[<I[
s:collect on	eIF<
s:collect you	5?^X
s:collection for	8CHe
s:columbu corporation	CCDa
s:come $	fKG;
s:come .	JCFc
s:come a	8[YD
s:come an	=PBW
s:come by	MI>X
s:come for	aHCC
s:come its	4a9H
s:come of	b>IA
s:come on	IM1Y
s:come the	Bh0H
s:come thursday	a;=F
s:come to	T^@E
s:come you	iBF7
s:come your	a4@J
s:come {x}	O@YL
s:come £	:MIg
s:commenc ending	IfO:
s:commenc {x}	>iL8
s:company the	;BGh
s:compensation #	6EFk
s:concert the	@L8i
s:confirm the	<JFb
s:confirm ⏎	:AIi
s:connection is	^?LH
s:consent the	B@Cf
s:content be	ALNa
s:contract #	<iG8
s:contract :	FfL:
s:contract date	=dH>
s:contract due	f;@>
s:contract to	a>[C
s:contract your	@mK2
s:contract {x}	K9Mh
s:contrat #	IELa
s:contrat n	D3Jl
s:contribute #	FDJa
s:contribution #	kCM5
s:copy the	AE<h
s:copy your	CX^?
s:corner ⏎	HHDc
s:corporation service	MAMa
s:cost #	OK6V
s:cost .	X@[D
s:could have	CE?b
s:could it	c?<K
s:could on	8GLi
s:count receiv	XLZ;
s:coupon that	eIH:
s:course on	EBIb
s:court its	=MJd
s:cover #	^aN7
s:cover :	Bh>:
s:cover bill	=FKd
s:cover the	_VI9
s:cover to	9i?=
s:cover was	F<Mf
s:cover your	8]EM
s:coverage :	=ZDK
s:coverage section	LbF>
s:cr #	=I=d
s:credit #	>:El
s:credit .	aWF<
s:credit of	IDKa
s:credit on	P;MW
s:credit the	hDC;
s:credit your	0CGq
s:credit ⏎	>=Hi
s:crouch mrs	I?Le
s:cs date	@DIe
s:cs ⏎	?BCl
s:current :	>ULV
s:current due	eON;
s:customer #	fZ@6
s:customer .	a?MD
s:customer :	=9Kk
s:cut and	]7:b
s:cut on	A@Jb
s:d #	>I7b
s:d b	?-Bu
s:d pringle	IALb
s:d shall	H=La
s:d ⏎	7Q?W
s:d'expiration de	@CCa
s:dagteken ⏎	EHIa
s:daily #	E>Jc
s:das #	C6Bd
s:das von	;NNd
s:das wird	@EJb
s:data :	E;If
s:data of	D=Cc
s:date #	M[:I
s:date .	W:HO
s:date :	aN+N
s:date amount	1JMo
s:date birth	B6Dq
s:date commencement	B3Jo
s:date de	aBHB
s:date examination	FCGd
s:date expiration	<VBO
s:date expiry	6~@%
s:date hire	GCLb
s:date issue	W;;[
s:date maturity	7VER
s:date offence	@EMd
s:date paid	fEA:
s:date payment	h@I;
s:date registration	=1Ks
s:date service	A9Jo
s:date statement	BHKa
s:date the	Y@YD
s:date this	CaBD
s:date time	@DDh
s:date to	<;Aj
s:date your	:@Cl
s:date {x}	[]<>
s:date ⏎	rP=2
s:dated .	C=Cg
s:dated for	dNW8
s:dated of	ICJc
s:datum toelat	GBEb
s:day .	64:t
s:day :	>4Er
s:day a	@:dF
s:day day	AF;e
s:day fri	GM=e
s:day payment	M<>Z
s:day saturday	EI<d
s:day the	]A0T
s:day travel	=aIE
s:day us	;ISY
s:day we	@IaF
s:day which	F<[L
s:day {x}	6@T]
s:days #	8XIX
s:days .	?e8C
s:days :	baK8
s:days grace	aJC7
s:days it	>KIc
s:days out	_9HJ
s:days pay	^Ca4
s:days so	cHM<
s:days that	dN>=
s:days the	2]?Y
s:days this	gDI:
s:days to	fKL=
s:days you	PTV=
s:days your	J<aO
s:days {x}	^0<Q
s:dc aeaf	mFK3
s:de #	VK]>
s:de %	S7HX
s:de :	IaLC
s:de ?	E@SV
s:de avant	M6OT
s:de calle	<aGC
s:de de	<AbJ
s:de est	:ZRI
s:de faire	aHCB
s:de le	a_82
s:de n	?U;X
s:de op	5b?N
s:de par	@[AJ
s:de su	@_HE
s:de van	FAfC
s:de €	N*1^
s:de ⏎	EF'c
s:deal on	?dL@
s:dear and	:IaM
s:dear of	<S?^
s:dear parfitt	I=Md
s:dear the	>;Bh
s:dear your	;mG7
s:dear ⏎	):Si
s:debit #	eKK<
s:debit :	]Ha<
s:debit date	aHMA
s:debit the	kHI6
s:debit £	;JMf
s:debit ⏎	l:A6
s:december ⏎	DY;V
s:declaration your	NANa
s:declaration {x}	MbL=
s:decorrenza ⏎	EFJa
s:deduct your	oEM1
s:deduction the	L=<_
s:del .	48Ra
s:del :	a<>F
s:del al	Q8]F
s:delivee issu	@[AJ
s:deliver your	FJDa
s:delivery #	BBMa
s:delivery of	@MNa
s:den .	R==X
s:den ihrer	K<Ie
s:depart :	GCLb
s:deposit #	ZJ=J
s:deposit $	V@9Q
s:deposit :	H3;e
s:deposit be	=F?g
s:deposit the	gFC=
s:deposit ⏎	dBE?
s:der #	U@[J
s:der am	_>b6
s:der ist	j<C6
s:der kommt	;85l
s:der vom	A9Bh
s:der von	aFHC
s:der wurde	DDAa
s:dermot lovely	JKe;
s:des date	gJK7
s:des de	MH@X
s:des ⏎	G=Bh
s:detail in	EIHa
s:detail on	f?A?
s:detail ⏎	FBJa
s:die #	>JNb
s:die am	=9Rd
s:die ihre	GdI>
s:die ist	U_9@
s:die vom	E;Ei
s:diese bis	Q9WK
s:difference #	QD@S
s:direct .	FGGa
s:direct by	<I_O
s:direct of	3JLn
s:direct ⏎	gMK9
s:discharge :	8@Fi
s:dividend #	9KFh
s:do .	H>ZT
s:do before	Q9a3
s:do by	c>C<
s:do have	7@Bg
s:do three	BHHd
s:do ⏎	]J=J
s:dob {x}	GcJ@
s:dob ⏎	:L8e
s:doc .	ADKe
s:document :	@7aY
s:don't it	CCMa
s:don't the	=E[a
s:don't to	>;;h
s:done the	2fCF
s:door #	?WCY
s:door the	CHKa
s:dose #	@AAh
s:dose :	>=cA
s:down #	aG9H
s:down the	dO==
s:dr .	:?:k
s:dr retir	G?Hb
s:dr ⏎	DJJa
s:draft {x}	AMOa
s:draw on	:C[R
s:drop your	=XJN
s:du au	LU@M
s:du soit	dBE?
s:du ⏎	aW6<
s:due #	a,MI
s:due .	O?8a
s:due :	l%]/
s:due be	6;;o
s:due delinquent	<MNd
s:due end	HaMB
s:due later	Ca:T
s:due of	2CCq
s:due receipt	nG=4
s:due renewal	;]@J
s:due rs	hMH7
s:due total	/NLp
s:due you	,92x
s:due your	15Pi
s:due {x}	FNeH
s:due ⏎	W90M
s:dues #	aAIC
s:dû la	aIM@
s:e .	Z4?R
s:e by	UE[>
s:e until	6WJa
s:e ⏎	HF<a
s:each .	7Z;X
s:each on	@DGb
s:each the	W?DN
s:each ⏎	eFC>
s:ee ee	=BAh
s:eerste :	?BCg
s:effect {x}	D?Eg
s:effective :	6KDe
s:effective to	KoJ0
s:effective ⏎	Cg;<
s:ein ⏎	?HDe
s:eingang kündigung	K<Ie
s:einspruch bis	FDa?
s:el .	W69X
s:el ante	W?:T
s:el de	7U<a
s:el del	K>_D
s:el se	S:CZ
s:el y	U;@V
s:el ⏎	YU7H
s:electoral :	GAAe
s:employee :	H@Mc
s:employee this	H=La
s:employment ⏎	9^BM
s:en :	Z9aB
s:en cuenta	Z<8N
s:en el	76<k
s:en le	UA@R
s:enclos and	@Gf;
s:enclos so	aKJ?
s:end :	6aGE
s:end january	gCJ9
s:end the	a'DZ
s:end your	BgN9
s:end {x}	7o@6
s:end ⏎	ag91
s:endet am	XZ<@
s:ending is	CcN>
s:ending midnight	DfN9
s:ending on	W2HR
s:ending ⏎	ZaI<
s:ends #	8g;@
s:ends {x}	^>;M
s:ends ⏎	WaE<
s:energy ⏎	ANOa
s:entre {x}	?@[O
s:entro {x}	W99]
s:epotnt #	:3Cl
s:er {x}	[MY?
s:es .	9=M_
s:es bis	4LWS
s:est pour	EHFa
s:estimat :	BT>[
s:estimat voucher	_HF@
s:et ⏎	=<Ik
s:eur .	a?@E
s:eur am	?FIc
s:eur die	S@JQ
s:eur wir	AIJa
s:eur ⏎	_8;N
s:euro wir	bJF?
s:euro ⏎	F7Ka
s:even with	LI<e
s:every from	FFKc
s:every you	aB:O
s:example register	KP=Z
s:exces #	D:Ka
s:exhibit #	F?Ja
s:expect in	<FCd
s:expir of	HaN?
s:expir the	3bFG
s:expir {x}	F9Mg
s:expir ⏎	S[?E
s:expiration :	<iE9
s:expiration d'expiration	@CCa
s:expiry :	9nB5
s:expiry d'expiration	L_L@
s:expiry {x}	;2Dk
s:f #	7ILj
s:f judge	BAJe
s:f ⏎	CAIf
s:factuur #	<AGg
s:fahrzeug kombi	@T;S
s:fake triddel	aKF?
s:fall be	dYH4
s:fall on	aUA;
s:familie ⏎	@BKd
s:family #	BG>g
s:family .	JI@e
s:family ⏎	T=9X
s:farm ⏎	GaE@
s:fax #	8EKk
s:fecha cargo	UA>O
s:fecha emisión	>A@d
s:fecha la	;GIh
s:fecha nacimiento	=>:j
s:fee #	NM1W
s:fee .	X8GV
s:fee be	c7X6
s:fee due	LK>X
s:fee of	gCJ<
s:fee the	AAEf
s:fee you	<C@h
s:fee ⏎	cAC?
s:fees #	fFF;
s:fees .	8DIk
s:fees effective	IEJa
s:fees payable	aML?
s:fees the	V@<S
s:fiesta register	J?La
s:file #	TC=P
s:file return	;DYR
s:filing d	J=Ma
s:fill the	BJf;
s:final :	aEL@
s:final for	eB[3
s:final is	hWH2
s:final on	O;BZ
s:final ⏎	AGJd
s:finanzreport .	DDLd
s:fine #	T;=R
s:finish {x}	j5G<
s:fire on	A9@h
s:first #	d;IB
s:first $	lNM4
s:first :	WB>O
s:first at	_;6N
s:first certificate	Ad>>
s:first cover	>ENf
s:first due	=NKd
s:first expect	3LaL
s:first free	>TCV
s:first given	EH<c
s:first in	DE:d
s:first is	I?D_
s:first of	YH>N
s:first on	aH9J
s:first {x}	h@8B
s:fitt #	;H?g
s:five .	AdB>
s:five and	>Pa@
s:fix up	bG@A
s:fixed ends	MaK@
s:fixed on	CeN<
s:flat you	XB8X
s:flight #	@A>i
s:flight to	FJDb
s:food certificate	IaJB
s:for !	AJLd
s:for #	3^KY
s:for :	r9V3
s:for ?	>VQK
s:for about	LbF>
s:for after	BAKa
s:for and	e>T<
s:for before	]?^=
s:for book	:]d8
s:for born	HJIa
s:for by	?0Ai
s:for cheque	DIAa
s:for christma	aKHA
s:for council	<X>X
s:for damage	@CaX
s:for days	=H6e
s:for favourite	>K@a
s:for first	Q8[L
s:for flat	Z]B<
s:for free	@;Ij
s:for fridge	DW^?
s:for from	>E@c
s:for gift	=>@h
s:for half	a@D@
s:for house	<TFS
s:for in	bE]9
s:for is	hEM<
s:for late	NdE?
s:for made	?FIb
s:for month	>d1S
s:for new	12bL
s:for of	]YH?
s:for on	eIT=
s:for pay	cHA?
s:for period	1M?^
s:for price	>3Ep
s:for quarter	W@BO
s:for rent	BINb
s:for review	L:f3
s:for runs	_7DR
s:for school	XkB/
s:for season	8aZ=
s:for service	G<?i
s:for so	GBEa
s:for tax	<FKe
s:for that	@ATY
s:for the	Z4ZI
s:for this	TI]@
s:for time	;]DT
s:for to	T=TN
s:for until	UVX<
s:for up	4N9a
s:for week	^_>8
s:for who	9A;g
s:for winter	@AIb
s:for year	%iMG
s:for you	>cHC
s:for {x}	1+S_
s:for ⏎	V)[D
s:ford first	J?La
s:forecast you	FDJa
s:form #	<@Se
s:form interest	UD<O
s:form the	BLFa
s:form to	FLd:
s:form {x}	5TUR
s:fr #	?CJg
s:frai #	8JGh
s:frau ⏎	0O=^
s:free charge	B=YU
s:free for	EIGd
s:free gb	9o>2
s:free is	PaHA
s:free of	2WBT
s:free on	?S7W
s:free the	9A8m
s:free until	@hG8
s:free week	J>Jc
s:free with	7I9b
s:free {x}	<_X?
s:free ⏎	A0>q
s:fri .	?KN^
s:fri mon	DG>f
s:friday .	9A>l
s:friday monday	FHEc
s:friend the	:[@K
s:from #	8iGH
s:from .	aLF?
s:from :	aG6H
s:from account	f>F>
s:from am	6:Ig
s:from and	=a=N
s:from bank	dMF<
s:from by	YOU@
s:from card	a3HG
s:from date	7]HM
s:from finish	ABId
s:from is	aeB.
s:from on	l(7@
s:from pm	=>TX
s:from so	]@FL
s:from through	=SCU
s:from till	>5Mn
s:from to	;_aC
s:from until	-IWW
s:from up	[aC:
s:from year	@M]G
s:from {x}	:L4h
s:from ⏎	Z_&?
s:front .	=EaM
s:frozen ⏎	a;EG
s:full #	KI>[
s:full :	;<Ci
s:full must	kFF7
s:full {x}	bML?
s:full ⏎	=JKg
s:fund :	_;LD
s:fund arrive	C<Fa
s:galette rois	DIFa
s:gas check	I9Fi
s:gas will	N@N_
s:gas ⏎	IGDc
s:gave is	AfL9
s:geb {x}	GHFb
s:general ⏎	CJ9c
s:gesamt €	aIL?
s:get #	L5<_
s:get by	U67Z
s:get free	E<Ge
s:get from	S=LT
s:get to	a9LA
s:get us	UES=
s:gets on	d>BB
s:gets the	f@<<
s:give back	R@IS
s:give from	BJCd
s:give the	9RQW
s:give until	f;>D
s:go into	AMMa
s:go on	R'-]
s:go the	g69B
s:go to	28Hq
s:go {x}	bMM?
s:goes by	>@Ff
s:goes on	TR8M
s:goes the	V:6_
s:goes to	6M4j
s:goes until	9VDS
s:goes your	::Fl
s:good #	;8Gk
s:good .	;T<a
s:good are	V>>^
s:good to	<V>S
s:good {x}	L]7K
s:got on	1JKo
s:grade ⏎	?G^G
s:grant the	EoI1
s:grant to	3a>V
s:grant we	W9JN
s:grant you	BhF9
s:green ⏎	Jc7<
s:gst #	?AMe
s:guarante to	=cMC
s:guarantee your	=pG0
s:guten frau	D4Fm
s:guthaben #	3EJk
s:guthaben €	0@Fn
s:gültig {x}	@j@9
s:h #	?WWF
s:h date	?BJf
s:h m	CBKe
s:h ⏎	5:g?
s:had #	KZ<N
s:had for	aML@
s:half #	[C^;
s:half .	L?H^
s:half in	cZC7
s:half on	3ZGY
s:half the	_;1K
s:half until	:ADe
s:half {x}	BG>c
s:hall #	@FHd
s:hall {x}	WH>[
s:hand #	aKAE
s:hand at	?Jf?
s:hand on	R@@V
s:hand out	=CEd
s:hand the	Fa=R
s:hand to	^B>N
s:hand {x}	AD=d
s:handelsrechnung .	GFKa
s:has be	p?b"
s:has been	k@D6
s:has extend	CcE?
s:has in	;a@U
s:has made	MJaB
s:has pay	7EGi
s:has reach	>E=e
s:has receiv	aC8G
s:has the	Z:GT
s:has to	C9;f
s:has told	=EV_
s:has us	J=?a
s:has withdrawn	GBJb
s:has you	fIK<
s:has your	RbK9
s:hasta {x}	P<DZ
s:have #	F-1h
s:have .	aH>N
s:have be	OoK*
s:have been	:@Hj
s:have by	<OZV
s:have check	eC=B
s:have cheque	iG:A
s:have clear	gCE9
s:have due	?LGb
s:have for	M>>b
s:have money	J=;_
s:have on	?GUZ
s:have out	W_;=
s:have pay	Z57T
s:have the	Tl45
s:have this	DDHc
s:have to	jW<6
s:have you	;FJh
s:have your	7<?p
s:haven't by	JOa8
s:hb #	HaIC
s:head strategy	GGNa
s:head to	@<Je
s:health on	GEGa
s:health to	>SbA
s:health ⏎	@LD_
s:hear for	CGGd
s:hear us	a:?G
s:hear you	:W]K
s:heard you	7hB;
s:held the	@I^H
s:held {x}	EHGc
s:hello !	EHc?
s:hello .	OaN@
s:hello ⏎	2Pp5
s:her on	L16e
s:herr ⏎	7Z=Q
s:het bedrag	RD?X
s:het op	Z76T
s:hi ⏎	;RXJ
s:hiermit ich	A@]I
s:hiermit wir	K@I^
s:hire #	];DR
s:hire the	;dGA
s:his on	P<Aa
s:ho #	JaMA
s:hold on	3f@E
s:hold the	:[;R
s:hold to	9d=D
s:hold until	V+bU
s:hold us	CbG=
s:holder you	IaI?
s:holiday :	D:Jd
s:holiday runs	C>Ne
s:holiday {x}	IH>b
s:home #	^><J
s:home book	BbBA
s:home is	>DCb
s:home on	=MVT
s:home your	=>X^
s:home ⏎	@KaD
s:hospital #	W>AL
s:hospital ⏎	GGEd
s:hour #	@GGe
s:hour ⏎	ML@a
s:house #	;GKa
s:house the	XY@@
s:house ⏎	R9RT
s:höhe #	LE@Z
s:i .	]T>=
s:i have	NEa7
s:i it	aG?G
s:i my	aGED
s:i on	GAIc
s:i the	M@F^
s:i to	9CHi
s:i you	2UAg
s:i your	R=;a
s:i ⏎	7aa>
s:i'd it	m@=6
s:i'll it	;HGd
s:i'll the	=IFf
s:ich um	dE<D
s:id #	.K<k
s:id de	F>Ff
s:if #	Z9;O
s:if book	7C:m
s:if by	U>e8
s:if can't	?=g<
s:if cannot	^I@L
s:if contribute	FDJa
s:if could	t<7-
s:if do	F7^N
s:if don't	5lJ:
s:if have	QVV:
s:if haven't	IbFE
s:if is	YW=E
s:if look	D@c=
s:if need	D>cI
s:if order	<6:o
s:if out	eC=A
s:if pay	hHC7
s:if rather	U^B:
s:if ring	AMGa
s:if sign	FF@a
s:if think	GFe;
s:if want	9bM>
s:if £	kMF4
s:ihnen €	5FKj
s:ihr endet	?ZY>
s:ihr vom	L>Kd
s:ihr von	AHLa
s:ihre #	EgH;
s:ihre am	^:HG
s:ihre bis	aKP9
s:ihre ist	0[YJ
s:ihre vom	@PFW
s:ihrer vom	K<Ie
s:il abbonamento	<[8N
s:il ⏎	Q7;_
s:important and	LbF>
s:in #	#;Xf
s:in :	f3+H
s:in account	=[5_
s:in and	LlU2
s:in area	JIBa
s:in at	CE<e
s:in ballot	?HJ^
s:in bank	,:4z
s:in bite	dML=
s:in by	l_B.
s:in c	?MBa
s:in card	IK=_
s:in draw	?GJe
s:in empty	]E@H
s:in envelope	cGS;
s:in from	::Iq
s:in go	h>?<
s:in hall	FW9Y
s:in hand	[B_7
s:in hut	aHCB
s:in library	JN?d
s:in mail	7E=j
s:in name	Cka3
s:in of	TV8X
s:in office	Y@OI
s:in on	=17r
s:in part	T:GR
s:in phone	PJ?[
s:in post	7D?m
s:in road	K<Ic
s:in shop	bTI=
s:in street	A:Bm
s:in sum	aLKA
s:in the	d88M
s:in time	:A<k
s:in tin	[LX:
s:in uk	LM<d
s:in until	&YPL
s:in up	<I<a
s:in von	U@=R
s:in wage	:LMf
s:in we	aGAC
s:in week	ZG:R
s:in whereof	CHHa
s:in year	BEJc
s:in your	aR;@
s:in zone	?=Bf
s:in {x}	RM/W
s:in ⏎	L:I]
s:inc ⏎	@DId
s:incident ⏎	C=He
s:income ⏎	CEMb
s:informamo que	@_HE
s:information effective	KaJB
s:information for	LbF>
s:information of	E?La
s:installment #	aAJC
s:instalment #	iIJ7
s:instalment $	nIL2
s:instalment be	=EFe
s:instalment of	T>CO
s:instalment on	<KLd
s:instalment {x}	mNO3
s:instead {x}	S<JY
s:insurance at	8_FF
s:insurance your	JlJ5
s:insurance {x}	KoK1
s:interest #	[ZI@
s:interest $	@MO^
s:interest %	_TK<
s:interest added	>IFc
s:interest file	UD<O
s:interest for	I8Lh
s:interest to	=<Ik
s:interest {x}	@EJb
s:internet #	BIJc
s:into account	(?aj
s:into bank	>MGc
s:into on	:<Jn
s:into pay	AKOb
s:inv :	CDIh
s:inv {x}	@OPa
s:invoice #	_4<J
s:invoice :	[<9K
s:invoice date	?EKh
s:invoice due	2H?o
s:invoice for	>KMd
s:invoice {x}	Y;>R
s:invoice ⏎	8?8n
s:ip server	AKNa
s:is !	I18k
s:is #	v"':
s:is .	aE[;
s:is :	a>8P
s:is ;	=<Pg
s:is a	:Y4^
s:is after	3WSb
s:is again	M?OT
s:is and	P@5^
s:is as	UaI@
s:is at	jW20
s:is back	K6aI
s:is be	~,.+
s:is before	J.4b
s:is by	lMM'
s:is clos	8G?k
s:is due	aJKA
s:is for	J_1Q
s:is force	=X?N
s:is from	Z)2a
s:is good	WH<P
s:is here	>YJR
s:is if	VA=W
s:is in	]>?S
s:is into	IFLa
s:is its	7B?l
s:is off	5=Ik
s:is one	9gI=
s:is only	@SAT
s:is or	W?GS
s:is paid	dEJ>
s:is say	]UH?
s:is so	hY82
s:is the	]@GJ
s:is through	VeE6
s:is till	QX>G
s:is to	;c"Z
s:is tot	2L0]
s:is unpaid	cFI=
s:is up	?t8;
s:is with	K?=a
s:is within	eBE@
s:is your	8@<j
s:is {x}	MaU=
s:is ⏎	3=7q
s:isn't by	j56E
s:issu :	CS@T
s:issu expiry	N=Ob
s:issu valabdilitate	@[AJ
s:issu {x}	a@7G
s:issu ⏎	eS5A
s:issue :	<GI_
s:issue de	>@Da
s:issue {x}	_WE@
s:issue ⏎	L^=D
s:ist {x}	6d<D
s:it .	D;aM
s:it a	[]6@
s:it an	]E@H
s:it arrive	>HGa
s:it at	P=YG
s:it be	Ha"S
s:it before	hD:?
s:it by	a(PD
s:it due	CC?e
s:it for	a_;;
s:it from	>[DU
s:it good	@S?_
s:it here	bFAD
s:it later	a8S:
s:it me	oC58
s:it monday	F?>c
s:it no	E:=i
s:it now	[>a=
s:it on	<X-[
s:it or	]E3N
s:it paid	gIK9
s:it so	CKaB
s:it take	K=XU
s:it the	H1Y[
s:it to	FY;U
s:it two	IaIB
s:it us	J2^L
s:it we	^;]3
s:it with	V@WE
s:it you	iA?=
s:it your	H'S]
s:it {x}	3QXV
s:it ⏎	][2E
s:it'll in	7D=k
s:it's in	aGBD
s:it's on	7c?F
s:it's until	:S>U
s:its .	@]GS
s:its and	=HKd
s:its by	G>RX
s:its on	GT1R
s:jahresbeitrag #	aJL@
s:jan #	eII<
s:je is	869l
s:john ⏎	;BIi
s:julie ⏎	I=Md
s:jury ⏎	E9aJ
s:just #	?HHa
s:just nudge	IcF<
s:k ⏎	6a8R
s:katz :	FCHa
s:katz date	IDLa
s:keep the	M_?I
s:kg r	DGOa
s:kids free	DBAa
s:kindly by	LGc5
s:kindly that	UaD=
s:kindly this	aGU7
s:kitchen {x}	AIaD
s:kraftfahrtversicherung .	IFJa
s:ksh .	H<?c
s:ksh {x}	cGM>
s:ksh ⏎	]57Q
s:kwh #	?JMe
s:kyle born	FEGd
s:können bis	?ZY;
s:kündigung am	<PHZ
s:l #	IDLa
s:la .	9?YT
s:la :	1C@q
s:la ante	Y8PG
s:la de	bYJ7
s:la del	E2=i
s:la des	IK?c
s:la disdetta	=?;f
s:la el	a;@E
s:la patente	H3Im
s:la sera	O:8]
s:landlord you	ABMd
s:lane :	CLLa
s:lane view	H5Mh
s:lane ⏎	@=]J
s:las empiezan	EBAa
s:last #	dFL=
s:last .	PbJ:
s:last :	LR2S
s:last at	F<Hf
s:last by	Z>6Q
s:last day	Aj:?
s:last for	eOU7
s:last increase	;ILe
s:last is	LcB@
s:last of	WZ.D
s:last on	@XYI
s:last payment	^WO@
s:last receiv	7@Kj
s:last was	>>Fg
s:last with	>a]>
s:last without	aIM>
s:last work	D2Dq
s:last you	UaF:
s:last your	7a=I
s:late :	_G@G
s:late of	bFK@
s:late {x}	?D_Q
s:later .	FGEb
s:later the	eHA=
s:later {x}	@BU]
s:latest .	7I?j
s:lawn ⏎	B??f
s:le .	ZE@R
s:le de	aZ3A
s:le el	8<?h
s:le et	K?YM
s:le la	3B8q
s:le que	a?=C
s:le sera	9<_S
s:le versement	AF@c
s:lease :	?LKY
s:lease be	I;Od
s:lease commence	I:Oe
s:lease is	<aJD
s:lease on	DdK@
s:lease the	=QHU
s:lease up	@THO
s:lease your	DiL7
s:lease {x}	Y9JW
s:lease ⏎	F7Ki
s:leav account	rBJ-
s:leav bank	eCX4
s:leav on	/V:^
s:leave :	AECh
s:leave by	=c@?
s:leave in	dA:D
s:leave on	RV6M
s:leave remain	CeC<
s:leave {x}	<_HG
s:left #	FbK>
s:left from	V9^H
s:left it	>RIV
s:left the	Z^D7
s:left your	DaFC
s:left ⏎	7[6R
s:les de	c98G
s:less #	=TaL
s:lesson on	RV>M
s:let have	S#ZH
s:let know	%c^6
s:level at	a>:K
s:levy r	AMNa
s:lic anx	G;Me
s:licence #	:g5@
s:licence from	M>Nb
s:licence hold	EeL;
s:licence since	JBIa
s:licence the	5VDU
s:licence you	HbC?
s:licence your	GeK;
s:liebe ⏎	FCEc
s:lift ⏎	X36a
s:limite paiement	aBHB
s:line #	7=Dn
s:list ⏎	7<ac
s:loan #	T2BV
s:loan c	hGM8
s:loan on	=YHO
s:loan paid	<GMg
s:lodg the	^6OE
s:look .	Ea@L
s:look for	J@6^
s:look it	O>IX
s:look the	><=k
s:look your	5I9c
s:loopt op	BaEC
s:lop :	=IOd
s:lot {x}	BAMc
s:lot ⏎	T>6]
s:lovely in	JKe;
s:ltd #	>NMb
s:límite pago	[@@J
s:m #	GBDe
s:m .	FIDe
s:m on	WaE?
s:m verhoeven	DACa
s:m ⏎	O/bF
s:madame ⏎	:RJ_
s:made you	U>]D
s:made {x}	>LJc
s:mail a	YA<O
s:mail later	AIDa
s:make #	<JGf
s:make by	SKZ<
s:make payment	gFD;
s:mandate cineplay	9VK]
s:manufacturer's on	MaN?
s:marble cookware	?;Bj
s:martha example	?FFa
s:masern röteln	HEIb
s:material ⏎	ANNa
s:maturity ⏎	6aJO
s:may be	BFHa
s:may have	dKE>
s:may in	N<RV
s:may the	:SSP
s:me #	R=]G
s:me by	V<a7
s:me it	JJ^;
s:me sat	GL@a
s:me {x}	BC=d
s:medical ⏎	KE@a
s:meet the	E@@f
s:melden sich	BBaE
s:member the	9dIH
s:member {x}	EbV;
s:membership on	W==^
s:merci nous	Y=[=
s:meter #	DKHb
s:meter {x}	aJGE
s:mevrouw wit	G4Ij
s:microsoft ⏎	MAMa
s:mid {x}	EAHc
s:mile date	G8Kh
s:mill ⏎	??^I
s:min #	W]D?
s:minimum #	TG>S
s:minimum $	;MMe
s:minimum is	FfN9
s:minorée €	aKLA
s:mise circulation	ADGe
s:miss of	iMM6
s:mois décembre	CBBe
s:mon thu	C=aN
s:mon ⏎	FIBa
s:monday .	;E@i
s:money #	hIF8
s:money be	:HKd
s:money by	jF@;
s:money in	dMC?
s:money the	jF?4
s:money your	aH^8
s:money {x}	:ADg
s:monsieur la	HDLa
s:month $	=FFd
s:month :	@ZBR
s:month be	a=FJ
s:month from	d[H9
s:month of	dJK<
s:month policy	KBNa
s:month so	b@BC
s:month the	/]2b
s:month your	4aHZ
s:month {x}	ajK*
s:month ⏎	X,7^
s:monthly #	d@C?
s:monthly $	L;KX
s:monthly fee	9DMk
s:monthly pass	AQ?V
s:more a	FJEa
s:motion reach	ELb=
s:motor ⏎	=TH^
s:moved on	=:Em
s:mr .	2M>l
s:mr by	;Fg:
s:mr mrs	>KFZ
s:mr the	a;DP
s:mr your	@aZ:
s:mr ⏎	5M6a
s:mrn #	H>Fd
s:mrs !	?AFe
s:mrs .	_=<S
s:mrs by	:G[W
s:mrs ⏎	6PAa
s:ms your	@W^F
s:ms ⏎	?JC]
s:mump #	HEHb
s:mun de	@[AJ
s:must back	aPF8
s:must be	fWE5
s:must canada	=c@?
s:must done	Y?UH
s:must in	r?61
s:must left	9i7A
s:must lodg	=[a:
s:must out	>H<^
s:must paid	e17D
s:must postmark	bHI?
s:must receiv	^5TB
s:must renew	F_I@
s:must replac	AdE<
s:must the	6#eU
s:must this	U=RK
s:must us	^VO,
s:must with	C;K_
s:must you	.V8o
s:must your	@IMa
s:my by	iET.
s:my on	AFGd
s:n #	HA@b
s:n .	JBKa
s:n ⏎	WY5E
s:na #	IDLb
s:nachzahlung €	M>?X
s:name microsoft	MAMa
s:name mr	@D[O
s:name the	EKd<
s:natural on	FcF=
s:nd due	@LGb
s:ne pas	5?Fl
s:nearly .	?NK[
s:need #	{@7&
s:need $	gFA<
s:need be	9eRJ
s:need by	iD<;
s:need pay	C<@d
s:need ⏎	M?Mc
s:net #	&EJy
s:net .	kG;9
s:net ⏎	k:5=
s:new #	Y3BS
s:new .	=EDi
s:new :	V3RO
s:new by	M^>F
s:new expir	=FE^
s:new for	S?KU
s:new from	[7WP
s:new in	5a4c
s:new is	a;8R
s:new ny	hMI9
s:new of	C>Mh
s:new on	M27d
s:new start	:[CL
s:new will	)9?y
s:new ⏎	@<:j
s:next #	aCDD
s:next :	[>8N
s:next come	24eI
s:next date	VU>F
s:next day	a:4I
s:next due	%d[<
s:next is	D5aP
s:next of	=_=W
s:next on	M78a
s:next payment	g8GE
s:next read	6=;q
s:next to	Z?6Y
s:next will	D=Jg
s:next {x}	@>UZ
s:next ⏎	X<Ka
s:ni #	AFJc
s:nicht .	M5_J
s:niet .	iB:9
s:night £	@DGd
s:no !	>HWX
s:no #	E]5S
s:no .	b.6W
s:no :	e:CA
s:no after	=gC=
s:no be	=RER
s:no cs	GIJa
s:no debit	gID:
s:no fee	<@?g
s:no for	C?Ge
s:no h	HKDc
s:no in	<AVa
s:no need	>FXZ
s:no on	FG8d
s:no to	7AXa
s:no up	=TEZ
s:no will	8ADi
s:noch zum	DdF<
s:normally #	BFMc
s:not !	CBDb
s:not .	FEBb
s:not :	UcB8
s:not after	0aAL
s:not for	_a@4
s:not in	dK_5
s:not on	B.=q
s:not receiv	dLH<
s:not renew	DcL<
s:not so	W[L=
s:not to	C19o
s:not until	G8Dd
s:not you	9]S?
s:not ⏎	6REg
s:note the	X@IO
s:noth pay	2B?o
s:noth the	<^EN
s:notice #	EAFc
s:notice .	G=Ki
s:notice :	G1Eq
s:notice annual	C?;j
s:notice the	6K=c
s:notice you	DV@X
s:notice your	>RGT
s:notice {x}	F<Lf
s:notice ⏎	L:7f
s:nous parvenir	aGAA
s:now #	hUZ0
s:now $	C>Jd
s:now .	FF>b
s:now by	M=<a
s:now it	Fb?<
s:now until	cV=9
s:nr #	.^@P
s:number #	aK;J
s:number b	>DOg
s:number be	>DEe
s:number date	X@7N
s:number dc	kGN5
s:number deposit	?GNa
s:number page	BMMa
s:number {x}	Sb<C
s:nummer rond	?^=J
s:nur bis	>[;Q
s:nur €	99Aj
s:ny #	aOO@
s:o #	_4BM
s:o box	D@Hb
s:objection the	@De<
s:of #	YK2P
s:of $	@HJb
s:of %	TH?X
s:of .	T7.]
s:of :	EaLG
s:of account	eBK<
s:of are	b,8a
s:of award	a4JM
s:of bill	:HLh
s:of by	T9YG
s:of card	DeL=
s:of charg	>KNd
s:of company	@I:h
s:of date	1^7P
s:of deposit	a[F:
s:of due	2JCn
s:of employment	I?Kc
s:of euro	^==I
s:of expir	6[AJ
s:of flat	9aHJ
s:of for	X?GO
s:of holiday	FA>d
s:of is	aP>?
s:of ksh	cHN=
s:of last	;ILe
s:of letter	?aNA
s:of library	]6;Y
s:of month	VD8S
s:of new	<=aH
s:of on	Tf4<
s:of parti	?HIc
s:of passport	IX]?
s:of per	aKL@
s:of period	Z9JY
s:of premium	<fL<
s:of receiv	@KNb
s:of season	;HH^
s:of security	BCJb
s:of until	G1Hp
s:of was	5ILl
s:of wedd	Q@GT
s:of will	D0[_
s:of you	cKJ=
s:of your	8=Ij
s:of {x}	ad87
s:of ⏎	a[@:
s:off #	>6;p
s:off :	;;Ef
s:off card	I0?d
s:off cheque	aLO?
s:off from	A@Ae
s:off monday	H>@g
s:off on	M^L?
s:off the	aBAE
s:off you	U;8_
s:off your	E=[P
s:off {x}	437z
s:off ⏎	=KOX
s:offer on	IBMa
s:office #	BFHa
s:office later	aBX9
s:office on	Q^@B
s:office the	N;Ca
s:office to	H<_K
s:office your	S=]=
s:office {x}	5E=j
s:office ⏎	B?He
s:ohne bis	aDFB
s:old #	H:Mi
s:old :	82Au
s:old is	a9CS
s:on !	Y8ZG
s:on #	:DV^
s:on :	HI8a
s:on ;	_2OH
s:on about	9@>o
s:on account	Fc:J
s:on after	+M;o
s:on and	QP1V
s:on as	FDKa
s:on back	bD?E
s:on but	c;5K
s:on by	[:SI
s:on card	2Y2f
s:on day	h=:?
s:on first	a;Z7
s:on for	W]8B
s:on if	@GFd
s:on it	5KXR
s:on last	,SFh
s:on next	a6<N
s:on not	P?AW
s:on of	S@@U
s:on or	@FJc
s:on phone	DJDb
s:on roof	=Va>
s:on saver	@_FD
s:on so	bX19
s:on statement	X@_<
s:on term	OY;R
s:on that	e?D>
s:on the	3NbP
s:on two	4BAh
s:on until	,=4p
s:on van	S:[G
s:on way	PA?^
s:on we	E9Fh
s:on will	HECa
s:on window	;WNU
s:on with	<JKg
s:on year's	R4d@
s:on you	N8aM
s:on your	[X:D
s:on {x}	7LVZ
s:on £	iIF:
s:one .	9QDc
s:one :	c><H
s:one and	CCd?
s:one by	pFQ+
s:one from	a>AC
s:one get	T@E]
s:one is	aIHD
s:one on	CX?S
s:one start	<bJC
s:one the	9<^]
s:one to	YVK=
s:one you	CeG<
s:one your	<_AN
s:one ⏎	M=A_
s:only #	+R?n
s:only the	_dA1
s:only up	;iF=
s:only {x}	>9?l
s:op #	@[BT
s:op .	ZEX?
s:open #	O9HZ
s:open :	<AaK
s:open at	:UFV
s:open on	>VZI
s:open the	42Tg
s:open {x}	7=jA
s:optician ⏎	JV[@
s:or #	A9_K
s:or .	;CZX
s:or a	bGI@
s:or by	F^Z1
s:or form	CL>b
s:or in	_HO=
s:or it	jCH7
s:or the	Y:OI
s:or up	Ra<=
s:or without	@FXS
s:order #	;DGl
s:order be	T8>X
s:order by	?FQY
s:order date	@GNd
s:order set	V?ER
s:order the	9Faa
s:order to	E>Kb
s:order your	BdI?
s:order {x}	9D<l
s:original date	@>?f
s:other #	a@AL
s:other .	P@C^
s:other are	a[I:
s:other has	=HCe
s:our #	U;NO
s:our .	F;6h
s:our :	<CGh
s:our account	hMM8
s:our and	BKFc
s:our at	F:Cd
s:our by	YZT6
s:our clinic	GKg:
s:our for	8>aS
s:our from	8HBi
s:our in	EaMB
s:our is	Z?AS
s:our of	OCAf
s:our on	>P:[
s:our says	?AGh
s:our to	CaJF
s:our will	3@Co
s:our with	?=Hi
s:out #	8Am9
s:out .	_P?J
s:out date	=mD6
s:out it	CB8h
s:out on	?VIQ
s:out the	HBi=
s:out your	d#BJ
s:out {x}	a;LC
s:out ⏎	;7Ml
s:outside .	@bDA
s:outstand #	Z<8N
s:over #	4R]N
s:over last	=[[9
s:over s	:GBj
s:over the	cLAA
s:over your	bFCA
s:over ⏎	>F?f
s:overdue :	DG9e
s:owe #	n:A6
s:owe service	?XEL
s:owe £	8GKh
s:owed you	ZE@L
s:owes #	F=<a
s:owing #	fNJ:
s:owner pay	cMJ<
s:oyo resort	CGGc
s:p #	h?F<
s:p a	HcK>
s:pack #	L?Nb
s:paga el	f>?;
s:page #	4CGm
s:page of	Q&>c
s:page ⏎	C@Ge
s:paid #	P36[
s:paid .	V:=S
s:paid :	/]JO
s:paid after	kAM6
s:paid by	[.4Q
s:paid card	,4Dz
s:paid midnight	e@L;
s:paid off	^bD4
s:paid on	a1NS
s:paid or	iFE<
s:paid thank	CIEa
s:paid the	b-PB
s:paid to	BgC?
s:paid too	:I@g
s:paid you	U1US
s:paid your	2?Er
s:paid {x}	BT7[
s:paid ⏎	^18J
s:painter on	CB?e
s:pan #	GAIb
s:paper the	]@Z;
s:par .	F@@a
s:par avant	eHC<
s:par by	@[AJ
s:par le	V?7[
s:paragraph the	ELa@
s:parent :	C??e
s:park #	EM9a
s:park a	DA?e
s:park at	>^;K
s:park is	=W@T
s:park on	?HC]
s:park ⏎	<@Fg
s:part labour	;]BK
s:part the	Z9[B
s:parvenir le	[@?L
s:pass #	Q[@G
s:pass ⏎	;R8Z
s:passport :	a[:<
s:passport on	CQ?U
s:past after	bBI@
s:patient #	UA<Q
s:patient :	FEMa
s:pay #	b,-M
s:pay $	K>EZ
s:pay :	93Dr
s:pay amount	gCA<
s:pay before	Z@BM
s:pay bill	aMI?
s:pay by	c@;E
s:pay claimant	jMH6
s:pay date	eON;
s:pay for	];ZC
s:pay later	hKJ9
s:pay of	5HKj
s:pay on	B<Cb
s:pay or	j?A>
s:pay penalty	eKE;
s:pay sdge	cHA?
s:pay the	S@/V
s:pay to	a=IH
s:pay until	9VH[
s:pay your	A?=d
s:pay {x}	'@ao
s:pay ⏎	a8BO
s:payable #	S6TO
s:payable :	LF@a
s:payable advance	aKFA
s:payable full	jJL6
s:payable or	V??P
s:payable the	S?@S
s:payable you	U=AS
s:payable your	7@Ij
s:payable {x}	0FHs
s:payer le	Q6>X
s:payment #	j:5=
s:payment .	e8LA
s:payment :	69?o
s:payment account	jLG7
s:payment be	L66^
s:payment by	o@B/
s:payment coverage	LbF>
s:payment date	b<AA
s:payment for	<GLc
s:payment the	G@?^
s:payment to	U?>P
s:payment you	G98_
s:payment your	eaJ3
s:payment {x}	B6R[
s:payment ⏎	]98L
s:payout #	3AEl
s:penalty {x}	@EYX
s:penalty £	aEK@
s:pencill in	FG@f
s:pennine bank	B=Ag
s:pension up	E@Lb
s:people .	^?KE
s:per .	aYS4
s:per ⏎	S]>E
s:period :	D6Lg
s:period charge	BCMd
s:period insurance	EaFC
s:period lot	>BKf
s:period on	^WJ9
s:period the	G8Hh
s:period to	L_?E
s:period {x}	Gf=A
s:period ⏎	<aYD
s:periodo :	U>CP
s:periodo del	CLFc
s:periodo facturación	?EFd
s:periodo {x}	D@Le
s:permit the	?gD>
s:permit to	JnJ0
s:permit ⏎	Z8[B
s:personal .	_>EF
s:pesa show	ZG>M
s:pet ⏎	V@@W
s:phone is	S_M=
s:phone on	?BAe
s:pick from	?:Ai
s:pick until	<>eB
s:pick up	N:>[
s:plac {x}	EHFa
s:place the	=cY;
s:place to	O>a9
s:plan #	Md2I
s:plan .	DaGC
s:plan :	Z:YF
s:plan by	B:UZ
s:plan next	aELA
s:plan on	QI;T
s:plan you	C?aP
s:plan your	IgH8
s:please $	kKK6
s:please and	>[JU
s:please before	Sa<9
s:please by	Z54X
s:please in	SDd3
s:please it	J0h(
s:please or	TE6]
s:please that	a>=H
s:please the	5AqL
s:please this	dU<<
s:please us	s29@
s:please your	@_g1
s:please £	WJ>L
s:plot :	G=aS
s:plot b	C9Ai
s:pls by	aJE?
s:plus .	>9=g
s:pm to	Kj@6
s:pm {x}	6=aO
s:pm ⏎	?@XS
s:po #	OY>J
s:point #	@:Al
s:policy #	<SGT
s:policy $	FcI>
s:policy .	6XHS
s:policy :	=h@?
s:policy date	>PDY
s:policy on	;UAP
s:policy renew	L@^O
s:policy {x}	WvI(
s:policy ⏎	GAGa
s:pop and	QB=Z
s:por ante	bFa3
s:pos #	CH=i
s:pos :	JHLa
s:post back	>Eg>
s:post by	>GTV
s:post you	@a;W
s:postmark later	bFAA
s:pour période	BILa
s:power attorney	EbLB
s:power be	Q>A]
s:premis #	H?Md
s:premium #	aa?=
s:premium due	T<DT
s:premium ⏎	^7DI
s:prend le	>[@K
s:prepaid #	<CDf
s:present runs	IeO;
s:present ⏎	AJLb
s:president title	DDKc
s:previou $	=OOb
s:previou {x}	LDJa
s:price #	5QGY
s:price due	nE<1
s:price on	98Kk
s:price one	B>Fd
s:price to	L>E[
s:price until	@=Lf
s:print :	@A<q
s:prior :	cON=
s:promis pay	?HBc
s:promptly if	aMI?
s:prélèvement #	kHM4
s:próxima :	>ZAN
s:pump ⏎	E>ZR
s:purevax vaccine	HFBd
s:put on	a2QG
s:put right	cF?C
s:période {x}	C;Kj
s:qty ⏎	HKCc
s:quarter {x}	c<GK
s:quote until	E:Hf
s:r #	h)5E
s:r .	bGDA
s:r paid	@AMf
s:r ⏎	U;4W
s:ra ⏎	EDAd
s:rabi #	HFBd
s:rabi :	>4aE
s:rabi given	DK;^
s:ran on	D8Ih
s:rata il	bFF@
s:rate #	AMCa
s:rate are	?:Ig
s:rate from	B@Ne
s:rate the	aZN8
s:rate your	4kE:
s:rate €	g@M9
s:rate ⏎	6TC]
s:rather it	B>i8
s:raúl sanz	BBFf
s:re invoice	>NIc
s:reach .	aCCC
s:reach bank	?IBd
s:reach by	Z+KP
s:reach in	@LHc
s:reach on	6O>d
s:reach treasurer	HDCe
s:reach ⏎	Qd8:
s:read #	eIE?
s:read .	]_E9
s:read :	E:Jj
s:read {x}	S=Ba
s:read ⏎	C=@i
s:ready collection	aA8K
s:rebate #	jIK6
s:recall ⏎	D?Da
s:receipt #	=GDl
s:receipt :	ADJg
s:receiv #	GA6c
s:receiv thank	BKIa
s:receiv the	[A^4
s:receiv you	cLL?
s:receiv {x}	U?Ca
s:receiv ⏎	:VES
s:receive #	=EIe
s:rechnung #	+;As
s:rechnungsbetrag €	cHJ=
s:rechnungszeitraum {x}	JCHa
s:recibo #	6JMi
s:record your	>KaC
s:record {x}	J:Lg
s:ref #	6QCa
s:reference #	l8@8
s:reference ⏎	E>Hg
s:refill #	@aCI
s:refund #	;=8k
s:refund :	AEGc
s:refund the	W?@Q
s:refund {x}	@F@d
s:register #	;G]Z
s:register your	N=Ic
s:registration .	O0Fg
s:registration a	?WGO
s:registration on	aNI@
s:registration {x}	aeK1
s:reiseversicherung am	@W>O
s:releas {x}	2ADp
s:relevé compteur	B@Da
s:remain #	Ta>0
s:remain .	_9Y=
s:remain force	IcK>
s:remain until	9dEG
s:remainder #	QHa8
s:remedio ⏎	HBFc
s:remind that	Q_F;
s:reminder {x}	:LHc
s:ren {x}	HgL9
s:renew it	>RGW
s:renew the	aZC=
s:renew your	>]HG
s:renew ⏎	e=M>
s:renewal ⏎	aKL@
s:renshaw {x}	HGIa
s:rent #	b7?E
s:rent for	eC=@
s:rent not	EB>c
s:rent paid	=JMc
s:rent the	_==H
s:rent you	eVK7
s:rent {x}	AKKa
s:replacement should	BB@a
s:reply by	CGi6
s:reply this	GGb@
s:report :	CABj
s:request you	Z=@S
s:request ⏎	=;?k
s:requir pay	aMO@
s:reserv you	GCId
s:residence .	KBNa
s:resident the	ICIa
s:resort ⏎	DAJd
s:restart {x}	b>AC
s:restmüll {x}	G>Lg
s:result be	AECd
s:result the	aHMA
s:retail #	J?Md
s:return #	hIA:
s:return by	@CdA
s:return christma	BEIb
s:return the	U@NN
s:return this	CL>b
s:return to	@?=f
s:return you	8B=k
s:return ⏎	CY?N
s:ridgefield #	=eJ<
s:ridzuan ⏎	DGHc
s:right the	OT7T
s:right use	AN?Y
s:rijbewij geldig	IdF<
s:ring by	?G^J
s:rm ⏎	M=?a
s:road be	?:Ah
s:road on	QX=K
s:road ⏎	@Y[@
s:roll #	bNN@
s:roll .	<OGZ
s:room #	:U:a
s:room .	@<Ub
s:room the	ECBc
s:round the	?@De
s:rs #	g&PA
s:rs due	lJA3
s:rs is	cGI=
s:rs ⏎	f34G
s:rue ecol	gJK7
s:run :	GaI@
s:runs midnight	YcN:
s:runs on	Vm>/
s:runs {x}	a5PX
s:régler le	a:<L
s:röteln :	HEHb
s:s #	T"[O
s:s date	DBCf
s:s katz	FBKb
s:s {x}	AvJ*
s:s ⏎	IDIe
s:sa #	?LJb
s:said .	dOC:
s:sale :	HAJa
s:sale {x}	=;@k
s:sat #	8A4r
s:saturday and	YHa?
s:save #	@HIc
s:save %	;:@g
s:saving ⏎	><Fj
s:saw on	C<He
s:say by	4:fS
s:say the	W9BW
s:sc ⏎	@SGR
s:scaffold up	BBKa
s:schedul date	L>XS
s:school .	aFJA
s:school at	BG;h
s:school ⏎	5RCf
s:se ante	5CBj
s:se el	1O;^
s:se en	T>ES
s:se le	@ZAO
s:season on	;CCj
s:season £	>LNb
s:seat a	G9WT
s:seat ⏎	<[AT
s:second #	mGE5
s:second of	O?CT
s:second on	aDBD
s:second payment	cLK=
s:second £	iNN5
s:second ⏎	eZ;8
s:section d	H=La
s:section detail	LbF>
s:see by	aC@F
s:see important	LbF>
s:see on	S8=S
s:sehr frau	5P>[
s:sehr herr	?VAR
s:semesterbeitrag #	V?IM
s:send #	]E2U
s:send a	?Af;
s:send back	:a[E
s:send before	P<9^
s:send by	b7IC
s:send on	@IHb
s:send photo	?Ae=
s:send the	LGaC
s:send to	Q9Ea
s:send your	PRa4
s:sent the	aEEF
s:sent your	:=Ai
s:sera .	C;aL
s:sera au	:ELg
s:sera le	X9;U
s:sera sur	X<UG
s:serial #	>YCN
s:seront le	AKHa
s:server #	AKNa
s:service #	aUD@
s:service .	FAaB
s:service :	2_.U
s:service be	]9MV
s:service bill	>@He
s:service date	H3Kn
s:service s	6]CH
s:service will	9@Lh
s:service {x}	6_=L
s:service ⏎	2a4K
s:session {x}	BJ:h
s:set on	ED@a
s:settl the	hE@9
s:settle with	aCCG
s:sex ⏎	I@G^
s:shall credit	:GHh
s:shall for	a:HN
s:shall in	XYL?
s:shall on	4aCH
s:shall the	aYA>
s:shall your	_>GF
s:share #	gGI;
s:share the	J=<a
s:sheet of	9HHi
s:sheet the	T=VN
s:should by	T65Z
s:should come	6IGj
s:should here	];MD
s:should in	UB2X
s:should it	1BAn
s:should the	8IcJ
s:should to	??dT
s:should with	M:PW
s:should you	8>>i
s:show #	89_Y
s:show the	aI@F
s:show your	<FGi
s:shut #	^A<G
s:shut {x}	FEBe
s:si ante	HIa:
s:si hasta	aGIA
s:si payez	aJE@
s:sich bis	>FbC
s:sie #	?>=g
s:sie .	D<>d
s:sie am	S?WJ
s:sie betrag	aICB
s:sie bis	=XKY
s:sie bitte	[?S=
s:sie nicht	=ZCU
s:sie rechnungsbetrag	aMJ>
s:sie zum	H9f@
s:sign and	;>VX
s:sign before	9AUY
s:sign by	69Al
s:sign send	GLa@
s:sign the	:@Ag
s:sign {x}	U>BV
s:signature du	DdB:
s:since .	DjX/
s:since and	?U[H
s:since ⏎	=P<Z
s:small check	ALNa
s:so #	]A@J
s:so .	WP=L
s:so as	eIC=
s:so by	aABH
s:so can	:GCg
s:so come	<ZAX
s:so do	a^;1
s:so i	^Ca5
s:so is	J><e
s:so it	hFP6
s:so need	Ta=4
s:so to	]D;P
s:so we	a<T?
s:so will	:eGE
s:so you	aQHA
s:soit plus	cCB@
s:sold not	GB?f
s:sold your	>UHW
s:solde au	>DHd
s:sorry the	AHMb
s:sort by	iG?;
s:souscrit {x}	D<Ee
s:specimen :	>FCc
s:spend #	;BGg
s:spend before	>]=R
s:spätesten {x}	9D[a
s:sr %	B:Il
s:st #	JCMa
s:st $	dLN;
s:st due	gNL9
s:st hospital	CD=j
s:st scout	JGFb
s:staat .	8GHh
s:stall the	>EH_
s:stamp your	?W?M
s:stand on	RaM@
s:start #	EQ=S
s:start .	T9F_
s:start on	Q6^K
s:start the	YGa@
s:start your	@8Jj
s:start {x}	5UBR
s:start ⏎	8]=K
s:state statu	J=Ma
s:statement :	H4Fj
s:statement account	5=Gq
s:statement be	=GJg
s:statement for	?AIg
s:statement from	M>Md
s:statement the	@G_I
s:statement this	GFMa
s:statement your	E9Jh
s:statement {x}	M2Ge
s:statu #	A;Lf
s:statu active	EaK?
s:statu approv	>EFc
s:statu ⏎	@8:l
s:stay h	DGNa
s:stay until	75@o
s:stay {x}	a?FC
s:still .	aBDE
s:still after	Y@EK
s:still claim	?MVO
s:still come	aMM?
s:still on	dBE?
s:still the	ZD_8
s:still to	X@JN
s:stop at	?YGP
s:stop on	CjF5
s:stop the	>]IJ
s:straight the	9IEf
s:street #	HAJf
s:street on	?>_J
s:street {x}	I@@i
s:street ⏎	^SG@
s:student :	G<Jd
s:student is	IS6V
s:student ⏎	IeM<
s:su de	Di=?
s:su el	S9BS
s:subs £	dJJ;
s:subscription on	AeK;
s:such .	?;Bh
s:sum be	dJC>
s:summon appear	@FFe
s:sunday thursday	DHCa
s:supplement #	BLOa
s:supplemental ⏎	KaJB
s:supply be	H<Bi
s:sur compte	P<TP
s:surgery flu	HIBa
s:svp of	GGNa
s:switch on	>RJT
s:t #	?VGU
s:t d	_]K9
s:t ⏎	;[HQ
s:table #	CEc@
s:take #	k@M6
s:take on	S-:c
s:take to	d;O=
s:take up	@DRa
s:taken of	kBC7
s:taken on	B?Nd
s:taken your	Y;OK
s:tan ling	B@Aa
s:tan ⏎	<EFd
s:tard {x}	DH?d
s:tax #	_8?K
s:tax %	:EMj
s:tax :	<Y?T
s:tax ended	<EJa
s:tax ending	B6Lg
s:tax file	CL>b
s:tax for	?5=n
s:tax on	ZaM8
s:tax the	WO<L
s:tax to	4_DG
s:tax your	6ECh
s:tax ⏎	(N8i
s:tb #	AHMb
s:te vóór	_?:H
s:tel #	CBKg
s:tell by	*Wh&
s:tell what	IAaB
s:ten days	7>Ng
s:tenancy #	]aG8
s:tenancy on	HAJb
s:tenancy the	;eD=
s:tenancy ⏎	A<Hh
s:term #	oRH/
s:term :	<KA^
s:term for	U^C@
s:term to	R[?H
s:term {x}	%T3j
s:term ⏎	VV8K
s:termination employee	H=La
s:terug ⏎	<CAe
s:test on	B=?h
s:th .	ZG^:
s:than #	cII?
s:than .	U=LR
s:than on	I?a@
s:than paid	bLI@
s:thank !	=F=i
s:thank .	O:SS
s:thank for	B9>h
s:thank your	<E]R
s:thank £	dMO=
s:thank ⏎	F;;a
s:that #	dA;F
s:that .	T]Q@
s:that be	;;Hi
s:that by	W,a:
s:that can	:X1^
s:that due	P<<[
s:that go	@H]H
s:that have	PO_?
s:that hold	RT5T
s:that is	XaJ:
s:that on	@A_S
s:that passport	IlD3
s:that the	7[aA
s:that third	dEI<
s:that to	NR;R
s:that until	YaC;
s:that us	c<>D
s:that work	K>_J
s:that you	;dHE
s:that your	:FHi
s:that {x}	eF??
s:the #	LQ.Y
s:the $	e8;@
s:the %	R^J@
s:the .	S=DZ
s:the ;	ZV<H
s:the ?	X>AV
s:the a	bIa5
s:the about	65_X
s:the account	p5Y.
s:the after	aZN3
s:the are	K5.d
s:the asking	3FDl
s:the assessment	DMJa
s:the at	kB)H
s:the back	Ja6P
s:the bank	a@?I
s:the before	j.S:
s:the begin	a^J<
s:the being	Pa=F
s:the below	S9NY
s:the board	^Ea;
s:the bond	@MYQ
s:the book	h6<@
s:the box	VS?M
s:the by	TAa;
s:the call	^GW=
s:the card	5q8=
s:the centre	989o
s:the certificate	BaDE
s:the claim	aIP?
s:the clas	K@Aa
s:the clos	iKY/
s:the come	Y[8B
s:the company	a8ER
s:the contract	NB4b
s:the cost	hG=;
s:the course	>;[T
s:the court	W<9R
s:the cut	A:Ig
s:the date	<7Hl
s:the dated	O5C[
s:the day	XaP7
s:the days	d.7O
s:the desk	U=YA
s:the driver's	U><Z
s:the due	79+t
s:the ended	?EJc
s:the ending	^Y>=
s:the family	HaH@
s:the fee	g28B
s:the figure	aJFA
s:the finish	EcI@
s:the fixed	;ZFP
s:the flat	@EMd
s:the follow	aJGA
s:the for	N=N[
s:the form	3Dm:
s:the from	6RUZ
s:the front	CLEb
s:the fund	_B=J
s:the gate	9CFf
s:the gave	NF>Y
s:the gets	_9;N
s:the give	]8:N
s:the go	HC4e
s:the goes	UJ=Q
s:the group	GDAd
s:the half	hKD9
s:the has	K<"k
s:the health	?TNP
s:the holiday	K?Ca
s:the home	H?Cc
s:the house	Y9KP
s:the i	?GJb
s:the if	5GLd
s:the in	<QOW
s:the insurance	ErI-
s:the interest	7gI?
s:the is	MF=a
s:the isn't	jFC6
s:the know	>:_N
s:the last	>FGa
s:the law	?1Ko
s:the lease	YR@J
s:the lesson	SY:I
s:the letter	eJH>
s:the library	C]Y@
s:the licence	;T8Y
s:the list	3FYX
s:the loan	_[M9
s:the market	9RHY
s:the match	7K?j
s:the matur	;cX;
s:the may	GR=X
s:the meet	]F=H
s:the money	[>CK
s:the month	8aEQ
s:the must	:77m
s:the night	B@Jd
s:the not	V;5V
s:the number	Ba>K
s:the of	XT9L
s:the off	DHHa
s:the office	cAf)
s:the officer	BPd:
s:the one	OI6Y
s:the open	A=;j
s:the or	gU7;
s:the orchard	:HCi
s:the out	[5SH
s:the pack	ZP<P
s:the park	I=?b
s:the part	<4;k
s:the payment	VY7I
s:the period	V>A]
s:the person	<I>c
s:the plan	9i>;
s:the plann	<KJe
s:the pot	WI?R
s:the premis	KBNa
s:the price	Za::
s:the r	YA=M
s:the rate	PeH?
s:the rent	a2FH
s:the report	,a]N
s:the roof	X>@^
s:the rota	AKd=
s:the run	8EaL
s:the runs	(V<Y
s:the said	dDF=
s:the says	XZ=B
s:the season	Y;C[
s:the service	]WZ5
s:the shall	F/De
s:the shop	aAEF
s:the should	2JRa
s:the show	a@DI
s:the shown	:MNf
s:the shut	TW<H
s:the side	8>@j
s:the since	FDIa
s:the sits	<E:i
s:the slip	ZEc5
s:the st	aGID
s:the stand	aFMA
s:the start	VD/X
s:the station	A9@h
s:the stop	1g=C
s:the sum	V8<V
s:the tax	f5G?
s:the team	R?XI
s:the term	=M5]
s:the th	]99L
s:the that	E3Rc
s:the the	^.7O
s:the three	[>FS
s:the ticket	>j=8
s:the till	jE>8
s:the to	X-MS
s:the two	^aI6
s:the under	EcJ@
s:the until	7RYO
s:the want	KB7a
s:the was	)RQY
s:the water	9>Cj
s:the we	gG?A
s:the week	8aIE
s:the were	ALKa
s:the which	bG?A
s:the will	77?w
s:the with	Q-fE
s:the would	LG<[
s:the year	UZ<D
s:the you	IX1R
s:the £	d;7D
s:the €	aGGA
s:the ⏎	V@MR
s:their #	LM?Y
s:their to	R:S[
s:then it	GEEa
s:there be	;?@m
s:there noth	>KId
s:therefore on	]_H5
s:they on	EaDB
s:they'll on	;5k7
s:third the	aJ@B
s:this #	?OFa
s:this .	a&]G
s:this :	FR;Z
s:this agreement	IEJb
s:this are	C?Hb
s:this back	aI:N
s:this be	XT>I
s:this by	J2RW
s:this cover	=2Jp
s:this direct	fMI8
s:this is	BW1Z
s:this not	D>Qa
s:this price	JbO?
s:this shall	4a@L
s:this since	DCHe
s:this so	GQ@Y
s:this taken	cED@
s:this the	UX=E
s:this to	CHGb
s:this until	RM6S
s:this you	V=XG
s:this your	M>EX
s:this ⏎	L>Cc
s:three .	RN6R
s:three and	I_>G
s:three for	8BHj
s:through .	Ga?O
s:through door	Y?MP
s:through {x}	f@F<
s:ticket #	>WCX
s:ticket .	<?Hi
s:ticket :	[<=M
s:ticket be	=>_H
s:ticket the	OS;Q
s:ticket to	;Ob<
s:ticket you	@ZFM
s:tiene hasta	;^BJ
s:time compliance	W;?X
s:time lifetime	<]@M
s:time pay	kCM5
s:time sunday	?LKb
s:time the	SVV@
s:time to	bFH:
s:time ⏎	AE=i
s:title svp	GGNa
s:title ⏎	KAIa
s:to !	O_@H
s:to %	A8Gk
s:to .	T,_L
s:to :	LA"]
s:to a	?;mD
s:to account	44Ar
s:to again	:CcJ
s:to all	;=@g
s:to am	?=@l
s:to and	M[@M
s:to any	:V@^
s:to as	>DbE
s:to away	;LJa
s:to back	_?PB
s:to bank	<<Vc
s:to before	K3NZ
s:to by	K<RU
s:to card	?G4h
s:to clear	mGB4
s:to close	;V=O
s:to court	I<j5
s:to debit	XIa;
s:to door	CIBb
s:to effect	DbB@
s:to end	,a9L
s:to ends	B?bH
s:to for	UQ[@
s:to form	UD<P
s:to from	L.TX
s:to given	a@a1
s:to hand	L@aG
s:to here	aIDA
s:to in	a@KG
s:to is	=^EH
s:to issu	E:Lg
s:to it	j"%T
s:to lodg	Z<T?
s:to natural	FcF=
s:to off	:a=X
s:to office	;Gg<
s:to on	GEDa
s:to our	1]XK
s:to out	.c9R
s:to paid	a?4I
s:to pm	@a]9
s:to public	@FGb
s:to renew	BgG:
s:to rent	lCE7
s:to return	7C^Y
s:to road	]:<S
s:to settl	w;5,
s:to shop	cX=6
s:to should	MaZ0
s:to sign	c?>@
s:to so	:aQE
s:to start	8EAk
s:to submitt	<9g<
s:to summon	GGb@
s:to that	KT9W
s:to the	:EJf
s:to their	fD<?
s:to them	8Rb>
s:to there	^YK?
s:to this	g>5E
s:to to	kZZ-
s:to under	HaLC
s:to until	"Zh9
s:to up	'aaH
s:to us	Z@KJ
s:to visa	X@JL
s:to who	?DWU
s:to with	aNK<
s:to within	LF<Z
s:to you	"AR~
s:to your	aN6N
s:to {x}	3;Jo
s:to £	S6/W
s:told pay	RJ?S
s:toll :	T7]H
s:toll ⏎	N@IY
s:too ⏎	EIKa
s:top on	;CMe
s:top up	c>D@
s:total #	[@3M
s:total .	bHDA
s:total :	?G@e
s:total due	gC?=
s:total ⏎	bIGB
s:toward due	9G=g
s:town by	cHGB
s:tran #	99>j
s:transaction {x}	9?>i
s:transaction ⏎	GHOa
s:travel ⏎	;PaG
s:triddel fake	aKF?
s:troi ⏎	:?Bi
s:trust ⏎	ZWD?
s:try card	j>H6
s:turn a	aPH>
s:turn by	?D<e
s:turn on	GBLc
s:turn so	YbJ4
s:two #	J:I_
s:two .	=o==
s:two and	3NS]
s:two be	a@<P
s:two before	f<D=
s:two for	3<aQ
s:two from	FAFd
s:two of	S=KW
s:type .	@B6l
s:type ⏎	HaCD
s:u de	ZQ9G
s:u het	R=?a
s:u niet	A@WU
s:u op	Z4;R
s:ueber vom	EGJa
s:uhr .	5@?l
s:uiterste :	_C]8
s:um bis	dB;E
s:um uhr	;DEe
s:un .	<R6]
s:un de	:_FE
s:und ⏎	>;Cf
s:under #	<HHa
s:under s	W:CR
s:unit ⏎	X7FP
s:unles #	j>H:
s:unles is	i<I9
s:unles tell	9g<C
s:uns .	D;Dg
s:until .	:KJ^
s:until :	;jG9
s:until pm	9<@k
s:up #	IO<V
s:up $	?COf
s:up .	KC;a
s:up book	FDDb
s:up date	]]A7
s:up level	cHA?
s:up midnight	][L;
s:up on	BDJa
s:up our	W@GR
s:up the	dT4C
s:up your	Y_H;
s:up {x}	9*6v
s:up £	1FaX
s:up ⏎	_a<>
s:us #	c4]=
s:us any	HCa@
s:us by	U[D<
s:us in	Hg<?
s:us later	R@ZG
s:us look	?HbA
s:us on	?F?a
s:us or	P]C;
s:us that	<:Fk
s:us the	eO4A
s:us this	gE>=
s:us you	F5cJ
s:us your	Q<PW
s:us {x}	:X5[
s:us £	aJJA
s:us ⏎	T;<X
s:usd #	CJNa
s:use before	?Y<Q
s:use by	6k6C
s:use the	AfY4
s:used #	E>Hc
s:used accident	F=Ea
s:used the	<OJY
s:used to	=M?]
s:usual new	DHBa
s:uw is	>Z<T
s:uw op	:39o
s:uw van	9::o
s:uw verloopt	AgA8
s:v #	?3?k
s:v ⏎	K>Mb
s:vaccine year	HFBd
s:val ⏎	EGFc
s:valabdilitate festisieniiiicikestt	@[AJ
s:valid #	<XJT
s:valid :	9a8H
s:valid to	=Y9O
s:valid until	K=Kc
s:valid {x}	?a<J
s:validity your	FdF=
s:value #	@aKB
s:van #	8D/p
s:van tot	EZ=K
s:van ⏎	K=^M
s:vat #	a;FZ
s:vehicle #	6X=W
s:veos ridzuan	DGHc
s:vic issue	DFNa
s:vigor el	=[DL
s:vin #	IaOC
s:visa #	=AJf
s:visa a	EFIa
s:visa you	LcM=
s:vo {x}	EFJa
s:vom bis	>S@U
s:vom ist	K>Mc
s:von euro	_A@F
s:von €	L56_
s:vote the	=FXT
s:vote your	EC@a
s:votre :	^@a7
s:votre a	87=j
s:votre avant	YFa7
s:votre de	UW7J
s:votre du	>AEd
s:votre est	C<@a
s:votre le	S<7U
s:votre santé	F7Ki
s:votre sera	N?C[
s:voucher #	?CHe
s:voucher ⏎	_WF:
s:vous #	5FGk
s:vous avant	^;@V
s:vous de	iO52
s:vous jusqu'au	W:^3
s:vous le	<a;H
s:vous versé	GIEa
s:válida el	<JA]
s:wage #	:SNa
s:wage be	>KLb
s:want #	d??B
s:want by	aLV?
s:ward #	EDNc
s:was #	6OAe
s:was and	JcL?
s:was before	J:Jf
s:was by	:5Mk
s:was for	2fGL
s:was in	8:In
s:was on	M?<c
s:was out	E<Jh
s:was to	O1<a
s:was under	GDNb
s:was with	DAKe
s:was {x}	P@>[
s:was ⏎	<C@e
s:washington next	=eJ<
s:water :	P@J_
s:water be	B<Lg
s:water ⏎	a@EE
s:we !	J@Aj
s:we #	a9=L
s:we .	WaZ5
s:we a	>G_G
s:we after	bR?G
s:we ask	b];2
s:we asked	9JJe
s:we at	VD?S
s:we book	:B=h
s:we by	P>DV
s:we debit	mHL2
s:we for	fF.C
s:we have	N_L>
s:we hold	a8XC
s:we in	M5TX
s:we it	a/EU
s:we keep	b]E5
s:we look	aKFC
s:we need	H_V=
s:we off	SC9W
s:we on	P7J[
s:we only	<d]6
s:we pay	5HKk
s:we put	/DCo
s:we review	HAMa
s:we send	8IJj
s:we take	bC@C
s:we the	]:EI
s:we them	;aBQ
s:we to	H.Ie
s:we you	1U7j
s:we your	P*Je
s:we £	DCDa
s:we ⏎	Rd39
s:we'd grateful	cKF?
s:we'd to	?Y1b
s:we'll again	MI9Z
s:we'll on	RPd>
s:we'll the	S71X
s:we'll them	8:=k
s:we'll to	X<3c
s:we'll you	-8Hv
s:we'll your	h24F
s:we're .	;GEd
s:we're from	@ILb
s:we're on	OD:X
s:we're our	@GMd
s:we're to	_Da:
s:we've on	AKGb
s:we've the	J=MX
s:we've you	:VJT
s:we've your	:)Gq
s:wedd is	eF?C
s:wednesday ⏎	<]<O
s:week .	W@a<
s:week forecast	FDJa
s:week in	aGGD
s:week is	F@<b
s:week on	m^['
s:week the	CbDL
s:week to	V>G_
s:week which	X?a<
s:week you	T89Z
s:week {x}	<[4X
s:week ⏎	VC@R
s:weekend {x}	DEBa
s:went on	>>Hh
s:were for	X=FU
s:were on	F?Da
s:what owe	g@?;
s:what paid	3J<n
s:wheeler xx	:EKg
s:when fetch	aKIA
s:when file	UD<O
s:when spend	ECNa
s:which #	5jF8
s:which be	f;;D
s:which due	;Q@b
s:which on	^5ZI
s:which to	f5@I
s:which you	WY?F
s:who by	;FCe
s:who on	EFHb
s:who up	CDAa
s:whole paid	Y;NX
s:wij het	Q@AX
s:wij u	k?Y2
s:will #	?BGf
s:will a	<AIh
s:will added	U?DR
s:will asked	X>_=
s:will at	<W9Z
s:will back	9GAj
s:will be	EF;a
s:will between	GEIc
s:will bill	kGO4
s:will by	F@A^
s:will cancell	=fJ=
s:will charg	iL>:
s:will clos	6XFR
s:will credit	6@Kj
s:will debit	b3AJ
s:will draft	>LNb
s:will drawn	aCLA
s:will for	PZ<E
s:will from	g:G=
s:will hand	5CHk
s:will held	:G]K
s:will in	<Q9c
s:will includ	2DLp
s:will into	@KMa
s:will it	M0/g
s:will longer	8dAA
s:will made	2HIo
s:will mail	<<[P
s:will off	]D?N
s:will open	W_?A
s:will out	PH:W
s:will outside	GIIa
s:will paid	4:Hr
s:will post	=<Ch
s:will present	T@LU
s:will produc	AINd
s:will put	^<BF
s:will ready	==_N
s:will releas	>BDg
s:will sent	=@Dj
s:will shut	77Co
s:will taken	g7B@
s:will the	JV2V
s:will this	CJBa
s:will to	?g[9
s:will with	=aEN
s:will you	5[2b
s:will your	[O6J
s:will £	Y@HK
s:wind on	:YAN
s:winter at	E<Jf
s:winter payment	3EDm
s:winter {x}	MBMa
s:wir #	aBAC
s:wir um	P;_?
s:wird am	=DUa
s:wird bis	9CFh
s:wit uw	?I@a
s:with .	ZDa<
s:with :	d6@J
s:with before	Y4VK
s:with by	aM@F
s:with card	JP8Y
s:with due	:KIf
s:with for	L=<a
s:with from	/TAZ
s:with january	CGJa
s:with on	^_3:
s:with one	U]L?
s:with salary	7GJh
s:with this	T?HQ
s:with until	<@3i
s:with wage	.>8r
s:with will	>a_9
s:with ⏎	A8cF
s:withdrawal #	;J>g
s:withdrawn you	:JIg
s:within days	Z&YG
s:within hour	=HYY
s:within week	B@5f
s:within work	6EAj
s:without .	O?B_
s:without until	S;aS
s:without up	S>a:
s:won't on	E>Je
s:work #	O>>Y
s:work .	^7TH
s:work :	=i<>
s:work children	IaIB
s:work issu	L>Bd
s:work of	@bME
s:work on	LANa
s:work the	<EBb
s:work your	D8Fk
s:work {x}	;<[]
s:world day	=<WU
s:worth #	9aLE
s:would been	8LFh
s:would to	aKBC
s:writ {x}	B<?h
s:write the	EFa>
s:write us	=_Z;
s:wrong us	BGb?
s:x #	c:CA
s:x canterbury	;NOe
s:x issu	MdK=
s:x of	GCEa
s:y #	?KGe
s:year #	L=Lb
s:year .	9jV0
s:year clos	?_LE
s:year for	PSa<
s:year it	>cF@
s:year on	N_C@
s:year rate	HCMa
s:year those	Q[J=
s:year to	=PXO
s:year up	:iI;
s:year we	9]GO
s:year you	BeE@
s:year your	@iH8
s:year {x}	c1EK
s:year's £	HaNB
s:york #	hMI9
s:you !	Y;=P
s:you #	"S'~
s:you $	=:4m
s:you .	Xh-9
s:you :	ZQT>
s:you ;	4Q<d
s:you a	%TR^
s:you after	?I>^
s:you and	O@DX
s:you another	DDEc
s:you as	<cLC
s:you ask	:EcK
s:you at	/M=n
s:you be	)fQC
s:you before	=+Od
s:you book	>]FN
s:you by	R+MT
s:you canada	U]?A
s:you cancel	>Ra7
s:you change	BAg7
s:you come	3E^W
s:you cover	[aH>
s:you do	:4fO
s:you drive	>NBY
s:you fri	OE]@
s:you from	XaB?
s:you full	=_:S
s:you get	M56h
s:you had	F@?e
s:you have	CX%_
s:you her	aC[?
s:you home	=7aP
s:you in	]j82
s:you is	7sY)
s:you it	yVF"
s:you it's	LYZ=
s:you later	6U=d
s:you leave	DO=_
s:you look	9GJd
s:you make	Y7a=
s:you me	_I7K
s:you no	9a=Z
s:you not	+QKg
s:you noth	/PDl
s:you on	X<SM
s:you one	a?CD
s:you our	a>@E
s:you out	>f?C
s:you owe	eGH;
s:you paid	P7?[
s:you pay	g10E
s:you requir	Sa?@
s:you return	fKC:
s:you see	0EGo
s:you send	6b6^
s:you settl	:JFe
s:you sign	A_T<
s:you spend	=Ue6
s:you stay	:dEF
s:you still	F47h
s:you stop	eS:5
s:you tell	@^N>
s:you that	Y]L=
s:you the	gNQ6
s:you to	RiN1
s:you tuesday	EIHa
s:you two	5[=]
s:you under	CAIb
s:you until	dI0D
s:you up	S=IY
s:you us	KS@X
s:you use	@SAW
s:you we	=aXI
s:you will	VaB<
s:you with	2_GR
s:you you	2UZU
s:you you'd	bFI=
s:you your	YG>Q
s:you {x}	;]:[
s:you £	@@<d
s:you €	>IMe
s:you ⏎	U3PQ
s:you'll #	7B?k
s:you'll be	CY?M
s:you'll it	6RDe
s:you'll no	CEFa
s:you'll paid	8GLi
s:you'll the	/TCj
s:you'll to	iTD3
s:you're .	M8HZ
s:you're by	HI_>
s:you're on	AA;f
s:you're the	[?_<
s:you're to	%OaS
s:you've #	D;Bd
s:you've it	aGa<
s:your !	8<hD
s:your #	OY)M
s:your $	[@;O
s:your %	FgN8
s:your .	?_LK
s:your ;	L?WP
s:your ?	??aM
s:your again	cABD
s:your and	X?YI
s:your are	8m8:
s:your as	RR:O
s:your at	[W]5
s:your back	_3;I
s:your balance	>]MI
s:your before	BaV9
s:your begin	IAKc
s:your bill	X2;]
s:your by	2"Nx
s:your can	;:>j
s:your car	5X=]
s:your certificate	>F^R
s:your claim	?NMb
s:your come	:aEL
s:your company	9C@j
s:your count	GJ;[
s:your credit	AdC=
s:your date	P;9Y
s:your dated	+FLr
s:your day	.KS[
s:your deposit	8VBX
s:your detail	23gX
s:your due	;]<U
s:your ends	Un60
s:your expir	=UDQ
s:your eye	BCaC
s:your finish	BeI=
s:your for	3VRW
s:your free	IgG7
s:your from	Q+aV
s:your goes	?SFV
s:your has	HM@[
s:your in	>WZN
s:your indemnity	BbL@
s:your insurance	>eE@
s:your is	=aKQ
s:your laps	cODA
s:your lease	>]JG
s:your licence	9ZBL
s:your mandate	9VK]
s:your may	989l
s:your medical	Cd[4
s:your membership	<gF=
s:your meter	?>UX
s:your must	X(WS
s:your no	9^QP
s:your of	1a2c
s:your on	bFGD
s:your or	JH;a
s:your order	M3VZ
s:your park	Ak?8
s:your pass	0YTN
s:your passport	AT<U
s:your pay	G7Ib
s:your payment	P;6[
s:your pension	83Dn
s:your phone	A?Ld
s:your plan	h3QL
s:your policy	;>]a
s:your premium	>XNL
s:your promptly	aMI?
s:your protection	FcC?
s:your rate	:XKP
s:your reach	:VDa
s:your read	F?e;
s:your registration	LfG7
s:your renew	[a>8
s:your return	3?cQ
s:your runs	8MAW
s:your says	;X>N
s:your seat	N>D_
s:your service	63Ju
s:your should	aFGD
s:your signature	:CYZ
s:your start	>,It
s:your statement	T;@Z
s:your stop	@gI>
s:your subscription	OV8P
s:your switch	CS_=
s:your term	BeL=
s:your test	E?:i
s:your the	aA;P
s:your ticket	PS9T
s:your to	9j6N
s:your travel	HaHA
s:your trial	GgM8
s:your until	Tf/7
s:your up	WN;R
s:your valid	C?Ob
s:your visa	Yh;3
s:your wage	G:Ab
s:your was	:F=m
s:your we'll	8JDi
s:your week	g_G2
s:your which	FDNc
s:your will	WY(D
s:your within	4@=m
s:your work	IgI9
s:your year	_]@:
s:your yearly	CGJa
s:your you	OQ;T
s:your £	9DEj
s:your ⏎	?CXV
s:zahlbar abzug	_GG@
s:zahlen spätesten	YE[?
s:zahlung am	9ACj
s:zone for	TZF?
s:zu #	a@@J
s:zu %	8;Eh
s:zusätzliche #	AKNa
s:{x} #	fM<@
s:{x} $	a0>G
s:{x} .	9?Le
s:{x} :	6UMU
s:{x} aais	E@Ad
s:{x} account	EC?c
s:{x} after	4XJf
s:{x} all	=E@g
s:{x} am	16Ya
s:{x} amount	cIE@
s:{x} and	^0=[
s:{x} annual	HI?b
s:{x} are	TC=Y
s:{x} asked	:NKg
s:{x} b	DgJ:
s:{x} back	BEDa
s:{x} balance	d>:D
s:{x} be	a5:P
s:{x} been	@]a;
s:{x} bill	?;In
s:{x} bis	:7bJ
s:{x} book	CA@f
s:{x} by	7?;j
s:{x} c	AgD<
s:{x} can	f=C@
s:{x} check	?<He
s:{x} clos	FC@e
s:{x} collect	U8WO
s:{x} concert	AHIa
s:{x} das	UaG8
s:{x} date	UK/Q
s:{x} day	089w
s:{x} de	Ae<=
s:{x} departure	HADa
s:{x} deposit	[>HL
s:{x} die	E?Bb
s:{x} direct	?HFe
s:{x} discharg	DDCb
s:{x} due	^9U?
s:{x} en	<<<o
s:{x} end	?rI.
s:{x} ending	QkM4
s:{x} ends	>dZ;
s:{x} even	HI3l
s:{x} expect	BHGa
s:{x} expir	EmE2
s:{x} fecha	X=:Q
s:{x} final	cIE=
s:{x} first	[7-U
s:{x} for	;7Eq
s:{x} fri	FJCb
s:{x} friday	FHCc
s:{x} from	V*G]
s:{x} good	AgJ9
s:{x} have	c@4G
s:{x} he	aIEA
s:{x} i	/ECs
s:{x} i'll	@JJb
s:{x} if	BCcJ
s:{x} in	:GMa
s:{x} instalment	cMM=
s:{x} it	7A5l
s:{x} july	==Ki
s:{x} l	I?Le
s:{x} la	IX6P
s:{x} last	c<7G
s:{x} m	T.Ma
s:{x} mar	aHL@
s:{x} may	R<Kb
s:{x} meet	FLEa
s:{x} member	WA<a
s:{x} mile	G6If
s:{x} must	KX>P
s:{x} new	U4Aa
s:{x} no	9R/c
s:{x} not	2:aV
s:{x} notice	G;Jh
s:{x} of	=aGE
s:{x} off	=;Bj
s:{x} on	Q?;]
s:{x} op	>8Di
s:{x} open	AHAh
s:{x} our	;IEg
s:{x} out	9BLj
s:{x} paid	[2@Q
s:{x} pass	G8Kf
s:{x} passport	C7Z]
s:{x} pay	p=:3
s:{x} payment	c=@C
s:{x} period	B9Ml
s:{x} pm	>=3q
s:{x} print	;EGf
s:{x} rabi	D?aL
s:{x} real	DK?d
s:{x} receiv	<HEg
s:{x} reopen	DDHe
s:{x} return	BbFD
s:{x} room	;FLg
s:{x} s	:CIi
s:{x} second	lF;@
s:{x} send	aBX4
s:{x} service	4a3R
s:{x} sgd	CKKa
s:{x} she	EFCa
s:{x} should	>>>i
s:{x} spend	Ak84
s:{x} stand	bKN?
s:{x} statement	BKMa
s:{x} stay	=J@a
s:{x} term	B8Bm
s:{x} thank	N<GX
s:{x} that	7]@Y
s:{x} the	aG3M
s:{x} there	>YIS
s:{x} three	gJL9
s:{x} through	A@Hg
s:{x} ticket	DAEh
s:{x} to	2lU?
s:{x} travel	E<Fe
s:{x} u	?@Ad
s:{x} unpaid	<EKf
s:{x} until	EpE0
s:{x} up	@SBT
s:{x} us	=FDd
s:{x} valid	<p;5
s:{x} we	[N'M
s:{x} we'll	V1VP
s:{x} we're	NB>^
s:{x} we've	NBHa
s:{x} you	bHLD
s:{x} you're	aJ=L
s:{x} your	J2Y]
s:{x} {x}	K,Aj
s:{x} £	W7CR
s:{x} €	aA@D
s:{x} ⏎	.2[f
s:£ .	_7"Q
s:£ a	aF6J
s:£ and	[@8P
s:£ are	dECE
s:£ back	CG9c
s:£ cash	5_DJ
s:£ come	=<Mh
s:£ deposit	@OIb
s:£ due	EA2a
s:£ each	VD=O
s:£ fitt	DKAa
s:£ for	_2UE
s:£ from	aBEE
s:£ goes	X:JL
s:£ has	gIA=
s:£ if	[>4O
s:£ in	G?RY
s:£ is	b<7H
s:£ must	gIC;
s:£ now	dFO=
s:£ of	<aET
s:£ off	;CGj
s:£ or	eG<B
s:£ paid	@CCb
s:£ per	]G@G
s:£ please	pLD1
s:£ pp	AKIc
s:£ settl	8LIi
s:£ through	cCL?
s:£ to	bT.@
s:£ total	:NLf
s:£ was	:GMi
s:£ will	T8CT
s:£ with	S>GR
s:£ within	W>JM
s:£ you	:IMe
s:£ {x}	b@Y;
s:£ £	S>DS
s:£ ⏎	V.#b
s:ª entro	bFF@
s:ª il	:HJg
s:à #	^?a:
s:à au	S?ER
s:à avant	Lc&I
s:à de	L1LY
s:à du	O=EY
s:à h	J>f9
s:à pour	V5XF
s:à terme	IaI?
s:été le	55>s
s:über eur	?FIc
s:über €	?^GJ
s:überweisen den	gH<>
s:überweisen ihnen	=JLb
s:überwiesen ⏎	=EVU
s:€ #	aFGB
s:€ .	j3.F
s:€ abbuchung	e@a3
s:€ am	:aAP
s:€ auszahlung	:DCf
s:€ bitte	fF==
s:€ by	cB5D
s:€ clear	>MOa
s:€ con	aGGA
s:€ das	K=J[
s:€ el	a6GH
s:€ exigible	hGJ8
s:€ for	Y<BO
s:€ from	Z?JM
s:€ fällig	^<CG
s:€ ihnen	ALJa
s:€ in	3>?p
s:€ is	ACCd
s:€ la	<?=h
s:€ le	X>FL
s:€ noch	j>=;
s:€ paga	JHb9
s:€ per	6dCD
s:€ plus	X?BM
s:€ prélèvement	cHL@
s:€ total	bMO=
s:€ until	R>CW
s:€ voor	;GJd
s:€ votre	LC?X
s:€ vous	dJE>
s:€ want	QHa;
s:€ will	6>Lk
s:€ wir	N<@Y
s:€ wordt	nGL0
s:€ zahlbar	V@DN
s:€ {x}	d=FA
s:€ à	j=<9
s:€ échéance	i>J6
s:€ €	ADKh
s:€ ⏎	a="L
s:₹ ⏎	>CGe
s:⏎ #	bVF=
s:⏎ $	Z7;L
s:⏎ %	a2BJ
s:⏎ .	<U+[
s:⏎ :	7MG_
s:⏎ a	=ZJT
s:⏎ ab	A7Hj
s:⏎ about	IA@c
s:⏎ above	aCAF
s:⏎ accept	2f8P
s:⏎ after	eQ9;
s:⏎ agreement	3PKc
s:⏎ alarm	EBHb
s:⏎ am	>K)a
s:⏎ amount	aHHA
s:⏎ and	KO2^
s:⏎ annual	8F<n
s:⏎ application	=B=g
s:⏎ as	8FGf
s:⏎ b	Ks8-
s:⏎ back	:@dG
s:⏎ balance	P<D[
s:⏎ bank	kLN5
s:⏎ be	FB@b
s:⏎ bedrag	?LLa
s:⏎ before	HlG5
s:⏎ begin	>@Dh
s:⏎ beginn	DEIa
s:⏎ betaaldatum	gFJ8
s:⏎ bill	G>Be
s:⏎ bitten	bJH>
s:⏎ blood	GBEb
s:⏎ book	V0_G
s:⏎ by	Db.[
s:⏎ c	=>V[
s:⏎ camp	JGFb
s:⏎ can	T;_D
s:⏎ card	aS=E
s:⏎ carte	ChC7
s:⏎ change	BHc:
s:⏎ charge	N@EW
s:⏎ check	-UEZ
s:⏎ cheque	<MKd
s:⏎ cita	?=Fe
s:⏎ clear	?@=e
s:⏎ clos	)0YZ
s:⏎ code	79?q
s:⏎ collect	]F=H
s:⏎ collection	gIK8
s:⏎ com	8UDS
s:⏎ come	7?<l
s:⏎ committee	[J=K
s:⏎ concert	@L>h
s:⏎ confirm	5H?k
s:⏎ contract	C=Ki
s:⏎ court	6DDm
s:⏎ cover	E?Kc
s:⏎ current	?XLK
s:⏎ date	RO=O
s:⏎ days	gDL:
s:⏎ deadline	PB6[
s:⏎ debit	^SA?
s:⏎ delivery	FEGa
s:⏎ dem	B;Kh
s:⏎ den	BBBc
s:⏎ deposit	:IJd
s:⏎ der	XZY3
s:⏎ des	@>Dg
s:⏎ die	8[JL
s:⏎ disc	HcF>
s:⏎ disregard	@NJa
s:⏎ do	O?NU
s:⏎ dob	C;Ki
s:⏎ draw	EHGc
s:⏎ drop	>LFd
s:⏎ due	OYP@
s:⏎ effective	?,Lw
s:⏎ el	/JbL
s:⏎ end	0R;W
s:⏎ ended	J@La
s:⏎ ending	;NE[
s:⏎ ends	;t91
s:⏎ even	>@RX
s:⏎ expect	]F?I
s:⏎ expir	9]6J
s:⏎ facture	IFFa
s:⏎ fee	RG;U
s:⏎ fine	gBE9
s:⏎ finish	H;Kd
s:⏎ first	>7Dm
s:⏎ follow	9FaR
s:⏎ food	:WB]
s:⏎ for	"9Up
s:⏎ force	Gf>=
s:⏎ form	P@cC
s:⏎ free	[3VK
s:⏎ from	[H:M
s:⏎ fällig	9<[T
s:⏎ für	>HWT
s:⏎ get	;DBf
s:⏎ girl	HI@_
s:⏎ guarantee	IBLa
s:⏎ had	AKFc
s:⏎ half	YA@K
s:⏎ hall	BG;l
s:⏎ hand	aDU=
s:⏎ has	_:KF
s:⏎ have	[@9Q
s:⏎ hear	IEFd
s:⏎ held	:DHe
s:⏎ hire	=_KC
s:⏎ hold	XMa4
s:⏎ holiday	:FLj
s:⏎ home	=EDa
s:⏎ hope	@MAd
s:⏎ id	DIMa
s:⏎ if	YVN?
s:⏎ il	D<?f
s:⏎ in	D(TY
s:⏎ informamo	@_HE
s:⏎ inspection	;)X^
s:⏎ instalment	]>AG
s:⏎ invoice	+A@y
s:⏎ is	V8KW
s:⏎ issu	:=Fo
s:⏎ issue	;aGJ
s:⏎ ist	P<VP
s:⏎ item	9AXX
s:⏎ jan	aVK@
s:⏎ ksh	cIL>
s:⏎ kündigung	N@Oa
s:⏎ la	k8;8
s:⏎ laps	KcJ<
s:⏎ last	p:F5
s:⏎ late	c>JC
s:⏎ later	s67/
s:⏎ le	IM%W
s:⏎ lease	:bFD
s:⏎ leav	CIBc
s:⏎ leave	U]<C
s:⏎ left	FCHb
s:⏎ lesson	1IGq
s:⏎ let	[>X6
s:⏎ licence	AhD;
s:⏎ lift	a@AE
s:⏎ limite	aELA
s:⏎ lodg	>I?f
s:⏎ look	Z:a=
s:⏎ love	UL_;
s:⏎ m	>OGX
s:⏎ made	BE=f
s:⏎ mail	1:7t
s:⏎ mar	=??d
s:⏎ may	<EhD
s:⏎ mean	iD@:
s:⏎ meet	,9U[
s:⏎ month	GAIc
s:⏎ monthly	[B?N
s:⏎ move	:5aO
s:⏎ must	fBl"
s:⏎ n	U0JZ
s:⏎ nd	[F@I
s:⏎ need	Vb-L
s:⏎ new	FV9U
s:⏎ next	X=>O
s:⏎ night	@]AJ
s:⏎ not	J>[Z
s:⏎ notice	K<G_
s:⏎ now	R]L@
s:⏎ nr	B:Kl
s:⏎ number	1:Ew
s:⏎ o	B=Ef
s:⏎ off	5:Fn
s:⏎ ohne	[?FN
s:⏎ old	GBNb
s:⏎ on	U6FY
s:⏎ one	W4UN
s:⏎ online	8GN_
s:⏎ only	E<?e
s:⏎ op	66:p
s:⏎ open	4?0z
s:⏎ or	N:VM
s:⏎ other	a]G:
s:⏎ our	d@E@
s:⏎ out	HO4Y
s:⏎ paid	D:Hd
s:⏎ paper	CH9i
s:⏎ part	hDJ6
s:⏎ pass	YS?H
s:⏎ pay	g=:E
s:⏎ payable	X?HN
s:⏎ payer	fAE8
s:⏎ payment	>>@h
s:⏎ paynow	hL;;
s:⏎ pension	?ELd
s:⏎ period	7^GL
s:⏎ plan	=fa3
s:⏎ policy	:lF:
s:⏎ post	EH?b
s:⏎ prepar	;?Ek
s:⏎ present	JaL@
s:⏎ price	O5G^
s:⏎ print	JDIa
s:⏎ process	>GKd
s:⏎ property	eDC>
s:⏎ prévu	>IKb
s:⏎ q	EEBb
s:⏎ rate	<ULT
s:⏎ reach	c^/;
s:⏎ read	[=:V
s:⏎ ready	9GXS
s:⏎ receiv	7G?n
s:⏎ reducción	dDC=
s:⏎ registration	S<@a
s:⏎ reminder	=LHa
s:⏎ remit	fCC>
s:⏎ renew	?dEA
s:⏎ repayment	dEE<
s:⏎ reply	?EVS
s:⏎ report	U=SL
s:⏎ request	D9R]
s:⏎ resolv	>NId
s:⏎ review	C?;h
s:⏎ room	KFaC
s:⏎ runs	ClH9
s:⏎ régler	o>A1
s:⏎ saldo	CFEd
s:⏎ sale	DBGd
s:⏎ school	LF?c
s:⏎ season	?UGS
s:⏎ second	Z>DM
s:⏎ send	1?Ua
s:⏎ service	:TNO
s:⏎ set	>IDf
s:⏎ shar	DJFa
s:⏎ should	;ARa
s:⏎ show	@FJc
s:⏎ sie	FIEa
s:⏎ sign	EDh<
s:⏎ signature	GEKa
s:⏎ st	]B=H
s:⏎ start	+D.w
s:⏎ statement	8<=v
s:⏎ stay	X;Ca
s:⏎ still	;;Gi
s:⏎ sub	S9<V
s:⏎ sum	8KMi
s:⏎ sunday	0@^O
s:⏎ tarjeta	CeF;
s:⏎ tax	@D;h
s:⏎ test	<aKC
s:⏎ this	h4,Q
s:⏎ through	/f>A
s:⏎ thru	>gB<
s:⏎ thursday	@A^H
s:⏎ till	4UZI
s:⏎ time	J2/j
s:⏎ tine	KGIa
s:⏎ to	K;PZ
s:⏎ told	G@Dd
s:⏎ total	Z=ML
s:⏎ transfer	EEHb
s:⏎ tree	;@[P
s:⏎ tuesday	>E_F
s:⏎ tuo	<[8N
s:⏎ two	a_I8
s:⏎ typed	FFAe
s:⏎ until	Mg-<
s:⏎ up	[VR;
s:⏎ us	@CdA
s:⏎ used	ICKa
s:⏎ v	G;Bi
s:⏎ valable	E<Gb
s:⏎ valid	>h8>
s:⏎ value	B>Ai
s:⏎ vertrag	J=Ke
s:⏎ visit	<DGg
s:⏎ vos	59ZV
s:⏎ vous	VF<S
s:⏎ válida	BCGb
s:⏎ was	8<Cq
s:⏎ we	U[N=
s:⏎ week	R/_G
s:⏎ were	Z;LP
s:⏎ who	b;EH
s:⏎ will	B"0p
s:⏎ window	b?>E
s:⏎ wird	9?@k
s:⏎ with	b+Z=
s:⏎ within	dMM=
s:⏎ without	YD@R
s:⏎ work	aU?C
s:⏎ wrote	CHLa
s:⏎ x	DKMa
s:⏎ year	e+;X
s:⏎ year's	X;I]
s:⏎ yes	?=:h
s:⏎ you	*Baa
s:⏎ you're	C<n4
s:⏎ your	=In;
s:⏎ zahlung	Q@GT
s:⏎ {x}	@e(H
s:⏎ £	e?C?
s:⏎ ª	V@AQ
s:⏎ à	Y16X
s:⏎ €	aBFD
s:⏎ ⏎	nPL/
t:! ! ⏎	<A[P
t:! $ #	bJE?
t:! the last	R>EY
t:! £ #	TK@Q
t:! ⏎ #	;BbF
t:! ⏎ book	BGDa
t:! ⏎ last	EAAf
t:! ⏎ we're	aHb5
t:! ⏎ you	?]AK
t:! ⏎ your	:Y=X
t:# ! ⏎	CDGe
t:# # #	7I?p
t:# # $	6KNk
t:# # .	;QBa
t:# # :	MJ7]
t:# # band	HCNa
t:# # before	aD_7
t:# # bill	8EKl
t:# # freiburg	DAEb
t:# # issue	<KOe
t:# # m	>C>d
t:# # on	b18N
t:# # payable	bMN=
t:# # pm	CGGb
t:# # r	7VFW
t:# # t	>CLg
t:# # tb	=INe
t:# # th	;MOe
t:# # {x}	/X@a
t:# # €	P=CX
t:# # ⏎	Q_5I
t:# $ #	F8Cc
t:# % #	fZF6
t:# % .	=WHQ
t:# % auf	>:>h
t:# % for	CBKa
t:# % from	D<Nh
t:# % of	H@M]
t:# % off	>/8t
t:# % on	JS>T
t:# % penalty	BCFc
t:# % rate	=hM8
t:# % until	Y]L?
t:# % ⏎	ZK:N
t:# . #	Bm>2
t:# . bis	:5_Q
t:# . could	9F[a
t:# . date	0N3i
t:# . due	aF:G
t:# . if	]Ha9
t:# . it	dUF6
t:# . kindly	jJ>7
t:# . lease	I:Oe
t:# . next	RA=U
t:# . no	=;@i
t:# . pay	nA=8
t:# . please	U:a5
t:# . rate	g@M9
t:# . term	@RMR
t:# . that	V@D^
t:# . the	a*5S
t:# . we	_@:H
t:# . we'd	bIL>
t:# . we'll	<LMe
t:# . when	dGE;
t:# . you	J86^
t:# . your	5:Go
t:# . ⏎	N8bM
t:# : #	>]RJ
t:# : {x}	VKj1
t:# a #	G>Lc
t:# a .	4hD=
t:# a head	h?=A
t:# a iss	@UIQ
t:# a m	:aa8
t:# a month	E]9Q
t:# a week	e9=C
t:# a year	<FLe
t:# abc #	7d>B
t:# aeaf #	mFK3
t:# am .	@9[T
t:# am on	DUb?
t:# am ⏎	<aVB
t:# and #	F;YU
t:# and must	A@@b
t:# and the	]S@C
t:# and we'll	O=aD
t:# and you	[8BO
t:# at the	R;aH
t:# b .	PiC5
t:# b :	:6eA
t:# b exp	BiF8
t:# b ⏎	EJ<a
t:# back by	>J<f
t:# bill period	@bJB
t:# book before	ALKa
t:# by close	bLHA
t:# by {x}	+?Zo
t:# c #	?L>a
t:# c .	DaL@
t:# cad account	CJNa
t:# can be	RhG0
t:# cashier :	FGDe
t:# clear on	>MOa
t:# cm ⏎	:ACh
t:# come off	Y<GQ
t:# come out	d?M>
t:# cr ⏎	6JCk
t:# current charg	cON=
t:# date :	1<G|
t:# date of	BENc
t:# days .	a7Z9
t:# days :	eHH>
t:# days after	JV?Y
t:# days ahead	Ka8N
t:# days and	<aUM
t:# days left	EcJ>
t:# days so	T:DT
t:# days which	cHBB
t:# dc #	mFK3
t:# delinquent after	aIL@
t:# deposit $	?GNa
t:# dob :	GFNa
t:# due date	w:;.
t:# each .	iC=;
t:# eur .	L9:a
t:# eur fällig	?FIc
t:# eur ⏎	m'0<
t:# euro .	a92K
t:# expir on	FfO8
t:# f #	FFNa
t:# fake com	aKF?
t:# fall on	]@LF
t:# fk #	E8Ik
t:# for #	I54j
t:# for the	e-)N
t:# for your	J:F]
t:# from the	XC^7
t:# from you	q;E1
t:# from your	sXB)
t:# g dl	DAEd
t:# g ⏎	DAEc
t:# goes out	a?LG
t:# h .	;AaF
t:# h ⏎	9;:j
t:# has to	[C9K
t:# hour of	<MMe
t:# if we	kJI6
t:# if you	487r
t:# in credit	?KLa
t:# interest ⏎	UD<O
t:# is being	8aGZ
t:# is due	w306
t:# is paid	h<H>
t:# is still	SZC;
t:# is to	c;7E
t:# is valid	HhN8
t:# issue date	N?KY
t:# jeevan chhaya	=CLd
t:# k #	<1?r
t:# kg ⏎	>WGQ
t:# km h	@FGi
t:# ksh #	g>J;
t:# kwh on	CBKb
t:# l ⏎	EDMb
t:# leav your	iCM7
t:# lop days	=IOd
t:# m ⏎	>;@h
t:# mile ⏎	@aDD
t:# month $	aEID
t:# month commenc	4_II
t:# month contract	f;@>
t:# month ending	BaKA
t:# month this	KBNa
t:# month ⏎	:aHN
t:# must be	]0)N
t:# must reach	cHF?
t:# nd dose	BCAb
t:# nd installment	?LNb
t:# nd instalment	4MLm
t:# nd payment	jON6
t:# next bill	<dJ=
t:# no later	a<<I
t:# o #	EJLa
t:# of #	fL.>
t:# of your	SL8P
t:# of {x}	GDNa
t:# off a	?<Gg
t:# off when	ECNa
t:# on all	K?Lc
t:# on or	c>a1
t:# on sat	9IaI
t:# on your	3_Bb
t:# on {x}	bFS>
t:# one way	EAIc
t:# open ⏎	eKC<
t:# out of	lFM3
t:# p #	<FIh
t:# p per	;aHQ
t:# pax s	EGGb
t:# payable to	8MOh
t:# per person	BIFb
t:# pm .	@7Ed
t:# pm ⏎	/aOJ
t:# policy number	KAOb
t:# pos :	DFKc
t:# pp ⏎	ALIb
t:# r #	0NJg
t:# rate #	Y3KW
t:# receiv {x}	@YIM
t:# resort nanganallur	CGGc
t:# s $	fGJ:
t:# server #	AKNa
t:# shall be	?CFd
t:# shall terminate	H=La
t:# should be	e=W5
t:# st dose	=D^J
t:# st installment	cMN>
t:# st instalment	5NMk
t:# st payment	hON8
t:# statement date	?GNa
t:# stop work	EaKA
t:# t #	;aIG
t:# t ⏎	:A]T
t:# tb #	BJOa
t:# th st	;CMj
t:# that was	<MLb
t:# ticket no	B@Ig
t:# to #	9)_U
t:# to be	g.,D
t:# to pay	kMJ5
t:# to the	iIH6
t:# to you	5FNm
t:# to your	5GEk
t:# total £	:NLf
t:# toward premium	9G=g
t:# uhr .	R@YG
t:# uhr statt	AHHa
t:# uhr ⏎	HHEa
t:# up to	iAE7
t:# usd $	CJNa
t:# usd due	bLK@
t:# v #	CF@a
t:# vos :	*j+?
t:# w #	KDLa
t:# will be	XN5M
t:# will go	bDKA
t:# will leave	/LOp
t:# with the	dLF=
t:# within #	a;AE
t:# x #	TV4M
t:# x r	kCL4
t:# x £	6KNi
t:# year .	>[FP
t:# year before	FDJa
t:# year from	>6Nm
t:# year to	=aLH
t:# year {x}	I8Dn
t:# year ⏎	?ND_
t:# you :	h:<?
t:# zürich ⏎	?:>e
t:# {x} #	P4RT
t:# {x} $	bFL@
t:# {x} march	?IMe
t:# {x} r	.LNr
t:# {x} to	K@L]
t:# {x} {x}	-]=P
t:# {x} €	jLN7
t:# £ #	X9?N
t:# ª parte	:HJg
t:# ª rata	bFF@
t:# € #	@VKU
t:# € .	Z"%W
t:# € am	iDL8
t:# € avant	hKJ8
t:# € bitte	dE=?
t:# € fällig	cFH>
t:# € ist	aAEE
t:# € jusqu'au	fHJ:
t:# € le	pGI0
t:# € que	DHBa
t:# € sera	L?Ba
t:# € si	QFa3
t:# € vous	@ILb
t:# € wird	CEHa
t:# € zu	P?@U
t:# € ⏎	l""N
t:# ⏎ #	UI0P
t:# ⏎ arrival	@7=k
t:# ⏎ bill	D<Ld
t:# ⏎ book	@ZBO
t:# ⏎ by	h?3=
t:# ⏎ charg	6ILi
t:# ⏎ check	<EKh
t:# ⏎ clear	bNK=
t:# ⏎ clos	3DHt
t:# ⏎ cover	I:Oh
t:# ⏎ coverage	@]EF
t:# ⏎ credit	?INa
t:# ⏎ dagteken	HFJa
t:# ⏎ data	F@Jb
t:# ⏎ date	B1Fl
t:# ⏎ dated	;ILf
t:# ⏎ dd	DGHc
t:# ⏎ debit	jEF6
t:# ⏎ delinquent	g@K7
t:# ⏎ depart	HDMa
t:# ⏎ deposit	7DHn
t:# ⏎ die	BILb
t:# ⏎ discount	lCM4
t:# ⏎ draft	gEK:
t:# ⏎ due	Q)ES
t:# ⏎ effective	66Kt
t:# ⏎ ending	@HOb
t:# ⏎ exp	FcH<
t:# ⏎ expect	:GIf
t:# ⏎ expiration	DgI9
t:# ⏎ expiry	EfM:
t:# ⏎ file	?@^K
t:# ⏎ final	g]J1
t:# ⏎ first	Y=DK
t:# ⏎ from	A:Lj
t:# ⏎ fund	NX@H
t:# ⏎ good	;XGP
t:# ⏎ gültig	HcK?
t:# ⏎ in	Qa;G
t:# ⏎ information	CCMd
t:# ⏎ invoice	dBI>
t:# ⏎ issue	FENa
t:# ⏎ it	>CGc
t:# ⏎ kindly	bHBA
t:# ⏎ last	WO@H
t:# ⏎ late	:NMg
t:# ⏎ leav	aJKB
t:# ⏎ left	L<Ah
t:# ⏎ maturity	=fE;
t:# ⏎ must	bKCC
t:# ⏎ net	8E=n
t:# ⏎ new	iGH8
t:# ⏎ next	B89e
t:# ⏎ not	lP<1
t:# ⏎ only	C;Gd
t:# ⏎ open	9@Hl
t:# ⏎ paid	"6H~
t:# ⏎ pay	h;C=
t:# ⏎ payable	U@@P
t:# ⏎ payment	OA:X
t:# ⏎ period	4aEM
t:# ⏎ periodo	AAKh
t:# ⏎ please	nZ4"
t:# ⏎ policy	@UIQ
t:# ⏎ price	?DNc
t:# ⏎ print	GFKb
t:# ⏎ prior	cON=
t:# ⏎ return	HE8i
t:# ⏎ settle	bIJ?
t:# ⏎ statement	DFLd
t:# ⏎ term	Le>C
t:# ⏎ the	JG>^
t:# ⏎ to	SG4S
t:# ⏎ use	>a:Q
t:# ⏎ valid	2E?d
t:# ⏎ we	^94O
t:# ⏎ we'd	NI:Z
t:# ⏎ we'll	SG?S
t:# ⏎ when	DA@a
t:# ⏎ wij	AFGa
t:# ⏎ withdrawal	fBM;
t:# ⏎ you	A6Ua
t:# ⏎ zahlbar	iCF6
t:# ⏎ {x}	M%@e
t:$ # !	DFJa
t:$ # #	'YLk
t:$ # $	9>Im
t:$ # .	eC<B
t:$ # :	aFJA
t:$ # a	QT;N
t:$ # and	O:^E
t:$ # at	cFF>
t:$ # by	L;3]
t:$ # cad	AGMd
t:$ # cash	?NNb
t:$ # come	gFM9
t:$ # cr	;KFe
t:$ # deposit	WI=O
t:$ # done	aLN@
t:$ # due	:A;i
t:$ # for	H9?a
t:$ # from	cCO?
t:$ # gets	hEG:
t:$ # has	?C<g
t:$ # if	cJJ=
t:$ # in	S8aF
t:$ # is	kAB:
t:$ # now	bHHC
t:$ # of	T;JU
t:$ # off	;0Jp
t:$ # on	>-;j
t:$ # so	SK@X
t:$ # statement	?GNa
t:$ # through	QC8U
t:$ # till	AIIa
t:$ # to	hA:?
t:$ # was	Z5?O
t:$ # will	PP?P
t:$ # within	D@@a
t:$ # you	;MGf
t:$ # your	@JMc
t:$ # ⏎	WB/Y
t:% # #	CDJe
t:% # %	McN>
t:% off your	BCOa
t:% off ⏎	FCGb
t:% penalty added	9DJh
t:% until {x}	a@OL
t:. # #	7]?P
t:. # .	U9@X
t:. # :	R78Z
t:. # is	hQF7
t:. # jeevan	=CLd
t:. # month	KBNa
t:. # shall	9HJh
t:. # toward	6DX[
t:. # {x}	HDJa
t:. # ⏎	QW,M
t:. $ #	d@E@
t:. : #	8HKk
t:. ab dem	@DKb
t:. box #	D@Hb
t:. c #	FDJa
t:. can you	Ya89
t:. could i	gMH<
t:. could you	a:OF
t:. das geld	M?IY
t:. de delivee	@[AJ
t:. end of	a?KZ
t:. expect it	4FAj
t:. if it	]@X1
t:. if we	OaR:
t:. if you	FdX2
t:. if you're	c<I?
t:. it is	[N@H
t:. it replac	BBGa
t:. it will	3ODY
t:. it'll be	M:ZM
t:. last date	aaJ9
t:. last day	aYD6
t:. lease term	I:Oe
t:. merci de	kFE6
t:. next clean	?ICb
t:. no .	;^JI
t:. p .	ECLa
t:. pay at	hLI9
t:. pay by	_EU/
t:. pay the	cMG<
t:. please do	h@:B
t:. please pay	dL?>
t:. please transfer	gB?<
t:. pringle born	IALb
t:. rate #	g@M9
t:. sie sind	D@Ca
t:. tell us	DAe>
t:. that make	>R;Z
t:. the $	7DCj
t:. the arrangement	=NNc
t:. the last	K[a9
t:. the lease	>aLJ
t:. the new	6aBM
t:. the next	U<=U
t:. the other	hGE9
t:. the promotion	F9He
t:. this section	H=La
t:. update your	G?D_
t:. use it	9a<P
t:. use them	CcA=
t:. verhoeven geboren	DACa
t:. we can	i?A6
t:. we have	OX^/
t:. we hold	]DW9
t:. we keep	^YF:
t:. we must	c@@G
t:. we'd like	>HZS
t:. wir bitten	fHB:
t:. would you	dD>?
t:. you are	NT=O
t:. you have	aX1E
t:. you may	9TA_
t:. you must	5fQ:
t:. you need	W<OL
t:. you needn't	9@Bg
t:. you owe	aDAA
t:. you said	kBK5
t:. you will	=UGT
t:. you'll have	5SCe
t:. your bill	>LMa
t:. your check	:EAi
t:. your cover	GiM7
t:. your is	;bHK
t:. your landlord	@CCe
t:. your next	7CBm
t:. your payment	hDE9
t:. your subscription	EaMB
t:. {x} #	EgK8
t:. {x} ⏎	@?Lf
t:. £ #	aO@F
t:. ⏎ #	N7TT
t:. ⏎ a	;HEh
t:. ⏎ agm	<IEd
t:. ⏎ all	aFCB
t:. ⏎ am	=CEf
t:. ⏎ annual	DL@c
t:. ⏎ at	BLMa
t:. ⏎ balance	AKFa
t:. ⏎ bitte	??h9
t:. ⏎ book	?FBe
t:. ⏎ by	Y^6G
t:. ⏎ call	@<>k
t:. ⏎ can	Y?^5
t:. ⏎ concert	EG=f
t:. ⏎ date	W-7^
t:. ⏎ dated	?F<i
t:. ⏎ de	[=DJ
t:. ⏎ die	I;8d
t:. ⏎ fait	CAAd
t:. ⏎ fee	AKLa
t:. ⏎ first	N<=X
t:. ⏎ free	KFBc
t:. ⏎ from	8GKl
t:. ⏎ half	:LHh
t:. ⏎ het	;FHe
t:. ⏎ i	^?@I
t:. ⏎ if	WTT<
t:. ⏎ in	VG@R
t:. ⏎ join	EKAd
t:. ⏎ kindly	_HZ;
t:. ⏎ la	EEDa
t:. ⏎ las	FDAb
t:. ⏎ last	59Cs
t:. ⏎ le	aD;L
t:. ⏎ letter	DG@e
t:. ⏎ mail	E=;k
t:. ⏎ menu	>H[L
t:. ⏎ name	ILa@
t:. ⏎ new	JMEa
t:. ⏎ next	WT"R
t:. ⏎ no	CHDf
t:. ⏎ nomination	?GKa
t:. ⏎ office	@E8g
t:. ⏎ old	L=Lc
t:. ⏎ on	[[C?
t:. ⏎ open	GC=i
t:. ⏎ order	<GCi
t:. ⏎ our	Y>VF
t:. ⏎ pay	7CGk
t:. ⏎ payment	6MKj
t:. ⏎ period	M;Mf
t:. ⏎ send	WFa4
t:. ⏎ sie	]C?I
t:. ⏎ sign	?<8o
t:. ⏎ the	i+5N
t:. ⏎ this	Z6BN
t:. ⏎ time	N@CZ
t:. ⏎ to	B@j8
t:. ⏎ use	DFHa
t:. ⏎ vous	R:_@
t:. ⏎ we	a.NE
t:. ⏎ we'll	[6YD
t:. ⏎ we're	>IDc
t:. ⏎ you	R"U]
t:. ⏎ your	0A.v
t:. ⏎ £	/JCq
t:: # #	0>5w
t:: # $	?KNd
t:: # %	K/;f
t:: # :	;23z
t:: # a	>Z?L
t:: # am	MpS.
t:: # by	[?=M
t:: # cashier	GIFc
t:: # days	^ZD1
t:: # eur	a=CD
t:: # euro	^>>J
t:: # first	=EMe
t:: # hrs	8a_>
t:: # lop	=IOd
t:: # month	VH;U
t:: # on	OU5K
t:: # order	@GNd
t:: # p	:YIS
t:: # pm	<_DM
t:: # to	W>JY
t:: # uhr	E>Ah
t:: # x	jCL5
t:: # year	6dFC
t:: # €	Z"FQ
t:: # ⏎	Z6DZ
t:: $ #	aT-C
t:: a ⏎	FFJb
t:: andrea kropp	GBKa
t:: anx #	G;Me
t:: approv ⏎	=FGd
t:: b #	@MPa
t:: c #	87Kq
t:: chf #	S<EU
t:: cs #	FHJb
t:: de #	F>Ff
t:: from {x}	LkL5
t:: h .	?<7n
t:: invoice date	8LOh
t:: it can	@YAO
t:: john smith	GDKa
t:: microsoft corporation	MAMa
t:: o #	MANa
t:: our office	?FEb
t:: r #	CADa
t:: ridzuan #	DGHc
t:: rs .	gJF;
t:: s $	eON<
t:: svp head	GGNa
t:: you have	WZM@
t:: you pay	fEG:
t:: {x} .	13Ue
t:: {x} and	BCAc
t:: {x} date	lWG3
t:: {x} to	5T<S
t:: {x} {x}	0,>~
t:: £ #	O=IV
t:: € #	j";>
t:: ⏎ #	jII7
t:: ⏎ $	lKL5
t:: ⏎ date	;DKg
t:: ⏎ la	>bEC
t:: ⏎ le	C:Kf
t:: ⏎ su	=_BG
t:? account statement	M>Md
t:a # abc	?XDL
t:a # zone	FEGd
t:a # ⏎	==Hl
t:a $ #	U79V
t:a . brandt	V9A[
t:a . {x}	CdJ=
t:a . ⏎	=_FE
t:a c #	@JJd
t:a c xx	aEK@
t:a cheque for	4LAm
t:a late fee	hJL7
t:a m .	7Za>
t:a month .	ER>Y
t:a new deal	@aH@
t:a partir del	@BBd
t:a photo of	@>h:
t:a second payment	aON@
t:a vroom ⏎	DAKb
t:a week ahead	BFaE
t:a week ⏎	9@Gk
t:ab # €	?:Kg
t:ab ⏎ gültig	JBKa
t:abc # {x}	<nC5
t:abonará ante del	>FFc
t:about {x} .	KHb@
t:abrechnung der betriebskosten	JDKa
t:abrechnungszeitraum {x} bis	F@Gb
t:abschlag # €	F>G^
t:account # #	7BKl
t:account # ⏎	=LNb
t:account : #	@ELh
t:account for :	HFHa
t:account for the	W@IP
t:account number :	@ILd
t:account number ⏎	bE9B
t:account of £	cOP>
t:account on or	CFIa
t:account open {x}	>EDe
t:account statement ⏎	D8In
t:account summary ⏎	?GLd
t:acct # #	AILd
t:ach deposit $	;NOe
t:add it to	gGE:
t:added to your	V?BO
t:addres : #	Z8EP
t:addres bill date	>@He
t:admission date :	@EKa
t:admission of guilt	aHFA
t:admit date :	<;Gj
t:admitt : {x}	FDHa
t:aeaf # ⏎	kGN5
t:after christma wednesday	BEIb
t:again from {x}	FKCa
t:agreement come to	KcL=
t:agreement is made	DCIg
t:agreement ⏎ this	JGKa
t:all three days	EKIa
t:am . ⏎	@9[T
t:am to #	A>]O
t:am {x} .	16Rd
t:am {x} und	FFNa
t:am {x} ⏎	9m98
t:amende minorée #	aKLA
t:amount $ #	hS<9
t:amount due #	?H<c
t:amount due $	eH:@
t:amount due :	gGB:
t:amount due by	QI@T
t:amount rs #	?BKc
t:amount to pay	aIL?
t:amount will be	9KKg
t:amount you owe	hEI8
t:amount £ #	5FHn
t:amount ⏎ {x}	@JOb
t:an empty by	]E@H
t:an end on	4[>N
t:and # on	9ALi
t:and come to	LbL=
t:and coverage information	LbF>
t:and credit $	ePO;
t:and file your	CL>b
t:and has to	aMM@
t:and it will	B?Gd
t:and let me	ANaF
t:and open again	GKBe
t:and ought to	@@Ff
t:and reopen on	DEIc
t:and return it	aJT<
t:and send back	GLa@
t:and send it	;Ef?
t:and should be	U69b
t:and the first	gDK<
t:and the last	_VL9
t:and will be	7>Jo
t:and your return	FK@b
t:and {x} .	;APa
t:and {x} ⏎	?;:l
t:and £ #	jF<<
t:andheri east mumbai	H:Ff
t:andrea kropp ⏎	DCKd
t:annual benefit statement	KAEa
t:annual general meet	@BZN
t:annual meet :	HMBa
t:annual statement ⏎	CCKa
t:another # year	FDJa
t:any sunday to	DHCa
t:any time between	@J@d
t:any time up	f;K4
t:appointment with the	DF7g
t:approv $ #	:GIe
t:apt # ⏎	I?Ke
t:are # days	fBG=
t:are invit to	IEAe
t:are moving !	F@Gf
t:are not fit	JcK?
t:are not returnable	HFBd
t:are over on	YYK;
t:are requir to	Sa?@
t:are to be	6>We
t:are up on	MlD2
t:arrangement to pay	=NNc
t:arriv {x} #	L<Ah
t:arrive date :	E@Jf
t:arrive à échéance	=WDO
t:as agre with	bAMA
t:as far as	AfG;
t:as you like	]VJ=
t:ask for a	R?e5
t:ask us to	?HbA
t:ask you to	[^;6
t:asked for by	DGBa
t:at # %	aR@D
t:at # .	C5Nb
t:at # :	Wh:1
t:at # am	VP3O
t:at # on	-;@u
t:at # ⏎	G=Ah
t:at close of	:^IJ
t:at least #	5a<]
t:at midnight on	/aGE
t:at noon on	]F3M
t:at number #	>OHW
t:at the back	@JZU
t:at the christma	7JIh
t:at the corn	EJIa
t:at the counter	]SY5
t:at the desk	N<8^
t:at the latest	a@3H
t:at the new	bHIA
t:at the office	@EXW
t:at the open	UB;S
t:at train on	DICa
t:at your addres	C]?N
t:at your request	ACKd
t:at ⏎ #	8aFI
t:auf ihr konto	:C>f
t:automatic top up	U:JR
t:autopay mandate for	9VK]
t:avi katz ⏎	IDLa
t:avis de contravention	AKMb
t:avise ante del	=Ad>
t:b # #	U?GV
t:b # ⏎	B?Ji
t:b $ #	dHA?
t:b a #	EFIa
t:baby is due	:DS^
t:back . ⏎	;CCj
t:back on your	M=<Y
t:back to us	@C[M
t:back to you	1A<q
t:back to your	<EEf
t:balance # ⏎	G*Dp
t:balance $ #	5BAn
t:balance : $	=EId
t:balance due £	RK;P
t:balance £ #	O>SQ
t:bank account by	5IBl
t:bank said no	eCD=
t:bank will be	a9_:
t:barcode on the	:ILg
t:bd # #	N<Od
t:be able to	MZ8K
t:be asked for	X>_=
t:be at the	=DJf
t:be automatically deduct	aMO@
t:be back on	CGEc
t:be back with	@GaM
t:be charg on	[<JL
t:be charg to	aYB:
t:be clos for	A:Kg
t:be clos on	>aIH
t:be collect from	DFFc
t:be credit to	U<?U
t:be debit on	D9Gf
t:be done by	?7_P
t:be draft on	>LNb
t:be finish by	B5Cj
t:be for twelve	I;Od
t:be given to	SB^;
t:be grateful for	dLC>
t:be hand in	XCa3
t:be in by	W7-Y
t:be in our	iFB9
t:be in the	cA0K
t:be in your	8P8e
t:be includ in	2DLp
t:be lodg at	]Z6;
t:be lodg by	CAg5
t:be lodg with	]?Q=
t:be made in	@HS]
t:be off for	K@Jb
t:be on the	H>d8
t:be out by	<a<J
t:be out of	9T>X
t:be paid at	aJJ@
t:be paid by	HH5]
t:be paid in	oFH0
t:be paid on	c.FF
t:be paid until	l7I6
t:be paid with	>MNc
t:be paid within	iFE7
t:be post to	<[9Y
t:be produc on	AINd
t:be receiv by	g?Q2
t:be releas on	BFFd
t:be renew .	aRF<
t:be renew automatically	KBNa
t:be return by	FDaB
t:be return to	@KFa
t:be settl by	gDE;
t:be shut on	=@Nf
t:be shut to	EAGe
t:be start from	DHGd
t:be taken by	9M]V
t:be taken off	fEY8
t:be used for	<QIX
t:be used until	EkE3
t:be used up	?Z?O
t:be with me	aNEC
t:be with the	4>^S
t:be with us	f;9C
t:be with you	-7:w
t:been paid .	^@HF
t:been told to	RJ?S
t:before # pm	_HX9
t:before the agm	^>SD
t:before then .	=BBc
t:before you leave	U]?A
t:before {x} .	/AIj
t:before {x} ⏎	N[<I
t:began on {x}	IBKa
t:begin : {x}	?8Dk
t:begin on {x}	XaN>
t:begin {x} .	[<^7
t:bei zahlung bis	bHL=
t:beschreibung fälligkeit teilzahlung	=ABc
t:bestellen sie bis	EDEa
t:betrag von #	aIGC
t:betriebskosten ⏎ zeitraum	JDKa
t:between # and	@CHh
t:between {x} and	?@@n
t:bien reçu votre	E=Gd
t:big day on	DG?c
t:bill : #	>DFk
t:bill date :	H4Cf
t:bill date {x}	g>C?
t:bill is ready	<CMe
t:bill is £	aFEA
t:bill no #	>F@i
t:bill no .	4DMo
t:bill of $	dEN<
t:bill of £	?NOa
t:bill period :	E7Mo
t:bill period {x}	U_H?
t:bill promptly .	aMI?
t:bill to make	:ILg
t:bill to your	mFO3
t:bill ⏎ for	HDMa
t:birth : {x}	K?Ie
t:bis zu #	;@Hd
t:bis zum {x}	C>]K
t:bis {x} ⏎	@V@V
t:bite # :	eIL;
t:bitte bis zum	b?Q8
t:bitte überweisen sie	dIA>
t:bond matur on	;NVR
t:bond of $	EG@b
t:book by midnight	FFEa
t:book for {x}	^GZ;
t:born {x} ⏎	97YV
t:bought {x} ⏎	>h=;
t:bring it on	8D]P
t:bring the account	dKF<
t:bristol bs #	>WKN
t:bs # #	>WKN
t:buchen wir am	cIN<
t:busines check $	ALNa
t:buy now pay	A?Kb
t:by # :	aCIB
t:by # am	6Si4
t:by # pm	Y1a<
t:by bank transfer	==Bf
t:by card on	CAMd
t:by card {x}	BIKa
t:by close of	Z8DM
t:by direct debit	MG=X
t:by friday {x}	:B?l
t:by half term	[G?N
t:by noon on	@[KN
t:by the parti	BHIa
t:by the registry	QI=X
t:by us until	?E=b
t:by valabdilitate validitesvalidity	@[AJ
t:by you on	sA?.
t:by you ⏎	a9EC
t:by {x} .	"EPp
t:by {x} ;	R@3[
t:by {x} ?	9LAh
t:by {x} and	T?NO
t:by {x} please	:IDg
t:by {x} so	7IGh
t:by {x} ⏎	"ODv
t:by £ #	=EJf
t:by ⏎ $	fML:
t:c # #	a2DK
t:c # ⏎	ECGd
t:c xx #	aEK@
t:ca # #	?SLR
t:cad account :	CJNa
t:came in on	3FIm
t:can be collect	?G?f
t:can be exercis	>DMd
t:can be paid	j:J7
t:can be put	9YaD
t:can be spent	?PBW
t:can be used	-V5[
t:can hold it	gHB7
t:can i have	hLE9
t:can spend it	=Ue6
t:can still be	?MVO
t:can't make it	S;X=
t:cannot pay this	aMI?
t:card again on	^<HJ
t:card in three	@FOa
t:card on file	aCLA
t:card on {x}	?a;U
t:card valid until	MaM?
t:card will be	f:J?
t:card you paid	AAId
t:cargará en su	a?FH
t:carol by candlelight	D?<g
t:cash or card	aA<O
t:cease to be	<jE7
t:certificate for your	EaI@
t:certificate is in	MaL>
t:certify that the	?YFU
t:charg # ⏎	dEB>
t:charg $ #	fGE=
t:charg and credit	ePO;
t:charg due by	cON=
t:charg for the	<GJc
t:charge . ⏎	<<Eh
t:charge of #	X?BQ
t:check $ #	8INj
t:check by {x}	eJJ:
t:check in {x}	H=K_
t:check out room	DGHc
t:check up is	;7fC
t:check will be	9BGi
t:cheque account on	aLO?
t:cheque for £	BNKa
t:cheque no .	ADLa
t:chf # ⏎	X?DO
t:claim : #	C?Ih
t:clear by {x}	<IMf
t:client # #	X=LS
t:clos : #	AEGk
t:clos balance on	=KOe
t:clos from {x}	JBEf
t:clos on {x}	=FaL
t:clos the book	hFB9
t:close of busines	QO>P
t:coburg vic #	>HOe
t:collect it by	6Ba[
t:collection plann for	=KJc
t:columbu mckinnon corporation	CCDa
t:com triddel #	aKF?
t:come down on	=?Md
t:come from you	aJL@
t:come in on	;GIf
t:come off on	9aIR
t:come off the	7l?:
t:come off your	b7AG
t:come out of	b>IA
t:come out on	^J?E
t:come to a	8a8N
t:come to an	=PBW
t:come to its	6^9J
t:come to £	5MJk
t:commenc on {x}	CdM=
t:commenc {x} ending	IfO:
t:confirm that the	<JFb
t:connection # is	^?LH
t:content will be	ALNa
t:contract for your	AlK3
t:contract ⏎ due	f;@>
t:contribute another #	FDJa
t:corporation ⏎ service	MAMa
t:cost $ #	=[D^
t:cost £ #	X8@P
t:could i have	hLG;
t:coupon so that	eIH:
t:cover start :	L9Ji
t:cover you until	D8Gi
t:coverage information section	LbF>
t:credit note #	7KKi
t:credit to the	hDC;
t:credit to your	8GJi
t:crouch {x} mrs	I?Le
t:cs # date	@DIe
t:cs # ⏎	?BCl
t:current charg due	cON=
t:current month :	@ELh
t:customer name :	KAMa
t:customer no .	a?MD
t:d # b	H:Gf
t:d # shall	H=La
t:d # ⏎	?HGa
t:d . pringle	IALb
t:d . ⏎	@[CJ
t:d o b	C7Hk
t:dagteken {x} ⏎	EHIa
t:date : #	@VGR
t:date : ⏎	9[FM
t:date amount ⏎	lJH4
t:date and time	GIIa
t:date description amount	ALNa
t:date due :	yFB'
t:date expiration #	CdB;
t:date filed :	DCFb
t:date for payment	kEJ5
t:date issu :	IEMa
t:date limite de	aBHB
t:date of birth	B6Dq
t:date of commencement	B3Jo
t:date of examination	FCGd
t:date of expiration	?OCV
t:date of expiry	6~@%
t:date of hire	GCLb
t:date of issue	W;;[
t:date of maturity	7VER
t:date of offence	@EMd
t:date of registration	=1Ks
t:date of service	A9Jo
t:date of statement	BHKa
t:date of this	8aBI
t:date of your	=BEh
t:date s :	9ZEK
t:date time :	DLMa
t:date {x} ⏎	dLD?
t:date ⏎ {x}	d_N2
t:dated as of	ICJc
t:dated chequ for	cOX:
t:dated {x} .	C=Cg
t:datum eerste toelat	GBEb
t:day . ⏎	W@UI
t:day for payment	N<>Y
t:day for the	aF;F
t:day new day	AF;e
t:day of travel	=aIE
t:day with us	?K:a
t:day work :	H4Hm
t:day {x} ⏎	@56o
t:day ⏎ fri	GM=e
t:days . ⏎	aWU:
t:days : #	;YKU
t:days of grace	aJC7
t:dc # aeaf	mFK3
t:de # %	S7HX
t:de # €	N*1^
t:de $ #	j=I9
t:de delivee par	@[AJ
t:de facturación :	?EFd
t:de nacimiento :	>?:k
t:de nous faire	aHCB
t:de pago :	c8:C
t:de que su	@_HE
t:de validité :	<f<=
t:de wit ⏎	?I@a
t:dear customer your	>]KG
t:dear customer ⏎	FFLb
t:dear julie parfitt	I=Md
t:dear member ⏎	@aHL
t:dear parent and	CGbA
t:debit of £	;LNe
t:declaration effective {x}	MbL=
t:declaration ⏎ your	NANa
t:decorrenza {x} ⏎	EFJa
t:deduct from your	oEM1
t:del # al	5DbB
t:del {x} .	<C8h
t:del {x} al	Z>8P
t:delivee par issu	@[AJ
t:den eingang ihrer	K<Ie
t:depart date :	HDMa
t:deposit of #	5CBm
t:deposit £ #	cKI=
t:der betrag bis	dHE<
t:der betriebskosten ⏎	JDKa
t:der klasse #	>8]Q
t:dermot ⏎ lovely	JKe;
t:des ecol date	gJK7
t:die hauptuntersuchung ist	<b@B
t:direct debit .	FGGa
t:direct debit of	7KMj
t:direct deposit on	EDaE
t:discharge date :	8@Fi
t:dividend of #	9KFh
t:do not have	7@Bg
t:do so before	[BT:
t:dob : {x}	GcJ@
t:dob {x} ⏎	:L8e
t:doc no .	ADKe
t:don't have to	9@Ch
t:draft on {x}	AMOa
t:draw is on	<DaN
t:drop off your	AaLB
t:du {x} ⏎	Z^;:
t:due # ⏎	CA8a
t:due $ #	g=5@
t:due by {x}	4FEl
t:due date :	l)P6
t:due date of	6DCm
t:due date total	/NLp
t:due date {x}	>.^^
t:due for renewal	;]@J
t:due in the	@JUZ
t:due in your	3F?n
t:due no later	Ca:T
t:due on {x}	_I^:
t:due to be	=;=i
t:due to end	HaMB
t:due to you	0=7s
t:due {x} #	7IGh
t:due {x} $	6OMj
t:due {x} .	0DBo
t:due {x} delinquent	<MNd
t:due £ #	HC9[
t:e . until	6WJa
t:e f .	V9CW
t:each . ⏎	fHE<
t:ee ee ee	?EFc
t:eerste toelat :	GBEb
t:effect from {x}	HELa
t:effective date :	6KDe
t:effective {x} to	KoJ0
t:effective {x} ⏎	Cg;<
t:ein . ⏎	@IEc
t:eingang ihrer kündigung	K<Ie
t:el recibo de	E@Db
t:el {x} .	8<Di
t:el {x} y	U;@V
t:el {x} ⏎	[:9O
t:electoral roll :	GAAe
t:employee . this	H=La
t:employee name :	HANb
t:en la cuenta	XH?M
t:en su cuenta	T@CR
t:enclos coupon so	aKJ?
t:end date :	7aHC
t:end of january	gCJ9
t:end of the	c,GR
t:end on {x}	9f@?
t:endet somit am	9a?K
t:ending # is	CcN>
t:ending # on	Y3IO
t:ending # ⏎	JbN?
t:ending at midnight	DfN9
t:ends at #	>d;C
t:ends on {x}	^>;M
t:ends {x} ⏎	a:IL
t:entre le {x}	@C[L
t:entro il {x}	W99]
t:epotnt expiry #	:3Cl
t:estimat tax voucher	_HF@
t:eur . ⏎	a>DI
t:eur fällig am	?FIc
t:euro . ⏎	K;Ka
t:exhibit d #	HALa
t:expect it in	<FCd
t:expir end of	HaN?
t:expir on {x}	F9Mg
t:expiration date :	<iE9
t:expiration date d'expiration	@CCa
t:expiry date :	>rH/
t:expiry date d'expiration	L_L@
t:f # ⏎	FFMa
t:f . judge	BAJe
t:factuur # #	<AGg
t:fahrzeug : kombi	@T;S
t:fake com triddel	aKF?
t:fall away on	6_LQ
t:fall due on	o:B4
t:fall to be	dYH4
t:fecha de cargo	UA>O
t:fecha de emisión	>A@d
t:fecha de la	;GIh
t:fecha de nacimiento	=>:j
t:fee must be	gD@:
t:fee of #	aCDB
t:fee r #	;WK^
t:fees are payable	aML?
t:fees £ #	dMH;
t:fees ⏎ effective	IEJa
t:fiesta first register	J?La
t:file form #	UD<O
t:file your return	;DYR
t:filing statu d	J=Ma
t:fill in the	DKd=
t:final date for	aD[:
t:finanzreport nr .	DDLd
t:finish on {x}	k7L:
t:fire station on	A9@h
t:first aid certificate	Ad>>
t:first check cover	>ENf
t:first dose given	EH<c
t:first half $	bON>
t:first payment on	dOM<
t:first time on	X<IR
t:first £ #	H@N[
t:five year .	AdB>
t:fixed rate on	CeN<
t:food hygiene certificate	IaJB
t:for # #	__L9
t:for # .	^@S?
t:for # days	-P@e
t:for # month	2[E[
t:for # on	8CbC
t:for # to	aE>D
t:for # ⏎	==Eh
t:for $ #	67:t
t:for a free	@;Ij
t:for a new	BA=g
t:for a review	9Dj9
t:for a year	BdG>
t:for another year	D;Ei
t:for detail about	LbF>
t:for edie born	HJIa
t:for five year	KaM@
t:for good on	bE:H
t:for it .	9GZY
t:for it by	HD7a
t:for it on	dCE?
t:for jury service	MCBd
t:for level pay	cHA?
t:for one year	:dHB
t:for over #	HIBa
t:for payment :	g>>B
t:for payment by	CLHa
t:for renewal on	;aAK
t:for six month	?[BQ
t:for the first	Q8[L
t:for the month	AEFb
t:for the new	=DaO
t:for the period	5G@d
t:for the price	>3Ep
t:for the tax	<FKe
t:for the time	>bHD
t:for the winter	@AIb
t:for the year	MI5a
t:for this month	S@IS
t:for three year	5_FP
t:for twelve month	LfK;
t:for two year	8nC6
t:for which you	>cHC
t:for you .	6DAi
t:for you ?	?WRF
t:for you on	6=cM
t:for you to	X;XH
t:for you until	aaY&
t:for you ⏎	>E]I
t:for your favourite	>K@a
t:for your flat	ZaJ5
t:for {x} and	bCO?
t:for {x} to	;?YT
t:for £ #	6/Pj
t:ford fiesta first	J?La
t:forecast if you	FDJa
t:form # by	UD<O
t:form # interest	UD<O
t:frai de #	8JGh
t:free # gb	9o>2
t:free . ⏎	ICLa
t:free delivery on	IAKa
t:free of charge	B=YU
t:fri {x} .	?KN^
t:fri {x} mon	DG>f
t:friday {x} .	9A>l
t:friday {x} monday	FHEc
t:friend of the	:[@K
t:from # :	>MAY
t:from # am	6:Ig
t:from # pm	=>TX
t:from # to	;?g>
t:from $ #	52Cu
t:from last year	@M]G
t:from r #	<GEh
t:from the date	:^MI
t:from us on	a:GD
t:from you by	rQZ"
t:from you on	a;HD
t:from your account	b?HB
t:from your bank	dMF<
t:from your card	]6HJ
t:from {x} #	Hq:/
t:from {x} .	b?HD
t:from {x} and	=a=N
t:from {x} finish	ABId
t:from {x} so	aAGG
t:from {x} till	F:Mh
t:from {x} to	@aKF
t:from {x} until	8OYM
t:from {x} ⏎	aa&<
t:from £ #	,V@^
t:full . ⏎	?MNb
t:full amount by	aKI@
t:galette des rois	DIFa
t:gas safety check	I9Fi
t:geb . {x}	GHFb
t:gesamt # €	aIL?
t:get $ #	;@If
t:get it to	[?Q=
t:get one free	E<Gd
t:get to us	UES=
t:get £ #	aH@I
t:give again from	BJCd
t:given {x} ⏎	@NRU
t:go off on	c=L@
t:go out on	M9<a
t:go to your	9CAl
t:goes back to	>GCf
t:goes on until	9VDS
t:goes out on	e.HD
t:goes up by	>HNe
t:good for #	=;Kg
t:good sold are	GB?f
t:good up to	5W?T
t:grade # ⏎	?G^G
t:grant for the	JcM=
t:grant to you	GaL?
t:grant up to	@XKN
t:grant {x} ⏎	HaHB
t:gst $ #	@DOb
t:guarante up to	=cMC
t:guarantee on your	=pG0
t:guten tag frau	D4Fm
t:guthaben # €	7AGh
t:guthaben von #	3EJk
t:gültig vom {x}	FaHA
t:h # m	CBKe
t:h # ⏎	=?aK
t:half of the	X<2R
t:half price .	E?Ia
t:hall on {x}	WH>[
t:hand over {x}	AD=d
t:handelsrechnung nr .	GFKa
t:has been extend	CcE?
t:has been made	MJaB
t:has been receiv	aC8G
t:has been told	=EV_
t:has been withdrawn	GBJb
t:has not been	lBD5
t:has promis us	8HBf
t:has to be	p?b"
t:has to pay	7EGi
t:hasta el {x}	P<DZ
t:have been due	?LGb
t:have effect on	FaDD
t:have it by	?,Sa
t:have left the	=f=>
t:have not been	@FLd
t:have the #	A=@f
t:have the money	DE=a
t:have to be	RfM2
t:have to pay	Z57T
t:have your #	_=>Q
t:have your check	iGC6
t:have your cheque	cHAC
t:have your payment	cIK>
t:have £ #	7IBh
t:head of strategy	GGNa
t:health form to	CJd?
t:health ⏎ on	GEGa
t:hear from us	a:?G
t:hear from you	=;^S
t:heard from you	7hB;
t:hello dermot ⏎	JKe;
t:het openstaande bedrag	SD@U
t:hiermit bestätigen wir	K@I^
t:hire £ #	bEGA
t:ho # #	JaMA
t:hold it until	R7SS
t:hold with us	CbG=
t:holder : you	IaI?
t:hour . ⏎	ML@a
t:höhe von #	LE@Z
t:i do my	aGED
t:i e .	[YC:
t:i got your	BD?d
t:i have it	aOM@
t:i owe you	;JJe
t:i'd like it	h@?9
t:id # #	>^OI
t:id # ⏎	Z@?L
t:id : #	CCKg
t:id : de	F>Ff
t:if it could	g@?<
t:if it is	b[D5
t:if the £	kMF4
t:if this is	gGF9
t:if this isn't	SD=S
t:if unpaid after	_HJ>
t:if we don't	<aVG
t:if we haven't	V]9B
t:if you book	7C:m
t:if you can't	?=g<
t:if you cannot	aMI?
t:if you contribute	FDJa
t:if you do	H9YU
t:if you haven't	:[NN
t:if you order	<6:o
t:if you pay	hHC7
t:if you ring	AMGa
t:if you sign	FF@a
t:if you think	GFe;
t:if you want	9bM>
t:if you'd rather	U^B:
t:if you're out	eC=A
t:if £ #	S;=W
t:ihnen # €	5FKj
t:ihr guthaben von	AHLa
t:ihrer kündigung vom	K<Ie
t:il tuo abbonamento	<[8N
t:il {x} ⏎	Q7;_
t:important payment and	LbF>
t:in . ⏎	dGA?
t:in a #	FDFf
t:in advance ⏎	d>G@
t:in an empty	]E@H
t:in by the	cHA@
t:in by {x}	J?8b
t:in force until	DX?M
t:in force up	>LAX
t:in full by	kAA:
t:in full on	EAHb
t:in höhe von	U@=R
t:in one go	h>?<
t:in order until	Ac=@
t:in our account	aMN@
t:in respect of	@]MJ
t:in the ballot	?HJ^
t:in the envelope	XKZ?
t:in the hall	IG;g
t:in the hut	aHCB
t:in the last	Y9EP
t:in the library	JN?d
t:in the mail	7E=j
t:in the post	7D?m
t:in the shop	_9SM
t:in the tin	[LX:
t:in the uk	LM<d
t:in the week	9I<n
t:in the year	FEJa
t:in three lump	@FOa
t:in time we	8HKh
t:in use until	H>Bd
t:in witnes whereof	CHHa
t:in writ by	1_LM
t:in your account	%?>{
t:in your area	JIBa
t:in your bank	(:5}
t:in your name	Cka3
t:in your street	JAJc
t:in {x} ⏎	?2:k
t:inc . ⏎	BGJc
t:informamo de que	@_HE
t:information as of	E?La
t:information section for	LbF>
t:information ⏎ effective	KaJB
t:installment $ #	aAJC
t:instalment # of	V@DM
t:instalment will be	=EFe
t:instead of {x}	S<JY
t:interest # %	_TK<
t:interest certificate for	I8Lh
t:interest rate #	Y_O<
t:interest rate on	:OLY
t:interest ⏎ file	UD<O
t:into your account	,@]c
t:into your bank	>MGc
t:inv # {x}	@OPa
t:inv no :	CDIh
t:invoice # #	:JDh
t:invoice # due	:K?h
t:invoice # ⏎	8?7n
t:invoice : #	?IKb
t:invoice date :	_=>F
t:invoice date {x}	dLI=
t:invoice no :	,IKw
t:invoice number #	lBJ3
t:invoice number :	bFL?
t:invoice ⏎ date	AFKg
t:ip # server	AKNa
t:is # .	[E7L
t:is $ #	F-3h
t:is about to	EbGA
t:is back from	DJAf
t:is book for	N61e
t:is clear by	fDF9
t:is clos on	7;:l
t:is coming to	@PAZ
t:is done on	<aBI
t:is due .	=Zc:
t:is due at	_F=F
t:is due back	:B^H
t:is due by	DX[,
t:is due on	G+eN
t:is due to	8h;O
t:is effective from	G:Mg
t:is expir on	JaN>
t:is fixed for	EGIa
t:is for a	EcH=
t:is for one	<bJC
t:is for the	>ZKQ
t:is free for	9:7n
t:is geldig tot	BU@O
t:is going to	>PLZ
t:is good for	AlG4
t:is grant up	@XKN
t:is here .	U>VI
t:is in force	=X?N
t:is need before	Z;JT
t:is not a	A@8f
t:is noth to	>KId
t:is now clos	8G?k
t:is now due	aJKA
t:is now on	?JLa
t:is on its	7B?l
t:is on {x}	Q>ZH
t:is open until	;E_J
t:is over on	C]=J
t:is owed to	cEDA
t:is paid by	m>L6
t:is paid for	@[IL
t:is paid up	ChL9
t:is payable to	dGI?
t:is ready .	IDc>
t:is spent on	]VF7
t:is still unpaid	cFI=
t:is to be	~,.+
t:is to say	]UH?
t:is up on	"j5B
t:is valid only	@SAT
t:is valid till	=eL=
t:is valid up	LaMA
t:is your to	W[C<
t:is your until	AjJ6
t:is {x} .	8EJb
t:is {x} and	cG?B
t:is £ #	g98@
t:issu by valabdilitate	@[AJ
t:issu {x} expiry	N=Ob
t:issu {x} ⏎	fS6?
t:issue date :	A>Lh
t:issue date de	>@Da
t:issue date {x}	_WE@
t:issue {x} ⏎	T]A@
t:ist am {x}	9XBY
t:it . ⏎	I7:d
t:it before we	c@B?
t:it by {x}	:F@j
t:it can be	5f7H
t:it could be	g@?<
t:it ends on	HaM;
t:it finish on	F7Ki
t:it in an	]E@H
t:it in the	VAW=
t:it in your	2AAn
t:it into your	=LFd
t:it must be	Y9CR
t:it no later	[:U@
t:it on or	WH8P
t:it on {x}	:];U
t:it reach us	kH<:
t:it replac the	BBGa
t:it should arrive	>HGa
t:it stop on	1YIU
t:it to me	lD79
t:it to the	B=Nc
t:it to us	K=g/
t:it to your	J<Ga
t:it up by	i;8@
t:it was a	IALa
t:it was due	4IFm
t:it will be	,N;a
t:it'll be in	7D=k
t:its close on	?L?X
t:its door on	IBLa
t:its end on	FbLA
t:its money on	9HLi
t:its term on	AhN8
t:its way and	AJLa
t:jahresbeitrag von #	aJL@
t:john smith ⏎	;BIi
t:julie parfitt ⏎	I=Md
t:just a nudge	IcF<
t:k # ⏎	BGBb
t:katz ⏎ date	IDLa
t:kindly let us	iD8@
t:kraftfahrtversicherung nr .	IFJa
t:ksh # .	H<?c
t:ksh # {x}	cGM>
t:ksh # ⏎	]57Q
t:kyle renshaw born	FEGd
t:können sie bis	?ZY;
t:l # #	IDLa
t:la période du	AHKc
t:la sua patente	H3Im
t:la tua disdetta	=?;f
t:lane mountain view	H5Mh
t:last bill $	<NPd
t:last date :	Z>KJ
t:last date for	hYG3
t:last date without	aIM>
t:last day :	4SCV
t:last day is	;iK8
t:last day of	#e7J
t:last day with	F<Dg
t:last day work	H4Hm
t:last look at	HBLa
t:last pay increase	;ILe
t:last payment receiv	=NOc
t:last service :	=[>M
t:last time on	VaI@
t:last work day	;dDF
t:later than the	aLDB
t:later than {x}	@BU]
t:lawn care ⏎	5BHj
t:le informamo de	@_HE
t:lease : {x}	H:Jj
t:lease expir on	LeO;
t:lease on the	?aLH
t:lease shall be	I;Od
t:lease shall commence	I:Oe
t:lease term is	<bJC
t:lease term ⏎	G8Lf
t:leav us on	69<n
t:leav your account	rBJ-
t:leav your bank	eCX4
t:leave canada by	=c@?
t:leave canada on	U]?A
t:leave it in	eD;@
t:leave to remain	CeC<
t:left # ⏎	@f@:
t:left . it	DcM>
t:left . ⏎	?H?]
t:left : #	HbK;
t:let me have	NJa:
t:let me know	??cJ
t:let us have	g4Q(
t:let us know	3d=V
t:level pay at	cHA?
t:lic : anx	G;Me
t:licence for the	?MKW
t:licence for your	HdK<
t:licence valid from	N<Od
t:licence you hold	EeL;
t:limite de paiement	aBHB
t:list . ⏎	8?>l
t:loan # #	cGL?
t:loan a c	hGM8
t:loan number :	DHNa
t:lodg with the	M>TU
t:look at the	@>>i
t:look at your	;E=n
t:look for it	PB<Z
t:look out for	J:6^
t:loopt af op	BaEC
t:lop days :	=IOd
t:lot # {x}	BAMc
t:lot . ⏎	ELEb
t:lovely you're in	JKe;
t:límite de pago	[@@J
t:m # ⏎	VA@T
t:m . on	WaE?
t:m . verhoeven	DACa
t:m . ⏎	>Ag;
t:mail no later	AIDa
t:mandate for cineplay	9VK]
t:manufacturer's guarantee on	MaN?
t:marble coat cookware	?;Bj
t:march ⏎ #	?IMe
t:martha quilt example	?FFa
t:masern mump röteln	HEIb
t:material . ⏎	ANNa
t:me by sat	GL@a
t:me by {x}	8GBh
t:me have it	JJ^;
t:me know by	??cJ
t:melden sie sich	BBaE
t:member # #	G>If
t:member since {x}	HbH>
t:merci de nous	Y=[=
t:meter read {x}	aLHD
t:mevrouw de wit	G4Ij
t:microsoft corporation ⏎	MAMa
t:mid term {x}	EAHc
t:minimum payment #	NI?Y
t:minimum payment $	;MMe
t:minimum term is	FfN9
t:minorée # €	aKLA
t:mise en circulation	ADGe
t:mois de décembre	CBBe
t:mon {x} ⏎	FIBa
t:monday {x} .	;E@i
t:money in by	aKEB
t:monsieur ⏎ la	HDLa
t:montant : #	CEKa
t:month $ #	aEID
t:month . ⏎	K0?f
t:month commenc on	:XKO
t:month commenc {x}	FhN8
t:month contract ⏎	f;@>
t:month this policy	KBNa
t:month will be	9JOg
t:month ⏎ from	eHI;
t:monthly amount $	bJN>
t:monthly service fee	9DMk
t:mr b .	>CGf
t:mrn : #	H>Fd
t:mrs f .	JDKa
t:ms r .	JDKa
t:mump röteln #	HEHb
t:mun . de	@[AJ
t:must arrive by	P?f3
t:must ask you	P_C<
t:must be done	Y?UH
t:must be in	mC@5
t:must be lodg	=[a:
t:must be paid	e17D
t:must be postmark	bHI?
t:must be receiv	^5TB
t:must be renew	F_I@
t:must be replac	AdE<
t:must be with	C;K_
t:must have left	9i7A
t:must have the	aIZ5
t:must have your	WD]8
t:must leave canada	=c@?
t:must reach the	B7[O
t:must reach us	Y=V:
t:must tell us	Fe?D
t:n # #	8FFc
t:n # ⏎	Za8?
t:nachzahlung # €	M>?X
t:name : microsoft	MAMa
t:need . ⏎	M?Mc
t:need it by	eI>?
t:need the $	bNE@
t:need to be	DhR2
t:need to pay	P=BX
t:net # .	kG;9
t:net # ⏎	k:5<
t:net pay #	;GKf
t:new amount will	>LNb
t:new balance #	Q=KY
t:new day ⏎	GK=a
t:new lease :	LDKa
t:new rate #	I?Oc
t:new rate will	?KMc
t:new year's day	T:[J
t:new york ny	hMI9
t:next bill date	X_D:
t:next meter read	AI@d
t:next schedul read	<=Cj
t:night from £	DIJa
t:no # #	=CIk
t:no . #	Od0D
t:no . :	7EJn
t:no : #	7;Ew
t:no : cs	HJJa
t:no charge .	E:Ef
t:no join fee	AB@c
t:no longer be	=RER
t:noch bis zum	DdF<
t:not be renew	DcL<
t:not fit for	JcK?
t:not have to	7@Bg
t:not paid for	kDL4
t:noth to pay	2B?o
t:notice . ⏎	J;8f
t:notice date :	GBLd
t:notice given :	C8Ij
t:notice no .	J>Lf
t:nous faire parvenir	aGAA
t:now $ #	@GaC
t:now : $	@MOa
t:now clos .	8G?k
t:now £ #	T]L?
t:nr . #	.^@P
t:number # #	^[B;
t:number # dc	kGN5
t:number # deposit	?GNa
t:number $ #	lNM4
t:number : ⏎	=@Mf
t:number will be	>DEe
t:number ⏎ #	@GCd
t:number ⏎ page	BMMa
t:nummer valt rond	?^=J
t:nur # €	99Aj
t:nur noch bis	?S=W
t:ny # #	aOO@
t:o # #	a7DI
t:o . box	D@Hb
t:o b .	C7Hk
t:of # %	TH?X
t:of # :	Y8DP
t:of # euro	^==I
t:of # is	V7IS
t:of # ksh	cHN=
t:of # on	Z<MN
t:of # per	aKL@
t:of # was	;JNf
t:of # will	N<Ha
t:of # ⏎	lL.;
t:of $ #	VH8P
t:of birth :	G:Gq
t:of date on	DjM7
t:of each month	I?J[
t:of employee .	H=La
t:of employment :	GDKa
t:of examination :	IEHa
t:of expiration date	@CCa
t:of expiry :	LaM?
t:of expiry date	@j@5
t:of expiry ⏎	:k:5
t:of grace are	i7F<
t:of issue :	=II_
t:of issue date	>@Da
t:of issue {x}	[[@>
t:of it by	ZBY:
t:of ksh #	E:Fe
t:of registration {x}	J=Nd
t:of rs #	OJ@U
t:of service :	IbI?
t:of the month	aJ>D
t:of the parti	?HIc
t:of the season	;HH^
t:of the wedd	Q@GT
t:of this bill	:ILg
t:of this lease	I;Od
t:of usd #	a>HH
t:of your account	fFL:
t:of your passport	IX]?
t:of {x} #	GDNa
t:of {x} .	I=Ja
t:of {x} to	HgM9
t:of £ #	Q,9_
t:of € #	>K9e
t:off . ⏎	BNAa
t:off when you	ECNa
t:off your card	L6A^
t:off your cheque	aLO?
t:office not later	aBX9
t:office of the	;?;h
t:ohne abzug bis	aDFB
t:old lease :	H;Mh
t:on . ⏎	DFFb
t:on : {x}	PG9[
t:on account £	cMG?
t:on file :	<II]
t:on its way	KA?_
t:on new year's	T:[J
t:on or about	9@>o
t:on or after	1JAo
t:on or before	aML@
t:on sale until	ICFa
t:on the back	bD?E
t:on the first	l>?8
t:on the last	,SFh
t:on the night	@DEe
t:on the van	S:[G
t:on the {x}	O>E[
t:on to it	9?[Q
t:on tuesday {x}	?D[P
t:on us .	AFFa
t:on your account	1f=W
t:on your card	5Z3c
t:on {x} !	AAaI
t:on {x} #	C?<e
t:on {x} :	KW>Q
t:on {x} ;	K6PV
t:on {x} and	QM1X
t:on {x} for	a>>P
t:on {x} or	@FJc
t:on {x} so	ZY3@
t:on {x} the	CGKa
t:on {x} will	HECa
t:on {x} with	>KMd
t:on ⏎ #	2RH[
t:one cheque by	_NM?
t:one go by	jNE8
t:one in your	>]BM
t:one way ⏎	GCLa
t:one weekend :	BGBb
t:one year start	<bJC
t:only if the	a[D6
t:only up to	>P@X
t:op {x} .	ZEX?
t:open balance #	@KKd
t:open date :	CFIg
t:open from {x}	G7^M
t:open late on	4D^M
t:open until #	==Bi
t:open {x} ⏎	:WXJ
t:or before the	jGG7
t:or before {x}	LA9a
t:or this form	CL>b
t:or transfer it	eJD?
t:order # :	BNFc
t:order you set	V?ER
t:original hire date	BCIa
t:other £ #	eII=
t:our account by	hHI8
t:our office by	LaO7
t:our record show	TXZ:
t:our term are	dLM=
t:our £ #	V;NO
t:out for it	5E?j
t:out for the	R?GW
t:out of date	@nF2
t:out of the	1Pl6
t:out of your	d.KC
t:out on {x}	aDQ;
t:over # s	:GBj
t:owe $ #	aBEG
t:owe you £	8GKh
t:owe ⏎ service	?XEL
t:owed to you	@JHa
t:owing $ #	dNK<
t:oyo # resort	CGGc
t:p o .	D@Hb
t:paga hasta el	f>?;
t:page # of	Q&>c
t:paid $ #	(G>w
t:paid . ⏎	a:CC
t:paid by card	/6Ev
t:paid by the	0EDq
t:paid by you	gEL9
t:paid by {x}	GX<S
t:paid days :	=IOd
t:paid into your	:GLh
t:paid on or	iFE<
t:paid on {x}	AGFb
t:paid to the	jJF6
t:paid to you	/7Gu
t:paid to your	@GJc
t:paid up by	iBG6
t:paid up to	=iF9
t:paid with thank	CIEa
t:paid £ #	7@Il
t:paid € #	=MNd
t:paid ⏎ #	bEH?
t:painter start on	CB?e
t:par issu by	@[AJ
t:part and labour	;]BK
t:pass {x} #	G6If
t:pass {x} ⏎	GECa
t:past due after	bBI@
t:patient id :	FEMa
t:pay # ⏎	@ILa
t:pay $ #	aC;J
t:pay at sdge	cHA?
t:pay at the	mK<8
t:pay by :	dLK<
t:pay by {x}	6IbU
t:pay by ⏎	fML:
t:pay date :	=IOd
t:pay it by	fIG=
t:pay no later	hKJ9
t:pay online before	fKI;
t:pay online by	aOL@
t:pay period {x}	<ENg
t:pay the claimant	jMH6
t:pay this amount	gCA<
t:pay this bill	aMI?
t:pay this by	bNM=
t:pay you #	6LLi
t:pay you the	1KKo
t:pay £ #	Z:6M
t:payable $ #	X?9Q
t:payable by you	mKJ1
t:payable by {x}	8MJi
t:payable in advance	aKFA
t:payable in full	jJL6
t:payable on or	V??P
t:payable to the	T@CR
t:payable to you	+>Dv
t:payer pour le	eGJ;
t:paying your bill	aMI?
t:payment # $	kNO5
t:payment # ⏎	aJAB
t:payment $ #	K@IX
t:payment and coverage	LbF>
t:payment date :	-KNr
t:payment due :	7CCj
t:payment due date	T<AP
t:payment due on	8NKi
t:payment is due	fFG>
t:payment of #	eII<
t:payment of $	*IKv
t:payment on account	jLG7
t:payment term :	aJK@
t:payment to you	1?=p
t:payment will be	H>>^
t:payment £ #	_E<F
t:pencill you in	FG@f
t:period # ⏎	O;W]
t:period . ⏎	<YXH
t:period : {x}	@cCC
t:period from {x}	JlL6
t:period of charge	BCMd
t:period of insurance	EaFC
t:period {x} {x}	X@LM
t:period ⏎ lot	>BKf
t:period ⏎ {x}	85Bn
t:periodo : del	CLFc
t:periodo : {x}	IDMa
t:periodo de facturación	?EFd
t:periodo facturado :	:AIi
t:permit for the	DbFA
t:pick it up	@<>e
t:pick up from	?:Ai
t:pick up until	<>eB
t:place in the	?_Z>
t:plan : #	;jI6
t:please disregard the	@NJa
t:please ignore the	=GHe
t:please let us	mG5?
t:please note the	7:@n
t:please pay before	cLN>
t:please pay by	aHS;
t:please pay the	cLG=
t:please pay £	VL@M
t:please sign the	DKb>
t:plot # b	C9Ai
t:pm on {x}	<A?j
t:pm ⏎ to	Kj@6
t:po box #	OY>J
t:point : #	H@Hc
t:policy # #	LCNa
t:policy bd #	N<Od
t:policy declaration ⏎	M;Ih
t:policy effective date	B,Ku
t:policy expir on	LcI>
t:policy no .	;FLa
t:policy number :	<PDX
t:policy period .	CaJD
t:policy period :	HiC:
t:policy period {x}	IrM-
t:policy premium $	FcI>
t:policy to renew	L@^O
t:pop in and	QB=Z
t:pos : #	CH=i
t:pos no :	JHLa
t:post to you	@a;W
t:postmark no later	bFAA
t:pour la période	BILa
t:power of attorney	EbLB
t:power will be	Q>A]
t:premis . #	KBNa
t:premium $ #	ZaC;
t:premium fees ⏎	IEJa
t:prend fin le	>[@K
t:present cover runs	IeO;
t:previou balance $	>OOa
t:price is due	nF=1
t:price of #	?BHc
t:price of one	B>Fd
t:prior read :	cON=
t:promptly . if	aMI?
t:purevax rabi vaccine	HFBd
t:put it right	cF?C
t:put you on	O@WL
t:période du {x}	C;Kj
t:r # #	h)5E
t:r # .	bGDA
t:r # paid	@AMf
t:r # ⏎	OF6X
t:r . ⏎	:>Io
t:rabi # :	>4aE
t:rabi vaccine #	HFBd
t:ran out on	D9Ig
t:rata entro il	bFF@
t:rate # €	g@M9
t:rate of #	=QJX
t:rate on your	7cKD
t:rate shown are	?:Ig
t:raúl prieto sanz	BBFf
t:re : invoice	>NIc
t:reach the treasurer	HDCe
t:reach us .	aCCC
t:reach us by	k5Q0
t:reach us no	UJY@
t:reach us on	>@Ag
t:reach you by	06=r
t:reach you on	>DLc
t:reach your bank	?IBd
t:read date ⏎	EDHa
t:ready for collection	aA8K
t:receipt no :	DEKd
t:receiv $ #	ML@X
t:receiv thank you	eMO;
t:receiv with thank	BKIa
t:receiv {x} ⏎	=VEQ
t:rechnung # #	1?Bn
t:rechnungsbetrag # €	cHJ=
t:rechnungszeitraum : {x}	JCHa
t:recibo de #	6JMi
t:ref : #	D@Kc
t:refund $ #	@E<d
t:registration as a	CeK=
t:releas on {x}	2ADp
t:remain $ #	K_I9
t:remain in force	IcK>
t:remain £ #	bOEA
t:remind you that	NaH<
t:ren # {x}	HgL9
t:renshaw born {x}	HGIa
t:rent # paid	=JMc
t:rent for the	d>=A
t:rent £ #	bIK>
t:reply to this	GGb@
t:requir to pay	aMO@
t:residence premis .	KBNa
t:restmüll : {x}	G>Lg
t:return after christma	BEIb
t:return is due	?GZN
t:return or this	CL>b
t:return to you	:C=i
t:ridgefield washington #	=eJ<
t:ridzuan # ⏎	DGHc
t:right to use	AN?Y
t:rijbewij is geldig	IdF<
t:rm # ⏎	M=?a
t:road tax on	QX=K
t:road will be	?:Ah
t:roll over .	=UHU
t:rs # due	lJA3
t:rs # is	cGI=
t:rs # ⏎	f34G
t:rs . #	g&PA
t:rue des ecol	gJK7
t:runs from {x}	^5UK
t:runs out on	Fd@@
t:runs until midnight	YcN:
t:runs up to	>DG^
t:régler avant le	Z;<N
t:röteln # :	HEHb
t:s # #	C=Jh
t:s $ #	Y*SL
t:s : {x}	AuK+
t:s avi katz	FBKb
t:s ⏎ date	GGGa
t:said no .	dOC:
t:sat # #	<DLe
t:save # %	;:@g
t:save r #	AILb
t:saw you on	H?Kb
t:say so by	8Di?
t:sc # ⏎	@SGR
t:scaffold goes up	BBKa
t:schedul read date	@BGf
t:school office by	aLM@
t:se abonará ante	>FFc
t:se cargará en	a?FH
t:se tiendra le	IDHa
t:seat # a	G9WT
t:second payment on	aMJA
t:second £ #	gON9
t:section # d	H=La
t:section for detail	LbF>
t:see the important	LbF>
t:see you on	<DBh
t:sehr geehrte frau	5P>[
t:sehr geehrter herr	?VAR
t:send back the	BIa@
t:send it back	:a[E
t:send it before	P<9^
t:send me your	RBb5
t:send us a	?Af;
t:sent to your	??Ed
t:sera prélevé le	dFJ<
t:server # #	AKNa
t:service addres bill	>@He
t:service date :	8YAM
t:service date s	6]CH
t:service from {x}	J:Mg
t:service period :	I8Ki
t:service period ⏎	>BKf
t:service start date	K8Mh
t:service will be	]9MV
t:session # {x}	BJ:h
t:shall be credit	:GHh
t:shall be for	G:Of
t:shall commence on	ACMa
t:share $ #	kML7
t:sheet # of	9HHi
t:should arrive by	R>;X
t:should be in	OD6a
t:should be with	M:PW
t:should reach the	8IcJ
t:should reach you	8>>i
t:should see it	<HIc
t:show in the	bGAA
t:show on your	EIGa
t:shut at #	^A<G
t:si paga hasta	aGIA
t:si vous payez	aJE@
t:sich bitte bis	>FbC
t:sie bis zum	L9aF
t:sie den betrag	aICB
t:sie den rechnungsbetrag	aMJ>
t:sie spätesten am	S?WJ
t:sign and send	GLa@
t:sign on {x}	X@HP
t:sign up before	>CCe
t:sign up by	;<8l
t:since {x} .	GcZ4
t:since {x} and	?U[H
t:since {x} ⏎	>E=b
t:small busines check	ALNa
t:so could you	dID>
t:so if you	YP=V
t:so that it	]GR@
t:so that we	T>WG
t:so you can	>HDd
t:so £ #	bEFA
t:soit au plus	cCB@
t:sold are not	GB?f
t:sort it by	iG?;
t:souscrit le {x}	D<Ee
t:spend £ #	AMKa
t:spätesten am {x}	9D[a
t:sr # %	B:Il
t:staat klaar .	8GHh
t:start : {x}	J@Fc
t:start date :	;JEZ
t:start on {x}	=aNH
t:start {x} #	GQ>S
t:start {x} .	T9F_
t:start {x} ⏎	>g??
t:state filing statu	J=Ma
t:state pension on	DEIa
t:statement date :	I:Gd
t:statement of account	E=Gg
t:statement period {x}	K9Mh
t:statement will be	>GLe
t:statement ⏎ for	EDMa
t:statement ⏎ from	M>Md
t:statement ⏎ this	GFMa
t:statu : active	EaK?
t:statu : approv	>EFc
t:statu d #	F9Me
t:stay # h	DGNa
t:still be claim	?MVO
t:still to come	aMM?
t:still unpaid on	dII<
t:stop work at	?YGP
t:stop work on	EiH6
t:su tarjeta de	GaH>
t:summon to appear	@FFe
t:sunday to thursday	DHCa
t:supplemental information ⏎	KaJB
t:sur votre compte	P<TP
t:surgery : flu	HIBa
t:svp head of	GGNa
t:switch off on	>RJT
t:t # ⏎	=[JO
t:take place on	5>En
t:take this from	7LOh
t:taken care of	cED@
t:taken off your	a@TA
t:tan wei ling	B@Aa
t:tard le {x}	DH?d
t:tariff finish on	LAOa
t:tax # %	:EMj
t:tax $ #	hLN9
t:tax and file	CL>b
t:tax expir on	LcO=
t:tax invoice ⏎	1=Ax
t:tax on the	QX=K
t:tax parcel #	?NKb
t:tax voucher #	_HF@
t:tax year ended	<EJa
t:tax year ending	B6Lg
t:tax year to	H9Lg
t:tb # #	BJOa
t:tel : #	DBKf
t:tell us by	1_V/
t:tell us what	IAaB
t:ten work days	7>Ng
t:tenancy of the	?kL5
t:tenancy start date	E@Kc
t:term # {x}	A9Gk
t:term : #	hX<3
t:term are #	jDL6
t:term begin :	D8Fj
t:term due {x}	7IGh
t:term is for	<bJC
t:term {x} to	C=Gg
t:term £ #	AJKa
t:term ⏎ the	?TLP
t:termination of employee	H=La
t:terug . ⏎	<CAe
t:than you paid	bLI@
t:thank for your	<E]R
t:thank you !	?H@f
t:thank you .	O:SS
t:thank you for	B9>h
t:thank you £	dMO=
t:thank you ⏎	HH@Z
t:that fell due	;F@f
t:that is by	R1b=
t:that is until	YaC;
t:that was due	a@FL
t:that was to	FALd
t:that we have	VCa6
t:that £ #	aHM?
t:the # %	R^J@
t:the # st	aGID
t:the # th	]99L
t:the $ #	;;6o
t:the agreement is	>HJe
t:the arrangement to	=NNc
t:the back of	_C@E
t:the bank holiday	K?Ca
t:the bank said	dDF=
t:the bank will	eDK=
t:the barcode on	:ILg
t:the book for	CKe=
t:the card on	R<LV
t:the card you	96Dm
t:the close of	hQ=9
t:the collection plann	=KJc
t:the content will	ALNa
t:the contract for	@gK:
t:the court gave	@SFa
t:the date of	Z^I;
t:the day after	_9?S
t:the day before	m>8:
t:the desk by	OF<]
t:the draw is	>E]K
t:the enclos coupon	aKJ?
t:the end of	[a9@
t:the even of	mJD3
t:the fire station	A9@h
t:the first deposit	<GDf
t:the first of	o@F3
t:the first on	@ILa
t:the first time	X<IR
t:the flower rota	AKd=
t:the form by	^D>R
t:the free #	9o>2
t:the full sum	eBH@
t:the gate on	:RD^
t:the ground rent	a@HJ
t:the heat in	?9Bg
t:the important payment	LbF>
t:the instalment that	cNL=
t:the keys on	IdC9
t:the last #	I@C[
t:the last day	0ea<
t:the last time	VaI@
t:the lease shall	I:Oe
t:the lease term	7^IH
t:the lot .	XJ@Q
t:the mail by	@E<e
t:the money by	TD>T
t:the money in	cLE?
t:the money on	lCA4
t:the money should	=Z?V
t:the new amount	:JNf
t:the new one	Z?HO
t:the new price	Yb?3
t:the new rate	DKLa
t:the next one	K?E[
t:the night of	Y<;U
t:the office by	XJY9
t:the old one	H9Mf
t:the other driver's	U><Z
t:the other half	fLD<
t:the other side	>FIc
t:the other £	eII=
t:the pawn shop	aAEF
t:the payment of	0H=s
t:the period :	A3Eo
t:the period ending	YYM?
t:the post by	8EAk
t:the premis on	<i?;
t:the price of	5-Dy
t:the public on	@FGb
t:the registry on	9CaZ
t:the relevant law	?1Ko
t:the remain £	bOEA
t:the reminder dated	<NIe
t:the residence premis	KBNa
t:the right to	?WaD
t:the school office	cGK:
t:the season on	9XAQ
t:the secretary by	BJe<
t:the shop .	a^G8
t:the tax and	CL>b
t:the tax year	<FKe
t:the tenancy is	FaL?
t:the term of	=aJC
t:the treasurer by	kB>5
t:the validity of	B_[;
t:the week of	5HAp
t:the year .	cBFA
t:the year ending	;YIL
t:the year to	W0C^
t:the £ #	O42Z
t:the € #	MA;Z
t:their £ #	LM?Y
t:there is noth	>KId
t:there will be	;?@m
t:this agreement is	FGLa
t:this bill by	aMI?
t:this bill to	8GBh
t:this by direct	fMI8
t:this coupon .	D;Bf
t:this is not	BBAa
t:this letter .	KBb>
t:this month .	aEJA
t:this policy will	KBNa
t:this price is	<OH]
t:this section #	H=La
t:this up by	dHB<
t:this year .	Y:SP
t:this year's cover	L=Nd
t:three lump :	@FOa
t:three week .	T>BV
t:three year .	7WGZ
t:three year and	AgJ:
t:through on {x}	fAJ:
t:ticket for the	TV=K
t:ticket no .	<?Hi
t:time for compliance	W;?X
t:time up to	bGI7
t:title : svp	GGNa
t:to # %	A8Gk
t:to # :	?]>K
t:to # am	?=@l
t:to # on	9=@k
t:to # pm	@a]9
t:to # ⏎	=DYP
t:to an end	2[<O
t:to be clear	mGB4
t:to be given	a@a1
t:to be hand	L@aG
t:to be here	aIDA
t:to be in	m80=
t:to be lodg	Z<T?
t:to be on	a@X<
t:to be out	;L?a
t:to be paid	b?4G
t:to be renew	BgG:
t:to be settl	t<8.
t:to be submitt	<9g<
t:to be with	S8aC
t:to clear by	iH>=
t:to do so	C_U9
t:to end on	:XDR
t:to file form	UD<O
t:to have effect	DbB@
t:to have it	kE@6
t:to hear from	C@ZR
t:to its close	?L?X
t:to its end	KfN9
t:to its natural	FcF=
t:to keep the	UV>P
t:to keep your	^>:Q
t:to look after	HaKB
t:to me before	^I@L
t:to me by	Y?JM
t:to midnight on	][L;
t:to pay .	gEC=
t:to pay :	hCL9
t:to pay anyth	;ACf
t:to pay before	?JFb
t:to pay by	FD?^
t:to pay it	_C>H
t:to pay on	aRJ@
t:to pay r	=NNc
t:to pay the	S;:V
t:to pay until	AIHa
t:to pay without	aKL?
t:to pay you	%BD|
t:to pay £	[?>K
t:to reach the	UBZ@
t:to reach us	b>O?
t:to reach you	:BAi
t:to run out	EgG9
t:to send it	^D<K
t:to tell you	KW>[
t:to the card	66An
t:to the court	MHa<
t:to the end	?PFV
t:to the office	?IaD
t:to the public	@FGb
t:to this summon	GGb@
t:to us by	]NW3
t:to use the	AN?Y
t:to you .	<KDe
t:to you :	%D?{
t:to you and	AEGa
t:to you by	)B7{
t:to you for	>SMY
t:to you on	7O4k
t:to you until	@T_9
t:to you £	8MMg
t:to your account	>7Fi
t:to your bank	>DAf
t:to your card	AV;a
t:to your door	CIBb
t:to your visa	X@JL
t:to {x} .	O'ZR
t:to {x} :	kDG5
t:to {x} ⏎	[1)W
t:to £ #	<^aK
t:told to pay	RJ?S
t:top it up	c>D@
t:total # #	BDKc
t:total # ⏎	eJG>
t:total $ #	UE<N
t:total amount due	aHHD
t:total rs .	eKM;
t:toward premium due	9G=g
t:transaction # ⏎	GHOa
t:triddel # fake	aKF?
t:try your card	h?I8
t:ttc : #	bHK>
t:turn into a	aPH>
t:two bags of	J>M]
t:two year .	>kH8
t:ueber internetbank vom	EGJa
t:uhr statt .	AHHa
t:uiterste betaaldatum :	_C]8
t:um # uhr	;DEe
t:under # s	W:CR
t:under the plan	R?GV
t:unit # ⏎	Z:IL
t:unles it is	bCL@
t:unles you tell	9g<C
t:unles £ #	dBN@
t:uns eingegangen .	D;Dg
t:until # :	@aIE
t:until # pm	9<@k
t:until {x} .	;KJ]
t:up by {x}	9ICj
t:up for level	cHA?
t:up for the	:KMf
t:up front .	KC;a
t:up to #	8]BM
t:up to date	]]A7
t:up to midnight	][L;
t:up to {x}	S0@^
t:up to £	1IaV
t:us by #	DGaD
t:us by {x}	>a7V
t:us have this	gE>=
t:us know by	;]ME
t:us know that	D;Gf
t:us no later	R@ZG
t:us on or	P]C;
t:us on {x}	CJKa
t:us to look	?HbA
t:usd $ #	CJNa
t:use it by	:d;K
t:use of the	FiK6
t:used up to	=O?[
t:used ⏎ accident	F=Ea
t:usual day new	DHBa
t:uw rijbewij is	GkD2
t:v # #	A4?j
t:v # ⏎	K>Mb
t:vaccine # year	HFBd
t:valabdilitate validitesvalidity festisieniiiicikestt	@[AJ
t:valid from {x}	Ea?C
t:valid up to	ClE5
t:validity of your	FdF=
t:value £ #	@aKB
t:van {x} tot	EZ=K
t:van € #	A6:f
t:veos : ridzuan	DGHc
t:vic # issue	DFNa
t:vigor hasta el	=[DL
t:visa b a	EFIa
t:vo decorrenza {x}	EFJa
t:vom {x} bis	>S@U
t:vom {x} ist	K>Mc
t:von # euro	_A@F
t:von # €	L56_
t:votre compte le	XB9N
t:votre contrat santé	F7Ki
t:voucher # ⏎	_HF@
t:vous avez jusqu'au	X?V8
t:válida hasta el	<JA]
t:w e f	V9CW
t:wage will be	>KLb
t:want its money	9HLi
t:was $ #	A:Fc
t:was cancell on	NBNa
t:was clear on	@MNb
t:was declin .	aSD=
t:was due on	aI=H
t:was due to	L;Le
t:was paid by	@LM_
t:was paid in	AIMa
t:was taken on	AHLe
t:washington # next	=eJ<
t:water will be	B<Lg
t:we ask for	iB8=
t:we can hold	d:8K
t:we can only	<d]6
t:we confirm that	A@Lc
t:we expect to	CMDa
t:we gave you	9aBD
t:we got your	7GFi
t:we had your	@@Ng
t:we have it	@AaU
t:we have your	hM?@
t:we hold it	dS8=
t:we hope to	ZF;M
t:we must ask	P_C<
t:we must have	aPU5
t:we need it	bLF@
t:we need the	eHT8
t:we need to	PF[=
t:we owe you	3BKn
t:we pay you	<JId
t:we receiv your	>LKd
t:we set off	UE@R
t:we will collect	iGI8
t:we will pay	5HKk
t:we will send	8MJh
t:we will take	fNO9
t:we wrote on	@JNa
t:we'd be grateful	cKF?
t:we'd like to	IJ=g
t:we'll collect this	eLG;
t:we'll have the	?>Ad
t:we'll keep it	KT_5
t:we'll try again	PI@U
t:we're chang our	@GMc
t:wednesday {x} ⏎	<]<O
t:week . ⏎	[C@K
t:week before you	^?=K
t:week ⏎ forecast	FDJa
t:weekend : {x}	DEBa
t:what you owe	g@?;
t:what you paid	4K=m
t:wheeler loan xx	:EKg
t:when to file	UD<O
t:when you fetch	aKIA
t:when you spend	ECNa
t:which was due	GCKa
t:wij verzoeken u	dID<
t:will be a	=EJf
t:will be added	U?DR
t:will be asked	X>_=
t:will be at	5XBa
t:will be automatically	aLN@
t:will be back	ALKa
t:will be bill	kGO4
t:will be cancell	=fJ=
t:will be charg	iL>:
t:will be clos	7YFQ
t:will be credit	6@Kj
t:will be debit	a4BQ
t:will be draft	>LNb
t:will be drawn	aCLA
t:will be hand	5CHk
t:will be held	:G]K
t:will be in	"W/h
t:will be includ	2DLp
t:will be made	2HIo
t:will be mail	<<[P
t:will be off	:I@h
t:will be on	#Ea[
t:will be outside	GIIa
t:will be paid	4:Hr
t:will be post	=<Ch
t:will be present	T@LU
t:will be produc	AINd
t:will be put	^<BF
t:will be ready	==_N
t:will be releas	>BDg
t:will be renew	F;Lg
t:will be sent	=@Dj
t:will be shut	77Co
t:will be taken	g7B@
t:will be with	?JHa
t:will bring it	=F?f
t:will cease on	@THQ
t:will cease to	GbG?
t:will collect £	dGN<
t:will come on	AIDc
t:will expire on	1LbG
t:will go into	@KMa
t:will go off	_@MF
t:will go to	M?Aa
t:will have the	9HGf
t:will leave your	cEI?
t:will no longer	8dAA
t:will pay the	;GFg
t:will pay you	;HJd
t:will reach you	9;Jj
t:will reach your	?MNa
t:will show on	>IGf
t:will stop on	GcL=
t:wind up on	:YAN
t:winter fuel payment	6FFj
t:wir bitten um	P;_?
t:wir buchen den	aNO?
t:wird ihnen bis	ALJa
t:wit ⏎ uw	?I@a
t:with $ #	UA=V
t:with effect from	6VBS
t:with me by	gI=;
t:with the one	U]L?
t:with us before	T5VO
t:with us by	h]4(
t:with us is	@W=T
t:with us on	TcC9
t:with you by	+42}
t:with you on	BHHc
t:with your salary	9GKf
t:within # days	c(]:
t:within # hour	=HYY
t:work : {x}	N;Ke
t:work with children	IaIB
t:world book day	=<WU
t:would have been	8LFh
t:would like to	aKBC
t:write to the	EFa>
t:write to us	=_Z;
t:x r #	kCL4
t:year # ⏎	WMa?
t:year . it	>cF@
t:year . those	Q[J=
t:year . you	HaLA
t:year . your	CfJ:
t:year . ⏎	-;Jr
t:year fixed rate	HCMa
t:year {x} to	F5Lm
t:york ny #	hMI9
t:you # by	;NKe
t:you $ #	,8?v
t:you . the	Y^?;
t:you . your	>FMd
t:you . ⏎	H8R[
t:you : #	T>?R
t:you are requir	Sa?@
t:you are to	bC;P
t:you asked .	_aD9
t:you at the	+TZ_
t:you book before	AHEa
t:you book by	7CU]
t:you by {x}	?FQ]
t:you can ask	GHa@
t:you can give	XK?W
t:you can spend	=Ue6
t:you can still	L:9a
t:you cannot pay	aMI?
t:you contribute another	FDJa
t:you do not	2:^b
t:you don't have	<BFd
t:you down for	>WQN
t:you fly home	A8aN
t:you for settl	:JFe
t:you for your	O9G^
t:you have #	Pf?1
t:you have a	NZZ3
t:you have not	R]A?
t:you have the	LH4^
t:you have to	Y<a0
t:you have until	fJ4@
t:you hold for	DgG8
t:you hold with	CbG=
t:you in for	HKFa
t:you leave canada	U]?A
t:you let us	VSQ=
t:you moved out	IAHc
t:you must have	6m4:
t:you must tell	AbG@
t:you need not	:JIg
t:you need to	hBZ(
t:you no later	;X>a
t:you on tuesday	EIHa
t:you on {x}	=b;P
t:you order by	BHBe
t:you owe $	aBEG
t:you paid $	8K?i
t:you paid for	2<ak
t:you paid on	6KIk
t:you paid with	AAId
t:you pay the	gKJ9
t:you rs #	@MMa
t:you said you'd	bFI=
t:you set up	V?ER
t:you should see	:GIe
t:you sign up	BE@c
t:you sort it	cCC>
t:you tell us	<aID
t:you that the	QB?^
t:you through to	>SCS
t:you to pay	N>>Z
t:you to stay	=fG?
t:you told us	G@Dd
t:you took out	IgL9
t:you up to	Y_:8
t:you will have	:aF]
t:you will not	<PEZ
t:you won't be	97Gk
t:you £ #	.9>u
t:you'll be paid	8GLi
t:you'll have it	=UD]
t:you'll have the	5TCe
t:you're in the	JKe;
t:you're on the	aD?H
t:your # %	FgN8
t:your # month	:nJ4
t:your $ #	L:;a
t:your . ⏎	>JDc
t:your account by	/@Bt
t:your account on	^4BK
t:your agreement for	GiK6
t:your annual statement	BBHc
t:your appointment with	DF7g
t:your autopay mandate	9VK]
t:your bank account	RZ9K
t:your bank by	1D9p
t:your bank on	k7C9
t:your bank within	<DDf
t:your bill is	H@Ea
t:your bill promptly	aMI?
t:your card .	9SAb
t:your card again	^<HJ
t:your card by	G78a
t:your card ending	cQM<
t:your card in	@FOa
t:your card on	YN;J
t:your card says	=[FI
t:your card will	fHJ=
t:your check by	eIH:
t:your check up	FEBc
t:your cheque account	aLO?
t:your cheque for	bIBC
t:your claim for	LCMa
t:your claim on	<LMb
t:your current plan	@FMa
t:your driv licence	MeM<
t:your employer has	;>Ff
t:your energy bill	@MNa
t:your expens claim	?NMb
t:your final bill	@JKa
t:your first day	68[[
t:your fixed term	LdM<
t:your form of	FIIb
t:your free month	a-Ea
t:your free trial	GgM8
t:your in by	aHCB
t:your june payment	b@<G
t:your letter of	J@Lb
t:your maternity pay	E?Nc
t:your moor at	;KGZ
t:your move :	BCGb
t:your name on	:=aL
t:your new car	J@Ia
t:your new card	=<@f
t:your next bill	4CHl
t:your nominat account	;IKe
t:your old passport	K?La
t:your old phone	H=TY
t:your payment by	cKK=
t:your payment of	9EIi
t:your payment on	1IMp
t:your professional indemnity	BbL@
t:your registration as	DcL?
t:your return is	FK@b
t:your return or	CL>b
t:your right to	BiE9
t:your salary on	L<IZ
t:your saving account	[@JJ
t:your share of	IC>[
t:your state pension	@BHe
t:your student visa	GgH9
t:your tax return	6CaS
t:your trial of	aWL/
t:your wage on	h@A=
t:your £ #	Y7=O
t:your € #	^ZH;
t:zahlbar ohne abzug	_GG@
t:zahlen sie spätesten	YE[?
t:zu # %	8;Eh
t:zu zahlen #	bDJ?
t:zusätzliche ip #	AKNa
t:{x} # #	-9A~
t:{x} # $	>FMd
t:{x} # am	8=ZU
t:{x} # b	DbK?
t:{x} # mile	G6If
t:{x} # pm	>=3q
t:{x} # through	GDNa
t:{x} # to	G>TS
t:{x} # €	dDC?
t:{x} # ⏎	;2Ue
t:{x} $ #	Z3@K
t:{x} . balance	aECE
t:{x} . first	^?6J
t:{x} . from	[=JJ
t:{x} . if	//eS
t:{x} . la	9@Dh
t:{x} . no	<C?h
t:{x} . on	2^GR
t:{x} . pay	fHC:
t:{x} . we	SV8J
t:{x} . we'll	57Za
t:{x} . we're	QE@Y
t:{x} . you	aEBO
t:{x} . your	U:5a
t:{x} . ⏎	".bg
t:{x} : #	Y?:S
t:{x} : $	aAIA
t:{x} ; the	cUB9
t:{x} ach deposit	;NOe
t:{x} after #	BGHc
t:{x} and ending	QkM4
t:{x} and have	dBD?
t:{x} and open	HLDb
t:{x} and reopen	DDHe
t:{x} and should	>>>i
t:{x} and the	U.3a
t:{x} and we	aF?D
t:{x} and your	=7_c
t:{x} and {x}	*0Cz
t:{x} at #	;aWE
t:{x} at the	TB:W
t:{x} date :	A@Lf
t:{x} date due	pKK0
t:{x} date of	GbL?
t:{x} delinquent after	<MNd
t:{x} from #	@CK^
t:{x} march ⏎	?IMe
t:{x} mon {x}	FIBa
t:{x} mrs l	I?Le
t:{x} paid ⏎	pBB1
t:{x} purevax rabi	HFBd
t:{x} r #	X@GK
t:{x} rt #	EIKa
t:{x} so the	:IIg
t:{x} to {x}	e>MD
t:{x} tot en	>>Bk
t:{x} um #	AHHa
t:{x} up to	AaJC
t:{x} {x} #	FIKa
t:{x} {x} july	==Ki
t:{x} {x} {x}	U;Ca
t:{x} {x} ⏎	FQ.Z
t:{x} £ #	j6P7
t:{x} € #	gGI;
t:{x} ⏎ #	g^"/
t:{x} ⏎ $	pBJ1
t:{x} ⏎ aais	E@Ad
t:{x} ⏎ account	EC?c
t:{x} ⏎ amount	aLG@
t:{x} ⏎ balance	dF@<
t:{x} ⏎ bill	?;In
t:{x} ⏎ book	DBCb
t:{x} ⏎ check	G<Ka
t:{x} ⏎ collect	Z;>T
t:{x} ⏎ concert	AHIa
t:{x} ⏎ date	TH6W
t:{x} ⏎ departure	HADa
t:{x} ⏎ die	E?Bb
t:{x} ⏎ discharg	DDCb
t:{x} ⏎ due	H<WQ
t:{x} ⏎ end	EdI<
t:{x} ⏎ expir	EmE2
t:{x} ⏎ fecha	X=:Q
t:{x} ⏎ final	cIE=
t:{x} ⏎ first	=?=j
t:{x} ⏎ for	>7Eo
t:{x} ⏎ fri	FJCb
t:{x} ⏎ friday	FHCc
t:{x} ⏎ instalment	cMM=
t:{x} ⏎ last	k=8?
t:{x} ⏎ new	V4C]
t:{x} ⏎ notice	G;Jh
t:{x} ⏎ on	E<Ff
t:{x} ⏎ paid	9:Ep
t:{x} ⏎ pass	G8Kf
t:{x} ⏎ passport	C7Z]
t:{x} ⏎ pay	cII?
t:{x} ⏎ payment	eIE=
t:{x} ⏎ period	B9Ml
t:{x} ⏎ real	DK?d
t:{x} ⏎ receiv	?LFc
t:{x} ⏎ second	cF;I
t:{x} ⏎ service	9^7M
t:{x} ⏎ statement	BKMa
t:{x} ⏎ tax	DaLB
t:{x} ⏎ term	B8Bm
t:{x} ⏎ to	1p@:
t:{x} ⏎ u	?ABf
t:{x} ⏎ valid	>t;/
t:{x} ⏎ we	7G?j
t:{x} ⏎ we'll	cAAA
t:{x} ⏎ you	P9[M
t:{x} ⏎ your	;L6^
t:{x} ⏎ {x}	JHCa
t:£ # .	_7"Q
t:£ # a	aF6J
t:£ # and	[@8P
t:£ # are	dECE
t:£ # back	CG9c
t:£ # cash	5_DJ
t:£ # come	=<Mh
t:£ # deposit	@OIb
t:£ # due	EA2a
t:£ # each	VD=O
t:£ # fitt	DKAa
t:£ # for	_2UE
t:£ # from	aBEE
t:£ # goes	X:JL
t:£ # has	gIA=
t:£ # if	[>4O
t:£ # in	G?RY
t:£ # is	b<7H
t:£ # must	gIC;
t:£ # now	dFO=
t:£ # of	<aET
t:£ # off	;CGj
t:£ # or	eG<B
t:£ # paid	@CCb
t:£ # per	]G@G
t:£ # please	pLD1
t:£ # pp	AKIc
t:£ # settl	8LIi
t:£ # through	cCL?
t:£ # to	bT.@
t:£ # total	:NLf
t:£ # was	:GMi
t:£ # will	T8CT
t:£ # with	S>GR
t:£ # within	W>JM
t:£ # you	:IMe
t:£ # {x}	b@Y;
t:£ # £	S>DS
t:£ # ⏎	V.#b
t:ª parte il	:HJg
t:ª rata entro	bFF@
t:à # h	J>f9
t:à payer pour	eGJ;
t:à régler avant	Z;<N
t:à son terme	IaI?
t:à échéance le	=WDO
t:über # eur	?FIc
t:über # €	?^GJ
t:überweisen sie den	gH<>
t:überweisen wir ihnen	=JLb
t:überwiesen . ⏎	=EVU
t:€ # .	e72K
t:€ # by	cB5D
t:€ # clear	>MOa
t:€ # for	Y<BO
t:€ # from	Z?JM
t:€ # in	5CCm
t:€ # is	ACCd
t:€ # per	6dCD
t:€ # until	R>CW
t:€ # voor	;GJd
t:€ # want	QHa;
t:€ # will	6>Lk
t:€ # wordt	nGL0
t:€ # €	ADKh
t:€ # ⏎	YE"N
t:€ . ⏎	^42L
t:€ avant le	hKJ8
t:€ ist am	=GNd
t:€ le {x}	fKK;
t:€ si paga	JHb9
t:€ si vous	aLH@
t:€ wird ihnen	ALJa
t:€ ⏎ auszahlung	:DCf
t:€ ⏎ bitte	fF==
t:€ ⏎ con	aGGA
t:€ ⏎ der	BFDa
t:€ ⏎ exigible	hGJ8
t:€ ⏎ fällig	^<CG
t:€ ⏎ la	CBDa
t:€ ⏎ prélèvement	cHL@
t:€ ⏎ total	bMO=
t:€ ⏎ zahlbar	V@DN
t:€ ⏎ à	kAC4
t:€ ⏎ échéance	i>J6
t:₹ # ⏎	>CGe
t:⏎ # #	"7E~
t:⏎ # %	a2BJ
t:⏎ # .	"53~
t:⏎ # :	8aFI
t:⏎ # a	IaEC
t:⏎ # b	>nA3
t:⏎ # dob	C;Ki
t:⏎ # e	aMM?
t:⏎ # ksh	aIM?
t:⏎ # n	K3Mm
t:⏎ # nd	[F@I
t:⏎ # st	]B=H
t:⏎ # week	44cJ
t:⏎ # {x}	],DI
t:⏎ # ª	V@AQ
t:⏎ # €	aFMC
t:⏎ $ #	}/6,
t:⏎ a cheque	<MKd
t:⏎ a second	aLM?
t:⏎ aais :	E@Ad
t:⏎ ab #	BBKc
t:⏎ abrechnungszeitraum :	JFIb
t:⏎ account #	DJNa
t:⏎ account :	?DLe
t:⏎ admitt :	GDJb
t:⏎ agreement #	LDJa
t:⏎ all on	@FHa
t:⏎ annual meet	CI;h
t:⏎ at the	7IIk
t:⏎ balanc payment	bNN>
t:⏎ balance on	?NNb
t:⏎ bei zahlung	aIL?
t:⏎ bill date	E8Fe
t:⏎ bill period	>,L{
t:⏎ bill to	jCI6
t:⏎ bite #	eIL;
t:⏎ book #	IBMa
t:⏎ book by	?[;S
t:⏎ book on	AGLd
t:⏎ book open	GKGa
t:⏎ can you	NAb;
t:⏎ card expir	IjL5
t:⏎ charge for	DJLa
t:⏎ check date	@AMe
t:⏎ check in	EIHa
t:⏎ clas #	@fB<
t:⏎ clos :	=BEo
t:⏎ clos date	@CKf
t:⏎ clos for	GGAc
t:⏎ come and	GC;h
t:⏎ con reducción	aGGA
t:⏎ could you	dLC<
t:⏎ cover effective	FAOc
t:⏎ coverage :	;d=B
t:⏎ d #	>b?@
t:⏎ dagteken :	HFJa
t:⏎ date :	""J~
t:⏎ date and	GIIa
t:⏎ date due	h4[)
t:⏎ date issu	HEMa
t:⏎ date limite	aELA
t:⏎ date mail	CDKb
t:⏎ date of	G>TZ
t:⏎ date prepar	IAKa
t:⏎ date time	BIJc
t:⏎ dated :	:9Al
t:⏎ datum :	D>Df
t:⏎ dd :	?CBj
t:⏎ delinquent after	m:I1
t:⏎ delinquent if	^JJ>
t:⏎ depart date	HDMa
t:⏎ deposit receiv	@ONa
t:⏎ discharg :	HEEa
t:⏎ dob :	G@Dc
t:⏎ doc no	<IMh
t:⏎ due :	c/Y5
t:⏎ due by	RG0X
t:⏎ due date	Z)JK
t:⏎ due in	PH;X
t:⏎ due on	lFG5
t:⏎ due to	9J@h
t:⏎ effective :	H?Ig
t:⏎ effective date	A7Kj
t:⏎ effective {x}	LjM6
t:⏎ ending balance	@HOb
t:⏎ exp .	>UDP
t:⏎ expiration :	DiA8
t:⏎ expiration date	GaK?
t:⏎ facture n	BHLa
t:⏎ factuur #	BCKd
t:⏎ fait à	@:;i
t:⏎ fall due	cCH>
t:⏎ fecha de	O-]J
t:⏎ file form	UD<O
t:⏎ final date	cGO>
t:⏎ finanzreport nr	DDLd
t:⏎ first day	>@?g
t:⏎ first lesson	7MKj
t:⏎ flat #	X.;Y
t:⏎ for the	D8Kl
t:⏎ forecast if	FDJa
t:⏎ fri {x}	IIDa
t:⏎ from {x}	<a;B
t:⏎ fällig am	Z57P
t:⏎ für die	8[JL
t:⏎ good for	<NIa
t:⏎ good through	@]JF
t:⏎ good until	FjK5
t:⏎ gültig ab	F:If
t:⏎ gültig bis	@P>S
t:⏎ gültig vom	KcL?
t:⏎ health form	GKe;
t:⏎ het bedrag	?LLa
t:⏎ hiermit bestätigen	K@I^
t:⏎ if it	O9GY
t:⏎ if we	[^R3
t:⏎ if you	/TVR
t:⏎ ihr vertrag	J=Ke
t:⏎ ihre kündigung	N@Oa
t:⏎ il tuo	<[8N
t:⏎ in force	Gf>=
t:⏎ in your	BHCc
t:⏎ instalment #	bLM>
t:⏎ instead of	??Le
t:⏎ interest rate	?KOc
t:⏎ inv #	>LOc
t:⏎ invoice #	?IDc
t:⏎ invoice date	[;CI
t:⏎ issu {x}	GaNA
t:⏎ issue date	N8Hd
t:⏎ it is	=@aI
t:⏎ it was	H?Id
t:⏎ it will	GCMa
t:⏎ it'll be	CFJa
t:⏎ la signature	GEKa
t:⏎ last date	k:J7
t:⏎ last day	IZ3M
t:⏎ last service	C2Jo
t:⏎ le informamo	@_HE
t:⏎ lot #	>BKf
t:⏎ lovely you're	JKe;
t:⏎ mail date	JFHa
t:⏎ maturity date	:]GI
t:⏎ merci de	PCa8
t:⏎ net #	6IKj
t:⏎ net pay	?MOa
t:⏎ next :	d5e.
t:⏎ next bill	<GKe
t:⏎ next due	8=ZY
t:⏎ next inspection	@.^R
t:⏎ next meet	7@^J
t:⏎ next payment	BECa
t:⏎ next service	FaT<
t:⏎ next statement	>KCf
t:⏎ not later	o9:3
t:⏎ not valid	HbFD
t:⏎ notice date	C:Kf
t:⏎ office clos	:B6m
t:⏎ open balance	@MNa
t:⏎ order by	?JIe
t:⏎ owing to	>MOd
t:⏎ page #	=DKi
t:⏎ paid by	4LMl
t:⏎ paid in	8MMh
t:⏎ paid to	?BMe
t:⏎ parish hall	EJAf
t:⏎ pay by	hHI2
t:⏎ pay date	/FMq
t:⏎ pay on	bKM>
t:⏎ pay period	9@Mk
t:⏎ payable by	oKI-
t:⏎ payable in	lJL4
t:⏎ payable on	sHL-
t:⏎ payable to	4JHl
t:⏎ payment #	hLN9
t:⏎ payment date	5LNj
t:⏎ payment due	Q@7T
t:⏎ payment is	bMJA
t:⏎ payment receiv	<NNb
t:⏎ payment term	aJK@
t:⏎ period ending	G7Lg
t:⏎ period of	:WDO
t:⏎ period {x}	?#K~
t:⏎ periodo :	<ABp
t:⏎ pick up	B?=j
t:⏎ please disregard	@NJa
t:⏎ please let	R>a;
t:⏎ please pay	xIF*
t:⏎ please remit	dED?
t:⏎ please send	=FTS
t:⏎ please sign	IJc=
t:⏎ policy effective	D3Mp
t:⏎ policy period	FdD?
t:⏎ price held	?GLa
t:⏎ print :	LI?f
t:⏎ print date	:BEi
t:⏎ prior read	cON=
t:⏎ promoción válida	BCGb
t:⏎ période du	K>Nd
t:⏎ r #	a=BH
t:⏎ re :	BMIa
t:⏎ real tree	>A[M
t:⏎ receipt :	EGAa
t:⏎ record date	;EMi
t:⏎ ren #	?UEP
t:⏎ renew by	<h=6
t:⏎ renewal date	?hG9
t:⏎ rent for	;JMh
t:⏎ return to	CBe?
t:⏎ see the	GaCD
t:⏎ see you	=F>f
t:⏎ serv by	HAAd
t:⏎ service date	,b<F
t:⏎ service from	I:Mh
t:⏎ service period	G:Lh
t:⏎ session #	>I5n
t:⏎ sheet #	>JJd
t:⏎ start date	@>He
t:⏎ start your	AKGb
t:⏎ start {x}	EqJ/
t:⏎ statement date	;FIl
t:⏎ statement period	NANa
t:⏎ statu :	GfI:
t:⏎ su tarjeta	IaJ?
t:⏎ suite à	9BHj
t:⏎ tax year	F5Kl
t:⏎ term #	;RBZ
t:⏎ term start	HEEa
t:⏎ thank for	9ILh
t:⏎ thank you	;CJk
t:⏎ the agreement	5JNl
t:⏎ the committee	[J=K
t:⏎ the concert	@L>h
t:⏎ the court	9EEk
t:⏎ the last	aBKA
t:⏎ the lease	?TLP
t:⏎ the new	E;Ii
t:⏎ the next	BKGa
t:⏎ the other	a]G:
t:⏎ the payment	<MLd
t:⏎ the tax	CL>b
t:⏎ this certificate	LaK?
t:⏎ this is	=PI_
t:⏎ this lease	GaJB
t:⏎ this price	=CNc
t:⏎ this sum	@LMa
t:⏎ this year's	L=Nd
t:⏎ to be	AK@a
t:⏎ to change	@Je;
t:⏎ to reach	]H;M
t:⏎ total amount	oMK1
t:⏎ uiterste betaaldatum	gFJ8
t:⏎ use by	@I8c
t:⏎ use code	DFHa
t:⏎ v #	BG>j
t:⏎ valid thru	KdJ=
t:⏎ valid till	?O^J
t:⏎ valid until	DJ;Y
t:⏎ valid {x}	FbK?
t:⏎ validity :	IaAB
t:⏎ void after	<SJU
t:⏎ vom {x}	LBLb
t:⏎ votre carte	DdH<
t:⏎ we are	K>;d
t:⏎ we can	W?aC
t:⏎ we have	DCEb
t:⏎ we hope	@MAd
t:⏎ we need	oC=2
t:⏎ we'll be	HKEc
t:⏎ we'll collect	fLG:
t:⏎ we'll drop	>LKc
t:⏎ when :	T9VM
t:⏎ wir bitten	bJH>
t:⏎ wir überweisen	<KLc
t:⏎ withdrawal date	fBM;
t:⏎ you are	=[,R
t:⏎ you can	W6ZD
t:⏎ you have	bK@B
t:⏎ you may	8Le?
t:⏎ you must	T7i7
t:⏎ you paid	3BLk
t:⏎ you told	G@Dd
t:⏎ you were	[<MM
t:⏎ you will	5DJl
t:⏎ your #	:NJV
t:⏎ your balance	9GOh
t:⏎ your bill	EELc
t:⏎ your current	?XLK
t:⏎ your first	H;Gf
t:⏎ your last	dEK@
t:⏎ your licence	DaIC
t:⏎ your new	TaJ>
t:⏎ your next	BLLa
t:⏎ your policy	KaM@
t:⏎ your present	JaL@
t:⏎ zahlbar bis	X:=N
t:⏎ zeitraum :	JDKa
t:⏎ zeitraum {x}	IANa
t:⏎ {x} #	4lJ8
t:⏎ {x} through	<MLY
t:⏎ {x} to	>G?]
t:⏎ £ #	]8=J
t:⏎ à payer	fAE8
t:⏎ à régler	o>A1
t:⏎ € #	[;EN
w:!	<4Fp
w:$	t:/D
w:%	PJ3Y
w:.	IDKa
w:?	z,?8
w:aa	6M=h
w:aadhaar	>F^O
w:aais	E@Ad
w:ab	]>*V
w:abara	@QHU
w:abbiamo	CFAb
w:abbonamento	<[8N
w:abbuchen	<JKd
w:abbuchung	j@C7
w:abc	:[BK
w:able	CQ2X
w:aboard	F@c@
w:abonar	a;:M
w:abonnement	JW7P
w:about	(NZ^
w:above	N[-L
w:abrechnungszeitraum	A=@i
w:abroad	S<YT
w:abschlag	VF@R
w:abzug	k;>9
w:accept	STY8
w:acceptance	Q?@a
w:acces	Po3/
w:accident	R5Aa
w:accommodation	5YUQ
w:accord	AXb=
w:accordance	U:NX
w:account	d6KJ
w:accreditation	>FG]
w:ach	.IKo
w:achat	E;Hg
w:achetée	=8Jh
w:acquitter	mBG3
w:acros	U9DW
w:act	?LLb
w:actie	>*=p
w:action	R5TT
w:active	<_:G
w:activity	:;Cl
w:actual	EFDh
w:add	cDL?
w:added	5-5w
w:additional	X>DU
w:addres	5^LM
w:adeyemi	R9CX
w:adjust	@JNc
w:adjustment	6BIm
w:administration	N@EV
w:administrator	?AYT
w:admission	N88h
w:admit	5d8E
w:admitt	D>>j
w:adult	AW:a
w:advance	m&4B
w:advise	_]D>
w:ae	FHDe
w:af	_Z;=
w:affect	66Dn
w:afresh	FdG;
w:after	Oj4?
w:afterward	:^8R
w:again	?CEe
w:against	b8OD
w:age	==?m
w:agency	aXR9
w:agent	?VLS
w:agm	K7UU
w:ago	XeE9
w:agre	aU*F
w:agree	S?WK
w:agreement	2m>K
w:ahead	a5@M
w:aid	@_]>
w:aids	?dEB
w:aim	9C>g
w:airline	AA=b
w:airport	@:Ag
w:al	Z*TK
w:alegacion	6;m5
w:alert	N@KZ
w:all	H==e
w:alle	4/_O
w:allergi	;Dg:
w:allotment	Ra=E
w:allow	FT,T
w:allowance	7CKl
w:along	O6/b
w:alquiler	TdG7
w:already	)"5~
w:als	WI=R
w:also	TMe4
w:alter	DGFd
w:alto	:Z>W
w:altri	=<?f
w:alway	cU96
w:amazon	@LMc
w:amend	FHKb
w:amende	cED@
w:among	99Jm
w:amount	f10M
w:ams	GDFe
w:amy	:<Ci
w:angebot	?9Ag
w:angegeben	AFFc
w:anke	GaGD
w:anna	EFKa
w:anneli	NO@Q
w:annika	DGGb
w:announc	:6In
w:annual	]Ga5
w:annuity	>QDZ
w:another	LlE9
w:answer	3,:v
w:antiviru	=]?K
w:anträge	>Bb?
w:any	?EeP
w:anybody	Tb@:
w:anyone	Y4c<
w:apartment	T6Ec
w:apk	AP;Y
w:appeal	=-oB
w:appear	M2RX
w:applicable	K>Ld
w:applicant	4=Bk
w:applicant's	=HLd
w:application	?DTY
w:apply	4_NO
w:appointment	8IYU
w:approv	E08m
w:approval	<f9B
w:apr	V;BS
w:april	P9WU
w:aprè	Gg@9
w:apt	<QBa
w:arbeiten	@ACa
w:area	@E=i
w:aren't	5R>b
w:around	6@)t
w:arr	ICHc
w:arrangement	fQ?:
w:arrear	N4/a
w:arriv	N.2i
w:arrival	N/[R
w:arrive	NJ4_
w:artikel	G@Mc
w:asbesto	;aJO
w:ash	:@Fi
w:aside	UK6Q
w:ask	aLf0
w:asked	GP%_
w:asking	P7:Z
w:asks	YT?C
w:assembly	>=]O
w:assess	W;?R
w:assessment	C=ZU
w:assistant	H:Ig
w:assurance	8b@A
w:ate	CD?a
w:atm	@GHh
w:attend	C'ZZ
w:attestation	BHHa
w:attorney	RfI7
w:attract	jB@7
w:au	PL8V
w:auction	L5TY
w:audition	AACd
w:auditor's	J=Mb
w:auf	G:9i
w:auffrischung	==_H
w:aug	IEMa
w:auntie	;>aO
w:aus	,bJF
w:ausgleich	eE;B
w:australia	:ODc
w:auswei	T]A@
w:auszahlung	#87|
w:author	;E<k
w:authoris	>cHG
w:authorisation	G^a6
w:authority	RjK3
w:auto	Mb2C
w:automatic	V.AU
w:automatically	Q5F]
w:autopay	kE@6
w:autumn	8Q>X
w:available	KJ8Y
w:ave	^aC9
w:avec	=V=U
w:average	<KOe
w:avez	S4TK
w:avis	N@>a
w:avise	=Ad>
w:avoid	[aK:
w:avon	67XZ
w:award	>MRU
w:away	HO>[
w:baby	9(Fq
w:bachelor	@B@f
w:back	4@gW
w:bacs	?DAd
w:badge	Cb8H
w:bags	8::q
w:bail	AS8W
w:bailiff	=W>W
w:bakery's	9DIf
w:balance	]R/J
w:ballot	10hO
w:banco	c>I@
w:band	j:1A
w:bank	X6AV
w:bank's	<^FH
w:bar	R94X
w:barauszahlung	CHJc
w:barclay	=D>d
w:barcode	8?Di
w:bargeldauszahlungsgeb	CHJc
w:barn	IE7]
w:barnsley	H=Lf
w:base	5XCZ
w:based	U>GU
w:basi	?AGd
w:batch	87:n
w:bath	<_;P
w:battery	G@RX
w:baz	OE@V
w:be	^WD?
w:beach	@TFT
w:bean	>8[U
w:bear	W2;_
w:becom	_J;J
w:become	4bUJ
w:bedrag	a3-S
w:bedroom	@CKd
w:been	?AFf
w:bees	LCg<
w:before	XUP?
w:beforehand	aVI8
w:befristet	:W2S
w:began	P*;j
w:beginn	KB;]
w:beginner	AA<h
w:beginnt	D>Ec
w:begleichen	iB:8
w:beglichen	AADe
w:behandlung	@BKg
w:bei	a=JF
w:beim	O::_
w:being	[a%A
w:beitrag	D?Fa
w:beitragsrechnung	FDFa
w:belastung	@HHa
w:bell	W@8P
w:below	Z5UI
w:bench	R>BY
w:benefit	@]4S
w:bent	;Z_>
w:bereit	BDGa
w:berlin	DFCa
w:berth	iO@6
w:bescheid	S2aJ
w:beschlossen	JCMa
w:beschreibung	:?<f
w:best	=?>g
w:beste	;TFZ
w:bestellen	EDEa
w:bestätigen	8LWU
w:betaal	aCC?
w:betaald	Y77T
w:betaaldatum	U=AO
w:betaalt	a1/O
w:betal	??Dd
w:betalen	S56X
w:betrag	^1KI
w:between	D8Mg
w:bev	9GFa
w:beyond	-i4B
w:bezahlt	2>Dn
w:bezwaar	98_U
w:bic	9MKh
w:bicycl	<Ef=
w:bicycle	7GYY
w:bien	P8;_
w:big	8;Mc
w:biggest	CDHa
w:bij	43Xa
w:bill	h19Q
w:billet	;:aN
w:bin	IZ6U
w:binnen	]1a2
w:bins	:>El
w:bird	S7?_
w:birth	99Mq
w:birthday	2E'o
w:biryani	>AIe
w:biscuit's	?KB_
w:bit	VaP8
w:bite	aGDB
w:bitte	g"p"
w:bitten	]:^/
w:black	:=YW
w:bleibt	=99j
w:bles	g8B?
w:blind	N=Da
w:block	?SYN
w:blood	2/[[
w:board	=%aa
w:boat	RZ<M
w:boathouse	GcL?
w:body	P=G^
w:boiler	N27d
w:bond	FI5a
w:bonu	/DWa
w:booking	98]N
w:bookkeeper	eGM<
w:booster	9Lh7
w:borehole	UZ@D
w:born	65;y
w:both	]Sb1
w:bounc	F?Da
w:bound	:[ZG
w:bowl	N?CX
w:box	-cUM
w:boxe	9T?V
w:boys	APaB
w:branch	?;Se
w:brandt	V@DU
w:bras	@C?i
w:break	L7aP
w:breakdown	7mE8
w:breakfast	K8SU
w:bremen	@CDb
w:bridge	1E;i
w:bring	a,ES
w:broadband	TZ6D
w:brochure	B<Id
w:broken	D?TX
w:broker	X?GU
w:brokerage	>OOb
w:brought	M6TW
w:brown	ET@X
w:buchen	pFM/
w:budget	=@Ig
w:build	TS2M
w:builder	J2;j
w:built	C9Fe
w:burial	QdJ;
w:burn	;EEh
w:burnley	CFJa
w:bursary	HG@a
w:burst	<=Dl
w:bus	LD6a
w:buse	?F>b
w:busines	fC;B
w:but	U9:a
w:buy	0E6m
w:buyer	J.]W
w:c'est	a<?B
w:cabin	_B>J
w:cad	CJNa
w:caduca	+]<M
w:café	O?=Y
w:cake	J73d
w:calendar	h8<@
w:california	D@@h
w:calle	8aAE
w:came	=,/{
w:camp	<7hB
w:can't	=g^3
w:canada	Ja6N
w:canal	;4aO
w:cancel	=Kk3
w:cancell	?FIb
w:candidat	U?DS
w:candlelight	=>9h
w:cannot	Vj76
w:canteen	DE<c
w:cantine	L@B[
w:cap	EZc:
w:car	8aGN
w:caravan	aO?D
w:card	T^9G
w:caretaker	G9^U
w:cargará	Y?EM
w:cargo	Y@=K
w:carnet	?bY7
w:carol	9;Kg
w:carpet	??UZ
w:carri	6IaS
w:carry	@kI?
w:cars	<:e?
w:carte	.aGL
w:case	L5:f
w:cash	h("S
w:cashback	8=Lk
w:cashier	Y76a
w:cast	ADCa
w:castle	>Z<O
w:cat	=@Bg
w:catalogue	;:<i
w:catch	BDMb
w:category	EC@a
w:cats	@RFT
w:ceas	<v>(
w:cease	-x7-
w:cedar	ELHa
w:cell	EDHb
w:cellar	@FGc
w:cemetery	HD<^
w:cent	8@Am
w:center	CKJa
w:centre	;0Ri
w:ceremony	::[R
w:certifi	^aE7
w:certificate	"rD?
w:certify	7>;o
w:cessera	<c>@
w:cette	aKU<
w:chair	H7]L
w:chance	gI@<
w:chang	6JaU
w:change	5)qM
w:chapel	FJKa
w:charg	c3.Q
w:charge	lI8?
w:charity	>3d[
w:chat	9KBi
w:che	aQ>B
w:check	EQ8_
w:cheer	8A>j
w:cheese	C<aU
w:chemistry	ED=g
w:chequ	b7W;
w:cheque	b3KG
w:ches	:HA^
w:chez	7.7p
w:chf	Z@GK
w:chicken	:HWZ
w:child	^4>Q
w:childcare	VaC=
w:children	9UA[
w:chimney	:CAh
w:chinese	DEaA
w:chk	GFEd
w:choic	=;h;
w:choir	VV9I
w:choose	#[k2
w:chp	@FGa
w:chrg	EJKa
w:christma	Y-,a
w:church	U;<S
w:chèque	_57M
w:ci	;8[T
w:cineplay	9VK]
w:cita	<5Cl
w:citizen	T?^D
w:city	A3?o
w:claim	+QfR
w:claimant	F<UY
w:class	a3;V
w:clause	O<A_
w:clean	NE8^
w:clear	h7<E
w:clearance	2E<e
w:clerk	Z6-]
w:client	cJ*E
w:clinic	'9[^
w:clock	G<^N
w:close	QRa<
w:cloth	DHEe
w:cloud	=b>D
w:club's	CdH>
w:clubhouse	O>ZN
w:coach	W-JT
w:coal	49=m
w:coat	VI>U
w:code	2PT]
w:coffee	?8Cj
w:cold	9EDj
w:colin	G?=d
w:collect	c*WC
w:collection	b2CM
w:college	_Z5B
w:colour	6Y7a
w:columbu	CCDa
w:com	KH@[
w:combo	GEIa
w:come	WZ<G
w:comme	W8]B
w:commenc	(=?o
w:commence	7@@k
w:commencement	<3Dp
w:comment	8-pA
w:commission	4C>h
w:commissioner	I>_F
w:committee	E2Sa
w:community	H?UR
w:company	B,9s
w:company's	C?Ic
w:compensation	9EIi
w:competition	>BFf
w:complaint	F:<e
w:complet	.T7d
w:complete	P9aG
w:completion	^Q@E
w:complimentary	<;=g
w:compression	6KMj
w:compte	X,KN
w:compteur	B@Da
w:comunidad	^@;I
w:con	PQ-U
w:concern	9DDi
w:concert	;1Bp
w:conclud	4q;3
w:conferr	>=;h
w:confidential	=<<g
w:confidentiality	GDJd
w:confirm	E"cX
w:confirmamo	ECMa
w:congratulation	H>Md
w:consent	:]_;
w:consommation	ABMc
w:constaté	dD?A
w:consular	bJV2
w:consulate	BHEa
w:consult	:VCY
w:consultation	G3;h
w:consumer	?J^N
w:contact	3JWZ
w:content	FS=U
w:contest	B:^_
w:continu	<S?X
w:continue	Ii=<
w:continuou	=>Hh
w:contr	EFGa
w:contract	(r7B
w:contractor	;32n
w:contrat	QO<R
w:contrato	/n])
w:contravention	BHJe
w:contribution	j,0M
w:contrôle	<W:V
w:convict	CDFg
w:cook	A=aP
w:copi	E8l?
w:copy	3FW]
w:corn	PD@Z
w:corner	TG:X
w:corolla	?RGV
w:corporation	W@BU
w:correct	Q=RT
w:correction	U?e;
w:cost	d=CG
w:cotisation	E@Gb
w:cottage	aI?H
w:cough	bUY4
w:could	g"=S
w:council	2SBd
w:counsel	@IIa
w:count	a(UQ
w:counter	fDY4
w:counterbalance	:a=D
w:countersign	@;Hd
w:country	;_CL
w:county	JH5]
w:coupon	A#:w
w:coupée	ICFa
w:courier	568q
w:cours	LJ<a
w:course	"P_R
w:courtroom	?DDe
w:cover	=k1C
w:coverage	+lG@
w:cp	=BMf
w:cr	+HFs
w:crag	@JLb
w:crat	>=_I
w:credit	%X=p
w:cricket	X<CP
w:cros	aI?K
w:cross	2>@r
w:crouch	GCFc
w:crown	9HaG
w:cs	92At
w:cuenta	h6-A
w:cuisine	D9@e
w:cuota	e6:D
w:current	BW=U
w:customer	KQ7T
w:cut	j"GR
w:cutt	JA?_
w:cycle	7:Gm
w:cylinder	U=A]
w:d	>c3F
w:d'expiration	;V@R
w:d'ici	d;Z6
w:da	aM0E
w:dacosta	F:_K
w:dagteken	<<Am
w:daily	,5Qu
w:dal	5K:a
w:damag	RB=U
w:damage	8H^U
w:damit	<8V]
w:dan	0aa,
w:dana	@@Ee
w:danach	Bl53
w:dance	A?Ba
w:dankend	?ADb
w:dann	[8a=
w:dans	^>ER
w:dark	5eAB
w:das	UC1Y
w:dass	XKX?
w:dat	XTQ=
w:data	7K6_
w:date	QH=a
w:dated	F;9m
w:datum	5N<a
w:dauer	6;El
w:daughter	D>@e
w:dave	S6=a
w:dd	U9?[
w:dead	1k=D
w:deadline	X)]C
w:deal	/U3]
w:dean	ZE@N
w:dear	GR=X
w:death	<^GI
w:debe	m>47
w:debit	z#@5
w:debt	f4V9
w:dec	>?@l
w:deceas	8@Bg
w:december	F5Be
w:decid	@GaF
w:decide	C8:f
w:decision	(OHe
w:declan	cG8M
w:declar	EFMb
w:declaration	7PaJ
w:declare	BLa>
w:deduct	f>F<
w:deductible	<TGT
w:deduction	X05Q
w:deed	E=Ga
w:defaulter	bHBA
w:defence	86S_
w:defendant	@85i
w:degree	<3Za
w:dein	==Dc
w:delay	69Wl
w:delet	5aH^
w:delhi	EHJc
w:delinquent	h4;A
w:deliver	7LXU
w:deliveri	?DGc
w:delivery	8@%v
w:dem	[G,S
w:demand	c:>E
w:demande	74Q_
w:demeure	eHI;
w:den	^:PH
w:denn	Bb?D
w:denpasar	GE8g
w:dental	=Z>S
w:dep	<DDj
w:depart	:N@h
w:department	M3S[
w:departure	67;q
w:deposit	a56W
w:depot	<@U[
w:der	b?LE
w:description	5FKn
w:design	=>Bg
w:desk	[^:@
w:destroy	>Kf7
w:deuxième	TE?V
w:development	>YET
w:devez	n@E1
w:devic	:R?X
w:device	=IOc
w:devolución	+4[W
w:di	NRf6
w:diary	V8NY
w:did	"'5~
w:didn't	:;Ak
w:die	HO=]
w:died	BDBg
w:dienstag	_AS>
w:dient	bC<C
w:dies	GoD0
w:diesen	GY[=
w:difference	[>:J
w:digg	H9@d
w:digital	?PCZ
w:dinner	B6Ua
w:direct	E%Pe
w:direction	=CHf
w:directly	?FIe
w:disability	?BOd
w:disabl	GgK:
w:disagree	?Aj5
w:disappear	.^XE
w:disc	EiE9
w:discharg	U37d
w:discharge	Q-aN
w:disclosure	EEHa
w:disconnect	<EIa
w:disconnection	r@A0
w:discount	ZK4P
w:dishwasher	@A@f
w:dispatch	=DEg
w:display	?P<a
w:disposez	aAZ9
w:dispute	RJ_:
w:disregard	#A>~
w:district	27.v
w:dit	R?8Z
w:diversion	@8Lj
w:dividend	'B?y
w:diwali	:?cE
w:dob	8/9t
w:doc	<HMh
w:doctor	>QYN
w:document	49^X
w:does	X]/D
w:doesn't	a<_?
w:dog	BO@Z
w:doing	[=Ja
w:doit	WY=@
w:dollar	c>.N
w:domain	>Z>P
w:don't	GW@X
w:donate	@DEa
w:donation	N?7c
w:door	<B*p
w:dos	d<7I
w:dose	-2iG
w:dossier	3=dS
w:double	0*]a
w:download	@a[2
w:dr	R3?a
w:draft	]0RG
w:drawn	^:CJ
w:dres	=>=f
w:drink	2J7i
w:driv	BeY9
w:drive	3g=N
w:driver	]9TL
w:drop	R;ZI
w:dropp	SN?O
w:dry	1V:^
w:dt	eF?<
w:du	>MOZ
w:dublin	?9Dn
w:due	Z7c:
w:dues	f0(J
w:during	BACg
w:duty	SJ8T
w:dwarka	EHJc
w:décembre	>AaM
w:délai	aa=7
w:déposer	^>Y?
w:día	Ke9B
w:dû	aIM@
w:dürfen	Ua?9
w:ea	BFGe
w:each	c/RG
w:earliest	:=ZS
w:early	"=Up
w:earn	)X9a
w:earning	;CZV
w:east	KM?Z
w:easter	>GV[
w:eat	@>Jf
w:ed	dEB>
w:edition	=?Ch
w:edwin	@IEe
w:ee	>A?j
w:een	,ISZ
w:eerste	<JKd
w:effect	<a,V
w:effective	AC>d
w:effectué	:=Bi
w:eft	UB9R
w:ein	aPM=
w:einddatum	=o<1
w:einem	F>Ga
w:einen	:OEb
w:einer	]^94
w:eingegangen	@OEa
w:eingeht	hA?9
w:eingezogen	c9B?
w:einlösbar	;a<K
w:einspruch	B@f7
w:either	TW?K
w:el	MJ>V
w:election	2L7d
w:electric	KC:b
w:electrical	BW>V
w:electricity	<UMR
w:electronic	5N_N
w:eleventh	6DIk
w:elle	Bc=D
w:else	XaJ/
w:elternabend	<@YS
w:email	)[aN
w:embassy	^B9L
w:emergency	1CBp
w:emi	a=BE
w:emisión	=A@d
w:empiezan	EBAa
w:employ	R?AZ
w:employee	=?Dk
w:employer	"A4~
w:employment	9T?V
w:empti	Z@GK
w:empty	CaCP
w:en	LIh<
w:enclos	=EZW
w:end	Bj5B
w:ended	8@2o
w:endet	@_LD
w:ending	Db9M
w:endorsement	A>Hh
w:ends	&l3F
w:endur	CCCe
w:energy	_@6P
w:engineer	'UQX
w:enjoy	+[2g
w:enough	TC?R
w:enrol	L=RV
w:entfällt	I@]L
w:entitl	/d<N
w:entre	07Pd
w:entri	iW29
w:entrichten	^A@F
w:entro	_T](
w:envelop	B?7f
w:envelope	pXQ"
w:equal	eGH>
w:erfolgt	:EFe
w:erhalten	*O6f
w:erlischt	AhE7
w:erneuert	CIOa
w:erreur	O=KV
w:error	B9a[
w:est	6K>h
w:establish	@9Jg
w:estará	C?Fc
w:estate	R:>U
w:estimat	46Xd
w:estimate	50Sm
w:eur	j*P>
w:euro	e'/I
w:evaluation	BGHa
w:event	4L_J
w:ever	EJ:_
w:everybody	AP:a
w:everyone	L55d
w:everyone's	aEDC
w:everyth	R/6f
w:evidence	>@[]
w:ex	68>o
w:exam	N>bA
w:examin	>GEb
w:examination	W5a@
w:example	,W4d
w:except	Q:Eb
w:exception	R?ZJ
w:exces	_0=N
w:exchang	<:Bg
w:exchange	71=u
w:exclusive	=Q<Z
w:exe	8h;8
w:execut	7I?g
w:execution	ADJb
w:executor	N>A[
w:exempt	@E[T
w:exemption	9iJ;
w:exercis	86Bq
w:exhibit	I6<k
w:exhibition	S-;j
w:exigible	h:F;
w:exit	.XUS
w:exp	*i1C
w:expect	O4"f
w:expens	;KMe
w:expense	VaI?
w:expir	/t%?
w:expiration	-t45
w:expire	5iQ;
w:expiry	"~1+
w:expres	<EEg
w:extend	Oi67
w:extension	VPb;
w:extinguisher	FeH:
w:extra	BEKc
w:extraction	FEKa
w:eye	IBe@
w:f	AO@]
w:faciliti	@K:c
w:factura	6AaJ
w:facturación	>DFe
w:facture	K+8d
w:factuur	BCKd
w:factuurdatum	=?Af
w:fahrzeug	?U9Z
w:failure	>;Ci
w:fair	9/Um
w:faire	VSW6
w:fait	=78k
w:fall	cY);
w:fallen	Z<EP
w:famili	[C9P
w:family	N[3L
w:far	5_<X
w:fare	cC.J
w:fargo	:GJe
w:farmer	R;AS
w:faro	J>Df
w:fast	2GUa
w:father	AJLa
w:fault	:TA^
w:favour	[U:M
w:favourite	>K@a
w:fax	<IDg
w:fb	I>Lb
w:feb	aDAG
w:february	bY;;
w:fecha	T7RO
w:fed	CILa
w:fee	t(%I
w:feed	b>GB
w:fees	u;";
w:fell	8IOb
w:female	?<@d
w:femi	LC@^
w:fence	7<;l
w:fermée	@EIa
w:fernfest	><g9
w:ferry	D/8m
w:festival	G4Bk
w:fetch	6U]R
w:fever	HDaA
w:few	:PDa
w:fh	=]BM
w:fibre	W8@Z
w:field	8]<N
w:fifty	5ZGT
w:figur	8CUb
w:figure	^>DH
w:filed	5NaH
w:filing	I4g6
w:fill	CIj@
w:film	9>?j
w:fin	?VQJ
w:financial	>BOc
w:finanzreport	DDLd
w:find	QO0V
w:findet	BFBc
w:fine	l:%@
w:fingerprint	5>eL
w:finish	-g"R
w:fire	4Y-^
w:firm	LP<T
w:first	a57Z
w:fiscal	C@Id
w:fit	WaB=
w:fitnes	?FC^
w:fitt	?)&v
w:fitter	F7Wa
w:fix	Zh23
w:fixed	Hm@:
w:fixture	=9Hi
w:flat	=dQC
w:flight	1QZP
w:flood	<G?b
w:floor	<+Sf
w:flower	;9Ua
w:flu	A7bQ
w:fly	9XaC
w:flyer	?@Dd
w:flying	W:<U
w:fob	;]DK
w:fois	6aJT
w:follow	P=@]
w:food	:MYS
w:force	0]/O
w:forderung	<LOd
w:forfeit	Tc=7
w:forget	LH.a
w:form	2/rI
w:formaliti	O@Oa
w:fort	?B=h
w:forty	6Y8e
w:forward	82aa
w:found	^F-M
w:fr	?@bA
w:frai	R5ZJ
w:fram	<IEa
w:frankfurt	@HCc
w:free	,JGk
w:freeze	N@La
w:freiburg	DAEb
w:freight	aCAC
w:freitag	VY?D
w:fresh	6f;A
w:fri	aJ^5
w:friend	+dRD
w:frist	bQ;<
w:from	SG>X
w:front	fK0I
w:fuel	NF3Z
w:full	V^I@
w:fully	1M?_
w:fund	_W%F
w:funeral	H65d
w:future	THX9
w:fx	AIKe
w:fällig	cLg&
w:fälligkeit	W?BQ
w:fälligkeiten	eHJ<
w:g	;O2b
w:g'day	@KGZ
w:ga	a;T?
w:gal	;BAm
w:gala	JA>a
w:game	4BAn
w:gap	a;YK
w:gaps	ACFd
w:garage	NP2U
w:garanti	aF=C
w:garantie	9o=5
w:garden	8E,g
w:garside	IFAb
w:gate	RW"Q
w:gave	:Y1[
w:gb	2h2E
w:gbp	>BDd
w:geb	EAFc
w:geben	QZT:
w:geboren	>9?i
w:gebühr	9@Am
w:geld	k5?;
w:geldig	8X;Q
w:gemeente	E=]N
w:genau	^^D8
w:gender	B9;h
w:general	>MXP
w:generat	J@<d
w:gentlemen	;cFB
w:geschlossen	E;Eg
w:gets	nY,1
w:getyourguide	DFCa
w:gibt	<7Ra
w:gift	G*6k
w:gilt	LX2Q
w:girl	F?=c
w:give	W]A@
w:given	IQ?X
w:giving	HW;R
w:glas	F5<e
w:go	Y>FR
w:going	QO3S
w:gold	5T9W
w:golf	a[I>
w:gone	"aWP
w:good	Ma>B
w:goodbye	2_=N
w:goodwill	@KIa
w:got	=NRW
w:graag	_8a;
w:grab	L>5a
w:grace	v<5(
w:gracia	T8=V
w:grade	<6Ve
w:grange	:9Ao
w:grant	3c.V
w:gras	J>Aa
w:grateful	dB:D
w:gravel	S?BR
w:green	2dHI
w:greenleaf	9DEh
w:grey	>EHb
w:gros	9=Ej
w:grote	;==l
w:ground	]2GO
w:group	3F<g
w:grove	KFIa
w:gst	A@:k
w:guarante	5d=B
w:guarantee	+u63
w:guichet	dHF=
w:guilt	aGEB
w:guitar	M?Ia
w:gunroom	N@Ma
w:guthaben	0@Ho
w:gutschrift	7>=j
w:gwen	Q=R[
w:générale	A=;e
w:gültig	.]*R
w:gültigkeit	EfG:
w:h	?DZP
w:ha	99=j
w:haben	5A1p
w:had	-9So
w:halben	BF;_
w:half	o"O?
w:hall	;EYX
w:halv	Y@EL
w:hamburg	F@Ca
w:hammer	:FLg
w:hamper	G>Cb
w:handl	>JLd
w:happen	l11H
w:happy	Z49Y
w:harbour	TN6R
w:harbourmaster	TG@T
w:harold	@EG_
w:harvest	5=9n
w:has	EF<f
w:hasn't	i81O
w:hate	W^J8
w:hauptuntersuchung	5i-C
w:haven't	U^D?
w:having	X6^D
w:hcp	BDHe
w:hdfc	CKJa
w:he	K6L_
w:he's	e:Z9
w:head	MC9_
w:health	BIhO
w:hear	<H[S
w:heard	-H=h
w:heat	RF4Y
w:hebben	;>V^
w:hebt	7U;X
w:hecho	;HHi
w:hedge	76Sg
w:heeft	:K4^
w:held	S*Ea
w:hello	JZ:O
w:help	jW56
w:henrik	?DJb
w:here	XE4W
w:here's	cFFC
w:hereof	a:DJ
w:heritage	;Y<a
w:herrn	@SLS
w:hers	5>Fl
w:hexavalent	?H?h
w:hiermit	S6XM
w:high	HB=b
w:him	;3Qh
w:hire	YV'I
w:history	2<?s
w:hiya	8L=c
w:hm	[<AP
w:ho	JcF=
w:hoa	<A>f
w:hold	MaV=
w:holder's	DdB:
w:holiday	^*+V
w:home	;ET]
w:honour	L_6D
w:hook	OX>P
w:hope	K-0m
w:hospice	X:aE
w:host	KB<a
w:hot	4T;X
w:hotel	_+ML
w:hour	1LW^
w:household	>@Ad
w:how	h3XB
w:hr	;JbG
w:html	KJAa
w:hull	EFEa
w:hundr	*O:g
w:hurry	T@BX
w:hut	_XY2
w:huurcontract	?dA?
w:hygiene	DaBD
w:hygienist	@?[O
w:höhe	I?=_
w:i	aJ1P
w:i'd	iFJ8
w:i'll	U%'b
w:i'm	L8"l
w:i've	HF4a
w:iban	5FCk
w:ich	g,KA
w:id	-LaV
w:ie	><<i
w:if	YGj2
w:ignore	705s
w:ihn	Z_7<
w:ihnen	:.7s
w:ihr	"r@A
w:ihre	MbK>
w:ihren	]]I:
w:ihrer	<a:O
w:ii	G<Bd
w:ik	TD=Y
w:ill	9FUa
w:im	Z0[F
w:important	LbF>
w:importe	J6VT
w:impos	;<<l
w:inc	AEEh
w:incasso	Z?aA
w:inception	Y8@a
w:incident	GCEa
w:include	>FAh
w:incom	@MOb
w:income	@GaR
w:increase	T=GU
w:indemnity	JaK=
w:information	WS?J
w:ingegaan	G4Ij
w:ingresaremo	4JDl
w:inscription	?HBa
w:inside	GW=R
w:inspect	45?t
w:inspection	&[HV
w:install	;A@i
w:installation	?HBb
w:instalment	j(1C
w:instead	N&[Y
w:instruct	j<B8
w:instruction	@XKO
w:insur	5i2D
w:insurance	8r+A
w:insurer	2V-d
w:intend	=aIO
w:interest	aW,H
w:interim	aaJ;
w:internet	7GBj
w:interruption	:ZEX
w:interview	>.aS
w:into	8U?b
w:introductory	0gB@
w:inv	5CFo
w:inventory	BDGd
w:invit	8BTZ
w:invitation	64Np
w:invoice	S&0b
w:inès	DDIa
w:ip	BKLa
w:is	SS;S
w:ish	;Q@^
w:isn't	V^8E
w:iss	@OEW
w:issu	)I1r
w:issue	EM=a
w:it	[]L8
w:item	0=fO
w:itemiz	EIAa
w:its	HY2V
w:j	7=<r
w:jaarabonnement	Xf=3
w:jab	<DYW
w:jahr	S[<E
w:jahresbeitrag	m@@3
w:jan	M<=_
w:january	P:E[
w:january's	bKK?
w:jo	<N<_
w:joan	G=VX
w:job	/R7h
w:john	FGLa
w:join	A4(q
w:jonna	[[D?
w:joseph	;@S^
w:jour	^8WJ
w:journey	=aUC
w:judg	BECe
w:judge	W<<Q
w:judgment	4AZd
w:jullie	<SSN
w:jun	S87[
w:juror	<DCe
w:jury	;QYT
w:just	:aSM
w:k	<a2M
w:kan	;<f>
w:kann	CAd;
w:karim	V<IZ
w:karte	M6@f
w:kartenzahlung	BEIc
w:kaution	a;>L
w:keep	fZ@6
w:keeper	R=A^
w:kein	aG>K
w:kennel	9MVX
w:kept	M9VY
w:kerb	@aa7
w:kes	k;C7
w:kettl	@?Jh
w:kettle	P6_L
w:key	VaI=
w:keys	:jUB
w:kfn	GBHc
w:kg	a>AK
w:kick	X@@T
w:kids	GA=b
w:kilowattstunde	FDJa
w:kind	ZTU>
w:kinderen	7=Sa
w:kindly	dG_2
w:kit	jEA8
w:kitchen	?HXT
w:kl	T9BV
w:klasse	>4ZU
w:km	<AQ[
w:knee	@CDh
w:knock	]9@N
w:know	1]f:
w:known	9VIW
w:kommt	59Lf
w:komt	a;VC
w:konto	V38X
w:kontostand	6:Bk
w:kosten	bO=:
w:kostenlo	Y@AN
w:kowalchuk	<aDC
w:krijgt	986l
w:ksh	^51M
w:kundennummer	@?De
w:kw	<NMe
w:kx	>G>b
w:können	S^N5
w:kündigen	Qb<9
w:kündigung	'mP5
w:l	JP9Y
w:l'amende	X72_
w:l'échéance	Z@IM
w:laat	=Ae?
w:laatste	ECFa
w:lab	YA=Y
w:label	M:g9
w:labour	5Q6a
w:ladi	[bB;
w:lady	V@CN
w:lake	FADa
w:lamb	Z;BR
w:lamp	69U^
w:land	D)Fo
w:landlord	_;.S
w:landlord's	U4HY
w:lane	MH5^
w:lang	@DAe
w:lange	7e<G
w:lantern	<;?i
w:laps	)m+H
w:lapse	7e>@
w:large	@@?c
w:lastschrift	c>AB
w:late	_50S
w:later	aQQ6
w:latest	m:G<
w:launch	<8Dm
w:lave	=I<_
w:law	TXR=
w:laws	IAGc
w:lawyer	X?FQ
w:lawyer's	H9?c
w:lbs	CCCe
w:leaflet	H;Jf
w:league	>PCa
w:leak	H;@d
w:learn	=3_R
w:lease	Al-?
w:leaseholder	bC^;
w:leave	WYZ6
w:leclerc	@[GJ
w:lectur	@JKa
w:ledger	a@FE
w:leed	>6Aq
w:left	8cEO
w:leider	;PE^
w:leistungsdatum	<BHf
w:leisure	LHEa
w:lens	<g>C
w:lent	:?Dk
w:leo	>CEg
w:les	[=KK
w:let	IYf-
w:let's	c@V0
w:lets	SfB8
w:letter	F?La
w:lettre	8n75
w:letzte	cAF>
w:letzter	^G;<
w:level	8V9X
w:levy	h-9D
w:lhr	D?l4
w:liable	U:CW
w:library	>NTZ
w:licence	<x"7
w:licens	.T@a
w:license	<]JU
w:licensee	aMN@
w:lien	bJ=A
w:lieu	M6OV
w:life	EGbG
w:lifeboat	9HCf
w:lift	Q;5a
w:light	W9>[
w:ligne	_9SC
w:like	_OX6
w:likely	@GLb
w:limit	KS8T
w:limite	kO?2
w:lindqvist	KgE:
w:line	>V%]
w:lis	D?l4
w:lisbon	IQ>[
w:listen	C>bB
w:litr	6B4p
w:little	GX5X
w:live	N>-b
w:livraison	?A?e
w:llc	<OFX
w:llu	aADA
w:ln	@YMO
w:load	HE4e
w:loan	c>OE
w:location	@WHR
w:lock	9Z^<
w:locker	+bON
w:lodg	=I_T
w:lodgement	:ILh
w:log	;@WZ
w:logg	8KF_
w:long	Y3Oa
w:longer	Rs90
w:look	8DW]
w:loopt	5[1P
w:lorry	IU>W
w:los	FU6Y
w:lose	KZ;J
w:loss	QF;T
w:lost	Dl&B
w:lot	Z(6a
w:lots	aF:[
w:lottery	eJK<
w:love	a:UK
w:lovely	?=cN
w:low	<Q:a
w:lower	Ma=D
w:loyalty	B7:k
w:loyer	Y5@O
w:ltd	7CFk
w:lucky	9>Di
w:ludlow	I=Hg
w:lump	J<A^
w:luna	BeJ<
w:lunch	1<:p
w:lyon	DADc
w:läuft	2h5>
w:límite	d@B?
w:m	*cGO
w:maak	aAV9
w:maar	ABDb
w:machine	9IJ^
w:made	@5Kh
w:mahnung	DBHc
w:mail	8QM]
w:mailbox	YbF9
w:main	7I8h
w:maine	UD<O
w:maintenance	QN=Q
w:maison	;@?f
w:make	n>J8
w:maken	Y>VI
w:maker's	BaHC
w:male	<5=i
w:malta	Q>Ga
w:mam	D@^M
w:man	a52V
w:manage	_@Y?
w:management	Z7RJ
w:manager	2L>c
w:mandate	O<W[
w:manor	;JCg
w:manque	^8^4
w:manufacturer's	E?Hd
w:manuscript	@GVS
w:mar	M7<a
w:march	Q^@H
w:mardi	ADEg
w:marina	<RBU
w:marine	BCHe
w:mark	F?9g
w:market	LY?M
w:marri	612q
w:marriage	@EMc
w:mars	W:@R
w:mart	X9:a
w:mastercard	j9M7
w:match	LD5a
w:mate	US@J
w:material	N:>a
w:maternity	:PJc
w:math	9P<c
w:matrícula	h>/G
w:matter	h9=B
w:mattres	4M;e
w:matur	Qa;C
w:maturity	<mM5
w:maureen	=ZRJ
w:max	:AWb
w:may	P<RV
w:mayor	@PYL
w:mckinnon	CCDa
w:me	g*IF
w:meal	YM[>
w:mean	haR(
w:meanwhile	6@dT
w:measl	8=]M
w:medical	'MjP
w:mee	]?Y:
w:meer	=WVF
w:meet	I*La
w:mehr	>IEc
w:melden	9V_@
w:member	^O(L
w:membership	<l/A
w:memory	FJEa
w:men	AA;i
w:mend	5a<L
w:menu	//Or
w:merchant	=<>j
w:merci	Z/e8
w:meridian	[]H>
w:merit	<?@f
w:merry	6DFh
w:met	=JN]
w:meter	H-In
w:mi	LN1X
w:mick	JH?^
w:mid	JCHa
w:middle	?JMd
w:midnight	Ma.J
w:miete	_;DD
w:might	b@;K
w:mijn	FA<c
w:milan	@Nj7
w:mile	/[AU
w:mileage	FCKa
w:milk	=>Ch
w:mill	QF;Z
w:million	<GMh
w:min	SY?G
w:mince	BIGb
w:mine	;B]L
w:mini	@ELa
w:minibar	;BKf
w:minimum	FiDA
w:minorée	aFEB
w:minut	/=Nj
w:minute	>B[T
w:mir	c;U6
w:mise	JA=c
w:miss	e8LE
w:mit	+TX[
w:mm	C?Fi
w:mo	T>GR
w:mobile	GS2V
w:module	=?bE
w:moet	UV[1
w:moira	<K=Z
w:mois	8aZB
w:mon	MFcD
w:monat	a?BE
w:monday	Q0Pa
w:money	pC0A
w:money's	;NHf
w:moneylink	=LMa
w:montant	fAE=
w:month	_a?7
w:month's	S3<a
w:monthly	aU/B
w:more	6Y@[
w:morn	V7AW
w:mortgage	PV(N
w:most	6EV]
w:mot	.l0K
w:mother	@WJZ
w:mother's	8ZDY
w:motion	>A^J
w:motor	-KA_
w:move	,PP^
w:moved	;>Sc
w:mph	KIGa
w:mr	G0Ne
w:mri	JCCe
w:ms	8KAe
w:much	3W]M
w:mulhearne	<<Dk
w:multa	Y==Q
w:mum	U:CT
w:mump	BAFf
w:museum	6JCa
w:muss	^Z4;
w:must	_bR.
w:mustermann	?FHf
w:mv	J@Kb
w:my	UI>R
w:möchten	=S]>
w:möglich	5I_N
w:n'est	[S=C
w:naar	-<fM
w:nach	XXT9
w:nacido	D=Jf
w:nacimiento	CDCb
w:name	>UgC
w:named	UR.T
w:namely	bKI@
w:national	SD@V
w:nationality	B=Ei
w:natural	=a=G
w:nd	H9^P
w:ne	"lNH
w:near	>7Ua
w:nearly	@bJF
w:need	RSa9
w:needn't	5=Ak
w:neft	?HHc
w:neighbour	698q
w:net	T7;S
w:nets	T;?U
w:netto	iCI8
w:neuter	B@^G
w:never	T=<U
w:new	<WCY
w:news	[I=M
w:newsletter	C@]L
w:ni	CEIb
w:niet	"bEV
w:night	AGEc
w:nil	"==~
w:nitrom	JDIb
w:no	AKGa
w:noch	[Z@C
w:nog	4P7_
w:noise	B9Dh
w:nominat	6FGk
w:nominate	NBb<
w:nomination	0;fD
w:non	C<6h
w:none	7a;O
w:noon	AHaK
w:normal	PC@a
w:normally	9;9j
w:northbound	6BDo
w:nos	=5=i
w:nota	E=Df
w:note	>H,j
w:noth	-G>w
w:notic	=c;M
w:notice	8aDS
w:notre	O^>F
w:nous	MSf8
w:nov	@BIh
w:november	CIIb
w:now	[E6T
w:nr	2Z@U
w:nummer	BDGa
w:nur	5S0b
w:nurs	]QD@
w:nurse	6FHb
w:nursery	Va?@
w:nutzungsrecht	@^JF
w:nz	a=GO
w:nächste	;QaD
w:nämlich	a_K8
w:née	C@De
w:o	b8GT
w:o'clock	S98Z
w:oa	DIKa
w:oak	?XHN
w:oakhanger	A<Dh
w:object	D;dD
w:objection	#2}.
w:oblig	UI:V
w:occupancy	GJKa
w:ochoa	Z5FV
w:oct	EEKc
w:oder	f:EB
w:oduya	DAbT
w:oe	CIKb
w:off	KY8R
w:offence	C6@k
w:offer	31Nz
w:offert	V/8]
w:offerte	A@Bd
w:office	U9^M
w:officer	2G]Z
w:offre	8;Bh
w:ogunleye	A;>f
w:ohne	]U1F
w:oil	J=UV
w:old	-W.a
w:oluwaseun	C>Ad
w:om	KX6R
w:one's	29Th
w:ones	J>TT
w:onion	BGFa
w:online	X0YI
w:only	?VYN
w:ons	:5^U
w:onto	8TKa
w:ontvangen	3<@n
w:op	EW<W
w:open	R9LY
w:openstaande	SD@U
w:operat	@KB^
w:operation	U:PT
w:opt	;9g?
w:optician	DaEC
w:optionholder's	?BOd
w:or	bKV4
w:orchard	;C>k
w:order	Q;6a
w:ordinary	0R9b
w:oregon	B@Ga
w:organ	GA?e
w:original	)FRg
w:originally	9JJf
w:orla	^P=B
w:orlando	HZa9
w:ort	BGIc
w:other	cQJ<
w:otherwise	eaU%
w:ou	a;a0
w:ought	>OGa
w:our	M"0{
w:ours	WJ?P
w:outage	E7@j
w:outstand	a+KQ
w:outward	AE9i
w:overdraft	2_DV
w:overdue	a90N
w:overleaf	T=D[
w:overmaken	aF?C
w:overpaid	T7BX
w:overpayment	P>4Z
w:oversea	=JV[
w:overtime	28aa
w:owe	e-4L
w:owed	X22U
w:owes	+7;s
w:owing	_9X@
w:p	CDaN
w:package	Md:>
w:packet	ND8a
w:paga	Y5[?
w:pagar	d??@
w:pagará	W>;Q
w:pago	a46I
w:paid	L90k
w:paiement	aBHB
w:paint	N-Sa
w:painter	88U]
w:pair	<7=o
w:pan	a?<a
w:pancak	GHBb
w:panel	=;9i
w:panto	G<8f
w:paperles	;DMe
w:para	Q@VK
w:parade	>;@g
w:parasite	EFGa
w:parcel	N0L]
w:parish	[F0O
w:park	EGgG
w:part	a;NI
w:parti	M=>c
w:participat	CCCe
w:partir	R<WK
w:partner	N>G[
w:parvenir	WQW;
w:pas	M^.J
w:pass	1v-?
w:passenger	AJFa
w:passport	=CaS
w:password	@S?S
w:past	Vf37
w:pate	HA?e
w:patente	BO@X
w:path	<B[Z
w:patient	MD0a
w:patio	<B^P
w:paul	6BEi
w:paulo	<=YT
w:pawn	aAEF
w:pay	~"-?
w:payable	g%&M
w:payer	lA+G
w:payez	g8:@
w:paying	a;DF
w:payment	o"/M
w:paynow	a<4J
w:payout	4AHl
w:paypoint	gJK:
w:payroll	68Yh
w:pays	G/0g
w:payslip	]>KG
w:payé	8FEk
w:peak	;;Em
w:penalti	_B]5
w:penalty	V0TL
w:pencill	;A2t
w:pend	<SBa
w:penny	bEJE
w:pension	D>U]
w:people	?IXS
w:people's	ACHa
w:per	c44P
w:perform	ADEc
w:period	>]@U
w:periode	B;Hk
w:periodo	Z57S
w:permanent	G>Ff
w:permission	0mP8
w:permit	?uD/
w:permitt	9N6f
w:person	L<aL
w:personal	9@>h
w:pesa	TB>T
w:peter	@YJL
w:pets	9OOg
w:pfizer	@C=e
w:ph	A@Hh
w:phil	4I[X
w:phone's	Ua>E
w:photo	9Z_E
w:photograph	36q=
w:physiotherapy	>VHR
w:piano	T@MT
w:pick	5OR]
w:piece	AGLa
w:pies	BIGb
w:pillow	?L_F
w:pin	H<[Z
w:pink	aHZ8
w:pipe	?AGg
w:pitch	JkA<
w:plac	;>X]
w:plakette	=k?4
w:plan	VnJ/
w:plant	787n
w:plate	:Y;U
w:play	D^3N
w:plaza	O:8a
w:plazo	M;_J
w:pleas	B>Ff
w:please	dJb(
w:pleasure	>FJc
w:pledge	k5:<
w:pls	n:X(
w:plumber	EC@a
w:plus	_V>>
w:pm	::aW
w:pneumococcal	;AaK
w:po	MV:N
w:point	"CLl
w:police	;O^I
w:policy	)pEA
w:poll	;68n
w:pool	*PNZ
w:por	a>QJ
w:port	7E3g
w:portal	66dP
w:portion	a5:[
w:portland	?;Be
w:porto	[8@N
w:portrait	@B=e
w:portugal	Q<D]
w:pos	BCHg
w:position	=UEa
w:possession	9_BJ
w:post	@9Va
w:postal	:aVG
w:poster	>XaF
w:postmark	a71N
w:pot	N@<]
w:potato	SD=Z
w:pound	V:6T
w:pour	>QaG
w:pouvez	>Qb;
w:power	K^0J
w:pp	ANKa
w:pr	=A7p
w:practical	HJHa
w:practice	TO9P
w:practis	EbF@
w:praxi	KDCd
w:pre	4PbK
w:prei	?>9f
w:premis	1m<;
w:premium	cC2J
w:prend	>[@K
w:prepar	C59p
w:prepare	BEDb
w:prepayment	_=EL
w:prescription	<Y>P
w:present	Oi+A
w:presentation	CIb?
w:president	8:;o
w:pressure	<<@j
w:previou	?)E{
w:pric	%)0~
w:price	=I"k
w:primary	ABBh
w:prime	L>JY
w:primer	8FDg
w:principal	S0VT
w:print	?P6^
w:printemp	@A[M
w:prior	W<HT
w:private	7ZAK
w:prize	K06k
w:pro	a;<M
w:probation	E=Gh
w:proceeding	gCC>
w:proces	a?GL
w:process	05?x
w:prochain	A3aI
w:produc	@GMf
w:product	2];M
w:professional	]aB6
w:program	Y@BR
w:project	R>CZ
w:promis	KH.a
w:promise	:f<Q
w:promo	;7Ik
w:promoción	37Cm
w:promotion	@0Do
w:prompt	<FEg
w:promptly	:XUO
w:proof	3Pm6
w:propos	?LCf
w:protect	4k5A
w:protection	Ir>0
w:provid	Q::_
w:provision	bI;C
w:prélevé	nDG1
w:prélevée	dEA?
w:prélèvement	m8B<
w:prévu	E:WV
w:próxima	:Q<[
w:pt	GHJb
w:pta	@DTa
w:pub	AHCd
w:public	aK:J
w:publish	:?=k
w:publisher	<ACd
w:puede	X7j+
w:pumpkin	>^GF
w:pup	<A;f
w:pupil	O;=b
w:puppy	a<CQ
w:purch	CKMa
w:purchas	RE:Z
w:purchase	OG1W
w:purchaser	a=AH
w:pursuant	U^J?
w:put	Q2aL
w:putt	aLK@
w:période	>ZHL
w:póliza	5M<_
w:q	N;6a
w:qty	>FJd
w:qualify	W4?d
w:quarter	Y7.W
w:quarterly	=UCY
w:quay	6>Ag
w:queda	EDEa
w:question	5OS[
w:questionnaire	<>r,
w:questrade	CJLc
w:qui	<YBY
w:quick	XXY:
w:quid	f=1B
w:quimper	C@Cc
w:quiz	:DEf
w:quot	P:?]
w:quotation	47;n
w:quote	43?s
w:r	_16Q
w:rabi	1Oh>
w:race	Q63^
w:raffle	25We
w:rahul	HH?e
w:rail	8INj
w:railcard	CeE>
w:rain	625q
w:rais	);Vq
w:raise	BEIb
w:ramp	FFLa
w:ran	8-Au
w:rata	O<?X
w:rate	L^2K
w:rather	YfF6
w:rating	Z>IL
w:ravi	KA4]
w:rawcliffe	X@@T
w:ray	;aBQ
w:rd	R67Y
w:re	P2Ha
w:read	#9Ym
w:reader	5ZUK
w:reader's	HaIC
w:ready	H"[Y
w:real	^:VB
w:reapply	Bo@1
w:reason	5S_I
w:rebate	B4;h
w:recall	><>f
w:receipt	O#XT
w:receiv	>*Fq
w:receive	AZ9V
w:reception	QC7]
w:recevrez	CJEa
w:recharge	ZbJ4
w:rechnung	X8>T
w:rechnungsbetrag	KE@[
w:rechnungsdatum	7ACk
w:recibido	6AEh
w:recibirá	<FEh
w:recibo	O17_
w:reckon	HN<a
w:recommandée	<i:9
w:reconfirm	Ba<L
w:record	@MG]
w:recover	a@MA
w:recovery	]=>J
w:red	,[SU
w:redeem	@Q2_
w:reduc	Ia?L
w:reducción	dDC=
w:redundancy	?YHP
w:reduziert	<AJc
w:ref	GQ?W
w:reference	J=QY
w:refill	?Q>]
w:refresh	Ag=7
w:refresher	8a:T
w:refund	"41~
w:refundable	BKGa
w:refus	Ud=;
w:refuse	49jB
w:reg	R<:a
w:regatta	NB@[
w:register	0HdQ
w:registration	bU-@
w:registry	U5^C
w:rego	Dd4I
w:regret	LKa7
w:regular	_A;E
w:rehearsal	H5K_
w:reimburse	O3C^
w:reimbursement	7?Aj
w:reiseversicherung	@W>O
w:reject	@BdB
w:reken	U28U
w:releas	K+9e
w:release	L3<a
w:relevé	496o
w:remain	mZ%3
w:remainder	pJ=1
w:remboursement	:=Ak
w:remind	Vp9.
w:reminder	1HQb
w:remise	9W^C
w:remit	k)+K
w:remitt	R@=T
w:remov	<]=W
w:ren	?UEP
w:rendez	N;WO
w:rendre	M5g3
w:renew	<v-9
w:renewal	0n9@
w:renouvellement	>>YP
w:rent	lC=@
w:rental	T_L;
w:reopen	.69r
w:rep	NH]>
w:repair	.L-e
w:repay	^7;N
w:repayment	x(/5
w:replac	.T4d
w:replace	RP6X
w:replacement	ZF:O
w:reply	3%[Z
w:report	7E[]
w:request	K"dQ
w:requir	N_G@
w:require	iY@/
w:requirement	>FHg
w:reserve	=89k
w:residence	B]<J
w:resident	4R5]
w:residential	GCKa
w:resign	cIK?
w:respond	57>k
w:respondent	>MaN
w:rest	s=P0
w:restart	9D?k
w:reste	^:DN
w:restriction	>W@R
w:result	KJ8^
w:resume	O@@^
w:retail	DEIf
w:retainer	KA@Z
w:retest	BRd:
w:retir	A;Ah
w:retirement	>GJd
w:return	&/ma
w:rev	@?@e
w:revenue	a8:P
w:review	0,Vn
w:revis	;?Ge
w:reward	FDJa
w:reçu	.:;v
w:reçue	7Y=U
w:ridgefield	JcE<
w:riding	P@?W
w:rien	2b@L
w:right	[OT@
w:rijbewij	Dl@2
w:ring	Y.NU
w:rink	XF?P
w:rinnovata	BO@X
w:rise	P7?a
w:river	9[XH
w:riverside	@BBa
w:rm	CG;k
w:road	?JF^
w:roast	=;Ah
w:roebuck	JWa?
w:rois	DIFa
w:roll	A>]U
w:roman	8>:k
w:rond	U@AT
w:roofer	YA@P
w:root	JM?d
w:roscommon	KHEa
w:rosslare	KGCb
w:rota	4NO]
w:rotaviru	?AAf
w:round	O0Kb
w:route	E6Hk
w:rover	=S:]
w:row	QL6T
w:rs	c"@Q
w:rsvp	83hE
w:rt	@AGg
w:rue	bGH?
w:rule	IX]<
w:run	GVa@
w:runn	FR@V
w:runs	F]9K
w:règlement	i8>=
w:régler	l-3=
w:régulariser	bEH?
w:résilié	G@F_
w:sa	;SGa
w:sacco	k>E5
w:safe	OO;S
w:safely	F@Dc
w:safety	6c?H
w:said	^6:V
w:sail	8aVH
w:salari	BEMa
w:salary	6,?u
w:saldo	V8:U
w:sale	9"3~
w:salt	9<[a
w:same	Y6GT
w:sampl	B@;d
w:sample	=;Ya
w:san	9Na?
w:santé	M5aW
w:sat	@EaH
w:saturday	V4VM
w:sausag	AGId
w:save	//9y
w:saver	6eAB
w:saving	LL6X
w:saw	6VBW
w:say	QTa:
w:saying	5DHl
w:scade	Da@A
w:scadenza	PX>H
w:scaffold	2;9p
w:scan	/+Ze
w:schedul	c13H
w:schedule	*4cc
w:scheme	5U6d
w:school	?TXM
w:school's	T;@V
w:schriftlich	<Nb;
w:schrijven	f;AE
w:schwab	>OOb
w:score	C:_U
w:scout	GN6]
w:scrap	S7BX
w:screen	:FW^
w:scrutineer	9;i<
w:se	JR@S
w:seal	58Kg
w:search	A<Dg
w:seat	o6a3
w:seattle	?FHe
w:seawell	BBFa
w:second	u%"=
w:secondaire	GaLA
w:secretary	THa>
w:section	:VTQ
w:secure	:GEg
w:security	BaPF
w:see	ZC.W
w:seed	G>.i
w:seen	L2Ce
w:segundo	aHGA
w:seguro	HO4]
w:sein	dV:4
w:seine	H_I@
w:seit	63=q
w:seizure	H=Nd
w:selbst	P;ZS
w:selbstbeteiligung	9LNg
w:self	W9=_
w:sell	5W5c
w:seller	B;9f
w:semester	O>ZM
w:send	E9fM
w:sender	C?VZ
w:senior	XR9L
w:sense	CVa?
w:sent	+"Yv
w:separate	7ZCW
w:september	<ZPK
w:sera	VM"T
w:seri	CGIb
w:serial	>_?D
w:seront	X9PK
w:serv	)XKa
w:servic	,PFa
w:service	2YGY
w:será	7S>W
w:set	W?,Z
w:settl	F,%q
w:settle	~&"-
w:settlement	h/8@
w:seven	V<BW
w:sewer	UR:N
w:sex	GCJb
w:sf	=MOc
w:sg	M@La
w:sgd	a9@E
w:shall	Q[:K
w:shar	K,bM
w:share	XB,S
w:sharma	GH?f
w:sharp	E?<i
w:she	NaIH
w:she'd	XX@C
w:shed	0gGS
w:sheet	9:fR
w:shelf	4IcH
w:shelter	Ea@P
w:shelv	69Ek
w:shift	HL:a
w:ship	S4=U
w:shipper	^@8I
w:sho	FGFa
w:shoe	:B]S
w:shop	OW2R
w:shopp	S:<Z
w:short	.QY[
w:should	O8VV
w:shout	=I_K
w:show	J8>i
w:shower	?PBV
w:shown	@24r
w:showroom	G>Lf
w:shut	NT>O
w:si	O_c+
w:sich	?]Z?
w:sick	9YN^
w:siddiqui	FHJa
w:side	H02l
w:sie	LXZ9
w:sig	@DGe
w:sign	;MhH
w:signature	*=Xh
w:signé	;BaN
w:silver	0Y8T
w:sim	7^AN
w:simply	F=W^
w:sin	_@:F
w:since	(PAi
w:sind	[5UI
w:sing	;BAi
w:singapore	14^L
w:single	P@<X
w:sink	=^IH
w:sister	9:?m
w:sit	o00I
w:site	>d3E
w:sits	XC6X
w:situation	aAJC
w:six	?D]U
w:sixty	3JJg
w:skin	BDJa
w:skip	IZ1Y
w:skonto	iEH7
w:slat	AALe
w:slip	SQl-
w:slipp	^?LG
w:slot	9.Tf
w:small	P6Aa
w:smt	K@Mc
w:snow	N<C]
w:snowdrop	=GId
w:social	L=B^
w:society	[?BN
w:sofa	J2TZ
w:sofern	OV@Q
w:software	BDIb
w:soit	q0Q.
w:solar	>;Hf
w:sold	8%Mr
w:solde	S@ET
w:solicitor	[46X
w:solicitor's	bFFA
w:solo	@?N^
w:solution	C;Lg
w:some	5CGh
w:somebody	JG@a
w:someone	;TXN
w:someth	1YSU
w:somit	LcA?
w:somme	^3.M
w:son	7e?G
w:sonntag	=<YR
w:sont	B@@e
w:soon	2N@[
w:sooner	2GOc
w:sorry	ZG,S
w:sort	[J+R
w:souhaitez	5n:3
w:soup	@E^G
w:sous	Y[H>
w:souscrit	D?He
w:south	^A?I
w:southbound	:JFj
w:space	;OYS
w:spare	3RG^
w:speak	Ma?M
w:special	A2>p
w:specimen	=>?c
w:speed	K0Bj
w:spell	;=Ya
w:spend	#eEP
w:spent	N_5A
w:splash	=<?h
w:sponsor	D:Wa
w:spot	YY=H
w:spouse	GFEa
w:spread	Z=HL
w:spring	P8.a
w:spätesten	SZ?F
w:square	R;:W
w:sr	T7Da
w:sri	@AIa
w:st	W<JQ
w:staat	7?=l
w:staff	F8Ef
w:stage	f?C=
w:stair	=:aO
w:stairlift	>UCT
w:stairwell	PM?S
w:stall	<Q;Z
w:standard	7^@P
w:star	9HHg
w:start	L5Ic
w:stat	8ZZF
w:state	:[9Y
w:statement	/+Mz
w:station	7EPa
w:statt	4=<n
w:statu	0e2K
w:stay	GW:R
w:steigt	IDAa
w:step	T9YH
w:sticker	7h2D
w:stitch	6:=l
w:stock	3/4w
w:stood	=B^U
w:stop	GkX1
w:stopp	,P_a
w:storage	?kO9
w:storey	K@Lb
w:storniert	;@Bg
w:straight	R:9a
w:straße	DCDa
w:street	"5Lu
w:stretch	KV@Q
w:strictly	gIJ9
w:strike	/1Ay
w:string	4]BL
w:struck	QD?T
w:stub	^MR9
w:student	5OGa
w:studi	DEIa
w:studio	RT2O
w:study	GfF;
w:su	?iOD
w:sua	BO@X
w:subject	FK?]
w:submission	>9k6
w:submit	:;dO
w:submitt	=3aS
w:subs	^Y7B
w:subscription	Ht-5
w:subsidy	3D]d
w:subtotal	?KNc
w:such	?2@o
w:suffer	NALa
w:suit	jFK9
w:suite	7@El
w:sum	z'"8
w:summary	39Fr
w:summer	D3a[
w:summon	S9YL
w:sums	B@]P
w:sun	20_P
w:sunday	[#PV
w:sunset	>@Me
w:suo	8N?]
w:supper	46Nl
w:suppli	=eBD
w:supplier	G>8b
w:supply	?06y
w:support	H^7J
w:sur	Z?d;
w:surcharge	a:<G
w:sure	nA48
w:surgery	S4.f
w:surplu	M=AZ
w:survey	?4cZ
w:surveyor	H;Ge
w:surybk	:EKg
w:suspend	ZD=L
w:swap	?TSS
w:sweep	;FAf
w:sweet	@LDa
w:swim	DR>U
w:swimm	?S<Y
w:switch	"aTM
w:syndicate	KJ@X
w:system	S;VL
w:séjour	@Z@M
w:t	;K5a
w:ta	QaD@
w:tab	^7=K
w:table	E6WW
w:tablet	/RaM
w:tabs	R[?D
w:tag	Ga@I
w:tagen	X?EO
w:taken	K7Ed
w:taking	k4W7
w:talk	EY:V
w:tan	?CBc
w:tank	X/e<
w:tap	XE<V
w:tarde	WaD:
w:tariff	6b8H
w:tarjeta	PkA.
w:tarn	5=^N
w:tast	7=>n
w:taste	?CBd
w:tate	LIDa
w:tax	ZK8N
w:taxe	GE>_
w:taxed	M:Ed
w:taxi	JY9P
w:taxpayer	FDGb
w:tb	>TIY
w:te	X@CS
w:tea	J4Oa
w:teacher	1H_N
w:tear	:C]a
w:technician	8<?j
w:technique	>]>I
w:tee	D>Jd
w:telephone	C6:c
w:television	adL5
w:tell	"Xp@
w:telly	AKLa
w:temporary	0c8K
w:ten	KK/^
w:tenancy	9i=C
w:tenant's	;Y<T
w:tenth	e8=A
w:term	NaFC
w:terme	IaI?
w:termin	M51e
w:termina	OT:O
w:terminal	XOb8
w:terminat	,m3=
w:terminate	1eQD
w:termination	M>Ia
w:termine	>Z@N
w:terrace	9:VU
w:terug	1>^Y
w:test	#OPa
w:tetanu	FR?Z
w:text	7WQS
w:than	XRS>
w:thank	B%2x
w:that	OkF;
w:that's	kQA2
w:the	X@IV
w:theatre	3Z=S
w:their	R*UW
w:then	UdL6
w:there'll	<[GO
w:there's	9>Lj
w:therm	@DGg
w:these	U]=B
w:they	;a];
w:they'll	2]_<
w:they're	YTV=
w:thing	DJbJ
w:think	(It?
w:third	q*O6
w:those	pMM3
w:thousand	1RG]
w:three	TB4[
w:through	C[0U
w:throw	;D?i
w:thru	.a1Q
w:thu	7?fG
w:thur	H3/f
w:tick	S>a>
w:ticket	8VHY
w:tidy	R=XN
w:tie	;@YU
w:tiendra	IDHa
w:tiene	KS;P
w:tier	=L>a
w:tijd	Ac@B
w:til	;]PQ
w:timer	:BFf
w:timesheet	=C]M
w:timetable	50:t
w:tin	eBT7
w:tine	KGIa
w:titl	BCCg
w:title	E4aR
w:titre	;T<V
w:tod	C>Mg
w:today	PA/^
w:together	Wa9E
w:told	:3Ap
w:tomorrow	]=<S
w:took	IU4U
w:tooth	@PGX
w:top	aL)M
w:topical	EFGa
w:topp	4@Hk
w:tot	7HEa
w:total	U@7Y
w:touch	2M<b
w:tour	J53i
w:tourist	K^I=
w:tournoi	C8>f
w:tout	36^S
w:toute	<E6d
w:towel	BI>b
w:town	G44m
w:toy	R=TP
w:tractor	^:JH
w:trade	<_6P
w:train	.N+i
w:tram	9LE^
w:tran	PK;S
w:tranche	f9G=
w:transaction	F6:f
w:transfer	TI+Y
w:transferr	E?Da
w:travaux	BDDc
w:travel	4aVM
w:travell	T>9c
w:treasurer	fM/@
w:treat	==Qb
w:treatment	7QaL
w:tree	4>X]
w:trent	:OOf
w:trial	OW5K
w:tribunal	=A:g
w:tried	>KMd
w:trout	MC@_
w:truck	=O:a
w:trust	G]2R
w:truste	P?[G
w:try	b6:H
w:tt	Le86
w:tu	Es7,
w:tue	5:aM
w:tues	c9Y?
w:tuesday	E=_O
w:tuition	X@:T
w:tuo	<[8N
w:turn	TK)Y
w:turnhalle	=<XT
w:tussen	5>[Q
w:tv	@F>b
w:twelfth	a[C4
w:twelve	0X;Z
w:twenty	JN;Y
w:twice	9KLf
w:two	=SYQ
w:tx	O?HV
w:txt	^H:I
w:type	25?v
w:typed	DD?h
w:tyre	?L@a
w:u	ZG@O
w:uhr	H#Mb
w:uiterlijk	a@U8
w:uiterste	T=AP
w:uk	?MJb
w:un	Fa3G
w:una	?K?f
w:uncle	<?aU
w:und	]G(U
w:under	NZ&Q
w:understand	DKJa
w:undertaker	P=C]
w:une	:7X]
w:unfit	NAMa
w:union	QH@U
w:university	KaAD
w:unles	s{""
w:unpaid	j+4C
w:unser	CW<V
w:unsere	P;Db
w:unserer	<aLK
w:unten	aLT=
w:unter	SDZ=
w:unterricht	]?CH
w:until	>^FN
w:unus	7Z]P
w:updat	7RBa
w:update	K@VS
w:upgrade	>;@g
w:upi	O:=]
w:upkeep	P78X
w:upload	/4u>
w:upon	d^;4
w:upper	?A@b
w:upstair	799n
w:upto	ca:4
w:ur	@jBA
w:usa	aEW;
w:usage	A<Dj
w:usd	YN>M
w:used	1i&T
w:usted	]K3L
w:usual	TO9O
w:usually	BF@b
w:utc	:OAa
w:utrecht	@<@f
w:uur	2=YT
w:uw	HcI@
w:v	M@LY
w:va	6JYP
w:vacacion	9<7g
w:vacat	0l8>
w:vacate	AcO7
w:vaccination	3Q_J
w:vaccine	7>Cq
w:vaisselle	AM>[
w:valable	7W7W
w:vale	J@TQ
w:valentine's	DEBa
w:valid	'c4P
w:validity	2oF4
w:validité	<f<=
w:valley	<=Ci
w:valuation	35aX
w:value	5;Wd
w:van's	=aHK
w:vanish	>l74
w:variable	<jL9
w:vat	J<>b
w:vence	Vl:-
w:vencimiento	[aC<
w:vente	AEFe
w:verfällt	=h8<
w:verifi	F@Gc
w:verification	F@Gg
w:verliert	H_I@
w:verloopt	8a9F
w:verlängert	3^1T
w:vers	8=T[
w:versement	S?8W
w:verser	lAE4
w:versicherungsschutz	VK@R
w:version	=DGb
w:versé	-:>v
w:vertrag	5a<G
w:very	S4a>
w:verzoeken	dID<
w:vest	;?Lj
w:vet	=QH[
w:vi	<:?n
w:via	^;@R
w:view	@>5i
w:vigor	:L=a
w:villa	CHKa
w:village	4[RL
w:virement	0;<s
w:visa	ED0f
w:visit	2IJc
w:visita	94_K
w:visitor's	a9EJ
w:vivienda	=aJK
w:vj	GBHc
w:vk	:EKg
w:void	+cIS
w:volgende	29eA
w:vollständig	CABe
w:vom	0@Em
w:von	Y<ES
w:voor	Q2_M
w:vor	M47d
w:voraussichtlich	6]CP
w:vos	R,YM
w:vote	27pJ
w:voting	X@;V
w:votre	KkB<
w:voucher	4CGh
w:voyage	<WHT
w:válida	4Y9R
w:vóór	=Yg4
w:w	ESaB
w:wage	Y/IR
w:walk	5X[P
w:wallet	]L>H
w:want	lIS/
w:war	M<BZ
w:ward	77<p
w:warden	HeH>
w:warehouse	BHFc
w:warm	JGa?
w:warn	HGJa
w:warranty	<i/E
w:was	":;~
w:wash	=S:_
w:washington	7cFB
w:wasn't	9DEm
w:waste	CV:V
w:watch	7Q6_
w:water	aR(H
w:wattle	AHGe
w:wave	CbBD
w:way	N@I^
w:we	R:Ba
w:we'd	eMG>
w:we'll	a*ER
w:we're	a7NK
w:weather	/M4f
w:web	AG@c
w:website	HiC4
w:wed	PAj5
w:wedd	J=K[
w:wednesday	K1S]
w:weds	S>_C
w:weekend	1)2y
w:weekly	2YAW
w:wegen	>?Ae
w:weight	9@>m
w:weiter	?GKb
w:welcome	;"Tl
w:well	DH2d
w:wellnes	JIDa
w:wenn	gW9.
w:went	/6>x
w:wer	I7]L
w:werden	:;Xa
w:were	135~
w:wet	=M;^
w:weten	=Ae?
w:what's	YSQ;
w:whatever	8Se4
w:wheelchair	[9K[
w:when	nQ.;
w:whenever	T88b
w:where	:aSH
w:whereof	;EBi
w:whether	I0dO
w:which	ZRW9
w:whichever	4H3l
w:while	DJ6b
w:white	7>a_
w:whitlock	ABJe
w:whole	_O2I
w:whose	p:=2
w:why	7@T_
w:wi	@KF[
w:widerspruch	D@aB
w:wie	OX5N
w:wieder	X8AR
w:wife	N@=[
w:wij	Y'WK
w:wildlife	BAl5
w:will	Ha?Q
w:win	68@s
w:wind	:X?O
w:window	a@'N
w:windscreen	Me6<
w:winner	7BEi
w:winter	Y@.T
w:wiped	2e=H
w:wir	SI>S
w:wird	F9Hb
w:wish	L[]9
w:withdraw	>Za=
w:withdrawal	[<EL
w:withdrawn	BY;W
w:withheld	aHHB
w:withhold	JW:W
w:within	J)YZ
w:without	P>aM
w:witnes	3AZ]
w:woche	b@>@
w:wochen	b]:1
w:wohnung	4aBN
w:won	=@Fh
w:won't	:e0U
w:wordt	JS/V
w:work	*U4j
w:worker	;TDY
w:workshop	U=Aa
w:world	=NUR
w:worm	D<YR
w:worth	GY5T
w:would	gECA
w:wrist	?YXH
w:writ	,QaI
w:write	"UcO
w:written	?N;a
w:wrong	,<jR
w:wrote	,I:n
w:wurde	72As
w:wurden	@FBe
w:x	5A?o
w:xx	RD?V
w:y	E@PZ
w:yard	?N<^
w:year	LfB@
w:yellow	@Mg8
w:yet	eYO6
w:yo	NK<U
w:york	aG8T
w:you	BcGN
w:you'll	,mBW
w:you're	NY[>
w:your	FwD:
w:yourself	Z9[=
w:yr	aNV;
w:z	@J@c
w:zahlbar	e*)I
w:zahlen	b41Q
w:zahlung	c/8K
w:zahlungsziel	fCB9
w:zapato	AHb@
w:zaterdag	AE?e
w:zazzl	BAGd
w:zeitraum	L7Ea
w:zero	cR:?
w:ziehen	k?@6
w:zijn	VKY<
w:zinsen	;B?i
w:zone	>a3T
w:zu	_%.T
w:zur	55Sf
w:zurück	.7lB
w:zwei	f@7H
w:{x}	B3Cz
w:£	l70O
w:ª	V@AQ
w:à	_OU;
w:è	A7=j
w:échéance	UO7M
w:établie	@>Fe
w:était	78Cl
w:été	+/:|
w:être	M@AY
w:über	-M=j
w:überweisen	X4,X
w:überweisung	[41T
w:überwiesen	7CKi
w:€	n0(J
w:₹	W>CO
w:⏎	_M-L`,
};
export const LETTER_TABLE: LearntTable = {
  scale: 0.05179,
  lines: `!	.<SSsI
! !	QHOQg"
! $	f;O6U4
! .	YLV>=I
! a	B>a?UL
! deinen	>=GYIY
! if	?M??9h
! it's	KXaB@7
! our	>=@?g=
! thank	_G?NFG
! the	_JLS?<
! to	dM<@<E
! tu	YKB5;Z
! valid	E<a@V9
! we	PP,+[Y
! x	KG@AA^
! you're	@aFBAQ
! your	TWKZ<3
! £	Y;SLI9
! €	]?UBC>
! ⏎	0FWEsA
$	~"aRa"
$ $	hQN:I=
$ %	RZRRJ>
$ .	qB;GR,
$ after	Q=>EaN
$ and	cQY22-
$ annual	FLF[T?
$ appli	XaHCK?
$ at	g?:>R4
$ before	^NA8T:
$ beginn	a<@:KQ
$ by	^2>VT2
$ cash	GC=a:V
$ come	i77I@7
$ cr	GGU[K;
$ day	bJDP=<
$ deposit	G?eJ?<
$ down	kA98I>
$ due	>QXa=7
$ each	XAE2c(
$ feb	XZEED<
$ fee	dB?KE?
$ for	a:ZOAB
$ from	^<RR>8
$ gets	m@>6A<
$ gst	RPCVJ@
$ has	V/*f_/
$ if	_FJ?JT
$ in	W%K.bS
$ interest	PG]CM>
$ is	k)a"9F
$ january	l=:=B4
$ late	EJIFaR
$ left	8?MaHY
$ million	=?WEYV
$ month	8d@a@5
$ now	ZEF;[=
$ of	a=O9MD
$ off	2-=8t4
$ on	U+NeI"
$ paid	US/T<L
$ payable	]C_7D9
$ per	MX.NSK
$ plus	h8T7>9
$ receiv	PL=PLY
$ that	ZA@YM?
$ this	K@VFY>
$ to	]+@^(Z
$ usd	@cNBOI
$ was	TJ3Qa1
$ which	BEc<Y9
$ will	TGf>31
$ with	SB^FI@
$ you	7JUcLH
$ ⏎	r4]JG*
%	>9DA~1
% $	P^J3?P
% .	<bFQ^7
% and	Wi8==3
% apr	8=D?_W
% auf	=-6>o6
% gst	HLMaM@
% less	@>B?g=
% of	]ISW=,
% off	)01,~"
% on	S;<<e;
% p	Hk:7A;
% penalty	kEA:FA
% per	^<TDCJ
% skonto	eFAC@E
% to	@@FFaN
% vat	=M[TGO
% £	NJR=HY
% €	>?GQ=g
% ⏎	>CE]aM
. $	d@OGT4
. %	GGS>YP
. .	XUK>LK
. :	=GCMAf
. ab	0LSW?[
. abernathy	NP>RDT
. accru	dGI?JF
. achebe	AKY[M?
. add	dCFDH@
. after	TcRCI-
. all	BHTaY7
. allow	@FaBGI
. already	X>HCaA
. also	aJMKMA
. am	Te<BH<
. amount	FVZTK>
. an	VON==W
. and	=XXQa8
. any	9N5]<]
. anyth	:dJGGH
. april	*K439n
. as	cY8GP4
. auf	aE8<GS
. august	=:AaEZ
. auto	GfIAE:
. autopay	HCHaIE
. b	O>Y:C[
. balance	2WBjD8
. bank	^DRBI>
. because	U9:aFR
. before	LH>FZR
. bei	Q?EAG_
. bis	cL=XD5
. bitte	I4&OdU
. book	=[:;aR
. both	[I@LLU
. box	M<]LJU
. brandt	HaK9?M
. bring	Z-RJ>[
. by	dN4X8=
. call	Df:8X9
. can	ZJ-;=Y
. cash	f<:7[2
. castellano	E_PDG=
. check	Y6P2@]
. chequ	aFGFGO
. claim	>DcJJ>
. collect	:>NZFZ
. com	GKMcK@
. come	>4LS.l
. could	s0397F
. credit	ABN]X=
. customer	TF<8Hc
. cut	dECBBA
. daarna	J_U?B5
. damit	?]?YG:
. danach	ZcB2N-
. das	;]OW;J
. date	V:OPGT
. de	6K0]9a
. deadline	UA=NT@
. december	a;U?T9
. der	H1KV=d
. deshkar	Q<a>G;
. dezember	SJa"GA
. dial	8Q]<5T
. die	/RUaN5
. diese	QUSDF>
. dlamini	_@K=LJ
. do	9eBJW9
. don't	1X^J6Y
. draw	ADWH^@
. due	dFBLH6
. e	bW;8@H
. early	QZAIU@
. eine	=a=YI=
. either	6ZHJFa
. el	XN0U7Q
. ends	BDHEd9
. enjoy	<=>dKV
. er	>OBADa
. es	=P>cK:
. f	YbGLK9
. failure	9MBEcF
. fast	EALEEb
. februar	GCM8^R
. fees	X@CaJ;
. feldman	YDF?IX
. fenn	D]KG@K
. ferreira	BO?[GK
. fill	P?=EEc
. form	GaHJNE
. free	F7D_[C
. from	LZ3I.a
. für	S^K@H=
. get	VF:8TY
. give	4VAf94
. go	JAEZ@X
. god	;CBFdF
. good	<?PaT>
. gracia	J9@cA>
. half	gS87D:
. hand	NW:DFV
. happy	9F]Q<S
. have	NT9@<^
. he	U;YOY.
. he'll	7=@YEa
. her	VA>GJ]
. here's	f>N1U;
. het	T[;=EJ
. his	/Y9R?b
. i	VO5RTC
. i'd	dKAEC>
. i'll	H<a9<X
. i'm	FIl98-
. i've	9PLa7U
. ich	UBXKJ=
. if	Ih6I7W
. ihr	JSERX?
. ihre	HDT_F7
. il	ED72?j
. interest	[PS:@7
. iqbal	>bHUI9
. is	c;RBD<
. it	?ZC/,l
. it'll	S4_J2P
. it's	VX5ALN
. jalan	KMNhN9
. jan	LE;[P>
. januar	N(ID^X
. je	?LYb9.
. juli	;aO<GK
. juni	HW>NXF
. k	QV>AKS
. keep	A?3Naa
. kindly	fW67?;
. kowalchuk	QJSZI0
. kowalczyk	MSW8?P
. kulkarni	=FWQMY
. la	EK)^<Z
. landlord	<X^DLD
. last	TA5NTU
. late	aBC@DN
. le	X3MT?T
. leave	E:X=9a
. les	8P=[GV
. let	:AG0Qi
. lindqvist	[O=XE:
. look	JNc:I:
. m	P=PN@[
. mahnung	g?C:E@
. mai	1=9Sa[
. mail	a]@8D:
. make	g^73;.
. many	I^HGU<
. med	aW?IE@
. member	WTF<FP
. merci	T<7a=1
. merry	AG:fD=
. miss	]WN5;I
. mr	T<>@Ea
. mrs	^;ZM>4
. mulhearne	NPTT>5
. my	?h3BX>
. märz	G[E/PS
. n	PDHaJ=
. name	?DKILe
. need	aEEEAN
. new	BJ7gX-
. next	>5*s4C
. no	8K%nNS
. nobody	<WCdF@
. non	6R<d>=
. not	CWU5TH
. noth	'IQkCG
. nous	XU<7DQ
. november	UIWHQ9
. number	aRP=B3
. ochoa	[8A=B]
. of	Y1MPCT
. og	O=Z>FP
. on	Ik'PD@
. once	@Y>YEF
. one	=-7OjK
. only	:>Y@UY
. op	:_AXCH
. or	]FA?TH
. order	Aa:;_5
. other	Z>HJIa
. otherwise	c9FHHQ
. our	XJ*Ib<
. p	EV]1DP
. paid	CaBUE>
. para	BeCCG:
. passé	Q_GBF=
. pay	r),*a%
. pensez	CaICG=
. per	]@Y>A;
. pick	:aVBN;
. please	?R0QDh
. pls	dQ=9D<
. pour	@bD;AO
. pric	GBMLaD
. pringle	PGBVa8
. r	d7TR@6
. rate	cF@CHB
. receipt	<H@eMC
. receiv	ADS>L_
. registration	MZHDY=
. renew	1z?/-*
. renewal	FbKDIA
. rent	MTH8IY
. reply	7KA<^]
. return	VD:CDc
. ring	FZL7PQ
. rs	bR2T=0
. s	UNOZF7
. same	PAR3Ea
. sans	dQ;)O3
. security	=Y=_I<
. see	83<dQX
. send	5<=?d]
. september	AJB@Ka
. shall	BQe<F9
. she	<[@ZGN
. she's	RC?]EB
. should	acC<A-
. show	[e@9J5
. si	JW=9=U
. sie	+3_a8W
. since	9MP]FN
. so	a/,QF[
. somebody	>DB[EZ
. sorry	87[Z4]
. st	[RL=MN
. standard	HaKMMC
. stay	>f?CC?
. stock	Q8RGTR
. student	LW>DHW
. sunday	;YC?WP
. ta	SV>W@7
. take	MCTX>N
. te	;C]RDY
. tell	?F4PLa
. term	<VJEXT
. text	D^9<]7
. thank	>(@b,c
. that	@eMD^,
. that's	TA=_SD
. then	>bHAEQ
. there's	,YY]DB
. they	WKR65S
. they're	YYDF>B
. this	9YPXIO
. thoma	<CHaKS
. those	ea89?/
. threlkeld	[S<EZ:
. ticket	N?;Z?V
. to	_Y*%OR
. together	aKHKKD
. total	P>WSF9
. travel	B^FHT>
. treasurer	[K9Z;6
. u	K6/g?S
. under	ZIMRA;
. unles	^U?EH@
. unpaid	kF:;A:
. unser	A7B]^@
. until	AUHEa>
. update	N>A;cA
. use	Cn//CB
. uw	Z:<THW
. v	K7<a>N
. van	5:c?JZ
. vat	OA6JSW
. verhoeven	PD[@DB
. visit	Hb?[@5
. vom	VB@YH?
. votre	<N7]=V
. vous	?B>fE;
. vroom	]UE>C<
. we	^KMW9@
. we'd	Oa;?=Q
. we'll	5)aXIb
. we're	?4VU+b
. we've	Z=4bU>
. wear	V7?B7b
. well	2QcM?K
. wenn	]V=:J:
. what's	Y[IED=
. wij	UBY);[
. will	Y@ZGEA
. wilt	9XC??[
. wir	b:IFR7
. with	cFCBFE
. without	Cd<<@Q
. worth	FYEFW<
. would	gP9?A;
. year	@NKDM_
. you	9ADk.c
. you'll	0Ac^6I
. you're	<^NT<J
. you've	HcT:EB
. your	3TPqC9
. £	Y,Kf5;
. €	NHY+]<
. ⏎	a<RDF_
:	YKIH7b
: $	UDYe'0
: %	C69>iP
: .	A-U*Np
: :	7:@]Dm
: a	DJCFIe
: all	9FUQC]
: am	IE2]AZ
: an	A]FWX8
: and	==[HGW
: approv	BRa?=B
: april	<=_P8U
: ask	bMHDOA
: at	=GHHIb
: august	BUA?K[
: auto	E?JLMc
: between	?HPEIa
: biscuit	cZD?I6
: c	@VF;Le
: cancell	<FBeKD
: car	?FF[HU
: cash	BLNCNa
: cashier	JNOaOD
: check	I?XWLI
: chf	JWUF@G
: claim	G^aCO;
: customer	NAJaI<
: d	Dd8T>C
: date	>aECIV
: days	aRK:>C
: de	a4?OEP
: dear	JW>aF;
: dec	a8L:4T
: december	JIY@VF
: del	ODb;@3
: dr	06SLDi
: e	SFH@La
: en	FBJHLa
: er	>bKGLB
: es	OC<7Je
: eur	J2:QGf
: euro	aZF:82
: expiry	NaNOO@
: f	8JBSG]
: familie	UEU<GA
: feb	W:0BVY
: february	G0cMDY
: flat	?QYKKR
: free	H7?AcH
: from	8aI=EY
: full	HY9@DW
: gb	ZVB@H=
: h	F:NYFZ
: health	HaL]N6
: hi	aKN99M
: honda	a@ICMS
: hr	?>aGIN
: hrs	IPH<D]
: i	Q=GYHU
: if	M?G^HF
: invoice	T@B]BA
: it	2?aK]H
: j	PRNQ@H
: jan	WSQLM:
: januari	K;QP]4
: january	>MWM?a
: jun	?IH=Le
: june	=DAXJb
: kitchen	I[[AC=
: ksh	ZH@XF:
: kwh	S>B;L[
: l	^F=BET
: m	KX7P?N
: main	^UNJN>
: male	L?NMNc
: mar	:ECJaX
: march	DK/W#d
: margaret	R]IDH>
: may	OE9K?a
: miss	XY@EKH
: month	IVQ?GU
: mr	IXMA7W
: mrs	Z7HTTO
: ms	M[8RBJ
: mulhearne	V>TGHR
: must	YXMHI@
: nil	3TTaFC
: no	IKX<:Z
: none	/C7bNZ
: noreen	JZ?YE@
: not	eRH=K?
: nov	8AKXJY
: november	:OU^IG
: o	JRNaNB
: oct	Y_>IB>
: october	D9UKJb
: of	BaKDHF
: off	FaLDDQ
: on	VO><@W
: one	IIMU]>
: order	BFLGIa
: owner	GBW[@I
: p	6YABC[
: paid	;E>cKM
: passport	ALE<Lb
: payment	hD=5EG
: personal	XXCNM@
: pm	BJ:d3T
: post	<EBGZZ
: r	VGQT2A
: re	>CQfI9
: receipt	?DHgN<
: refund	;C^DLU
: remedio	MV@;CW
: rent	UHBaJ?
: rm	D[MaM8
: rosalind	<b]@J6
: rs	UW_Q<%
: s	a@:KAT
: see	fO<CF?
: shri	V=GUNS
: sipho	a:GGLV
: statement	4IE]Lc
: su	Z<@Da>
: t	BaRTCC
: tan	[LQ?KM
: ten	DADaJM
: th	_]A>F;
: the	aTG9<L
: tidwell	ZMWCL;
: to	ZI[2DL
: total	TWNXO?
: tuesday	Z>CE:Z
: uhr	W9339e
: user	LNNCOa
: utc	;]H?DY
: visa	W@EaI>
: votre	:=9;aW
: warehouse	?WUADQ
: wash	H]D[A4
: we	QPH:VP
: whitsun	PGUUM>
: with	IABADa
: x	_7>9?V
: your	RlD>N)
: £	h"_U.2
: €	b"hV"2
: ⏎	GTBK6l
;	ZaAQ-J
; after	S[SGF;
; and	HDOOOa
; from	XaFCE?
; if	QdEHJ7
; it	AEiAB9
; otherwise	aU@GE:
; the	WWIa<'
; we	BKGFHa
; you	KMXRG?
; ⏎	@CRUK[
?	pD&"hL
? %	@FIJaD
? ?	aEJLKD
? a	H@VJJa
? ask	fJECF?
? call	X1R0JZ
? cancel	cO?=67
? i've	bGFFHD
? it	X@EECa
? let	5a?EDV
? no	FW>Y]2
? reply	WM>aI8
? ring	P^BE@F
? switch	L[B@<T
? tell	I;CI@g
? thank	gHI<EA
? the	aSA>R8
? then	L=D_?O
? we	^6B;^>
? we'll	W[F=J=
? we've	6c9?QT
? yes	5WEEZO
? you	aO@:CM
? your	BeHJ@?
? ⏎	E68&~J
a	DRAHaU
a $	a-UZM,
a %	fAL<W4
a .	Ad:K3U
a :	O<A9Ai
a a	GSLfMA
a balance	fL>GK@
a battery	@YILX@
a bill	*@VWL_
a bit	@SW:?a
a book	:OC][;
a box	@aHGVE
a brandt	aJBFKI
a busines	=Jb@GD
a c	VFWP5G
a call	Yb==<2
a car	UTY8C:
a card	b8519a
a case	8:ABk<
a certificate	C@FFHf
a chara	RaN?C2
a check	TFj5K%
a cheque	WEh07+
a claim	3k7R;B
a close	LgCJD8
a collection	gGBCK>
a computer	=XHaJ@
a copy	KT^@EB
a court	aHDFME
a courtesy	9H>YYT
a credit	8[ZaC-
a current	>iIEH7
a day	PNY.MM
a debt	hADBI<
a deposit	a:AD@S
a different	WW=AEP
a direct	QE>^H<
a doctor	?P[JKP
a ee	H=KaLU
a es	PXNYN?
a few	SI:UNR
a fine	QPF>YH
a finger	[7CaF7
a first	@E^CDU
a flight	=DBAaY
a form	<LYJJZ
a fortnight	_U387N
a free	HQ4Na0
a fresh	6g8G@Q
a friend	;EBa]9
a further	a^<9F:
a gap	VULIH?
a gift	<JAZ@Y
a good	aCCA9W
a half	@TF@c;
a head	fI5OR*
a house	h>EG;>
a iss	KfMLM9
a jalan	LNNbO@
a las	GKT87[
a late	XWDPF>
a licence	NaLBF?
a list	FG>LLa
a little	5HR=dN
a look	/a<ZQH
a m	ET2FHb
a man	WDEHV@
a medical	:]E[DA
a member	H@NUEY
a month	>_AUV9
a name	:AIIYa
a new	<o9<@M
a one	JUSXG=
a paid	LLE_B=
a partir	4SUVY7
a payment	a<:LAR
a penalty	caA2:3
a personal	aF??HK
a photo	KG?CBb
a place	i58=5Q
a plan	KYEGV>
a pleasure	DG>WIa
a prepayment	h=EB>>
a public	TaIIJ<
a quarter	K?GY[C
a quick	<gCQ>:
a quiet	^DFGW<
a r	O=Z<FW
a refund	3D1daP
a register	W>HGK]
a renewal	>NE=La
a request	3LEYM^
a return	[<Y?I;
a review	]YH;CB
a saving	G?IJ_M
a second	UEJ8]I
a security	CaKKJ@
a short	<LZEBX
a sign	Z>ED>Z
a single	bUA<L@
a slot	BCHALa
a small	gS6:G<
a statement	=FYJKY
a student	a>HFKZ
a summon	bHJAKC
a table	PBC>VV
a tenner	H<AV_9
a thing	;BSYIS
a van	R=@U?W
a very	LDH^D?
a vroom	O9<OXS
a warrant	jBA6>I
a week	@@XHMY
a year	"p<ETS
a zone	U@HXDA
a £	YEa0[-
a été	0-Ug9V
a €	?R:S]:
a ⏎	GH9UBc
aa	7PWMCP
aad	E>GBEd
aadhaar	T9AEEb
aadhaar no	J@LKM_
aan	LZTF7G
aan de	Ha=QBC
aanslag	V>:ZB<
ab	=]"7Wa
ab .	D_=TRA
ab :	:VCCAX
ab dem	/R6P@_
ab uhr	?/5?Rh
ab €	:<A@e@
ab ⏎	;^FDEQ
abara	2Ja:Ia
abbey	L<RDD_
abbiamo	V5=UCU
abbonamento	<_DVB5
abbuchung	h94Q>7
abernathy	XM<PDP
abernathy ⏎	SH@SGV
abgebucht	G84UEd
abgebucht .	G84UEd
abgerechnet	a:PE@9
abiodun	TaIII@
ablauf	;H=?Fd
able	P]N=M>
able to	Q]N7M?
ablesung	U>X9C@
abn	XCNTH;
abn ⏎	XCNTH;
abonar	^=1OY4
abonnement	Gi)Z/"
abonnement €	dE?<GH
abono	RVY9:5
about	"VNb8j
about $	?eIH@@
about a	DaEKAO
about any	DAIHEb
about april	TY>=BP
about february	4?8g=Y
about march	>AXBXW
about the	*9bM4g
about to	0^T@7O
about your	<kWG?2
about £	;PJMQY
above	U["LYF
above the	aJ8>VM
abrechnung	J1^O;H
abrechnungszeitraum	YCR@JE
abroad	4_Q<VI
abschlag	Y:?XFC
abschnitt	<HKKLa
abzug	i8Q579
abzug bis	hB=;<A
ac	]C=HEV
acacia	<Y>:aH
academic	O3CCBf
academic year	T:FEG^
academy	XKTG;I
academy ⏎	SC[NC=
acc	bL?RC8
accept	Y+eaA3
accept .	SI]:LF
accept our	;>gEE@
accept that	?A][LA
accept this	@JACaX
accept your	<7UfB;
accept £	fFDAFB
acceptance	C>YA]S
acces	XbB3>J
accommodation	SVA@JP
accord	OLC@F]
accordance	AANNNf
accordance with	C>NNNf
account	^,aY3L
account .	HZJf'6
account activity	FHFBAa
account at	ACG>Lc
account balance	?F@[L^
account before	WR<:XB
account bill	ZJ<QM<
account by	QBv#."
account clos	FAPeH;
account ending	I>ZXCB
account for	_C3I?T
account from	Uc6<88
account goes	fC<AJA
account holder	L>>9Dg
account is	C*ApQ<
account jan	BKaAM@
account name	G@@?Ij
account no	VX@6ET
account number	JF:3Ip
account of	=:/_=a
account on	X'[QN8
account open	@C]BIS
account statement	;C>>Jm
account term	U[F@KK
account that	@LaCL@
account to	i<C?CD
account type	DLMMPa
account up	^EPNJ=
account we	A:V[NX
account with	a=@?KS
account within	MFT>MY
account £	gH<MB2
account ⏎	NGNH2^
accru	bDU6C>
accru daily	gI;IKD
acct	k:2S<)
acct ⏎	PH=_E;
ach	BGOCNa
achebe	GOIa:K
achebe ⏎	K>:_DX
achetée	5a66Z5
achieng	a=:EVG
achterberg	NZHMX8
acknowledgement	?I@^Ja
acknowledgement ⏎	9KA_K]
acompte	jDD4EA
acorn	S5?X9U
acorn nursery	I<5]AT
acquitter	cGCBFG
acre	aa<@G<
acros	U=CHaE
act .	I?IINc
act for	>?CBaY
action	J6WTLV
action .	_WBAM@
action is	9B?^I[
action need	7CYdJ6
action ⏎	ACR>Md
active	:f@DAD
activity	O>=LSZ
activity ⏎	;GEPAb
actual	bCW6FH
ad	<DFaNO
add	uK(2Q8
add $	fDE@G?
add a	@@HLbA
add it	hD9IJ>
added	b@RF;E
added .	dFI<JI
added for	@TaKMH
added to	cDQ9EA
added £	DID@La
addition	CODKMa
additional	^N7>ET
addres	6fB:L]
addres :	RLB>Ja
adds	YCBS@O
adebayo	:NAXJW
adeleke	OY>ZD;
adeyemi	>KUVKR
adj	OLLeN<
adj ⏎	JMNdNB
adjust	38We<Q
adjust .	GA]7GW
adjustment	>BLeJK
adjustment :	@NM_OI
adjustment ⏎	CMJcNH
adm	OIK^L?
admin	Y=QQE<
admin fee	YGX;JH
administration	><<?Xi
administrator	R@aRG5
administrator ⏎	=F^XN>
admission	L0=PRa
admission :	FENDOa
admission of	UEFYK?
admit	Ga?A?I
admitt	G8>Z@]
adomeit	9]];G:
adomeit ⏎	9]];G:
adoption	G>JXKV
adult	EcEEHK
adult education	JFZGV?
adult ⏎	>XC>RQ
advanc	@aAYCC
advance	ZC[I2<
advance of	^GMAI=
adverse	JAKKOa
advice	+Vp;:G
advice ⏎	%Rt-?H
adviser	AVFVV@
advisor	@GLFYa
ae	7P>]AY
ae ⏎	<QFXFV
aed	E]E@MU
af	PQ1d86
af op	=fCLF6
affair	DKCBDc
affect	1;9BCq
affect .	::;DHj
affect by	DAJKIa
afraid	MaWFI9
afraid .	PRYGJ@
afresh	CaHLIA
african	ONW@KN
african revenue	REY@MJ
after	dm10J8
after .	J[2EPT
after all	A:AWKd
after and	aXI@C?
after april	RL:=>a
after days	A@^KKP
after december	aNS:T.
after deduction	JE]IE@
after due	dF@>L@
after feb	NWA[C=
after february	Na4/VO
after it	cICAKD
after january	QF86e.
after march	Ua+PW2
after midnight	EAJFKa
after that	Us?,E5
after this	[W;;U@
after which	S^DGI>
after year	?YFE[Q
after your	SVT6=L
after ⏎	Ga8SU%
afternoon	GX639a
afternoon tea	?]@;?S
afterward	@U77I]
afterward .	M@=>?h
afvalstoffenheff	NB<^F?
ag	PDKV7U
ag ⏎	WHBV=O
again	JQ?V/_
again .	DjVL?5
again because	SE[FM?
again before	KeCAKC
again by	7>ITEc
again from	8786Om
again in	G8JGKh
again on	Q1;HEi
again ⏎	AHGaIN
against	VRC@NS
against the	:aCAK]
against you	eEBCJ?
age	8B;NRh
age .	OH@IJa
aged	_?H@DL
agence	DSROV>
agence immobilière	WXJ@KE
agency	LISJ7Z
agency .	^BCRK?
agency ⏎	GVVT9D
agent	AZQCb7
agm	_JH98R
agm on	[VFEA?
agnieszka	?GG^KO
ago	FhFE;A
agre	aBe90B
agre .	8OCZHZ
agre on	a;V<FQ
agre the	aEQ?KC
agre to	>]OQHM
agre with	fAIBF:
agre ⏎	>EaKGG
agree	a6N7NT
agree :	BEaEKH
agreement	>h8T*V
agreement and	BGNLOd
agreement come	AeKMN=
agreement is	:WBaIH
agreement made	>GCZIa
agreement no	8W>:Cb
agreement sign	=KHBCb
agreement will	R>FZMJ
agreement ⏎	Aa5J:a
agriculture	=Ma?LR
agua	>CZVGI
ahead	SF;NBY
ahead .	5SNXHV
ahead of	W7:MD[
ahead which	aHHHIA
ahmed	>_HFZ7
ai	N7B_FJ
aid	JTBW4V
aid at	HkGHA4
aids	?_GDV:
air	HV9VHQ
air zone	T>@ZEA
aircon	_W<AI@
aircon servic	_W<AI@
airlin	NRS@IS
airport	;HW]DM
aisha	W=8YGU
ak	OAGaJT
akela	aI=<=R
aktenzeichen	C?;bHT
al	JMU0RX
al de	K6Y/[M
al ⏎	G@[HJV
alan	@NHZIV
alarm	IF.L3e
alarm ⏎	ROBA@Y
alder	aN?<>[
aldou	aUP>AD
alejandro	>?BCAd
alf	DW;aB6
alignment	a@FDTE
all	1BL^Sa
all .	SCJC2a
all amount	EZY@NL
all at	MJU^>0
all day	@QJHE[
all in	dKJDJ?
all member	G<:UD^
all of	K.UMD^
all on	T?IFK]
all paid	59Ya@E
all right	aJHGMC
all set	C:@FEe
all sort	>CaRJE
all staff	6Z]?BK
all your	MO4_S<
alla	3M<[B[
alle	:HB=Ji
alle gute	;:]>F[
allergi	O>GCCc
allgemeine	A9@ZG]
allocat	@JQXMN
allocation	AFaDHB
allotment	NY-V:R
allotment association	JKG^J<
allotment ⏎	?KH?Hb
allow	;cZ@3J
allow until	??h:C<
allowance	ANs?<%
allowance £	?KaaOC
allowance ⏎	Y>^AH=
almendro	O9=>Da
almendro ⏎	P>?CFa
almost	Ra9Q@7
along	UbX3K-
along with	F_^:F9
alpina	UR9AGS
alpina krankenkasse	UR9AGS
alquiler	OW>RBN
already	7@VSRY
already .	?aICU=
already paid	QZW>>C
als	NH5/Qe
also	sFGK48
also bis	g:@FFB
alte	NSX?G?
alter	<S>SFa
alto	RFHG?]
altogether	g=H?DG
altogether .	g>I?E=
altri	8K>TAY
alway	PH:F8a
alway .	T8DHBa
am	DNOL6^
am .	WTKF:N
am and	;D=ABk
am auf	=EbFJD
am bei	>TH]KE
am fällig	VX@HGA
am in	<<@EGd
am on	BZ4R9Y
am pleas	><VPK]
am pm	MUaBD6
am seine	EcG@L=
am to	98F:Gk
am um	ZQN6@I
am von	N;2_TH
am wurde	RB6aI?
am ⏎	EX6F5W
ama	HFJFKb
amalgamat	T:6^7N
ambulance	^L?RG:
amende	bEGBDC
amende minorée	bEGBDC
america	>UEIXO
america ⏎	KaNLMA
amount	_<]]<5
amount $	YXMG:D
amount :	3@UiBM
amount by	jBS5<5
amount due	nS:HB6
amount from	<GaEKN
amount is	<>VeI8
amount of	NN[PL>
amount payable	XAQWJ3
amount receiv	3G<nJ<
amount rm	HLMeL@
amount rs	UTJQE?
amount tax	KNNfN?
amount to	U>M8F^
amount will	=EY[HI
amount you	KX8bK?
amount £	/9Yb>Z
amount ⏎	_AY:CN
amt	a<RLT.
amt für	K?^AEA
amt ⏎	HMNeM=
amtsgericht	a@<S=?
an	ElK5HK
an .	KkLD12
an account	WN>=^A
an additional	_LAKD>
an appeal	_F<LKW
an appointment	@XGFGX
an den	6<X[GT
an der	UR6Y@C
an die	G4M64c
an empty	aV=@?=
an end	E]GR0K
an engineer	AYCG<W
an entry	J?MMNa
an envelope	[O[DH7
an extension	XWIHL?
an extra	6a[BT7
an hour	7GW:]R
an ihrem	>[X>H=
an inspection	CeJLH:
an interviewer	>?CI>e
an invoice	U=?[Y9
an offence	EcDECC
analysi	A@]DLW
anchor	>EF^GS
and	FM<JY_
and $	N=aCIC
and %	BVIG]?
and .	M0TK8]
and a	Q=?NXU
and after	CYELa?
and again	R=?bA:
and all	I:SaAS
and am	@H@CEd
and an	@gGJC=
and april	^><3UV
and back	RBAPY@
and be	?ODCEa
and benefit	<DO?Hf
and between	FAOOOb
and can	YE@CM[
and collect	>FGYLX
and come	VF5T;R
and complete	C?LCKc
and content	CSK[P>
and cost	H?ZRCV
and december	J8NP7a
and don't	V9CWU;
and e	GeMHL?
and each	bJ<DLM
and ends	AbHYJ7
and expir	AFEHJa
and february	"C1Tf_
and final	WOPRC?
and for	B>GYIa
and from	BaMJJE
and get	<80BlG
and go	YED[I;
and has	dE;:ES
and have	ZQB7OL
and help	DZ>H[B
and i	aM[;@7
and i'd	MZX>E>
and i'll	H=h3W9
and i'm	iL?FD6
and if	]CA]?9
and includ	Zb31J?
and insurance	9UAEXV
and interest	^a;?E9
and is	d8S-2Z
and it	VPR=PF
and it'll	IPU?^8
and it's	QaR;J8
and jan	YE:=_;
and january	K.N9Rb
and july	7TD[NS
and keep	P?@<a?
and last	HaC=HP
and let	8_VLKP
and look	W>EGYJ
and mail	HdC=GK
and march	52)XOm
and may	aD?@]J
and money	]HIGU@
and month	_@ECKU
and mr	fV3:??
and must	=RZI[:
and my	@aCEYC
and need	Z449>g
and never	fUB7I@
and no	IZ2SIM
and nobody	S?@QaA
and not	Ra5::X
and noth	[8TN@R
and november	Y7S=BR
and on	DIa:FT
and only	S:ZAFY
and open	=@F>Bh
and other	CDIKMg
and our	aAA8JU
and paid	;B9iFD
and pay	aF,.aA
and payment	[WJE?J
and phone	@cDD@M
and place	J?MMNa
and pm	CIIJIa
and post	T@EJBa
and print	HDJHNa
and re	M;C<[X
and reopen	AIBHJd
and return	@G;ADo
and save	BEGDb>
and say	<aDVB>
and send	-X3T6_
and should	+6qO7@
and sister	XDFA?Y
and so	U_RO;+
and somebody	KaNLLH
and stop	[=GU?T
and take	=ab@S3
and tell	5DV>=d
and that	MG@R@a
and that's	=fRX?3
and then	<b3T0U
and there'll	@NDFWU
and there's	?7?QSb
and time	ZFF9IY
and turn	JEG^T?
and two	B^F]H:
and was	_@:PMY
and water	LAGFAa
and we	W[ROF(
and we'd	Y]B=K8
and we'll	B<;3wF
and we've	WQ>P>O
and will	+EY^NR
and with	CeIIH<
and would	b;QIH?
and you	WNBZF=
and you'd	@a<A>Y
and you'll	CVB3Fa
and you're	?^^8<B
and your	Ia+[CK
and £	jIR2A:
and ⏎	^G;J?Y
andernfall	a[?C@:
andheri	V[EOB@
ane	?VEHAV
angabe	XCB@IR
angebot	2H::bW
angekommen	MUX=F>
angekommen .	MUX=F>
angel	[>ICCZ
angel brown	ECMKMa
anil	UX;Q@J
animal	Sd8/6J
animal servic	<bIEDA
anke	M]V%4U
anke brandt	@YD>@[
anke ⏎	@aFKDW
anneli	aa@=7I
anneli !	TX@;AV
anneli your	QQD=F[
anneli ⏎	PYNS8D
annika	TZ9'1Z
annika brandt	Y>AEIX
announc	P<FDUV
announc on	W?IHDU
annual	EZ)P>b
annual assessment	eIACJ<
annual benefit	ED@GLb
annual fee	e48PX6
annual general	<FFMIe
annual leave	BZ[IL<
annual meet	Q==?C_
annual multi	FbKJF=
annual pass	GdFC=>
annual percentage	>IMKOc
annual statement	5B96Gp
annual travel	9IICW[
annuelle	Q^DBE9
annulée	26?o;1
another	Hj@R8;
another $	g@EAD=
another one	<OBcE:
another plan	AbHHEC
another twelve	AdJKL>
another year	NV8Q6P
ans	:cBEU4
anselm	ZXSA>6
answer	>6H6Rk
answer by	9CaGIY
answer to	ABFIEc
ant	@LJPIa
ant ⏎	KZNWN@
ante	PUW"GF
ante de	]YHDL;
ante del	JHX"LI
anteil	[:JTC:
anti	:]EB^C
antonia	<SIGJ[
antrag	0VaH9J
antrag auf	:dQSB3
anual	Y?HNJP
any	6F;OoT
any branch	sI?,A2
any city	@LJIOa
any error	?GA>?e
any further	W=JEMa
any longer	>Y>^G?
any more	<D8a?[
any new	DFMJaA
any payment	8EXZMU
any paypoint	e>ICJC
any post	]^=3HE
any repair	FaKJC?
any service	KaMHM@
any stand	BAEdH?
any time	N@*YZP
anybody	Hd@78U
anyone	N:B=bR
anyone .	;FUX[?
anyone who	M5E?[V
anyth .	4(LcAa
anyth and	F?ZBLZ
anytime	LC@aEL
anywhere	=_FCRK
ao	G:KWI^
aoife	aJBLNO
apartment	GV@>UR
apartment ⏎	P[A>BP
apologi	9DcREK
app .	VH^0>K
app and	@IINFa
app before	AcIGG?
app or	WaLDK@
app store	@BGcM@
appartement	N@A^B<
appartient	W[HJJ<
appartient de	W[HJJ<
appeal	9:"kOX
appear	V52V:[
appear on	[78]D5
appearance	?JCaKD
appel	gIB:F@
appel de	aJF@IF
appli	Ab9UY?
appli .	SI/?]O
appli after	FbCGJB
appli to	IX?Ma:
applianc	>R@;VV
applianc ⏎	8CF@Yb
appliance	8c>_C4
applicant	)?U9Kq
applicant :	2Fa2=f
application	EXG<Fa
application for	iE5GGE
application ful	C=DGIf
application ⏎	OO8?>a
apply	?fF<]F
apply .	4B@SaS
apply for	VgW132
apply from	HUJK]?
apply to	@GEIFe
apply ⏎	J?LOMa
appoint	BDJKIa
appoint my	ADJKIa
appointment	69)(Sy
appointment .	?>AFCf
appointment ⏎	B>GGGe
approv	<Ct>Q5
approv $	<Ce@C>
approv .	08aD[c
approv :	XGV@LE
approv by	ZFVGH@
approv on	?O]@KM
approv ⏎	4JkO7;
approval	I[RNX9
apr	I>EHSa
apr $	VHUOH=
apr .	.GYM@a
apr ⏎	YW3RQ@
april	4WHF<l
april $	I?TaKE
april .	7XVL6a
april ;	a;@BYE
april and	J>,X]R
april as	@bCUL9
april at	AGKJMb
april but	M<GCGd
april if	J>JGUZ
april in	<M?9Va
april to	8AX6W_
april your	O>M<Ea
april £	QBM?Ga
april ⏎	=TX1?a
aprile	Y9<PEP
aprile ⏎	]?ATG7
aprobó	aGEDHC
aprè	S_8R;*
aprè le	:kB?D4
apt	[a;WG;
apt c	V[HEK=
apt ⏎	Y@BXJK
ar	E9JPJc
ara	KbLRK:
arcade	@MZAa@
are	UOC;Ga
are .	R4P:Ab
are a	A;@?_a
are about	@NGH?a
are asked	_[>IK>
are at	7XDFTZ
are available	aLLPO>
are below	bNG@F@
are chang	?T=;G^
are coming	ADGJKa
are days	cFFCHD
are due	B1U14i
are entitl	6XaCJW
are free	1U?9@f
are given	ZU?FEL
are giving	7TCWGR
are going	<WGGd9
are hereby	a?I@KS
are in	E5a^D>
are includ	NTKLY=
are no	3a5b6L
are not	IPP]>J
are on	U24V?_
are only	;C>DX_
are out	YaIIK?
are paid	TA9U@T
are payable	]<Q:=K
are pleas	8SZEIR
are protect	?aBBEX
are ready	W<7W9[
are request	]OI9IL
are requir	VPW:CI
are return	WL<[D<
are send	68d?XI
are still	BQJ^V1
are struck	aAJFHF
are taken	VBG@KY
are the	;?aDIa
are to	IJg;C>
are up	QgIDH6
are very	?FaIaC
are wait	9Y>DM[
are welcome	[>FDFW
are you	2TFCbI
are your	TI:TGV
are £	f@4VO3
area	8HP6^Z
aren't	FaDD>L
around	6PQWIX
around february	E>[XHJ
arr	==C[GU
arrang	aC9GIX
arrange	=_@@?V
arrear	l"WZ5"
arrear of	@CLcJ?
arrear will	]KUEL:
arrear £	ZHY>J?
arrear ⏎	fIBGM?
arreglar	aGEDHC
arreglar el	aGEDHC
arrest	D?HFZX
arriv	F@mN"I
arriv by	^FU?KD
arriv on	@M]N:O
arrival	<9a5Eb
arrive	EQ_6MG
arrive by	R6a>@3
arrive à	:a>4@R
art	MM@?Ca
as	OBB_<Y
as :	XVRFK@
as a	H<PaJO
as agre	cKM3?L
as at	D819=p
as before	T38aBQ
as far	BbLIH?
as follow	R:]LNM
as from	:ZAZHG
as is	CFID@b
as it	T5]4=X
as long	GQ=;:c
as normal	@;@?Jg
as of	SF9[OH
as on	@@EZLX
as one	FBGGb?
as per	YV6W?>
as proof	BOFbNA
as request	M68kG<
as soon	RSIKZ>
as the	_EQ9[:
as they	>QCEH^
as this	b@@SE<
as to	<aGHMQ
as usual	J9YH?a
as we	NUR4@T
as well	C;bLYB
as you	,HRaPT
as you've	KDAbD;
as your	@aGGDT
as ⏎	>V>EGa
ascensor	b>6VB1
ascensor .	aGEDHC
ashdown	=ZT=DS
aside	I8UTUM
ask	fPR4<E
ask again	<T9cJ>
ask at	aYD=DA
ask for	nLE)G;
ask the	IYZEH<
ask us	W>N9@X
ask you	PSM=HR
asked	G78m+Y
asked for	E+Nf7Y
asked to	Ua6]C1
asked us	Z15WA[
asked you	;K>fLD
asking	=FAe7S
asking for	=HHc<O
asks	Mg@C;D
asks for	NcGII;
assess	]@JFGR
assessment	e/FDFO
assessment :	R=EWFa
assessment on	=IMZLU
assessment original	PKH[N=
assessment statement	^LI8HO
assessment year	<CZQKV
assessment ⏎	iDNCA;
assessor	>>XAPa
assessor's	RI[HL@
assignment	?bT?D:
assistance .	?PLDPa
association	ZCLRQ5
association ⏎	UOPW71
assur	BaFXDA
assur shorthold	@aJKME
assuranc	RTDYE:
at	HK<8Wi
at $	MVHZM6
at %	_TQFN6
at .	J943>p
at :	QG-DFd
at a	b[H/N<
at again	;TV>FW
at all	K>>XJ[
at am	@G/5Jl
at any	XS1EXC
at december	DS;A>b
at every	C[JJZ;
at h	^GB?EP
at half	<LSFaL
at home	O9:AMc
at it	WIV=GL
at least	NWB;MT
at midnight	'g9P[5
at milner	<OCZFV
at mine	7DFHEg
at no	O6:>jN
at noon	RO<KYF
at number	A@FJaN
at on	IC>DE_
at once	M<]SB8
at our	@ZR4[E
at pm	;,,a7i
at present	5g<aBA
at public	dEF@LA
at reception	ZZF?V5
at six	B=aFUK
at the	a>R=HU
at this	=8JGbP
at train	6>VeE6
at with	>ED@Jd
at work	=mVE</
at you	aW@DJB
at your	F[T@-X
at £	GY=LEX
at ⏎	G1BNCm
ate	@BHKDb
atención	@eB?F>
atla	OAY^92
atlanta	?JUIaM
atm	4BDAHm
attach	aTJM;5
attach .	lE0C@3
attend	F9QLHc
attend .	<FEZKX
attendance	D8?FDj
attention	7S@@g<
attention :	@DEIbC
attestation	?BZ>D]
attorney	RJ<OWO
attract	iD639H
attract a	hED=B;
au	NAV<[I
au décembre	XA]3AG
au février	69<6aa
au janvier	i9;DW/
au lieu	<DFC]V
au novembre	UFZ?GA
au plus	YFX"HE
au ⏎	SQ?:@U
aubrac	^XG?J=
auch	QP?<BY
auction	QMT6[?
auction on	S<Y=EQ
aucune	C1W]=U
aucune démarche	L3YS?W
aud	@ZSVC;
audition	XADB@Z
auf	>5n5a<
auf das	^;W9C7
auf dem	gGF83H
auf ihr	+Bq9??
auf ihrem	6BiCEI
auf verlängerung	@eEGF:
auf ⏎	Q>Z=GA
aufenthaltserlaubni	@eEGF:
auftrag	=S9YCT
aug	JX479a
aug ⏎	Lc<GBC
august	ICAU,e
august .	FGPP8a
august :	WH<ZK;
august and	]GY<D1
august at	9EC]L]
august to	LaNLP@
august ⏎	AU5@Ad
aunt	7WW6:a
auntie	Y[9Q88
aura	Z>COBS
aura lieu	Z>COBS
aurora	C<A;Zd
aus	M_@.QI
aus .	2_O@AR
aus der	iA=?C:
ausbildungsförderung	K?^AEA
ausbildungsförderung ⏎	K?^AEA
ausgestellt	=i<F>:
ausgleich	aECGIA
ausländerbehörde	BbHJH=
australia	8TV=a;
austritt	7VCVDS
auswei	YT97<Q
auszahlung	"5u+S5
auszug	<?RFM_
auth	GJKaJA
auth code	HKNaKB
author	9B^@TU
authoris	5e?NDN
authority	DdRABH
authority for	BfJBJ=
auto	Ua"]=6
auto insurance	JeONN;
auto loan	b?8OCI
auto policy	eGC<N>
auto renew	MP>Q8R
auto renewal	PC?c=5
auto ⏎	GaEBIF
autohau	-d.]2F
automatic	=X<XNO
automatic renewal	9XD9CZ
automatically	L;S^=S
automatically .	2V:UDY
automatically on	Q:GcI9
automatiquement	>Ga5C[
automatisch	aK57Z4
automatische	a7=U@L
automatische incasso	a7=U@L
automobile	IeNKK;
autopay	h6%R1R
autopay is	[?@TB<
autopay mandate	;U>QEX
autumn	FPVV:P
autumn .	<SVECW
aux	74JYLa
available	_ZF:R;
available .	aGGINH
available from	SdHF?8
avant	@SBEPZ
avant cette	EaJEK=
avanza	@]WKMG
ave	LMK4Fd
ave ⏎	R=JBJc
avec	?VOP8R
avec le	IZG<GS
avenue	DO;NPY
average	;ZQ9<a
avez	GK<_<P
avg	bNK@MI
avis	iG0"6S
avis aux	?HHECa
avis d'échéance	bTA4E:
avis de	m??6A5
avise	85DEEi
avise ante	85DEEi
aviso	;;CD]]
avoid	YP4(c@
avoid a	SDG?aB
avoid being	?aNGCN
avoid return	ICEEa@
avoir	<AAeFB
avon	C5SP>b
avon bien	D>XVIT
avril	IcT2<B
avril .	IcT2<B
award	#EtHFF
award a	<HaGLL
award of	U>?C?^
award you	4AaWBH
award ⏎	:BcRKD
away	aQ6BUL
away .	RLN?GX
away and	@SGVKR
away for	]@EFY=
away from	eG:DJD
away on	ZaEA@8
away with	@G=BYa
axis	EZJ<LV
axs	cUI9IB
aydın	QE<^G>
aydın ⏎	QE<^G>
ayuntamiento	WYS8=3
ayuntamiento de	WYS8=3
b	LYBD8]
b $	hE@?J9
b :	DH788g
b b	FaIFV:
b f	>N;WGZ
b is	TN[BF=
b on	;aHJKQ
b v	:@a@EM
b ⏎	EN8a@Z
ba	?WC8Bd
baby	MQO,GZ
baby is	QH<?@Z
bachelor	FDIKMa
back	6A[GKa
back !	KL9ZT?
back .	<TXRNM
back and	4OLRTX
back at	>R]Z@0
back by	[OP'LM
back door	K;@IZU
back for	KbS>K@
back from	7VA>]L
back in	TSH:7X
back into	TO[CB=
back january	aDQB?P
back of	N5T<@f
back on	B:c?-_
back pain	M>MKNd
back so	8XB^FE
back the	EEi;<F
back to	@Qo6+M
back up	I@CD_Q
back with	CRW>:W
back your	R?>^IS
back £	b<JT=/
back ⏎	ICaICK
bacon	=T_IE=
bacs	8;h<HP
bad	/U2WaH
badge	;cG[I7
badge .	@aEFY8
badge is	=9X^GS
bag	;YPYRA
bag .	;SFa>N
bag ⏎	AHYC[?
baggage	8;X:Pa
bags	DC34Ud
bags are	=CHA@f
bail	KPD8Ha
bailiff	bYF=C@
baja	:GAY9Y
bake	>?BC=d
bakery	SUMJW8
baking	>>?HEe
bakker	YN:=CT
bakker ⏎	=TCEIa
bal	FaQ8>C
bal .	V[ACF?
balanc	g@33RP
balanc payment	aN7:IR
balance	RC5r0I
balance $	E1Ja8T
balance .	GMK^5N
balance :	9aIe:<
balance after	aFE@HO
balance at	=XHFA^
balance brought	NH_KJ;
balance by	VGB]I9
balance carri	?FJCHb
balance due	y@/2@D
balance in	E?DTG^
balance is	i1HU@/
balance nil	9ECiN;
balance of	ZO<PS8
balance on	=A*[<e
balance owing	fMFAM@
balance to	UJ<XFI
balance £	N1HY:W
balance ⏎	77/YDk
balcony	^?EA_8
balie	=g>>F9
ball	Y<GNFV
ballarat	@QA?_F
balloon	IW;?[8
ballot	>369=p
banco	h=9.EX
band	a8@RMF
bandar	HKMhKA
bandar utama	NOOaOC
bank	Q=aLKC
bank .	JYQU;@
bank :	L[Z>?5
bank account	R?_OC>
bank ag	@=CBKe
bank by	6;p8=C
bank card	<SG>ZW
bank credit	VMASN@
bank detail	U9h:=0
bank has	XXJ>NN
bank holiday	F@a>FP
bank ltd	R@Q@JZ
bank on	i2EUA1
bank or	I@KLNb
bank said	cFEDLB
bank statement	>=RDBe
bank terrace	VV?@Y;
bank transfer	YJYL?-
bank will	^;68c5
bank within	@ETaF@
bank ⏎	"aGP[a
banksia	@BKh@:
baobab	aKIQ86
bar	RNDbF1
bar ⏎	D]@WBG
baraka	aJEIID
barcode	CEIHa?
bare	S>:CYO
barn	VZ25]1
barnaby	:QbGH?
barrier	RaF=>O
baru	MNOaOE
base	V@Z8KM
basic	7St,=H
basic pay	AEbGKB
basic salary	IHbLO=
basin	GaAZH9
bastien	T_A::;
batch	K;W?SU
batch ⏎	=GaFLQ
batteri	GfB<<I
battery	TV;4YH
bay	UA;M7]
baz	a?;IR<
bd	;5DVHe
be $	8I<VH^
be a	DaDC>S
be able	PaB;QG
be accept	aFHJJF
be added	BJcCJA
be allow	;]A@HX
be announc	T=FEUQ
be appli	A_IXK>
be asked	XL=MDV
be at	=;Z66g
be auction	X[DDF=
be available	@NLMM^
be back	L;W;:a
be bill	RW4H=S
be block	N?=[^;
be cancell	gR64H9
be carri	=V@BEZ
be charg	ba"P6?
be claim	aV;PK>
be clear	gEB@F@
be clos	D?7RBf
be collect	L-S^8R
be cover	aRLLL>
be credit	4-nH:T
be cut	dFEHH@
be debit	Y52fD5
be delet	9fD>W=
be deliver	0LO3[^
be disconnect	INAaE9
be driv	BaKIHD
be empty	7nCA?0
be extend	BdGLMA
be for	IaMLNA
be given	WXP9P=
be grateful	l=?AH;
be had	=HFIe;
be hand	WCC8=a
be held	R>;CR[
be here	a=;BHV
be in	Z;U:CV
be includ	:GbHKF
be issu	H7^SCI
be kept	NF=ZBW
be left	aMDGI=
be levi	DABEJf
be limit	CaLMLA
be lodg	q>D9@4
be look	V_EGJ9
be made	=Jaa?=
be mail	F/^Y>N
be no	1JY><d
be oblig	h@<EHA
be off	6K<<;l
be offer	PgB@G4
be on	,PSLUa
be out	8g>AAM
be paid	S*{3B%
be pick	?=VCEb
be post	<BaZA8
be present	BE][H<
be put	^GQ+Y3
be read	RRBaM>
be ready	ST@[L;
be receiv	^>EHY=
be refund	.6iSCH
be releas	@:aQDV
be remitt	V=YDF?
be renew	DH6W9]
be replac	=LCEFa
be return	@a]:HO
be seen	6L^IOR
be sent	a8b/BK
be settl	g>>9Z;
be shut	;<C@Gi
be sold	TBF@]?
be suspend	UF>B^;
be taken	RF"f?M
be there	19]W=W
be used	0i49HT
be with	O(_K5R
be withheld	cGA@L<
be your	RcB>@@
be £	L@8XVV
be ⏎	<I]VIR
beach	^W:59O
beacon	-P:V?]
beagle	RTI6LY
bean	5M5;Y^
beantragen	>WAAAW
beantragen sie	DbHFK>
bear	PC3:aX
bear the	G<?IXa
beatriz	Sb:VC/
beaver	ZH=RE?
beaver valley	ZH=RE?
because	DZa]C'
because of	4Rf2SE
because the	^U5Q?8
because you	84UoFH
because your	J^a8F5
become	HLK@VZ
bed	[S@@@O
bedankt	>7AVEa
bedankt voor	>7AVEa
bedrag	]2dQ2"
bedrag staat	5Bh<GB
bedrag uiterlijk	j?5;G?
bedroom	QJ=SZ:
beds	?X>@X=
been	@QJiN:
been .	ZEE@CW
been a	4QMPRS
been accept	QI_:KF
been award	5?k@H<
been cancell	;?EiI<
been due	;@CfG?
been forgiven	?HHbLC
been grant	AcU>L>
been in	dCFFC>
been inform	GCHKNa
been made	aA@GDS
been on	U[KML>
been paid	a*LQ8J
been paying	AfFE?@
been receiv	g>9<a2
been remov	AK@aNG
been renew	NO>KAY
been select	=D@EfB
been sold	7AhBJ?
been taken	>FVSHY
been told	>L9TE]
been withdrawn	:BTcJ7
been written	SHH]N9
been your	OeC:>:
beendet	>U=^I9
bees	JGW>GV
before	oV9.j(
before .	I+LcQR
before and	88=da7
before april	PK9?@a
before christma	OFVHW=
before dec	KE[>WA
before december	VU>9NO
before feb	IS=A^D
before february	Y<M>e?
before i	o:@;99
before it	DV=XX1
before jan	V>R9XN
before january	X%J@g?
before june	CcE@CE
before march	JVG0a.
before midnight	>R?Qb8
before on	fDG9HH
before or	TQ>C9V
before send	cN@JKB
before september	E^YJK<
before tax	8[Z?GN
before that	,~:7;5
before the	gU-5X4
before then	cb("5E
before they	Xa@JFB
before this	<[DZHK
before to	N>>BXW
before we	W1aIP<
before you	a>?T4P
before your	W@F]H>
before ⏎	Xa80X9
beforehand	Wa1/2Q
beforehand .	WR:>AW
befristet	>_BGHP
began	@U9X=V
began on	9BFCFf
begin	W8NBN[
begin .	a9[2DG
begin :	DIEHMa
begin february	fD=?<H
begin in	RH?aJ=
begin on	.GN8dW
begin ⏎	@PTHDY
beginn	eBC03X
beginn balance	3C=@Ko
beginn february	d<?<KH
beginn with	cC@=FD
beginner	JVN9ET
begleichen	l989=9
beglichen	;;BgJA
beglichen .	;;BgJA
begun	7RBdE?
behandlung	eCBBH?
behind	h>A?PG
behind .	i=D7F>
behind the	5?PVaU
bei	[5JJJT
bei .	YMK<HN
bei allen	aGGJL?
bei der	J2aP@I
bei mir	aA;BHT
bei uns	QS=[9F
bei zahlung	cHCD@F
beim	Y_4CDE
being	M_[?@A
beitrag	]D'T;S
beitrag €	KB<]FR
beitragsnummer	^?8YC7
beitragsnummer ⏎	^?8YC7
beitragsrechnung	aB==DJ
beitragsservice	^?8YC7
beitragsservice rundfunk	XB9aD<
beiträge	BE@dG9
bel	@YBVAH
believe	CaLKIC
bell	LVJK3X
bell ⏎	@]CIMP
bellerive	IaEQF<
bellwood	;[aJIA
bellwood ⏎	=UaKKE
belong	^:OUFC
belong to	];PVGD
belonging	I_LLJ?
below	R>>@_W
below .	ZQ3<b1
below and	MB?ICa
below by	]:B9Ga
ben	ND^IE;
benali	YL=79Y
benali ⏎	aUD?G7
bend homeowner	RJZIG>
beneficiary	<K]ADX
benefit	=DhD2U
benefit $	49i?BO
benefit .	=@eBNA
benefit amount	=HbHHK
benefit centre	THXFL@
benefit statement	CC<FKe
benefit was	ZEV@M=
benefit ⏎	FAa3Fa
bent	C2FUVW
bent u	YBF6H^
berechnen	hL1@F:
berechnen .	aR<GJ=
bereit	I@R[V5
bergsig	^M<87S
berth	[J3R6N
berth d	QLJ@FY
bescheid	[4d/6/
bescheid über	NBaAD>
beschlossen	^=NAC=
beschlossen .	^=NAC=
best	;Qa?DX
best .	dC=;FO
best wish	1S]LIT
beste meneer	?YMH;V
beste mevrouw	GaDT2C
beste ouder	_>>BHQ
bestellen	?=?FdB
bestellen sie	?=?FdB
bestellung	=<aODV
bestätigen	/A3k<N
bestätigen wir	E5DbKT
betaald	36kB6K
betaaldatum	G;Q_:=
betaalt	a;<XFQ
betaalt u	V=?YGS
betalen	f.EQN(
betalen :	XB=UDA
beth	^W=;9H
betrag	e@;aE4
betrag bis	g:N9E5
betrag eur	NA@YIQ
betrag von	aIIAGE
betrag ⏎	AGGDKa
betreft	GF@AEa
betreft :	GF@AEa
betriebskostenabrechnung	M>a8E<
betriebskostenabrechnung ⏎	UEU<GA
beträgt	e;>ZG0
better	IbJH6N
between	83V&Uq
between :	>Q[JDL
between am	<E>ABj
between and	D*RG6l
between december	?AB@Oc
between february	6>BGRc
between january	<=AI[[
between march	;=Z@aK
between november	BKbEIB
between the	aR<FFI
bev	M<;O>a
beware	APX=GU
beware of	APX=GU
bewoner	:79P]X
beyond	Kv*4<)
beyond the	Vc7EG:
bezahlt	LLST8G
bezahlt .	S9Q:HZ
bezwaar	eFF7GE
bhd	DILfKH
bhd ⏎	FJLfLG
bho	ONO:Of
bho ⏎	ONO:Of
biarritz	[XBDH?
biarritz ⏎	[XBDH?
biblioteca	75Z>Ba
bic	=@B?Ik
bicycle	7Q];@V
bid	aOB8CK
bielefeld	XAJXC?
bien	L1Jf:G
bien reçu	D>XVIT
bientôt	@_AXG;
bij	aDB3La
bill	i4"k4;
bill $	R4SFB_
bill :	D]SI=S
bill again	OVGRF<
bill amount	TLATN=
bill cycle	bFJCLC
bill date	lL.:DC
bill due	BJ@dJ;
bill for	b:8]Q3
bill information	VRNUO@
bill is	N<5cHI
bill no	SE@]KC
bill of	L6)f8N
bill period	aaB7M7
bill to	aM0<NV
bill which	=LGbMC
bill will	ZC=ZA?
bill you	6f<Z=@
bill ⏎	R0AH9e
bill's	fIAAGC
biller	aLI@LI
billet	WBZ54V
bin	A@:YBd
bin .	EEW]K>
binnen	pI1686
bins	a<6K3Z
bio	DEKJNa
biology	=CFIKd
birch	ZDEPJ=
birchmount	b@<IHR
birchmount garden	cA=IHO
bird	@0JHiG
bird of	GE[ZJ;
birth	7^@5Fa
birth :	9WD?FY
birth certificate	[7ICKa
birth date	JbMKLA
birth lieu	NaNNN>
birthday	Qa.+JM
birthday .	EXMKa?
birthday ⏎	_YDHD<
bis	P[=(cH
bis .	FMK"^U
bis :	F[=V>L
bis bei	g>:=J@
bis dahin	ZK:]E6
bis einschließlich	STW>CA
bis spätesten	OZ[9D1
bis uhr	96?@Tg
bis zu	6:89k>
bis zum	XRL'WG
bis ⏎	;f.JWH
biscuit	7Q,TKa
biscuit .	>>GCX^
biscuit's	HH@e>5
bit	KaGI5N
bite	q<;7A2
bite :	eEBCF;
bitte	[=%@Di
bitte beantragen	DbHFK>
bitte bis	ZA)0*f
bitte geben	VCE>IY
bitte sorgen	XA>FDV
bitte zahlen	P<+<^S
bitte überweisen	a;0aB2
bitten	r3(Q>1
bitten um	d:5VC9
bizum	V9:Y<6
bj	H^>TA?
bj ⏎	T@?WAE
black	K@;A6g
blanket	@SVaD5
blatt	QA@8Fa
blazer	OB@?ZQ
bleiben	:M;T?a
bleibt	X5S;>S
bleibt die	S@AHE[
bles	]41P^5
bles you	a979[?
bless	7E;<gQ
blijft	;IC:Fe
blijven	?m207?
blk	TK>ZB@
blk carpark	?TJ[JC
block	_;3POV
blood	+L756u
blood test	BAGHKa
blowout	>CCGd?
blowout ⏎	AEDGbE
blue	MJSO>R
blue badge	;RAXJV
bluebonnet	PWE?[<
blvd	D@RAHb
board	NGY7_F
board has	ODP[E;
board of	P[8<@V
board ⏎	=Q^EPI
boat	aU4EU0
bodily	HaNNO@
body	ZE8YS>
body corporate	aC>WD6
boete	<_?a@4
boiler	1Z5E:d
boiler ⏎	?MC?Ma
boise	VN?OFQ
bon	4144gW
bond	@Jd-LL
bond matur	?]VEFA
bonjour	9VbJ%N
bonjour inès	?TVW@;
bonne	==S;VX
bonu	;,m2OV
bonu ⏎	?<ZDI^
book	@E8Oaa
book .	CSIS<W
book :	^>@>BT
book a	7PAAg@
book and	9_8Y;L
book before	4=<<lM
book by	&R2:v-
book club	YAFA?X
book confirmation	SJLZL?
book for	[HRG+O
book form	LB@bJ>
book in	F=IHS_
book of	HEYMY?
book on	_^P6<2
book online	<HHNEc
book show	a>=Z::
book the	QPE>SP
book with	E:C@Pb
book ⏎	QIH78a
booking	G]??]?
bookkeep	bH=DIH
booklet	BEJKKb
bookworm	7WBGFa
booster	U5:7Va
boot	L9ROWR
booth	aDCFT>
born	)@Y-Lp
born august	CZA;HX
born may	8DDS[W
born on	?:ECMi
born ⏎	8?Y8Cc
borough	IQPa?E
borough council	X=SALP
borough of	?[B^CJ
borrow	KM0cP;
borrower	V/:V<W
borrower :	T5B^DJ
bos	=U@[AA
both	cJQ%BL
both parent	@VKFKa
bottl	5:Z?^T
bottle	=ACGWa
bottom	K]GZG>
bought	A~"8"C
bought .	h><AC9
bought a	?bJIEF
bought by	>f>A=@
boulangerie	4@OaWI
bounc	eE>@ED
bounce	eJC7CP
bounce charg	iCE8ED
bowl	QN<UER
bowl club	U=@V>R
box	>GNMPX
box .	QZ9U>A
box :	TC8aFB
box and	<ZFDTR
box below	DCNMNa
box for	GFaBD@
box is	7a?]D9
box office	T8U@[H
box ⏎	_O>?SM
boxe	-HD[XU
boxing	[>D?]=
boy	P<J]?I
bp	E7E8In
bpay	VA>VHB
bpay biller	aLI@LI
braai	L@D<b=
brak	=LLaJA
brake	>MDYJU
branch :	>D?>Ic
branch by	bFF8KQ
branch to	>gADH:
branch treasurer	9AU[FS
branch ⏎	QANa1H
brand	C;]9K^
brandt	Ub8>&O
brandt rawcliffe	Y^G-3G
brandt ⏎	Q]@D6J
bras	=ADAFf
brazo	HBYYJ;
brazo steel	HBYYJ;
break	TYGTK6
breakage	]CTFD=
breakdown	2jVP>0
breakdown cover	8^E]B5
breakfast	NHEO7^
breast	E@IJMb
breeze	JaAUI?
bremen	G;Z3:a
bremen ⏎	T9U?FU
brendan	cDCPKA
brian	SUMSJ;
bridge	T,6S2b
bridge street	d:FCGJ
bridge ⏎	N@@Z@U
bridget	NVTO:I
brief	;MAUEU
brightmoor	WY<UG;
brightmoor energy	WY<UG;
brightwater	HEQdM7
brightwell	^^8=LC
brindle	VMUKL:
brindle water	VMUKL:
bring	T6MAKa
bring a	MIV,FV
bring it	PHXL5N
bring the	cBG3QM
bring this	G8:7gU
bring your	QG:NQT
bristol	<WEEXR
bristol bs	?ZGHNT
bro	HfLUK4
broadband	Ta=JR1
broadband ⏎	ScC>B<
broken	S7_CAJ
broker	XY5NP2
broker ⏎	K]>S>>
brokerage	AIFCAb
bronwen	:F[FF^
bronwyn	7TLUBW
bronwyn ⏎	>WKZEA
brother	e1/aBC
brother and	LJGEBa
brother sister	XFCYG>
brought forward	G?aFCY
brought to	MZBI[;
brown	LO=:?_
brown bin	ST>=AU
brown ⏎	FCLKLa
bruto	56m;@8
brutto	9>^>D[
bs	8a>>C[
bsb	>KZCO]
bsc	ADJKNc
bst	MNObN>
buchen	e>6O<3
buchen wir	UG;aF7
buchung	=>??Hg
budget	T?U@FT
bueno	>ZZPG5
build	7]HP/Z
build society	4YOW4T
builder	9QCC@c
building	;cAXJ7
building and	DSK[P=
buiten	=Q><B_
bukit	=O@_CX
bulb	SIDB^=
bulletin	@WY?FR
bundle	WKA9@a
bunk	bDFEGA
bureau	HLOV8R
burial	hV,P<4
burn	E=9UZR
bursar	aDSDB=
bursar's	LFTaD6
bursar's office	LFTaD6
bursary	9@mS=7
bursary of	8GgAKD
burst	>BZDE]
bus	dM&CBU
bus .	ONA>DZ
bus pass	?c>]>8
buse	8=8C;n
busines	UHa"VM
busines !	aJJ<NR
busines .	[K?A[D
busines day	?HaILB
busines on	T>TDGK
busy	DkB?A3
but	pQ4%0V
but i	b?D;FR
but not	XKF>JY
but only	:[KCAV
but the	kK35CD
but you	ZP?.@[
but your	JaAXF6
butcher's	D@^?Y?
butter	H/<<[]
button	aF@D?U
buy	:WE3o+
buy a	CdIGE=
buy now	T=DE^=
buy the	UZJEQ;
buy two	D<CBc@
buyer	B=I2_^
buying	BbEGV9
bx	E=>WNa
by	e5a1QP
by !	DcFDC>
by %	<=a]V9
by .	g4c68F
by :	aELY;A
by a	E1YL?a
by am	:AA]E_
by and	O>QISU
by apr	I=A<Ge
by april	^RJ"IR
by august	M,dO>M
by bank	ROYJF:
by candlelight	;FB@Bf
by card	@1"l4N
by cash	fJJ?KA
by cheque	6ZXBCT
by close	dHQ>=3
by credit	BGEMMe
by dec	g)c0%?
by december	@*i,VW
by direct	:7?t>H
by email	>KaILN
by feb	]AT?U2
by february	["O&_a
by fri	]9>::Y
by friday	U@G,Na
by giro	Z9EVHV
by half	a?BBCQ
by if	KBC?K^
by instalment	hHACL@
by itself	GG9W<[
by jan	h=N>M<
by january	a"Q5cS
by jul	bLMGO>
by july	CJ_;=U
by june	NQ[*7P
by law	9UFIGa
by mail	UaHEI9
by mar	MRE9GY
by march	YBG"Ta
by may	Z^B&F@
by midnight	aAABa:
by mistake	aI<WL>
by monday	Za=EB4
by noon	8R:=aU
by nov	?7Y;[T
by november	Hf>.2Q
by october	V@T:@P
by on	9d;]A6
by or	qH13AB
by our	]>?U?J
by paying	i;HCG=
by phone	lHG3;G
by pm	cH8=<O
by post	[4@FD]
by sat	eEBE?B
by saturday	Z@>LEY
by september	BVaD@I
by st	=AB]D_
by sunday	eBBCBB
by telephone	FFaIK?
by th	^8W/SG
by that	Ja76FQ
by the	d<IIDQ
by then	lj*%;"
by this	aTL?O<
by thursday	aS@=FM
by to	hED<A=
by transfer	PFE6YX
by upi	REF^L<
by us	@JQ[JO
by wednesday	aKBHBI
by which	T?YGJB
by you	ha..:H
by your	5IUi@E
by £	PPaKH:
by ⏎	l?NDA7
c	GQCE<e
c $	dDK=HU
c .	Ba7F>U
c a	E=L@Wa
c c	MNO@Pa
c for	G@IXKa
c o	]@DDHW
c xx	I;[WDA
c ⏎	BZGB:a
c'est	XZ97AJ
ca	DSYV:E
ca $	:=eQ@A
ca ⏎	RaCFHB
cabin	]=;6XR
cabinet	h<>8G@
cable	FX?WDM
cable ⏎	D]AZG>
cactu	a;X5E;
cade	K>MPNa
cadeau	5e0PP4
caduca	1j84Y2
caduca el	1j84Y2
café	DRDAa7
caisse	Q8W0RQ
caisse d'allocation	R>T;DV
cake	UNR9DR
cake .	aGA@S>
cake ⏎	HNYC6V
calculat	<HX>Ma
calculation	9?X<[T
calculation for	>L[ALU
calder	0RHRXa
calder joinery	?HXFHX
caldershaw	KaJFHB
calendar	]MF89R
calendar year	cA@AIC
call	BZ5"_c
call .	MMa+7R
call :	cK:MLH
call for	SM=G?Z
call in	aG?DUA
call me	7a?B];
call off	4gO8<8
call on	YD/?@d
call out	o=<>82
call the	L1=TEg
call to	YHNH:R
call us	>M:85h
call your	?aZHI>
calle	DQ*QOW
calle olmo	DN6N>_
calloway	Oe7ACC
calloway county	Ba<FGR
callum	NR,Y4]
callum ⏎	XZ8BBR
came	QIi]""
came back	Z;a=<8
came from	HAd8H>
came in	H0,o>?
came out	[OX?A=
came to	gEM1=I
came up	7TcD@C
camera	S3:7W_
camille	<VEEI_
camp	a=1OPK
camp ⏎	a>APQ@
campu	aQD=HT
can	NY?<NY
can apply	XaIFJ>
can ask	aX@DG9
can be	9]S9aG
can change	57ATGe
can claim	@@ELFf
can come	O;ZHFU
can do	JW<@ZH
can get	<WD[DS
can give	V??AQ[
can go	;Q^4XJ
can have	J3XFUW
can hold	b9:AZ9
can i	aDJFDE
can keep	VN9_C5
can leave	T_EHD;
can only	NS<>OU
can pay	d>;7@T
can see	Oa>=DP
can spend	;NFCCb
can spread	cHECKD
can still	OZE2WL
can stop	OH=^W2
can switch	C[IWD<
can take	FBO9?c
can u	eCABF?
can use	JbHIJA
can vote	PCAa<O
can you	aQ@33Y
can't	H~5"?C
can't be	MsC)06
can't carry	R]FGC:
can't come	L=CBEb
can't do	=aDDDU
can't make	J4ZE>[
can't renew	?cLKIA
can't sell	FaLMGD
can't take	5AEJYa
canada	MEa8AU
canadian	D@IIEa
canal	?N<[TI
cancel	R?8c@R
cancel .	J/?]Be
cancel any	e5>U==
cancel in	7iFA==
cancel your	U@BZJM
cancell	(?S~)4
cancell .	I=@iF9
cancell and	_99_H7
cancell on	A<]YIF
cancell with	=TN[GB
cancell your	M;<_EK
cancell ⏎	+;akFK
cancellation	M<9jD0
cancellation ⏎	B@DgJ:
candidate	UN=A<U
candidate ⏎	O>AHEa
candlelight	;FB@Bf
cannot	Kc@+WI
cannot be	8cB=PT
cantine	YC9WB=
caoimhe	@CbEHD
cape	NBPRZ=
capital	Y<+WBS
capital credit	LG9QH[
capt	LSEaA@
capt .	LSEaA@
captain	QT=a<@
captain's	aBBS>A
car	SK=QRO
car .	UDYOJ;
car insurance	Z=A9L^
car loan	]D@UF=
car or	@cJIF<
car park	aL>KSH
card !	M:?XA[
card $	;ZA>@a
card .	S:LRMS
card :	]U@JE;
card and	OFT4TX
card as	@4?NHl
card at	HaBX@<
card by	>%l#^G
card card	G:LINf
card detail	>a??a<
card ending	LZB]*=
card expir	AVI@GU
card for	Va7V=:
card holder	VTAEW>
card in	4W@UAT
card is	PG[N9H
card need	BIHD_@
card no	YYQC=:
card number	^_D;U3
card on	OUVN(G
card or	bU>1T;
card payment	@M?cJF
card says	@KFDK^
card statement	PL?[K9
card that	>]M?GW
card to	aFF<KM
card was	TX[?=6
card when	;VHaHQ
card will	d?+N=]
card won't	FhICL:
card you	3Pq.;?
card £	ZE<NB=
card ⏎	Co"J2G
cardholder	?b@YF9
care	GN?bKJ
care .	=THcD9
care home	@MPAHa
care of	e;+UA0
care plan	=ZEZ>L
care ⏎	CX?aGM
carer	SRa4>D
carer ⏎	]?JIJO
carer's	>HeCG@
caretaker	^@;=GT
cargará	]9=QCB
cargará en	]9=QCB
cargo	eA<8FI
carlo	_LD@KH
carmen	Ja9<:Q
carnet	7c=;=K
carol	,DP08o
carol by	;FB@Bf
carpark	;PHZCU
carpet	B8MPcC
carri	6X"T,e
carri forward	4DA]Ga
carri on	ER2J5a
carri over	8L=EFd
carriage	@ZYJKC
carrowbeg	;I9;Te
carry	F^'BOS
carry on	Mc94HG
cars	KBDA;f
carte	-u9?E4
cascade	N@=YJX
case	2RLK[W
case is	NQCSY?
case no	<CJHNf
case of	>SYGUF
case you	EbGGB>
cash	F;AkOF
cash .	UNKUN@
cash in	SS<[=7
cash on	:EB]@]
cash or	b41@[A
cash receiv	EHG_@T
cash rm	GKLiK5
cash sale	?JBfEC
cash to	a>S6R?
cash withdrawal	:ZDBGa
cash ⏎	?FIeKM
cashier	@IKpL;
cashier :	?HJeKE
cashier ⏎	HLNcNB
castellano	:aV:@M
castellano ⏎	>G]@GY
castle	6[255f
casualty	?iJFM8
casualty company	DbLHN>
cat	^P1C2V
cat .	cECAJA
cat ⏎	V]KEJ>
catalogue	VE@VS?
cataract	V>FGIa
category	Co=@@8
category :	HaAFFB
category ⏎	LfNNN:
cats	:bIUD=
caus	LQY@KH
cb	aBGOMB
ce	BKX,YS
ce délai	RN;:UQ
ce jour	BgECC;
ceas	;jCCE;
cease	5p:B@2
cease to	5p:B@2
cedar	XRS8AI
cee	IHLfLH
cellar	KQ<>aN
cello	UJR<:X
cemetery	bRDED=
censu	bCFFKC
censu date	bCFFKC
cent	?NP^@M
cent je	<[BDJU
center ⏎	PMWNM@
central	OR7;@]
centre	Ba>BIV
centre .	=]IHJS
centre ⏎	GgOSD;
centro	LY@>DR
centro de	@MFGG]
century	?ZGCVK
ceremony	=>aHL]
cert	Wa?BC@
certifi	XL8<;^
certifi copy	J?MMNa
certifi that	?XHEDY
certificat	3e51FT
certificate	"n18Ed
certificate .	G5EXHe
certificate holder	E[KYK<
certificate is	;_V9=J
certificate no	8g@9DJ
certificate number	I9C[Ca
certificate of	+X.1He
certificate will	AOK^K=
certificate ⏎	5a6P@T
certification	^>@?LX
certify	82Q<Ev
certify that	93R<Et
cess	DJJdN>
cessera	BfD@E:
cette	[U3Y9"
cette date	=^DXD1
cette somme	d;:Q@6
cf	B@LTM]
cgst	NFH?L^
cgst %	NFH?L^
chair	f;583V
chairman	aG=Q>@
chamber	VT@KU=
chambre	B;YU@T
chance	ZT=GX0
chang	P2SJ9e
chang .	Q[V.X8
chang on	b?CFJJ
chang our	<I;=<g
chang to	>I6:9o
chang your	SIWYH8
chang ⏎	2PAW@[
change	68>d6l
change .	T7M[;Q
change :	KONeN@
change due	=CCBCb
change from	@FFC@d
change given	?_BCV9
change it	>BF^JR
change or	Q=COI[
change rm	KLMaL>
change the	DY:V@S
change your	NM<KFY
channel	]89_<>
chapel	FA=XC_
chara	RaN?C2
chara ⏎	RaN?C2
charg	f3JT/G
charg $	[JIF@O
charg .	OH;e@C
charg :	N?7aFD
charg a	^TA:@A
charg and	Y>IFL[
charg for	GXA_H>
charg on	fO4CCI
charg rs	QE[=HL
charg to	UB-d<>
charg you	A;i=D6
charg £	B?[0D^
charg ⏎	B6?]Ga
charge	qE"S;H
charge $	jH8E?F
charge :	a<8XH6
charge for	XD?9C]
charge has	G@C_CR
charge if	VSF>>W
charge is	f64KCP
charge notice	c;F?HN
charge of	bP5=^5
charge the	QREZE:
charge you	BiFDK8
charge your	[H8]C6
charge £	X;NZ?2
charge €	e=5UF<
charge ⏎	L5VP<X
chargeable	NYFYF9
chargeable income	PKH[N=
charity	4HDJ:j
chart	>>JFKe
chassi	FdLBM=
chassi no	GbLCM>
chat	ZT>8Y@
che	YWA:EG
check	W6eC0W
check .	RV;ZQ;
check :	a=JVLP
check at	aD9LMK
check by	mD;5B:
check date	ZGZ>I@
check for	F=dO@7
check in	X20SCa
check no	H;]CGU
check on	eGQ:=2
check or	kFIFF2
check our	eL;LLF
check out	M2K^9V
check payable	dLCBNE
check that	>LYOKW
check this	@ENMLd
check to	kQ3=?2
check up	@79Aaa
check will	1?o9J9
check your	9YZ7@O
check ⏎	=72U?l
cheese	6;AMfK
chem	PFB?G_
chemical	aZAEE9
chemist	AQC@YT
chemistry	N9TUDS
chequ	lGM.6C
chequ to	aEX?@7
cheque	b=o44(
cheque .	[L9<=Y
cheque by	a?V?C?
cheque for	;=jN@7
cher	dM2P5=
cher monsieur	Z^B7C:
cher parent	[99W>I
chera	JNNgN>
chera ⏎	KNOaOC
chest	cJFFNB
chez	;I=6aU
chf	ZNO<>E
chf ⏎	]4Q=AI
chicken	>IERB]
chief	X;GEJ^
child	b3R)/a
child :	>=FGFg
child benefit	NES=JW
child's	ELaQ=N
childcare account	Bb>LGJ
children	6M;4>m
children's	TQU<SC
chimney	DS<;b=
chiropody	gED@F@
chocolate	7<DKDf
choir	aF=I>K
choose	)nH3KK
choose a	:]AETO
chop	B>KVR_
chose	_>Z5=7
chosen	L4?*Jq
christma	Q/[NPG
christma .	aQQH>C
christma do	JCb@A<
chs	cDBEK?
chua	aC<_H2
chur	:T?BGa
church	fD9==H
chèque	S1BS]*
chèque .	kF=4B?
chèque ou	eIC8HE
chère	9eDT?7
chère madame	=YH[E?
ci	>D=S?^
ciao	IR>a;2
cif	:LJ@Me
cinema	>UFIZ=
cineplay	;U>QEX
circle	W:@?>]
circular	SM>DFU
circulation	9W?TEO
cita	AR<T@Z
citation	^SKGJ>
citizen	GBDEEg
citizen ⏎	E?FGHh
citizenship	BGC@Je
city hospital	YGK@KR
civic	LEB;Ga
civil	?IQLI]
ck	AGHbD>
ck ⏎	@GHbD>
claim	"A~;N;
claim .	Gcb05C
claim :	==^EH]
claim and	CTC]M@
claim bonu	Y7B>Gb
claim for	=@l6BF
claim from	<DDcMI
claim no	RBS=KU
claim number	:JTVYJ
claim on	Y@KUGF
claim receiv	=@a9CW
claim was	IEcDM=
claim ⏎	JDhO;)
claimant	H7dB;M
claimant :	DD]@KU
claimant £	fL?IM;
clarion	E?DFdA
clas	?pR.;H
clas .	>S^EHE
clas :	-_KP>P
clas c	H_KKL@
clas is	XLFJ]:
clas ⏎	R@KJJ^
class begin	CBTZV@
clause	SeL=E2
clean	L8]RAQ
clean .	8=_HEV
clean air	T>@ZEA
clean and	VcG??;
clean £	MDaAHE
clean ⏎	LCT[G=
cleaner	T@=aD<
clear	mE)^@4
clear .	]=<[C=
clear by	o>N0=6
clear fund	l6;DD=
clear on	CIGcI?
clear the	NQ-M5Z
clear this	bLHBJB
clear £	KA<@b;
clearance	<[M^R8
clearview	Z<>RRE
clerk	J:ZCSS
client	^@5(T]
client :	_W9BBF
client account	hG7KJC
climb	9c?A?M
clinic	DE(N3i
clinic .	CBKIKa
clinic ⏎	UU4O@K
clinique	JX@YF=
clio	@TE=IX
clio ⏎	@TE=IX
clive	UYFFV?
clock	_?V7M:
clog	G@D[CT
clos	0=:cRe
clos .	5K+v5:
clos :	A=GMJc
clos and	TSZDJ>
clos balance	J;3D@h
clos date	YGH@LU
clos down	:CLFfA
clos feb	=Y:OZ;
clos february	^DF@CS
clos for	?U3PEa
clos from	>BDC>g
clos on	:XTAMU
clos ⏎	LC2aNI
close	aaH"E@
close of	bRM;<9
close on	AfW<Q4
close the	R=AD@[
close your	@_GGJK
closure	7>:V]T
cloth	U:6R3]
cloth .	W??C:[
club	_I/Z=8
club account	]a;C<>
club de	DJ7d:9
club ⏎	tL(K62
clémence	aAFV?<
clínica	^6;N=Q
clínica dental	a?<O@8
cm	O458Qg
cm ⏎	P:<6>f
cn	=M@_FR
cn ⏎	ARFaJ?
co .	OSVaS'
co op	F;_QGJ
co operative	RHVM@F
co ⏎	[R>4F^
coach	X?EVHK
coal	P?@@Ea
coast	J@GVSQ
coast ⏎	aEJ?T;
coat	TRQD[6
cobbler's	=[GaCE
cobra	VJ=?HX
coche	RS@;a<
cod	D?[MYD
code	EFA5oL
code .	KBJGMa
code amount	YJH^N<
code at	CEDHEa
code chang	g<IGC=
code for	L?A>Kd
code on	W=FIWT
code ⏎	NEKCRa
codice	?_Y@F;
codice fiscale	?_Y@F;
coffee	<AGWWW
cognome	>TY@JL
cognome e	?>[CMV
coimbatore	<EHC^W
coin	U@?UY9
col	_VDGE:
cold	P8:M^S
cole	=QRUY=
coli	G;<9aP
colin	N<JV<Z
colleague	D?CaK[
collect	W0Je)J
collect :	8EZ]MQ
collect by	XIAUK>
collect from	SSWV=6
collect it	5?YYF[
collect on	k:2FCI
collect the	CI7aUK
collect this	aH<.H]
collect £	GT6e@0
collection	eUKH'=
collection agency	eJDJM@
collection ⏎	SM=>B[
collector	iFK>D7
collector ⏎	aKFHMA
college	QMeFH.
college of	[WDHG@
college ⏎	PKaM84
colorado	9UK>Kb
colour	<XDQYI
colour .	D^HUF@
come	TCCe8P
come .	@TbM;K
come again	IMNjN7
come and	<a-LMV
come back	8WTaR7
come by	Y7S1<_
come down	TH@;?]
come first	A?HLaT
come home	K>UX:R
come in	NHaH.N
come into	;^AGLO
come off	cJ2Y2'
come on	=?Fa0^
come out	_6<f83
come through	8>VZGR
come to	XX;>IO
come up	_>ABDW
come with	KJS9SW
coming	V=F@SZ
coming back	8[a<CL
coming up	_FC@CN
comme	VR<=AT
commenc	FaO?Y;
commence	X@D?GX
commence on	?GKCKa
commencement	KdGTJ5
comment	G2CB@l
commission	/Fj:FX
commission %	<IcF@C
commission consular	A[UNK=
commission expir	ARGF=_
commission ⏎	=PBEGa
commitment	J=WGYG
committee	Q1FG+k
committee .	RCE=IX
committee ⏎	Z9YC8L
common	Fc>ABH
community	POSI+R
community college	]9T8?N
commuter	EVJKZ@
como	TX95?W
compact	@fFID9
company .	NS^KO@
company has	EaMMJ?
company reg	KMNcNB
company will	=CcHKD
company ⏎	EQ4I?a
compensation	AEa:AU
competition	==ZFE^
complet	0a4SPR
complet by	=bEMIH
complete	2HDaNa
complete .	88=^GY
complete ⏎	6IDkD?
completion	JJZ7<V
compliance	RI]FB?
composition	_:G@EV
comprehensive	ZXG>D7
compte	I3N^)[
compte se	TA:ZC<
compulsory	>^ILJU
computer	MW>TTB
computer generat	=XHaJ@
comunidad	SQ4Q<P
comunidad de	SQ4Q<P
con	Za"MJ;
con el	EZ;V>G
con la	T;GBG[
concern	:DaQLP
concern ⏎	@O]HMK
concert	R6I/-j
concert is	AHKIEa
concession	USAVB=
conclud	7nAAC4
conclud on	>eCIH?
condition	JU=@Eb
condition :	EbKKK@
condition report	D@EKLb
condominium	fB>DFK
condominium corp	aEAGHO
cone	R?EDZN
conference	<AQUGX
conferr	A?HKHa
confirm	"6SuBT
confirm .	6@WZBT
confirm by	=ZBDCZ
confirm that	):Mh@X
confirm your	5H]TGV
confirm ⏎	<<]^A7
confirmamo	:==^G[
confirmamo que	:==^G[
confirmation	*60]7p
confirmation of	=5BZI[
confirmation ⏎	<3<_?b
congratulation	4,aQBa
congratulation !	3?^SUK
congratulation mr	BAVaO@
connect	R@KGWS
connection	^P:U:B
connor	A@FBFc
consent	OYM@GP
conservancy	UH;YH:
conservancy charg	UH;YH:
conservatory	];>=^;
consideration	7@DDAj
consideration ⏎	@BJHBb
consommation	jD>9F=
constabulary	LTB>GY
constaté	W@CZ?=
constaté le	W@CZ?=
consular	UTHS8G
consular section	a57Y;P
consult	OXXDJ<
consultation	I?WNDT
consultation ⏎	<GWPHT
consum	aHGBNO
consumer	fMO4E@
consumer name	cHGJO?
consumer no	aB@;IS
consumption	T:BQJS
contact	=MHTTV
contact lens	CdJIEA
content	O^HQ@?
content cover	DSK[P=
content will	bFIGLD
continu	FZ:[CH
continu on	M^O]P<
continue	+f9PV8
contract	RfEB1J
contract for	>[F]I?
contract is	AaBIDP
contract ⏎	T]S<AA
contractor	b:Q=CG
contrat	RZ,Q8J
contrat santé	QO;WCI
contrato	0e?5AT
contrato de	9_B;HQ
contravention	a@EABO
contravention ⏎	aGIEEF
contribute	a8><CV
contribution	i;L9BN
contribution $	S@F?A_
control	=jABX?
control number	@TIIaL
controller	Y?FIIZ
controller of	[@FIIW
convenience	cKLHO>
convert	7a?UBP
conviction	N<H]JU
cook	QLC>BZ
coolabah	aB<9FZ
coolabah bank	ZI@@HV
cooperative	WI=RMI
cooperative ⏎	UI=RML
copay	GF<@Ba
copi	V5X4NS
copi £	QKY@F@
copper	IY4W4K
copperline	QHH8K^
copy	,>HTJp
copy .	7EBXCb
copy for	?XDEIX
copy is	?BFZKY
copy of	;A[EE]
copy to	B?GAJe
cordelia	ICCaIC
cork	ZA;;a<
corkscrew	:VDEYT
corn exchange	R6:9[Z
corner	RRU>EM
corner sofa	TGZ>MK
corp	aDAEGR
corporate	]L?UD<
correct	9LADNc
correction	KDE@[R
correspondence	cFIJM@
corrigan	XE?KZJ
corsa	9^>UBK
cost	fT@8FK
cost $	eL4H:E
cost %	AfKLK=
cost .	GZ5UMQ
cost :	L=G:Ga
cost of	N6a1VF
cost you	Tc?8Q9
cost £	m/1SJ;
cost €	9gKCGD
cost ⏎	aXLDJ@
costa	QN9MSQ
costume	l7960M
cot	:?Z=B^
cotisation	e)IV1+
cottag	aCVDT7
cottage	aI=UQ2
cottage ⏎	W:DPWP
cough	bH;<;Q
cough up	j==?B;
could	f<".jC
could be	aT=FP;
could get	TP@>;[
could have	I<GCdC
could not	-J6QhP
could you	uG),9A
couldn't	gO;3B9
couleur	L=NLNa
council	Q[7N,Z
council of	T_D=GE
council tax	M7D_@R
council ⏎	LXFN5P
council's	[aADD:
count	_D%>Ga
count the	c?BFI@
count ⏎	F=KaK]
counter	d<G^4B
counter by	d>GCEF
counterbalance	A[IEZ9
countersign	CFHFJa
country	GW63PY
country plann	CEJLHa
county	GJHY._
county .	?aGJLE
county council	RQM:ES
county court	YB4QFU
county emergency	>QWFHV
county government	CRF]J=
county of	L=@VJ]
county treasurer	OGXRG8
county ⏎	QKT9AX
couple	AGJIaB
coupon	6)1/{*
coupon per	D@KGaF
coupée	=B@BDe
coupée le	DDADHa
cour	GAa@Z9
courier	087ahN
courrier	XC]>C;
cours	IO;A]Q
course	OW9IFT
course .	WO?=AX
course fee	MJ:[ED
course of	@AHIFc
course on	ZWNGM9
court	a5H_+O
court .	^MP<BG
court :	Y<DAI_
court at	]7B07d
court on	::G<Hl
courtesy	:N<XWQ
courthouse	GECGKb
cover	YZ2^7A
cover .	[c9V?-
cover :	8aEaB6
cover by	GE;cHK
cover ends	YNH7FR
cover for	_a?=?4
cover from	AHIFCa
cover is	]N@XF4
cover it	RH8aC:
cover on	<aYOF>
cover start	BaMWJ@
cover stop	=hMAG?
cover the	IEB<Ic
cover this	@QCcLF
cover to	AdJFI>
cover will	=SFaI=
cover you	UX@CCL
cover ⏎	YMaDK;
coverag	GeONO<
coverage	=uK9@6
coverage and	KdJKN=
coverage is	@dJKG9
covey	QFAaG>
covey ct	QFAaG>
covid	E:HEDe
cowl	MYCUE>
coût	REA?:a
cp	aD;>KY
cr	E?ZaE>
crack	[7W;KR
crane	V>CHXR
crate	@XFDNR
cream	cA>==Q
credit	"Yra==
credit $	G<O0Ia
credit .	2OFYVV
credit :	3aWBCO
credit balance	2EVhLC
credit by	O;b=@8
credit card	a1IUXA
credit for	BFSaI?
credit is	JW;XDI
credit limit	kK=8M:
credit note	,e.e70
credit notice	;HeALA
credit of	(hGY>Q
credit on	-8gLLR
credit s	@CaDKS
credit so	BJg:L>
credit to	2)sX5-
credit union	W=6HN_
credit ⏎	:ZH[7N
cres	T?AOJX
crew	NZ4U=L
criminal	LBNLNb
criminal record	N<NLOd
cros	KV,G7^
cross	EK4jO6
cross with	OA>b==
crown	TF-HVU
crown court	?=EIEi
cruis	PG@;aH
cruis guest	aLG@MN
cruise	[<;7d@
crèche	Q<;Z<S
crèche les	L=<[=T
crédit	>QB=UV
cs	CIH_a@
cs date	MNNbNC
ct	MG=VCW
cu	aaFBD:
cuenta	a)aP9%
cuenta el	U:DVHH
cuisine	E=GGa@
cum	<ZEYGI
cuota	D-/i2R
cup	bBDNG@
curlew	[AH=JX
current	OeR?0G
current .	OSK[H>
current account	+Kb1?a
current charg	aH=PME
current licence	NaJEG=
current plan	^;F:Ga
current read	gILIO;
current year	a=VAJ?
currently	8WWDCW
curry	=RB^CL
custom	M@;PQ[
custom ⏎	KEB4Cd
customer	@IAEdW
customer :	4KTU>[
customer care	<A]A^B
customer id	MaI<MH
customer no	_DK@MI
customer reference	4;a<La
customer relation	IJU?NX
customer service	@UBSJV
customer your	7^4La5
customer ⏎	:P,UPa
cut	P>VLSJ
cut off	a/b+8S
cx	XTRHI>
cy	N;MNLa
cy ⏎	N;MNLa
cycle	kMQ.93
cycle :	d>B@JA
cylinder	S<OMAU
cylinder ⏎	V@>RBP
czech	T^MHL?
d	6a6Q?_
d .	DY;XSH
d b	JIMDOa
d c	KAMKNa
d o	A9HEKi
d ⏎	II;YBa
d'activité	:E_AAZ
d'allocation	R>T;DV
d'armor	NTA;AX
d'armor ⏎	NTA;AX
d'assurance	ASX@DR
d'habitation	fFC=GA
d'habitation sur	cGG?HC
d'ici	bR<,7N
d'un	JW?VW3
d'une	D8><bQ
d'échéance	bTA4E:
d'échéance ⏎	cHI;JH
da	Ua=@M@
da .	V?>FH^
da sie	WYHFF?
da uns	NCDaI@
daarna	ObIQ7&
dacosta	C8IKKg
dad	QYK66U
dadurch	Q;U;JW
dafür	b?O?F;
dag	=_;@@U
dagteken	X=NS?;
dagteken :	UC;WGC
dahin	ZK:]E6
dahin können	GBIbKA
daily	gTG@6:
daily charge	eJC>J>
dak	ADT?_=
dal	=S4d<F
dale	V5a3VK
dale motor	ZEX?MA
damage	<aa@CG
damit	6SDa7K
damit ist	?@AcJD
dan	Mi2/%Y
dana	;UCaGI
danach	dg6EB"
danach verlängert	AaHGE@
dance	L@JIVX
danforth	JVEI@X
daniel	ZPR<U<
daniel mokoena	EEZZE@
daniel t	V7U@BU
dank	:62i;O
dann	Ya)1R;
dans	U?BAYO
dans la	XFCCZ<
dark	=VFRFa
dart	aBW:E=
dart dale	ZEX?MA
das	K>bG%V
das geld	Y6XQF3
das guthaben	3Bn;G@
das nutzungsrecht	CUAaK:
das verwarnungsgeld	EC<cH?
dass	WLHY5@
dass sie	WX>8GT
dat	TU*U3K
data	=R_"TS
date	YVBN7Y
date .	0Z5g8R
date account	bNJGMA
date amount	c9Z0D:
date and	dGE0>T
date by	aBDFLN
date dec	DC=cE>
date december	_XS;D3
date description	LC=<Le
date feb	WA:[GF
date for	nA0-9K
date in	F?MLLb
date is	N==>Fe
date issu	7[?<EZ
date jan	^5SJCI
date january	GY[U<?
date july	XKE?IU
date jun	hTJ?N8
date june	F@HEMd
date limite	i=98?:
date mar	QaMKMA
date march	WQH=KP
date nov	VJ=SMB
date of	CTAJ@a
date on	>F:LDc
date rs	aHA@LC
date september	_@JGNT
date to	fDGBJ>
date transaction	JIB;Lb
date without	bCAAHF
date you	S_JIM>
date ⏎	[OPO<B
dated	8<Hm4X
dated december	7>KaG]
dated january	9?5kBH
daten	:C^DJY
datum	MSKC;U
datum :	L4TOBW
dauer	4=;AAg
dauerauftrag	_?>BKS
daughter	TIQH9T
daughter funeral	dI?JLB
dave	]QKGJ@
dawn	L5DDDg
day	Oa8+ZW
day .	CN^:5]
day :	BEY7aN
day after	^Z=,<L
day and	RV;3PW
day april	?aHI@R
day at	@YIIBX
day before	YL;U;G
day blowout	@DDGaD
day december	cBA?MA
day feb	P@HB[O
day february	MPFH[@
day for	aO/KNC
day is	TX19KR
day march	[>CA@W
day new	<GDADd
day of	0SSGNa
day or	>[TFJM
day spa	AaLIX:
day to	aYACU3
day trial	>YEHWB
day with	9P?SI[
day you	<aO<<S
day your	U]JIJ=
day ⏎	[.77R[
days	b[C;?I
days .	LH"VaU
days after	Z@?EEX
days ahead	dX?:H7
days and	KX]:=E
days before	@O<h=2
days for	BBFJDd
days from	WN9;VO
days holiday	SV@JLQ
days i	R?BSW?
days left	5q><;4
days of	TOS4ML
days prior	Y@HGMV
days so	j:;?EL
days that	UfQ?C0
days written	>XNMNT
days x	LIBaI=
days £	^HU?H=
days ⏎	KXP5PM
dazu	A<CCVa
db	<PFT[>
dd	SaSB?I
dd k	ZEX?MA
dd ⏎	HaSRM:
de $	gAD?C9
de .	IaFYS"
de :	E;<UBc
de a	@V[EJC
de alquiler	PYCUI=
de bic	;HIFMd
de contravention	bEGBDC
de diciembre	J'aW.M
de décembre	]CVSC.
de electricidad	YHB@KS
de emisión	PDI@MZ
de enero	S)Y=SQ
de fin	QTW=E=
de fond	aJF@IF
de garantie	@^^4;7
de h	7;=:Rg
de junio	Y];9DE
de kies	Q><^A:
de l'année	TD;<ZP
de la	RSLF"S
de linde	]M77@V
de loyer	=GCdH?
de m	G@AbD<
de ma	Y>HCJX
de marzo	VTCJ3L
de mayo	VU<8ES
de maître	eBEDG?
de naissance	DhHGI;
de notre	]>AUF?
de nous	Za@4E7
de noviembre	_;7<>a
de pago	ZB>:DY
de paiement	[G[EJ7
de propietario	V85S<U
de que	TZ8O@;
de saint	PG7H9Y
de salud	?JEFG_
de su	RUZ9F=
de séjour	EdGFF:
de temasek	MFCaF@
de votre	IWWRM7
de vous	TUD>DT
de wit	4WT1BX
de y	Z3<M[;
de €	W"Md_"
de ⏎	N@UMFS
dead	Q[<G?O
deadline	F/-]aA
deadline .	9BBaEa
deal	,IB#tD
deal on	ANF?[P
dealer	=_DBZ=
dear anke	^UC?IC
dear anneli	_RBAI>
dear brother	aCFUH;
dear callum	WB8_CO
dear customer	<^"R^J
dear declan	]Q>=BM
dear dr	5Vg>FE
dear famili	=<CIEg
dear friend	X>7T_C
dear hannah	?WF>La
dear homeowner	BWEK^;
dear investor	IAU?]@
dear margaret	gJK3D3
dear mdm	SEU<?[
dear member	QO=a:E
dear miss	-H[LE^
dear mr	VfGC3E
dear mrs	=_cX:4
dear ms	?aRO0T
dear neighbour	V0:=aT
dear noreen	_OE?@L
dear oluwaseun	ZH>ERR
dear owner	JQF^F=
dear parent	Z:ZX4=
dear policyholder	T@USNE
dear reader	/U9^NI
dear resident	K7REZW
dear subscriber	]K;X9:
death	EQRA?Z
death benefit	@<XJI^
deb	S<FaI=
debe	aN26Y7
debit	o#"r2>
debit .	D;7eQI
debit :	LJ;]HH
debit card	CZ>8AY
debit credit	<I@_NP
debit date	aECLL>
debit for	kC6.JS
debit from	E=8kE3
debit of	[=@VAB
debit on	K?4j>6
debit order	u@61A0
debit so	QJDaI5
debit the	HT>aL9
debit went	>AaSJS
debit ⏎	]FY7@I
debt	y@+L5*
debt and	aMEKN@
debt recovery	aGEFIE
debt to	^XIAI=
debtor	J?AbH?
dec	S"NVJV
dec $	c>IO;*
dec .	S.XQ*V
dec :	:;=c<X
dec ?	p@;8:8
dec and	E81f]0
dec dec	M=^?@O
dec is	_C<VA4
dec or	YB8>?[
dec to	QA6a=P
dec £	]E;RI;
deccan	JV9JCX
deccan bank	LT<MEU
deceas	E?aEFJ
december	W0a>PJ
december !	N>J?Na
december $	J?OT=X
december .	Z"kBFC
december :	V8SA>V
december ;	c:Q8AD
december ?	hBI>=;
december and	a3@>MY
december at	7BSDMa
december between	>AZHEU
december december	<GX??a
december for	YCM=X7
december has	EE>^LU
december if	J8AHFd
december in	a>@QC?
december is	<AN]CV
december op	V[W=@2
december or	@2a9;_
december so	l6BO50
december through	W?BC;_
december to	>Ua"<V
december unles	RWTAH<
december £	OK*R6^
december ⏎	E?QOBZ
decid	2U8WQW
decid to	>ZG^F<
decision	48]U=a
decision ⏎	CHJNOa
declan	cT>,=L
declan mulhearne	aWCEF?
declan ⏎	VZC@IL
declar	RXWCF6
declaration	EfFHJD
declaration ⏎	ChJLL9
declin	]V>DG;
deduct	H=OO?_
deduct from	_P<JOP
deduct ⏎	HE@ELc
deductible	AjX:D?
deductible $	9fX>ED
deduction	Q1jU8*
deduction of	8DhBHF
deduction ⏎	Y;_:E:
deed	E:9aCa
deed ⏎	B@FIKa
default	mF:2A<
defaulter	h>=?I=
defendant	[8HV@O
defendant :	T?;SGX
deferr	_G?DJN
degree	E?FIHd
dei	O8AVEW
dein	O8RZB?
deine	7XaACR
deinen	W:;VET
deinen austritt	>=GYIY
del %	dG?ECD
del .	A3X;?b
del al	L<h4=0
del de	A#a<]T
del valle	VA9XF=
del ⏎	a@W?A9
delaware	LBOOOa
delay	3<hJV7
delet	4h@KT9
delet .	9fD>W=
delgado	VVDTI>
delight	SFRE?X
delight to	T<T?BX
delinquent	pB38;;
delinquent after	iE:?@;
deliver	<@Ib_H
deliver :	MFC]@D
deliver on	O;2Z9Z
deliver to	>7SWWR
deliver ⏎	QBRAZ@
deliveri	?ERGb@
delivery .	??A;Be
delivery is	EZd>C4
delivery on	=@GEe:
delivery ⏎	^F=<AX
della	SPY/BN
delorme	_XC;E9
dem	VFOJ"W
dem .	;fUPA5
dem konto	^9W;=5
demand	^:.XKK
demand ⏎	hDAAG<
demande	3T5aVE
demeure	bBG?GD
den	USFD?P
den .	9XZBFJ
den antrag	?hBCE6
den betrag	]WEM:/
den zeitraum	SFJWI@
den ⏎	WG@TKP
denise	MT8P;X
denn	;_BADU
dental	U@=a/M
dental and	FUH^K>
dental plan	6XDTEZ
dental surgeon	SG@WLB
denuncia	aEBBEE
dep	9:>WEa
depart	<IA_Y@
department	Baa:EO
department of	J[a=;E
department ⏎	?Y?RQK
departure	5=ACFk
dependant	aCPDFA
deposit	X0vBI2
deposit $	VPY4?E
deposit :	aOGDN@
deposit advice	:aTEFM
deposit are	<DBCa[
deposit at	TD_DD2
deposit by	IFaDF?
deposit date	;YbHK6
deposit held	??[CIY
deposit is	=KT<VZ
deposit of	V<=ZY5
deposit on	9<YaA:
deposit paid	S0RR5U
deposit receiv	rC<3?8
deposit to	NDbAC8
deposit £	tHO'5&
depot	6I@IQb
depot .	GCBGEc
dept	Z/TBaK
dept .	a:?=YN
der	_/SH/[
der .	^AM:FC
der beitrag	S4:RFa
der betrag	l.AL;8
der jahresbeitrag	lC6;B<
der rechnungsbetrag	:G@cHM
der unterricht	WC?EEU
der vertrag	@f?AI:
dermot ⏎	LFSSW=
dernier	96</ac
derrama	R97S>V
des	DGD<Ih
des deux	L?PU@T
des eaux	R=8LAa
des glycin	KD@YDU
des impôt	dGC>IB
des rois	I?=7WY
des tanneur	H@BUXM
des tilleul	CYG>F[
desc	TMMbM9
description	COFCHe
description amount	D_><LY
description charg	aJGWOA
description rate	MJI?Na
descuento	B@?;cF
desert willow	>QIZKP
deshalb	MaV;E9
deshkar	GF[T2L
deshkar ⏎	;VVAEU
deshmukh	DCKJKa
deshpande	JMZUL>
deshpande ⏎	LM[QM?
designation	BEZ@KY
desk	LjHL<7
desk .	FU]U@3
desk by	TQ9;RZ
desk or	UaI?LC
desk ⏎	OI_;PF
desmond	@PVaCE
despué	aR:>?O
detail .	HYU[J7
detail are	aY=UE-
detail by	VZSED:
detail ⏎	DICMKa
deutsche	I<TAA^
deutschland	DcIJHE
deux	KQF]7B
development	S;NFEa
devi	X:D[DB
devic	P^;LT-
device	aCSI@L
devolución	I<_/6Z
devolver	AHb>IA
deze	40:P]^
deze brief	<<EXFZ
dezember	VFc"D>
dezember .	MAg8;/
dezember bei	IFZ?GT
dezember ⏎	6]YCA@
dh	[FC:JV
dhr	R?UCER
dhr .	R?UCER
di	RKGO4S
di €	]?ATG7
diagnosi	FCMHNc
diagnosi :	FCMHNb
dial	7VY8JM
dial to	=J^>9T
diciembre	J'aW.M
diciembre .	_=7:FY
diciembre de	.=aaCJ
did it	NFWYH@
did not	g=<=KK
did you	MH[=OM
didn't	a2Y07T
die hauptuntersuchung	Ac?AB>
die kaution	U=[?JA
die lieferung	?=?FdB
die mahnung	5CAiG<
die monate	V@SEHB
die plakette	Ac?AB>
die rechnung	DA@eI<
die wohnung	<Za8F>
die zeit	J?UDHY
die überweisung	=BeACC
died	Z?>HZL
dienstag	QG8>XS
dienstag .	S79@YV
dies	<^?PWF
diese	O?SN:Q
diesel	cG;QC;
diesem	ZBD<PW
dieser	:SSE]>
diesmal	d<R8;7
difference	Y7_2==
different	UU=BFU
digital	CII7Ya
digital ⏎	DXJAZ<
dining	M[@@LB
dinner	4aNKLR
dinner money	@;aVJP
dinosaur	HS;8?a
diploma	>9VDHe
dir	G9d;C?
direct	D"Ju=O
direct debit	N"&{?B
direct deposit	1@q7D;
direct ⏎	?DSAHa
direction	FR@DG]
directly	>DYZGG
director	Q>MBD_
disability	;EUILa
disabl	=aYBD8
disabl park	FV]FI:
disagree	N:O>A^
disappear	:C;5^_
disappear on	B9CEaa
disc	FY9a==
disc ⏎	C]HaK6
discharg	[:8UBW
discharge	V.W0=b
discharge summary	DBIAKe
disclosure	>MaBMW
disclosure ⏎	@S^@ML
disconnect	INAaE9
disconnection	p@?<@9
discount $	aaFBN;
discount £	DJJbLD
discount ⏎	R^LXM5
discretion	^MKOL>
disdetta	=PCUEP
dishwasher	BTDMa8
dismiss	@EBeJ=
display	>a@UDH
disposal	dHIAEG
disposez	aIGEIF
dispute	YE@[I>
disregard	+3/vAD
disregard the	-B?pJ9
distribute	=GaHKJ
distribution	H>W?L[
district	P=L=1i
district council	ES<M=_
district ⏎	Z:M<AS
dit	Y1_&4P
dit bedrag	W?[4B<
dit jaar	:?a=CW
diversion	>FD@Fd
dividend	(2r5<J
dividend ⏎	=BdCC@
dl	9gGHIJ
dl ⏎	KaMJMC
dlamini ref	REY@MJ
dlamini ⏎	]M@SLI
do	@N=[H]
do .	F0Fb?[
do :	dB?=HG
do anyth	>+[^=W
do it	_[64Q?
do my	eBFG@?
do not	77EmXU
do noth	0iNJ9M
do so	YXF1T?
do that	9gZDF4
do the	<_8U6U
do this	=YJ=I]
dob	<U7B>b
dob ⏎	DP;HA_
dock	VG:RAY
doctor	@^AL8W
doctor's	>[CCJU
document	9N>L:f
document .	;G=RH_
documento	7Z?9D[
doen	,CGf>R
doen .	55Q_CV
does not	.XfNDM
doesn't	a+DV4_
doesn't suit	@AHEFe
dog	%U5^UK
dog ⏎	ABDbGA
dogs	KO5S]K
doing	<R@VLY
doit	YNC?W=
dollar	7Q6Ki:
domain	@YF6UN
domain name	DZHBY<
domestic	abEBG3
don	[CGJ[;
don't	FVP['R
don't have	6L_aN@
don't hear	GeCDEC
don't let	8VY>DP
don't make	Y>=QCQ
don't miss	WRJGV@
don't need	9)Zf:X
don't pay	FS;ZQI
don't want	I?D[:a
don't worry	V>HEJ^
donation	<<=I>g
donc	8QKd>8
done	WIIU1M
done !	H8eM;D
done .	NI9^=N
done :	IVF?KX
done today	aF@MB@
done ⏎	f@<6CR
donkey	<CB?X_
door	<8?Ddc
door .	OH*Qg@
door on	D<Y@L]
door open	A>G@U^
door ⏎	AS5SSV
doorway	>G^?FP
doreen	a?a:I:
dorothy	@HZCLY
dos	]48;[K
dose	A485<o
dose ⏎	HALIJa
dossier	U3;SSP
dossier :	TBFYD@
dot	a=YAC9
double	<-<MeI
down	fI"FMG
down .	SQ@VP3
down and	]]FFA>
down for	_L<R6F
down on	^=C>GY
down the	=QGZIO
download	=a>DRL
downstair	RCF=K_
dozen	*J6TgF
dozen for	C7CAaU
dozen ⏎	:NG]T@
dr	R?L;+f
dr .	[FN0.W
dr f	JDaQK>
draft	V6I^:G
drain	Y@7D>]
drama	b>FRE<
draw	GDd/c%
draw held	EIaHHC
draw is	^TMB>=
draw of	;DaIYH
draw ⏎	P9Y?[8
drawn	d7P*]*
drei	;IDEaP
dres	W;@W7R
drie	=Q<[Y:
drill	?aEAY7
drink	HKTIb6
driv	8yID;%
driv licence	=sGBD-
driv without	CaJGGC
drive	JZF8PQ
driver	MR[8@N
driver :	QIZ@AP
driver license	@YEDEO
driver will	9@c8BT
driver's	HcFBAK
droit	RAaAIB
drop	MIN["U
drop in	WS=>BW
drop off	AT<^8W
dropp	a/@a7H
drove	XPFRE@
drum	Y<a@:>
drury	AG]VH?
drury ⏎	AG]VH?
dry	JUOJ?T
dry .	>NJEDa
dry fork	RDa=G>
dt	f=<=?@
du au	WP5DZ5
du décembre	9?aaD:
du er	?;Y<VX
du janvier	71-caP
du littoral	SEV<FU
du novembre	M?TYA<
du rhône	>FW;JY
du val	?FJX?[
du ⏎	FRVX;:
dublin	<@WFHa
duches	dCA@CA
due	M">V"~
due $	~?13F7
due .	YJ%R7N
due :	JPT@9S
due after	cFADGA
due amount	SGYMI=
due and	eC@NG5
due around	H?O:A_
due at	T;:Y>N
due back	48<0<q
due by	X7IU>C
due date	m-"g?%
due dec	KG?a@9
due december	G8B^CT
due dt	gB=<A9
due feb	864B6m
due february	E8-]:X
due for	)UXNHR
due from	;G_=IV
due in	>3a"-g
due jan	L1"n9@
due january	Y@/a3H
due july	QMFZN@
due march	F.1X5a
due may	[5?QBS
due nov	LC9ZDM
due on	a2ZF9O
due r	ILFaM>
due to	3Cq".T
due upon	gMJAO<
due usd	@aIVN=
due £	cC_35G
due ⏎	K%"e.[
dues	_)'e1?
dues ⏎	JEEaH;
dunmore	OOOa7C
dunmore ⏎	AU9gD5
duration	DeIHG>
durban	N[?WE:
durban ⏎	PW@XE<
durch	>]@B[A
during	aJPBEH
dust	6X:X:[
duty	[R>DNJ
duty $	V?GXJF
duty to	DaLNJC
dwell	4nEFJ;
dy	CL@QJ]
dès	AQ7[3U
décembre	U#fIK6
décembre .	?:bU7P
décembre :	aKFAGH
décembre ⏎	SKXN?7
défaut	bCI@HE
délai	UR88TM
délivré	CfGGF9
délivré le	CfGGF9
démarche	L3YS?W
démarche à	L3YS?W
déposer	]]CBG8
dépôt	?>f9D?
día	Qc)C2P
día .	WKD?DU
día de	MT7RAS
días	?^a,8N
dû	M>Na?6
dû :	>I;fHC
dürfen	EcP>B8
e .	c67bC:
e book	>^^AC7
e c	CMGDOa
e mail	'ZRb:L
e nome	?>[CMV
e non	W5BTDS
e oe	@@E=e=
e ticket	98<QAb
e transfer	K@<g=4
e v	ZWS9=6
ea	=^DRFK
ea ⏎	KYNZN;
each	f:]<J=
each .	f/W,S7
each and	RD]CB?
each flat	NK[KL?
each month	VMCU;L
each time	R_CD?K
each year	IN6XFU
each ⏎	dJ@?C>
ean	NOObP=
earlier	La7<AR
earliest	@_;99]
early	/B]QaI
early .	??[EDZ
early bird	B<5<k3
earn	4Y^6@S
earning	-8pG>M
earning $	?FTGG]
earning statement	:HgIK6
east	PC3aHP
easter	8V4QL^
easter .	aPIEC?
easy	^U4R?<
eat	9U<E5h
eat after	EAJFKa
eaux	M82X=Y
eaux du	TA8XCL
ec	;@E]AZ
economy	Z=@E@a
ed	@NHBHd
edelweis	JFZWL@
edelweis walk	JFZWL@
edition	?ZUBFR
education	9XSAUM
education ⏎	A?GJWa
edwin	?DHXK[
ee	<EFPCk
ee ee	HHLcKJ
ee eee	F@KaKS
ee es	NNOaOA
eee	>CFZFa
eee ee	ILMaMD
eek	aAB?CW
een	?j@%TF
een nieuw	=dHCG>
een ⏎	NDOBOc
eens	_>C5Ea
eerste	/Oj19L
ees	F>MJJd
effect	:dSK9C
effect .	PZXDI;
effect from	4OUTCV
effect on	AdAGF>
effective	I^KE?N
effective ⏎	@MDEE_
effectué	@@f<D:
eft	X<aCB2
eftpo	?F@gB=
eg	FMa8=I
eg ⏎	HNa3=F
egg	IKOaOC
eggs	d;79<U
ei	FBRHNa
eigentümerversammlung	]<;C@Z
eight	RWYRD0
eight .	9UbFE>
eight week	N[6RN:
eighty	@FJDLc
ein	YaARF4
ein .	^;?AEW
ein guthaben	<HaGKJ
ein jahr	CaJIHB
einddatum	9h<<@5
eine	IdEGP;
eine monat	eB<ADD
einen	,[Q/aN
einen neuen	EgE=I9
einer	O]A<>N
einfach	?[;ZEK
eingang	VP@UFC
eingegangen	M<3lC2
eingegangen .	:8EiIA
eingegangen sein	aQ:@K=
eingeht	bHCIL=
eingeht .	bHCIL=
eingetragen	>=GYIY
eingetroffen	7R<CaT
eingezogen	X7-g>5
eingezogen .	P84g@7
einkommensteuer	W<[=?=
einlösbar	6f38I<
einschließlich	STW>CA
einspruch	ZCTEE@
einspruch ist	_I<KLJ
either	FN57Eg
either party	>LJLKa
either side	C=G@Gi
el .	Fe/N:F
el ascensor	aGEDHC
el contrato	?hD:E7
el de	HWTP1J
el día	a7=IFY
el importe	b;=SFA
el recibo	a+/a<3
el y	2Pc4@T
el ⏎	K[MW9+
election	17;B<r
election ⏎	BCILEb
electoral	?>B>Fh
electric	J@QR3Z
electric cooperative	UI=RML
electric service	aMNLOA
electric ⏎	RKWV<>
electrical ⏎	?VL_MD
electricidad	YHB@KS
electricity	YHQ"HZ
electricity bill	cD7:LN
electricity kwh	OLG=Oa
electronic	TFS<ZJ
eleven	YYEU4=
eligibility	K]IHa8
eligible	K?YLZ>
elle	Lf6L90
elm	P5T6L]
elphin	l;;?C<
elphin ⏎	g<AFF?
else	QZGW3@
else .	f:U>C:
else can	@NIKL^
elsewhere	:a;DIY
elsewhere .	?S=GK]
eltern	[<=DDS
elternabend	=IKMLa
em	BIDfE9
email	<HNUTX
email your	B?E>Ge
embassy	]Q9V>>
embassy of	bJ;X?5
emeka	5_7;6a
emergency	cKJ>;M
emi	bL5R?@
emi of	P@D^DC
emil	lMT08*
emisión	GCH>La
emission	FaMJM@
emp	AGaHKF
employ by	JBMKMc
employee	54q9@R
employee :	6=a@Ga
employee name	AGaILC
employee no	CGeIN=
employee's	CDKIMf
employer	"EGX:p
employer .	?YZDII
employer :	=R?UJV
employer contribution	<CQEFa
employer has	H???Kf
employer name	HFGJOd
employer to	<DAfG<
employer's	ABDGHf
employment	EUA:?f
employment tribunal	aE3IGW
employment with	Ea?FJV
employment ⏎	F>@EJi
empti	h9?>FF
empty	=n/GDG
empty .	<fFFG>
empty by	W_?A@<
en :	FBJHLa
en el	JOa9;C
en la	R@OR/N
en ligne	][E@H;
en met	RLD;PW
en recepción	K?CWEV
en su	R2WVB;
en troi	YAY:A<
en vigor	9aFVE<
en ⏎	CF_PK=
encina	P<9TDZ
encina ⏎	P<9TDZ
enclos .	aS5WG9
enclos certificate	B=B^JW
enclos form	?[=G[F
encore	bM?3?S
end	Rh:AH<
end .	X^CAG:
end date	5iM8EM
end of	VX8Q<G
end on	Qa1X55
end ⏎	L_FGE@
ende	KR9:D[
ended	9IT]=R
endet	=W/FiA
endet am	=E;Qd5
endet somit	?hB;G:
ending	@]IN"Z
ending .	VTCL?F
ending :	HDS_N<
ending april	CE=>Mf
ending balance	3C<>Jo
ending in	:A:jFD
ending march	=S=6De
ending on	aPFO8-
ending ⏎	H[XO6>
endorsement	?^EIIO
ends	-g"-oF
ends at	BcMJU:
ends february	?PGHM[
ends jan	UQFAW>
ends january	ECFEf<
ends march	5L85Od
ends nov	GbHED>
ends on	=a6QFL
ends ⏎	LZGC;X
ene	KBMgMM
ene ⏎	RCOaOM
energie ⏎	d>6SG;
energy	aRKCAD
energy used	[LU:NI
energy ⏎	FOOZ<F
energía	YHB@KS
enero	S)Y=SQ
enero .	F/^*La
enero al	@D>Fc?
enero de	U;YOO6
enero y	9<<DYa
enfant	[DESF@
enfant :	[DESF@
enforcement	ZK?VIE
enforcement agent	aKJFMK
eng	ZA?MKW
engagement	QDFC]=
engine	W]@=Y3
engineer	*UD<Jh
engineer :	>6BTKc
engineer ⏎	DCSGJa
england	8CBZJa
england no	>MNMOc
english	I3;8Bl
enjoy	;[JX-T
enjoy the	JBJaBJ
enjoy your	9EY=Dc
enough	jGS&L@
enough .	<AfHG@
enough in	lF@5K9
enquiry	>@CVaR
enrol	RIGEa@
enroll	QE9^BP
enroll in	PB<VCX
enrollment	F:JIMe
enrolment	_29<WU
enter on	M[PGH@
enterprise	HMNcN@
enterprise ⏎	HMNdN?
entfällt	U=MWB?
entire	aRGBND
entitl	Bb[5BB
entitl to	>[a8DF
entitlement	IY7=:V
entitlement to	@aDJLF
entity	_@GMNH
entre	BGc2>S
entri	YW0/2Y
entrichten	a?5:X>
entro	iJ/"<S
entro il	dM1&=W
entry	KaFVN;
entry of	JALMOb
entstehen	HA?WDY
envelop	O9TY>O
envelope	cEZ3=<
ep	@RGOCV
eqk	U]IDD?
eqk v	U]IDD?
equal	fD<;IH
equipment	7T:<Wb
er	E@7O?j
er février	W:B?WS
er janvier	_?>SD=
er mars	OaA:FM
er trimestre	KF:]E<
eras	9hD?DE
ercole	9Y@N@S
ere	FKMmL7
erf	XQCVG;
erfolgt	G9j9;=
erfolgt bis	?>e@AC
ergibt	W9]5EB
ergibt sich	c<Q:H6
erhalten	3"[n<>
erhalten .	G3MWB^
erhalten sie	*;e^A4
erhoben	c?.<BU
erledigt	C@SaA7
erledigt .	;CV^B=
erneuert	VD<<D]
erreur	Z8<YAD
erreur de	a;?SD;
error	.JH[6]
erst	Q:@AP]
erstatten	H?QZEN
erstatten wir	:@T[HP
erstattung	6DiADB
erste	S<a>S;
ersten	e<HCA:
es	:KQJ?f
es am	X[;@FI
es bitte	aVF=FB
es ihnen	E6_?EY
es ⏎	?MDEE_
escrow	=GaWH6
escrow account	:HdHI@
escuela	P=9^A8
ese	Oa@B@E
ese mismo	W]EAH6
esplanade	>>FZAV
esposito	9WE>E[
essensgeld	o87<:;
essential	G>HJ@c
est	@0UbMO
est donc	?@:gB?
establish	]VB=AM
estacionamiento	?YBCCY
estacionar	cD=EGE
estacionar en	cD=EGE
estate	WEaR:@
estate account	;G^IMX
estate of	U<e4??
estate tax	YLCWL=
este	6@=ZbC
esther	>D^DFP
estimada	QaBZ66
estimada señora	=_Z?F<
estimada sra	VU8WA5
estimado	8UYMVB
estimado sr	<4e:FT
estimat	UUQ)=S
estimat tax	[V:?HF
estimat ⏎	a[NLN?
estimate	RCI0Hb
estimate of	U^OOP?
estuary	@DX[CP
está	NR3K;Y
et le	PJR6@W
et nous	JRE?DX
etwa	5NeBD9
eu	CW?VCO
eur	m#aA6=
eur .	R1a/WB
eur ⏎	h>a5&8
eure	a>Y@B9
euro	e*=Xh"
euro .	a%KEd,
euro ⏎	ZDAWG;
europe	BHKFJa
eve	I9:=]a
even	TA8KOY
even .	T@<Y<G
even for	WTSC@G
evening	U:7T;S
event	K=[7]B
event :	aAFA^<
ever	@5NHMe
ever .	=9T=Qa
evergreen	Z@8Na@
every	2T2AoR
every day	U=CGaJ
every four	AEdKF@
every month	Gb>V:F
every thursday	_TAFG?
everybody	RMN/3^
everyday	=T@AE^
everyone	J_?GSG
everyth	H6IAaa
everywhere	J?X@@a
everywhere .	J?X@@a
ew	U:JJM_
ewan	;I[BDZ
exactly	@A@PL_
exam :	DFKJHb
examin	ISB@HY
examination	X;V%6^
examination form	aAGBKG
example	"Z0?mT
example .	@?H=[^
example is	HaKIKE
example ⏎	+a>DZR
excel	<>@E[a
excellent	aIEDJF
except	^EU<FJ
exception	h6>:FI
exces	QMi1;,
exces £	WY=GJ@
exchang	F;O^<P
exchange	AH4T_Q
exchange on	:U=@K_
excit	aBV=?7
excl gst	JNOaLB
exclusion	LeOOP<
exclusive right	W[@FHE
execut	<TEHJ]
executor	I>^VD=
exemption	T<:SGa
exigible	fDB;EA
exit	?YAUAM
exit fee	BeGGF;
exp	-aO/WF
expect	@Du"+M
expect it	QWYBL2
expect to	<<Z@Dc
expens	GKg1>O
expens claim	>Mc@LF
expense	HX@aCE
experience	=_=WP;
expir	8~""]&
expir :	-aA9]-
expir feb	:_CX=J
expir jan	>]MFSI
expir meter	c@LGIE
expir on	>{0(28
expir ⏎	Fb?:[-
expiration	2_@7QO
expiration date	7SA;VU
expire	'n""SQ
expire le	>R==a:
expire on	6U567a
expiry	0~8?:'
expiry .	HeIEM;
expiry :	DbKJLB
expiry date	8l@3AA
expiry ⏎	>gHWE/
explanation	EI[9NS
explanation of	DI[9NT
expo	D@KFb@
export	4Tm3B7
expres	?DC]Z;
extend	Bu3C94
extend .	:kCFG5
extend for	HaLILA
extend it	?iBED<
extension	NiH/A>
extension .	Z_H;C4
extra	6I[KaH
extra .	P>DAb;
extra to	JHX?GX
extract	@MGIIa
extract from	CBHKJc
extraction	Q;8bD7
extraction on	NCD]K?
eye	F877>n
eye clinic	T@KKJY
eyes	QaO@A>
ez	8WF@IZ
f	7^5Y4^
f .	Z=Hc?4
f o	XZOKO@
f ⏎	1R<aAT
fa	3QCP@_
facebook	OLNaNE
facial	?4DDaV
fact	=CIEDe
factory	>aCJ@W
factura	T7OL8S
factura de	YHB@KS
facture	K?8i,:
facture du	]C7SB<
facture n	UAAZC9
facture ⏎	U@COET
factuur	G<7g@;
fahrzeug	6d=;AG
fahrzeug :	9hBAB<
fail	qKF*6@
fail which	mS=4E.
failure	DC<9fI
failure to	EC<9fI
fair	%@d4Ka
fair wind	?UJDKW
faire	K5T[8O
faire .	23Zc>U
faire parvenir	eEE8FB
fait	=I3FL_
faithfully	J<CVL^
faithfully ⏎	B?JHMe
fall	h<GRE7
fall away	7XVbD1
fall due	n<2NF3
fall on	e3J7PB
fall to	cN>AJ<
fall ⏎	@?FS@b
fallen	_?A?ES
false	QTEZL:
famili	e;F/,a
famili who	f?CDG>
famili ⏎	A7HD>i
familia	a9<?JU
familial	9Ba=EV
familial du	9Ba=EV
familie	RjJ@*)
familienkasse	=Fe?E<
famille	FPE]I?
family .	R;D]X@
family assistance	5UZ=IU
family court	?GEDFf
family of	FJT]I?
family portrait	DG?]YA
family ⏎	PZPBJ@
fancy it	;PWDCZ
far	bY:9>D
far as	BbLIH?
far £	dIG>KH
fare	N77hSA
farm	LR4XKQ
farmer	NRV?>Q
farouk	K>PF?_
fast	-^76ZZ
fast .	=UJJA]
faster	?[GGSO
father	aB9NE[
father :	J;MKLd
father ⏎	Z6JHJb
father's	O?ENHb
father's name	EAJRJa
fatima	8<Y<Cb
fault	3m:_3@
favor	]A;<Ea
favour	8WfFD;
fax	:KFVIa
fax :	;FIWKY
fay	HaKNK<
fay ⏎	HaKNK<
fc	AJ>]MR
fd	=UPVIO
fdic	?KGFLa
fe	58EXCf
featherstonehaugh	X[Y5F8
featherstonehaugh ⏎	G]^<JA
feb	RQ9:aM
feb $	aD=RE4
feb :	S6:;6i
feb ?	kN;<=3
feb am	WA_=B9
feb and	MQQ=_=
feb as	M;EAGa
feb at	MCEADb
feb feb	GA?aYC
feb for	S<_:?P
feb is	L7ABGg
feb or	OX?><W
feb please	iED@C7
feb pm	T:ALRU
feb so	ZMF@AV
feb thru	N?HAa=
feb to	DKW/]G
feb ⏎	cQE=Z#
febbraio	M=AcE5
febrero .	KK4,7e
febrero de	IUDQa"
februar	OHH3aQ
februar .	AQH:XR
februar auf	@DeFKA
februar und	B>CJd;
februar ⏎	ITAWX?
februari	DCC:o?
februari .	S]EM41
februari ⏎	[667^9
february !	^@A?V=
february $	dE<JH9
february :	T,PC>d
february ;	MRI0OU
february ?	qJ.;7E
february after	=8^>XW
february am	6ABFAi
february at	E-M-Ar
february between	A@;@Dh
february fees	KJBaD9
february for	MaT?Z8
february from	Z4C=<b
february has	>ICeMA
february in	O[ZEE;
february is	TF:]?M
february or	vI546:
february pm	N487ZZ
february so	QWOR5A
february the	MAGEJa
february then	>Z;@ZK
february to	NBG-^Q
february unles	PfB?D<
february until	>?KKYa
february we	V[GHB>
february we'll	NV6UNJ
february will	V655Bc
february you'll	DR@HEa
february your	<[TY7F
february £	g:JFQ*
february ⏎	PG<JNZ
fecha	PH>L2]
fecha de	QFG+;a
fed	:EaHKI
federal	F6FNQj
federal income	CJLIMa
fee	k+=ba%
fee $	m1)XG'
fee .	aD"GZD
fee and	=HLL_V
fee due	7AXf>6
fee for	O?BPaG
fee is	f.3VLL
fee of	m<HI^"
fee r	V:?M?X
fee receipt	<QGbJ@
fee rs	_7W2?M
fee waiv	5HVbA<
fee £	^3OS64
fee €	KDE^@?
fee ⏎	5:Z]Y<
feed	E:ZVBL
fees	x)0X">
fees $	^H8W>D
fees .	BK@[HW
fees :	UVAVF7
fees and	T:UWCK
fees are	^KE@MS
fees for	e;6U=(
fees of	aEBJMH
fees £	hX5E=4
fees ⏎	^A8TA6
feet	BQZNU2
fehlen	O9X@CU
fehlt	i9=BH?
feld	BV@aK9
feldman	X@C:Fa
feldman ⏎	YDF?IX
fell	h@9;AL
fell due	h9BBL?
fellside	4VaAa8
felt	>RF@WX
female	MVG=ET
femi	F?W27g
femi ⏎	BHQA@^
femke	AaCYF<
fen	FbHIK>
fenc	aB@GU?
fence	OP_PI&
fence weld	[PZ>G4
fenn	D]KG@K
fennel	;XaU?>
fernand	@WGHIY
fernhill	D=AaCT
ferrante	KGY?MP
ferreira	DSW]@<
ferreira ⏎	7XYaA4
ferry	DaO8AG
festgesetzt	X>Z>A6
fetch	?]D0E_
fetch it	8=SAOc
fever	M<HIHb
few days	a>DYI>
fiat	W;9Z@?
fibre	?B9ScL
fibre has	C=JHbC
field	UW0M7P
fiet	7IO9f4
fifth	?BYK_E
fifty	;WAQaE
fifty year	GbFGJ@
figure	ZK^@E6
file	Oa39>X
file .	eG;3DV
file stay	;LD?Ha
file ⏎	DSN=GW
filed	WD<GJ]
filiale	C?EJWa
filing	g?M7@C
fill	:N?HSe
fill a	BFIHHb
fill in	1IU:W^
fill on	NBD@Da
fill up	8[IJWO
fils	?UXMDU
filter	8B?7Dk
fin	;iF9T"
fin :	BaLGLC
fin de	HaT9>8
fin le	0Q:Pa.
fin ⏎	DeHDH<
final	N3QcX:
final balance	YASOE@
final bill	3@JfJN
final date	hEB9H@
final day	?H=A^N
final demand	OF;^F?
final notice	J=D>e<
final payment	i>7KF9
financ	ACFGQf
finance	aNT2N=
finance desk	cE?IIA
finance ⏎	a8SND?
financial aid	YGV:J?
finanzamt	T:Z:?N
finca	bE;9ET
finch	aS47IR
finch ⏎	RZ:<AR
find	A;SIVa
find a	6CQEOa
find it	;;RYaC
find us	Q;EJIa
findet	D8U=YU
findet am	D8U=YU
fine	m9"a5:
fine $	KB@a=;
fine .	Z;C8=a
fine and	aA?[@9
fine of	dMFEE?
fine so	dDB>L@
fine £	NIC^F>
finger	Y7K_F7
fingerprint	B>JHLe
finish	%r"JZF
finish .	@ZJZKB
finish by	?NF?Ca
finish on	6q":;L
finish ⏎	:WCUY>
finkwik	aFAHJA
fiona	Q9CNFb
fire	IOJB7_
firearm	B_E?DJ
firm	[R?>GO
firma	59ZRYT
first	R2X8aS
first $	T^=7?R
first .	IWL9KV
first aid	F^;:5S
first come	??HLXa
first day	JN:<SZ
first deposit	6DkDE5
first floor	@YLOBV
first half	_DHY:3
first is	fB?DIC
first lesson	SUJIR?
first match	U?Z=S9
first month	S0T:g1
first of	qG3F;1
first on	8@EaBX
first one	kN66?B
first part	D<>?Hf
first payment	Q2l?E5
first prairie	RJY?EB
first prize	LFXFX;
first repayment	PCA=OZ
first serv	;=BFUb
first three	IBHGa>
first time	JCV]G:
first £	L8U_A8
first ⏎	RQ@FJX
fiscal	G8><a^
fiscal year	XBI?JV
fiscale	?_Y@F;
fish	EPK=Ha
fish or	<BFET_
fit	bc9B>/
fit a	aDIDHE
fitnes	A]<SR>
fitt	B:"NkN
fitt .	N=:;[W
fitter	W;DE]@
five	@jR<"O
five days	WPWAF?
five minut	<RFHG_
five work	]CE:KU
five year	.qB?8B
fix	dO93KE
fixed	Gi.H8K
fixed for	J?LGHa
fixed penalty	aAJILD
fixed rate	5^;?QU
fixed term	:bFGKH
fjord	J@BAe;
fk	M<WU@A
flash	FGJSa@
flat	EZV.GS
flat b	[F@MKQ
flat rope	SQ@ZH?
flat ⏎	5YZ8MP
flexible	>WAY?N
flight	N;V"Og
flight from	T=S?XI
flood	.GZ@<c
floor	>HLCIg
floor ⏎	;>HNWb
flow	?aFBT9
flower	G:WD@]
flown	Xc<==6
flu	6J<==i
flue	SO:U>K
flue swept	W>CWDA
fluid	?DLBOc
fly	;h)VBE
fly on	?[HZB@
fly to	IPGQZ<
flyer	;PACc;
flying	RM;;a9
fo	BP>E@]
fob	Y<<_@?
fois	TJNUN1
folder	9Q[BDX
folio	3?PSHa
folk	PUDSQ@
follow	]CAY<M
follow .	a?<SAK
follow :	I4ZGYT
follow account	EEJHNc
follow by	GC^S@7
follow in	?ACaGP
follow on	WW>WK<
follow up	ECMIKc
follow without	bLJ?NI
fond	i?81>M
fond er	aJF@IF
food	IR=UC^
food and	@JHRHa
food ltd	J@WJJS
food ⏎	NO?HG[
foot	K?ZEGX
foot at	GCMKIa
for	NJAFaQ
for $	4I[Gh9
for %	<:C?k9
for .	eACR1C
for :	GRDaJ>
for a	7i;B_F
for an	?O;<;f
for another	UM3J,Y
for anyone	8;EEk9
for apply	@FDIEc
for april	@CPUGa
for beginner	JVN9ET
for bill	>MKVMa
for by	D7Qd5K
for cash	?8W?YY
for christma	OEXFW<
for cineplay	;U>QEX
for collection	IS[:DM
for days	?Z:3dF
for december	]@8[BL
for delivery	4>:V_S
for detail	^SONP?
for each	__@?I:
for easter	@aMOHF
for every	RH>7OZ
for everyth	UVKTH?
for feb	a;Z7>=
for february	W10c7S
for fees	cGCAHE
for finish	<ID[CY
for five	@XKJKV
for free	RLA?_F
for giving	@>BQE]
for good	]T@S<5
for has	ICQaE<
for her	IcGKD=
for home	J>EBZU
for income	BB>ZHY
for information	@9;:El
for is	g9B=CI
for it	]+q)0-
for jan	]5QD:S
for january	[1;ZKP
for june	SDTUB>
for jury	@BFKHe
for keep	TFE@Ia
for lett	<RE[IM
for life	B3IFQg
for march	^5<O<T
for me	a8=DDa
for money	M4MSCa
for month	>d8GW7
for more	K_[<ID
for mr	WQ9GMR
for new	3L:OdH
for next	U:A:=b
for no	@^NHKP
for noth	=UFDRT
for now	VP;6?Y
for october	]IFYK7
for on	B156l;
for one	G_2WZ-
for our	VCIH[>
for paying	1L?nMA
for payment	]6&a7B
for plot	MBC@K]
for renewal	%Z;SSP
for return	=D9aLT
for rs	;YXAIV
for six	?aRIG?
for spring	T@DBVR
for stay	<GB1aZ
for taking	a[C=F:
for tax	R:ACVX
for that	CLQV<Y
for the	U@RCJY
for this	MbYIJ8
for those	>:S>@f
for three	FeXV8,
for to	KEI@Ia
for twelve	5fT>>>
for two	1~I;D#
for until	HaKHLE
for up	AMY=?W
for week	<WA?@]
for which	cV9HI@
for work	5ea8C=
for year	9Z?@@^
for you	XJ[@CH
for your	_G7IIV
for £	8W9Fq+
for €	U8RQX;
for ⏎	J7GQ[U
force	=e;9>N
force until	DaB>CH
forecast	TAECBa
foreign	;hEII;
forfeit	Z_9>O5
forget	'L/s8G
forget about	@?CiE6
forget the	DCFaKA
forgiven	;B=j>5
forgivenes	?VM^OF
forgot	YLWDE@
form	.CB<@~
form .	A<XJK_
form a	IhMLM:
form and	GFHDLa
form by	;3WDEc
form i	EDEBNc
form int	IFENOa
form no	>:Y?Eb
form of	H:M^IS
form to	2ST:Ec
form with	BN[H[9
form ⏎	Q]:G@O
fort	6YBAVU
fortnight	]US-@B
forty	=^JWX:
forward	>;RQ9c
forward $	=LCeNB
forward to	NPQ>JS
forward £	EGa7GX
forward ⏎	=ABAKf
foster	GXYDI@
found	Z^LPG"
found .	QUEZL=
found a	gB??F>
found no	=EgAH@
four of	XWF@DA
four week	RIi@:+
four year	@hANH6
four ⏎	?CG?@f
fourteen	b?JOC;
fourth	aQH@F>
foyer	gAA?E>
fr	,B<BBt
fra	@SE=EV
frai	BJ.I]R
frai de	GI5Qc/
fram	a@FF]<
frame	^>DFDY
francaise	ESG=HT
francaise ⏎	ESG=HT
france ⏎	P7I@Hb
franchise	bBFLN>
francisco	AHFKLa
frankfurt	@FHBKb
française	>WFGF[
frau	DQN_:E
frau aydın	QE<^G>
frau brandt	FaKN8K
frau dr	Zb>CJ4
fraud	=TEJWT
free	";-#~Q
free .	BD&TVY
free advice	_RDFG?
free childcare	K[=MGO
free entry	;WDYP2
free for	N-:;]a
free gb	>fIFE;
free hear	?AEJf;
free month	SY8:7U
free of	?I[72]
free on	4_BBIW
free plan	aGDILD
free to	1^:A[H
free until	>@H@>f
free with	H>FEb@
free ⏎	@279n8
freehold	dB>?JL
freeze	THCXT9
freiburg	<DHaJS
freiburg ⏎	<=I]KU
freitag	]aAB@7
fresh	=iOK8G
freundlichen	@XM@KT
freundlichen grüßen	@XM@KT
freya	iA=<?E
fri	H&%W"m
fri dec	WA<E@[
fri feb	D;?b8U
fri jan	P:<E=c
fri ⏎	CIHEDc
friday	X>f:)J
friday december	S<Z9;R
friday february	DOb@B7
friday march	W;]8CI
friday th	T>Y?CL
fridge	<6NN7f
fried	JNObOB
friend	DJ2UfD
friend .	cEBA:L
friend and	P>GGU]
friend of	,G*VZ]
friend ⏎	N[>?YG
friendly	aFB=NL
frist	aV-H6H
fristgerecht	O]?VH5
from	3KAOb_
from $	-:3UiQ
from .	L3S0Di
from :	@YGRQK
from account	;UaIIJ
from all	N:XH>R
from am	9>@9?l
from april	;^J@1X
from august	aJ8MHO
from aunt	@^C<?R
from check	SE?ZEB
from date	>>CILh
from dec	WQHUC?
from december	WJL"XS
from feb	=GTCWW
from february	@T4FWY
from home	?V?FZS
from january	LKR0aJ
from july	AAQ=La
from june	9VF>K_
from mar	TAS>[J
from march	Y9APGZ
from may	;GZCTU
from me	SG@b@4
from midnight	@>H@Ae
from monday	;CGVL_
from month	CHKIMa
from mr	ZJIYN@
from mrs	@AKZ[B
from nov	<@SV];
from november	4:jQ=M
from october	>@^?DO
from our	;SWFXJ
from pm	5>D=<n
from r	8Q=BeF
from september	N;UXGD
from sunday	8?XWBV
from the	YN6R8a
from then	MaB=P:
from this	SWD@DQ
from to	JG-CQc
from us	R=WPGR
from you	XcHJ?<
from your	YJ"m%K
from £	"T5Qy/
from ⏎	=aAR8O
front	XEU:IR
front .	MFA@a;
front and	QU?NX7
front back	gF>=B@
front desk	JTXQ>G
front tyre	=:ED?h
frozen	PH[8X@
ft ⏎	BWIaJ=
fuel	_>S3_,
ful	C=DKIe
ful ⏎	C>EKKc
full	=QFbLG
full .	2OGXCd
full amount	hIC7=F
full by	k:G3R;
full days	KLB]J;
full fibre	A9HEaR
full on	@C<eKL
full payment	]CW=J>
full price	UNI?ZD
full year	?;;>Td
full ⏎	>a9R;O
fully	+EFlSC
fully insur	RAJHa=
fully paid	7PGh<7
fully settl	?LFaME
function	PM>C@[
fund	XSaA/?
fund $	aCEW=6
fund .	aK57D[
fund hour	fLDALA
fund in	TEC]G<
fund ⏎	89lH>L
funeral	_;.aR0
funeral director	kE7GI?
funkwerk	OIY@IE
funkwerk mobil	OIY@IE
furniture	;IX>E_
further	S;Ai3I
further notice	aAC9BV
further to	:>V[HR
fällig	X<;S%Z
fällig .	kX/+B4
fällig am	P0C[8Q
fällig zum	O:ZO:B
fälligkeit	O?.^@N
février	NQ":]P
février .	D[&HHU
février au	>aGBX:
février à	Q5?6=d
février ⏎	RQ<OSG
fête	FS?AWS
füllen	<LDEGa
füllen sie	<LDEGa
für	RXF&QQ
für ausbildungsförderung	K?^AEA
für das	XI/=<a
für den	WP5S:K
für die	SIO07X
für ihr	;BeEF=
für ihre	[SM@I?
für sie	8Z@AZI
fürs	Y@B?IU
fürs zweite	Y@B?IU
g	DQ=FT[
g .	TL;>OV
g seat	@OEVAW
g ⏎	7UQWMM
g'day	7YWGIQ
ga	^H?I:V
ga ⏎	G=PMF_
gaat	X86aZ/
gafa	@?@AcB
gal	i:4@M4
gal ⏎	aEDN@A
galette	F51WaL
galette des	I?=7WY
gallery	PBBEDa
gallon	aMMIBF
galway	TKT6QH
galway ⏎	OFV9SM
game	R_73NB
ganz	DHGDIa
gap	cU=;@7
gap .	WUJLF@
gaps	U8CJWW
garage	GY,Z.Q
garage ⏎	AXAX>Q
garanti	T9@VGV
garantie	6ka/7/
garbage	aIKIKC
garden	VNIS,R
gardener	XQ=V@=
gardener ⏎	QT?XC=
gareth	CbDKHH
garnier	@EMCJ_
gas	LS%UDT
gas bill	RHEYM:
gas main	HBLKGa
gas safety	Fd=9AN
gas ⏎	TaCT=;
gate	U[L=OB
gate .	WZR:3E
gate code	]7FRCM
gate on	IMVC;[
gave	=Y[>?V
gave on	?CBEDd
gave us	CPW<QR
gave you	8lEGG7
gavin	?O>bIB
gaz	P:?W=a
gb	D[O@OI
gb plan	MN@aG6
gb ⏎	DfHFF9
gbp	S7?Pf2
geachte heer	?UPRW0
geb	AWC?CZ
geb .	AWC?CZ
geben	aO68DP
geben sie	VCE>IY
geboren	ENX86U
geboren am	:QT><W
gebühr	V56Sa4
gebührenbescheid	fB;?A?
geehrte	6NYSGR
geehrte frau	8HaVIM
geehrter	]N=U6D
geehrter herr	]N=U6D
geelong	CWMMY?
geen	S/+JVc
geeta	@CF@Je
gegen	]>N:[3
gegenstandslo	M@>aH>
gegenstandslo .	M@>aH>
gehalt	?HFGLa
geht	Y9U8GT
geld	i-LB=0
geldig	6c97a6
geldig tot	9[<<a>
gemeente	AQIU:V
gemeindesteuern	YBVDC=
gemeindesteuern ⏎	YBVDC=
genau	U_<CD?
general	0fEVIN
general insurance	8VXVC;
general meet	<FFMIe
general ⏎	N@NLN[
generat	W^:QG8
generat receipt	CEIdL=
gennaio	U<XQC6
genoeg	dU65@<
gent	=>?bDV
gentile	DU6I<[
gentile signor	9R?:A_
gentle	aRDBI<
geoff	T?BYJQ
geprüft	Q>SWG=
geraghty	];YELB
gern	Jb<UB@
gesamt	eA<<@G
gesamt €	fC<<@@
geschlossen	M;>FAa
geschlossen .	M;>FAa
get	C1c2v2
get $	<@aGV?
get a	BBHKi@
get free	FKKNaF
get from	eC@ABA
get in	<<Y@9c
get it	cACVS1
get on	;W]@X:
get the	AZS*aI
get them	=9UBXV
get to	N@DEJa
get you	=eKJHA
get £	A2k6Z>
gethin	9OIYGT
gets	r>D7J>
gets you	PTVW=7
gett	9[W0UM
gett your	FeLJJ=
gewohnt	@AWaI?
geyser	R@C[I<
gezahlt	E;d8:>
gf	O@KLMa
gg	;_F=@P
gh	>aMOIG
gh ⏎	DaMOI@
gibt	F:8=Z_
gibt es	7EAE[Z
gift	"o/YBK
gift card	%aELVF
gift subscription	DXE>DW
gift voucher	;j:98=
gile	DS[=NT
gilt	<h53:Q
girl	^0.[3E
girl hostel	U@:]E=
giro	V;/^BM
give	Rj9FHD
give blood	BDJHFa
give it	6^TO9S
give me	6YBRCX
give the	R]B::Q
give us	2qCAC4
give you	aBV,]2
given	Va7<FR
given .	QS>CY>
given :	?OZEGQ
given in	=AVPGZ
given name	FmJHI;
given out	YcD@E9
given that	?EELLc
given to	S97:bP
giving	7AaMWQ
giving up	=DGZKV
giving you	?cW@O4
glas	SSW;OC
glass	O459Pj
glaz	MG?FZR
globetrot	?MJEI[
globetrot annual	?MJEI[
glov	:>G@Pc
glycin	N:WR>M
glycin ⏎	J;XT?O
gmbh	IGFQ?X
gmbh ⏎	MI5T?W
go	iG/8XM
go !	ZM5Y::
go .	HQ1S_B
go ahead	>PB^a=
go back	]EJ-VM
go by	Y[CJR9
go in	@VYCZ:
go into	V<UDTB
go off	g88U7:
go on	QV)9JX
go out	HHR2VW
go to	ICTC7b
go up	VXK6RE
go ⏎	<EEZNZ
god	K<:Wa;
god bles	C==Zb:
goes	G6jQLC
goes .	NM?IFa
goes back	@8XKZG
goes from	45:]Ag
goes in	Y=WFTA
goes on	*NScBP
goes out	[:MR@K
goes to	z)a=*%
goes up	;D^JVN
going	8h_K]"
going back	;?gABA
going home	O^JLG?
going to	aKMHF7
going up	>DF^W@
gold	Y:4aLH
golden	SF@QZ7
golf	Ja;Y>/
golf club	Z8A_A;
gone	1aMKUG
gone .	:FLY:]
gone by	@eEGF?
gone on	>_EER<
gone ⏎	>EaBSA
good	6r=GKG
good after	>fEJC?
good and	]=HOMS
good for	-q:/UC
good luck	?BPaI@
good on	bQCD@:
good sold	LMNlN7
good through	2];P[>
good till	9NIF[T
good time	@U=Y<O
good until	=i5*JJ
good ⏎	<CYFLa
gorse	:[R?B[
got	BMY^)N
got a	UH/4PZ
got it	R;4f?4
got this	=W^JHA
got your	GPA[6U
government	?TBWHR
government of	;a@QEN
govt	I@JJM^
govt .	I@JJM^
gpa	DBIEKc
gr	AT[P@F
graag	d857=R
grab	=]?;^A
grace	mM5/7C
grace .	d;I@JF
grace are	e<DFMD
grace period	O[KJH>
grace ⏎	aUJKJ?
gracia	OM<_:6
gracia por	6RCeC?
grade	hFTH55
grade ⏎	V8SOAN
graduand	dFA?KA
graham	VFJ@LV
grand	D.DZbN
grandad	Z?G?TR
grant	8ec.M=
grant .	Ie7>BE
grant of	]=E>XS
grant on	LZYEJ>
gras	V84GWZ
grateful	l=?AH;
grateful for	dFFFK@
grati	(FC.mM
gratuita	SK?=aK
gratuite	89B8Se
grave	Y^ABF;
gravel	gACB>=
gravy	W@PAHW
great	GY0WaE
green	Ic,PM?
green ⏎	>@@PQ^
greenhouse	Z>MTHK
gregory	aCD?EU
grey	7DTW>]
groet	IaR5>C
groetj	[64<<a
gros	E@d==P
gros earning	GJbLN?
gros pay	MH^EF9
ground	a=*9M]
ground rent	t852<4
group	OT'DMW
group is	J_GJK@
group ⏎	e7;;FS
grow	YF<YU:
grower	6?g<=J
grown	X8T:9U
grown ups	T>XC@K
growth	AGBELb
grundschule	U>?>>a
grundschule am	JBCDDa
grupo	S=<BaR
gruß	Oj65B4
gruß ⏎	Cf@<H;
gráinne	?S^EGE
grüße	7Y;a@M
grüße ⏎	8BH[JV
grüßen	>WLQIN
gst	Y;ClT/
gst $	PB;TZ:
gst %	QQLgK7
gst .	ZIITL;
gst :	HFLmM:
gst id	IMMnL7
gst summary	IMNcMG
gst ⏎	X9GURO
gstin	KNH=K_
gt	N[OVO@
guarante	3U:ZUJ
guarantee	6e2K8V
guarantee ends	DbGEG=
guest :	FB<UJX
guichet	bXA=D;
guild	_@BBDL
guilt	UEFYK?
gull	WH<NJS
gun	T[=aD7
gunsten	I@bBAA
gute	2GVT:a
guten	LQJV6L
guten tag	LQJV6L
guthaben	"6v[:6
guthaben von	9HbEJH
guthaben €	3>]a@>
gutschrift	47j;>F
gutter	A96JfP
guy	eQBDC;
guys	aFFBKC
gwen	5CSS5c
gwen ⏎	=W[PNA
gym	NJ9O_9
générale	RC@AGa
göttingen	U]MJK>
göttingen ⏎	U]MJK>
gültig	%o))Q;
gültig ab	A[C@?O
gültig bis	5f7<R.
gültig vom	<a<9U8
gültigkeit	>e>9GK
gültigkeit .	AaB<JN
h	P'NS/f
h $	D[XUF<
h .	X5MJ,]
h in	HEEXa;
h on	WD<SIP
h à	CD@ABc
h ⏎	L@G22o
ha	B+bZR4
ha sido	7@XUa9
habe	^=:;F[
habe ich	SBD?G^
haben .	KQ=YBM
haben sie	HCc6?K
haben wir	GR/V@Y
habitation	SR<5DX
hacer	6:aZ>9
hacer nada	:@cNA>
had	ZI6ARV
had a	UI>AXN
had been	SSOTD=
had it	VV>FGS
had no	cNEACB
had to	=EaCEN
had your	X4X6ZJ
had £	_B:EJT
haddad	CUE;F]
haggi	>FBDaO
hail	?I]CES
hair	]_FFC5
hairdresser	b@?:AT
halben	>D@Ad9
halben prei	>D@Ad9
halbjahr	VTA?EO
hale	F@IVWT
half	q";Ih&
half $	jFC?C8
half board	SAEDa=
half hour	@OBaV?
half is	aFCIGG
half now	XBGHY7
half of	XDKY89
half off	AAIGc=
half on	OB_7?Q
half price	?@3-u)
half term	UH9SX@
half was	iH>CF?
half year	f26:;]
half yearly	aFTAC;
halfway	7Z_@>9
halfway through	7Z_@>9
halifax	RQQ:FN
haliford	ZSCCX;
hall	QJO5>_
hall .	[<a9AF
hall february	@?HFZW
hall ⏎	[X4<EL
hallo	MaZR,"
hallo frau	;QaSE@
hallo herr	Ya;BI;
halv	aD?:@S
hamburg	C@CBJc
hamish	a=CDCZ
hammer	TJMV3D
hamper	5?R9ZZ
hand	_RAL0L
hand back	>R>]IS
hand by	]VCKL=
hand in	TW9@IQ
hand it	E@cW;D
hand out	U7H9=a
hand over	cTM<?=
hand the	ZU?EFO
hand your	?aW>C6
handel	=DDC[[
handl	YB9YAA
handy	O[Y9@;
hang	>ZUU;Q
hannah	:GT7Bf
happen	nE:?5I
happy	CeS[#C
happy .	_A@YF?
happy birthday	>f=77W
happy to	aG@G>O
harbor	@@IUK]
harbottle	<?VaS?
harbour	A]LVJ?
harbour council	XYFAG>
harbour office	@PA]DS
harbour row	AaLUJ@
harbourmaster	S>>[D@
harcourt	NYIXG9
harcourt letting	SQ@ZH?
hard	bH9>?R
hardship	YGHXI=
hardware	KB?^W7
hardware ⏎	VJGYK?
harold	X@?FE^
harriet	ADIJJa
harrow	>MD>Ib
hartley	aaCDI:
harvest	AaJ?NV
has	LIIf=I
has a	A,T5Kn
has already	S/N2@j
has arriv	X>_BH=
has been	:7JtAM
has chang	Fa?TGH
has come	<CF[QZ
has days	CaFEJ@
has given	]?DDFU
has gone	7b9XDC
has not	aVO1CC
has now	J=[UBG
has paid	CNGaEI
has reach	:ICWZR
has set	IDXYE;
has to	pR/"BE
has your	;TAdK=
hasn't	h_A*6(
hasn't been	Zc58?6
hasta	UN&LZB
hasta el	RO2RMI
hat	V9Ya1=
hat sich	PEB_D>
hatch	]8EWCM
hatch ⏎	U=J[JK
hatchback	aZO;A7
hatchback ⏎	SbCFB;
hate	Im<2E2
hate to	MgD9B>
hauptuntersuchung	>h=??8
hauptzollamt	f?75CU
haus	?NCEXV
hausratversicherung	AU=UFO
hausverwaltung	M2eK84
haut	NTaFI<
haute	CfFDD8
have $	d>FADK
have .	GUaCK5
have a	QP)LNW
have agre	;H^KKT
have an	>JNMaQ
have been	5VKeV;
have come	RFV>CU
have coverage	CaDKLB
have found	aNAJG>
have gb	:HBDW[
have gone	9jDEF7
have had	N]=EFS
have it	VaS.5F
have left	<g=CB9
have not	h@>CCG
have noth	<TVaJ<
have paid	Q@^0AJ
have receiv	D7aWBI
have that	bLGKE:
have the	PO]KD;
have this	iU9=C8
have told	MDEe@7
have two	>JHE_I
have until	]I8Ia1
have won	:AXDaA
have you	NH@G^C
have your	a7<IB^
have £	J8]A?R
haven	RVIDa?
haven't	ab8*DH
haven't been	T_GCD@
haven't had	M<EBaT
haven't paid	bBDJJ@
haven't seen	NTA?SQ
haven't used	?THI<]
having	IYPM7M
hawthorn	a@V=L?
hay	k<:;@8
haya	]HFRF@
hb	YHKI<P
he	P9YKKT
he can	SMJ@GX
he is	S<>=YW
he'll	&NQS<a
he's	MXT35T
head	_a@SD2
head .	dC@=W5
head up	,n;V53
health	@TQ2+g
health care	D=FaIX
health coverage	;V^EJK
health form	H7;<Bi
health fund	F=YWER
health insurance	MeDFK;
health medical	OL8CDa
health plan	YG=:HY
health ⏎	VR@?EV
healthy	SN?[G9
healthy pet	SN>ZG:
hear	2_FISY
hear about	>>MVI]
hear from	B[@3MZ
hear noth	<cWFE7
hear test	DBGLaA
hear your	?WJKJV
hear ⏎	;RBHVT
heard	JaO2KI
heard from	MaT6=:
hearse	U?@ZGB
hearth	QF@:TZ
hearthstone	DSK[P=
hearthstone home	DSK[P=
heat	@LaKON
heat ⏎	aOQ>F;
hebben	W13c7H
hebt	HONU>N
hectar	KE^=JD
hedge	FQ@X>U
hedgerow	CIG[Y?
heeft	MHLP1V
heer	7TOPWI
held	I8P"^_
held at	G_RKI?
held in	:<AFVe
held on	57U>Oc
held until	]<A9^4
hello	=ZZV0M
hello dermot	PGUUM>
hello mrs	GQ_QB<
hello ⏎	V8@L@a
help	TPP-VJ
help you	MTEJ[>
help ⏎	YHS?HA
hem	;RW;>Z
hemi	=d>TC:
hendrick	:<[@D[
hendrick ranch	:D_BEQ
her	XRCG@O
her by	;aGJ@O
here	iHO>V4
here !	YA>DVQ
here .	YPJJS;
here by	q;5<D5
here is	GCV]H<
here's	c(QCa;
here's a	<;?^_?
here's how	a?]4E=
here's what	dBB<LI
hereby	HDC<Ik
hereby given	R@CAJ]
hereby summon	@HNMMa
herein	FAQMNa
hereinafter	>UHLLZ
hereof	aECILJ
heritage	@L@VI]
herr	ZUPC"C
herr adomeit	=aU<H>
herr yıldız	aJ8REO
herzlich	8@H@Ih
herzliche	Q@C[HJ
herzliche grüße	Q@C[HJ
het	fIM/"U
het bedrag	c3[3@2
het niet	bDE=IC
heur	eAGAGC
hey	T[CUB9
hh	;UTWKE
hh ⏎	BWJYN>
hi	ZPOY#M
hi !	Ld;R98
hi .	>JDaGM
hi all	eI?=BG
hi anneli	[a0@5N
hi bronwyn	=USXD@
hi gwen	FCZ[E<
hi its	T;?OGY
hi margaret	OB>aHC
hi mrs	BO<aCU
hi priya	?>GVJ_
hi rosa	WIFXK=
hi tanvi	iD99>8
hier	aKLaL;
hiermit	IT8XAJ
hiermit bestätigen	E5DbKT
high	WB8ATZ
high commission	WURKC8
high school	D9DUEb
highland	@TFH^D
hija	TUY<H6
hill	_D/DUR
hilux	BQM^K=
him	R8H[KG
him a	U@@a?8
him by	7C[B[T
hin	G>GSL^
hinge	_DA>AR
hire	pX()E7
hire of	^VFGF=
hire £	n@>:84
hired	ZZIKF@
history	P<9ZE[
hiya	KYPXJ2
hl	PZQOJ?
hm	BNG.V^
hm revenue	MBE6]Y
ho	?_FV@H
hoa	J?FXDY
hobart	RO98[B
hoeft	*#Ui:X
hoeft niet	:29aE]
hoeft u	?:DbFK
hoekstra	K[=[@2
hoekstra ⏎	:^?aD5
hof	UT=GY8
hogar	WXEJD>
hogar ⏎	UXEKD@
hoi	MP-Z7T
hold	U<XBOL
hold .	A=A^NX
hold a	KE6a@T
hold an	bDF?LN
hold and	;AJ=Oh
hold for	?JAEAd
hold it	U:Q:TN
hold the	^ER>CG
hold until	EYDFW=
hold your	mHG99,
hold ⏎	NELD>^
holder	;aZ7QK
holder :	CdNL3@
holder of	LJY8a>
holder ⏎	:9eF;T
holder's	DbWJM=
holder's signature	McNKN>
holiday	L5rDG>
holiday .	[4^3<M
holiday :	FJ@aUC
holiday ltd	JFZWL@
holiday pay	?X^AI@
hollin	G<?DHc
hollow	a?IP7E
hollow homeowner	SD?[G<
holloway	?dW?K7
holy	D?JJGc
home	[9>VQR
home .	L/R9Ka
home affair	C=IKJd
home and	aPFCH:
home by	?SKMDa
home help	aIM@IB
home in	4SWY?O
home insurance	XW;[E0
home january	I;IE=e
home loan	UTV>E@
home on	bC78>W
home owner	L@LLMb
home phone	>DJcGC
home ⏎	YF)[2T
homeowner	VVJWa"
homeowner association	a?RU>/
homestead	=P_EVF
hon	aP6O7I
hon .	aQ6M6I
honda	LF?5Ec
honour	W^>?@9
hook	R^IJE=
hooray	I>VBBa
hoov	?_JXD;
hope	SJVH1S
hope the	TRJVL>
hope to	>IX?Da
hope you	:Oa>JY
hoping	aE<X;9
hora	KS??AV
hospice	]@H:>V
hospital	N74a,_
hospital ⏎	Z+,W:W
host	Lf>8@9
hostel	Z5SU:4
hot	4bRERB
hotel	FAaKHK
hotel ⏎	Q6[2[U
hour	DUa.NP
hour $	_HODK@
hour .	CYI2]M
hour at	J=U^DF
hour before	FDKFLa
hour free	Bc=8UH
hour late	@McHMA
hour of	I[YFW2
hour or	EALNIa
hour £	pI?3I<
hour ⏎	dNNCC?
hous	RMb7O7
hous benefit	aAL<EC
hous payment	RVBSM?
house	SKL:_C
house .	SN.KWJ
house has	X@]GD=
house is	@J?aGL
household	K;O3Le
householder	;:DD_V
householder ⏎	BAJIb?
how	WOR8AR
how many	>CDKGc
how much	UI>aK7
how we	BDGHEb
how your	@B^GJR
hr	6Zb"SK
hr .	GBGO^?
hr shar	=^VDF;
hr ⏎	GQS:XH
hrs	IBa1=Z
hrs ⏎	OC^;BL
hst	bBE?SB
hst $	eEG@DE
hub	gIGAI=
hugh	6aDHHR
hugo	>:Y:Bc
hui	P:9S[P
hui min	M::S[Q
hull	?]CQU6
human	AMDEHa
hundr	;6Ja;]
hundr and	BIJbLD
hurry	T3P;d1
husband	:e@EKA
hut	OS9a<E
huur	Y4<QAY
huurcontract	@]DDGK
hx	9aRBGY
hydro	aD5KH<
hydro ⏎	YG<RI?
höhe	H:ZIZ7
höhe von	H:ZIZ7
i	fTJE??
i .	@WIMJV
i am	7FW<^Z
i can	EbDEW=
i can't	cQGF@8
i certify	IAKMNa
i come	m9;<D9
i do	aV::S-
i don't	cRDEC;
i e	aJ5MS2
i go	aKGIHE
i got	_@E<HU
i have	ZJBE@V
i know	a@HGJP
i must	AaWAH:
i need	eR@CB5
i owe	4Gj@@D
i saw	?[?WJJ
i shall	Y^IHJ;
i understand	YSG@IP
i will	RIZ8BO
i'd	lHJ03>
i'd be	aDDIKI
i'll	J-qDB>
i'll be	eE?IA?
i'll put	<?eHCC
i'm	]HbN#5
i'm afraid	MaWFI9
i've	XFKT%U
i've been	=gGLJ;
ib ⏎	JfSJL5
iban	[5U/?X
ic	HGNJLa
ich	aQ=B0M
ich bitte	VEE@KX
ich den	?hB;G:
ich die	K=B]AQ
id	5WHK@e
id :	/CJLHk
id card	T_B@BD
id ending	JDHaO@
id ⏎	>^PUBJ
idea	@UISGX
identification	?PFACa
identity	;K<<>d
identity card	D@C@Bg
if	_]6-VQ
if a	7NWYLV
if any	BKNX>X
if it	IM^R+K
if it's	TeC??8
if not	d=6+^9
if noth	YWX>C8
if paid	n;:3K9
if payment	aNMHOB
if receiv	QD>AG]
if she	@NLIL^
if that	aMW8>?
if that's	[:@?D_
if the	aW?D4J
if there's	BVKIa>
if thing	aKIJMB
if this	u0%*SI
if we	Xd?=Q8
if you	?f="_W
if you'd	IR@/De
if you're	XH=[+N
if you've	EG7bY9
if your	J;LLVY
if £	]DCWG<
ifsc	@YEIMU
ignatiu	I9[>:a
ignore	;1ErS)
ignore if	dJF=LD
ignore the	&?8wF4
ihn	WXH7BI
ihnen	49nIFR
ihnen am	=@[[L?
ihnen bis	2;n9A=
ihnen €	2>lAJE
ihr	1_Y9MK
ihr anteil	R<NYF?
ihr konto	F4m1>=
ihr team	@UGWJS
ihr vertrag	=N>WET
ihre	D]VC,N
ihre bestellung	==aPES
ihre kündigung	/d7RAJ
ihre vorauszahlungen	XBU<HB
ihre zahlung	[>?TEA
ihrem	B@[ROI
ihrem antrag	?EXUHH
ihrem konto	W7YR;3
ihren	R=R@SX
ihren gunsten	4EiDEC
ihrer	"ROdZ4
ihrer kündigung	DLB_I;
ii	PHQ;C]
ii ⏎	VLT<HL
ik	b=9A>U
il	TQ@GAR
il .	C6TZ<V
il aprile	N>?UGV
il febbraio	M=AcE5
il ne	;]C:XJ
il reste	_SB9F<
il sera	3IR5^T
il tuo	<_DVB5
il vous	W[HJJ<
il ⏎	S8QR:O
illnes	<9UB]Y
illnes .	@?VD^A
im	OKC;^L
im auftrag	>[A]J5
im vereinsheim	a>S?9=
imag	=BFCJf
immatriculation	?bG?F@
immediate	=TKKJ_
immer	R7SR;Q
immigration	M<8/@n
immobilière	WXJ@KE
immunisation	@?FHDe
imogen	:Qd@@J
impayé	k=?3B=
impfung	?=ABEb
import	a]<CF9
import vat	eH?EH?
important	LT=;YW
important notice	CWDHa=
importe	e'JV29
importe :	aAO9A=
importe total	JC<ZKR
importo	I@VX@?
impos	dLG?LH
impound	a??a?;
impuesto	ZH??EW
impôt	a?P2>P
imran	XDU<TF
in !	FCbUC2
in .	V;:aOL
in :	e9EO>F
in ?	RDWDa7
in a	YH<GaF
in accordance	BBNNNe
in advance	jR4L?1
in all	dS6<?G
in an	aH6>a3
in and	YD,_DG
in any	HP:HaR
in april	BgGHK:
in arrear	r928DA
in at	IU49Ga
in august	aKDJMC
in autopay	bNM@ND
in balance	AEFFLb
in before	a;=NNL
in bremen	D<aBDV
in by	o;<HR9
in case	HaLOMA
in cash	BOR^W0
in court	aGLGMB
in credit	J/gWB4
in days	^KF5ZB
in de	1R0TYT
in der	L;TF=]
in die	Na:?FJ
in effect	IeNNN<
in england	;HKHOh
in error	@BV_H=
in february	,HTXIV
in for	IRA7K[
in force	?f;9>I
in four	ZDBXF9
in full	7LKn6E
in good	SP:Q:T
in hand	KV>]D9
in höhe	H:ZIZ7
in ihrem	C@EILa
in it	^Z>:A:
in january	bU23HK
in march	P]<SB>
in monthly	Q:Y6HY
in my	cC:;:T
in no	DQT?SP
in october	^;L?FN
in on	+.FrON
in one	oD9P9/
in open	>ADXEX
in our	SB[4SG
in person	VUU@EC
in place	<RFDXU
in re	N?^;HJ
in return	>?D@Be
in so	VaDDJ@
in solidarity	A63a?a
in statement	ZJX>CA
in store	H@;=_T
in term	VaLFN?
in the	M?H;Ej
in them	QRZ<<L
in there	PWFYH?
in three	_;GVL3
in total	f@>LE=
in touch	BBaWI>
in two	OPTMM<
in with	8aWFW6
in writ	,V8@?h
in yet	aV@C<;
in your	"T~(]A
in £	>@Q=W[
in één	XZC@IA
in ⏎	XFF@<_
inc	G;MJaU
inc gst	??INbB
inc ⏎	@TNNOa
incasso	X49]>I
inception	[?LJKW
inch	H@IHaB
incl	]<BaO?
incl .	PDCaQD
incl gst	_>LPJC
includ	OWVIU9
includ .	Y[T.V1
includ a	_CEHY;
includ feb	@aI@Y<
includ in	?K_^J6
includ ⏎	<^HHXI
inclusive	CMLdLH
inclusive gst	JLNgN>
income	P.WJEa
income $	MFaUJ=
income tax	E7QTG]
income ⏎	BDLIKe
inconvenience	;BaDI^
increas	UE;aGJ
increase	4R]N?T
index	8U@YDZ
individual	MCBCKa
ine	:K=9Aj
ines	FSCT@Z
infant	>?^DLU
infirmary	O:HDHa
infirmary ⏎	R=IEK^
info	8WBJRX
inform	BT@RTV
inform that	U^FHK9
inform you	<ONBXX
informamo	TZ8O@;
informamo de	TZ8O@;
information	7?:NHv
information .	LAJHLc
information in	GGNNOa
information only	:G@^LZ
information ⏎	GAB@Ik
infringement	X98c@6
infringement ⏎	R;<cA;
ingrid	9R^GVO
inkl	N9=;Ee
inkl .	N9=;Ee
inmobiliaria	?Q@aH8
inner	JX=a?9
inner harbour	XYFAG>
innerhalb	V>;VER
innert	YBVDC=
innert tagen	YBVDC=
inps	P?b9D<
inr	ZBE=NZ
ins	EGT@^G
inscription	]PA>Y8
inside	:a4TZI
inside .	<A?>_Y
inspect	0[LL<a
inspect on	=ZY@HL
inspection	GYP09Z
inspection ⏎	@PZHBP
inspector	>b<=>X
install	D_=7^E
install on	EaHIHD
installation	B8U<[a
installer	aUM<G9
installment	m3)a=%
installment $	aA7V?9
installment agreement	]?>XJ;
instalment	w"%d8"
instalment $	eEGCHB
instalment :	GIIAMa
instalment is	iA<>L>
instalment may	cEH<F@
instalment of	T)+aM:
instalment on	hE>8KE
instalment premium	^@HRNB
instalment £	M?[:AR
instalment ⏎	bA<JC?
instant	?=X>^B
instead	/8PQNi
instead of	3>RJUa
institute	Z9Z@FG
institute of	c?EDHE
institution	A[G?YQ
instruct	i;;U;7
instruction	9[R[?F
instruction ⏎	Z_DDJ@
instrument	U?AAFa
insufficient fund	aIHEKF
insur	Is<-K9
insur .	POKE[=
insur :	/c<=GY
insur person	GcLKI@
insurance	EnJ5OC
insurance $	J<[<FY
insurance .	6aCCRR
insurance :	EeLJN=
insurance and	DDAALb
insurance broker	HY=RV7
insurance company	Da@FKM
insurance number	AFOGNa
insurance paid	SBSUI3
insurance payment	<NBGaL
insurance policy	=cGFLJ
insurance renewal	DeMIO=
insurance £	TOXKI?
insurance ⏎	DcWD0C
insure	:PLJaS
insurer	?a+]7G
insurer has	S?HWMQ
int	aCAHLP
int .	RFCLMa
intend to	LZYHL>
interest	g@_"AG
interest $	a5W:EJ
interest %	RSXHH<
interest .	aO<DU9
interest added	@GA:If
interest at	]YDCB<
interest earn	BLbGKA
interest free	[ZDBR9
interest from	V>a=@G
interest of	aAX7F9
interest on	SX[?C?
interest paid	?@;AIj
interest payable	@G_JHF
interest rate	bY4PG8
interest runs	mD6CE>
interest ⏎	BS<@Ja
interim	NB^AD=
interim dividend	?EaGGD
internacional	<WC@]E
internal	HHGLNb
international	JR:]SD
internet	RZROL/
internet ⏎	S@GYS?
interruption	D@F=Eg
interruption ⏎	?AGBGd
interval	@HM[LR
interviewer	>?CI>e
into	>_p"F:
into a	[PM>N<
into the	IWS3EQ
into your	%7~-<0
introductory	7aC>[<
inv	a;Bc:4
inv ⏎	iB4LB,
investment	8L8CUf
investor	@=a;X=
investor ⏎	E@aA@=
invit	49V:Of
invit to	B;GIU^
invitation	G58TdS
invoice	h61m=2
invoice .	>;TMXX
invoice :	]BCZI6
invoice date	mS0"BK
invoice dated	>KaTMD
invoice due	4A:nB5
invoice for	j97UB2
invoice inv	WGWGI;
invoice no	]<<HIU
invoice number	QAB.Hc
invoice of	dFGHC<
invoice receipt	>LHfL>
invoice to	bGG?JN
invoice ⏎	nF=HEE
inès	8OTT>Q
inès ⏎	CUa=F>
iqbal	UaRJF;
iqbal ⏎	a@V?LL
ireland	]LJ3UH
ireland ⏎	aQL5@J
iron	RF=[>N
ironbridge	E@[LMP
irs	SF?KJa
is	SSMJ6[
is $	bPX?G(
is .	M4S:7f
is a	TPFQ>N
is about	>lXFD.
is added	d@OJC3
is all	ZE:^><
is an	:YJNOS
is and	R:EFZT
is approv	G>K<_V
is at	bH69IM
is attach	?[R]A7
is available	dLLKK=
is back	9TC?aM
is being	"Q_PUJ
is book	PV/65^
is by	XCQ=DQ
is cancell	6;;lFB
is chang	BL;gD;
is charg	]KJ@MG
is clear	h??KG<
is clos	1a6a;P
is complete	7EW^@J
is confirm	aB>;FZ
is cover	UM8CI[
is dated	A[YHC@
is december	jABCA;
is down	a>GCCV
is due	RCZ))a
is effective	<P]GLQ
is enclos	WF9^IJ
is expect	XKW?KD
is expir	YXE?@>
is february	aJGL.H
is finish	:RBcE;
is fixed	ITTXI?
is for	<?J]Ca
is free	:35/]k
is fully	:JDeJB
is geldig	?bIFH@
is gett	H[=DTN
is going	IKbX<.
is gone	8RVW@N
is good	,q:62H
is held	;?CH]]
is hereby	;REJL_
is important	KLOEOa
is in	=NYJGU
is includ	GEaTC7
is january	A9[5Oa
is late	aF>CEW
is leav	:Y<F[U
is liable	aIGKN@
is lost	Ta999B
is march	X<<[<G
is more	=WKHL_
is nearly	AmM7I*
is necessary	>ICaKG
is need	@=Xb>L
is no	DN[P7N
is not	9ON^OK
is noth	&3cQFe
is now	N*JW9Z
is off	a[T@??
is on	<4MOdX
is only	Pf>:J0
is order	WET>GL
is out	_VA<L>
is over	Lm<2M+
is owed	5DVZFS
is paid	KYLE9R
is payable	98_X4a
is r	^?9^E6
is ready	N*10<p
is receiv	k<;:ID
is register	GaICEF
is replac	]CI:IS
is request	bFBGL@
is requir	DK6XBZ
is right	9La=CX
is runn	>YFZFN
is set	?M?I?_
is still	UML#K[
is switch	AgI=C;
is taken	TCG:L_
is that	RWHIW@
is the	DgJJ:I
is then	?SLaJD
is therefore	7U]BDM
is to	W<VH8W
is unpaid	^?E@IZ
is until	V[FLL?
is up	Bf+MLF
is used	UP<ZJ@
is valid	5nAS>3
is verwerkt	=9WWGY
is very	>aCSGG
is wait	8>Y@SY
is what	bR>@K@
is withdrawn	IA?dF>
is your	']nBO<
is £	~%5@'3
is €	r>64A6
is ⏎	Z=@JI[
ish	MM=;NX
isla	>G]FHY
island	N<A?]M
isle	5[ZQEL
isn't	SJX"LT
isn't a	FC??Cd
isn't here	aFBFKC
isn't paid	eJ@CKB
isn't there	8DhGF>
isn't with	HEWE]=
iss	FcILJF
issu .	D9=fEW
issu :	?^I=IR
issu at	I?IJNb
issu by	LUa>IF
issu for	3RABdE
issu in	=U=]CE
issu jan	@[JXBD
issu on	WXT8DA
issu ⏎	Y]:O;>
issue	Md0GBK
issue a	US?GHV
issue date	]aC7GH
issue feb	GgMLK;
issue of	5R@SUT
issue ⏎	QoF?H.
ist	VMGa2>
ist .	XF<BGX
ist am	a=%[;H
ist bei	I8]aH?
ist bis	V[G9=J
ist damit	:?T_C?
ist der	aAN?ID
ist die	aD?THE
ist nicht	CU+aBK
ist ⏎	9WGXLQ
it	dYY<-F
it !	R<<O:a
it .	CdPA6L
it :	^S@9FJ
it ?	[OW6@>
it a	RWP<DU
it again	DaO<>O
it all	NKY=AQ
it and	aaN37<
it any	HJ@XGU
it arriv	iE::JG
it as	@CTcJ=
it at	XWZ7T-
it back	4V^U=O
it before	]WFNI(
it being	_@OMNF
it but	[L@?Y:
it by	_=O/)]
it came	5Oh<A<
it can	BSR8a/
it can't	;ZYCFI
it come	aJS?A8
it cost	KaIIJD
it could	iE>FJ=
it does	4Xb<HK
it doesn't	L<VaGP
it february	hA@AC;
it finish	7KA5?g
it for	;iM;UH
it from	KOFaU@
it goes	KTaS/7
it had	ZDWEJ@
it has	HRNX?I
it hasn't	RaP=F>
it if	LEZ>EW
it in	SCUQ)O
it into	EZb@J7
it is	]WC#BX
it isn't	<Vm499
it just	ES^@F=
it last	@UHJYM
it look	T:@aE=
it must	^?FWH?
it no	X@HIMV
it now	9FC8Ch
it off	^K;W>:
it on	Q=cV'B
it once	QRaHI>
it open	>TIFSQ
it out	LINX9P
it over	FX]AB9
it replac	Q?HYIP
it right	VRXGJ8
it run	=R7@Hb
it runs	@iKFH:
it should	J<i@?@
it so	lF89C>
it the	XL@<=X
it through	hLA>><
it to	^D]4)K
it until	JPU2MR
it up	aHT'9S
it was	K=Ka5R
it we'll	d=9@CT
it will	0FI]L_
it with	]Ta8A1
it won't	XHL.CY
it yourself	aDA=KW
it'll	T<aGMC
it'll be	V(j)M@
it's	QeD1KC
it's been	:QT;XR
it's due	XVU@G7
it's free	aKB@>U
it's gone	<LBBTZ
it's good	FBILaF
it's the	IbFC=I
it's your	>J]WP?
it's £	WOS8S4
ita	ZDZAN>
ita notice	ZK[AN7
item	IDTZ:O
item :	JF[YH8
item description	fVMAO7
item qty	MOOaOD
itemiz	CNV]N@
its	@baE0O
its door	D;DFT_
its end	<hGIB:
its own	?aCXFB
its way	JKlJ4%
its ⏎	>EDKDb
itself	XB)a1R
itself .	QL?X>H
itself and	F;JTM^
iturralde	?]Z>D9
iva	H?9W?]
iva %	5DCYCb
j	OPNH?Q
jaar	/Yb2=N
jaarabonnement	Z[7:?3
jaarkaart	:k;:@4
jab	<M6S:[
jab is	A=IZJa
jack	CJLIAb
jackdaw's	YYG>G@
jackdaw's nest	YYG>G@
jahr	PaC.4T
jahr .	9aC?EV
jahre	9[CA=Z
jahren	;XBGHW
jahresabrechnung	WDXCD<
jahresbeitrag	t;0392
jahresbeitrag von	dDDCA=
jalan	GJKpL>
jam	MB[?FO
jan	^8F_:L
jan $	Y>OU:(
jan .	^DUC<N
jan :	Q09X8[
jan ?	iCGAC;
jan am	F:^86a
jan and	7KFXaP
jan at	V5K6L]
jan if	PB=aH@
jan is	NU8^A6
jan jan	HJ]1HW
jan mar	hFD8E>
jan payment	KOR?NX
jan so	D33h>R
jan to	H6M8cL
jan will	XC;:H^
jan £	C?@aT;
jan ⏎	RJG^G;
januar	R#S>[U
januar .	Y2FTNE
januar :	Qa<BQ@
januar auf	DBcFE?
januari	GCW=WR
januari .	@^XQ:.
januari op	5Bh<GB
januari tot	Q>S?a:
januari €	2Qb?AQ
januari ⏎	Y<NQ@:
january	Q(QI_X
january !	DHHHa@
january $	WEQ?GT
january .	Z:XFJN
january :	R3FPKV
january ;	WXAB6R
january ?	sDE639
january am	=?BF>g
january and	B@AGeX
january are	RW@CHP
january as	>PIW?a
january at	JH15Pd
january between	:@U@Fa
january by	F6F^VR
january february	:EMBWa
january for	KQS;b-
january has	3RJhE9
january if	V=;;7b
january in	V@<8>c
january january	@BBCAh
january no	9=ANaX
january on	9TAZXM
january or	M;4JaX
january otherwise	YMGCY>
january pay	SG[GE;
january please	aGA@EQ
january pm	P;;;N^
january r	XHAYE;
january so	V')PeF
january that	H^@Y@;
january the	J(2[Kc
january then	VAR?[;
january till	L@KMSZ
january to	&MV;eT
january until	G?KIIc
january was	6CSP@_
january we'll	L?DYCW
january whether	G>SFE^
january will	^=>]C:
january with	KK@aSE
january won't	JGFbI@
january you'll	:XZGAL
january £	]1GY/B
january ⏎	E?HKNe
january's	KS[=U8
janvier	B0KWUY
janvier .	HNCa%O
janvier :	VI[?K=
janvier au	G<72^V
janvier sur	ZC=TD?
janvier à	eF@<X3
janvier ⏎	YE1HLQ
japan	WXQIJ=
jardin	WWC8X>
jaya	EJKbJH
jaya ⏎	GMMmK9
je	7ZaC=S
je hebt	;UWVD<
je hoeft	>=>gF;
je kilowattstunde	<[BDJU
je vous	a9V9CS
jean	QK^??F
jeder	;LBEYQ
jeevan	V;SXM?
jersey	aFEKIC
jess	P@BRG[
jeudi	IVV7AS
jim	YPC?@Q
jl	?;D:Gi
joan	K<M^9N
job	TKZE/O
job .	7O[_I9
job :	JJR;:a
job sheet	_CDXJ7
jobseeker's	BO]DK>
jochen	>DI@Kc
joe	bJCG@E
john	>OJCFf
john smith	AMO?La
join	":M5o]
join fee	A9B?j9
join the	=FEF^W
join us	>QRFDZ
joinery	9HNU@a
joinery ltd	IIZXG>
joint	<YV>DT
jon	?DCAEa
jona	FY6b7A
jonah	eGDDAB
jone	AUE]N@
jonna	TaY4C2
joseph	?8ZFE_
joshi	?DERL_
jour	MB,IVP
journey	H?VM5]
journey .	O;FBAb
juan	A>DAFe
judg	8=_=?^
judge	a@FEKU
judgment	K@FaAO
judgment ⏎	NJE^J=
juin	6d=<7Q
jul	]=V2BW
jul $	aKYBM<
jule	T;ABF_
juli	3aLQAO
jullie	5Q@?@c
july	POUL'U
july .	a.ZF5T
july to	b:YN=6
july ⏎	KNBP7Z
jump	>TCFWU
jun	QgC42L
jun ⏎	VU=PGJ
june	:G<>Ix
june $	T?:[IM
june .	PN2LRS
june and	GKM8R[
june for	B>AEEd
june the	=UHELa
june to	>QJDF]
june ⏎	>C:5@s
juni	GP7JXR
juni .	YE@<ZG
junio	Y];9DE
junio de	SWF?GM
junior	h6DRJ1
junior ⏎	cEBBJA
juniper	PL>MAa
junta	]=:ZB1
junta del	SB?]E8
juror	4>a@Ef
jury	/9b>@g
jury service	8<XAFd
jury summon	@@GLGf
jusqu'au	:U""gR
jusqu'au .	K>B?J]
jusqu'au décembre	H::=e8
jusqu'au février	H^G@AM
jusqu'au janvier	GIB>e6
jusqu'au ⏎	XEFEY>
just	6a>UY@
just after	PD>]H>
just for	JMMNa@
just to	<aBE@P
just £	>FFFd?
k	5eSG.T
k .	CVX=8T
k is	NW@XE<
k qz	WI?EMU
k ⏎	Eg]8=A
ka	6d?CCN
kaap	ZO=<@N
kaap mutual	ZO=<@N
kaltmiete	8AZYEM
kan	_O2-9V
kann	W9@:VR
kanoma	JDHaO@
kanoma department	JDHaO@
karte	<d5TV4
kassel	@NBRTO
kassenwart	PDB^H=
kassenzeichen	gB;>C=
kassenzeichen ⏎	cE>@EB
kate	@VZJLJ
kaution	M9d8E<
kaution von	P:a;G>
kd	Z]M@A=
kd ⏎	aY?BF?
keene	F<IFHb
keep	Qe-B=P
keep .	<9X@Z^
keep for	XFO=JV
keep insurance	<_G@CS
keep it	YbA=,=
keep the	aNJ43P
keep them	>VFD?W
keep this	9SOVGU
keep using	ELI_N=
keep you	JjT@>/
keep your	OZ)=YK
keeper	EN@HEc
keepsafe	PT>[H9
keer	UC[<FC
kein	WPR.X.
kein sepa	cEC=F@
keine	TU=DCT
ken	fDGA>>
kennel	PS:X=N
kennel ⏎	ID>ZFX
kennzeichen	X=<=EZ
kept	F]4N2X
kept until	B=CSCa
ker	^?BGBR
ker voaz	aCC:CS
kes	aANHZ8
kessler	BTA@]F
kessler ⏎	BTA@]F
kestrel	MJXW;E
kestrel bank	<CZ]H@
kettl	WF;TT;
kettle	X4RK6^
kev	6QAZ]H
kevin	LbGHK=
key	K[)IIV
keys	Ro0UJ"
keys .	<aEHX=
keys on	>eHHI=
kfz	RMPQ?I
kg	(MOTcA
kg ⏎	0NXWV;
khumalo	_J;DKQ
khumalo ⏎	_J;DKQ
kia	3SPLZL
kia ora	4NQMZN
kiara	@VEQJX
kick	b?F>NC
kick off	b?F>NC
kid	_Q;@:I
kids	:A-WeE
kies	MK5[9T
kilowattstunde	<[BDJU
kilowattstunde .	<[BDJU
kim	aDG?IJ
kin	?UGWZ=
kind	MNZO5K
kind mit	@UIIMZ
kind regard	;J=[CY
kinder	aGGIF@
kinderen	I56<Wa
kindergarten	;EILHb
kindergeld	7Aj<<=
kindertagesstätte	bDDEJ=
kindly	pHAG/7
kindly let	j>ABH<
kindly make	aIGDNG
kindly pay	_JK;KJ
kindly remit	e@EDKE
king	];<?PP
kiosk	@^FDX=
kirti	^Z>CE8
kirti mandir	^Z>CE8
kit	?HC[UO
kita	gV5:@9
kitchen	@RKOaD
kitchen ⏎	1U98Z]
kk	K@MUM[
kkk	<=>BAe
kl	aI6N=L
kl ⏎	_X=HD?
klaar	9OW=A[
klaar .	;R=AG_
klasse	GR8:A]
klasse b	Q<?DF]
kloofnek	PB>THV
kloofnek primary	SE>UIR
km	a?>O4Q
km h	e=>Q@0
km ⏎	]BEXJ;
knee	W==UGP
knock	aPM5X1
know	CXM4>a
know .	U=TEUQ
know by	"X2>3p
know that	<NC^GO
know you	<]Y=R:
know your	_R>JN>
kofi	UD]@IK
kombi	AgDCF7
komen	75:@:k
kommt	7Ph35F
komt	XMT4@M
konto	T"s5&1
konto .	A4r198
kontoauszug	;A@?Hh
kosten	ZDGC6W
kosten €	a>N7E<
kostenrechnung	_A>RC>
kowalchuk	GRa^?"
kowalchuk m	NEa@D;
kowalchuk ⏎	WV:a4,
kowalczyk	CJ]>:S
kowalczyk ⏎	EJ@NG]
kowalski	ZE??CX
kowhai	BE>=Kc
kq	PC<VCX
krankenkasse	DDd.:R
krankenkasse ⏎	T9W;KV
krijgt	"KdKSL
krijgt u	5Z3Y>Q
ks	N@GCMb
ksh	m"XQW"
ksh .	V>9]Q7
ksh by	WGZIG?
ksh ⏎	e.S=V#
kt	NgP=G5
kto	@G^DHV
ktr	RGD=K[
kuala	BIKcLJ
kuala lumpur	CILcLH
kulkarni	3<^VET
kundennummer	JV><EZ
kundennummer ⏎	OYA@FO
kundenservice	R^HDI<
kunj	[D@ILQ
kunt	W_<4AE
kunt u	WSE<HS
kurian	>YHZNE
kurrajong	<]JJBU
kvp	aTIAG>
kw	;:=RaX
kwabena	?MKCGa
kwame	XC^5>N
kwh	WML=TJ
ky	N]M=IQ
ky ⏎	O^NHI@
kyc	??A?]W
können	>a<Z1F
können sie	8SAb5O
kündigen	Xf86C.
kündigen .	:m@CE1
kündigung	"i%Y4L
kündigung ist	;T<WGR
kündigung vom	BaBPG8
l	CMCICf
l .	;:XUTN
l ⏎	RX8:>Z
l'accueil	FaJCG=
l'année	J>V6XQ
l'échéance	OADaF?
la	HRLH'a
la calle	>a?YH8
la cotisation	fCH;HA
la cuenta	]:]6B2
la encina	P<9TDZ
la factura	>D^=EW
la galette	cCB8[4
la haute	CfFDD8
la junta	]=:ZB1
la oficina	8dYAI4
la plaza	_M=<@P
la provision	QCE[F@
la signature	a=?U@4
la somme	K?=eD5
la sua	LU>TBL
laat	5U8;=b
laatste	=b@;FK
lab	OQ@;?]
lab report	BKJBNa
label	L^PM?C
labor	MCA:Fb
labor ⏎	?JLCNa
lachlan	HDDbI@
lad	N>ZEY?
ladi	ZL88TK
ladi and	;ZKKKZ
ladle	:a=>Z8
ladle ⏎	:a=>Z8
lads	b>897X
lag	R=QTE>
lake	OQ6SQK
lakeshore	Q<LI?^
lakeshore hydro	ZK@QKG
lakeside	IK;PZS
lakshmi	^GAPT:
lamb	BX:?aJ
lamp	E>^:=a
lancaster	=G>=Ml
land	HKRU7N
land on	<KEBO_
land registry	A>GaHU
landlady	OSFZA=
landline	Q?AFBa
landlord	0d[Q4D
landlord and	9cZFJ=
landlord ⏎	>_JMLL
landlord's	Mf;6=K
lane	M0A,3x
lane allotment	ABF6Gg
lane surgery	??EHHf
lane ⏎	MAP9:b
lang	8Y8?b8
lange	4bB]D<
lantern	=Z>XZ4
laps	_f3/M&
laps if	Z<HD]@
laps on	[^?@J0
lapse	@j4:?@
lapse on	@W>RGL
laptop	MO1Fa5
larch	;a6QVC
large	K6=EY]
large print	=GJGCd
larger	W@BJYE
larkfield	UaP?B3
las	TL@"Da
las :	5S?C@^
lassen	Na@ABC
lassen sie	UaBHD;
last	O^)VKM
last .	@aF?a;
last chance	RXC7Z8
last date	q>7B9/
last day	8TUDc@
last direct	ZA@PKW
last instalment	XA;ZI=
last lesson	RMC:A]
last of	?aEWH>
last on	VCCZI?
last one	[69d5/
last repayment	Q;<T<W
last service	BdJEI>
last test	;cHBBL
last time	LE6[EU
last two	^X:;E;
last until	<bCA<K
last week	?WJWEN
last will	<?GGKg
last work	AVaFK8
last year	^V0E5M
last year's	E^=63Z
last ⏎	dBGCCC
lastschrift	]B4[A>
late	a'NIKN
late .	S=Z=JN
late fee	UI7XT8
late night	:TI^V<
late payment	[ILQE?
latecomer	PEBZ<T
later	jQK+@A
later .	S^K==A
later is	PRD;GX
later than	k>Q+KA
latest	m"O"ML
latest .	e0c/3:
latest by	YB=>FV
latest jan	VI?AaD
launch	M<@<aC
laundry	5aH;>a
laut	OCa:AO
lave	7[>9_4
lave vaisselle	@JDBa=
law	QaN6AJ
law and	TYJKL@
law to	?]EEKV
lawn	=J7aZD
lawn care	BD>]WF
ld	<RGHLb
le :	^[@AC=
le avril	NbW8@2
le compte	hEE@I=
le confirmamo	:==^G[
le décembre	a4RM+I
le er	_G3H>R
le est	6>?dBR
le février	NM"E_F
le informamo	TZ8O@;
le janvier	??TQE^
le mai	BM>>Fa
le mars	OaN%4Q
le novembre	a>8OC;
le service	IZ>ADU
le trésorier	RAA[G@
le virement	<?fAF>
le à	V>BY>G
le ⏎	6PTM(b
lead	M6B7aW
lead to	PB=9aE
leaf	RR9XKC
leaflet	E;AAd>
league	^K<PO6
leak	MZHV:G
leanne	HDDYZ<
learn	Y27+fJ
learn hub	aKHEIC
learn to	JBEBb<
learner	KZ@TFN
leas	AbIGJB
lease	7y-I39
lease agreement	<bMIJJ
lease expir	BaMNOF
lease term	AaNLNC
least	RV@:LS
least days	=[KLLW
leav	O:QGSS
leav on	UACCa>
leav us	?J[NDV
leav you	XXN>I=
leav your	oV.);6
leave	E_RB*U
leave .	>iC=M:
leave a	SD?JKa
leave begin	;6e@CS
leave it	g;PJ4?
leave the	BV8>UY
leave to	=_=aK>
leave us	8Rh=>9
leave your	J51a@[
leaver	;YYFIP
leclerc	b^-K3;
leclerc luc	_MD=FR
leclerc ⏎	L_;V96
ledger	PBBaH7
lee	U89U;Z
leed	4aK::[
leed ls	HJ@CNb
left	BmGFF9
left .	I_05],
left :	Al4B4B
left after	PQD?DX
left for	l@4=IQ
left in	a;EHFZ
left of	AIHI@]
left on	7kFP<5
left over	G?]DHV
left the	FR:bD8
left this	[=Z9LM
left to	-KD];c
left with	KO]@E=
left your	jE9GJ>
left ⏎	FoI:80
legal	QDF9T_
legen	5k>BD8
leiden	a;>D@U
leider	Ua10AN
leider nicht	:^<5HV
leisure	MG?[@T
leisure centre	@?CYGa
lemon	EAXD>a
lend	Fb<@AQ
lend llc	EGKGMa
lender	BR=8Ae
lens	R_>TO4
lent	_@FDER
leo	a<P;BB
leonie	RMP=LU
leonie strand	KOR?NX
leopold	8Ya<DG
les	a>7?WP
les frai	8ZDCc=
les glycin	QA[>FA
les petit	OEBaD?
lesen	?=?FdB
less	W:YE[/
less .	<BDX[Q
less deposit	kI<7FC
less than	8[^:SK
lesson	b@%GYD
lesson .	[DF@IV
lesson :	dGABF@
let	MbC7.a
let it	NN/48c
let me	?aOCCY
let the	IIU^;E
let us	ZaS-0:
let you	Gi?@<D
let's	fPBC>8
lets	1vP<7-
lets you	8nAB?6
lett	3_BYBD
letter	O5*iA^
letter .	a8)8Mb
letter is	@DQYHU
letter of	9=9cA^
letter will	GRG_K:
letter with	A@[BI^
letter ⏎	D=9]XQ
letterbox	^ZIEL>
letting	RTOV;@
lettre	?[?YV/
lettre recommandée	M_JHI<
letzte	cY<:B=
letzte frist	f??=EE
letzten	<TAAD_
leur	K@HEH]
level	LRHA3a
levi	Z75V@M
levi .	_JH@KH
levy	i:/[>7
levy $	_W:M:=
levy for	c?;Q<?
levy statement	aJFUI:
levy ⏎	Q@MPER
liability	ZbNMG+
liability $	DaLKM>
liability on	TI_NO?
liable	jM?>H5
librari	HN:W=W
librari ⏎	UO>[B:
library	NA?W<X
library ⏎	_<IQ:I
libro	58T<>d
licenc	CeGGC@
licence	I}"P7+
licence .	M_CQ@:
licence for	<jJDC:
licence is	PPG5A^
licence key	@cHEE?
licence no	U8BW?W
licence number	YSH?EN
licence ⏎	ag4EJ%
licens	NU8R6L
licens ⏎	SKBN@V
license	Mc94OD
license ⏎	>cBC;I
lichtbild	DbHFK>
lichtbild und	DbHFK>
lido	@QH[GN
liebe	_LU6(I
liebe eltern	[<=DDS
liebe familie	QWNRB=
liebe frau	La79CU
liebe mitglieder	cEEGI=
lieber	6daO7%
lieber herr	QYRDE;
lief	@BGGEc
lieferung	P<=@a@
liegt	[JF5>U
liegt bei	XAI8FZ
lien	^G;2SL
lien on	FCKGMa
lien sale	f?F@@?
lieu	IA2_QH
lieu de	@aFBa<
lieu le	R7<^:L
life	A@UGT_
life .	@0HEQk
life assur	GW=TJQ
life assurance	T>FOMW
life insurance	BP?TMZ
life ⏎	<WSMRO
lifeboat	7@UaEX
lift	a,0@Hf
lift a	Y5A^BJ
lift ⏎	c8GA>V
lighthouse	QB:W=Y
ligne	aU95AN
like	XI'9Md
like .	M664aa
like a	CR@ZX>
like it	aR@CCM
like last	aAB=?Y
like the	]>WCH@
like to	EY<28d
like your	X@JIa@
lim	ZCRV=D
lima	AaD@GY
lime	M>SRJR
limit	aW@#^H
limit .	WU?6SO
limit and	DdMMM=
limit ⏎	OKZ=JR
limite	fX73=3
limite de	V^EAJ9
lin	NaOOOB
linda	VTXBB=
lindau	V@?DIa
linde	ZV66?R
linde ⏎	]M77@V
lindenau	[@UDLM
lindenhof	e?5QG?
lindgren	8<R=Hf
lindgren ⏎	=@V@J]
lindqvist	YE@C<[
lindqvist ⏎	DE<RHb
line	IF<@Xa
line ⏎	LZ>D@Q
ling	@ZZRK;
linge	M^=9W8
link	EC="lL
link .	IZ@B^:
linkway	f?G=DE
lion	E>;:Mf
lion ⏎	Q?BDFa
lisbon	IBX5:a
list	R7"[RZ
list .	]D;fI"
list for	K6AMDe
list of	AO<GKb
list on	aIEFHF
list will	HR@_H8
list ⏎	8C?7Mg
liste	;ECIKf
litr	E<ESXV
litre	QI:RRR
little	R6OGOW
little .	BKcGLB
little acorn	K6BU<^
littoral	O@T7[O
littoral ⏎	SEV<FU
live .	ANE?B]
living	7La=KT
livraison	P<X3^2
ll	EGD=Oi
llc	YKN5BR
llc ⏎	TKO;CT
llp	TNW?FJ
ln	?PFLH[
lo	M^4K=L
load	a9[7@I
loan	M?:RL_
loan .	:BG?Ci
loan a	j@98GB
loan date	D=_QH>
loan ending	U>7^A<
loan from	B<9[aN
loan is	4F[bH<
loan number	WRC@LQ
loan of	LY9<a7
loan was	[H9YNR
loan xx	N@GaG>
loan ⏎	TASO7M
local	W<GIe;
local property	hA=<KD
local tax	@LJZ^@
locataire :	aHLBLJ
location	OdG?BD
location :	IcDAFH
lock	ab)DX(
lock in	KU<>a5
locker	Da4UN9
locker and	7aDZB9
lockridge	ZeQ%+<
lockridge state	[V:7FQ
lodg	^1NRQ:
lodg :	aGHIKI
lodg by	mA8HF;
lodg with	B>=aa@
lodge	OaK51H
loft	U:LP_3
loft ⏎	WDPQI9
log	Ga<T;L
log in	I^AW@;
logement	S8UU@K
logg	Y^FBI=
logistic	N6Y@EU
lomax	G@KJLb
london borough	>[KMIQ
lone	@RZG[;
lone pine	@RZG[;
long	UC-JQ[
long as	OQ<9:a
long term	L@GGMa
longer	;o:bE.
longer .	PU<WAJ
longer appli	<?GaFZ
longer be	GfIGG:
longer valid	GaMCGA
look after	N]K[>/
look again	SAE>G_
look at	+bODDX
look for	OQ^=H8
look out	Q>b9H:
loon	aBZFI<
loop	S@FDVT
loopt	+a4F_5
loopt af	=fCLF6
lorraine	T<?ZJM
lorry	KW=?LT
los	B=SDZZ
lose	IU.M-_
lose you	;^<a?9
losing	MaIID>
lost	Uh/:=G
lost .	^g348'
lot	a5DaF=
lot .	P8U<a>
lot :	UI@QGT
lot ⏎	m<9N92
lote	@;]@GX
lots	f757ZB
lots of	dEDBGD
lou	8M9b=T
lounge	C_CGM@
lourd	cFAH??
love	S9VLSF
love .	^V@HA@
love to	bC:CX8
love you	YUH@FO
loved	?NbHG<
lovely	aDKN6K
lover	54@>o8
lover ⏎	=:BBi<
low	X3T+N[
low .	_>F;>R
lowe	NOI@Ha
lower	_T988P
lowther	4VdIHI
loyalty	>ZVSC>
loyer	Z>;[A5
loyer de	_@?PC<
lp	5;[MBZ
lp ⏎	:D_BEQ
ls	BQ@GM_
lt	JXN^M=
ltd	^D]@CD
ltd ⏎	YCg<G<
luc	[[I2<F
luc ⏎	_ER@GD
luca	PUD]I8
luck	3<aYCJ
lucky	4@Q>g;
lugar	B?EBEg
lugar de	GAIGLc
luis	?FIYMa
lump	C8aV>M
lump sum	>JZKMY
lumpur	BJLeLG
lunch	KF2AWa
lund	9AA@Eg
lund ⏎	CDKCIa
luz	UOA;HW
lx	IaFLI?
lycée	A<@aD[
lyle	P?EEWW
lyon	=SCOGb
lyon le	NXJUK@
lyon ⏎	8IESJd
läuft	'm++8Q
läuft am	EaC>GO
m .	R^DQE@
m k	9@<;@i
m pesa	Q>cN<0
m ⏎	JMXa8A
ma	PAB:@d
maak	dP?9D;
maak dan	]SH>KH
maand	IUa6=D
maand .	7;hCC?
maart	CXAT.T
maart .	JRFO0T
mabel	EPDbG?
mac	<DDADe
machin	B_GAZ;
machine	3Y4[5W
madam	=kU@U/
madam ⏎	HYXCW<
madame	QPAG;[
madame monsieur	LU@=FW
madame ⏎	NU=PBN
made	E;^VIO
made .	aI>SE>
made for	7PO^TI
made in	@UPFHW
made on	4HYZ=^
made the	[<C[HD
made to	RERB[?
made ⏎	MFMFOa
madrid	;X:6A_
madurai	?BIFKc
magistrat	V47Y@V
magistrat court	S::[AO
mahnung	a,2a<1
mahnung ⏎	l=@4C>
mai	,B0SYa
mai .	FOC@Ia
mail	=[lN55
mail .	Q=MbD:
mail by	5DaQEL
mail it	P9a8BG
mail on	@SZFMM
mail payment	?LNaPV
mail to	c79O>X
mail will	KaMLMA
mail ⏎	IYc::1
mailbox	ZQUFC=
mailbox by	ZIWGE@
main	DZ(ACb
main street	LaD?OI
maintain	dG88GV
maintain sufficient	kA97FA
maintenance	b;G(3a
maintenance ⏎	JGKBLa
mairie	HM7G,b
mairie de	NP<M3Y
maison	>9@;fH
make	jME<CG
make a	QcHEA:
make it	X3V:RL
make payment	dKECKB
make sure	kU9?B-
make this	a<DDAT
make your	g:B=DV
make £	JAU^A?
maken	]:T.=S
maker	?JKSa?
making	EP;=aN
malabar	<Z?DGU
male	P;E=Gi
male ⏎	GCKILd
malerbetrieb	eE=C@D
malik	>aHEGK
malik ⏎	CaHFGB
mall	@eEL@=
mam	=V>;=d
mama	a>Y7;E
man	]:A+Ma
man was	FY@CHa
manag	=WEVLS
manage	aM>=FQ
manage it	cDIDN@
management	]NE3RL
management office	aC>JKM
management ⏎	NXS>X>
manager	7OOMQY
manager :	=<LJJg
mandat	YR:T@5
mandat vorliegt	NCDaI@
mandate	=O6_BT
mandate for	;U>QEX
mandir	dW;@A3
mandir college	^Z>CE8
mani	E?IP_C
manor	a:B?aG
manque	d871;^
manufacture	Y>HIE[
manufacturer	=KFPJ^
manufacturer's	;OEH^D
many	AL*ZRa
many of	@DFKIa
many people	;EGLaY
many thank	E<Ca?R
maple	RZ6OTA
maple harbour	UR>=SS
mar	JX+9YV
mar at	VMI=BU
mar mar	H?LIM_
mar to	D=SR[M
mar ⏎	PZ0<UJ
march	QZ07WY
march !	LY353]
march .	K^:;RN
march :	K>7Q<c
march ;	NYW9;G
march ?	d@ADBF
march and	/VIJkE
march are	YYKJJ9
march as	SMEZM>
march at	T3N7;b
march by	9Q[DM[
march has	<W>AFa
march if	X8EEB^
march is	2WA_CN
march on	EaHGGM
march or	^VBLK?
march pm	UGDF@W
march so	TOV=FK
march that	PaJIK?
march the	KSV7VA
march to	LJ-CWa
march unles	_Y>BH9
march will	a9Y6X6
march with	@]CGDS
march £	OJPXE<
march ⏎	=Y#MFe
marco	>TBMGW
marcu	EN867f
mardi	K9=99f
margaret	U_EW&9
margaret kowalchuk	:V>cHD
margaret your	S[DEG=
margaret ⏎	PSTR?2
marguerite	dU8AHI
maria	HgIGJ6
marina	SM<4[L
marine	4_ABBZ
marisol	QcG5DG
marisol ochoa	8i?C?D
marisol's	LZ[F9=
marisol's cake	LZ[F9=
maritime	?YE?BV
mark :	FiLHM7
market ⏎	a<<?W:
markt	=ZDHHT
marlow	GMMAHa
marlowe	YWCT@<
marri	3ARCBl
marri ⏎	IBMNJa
marriag	HBKLLa
marriag ⏎	HBKLLa
marriage	J56Y?c
marriage certificate	TA=[DJ
marrickville	cSBF=?
mars	Y[C@,G
mars .	OZPP::
mars ⏎	LcCBH8
marsh	>YW>VG
marsh ⏎	JZ]DF9
mart	A3ZPUO
marta	R@;UAT
marta ⏎	=ID:Gc
martha	9CIVI]
martin	9XC;FZ
mary	Q?YFCN
marzo	RUNP.E
marzo .	LD0Z<Z
marzo de	@aPQ;:
massage	6jDAS1
master	a<:WA5
mastercard	e.8a@0
mastercard ⏎	SEIaL<
mat	FE>UNY
match	W-cGFB
match on	X=TZDC
mate	DD7XWV
mateo	YO7Q>N
mateo ⏎	>a@IGS
mateo's	dTDD?5
material	KJKR>O
maternity	CKm2=:
maternity leave	CaAGML
maternity pay	84h=AQ
math	-GS6a^
mathematic	K@a?EP
matrícula	N[;<Y9
matter	b,8YKM
matter is	OFEaL>
mattres	>N;VLZ
matur	Eb^>;/
matur on	6_bAB5
maturity	EiWF96
maturity .	ZQWGD7
maturity date	8]QCGN
maturity value	?URGJR
maureen	TcZ77.
max mustermann	@HKKNa
may	N^3BC]
may !	MaFDB>
may $	b?<NG>
may .	Ml7GJ<
may and	;=>YV^
may ask	JXWA@M
may at	Q=HHGa
may be	^G5/Gd
may cancel	@NKIMZ
may concern	><aFLV
may follow	gDG:JA
may i	UYEIK@
may lead	fJH?GE
may need	DG;>]T
may not	OaG=EI
may pay	a@H<IS
may so	8QYDGa
may start	<;EIX_
may take	JaKCML
may the	>FF]JS
may to	TMLN>Q
may we	Z8SWA9
may ⏎	DFT8Sa
mayo	JM6^>J
mayor	3I=@^a
mazda	X<@YW8
mazda hatch	U=J[JK
mazda ⏎	XFEAY:
maître	m==6@5
mbbs	D@JILa
mbeki	PYQ@IM
mcst	OAT8B^
mcst ⏎	UBU;DV
md	EHE<Fe
mdm	TNUH8M
mdm brandt	T[CTG;
mdm lim	XQZDB>
me	yG"HFB
me !	@QE]CH
me .	YW<<?L
me a	TJ<O>U
me before	a:>=VP
me by	e>*1TH
me on	a>?BHV
me the	9RD]FM
me till	YE@U@<
me £	f>@?CD
meadow	^ECRL@
meal	B9QO[R
mean	_cC-4G
mean a	cG>FFI
mean that	AaKILH
mean you	VPaDI9
meanwhile	Z=Z=AM
measur	U?HI^A
measure	?;Y;aJ
measure your	>G^?FP
med .	aW?IE@
medical	CZ5IDb
medical aid	PA8WJS
medical card	a^AFL8
medical center	a<@RJB
medical centre	AHKEJa
medical insurance	G>TKM^
medical payment	IcOOO>
medical scheme	TCN8?Y
medical ⏎	C;CZZK
medicare	W7I55d
medication	BCMHOe
medication :	CGNIOa
medico	:cA4AP
medien	N<:E@^
medifirst	AF]=JW
medifirst health	AF]=JW
mee	WM;J@U
meer	D?-i9M
meet	Y.>'Cl
meet :	aIJDHF
meet january	=LHKMa
meet of	ZF@FIS
meet on	]4;@?a
meet you	;;AFa]
meeting	@>[GIU
mega	QGGL^=
mehr	,^5c@E
mei	R:/U4_
meine	Y5[?>7
melden	9P;@Ee
member	GIY@Ba
member :	;T]+=Y
member fdic	?KGFLa
member id	?WN@JU
member mrs	DF^UJ?
member no	<WGCIX
member number	FFLMMa
member of	O8NXBO
member since	@aAFAQ
member statement	@E>HGb
member who	PWVTE;
membership	8p%R"M
membership card	FeKG:A
membership is	FR?3@b
membership will	<eGDL>
membership ⏎	8^BF?W
memo	^H7M>L
memorial	Q>WW?;
mend	X5LF7Z
mend .	OCZ?IQ
meneer	?YMH;V
meneer de	DQC;I[
meneer hoekstra	SUBXD:
menon	=BRBHa
menu	Z=9JPQ
merchandise	;c9;<Z
merci	C4O]CW
merci de	^CF#MW
meridian	AK?ZGZ
merlion	5XW;BZ
merrion	@PCTaD
merry	<CSd>7
merry christma	MI;aG>
mes	WWSO;2
mes de	@aGEJH
mese	FMT7aI
mess	RE9]H?
messag	R]F=GU
message	<T>_?T
messr	XD:[LE
met	2KMSUY
met by	5I:kK?
met de	NB^9GB
met december	a>R9@:
met februari	@XA?a:
met maart	VMGUG@
meter	n)MA5D
meter .	h@A?E=
meter read	]DX5IN
method	X@RAHU
metro	K>GYHV
mevrouw de	JT4U;S
mevrouw terpstra	YQQ;HC
mevrouw vroom	TJB9>Z
mews	IY;aF8
mews ⏎	EY=aF:
mg	7TU=@a
mh	HfDEJ<
mi ⏎	=OTJNa
mia	O@ATIU
mick	4BT>@d
mid	>@B^G_
midland	<OKAb<
midnight	@U%9jJ
midnight .	==FC?h
midnight on	R_*BZ9
miete	G0)_?a
mieter	X/X5?P
mieter :	Q>T;EV
might	aW;E@E
mijn	^37:<^
mila	>JWDIX
mile	>aH1/X
mile ⏎	:YB?F[
mileage	@[f0CJ
mileage $	UHXBL?
mileage ⏎	<WYHLR
milk	_=FFKL
mill	<PY1G]
millbrook	GWYTC=
millbrook public	BHaYJ=
million	11MNkH
milner	aH;R>I
min	UV&JWJ
min .	RaB?Q@
mind	_J.S6F
mind .	WVHHF@
mind ?	RKI]K9
mine	KRR@8Y
mini	>3:WaM
minimum	kR*6<M
minimum payment	jC6DF9
minimum term	5aG@>W
ministry	8X_;BD
ministry of	9W_<BF
minorée	bEGBDC
minut	,KJGKj
minut .	VN9>MT
minut before	?=AZCU
minut of	6CACTe
minute	8TAPXQ
minuten	B?[FCZ
mir	b0K3:T
mir das	a@:?JQ
mirador	7BXYU<
miriam	bE;DHJ
mirror	AbIEDF
mise	VST9CD
mise en	SWA<EJ
mismo	W]EAH6
mismo día	W]EAH6
miss	RKZA?O
miss .	HaUFJ>
miss a	ZDF6D^
miss payment	hBB;IA
miss the	IQ_6U;
miss you	IN4ZSL
miss your	?E]WKD
mistake	]D>[EF
mit	0bXMS=
mit dem	3^]=EO
mit der	@B@_Ca
mit freundlichen	@XM@KT
mit ihrer	=PEaH@
mit verwarnungsgeld	iFBCI3
mitbringen	SV;CJT
mitgli	QcB<@8
mitglieder	cEEGI=
mitglieder ⏎	cEEGI=
mithin	_CNC?A
mitte	U@U;GK
mitte ⏎	U@U;GK
mittwoch	;T[ACO
mitzi	ZTECF@
mitzubringen	DaIJL@
mitzubringen sind	DaIJL@
mixed	ABCFcE
mm	<[IWHP
mme	?KZQ1U
mme solène	@]FBHS
mn	AMIKIa
mn ⏎	7OJJKc
mo	@c?CQJ
mo ⏎	@cEEH>
mobil	OIY@IE
mobil ⏎	OIY@IE
mobile	[KJC+a
mobile :	OWH@HU
mobile ⏎	aD5S=H
mode	EQIaI?
mode of	D[OXN=
model	?RB;WW
modem	T@@^J>
moet	^b8<E4
moin	GVIJ[@
moira	@TEDKZ
mois	7TYTPG
mois de	?GZaI7
mokoena	aLHO3E
mokoena n	dG?DJB
moment	WYACB<
mon	I:=3Ki
mon dec	G@A:L_
mon feb	=Ba?B]
mon jan	S5B8:c
mon to	??<FXa
monat	nO,5;2
monate	CgM0<G
monatlich	CCb8<R
monday	WF,IHZ
monday .	eBHHD?
monday april	9LEQKa
monday february	>AFIT]
monday january	j677AL
monday march	BP?YAT
monday th	^IE@GO
monetary	?J_ILK
money	q2TDN1
money .	<GVWXN
money back	P]H>?N
money by	k3LD?3
money in	aF2OX6
money is	S<W4RK
money no	i==;<=
money on	eN:99K
money order	m>@NC5
money should	@GMYGU
money's	OCN@aI
monitor	_SR9>8
monsieur	I^?E2T
monsieur ⏎	NT8U=N
montant	].CO1M
montant :	A;Uc?4
month	VaHBP0
month $	j4=PL;
month .	6aRL];
month :	T@F6TZ
month after	T=_CB=
month and	]X'LCD
month at	Ae7S;E
month deal	=eKEDA
month end	q0U)61
month for	=A;5hS
month free	OGBAb:
month is	aC]7L6
month notice	>hDHI;
month of	:hYJ72
month so	1Zb;X9
month to	MXV13T
month's	H-+f;W
monthly	P;JH6h
monthly amount	LA[VH:
monthly contribution	ZU9HDM
monthly direct	Z><_B6
monthly payment	RBMP?V
monthly premium	^JF=IH
monthly rent	4jKFIF
monthly salary	JU_KO?
moon	J699Ya
moor	fW;3?9
more	@[QW4P
more .	Ca;^>C
more days	HaIJHA
more from	cB:EW=
more to	>KaYKL
morgan	HDLJOa
morn !	9>Ead7
morn .	<X[7LQ
morn of	eC@FI@
morning	fHDAE?
mortgage	E^(b/M
mortgage account	;QBYHU
mortgage company	JFAgH2
mortgage ⏎	QXG>?U
moss	8/U3Td
most	KVS7GY
mot	Q^?U4@
mot runs	>fJED=
mot test	ZXKKE@
mother	S6?EXa
mother's	O6GJZY
mother's name	J;LKMc
motion	BJHNMa
motor	Sa=COB
motor finance	ME@YKS
motor insurance	OVR6BN
motor vehicl	KOA7E]
motor vehicle	<ZGTIM
motor ⏎	SY?P:F
motorist	EgLLJ:
motorist ⏎	JaNOM@
mount	IJINa6
mountain	]NFSK;
move	+aUCDY
move from	;U_JBH
move in	]@?C:W
move out	=VJ^IC
move to	1d8T9P
move two	:H[Aa:
moved	PKT(+b
moved in	bV5<CI
moved out	BSe;H8
moved to	SR6Q<Z
moving	1a1SUM
moving !	>>CIU_
mp	M^OSO@
mph	N?JKJ^
mr	P]NI=J
mr .	5MQV^K
mr a	DgJGA8
mr achebe	?BDELe
mr b	>M?<aU
mr desmond	MHYWK<
mr e	aHI>BV
mr j	?STAFS
mr leclerc	fH@AHD
mr lee	TKHZH?
mr mokoena	aU?CG9
mr mrs	;]-OUP
mr mulhearne	O>aEGD
mr osei	TAU9GZ
mr p	MP=XRF
mr r	3^d@J=
mr rawcliffe	aG>AW<
mr s	QWNU@3
mr stanley	TAGGHa
mr t	NC=YCV
mr van	PUBXH;
mri	?BHGLb
mrs	LIWaI?
mrs .	LODY:Q
mrs a	RE5[BT
mrs adeyemi	DSK[P=
mrs c	LG@WMT
mrs d	JBDScA
mrs e	cK;NK?
mrs f	5QBbDL
mrs l	:>@@Kh
mrs mulhearne	W@]:D>
mrs rawcliffe	LIY9Z7
mrs winifr	Q_SEG>
ms	DbFP0T
ms a	nA<=F9
ms daniel	aQ=DG<
ms leonie	KOR?NX
ms mokoena	P@P[KB
ms r	?FIDJa
mt	=d;XE6
much	aCAEQK
much .	hO5DG<
mud	T:9aKJ
muddy	DD8[VT
mulhearne	fNa6*+
mulhearne ⏎	bYP%4:
multi	<aDDDS
multi trip	FbKJF=
mum	Qa3L2J
mumbai	?V<REV
mumbai ⏎	:VDDKa
municipal	]PHL9H
municipal court	Z@ETFL
municipal de	NR;DCX
municipale	UADYB>
municipale de	UADYB>
municipality of	L<EXGX
museum	;gP2E@
museum ⏎	:VWARI
mushroom	BE]IX>
music	SF8H6a
muss	]a:G>?
muss bis	aW4EG?
must	nd+"Z9
must ask	]V>MLA
must be	fW";PB
must come	9cH?EK
must end	BEJH^@
must go	ASMH_?
must have	UaE56P
must pay	O?VB_:
must reach	jA3:@J
must send	BE;MJc
must tell	AaVEJ;
mustermann	=SFCH^
mustermann ⏎	>VHFLa
mutual	PbI9;O
mutual bank	I]>AAT
mutual ⏎	;dDSG=
mutuelle	LSVO0F
mutuelle des	KXVL;D
mutuelle du	WK4Q>Q
mv	=YGM]D
mwst	d=O8:C
mwst .	bCR9<=
my	iV0=@J
my account	o@7>F6
my card	aDHHJD
my daughter	>YCFKV
my last	@[B>DV
my wife	^@HHEO
myself	WQW@C:
más	M.:aQS
mängel	:aWCF>
märz	G[E/PS
märz .	VPT@C=
märz ⏎	9<CHaW
möbelhau	PDDRZ<
möchten	<m:?D2
möchten sie	<f@HG<
möglich	UXD/:Q
möglich .	[TK:=?
mühlgasse	PCL>H[
müssen	9DUZHV
müssen nicht	:9VZIX
n	Kj/S2O
n .	_WDK=8
n a	4NReLM
n mulhearne	]D@AIT
n th	9aJVNQ
n ⏎	Q]9M1R
n'a	a>C<Y8
n'a pas	a>C<Y8
n'avez	J14c?V
n'avez aucune	R5=WGa
n'avez rien	:FDfH>
n'est	:e?XBA
naar	RFN1US
nach	]NAWH1
nach dem	WQQ;F>
nachzahlung	O4aI42
nachzahlung €	T:SO9?
nacional	CS@=H[
nada	)8Xi;3
nada .	:BbM@?
nadia	?R9EEa
nagpur	N?TSMT
nair	6F;MQe
nair ⏎	=K>OIa
nairobi	a-Y2OK
nairobi ⏎	b7a9<8
naissance	DhHGI;
nakagawa	0XBcEG
nakamura	aABFGN
namaste	Xd7977
name	<c87Hc
name .	^]IFG3
name :	7WKD;c
name a	J?NLN_
name and	X9C?Fa
name for	A@EFXa
name has	[YFAE=
name in	8V>EEc
name mrs	HaLKMD
name of	N@FV@X
name on	aE7<WF
name to	;EJLKd
narrow	RHaEG@
nashik	J;^;DR
nashik ⏎	L?^=GH
nat	C@W>Jd
nata	QAZ:EI
nathan	AJD?La
national	DUa4IK
nationality	EfHEG?
natural	ma70>5
natural gas	fJLFO<
nature	^9U?GN
nc	bMODOA
nd february	SBYBR@
nd half	gGBAD@
nd instalment	FH^>FS
ne	?i0UAM
ne pourra	NaDBG=
ne souhaitez	EaLKM@
near	K7S99g
near you	>7=A@j
nearly	7iG,VA
nearly here	@NWGXB
nearly over	=gKK>A
nearside	W;GGB^
nebenkosten	P:TIHT
necessary	9IB[XP
necessary .	=BBaZ>
need	GP=aHS
need .	08]caC
need a	TV.A[>
need before	LSB_=8
need by	UU<PBK
need do	@?W:I^
need for	FAEGMb
need it	n<78AG
need not	6:LkCI
need the	dL8"VN
need this	IB=?Df
need to	.RNe(^
need your	XS6EVD
need ⏎	?MZAIU
needn't	"+]_;b
needn't do	7>CRKd
neft	<GbAJL
negative	DEIEGb
neighbor	X>GD@Y
neighbor ⏎	R@HE@]
neighbour	K-S1kL
neighbour of	]9DAVL
neighbour ⏎	_?BGX<
neither	j.<<BQ
nel	^KB?IL
neo	aMI14O
neo ⏎	_YR=@4
nest	ZTF>GJ
net	V/y72-
net .	aLIELG
net loft	PGUUM>
net pay	@Bo@D.
net to	;HdGE@
net ⏎	^A^:@E
netball	UB?XDK
nether	_H@IKO
nett	?FUaKL
netto	F0l.5A
netto €	8Bc>BP
network	5]@V<S
network ⏎	A>KJFc
neu	TE58XY
neue	Ea0)=Y
neuen	ReO*<>
neuer	EJQM?U
neuer saldo	;A=WEa
neuter	[>C<G^
never	SDP-TZ
never ask	>Ab@CV
never came	Kb9B@D
new	IQ/?Va
new addres	D?HVI]
new amount	1=IeCY
new balance	E=9hG7
new card	9XER7V
new certificate	>aC[F1
new charg	aML=NE
new customer	G:GCg:
new day	<GDADd
new deal	Lg=;9G
new document	9>GaDW
new monthly	9BaXJO
new one	JaFNF>
new ones	;jJ>;>
new place	;8ZWFV
new plan	^aK=K>
new price	SK?U<P
new rate	L9g;BA
new season	CbGCS:
new year	T6/-lJ
new year's	V[BFG9
new york	bJKEMJ
new ⏎	;EKKJf
newcastle	?G?HaZ
news	J<aVKG
news !	5TXU]4
news about	GDaTJ9
next	F@>RAj
next :	W@HDJ[
next bill	ESMd?-
next check	I^B[H:
next clean	BI?cFA
next day	8WE?AY
next door	@GRPWQ
next draw	>JfEAD
next due	9CVEI_
next in	=^GFEW
next inspection	@:@CCh
next instalment	hBEAG=
next meet	GEDDCb
next one	GWS;TL
next page	KbO]P9
next payment	L6aKFH
next person	[BHIa?
next season	9BIaG[
next service	<:AVGa
next statement	]GP:HT
next three	PGY>W?
next time	YJYBE@
next twelve	?IHDG_
next visit	AHHHJb
next year's	T=H@Fa
next ⏎	:>?DDh
ng	XSA?GX
ngozi	<PaNU9
nguyen	N]RM@7
ni	@:Y?Ki
ni ⏎	KGU@Nb
nibbl	NC?;OZ
nicely	M]?DU;
nicht	5V@m#J
nicht .	<01iAT
nicht bis	cY=0F6
nicht mehr	0[:aCH
nicht nötig	?SN=JW
nicht von	=gDFG8
niemand	N8Z>CX
niet	CN2U"c
niet meer	3J5f?G
niet te	0'[c>V
nieuw	9iD=D:
nieuwe	JL8[@S
night	JPCSb;
night .	R[G?TB
night before	NFCCEa
night from	CCKJa@
night of	b87AUF
night ⏎	VVRW<-
nil	";M~9?
nil .	4>8iHQ
nil ⏎	@NSi>(
nine month	@PYCKO
nineteen	]RHEH@
ninety	cL=IG?
nl	:LXF[I
no	9XE]A]
no .	NaQJ9K
no a	R^NRJ>
no action	)8OoCO
no appointment	EBIAIa
no balance	CD9g>5
no card	XN@<Y:
no cash	aa<@P,
no change	Ja=>UD
no charge	>>U.Ya
no child	fGEJC=
no claim	VD?<F]
no court	=GA^HS
no exception	j9@<G8
no exit	ATGaJ>
no fee	M<?WCX
no fees	B;A>Bg
no form	>>_>HZ
no further	NKNg<-
no gap	WUJLF@
no good	8HCMAb
no hurry	aAZEH:
no interest	VX@BVD
no join	:<CAj:
no later	gBY"@C
no longer	6lHe02
no medical	CZIBa4
no money	X7Y,<a
no more	KO4d@3
no need	,J]S=Y
no new	8Ke9CL
no obligation	15;;eY
no payment	B84hCJ
no penalty	3BDiJD
no play	UCH@?a
no problem	;:=[aQ
no puede	Z7EFF[
no refund	Qa5N6A
no rehearsal	?DHHCb
no rush	a:ADEa
no se	1@;eEa
no signature	Q[HWI<
no tax	UXYCJ:
no tiene	8<RZEX
no valid	XXFPI9
no water	?EIKHc
no ⏎	EWWY@A
noa	aFACLK
noah	@EJ_NO
noah's	;XF>Kb
noah's place	;XF>Kb
nobody	=Q@aVC
nobody will	6]E_F?
noch	ma(">;
noch bis	Ec.7RL
noch zu	]I@KJJ
nog	dV)S45
noise	=IFIGa
nom	BfB:=J
nom ⏎	McNMM<
nombre	Y=?CJ^
nome	7RX>HU
nome name	<HGDLa
nominat	BKcCK=
nominat account	CMaFK?
nomination	APBEDc
nominee	;aCEKO
non	]J5S1P
none	@@-eDa
none .	?@JACe
none ⏎	:U=TUP
noon	MF"6^]
noon .	AO?B^P
noon on	PT2M]C
noon ⏎	V>@<PX
noor	6^@;VU
nor	Z/:UAV
nord	TF]OA:
nord ⏎	LH_QA;
nordlicht	:X[5GO
nordlicht versicherung	C[C:JS
noreen	aPS@.G
noreen mulhearne	ZaA@F8
noreen ⏎	a5^87G
normal	H.GAPi
normal day	:D=AWa
normally	:8g<a=
norman	TBIK?]
north	IH?M8a
northern	c.Y6:J
northgate	ETMI[>
northline	AODbG>
nosotro	6aBUD?
not	PW:QUC
not .	a:LBMT
not a	,CQ[Ja
not attend	QEB_L>
not be	?O.XaS
not been	eR<2AI
not cover	WWT4BQ
not drive	C9HDMh
not enroll	gRI6I?
not even	?bMLIB
not for	Xa66L/
not get	MPGCa>
not had	bUEHI:
not have	56X5Ho
not hear	>ZVGLK
not in	f>X@87
not later	ZRD7WC
not make	8<XTG^
not need	2VV_=G
not on	U?DESV
not paid	{-N)1%
not pay	.AI{C2
not reach	b>Q?KB
not receiv	^QL@KD
not remove	EdHBF=
not renew	:qI<B,
not return	aJIDED
not returnable	LLNbME
not take	6RYSLN
not taken	=iCDF7
not the	YRXBD2
not to	XRBTT9
not transferable	CgFB=;
not valid	0V<7_M
not with	J@LI^F
not you	5OfGBC
not your	@BIBKc
nota	S:U9C[
notarial	T;EZDI
notary	5QU@RX
note	Rd"Z.I
note .	U<A<Ha
note cn	BDFaJC
note no	YXGDL?
noted	><JYLY
noth	"GD~C]
noth .	/XEVWQ
noth and	>aAQ<K
noth else	;QCeD9
noth for	L4<XZR
noth further	9D<cIP
noth is	>IQ[8U
noth left	>8CLHi
noth owing	<DAaFV
noth to	"&RoKc
noth will	6a4SCP
noth you	><ZSJS
notic	QcE7>O
notic that	W_LDH8
notice	aB8R9[
notice .	PA3K?d
notice :	>A8QcV
notice about	IbHKL?
notice cp	dJ;@LO
notice date	U6MRHU
notice for	LPL>O_
notice in	FK?aCG
notice is	UD>EEa
notice no	YBCZH:
notice of	[0QD9Z
notice on	;^KJKR
notice that	[a7<CB
notice to	RJDN9a
notice ⏎	aMR/,X
notifi	AdGFME
notification	KRIIa<
notre	SU7a<,
notre part	]>AUF?
nous	G[OV%E
nous avon	K8VS@]
nous faire	aIF=IF
nous vous	EYV1AP
nov	V@FOGP
nov $	UAJ]B/
nov .	O<SJUN
nov :	_E7RC9
nov and	UKMZC3
nov to	W:BF^F
nov £	mB44><
november	a@^@>G
november .	CLaIU?
november :	K:SH:Z
november and	L,^K2]
november at	>>HJWa
november is	]ZCCD;
november ist	M7SAJ]
november so	JC[@EM
november to	CDcHHB
november was	XAR@J@
november you	bF>GDN
november ⏎	YOBH-T
novembre	a(DZ.?
novembre .	^;UM@6
novembre :	VA7Y@=
novembre ⏎	[C>QFB
noviembre	e8598X
noviembre .	P?AFA^
noviembre de	iC<>@<
now	DG2^XM
now $	FXDBZ?
now .	R^DL>E
now :	GQ9dF8
now and	?YMJ]C
now clos	:G;gJA
now due	jA4@EC
now have	HD;[RU
now on	F<^=CX
now paid	>FIaLS
now pay	U>DF[?
now runs	?QE9Ha
now so	9W^W><
now £	@P8VYJ
now ⏎	iJ<:HB
nowak	QH;aHP
nr	8[]Q.C
nr .	:W^S.A
nr :	TTY<G?
nric	DXa@K?
nsw	aXC=I?
nsw ⏎	[[F@J=
nu	7[@IFW
nuestro	]@:=@[
nuevo	2SUVY7
num	=@CKBc
number	FOE/Oj
number .	LEI9U[
number :	0^@9Fk
number and	HaAF<V
number by	fBIED:
number has	V=@:Bd
number in	Q?KKM]
number of	DhX?C=
number on	OIa5W/
number stay	?DHYF^
number will	9U@Va=
number ⏎	bHE@AY
nummer	TR=6AX
numéro	CaD=EP
nun	^GDUH=
nur	-U"(z&
nur noch	:dBEW5
nur €	:57=k@
nurs	cb83>2
nurs council	FaJEM?
nurs home	aIJGKD
nurs ⏎	aLHHJA
nurse	4QH?Ae
nursery	HV+[8S
nursery ⏎	E65]<[
nutzungsrecht	CUAaK:
nwosu	aA6>O^
nwosu ⏎	VE7AAe
nz	H<JHLd
nº	ZQ<5@X
nº ⏎	dG@;E@
nächste	/DE38j
nämlich	Ua<=J7
née	<?L>Gd
née le	<?L>Gd
nötig	4Ra9FU
nötig .	4Ra9FU
o	^F?8Db
o b	M;IEKc
o'clock	a?JEHD
oak	WO;8H[
oat	BEJFHb
oath	IAGGNa
ob	H?CODb
object	WBT?FS
objection	iY?9H6
objet	UK5N?W
objet :	]O:9BQ
oblig	cK;ACN
obligation	@7>FbY
obligation .	5<@LX]
obligation to	B@GGdA
obuya	?cECGN
occupancy	<WIHWY
occupational	CaBJIF
ochoa	[ZG/2F
ochoa :	iD>7A5
oct	WSOF>J
oct to	SJ[<KD
october	ODRA%g
october !	ELHCCa
october .	PIVG3U
october and	TGID?]
october to	VQKT?H
october ⏎	R:P@B]
octobre	[ES6BP
oder	p2018H
odometer	B?JFHe
oduya	3Y_DGU
oe	5;AUaZ
of $	aA2Oj<
of %	ZUE/QJ
of .	Y9TH9S
of :	RZ8a=8
of a	MaC?IN
of account	P@9ZJP
of action	EEEBNb
of admission	CBJKLb
of any	ANIILa
of application	LaNLN?
of april	BAELMb
of assessment	W5aJEG
of august	Z:Y@MQ
of bank	aHIGKD
of benefit	:Oa8NN
of birth	4_A8G^
of busines	^LQ@=C
of cancellation	UG?^J:
of certificate	I<NLJe
of charge	>NaS5S
of claim	^I=HLU
of course	_9O:HT
of court	>G]DMU
of cover	7dEZB4
of coverage	KeJKN;
of date	FuH5@'
of dec	?KaTJC
of december	W&QONS
of deposit	9A[EZY
of employment	C;>HJm
of enrolment	@;BBa[
of entry	@XFKLV
of eur	a=AFY:
of euro	O@<[W?
of examination	d<EAEG
of expiry	=~G@F"
of feb	a9A8Ha
of february	aGV2<P
of grace	jC@=I>
of gst	IMMaMB
of guilt	UEFYK?
of home	C=IKJd
of insurance	5r?BE0
of interest	6b9@FX
of invoice	GIFCMb
of issue	@^ALDS
of it	[XQ%4J
of item	HKNbK?
of january	L>4X4d
of judgment	RIA^K?
of kanoma	JDHaO@
of ksh	a<QN>3
of land	J;]=JW
of legal	M?ONOc
of maturity	JMZVJ?
of may	3U[U@K
of medical	IbIJJ=
of money	LJ@D_F
of motor	CW=MDV
of mr	LWAD@S
of ms	V>LIIY
of my	WK?GHY
of notice	O@CZLM
of november	CMXZ7M
of nurs	DaLEHF
of october	OLM@FY
of one	P1@8iD
of our	?5WI[Y
of paper	CZK@IU
of payment	/RJiBH
of policy	WCY5KV
of port	QAN^D9
of premium	FcDCKB
of purchase	G=KTI^
of r	dANUP#
of registration	=LG>Ea
of rent	6J>QHb
of revenue	JO[aJ1
of rs	a:X]."
of s	^TO9=:
of service	V;9UJR
of shar	^:V?@;
of six	POID[=
of social	?NaAJ;
of st	e;;Q>A
of statement	L>KJOe
of stay	GjIMD4
of student	:a^DJA
of study	F?LKJa
of tea	_?BDW@
of ten	D;C^]B
of termination	DaLMMC
of that	[LMXH4
of their	;BRIFe
of them	^C6MOR
of these	JcR;A?
of this	MQ0GVY
of those	cGFGM<
of time	cCJFNE
of title	D@LIId
of truste	<SCIIa
of two	>KGFLa
of unit	aKE?MX
of up	JR?OOU
of us	N,dO2L
of which	SYC:JS
of work	O7;V?[
of year	:K>ZH]
of you	VMF49]
of your	GLLaHD
of £	x"DaJ"
of €	N<NaTD
of ⏎	YP:;MW
off	AA-P|A
off :	R@@G>a
off a	5J8Aj:
off and	RiD?D6
off any	FFHKaA
off by	^@<W@A
off for	Z>O*[U
off from	?AZFTX
off if	[ADBY>
off on	GA&P]U
off so	GZ^=F?
off the	TD5ORP
off to	UQLX=B
off until	NPKIa<
off when	DCHHaB
off your	V(7UbJ
off ⏎	6P<Zb/
offen	o3.P<4
offen .	c>9SH>
offence	Z]7N?>
offence .	AdFGCB
offence :	aGJHLB
offer	:>J2|;
offer .	:CaK^9
offer of	K7REGa
offer to	hP468I
offer you	TS=DDX
offert	D<DCe8
offerte	7K=4cP
office	OK[J*X
office .	Ai>E<O
office :	>aMCGR
office by	aM<64Y
office clos	f@@>BK
office notarial	U@F[D<
office of	SHVN>H
office on	4@_aE:
office or	fGG=K?
office will	:NCUJ[
office with	?]YILD
office ⏎	RKKO=Q
officer	@6/Hda
official	5P:aTM
official receipt	DFDdI>
offre	:>:X]R
oficina	-eS,AS
oficina de	@Z@=HU
og	M<Y5FZ
ogunleye	=QXFRN
oh	HO>R:a
oh ⏎	K>JZJ[
ohne	dh,"G2
ohne abzug	k?::;>
oi	:UI_F=
oil	:98cTV
ok	X@X@OL
ok ?	V=_9W7
okafor	DX9=Bb
okafor ⏎	@_DFHM
okonjo	:dNLB>
okonjo ⏎	:dNLB>
okoro ⏎	GbMLJ<
oksana	?QEGJa
oktober	=Md9<J
olave's	aAA@DR
old	2RaJJX
old .	H[IKX>
old card	>.@=Dq
old cloth	Y>?Y:O
old one	8D^W8T
old phone	>=YD^9
olga	TCX<LL
olivar	J>;aGT
olivar ⏎	J>;aGT
oliver	6=ZODa
olmo	DN6N>_
oluwaseun	J87VJa
om	/[3LSV
om uur	=b@?AL
ome	LLOaN?
on .	AVPc=A
on :	7NIaBW
on a	BfEFFQ
on account	a<=F=W
on all	6BN=h=
on an	V_IHK?
on and	?GTE5c
on any	GU>C[?
on anyth	O7T<YT
on apr	8X_KJK
on april	7XZQQD
on as	W8ELJZ
on at	@?EVMb
on august	;XVOFL
on auto	[?G[C;
on board	?EQDYW
on by	V?S<GS
on collection	hH<9GC
on dec	SEOT"P
on december	_(fO"J
on feb	CO;TNV
on february	T]LF.T
on file	Ia?9=X
on foot	?@[FGa
on for	X[7W9)
on friday	SJaN?-
on from	><D=[d
on hold	4@<;aa
on in	=YCaD<
on is	@OBXMS
on it	EU1RSQ
on its	>YjT0"
on jan	KU^SH-
on january	=AR^EV
on july	J?]N?Q
on june	Uc&.QI
on late	[IQ?JD
on mar	RM7P6W
on march	DaCAJN
on may	%VAbGT
on me	X@EUA<
on monday	NS7O:T
on new	NZEIT=
on next	?bFFIF
on november	W'bE>N
on october	NFO08c
on or	UFi5<H
on our	KP-MTS
on page	Z?EGL]
on receipt	i?A?D9
on sale	aI21]A
on sat	I5a63W
on saturday	@Ja8UF
on sept	IF>[AW
on september	N[5.>[
on st	S[[;D0
on sunday	X?96K]
on th	<Q^UKE
on that	[LX==@
on the	aHAH8S
on their	YO=BDQ
on this	Ba@bA1
on thur	KC6LDa
on thursday	PDWP2Q
on time	P=VCGX
on to	GaHX<B
on top	PJaDN?
on trust	hAAEA<
on tuesday	LI]76T
on unles	Z^=7JC
on until	=:EgJ>
on us	%.GVw/
on wednesday	GIL;?f
on with	V?D8Da
on without	=LB^Z9
on work	CYC?FZ
on your	Gm]I3)
on ⏎	Y5_?8V
once	YeOJ=-
once .	:FfBFB
once it	aWBAD8
once more	:AW[EU
once the	R[N0Z:
onder	fD=@H@
one	aU,HaA
one !	[QI>T>
one $	ICDbC=
one .	JWLaG>
one ?	8E@E@g
one and	Ga=G[7
one come	GEA@Ib
one coupon	D@KGaF
one dead	eEA@HC
one from	9cBUDI
one go	bF=ZD3
one in	SaEEE8
one is	JR]8:J
one month's	B<H]JW
one of	9Pa1aA
one on	R:8^;P
one payment	UU;XHD
one per	A<DDe@
one photograph	BDHDJc
one runs	?HHV]?
one stop	SGC<KZ
one the	TYJ<FO
one time	bRLBLC
one to	nA;1EA
one way	CBHIaG
one will	E:J^IZ
one year	D_MWQ+
one ⏎	S5:SXP
one's	T64^<Y
ones	Cg*SP7
ones are	DdMDEA
ong	]O?PEC
online	Qb4=OL
online .	La85BQ
online at	DdFHLL
online bank	<GEF^S
online by	a4:7ZF
online from	GEbCR9
only	:M4?vQ
only .	6=&Nfa
only good	@dJCD>
only hold	;VCFVT
only if	ZM=W=J
only the	J9?[Ia
only till	=YA@a;
only until	<_KA@T
only £	>DFHd@
only ⏎	F2FaaE
ons	EKS?4a
ontario	R]U=B?
onto	>VO<F[
ontvangen	><;_[<
ontvangt	9<^XBA
onward	S=>EaK
onze	W]<AG@
oo	9MCUBa
ook	XQ=>FS
oon	LYOaN?
op	>R_W&L
op .	<gU5E@
op de	QM:Z>I
op december	C+Ee2V
op februari	QUNN+E
op januari	IIaD'U
op maart	9W1K;a
op on	_JEBR@
op tijd	@kE8G4
op uw	3<dWD:
op zaterdag	>9X>[Q
op €	OX7[@A
op ⏎	^>98AW
open	SL"-ab
open .	q;<F82
open again	>X=7=a
open at	?>HZOS
open balance	I;5C=k
open day	YP?C=P
open on	OC8MXR
open the	GeA=[1
open until	X9CDC^
open ⏎	eS?/OL
operative	RHVM@F
operative ⏎	IF^HG@
opt	F;QB^U
opt out	K?B>aO
optician	AZ6WTE
optician ⏎	LX?YDG
option	dOR>A=
opzegg	9.=hAO
or	na;"KN
or a	ZMR9?Q
or about	97b>?a
or after	4MKCQe
or ask	aPDGJA
or at	h[B,E:
or before	gJe"0)
or by	e;]5B/
or call	KeIGF<
or card	X9?5VR
or cash	eEKDD<
or check	hK>GE>
or cheque	aGIHEC
or exchang	?DHaES
or february	?AJGbB
or give	?gFID<
or go	=bLMHB
or it	]C8<?X
or jan	:?UDW]
or january	8?>@Ki
or just	OC=aEM
or km	:KDCDa
or leave	7XB=K]
or money	fGHJF?
or more	CJIJaH
or no	^R<@<M
or not	EV@ID^
or on	UVFF=P
or online	IhG?A7
or pay	fIGCI?
or phone	bGDFK>
or ring	MN>FXS
or send	eAFCKS
or set	fHJ=LD
or shop	Q[G?DF
or the	aSL/Q?
or through	bKKKJ>
or to	Ea>JIY
or transfer	hCCJB>
or two	B?VLF^
or we	_@FCJS
or you	NYGZI6
or you'll	AdIGA>
or your	RX96_<
or £	[;XEY6
ora	0NOKZT
ora hemi	?d?TD7
orchard	O<1URX
orchid	aP?BEM
order	M.GMpC
order $	aIAJFA
order .	J@=KZV
order :	MUVM;K
order a	IZ?>]?
order by	0R8@n>
order date	^@@Q?G
order for	KD=bA;
order from	8>cAZ=
order of	FCASGa
order on	[?>BCY
order or	aHJBII
order plac	=?EGaK
order that	_A5=CW
order ⏎	j7:T3H
ordinary	G.g5UR
ordnungsamt	Q:7^>J
ordnungsamt ⏎	fAC?C9
ore	=LW@HV
org	VB]>LA
organ	JbNJM=
original	4THbAR
orla	MT<@OU
orlando	aX>@B8
ort	DAIBJd
ortega	=LNGL]
orthodontic	a@9WC-
orthodontic ⏎	_B:RC0
orthopedic	WA[:J7
os	J@LOJ^
osei	YLD0?a
osei ⏎	[NJ3DQ
ostertor	a=O;CP
ostrowski	@PIZHT
ot	9NZDAY
other	lHC>BK
other $	]QW<@;
other .	aBEDKI
other half	aDODGB
other party	^?FHKN
other £	a=3P7R
otherwise	uV+&:A
otherwise .	lG>7A:
otherwise the	a;?=XL
otherwise we'll	T_BA>>
otieno	?AOYLU
otis	oID1H;
otra	;TF>C]
otro	J[?>UI
otter	C>WTCU
ottilie	I?]IHP
ou	n95"=Y
ou par	^C>3DW
ouder	_>>BHQ
our	HAG=wE
our account	nE3FH;
our agent	:M>Dd?
our agreement	_TDJE@
our assessor	<GWGTW
our bank	iB:HDA
our best	JBaSI@
our book	SO?[;?
our client	lH1>CF
our fee	f@?DNB
our fees	=AVPHa
our file	HaKNLB
our free	B@FKZU
our invoice	UDDZB:
our last	;TA_FK
our member	PEVKY<
our new	A<CAdC
our office	J]ZDD=
our privacy	ACFFMc
our record	PU?IAV
our ref	TNE?Ia
our reference	AEFINa
our standard	AhCDC;
our team	V<X8BR
our term	_J;7?V
our van	@AYG^=
our warehouse	:Bi=?@
our website	O>EEHa
ours	P^IJK?
out .	Ja?L1S
out :	>4V;Le
out and	RXI5]3
out at	D4ZV6R
out by	._X_5N
out december	=Jf:GB
out for	JP_W?0
out in	5J=RSc
out of	R[?^:>
out or	@aLHUB
out the	A;;]8d
out to	PPQ@ET
out your	K?SNGT
out ⏎	U=<@Ac
outer	eDF<KB
outpatient	@>LJLb
outside	d.6ALZ
outstand	[)W^3"
outstand $	YC@[D>
outstand .	SGBaL>
outstand :	:FW[G@
outward	B^@3<_
oven	I]VBS:
over	KdA2UI
over .	:hMJGC
over and	:?GKWa
over at	4acA@4
over christma	YE:=B[
over for	3GaaB9
over from	]I8BAW
over on	Mg>;J4
over s	=@R@^P
over so	?VIHJU
over te	b?:8DU
over the	LK1N9a
over to	aM=5EU
over £	N:7Vb7
overdraft	VOQ2CP
overdue	aG-R7K
overdue :	dIDCLA
overleaf	aBP?NH
overmaken	hB7C?9
overpaid	H?bQ@2
overpayment	jB2TF8
oversea	QCO@J[
overstay	^WH@C;
overtime	A?]DET
owe	d+YS<8
owe $	g;/WB2
owe noth	A@DaHV
owe us	DAP]V;
owe you	%By.<E
owe £	tF/8C5
owe ⏎	_WF>LI
owed	W)Og/?
owed .	9G>iF?
owed :	]BBSI?
owed to	;HgBK?
owen	B:E@Mk
owes	RB^AI?
owing	Q<4l65
owing $	fJD@NA
owing .	CU@aD9
owing :	cH9LK=
owing on	L<@XIV
own	Fb;>^F
own .	=_A[C8
own cost	DhLKM9
owner	SZ<X9E
owner .	?HGHLc
owner :	?a;/CZ
owner has	<MLEL^
owner name	AcCYN8
owner of	VN>RDQ
owner's	[VMJK?
ownership	E>LJMf
oyelaran ⏎	POPYB?
p	>YD@Ce
p :	@DEFJb
p a	Gf,S<?
p m	ZG=7;a
p o	Z7aGIS
p per	@bWDB9
p ⏎	7VEFO^
pa	1]9PD^
pa ⏎	8UCREV
paciente	U8<Q@Z
paciente :	U8<Q@Z
pack	Oa"ONB
pack to	JV>^H;
packag	;X^KK;
package	Ha3Ia;
packet	?FIPc=
padlock	[TEGJ@
pads	?BMaCJ
paediatric	S[?BHR
paga	K2NRVN
pagado	M?9_FN
pagar	VDH>KU
page	JE<C=j
page :	?DFHMb
pago	a2NN8H
pago :	O@Z7DU
pague	dD=7Z;
paid	O"^~"0
paid .	UCDF<a
paid :	PSJ^G;
paid at	l55LA7
paid before	gLG;J<
paid by	P"BpD(
paid for	XDB]+N
paid in	8NMW._
paid it	[HLSJ?
paid january	EF]TC:
paid on	CFfX69
paid out	GFe9D=
paid r	a?7XC5
paid s	XBLVN?
paid the	S6I_B9
paid this	XLV=MP
paid time	HM]XO?
paid to	FG]S>@
paid too	?L[ANS
paid up	9NKk2<
paid with	,Kae<A
paid within	N<R9B[
paid you	M:_K9D
paid £	a'KE3V
paid €	C>U[9Q
paid ⏎	J[JU.C
paiement	a=T8T<
paiement en	aGBAEE
pain	K<LLMg
pain ⏎	M@MOOa
paint	O9QBWO
painter	:CGECf
pair	4UY4YM
pair of	D[GJX=
palestra	4U=Z=L
palestra ercole	9Y@N@S
palm	fAIHD<
pan	IIGKEa
pancak	<FHHDe
panda	QI:ZBA
pane	bBCFIF
panel	9cS<^<
panto	SC?HUQ
papadaki	;S=aAR
papadaki ⏎	9XDbCC
paper	GA'NEo
par	D@<aQL
par .	ZC=TD?
par chèque	VA8[?8
para	Kc%LV@
para el	GN4aRG
parade	EG;C:e
parcel	C?JZ@Z
parcel ⏎	TFWSA1
parent	Y5>Y'^
parent :	X@EYG?
parent even	K:AA=e
parent of	_=:VFH
parent or	a<MMJU
parent ⏎	S1MS:Y
pargeter	FcGLJ>
parish	X?L3PT
parish hall	W?GEZF
parish of	bUA@B;
park	Gf1UIA
park badge	HQ^GL;
park charge	R<=aF9
park in	S?JKZ@
park on	N<JHAa
park servic	9OO?K_
park ⏎	XU9H5R
part	ZKO?6T
part .	@O?Z>a
part is	58^;Fb
part la	]>AUF?
part of	XIQ<AV
part on	K>_?IH
part time	@Z]EJA
part timer	>CRUGU
part ⏎	FKFN9b
parte	UB?_E9
parti	?A>aHa
participant	GaGBME
participat	I<JH]X
partir	6KQQaM
partir de	?@GBW[
partir del	4SUVY7
partner	N<R@Da
partner lp	:D_BEQ
partner ⏎	WC;=Ba
party	iC3?:Q
party may	>LJLKa
party of	bBDGGD
parvenir	eN@7D=
pas	dg-BF"
pass	1vG8Q6
pass .	PRX7FP
pass has	@M?dJ<
pass is	<[C;UP
pass on	W_DIL>
pass to	dA:>Z<
pass ⏎	8p96/=
passe	7_?R8T
passenger	EEY>1b
passenger :	V5@L=Y
passeport	<[C<CW
passport	FgJ;,R
passport .	KaNMKE
passport no	BdZFJ<
passport number	LaONN>
passport office	>L>>Jc
passport passeport	HfLGH;
passport ⏎	?]FRFJ
passé	Fa1TOB
passé ce	RU86TO
passé cette	TaG@J<
past	NjL(AM
past due	mH92CD
past that	?gIJK<
pastor	O;Z@CW
pat	AL;XLT
pat ⏎	?RCaF<
pate	LYN[M<
patel	YE?ILW
path	V5@>Dc
patience	<S=?]W
patient	TA9L;a
patient .	E=THKa
patient :	BU+I>b
patient account	g@@?J<
patient name	=DK>Nf
patient ⏎	?NDAEd
patient's	M@NMOb
patio	]=?<Ua
patrol	<ZDC:[
patron	R<>c@=
paul	BaB=@T
pavilion	I;UFK_
paw	?dJDE@
paws	IN/e?@
pax	MNOaO@
pay	x"aVO"
pay $	X:MSV>
pay .	DPQU=O
pay a	Va<KN@
pay all	ZKM[N>
pay any	_ZGGD=
pay at	r<>?V*
pay before	Z.2Ic.
pay by	~0"[7"
pay date	2@gAEN
pay electronically	aNHIND
pay for	0U>0^Z
pay in	a<P*[E
pay is	GUYFK>
pay it	]FXM?,
pay no	]<BBZ?
pay noth	M;FCb=
pay of	aAQ=FP
pay off	dIC>LA
pay on	d1DX69
pay online	u6<<C4
pay or	bGGEKE
pay period	4ClFI9
pay r	?Ca[GC
pay slip	?M_JJJ
pay the	aLRRW"
pay them	F=]AGa
pay this	j??FCD
pay to	C8_8F^
pay until	7=VaXH
pay up	VIG<[B
pay within	W=U;CR
pay you	%Ek[=H
pay £	]3LV??
pay €	:IP@]a
pay ⏎	L/YJST
payable	O&vU%3
payable $	PE6aH5
payable .	4=UdBK
payable after	VC8RGW
payable at	XB>_F6
payable by	Z67[=O
payable february	ECZZ=<
payable in	ZKX3>G
payable january	?HaDDE
payable now	SK?RKG
payable on	YNV":P
payable r	lG9:H<
payable to	/1y.9I
payable with	J>f;E=
payable ⏎	HLL;Nh
paybill	iB@;@?
paycheck	@DBYK[
payday	S?^:C<
paye	<<dAHO
paye ⏎	AEdFJB
payer	a8"Z*D
payer :	AA6[Ca
payer €	jCB6C:
payer ⏎	bHA?DE
payg	LCL?F]
paying	SD9^X?
paying %	BcDJJE
paying by	Y=JVKL
paying for	ZF@]A=
paying the	bOCFFA
payment	k"jg6"
payment $	O[1R<P
payment .	M5Cm;C
payment :	TCId;1
payment and	_PA<NR
payment are	aUUAD:
payment at	EDaJKD
payment before	eACACA
payment by	e66T;@
payment card	_GJ=LO
payment date	3Et6J6
payment detail	?GMQ]L
payment due	g9bD="
payment february	CE@aIB
payment for	nX-A=5
payment is	E5aWGC
payment made	9IY^DB
payment of	F"K[]U
payment on	^<WKB.
payment plan	n=1IC,
payment receipt	?PIaNK
payment term	lDC>H;
payment thank	TL=:M[
payment to	5YcNDA
payment will	CO^TE1
payment would	ChEE==
payment £	i1NC9;
payment ⏎	H]aA;F
paynow	[4]P4'
paynow by	UHXGJ@
payout	);v89.
paypal	7XZT<@
paypoint	m;F3HD
payroll	R4a89T
payroll ⏎	XVQCF>
pays	;O]HQN
payslip	-/{G<#
payslip ⏎	8:o<G1
payé	G;[Q9O
pc	5^>VT=
pcc	^TJLI>
pd	;CEZDa
peak	<_K>BX
peanut	a<BLCO
pecan	dP?@:F
peco	]A?@GX
peco mutual	]A?@GX
pelican	l>9;C:
pell	FCKINa
pemberton	<aFFHW
pen	=GJJ_P
penalti	Ya@RF4
penalty	mE3Z,:
penalty is	a?AVD<
penalty of	n5=>@<
penalty £	hDC>G?
penalty ⏎	]AVAF@
pencill	WJ:?;a
pencill in	bOAFBG
pencill you	>IEEDb
pendant	XXFIH<
pendiente	==0lC7
penhallow	8G]=[V
pensez	Mi=0@2
pensez à	UaA4C;
pension	@"u"1a
pension fund	ABcIJA
pension goes	CGbJK?
pension is	FFbMN@
pension was	_GMEL;
pension ⏎	A8e5@R
pensioner	I9^MQI
people	HNV)ZP
per	_HJ?a9
per child	eEDGD@
per kwh	Zc@9D:
per lastschrift	gD9FC?
per maand	4Q^ADR
per month	OAN<N^
per person	?GFHe:
per scout	bFKFKC
per share	E@bDC<
per week	=]>FIV
percentage	=BLJOg
perderá	Rb@=C9
pereira	O<a>AQ
perfect	a@IIJF
perform	O>EFEa
period	;lQ0AU
period .	=WREMT
period :	[RX@G;
period december	7ZH9Ba
period ending	8SZ9IY
period from	Cf@FD?
period of	2kCTY3
period to	B>GIBf
period ⏎	XYO;BE
periode	I8j6<5
periodo	Y+TV3?
periodo :	I9_U?A
perma	IUNaO@
permanent	1NU4ZV
permi	EfGAH@
permi de	HfJHJ9
permission	Ig@BGD
permit	@v51/@
permit .	SG?BKa
permit expir	VaIFA:
permit holder	EM>EJ^
permit no	GbKKM=
permit zone	=aDSC<
permit ⏎	4oCDE4
permitt	JN1[8X
permitt .	BT>aB>
perrin	@KYDHW
pers	;<]?CR
persian	^WBAG?
person	DMBLiB
person .	XN>BVL
person discount	GIGaJ@
person who	QE@HH[
person ⏎	U]NNN=
personal	OV9CZL
personal liability	GaMMO@
personal loan	HP4]8W
personal property	BaKKLE
personalauswei	BfHEI8
pesa	M=bY<.
pet	MB.aRG
pet :	V_JFN=
pet insurance	DLK8Ma
pet plan	OW=ZE7
petal	Y@?dR0
petal jaya	HMMkK;
peter	4?AV@d
petersham	WK;LBS
petersham property	ZN=NDL
petit	KO@Y?O
petrol	aBIVG:
pets	FT?XZE
pf	@Bf>A7
ph	H>JQK^
pham	XA@UHE
pharmacy	K_<1:W
pharmacy ⏎	NQE8E[
philippa	FZ>ZU7
philippin	KeLMN<
philippin ⏎	LbMNN@
philomena	WN:?BZ
phon	Q>??Aa
phone	TDR<QT
phone .	WGTQ7L
phone by	JA[@VH
phone on	YEQ@U>
phone or	^UI?F=
phone us	CE^>JX
photo	KTA><b
photo id	W6M<@^
photo of	>PEII]
photocard	@hKCG9
photocopi	c?CEU>
photograph	JL7J?^
photography	aMBF=R
photography ⏎	aMBF=R
physician	@DIZMU
physio	P>^=DV
physiotherapy	a?B@B[
physiotherapy ⏎	]@DDCU
piano	VD6A<a
pick	?Ji;BO
pick a	:h@CM7
pick it	MMaE>=
pick up	G*hF;U
pickle	HO=aAQ
pickup	;KQWTL
picture	N9[=QS
pie	?>JM_N
piec	aYD@FB
piece	^AYDF?
pier	ZYB?HA
pies	=GCFP_
pike	aP:UC>
pike ⏎	IYFYL@
pin	BPRD@[
pinch	XE[BG@
pink	aRM8;L
pinnacle	PPMWK@
piotr	KJ@VKX
pipe	N0OU9[
pipe ⏎	HBYYJ;
piped	PE@XFS
piso	^_?7@4
pitch	]VX6K(
pizza	<8>Td9
pk	BC@^Da
pkw	FFEEJc
pl ⏎	?WLGNZ
plac	NR?0j/
plac .	CbLIKA
plac for	R@XFYA
plac on	FdIMI>
place	GXC.Bc
place !	W<?Y;Q
place .	QXV/=V
place in	Ma?=>I
place of	7QCAR^
place on	a;67XO
place ⏎	<Z@CFX
plain	fDIHI<
plakette	Ac?AB>
plan	bX1@7O
plan .	FGDOFa
plan :	lH1LHA
plan and	?PICZR
plan at	?SI_M;
plan by	AcAFDA
plan carri	[RE9ES
plan discount	Z]KKO?
plan for	aL;L@N
plan is	QF>]X2
plan on	[SGB>B
plan paid	J<<<Lb
plan renew	^?=EHV
plan will	WO<[G9
plan year	EES@La
plan you	@[IFLT
plan £	QcD;>A
plann	&7*c,u
plann for	;1:h8_
plann ⏎	CEJLHa
plant	Q[3VO'
plas	fECKG=
plastic	H=GTTZ
plat	aTA?JO
plate	_PNF0C
plate ktr	RGD=K[
platinum	[JH=a@
platinum card	ZHH;aF
play	>d7S6Q
player	<a>GT;
playhouse	?U<Va5
plaza	aC,FTL
plaza .	aEECFO
plazo	N<8^<<
plc	2VYAH[
plc ⏎	5SUEH^
pleas	9E^KCY
pleas to	9E^KCY
please	cI1C6h
please !	Y@;@Aa
please .	XD)@,a
please accept	;a^>E5
please apply	@kIGI5
please ask	@aIEJE
please book	;R@AAa
please bring	bQ=<FH
please by	dLG:HL
please call	FNGEJa
please check	KH4NI^
please clear	D^88CZ
please collect	O:FBBa
please come	HOJeT<
please disregard	CG>eJ<
please do	=8L_C]
please don't	MAJa?I
please fill	AHKMNc
please hand	_W>DFF
please have	I<GEXZ
please ignore	7BXeK:
please let	]H/>Ea
please lodge	V=TB@U
please measure	>G^?FP
please move	AFGIKa
please pay	~.&41%
please put	IECbI;
please remit	nC7?E<
please reply	@?HKZY
please see	aFKFNJ
please settle	hGG<I<
please sign	4F<BFo
please take	A[]>AE
please tear	;GGdLC
please tell	:XGHD[
please wear	]JJTJ;
please ⏎	>PNMOa
pleasure	7K9SBd
pleasure to	@M>@Hc
pledg	c:4]62
pledge	o<5878
plenty	W>IGSX
pllc	JCY>KT
pllc ⏎	JCY>KT
plot	ZE+N,^
plot :	AFIAMb
plot b	aY<J==
plot goes	LQG]K:
plot no	H@WLNY
plot that	HGH@L^
ploumazec	LSB=ZJ
plow	aIHKFB
pls	oI)23G
plug	8;@a@a
plumb	X_@SE6
plumb heat	aLFGMD
plumber	M:<DHc
plus	TZW,LD
plus rien	@PCVFW
plus tard	YFX"HE
plus vat	dHAGEG
plus £	ZEYBE=
plus ⏎	E_@BTA
pm	B*.UEv
pm .	C#+WOg
pm on	NLC&Je
pm to	b>AB?M
pm ⏎	@<AaB[
pnr	A=B=Ge
pnr :	DCFBIa
po	QZ62Ca
po box	M^<>IW
po ⏎	aJD=IX
pocket	WU<CAU
podrá	=WA^:<
point	DL;UXN
point .	GbCC?>
point ⏎	ZOLXN@
pointe	YB^=D9
polderzeker	CaC;JR
poli	:[=8FX
police	DX=ZND
policy	JhEW4:
policy .	?aUGKI
policy dd	ZEX?MA
policy for	[UJBI?
policy hh	BVJ[O;
policy is	IXF6KY
policy laps	b>IDLG
policy no	RaKVE7
policy number	2m:9HK
policy period	=pHFK3
policy schedule	>hGEH=
policy will	ZJ=UJJ
policy ⏎	K_UKE6
policyholder	GhGG?>
policyholder ⏎	TJTSM@
poll	5Ba;Ib
poor	;VX=^9
pop	ZIR>;S
pop in	M@WLHX
pop it	mM:;=5
popcorn	<YC@a<
por	OXMLW5
por bizum	i??6A9
por su	M?8XZ9
porch	QZ:=FW
port	LL:a_"
portal	Ga7B>X
porter	D^EIX8
portfolio	<IE@Fa
portion	aCRRH8
portion with	gMOMO9
porto	U5A?>b
portrait	HB<[TO
pos	<UIhHF
pos :	D[LaI=
position	4CABFp
possession	IhGHG?
post	8@UWaO
post .	P7RX;X
post by	OC^AJ@
post it	48?a@e
post office	XPU<:O
post on	W>W?HT
post the	?UAESZ
post to	<CcECO
post ⏎	MWKWM?
postage	9CYN_<
postal	9DWAIa
poster	L=<N?a
postmark	gG:BFA
postmark by	cL>HIE
pot	LS.XMR
potato	?DBJTW
pots	U<@7Md
pottery	AaGW,G
pound	W=>O_C
pour	<G@H[Y
pour la	OW^?;=
pour le	T)JN.^
pour toute	JLB<b4
pour un	LPA?F[
pour vous	aTIDI<
pourra	S_CAE<
pourriez	W@D:B^
pouvez	[GD?ET
power	G@RaJB
power ⏎	GCAbDM
pp	>EDH]V
pq	?@GBJf
practical	IDDHEa
practice	cW0@7F
practis	=lA>A3
practis certificate	GaLFI?
practise	EaKILB
practitioner	@MAJK_
prairie	Q]]59;
pre	0MBVdD
pre select	@CEAe=
preciou	dX8@H7
prefer	ZG>LDX
prei	0F68aX
prei .	<^EGa8
premie	8V<[EL
premier	V;NJZ0
premis	@l6QBB
premium	kV9N56
premium $	^U@>GH
premium :	UXRKK7
premium due	GNYYN>
premium for	YOKSJ>
premium is	fK><J=
premium notice	h;GBL@
premium of	h09NCR
premium receipt	?QJaOC
premium ⏎	>iKIM<
première	>UHGGZ
prend	Id@:B?
prend fin	=eB?CB
prendra	@TGZB@
prendra fin	@TGZB@
prenom	LdLLL;
prepaid	%gI]*E
prepaid card	=Za<=?
prepar	^R::OQ
prepar for	WFA?K[
prepare	E:Z@[E
prepayment	aE:Y9D
prepayment meter	aDIDHE
pres	S:^=@=
prescription	8a5R3Q
prescription ⏎	GdIEI@
presence	<>EFGh
presence of	@BJIKd
present .	=SCaIH
present :	?KHJJa
present cover	ULGFZ?
present ⏎	@OIBVT
president	GMCEb@
president day	IAABc=
pressure	;@;Q@g
prestige	AHHELa
prevail	BbGMJC
previou	l=K3FT
previou balance	fI>BLD
previou read	hILHN9
pric	3H7JoA
pric .	AZDC=Z
price	/11<~A
price $	O;=8Tc
price .	3i<7^)
price :	R3;GRa
price amount	aILWM;
price disc	KNNaNB
price for	IH9Q^;
price good	:>FDf=
price held	>B>Ce=
price is	?9XeUB
price of	:FG6n.
price £	OKaC@E
price €	:;B=Vb
price ⏎	8=>ZaU
prima	EaIBIC
primary	P<-U6c
primary school	E?;^JV
primary ⏎	JCDR?^
prime	C9aO:R
prime d'activité	:E_AAZ
prime de	NAVVE>
primer	H?XVHJ
prince	XBCYC:
prince regent	XBCYC:
principal	aW-59M
principal $	RaHGL@
principal and	Z[?CD;
principal officer	>VEKLX
pringle	PGBVa8
pringle born	<LHX]>
print	BJ=HUc
print and	B5aAJ^
print on	^T?:HH
print ⏎	a<EFHZ
prior to	aCHGHP
pris	[HR>IE
pritchard	=WMJF]
privacy	H?FFMd
privacy notice	D@HKMb
private and	FaEEID
prix	aCEHY<
priya ⏎	;KFUI[
prize	M-oCF7
pro	bY/=J7
probate	WA[7AE
problem	68=Z[Y
problem at	C<GaDU
proces	_DS@JD
process	@RW0QW
process .	>AX<Ha
prochain	L4CP:]
prochaine	XFE<FW
produce	?U^PID
product	0ZSO@Y
product :	BPCaU=
prof	DVD@:[
prof .	DVD@:[
professional	aWA=BL
profile	9G:^WA
profit	LDU;ZJ
program	?aNULD
program .	CKKaNF
program ⏎	E]UD@?
programm	:^@7BV
programme	<DGI>c
project	TK=B[M
promis	aW;:6M
promise	0aKXXF
promise to	<aJHFZ
promoción	::<?i:
promoción válida	@?@AcB
promotion	/.:Rq3
promptly	5D]aHB
proof	CXEK0Y
proof .	MD@PHa
proof of	.XRQ@V
propane	^@<MP>
propane ⏎	a@<OQ?
property	PaR2DI
property $	E_KKL@
property id	a;S;HA
property management	UZA:YB
property partner	_N?TE7
property tax	R7aL=-
property ⏎	PL@AKZ
propietario	V85S<U
propietario calle	O:7V>W
proprietor	:gH@FI
propriétaire	@OCUGX
prosecution	P6G=[Z
protea	RF;<Ra
protect	Ec4>RM
protect .	^NCRC2
protect up	?aBBEX
protection	<aH(SP
protection is	=YA:BY
protection ⏎	?WGHBV
provid .	TXYP>.
provident	8DZ>ZS
provider	@LXLFU
provider .	=TF?G]
province	?UFGJ^
provision	aHLOD:
provision sur	X@DYC<
prämie	6]aIID
prélevé	hG>8G@
prélevée	aA>WE;
prélèvement	d64X<0
prélèvement :	RHHXJ?
prénom	@_F@@L
présentation	?PBAc7
prévu	D7f,7R
prévu le	>>i1=>
próxima	LYEVH:
ps	?GGUGZ
pt	MMO?SY
pt ⏎	M[WNN@
pta	+=5<Vm
pte	RQa8BH
pte ltd	NRa:DJ
pty	GMW4[I
pty ltd	GMW4[I
pu	?IFFYW
pub	=HHJFb
public .	fT><>8
public auction	dEF@LA
public library	K?Rb@5
publish	OKBFJa
puede	oH2'9I
puff	ADaEGE
puffin	^HT7JF
pull	h@>DF;
pump	ZO0<5]
pune	NVSJ=K
pupil	N59;Wc
pupil :	LBHDJb
purchas	OZ,a3D
purchas .	MR>N<Y
purchase	UAH2YZ
purchase .	ZC^>A7
purchase of	aY6GG9
purple	UW@GEN
purpos	@WEPIW
purpos ⏎	H_IUK>
purse	W=Y?@O
put	PPa==M
put $	g?B=HE
put it	M8eR9E
put on	ZC]:IA
put right	BbFK>N
put the	5YTL=Y
put you	UF;9=b
put your	9La>>Z
pvt	R@MDMa
pvt .	FCIKNa
px	:IWYML
pym	aWL@F>
période	TAXPE<
période du	NDZRG?
póliza	O_8T;2
póliza de	TH=XC@
q	GCY3^T
q :	KBRG[?
q ⏎	N8HDX[
qn	>ZEBIN
qt	9=GOLh
qt ⏎	<DJKNe
qty	T@FV@X
qty price	?JHXBa
qty rate	QFJ?L[
qty u	JLOaOD
qty ⏎	aLMaL1
quai	ICF_C?
quai des	ICF_C?
quail	QFAaG>
qualify	<PORQS
qualify for	A]LYH>
quantity	gCKNM9
quantity ⏎	cIMHO>
quarter	n"LR@0
quarter :	OGBaG>
quarter ⏎	[<3U>U
quarterly ⏎	CWG?XC
quatre	ZED?UE
quayside	Z;:?A_
que	^VQR"/
que el	SK:QET
que hacer	6:aZ>9
que su	E^9X@;
queda	J5,n<7
queen	?FEDR]
queensland	I>JaVH
queri	c?G?HB
question	QRH>A[
question :	^L=ALS
question ?	aRRKF8
questionnaire	=?FKHg
queu	@gEBG=
qui	:XE_@<
quick	Ei7QN:
quick one	@_AVFH
quid	OBU[B>
quiet	HL9XWJ
quiet .	@BDUVZ
quiet word	bHIIJ?
quiroga	<]C[D<
quit	VK>VAJ
quittance	G@>aCJ
quittance .	aHLBLJ
quittance de	=GCdH?
quittung	=C9fD;
quiz	2GBdEX
quoi	aB@AGW
quot	P?W>ZB
quota	RMDYI=
quotation	28?9c_
quote	==R2lB
qureshi	DDGKMa
qw	KAKKNa
qw ⏎	KAKKNa
qx	V=S3=a
qz	SI?WJQ
r	l*YSD3
r .	ZVU7-J
r a	S<EEVU
r before	^>P>F>
r by	a@@WF>
r cr	9MEeN@
r for	c7UKB9
r in	ZLKQV/
r l	9A^]C:
r on	l@D@E4
r payable	=C^CAT
r r	Y:Y4;Q
r receiv	HDAaI>
r to	ZU?@HN
r ⏎	q(;YM,
ra	LET^A6
rabi	:a>G=Q
race	R<>a=A
rad	L:VLDZ
radiology	O@GWMQ
raffle	H>O78d
rahman	?MUDL[
rahul	E?SC^G
rail	9TMNVW
rail ⏎	DR>@ZU
railcard	?m<8:S
rain	E9R@VX
rais	TIBI:Z
raise	W?^CK<
rajesh	^OEAW?
ram	JD?KM_
ramp	<=ED?g
ranch	K>^;CO
ranch partner	:D_BEQ
rappel	ROY4:P
rar	MMObN@
rata	SCa7FI
rate	aSg(8=
rate $	^Aa;F8
rate %	aE31:^
rate amount	UCO:J[
rate clearance	BKU[K<
rate is	9b@YI;
rate notice	a?VAG=
rate now	GcGEEB
rate of	Dc;;SE
rate on	AaFJDE
rate p	@a[DI@
rate €	TDY<CA
rate ⏎	UOL=CY
rather	ZAX%?U
rather than	b@R89N
ravensberger	9YU?FV
ravensberger volkskasse	9YU?FV
ravi	QDCR?Z
rawcliffe	gaF"H<
rawcliffe ⏎	Uf<"MI
ray	bLXO0"
ray :	YBZAD;
ray ⏎	XLY<D?
raymond	La=;;Q
rd	^I%IPS
rd ⏎	X?<NPV
re	BSRd@?
re :	BVXg61
re ⏎	=VEaJL
reach	Q=UBLU
reach its	<_B?FU
reach the	AI0X9c
reach us	x."L4B
reach you	)8sBZ<
reach your	8?aMTI
read	KQ?LDZ
read by	]=A>I]
read current	dJMIO=
read date	dKLDNB
read on	I?W[G;
read the	8@?@Uc
read ⏎	^RD@EJ
reader	'LNZa>
reader ⏎	3V<XQL
ready	U33aGX
ready .	PK/-2e
ready for	SBY:CN
ready on	HJ>aG?
ready to	Y@8@WU
real	Aa3K<a
real estate	RaAUK=
real tree	@IEFFa
really	OML=aJ
rear	>L3eW>
reason	MO3TVP
reason :	@O@bIJ
reason for	BJJDMb
rebate	0.tWA"
rebate ⏎	@If>JA
rec'd	L><c6:
recall	]5O/=Z
recall :	=<U>Hc
recargo	gE=;C?
receipt	""D~AB
receipt .	9N<[AX
receipt :	EMIdK=
receipt and	a?QDGR
receipt date	=AGdOM
receipt for	:9Q^CS
receipt from	AG?f@A
receipt no	+:OtA0
receipt of	W>GVJL
receipt ⏎	"8"~8I
receiv	F"M~2B
receiv $	_CGWD5
receiv .	Z5Y%UY
receiv :	Q@C]EL
receiv after	dM@>JG
receiv at	;GZYKK
receiv by	T91c:I
receiv dec	AK>bEB
receiv from	*95i@Z
receiv jan	=C9iEG
receiv january	6@YX:]
receiv on	9?KjE6
receiv rs	BE>gM?
receiv thank	jH=IL3
receiv the	_EC@HQ
receiv with	KC7f>5
receiv within	fC?@NA
receiv your	I2I^@Z
receiv £	C@ZBDX
receiv ⏎	R5[R>F
receive	:IeEZA
receive a	?BEFcH
receive your	OH=RZK
receive £	HEaHR=
recepción	K?CWEV
reception	YP77GU
recevrez	ACd=B>
recharge	Fd0>RL
rechnung	a&"k,2
rechnung vom	B<9k<9
rechnung ⏎	T75a<6
rechnungen	@H[HMU
rechnungsbetrag	_?1Q;B
rechnungsbetrag €	hE;4?F
rechnungsnummer	^A?GDK
recht	YBV9E@
rechtsanwältin	Y<RDHB
rechtsanwältin dr	Y<RDHB
rechtzeitig	Ql69B0
recibido	a?;XH>
recibirá	5VW<BX
recibo	I#@m4H
recibo de	=1Pf<M
recipient	:^UE?O
recipient of	AL]=O[
recital	EGMLIa
reckon	g16ST5
recliner	@FX>aE
recommandée	M_JHI<
recommend	>II^KR
reconduit	<XB<FX
reconduit automatiquement	EEE@Jb
record	1RIKDa
record .	7NZaAF
record at	Z?FBLS
record date	<GeBKA
record for	9[H^MA
record of	?F[DI]
record show	DP6AU[
record ⏎	LZ6I<S
recover	I7]]@5
recovery	aK[8F8
red	EU5fEC
redeem	3W0Ne7
redeem by	7<7Qg?
redirection	IaCSH8
reds	>A@Ff?
reduc	R;LL]H
ree	CIHHFb
ree ⏎	IALFLc
ref	O:>Z?]
ref :	LMJ7Ra
ref ⏎	O5OP@[
refer	aMBQH;
referenc	C@ML]Q
reference	:CBAKq
reference .	N];aC1
reference :	.6?:Xp
reference k	A?[<LX
reference ⏎	O:HPM[
referr	@ZIGLV
referr to	DaLMME
refill	4Q8a;^
reflect in	bLIGL>
reflect the	@N^KJG
refresher	U[CB=J
refund	"D~I9;
refund $	8@mIDB
refund .	8^4V=N
refund due	=IZDO[
refund for	;J_SJB
refund of	63R_ZO
refund or	<RFaEQ
refund the	W@a?IE
refund to	9Bh=D?
refund £	BBa=NT
refund ⏎	4?aVFF
refundable	J?R]X>
refundable .	JBHaN?
refuse	V_9S?.
refuse r	XKERM?
reg	PSIZG<
reg .	JR@MPQ
reg :	TWJ[G=
reg ⏎	GaGaJ8
regal	BXGBX?
regard to	c>LJIE
regard ⏎	:Q>RNV
regd .	O_LJL>
regent	XBCYC:
regent hospital	XBCYC:
regional medical	fJLHN<
register	3_<:&o
register .	Q]HTM:
register addres	J?J[LW
register authority	EaONOD
register by	6:YF<f
register in	:JFSMc
register office	7VEGFa
register through	JcNKM@
register to	FbHCEF
register ⏎	KXQ>?O
registrar	9OB@Ff
registration	Nf.ML?
registration :	X8LBJY
registration expir	:]KYH=
registration mark	HcMMM;
registration renewal	_BCZA9
registration ⏎	=YDS@Q
registry	X0B^8V
registry ⏎	UM<[BG
rego	a@Ba97
regret	M8YYBM
regular	UQ^BJ4
regular ⏎	PJaLM<
regulator	8aDMDT
rehearsal	O6;<5h
reid	FDHIGa
reihe	>V=[JG
reimburse	V@]5W9
reimbursement	:^aBJF
reject	QYYMB8
reject the	BaaOB9
reken	Y=aQ4&
reken .	05kOD9
relai	R@A=Ha
relation	[CQ:ET
relationship :	HaMMNB
relay	LMO?Oc
releas	=4[h9D
releas .	@D[]J<
releas on	E8XXCM
releas to	NS]:GB
release	I2ZCbC
release the	@H_GNJ
relevé	J8VT:S
relief	0NaOQK
relight	F>CLFd
relight your	F>CLFd
remain	]X%T@@
remain $	O^9GA>
remain clos	@TDDH[
remain in	PaF<FH
remain £	cG@FDA
remainder	cRAAF9
remark	BbGDCN
remboursement	5=o0>6
remboursé	:Ma;S9
remedio	MV@;CW
remember	bW:49K
remember the	]YDB>:
remettre	b<A6ET
remind	eW9;B3
remind you	[a>AH:
reminder	Za-U)I
reminder .	RaB3DN
reminder :	R@??La
reminder dated	;J@dJE
reminder from	Z[JFL>
reminder notice	aMK?OH
reminder of	R9V<Ia
reminder that	9QCfE9
reminder ⏎	^f77:8
remise	:L?@Ef
remit	t7/F@:
remit by	lC8<J>
remitt	L9U^>4
remittance	A:i1EO
remittance advice	2Bm8GD
remov	ER:i:+
remov .	4YAcK<
remov from	N_IRN=
removal	i@;AE>
remove	AgG@E<
renault	@TE=IX
rendez	BT??Ba
rendez vous	BT??Ba
rendre	E=T,1c
renew	/{"L#N
renew .	QS:VBI
renew :	JMN=LY
renew and	XOGYE5
renew at	;jID@9
renew before	>gLGK?
renew by	T[;8:M
renew for	:YEU?S
renew from	GaHFG@
renew in	?ZIHIQ
renew is	CiI@C6
renew it	@e6CCN
renew on	9?4GVf
renew online	6Z@<KZ
renew principal	?XCHHT
renew soon	d:BMJ=
renew your	:]D^E0
renew ⏎	DaMHEC
renewal	F^+Z1H
renewal .	SaFEG8
renewal :	6fDVH8
renewal date	8VC7K^
renewal for	@LAa?6
renewal invitation	YDB:?[
renewal is	>ZJ>GY
renewal notice	FaCRI2
renewal of	[@J=LW
renewal on	PU?NGN
renewal premium	OVAYI;
renewal team	DSK[P=
renewal ⏎	iJD?C5
renouveler	G_J>DC
renouvellement	<^C<DP
renovarla	:eEBIA
renovarlo	9c<7EO
renovation	UD_<C:
rent	|5=L#D
rent $	N;@aEP
rent .	SM><IZ
rent :	;aGFMR
rent a	^>Y7E8
rent account	L8QNDW
rent for	^38U>H
rent is	lH;/=B
rent of	XJ3c@3
rent receipt	;F<jI5
rent stay	83@?Fn
rent will	?HGDMb
rent £	mS<0:;
rental	PQPP6J
rental agreement	<M9ZG]
rental ⏎	fBC=G>
rente	K<c4A=
rentenkasse	W@V<HC
rentenkasse mitte	W@V<HC
renter	:g@BYK
reopen	6@9@Ti
reopen on	@H@HW]
rep	TIQ9AW
repa	gCD8GB
repaid	T9@UEX
repair	Df>)BX
repair .	>UGJC[
repair or	V]ONP?
repay	X2G^:K
repayment	o;1KC;
repayment of	o=8:?5
repeat	@RD>TX
replac	kL+73R
replac .	UP@=AZ
replac by	aDE;MT
replac the	N<FXFX
replace	Ya=1NE
replacement	ZRMD/N
replacement $	SYH@EP
replacement cost	[aKGO=
reply	8<K9fa
reply .	<LU:Na
reply by	9?DFa[
reply to	X?BTAU
report	:F6H0w
report and	c<:XH7
report to	=R>HI_
report ⏎	92BDFq
representation	CSG^N@
representative	@RKIaJ
republic	E]G0NR
republic day	:<;?[^
republic of	EaC?@S
republic ⏎	GcX>J9
republique	CRD:EY
request	9#Jr.^
request .	6ARYCX
request :	[>DaH@
request for	47LQCk
request of	IAIENa
request the	=D@ZGa
request to	S:7b;S
request your	S@=_JH
requir	;PV^OG
requir .	-@Y[]L
requir :	F^WKM>
requir to	VN<ZHI
resale	=ZEHaF
rescue	LV9a?E
rescue ⏎	D]DXF=
reserv	b9<<RQ
reserv for	[<GIX?
reservation	X:X3@X
reserve	>63LfW
reserve fund	MI=RIX
reserve your	?GEGb?
residence	:SA<B]
residence ⏎	HBLJLa
resident	Dc>'>[
resident :	]bD>F5
resident of	<6:?Eo
resident permit	A^VEI<
resident since	MbOON=
resident ⏎	;UVEHX
residential	JWK@>X
residential lease	BaNKLA
residential tenancy	@WEHKW
resignation	@9CgD>
resolv	aHBWG9
resort	=@FFaT
respect	XRNKE@
respect sir	SZR<K=
respond	>CC@eB
respondent	G>Z?:[
responsibility	TA;8Ec
rest	j=DM@@
rest by	cH?HHC
restaurant	?GXIWR
restaurant ⏎	DL]QK?
restauration	ZDFSF@
restbetrag	[C4X8A
reste	NX%a.C
reste dû	PA5]C;
reste à	U=?YC=
reste €	_SB9F<
restmüll	Q@DBC]
restrict	aDGFKE
restrict without	aGIFND
restriction	7FHJBi
result	7JM>Ak
result in	NaKKKF
result of	GEKJMa
result ⏎	;OaTKI
retailer	A=FC^X
retainer	e?9PB7
retard	ZCT=BO
retest	MQBA<W
retir	YCP5XJ
retir teacher	]S?HT<
retire	@@VADa
retirement	*RG5@r
return	FHU<=e
return $	cK>IFC
return .	DMNQ4[
return :	Y?A@JW
return by	YSM5AL
return for	aCG:BY
return it	@6^WGU
return of	8EXAHb
return on	@E^IKN
return receiv	=KcHKE
return submitt	REY@MK
return the	>J[:QW
return this	^8>C]M
return to	2ZWPYD
return your	DC=ZKX
return ⏎	3aN<9Q
returnable	KLMfMB
returnable ⏎	NOOaOD
rev	F>AU@a
revenu	7=W5Ag
revenue	U6YINL
revenue custom	OLH9K]
revenue ⏎	MVXXE4
revers	8@cYCA
review	INQE8_
review .	UFU?NR
review of	UZTGM>
review your	EMX[K5
revis	FHZ@JV
revok	>@B>Hg
revoke	>AJIKd
reye	iT;:?@
reye ⏎	^R>@AM
reçu	9+;s0O
reçue	6O@eD8
rhiannon	:aV<FJ
rhône	>FW;JY
rice	>CM^BW
ride	<_V:Z4
ridge	I8;aBP
ridgefield	E^K:NW
rien	._9b;F
rien à	9;AeFS
riesl	KOC]G>
right	PaM.+X
right .	IW7QCS
right away	]MFEK>
right of	HaFHJD
right to	Xa:8@N
ring	AW2"]d
ring .	8R[IFV
ring before	Ka8EV6
ring by	BHDHb>
ring me	MXKLW?
ring road	C<IFaY
ring the	HY>A:W
ring to	?=EGEd
ring us	XYG77M
ring you	R<<CZY
rise	RVM8[7
rise ⏎	:cDIFN
rit	A?FSCa
river	GI4R=_
rivera	>FMaN_
rivera ⏎	>FMaN_
riverside	;VDXDQ
rm	?J@tJ;
rm tax	KNNeN@
rm ⏎	BL@pJ>
rmo	KLNdK@
rn	:aS[@C
rn ⏎	GaGXF=
road	GR(IPd
road .	N_F>CJ
road tax	:[GaK=
roadside	?YFQCO
roadside rescue	AaGRG;
rod	GbJNB@
rod licence	HcJIBA
rohan	AJa>JA
rois	I?=7WY
roll	@WFLOP
roll no	[9GELX
roll on	=WKCJX
roll over	.ZX]S.
roll ⏎	SXHOR=
roman	7@BEZ[
ron	@ES^V>
rond	AHaU8E
roof	J1L'cZ
roof .	eAF>;H
roof ⏎	7SUOa5
rooftop	cW:CY8
room	UP:AGW
room .	Ka?ECM
room :	GHF7Nd
room charg	?JMAOc
room from	aAGIW<
room is	H^>GJG
room ⏎	IH5_CL
rope	OM?WDS
rope walk	SQ@ZH?
rosa	W>ASIU
rosalind	8dXQA3
rosalinda	@cH@BI
rosalinda d	GhJJF9
roscarra	WVODH;
roscarra county	_?TGK@
rose	X348^O
roster	>PDEA^
rota	5?9Q9k
rotterdam	>@IKbE
round	JXPZR4
round .	DNL[a:
round adj	JMNeN@
round adjustment	IJNfM<
round on	STT@AO
route	N662]c
route :	;=F@aW
route ⏎	DFGDKa
rover	>LaaC8
row	JX0b4G
row f	aSBU=4
row g	@OEVAW
row k	5RCaAL
row whitby	AaLUJ@
rowan	TX8<9S
rowe	?aAIIP
roy	aKGEMG
royal	LY8[>D
royalty	:JfAC>
royalty statement	:JfAC>
rp ⏎	HCF@Ia
rr	:B>PAc
rs	{-V@L"
rs .	pBWAG%
rs for	cFFCHC
rs ⏎	k7W7E9
rsp	OOO@Pa
rt	Q@YXAK
rue	650SMn
rue des	<9;LTf
rufen	<e@FI@
rufen sie	<e@FI@
rugby	7PFXYJ
rui	jB?>I:
ruiz	]UD@FF
rule	iU,M3>
rule .	XV?XE8
run	R?S0Cc
run of	=Kd?JA
run out	GFZ9A[
rundfunk	XB9aD<
rundfunk ⏎	XB9aD<
runn	,aXMFU
runner	RAV>OU
runs	Iu.HG7
runs from	V=8a;H
runs out	"~26I1
runs to	CN68^X
runs until	IQ>ZAN
rupe	6PN_IM
rupe twenty	FWKaL?
rupert	USWCD<
rush	XR@A<U
ruth	=OQ=WY
rx	:QHEC^
rx ⏎	ADLLIa
ry	K]NWN>
räumungsverkauf	@>ABd<
règlement	n67D<<
réception	R>?aG6
régie	_C9QE>
régie des	WH=TGC
régler	d41QO,
régler avant	^A>T@<
réglé	5;IcX2
réglée	B?@dH;
régulariser	jBC9F9
république	>WFGF[
république française	>WFGF[
résidence	OYV7@=
résidence secondaire	X];<CB
résiliation	C<@[F]
résilié	]==YC:
s	AHKW=a
s $	]Ba]%*
s .	?JLO<_
s a	W;9=T^
s d	SLFZL<
s l	6EY;[T
s p	N:;aII
s rawcliffe	aBQIHE
s'élève	mD=6C;
s'élève à	mD=6C;
sa	@MIfCI
sa ⏎	Z@NKMM
sacco	d>P7;?
sad	LN?YGL
sad but	XPE?HU
safe	:TT^8D
safe .	R3RUEQ
safe travel	=REaI>
safely	@@_BE[
safety	8m./IR
safety check	E;B>Ff
safety record	;kCBH9
sage	QHV>JQ
sahyadri	HQZ;AN
sai	bKKLM<
said	s=AL%7
said .	V;SY@4
said no	bOECK@
said you'd	QXDU>;
sail	KV1F]I
saint	Z:.F5_
saint aubrac	^XG?J=
saisie	Z;HVBF
sal	B]K@GT
salari	:CaEIM
salary	C)o#9X
salary on	V<]8I6
salary £	ELDGMa
salary ⏎	=BZCIZ
saldo	a+V?3K
saldrá	9;9[B_
sale	D/[Cs7
sale .	aBX5<I
sale and	ZYE@KA
sale deed	CBGIKa
sale of	NHZ?CR
sale ⏎	C79P_M
salina	CDE<Me
salt	;TM@SZ
salt road	LD@EYX
saltmarsh	^N@DCO
salud	?JEFG_
salud las	@MFGG]
saludo	/S_R@A
same	HGBG9k
same .	<=VOHa
same account	X;Z2IX
same as	Pa@PE7
same date	CeE<I:
same day	[Y<VB8
same term	IAKKOb
sampl	G?UCI^
sample	BY>5TS
sample ⏎	<aD;?O
san	OA3/<m
san francisco	AHFKLa
sanction	>WaCKJ
sander	L9R9?d
sandhu	@b[FJ;
sandy	YW8RH=
sane	MMOgO9
sanjay	8JZ@>^
sankt	X^I4:5
sanne	7Q8L?]
sans	OV,JWC
sans frai	M<AAL]
santé	ESTP8N
santé n	@ZIELS
sanz	;Q[=KT
saoirse	XH:YRA
saoirse ⏎	X;>@WN
sars	cE;FMK
sas	aNOVO@
sat	KEJI@a
sat april	a;@ZI<
sat feb	M<Z@<U
sat jan	P6V/G^
sat january	=DW?XP
satisfaction	<H?eJD
satisfi	NRD]I<
satisfy	AcLBKA
saturday	L(J<]_
saturday december	c;K<8O
saturday february	?ECH[V
saturday january	A7Q4Mc
saturday march	KS@Da=
saturday th	L@VFTN
sauf	eRC6D8
sauf erreur	i>E6F>
save	8<+?z2
save $	?DGJ_G
save %	@:C=j6
save a	L?FOa:
save £	NAEUX?
saved card	VINQJ>
saved you	?^FGY?
saver	0_F2=d
saving	NFM7aN
saving .	YMAaL@
saving account	WCP>LT
saving bank	SXQ<>N
saving on	C>QA_A
saving ⏎	9_QFQL
saw	>Y?VJN
say	Ea[;HF
say so	6TaJBT
say that	:aVQCH
saying	AB;hE;
says	]9OF%X
says .	@KFDK^
sc	=DWOA[
sc ⏎	?CaJMS
scadenza	XJ3U@G
scaffold	3=>=We
scale	EOV_G;
scan	ECT.Ob
schade	4a=WDL
schade dass	;a@WG5
schaden	O9c9H<
schaden nr	O9c9H<
schedul	K:Dc;M
schedul for	?9P_=W
schedule	N]L=2Q
schedule :	WF=CKW
schedule ⏎	[aH8C:
scheme	[BW.VD
scheme ⏎	PEa>5I
schicken	<7?9Gj
schlussrechnung	M<ZXB=
scholarship	;PYZIC
schon	D:Y>ST
school	N%DRN]
school :	:@IXJa
school clos	>GIHKa
school office	_?8X?L
school photography	aGBF=T
school ⏎	c1FY7H
schreiben	OC@[IM
schreinerei	O?/a5V
schriftlich	<RXG@V
schrijven	[38f>/
schule	MT>AJV
scienc	aFHEIC
science	WE669a
scolaire ⏎	aDH@HP
scor	OU3AB_
score	?ECFJf
scout	_7>T<M
scout .	aGLILC
scout ⏎	bCGDBH
scratch	UOSU6-
screen	K@XDOU
scrutineer	>=BIFf
scrutineer by	>=BIFf
sdn	FILeKH
sdn bhd	FILcKJ
se	<LUU%c
se cargará	]9=QCB
se terminant	TA:ZC<
sea	FL=Ua>
seal	H5JYCa
search	J9>;Xa
season	CZ(SZB
season .	SL:_P1
season on	9QCaAO
season park	QVFVC:
season ticket	:gGN7F
season ⏎	NU@Q=T
seat	_D1QVA
seat .	bEZ=D9
seat and	XLAU@C
seat for	dD<JAB
seat ⏎	4R?IVW
sech	?@DWK[
second	s+^#H<
second half	g:TI5*
second part	QAZ7DR
second payment	kL7?J:
second year	;]PEDM
second £	cKAHGC
secondaire	Xa<<C?
secret .	BFCHaH
secretary	[^-,6Q
secretary of	CbIKIB
section	[D7a7M
section of	F[@[LF
section ⏎	b=2^5A
secur	f@DFIA
secure	GBD?g;
security	;]ZKLF
security deposit	7[T_<9
security devic	CUKZK?
security ⏎	?QA<Dd
sede	G9<aCP
see an	_QMEN@
see him	ZDE>Ja
see it	OGkH8(
see that	aGGBIA
see the	TKE;]F
see this	_DS?D?
see us	MZDYA=
see you	@N<hJF
see your	Md?@BD
seed	69TRQZ
seeing	?bJIKH
seen	=EMDU^
sees	:bAaC@
segundo	e4.5SU
seguro	:Y+X^E
seguro la	PWAUD<
sehr	EPMV?M
sehr geehrte	6NYSGR
sehr geehrter	]N=U6D
sein	gZB4:,
sein .	a[E6;,
seine	EcG@L=
seine gültigkeit	EcG@L=
seit	LDQQ8W
seit dem	:@[WJP
selangor	GKLaKL
selangor ⏎	HKLcMG
selbst	MF50Rc
selbst .	GK<:UZ
selbstbeteiligung	N;^8JN
selbstverständlich	?[GUH>
select	B179qI
select for	<B?Bh>
self	Y>AJLV
self storage	aC@NDH
sell	9[D.bP
sell .	OaGJG>
sell it	PRIJZ;
sell the	N^@@FM
sell you	@aXFC<
seller	AJc12V
sem	fDDOG;
semester	bO4@BK
semesterbeitrag	]AS8BB
send an	CAIeJ;
send anyth	bL>LME
send back	86ZaDW
send by	C;T?ZT
send her	aXCJE;
send in	>;?d>R
send the	JV6/^S
send us	d1BQ?T
send you	18e.aa
send your	GPW>OT
sender	K;4?]Y
sender .	aC9E@W
sendung	G<=;_U
senior	@_B6PW
sennestadt	[??B<Y
sense	X^HJI=
sent	K3TM<a
sent back	aXCHI@
sent by	@GhEJA
sent it	GTS]C9
sent to	I=TK>Z
sentinel	XFXFF;
sep	[e</6>
sepa	X::TAO
sepa mandat	a<;VB9
separately	MK[?HS
sept	ALDT7^
sept .	?EDWB^
september	BPH83h
september .	?S]C7S
september to	S>GHWW
september ⏎	JP(AE_
ser	:QFAGd
sera	X9W*PU
sera prélevée	iFD9J?
sera résilié	]==YC:
serangoon	8JV=>a
serangoon crest	@NZBDX
serial	Lk=62B
serial ⏎	C^C@>U
seront	HN[/;X
serv	FL?BFa
serv .	G;=Q@e
serv by	GZL]K?
serv on	aIGGNA
serve	?DKJMe
server	B?IXG^
servic	=_EA8d
servic .	ZIIXM@
servic ⏎	9aYE9P
service	L[BH5Z
service $	cRNKO:
service .	PB:TWP
service :	M^:FGS
service addres	hKKBO>
service centre	AbNKMD
service charg	fJI?OD
service charge	g86TDE
service conservancy	JIF^L>
service date	WRSXM5
service des	A^Z?D6
service due	>[F=GT
service fee	AJHFLb
service from	eKG=L>
service on	PAX>?X
service period	aMOLO@
service plan	H@JHKa
service will	F?EcL<
service ⏎	G@WCI_
servicio	>ZURFO
será	7Wa;CO
será el	7Wa;CO
session	fIGA-O
session £	aGHIEH
session ⏎	dEHCBB
set	S,.Paa
set aside	6IZYKV
set the	J@;[FW
set to	?[?;BY
set up	f2,SIR
set ⏎	?G@@[X
sets	MA]?Q>
sett	bHE?LG
settl	H6GrE%
settl .	F@?gF:
settl before	lFA5GB
settl by	e=?DJB
settle	~,=4,B
settle by	[A@YG=
settle up	g>@@A?
settlement	c>]959
settlement administrator	TG[:I?
settlement date	_GM=AB
settlement ⏎	:Vb:JM
seven	GOQ2SW
severn	J:;]C[
sewer	cO@>@<
sewer $	cGCCGD
sewerage	[CBUJ>
sex	:aC=BV
sex :	@PICG[
sex sexe	JeKIK<
sexe	HdJDJB
señora	P^W8>1
sg	MH@JDa
sgd	Y7L]6<
sgd ⏎	P??aBI
sgst	NFH?L^
sgst %	NFH?L^
shaker	BDCBd;
shall	Z^Y04<
shall be	CLi8>O
shall i	T_AKI;
shall pay	]K:GHT
shall we	QaKIH@
shane	B=a=FX
shanice	]aABJ=
shannon	;BUNIZ
shannon western	=DWPJV
shanti	_>F<JS
shanti kunj	[D@ILQ
shar	G<m#LE
shar held	CMaGNG
shar servic	=^VDF;
sharda	U@:]E=
sharda girl	U@:]E=
share	b3l53"
share $	kE8AK;
share of	[@XAC-
share ⏎	PS^;C9
shareholder	?C]FNX
sharma	<7QA][
sharp	[=CAKS
shaw	?SU;D]
shaz	aIS=<<
she	DW)PI[
she has	>ZEJLa
she is	=e?>FM
she will	CMK@L^
she'll	GE6b;L
she'll be	]VG@IA
she's	YW5X?9
shed	3dS^5>
shed and	<fF@FM
sheet	N<=8/q
sheet of	_L?BNK
sheet ⏎	<CL9Gh
sheila	EPL?K[
shelf	FS=c?8
shell	KWNZN=
shield	>QF_LD
shieldfox	CND;E^
shift	JVI=QO
ship	NROMY=
ship to	aGI=JL
shipp	CQb4Y=
shire	YEYHT/
shire council	XH]HO:
shire of	Z@V@FB
shirt	VB3a?0
shoe	C4WLUZ
shop	TcJI^"
shop .	RU;8^6
shop by	Lc=D>;
shop for	cCEFEB
shop with	WZMHM@
shop ⏎	;XOaJ;
shopp	NYRQM>
shopper	MUX:OH
short	?DOJ:d
short .	YO<?CV
short sleev	>=HGDe
short term	@UTBJT
shortfall	e@;DGE
shorthold	@aJKME
shorthold tenancy	@aJKME
shot	7aB:=S
shotgun	HaJKMD
should	>Am0Ca
should arrive	=JdGM?
should be	6:cN1a
should have	h:N8@3
should reach	EAV=D^
should see	9Hi?H;
should show	CJaDGE
should the	@U]HI>
should we	7ZKD?^
should you	[RIAW2
shoulder	^QEFJ@
shout	<[<S9Z
shout .	?@DVF_
show	7NJQ]Q
show .	NFVYI>
show a	IXAKY>
show in	eI?AFN
show it	?cDXJ=
show no	eHH=F@
show on	L8k3>3
show the	<?IULe
show this	<==Dg:
show up	6LbW>7
show you	I;:W]<
show your	:W7WOR
show ⏎	MTLZM=
shown	TF=^AF
showroom	?WEJaB
shut	REKL&Z
shut at	Y<[:@H
shut from	=F@VE]
shut to	=NHBGb
si	Ji#6BQ
si no	GT;3>]
si paga	eB<?FB
si vous	McA8BF
sibl	hID>FA
sich	YW1E-U
sich bitte	N7BDFc
sich eine	^>U;J<
sich nicht	CdEEF9
sich um	>kE8H>
sick	;TNDL^
sick pay	BV?HL^
side	>@F5Lp
side .	AIG?Lb
sido	7@XUa9
sie am	^UN7=:
sie bei	aS9RI>
sie bis	02a2Ya
sie bitte	>_Z8CG
sie den	iL1%9S
sie die	G]08^H
sie erhalten	<<a?W=
sie es	]cA9D5
sie haben	:W[:[5
sie ihn	ScBAI8
sie mir	a@:?JQ
sie mit	=R@?^K
sie monatlich	;GcEIA
sie müssen	:9VZIX
sie nicht	4Z>cBD
sie rechtzeitig	CcGGG=
sie sich	NN8@?^
sie spätesten	kD/GHE
sie uns	THL5BZ
sie €	aCM?CE
sig	S<WRB:
sig ra	T<WRB7
sign	6K48Tu
sign .	MR7K@a
sign and	N<>C>h
sign before	?>E?Kc
sign by	%QR5Ud
sign for	QFY:CU
sign of	D<HEKd
sign on	Z5OPQM
sign the	E_I7EW
sign up	:M==p3
signature	JS2LGa
signature .	R3=KDg
signature :	8SLINa
signor	9R?:A_
silver	HNN/Ma
silver ⏎	CR?@aK
sim	<i41^)
simon	Lg2?5S
simon rawcliffe	Ba><FW
simple	W=EA[S
simply	5M4ODh
sin	[QL<W0
since	D^A2:a
since january	B9@DGh
since last	<SDWGZ
since march	?^IKJO
since november	MX=B@T
since september	A9FHLh
since then	PH]JK>
since you	V[IW;*
since your	F;RBZ]
since ⏎	<>A=?l
sincerely	NGHBEc
sincerely ⏎	-FQMHi
sind noch	Z:A?HZ
sing	P<DDU[
singapore	8;J9On
singapore ⏎	;8RAAh
singapur	aGEAEA
singer	_>@>:T
singh	@OEBKb
single	ZM1V>K
single person	GIGaJ@
sink	p@9<H?
sink fund	iDA>J<
siobhan	P;a4E[
sir	]dF1N+
sir ⏎	S]Q:G>
sister	GI[W<N
sister ⏎	OG@YGP
sit	aH<WM3
site	2[>@J]
siti	@WWAJO
sitt	YU/CX<
situation	cDIGK=
six	FW]=V@
six .	[6[?RC
six month	-_b9OE
six monthly	=9HDIi
six week	Na?FX5
sixty	O;N_GK
ski	aR97S=
skill	A^FGa=
skip	aE0QR.
skipp	N?LJO^
skoda	FeNAN>
skonto	eFAC@E
sky	CaLMNA
sl	>aHIIL
slat	II?KaK
slate	aDG=ZD
sleep	@J3IaO
sleev	>=HGDe
slide	dGCD;K
slip below	I]F=HS
slip in	?XBB_=
slip ⏎	9OWBWQ
slipp	bQ;8=K
slot	BG.1Jm
slot .	B>?HTa
slx	KcHDF@
slx b	KcHDF@
small	L>aMS@
small busines	HYX>RB
small claim	CGaGCH
smart	aB@=FT
smile	^>>9>_
smith	@VOBL]
smith ⏎	BUQ?La
smok	<ACDZZ
smoke	>HCAFc
smoke alarm	?<CAFf
sms	[A;6Oa
smt	J5J4Al
smt .	M8L6Bg
sn	=?IJKg
snip	OXD?Y8
snow	K?ONTT
so	aR[L0A
so .	WPSEC=
so a	XG?[K;
so before	_<ADCU
so by	E:b=AT
so can	j>>AA@
so could	cIHAGF
so do	YYB=S>
so don't	bA=<EQ
so far	k:<8AL
so give	>aUHH?
so i	UOY7S4
so i'm	=NYaGB
so if	X_GGE:
so is	NYaD><
so it	[DU<@K
so it's	KRUWC:
so jan	V>=XF=
so let's	_UGF>?
so look	>IbCLD
so no	52XL?f
so noth	EUB>HV
so part	SHXEK9
so please	a[+R76
so send	RG=E[C
so someone	@NIKL^
so sorry	;BaTH=
so that	dFR"7T
so that's	kJ68C;
so the	9VXT<Q
so there	6R[<?a
so there's	A75[8c
so this	OX:a=:
so we	CWV.LU
so we're	ABLdE=
so we've	PGN<^:
so you	<[-[0Z
so you'll	W_E>I:
so you're	9@[ZIF
so your	FPMJ7a
so £	a@A<DW
so ⏎	aLM=AT
social	H=c.IS
social insurance	DJEHNa
social security	?=W?Da
society	I]@[@J
society ltd	aDM=M?
society ⏎	>WGaDP
sock	B55X=d
soe	KLNgN=
sofa	U4O-E_
sofa .	=BJIS]
sofern	ICDEFb
soft	NLC]H?
soin	8Ci=A=
soit	p1K,7I
soit €	b@V<D:
sokolova	YAG?IZ
sola	d;;>JU
sola health	a<;@LW
solar	D2QSf2
solar ⏎	K?PaU<
sold	+-qTRL
sold .	.Lf6GV
sold are	ILMjM>
sold at	UBa?F>
sold the	9J]YO:
sold ⏎	XAXNN=
solde	IGXQ:O
solicitor	dNI79D
solicitor ⏎	Y@MCFT
solidarity	:5T^:Y
sollte	i?><H<
solo	L^>S?<
solène	7VCZER
some	AaHB9V
some of	?TLMKZ
somebody else	bSBCF7
somebody over	BC@EEe
someone	BL008l
someone else	C]>BFS
someth	#eQJPR
somewhere	PG@aH;
somewhere safe	SLDUL@
somit	LcR8>5
somme	_2,c7%
somme de	:CAfF=
somme à	cJI<J@
son .	<:dKBE
son bhd	KLMpO2
son terme	CgGBE:
sonntag	=9>BaX
sonntag .	@<@E[Y
sons	^T5VI0
sonst	AW=>XP
sont	5A?fZB
soon	Ra5[N&
soon .	GcB]?/
soon as	RRIKZ?
soon ⏎	YJBSK=
sooner	]48B]O
sorgen	XA>FDV
sorgen sie	XA>FDV
sorry	A8mV5J
sorry !	6JS^W;
sorry .	VXU9:B
sorry about	;@cMAL
sorry again	NC]CJ?
sorry for	M9R>A_
sorry to	BNU]9C
sorry we	e<:9DT
sort	dCJJ/I
sort it	l=?;D6
souhaitez	?eIIL:
souhaitez pas	?eIIL:
soup	7<<T>c
source	HASFMa
sous	aR@?ED
south african	REY@MJ
south ⏎	@?KZIZ
soy	d>A@BG
sp	:[IEUa
spa	2e3@QG
spa ⏎	;[?>SP
space	KdDBO:
spain	K;KFJa
spain ⏎	K;KFJa
spanish	=XC9a;
sparbank	9ZBFGa
spare	59>aQa
spark	8U]TAL
sparkle	C@9^Y:
speak	Pc??Y3
speak to	UYA@U8
spec	SL]>D?
special	P+9JgI
special assessment	aA:BAW
special levy	ZB>^F4
specialist	@=U@Ha
specimen	DVJ@HU
speed	[>BXMF
spell	8VFD;f
spend	"UM2fO
spend $	;=A@cR
spend it	0[_8:R
spend £	CECHc=
spend €	D=HKc?
spent	KjS89.
split	a:Z:A9
split .	DBaIKG
sponsor	aF>]C/
sport	RM4S[D
spot	M^:KHL
spot .	KKBZT=
spott	>VaBIA
spray	TT?DCV
spread	k0-MU0
spread it	i=?FG?
spread the	MF@WY<
spring	RC=Qa9
spring .	CaMDZ>
spring term	N<8b7H
spätesten	Xa]#5,
spätesten .	OZ[9D1
spätesten am	UXV4@/
spätesten zum	bEC@IA
sq	?JGSJa
squad	a;EZC6
squad fees	R>G_J?
squar	G?<eJ:
square	WJ9aA2
square ⏎	RKLYK>
sr	J6Z]IH
sr %	LNNcNA
sr .	N0bEBN
sr :	KOO<Oe
sra	SO7V=M
sra .	SO7V=M
sri	PJ?WLO
sri lakshmi	_CCDU@
ss	>QI[DS
ss a	J>N^IZ
ssn	;Mb=GH
ssn ⏎	@>aBJI
st	ZD8CDb
st .	YD5HAX
st february	A7UW8X
st half	cIGBI@
st installment	cKGGHA
st march	9bIAZ4
st st	@HLJN_
st ⏎	IS=KST
staat	Y:]6*P
staat klaar	;R=AG_
staat op	:>WXER
staat uiterlijk	;?d=HC
staat und	YBVDC=
stack	K>HCEb
stadt	SK1N4Z
stadtbücherei	I=3A8f
stadtbücherei wangenfeld	OMF?IX
stadtwerke	_3>Z@I
staff	<a]70P
staff ⏎	:Va=AH
stage	j627MG
stair	*KF2;q
stairlift	G[B@[9
stall	M:4XaD
stamp .	@?WZW7
stamp duty	SD=9W[
stamp on	PdE>;A
stand	M[?_4D
stand :	aDT6NB
stand at	A>XZEL
stand order	M<<aAW
standard	,lNH>H
standard rate	<fQ=@K
standard time	GbJLLB
stanley	TAGGHa
star	RL=Wa5
start	.HEEVj
start .	YUA9FS
start :	0JRN9a
start again	IA;P@b
start at	=<E[XV
start by	>TACHa
start date	5Y>6Hc
start february	LQ@HEa
start jan	:hB;F=
start january	P9QP8V
start march	HaCZ@:
start on	O<KM+e
start your	7KZEd5
start ⏎	<THHFZ
starter	TaJPL>
state	F_Q>BO
state bank	ZV:7FS
statement	M'SJ/j
statement and	[A@EMQ
statement as	:EPMIa
statement balance	?K@cLV
statement date	Y4LDCX
statement for	J=SBD]
statement is	FJf8NI
statement of	IL=>=f
statement period	Q?97Gf
statement to	;G:CHe
statement will	<C<TCe
statement ⏎	L0V,:o
station	:f,TIL
stationnement	NOCY=J
statistic	BBEI@b
statt	G-PR_I
statt .	D8U=YU
statt euro	P=G[IK
statu	:=MaZQ
statu :	'DQ[[K
statu ⏎	ST>UH:
stavro	UT@9:Z
stay	5h<A;^
stay .	9jK>I9
stay as	8AXEAa
stay at	4:T5Ij
stay in	9bQEWB
stay on	5c6f5=
stay protect	_CGTF8
stay the	D;HTCb
stay until	G>DF^R
stay where	;9@?Eh
stay with	Ia=-;U
std	YFFVH?
steel	I=aS>=
steel pipe	HBYYJ;
steht	9TaBIA
steht ihnen	9TaBIA
steigt	[YCFE9
steigt ihr	V[FGK;
stellen	7WBD@a
stellen sie	BbHJH=
step	^4HHOO
step .	WPCZN@
steuer	fE=<GC
steueramt	a=S>?>
stick	Q@88U[
sticker	Yl6@:%
still	[]*IBB
still be	CE@a=K
still come	@MCcD;
still got	MaED:Q
still have	^[@CD6
still haven't	LSE>KX
still in	X[=<?E
still need	?S=8Dh
still open	aVBAD9
still owing	_UABG?
still right	DSK[P=
still to	[@<NW7
still unpaid	m<D5>>
still want	;^MJGQ
still your	8AV_DR
still ⏎	cHCG@D
stitch	S9;TAX
stock last	CFJKaC
stone	IZDZD<
stonebridge	:[^JNE
stop	Fl"UZ)
stop .	5W?V^A
stop at	M^>X80
stop being	AbIEJ?
stop by	dBFACC
stop on	Fn%/QB
stop that	V_GAF;
stop to	TLF=a9
stop using	@?UAIa
stop work	WdAM>-
stop your	T@F^@=
stopp	QY6N7O
stopp .	A^GSL@
stopp the	U8BQDW
stor	7VSWU?
stor ⏎	@YGTSA
storage	f[&F6?
storage unit	PT>[H9
store	L<)XZS
store .	fJKDL<
storniert	0=>mF6
storniert .	>BDdL>
story	P=aBC<
stove	9T?>Bd
straight	@G[]O>
straight away	MYRCU4
straight to	>EdDG@
strait	RX?:GU
strait bank	EaA?HX
strand	<SI6Sa
strand utr	KOR?NX
strata	^A8U?3
strata plan	SB?^B6
straße	CBJIKa
streak	:jF:C;
stream	:EEBbW
street	=C+&bq
street !	?IEEc>
street .	@9?DVd
street addres	S7IGLc
street invoice	bNMHO?
street on	?CCK^O
street ⏎	NaG7DQ
streichen	bGCGCF
strictly	IG:XTX
strike	>FZU=a
string	TLT>=S
strip	89@IcS
strip and	>?EAa[
strokestown	^?@@FW
strokestown ⏎	^?@@FW
strom	bHDEN@
struck	a=@<ER
struck off	a@IDGE
struggl ?	bCHHHD
stub	TEO8EV
student :	[@DTGL
student award	U=KXIL
student loan	9CF<Dj
student ⏎	YCU:IB
studi	^>ICFU
studierendensekretariat	]AS8BB
studierendensekretariat ⏎	]AS8BB
studio	QR-cM+
study	8a;;B^
study permit	IbHLM=
stump	aIJDHE
style	KPJXR=
su	TU[J@2
su cuenta	J6YZE>
su póliza	N9B^HG
su tarjeta	QZ@;FP
sua	[Q8L@G
sub	8]RQDU
sub :	:_]DJ=
sub total	;[IQLW
subject :	NONYL9
submission	ANa@CR
submit	?USC[H
submitt	KHG.:b
subs	k..[+5
subs are	cFG@C?
subscrib	^A;LJX
subscriber	X[9S8?
subscription	aT"Y>?
subscription .	9Z;a?J
subscription £	T=EAGY
subscription ⏎	<dG5FO
subsidy	JAIdC7
subtotal	g=EQDH
subtotal $	iCKKK8
subtotal ⏎	gDGBGL
succeed	;Z@aH?
successful	A8Rf9F
sue	OSHTW>
sufficient	bE9PG?
sufficient balance	b?9RF@
suit	R+(U0^
suite	UAUL=M
suite à	U<_=E<
sum	jMHNI%
sum $	WD?YBD
sum assur	;[?WGQ
sum insur	<jFAK:
sum is	bCQ?E@
sum of	W37a]:
sum to	aBKCG=
summary	6H=[Jh
summary amount	IMNjN>
summary for	8H9CIi
summary ⏎	?OGFId
summe	]DRB?C
summer	OU"WTB
summer .	CO9bME
summer camp	aGIGFH
summer school	G<A@ZW
summer term	THH]G9
summit	OI:XRN
summon	T24R>c
summon to	^BF>GR
summon ⏎	;?CKEi
sums	C<VXAU
sun	:*NC_a
sun feb	@=GHAe
sun jan	J:Y4M^
sunday	V)0UaH
sunday .	@HIK[S
sunday december	[F>XB=
sunday january	H0P>UY
sunday morning	aKIBLC
sunday the	AG@_BO
sunil	?SIFL^
sunita	RC=KEY
sunny	X@VAY6
sunrise	D?ALJa
suo	@V2g>1
superintendent	F?LLJa
superior	9;>O]W
superior court	@EGXKX
supermarket	DWVMX@
supper	K>P4O[
supplementary	_;U@I;
suppli	QZ@DXJ
suppli ⏎	HGK0Nn
supplier	Q@WWF<
supply	a35HQa
supply will	U@FII]
supply ⏎	]AD:VR
support	<VqI6'
support agency	>V_=F>
support ⏎	U>WOFN
sur	N8DCfI
sur frai	X@DYC<
sur la	BaFDHD
sur le	T;S1QT
sur les	R@>:]J
sur présentation	?PBAc7
sur votre	V7VL;L
suraksha	TPIZN?
surcharge	dB0Z:1
surcharge £	PIC]E>
sure	nR9?B3
sure the	T_KIN;
sure there's	aDAJGA
surf	L:A@ZS
surgeon	WB=VJ?
surgery	9JE*/r
surgery :	@CHGEb
surgery ⏎	X9>DDa
surname	>WEDTQ
surplu	3Gl<H>
surpris	=a]><<
surrender	6SH[HP
survey	A%)E[j
survey ⏎	:7<VZa
surya	GBHbK@
surya bank	GBHbK@
surybk	GBHbK@
surybk :	GBHbK@
susan	@XJEJS
suspend	_511dC
suspend .	_<@C];
suspend on	FE@<^T
svc	aECNI;
swap	;L3[FZ
swap it	?[HIAX
swapp	T6@>Dc
sweep	GP;S]7
sweet	KVaBE;
sweet marisol's	LZ[F9=
swept	YS:SA;
swim	K^;R8C
swimm	YNC=@U
swimmer	XWD>>P
switch	3d;>aE
switch off	@g;0RC
switch to	A60JiM
sydney	UJ6>QW
sympathy	O>VYH<
syndicat	FAD<Ga
syndicat des	FAD<Ga
syndicate	8Gg=BC
system	^GI^?6
szabo	?[FIXI
szymanski	QTYAC@
séjour	Ia<WB6
t	2EIHY_
t .	6LQ]BT
t m	K04FaI
t ⏎	65UC=d
ta	PV.g0-
ta licence	TOFR@B
tab	Z99UCS
tab .	V>GBJ[
tabby	;UCDA_
tabl	L?DSVR
table	[2?QaF
table .	>BZEa>
tablet	;Z@NBX
tae	MNOcN>
tag	Ba>MMH
tag frau	NY.]>>
tag herr	LC[3?Y
tag ⏎	MNE]?B
tage	OB;<VY
tagen	VFQ>>O
tags	Sa@Q@:
take	FW=VOP
take a	X?HXTB
take any	G>JcOE
take away	<_JWIJ
take care	D@DfC;
take five	IaCHFF
take it	><)ZMb
take notice	aP<BEK
take out	8GCHe;
take place	Q3O3XY
take this	HP?^V7
take two	DfIHB;
take up	?^YHLI
take you	^LK4@T
take your	HTQE?V
take £	JP=S>V
take ⏎	g?>AJ@
taken	GF"n:X
taken .	7UC_FJ
taken away	<aIFKY
taken by	+[9d=P
taken from	M3;SAc
taken off	a;JRCN
taken on	[L1S5V
taken out	Wa7WI7
taken over	;?BP^Q
taken up	Y]G?D:
taken ⏎	=ZA[IB
taking	Ja0Q9U
tal	FHMbKE
talk	Dk12CP
talk about	;[DCJ[
talk to	NiACD7
taller	Ca=U>O
tama	J=LLEc
taman	ILNiN8
tamarack	J?U^D=
tamika	BYUWK9
tan	N@EOQY
tandartspraktijk	Y:8[<5
tandartspraktijk de	Y:8[<5
tank	PD3-a^
tanneur	H@BUXM
tannie	_B@>AS
tanvi	ZJWN9:
tap	EM2XQS
taps	:dC@?O
tar	FKNjN<
tard	YFX"HE
tard le	QIa#KH
tarde	_Q3;>O
tare	FbLELA
tarif	H[73<X
tariff	N_=:>N
tariff which	DaJIEC
tarjeta	>Z-Z3O
tarjeta de	9hE?D:
tarn	T=EDVY
tarrant	;AUB]R
tast	eGBD>D
tast is	eGBD>D
taste	L>BDaF
tax	X0]U=Q
tax $	b9R5<O
tax %	KaGDKE
tax .	]TUDA;
tax and	B@S=Fe
tax assessment	iH::J@
tax bill	XD;DGX
tax calculation	>L[ALU
tax code	@>YLHZ
tax deduct	<?S<Hd
tax due	fK?HM<
tax id	>VV_K9
tax notice	QKG[M<
tax office	;bM>JJ
tax on	^LP<JH
tax payable	UI@WLF
tax receipt	CUJaM<
tax return	UAH=Ia
tax rm	JMNfNC
tax statement	QH?XKQ
tax withheld	9FEBIk
tax year	Y/GC=a
tax you	]M=AOW
tax ⏎	a8TSDH
taxable	Q?QKJT
taxable income	XFY@LD
taxe	a3UWM7
taxe d'habitation	fFC=GA
taxed	A;aaH;
taxi	@K_CKI
taxpayer	hFJSA4
taxpayer :	dCP6JA
taxpayer id	NDFaM?
tb	Xb98BG
td	IbLQK=
tds	8Va;FR
te	M0>kJM
te betalen	a91Z85
te doen	0/Lh@R
te maken	b?:8DU
tea	]I5LDQ
tea .	dP;A<E
tea and	8AEEZa
tea for	JbD>B;
tea ⏎	HKNeO>
teacher	=/_1Ta
team	DXQH?S
tear	*B:mVI
tear up	0<>oE:
tech	OWF<<Y
technician	]>WVH=
technique	>ZE?IP
ted	IS>aDL
tee	OGJaJA
tel	9@HgJV
tel .	EFKJMa
tel :	?CIcJQ
tel ⏎	=CGaKS
telecom	VDBZJ@
telefonisch	?QD=Ja
telephone	<G[CQX
telephone :	?HLLOd
television	TA>V^7
television licence	aQG@GC
tell	'WNB1p
tell me	TM;<=]
tell the	:ZZaC6
tell us	:_PC;V
tell you	5IXOIX
teléfono	TC;ZK<
tem	LNOBOa
temasek	MFCaF@
temporary	O^<CCC
ten	I_DaB5
ten days	a9S?IO
ten instalment	T:@aA:
ten minut	LN;FTZ
ten work	BCaBER
ten year	>jBS;:
tenancy	*jIZ:H
tenancy agreement	8XBCJX
tenancy deposit	<RZGMT
tenancy is	;dHZI1
tenancy start	H>FYK[
tenant	?bOA5V
tenant .	8]?BDZ
tenant :	CR9LF]
tenant ⏎	@fDGL<
tenant's	]W<BIF
tender	C=aaC<
tenner	H<AV_9
tenni	aE?P?:
tenni club	^8CTCA
tenth	c9:>XH
teresa	QUZ;E;
term	[j/L<:
term .	IYP3>S
term :	bS-W5/
term are	gAB?E=
term assurance	<_ESIA
term begin	=WIJLS
term due	XHFSJ8
term ends	Y=KEIY
term is	>sECB2
term of	GWF>HX
term on	:k;>GE
term visit	IACDLb
term £	fDCCE=
term ⏎	Ka4Z:H
terme	CbGIEB
termijnen	PDZ?GC
termin	3X:;:a
termin :	<;@?Dg
termina	=IBVFU
terminal	U9@IIa
terminant	TA:ZC<
terminant par	TA:ZC<
terminat	6k?PG6
terminate	Mg@=D@
terminate on	AeDEI<
termine	AfD;I:
terminée	>?X?F]
terpstra	YQQ;HC
terpstra ⏎	YQQ;HC
terrace	HY3=]K
terrace ⏎	WaCLJ:
terrier	BYJ?KZ
terug	,AoJ6A
terug .	9NaU@1
tes	BbD6DO
test	G^5"Fd
test :	@dIBID
test centre	IhKJG9
test due	=QC?C[
test on	C<]EEW
test ⏎	GG@9<a
texa	Cj==;D
texa ⏎	=[DGDZ
text	2PI>bT
text me	AOGD?^
tf	UD@LHZ
th .	ED4d;L
th and	;LVVON
th ave	<^J;Ma
th day	5EGFIj
th dec	iBCBA;
th december	K@8ZUS
th feb	YEF>EW
th february	?H[N[C
th floor	8W@BH]
th jan	N>ZCRI
th march	RaTD;8
th october	FGGKMa
th of	]=3_>?
th so	[9];A:
than	hLS%MA
than .	QI[BK@
than a	<XYFIK
than december	b8C=>Y
than february	_Q0;RK
than january	T5[>a2
than that	VXCNI<
than you	j9=J=J
than your	C_@IIR
than ⏎	aIFJJF
thandeka	IbDOG:
thandi	f;.)>]
thandi ⏎	S:B9Aa
thank	;,;~.H
thank !	TG;^;;
thank .	7TWcD2
thank for	;MAcDS
thank from	6GFjH9
thank to	E@C;<j
thank you	C+?v8S
that	Yv9M56
that .	OjKJ/"
that :	[;KFN]
that and	AbHKKA
that are	UbMKM:
that come	7mA;=;
that date	[Z33BN
that day	Jk:3/Q
that have	K_JJM@
that i	6aIFKV
that is	^RG-;R
that it	gO:4GG
that leav	G9Y=J_
that make	UF@>VS
that morn	ZIR>AQ
that night	PdKDC>
that no	@R@^CA
that one	ST?SV>
that price	;=FHg@
that take	T;?a:S
that the	WGGX8P
that time	Gc=A?H
that unles	dJBFK>
that was	=/EeXH
that we	DYRN<O
that will	NeA;@=
that without	FaLKMA
that would	^J?UE>
that you'd	Ra@BE?
that you're	=SGaJ;
that your	GkANC9
that £	a=UDG<
that ⏎	<ROFCa
that's	YNQV@6
that's $	UBSEU@
that's a	OB[T=;
that's all	B?DaGU
that's the	U_C?G>
that's you	8B?iB<
that's £	Z>_=<6
the $	Y:Ve0"
the %	AbINFD
the above	Ac8TFJ
the account	f'XK2B
the addres	OMFFa?
the advance	NJZAF?
the agm	bS???A
the agreement	VT>SIG
the amount	DJaQW<
the annual	aB<BHT
the app	SSWC0N
the applicant	@GZIF]
the application	L]@BMV
the arrear	=G[]LB
the assessment	HCMaE9
the autumn	BYV<AS
the baby	BWWAU9
the back	]7A/Q^
the balance	eP>S62
the bank	^1QWMA
the bar	b9;O?O
the barn	aNAF@?
the barrier	CaHAAP
the bill	J89iE0
the bin	?=UaIW
the bins	I?FYJX
the blood	@?GIFc
the blue	QFV<?W
the boiler	O9BACc
the bond	DLP@]H
the book	v&=E/D
the bottom	;aJ_I:
the box	ANV=?[
the branch	OW:>WG
the buyer	7?@=eR
the captain's	[DEV@C
the card	=ea79I
the case	CU6@O^
the cash	URNQM8
the certificate	>QBVXL
the charge	o39MA:
the check	L>]TFG
the cheque	DFcFE?
the christma	K8ZT:N
the claim	PDN@GY
the claimant	^@NO>E
the clerk	a?DKJN
the clinic	=?KHJf
the close	XX?FIG
the club	bP9AS7
the co	MA4bO9
the code	MLP:YJ
the collection	;WaW@7
the committee	D?6O=i
the community	OD<HE^
the company	HP[8>T
the concert	;<VDDa
the content	eOB;G:
the contract	ZV;SFA
the copper	Hc8Y9/
the corn	E6U:YV
the cost	U7QRRD
the cottage	_MW@>9
the council	HX:=B[
the council's	[aADD:
the counter	WESE;T
the country	Ja:;Y>
the county	S5-a>U
the courier	:9CeY>
the course	a5CF@Y
the court	V7M_:C
the credit	F_M[70
the current	6aUDFA
the daily	;dBV=>
the date	;Y<aQL
the day	ST"W6S
the debt	f@@BB?
the defendant	aKQHH=
the delivery	AGVEa?
the deposit	cAL.PI
the desk	@eI^K%
the difference	TA]6D7
the dinner	HB<UEa
the direct	aI;UFD
the director	=H]IHQ
the district	@JGJLa
the door	D5,GYe
the draft	_B@?DV
the draw	SJa9M4
the driver	:;j6DG
the due	LI?cI@
the embassy	S@=[DK
the employee	JHDNNa
the enclos	:ZSKSK
the end	F^@YD?
the estate	R>a<EE
the even	aA=EBV
the executor	5KZ]LQ
the extra	;TUO?W
the factory	>[CJ?Y
the february	Y<>T>O
the fee	o7>S.>
the fence	QEaE@D
the fine	bHKEJC
the fire	8TT7E[
the first	j4aCM+
the fixed	AaGE<R
the flat	EfS7DE
the flood	=_XKL>
the floor	X=TGAL
the follow	;G>PTe
the food	bCBLFH
the form	HJ;VYN
the free	-c60YI
the friday	cL5AGE
the fridge	P>P>FV
the friend	9aFaDE
the front	ROUR@E
the full	RVZK5A
the gate	Kb?.SH
the grand	D>WMVX
the grant	W9XDGW
the gravel	cGGE??
the green	WRICO>
the greenhouse	a>BTIM
the gst	GDWBa@
the gutter	=FGVL^
the half	SFX9?R
the hall	c@<?BP
the harbourmaster	N@AaGC
the health	<]LJIR
the hear	b@6JGN
the heat	>BWHZP
the hill	S?HUCU
the holiday	Z2KLKN
the home	?NVFZH
the hospice	WEL?AW
the hospital	IVVR=>
the hour	@aXA;L
the house	CKI[[>
the hut	cNFBED
the instalment	7:3sC2
the insurance	Ga@JJQ
the insurer	Pa@9@F
the invoice	K?BcFF
the irs	VG@LJY
the issue	9UCTGS
the january	7LeGJD
the judgment	7J:cJR
the keys	Rh<@P+
the lads	aA<>9[
the land	D@H]JO
the landlord	Ig=?CF
the last	ZWI^<*
the late	W6^I==
the latest	h-]26C
the law	Y]D8ED
the lease	CqA9C2
the letter	?KL_MH
the library	^9<<VM
the licence	NeGAB:
the lifeboat	8AVZFZ
the lift	3B79_a
the lighthouse	>EGQCa
the limit	P_HHH>
the link	9a?<c?
the list	_,5Ua;
the little	>QHHa@
the local	@OKJ^J
the lock	G^?XAB
the lot	G;8a^2
the magistrat	eHGCK=
the mail	;BcXD4
the main	=cB=CM
the marriage	FEFGHb
the matter	f5<VBB
the minimum	X?FAJa
the money	eUU3O"
the money's	QDOBa?
the month	a;[JO5
the monthly	>aFTH?
the morn	d6U:NA
the mud	W::]:L
the name	SfP=G>
the net	PGUUM>
the new	?SDE8g
the next	1Y^JJP
the night	ZV5D5P
the notice	Q8<]GR
the number	cYHBK.
the offer	I8]=Y@
the office	>JVP-_
the old	2P]B0b
the one	TJCO0[
the online	MV=BCY
the only	CAIHIc
the open	aKC?>M
the order	<DGVLa
the ordinary	L@OOI_
the original	>UPUIP
the other	n>R;,>
the owner	P[63;V
the pack	FR=bG8
the paper	aF.TX?
the pass	;bE<CN
the pay	W=U>CP
the payment	?0dGCP
the period	JL>XGV
the person	K=ULG]
the phone	^@]49G
the pink	_Q?>GH
the place	WQWGH?
the plan	%fSM:P
the plant	UG=YBA
the playhouse	CY?WW=
the plot	FYEaI=
the police	@aGAX;
the policy	VZIUL5
the portal	@_=ECU
the position	AC@JKd
the post	2;bYMT
the premium	RJW;MU
the presence	@BJIKd
the price	9C:Km3
the promotion	?7DFh<
the property	Lb?EJE
the pta	9FDFaY
the public	Na?OO:
the quarter	XF>TIB
the r	N>@]HD
the rate	ZTKLT:
the record	?QGYIR
the red	8PDYDa
the reference	=_ECEV
the register	9_BOGS
the registrar	A?IIMe
the registry	]@SGFF
the remain	oO0;:0
the reminder	6A=cCW
the renewal	8YH_B3
the rent	Q?Y2Ca
the republic	^NWBG6
the respondent	JAaD>Q
the rest	f=GHEA
the result	;<FAAg
the reverse	bJHIJ@
the right	QAY4HZ
the road	UaG<@;
the roof	M>[8@W
the room	WU@E@K
the said	YG<GKY
the salt	@<N>Ua
the same	BGCK@g
the scheme	O]V6E7
the school	a77Y3V
the season	MF<URR
the second	_,a>6C
the secretary	5hBEEN
the sender	[A8B@]
the settlement	aGCIJF
the shar	PCaFG=
the shed	FaC[E1
the shop	jN5@C0
the sign	;CUPDa
the sim	AfGF@>
the site	HaCEHI
the slip	R[>MAG
the spot	E_CXC:
the spring	_L;SO8
the st	aIO7:J
the staff	IC@JJa
the stair	-N5;Bo
the standard	AbHEIC
the statement	JC=_KM
the sticker	>iC<G8
the sum	Z9CYTE
the summer	OfD<=>
the surgery	=dF@>G
the system	f>=DFM
the table	W>ZCBL
the tax	_</WHM
the tea	aBD?@S
the tenancy	9[FYGF
the tenant	9f;DDV
the term	?hFGKE
the test	aT;8BJ
the th	T@AaAS
the third	S2aP>G
the three	Oa8Z55
the ticket	@]S[A4
the till	N9DF_U
the time	Ja5;@[
the title	Z@=QEL
the top	M=JGAa
the tour	]DWFJ>
the town	NKD=RX
the treasurer	X>>aB,
the treasury	[K?GNY
the truste	7Aj>CE
the two	<KaX@K
the undersign	E@LJMa
the unit	HSW=PS
the usual	QWT:;N
the value	N:aBP<
the van	Z??@WQ
the very	^@>?BX
the wait	^V7-6R
the wall	W<@DXL
the wash	@LHG=_
the website	>MHHKa
the weekend	bGHBDF
the weekly	>SKXNQ
the western	M:=EZY
the whole	MPa^6)
the winter	8KACTa
the work	W=5:Ua
the wrong	=GaYI@
the yard	dBCCAH
the year	V7UDBZ
the yearly	S=GFJ_
the yellow	WB@9Fa
the £	T"VbJ:
the ⏎	Z>UF9Y
theatre	BVCYZ7
theft	:RUACY
their	W;Y'0a
their name	J>GJK_
their own	GXKMZ@
theke	Z^=@@7
them	FaHBFM
them !	?R]QE<
them .	GVU<HR
them :	B]WGL>
them at	B@MMWa
them by	>Ua:EO
them for	MQZ<S@
them on	f;:<=U
them to	GHXD:]
them up	OcC>?:
then	Sm3DBA
then $	R[HL?D
then .	aPL<>N
then and	b>7:NX
then every	<YYD?V
then if	X]C>B8
then it's	VJA?;]
then on	a^?7I:
then or	aOHJD?
then to	:gDE>?
theory	a;HGA[
there	(LhEaM
there by	DSbDBD
there is	6;kIIU
there will	<a:@E[
there'll	0KW;Na
there'll be	0KW;Na
there's $	PMA;RW
there's a	Da>Q?P
there's enough	cEC<LF
there's no	Fb[,GK
there's noth	%#5m4i
thereafter	gV<-L8
thereafter .	aPI?G?
therefore	^YO5;@
these	>XIB3e
they	CiD)7W
they are	N;8>Ag
they vanish	;hC@?=
they were	^@G>?X
they will	KdMHJ9
they'll	BZKS1N
they'll be	MVRX<9
they're	cN05[)
thing	IGMT-[
thing .	;<LSEc
thing are	aPIJM@
think	1VN+dS
think about	EHFHaB
think of	<MBFg=
think we've	=A]IKU
third	VFZ?CL
third instalment	aDBGKG
thirty	KWE:QT
thirty days	aR@@EN
this	JP>J]T
this .	?ZOXJE
this :	gK><I<
this account	hFH;KD
this amount	a=U1GG
this as	?bFIMC
this bill	EF>iG2
this book	aBFK>U
this by	x@;%::
this card	;b64WK
this certificate	=HX=A^
this clear	KD?bJ>
this date	?cHHV=
this deal	>=HDd?
this for	V;;R@c
this form	=OA@Ee
this from	<LIdKB
this house	?dG@CA
this in	>EXXMT
this invoice	cCJ<FG
this is	Q;EV8]
this isn't	N>27Ya
this letter	I6KINi
this message	?aJVJ>
this month	_BSLE6
this month's	R?8[GF
this must	hJ>KN:
this notice	GM9ND_
this offer	@TEH[H
this on	WER5FV
this one	SdTV<%
this order	ME>bF@
this payment	]YILM?
this period	3Q]BIS
this plan	KeE?I:
this plot	9LCaLP
this policy	AaKGKG
this portion	cLLLN?
this price	24@>p5
this receipt	8>A]YO
this sum	f:K@G;
this summer	GZCaH=
this summon	DBIMHb
this tax	CEGGFb
this term	MOW^C4
this text	?OME^@
this th	:HIHJd
this time	L]O/8Q
this to	@:VBAa
this up	[A?RW7
this voucher	=EZ?VU
this week	DI;>cL
this year	PQTR.G
this ⏎	@NHDJc
thornaby	PHO@CZ
thornbury	U=SM;V
those	iJP+/K
those who	[5a@9I
though	aa>C98
thousand	(MT^VI
thousand three	@DIVLa
three	aaF4X/
three days	[MY?D9
three hundr	=GHQL_
three lesson	THLLZ=
three month	BG8YaC
three week	Wc;83A
three work	HAaKIA
three year	)rNK77
threlkeld	[S<EZ:
thrissur	DBCALb
through	6ZBK_J
through .	;TBWQQ
through :	SXEEV8
through a	X[GED:
through february	;c@BPH
through his	SBHC_@
through january	SL@BVO
through march	=_IF=R
through on	K9QZ?M
through the	bEK-VG
through to	<iAGC;
through your	)Fa[WM
through ⏎	;V;HVW
throw	=H<H_U
throw in	CQIGa<
thrown	>>JFg>
thrown in	>>JFg>
thru	EY&%gE
thru .	G;CDQc
thru feb	;QIDa=
thru ⏎	=cAA@M
thu	F=5MY[
thur	>*ORHc
thur feb	7?a7@^
thur jan	C98LKg
thursday	a5OHLM
thursday .	^]D<N6
thursday december	RC^>BI
thursday february	d575:a
thursday january	G-TVEX
thursday june	AJC@Ja
thursday march	U5UZSB
thyroid	E>D[KT
tick	]JEF1T
ticket	AaD]AB
ticket .	KQ8?Ca
ticket are	^L;9VJ
ticket for	99>]UW
ticket number	BDX=Ha
ticket receipt	?AA_HQ
ticket to	TGWHR@
ticket will	TQUSD5
ticket £	Q?S:QS
ticket ⏎	S>P=Ga
tidewater	Ga9NMJ
tidwell	fPa36%
tidwell fence	[PZ>G4
tidwell ⏎	QUZD@;
tidy	Y6?WEQ
tie	ON<3<b
tien	9S[U?9
tiene	SPDS<O
tiene que	Q:KXAS
tierarztpraxi	WU;THB
tiger	THaE??
tijd	7p<0?=
tijd .	?aB>DJ
tijd een	CfFDH7
til	8V?BEc
tile	^C;>QP
till	EK82y3
till .	3F8;eU
till dec	:E>:f@
till december	W@BG[>
till feb	EM@R[;
till february	7UDFf5
till march	MZ@YQ4
till the	TPT:QC
till we	7=i>K;
till ⏎	NUFGX>
tilleul	CYG>F[
time	STJG9Y
time !	XN[8D?
time .	CD<SLb
time :	K3@EGk
time at	CaHKJI
time before	T7B^A[
time for	b?[7@8
time in	@MFcI6
time on	baH->2
time so	UaFDJ<
time to	YaQ9BG
time up	aAJBKP
time £	[B@ZLA
time ⏎	?STPCT
tin	]S:8WB
tip	MN4^8N
tip :	V?I[MA
tips	5EeJAL
tire	HDa=?G
title	P(BI/r
title .	GFJF@b
title number	D@LIId
titre	<]?T@L
titre de	CgFEE7
titulaire	EdHED>
titular	XZ88@N
titular :	Y]8:@F
tl	?_ICIW
tl ⏎	@aJFJS
to	LN_6OW
to %	@ADEcM
to :	CWXC@U
to a	NUS5SH
to accept	aIHKGC
to add	WDC@HY
to agree	cH?GNB
to all	7N:ATg
to am	=<F?=i
to an	IZ?NMJ
to and	X]41JJ
to another	OS<XV8
to answer	>ADEaX
to any	QaF;FP
to appear	a>C=EW
to apply	G_BZF0
to apr	aAH>KY
to april	*360Vx
to arrive	j<3A?H
to ask	?R]EBN
to attend	?BFGGi
to august	HLF>Da
to avoid	^U4*_5
to award	CFdEE?
to bank	@E]HLO
to be	fOP25K
to book	;E??Oe
to borrow	?WCAYF
to bring	BaJKKH
to buy	OB[EY;
to call	5:YXVY
to cancel	C9MZ9a
to carry	GZA@=V
to certify	?9V>Fg
to change	CV9:?d
to charity	>LIJ@a
to check	U=^27[
to claim	2=^TWP
to come	E_VR9E
to confirm	4P7OAd
to contact	?LUXMM
to continue	6g>;X4
to court	XBF=KX
to cover	Y^>=J?
to date	L/FZCY
to days	aW?@IH
to debt	aGEFIE
to dec	^;KNP8
to december	B]Z6T8
to distribute	=KaHLD
to do	=0QgNQ
to drive	UZ;;Y5
to end	@LH;U[
to enter	EBGMHa
to every	K8L=]T
to everyone	;dFEAL
to extend	>kAFD4
to feb	@TS5[D
to february	2kPJX<
to fill	@D^ZI8
to find	QNIPZ8
to get	aP3=PO
to give	]KF4SH
to go	Z?"BQe
to hand	ST=^L:
to have	UeJ.N3
to hear	8JFPGb
to hold	lEG21E
to holder	N=_FA;
to how	CBGHDc
to inform	<ONBXX
to issue	cEILLC
to it	aJ<7BS
to its	Jd@BEO
to jan	PG@aY/
to january	)W]&aP
to join	AAFHIc
to july	]5WY?=
to june	QOLG<U
to keep	P}?48"
to late	bLADKA
to leave	4f?Y??
to live	?TUJX@
to look	XEM>FU
to lose	;^<a?9
to maintain	aG?COP
to make	iG7OCF
to march	)]@AdO
to may	N<POTV
to me	q:;@>9
to meet	B:?Fa]
to midnight	YTE:W9
to miss	cVDHK9
to month	,eB?>U
to mr	_C-7>_
to my	P<DEDa
to nov	CEPWX@
to offer	P[=ABS
to on	?<DIMf
to order	>CDB^P
to other	dR??D>
to our	F_I=VH
to pay	V,>qK:
to pm	H<48?j
to put	MfR?;6
to r	aM?BGG
to reach	VA](ON
to read	AGGKEa
to receive	9Ek6W/
to relight	F>CLFd
to renew	Ka1J9L
to repay	j;5V@;
to reply	D8E?Jj
to return	bH7VH;
to run	B[FHY;
to say	8kZB;5
to school	UFGD>Y
to see	YgCG);
to sell	>aVD[7
to send	CBaaM1
to september	WIY<Q@
to ship	aMNGO@
to show	=Y^EE;
to sign	HMP9?a
to somebody	cABFHC
to spend	C=Z=MX
to spread	j:B:D@
to start	bGB?9V
to stay	Bt?L:"
to stop	B]2^@F
to switch	c@CBJK
to take	KTQM^0
to tell	7gZ=J;
to tenant	KAeAG=
to th	UNLH[?
to that	LSTSL=
to the	cBK9BT
to this	I>TQE^
to those	aA>IEN
to three	A?XKFa
to thursday	C>EKaS
to to	P]LEM@
to turn	S>XUEG
to us	RW<7a@
to use	BaL@EL
to vacate	EZA]H:
to visa	;FYV@R
to vote	ADIKKa
to whom	><]FLW
to work	6Z[UF5
to year	@@>@Ee
to you	"?~":=
to your	,0{T@I
to £	a4LKQD
to €	f7V;H8
to ⏎	KX>)R_
tobi	GPF^D@
tobia	:UXQGO
tochter	UPB=[9
tod	[SO@J>
today	IS.O_G
today !	L<CJc8
today .	;Q4^8Z
today and	<O=Tb8
today ⏎	YB8:aH
together	aIE)RN
together with	T@S/QZ
token	GaOX7D
told	=AAi3S
told .	D<>NFa
told us	OBQT<R
told your	<DAfG<
toll	R0DWRN
tollgate	PjB<F3
tom	XR:8<Y
tom ⏎	S[A;HQ
tomasz	U;UMDJ
tomasz ⏎	b=NFEJ
tomato	P<BUaK
tomorrow	c?<DAM
ton	Z9;^;>
tonight	T^W9<6
too	cDO"]C
too !	T^A==>
too high	iFB;F:
too little	2JjDM?
too low	KIb@JA
too much	f0/0XT
took	KdO@/F
took out	CdDHE@
tool	<NTXPN
tool library	<MZBEW
tooth	PP?REQ
top	OA/RTa
top it	a@FAW?
top up	LN,]/V
torch	OA?E=a
toronto	FG@_JI
tot	CP'OWV
tot en	RLD;PW
tot qty	OOOAPa
tot ⏎	YZ?>BC
tota	VLM_N=
totaal	NC:^A@
totaal €	NC:^A@
total	h5;a;N
total $	bH?K5J
total .	aABMF@
total :	U>8aEG
total amount	a?ABLU
total charg	8B:YIe
total deduction	AGdHL>
total due	];QT:?
total eur	SIY@LN
total from	^MKIO@
total inc	PGJHa=
total incl	CGMbZ;
total inclusive	MNOaNC
total of	DDACMf
total paid	A^KYJ:
total pay	HGGJMb
total premium	CgLKM;
total qty	HLMfM:
total rm	HINjN8
total rs	Y8?3Ea
total sale	IJMhM:
total security	>aHWI=
total tax	NC?DJa
total to	KER=H]
total total	?UNKO[
total ttc	gA:.?T
total £	Q72j3A
total à	cJMEMC
total €	J-ST;U
total ⏎	Y8<TEY
totale	O::[IJ
tote	GaHHU;
touch	LMVO@L
touch .	?ZaEH<
tour ⏎	SEAST?
tournoi	Z:FVDE
tout	G@XHVO
toute	DSA9a1
tow	]a952G
toward	X=TSV(
toward the	f;QL5/
town	DFEFPa
town council	MI:WDS
town hall	ESA8Ab
town of	W;H=<a
toy	PA;7Aa
tq	FKHaM@
tr	8QIWWW
trad	R_=FAP
trade	HK35aT
trade in	M<=Ad<
trader	UC=@a:
traffic	GR?ND[
traiga	QW>?BI
trail	BPA>^H
trailer	[V@A8V
train	4^RT7Q
train and	OHG]L?
train on	?8Ua9O
train ⏎	S[?=PB
tran	QU>JAQ
transaction	O9<HGe
transaction date	ODG_N?
transcript	?=IHGc
transcript ⏎	?=IHGc
transfer	M"jMW9
transfer .	dFA<DR
transfer :	RK;LKY
transfer before	LC[8WE
transfer for	:=AVWZ
transfer it	a@UEA:
transfer of	4?HbHW
transfer on	A>h;B8
transfer the	bBOA=:
transfer this	JDb;@=
transfer to	THX>V;
transfer ⏎	7GJfJA
transferable	CgFB=;
transferable .	CgFB=;
transit	KB@WIV
translation	X@W@JR
transport	OY9[4@
transport ⏎	?[KIHT
transportation	KY_NO;
tranter	>DQR]=
tratamiento	YABTE>
tratamiento de	YABTE>
travaux	PFE<B^
travel	-nAOM@
travel .	EcLAJ@
travel card	;b?[C5
travel cover	<CJEYa
travel document	_QEFF=
travel insurance	BaHEU>
travel ⏎	NaCVF5
treasurer	j1Ka.%
treasurer ⏎	TH<aI<
treasury	^J>DLX
treasury ⏎	_M?GOP
treat	KL6/^W
treatment	BT2PTW
tree	O;:NBa
trelawny	<VJTLY
trench	@eGJK=
treppenhau	aHAEAH
trevanion	LLY8DU
trevor	<?eADH
trial	OT0(VS
tribunal	O>^C?I
tried	iQ>:F4
tried to	b[A=J7
trim	gF;<?J
trimestre	]/#]6@
trimestre ⏎	bHGAGF
trip	QaAE&R
trip :	]JJ@ML
trip ⏎	RSA9AX
trish	<[YA?O
troi	SQ[0;F
troi fois	]?W7?:
truck	ZJ3-aA
truck ⏎	SaD@X5
trust	PdM<C@
trust ⏎	9a<@>W
truste	OEf4;I
trx	@UHCH[
try	L??Dl9
try again	[7OR;K
try the	@<HKeB
trägt	99>>Gj
trésor	k?@9D?
trésor public	k?@9D?
trésorier	RAA[G@
tsv	RLRQ;I
ttc	q<6(<L
ttc :	lE=7F>
ttc €	aDB3CW
tu	N])IGO
tua	:0BaAV
tube	PVCM@Q
tuck	VQ?GZ9
tucson	V@ZLF@
tue	M:=J?a
tues	i8427V
tuesday	Z3L"VX
tuesday .	ZY<EB>
tuesday february	;9bCBV
tuesday from	b<=C8P
tuesday january	;;>C<h
tuition	Z>XT89
tuition $	aCU8I>
tuition fee	>?aTFO
tuition ⏎	@HBcME
tull	OZCYM?
tun	A9UaHT
tun .	:9VZIX
tunde	NR]AM<
tune	AOF@@^
tuo	<_DVB5
tuo abbonamento	<_DVB5
turkey	KPU5Z7
turn	VBDa<Q
turn into	]J?@T@
turn off	M<:g8F
turn on	O:a<?Z
turn up	43ZYQY
turner	V=DB@a
turnpike	ZHHZM:
tussen	<58?^a
tutor	B?WDG_
tv	a=22^K
tv licence	VS?DWG
tv licens	a7G4Cb
tva	a?<4CV
twee	ZUA<DL
twelfth	_U1N;F
twelfth night	]DAV@<
twelve	;aQ:UG
twelve bottl	@BHGbC
twelve month	HaN:4J
twelve week	PcF@A:
twenty	ETBV?Q
twice	4=Mt<2
twice .	:@FhLA
twin	W=<<@]
twist	<W??TW
two	HkBJQ;
two .	P8PAT[
two and	8E@B[[
two days	U3LV[1
two direct	:H[Aa:
two extraction	MCF^I>
two flue	a9@VA=
two minut	Z[HGA4
two month	A[=Y[/
two more	>aUFF?
two part	I>aWA=
two payment	_HS<E?
two seat	<aZPG>
two week	RBJ^B9
two wheeler	OPB]F;
two year	*q-%LP
two £	R>>VSB
two ⏎	?gC?@9
txn	CJGaLE
txt	TV<<X@
tyne	KT^8HO
type	5u@3GH
type :	8iB=VC
type p	McNNN<
typed	E=HGHd
tyre	NN0LXK
u	WGGU8L
u .	;BDfIK
u hebt	WI?<H[
u heeft	SCVZ7(
u het	^>B4EZ
u hoeft	61aODa
u krijgt	16k8:O
u niet	4[:Z@J
u ontvangt	9<^XBA
u price	LOOaOD
u s	a782Nf
u €	a:63>_
u ⏎	RUE_G5
uhr	H.,"D}
uhr .	T1N:?a
uhr statt	;GJLKc
uhr ⏎	I39;Va
uiterlijk	i=V"-J
uiterlijk december	bY7=>:
uiterlijk februari	]>SBHA
uiterlijk januari	J=c8@=
uiterste	KA;a?B
uiterste betaaldatum	KA;a?B
uk	JVG:ZM
ul	FALSMa
um	aNE>2P
um :	WI<?FV
um ausgleich	aECGIA
um uhr	KJP:>_
um überweisung	fG=:GC
umhlanzi	Y<LACX
umhlanzi health	Y<LACX
un	4_U)VK
un an	>TC@FY
un saludo	2UVTBF
una	BlR3O"
unable	@bHELE
unable to	@bHELE
unclaim	O?A=^S
uncle	8MaKUS
und	TBD?WP
und .	K=BEaO
und der	YYBHJ?
und gemeindesteuern	YBVDC=
und ⏎	b?@GED
under clause	[EPBI>
under s	TW?XB<
under section	T@ETGV
under the	SROQ8G
under which	=[GFJZ
under your	IFa?HE
undersign	E@LJMa
understand	a@GXCI
understand that	]UEEO@
une	F?4ETa
uni	BbJLH<
uninsur	>[IFLQ
union of	>>aaC>
union ⏎	Q5?SUU
unique	=@BFIf
unit	gS;HBF
unit .	fEE<GC
unit :	^<@BFX
unit b	aYA<B7
unit c	V>FXGF
unit price	hFGJH?
unit stat	ObJHJB
unit strait	EaA?HX
universal	VHW@ML
university	Y+E.;g
university of	^<G9AX
university ⏎	D<AFKi
universität	]AS8BB
unles	f~5"9'
unles it	cFDEMB
unles the	^PX1<7
unles we	XOV?LB
unles you	#~4"J:
unles you'd	bR=GF@
unlimit	c[M5?4
unlock	WX:;;Z
unpaid	w6&FU1
unpaid .	Z7AWAL
unpaid after	eEHCDC
unpaid on	fBE<DC
unregister	YTESI=
uns	CQ>U*a
uns eingegangen	KB8gG8
uns kein	f@F?I=
unser	II:ZYD
unsere	P::Y?[
unserer	4Y9::^
unsubscribe	>?CDg;
unter	H5X6Ba
unter angabe	XCB@IR
unterricht	WC?EEU
until	1n*Ck@
until .	PZO8CO
until :	3k<KBE
until april	:RBSFX
until dec	>NF<aQ
until december	W@B_T8
until feb	4^^9GA
until february	Co@0a%
until it	SG8XLU
until jan	a@VRD4
until january	TW"JXK
until june	<a<8a3
until mar	JGFCGa
until march	0d)KZF
until may	3X9J;[
until november	2WS5SW
until the	TL+RUJ
until then	F-LV@i
until we've	h?:;P<
until you	?I[?GX
until you've	Y]HFH=
until ⏎	4d;Ie"
unus	/pW45,
unverändert	F8UAC^
up	I]6WTB
up !	A]MA:U
up $	g?ICKB
up .	>4CqNE
up :	J=WVFO
up a	]?X3@Q
up after	B>EBWa
up again	ObD>9J
up and	Q^=3[9
up before	Y>P:b/
up by	_UEAU+
up for	C94JPk
up from	0V]T:F
up front	[;PMZ&
up in	KFcR6=
up is	9MCFDc
up on	DpF?K7
up or	TOXFD>
up the	=>+n1W
up to	Dq/?X?
up until	;DTRA]
up with	c8>;LP
up your	YMN6:Z
up ⏎	k;C.EI
updat	?YQ;EY
update	LEY'VV
update your	Z=;4b7
update ⏎	8BZ<=a
upgrade	V^=8O5
upi	RCHa<=
upi ⏎	CFIaJA
upkeep	gC;CEA
upload	JF6:Ta
upload your	?D@EGf
upon	bHJ3HS
upon receipt	aMDEND
upper	UG;=B[
upright	H:9[DZ
ups	XXQ7M;
upto	_Q22Y?
ur	NEB=>d
us !	5NSWRQ
us .	HTXNQ5
us :	J>LFMe
us a	NYL37U
us about	V?DBD^
us again	SaDFL<
us and	?QZ>YJ
us any	@=?eEL
us anyth	@@CaN^
us at	^W@BIG
us before	aN38MR
us by	hR;)'X
us for	0oO65B
us have	r8K9<.
us if	0dM9QN
us in	GGFLBb
us is	:Na>N^
us know	0aVQ5O
us no	H@EJHb
us not	DaKKMD
us noth	:FE^ZC
us on	LH]O.N
us since	^D_JN9
us so	]a7FE@
us that	Z4AaDR
us the	aI.MUI
us to	]N1BDX
us what	BW?IIZ
us with	eEFBJ@
us within	cIHFJ?
us you	24WYK_
us £	dIDGI>
us ⏎	:BNH[W
usa	JS<8:Y
usage	jUA5FG
usd	AX9Ra<
usd $	HbN<OB
use	@c(7Ba
use .	?E<YHa
use it	)e04Ia
use the	e91F4b
use them	=eEA>=
use ⏎	^a?NE5
used	OgS@/=
used .	?[d:G=
used by	;aaBB:
used up	YV2Q;I
using	PHDM@a
using your	J?T]KE
ust	K@?<Y]
ust .	DFC@[Z
usted	:TX7FZ
usual	FI[7@_
usual .	J:[6@^
usually	>:@Cac
utama	HJMbM>
utama ⏎	HJMaM@
utc	;]H?DY
utility	^MJF@T
utopia	F_G@EJ
utr	NOQ=MW
utr ⏎	NOQ=MW
utrecht	B[==JY
utrecht ⏎	:_FBMZ
uur	(LE(Ug
uur .	@T?ABY
uw	GYISR<
uw abonnement	?OB]F=
uw nieuwe	MQ9R@V
uw opzegg	@4AaEW
uw reken	Z;^0?:
uw verzeker	BQB9H]
v .	UaX9M9
v :	>@ERBa
v ⏎	DU=DZ?
va	=WJ8B^
vacat	QSDaG;
vacate	D]AaH8
vaccination	>I>9>j
vaccination record	I@JFM_
vaccine	T5C?Ad
vaisselle	@JDBa=
val	8AGTPa
valable	1[3-aK
valable du	;Z>9]K
valable jusqu'au	>L?:ZT
vale	FK>]X@
valentine	U?DH]>
valentine's	J??@d8
valid	"p37g;
valid after	8hB8L7
valid for	3U>?Ua
valid from	<]AWQ@
valid thru	A]GCS;
valid till	KY6JKO
valid to	,MUFHT
valid until	3i56^,
valid up	IaMML=
valid without	BCLKHa
validity	AgEBI=
valle	VA9XF=
valle ⏎	VA9XF=
valley	LO2OXW
vallé	@XTCIQ
vallé ⏎	@XTCIQ
valt	JP>WFO
valu	9BaGRK
valuation	R3N4Ka
value	BOS&ZX
value $	c:@?ET
value of	L<]LW>
value £	O[<DCZ
value ⏎	TH@DHW
van	IO=ZT?
van de	W.NO;Z
van je	J^<UA7
van ons	96R:Ae
van uw	^T7S>3
van will	=XYEW:
van wyk	U?P]H?
van €	ICOcQ"
vanaf	=4XCHa
vancouver	N[FNK@
vanish	?j=;97
vanzelf	5U;Y=Q
varga	:JD?Le
variable	=_GFV?
varifocal	K@ZVB;
varifocal are	K@ZVB;
vasseur	ZEAUD;
vat	t)6/PN
vat %	aGF>GV
vat .	AGKaY9
vat at	FMKCMa
vat £	nC89C7
vat ⏎	^3P>UH
vault	<_ZILC
vaut	V@IA]?
veel	<WXXE3
veg	S68ZNO
veh	[WILD>
vehicl	@b9.9Z
vehicl ⏎	JVB:DW
vehicle	Oj/P?;
vehicle :	aM<HCN
vehicle no	FaLGNC
vehicle tax	POE]K<
vehicle ⏎	;WLSFR
vence	_Y@5@6
vence el	cKC8D;
vencimiento	Xa7M@;
vendor	FD]AV?
vendredi	R?CC=_
venir	Y6B9@b
vente	UL@>XP
venue	BGI@Ib
ver	BaHAHI
verbrauch	^=T9D7
vereinsheim	a>S?9=
verfahren	ED<bG?
verfällt	7h36K5
verhoeven	PD[@DB
verification	A@>AKi
verification of	CECJNb
verify	?V?E]R
verlengd	@_DWE6
verlengen	9i?5DD
verliert	EcG@L=
verliert am	EcG@L=
verlängern	7aC?GT
verlängert	+^1J8Y
verlängert sich	9l=1AB
verlängerung	>jB=E5
verlängerung bitte	BbHJH=
vermieter	JYR?HL
verrechnen	4CdGJU
vers	R8RQ;N
vers le	K:TS>T
versement	I8cM<5
versicherung ag	PYN2GN
versicherungsnummer	U=]8D<
version	7W=;;c
versé	B6k+9J
versé le	I=k4@.
vertrag	'a,a;H
vertrag zum	>a>SI9
vervaldatum	=<<dEW
verwarnung mit	iFBCI3
verwarnungsgeld	Z84a<A
verwarnungsgeld ⏎	fHEEJ6
verwerkt	=9WWGY
very	QOTRF@
very good	>aAZCC
very latest	cICGDB
very patient	Q<TJKa
very sorry	8_STDH
verzeker	BQB9H]
verzekeringen	:f<=A<
vessel	FS?XAP
vet	>WFA?[
veterinary	LR2i@*
veterinary clinic	DGFbL?
vets	RN2U;R
veuillez	TH[:DK
vi	AI=PF_
via	^?Ia4-
viajar	@eC?G<
vic	aGNKPC
vicarage	S?CGD]
victoria	KWB>]A
video	<<B?Y_
viel	>>]XGL
viel entrichtet	AJbGKI
viele	<aGIEG
vielen	N<>aET
vielen dank	REC]G>
vier	AN;=cC
viern	bJAD@=
viern de	bJAD@=
view	W;1O^K
vigor	4ZBbB4
vijay	;WAR^:
village	O7??Ld
vin	*^>07g
vin :	8bG;HQ
violation	YO@[E5
violation .	aNNGNF
violation ⏎	cGF=IB
virement	.2qH3;
visa	1TIh7O
visa $	1EZL@a
visa card	;aDULG
visa has	RYV>J;
visa ⏎	VO8b?2
visit	?i9W6M
visit $	WHEZG?
visit .	6QCVFZ
visit :	TA?WLR
visit jan	WFAXI=
visit of	UDVJJ<
visit on	KBAdE:
visit pass	IACDLb
visit the	IcJKL=
visit ⏎	EdS=5:
visita	Q8@V?T
visitor	Ib@19N
visser	;XGMLW
vito	RA>^CC
vk	GBHbK@
vk surybk	GBHbK@
vo	SB[<F@
voaz	aCC:CS
vodalink	RbEAE>
voice	WCEZJ=
void	+aHX_(
void after	/fP6P3
void if	<;B=dN
void ⏎	=GDeKC
vol	C?>S_D
volgende	76J6Pa
volkskasse	9YU?FV
vollständig	;>?^HY
volunteer	FBAD=g
volunteer ⏎	@AGJ@d
vom	>:G]VX
vom .	B7HX]S
vom bis	9T,BaU
vom ⏎	N1Ka.U
von	N/QVOL
von bis	Q<Q@QT
von eur	R8a/?O
von euro	a6GJW-
von ihrem	f=1VB8
von selbst	8K96Wa
von €	J"ZaR"
von ⏎	6PXBJ[
voor	KKH:ZP
voor de	LW:U@M
voor het	b9;TC8
voor uw	]BT<CA
vor .	NN=VBS
vor ablauf	?UADHZ
voraussichtlich	/Ra4=W
voraussichtlich am	;C^?FW
vorauszahlungen	Y2VI93
vorauszahlungen €	X9QO?9
vorbei	8QYEIW
vorgemerkt	<SFHHX
vorher	YJV;=G
vorliegt	MYCVI=
vos	KLa9.Q
vote	P5:W7_
vote by	@CHJJa
vote on	UEA[<?
voted	@=ZV?S
votre	1XZLUF
votre abonnement	9cAS<5
votre carte	:iY4;+
votre charge	]a=5F8
votre chèque	TESSA;
votre coli	;<>=aS
votre compte	J6EY;^
votre contrat	TW3O>L
votre demande	=:AcEV
votre facture	TEQSG<
votre fils	EXa@I:
votre lave	@JDBa=
votre règlement	[D?VG@
voucher	.qXBJ*
voucher .	YBC8UV
voucher a	:D^WGD
voucher for	<TbOB;
voucher no	:a>A7W
voucher £	6b>_A;
voucher ⏎	Q]T5;D
vous	@aVGIH
vous appartient	W[HJJ<
vous avez	GK<_<P
vous disposez	aIGEIF
vous n'avez	J14c?V
vous ne	9fBUE3
vous pouvez	[GD?ET
vous sera	VEUB[9
vous seront	=@_?DT
voyage	QQ?A:[
vroom	aMB<IL
vroom anneli	WKXQH5
vroom ⏎	aR0)1Z
vu	>?[>A^
válida	@?@AcB
vóór	>f65PN
vóór december	3f3U3U
vóór februari	8597fW
vóór maart	cHD;KG
w	aEEERI
w .	VYM?BE
w ⏎	Z?NLHN
wage	,7s@.[
wage on	EAm8@1
wage ⏎	=FbIGJ
waggington	_8F>UN
wait	RWS4PH
wait .	<NIYVJ
wait at	<@>D@g
wait for	NN_.4O
wait list	ca;.:@
wait until	XEVFR?
waiv	L4Na9C
waiv .	WFBVH@
wake	NPAaD@
wale	;aH?[G
walk	3MKfX?
walk holiday	JFZWL@
walk in	9:?aXK
walk ⏎	?ODaGR
wall	LW7aQ:
wall .	T;<^A;
wallet	O:SOaC
walt	D??aAV
wangenfeld	OMF?IX
wangenfeld ⏎	OMF?IX
want	a]"DQA
want a	JIAA9d
want by	jG;@=<
want it	cZ=8?4
want its	fBF@K=
want paying	aJDJBG
want the	ZH:AVS
want to	2W4_a;
war	?3Md:S
ward	)MXJ3b
ward ⏎	;R77=g
warden	MfD?C?
warehouse	=Cc'bC
warehouse jan	:B]?B[
warehouse on	BGcBBE
warmly	UBD>WU
warmly ⏎	UBD>WU
warmth	CHaEKB
warrant	aX8FP7
warranty	@k@;8L
was	=9au8C
was $	F5=Pd<
was .	V@FAIa
was a	[<MV4B
was approv	7Mh9DC
was cancell	KBb/GX
was due	>,Ht?4
was for	Z]DBA>
was grant	QeS8A2
was issu	VW6?DP
was not	VaJJM>
was on	@?SFIa
was paid	bW.K<M
was payable	MD;YM[
was receiv	=Ga[HB
was taken	FV=Sa5
was to	;AFgKI
was too	[CU:J7
was within	9H_UMI
was work	YFLRF>
was £	P/UBFZ
was ⏎	@EEaEN
wash	4N3ILc
wash machine	7]DS?O
washington	9]L@Na
wasn't	qK@;B6
wasser	W8N97W
waste	IK0d;M
waste co	Z@CWKA
water	j"6T2V
water .	gAJ?D;
water kl	aMJBNC
water refuse	EEGbLB
water scheme	ZDAXE@
water £	TP<]B;
waterproof	aJMHND
waterschap	EBVXB=
wattle	T6;<De
wattle creek	L@GEKa
wave	GaIJO<
way	]M^@A7
way .	B^Ga6<
way and	7Bf?CL
way ⏎	G7Y:SW
wayne	cKMHHA
ways	hT=CAB
ways to	cHGJKC
we accept	@?MbGE
we agre	lT24D5
we all	IbDFJ>
we are	LYQ"KV
we ask	tD25H,
we bill	SIEaJ@
we can	a4=/YT
we can't	>|8,.B
we cannot	VRN6[4
we charge	aQJ@HB
we check	@WECFa
we collect	D@a<Y?
we confirm	2:7pFA
we could	@LJMbI
we couldn't	aU?7E>
we count	aV@HB;
we cut	JBV[?@
we deliver	[H@FWC
we do	Ga6K:S
we don't	Bu539:
we gave	=hGII:
we get	^;>^F7
we give	aQFBFA
we got	,UdY@=
we had	WF9]G>
we have	N-JnIG
we haven't	a^6/a,
we hear	5XWEa5
we hereby	?8IDLk
we hold	NKW.>X
we hope	=PRQ=Y
we inspect	:SGGM[
we keep	_VGBD<
we know	GM?=Va
we last	@UDCFZ
we like	_=EDBT
we look	aCG7CV
we may	U]=;[4
we miss	Q<=>[Z
we must	lFN4?0
we need	iH<"GU
we never	]HO39V
we no	OT@SFL
we notic	YRMHM@
we open	aOAF@N
we owe	0Hn4FI
we paid	dB4BHR
we pay	8>m79C
we receiv	;5GcGU
we said	QNYOE:
we say	aGDFJC
we sent	VJ@BKa
we shall	aUOS?,
we should	[O<@Y?
we start	E[[U73
we still	DB>7Hj
we take	g686A_
we tried	fV?<K7
we will	K?UQJQ
we wish	]5U=;U
we won't	DR'i7@
we would	B[<ATY
we write	:_>FAU
we wrote	[QBTC>
we ⏎	^K?NLK
we'd	aU8MMC
we'd be	a:=>Z7
we'd hate	Mj>7<5
we'd like	GF9?Ne
we'd love	S=[GQ8
we'd need	^A;>;T
we'd rather	VOEEa;
we'll	E'TQQc
we'll add	Y>@I^=
we'll be	4>;Z>b
we'll charge	P@1g;I
we'll collect	PX9U?I
we'll give	E1?TeK
we'll have	a8O4;X
we'll keep	e71a?1
we'll knock	MECIa?
we'll look	RDN@GX
we'll pay	"Pr2OJ
we'll post	F<?_=Y
we'll put	VZPBC;
we'll renew	>RCOHY
we'll send	J3OJVZ
we'll set	L9??Hf
we'll stop	CM=[a6
we'll take	G[-aL@
we'll try	U9PX<K
we're	G5TN@a
we're chang	85>?<o
we're clos	AWZZ@5
we're in	?A=E_X
we're sorry	GKcUD-
we're work	@CEKbL
we've	EGDkNB
we've been	Vj;9;3
we've cancell	@9=bHS
we've given	TH?@_:
we've got	V4QY@K
we've had	IBT<PX
we've heard	XUC@V>
we've look	5Hb<YI
we've not	^_EGG6
we've put	<Z4SWL
we've stopp	Q[C1Fa
we've told	=D@eI@
wear	T:4F1f
wear short	ACJJFa
weather	OL6^<M
weather permitt	DG?bDC
webb	U]B@JJ
website	He@48X
website .	XOF8AX
website and	EbIFGG
wed	L3,W:j
wed feb	S<@;>a
wedd	YQP6P8
wednesday	D7>(Kt
wednesday february	8AIKGg
wednesday january	R9>DP_
weds	XAR8>X
wee	9GCUbH
week	RaMFJ8
week .	1LbXEI
week :	O>XFXK
week ahead	XH9W;N
week and	@h4O?I
week at	VXOIQ2
week before	d;3U5B
week for	W9>Ec;
week from	U]MLA8
week in	B@DJ[X
week left	AeGCE@
week only	B@GIaC
week so	GQX;CV
week start	L<MA=a
week to	MV;ZS:
week £	NF>]G:
week ⏎	D7cN@E
week's	fEAFCB
weekday	;>=WU[
weekend	J;)GfN
weekend .	V<;WMK
weekly	BCg<?O
weer	C_HPL@
weg	T]BHJ?
wegen	;SKQMT
wegen der	MYXCD5
weigh	;?]K<a
weiter	/]EO9V
weitere	;_IVG9
weken	6aA?@U
welcome	?FKVVQ
welcome to	<@]QIV
weld	^QY=D3
weld llc	aRPBH6
well	<5aRSR
well .	H;]F=X
well done	<>gT9D
well soon	O?E_I<
welli	S<==9b
wendy	>[CVBO
wenn	a]6,F:
wenn sie	9gA@JE
went	A4G^0a
went out	A=VaHM
went through	@Y@aD=
went to	;7;NAj
wer	b27:>Z
werden	M2ERGa
werden .	NH=YTH
were	]7Qa+H
were out	]HODF<
were so	=CW^J<
were ⏎	F@HaME
werkstatt	HWJ6<V
wes	F>@JAc
west	S<MFB^
west ⏎	O>SOFV
western	Q-KEaT
western bank	=DWPJV
wet	LS@T<O
weten	77;A>k
wharf	LK>X[<
wharfside	>DGaL[
wharfside build	>DGaL[
what	IJM[/W
what a	@F]HFQ
what happen	YPE@KQ
what it	>=BfJD
what we	YA7MHV
what you	QL@E9b
what you'd	?LYEWO
what you'll	:TbHHA
what's	UU1CLT
whatever	A^4M9T
whatever is	=aGCHP
whatever you	=VHGJX
whatsapp	ACCEbA
wheel	cL@:Q;
wheeler	OPB]F;
wheeler loan	O@EaH?
when	[D@+YW
when :	Q?SAE[
when i	o96=E8
when it	>W7:UZ
when it's	<>FN^X
when the	VU,>QR
when we	kN:>?6
when you	_92%a^
when your	XS?@KT
whenever	3=Q0_a
whenever you	9@79c[
where	@MMGJ_
where the	N[>GHP
where they	;QA@E]
where to	I[[HI:
whereof the	GDNNOa
whether	;HNABh
which	jQCL=6
which a	aJCFNE
which by	>[ZHI>
which includ	CNa?NE
which is	[=<Y?N
which leav	bOCGG<
which make	aCHIIC
which mean	aY3E?I
which the	]T@BGE
which we	KP@aJK
which will	@>QEI^
which would	=IE^JR
which you	@JCQ^N
which you'll	=Ge@J>
whichever	?NFGaN
while	Dm,:^2
while it's	BbJJFA
while the	SVFA?S
while we	P@F:Ec
while you	Dc:<]1
whisker	?dHCT:
whit	D8EG[_
whitby	PU8PDS
whitby ⏎	UU;TGC
whitcombe	dOD?IC
white	B_4P-a
whitlock	CQ7YFV
whitlock ⏎	<OEaKH
whitsun	PGUUM>
whitsun week	PGUUM>
who	NBK<]Y
who has	Q>JEA_
who hasn't	UWIGH@
who haven't	_DATI?
whoever	<[GFGW
whole	DC^YR<
whole life	L9GHKb
whole of	GaFVL8
whole sum	dL?EHD
whole £	]AZ>K@
whom	55Z@Fc
whom it	><]FLV
whose	uC81;3
why	V<>>ZU
wi	aQBGJJ
widerspruch	_<N=B>
widerspruch ist	[>Q?EA
widow	A<EI_Q
wie	C;P[XJ
wie gewohnt	@AWaI?
wie immer	X>UV@7
wieder	FGV<;a
wife	EG>]NR
wife ⏎	:@I[@_
wij	P.L[PK
will	=Jk]0L
will .	_RA=IG
will accept	bHFCJF
will adjust	>?BRDb
will be	>F^]:V
will bring	L6f5=J
will call	I5OB>e
will collect	a=/TGF
will come	+NWUMQ
will deliver	F?aaIA
will drop	V=VZGA
will end	AUHZN@
will expire	9B>C?h
will follow	7@7jBM
will get	>EgDF=
will give	U_IDC>
will hand	:Dg?C<
will have	KTY35Q
will keep	^V;RK>
will leave	LQ5WGQ
will need	AeHFJB
will never	=IcGNE
will no	Rh@8?@
will not	XV7X:B
will pay	:Ma^9F
will reach	82hVCK
will receive	DC>GMh
will renew	D6@aEa
will ring	S?AGD_
will see	BZ^CE<
will send	/=fOFS
will show	<<dXD6
will start	@<^]K;
will still	CaD?FM
will stop	1j6R>>
will terminate	FaKMNA
will then	QV<XI=
will therefore	?aDTI?
will transfer	:?aEZ@
will you	V9OJB]
will ⏎	HAa?HK
willen	7;A:Bj
willow	9b=QRA
wilma	?[GDCT
wilt	Ba9;;S
wilt u	?a:<<T
win	?;[Ma4
wind	IZN7VD
wind up	C^CEU<
window	^7"aNB
window .	aFFJT?
window done	SE;a@>
windscreen	FgI6E>
wine	0ON;i3
wing	9PS:ZR
winifr	JX_=C:
winn	RE8Aa>
winner	05WNcK
winston	9Z;[@N
winter	C<GKiK
winter berth	N@AaGC
winter sport	AXLJW=
wiped	/_/]FN
wiped on	;_:3KZ
wir	UIFK1[
wir am	DMa5?L
wir bestätigen	5T8e?7
wir bitten	p2)R@4
wir den	@a9_A7
wir ihnen	)Na3VW
wir überweisen	,Bn7FB
wird	5B^K=^
wird am	3R9b:]
wird bis	8FaEAZ
wird der	TQ@@CT
wird ihnen	:Bf<EA
wird nicht	:Y<VFQ
wird wie	P;V>DX
wireles	VO?NSB
wirksam	T?UFLA
wirrabeen st	LVGXG?
wish	KPNS3U
wish to	Oc@MAD
wish you	_3778a
wish ⏎	6RDPK]
wit	4WT1BX
wit ⏎	4WT1BX
with $	h;D>CA
with a	JPLCf:
with all	Y]F?KC
with an	RaMKL>
with any	C<HFaG
with best	:<^SJS
with by	BBaDOH
with children	BOD=H^
with code	CGEFb=
with days	J<KHHa
with dr	C:S8Ee
with effect	4OUTCV
with her	_@DFFS
with him	PC?B[O
with it	Wq-19)
with kind	ZE=[J?
with me	gF7<=J
with no	CbS<U8
with one	@>CJZZ
with other	E?IHcB
with our	:KUBc@
with payment	d?>S<;
with photo	ZUa?I8
with receipt	IIH_J?
with thank	8?,w8)
with the	IMSG:_
with their	?FJJFb
with this	C;3WcF
with us	[aD0JF
with you	9QaPKJ
with your	A@dGaL
with £	H@_LJF
withdraw	FT3IXW
withdrawal	:@N;Pj
withdrawal deposit	AMGDMa
withdrawal ending	AKEKNa
withdrawal ⏎	:@;VHa
withdrawn	2,IzO"
withdrawn .	=?;mF9
withdrawn and	=GDbIE
withdrawn on	WA9YD>
withdrawn ⏎	9IBeEA
withheld	QDK9G]
withhold	:GKALf
withhold tax	=FREN^
within	?9aFHa
within a	=PCUEa
within days	WMFJ.X
within hour	EEe>LD
within ten	@LaDLE
within the	>KXJa?
within three	CY[SJ<
within two	<8OX?a
without	ir4";6
without a	Dk7A?D
without any	I?bAHT
without further	m@B9J;
without insurance	>cFDKC
without it	Ap658F
without one	=jIDC7
witnes	>EIJJe
witness	@ZIHJW
wks	cH>EDC
wn	MZNUN?
wo	BCJDKc
wochen	RY-KZ7
wohnung	SVW+6L
wohnung .	L?BIC_
wold	@aLKMO
won	(4m7_/
won !	9HfCC>
won't	;V:l4M
won't be	FH5qB>
won't go	NKF^K=
won't open	>dHCEL
won't take	:F?aDV
won't work	?[DGEW
woo	XaKKH=
wood	XMA:?W
wooden	V@=<UV
woohoo	PAXV>;
word	R6S9;b
wordt	Ta?#.S
wordt niet	CaD>DM
wordt op	Z3R=>U
work	5VcEGT
work $	RK>WKG
work .	+SPV._
work :	@EWEJ^
work after	AXJXG<
work day	TS^9H?
work days	G?eC<N
work for	aFEGLI
work from	@DCEZ[
work hour	AT@YCU
work in	8LRFaM
work is	]W9BKQ
work on	>Ma?PQ
work out	Z6XG?C
work permit	FgLML8
work with	9W:SFT
work ⏎	GaPTP4
worker	1XQXRB
worker :	?[W;DK
worker branch	:@<aFZ
worker ⏎	BKV]@7
workshop	IS>X:V
worldwide	=UKHWN
worri	@aHDRH
worry	B97PPf
worth	:ZY/g)
worth $	?ZDGZ>
worth a	FYEFW<
worth £	2W]Da4
would	dW9BEE
would be	cY453I
would go	ChEE==
would have	547fDY
would suit	eFCBJA
would you	_LT>@8
wp	I]NWO@
wrap	OQ>PMP
wrap up	=UE=TW
wren	;UZSHN
wrist	N[U;BF
wrist .	?UYBDN
writ	-aMF3a
writ by	4bBCCW
writ of	:OaKGK
writ to	NX<EHS
write	NJLB;a
write again	F<IILg
write to	N]F;9T
written	M]>aD<
written notice	8ZLKLX
written off	KDCdK5
written on	aWCBI>
wrong	GAaXQ;
wrote	RE?aC=
ws	>6DTBf
wt	CaLNMA
wurde	>"LdRS
wurde am	A3MZA]
wurden	S<[>DA
www	DEHLJe
wyk	U?P]H?
wäre	V8@bK<
x	ZIFL>S
x $	m@:9C:
x cm	=CFFY[
x l	>EKKLb
x £	e7WA6;
x €	eGF@GD
ximena	a=:4Ea
xmas	VE9ZBB
xo	aILDJL
xp	GaKWI;
xx	R4WX0R
xxx	Q9WBF[
xxx xx	@CWHK[
xxxx	UR;ZH:
xxxxxx	JNFaKD
y	A>OODg
y .	=CZFJV
y el	LMS8>W
y la	_777?a
y ⏎	ECK>Kj
y'all	XB[H==
ya	PG+]3T
ya está	W=:YI:
yann	b>E9GY
yard	XFCU,O
yd	lEB9;8
yd kvp	aTIAG>
year	<t69<_
year !	[PGH;M
year $	?cDFFC
year .	*gHNGR
year ago	EdIJBD
year and	LlG'DG
year are	>^JCBV
year as	?aJHJC
year at	;aFF[8
year end	Z>VEH8
year ending	<=53Bo
year ends	<CE=Cc
year fixed	?gCLKB
year for	GALFLa
year form	YLUIO?
year guarantee	DeFCB<
year have	EaHHE@
year in	a[AAC=
year is	TTCE@T
year of	GRJZ7L
year old	:YTCRG
year or	I[]NM7
year protection	?QHF[<
year so	>gFGH;
year thank	PEECCa
year the	aHKDGA
year to	,TL08j
year we	;bCSGF
year which	GcLMK;
year with	;8=e;Y
year £	RI=^E6
year ⏎	OR8HSR
year's	V_+7'T
year's day	OaFJJ?
year's price	W[FD>;
yearly	MMTG4V
yellow	SU5B;Z
yes	@Q8-gK
yes by	A>FJ]S
yes ⏎	?XGFHS
yet	U[2?QF
yet .	I^E>BN
yildiz	MBQZH?
yo	jK<C;F
yoga	@ZDBa:
york	^CE7H]
york ny	dXMHO8
you	6Qf^JA
you $	65pO9D
you .	ESZNM@
you :	/Mj4<U
you ?	SVQ.V3
you about	<GFUL]
you accept	7;aDaO
you all	<CaK?[
you already	IV?QET
you another	DeFEE<
you are	81VNMg
you as	HVM9a>
you ask	=DUCQ]
you asked	XAPD:[
you at	C;c,JY
you back	MEaBV:
you before	OIaVJ9
you believe	CaLKIC
you book	,I<PhF
you both	e@@FBN
you bought	-aHV4T
you by	13w4KR
you call	H?DC_F
you can	@VCR-b
you can't	.[23^S
you choose	BaEFX>
you chose	_>Z5=7
you could	AT7D[K
you cr	ZO>;NU
you did	JBCa@T
you didn't	]DRCJ@
you disagree	M9O>@_
you do	XFIP2U
you don't	.Iah:L
you down	OV>T;J
you drop	gAGFF9
you drove	XPFRE@
you earn	Y<S8FU
you fancy	8RUCAa
you fetch	SCA?GX
you fly	IS7V5Y
you for	C@Xg0L
you from	KO@]=9
you gave	LQ]13P
you get	P,h2;N
you go	?UNV=M
you got	?R@S>a
you had	G=@KQa
you haven't	Mf823O
you hold	?JTa?J
you if	KaHKLG
you in	BF&ZaX
you join	@DGFU[
you keep	UYLJJ?
you know	R[Q/GK
you last	=@_EIT
you leave	OADAIa
you left	[7X?BC
you let	dJLFB7
you like	OE.,]Y
you may	&iETIO
you miss	f@K6Q>
you moved	@j^6@+
you mr	CF<hI8
you must	Nm@.V9
you need	Ca<[7L
you needn't	"+]_;b
you no	=fEQG9
you now	=<8gCQ
you of	G<[OKV
you on	3Dx42T
you only	cPGGJ?
you order	HG49dO
you out	NTa@L?
you overpaid	:I]YJB
you owe	r."aI0
you owed	XL>aK=
you paid	%=bq<B
you pay	ERDa1Q
you paying	BAMNaG
you pick	f<LA?A
you please	aHGaL7
you purchas	DbIECB
you r	IFbNI:
you return	NaBU@=
you ring	YE=D_1
you said	jI3L3.
you say	5WR=[I
you see	aRG=HA
you send	Y]D:CA
you settl	:FX_IF
you should	VDQ/VH
you sign	XT(J]7
you so	cI=GEA
you sort	bEIDJF
you spend	C@GGbA
you start	8WfKC5
you still	Vk63:=
you tell	*Z]8@X
you that	GSV9TO
you the	>>i2KO
you then	@?_A[?
you think	CKK69e
you this	QSK?[F
you through	.aV8_,
you to	[T-W:L
you took	BhG<:P
you transfer	jG:CCD
you turn	CB@_<T
you two	[_@D<3
you until	^WU670
you up	Ta@;R1
you use	X]GCC?
you used	a6c.D4
you very	aC@ZA7
you wait	4_a9[3
you want	SY39LQ
you were	m;8]54
you when	1@XA:f
you will	9]]E7K
you wish	CZA^G8
you with	PVC?JU
you won't	B@PeLJ
you would	BfY=H:
you write	C^XGI=
you £	=Bz99)
you'd	IfH8DQ
you'd be	8a?@OU
you'd have	:hTBG6
you'd like	?^5PIS
you'd paid	RJ^8LE
you'd pay	@VDHXG
you'd rather	VEN96Y
you'll	"js9"N
you'll be	5af&1G
you'll find	?DUFF^
you'll get	CIm.4E
you'll have	,B_:>e
you'll need	Ti;;F:
you'll receive	BTaKF;
you'll see	:BgSF3
you're	EPX],I
you're a	KZJI<W
you're all	80XX@W
you're away	P>AEEb
you're cover	>[FZGD
you're entitl	BaU:E<
you're in	ECcMD?
you're leav	ADPaL>
you're not	a9AU>R
you're on	hM4K6/
you're out	_>=]F9
you're pre	CDGCc?
you're still	?aTJGM
you've	FbLX0D
you've already	LI?8Ic
you've been	NTG1MT
you've chosen	X:=:Hc
you've given	NIH]G@
you've got	bJG9;K
you've had	]f6414
you've left	=XC]GA
you've paid	R-VHA_
you've still	@YIHAV
your	9^aV@D
your $	M7hJ?.
your .	L)iTR"
your aadhaar	J@LKM_
your acces	]Z@HI>
your account	<9nV=L
your addres	;_TBCP
your agent	AZaGF?
your agreement	3e?^E4
your annual	XM0VBT
your application	YQL<?Q
your appointment	<;9;Hl
your area	<N;If:
your autopay	2I8QCc
your award	EXZ<I@
your badge	@cX@A1
your balance	-aWZ;<
your bank	C:vY:"
your bill	UM*fJ'
your birthday	BJ>>dJ
your boiler	4T69;f
your bond	S?aCA>
your book	P8=ZAT
your borrow	SF?]H:
your breakdown	8hEGH:
your building	DSK[P=
your busines	TDB6[U
your card	Z<ab)3
your case	Q4bCCN
your certificate	EdJQF5
your check	c:OFCJ
your cheque	c<5FT7
your child's	QCX@@R
your claim	14u0Q?
your clean	<CAOFc
your code	Aa=<XF
your college	:Le:C<
your company	aC;;DZ
your complaint	@J_MMG
your consideration	BFJIBa
your contact	9aEAYD
your contract	4c<^E;
your contribution	?ISHL^
your cover	HPQF<U
your coverage	Y^HLM7
your credit	C21a@c
your current	_IQ,=S
your date	A<GJ[a
your day	F]>48V
your delivery	KMaFM;
your deposit	[DWR6-
your detail	;fPCI?
your direct	H<<aFP
your discount	XaF@=A
your doctor	@TG@IZ
your document	]QDDE>
your domain	IFM>M_
your door	L5_M]/
your doorway	>G^?FP
your driv	FgKII=
your e	:W@SIX
your electricity	ZBT9JG
your employer	.@Ha@]
your employment	C]<AGX
your energy	DcHD@O
your entitlement	W[AIF=
your estimat	UX=FLM
your faithfully	J<CVL]
your family	WM9XR7
your father	]<?UKN
your favour	>X_GI>
your feet	GF_OD:
your file	E@;NFe
your final	W8LWFL
your first	<=B0nV
your fixed	1W=W?S
your flight	ZMR<=H
your for	?FTEI_
your form	;COXK[
your fourth	[W@HKD
your free	Ke3-3T
your freeze	WJEY=?
your gas	[G=Z@G
your gb	QK=:Fa
your gift	MK=WCV
your glass	VFB@E^
your half	mQ4:89
your hand	Q>]JHC
your health	E<=X=c
your holiday	9@b@HW
your home	PU6P[@
your hour	<aXDM<
your hous	SWTAL>
your house	X?VIBN
your household	>GAH>d
your id	<bBA@V
your income	WE@FK[
your information	7?<]Ga
your installer	]GN?I<
your installment	X=AaN=
your insurance	RR?9J[
your insurer	TZ9NHG
your interest	HXAaK>
your is	WPZ<A=
your january	ZIOOD@
your job	:<XYFR
your landlord	2>aWCW
your last	RE6SEa
your late	C[=_J?
your lease	5j9WC0
your letter	-I7dCU
your library	=La?FU
your licence	VT7:RS
your life	]>GKJQ
your loan	9J)UWf
your locker	8Y?XU7
your maternity	?<aDHQ
your medical	7I<WK_
your membership	2d.N,X
your mind	_J<NBB
your minimum	HbHPB?
your money	=ZS>=X
your month	+}61-.
your monthly	SCOY:J
your mortgage	GI7h@G
your name	JA+4c[
your neighbour	AFVDa>
your new	l+-b/N
your next	Y#ANaW
your no	]PFEJ?
your nominat	BKcCK=
your note	aRB8ER
your notice	-MUX@W
your number	VF/NQX
your old	-T]*PU
your on	IIaDN7
your one	>U^EHB
your order	J7[L7V
your ordinary	ZAXAD>
your own	HcG0RM
your package	EOFDa>
your parcel	:B;TBb
your passport	CaXR89
your pay	a2RL<M
your payment	V=/iZ1
your paypal	7Y[U<9
your pension	a)^,9R
your permanent	@A_@FS
your personal	:RB@_M
your pet	I=A[GZ
your photo	YRZ>=8
your pin	7aUBEU
your plan	XIMK3N
your pocket	ZY?KFD
your policy	_KM3JO
your present	YD9UVL
your price	8Y>YSG
your profile	9G:^W;
your protection	UKB:Ca
your purse	a?CADV
your railcard	BXG=E]
your rate	AWbFI3
your receipt	8APAZW
your record	>4I[=b
your refund	9Da>LS
your register	QA?aM?
your registration	5Q?KZU
your rego	9KKcGB
your renewal	A<F=Ki
your rent	TO@YD>
your rental	?]VFF;
your request	*)Gc:b
your return	N4c5=O
your right	JdFHJ@
your road	<LCCW[
your roof	CN>DZO
your room	Rd@HC7
your salary	c6P8CD
your saved	VINQJ>
your saving	WAX6S:
your say	B<IH?g
your scan	V?PAIO
your school	;W]CHA
your season	9J:]IW
your seat	bE0PW2
your second	U=RGKT
your service	K=LQYP
your share	XDe8>,
your shed	:Y[>DN
your sim	<U>=a:
your sister	=XaCC<
your slot	cGEGAB
your sofa	[CJ<=V
your son	M?OGK]
your start	@@AZKW
your statement	MIK:Mb
your stay	aKHEK?
your street	0>97q?
your student	8PYEJZ
your subscription	]N1a5:
your switch	7@ZA_N
your tablet	CbGEKD
your tax	K.?O?h
your tb	?eKHI<
your tenancy	/^9UIO
your thing	CdFGH:
your three	JeCA:9
your ticket	9N]R7N
your time	MXN:UD
your to	R:_TQ-
your travel	=aM=T>
your trip	@TGK@a
your two	Bb;a<A
your until	;WG?I^
your upi	ZOSB@>
your varifocal	K@ZVB;
your vehicle	eTEEB7
your visa	I9XWS>
your wage	@?aO3S
your wallet	GJB?]S
your water	WB>;WU
your website	HbMHI=
your week	ZD>?a:
your windscreen	UaDEM:
your work	=NV<EX
your £	%TU[NN
your €	QV?YAD
your ⏎	;CU];V
yourself	DD[>I^
yourself .	K6_5FW
yourselv	O?DXCO
yr	PaRH;E
yrs	=[DGIW
yt	LZNZO>
ytd	<FbRK<
ytd ⏎	CI_KN@
yusuf	Laa<8)
yıldız	aJ8REO
yıldız ⏎	aJ8REO
z	:CPHAg
za	K@J>Ra
zahlbar	Y)MS<'
zahlbar bis	S7'aK3
zahlbar ohne	cG@?BC
zahlbetrag	AD^@HH
zahlen	W?JIU>
zahlen sie	PN;6aM
zahlschein	^?R1D?
zahlung	Q"IfB3
zahlung bis	aKEEAJ
zahlung ist	:BTaHA
zara	TPJ;GX
zaterdag	>9X>[Q
zeit	QJQ@BV
zeitraum	[;GV>=
zeitraum ⏎	_DL9GH
zelle	XA?BY@
zero	eL)KS?
zero .	[:9]L>
ziehen	l>9?B;
ziehen wir	dACCEB
zijn	DTU4?X
zimmer	=WAGD[
zinsen	<CbAHN
zo	;P?7aT
zona	YPA>CQ
zonder	@bE?HH
zone	Ll*O&A
zone c	?N;THa
zone on	JBGaDA
zone ⏎	ZW=U9/
zorgverzekeraar	LW@DHT
zorgverzekeraar de	LW@DHT
zou	a9?EAa
zu	_0GQ]8
zu %	@>ABd<
zu .	GVT1=T
zu berechnen	g>>IK@
zu entrichten	a?5:X>
zu haben	MD?[DO
zu ihren	EBcAD@
zu viel	?A]YGC
zu zahlen	c<3S;9
zum auf	QE[?FB
zum halben	>D@Ad9
zum möglich	W@REGD
zur	9=OER_
zurück	.;FJ2j
zurück .	1KNP>a
zwei	WMG4LO
zwei wochen	aN9>P;
zweite	USA>DR
zweite halbjahr	VTA?EO
£	~"_^X"
£ !	9@>=cS
£ .	~+<9F8
£ :	l<<:E9
£ a	NONN_4
£ altogether	c@J@HH
£ and	d&ZOH:
£ arriv	S=WYI;
£ as	hEA@K<
£ at	I2_<WN
£ back	[@]<9/
£ behind	h<FAF=
£ between	WGXED>
£ by	v"L7OD
£ cash	@IBcF?
£ come	62T_@X
£ cost	WI;RJP
£ december	dI8LC=
£ deposit	b4M.WS
£ due	OA>f8+
£ each	[MZ4E-
£ fitt	H;78bT
£ for	g6fHE%
£ from	e)HAKY
£ goes	<NeJ?I
£ has	m75R>3
£ have	E?9iA<
£ if	J'35lD
£ in	IK]bA"
£ inc	TDEBZ?
£ instead	;RGCV]
£ into	Y9bAB:
£ is	Y5[@EN
£ january	gGL5>6
£ left	aAO=H:
£ make	KCAaIB
£ march	gB=FG=
£ more	aa:DC;
£ must	oH<7C<
£ no	Z?RFIH
£ not	<<a9ZY
£ of	VUT9B=
£ off	34:=r0
£ on	UPK_?#
£ or	YF=Ac0
£ over	GK@WJY
£ paid	B7Sd9?
£ penalty	aGKJLE
£ per	dU27R8
£ please	lLE1GA
£ plus	m?D@?:
£ reach	EKEaLD
£ receiv	8;8YDc
£ should	UC^?F=
£ so	eCF;GF
£ this	aCW8?G
£ to	e?QO/9
£ too	cEJ@C:
£ total	RE;R@X
£ vat	g>ICFC
£ was	@80mMD
£ water	aFJEJ@
£ which	HCU]F?
£ will	C)na@"
£ with	RVM=[7
£ £	i6UP2"
£ ⏎	m.aNB'
ª	Q@AXHK
º	[D75D]
º b	JDF@Kb
à	XP#NAQ
à défaut	bCI@HE
à faire	23Zc>U
à h	W-/L0d
à l'accueil	FaJCG=
à la	bP+&OS
à partir	K@GAWW
à payer	^/)a19
à régler	a62SP.
à son	CgGBE:
à votre	SRYS?*
à vous	GQ]AH=
à échéance	6Z<RCT
à €	aI+E[+
änderung	NG>>A_
è	W.<]>K
échéance	8^+e:F
échéance :	ZYB=G@
échéance le	5[=TCU
énergie	LDVVB?
était	FAW[B@
étranger	FaIHJ=
étude	f?E@F?
étude de	f?E@F?
été	9'Zh5M
één	XZC@IA
être	W==7^:
ó	@ZaAN<
özdemir	KSZ?G>
özdemir ⏎	KSZ?G>
último	MfA6A7
über die	@aA:FW
über einkommensteuer	R?]?A?
über €	>Z@a35
übergabe	B_?9a8
übergeben	>FcBID
übergeben .	>FcBID
überweisen	O%aa2'
überweisen ihnen	;GcDKG
überweisen sie	t//O=2
überweisung	S0eC18
überweisung bis	m@65??
überweisung erfolgt	=BeACC
überwiesen	1DjADC
überwiesen .	:JdGKH
€	z"lQR"
€ !	@?>?e?
€ .	p,e%P"
€ a	Z0GR?X
€ and	h=>HB;
€ avant	^>A:X?
€ bitte	l88@?>
€ by	a9K=W5
€ each	^@WJGA
€ en	:=dP@:
€ for	V:ER]5
€ from	SV3RT8
€ in	F:eGD>
€ incl	WKH[G6
€ is	V?a@C9
€ ist	Y?3]D@
€ jusqu'au	bEGBDC
€ off	L=<@d;
€ par	UB_<C;
€ per	=cM8QC
€ por	cAA>G?
€ pour	]:@V<:
€ pro	Y?=DSM
€ que	H>V]D9
€ si	aDE@EC
€ until	V9@Ga<
€ voor	QASWF?
€ vous	=Bh9C9
€ will	@DaHLH
€ wird	A=h7><
€ wurde	==>aEW
€ zu	W9XAC=
€ à	h==7C=
€ €	o54/7Q
€ ⏎	h7RLH"
₹	b*a@S(
₹ ⏎	L;ZPV8
⏎	>[DFU^
⏎ !	VNYTO@
⏎ $	bK?P8B
⏎ %	M9MRd;
⏎ .	9Q1<2{
⏎ :	G87[;_
⏎ ;	IHCCHa
⏎ a	GUdBCI
⏎ aa	E8ZJIT
⏎ aanslag	YB<TDB
⏎ ab	7AS7ZY
⏎ ablesung	U>X9C@
⏎ abonnement	cX<8D;
⏎ above	D?IKZU
⏎ abrechnung	@>aT>>
⏎ abrechnungszeitraum	YCR@JE
⏎ account	Z5AW;U
⏎ acct	^C>TG7
⏎ acompte	jDD4EA
⏎ activity	[HHWJ?
⏎ actual	IN^@OB
⏎ add	eA?ETA
⏎ additional	UQ?ALW
⏎ addres	EaC7FZ
⏎ adjustment	@ERUKV
⏎ admin	W@RNF@
⏎ admission	RBK@M_
⏎ admit	>aEFBF
⏎ admitt	G;D?Ff
⏎ adult	VTD8AY
⏎ advance	7=c8Ea
⏎ after	LZQ*QL
⏎ age	HAMLNc
⏎ agre	[D^=A4
⏎ agreement	UUIR8H
⏎ airport	<IHaJG
⏎ aktenzeichen	MA<cI=
⏎ al	<4B:Bp
⏎ all	<TSaKL
⏎ alle	H6Z;@a
⏎ already	BCbA[7
⏎ also	f^C@I2
⏎ alter	FDEDJa
⏎ am	8T:?_T
⏎ amende	bEGBDC
⏎ amount	Q:Ho79
⏎ amt	bC?DC9
⏎ an	WSKI4N
⏎ and	X35CLi
⏎ andrea	:aNUOI
⏎ angel	ECMKMa
⏎ anke	E[=26c
⏎ anneli	a665OX
⏎ annual	KN5P5b
⏎ anti	IaONO@
⏎ any	,T?QQ^
⏎ anyone	T<GD:_
⏎ appel	dJD=HB
⏎ applicant	/FZ><h
⏎ apply	Q[H=Z<
⏎ appointment	EFILa?
⏎ april	c/GOCJ
⏎ apt	Z_LFK9
⏎ are	JFLKLa
⏎ arrear	T1aW<,
⏎ arriv	G9bV9A
⏎ arrival	;EG8Jh
⏎ ask	DZ??RQ
⏎ assess	WK>LLR
⏎ assignment	D[VBF@
⏎ at	YJJ7UJ
⏎ attestation	?BZ>D]
⏎ au	K=TS=U
⏎ aucune	;E]ZB:
⏎ ausgestellt	=i<F>:
⏎ auszahlung	*>q8:A
⏎ authoris	<ZFEJX
⏎ auto	QQ;WAH
⏎ automatic	[^NFL<
⏎ autopay	aB6X@8
⏎ average	CZXD=N
⏎ avis	eJ3';R
⏎ avoid	>AJE][
⏎ award	<WAE=Y
⏎ b	Sa?RF@
⏎ back	0SM6<h
⏎ bag	GM[RK@
⏎ baggage	DFICHa
⏎ balanc	eNADKA
⏎ balance	L@:m3E
⏎ bandar	JNNhO<
⏎ bank	V8II?[
⏎ base	a>=DJO
⏎ basic	AVx.A"
⏎ battery	?SHBTW
⏎ be	LP?aDN
⏎ because	CJaa>9
⏎ before	SL]8@L
⏎ beginn	I@K:?e
⏎ bei	^3V28O
⏎ being	@IR[JM
⏎ beitragsnummer	^?8YC7
⏎ beitragsrechnung	aB==DJ
⏎ benefit	6SZRBK
⏎ berth	_YD=@<
⏎ bescheid	M;f6>7
⏎ best	:_S>DO
⏎ beste	[Y-EJH
⏎ betrag	2>:fV<
⏎ betreft	GF@AEa
⏎ betriebskostenabrechnung	WAV>H>
⏎ between	MQQ=?U
⏎ bh	HAJEMd
⏎ bic	>GGGKc
⏎ big	OZFIW7
⏎ bill	bDINBA
⏎ bird	D?ZX@Q
⏎ bis	OD=S^:
⏎ bitte	UE"O)g
⏎ bo	H=IPK]
⏎ boat	J<BWa>
⏎ bond	97XCEa
⏎ bonjour	<VaG0M
⏎ bonne	@AWAXN
⏎ book	GYEOg*
⏎ borrower	O<A[EM
⏎ both	MJ_<CK
⏎ bought	9m215S
⏎ box	U;R1TP
⏎ bpay	aLI@LI
⏎ branch	C6aYRD
⏎ bremen	CJCDGb
⏎ bring	BA?OQZ
⏎ brother	fA?8>N
⏎ bst	MNOaO>
⏎ building	AcDHJA
⏎ busines	LQ?JKZ
⏎ buy	7ST?[P
⏎ buyer	BHMHNa
⏎ by	ILFL1a
⏎ calendar	aJBBJ<
⏎ call	FJ?7aX
⏎ calle	NBD?[R
⏎ camp	VBE[K=
⏎ can	^FX24S
⏎ can't	H5Z>:[
⏎ canada	@C]HJT
⏎ cancel	9WGPY<
⏎ cancell	T=B_E;
⏎ capital	LC5YFV
⏎ car	M]:_<4
⏎ card	Tc/_/1
⏎ cardholder	B^AaJ<
⏎ care	bND<I=
⏎ cargo	hD@<G;
⏎ carry	:T@@]P
⏎ cas	MMObOB
⏎ case	>QEY6_
⏎ cash	4ACkCV
⏎ cashier	?JKkLA
⏎ category	JfMIH;
⏎ ce	eUA:FG
⏎ censu	bCFFKC
⏎ centre	GX@<DS
⏎ certificat	@XBCET
⏎ certificate	%a/EO]
⏎ cgst	NFH?L^
⏎ chambre	JB@YDV
⏎ chang	<Y<[CU
⏎ change	MCFdGN
⏎ charg	EBbK<O
⏎ charge	Z8LV@@
⏎ chargeable	PKH[N=
⏎ chassi	GcLCM>
⏎ check	E3aL;Z
⏎ cheer	;JVUVL
⏎ cheese	CKMY]@
⏎ chequ	XCW:AN
⏎ cheque	V@Y>?G
⏎ cher	aN5P7A
⏎ chera	JNNaOE
⏎ chief	X;FEJ]
⏎ child	U>DDFa
⏎ chiropody	cHGAHD
⏎ chère	;cEU@9
⏎ ciao	JL?a<5
⏎ cif	:LJ@Me
⏎ city	;XFWGI
⏎ civil	HaLINI
⏎ claim	>>g<SL
⏎ claimant	IHa>MR
⏎ clas	5fSGR6
⏎ clear	h@A>H<
⏎ clearview	Z<>RRE
⏎ client	J7L54k
⏎ clos	N5EDPb
⏎ co	I[XME?
⏎ coach	U6:_?H
⏎ code	:5:SgK
⏎ cognome	>TY@JL
⏎ col	_VDGE:
⏎ cold	VVNVM>
⏎ collect	QDM[87
⏎ college	EBKKJc
⏎ come	@GEdU=
⏎ commission	8Te@=B
⏎ complet	DdKG@:
⏎ concert	aEACAN
⏎ condition	CaEKKL
⏎ conference	=CQUHV
⏎ confirmation	:=D:Ak
⏎ congratulation	E>WZ:T
⏎ consideration	?:FGKg
⏎ consommation	gD>:GC
⏎ consumer	hH>9HG
⏎ contact	>O@]HY
⏎ content	6aRCGU
⏎ continu	GVKYY?
⏎ contract	N_X1:F
⏎ contrat	?a=RDI
⏎ contribution	aG5<;V
⏎ copy	5L>PGf
⏎ cost	VYJW9:
⏎ could	dU8:J5
⏎ council	C<;_EZ
⏎ coupon	9.@Fm5
⏎ course	@W7Y?T
⏎ cover	QU9W9M
⏎ coverage	ShEFK3
⏎ credit	.3of=9
⏎ cross	MEC_G=
⏎ crown	VF?TLB
⏎ customer	P1RA:c
⏎ cut	9?>Wa;
⏎ d	AaI:=W
⏎ da	cJ5OA5
⏎ dagteken	X=NS?;
⏎ daily	gIC=J?
⏎ danach	bV9B:=
⏎ das	;Bd[8C
⏎ data	TT<:HR
⏎ date	6IJP>p
⏎ dated	G:9=Hj
⏎ datum	QUDI=R
⏎ day	BDEO?b
⏎ days	OdI@H=
⏎ dd	FbILKG
⏎ de	MT7Q*Z
⏎ deal	EAHDb?
⏎ death	?EXII[
⏎ debit	h>28BV
⏎ debtor	J?AbH?
⏎ dec	P1KR&a
⏎ december	Z=a@D>
⏎ decision	6EJTBd
⏎ declan	Y_<:9F
⏎ declaration	JaNNO@
⏎ deductible	8bX?EK
⏎ default	fHA:F?
⏎ defendant	ZD8ZFG
⏎ dein	O8RZB?
⏎ del	W=V=V9
⏎ delinquent	fE;A=E
⏎ deliver	X<6]N8
⏎ delivery	a?LJ:T
⏎ demand	?AKPN_
⏎ den	WUO6DJ
⏎ department	S]QJM>
⏎ departure	BCGCJb
⏎ deposit	^>QIBH
⏎ der	[3PP(S
⏎ development	aCHKEF
⏎ device	XDa?CF
⏎ dhr	R?UCER
⏎ did	MC[<OQ
⏎ didn't	<?^==[
⏎ dies	9TBSYO
⏎ diese	3B[ZEH
⏎ diesel	aJ<TI=
⏎ dinner	6cM;:O
⏎ direct	G8Yc?;
⏎ director	?IEIJa
⏎ disconnection	aLJ?ND
⏎ discount	bKCGRD
⏎ dividend	>?aBJT
⏎ dl	JeMQJ7
⏎ do	<JL^NQ
⏎ dob	@aGCFL
⏎ doctor	WQD@KP
⏎ document	;WDDJ[
⏎ doe	L^NMN@
⏎ dogs	TG<XX?
⏎ domain	LGN>K^
⏎ don't	WPU2FL
⏎ door	4:@FbY
⏎ dossier	TBFYD@
⏎ double	K9AFYW
⏎ dr	WOS-AQ
⏎ draft	aBS=@;
⏎ driv	AdKFJ>
⏎ drive	?<]>Aa
⏎ driver	VONN4I
⏎ drop	QJ3V>W
⏎ due	_&LX*@
⏎ dues	EB<dC=
⏎ during	^DNIN=
⏎ duty	ZVGO@5
⏎ e	L:CLY[
⏎ ea	EaGJIG
⏎ each	3IaPEV
⏎ early	8A>AfK
⏎ earn	AbTSA8
⏎ earning	/?l>DL
⏎ ee	FMLaLJ
⏎ effective	6eCO?F
⏎ eft	VA[LE8
⏎ eight	X=BEMR
⏎ ein	Sa=FF=
⏎ einlösbar	6f38I<
⏎ el	TKSH7L
⏎ electoral	CED?Jc
⏎ electricity	VQT+AV
⏎ elle	PR@WDA
⏎ emergency	hR<5?G
⏎ emil	bEGGHB
⏎ employee	78m9?S
⏎ employer	/NFN@g
⏎ employment	;QZFIU
⏎ en	T/3;VY
⏎ enclos	?DXIIX
⏎ end	QL99<a
⏎ ending	8W@=Hd
⏎ ends	7Q?<f3
⏎ energy	_=O2IV
⏎ engine	aaECI:
⏎ engineer	EZ=NGP
⏎ english	B=FFJd
⏎ enjoy	6PVT>T
⏎ enroll	cPM@NC
⏎ enrolment	aBCFCN
⏎ enter	8a>WTA
⏎ entitlement	:UCEAY
⏎ entity	aBFMNA
⏎ entri	YP@DBN
⏎ er	]:-Q<V
⏎ es	N3@><h
⏎ estate	Z>a9BD
⏎ estimada	UWFS7;
⏎ estimado	8UYMVB
⏎ estimat	LMZ@CO
⏎ estimate	aM@ILH
⏎ eur	c@O<E=
⏎ ex	@LVPNT
⏎ exam	_=?H9Q
⏎ exchange	@SCUa;
⏎ exclud	JJE@_T
⏎ exigible	aJF@IF
⏎ exp	3a98Z9
⏎ expect	27i;=W
⏎ expir	Df3/Y%
⏎ expiration	HgMMM7
⏎ expiry	Am@2=;
⏎ extension	GaFEC@
⏎ extra	a82=?a
⏎ f	ECLKFb
⏎ fa	@AJGKb
⏎ facebook	ONNaN@
⏎ factura	FC@YCV
⏎ facture	Z31Z5>
⏎ factuur	C=7h@=
⏎ fahrzeug	9hBAB<
⏎ failure	XDD=YK
⏎ fair	?UJDKW
⏎ fall	M3WS9V
⏎ famili	VGXDF@
⏎ family	HaDT/L
⏎ fancy	WBHRW@
⏎ fare	<17d9Z
⏎ father's	G6JTKc
⏎ fax	DIKGMa
⏎ fay	HaKNK<
⏎ fd	=SPVHQ
⏎ feb	fD25MO
⏎ february	i:FA6O
⏎ fecha	PDD@:_
⏎ federal	=<LFKf
⏎ fee	a5Ae-1
⏎ fees	[E4S>R
⏎ fence	aFICKJ
⏎ field	^@>=GX
⏎ file	@_T@GN
⏎ filing	aG@FLE
⏎ fill	@REFG_
⏎ fin	@eD@C:
⏎ final	a1TQX+
⏎ financial	ZAV<CB
⏎ fine	e-1b7&
⏎ finish	?[JITL
⏎ first	U&RPVU
⏎ five	=]XFDA
⏎ fixed	I]>FJL
⏎ flight	7JY;>c
⏎ food	LRQS=N
⏎ for	8M<]Q[
⏎ four	aUBB>:
⏎ frau	TM07Ca
⏎ free	588;t?
⏎ friday	=IBFFd
⏎ friend	N>@BYV
⏎ from	5LRQ8c
⏎ front	aN@7@R
⏎ full	P9<QYL
⏎ fully	LCI=Ga
⏎ fund	F]W1;L
⏎ further	;3YaCS
⏎ fällig	a:-W=3
⏎ für	V4Y/1Z
⏎ g'day	4]=NNN
⏎ garage	RBF]J=
⏎ gardenia	MMNAOb
⏎ gas	VX<?SH
⏎ gaz	N?HVI[
⏎ geachte	[GLM2K
⏎ gebühr	eC>>?@
⏎ gebührenbescheid	aGACEC
⏎ gegen	OATDa9
⏎ geht	gE<<J?
⏎ gentile	IM9R>W
⏎ gesamt	eA<<@G
⏎ get	V8;S_?
⏎ gift	8hJV10
⏎ give	2b<EGU
⏎ given	:hDDAJ
⏎ going	E_UHC>
⏎ golden	SBKM[@
⏎ good	5kRDK9
⏎ granite	W^CHG?
⏎ grant	+Zg4Z%
⏎ grave	Y^ABF;
⏎ groet	<aZ>C8
⏎ groetj	[64<<a
⏎ gros	K@d3?J
⏎ ground	d?@HHO
⏎ gst	SJHkK=
⏎ gstin	KNH=K_
⏎ guest	P@<aHO
⏎ gute	=R>Y@U
⏎ guten	HSOO:Q
⏎ guthaben	/Ao:F@
⏎ gutschrift	?<d?@A
⏎ gültig	4o77G.
⏎ h	a=DAGW
⏎ hairdresser	aB@;BU
⏎ half	c:T1S7
⏎ hallo	Pa[,2(
⏎ happy	4Y6c8W
⏎ has	C@IIIe
⏎ hausratversicherung	C[C:JS
⏎ have	B=BHUh
⏎ he's	a>;>AS
⏎ head	?YECHa
⏎ health	S:CCEc
⏎ hear	F?>MHd
⏎ heat	bHCFK@
⏎ held	=RDJD^
⏎ hello	MSEa&L
⏎ help	aIFEBJ
⏎ here's	U?>?]O
⏎ herr	JOZ76M
⏎ herzlich	<AIAJe
⏎ herzliche	Q@C[HJ
⏎ het	:7j3BK
⏎ hey	VV>MO5
⏎ hi	aFNR6F
⏎ hiermit	6V;YCK
⏎ high	E@MLKd
⏎ hire	m@??A6
⏎ hiya	aY>AE9
⏎ hola	+a3ZND
⏎ hold	NAVWA9
⏎ holder	AtT43#
⏎ holiday	P>a;=Q
⏎ home	L8:Z?_
⏎ hon	[<?@E[
⏎ hour	DQQH=X
⏎ hous	MAhBK7
⏎ house	X?RTF?
⏎ household	aJV>GB
⏎ how	RWBRV=
⏎ hr	NSe1C8
⏎ hurry	;?<Ah@
⏎ i	[P>H;W
⏎ i'll	VD^;@:
⏎ i'm	bN?2:S
⏎ i've	bT?BG=
⏎ iban	a973@]
⏎ ich	a:8UAC
⏎ if	YTS":a
⏎ ignore	OF?^G9
⏎ ihr	=_QC'T
⏎ ihre	MWQ>4S
⏎ il	JgMF69
⏎ im	6]8YCK
⏎ importe	W:MZ=C
⏎ importo	I@VX@?
⏎ increase	>IdFG=
⏎ ine	=O>7Af
⏎ inspect	GS<=Ca
⏎ inspector	EBGKIa
⏎ install	JPI=YS
⏎ instalment	|-)+8D
⏎ instruction	@VBJHW
⏎ instrument	M?LJNa
⏎ insur	6qH69A
⏎ insurance	[MNOB>
⏎ interest	d?U"<S
⏎ internet	[MH?LO
⏎ inv	MC7m>0
⏎ invoice	aA4V<I
⏎ iron	<MH]CR
⏎ is	F5VKSa
⏎ issu	Ra/OJ?
⏎ issue	XcIHL4
⏎ it	IBjGHI
⏎ it'll	<Zb>>=
⏎ it's	C4DQ[_
⏎ iva	5DCYCb
⏎ j	XRWSI8
⏎ jalan	BHJbIJ
⏎ jan	Z#EDBc
⏎ january	JIX@IV
⏎ je	4[WM0O
⏎ job	_NLE4K
⏎ join	<7ZCgE
⏎ jul	;D_AF[
⏎ july	bPU7J=
⏎ jun	V@[;FJ
⏎ june	M6DTG]
⏎ juror	8?SDFg
⏎ just	Ra7MBK
⏎ k	8QSQKZ
⏎ keep	:HPDMb
⏎ kennzeichen	]?>?FT
⏎ keys	OZCWK>
⏎ kia	BLJHa6
⏎ kind	9LCTE]
⏎ kindly	d.GO9I
⏎ kitchen	PYD[G>
⏎ kl	5JFUI_
⏎ kontoauszug	FEFDJa
⏎ kosten	HF_@HE
⏎ kowalchuk	EWaGE>
⏎ ksh	cF7V@9
⏎ kuala	GKMcMG
⏎ kundennummer	KX?>EV
⏎ kw	?GMJaX
⏎ kwh	REUCZ?
⏎ kündigung	?YFGDW
⏎ la	<JSGAa
⏎ lake	@OOMOa
⏎ lancaster	=G>=Ml
⏎ land	GR>YJM
⏎ landlord's	<]DKIU
⏎ laps	@cJKI?
⏎ laptop	OVBA]8
⏎ large	<DHOT^
⏎ larkspur	VBABa?
⏎ las	W946>e
⏎ last	HY=@XN
⏎ late	W94[EK
⏎ le	JQYF"X
⏎ learn	;?FFcN
⏎ lease	^bC@A4
⏎ leav	M7@8Vc
⏎ leave	aFR45S
⏎ leclerc	ZOD:GW
⏎ left	Oa2a:+
⏎ les	c@:7W5
⏎ less	fBJM82
⏎ let	/J=_9]
⏎ letter	T?9;@f
⏎ letzte	]a@=D?
⏎ levy	aDBV@5
⏎ licence	Ue5K.;
⏎ liebe	bT1@1O
⏎ lieber	+_aS<1
⏎ lien	_AI@JT
⏎ life	EVA@Ja
⏎ lift	]6C:=^
⏎ line	P9CJAa
⏎ lis	]FKRJ;
⏎ litr	KFBHb>
⏎ lo	=SD4G^
⏎ loan	QUJV:F
⏎ local	XEJJ[=
⏎ location	?YNGJV
⏎ lost	aHIDME
⏎ love	TK:UOL
⏎ lovely	SG<YKP
⏎ loyer	WC?VD?
⏎ m	RSP:X@
⏎ madame	^JED/T
⏎ madrid	?P=9Bb
⏎ mail	MR[9IH
⏎ main	ZY;9CP
⏎ maintenance	[=><HY
⏎ manager	<LDUL]
⏎ many	IC@a>T
⏎ march	XOM;AO
⏎ marcu	O?FACb
⏎ margaret	aP5Q:8
⏎ market	?cHFHF
⏎ martha	;MK]IQ
⏎ material	HIFX=R
⏎ math	CADDUa
⏎ matrícula	YC?A[>
⏎ maturity	7eOBBF
⏎ max	T@GHLa
⏎ may	ZQ6]C=
⏎ me	^@BBHP
⏎ medical	KV7PEU
⏎ medicine	C>FXGZ
⏎ meet	[AU@=E
⏎ member	IQc48R
⏎ membership	ae>23;
⏎ menu	aGBFDJ
⏎ merci	@>aFMX
⏎ met	<aCDGT
⏎ meter	e=W)?C
⏎ michael	_OOFK?
⏎ mid	=GKUJb
⏎ mieter	Q>T;EV
⏎ mile	IaJKL>
⏎ mileage	NWV@KJ
⏎ min	cFD=T@
⏎ minimum	mI4FB/
⏎ miss	Q55^>R
⏎ mit	2i?EN@
⏎ mme	OURSC9
⏎ mo	?]JKLP
⏎ mobile	CD?BHf
⏎ mode	?UNdK5
⏎ model	;REDUR
⏎ mokoena	KG@AE^
⏎ mon	Y<;P:U
⏎ money	^FNQ=6
⏎ monsieur	E[:W>I
⏎ montant	Y/ER4O
⏎ month	aVM8P?
⏎ monthly	]OE24U
⏎ mortgage	DV9J8]
⏎ morwenna	PGUUM>
⏎ mot	a]E=<=
⏎ mother	L@NMN_
⏎ mother's	O8GKZV
⏎ motor	>lJ>J4
⏎ mountain	aKNFOD
⏎ move	27VAHf
⏎ mrs	fIP=@E
⏎ ms	IS9N3]
⏎ municipal	aZMGO:
⏎ must	FaAIU2
⏎ mwst	aEU>A?
⏎ my	]2BJ=_
⏎ n	:dHPJI
⏎ nach	a;O9=?
⏎ nachzahlung	]B>SCB
⏎ name	-q>B/P
⏎ named	?PGGHY
⏎ nationality	IkKJL5
⏎ nd	hD76@P
⏎ need	fGE@?I
⏎ net	H7y@7-
⏎ nett	CIW]K?
⏎ netto	17p6?:
⏎ neuer	7<WSAX
⏎ new	X+?PBc
⏎ next	J0SR8^
⏎ ni	G?NONc
⏎ night	M3N7WX
⏎ no	%KIaGf
⏎ nobody	V_EDH>
⏎ noch	Ua>G:B
⏎ nombre	H@IHLa
⏎ nomination	DDEGEe
⏎ nominee	;aCEKO
⏎ none	7UA^CQ
⏎ normal	E:G>Ta
⏎ north	A:HFAf
⏎ nos	8VXN=R
⏎ not	RTB"aA
⏎ note	j@<7LM
⏎ noth	,74oLW
⏎ notic	dAGHKE
⏎ notice	TGDU9T
⏎ notre	GWC[C;
⏎ nous	3<^]>T
⏎ nov	@<,TKe
⏎ november	T7[:>P
⏎ nur	599Bk=
⏎ nächste	4E44:i
⏎ o	>IGKF_
⏎ ob	ADHEJc
⏎ objection	dKF@MB
⏎ objet	aEHEIE
⏎ oe	@AGcDN
⏎ of	OKFH5b
⏎ off	8W?U9^
⏎ offence	a=?MHJ
⏎ offer	(*14wB
⏎ office	U:=<Ch
⏎ ohne	Ya58::
⏎ old	JCWI;a
⏎ on	e?H-SI
⏎ one	]T6ELG
⏎ online	aWJXC=
⏎ only	b:6<X:
⏎ op	I/+IUc
⏎ open	?E?ALn
⏎ operat	^RKKI=
⏎ option	g<GCEE
⏎ or	V?@;B^
⏎ order	8E^Hh6
⏎ ordinary	?@aDRP
⏎ our	V1B<gT
⏎ out	R37];S
⏎ outstand	K9U_?.
⏎ outward	B^@3<_
⏎ over	]B>:^:
⏎ overdue	aB=YF6
⏎ overtime	8B^FHS
⏎ owing	;@MaEN
⏎ owner	La1_=,
⏎ p	CTV=>Y
⏎ paciente	U8<Q@Z
⏎ pack	aX<C=K
⏎ page	BEI9Ce
⏎ pague	dD=7Z;
⏎ paid	,@K|&@
⏎ pan	T>MQHW
⏎ paper	=LB@Eb
⏎ para	d:75Z<
⏎ parcel	M?WKAU
⏎ parent	H;?WC_
⏎ parish	<?HIZ[
⏎ park	J>2ZQZ
⏎ part	a4S1@]
⏎ passenger	R@<G=a
⏎ passeport	G7IBJh
⏎ passport	IY8?:[
⏎ passé	MW:9VO
⏎ past	^::;BW
⏎ patient	NL:MD[
⏎ patient's	M@NMOb
⏎ pay	r*["EE
⏎ payable	V/k/+0
⏎ paye	BHcGJA
⏎ payment	V1fQ7=
⏎ payout	<DfBA;
⏎ payslip	@DfFI;
⏎ penalty	VJ3W>N
⏎ pensioner	MD_9;S
⏎ per	9?TcBG
⏎ period	Ea:DOW
⏎ periodo	P/VY5F
⏎ permission	Z_FKM:
⏎ permit	QlL67(
⏎ personal	Q[BUC=
⏎ petal	FLMmJ8
⏎ peter	=AIACg
⏎ phone	JFFFJa
⏎ photo	Xc=9A@
⏎ pick	;=_VR<
⏎ plac	S>EI_:
⏎ place	IAIJKe
⏎ plate	_U?F:@
⏎ plazo	I>=_@A
⏎ please	]@GI9[
⏎ plot	GYHZ:B
⏎ pm	YPITM@
⏎ pnr	B>C?Hd
⏎ po	eV@FJA
⏎ point	KKM^M?
⏎ policy	HnDF=@
⏎ policyholder	Dd??@H
⏎ pop	W>[=8Z
⏎ por	6W??aS
⏎ porto	Y=GBEY
⏎ pos	<VHaGK
⏎ position	H?RLKa
⏎ pour	5F@HdN
⏎ premis	;gBFIE
⏎ premium	l>0UB=
⏎ prepaid	B]6XA<
⏎ previou	nAO<GC
⏎ pric	A=ECf=
⏎ price	G#LSdN
⏎ principal	eL26=O
⏎ print	CMHaR@
⏎ private	?aOBLG
⏎ pro	aDAJFD
⏎ probate	<MaGNK
⏎ process	LaXCI:
⏎ prochaine	XFE<FW
⏎ product	7a:UCL
⏎ promoción	::<?i:
⏎ promotion	ADHK_@
⏎ proof	X<CEAa
⏎ property	XSW9?H
⏎ proprietor	BaKELK
⏎ protect	>]FBBP
⏎ protection	AXECY>
⏎ provider	@NX@MU
⏎ provision	aHLCLK
⏎ prélèvement	LD?]F@
⏎ próxima	LYEVH:
⏎ pt	DBLANf
⏎ purchas	J_BXD4
⏎ put	IO>WET
⏎ póliza	Ua<N?6
⏎ q	?GHJHd
⏎ qty	aDEPBG
⏎ quarter	m@?5A;
⏎ quarterly	EAaZJ<
⏎ queri	bCHCK=
⏎ quick	e@HGGB
⏎ quotation	7;HCj>
⏎ quote	@EVBa6
⏎ r	S2aT>B
⏎ rate	P^aK9%
⏎ rating	UaMMJ?
⏎ ray	SOc/91
⏎ rd	XGG@JT
⏎ re	S_IZ50
⏎ reach	;AW^EQ
⏎ read	aF7F7a
⏎ ready	X99]70
⏎ real	SD<KBZ
⏎ reason	T[<NCL
⏎ rebate	5@^ZEB
⏎ receipt	A3Jq65
⏎ receiv	&4Mv<K
⏎ rechnung	a5+^27
⏎ rechnungsbetrag	hGB;AG
⏎ recibo	2BUbAR
⏎ recipient	E_BE?E
⏎ record	=EcBKH
⏎ red	]EKVK@
⏎ redeem	<Y9@^>
⏎ ref	@HMaPM
⏎ reference	VIIXW4
⏎ refill	D[>^E8
⏎ refund	"9w<:C
⏎ refuse	fJF<M>
⏎ reg	SOVO=<
⏎ regard	OaZ@A2
⏎ register	4cO7;V
⏎ registration	Ua=?;G
⏎ registry	GAMMMb
⏎ rego	aEFV??
⏎ regular	?IaJMC
⏎ rehearsal	<BIIBe
⏎ reimbursement	@U[FLI
⏎ relevé	R=PK@U
⏎ relief	?EYaLA
⏎ remain	A]?Z@7
⏎ remark	FeIBEI
⏎ remittance	5Ca>Ha
⏎ renew	Cu@78&
⏎ renewal	WP1K9R
⏎ rent	[HCT5I
⏎ repa	gCD8GB
⏎ repair	OHC@SU
⏎ repayment	WXLAC@
⏎ replace	fBI=J>
⏎ replacement	VO1S;S
⏎ reply	A?<<eV
⏎ report	A-5T1j
⏎ request	4EY@Cb
⏎ reservation	cGE<FG
⏎ reserve	MBCU_<
⏎ resident	Ri?:4B
⏎ respect	VQW8I;
⏎ reste	M90b>7
⏎ restmüll	Q@DBC]
⏎ result	EJM;N_
⏎ retailer	A=FC^X
⏎ retainer	[F<SG?
⏎ retir	DGaLKD
⏎ retirement	?D>ELd
⏎ return	>IEEKc
⏎ rev	L;EaGU
⏎ review	;MFFGa
⏎ ridgefield	B^L:Na
⏎ right	NX@@<R
⏎ ring	CG?FYY
⏎ road	:M@TI^
⏎ roll	b;AASG
⏎ roof	V@C<Ba
⏎ room	DT;N8Z
⏎ round	IIJdHF
⏎ route	Z<>;_F
⏎ rue	IBC;[X
⏎ runs	:PDASX
⏎ rupe	=FRSKW
⏎ s	K@LZEV
⏎ safe	EUD[I8
⏎ salary	46gBCR
⏎ saldo	H<b?AB
⏎ sale	=4fKWA
⏎ sample	QcHBG?
⏎ sans	9XFAa=
⏎ sat	?:@QaQ
⏎ saturday	5;AVT]
⏎ saving	Da<JMY
⏎ scan	@aGFQ>
⏎ schade	7a?EFR
⏎ schaden	O9c9H<
⏎ schedul	OMQYC8
⏎ schedule	BaJKFD
⏎ school	W6<^AK
⏎ se	4<cI;[
⏎ season	R_BT<6
⏎ seat	TSQ5Z=
⏎ second	o=G;1C
⏎ secretary	cEBFK=
⏎ section	@[KPMQ
⏎ security	HZa7=E
⏎ see	26J_aZ
⏎ seen	UZJKK?
⏎ sehr	GMNU,S
⏎ selangor	IMMeNA
⏎ self	IGP=L]
⏎ send	Q0W5JX
⏎ senior	NKT=VQ
⏎ sep	aUL>ME
⏎ serial	Dt@97,
⏎ serv	[UE]H6
⏎ servic	FO?2Hc
⏎ service	VaAV;;
⏎ session	?;X>Ab
⏎ settle	iB?B?@
⏎ settlement	]@S9<J
⏎ sex	=LEABb
⏎ shall	?bLMJC
⏎ shar	8<]=Ba
⏎ ship	aGI?JO
⏎ shipp	LUI@EW
⏎ shoe	?BJYL[
⏎ shop	;YCFB[
⏎ should	JNVE;W
⏎ show	>JF4aN
⏎ si	TZ53?V
⏎ sibl	hID>FA
⏎ sie	=^UNW8
⏎ sign	(C2:Nu
⏎ simon	=[ASGV
⏎ sincerely	;REEIa
⏎ single	T]IUJ8
⏎ sink	gHIEM>
⏎ sir	IhCFH7
⏎ sister	GB;e?G
⏎ site	GHPE=^
⏎ six	f;?7NQ
⏎ so	KA]a@8
⏎ sold	;COEM^
⏎ solde	F7YR=T
⏎ somme	eIG:H?
⏎ son	<N=UGZ
⏎ sorry	C+aT7W
⏎ special	<FMZa7
⏎ spend	4h@5X,
⏎ spring	Z4NKOB
⏎ sr	ILMdMC
⏎ st	V?RC>U
⏎ staff	<VX_G=
⏎ stamp	[CP/?Z
⏎ stand	aS@9@N
⏎ start	%b@)g>
⏎ statement	U+NQ<W
⏎ station	>aJFIP
⏎ stationnement	RBF[B?
⏎ statu	,SSfI4
⏎ stay	<aWRG1
⏎ still	a82Z66
⏎ stop	_:S>AO
⏎ stopp	b@J?EI
⏎ street	<?GBDl
⏎ strip	>?EAa[
⏎ struggl	bCHHHD
⏎ student	_GLTF6
⏎ su	Jd[I6+
⏎ sub	5aCaHP
⏎ subject	G4RGY[
⏎ submission	ANa@BR
⏎ subs	]BGVD<
⏎ subscription	hC83;N
⏎ subtotal	g>EQDG
⏎ suite	T8a8CI
⏎ sum	R[@U9C
⏎ summe	]DSB??
⏎ summer	P?BSSJ
⏎ sun	A9CQ_H
⏎ sunday	P@K^O;
⏎ supplementary	_;U@I;
⏎ support	Z^KFJ6
⏎ surgery	@ELBMd
⏎ survey	FFIBEa
⏎ swap	@CA>Ka
⏎ t	HQ>^?H
⏎ ta	XW@S:2
⏎ table	WGKeK9
⏎ tag	?^F@U>
⏎ take	R]?R5C
⏎ taken	GR;]>O
⏎ talk	=aFJEQ
⏎ taman	LMNhN=
⏎ tar	HMOcOB
⏎ tax	R=O_EK
⏎ taxable	;HZKKY
⏎ taxe	h>U.O?
⏎ taxpayer	f6ONF9
⏎ tds	=EaBHP
⏎ te	ia628<
⏎ tea	F>FZ=Y
⏎ tel	?EIhJM
⏎ telephone	>ILOOc
⏎ tell	5[ZB;U
⏎ ten	bZ?L=8
⏎ tender	ELGeH?
⏎ test	:U?B@]
⏎ text	:AZ>]K
⏎ th	XI;9UT
⏎ thandi	aLB>R=
⏎ thank	<CQgAI
⏎ that	Q;3d@=
⏎ that's	R;aOF=
⏎ the	QSW=>Q
⏎ then	XJ8IVI
⏎ there	;Gaa9M
⏎ there's	RSUP;?
⏎ these	3BXJ=f
⏎ they	9hK<><
⏎ this	,P5aGl
⏎ three	QE6<ZT
⏎ thursday	aSF@E=
⏎ ti	DVG:IX
⏎ ticket	&VQaV?
⏎ tie	aIDBEI
⏎ time	HaXJ=I
⏎ tip	K>CV>[
⏎ title	;9E@Gm
⏎ titular	XZ88@N
⏎ to	WRTB:J
⏎ token	;@AbNQ
⏎ toll	Q?MRBS
⏎ top	Q4;a6T
⏎ tot	PT9Q=R
⏎ totaal	NC:^A@
⏎ total	_;A^?M
⏎ totale	O::[IJ
⏎ tow	gCDH<?
⏎ town	2L^A=a
⏎ trade	:VA?WW
⏎ transaction	E??OKc
⏎ transfer	A=UVLX
⏎ transport	VNB_D1
⏎ travel	BP^=X?
⏎ treat	@?EATa
⏎ trial	JSA>RV
⏎ tu	Ua6;@P
⏎ tuition	Z54]BG
⏎ tv	V?FDFa
⏎ tva	^B>9DT
⏎ twelve	?FGIcB
⏎ two	bK?K;O
⏎ type	9a?ISE
⏎ u	C)^MG^
⏎ uiterste	WB>W@D
⏎ un	%G[N6]
⏎ under	BFUR=[
⏎ underwritten	GbNKO@
⏎ une	ICEA9a
⏎ unles	fP?:FB
⏎ until	8JIE]T
⏎ up	Z?@GRS
⏎ upload	JEC>VZ
⏎ upon	?^IIOT
⏎ usa	F7A>@i
⏎ usage	kYG9H<
⏎ use	CS48aP
⏎ user	[INZN=
⏎ uw	PVMA/P
⏎ vaccine	C;KIHd
⏎ valable	=b?;a3
⏎ valid	"Z"LgA
⏎ valuation	b8S9E<
⏎ value	6N^<B[
⏎ van	?W?Ea:
⏎ vat	Y@><DY
⏎ vehicle	As4N7>
⏎ versicherungsnummer	U=]8D<
⏎ verwarnungsgeld	a?A=AK
⏎ vessel	JVA]B;
⏎ vet	@QGCA_
⏎ veuillez	TI[:DJ
⏎ vi	DJLAJa
⏎ via	HI[SM@
⏎ vin	4YD5Ea
⏎ virement	7@j5?>
⏎ visa	-[;j>D
⏎ void	5bN8S9
⏎ vom	H@@;aX
⏎ voor	_V>>B9
⏎ vos	>ZUHKQ
⏎ votre	/j[N;@
⏎ voucher	>[D:QQ
⏎ vous	XJGV.G
⏎ vroom	JNYUK<
⏎ want	CU:<e-
⏎ ward	=?M;Kc
⏎ warmly	UBD>WU
⏎ was	J?3h?F
⏎ washington	<FMLNf
⏎ water	X.*PGa
⏎ we	P8[V5V
⏎ we'd	R<O1Ja
⏎ we'll	F(aP"a
⏎ we've	>AY^HO
⏎ wear	>AHGGb
⏎ website	@LINN^
⏎ wedd	cZ=<<8
⏎ week	d@@KKG
⏎ weekend	?bHHS>
⏎ weekly	N>a=EA
⏎ wegen	;W=DE]
⏎ welcome	>A]FRS
⏎ wer	_<AFIN
⏎ what	HLaE;O
⏎ when	5^aL7K
⏎ who	@FL?Ei
⏎ wie	4S>_DQ
⏎ wij	Q;NY<6
⏎ will	TDW@KL
⏎ wilt	OaBJJ;
⏎ winter	T/0V^I
⏎ wir	DBM[.Z
⏎ with	M2NfV;
⏎ withdrawal	V<8=Ea
⏎ without	cF>>HP
⏎ work	C==C=k
⏎ worker	=aU;CF
⏎ written	aYIDM?
⏎ www	NEJBMa
⏎ x	G4Yd=M
⏎ y	;6XDCa
⏎ you	[GPU9J
⏎ you'd	VHa8HG
⏎ you'll	<DgF/T
⏎ you're	WCPL;Q
⏎ you've	=bPP:J
⏎ your	NYTP"N
⏎ zahlbar	a/R9>0
⏎ zahlung	>BGb@A
⏎ zeitraum	[@KRC:
⏎ zrl	JNNaN@
⏎ zu	H@UUDP
⏎ zum	RF?BB[
⏎ £	p%F]H"
⏎ à	aWF"@<
⏎ échéance	Na<UC5
⏎ €	X"aGLK
⏎ ⏎	F;AN8}
令和	A3543k`,
};
