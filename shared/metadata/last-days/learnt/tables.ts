// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.196, 0.48, -0.024, -0.042, 0.027, 0.819, 0.002, 0.026, 0.119, 0.079, 0.119, 0.391, 0.009, 0.054, -0.275,
    0.649, -0.016, -0.335, 0.342, 0.003, -0.051, 0.17, 0.03, 0.119, 0.203, -0.161, 0.122, 0.139, 0.02, 0.151,
    0.548, 0.822, -0.072, -0.005, 0.104, -0.237, 0.279, -0.001, -0.134,
  ],
  [
    0.879, -0.105, 0.482, -0.05, -0.037, -0.088, 0.64, 0.08, -0.017, 0.161, -0.12, -0.069, 0.462, 0.058,
    -0.123, -0.055, 0.312, 0.079, -0.369, 0.013, 0.542, 0.108, -0.263, 0.231, 0.094, 0.029, 1.278, 0.166,
    0.112, 0.181, 0.642, -0.189, 0.767, -0.111, -0.409, -0.784, 0.247, -0.202, -0.154,
  ],
  [
    0.094, -0.156, -0.11, 0.495, -0.12, -0.027, 0.1, 0.039, 0.005, 0.065, 0.233, -0.228, -0.02, 0.665, -0.062,
    -0.054, 0.169, 0.319, 0.022, 0.037, 0.012, 0.538, -0.048, -0.173, 0.304, 0.385, 0.249, 0.329, 0.485,
    0.123, 0.567, 0.009, -0.079, 0.37, -0.209, -0.058, -2.791, 0.415, -0.172,
  ],
  [
    -1.6, 0.009, 0.023, 0.048, 0.196, -0.086, -0.057, 0.074, 0.069, -0.036, 0.009, -0.003, 0.021, -0.057,
    0.438, -0.206, 0.003, -0.074, 0.267, 0.111, 0.075, -0.289, 0.262, -0.07, -0.199, -0.013, -0.812, -0.291,
    -0.198, -0.209, -1.043, -0.224, -0.011, 0.013, 0.406, 0.499, -0.301, -0.411, 0.229,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05274,
  lines: `a:!	%3C|
a:#	C,Iy
a:$	ZH3T
a:%	IS1V
a:.	HBLd
a::	6MIe
a:?	{1;:
a:a	CP:b
a:aa	DHLc
a:aan	=JXQ
a:ab	cK7E
a:abbuchen	>JKc
a:about	;aFS
a:abzug	hCD6
a:accept	bHEC
a:acces	^=DO
a:account	XKa@
a:ach	1KLl
a:acros	<BHg
a:action	^=WB
a:add	bRC>
a:added	M<Ba
a:adjust	BKOa
a:adjustment	?IJb
a:adult	EBIc
a:advance	[5DT
a:af	f:@D
a:affect	;CMh
a:afresh	EfG:
a:after	MhG<
a:afterward	=a6N
a:again	?J+e
a:against	S=VK
a:agency	eUA:
a:agreement	BW?W
a:ahead	LJ=Y
a:al	7ICm
a:all	7H<k
a:alle	51aJ
a:allergi	AFc?
a:allow	K+>p
a:along	H;?e
a:already	1,6z
a:als	:DGj
a:also	^DV:
a:altri	<=?g
a:alway	iD@8
a:am	"WN]
a:amazon	@LMc
a:among	F<Ke
a:amount	k<=B
a:an	UXR?
a:annual	BBEf
a:another	<rE8
a:answer	@B@d
a:anyone	eA@>
a:anyth	;R?c
a:appear	DAFa
a:appli	>@=k
a:application	KQd;
a:apply	(nEE
a:appointment	=JZX
a:approv	52@t
a:april	?CLc
a:are	?[^F
a:aren't	<=Bg
a:arrear	fLI:
a:ash	KM=d
a:asked	:a?T
a:assessment	;ZHO
a:at	8LQa
a:atm	AHId
a:attend	aD8U
a:au	WF2V
a:auction	b>Y4
a:auf	N*0e
a:auntie	9@aI
a:aus	3SMT
a:authority	EfI;
a:auto	<PIW
a:automatic	AKMa
a:avoid	HdX@
a:award	BFKb
a:away	<IJh
a:b	PF:X
a:baby	B<@a
a:badge	T?DX
a:bag	SX:N
a:balance	9N>i
a:band	]@3O
a:bank	Q;,a
a:base	>?Ji
a:batch	<8;m
a:bear	95>m
a:become	8aAK
a:been	7==r
a:beer	CGLb
a:before	K_6M
a:beforehand	ZVM@
a:begin	ZZ_3
a:beginn	9EKi
a:beglichen	BBDd
a:being	c]=5
a:beitrag	9JKg
a:belastung	DKJa
a:below	dB?@
a:berlin	DFBa
a:beschlossen	JBMa
a:betalen	D@Fe
a:between	G;Ma
a:beyond	BjD6
a:bij	87YZ
a:bill	8UXR
a:birthday	@a?U
a:bis	S&8e
a:black	=A[P
a:bleibt	KDIa
a:bles	g:C@
a:blue	]C9K
a:board	7B=m
a:bond	:_>M
a:bonu	99Kj
a:book	IZa<
a:borrow	D;Ka
a:both	Abc5
a:box	>UaI
a:branch	KR?X
a:bras	FIAb
a:break	BE@a
a:breakdown	FiJ7
a:bridge	?DJe
a:bring	N@D[
a:burst	DDLa
a:bus	CBEa
a:buse	F?Hc
a:busines	dDC@
a:but	I.6r
a:buy	=W;R
a:by	=@-t
a:c	'D(t
a:ca	DFLa
a:cabin	ZC@P
a:cake	bMH@
a:call	K/6h
a:came	.??x
a:can	GbOA
a:can't	aW_1
a:cancell	%M8s
a:cannot	@eE?
a:card	bV*?
a:care	4^@O
a:caretaker	E>Je
a:carri	8W_B
a:carry	9aSE
a:cash	I*,f
a:ce	=<@j
a:centre	9E=k
a:chang	>]3[
a:change	R<Ba
a:channel	CaLA
a:chapel	FKKa
a:charg	XX9H
a:charge	Z^-A
a:charity	5BfD
a:chat	;KBh
a:cheer	:C=i
a:chequ	Z>Z=
a:chf	>CHf
a:chp	@FG_
a:christma	O@7b
a:chèque	a=:D
a:city	=EIh
a:claim	3oE?
a:clas	9>XU
a:clause	[:Fa
a:clean	a=GU
a:clear	R;?V
a:client	aW<?
a:clinic	=7:n
a:clos	7C]^
a:close	K45k
a:clubhouse	<J]I
a:coach	C4RX
a:code	'PZ]
a:collect	YM<K
a:collection	Q9UQ
a:colour	;_:S
a:com	FCLd
a:combo	GFIa
a:coming	aSg*
a:commission	=AKf
a:communication	eHG=
a:community	<F>f
a:company	<BOe
a:complete	;?RW
a:compte	aB?F
a:concert	>DDe
a:condition	FCId
a:consult	BCHb
a:contact	9:Fl
a:content	bBHC
a:contract	5m:;
a:corner	G=Id
a:cost	UG3T
a:could	1<=q
a:council	C?]H
a:count	R7aF
a:counter	]XH=
a:county	5T>a
a:course	?_a7
a:court	V1SM
a:courtroom	?DDg
a:cover	NZ4J
a:coverage	AcE@
a:cr	0HGj
a:credit	%XFf
a:cross	;AEh
a:crown	BCIe
a:cuenta	ZD>K
a:current	:9Mm
a:currently	K;Lf
a:customer	=BAd
a:cut	b2EM
a:cylinder	X=@Z
a:d	B=Ih
a:da	?YLS
a:daily	5@af
a:damit	D>Ua
a:danach	Kd:;
a:dann	a==B
a:dark	BEKa
a:das	fR:;
a:dass	^VC=
a:days	>KQa
a:de	74Xd
a:dead	;hK<
a:deadline	EA=b
a:debit	S18X
a:debt	aI_6
a:december	:>Hj
a:deductible	>VHR
a:del	^N6I
a:delay	:;Jk
a:delet	8]HZ
a:delight	FIJa
a:deliver	VU[:
a:delivery	[;8U
a:dem	^94P
a:den	T:NO
a:dental	?aIC
a:deposit	?M;c
a:der	M2Ia
a:design	@GFc
a:desk	Ra:B
a:destroy	AJe5
a:did	95=q
a:die	5J;h
a:direct	a6CL
a:discharg	BMKa
a:disconnection	aLK?
a:disregard	6DIl
a:doctor	CY[?
a:document	C:YX
a:does	Lc<M
a:dog	GDHa
a:done	=SUT
a:door	7;9p
a:dr	g1DB
a:drink	>@>i
a:driv	Yd>7
a:drive	E^6M
a:driver	f>?>
a:drop	C><e
a:dropp	a>HI
a:dry	3H:g
a:du	MR;V
a:dublin	IGFc
a:due	W8/Y
a:dues	SB?S
a:duty	>ILb
a:día	aaA>
a:e	6.Nn
a:each	cDDD
a:earlier	WO@N
a:early	4S[M
a:easter	Y;:V
a:een	/KXT
a:effect	D?Kf
a:effective	@[JL
a:eft	aLM=
a:ein	dE6I
a:eine	9N_F
a:einen	:TE^
a:eingeht	fA>;
a:eingezogen	a9BD
a:el	['FU
a:electricity	?ELe
a:electronic	7>aP
a:else	aVM0
a:email	=WaE
a:emergency	9?Hn
a:emi	EKKa
a:employee	FDFb
a:empty	AgAE
a:enclos	5PJW
a:end	D^9J
a:endet	8CDk
a:endorsement	FFNa
a:ends	1SJV
a:engineer	@WIP
a:enjoy	=BAf
a:enough	TE@S
a:enter	f@F<
a:entfällt	7EaP
a:entre	BC=f
a:entri	:VFP
a:entry	::Bl
a:envelope	X_[0
a:er	:R4]
a:erhalten	6XAU
a:error	7:Am
a:es	?UAU
a:est	+,4{
a:estimat	J<Hg
a:et	WX"L
a:eur	U6]D
a:euro	d>E?
a:even	CDfC
a:ever	J:@a
a:every	XF>O
a:everybody	-[Hg
a:everyone	?CGd
a:everyth	A9Ge
a:exam	_VA?
a:example	4A@m
a:exception	qA^*
a:execution	DIMa
a:exit	9]GM
a:expect	YG?R
a:expir	9k:<
a:expiration	BIKa
a:expiry	:DIf
a:extend	?eF?
a:extra	Y=9V
a:f	.AHh
a:fail	_RH;
a:fall	R[>G
a:fancy	5cAK
a:fare	k1BA
a:faute	WG]<
a:fee	G@Ac
a:fees	(V<d
a:female	??@b
a:fetch	:TCa
a:fifty	;;Hl
a:file	kL+C
a:final	;a:M
a:find	_A9O
a:fine	l?C:
a:finish	09Dt
a:fire	@><h
a:first	E5Dg
a:fish	A?W]
a:fitt	6FGj
a:five	6PGa
a:floor	D?WT
a:fob	8dGC
a:follow	SO1U
a:for	D>Bh
a:forfeit	Sb=7
a:forget	aKBF
a:form	3I_O
a:forward	6>@n
a:found	UN>O
a:four	9:Am
a:free	"?K{
a:fresh	@aEC
a:fri	W]9B
a:friend	7O_E
a:full	MSaA
a:fully	ACIa
a:further	RV8P
a:fällig	dYW-
a:g	:6=k
a:gal	EGFb
a:garanti	aF;D
a:gas	a?AL
a:gate	LP5X
a:gave	FEOa
a:gb	<R<W
a:general	BBEd
a:geschlossen	F:Ei
a:get	>@>k
a:gets	<XAa
a:getyourguide	DFBa
a:gift	7>>l
a:giro	bLL?
a:give	:a0a
a:given	%aUS
a:glas	K9<_
a:goes	[Ja/
a:going	aTC>
a:gold	<ZCN
a:gone	1VaE
a:got	E9XZ
a:grab	XG:U
a:gracia	S7<V
a:grade	==[Y
a:green	>_:Q
a:ground	>GUa
a:guarantee	@UGT
a:gültigkeit	GaI@
a:h	(EXY
a:ha	98;m
a:haben	40=r
a:half	S3OS
a:hall	B4aR
a:hand	XV<E
a:happen	S:6_
a:has	L8>g
a:hasta	?:Bf
a:hate	X_I6
a:have	aIR@
a:having	V<A[
a:hcp	GFIa
a:he	@FTZ
a:hear	Aa;L
a:held	:KKc
a:help	cBJ@
a:hence	?MHa
a:here	BQ4a
a:het	9Y[C
a:high	DIGa
a:him	9@Jj
a:hire	6P@^
a:his	[6=W
a:hold	=,[^
a:hope	H3>g
a:hospital	7=dE
a:hotel	_F?G
a:hour	/]^G
a:house	3O>a
a:how	_;SF
a:hrs	R.6g
a:html	LJAb
a:hut	IG_@
a:höhe	7LJj
a:i	_HR@
a:i'll	a35Q
a:i'm	bR6D
a:i've	P<H^
a:ich	Q=QR
a:id	=Y?V
a:if	_LQ>
a:ignore	[:FN
a:ihnen	@DIa
a:ihr	<UEW
a:ihrem	S@PO
a:im	R7[J
a:inc	EFLc
a:incl	RW@I
a:includ	/a;R
a:include	EJBa
a:income	:LAa
a:increase	iLL8
a:instalment	aHLA
a:instead	S7OW
a:insur	@mF7
a:insurance	UR?L
a:interest	Vc7A
a:internet	BNOa
a:into	Tl67
a:invitation	=GGc
a:invoice	S>AZ
a:is	>F?i
a:isn't	-a8a
a:issue	e>P:
a:ist	3EQc
a:it	:aSL
a:its	]M9M
a:j	?GHe
a:jan	9@Cm
a:january	CA9i
a:je	aT6C
a:joan	<KEc
a:job	B[<Y
a:join	58>q
a:just	.W<U
a:k	N:?]
a:keep	VO>N
a:key	;QIT
a:kg	CFFa
a:kinderen	>>SY
a:kitchen	C@Bd
a:km	8CPZ
a:knee	CFHc
a:konto	T8;Y
a:kontostand	<AFd
a:kwh	-QDa
a:können	_?:K
a:kündigen	X^?;
a:kündigung	AZa7
a:l	<T=a
a:l'amende	a;2V
a:la	d4]:
a:land	9BDk
a:landlord	eXE8
a:lange	9f;@
a:las	TT3N
a:last	W+>e
a:lastschrift	eEF=
a:late	Z5LL
a:later	Z]:@
a:lawn	]@JW
a:le	a:=S
a:lease	;aCI
a:leav	OG8X
a:leave	ZN:N
a:left	%ZTW
a:les	@WYE
a:less	.ZBe
a:lesson	:;Ii
a:letter	QM4W
a:levy	?ELd
a:library	e=:H
a:licence	Y]B:
a:licens	769k
a:life	9;Al
a:lift	@IO[
a:light	J>A^
a:like	4^La
a:lindqvist	BiE9
a:line	Ka5P
a:link	7[@a
a:lisbon	FFDd
a:list	aQ(J
a:little	a?AM
a:live	S7<[
a:loan	BEJd
a:local	_RG@
a:lock	Ye<8
a:lodge	8T=]
a:long	Y7A^
a:longer	Am<<
a:look	AW4X
a:lose	He>8
a:lost	7o-;
a:lot	8<Jj
a:love	X@AT
a:lovely	B>Ge
a:ltd	;LIg
a:lunch	?F?h
a:m	&OS]
a:made	X<7Z
a:mail	?H:k
a:main	HFGb
a:maine	TE=P
a:maintenance	=ZJJ
a:make	hSW/
a:maken	cF@=
a:male	>6=h
a:man	Y@:Z
a:manor	?KDc
a:mar	;AFi
a:marri	><@c
a:material	S@FR
a:matter	k9>?
a:maturity	@LaR
a:may	V:D]
a:mean	_=BK
a:meer	@[>K
a:mehr	>IEd
a:member	RP>Q
a:menu	G@Ha
a:meridian	]aJ9
a:met	BT9^
a:mile	@BKe
a:mind	8UXP
a:minorée	>LLb
a:minut	>J5j
a:mit	.IMj
a:mon	MZ&P
a:monday	K?Aa
a:more	La7M
a:morn	H::a
a:mortgage	PaAA
a:move	)]/S
a:moved	XH6]
a:mr	0N7d
a:mrs	La>J
a:ms	7:9l
a:mum	]B<J
a:must	Mb@?
a:my	X::[
a:möglich	C@b>
a:n	a':O
a:naar	6?fA
a:name	;c1S
a:named	PP8T
a:nationality	JELa
a:nd	;?aF
a:ne	S_G8
a:need	:YaJ
a:neft	EKLa
a:neighbour	JJEa
a:new	DX0V
a:nicht	-YVS
a:niet	/_/W
a:night	.Q8a
a:nil	%;>|
a:nine	?TTQ
a:no	?QB[
a:noch	d@L?
a:non	:=<m
a:none	<a;M
a:noon	"GY_
a:northbound	?IKd
a:not	LR=T
a:noth	%LJl
a:notice	^^=;
a:now	E=/g
a:number	WQ/P
a:o	a:>U
a:o'clock	R<7X
a:oder	a=6L
a:off	GQ=Z
a:offert	GDIb
a:office	RI>V
a:ohne	aS=?
a:old	*^6T
a:om	NZ7K
a:on	eFEE
a:once	PC?Y
a:one	4QHY
a:ones	;@Y[
a:online	YH0W
a:ons	;<_M
a:ontvangen	:@Dh
a:op	C^'Z
a:open	b6+R
a:operation	GFHa
a:option	7PCf
a:or	f]a"
a:ordinary	?^KH
a:original	<QOV
a:ort	BGHb
a:other	^PS>
a:otherwise	XXa/
a:ou	aG?F
a:our	FW(W
a:out	V8eE
a:outside	[<X?
a:outstand	7<Fi
a:overdraft	EDJa
a:overleaf	P><a
a:owed	HBIa
a:own	UT@L
a:owner	2d>N
a:p	>/^R
a:pack	:;Dl
a:page	Q5;a
a:paid	C"Do
a:paint	=B]P
a:pancak	GICa
a:paper	k96G
a:par	GR4[
a:parent	4=cK
a:park	A8_J
a:part	&SeF
a:passport	JC4c
a:pay	o%ED
a:payer	d<3S
a:paying	>DTa
a:penalti	UD_>
a:penalty	]9>N
a:penny	bEIF
a:pension	;<]a
a:per	_%2_
a:permission	9s>.
a:permitt	CG;b
a:ph	GHKa
a:phone	MaLA
a:photo	>aFH
a:pick	>d>C
a:pin	D@Ic
a:pipe	CCLb
a:plac	PX>M
a:place	^6MO
a:plan	QaK>
a:plann	<FaM
a:platinum	DCLa
a:play	LbBB
a:plaza	V;=W
a:please	aEa;
a:pls	kDZ*
a:plus	aO8?
a:pm	24Vd
a:point	:YBU
a:policy	8gO>
a:pop	aSD?
a:por	_>:H
a:port	>;Ck
a:pound	8HGj
a:pp	AOKa
a:pr	BE8m
a:prei	@K;a
a:present	O?>]
a:pric	=5@l
a:price	+c9T
a:print	;W;W
a:prix	BHCa
a:proceeding	hDB<
a:promise	>DKd
a:property	RaCC
a:provid	6BAh
a:pub	DIDb
a:public	e=CA
a:pump	<;Fh
a:pupil	T=@Z
a:purchase	AEBa
a:pursuant	DaMA
a:qualify	Z<@[
a:questrade	CJLa
a:quoi	WG]<
a:quot	bICC
a:quote	IBJa
a:r	dM<B
a:rabi	KFbA
a:rahul	LJAb
a:rail	BJOa
a:rain	E?=d
a:rate	RaD?
a:rather	Wa6G
a:rd	>EGd
a:reach	4a6_
a:read	B=Rc
a:ready	bCDB
a:reapply	CoA1
a:reason	CCLb
a:receipt	D3_P
a:receiv	7ACm
a:receive	@cEA
a:reception	@F>b
a:recharge	[aJ5
a:record	CABf
a:red	5::n
a:refund	<PBa
a:register	:YXH
a:rehearsal	BCEb
a:reken	Y=@N
a:releas	a:ET
a:release	Y;AQ
a:remain	bRA9
a:remov	D]?M
a:renew	#r4:
a:renewal	DjF6
a:rent	ZVS<
a:reopen	7LGl
a:repaid	>IJc
a:repair	>SBV
a:replac	=XBQ
a:report	=V<Z
a:request	?DJf
a:requir	7=aL
a:requirement	CGJb
a:resident	GCNa
a:rest	a:c0
a:result	^Q4F
a:return	BL?b
a:revis	@AJe
a:ring	P1.k
a:rise	Z=BY
a:rm	EH;j
a:road	DN:^
a:room	=9YX
a:root	JM@d
a:rover	=W:Z
a:rs	[.>T
a:run	<Ag@
a:s	GR@W
a:safe	C@Ka
a:safely	H?Ib
a:said	3:6x
a:salary	7BGm
a:sale	A>;i
a:same	NB=[
a:saturday	>:[U
a:save	99=k
a:say	<T[M
a:says	U8>b
a:schautag	DEHa
a:school	ISj6
a:schriftlich	>O_=
a:schrijven	X;AR
a:season	<;Fj
a:seat	T>ZI
a:seattle	@GHa
a:second	PB>V
a:security	GeZ7
a:sein	aa>;
a:seine	GaI@
a:selbst	A?^T
a:sell	VaI=
a:sense	ENaA
a:sent	>8Sa
a:sera	_]69
a:seront	_BX;
a:serv	;aY?
a:service	7bII
a:session	BT@S
a:settl	2B<m
a:settle	ZD>M
a:seven	:CEg
a:sgd	_:CF
a:shall	aIP9
a:shar	aC_:
a:sharma	LJAb
a:sharp	HA>i
a:she	d^36
a:she'll	ZBY=
a:sho	GGFa
a:shop	UZ[5
a:short	8:^a
a:show	=84p
a:shown	R;=a
a:shut	4^:J
a:side	Y<DR
a:sie	Sl,;
a:signature	B2a[
a:silver	9XBP
a:singapore	EDEc
a:single	>;?d
a:sister	:7Ao
a:sit	dGEC
a:site	>ZCL
a:six	=QaM
a:size	FAFa
a:skonto	dJK<
a:slot	W=EW
a:smt	L?Ma
a:so	F9^[
a:sofa	>?XV
a:sold	Y7_<
a:someone	M9^G
a:somme	TH@Q
a:soon	6?@i
a:sooner	8I<i
a:sorry	Q<@Z
a:sort	ZS5J
a:space	=G[Y
a:speed	L=Lb
a:sport	HZc8
a:spring	7:>l
a:st	9@>n
a:staff	;8@k
a:stamp	L5Oa
a:stand	aa27
a:standard	<^CJ
a:start	cQ/E
a:stat	>[ZB
a:state	8DGj
a:statement	B=Cg
a:station	TT>P
a:statt	;BAh
a:statu	9T7X
a:still	=dAI
a:stock	>?;j
a:stopp	5@b[
a:straight	OI=^
a:street	;7>l
a:student	?@De
a:su	72^U
a:subject	<;Cl
a:subscription	@bJB
a:suit	l8<8
a:sum	l2>:
a:summer	@8ZX
a:sun	?AAf
a:sunday	@DBh
a:supply	V;I^
a:support	@EGa
a:sur	[D@J
a:surgery	A>?e
a:surveyor	H>Gb
a:suspend	h@G9
a:switch	V[L@
a:system	aBCE
a:t	609s
a:ta	V>LM
a:tablet	;KHa
a:taken	9CSb
a:taking	e?DC
a:talk	IgJ9
a:tank	D>g;
a:tax	BHLa
a:taxpayer	FDHa
a:te	X3PM
a:tea	P:9Z
a:team	=IE^
a:ten	U@;W
a:terminat	CBNb
a:terminate	@ENc
a:text	<UEX
a:th	NF>V
a:than	La7F
a:thank	J/5h
a:that	QjM2
a:that's	a2JK
a:their	]T9D
a:then	SmE0
a:there's	E:aU
a:thereafter	a]I8
a:therm	DFJb
a:they	S@]O
a:they'll	@[7R
a:they're	1RC_
a:think	=aHO
a:third	C@Jc
a:this	IO"^
a:those	o>H1
a:three	<H8e
a:through	<"9~
a:throw	AFAc
a:thru	FJFc
a:thursday	KB5f
a:ticket	PE2a
a:tijd	>d?@
a:till	"HfI
a:time	MY:Q
a:timer	:CGd
a:title	[Gb:
a:today	3>Fp
a:top	WV:I
a:tot	?8?t
a:total	WH9S
a:tout	87S^
a:town	CF9g
a:train	7F>c
a:tran	_]H:
a:transfer	6HGo
a:travel	>4bJ
a:trust	:?Ff
a:tuition	DHJb
a:turn	4JCk
a:tussen	;B^I
a:twelve	9F@i
a:two	"?aa
a:u	HR+a
a:uhr	H&Ja
a:um	8E=g
a:un	V]<@
a:una	=K>h
a:und	aI/L
a:under	PW8P
a:une	F?He
a:unit	KZ8P
a:unles	Xy/%
a:unpaid	bBGD
a:uns	II?a
a:unten	_ML@
a:until	U"Jj
a:up	P@GY
a:update	9ZFa
a:upi	U?DQ
a:upon	aaG:
a:upstair	CJ?e
a:us	MN"a
a:use	L6VY
a:used	=a:O
a:using	P:d<
a:usted	2V@]
a:usual	HV@U
a:utc	9O@]
a:uur	2<ZU
a:uw	a3:I
a:vaccine	EEHb
a:valable	H4Ek
a:valid	;MFZ
a:value	D6Mh
a:van	bR1A
a:variable	=hK9
a:vat	?DKe
a:vehicle	ZO<N
a:verifi	IAIa
a:verification	JEMa
a:verlängert	BP>W
a:very	Z?;W
a:via	P?C_
a:vier	H@TX
a:view	TB@U
a:visa	A4>m
a:visit	=QaC
a:void	9=Ek
a:vollständig	CBCc
a:vom	@I[N
a:von	Z.TV
a:voor	Q6AY
a:vor	>FDg
a:vos	W>6U
a:votre	]8OH
a:vous	[TO<
a:w	=]BQ
a:wage	_?>^
a:wait	eI9A
a:waiv	;MId
a:walk	:W^L
a:wall	GFAa
a:war	BILb
a:warden	BcH>
a:warm	HFb>
a:was	<C5l
a:wasn't	>FIh
a:water	<9>o
a:way	[:JW
a:we'd	WO8N
a:we're	[5<S
a:we've	EE?_
a:weather	8J9e
a:web	E?He
a:wednesday	=<3n
a:week	ED,e
a:weekend	FC@c
a:weekly	8TFY
a:wegen	BBBa
a:weiter	=FKc
a:welcome	G->l
a:well	C7<i
a:werden	7?ZY
a:were	:0Bw
a:what	1cCV
a:whatever	<Wb7
a:when	V_1F
a:where	@J]P
a:whether	H2_O
a:which	]UB?
a:whichever	3G3n
a:while	@@Cj
a:white	;F]S
a:who	k8O<
a:whole	dACA
a:why	;8Ub
a:wieder	Z<EM
a:wij	L@CX
a:will	VdK9
a:window	m:?B
a:wiped	CaBF
a:wir	HQ7Y
a:wird	6-Wf
a:wish	9QFX
a:with	;E^X
a:withdrawal	2FGm
a:within	C:Ei
a:without	?[TJ
a:won't	<f@L
a:word	RH?a
a:wordt	>f==
a:work	(RP_
a:worth	;CBl
a:would	lR/9
a:write	)M4q
a:wurde	B<Ji
a:x	<BAj
a:y	P,RU
a:year	3QGa
a:yet	iZI3
a:you	7cJR
a:you'll	6qU<
a:you've	UM8O
a:zahlen	CEDa
a:zapato	BHb@
a:zero	R:Da
a:zijn	XK[;
a:zu	T+4W
a:zum	;G7c
a:zur	EGFa
a:zurück	0?eI
a:{x}	B"B~
a:£	XJ-T
a:à	H/@e
a:été	8@Gk
a:über	@KFc
a:überwiesen	@FLc
a:€	nC4:
a:⏎	]N,L
aa:! !	4;Ua
aa:# #	&=Lv
aa:# $	99>o
aa:# %	UU6L
aa:# .	R4cJ
aa:# :	"T][
aa:# am	%[RT
aa:# and	L8K[
aa:# at	6?[S
aa:# b	77Es
aa:# by	aFEE
aa:# c	;QEW
aa:# cr	.HFs
aa:# credit	HDGa
aa:# day	>_HC
aa:# days	DG?a
aa:# de	CFKc
aa:# direct	aJMA
aa:# done	-MMs
aa:# dr	YD<N
aa:# e	=ILd
aa:# each	a_@3
aa:# en	;B^I
aa:# eur	^8AH
aa:# euro	e@F>
aa:# f	6NPX
aa:# for	a6c6
aa:# from	V9AT
aa:# gal	EGFb
aa:# gb	<R<W
aa:# h	""^]
aa:# hrs	B.8q
aa:# in	f9Z6
aa:# is	S>@U
aa:# kg	CFFa
aa:# km	;IRT
aa:# kwh	91Ew
aa:# l	DEKa
aa:# m	?C=l
aa:# month	U=BS
aa:# n	G9Ad
aa:# nd	<AZO
aa:# new	aHLB
aa:# no	GKf=
aa:# o'clock	X?;M
aa:# of	U::W
aa:# off	?DEd
aa:# open	gBF=
aa:# or	<H[[
aa:# p	85_N
aa:# page	BLNa
aa:# paid	/IJr
aa:# payable	:LKh
aa:# per	OB<W
aa:# ph	GHKa
aa:# please	CJFc
aa:# pm	36Va
aa:# pp	AOKa
aa:# pr	BE8m
aa:# r	BIJa
aa:# receiv	>JLc
aa:# return	CKHa
aa:# seat	HGa@
aa:# service	>ZIK
aa:# sho	GGFa
aa:# th	aKDD
aa:# the	EILa
aa:# then	M:aJ
aa:# therm	DFJb
aa:# till	55dI
aa:# to	A"Lj
aa:# tot	DKNa
aa:# uhr	K(La
aa:# utc	9O@]
aa:# uur	5?3q
aa:# was	CKLa
aa:# will	a2a<
aa:# with	><_K
aa:# year	@d:B
aa:# you	4SJZ
aa:# {x}	E9Ba
aa:# £	5DHn
aa:# €	s;(6
aa:# ⏎	]-:V
aa:$ #	[97W
aa:% #	5CJm
aa:% .	>@Lg
aa:% of	G>If
aa:% skonto	dJK<
aa:. after	^iF.
aa:. ask	7N=b
aa:. bles	a>FP
aa:. come	?ZHN
aa:. don't	;BCh
aa:. if	CP=a
aa:. ignore	hJJ5
aa:. it	=a?L
aa:. no	ME:^
aa:. pay	d=G>
aa:. please	?d<K
aa:. renew	DbI>
aa:. this	f@I>
aa:. we	=>Ej
aa:. you	L<)h
aa:. your	FL;]
aa:. £	.AMs
aa:: $	aN:B
aa:: a	<V?U
aa:: cancell	>>Cf
aa:: it	HHIa
aa:: no	Y@:O
aa:: none	AdI<
aa:: pass	BADa
aa:: {x}	i9Y9
aa:: £	DDAb
aa:; after	KPY=
aa:; from	CK=[
aa:; if	M^;J
aa:; no	6:Cj
aa:; otherwise	aY:7
aa:; the	WU:H
aa:; we	<6[a
aa:; we'll	4Q9e
aa:; you	<X5a
aa:; your	L?@Y
aa:? #	9ILi
aa:a #	R.3a
aa:a .	NQ9V
aa:a collection	e?F<
aa:a day	cL_0
aa:a free	8@Gg
aa:a las	VU6K
aa:a m	<[GO
aa:a month	hT>5
aa:a new	Bp59
aa:a penalty	aKH@
aa:a period	I8Nd
aa:a week	0:@t
aa:a year	H=Ld
aa:a été	=HMd
aa:ab #	9DBp
aa:ab .	f[B4
aa:account :	3<>n
aa:account goes	aIBC
aa:ach deposit	9KMd
aa:added no	:AGc
aa:af .	a>BK
aa:after #	H=@^
aa:after .	cEBC
aa:after due	iLJ8
aa:after that	L]S;
aa:after the	c]F4
aa:after which	Q[7H
aa:after you	<>If
aa:again .	,7<t
aa:agre .	J=I[
aa:ahead .	3YEa
aa:ahead of	<MNe
aa:al {x}	7ICm
aa:all day	E>Ge
aa:all paid	?8Fi
aa:allow .	F<Ff
aa:alway .	iD@8
aa:am #	S5;^
aa:am $	Ij?7
aa:am .	0.mB
aa:am at	JALd
aa:am policy	IbI@
aa:am to	G=4r
aa:am {x}	5<Gs
aa:amazon pay	BMMa
aa:amount by	bNN?
aa:amount due	aOO?
aa:an .	8]AW
aa:an end	=dL?
aa:and #	Q<XL
aa:and a	2TVQ
aa:and all	>MLd
aa:and are	?VC_
aa:and between	JHLa
aa:and bring	aDS>
aa:and come	@BLb
aa:and continue	I8Nd
aa:and end	H:Ne
aa:and ending	FANd
aa:and from	?oM0
aa:and get	0:=s
aa:and has	^TK@
aa:and have	D@ZR
aa:and i'll	a3;K
aa:and if	TB<X
aa:and is	W9<Z
aa:and it	Z<AN
aa:and it's	C9Gh
aa:and no	OmE2
aa:and not	aa?-
aa:and noth	X^E;
aa:and open	@FNd
aa:and our	3:Io
aa:and pay	EC9c
aa:and reopen	CMGb
aa:and save	@@?e
aa:and so	c_D4
aa:and that	=IJd
aa:and the	aN&K
aa:and then	4g^9
aa:and there's	K:_F
aa:and we'll	K5O^
aa:and we've	:AEl
aa:and will	8[<U
aa:and you	Ic/M
aa:and you'll	:[]C
aa:and you're	BT?a
aa:and your	KO?W
aa:and {x}	V@:_
aa:and £	iNM8
aa:another year	A]Y=
aa:any branch	]YD?
aa:apply for	FjL6
aa:are coming	BBcC
aa:are given	:^Y@
aa:are not	:0Dq
aa:are on	AA=d
aa:are still	@EFa
aa:are to	H?@a
aa:as a	F6Lj
aa:as its	[eH8
aa:as usual	]@FJ
aa:as you	<,Ps
aa:as your	F>Gc
aa:at #	#K_Y
aa:at all	5D@j
aa:at any	_a>?
aa:at midnight	ZXL@
aa:at noon	2;[Z
aa:at £	CIMa
aa:au {x}	>2@x
aa:auf das	aE>F
aa:auf dem	a??E
aa:auf ihr	4DJj
aa:auf ihrem	5GHi
aa:aus .	4UOQ
aa:away .	>IPa
aa:away with	IBFb
aa:back .	19_f
aa:back in	@MT^
aa:back into	HbHC
aa:back on	Z=6U
aa:back to	XDa=
aa:balance #	3ALm
aa:balance $	,CLt
aa:balance carri	?LLb
aa:balance £	?MOb
aa:bank statement	DCHa
aa:bank transfer	BKFa
aa:base $	E@Lc
aa:be $	9DMi
aa:be asked	IcFH
aa:be charg	Va=E
aa:be clos	@Bf=
aa:be cover	;MKZ
aa:be made	:TBY
aa:be out	BANa
aa:be paid	@BYY
aa:be releas	M@M]
aa:be sold	Z:a6
aa:be stopp	9;eN
aa:be taken	<QO_
aa:be £	9IMh
aa:because of	78Fo
aa:because the	QhF6
aa:because you	9XHb
aa:been cancell	<KHd
aa:been waiv	?NJa
aa:before .	Y7JW
aa:before that	?LEZ
aa:before then	Uc;:
aa:before you	P^[3
aa:before {x}	G<Dg
aa:begin .	K<a>
aa:begin at	DbGB
aa:beginn balance	;FMe
aa:beglichen .	BBDd
aa:bei uns	RN4R
aa:berlin de	DFBa
aa:beschlossen .	JBMa
aa:between #	Q;VM
aa:bij ons	;<_M
aa:bill .	=>Pa
aa:bis {x}	6*<~
aa:bles you	a>FP
aa:board #	<FAg
aa:book .	SA@U
aa:borrow .	KD=]
aa:both days	@_]9
aa:bring the	[@RB
aa:bring your	OH@V
aa:brought forward	BIHa
aa:busines check	BNOa
aa:but your	=@Ih
aa:by #	FEEb
aa:by a	?BaN
aa:by and	IDLd
aa:by bank	AMHa
aa:by direct	_@LG
aa:by phone	K=Kb
aa:by the	+M=n
aa:by then	lWC,
aa:by visa	?MOa
aa:by your	;EKg
aa:by {x}	AP)i
aa:c #	=FFf
aa:c .	=<Ah
aa:came in	<NNd
aa:can be	4XYP
aa:can have	C?[T
aa:can't come	=6Qi
aa:cancell .	?HKc
aa:cannot be	K^J=
aa:card on	IaO?
aa:carri forward	?LLb
aa:carry on	@U^B
aa:cash #	6B:j
aa:cash to	T=BP
aa:chang .	M:<]
aa:chang the	BbK@
aa:charg .	R_=G
aa:charge $	aJMA
aa:charge .	bNC>
aa:check #	6KJj
aa:check $	BNOa
aa:check the	>DDh
aa:chf #	>CHf
aa:city tax	@FKc
aa:clos .	OUb;
aa:clos balance	=KMd
aa:clos {x}	IHCa
aa:code #	>C[V
aa:code s	EuM*
aa:colour :	;_:S
aa:combo vaccine	GFIa
aa:come and	>TCU
aa:come first	<?XZ
aa:come off	aOJ=
aa:come out	<K_L
aa:come to	4fGD
aa:community centre	>IEc
aa:contact us	KCNa
aa:content will	bKK>
aa:continue for	I8Nd
aa:could not	>JKc
aa:cover by	<HL^
aa:cover for	FbJ?
aa:credit #	=HIb
aa:cut off	J@La
aa:d #	C>Ig
aa:das unten	_ML@
aa:date .	U<AT
aa:date :	F?Lf
aa:date due	8ONh
aa:date subject	JANa
aa:date {x}	^a?:
aa:day .	Y;5a
aa:day and	bJL?
aa:day for	5Q>]
aa:days before	X=EQ
aa:de #	@;Ra
aa:de la	[@=M
aa:de quoi	WG]<
aa:de visa	BDHe
aa:dem konto	aDED
aa:deposit $	9KMd
aa:desk for	ZY@A
aa:did not	J>He
aa:direct debit	c>DB
aa:do not	N6XR
aa:do noth	=;:i
aa:do the	=D[Q
aa:does not	;fLP
aa:don't make	gB]2
aa:done .	]Q<C
aa:dr .	CFCe
aa:due :	8ONh
aa:due date	Z?>N
aa:e #	GFHc
aa:e m	=ILd
aa:each month	fLO:
aa:easter .	Z==R
aa:effective date	F=Li
aa:ein .	c9;H
aa:eingegangen .	8CJi
aa:eingeht .	fA>;
aa:eingezogen .	a9BD
aa:el {x}	f6AD
aa:en #	W@ZA
aa:enclos .	@XEM
aa:end of	Qf;8
aa:end on	G3Nl
aa:ending #	_XL=
aa:ending balance	6KOj
aa:ending {x}	E4Mm
aa:ends .	6O@Z
aa:erhalten sie	=aHJ
aa:et le	XK=P
aa:eur #	2EbL
aa:eur .	V>IS
aa:even if	V<]<
aa:exist .	;NNd
aa:expir on	IdM>
aa:expir {x}	L@Jc
aa:expiration date	E4Mm
aa:expiry date	D@Nc
aa:expiry {x}	FDNa
aa:f #	B<Bi
aa:fail .	[<IJ
aa:fail which	ZaL*
aa:fall away	5TId
aa:faute de	WG]<
aa:fee #	7LNj
aa:fee :	>[HI
aa:fee for	6GJj
aa:fee of	?KKb
aa:final day	4Z?T
aa:first month	8BHk
aa:first three	AAAc
aa:for #	BHf>
aa:for $	i4J<
aa:for .	9GYc
aa:for a	7a<]
aa:for another	9V;T
aa:for christma	O:Ab
aa:for delivery	;DDf
aa:for free	@B@e
aa:for good	;JC_
aa:for next	cXb.
aa:for one	a6JO
aa:for payment	aJ@H
aa:for sale	<QD]
aa:for the	QL(V
aa:for two	;@Eh
aa:for you	B^Y5
aa:for your	V53[
aa:for {x}	LKaA
aa:forward #	7FFj
aa:free .	26_Z
aa:from #	%,cY
aa:from $	<>If
aa:from the	Rf>;
aa:from then	=W=Q
aa:from your	7LIb
aa:from {x}	@bKF
aa:from £	ACMf
aa:full .	9<Lm
aa:further .	MbM?
aa:fällig .	t^9#
aa:geschlossen .	F:Ei
aa:get a	9E>h
aa:get the	9;Gk
aa:get your	@>aM
aa:get £	BJKa
aa:getyourguide ticket	DFBa
aa:give you	7O;e
aa:go ahead	V<?R
aa:go on	<PRS
aa:go up	F=Lf
aa:goes from	59Gl
aa:goes to	c+^.
aa:goes up	;IMe
aa:gone .	9=fP
aa:gracia .	S7<V
aa:gültigkeit .	GaI@
aa:h #	'7#~
aa:h .	9:cF
aa:h à	HLAb
aa:haben wir	=;Eg
aa:hall .	9C9o
aa:has been	%C7~
aa:has come	=SE[
aa:has to	b_B5
aa:have a	YF?U
aa:have been	T2QU
aa:have not	a[H>
aa:have paid	Z:GL
aa:have the	5?aS
aa:have to	NBe>
aa:have your	a6NB
aa:hcp combo	GFIa
aa:holiday .	Q<GV
aa:home .	a;W@
aa:home loan	EKKa
aa:hope to	;FBc
aa:house is	@OIW
aa:höhe von	7LJj
aa:if it	>W:V
aa:if paid	aHH@
aa:if you	WJj3
aa:if you're	W9HT
aa:if your	JQ_>
aa:ignore the	;KNf
aa:ihr konto	4DJj
aa:in .	NZX<
aa:in a	[;MN
aa:in by	Q>YL
aa:in credit	9DEh
aa:in der	/6Ll
aa:in full	=VBW
aa:in höhe	7LJj
aa:in maine	TE=P
aa:in on	<ONd
aa:in the	%QV^
aa:in your	a.6T
aa:inc .	CFLb
aa:incl .	RW@I
aa:instead .	<E:g
aa:instead of	hLL8
aa:insurance #	_XD>
aa:insurance payment	>JK_
aa:interest party	:AGc
aa:internet transfer	BNOa
aa:is #	aEKB
aa:is cancell	>IKd
aa:is coming	>[[>
aa:is enclos	@=Jh
aa:is gone	6_UD
aa:is in	4X>a
aa:is lost	:l>6
aa:is no	89Bn
aa:is not	Z?>N
aa:is now	E?Da
aa:is off	B_?M
aa:is on	27@s
aa:is paid	>FFb
aa:is the	^UE;
aa:is void	?FGc
aa:is your	i@=H
aa:issu on	MeO<
aa:ist nicht	;UaJ
aa:it !	gKH7
aa:it .	O6Ec
aa:it as	=AFe
aa:it back	0TWb
aa:it for	7WHa
aa:it goes	8=lB
aa:it in	6=Wb
aa:it is	7h<F
aa:it on	Y@FV
aa:it or	AdJ?
aa:it up	7YCR
aa:it was	<TDR
aa:it will	Mc8G
aa:its last	a^K=
aa:join fee	=KGc
aa:keep borrow	KD=]
aa:keep it	H5ZZ
aa:keep the	ZCa9
aa:keep your	FR@T
aa:konto .	7DEl
aa:konto ab	eJM:
aa:kwh #	<HMi
aa:l #	KGEc
aa:las #	4W5R
aa:last one	YA<W
aa:late fee	?EJc
aa:later .	[@GM
aa:latest .	[1;U
aa:le {x}	I36i
aa:let us	SB?X
aa:life insurance	>JK_
aa:like to	>aH@
aa:live in	TE=P
aa:loan emi	EKKa
aa:lock .	_[B:
aa:lock in	DKMa
aa:longer appli	=GFe
aa:longer be	BhL8
aa:longer exist	;NNd
aa:look at	VD<W
aa:lost .	<i;8
aa:m #	@F>l
aa:m .	-[RP
aa:maine you'll	TE=P
aa:marri licens	AABa
aa:matter goes	fGC<
aa:may be	ga>-
aa:mon #	<:9q
aa:mon {x}	FMAc
aa:money in	3A[Z
aa:month .	P?La
aa:month after	UeL5
aa:month are	BCCa
aa:month to	>g:<
aa:morn .	?I?h
aa:must be	6a6N
aa:must have	YaX0
aa:möglich .	C@b>
aa:n #	g4G?
aa:n page	)BEv
aa:need .	P7YX
aa:need do	=;:i
aa:need not	WK=S
aa:need to	HcU?
aa:net #	<LNd
aa:net pay	2IMo
aa:new one	=aFD
aa:niet meer	@[>K
aa:night at	EGHb
aa:no change	9>Cf
aa:no charge	CFIa
aa:no exception	eLK<
aa:no further	<c?X
aa:no longer	"o5E
aa:no more	YaK@
aa:no need	X<XE
aa:noon .	8XRK
aa:normal .	B?Eg
aa:not .	6HAg
aa:not a	iT>1
aa:not be	'5bg
aa:not need	6>Bk
aa:not take	YH;Y
aa:not the	nXE.
aa:noth .	09>q
aa:noth to	<Ah=
aa:now .	?<Li
aa:now clos	?LM]
aa:number .	Z9AZ
aa:number of	@@Kj
aa:of #	cI7E
aa:of $	]96L
aa:of it	O:Jb
aa:of the	X9WI
aa:of this	=CJd
aa:of unit	DAKf
aa:of your	6_:T
aa:of {x}	h2ID
aa:of £	7FFp
aa:off .	']Ah
aa:off your	@X]A
aa:offer to	Y]=@
aa:ohne abzug	dEF;
aa:on .	5<_V
aa:on a	;ZMY
aa:on date	MeO<
aa:on file	=bJC
aa:on it	<>Ji
aa:on our	<CIc
aa:on the	V="a
aa:on this	=CBe
aa:on top	fJL;
aa:on us	4<>o
aa:on you	aWM8
aa:on your	'@Rr
aa:on {x}	X*LV
aa:one .	=1Ji
aa:one year	Y2IV
aa:only .	?GF_
aa:ontvangen .	:@Dh
aa:op .	@_:N
aa:op uw	8FIf
aa:open .	H>>b
aa:open again	:=Hg
aa:open the	PaA@
aa:or ask	gJA:
aa:or by	8LXX
aa:or it	KT_2
aa:or no	jGA7
aa:or the	aO_%
aa:or we	O9h1
aa:or you'll	9[^9
aa:or {x}	:H;n
aa:order the	KI^=
aa:our client	gZ>3
aa:our counter	S^M@
aa:our new	@=Ne
aa:our standard	J7Nm
aa:out .	LX@N
aa:over .	;^a6
aa:over te	cF@=
aa:over to	5ZI^
aa:p m	<=dB
aa:page #	T6:Y
aa:paid for	N5?]
aa:paid in	9IJf
aa:paid on	;MMf
aa:paid £	=IMd
aa:part of	:>_P
aa:party added	:AGc
aa:pass .	JdL;
aa:passport office	@NDZ
aa:pay #	@@Hd
aa:pay for	:=aJ
aa:pay in	_A@H
aa:pay noth	ADDe
aa:pay purchase	BMMa
aa:pay the	t225
aa:pay your	;GJe
aa:payable by	cMM;
aa:payable {x}	=MLc
aa:payment #	6IJl
aa:payment credit	>JK_
aa:penalty .	eFK;
aa:per lastschrift	hIG7
aa:period of	I8Nd
aa:permitt .	?@?e
aa:plac go	UN@T
aa:please .	c)QB
aa:pm #	;HUT
aa:pm .	K7bF
aa:pm and	L@>g
aa:pm or	AM@g
aa:pm rm	EH;j
aa:pm upstair	DM@b
aa:premium rule	JANa
aa:previou balance	ANNa
aa:price is	=aNE
aa:purchase upi	AMMb
aa:pursuant to	EaN?
aa:r #	a:=G
aa:rate .	UaK:
aa:reach you	<FId
aa:read week	?NOb
aa:receiv thank	7OOj
aa:reken .	7EFg
aa:renew .	@uH+
aa:renew it	?LBZ
aa:renew or	DeO<
aa:reopen on	BMHb
aa:replac by	KCLa
aa:republic day	HGKa
aa:result :	<@Ic
aa:return to	H<5d
aa:room #	:=aX
aa:rs #	::Jm
aa:rs .	eEC@
aa:runn .	[?FO
aa:s $	P>FU
aa:seat #	BGbA
aa:see the	U4YT
aa:see you	<9>j
aa:sein .	aa>;
aa:seine gültigkeit	GaI@
aa:send it	=JHd
aa:send the	]a=5
aa:send you	6@Ag
aa:sent to	I@[Q
aa:service code	>ZIK
aa:settl .	;IKb
aa:sgd #	?HIf
aa:shall be	P>[@
aa:shall have	Q>ZG
aa:should be	8B>j
aa:sign .	BP>Z
aa:single licens	>;?d
aa:six month	<^a>
aa:small busines	BNOa
aa:so come	7@Gi
aa:so does	][I=
aa:so don't	^A@F
aa:so ignore	?@Nh
aa:so it's	7@Gk
aa:so no	7;cK
aa:so please	^b36
aa:so that	Y7c-
aa:so the	,8Yo
aa:so there's	>?Ih
aa:so you	SC>[
aa:so you're	?FIc
aa:someone else	T>WF
aa:sort it	ST@N
aa:stand .	aA<G
aa:start {x}	fFL>
aa:statement .	=HMc
aa:statement will	?DJa
aa:statt .	AEBc
aa:stay until	FCIc
aa:stop .	FfE9
aa:subject to	<;Cl
aa:suit me	dKK;
aa:sum :	f?F;
aa:sun #	BBDc
aa:t #	AADe
aa:take it	K7[T
aa:take place	YH;Y
aa:take the	@ZFV
aa:taken .	7GKj
aa:tax #	/AFs
aa:te maken	cF@=
aa:tell us	=PXR
aa:term ends	E[4d
aa:thank .	6IMj
aa:thank you	E6=e
aa:that day	D;Db
aa:that is	-VCf
aa:that the	KXZ;
aa:that we	M:f>
aa:that you	<aNL
aa:that's when	B8XY
aa:the #	n9B5
aa:the $	k:I:
aa:the account	[VS=
aa:the addres	KAMb
aa:the advance	aMJ@
aa:the amount	dUN9
aa:the app	Ba@C
aa:the balance	[W@9
aa:the bill	ZJ[@
aa:the box	?IaJ
aa:the card	UgL5
aa:the clas	?D]K
aa:the club	78^c
aa:the clubhouse	>L^E
aa:the content	fJK;
aa:the cost	Y@:P
aa:the day	a?8N
aa:the desk	0cDI
aa:the door	R6EZ
aa:the due	aEJB
aa:the end	Pe;9
aa:the fee	Y=IL
aa:the first	h3^5
aa:the full	IbHA
aa:the gate	2]CN
aa:the hall	EH@f
aa:the house	:I?b
aa:the last	aC7R
aa:the law	9<Hl
aa:the letter	?IIb
aa:the library	a>=M
aa:the list	V?8X
aa:the lock	PeF:
aa:the matter	oD@2
aa:the money	GQcE
aa:the morn	DK@d
aa:the new	@LI[
aa:the next	8YVN
aa:the old	9UCR
aa:the paper	b7;T
aa:the phone	9bZ:
aa:the premium	I<Ne
aa:the price	?UJW
aa:the pump	>=Ie
aa:the register	<eIE
aa:the rest	a=[8
aa:the same	ZWL?
aa:the sender	MG[?
aa:the slip	cHD@
aa:the sum	bBM?
aa:the term	aJJC
aa:the third	CELa
aa:the tin	aJG@
aa:the two	?U[L
aa:the very	gMK9
aa:the wait	aGID
aa:the weekly	9TGX
aa:the whole	dACA
aa:then .	pG82
aa:then be	C7Lj
aa:then it	HYZ3
aa:then on	KP=T
aa:then the	6e=H
aa:then you	^bG2
aa:there is	W>UT
aa:there will	;aGP
aa:there's noth	EEc@
aa:thereafter .	hQO7
aa:therm #	DFJb
aa:this time	H:Cb
aa:three month	@<@e
aa:through the	bJH?
aa:through {x}	=/Ex
aa:throw in	AFAc
aa:thru {x}	FJFc
aa:ticket berlin	DFBa
aa:till #	43dK
aa:till {x}	4aJV
aa:time .	[5OQ
aa:time :	:85u
aa:to #	7'@u
aa:to a	aFAK
aa:to an	PbB>
aa:to avoid	GdYA
aa:to come	kPN1
aa:to do	O5VS
aa:to go	LeB:
aa:to have	O]<M
aa:to hold	6HaR
aa:to keep	]k6+
aa:to month	>g:;
aa:to noon	>C;j
aa:to offer	?CaG
aa:to other	_EY9
aa:to our	?HAd
aa:to pay	n2T6
aa:to return	BCBc
aa:to school	?@i8
aa:to see	;@Ci
aa:to send	aC@O
aa:to stop	ZT@C
aa:to the	XWU9
aa:to thursday	EHAg
aa:to you	S+.i
aa:to your	C:=h
aa:to {x}	%"@~
aa:to £	?JMc
aa:today .	:EJh
aa:tot kwh	DKNa
aa:total #	c5?S
aa:transfer #	?NNb
aa:transfer to	AMIb
aa:treat as	dE^3
aa:turn up	@EHc
aa:tussen #	;B^I
aa:twelve month	I;Kf
aa:two year	;XBX
aa:u #	AFDa
aa:uhr .	@GHg
aa:um #	;CBk
aa:und damit	N@Oa
aa:under the	?S@a
aa:unit #	^F>F
aa:unles the	cMK9
aa:unles you	'z@-
aa:unpaid .	=FKe
aa:unten genannte	_ML@
aa:until then	@LK[
aa:until {x}	6*Uh
aa:up #	IHa?
aa:up .	AV?T
aa:up by	A=Ki
aa:up for	I;Lf
aa:up on	BDHd
aa:up to	:GDd
aa:upi #	8HIn
aa:upi amazon	BMMa
aa:upstair at	CJEd
aa:us .	P<7c
aa:using the	aA^:
aa:usual .	aAID
aa:uur .	:B9k
aa:vaccine #	EEHb
aa:valid until	K:Mg
aa:van uw	eFJ<
aa:very latest	gMK9
aa:visa b	DDId
aa:visa card	:@Mj
aa:von #	U@CQ
aa:von ihrem	jHJ5
aa:von selbst	A?^T
aa:vor .	CHDb
aa:want .	K9E[
aa:want a	;GaU
aa:warm up	JGc<
aa:was the	;MNe
aa:was £	8JNi
aa:we are	P[X;
aa:we can't	EZg*
aa:we have	&5^l
aa:we hope	7:Ak
aa:we need	dRA<
aa:we shall	aV5I
aa:we won't	=SOW
aa:we'd hate	[TK=
aa:we'll add	AGCc
aa:we'll forget	cNJ=
aa:we'll give	6:<o
aa:we'll have	a?P?
aa:we'll leave	aAS:
aa:we'll post	eY?7
aa:we'll put	UaB;
aa:we'll send	W@<V
aa:we'll take	2c_8
aa:weather allow	F<Ff
aa:weather permitt	<:>h
aa:week .	4LEf
aa:well done	CELa
aa:werden .	=@[Q
aa:when the	dH4F
aa:when we	N;YN
aa:when you	VG@T
aa:when your	FeM;
aa:which is	^aG;
aa:which mean	4?Dl
aa:which the	Z];6
aa:which we	O@@]
aa:will come	[6FR
aa:will go	cHL@
aa:will need	@oB1
aa:will no	ClJ4
aa:will not	@WRS
aa:will then	=bIC
aa:will write	78<k
aa:wird die	>DEg
aa:with dr	><R]
aa:with it	Y]B@
aa:with no	E:Jh
aa:with thank	9KLf
aa:with the	4NaK
aa:with us	J;6k
aa:with your	MfEK
aa:withdrawal #	>HIe
aa:without a	9C;d
aa:without any	I@aA
aa:won't be	5]<a
aa:work .	=HBe
aa:work days	8:Ci
aa:worth £	DFEe
aa:would be	e>@@
aa:would suit	kFE3
aa:write to	78<k
aa:year #	;@aG
aa:year .	2E=j
aa:year start	aEOG
aa:year {x}	J=Me
aa:you #	BIBc
aa:you $	<MOe
aa:you .	hACB
aa:you a	D;=g
aa:you are	K[b<
aa:you asked	69Lp
aa:you can't	IeK;
aa:you do	Q>DU
aa:you don't	>a?O
aa:you for	]E8J
aa:you get	<;Jg
aa:you have	@NTW
aa:you live	TE=P
aa:you may	4^CL
aa:you must	IjB3
aa:you on	:cGE
aa:you paid	K9B^
aa:you pay	V-BY
aa:you should	JeN;
aa:you the	479q
aa:you to	af:5
aa:you want	?Qc:
aa:you were	=3Fr
aa:you will	5q?5
aa:you would	/Y?U
aa:you £	3LNn
aa:you'd like	;ZW@
aa:you'd rather	bD:L
aa:you'll be	7a^:
aa:you'll get	EGKa
aa:you'll need	BU@R
aa:you'll owe	,HFt
aa:your #	9YBa
aa:your .	W49Q
aa:your account	>D5f
aa:your bank	%;Cz
aa:your bill	<YLS
aa:your card	d(7N
aa:your current	@ANf
aa:your deposit	V;F]
aa:your first	D48j
aa:your is	;AIi
aa:your licence	X^G9
aa:your money	<[UH
aa:your monthly	7DKk
aa:your name	<[>X
aa:your new	D9Jg
aa:your next	99W_
aa:your number	?eC<
aa:your old	7^@N
aa:your own	=OEZ
aa:your phone	RH?T
aa:your plan	[:HM
aa:your seat	?SKU
aa:your to	7aKM
aa:zero .	V;FX
aa:zurück .	0?eI
aa:{x} $	,JHu
aa:{x} .	a'GU
aa:{x} as	Hd@A
aa:{x} both	H8Mh
aa:{x} for	7J_N
aa:{x} if	rHA1
aa:{x} is	BLOa
aa:{x} page	8ONh
aa:{x} renter	F-Js
aa:{x} total	A"J~
aa:{x} unles	H:Ne
aa:{x} you	LgN:
aa:{x} {x}	bFDC
aa:{x} ⏎	+AFy
aa:£ #	Z:2V
aa:à #	><1o
aa:überwiesen .	AGMa
aa:€ #	[,2O
aa:€ .	[Z@>
aa:€ zu	9JNg
aa:⏎ #	dZ+:
aa:⏎ $	k6=8
aa:⏎ amount	cGI?
aa:⏎ net	1MOn
aa:⏎ no	;QBa
aa:⏎ paid	EG<^
aa:⏎ pay	aHIA
aa:⏎ result	<@Ic
aa:⏎ total	F6Hf
aa:⏎ £	aKI@
b0:!	3V9a
b0:#	M36i
b0:.	Z?1Z
b0:a	;>=j
b0:ab	63An
b0:about	;J'k
b0:accident	>:Bg
b0:account	D5Ae
b0:added	3DCm
b0:admission	DFEa
b0:admitt	><Gh
b0:after	Ia+I
b0:again	QD5]
b0:agm	;CAe
b0:al	N2[K
b0:am	TI6S
b0:and	D"Ay
b0:angegeben	BGGa
b0:appointment	>?4m
b0:approv	6BFe
b0:around	)C.s
b0:arriv	<C@f
b0:arrive	@9@j
b0:as	@iD7
b0:at	797r
b0:au	HK-^
b0:automatically	JANa
b0:award	>2;l
b0:b	2C7f
b0:back	)3Eq
b0:balance	,@Ds
b0:bank	3;9s
b0:be	DW=O
b0:before	5YaJ
b0:began	<@Eg
b0:begin	/'-~
b0:beginn	L6<b
b0:being	=^CK
b0:betaaldatum	V?DL
b0:between	8EAs
b0:beyond	8gA>
b0:bill	Y@HL
b0:birth	GAJa
b0:book	]0<Q
b0:born	:7:s
b0:bought	2.<u
b0:busines	bFFA
b0:by	WDf9
b0:card	6GKh
b0:cash	;KLc
b0:ceas	EcB=
b0:charge	F=E_
b0:check	1;?n
b0:clas	ZF>Q
b0:clean	@HBb
b0:clear	6>=k
b0:collect	;E<i
b0:collection	dDB=
b0:come	2S>e
b0:coming	3@>j
b0:commenc	>,Bt
b0:commencement	H?Ha
b0:complet	H6Ej
b0:concert	<D=i
b0:confidential	?<<e
b0:contract	GjH5
b0:cr	>NNb
b0:credit	9@Dh
b0:date	N>4a
b0:dated	I86g
b0:day	LC7_
b0:days	mJJ4
b0:deadline	a3LH
b0:debit	v;7+
b0:deliver	=C<k
b0:delivery	9;:i
b0:dem	MU;Q
b0:den	)91y
b0:deposit	7DNl
b0:dienstag	^@T@
b0:discharg	BBEc
b0:dob	;6=m
b0:done	V19X
b0:du	"-/~
b0:due	W"n8
b0:día	@XEW
b0:e	5bX6
b0:effective	%"8~
b0:el	CT.Z
b0:electricity	=^GG
b0:end	.N6a
b0:ended	52Fw
b0:ending	NU5M
b0:ends	+aBI
b0:even	CH>c
b0:exp	3a6I
b0:expect	[;CL
b0:expir	+[(T
b0:expire	Fk05
b0:expiry	0e;C
b0:fernfest	>;f:
b0:fine	kAI4
b0:finish	0c.H
b0:first	E9Ca
b0:fitt	@>Fh
b0:for	O">h
b0:freiburg	EBFa
b0:fri	Z*b6
b0:frist	aCDC
b0:from	%)%~
b0:full	7KJf
b0:fällig	W=^?
b0:generat	BC>f
b0:given	534t
b0:gone	9TDY
b0:grant	8,;v
b0:hall	=J?h
b0:has	>mG2
b0:hear	WD[?
b0:held	CJFa
b0:here	3J?m
b0:home	A>=d
b0:i	DDHa
b0:in	a22V
b0:inspect	@@Cd
b0:inspection	B;aM
b0:install	A?Cg
b0:instalment	N?AV
b0:invoice	<F@i
b0:is	N6<e
b0:issu	/'=~
b0:it	e7;B
b0:jan	;?Fi
b0:l	AEDf
b0:laps	Aq</
b0:latest	lA<9
b0:leav	8HDi
b0:leave	ALFd
b0:left	N;Ff
b0:lesson	DD9c
b0:limit	BAEb
b0:lodg	9D<k
b0:m	=d;A
b0:made	6B3w
b0:mail	1.0z
b0:make	PQ?O
b0:mar	5>>i
b0:me	3B?m
b0:meet	H=(g
b0:midnight	Y=9U
b0:mon	G6l7
b0:month	?MFY
b0:name	=86k
b0:notice	@.Gs
b0:o	FJKa
b0:of	<F,t
b0:off	U+/Z
b0:on	MN4d
b0:once	CfA:
b0:one	FB@a
b0:op	LQ([
b0:open	11-~
b0:or	%)Xp
b0:order	:DFf
b0:out	HV)T
b0:over	6I;b
b0:owe	>JNc
b0:paid	.2Fw
b0:party	6F?k
b0:pass	6*6w
b0:past	SaB<
b0:pay	X>EK
b0:payable	]38J
b0:payment	U/<Q
b0:per	.:Dt
b0:period	H"E~
b0:place	FBDa
b0:pm	:[DS
b0:post	:GEg
b0:prepar	?=Aj
b0:print	3:@o
b0:purchas	A;Cf
b0:purchase	A?Nd
b0:q	EB?f
b0:rd	aCE@
b0:read	0Y.Z
b0:ready	@IA^
b0:receipt	AH9l
b0:receiv	";7~
b0:record	D<@i
b0:reg	EFDg
b0:register	68,q
b0:registration	7;Jn
b0:reopen	F?Ea
b0:repayment	mB>3
b0:request	AA5k
b0:result	GGAa
b0:return	<6VV
b0:rev	E@Ac
b0:review	>?6j
b0:run	[?AL
b0:sat	J%eH
b0:saturday	a7WF
b0:say	mB84
b0:says	2e<A
b0:scadenza	AeH<
b0:school	II<c
b0:seit	:=@h
b0:servic	B7@i
b0:service	7QVI
b0:settl	9KMh
b0:ship	8=Gj
b0:sign	97;q
b0:since	("0~
b0:so	n>?D
b0:sonntag	BDDb
b0:spätesten	KY8T
b0:start	8"E|
b0:statement	;>8r
b0:submitt	DD:f
b0:sun	85bI
b0:sunday	f-HJ
b0:taken	?=Ah
b0:terminat	@j<7
b0:test	?)9t
b0:that's	mI21
b0:the	Y1KO
b0:this	(4-}
b0:through	"d5O
b0:thru	0_6M
b0:thur	F76f
b0:thursday	_9UD
b0:till	PZ.J
b0:time	J42i
b0:to	"v2Q
b0:today	=?Ge
b0:tot	-I)d
b0:travel	?aIJ
b0:trip	D?Ea
b0:tue	:;fA
b0:tues	^8[A
b0:tuesday	E2cK
b0:until	>dJF
b0:up	G_3P
b0:upto	_Y;;
b0:us	O=:Z
b0:utrecht	@=@d
b0:valid	C7@j
b0:validity	?R@R
b0:van	0//|
b0:visit	183u
b0:vom	9"<~
b0:voor	G:h<
b0:vóór	=Wg4
b0:was	;GHg
b0:wed	N3f?
b0:wednesday	X=VK
b0:weds	R>aC
b0:when	-Y@f
b0:year	ScB>
b0:you	M)3]
b0:your	O6<^
b0:zahlungsziel	cCE=
b0:zaterdag	AD=e
b0:zeitraum	CLJa
b0:{x}	Ti4;
b0:€	zAK'
b1:$	dKE?
b1:.	:gV=
b1::	6VXM
b1:;	?GIb
b1:a	%9Oj
b1:aais	F@Bf
b1:ab	Z8FQ
b1:abc	B(Fv
b1:accept	MBcC
b1:acces	CgG:
b1:account	Y?"V
b1:active	>a>D
b1:added	;DIf
b1:addres	<5Sa
b1:advance	cIF?
b1:af	AaDC
b1:after	Ie@=
b1:again	Q*UT
b1:agm	R:4W
b1:agreement	9P=a
b1:ahead	bFCD
b1:all	P?@W
b1:allow	:8Dl
b1:also	^Y<9
b1:am	9WUP
b1:amount	_C@G
b1:annual	CG=b
b1:anyth	<TF[
b1:appeal	9@Fd
b1:appear	9ABj
b1:application	=?VV
b1:apply	;>;j
b1:appointment	B<Lh
b1:aprè	<gB:
b1:arrear	LD@Z
b1:arriv	K4<e
b1:arrive	I7Ha
b1:as	%:D~
b1:assessment	Q8K[
b1:at	I*'q
b1:attend	GGBb
b1:auction	9AAk
b1:australia	@PF^
b1:auszahlung	7HJi
b1:automatically	V;IW
b1:available	0G;f
b1:away	9M7e
b1:b	/_(O
b1:balance	V3<V
b1:bank	_2EL
b1:bay	CDcB
b1:bedrag	g>5A
b1:been	?LGa
b1:before	V4RN
b1:befristet	<U5S
b1:began	E<Ee
b1:begin	+-A~
b1:beginnt	D<Ed
b1:below	]JQ:
b1:bescheid	<DDj
b1:betaal	aBB?
b1:betal	?GGb
b1:betalen	a?=C
b1:betrag	aJGA
b1:bill	FD5d
b1:birth	GDEc
b1:bis	WMT@
b1:bitte	2<o5
b1:blood	GEDb
b1:board	<?_M
b1:boiler	@;Cf
b1:book	=N:g
b1:born	BBFf
b1:both	TD=Y
b1:bought	BALe
b1:break	7CbI
b1:bridge	F:He
b1:build	?BGa
b1:busines	[P@E
b1:buy	@@@b
b1:c	73=x
b1:caduca	/a=J
b1:call	/N1n
b1:camp	;A@g
b1:can	_EZ=
b1:canada	Na@:
b1:cancel	>ZU9
b1:cancell	F>Hf
b1:card	MF>[
b1:cargo	OB@U
b1:case	]ZE;
b1:ceas	JaN@
b1:cease	;[FJ
b1:centre	>CZR
b1:ceremony	>?9j
b1:certificate	?G9_
b1:chang	US<J
b1:change	=EYQ
b1:charg	a2BO
b1:charge	K6@a
b1:check	bH7G
b1:christma	L<;^
b1:claim	S5aD
b1:clas	Ba>D
b1:class	>>@k
b1:clear	m6/E
b1:client	Y??K
b1:clinic	<aYD
b1:clos	:^HN
b1:close	EUi9
b1:club	T>;U
b1:code	@5Dm
b1:collect	]6-Q
b1:come	['FV
b1:coming	U<BS
b1:commenc	C4Mm
b1:commence	B-Ip
b1:complaint	AD>c
b1:complet	6c=J
b1:complete	<OA_
b1:compte	X@7N
b1:concert	VB@Q
b1:conclud	7j?:
b1:confirm	AHj7
b1:constaté	<IHg
b1:continu	;Q>Z
b1:contract	;D=e
b1:contribution	?CEb
b1:correct	;DDe
b1:council	B?Ga
b1:counter	E7_N
b1:coupon	>7Fi
b1:course	@aEK
b1:cover	:X;T
b1:coverage	>DCe
b1:credit	I64m
b1:cross	?KKc
b1:cuenta	hCD9
b1:current	EiE8
b1:d	6d?@
b1:d'expiration	KaMA
b1:d'ici	c<Y4
b1:dagteken	@BFg
b1:daily	E;9g
b1:dan	>XW;
b1:date	UH=V
b1:dated	CO<^
b1:datum	<9@j
b1:days	EH8_
b1:dd	<;@n
b1:de	P/4k
b1:deadline	J?f:
b1:deal	=aBM
b1:debit	P8RS
b1:decision	:BUV
b1:declaration	C.Ug
b1:delinquent	f6G>
b1:deliver	B?TV
b1:delivery	7A@g
b1:department	=D]P
b1:deposit	@A@g
b1:der	3d=H
b1:desk	P>QQ
b1:detail	3bf5
b1:dies	Lf::
b1:disappear	4aZ@
b1:discharg	a9=O
b1:discharge	HFHa
b1:do	aV9=
b1:dob	ECDd
b1:does	bA@N
b1:done	9SUP
b1:door	S7Ea
b1:dose	@D[K
b1:down	(M7g
b1:draw	5@An
b1:drop	O;c>
b1:dt	aF@A
b1:du	UdB6
b1:due	fI@>
b1:e	m4AE
b1:early	;@Ki
b1:effect	,a9L
b1:effective	b3DL
b1:einlösbar	=c<G
b1:el	[O?F
b1:electric	[E?K
b1:emisión	AECc
b1:empiezan	EABa
b1:employment	EBIa
b1:end	6k5@
b1:ended	3K7b
b1:endet	3U4V
b1:ending	@[LH
b1:ends	"_(R
b1:energy	a79I
b1:enrol	>CRa
b1:entre	AK=h
b1:entro	YU],
b1:entry	7X@O
b1:envelope	dIQ8
b1:er	L@A]
b1:erfolgt	<FGe
b1:erlischt	AhD8
b1:es	]1BL
b1:estimat	HBDa
b1:et	L@a@
b1:even	_AU?
b1:ever	?ZGN
b1:exam	3=iG
b1:examination	67^Y
b1:exercis	FBGc
b1:exigible	f;G>
b1:exp	3k<;
b1:expect	k?A:
b1:expir	?i1=
b1:expiration	=r;/
b1:expire	)XaF
b1:expiry	0g4@
b1:extraction	GFKa
b1:f	T9@[
b1:facture	KFJa
b1:fall	b*8H
b1:far	BeF;
b1:fee	V6-X
b1:fees	c9CD
b1:fermée	@IJ]
b1:filed	<5dH
b1:fill	2<>p
b1:fin	4W7R
b1:final	Ua9>
b1:finish	"h0K
b1:first	W'&X
b1:fitt	M68_
b1:fixed	0J;c
b1:flat	;YCU
b1:fly	?V8T
b1:flying	Y>?R
b1:follow	=33l
b1:food	=DDf
b1:for	JL<Z
b1:force	:Z;N
b1:form	F0ZQ
b1:fortnight	S?UL
b1:forward	AKFc
b1:free	S,M]
b1:from	H(5i
b1:full	[6CQ
b1:fund	Ea5V
b1:fällig	MM]:
b1:gate	=KDc
b1:gave	BJMa
b1:geb	EBGd
b1:geboren	A;Eh
b1:geldig	=N@X
b1:gilt	>R<X
b1:given	[7:Q
b1:go	_24U
b1:gone	:P?a
b1:good	;]*O
b1:goodbye	7]CM
b1:got	[>Y>
b1:grace	eEG5
b1:grant	>WHO
b1:gst	HIBc
b1:guarante	;b=D
b1:guarantee	IbH?
b1:gültig	3Q-a
b1:h	Y6:R
b1:had	@<Xa
b1:half	R=;U
b1:hall	B?4j
b1:hand	O>NW
b1:happen	hED9
b1:has	%/[a
b1:have	p@-=
b1:hear	?C[W
b1:heard	HBKa
b1:held	^2>M
b1:help	?[DP
b1:here	lC1@
b1:het	>;YV
b1:him	MD=Y
b1:hire	<UFR
b1:hold	;a1N
b1:home	U5VN
b1:honour	ZU<A
b1:hour	KP<T
b1:house	9??g
b1:hrs	>RaA
b1:ihnen	<DGg
b1:in	P"U^
b1:increase	;IMe
b1:inspection	E0dG
b1:instalment	P7CV
b1:insurance	88<o
b1:interest	Q;EV
b1:inv	CIMa
b1:invoice	"<E~
b1:is	P?NX
b1:iss	F?Nc
b1:issu	<=@p
b1:issue	)LDc
b1:ist	ZA1R
b1:january	;ODb
b1:join	;ACh
b1:journey	B^@L
b1:judgment	BJLa
b1:junta	CFIa
b1:just	L2Ea
b1:keys	<dAH
b1:kitchen	>;Ra
b1:know	4Jl;
b1:ksh	jCJ7
b1:kündigung	K9Ih
b1:lady	V@FN
b1:laps	/^;N
b1:lapse	<XDM
b1:last	M6"e
b1:late	<=@i
b1:le	a=Z;
b1:lease	3X=R
b1:leav	1><v
b1:leave	0O;h
b1:left	Ke==
b1:lesson	VZ:E
b1:letter	06Ri
b1:lieu	=>2n
b1:lift	9DGj
b1:live	CBHa
b1:loan	I6:e
b1:lock	8Rb1
b1:lodg	M<aJ
b1:lost	?cFE
b1:läuft	9Z:L
b1:m	5OB]
b1:made	>7Y^
b1:mail	44Lo
b1:make	FBDc
b1:match	9?Kj
b1:matur	<eE>
b1:maturity	3iD>
b1:me	LE>_
b1:mean	<KZW
b1:meet	W@*T
b1:member	>c<H
b1:met	>@aE
b1:meter	;>T_
b1:midnight	Hb6C
b1:minimum	0NMp
b1:minut	ADGb
b1:miss	EEAb
b1:moira	<K>Z
b1:monday	a;<a
b1:money	^D1J
b1:month	D6:o
b1:more	:MSX
b1:mortgage	=_EH
b1:move	R[2I
b1:moved	7=Ya
b1:must	a;@G
b1:möglich	<VQP
b1:name	2RN_
b1:need	BcM>
b1:new	<YFY
b1:next	a=SG
b1:nicht	ZS?H
b1:night	9><n
b1:no	?<El
b1:noch	1EN]
b1:not	[02f
b1:noth	5EKj
b1:notic	>D?f
b1:notice	.^7X
b1:now	T@?T
b1:nur	G>Da
b1:nämlich	a^J9
b1:née	FCEa
b1:o	E=Ed
b1:of	M94h
b1:off	Te?;
b1:offence	@ENc
b1:offer	G9;g
b1:office	O@^L
b1:officer	DQb:
b1:on	T+oD
b1:online	R8[C
b1:only	6[8V
b1:op	42dK
b1:open	J2Ja
b1:order	=M8a
b1:out	3d8Q
b1:outstand	fCF:
b1:over	2a-S
b1:page	aDb2
b1:pago	8ADk
b1:paid	_I0G
b1:paiement	aDIB
b1:paper	?;9j
b1:parent	WB=V
b1:parish	KKBa
b1:part	M<CZ
b1:parte	:GIe
b1:partir	@AAf
b1:party	W<9V
b1:passport	G5Va
b1:pate	HA?e
b1:pay	a:+L
b1:payable	j29=
b1:paying	aA=E
b1:payment	b2-M
b1:penalty	TH=S
b1:period	/A?n
b1:permit	K^K?
b1:phone	C?:i
b1:pick	CGIa
b1:place	0J7j
b1:plan	bfO+
b1:plann	W=CQ
b1:play	3V8X
b1:please	QbE-
b1:point	B=VY
b1:policy	46<p
b1:post	R25a
b1:postmark	J@?a
b1:pour	[8Y>
b1:premis	=^GG
b1:premium	6:Hp
b1:prepar	DCGc
b1:present	O@FX
b1:pric	BHGb
b1:price	CP>]
b1:print	T1/a
b1:produc	BINb
b1:property	Z6=T
b1:protect	E^@F
b1:prélevé	eEJ<
b1:prélèvement	T@DT
b1:public	@FHc
b1:publish	FDMa
b1:purchase	<=Lf
b1:quarter	O:<]
b1:quarterly	:[GW
b1:quimper	FCEa
b1:r	3U>a
b1:ran	F;Hf
b1:rate	Ij:=
b1:read	32a^
b1:ready	M25c
b1:receipt	>:P^
b1:receiv	T5TM
b1:rechnungsdatum	?BDb
b1:record	=CEe
b1:redeem	CK5a
b1:refresh	Bf>7
b1:refund	9DJf
b1:register	74bT
b1:registration	FM?Y
b1:releas	P<DV
b1:reminder	<G@h
b1:remit	eCB:
b1:ren	F-Js
b1:renew	KW.S
b1:renewal	0Z7O
b1:rent	OX:O
b1:reopen	?BCh
b1:repair	@eE>
b1:reply	5<Hb
b1:report	;;?o
b1:requir	Nd4C
b1:resolv	=IJe
b1:respond	=@@d
b1:rest	MN2Z
b1:restart	7E?l
b1:retir	D@Gc
b1:return	10aV
b1:review	2>Xc
b1:ring	BF;e
b1:road	:T:_
b1:roof	EDAb
b1:room	7AX_
b1:round	SC=U
b1:run	O8D]
b1:runs	"S(^
b1:s	79Vf
b1:sail	U=AU
b1:salary	V;HP
b1:saldo	EHHa
b1:sale	58Dq
b1:same	NJ_:
b1:saving	=;Ci
b1:say	^VB@
b1:says	@?>d
b1:scan	;9S]
b1:schedul	]65L
b1:school	59bO
b1:season	3QZK
b1:seawell	BBFa
b1:second	jGB7
b1:secretary	MEe8
b1:security	BAEe
b1:see	/=:o
b1:seen	=BCf
b1:seit	F=If
b1:send	L53a
b1:sent	:A?i
b1:servic	97Ub
b1:service	=DZX
b1:será	;U@S
b1:session	L7aJ
b1:set	X==P
b1:settl	u:8/
b1:settle	YB?M
b1:settlement	aFJB
b1:sgd	BKKa
b1:shift	?S=W
b1:ship	=@Ff
b1:shoe	;D^N
b1:shop	FU=W
b1:shout	ACd<
b1:show	@DKf
b1:side	=BHf
b1:sie	<>Lf
b1:sign	Q2aL
b1:skip	?GTY
b1:slot	8>If
b1:soit	i>:8
b1:sold	?@>e
b1:somit	Lc@@
b1:spent	Qi<1
b1:staat	4GFj
b1:stand	S99[
b1:start	9"H{
b1:stay	2l6<
b1:stop	/k'E
b1:store	@DXY
b1:street	C;>l
b1:sunday	9IbJ
b1:supper	9?=i
b1:support	@AGc
b1:surcharge	_FI@
b1:surgery	WE>Q
b1:suspend	?9Cg
b1:switch	@HFd
b1:take	a<:J
b1:tank	;AVX
b1:tax	FS;S
b1:teacher	D<ZP
b1:tenancy	E8@h
b1:tenant	:a=P
b1:term	>Z.T
b1:termin	=BEc
b1:termina	OT:N
b1:terminat	5c<F
b1:terminate	@gC=
b1:test	7HaT
b1:that	?IVY
b1:the	K4"m
b1:them	2UZK
b1:there	:N3f
b1:this	g/M>
b1:three	aLLA
b1:through	0_3S
b1:thursday	BECd
b1:ticket	>eT8
b1:tiendra	HDGa
b1:till	L=aN
b1:time	c@JE
b1:timetable	H@Ea
b1:to	M>?a
b1:took	>;7h
b1:town	MB?]
b1:train	>=Hj
b1:transfer	B4@k
b1:transport	?@Gi
b1:travel	ZP8L
b1:treasurer	kA=7
b1:treatment	@W[@
b1:trip	?ABg
b1:u	5XDc
b1:uiterlijk	];]3
b1:uiterste	T?DN
b1:unit	9a>R
b1:unpaid	a6@L
b1:updat	?UFU
b1:upi	?HGd
b1:us	U9XM
b1:usd	aMKA
b1:use	-PCa
b1:used	5i9A
b1:v	8?6p
b1:vacat	7h:A
b1:vaccination	=7U]
b1:valable	;N7^
b1:valid	8a&L
b1:validity	?d??
b1:validité	;f<=
b1:value	0<aS
b1:vence	Im<1
b1:verliert	GaI@
b1:verloopt	;a;J
b1:vers	;=WY
b1:versammlung	JMAb
b1:versé	?DCe
b1:vertrag	?lH3
b1:visit	T<RO
b1:void	/l:@
b1:voraussichtlich	;GJf
b1:voucher	GALb
b1:válida	DaC@
b1:wage	X7<P
b1:wait	_;WC
b1:want	a.QJ
b1:ward	=BBe
b1:was	28=v
b1:water	><Ie
b1:way	@BHc
b1:we	<>7k
b1:we're	5>8n
b1:week	I+Ai
b1:when	kC>7
b1:which	R5aK
b1:will	9V<U
b1:window	X18U
b1:wiped	:^DM
b1:wir	E79c
b1:wird	SR4M
b1:with	S-VR
b1:without	dADA
b1:wordt	Y?AP
b1:work	0MTW
b1:writ	8_V3
b1:written	Z;HM
b1:wurde	?<Ge
b1:y	>@?i
b1:year	?</q
b1:yes	>?7h
b1:you	a/8a
b1:your	RQ-S
b1:yourself	gE<?
b1:zahlbar	K48_
b1:zahlung	j=@7
b1:zeitraum	D?Lg
b1:zone	DIGd
b1:{x}	1W6b
b1:£	u>F.
b1:échéance	QY<H
b1:überweisung	i?>6
b1:€	Z;>L
b2:$	N.9a
b2:%	<aEO
b2:.	KD=_
b2::	2YYO
b2:;	G0Ra
b2:ab	7PFZ
b2:abc	FmL3
b2:abonará	=FGd
b2:abrechnungszeitraum	G?Fc
b2:accept	bBEB
b2:account	VN:M
b2:admission	@F?c
b2:after	h49C
b2:again	:HcC
b2:agre	5W;c
b2:all	j79O
b2:allow	a7ET
b2:am	6U]S
b2:amount	^E9G
b2:an	>UOP
b2:and	Yt60
b2:angebot	@:@e
b2:annual	,9aW
b2:any	9JcQ
b2:arrival	EC<h
b2:arrive	DBGb
b2:as	NR<Q
b2:asked	N=9Z
b2:aura	DJ=d
b2:avise	>Ad<
b2:award	bf@-
b2:b	YD?P
b2:baby	]E@L
b2:back	@FP^
b2:balance	[8?O
b2:bank	a2[=
b2:bar	7EFg
b2:becom	[@MU
b2:bedrag	C@=d
b2:been	Y5'_
b2:before	S@<a
b2:bei	P4=X
b2:being	a]J6
b2:betrag	S=?T
b2:between	<?Dp
b2:bill	6:Bv
b2:bite	eJL;
b2:bitte	j8L3
b2:blood	CCc>
b2:bond	aZC>
b2:book	M0O[
b2:booking	DE>e
b2:bought	?AIe
b2:brought	>HaK
b2:buchen	cIM=
b2:by	OR(Y
b2:c	CbKB
b2:calendar	c=DB
b2:call	A0aW
b2:came	R><[
b2:can	=5bR
b2:carri	>S9W
b2:case	:;Xb
b2:cash	BGAd
b2:certificate	Cc@C
b2:charg	V<IR
b2:charge	bAZA
b2:check	Af4E
b2:christma	7FEk
b2:claim	6E8k
b2:clas	;^W@
b2:clear	u=:2
b2:clinic	B<:k
b2:clos	EE0e
b2:close	eE@A
b2:code	UZ?C
b2:collect	c8NB
b2:collection	:aIY
b2:come	>N*d
b2:commenc	AeN?
b2:committee	aI>J
b2:complet	GDOa
b2:concert	@GGe
b2:contract	8XBM
b2:counter	jA?;
b2:course	;<Ck
b2:court	F?XS
b2:cover	4_6J
b2:coverage	D<Fg
b2:credit	LV@M
b2:current	9DJh
b2:cut	b=DL
b2:cycle	>DLf
b2:data	=J>_
b2:day	XE%X
b2:days	gR98
b2:debit	^9CS
b2:deduction	aEJB
b2:del	O6]H
b2:delivery	EX>T
b2:den	bFDA
b2:depart	ECLc
b2:deposit	XOa>
b2:des	a<<H
b2:desk	FR=Z
b2:die	L2Lb
b2:direct	97Ql
b2:discharge	J?Bb
b2:discount	7^BP
b2:dit	aMM?
b2:do	R:UP
b2:document	FAEc
b2:door	;:Fi
b2:dose	:>WV
b2:down	5CSa
b2:draw	@>Bi
b2:drop	1KX^
b2:du	PV?L
b2:due	['^?
b2:e	;IOb
b2:each	1BIn
b2:early	ICFa
b2:easter	CHDa
b2:eerste	?KKc
b2:effective	<aGI
b2:electricity	85ac
b2:en	L)X[
b2:end	Oa6E
b2:endet	Xa==
b2:enter	@CBf
b2:es	1OYQ
b2:est	MZ<M
b2:estimat	>T_E
b2:eur	_F@G
b2:euro	>9Ag
b2:even	=A:f
b2:every	;9cQ
b2:exam	FGAd
b2:exhibit	F>Ja
b2:expect	5QA^
b2:expir	7jF8
b2:expiration	;nE3
b2:expiry	>aEC
b2:f	6XHQ
b2:facture	AFEa
b2:fall	UK:P
b2:farm	BI?a
b2:fecha	7D?i
b2:fee	X;<O
b2:fell	8A?h
b2:final	_/8N
b2:finish	?>@c
b2:first	E>Ia
b2:five	>KLd
b2:fixed	^aF3
b2:flat	=[CK
b2:flight	DEHa
b2:force	>X?M
b2:form	oI^&
b2:free	*^.T
b2:fri	AH>h
b2:from	SY]>
b2:full	R_Y4
b2:fund	hJ@4
b2:für	=FDb
b2:get	YJ3S
b2:gets	a=AH
b2:give	m@6;
b2:given	MR;S
b2:go	UI*U
b2:goes	IY2R
b2:good	Qa<B
b2:got	MC=]
b2:guarantee	HCHa
b2:had	_E;M
b2:half	I<[P
b2:hall	96aS
b2:hand	M>YQ
b2:has	a[F:
b2:have	6RTZ
b2:haven't	JQ^7
b2:hear	?A?f
b2:her	PE2X
b2:het	_83L
b2:him	;=aI
b2:hire	3LKY
b2:his	a23W
b2:history	CIEa
b2:hold	_/]L
b2:home	BF8c
b2:hotel	JC=_
b2:hour	?><i
b2:house	a:IE
b2:hygienist	@>[O
b2:i	a+CL
b2:i'm	9FDf
b2:if	[5a=
b2:ihnen	DAFa
b2:ihr	C9Eg
b2:ihre	bBLA
b2:ihrer	G?Fa
b2:information	C=Lf
b2:inspection	CK>_
b2:insurance	;AFe
b2:interest	2;Iq
b2:into	9;Fo
b2:invoice	V67Q
b2:isn't	hN6A
b2:issu	L1Mp
b2:issue	4,Fy
b2:ist	JZV=
b2:it's	@h3A
b2:jour	T<CZ
b2:k	GFJb
b2:keep	aD;R
b2:kindly	MGb;
b2:know	A[a=
b2:kündigung	8XCU
b2:la	ZC-P
b2:land	>EId
b2:landlord	^?;L
b2:last	C]%R
b2:late	9BFj
b2:lease	X9Aa
b2:leave	PO6[
b2:left	84Fo
b2:lesson	P@=V
b2:lift	]O@D
b2:like	jGA9
b2:link	]NZ3
b2:list	A7_Z
b2:llu	_@DB
b2:loan	7WFS
b2:loopt	=W@P
b2:lot	CBMd
b2:machine	BJ;^
b2:made	>CCg
b2:mail	;db.
b2:make	YD4_
b2:me	q6L)
b2:medical	F;WX
b2:membership	:cBD
b2:menu	C<Dg
b2:meter	F??f
b2:mile	<bEB
b2:minimum	gdK-
b2:miss	.>Yb
b2:mon	D>aQ
b2:money	vB7,
b2:month	RH=S
b2:monthly	f;:?
b2:mot	=_:R
b2:move	:68m
b2:moved	:SZN
b2:mr	Q0XR
b2:mrs	6<Ua
b2:my	]:RN
b2:n	BHJc
b2:name	X]c,
b2:need	O8YQ
b2:net	cIB?
b2:neuer	EHHa
b2:new	WZ*G
b2:next	aX]0
b2:nicht	=^=P
b2:night	=Z]@
b2:noch	Ai@6
b2:nominat	;KLf
b2:normally	CCBa
b2:notice	2X7a
b2:now	_PP=
b2:number	_C2Q
b2:nur	@N@Y
b2:o	P5Fa
b2:of	<LDa
b2:offer	?5>l
b2:office	E7]U
b2:old	NI:a
b2:on	S2TX
b2:one	bJ>D
b2:only	4WUK
b2:op	9FAk
b2:open	9MJa
b2:openstaande	TE?T
b2:original	?ABf
b2:other	8ECh
b2:out	aS/I
b2:owe	]?BJ
b2:own	@?XU
b2:package	S_H<
b2:paga	h@=:
b2:page	1COk
b2:paid	^T1D
b2:parent	AX<Y
b2:park	2ERb
b2:pass	CiH4
b2:passport	=YSJ
b2:past	];FP
b2:pay	a95S
b2:payer	S7<U
b2:payment	M59[
b2:payroll	?CXa
b2:pension	P8C_
b2:per	YYH@
b2:period	FP=W
b2:periodo	EBLf
b2:photo	;?9j
b2:piano	[>>L
b2:pick	88_U
b2:plac	A?XR
b2:place	;[EK
b2:plan	0GPa
b2:please	SP)^
b2:pls	bJE?
b2:pm	@F[L
b2:point	HDIa
b2:policy	4S5W
b2:poll	BA?f
b2:post	VA=T
b2:premium	X_K>
b2:prend	<[=J
b2:present	FcI:
b2:previou	HALc
b2:pric	G:Eh
b2:price	<FDc
b2:print	<BXW
b2:protect	BeG=
b2:próxima	=a?M
b2:put	aKJA
b2:quarter	?GNb
b2:quote	C:Gg
b2:r	M16_
b2:rabi	>MYJ
b2:ran	C:Ie
b2:rata	aFF?
b2:reach	R@>a
b2:real	bIF?
b2:receipt	<FRa
b2:receiv	/KHr
b2:rechnungsbetrag	DFAa
b2:record	<?Ej
b2:register	[[D?
b2:registration	abH6
b2:reiseversicherung	@W>O
b2:relevé	@ID_
b2:remain	Ei><
b2:ren	DeI=
b2:renew	:Y@T
b2:renewal	?P;a
b2:rent	W>SK
b2:rental	WaE<
b2:reply	CIaA
b2:report	D>US
b2:request	>Bd?
b2:return	;ZXF
b2:ring	U;k3
b2:road	TU@K
b2:roof	@W>^
b2:room	O??_
b2:rota	;?7j
b2:rs	cB<A
b2:run	,aVJ
b2:runs	PZ8G
b2:régler	]:;K
b2:s	5v8,
b2:salary	?MKa
b2:sale	C5Cm
b2:saw	C;Gg
b2:say	49fV
b2:says	UF=S
b2:school	_57V
b2:se	-W2Y
b2:season	1J6m
b2:second	I<8a
b2:see	T9?S
b2:send	a1=V
b2:sent	B;[W
b2:sera	Y:;U
b2:seront	;FAg
b2:service	A[*X
b2:set	?CJc
b2:settle	g?@;
b2:settlement	iII8
b2:shar	<A_Q
b2:shed	;>Ya
b2:should	P63]
b2:show	ACDf
b2:shut	5_>G
b2:sie	X@aB
b2:sign	.0Hp
b2:sind	^>?O
b2:so	Z=9Q
b2:solde	?DGc
b2:sort	fHA=
b2:spend	6]LS
b2:spring	H@Ib
b2:st	[Ua9
b2:stand	D^<R
b2:start	IZ]?
b2:state	CEIa
b2:statement	3AFr
b2:stay	:C>d
b2:still	o6@6
b2:stop	AiE9
b2:storage	G;Jf
b2:store	YbC9
b2:street	1:aV
b2:student	9=Ei
b2:su	W;DN
b2:subscription	@eI:
b2:such	U?FT
b2:summer	F9fA
b2:switch	=SJS
b2:table	BIHa
b2:tagen	X?DO
b2:take	c/=S
b2:taken	S:CZ
b2:tax	L[8J
b2:te	]?;I
b2:tell	,Rk)
b2:tenancy	I@Mb
b2:term	9EU[
b2:terrace	ALaC
b2:test	6QEa
b2:text	FC:d
b2:than	V9Z=
b2:that	LMc=
b2:their	J7WV
b2:them	TO;S
b2:therefore	JeL<
b2:they	<_<L
b2:this	V0QR
b2:thursday	6B<k
b2:ticket	BAJc
b2:till	^XE>
b2:total	2>Bs
b2:transaction	=ACd
b2:travel	?CGa
b2:trial	;JJ[
b2:truste	<JDi
b2:turn	<:;i
b2:two	7aIL
b2:under	9WBS
b2:unit	<=YU
b2:uns	?g>9
b2:until	0T:U
b2:up	TN0R
b2:us	BQCa
b2:use	/p2>
b2:uw	9-We
b2:valid	7QYL
b2:validity	:e9?
b2:valuation	;=VV
b2:van	9jC@
b2:virement	@HJa
b2:votre	P77[
b2:voucher	LcM?
b2:vous	V=Z6
b2:válida	<HB^
b2:want	V@PK
b2:was	@8Fi
b2:we'll	SK4U
b2:week	[[V:
b2:went	=>Gi
b2:were	L?A[
b2:when	TH?V
b2:which	a+aE
b2:who	9<Rb
b2:wind	;YAN
b2:window	W?FR
b2:wird	0<Br
b2:without	^?RJ
b2:won't	?MKa
b2:work	=UDU
b2:would	S?;[
b2:written	=aKL
b2:year	;V=T
b2:yearly	=AGh
b2:you're	4:Xh
b2:you've	?ZZ@
b2:your	Q9@a
b2:zahlung	7CHi
b2:zone	ACJd
b2:£	U61W
b2:ª	:GIe
b2:été	57?r
b2:€	K(0d
b:!	]M=F
b:$	k04M
b:%	UR0P
b:;	bEIC
b:?	5;a^
b:aa	8Q>a
b:aais	F@Bf
b:ab	HC5a
b:abbonamento	<Z8O
b:abbuchung	k@D5
b:abc	=aDJ
b:able	N[8K
b:ablesung	DBGa
b:aboard	E@dA
b:abonar	a<=F
b:abonnement	LO=U
b:about	,>^a
b:above	R]1F
b:abrechnungszeitraum	C;Bg
b:abroad	S>YS
b:accept	O[X;
b:acces	6t7.
b:accident	;7Aj
b:accommodation	;WIY
b:accord	BSc?
b:account	a9=L
b:accreditation	?GGa
b:ach	:KNf
b:acquitter	iEH6
b:acros	eDJ<
b:actie	=,;r
b:action	P<C[
b:active	=a>C
b:activity	;:Cj
b:actual	FGHe
b:add	T6QO
b:added	05:y
b:additional	X?FQ
b:addres	=ORU
b:adeyemi	T=GS
b:admission	P99d
b:admit	4c8E
b:admitt	F;>i
b:adult	H_<P
b:advance	[7=L
b:ae	GJGa
b:af	AaDC
b:after	Pa1F
b:again	J#S_
b:against	Z?GM
b:age	?=@i
b:agent	A?P^
b:agm	G6.f
b:ago	XcE:
b:agre	XR0K
b:agree	LG^@
b:agreement	6p;F
b:ahead	d1DI
b:aid	*a^H
b:airline	@@=d
b:airport	?:@h
b:al	_-WD
b:alarm	<OUS
b:all	[D<P
b:alle	FDBa
b:allotment	Q]=D
b:allow	NY1H
b:allowance	8CJi
b:along	PD7X
b:already	9;Kn
b:als	^N?G
b:also	JOc>
b:amende	hGF9
b:amount	i50F
b:ams	GCEd
b:amy	:<Di
b:and	QNb?
b:angebot	?9@f
b:angegeben	BGGa
b:anna	DEJb
b:anneli	4=Aq
b:announc	B9Ki
b:annual	PMb;
b:annuity	>SE^
b:another	X^R6
b:answer	62?p
b:antiviru	=]>J
b:anträge	>Cb@
b:any	E/dV
b:anyone	I;dF
b:anyth	dJV7
b:app	H<^H
b:appeal	9/nB
b:appear	G5XV
b:applicable	K=Le
b:applicant	5=Al
b:applicant's	>IMd
b:application	F)Lh
b:apply	H4T^
b:appointment	*JWX
b:approv	BG>_
b:approval	>e9C
b:apr	X=BO
b:aprè	<gB:
b:apt	?CKh
b:arbeiten	@>Cd
b:are	aNMA
b:around	7@*r
b:arr	ICGc
b:arrangement	cS?<
b:arrear	:41q
b:arriv	I,1o
b:arrival	90[X
b:arrive	JJ6a
b:as	J^;K
b:ash	@D8i
b:aside	VM5P
b:ask	aAi)
b:asked	NC)_
b:asking	E8;b
b:assembly	>>Mb
b:assess	4=Gs
b:assessment	K(ZV
b:assistant	KBMa
b:assurance	=a=E
b:attend	3)_X
b:attestation	AHGa
b:attorney	IfM:
b:au	PM?P
b:auction	4@Ao
b:audition	@ABd
b:auditor's	L;La
b:auf	96Th
b:aunt	^:IP
b:ausgleich	dE:E
b:australia	@PF^
b:auswei	EaEA
b:auszahlung	)7:x
b:author	JF=_
b:authoris	=cHF
b:authority	X_M<
b:auto	Tg66
b:automatic	a7CN
b:automatically	Y3HV
b:available	HK8Z
b:ave	[ZF?
b:avec	@_CI
b:avez	R5VJ
b:avis	CABa
b:avise	>Ad<
b:avoid	b>:H
b:avon	DD@b
b:award	FK.^
b:b	>aKJ
b:baby	A0Ij
b:back	1CkT
b:badge	1h=E
b:bag	@V^G
b:bags	C>Hf
b:bail	9UAW
b:bakery's	8DHh
b:balance	]U-H
b:ballot	+5gM
b:banco	fIJ9
b:bank	U-NV
b:bank's	<]EJ
b:bar	_?<H
b:barcode	8=Cl
b:bath	EaDF
b:bay	7F^S
b:beach	@UFU
b:bean	;9]T
b:bear	_?IF
b:because	X[@C
b:bedrag	]6,P
b:bedroom	ABKd
b:been	U=QT
b:bees	LCh:
b:before	YIW?
b:befristet	<U5S
b:began	4*<z
b:begin	8D,o
b:beginn	WF<S
b:beginner	@@<h
b:beginnt	D<Ed
b:begleichen	hC=:
b:begun	WaC<
b:behandlung	@BJf
b:bei	aF/K
b:beim	WH?O
b:being	TQ,P
b:beitrag	G@H]
b:beitragsrechnung	ECEa
b:bell	YA9N
b:below	I<ZN
b:bench	R>AX
b:benefit	C]5Q
b:bereit	BDGa
b:berth	dOG>
b:bescheid	V5SL
b:beschreibung	:?<g
b:best	>?=f
b:beste	>WIV
b:bestellen	DDEa
b:bestätigen	6MUW
b:betaal	aBB?
b:betaaldatum	U<AN
b:betaalt	b96E
b:betal	=@Df
b:betalen	X=<N
b:betrag	a41O
b:between	@7Jk
b:beyond	1^8N
b:bezahlt	7DLi
b:bezwaar	D?c=
b:bicycle	9FZY
b:bien	V:>Z
b:bike	9XaE
b:bill	d,5Z
b:bin	:Z5X
b:binnen	h;6>
b:bins	5?Go
b:bird	7:An
b:birth	@9Aq
b:birthday	E67k
b:bis	IVa@
b:biscuit's	>HBa
b:bit	VcB7
b:bitte	d"q"
b:bitten	X:]1
b:block	(SVV
b:blood	50]V
b:board	@'gQ
b:boiler	;?<l
b:bond	DL?^
b:bonu	9LXT
b:booking	;=WT
b:bookkeeper	dIM>
b:booster	;;h;
b:born	75;z
b:borrow	_TK=
b:both	l@G=
b:bought	ND/^
b:box	6WH[
b:boxe	?@Df
b:branch	C1Z_
b:break	Q:d<
b:breakdown	DaJB
b:breakfast	R9SP
b:bremen	>BCf
b:bridge	8H?b
b:bring	l"BF
b:broadband	LJ8[
b:brought	P<YP
b:brown	FS@Z
b:buchen	pFL0
b:budget	=AHe
b:build	NY8N
b:builder	O3?g
b:built	D9Ge
b:burial	AeM=
b:burn	EGIa
b:burst	BEFe
b:bus	JH;[
b:busines	YH?M
b:buy	6+Dr
b:buyer	T4aK
b:by	a@a;
b:ca	_VJ@
b:cad	CJNa
b:caduca	/a=J
b:café	S@AV
b:cake	J78e
b:calendar	k9@:
b:california	EA@c
b:calle	;cCC
b:came	H27l
b:camp	-7iB
b:can	P6TT
b:can't	+gTI
b:canada	I]7O
b:cancel	,Oi8
b:cancell	<OP]
b:cannot	Ta:B
b:cantine	K?AZ
b:car	=VIU
b:caravan	YP@F
b:cargará	]>FH
b:cargo	Z@<J
b:carnet	>aY9
b:carol	BICb
b:carpet	@@SZ
b:carri	<GT[
b:carry	P_9C
b:cars	<<d@
b:carte	,aJN
b:case	K<Ga
b:cash	k6"E
b:cashback	<>Le
b:cashier	Z77X
b:castle	@a=M
b:catch	BDLa
b:ce	UWZ6
b:ceas	:t=+
b:cease	-v70
b:cemetery	EC=b
b:cent	<JEi
b:centre	F4W_
b:ceremony	;;[P
b:certifi	VbI:
b:certificate	"sFA
b:certify	9N@c
b:cessera	<k>5
b:cette	aO7A
b:chair	J<YM
b:chance	iH@9
b:chang	6@dW
b:change	"*xC
b:channel	X7GU
b:charg	_"7Y
b:charge	p2E=
b:charity	=:Hj
b:check	CR8^
b:chemistry	FGCd
b:cheque	_+FM
b:ches	9HA_
b:chez	B7Bg
b:child	_7@N
b:childcare	EcE@
b:chimney	9CBi
b:chk	FFDc
b:choic	=;j:
b:choir	PY9M
b:choose	(Om9
b:christma	Y.0W
b:church	Y?AK
b:cineplay	9UK^
b:cita	;4Co
b:citizen	U@^B
b:city	E7Bg
b:claim	9%a^
b:claimant	FG>^
b:clas	>VCV
b:class	^4:S
b:clean	GL:a
b:clear	m;<:
b:clearance	8F=c
b:clerk	W?.^
b:client	Z56N
b:clinic	+AaQ
b:clock	E<]N
b:clos	PI:V
b:close	OXd6
b:cloth	EJHa
b:cloud	;c=C
b:club	@XDV
b:clubhouse	T=CV
b:coach	Z61T
b:code	6KOa
b:colin	G@<d
b:collect	a"^D
b:collection	g62F
b:college	Va?A
b:com	OO>S
b:come	RY9K
b:coming	D=/g
b:commenc	(??m
b:commence	8>@m
b:commencement	>5Dk
b:comment	8-q?
b:commission	<B>d
b:commissioner	G=^H
b:committee	O<WN
b:company	>34r
b:compensation	9EIh
b:competition	@EIa
b:complaint	E=;e
b:complet	/U7a
b:complete	L@^E
b:completion	Z8@R
b:compte	R5SO
b:compteur	AACb
b:comunidad	WB@P
b:con	SU/N
b:concert	86%x
b:conclud	3o95
b:conferr	=>:i
b:confidential	>;<f
b:confidentiality	IELa
b:confirm	=%gY
b:connection	<ICe
b:consular	[LY6
b:consultation	I5<e
b:consumer	?A^R
b:content	2T@]
b:continu	;Q>Z
b:continue	Se@;
b:contract	,k<E
b:contractor	944n
b:contractor's	?WCN
b:contrat	MO=U
b:contrato	5s?-
b:contravention	DIKb
b:contribute	@C_I
b:contribution	f,1O
b:contrôle	;Y9S
b:convict	GDFc
b:cook	@?^J
b:copi	L=f>
b:copper	]U_5
b:copy	7MXT
b:corn	BIFa
b:corner	YP=L
b:corolla	@RGV
b:corporate	CBDa
b:correction	0;fH
b:cost	]+NL
b:cotisation	K?Fa
b:cough	cVI:
b:could	h"DG
b:council	1N+l
b:count	^0KT
b:counter	bA]9
b:country	AaDD
b:county	WB>[
b:coupon	Q#9t
b:coupée	HCFa
b:courier	6;<m
b:cours	?HCf
b:course	*;Wg
b:cover	9j+H
b:coverage	+gI?
b:cr	=MMc
b:craft	_TG@
b:crat	<=_J
b:creat	ABCa
b:credit	,I?q
b:cros	@YGO
b:cross	?JId
b:crouch	GCEb
b:crown	<NaB
b:cs	BEIg
b:cuenta	d<6C
b:cuota	d48D
b:current	:b;M
b:cut	e"KO
b:cutt	:OLg
b:cycle	9:Gk
b:d	D^7I
b:d'expiration	=S@R
b:d'ici	c<Y4
b:da	aE/G
b:dacosta	F9_K
b:dagteken	<<Ak
b:daily	A:7j
b:dal	C:Fg
b:damage	8F^V
b:dan	8Ta4
b:dance	@ACa
b:dann	>@^H
b:das	F?7b
b:dat	XRR=
b:data	8O7a
b:date	RG<]
b:dated	F::l
b:datum	73=r
b:daughter	N=?_
b:days	hV39
b:dc	aNJA
b:dd	V9?Y
b:dead	;W@Y
b:deadline	a+_=
b:deal	/X3Y
b:dear	8YCY
b:debe	n<35
b:debit	~+E,
b:debt	d8=E
b:dec	AABg
b:deceas	:=Ci
b:december	Q=IW
b:decide	C99e
b:decision	)8Hm
b:declan	UI7Y
b:declaration	;O_I
b:deduct	f>F=
b:deduction	a16N
b:deed	1>Hk
b:defence	:4Ra
b:defendant	6>9n
b:degree	;4]]
b:dein	@ADc
b:delinquent	g3>?
b:deliver	.0W_
b:deliveri	>DGc
b:delivery	.F,p
b:dem	OM7W
b:demand	a<?M
b:demande	<92m
b:den	Z=OJ
b:denpasar	GD8f
b:dental	E?@i
b:dep	AILb
b:depart	@?Bm
b:department	86Rd
b:departure	8:=p
b:deposit	a79N
b:der	aENC
b:description	5FKl
b:development	=WEU
b:devez	oAE/
b:devic	<PAV
b:devolución	-4]T
b:di	ZX5D
b:did	,2Ay
b:didn't	>=Ah
b:die	KN@W
b:died	DFGc
b:dienstag	^@T@
b:dient	bC<B
b:dies	IjG5
b:difference	UC?P
b:digital	E?Df
b:dinner	<?WY
b:direct	F-Ld
b:directly	DFIa
b:disappear	1eY<
b:disc	FeF=
b:discharg	a39a
b:discharge	W4KV
b:disclosure	FFJa
b:disconnection	gGI9
b:discount	aE3R
b:dishwasher	?@@f
b:disposez	RB[@
b:disregard	/HBr
b:district	8<1p
b:dit	TA:W
b:dividend	*A?w
b:diwali	>@eD
b:do	_LX8
b:dob	7/9w
b:doc	<HMg
b:document	:=]U
b:does	aH@J
b:doesn't	c?a0
b:dollar	a/-R
b:domain	;a<N
b:don't	)_?i
b:donation	=@7k
b:door	BI0a
b:dos	iH?8
b:dose	'2cP
b:double	/+_[
b:download	?a[3
b:dr	=2.r
b:draft	S1OR
b:drawn	c=GB
b:drink	<Q?a
b:driv	/QaM
b:drive	5aHH
b:driver	B:[[
b:drop	T?aB
b:dt	gE@9
b:du	6QNZ
b:due	b7c6
b:dues	Y72S
b:duty	[D;N
b:décembre	=A]L
b:día	=a>M
b:dû	aIMA
b:each	V,ZL
b:earlier	@XXL
b:earliest	9E[M
b:early	#7Ey
b:earn	6D<i
b:easter	(O_X
b:eat	C<8g
b:edition	@CCf
b:ee	AC@g
b:eee	HHGa
b:eerste	=JKe
b:effect	;],R
b:effective	G<>f
b:effectué	<>@h
b:eft	IC8a
b:eight	D?>i
b:ein	WZX0
b:einddatum	=m<2
b:eine	W]:A
b:einer	_Y:9
b:einlösbar	=a<J
b:einspruch	ECc;
b:election	4L:b
b:electric	UG=U
b:electrical	CU=W
b:electricity	-aQP
b:eleven	=OGV
b:elternabend	=?YS
b:email	6WaF
b:embassy	QC9[
b:emergency	?PF]
b:emisión	=A?f
b:empiezan	EABa
b:employee	EILb
b:employer	%17}
b:employment	=MB[
b:en	GEeD
b:enclos	@2_Q
b:end	Be6C
b:ended	<I3e
b:endet	CaO?
b:ending	Ge7F
b:ends	*m4E
b:energy	_C6K
b:engineer	*@Va
b:enjoy	.a3a
b:enrol	K=QW
b:enter	5MWW
b:entitl	5UCa
b:entre	7>UZ
b:entri	nO65
b:entro	aSa'
b:entry	U]K@
b:envelop	LA>^
b:envelope	p>B2
b:erfolgt	;DFf
b:erhalten	6>>i
b:erlischt	AhD8
b:error	[Ga:
b:establish	A;Jf
b:estate	E=>_
b:estimat	3AZZ
b:estimate	93;o
b:et	/:iM
b:eur	f5.E
b:euro	X+4U
b:eve	TD@S
b:event	@N^G
b:ever	?YEO
b:every	U>NS
b:everybody	W>>T
b:everyone	K:9c
b:everyth	W:8_
b:ex	6;>m
b:exam	@.hG
b:examin	>LFa
b:examination	F.cL
b:example	<Z=N
b:exces	a7DK
b:exchang	=9Ah
b:exchange	83<r
b:exclusive	?O<]
b:execut	BBAc
b:executor	N=Ba
b:exemption	9fJ?
b:exercis	;;Dh
b:exhibit	<;?j
b:exhibition	;-=s
b:exigible	j:F:
b:exit	3AW_
b:exp	(i0A
b:expect	N6"e
b:expens	<LMe
b:expir	2o'@
b:expiration	-w2/
b:expire	3lP6
b:expiry	"~0'
b:extend	R_7@
b:extension	Y>KV
b:extinguisher	FgH8
b:extra	7QWa
b:extraction	GFKa
b:eye	=:cI
b:f	VX3F
b:faciliti	@I;c
b:factura	6=aJ
b:facturación	@EFc
b:facture	J+7f
b:factuur	BDKb
b:factuurdatum	=?Ae
b:fahrzeug	AS:[
b:fail	3;Ct
b:fair	J6WY
b:faire	aY:9
b:fait	<89k
b:fall	bT,@
b:family	MP9U
b:fancy	]:RQ
b:far	8a>R
b:fare	FX3U
b:fargo	;GJe
b:farmer	R=@S
b:faro	J>Df
b:fast	89Y^
b:father	@LL^
b:favour	ZX:M
b:favourite	>J@^
b:fax	:IBg
b:february	cZ>6
b:fecha	T9TO
b:fed	CJLa
b:fee	p)(H
b:feed	b?HB
b:fees	{+&2
b:fell	9O;f
b:fence	8=:l
b:fermée	@FI_
b:fernfest	>;f:
b:ferry	R::a
b:festival	M:Fc
b:fetch	<WaF
b:few	=PDa
b:field	8]<N
b:fifty	EeN>
b:figur	=HUZ
b:figure	]>DJ
b:file	:GgP
b:filed	:Rb@
b:filing	I4i9
b:fill	K5aJ
b:film	8@?i
b:final	bKBA
b:finance	F?Db
b:financial	@COa
b:finanzreport	CDLb
b:find	CW>[
b:findet	AEBc
b:fine	g'(D
b:fingerprint	5=eK
b:finish	1j"L
b:fire	<a7P
b:firm	MC<Z
b:first	_4;T
b:fiscal	CAIe
b:fish	OdN9
b:fit	Ra:D
b:fitnes	@FC^
b:fitt	L..h
b:fitter	N<Aa
b:fix	aj5,
b:fixed	=j/@
b:flat	;]TI
b:flight	502{
b:floor	:1Fm
b:flower	@;bS
b:flu	=6cQ
b:fly	1U]N
b:flyer	@ADd
b:flying	Y;;S
b:follow	U'NV
b:food	6KLc
b:force	1]/N
b:forderung	<LNd
b:forget	1Q6l
b:form	;.pH
b:fortnight	a6LD
b:forward	H8aH
b:found	^7<K
b:four	RS>N
b:fr	?BcB
b:frai	M<[I
b:fram	<KF_
b:free	1NIa
b:freeze	M?L_
b:freiburg	DAEc
b:fresh	=X@W
b:fri	Y)a:
b:friend	:g3I
b:frist	aS:9
b:from	R?9b
b:front	bE9P
b:fuel	HJ:a
b:full	a]4=
b:fully	8ZDQ
b:fund	WZ&L
b:funeral	@;:g
b:further	R:RU
b:fällig	SFb2
b:fälligkeit	V?BQ
b:fälligkeiten	eHI>
b:g	GT8X
b:g'day	@HHa
b:gala	JB?b
b:galette	EIFa
b:game	5BBl
b:gaps	>CFd
b:garage	MM5T
b:garantie	:q<1
b:garden	0F,j
b:gas	>DKb
b:gate	Ha)M
b:gave	8Z/Y
b:gaz	BGMb
b:gb	=m:7
b:geb	EAGe
b:geben	@[VA
b:geboren	=8?j
b:gebucht	CLLa
b:gebühr	=IGe
b:geld	e4>B
b:geldig	8Z9P
b:generat	?B=i
b:gets	nK16
b:gett	;HZQ
b:gibt	;8Ra
b:gift	J&1e
b:gilt	PT3P
b:girl	@@=g
b:give	aTL>
b:given	YK"W
b:giving	=Y;S
b:go	Y@=S
b:goes	IH"c
b:going	LP9V
b:gold	=L?[
b:gone	)_4W
b:good	@b?G
b:goodbye	2[AR
b:graag	_6[<
b:grace	u;6&
b:grant	0c,V
b:gras	K>Aa
b:grateful	gH?;
b:gravel	S>BR
b:great	>CDd
b:green	4aVI
b:gros	=DFe
b:ground	]3=N
b:group	:J=b
b:grove	KFJa
b:gst	9@;r
b:guarante	8f<@
b:guarantee	2u82
b:guest	6B?n
b:guilt	aHFB
b:guitar	N?Ia
b:guthaben	0AGo
b:gutschrift	6??j
b:générale	A=:f
b:gültig	/Z,S
b:haben	FR9]
b:had	4*Iw
b:half	q0CB
b:hamburg	E@Bc
b:hammer	:GMg
b:hamper	H<Ca
b:hand	L:OY
b:happen	m?A3
b:harbour	PS7Q
b:harbourmaster	SH@T
b:harold	@EG^
b:harvest	4=9n
b:hasn't	k81K
b:hauptuntersuchung	8o-;
b:haven't	HfG>
b:having	OCc>
b:he	S+IV
b:he'll	EZ4U
b:he's	iBY4
b:head	ND9a
b:health	CEgG
b:hear	D:aU
b:heard	8Z@R
b:heat	WH7S
b:hedge	75Rg
b:heeft	?M;Z
b:held	V(E]
b:hello	-a@X
b:help	cI7F
b:her	M4Bg
b:hereby	H[?L
b:hereof	V=GY
b:heritage	9Z<a
b:het	S=NR
b:hexavalent	>H>h
b:hey	>UZI
b:hiermit	T7ZL
b:him	B;S]
b:hire	WX-G
b:history	8>?m
b:hiya	8L<a
b:hm	a>BK
b:hold	LbT:
b:holder's	EeC;
b:holiday	Z,-a
b:home	8BLf
b:honour	M_5B
b:hope	L95_
b:hospice	H>]N
b:hospital	]^1?
b:host	J@;b
b:hot	:W<Q
b:hotel	X.QP
b:hour	82Mq
b:house	R_=F
b:hrs	9X_A
b:hurry	K?Da
b:hut	bZ>7
b:huurcontract	=c@?
b:hygiene	DaBC
b:hygienist	@>[O
b:höhe	Q??W
b:i	R>2_
b:i'd	x8J*
b:i'll	J20b
b:i'm	'32~
b:i've	R4>[
b:ich	f2IA
b:id	7G_R
b:ie	><=h
b:if	REb@
b:ignore	#;8|
b:ihn	[Y:@
b:ihnen	;18p
b:ihr	"nAC
b:ihre	KeN<
b:ihrer	@V@T
b:ii	G;Bc
b:ill	:GWa
b:im	Z@CP
b:immer	Y@DK
b:important	LbF?
b:importe	Z:2P
b:impos	?ABf
b:inc	BBCe
b:inception	V8@a
b:increase	3<Io
b:indemnity	MbJ>
b:inform	8LWZ
b:informamo	@^HF
b:information	aYA@
b:ingresaremo	4JBl
b:inscription	?J@a
b:inside	B[@L
b:inspect	57?p
b:inspection	(ZJW
b:install	>6An
b:installment	J:Ha
b:instalment	g(1E
b:instead	;-aa
b:insur	9X2W
b:insurance	"r-G
b:insurer	3N5k
b:interest	QG2X
b:internet	:H@f
b:interview	</_T
b:into	;=Hj
b:introductory	5hC?
b:inv	6CFi
b:invit	<<XV
b:invitation	D7Sg
b:invoice	N+3b
b:inès	CDHa
b:is	XT8M
b:isn't	aSB@
b:iss	@PDU
b:issu	"D2|
b:issue	>N2b
b:it	_OM=
b:it's	LhX/
b:item	4:jD
b:its	7W6]
b:jab	>AaY
b:jahr	X_A;
b:jahresbeitrag	m@@3
b:jan	QD@U
b:jo	FM;Z
b:joan	N?[M
b:job	8U@Y
b:john	GHLa
b:join	;+-u
b:jonna	a[E>
b:joseph	=AT[
b:jour	a<BT
b:journey	>]UF
b:judg	AEBd
b:judge	X;=Q
b:judgment	:FHj
b:jullie	=SUM
b:junta	CFIa
b:juror	?B@e
b:jury	=Q9]
b:just	H@]R
b:k	G[7N
b:kan	<;f>
b:kann	EBc;
b:karim	W<IX
b:karte	C8Ee
b:kaution	[:>M
b:kayak	;UFW
b:keep	abC6
b:keeper	S<J[
b:kept	Q9WS
b:kerb	@_a8
b:kes	_@DD
b:kettle	>7aL
b:key	QcL:
b:keys	@jM>
b:kids	H@Aa
b:kindly	fNY,
b:kitchen	=K_L
b:kl	U>EU
b:klasse	?4[T
b:km	?GJd
b:knock	_<CI
b:know	,bi2
b:known	>]KI
b:kommt	689m
b:komt	];WB
b:konto	U@FQ
b:krijgt	8;Ai
b:ksh	_60K
b:kundennummer	CCHb
b:kw	<NLd
b:kwh	7aHL
b:können	7dU6
b:kündigung	1f9F
b:l'échéance	X@IO
b:la	RK8W
b:laat	<Ae?
b:laatste	FCEa
b:labour	>W<V
b:lady	Z@DL
b:lake	E@Db
b:lamb	[<CS
b:lamp	<<WW
b:land	P1Ja
b:landlord	X40^
b:lane	J>7h
b:laps	/p.B
b:lapse	6h=<
b:laptop	eNG;
b:las	2.Y^
b:last	IaAH
b:late	a>"U
b:later	_MT8
b:latest	o5N4
b:launch	;6Dm
b:lawyer's	I;?b
b:lbs	CCCf
b:leaflet	F<Ie
b:league	ACDd
b:leak	<BEd
b:learn	>:aG
b:lease	Be0F
b:leav	H@K[
b:leave	FSd=
b:leclerc	@XGL
b:lectur	@JKa
b:ledger	a?FC
b:leed	A>Ef
b:left	E]9N
b:leistungsdatum	<BHf
b:lent	<BHd
b:leo	?IFc
b:les	]+CR
b:less	V:VN
b:let	GXf/
b:let's	lA68
b:lets	@nF0
b:lettre	;h9<
b:letzte	cBF=
b:letzter	_H<=
b:level	>[=P
b:levy	f3;E
b:lhr	E?m3
b:library	2RYZ
b:licence	-u"?
b:licens	6aMD
b:lieu	99RZ
b:life	Na[4
b:lift	R50b
b:light	]<JR
b:ligne	R=VM
b:like	mAX*
b:likely	@HLc
b:limit	HO7a
b:limite	kO?3
b:line	,V<X
b:lis	E?m3
b:list	)Baa
b:listen	C<bC
b:litr	>E4j
b:little	>Y>^
b:live	HJ8]
b:llu	_@DB
b:load	HE2d
b:loan	^@OI
b:lock	%NeH
b:locker	/bRN
b:lodg	@GaT
b:lodge	Y5ZM
b:log	=CXW
b:logg	;7Hj
b:longer	KaIA
b:look	93]a
b:loopt	6a1P
b:lorry	GT>X
b:los	??=g
b:loss	8EBi
b:lost	TQ<K
b:lot	j:>=
b:love	Y?YC
b:lovely	JKe;
b:low	?R@[
b:lower	?e@@
b:loyalty	@7:l
b:loyer	a=AG
b:ltd	BDKd
b:lucky	9>Eh
b:lump	V=IQ
b:luna	AeJ=
b:lunch	9BDd
b:läuft	1i3>
b:límite	d@A>
b:m	<b,H
b:maak	^AV=
b:machine	=KJZ
b:made	>2Qi
b:mahnung	CCHa
b:mail	;KSZ
b:main	=?Ag
b:maintenance	V7AS
b:maison	;?<h
b:make	d<IE
b:maken	J?ZP
b:man	T?;R
b:management	X9VG
b:manager	=TAW
b:mandate	2AYf
b:manufacturer's	HBIa
b:mar	S:>U
b:margaret	Ta:@
b:marina	=RAT
b:marine	BDGd
b:mark	BA>g
b:market	RZ@E
b:marri	><9h
b:mars	X<?R
b:mart	?>=g
b:match	:87q
b:maternity	<OIb
b:math	9R>^
b:matrícula	h>.E
b:mattres	<?<f
b:matur	Qa:C
b:maturity	@j5<
b:max	BHId
b:me	a%LK
b:meal	ZL[>
b:mean	f_X&
b:medical	0OlB
b:meet	I*Ka
b:member	aN5I
b:membership	"j0E
b:mend	@S?Z
b:menu	43Ql
b:merci	]6g.
b:meter	33Kr
b:mi	L52_
b:mick	GG@^
b:mid	KDIa
b:midnight	N].G
b:miete	m:E3
b:might	a?<K
b:mile	6aBJ
b:milk	6AEk
b:mill	SH=X
b:mind	T=QM
b:mini	@EMc
b:minimum	KnC?
b:minorée	fJH;
b:minut	47X]
b:minute	<BaT
b:mir	aBV7
b:mise	=A?g
b:miss	k4H@
b:mit	<YZH
b:mm	GAHc
b:mo	?BKg
b:mobile	CS8a
b:module	=?bC
b:moira	<K>Z
b:mois	<aa?
b:mon	L,kB
b:monday	S6SW
b:money	w5"=
b:month	V_7?
b:month's	Z:?[
b:monthly	cP2=
b:more	5SLa
b:mortgage	PK-U
b:most	A?^O
b:mot	0h1T
b:motion	?BaH
b:motor	0SFV
b:move	9<Za
b:moved	)9Yi
b:mr	L1V^
b:mrs	L<@b
b:much	5Y[N
b:mulhearne	;<Ek
b:multa	Y><P
b:mum	?BHd
b:museum	:II_
b:muss	Z^9=
b:must	ZXP8
b:mv	IBKa
b:möchten	;T[>
b:möglich	<VQP
b:n	PU:O
b:n'est	]WD8
b:na	IDLb
b:nach	WZS7
b:name	5GkI
b:named	dI<@
b:namely	bKI?
b:national	@FCb
b:natural	CiA9
b:ne	(_7a
b:near	D<Be
b:nearly	<dJH
b:need	aMb0
b:needn't	7?Bj
b:neighbour	5;>m
b:net	Z8=K
b:nets	U8@T
b:netto	cDI>
b:neue	UWO<
b:neuer	EHHa
b:neuter	B@]H
b:new	=HM_
b:nicht	TU>M
b:niet	6]<W
b:night	R;KY
b:nine	J?C]
b:no	<FIh
b:noch	G]@J
b:nog	BV@R
b:nominat	9ILg
b:nomination	2;dE
b:non	N:?]
b:noon	VQ[=
b:normal	T>9^
b:normally	9;;k
b:northbound	@IHf
b:nos	=:>k
b:nota	E>Ce
b:note	G8,i
b:noth	?G(h
b:notic	<d;O
b:notice	4WDa
b:notre	[_B:
b:nov	BDIc
b:november	DJIa
b:now	YN?H
b:nr	3ZCR
b:number	VG^@
b:nur	3T/a
b:nurs	]QD?
b:nurse	7GJa
b:nutzungsrecht	@]JF
b:ny	dMM=
b:nächste	;S]@
b:nämlich	a^J9
b:née	FCEa
b:o	HC<b
b:objection	,5y0
b:oblig	GA@^
b:occupy	EaIA
b:ochoa	Y5FU
b:oduya	C^d3
b:off	NY=L
b:offence	08@t
b:offer	##O~
b:offert	V5:[
b:office	R4aM
b:officer	7L_S
b:offre	8<Bi
b:ohne	aX9<
b:old	-M;g
b:oluwaseun	F>Ba
b:once	XaN<
b:one	aVAA
b:one's	5?<l
b:online	Y'a>
b:only	?_JM
b:oom	ECEa
b:open	;<Xa
b:openstaande	TE?T
b:operation	O=OY
b:opt	88g@
b:optician	EbEB
b:orchard	>JCe
b:order	G@5h
b:ordinary	77;s
b:organ	GA?c
b:original	69Tg
b:originally	9KJe
b:orlando	HVa8
b:otherwise	n_9+
b:ou	QCa5
b:our	I"9~
b:ours	:M@^
b:out	=_IN
b:outage	D8?k
b:outside	6R=W
b:outstand	^7RB
b:outward	BE:i
b:overdraft	7dFN
b:overdue	R:5d
b:overpaid	T?JY
b:overpayment	ZC=M
b:overtime	1?a]
b:owe	f&0K
b:owed	Y54P
b:owes	4=>m
b:own	:@Ta
b:owner	a,PK
b:package	MeB7
b:paga	_;a-
b:pagará	X>>O
b:page	;HaU
b:pago	W58R
b:paid	PI,_
b:paiement	aDIB
b:paint	W38a
b:painter	=;8i
b:pair	EDCc
b:pan	FAHb
b:panel	D?Eg
b:panto	I=9d
b:paper	/dSP
b:par	J:WV
b:parade	?>Be
b:paragraph	>E^I
b:parcel	>/Nj
b:parent	LN"^
b:parish	cR5A
b:park	NFaF
b:part	j9"F
b:parti	N?@_
b:partir	U?@V
b:party	65Xd
b:parvenir	^U6>
b:pas	FZ1Q
b:pass	*t)B
b:passenger	AJFa
b:passport	"HiP
b:password	?U?R
b:past	]^8:
b:pate	HA?e
b:patient	SG0Z
b:pawn	aADE
b:pay	{*"G
b:payable	f"&L
b:payer	aJ4C
b:payez	d<=C
b:paying	b.GE
b:payment	o""P
b:paynow	fA4A
b:payout	2BHl
b:payroll	2?Po
b:pays	L01b
b:peak	;EGk
b:penalty	_:6I
b:pencill	>C2o
b:people	4=Xd
b:per	]O3H
b:period	=[?V
b:periode	C<Hj
b:periodo	M67a
b:permanent	J?Gc
b:permission	:UST
b:permit	/{G)
b:permitt	<RDa
b:person	J>aS
b:personal	>C@e
b:pesa	XC?P
b:pet	@JDZ
b:pfizer	>C=e
b:phil	=Pa?
b:photo	D?bL
b:photograph	5;lB
b:piano	X>:V
b:pick	<CV]
b:pink	cH[:
b:pitch	UkD0
b:plac	;/X]
b:place	AaFL
b:plan	PpP2
b:plann	P49a
b:plant	<:8j
b:plate	9a>K
b:play	JV6P
b:plazo	K<aK
b:please	WIc/
b:pledge	k8B9
b:pls	aAN=
b:plumber	CC?a
b:po	=QBX
b:point	(0Pp
b:police	@Ra<
b:policy	%pH@
b:poll	<68o
b:pool	3L4a
b:port	@J9]
b:portal	96eN
b:portion	g8<V
b:porto	]8?L
b:portrait	AB=e
b:pos	BCGg
b:position	>WGV
b:possession	9_BJ
b:possible	i@D:
b:post	B9Ua
b:postal	AaV?
b:poster	>X^C
b:postmark	a61N
b:pot	TB<Y
b:potato	TF>W
b:pound	a>:G
b:pour	<NaN
b:power	Da0N
b:practical	GJGa
b:practice	SZ;I
b:practis	FcF?
b:pre	3QcK
b:premis	1o;:
b:premium	nD4>
b:prend	<[=J
b:prepar	66<u
b:prepayment	]<FN
b:present	Io8;
b:presentation	DJb?
b:president	<ABf
b:pressure	A?Be
b:previou	/*?~
b:pric	/64r
b:price	H2"s
b:primary	BCEd
b:primer	9FDe
b:principal	W5XL
b:print	JA:a
b:printemp	@A[N
b:prior	]@JJ
b:private	G?Cb
b:prize	247t
b:pro	c>CG
b:probation	F=Hg
b:process	69?p
b:prochain	B3_K
b:produc	@GLe
b:product	6a>G
b:professional	MbJ>
b:program	FFFa
b:project	R=B[
b:promis	O3.a
b:promise	Dm>4
b:promo	<8Jk
b:promoción	59Bk
b:promotion	?.Dq
b:promptly	<[VI
b:proof	42n;
b:property	Z-8Z
b:protect	4k5>
b:protection	KkA4
b:provid	iJH:
b:prélevé	lDG3
b:prélèvement	o;@;
b:prévu	D;VV
b:próxima	9Q:Z
b:publish	;>>h
b:publisher	<ACd
b:puede	P9j.
b:pupil	EKJa
b:purchas	JJ?Z
b:purchase	?R?^
b:purchaser	g?C;
b:put	U-aK
b:période	>[HL
b:póliza	6N9^
b:q	W<:X
b:qty	>FJd
b:quarter	U>2W
b:quarterly	9XE[
b:quay	:ADd
b:que	eHI@
b:questionnaire	:=p0
b:qui	:WB[
b:quid	c=6F
b:quimper	DADb
b:quot	:AFe
b:quotation	46;p
b:quote	77Cl
b:r	T->a
b:rabi	2QaF
b:race	Q41_
b:raffle	:;bX
b:railcard	DcE@
b:rain	::>m
b:rais	,>Wl
b:ramp	FFLa
b:ran	>1Co
b:rata	P;>W
b:rate	PZ,K
b:rather	N[S6
b:ravi	OB9X
b:rawcliffe	YA@R
b:raymond	V7CU
b:rd	R::W
b:re	H2N^
b:read	1>Wc
b:reader	Aa<C
b:ready	@%Ta
b:real	a>X?
b:rebate	D8=f
b:recall	>:>g
b:receipt	T.LY
b:receiv	D,Ei
b:receive	BN-e
b:recevrez	CJDa
b:rechnung	V;CS
b:rechnungsbetrag	LF@Z
b:rechnungsdatum	5ACi
b:recibido	5ADi
b:recibirá	<HEf
b:recibo	R57Z
b:reckon	HL=]
b:reconfirm	Ba;M
b:recovery	Y@@P
b:red	@aa7
b:redeem	AS1^
b:reduc	OaB@
b:reducción	cEC?
b:redundancy	=aHN
b:ref	5SBZ
b:reference	P@WN
b:refill	>Q=Z
b:refresh	Bf>7
b:refresher	7T;X
b:refund	",3~
b:refundable	<OOe
b:refus	Wg>2
b:reg	<A<q
b:regatta	LA@a
b:register	8:bV
b:registration	[X0E
b:registry	O<WN
b:rego	Bg6I
b:rehearsal	O;NY
b:reimburse	P4B_
b:reimbursement	7@@j
b:reiseversicherung	@W>O
b:releas	?1=h
b:release	E=Ac
b:relevé	5;7n
b:remain	aY*B
b:remainder	gL=;
b:remind	QaF:
b:reminder	,8Sh
b:remit	i*+K
b:remitt	TA>Q
b:remov	>UGZ
b:ren	>WDO
b:rendez	P@?Z
b:rendre	O6f2
b:renew	Mc8C
b:renewal	)f#Q
b:renouvellement	??YP
b:rent	a>8N
b:rental	UaL;
b:reopen	<9=h
b:repair	'A2l
b:repay	a8<Q
b:repayment	w+24
b:repeat	AY@V
b:replac	4S8g
b:replace	WO7U
b:replacement	Z18Y
b:reply	#&Y[
b:report	>ETa
b:request	R"cH
b:requir	Ti*<
b:reserv	9LTZ
b:reserve	<A=h
b:residence	Ea=I
b:resident	7V5W
b:respect	?aMJ
b:respond	=@@d
b:rest	lH'B
b:restart	7E?l
b:result	2K1o
b:resume	BCBc
b:resurfac	HGFa
b:retail	EFJa
b:retest	?[h3
b:retir	D=@g
b:retirement	=GId
b:return	&+oW
b:rev	A>@g
b:revenue	V;=T
b:review	"%[u
b:reward	FDJa
b:reçu	/C=r
b:reçue	7Z=U
b:ridgefield	=eJ<
b:riding	P?>W
b:rijbewij	Dl?3
b:ring	L/aI
b:rink	XF>Q
b:rise	A@Jc
b:river	:YYH
b:road	=KNZ
b:rois	EIFa
b:roll	>BYS
b:roman	@HCb
b:roof	:CMc
b:roofer	ZB@O
b:roscommon	JHEa
b:rosslare	KGBc
b:rota	6<V^
b:round	P-Ef
b:route	F5Ik
b:row	]R>D
b:rs	U0HU
b:rsvp	55gE
b:rt	CCId
b:rue	bIL?
b:runn	9TF[
b:runs	G['P
b:règlement	i;@:
b:régler	l/1=
b:régulariser	gEH9
b:s	PaY6
b:sa	=UG^
b:sacco	jAD4
b:safe	SY>G
b:safety	;h?=
b:said	g8M>
b:sail	=Z8L
b:saint	IDHa
b:salari	BEMa
b:salary	B,Aj
b:saldo	X8=Q
b:sale	8":~
b:salt	<=ZX
b:same	S:PS
b:sampl	B?;g
b:sample	?=Y]
b:sans	[GY>
b:santé	@6[a
b:sat	@>bL
b:saturday	W;YE
b:save	6BFk
b:saver	9gA<
b:saving	PD7Y
b:saw	;:Fn
b:say	]Aa:
b:saying	8GGi
b:says	WTX?
b:scadenza	Q[=H
b:scaffold	69:n
b:scan	2-Vg
b:schedul	c33I
b:schedule	5?eP
b:scheme	6N8f
b:school	:QG]
b:school's	U<@V
b:scout	QO?U
b:scrap	T=CR
b:screen	8CX^
b:scrutineer	:<j6
b:seal	49Me
b:search	A;Di
b:seat	i:V7
b:seawell	BBFa
b:second	x%#8
b:secretary	SH_?
b:security	LH?[
b:see	[J"P
b:seed	H?5c
b:seen	F::j
b:seguro	HO4[
b:seit	53=r
b:self	^=BY
b:sell	4L9h
b:seller	@;;h
b:semester	N>ZL
b:send	@6jD
b:senior	ZS9I
b:sent	+(Wq
b:separately	JKEa
b:sera	P,'c
b:seri	BGIb
b:seront	MD;Z
b:serv	0F4r
b:servic	-RJ[
b:service	8WCV
b:será	7T>W
b:set	X4+X
b:settl	Q2'd
b:settle	~&%/
b:settlement	i8=;
b:seven	aCJ?
b:sewer	K9?]
b:shall	HU8W
b:shar	;3Ye
b:share	TL3Q
b:she	+OOb
b:shed	/fFV
b:sheet	=9hH
b:shelf	78dN
b:shelter	B]@O
b:shelv	AKLa
b:shift	NQ;T
b:ship	a2<L
b:shoe	9D^P
b:shop	MT)[
b:shopp	RC>X
b:short	:XFZ
b:should	F8XZ
b:shout	8<bL
b:show	O:Eb
b:shown	E8>h
b:showroom	H?Lc
b:si	MGb@
b:sich	-Y_@
b:sick	=XNX
b:side	496s
b:sie	LNb<
b:sig	ADGd
b:sign	9EcQ
b:signature	*JGc
b:signé	<A[P
b:sim	?YLM
b:simply	J>Kd
b:sin	a@;F
b:since	":Az
b:sind	_7VC
b:sing	=BAg
b:singapore	4<_I
b:sit	Z89]
b:site	Gg9A
b:sits	QD6a
b:skip	@T<]
b:slip	NBr+
b:slot	,4Yg
b:small	4:Eq
b:snow	O=C[
b:so	fVD7
b:social	4AEj
b:sofa	X<CV
b:sofern	NU@Q
b:soit	r3R*
b:solar	>:Hh
b:sold	+0/|
b:solde	?DGc
b:solicitor	098r
b:some	?B>h
b:someone	>BIe
b:someth	4[MQ
b:somit	Lc@@
b:somme	_85J
b:son	:f?D
b:sonntag	?BAf
b:sorry	T8<U
b:sort	S=8[
b:sous	ZaG:
b:south	[A?N
b:space	GfG;
b:spare	6;9l
b:special	75>r
b:specimen	=<?e
b:speed	J6Eb
b:spend	&eDR
b:spent	Of6:
b:sponsor	<:Z]
b:sport	FG7b
b:spot	U[>H
b:spring	A:5l
b:spätesten	S]>F
b:square	PE=W
b:sr	W<LS
b:staat	3B?n
b:staff	/CKh
b:stair	AGbB
b:stairlift	>UDQ
b:stairwell	8M@_
b:stall	1Q?]
b:stamp	X]7?
b:start	>6Jk
b:state	Ia>E
b:statement	0-J{
b:station	/>Wc
b:statu	;c?H
b:stay	DW-X
b:step	V>_;
b:sticker	;a:K
b:stitch	8<<k
b:stock	=4Di
b:stood	>@^U
b:stop	GgR4
b:stopp	0[I[
b:storage	4fX?
b:store	=Z[F
b:storey	K@La
b:street	%:Qn
b:strike	01@x
b:string	<ZIK
b:stub	^MR:
b:student	5]*X
b:studio	XU8H
b:study	FfF<
b:su	BlDB
b:submission	=;j6
b:submit	:;dN
b:submitt	A3bM
b:subs	YY<D
b:subscription	Ps//
b:such	U?FT
b:suite	8BHj
b:sum	q:&=
b:summary	4:Go
b:summer	<3a^
b:summon	8<[[
b:sun	85bI
b:sunday	_%PN
b:supper	47Nk
b:suppli	EdG=
b:supplier	G=8a
b:supply	777t
b:support	<b:H
b:sur	KGf?
b:surcharge	a;<F
b:sure	lD89
b:surgery	P91a
b:survey	>=dJ
b:suspend	9HBd
b:svwz	GFHa
b:swap	K5YP
b:sweep	:HAh
b:swim	CR=W
b:swimm	=R=[
b:switch	"_VQ
b:syndicate	KH@Y
b:séjour	?a?J
b:tab	hB@<
b:table	C6YT
b:tablet	8Z_<
b:tag	JcCE
b:tagen	X?DO
b:take	j7=I
b:taken	W8:Y
b:taking	X=ZD
b:talk	0;=n
b:tank	a7RH
b:tanvi	?ZGO
b:tap	PH@W
b:tariff	5b8H
b:tarjeta	Ok@/
b:tarn	;A_J
b:tast	4<=q
b:tate	LJDa
b:tax	VP7P
b:taxi	KY9R
b:tb	?VJV
b:te	V0+a
b:tea	G;XW
b:teacher	6LVY
b:technician	<;@i
b:technique	@a>C
b:tee	E>Jc
b:telephone	E8=a
b:tell	"Xr9
b:temporary	5a7K
b:ten	=A6k
b:tenancy	6d:I
b:tenant	;HJa
b:tenant's	=Z=S
b:tenth	i<@:
b:term	N^5H
b:terme	IaI?
b:termin	N85a
b:termina	OT:N
b:terminat	0q47
b:terminate	4hT;
b:termine	=Z>N
b:terrace	:?WT
b:test	%GTc
b:tetanu	DS?a
b:text	5WWN
b:thank	@18p
b:that's	gaB'
b:the	V@MV
b:theatre	7P?Z
b:their	M&[W
b:then	E(a_
b:there	5ODh
b:there's	E04k
b:therefore	bL@E
b:these	Za>?
b:they	9jS7
b:they'll	7Oj5
b:they're	bTZ3
b:thing	BFcH
b:think	95l@
b:third	m/S7
b:thirty	T_?=
b:three	bH,G
b:through	Ig2C
b:thru	1]4N
b:thu	?BYQ
b:thur	I74d
b:tick	]A[:
b:ticket	2XQR
b:tiendra	HDGa
b:tiene	PT=K
b:til	<aAN
b:till	Ja=J
b:time	d;FG
b:timesheet	<A_M
b:timetable	;2;p
b:tin	WKX?
b:tine	KFIa
b:title	<:>q
b:titre	;U;T
b:tod	C>Lf
b:today	aL5N
b:together	Tc;?
b:told	A0Jm
b:tomorrow	]?=Q
b:too	M;aK
b:took	/a5[
b:top	YH1R
b:tot	=MIZ
b:total	T:8W
b:tour	75;o
b:tourist	L]I@
b:tournoi	:<?g
b:toward	4VbH
b:town	J5Ha
b:toy	V?UK
b:tractor	a<ME
b:trade	?a7I
b:train	:U1_
b:tram	;NFZ
b:tran	78@n
b:tranche	f:G=
b:transaction	I9=c
b:transfer	aO*N
b:transferr	C?Dd
b:travaux	BCCc
b:travel	8aBQ
b:treasurer	[L4K
b:treat	1A=j
b:treatment	3NaL
b:tree	7@YV
b:trial	JV5N
b:tried	>KMe
b:trip	?AFe
b:trout	N9@d
b:truck	:8Bh
b:trust	La:H
b:truste	VE>R
b:try	h8:@
b:tt	7h99
b:tu	Ln;,
b:tue	9;aG
b:tues	b7Z>
b:tuesday	F?_M
b:tuition	ZE=N
b:tuo	<Z8O
b:turn	WQ.S
b:tv	;9Cn
b:twelfth	c[B5
b:twelve	=dDG
b:twenty	PV?P
b:twice	:KLc
b:type	17?s
b:typed	EFAd
b:tyre	>PAW
b:u	_>CK
b:uhr	C=^K
b:uiterlijk	aBV7
b:uiterste	S<@P
b:um	YXK3
b:un	DZ@J
b:und	T/:[
b:under	TW*M
b:une	>A[Q
b:unfit	M@L_
b:union	>QH]
b:university	8aCP
b:unles	{_*"
b:unpaid	c,4J
b:uns	:Xc/
b:unser	BX<W
b:until	>dJE
b:unus	;?^]
b:updat	8JCa
b:update	O1VR
b:upheld	aCED
b:upi	HEBa
b:upload	,3u>
b:upon	^XE=
b:upto	c_82
b:ur	?k8@
b:us	NJa?
b:usage	D<Dh
b:usd	ZP?K
b:use	<f@J
b:used	"f+[
b:using	3a;U
b:usted	eG8F
b:usual	b>DC
b:usually	CG@a
b:utrecht	@=@d
b:uw	%lPA
b:va	:LZK
b:vacacion	8<8i
b:vacat	7h:A
b:vacate	<dQ:
b:vaccination	2Xg?
b:vaccine	;FIh
b:valable	7[4R
b:vale	?@WS
b:valid	(a7N
b:validity	3oE4
b:validité	;f<=
b:valuation	68^W
b:value	:IYY
b:van	@OLZ
b:van's	=aGK
b:vehicle	?hN9
b:vence	Vj:.
b:vencimiento	aaB=
b:vente	BEEc
b:verliert	GaI@
b:verloopt	8a8F
b:verlängert	=a>S
b:vers	;=WY
b:versement	SB8W
b:verser	iDH7
b:versé	8BBk
b:vertrag	8[?K
b:very	J<g7
b:verzoeken	aIE?
b:vest	EEMb
b:vi	=9>n
b:vier	QaG@
b:view	5A<j
b:vigor	;M:Z
b:village	3]SI
b:virement	.>@r
b:visa	JL3Y
b:visit	4L@j
b:void	5hPD
b:vom	8C<l
b:von	UQ2O
b:voor	O;aF
b:vor	R7=Z
b:voraussichtlich	8]BQ
b:vos	O4aF
b:vote	%<nW
b:voting	87Dm
b:votre	@lAE
b:voucher	2<Ol
b:voyage	>UHV
b:válida	6Z;Q
b:vóór	=Wg4
b:w	KNd>
b:wage	O3QU
b:wait	O?J[
b:waiv	UG^;
b:walk	;S>Y
b:wallet	^M>H
b:want	hJU0
b:war	W?DO
b:ward	:8?l
b:warehouse	DIGb
b:warranty	0k0A
b:was	"-?~
b:wash	<S8^
b:washington	=eJ<
b:waste	;I=c
b:watch	;K7a
b:water	VX2H
b:way	G8UZ
b:we	b/<Z
b:we'll	b(>V
b:we're	O@RQ
b:we've	=RUQ
b:website	LcD8
b:wed	R0g:
b:wedd	L>K[
b:wednesday	N:TU
b:weds	R>aC
b:weekend	5.6v
b:weight	=DCh
b:welcome	<1aa
b:well	LV9S
b:wenn	hU70
b:went	3/@u
b:wer	O9XN
b:were	=>7n
b:what	c'^=
b:when	x5=;
b:whereof	CHGa
b:which	VKa>
b:while	8PB]
b:whitlock	@BId
b:whole	TV6N
b:whose	jC@6
b:wie	MX5Q
b:wij	a+V@
b:will	ER5a
b:wilt	LB[@
b:wind	:X?P
b:window	KJ.[
b:windscreen	Qj?5
b:winter	T=4X
b:wiped	8]DP
b:wird	NH/X
b:wish	[aQ.
b:withdraw	F=aE
b:withdrawal	g<H=
b:withdrawn	VV@H
b:withhold	KY:V
b:within	K-Pa
b:without	^)^M
b:witnes	?FFe
b:woche	c@=A
b:wochen	c]90
b:wohnung	;aFG
b:won	=AGh
b:won't	AJ*d
b:wordt	P06b
b:work	+Y-d
b:worker	=SDY
b:workshop	;<@h
b:world	CGAc
b:worm	@;ZS
b:would	a8MI
b:writ	/Xb7
b:write	(Rk>
b:written	GC@a
b:wrong	3;jM
b:wrote	49Ar
b:wurde	<9Bi
b:wurden	@FAe
b:x	7H=f
b:xx	WG@P
b:yard	F7Gd
b:year	PhC:
b:year's	<JTX
b:yearly	aD6K
b:yellow	>Z[@
b:yes	;;He
b:yet	<RPR
b:yo	8M=]
b:york	dMM=
b:you	FcHK
b:you'll	2U.k
b:you're	NZa8
b:you've	V;[H
b:your	7yH@
b:yourself	Z:a;
b:z	@JE_
b:zahlbar	e((H
b:zahlen	^=2S
b:zahlung	a17K
b:zahlungsziel	fAB:
b:zaterdag	AD=e
b:zeit	ZWI@
b:zeitraum	N7Db
b:zero	]]F9
b:ziehen	k?A7
b:zinsen	;HCe
b:zone	8[3Z
b:zu	e4:F
b:zur	:3Ua
b:zwei	lK;2
b:{x}	KW>U
b:£	r*1H
b:ª	V@AQ
b:à	aWX2
b:échéance	SP7O
b:été	46=t
b:über	3NBd
b:überweisen	O7-g
b:überweisung	a5.R
b:€	^/)X
b:₹	=HJg
bb:# #	6H=p
bb:# $	L?EY
bb:# %	QS1S
bb:# .	<aRE
bb:# :	Jo?=
bb:# a	aV4@
bb:# abc	=aDJ
bb:# al	4DaD
bb:# am	4e]=
bb:# and	d;KH
bb:# are	SbC9
bb:# as	U@JZ
bb:# at	TS<K
bb:# b	"aNJ
bb:# back	8=,q
bb:# becom	aLLA
bb:# before	c,Y@
bb:# bill	.XHU
bb:# bought	@BLe
bb:# by	w#:;
bb:# cad	CJNa
bb:# can	TgG1
bb:# cash	8KMi
bb:# charg	4FMk
bb:# check	<ILf
bb:# clos	bJM?
bb:# come	]:KG
bb:# cr	>NNb
bb:# credit	5EKm
bb:# date	98Ew
bb:# dated	9IMj
bb:# days	ZYH>
bb:# de	?ALe
bb:# delinquent	dIM=
bb:# deposit	QM?V
bb:# dob	C;Kh
bb:# dollar	i45F
bb:# done	aJJA
bb:# drop	8AAk
bb:# du	CHLa
bb:# due	O0WN
bb:# e	AMaD
bb:# ends	?kG8
bb:# eur	Z>>M
bb:# euro	T.5X
bb:# exp	?CIa
bb:# expir	7bHC
bb:# fall	]ZH:
bb:# fecha	9>=n
bb:# first	:EMh
bb:# for	WH.Q
bb:# from	eH=B
bb:# gb	@aBD
bb:# goes	I5Fa
bb:# h	XQ2K
bb:# has	V75U
bb:# have	;QIX
bb:# hrs	9X_A
bb:# i	3EHm
bb:# if	V=5V
bb:# in	E2WY
bb:# interest	;KOe
bb:# is	}B6+
bb:# issu	7VEa
bb:# issue	>KOd
bb:# km	@IKc
bb:# ksh	f>J<
bb:# kwh	CBKc
bb:# l	N7Aa
bb:# last	D;Jb
bb:# leav	hCL8
bb:# left	M;I^
bb:# month	>o9=
bb:# must	U1/W
bb:# nd	MF?X
bb:# need	hKH:
bb:# next	IdF;
bb:# no	Z?=O
bb:# notice	AHLb
bb:# now	cGO<
bb:# o	FJLa
bb:# of	PM2S
bb:# off	V4DV
bb:# on	h>P>
bb:# open	>GGe
bb:# order	<CKi
bb:# out	c=JC
bb:# p	Fc9I
bb:# paid	:6Hl
bb:# payable	J@?Z
bb:# payment	gLL;
bb:# per	]WF@
bb:# pos	DEJc
bb:# post	?EHf
bb:# pound	gG@;
bb:# previou	BMNa
bb:# r	8RHX
bb:# rd	<LIf
bb:# receiv	(JGx
bb:# reg	GJJa
bb:# return	EEJc
bb:# room	:GKh
bb:# s	R2VO
bb:# sat	QA<V
bb:# shall	=UH_
bb:# should	<BY[
bb:# so	WT5J
bb:# st	U<[F
bb:# start	BMJa
bb:# state	EGNa
bb:# still	J=K[
bb:# tagen	X?DO
bb:# taken	6LKi
bb:# th	M):b
bb:# that	3IKn
bb:# this	9FLg
bb:# through	a85H
bb:# till	<>Jg
bb:# to	o"IC
bb:# total	?MKb
bb:# toward	:M_H
bb:# unit	HDKa
bb:# until	K7Aa
bb:# up	jAE6
bb:# usd	aMKA
bb:# vom	EBId
bb:# was	H6Db
bb:# week	LNd=
bb:# went	=>Mf
bb:# were	2MJn
bb:# which	K9;a
bb:# will	W?=T
bb:# within	<<<h
bb:# wordt	nFL1
bb:# x	B<Hc
bb:# year	'_?N
bb:# your	:dIC
bb:# {x}	6j?L
bb:# ª	V@AQ
bb:# €	_+(S
bb:$ #	i:2I
bb:% #	:BLj
bb:% $	8aOG
bb:% for	CCKb
bb:% from	F=Nf
bb:% off	P5Da
bb:. #	KcCD
bb:. bis	;5aP
bb:. by	SCa<
bb:. date	B>Hf
bb:. on	WaD?
bb:. €	fNN:
bb:: #	IV>S
bb:: $	V?DM
bb:: a	aBFA
bb:: check	@OEZ
bb:: clos	5fD?
bb:: date	;XIR
bb:: del	VD;Q
bb:: friday	8A<p
bb:: in	XaE;
bb:: invoice	3JHn
bb:: it	:mG4
bb:: last	/FEn
bb:: monday	XJ^?
bb:: mr	HGFb
bb:: mrs	CF@e
bb:: must	H^U7
bb:: no	4?9o
bb:: on	@GKb
bb:: our	@EEe
bb:: pay	V>CN
bb:: saturday	9@ZM
bb:: the	PH)W
bb:: thursday	DFAe
bb:: to	BZZ?
bb:: town	<JAg
bb:: tuesday	aGDA
bb:: we	JE<Z
bb:: you	bW*;
bb:: your	eaL*
bb:: {x}	Sn:6
bb:: £	a:<H
bb:; pay	eKL8
bb:; the	XY3E
bb:; we	T>AR
bb:; your	BFBb
bb:? #	?HEb
bb:a #	KQ2V
bb:a card	dJ9N
bb:a check	c82J
bb:a cheque	lA0>
bb:a copy	DVa:
bb:a ee	JIEa
bb:a free	J;Dg
bb:a friend	A_=L
bb:a m	<SEU
bb:a member	T^>D
bb:a month	Y@LK
bb:a new	BV9X
bb:a partir	@AAf
bb:a payment	iFD9
bb:a photo	A@f:
bb:a review	?Gd>
bb:a table	CId=
bb:a ticket	@O:]
bb:a week	cECA
bb:a year	?aIF
bb:a été	57?r
bb:aais :	F@Bf
bb:ab #	:4Gn
bb:ab dem	9<Gi
bb:ab {x}	Z@JO
bb:abc #	=aDJ
bb:able to	N[8K
bb:abonará ante	=FGd
bb:about the	3EaS
bb:abrechnungszeitraum :	IFIb
bb:abrechnungszeitraum {x}	JAHa
bb:abzug bis	aDEA
bb:accept by	8cU8
bb:accept until	]=]9
bb:acces to	GgC;
bb:account #	<ILh
bb:account :	4<Gr
bb:account before	LU:W
bb:account by	KP%a
bb:account ending	>KMc
bb:account for	I<A^
bb:account no	Ba?>
bb:account number	iHJ9
bb:account of	;KOe
bb:account on	d,@H
bb:account to	a;@O
bb:account was	<LNd
bb:account will	@Xa5
bb:ach deposit	;NOf
bb:add it	fHI9
bb:added on	=KOc
bb:admitt :	GDIa
bb:af op	AaDC
bb:after #	??Di
bb:after your	;IF^
bb:again by	?GSa
bb:again from	@G:i
bb:again on	Z/%V
bb:agm :	?MGc
bb:agreement come	IdK<
bb:agreement dated	EAIa
bb:agreement for	DcI<
bb:agreement is	CBIk
bb:agreement made	KG?e
bb:agreement sign	=EJh
bb:agreement you	3ZFQ
bb:ahead which	RCa>
bb:all on	@GHa
bb:allow until	:>Eh
bb:along with	SJ=R
bb:also bis	dC?=
bb:am on	@Ta@
bb:am to	@[AM
bb:am {x}	^0VE
bb:amount due	XD?K
bb:amount will	<MKd
bb:an end	7Z;P
bb:an extra	]AU@
bb:and #	5;Do
bb:and a	36Pi
bb:and come	[aC<
bb:and confidential	B>?b
bb:and content	FCHa
bb:and coverage	LbF?
bb:and end	GgJ7
bb:and ending	>kL5
bb:and file	BL>b
bb:and from	?QEW
bb:and i	Z<FK
bb:and is	q9Z/
bb:and it	N=>a
bb:and it's	OcD<
bb:and let	8MiC
bb:and must	G>@_
bb:and now	8h@R
bb:and on	hPE3
bb:and pay	q;;5
bb:and payable	aNL@
bb:and post	BFb?
bb:and reopen	DEHe
bb:and return	@ETR
bb:and runs	IgJ9
bb:and send	29u.
bb:and should	O;:e
bb:and the	Uba,
bb:and two	;=Sa
bb:and we'll	T=a9
bb:and will	+W;g
bb:and you	T@=U
bb:and your	Q2ZY
bb:and £	eMN<
bb:annual meet	;H8h
bb:another #	?XAY
bb:any branch	V@SJ
bb:any day	P<9^
bb:any time	V9TO
bb:anyth not	VX;H
bb:appeal by	?HNY
bb:appear on	8FCi
bb:appli from	C4Il
bb:appli until	:h>@
bb:apply by	>AAd
bb:apply from	IGHa
bb:apply to	AADd
bb:appointment #	BaK@
bb:apr #	=@De
bb:aprè le	<gB:
bb:are #	aDFF
bb:are due	J5]N
bb:are in	>J8c
bb:are on	0O^L
bb:are open	>?]K
bb:are over	WXK@
bb:are those	Q@HY
bb:are to	=?[a
bb:are up	JoC0
bb:arrear by	gJC5
bb:arriv by	O>GX
bb:arriv on	9BJi
bb:arrive by	O+JY
bb:arrive à	9b?C
bb:as a	FqZ+
bb:as at	43Et
bb:as far	BeF;
bb:as from	4ZIL
bb:as of	/9F~
bb:as on	C<Jh
bb:as you	7YFW
bb:ask for	Q<b?
bb:ask us	EKa@
bb:asked for	U65T
bb:asked you	8MLg
bb:at #	VpT*
bb:at :	EFBf
bb:at any	V7^?
bb:at close	:^IK
bb:at it	>GYW
bb:at its	CLMa
bb:at midnight	NaA@
bb:at noon	]F4M
bb:at number	@QHV
bb:at our	2YOW
bb:at the	cCY:
bb:at your	BGEa
bb:auction on	?FEf
bb:automatic top	V=JR
bb:automatically on	W;JV
bb:available from	E4El
bb:available through	YaK6
bb:available until	>DDa
bb:avez jusqu'au	W@W7
bb:avise ante	>Ad<
bb:away from	2BIm
bb:b #	LFh7
bb:b .	<eC?
bb:b :	bD=L
bb:b exp	EkI4
bb:baby is	8D5m
bb:back :	8GZW
bb:back at	6ZaA
bb:back by	?0YV
bb:back for	Mc<@
bb:back in	ZJX>
bb:back of	^C?F
bb:back on	a;EH
bb:back the	?3jD
bb:back to	7AaU
bb:back up	9KDg
bb:back with	?EZP
bb:balanc payment	aMM?
bb:balance #	S@@T
bb:balance as	=GNh
bb:balance at	2DJr
bb:balance due	fGA9
bb:balance is	aIM@
bb:balance on	#?H|
bb:balance transfer	AmM4
bb:balance was	@OOa
bb:bank account	L[;M
bb:bank by	I@OX
bb:bank holiday	a?BJ
bb:bank it	pLD0
bb:bank on	j9C;
bb:bank transfer	B:>e
bb:bank will	p<H5
bb:bank within	9L_W
bb:be able	N[8K
bb:be added	J>D]
bb:be asked	aEFB
bb:be at	CR7a
bb:be back	L1Ic
bb:be bill	j;N9
bb:be cancell	CkL5
bb:be charg	v#@5
bb:be clear	q@>0
bb:be clos	2HDa
bb:be collect	O<7a
bb:be credit	G7Cc
bb:be debit	c>H@
bb:be deliver	@EZN
bb:be draft	<KNd
bb:be drawn	aBLB
bb:be exercis	EBGc
bb:be finish	=CEa
bb:be for	H<Od
bb:be given	jJ?7
bb:be grateful	eIE<
bb:be hand	<=aZ
bb:be heard	HBKa
bb:be held	8F^N
bb:be here	eC@@
bb:be honour	_NA>
bb:be in	YM"Y
bb:be includ	2DKn
bb:be left	U=IW
bb:be lodg	X4c3
bb:be made	R<IT
bb:be mail	8>>m
bb:be no	IGIa
bb:be off	5X9a
bb:be on	39jK
bb:be out	3^4T
bb:be paid	e"1O
bb:be post	@<Eh
bb:be postmark	aGH@
bb:be present	S@LT
bb:be produc	AHNc
bb:be publish	FDMa
bb:be ready	:<aO
bb:be receiv	c5O>
bb:be refund	<FKe
bb:be releas	=HLc
bb:be renew	6dCG
bb:be replac	AaAE
bb:be return	BAaF
bb:be seen	QD?^
bb:be sent	B:ZU
bb:be settl	a:5I
bb:be shut	<9Ii
bb:be sold	BDEb
bb:be spent	6g?@
bb:be submitt	F9f6
bb:be taken	d8IG
bb:be there	LE=a
bb:be transferr	E?Db
bb:be used	.h4J
bb:be with	H&L_
bb:bedrag staat	:JKd
bb:bedrag uiterlijk	bHD>
bb:bedrag vóór	eD;=
bb:been due	?<Ek
bb:been on	E:Bf
bb:been paid	VE]:
bb:been receiv	kKC4
bb:before #	aGY9
bb:before christma	:EEd
bb:before i	dII<
bb:before it	:=?n
bb:before midnight	?MFa
bb:before the	t."=
bb:before then	fJD;
bb:before we	^<QD
bb:before you	w31.
bb:befristet bis	<U5S
bb:began on	C6Dj
bb:begin :	G@Jc
bb:begin on	/PBe
bb:beginn balance	=MOd
bb:beginnt am	D<Ed
bb:bei zahlung	aMN?
bb:below by	[IU;
bb:best before	?J>]
bb:bestellen sie	DDEa
bb:bestätigen wir	K@I_
bb:betalen vóór	a?=C
bb:betrag bis	^C>H
bb:between #	BCFe
bb:between {x}	?@Em
bb:bill :	DGGa
bb:bill around	CDKb
bb:bill by	Z?@M
bb:bill cycle	=DLf
bb:bill date	@QBa
bb:bill dated	CFLa
bb:bill due	8JEf
bb:bill for	CELf
bb:bill is	3@Im
bb:bill period	3AJk
bb:bill to	q;F2
bb:birth :	HCJf
bb:birth date	EAGa
bb:bis :	a9/Q
bb:bis spätesten	KY8T
bb:bis zum	ONa?
bb:bite #	eJL;
bb:bitte bis	S3i+
bb:bitte zahlen	fE:A
bb:bitte überweisen	dH?>
bb:bitten um	N<_9
bb:blood test	EAa@
bb:book #	D<Fk
bb:book :	?:<l
bb:book a	E=:i
bb:book before	-:0{
bb:book by	'c=]
bb:book day	DHAb
bb:book for	J1ZX
bb:book in	A>j>
bb:book on	l79:
bb:book open	HKHa
bb:book with	>^;W
bb:book your	C@]M
bb:born on	DHLb
bb:box #	4Q;]
bb:box is	=jI6
bb:branch by	VJW@
bb:bring it	8EaW
bb:bring this	K<9e
bb:brought forward	BKFa
bb:buchen den	_NO@
bb:buchen wir	cIM=
bb:bus pass	>aIA
bb:busines on	[P@E
bb:but only	>bY<
bb:by #	RSi(
bb:by :	m.ID
bb:by bank	B=Ab
bb:by card	9>Fi
bb:by close	a8AK
bb:by direct	RK@R
bb:by half	dIE;
bb:by monday	Qh54
bb:by noon	?]SE
bb:by our	bEEB
bb:by paying	oC=/
bb:by phone	kJ;7
bb:by post	@ERW
bb:by sat	iK?:
bb:by saturday	dEJ9
bb:by sunday	_LI?
bb:by telephone	G>>a
bb:by that	>KaL
bb:by the	aJ9J
bb:by us	;H:b
bb:by wednesday	]UJ6
bb:by you	|0/+
bb:by your	<CJf
bb:by {x}	A-Gi
bb:c #	WT7H
bb:cad account	CJNa
bb:caduca el	/a=J
bb:call for	^[8<
bb:call on	R?[J
bb:call us	9Xh1
bb:came in	ZB@P
bb:came on	CJKa
bb:can ask	DDc<
bb:can be	9VGX
bb:can do	29Ra
bb:can give	UJ=Y
bb:can go	DaFO
bb:can hold	b;9O
bb:can only	6XYL
bb:can u	iLC7
bb:can vote	>HBe
bb:can you	XZU*
bb:can't be	7q91
bb:canada by	=c@?
bb:cancel by	>ZU9
bb:cancell on	K@Lb
bb:cancell with	KaM@
bb:cannot pay	bMI?
bb:card #	a2Ha
bb:card :	5hD=
bb:card again	_;GH
bb:card and	BJEb
bb:card by	A&Jf
bb:card expir	?ZCJ
bb:card in	=GK_
bb:card is	CdCI
bb:card on	a/CP
bb:card payment	fCG<
bb:card says	:[EI
bb:card until	<[=J
bb:card valid	HkF5
bb:card will	jJN4
bb:card you	6T_I
bb:care of	YB?M
bb:cargará en	]>FH
bb:cargo :	OB@U
bb:carri on	VT9K
bb:carte de	=X9Q
bb:cash on	:HLe
bb:cash or	fFE;
bb:cashier :	GD@h
bb:ceas on	JaN@
bb:ceas to	EkH6
bb:cease on	;[FJ
bb:cease to	6w<)
bb:certificate for	@ZEK
bb:certificate is	Ec>D
bb:certificate laps	IdF<
bb:certificate valid	JkG4
bb:certificate will	>@<f
bb:cette somme	W??P
bb:chang on	Y]H<
bb:chang to	<5>m
bb:change due	DIa=
bb:change on	@I=f
bb:charg due	gON9
bb:charg for	:FJf
bb:charg from	<IMf
bb:charg on	e:J?
bb:charg to	Z/JM
bb:charge for	8=Fm
bb:charge of	<:=j
bb:charge the	fEJ:
bb:charge {x}	<BNi
bb:check #	fJN:
bb:check $	:IMe
bb:check at	cJAA
bb:check by	n>@1
bb:check date	;>Jk
bb:check for	9=>n
bb:check in	K<@b
bb:check on	j:G:
bb:check out	6XAP
bb:check up	66_U
bb:check will	:AGh
bb:chk #	FFDc
bb:choir is	;RAY
bb:choose a	>:]O
bb:christma :	=EDc
bb:christma do	6IFj
bb:claim for	=M[J
bb:claim of	=FIg
bb:claim process	J@Ha
bb:clas #	8l?7
bb:clas teacher	D>[L
bb:class start	FCEc
bb:clear by	x6/2
bb:clear fund	eBI@
bb:clear it	UGX<
bb:clear on	9DDl
bb:clear the	UH^2
bb:clerk by	cJ7W
bb:clos :	;?Cr
bb:clos for	L:2f
bb:clos from	D@Ii
bb:clos its	g9C>
bb:clos on	:dLG
bb:clos to	X3=a
bb:close of	XW6E
bb:close on	=Uh<
bb:coach leav	9FGh
bb:code #	C@aD
bb:collect :	>G?j
bb:collect from	;:?m
bb:collect it	5Cca
bb:collect on	aBBC
bb:collect the	dIX6
bb:collect this	fKF:
bb:collection plann	;KJe
bb:come and	6VQ[
bb:come back	RW=K
bb:come by	b?-Y
bb:come down	X5IT
bb:come for	L;KZ
bb:come home	aC>G
bb:come in	QD?X
bb:come off	Po54
bb:come on	"0Za
bb:come out	]C@K
bb:come to	7aRK
bb:coming up	dZG8
bb:commenc on	>ELa
bb:commenc {x}	FhN8
bb:commence on	;@Ih
bb:complet by	9c?K
bb:completion is	AKLc
bb:compte le	ZD=I
bb:concert is	;IHb
bb:conclud on	7j?:
bb:confirm by	A>aL
bb:confirm that	<=Cj
bb:confirm your	=HUX
bb:constaté le	<IHg
bb:content will	AMNa
bb:contract clos	CbE@
bb:contract for	GaMB
bb:contract is	?gD>
bb:contract with	@:Eh
bb:contrôle technique	@a>C
bb:correct at	AEFa
bb:cough up	dGK=
bb:could be	f@=?
bb:could i	aMG?
bb:could you	aA?I
bb:county on	?HFc
bb:coupon expir	B>Ib
bb:course is	G>Gc
bb:court at	]@@K
bb:court fee	BH8b
bb:court on	63aT
bb:cover begin	K=Ka
bb:cover effective	FAOc
bb:cover ends	LfJ:
bb:cover from	>CFd
bb:cover on	HaHH
bb:cover start	J5Ij
bb:cover stop	KdK<
bb:cover to	>jA7
bb:cover you	<FB^
bb:coverage begin	K@Kb
bb:coverage information	LbF?
bb:credit card	T6GW
bb:credit on	8DLk
bb:credit to	M8=]
bb:crown court	E<XQ
bb:cs #	CFIf
bb:current account	BJMa
bb:current charg	bON>
bb:current licence	KaN>
bb:current month	@DMf
bb:current until	IfH;
bb:cut off	g>A?
bb:d #	5b:E
bb:d .	?IJ[
bb:d o	D7Ig
bb:d'ici au	g@E:
bb:dagteken :	@BFg
bb:daily until	E;9g
bb:das geld	T8ET
bb:das guthaben	?JLa
bb:date by	i>G9
bb:date de	>:@i
bb:date description	8HKi
bb:date due	v-V"
bb:date filed	FFGa
bb:date for	yU@%
bb:date is	0O=b
bb:date issu	G@Le
bb:date limite	m7E5
bb:date mail	@@If
bb:date of	4LJa
bb:date on	<]DF
bb:date prepar	H@Kb
bb:date s	6]CI
bb:date term	=<Nl
bb:date time	AIJe
bb:date transaction	>KLc
bb:date without	aIM?
bb:date {x}	gaK0
bb:dated :	99@q
bb:dated as	HCJf
bb:datum :	D<Be
bb:day :	"O-i
bb:day after	Z6EX
bb:day at	@?;l
bb:day before	g:7H
bb:day for	bKZ7
bb:day from	GHGa
bb:day is	Je7B
bb:day of	-a4N
bb:day on	<?[R
bb:day to	gDa2
bb:day up	Y@DT
bb:day with	>J8a
bb:day work	J@Mb
bb:day you	=UET
bb:days :	j?E9
bb:days ahead	aA?K
bb:days and	9_SO
bb:days before	Y:AP
bb:days by	;MLe
bb:days of	UN0O
bb:days so	O9A[
bb:dc #	aNJA
bb:de #	aD4G
bb:de $	j=I9
bb:de cargo	VA=O
bb:de emisión	=A?e
bb:de facturación	@EFc
bb:de la	IX3S
bb:de nous	HVZ8
bb:de pago	d>A>
bb:de paiement	aDIB
bb:de validité	;f<=
bb:deadline :	SE]>
bb:deal on	?<Ke
bb:deal with	GCEa
bb:dear sir	D<Jd
bb:dear tenant	U@SO
bb:debit balance	>JK_
bb:debit on	_?@F
bb:debit order	iFJ6
bb:deduct from	oEM2
bb:deduction date	dFK>
bb:del #	M?a>
bb:del {x}	I<_H
bb:delinquent after	f6G>
bb:delinquent if	hHF6
bb:deliver on	ACe?
bb:delivery on	ABFb
bb:den rechnungsbetrag	aMI?
bb:depart date	GDLb
bb:deposit back	<KCe
bb:deposit date	;EMe
bb:deposit of	?DEe
bb:deposit on	>HMd
bb:deposit receiv	?NMa
bb:der betrag	c<?B
bb:der rechnungsbetrag	=GDc
bb:des rois	EIFa
bb:detail about	LbF?
bb:detail bill	LDNa
bb:detail by	:Xb;
bb:dies on	Lf::
bb:direct debit	K8M[
bb:direct deposit	9LKg
bb:disappear on	4aZ@
bb:discharg :	FBDd
bb:discharg by	eAB9
bb:discharge :	HFHa
bb:discharge date	8?Fh
bb:disregard the	?KJb
bb:do it	7=_W
bb:do not	=?YY
bb:do on	f@@<
bb:do so	_]S+
bb:dob :	A;Bk
bb:doc no	<HMg
bb:done :	Z6DW
bb:done by	;6_R
bb:done on	3h?A
bb:door #	;DGd
bb:door is	@7Ij
bb:door on	@AKd
bb:door open	EKKa
bb:dose #	:C^J
bb:down as	GaL@
bb:down for	a5HI
bb:down on	0[DR
bb:draft on	<KNd
bb:draw is	9IDg
bb:drop in	?K7k
bb:drop it	O=YL
bb:drop off	L_:I
bb:du #	9AHk
bb:du {x}	KV>M
bb:due #	gJK9
bb:due after	fBJ<
bb:due around	??;g
bb:due at	c<:J
bb:due back	0;p9
bb:due before	?c)W
bb:due by	Ua+S
bb:due date	}"2/
bb:due dt	hFB7
bb:due for	;YJQ
bb:due in	>:Mb
bb:due no	Ca:T
bb:due on	P"VX
bb:due the	mJE3
bb:due to	"X3w
bb:e #	CDHb
bb:e .	]OA?
bb:e f	V9CW
bb:e mail	4VTT
bb:each month	<?Lh
bb:each to	^F>H
bb:early bird	?DGa
bb:early on	;@Mi
bb:ee ee	EFBa
bb:effect from	8XCQ
bb:effect on	:aFN
bb:effective :	E>Hl
bb:effective date	]"HU
bb:effective from	F9Mh
bb:effective {x}	KuJ+
bb:einlösbar bis	=c<G
bb:el importe	]>8K
bb:el recibo	ADKa
bb:electoral roll	GD@e
bb:electric meter	LDNa
bb:emisión :	AECc
bb:empiezan el	EABa
bb:employment :	GDKa
bb:en la	A;[S
bb:en su	]<DG
bb:en vigor	;M:Z
bb:end :	6JC[
bb:end date	.t?/
bb:end of	h]72
bb:end on	?Z?N
bb:ended on	80<s
bb:endet am	3U4V
bb:endet somit	=gH9
bb:ending at	EgM8
bb:ending balance	?HOe
bb:ending on	CaMB
bb:ends :	BQ:S
bb:ends at	=Y<N
bb:ends on	"a-O
bb:entitl to	?>Mf
bb:entre le	9AVW
bb:entro il	YU],
bb:envelope by	^IR=
bb:erfolgt bis	@GIa
bb:erlischt am	AhD8
bb:est valable	GaFA
bb:estimat delivery	D<>e
bb:et le	P?XL
bb:eur #	aIGB
bb:even is	CKHa
bb:even with	E[;Q
bb:every day	DFLa
bb:exam :	JEf<
bb:exam is	3C9l
bb:examination :	IDHa
bb:example is	IjG5
bb:exchange rate	=6Dj
bb:exigible le	c;GA
bb:exp .	7Q@U
bb:expect it	HC=]
bb:expect to	,64y
bb:expens claim	>NNb
bb:expir #	6]FG
bb:expir :	Y]<<
bb:expir at	6bMF
bb:expir end	HdN<
bb:expir on	"f5H
bb:expiration :	Bl=5
bb:expiration date	6d?A
bb:expire le	BM<Y
bb:expire on	+YaA
bb:expiry :	9I7a
bb:expiry date	5~@%
bb:expiry of	FjK6
bb:extraction on	GFKa
bb:facturación :	@EFc
bb:facture du	KFJa
bb:facture n	CHLa
bb:factuur #	BDKb
bb:faire parvenir	bF@C
bb:fait à	?:;h
bb:fall away	4_KP
bb:fall due	nP61
bb:fall on	a/@G
bb:far as	BeF;
bb:fare #	T>KW
bb:february and	<^GK
bb:fecha de	G@WS
bb:fecha límite	hEE7
bb:fee due	3@<l
bb:fee for	?ADe
bb:fee from	PE>Z
bb:fee letter	=MNc
bb:fee must	gGB9
bb:fee period	:DMk
bb:fees on	[?IH
bb:fell due	>8<h
bb:file #	@FI^
bb:file :	:HH_
bb:file form	TE=P
bb:file your	@IRX
bb:filed :	FFGa
bb:fill in	BHd;
bb:fill on	9JNf
bb:fin le	4W7R
bb:final balance	cHE<
bb:final bill	=IGc
bb:final date	kBJ5
bb:final day	BW9Q
bb:final instalment	P=HW
bb:finanzreport nr	CDLb
bb:findet am	AEBc
bb:fine of	dGE>
bb:finish by	:/9r
bb:finish on	Am;;
bb:first collection	eKM9
bb:first day	H+Ta
bb:first lesson	9E_S
bb:first match	9G;j
bb:first of	i@G=
bb:first one	eG@A
bb:first payment	>?Cg
bb:first register	?CFa
bb:first time	]:IL
bb:first £	BCNa
bb:fiscal year	HBMa
bb:five year	KaM?
bb:fixed for	DAEg
bb:fixed until	>SHQ
bb:flat #	;JCa
bb:flat on	;HMe
bb:flower rota	FKe:
bb:flu clinic	GKg:
bb:fly home	A8bL
bb:fly on	;7Ak
bb:follow by	7>8k
bb:for #	9ZRR
bb:for $	=DIg
bb:for :	.Wh<
bb:for all	a[H>
bb:for an	9DUb
bb:for another	:QCa
bb:for anyone	>DAe
bb:for beginner	IC?d
bb:for by	HA;]
bb:for collection	;YD]
bb:for delivery	9>=f
bb:for detail	LbF?
bb:for five	KaM?
bb:for four	@CAc
bb:for free	?cV5
bb:for good	aFAD
bb:for it	g.)H
bb:for more	ACEa
bb:for new	<1Fp
bb:for one	?OHW
bb:for our	8_BV
bb:for over	HIAa
bb:for payment	n:?7
bb:for renewal	9a>L
bb:for service	AAHd
bb:for stay	>;Fg
bb:for that	a=CE
bb:for the	_79Z
bb:for this	VLa>
bb:for travel	@YJK
bb:for two	8eHA
bb:for until	?V4W
bb:for which	YZE>
bb:for you	>]p6
bb:for {x}	Y1RO
bb:for £	IB=[
bb:force until	DW@M
bb:force up	?LAY
bb:forget about	7IBh
bb:form #	RC:U
bb:form back	CMg7
bb:form by	N=UI
bb:form of	>IGf
bb:form to	8G[M
bb:forward #	DLIc
bb:forward to	MFaE
bb:found on	eHB;
bb:four week	R<WO
bb:free delivery	H:Kg
bb:free entry	6T9U
bb:free for	B;>i
bb:free until	Y5QP
bb:fri {x}	JIDa
bb:from #	""ae
bb:from :	@6In
bb:from last	>M]G
bb:from monday	8FGe
bb:from sunday	:FHg
bb:from the	2H^a
bb:from us	NP5V
bb:from you	~;Q&
bb:from your	|95,
bb:from {x}	<kH=
bb:fuel payment	5FEi
bb:full amount	hFH9
bb:full by	dBC@
bb:full payment	gGM9
bb:fund by	X87V
bb:further to	<>Ef
bb:fällig :	6aV:
bb:fällig am	W"a=
bb:fällig zum	HB=a
bb:für die	/VTQ
bb:für sie	>FDa
bb:g #	;TFR
bb:galette des	EIFa
bb:garden waste	7=>k
bb:gas used	G7Mg
bb:gate on	==Ej
bb:gave on	HCIa
bb:gave you	W]B?
bb:gave your	<aIN
bb:geb .	EAGe
bb:geboren am	C=Ff
bb:geldig tot	<W=P
bb:get it	Y/MO
bb:get the	U[@G
bb:get to	UES@
bb:get your	<@aL
bb:get £	kJA6
bb:gibt es	>;<i
bb:gift card	4;Do
bb:gilt bis	<O;a
bb:give it	O;YT
bb:give you	fK5D
bb:given :	E>Df
bb:given to	bHB@
bb:given until	aELC
bb:go back	286t
bb:go by	VI?T
bb:go into	AKNa
bb:go off	e=L>
bb:go on	PK<U
bb:go out	VN8N
bb:go to	O5OW
bb:go up	4EEl
bb:goes back	9BAj
bb:goes on	/U:[
bb:goes out	a0GJ
bb:goes up	.BHn
bb:gone on	@UBS
bb:good after	:hG?
bb:good for	6fDG
bb:good on	aLAB
bb:good through	5ZAK
bb:good to	8N?Y
bb:good until	&Q6Y
bb:good up	;]DJ
bb:goodbye on	7]CM
bb:got it	aF?E
bb:got your	,BCr
bb:grace period	dH?6
bb:grant for	IcM=
bb:grant on	I=Ld
bb:grant to	[]K:
bb:grateful for	aLDA
bb:grateful to	aKIB
bb:green on	=XBW
bb:ground rent	b@HC
bb:guarantee on	=pF4
bb:gültig ab	E5Hj
bb:gültig bis	5[.N
bb:h #	Y?@S
bb:h on	aCHC
bb:had been	G;Lh
bb:had the	3CJo
bb:had your	R8=]
bb:half $	gMK9
bb:half on	aIHB
bb:half price	0;@n
bb:half term	J78b
bb:half was	=OLc
bb:half year	a=DD
bb:hall for	9HBh
bb:hall on	<AXX
bb:hand by	WWY8
bb:hand in	F^a7
bb:hand it	EB<f
bb:hand on	a><M
bb:hand out	P7=_
bb:hand over	S:<[
bb:hand the	eCN6
bb:has been	[5RP
bb:has not	OA?[
bb:has promis	5FDj
bb:has until	%/[a
bb:hasta el	:NVR
bb:have a	GaZ6
bb:have been	>O<a
bb:have effect	FfF9
bb:have left	9j99
bb:have not	Ua?@
bb:have paid	:AIj
bb:have the	=LDa
bb:have this	eI@?
bb:have until	sA/5
bb:have you	>UEP
bb:have your	faY"
bb:haven't had	VA;^
bb:health form	@Hg7
bb:health plan	>TYQ
bb:hear from	S7VP
bb:hear on	GF@b
bb:heard from	<aDD
bb:heard on	HBKa
bb:heat in	><Ce
bb:held at	7DEl
bb:held on	8GEn
bb:held until	e4AC
bb:here by	s<4.
bb:het bedrag	b=5E
bb:het openstaande	TE?T
bb:hiermit bestätigen	K@I_
bb:him by	>BQ^
bb:hire :	X=FN
bb:hire date	>aKC
bb:hire of	?gC<
bb:hire £	mLK3
bb:history :	IBGb
bb:hold for	?gE<
bb:hold good	78@k
bb:hold it	Z>OK
bb:hold on	>X:Z
bb:hold until	4W4Y
bb:hold with	EbH>
bb:holder's signature	EeC;
bb:holiday year	G@Nb
bb:home on	a3]@
bb:hope to	W?7S
bb:i do	eGE8
bb:i e	_WD4
bb:i have	gI?@
bb:i will	R7IT
bb:i'd like	aER=
bb:if it	Y.AY
bb:if it's	dEG<
bb:if not	aNMD
bb:if paid	Z?>L
bb:if receiv	YG[?
bb:if the	YRS@
bb:if we	Y_V2
bb:if you	1EAs
bb:if you'd	SDa6
bb:if your	:@Ia
bb:if £	S=>W
bb:ignore the	0FDo
bb:ihr auswei	EaEA
bb:ihr vertrag	GBEa
bb:ihre kündigung	;ZAP
bb:ihre zahlung	Z:>P
bb:in #	e[?7
bb:in :	HKIa
bb:in a	]?8V
bb:in advance	iHE8
bb:in and	XEW;
bb:in any	5?Hk
bb:in at	E?bF
bb:in before	]Ga9
bb:in block	@NCY
bb:in book	HFKa
bb:in by	p"X0
bb:in for	W:-a
bb:in force	2]/N
bb:in from	DEf;
bb:in full	Z2?U
bb:in my	CaT6
bb:in on	S,*c
bb:in one	g?B<
bb:in order	Ad=?
bb:in our	h@;@
bb:in shop	@TFR
bb:in store	CLBa
bb:in the	R7fH
bb:in this	<>Ee
bb:in three	5FNm
bb:in time	@RCa
bb:in use	H>Bc
bb:in writ	0]c)
bb:in your	"ZRg
bb:inc .	CDCc
bb:information as	C=Lf
bb:information on	aIL?
bb:information section	LbF?
bb:inspection :	KDKa
bb:inspection due	@dK2
bb:inspection on	I?Cd
bb:inspection sticker	LcM;
bb:installment $	gEK:
bb:installment due	>NNb
bb:instalment #	aDBC
bb:instalment on	O@JZ
bb:instead of	C2Cj
bb:insurance :	@gC<
bb:insurance you	AfJ<
bb:insurer must	68<l
bb:interest certificate	H8Kg
bb:interest free	>jH8
bb:interest from	dIK<
bb:interest on	5QJd
bb:interest paid	==Ll
bb:interest rate	7UKW
bb:interest was	=IMe
bb:into a	_OH?
bb:into the	W6DT
bb:into your	"BB~
bb:inv #	;IKa
bb:invoice #	5F>q
bb:invoice :	S>MY
bb:invoice date	I6C_
bb:invoice number	aIM@
bb:is #	U=AQ
bb:is accept	<h8?
bb:is asked	tCH+
bb:is at	<DaE
bb:is available	_aK5
bb:is back	EKFa
bb:is being	3IBd
bb:is book	)>Ni
bb:is by	R0c;
bb:is clear	kAD6
bb:is clos	#..}
bb:is coming	CT>X
bb:is dated	:fJE
bb:is done	;_BI
bb:is effective	7AFk
bb:is expect	G@K]
bb:is expir	AcM<
bb:is free	8:?l
bb:is from	>ZJN
bb:is geldig	CU@O
bb:is going	=OL[
bb:is good	1b<H
bb:is grant	<dH@
bb:is held	e9=B
bb:is in	>O)a
bb:is left	eVF4
bb:is made	U>GV
bb:is need	T+YW
bb:is no	<MFY
bb:is not	0K@d
bb:is now	_3ZF
bb:is on	7&Wj
bb:is only	>Y;N
bb:is op	47a[
bb:is open	X@aD
bb:is over	5^4P
bb:is owed	hFH7
bb:is paid	jY@2
bb:is payable	a3>H
bb:is receiv	H@Ka
bb:is register	KdF=
bb:is requir	@9Ce
bb:is shut	;4?l
bb:is spent	^WF8
bb:is terminat	GaM@
bb:is the	:YJS
bb:is to	s60;
bb:is under	@]DJ
bb:is until	Xe@6
bb:is up	/r/;
bb:is valid	.T:V
bb:is with	RO9W
bb:is your	Cr79
bb:isn't here	aHCE
bb:issu :	B<Fl
bb:issu by	<T;X
bb:issu on	F.Ku
bb:issue :	;FIc
bb:issue date	+DHo
bb:issue of	>VGO
bb:ist am	[%4X
bb:ist bis	AY[>
bb:ist fällig	Z[9;
bb:it :	Y]H8
bb:it after	IaKD
bb:it arriv	gEH6
bb:it at	O_>F
bb:it by	Q;NU
bb:it can	9k<;
bb:it come	>dKA
bb:it could	f@=?
bb:it ends	GgL7
bb:it expir	KaIA
bb:it finish	E6Ji
bb:it from	P36_
bb:it in	ZXG@
bb:it into	=IW]
bb:it is	fYO,
bb:it isn't	U9RN
bb:it must	]8?P
bb:it no	Y:VC
bb:it now	@FJ]
bb:it off	bZV+
bb:it open	@VDW
bb:it out	H<YU
bb:it reach	kG:<
bb:it replac	ABFa
bb:it runs	>eM?
bb:it should	T?;Y
bb:it so	aIO:
bb:it stop	1ZIS
bb:it until	L5eI
bb:it up	jK<9
bb:it was	6P@g
bb:it we'll	eGK;
bb:it will	'M8d
bb:it'll be	;7Wa
bb:it's gone	?MB]
bb:it's good	C<Jf
bb:its close	@M@X
bb:its door	9>Ij
bb:its end	GcL@
bb:its final	;@Jg
bb:its natural	FdF>
bb:its term	CdN;
bb:its way	AIMa
bb:judg on	DGDe
bb:junta del	CFIa
bb:k #	I>Mc
bb:kaution von	eDK<
bb:keep it	P[[.
bb:keep the	]U<J
bb:keep your	n;<2
bb:keys on	IdB:
bb:kindly make	aLIC
bb:kindly pay	jJD8
bb:kl #	E@Gc
bb:know by	.Uh9
bb:ksh #	a<6F
bb:kundennummer #	CCHb
bb:kwh on	CBKb
bb:können sie	7dU6
bb:kündigung vom	K9Ih
bb:l #	K?Mf
bb:la comunidad	WB@P
bb:la cuenta	YH>N
bb:la devolución	5A8o
bb:la junta	CFIa
bb:la période	CINa
bb:lady day	V@FN
bb:landlord has	BCDa
bb:laps on	/Y<T
bb:lapse on	<XDM
bb:las clas	C7Cj
bb:last #	F@B]
bb:last date	uOC)
bb:last day	N^S?
bb:last done	>>Bh
bb:last instalment	7AGk
bb:last one	Z>JK
bb:last pay	;IMe
bb:last payment	(?Kw
bb:last premium	_:HE
bb:last servic	D;Fe
bb:last service	=MHY
bb:last test	G=Lc
bb:last until	2m8:
bb:last updat	A@Ka
bb:last used	E9Jf
bb:last year	[C[:
bb:late fee	<EHg
bb:late on	R@AW
bb:latest by	RDa5
bb:le {x}	OaY:
bb:lease expir	LfO:
bb:lease on	CALa
bb:lease term	9KLa
bb:least #	5a=b
bb:leav on	4CKm
bb:leav the	/SAj
bb:leav us	6:<m
bb:leav your	~=H"
bb:leave canada	Na@:
bb:leave it	jBA5
bb:leave to	<[DR
bb:leave your	b@F@
bb:left the	;f<B
bb:left your	5@Nl
bb:let me	A=g<
bb:let the	O=a8
bb:let us	Wd@,
bb:let you	7T6b
bb:lets you	HdL9
bb:letter of	4?Hs
bb:letzte frist	cBF=
bb:level #	C;>n
bb:library card	MaM@
bb:licence for	6MGY
bb:licence is	IcN=
bb:licence to	@mE3
bb:lieu le	<=SW
bb:like to	aEX@
bb:limite de	aWB=
bb:list for	67YW
bb:loan was	E@Ja
bb:loan xx	FDJa
bb:lodg at	[X68
bb:lodg by	J?g5
bb:lodg with	H;P]
bb:log in	@CL^
bb:long as	fGB;
bb:longer be	<SDS
bb:look after	aKCJ
bb:look again	;JaO
bb:look at	+6_g
bb:look for	OD;Z
bb:look forward	MFaD
bb:look out	H?9a
bb:loopt af	AaDC
bb:loopt tot	@W8P
bb:lot #	;AJk
bb:lovely you're	JKe;
bb:lump :	@GOb
bb:läuft am	:W;O
bb:m .	HN?Y
bb:made by	GJaF
bb:made on	K:>a
bb:mail by	8=Pd
bb:mail date	IEFa
bb:make payment	bJF?
bb:make sure	gLF<
bb:make your	H>WV
bb:match on	9?Kj
bb:maternity pay	<CJg
bb:matur on	7a>M
bb:maturity date	/cDE
bb:may be	DBaM
bb:may we	cKE@
bb:me before	dG:B
bb:me by	mMF5
bb:me have	JK^<
bb:me know	@?aJ
bb:me on	7F?k
bb:me your	SAb4
bb:meet :	>J9k
bb:meet itself	EHJa
bb:meet on	aH?E
bb:membership expir	JaL?
bb:membership will	LaO@
bb:merci de	LFd:
bb:met by	N<D[
bb:meter detail	LDNa
bb:meter read	<D9m
bb:mid term	KDIa
bb:midnight of	EiL6
bb:midnight on	LZ=H
bb:minimum term	:oL2
bb:minut of	<BCg
bb:mise en	=A?g
bb:mit dem	>aHH
bb:monday {x}	=KCi
bb:money by	h27D
bb:money in	kH=6
bb:money should	7X<[
bb:month :	2UJb
bb:month and	JhL8
bb:month commenc	6YKO
bb:month end	a4EM
bb:month of	C>Ic
bb:month so	7bFO
bb:month start	hEJ9
bb:month this	JANa
bb:month to	:@Ih
bb:month until	:<En
bb:month will	9JOg
bb:move in	ZE<Q
bb:move out	;P:X
bb:move to	T<2a
bb:moved in	FAFc
bb:moved out	FW@S
bb:moved to	=;_O
bb:muss bis	aUH9
bb:must arrive	P>f2
bb:must be	aZY-
bb:must come	TN^7
bb:must decide	=B<e
bb:must end	>=Cd
bb:must go	><U^
bb:must have	PjJ"
bb:must leave	=c@?
bb:must pay	I??a
bb:must reach	U0[@
bb:must receive	eHD?
bb:must refund	WB@O
bb:must tell	BeCG
bb:my account	Wa93
bb:n #	8IBa
bb:nacimiento :	DDAe
bb:name :	:>@o
bb:name for	JFa<
bb:name on	^C]<
bb:national insurance	DBKb
bb:nd half	lNI4
bb:nd installment	>LNc
bb:nd payment	eON;
bb:need before	AZ0T
bb:need by	<^a*
bb:need it	hG;>
bb:need not	.;Ds
bb:need the	i[G.
bb:need to	>T[N
bb:net pay	?LNb
bb:new car	I@Ia
bb:new card	:<?i
bb:new deal	AbI?
bb:new lease	B<Me
bb:new policy	MfN;
bb:new price	Va>6
bb:new rate	7:Mp
bb:new tariff	D;Ie
bb:new year	D1aJ
bb:next :	a/a>
bb:next bill	FT9T
bb:next check	.c3X
bb:next clean	@HBb
bb:next draw	GICb
bb:next due	19aW
bb:next inspection	3aNF
bb:next meet	.=XX
bb:next meter	AH@f
bb:next payment	M=@X
bb:next read	KBBa
bb:next schedul	<ABg
bb:next service	9S]B
bb:next statement	;F@j
bb:next test	@k56
bb:nicht bis	ab;3
bb:night :	]C[<
bb:night of	99@l
bb:no .	6I>j
bb:no :	EDGf
bb:no good	=X[F
bb:no later	WKW@
bb:no lesson	?HHc
bb:no longer	9fA?
bb:no payment	3?Gk
bb:noch bis	,RIV
bb:nominat account	;JLf
bb:nomination for	:@j6
bb:noon on	aVa3
bb:normal pension	BFMb
bb:not after	jCG/
bb:not be	0e3W
bb:not been	a@CH
bb:not have	G>@c
bb:not paid	{;@%
bb:not taken	>b?D
bb:noth is	15>p
bb:noth to	3GJm
bb:notic that	LeH;
bb:notice :	<RYT
bb:notice date	@6Ji
bb:notice of	ECKb
bb:notice on	?eF?
bb:notice to	8^=Y
bb:nous faire	bHBD
bb:now on	?JM_
bb:now runs	?XIL
bb:nr .	:_FJ
bb:number #	ZR<H
bb:number :	(7=y
bb:number by	R@aB
bb:number on	IG9b
bb:nur noch	>T>T
bb:ny #	dMM=
bb:née le	FCEa
bb:o #	@AHg
bb:o b	E8Ig
bb:oa #	DKKa
bb:of #	a87O
bb:of account	>?Hg
bb:of assessment	EDKb
bb:of birth	E?Hi
bb:of busines	QP=P
bb:of charge	@9aV
bb:of commencement	J?Lc
bb:of contract	GjH5
bb:of date	DjL5
bb:of each	J?L[
bb:of employment	GDKa
bb:of examination	FCGd
bb:of expiry	7wB,
bb:of grace	m<A0
bb:of issue	V6EX
bb:of it	TUU>
bb:of membership	;H;_
bb:of one	=ENc
bb:of our	:7^X
bb:of registration	@9Mk
bb:of service	?RCT
bb:of ten	=JLd
bb:of term	aINA
bb:of the	7XWN
bb:of these	TaM:
bb:of this	NY:K
bb:of travel	>dH@
bb:of which	ChH8
bb:of work	C4Ln
bb:of your	cOU:
bb:of {x}	WO?J
bb:of £	?;Ag
bb:of €	?BEe
bb:off a	B<Ib
bb:off for	a;DH
bb:off from	>7Hl
bb:off in	=]>J
bb:off on	Gj,>
bb:off the	5iY<
bb:off to	K<:^
bb:off your	qIE2
bb:offer ends	K9Je
bb:offer of	G:Je
bb:offer valid	L@J_
bb:office :	XD=T
bb:office by	FYj0
bb:office clos	]90O
bb:office is	a38]
bb:office not	aBX:
bb:office of	:?9h
bb:office on	/GCq
bb:office until	aa57
bb:officer by	EHc<
bb:ohne abzug	cCE>
bb:old passport	K>Kb
bb:on #	;HFj
bb:on :	'B'v
bb:on account	cNN=
bb:on anyth	a>BE
bb:on friday	hW;7
bb:on from	?CJd
bb:on it	aQ5P
bb:on its	BKNa
bb:on loan	<DaH
bb:on monday	Q0RW
bb:on new	<<Fh
bb:on order	FKAc
bb:on our	Oa9H
bb:on sale	A>Cf
bb:on sat	I<bE
bb:on saturday	FIk9
bb:on sunday	bB_6
bb:on their	V@>R
bb:on this	2]>U
bb:on thur	<HEi
bb:on thursday	E4jD
bb:on till	:W6W
bb:on to	3SVM
bb:on tuesday	N3UT
bb:on until	6L@^
bb:on wednesday	G7m?
bb:on your	CnM=
bb:on {x}	Q8TY
bb:once more	CQc8
bb:one by	R@GX
bb:one go	d??@
bb:one in	>]AN
bb:one on	]>DJ
bb:one year	=UER
bb:online before	aGV9
bb:online by	[=PF
bb:online from	?K?i
bb:only if	NZ[4
bb:only till	?TFW
bb:only until	>iA=
bb:only up	=P?X
bb:op on	?EHf
bb:op zaterdag	AD=e
bb:open again	GKDa
bb:open balance	1HHq
bb:open date	DHIa
bb:open for	5L8e
bb:open from	B4^M
bb:open hour	KGAa
bb:open late	9HFg
bb:open on	.8-~
bb:open the	@kH5
bb:open to	c?AB
bb:open until	V;ZJ
bb:open {x}	>DaH
bb:openstaande bedrag	TE?T
bb:or about	9>>p
bb:or after	24Et
bb:or before	aQN8
bb:or by	aA6K
bb:or on	V^J;
bb:or this	BL>b
bb:or transfer	hG@<
bb:order :	:YKU
bb:order before	7;<n
bb:order by	4OKc
bb:order for	IL;a
bb:order of	?JHe
bb:order plac	>>R[
bb:order until	@]<F
bb:order your	@DBd
bb:other driver's	U=<Y
bb:other half	fMD;
bb:other party	;GaP
bb:our #	=bKB
bb:our account	lGI2
bb:our client	cAE?
bb:our invoice	bMM?
bb:our office	=aLQ
bb:our reminder	BKHa
bb:our showroom	H?Lc
bb:our £	V?MN
bb:out :	Ck;7
bb:out at	.TGg
bb:out by	6PVW
bb:out for	L86a
bb:out in	<9]a
bb:out of	QEk:
bb:out on	MW0K
bb:out to	8V>b
bb:out {x}	W8IW
bb:over #	6a?W
bb:over at	:^ES
bb:over on	&Z8[
bb:over the	MD?^
bb:over to	QA?Y
bb:owe the	]>CL
bb:owes you	4=>m
bb:p #	4BaS
bb:p a	X:KS
bb:paga hasta	e@A=
bb:page #	";L~
bb:pago :	W?AP
bb:paid $	6MOj
bb:paid at	mDA5
bb:paid back	cGFD
bb:paid by	Y"1W
bb:paid for	<d@I
bb:paid in	L@A]
bb:paid on	V)@V
bb:paid out	25Hs
bb:paid the	4AJl
bb:paid to	5Y=W
bb:paid until	gWF,
bb:paid up	Xq>'
bb:paid with	2@Hq
bb:paid within	oC@2
bb:paid you	N9?Z
bb:paid £	AANc
bb:paid €	<MMe
bb:paint :	a=AN
bb:para el	/=As
bb:parent even	4=0v
bb:parish hall	EJ@f
bb:park permit	GbHA
bb:part #	F;Db
bb:part of	^UC;
bb:parte il	:GIe
bb:partir del	@AAf
bb:pass is	FgI8
bb:passport expir	E=:e
bb:passport runs	>QDU
bb:past due	cBJ@
bb:patient :	@DIc
bb:pay #	iBF:
bb:pay $	eKM;
bb:pay and	iIE:
bb:pay at	jJ=8
bb:pay before	W11Q
bb:pay by	~8)-
bb:pay date	(=L{
bb:pay for	Wa=@
bb:pay in	aGGA
bb:pay increase	;IMe
bb:pay it	GE=a
bb:pay no	aJI@
bb:pay noth	5EKj
bb:pay on	]H>F
bb:pay online	sD;/
bb:pay out	0DKp
bb:pay period	08Lw
bb:pay the	d4/H
bb:pay until	8^GJ
bb:pay up	f@K:
bb:pay within	iMK7
bb:pay without	bFH=
bb:pay you	"BA~
bb:pay your	^:8J
bb:pay £	fHL;
bb:payable by	^:8I
bb:payable on	a5?F
bb:payable to	"87~
bb:payable with	CCCb
bb:paying the	a=7F
bb:payment :	b>AB
bb:payment and	LbF?
bb:payment by	sB72
bb:payment date	2FMn
bb:payment due	H;1_
bb:payment is	D2>h
bb:payment must	nD67
bb:payment of	8;7n
bb:payment on	L<FX
bb:payment plan	V4BP
bb:payment receiv	'LMx
bb:payment to	<A;h
bb:pays the	2@Dl
bb:penalty by	eKC<
bb:pencill in	BK;h
bb:pension date	BFMb
bb:period :	9S@X
bb:period beginn	D<If
bb:period cover	?VLP
bb:period end	::Nj
bb:period from	IdK>
bb:period is	CdK?
bb:period of	W_E;
bb:period {x}	3aGJ
bb:periodo :	=ABp
bb:periodo de	@EFc
bb:permanent resident	LAKa
bb:permit for	EfG>
bb:pet policy	MALa
bb:phone by	UF=X
bb:phone line	=J?]
bb:phone on	EJKa
bb:photo of	?=i7
bb:photograph at	@Fh;
bb:piano lesson	[>>L
bb:pick up	L+aU
bb:plac on	=F:l
bb:place at	CCEb
bb:place on	3@Eo
bb:plan by	a;a=
bb:plan end	BfI9
bb:plan ends	IeI;
bb:plan for	Dga0
bb:plan is	6dLG
bb:plan of	aFOB
bb:plann for	X:)V
bb:please collect	AHaC
bb:please do	iA8B
bb:please hand	WKT>
bb:please let	XDS8
bb:please make	aKGD
bb:please pay	}A;(
bb:please remit	fEB=
bb:please send	^?LE
bb:please sign	?FUR
bb:please tell	>Fd@
bb:please transfer	dB?@
bb:plot #	EQ<W
bb:pls pay	eLM<
bb:po box	>RBW
bb:policy effective	C.Lr
bb:policy inception	?:Bh
bb:policy number	N9Ij
bb:policy period	?o@6
bb:poll day	EC@b
bb:pos :	DEJc
bb:post by	R;<W
bb:post dated	kMM5
bb:post it	AHaA
bb:post on	DCFf
bb:post the	WI8a
bb:post to	ACCe
bb:postmark by	gGD9
bb:pour la	@[JK
bb:pour le	Y7a7
bb:premis on	8g>A
bb:premium of	gBI:
bb:prend fin	<[=J
bb:prepaid card	=GHd
bb:prepar :	FDGa
bb:previou balance	:ONe
bb:previou inspection	JFJa
bb:pric valid	L;Ld
bb:price for	D9Lf
bb:price good	F<Md
bb:price held	<ELd
bb:price is	gCC?
bb:price on	@OJZ
bb:price until	5SC_
bb:print :	JC<c
bb:print date	9CEi
bb:print on	bGE@
bb:prior read	bON>
bb:prior to	DHLa
bb:pro is	<VLQ
bb:prochain relevé	9@:j
bb:produc on	AHNc
bb:promis for	aC?K
bb:promis to	7?Bj
bb:promoción válida	CBGd
bb:proof of	9:l5
bb:protect you	EeH<
bb:protection is	>WKO
bb:provid the	eLN;
bb:prélevé le	eEJ<
bb:prélèvement à	dFK;
bb:public on	@FHc
bb:publish on	FDMa
bb:purchase date	<=Lf
bb:put it	[F>P
bb:période du	@9Lm
bb:quarter to	W>>S
bb:que su	@^HF
bb:quimper le	FCEa
bb:r #	b,0M
bb:rabi #	>4aF
bb:ran out	D:Ie
bb:rata entro	aFF?
bb:rate #	dKI<
bb:rate of	:SIX
bb:rate on	9jH9
bb:rate shown	>:Ig
bb:re :	:?>m
bb:reach the	MHb=
bb:reach us	m/U-
bb:reach you	).4{
bb:reach your	1ECp
bb:read by	AAg?
bb:read date	CFMa
bb:read on	<FFb
bb:ready by	<7;j
bb:ready for	;HbI
bb:ready from	EFKa
bb:receipt :	EGCb
bb:receiv $	8OOh
bb:receiv :	BKJc
bb:receiv by	d5c&
bb:receiv from	=KMe
bb:receiv thank	aOOA
bb:receiv £	?OOa
bb:receive it	eEA@
bb:receive the	BGLb
bb:rechnungsdatum :	?BDb
bb:record date	8@Fi
bb:redeem by	89?k
bb:ref :	<:Dl
bb:reflect in	fLG:
bb:refund to	7CJj
bb:register by	??k5
bb:register on	H@Db
bb:register through	LcG>
bb:registration as	HdL=
bb:registration expir	?WLL
bb:releas on	I=E]
bb:relevé de	;@=f
bb:remain in	IbK?
bb:remit by	eCB:
bb:ren #	>WDO
bb:rendez vous	9HBe
bb:renew automatically	<8Ml
bb:renew by	2j/F
bb:renew on	a7BU
bb:renew so	<NKW
bb:renew your	<LCd
bb:renewal date	=hF:
bb:renewal notice	N4Kl
bb:renewal on	8a@L
bb:rent account	AHJa
bb:rent for	7GGg
bb:rent is	Z>EP
bb:rent to	dVC9
bb:reopen on	@CCf
bb:repay your	aADB
bb:replac the	?BFd
bb:reply by	5<Hb
bb:reply to	5<>g
bb:report :	C[T@
bb:report date	IHKa
bb:report on	>?Ak
bb:report period	N@La
bb:report to	<9[T
bb:request on	KI=g
bb:requir by	Uf8.
bb:requir to	9Z5Z
bb:resident park	BU=U
bb:resolv on	=IJe
bb:rest by	YJ?N
bb:rest on	2TDX
bb:retir on	D@Gc
bb:return :	9:QY
bb:return by	BAe?
bb:return for	<=V]
bb:return is	<G[N
bb:return it	@JSY
bb:return or	BL>b
bb:return the	=HWO
bb:return to	06gP
bb:review your	C<Hf
bb:ridgefield washington	=eJ<
bb:right to	8J[L
bb:rijbewij is	GhC6
bb:ring us	6@l7
bb:road clos	G:Ge
bb:road tax	Nh9;
bb:roll :	@AaJ
bb:room #	7?Fi
bb:room from	D@<h
bb:round on	J>UU
bb:row f	a@AM
bb:royalty statement	ADEg
bb:rs #	M?1a
bb:rs .	j=Z4
bb:rt #	CCId
bb:run of	7IKh
bb:run out	Yh;+
bb:runs from	A>Ji
bb:runs on	[7EV
bb:runs out	Ex<.
bb:runs to	0I2a
bb:runs until	4B3e
bb:runs up	?GG[
bb:régler avant	[;<M
bb:s $	f:E?
bb:s :	9YEL
bb:safe deposit	;gF?
bb:safety certificate	KaL>
bb:sail on	:?Bh
bb:salary on	V;HP
bb:salt road	CIEc
bb:same day	IV_9
bb:sans règlement	eFI7
bb:sat {x}	G?>d
bb:saving on	@FGc
bb:saw you	H>Kc
bb:say so	8Di?
bb:scaffold goes	ABKa
bb:schedul for	Q?AX
bb:schedul read	>CFd
bb:school by	=>eC
bb:school clos	CBEd
bb:school office	eHL6
bb:scrutineer by	CEa@
bb:se cargará	]>FH
bb:se tiendra	HDGa
bb:season on	6L=a
bb:season open	<C@g
bb:seawell limit	BBFa
bb:second payment	hNM7
bb:secretary by	OGb:
bb:section #	H>La
bb:section for	LbF?
bb:see it	J@C]
bb:see you	=F6g
bb:seit dem	D=Hh
bb:send a	M[Y1
bb:send back	@Dh8
bb:send by	J55b
bb:send in	aBX>
bb:send me	SAb4
bb:send the	[F[0
bb:send this	IL@Z
bb:send us	O=a2
bb:send you	4KKl
bb:send your	7==l
bb:sent by	<HEc
bb:sent out	KBKa
bb:sent to	X?SK
bb:sera fermée	@FI_
bb:sera prélevé	mDH1
bb:sera versé	>GKc
bb:serv by	F@@g
bb:service :	:T9T
bb:service charge	Q8Ha
bb:service date	+a;I
bb:service due	6cT=
bb:service from	G:Li
bb:service period	G7Km
bb:será el	7T>W
bb:session #	@<f?
bb:set for	aDEC
bb:set up	P4<^
bb:settl at	e<?B
bb:settl by	k>?8
bb:settle by	]>=I
bb:settle up	g=@?
bb:settle your	gDH8
bb:settlement date	eFL<
bb:shall be	<Q8b
bb:shall commence	ACMc
bb:share of	KB=Z
bb:sheet #	9IIj
bb:shop by	UcB,
bb:shop for	aABE
bb:shop until	;EBb
bb:should arrive	L<:^
bb:should come	[?CX
bb:should have	8E>k
bb:should reach	3:]a
bb:should see	=HKd
bb:should the	_a>3
bb:shown are	=:Hh
bb:shut at	aG@B
bb:shut from	GGKa
bb:shut to	DAFe
bb:si no	8=YV
bb:si paga	bKGA
bb:sich bitte	=GaC
bb:sie am	S19a
bb:sie bis	3G_S
bb:sie den	d>W2
bb:sie sich	?@bE
bb:sie sind	C@Bb
bb:sie spätesten	fGG:
bb:sie uns	MVT?
bb:sign and	?C_E
bb:sign before	@<TZ
bb:sign by	6@[Y
bb:sign on	Q8CY
bb:sign the	CLb?
bb:sign up	352t
bb:since {x}	GdL<
bb:six month	9:aO
bb:slip back	?Dh:
bb:slot on	DGCd
bb:small busines	?JKa
bb:so before	^AS:
bb:so by	G2aL
bb:so is	JR^8
bb:so it	iA7<
bb:so look	3HBl
bb:so on	:aEI
bb:so that	S@ZE
bb:so the	QL5S
bb:so we	T^Q8
bb:so you	PQ@Q
bb:so your	2QAd
bb:son terme	IaI?
bb:sort it	jG>8
bb:spare part	9FDe
bb:spend it	2cIO
bb:spent on	^WF8
bb:spätesten zum	aLH@
bb:st dose	<C^I
bb:st installment	aOO?
bb:staat uiterlijk	<IGc
bb:stand order	M=VR
bb:start :	D;Bh
bb:start again	QA8V
bb:start date	0C;k
bb:start from	<]JK
bb:start of	G8Hi
bb:start on	EH5a
bb:start with	bFI?
bb:start your	AIFd
bb:start {x}	HoF4
bb:state pension	BDIa
bb:statement clos	CBIe
bb:statement date	7DGl
bb:statement ending	D9Gd
bb:statement for	A<Lf
bb:statement is	BGJd
bb:statement period	K7Kj
bb:statement to	H:Di
bb:statement will	?GLf
bb:statement {x}	EGLa
bb:stay date	MaOA
bb:stay on	Y;CZ
bb:stay up	C9Fi
bb:still be	8NQR
bb:still unpaid	cHH<
bb:stop on	?i+A
bb:stop work	9k@9
bb:street on	FEDb
bb:strike on	I@Hb
bb:student account	@ELb
bb:su contrato	;iB8
bb:su póliza	<Q@Y
bb:su tarjeta	TdD5
bb:suite à	8BHj
bb:sum must	aNG?
bb:sum not	dFC?
bb:summon to	@FEc
bb:sur votre	O8UQ
bb:switch off	=SJS
bb:switch to	:<YU
bb:table for	=BaG
bb:take it	MCbB
bb:take place	,9<w
bb:take the	a<=M
bb:take until	=><h
bb:take your	7a?G
bb:taken away	:EFe
bb:taken by	-]TM
bb:taken off	dJN=
bb:taken on	c46H
bb:tariff finish	L>Ob
bb:tarjeta de	BcF=
bb:tast is	9H>k
bb:tax #	-<Fu
bb:tax expir	KaO?
bb:tax for	>XKN
bb:tax invoice	>DHm
bb:tax of	d7J?
bb:tax on	P_<F
bb:tax return	;CXU
bb:tax year	1&H|
bb:tell me	=U^B
bb:tell the	2XJa
bb:tell us	/Vl%
bb:tenancy is	BiK9
bb:tenancy start	D>Jd
bb:term and	BiK8
bb:term are	dIL=
bb:term ends	@L<Z
bb:term is	<_IG
bb:term of	=AEc
bb:term on	9kJ8
bb:term start	IEFb
bb:term {x}	KALa
bb:termin :	BAGa
bb:termina el	RV?G
bb:terminat on	6_=I
bb:terminate on	@gC=
bb:test :	D>ZW
bb:test due	AVa1
bb:test on	@9>n
bb:th ave	K3Ml
bb:th st	?IOd
bb:than #	<<Ta
bb:than the	aLDA
bb:thank for	3DBp
bb:thank you	Y>BO
bb:that by	aLDE
bb:that come	GhM8
bb:that fell	;F?f
bb:that is	ZL]7
bb:that it	hFP5
bb:that make	<T;Z
bb:that mean	SBY=
bb:that take	]@?J
bb:that the	;4?s
bb:that was	LA@Z
bb:that you	ae<2
bb:that your	<a>N
bb:the #	WD+R
bb:the $	GE?b
bb:the account	g>C=
bb:the agm	L96_
bb:the agreement	6?Is
bb:the amount	aNLA
bb:the annual	9HaJ
bb:the arrear	aJC>
bb:the assessment	aJIB
bb:the baby	QD=U
bb:the back	aEOA
bb:the ballot	:B<j
bb:the bank	R2QS
bb:the blood	FGc=
bb:the board	9=aP
bb:the boiler	95Cl
bb:the book	a:b7
bb:the box	;D^a
bb:the car	RW?I
bb:the cash	>::m
bb:the claim	AGf<
bb:the clas	@BQa
bb:the clerk	TG5a
bb:the close	[S@G
bb:the clubhouse	T=CV
bb:the collection	;KJe
bb:the company	5V@b
bb:the concert	O>0]
bb:the consultation	R?GU
bb:the council	>S7]
bb:the counter	CEbJ
bb:the courier	=EGd
bb:the court	a1@L
bb:the date	X<;Q
bb:the day	t)N9
bb:the deadline	V@=V
bb:the deposit	]X>A
bb:the desk	LT9V
bb:the difference	XC@M
bb:the draw	>FEh
bb:the driver	VG]:
bb:the election	D;Ff
bb:the embassy	=G=j
bb:the enclos	>DVP
bb:the end	aa>7
bb:the fee	X><Y
bb:the flat	6[7R
bb:the flood	E:Gd
bb:the follow	:G]N
bb:the form	c;8W
bb:the free	7d=F
bb:the full	[F:L
bb:the garage	[Q<G
bb:the gate	1[8^
bb:the green	?IAg
bb:the ground	Z@HK
bb:the half	/INr
bb:the hall	3;9r
bb:the harbourmaster	SH@T
bb:the hear	X6JR
bb:the heat	a;FE
bb:the hedge	97Xb
bb:the holiday	a?:J
bb:the hospice	IADc
bb:the hospital	Y[K@
bb:the house	V3AU
bb:the insurer	8[CY
bb:the keys	IdB:
bb:the kitchen	KB^?
bb:the landlord	S@BX
bb:the last	Qe%B
bb:the late	7FFi
bb:the latest	jB8;
bb:the lease	=TIR
bb:the library	VV:M
bb:the lift	7CBh
bb:the lock	<@aS
bb:the mail	0^2Y
bb:the money	|I(*
bb:the month	gE9C
bb:the morn	VC@P
bb:the next	R0-g
bb:the night	5Q9_
bb:the notice	T?VK
bb:the offer	==Eh
bb:the office	O/]H
bb:the old	GS>U
bb:the one	2S7g
bb:the open	a58Z
bb:the original	>G[T
bb:the other	]IY>
bb:the panto	M>?a
bb:the parish	eT?8
bb:the payment	CC;c
bb:the penalty	aDCC
bb:the plan	6W<W
bb:the pool	=a;G
bb:the portal	E>bD
bb:the post	3@Pf
bb:the practice	fHB<
bb:the premis	<h?;
bb:the present	?gK9
bb:the price	=KM]
bb:the public	<EGf
bb:the publisher	=CCc
bb:the rate	]<>S
bb:the register	a]A7
bb:the rest	e<6D
bb:the revenue	K?>^
bb:the right	=_BH
bb:the roman	@HCb
bb:the room	aa>5
bb:the sale	ADLb
bb:the same	fD3H
bb:the scheme	<]HR
bb:the scrutineer	;>i8
bb:the season	,M8a
bb:the second	mHC4
bb:the secretary	VXa6
bb:the seller	aD@M
bb:the shar	O@_E
bb:the shed	9XWZ
bb:the shelf	78dN
bb:the shop	N3Qa
bb:the slip	8DaN
bb:the snow	=>Ih
bb:the statement	AbJF
bb:the sum	jDA9
bb:the summer	NQ?X
bb:the survey	@?YW
bb:the tenancy	8_JM
bb:the tenth	k?F4
bb:the term	XfA7
bb:the test	AFFe
bb:the third	X@_=
bb:the three	];IJ
bb:the time	UfT4
bb:the treasurer	T=;X
bb:the trout	N9@d
bb:the two	9;>k
bb:the van	QN<R
bb:the wedd	U=6V
bb:the week	ZC3N
bb:the whole	^YE:
bb:the will	W9IO
bb:the winter	ABJb
bb:the year	JJ5Z
bb:the £	W@6P
bb:the €	GJ=]
bb:them in	aDU9
bb:them to	SA?Z
bb:there are	@HId
bb:there by	A5;h
bb:there is	<LIa
bb:they'll be	;?e?
bb:thirty days	UaC9
bb:this agreement	D?Kg
bb:this amount	BK=b
bb:this bill	P7Da
bb:this by	sBP)
bb:this card	AI>_
bb:this certificate	JdK<
bb:this flyer	@ADd
bb:this form	;ECe
bb:this invoice	>?Ng
bb:this is	a>@G
bb:this isn't	TG?Q
bb:this letter	L_K;
bb:this month	C:Fa
bb:this must	cAF>
bb:this notice	E:Gi
bb:this office	>A_W
bb:this one	Yh;5
bb:this period	3JJn
bb:this policy	BeF@
bb:this price	-9Bs
bb:this section	H>La
bb:this sum	aACI
bb:this to	F@>a
bb:this up	fE:C
bb:this year	c9EJ
bb:this year's	W=Ga
bb:those of	S;GV
bb:three days	P>=[
bb:three lump	@GOb
bb:three year	DdK>
bb:through :	5d>E
bb:through on	M5H]
bb:through the	[a<A
bb:through to	=WDO
bb:through your	V7aI
bb:ticket #	=WIU
bb:ticket is	=GE_
bb:ticket on	CV?Z
bb:ticket to	[_?<
bb:tiendra le	HDGa
bb:till #	4cCF
bb:time :	6C@o
bb:time and	>SFY
bb:time between	@JAd
bb:time limit	jEJ6
bb:time on	e[87
bb:time to	a<_3
bb:time until	@K_B
bb:time up	bHK6
bb:title title	DFKa
bb:to #	CK"e
bb:to :	Ra<B
bb:to a	/[4U
bb:to akela	TIV>
bb:to an	<R@V
bb:to any	U9VD
bb:to appear	@@Cf
bb:to arrive	kC3>
bb:to be	sH['
bb:to change	>Ie=
bb:to clear	kF8>
bb:to come	ZW8D
bb:to date	n[?-
bb:to drive	TdJ4
bb:to finish	8.;o
bb:to follow	IC?[
bb:to give	TR6V
bb:to have	^_H7
bb:to its	1a8L
bb:to keep	[SR>
bb:to leave	0a<S
bb:to look	<=cL
bb:to make	J=B_
bb:to me	t>O,
bb:to midnight	XhH0
bb:to mr	W;i/
bb:to our	8BFi
bb:to pay	R"(a
bb:to reach	k0Q6
bb:to remain	JcB<
bb:to renew	@0Mg
bb:to repair	E;Hc
bb:to run	Ae=>
bb:to say	aUG?
bb:to see	i?B;
bb:to send	J:5f
bb:to start	>G@e
bb:to stay	Qm>+
bb:to stop	XB:U
bb:to take	?CAg
bb:to the	^>a<
bb:to this	88k<
bb:to those	cET7
bb:to us	h:[4
bb:to you	"N;~
bb:to your	+2@~
bb:to {x}	W@BX
bb:to £	?KGb
bb:took out	HgK9
bb:top it	eCD>
bb:top up	NT5Q
bb:town hall	RH=T
bb:trade in	<EDg
bb:train #	R;D_
bb:train on	K=Ec
bb:transaction date	8LNh
bb:transfer it	]@?K
bb:transfer on	DDIa
bb:transfer the	aH@D
bb:transferr to	@CLb
bb:travel cover	HaFA
bb:travel insurance	>TFS
bb:treasurer by	kA=7
bb:trial of	?tK,
bb:try again	UK@Q
bb:try your	h>I9
bb:tuesday {x}	@EaM
bb:turn into	aPI<
bb:twelve #	H<Od
bb:twelve month	KdM<
bb:two days	_;@I
bb:two part	?DMc
bb:two week	EE<c
bb:two year	8qD2
bb:u het	L@:a
bb:u krijgt	9<Bh
bb:uiterlijk op	];]3
bb:uiterste betaaldatum	gAC;
bb:um ausgleich	dE:E
bb:under the	V78V
bb:under your	CgN9
bb:unfit for	M@L_
bb:unit #	3UZO
bb:unles you	?o39
bb:unpaid after	C<Fc
bb:unpaid on	lAF4
bb:until #	1Q:a
bb:until :	:_6F
bb:until after	G0@i
bb:until midnight	X>Ca
bb:until the	XT7F
bb:up at	6S>^
bb:up before	S:@_
bb:up by	fF7K
bb:up for	?NIX
bb:up from	@BIc
bb:up front	aIIB
bb:up is	:;bI
bb:up on	*q'I
bb:up till	>WBR
bb:up until	D.a^
bb:up with	c52L
bb:us a	>>j5
bb:us before	R%iC
bb:us by	Z[X*
bb:us have	f<M1
bb:us in	L9O[
bb:us is	;d:E
bb:us know	:i>@
bb:us no	R?ZF
bb:us on	PB"a
bb:us the	[5Y@
bb:us to	]>a.
bb:us until	23Qg
bb:us what	I@a@
bb:us your	>:eK
bb:usd due	aMKA
bb:use by	3:Il
bb:use code	:9]O
bb:use it	/e6S
bb:use them	Ah;:
bb:use until	DH@[
bb:used by	:g?A
bb:used for	7^DM
bb:used until	FjE4
bb:used up	:a=M
bb:using the	DaBA
bb:uw betal	C@Ec
bb:uw rijbewij	GhC6
bb:v #	=PUT
bb:valable jusqu'au	=J9_
bb:valid #	?YIM
bb:valid for	;QFY
bb:valid from	E?Fd
bb:valid only	>S@T
bb:valid through	AaKA
bb:valid thru	>Z@I
bb:valid to	?a7F
bb:valid until	6P%Y
bb:valid up	CmE4
bb:valid upto	?^HF
bb:validity :	HaAB
bb:validité :	;f<=
bb:value date	X9=S
bb:value of	@@Hg
bb:van de	89aK
bb:van {x}	_R2B
bb:van €	G:<^
bb:vence el	WbB2
bb:verliert am	GaI@
bb:verloopt op	;a;J
bb:vers le	;=WY
bb:versé le	?DCe
bb:verzoeken u	aIE?
bb:visit :	B4Em
bb:visit of	c@?D
bb:visit on	BCDh
bb:void after	0i;D
bb:von #	R6=W
bb:voor de	:Y^?
bb:voraussichtlich am	=DJe
bb:vote by	>Ef;
bb:votre abonnement	GW@P
bb:votre carte	?c8E
bb:votre compte	P>WM
bb:votre contrat	?aEC
bb:vous avez	T;VC
bb:vous disposez	RB[@
bb:vous est	;B@f
bb:vous seront	?JHb
bb:válida del	EHGa
bb:válida hasta	:[>M
bb:w e	V9CW
bb:wage on	a;>J
bb:want by	[/QI
bb:want it	cE[1
bb:want the	XWN=
bb:ward #	@DEc
bb:warranty ends	LbJ9
bb:warranty on	=XDT
bb:was cancell	M8Nh
bb:was due	E;2f
bb:was for	HcMA
bb:was grant	LaKB
bb:was last	J<Nd
bb:was on	G?Ld
bb:was paid	3DKk
bb:was payable	8LMi
bb:was taken	=DJc
bb:was to	A:Il
bb:was work	HBLa
bb:was written	M<Md
bb:wash machine	A]=U
bb:washington #	=eJ<
bb:water from	>MKX
bb:water on	IDKa
bb:way and	BJLa
bb:we are	P<>Z
bb:we ask	aMF@
bb:we can	Y1OS
bb:we confirm	D@Ld
bb:we expect	eKF?
bb:we get	fBF=
bb:we got	3FFn
bb:we had	R=FU
bb:we haven't	V]8A
bb:we hope	aI=J
bb:we keep	]aD8
bb:we must	eR:>
bb:we need	^:b*
bb:we receiv	4KJm
bb:we receive	bNM>
bb:we renew	@AJc
bb:we shall	jQ79
bb:we start	U=AW
bb:we want	G>@]
bb:we will	UV5I
bb:we won't	:JNg
bb:we wrote	<>Li
bb:we'd be	aKG@
bb:we'll charge	gHL8
bb:we'll collect	hJD8
bb:we'll have	a36P
bb:we'll keep	VQ]0
bb:we'll look	OA9Z
bb:we'll pay	0KGp
bb:we'll send	566p
bb:we'll take	iCL8
bb:we'll try	a??E
bb:we're clos	9a<Q
bb:wedd of	9==i
bb:week #	B7YZ
bb:week :	XI^@
bb:week ahead	b<V:
bb:week and	SaH=
bb:week ending	9<Jk
bb:week from	ALKb
bb:week of	-:8z
bb:week start	>aEJ
bb:weekend :	D<Jf
bb:well fargo	;GJe
bb:went through	:CNf
bb:went to	ICIa
bb:what you	[:XC
bb:when :	d6RA
bb:when it	Z[N9
bb:when the	_X;<
bb:when we	cKM?
bb:when you	l*2F
bb:which by	@Ac@
bb:which is	]L4H
bb:which should	bJ?@
bb:which was	ECLc
bb:which we	NP?Q
bb:which will	X;a;
bb:which you	I[a<
bb:wie immer	Y@DK
bb:will arrive	7?Fl
bb:will be	0P=k
bb:will bring	:B=g
bb:will call	5VYL
bb:will cease	:aAE
bb:will close	4J@c
bb:will collect	fMG;
bb:will come	BG=d
bb:will expire	.NcE
bb:will go	k5C<
bb:will have	0O6j
bb:will no	;_BG
bb:will not	3A@n
bb:will pay	/]Ga
bb:will reach	59In
bb:will renew	h6M<
bb:will send	3GGn
bb:will show	=JMe
bb:will stop	=gG<
bb:will take	hKM:
bb:will telephone	EFKa
bb:will terminate	GgI9
bb:wilt u	LB[@
bb:wind up	;YAN
bb:window clos	a?=E
bb:wiped on	:^DM
bb:wir am	M9=Z
bb:wir bestätigen	?VDR
bb:wir bitten	cGC>
bb:wir buchen	jKN6
bb:wir ihnen	9FJf
bb:wir überweisen	8JKf
bb:wird am	OT8N
bb:wird bis	:EFf
bb:wird ihnen	?MLa
bb:with a	U?SK
bb:with code	BCIe
bb:with effect	8XCQ
bb:with fine	dCG<
bb:with me	jH>9
bb:with our	@;Fg
bb:with the	USZ?
bb:with this	::bP
bb:with us	LW/U
bb:with you	"Q(v
bb:with your	>R^R
bb:withdrawal date	fBM;
bb:withdrawn on	VaH<
bb:within #	a1a4
bb:within the	^E4K
bb:without a	>4YU
bb:without fine	cFJ=
bb:without hot	G:Ff
bb:without it	R??X
bb:without surcharge	aEH>
bb:won't be	-6?u
bb:wordt op	]@CM
bb:work :	<NCY
bb:work at	@VGR
bb:work day	>eGA
bb:work days	=><i
bb:work in	7>;k
bb:work on	>Y>N
bb:work out	C9Ki
bb:work until	IDaG
bb:world book	DHAb
bb:would have	/4?t
bb:would like	gG?<
bb:would you	YBZ;
bb:writ by	8dN7
bb:write to	4Wc>
bb:written off	;FJg
bb:written on	CCMd
bb:wrote on	@IMb
bb:wurde am	@<Kg
bb:x #	=ACc
bb:year #	@15r
bb:year and	5x>*
bb:year clos	AjI5
bb:year ended	;<Hl
bb:year ending	(ACh
bb:year ends	H5Jk
bb:year from	,0M{
bb:year guarantee	FcL?
bb:year on	7[FY
bb:year start	9]MK
bb:year to	JH;a
bb:year {x}	A)Iy
bb:year's cover	M>Nd
bb:yes by	>;T^
bb:york ny	cNM>
bb:you #	48:p
bb:you :	Z68P
bb:you a	ZM?G
bb:you and	S9]F
bb:you are	7b%R
bb:you as	VgG2
bb:you asked	?PHa
bb:you at	.i8P
bb:you book	1JOa
bb:you bought	4XAV
bb:you by	6A:p
bb:you can	@AjG
bb:you can't	<CbS
bb:you cannot	W^E;
bb:you collect	fLF;
bb:you come	<VEZ
bb:you could	aA?O
bb:you do	b;6G
bb:you fly	>3aS
bb:you for	<=<k
bb:you gave	=[IN
bb:you get	Ya@=
bb:you had	9DDi
bb:you hand	N><Y
bb:you have	Tk;8
bb:you haven't	4^SF
bb:you hold	+|7-
bb:you in	68^X
bb:you is	:WFP
bb:you last	@7Ek
bb:you let	MNZ;
bb:you may	0UXN
bb:you moved	D<Dd
bb:you must	Hga&
bb:you needn't	7?Bj
bb:you no	:X?[
bb:you on	Q"Hb
bb:you order	U49a
bb:you owe	n698
bb:you paid	"H>{
bb:you pay	w:P(
bb:you pick	fEK=
bb:you settl	0BIp
bb:you settle	dGH:
bb:you should	*a3e
bb:you sign	,aOK
bb:you sort	aIGA
bb:you stay	AY<U
bb:you tell	7cQ<
bb:you the	#<6~
bb:you through	6a@O
bb:you told	I;Gg
bb:you took	HgK9
bb:you travel	cP=:
bb:you until	fHa6
bb:you up	X_97
bb:you used	@<Gg
bb:you were	H1=g
bb:you will	JP8V
bb:you with	J?DZ
bb:you £	@EKa
bb:you'd like	SHa@
bb:you'll be	;8Vd
bb:you'll have	/P7l
bb:you'll see	W>?N
bb:you're in	JKe;
bb:you've got	WCX@
bb:your #	aV5D
bb:your account	V4,]
bb:your addres	@^OG
bb:your agreement	K^M?
bb:your application	L??^
bb:your appointment	A4Gq
bb:your balance	-dMI
bb:your benefit	];?L
bb:your bill	Q=HV
bb:your blue	KaM@
bb:your by	bEAA
bb:your car	<G<a
bb:your card	^B"P
bb:your case	R8;]
bb:your check	]:>L
bb:your cheque	p><6
bb:your child's	2VPW
bb:your claim	<;?m
bb:your complaint	@C>e
bb:your contract	7j>@
bb:your course	L>Ib
bb:your cover	@aJC
bb:your deposit	R;Aa
bb:your domain	?KF_
bb:your door	8J@a
bb:your electricity	@<^W
bb:your employer	;GFe
bb:your favourite	>J@^
bb:your fees	[@LH
bb:your final	MaAA
bb:your firm	U<CT
bb:your first	,FXb
bb:your flat	5E?e
bb:your flight	I?Kb
bb:your form	9CaM
bb:your free	aO[<
bb:your gas	F@ZR
bb:your gym	BeG<
bb:your health	C?_K
bb:your home	JcH=
bb:your house	?DYX
bb:your invoice	9LNb
bb:your is	CaLI
bb:your kitchen	BB<b
bb:your landlord	?EJb
bb:your last	0IAb
bb:your late	ZJ>N
bb:your lawyer's	I;?b
bb:your lease	<TFQ
bb:your letter	ICLb
bb:your library	KcM<
bb:your long	H>Nb
bb:your membership	?IH[
bb:your money	VZI=
bb:your name	<ic/
bb:your new	O"Zd
bb:your next	W,RV
bb:your nominat	9ILg
bb:your number	P<ZP
bb:your old	IT9Q
bb:your on	R:@[
bb:your own	BT_@
bb:your parcel	9:>i
bb:your passport	;Xf0
bb:your password	?U?R
bb:your payment	V0?U
bb:your phone	BaGM
bb:your place	a>;M
bb:your plan	;gK<
bb:your policy	7XCN
bb:your post	BcG>
bb:your premium	gDK8
bb:your prepaid	^XI9
bb:your present	DoH1
bb:your previou	I3Km
bb:your renewal	L@Ja
bb:your rent	aMAC
bb:your replacement	AB?c
bb:your request	B;YY
bb:your return	<A1q
bb:your road	<<<g
bb:your roof	>X?R
bb:your salary	E;Ha
bb:your saving	B:Ai
bb:your scan	FIBc
bb:your season	EdH?
bb:your seat	aE^5
bb:your share	f?<A
bb:your shop	aZB:
bb:your spring	J7=b
bb:your start	==Z^
bb:your state	BDIa
bb:your statement	d?J>
bb:your storage	FaI@
bb:your street	@8Bm
bb:your tax	M4dA
bb:your ticket	M^=H
bb:your to	jG<>
bb:your trial	CgL;
bb:your two	:gED
bb:your until	<nC4
bb:your van	IiG6
bb:your vehicle	J_=C
bb:your wage	a:[>
bb:your wallet	dO>A
bb:your water	b7HM
bb:your way	@BHc
bb:your will	6d]9
bb:your work	:i>@
bb:your yearly	aCGI
bb:yourself by	kG?3
bb:zahlbar bis	[22O
bb:zahlen sie	lB5:
bb:zahlung bis	dCC=
bb:zeit vom	NBNa
bb:zeitraum {x}	A>Li
bb:ziehen wir	bCD@
bb:zone #	EDEe
bb:zwei wochen	gN<7
bb:{x} #	W^4A
bb:{x} $	X7GI
bb:{x} :	hQ=:
bb:{x} ;	MSa>
bb:{x} a	><Hj
bb:{x} al	Z=7P
bb:{x} annual	CF@j
bb:{x} at	Wab4
bb:{x} au	5_CH
bb:{x} bis	0b7I
bb:{x} date	kFG>
bb:{x} december	IEMa
bb:{x} direct	>OOb
bb:{x} ending	IfO:
bb:{x} expir	NdN<
bb:{x} for	9>Gk
bb:{x} in	X>JT
bb:{x} interest	;LMf
bb:{x} is	V7Ic
bb:{x} issu	N:Og
bb:{x} late	:GMd
bb:{x} lift	C@G_
bb:{x} not	;9Ln
bb:{x} on	eBJ>
bb:{x} or	N:TS
bb:{x} paid	;aND
bb:{x} payable	=MOc
bb:{x} payment	P9Mf
bb:{x} r	1LMp
bb:{x} so	T;7X
bb:{x} through	1D@c
bb:{x} thru	C4Gn
bb:{x} till	E9Mh
bb:{x} to	+^8V
bb:{x} tot	DY<L
bb:{x} until	-WZH
bb:{x} will	?CEg
bb:{x} y	Y<FN
bb:{x} you	a<LR
bb:{x} your	F?Kd
bb:{x} {x}	a7CM
bb:{x} £	u8?.
bb:£ #	k),P
bb:ª parte	:GIe
bb:ª rata	aFF?
bb:à la	b@<C
bb:à payer	a38J
bb:à quimper	EDFa
bb:à rendre	H7i3
bb:à régler	a7:K
bb:à son	IaI?
bb:à échéance	9VBR
bb:échéance :	baJ6
bb:échéance le	;XCN
bb:über #	79Fl
bb:überweisen sie	fD;>
bb:überweisen wir	9GJf
bb:überweisung bis	m=;3
bb:€ #	P1-b
bb:€ am	eHM<
bb:€ bitte	eE==
bb:€ fällig	fEI;
bb:€ jusqu'au	fIJ:
bb:€ le	oGI1
bb:€ si	eLC=
bb:€ vous	@LLa
bb:€ wird	3GKm
bb:₹ #	@LJc
f:!	-XXU
f:#	=ADp
f:$	MJ>Y
f::	DDKb
f:;	WSa<
f:?	aYH9
f:aan	C__8
f:able	aY9=
f:about	"R<i
f:above	O[8J
f:abschnitt	CCFb
f:acces	;9ZX
f:accountant	=V@[
f:accru	d=CA
f:ach	?KMa
f:act	?@He
f:action	Y>GM
f:add	eR8>
f:added	e8>E
f:addres	Kd=E
f:adds	HBBa
f:adeyemi	I?La
f:adjust	AINb
f:adjustment	BGKa
f:admin	>CJd
f:administration	<CBg
f:adult	B?=j
f:advance	0QTS
f:advice	X?EX
f:advise	DFMa
f:ae	JALa
f:affect	>T[F
f:afresh	@iA7
f:after	ia9-
f:afterward	J[;K
f:again	:p5E
f:age	:UD^
f:aged	M@Nb
f:agency	CM@Z
f:agent	T2@a
f:agre	c@FF
f:agreement	_B=J
f:agréer	SK<T
f:ahead	>XPN
f:aid	8UBa
f:akela	[I@N
f:al	WQ=N
f:all	?5Mm
f:alle	4U9W
f:along	;E@k
f:already	O32j
f:also	eNQ=
f:alter	X^J;
f:alway	a0Da
f:amount	TL.T
f:ams	BIFf
f:amt	aE?I
f:an	:aOG
f:and	FEaM
f:andernfall	a8Y<
f:announc	VEY@
f:another	XjG3
f:answer	3Ca^
f:ante	dJ6A
f:antrag	>aEF
f:anybody	>U=X
f:anytime	;;?g
f:apk	EAFd
f:apologi	2GEo
f:appeal	fE7I
f:appli	YW0K
f:applicant	F@Lb
f:application	Ea];
f:apply	8TJ[
f:appointment	.CjG
f:approv	=5:s
f:apr	7AHk
f:april	:IBb
f:aprè	^59V
f:arbeiten	aRI>
f:are	aaA;
f:around	4o5?
f:arrang	]><Y
f:arrange	Daa4
f:arrear	j=??
f:arrest	9<aN
f:arriv	9>YW
f:arrive	9FaW
f:as	1Eb[
f:asked	;JaO
f:asking	B@Dd
f:asks	E][<
f:assessment	=2@s
f:assessor's	FCLa
f:assur	VY=E
f:attend	0KSW
f:attestation	C?Ie
f:attract	b8T6
f:auch	>Ga=
f:aucune	B:Gh
f:auf	Ka3L
f:aufmachen	FFEa
f:auftrag	X@CQ
f:authority	LW?L
f:auto	9^2L
f:automatic	HaDB
f:automatiquement	I8Lh
f:available	iMV5
f:avant	?_QH
f:avec	@[AM
f:average	@ZJK
f:avis	kEA5
f:avoid	^C>I
f:award	4BDp
f:away	ah;1
f:b	?U.[
f:back	KQ+^
f:badge	@^GI
f:bag	FO<e
f:bags	:=V_
f:bal	6gM?
f:balance	-FAw
f:balie	FbD>
f:ball	R=^?
f:band	?K?d
f:bank	M89d
f:bar	c<=A
f:barn	7:cI
f:base	=:Ao
f:basic	9UJV
f:battery	NaJA
f:baz	b;9C
f:be	AaaA
f:because	LW:P
f:bed	B=8f
f:bedrag	3;9r
f:begin	jJ<=
f:beglichen	B>Ke
f:bei	aJ/J
f:beim	Qa><
f:being	QF<W
f:beitrag	OH<V
f:bell	:B?j
f:belong	ADKb
f:below	8V6W
f:benefit	9=0r
f:best	B3Tf
f:betrag	IO9W
f:better	Di>A
f:between	0,T^
f:beyond	<b>G
f:bezahlt	V=HP
f:bien	M@F[
f:big	2FcF
f:bij	TW=I
f:bike	AGFc
f:bill	X**^
f:biller	iH@7
f:bin	R:EZ
f:bins	aQFA
f:birth	HM@Z
f:bis	P]&H
f:biscuit	?FK]
f:bit	;SYK
f:bite	gBB>
f:bitte	SR"R
f:bitten	>;Ef
f:bizum	O>FT
f:black	<7fA
f:bleibt	a=BJ
f:blijven	6o85
f:blood	@P>Z
f:board	<V:Z
f:boat	_]F9
f:body	ICEa
f:boiler	8PbD
f:bond	X8YL
f:book	>?mH
f:booklet	9?]J
f:borrow	7K@i
f:borrower	J@Nd
f:both	5G_M
f:box	4HT]
f:boy	FEDb
f:bpay	bE:C
f:branch	;WTR
f:break	:a;K
f:breakdown	9QL[
f:brief	>Yg4
f:bring	R@XJ
f:broken	=FHf
f:brought	7a>O
f:building	MbN?
f:bus	B7Td
f:buse	HA@e
f:busines	]B;O
f:buy	@YWG
f:by	K<O^
f:c	LR0Q
f:ca	=>3o
f:cabin	UM^?
f:cachet	IbI?
f:café	?=6i
f:cake	[H[=
f:calendar	CaHH
f:call	/XiC
f:came	W>RI
f:can't	;ra/
f:canal	BH;i
f:cancel	YQ[<
f:cancell	R9@]
f:candl	?FHd
f:cannot	Ia[6
f:car	CaJF
f:care	4aFX
f:carpet	<@>e
f:carri	=L]O
f:carry	8k@>
f:cars	9<;j
f:carte	@a?E
f:case	@NEX
f:cash	cXV-
f:cashier	5<:~
f:cat	CDEb
f:caus	BBIa
f:ceas	JAKb
f:cent	D^>H
f:centre	VR[;
f:certificat	9K9c
f:certify	E:Ij
f:cette	H[=I
f:chairman	a9<Q
f:chambre	A?Dg
f:chang	IR<V
f:charg	ZE/U
f:chat	Y=?V
f:cheer	CQ/l
f:chequ	dFF>
f:cheque	cJ6C
f:chf	H8Il
f:child	H31o
f:chocolate	?EAc
f:choose	-jM?
f:chp	FJGa
f:christma	,C1z
f:chèque	aKM@
f:ci	Q]=G
f:ciao	O?C^
f:claim	GI5a
f:claimant	CEHa
f:class	TZ@D
f:clean	RO>U
f:clearance	<NOc
f:clerk	F=?e
f:client	HECb
f:clinic	N3SX
f:clos	5JVa
f:close	PM4Z
f:cloth	V=OP
f:coach	5GVQ
f:coffee	BR]?
f:cold	W=WO
f:collect	5aIT
f:collection	]]B>
f:com	eB=I
f:comment	B>_G
f:commission	;=TV
f:committee	>7fM
f:company	H^5N
f:complete	EaFB
f:con	3X5_
f:concern	?@He
f:concert	Q7EY
f:concession	8<>l
f:condition	6cBK
f:confidential	7:Aj
f:confirm	3<@u
f:confirmation	9::l
f:consumption	D=Ki
f:contact	57Xf
f:continue	@lH6
f:continuou	C=Ff
f:contract	,V8Y
f:contribute	d@F<
f:contribution	1:^[
f:contrôle	BDGc
f:copi	IG7d
f:copy	CU1Y
f:corner	@B>m
f:corporation	]?>O
f:corrigan	ECEa
f:costume	b8>R
f:cottage	O@aG
f:council	1F9p
f:count	XL:P
f:country	JZ@L
f:county	?P:_
f:coupon	FACc
f:course	Qi;6
f:court	a;0U
f:cover	RZ=J
f:coverage	P^7F
f:cr	<JIb
f:credit	%PMt
f:cross	aJ9D
f:cs	=IFe
f:cuenta	F>Le
f:current	0X>Z
f:customer	^L1K
f:cut	=CEe
f:d	AV1X
f:da	Qf5;
f:daarna	Yk,0
f:dahin	bI@I
f:daily	][C>
f:dal	CCAa
f:dan	Sa6>
f:danach	fh.+
f:dank	<<Aj
f:dann	>aBE
f:data	Sa<@
f:dated	G6;j
f:daten	>JJb
f:days	VW5H
f:de	HgM;
f:deadline	5EKm
f:deal	E8=k
f:dear	"/_a
f:death	=7Io
f:debit	I"Ey
f:debt	m><6
f:december	k8B6
f:decision	L;_F
f:declan	C=Cf
f:deduct	8>Jl
f:deductible	7aCG
f:deduction	X@MO
f:default	eEM=
f:del	E1Ua
f:delay	T<9_
f:delight	^Mb6
f:delinquent	kKM7
f:deliver	M/Bn
f:deliveri	CADg
f:delivery	%/Hz
f:delà	][?=
f:dem	XW7F
f:demande	9^;J
f:den	R_"G
f:departure	C?Ie
f:deposit	0=Wc
f:depot	XH];
f:des	?GQ[
f:desc	CGFe
f:description	aD8N
f:desk	Ng6B
f:despué	aI]7
f:deux	7IGb
f:di	/JeA
f:diagnosi	@FHb
f:dial	[bN7
f:did	K:>c
f:didn't	=DCg
f:die	Mh)D
f:dies	B?Ha
f:dieser	?GLc
f:dinner	3W_@
f:direct	4&L~
f:director	@FKb
f:disc	=QPT
f:discharg	^=9N
f:discharge	@?Hh
f:display	:dDE
f:disregard	AAKf
f:distingué	SK<T
f:district	?HA_
f:diversion	C?RY
f:do	'PSa
f:doctor	Ii?@
f:document	GaAG
f:documento	@LA[
f:doe	MaO?
f:doen	<:Ik
f:does	?^2S
f:doesn't	KI:^
f:dog	EaBK
f:dogs	<KGf
f:doing	3T^D
f:dollar	EGIa
f:don't	=rL:
f:donc	9BKj
f:done	B@fK
f:door	C)Rd
f:dose	:C;h
f:down	La6M
f:dr	7C4o
f:draft	aD<E
f:draw	KT@X
f:driv	Pj75
f:drive	<USN
f:drop	J7ZS
f:du	U)QU
f:due	X,9^
f:duration	GaI>
f:dust	AGGb
f:duty	aS:;
f:défaut	dGK<
f:démarche	F;Hf
f:día	NX:K
f:días	?O?c
f:dû	8LMi
f:each	SHd>
f:earlier	4n9D
f:early	7;4o
f:earning	J7Kf
f:easter	CZ2X
f:easy	@Lc:
f:eat	=Y5Q
f:economy	=:3m
f:education	>]@N
f:ee	B>Ba
f:een	7a1Q
f:eigen	A[;H
f:ein	^_/:
f:eine	Od<>
f:einen	=aIK
f:einfach	4HaH
f:eingegangen	a@KI
f:either	R;TQ
f:el	Ic"I
f:electric	>IKh
f:electricity	h9B=
f:eleven	@?Bf
f:elsewhere	EeIH
f:email	)MXd
f:employee	B7Gn
f:employer	>JDb
f:employment	8L;b
f:empty	6jV7
f:en	aNEE
f:enclos	CV:Z
f:end	FA0h
f:endet	B:@h
f:ends	T&TS
f:energy	Y<CU
f:enforcement	eHI>
f:engineer	=,cQ
f:enjoy	5a]D
f:enough	kN<2
f:enroll	H3Gn
f:enrolment	c:@G
f:enter	>I=g
f:entitl	GCIb
f:entri	LbY8
f:entro	P6^D
f:entry	0OZV
f:entstehen	HCDa
f:envelope	K<PZ
f:equipment	CI@d
f:er	7L?g
f:eras	Ff?=
f:erhalten	00<w
f:erhoben	iCF6
f:erledigt	=EKe
f:error	>aAI
f:es	J=_N
f:ese	Ac??
f:este	2DEn
f:et	;ZVJ
f:eur	7NQX
f:eure	aJFD
f:euro	O,6e
f:even	B-Sb
f:evening	GGDa
f:event	FBIc
f:everybody	6@Oe
f:everyone	MP6W
f:everyth	a>NN
f:exactly	H@Kb
f:exam	Y07Y
f:examination	c<:F
f:example	9=Lm
f:except	bCH>
f:exces	E:Gh
f:exchange	;[@T
f:excit	7LBi
f:excus	HDBb
f:exmatrikuliert	W@JL
f:expect	8SOa
f:expens	<@aK
f:expir	G<^O
f:expiration	A=Kj
f:expire	P^:@
f:expiry	2??q
f:explain	<BCj
f:extend	5c9D
f:extension	[X;B
f:extra	M[;N
f:f	;PaE
f:face	a8I[
f:facture	Ua?;
f:fail	g^;5
f:fair	Ab8V
f:faire	E:Dh
f:fait	>aEE
f:faithfully	cIL<
f:fall	bL6C
f:famili	dDQ:
f:family	6Ii=
f:fare	2VRU
f:fast	;aRL
f:father	ZKX?
f:fault	?Q?[
f:fecha	B?Be
f:fee	R8aI
f:fees	9TNX
f:feet	7YaD
f:female	BAIf
f:fetch	>WCW
f:file	eMK<
f:fill	)e:X
f:final	c3HI
f:finance	FZ;O
f:financial	bB=B
f:find	6BNj
f:fine	hDL>
f:fined	;Hf;
f:finger	a=HT
f:finish	FY2P
f:fiona	^6Kc
f:first	MaX>
f:fit	a>DH
f:five	XTa:
f:fix	_?IF
f:fixed	:DBf
f:flat	Q4^J
f:flight	[QU@
f:floor	9Q[J
f:flower	EA;j
f:flyer	?FMb
f:fob	W;HW
f:fois	a>LJ
f:folio	NAOa
f:follow	iXO4
f:food	d>W8
f:for	?W^G
f:force	D=Lf
f:forget	;[FM
f:forty	<aCS
f:forward	8@Dn
f:found	>_;K
f:four	XUV:
f:fr	8>g<
f:frai	;a4T
f:frau	I;Aa
f:free	E@La
f:fresh	2WA]
f:freundlichen	>WKU
f:fri	80]T
f:friday	S6;a
f:fridge	7=:l
f:friend	:^=T
f:frist	>TES
f:fristgerecht	Y^D:
f:from	@[DT
f:front	3K>k
f:ft	IGGa
f:fuel	@=Hh
f:full	#VGm
f:further	X=7^
f:fällig	A>Df
f:für	Mi8:
f:g	>Q4[
f:gaat	Z=8R
f:game	UZ<E
f:garantie	@6Fj
f:garden	BEAb
f:gas	7CGl
f:gb	PgE8
f:geben	]8AM
f:geehrte	B>Ca
f:geehrter	@>Bc
f:geen	79:l
f:gegen	aDIA
f:gegenstandslo	Z<EO
f:geht	[4a=
f:general	=^X@
f:gern	RbR5
f:get	9]9Z
f:gets	NPj6
f:gift	0S9_
f:give	-d9X
f:given	S^5D
f:giving	A5]S
f:glass	A8g?
f:go	]I?M
f:got	KcP>
f:grab	:[BN
f:grace	eT@2
f:gracia	Z_;<
f:grant	GP1b
f:grati	;;<l
f:green	eG2@
f:groetj	_6X<
f:gros	V.>b
f:ground	??Dj
f:group	AANa
f:gruß	Wa9@
f:grüße	BDDc
f:grüßen	>WKU
f:gst	<;<p
f:guarantee	;3At
f:guest	F:^H
f:gute	7_;Q
f:gültig	J@M_
f:h	U21]
f:haben	R^?B
f:hacer	=FGe
f:had	>2_S
f:hall	/8Nh
f:hand	acK8
f:hang	:UJY
f:happen	=^9M
f:hard	h::?
f:hasta	C>@g
f:hat	]0c9
f:have	:QPX
f:haven't	e2MN
f:having	DL@]
f:he	UXa8
f:he'll	0=Uh
f:he's	:c<M
f:head	QR1a
f:hear	&^ZL
f:heat	@0]Y
f:hebt	B=Fh
f:hello	CE9f
f:herr	QX2P
f:hi	85aI
f:high	bWV7
f:hire	9Za@
f:history	AKMa
f:hoa	a?AM
f:hoeft	74@r
f:holiday	L=)c
f:home	;IXU
f:hon	i5S7
f:hope	4e<U
f:hora	]9:N
f:hospice	[<TD
f:hospital	=X[F
f:hotel	E?Fe
f:hour	1V2^
f:hous	5aHS
f:house	XJ7N
f:how	G<TX
f:hui	Z@KL
f:i'd	YQ@G
f:i'll	9:Ui
f:i'm	;^0a
f:i've	GT_>
f:iban	bCBA
f:identification	>aDD
f:if	ldF%
f:ignore	N@UP
f:ihn	Y=EZ
f:ihnen	/Ga[
f:ihr	7UFT
f:ihre	KJ?[
f:ihrem	;CGi
f:ihren	^<GI
f:il	@N]I
f:im	UZ@H
f:immediately	H@Kc
f:importe	<7Do
f:incl	_>GG
f:includ	Tc1B
f:include	@?Id
f:income	U*/i
f:increase	5SJa
f:information	'I7o
f:inside	=e<A
f:inspect	LAKb
f:inspection	aUDB
f:inspector	=a:H
f:installation	C<@f
f:installment	gMN:
f:instalment	^;:M
f:instead	=P8e
f:instruction	2M@b
f:insur	FZ<M
f:insurance	-a@L
f:insurer	8[8Q
f:interest	mI1;
f:internet	>_FL
f:into	-V;e
f:invoice	M3@d
f:iron	9?Ej
f:is	9YRT
f:isn't	X-EX
f:issu	ER9Z
f:issue	4f>E
f:it	<YEW
f:it'll	cV?:
f:it's	RgF8
f:item	L>@b
f:its	0A:u
f:itself	_[5>
f:j	4a<J
f:jahr	=ZFJ
f:january	NT?S
f:je	Ci"C
f:join	4H8j
f:joint	@_GG
f:jour	<^IP
f:july	0BDr
f:jun	?IJ^
f:jusqu'au	Xa1D
f:k	0JCd
f:kan	aaE2
f:kann	R??U
f:karte	0gAL
f:kaution	FDMb
f:keep	QcB@
f:kein	][@=
f:keine	WY<H
f:kept	:^YD
f:kettle	6C@n
f:kev	7aHY
f:key	gCV8
f:keys	6b8R
f:kg	CB<e
f:kind	Q?[D
f:kinderen	A7aH
f:kindly	FV:W
f:kit	SD;]
f:kitchen	>[SH
f:kl	[?=^
f:km	92o4
f:know	MT/X
f:kommt	@_8Q
f:konto	[7AK
f:kost	?<]H
f:kosten	R5>]
f:ksh	f45E
f:kunt	WaB6
f:kwh	b"3T
f:können	7V;S
f:kündigen	?WFQ
f:kündigung	=[BJ
f:l	:ADi
f:la	7VbG
f:laat	@X?R
f:lads	aFCC
f:lamb	_[N<
f:land	NM9X
f:landlord	C]0S
f:lane	GHBa
f:laps	aCS>
f:large	<@[V
f:larkspur	??Ta
f:las	g1X8
f:lastschrift	BMMa
f:late	_"^;
f:later	am7.
f:latest	,6aS
f:le	hY'@
f:lead	hIL9
f:leak	=]EK
f:learn	?HHc
f:lease	VP=N
f:least	VF@X
f:lee	S@>W
f:left	JK)a
f:leider	>gG9
f:leisure	bDAC
f:lens	A?Ff
f:less	4b=V
f:let	6aCW
f:letter	K:aV
f:lettre	AhG7
f:levy	?XJL
f:library	@DAf
f:licence	Q]U?
f:liebe	=8Z[
f:lieferung	DDEa
f:lieu	[1Aa
f:life	G8Hi
f:lift	^30Z
f:like	<OQX
f:limit	W2Da
f:line	T7JS
f:link	BJKa
f:lion	FFMa
f:list	aI>K
f:liste	9DaH
f:little	C8]P
f:live	4[9V
f:loan	6EZR
f:location	=LFa
f:lock	6W?a
f:lodg	aR5F
f:lodge	AY@R
f:longer	Di:C
f:lose	@Re:
f:loss	V?G^
f:lot	LAh9
f:lower	_Pa2
f:ltd	CdGB
f:luck	=?Df
f:lunch	>QaD
f:m	9WLS
f:machine	:TCa
f:madame	1>Va
f:mahngebühren	R@Ha
f:mahnung	<DIf
f:main	CDHe
f:maintain	mBG4
f:making	=aBF
f:manage	X=BR
f:management	T<FX
f:manager	9Z<V
f:mandat	aCFA
f:mandate	<WKZ
f:many	-hVI
f:marcu	J9Ca
f:margaret	^UH@
f:mark	Z=IP
f:match	NE@Y
f:material	EEKa
f:maternity	=^KF
f:me	EAEb
f:mean	YdA6
f:meanwhile	aKHC
f:measure	CGEc
f:medical	6a-a
f:mee	SC_?
f:meer	9GAd
f:mehr	4g;F
f:melden	I<Lc
f:member	U^9F
f:membership	;Y<V
f:mend	Q?PS
f:menu	aCY6
f:merci	*HHm
f:merry	:IAg
f:mes	MaHB
f:message	W;Ea
f:met	L-l9
f:meter	g78F
f:method	9NMg
f:midnight	T*/m
f:midwife	>CCd
f:mijn	_@CH
f:mile	5ZQL
f:mileage	<>Fi
f:milk	aF=O
f:mind	_G=I
f:mine	>=;i
f:minimum	PA^;
f:minut	A<aS
f:minute	CK<e
f:miss	_^K9
f:mit	Nc9@
f:mitteilung	AIMa
f:mm	CCDa
f:mo	CJMa
f:modem	EBOb
f:mon	71aK
f:monat	aN@C
f:monday	1@<q
f:montant	_7CF
f:month	i^22
f:monthly	N]:I
f:more	>O,_
f:morn	T?MT
f:most	3_4R
f:motor	EX?Q
f:move	3f9L
f:moved	Z4OU
f:moving	@HI^
f:mr	C6>l
f:mrs	T/,c
f:ms	9<>o
f:much	R7E]
f:mump	ADDf
f:mushroom	I>Id
f:music	ACKa
f:muss	?VHP
f:must	:a^B
f:mutual	88Re
f:my	<c'a
f:möchten	BcD@
f:möglich	ZR?H
f:n	7[XF
f:n'avez	H;Jd
f:nachzahlung	@]JH
f:nada	,AHt
f:name	JDbI
f:named	:L<a
f:nd	bD>D
f:ne	=q5;
f:near	;MAg
f:nearly	AMa@
f:need	:NK_
f:needn't	?>Kg
f:neither	p959
f:net	<BJg
f:neue	2n;9
f:neuen	7b8K
f:neuer	7XGb
f:never	0P?f
f:new	AhBG
f:next	HW=V
f:nicht	>b+O
f:niemand	R;_>
f:niet	BaKE
f:nieuw	?o>2
f:nil	4L?k
f:nine	R9FV
f:no	9a/^
f:noch	J9=a
f:nominate	lD=5
f:non	_HZ>
f:none	:9Ko
f:nor	g;8F
f:normal	H??e
f:nos	/b7M
f:notary	:;[R
f:note	2MAh
f:noth	+^G]
f:notic	IZ^>
f:notice	B@Le
f:nous	"_ZI
f:now	EbGK
f:nt	bFJ@
f:number	[S<H
f:objection	caL6
f:oe	C<Ci
f:off	WZ1L
f:offence	8TYO
f:offer	aPW>
f:officer	@MZM
f:official	KAHe
f:ohne	Yb@9
f:ok	^8>N
f:oktober	>cH?
f:old	Me;D
f:om	C6aI
f:once	fYX/
f:ones	;i<E
f:online	KfS<
f:only	P"Re
f:ons	9aDU
f:operat	Ea=C
f:operation	HEEa
f:opt	BIFa
f:or	aTW3
f:order	X:3Z
f:ordinary	R=CU
f:original	<=Fo
f:ort	EHHa
f:other	XS.K
f:otherwise	mWJ(
f:ou	aKM@
f:our	<TF[
f:out	7]RO
f:outside	S;;[
f:outstand	7??s
f:over	@cNE
f:overall	EBJc
f:overdue	jLG7
f:overleaf	?;=l
f:overtime	BCIb
f:owe	.9>u
f:owed	G2Jd
f:owing	/I=s
f:own	+SXR
f:ownership	I=Od
f:package	AFFa
f:page	3=Pe
f:paid	="Dy
f:pancak	?E6i
f:paper	E.T[
f:par	OT?P
f:para	.f8E
f:paragraph	7NMi
f:parent	1>gN
f:park	1FLd
f:parte	>KIb
f:partner	TPa7
f:party	bR8B
f:pas	Tg<5
f:passe	>K@a
f:passenger	G?Id
f:passport	a']F
f:passé	DaNH
f:past	:[WJ
f:patience	;]IS
f:patient	846s
f:paulo	DDBc
f:payable	KC.g
f:paying	TJ3U
f:payment	V:PS
f:paynow	?A?e
f:payroll	D<W[
f:pays	3WZI
f:penalti	@_JJ
f:pencill	aTA>
f:pendiente	4HMk
f:pensez	EhH3
f:pension	@7@n
f:pensioner	SB?^
f:performance	?FGe
f:period	WK5S
f:periodo	@;Df
f:permanent	BHFd
f:permission	ZD>T
f:permitt	IaBH
f:person	NC6Y
f:personal	AQ?X
f:pets	>IBc
f:phone	;HXZ
f:photo	aa_1
f:pick	1M@h
f:pin	9MH_
f:pint	CLGa
f:plac	Va^2
f:plan	_ZA>
f:plann	K@Cd
f:plaza	n>X/
f:please	@H]S
f:plenty	CJFd
f:plot	UI_<
f:pls	e>CD
f:plus	-a5X
f:pm	59Oh
f:point	Z_3A
f:policy	QK;W
f:policyholder	H=Lf
f:poll	GBDa
f:pool	c=<G
f:pop	;lD:
f:popcorn	DaKA
f:por	Qh/;
f:port	=J6d
f:pos	FHCe
f:position	D@VZ
f:pot	=ILf
f:potato	C;@g
f:pour	)gM@
f:practise	EV]?
f:premium	Ci9?
f:prepar	_Y@B
f:prepayment	[<EQ
f:prevail	8]LK
f:previa	?aEB
f:previou	aL?D
f:pric	5<4r
f:price	[I%Y
f:primary	H=Mf
f:principal	SO:P
f:print	L27n
f:prior	V_K;
f:private	?;Y^
f:prize	V<c=
f:probably	cB]8
f:prochain	_@DF
f:product	<CGk
f:programm	DdE?
f:promis	aHa7
f:proof	5X5Y
f:properti	BHNb
f:property	VaP;
f:proprietor	:aHJ
f:protect	>L8_
f:provision	<AJg
f:prélèvement	^?IU
f:puede	fV?3
f:pupil	EEAa
f:purchas	?7Hj
f:purchase	Q2?f
f:purple	SY<L
f:qty	aA>E
f:qualify	VaGA
f:que	_+2N
f:queda	3EMl
f:queri	eAM>
f:questionnaire	IG9l
f:quick	?T>[
f:quiet	_OA@
f:quill	^??K
f:quit	>BIb
f:quota	IS@Z
f:quote	AIMa
f:rabi	=Pc?
f:rail	CALg
f:rain	KFGa
f:rate	GR>V
f:rd	<EGi
f:re	8:@j
f:reach	13Ug
f:read	gHU9
f:ready	MV0Y
f:real	<?9i
f:reason	K[0L
f:recargo	fED;
f:receipt	O#F_
f:receive	-TCa
f:rechnung	ADMc
f:rechnungsbetrag	<CMg
f:rechtzeitig	Oa>C
f:recibo	R=IY
f:reconduit	<RDS
f:reconnection	aFIA
f:record	3RV[
f:red	@]FO
f:ref	G;:d
f:reflect	8SJW
f:refresher	Cl?5
f:refund	0a,X
f:refundable	F?;h
f:refuse	@cK?
f:reg	A=Ad
f:register	9<:s
f:registrar	GGKa
f:rehearsal	A@6j
f:reken	@;;i
f:releas	?a<P
f:release	A?Ge
f:rely	CI@d
f:remark	EeKA
f:reminder	>E?g
f:remit	J?La
f:remitt	<H>d
f:remove	Sa>?
f:rendez	>Y[A
f:renew	"xV.
f:renewal	.eHC
f:renouveler	HeJ6
f:renouvellement	<ZEL
f:renovarla	BcF>
f:renovarlo	@bF@
f:rent	KT/Y
f:repaid	:HW]
f:repair	:I<a
f:repay	9CKh
f:repayment	WPa9
f:replac	NaS>
f:reply	G2Le
f:report	?FbK
f:republic	FVa@
f:requir	6aN_
f:require	M>Mb
f:reserv	;A]P
f:reserve	FJKa
f:resident	;T[J
f:rest	ZP[:
f:reste	47Ct
f:result	.HaS
f:retail	:@@k
f:retest	ET<T
f:retirement	@FNa
f:return	H4WZ
f:review	iS87
f:reward	a]D@
f:reçu	E;Ff
f:right	O:Fa
f:rise	HF;a
f:risico	A[;H
f:rm	@RDZ
f:rn	KBKa
f:roll	6l2?
f:ron	9@<m
f:roof	=;Ra
f:rota	A6Y_
f:round	Je&E
f:row	@BQU
f:rule	:BKh
f:run	RI:T
f:runn	<F[O
f:runs	XV4K
f:rusty	HDIa
f:régler	?>Le
f:s	+LTZ
f:sad	9E=l
f:safe	JH9a
f:safety	Tb><
f:said	[<JI
f:salary	<@Im
f:saldo	a6a8
f:saludo	:GAh
f:salutation	SK<T
f:same	C8Rh
f:sample	A:?g
f:san	aDJC
f:sans	Kf/?
f:sat	6PUS
f:saturday	9>?l
f:save	RI=X
f:saving	=RIW
f:say	+YO^
f:scan	@CbM
f:schedul	T@>T
f:schicken	E@Ra
f:seal	A@[Q
f:search	EBBf
f:season	>bW<
f:seat	aLY<
f:second	a8FN
f:secretary	aYM>
f:section	[=UD
f:security	N[;J
f:see	1aJS
f:seen	7GaM
f:sehr	;6=h
f:seit	B=Fg
f:seller	;[CT
f:senior	WW7L
f:sent	hC0B
f:sepa	aCFA
f:sept	9EaF
f:september	^@CK
f:sera	bC'Q
f:seront	W^D=
f:serve	GBDa
f:server	C;Fl
f:servic	E1@m
f:service	eFCE
f:session	@L6n
f:set	<=Mi
f:settl	W0AV
f:settle	HG?h
f:sex	@PBX
f:sgd	?AHj
f:shall	PbP>
f:shar	::6p
f:share	Z4=S
f:she	;[PN
f:shed	F]?N
f:sheet	CEEa
f:shift	<][@
f:shoe	=?Fh
f:shop	ZJ=M
f:shopp	8aEX
f:should	4UD^
f:shout	J?C^
f:show	@T.a
f:shown	<IG^
f:shut	PU>P
f:si	(aYB
f:sich	]T5E
f:sie	GW:S
f:sight	KFDa
f:sign	7K_S
f:signature	3[VG
f:sin	:a8T
f:sincerely	8=ZS
f:sind	)WN]
f:singapore	9Ec>
f:single	>VJQ
f:sister	<YSN
f:six	>g7H
f:skip	d?CA
f:sleev	DDb@
f:slide	Y[I@
f:slip	c[2?
f:slot	>AaU
f:small	9@;l
f:smell	;aGP
f:smt	I>Nc
f:society	:JYZ
f:sofern	=Na;
f:soft	aM>>
f:soit	IAIa
f:solicitor	dVH6
f:solidarity	6<Ta
f:solo	W_?@
f:someth	2l0G
f:somme	P:JY
f:son	7HaJ
f:sonntag	KCMa
f:soon	5j8R
f:sooner	a:;K
f:sorry	5M=h
f:sort	[V-H
f:soup	?JFa
f:southbound	EGGc
f:spare	C:Hj
f:spend	3NNb
f:sponsor	VE@T
f:sport	?DTY
f:spring	R>RS
f:spätesten	3VBW
f:st	lB4>
f:staat	:<cF
f:staff	8N7f
f:stall	Y=[C
f:stamp	fS9<
f:stand	:XTU
f:standard	Ed@B
f:start	@HWV
f:state	6S>Y
f:statement	S@FT
f:station	NW5M
f:statu	':5}
f:stay	#eAU
f:stellen	@TWK
f:step	Z?DP
f:steuer	G8Ik
f:sticker	XG@P
f:still	Lo69
f:stitch	dG>G
f:stop	QS5O
f:stopp	FEGb
f:storage	I:Ff
f:strand	6DcE
f:straße	J@Ld
f:street	655s
f:stub	CCHa
f:sua	C:;h
f:subject	T<WR
f:submitt	K@Lc
f:subscription	:9Ni
f:successful	<KDf
f:sufficient	oEL.
f:suit	IBCa
f:sum	gW:9
f:summer	I]4L
f:summon	W<BY
f:sun	H:US
f:sunday	_M@D
f:sur	f(7I
f:surgery	<VTO
f:surveyor	Z?GV
f:suspend	gBB=
f:swap	/B@p
f:swimm	N@:c
f:switch	SeC=
f:system	>G_T
f:t	=C0l
f:ta	W8:Q
f:table	97[]
f:tag	<cEC
f:tags	^WK?
f:take	R^O?
f:taken	X?OT
f:taking	8b]:
f:talk	C]2K
f:tan	B?Gg
f:tank	LW4W
f:tanker	@;=h
f:tap	1AXc
f:tard	=QJa
f:tariff	KdJ<
f:tarjeta	cW^1
f:tast	dED>
f:taste	5=Ua
f:tax	J;Gb
f:te	;N0]
f:tea	_AT?
f:teacher	89eH
f:team	D:O_
f:tear	>97n
f:technician	HCLa
f:telephone	MP=W
f:tell	@H>f
f:ten	[PS@
f:tenant	RM<V
f:term	V<NV
f:terminat	HEMa
f:text	<;Va
f:th	CU;^
f:than	RfD:
f:thank	D4T_
f:that	OrC1
f:them	ShE5
f:then	Zy3%
f:there	8>;q
f:there'll	<ACi
f:there's	L]W<
f:thereafter	nO<-
f:therefore	>?Ek
f:these	;T8c
f:they	SU'S
f:they'll	E]@J
f:thing	N<SV
f:think	>PCa
f:third	<NMe
f:thirty	B^Z>
f:this	:E?g
f:those	bL3D
f:though	=lF4
f:three	F@Gb
f:through	aJN=
f:thu	A8h<
f:thur	?G?g
f:thursday	U^-D
f:thx	@F?e
f:ticket	,McM
f:tie	KBd>
f:tien	=BHd
f:tiene	@IJa
f:till	D86n
f:tin	gO<<
f:title	T7@W
f:today	3STQ
f:together	X.6h
f:token	>>Dg
f:told	@LEa
f:toll	?;@p
f:too	jc01
f:top	aJ;K
f:torch	PB<a
f:tot	Ga0N
f:touch	A>Ch
f:tour	BXa@
f:tout	EO<]
f:tow	?ZIO
f:toward	X=HZ
f:town	@T8Z
f:trade	[F?O
f:traiga	VR];
f:tran	GCJa
f:transaction	6:Ds
f:transfer	a7.]
f:transferable	IeG=
f:transferr	J>Ob
f:transport	<bA?
f:travel	2fJD
f:treasurer	M9XN
f:treat	WK;U
f:treatment	GgN=
f:tree	@A:o
f:trent	=MMc
f:trimestre	<EIe
f:trip	ZlC2
f:truck	RA?X
f:truste	^H^:
f:try	Q0Ab
f:trésor	jAG6
f:trésorier	CCFa
f:tuesday	U87a
f:tun	Y9J^
f:turn	L9Q]
f:tv	AF=h
f:twelve	=aWC
f:twice	4GHl
f:two	"eaG
f:type	<dH?
f:tyre	;:>l
f:u	FX;S
f:uiterlijk	ADHc
f:um	GL=Z
f:umstellung	CLMa
f:un	7^WH
f:una	;h;<
f:und	1f?K
f:understand	G?:g
f:underwritten	MhN9
f:unique	=EbB
f:unit	KX-S
f:unles	Hh:@
f:unpaid	u;>.
f:uns	:Y4V
f:unser	?;[N
f:unter	V??W
f:until	XD>W
f:unus	=_CG
f:update	_[?9
f:upi	@Z^A
f:upload	KSb5
f:upto	S?LV
f:usage	_??N
f:usd	<]IH
f:used	NG9W
f:user	DEKe
f:usual	RK=S
f:uur	:6[S
f:uw	K1TZ
f:v	D>_H
f:vaccination	>[k1
f:vaccine	@CBa
f:valable	A=Ch
f:valid	<DGd
f:validity	@Y?K
f:valuation	aDMA
f:value	aa:6
f:van	I,[W
f:vanaf	J;Dg
f:vanzelf	9W>R
f:variable	LdL;
f:vat	:<Ff
f:vehicl	9bAG
f:vehicle	Gj<;
f:verbrauch	67?q
f:verlengen	9b<C
f:verlängert	6W9R
f:verlängerung	CdG>
f:vermieter	E<Cf
f:versé	BGMa
f:vertrag	A]>H
f:very	9mF=
f:vets	W;[5
f:veuillez	PG5[
f:via	_@V@
f:viajar	GdJ<
f:view	ZM:R
f:village	9E?j
f:visit	A[]@
f:voice	@GOb
f:void	cQH=
f:vollständig	?CJd
f:vom	M6Ab
f:von	.K3c
f:voor	aR<F
f:vorauszahlungen	?:Dl
f:vorgang	I@G]
f:vorher	XV=G
f:vos	NW:O
f:vote	SGa?
f:votre	9W"^
f:vous	.gQC
f:vóór	:R<Z
f:waiv	Y:?Y
f:walk	7C[S
f:want	;s0J
f:ward	@RaE
f:warden	GfM:
f:warm	WDa;
f:warrant	g;H>
f:was	/9Fx
f:wash	;BCi
f:watch	9aBJ
f:water	?6=p
f:way	]J<O
f:ways	XG?R
f:we	?YFT
f:we'd	3J>l
f:we'll	G9Lh
f:we've	J>bN
f:wear	a?LD
f:weather	XI<T
f:website	[^5?
f:wed	?=Em
f:wednesday	DBDi
f:week	3aAQ
f:weekend	Pe99
f:weekly	GGKa
f:wegwerfen	@BHc
f:wei	EBIb
f:weight	]B@L
f:weiter	9d<B
f:welcome	A;9m
f:went	:?Vh
f:wer	aEK@
f:werden	Q4IX
f:were	1B@t
f:werkstatt	8h@:
f:wet	S;=[
f:wharf	LR@W
f:what	^V3E
f:what's	a<9M
f:whatever	QeE7
f:wheel	]@II
f:when	Q?KZ
f:whenever	;AHf
f:where	4M9a
f:whether	DGaE
f:which	BiBD
f:while	BgI?
f:who	aP)K
f:whom	A>Gd
f:whose	F>YW
f:why	W?;U
f:wie	A:Jh
f:wieder	7AaR
f:wife's	=@Lh
f:wij	:H;a
f:wilt	=bEE
f:wind	Bc8T
f:window	34:w
f:windscreen	KbM=
f:wine	CK>f
f:withdrawal	?DGi
f:withdrawn	?JLa
f:without	RjK4
f:wochen	8TFV
f:word	];?R
f:wordt	Pa4C
f:work	4Q[X
f:world	G8?f
f:worri	>[]@
f:worth	@Q:Y
f:would	J_S?
f:writ	6YXJ
f:write	O8;a
f:written	<GLa
f:wrong	P8AZ
f:wurde	?YBQ
f:würden	@FJa
f:x	QD.a
f:xmas	?KLa
f:y	O=h?
f:yard	fJJ9
f:year	>NA]
f:year's	>mB7
f:yet	7V@V
f:york	@L@d
f:you	=VA]
f:you'd	0bZH
f:you'll	"iWE
f:you're	]M;F
f:you've	7].S
f:your	4IXa
f:yourself	5DZV
f:yourselv	R?RP
f:zahlschein	bFJ@
f:zahlung	N0>a
f:zazzl	BECb
f:zolang	?BCg
f:zone	;eDB
f:zu	LS3S
f:zum	JQ9V
f:zurück	?<Ig
f:zwei	:DJg
f:{x}	J5Gm
f:£	B:Qd
f:à	Jc)H
f:è	Z19V
f:échéance	58Fr
f:été	HALb
f:über	>RF[
f:überweisen	Q6@X
f:überweisung	Y>HN
f:€	QJ;W
ff:! !	RR>O
ff:# !	>a?L
ff:# #	FO/a
ff:# :	@HaJ
ff:# a	9Q-a
ff:# am	R+_L
ff:# and	@8aR
ff:# appli	dAFB
ff:# as	=DaH
ff:# at	U4ZM
ff:# b	MaBF
ff:# before	>FMd
ff:# bis	M=Od
ff:# book	G<Ke
ff:# by	D1Lg
ff:# c	=T<a
ff:# cash	VAa>
ff:# clos	M:Jh
ff:# cr	>JJa
ff:# d	CZ>K
ff:# day	Q;Bb
ff:# days	Ja/G
ff:# deposit	26Pb
ff:# e	LaFC
ff:# each	[?8R
ff:# eur	-P9]
ff:# euro	O,6e
ff:# fee	gFC:
ff:# from	63Gw
ff:# gb	PgE8
ff:# goes	FHKa
ff:# gst	ICEd
ff:# h	S62a
ff:# has	P3^P
ff:# hour	BX:P
ff:# if	B8>k
ff:# in	472v
ff:# is	4DaQ
ff:# issu	9^NW
ff:# k	>1Er
ff:# kl	]C?T
ff:# km	92o4
ff:# ksh	cGH>
ff:# kwh	W%6b
ff:# left	=;Fm
ff:# m	DU4X
ff:# mile	C9R_
ff:# minut	A?Di
ff:# must	@GCg
ff:# nd	bD>D
ff:# on	nOW1
ff:# or	@K,d
ff:# over	?CHf
ff:# p	O>UT
ff:# paid	2?T_
ff:# payment	jIH6
ff:# per	^iC/
ff:# plus	@GKe
ff:# pm	59Oh
ff:# point	^WE?
ff:# r	>RMT
ff:# receiv	;B^L
ff:# room	FBGa
ff:# san	bFM?
ff:# shall	6AKn
ff:# sharp	=C]J
ff:# single	BAMe
ff:# st	fQG<
ff:# th	CU;^
ff:# total	GH=i
ff:# unit	BBJa
ff:# until	LDIa
ff:# uur	:6[S
ff:# was	H?Gf
ff:# week	7_XE
ff:# will	Q0VY
ff:# with	?C;f
ff:# x	18=x
ff:# year	OR>S
ff:# {x}	vQ>-
ff:# £	c6U?
ff:# €	SC0a
ff:$ #	LK?Z
ff:% #	:>Dl
ff:% .	QG?S
ff:% and	V^D=
ff:% of	eN;<
ff:% off	^99L
ff:% on	bHBE
ff:% p	aCCG
ff:% penalty	TK]=
ff:% per	_7EI
ff:. :	@TGU
ff:. accru	bJK<
ff:. by	<J_H
ff:. {x}	?>?h
ff:: #	G=SY
ff:: $	N[Z?
ff:: a	Q9aI
ff:: dr	BCBb
ff:: it	J9Lh
ff:: k	J>^E
ff:: mrs	;FDk
ff:: nil	3ILo
ff:: no	?b@D
ff:: none	=;Kl
ff:: off	JmH2
ff:: one	=>Ij
ff:: please	8D^N
ff:: r	X>GN
ff:: see	dGD>
ff:: send	M>Aa
ff:: the	aKA@
ff:: yes	^^L:
ff:: you	T:]G
ff:: €	@:Gm
ff:; it	;PH_
ff:; the	YL_<
ff:? #	BKMa
ff:a $	d;Y9
ff:a .	[47T
ff:a bill	1EDq
ff:a charge	<=Ij
ff:a check	:Ya=
ff:a cheque	=FIe
ff:a copy	TU@L
ff:a day	0KP[
ff:a fine	^ZH=
ff:a free	J>>d
ff:a full	?]<L
ff:a head	:FAk
ff:a kettle	DEAc
ff:a las	6;]O
ff:a late	fFG:
ff:a look	=b>F
ff:a m	FW^@
ff:a member	GL@_
ff:a month	ZX9B
ff:a name	CGGa
ff:a new	%lDE
ff:a pagar	BDIe
ff:a penalty	eQ?6
ff:a place	DFAc
ff:a prepayment	[<EQ
ff:a quiet	cDC@
ff:a register	W?N[
ff:a request	9LHh
ff:a review	gN?6
ff:a second	a@HV
ff:a short	<OQW
ff:a sign	N?@a
ff:a slot	DCaA
ff:a time	VIW@
ff:a very	BDCb
ff:a warrant	g;H=
ff:a week	1C>o
ff:a year	4N@a
ff:a été	HALb
ff:ab #	J7]J
ff:ab dem	@aAH
ff:able to	aY9=
ff:about #	A@<e
ff:about $	AhM8
ff:about a	@ZZ@
ff:about the	.7Hx
ff:about {x}	96?s
ff:accept our	FDKa
ff:accept that	=GKf
ff:account .	SZ@H
ff:account :	R:J]
ff:account by	CFFg
ff:account is	/4@x
ff:account number	h?C=
ff:account of	PKa>
ff:account on	C?Bg
ff:accru daily	hNJ8
ff:added to	cGL?
ff:addres :	a7GL
ff:admin fee	DIMb
ff:after #	R8IY
ff:after .	cNQ8
ff:after due	lJI2
ff:after that	agH-
ff:after the	HW<U
ff:after this	DaNC
ff:after {x}	eC5J
ff:afterward .	O>B]
ff:again .	Dp3;
ff:again before	VdI5
ff:again by	9ILg
ff:again from	BDId
ff:again this	@>Kf
ff:against the	EbE@
ff:aged #	M@Nb
ff:ahead .	9T;_
ff:all !	1L[b
ff:all .	WRX=
ff:all at	_>>H
ff:all day	HJ=a
ff:all of	]==M
ff:all paid	5DDk
ff:all the	M;<d
ff:along with	DKIa
ff:already paid	aIIB
ff:am on	?HJf
ff:amount $	W?CR
ff:amount :	>0@w
ff:amount due	m9?:
ff:amount of	U]K@
ff:amount payable	=LOc
ff:amount you	@NOa
ff:amount £	4>=q
ff:an .	Z_7;
ff:an account	>^@I
ff:an extra	9^II
ff:an hour	::=p
ff:an offence	>U_D
ff:and #	N8i8
ff:and a	aR[<
ff:and all	]>JI
ff:and any	VV_<
ff:and bring	8W7a
ff:and cost	a?YC
ff:and email	=KEZ
ff:and get	?EAd
ff:and i'll	>OOc
ff:and in	IAJb
ff:and includ	HBDc
ff:and is	V9SR
ff:and it	=H=c
ff:and it's	TfF8
ff:and let	HHJa
ff:and mail	Z<DS
ff:and no	WSa:
ff:and other	?JMa
ff:and paid	@KGb
ff:and pay	;WAV
ff:and return	7:=q
ff:and send	CbCC
ff:and tell	:KLf
ff:and the	ZH.W
ff:and there's	G>Bc
ff:and we	aBZB
ff:and we'll	XT3M
ff:and will	1U1i
ff:and you	JQ-[
ff:and your	<S[L
ff:and {x}	B7=j
ff:annual review	aJN?
ff:annuelle :	G<Ld
ff:another one	GAHa
ff:ante del	S59Y
ff:antrag auf	CcH?
ff:any .	]?GG
ff:any more	M6Kk
ff:anyone .	>ICf
ff:anyone wish	IGFb
ff:anyth .	R7Hc
ff:app .	I?aN
ff:app or	@YMW
ff:appli .	O?@a
ff:appli for	?=Hg
ff:appli to	aZG;
ff:application .	MaKB
ff:apply .	:?V^
ff:apply for	IJ:a
ff:appointment .	@:bH
ff:appointment {x}	FEAf
ff:are .	Z4>i
ff:are cover	DcIB
ff:are free	.T6_
ff:are no	=ND^
ff:are not	bMQ<
ff:are on	cIAF
ff:are still	9YIX
ff:around {x}	:WC^
ff:arrear will	dMI>
ff:arriv {x}	AJGc
ff:as a	+HTg
ff:as agre	J>Od
ff:as before	Q9Jf
ff:as it	>B^P
ff:as of	KCMa
ff:as per	@JNa
ff:as the	_B@J
ff:as this	JNd=
ff:as usual	R=@X
ff:as we	@cE@
ff:as well	V8<a
ff:as you	FBBb
ff:ask again	;SJU
ff:ask us	V@CP
ff:asked for	>;Wa
ff:asks for	HaFA
ff:assessment :	KELa
ff:assessment no	ICNa
ff:at #	T6RX
ff:at a	JU@S
ff:at all	WRY>
ff:at any	_[5=
ff:at home	N>8g
ff:at least	VF@X
ff:at noon	;c?F
ff:at once	Y:WG
ff:at your	aI0P
ff:at £	K;[Z
ff:attach .	b?GA
ff:attend .	AJbB
ff:attract a	e>==
ff:au delà	][?=
ff:au plus	=QJa
ff:au {x}	:GGi
ff:aucune démarche	F;Hf
ff:auf dem	_TB?
ff:auf ihrem	?IKc
ff:aufmachen !	FFEa
ff:auto renew	<b9D
ff:automatic renewal	CaHD
ff:automatically .	=UHR
ff:away .	^aH;
ff:b $	^7JW
ff:b .	F=Eb
ff:back .	Eb7F
ff:back by	fQ<?
ff:back for	DD7g
ff:back from	>P;a
ff:back in	A]<L
ff:back on	S9A[
ff:back so	@TGY
ff:back to	>?Oa
ff:back {x}	ZC=L
ff:back £	G:Je
ff:bailiff get	aON@
ff:balanc payment	GMIa
ff:balance $	L7E^
ff:balance :	<8Lo
ff:balance nil	7DBh
ff:balance of	W?C[
ff:balance on	:HaH
ff:balance s	LcL>
ff:balance £	3CLr
ff:bank .	Q]<H
ff:bank account	_8FO
ff:bank by	@JLd
ff:bank on	U?LV
ff:base #	DHEe
ff:basic #	=MOc
ff:be able	_L;J
ff:be allow	BdM=
ff:be announc	VEY@
ff:be at	Z@ET
ff:be back	>Y7V
ff:be carri	@YX>
ff:be charg	>]AT
ff:be claim	JbN=
ff:be collect	V>=Q
ff:be credit	<HGh
ff:be empty	FbY8
ff:be fined	DU[@
ff:be given	8eDL
ff:be hand	VL[>
ff:be in	[=_D
ff:be issu	X>GP
ff:be lodg	]Z?A
ff:be made	7ZF]
ff:be moved	AJ@^
ff:be no	?RG[
ff:be off	ECBf
ff:be offer	QaD?
ff:be on	65_R
ff:be out	>aa<
ff:be paid	8FfG
ff:be pick	>FBg
ff:be put	]@Z@
ff:be refund	<A?l
ff:be return	9T^U
ff:be seen	?RXL
ff:be sent	fBEA
ff:be turn	bKL@
ff:be used	C=Fd
ff:be with	.C8x
ff:because of	DGLa
ff:because the	DfK<
ff:been paid	T7Ec
ff:before .	RK4W
ff:before it	@X[C
ff:before send	a?KU
ff:before that	M|?"
ff:before then	Qc7=
ff:before we	;U=^
ff:before {x}	R,Cb
ff:begin :	EGBf
ff:begin on	:WFT
ff:begin {x}	m:E8
ff:beglichen .	B>Ke
ff:behind .	dDK?
ff:behind the	A@Ic
ff:bei der	[7IT
ff:bei uns	3X@V
ff:below and	EEHb
ff:benefit $	I8Eh
ff:between #	8;dE
ff:bill #	KAHd
ff:bill $	a7LG
ff:bill .	K4=]
ff:bill is	?KMa
ff:bill period	aHEA
ff:bill to	f8AA
ff:bill will	8^NR
ff:bill you	?DMe
ff:biller #	iH@7
ff:bis #	J;Mh
ff:bis dahin	bI@I
ff:bis zum	O"<j
ff:bis {x}	Gj+<
ff:bite :	GGEb
ff:bitte bis	U^@?
ff:bitte geben	[>DN
ff:blood count	HAGc
ff:book before	?;]Y
ff:book by	AFEf
ff:book day	H<Cb
ff:book on	<QHb
ff:book the	@Va@
ff:book with	9=eL
ff:bought {x}	G=Ce
ff:box #	8<Co
ff:bpay biller	iH@7
ff:bring a	g5JD
ff:bring it	8X>Z
ff:bring the	=Y[F
ff:bring this	2CaL
ff:but the	?U^@
ff:but you	_QB=
ff:by #	>MaN
ff:by :	>DEh
ff:by cheque	a[H>
ff:by direct	H,Hv
ff:by giro	L;Jf
ff:by our	?EIc
ff:by paying	a=9N
ff:by phone	MU=S
ff:by post	bDE?
ff:by that	[O_2
ff:by then	qa5"
ff:by {x}	;6Xe
ff:c #	MJ<Y
ff:c $	@CKf
ff:c .	2XEZ
ff:ca #	F@:i
ff:cachet et	IbI?
ff:call .	AT;[
ff:call out	F@Dd
ff:call the	B@WZ
ff:call to	S;^D
ff:call us	JZ]<
ff:can ask	dUA<
ff:can be	>^NO
ff:can do	=]@P
ff:can keep	<?Hh
ff:can leave	GY^=
ff:can only	a?HD
ff:can take	VJ=T
ff:can you	M9B[
ff:can't be	0af0
ff:can't come	:<ZW
ff:can't keep	Z?JO
ff:can't let	BZ]>
ff:can't make	;8Va
ff:can't manage	X@CQ
ff:can't pay	=L^D
ff:cancell on	>IKd
ff:card :	i<J8
ff:card and	DFDb
ff:card ending	=JZP
ff:card is	@WIM
ff:card on	6M>j
ff:card or	X^B9
ff:card will	<UBS
ff:card you	KM:Z
ff:carri forward	?NNb
ff:carri on	QK9V
ff:carri over	:RVN
ff:carry on	=fDD
ff:cash in	R_N>
ff:cash or	Y@YD
ff:cashier :	CCAk
ff:cashier user	EHMa
ff:certificate .	H8Kj
ff:certificate is	=[YF
ff:certificate no	McM<
ff:certify that	E:Ij
ff:cette date	=_?H
ff:chang .	=]HJ
ff:change given	?aBB
ff:change the	;NGa
ff:change your	_>NF
ff:charg #	^>GF
ff:charg .	DJ@]
ff:charg on	6HMk
ff:charge $	@FH_
ff:charge .	.KcY
ff:charge :	?H^I
ff:charge of	^H?H
ff:charge you	Da@O
ff:charge {x}	]ZJ>
ff:charge £	?:Il
ff:check #	9JJj
ff:check .	aG<U
ff:check or	bNF=
ff:check out	a=GW
ff:check to	7XaD
ff:check your	D]d7
ff:check {x}	WH=[
ff:chequ to	dKG;
ff:chf #	H8Il
ff:claim :	L=Ne
ff:clear .	e=AJ
ff:clear fund	BFLb
ff:clearance is	>NOb
ff:clos #	>EBf
ff:clos for	TE:R
ff:clos on	;DbG
ff:clos the	=YHY
ff:clos {x}	QWV@
ff:collect from	9_>M
ff:come .	ZO<G
ff:come back	@O<X
ff:come home	D=[O
ff:come in	]Oe4
ff:come off	gKH:
ff:come on	=Y9a
ff:come out	G1<s
ff:come to	XD8S
ff:come with	=GAe
ff:coming back	EQ>[
ff:company .	ZcI8
ff:company will	DFEf
ff:con el	RbH<
ff:concert {x}	aKLA
ff:confirm that	E@Lc
ff:confirmation of	<?Af
ff:consumption #	HGLb
ff:contact us	?HNd
ff:contribution $	=MOd
ff:copy for	E_@D
ff:copy of	@CFf
ff:cost $	a<>Z
ff:cost .	?aEI
ff:cost of	>EKg
ff:cost you	aaK6
ff:cost £	@;Cj
ff:could you	]<>L
ff:cover for	9aEN
ff:credit .	DEMa
ff:credit of	?KEa
ff:credit to	<JGf
ff:customer name	dGA=
ff:d #	AX<O
ff:d .	Q=?Y
ff:dahin können	F>Ee
ff:damit ist	?FLc
ff:danach verlängert	Ab?B
ff:date .	CRb@
ff:date :	D/;j
ff:date of	GJ=a
ff:date rs	iKJ4
ff:date {x}	="Co
ff:dated {x}	L9=c
ff:day after	NlG1
ff:day and	>^:O
ff:day at	LBJa
ff:day for	A@=d
ff:day is	=AEh
ff:day of	P:GZ
ff:day or	>X]C
ff:day {x}	:N;a
ff:days .	aL<P
ff:days before	6MH[
ff:days of	S[S<
ff:days so	Z?XB
ff:days £	>DDj
ff:de #	_2BI
ff:de la	?RWT
ff:de votre	N_7H
ff:dear mr	2H9b
ff:dear mrs	=>>f
ff:dear ms	CJGa
ff:death benefit	D=Mg
ff:decision by	;NaD
ff:del {x}	.N6f
ff:delinquent after	eKN<
ff:dem {x}	>ZBK
ff:den antrag	CcH?
ff:den {x}	EdJ<
ff:deposit #	FIKa
ff:deposit $	AAJi
ff:deposit of	=EdD
ff:deposit £	Ca:M
ff:der beitrag	S;FT
ff:detail are	eKZ9
ff:detail before	aLNA
ff:di €	;9_G
ff:die lieferung	DDEa
ff:die mahnung	<DIf
ff:diese mitteilung	AIMa
ff:direct debit	D+Mv
ff:direct deposit	8MNh
ff:discharg :	KGEc
ff:discount £	BAMe
ff:distingué .	SK<T
ff:do .	J;Md
ff:do anyth	>AFe
ff:do it	EhB;
ff:do not	"CYi
ff:do noth	;c=G
ff:do so	=VFY
ff:do that	?_EM
ff:do the	Y]?;
ff:do write	;MMe
ff:doen .	F=Kd
ff:does .	GFNa
ff:does not	-T>n
ff:doesn't suit	GFDd
ff:don't hear	JcDA
ff:don't want	Y:aB
ff:done !	;@UZ
ff:done .	D8aU
ff:done the	I=Nd
ff:done {x}	JHHb
ff:door .	T6QT
ff:down .	8]GT
ff:dr .	@NB[
ff:driver :	bKCB
ff:driver will	>EJd
ff:drop it	X<=Y
ff:due $	c=JC
ff:due :	C=?f
ff:due by	5HHl
ff:due date	O9DY
ff:due on	bH^8
ff:due to	9CGi
ff:due {x}	X*2X
ff:démarche à	F;Hf
ff:dû :	;LMf
ff:e mail	ER@]
ff:e oe	H=Gd
ff:e transfer	DD<d
ff:each .	:G[L
ff:each month	eVC;
ff:each time	PC5]
ff:earn #	]SI?
ff:een nieuw	HjE6
ff:eigen risico	A[;H
ff:ein .	aE@L
ff:eine monat	bID@
ff:einen neuen	IcJ<
ff:el recibo	E>Jd
ff:el {x}	<U-]
ff:empty .	=_Y=
ff:en #	EBJd
ff:en la	^TX;
ff:en met	W>DT
ff:enclos .	VS@K
ff:end of	FK7_
ff:end {x}	YA@T
ff:ends #	EHaB
ff:ends {x}	967s
ff:energy bill	bMK>
ff:enough .	FEHb
ff:enough in	kAH4
ff:enroll in	J5Lk
ff:entri #	HcI>
ff:entro il	X@AR
ff:erhalten .	B@Cb
ff:erhalten sie	BAKc
ff:es am	AIJc
ff:et le	9SD^
ff:et signature	IbI?
ff:euro .	T;EU
ff:even if	NK>W
ff:every four	@FKe
ff:every month	RaI>
ff:excit !	7LBi
ff:exmatrikuliert .	W@JL
ff:expir on	X5UV
ff:expir {x}	6*bO
ff:expiration date	CBLe
ff:expiry date	;;Gi
ff:expiry {x}	>7Cl
ff:f seat	@K^D
ff:fail which	ZaG;
ff:fair wind	Bc8T
ff:faire .	E:Dh
ff:fall away	4aKR
ff:fall due	d@M<
ff:fecha de	6=Bo
ff:fee $	4JDh
ff:fee .	V8>a
ff:fee :	;Bl:
ff:fee is	a/3T
ff:fee of	YI^=
ff:fee rs	aFa6
ff:fee £	ED8h
ff:fees and	eBD@
ff:file .	aK[=
ff:fill a	DEAc
ff:fill in	7P6f
ff:fill up	<fO6
ff:find it	L@Ja
ff:fine .	9TKa
ff:fine £	8?An
ff:finish {x}	<>@h
ff:first .	Y?a@
ff:first day	::bP
ff:first half	DGFc
ff:first of	aZH<
ff:first on	KBLa
ff:first one	fDF>
ff:first payment	2eGC
ff:first repayment	G=aB
ff:five minut	CJg9
ff:five year	@NDY
ff:fixed rate	@GMb
ff:flower rota	GC=g
ff:follow .	:[a@
ff:follow without	fHI:
ff:for #	4IW]
ff:for $	;^FL
ff:for .	b<CF
ff:for :	9[9O
ff:for another	9]W?
ff:for cash	C4^W
ff:for each	US;Q
ff:for everyth	_L?A
ff:for free	BBFb
ff:for it	5:Ze
ff:for money	<<Eh
ff:for more	GCHa
ff:for now	;XGS
ff:for one	>S[H
ff:for payment	8LHi
ff:for renewal	=J?_
ff:for some	IHCa
ff:for that	IT;S
ff:for the	5[XL
ff:for this	aWF@
ff:for those	ADEe
ff:for three	FAEc
ff:for two	AbBB
ff:for up	BECa
ff:for which	_VG>
ff:for you	d>WB
ff:for your	II9c
ff:for {x}	D5Xa
ff:for £	Sj:7
ff:force until	F>Mc
ff:forget it	?]GH
ff:form back	aJED
ff:form by	:>Qc
ff:form to	I@Fc
ff:form you	9IIi
ff:free .	T]U<
ff:free for	F8Z[
ff:free if	D>:i
ff:free of	[Re6
ff:free until	>F@d
ff:fresh water	GAGd
ff:freundlichen grüßen	>WKU
ff:fri {x}	98^N
ff:friday {x}	:E=j
ff:from #	=X;T
ff:from :	>;Hk
ff:from all	]C=M
ff:from midnight	E@Ah
ff:from month	H<Md
ff:from mr	KDGb
ff:from smt	I>Nc
ff:from the	][V6
ff:from then	>ZIM
ff:from you	RbM;
ff:from your	?I9e
ff:from £	6H@e
ff:full amount	aMK@
ff:full year	HB?b
ff:fund $	?:Jh
ff:fund .	EVa;
ff:fund by	CGMa
ff:further notice	bFGA
ff:further to	@IMb
ff:fällig {x}	GCDa
ff:für die	=cFA
ff:gate .	YUV:
ff:gate on	N>H^
ff:geben sie	[>DN
ff:geehrte frau	B>Ca
ff:geehrter herr	@>Bc
ff:gegenstandslo .	Z<EO
ff:get in	I?Ke
ff:get on	9KLh
ff:gibt es	CGGb
ff:giro .	[@KX
ff:give it	@cCG
ff:give you	FCLa
ff:given .	7YFX
ff:given out	WcB9
ff:given {x}	HDFe
ff:go .	7Q?f
ff:go ahead	=CMe
ff:go on	W]>@
ff:go out	R>aE
ff:go to	KJ@]
ff:goes back	RN^<
ff:goes on	?YLT
ff:goes to	gJ7<
ff:going home	VXX?
ff:good .	RR@S
ff:good enough	FEHb
ff:good for	AS>U
ff:good luck	=?Df
ff:good through	:WYG
ff:good until	VcI8
ff:got your	^YZ4
ff:grace .	ZQJ7
ff:grant {x}	?JLb
ff:gst #	BCGd
ff:gültig bis	J@M_
ff:h #	ND@Y
ff:h .	_?EH
ff:hacer nada	?IIb
ff:had your	UB=Y
ff:half $	aNN@
ff:half of	<IMf
ff:half off	HGIa
ff:half term	9ZNQ
ff:hand in	WN;O
ff:hand it	V^F<
ff:hand over	e??A
ff:happen .	<[EL
ff:has a	:6@q
ff:has already	V9Gc
ff:has been	6@Gp
ff:have a	Ka5Q
ff:have been	T9[J
ff:have gone	8a]:
ff:have it	:QZK
ff:have noth	8VGZ
ff:have the	N^8L
ff:have to	-TDd
ff:have your	RXd5
ff:have £	JDMa
ff:he is	XBa;
ff:he's coming	@CAg
ff:health form	UB>R
ff:hear from	?da3
ff:het niet	dDC<
ff:him a	[=:Q
ff:hire £	GKHa
ff:hoeft niet	<;Ci
ff:hold it	LDGa
ff:holiday .	C?Fe
ff:home and	VaL?
ff:hon .	i5S7
ff:hour .	:X?]
ff:hour ahead	GDKa
ff:hour rate	J7Lj
ff:hui min	Z@KL
ff:i am	HG>a
ff:id .	V?^@
ff:id :	EDGh
ff:if it	5MaZ
ff:if it's	SU9M
ff:if that	c=AG
ff:if the	iKK7
ff:if this	f5;D
ff:if we	XZL>
ff:if you	NlL3
ff:if you'd	@MWT
ff:if your	V?5Y
ff:ignore the	<JaN
ff:ihnen #	FDLa
ff:il sera	<JEa
ff:il {x}	T)YK
ff:in #	>5Bq
ff:in .	M4VZ
ff:in a	DX<Q
ff:in and	>YHO
ff:in arrear	iGG9
ff:in by	cU<9
ff:in cash	_W6@
ff:in die	S^@A
ff:in for	MP5Z
ff:in force	F>Mc
ff:in full	)>Oo
ff:in it	dO<7
ff:in my	;;@l
ff:in no	<XZJ
ff:in one	h6F<
ff:in our	/7=w
ff:in person	YM=J
ff:in solidarity	G=TS
ff:in three	EKIa
ff:in time	9VI_
ff:in touch	C?Ff
ff:incl .	_>GG
ff:includ .	Db<K
ff:includ {x}	HBDc
ff:instalment #	cNM=
ff:instalment of	/ZG]
ff:instalment {x}	3ILn
ff:instead .	?W<_
ff:instruction :	F<Md
ff:insurer has	GCGb
ff:interest #	M9L^
ff:interest added	>OOc
ff:interest of	gHJ9
ff:interest rate	>MNb
ff:interest runs	eEL:
ff:into a	;aMT
ff:into your	7AGn
ff:invoice #	EFJa
ff:is $	AAIh
ff:is .	@EaE
ff:is a	AI=e
ff:is added	lED6
ff:is at	aP>@
ff:is attach	5>Io
ff:is clos	>GaH
ff:is coming	EIdC
ff:is due	NaZ?
ff:is enclos	=VJa
ff:is fixed	E>Gf
ff:is for	8;Dl
ff:is free	@PTQ
ff:is going	^LR8
ff:is in	CCLe
ff:is issu	P@KW
ff:is need	E;Da
ff:is no	5X>T
ff:is not	1X3o
ff:is noth	;7Hr
ff:is now	6JCg
ff:is off	X^[/
ff:is on	4aRO
ff:is owed	<B]T
ff:is paid	a6CJ
ff:is payable	PH3e
ff:is switch	IhK7
ff:is the	5aDJ
ff:is your	8KaT
ff:is {x}	NO4[
ff:is £	@D7j
ff:issu .	EDIa
ff:issu :	G@Dg
ff:issu on	GDGd
ff:issu {x}	4aJ]
ff:issue date	I=Kb
ff:ist am	a;BH
ff:ist damit	?EKe
ff:ist nicht	>[JU
ff:it .	Ka4L
ff:it ?	_D:M
ff:it a	>DLc
ff:it again	Ad=D
ff:it and	gZG2
ff:it at	CCGb
ff:it back	>a=K
ff:it before	YT=G
ff:it by	/?Xa
ff:it does	9a@]
ff:it for	6f7F
ff:it from	;SHV
ff:it has	UD@a
ff:it isn't	1JAm
ff:it last	D@=f
ff:it may	=@Hf
ff:it out	N<Ea
ff:it the	H@c>
ff:it to	[b5;
ff:it was	J@Ed
ff:it will	0F?p
ff:it with	^ZH;
ff:it's the	W:Oa
ff:itself .	a^H7
ff:itself is	cNE?
ff:j .	<dBA
ff:je hoeft	@ELa
ff:join fee	<DAe
ff:jusqu'au {x}	Xa1D
ff:k #	D6Jk
ff:k .	C9]M
ff:kaution von	FGNa
ff:keep #	aU>>
ff:keep it	<a>F
ff:keep the	KaRA
ff:keep this	I?Bb
ff:keep work	?UM[
ff:keep you	59Do
ff:keep your	@_4]
ff:kl #	GJEd
ff:know by	<N?]
ff:konto .	[<CI
ff:ksh #	f45E
ff:kwh #	8@Dk
ff:können sie	;I>_
ff:la plaza	g<^2
ff:la sua	C:;h
ff:landlord is	?T;V
ff:last day	0E9n
ff:last one	V=IN
ff:last year's	HdH?
ff:late ?	eFB?
ff:late fee	UC@P
ff:late payment	L6TT
ff:later .	]a55
ff:latest .	6AXX
ff:le trésorier	CCFa
ff:le {x}	ZW8G
ff:lead to	hIL9
ff:leave at	FE>f
ff:leave it	aE@F
ff:leave the	@AYQ
ff:left #	E7Ii
ff:left to	4?Dp
ff:leider nicht	>gG9
ff:less than	JiG6
ff:let us	4O8h
ff:let you	LfN9
ff:letter .	J:Ie
ff:letter of	>NOb
ff:licence .	NcI<
ff:lieu le	aKGA
ff:life .	I:Hg
ff:lift a	Z=LU
ff:lift b	A@Hd
ff:like .	K6^M
ff:like to	2RDc
ff:list .	cS3>
ff:list above	=WKT
ff:list of	=SFV
ff:list will	MD?]
ff:location :	ICJb
ff:lodg by	bVD=
ff:look at	7VRM
ff:look rusty	HDIa
ff:loss of	V@Ha
ff:made on	^@HH
ff:made to	>HJa
ff:made {x}	]HT?
ff:mail addres	LAJa
ff:mail it	78aW
ff:mail {x}	dII>
ff:maintain sufficient	oEL.
ff:make it	:6Ud
ff:make sure	aFNA
ff:make them	BKOa
ff:maternity pay	=^KF
ff:maturity .	c6Y9
ff:maturity :	8ZMO
ff:may apply	;JXU
ff:may be	X99Y
ff:may concern	CAIb
ff:may follow	eML;
ff:may have	YaC6
ff:may lead	hIL9
ff:may look	HDIa
ff:may need	G?Gb
ff:may renew	DM^?
ff:may tear	;NNd
ff:me .	aR?H
ff:medical aid	@IJb
ff:medical equipment	CI@d
ff:meet on	@@]Q
ff:mehr .	FfI;
ff:menu tast	cEE?
ff:merci de	;T3b
ff:met {x}	W>DT
ff:method :	9NMg
ff:midnight .	G?<h
ff:midnight on	_;EL
ff:minut .	N7Sa
ff:miss payment	eNM;
ff:miss you	;[MM
ff:mit .	Y=GN
ff:mit freundlichen	>WKU
ff:mon #	JIa>
ff:mon {x}	:=UT
ff:monat möglich	aKMA
ff:monday {x}	:;>o
ff:money .	1aTS
ff:money is	<L^R
ff:money no	iHB6
ff:money on	:?bK
ff:money order	aJJB
ff:month .	^aM.
ff:month and	a8JV
ff:month on	R6Mg
ff:month to	OQ?O
ff:month until	iGH8
ff:more than	B<Ci
ff:morn !	:;Fm
ff:morn .	=ORW
ff:moved in	M@Na
ff:mr .	-M<_
ff:mrs c	aIL?
ff:ms .	FDJd
ff:must be	QbM>
ff:must have	3R[S
ff:must tell	??Og
ff:n #	@VFQ
ff:name :	US:M
ff:name in	@XDU
ff:name of	a=>H
ff:name to	IIBb
ff:nd installment	aOO?
ff:ne #	=FNe
ff:need .	&9Rg
ff:need a	Q=L^
ff:need not	<MMe
ff:need to	._*_
ff:neuer saldo	9KJh
ff:new balance	@BJg
ff:new card	3f<F
ff:new charg	aKK@
ff:new customer	G@Fd
ff:new glass	A8g?
ff:new monthly	G>Of
ff:new one	5U?U
ff:new ones	GgK9
ff:new rate	HDLa
ff:next bill	7aJU
ff:next draw	AKJa
ff:next statement	eLN;
ff:nicht .	25>u
ff:nicht mehr	<^BK
ff:niet meer	<RD[
ff:niet te	:7Bm
ff:night .	Va[5
ff:night before	]E>G
ff:nil .	>NOc
ff:no .	XB0[
ff:no :	WQ?M
ff:no cash	@cCB
ff:no change	3Z?X
ff:no charge	@Z[C
ff:no child	UC@V
ff:no es	=AFh
ff:no fee	X6<b
ff:no fine	K@Lb
ff:no form	?9Ua
ff:no further	YQ=L
ff:no hurry	@GNa
ff:no join	<DAe
ff:no longer	FiAH
ff:no money	cFX;
ff:no more	UX>F
ff:no need	2P<b
ff:no refund	ViL4
ff:no rehearsal	C@;g
ff:no tiene	@IJa
ff:nobody will	;cHE
ff:noch bis	X:FR
ff:nomination for	aK]?
ff:noon on	=cDE
ff:not .	bIEC
ff:not a	.B=u
ff:not be	[V?F
ff:not for	dVD7
ff:not have	<7Gq
ff:not in	d@:@
ff:not later	=VDY
ff:not need	:^IT
ff:not paid	T7=^
ff:not pay	;:Dn
ff:not receive	>NNc
ff:not renew	JmJ3
ff:not send	<FaT
ff:not the	^@LI
ff:not to	:K;_
ff:not transferable	IeG=
ff:not valid	?:7k
ff:noth .	+^TK
ff:noth and	Ba>L
ff:noth for	_9HQ
ff:noth further	8;Ln
ff:noth is	0;Ht
ff:noth left	GAEd
ff:noth more	>LJb
ff:noth to	>@@i
ff:noth will	:eCB
ff:notice .	f0<a
ff:notice :	J=Ie
ff:now #	MaO>
ff:now .	2YXS
ff:now :	_XH;
ff:nr :	ICKb
ff:number #	U8A[
ff:number :	V5BV
ff:number amount	kJG5
ff:number and	PR@U
ff:number of	AaED
ff:number stay	<GaN
ff:of #	SI;U
ff:of account	@BIb
ff:of any	=BGg
ff:of assessment	EGEa
ff:of birth	;OC[
ff:of busines	[SC=
ff:of charge	YQe7
ff:of clearance	>NOb
ff:of date	IbI?
ff:of each	cOGB
ff:of entri	HcI>
ff:of examination	Z>GJ
ff:of expiry	>9Ii
ff:of grace	[X@<
ff:of it	TS;M
ff:of payment	HCOb
ff:of rs	M/=a
ff:of s	H>]L
ff:of that	J=Hb
ff:of this	bL@H
ff:of what	DGKb
ff:of your	BK6e
ff:of {x}	@4Ml
ff:of €	D<Gh
ff:off a	>[BQ
ff:off and	[_E8
ff:off at	EJDb
ff:off for	gAA@
ff:off on	GBLd
ff:off the	a<W>
ff:off your	?CFe
ff:offence .	@UaA
ff:offer to	fN<<
ff:office clos	B<_U
ff:ok ?	R>EV
ff:old one	IBJa
ff:old phone	HEMa
ff:om #	E@bA
ff:on #	eSJ:
ff:on .	8V:a
ff:on :	<dDG
ff:on a	6^BR
ff:on account	aIY8
ff:on anyth	E=QV
ff:on as	_<LN
ff:on file	7ZZE
ff:on from	D8aO
ff:on medical	CI@d
ff:on saturday	AJJa
ff:on that	k>A4
ff:on the	bIFH
ff:on this	4OHa
ff:on thur	@KIa
ff:on time	bGI>
ff:on us	@EZQ
ff:on {x}	<Aa[
ff:once .	8?Bi
ff:one .	PX?L
ff:one ?	D;9d
ff:one a	N:^I
ff:one and	DHHa
ff:one day	WJa;
ff:one go	b>I@
ff:one in	XaI<
ff:one miss	eLM:
ff:one the	_Aa9
ff:one year	?UDQ
ff:ones are	GfL:
ff:online or	GaI?
ff:only .	78[a
ff:only if	Y;KO
ff:op tijd	HbF<
ff:op {x}	N(Sa
ff:open .	S>F[
ff:open day	W^C?
ff:open the	9dKU
ff:open {x}	@>[P
ff:or #	<9k6
ff:or a	U?:a
ff:or about	BIGb
ff:or before	B=YW
ff:or card	UH^?
ff:or give	HaIB
ff:or in	W^N>
ff:or not	MZY<
ff:or online	]WF?
ff:or return	O?Oa
ff:or the	;E?k
ff:or two	EBHa
ff:or {x}	X@?R
ff:or £	;B@g
ff:order by	B<Bl
ff:ordinary #	DEOa
ff:other half	aLGB
ff:other £	H@Lc
ff:our bank	aJa<
ff:our company	E@Kf
ff:our standard	KbN<
ff:out .	RT<O
ff:out and	Mb?@
ff:out at	;>R[
ff:out by	6]AX
ff:out from	JFDa
ff:out in	;H]K
ff:out of	>dOE
ff:out on	P0Ya
ff:out to	[B?Q
ff:outside the	CIIa
ff:outstand $	DGJa
ff:outstand :	4MMk
ff:over #	O]Z>
ff:over .	8b>E
ff:over to	a6La
ff:overall assessment	KELa
ff:owe $	>HLc
ff:owe us	=G@g
ff:owed .	6BJk
ff:owing .	@SLZ
ff:own .	>QK]
ff:ownership transferr	J>Ob
ff:p .	>BcI
ff:p a	aCCG
ff:p m	W8VS
ff:page #	F3=k
ff:paid #	EHGb
ff:paid $	9ZSJ
ff:paid by	<7_Z
ff:paid in	5B?q
ff:paid on	.>Dv
ff:paid to	>;aP
ff:paid up	9=Fi
ff:paid with	@FTW
ff:paid within	^:FV
ff:paid you	8JCh
ff:paid {x}	6D=m
ff:paid £	LMBa
ff:para el	?@Ee
ff:park .	AHMb
ff:part b	HAJa
ff:part is	a@MF
ff:pass {x}	J@Mc
ff:passport expir	E>[M
ff:passé cette	V^D9
ff:patient :	ADCc
ff:pay $	0>Jt
ff:pay :	9@Ve
ff:pay by	S<Ca
ff:pay date	F@Md
ff:pay for	<^AL
ff:pay in	jBC7
ff:pay the	QU@N
ff:pay this	JLDa
ff:pay until	DFJa
ff:pay £	@aNE
ff:payable .	@8Mk
ff:payable by	9F8m
ff:payable in	_PH@
ff:payable to	?@Ke
ff:payer :	FELa
ff:payment .	C0Ml
ff:payment :	@8Km
ff:payment and	aGLG
ff:payment by	a=CC
ff:payment due	5ILn
ff:payment for	GDHb
ff:payment is	HaKB
ff:payment of	S<aL
ff:payment on	fLI=
ff:payment plan	hHB9
ff:payment {x}	;XIU
ff:payment £	caJ8
ff:penalty $	:H@i
ff:penalty is	W?JO
ff:penalty of	a9AG
ff:pensez à	HeJ6
ff:per month	i8F<
ff:per week	@cL?
ff:period {x}	cBF?
ff:person .	V=CQ
ff:person discount	BAMe
ff:phone by	FNCa
ff:photo id	T;b=
ff:pick up	4C@n
ff:pinch .	aIKB
ff:place .	?bFC
ff:place of	ABFf
ff:place on	dFF?
ff:plan .	8BAd
ff:plan carri	_ZN;
ff:plann .	:EKg
ff:please !	a>2V
ff:please .	XO7P
ff:please check	aAID
ff:please clear	CY>X
ff:please come	8=Cn
ff:please do	>HgD
ff:please don't	<HAg
ff:please have	XL^>
ff:please keep	S;E[
ff:please leave	GBFb
ff:please pay	:SG[
ff:please sign	8R8g
ff:please take	=^GI
ff:please tear	>NNa
ff:please tell	@?VY
ff:plus tard	=QJa
ff:pm .	N<1k
ff:policy laps	[KG=
ff:policy number	DHNa
ff:policy period	@?Lh
ff:post it	IDKa
ff:post office	L;<a
ff:pour un	GQ=T
ff:premium :	?]KF
ff:premium is	K^I<
ff:previou balance	bAIA
ff:previou read	CBMf
ff:price $	?9Dk
ff:price .	A^>P
ff:price :	J7Mj
ff:price amount	aIJD
ff:price is	JANa
ff:primary account	H=Mf
ff:proof .	DEJa
ff:proof of	=a;K
ff:provid .	YV>G
ff:public .	XaC<
ff:put in	W]]9
ff:put it	@TDU
ff:put the	;TZE
ff:put your	>KYR
ff:que hacer	=FGe
ff:question ?	Q<?a
ff:quiet word	cDC@
ff:r #	X74W
ff:rabi #	@5dA
ff:rail £	CALf
ff:rate #	17Hv
ff:rate now	MaO>
ff:rate £	IDKa
ff:reach you	>FJg
ff:read #	DBMf
ff:read by	bKM@
ff:read {x}	c??C
ff:ready .	?[@W
ff:real tree	FFAf
ff:receiv .	F<]N
ff:receiv after	gLF:
ff:receiv from	?<Ll
ff:receiv with	>KKc
ff:receiv within	N[G?
ff:receiv {x}	13]X
ff:receive the	GFNa
ff:refund .	<cMB
ff:rely on	CI@d
ff:remain balance	9KMi
ff:remain in	AIJa
ff:remain £	aH]=
ff:rendez vous	>Y[A
ff:renew at	>iG;
ff:renew by	>[CI
ff:renew is	KgB:
ff:renew it	EaFC
ff:renew principal	5QK[
ff:rent $	<VGQ
ff:rent is	2>Nm
ff:rent stay	J?Ic
ff:rent £	=aMJ
ff:reply to	D:Fi
ff:request .	F?La
ff:requir .	5CEl
ff:reserv .	ABEh
ff:reste dû	8LMi
ff:result :	HCGb
ff:return it	C8Ki
ff:return the	?8;n
ff:return to	@a^;
ff:right thing	I=Nd
ff:ring road	E>Lc
ff:ring us	aYJ:
ff:roll over	=jH5
ff:room #	H@Je
ff:rota for	F?]O
ff:rs #	D97g
ff:rs .	LaT=
ff:runs from	W;IW
ff:runs out	H]@J
ff:runs {x}	>BEc
ff:s #	GBHc
ff:s $	4SPS
ff:s .	:>Jf
ff:s :	GCKb
ff:salary #	BGLa
ff:saldo :	9JJi
ff:sale .	OF@W
ff:salutation distingué	SK<T
ff:same .	<BKi
ff:same account	>DFf
ff:same day	_UY7
ff:same term	H9Mh
ff:sans frai	Q@Aa
ff:sat {x}	;DUU
ff:saturday {x}	:ABj
ff:save #	[:DR
ff:schedul for	<EKh
ff:search :	FECc
ff:seat #	6<RV
ff:second payment	jNJ7
ff:see it	@WIO
ff:see the	UO:R
ff:see you	7XVX
ff:sehr geehrte	B>Ca
ff:sehr geehrter	@>Bc
ff:selbst .	B=]O
ff:sell you	CFLa
ff:send a	3PbI
ff:send anyth	aLNA
ff:send back	L=Gf
ff:send it	YM?L
ff:send money	:E[V
ff:send the	FL<a
ff:send us	e:8O
ff:sepa mandat	aCFA
ff:sera reconduit	?KEZ
ff:sera versé	BGMa
ff:server :	GHJa
ff:service due	EBIa
ff:service {x}	?G@e
ff:session #	CL?h
ff:settl .	V<FV
ff:settl {x}	BMNa
ff:sex :	KEHa
ff:sgd #	?AHj
ff:shall we	2eIM
ff:share #	DBKd
ff:share of	dMN<
ff:she is	F^[:
ff:shed and	IbJ@
ff:short .	@WET
ff:short sleev	DDb@
ff:should be	2O:k
ff:should take	@QAY
ff:should we	AZ_=
ff:should you	CaLC
ff:show the	ECNb
ff:show this	<CGe
ff:show up	;@Ef
ff:show week	DEIc
ff:si vous	QdI:
ff:sich bitte	X=KU
ff:sie #	AY@L
ff:sie bitte	;_IR
ff:sie den	WP<M
ff:sie die	=VHP
ff:sie es	]ZF:
ff:sie exmatrikuliert	W@JL
ff:sie nicht	>eG@
ff:sie uns	B=Kd
ff:sign .	0VTZ
ff:sign :	Z?SB
ff:sign before	HFc?
ff:sign by	7<^X
ff:sign up	;M@a
ff:signature .	B7^S
ff:since {x}	:W>S
ff:singapore #	EJJa
ff:single person	BAMe
ff:six month	?kF:
ff:slot .	X?AX
ff:slot on	KBLa
ff:smt .	I>Nc
ff:so forget	HCJa
ff:so no	><;k
ff:so noth	@]GF
ff:so that	9NKa
ff:so the	LBNa
ff:so there's	=[GU
ff:so this	>CLd
ff:so we	<aDI
ff:so you	7ZAT
ff:so your	X@BV
ff:soit #	IAIa
ff:some hour	H]>I
ff:somebody over	MJaB
ff:soon .	5j8R
ff:sorry !	:U@a
ff:sorry for	T?CU
ff:sorry to	9dIF
ff:sort it	Y@?M
ff:spend it	9BEh
ff:spätesten am	9PE[
ff:st of	XaM@
ff:stand .	AHCc
ff:start :	HEMb
ff:start date	GFKc
ff:start on	^1;]
ff:start {x}	?N_O
ff:statu :	3F8o
ff:stay #	Da=I
ff:stay at	D?Fh
ff:stay on	9mX;
ff:stay the	@ELd
ff:stay with	Wb@A
ff:steuer #	G8Ik
ff:still to	DDLd
ff:still unpaid	bALA
ff:stop on	32?u
ff:stop work	YZ@B
ff:straight away	;ZYQ
ff:street .	BADb
ff:sufficient balance	kFM3
ff:sum assur	^aA8
ff:sum of	K;Nf
ff:sur votre	P?HX
ff:surcharge £	DIJa
ff:swap it	:FIe
ff:switch off	?eDF
ff:system .	?LaQ
ff:t #	E=Kg
ff:t .	AD=e
ff:table .	H=Ae
ff:take #	UbH8
ff:take away	CcLC
ff:take five	Uaa7
ff:take it	FHCa
ff:take place	dFF?
ff:take the	J_=M
ff:take your	VR]>
ff:talk to	RbB<
ff:tan wei	EBIb
ff:tard le	=QJa
ff:tariff which	KdJ<
ff:tast is	dED>
ff:tax .	a=>F
ff:tax deduct	9HNi
ff:te doen	<:Ik
ff:tea .	fJ2@
ff:tear up	7LMh
ff:tell the	=aLS
ff:ten instalment	<]KJ
ff:ten work	=<XT
ff:term #	58Ho
ff:term :	aMM@
ff:term so	CHEb
ff:th of	E:Ki
ff:than #	KaIB
ff:than {x}	RP@Q
ff:thank from	@KMa
ff:thank you	J5ZX
ff:that .	Ga;F
ff:that and	GaEA
ff:that date	cU]*
ff:that day	ba=.
ff:that is	FDIc
ff:that it	bU@5
ff:that night	Ua@=
ff:that the	?9@l
ff:that was	;?Hl
ff:that we	<:Eq
ff:that would	aUH@
ff:that you	<<Za
ff:that you'd	AaCG
ff:that £	]@MP
ff:that's all	1L[b
ff:that's £	@H>h
ff:the #	Ma6H
ff:the $	@>Dl
ff:the above	;XFU
ff:the account	g:C=
ff:the agreement	bGM@
ff:the annual	gKL:
ff:the back	[W;F
ff:the bailiff	aON@
ff:the balance	]V?C
ff:the bank	S5:_
ff:the best	69@l
ff:the bin	>>Jh
ff:the board	QB@[
ff:the boiler	?Gc@
ff:the book	^3a;
ff:the branch	:VAU
ff:the charge	hGG8
ff:the committee	D>i=
ff:the company	CGBh
ff:the cost	AIJd
ff:the council	5Y?^
ff:the counter	M;YT
ff:the country	JZ@J
ff:the date	9aIN
ff:the day	La6I
ff:the deposit	fDA>
ff:the desk	7hEG
ff:the director	@FKb
ff:the door	=7aL
ff:the draft	hF<=
ff:the driver	;@^L
ff:the enclos	5R2e
ff:the end	6N=a
ff:the envelope	=FDf
ff:the even	FGCb
ff:the family	>QJ^
ff:the fee	[/TK
ff:the file	aON@
ff:the first	UT(O
ff:the flower	EB?g
ff:the form	8WE_
ff:the free	A@Ec
ff:the friday	_@KE
ff:the fridge	7=:l
ff:the full	CK<b
ff:the hall	?FZL
ff:the hear	FFHb
ff:the hospice	[<TD
ff:the hospital	NLaB
ff:the keys	Af>?
ff:the lads	aFCC
ff:the landlord	;J;b
ff:the last	fL6=
ff:the latest	:>WY
ff:the league	YXG@
ff:the lease	;eC?
ff:the list	=FLb
ff:the lock	<]IQ
ff:the lot	=KaI
ff:the monthly	@dM@
ff:the new	'[GV
ff:the next	;X6Y
ff:the night	aD<D
ff:the office	9N:j
ff:the old	aM>L
ff:the one	b69G
ff:the original	FHJb
ff:the other	HaAC
ff:the pack	>VJX
ff:the payment	>DGg
ff:the period	@JOc
ff:the permit	E:YZ
ff:the plan	?GI_
ff:the policy	a8FN
ff:the price	>8@m
ff:the public	@_?E
ff:the record	C@XX
ff:the remain	[D]>
ff:the reminder	@NLa
ff:the rest	aZD;
ff:the result	8CdH
ff:the right	T5@c
ff:the road	HbL?
ff:the same	J<W_
ff:the school	_GV?
ff:the second	<?Cm
ff:the slip	Pa=E
ff:the sum	J?Nc
ff:the summer	FeA?
ff:the tax	c<;C
ff:the term	B?If
ff:the test	dVA=
ff:the unit	=XIT
ff:the van	>JNd
ff:the wait	cZ68
ff:the wash	>EFf
ff:the week	@Z7X
ff:the yard	fJJ9
ff:the year	KU;Y
ff:the {x}	aA7I
ff:them .	-a;f
ff:then .	Ra5>
ff:then and	^WA?
ff:then if	^UK;
ff:then you	UgL7
ff:there .	;VMZ
ff:there is	0F>j
ff:there'll be	<ACi
ff:there's a	=d>E
ff:there's no	-aaE
ff:they are	a6?e
ff:thing .	>7Ak
ff:this book	A=8l
ff:this booklet	;@^G
ff:this certificate	B4Ep
ff:this flyer	?FMb
ff:this is	47Rk
ff:this letter	U5WW
ff:this month	k:;6
ff:this one	SS>M
ff:this summon	E?Eg
ff:this time	DB;h
ff:this up	7@Nn
ff:this week	I;Gf
ff:this year	>[YE
ff:those who	]?:M
ff:three year	C>Ag
ff:through :	:RAW
ff:through the	8G]N
ff:through {x}	[4PP
ff:thu {x}	C9i;
ff:thur {x}	?G?g
ff:thursday {x}	Y<9Y
ff:ticket bought	MO[?
ff:tiene que	@IJa
ff:tijd een	IaFA
ff:till #	C<Jj
ff:till .	B?Hd
ff:time #	AZ?N
ff:time .	BP;d
ff:time :	A?Ap
ff:time before	H@Ma
ff:time of	HCJc
ff:time on	bFJ@
ff:time to	=YKW
ff:to #	Aa&R
ff:to :	6DHo
ff:to a	_Q:H
ff:to add	a=DK
ff:to akela	WI@R
ff:to and	HBDc
ff:to any	aeB/
ff:to apply	>ZBR
ff:to avoid	eHH<
ff:to be	3LZY
ff:to book	97h>
ff:to cancel	@DXS
ff:to claim	EDEd
ff:to come	>aCQ
ff:to contact	>LNc
ff:to continue	CoK2
ff:to date	;>Kh
ff:to do	Q>5a
ff:to eat	HC=d
ff:to extend	EbJ@
ff:to find	<KSa
ff:to go	@V2^
ff:to have	Q]?D
ff:to keep	=}>(
ff:to late	aLN@
ff:to look	Ld=G
ff:to make	?HKe
ff:to month	9SAU
ff:to mr	S59c
ff:to our	EaMB
ff:to pay	D9He
ff:to previou	?JFa
ff:to put	FcL>
ff:to reach	<H]K
ff:to renew	ApG2
ff:to repay	?DLc
ff:to see	5lBL
ff:to send	EDKa
ff:to sign	=Z:Q
ff:to stay	BpD1
ff:to stop	CcKA
ff:to the	c9LM
ff:to this	A7Dn
ff:to us	F_9L
ff:to whom	DCIa
ff:to work	@aDR
ff:to you	GM6^
ff:to your	H1-r
ff:to {x}	W#?^
ff:to £	]E;L
ff:together with	[8Ga
ff:toll $	ALCd
ff:top up	^NI@
ff:tot en	W>DT
ff:total #	;=Io
ff:total $	D>Bc
ff:total a	BDIe
ff:total amount	jFL8
ff:total charg	A@Ii
ff:train on	OF<W
ff:transaction :	CGHc
ff:transaction history	BLMa
ff:transferable .	IeG=
ff:transferr from	J>Ob
ff:tree will	HIDa
ff:try your	@?Me
ff:trésor public	jAG6
ff:turn away	aE?O
ff:turn up	<<]U
ff:two more	@bFD
ff:u hebt	G>Hd
ff:u het	bABB
ff:u hoeft	?7Al
ff:uhr .	J7aK
ff:un an	=Q>U
ff:under the	[L[?
ff:underwritten by	MhN9
ff:unit #	[E;O
ff:unit price	aIIC
ff:unles you	;dFD
ff:until #	COa?
ff:until :	K=Lf
ff:until then	8;Dk
ff:until {x}	NF(a
ff:up !	?];J
ff:up .	,YKa
ff:up and	:aIS
ff:up at	C:Z^
ff:up before	a<KJ
ff:up by	TL?P
ff:up for	?GZR
ff:up front	@JJa
ff:up on	EFBf
ff:up the	KBFb
ff:up until	9A?k
ff:up {x}	dNJ=
ff:update your	bZA4
ff:us .	8[LS
ff:us a	j;W=
ff:us before	W_K;
ff:us for	EYa?
ff:us how	;MMe
ff:us know	6a=_
ff:us noth	CMIa
ff:us that	GANb
ff:usage #	bC?D
ff:use the	_;[B
ff:used #	:DKj
ff:used .	CFGa
ff:usual .	;IJg
ff:valid from	NANa
ff:valid to	E<Jf
ff:van €	=>Ef
ff:verbrauch #	:?Dj
ff:verlängert sich	Ba?I
ff:veuillez agréer	SK<T
ff:visa #	bKN?
ff:voice .	@GOb
ff:void after	GFMa
ff:vom {x}	O8C_
ff:von #	?RDX
ff:vorauszahlungen #	B>Hj
ff:votre compte	;=Al
ff:vous n'avez	H;Jd
ff:vous ne	AeA?
ff:vóór {x}	<:?k
ff:wage on	DDKb
ff:wait .	74Kk
ff:wait list	b^56
ff:want a	DE?b
ff:want it	^WD>
ff:want to	Uj@8
ff:warm up	ZEa9
ff:was a	?=Gg
ff:was due	AEKe
ff:was to	CGJa
ff:was £	aGa6
ff:water may	HDIa
ff:water £	FAFb
ff:way .	CIAb
ff:we are	a_=<
ff:we can	T,3d
ff:we can't	QhN6
ff:we do	;cEA
ff:we don't	FlJ5
ff:we had	?CRX
ff:we haven't	U<Aa
ff:we hold	3NFi
ff:we hope	5c<Z
ff:we look	A>Be
ff:we may	[Y:A
ff:we must	=@Ji
ff:we need	7[XE
ff:we take	b=NM
ff:we will	S7:m
ff:we won't	RB?]
ff:we would	:HI_
ff:we'd love	:NMg
ff:we'll charge	V<Ha
ff:we'll pay	?EVX
ff:we'll post	FFMa
ff:we'll put	JW=Q
ff:we'll renew	N9Mh
ff:we'll try	@DKc
ff:we'll write	F9Jg
ff:we've got	_A[:
ff:wear a	ST;U
ff:weather allow	XI<T
ff:website .	cU@;
ff:website and	<YDM
ff:wed {x}	A>Hk
ff:week #	JEKa
ff:week .	BU<U
ff:week :	C?Be
ff:week before	QR?Q
ff:week from	LaM@
ff:week of	@VDW
ff:week start	EHGc
ff:wegwerfen .	@BHc
ff:well done	5?_P
ff:well soon	;HGf
ff:wenn sie	GcH<
ff:went out	:?Vh
ff:werden sie	W@JL
ff:what you	RR>Q
ff:when i	iIL7
ff:when it	LG>]
ff:when you	4=Wa
ff:whenever you	;AHf
ff:whether you	JKCa
ff:while you	?[AL
ff:whom it	DCIa
ff:will come	;S6W
ff:will have	]UB?
ff:will leave	;ZHY
ff:will not	am=.
ff:will only	<BKh
ff:will reach	@ELf
ff:will ring	CCCd
ff:will show	AKMa
ff:will still	@dGA
ff:wilt u	=bEE
ff:wir .	A<[Q
ff:wir am	>aUD
ff:wir bitten	>;Ef
ff:wir den	[WD?
ff:wish to	Aa<H
ff:wish you	a;aG
ff:with a	dRQ9
ff:with by	JG?d
ff:with fine	aGJ?
ff:with kind	XJ?O
ff:with thank	4G9m
ff:with the	3DZc
ff:with this	b=Z9
ff:with you	:YC^
ff:with your	?:2q
ff:withdrawal #	ALJb
ff:within #	JF;a
ff:without a	:^QG
ff:without any	F<Lf
ff:without further	pDF/
ff:without it	=k_.
ff:without one	IbL>
ff:won't ask	@>Kf
ff:won't be	[P@J
ff:won't open	AfK:
ff:work .	8JIc
ff:work :	IFLa
ff:work again	E=Nh
ff:world book	H<Cb
ff:worth a	DJ;_
ff:would love	aYG<
ff:writ by	H]_<
ff:write again	H>Kc
ff:write and	;MMe
ff:write to	aNFH
ff:wrong with	JAIb
ff:x #	:8Bm
ff:x £	=BGg
ff:year #	>@>g
ff:year .	9U+[
ff:year at	GaJ@
ff:year of	LcM>
ff:year old	LcN=
ff:year to	FaJF
ff:year £	W;?^
ff:you $	6MOk
ff:you ?	kZ@.
ff:you and	?;An
ff:you are	KO8Z
ff:you ask	A@Kc
ff:you asked	=EGe
ff:you book	7LIi
ff:you by	OV=N
ff:you can't	JaMC
ff:you do	>LRa
ff:you don't	4bTE
ff:you earn	U@FR
ff:you for	/7[c
ff:you get	97Xk
ff:you go	1IDi
ff:you had	6<[S
ff:you have	273}
ff:you in	DO;]
ff:you let	dJH=
ff:you like	F<>f
ff:you may	?TMU
ff:you must	FU?X
ff:you need	9[CV
ff:you needn't	?>Kg
ff:you now	EGLc
ff:you on	2BY^
ff:you owe	4DBo
ff:you paid	]PM@
ff:you ring	a[:7
ff:you said	b?L@
ff:you send	a[L;
ff:you should	9E>e
ff:you sign	6R?a
ff:you start	;XIa
ff:you take	9L6e
ff:you tell	<9Cn
ff:you then	B>Ld
ff:you to	RK>Q
ff:you told	M?Ma
ff:you used	CFGa
ff:you wait	7WAT
ff:you want	RR>P
ff:you will	JN@V
ff:you won't	YO@J
ff:you write	DBLa
ff:you'd be	@NIY
ff:you'd have	<e[5
ff:you'd like	;^EL
ff:you'd rather	49aX
ff:you'll be	8KaJ
ff:you'll get	:VJX
ff:you'll need	GdW7
ff:you'll see	CENa
ff:you're all	=9Jj
ff:you're not	_D@C
ff:you're on	JR0X
ff:you've already	<GHa
ff:you've done	D>He
ff:you've paid	X<Ba
ff:your #	^S@F
ff:your .	P?GT
ff:your account	3R;c
ff:your addres	=cHQ
ff:your badge	GgI9
ff:your balance	6XMW
ff:your bank	3RBc
ff:your borrow	@MMa
ff:your car	=ZXH
ff:your check	b@@C
ff:your child	FBIa
ff:your contract	A>Li
ff:your employment	HGJa
ff:your faithfully	cIL<
ff:your feet	>B^I
ff:your final	L8Nh
ff:your first	@<]N
ff:your id	FfJ>
ff:your last	G<Va
ff:your letter	=YNR
ff:your membership	;Y<V
ff:your money	<YFZ
ff:your name	<Kd?
ff:your new	Z:=_
ff:your number	X7Aa
ff:your old	DgC:
ff:your ordinary	aGE@
ff:your own	8OWR
ff:your passport	>DcB
ff:your payment	D?Ec
ff:your permanent	CFId
ff:your present	a=FO
ff:your right	=YJR
ff:your share	GCMc
ff:your ticket	@BbD
ff:your visa	=JMe
ff:your voice	@GOb
ff:yourself .	?;]Q
ff:zolang de	?BCg
ff:zu .	]O>A
ff:zum {x}	M"<m
ff:zurück .	?<Ig
ff:zwei wochen	:DJg
ff:{x} !	:gX3
ff:{x} #	X+B[
ff:{x} $	[4>I
ff:{x} .	L8Na
ff:{x} :	/<>w
ff:{x} ;	MOaB
ff:{x} ?	:DW]
ff:{x} a	I79h
ff:{x} after	=DCd
ff:{x} all	@V6X
ff:{x} an	EFMb
ff:{x} and	%@Ku
ff:{x} are	G?If
ff:{x} as	>^AK
ff:{x} at	R"Jd
ff:{x} auf	<?Ih
ff:{x} back	@COW
ff:{x} bei	@MG[
ff:{x} bring	XC8Y
ff:{x} et	;YJW
ff:{x} for	:Z<S
ff:{x} free	;C[P
ff:{x} from	:W?_
ff:{x} home	@E^F
ff:{x} if	L<MZ
ff:{x} im	T>WJ
ff:{x} in	La9K
ff:{x} interest	DFHa
ff:{x} is	9@Wb
ff:{x} ist	>BFg
ff:{x} it	AFMd
ff:{x} late	0JDr
ff:{x} mon	FK<f
ff:{x} no	;6Ao
ff:{x} now	;KKg
ff:{x} on	7UYP
ff:{x} or	I.3l
ff:{x} page	;NOf
ff:{x} payment	3KKo
ff:{x} please	X::V
ff:{x} r	aHDA
ff:{x} so	/JSb
ff:{x} through	Z>BO
ff:{x} to	b15O
ff:{x} und	CAHb
ff:{x} was	ZC_:
ff:{x} we'll	?ZIL
ff:{x} whether	M>;e
ff:{x} will	a=DH
ff:{x} with	7?Fl
ff:{x} y	G<Fg
ff:{x} you'll	?VIV
ff:{x} your	>YCT
ff:{x} {x}	<N5a
ff:{x} £	p/Y1
ff:{x} à	a?EL
ff:{x} €	d@EA
ff:£ #	B9Qd
ff:à #	]]C:
ff:à défaut	dGK<
ff:à faire	E:Dh
ff:à la	+W9e
ff:€ .	UL<M
ff:€ jusqu'au	aJGA
first	7/.t
last	.V0x
n:!	KT4S
n:$	h==C
n:%	LW?O
n:.	OO<S
n:;	A"Ji
n:a	AHHa
n:aa	>@@g
n:aais	F@Bf
n:ab	F;:e
n:abc	=aDJ
n:able	BfB<
n:ablesung	FDIa
n:abonará	=FGd
n:abonnement	@TCS
n:about	4BQc
n:above	GAEb
n:abrechnungszeitraum	C;Bg
n:abzug	aDEA
n:accept	a7a9
n:acces	:m>5
n:accident	;7Aj
n:accommodation	;WIY
n:account	U6<V
n:active	=a>C
n:activity	@?Dc
n:actual	FGIe
n:added	'=@y
n:addres	92Og
n:admission	9><k
n:admit	6^<H
n:admitt	;7Cn
n:adult	H_<P
n:af	AaDC
n:after	L_4I
n:again	M%WY
n:agent	J6SX
n:agm	G6.f
n:agre	EP6Z
n:agreement	>S<a
n:ahead	a5RI
n:aid	@:VT
n:airport	ICJa
n:akela	TIV>
n:al	M0YQ
n:all	fB*J
n:allow	MR8N
n:also	bXF4
n:amount	_>7J
n:ams	GCEd
n:an	1QUV
n:angebot	@:@e
n:angegeben	BGGa
n:anna	DEJb
n:annual	?1[U
n:another	LS8T
n:answer	-::r
n:any	V5RR
n:anyone	?ECd
n:appeal	,8YX
n:appear	7@?m
n:application	31Re
n:apply	;;;l
n:appointment	0T9_
n:approv	1K?e
n:apr	Y>AN
n:aprè	<gB:
n:are	aGIH
n:around	3B-q
n:arrear	JA@a
n:arriv	D15o
n:arrival	=56r
n:arrive	?H@d
n:as	*QFe
n:aside	[T@=
n:ask	<@[Q
n:asked	F54f
n:asking	;JGe
n:assembly	@??j
n:assess	CIKd
n:assessment	L3Ja
n:assurance	?a=C
n:at	H<8i
n:attend	GGBb
n:au	LK@T
n:auction	4@Ao
n:auf	?@Va
n:australia	@PF^
n:auszahlung	2@@n
n:authoris	HdJ<
n:auto	^YI>
n:automatic	U;JQ
n:automatically	T4H_
n:available	.N9a
n:avez	W@W7
n:avis	CABa
n:avise	>Ad<
n:award	SD3[
n:b	?WDQ
n:baby	I8,i
n:back	E/[X
n:balance	TB5X
n:ballot	8AYZ
n:banco	fIJ9
n:bank	[%HU
n:bar	7EFg
n:bath	EaDF
n:bay	CDcB
n:becom	_@LS
n:bedrag	Z7-T
n:bedroom	ABKd
n:been	S>AZ
n:before	@O]M
n:befristet	<U5S
n:began	85>q
n:begin	4",~
n:beginn	G4=h
n:beginner	IC?d
n:beginnt	D<Ed
n:begun	?aHL
n:behandlung	@BJf
n:behind	/RS[
n:bei	ON7S
n:beim	WH?O
n:being	O[8J
n:benefit	JU@R
n:bescheid	:CDk
n:best	?J>]
n:bestellen	DDEa
n:betaal	aBB?
n:betaaldatum	U<AN
n:betal	=@Df
n:betalen	d><@
n:betrag	[98O
n:between	5?@{
n:beyond	8gA>
n:bike	RG=U
n:bill	<;9u
n:birth	D>Dk
n:bis	IVa@
n:biscuit	?ZJU
n:bitte	_/b'
n:block	@8^O
n:blood	:8XV
n:board	*,ca
n:boiler	CCAc
n:bond	GM;[
n:bonu	=TZG
n:book	=S@a
n:booking	>@:k
n:booster	>=e>
n:born	76;y
n:both	WA;Y
n:bought	561x
n:box	=K/f
n:branch	G;^N
n:break	R>a@
n:breakfast	aDX@
n:bremen	BEEb
n:bring	U:4X
n:broadband	:ZIa
n:brought	<FaN
n:buchen	cIM=
n:build	><Fc
n:built	D9Ge
n:bulb	<JGg
n:busines	aK>J
n:but	^^6=
n:buy	@@@b
n:by	YCc:
n:caduca	/a=J
n:cake	O;BY
n:calendar	c=DB
n:california	EA@c
n:came	K48h
n:camp	2:h?
n:can	@-Ua
n:can't	4[9T
n:canada	JY7S
n:cancel	;Pc3
n:cancell	/PV^
n:care	J@<]
n:cargo	Z@<J
n:carri	3O4^
n:cash	T:4W
n:cashier	@><m
n:ceas	@jB5
n:cease	7b@C
n:centre	=AXV
n:ceremony	;;[P
n:certificate	6SMT
n:chang	MD-a
n:change	9BXY
n:charg	d%<K
n:charge	Q,L]
n:check	Z["H
n:chequ	gKL:
n:child	aBQA
n:child's	@CBd
n:chk	FFDc
n:choic	?;j8
n:choir	;aEM
n:choose	@aa6
n:christma	A74k
n:claim	P8RV
n:class	>>@k
n:clean	>K=b
n:clear	a';M
n:client	a??H
n:clinic	/C[T
n:clock	1@^Z
n:clos	NO=R
n:close	GRg;
n:cloth	EJHa
n:clubhouse	T=CV
n:co	7SXP
n:coach	Y@;R
n:code	FL.a
n:collect	k'CC
n:collection	dG;@
n:college	@_@D
n:com	UT@I
n:come	IF6b
n:coming	J08c
n:commenc	-3@u
n:commence	@-Bs
n:commencement	>5Dk
n:commission	@D?a
n:commissioner	@>_L
n:committee	WE7S
n:company	7SEa
n:complaint	@C>e
n:complet	1V8^
n:complete	<MRZ
n:completion	X>BO
n:compte	U>WH
n:compteur	AACb
n:con	:@Ef
n:concert	B91l
n:conclud	3o95
n:conferr	?>;g
n:confidential	?<<e
n:confirm	G.fG
n:constaté	<IHg
n:continu	;Q>Z
n:contract	,a4T
n:contribution	S67a
n:contrôle	B=Cf
n:cook	@?^J
n:copy	7LK_
n:corolla	@RGV
n:correct	;DDe
n:cost	<<YZ
n:cottage	DDLd
n:council	BS=Y
n:count	B7Rd
n:coupon	5+?v
n:courier	=DEe
n:course	6D9j
n:cover	:e1J
n:coverage	3V9S
n:cr	=NMc
n:creat	ABCa
n:credit	4Q,g
n:cros	BJJb
n:cross	?KKc
n:crouch	GCEb
n:crown	@AbA
n:cs	BFIf
n:cuenta	a?BC
n:customer	E;Ke
n:cut	c36O
n:cycle	9:Gk
n:d	0X8Q
n:d'ici	c<Y4
n:da	V39Y
n:dagteken	<<Ak
n:daily	A:7j
n:dal	DDHa
n:dan	<U[8
n:dance	@ACa
n:dann	ABaC
n:das	OM:U
n:dat	a;TB
n:data	9A8i
n:date	RG>[
n:dated	I:9j
n:datum	95>p
n:daughter's	;LK^
n:days	ZY<C
n:dd	P;@_
n:de	O?FZ
n:deadline	Z-a<
n:deal	2a@O
n:debit	p%D=
n:december	ADJb
n:decide	<@;f
n:decision	0;Me
n:declaration	?PaK
n:deduction	m<C8
n:deed	9C;h
n:delinquent	d4@C
n:deliver	12[Y
n:deliveri	@FIa
n:delivery	7L-i
n:dem	QQ9Q
n:den	M1K]
n:dep	AILb
n:depart	A@Bk
n:department	<@XW
n:departure	E==h
n:deposit	F:Na
n:des	VY2H
n:description	<KLd
n:detail	'TcP
n:devolución	77^K
n:did	47Dq
n:didn't	>=Ah
n:die	H4@l
n:died	DFGc
n:dienstag	^@T@
n:dies	IjG5
n:digital	G@Gc
n:direct	B5Mf
n:disappear	3aYA
n:discharg	a39a
n:discharge	a68W
n:discount	XC?V
n:dishwasher	D=Jc
n:disregard	@MKa
n:district	2H8n
n:dit	WA:S
n:dividend	=HHe
n:do	_=QF
n:dob	929t
n:document	>>R^
n:does	bA@N
n:dollar	N=E_
n:donation	=@7k
n:door	?'6y
n:dose	'2cP
n:dr	L;>^
n:draft	L5<_
n:draw	(25~
n:driv	38cN
n:drive	/aJH
n:driver	WG]:
n:drop	D<bM
n:dt	gE@9
n:du	2MO^
n:due	_6a9
n:délivré	H6Ki
n:día	?T@[
n:e	VQS>
n:each	Q8;X
n:earlier	FYa8
n:earliest	9E[M
n:early	57?r
n:earn	D=Be
n:east	@GGb
n:easter	7=Va
n:eat	S=B[
n:edition	ADFd
n:ee	ACAf
n:eerste	=JKe
n:effect	2].U
n:effective	H==e
n:eft	8HFj
n:eight	CFEb
n:einddatum	=m<2
n:einlösbar	=a<J
n:einspruch	ECc;
n:el	JQ)Z
n:electric	XE>O
n:electricity	/RTX
n:email	<=[_
n:emergency	CGHa
n:emisión	=A?f
n:empiezan	EABa
n:employment	D=Gg
n:empty	I/P[
n:enclos	=FQW
n:end	4f,I
n:ended	&J4h
n:endet	Ee'C
n:ending	Ma7F
n:ends	"j7J
n:energy	a79I
n:engineer	2:=p
n:enrol	>CRa
n:enter	BQ;Z
n:entre	AK=h
n:entro	YU],
n:entry	UQ6M
n:envelop	7DEi
n:envelope	dIQ8
n:er	VU>G
n:erfolgt	;DFf
n:erhalten	6>>i
n:erlischt	AhD8
n:est	YW5I
n:estimat	8FT[
n:et	G3ZS
n:eu	HEKa
n:eur	V=7U
n:euro	P1:Z
n:eve	TD@S
n:even	S3C[
n:event	CBaH
n:ever	?YEO
n:every	@3aa
n:everyone	=;?i
n:everyth	@>Af
n:ex	CGGa
n:exam	+5fS
n:examin	?9Gg
n:examination	/5bW
n:exchang	=;Bf
n:exchange	=>Ak
n:exercis	C>Dc
n:exhibit	@=Ce
n:exhibition	CAEb
n:exigible	f;G>
n:exp	(f0D
n:expect	[@/S
n:expir	,r'?
n:expiration	3~6"
n:expire	3nQ3
n:expiry	"{1/
n:extend	:b@E
n:extension	I>Lc
n:extra	0>Vk
n:extraction	GFKa
n:eye	=:cI
n:f	GO;X
n:faciliti	@I;c
n:facture	7:@o
n:factuurdatum	=?Ae
n:fahrzeug	AS:[
n:fail	;?Fk
n:fair	<JZP
n:faire	UaB@
n:fait	>;<h
n:fall	c=0J
n:far	8a>R
n:fare	<LHa
n:farm	BI?a
n:faro	J>Df
n:fast	;?=h
n:february	aHEB
n:fecha	S@UL
n:fee	a-%W
n:fees	l4=;
n:fell	E<>b
n:fermée	@FI_
n:fernfest	>;f:
n:fetch	@Yb@
n:figur	=HUZ
n:file	Q<TT
n:filed	<5dH
n:filing	4:k8
n:fill	S9:Z
n:fin	HX,O
n:final	UO*O
n:financial	BCIa
n:findet	AEBc
n:fine	Y/3O
n:finish	"j"S
n:fire	@Q9_
n:first	V"Ba
n:fiscal	CAIe
n:fit	2S=]
n:fitt	D/0l
n:fitter	S@HX
n:five	RF?V
n:fix	Yc=7
n:fixed	?Z3O
n:flat	+V3Z
n:flight	95:t
n:fly	1U]N
n:flying	X;<U
n:follow	M01_
n:food	9CBk
n:for	H4Rb
n:force	1]/N
n:form	K'jB
n:fortnight	R<TO
n:forward	7>Za
n:four	DI3c
n:fr	?BcB
n:free	8JAa
n:freiburg	EBFa
n:fri	Y)a:
n:frist	f;>>
n:from	=@6r
n:front	eEB@
n:fund	TX.N
n:funeral	;?>h
n:fällig	PFb4
n:fälligkeit	V?BQ
n:fälligkeiten	eHI>
n:für	S04X
n:g	:(Bw
n:gala	LC@a
n:game	5BBl
n:gaps	>CFd
n:garage	PT<Q
n:garden	;L6a
n:gas	L5Va
n:gate	VW:H
n:gave	P<@Y
n:geb	EBGd
n:geboren	>9@i
n:geldig	8Z9P
n:generat	?B=i
n:gets	]D<H
n:gett	=K[M
n:gibt	@>SZ
n:gift	I<=_
n:gilt	PT3P
n:give	^?.R
n:given	L?#i
n:go	_D"R
n:goes	WX-G
n:going	MO@U
n:gold	D>Bd
n:gone	+W8^
n:good	<_'O
n:goodbye	7]CM
n:got	R6QU
n:graag	Z8]?
n:grace	mD:*
n:grant	DD7d
n:green	:[YF
n:grove	KFJa
n:gst	HIBc
n:guarante	9j=:
n:guthaben	@JLa
n:gutschrift	;A@f
n:gym	ZgE:
n:gültig	1Y-S
n:h	PN2T
n:had	T.A[
n:half	a,NM
n:hall	,KQc
n:hamburg	E@Bc
n:hand	J7Ra
n:happen	k@B4
n:harbour	@PC[
n:hat	GW;U
n:have	[aD<
n:he'll	P@<Y
n:health	P@bF
n:hear	M-aT
n:heard	FBKa
n:hedge	<86o
n:held	_.1P
n:her	L0SZ
n:here	aM+R
n:hereof	V=GY
n:hexavalent	>H>h
n:him	>5W]
n:hire	KO9S
n:his	a.JP
n:history	8A@l
n:holiday	LF4[
n:home	?=Lc
n:honour	VU<E
n:hospice	8?^I
n:hot	:Z=N
n:hotel	=;S[
n:hour	G;Ld
n:house	PS<R
n:hrs	:Q_G
n:hygienist	@>[O
n:i	LM5W
n:i'm	5CBk
n:i've	^=DI
n:ich	a;?L
n:id	=Xa<
n:ie	><=h
n:if	S6RR
n:ignore	3CFk
n:ihn	aW:@
n:ihnen	<:?k
n:ihr	0b/L
n:ihrer	G?Fa
n:ii	?@Ec
n:ill	:HX[
n:impos	?ABf
n:in	=@Pd
n:inc	CDCc
n:inception	?:Bh
n:income	9CaS
n:increase	;FLg
n:information	_:JH
n:inspect	;:@k
n:inspection	5=[[
n:install	?<Ai
n:instalment	d+4F
n:insur	1Q4]
n:insurance	(L5c
n:interest	FG>_
n:internet	HB@d
n:interview	@8dE
n:into	4M>h
n:inv	>FHa
n:invoice	B15j
n:iss	B9Eh
n:issu	,.;~
n:issue	@M3b
n:it'll	]TA@
n:it's	RgF6
n:itself	T>:X
n:jab	?;^[
n:jan	a;BK
n:january	QF:U
n:je	2WaF
n:joan	P@[K
n:join	02;x
n:jour	T<CZ
n:journey	Aa=M
n:judg	AEBd
n:judgment	BILa
n:junta	CFIa
n:just	J0Ya
n:k	6^<J
n:kann	EBc;
n:key	^g:)
n:keys	<dAH
n:kindly	]Ab/
n:know	+ae+
n:kommt	>>:g
n:komt	];WB
n:konto	U@FQ
n:kowalchuk	F=He
n:krijgt	9<Bh
n:ksh	c<9D
n:kwh	?aIG
n:können	>XZ:
n:kündigung	1f9E
n:l	@FDi
n:l'échéance	X@IO
n:la	RM4X
n:laatste	FCEa
n:lady	V@FN
n:lake	E@Db
n:land	T97b
n:landlord	_F8J
n:laps	+o3@
n:lapse	6h=<
n:las	DA@c
n:last	LQ"[
n:late	RH.X
n:latest	o5N4
n:launch	>:Hi
n:leaflet	FAJa
n:league	7CEj
n:lease	DO3X
n:least	bC:N
n:leave	=K*m
n:lectur	@JKa
n:left	/V0i
n:leistungsdatum	<BHf
n:les	^E<J
n:lesson	NK"a
n:let	CUc6
n:letter	U1MQ
n:letzte	cBF=
n:letzter	_H<=
n:level	A^>K
n:levy	?KNc
n:lhr	E?m3
n:library	PU_=
n:licence	:d3G
n:licens	8aNC
n:lieu	::SY
n:lift	H<:^
n:like	hUU)
n:limit	U:?V
n:limite	kO?3
n:line	4IJ^
n:link	MLaE
n:lis	E?m3
n:list	;CUZ
n:live	A;Eg
n:llu	_@DB
n:load	N>:]
n:loan	J@WS
n:lock	0Rj,
n:lodg	@5Rd
n:lodge	V:?]
n:longer	K_N@
n:look	M/SY
n:loopt	6a1P
n:loss	;@Dh
n:lost	9^AP
n:lot	[>?S
n:low	C@Dc
n:lump	@GOb
n:lunch	>DDa
n:läuft	7a7F
n:límite	d@A>
n:m	9d1E
n:machine	>KJZ
n:made	4/Qq
n:mahnung	CCHa
n:mail	"MNk
n:maintenance	;@Ig
n:make	_I%Q
n:man	RE>S
n:management	Y;XD
n:manager	A@Cc
n:manufacturer's	K6Ki
n:mar	T<=T
n:marri	D@@a
n:mart	?>=g
n:match	2;9r
n:matur	R[:C
n:maturity	Al58
n:me	[1MO
n:mean	S@]?
n:medical	@DPZ
n:meet	L2"i
n:member	MU7R
n:membership	+c8G
n:menu	<69q
n:meter	8:Ik
n:mid	KDIa
n:midnight	O^.F
n:mile	<bEB
n:mill	[]E<
n:minimum	GcDL
n:minut	?>>h
n:minute	EIaB
n:mir	aER<
n:mise	=A?g
n:miss	H1P]
n:moira	<K>Z
n:mon	N-k@
n:monday	Q<UT
n:money	o<%<
n:month	TL2S
n:monthly	f97A
n:more	6TM]
n:morn	X@=O
n:mortgage	*YA]
n:mot	4h1N
n:move	DF=a
n:moved	-Ca_
n:mr	L,La
n:mrs	39Pg
n:mulhearne	;<Ek
n:mum	?BHd
n:music	PAa@
n:muss	]S=A
n:my	^1QW
n:möglich	<VQP
n:n	<CFk
n:nach	XPa6
n:name	8LaL
n:namely	bKI?
n:natural	JbG>
n:ne	=CDd
n:net	a9?D
n:neuer	EHHa
n:new	JP0Y
n:next	RWW<
n:nicht	S]4J
n:niet	7_>S
n:nominat	;JLf
n:non	U@?P
n:normal	^?DI
n:normally	>?=e
n:northbound	@IHf
n:not	IK>_
n:notary	JhI9
n:noth	@-5n
n:notic	>D?f
n:notice	"^&r
n:now	aKFB
n:nr	;4Eo
n:number	N-h;
n:nur	/L1g
n:nächste	2L_F
n:nämlich	a^J9
n:née	FCEa
n:o	FF=_
n:of	AA@l
n:off	Na=D
n:offence	4;Co
n:offer	.#Tv
n:officer	;QaJ
n:ohne	aDEA
n:old	A>7j
n:on	OF@a
n:once	4dVE
n:one	Y;5[
n:one's	5?<l
n:online	V1b;
n:only	"ZMY
n:op	FN>Z
n:open	83Nl
n:openstaande	TE?T
n:operation	XA?Z
n:opt	B?^L
n:orchard	>JCe
n:order	@G7h
n:ordinary	=:Im
n:original	;;?k
n:originally	9KJe
n:other	O9SU
n:our	Z<FP
n:out	:f"T
n:outstand	eBF<
n:outward	BE:i
n:over	0_"Y
n:owe	_8>M
n:own	>;W[
n:owner	W<:Z
n:p	=Xf=
n:pack	<IYP
n:package	OfB3
n:paga	p<81
n:page	?FaW
n:pago	O79Y
n:paid	SM/V
n:paiement	aDIB
n:paper	983q
n:par	]S5F
n:para	*Lac
n:parade	?>Be
n:parcel	W=FU
n:parent	NO0X
n:parish	[D;V
n:park	/KaM
n:part	f/:E
n:partir	U?@V
n:party	?80k
n:pass	.L1e
n:passport	3DRa
n:password	BH@]
n:past	YY;B
n:pate	HA?e
n:patient	=T=[
n:pay	s-+E
n:payable	g&-F
n:payer	UM8N
n:payez	^>BI
n:paying	Z=FK
n:payment	f"-Q
n:paynow	XC@N
n:payroll	5ASl
n:pays	[78P
n:penalty	b:9F
n:pencill	BJ:h
n:pension	P>8_
n:people	@IDb
n:per	ML?X
n:period	CG@e
n:periode	E=Ig
n:periodo	09C{
n:person	CIIa
n:personal	>C@e
n:pfizer	>C=e
n:phone	Q19i
n:photo	V?AZ
n:piano	[>>L
n:pick	5.aa
n:plac	(3aa
n:place	BQ&a
n:plann	Q7>a
n:play	3V7X
n:please	UX?G
n:plot	9Y>Q
n:pls	lF?6
n:point	6/a[
n:policy	*Y2X
n:poll	@=<g
n:pool	BO>X
n:por	Z8[J
n:port	@J9]
n:portal	:6gJ
n:portrait	AB=e
n:pos	EEJc
n:position	?XGT
n:post	R(@]
n:postmark	^72N
n:pour	W7XD
n:power	==Bf
n:pre	DBaB
n:premis	5i=?
n:premium	LQ:V
n:prend	<[=J
n:prepar	97<r
n:present	Nj>9
n:previou	67Bt
n:pric	90:t
n:price	N;*f
n:print	@D<e
n:printemp	@A[N
n:prior	L@Ka
n:pro	6LF]
n:process	<9Al
n:prochain	L;b?
n:produc	@GLe
n:project	U=DW
n:promis	f?<@
n:promotion	A3Hm
n:property	W29Z
n:protect	8i7>
n:protection	X_E9
n:prélevé	eEJ<
n:prélèvement	a@CM
n:próxima	=a?M
n:public	;DGg
n:publish	?@Hf
n:pump	N6TU
n:pupil	EKJa
n:purchas	1K?e
n:purchase	2MGf
n:purchaser	g?C;
n:put	]L8P
n:période	@9Lm
n:q	B@=i
n:quarter	R.:^
n:quarterly	:[GW
n:que	]6W>
n:questionnaire	?@i7
n:quid	]?:L
n:quimper	FCEa
n:quotation	E>Id
n:quote	<8Dj
n:r	?=-k
n:rabi	6GaG
n:race	7CEl
n:railcard	MjI6
n:rais	5GHi
n:ran	>1Co
n:rate	UT3M
n:rawcliffe	EFFb
n:rd	Q;;X
n:reach	[M8N
n:read	'JMc
n:ready	A2*o
n:real	bIF?
n:receipt	05Nk
n:receiv	53Cu
n:receive	N[7Q
n:rechnung	Z?DL
n:rechnungsbetrag	DFAa
n:rechnungsdatum	5ACi
n:reconfirm	Ea<H
n:record	PD-a
n:redeem	CK4b
n:reduc	MbK<
n:refresh	Bf>7
n:refresher	7T;X
n:refund	,:Ct
n:reg	>A<p
n:register	55^Z
n:registration	CW9R
n:registry	C@[S
n:rego	:l;6
n:rehearsal	8AS_
n:reiseversicherung	@W>O
n:releas	I7B^
n:relevé	6<8m
n:remain	D^9J
n:reminder	7F>m
n:remit	h13G
n:ren	>WDO
n:rendre	O6f2
n:renew	QP6U
n:renewal	#X.[
n:rent	T@LR
n:rental	VgD7
n:reopen	>;?e
n:repair	1[9S
n:repay	DGJa
n:repayment	h87A
n:replac	8X:a
n:replacement	^<LH
n:reply	)/R^
n:report	K=Ad
n:request	=4bP
n:requir	Yc4:
n:reserve	<A=h
n:resident	BBFb
n:resolv	=IJe
n:respond	=@@d
n:rest	ON2X
n:restart	7E?l
n:result	A;=j
n:resume	BCBc
n:retir	B>Cg
n:return	"0lW
n:rev	A>@g
n:revenue	R>=W
n:review	%.Uq
n:reçu	1FDo
n:reçue	;[?N
n:right	Q0ZU
n:ring	I4_M
n:road	>Y3S
n:roll	@@[L
n:roof	7HXT
n:room	U<VN
n:roscommon	JHEa
n:rosslare	KGBc
n:rota	8=Ld
n:round	a9ML
n:row	>THR
n:rs	R95U
n:runs	@Z(T
n:régler	f8;A
n:s	,gJC
n:sail	E^;D
n:salary	M7D[
n:saldo	AEEa
n:sale	/);~
n:same	X;WG
n:sampl	B?;g
n:sample	GHAd
n:sans	PVa7
n:sat	J"dJ
n:saturday	Z5aC
n:save	=JKc
n:saver	?aCI
n:saving	Q6=a
n:saw	C;Gh
n:say	^>X7
n:says	AY(U
n:scaffold	BAKa
n:scan	;9S]
n:schedul	e42E
n:school	J"?l
n:screen	>O^H
n:scrutineer	:<j6
n:se	"T,g
n:seal	>?TX
n:season	"IR_
n:seawell	BBFa
n:second	i3*D
n:secretary	@Mb@
n:security	O<@^
n:see	E>2d
n:seed	9A8i
n:seen	D;;i
n:seit	74=q
n:send	V9CW
n:senior	9M@a
n:sent	-4Nr
n:separately	JKEa
n:sera	W:9W
n:seront	;FAg
n:serv	:3=n
n:servic	/EKf
n:service	,KHc
n:será	;U@S
n:session	I1[N
n:set	S43Y
n:settl	U(3a
n:settle	o568
n:settlement	mAD4
n:sgd	BKKa
n:shall	E^9K
n:shar	;A_R
n:shed	9XWZ
n:sheet	8CWd
n:shift	NQ;T
n:ship	[2=L
n:shoe	9D^P
n:shop	GR3^
n:should	:J+n
n:shout	ACd<
n:show	L?5a
n:shown	FEDa
n:showroom	H?Lc
n:shut	>RKT
n:si	]<7O
n:sich	=GaC
n:side	5:<o
n:sign	6DHh
n:signature	1QOX
n:signé	>C]K
n:since	("0~
n:sind	Z9XF
n:singapore	=BcB
n:sit	R;Ea
n:site	>JDb
n:sits	>E9g
n:six	]=RD
n:skip	>ESZ
n:slot	6<Pb
n:small	:?Ci
n:so	eCM?
n:soit	h8T3
n:sold	8;3p
n:solde	?DGc
n:solicitor	A@Ac
n:some	AC>f
n:someth	:]QD
n:somit	Lc@@
n:son	=W@X
n:sonntag	?BAf
n:sorry	Y>@M
n:sort	Z@:T
n:space	GfG;
n:spare	:<:i
n:special	C@Le
n:specimen	=<?e
n:spend	/gCM
n:spent	Qm:-
n:sport	=CCe
n:spring	E<Fh
n:spätesten	S]>F
n:staat	4D@m
n:staff	5>Qe
n:stairlift	>UDQ
n:stamp	d7?C
n:stand	>A0i
n:standard	DEHa
n:start	?8Nf
n:statement	<9Cm
n:station	1KYW
n:stay	%W&^
n:step	JCaC
n:sticker	?S?W
n:still	c(ZG
n:stitch	@HGc
n:stop	?s"9
n:stor	HIGa
n:storage	:9Vh
n:straight	BIMa
n:street	,-Tk
n:strike	IAIa
n:student	.6>v
n:studio	@JB[
n:study	HcG>
n:su	OI3W
n:submitt	I9[N
n:subscription	Z_A5
n:such	U?FT
n:sum	c<BE
n:summary	8@Ik
n:summer	=3aX
n:summon	>EaS
n:sun	85bI
n:sunday	]%RN
n:supper	4<Og
n:supply	CEJa
n:support	>K@]
n:sur	aC<F
n:surcharge	dDG;
n:surgery	VA:U
n:suspend	9HBd
n:switch	3[AP
n:table	M<7d
n:tablet	;OaB
n:tag	7ZFS
n:tagen	X?DO
n:take	a6%^
n:talk	;BAd
n:tank	2;Ta
n:tariff	>Z=N
n:tast	9H>k
n:tax	LY/N
n:te	c3.N
n:tea	L<B[
n:teacher	C8YV
n:team	>_d5
n:technician	<;@i
n:telephone	6<>j
n:tell	(ai"
n:ten	8GEh
n:tenancy	7B;g
n:tenant	1_UK
n:term	,FAj
n:termin	6>>j
n:termina	OT:N
n:terminat	2s53
n:terminate	;iU7
n:terrace	:?WT
n:test	)ANm
n:th	Y??N
n:thank	=IDh
n:that's	qL/,
n:the	M=ZT
n:their	N2Ba
n:them	9TWM
n:then	K54f
n:there	7V2b
n:they	4i5@
n:they're	Y[=A
n:third	PF=W
n:this	T"Ha
n:those	D=Q^
n:three	aK:@
n:through	=d'L
n:thru	2_5L
n:thu	@9YU
n:thur	J75c
n:thursday	[5QM
n:ticket	3XMQ
n:tiendra	HDGa
n:tiene	3V@P
n:til	<aAN
n:till	OZ>H
n:time	_7BP
n:timetable	;2;p
n:tine	KFIa
n:title	EBDf
n:today	=?Ge
n:toll	DKMa
n:tomorrow	]?=Q
n:took	>;7h
n:top	LN6Y
n:tot	=MIZ
n:total	X9@Q
n:tournoi	:<?g
n:toward	;a]>
n:town	X?:V
n:trade	@CGb
n:train	EK@a
n:transaction	P<>[
n:transfer	TE/W
n:travel	LU/R
n:treasurer	a;:L
n:trial	1N<^
n:trip	108t
n:trout	N9@d
n:truck	;9Cg
n:truste	:GAf
n:try	a;=H
n:tue	:;fA
n:tues	b8Z>
n:tuesday	M'^N
n:turn	AF6g
n:two	NX>N
n:typed	EFAd
n:u	aMBA
n:uiterlijk	aBV7
n:uiterste	S<@P
n:um	fC8C
n:und	96@n
n:under	4P;f
n:unit	,[GW
n:unles	aIDA
n:unpaid	^.6N
n:uns	7[W;
n:unser	FB?e
n:until	;dIG
n:updat	:KD^
n:update	_:CJ
n:upto	]b96
n:ur	HW@Q
n:usage	D<Eg
n:use	>d8P
n:used	,b6T
n:using	5a;S
n:usted	aI>H
n:usual	[@EL
n:utrecht	@=@d
n:uw	-aPB
n:v	/4Yb
n:va	:LZK
n:vacat	7h:A
n:vaccination	4GaO
n:valable	8V4W
n:vale	?@WS
n:valid	/a3M
n:validity	.h,>
n:validité	;f<=
n:valuation	9;UZ
n:value	.3_X
n:vat	CJKa
n:vehicle	Aa>F
n:vence	Vj:.
n:vencimiento	aaB=
n:verliert	GaI@
n:verloopt	8a8F
n:vers	;=WY
n:versammlung	JMAb
n:versement	SB8W
n:versé	?DCe
n:vertrag	;]AH
n:view	C;?h
n:vigor	;M:Z
n:village	:=VW
n:virement	>GJb
n:visit	C<Ge
n:void	/l:@
n:vom	9?=p
n:von	i[H1
n:voor	RLb8
n:vor	U:>U
n:voraussichtlich	;CJg
n:vos	79:p
n:vote	9E_R
n:votre	M.K^
n:vous	M&[X
n:válida	6Z;Q
n:vóór	=Wg4
n:w	O>YO
n:wage	N6:Z
n:wait	e8T@
n:walk	E?Cf
n:wallet	SF@Y
n:want	f"FE
n:ward	:9@k
n:warehouse	DIGb
n:warranty	>a5F
n:was	/,@~
n:wash	=W:[
n:water	45Bn
n:way	9>El
n:we	X;KP
n:we'll	O?TQ
n:we're	HW3X
n:wed	R0g:
n:wedd	[:WG
n:wednesday	X<UL
n:weds	R>aC
n:weekend	@8Hj
n:well	P[@L
n:went	33Dt
n:were	G>@a
n:what	P?^F
n:which	P?cI
n:who	C.S]
n:will	AR;a
n:wind	:X?P
n:window	R<4a
n:windscreen	DkA6
n:winter	56?q
n:wiped	9]DM
n:wir	PI0W
n:wird	@K0a
n:withdrawal	a=HD
n:within	T72Y
n:without	b+UN
n:won't	4TAa
n:wordt	V4;[
n:work	.VKV
n:workshop	L>Hc
n:world	CGAc
n:worm	@;ZS
n:would	3,.z
n:writ	8_V3
n:write	9Bi:
n:wrote	@ILa
n:wurde	?<Ge
n:wurden	@FAe
n:x	CKMb
n:xx	I<Ha
n:y	OX9K
n:year	>N+a
n:year's	:V@Z
n:yearly	8DAg
n:yes	<;Ic
n:yet	>S>V
n:you	O6Dd
n:you'd	??;h
n:you'll	"_0u
n:you've	RWV=
n:yourself	gE<?
n:zahlbar	a.0P
n:zahlung	Y6:R
n:zahlungsziel	fAB:
n:zaterdag	AD=e
n:zeitraum	98Eu
n:zone	6R=a
n:zu	b@AB
n:zur	>7XZ
n:{x}	N^2P
n:£	k72B
n:ª	V@AQ
n:à	Q_I<
n:échéance	SP7O
n:été	57?r
n:überweisen	ACBc
n:überweisung	a6/Q
n:€	m"0F
p:!	37No
p:#	b@@U
p:$	y,,H
p:%	?I*k
p:;	L,SX
p:?	&LfR
p:a	;WMW
p:aa	@RDX
p:aan	Q_?@
p:ab	%IW]
p:abbiamo	];:N
p:abc	@dE?
p:abgerechnet	eC3?
p:abiodun	PcI:
p:ablauf	C>Bc
p:able	AJaD
p:abonnement	?UGQ
p:about	"NtG
p:above	MU;O
p:abroad	/a^Q
p:accept	O;&j
p:accident	C<Be
p:account	U4IY
p:achebe	F:S]
p:acknowledge	JBFa
p:acorn	_C?J
p:action	?P>b
p:activa	J>Oc
p:active	DaJC
p:add	K6Qa
p:added	Q@@W
p:additional	cFHB
p:addres	GW6U
p:adebayo	F=Kd
p:adeyemi	HCLa
p:adjust	:9_[
p:adjustment	AGKa
p:administrator	DD;i
p:admission	Y2(a
p:admit	?TIT
p:admitt	DDCb
p:adult	Gd9E
p:advance	[0'S
p:advice	:=Im
p:ae	@W>T
p:aeaf	kFN5
p:aed	_?DD
p:affect	>DX]
p:afterward	:_[>
p:afvalstoffenheff	CGJa
p:again	T?aF
p:against	E_6Q
p:age	557p
p:agency	YZ<?
p:agent	5f8Q
p:agm	b>Q>
p:ago	FgG9
p:agreement	8QaI
p:ahead	%CnO
p:ahoy	>T@a
p:aid	Bag/
p:air	>ZAP
p:al	XE4T
p:alarm	;R_9
p:all	C+Ug
p:alle	Z@BJ
p:allotment	a;aL
p:allow	]aI8
p:allowance	=^MJ
p:almost	/aEY
p:along	3X7]
p:already	-_0k
p:alter	@MHa
p:alto	DI?b
p:am	'QhN
p:amahle	BIFa
p:an	/a?^
p:angekommen	?[]=
p:angela	@QLU
p:angestellt	>EXQ
p:anke	4MYX
p:anniversary	@e@=
p:annual	bOI@
p:answer	R:KZ
p:antrag	=GEg
p:anx	H<Me
p:any	"1E~
p:anybody	?ERZ
p:anyone	9P7a
p:anyth	>V[F
p:app	aGIE
p:appeal	3C4q
p:appear	V;RW
p:appli	PK-^
p:applianc	T>@a
p:applicant	3JYX
p:application	L7]P
p:apply	;AMd
p:appointment	LA2f
p:appreciate	bMI?
p:approv	*;Pt
p:apr	@8Hl
p:april	b@BB
p:aprobó	hHA8
p:area	DQAa
p:around	7?cN
p:arrang	FeG?
p:arrear	m25<
p:arreglar	hHA8
p:arrival	HAEa
p:arrive	PZ+P
p:arrivée	BFEd
p:as	K/Qa
p:ascensor	gB>;
p:ash	CLKa
p:asks	CZ@X
p:assess	iEB9
p:assessment	k'DG
p:assessor's	CJNa
p:assignment	?e>>
p:assistance	<UVS
p:assur	;aIB
p:at	DQeD
p:attend	03aa
p:attestation	B;Eg
p:auction	=<7l
p:aucune	;<Ah
p:auf	V%HZ
p:aunt	Ta8C
p:aus	HcEB
p:authority	J>C^
p:auto	RA3Y
p:automatic	jBB7
p:automatically	^7EX
p:autopay	P;IZ
p:autumn	6L>h
p:aux	BCGe
p:avant	<,fG
p:ave	T>@Y
p:average	B?Me
p:avi	GBHd
p:avis	M:@Z
p:avoid	3GbT
p:avon	K;cG
p:award	"a7n
p:az	E]@H
p:b	<VVH
p:baby	:_aA
p:back	@"Vk
p:bad	AV9c
p:badge	Ie5F
p:baggage	fEG=
p:bags	BP=[
p:bal	a@BD
p:balanc	U<GZ
p:balance	HA6c
p:balcony	7>Cl
p:ballot	?DPY
p:band	S?@X
p:bank	M-Ob
p:bankverbindung	A?^G
p:barclay	<E?e
p:barn	JdG@
p:based	GCKa
p:basic	A9Kk
p:batch	G;=f
p:bay	J6;e
p:be	?MhG
p:beach	HDFe
p:bear	:?Ae
p:beaten	;_?L
p:beatrix	J=f<
p:become	=GBg
p:bee	=e8=
p:been	<mGH
p:before	iF<D
p:begin	c>IF
p:begun	;=Hh
p:behind	g=V?
p:bei	41[a
p:being	BbNJ
p:beitrag	l<B8
p:bell	PF2]
p:below	Y2MV
p:beneficiary	=6Hp
p:benefit	<8Fr
p:bent	:AW[
p:berechnen	l9a,
p:bereit	9@Ch
p:bergsig	BX4c
p:berth	O2@h
p:bescheid	C?Ai
p:bestätigen	8L8e
p:betalen	kA>:
p:betrag	=3^]
p:beträgt	j>;:
p:better	;X@]
p:between	D:Ta
p:bewoner	;?;m
p:bezahlt	H9@b
p:bic	@GHa
p:bid	bGDD
p:big	KX:S
p:bij	E7dG
p:bike	BJf7
p:bill	r"3K
p:bins	HHFa
p:bird	>?^L
p:birth	1QYQ
p:birthday	:R:^
p:bis	?JMa
p:biscuit	F8cT
p:bit	aB7O
p:bite	jGH7
p:bitte	Q0UR
p:black	BDaA
p:bleibt	Q=F[
p:block	P;L[
p:blood	-D^X
p:blue	Md<B
p:board	g)ND
p:boat	8^BP
p:body	=MMd
p:boerewor	?JFb
p:bonjour	(aXH
p:bonu	0=Nj
p:book	M3VZ
p:boot	?IKc
p:born	2?T^
p:borrow	g>?=
p:borrower	[=KL
p:bosh	@WHL
p:both	V>QO
p:bought	G|''
p:bowl	TUe1
p:boxe	=TOT
p:boxing	FBOc
p:braai	FALb
p:bramble	ObA;
p:branch	)VYP
p:brandt	<Z+U
p:bras	>?^I
p:breach	DHDb
p:break	la3/
p:breakfast	?<]U
p:bridge	_9BH
p:brigade	@DId
p:bring	?9cP
p:bristol	=aLL
p:broadband	>aLL
p:broken	YA>P
p:bronwen	;IFh
p:brother	a<9L
p:brought	Ka<J
p:brow	>aKI
p:bs	>[KL
p:budget	a@_;
p:build	<aHJ
p:builder	][I<
p:bundle	?^^4
p:bureau	FD;c
p:burial	iK>5
p:burn	CJ>g
p:bursary	8>>m
p:bus	Za29
p:but	tHI.
p:buy	7'G{
p:buyer	@=>g
p:by	S6QU
p:c	=RNV
p:ca	7OWW
p:cable	HABc
p:cactu	H=Df
p:cada	6IDf
p:cadeau	8[ES
p:cake	<REZ
p:callum	?BEe
p:came	LbFC
p:camille	GHJa
p:camp	a@CE
p:canada	>_AE
p:cancel	-LZW
p:cancell	*C0{
p:cap	KId>
p:capital	aH;I
p:captain's	O@BV
p:car	_:4X
p:card	Bu/C
p:care	@BZS
p:carer	:aa9
p:carol	L7Sa
p:caroline	C:Og
p:carpet	>B_U
p:carri	5T]G
p:carrowbeg	>LYN
p:carry	gAO9
p:carte	)nU7
p:case	+V0l
p:cashier	6<3~
p:category	JaGA
p:ce	<44p
p:cease	@BVW
p:cellar	9c:[
p:center	H?Id
p:centre	9EVW
p:century	=aa:
p:ceremony	JMDa
p:cert	Fb=?
p:certifi	aI@B
p:certificat	?QB[
p:certificate	"_I^
p:certify	@FDg
p:chairman	@TLU
p:challan	9KIh
p:chang	T1;a
p:change	FT5V
p:chapel	?DId
p:charg	XA;V
p:charge	x,D8
p:checkout	LCFc
p:cheque	p,L2
p:chez	@NaF
p:chf	aK=I
p:chief	GEJa
p:child	a@V?
p:child's	O>XN
p:children	:NVW
p:chip	CdI<
p:choose	74fP
p:chose	b5CC
p:chosen	XX?F
p:christma	]H@M
p:church	i@6>
p:chèque	9IHi
p:chère	GaFA
p:ciao	>[;M
p:circulation	F@He
p:citation	cG<C
p:city	<5Hs
p:civic	H?Ia
p:claim	"1ft
p:claimant	A:Pc
p:clas	-gVB
p:class	G^8L
p:clause	H]7T
p:clean	A.Re
p:cleaner	AJaK
p:clear	hB:C
p:clearance	^Q9J
p:clerk	ABdH
p:client	XN?L
p:clinic	2ARZ
p:clos	<DWZ
p:close	e5-F
p:closure	KBNa
p:cm	2>aU
p:co	DQ7^
p:coat	J9=i
p:coche	1[9Y
p:code	;"A~
p:cold	Z8_A
p:colin	EKIa
p:collect	HO?Y
p:collection	e>6B
p:college	=X:Y
p:collision	B9Lk
p:colour	=@ZU
p:com	]5AN
p:come	g5IG
p:commenc	;^XH
p:commencement	8PCV
p:comment	@DXR
p:commission	*I5u
p:common	W^F?
p:company	>QEa
p:compensation	2?Cp
p:complaint	<<If
p:complet	1T5f
p:complete	9WAO
p:compte	M@?a
p:con	Fa5R
p:concern	HHKa
p:concert	Z@RA
p:concession	Z<BN
p:condition	A:;m
p:conduct	GHGa
p:confidential	D=Fd
p:confirm	#_Ci
p:confirmation	<:6s
p:congratulation	8BSj
p:connection	]@HH
p:consent	HY?P
p:conservancy	cKE?
p:contact	7_?U
p:continuou	H<Gf
p:contoso	<KMg
p:contract	Ik-?
p:contrat	8g,J
p:contribution	ZV5H
p:contrôle	C=Af
p:convert	FEFb
p:cook	GGFb
p:coolabah	@FAh
p:copy	>W7Z
p:corn	^93R
p:corner	b>=M
p:corporation	E@Mf
p:cort	CDCd
p:cost	t3A8
p:costume	hF=9
p:cotisation	j:;;
p:cottage	U_>A
p:could	U2Ba
p:couldn't	aRF>
p:council	_>>M
p:count	Z:XI
p:counter	j@==
p:country	88Vd
p:county	E?VY
p:coupon	P+9s
p:coupée	:@^K
p:course	dHX4
p:court	cA8M
p:courtesy	@RGX
p:courthouse	CIc=
p:cover	Wn36
p:coverage	Np83
p:cr	+D4v
p:crane	BCBf
p:credit	GL"d
p:creek	@C^H
p:cres	AMOa
p:cros	;[CP
p:crown	c3CJ
p:cs	<?Cp
p:cuenta	=HGb
p:current	JV5S
p:currently	>^Y>
p:curti	G@Jb
p:custom	W=;W
p:customer	a=*S
p:cut	N=/h
p:cycle	aU@E
p:d	Q^*G
p:d'activité	3C[a
p:d'un	8Y>a
p:da	8U8_
p:damage	HE;a
p:danach	PY<O
p:dance	^AX?
p:daniel	RX:K
p:danke	JCGb
p:dann	e>8F
p:darnell	L@Ka
p:das	]0MQ
p:dass	F1>j
p:dat	=BBf
p:data	,T=i
p:date	mY38
p:dated	?D<i
p:datum	2+4w
p:daughter	D=?g
p:day	Q(X[
p:days	P_K>
p:dc	nEF3
p:de	=JXV
p:deadline	<AHi
p:deal	@HWY
p:dear	/FZa
p:debit	d3NC
p:debt	j5Q5
p:dec	EB>a
p:december	SM/T
p:declin	gS<8
p:decorrenza	EFIa
p:deduct	J=A[
p:default	?aEE
p:del	h"^6
p:delay	=@Bh
p:delight	6BMc
p:delinquent	7EBn
p:deliver	>KIb
p:delivery	H=;c
p:delorme	<9Hi
p:dem	Z>a;
p:demand	o=A3
p:demande	B6=k
p:dental	PL9X
p:denver	IC?c
p:dep	GBAi
p:department	<1Hp
p:departure	c?=B
p:deposit	b=7O
p:depot	S=IX
p:der	B:Na
p:dermot	=Fd@
p:derrama	cD=?
p:des	G2dM
p:description	@MNc
p:deshalb	O:]I
p:deshkar	Z<<R
p:designation	AALd
p:detail	6IaR
p:deux	ACGa
p:development	a@?J
p:deze	FC8i
p:dhr	EBHb
p:di	RNa@
p:did	Na=H
p:didn't	c?I?
p:diese	<<]S
p:diesel	IX:X
p:difference	[@EK
p:different	;Ej7
p:digital	YJ=S
p:dinner	0c;]
p:dir	L;]J
p:direct	T1TO
p:directly	<JBh
p:director	7>a[
p:disc	<aGG
p:discount	@^GM
p:distribution	;GNf
p:district	E<WV
p:dit	Z<RB
p:divid	HC9a
p:dividend	-;Vj
p:dj	aNL>
p:dlamini	=FKh
p:do	46jS
p:dob	7d3H
p:doc	ABJe
p:doctor	M5YU
p:document	GaRA
p:doe	H@?d
p:does	5OF^
p:doesn't	g:V3
p:dog	Da:N
p:doing	9RaC
p:dollar	BU;Z
p:domain	5W9P
p:don't	e@BG
p:door	30Js
p:dose	,3Sf
p:dossier	Z:WB
p:dot	U>>R
p:double	P?YO
p:dove	>_IG
p:down	[A,U
p:dozen	I9Mf
p:dr	B04s
p:draft	a3XK
p:drain	T=9V
p:drainage	a@=J
p:dram	CKIa
p:draw	A;4p
p:drawn	K9VR
p:dres	O;Ib
p:driv	SV@F
p:drive	2IgA
p:drop	]?=O
p:drove	U@JQ
p:dry	KQ:Z
p:du	R2?c
p:due	a3KM
p:dues	a4VC
p:during	[P;J
p:duty	q<48
p:dwayne	>_DD
p:décembre	Y>AO
p:día	1<Qh
p:días	]X@?
p:e	GM#c
p:early	W<7T
p:earn	0WWO
p:earning	;ALi
p:east	F9Ng
p:easter	9DMf
p:easy	I:ZM
p:eat	?X=Z
p:eb	FELa
p:ee	BFKa
p:eee	AEEc
p:een	L@>]
p:eens	DAaB
p:eerste	A@Aa
p:effect	6I?l
p:effective	;l-@
p:eggs	CE=d
p:ein	TC1W
p:eine	@PAa
p:eingegangen	D;Di
p:einkommensteuer	FDKb
p:either	C;8l
p:el	_B>L
p:election	<@f@
p:electoral	I@Hb
p:electric	,PEj
p:electricity	^D?I
p:eleven	=dTF
p:eligible	9JKg
p:else	;WKV
p:emergency	CJHa
p:emi	EDFb
p:emil	cL:D
p:employ	Q8SU
p:employee	1+E~
p:employer	05^a
p:employer's	EaGD
p:employment	)@Wf
p:empty	X?@U
p:en	R6HW
p:enclos	I'Wa
p:end	Jj;;
p:ende	<[X:
p:ended	@@T^
p:endet	3:El
p:ending	>aUG
p:endorsement	KcL=
p:ends	YbD;
p:endur	BBGe
p:energy	NZ?P
p:enfant	G?Le
p:engineer	V8UO
p:enjoy	W8Jb
p:enrolment	S@=X
p:entitlement	RZ9H
p:entro	V89]
p:entry	VH1S
p:entsprochen	DJKa
p:equipment	Eb]:
p:er	N<LX
p:erhalten	B=>e
p:erreur	c;8F
p:error	;>?h
p:erstattung	9FFg
p:es	E6Ie
p:esposito	BN?Y
p:essensgeld	dDI<
p:essential	aHMC
p:est	W.:X
p:estimada	+Z<W
p:estimado	.[@]
p:estimat	g;?>
p:estimate	V2:a
p:está	O>?U
p:et	:VOR
p:eur	f"CM
p:euro	a%2U
p:evaluation	DIFa
p:even	M=aF
p:evening	iDI7
p:event	3ECe
p:every	0E>t
p:everybody	<B]N
p:everyone	4YLZ
p:examin	WYV7
p:examination	p867
p:example	,Z4S
p:exception	?KBd
p:exces	<B>j
p:exchange	^:GI
p:excit	eEJ;
p:exemption	;^KI
p:exigible	Q=:_
p:exp	C>Gg
p:expect	?At*
p:expens	F>C_
p:expir	Na*I
p:expiration	@l@6
p:expire	9]YC
p:expiry	+u*6
p:extend	)p+C
p:extension	cB@C
p:extra	ZJ7O
p:eye	DI;i
p:eyes	7>T_
p:f	6O2g
p:facture	^=BN
p:fahrzeug	?Y=L
p:fail	^XR=
p:fairbairn	I=Nd
p:fall	Y>CO
p:famili	Z4WH
p:familie	Q^;E
p:family	OPh9
p:fancy	9:S_
p:far	dQ;;
p:fare	H;]L
p:farm	B_<K
p:fast	3_@U
p:favorable	<L>^
p:fd	=TKU
p:feb	jJ<7
p:february	G?ZS
p:fecha	FW4R
p:fed	FDMa
p:federal	<IHi
p:fee	rA/>
p:fees	n#6E
p:feet	CAcB
p:fell	]=HJ
p:fellside	=U@a
p:femi	@G<e
p:fence	Y[:A
p:ferreira	5OJ_
p:ferri	L>Ld
p:fetch	a?[>
p:fibre	EAHc
p:field	U?@V
p:fiesta	L>Lc
p:file	NS1U
p:filing	^=EX
p:fill	Y7.d
p:final	;M?i
p:finance	a@8D
p:finch	FT<R
p:find	ZP=O
p:findet	:;T[
p:fine	h;J@
p:fire	-^[?
p:firm	PJ@^
p:first	_/PO
p:fish	=W9Z
p:fitnes	<i>D
p:fitt	A-Gj
p:five	T_*@
p:fix	;bJE
p:fixed	Wn@-
p:fk	@GBa
p:flat	a],?
p:flexible	9:dE
p:flight	A+Ji
p:flood	:N4i
p:flown	W^B<
p:flue	Q?IX
p:fly	BDaC
p:food	7[_A
p:ford	@XHP
p:forgiven	BGKa
p:form	@*oA
p:fortnight	fQB7
p:foster	@U>Y
p:found	NY:Q
p:four	FQ/^
p:fr	@>aM
p:free	359|
p:freeze	C>;e
p:fresh	:>XU
p:fri	F>aG
p:friday	>3Gj
p:fridge	8T[M
p:friend	XF6T
p:frist	XF<N
p:from	9XHY
p:front	:FFh
p:frozen	[C?K
p:fuel	a;CP
p:full	MZ?O
p:fully	1AXb
p:fund	f8AE
p:funeral	gIC9
p:furniture	?CFf
p:further	84Wh
p:fällig	@EAf
p:für	OR<R
p:g	OU:P
p:g'day	<GaR
p:gafa	CBGd
p:galette	>B=i
p:garage	WK>S
p:garden	9FZa
p:gas	9YUK
p:gate	T4a@
p:gavin	=AGh
p:geachte	_D?F
p:geb	GFFc
p:geboren	@?Df
p:geehrte	EX=Q
p:geehrter	9W>S
p:geld	FC?c
p:gemeente	BE@g
p:gender	@GBh
p:general	2Q>f
p:gentile	/?Va
p:gentle	[ZB=
p:gesamt	aCAE
p:get	%L-s
p:gethin	<TMX
p:gets	c5GE
p:gett	5]UH
p:gift	&i*O
p:giro	aF]8
p:giving	<>W]
p:glas	<LHd
p:glass	I=RX
p:glycin	G>Ie
p:gmbh	<=Bg
p:go	V@RM
p:goes	K6L^
p:going	Aa)Z
p:gold	?4Cl
p:golden	ACDd
p:gone	G91h
p:good	GdBG
p:got	;EX[
p:govern	:ILh
p:gr	>YDW
p:grade	RXV@
p:graduation	HKaA
p:grant	AP9a
p:grati	7AR_
p:green	>^FF
p:ground	[;SH
p:group	aC@M
p:grove	QB=^
p:grower	ALHa
p:grupo	:C:i
p:gst	[<1Y
p:guarante	?LKa
p:guarantee	@aZA
p:guest	<;ZZ
p:gunsten	H<C^
p:guten	:P?Z
p:guthaben	%5Us
p:gutter	O>@Z
p:gwen	;IEa
p:gültig	2k9=
p:gültigkeit	A@XS
p:h	W2^F
p:ha	G=2c
p:haben	Ic,K
p:had	aa=6
p:haggi	?BP_
p:hale	^?CJ
p:half	j34L
p:hall	NLh:
p:hallo	LgB<
p:halv	pGF1
p:hang	XT>J
p:hannah	D:Ci
p:happen	a<NF
p:happy	aXK=
p:harbour	=UPV
p:hard	?>;i
p:hart	>FOf
p:has	RX3R
p:hasn't	Qg98
p:hasta	A95l
p:have	2OeP
p:haven't	AlR4
p:having	;aAT
p:he'll	:F]P
p:head	pQ6/
p:health	L]Y<
p:hear	3CTa
p:heard	KdW6
p:heat	8^6_
p:hebben	X9E[
p:hebden	KUa=
p:hebt	>=@f
p:hedge	HU=Y
p:heeft	[86O
p:held	a/MN
p:hello	3mh/
p:help	+ZEc
p:her	aR=H
p:here's	QZX>
p:hereby	VEe:
p:herr	2h8B
p:het	gPT.
p:hi	BSc?
p:hiermit	5U>T
p:high	e8?E
p:hill	GEIb
p:him	R92a
p:his	a7<O
p:history	BAHg
p:hiya	Ga;L
p:hoa	gAT9
p:hobart	V;?c
p:hola	*a9M
p:hold	[7OS
p:holder	6b1I
p:holiday	V*YW
p:holli	CHaD
p:home	I>bL
p:honda	F7Mk
p:hook	LB=a
p:hospital	eF.G
p:host	9XHS
p:hotel	988o
p:hous	U0A[
p:house	XE6R
p:household	G4VX
p:how	FbFH
p:hr	6=>n
p:hull	HECa
p:husband's	@FJc
p:hut	<;]P
p:huur	[:SF
p:huurcontract	=XBS
p:huésp	@HNb
p:hx	CbHC
p:hyde	M@Ka
p:i	EaCL
p:i'd	a>6L
p:i'll	[W4H
p:i'm	aFP@
p:i've	]aR3
p:iban	?AEd
p:ice	_B<N
p:ich	Z^2>
p:id	1[XI
p:if	T)JZ
p:ignore	>GAg
p:ihn	U?@V
p:ihnen	'^JY
p:ihr	=]DU
p:ihre	.dBX
p:ihrem	4YMU
p:ihren	@Y:Y
p:ihrer	9X<Q
p:ik	a>>C
p:il	GaFG
p:im	Rb<D
p:immer	EKCa
p:important	?@Kg
p:importe	L;^J
p:impos	ZDZ;
p:inc	C8Bl
p:inch	@>Mf
p:incident	E=Hb
p:incl	d=JI
p:includ	]O7I
p:income	45Qh
p:increase	>B_M
p:inform	cYC6
p:information	/J3i
p:inspect	6aIJ
p:inspection	7LM^
p:install	4[>X
p:installment	HP;Z
p:instalment	wR.+
p:instead	/aVP
p:instruct	H=Id
p:instruction	OI@X
p:instrument	@BLg
p:insur	=Z>Q
p:insurance	@k-B
p:insurer	_IY=
p:int	3?Gn
p:interest	LA@_
p:interim	8@Fi
p:international	KaL@
p:internet	>YLR
p:interview	_GT<
p:interviewer	BEb@
p:into	UKc:
p:inv	P>?W
p:investment	B7Gh
p:invit	;^YC
p:invitation	=U;a
p:invoice	e")O
p:ip	BKMb
p:iqbal	I?Kf
p:iron	ZC=L
p:ironbark	>NCa
p:island	@=Kk
p:issu	]dC7
p:issue	Qi.<
p:it'll	=ZFM
p:it's	HUk7
p:item	D<^O
p:its	>7=q
p:itself	:;Pf
p:j	0?4t
p:jab	>:>g
p:jahr	cJA>
p:jahre	;XEU
p:jahresbeitrag	aA>F
p:jame	@WHL
p:jan	pGD1
p:januar	cHF=
p:january	e24I
p:january's	@XHR
p:janvier	OE>W
p:je	8LMa
p:jean	AJJa
p:jess	9LNi
p:job	1D<p
p:john	5=Eq
p:join	)=_Y
p:jona	^B@R
p:jonna	Q@G[
p:joseph	<AAf
p:journey	C:Hi
p:judgment	Y@BN
p:julie	I=Me
p:jullie	96]T
p:july	;:ab
p:june	R;;^
p:junior	b2b;
p:junta	dD9?
p:juror	B@^K
p:jury	70_a
p:jusqu'au	Ke1=
p:k	GX.S
p:ka	C7Il
p:karte	@VBZ
p:katz	GBHd
p:keeper	ZDa>
p:kein	XaE;
p:keine	;@Ig
p:kennel	:O?b
p:kenneth	HEFc
p:kennzeichen	GbH@
p:kenteken	G@Bb
p:kestrel	FDIb
p:kettle	FIAb
p:kg	PW@M
p:kia	>BZW
p:kids	@8aY
p:kind	JX9Q
p:kindly	Q8MV
p:kit	9ZUP
p:kitchen	LE2b
p:kl	7a9J
p:klaar	0DXa
p:klantnummer	a?KF
p:km	aDZ9
p:know	;YRP
p:kommt	=T7V
p:konto	M9TS
p:kowalchuk	VV?I
p:krijgt	)8Uh
p:ksh	n#"J
p:kw	>@Am
p:kwabena	DCGd
p:kyc	>@aO
p:kyle	HGIa
p:küche	ZZD;
p:kündigung	1S1[
p:l	-HOe
p:l'année	D?<f
p:l'eau	?EVR
p:la	e3V@
p:label	Ga:C
p:labour	6]Ka
p:ladi	aE9C
p:lady	8LIj
p:lakeshore	@NOa
p:lal	@G[L
p:lamb	CBHc
p:lamp	A<^N
p:land	]>UB
p:landline	Y?@U
p:lane	H?[Q
p:lantern	=A7o
p:laptop	DB:d
p:large	7=^T
p:las	,2dL
p:lastschrift	HFBb
p:late	S-TS
p:later	.,Si
p:latest	19Rn
p:law	;QD[
p:lawn	@<>h
p:le	QGa?
p:league	AJJb
p:leak	SUU?
p:leanne	GFGa
p:learn	>EAh
p:lease	"f,T
p:least	?aIL
p:leav	<XKV
p:leclerc	Tb=;
p:lee	BHHc
p:leed	9Ah?
p:left	BxD2
p:legal	?@@g
p:leider	VQY8
p:lender	P:=_
p:lens	BcHA
p:leo	aH_6
p:les	]/WH
p:lesen	DDEa
p:less	O15k
p:lesson	k'6A
p:let	kN.=
p:lets	<fC@
p:lett	9WBU
p:letter	Z3PQ
p:letting	F5Jk
p:lettre	B;;f
p:levy	f1-E
p:lhr	EBd>
p:liable	m?B3
p:library	LJe<
p:licence	=d>D
p:lidl	CBEe
p:liebe	X'_D
p:lieber	5UBa
p:liegt	>U?Y
p:life	;bJJ
p:lifetime	IdE<
p:light	9V;Z
p:lighthouse	@GXV
p:like	SIf<
p:lime	EBAb
p:limit	[^9E
p:lindqvist	BK5b
p:line	=,Im
p:ling	@DGb
p:link	^DU?
p:lion	>?YP
p:lis	EAc@
p:lisbon	D=Ff
p:list	&2kc
p:listen	JDCb
p:litre	>>Fh
p:little	T+,a
p:ln	BHId
p:loan	N;^L
p:local	8;>o
p:location	?c>D
p:lock	[JX?
p:lockridge	?ZEN
p:lodg	?Jc@
p:lodge	BIHc
p:log	?F=e
p:logement	Z=CO
p:long	JZ8P
p:longer	OY[;
p:look	AePE
p:los	9B_Q
p:lose	S@>_
p:lost	X9DS
p:lot	a5,T
p:lots	cH^5
p:love	DaNC
p:lovely	6R_M
p:lover	:EHg
p:low	NR>Q
p:lower	L6TT
p:loyer	J<A]
p:ltd	D2<q
p:luc	@]HH
p:luck	BL=e
p:lucky	<@@g
p:lump	;EGh
p:lund	BL6]
p:läuft	=g@=
p:m	?RUQ
p:ma	W=GU
p:macht	TD=W
p:madam	[MI@
p:madame	RT+Q
p:mahnung	X?CQ
p:main	R6WS
p:maintenance	q*3=
p:make	@J=d
p:making	Q6ZS
p:male	?9?p
p:malik	FfC<
p:man	JO9^
p:management	BEDe
p:manager	M<Kf
p:mandat	6d@C
p:mani	K>Jb
p:manoel	CDCd
p:many	4:fM
p:maps	QU^=
p:mar	a??F
p:march	j@C:
p:marco	;;;k
p:mardi	TA:X
p:margaret	B]9V
p:marine	@XJX
p:marisol	Bi=@
p:marital	C;;f
p:mark	;XAZ
p:market	C@W^
p:marlow	?P]E
p:marriage	MA@^
p:mary	<G=h
p:masern	HEHa
p:mastercard	]8DZ
p:mat	5@]d
p:match	X?6a
p:mateo	[2=W
p:material	6AEo
p:maternity	2PU_
p:math	>GCg
p:matrícula	EGFa
p:matter	X9YG
p:matur	0XcF
p:maturity	3[JR
p:maximum	BL>b
p:may	@KRV
p:md	FBIc
p:mdm	QT9T
p:me	^<GL
p:measure	DAbD
p:medical	;XBU
p:meet	A'y1
p:mehr	A]=U
p:mei	BCbC
p:member	J?cN
p:membership	Wg77
p:menb	8<e>
p:mend	CFg:
p:mendez	CDCd
p:meneer	CO?V
p:menon	N7Ni
p:merci	:9YU
p:mes	X?>O
p:mess	@GIb
p:message	A;Ik
p:met	/;^Z
p:meter	a.BV
p:method	S2ZL
p:mevrouw	WN=M
p:mick	CDEa
p:microsoft	MANa
p:mid	?D^F
p:midnight	G0aL
p:miete	;>cB
p:mieter	AGIc
p:mile	B_W>
p:mileage	?BHd
p:mill	X>aB
p:millbrook	=DEi
p:million	9IIg
p:milner	AF@f
p:min	hEF<
p:minimum	VK6N
p:minut	(@7y
p:minute	DJ>g
p:mir	NG?[
p:mise	HBMa
p:miss	K/Ie
p:mistake	]@ME
p:mit	*IVa
p:mme	7aTH
p:mo	?ZCN
p:mobile	ga;4
p:mode	^C?H
p:mois	;AWU
p:mokoena	aJCF
p:mon	43Y[
p:monat	]K?E
p:monate	M_@E
p:monatlich	>HLb
p:monday	@P2j
p:money	[>@P
p:monsieur	B_/P
p:montant	R?ES
p:month	VJ/W
p:month's	W<=Y
p:moor	[]><
p:more	ab<:
p:morn	+T]K
p:mortgage	8ROX
p:moss	:9Gn
p:most	T<PQ
p:mother	ECDe
p:mother's	HBIe
p:motor	;a9V
p:move	IG=i
p:moving	'b@_
p:mr	'SW[
p:mrn	C=Dj
p:ms	-CWd
p:mt	GaGB
p:much	c9<I
p:mulhearne	Nc7B
p:mum	?Uf8
p:mumbai	G9Ck
p:mump	HEHa
p:museum	>_LC
p:music	<]ZB
p:muss	BFGc
p:must	a^N6
p:mutuelle	Z26a
p:my	X>LR
p:möglich	9A>g
p:n'a	_@@I
p:n'est	<cAG
p:naar	QWW:
p:nach	a48H
p:nachzahlung	H?Ba
p:nadia	FJEa
p:nair	JIaA
p:name	3QBc
p:nashik	aGFB
p:national	:Z?R
p:nd	Q98V
p:ne	IR;W
p:nearly	Ou42
p:nee	;FJf
p:need	/McY
p:neft	=H^L
p:neighbour	H4TX
p:neo	>VJW
p:net	Z%+U
p:netto	1>Bp
p:network	<R@U
p:neue	=BRa
p:neuer	ADJa
p:neuter	IQ?Z
p:never	e]3/
p:new	F"Kn
p:news	.Y^F
p:nexgen	8h.?
p:next	U<aK
p:nf	4;8l
p:ngozi	?WMS
p:ni	:?=g
p:nicht	a:f0
p:niet	[(^F
p:nieuwe	6BHj
p:nil	M@1b
p:nimbusbox	=_IF
p:nine	KaU=
p:ninety	Z@JI
p:no	.^PV
p:nobody	^V@;
p:noch	]YJ8
p:nog	b^-9
p:non	U57W
p:none	R7E[
p:noon	59Ji
p:noreen	Si>6
p:normal	DB<f
p:normally	?HGf
p:northern	;>a[
p:not	C[:Z
p:notary	48Sn
p:note	WLZ@
p:noth	2I<j
p:notic	PF3a
p:notice	F2Qc
p:notre	Yb0=
p:nous	9CcO
p:november	jC=<
p:novembre	b:AE
p:now	fPP6
p:nowak	J@^N
p:nr	-a6V
p:nudge	RR]9
p:number	Z^5C
p:numéro	;kB5
p:nur	71Il
p:nursery	aM@F
p:nächste	B@RX
p:o	NC8a
p:ob	=@Gg
p:ochoa	A[@J
p:october	f=>C
p:oe	JHEa
p:off	B(6~
p:offen	k77;
p:offence	L6Sa
p:offer	1MDl
p:offerte	:Z9T
p:official	?TI[
p:oh	@IEe
p:ohne	>TFY
p:oi	<TMX
p:oil	HKEa
p:okafor	@CCd
p:okonjo	9iH:
p:okoro	LaJC
p:old	:I[X
p:oluwaseun	:aCI
p:once	WA.Y
p:online	[0a@
p:only	>>/o
p:ons	<F_K
p:oops	i>C:
p:op	8OBc
p:open	I"Z[
p:operation	aONA
p:optician	;KbA
p:option	KM?]
p:optional	E=Ec
p:opzegg	?2=m
p:or	90a^
p:ora	>BZW
p:order	Z"=a
p:original	>UTU
p:ort	<7Ar
p:ortega	?QM]
p:other	V1.a
p:otherwise	=99o
p:ours	;Y[N
p:outage	EGFe
p:outside	W_7>
p:outstand	a%VH
p:outward	Mc7C
p:overdraft	TZ<H
p:overdue	h24E
p:overnight	aHHB
p:overpaid	I?A^
p:overstay	@>Ie
p:owe	bI:H
p:owed	;><k
p:owes	gFB:
p:owing	].6Z
p:own	=IAj
p:owner	^M@E
p:ownership	?BIb
p:oyelaran	D?Eh
p:p	;XOQ
p:pa	3u?.
p:paciente	M:Ga
p:pack	Sb.G
p:package	5^B[
p:paga	[78Q
p:page	^"=X
p:pago	j??8
p:paid	UC-]
p:paiement	bDAB
p:panel	6fBA
p:papadaki	AHDd
p:paper	c,SA
p:par	RX%M
p:para	^62N
p:parade	<aHJ
p:paranca	aNL>
p:parcel	L>NW
p:parent	K%l@
p:parfitt	I=Me
p:park	7eMI
p:part	iJa+
p:parte	UD>T
p:parti	<GHc
p:participat	BBGe
p:partir	5A8p
p:pas	XI2P
p:pass	6lFB
p:passenger	AEaF
p:passport	<ZFR
p:passé	CB=d
p:patience	@MLa
p:patient	B1Sd
p:patron	<<5m
p:paul	BAJd
p:pavilion	JIe<
p:pax	DFEe
p:pay	X"OY
p:payable	@%a^
p:payer	]8VB
p:paying	VOX>
p:payment	yF=/
p:paynow	89[[
p:payout	4CDk
p:payslip	7KNi
p:pedi	K>Jb
p:penalty	X.UK
p:pennine	7?Ek
p:pension	E'6s
p:pensione	CDHa
p:people	^?[@
p:perform	5=^Y
p:period	?YNQ
p:permanent	M=Oc
p:permission	BdK>
p:permit	JlF6
p:person	E//n
p:pesa	?F<h
p:pest	LaM?
p:pet	T@8c
p:peter	>?:n
p:peugeot	FELa
p:phone	V>XF
p:photo	1FcE
p:photograph	<@[W
p:piano	eE=E
p:pick	D2aV
p:pink	bKF@
p:pizzeria	E>Cb
p:plac	FB>c
p:plan	LcZ6
p:plann	RD>c
p:plate	KmO1
p:platinum	E@Ka
p:play	4W<c
p:plaza	J<bA
p:pleas	;AEi
p:please	G"iO
p:pleasure	>49s
p:pledg	a=?J
p:plot	cOR8
p:pls	fFB=
p:plumber	PB=[
p:plus	A(Kg
p:pm	%HkM
p:pnr	HDLa
p:po	cSE;
p:pocket	gX65
p:point	Fa;O
p:policy	=lG>
p:policyholder	;KF^
p:poll	:EYP
p:pool	?72q
p:poor	@MJa
p:por	a10Q
p:port	BCKe
p:portal	]@WA
p:portion	V>5X
p:pos	?C8s
p:position	@PBc
p:possession	>ZaA
p:post	ARaG
p:postpon	I@Ic
p:pottery	>Q[H
p:pound	n6L/
p:pounder	@?Cf
p:pour	c(C]
p:pp	<EDi
p:practice	DCGe
p:practis	HcV:
p:prairie	>YBQ
p:pre	>84r
p:premier	?C?f
p:premis	@g@<
p:premium	iY%5
p:prepaid	3h9F
p:prepar	SaD>
p:pres	WC=S
p:prescription	4aLV
p:present	/EJc
p:presentation	GNAb
p:president	@CHf
p:pressure	=A[S
p:previou	2BJt
p:price	8="u
p:primary	@CNc
p:prime	A>Va
p:principal	7]YF
p:print	K8TY
p:prior	YH>R
p:private	]S;I
p:priya	@NEa
p:prize	L<=[
p:pro	WaF@
p:process	1]EW
p:produc	:FKj
p:product	<^8R
p:program	;7;m
p:programme	DAHf
p:proof	<D[L
p:property	^Y9?
p:propos	E?YT
p:proprietor	;eJF
p:protea	bXL:
p:protect	<aIF
p:protection	JL;X
p:provid	Y>IS
p:provider	<_DF
p:provision	dJK;
p:pruitt	W@BM
p:prämie	:UH]
p:prélèvement	cDB@
p:préstamo	a7e4
p:pt	?HKd
p:pta	^ET=
p:pty	G?Hc
p:public	72Ye
p:pugh	?NKd
p:pump	5W[I
p:pune	?]KQ
p:purchas	<b9R
p:purchase	R5E]
p:purpose	B1Gp
p:pvt	F;Hf
p:póliza	I[7O
p:qn	FELa
p:qty	GKCb
p:qualify	=XLW
p:quarter	h42C
p:quarterly	La=D
p:que	Jj(?
p:question	27Ta
p:questionnaire	D<bG
p:quick	Ya<;
p:quintero	F9Mg
p:quiz	8@<h
p:quot	>KId
p:quote	F??a
p:qx	VW>K
p:r	o*8G
p:ra	@B>h
p:rabi	5>iC
p:rack	LD:_
p:rahul	FHKb
p:rais	fG??
p:random	>GTS
p:rappel	_=U:
p:rate	Og1A
p:ratenkauf	<C>e
p:rather	_:c3
p:rawcliffe	U[:E
p:ray	9KWa
p:raymond	Iaa=
p:rd	bF=K
p:reach	SV;M
p:read	H6Je
p:reader	5B9l
p:ready	_/h,
p:reason	6.Qe
p:rec'd	h>@?
p:recall	27dV
p:receipt	A'Gt
p:receiv	L39i
p:receive	=RNV
p:rechnung	F,7l
p:rechnungsbetrag	eDH<
p:rechnungsnummer	ADLc
p:recibo	[@<H
p:recipient	?a=D
p:reckon	?>Hg
p:reconduit	;[8R
p:record	?QNW
p:red	@]>Q
p:reds	BAFd
p:redundancy	MCKa
p:ref	2KBf
p:refer	aHK@
p:reference	WK=M
p:refill	DcL<
p:refund	0.Ns
p:refundable	f=?H
p:refuse	]GX?
p:reg	9^?N
p:regal	BBEf
p:registration	]f16
p:registry	RG=a
p:regret	RD;W
p:regular	eEG<
p:rehearsal	69Gl
p:reimbursement	KfK<
p:releas	:A@h
p:release	>=;g
p:relief	9GMi
p:remainder	>Za>
p:remboursement	6FCj
p:remedio	A9=j
p:remember	;RaV
p:remind	dHD>
p:reminder	oQ05
p:remov	9:Bm
p:removal	?BJg
p:renew	Za*I
p:renewal	bQ3E
p:renshaw	HGIa
p:rent	}@9-
p:rente	FC@_
p:reopen	@LaC
p:repa	lCF4
p:repair	X6aQ
p:repay	f::C
p:repayment	p:74
p:replacement	M<7]
p:reply	6<.u
p:report	42eT
p:representativ	CHDb
p:republic	>?Am
p:request	M"Wb
p:requir	ACBd
p:reserv	i1_-
p:resident	/Z6Y
p:residential	EC@g
p:resignation	B3El
p:resolv	aH@D
p:resort	D@Ia
p:respondent	9GCi
p:rest	K:YM
p:restart	b=9H
p:reste	hf0)
p:retain	Cb:B
p:retir	=P]H
p:return	^@MF
p:revenue	[?BN
p:reward	E?La
p:reçu	S3<a
p:ridzuan	DGGb
p:ring	M:XR
p:rise	WE_=
p:river	84:n
p:riverside	IN?[
p:rm	K==_
p:roam	U^?@
p:roll	<O3b
p:roof	W?@X
p:room	QWa4
p:root	CGJa
p:rosalind	FbCC
p:rose	<FJe
p:rota	<EX^
p:rotten	ALHb
p:rout	DBJb
p:row	7UVQ
p:roy	GDJd
p:rs	gD*F
p:rsa	@ZEJ
p:rue	B9R_
p:rule	mU8/
p:rush	E<=h
p:règlement	>?>g
p:réception	ABGa
p:réglé	?<4n
p:régulariser	GE;d
p:résidence	]WK?
p:röteln	HEHa
p:s	3UDd
p:s'élève	hLL8
p:sa	EAId
p:sacco	7KEj
p:safe	9=>i
p:safety	4_QD
p:said	cZ&<
p:salary	32Av
p:saldo	G:Bb
p:sale	Q)Q[
p:salina	F=Gd
p:salty	C:Og
p:same	6KY_
p:sample	FN>X
p:san	WR^9
p:sander	U=FV
p:sans	A@WQ
p:sanz	@@Fh
p:saoirse	M?;b
p:sat	P3KX
p:satisfactory	@=5n
p:saturday	@2Ya
p:sauf	c31O
p:save	S46_
p:saved	QL@V
p:saving	,@Ar
p:say	4aUH
p:says	S-H[
p:sc	WP5Q
p:scan	a=a7
p:schedul	=6Xb
p:schedule	dK:B
p:scheme	c<1G
p:schlussrechnung	R?EU
p:scholarship	3LcI
p:schon	@FXS
p:school	L0Bc
p:schule	Aa:M
p:science	a>7S
p:scout	]?[?
p:scrap	;NNd
p:screen	AJ?b
p:sdge	aD@E
p:se	8KJb
p:sea	@EZO
p:season	Nf%F
p:seat	HcIE
p:second	W>c<
p:secondaire	]WK?
p:section	U+3a
p:secure	F@Ga
p:security	@G@d
p:see	H;Ee
p:seen	1LX]
p:sehr	:a7N
p:seit	RP8S
p:selangor	;EBj
p:selbstbeteiligung	<E@k
p:select	@==i
p:self	b<?F
p:sell	7D5k
p:seller	CJaA
p:semester	]Z;A
p:semesterbeitrag	S?FQ
p:send	RL;U
p:senior	RO@Q
p:sent	a,QI
p:separate	BHHb
p:september	;I?f
p:sera	*A]S
p:serial	;_>H
p:serv	X2BX
p:serve	CIe?
p:server	8JLf
p:service	-PNa
p:session	cF1J
p:set	W%YM
p:settl	EW1c
p:settle	N9GY
p:seven	5YHT
p:sewer	j>I7
p:sex	;T;V
p:señora	AbJ@
p:shall	BdGA
p:shar	N6NY
p:share	N.KY
p:sharma	GHLa
p:she	:9YY
p:shed	?VNU
p:sheet	3C3q
p:shift	:8Bp
p:ship	W>HP
p:shop	MW,S
p:short	V0PU
p:shot	J^<Q
p:should	AKk=
p:show	M'Ep
p:shown	C8Ae
p:showroom	AcCD
p:shri	:=Il
p:shut	.B]a
p:si	]b73
p:sich	S<b?
p:side	9PMa
p:sie	<CBi
p:sig	BD@e
p:sign	F8gH
p:signature	d/DM
p:signor	9E]M
p:silver	68[^
p:sim	5_:X
p:simply	EJFb
p:since	XiA4
p:sind	X3HR
p:singapore	b<Z=
p:sink	]7:O
p:siobhan	==Mj
p:sister	>89o
p:sit	EIGd
p:site	=i/F
p:sitt	Y_:;
p:situé	EDJa
p:six	RVZ=
p:sk	=e7?
p:skiing	CC@g
p:slat	GN?Z
p:sleep	5XAU
p:slip	RS:S
p:slipp	OS;U
p:slx	KbL=
p:smallest	gJ<?
p:smith	;AIj
p:smoke	;_N8
p:smt	=7Dj
p:so	E@UX
p:society	]IY<
p:sock	8Fg?
p:sofa	=>Ua
p:software	A=Jh
p:softwork	G?Kc
p:soit	Q?UL
p:sold	.H][
p:solicit	@Hb?
p:someone	=Ch9
p:someth	1<dT
p:somme	Q8SQ
p:son	STe7
p:sons	47Yf
p:soon	L]=M
p:sorry	](2b
p:sort	L9=d
p:soup	?JP_
p:source	HAMa
p:souscrit	C<Ed
p:spa	<^DO
p:special	?2Xj
p:spectacular	KUa=
p:speed	;BYa
p:spend	//__
p:spent	=dP;
p:split	a@AE
p:sport	VWY;
p:spread	t:X*
p:spring	X@PN
p:spätesten	:CY]
p:squad	kGB6
p:square	F?W[
p:sr	85Co
p:sra	:LD]
p:st	IABc
p:stadtwerke	B=Ee
p:stage	Y>@N
p:stair	7aX;
p:stall	eBG<
p:stamp	LK5a
p:standard	0W6_
p:start	HM=X
p:state	H7Eh
p:statement	a"6j
p:station	.K]Q
p:stationnement	YV_6
p:statt	M9US
p:statu	=T*a
p:stay	XVa4
p:steht	;ZGV
p:step	V>a>
p:still	oRP(
p:stoke	DJKa
p:stop	B5]W
p:stopp	W?0]
p:storage	c]75
p:store	LT>R
p:storytime	CEaB
p:straight	;E?f
p:strand	DaGB
p:strata	aJ@C
p:street	H[<S
p:student	i?IF
p:studio	]:CS
p:sub	UaF=
p:subject	TK.c
p:submitt	T=VK
p:subs	S]<E
p:subscription	na'1
p:succeed	?YLU
p:successful	DACa
p:such	A<Ah
p:suit	?>Wa
p:suite	lEB7
p:summary	7?Fn
p:summe	[>EN
p:summer	]aU4
p:summon	YB^?
p:sun	:8_a
p:sunday	J4SZ
p:super	;DKi
p:supper	HI@_
p:supply	SB?Y
p:support	Z[<@
p:sur	DI>a
p:surcharge	cAK@
p:sure	E<ZS
p:surf	?:Hh
p:surgery	X6,]
p:survey	:3Mg
p:surveyor	UF@T
p:susan	CJLa
p:suspend	T=ZG
p:svwz	45@t
p:swap	>EUa
p:swim	DR>Z
p:swimmer	^XO:
p:swing	@F_E
p:switch	1BRh
p:sydney	>=Ya
p:system	DH;d
p:szymanski	IBLa
p:t	<SKX
p:tab	_88N
p:table	b,@N
p:tacitement	;h>:
p:tag	1^.^
p:tage	@BGe
p:take	M4WV
p:taken	@dLI
p:taking	=a?G
p:talk	:1Wj
p:tamil	CEaB
p:tan	7/?q
p:tandartspraktijk	FAJb
p:tank	KZW;
p:tanvi	c=9D
p:tap	:1@k
p:tard	7B8l
p:tare	9R?X
p:tariff	N67e
p:tarjeta	<;Ua
p:tax	a7<Q
p:taxed	8HFk
p:taxpayer	=BKj
p:tb	?RFW
p:tds	6GDj
p:te	d8;J
p:tea	?<<i
p:teacher	;AaP
p:team	NP8U
p:tel	Y@EP
p:television	@EId
p:temporary	FeH;
p:ten	]c?6
p:tenancy	Ga>J
p:tenant	6WSW
p:term	^Z7@
p:termination	=XFQ
p:terrace	FV<W
p:terug	->:r
p:test	4[YG
p:th	bFc-
p:than	LF<a
p:thandeka	YcI9
p:thandi	ABIg
p:thank	>5Mi
p:that's	NI"h
p:their	>_]<
p:then	3GAn
p:there	;4Om
p:there's	SS_:
p:thereafter	?DIa
p:therefore	MVS?
p:therm	EIIb
p:thesi	T?XG
p:thing	9FV]
p:think	77Ri
p:thirty	>BNf
p:thornbury	DC<e
p:three	Xl";
p:through	*^ZL
p:throw	GBBa
p:thru	<L>a
p:thu	77k:
p:thur	<8[f
p:tick	a>DM
p:ticket	9_=Y
p:tidwell	dW@7
p:tiene	P9<^
p:tijd	7^=L
p:till	j)ER
p:time	O^T=
p:tin	QN4X
p:titl	BBGe
p:title	6..z
p:titre	>YXE
p:titulaire	IaGA
p:titular	<a?O
p:to	<A[^
p:today	Z5TS
p:todmire	=EHe
p:together	L64h
p:toll	aK?H
p:tomato	FFEa
p:ton	D>@a
p:too	L3[O
p:took	4a=W
p:tot	VF=T
p:total	f"AJ
p:tour	T<aA
p:tout	A=?h
p:toward	F=8b
p:towing	E@Eb
p:town	:9Bo
p:trade	;VF[
p:traffic	EJ=h
p:traiga	6BSa
p:train	5DQ]
p:transaction	206v
p:transfer	7,Is
p:transport	^MH?
p:travaux	[D?K
p:travel	)mQ;
p:treasurer	HW0Y
p:treat	B-5k
p:treatment	CFHe
p:trial	daX2
p:tried	kQ=2
p:trim	kIJ6
p:trimestre	j>?9
p:trip	YS5I
p:troi	W=@T
p:truck	Aj1;
p:trust	YXc/
p:truste	3CLn
p:try	1T/j
p:tu	GC3c
p:tucson	LBJb
p:tue	8<UY
p:tuesday	U=[C
p:tuition	>Q:b
p:turn	=M+d
p:tv	?7aK
p:tva	dIG=
p:twelve	5TFZ
p:twice	+HBt
p:twin	G@QX
p:two	I_;O
p:type	#cWC
p:tyre	Z7;U
p:tyrecredit	lBM4
p:uhr	J,XT
p:um	X2RK
p:un	%UM^
p:una	ZB=M
p:unable	ZeI5
p:uncle	8H=_
p:und	J+=h
p:under	9JLd
p:understand	B8Bi
p:une	Q;>]
p:union	Y[>B
p:unit	g,1O
p:university	@^]A
p:unles	50Tj
p:unpaid	d/(L
p:uns	J=ZR
p:unser	5:Eh
p:unserer	@=@f
p:unter	:BNe
p:unus	:hI9
p:updat	29eV
p:update	93ZZ
p:upkeep	aE?H
p:ups	Fa^8
p:upstair	[C>W
p:upto	@KMb
p:ur	W?a>
p:urn	GFCa
p:us	JO#c
p:usd	g?<=
p:use	?&Gu
p:using	I[?Y
p:usual	S6SW
p:uw	B:Gf
p:v	>JJa
p:vacat	G<Ld
p:vacate	B>]N
p:vaccination	=Ik8
p:vaccine	4:8u
p:val	BFCf
p:vale	?GCe
p:valid	<VYH
p:valu	7B>o
p:van	>8V^
p:vanaf	1CXZ
p:vat	r"WC
p:vehicl	CdD>
p:vehicle	<f3J
p:veos	CFFc
p:vereinskonto	aDBC
p:verification	JFHa
p:verlängerung	BHIb
p:vertrag	>QNV
p:verwarnungsgeld	k;?6
p:very	'/aa
p:vet	^@AK
p:vi	V^;@
p:vicarage	;ABd
p:vice	DEKa
p:vier	FCAa
p:villanueva	<;Gj
p:villier	BFe?
p:vin	<fG=
p:visit	9c7O
p:visitor	E]b7
p:visser	F=Md
p:vo	CDGb
p:vom	DF<d
p:von	S+<_
p:voor	UQ+N
p:vor	aX,?
p:vos	6ma+
p:voted	?IMb
p:votre	7VUS
p:voucher	L^+D
p:vous	@UHV
p:vroom	3a<N
p:vóór	JC>a
p:w	=ROT
p:wage	''Wv
p:waiver	aHI@
p:walk	<<bI
p:war	;<Qb
p:ward	@X8Z
p:warehouse	F]@F
p:warm	@E^G
p:warrant	9a:L
p:warranty	<h>>
p:wasn't	uL5)
p:wasser	T:SP
p:watch	?eCE
p:water	[)%d
p:wattle	IZ]=
p:way	UP6P
p:ways	iCC:
p:we	PJaB
p:we'd	ReG6
p:we'll	6@Er
p:we're	N=TW
p:we've	OQ@R
p:wed	R@a?
p:wednesday	3GYX
p:weds	M>ZI
p:wee	CKIa
p:weekend	L5^O
p:weekly	N9UR
p:wegen	?[7S
p:wei	?9Df
p:welcome	B7Wd
p:well	/DOd
p:went	W@.[
p:werden	:@_S
p:were	[Q'K
p:what	[A*X
p:what's	VN/[
p:when	GN1^
p:whether	GA>d
p:which	_[==
p:while	/96p
p:whitby	=8?j
p:white	FgM8
p:who	90Xf
p:whole	D,Ki
p:why	?95k
p:wick	aM6]
p:wie	7?Rf
p:wieder	8aUE
p:wife	I?Hd
p:wij	J;QY
p:will	3GnM
p:wilt	>a:M
p:window	f6DI
p:windscreen	:Z:Z
p:winifr	;FDi
p:winner	<GKe
p:winter	M90m
p:wir	<YWH
p:wird	O*aF
p:wish	=X7W
p:wit	@I@]
p:with	:OM]
p:withdrawal	2:Re
p:withdrawn	*<;z
p:within	@/^[
p:without	S:SQ
p:witnes	>@WZ
p:wochen	@CBc
p:wohnung	GF?b
p:won	67Ok
p:work	C;Kd
p:worker	6R=b
p:world	B@US
p:worry	IB@a
p:worth	1aUD
p:would	>M_M
p:wrist	@S@V
p:writ	:V?T
p:write	S;7_
p:written	Ga0O
p:wrong	2BKl
p:wrote	^L<H
p:wurde	<<<k
p:www	<FDh
p:x	aF+O
p:xx	HL>[
p:y	G#Kc
p:ya	VC<N
p:year	D~M"
p:year's	d[a,
p:yearly	aV7;
p:yes	U4/Z
p:yet	][6@
p:yildiz	FHJa
p:you'll	>+An
p:you've	EsQ1
p:your	Ac^?
p:yourself	>@cD
p:yr	I>8^
p:yusuf	WfC7
p:zahlen	G9XY
p:zahlung	:>;k
p:zara	?YCW
p:zero	a8:M
p:ziehen	BIFa
p:zone	aa49
p:zoo	X]E@
p:zum	XTQ:
p:zur	>2:n
p:zurück	@WGS
p:zusätzliche	CLNa
p:zürich	=9?h
p:{x}	;McO
p:£	|&*L
p:à	kMA:
p:échéance	If;7
p:été	S4TP
p:über	NV5O
p:übergeben	;HCe
p:überwiesen	<EVX
p:€	~""@
p:₹	Q6<Y
p:⏎	:LPe
p:期	;IGe
p:第	;IGe
s:! #	a=XA
s:! biscuit's	G>Ff
s:! book	@FDa
s:! by	_=?L
s:! day	=T>U
s:! it	F7;c
s:! last	I/[Y
s:! our	I@]I
s:! we're	aGc5
s:! your	9Z=V
s:! {x}	F?Kd
s:! ⏎	8@ZV
s:# $	ZK7M
s:# .	SP.W
s:# :	LTh6
s:# ;	<FAh
s:# a	=.:p
s:# after	f@R9
s:# ahead	>WOV
s:# all	=L>f
s:# am	Za4:
s:# ams	GCEd
s:# ante	HE>a
s:# any	<:Jk
s:# applicant	IENa
s:# appointment	BC>i
s:# apr	C>Lf
s:# are	f>:C
s:# arrival	A7=l
s:# arrive	N8Fe
s:# asked	7LHi
s:# at	d17O
s:# au	K=AZ
s:# auf	K4<d
s:# auszahlung	:BFg
s:# ave	LV=N
s:# b	W7Ea
s:# back	R@7U
s:# band	HCMa
s:# bank	U=:T
s:# be	fI0E
s:# before	R0YL
s:# bezahlt	7?Jj
s:# bis	6-Yb
s:# bitte	eE==
s:# bond	hHE:
s:# book	=ZRH
s:# both	dLK<
s:# bought	:HGd
s:# bring	fGP9
s:# by	f"*P
s:# c	@V;S
s:# call	WB]=
s:# card	519s
s:# cash	jFW3
s:# change	BJAe
s:# charge	iBI8
s:# check	Q?EX
s:# chhaya	=DLe
s:# claim	?PJW
s:# clear	gKL:
s:# clos	.<Ew
s:# code	Z8E^
s:# com	aKF@
s:# come	R<8Y
s:# commenc	2aHL
s:# contract	cR@=
s:# credit	9eDL
s:# dagteken	HFIa
s:# date	N>>b
s:# dated	4EIk
s:# day	BLBa
s:# days	=a;N
s:# de	6YUL
s:# deal	@KK[
s:# debit	g?B;
s:# delinquent	j=I5
s:# deliver	@IFc
s:# deposit	GA>d
s:# des	]=GH
s:# die	CHLa
s:# discount	j:J9
s:# dl	C>De
s:# dose	3;YX
s:# down	0^JT
s:# draft	iEJ8
s:# due	a4QF
s:# e	<LMe
s:# each	cC>B
s:# effective	55Js
s:# ending	5aJK
s:# ends	GiJ9
s:# et	=DZP
s:# exp	?oB1
s:# expect	eBF>
s:# expiration	EgI9
s:# expiry	;lG6
s:# fall	aKL@
s:# farmer	a?DE
s:# fecha	V@EO
s:# fee	a?>I
s:# fees	hHK8
s:# file	<?_K
s:# filed	GGFa
s:# final	oaJ,
s:# finish	CbAA
s:# first	a8AD
s:# fixed	@RIT
s:# floor	@FaG
s:# for	?(aV
s:# free	F:@j
s:# freiburg	DAEc
s:# friday	@CGb
s:# from	BF:e
s:# full	j<E<
s:# fund	NZ?H
s:# fällig	P7:Z
s:# für	@?Hg
s:# gas	G@La
s:# gift	6GFl
s:# given	DD@h
s:# go	a95I
s:# goes	D8@d
s:# good	-[BR
s:# guarantee	EfI;
s:# gültig	GbKA
s:# h	?BDi
s:# half	a?<E
s:# has	cQ=>
s:# have	R<;d
s:# head	a59P
s:# holiday	D?Ld
s:# house	f@G;
s:# i	LJ@Y
s:# i'd	gJB:
s:# if	]8LI
s:# includ	9MLg
s:# information	CAMd
s:# instalment	<GFf
s:# interest	a<FJ
s:# invoice	dAJ?
s:# is	WC9S
s:# iss	@TIQ
s:# issu	D9Kk
s:# issue	5@Mp
s:# ist	^>DG
s:# it	dS(H
s:# it'll	dHH=
s:# it's	]=IT
s:# je	8DEj
s:# jusqu'au	aBBI
s:# kindly	mC:5
s:# last	WN:M
s:# late	8MMi
s:# later	F<<a
s:# le	gI=@
s:# lease	BDMa
s:# left	0aaD
s:# lodg	PB>[
s:# m	;QVR
s:# march	@ILe
s:# maturity	UbC7
s:# member	h?E8
s:# meter	EKHc
s:# minimum	Q^O@
s:# minut	CGHa
s:# mise	ACGd
s:# miss	U;BS
s:# model	M=Nd
s:# money	hF@;
s:# month	SW>J
s:# mr	CKLa
s:# mrs	GBId
s:# must	_95N
s:# nd	EFIa
s:# need	a><S
s:# net	P=>T
s:# new	eDF?
s:# next	E4/h
s:# night	;FJg
s:# no	9@1p
s:# not	SI3U
s:# notice	<8@l
s:# nur	@@Fc
s:# o	?>Gh
s:# off	E"3z
s:# offer	A@Eb
s:# office	?DEc
s:# only	C:Ee
s:# op	P<JU
s:# open	M9A_
s:# or	ZPd+
s:# order	U=CT
s:# out	j7H;
s:# outstand	[E>T
s:# paid	O)A^
s:# parade	>[KJ
s:# parte	:GIe
s:# pass	:VHX
s:# past	j<F9
s:# pay	x/74
s:# payable	^:9J
s:# payment	W>=P
s:# per	@X=T
s:# period	+nB;
s:# periodo	CAKh
s:# person	<CDh
s:# plan	3[?W
s:# please	hSR"
s:# pls	gL<;
s:# pm	CHGb
s:# policy	9]FK
s:# postmark	cFE>
s:# premium	?<:h
s:# prepaid	<FIg
s:# price	=BMe
s:# print	=GJk
s:# prior	bON>
s:# put	G>b<
s:# que	DHAa
s:# r	bP?>
s:# rata	aFF?
s:# rate	j^H*
s:# reach	:;?n
s:# read	AFKf
s:# receiv	IB@a
s:# rechnungszeitraum	KFKa
s:# registration	]aI9
s:# renewal	?^ME
s:# rent	5ZKd
s:# return	T1-n
s:# review	?C@f
s:# road	>VKR
s:# room	BFk5
s:# row	H@Md
s:# s	E=Cb
s:# saving	D=Jf
s:# school	CFHa
s:# second	CE@_
s:# send	>IUa
s:# sent	>KFd
s:# sera	I@B]
s:# settl	a>@_
s:# settle	mG?5
s:# si	XB_1
s:# since	BGMa
s:# singapore	DHHd
s:# skip	@^DF
s:# so	MH9Y
s:# spätesten	aLH@
s:# st	4OJh
s:# start	a_A<
s:# statement	>DKk
s:# statt	BHHa
s:# still	WZB=
s:# stop	SaI<
s:# street	]7CK
s:# sunday	@H=h
s:# sur	M?>X
s:# t	=AJi
s:# take	a?>G
s:# taken	R;EZ
s:# tax	>AFh
s:# tb	=INf
s:# term	La8G
s:# terminate	H>La
s:# th	:MOf
s:# that	=JdE
s:# the	h53G
s:# they	>jC5
s:# this	TZ0K
s:# through	2DHp
s:# till	QA>[
s:# to	[;?T
s:# total	c;9F
s:# until	UY<C
s:# up	WmC0
s:# update	:KKg
s:# us	XD>R
s:# use	;Z8U
s:# v	BFHb
s:# valid	/A:i
s:# van	;:6i
s:# visa	=BFh
s:# voucher	R9<a
s:# vous	>EGe
s:# was	T?DQ
s:# way	U=DY
s:# we	i0(H
s:# we'd	XC7S
s:# we'll	U7XI
s:# wednesday	@?>j
s:# week	W7:R
s:# when	Y97T
s:# which	W54V
s:# whole	jBI7
s:# will	GX>U
s:# with	;]VR
s:# withdrawal	m@L4
s:# would	EEFa
s:# yard	H6Nj
s:# year	Q:EY
s:# you	VH9T
s:# you'll	2ZFg
s:# your	VM&R
s:# zahlbar	b=:C
s:# zu	Y:<N
s:# {x}	6KW]
s:# £	KZ8S
s:# à	<.fI
s:# €	W8>R
s:# ₹	aDLE
s:# ⏎	US:Q
s:$ !	CFJa
s:$ #	'XLk
s:$ $	5>Jp
s:$ .	f@=B
s:$ :	aFJB
s:$ a	RU9M
s:$ after	aHLA
s:$ and	M:]I
s:$ at	eFF<
s:$ by	N<3Y
s:$ cad	?FMe
s:$ cash	?NNb
s:$ come	gFM8
s:$ cr	;KFe
s:$ deposit	WI<N
s:$ done	bLN>
s:$ due	;A<h
s:$ for	G:?a
s:$ from	dBO=
s:$ gets	hDF;
s:$ has	?C;g
s:$ in	S7^G
s:$ is	i@B;
s:$ of	T<JU
s:$ off	=0Jo
s:$ on	@-=h
s:$ statement	?GOe
s:$ that	ANMa
s:$ through	QC8U
s:$ to	jA:@
s:$ was	Z5?P
s:$ will	RO>N
s:$ within	C@?b
s:$ your	?JMc
s:$ ⏎	TC0[
s:% %	MbN?
s:% added	8DJi
s:% for	UC?R
s:% new	>fM@
s:% on	UeD:
s:% you	a7FO
s:% your	=RNV
s:% ⏎	OBCa
s:. #	QV;P
s:. $	Y1SH
s:. .	>h.D
s:. :	X:BU
s:. a	5jEJ
s:. abonnement	DCGa
s:. account	l;8G
s:. agm	<JEd
s:. all	V??S
s:. am	=BDf
s:. annual	EK@b
s:. are	UW1M
s:. arrangement	;NNd
s:. as	C:_J
s:. at	N=[K
s:. balance	FKEa
s:. be	a,ZB
s:. been	MCIa
s:. before	L7XR
s:. begin	.U@]
s:. bill	I:F]
s:. bis	;T>^
s:. bitte	B=h<
s:. bitten	dHC<
s:. book	QB@a
s:. born	I@Ld
s:. call	X9:Z
s:. can't	:hS2
s:. check	0:<r
s:. clean	@HBb
s:. clos	8A=l
s:. collect	R?a9
s:. come	IY2Q
s:. concert	EG=e
s:. counter	:?<i
s:. course	I@Hb
s:. cover	BgK@
s:. current	CiH7
s:. date	aM%L
s:. dated	<E=m
s:. day	kP@/
s:. de	c8;D
s:. dem	@DLb
s:. deposit	9AaU
s:. die	P76^
s:. do	hG0L
s:. done	998m
s:. drop	8EaC
s:. due	YD8O
s:. elle	L<E^
s:. en	>97j
s:. ends	@hB<
s:. es	EGEb
s:. exam	SD9W
s:. expect	V@@T
s:. fait	DBAd
s:. fall	@^FM
s:. fee	aDFC
s:. final	9HIg
s:. first	MJ:W
s:. for	J4N^
s:. free	9[<Y
s:. from	]9>J
s:. geboren	DACb
s:. geld	M>IY
s:. given	6GHi
s:. good	=BFd
s:. got	aX>;
s:. had	7GJi
s:. half	IECb
s:. hand	IIJa
s:. has	.UcF
s:. hold	^CX<
s:. i	a52M
s:. in	X;EU
s:. is	f8"P
s:. issu	FJIa
s:. ist	4X[G
s:. it	RYa0
s:. jeevan	=DLe
s:. join	FKBb
s:. keep	Nd4B
s:. la	EECc
s:. landlord	X@:U
s:. las	GEBa
s:. le	[93O
s:. lease	;GI]
s:. lesson	R>_C
s:. let	NTZ8
s:. letter	DGAe
s:. look	SD8X
s:. love	]H?M
s:. mail	F<:i
s:. make	QH-W
s:. maturity	4aAI
s:. may	1O@d
s:. me	a;Y6
s:. meet	8G8i
s:. menu	?H[L
s:. money	mBA1
s:. month	Z=NP
s:. more	>DEd
s:. must	X^K4
s:. name	JLb?
s:. need	a0AQ
s:. needn't	:ABf
s:. new	-V:]
s:. next	TL"]
s:. night	?G_D
s:. nomination	@GL[
s:. not	a7_>
s:. notice	=BDe
s:. of	p;<F
s:. off	e?=>
s:. offer	IADa
s:. office	>D7k
s:. old	H:Kh
s:. on	DK%a
s:. one	jDE8
s:. only	>?]U
s:. open	@=XR
s:. or	Sa;:
s:. order	aC=L
s:. other	iGE8
s:. our	]?VC
s:. out	C>]N
s:. owe	cDA>
s:. owed	3CBn
s:. pay	I@6a
s:. payment	g9<?
s:. period	a1HR
s:. plan	CaLC
s:. policy	HhB:
s:. present	@d@B
s:. promotion	E:Hf
s:. put	cEO=
s:. r	;BHi
s:. race	6GIi
s:. receiv	8MMh
s:. replac	ABFa
s:. result	@GAc
s:. room	@g9<
s:. runs	_PG?
s:. règlement	fGJ5
s:. said	p>I/
s:. says	XOc2
s:. section	H>La
s:. send	H8^P
s:. service	6S;[
s:. set	=BDe
s:. shall	FB?a
s:. share	VB@R
s:. should	8ARa
s:. show	DKEa
s:. sie	dK0E
s:. sign	99Ek
s:. sind	_>?O
s:. start	T:5X
s:. still	ON9U
s:. stop	9Ta@
s:. swap	RD8X
s:. take	b:Z7
s:. tell	HCf?
s:. th	cADA
s:. that	]S9G
s:. the	kEB@
s:. them	Mb;@
s:. this	SG=X
s:. till	<gC9
s:. time	H[;M
s:. to	UFi3
s:. toward	3CXZ
s:. transfer	n?;3
s:. trial	>eI>
s:. try	aKFB
s:. two	hZJ3
s:. u	H^U:
s:. up	e34T
s:. upload	8@bS
s:. upto	U8FW
s:. us	N/f6
s:. use	EGHa
s:. valid	B:^Z
s:. visit	=]HS
s:. vous	YTa5
s:. was	>WEU
s:. we	bKL?
s:. we'll	X5XF
s:. we're	<IDe
s:. we've	HB7l
s:. when	a>CF
s:. who	PbA<
s:. will	GX'T
s:. winter	=UGZ
s:. wird	=?Ch
s:. would	N@^E
s:. year	>IGa
s:. you	bMK;
s:. you're	c=I>
s:. your	R9K[
s:. £	R65Z
s:. überweisen	EIEa
s:. ⏎	7e8O
s:: #	X;8[
s:: $	nAF5
s:: %	L.;f
s:: .	;bAN
s:: :	7.2~
s:: a	8FO^
s:: am	LpT.
s:: and	4MVS
s:: are	?Ua;
s:: at	D5[U
s:: away	BINa
s:: b	?LC^
s:: be	C9j3
s:: bill	A?Ki
s:: blood	@E=g
s:: by	U^*G
s:: can	YU@C
s:: cashier	HIEc
s:: corporation	MANa
s:: d	:d=B
s:: date	TL@Q
s:: day	=MD]
s:: days	^aD1
s:: due	Q@TL
s:: e	H@Db
s:: en	:HGi
s:: eur	b<BE
s:: euro	a=>L
s:: example	>fI;
s:: f	FFLa
s:: father	BHLb
s:: fee	OE?^
s:: first	fAG?
s:: for	EBHc
s:: from	_=FF
s:: head	GFMa
s:: hrs	9X_A
s:: in	H<Ic
s:: is	V0=[
s:: j	D>>h
s:: katz	JEJa
s:: kropp	GBLb
s:: la	=dD?
s:: le	YTa5
s:: left	9>Ji
s:: lop	=IOd
s:: m	[Sa9
s:: month	WK<R
s:: n	G@Ic
s:: need	fCa-
s:: next	Q;Ka
s:: of	JRd;
s:: off	W:EQ
s:: office	?EEe
s:: on	WQ[=
s:: order	^]A9
s:: out	=OJX
s:: p	8_DH
s:: pay	a?=E
s:: payment	I;G[
s:: pays	c>;B
s:: pm	?^DN
s:: president	CDKc
s:: roy	GHJa
s:: shall	<=Ah
s:: smith	GDLa
s:: su	=^BH
s:: tax	^=@K
s:: term	>YAQ
s:: the	cFCD
s:: uhr	E?Ah
s:: until	>aX;
s:: up	9a?I
s:: visit	GY?Q
s:: w	MCLa
s:: week	:aBE
s:: will	dHCA
s:: with	X>]B
s:: x	kBL5
s:: year	RbD>
s:: you	F?=b
s:: {x}	ak'8
s:: £	lEG6
s:: €	a"GM
s:: ⏎	8WUL
s:; #	EABb
s:; by	XH^>
s:; is	b9CG
s:? by	VaG7
s:? can	E=g7
s:? dan	?YU<
s:? free	E@ZP
s:? in	8ASV
s:? it	75fa
s:? sie	?>e=
s:? statement	M=Md
s:? the	B=cK
s:? us	9gJ2
s:? you	BS?d
s:a #	C)Sb
s:a ?	@JUY
s:a abc	?YDK
s:a and	UT=K
s:a at	Y2-a
s:a before	^6IP
s:a bill	XB=[
s:a brandt	V9A[
s:a by	_Pa%
s:a cheque	6Kk7
s:a date	?7Em
s:a deal	AaIA
s:a del	@AAf
s:a fee	aFU:
s:a for	#I][
s:a from	:P0k
s:a in	7FTa
s:a of	BSn8
s:a off	^>EQ
s:a on	1XOT
s:a one	S^;E
s:a or	6ZVN
s:a paid	EY@N
s:a payment	aOO>
s:a period	bUA3
s:a plan	d5]7
s:a so	eF<A
s:a to	Q@HZ
s:a until	5M9]
s:a up	;LVZ
s:a will	a;4M
s:a with	^:Z?
s:a without	<;bC
s:a xx	aDK@
s:a year	7j:;
s:a you	GcA?
s:a zone	GEGc
s:a {x}	;dF?
s:a ⏎	;S4a
s:ab €	?9Jg
s:ab ⏎	IX@O
s:abc {x}	<nC4
s:abonará del	=FGd
s:about .	>D_K
s:about the	BA=c
s:abrechnungszeitraum bis	F?Gc
s:accept {x}	>F;g
s:accident used	GDEa
s:account #	U2?]
s:account :	39]T
s:account account	EKHa
s:account be	a];7
s:account date	cLM<
s:account from	HBKc
s:account later	Ra<6
s:account on	fFJ;
s:account the	f2;D
s:account to	R=[N
s:account your	S_G@
s:account {x}	X79Y
s:account ⏎	a)*S
s:acct #	BILb
s:ach $	;NOf
s:achebe ⏎	KJ<c
s:activity to	<>De
s:added your	S?BR
s:added ⏎	DFLa
s:addres #	[9EQ
s:addres date	?@Ie
s:adeyemi {x}	KEKa
s:adjust .	J=Kd
s:admission :	@DKb
s:admission guilt	aHFB
s:admission {x}	HFHa
s:admit :	<;Gh
s:admitt {x}	GDHa
s:advance #	Z?GL
s:advice ⏎	AGNa
s:ae se	H<=e
s:aeaf ⏎	kFN5
s:after $	4IHl
s:after on	k<F9
s:after the	YbD3
s:after wednesday	BEIa
s:again {x}	AH5j
s:again ⏎	@F^H
s:age #	DIMa
s:agre the	<MKe
s:agreement agreement	FGId
s:agreement as	KGKa
s:agreement made	CCIe
s:agreement terminate	B=Mg
s:agreement the	FaLC
s:agreement this	IFKa
s:agreement to	KaL?
s:agreement {x}	M9_D
s:agreement ⏎	S<EZ
s:all .	a88T
s:all :	?HMa
s:all by	qA<0
s:all days	ELJa
s:all from	==Be
s:all ⏎	87Aq
s:allow ⏎	9D]R
s:am #	25Tg
s:am .	/KQ]
s:am {x}	_<CO
s:am ⏎	+fX8
s:amende #	aKLA
s:amount #	RF,T
s:amount $	VZ4I
s:amount :	KA@a
s:amount by	_F;F
s:amount owe	dDH=
s:amount paid	6MMj
s:amount pay	bHL>
s:amount to	BLHa
s:amount {x}	@INb
s:amount ⏎	cEG@
s:an #	:=Ih
s:an by	[YN9
s:an fee	F=@f
s:an is	dE=?
s:an on	2Z8Q
s:an with	a7B^
s:and !	D7<k
s:and #	[L+M
s:and $	FDHa
s:and .	7WST
s:and :	Y3.a
s:and a	@7Cj
s:and again	CI?e
s:and agreement	:@Ik
s:and are	T]5I
s:and ask	eIA>
s:and at	J^]<
s:and back	DDd>
s:and be	K4-j
s:and before	?X7]
s:and bill	f=G;
s:and by	]^;;
s:and can	JV9R
s:and day	RFa>
s:and due	jT55
s:and first	eDL=
s:and hand	7?@k
s:and in	<]^=
s:and information	LbF?
s:and into	aEJD
s:and is	_QF@
s:and it	L)s2
s:and last	abF2
s:and like	gD<=
s:and me	6JfA
s:and noth	=EKd
s:and notice	H@Mc
s:and off	R;CV
s:and on	BcWB
s:and one	JAaG
s:and other	aKFC
s:and return	FKAc
s:and runs	EaHD
s:and short	RE@_
s:and should	9=?j
s:and show	EGIa
s:and that	HcBA
s:and the	B-Gg
s:and this	XE[;
s:and to	Gf;H
s:and two	?<Bj
s:and until	Kp7-
s:and up	b::R
s:and us	;KaQ
s:and you	Cc9J
s:and your	8L2i
s:and {x}	b=FO
s:and £	>JJc
s:and ⏎	ODaF
s:andheri mumbai	I;Fh
s:andrea ⏎	DCKd
s:angebot bis	@:@e
s:angela ⏎	@QLU
s:annual #	DFLd
s:annual :	=<[O
s:annual for	^UJ<
s:annual is	?P]G
s:annual meet	:@XU
s:annual notice	CEMc
s:annual statement	F;Cf
s:annual to	TC:]
s:annual ⏎	@OGa
s:another .	=X?S
s:another on	U<HS
s:any after	3X8^
s:any between	@JAd
s:any by	Q6d5
s:any in	D:U]
s:any on	Z^K<
s:any or	>D>g
s:any to	<GCg
s:any until	MT[>
s:any up	g0CM
s:any you've	@]UE
s:appli your	C<Hh
s:application #	@@Gd
s:approv #	2BDn
s:approv ⏎	M>WS
s:apr #	;=Ag
s:apt ⏎	J>Kf
s:are !	A=@k
s:are #	NC;Y
s:are .	ba%>
s:are at	7@a_
s:are be	6>Wf
s:are by	PA=X
s:are days	gAF=
s:are fit	JbL?
s:are for	^3/T
s:are from	X7YG
s:are in	a>DO
s:are on	NiQ6
s:are out	RY=G
s:are returnable	HFCc
s:are the	:GDi
s:are through	F>Kc
s:are till	WfE6
s:are to	Ja0R
s:are until	aE*U
s:are up	QZX8
s:are us	I8<g
s:are with	9@>h
s:are your	PZU:
s:arrangement pay	;NNd
s:arrear #	aGI@
s:arriv {x}	8ZBS
s:arrive :	B:Dk
s:arrive échéance	<XCM
s:as .	B=]P
s:as :	_<CM
s:as and	Z^H9
s:as as	Mk?.
s:as asked	aLKE
s:as like	^WI<
s:as with	aAMB
s:as {x}	I<Fh
s:as ⏎	[F?R
s:ask a	P?e3
s:ask it	VE@S
s:ask to	W[U/
s:asked by	CFBa
s:asking to	C?Ea
s:asking £	aMJA
s:assessment #	cGN?
s:assessment {x}	a=BI
s:assessment ⏎	?JCd
s:at #	SV#P
s:at %	_S>D
s:at .	C5^R
s:at :	Vd58
s:at addres	@]>N
s:at am	VO3P
s:at and	DCAd
s:at bank	QJa:
s:at christma	8IIh
s:at corn	CKHa
s:at cottage	DDLd
s:at counter	dRX0
s:at desk	I46e
s:at end	aT;F
s:at is	M7Fd
s:at latest	[?LI
s:at new	aHID
s:at of	Ia_:
s:at office	8aWH
s:at on	>R#_
s:at open	TC;T
s:at pm	R>VO
s:at price	I>>a
s:at request	@CKf
s:at street	B>]J
s:at ⏎	cK-E
s:attend #	CAAe
s:attend crown	E<XQ
s:au .	@B=d
s:auf konto	;B=h
s:aunt ⏎	[aA>
s:aus ⏎	@G]J
s:author with	JF=_
s:auto ⏎	<TCS
s:automatic up	V=JR
s:automatically your	Q<La
s:avi ⏎	IDLa
s:avis contravention	AKLa
s:avise del	>Ad<
s:award on	c]I2
s:b #	_Z2>
s:b .	C=aE
s:b on	K;]L
s:b ⏎	2YAR
s:baby due	8DTa
s:back our	Ab;C
s:back the	&ReJ
s:back this	_D@E
s:back us	<CYP
s:back your	=0Ng
s:back {x}	@LCa
s:back ⏎	B7=k
s:badge :	W<GR
s:badge ⏎	J?Jd
s:balance $	<UEa
s:balance :	W[M>
s:balance by	aMGC
s:balance due	[L?H
s:balance of	EIOa
s:balance {x}	@IFc
s:balance £	aYB:
s:balance ⏎	U+Ah
s:band ⏎	HCMa
s:bank #	:DaW
s:bank .	aBY7
s:bank be	N7aK
s:bank by	;=_Y
s:bank no	dDD=
s:bank on	a@FB
s:bank or	bHH@
s:bank the	;ZMR
s:bank your	[;CQ
s:bank ⏎	8==o
s:barcode the	;ILe
s:bd #	N<Ne
s:be $	O?]F
s:be .	PP;R
s:be :	T5>[
s:be ;	>aMB
s:be after	Aa7P
s:be along	WJ=N
s:be and	1q/8
s:be as	dTB9
s:be at	aU%C
s:be automatically	U8He
s:be back	Y:aB
s:be before	<UMW
s:be for	G>^Q
s:be from	k@?D
s:be in	a;c6
s:be me	aNED
s:be no	]F@I
s:be of	;R>Y
s:be on	V:8]
s:be online	LJ;a
s:be our	nF?4
s:be out	E5Fc
s:be over	T;ZL
s:be that	>E<b
s:be the	N;XR
s:be through	d<F@
s:be twelve	H<Od
s:be until	]M_7
s:be up	XZU<
s:be us	[15V
s:be within	_>Y:
s:be you	,R6m
s:be your	2M2k
s:be {x}	B:Ta
s:becom on	[@MU
s:been .	?_7N
s:been at	bS:?
s:been by	SK5W
s:been for	IcUC
s:been in	Z=WI
s:been on	aQA@
s:been out	>?Lh
s:been since	8^?K
s:been the	S<Ca
s:been to	C6Rc
s:been with	@FLd
s:before $	bIAE
s:before .	F8Be
s:before :	9:@j
s:before agm	a>SB
s:before and	@T_=
s:before day	^b@5
s:before leave	V^@A
s:before on	N<WQ
s:before pm	aGY9
s:before ⏎	L[<J
s:began {x}	JAKa
s:begin .	[;_8
s:bei bis	R9FR
s:being .	8PCa
s:being by	D>Ca
s:being for	7TK_
s:being on	Z]L=
s:benefit #	/EHr
s:berth #	a8AK
s:beschreibung teilzahlung	<ABb
s:beste de	WN=M
s:beste ⏎	3-dI
s:bestellen bis	DDEa
s:between and	L67f
s:bien votre	E<Ge
s:big on	DG?d
s:bill #	O;UP
s:bill $	hDK:
s:bill :	I*Bo
s:bill for	EDLa
s:bill from	LDNa
s:bill make	;ILe
s:bill ready	;CLe
s:bill rs	aFGB
s:bill your	a3EL
s:bill {x}	ZW:H
s:bill ⏎	<EW_
s:bird €	ALKa
s:birth {x}	D1Fu
s:bis #	U=DR
s:bis {x}	7:Z]
s:bite :	eJL;
s:bitte sie	Q.l1
s:bitte zum	a@P;
s:block will	:KAa
s:blood taken	JJFa
s:bond #	8P[Z
s:bond $	BF@f
s:bond on	;NXV
s:bonfanti il	GCDa
s:book #	>ZRJ
s:book .	B;^N
s:book :	@DJb
s:book free	C?>f
s:book from	DCg:
s:book in	?9aa
s:book is	SD@Z
s:book the	TB2a
s:book {x}	X6MP
s:book ⏎	U9aB
s:born {x}	D@Bj
s:born ⏎	96YU
s:bought ⏎	Qg<7
s:braai r	D@Ld
s:brandt .	AJNa
s:brandt ⏎	?^?H
s:bring account	kDE5
s:bring on	9D]P
s:bristol #	=WLO
s:bs #	=WLO
s:buchen am	cIM=
s:bundle ⏎	D[^5
s:busines ⏎	a>IK
s:but do	aJD?
s:buy pay	@?Le
s:by #	T;>W
s:by $	cLK>
s:by .	4BMg
s:by :	U76X
s:by ;	RA3a
s:by ?	8LAh
s:by am	6Th5
s:by bank	I>:f
s:by before	VC<Q
s:by by	jFA7
s:by council	ECFa
s:by debit	MG=X
s:by eve	UG:S
s:by in	ZG=L
s:by month	iCI9
s:by of	W4BQ
s:by on	;N@e
s:by or	Y>GN
s:by parti	AIIb
s:by please	;IDh
s:by pm	[2a<
s:by registry	RK=V
s:by so	9IGg
s:by term	aG=L
s:by the	dK@=
s:by to	dJD>
s:by transfer	6<Bl
s:by until	MC=_
s:by you	b9b=
s:by your	<^XB
s:by {x}	QM)X
s:by ⏎	S??W
s:c #	cD7A
s:c date	GFJa
s:c the	@FKd
s:c ⏎	==^K
s:ca #	@QJW
s:cad :	CJNa
s:call #	P]=C
s:call .	?EBb
s:call before	A;Na
s:call by	7GaY
s:call it	a=>K
s:call the	gXB2
s:calle #	>YHN
s:came on	)@Bv
s:camille ⏎	GHJa
s:can be	7JUS
s:can collect	PD=_
s:can exercis	>DMd
s:can from	:IFk
s:can get	aE>L
s:can have	jHA7
s:can it	cWK2
s:can off	_@AN
s:can on	;Y<a
s:can paid	k;I6
s:can put	9Z]B
s:can seen	CFBa
s:can spent	@QBV
s:can the	MH.]
s:can this	7G^R
s:can until	>=ZT
s:can used	/W6[
s:can without	8OL_
s:can you	6^AO
s:can your	[=ES
s:can't it	D<[X
s:can't them	AH>a
s:cancel #	=NE_
s:cannot this	bMI?
s:car ⏎	B8Hh
s:card #	JW:Q
s:card .	WaC<
s:card :	EkH6
s:card be	dMI:
s:card by	08[e
s:card card	N<Me
s:card file	aDLA
s:card is	^?IL
s:card no	]]@<
s:card on	c=EJ
s:card paid	@QHa
s:card three	@GOb
s:card to	?a:S
s:card until	MfM;
s:card you	HcAB
s:card {x}	:W;_
s:card ⏎	<_HK
s:cargará su	]>FH
s:carol candlelight	D@<h
s:cash card	aB<O
s:cash on	=>Dg
s:cash receipt	DGHa
s:cease be	=jE6
s:centre ⏎	@FPZ
s:certificate #	;d=D
s:certificate be	=aW?
s:certificate in	McL=
s:certificate valid	MgL9
s:certificate your	@qB/
s:certificate {x}	J2Io
s:certify the	>ZFU
s:chang #	><[V
s:chang on	LG>f
s:change #	3A5x
s:change you	a;QQ
s:change your	A?XZ
s:charg #	_>AG
s:charg :	/F?r
s:charg by	dON<
s:charg credit	ePO;
s:charg on	h>L;
s:charg the	.=Fs
s:charg {x}	O?FZ
s:charg ⏎	]-ZD
s:charge #	h98B
s:charge .	D>Da
s:charge for	CFAc
s:charge to	DaS<
s:charge ⏎	X;DW
s:check #	5GKl
s:check :	TcH:
s:check be	:AGh
s:check is	?0dR
s:check on	T;JY
s:check out	QW@J
s:check room	DGHc
s:check the	MG;Z
s:check {x}	a4:V
s:cheque .	>ELe
s:cheque {x}	cGL>
s:chf ⏎	Y?DN
s:chief officer	GEKa
s:choose new	=Nd>
s:christma on	=IXZ
s:circulation {x}	HBMa
s:claim #	45@t
s:claim .	L?Nb
s:claim :	CO?Z
s:claim the	:DBh
s:claim {x}	CFAd
s:clas :	6e>E
s:class {x}	BKFb
s:clear #	Z=CQ
s:clear by	t<92
s:clear {x}	8GMj
s:client #	X?MR
s:clinic ⏎	ABaG
s:clos #	R78d
s:clos :	84]S
s:clos book	u9:,
s:clos on	1YIU
s:clos the	]E?G
s:clos {x}	:;]a
s:close busines	QP=P
s:club the	N@BX
s:co #	YU>F
s:coburg #	>HOe
s:code #	1%6~
s:code ⏎	^>JX
s:collect #	[@MH
s:collect by	?@^V
s:collect on	bHE?
s:collect you	5?^V
s:collection for	7CGh
s:come $	hKF9
s:come .	MCEa
s:come a	7aZC
s:come an	=PAW
s:come by	OJ@W
s:come for	aHCC
s:come its	6a9H
s:come of	b?IA
s:come on	JN1W
s:come the	Eh-D
s:come thursday	a><I
s:come to	Ta?C
s:come you	gCG9
s:come your	a4@K
s:come {x}	N@YM
s:come £	4MKl
s:commenc ending	IfO:
s:commenc {x}	@iL7
s:company the	;DGd
s:compensation #	4DFl
s:concert the	@L8i
s:confirm the	;JFd
s:confirm your	L@Na
s:confirm ⏎	:BIh
s:connection is	]?LH
s:consent the	B@Bd
s:content be	AMNa
s:contract #	<iG8
s:contract :	DfL9
s:contract date	>dH=
s:contract due	d<@?
s:contract the	C@Ka
s:contract to	_6]C
s:contract your	@lJ2
s:contract {x}	L9Lh
s:contrat #	IELa
s:contrat n	D4Jj
s:contribution #	kBM4
s:copy the	BD;h
s:copy your	EU]@
s:corner ⏎	GHCa
s:corporation service	MANa
s:cost #	KM7Y
s:could have	EF?a
s:could it	e>=I
s:could on	8FLh
s:count receiv	XKX@
s:coupon that	fIG:
s:course on	EBJb
s:court its	=MJc
s:cover #	a_N9
s:cover :	Ai=;
s:cover bill	>FKc
s:cover the	_YI:
s:cover this	=]LI
s:cover to	:j@:
s:cover until	C8Gi
s:cover was	F=Ne
s:cover your	5_EN
s:coverage :	=ZDK
s:coverage section	LbF?
s:cr #	<J=e
s:credit #	=;Fk
s:credit .	aUF@
s:credit on	Q:MV
s:credit the	hCC;
s:credit your	0CHr
s:credit ⏎	=<Fi
s:crouch mrs	I>Ke
s:cs date	@DIg
s:cs ⏎	?BCl
s:current :	?VLS
s:current due	fON:
s:customer #	ia@6
s:customer .	a?MD
s:customer :	@9Km
s:customer for	ALNa
s:cut and	a7:d
s:cut on	B>Jd
s:d #	@I7c
s:d b	@,Bt
s:d pringle	IALb
s:d shall	H>La
s:d ⏎	6Q>X
s:d'expiration de	?EC_
s:daily #	E>Jd
s:das #	C7Bd
s:das von	:NNe
s:das wird	?DJc
s:data :	E;Jg
s:data of	A=Cg
s:date #	D]<L
s:date .	W:IN
s:date :	XT*K
s:date amount	3JLn
s:date assessment	HANd
s:date birth	?>Cl
s:date commencement	>SHS
s:date de	aDIB
s:date délivrance	AAEa
s:date examination	FCGd
s:date expiration	=TBP
s:date expiry	5|A'
s:date fine	aFK@
s:date hire	F?Kg
s:date issue	YD<T
s:date maturity	7TFU
s:date offence	?ENd
s:date paid	gCB:
s:date payment	k@I6
s:date registration	9-Jw
s:date service	A:Jo
s:date sight	G]?H
s:date statement	CJLa
s:date time	AFFf
s:date to	:;Am
s:date work	S>CW
s:date your	:ADk
s:date {x}	Zd9:
s:date ⏎	rP>2
s:dated .	C=Bf
s:dated for	dNW8
s:dated of	HCJf
s:datum toelat	GAEc
s:day .	74:s
s:day :	>5Eq
s:day day	AE;f
s:day fri	HM=d
s:day payment	O;?Y
s:day saturday	EI<e
s:day the	^B0T
s:day to	Y@DT
s:day travel	>dH@
s:day us	:ITX
s:day we	@IaF
s:day which	H<aL
s:day work	@UFP
s:day {x}	7?T^
s:day ⏎	HHEa
s:days #	8WIW
s:days .	>d8D
s:days :	b^L7
s:days grace	aIB8
s:days it	=KId
s:days out	_9GI
s:days pay	aB].
s:days so	eHM<
s:days that	cN><
s:days the	2_@X
s:days this	iCI9
s:days to	aGGF
s:days you	PUU<
s:days your	K;aO
s:days {x}	a/;O
s:dc aeaf	nEK2
s:de #	ULZ@
s:de %	V7IZ
s:de ?	E@UV
s:de avant	O9PU
s:de b	HHJa
s:de calle	<bGB
s:de comunidad	WB@P
s:de de	>BaI
s:de est	:[SI
s:de faire	cGC@
s:de le	b_60
s:de n	?T:Y
s:de op	3b?M
s:de su	@^HF
s:de van	HEf@
s:de €	M*/^
s:de ⏎	CH%d
s:deal on	>eL?
s:dear and	;G^L
s:dear bill	ALNa
s:dear of	<S?a
s:dear parfitt	I=Me
s:dear the	><Ci
s:dear your	:nH5
s:dear ⏎	)=Rf
s:debit #	cKK=
s:debit :	]Ha:
s:debit date	aIL?
s:debit the	jHI7
s:debit ⏎	i;A:
s:december ⏎	?X;W
s:declaration your	M@Ma
s:declaration {x}	NdM<
s:decorrenza ⏎	EFIa
s:deduct your	oEM2
s:deduction the	L<<_
s:del .	28Sa
s:del :	_:>G
s:del al	Q7]G
s:delivery #	BANc
s:delivery of	>LMc
s:den .	R>=X
s:den ihrer	K;Jf
s:depart :	FCKd
s:deposit #	ZK=K
s:deposit $	W@;R
s:deposit :	L1=b
s:deposit be	<G>g
s:deposit the	hFB=
s:deposit ⏎	cBD@
s:der am	]>c7
s:der ist	k:C7
s:der kommt	;76m
s:der vom	@9Ai
s:der von	aGHA
s:der wurde	DCBa
s:dermot lovely	JKe;
s:des date	hJL8
s:des de	LH?Z
s:des ⏎	G>Bh
s:detail in	EIGa
s:detail on	e?@?
s:detail period	LDNa
s:detail ⏎	FBIc
s:die #	=INd
s:die am	:8Qc
s:die ihre	FdI<
s:die ist	VW>F
s:die vom	E8Ek
s:diese bis	S:UK
s:difference #	PD@T
s:direct .	=IMb
s:direct by	>JaS
s:direct of	9KLh
s:direct ⏎	hMK8
s:discharge :	8?Fh
s:dividend #	<KEe
s:do .	I>WV
s:do before	Q9a9
s:do by	b>E<
s:do have	6?Aj
s:do three	BIHd
s:do ⏎	]J>I
s:dob {x}	GdI?
s:dob ⏎	9L7e
s:doc .	ADKd
s:document :	@8aX
s:don't the	:EZa
s:don't to	<<;i
s:done the	2fCD
s:door #	@WCW
s:door the	CHKb
s:dose #	@@Ag
s:dose :	<=d@
s:down #	bF:E
s:down the	dP=>
s:dr .	6?:m
s:dr retir	GAHa
s:draft {x}	?LNa
s:draw on	;DZQ
s:drop your	<XJN
s:du :	X9@Y
s:du soit	eBE>
s:du ⏎	aV4>
s:due #	]-TC
s:due .	K?9^
s:due :	j"^2
s:due be	7;<o
s:due by	@MF^
s:due delinquent	<NNe
s:due later	Ca:T
s:due of	3DCo
s:due receipt	oG;2
s:due renewal	<_?H
s:due total	0NMp
s:due you	+62y
s:due your	/5Nk
s:due {x}	NGcH
s:due ⏎	U9/O
s:dues #	aBIA
s:dû la	aIMA
s:e .	Y5?S
s:e by	UEZ=
s:e until	6WJa
s:e ⏎	@F=h
s:each .	6Y:Y
s:each on	>DGc
s:each the	X@DN
s:each ⏎	dFC?
s:ee a	JIEa
s:ee ee	=BAh
s:eerste :	@ACh
s:effect {x}	FBEe
s:effective :	4JCe
s:effective to	LoJ1
s:effective ⏎	Cf:<
s:ein #	QZG?
s:ein ⏎	AGFa
s:eingang kündigung	K;Jf
s:einspruch bis	FD_@
s:el .	U69Y
s:el ante	U>6U
s:el de	4W;[
s:el del	J=_D
s:el se	T8AY
s:el y	T<BU
s:el ⏎	YU6H
s:electoral :	GBAf
s:electric detail	LDNa
s:employee :	H?Me
s:employee this	H>La
s:employment ⏎	9aBN
s:en :	Z9aA
s:en cuenta	Y<6O
s:en el	96:m
s:en le	T@?S
s:enclos and	@He<
s:enclos so	cKI=
s:end :	4aGE
s:end january	hCJ7
s:end the	b&DZ
s:end your	DdM;
s:end {x}	6n@6
s:end ⏎	^g81
s:endet am	WY;B
s:ending is	CbN?
s:ending midnight	EgM8
s:ending on	T1HT
s:ending ⏎	]bI:
s:ends #	7g;A
s:ends {x}	]>;N
s:ends ⏎	aaA7
s:energy ⏎	@NOa
s:entre {x}	?@ZP
s:entro {x}	V89]
s:entry {x}	FKJa
s:epotnt #	94Do
s:es .	8=Lb
s:es bis	2LWS
s:est jusqu'au	GaFA
s:est pour	EIEa
s:estimat :	?T=Z
s:et ⏎	=;Ik
s:eur .	a=>G
s:eur am	AGHb
s:eur die	T@JP
s:eur ⏎	_68L
s:euro wir	aKG?
s:euro ⏎	D7Ka
s:even with	LJ<e
s:every from	FFJc
s:every you	aC:O
s:example register	KO=_
s:exces #	A;Kd
s:exhibit #	F>Ja
s:expect in	:EDe
s:expir of	HdN<
s:expir the	3bFF
s:expir {x}	G8Mh
s:expir ⏎	R[@E
s:expiration :	<jE8
s:expiration d'expiration	?EC_
s:expiry :	;hC:
s:expiry {x}	:3Em
s:f #	8JLg
s:f judge	BAJd
s:f ⏎	CAIc
s:facturación del	DJJa
s:facture le	AGFb
s:factuur #	:BFh
s:fahrzeug kombi	?S;R
s:fake triddel	aKF@
s:fall be	_XG9
s:fall on	cT@8
s:familie ⏎	>@Je
s:family #	CH?h
s:family .	KI@e
s:family ⏎	V<9W
s:farm ⏎	GaE@
s:fax #	7EKi
s:fecha cargo	VA=O
s:fecha emisión	=A?e
s:fecha la	:GHi
s:fecha nacimiento	>>;f
s:fee #	PN/V
s:fee .	Z8GV
s:fee be	d7X6
s:fee due	LK>Y
s:fee of	hDI9
s:fee the	F@Ec
s:fee you	<CAh
s:fee ⏎	a@C?
s:fees #	gGF:
s:fees .	8CGk
s:fees effective	IEJc
s:fees payable	cNM=
s:fees the	X><P
s:fiesta register	J@Mc
s:file #	TD=Q
s:file return	;CYR
s:filing d	K>Nb
s:fill the	DIe:
s:final :	aDLB
s:final for	i@Y.
s:final is	gWH4
s:final of	aLNA
s:final on	R;AY
s:final ⏎	AGJd
s:finanzreport .	CDLb
s:fine #	P<@T
s:fine ⏎	W@BT
s:finish {x}	k5G<
s:fire on	@:@h
s:fire ⏎	@PGa
s:first #	k;I;
s:first $	lOM4
s:first :	VB=Q
s:first at	_:4O
s:first certificate	@d?>
s:first cover	?EMe
s:first due	<NJe
s:first expect	3LaM
s:first free	@VBU
s:first given	CH<e
s:first in	CD:f
s:first is	H>Db
s:first of	aI=L
s:first on	^I9L
s:first {x}	h@6A
s:fitt #	<H>f
s:five .	DbB?
s:five and	>Ra?
s:fix up	bG@B
s:fixed of	@KMY
s:fixed on	DbM=
s:flat you	XC9W
s:flight #	@A>h
s:flight to	FJEb
s:for !	BILb
s:for #	3aLY
s:for :	o9U5
s:for ?	;UQJ
s:for a	aI@O
s:for about	LbF?
s:for after	CBKa
s:for and	f=U<
s:for before	^>^;
s:for book	:]b8
s:for by	</@m
s:for council	;W>Y
s:for damage	<B]X
s:for days	=H6f
s:for favourite	>J@^
s:for first	S7ZK
s:for flat	[aC=
s:for free	@:Hj
s:for fridge	DW^>
s:for from	>F@b
s:for gift	<?Be
s:for half	b@C@
s:for house	<UFS
s:for in	cE^8
s:for is	gGL<
s:for late	MdE@
s:for made	@FIa
s:for month	;b2V
s:for new	98bI
s:for of	aWH@
s:for on	dHV;
s:for pay	bIB?
s:for period	0O?]
s:for price	@5Dn
s:for quarter	X?AN
s:for rent	BINa
s:for review	J:f2
s:for runs	_7CU
s:for school	ZlA/
s:for season	7aa?
s:for service	G<?i
s:for so	FBDa
s:for tax	>FKd
s:for term	@M_D
s:for that	=ATa
s:for the	[5ZL
s:for this	UI]?
s:for time	:^DR
s:for to	Q=SQ
s:for until	VZW7
s:for up	5Q9a
s:for week	__>8
s:for who	7@;l
s:for winter	ABIb
s:for year	%hII
s:for you	>bGC
s:for {x}	1+U]
s:for £	8EJj
s:for ⏎	Z*YB
s:ford first	J@Mc
s:form #	?@Td
s:form interest	TE=P
s:form the	>KFa
s:form to	ELd;
s:form {x}	7RSU
s:fr #	?DKf
s:frai #	4IHk
s:frau ⏎	0N<a
s:free charge	D<[T
s:free for	DJFe
s:free gb	8o<3
s:free is	NaG?
s:free of	4WBS
s:free on	>Q5Y
s:free the	;A8k
s:free until	@iG7
s:free week	J>Jc
s:free with	3K8a
s:free {x}	<aW>
s:free ⏎	A1=q
s:fri mon	DF=f
s:friday .	9B>l
s:friday monday	HGEc
s:friend the	6Z>L
s:from #	9gHH
s:from :	a<8L
s:from account	c>FA
s:from am	5:Gk
s:from and	?^=Q
s:from bank	qPH*
s:from by	ZNT@
s:from card	_3HH
s:from date	7]IN
s:from finish	BCIc
s:from is	^eA/
s:from on	k-7B
s:from pm	>>UX
s:from so	aAGG
s:from through	>PBW
s:from till	>4Lm
s:from to	9aaC
s:from until	.IWW
s:from up	Z_D=
s:from year	>M]G
s:from {x}	3O0j
s:from ⏎	Va%B
s:front .	<CaM
s:front by	aKBF
s:frozen ⏎	a<DG
s:full #	HH>a
s:full :	;<Di
s:full must	eHG;
s:full {x}	aLKB
s:full ⏎	>JKd
s:fund :	a<LD
s:fund arrive	E<F_
s:galette rois	EIFa
s:gas check	J9Gi
s:gas will	N@Na
s:gas ⏎	HHDa
s:gave is	AgL9
s:geb {x}	HGFc
s:general ⏎	CI9d
s:gesamt €	dJL=
s:get #	K5<a
s:get by	U66a
s:get free	D:Eg
s:get from	T<LR
s:get to	_;LD
s:get us	UES@
s:gets on	e>B@
s:gets the	e@<=
s:give from	BJCa
s:give the	;ROX
s:give until	g:>C
s:go on	P+._
s:go the	e89B
s:go to	68Go
s:go {x}	bNM?
s:goes by	D@Fb
s:goes on	SS8M
s:goes the	X:5a
s:goes to	6N3j
s:goes until	9WDS
s:goes your	78Fo
s:good #	;7Gk
s:good .	;S<b
s:good are	T>?^
s:good to	=W>Q
s:good {x}	Ma6K
s:got on	3JKm
s:grade ⏎	?F]G
s:grant :	aFND
s:grant the	DoJ2
s:grant to	1c<V
s:grant we	X9JM
s:grant you	AiE7
s:green ⏎	Jb7=
s:gst #	@@Md
s:guarante to	=bMD
s:guarantee your	=pG0
s:guten frau	D5Fj
s:guthaben #	5FIj
s:guthaben €	1@Fn
s:gültig {x}	BiA;
s:h #	>WWG
s:h date	>BKf
s:h m	CBLe
s:h ⏎	4;g@
s:had #	IZ=R
s:had for	aMJ@
s:half #	[C];
s:half .	M>H_
s:half in	d[C5
s:half on	4ZGV
s:half service	_@LG
s:half the	a:2K
s:half until	9BDe
s:half {x}	AF=d
s:half ⏎	aBCJ
s:hall #	?FGd
s:hall {x}	XH>Y
s:hand #	cKAA
s:hand at	>If?
s:hand on	R@@W
s:hand out	<DEe
s:hand the	IZ;R
s:hand to	aA>L
s:hand {x}	AE=e
s:has be	rAc"
s:has been	kBD5
s:has come	H^@B
s:has extend	BdE?
s:has in	9Z?V
s:has made	MJaB
s:has pay	6EGi
s:has receiv	bC7F
s:has renew	@JH[
s:has the	X9GU
s:has to	A9:h
s:has told	=EVa
s:has us	I>@e
s:has withdrawn	FAIc
s:has you	fIK;
s:has your	QdJ6
s:hasta {x}	Q<DZ
s:have #	I//e
s:have .	aH?N
s:have be	LnJ)
s:have been	8@Gk
s:have by	:MWW
s:have check	bC<E
s:have cheque	iG;>
s:have clear	fCE:
s:have due	?LGa
s:have for	O>>b
s:have money	V?=T
s:have out	W^8?
s:have pay	Z47U
s:have the	Vk45
s:have this	EEHb
s:have to	gO:A
s:have with	ZH@R
s:have you	;GIh
s:have your	/?=o
s:haven't by	JQ^7
s:haven't or	CXX?
s:hb #	HaHA
s:head strategy	GFMa
s:head to	A:Jg
s:health to	?SaB
s:health ⏎	?KE^
s:hear for	CGFa
s:hear us	^;:P
s:hear you	<W^K
s:heard you	7hB;
s:held the	@I_G
s:held {x}	FHGa
s:hello !	EHb@
s:hello .	N_M?
s:hello ⏎	2Po6
s:her on	N37e
s:hereby that	AHLa
s:herr ⏎	8X>R
s:het bedrag	SD?U
s:het op	[55S
s:hi !	aKN;
s:hi ⏎	7MXP
s:hiermit ich	A@^G
s:hiermit wir	K@I_
s:hire #	^<DS
s:hire the	<cGD
s:hire {x}	D@Jb
s:his on	O;Aa
s:ho #	JaLB
s:hold #	^NH@
s:hold on	5h@F
s:hold the	:];Q
s:hold to	:d>D
s:hold until	X*bS
s:hold us	CcG=
s:holder you	HfJ9
s:holiday :	I;Kc
s:holiday runs	C=Nf
s:holiday {x}	IH?b
s:home #	^><K
s:home book	@cAB
s:home is	>FCa
s:home on	9N[U
s:home your	:?Y]
s:home ⏎	@NaC
s:hospital #	Y=AK
s:hour #	?GHf
s:hour ⏎	KL@]
s:house #	:EKe
s:house the	XZ@A
s:house ⏎	S:SS
s:höhe #	MD?Y
s:i .	_Q>;
s:i have	LEa5
s:i it	aH?F
s:i my	bGCD
s:i on	GBIb
s:i to	:BHh
s:i you	3WBf
s:i your	R>9^
s:i ⏎	6_Y@
s:i'd it	m?<7
s:i'll it	<IHc
s:i'll the	>HFf
s:ich um	cF:G
s:id #	+L;j
s:id de	E>Ee
s:if #	[;;N
s:if after	W?CP
s:if book	6C:n
s:if by	VAe9
s:if can't	=;j<
s:if cannot	_I?K
s:if could	s;50
s:if do	E8_M
s:if don't	4lI=
s:if have	QXU6
s:if haven't	HaHE
s:if is	[W>C
s:if look	C@d<
s:if need	B?aI
s:if order	<7:o
s:if out	fC=@
s:if pay	iGC6
s:if rather	T^D:
s:if receive	bNM>
s:if settle	OI@Y
s:if sign	EF?b
s:if think	GFb<
s:if want	8cL;
s:if £	nMF2
s:ihnen €	3FKl
s:ihr endet	@Z[>
s:ihr ist	EaC?
s:ihr vom	M?Lb
s:ihr von	@HK_
s:ihr ⏎	GIFa
s:ihre #	DfG<
s:ihre :	ADCa
s:ihre am	_9GG
s:ihre bis	^IP9
s:ihre ist	2XZN
s:ihre vom	@OEW
s:ihrer vom	K;Jf
s:il abbonamento	<Z8O
s:il ⏎	P6=_
s:important and	LbF?
s:in #	"=Ya
s:in :	h3*G
s:in account	<W3_
s:in and	KjS3
s:in area	KIAc
s:in at	CF;c
s:in ballot	?HK]
s:in bank	*;5y
s:in bite	cML=
s:in by	k^B-
s:in c	?KB]
s:in card	IJ=a
s:in case	QQ@O
s:in draw	>FJf
s:in empty	]E@I
s:in envelope	eGQ8
s:in from	;9Hn
s:in go	h??;
s:in hall	EW9Z
s:in hand	XD_8
s:in house	TJa=
s:in library	IN?d
s:in mail	6E<k
s:in name	Bk[1
s:in of	SV7Z
s:in office	[@PG
s:in old	F@Ia
s:in on	A07n
s:in part	Z<GL
s:in phone	RJ?Z
s:in post	8D@k
s:in road	K;If
s:in shop	bVI<
s:in street	B9Bn
s:in the	d69N
s:in time	:B;k
s:in tin	]KX8
s:in uk	LM=c
s:in until	+YMM
s:in up	<J<a
s:in von	V>=R
s:in wage	:KMe
s:in week	YF;S
s:in whereof	CHGa
s:in year	AEIa
s:in your	aP;A
s:in zone	?=Cg
s:in {x}	TN/U
s:in ⏎	L<Ja
s:inc ⏎	@CId
s:incident ⏎	E=Hb
s:income ⏎	CDMa
s:informamo que	@^HF
s:information for	LbF?
s:information of	C=Lf
s:installment #	a@JD
s:instalment #	jHJ8
s:instalment $	nJM3
s:instalment be	;EFg
s:instalment of	S>EP
s:instalment on	;MLe
s:instead {x}	T<JY
s:insur ⏎	FFKa
s:insurance at	5]EH
s:insurance your	JmI3
s:insurance {x}	LoK0
s:interest $	@NPa
s:interest %	_SK;
s:interest added	?IFc
s:interest file	TE=P
s:interest for	H8Kg
s:interest to	=;Hk
s:interest {x}	@FKe
s:internet #	CJJb
s:into account	&@aj
s:into bank	?MGa
s:into on	;=Jl
s:into pay	BKOa
s:introductory on	DaMA
s:inv :	CDHh
s:inv ⏎	ZE@J
s:invoice #	]3:J
s:invoice :	Y<9N
s:invoice date	?EKg
s:invoice due	.IAr
s:invoice for	?KLb
s:invoice {x}	[;>Q
s:invoice ⏎	9?8l
s:ip server	BKNb
s:is !	G.8j
s:is #	u"(;
s:is .	]H]:
s:is :	]=8P
s:is ;	=8Pf
s:is a	5a7^
s:is after	/VRc
s:is again	J?RT
s:is and	S?5[
s:is as	V]I?
s:is at	kW2.
s:is back	M5_J
s:is be	~/1/
s:is before	K/4d
s:is by	kNN%
s:is clos	8H>k
s:is for	K].R
s:is force	=X?N
s:is from	Z(3_
s:is good	XI>N
s:is here	>ZIQ
s:is if	VA=U
s:is in	]<?T
s:is into	IFKa
s:is its	9B@k
s:is off	5;Hm
s:is on	LaMA
s:is one	8gI>
s:is only	>S@T
s:is or	X<ET
s:is paid	dDJ>
s:is say	aUG?
s:is so	hX62
s:is the	^>IK
s:is through	WfD7
s:is till	PX?I
s:is to	;d"Y
s:is tot	3K._
s:is up	Fr74
s:is with	LA<^
s:is within	eBE?
s:is your	8?<m
s:is {x}	M_U@
s:is ⏎	3>6p
s:isn't by	l67D
s:issu :	DT@R
s:issu expiry	N=Oc
s:issu {x}	]V7E
s:issu ⏎	dS8B
s:issue :	8RDU
s:issue de	>>Dc
s:issue {x}	aaE;
s:issue ⏎	S_=@
s:ist zum	GP]@
s:ist {x}	:X@V
s:it .	B;aL
s:it a	^^6>
s:it an	]E@I
s:it arrive	?HGa
s:it at	P;ZH
s:it be	J^"Q
s:it before	iE9>
s:it by	]+NH
s:it due	AD@f
s:it for	a^;;
s:it from	>[CU
s:it good	>V?a
s:it here	dGAB
s:it later	a7T<
s:it me	lC5<
s:it monday	E>=e
s:it no	C8;j
s:it now	[=a<
s:it on	<Y*[
s:it or	aE2N
s:it paid	dIJ<
s:it runs	@FJ]
s:it so	FKaA
s:it take	H?WV
s:it the	F+^[
s:it to	I^5P
s:it us	I.^N
s:it we	[;]5
s:it with	W?WC
s:it you	iA>=
s:it your	F(Qa
s:it {x}	.RYY
s:it ⏎	]Z1D
s:it'll in	7E>j
s:it's in	aFCD
s:it's on	8c>E
s:it's until	=U=T
s:its and	>HKd
s:its by	G?RX
s:its on	IS2S
s:jahresbeitrag #	_JK@
s:jan #	gII:
s:je is	:57l
s:john ⏎	;AIj
s:julie ⏎	I=Me
s:jury ⏎	F9_K
s:just #	@GHb
s:just nudge	IdE;
s:k ⏎	8Z8T
s:katz :	FBHa
s:katz date	IDLa
s:keep the	N^?I
s:kids free	DBBa
s:kindly by	PFa9
s:kindly it	cKJ>
s:kindly on	aKLD
s:kindly payment	bKE@
s:kindly that	UaD>
s:kindly this	aGS6
s:ksh .	I;?c
s:ksh receiv	@MJ^
s:ksh {x}	dGL<
s:ksh ⏎	[58Q
s:kundennummer #	DDJa
s:kwh #	?KMf
s:kyle born	FEGd
s:können bis	>XZ:
s:kündigung am	<PH[
s:l #	HDLb
s:l d	KDMa
s:la .	:@YU
s:la :	2C?q
s:la ante	V9QK
s:la de	a[N6
s:la del	B1;k
s:la des	JL=d
s:la disdetta	<?:h
s:la el	a;AE
s:la patente	I1Io
s:la sera	N=8_
s:landlord until	BCDa
s:landlord you	BAMd
s:lane :	BLLa
s:lane view	G5Nj
s:las empiezan	EABa
s:last #	bFK?
s:last .	OaJ<
s:last :	HR2U
s:last by	Y?5R
s:last day	Bj9@
s:last for	dPS:
s:last increase	;IMe
s:last is	NcA@
s:last of	SZ-D
s:last on	?VZI
s:last payment	]WO@
s:last receiv	6?Ln
s:last to	V@ZE
s:last was	<>Fl
s:last with	>a^?
s:last without	dEK=
s:last work	D4Do
s:last you	V_E;
s:last your	:[@N
s:late :	aF@H
s:late {x}	>E_P
s:later .	EGEb
s:later the	gGA<
s:later {x}	=BT^
s:latest .	6H?l
s:lawn ⏎	B>?f
s:le .	[G@Q
s:le de	[a2?
s:le el	::=i
s:le et	K?YM
s:le la	2B8q
s:le que	a><D
s:le sera	9=^S
s:le versement	@FAc
s:lease :	>KKY
s:lease be	H<Od
s:lease commence	I8Nd
s:lease is	;aIE
s:lease on	DeK>
s:lease the	=RGT
s:lease up	>YHM
s:lease your	CgM8
s:lease {x}	Y8JU
s:lease ⏎	F7Kg
s:leav account	tCK*
s:leav bank	cCX7
s:leav on	/W:a
s:leave :	@CCh
s:leave by	=c@?
s:leave in	d@9F
s:leave on	SY6J
s:leave remain	DbC@
s:leave {x}	<aHE
s:left #	FaJ@
s:left from	T9^J
s:left it	?RIT
s:left the	V^D9
s:left your	CaFC
s:left ⏎	7[5S
s:les de	b95F
s:less #	<T[I
s:lesson on	OX?M
s:let have	S%ZJ
s:let know	'c_7
s:let office	BAbA
s:level at	a>9M
s:levy #	cFD@
s:levy r	@LNa
s:library the	?F]J
s:lic anx	G;Mf
s:licence #	9g5@
s:licence from	M?Ma
s:licence hold	EbL=
s:licence occupy	EaIA
s:licence since	H>Jb
s:licence the	4UDV
s:licence you	GgC=
s:licence your	GbK>
s:liebe ⏎	EBDe
s:lift ⏎	Y15Z
s:limite paiement	aDIB
s:line #	8>Dn
s:list ⏎	7>aa
s:loan #	S4BX
s:loan c	gFM9
s:loan on	<WHQ
s:loan paid	=FMe
s:lodg the	]:OG
s:look .	Ea?K
s:look for	J@6_
s:look it	M>JX
s:look the	>==k
s:look to	MFaE
s:look your	8K:b
s:loopt op	AaDC
s:lop :	=IOd
s:lot {x}	CBMd
s:lot ⏎	R=7a
s:lovely in	JKe;
s:ltd #	>MMb
s:lucky .	JFHa
s:límite pago	Z@@K
s:m #	GBDg
s:m .	FIDd
s:m on	WaD?
s:m verhoeven	DACb
s:m ⏎	P/bF
s:madame ⏎	9QJ^
s:made you	W=^C
s:made {x}	>LKd
s:mail a	WA<R
s:mail later	BIDa
s:make #	;JGf
s:make by	SJZ>
s:mandate cineplay	9UK^
s:marble cookware	@;Bj
s:marlow library	?P]E
s:martha example	<GGa
s:masern röteln	IEHa
s:maturity ⏎	6aJO
s:may be	BEGb
s:may have	fKE<
s:may in	O<TT
s:may the	?SSO
s:me #	O=aI
s:me by	X<[9
s:me it	JK^<
s:me sat	GL?^
s:me {x}	?B=i
s:medical ⏎	LE>d
s:meet the	G>Bh
s:member #	FDGa
s:member the	:dJI
s:member {x}	EaW<
s:membership on	??>d
s:merci nous	[=Z6
s:meter #	DKHa
s:meter bill	LDNa
s:meter {x}	aJHB
s:mevrouw wit	G5Ij
s:microsoft ⏎	MANa
s:mid {x}	C@Ff
s:midnight {x}	@DDc
s:mile date	G8Jg
s:mill ⏎	A>]J
s:min #	V^D@
s:minimum #	RF=U
s:minimum $	;MLf
s:minimum is	FeN:
s:minimum £	aLFA
s:minorée €	aKLA
s:minut the	CKGa
s:mise circulation	ACGd
s:miss of	hMN8
s:mois décembre	CBBe
s:mon thu	=:[R
s:mon ⏎	FHBb
s:monday .	:E@g
s:money #	kIG5
s:money be	:ILf
s:money by	iE@:
s:money in	fMC=
s:money the	jF=7
s:money to	AHKa
s:money your	aH^8
s:money {x}	9ADh
s:month $	;GEg
s:month be	[=FJ
s:month from	dZG9
s:month of	eJL=
s:month policy	JANa
s:month so	g@B=
s:month the	/X1c
s:month your	5aIX
s:month {x}	cmL)
s:month ⏎	X(7_
s:monthly #	b?AA
s:monthly $	J:I[
s:monthly fee	:DMk
s:monthly parasite	GFHa
s:monthly pass	BM>Y
s:more a	FKEa
s:motion reach	EMd;
s:motor ⏎	;THa
s:moved on	<:Dl
s:mr .	1N>i
s:mr by	;Fi8
s:mr mrs	>JFa
s:mr the	[;ER
s:mr your	=cZ:
s:mr ⏎	7L7a
s:mrn #	I=Fe
s:mrs .	^A=R
s:mrs by	:FaW
s:mrs ⏎	4R@Y
s:ms your	@X^D
s:ms ⏎	>IC]
s:mump #	HDGb
s:must back	aPD:
s:must be	dVE9
s:must canada	=c@?
s:must done	W>UG
s:must in	t?7/
s:must left	8i7A
s:must lodg	@Za5
s:must out	>G;^
s:must paid	e17E
s:must postmark	aGH@
s:must receiv	^6TB
s:must renew	CaHB
s:must replac	AbE>
s:must the	8&dY
s:must this	V<QJ
s:must us	^VQ'
s:must with	C;La
s:must you	.X8n
s:must your	8ILa
s:my by	iFV.
s:my on	?GFe
s:n #	HBAb
s:n ⏎	WY5F
s:na #	HDLc
s:nachzahlung €	I>?]
s:name microsoft	MANa
s:name the	FKd:
s:natural on	FdF>
s:nd due	@LHb
s:nd ⏎	aAAD
s:ne pas	6?Fl
s:nearly .	?LJ]
s:need #	yA6)
s:need $	gF@;
s:need be	9fRG
s:need by	lC::
s:need pay	A>@e
s:need ⏎	M?Mc
s:net #	'FJ{
s:net .	fH<@
s:net ⏎	j95>
s:new #	X5CV
s:new .	=FDi
s:new :	a3RI
s:new by	J_>G
s:new expir	;HF]
s:new for	Q@KV
s:new from	Z<YN
s:new in	6[3b
s:new is	a88T
s:new ny	fMI;
s:new of	D>Mg
s:new on	J18h
s:new start	8ZBN
s:new will	'7@|
s:new ⏎	@;;l
s:next .	?CZL
s:next :	Z?8O
s:next around	CDKb
s:next come	19dM
s:next date	WV>D
s:next day	a<2K
s:next due	"a_A
s:next is	B9[R
s:next of	Ga=C
s:next on	L87b
s:next payment	i9GD
s:next read	4;;s
s:next to	X?6Z
s:next will	C>Id
s:next {x}	==Ta
s:next ⏎	Y<K_
s:ni #	AEIc
s:nicht .	M4aE
s:niet .	iB::
s:night £	=EHg
s:no !	?HWV
s:no #	D]5R
s:no .	c05Y
s:no :	e:CA
s:no after	=eC?
s:no be	<SDS
s:no cs	GIJb
s:no fee	:A@h
s:no for	B>Gf
s:no h	HLDb
s:no in	;AV_
s:no need	=EZX
s:no on	HE8d
s:no up	@SFY
s:no will	7AEk
s:noch zum	DcG<
s:normal date	BFMb
s:normally #	CGMb
s:not !	CBDb
s:not .	GDBd
s:not :	UcD9
s:not after	3^CJ
s:not bill	ECCb
s:not for	KfA>
s:not in	bK_4
s:not on	C/=p
s:not receiv	bLH>
s:not renew	BaL@
s:not so	XYK=
s:not the	[RP?
s:not to	B/8q
s:not until	H8Dd
s:not you	:^S@
s:not ⏎	6SEi
s:note #	CKKa
s:note the	W?IO
s:noth pay	1B?q
s:noth the	;[FO
s:notice #	FBHd
s:notice .	G<Jd
s:notice :	H0Em
s:notice annual	C@;g
s:notice the	6I=f
s:notice you	@V?[
s:notice your	;TGS
s:notice {x}	F;Ji
s:notice ⏎	K96i
s:nous parvenir	fF?>
s:now #	gTX/
s:now $	F>Jb
s:now .	GG>b
s:now by	N=:Z
s:now it	Gc?=
s:now noth	FBMa
s:now until	bT=9
s:nr #	0[@R
s:number #	aJ:L
s:number b	>DOg
s:number be	=CDe
s:number date	X@8N
s:number dc	kFN5
s:number deposit	?GOe
s:number page	AMMb
s:number {x}	Rb<B
s:nummer rond	=^<J
s:nur bis	<[:O
s:nur €	<8Ag
s:o #	_5AN
s:o box	D@Ib
s:objection the	?Df<
s:oblig you'd	OI@Y
s:of #	ZN5M
s:of $	=IKe
s:of %	SE@Y
s:of .	T43a
s:of account	eAK=
s:of are	b,8a
s:of award	^5JK
s:of bill	:HLf
s:of by	U:ZD
s:of card	DdL=
s:of charg	>KNd
s:of company	AI;j
s:of date	1X7U
s:of deposit	a[G9
s:of due	3KEm
s:of employment	K@Kb
s:of euro	_=>H
s:of expir	7[AK
s:of finish	GaNC
s:of flat	8aIJ
s:of for	X@GP
s:of goes	HaJI
s:of half	@FLb
s:of holiday	EA?c
s:of is	cR=<
s:of ksh	cHN=
s:of last	;IMe
s:of letter	?bN@
s:of library	_7;X
s:of month	XE8Q
s:of new	:=aI
s:of notice	C?]O
s:of on	Ph3<
s:of parti	>HIc
s:of passport	ITa?
s:of per	cLL>
s:of period	[:K[
s:of premium	<gL;
s:of receiv	@JNb
s:of season	;HI]
s:of security	BAJc
s:of test	D]>L
s:of to	F[?N
s:of until	H2Go
s:of was	3IKn
s:of wedd	R?FS
s:of will	B/Za
s:of you	bIJ=
s:of your	7<Ij
s:of {x}	^_5:
s:of ⏎	aaA:
s:off #	=7=m
s:off :	:=Fe
s:off card	I0@d
s:off cheque	aLO?
s:off electricity	FGGa
s:off from	A@Ag
s:off monday	H<@i
s:off on	O]L?
s:off you	R=6b
s:off your	D=]R
s:off {x}	457y
s:off ⏎	<LOW
s:offer on	IAMb
s:office #	AEGc
s:office later	aBX:
s:office the	M;:a
s:office to	F<_J
s:office your	S<[@
s:office {x}	5E=l
s:office ⏎	@?Gf
s:ohne bis	aDEA
s:old #	G<Lg
s:old :	90@t
s:old is	c8BO
s:on !	Y9[G
s:on #	;FW[
s:on :	DM8a
s:on ;	_3PE
s:on about	9>>p
s:on account	Gd=C
s:on after	*J=o
s:on and	PQ/V
s:on as	FDKa
s:on at	M[Z@
s:on back	bB>E
s:on but	c<4K
s:on by	Z;TH
s:on card	1W1g
s:on day	h=;@
s:on first	d:Y5
s:on for	W]6D
s:on if	@GFb
s:on is	GO@Z
s:on it	7IYR
s:on last	,PGg
s:on next	Y7=R
s:on not	O?BY
s:on or	BFIb
s:on phone	CKEc
s:on roof	?Wa;
s:on saver	@aFC
s:on so	bX3;
s:on statement	YA_<
s:on term	OX<T
s:on that	f@D>
s:on the	6NcO
s:on two	2DAj
s:on until	+>1n
s:on van	T;aF
s:on way	MA?^
s:on we	F9Eh
s:on will	IECa
s:on window	<WNS
s:on with	=JLe
s:on year's	Q4d?
s:on you	P9_N
s:on your	ZW:C
s:on {x}	3MTa
s:on £	gIE<
s:once know	^C@H
s:one .	7PEc
s:one :	b?;J
s:one and	FDb@
s:one by	oFQ,
s:one from	b>AC
s:one get	U>C_
s:one is	bIHC
s:one on	AW@U
s:one start	<bJD
s:one the	9;]a
s:one to	ZWK=
s:one you	DbG?
s:one your	=^@M
s:one ⏎	N;@b
s:only #	-T<o
s:only the	^d@0
s:only up	=hF?
s:only {x}	>:@j
s:op .	ZEY@
s:open #	P9Ca
s:open :	>@ZO
s:open at	:WEU
s:open the	53Th
s:open {x}	92jB
s:or #	D8^J
s:or .	<CZX
s:or a	bFIA
s:or by	C]Z3
s:or form	BL>b
s:or in	bHM;
s:or it	dDJ?
s:or the	W;OL
s:or up	U[<:
s:or without	@EXR
s:order #	;DGf
s:order be	S8>[
s:order by	=FPY
s:order date	@GMd
s:order noon	BLFa
s:order set	T>ET
s:order the	;Faa
s:order to	F?Jb
s:order your	BbH@
s:order {x}	9C<l
s:original date	A>@e
s:other #	]?AK
s:other .	O@B^
s:other are	^[H9
s:other has	=ICe
s:our #	U:MQ
s:our .	H;6i
s:our :	:CGi
s:our account	fMM9
s:our and	AKDd
s:our at	I:Cb
s:our by	WaT1
s:our clinic	FJg:
s:our for	6@aU
s:our from	9HCf
s:our in	FaMB
s:our is	ZA@S
s:our of	OCBd
s:our on	?Q:Z
s:our says	A@Gg
s:our to	BaJD
s:our will	5CBk
s:our with	>=Ik
s:out #	9>n9
s:out .	aR?H
s:out date	<nD4
s:out it	CC8i
s:out on	>VIR
s:out the	G@j=
s:out your	c'AO
s:out {x}	a;KF
s:out ⏎	:7Ll
s:outside .	@bCA
s:outstand #	Z;6O
s:over #	5O]P
s:over last	<Z[>
s:over month	@OOa
s:over s	:GAj
s:over the	bLBB
s:over your	aFCA
s:over ⏎	>F?e
s:overdue :	BH:f
s:owe #	m9@9
s:owe service	?XEN
s:owe £	8HKh
s:owes #	H<;a
s:owing #	jNK6
s:owner pay	eMJ9
s:p #	hAG=
s:p a	HaK@
s:pack #	K>Mc
s:paga el	f>><
s:page #	3CHn
s:page of	Q#>a
s:page ⏎	CAHe
s:paid #	S28W
s:paid .	^9=K
s:paid :	+]IM
s:paid by	]/4P
s:paid card	,5Ew
s:paid off	aaC3
s:paid on	a0NP
s:paid or	iFE<
s:paid thank	DIEa
s:paid the	b*PC
s:paid to	EcD?
s:paid too	;I?g
s:paid you	L.U]
s:paid your	3AEo
s:paid {x}	AT8Z
s:paid £	bMGA
s:paid ⏎	a09J
s:painter on	CB?e
s:pan #	FAHb
s:paper the	a>[;
s:par .	HA@a
s:par avant	dHC<
s:par le	U>6Y
s:paragraph the	FKaA
s:parent :	C>?e
s:park #	EO?a
s:park a	DB?d
s:park at	?]<L
s:park is	=W?U
s:park on	@HD]
s:park ⏎	=?Fh
s:part labour	=]BK
s:part the	Y;[B
s:parvenir le	Y@?N
s:pass #	SZ?D
s:pass ⏎	;S8Y
s:passport :	^W<A
s:passport on	BO?X
s:past after	cBJ@
s:patient #	TB=R
s:patient :	EDMa
s:patrick's clos	EIGb
s:pay #	e),K
s:pay $	K>DZ
s:pay :	:2Ct
s:pay amount	fCA=
s:pay bill	bMI?
s:pay by	eA=C
s:pay claimant	kLH4
s:pay date	eNN<
s:pay for	^=Z@
s:pay later	aJI@
s:pay of	6HLj
s:pay on	B;Bb
s:pay or	k9?<
s:pay penalty	aIDB
s:pay sdge	bIB?
s:pay the	a@/I
s:pay this	@^KI
s:pay to	[>II
s:pay until	8TGa
s:pay your	C>=d
s:pay {x}	)@ak
s:pay £	AGIa
s:pay ⏎	^9BO
s:payable #	U5RN
s:payable :	OF@Y
s:payable advance	aKFA
s:payable full	kKL5
s:payable or	U?@Q
s:payable the	T?@P
s:payable you	S?CV
s:payable your	8AHg
s:payable {x}	2FHq
s:payer le	S7<U
s:payment #	j;5<
s:payment .	f7I?
s:payment :	69@p
s:payment account	jLG8
s:payment be	K65^
s:payment by	o@@/
s:payment coverage	LbF?
s:payment date	b<BA
s:payment for	;GLe
s:payment the	G??_
s:payment to	T@BP
s:payment you	F98a
s:payment your	d_J3
s:payment {x}	A8Ra
s:payment ⏎	_77H
s:payout #	2AEm
s:penalty £	eFJ<
s:pencill in	GF@b
s:pennine bank	A?Af
s:pension up	G@Lb
s:people .	^@KD
s:per .	aWS7
s:per ⏎	U^=D
s:period :	?7Mk
s:period charge	BAMe
s:period insurance	EaEB
s:period lot	@BKf
s:period on	^WJ:
s:period the	F9Hh
s:period to	La>E
s:period {x}	Ge=@
s:period ⏎	?]YA
s:periodo :	U>CQ
s:periodo del	DLFc
s:periodo facturación	@EFc
s:periodo {x}	E@Lf
s:permit the	?gD>
s:permit to	JlJ0
s:permit ⏎	Z:aD
s:personal .	a?EE
s:pesa show	YG>P
s:phone is	T_M<
s:phone on	>A@h
s:pick from	>;Ah
s:pick until	<=dC
s:pick up	L9=a
s:plac {x}	EIFb
s:place birth	HEMa
s:place the	=cY:
s:place to	P>a:
s:plan #	Ne1G
s:plan .	DaFC
s:plan :	Z:YF
s:plan by	@:U[
s:plan on	OH;X
s:plan you	C@aQ
s:plan your	IiH6
s:please $	hKJ8
s:please and	<[KV
s:please before	O]<>
s:please by	]56W
s:please in	TFc1
s:please it	C.k'
s:please or	TE5a
s:please that	a<>I
s:please the	/@vK
s:please this	cT:>
s:please us	r3<@
s:please your	D_i/
s:please £	WK>M
s:plot :	I?]U
s:plot b	A9Bi
s:pls by	bJE?
s:plus .	@9=f
s:pm to	Kk?6
s:pm {x}	5<]N
s:pm ⏎	=?XT
s:po #	PY?K
s:point #	B9Ai
s:policy #	;XFN
s:policy $	GbI?
s:policy .	5WGS
s:policy :	=h?>
s:policy date	=ND[
s:policy on	:UAQ
s:policy renew	L@ZP
s:policy {x}	YzI#
s:policy ⏎	F@Fh
s:pop and	TB=Y
s:por ante	aFa4
s:pos #	EH>h
s:pos ⏎	HMFa
s:post back	:FeA
s:post by	=HTW
s:post you	@Z8T
s:postmark later	eF@>
s:power attorney	EeL>
s:power be	R?A[
s:premis #	F>Me
s:premium #	^[?>
s:premium due	T=DS
s:premium ⏎	^6CJ
s:prend le	<[=J
s:prepaid #	<CDh
s:present ⏎	BJLa
s:presentation {x}	JNBa
s:president title	CDKb
s:previou $	=OOc
s:price #	8BGg
s:price due	qE<-
s:price on	:7Jl
s:price one	C@Ec
s:price to	M>FZ
s:price until	A=Lf
s:price your	@SLY
s:print :	?A;q
s:prior :	bON>
s:promis pay	>GBd
s:promoción del	EHGa
s:promptly if	bMI?
s:prélèvement #	iHL6
s:próxima :	=a?M
s:pump ⏎	?;aR
s:purevax vaccine	IFBb
s:put on	a3OH
s:put right	bG?B
s:période {x}	C;Kd
s:qty ⏎	GKCb
s:quarter {x}	d;HJ
s:quote until	D:Gf
s:r #	h15D
s:r .	bGCA
s:r paid	AALe
s:r ⏎	S>6X
s:ra bonfanti	GCDa
s:ra ⏎	BD@f
s:rabi #	IFBb
s:rabi :	>4aF
s:rabi given	EH;a
s:ran on	C:Ie
s:rata il	aFF?
s:rate are	>:Ig
s:rate from	B>Me
s:rate the	caN6
s:rate your	5kE;
s:rate €	gAM9
s:rate ⏎	8SAa
s:rather it	B=j8
s:raúl sanz	BBEf
s:re invoice	<NId
s:reach .	aBDB
s:reach bank	<HCd
s:reach by	W*KT
s:reach in	ALIb
s:reach no	G@TT
s:reach on	3S>b
s:reach treasurer	HCBe
s:reach ⏎	Rf99
s:read #	dIF@
s:read .	^^E8
s:read :	D:Ji
s:read {x}	S<B]
s:read ⏎	B;@j
s:ready collection	]A8J
s:rebate #	iHJ4
s:recall ⏎	C?Ea
s:receipt #	=GDi
s:receipt :	BEJf
s:receiv #	EA5f
s:receiv the	Z@^7
s:receiv you	cKL?
s:receiv {x}	R?DY
s:receiv ⏎	8XDR
s:receive #	?EId
s:rechnung #	-7Av
s:rechnungsbetrag €	aIJ>
s:rechnungszeitraum {x}	JCHa
s:recibo #	6JNj
s:record your	?JaC
s:record {x}	J:Lh
s:ref #	6RCa
s:reference #	k7A9
s:reference ⏎	E=Hf
s:refill #	=]CI
s:refund #	:=9m
s:refund :	AEGb
s:refund the	W?@Q
s:refund {x}	>E?g
s:reg no	IGKa
s:register #	:H][
s:register your	O>Hc
s:registration .	N0Fi
s:registration a	@VHO
s:registration {x}	bcJ2
s:registration ⏎	AAMe
s:reiseversicherung am	@W>O
s:releas {x}	2ADo
s:relevé compteur	AACb
s:remain #	Wa?2
s:remain .	^9Y=
s:remain force	IbK?
s:remain until	;cEH
s:remainder #	PI_:
s:remedio ⏎	HBGc
s:remind that	PaF<
s:reminder {x}	9MHf
s:remit #	cMI>
s:ren {x}	HgL9
s:renew domain	@JK]
s:renew it	:SFV
s:renew the	cZC<
s:renew your	>[HI
s:renew ⏎	e<M?
s:renshaw {x}	HGIa
s:rent #	a6@G
s:rent for	cC?D
s:rent not	D>=c
s:rent paid	<ILc
s:rent the	_<=H
s:rent you	eVK7
s:replacement should	AB?c
s:reply by	CFh5
s:reply this	FGb?
s:report :	CAAh
s:report ⏎	8IfC
s:request you	[=BS
s:request ⏎	8=?j
s:requir pay	aMOA
s:reserv you	HCIc
s:residence .	JANa
s:resident the	JBIa
s:resort ⏎	D@Ja
s:restart {x}	c>BC
s:restmüll {x}	H=Lg
s:result be	@ECf
s:result the	aIM@
s:retail #	J@Md
s:return #	jJB7
s:return by	ADdA
s:return christma	BEIa
s:return this	BL>b
s:return to	?>=h
s:return you	7@:l
s:return ⏎	AZ>M
s:ridgefield #	=eJ<
s:ridzuan ⏎	DGGb
s:right the	QT6Q
s:right use	CM@X
s:rijbewij geldig	IbF=
s:ring by	=FaH
s:rm ⏎	L=?^
s:road be	>:Ag
s:road on	QX=J
s:road ⏎	>YaA
s:roll #	bNN@
s:roll .	;PFa
s:room #	9W;b
s:room .	=;Vc
s:room the	FB@e
s:round the	?@Dd
s:roy date	GHJa
s:rs #	d'QC
s:rs due	mKB3
s:rs is	dGI<
s:rs ⏎	a35L
s:rsa ⏎	@ZEJ
s:rue ecol	hJL8
s:run :	FaI@
s:runs on	Vk?1
s:runs {x}	a6QW
s:régler le	]:;K
s:röteln :	HDGb
s:s #	S"YO
s:s date	CBCg
s:s katz	EBJa
s:s {x}	@vJ)
s:s ⏎	HCHc
s:sa #	@KIa
s:safety ⏎	EY?N
s:said .	dPC;
s:sale :	H@Jb
s:sale {x}	=;?l
s:sat #	8A4s
s:saturday and	YHa>
s:save #	?HId
s:save %	=<Af
s:saving ⏎	?>Eg
s:saw on	C;Gg
s:say by	49fV
s:say the	V9BX
s:sc ⏎	?QGS
s:scaffold up	ABKa
s:schedul date	K>WU
s:school at	BF<i
s:school by	XJ@V
s:school ⏎	@RB[
s:se ante	5CAl
s:se el	1O9^
s:se en	S=ES
s:se le	?Z>N
s:season on	<EDf
s:season £	=MNc
s:seat a	I8WT
s:seat ⏎	:[AV
s:second #	kGD8
s:second of	P>CT
s:second on	aDBD
s:second payment	bLK<
s:second £	iON7
s:second ⏎	dY<9
s:section d	H>La
s:section detail	LbF?
s:see by	^C>G
s:see important	LbF?
s:see on	W8<Q
s:sees through	JaFF
s:sehr frau	4O=a
s:sehr herr	?TAS
s:semesterbeitrag #	V?IM
s:send #	aE1U
s:send a	?@f9
s:send back	:[ZF
s:send before	Q<8^
s:send by	c6DD
s:send on	BIHa
s:send photo	@Bc>
s:send the	JEaA
s:send to	N:J]
s:send your	QRa4
s:sent the	bDEE
s:sent your	9;>m
s:sera .	B<]J
s:sera au	<EKd
s:sera le	X::V
s:sera sur	W=TH
s:serial #	>ZCN
s:seront le	?JHb
s:server #	BKNb
s:service #	aVD=
s:service .	HAaE
s:service :	3c-Q
s:service be	^9LU
s:service bill	?@Ie
s:service date	H3Ko
s:service s	6]CI
s:service will	;@Lg
s:service {x}	7^=L
s:service ⏎	2a3M
s:session {x}	BK:j
s:set on	CB@b
s:settl the	iE?8
s:settle with	cABE
s:sex ⏎	I@Ga
s:shall credit	9GIi
s:shall for	a:FO
s:shall in	XYL@
s:shall on	4aCH
s:shall the	aWB<
s:shall your	^@HG
s:share #	fFH<
s:share the	J<<^
s:sheet of	9IIj
s:sheet the	T=VP
s:should by	T54Y
s:should come	8IFh
s:should here	^;LD
s:should in	TC3Z
s:should it	0A>p
s:should the	8IcL
s:should to	A>cT
s:should with	M9PV
s:should you	8=<j
s:show #	7;_a
s:show the	aI@I
s:show your	<FGi
s:shut #	^B<G
s:shut {x}	GECd
s:si ante	GIb;
s:si payez	aKFB
s:sich bis	=GaC
s:sie #	@=<g
s:sie .	C<>f
s:sie am	R>VL
s:sie betrag	aICB
s:sie bitte	[?S<
s:sie nicht	;aBU
s:sie rechnungsbetrag	aMI?
s:sie zum	J9g=
s:sig teresa	GCDa
s:sign and	=?YX
s:sign before	9@UY
s:sign by	69Fk
s:sign send	HKa?
s:sign the	9@@j
s:sign {x}	T;BX
s:signature du	EeC;
s:since .	AkY/
s:since and	?VaF
s:since ⏎	:O<Z
s:so #	aB@J
s:so .	WN=M
s:so as	bJD>
s:so by	aABG
s:so can	:HBg
s:so come	;aCX
s:so do	e]<1
s:so i	[Ba5
s:so is	I>;b
s:so it	kEP3
s:so need	Wa<5
s:so to	aD:P
s:so we	_AR=
s:soit plus	dCB?
s:sold not	GB@g
s:sold your	>THW
s:solde au	?DGc
s:sorry the	AIMb
s:sort by	jG?9
s:souscrit {x}	C<Ed
s:specimen :	;FCd
s:spend #	9CGl
s:spend before	;a9O
s:spätesten {x}	:CZa
s:sr %	C9Ii
s:st #	KDNa
s:st $	cLN=
s:st due	fNL:
s:st hospital	BD=i
s:staat .	5HIj
s:stall the	=DHa
s:stamp your	?V@N
s:stand on	QaM@
s:start #	ER<S
s:start .	T;Fb
s:start on	Q5_I
s:start the	[G]?
s:start your	@6Jk
s:start {x}	6VFS
s:start ⏎	:^=I
s:state on	@XGP
s:state statu	K>Nb
s:statement :	I3Fk
s:statement account	6=Go
s:statement be	=FJg
s:statement for	@AIf
s:statement from	M=Md
s:statement the	@FaJ
s:statement this	HFMa
s:statement your	D8Ji
s:statement {x}	K2Gl
s:statu #	?;Lj
s:statu active	GbK>
s:statu approv	<EFe
s:statu ⏎	A8:j
s:stay h	EGNa
s:stay until	97@n
s:stay {x}	a?ED
s:still claim	>KUP
s:still on	cBD@
s:still the	ZAa:
s:still to	W@JO
s:stop at	@VGR
s:stop on	ClG4
s:stop the	>]HJ
s:straight the	6IDh
s:street #	HAJf
s:street on	?=_K
s:street {x}	HA@h
s:student :	G;Jd
s:student is	JR5U
s:student ⏎	IeM;
s:su de	Fg;?
s:su el	S7BS
s:subscription on	AfJ:
s:such .	@;Cg
s:sum be	cKC>
s:summon appear	@FEc
s:sunday thursday	DHCb
s:supply be	H<Bg
s:sur compte	O=TP
s:surgery flu	HIAa
s:svp of	GFMa
s:svwz #	EHKa
s:switch on	=SJS
s:t #	=UFW
s:t d	_^K9
s:t ⏎	;[GR
s:table #	DFc?
s:take #	kAM5
s:take on	Q-9f
s:take to	a<O@
s:take up	<BTa
s:taken of	iDD;
s:taken on	ABNb
s:taken your	Z<PH
s:tan ⏎	9CEg
s:tard {x}	DG>d
s:tax #	^7>J
s:tax %	;EMg
s:tax :	?a?S
s:tax ended	=DJe
s:tax ending	?5Ml
s:tax file	BL>b
s:tax for	?6=l
s:tax on	Y^M;
s:tax the	VP<L
s:tax to	5aDF
s:tax your	6ECh
s:tax ⏎	&N8j
s:tb #	AHMc
s:te vóór	]?;I
s:tel #	BBKh
s:tell by	)Yi&
s:tell what	I@a@
s:ten days	7=Ng
s:tenancy #	]_H7
s:tenancy date	@[JJ
s:tenancy on	H?Kc
s:tenancy the	>dE@
s:tenancy ⏎	A<Hh
s:teresa nata	GCDa
s:term #	nSJ0
s:term :	;KB]
s:term to	Ra=G
s:term {x}	(R3k
s:term ⏎	XV8J
s:termination employee	H>La
s:terug ⏎	;CAf
s:test on	AA>e
s:test {x}	Df>=
s:test ⏎	@QXN
s:th .	YH^:
s:than #	aIIA
s:than .	V>JQ
s:than on	H=a<
s:than paid	lLH5
s:thank !	<D<i
s:thank .	^<RE
s:thank for	E9=h
s:thank the	>^KK
s:thank your	<D]Q
s:thank £	eMO;
s:thank ⏎	==Di
s:that #	cD:F
s:that arriv	aIU?
s:that be	;;Gi
s:that by	X+a9
s:that can	9X0]
s:that due	N;;a
s:that have	SO^<
s:that hold	PS5S
s:that is	X^I;
s:that on	?B^R
s:that passport	IkE3
s:that the	9[aC
s:that third	dDJ<
s:that to	MR;T
s:that until	Z[C>
s:that us	b=>F
s:that work	K@aJ
s:that you	<dHI
s:that your	9HGg
s:that {x}	bG@A
s:the !	OCa@
s:the #	OT2U
s:the $	e8;@
s:the %	R^J@
s:the .	S=B[
s:the ;	YU<G
s:the ?	W>AW
s:the a	bHa3
s:the about	76^X
s:the account	j4Y2
s:the after	fZK.
s:the are	K7.c
s:the as	][D?
s:the asking	3ECl
s:the assessment	DLJa
s:the at	k?&E
s:the back	Ja7P
s:the bank	aA>J
s:the before	m)Q;
s:the begin	]^J;
s:the being	P[>F
s:the below	P7NZ
s:the board	]E[;
s:the book	j6;>
s:the box	UR>N
s:the by	VEc8
s:the call	^HY>
s:the car	DYa>
s:the card	6p8;
s:the centre	:89n
s:the certificate	BbDC
s:the claim	aHO@
s:the clas	J?Aa
s:the clos	iLX2
s:the club	L]@O
s:the come	Wa8C
s:the committee	DLGa
s:the company	a9ER
s:the contract	MB4d
s:the cost	iG>;
s:the coupon	aAGO
s:the course	=:aT
s:the court	[<7N
s:the cut	B8Ij
s:the date	>8Ki
s:the dated	M3C]
s:the day	TaO;
s:the days	f.7M
s:the desk	V<XA
s:the driver's	U=<Y
s:the due	7:+s
s:the ended	@FKa
s:the ending	]Y>>
s:the family	HcH?
s:the fee	g38A
s:the finish	DcIA
s:the fixed	<ZFP
s:the flat	?ELe
s:the follow	aJFC
s:the for	N<OZ
s:the form	6Dk9
s:the from	7OVa
s:the fund	]A=M
s:the gate	;EEd
s:the gave	NH>X
s:the gets	a9;K
s:the give	^;;N
s:the go	BC5h
s:the goes	VK>Q
s:the group	GC@b
s:the half	kLC6
s:the has	K?"m
s:the holiday	J@C]
s:the home	I>Db
s:the house	X9KR
s:the i	?GJc
s:the if	4FOa
s:the in	?RLU
s:the insurance	GrJ.
s:the interest	7gIA
s:the is	MD@]
s:the isn't	kED5
s:the know	>:aP
s:the last	<EFa
s:the law	>0Kq
s:the lease	XR?K
s:the lesson	T[9G
s:the letter	eJH<
s:the licence	:W8U
s:the list	3EYW
s:the loan	c^N6
s:the man	ZB@K
s:the market	7OGa
s:the match	6K?j
s:the matur	>c[9
s:the may	GS<X
s:the meet	]E=H
s:the money	[>CK
s:the month	6aEP
s:the must	56<q
s:the night	A@Id
s:the not	V;4T
s:the number	Da=I
s:the of	UT9M
s:the off	AHHb
s:the office	fEe-
s:the officer	BQf6
s:the on	ID=]
s:the one	PJ8X
s:the open	?<;k
s:the or	dT6?
s:the orchard	;HCh
s:the out	Y5RK
s:the pack	ZO;P
s:the park	H<>f
s:the part	=3=j
s:the payment	UZ5I
s:the period	W;@_
s:the person	;I?d
s:the plan	9i>;
s:the plann	:KJe
s:the pot	XI>R
s:the premis	JANa
s:the price	Z_87
s:the r	YB>M
s:the rate	MbHA
s:the rent	a1FG
s:the report	/[^N
s:the roof	V<A_
s:the rota	BKe;
s:the run	7E_O
s:the runs	(R:Z
s:the said	cDF>
s:the says	XY=B
s:the season	Z;CZ
s:the service	aUZ9
s:the shall	D.De
s:the shop	aADE
s:the should	/JQa
s:the shut	TW<I
s:the side	9?@k
s:the since	FDHa
s:the sits	>E9g
s:the slip	ZEc5
s:the st	aFIA
s:the stand	aFMA
s:the start	SD/[
s:the station	@:@h
s:the stop	4g<D
s:the sum	V;<T
s:the tax	d6GA
s:the team	V@YH
s:the term	>J5_
s:the th	];:M
s:the that	A9Md
s:the the	[06R
s:the three	Z>EQ
s:the ticket	Ak=7
s:the till	jE>8
s:the to	Z-NP
s:the two	^aI6
s:the under	EbJ@
s:the until	2SYN
s:the want	HB7b
s:the was	+TSU
s:the water	9?Bl
s:the we	fH?@
s:the week	7cIC
s:the were	@MLb
s:the which	dG??
s:the will	25?x
s:the with	U.eA
s:the would	MH;[
s:the year	Q[:D
s:the you	GV0U
s:the £	a<7G
s:the €	cGF@
s:the ⏎	Z<KP
s:their #	MM>W
s:their to	U<Sa
s:them the	ZGX@
s:there be	=@?j
s:there noth	=KHd
s:therefore on	]aG5
s:they on	FaDB
s:they'll on	;5l7
s:third the	aJ@C
s:this #	@OF]
s:this .	]&]H
s:this :	HT=V
s:this are	BDIa
s:this back	aH9N
s:this be	VT>J
s:this by	H1UV
s:this cover	?1Jq
s:this direct	mNJ3
s:this is	BX1Z
s:this not	E=S]
s:this shall	2c>H
s:this so	ER?Z
s:this taken	cFE@
s:this the	T[<E
s:this to	BGFc
s:this until	QK7T
s:this will	@PIa
s:this you	S=XI
s:this your	N>EW
s:this ⏎	G<Fe
s:three .	QN5T
s:three and	K^?H
s:three for	9CGg
s:through .	FZ?M
s:through door	Y@LP
s:through {x}	f@E<
s:ticket #	?XDY
s:ticket .	:?Hi
s:ticket :	[>=N
s:ticket be	=>^J
s:ticket the	OR:T
s:ticket to	;Rc;
s:ticket you	@[FL
s:tiene hasta	;aBI
s:time compliance	V<>X
s:time lifetime	=_>M
s:time pay	mBN3
s:time sunday	?LKc
s:time to	bGJ9
s:time we	bLGA
s:time ⏎	AF=h
s:title svp	GFMa
s:title ⏎	KAIa
s:to !	Pa?G
s:to %	B8Gi
s:to .	R+aN
s:to :	N@"]
s:to a	>8pC
s:to account	55Aq
s:to again	:AcJ
s:to all	:=@h
s:to am	>=>l
s:to and	O[;K
s:to any	:X@]
s:to as	=DbD
s:to away	:NI^
s:to back	a?PB
s:to bank	;;Vd
s:to before	M2MY
s:to by	N>QR
s:to card	AD4g
s:to clear	kFB7
s:to close	<W=P
s:to court	G;j5
s:to debit	WIa9
s:to door	CIBa
s:to effect	DdA@
s:to end	.a8K
s:to ends	X>aC
s:to form	TE<Q
s:to from	M.RY
s:to given	a@[0
s:to hand	L@aH
s:to here	dHD=
s:to in	a:JG
s:to is	>[EK
s:to issu	F:Lh
s:to it	h"'V
s:to last	CBJa
s:to lodg	[<T?
s:to natural	FdF>
s:to of	BaHC
s:to off	<[:X
s:to office	;Gh<
s:to on	GFBb
s:to our	.^WK
s:to out	1d:M
s:to paid	a@4E
s:to pm	@aa9
s:to public	@FHc
s:to renew	CbH;
s:to rent	lCD6
s:to replac	G^@L
s:to return	8C^[
s:to road	a;<U
s:to settl	v:3-
s:to shop	aX=7
s:to should	Naa0
s:to sign	f;=@
s:to so	7bQD
s:to start	8D@j
s:to submitt	;8h<
s:to summon	FGb?
s:to that	JT9V
s:to the	;FKd
s:to their	gE<=
s:to them	9PaA
s:to there	^YL?
s:to this	d?5F
s:to to	gYY-
s:to under	HaLB
s:to until	"[i9
s:to up	%Z]I
s:to us	Y=LM
s:to visa	W@JN
s:to who	@EWU
s:to with	aNM:
s:to within	NE<Y
s:to you	"=T~
s:to your	]J4Q
s:to {x}	7;Km
s:to £	R40Y
s:to ⏎	F>[O
s:told pay	RJ?T
s:toll :	T6]G
s:top on	<BMf
s:top up	h>D<
s:topical contr	GFHa
s:total #	YA2O
s:total .	cHDA
s:total :	>F@g
s:total due	eC?>
s:total pay	aNKB
s:total £	BNLa
s:total ⏎	aHGB
s:toward due	7E=i
s:town by	fHGB
s:tran #	98?k
s:transaction {x}	7>>i
s:transaction ⏎	GFOa
s:travel ⏎	>O[G
s:triddel fake	aKF@
s:trust ⏎	[WC?
s:try card	i=H7
s:turn a	aPI<
s:turn by	>C<e
s:turn on	GALc
s:turn so	ZbI4
s:two #	J9Ja
s:two .	=m>>
s:two and	3LSa
s:two be	_?<P
s:two by	[KU@
s:two for	3=aQ
s:two from	FBGe
s:two of	U=KW
s:type .	@B5m
s:u de	ZO8I
s:u het	S<?]
s:u niet	@@WV
s:u op	[5:Q
s:ueber vom	EGJa
s:uhr .	6A@k
s:uiterste :	^B]9
s:um bis	fC8D
s:um uhr	=EFd
s:un .	=T5[
s:un de	:aFD
s:und ⏎	<;Bj
s:under #	=HIa
s:under s	T<CV
s:unit ⏎	W8GR
s:unles #	j=G9
s:unles is	h<I:
s:unles tell	:g;F
s:uns .	D;Di
s:until .	;MJa
s:until :	<jF8
s:until pm	:;@j
s:until ⏎	BN<a
s:up #	IO<W
s:up .	ID:]
s:up book	FDEa
s:up date	a^B8
s:up level	bIB?
s:up midnight	aZL9
s:up our	X@HQ
s:up the	dT2A
s:up your	Y^H<
s:up {x}	6,6y
s:up £	2FaZ
s:up ⏎	_a==
s:us #	c5a;
s:us any	GDa@
s:us by	RZH=
s:us in	Ie;?
s:us later	R?ZF
s:us look	?Hc@
s:us on	=D>c
s:us or	P]E?
s:us that	>;Ej
s:us the	dL4B
s:us this	hE>=
s:us you	E5bN
s:us your	S<PX
s:us {x}	:T2_
s:us ⏎	Q:8]
s:usd #	CJNa
s:use #	BBaA
s:use before	?Y<O
s:use by	6l8?
s:use the	AeY4
s:used #	F>Hc
s:used accident	F=Db
s:used the	<PJZ
s:used to	?P>a
s:usual new	CGBc
s:uw is	<Z;Q
s:uw op	=4:k
s:uw van	9;9m
s:uw verloopt	Ah@8
s:v #	=4=n
s:v ⏎	J=Md
s:vaccine year	IFBb
s:val ⏎	GHFa
s:valid #	<WJT
s:valid :	9X;M
s:valid to	=Z9N
s:valid until	K?Ja
s:valid {x}	E_@H
s:validity your	FeF<
s:value #	AaKC
s:van #	7D.o
s:van tot	FZ>K
s:van ⏎	K?^M
s:vat #	a9FZ
s:vehicle #	6W?U
s:veos ridzuan	DGGb
s:vic issue	CFNb
s:vigor el	=[EL
s:virement le	@HJa
s:visa #	=AIf
s:visa a	EFId
s:visa you	KaL<
s:vo {x}	EFIa
s:vom bis	>TAT
s:vom ist	K?Mb
s:von €	K55a
s:vote the	=EXV
s:vote your	DC@a
s:votre :	^Aa8
s:votre a	99:j
s:votre avant	VF];
s:votre de	VY5F
s:votre du	>AFg
s:votre est	?>?e
s:votre le	T<5T
s:votre santé	G8Jf
s:votre sera	N?Aa
s:voucher #	=DHe
s:voucher ⏎	_YF<
s:vous #	6EFj
s:vous avant	]<?V
s:vous de	kM50
s:vous jusqu'au	X:^3
s:vous le	=a;H
s:vous versé	FIEa
s:válida el	<HB^
s:wage #	:SOb
s:wage be	?KL_
s:want #	fA?@
s:want by	bMX:
s:ward #	FDNb
s:ward {x}	EFLa
s:was #	3PAg
s:was and	JaLC
s:was before	J:Jf
s:was by	86Ll
s:was for	3fFL
s:was from	?SKU
s:was in	8:Hp
s:was on	K><b
s:was out	F;Ki
s:was to	P0;a
s:was with	DALf
s:was {x}	N@>^
s:was ⏎	<C@e
s:washington next	=eJ<
s:water :	Q?J[
s:water be	B<Lg
s:water ⏎	_@EG
s:we !	K@Ai
s:we #	^:=J
s:we .	YaZ3
s:we a	?G_H
s:we after	aR?F
s:we ask	b]:3
s:we asked	:JJd
s:we at	UD?T
s:we book	8C=i
s:we by	T>BR
s:we debit	lHM3
s:we for	gF.C
s:we have	CbMA
s:we hold	[8WH
s:we in	L5TZ
s:we it	]0ER
s:we keep	c]D4
s:we need	F_X9
s:we off	QC9Y
s:we on	R5JY
s:we only	=e^7
s:we pay	7GKj
s:we put	.CCq
s:we review	GAMa
s:we send	7HIk
s:we take	eCAA
s:we that	GR?Y
s:we the	Z<DM
s:we them	;aAP
s:we to	E0Ie
s:we you	1V8i
s:we your	I*Gl
s:we £	DCCa
s:we ⏎	Tc47
s:we'd grateful	aKG@
s:we'd to	@Y-b
s:we'll again	PJ9X
s:we'll it	>QUY
s:we'll on	RQe<
s:we'll the	]80N
s:we'll them	89<m
s:we'll to	W=4c
s:we'll you	,5Hv
s:we'll your	l33@
s:we're for	FLJa
s:we're from	@IKb
s:we're on	QC:W
s:we're our	@FMd
s:we're to	_Da;
s:we've on	BKGb
s:we've the	J?NW
s:we've you	6WLT
s:we've your	9+Fs
s:wedd is	eE@B
s:wednesday ⏎	;a;O
s:week .	XC];
s:week is	H?<a
s:week on	l_a(
s:week the	CbDL
s:week to	V=G^
s:week which	Z?a<
s:week you	Q<;]
s:week {x}	:[4Y
s:week ⏎	TB@S
s:weekend {x}	CEAb
s:weekly from	IEFb
s:went on	=>Gh
s:were for	X<FS
s:were on	D?Dc
s:what owe	hAA8
s:what paid	4J<m
s:wheeler xx	9EKg
s:when fetch	aKIA
s:when file	TE=P
s:when spend	FCMa
s:which #	4jE9
s:which be	f::B
s:which due	9P@c
s:which on	a1YH
s:which to	g6@H
s:which you	V[?D
s:who by	;GCf
s:who on	EFHb
s:who up	@DAc
s:whole paid	a;NV
s:wij het	Q@BW
s:wij u	i?X1
s:will #	=BGh
s:will a	=BIf
s:will added	U?ET
s:will asked	X?_=
s:will at	9X9[
s:will back	<G@g
s:will be	KC;_
s:will between	FEIb
s:will bill	kGO5
s:will by	CABa
s:will cancell	>fJ<
s:will charg	hK><
s:will clos	6WFR
s:will collect	aGAH
s:will credit	6@Lm
s:will debit	e3AH
s:will draft	<KNd
s:will drawn	aBLB
s:will for	M]?G
s:will from	g=G<
s:will hand	4CIm
s:will heard	HBKa
s:will held	:F^M
s:will in	;P8d
s:will includ	2DKn
s:will into	AKNa
s:will it	J.-g
s:will longer	8e@A
s:will made	0HHm
s:will mail	<<ZP
s:will off	[G>M
s:will open	Xa??
s:will out	NH9X
s:will outside	FJIa
s:will paid	2:Gq
s:will post	=<Bj
s:will present	S@LT
s:will produc	AHNc
s:will publish	FDMa
s:will put	^<BF
s:will ready	:<aO
s:will releas	=BDf
s:will sent	>@Cg
s:will shut	75Bo
s:will taken	i5B>
s:will the	IU2V
s:will to	@fY>
s:will with	<]FN
s:will you	2^0c
s:will your	XL6L
s:will £	a@HD
s:wind on	;YAN
s:winter at	D@Jb
s:winter is	aVH@
s:winter payment	2FDl
s:wir #	aAAC
s:wir sie	aHGE
s:wir um	O;^=
s:wird am	=CUa
s:wird bis	9DGg
s:wit uw	@I@]
s:with .	[Ga<
s:with :	c8AK
s:with before	Z5WK
s:with by	^O@D
s:with card	JR7X
s:with due	:LJf
s:with for	L><a
s:with from	/TAX
s:with is	>WFR
s:with january	DGIa
s:with on	a_39
s:with one	T^L>
s:with salary	8GKh
s:with this	U@HQ
s:with until	;A0i
s:with wage	,>8t
s:with will	=b_9
s:with ⏎	A8eC
s:withdrawal #	<K?g
s:withdrawn you	:IHg
s:within days	['ZF
s:within hour	?IYY
s:within week	D@6e
s:within work	5E@k
s:without .	NABa
s:without until	R9ZS
s:without up	U?b9
s:won't on	F>Kc
s:work #	P?=Y
s:work .	_8TI
s:work :	=i;=
s:work children	JaIA
s:work issu	L>Bc
s:work of	@bME
s:work the	=GCa
s:work your	D8Gj
s:work {x}	;=a[
s:work ⏎	a8<X
s:world day	==XT
s:worth #	8aLD
s:would been	9KFg
s:would to	aKAC
s:writ {x}	A<>h
s:write the	DEb=
s:write us	=^X=
s:wrong us	BFc?
s:wurde .	BMLa
s:x #	b9CA
s:x canterbury	;NOe
s:x issu	MfJ:
s:y #	AKHb
s:year #	N>L]
s:year .	8iV4
s:year clos	?aLC
s:year for	NTa;
s:year it	=dF@
s:year rate	GCMa
s:year to	>RXN
s:year up	;hI;
s:year we	9_GO
s:year you	CaEE
s:year your	CgH7
s:year {x}	e0DI
s:yearly of	R@LW
s:york #	fMI;
s:you !	W>>S
s:you #	"X(~
s:you $	@;6j
s:you .	Xh,:
s:you :	YPU=
s:you ;	5R<g
s:you a	&TQ_
s:you after	?I=^
s:you and	M@DY
s:you another	DDCc
s:you as	<dLC
s:you ask	=EaK
s:you at	1N<l
s:you be	-gSB
s:you before	9,Nh
s:you book	>]FN
s:you by	O,LV
s:you canada	V^@A
s:you cancel	<Ra:
s:you change	BAh6
s:you come	3F_T
s:you cover	Y]G@
s:you do	97dT
s:you drive	@OBX
s:you from	XaB?
s:you full	>a9U
s:you get	L35j
s:you had	G@>f
s:you have	@[#a
s:you her	[@[A
s:you home	=7bN
s:you in	ai85
s:you is	6tZ)
s:you it	wXC"
s:you it's	LZa;
s:you later	5T=d
s:you leave	DP=]
s:you look	9FNd
s:you make	Z7]<
s:you me	_J<I
s:you month	GT@U
s:you no	;a>Y
s:you not	+RPd
s:you noth	1QEj
s:you one	a@CC
s:you our	_=@G
s:you out	>d>E
s:you owe	dFG<
s:you paid	P7>a
s:you pay	g1.D
s:you requir	Ta>>
s:you see	/EEq
s:you send	6b5]
s:you settl	;JFe
s:you sign	B_V<
s:you spend	=Uf6
s:you stay	9eCD
s:you still	H67g
s:you stop	bU97
s:you tell	>aP>
s:you that	WaK?
s:you the	eNO8
s:you through	a@EJ
s:you to	UhR-
s:you tuesday	EHGa
s:you two	5Z=a
s:you under	CAIa
s:you until	dI/D
s:you up	U9GZ
s:you use	?S@X
s:you we	;aZH
s:you will	VaB=
s:you with	2_GS
s:you you	;WZD
s:you you'd	bFI=
s:you your	[D=R
s:you {x}	CY?V
s:you £	C?:b
s:you €	=IMf
s:you ⏎	[6OL
s:you'll #	6C?k
s:you'll be	BW>O
s:you'll it	5QCf
s:you'll no	CFFa
s:you'll paid	6GKk
s:you'll the	6WEc
s:you'll to	gTD3
s:you're .	P8HZ
s:you're by	IHa<
s:you're for	^HS?
s:you're on	AB:e
s:you're the	[>a<
s:you're to	%PaR
s:you've #	F<Ba
s:you've it	[Ga;
s:your !	8<hD
s:your #	SV(O
s:your $	[@<L
s:your %	FgN8
s:your ;	M?UR
s:your ?	>?aJ
s:your again	bABD
s:your amount	@JJa
s:your and	Y?[F
s:your are	7m7;
s:your as	OR:O
s:your at	ZX[7
s:your back	_5;J
s:your badge	KaM@
s:your balance	=^NG
s:your before	EcW7
s:your begin	I?Jf
s:your bill	X1;]
s:your by	/"Lz
s:your car	6V=[
s:your card	V@PQ
s:your certificate	>F]S
s:your claim	>NNb
s:your come	;^EI
s:your company	;D@g
s:your count	GK<]
s:your credit	>cB?
s:your date	Q;8X
s:your dated	+EKs
s:your day	2MS[
s:your deal	@aKF
s:your deposit	8VBX
s:your detail	13gU
s:your due	:]<U
s:your ends	Ry5%
s:your expir	?SER
s:your eye	?DaD
s:your finish	BgI:
s:your for	9VQS
s:your free	IiG7
s:your from	P+]V
s:your goes	@RGW
s:your in	:WaM
s:your indemnity	BcL>
s:your insurance	>gE=
s:your is	9aIT
s:your laps	W^F=
s:your lease	<_KE
s:your licence	8[BL
s:your mandate	9UK^
s:your may	888m
s:your medical	@fa3
s:your membership	;gE>
s:your meter	@>WX
s:your must	Z'XR
s:your no	9]QP
s:your of	.c3a
s:your on	b>GI
s:your or	JH;a
s:your order	L3WZ
s:your park	Ao?4
s:your pass	2XTN
s:your passport	AU;U
s:your pay	J8Ha
s:your payment	P=4[
s:your pension	84Dn
s:your phone	A?Oc
s:your plan	j6QI
s:your policy	<;]d
s:your premium	^TM>
s:your promptly	bMI?
s:your protection	HbD?
s:your rate	9WLP
s:your reach	;WDa
s:your read	F@c<
s:your registration	LfH8
s:your renew	Xa><
s:your return	1<eO
s:your runs	<OBV
s:your said	]QJ@
s:your says	8Z>M
s:your seat	Q=D^
s:your service	52Iu
s:your signature	9@X]
s:your start	>*Hv
s:your statement	X9?V
s:your stop	?iI>
s:your subscription	QU7N
s:your switch	BTa<
s:your term	DcL>
s:your test	D@9i
s:your the	[A;R
s:your ticket	RR:V
s:your to	:i3I
s:your trial	GhL7
s:your until	Yf04
s:your up	VL;S
s:your valid	A?Od
s:your visa	Xg:3
s:your wage	H:Aa
s:your was	:A=m
s:your week	h^G0
s:your which	GCMa
s:your will	WW'H
s:your within	3@>n
s:your work	IdH=
s:your year	^]?<
s:your yearly	CFJb
s:your you	NP;U
s:your {x}	@@P]
s:your £	8DDl
s:your ⏎	?AXW
s:zahlen spätesten	YDZ>
s:zahlung am	9@Ci
s:zone for	X[E=
s:zone runs	JaM@
s:zu #	[A@J
s:zu %	8;Fj
s:zusätzliche #	BKNb
s:{x} #	fN;A
s:{x} $	a/>E
s:{x} .	>/Jl
s:{x} :	2TMU
s:{x} aais	F@Bf
s:{x} account	FD@b
s:{x} after	3WIe
s:{x} all	>FBe
s:{x} am	26Ya
s:{x} amount	cJF@
s:{x} and	_/<X
s:{x} annual	HH@^
s:{x} application	FLa@
s:{x} are	SD=Y
s:{x} asked	=NKc
s:{x} b	EgJ:
s:{x} back	BDBb
s:{x} balance	a>;F
s:{x} be	[49P
s:{x} been	?]a:
s:{x} bill	>:Hn
s:{x} bis	;8bK
s:{x} book	BB?f
s:{x} by	3?<o
s:{x} c	AgE;
s:{x} can	f=B@
s:{x} check	?<Hg
s:{x} clos	GD@c
s:{x} collect	V8WO
s:{x} concert	AIIc
s:{x} das	WaF8
s:{x} date	VS0M
s:{x} day	079y
s:{x} de	@e<>
s:{x} departure	HAEa
s:{x} deposit	W?IP
s:{x} die	E?Bc
s:{x} direct	>HEf
s:{x} discharg	DDCb
s:{x} due	a;X;
s:{x} en	=;=n
s:{x} end	AoI/
s:{x} ending	OkL2
s:{x} ends	<dY:
s:{x} even	GH4m
s:{x} expect	BGFb
s:{x} expir	EoE0
s:{x} expiry	EdF>
s:{x} fecha	X=9S
s:{x} final	aIF=
s:{x} first	a6.S
s:{x} for	<6Es
s:{x} fri	FIBd
s:{x} from	V)F^
s:{x} good	CiJ6
s:{x} half	aKM?
s:{x} have	b@4I
s:{x} he	aHFA
s:{x} i	-ECu
s:{x} i'll	AJIa
s:{x} if	BAbL
s:{x} in	<KLa
s:{x} instalment	bMM>
s:{x} it	844s
s:{x} july	==Kk
s:{x} l	I>Ke
s:{x} la	MX5N
s:{x} last	c86J
s:{x} m	T0Gb
s:{x} mar	aHL@
s:{x} may	Q<Ka
s:{x} meet	EMFa
s:{x} member	W?=Z
s:{x} mile	F6Hi
s:{x} must	IZ@P
s:{x} new	V2Ae
s:{x} next	=VTL
s:{x} no	7P1d
s:{x} not	29aV
s:{x} notice	G:Jh
s:{x} of	>aHE
s:{x} off	;:Bj
s:{x} on	P?:_
s:{x} op	?9Dj
s:{x} open	AHAe
s:{x} our	:HDg
s:{x} out	8BLl
s:{x} paid	]3AO
s:{x} pass	G9Kg
s:{x} passport	B8Z^
s:{x} pay	s>;0
s:{x} payment	d>AB
s:{x} period	B9Ml
s:{x} pm	?=3q
s:{x} pressure	GFGa
s:{x} print	;EGf
s:{x} rabi	D?[L
s:{x} reach	DNHa
s:{x} real	DJ?c
s:{x} receiv	:HDj
s:{x} reopen	DEHe
s:{x} return	CaJE
s:{x} room	;GLf
s:{x} s	7CIk
s:{x} second	oF:;
s:{x} send	aAX1
s:{x} service	0[4Q
s:{x} sgd	BKKa
s:{x} she	EFCb
s:{x} should	@?>g
s:{x} sign	GDFc
s:{x} spend	?j86
s:{x} stand	aKN@
s:{x} stay	>KA[
s:{x} term	B8Cm
s:{x} thank	O;GX
s:{x} that	7]?W
s:{x} the	bC8N
s:{x} there	>XHU
s:{x} three	iJM7
s:{x} through	B@Gg
s:{x} ticket	DAEh
s:{x} to	0hV@
s:{x} travel	E:Fg
s:{x} u	=@@l
s:{x} unpaid	6EJk
s:{x} until	FpF0
s:{x} up	>RAS
s:{x} us	<GDf
s:{x} valid	;h:<
s:{x} we	UQ&Q
s:{x} we'll	R0WQ
s:{x} we're	OC>a
s:{x} with	U@EP
s:{x} withdrawal	BLMa
s:{x} you	dGKA
s:{x} you're	aJ=L
s:{x} your	F5Xa
s:{x} {x}	L-=k
s:{x} £	Y7BP
s:{x} €	^B@F
s:{x} ⏎	-4af
s:£ .	d;"L
s:£ a	aD7I
s:£ and	WA9R
s:£ are	fECB
s:£ back	4I:n
s:£ cash	7^DN
s:£ come	;<Mk
s:£ due	CB4c
s:£ each	VC=N
s:£ fitt	BKBb
s:£ for	a0UG
s:£ goes	]=KH
s:£ has	gJB<
s:£ if	X<4R
s:£ in	;@Sc
s:£ is	c=7F
s:£ must	aJDB
s:£ now	cGO<
s:£ of	:]DT
s:£ off	=CGg
s:£ or	eG;B
s:£ over	@OOa
s:£ paid	8DEj
s:£ per	]F?F
s:£ please	iLC7
s:£ pp	ALIb
s:£ receiv	?MMa
s:£ settl	7LIj
s:£ through	cDK?
s:£ to	cV,>
s:£ total	;OLe
s:£ was	9HLj
s:£ will	Z<EM
s:£ with	V?FP
s:£ within	X@JM
s:£ you	:INf
s:£ {x}	b@Y;
s:£ £	Q>DT
s:£ ⏎	W1%_
s:ª entro	aFF?
s:ª il	:GIe
s:à avant	Nf#H
s:à de	L5NZ
s:à du	N>FZ
s:à h	LAf7
s:à pour	W7XF
s:à terme	IaI?
s:été le	46=t
s:über eur	AGHb
s:überweisen den	gG;>
s:überweisen ihnen	<JLc
s:überwiesen ⏎	>FWU
s:€ #	aFFB
s:€ .	h3.H
s:€ abbuchung	e@a3
s:€ am	7_@S
s:€ auszahlung	;BBf
s:€ bitte	eF>=
s:€ by	eB6B
s:€ clear	>NOb
s:€ con	aHGC
s:€ das	J=J[
s:€ el	Z7HJ
s:€ exigible	iGJ6
s:€ for	Y8AN
s:€ from	X?KN
s:€ fällig	fDF:
s:€ ihnen	?LJb
s:€ in	2>>p
s:€ is	BCBc
s:€ la	;?;i
s:€ le	V=EN
s:€ noch	i>=<
s:€ paga	JIa:
s:€ per	7eBE
s:€ plus	X?AM
s:€ prélèvement	iJN6
s:€ se	]@BG
s:€ total	dMN<
s:€ until	S=CV
s:€ voor	9GJf
s:€ votre	MB@W
s:€ vous	bJF?
s:€ want	PIa:
s:€ will	5>Ll
s:€ wir	N=AY
s:€ wordt	nFL1
s:€ zahlbar	Q@ES
s:€ {x}	c>FB
s:€ à	i><;
s:€ échéance	i=K7
s:€ €	BDKg
s:€ ⏎	]="N
s:₹ ⏎	;CGi
s:⏎ #	aYD=
s:⏎ $	Z7:M
s:⏎ %	a0@J
s:⏎ .	9U)]
s:⏎ :	3OGa
s:⏎ a	@]GT
s:⏎ ab	@7Gk
s:⏎ about	JA@c
s:⏎ above	bC@E
s:⏎ accept	2f7P
s:⏎ after	hL99
s:⏎ agreement	3NKf
s:⏎ alarm	DAHe
s:⏎ am	EH(a
s:⏎ amount	aGHB
s:⏎ and	GO6b
s:⏎ annual	8F<o
s:⏎ application	<A=h
s:⏎ as	8FFg
s:⏎ b	Ir80
s:⏎ back	;@bE
s:⏎ balance	N;Ea
s:⏎ bank	kLN4
s:⏎ be	CE?d
s:⏎ bedrag	<KKa
s:⏎ before	MkB4
s:⏎ begin	==Ck
s:⏎ beginn	CFIb
s:⏎ bestätigen	@VGQ
s:⏎ betaaldatum	gGI8
s:⏎ bill	E=Bg
s:⏎ bitten	aJI?
s:⏎ blood	FCEa
s:⏎ book	T/aG
s:⏎ by	E_0Z
s:⏎ c	:<W[
s:⏎ can	V<]B
s:⏎ card	^Q;G
s:⏎ carte	CiC7
s:⏎ change	=Gg:
s:⏎ charge	_@EE
s:⏎ check	0WGY
s:⏎ cheque	=NJd
s:⏎ cita	>=Eg
s:⏎ clear	B@>a
s:⏎ clos	*2YY
s:⏎ code	89?p
s:⏎ collect	ZE:L
s:⏎ collection	eHJ:
s:⏎ com	9TES
s:⏎ come	6?=n
s:⏎ committee	[J=K
s:⏎ concert	?K>i
s:⏎ confirm	4G=p
s:⏎ contract	D=Jg
s:⏎ court	8DDl
s:⏎ cover	FCLa
s:⏎ current	?WLL
s:⏎ date	QU@L
s:⏎ days	gEL9
s:⏎ deadline	PB6[
s:⏎ debit	]U@@
s:⏎ delivery	EDFa
s:⏎ dem	A<Je
s:⏎ den	ABBc
s:⏎ deposit	9IJh
s:⏎ der	Y_Y4
s:⏎ des	A=Dg
s:⏎ die	7aIL
s:⏎ disc	HcF>
s:⏎ disregard	AOJa
s:⏎ do	N@PV
s:⏎ dob	C;Kh
s:⏎ draw	EGFc
s:⏎ drop	>LEe
s:⏎ earn	FFLa
s:⏎ effective	?,Lu
s:⏎ el	2JbM
s:⏎ end	0Q;X
s:⏎ ending	9NEa
s:⏎ ends	:t9/
s:⏎ even	>@QX
s:⏎ expir	;^8I
s:⏎ fee	QH;U
s:⏎ fine	i?D8
s:⏎ finish	G;Je
s:⏎ first	?6Do
s:⏎ food	;WAa
s:⏎ for	"9Vp
s:⏎ force	Hf?=
s:⏎ form	PAcE
s:⏎ free	Z2UL
s:⏎ friday	KFDa
s:⏎ from	[H8N
s:⏎ fällig	::aV
s:⏎ für	>IVT
s:⏎ get	;DAg
s:⏎ girl	IH?^
s:⏎ had	CKEa
s:⏎ half	W@>N
s:⏎ hall	CH:l
s:⏎ hand	_?TC
s:⏎ has	a:JF
s:⏎ have	^B8N
s:⏎ hear	HEFb
s:⏎ held	<BHe
s:⏎ hire	>aKC
s:⏎ hold	VMa6
s:⏎ holiday	:FLi
s:⏎ home	?DF_
s:⏎ hope	>MAf
s:⏎ id	DHMa
s:⏎ if	aWQ<
s:⏎ il	E<@e
s:⏎ in	=(Ra
s:⏎ informamo	@^HF
s:⏎ inspection	9,Y]
s:⏎ instalment	]?AG
s:⏎ invoice	)A?}
s:⏎ is	X;JT
s:⏎ issu	9:Fq
s:⏎ issue	<aHI
s:⏎ ist	Q:WO
s:⏎ item	9CYX
s:⏎ jan	aVK@
s:⏎ ksh	aIL?
s:⏎ kündigung	N@Oa
s:⏎ la	l8=7
s:⏎ laps	KdJ=
s:⏎ last	n9E7
s:⏎ late	b?JE
s:⏎ later	r660
s:⏎ le	FM#Z
s:⏎ lease	:bFE
s:⏎ leav	DIBc
s:⏎ leave	W^=@
s:⏎ left	ECGa
s:⏎ lesson	1IGr
s:⏎ let	[?W:
s:⏎ licence	AfD=
s:⏎ lift	a?@F
s:⏎ limite	bEL?
s:⏎ lodg	>I>g
s:⏎ look	Z9a>
s:⏎ love	WL_<
s:⏎ m	>MF[
s:⏎ made	?C<m
s:⏎ mail	1;6s
s:⏎ make	aLID
s:⏎ mar	;>>f
s:⏎ may	=DhC
s:⏎ mean	hCA;
s:⏎ meet	-9Ua
s:⏎ month	GAIb
s:⏎ monthly	YB?R
s:⏎ move	=7aP
s:⏎ must	eAk"
s:⏎ n	W1J[
s:⏎ nd	^F@E
s:⏎ need	Ma,R
s:⏎ new	GT:T
s:⏎ next	a>=L
s:⏎ night	@]AI
s:⏎ not	M;]Y
s:⏎ notice	I=Fb
s:⏎ now	SaL?
s:⏎ nr	B:Ki
s:⏎ number	39Dw
s:⏎ o	A<Fe
s:⏎ off	7:El
s:⏎ ohne	aHHA
s:⏎ old	G@Nd
s:⏎ on	U3DZ
s:⏎ one	Z6VN
s:⏎ online	2CMg
s:⏎ only	D;>h
s:⏎ op	689q
s:⏎ open	1?1~
s:⏎ or	M9XN
s:⏎ order	V@ZG
s:⏎ other	^^F9
s:⏎ our	cAEA
s:⏎ out	HN3Z
s:⏎ paid	89In
s:⏎ paper	CH8j
s:⏎ pay	h:9B
s:⏎ payable	X?HP
s:⏎ payer	dCE;
s:⏎ payment	=>?i
s:⏎ paynow	jL:7
s:⏎ pension	FELa
s:⏎ period	:aGP
s:⏎ plan	=fa2
s:⏎ policy	9kE:
s:⏎ post	EH?d
s:⏎ prepar	<=Ek
s:⏎ price	S4GY
s:⏎ print	JDIa
s:⏎ process	=GKd
s:⏎ property	dEB@
s:⏎ prévu	>IJb
s:⏎ q	EFAc
s:⏎ rate	;VLT
s:⏎ reach	g].:
s:⏎ read	X<<V
s:⏎ ready	9FXU
s:⏎ receiv	:G@l
s:⏎ record	@TXH
s:⏎ reducción	cEC?
s:⏎ registration	Q>Aa
s:⏎ reminder	<LHd
s:⏎ remit	gBB<
s:⏎ renew	@eD?
s:⏎ repayment	iDC8
s:⏎ reply	>EWS
s:⏎ report	T=RN
s:⏎ request	D:Q_
s:⏎ resolv	>MId
s:⏎ review	?>8j
s:⏎ room	KGaB
s:⏎ runs	EmI6
s:⏎ régler	l?A4
s:⏎ safety	E_?D
s:⏎ saldo	CEEa
s:⏎ sale	CAGd
s:⏎ school	MF@c
s:⏎ season	@UHT
s:⏎ second	Z>CN
s:⏎ send	4@UZ
s:⏎ servic	J?Gb
s:⏎ service	:TNM
s:⏎ set	=JCg
s:⏎ shar	EJFa
s:⏎ should	:?Qa
s:⏎ show	AGJc
s:⏎ sign	FDe<
s:⏎ signature	GEIa
s:⏎ st	aB<J
s:⏎ start	)B/x
s:⏎ statement	:<<t
s:⏎ stay	[=D]
s:⏎ still	<:Gj
s:⏎ sub	R9=X
s:⏎ sum	6KMl
s:⏎ sunday	1>_O
s:⏎ take	>E@g
s:⏎ tarjeta	CfG:
s:⏎ tax	?D<i
s:⏎ test	9eBB
s:⏎ this	i6,P
s:⏎ three	<OG^
s:⏎ through	3eAA
s:⏎ thru	>hB:
s:⏎ thursday	@@_E
s:⏎ till	4U[I
s:⏎ time	T32_
s:⏎ tine	KFIa
s:⏎ titre	@OEX
s:⏎ to	K=QY
s:⏎ told	GAEd
s:⏎ total	Y=LK
s:⏎ transfer	FEHc
s:⏎ tree	9AZR
s:⏎ tuesday	@DaC
s:⏎ tuo	<Z8O
s:⏎ typed	EFAd
s:⏎ until	Lf-=
s:⏎ up	ZXQ<
s:⏎ us	?Cf@
s:⏎ used	HBKb
s:⏎ v	G<Bi
s:⏎ valable	D;Hd
s:⏎ valid	=g8?
s:⏎ value	C=Ai
s:⏎ vertrag	J>Ld
s:⏎ visit	;DFg
s:⏎ vom	HaGC
s:⏎ vos	69ZW
s:⏎ vous	WH;R
s:⏎ válida	CBGd
s:⏎ was	7;Cr
s:⏎ we	ZZN;
s:⏎ week	U._D
s:⏎ were	Y;KP
s:⏎ who	b:EH
s:⏎ will	C%2n
s:⏎ window	a?=E
s:⏎ wird	8?@l
s:⏎ with	e-Z;
s:⏎ within	aMM@
s:⏎ without	XD?P
s:⏎ work	[U@E
s:⏎ wrote	BHKa
s:⏎ year	e(;[
s:⏎ year's	V<JY
s:⏎ yearly	=KH[
s:⏎ yes	@>8i
s:⏎ you	+@]_
s:⏎ you're	B;m4
s:⏎ your	>Jm=
s:⏎ zahlung	O?GU
s:⏎ {x}	?h(G
s:⏎ £	a@CD
s:⏎ ª	V@AQ
s:⏎ à	S69a
s:⏎ €	aAEE
s:⏎ ⏎	oOM0
t:! ! ⏎	<C[Q
t:! $ #	aJEC
t:! the last	Q<FY
t:! £ #	OJ@T
t:! ⏎ #	;BbG
t:! ⏎ book	@FDa
t:! ⏎ last	EA@c
t:! ⏎ our	I@]I
t:! ⏎ we're	aGc5
t:! ⏎ you	?[AM
t:! ⏎ your	9Z=V
t:# ! ⏎	CDGb
t:# # #	2I?q
t:# # $	4JMk
t:# # .	9RBa
t:# # :	QJ7a
t:# # band	HCMa
t:# # before	aCa8
t:# # bill	7EKm
t:# # freiburg	DAEc
t:# # issue	;KOg
t:# # m	?B>b
t:# # on	b07L
t:# # payable	aMM=
t:# # pm	CHGb
t:# # r	5UFU
t:# # t	>BLf
t:# # tb	=INf
t:# # th	:MOf
t:# # visa	GEHa
t:# # {x}	0XAa
t:# # €	I>C]
t:# # ⏎	R_5J
t:# $ #	I7Cb
t:# % #	dZG9
t:# % $	VYK?
t:# % .	:THT
t:# % auf	=8>i
t:# % for	CCKb
t:# % from	F=Nf
t:# % of	H?M]
t:# % off	?.8t
t:# % on	HS>V
t:# % penalty	BDFe
t:# % rate	>hM8
t:# % until	X]L>
t:# % ⏎	YL:N
t:# . #	>n>2
t:# . bis	;5aP
t:# . could	<FZ_
t:# . date	1P3i
t:# . due	aF;F
t:# . if	_G]6
t:# . it	fVF6
t:# . kindly	kJ?4
t:# . lease	H:Ne
t:# . miss	W@FN
t:# . next	VC<R
t:# . no	=;?h
t:# . pay	iA=<
t:# . please	R9d4
t:# . rate	gAM9
t:# . that	U@E^
t:# . the	[+2T
t:# . we	^>9J
t:# . we'd	bIK>
t:# . when	eGE:
t:# . you	H75a
t:# . your	59Fn
t:# . ⏎	L:bM
t:# : #	;]OJ
t:# : {x}	ZLk.
t:# a #	G?Kc
t:# a .	5iD=
t:# a head	dA=C
t:# a iss	@TIQ
t:# a m	;aa9
t:# a month	H_9M
t:# a week	f8<A
t:# a year	=FKd
t:# abc #	8d>A
t:# aeaf #	nEK2
t:# am .	?;aT
t:# am on	@Ua>
t:# am ⏎	<aVC
t:# and #	E;XV
t:# and must	A@@b
t:# and the	]S@C
t:# and we'll	M<aG
t:# and you	[8BO
t:# at the	O;[J
t:# b #	D?_J
t:# b .	OiD7
t:# b :	95eA
t:# b exp	CjG7
t:# b ⏎	FJ<_
t:# back by	8J<j
t:# bill period	@aJC
t:# book before	ALJa
t:# by {x}	)?[n
t:# c #	@H?e
t:# c .	DaL@
t:# cad account	CJNa
t:# can be	RgG0
t:# cashier :	GHDf
t:# clear on	>NOb
t:# cm ⏎	;ABh
t:# come off	[=GN
t:# come out	e?L=
t:# cr ⏎	5KDl
t:# current charg	bON>
t:# d #	AaFD
t:# date :	0<Fz
t:# date of	AENd
t:# days .	b8Y8
t:# days :	cHG@
t:# days after	MV@V
t:# days ahead	M]8M
t:# days and	<aUN
t:# days left	EaJ@
t:# days so	U9DR
t:# days that	<[aG
t:# days which	bHBC
t:# dc #	nEK2
t:# delinquent after	dIM=
t:# deposit $	?GOe
t:# due date	x:<,
t:# due {x}	CHEa
t:# each .	jC>:
t:# eur .	L9<a
t:# eur fällig	AGHb
t:# eur ⏎	n%.=
t:# euro .	b82K
t:# expir on	FdO:
t:# fake com	aKF@
t:# fall on	]@KG
t:# fk #	F7Jj
t:# for #	E33o
t:# for the	e*(M
t:# for your	G9Fa
t:# from the	VE_:
t:# from you	t<E.
t:# from your	oUB,
t:# g dl	DAEc
t:# g ⏎	D>Fc
t:# goes out	bAM?
t:# h .	<BaF
t:# h on	aCHC
t:# h ⏎	9::l
t:# has to	]C9H
t:# hour of	<LMe
t:# if we	kIH6
t:# if you	088v
t:# in credit	AKKa
t:# interest ⏎	TE=P
t:# is being	8aG[
t:# is due	w316
t:# is paid	e=GB
t:# is still	TZC=
t:# is to	c;7D
t:# is valid	HdM;
t:# issue date	M?KY
t:# jeevan chhaya	=DLe
t:# k #	=3?p
t:# kg ⏎	?ZGN
t:# km h	@FEh
t:# ksh #	f>J<
t:# kwh on	CBKb
t:# l mrs	KDMa
t:# leav your	iDM6
t:# lop days	=IOd
t:# m {x}	EaIB
t:# m ⏎	?<@e
t:# mile ⏎	=aAC
t:# month $	bFHD
t:# month commenc	3^IJ
t:# month contract	d<@?
t:# month this	JANa
t:# month ⏎	8aGN
t:# must be	]0)O
t:# must reach	cGF?
t:# nd dose	@C@d
t:# nd installment	>LNc
t:# nd instalment	-NLs
t:# nd payment	jON6
t:# need to	aNJA
t:# next bill	<eI=
t:# no later	]@=J
t:# o #	FJLa
t:# of #	fJ/@
t:# of your	UL7O
t:# off a	A<Fd
t:# off when	FCMa
t:# on all	K@La
t:# on or	d=]0
t:# on sat	:IaJ
t:# on your	._Af
t:# on {x}	eHU9
t:# one way	E@Ia
t:# open ⏎	aLHB
t:# ort ⏎	KDJa
t:# out of	mGM3
t:# outstand .	aJKA
t:# over #	@OOa
t:# p #	;EIh
t:# p per	:dGO
t:# paid {x}	aMO@
t:# pax s	EHGb
t:# payable to	;LOc
t:# per person	AIFb
t:# pm .	?7Hc
t:# pm ⏎	3aOI
t:# policy number	K@Ob
t:# pos :	DEJc
t:# pp ⏎	ALIb
t:# r #	0MJc
t:# rate #	Z3KW
t:# receiv {x}	@YGL
t:# s $	hGJ9
t:# server #	BKNb
t:# shall be	@DFb
t:# shall terminate	H>La
t:# should be	e?W4
t:# so the	IP@V
t:# st dose	<C^I
t:# st installment	eMO<
t:# st instalment	?NNb
t:# st payment	gON8
t:# statement date	>FOf
t:# stop work	FaK@
t:# t #	;cHC
t:# t ⏎	:A^U
t:# tb #	BJOa
t:# th so	TI@P
t:# th st	:CMl
t:# that was	<MKe
t:# the whole	aFNA
t:# ticket no	B@Ia
t:# to #	7(]Y
t:# to be	g.-E
t:# to pay	iMJ7
t:# to the	oIG0
t:# to you	;GNg
t:# to your	4GFm
t:# total £	;OLe
t:# toward premium	7E=i
t:# uhr .	Q?YH
t:# uhr statt	BHHa
t:# up to	jAE6
t:# usd $	CJNa
t:# usd due	aMKA
t:# v #	BF@^
t:# vos :	)k+>
t:# w #	LDLa
t:# week #	IIIa
t:# will be	WP5M
t:# with the	cKF?
t:# within #	a;AE
t:# x #	RS7R
t:# x r	lBM4
t:# x £	4KOl
t:# year .	>[GP
t:# year from	>7Nj
t:# year to	=^LF
t:# year {x}	J8Ck
t:# year ⏎	@MD_
t:# you :	i9<>
t:# zürich ⏎	=9?h
t:# {x} #	Q5SP
t:# {x} $	gGL:
t:# {x} march	@ILe
t:# {x} r	-KOs
t:# {x} rechnungszeitraum	KFKa
t:# {x} to	L?Lc
t:# {x} {x}	,]=P
t:# {x} €	gLM9
t:# £ #	W6?N
t:# ª parte	:GIe
t:# ª rata	aFF?
t:# € .	["%U
t:# € am	iEK9
t:# € bitte	eE==
t:# € fällig	fEI;
t:# € jusqu'au	fIJ:
t:# € le	oGI1
t:# € que	DHAa
t:# € sera	I@B]
t:# € si	RGa4
t:# € vous	?ILb
t:# € zu	R?@T
t:# € ⏎	k""K
t:# ⏎ #	YH/N
t:# ⏎ arrival	A7=l
t:# ⏎ bill	D;Ld
t:# ⏎ book	>[AM
t:# ⏎ bought	AAMb
t:# ⏎ by	g>4?
t:# ⏎ charg	4HLk
t:# ⏎ check	<ELg
t:# ⏎ clear	cNL=
t:# ⏎ clos	4CHu
t:# ⏎ cover	I;Oh
t:# ⏎ credit	>JNb
t:# ⏎ dagteken	HFIa
t:# ⏎ data	F@Jc
t:# ⏎ date	B3Fl
t:# ⏎ dated	8ILf
t:# ⏎ dd	DGGb
t:# ⏎ debit	hDF7
t:# ⏎ delinquent	g>J9
t:# ⏎ deposit	6DHm
t:# ⏎ die	CHLa
t:# ⏎ discount	kCM5
t:# ⏎ draft	iEJ8
t:# ⏎ due	N)LU
t:# ⏎ effective	86Kq
t:# ⏎ ending	?HOe
t:# ⏎ exp	G_I@
t:# ⏎ expect	:GHf
t:# ⏎ expir	?NFU
t:# ⏎ expiration	EgI9
t:# ⏎ expiry	FeM;
t:# ⏎ file	<?_K
t:# ⏎ final	iaJ1
t:# ⏎ first	[;CI
t:# ⏎ from	B9Ll
t:# ⏎ fund	NZ?H
t:# ⏎ good	;YGO
t:# ⏎ gültig	GbKA
t:# ⏎ in	P]<H
t:# ⏎ information	CAMd
t:# ⏎ invoice	fBJ<
t:# ⏎ issue	FCNb
t:# ⏎ it	>CHf
t:# ⏎ kindly	cGC?
t:# ⏎ last	VO?L
t:# ⏎ maturity	=fE<
t:# ⏎ must	bJBB
t:# ⏎ net	:E?m
t:# ⏎ new	iHH7
t:# ⏎ next	A::g
t:# ⏎ not	iP=3
t:# ⏎ only	D;Hd
t:# ⏎ open	9@Hl
t:# ⏎ paid	"6G~
t:# ⏎ pay	g:D?
t:# ⏎ payable	U@AO
t:# ⏎ payment	MA<Y
t:# ⏎ period	4aEL
t:# ⏎ periodo	CAKh
t:# ⏎ please	mZ2%
t:# ⏎ policy	@TIQ
t:# ⏎ price	?CNc
t:# ⏎ print	GGJc
t:# ⏎ prior	bON>
t:# ⏎ return	GD7i
t:# ⏎ settle	cIJ=
t:# ⏎ statement	DFLe
t:# ⏎ tenancy	LCMa
t:# ⏎ term	Oe?B
t:# ⏎ the	JD=]
t:# ⏎ to	UI4Q
t:# ⏎ use	<]:O
t:# ⏎ valid	2B>e
t:# ⏎ we	a73L
t:# ⏎ we'd	NI9Z
t:# ⏎ we'll	JF?[
t:# ⏎ when	I@?a
t:# ⏎ wij	?FGc
t:# ⏎ withdrawal	fBM;
t:# ⏎ you	B4Va
t:# ⏎ your	XK@P
t:# ⏎ zahlbar	kCE4
t:# ⏎ {x}	O%@b
t:# ⏎ £	eLL<
t:$ # !	CFJa
t:$ # #	'XLk
t:$ # $	5>Jp
t:$ # .	eA=C
t:$ # :	aFJB
t:$ # a	RU9M
t:$ # after	aHLA
t:$ # and	M:]I
t:$ # at	eFF<
t:$ # by	N<3Y
t:$ # cad	?FMe
t:$ # cash	?NNb
t:$ # come	gFM8
t:$ # cr	;KFe
t:$ # deposit	WI<N
t:$ # done	bLN>
t:$ # due	;A<h
t:$ # for	G:?a
t:$ # from	dBO=
t:$ # gets	hDF;
t:$ # has	?C;g
t:$ # in	S7^G
t:$ # is	i@B;
t:$ # of	T<JU
t:$ # off	=0Jo
t:$ # on	A->h
t:$ # statement	?GOe
t:$ # that	ANMa
t:$ # through	QC8U
t:$ # to	jA:@
t:$ # was	Z5?P
t:$ # will	RO>N
t:$ # within	C@?b
t:$ # your	?JMc
t:$ # ⏎	TC0[
t:% # #	DDJg
t:% # %	MbN?
t:% $ #	VYK?
t:% off your	ABOa
t:% penalty added	8DJi
t:. # #	7]@S
t:. # .	V:@W
t:. # :	S68X
t:. # is	gRF8
t:. # jeevan	=DLe
t:. # month	JANa
t:. # shall	:HJh
t:. # toward	3CXZ
t:. # {x}	HDJc
t:. # ⏎	OW-M
t:. $ #	fCE?
t:. : #	7GKk
t:. ab dem	@DLb
t:. box #	D@Ib
t:. c #	GDJa
t:. can you	]a86
t:. could i	aMG?
t:. could you	[;OF
t:. das geld	M>IY
t:. end of	]>KY
t:. expect it	6F@i
t:. if it	_@W1
t:. if we	KaS<
t:. if you	BeX4
t:. if you're	c=I>
t:. it expir	KaIA
t:. it is	ZN@I
t:. it replac	ABFa
t:. it will	4RCX
t:. it'll be	M;[L
t:. last date	aaJ8
t:. last day	aWD7
t:. lease term	H:Ne
t:. merci de	hFD9
t:. next clean	@HBb
t:. no .	:_KF
t:. no :	IGKa
t:. p .	DCKa
t:. pay at	cLH=
t:. pay by	aDT2
t:. pay the	fMF9
t:. please do	iA8B
t:. please pay	eMA<
t:. please transfer	dB?@
t:. pringle born	IALb
t:. rate #	gAM9
t:. sie sind	C@Bb
t:. tell us	GCc=
t:. that make	>Q<Z
t:. the $	5DBm
t:. the arrangement	;NNd
t:. the last	K[a;
t:. the lease	>aLK
t:. the new	4_AM
t:. the next	T>=X
t:. the other	iGE8
t:. the promotion	E:Hf
t:. this section	H>La
t:. update your	G?C_
t:. use it	:_=P
t:. use them	DdA>
t:. verhoeven geboren	DACb
t:. we can	i>A6
t:. we have	QX_4
t:. we hold	^CX<
t:. we must	g??B
t:. we'd like	>HZV
t:. we'll try	aKFB
t:. wir bitten	dHC<
t:. would you	gD>;
t:. you are	QU<M
t:. you have	]Z1B
t:. you may	5TB]
t:. you must	4fP9
t:. you need	W<OK
t:. you needn't	:ABf
t:. you owe	cDA>
t:. you said	l@J3
t:. you will	=UGT
t:. you'll have	=TF]
t:. you've been	MCIa
t:. your bill	@LM^
t:. your check	:EAh
t:. your cover	HjM7
t:. your is	=aGM
t:. your landlord	?DCd
t:. your next	6DAj
t:. {x} #	EhK8
t:. {x} ⏎	B@Ma
t:. £ #	^N?D
t:. ⏎ #	M6TV
t:. ⏎ a	;HDj
t:. ⏎ agm	<JEd
t:. ⏎ all	eEB>
t:. ⏎ am	=BDf
t:. ⏎ annual	EK@b
t:. ⏎ at	BLMa
t:. ⏎ balance	@KFc
t:. ⏎ bitte	A@f=
t:. ⏎ book	=FBg
t:. ⏎ by	Z_7E
t:. ⏎ call	?=>k
t:. ⏎ can	Z?^6
t:. ⏎ concert	EG=e
t:. ⏎ date	W-7a
t:. ⏎ dated	>F<k
t:. ⏎ de	[=DJ
t:. ⏎ die	H;9d
t:. ⏎ fait	DBAd
t:. ⏎ fee	?JLa
t:. ⏎ first	R<=V
t:. ⏎ free	KFBb
t:. ⏎ from	9GLl
t:. ⏎ half	8KHi
t:. ⏎ het	8FHf
t:. ⏎ i	[>>K
t:. ⏎ if	WSU<
t:. ⏎ in	VG?S
t:. ⏎ join	FKBb
t:. ⏎ kindly	aHY;
t:. ⏎ la	EECc
t:. ⏎ las	GEBa
t:. ⏎ last	89Cq
t:. ⏎ le	ZD:M
t:. ⏎ letter	DGAe
t:. ⏎ mail	F<:i
t:. ⏎ menu	?H[L
t:. ⏎ name	JLb?
t:. ⏎ next	YV"P
t:. ⏎ no	CHEf
t:. ⏎ nomination	@GL[
t:. ⏎ office	?E8k
t:. ⏎ old	L=Ld
t:. ⏎ open	GD=g
t:. ⏎ order	;FBj
t:. ⏎ our	Y?WF
t:. ⏎ pay	9CGi
t:. ⏎ payment	5LKk
t:. ⏎ period	M<Lf
t:. ⏎ send	WDa4
t:. ⏎ sie	[A>L
t:. ⏎ sign	@;8n
t:. ⏎ the	j*2M
t:. ⏎ this	[7BO
t:. ⏎ time	M@CZ
t:. ⏎ to	@?j8
t:. ⏎ use	EGHa
t:. ⏎ vous	Q:a@
t:. ⏎ we	d/MD
t:. ⏎ we'll	X5XF
t:. ⏎ we're	<IDe
t:. ⏎ you	R"U^
t:. ⏎ your	6B.q
t:. ⏎ £	.JCq
t:: # #	3?4w
t:: # $	?KNd
t:: # %	L.;f
t:: # :	<12z
t:: # a	@Z?L
t:: # am	LpT.
t:: # by	Z>=M
t:: # cashier	HIEc
t:: # days	^aD1
t:: # eur	b<BE
t:: # euro	a=>L
t:: # first	=EMe
t:: # hrs	9X_A
t:: # lop	=IOd
t:: # month	WK<R
t:: # on	JU4O
t:: # order	@GMd
t:: # p	<YJS
t:: # pm	?^DN
t:: # to	X>IY
t:: # uhr	E?Ah
t:: # x	kBL5
t:: # year	5bDF
t:: # €	Z"GO
t:: # ⏎	V9D[
t:: $ #	]U/B
t:: a ⏎	FFId
t:: andrea kropp	GBLb
t:: anx #	G;Mf
t:: approv ⏎	=FGd
t:: avi katz	JEJa
t:: b #	?MOa
t:: c #	87Kp
t:: camille roy	GHJa
t:: chf #	R<DW
t:: cs #	FIIb
t:: de #	E>Ee
t:: from {x}	LnL3
t:: h .	?=8n
t:: invoice date	8KOh
t:: it can	?ZBO
t:: john smith	GDLa
t:: microsoft corporation	MANa
t:: o #	MBMa
t:: our office	@EEe
t:: r #	C?Db
t:: ridzuan #	DGGb
t:: rs .	gIF9
t:: s $	cON=
t:: svp head	GFMa
t:: you pay	eEG:
t:: {x} #	S]R?
t:: {x} .	33Ud
t:: {x} and	BC@d
t:: {x} date	kXG4
t:: {x} to	4T<T
t:: {x} {x}	/+>~
t:: {x} ⏎	?_JF
t:: £ #	M?IX
t:: € #	j#;?
t:: ⏎ #	hIH8
t:: ⏎ $	lKL4
t:: ⏎ date	9CLl
t:: ⏎ la	=dD?
t:: ⏎ le	@:Ki
t:: ⏎ su	=^BH
t:? account statement	M=Md
t:? tell us	J?aJ
t:a # abc	?YDK
t:a # zone	GEGc
t:a # ⏎	<>Hm
t:a $ #	U89W
t:a . brandt	V9A[
t:a . {x}	DdJ<
t:a . ⏎	=^FG
t:a c xx	aDK@
t:a cheque for	5KAk
t:a late fee	hJM8
t:a m .	9[a?
t:a month .	GR>Z
t:a new deal	AaIA
t:a partir del	@AAf
t:a photo of	A@f:
t:a second payment	aOO>
t:a vroom ⏎	DBLa
t:a week ⏎	:?Fj
t:a year and	DbI@
t:ab # €	?9Jg
t:abc # {x}	<nC4
t:abonará ante del	=FGd
t:about {x} .	KHa@
t:abrechnungszeitraum {x} bis	F?Gc
t:accident {x} used	GDEa
t:account # #	5BLm
t:account # ⏎	>MOc
t:account : #	@DMf
t:account ending #	>KMc
t:account for :	GFIa
t:account for the	W@JO
t:account number :	AHLc
t:account number ⏎	bF:A
t:account on or	>EJd
t:account open {x}	>EFf
t:account statement ⏎	C7Jp
t:account summary ⏎	=GMd
t:acct # #	BILb
t:ach deposit $	;NOf
t:add it to	hGC9
t:added to your	S?BR
t:addres : #	[9EQ
t:addres bill date	?@Ie
t:admission : {x}	HFHa
t:admission date :	@DKb
t:admission of guilt	aHFB
t:admit date :	<;Gh
t:admitt : {x}	GDHa
t:aeaf # ⏎	kFN5
t:after christma wednesday	BEIa
t:again at the	FJJa
t:agreement come to	KaL?
t:agreement is made	CCIe
t:agreement ⏎ this	IFKa
t:all three days	ELJa
t:am . ⏎	?;aT
t:am to #	B>aP
t:am {x} .	06Rc
t:am {x} ⏎	6m79
t:amende minorée #	aKLA
t:amount $ #	nV=2
t:amount : $	T^F@
t:amount due #	?H;b
t:amount rs #	?CJd
t:amount will be	8KJi
t:amount you owe	hEI8
t:amount £ #	8FIj
t:amount ⏎ {x}	@INb
t:an empty by	]E@I
t:an end on	5Z=N
t:and # on	8AKh
t:and come to	LdL=
t:and coverage information	LbF?
t:and credit $	ePO;
t:and end on	IcO<
t:and file your	BL>b
t:and it will	C@Fc
t:and let me	=NdF
t:and open again	GKBa
t:and ought to	?@Ff
t:and reopen on	EFIc
t:and return it	]IS=
t:and send back	HKa?
t:and send it	=Eg<
t:and should be	T78a
t:and the first	eDL=
t:and the last	aWL9
t:and the other	aKFC
t:and will be	C=Jf
t:and your return	FKAc
t:and {x} .	;@Pb
t:and {x} ⏎	?;:l
t:and £ #	jF;;
t:andheri east mumbai	I;Fh
t:andrea kropp ⏎	DCKd
t:annual benefit statement	J>Eb
t:annual statement ⏎	DBKa
t:any sunday to	DHCb
t:any time between	@JAd
t:any time up	e:M5
t:appointment with the	DE6j
t:approv $ #	<FIe
t:apt # ⏎	J>Kf
t:are # days	fBG>
t:are invit to	IFAb
t:are moving !	D?Gf
t:are not fit	JbL?
t:are not returnable	HFCc
t:are over on	WXK@
t:are requir to	Ta>>
t:are to be	6>Wf
t:are up on	LmC1
t:arrangement to pay	;NNd
t:arrive date :	HDKb
t:arrive à échéance	<XCM
t:as agre with	aAMB
t:as far as	BeF;
t:as you asked	aLKE
t:as you like	^WI<
t:ask for a	P?e3
t:ask us to	?Hc@
t:ask you to	[_:6
t:asked for by	CFBa
t:at # %	_S>D
t:at # .	B5Md
t:at # :	Uh90
t:at # am	VO3P
t:at # on	/;?t
t:at # pm	R>VO
t:at # ⏎	I<Be
t:at close of	:^IK
t:at least #	5a=b
t:at midnight on	1bFE
t:at noon on	^F4K
t:at number #	@QHV
t:at the christma	8IIh
t:at the corn	CKHa
t:at the counter	]SY4
t:at the desk	K;9_
t:at the latest	a@2I
t:at the new	aHID
t:at the open	TC;T
t:at your addres	A^>L
t:at your request	@CKf
t:at ⏎ #	5[EJ
t:auf ihr konto	;B=h
t:aus . ⏎	@G]J
t:automatic top up	V=JR
t:autopay mandate for	9UK^
t:avi katz ⏎	IDLa
t:avis de contravention	AKLa
t:avise ante del	>Ad<
t:b # #	S?HY
t:b # ⏎	@AJi
t:b $ #	gHA;
t:b a #	EFId
t:baby is due	8DTa
t:back . ⏎	=DBh
t:back of this	_D@E
t:back on your	M=;Y
t:back to the	1URU
t:back to us	<CYP
t:back to you	-A<t
t:back to your	=EEe
t:balance # ⏎	C+Ds
t:balance $ #	4A@o
t:balance : $	<EHe
t:balance as of	EIOa
t:balance £ #	O=TQ
t:bank account by	5HBl
t:bank account on	cCJ@
t:bank on or	bHH@
t:bank said no	dDD=
t:bank will be	a9_;
t:barcode on the	;ILe
t:bd # #	N<Ne
t:be able to	N[8K
t:be asked for	X?_=
t:be at the	=DId
t:be back on	CGDa
t:be charg on	Z=JM
t:be charg to	bXB8
t:be clos for	A8Kh
t:be clos on	?[IJ
t:be collect from	CEEc
t:be complet by	>[>V
t:be credit to	T:>T
t:be debit on	I9Ga
t:be done by	@6_O
t:be draft on	<KNd
t:be finish by	>6Bk
t:be for twelve	H<Od
t:be given to	TA]:
t:be grateful for	aLDA
t:be grateful to	aKIB
t:be hand in	XDa3
t:be heard on	HBKa
t:be in by	Y7.Y
t:be in our	lFA6
t:be in the	d@2K
t:be in your	8M8e
t:be includ in	2DKn
t:be lodg at	[X68
t:be lodg by	DCh9
t:be lodg with	]>R8
t:be made in	?IRa
t:be off for	K@Jb
t:be on the	K>e:
t:be out by	<b<I
t:be out of	;R>Y
t:be paid at	bJJ?
t:be paid by	FJ6^
t:be paid in	mFH3
t:be paid on	a/FH
t:be paid to	M>GY
t:be paid until	l9I5
t:be paid with	>LMc
t:be paid within	iED8
t:be post to	<[6W
t:be produc on	AHNc
t:be publish on	FDMa
t:be receiv by	f?Q4
t:be releas on	DFFa
t:be renew .	]SG=
t:be renew automatically	JANa
t:be return by	EDaB
t:be return to	?JGa
t:be settl by	gDE:
t:be shut on	?CMa
t:be shut to	DAFe
t:be start from	DHGd
t:be taken off	dGV9
t:be taken on	eDG=
t:be used for	;TIV
t:be used until	FjE4
t:be used up	@[?O
t:be with me	aNED
t:be with the	5>aS
t:be with us	d:9D
t:be with you	-79z
t:been paid .	^@GF
t:been told to	RJ?T
t:before # pm	aGY9
t:before the agm	a>SB
t:before then .	:BBe
t:before you leave	V^@A
t:before {x} .	0AIm
t:before {x} ⏎	L[<J
t:began on {x}	JAKa
t:begin : {x}	>7Dl
t:begin on {x}	W_N?
t:begin {x} .	[;_8
t:bei zahlung bis	cHL>
t:beschreibung fälligkeit teilzahlung	<ABb
t:bestellen sie bis	DDEa
t:between # and	ADHd
t:between {x} and	>@@n
t:bien reçu votre	E<Ge
t:big day on	DG?d
t:bill : #	>DFk
t:bill date :	I3Dg
t:bill date {x}	h>D@
t:bill for your	ALNa
t:bill is ready	;CLe
t:bill no #	<H@k
t:bill no .	4CMn
t:bill no :	EJMa
t:bill of $	fDM;
t:bill period :	E8Lm
t:bill period from	LDNa
t:bill period {x}	UbH<
t:bill promptly .	bMI?
t:bill to make	;ILe
t:bill to your	lGO4
t:birth : {x}	G8Fn
t:birth {x} ⏎	ICKb
t:bis zu #	<@Ie
t:bis zum {x}	B?]L
t:bite # :	eJL;
t:bitte bis zum	a@P;
t:bitte überweisen sie	dH@>
t:bond matur on	>NXT
t:bond of $	EG@c
t:bonfanti nata il	GCDa
t:book for {x}	^GZ=
t:born {x} ⏎	96YU
t:bought {x} ⏎	<h=<
t:bring it on	9D]P
t:bring the account	hKF8
t:bristol bs #	=WLO
t:brought forward #	FLIa
t:bs # #	=WLO
t:buchen wir am	cIM=
t:buy now pay	@?Le
t:by # :	aCIC
t:by # am	6Th5
t:by # pm	[2a<
t:by bank transfer	<=Cf
t:by card on	CAMc
t:by close of	Z8DM
t:by direct debit	MG=X
t:by friday {x}	:C@k
t:by half term	aG=L
t:by noon on	=]LO
t:by the council	ECFa
t:by the parti	AIIb
t:by the registry	RK=V
t:by us until	?D=b
t:by you on	sB@.
t:by you ⏎	b;EC
t:by {x} .	"FPp
t:by {x} ;	RA3a
t:by {x} ?	8LAh
t:by {x} and	U?ON
t:by {x} please	;IDh
t:by {x} so	9IGg
t:by {x} ⏎	"IEv
t:by £ #	<FIh
t:by ⏎ $	gMM9
t:c # #	a2CJ
t:c # ⏎	EDGc
t:c xx #	aDK@
t:cad account :	CJNa
t:came in on	3EHn
t:camille roy ⏎	GHJa
t:can be collect	>F?g
t:can be exercis	>DMd
t:can be paid	k;I6
t:can be put	9Z]B
t:can be seen	CFBa
t:can be spent	@QBV
t:can be used	/W6[
t:can hold it	fIB8
t:can i have	dKE=
t:can spend it	=Uf6
t:can still be	>KUP
t:can't make it	V<W?
t:cannot pay this	bMI?
t:card again on	];GK
t:card in three	@GOb
t:card on file	aDLA
t:card on {x}	@a:T
t:card valid until	MfM;
t:card will be	g:J>
t:card you paid	BCIc
t:cargará en su	]>FH
t:carol by candlelight	D@<h
t:cash or card	aB<O
t:cash ⏎ receipt	DGHa
t:cease to be	=jE6
t:certificate for your	DcH>
t:certificate is in	McL=
t:certificate is valid	NaMB
t:certify that the	>ZFU
t:charg # ⏎	dFB=
t:charg $ #	gHE;
t:charg and credit	ePO;
t:charg due by	bON>
t:charg for the	:FJf
t:charge $ #	aMFD
t:charge . ⏎	<;Ej
t:charge of #	X?CQ
t:charge £ #	aNLA
t:check $ #	8IMg
t:check by {x}	cJJ=
t:check in {x}	H>La
t:check out room	DGHc
t:check up is	77gB
t:check will be	:AGh
t:cheque account on	aLO?
t:cheque no .	>ELe
t:chf # ⏎	Y?DN
t:chief executive officer	GEKa
t:claim : #	D>Ig
t:clear by {x}	=HNe
t:client # #	X?MR
t:clos : #	BDGm
t:clos balance on	<JNd
t:clos from {x}	JBEc
t:clos on {x}	=FaJ
t:clos the book	gFB9
t:close of busines	QP=P
t:coburg vic #	>HOe
t:collect from you	=EJf
t:collect it by	4Ab^
t:collection plann for	;KJe
t:com triddel #	aKF@
t:come down on	<<Mh
t:come in on	:HIf
t:come off on	8aIS
t:come off the	9l=9
t:come off your	b8BH
t:come out of	b?IA
t:come out on	]J?G
t:come to a	8]8N
t:come to an	=PAW
t:come to its	7_9J
t:come to £	4MKl
t:commenc on {x}	DdM<
t:commenc {x} ending	IfO:
t:confirm that the	;JFd
t:confirm that your	L@Na
t:connection # is	]?LH
t:content will be	AMNa
t:contract for your	AkJ4
t:contract with the	C@Ka
t:contract ⏎ due	d<@?
t:corporation ⏎ service	MANa
t:cost $ #	;[C^
t:cost £ #	T8AR
t:could i have	bLG?
t:coupon so that	fIG:
t:cover start :	L8Jj
t:cover you until	C8Gi
t:coverage information section	LbF?
t:credit note #	8JJf
t:credit to the	hCC;
t:credit to your	7GJj
t:crouch {x} mrs	I>Ke
t:cs # date	@DIg
t:cs # ⏎	?BCl
t:current charg due	bON>
t:current month :	@DMf
t:customer bill for	ALNa
t:customer name :	L@Mb
t:customer no .	a?MD
t:d # b	H:Gg
t:d # shall	H>La
t:d # ⏎	>HG]
t:d . pringle	IALb
t:d . ⏎	@[CJ
t:d o b	D7Hi
t:date : #	>WFQ
t:date : {x}	JR@S
t:date : ⏎	7]HK
t:date amount ⏎	kIH5
t:date de délivrance	AAEa
t:date due :	yGD'
t:date expiration #	CdC=
t:date filed :	EBGc
t:date for payment	jCJ5
t:date for the	EFaC
t:date limite de	aDIB
t:date of assessment	HANd
t:date of birth	?>Cl
t:date of commencement	>SHS
t:date of examination	FCGd
t:date of expiration	?OCU
t:date of expiry	5|A'
t:date of hire	F?Kg
t:date of issue	YD<T
t:date of maturity	7TFU
t:date of offence	?ENd
t:date of registration	9-Jw
t:date of service	A:Jo
t:date of sight	G]?H
t:date of statement	CJLa
t:date of this	8_BL
t:date of work	S>CW
t:date of your	=DEg
t:date s :	9YEL
t:date time :	CLNa
t:date without fine	aFK@
t:date {x} to	EDOb
t:date {x} ⏎	aLDC
t:date ⏎ {x}	eaN1
t:dated as of	HCJf
t:dated chequ for	cOX9
t:dated {x} .	C=Bf
t:datum eerste toelat	GAEc
t:day . ⏎	W?VJ
t:day for payment	O;>X
t:day for the	bE<E
t:day in the	CBJc
t:day new day	AE;f
t:day of travel	>dH@
t:day up to	Y@DT
t:day with us	>J8a
t:day work :	I6Il
t:day {x} ⏎	?37p
t:day ⏎ fri	HM=d
t:days : #	;YKR
t:days of grace	aIB8
t:dc # aeaf	nEK2
t:de # %	V7IZ
t:de # €	M*/^
t:de $ #	j=I9
t:de cargo :	OB@U
t:de facturación :	@EFc
t:de la comunidad	WB@P
t:de nacimiento :	<=7o
t:de nous faire	cGC@
t:de pago :	d8:B
t:de que su	@^HF
t:de validité :	;f<=
t:de visa b	HHJa
t:de wit ⏎	@I@]
t:dear customer bill	ALNa
t:dear customer your	?]KF
t:dear julie parfitt	I=Me
t:dear member ⏎	@[IN
t:dear parent and	CGb@
t:declaration effective {x}	NdM<
t:declaration ⏎ your	M@Ma
t:decorrenza {x} ⏎	EFIa
t:deduct from your	oEM2
t:del # al	4DaD
t:del {x} .	<B8i
t:del {x} al	Z=7O
t:den eingang ihrer	K;Jf
t:depart date :	GDLb
t:deposit of #	3DBn
t:deposit £ #	dLI>
t:der betrag bis	cHE<
t:der klasse #	?7]P
t:dermot ⏎ lovely	JKe;
t:des ecol date	hJL8
t:detail bill period	LDNa
t:die zeit vom	NBNa
t:direct debit .	=IMb
t:direct debit of	<LNe
t:discharge date :	8?Fh
t:dividend of #	<KEe
t:do not have	6?Aj
t:do so before	ZBT@
t:dob : {x}	GdI?
t:dob {x} ⏎	9L7e
t:doc no .	ADKd
t:don't have to	9?Bi
t:draft on {x}	?LNa
t:draw is on	=E[N
t:drop off your	@aLC
t:du {x} ⏎	a_;8
t:due # ⏎	B@8b
t:due back by	@MF^
t:due by {x}	6FEj
t:due date :	j'O9
t:due date of	7EDk
t:due date total	0NMp
t:due date {x}	B.^^
t:due for renewal	<_?H
t:due in the	@JUZ
t:due in your	2G@m
t:due no later	Ca:T
t:due on receipt	iH@7
t:due on {x}	i8]8
t:due to be	?;=i
t:due to you	/=6t
t:due {x} #	;IGe
t:due {x} .	0DBo
t:due {x} delinquent	<NNe
t:e . until	6WJa
t:e f .	V9CW
t:each . ⏎	cGE?
t:ee ee ee	>EGc
t:eerste toelat :	GAEc
t:effective date :	4JCe
t:effective {x} to	LoJ1
t:effective {x} ⏎	Cf:<
t:ein . ⏎	BIFa
t:eingang ihrer kündigung	K;Jf
t:el recibo de	C@Ca
t:el {x} .	8<Cj
t:el {x} y	T<BU
t:el {x} ⏎	[:8O
t:electoral roll :	GBAf
t:electric meter detail	LDNa
t:employee . this	H>La
t:employee name :	I@Mc
t:en la cuenta	YH>N
t:en su cuenta	V?BP
t:enclos coupon so	cKI=
t:end date :	6bHA
t:end of january	hCJ7
t:end of the	c,GS
t:end on {x}	7e@?
t:endet somit am	6]@M
t:ending # is	CbN?
t:ending # on	U2HR
t:ending # ⏎	KcM?
t:ending at midnight	EgM8
t:ending {x} ⏎	aMKB
t:ends at #	=c;C
t:ends on {x}	]>;N
t:ends {x} ⏎	e9FE
t:entro il {x}	V89]
t:epotnt expiry #	94Do
t:est valable jusqu'au	GaFA
t:eur . ⏎	]=DI
t:eur fällig am	AGHb
t:euro . ⏎	I<L[
t:expect it in	:EDe
t:expir end of	HdN<
t:expir on {x}	G8Mh
t:expiration date :	<jE8
t:expiration date d'expiration	?EC_
t:expiry date :	@kI5
t:f . judge	BAJd
t:facturación : del	DJJa
t:factuur # #	:BFh
t:fahrzeug : kombi	?S;R
t:fake com triddel	aKF@
t:fall away on	4_KP
t:fall due on	p;B2
t:fall to be	_XG9
t:fecha de cargo	VA=O
t:fecha de emisión	=A?e
t:fecha de la	:GHi
t:fecha de nacimiento	>>;f
t:fee must be	gF@;
t:fee of #	aDEC
t:fee r #	8VK_
t:fees are payable	cNM=
t:fees £ #	bLI<
t:fees ⏎ effective	IEJc
t:fiesta first register	J@Mc
t:file form #	TE=P
t:file your return	;CYR
t:filing statu d	K>Nb
t:fill in the	EJb<
t:final date for	_B[7
t:finanzreport nr .	CDLb
t:fine $ #	>IIc
t:finish on {x}	k7L:
t:fire station on	@:@h
t:first aid certificate	@d?>
t:first check cover	?EMe
t:first dose given	CH<e
t:first half $	bON>
t:first payment on	fOL:
t:first time on	V;IR
t:first £ #	Q@NS
t:five year .	DbB?
t:fixed rate on	DbM=
t:for # #	a^L9
t:for # days	.P@e
t:for # month	2[E[
t:for # on	9CaD
t:for # to	bC?C
t:for # ⏎	=<Ei
t:for $ #	799q
t:for a free	@:Hj
t:for a review	8Dj8
t:for a year	BgG;
t:for another year	C=Di
t:for anyone who	CIDa
t:for detail about	LbF?
t:for five year	JaL?
t:for good on	bE:H
t:for it .	;G[Y
t:for it by	GE5a
t:for it on	aDEC
t:for jury service	LCBd
t:for level pay	bIB?
t:for one year	;dHB
t:for over #	HIAa
t:for payment :	g??B
t:for payment by	DLHa
t:for renewal on	;]@J
t:for six month	@[CQ
t:for the first	S7ZK
t:for the fridge	EFaC
t:for the new	@HaL
t:for the period	3H?c
t:for the price	@5Dn
t:for the tax	>FKd
t:for the time	?aHE
t:for the winter	ABIb
t:for the year	MJ5Y
t:for this month	O@IV
t:for three year	4^ER
t:for twelve month	LeK<
t:for two year	9oC3
t:for which you	>bGC
t:for you .	7C@i
t:for you ?	=WSD
t:for you on	8<bP
t:for you to	W:ZG
t:for you until	a^X'
t:for you ⏎	>E]J
t:for your favourite	>J@^
t:for your flat	Y]J7
t:for your house	@UGO
t:for {x} and	bDO?
t:for {x} to	>@WT
t:for £ #	2.Ql
t:ford fiesta first	J@Mc
t:form # by	TE=P
t:form # interest	TE=P
t:frai de #	4IHk
t:free # gb	8o<3
t:free . ⏎	IBLa
t:free of charge	D<[T
t:fri {x} mon	DF=f
t:friday {x} .	9B>l
t:friday {x} monday	HGEc
t:friend of the	6Z>L
t:from # :	ACCb
t:from # am	5:Gk
t:from # pm	>>UX
t:from # to	;?g>
t:from $ #	42Cr
t:from last year	>M]G
t:from r #	<EDh
t:from the date	9]MJ
t:from us on	a<HF
t:from you by	pPY%
t:from you on	b:GB
t:from your account	_@HE
t:from your bank	qPH*
t:from your card	a5HL
t:from {x} #	Gr:/
t:from {x} .	_2KI
t:from {x} and	?^=Q
t:from {x} finish	BCIc
t:from {x} so	aAGG
t:from {x} till	E9Mh
t:from {x} to	@aKE
t:from {x} until	7NYO
t:from {x} ⏎	Za%>
t:from £ #	/Y@^
t:full . ⏎	@MNa
t:full amount by	aKIA
t:galette des rois	EIFa
t:gas safety check	J9Gi
t:geb . {x}	HGFc
t:gesamt # €	dJL=
t:get $ #	;@If
t:get it to	a@P?
t:get one free	E:Ef
t:get to us	UES@
t:get £ #	YG@M
t:give again from	BJCa
t:given {x} ⏎	=OSR
t:go off on	c=L@
t:go out on	J:<^
t:go to your	:CAi
t:goes back to	>FBe
t:goes on until	9WDS
t:goes out on	d1HF
t:goes up by	=HNe
t:goes up to	@RNY
t:good for #	=:Kg
t:good sold are	GB@g
t:good up to	5W?R
t:grade # ⏎	?F]G
t:grant for the	IcM=
t:grant to you	FcL>
t:gst $ #	ACNa
t:gst reg .	IGKa
t:guarante up to	=bMD
t:guarantee on your	=pG0
t:guten tag frau	D5Fj
t:guthaben # €	7BGi
t:guthaben von #	5FIj
t:gültig vom {x}	HaIC
t:h # m	CBLe
t:h # ⏎	;?[N
t:half of the	Y;3R
t:half price .	F>Ib
t:half price until	@HE_
t:hall on {x}	XH>Y
t:hand over {x}	AE=e
t:has been extend	BdE?
t:has been made	MJaB
t:has been receiv	bC7F
t:has been renew	@JH[
t:has been told	=EVa
t:has been withdrawn	FAIc
t:has not been	kCD3
t:has promis us	7GCg
t:has to be	rAc"
t:has to pay	6EGi
t:hasta el {x}	Q<DZ
t:have been due	?LGa
t:have effect on	GaCD
t:have it by	=/Qb
t:have left the	<f<>
t:have not been	>EKd
t:have the #	?=@f
t:have the money	OI@W
t:have to be	OdL1
t:have to pay	Z47U
t:have your #	]>>Q
t:have your check	jGB6
t:have your cheque	cHA@
t:have £ #	7IAh
t:head of strategy	GFMa
t:health form to	CKa@
t:hear from us	^;:P
t:hear from you	>9aS
t:heard from you	7hB;
t:hello dermot ⏎	JKe;
t:het openstaande bedrag	TE?T
t:hiermit bestätigen wir	K@I_
t:hire £ #	eFG>
t:ho # #	JaLB
t:hold it until	S6RS
t:hold with us	CcG=
t:holder : you	HfJ9
t:hour . ⏎	KL@]
t:house ⏎ the	_?CG
t:höhe von #	MD?Y
t:i do my	bGCD
t:i e .	]VC8
t:i got your	BE=c
t:i owe you	;JKe
t:i'd like it	i@@9
t:id # #	>^OG
t:id # ⏎	Z@?N
t:id : #	DCKg
t:id : de	E>Ee
t:if it could	f@=?
t:if it is	b[D6
t:if the £	nMF2
t:if this is	iGF7
t:if this isn't	TE=R
t:if we don't	;aWJ
t:if we haven't	V]8A
t:if we receive	bNM>
t:if you book	6C:n
t:if you can't	=;j<
t:if you cannot	bMI?
t:if you do	G:ZS
t:if you haven't	:[OO
t:if you order	<7:o
t:if you pay	iGC6
t:if you sign	EF?b
t:if you think	GFb<
t:if you want	8cL;
t:if you'd rather	T^D:
t:if you'd settle	OI@Y
t:if you're out	fC=@
t:if £ #	S=>W
t:ihnen # €	3FKl
t:ihr guthaben von	@HK_
t:ihrer kündigung vom	K;Jf
t:il tuo abbonamento	<Z8O
t:il {x} ⏎	P6=_
t:important payment and	LbF?
t:in . ⏎	eFA>
t:in a #	GDFd
t:in advance ⏎	e=G?
t:in an empty	]E@I
t:in by the	cGA@
t:in by {x}	M>8a
t:in force until	DW@M
t:in force up	?LAY
t:in full by	jAB:
t:in full on	K@H^
t:in höhe von	V>=R
t:in one go	h??;
t:in order until	Ad=?
t:in our account	aMN?
t:in respect of	?aMJ
t:in the ballot	?HK]
t:in the hall	IG;e
t:in the last	W8ES
t:in the library	IN?d
t:in the mail	6E<k
t:in the post	8D@k
t:in the shop	a8RL
t:in the tin	]KX8
t:in the uk	LM=c
t:in the week	9H=j
t:in three lump	@GOb
t:in time we	8IKh
t:in use until	H>Bc
t:in witnes whereof	CHGa
t:in writ by	5^KM
t:in your account	#??{
t:in your area	KIAc
t:in your bank	&;5{
t:in your case	QQ@O
t:in your name	Bk[1
t:in your road	NANa
t:in your street	JAJb
t:in {x} ⏎	B5:k
t:inc . ⏎	BFJc
t:informamo de que	@^HF
t:information as of	C=Lf
t:information section for	LbF?
t:installment $ #	a@JD
t:instalment # of	U@FN
t:instalment will be	;EFg
t:instead of {x}	T<JY
t:insur . ⏎	FFKa
t:interest # %	_SK;
t:interest certificate for	H8Kg
t:interest rate #	V_N;
t:interest rate on	:OLX
t:interest ⏎ file	TE=P
t:into your account	+A]c
t:into your bank	?MGa
t:inv # ⏎	ZE@J
t:inv no :	CDHh
t:invoice # #	9KEj
t:invoice # due	7KAj
t:invoice # ⏎	9?8l
t:invoice date :	_<>G
t:invoice date {x}	aLJ@
t:invoice no .	CGMe
t:invoice no :	+IJx
t:invoice number #	j?K8
t:invoice number :	bEL@
t:invoice ⏎ date	AFKf
t:ip # server	BKNb
t:is # .	]F7J
t:is $ #	I,4d
t:is about to	FaHA
t:is back from	DJAe
t:is book for	L40g
t:is clear by	hCF9
t:is clos on	5<6m
t:is coming to	=M@a
t:is done on	;_BI
t:is due .	<[b:
t:is due at	]F=H
t:is due back	8CaK
t:is due by	@X]-
t:is due on	H+fM
t:is due to	6h:L
t:is effective from	F9Mh
t:is for a	DfG;
t:is for one	<bJD
t:is for the	>ZJQ
t:is free for	;:7n
t:is geldig tot	CU@O
t:is going to	=OL[
t:is good for	@mG4
t:is good until	@NHU
t:is here .	T>VK
t:is in force	=X?N
t:is made on	Z?IN
t:is need before	[;JT
t:is not a	>?:h
t:is noth to	=KHd
t:is now clos	8H>k
t:is now on	?JM_
t:is on its	9B@k
t:is on {x}	P?XK
t:is open until	<D^J
t:is over on	A[=M
t:is owed to	bDEB
t:is paid by	j=L9
t:is paid up	CeL;
t:is payable on	G@H^
t:is payable to	dGI?
t:is ready .	GCc?
t:is spent on	^WF8
t:is to be	~/1/
t:is to say	aUG?
t:is up on	"k6B
t:is valid only	>S@T
t:is valid till	<gL<
t:is valid up	MaMA
t:is your to	XaC=
t:is your until	@hI:
t:is {x} .	8DGd
t:is {x} and	cG?A
t:is £ #	e;;A
t:isn't here by	aHCE
t:issu {x} expiry	N=Oc
t:issu {x} ⏎	eT8@
t:issue : {x}	McN>
t:issue date :	<VFR
t:issue date de	>>Dc
t:issue {x} ⏎	Y_@;
t:ist am {x}	:X@V
t:ist bis zum	GP]@
t:it . ⏎	J99c
t:it arriv by	aIU?
t:it before we	aABA
t:it by {x}	9G@k
t:it can be	5f8G
t:it could be	f@=?
t:it ends on	GgL7
t:it expir on	KaIA
t:it finish on	E6Ji
t:it in an	]E@I
t:it in the	U@X;
t:it in your	0ABn
t:it into your	=LGc
t:it must be	Z9BR
t:it no later	a9UA
t:it now runs	@FJ]
t:it on or	WH8P
t:it on {x}	:];S
t:it reach us	kG:<
t:it replac the	ABFa
t:it should arrive	?HGa
t:it stop on	1ZIS
t:it to me	jE7=
t:it to the	B=Od
t:it to us	H6e?
t:it to your	J=Ga
t:it up by	m;8>
t:it was a	JBLa
t:it was due	3IFm
t:it will be	,O:a
t:it'll be in	7E>j
t:its close on	@M@X
t:its end on	GcL@
t:its money on	9HLh
t:its term on	CdN;
t:its way and	BILa
t:jahresbeitrag von #	_JK@
t:john smith ⏎	;AIj
t:julie parfitt ⏎	I=Me
t:just a nudge	IdE;
t:k # ⏎	CHAa
t:katz ⏎ date	IDLa
t:kindly let us	iD8@
t:kindly make payment	aLIC
t:ksh # .	I;?c
t:ksh # receiv	@MJ^
t:ksh # {x}	dGL<
t:ksh # ⏎	[58Q
t:kyle renshaw born	FEGd
t:können sie bis	>XZ:
t:l # #	HDLb
t:l mrs d	KDMa
t:la junta del	CFIa
t:la sua patente	I1Io
t:la tua disdetta	<?:h
t:landlord has until	BCDa
t:lane mountain view	G5Nj
t:last bill $	<NPe
t:last date :	Z=KJ
t:last date for	j[G1
t:last date without	dEK=
t:last day :	3UCU
t:last day is	;iK9
t:last day of	%c7K
t:last day with	F;Cf
t:last day work	I6Il
t:last pay increase	;IMe
t:last payment receiv	=MOc
t:last service :	>a>J
t:last time on	V]J@
t:last work day	;dCE
t:later than the	aLDA
t:later than {x}	=BT^
t:lawn care ⏎	6BHj
t:le informamo de	@^HF
t:lease : {x}	I:Jj
t:lease expir on	LfO:
t:lease is up	?OJU
t:lease on the	>^KG
t:lease shall be	H<Od
t:lease shall commence	I8Nd
t:lease term :	@aMH
t:lease term is	<bJD
t:lease term ⏎	G8Le
t:leav us on	6:<m
t:leav your account	tCK*
t:leav your bank	cCX7
t:leave canada by	=c@?
t:leave canada on	V^@A
t:leave it in	dC:A
t:leave to remain	DbC@
t:left # ⏎	?d@>
t:left . it	DbL?
t:left . ⏎	@G>_
t:left : #	HaJ>
t:let me have	NJa:
t:let me know	@?aJ
t:let the office	BAbA
t:let us have	f5Q,
t:let us know	7e<U
t:level pay at	bIB?
t:levy $ #	aKL@
t:library ⏎ the	?F]J
t:lic : anx	G;Mf
t:licence for the	@KKY
t:licence for your	GbK?
t:licence to occupy	EaIA
t:licence valid from	M=Nb
t:licence you hold	EbL=
t:limite de paiement	aDIB
t:list . ⏎	9@@g
t:loan # #	aGLA
t:loan a c	gFM9
t:loan number :	DHNa
t:loan xx #	FDJa
t:lodg with the	J>UV
t:look at the	@?>i
t:look at your	<G>j
t:look for it	OD;Z
t:look forward to	MFaE
t:look out for	J=6_
t:loopt af op	AaDC
t:lop days :	=IOd
t:lot # {x}	CBMd
t:lot . ⏎	ELEa
t:lovely you're in	JKe;
t:límite de pago	Z@@K
t:m # ⏎	V@@T
t:m . on	WaD?
t:m . verhoeven	DACb
t:m . ⏎	<Ag=
t:mail no later	BIDa
t:mandate for cineplay	9UK^
t:marble coat cookware	@;Bj
t:march ⏎ #	@ILe
t:marlow road library	?P]E
t:martha quilt example	<GGa
t:masern mump röteln	IEHa
t:me by sat	GL?^
t:me by {x}	5GBl
t:me have it	JK^<
t:me know by	@?aJ
t:member # #	G>Ie
t:member since {x}	GaH?
t:merci de nous	[=Z6
t:meter detail bill	LDNa
t:meter read {x}	aLHA
t:mevrouw de wit	G5Ij
t:microsoft corporation ⏎	MANa
t:mid term {x}	C@Ff
t:midnight on {x}	@DDc
t:minimum payment #	LH?[
t:minimum payment $	;MLf
t:minimum payment £	aLFA
t:minimum term is	FeN:
t:minorée # €	aKLA
t:minut of the	CKGa
t:mise en circulation	ACGd
t:mois de décembre	CBBe
t:mon {x} ⏎	FHBb
t:monday {x} .	:E@g
t:money in by	aKEA
t:month $ #	bFHD
t:month . ⏎	K1?f
t:month commenc on	:WJP
t:month commenc {x}	FhN8
t:month contract ⏎	d<@?
t:month this policy	JANa
t:month will be	9JOg
t:month ⏎ from	eIH<
t:monthly amount $	aJN?
t:monthly service fee	:DMk
t:monthly topical parasite	GFHa
t:mr b .	<DGg
t:mrn : #	I=Fe
t:mrs d .	aALH
t:mrs f .	ICKc
t:ms r .	JCLa
t:mump röteln #	HDGb
t:must arrive by	P>f2
t:must be done	W>UG
t:must be in	nCA2
t:must be lodg	@Za5
t:must be paid	e17E
t:must be postmark	aGH@
t:must be receiv	^6TB
t:must be renew	CaHB
t:must be replac	AbE>
t:must be with	C;La
t:must have left	8i7A
t:must have the	]Ja3
t:must leave canada	=c@?
t:must reach the	A8aO
t:must reach us	Y<W8
t:must tell us	EdAF
t:n # #	7GFa
t:n # ⏎	Ya8A
t:nachzahlung # €	I>?]
t:name : microsoft	MANa
t:need . ⏎	M?Mc
t:need it by	fI<?
t:need the $	cNEA
t:need to be	DiR0
t:need to pay	N?BZ
t:net # .	fH<@
t:net # ⏎	k95=
t:net pay #	:HLg
t:new amount will	<KNd
t:new balance #	R>L[
t:new day ⏎	GK=a
t:new lease :	LDKa
t:new rate #	J@Oc
t:new rate will	?KMb
t:new year's day	T:[I
t:new york ny	fMI;
t:next bill around	CDKb
t:next bill date	WaD9
t:next meter read	AH@f
t:next schedul read	9=Bk
t:night from £	CJJa
t:no # #	>DHi
t:no . #	Mb0E
t:no . :	6EJn
t:no : #	7:Ex
t:no : cs	HJJa
t:no charge .	F;Ee
t:no cs #	CGMb
t:no join fee	@C@d
t:no longer be	<SDS
t:noch bis zum	DcG<
t:normal pension date	BFMb
t:not a bill	ECCb
t:not be renew	BaL@
t:not fit for	JbL?
t:not have to	6?Aj
t:noth to pay	1B?q
t:notice . ⏎	J;8i
t:notice given :	D6Ik
t:notice no .	J>Ka
t:nous faire parvenir	fF?>
t:now $ #	?HaD
t:now : $	AMOa
t:now clos .	8H>k
t:now pay noth	FBMa
t:now £ #	S]L>
t:nr . #	0[@R
t:number # #	aZ@;
t:number # dc	kFN5
t:number # deposit	?GOe
t:number $ #	nNM2
t:number : #	T?CV
t:number : ⏎	;@Nl
t:number will be	=CDe
t:number ⏎ #	?GBd
t:number ⏎ page	AMMb
t:nummer valt rond	=^<J
t:nur # €	<8Ag
t:nur noch bis	=S<V
t:o # #	b8DI
t:o . box	D@Ib
t:o b .	D7Hi
t:oblig if you'd	OI@Y
t:of # %	SE@Y
t:of # :	Z8EN
t:of # euro	_=>H
t:of # is	W6IS
t:of # ksh	cHN=
t:of # on	a<LL
t:of # per	cLL>
t:of # was	9JMg
t:of # will	K;G^
t:of # ⏎	mM.:
t:of $ #	SF7T
t:of birth :	F7Gt
t:of birth {x}	ICKb
t:of certificate :	EBHa
t:of date on	EiL6
t:of each month	I?Ja
t:of employee .	H>La
t:of employment :	GDKa
t:of examination :	IDHa
t:of expiration date	?EC_
t:of expiry :	LeN<
t:of expiry date	@kA5
t:of expiry ⏎	8j:7
t:of grace are	i8G<
t:of hire :	H@Mc
t:of issue :	:UHU
t:of issue date	=0Dm
t:of issue {x}	a_?:
t:of it by	YBX;
t:of ksh #	L9Da
t:of registration :	F=Ng
t:of registration {x}	F;Nf
t:of rs #	OI?W
t:of service :	IbI?
t:of sight test	G]?H
t:of the month	aI?F
t:of the parti	>HIc
t:of the season	;HI]
t:of the wedd	R?FS
t:of this bill	;ILe
t:of this lease	H<Od
t:of this notice	C?]O
t:of usd #	b<FF
t:of your account	fFM:
t:of your passport	ITa?
t:of {x} .	I>Ia
t:of {x} to	GfM;
t:of £ #	V,8W
t:of € #	=M7b
t:off . ⏎	BNAb
t:off when you	FCMa
t:off your card	L7A_
t:off your cheque	aLO?
t:office not later	aBX:
t:office of the	:?;h
t:ohne abzug bis	aDEA
t:old lease :	I;Mg
t:on . ⏎	BFFc
t:on : {x}	PI:Y
t:on account £	aMGA
t:on file :	:HH_
t:on its way	LB@_
t:on new year's	T:[I
t:on or about	9>>p
t:on or after	0IBp
t:on the back	bB>E
t:on the first	m=>8
t:on the last	,PGg
t:on the new	@OFV
t:on the night	?DEd
t:on the van	T;aF
t:on the {x}	Q?E[
t:on to it	:A[Q
t:on tuesday {x}	?D[O
t:on us .	>FEc
t:on your account	/h@N
t:on your card	5X3d
t:on {x} !	@BbJ
t:on {x} #	B?:f
t:on {x} :	LX>N
t:on {x} ;	J7QT
t:on {x} and	PM/Y
t:on {x} at	NaZ>
t:on {x} for	]==Q
t:on {x} or	BFIb
t:on {x} so	[Y5A
t:on {x} will	IECa
t:on {x} with	?KNc
t:on {x} ⏎	ZUN=
t:on ⏎ #	1QH[
t:one cheque by	aNL@
t:one go by	hMD8
t:one in your	>]AN
t:one way ⏎	FBKa
t:one weekend :	AGBb
t:one year start	<bJD
t:only if the	a[D5
t:only up to	=P?X
t:op {x} .	ZEY@
t:open at #	@IQ_
t:open balance #	?KKc
t:open date :	CDHc
t:open from {x}	G6^K
t:open late on	5E_M
t:open until #	>=Bh
t:open {x} ⏎	:VWI
t:or before the	iFG8
t:or before {x}	IA9a
t:or this form	BL>b
t:or transfer it	aJCD
t:order # :	CNEa
t:order by noon	BLFa
t:order date :	aHKA
t:order you set	T>ET
t:other £ #	eII<
t:our account by	gJJ7
t:our office by	JbP4
t:our record show	WZ[9
t:our term are	cLM=
t:our £ #	U:MP
t:out for it	5F>k
t:out for the	S@HV
t:out of date	@nF1
t:out of the	1Pl5
t:out of your	b1JH
t:out on {x}	bDQ=
t:over # month	@OOa
t:over # s	:GAj
t:owe $ #	aBDG
t:owe you £	8HKh
t:owe ⏎ service	?XEN
t:owed to you	@JIa
t:owing $ #	gOK9
t:p o .	D@Ib
t:paga hasta el	f>><
t:page # of	Q#>a
t:paid $ #	*IBu
t:paid . ⏎	a;CC
t:paid by card	-6Eu
t:paid by the	2DDo
t:paid by {x}	GX=Q
t:paid days :	=IOd
t:paid for by	SE@T
t:paid into your	<HMd
t:paid on or	iFE<
t:paid to the	iJF7
t:paid to you	05Gw
t:paid to your	BGJa
t:paid up by	hCG8
t:paid up to	?eG<
t:paid with thank	DIEa
t:paid £ #	?@Kg
t:paid € #	<MMe
t:paid ⏎ #	bEG?
t:painter start on	CB?e
t:part and labour	=]BK
t:pass {x} #	F6Hi
t:past due after	cBJ@
t:patient id :	EDMa
t:patrick's day clos	EIGb
t:pay # ⏎	@ILa
t:pay $ #	]B<I
t:pay at sdge	bIB?
t:pay at the	iK;:
t:pay by :	aLK@
t:pay by {x}	5IbS
t:pay by ⏎	gMM9
t:pay date :	=IOd
t:pay no later	aJI@
t:pay on or	b@FE
t:pay online before	fJJ;
t:pay online by	cOL?
t:pay period {x}	>FNe
t:pay the claimant	kLH4
t:pay this amount	fCA=
t:pay this bill	bMI?
t:pay this by	bMM>
t:pay you #	8KKg
t:pay you the	6JJj
t:pay £ #	^96J
t:payable $ #	Z?9O
t:payable by you	lKJ-
t:payable by {x}	9MJh
t:payable in advance	aKFA
t:payable in full	kKL5
t:payable on or	U?@Q
t:payable to the	T@BQ
t:payable to you	0?Dr
t:paying your bill	bMI?
t:payment # $	iNO7
t:payment and coverage	LbF?
t:payment date :	1KNo
t:payment due :	6DDk
t:payment due date	T<CO
t:payment due on	7NLi
t:payment is due	bFG@
t:payment of #	hIJ8
t:payment of $	)HJw
t:payment on account	jLG8
t:payment term :	aJL?
t:payment to you	2?>o
t:payment will be	H>=^
t:payment £ #	]F<H
t:pencill you in	GF@b
t:period # ⏎	O9Va
t:period . ⏎	=YXF
t:period : {x}	=cCC
t:period from {x}	JlL5
t:period of charge	BAMe
t:period of insurance	EaEB
t:period up to	GaBB
t:period {x} {x}	X?LM
t:period ⏎ lot	@BKf
t:period ⏎ {x}	:6Am
t:periodo : del	DLFc
t:periodo : {x}	IDMa
t:periodo de facturación	@EFc
t:periodo facturado :	:AIi
t:permit for the	EcF@
t:pick it up	?;=f
t:pick up from	>;Ah
t:pick up until	<=dC
t:place in the	@^Z=
t:place of birth	HEMa
t:plan : #	;kH5
t:please disregard the	AOJa
t:please ignore the	=GHd
t:please let us	mH6?
t:please note the	5:@m
t:please pay by	aHS;
t:please pay the	dMG=
t:please pay this	aNM@
t:please sign the	CLb?
t:plot # b	A9Bi
t:pm . ⏎	?H^I
t:pm on {x}	;A?o
t:pm ⏎ to	Kk?6
t:po box #	PY?K
t:point : #	H?Hc
t:policy # #	LCMa
t:policy bd #	N<Ne
t:policy declaration ⏎	M;Ig
t:policy effective date	A,Kt
t:policy expir on	LcI>
t:policy no .	;GLa
t:policy number :	;MCZ
t:policy period .	CaJC
t:policy period :	HiC8
t:policy period {x}	IuM*
t:policy premium $	GbI?
t:policy to renew	L@ZP
t:pop in and	TB=Y
t:pos : #	EH>h
t:post to you	@Z8T
t:postmark no later	eF@>
t:power of attorney	EeL>
t:power will be	R?A[
t:premis . #	JANa
t:premium $ #	X_B?
t:premium fees ⏎	IEJc
t:prend fin le	<[=J
t:previou balance $	>OPb
t:price is due	nF=1
t:price of #	BDHa
t:price of one	C@Ec
t:prior read :	bON>
t:promoción válida del	EHGa
t:promptly . if	bMI?
t:purevax rabi vaccine	IFBb
t:put it right	bG?B
t:put you on	O@VM
t:période du {x}	C;Kd
t:r # #	i15D
t:r # .	bGCA
t:r # paid	AALe
t:r # ⏎	NH7X
t:r . ⏎	;=Io
t:ra teresa bonfanti	GCDa
t:rabi # :	>4aF
t:rabi vaccine #	IFBb
t:ran out on	D:Ie
t:rata entro il	aFF?
t:rate # €	gAM9
t:rate of #	<OKY
t:rate on your	8bJD
t:rate shown are	>:Ig
t:raúl prieto sanz	BBEf
t:re : invoice	<NId
t:reach the treasurer	HCBe
t:reach us .	aBDB
t:reach us by	l4R/
t:reach us on	<>Ak
t:reach you by	27;q
t:reach you on	=DLd
t:reach your bank	<HCd
t:read date ⏎	DCHa
t:ready for collection	]A8J
t:receipt no :	DEKc
t:receiv $ #	NL?W
t:receiv thank you	eMO<
t:receiv {x} ⏎	;YDN
t:rechnung # #	2;Bq
t:rechnungsbetrag # €	aIJ>
t:rechnungszeitraum : {x}	JCHa
t:recibo de #	6JNj
t:ref : #	D?Kc
t:reference : #	HDMa
t:refund $ #	?E=f
t:reg . no	IGKa
t:registration as a	CdK=
t:registration {x} ⏎	AAMe
t:releas on {x}	2ADo
t:remain $ #	L^I;
t:remain in force	IbK?
t:remain £ #	dOE?
t:remind you that	LaH<
t:ren # {x}	HgL9
t:renew your domain	@JK]
t:renshaw born {x}	HGIa
t:rent # paid	<ILc
t:rent for the	f>=?
t:rent £ #	aHK?
t:reply to this	FGb?
t:report date :	IHKa
t:requir to pay	aMOA
t:residence premis .	JANa
t:restmüll : {x}	H=Lg
t:result will be	GIJa
t:return after christma	BEIa
t:return is due	<G[N
t:return or this	BL>b
t:return to you	:A;i
t:ridgefield washington #	=eJ<
t:ridzuan # ⏎	DGGb
t:right to use	CM@X
t:rijbewij is geldig	IbF=
t:ring us by	CFb?
t:rm # ⏎	L=?^
t:road library ⏎	?P]E
t:road tax on	QX=J
t:road will be	>:Ag
t:roll over .	<XGU
t:roy ⏎ date	GHJa
t:rs # due	mKB3
t:rs # is	dGI<
t:rs # ⏎	a35L
t:rs . #	d'QC
t:rue des ecol	hJL8
t:runs from {x}	^5UL
t:runs out on	GaBD
t:runs up to	?GG[
t:régler avant le	[;<M
t:röteln # :	HDGb
t:s # #	C=Jf
t:s $ #	Y*PL
t:s : {x}	AuL*
t:s avi katz	EBJa
t:s ⏎ date	GHGa
t:said no .	dPC;
t:sat # #	<ELe
t:save # %	=<Af
t:save r #	AIKa
t:saw you on	H>Kc
t:say so by	8Di?
t:sc # ⏎	?QGS
t:scaffold goes up	ABKa
t:schedul read date	>AHf
t:school office by	[LM@
t:se abonará ante	=FGd
t:se cargará en	]>FH
t:se tiendra le	HDGa
t:seat # a	I8WT
t:second £ #	eOM;
t:section # d	H>La
t:section for detail	LbF?
t:see it by	MD@[
t:see the important	LbF?
t:see you on	9D@l
t:sees you through	JaFF
t:sehr geehrte frau	4O=a
t:sehr geehrter herr	?TAS
t:send back the	DGa@
t:send it back	:[ZF
t:send it before	Q<8^
t:send me your	SAb4
t:send us a	?@f9
t:sent to your	>=Dh
t:sera prélevé le	fFJ:
t:server # #	BKNb
t:service addres bill	?@Ie
t:service date :	9XAN
t:service date s	6]CI
t:service from {x}	I:Mh
t:service period :	J8Lk
t:service period ⏎	@BKf
t:service start date	L8Nh
t:service will be	^9LU
t:session # {x}	BK:j
t:shall be credit	9GIi
t:shall be for	F;Of
t:shall commence on	ACMc
t:share $ #	hML8
t:sheet # of	9IIj
t:should arrive by	Q>;X
t:should be in	ME6_
t:should be with	M9PV
t:should reach the	8IcL
t:should reach you	8=<j
t:should see it	<HHe
t:show in the	bGAA
t:show on your	EJHb
t:shut at #	^B<G
t:si vous payez	aKFB
t:sich bitte bis	=GaC
t:sie bis zum	M:_F
t:sie den betrag	aICB
t:sie den rechnungsbetrag	aMI?
t:sie spätesten am	R>VL
t:sig ra teresa	GCDa
t:sign and send	HKa?
t:sign up before	>BCe
t:sign up by	:;7m
t:since {x} .	CdZ4
t:since {x} and	?VaF
t:since {x} ⏎	;H<a
t:so could you	bIEA
t:so if you	WP;W
t:so that it	_GR>
t:so you can	>IDd
t:so £ #	bFGA
t:soit au plus	dCB?
t:sold are not	GB@g
t:sort it by	jG?9
t:souscrit le {x}	C<Ed
t:spend £ #	AMKa
t:spätesten am {x}	:CZa
t:sr # %	C9Ii
t:st patrick's day	EIGb
t:staat klaar .	5HIj
t:start : {x}	I@Fc
t:start again on	TI?P
t:start date :	<JE[
t:start from {x}	FaID
t:start on {x}	=aOI
t:start {x} #	GR>R
t:start {x} .	T;Fb
t:start {x} ⏎	@g?>
t:state filing statu	K>Nb
t:state pension on	CEIa
t:statement date :	J:He
t:statement of account	E=Ge
t:statement period {x}	L:Mh
t:statement will be	?GLf
t:statement ⏎ for	FDMa
t:statement ⏎ from	M=Md
t:statement ⏎ this	HFMa
t:statu : active	GbK>
t:statu : approv	<EFe
t:statu d #	G;Mf
t:stay # h	EGNa
t:still be claim	>KUP
t:still unpaid on	cHH<
t:stop work at	@VGR
t:stop work on	EkI5
t:summon to appear	@FEc
t:sunday to thursday	DHCb
t:sur votre compte	O=TP
t:surgery : flu	HIAa
t:svp head of	GFMa
t:switch off on	=SJS
t:t # ⏎	>[IP
t:take place on	3@Eo
t:taken care of	cFE@
t:tard le {x}	DG>d
t:tariff finish on	L>Ob
t:tax # %	;EMg
t:tax $ #	cLM;
t:tax and file	BL>b
t:tax expir on	KaO?
t:tax invoice ⏎	/>Az
t:tax on the	QX=J
t:tax parcel #	>NKc
t:tax year ended	=DJe
t:tax year ending	?5Ml
t:tax year to	I8Lg
t:tb # #	BJOa
t:tel : #	CCKg
t:tell me by	<XZD
t:tell us by	5_W8
t:tell us what	I@a@
t:ten work days	7=Ng
t:tenancy of the	>kL6
t:tenancy start date	E?Kc
t:teresa bonfanti nata	GCDa
t:term # {x}	A:Gk
t:term : #	iX<3
t:term are #	hDL8
t:term begin :	D7Gj
t:term due {x}	;IGe
t:term is for	<bJD
t:term {x} to	A=Ei
t:term £ #	@JK_
t:term ⏎ the	?TLR
t:termination of employee	H>La
t:terug . ⏎	;CAf
t:test : {x}	Fb?B
t:than you paid	lLH5
t:than {x} .	?BV[
t:thank for your	<D]Q
t:thank you !	>F@f
t:thank you .	^<RE
t:thank you for	E9=h
t:thank you £	eMO;
t:that fell due	;F?f
t:that is by	R1b<
t:that is until	Z[C>
t:that it arriv	aIU?
t:that was due	[?EL
t:that was to	F?Ke
t:that we have	ZDa7
t:that £ #	cHL=
t:the # %	R^J@
t:the # st	aFIA
t:the # th	];:M
t:the $ #	=:5n
t:the agreement is	=GJi
t:the arrangement to	;NNd
t:the back of	^C?F
t:the bank holiday	J@C]
t:the bank said	cDF>
t:the bank will	dFK@
t:the barcode on	;ILe
t:the book for	CJe>
t:the card on	R;LV
t:the card you	:4Do
t:the close of	hP=9
t:the collection plann	;KJe
t:the content will	AMNa
t:the contract for	@gJ:
t:the date of	X]I=
t:the day after	a8?U
t:the day before	m<79
t:the desk by	HF?]
t:the draw is	?F[J
t:the enclos coupon	cKI=
t:the end of	aY9?
t:the even of	mJC3
t:the fire station	@:@h
t:the first deposit	=HCf
t:the first of	p@F2
t:the first on	AJLa
t:the first time	V;IR
t:the flower rota	BKe;
t:the form by	]D?S
t:the free #	8o<3
t:the fridge ⏎	EFaC
t:the full sum	aBIA
t:the gate on	:QD^
t:the ground rent	a@HI
t:the heat in	>:Cf
t:the important payment	LbF?
t:the instalment that	cML=
t:the insurer has	@BHb
t:the keys on	IdB:
t:the last #	F@B]
t:the last day	1c[?
t:the last time	V]J@
t:the lease shall	I8Nd
t:the lease term	6_IJ
t:the lot .	XI?R
t:the mail by	=E;g
t:the meet itself	EHJa
t:the money on	kCB5
t:the money should	<Y>V
t:the new price	Wa>2
t:the new rate	AKLa
t:the next one	I@E]
t:the night of	Y<:S
t:the office by	WIZ:
t:the old one	G;Mf
t:the other driver's	U=<Y
t:the other half	fMD;
t:the other side	>FHc
t:the other £	eII<
t:the pawn shop	aADE
t:the payment of	/H>s
t:the period :	@3Es
t:the period ending	X[M@
t:the plant pot	QJ@V
t:the post by	9EAj
t:the premis on	<h?;
t:the price of	6/Cv
t:the public on	@FHc
t:the registry on	9C]Y
t:the relevant law	>0Kq
t:the remain £	dOE?
t:the reminder dated	=NJd
t:the residence premis	JANa
t:the rest by	YJ?N
t:the right to	<UaG
t:the school office	cGK9
t:the season on	:XAP
t:the secretary by	CJd=
t:the shop .	[]G8
t:the tax and	BL>b
t:the tax year	>FKd
t:the tenancy is	CcM@
t:the term of	=aIE
t:the treasurer by	kA=7
t:the two year	FaJ?
t:the validity of	B_a8
t:the week of	5G@n
t:the year .	c?DB
t:the year ending	<XIL
t:the year to	Y2Ca
t:the £ #	W41V
t:the € #	LB;[
t:their £ #	MM>W
t:there is noth	=KHd
t:there will be	=@?j
t:this agreement is	EGLb
t:this bill by	bMI?
t:this bill to	8GBk
t:this by direct	mNJ3
t:this coupon .	F:Bg
t:this form by	@JQY
t:this is not	@A@g
t:this letter .	LBa@
t:this policy will	JANa
t:this price is	<SH[
t:this section #	H>La
t:this up by	eIA<
t:this year .	T<RO
t:this year's cover	L=Ne
t:three lump :	@GOb
t:three week .	T>AU
t:three year .	6XGZ
t:three year and	BfK9
t:through on {x}	hBJ8
t:ticket for the	SU<N
t:ticket no .	:?Hi
t:time : #	FEKa
t:time for compliance	V<>X
t:time up to	bHK7
t:title : svp	GFMa
t:to # %	B8Gi
t:to # :	?a?K
t:to # am	>=>l
t:to # on	8=@l
t:to # pm	@aa9
t:to # ⏎	=DYP
t:to an end	4[;O
t:to be clear	kFB7
t:to be given	a@[0
t:to be hand	L@aH
t:to be here	dHD=
t:to be in	k92>
t:to be lodg	[<T?
t:to be on	_?W>
t:to be out	=O@]
t:to be paid	c@4C
t:to be renew	CbH;
t:to be replac	G^@L
t:to be settl	s;70
t:to be submitt	;8h<
t:to be with	U7aC
t:to clear by	gH<@
t:to do so	@_U7
t:to end on	9[CN
t:to file form	TE=P
t:to have effect	DdA@
t:to have it	oE?2
t:to hear from	C?aR
t:to its close	@M@X
t:to its end	KfN9
t:to its natural	FdF>
t:to keep the	RW=P
t:to keep your	_>9N
t:to look after	HaLB
t:to me before	]I@I
t:to me by	a=MI
t:to midnight on	aZL9
t:to pay .	kGB8
t:to pay :	fAL;
t:to pay anyth	:ACe
t:to pay before	>IFb
t:to pay by	FC?a
t:to pay it	aB=H
t:to pay on	]RJ?
t:to pay r	;NNd
t:to pay the	S;:V
t:to pay until	AIHa
t:to pay you	%AB{
t:to pay £	[==K
t:to reach the	WAY?
t:to reach us	b>Q@
t:to reach you	9CAj
t:to run out	EgG8
t:to send it	^D<J
t:to tell you	KV>]
t:to the card	84Ap
t:to the court	MHb:
t:to the end	@OGV
t:to the office	>IcE
t:to the public	@FHc
t:to this summon	FGb?
t:to us before	@GPV
t:to us by	[JW8
t:to use the	CM@X
t:to you .	=JEe
t:to you :	%D@|
t:to you and	@FFa
t:to you by	*C7y
t:to you for	?RMZ
t:to you on	<P2g
t:to you until	?Xa8
t:to you up	?[FK
t:to you £	8MLg
t:to your account	=8Gh
t:to your bank	=B?h
t:to your card	AR:]
t:to your door	CIBa
t:to your visa	W@JN
t:to {x} .	L(ZT
t:to {x} :	iDH8
t:to {x} ⏎	a3'Y
t:to £ #	9^aL
t:told to pay	RJ?T
t:top it up	h>D<
t:topical parasite contr	GFHa
t:total # #	BEKd
t:total # ⏎	bIG@
t:total $ #	TE:Q
t:total rs .	eKL;
t:toward premium due	7E=i
t:transaction # ⏎	GFOa
t:triddel # fake	aKF@
t:try your card	h>I9
t:ttc : #	dHK<
t:turn into a	aPI<
t:two bags of	J?Na
t:two year .	?jH7
t:ueber internetbank vom	EGJa
t:uhr statt .	BHHa
t:uiterste betaaldatum :	^B]9
t:um # uhr	=EFd
t:under # s	T<CV
t:under the plan	R<FX
t:unit # ⏎	Y;IN
t:unles it is	aCLB
t:unles you tell	:g;F
t:unles £ #	dANA
t:uns eingegangen .	D;Di
t:until # :	AaIE
t:until # pm	:;@j
t:until {x} .	<MK[
t:until {x} ⏎	BN<a
t:up by {x}	:ICi
t:up for level	bIB?
t:up for the	:JLf
t:up front .	ID:]
t:up to #	8]BN
t:up to date	a^B8
t:up to midnight	aZL9
t:up to {x}	R1?a
t:up to £	2HaV
t:us by #	AFbB
t:us by {x}	?X4Y
t:us have this	hE>=
t:us know by	=]OF
t:us know that	C;Ff
t:us no later	R?ZF
t:us on or	P]E?
t:us to look	?Hc@
t:usd $ #	CJNa
t:use it by	9d=I
t:use of the	FiK7
t:used up to	?R>Z
t:used ⏎ accident	F=Db
t:usual day new	CGBc
t:uw rijbewij is	GhC6
t:v # #	?5>m
t:v # ⏎	J=Md
t:vaccine # year	IFBb
t:valid from {x}	Fc@C
t:valid up to	CmE4
t:validity of your	FeF<
t:value £ #	AaKC
t:van {x} tot	FZ>K
t:van € #	A7:f
t:veos : ridzuan	DGGb
t:vic # issue	CFNb
t:vigor hasta el	=[EL
t:visa b a	EFId
t:vo decorrenza {x}	EFIa
t:vom {x} bis	>TAT
t:vom {x} ist	K?Mb
t:von # €	K55a
t:votre compte le	YB7M
t:votre contrat santé	G8Jf
t:vous avez jusqu'au	W@W7
t:válida hasta el	<HB^
t:w e f	V9CW
t:wage will be	?KL_
t:want its money	9HLh
t:was $ #	@:Fd
t:was cancell on	NANa
t:was declin .	aSC<
t:was due by	BNIa
t:was due on	ZI?J
t:was due to	L;Kf
t:was paid by	@KM^
t:was paid in	@HMb
t:washington # next	=eJ<
t:water will be	B<Lg
t:we ask for	iA8=
t:we can hold	c:8N
t:we can only	=e^7
t:we confirm that	B@Lf
t:we expect to	ALEc
t:we gave you	8bBD
t:we got your	8GGi
t:we had your	>@Nh
t:we have your	jL=@
t:we hold it	aR9C
t:we hope to	ZF;M
t:we must have	TRU;
t:we need it	aKFB
t:we need the	aNU:
t:we owe you	1BKp
t:we pay you	<JId
t:we receiv your	=LLe
t:we set off	UE@R
t:we will collect	jGI6
t:we will pay	7GKj
t:we will send	8LJh
t:we wrote on	AJNa
t:we'd be grateful	aKG@
t:we'd like to	HJ;e
t:we'll collect this	dLG<
t:we'll have the	?=?e
t:we'll keep it	KUa4
t:we'll take the	jLO5
t:we'll try again	UK@Q
t:we're chang our	AFMc
t:wednesday {x} ⏎	;a;O
t:week # in	IIIa
t:week . ⏎	ZC@L
t:weekend : {x}	CEAb
t:went through on	BEOa
t:what you owe	hAA8
t:what you paid	5J<l
t:wheeler loan xx	9EKg
t:when to file	TE=P
t:when you fetch	aKIA
t:when you spend	FCMa
t:which was due	EDLb
t:wij verzoeken u	aIE?
t:will be a	>FJd
t:will be added	U?ET
t:will be asked	X?_=
t:will be at	6XBa
t:will be bill	kGO5
t:will be cancell	>fJ<
t:will be charg	hK><
t:will be clos	8XFQ
t:will be collect	aGAH
t:will be credit	6@Lm
t:will be debit	^5BP
t:will be draft	<KNd
t:will be drawn	aBLB
t:will be hand	4CIm
t:will be heard	HBKa
t:will be held	:F^M
t:will be in	%W/j
t:will be includ	2DKn
t:will be made	0HHm
t:will be mail	<<ZP
t:will be off	=K?f
t:will be on	%EZ]
t:will be outside	FJIa
t:will be paid	2:Gq
t:will be post	=<Bj
t:will be present	S@LT
t:will be produc	AHNc
t:will be publish	FDMa
t:will be put	^<BF
t:will be ready	:<aO
t:will be releas	=BDf
t:will be renew	E:Kh
t:will be sent	>@Cg
t:will be shut	75Bo
t:will be taken	i5B>
t:will be with	?KIc
t:will bring it	=G>i
t:will cease on	?UGO
t:will cease to	FdG<
t:will collect £	lGN4
t:will come on	AIEd
t:will expire on	.JcH
t:will go into	AKNa
t:will go off	]@MF
t:will go to	M?Ba
t:will have the	9GGf
t:will leave your	aEJ@
t:will no longer	8e@A
t:will pay the	;HFg
t:will pay you	<HLd
t:will reach you	;:Ji
t:will reach your	@MNa
t:will show on	=IHh
t:will stop on	FeL;
t:wind up on	;YAN
t:winter fuel payment	5FEj
t:wir bitten um	O;^=
t:wir buchen den	_NO@
t:wird ihnen bis	?LJb
t:wit ⏎ uw	@I@]
t:with $ #	T@=W
t:with effect from	8VBS
t:with me by	jH>9
t:with the one	T^L>
t:with us before	U6WO
t:with us by	ha4&
t:with us is	?W<S
t:with us on	TcD:
t:with you by	,40}
t:with you on	CGGa
t:with your salary	:HKe
t:within # days	d)^7
t:within # hour	?IYY
t:work : {x}	N<Ke
t:work with children	JaIA
t:world book day	==XT
t:would have been	9KFg
t:would like to	aKAC
t:write to the	DEb=
t:write to us	=^X=
t:x r #	lBM4
t:year . it	=dF@
t:year . your	CgJ:
t:year . ⏎	-;Km
t:year fixed rate	GCMa
t:year {x} to	F5Lm
t:york ny #	fMI;
t:you # by	=MJb
t:you $ #	,9?w
t:you . the	W^@<
t:you . your	>ENg
t:you . ⏎	R;QT
t:you : #	T=?R
t:you are requir	Ta>>
t:you are to	bC;P
t:you asked .	baD5
t:you at the	,U[^
t:you book before	BHEa
t:you book by	5CU[
t:you can ask	GH_@
t:you can give	UJ=Y
t:you can spend	=Uf6
t:you can still	M;9a
t:you cannot pay	bMI?
t:you do not	38]c
t:you don't have	<CFe
t:you down for	=XQN
t:you fly home	A8bL
t:you for settl	;JFe
t:you for your	N8Fa
t:you have #	Qj?/
t:you have a	O[Z1
t:you have not	R^B>
t:you have the	JG5_
t:you have to	Y;[1
t:you have until	fI2@
t:you hold for	DhG7
t:you hold with	CcG=
t:you leave canada	V^@A
t:you let us	USQ@
t:you must have	7n4:
t:you must tell	@bHC
t:you need not	:IHg
t:you need to	iA[*
t:you no later	:X?[
t:you on tuesday	EHGa
t:you on {x}	<a7N
t:you order by	CHBc
t:you owe $	aBDG
t:you paid for	D<[Y
t:you paid on	6LHj
t:you paid with	BCIc
t:you pay the	dJJ<
t:you said you'd	bFI=
t:you set up	T>ET
t:you should see	:GHg
t:you sign up	AE?d
t:you sort it	aDC?
t:you tell us	>aIG
t:you that the	QA=a
t:you through to	<SBT
t:you to pay	O<<Z
t:you to stay	;fF=
t:you told us	GAEd
t:you took out	HgK9
t:you up to	X_97
t:you will be	@]DJ
t:you will have	9ZE^
t:you will not	<PFa
t:you won't be	86Fk
t:you £ #	%9?}
t:you'll be paid	6GKk
t:you'll have it	;SC_
t:you'll have the	=WF[
t:you're in the	JKe;
t:you're on the	aC?G
t:your # %	FgN8
t:your # month	:oJ2
t:your $ #	K;;^
t:your . ⏎	=JDe
t:your account by	-@Ct
t:your account on	]5BL
t:your agreement for	FjK6
t:your annual statement	BAHb
t:your appointment with	DE6j
t:your autopay mandate	9UK^
t:your bank account	TZ:F
t:your bank by	/C8r
t:your bank on	m:C7
t:your bank within	=DDf
t:your bill promptly	bMI?
t:your blue badge	KaM@
t:your card .	9SAc
t:your card again	];GK
t:your card by	G88_
t:your card ending	aQM>
t:your card in	@GOb
t:your card on	XK;L
t:your card says	:[EI
t:your card will	fHJ;
t:your check by	fIG:
t:your check up	FDBc
t:your cheque account	aLO?
t:your cheque for	aICD
t:your claim for	LCLa
t:your claim on	;LMe
t:your driv licence	MbM>
t:your employer has	;=Ef
t:your energy bill	?MNb
t:your expens claim	>NNb
t:your first day	68a[
t:your fixed term	LaM?
t:your form of	EHHc
t:your free month	^,E_
t:your free trial	GhL7
t:your in by	bGBA
t:your june payment	c?;F
t:your letter of	I?Ld
t:your maternity pay	E?Nd
t:your moor at	;LG[
t:your move :	CCHb
t:your name on	:>aL
t:your new car	I@Ia
t:your new card	:<?i
t:your next bill	3CHl
t:your nominat account	;JLf
t:your old passport	K>Kb
t:your old phone	G>TY
t:your payment by	cKJ>
t:your payment of	3HKm
t:your payment on	1HMp
t:your professional indemnity	BcL>
t:your registration as	DaLB
t:your return is	FKAc
t:your return or	BL>b
t:your right to	CgF9
t:your salary on	L=IZ
t:your share of	KB=Z
t:your state pension	@CHc
t:your student visa	GgG7
t:your tax return	4AaR
t:your trial of	aWL/
t:your wage on	gAA=
t:your £ #	V9=S
t:your € #	a[G8
t:zahlen sie spätesten	YDZ>
t:zu # %	8;Fj
t:zu zahlen #	aDJ@
t:zusätzliche ip #	BKNb
t:{x} # #	.<B}
t:{x} # $	@ELc
t:{x} # am	9>[T
t:{x} # b	EbK?
t:{x} # mile	F6Hi
t:{x} # pm	?=3q
t:{x} # to	I=SR
t:{x} # €	aEDA
t:{x} # ⏎	81Te
t:{x} $ #	Y2@L
t:{x} . balance	aECB
t:{x} . first	[?7L
t:{x} . from	[>JI
t:{x} . if	10eU
t:{x} . it	DBEe
t:{x} . la	8?Cj
t:{x} . no	<D?h
t:{x} . on	3^GR
t:{x} . pay	jHB6
t:{x} . we	I[8O
t:{x} . we'll	77[]
t:{x} . we're	QE@Y
t:{x} . you	dEDL
t:{x} . your	U55^
t:{x} . ⏎	"0ci
t:{x} : #	a?:R
t:{x} : $	gCJ;
t:{x} ; the	bTB:
t:{x} ach deposit	;NOf
t:{x} after #	AGGc
t:{x} and end	IcO<
t:{x} and ending	OkL2
t:{x} and have	bBE@
t:{x} and reopen	DEHe
t:{x} and should	@?>g
t:{x} and the	U.3]
t:{x} and we	aF?C
t:{x} and your	>4^c
t:{x} and {x}	*0Ey
t:{x} at #	;aSI
t:{x} at the	UB:W
t:{x} date :	@@Le
t:{x} date due	pKK0
t:{x} date of	GbL?
t:{x} delinquent after	<NNe
t:{x} from #	?DK_
t:{x} march ⏎	@ILe
t:{x} mon {x}	FHBb
t:{x} mrs l	I>Ke
t:{x} paid ⏎	oAB1
t:{x} please .	EKGa
t:{x} purevax rabi	IFBb
t:{x} rechnungszeitraum :	KFKa
t:{x} so the	9JIh
t:{x} to {x}	h;JF
t:{x} tot en	?=Ck
t:{x} um #	BHHa
t:{x} used ⏎	GDEa
t:{x} {x} #	GJKa
t:{x} {x} july	==Kk
t:{x} {x} {x}	V:CY
t:{x} {x} ⏎	HT-W
t:{x} £ #	g4Q:
t:{x} € #	fHI;
t:{x} ⏎ #	ee"3
t:{x} ⏎ $	iAJ9
t:{x} ⏎ a	[ZH@
t:{x} ⏎ aais	F@Bf
t:{x} ⏎ account	FD@b
t:{x} ⏎ amount	bMI>
t:{x} ⏎ annual	IIAa
t:{x} ⏎ application	FLa@
t:{x} ⏎ balance	dFA;
t:{x} ⏎ bill	>:Hn
t:{x} ⏎ book	DCBc
t:{x} ⏎ check	H=Ka
t:{x} ⏎ collect	Z;>U
t:{x} ⏎ concert	AIIc
t:{x} ⏎ date	OS6Q
t:{x} ⏎ departure	HAEa
t:{x} ⏎ die	E?Bc
t:{x} ⏎ discharg	DDCb
t:{x} ⏎ due	I>YO
t:{x} ⏎ end	GbI=
t:{x} ⏎ expir	EoE0
t:{x} ⏎ expiry	EdF>
t:{x} ⏎ fecha	X=9S
t:{x} ⏎ final	aIF=
t:{x} ⏎ first	T>:Y
t:{x} ⏎ for	>7Eq
t:{x} ⏎ fri	FIBd
t:{x} ⏎ instalment	bMM>
t:{x} ⏎ last	j87B
t:{x} ⏎ new	X4Ca
t:{x} ⏎ notice	G:Jh
t:{x} ⏎ on	E=Ee
t:{x} ⏎ paid	9:Fp
t:{x} ⏎ pass	G9Kg
t:{x} ⏎ passport	B8Z^
t:{x} ⏎ pay	eGF;
t:{x} ⏎ payment	eIF=
t:{x} ⏎ period	B9Ml
t:{x} ⏎ real	DJ?c
t:{x} ⏎ receiv	=KFf
t:{x} ⏎ second	fF:F
t:{x} ⏎ service	4]9L
t:{x} ⏎ tax	CbMA
t:{x} ⏎ term	B8Cm
t:{x} ⏎ the	Ea@I
t:{x} ⏎ to	3mH8
t:{x} ⏎ u	@ACh
t:{x} ⏎ valid	=k:7
t:{x} ⏎ we	4F@l
t:{x} ⏎ we'll	b@@C
t:{x} ⏎ with	dCG<
t:{x} ⏎ you	O7[O
t:{x} ⏎ your	=K6_
t:{x} ⏎ {x}	KHCb
t:£ # .	d;"L
t:£ # a	aD7I
t:£ # and	WA9R
t:£ # are	fECB
t:£ # back	4I:n
t:£ # cash	7^DN
t:£ # come	;<Mk
t:£ # due	CB4c
t:£ # each	VC=N
t:£ # fitt	BKBb
t:£ # for	a0UG
t:£ # goes	]=KH
t:£ # has	gJB<
t:£ # if	X<4R
t:£ # in	;@Sc
t:£ # is	c=7F
t:£ # must	aJDB
t:£ # now	cGO<
t:£ # of	:]DT
t:£ # off	=CGg
t:£ # or	eG;B
t:£ # over	@OOa
t:£ # paid	8DEj
t:£ # per	]F?F
t:£ # please	iLC7
t:£ # pp	ALIb
t:£ # receiv	?MMa
t:£ # settl	7LIj
t:£ # through	cDK?
t:£ # to	cV,>
t:£ # total	;OLe
t:£ # was	9HLj
t:£ # will	Z<EM
t:£ # with	V?FP
t:£ # within	X@JM
t:£ # you	:INf
t:£ # {x}	b@Y;
t:£ # £	Q>DT
t:£ # ⏎	W1%_
t:ª parte il	:GIe
t:ª rata entro	aFF?
t:à # h	LAf7
t:à régler avant	[;<M
t:à son terme	IaI?
t:à échéance le	<XCM
t:über # eur	AGHb
t:überweisen sie den	gG;>
t:überweisen wir ihnen	<JLc
t:überwiesen . ⏎	>FWU
t:€ # .	c63K
t:€ # by	eB6B
t:€ # clear	>NOb
t:€ # for	Y8AN
t:€ # from	X?KN
t:€ # in	5DBl
t:€ # is	BCBc
t:€ # per	7eBE
t:€ # until	S=CV
t:€ # voor	9GJf
t:€ # want	PIa:
t:€ # will	5>Ll
t:€ # wordt	nFL1
t:€ # €	BDKg
t:€ # ⏎	WE"O
t:€ . das	O@KU
t:€ . ⏎	]35L
t:€ am {x}	aIMA
t:€ ist am	=GNc
t:€ le {x}	gKK:
t:€ si paga	JIa:
t:€ si vous	aLI@
t:€ wird ihnen	?LJb
t:€ ⏎ auszahlung	;BBf
t:€ ⏎ bitte	eF>=
t:€ ⏎ con	aHGC
t:€ ⏎ der	AFCa
t:€ ⏎ exigible	iGJ6
t:€ ⏎ fällig	fDF:
t:€ ⏎ la	CABa
t:€ ⏎ prélèvement	iJN6
t:€ ⏎ total	dMN<
t:€ ⏎ zahlbar	Q@ES
t:€ ⏎ à	jBB6
t:€ ⏎ échéance	i=K7
t:₹ # ⏎	;CGi
t:⏎ # #	"7E~
t:⏎ # %	a0@J
t:⏎ # .	"73~
t:⏎ # :	5[EJ
t:⏎ # b	?nB4
t:⏎ # dob	C;Kh
t:⏎ # ksh	aIL@
t:⏎ # n	K3Ml
t:⏎ # nd	^F@E
t:⏎ # st	aB<J
t:⏎ # week	54cI
t:⏎ # {x}	a+CG
t:⏎ # ª	V@AQ
t:⏎ # €	aFMB
t:⏎ $ #	y-8/
t:⏎ a cheque	=NJd
t:⏎ a second	cLM<
t:⏎ aais :	F@Bf
t:⏎ ab #	BAJc
t:⏎ abrechnungszeitraum :	IFIb
t:⏎ account #	DJOa
t:⏎ account :	@DMf
t:⏎ admitt :	GDIa
t:⏎ agreement #	LDIa
t:⏎ all on	@GHa
t:⏎ annual meet	CH:g
t:⏎ at the	6IJk
t:⏎ balanc payment	bMM>
t:⏎ balance on	>NNd
t:⏎ bei zahlung	aJL?
t:⏎ bill date	D7Ff
t:⏎ bill period	@-Lz
t:⏎ bill to	jDI7
t:⏎ bite #	eJL;
t:⏎ book #	IAMb
t:⏎ book by	;Z:S
t:⏎ book open	HKHa
t:⏎ can you	O@b;
t:⏎ card expir	HoJ1
t:⏎ charge for	FILa
t:⏎ check date	@@Me
t:⏎ clas #	AdB?
t:⏎ clos :	=AEr
t:⏎ clos date	?CKf
t:⏎ clos for	HGBc
t:⏎ come and	GC:i
t:⏎ con reducción	aHGC
t:⏎ could you	dMC;
t:⏎ cover effective	FAOc
t:⏎ coverage :	<d>@
t:⏎ d #	<b??
t:⏎ dagteken :	HFIa
t:⏎ date :	""K~
t:⏎ date due	g0Z&
t:⏎ date issu	G@Md
t:⏎ date limite	bEL?
t:⏎ date mail	CEKb
t:⏎ date prepar	H@Kb
t:⏎ date time	AIJe
t:⏎ dated :	99@q
t:⏎ datum :	D=Dd
t:⏎ dd :	>CAi
t:⏎ delinquent after	k8I5
t:⏎ delinquent if	bIJ<
t:⏎ deposit receiv	@ON_
t:⏎ discharg :	HEEc
t:⏎ dob :	H?Eh
t:⏎ doc no	<HMg
t:⏎ due :	_2]2
t:⏎ due by	GI7_
t:⏎ due date	U+MN
t:⏎ due in	PI<X
t:⏎ due on	nFF2
t:⏎ due to	8J@j
t:⏎ effective :	G?Ij
t:⏎ effective date	>6Ko
t:⏎ effective {x}	LjM6
t:⏎ ending balance	?HOe
t:⏎ exp .	=UDP
t:⏎ expiration :	EhA9
t:⏎ expiration date	HaL@
t:⏎ expiry date	?eD=
t:⏎ facture n	DILa
t:⏎ factuur #	BDKb
t:⏎ fait à	B>=e
t:⏎ fall due	bCH?
t:⏎ fecha de	M.]K
t:⏎ file form	TE=P
t:⏎ final date	aFO?
t:⏎ final day	W@JQ
t:⏎ finanzreport nr	CDLb
t:⏎ first day	88=p
t:⏎ first lesson	6MLj
t:⏎ first payment	BIKa
t:⏎ flat #	Z-<W
t:⏎ for the	E7Kn
t:⏎ fri {x}	JIDa
t:⏎ from {x}	=a:D
t:⏎ fällig am	^5;J
t:⏎ für die	7aIL
t:⏎ good for	<NIa
t:⏎ good until	FfK7
t:⏎ gültig ab	F9Hg
t:⏎ gültig bis	BP=S
t:⏎ gültig vom	KbK?
t:⏎ health form	GKc<
t:⏎ het bedrag	<KKa
t:⏎ hiermit bestätigen	K@I_
t:⏎ if it	N:HX
t:⏎ if we	]^S2
t:⏎ if you	-STS
t:⏎ ihr vertrag	J>Ld
t:⏎ ihre kündigung	N@Oa
t:⏎ il tuo	<Z8O
t:⏎ in force	Hf?=
t:⏎ in your	BGBd
t:⏎ instalment #	gMM9
t:⏎ instead of	@?Lf
t:⏎ interest rate	AJOa
t:⏎ inv #	>LOc
t:⏎ invoice #	?IFd
t:⏎ invoice date	]:CH
t:⏎ issu {x}	GcO@
t:⏎ issue date	M5Hh
t:⏎ it is	>?aH
t:⏎ it was	H?Jf
t:⏎ it will	ECLb
t:⏎ it'll be	CEJa
t:⏎ la signature	GEIa
t:⏎ last date	l9J6
t:⏎ last day	IZ3M
t:⏎ last service	D2Jo
t:⏎ le informamo	@^HF
t:⏎ lot #	@BKf
t:⏎ lovely you're	JKe;
t:⏎ mail date	IEFa
t:⏎ maturity date	3fE?
t:⏎ merci de	NCc:
t:⏎ meter read	KJFa
t:⏎ net #	4HJk
t:⏎ net pay	?MOa
t:⏎ next :	e5e-
t:⏎ next bill	<GLg
t:⏎ next due	6=YZ
t:⏎ next inspection	>0^S
t:⏎ next meet	9@^K
t:⏎ next payment	?GDc
t:⏎ next service	F_T:
t:⏎ next statement	?KCd
t:⏎ next test	@k56
t:⏎ not later	o9:2
t:⏎ notice date	B:Je
t:⏎ office clos	;B5n
t:⏎ open balance	AMOa
t:⏎ order by	@JHd
t:⏎ our record	DXa?
t:⏎ owing to	?MNb
t:⏎ page #	<CKi
t:⏎ paid by	=MNc
t:⏎ paid in	8LMg
t:⏎ paid to	?ALd
t:⏎ parish hall	EJ@f
t:⏎ pay by	sFG*
t:⏎ pay date	.FMr
t:⏎ pay period	:@Mm
t:⏎ pay this	aNNA
t:⏎ payable by	qKH,
t:⏎ payable in	mJL3
t:⏎ payable on	tHL,
t:⏎ payable to	3IGm
t:⏎ payment #	eLN<
t:⏎ payment date	5KOk
t:⏎ payment due	NA;V
t:⏎ payment is	bMJ@
t:⏎ payment receiv	?OOa
t:⏎ payment term	aJL?
t:⏎ period :	GBIa
t:⏎ period ending	G8Li
t:⏎ period of	:WDO
t:⏎ period {x}	A%K}
t:⏎ periodo :	=ABp
t:⏎ pick up	A?<j
t:⏎ please disregard	AOJa
t:⏎ please let	R@[?
t:⏎ please pay	pFF2
t:⏎ please remit	eEC>
t:⏎ please send	@GSS
t:⏎ policy effective	C3Lm
t:⏎ policy period	GdC?
t:⏎ price held	AFLa
t:⏎ print :	LI?f
t:⏎ print date	9CEi
t:⏎ prior read	bON>
t:⏎ promoción válida	CBGd
t:⏎ période du	L=Ne
t:⏎ r #	]<CG
t:⏎ re :	BLIa
t:⏎ real tree	=BZO
t:⏎ receipt :	EGCb
t:⏎ record date	;ELg
t:⏎ ren #	>WDO
t:⏎ renew by	9i=7
t:⏎ renewal date	>hH9
t:⏎ rent for	=JMa
t:⏎ return to	CBf=
t:⏎ see the	GaCC
t:⏎ see you	@G@a
t:⏎ serv by	F@@g
t:⏎ service date	.a<G
t:⏎ service from	G:Mi
t:⏎ service period	I:Li
t:⏎ session #	=I5p
t:⏎ sheet #	>JJf
t:⏎ spend £	BMKa
t:⏎ start date	A>Ie
t:⏎ start of	LBMa
t:⏎ start your	AKGb
t:⏎ start {x}	GoJ0
t:⏎ statement date	:EHn
t:⏎ statement ending	HDLc
t:⏎ statement period	NANa
t:⏎ statu :	HdI<
t:⏎ suite à	8BHj
t:⏎ tax year	G4Kk
t:⏎ term start	IEFb
t:⏎ thank for	9HLh
t:⏎ thank you	=EJg
t:⏎ the agreement	5JNm
t:⏎ the committee	[J=K
t:⏎ the concert	?K>i
t:⏎ the court	9EDl
t:⏎ the last	aBKC
t:⏎ the lease	?TLR
t:⏎ the new	F;Jc
t:⏎ the next	AKFa
t:⏎ the other	^^F9
t:⏎ the payment	:MLf
t:⏎ the tax	BL>b
t:⏎ this agreement	KBMa
t:⏎ this certificate	LaK@
t:⏎ this is	<OI^
t:⏎ this price	=CNe
t:⏎ this sum	>KNd
t:⏎ this year's	L=Ne
t:⏎ to be	BM@_
t:⏎ to change	>Ie=
t:⏎ to reach	aG:L
t:⏎ total amount	mMK-
t:⏎ uiterste betaaldatum	gGI8
t:⏎ use by	>I;c
t:⏎ use code	EGHa
t:⏎ v #	CG>i
t:⏎ valid thru	JdI<
t:⏎ valid till	?O^H
t:⏎ valid until	CH9a
t:⏎ valid {x}	GcJ>
t:⏎ validity :	HaAB
t:⏎ void after	;UJS
t:⏎ vom {x}	L@Kc
t:⏎ votre carte	DeH;
t:⏎ ward #	BHJb
t:⏎ was due	CMDa
t:⏎ we are	K?<b
t:⏎ we can	X?a@
t:⏎ we have	BDEg
t:⏎ we hope	>MAf
t:⏎ we need	gH>:
t:⏎ we'll be	HKDa
t:⏎ we'll collect	gLG9
t:⏎ we'll drop	>MKd
t:⏎ when :	U9TM
t:⏎ wir bitten	aJI?
t:⏎ wir überweisen	<LMd
t:⏎ with fine	dCG<
t:⏎ withdrawal date	fBM;
t:⏎ you are	=a+Q
t:⏎ you can	V:aC
t:⏎ you have	bL?B
t:⏎ you may	<Le?
t:⏎ you must	S6h:
t:⏎ you paid	2ALm
t:⏎ you told	GAEd
t:⏎ you were	Z<LN
t:⏎ you will	6DIk
t:⏎ your #	:NIV
t:⏎ your balance	7GOj
t:⏎ your bill	DDLb
t:⏎ your current	?WLL
t:⏎ your first	I;Gf
t:⏎ your last	cDJ@
t:⏎ your new	R_J>
t:⏎ your next	BKLa
t:⏎ your yearly	=KH[
t:⏎ zahlbar bis	V:=Q
t:⏎ zahlbar ohne	aHHA
t:⏎ zeitraum {x}	IANa
t:⏎ {x} #	5jJ9
t:⏎ {x} through	;NLW
t:⏎ {x} to	?K?Z
t:⏎ £ #	a:<K
t:⏎ à payer	dCE;
t:⏎ à régler	l?A4
t:⏎ échéance :	baJ6
t:⏎ € #	a9EL
w:!	:6Cp
w:#	W@D_
w:$	u;/E
w:%	RJ1Y
w:.	IDLb
w:?	y.?;
w:aa	4N=e
w:aadhaar	?G^N
w:aais	F@Bf
w:ab	[C,U
w:abara	@RIV
w:abbiamo	DF@b
w:abbonamento	<Z8O
w:abbuchen	>JKc
w:abbuchung	k@B6
w:abc	;[BL
w:able	CQ2Y
w:ablesung	DBGa
w:aboard	E@dA
w:abonar	a:9M
w:abonnement	GV8R
w:about	#PZa
w:above	LY,O
w:abrechnungszeitraum	B;Ah
w:abroad	S>YS
w:abzug	k;>8
w:accept	RR]:
w:acceptance	S;@]
w:acces	Lo24
w:accident	R6@^
w:accommodation	5YRS
w:accord	AWb=
w:accordance	X:NW
w:account	c7KH
w:accreditation	?GGa
w:ach	.IKo
w:achat	F;Hg
w:achetée	=7Jh
w:acquitter	iDF7
w:acros	U=DV
w:act	@NMb
w:actie	=,;r
w:action	Z3SP
w:active	:_;H
w:activity	;:Cj
w:actual	EFEb
w:add	bEM>
w:added	7.6w
w:additional	V>DV
w:addres	5aMQ
w:adeyemi	S9CW
w:adjust	@JNc
w:adjustment	6CHm
w:administration	P=EU
w:administrator	?AaT
w:admission	N;8g
w:admit	4c8E
w:admitt	E:>j
w:adult	?W:a
w:advance	l'3A
w:advise	_^D<
w:ae	FHCd
w:af	_Y:<
w:affect	57Eo
w:afraid	NX@Q
w:afresh	EfG:
w:after	Kk5A
w:afterward	;a4P
w:again	>DFe
w:against	a4OE
w:age	><?m
w:agency	bWS8
w:agent	=WMU
w:agm	L4WT
w:ago	XcE:
w:agre	ZW)H
w:agree	Q?YI
w:agreement	3n?K
w:ahead	_7=O
w:aid	B_]@
w:aids	@cED
w:aim	;A<i
w:airline	@@=d
w:airport	?:@h
w:al	Y,TK
w:alegacion	5<n3
w:alert	M@Ka
w:all	I@9d
w:alle	2-^P
w:allergi	<Dh9
w:allotment	Q]=D
w:allow	HW+Q
w:allowance	8CJi
w:along	N6/a
w:alquiler	RdG6
w:already	("5~
w:als	WK;O
w:also	VKc4
w:alter	DGFa
w:alto	;[=Y
w:altri	<=?g
w:alway	cW:5
w:amazon	@KMc
w:amend	EGKb
w:amende	cEDA
w:among	98Jm
w:amount	h31K
w:ams	GCEd
w:amy	:<Di
w:angebot	?9@f
w:angegeben	AFFb
w:anna	DEJb
w:anneli	RK@T
w:annika	DGFb
w:announc	:7In
w:annual	[Ha8
w:annuity	>SE^
w:another	JlI9
w:answer	4/<v
w:antiviru	=]>J
w:anträge	>Cb@
w:any	@EeP
w:anybody	Ne@=
w:anyone	[3c;
w:apartment	R6Ea
w:apk	BQ;X
w:appeal	<-nC
w:appear	M1RX
w:applicable	K=Le
w:applicant	5=Al
w:applicant's	>IMd
w:application	C@Sa
w:apply	2aLP
w:appointment	7KZT
w:approv	C56l
w:approval	>e9C
w:apr	U<BT
w:april	O:VS
w:aprè	Bg>:
w:apt	<PBZ
w:arbeiten	@>Cd
w:area	@D<k
w:aren't	5Q?c
w:around	7?)s
w:arr	ICGc
w:arrangement	fO?:
w:arrear	Q2.a
w:arriv	L10k
w:arrival	P/[R
w:arrive	MI4a
w:artikel	F@Mb
w:asbesto	:YJP
w:ascensor	CFIa
w:ash	;@Fg
w:aside	TL5R
w:ask	^He.
w:asked	FN%b
w:asking	N69[
w:asks	YT>D
w:assembly	>=^M
w:assess	Z<@P
w:assistant	H:Hh
w:assurance	;e=@
w:ate	AB?c
w:atm	@GHf
w:attend	B&ZZ
w:attestation	AHGa
w:attorney	RiI3
w:attract	hA@9
w:au	RJ9R
w:auction	M4SX
w:audition	@ABd
w:auditor's	L;La
w:auf	E;:j
w:auffrischung	<=aH
w:aunt	]=HO
w:auntie	7=aN
w:aus	-aKI
w:ausgleich	dE:E
w:australia	<MEb
w:auswei	R_@?
w:auszahlung	'57z
w:author	:F=i
w:authoris	=cHF
w:authorisation	Ga_4
w:authority	RlJ1
w:auto	Ib0D
w:automatic	V2BW
w:automatically	^7FR
w:autopay	kD@7
w:autumn	:Q?X
w:available	HK8Z
w:ave	^aC7
w:avec	=W<T
w:average	:KNg
w:avez	R5VJ
w:avise	>Ad<
w:avoid	]^J8
w:avon	58W[
w:award	@NOV
w:baby	;*Fp
w:bachelor	@AAe
w:back	/@kX
w:bacs	=EBf
w:badge	Ee:C
w:bags	79<o
w:bail	AS8X
w:bailiff	AW>U
w:bakery's	8DHh
w:balance	YT/M
w:ballot	50gL
w:banco	c?IA
w:band	k90>
w:bank	X9BU
w:bank's	<]EJ
w:bar	T:8V
w:barauszahlung	CHJc
w:barclay	;E@d
w:barcode	8=Cl
w:bargeldauszahlungsgeb	CHJc
w:barn	HE7_
w:barnsley	H>Kf
w:base	3XDY
w:based	W?HU
w:basi	?BHb
w:batch	86:p
w:bath	>]<S
w:baz	RE?T
w:be	_VF@
w:beach	@UFU
w:bean	;9]T
w:bear	W0;a
w:becom	_L:K
w:become	6eUG
w:bedrag	Z4+T
w:bedroom	ABKd
w:been	=DGe
w:bees	LCh:
w:before	WTR?
w:beforehand	bUI9
w:befristet	8Y1R
w:began	P(;k
w:beginn	MB;^
w:beginner	@@<h
w:beginnt	D<Ed
w:begleichen	mA:4
w:beglichen	BBDd
w:behandlung	@BJf
w:bei	a?OD
w:beim	P:6_
w:being	a_%?
w:beitrag	E?Ea
w:beitragsrechnung	ECEa
w:belastung	@HHf
w:bell	YA9N
w:below	Z6UG
w:bench	R>AX
w:benefit	>a3U
w:bent	;Y^@
w:bereit	BDGa
w:berlin	DFBa
w:berth	eSE;
w:bescheid	S0^D
w:beschlossen	JBMa
w:beschreibung	:?<g
w:best	;><i
w:beste	<UG[
w:bestellen	DDEa
w:bestätigen	6MUW
w:betaal	aBB?
w:betaald	Z97R
w:betaaldatum	U<AN
w:betaalt	a2,N
w:betal	=@Df
w:betalen	T47W
w:betrag	_1MH
w:between	E7Lg
w:bev	9HFa
w:beyond	-i3C
w:bezahlt	3<Do
w:bezwaar	:7^W
w:bic	9MKh
w:bicycl	:Ge?
w:bicycle	9FZY
w:bien	N8;b
w:big	8:Pd
w:bij	45Wa
w:bill	g/9T
w:billet	=:[O
w:bin	HZ5T
w:binnen	]3a3
w:bins	8>Dn
w:bird	S9>]
w:birth	88Kr
w:birthday	5B&p
w:biryani	=BIe
w:biscuit	FT@Y
w:biscuit's	>HBa
w:bit	V_N8
w:bite	aHDB
w:bitte	g"p"
w:bitten	Z9a3
w:black	:>YV
w:bleibt	?7:j
w:bles	g:C@
w:blind	O<Da
w:block	8RZP
w:blood	4/aY
w:board	<#bZ
w:boat	T[;K
w:boathouse	GcL>
w:body	Q=G]
w:boiler	N67e
w:bond	FI6b
w:bonu	.DWb
w:booking	78^M
w:bookkeeper	dIM>
w:booster	;Kg8
w:born	75<z
w:both	aRb0
w:bottl	A@S^
w:bounc	F?Cc
w:bound	:a[E
w:box	-bTQ
w:boxe	=Y?R
w:branch	=9Sg
w:bras	@C?j
w:break	M:aM
w:breakdown	9mE7
w:breakfast	L6RV
w:bremen	>BCg
w:bridge	0C=j
w:bring	_+ES
w:broadband	UY7F
w:brochure	A>Ic
w:broken	F>TT
w:broker	X@GW
w:brokerage	@OOa
w:brought	M8SW
w:brown	FS@Z
w:buchen	pFL0
w:budget	=AHe
w:build	RV6M
w:builder	J2=i
w:built	C9Fe
w:bureau	aHAH
w:burial	OfJ=
w:burn	<EEi
w:burnley	DGIa
w:bursary	HG@a
w:burst	:>Dm
w:bus	LF6a
w:buse	>F=e
w:busines	fB;D
w:but	S8>a
w:buy	3H<k
w:buyer	I0^W
w:by	T?YJ
w:c	MF?Y
w:c'est	a=?B
w:cabin	_B=K
w:cad	CJNa
w:caduca	-^;N
w:café	Q>=Z
w:cake	H64f
w:calendar	h6<B
w:california	C@@e
w:calle	9aAG
w:came	?-.y
w:camp	@6f@
w:can't	Bh[6
w:canada	Ia7O
w:canal	;3aO
w:cancel	=Kk5
w:cancell	=EFg
w:candidat	T?CS
w:candlelight	<@:h
w:cannot	Tl42
w:canteen	DE>a
w:cantine	K?AZ
w:cap	DYc:
w:car	;aFL
w:caravan	ZO?E
w:card	Wa;F
w:caretaker	H8aQ
w:cargará	Y=EM
w:cargo	Z@<J
w:carnet	>aY9
w:carol	8;Ji
w:carpet	@@SZ
w:carri	4J^S
w:carry	?kK>
w:cars	<<d@
w:carte	1aIM
w:case	N5;f
w:cash	i#"P
w:cashback	;=Kf
w:cashier	V46^
w:cast	ADDb
w:castle	?[<N
w:cat	=?Bf
w:catalogue	::;j
w:catch	BDLa
w:category	EA@b
w:cats	?MGX
w:ceas	:t=+
w:cease	,x6-
w:cell	EDGa
w:cellar	@FGa
w:cemetery	FC;a
w:cent	8AAn
w:center	BLJb
w:centre	:1Pk
w:ceremony	;;[P
w:certifi	a_E<
w:certificate	"tD@
w:certify	6?:o
w:cessera	;d=@
w:cette	]JT:
w:chair	G9[M
w:chance	iH@9
w:chang	8J_U
w:change	4'rN
w:chapel	FKKa
w:charg	e2-R
w:charge	pI88
w:charity	?1eY
w:chat	;KBh
w:che	aP>C
w:check	BR6a
w:cheer	:C=i
w:cheese	A;aV
w:chemistry	DD=i
w:chequ	b7U=
w:cheque	a1MH
w:ches	9HA_
w:chez	712q
w:chf	X@GL
w:chicken	:IWZ
w:child	_2?P
w:childcare	WbC<
w:children	9U@Z
w:chimney	9CBi
w:chinese	CEaB
w:chk	FFDc
w:choic	=;j:
w:choir	WW8H
w:choose	#Yl4
w:chp	@FG_
w:christma	X-(_
w:church	W8;R
w:chèque	a54L
w:ci	:9]S
w:cineplay	9UK^
w:cita	;4Co
w:citizen	S?]G
w:city	<3?p
w:claim	/QcP
w:claimant	C;VZ
w:class	]3:U
w:clause	N?A^
w:clean	ND7^
w:clear	g4:E
w:clearance	4D<f
w:clerk	a6,a
w:client	aH*G
w:clinic	%8]]
w:clock	G<]M
w:close	QQa<
w:cloth	DIEc
w:cloud	;c=C
w:club's	BeI>
w:clubhouse	N;XO
w:coach	W.HS
w:coal	59<m
w:coat	WJ>T
w:code	4KS]
w:coffee	@7Ck
w:cold	:FDi
w:colin	G@<d
w:collect	b.X@
w:collection	a-CL
w:college	b[6>
w:colour	4Z6a
w:com	JJ@]
w:combo	GFIa
w:come	XY;E
w:comme	W8]?
w:commenc	(??m
w:commence	8>@m
w:commencement	;1Do
w:comment	8-q?
w:commission	2B<h
w:commissioner	G=^H
w:committee	N3UX
w:communication	Z@BP
w:community	D>XS
w:company	@.8w
w:company's	C?Ha
w:compensation	9EIh
w:competition	>CFb
w:complaint	E=;e
w:complet	.T8b
w:complete	L:aF
w:completion	^Q>C
w:complimentary	>;9h
w:compression	6KMk
w:compte	W.MP
w:compteur	AACb
w:comunidad	^@9I
w:con	QT,Q
w:concern	9DDh
w:concert	42Cq
w:conclud	3o95
w:conferr	=>:i
w:confidential	=:<i
w:confidentiality	GDIa
w:confirm	C"dY
w:confirmamo	DCMb
w:congratulation	H?Mc
w:connection	GX@U
w:consent	8__<
w:consommation	BBMc
w:constaté	cD?B
w:consular	aJX1
w:consult	;VBZ
w:consultation	H4;g
w:contact	5HYa
w:content	IQ<V
w:contest	A8^_
w:continu	:R?Z
w:continue	Jj>:
w:continuou	=>Ig
w:contr	EFFa
w:contract	'r8A
w:contractor	944n
w:contrat	TO<Q
w:contrato	1p[(
w:contravention	CGKd
w:contribution	k*/K
w:contrôle	;Y9S
w:convict	DCFf
w:cook	==aN
w:copi	D:k?
w:copy	5GWY
w:corn	QE?X
w:corner	VF:W
w:corolla	@RGV
w:corporate	N@Da
w:corporation	X@BS
w:correct	Q>SS
w:correction	T;f:
w:cost	a9CI
w:cotisation	K?Fa
w:cottage	aJ>H
w:cough	aTX6
w:could	f"=P
w:council	4TBa
w:counsel	@IJa
w:count	^)UQ
w:counter	hEZ2
w:counterbalance	8a>F
w:countersign	@;Gc
w:country	<^CN
w:county	KF4a
w:coupon	C#9z
w:coupée	HCFa
w:courier	448r
w:cours	NA<_
w:course	#Q_S
w:courtroom	?DDg
w:cover	<o/C
w:coverage	'lF;
w:cp	=BMf
w:cr	+GFn
w:craft	_TG@
w:crag	?JLa
w:crat	<=_J
w:creat	ABCa
w:credit	"T<p
w:cricket	W9CP
w:cros	aK>J
w:cross	2?Ar
w:crouch	GCEb
w:crown	5JaG
w:cs	:3Ar
w:cuenta	e81B
w:cuisine	D:@d
w:cuota	d48D
w:current	BU=V
w:customer	MR8R
w:cut	k"EQ
w:cutt	KB?_
w:cycle	89Gl
w:cylinder	T=@^
w:d	>a4G
w:d'expiration	=S@S
w:d'ici	c<Y4
w:da	aL0G
w:dacosta	F9_K
w:dagteken	<<Ak
w:daily	-6Ss
w:dal	5I<b
w:damag	RC=T
w:damage	8F^V
w:damit	;8Wa
w:damp	@[DN
w:dan	1a_,
w:dana	@?Cg
w:danach	@k47
w:dance	@>Bc
w:dankend	@ADa
w:dann	Y6Y@
w:dans	]>BQ
w:dark	6dAD
w:das	RA2Z
w:dass	YKW=
w:dat	XRR=
w:data	6M6a
w:date	RH<]
w:dated	H:9l
w:datum	6M<c
w:dauer	6;Di
w:daughter	E<>e
w:dave	T6<_
w:dc	aNJA
w:dd	U9>Z
w:dead	0h=F
w:deadline	W']D
w:deal	.T2^
w:dear	HR<X
w:death	;_GG
w:debe	n<35
w:debit	}%@3
w:debt	g4W8
w:dec	@?Aj
w:deceas	:=Ci
w:december	G3Ce
w:decid	@HaE
w:decide	C99e
w:decision	%PFf
w:declan	eH5J
w:declar	FFMa
w:declaration	;O_I
w:declare	ELa?
w:deduct	f>F=
w:deductible	=TGU
w:deduction	Y15R
w:deed	F=G_
w:defaulter	bHAA
w:defence	:4Ra
w:defendant	>84j
w:degree	;4a]
w:dein	<>Cg
w:delay	49Wl
w:delet	5ZG^
w:delhi	EHJb
w:delinquent	h2:?
w:deliver	5OXU
w:deliveri	>DGc
w:delivery	9A%r
w:della	@XCM
w:dem	ZG+T
w:demand	a<?H
w:demande	96Q_
w:demeure	dHI<
w:den	^8QG
w:denn	@b>C
w:denpasar	GD8f
w:dental	<[=R
w:dep	<DDi
w:depart	:N?h
w:department	K5Q^
w:departure	66:r
w:deposit	a64W
w:depot	<?UZ
w:der	d>NC
w:description	4FKn
w:design	=?Bh
w:desk	__=<
w:destroy	AJe5
w:determination	A@XZ
w:deuxième	SF?V
w:development	=WEU
w:devez	oAE/
w:devic	;U=S
w:device	<IOd
w:devolución	-3]U
w:di	PSg4
w:diary	X9MY
w:did	"*4~
w:didn't	;<Aj
w:die	EL;^
w:died	BDBg
w:dienstag	^@T@
w:dient	bC<B
w:dies	GoD0
w:diesen	HWZ>
w:difference	[=:K
w:digg	M9=d
w:digital	@OCa
w:dinner	=8V^
w:direct	H%Rc
w:direction	=CHf
w:directly	BFIb
w:disability	?BOe
w:disabl	HgL:
w:disagree	?Bh4
w:disappear	.^YD
w:disc	DgE:
w:discharg	S38d
w:discharge	P.aO
w:disclosure	EEHb
w:disconnect	:DHb
w:disconnection	p@B1
w:discount	]K3L
w:dishwasher	?@@f
w:dispatch	>DDe
w:display	?Q<^
w:disposez	[@Z9
w:dispute	PI_;
w:disregard	%@>|
w:district	27,u
w:dit	R?9Z
w:diversion	?8Mk
w:dividend	*A?w
w:diwali	<?dF
w:dob	7/9w
w:doc	<HMg
w:doctor	9PXQ
w:document	2;_Y
w:does	Y^0E
w:doesn't	a;]<
w:dog	@O?]
w:dogs	AKLb
w:doing	Z<J]
w:doit	XX>@
w:dollar	a>.N
w:domain	;a<N
w:don't	JX?R
w:donate	?CEc
w:donation	L>6e
w:door	;?*n
w:dos	b=6K
w:dose	31gE
w:dossier	3=eS
w:double	-*^]
w:download	>a[2
w:dr	R3?]
w:draft	Z.QI
w:drawn	]<DJ
w:dres	;==g
w:drink	4J4l
w:driv	@eY=
w:drive	1f=N
w:driver	]5VJ
w:drop	Q;[K
w:dry	1W:^
w:dt	eE@<
w:du	>MKY
w:dublin	>:Dm
w:due	_5a;
w:dues	c-'M
w:during	BACf
w:duty	TH8T
w:dwarka	EHJb
w:décembre	=A]L
w:délai	aa<7
w:déposer	]@W?
w:día	Jd6C
w:dû	aIMA
w:dürfen	U_>;
w:ea	CGGd
w:each	e/PE
w:earliest	9E[M
w:early	"<Vq
w:earn	+V9^
w:earning	;B[W
w:east	KL?Z
w:easter	=HWY
w:eat	A;Ie
w:ed	cEAA
w:edition	=@Cf
w:edwin	AIEd
w:ee	>A?j
w:eee	GGGa
w:een	-IWW
w:eerste	=JKe
w:effect	8[+V
w:effective	DC?d
w:effectué	<>@h
w:eft	VB8R
w:eight	5XEa
w:ein	cOI<
w:einddatum	=m<2
w:einem	E>Fc
w:einen	9NDb
w:einer	^]97
w:eingeht	fA>;
w:eingezogen	c8A@
w:einlösbar	=a<J
w:einspruch	C@e9
w:either	UY@H
w:election	2K9d
w:electric	M=:d
w:electrical	BX<U
w:electricity	=WOQ
w:electronic	2M_N
w:eleventh	6EJl
w:elle	@c<E
w:else	WaG-
w:elternabend	=?YS
w:email	)acL
w:embassy	^A7J
w:emergency	2CAo
w:emi	a=BH
w:emisión	=A?f
w:empiezan	EABa
w:employee	>@Ek
w:employer	">7}
w:employment	9T@X
w:empty	HdBH
w:en	NGg;
w:enclos	=C]T
w:end	>i6A
w:ended	;<3o
w:endet	?aMC
w:ending	Ld8E
w:endorsement	A?Hf
w:ends	%l4J
w:endur	CDCd
w:energy	^?6P
w:engineer	'URW
w:enjoy	'Z.g
w:enough	SC?U
w:enrol	K=QW
w:entfällt	J?aL
w:entitl	.f<M
w:entre	17Qc
w:entri	iV1;
w:entrichten	^@AF
w:entro	aSa'
w:envelop	@A8h
w:envelope	pWQ#
w:equal	bGHB
w:erfolgt	;DFf
w:erhalten	+N7g
w:erlischt	AhD8
w:erneuert	BHOa
w:erreur	P<KV
w:error	D8aY
w:es	>aFL
w:est	6DAl
w:establish	?8Il
w:estará	C?Fc
w:estate	Q:=V
w:estimat	.6Xf
w:estimate	6.Tl
w:eur	h*O?
w:euro	f&/H
w:evaluation	BGHa
w:eve	TD@S
w:event	6I^M
w:ever	CL9]
w:everybody	BR:_
w:everyone	M66b
w:everyone's	bDDB
w:everyth	O05j
w:evidence	??Za
w:ex	67>p
w:exam	G@eD
w:examin	=EEb
w:examination	V6a@
w:example	,V3d
w:except	Q:Db
w:exception	R>ZJ
w:exces	^3=P
w:exchang	=9Ah
w:exchange	71<s
w:exclusive	>S<Y
w:exe	8h;8
w:execut	6J>f
w:execution	@DJh
w:executor	L=B_
w:exemption	8jI:
w:exercis	98Dk
w:exhibit	H8<h
w:exhibition	R-9i
w:exigible	j:F:
w:exist	RaFB
w:exit	-XUU
w:exp	'i0B
w:expect	P4"e
w:expens	;KMe
w:expense	W[H@
w:expir	-s%>
w:expiration	*v22
w:expire	2kP8
w:expiry	"~0+
w:expres	>EEe
w:extend	Li49
w:extension	VRb<
w:extinguisher	FgH8
w:extra	@DLd
w:extraction	GFKa
w:eye	F?fB
w:f	BN=^
w:faciliti	@I;c
w:factory	WR@P
w:factura	6=aJ
w:facturación	=EFe
w:facture	J+7f
w:factuur	BDKb
w:factuurdatum	=?Ae
w:fahrzeug	AS:[
w:failure	@<Ce
w:fair	6/Ul
w:faire	VSX5
w:fait	<89k
w:fall	cX)=
w:fallen	Z=DP
w:famili	ZC8P
w:family	PX4N
w:far	4_<W
w:fare	dF.H
w:fargo	:FJf
w:farmer	R=@S
w:faro	J>Df
w:fast	3IV[
w:father	@LL^
w:fault	:T@^
w:favour	aT8L
w:favourite	>J@^
w:fax	:IBg
w:fb	I=Lc
w:feb	aEAF
w:february	^Z:<
w:fecha	T9TO
w:fed	CJLa
w:federal	IAJa
w:fee	t#"J
w:feed	b>HB
w:fees	v;":
w:fell	7LMc
w:female	?>@c
w:femi	LC@]
w:fence	8=:l
w:fermée	@FI_
w:fernfest	>;f:
w:ferry	D28l
w:festival	J0Al
w:fetch	4X]R
w:fever	HGa@
w:few	8ODb
w:fh	?^BL
w:fibre	T=?Z
w:field	8]<N
w:fifty	5[GR
w:figur	6BTb
w:figure	]>DJ
w:filed	6PaE
w:filing	I4i9
w:fill	CJl;
w:film	8@?i
w:fin	?WRJ
w:financial	@COa
w:finanzreport	CDLb
w:find	RL6W
w:findet	AEBc
w:fine	k;%?
w:fingerprint	5=eK
w:finish	-g"Q
w:fire	5Y._
w:firm	LN<U
w:first	a47[
w:fiscal	CAIe
w:fit	WbA=
w:fitnes	?FC^
w:fitt	@)&u
w:fitter	E:W]
w:fix	[h23
w:fixed	Bn=9
w:fixture	<:Gi
w:flat	=bPD
w:flight	1OYS
w:flood	=GAa
w:floor	8,Qf
w:flower	<9Va
w:flu	=6cQ
w:fly	8]_B
w:flyer	@ADd
w:flying	Y;;S
w:fob	8]CK
w:fois	7aJS
w:follow	V:?Z
w:food	;OYR
w:force	1]/N
w:forderung	<LNd
w:forfeit	Sb=7
w:forget	JH-c
w:form	30rL
w:formaliti	O?Oa
w:fort	@C=f
w:forty	6Y7f
w:forward	<1aY
w:found	aC-L
w:fr	?AbD
w:frai	R4XJ
w:fram	<KF_
w:frankfurt	?HDf
w:free	,FHl
w:freeze	M?L_
w:freiburg	DAEc
w:freight	aCAD
w:freitag	WZ@C
w:fresh	4f:C
w:fri	[K_5
w:friend	-gSB
w:frist	aS:;
w:from	WH>U
w:front	hL.G
w:fuel	PE4Y
w:full	V[F@
w:fully	2K@^
w:fund	_X%F
w:funeral	G34d
w:future	VGX:
w:fx	AHKc
w:fällig	aNd"
w:fälligkeit	V?BQ
w:fälligkeiten	eHI>
w:g	<M1f
w:g'day	@JG[
w:ga	];S>
w:gal	:CAk
w:gala	JB?b
w:game	4B@n
w:gap	Z9XM
w:gaps	>CFd
w:garage	NN0T
w:garanti	aF;D
w:garantie	:q<1
w:garden	6F,h
w:garside	KE@a
w:gas	HDDa
w:gate	Sa"N
w:gave	7X0a
w:gb	4h0D
w:gbp	?BCc
w:geb	EAGe
w:geben	SZS<
w:geboren	=8?j
w:gebucht	DKLa
w:gebühr	:AAl
w:geld	i4>=
w:geldig	8Z9P
w:gemeente	G=^M
w:genau	abC5
w:gender	A:;g
w:general	=MXQ
w:generat	KA;d
w:gentlemen	:bFC
w:geschlossen	F:Ei
w:get	K@C_
w:gets	lV+5
w:getyourguide	DFBa
w:gibt	:7Qc
w:gift	G"7m
w:gigoptix	FGLc
w:gilt	NS2R
w:girl	F@<d
w:given	JP=Y
w:giving	DX:T
w:glas	I5:c
w:go	W>HR
w:going	SQ4O
w:gold	2R8Y
w:golf	a[I>
w:gone	"aWN
w:good	Ma9C
w:goodbye	1a=M
w:got	>MRZ
w:graag	_6[<
w:grab	L>4a
w:grace	v93)
w:gracia	S7<V
w:grade	75Wf
w:grand	TH@X
w:grange	;:@o
w:grant	3b,V
w:gras	K>Aa
w:grateful	eB:C
w:gravel	S>BR
w:green	/dHJ
w:greenleaf	:DEf
w:grey	>EGd
w:gros	5>Em
w:grote	=<=k
w:ground	[-HN
w:group	6F;g
w:grove	KFJa
w:gst	I?:b
w:guarante	8g<?
w:guarantee	,v54
w:guichet	aHF?
w:guitar	N?Ia
w:guthaben	0AGo
w:gutschrift	6??k
w:gwen	R=Pa
w:générale	A=:f
w:gültig	/a+Q
w:gültigkeit	DfF:
w:h	?A^Q
w:ha	98;m
w:haben	9C1p
w:had	.;So
w:halben	@G;_
w:half	p(P?
w:hall	;BZY
w:halv	Y@EL
w:hamburg	E@Bc
w:hammer	:GMg
w:hamper	H<Ca
w:hand	Y>JN
w:handl	=KLf
w:happen	i30K
w:happy	Z58X
w:harbour	UP5P
w:harbourmaster	SH@T
w:harold	@EG^
w:harvest	4=9n
w:has	EB<h
w:hasn't	g7/Q
w:hate	X_I6
w:hauptuntersuchung	8o-;
w:haven't	T]E@
w:having	X7]E
w:hcp	BDHf
w:he	M4K]
w:he's	c;Y8
w:head	ND9a
w:health	?EeM
w:hear	?K]T
w:heard	,I;h
w:heat	SC5Y
w:hebben	<?V]
w:hebt	9S<Y
w:hecho	;HGi
w:hedge	54Ri
w:heeft	<I4a
w:held	Q(Ca
w:hello	I[:Q
w:help	lV36
w:henrik	?CJc
w:here	VF6Z
w:here's	aDFD
w:hereof	a:DK
w:heritage	9Z<a
w:hers	4=Fm
w:hexavalent	>H>h
w:hiermit	T7ZL
w:high	GB=c
w:him	:5Qh
w:hire	^U'E
w:history	5;>q
w:hiya	8L<a
w:hm	Y?DQ
w:ho	JcG<
w:hoa	=?=g
w:hold	NaX:
w:holder's	EeC;
w:holiday	].+X
w:home	9BQa
w:honour	M_5C
w:hook	MX>Q
w:hope	J,0l
w:hospice	Y:[E
w:host	J@;b
w:hot	3T9Y
w:hotel	a+NK
w:hour	+MVa
w:household	=A@f
w:how	g0XC
w:hr	>JbG
w:html	LJAb
w:hull	CEEc
w:hundr	*L:j
w:hurry	T>B[
w:hut	_V[1
w:huurcontract	=c@?
w:hygiene	DaBC
w:hygienist	@>[O
w:höhe	G>=b
w:i	[G1Q
w:i'd	kAI:
w:i'll	T&'b
w:i'm	L;"m
w:i've	GC3c
w:iban	5FBo
w:ich	h*I@
w:id	,NaS
w:ie	><=h
w:if	ZGj0
w:ignore	915r
w:ihn	Z[7@
w:ihnen	8.7t
w:ihr	"s<B
w:ihre	JcJ@
w:ihren	a]I;
w:ihrer	@Y=S
w:ii	G<Bc
w:ik	SC<V
w:ill	;FV]
w:im	V2YK
w:immer	Y@DK
w:important	LbF?
w:importe	I4XT
w:impos	==<k
w:inc	@HEg
w:inception	Y7@a
w:incident	GCEd
w:incl	RW@I
w:include	=EAh
w:incom	@MOb
w:increase	T;GU
w:indemnity	MbJ>
w:information	XU>G
w:ingegaan	G5Ij
w:ingresaremo	4JBl
w:inscription	?J@a
w:inside	HX=Q
w:inspect	57?p
w:inspection	&[HW
w:install	<D?i
w:installation	>JAa
w:instalment	j&0D
w:instead	Q%[Y
w:instruct	j<B8
w:instruction	@YJN
w:insur	4j0F
w:insurance	:p+C
w:insurer	4W.d
w:intend	>_IN
w:interest	aU,G
w:interim	][J<
w:internet	6GBj
w:interruption	:aEY
w:interview	</_T
w:into	6S=d
w:introductory	2hBA
w:inv	5CFk
w:inventory	BEFc
w:investment	>HKc
w:invit	8ETX
w:invitation	84Mn
w:invoice	Q&/b
w:inès	CDHa
w:ip	BLMb
w:is	TR<S
w:ish	<S@^
w:isn't	Ua7G
w:iss	?ODW
w:issu	*K2s
w:issue	GK<^
w:it	Y^L9
w:it's	EaTA
w:item	/9fM
w:itemiz	EIAa
w:its	EX0V
w:j	7<;r
w:jaarabonnement	Wf<3
w:jab	<GaU
w:jahr	Ra<E
w:jahresbeitrag	m@@3
w:jan	J<<a
w:january	S:DY
w:january's	aKL@
w:jo	@M;]
w:joan	F=WY
w:job	1S4e
w:john	GGLb
w:join	=6(t
w:jonna	[[C@
w:joseph	<@Sa
w:jour	^8WI
w:journey	>]UF
w:judg	AEBd
w:judge	X;=Q
w:judgment	5AZe
w:jullie	<RTO
w:jun	S87[
w:junta	CFIa
w:juror	?B@e
w:jury	;OXT
w:just	9_UM
w:k	<_3O
w:kan	<;f>
w:kann	BAd9
w:karim	V<IX
w:karte	M7Ac
w:kartenzahlung	BEIc
w:kaution	[:>M
w:keep	dXD6
w:keeper	R;Aa
w:kein	_G>L
w:kennel	:MVX
w:kept	O9VX
w:kerb	@_a8
w:kes	l>C6
w:kettl	@?Je
w:kettle	O4]M
w:key	U]J=
w:keys	:mR@
w:kfn	GCHb
w:kg	Z?AL
w:kids	D?=e
w:kinderen	5=S^
w:kindly	bEa/
w:kit	hFA9
w:kl	U>EU
w:klasse	?4[T
w:km	>@OZ
w:knee	?BDh
w:knock	a:AM
w:know	4^g8
w:known	7TIW
w:kommt	58Lg
w:komt	];WB
w:konto	V38X
w:kontoauszug	FGJa
w:kontostand	4<Bk
w:kosten	cP;8
w:kostenlo	Y@BO
w:kowalchuk	=]FJ
w:krijgt	686o
w:ksh	a50J
w:kundennummer	??Eg
w:kw	<NLd
w:kx	@J@_
w:können	PaP6
w:kündigen	Qc<8
w:kündigung	(mQ6
w:l	IO9[
w:l'amende	Y7/a
w:l'échéance	X@IO
w:laat	<Ae?
w:laatste	FCEa
w:lab	XB>W
w:label	P;g7
w:labour	6P6c
w:ladi	YaB;
w:lady	V@CP
w:lake	E@Db
w:lamb	[<CS
w:lamp	6:T^
w:land	C-Ho
w:landlord	_;,R
w:landlord's	V7GX
w:lane	MH4_
w:lang	ADBd
w:lange	6e:F
w:lantern	;=?h
w:laps	/n,H
w:lapse	1h=>
w:large	BA?a
w:lastschrift	a?@D
w:late	^6+T
w:later	bUP5
w:latest	n;H;
w:launch	;6Dm
w:laut	BT@Y
w:lave	=G;a
w:law	VYQ=
w:lawn	]@JW
w:laws	HBGc
w:lawyer	W?FS
w:lawyer's	I;?b
w:lbs	CCCf
w:leaflet	F<Ie
w:league	@QC^
w:leak	I=@b
w:learn	?2^Q
w:lease	?o-=
w:leaseholder	aC]<
w:leave	TW[6
w:leclerc	@XGL
w:lectur	@JKa
w:ledger	a?FC
w:leed	=5@n
w:left	;aEN
w:leider	=MFa
w:leistungsdatum	<BHf
w:lens	<f=C
w:lent	9@Eg
w:leo	?DEf
w:les	Z>KL
w:lesson	D@aT
w:let	JYe,
w:let's	e@U2
w:lets	RfB8
w:lettre	7m68
w:letzte	cBF=
w:letzter	_H<=
w:level	8U9Z
w:levy	i/8C
w:lhr	E?m3
w:liable	U:DY
w:library	=OTX
w:licence	>{"6
w:licens	.S>a
w:license	;aIV
w:licensee	aLN@
w:lien	bJ<@
w:lieu	J7RW
w:life	CEbJ
w:lifeboat	;HCc
w:lift	N:6b
w:light	U3>]
w:ligne	^;TE
w:like	_MW5
w:likely	@HLc
w:limit	NR7U
w:limite	kO?3
w:lindqvist	KiE8
w:line	@X,[
w:lis	E?m3
w:lisbon	KQ>Z
w:listen	C<bC
w:litr	:C3n
w:little	LW5X
w:live	L<-d
w:livraison	<A?h
w:llc	;NFZ
w:llu	_@DB
w:ln	@ZMN
w:load	HE2d
w:loan	d<NG
w:location	=XIP
w:lock	9aa<
w:locker	,aPP
w:lodg	@GaT
w:lodgement	:ILg
w:log	;AW[
w:logg	:KF]
w:long	Z3N[
w:longer	Or=/
w:look	9EV^
w:loopt	6a1P
w:lorry	GT>X
w:los	DU8Z
w:lose	DY;M
w:loss	SD<T
w:lost	;l&G
w:lot	])8a
w:lots	YF:[
w:lottery	dIJ<
w:love	^;TJ
w:lovely	?<dN
w:low	;S:_
w:lower	Ma<E
w:loyalty	@7:l
w:loyer	[7@O
w:ltd	4CFp
w:lucky	9>Eh
w:ludlow	I=Hf
w:lump	I<A_
w:luna	AeJ=
w:lunch	1>:m
w:lyon	DADa
w:läuft	/k3;
w:límite	d@A>
w:m	+aGN
w:maak	^AV=
w:maar	BCDa
w:machine	:KJa
w:made	?4Oj
w:mahnung	CCHa
w:mail	:PNa
w:mailbox	XaF;
w:main	:I8h
w:maine	TE=P
w:maintenance	PM;S
w:maison	;?<h
w:make	mCL8
w:maken	Y;TG
w:maker's	BdGA
w:male	<5<k
w:malta	R?G_
w:mam	D@]K
w:man	Z92W
w:manage	a@X?
w:management	W5RK
w:manager	/N>d
w:mandate	M?XZ
w:manor	<JBe
w:manque	a9a2
w:manufacturer's	EAGc
w:manuscript	@GVR
w:mar	M4;^
w:march	PR@Q
w:mardi	CEEe
w:marina	=RAT
w:marine	BDGd
w:mark	D@7i
w:market	JX>M
w:marri	533o
w:marriage	AEMc
w:mars	X<?R
w:mart	W99]
w:mastercard	j9L8
w:match	MG5^
w:material	N:>[
w:maternity	<OIb
w:math	:Q<a
w:matrícula	h>.E
w:matter	g8=D
w:mattres	6K:c
w:matur	Q[:C
w:maturity	=jM:
w:maureen	=[RH
w:max	:AUd
w:may	O>TW
w:mayor	?PYK
w:me	i*JF
w:meal	ZL[>
w:mean	iaR(
w:meanwhile	8?bS
w:measl	7<^K
w:medical	'NlO
w:mee	]>Y;
w:meer	=WWF
w:meet	I*Ka
w:mehr	>IEd
w:melden	:U]A
w:member	aP)L
w:membership	;k0@
w:memory	FKFa
w:men	@B;i
w:mend	5^;N
w:menu	2.Or
w:merchant	>>>i
w:merci	[/c6
w:meridian	[]H?
w:merit	:>?g
w:merry	6CEh
w:met	=LPZ
w:meter	J,Io
w:mi	KN2W
w:mick	GG@^
w:mid	KDIa
w:middle	?JMd
w:midnight	La-K
w:miete	a9DB
w:might	a?<K
w:mijn	DA<e
w:milan	BMj7
w:mile	/a@W
w:mileage	FBKa
w:milk	<=Ci
w:mill	SG<Y
w:million	=FMh
w:min	SZ?F
w:mince	BIGa
w:mine	;B^J
w:mini	@EMc
w:minibar	<CLf
w:minimum	IlDC
w:minorée	aFEB
w:minut	,9Pk
w:minute	<BaT
w:mir	e;T5
w:mise	CA;f
w:miss	i8LC
w:mit	/QU[
w:mm	C?Eh
w:mo	U?HT
w:mobile	CS3Z
w:module	=?bC
w:moet	WUZ2
w:moira	<K>Z
w:mois	8[[B
w:mon	KGcC
w:monat	a>BE
w:monday	O1Pa
w:money	mC.@
w:money's	;NHf
w:moneylink	?LM_
w:montant	cBE?
w:month	ab:7
w:month's	^4<V
w:monthly	[Z0A
w:more	:X@_
w:morn	W5@U
w:mortgage	PR(P
w:most	4CWa
w:mot	0h1T
w:mother's	9[CY
w:motion	?BaH
w:motor	/K@]
w:move	*RSZ
w:moved	8<Sf
w:mr	G0Mh
w:mri	JCBf
w:ms	7M@b
w:much	4W^M
w:mulhearne	;<Ek
w:multa	Y><P
w:mum	V:>S
w:mump	C@Fe
w:museum	7KCa
w:muss	_[3:
w:must	]cP-
w:mustermann	?FGf
w:mutual	@UKV
w:mv	IBKa
w:my	TH@U
w:möchten	;T[>
w:möglich	7M_H
w:n'est	ZT>B
w:naar	+=eO
w:nach	WZS7
w:nacido	D=Jf
w:name	>ReE
w:named	XQ.S
w:namely	aKI@
w:nationality	C;Ee
w:natural	<b<F
w:nd	I8aO
w:ne	"nOG
w:near	=8Sb
w:nearly	@dJG
w:need	TUa7
w:needn't	6=@k
w:neft	=HIf
w:neighbour	3:8q
w:net	Q6=U
w:nets	U8@T
w:netto	gDH9
w:neuer	EHHa
w:neuter	B@]H
w:never	R=<W
w:new	;VAZ
w:news	aJ?N
w:ni	CEIb
w:niet	"dGV
w:night	DIBa
w:nil	#;=|
w:nitrom	IEHb
w:no	@LDa
w:noch	V[@C
w:nog	6N8_
w:noise	@8Dj
w:nominat	3FGn
w:nominate	NA_>
w:nomination	2:fD
w:non	C?5i
w:none	9Z;P
w:normally	9;;k
w:northbound	6CDp
w:nos	<6;j
w:nota	E>Ce
w:notarial	aBDP
w:note	=E*l
w:noth	&G;w
w:notic	<d;O
w:notice	8aES
w:notre	P^=F
w:nous	JSd;
w:nov	@AIg
w:november	CJIa
w:now	TD3Z
w:nr	1X@U
w:nummer	ACFc
w:nur	3T/a
w:nurs	]QD?
w:nurse	7EHd
w:nursery	Yb?=
w:nutzungsrecht	@]JF
w:nz	[;FO
w:nächste	:RaC
w:nämlich	a^J9
w:née	CADd
w:o	b8HU
w:o'clock	R<7X
w:oak	>XGO
w:oakhanger	A<Ci
w:object	J<bC
w:objection	'0}.
w:oblig	VF;V
w:occupy	EaIA
w:ochoa	Y5FU
w:oder	f9HA
w:oduya	BBcS
w:off	KX6S
w:offence	E7@h
w:offer	7/Kv
w:offert	T27_
w:offerte	A?Ae
w:office	T7]L
w:officer	2H_[
w:offre	8<Bi
w:ogunleye	B=>e
w:ohne	aX0D
w:oil	H?UU
w:ok	CIGa
w:old	-V2c
w:oluwaseun	F>Ba
w:om	IY5R
w:one's	38Sd
w:ones	I>WS
w:onion	BHFa
w:online	[1ZC
w:only	;WWN
w:ons	96]V
w:onto	8VKZ
w:ontvangen	/=?r
w:oom	ECEa
w:op	DW:V
w:open	Q8NZ
w:openstaande	TE?T
w:operation	T9LW
w:opt	88g@
w:optician	EbEB
w:optionholder's	?BOe
w:or	cLX5
w:orchard	;C=k
w:order	O>7b
w:ordinary	0S9b
w:oregon	?@Gd
w:organ	GA?c
w:original	*EQk
w:originally	8KJf
w:orla	^P<D
w:orlando	HVa8
w:ort	BGHb
w:other	aQL<
w:otherwise	faU"
w:ou	a>]2
w:ought	=OFa
w:our	M%/z
w:ours	TI>S
w:outage	D8?k
w:outstand	V.NR
w:outward	BE:i
w:overdraft	3_CV
w:overdue	_9/P
w:overleaf	W==a
w:overmaken	aG>B
w:overpaid	U9BW
w:overpayment	OA4Y
w:oversea	>IXZ
w:overtime	/8ab
w:owe	e+4L
w:owed	W13U
w:owes	.7:r
w:owing	a:Z<
w:p	ADbM
w:package	Kd=>
w:packet	JE8c
w:paga	Y6^>
w:pagar	c?=@
w:pagará	V>>Q
w:pago	_45J
w:paid	L9.l
w:paiement	aDIB
w:paint	O0Sa
w:painter	;:U[
w:pair	?7?k
w:pan	[?<^
w:pancak	FIBa
w:panel	<;9i
w:panto	I=9d
w:paperles	;DMe
w:parade	>>@f
w:parasite	EFFa
w:parcel	M.L_
w:parish	[G/N
w:park	HDfG
w:part	]@KL
w:parti	N=>c
w:participat	CDCd
w:partir	Q;YJ
w:partner	Q>GZ
w:parvenir	WRU;
w:pas	Oa*J
w:pass	0t,B
w:passenger	AJFa
w:passport	;DaT
w:password	?U?R
w:past	Wf35
w:pate	HA?e
w:patente	BN?Y
w:path	=B[Z
w:patient	NE+a
w:patio	;A^R
w:paul	8BFh
w:paulo	;=YT
w:pawn	aADE
w:pay	~"-A
w:payable	f%&L
w:payer	j@(I
w:payez	g:9B
w:paying	a<FF
w:payment	p".O
w:paynow	a;3I
w:payout	2BHl
w:paypoint	dJJ<
w:payroll	5:Yh
w:pays	I01e
w:payslip	]@KG
w:payé	BHEb
w:peak	9;El
w:penalti	^C]6
w:penalty	V/VJ
w:pencill	<A0r
w:pend	;PCa
w:penny	bEIF
w:pension	B>Ta
w:people	@KYR
w:people's	@BHa
w:per	h/6P
w:perform	ADEb
w:period	=a?V
w:periode	C<Hj
w:periodo	[67T
w:permanent	H>Fe
w:permission	.nQ8
w:permit	>tE/
w:permitt	;I6i
w:person	J<aN
w:personal	;B>h
w:pesa	RA>V
w:peter	@YIN
w:pets	7NNh
w:pfizer	>C=e
w:ph	A?Hh
w:phil	3LaY
w:phone's	X[?C
w:photo	:XaE
w:photograph	38o>
w:piano	U<NT
w:pick	5QR[
w:pies	BIGa
w:pin	G;Z[
w:pink	cH[:
w:pipe	=BFh
w:pitch	KjB<
w:pizza	DAHb
w:plac	<?T[
w:plan	YmJ.
w:plant	986n
w:plate	;Y9V
w:play	Ca0K
w:plaza	M97a
w:plazo	M<aJ
w:pleas	B>Gi
w:please	aKa+
w:pleasure	?GJb
w:pledge	i6:=
w:pls	m:U'
w:plumber	CC?a
w:plus	aW>>
w:pm	8<aV
w:pneumococcal	;BaL
w:po	LW;N
w:point	"ELn
w:police	<Q^G
w:policy	'qG?
w:poll	<68o
w:pool	-ONY
w:port	7E4e
w:portal	65eR
w:portion	b6:[
w:portland	:>Bi
w:porto	]8?L
w:portrait	AB=e
w:portugal	Q<C[
w:pos	BCGg
w:position	=UE[
w:possession	9_BJ
w:possible	^@CH
w:post	@8W_
w:postal	:^UG
w:poster	=W]H
w:postmark	a60M
w:pot	Q@<[
w:potato	RE<Y
w:pound	V:7T
w:pour	=QaH
w:pouvez	>Pc9
w:power	La0K
w:pp	AOKa
w:pr	?A6q
w:practical	GJGa
w:practice	QR8O
w:practis	FcF?
w:praxi	LDDc
w:pre	3QcK
w:prei	<?7g
w:premis	1o;;
w:premium	e@3J
w:prend	<[=J
w:prepar	B4:q
w:prepare	AEDd
w:prepayment	a<EK
w:prescription	?Y@R
w:present	Pc.D
w:presentation	DJb?
w:president	8;;n
w:pressure	<;?k
w:prevent	EFLa
w:previou	@)Ez
w:pric	#)-~
w:price	;G"n
w:primary	@BBg
w:prime	M>JX
w:primer	9FDe
w:principal	R3SW
w:print	AS4a
w:printemp	@A[N
w:prior	X<HS
w:private	9YBM
w:prize	J/4j
w:pro	a;<M
w:probation	F=Hg
w:proceeding	hDB<
w:process	18>t
w:prochain	B3_K
w:produc	@GLe
w:product	2^;N
w:professional	^]C5
w:program	Y@CR
w:project	Q=B[
w:promis	LH._
w:promise	;h;S
w:promo	<8Jk
w:promoción	59Bk
w:promotion	?.Dq
w:prompt	<FFg
w:promptly	:YVM
w:proof	3Qm4
w:propos	ALBc
w:protect	4k5?
w:protection	Gq?2
w:provid	T=:]
w:provision	aH;D
w:prélevé	lDG3
w:prélevée	cFA@
w:prélèvement	o;@;
w:prévu	D;VV
w:próxima	9Q:Z
w:pt	GGJa
w:pub	AHCd
w:public	aM9I
w:publish	;>>h
w:publisher	<ACd
w:puc	@VJN
w:puede	Y7j+
w:pumpkin	>^HF
w:pup	;A<f
w:pupil	P;<a
w:puppy	a=CR
w:purchas	SF:Y
w:purchase	OK2V
w:purchaser	a<BH
w:purpose	DHNa
w:pursuant	U_J?
w:put	Q2^O
w:putt	bML?
w:période	>[HL
w:póliza	6N9^
w:q	N:6b
w:qty	=EJe
w:qualify	U3?e
w:quarter	^8-T
w:quarterly	=WC[
w:quay	8@Ce
w:queda	BEEb
w:question	4NQ]
w:questionnaire	9=u+
w:questrade	CJLa
w:qui	:WB[
w:quick	XWX;
w:quid	i=3@
w:quimper	BABd
w:quot	Q?=^
w:quotation	46;p
w:quote	45>p
w:r	b27Q
w:rabi	1Oi>
w:race	Q41_
w:raffle	45Ye
w:rahul	HI?f
w:rail	7JNk
w:railcard	DcE@
w:rain	544s
w:rais	*=Uo
w:raise	BDId
w:ramp	FFLa
w:ran	8/As
w:rata	P;>W
w:rate	K^2M
w:rather	XfE4
w:ravi	K@6^
w:rawcliffe	Y@@S
w:ray	;ZBQ
w:rd	P57a
w:re	O2I^
w:read	#:Wn
w:reader	3aUK
w:reader's	HbHD
w:ready	I"[Y
w:real	[:VB
w:reapply	CoA1
w:reason	3UaK
w:rebate	D8=f
w:recall	>:>g
w:receipt	M%VW
w:receiv	?+Do
w:receive	>^:X
w:reception	RC6^
w:recevrez	CJDa
w:recharge	[aJ5
w:rechnung	U8?V
w:rechnungsbetrag	JE@]
w:rechnungsdatum	5ACi
w:recibido	5ADi
w:recibirá	;FDh
w:recibo	L/6a
w:reckon	HL=]
w:recommandée	<h9;
w:reconfirm	Ba;M
w:recovery	^>>I
w:red	.ZRU
w:redeem	AS1^
w:reduc	F]@O
w:reducción	cEC?
w:redundancy	<[GQ
w:reduziert	=AJd
w:ref	ER?W
w:reference	J9RZ
w:refill	>Q=Z
w:refresh	Bf>7
w:refresher	5W9W
w:refund	"30~
w:refundable	@LHb
w:refus	Re<<
w:refuse	49kC
w:reg	O<7c
w:regatta	LA@a
w:register	1EfQ
w:registrar	R@OM
w:registration	hV)<
w:registry	S6^F
w:rego	Bg6I
w:regret	NI_8
w:regular	_B;E
w:rehearsal	J6Ja
w:reimburse	P4B_
w:reimbursement	7@@j
w:reiseversicherung	@W>O
w:reject	@BdC
w:reken	U57V
w:releas	F)9i
w:release	O08^
w:relevé	5;7n
w:remain	kZ'5
w:remainder	oK=2
w:remboursement	;=@j
w:remind	Rn90
w:reminder	2IQa
w:remise	8U_C
w:remit	i*+K
w:remitt	T@=Q
w:remov	;^<X
w:ren	>WDO
w:rendez	K=UQ
w:rendre	O6f2
w:renew	>x.6
w:renewal	+m;D
w:renouvellement	??YP
w:rent	mB<?
w:rental	SaK>
w:reopen	/7:o
w:rep	PH]?
w:repair	-H.h
w:repay	a8<Q
w:repayment	y'.4
w:repeat	AY@V
w:replac	.W4b
w:replace	QQ6X
w:replacement	aF7N
w:reply	1%YX
w:report	5FX^
w:request	J"eQ
w:requir	NaJ=
w:require	iWA0
w:requirement	>EIh
w:reserve	=:8m
w:residence	Ea=I
w:resident	4T5[
w:residential	FCKe
w:resign	cIK>
w:resourc	G^?I
w:respond	49=l
w:respondent	=M_O
w:rest	u?S.
w:restart	7E?l
w:reste	Y;CR
w:restriction	=X@P
w:result	ML5a
w:resume	QA@[
w:retail	CEId
w:retest	>Uf<
w:retir	D=@g
w:retirement	=GId
w:return	'-m[
w:rev	A>@g
w:revenue	a5:O
w:review	/+Wn
w:revis	:=Fk
w:reward	FDJa
w:reçu	,;;w
w:reçue	7Z=U
w:ridgefield	JcE;
w:riding	P?>W
w:rien	3c>K
w:rijbewij	Dl?3
w:ring	W%LY
w:rink	XF>Q
w:rinnovata	BN?Y
w:rise	Q9>^
w:river	:YYH
w:riverside	>AAc
w:rm	DH;k
w:road	<KG^
w:roast	=<Ah
w:roebuck	KUa=
w:rois	EIFa
w:roll	B<[X
w:roman	7>:k
w:roofer	ZB@O
w:root	JM@d
w:roscommon	JHEa
w:rosslare	KGBc
w:rota	4NMa
w:rotaviru	>BAh
w:round	N0Lc
w:route	F5Ik
w:rover	=S9^
w:row	RJ7U
w:rs	a"AQ
w:rsvp	55gE
w:rt	BBIe
w:rue	aGGC
w:rule	J[]<
w:run	GWaA
w:runn	HR>U
w:runs	D]8M
w:rush	YG@L
w:règlement	i;@:
w:régler	m.1<
w:régulariser	gEH9
w:résilié	I@D]
w:sa	;SFa
w:sacco	jAD4
w:safe	OP;R
w:safely	F>Ee
w:safety	5c=I
w:said	a6:U
w:sail	:YUI
w:saint	IDHa
w:salari	BEMa
w:salary	8*?u
w:saldo	W7;S
w:sale	."3~
w:salt	;<YZ
w:same	Z3FU
w:sampl	B?;g
w:sample	=<Xa
w:san	8OaC
w:santé	Q6ZU
w:sat	?DbK
w:saturday	S2VO
w:sausag	BFGa
w:save	+/:{
w:saver	4e@C
w:saving	NH6X
w:saw	7XBX
w:say	PT_8
w:saying	3DGm
w:scade	Da@B
w:scadenza	Q[=H
w:scaffold	69:n
w:scan	/+Xh
w:schautag	DEHa
w:schedul	h23D
w:schedule	)3af
w:scheme	3T5e
w:school	;RYO
w:school's	U<@V
w:schriftlich	;Nb;
w:schrijven	f:@D
w:schwab	@OOa
w:score	D;YS
w:scout	JM6_
w:scrap	R6AY
w:screen	8CX^
w:scrutineer	89i<
w:seal	38Mf
w:search	A;Di
w:seat	k8a6
w:seattle	@GHa
w:seawell	BAFb
w:second	w""=
w:secretary	SG_?
w:section	7UUR
w:secure	7GDj
w:see	YB/X
w:seed	E>,k
w:seeing	@]CJ
w:seen	J3Bg
w:segundo	dHF@
w:seguro	HN3a
w:sein	cU:7
w:seine	GaI@
w:seit	53=r
w:seizure	I=Nd
w:selbst	N<[T
w:selbstbeteiligung	8KMg
w:self	Y9@]
w:sell	6Y6a
w:seller	@;;h
w:semester	N>ZM
w:send	D;eJ
w:sender	D>VY
w:senior	YS:I
w:sense	BZa=
w:sent	&"Vw
w:sep	BHMb
w:separate	7ZC[
w:separately	JKEa
w:september	<ZPJ
w:sera	ZK"R
w:seri	BGIb
w:serial	=a?C
w:seront	V9PL
w:serv	(ZHZ
w:serve	EJLa
w:servic	+TG_
w:service	2ZCZ
w:será	7T>W
w:set	Y<*W
w:settl	C.%t
w:settle	~%"-
w:settlement	f/9A
w:seven	U<AY
w:sewer	SS:P
w:sf	<MNc
w:sg	NALa
w:sgd	a9@D
w:shall	S[=J
w:shar	H/cO
w:share	WF,R
w:sharma	HI@f
w:sharp	E@=k
w:she	PbHF
w:she'd	WY>C
w:shed	/fFV
w:sheet	:7fO
w:shelf	4KcI
w:shelter	B]@O
w:shelv	69Ek
w:shift	HK;a
w:ship	S2<S
w:shipper	]@:J
w:sho	GGFa
w:shoe	9B]S
w:shop	PV6S
w:shopp	O<=]
w:short	*PX[
w:should	O:VT
w:shout	?KaH
w:show	L5=i
w:shower	?PAW
w:shown	L.4l
w:showroom	F?Kd
w:shut	NR>O
w:si	Oab,
w:sick	8WMa
w:siddiqui	EHJa
w:side	F01k
w:sie	MZ^5
w:sig	@CGc
w:sign	=MiF
w:signature	*;Yg
w:signé	<A[P
w:silver	/Y7S
w:sim	9]AN
w:simply	F>Xa
w:sin	a@;F
w:since	'NAj
w:sind	a5TI
w:sing	<B@h
w:singapore	06^N
w:singer	aGEC
w:single	P?;Z
w:sink	<_IE
w:sister	;:?m
w:sit	l01L
w:site	?e5E
w:sits	UC5Y
w:situation	cAIA
w:six	<EZU
w:sixty	2KJf
w:skin	ADKd
w:skip	EZ2[
w:skonto	jDH7
w:slat	ACLd
w:slip	RMl.
w:slipp	_>LG
w:slot	5,Si
w:small	P5Aa
w:smt	K?Mb
w:snow	O=C[
w:snowdrop	=GId
w:social	M=B]
w:sofa	J4TZ
w:sofern	NU@Q
w:soit	q1P-
w:solar	>:Hh
w:sold	>'Op
w:solemniz	FEIa
w:solicitor	[15X
w:solicitor's	aFFB
w:solo	?@Ka
w:solution	C;Lg
w:some	7AIh
w:somebody	HJBa
w:someone	:TXM
w:someth	2XRU
w:somit	Lc@@
w:somme	_5.L
w:son	7e>G
w:sonntag	;<YT
w:sont	D?>b
w:soon	6C@f
w:sooner	4GOd
w:sorry	YG-S
w:sort	[M*R
w:souhaitez	5o73
w:soup	?D_G
w:sous	ZaG:
w:souscrit	D?He
w:south	[A?N
w:southbound	;JFi
w:space	<NXT
w:spare	2SIZ
w:speak	Oa@H
w:special	A3>p
w:specimen	=<?e
w:speed	I0Ak
w:spell	<;Xa
w:spend	%gDP
w:spent	M_5C
w:splash	;=?i
w:sponsor	E:X[
w:spot	WX<I
w:spouse	FFEa
w:spread	Z>EL
w:spring	F9.j
w:spätesten	S]>F
w:squar	LE@^
w:square	Q>;X
w:sr	S7D[
w:sri	@AIa
w:st	W=KS
w:staat	7?<n
w:staff	C8Dh
w:stage	g@C<
w:stair	=:aO
w:stairlift	<UCS
w:stairwell	OM?S
w:stall	?P;[
w:standard	7^@P
w:star	:HIh
w:start	O5Ia
w:stat	9[ZE
w:state	:]:Y
w:statement	0+Py
w:station	;DOb
w:statt	4<<n
w:statu	/b2Q
w:stay	CZ9S
w:steigt	HDBa
w:step	Q;]G
w:sticker	6j2G
w:stitch	8<<k
w:stock	2,5y
w:stood	>@^U
w:stop	GjW0
w:stopp	,S^[
w:storage	AlR7
w:store	@PYP
w:storey	K@La
w:storniert	:ABe
w:straight	Q97]
w:street	"6Ls
w:stretch	KU@Q
w:strictly	hII8
w:strike	01@x
w:string	5]BL
w:struck	TG?R
w:stub	^MR:
w:student	4RG_
w:studio	TU3L
w:study	FfF<
w:su	>jPB
w:sua	BN?Y
w:subject	EK>_
w:submission	=;j6
w:submit	9;dO
w:submitt	>1aR
w:subs	]Y7B
w:subscription	Ju,1
w:subsidy	2E]e
w:subtotal	@JNa
w:such	>1@p
w:suffer	M@La
w:suit	iFM7
w:suite	6@Dm
w:sum	{(":
w:summary	39Gp
w:summer	63f]
w:summon	S9YL
w:sums	B@aQ
w:sun	21^R
w:sunday	["MT
w:sunset	>?Mg
w:suo	8N?a
w:supper	36Nk
w:suppli	<fCD
w:supplier	G=8a
w:supply	@-5x
w:support	F_8J
w:sur	aAa8
w:surcharge	a;<F
w:sure	mA49
w:surgery	R4*f
w:surplu	M@A[
w:survey	<3cW
w:surveyor	H=Fe
w:surybk	9EKg
w:suspend	]@<L
w:svwz	GFHa
w:swap	=TUQ
w:sweep	:HAh
w:sweet	?KDa
w:swim	CR=W
w:swimm	=R=[
w:switch	#bVM
w:syndicate	KH@Y
w:system	S:UN
w:séjour	?a?J
w:t	9K4c
w:ta	PaF@
w:tab	[7;N
w:tabl	@]TC
w:table	B4XV
w:tablet	0UaL
w:tabs	Ta=D
w:tag	IbAG
w:tagen	X?DO
w:take	c@EI
w:taken	L5Eb
w:taking	j7V9
w:talk	GX:U
w:tank	Y/e=
w:tap	VA<U
w:tarde	VaE:
w:tariff	5b8H
w:tarjeta	Ok@/
w:tarn	6>^N
w:tast	4<=q
w:taste	?BCf
w:tate	LJDa
w:tax	^K6N
w:taxe	GE=_
w:taxed	O7Dd
w:taxi	KY9R
w:taxpayer	FDHa
w:tb	?VJV
w:tea	I1P^
w:teacher	2GaP
w:tear	9C[[
w:technician	8:?l
w:technique	<_=H
w:tee	E>Jc
w:telephone	C6:c
w:television	[aK9
w:tell	"Xp?
w:telly	?KLc
w:temporary	4c6J
w:ten	KJ.]
w:tenancy	=i9B
w:tenant's	=Z=S
w:tenth	e:<A
w:term	NaDA
w:terme	IaI?
w:termin	L63d
w:termina	OT:N
w:terminal	ZOb8
w:terminat	.m5=
w:terminate	-eSB
w:termination	N>Ia
w:termine	=Z>N
w:terrace	9;VV
w:terug	/>_Z
w:test	'IW_
w:tetanu	DS?a
w:text	3XSS
w:than	XRR?
w:thank	A%1y
w:that	PkG7
w:that's	kT@2
w:the	Y@JV
w:theatre	3X=T
w:their	O.UX
w:then	SdK6
w:there'll	<aFN
w:there's	B>Lb
w:therefore	^L@I
w:therm	@DHg
w:these	T[=D
w:they	;_]>
w:they'll	3Zb@
w:they're	ZTU<
w:thing	DHaI
w:think	)Hs>
w:third	r(R4
w:those	nLO3
w:thousand	2QG_
w:three	TB4Z
w:through	C[0S
w:throw	<D=h
w:thru	0a1P
w:thu	=AdE
w:thur	I74d
w:tick	S=a<
w:ticket	8UJW
w:tidy	R<WL
w:tie	:BYS
w:tiendra	HDGa
w:tiene	KQ9R
w:tier	=L<a
w:tijd	>d?@
w:til	;aQM
w:time	aJ<L
w:timer	:CGd
w:timesheet	<A_M
w:timetable	409t
w:tin	gBS6
w:tine	KFIa
w:titl	BCBe
w:title	F6]Q
w:titre	;U;T
w:tod	C>Lf
w:today	NB0^
w:together	Sa9G
w:token	]XI?
w:told	93@u
w:tomorrow	]=<T
w:too	DCaN
w:took	LT3S
w:tooth	@NGZ
w:top	aM)O
w:topical	EFFa
w:topp	3@Hm
w:tot	:JG^
w:total	T?8[
w:touch	2N:a
w:tour	L43f
w:tourist	L]I@
w:tournoi	C:=c
w:tout	25_Q
w:toute	<B5g
w:towel	BI=b
w:town	E29m
w:toy	S=SO
w:tractor	_;JI
w:trade	<_6M
w:train	/N+h
w:tram	:MDa
w:tran	QK;T
w:tranche	f:G=
w:transaction	C7:i
w:transfer	UL*V
w:transferr	C?Dd
w:travaux	BCCc
w:travel	4]VL
w:travell	T>:b
w:treasurer	fI/A
w:treat	>>Nb
w:treatment	1QaL
w:tree	3?XZ
w:trent	8OOg
w:trial	MV5M
w:tribunal	?A:h
w:tried	>KMe
w:trip	NQ?X
w:trout	MD?^
w:truck	?O9a
w:trust	GZ0Q
w:try	f59C
w:tt	Kg76
w:tu	Gs8,
w:tue	7:aK
w:tues	b7Z>
w:tuesday	F>_N
w:tuition	YA;S
w:tuo	<Z8O
w:turn	SN*Y
w:turnhalle	=;WW
w:tussen	6=aR
w:tv	BE?b
w:twelfth	c[B5
w:twelve	1Y:[
w:twenty	KM<[
w:twice	:KLc
w:two	9QWS
w:tx	L@G[
w:txt	]J:J
w:type	/3?w
w:typed	CD?h
w:tyre	<N?Z
w:u	ZE>O
w:uhr	H%Jb
w:uiterlijk	aBV7
w:uiterste	S<@P
w:uk	>LJc
w:un	Fb3G
w:una	=K>h
w:uncle	<?]S
w:und	[I'T
w:under	NW&T
w:undertaker	O>C]
w:une	97X]
w:unfit	M@L_
w:union	RK@S
w:unit	CaEN
w:university	KaBF
w:unles	q{""
w:unpaid	i*3E
w:unser	BX<W
w:unsere	Q9Da
w:unserer	:]JL
w:unten	aLU@
w:unterricht	]>CH
w:until	>^FN
w:unus	7YaS
w:updat	8QC[
w:upgrade	><Af
w:upheld	aCED
w:upi	P;>Z
w:upkeep	M78Z
w:upload	,3u>
w:upon	da;7
w:upper	>@?e
w:upstair	789p
w:upto	c_83
w:ur	=jC@
w:usa	aEW:
w:usage	A:Dk
w:usd	VK>P
w:use	DaCH
w:used	1h%T
w:user	DEFc
w:usted	[K0M
w:usual	TQ9M
w:usually	CF@a
w:utc	9O@]
w:utrecht	@=@d
w:uur	2<ZU
w:uw	GeK@
w:va	4IYQ
w:vacacion	8<8i
w:vacat	.m8?
w:vacate	CcO9
w:vaccination	0QaJ
w:vaccine	7?Cp
w:vaisselle	AK=]
w:valable	6U4X
w:vale	H@UR
w:valentine's	CGCa
w:valid	'b7M
w:validity	3oE4
w:validité	;f<=
w:valley	=<Ci
w:valuation	68^W
w:value	5>Xc
w:van's	=aGK
w:vanish	Bm74
w:variable	=hK9
w:vat	N=?d
w:vehicle	LaG?
w:vence	Vj:.
w:vencimiento	aaB=
w:vente	BEEc
w:verfällt	:h7=
w:verifi	FAFd
w:verification	F@Gh
w:verliert	GaI@
w:verloopt	8a8F
w:verlängert	2_0S
w:vers	8=Ua
w:versement	SB8W
w:verser	oAE0
w:version	<CGb
w:versé	2:=t
w:vertrag	4a;G
w:very	Q6aB
w:verzoeken	aIE?
w:vest	;?Lj
w:vet	<PGZ
w:vi	<9>o
w:via	b;?Q
w:view	>>4k
w:vigor	:L:a
w:villa	CHJa
w:village	3]SI
w:virement	1<;r
w:visa	FF1c
w:visit	4LQa
w:visita	:4aJ
w:visitor's	a;DJ
w:vivienda	?]JJ
w:vj	GCHb
w:vk	9EKg
w:void	/cMS
w:volgende	19f@
w:vollständig	CBCc
w:vom	0BDl
w:von	[;ER
w:voor	O2^N
w:vor	M37c
w:voraussichtlich	8aBR
w:vos	T,ZK
w:vote	7:qL
w:voting	Z?;W
w:votre	LlB>
w:voucher	5AHj
w:voyage	>UHV
w:válida	6Z;Q
w:vóór	=Wg4
w:w	CWb@
w:wage	Y-GR
w:walk	3V[O
w:wallet	^M>H
w:want	mDS1
w:war	L<Ba
w:ward	76<o
w:warden	FcH=
w:warehouse	AGFe
w:warm	HFb>
w:warranty	:i/C
w:was	"89~
w:wash	<S8^
w:washington	7dFA
w:wasn't	8DFn
w:waste	AX9V
w:watch	:O6_
w:water	_Q*I
w:wattle	CHGd
w:wave	AcCB
w:we	R=Ba
w:we'd	eLI>
w:we'll	g(IN
w:we're	a:LJ
w:we've	@DO^
w:weather	3R3b
w:web	AF@d
w:website	JhB5
w:wed	QBj5
w:wedd	J>Ka
w:wednesday	I2R^
w:weds	R>aC
w:weekend	3*2{
w:weekly	3Y@W
w:wegen	>?Ae
w:weight	9@>l
w:weiter	=FKc
w:welcome	="Vo
w:well	DK3b
w:wenn	hU70
w:went	.6=x
w:wer	J8^K
w:werden	9;Wa
w:were	244~
w:wet	>M;a
w:weten	<Ae?
w:what's	XRS<
w:whatever	9Tf4
w:wheelchair	Z7Ka
w:when	nP1=
w:whenever	U88d
w:where	;]WG
w:whereof	:E@j
w:whether	F1aM
w:which	ZUZ6
w:whichever	3G3n
w:while	EI6c
w:white	7>[]
w:whitlock	@BId
w:whole	aM1H
w:whose	m:=5
w:why	8ATa
w:widerspruch	C@a?
w:wie	MX5Q
w:wieder	W7BS
w:wife	N><^
w:wij	a'TG
w:wildlife	CAl5
w:will	K[@P
w:wilt	LB[@
w:win	6:Ap
w:wind	:X?P
w:window	a@'Q
w:windscreen	Lh8:
w:winner	7DEg
w:winter	XA.U
w:wiped	2f;I
w:wir	TJ<R
w:wird	F<I_
w:wish	NYa8
w:withdraw	=Za=
w:withdrawal	]:DJ
w:withdrawn	LU:Q
w:withhold	HX:Y
w:within	F'Za
w:without	P=^M
w:witnes	1AYa
w:woche	c@=A
w:wochen	c]90
w:wohnung	2_BP
w:won	=AGh
w:won't	8c0X
w:wordt	JP.W
w:work	#T1k
w:worker	=SDY
w:workshop	W<?b
w:world	?QUQ
w:worm	@;ZS
w:worth	HX5T
w:would	gGC>
w:wrist	?XWI
w:writ	-O_M
w:write	"TcR
w:written	AM>^
w:wrong	.;jT
w:wrote	-L9k
w:wurde	70@r
w:wurden	@FAe
w:x	2@;r
w:xx	UF>R
w:y	D>SY
w:yard	@M>]
w:year	NfB?
w:yearly	aFQC
w:yellow	=Nf6
w:yes	@MEa
w:yet	e[L6
w:yo	MK<V
w:york	aG9S
w:you	BeFO
w:you'll	1k@W
w:you're	J[X@
w:your	DyE9
w:yourself	Z9a=
w:yr	aRU9
w:z	?I@d
w:zahlbar	d()I
w:zahlen	Y9/Z
w:zahlung	a07M
w:zahlungen	EGFa
w:zahlungsziel	fAB:
w:zapato	BHb@
w:zaterdag	AD=e
w:zazzl	BAHe
w:zeit	ZWI@
w:zeitraum	N7Db
w:zero	bP9?
w:ziehen	k?A7
w:zijn	WJZ<
w:zinsen	9B?h
w:zone	>a3U
w:zu	Z%.X
w:zur	60Se
w:zurück	,9l@
w:zwei	h?6H
w:{x}	A4B{
w:£	k7/P
w:ª	V@AQ
w:à	]LW>
w:è	A6<j
w:échéance	SP7O
w:établie	@?Eg
w:était	77Dl
w:été	*09~
w:être	P@AX
w:über	-M=k
w:überweisen	Y5,Z
w:überweisung	Z4.V
w:überwiesen	4BKm
w:€	p0'G
w:₹	W=CO
w:⏎	]N,L`,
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
