// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.164, 0.496, -0.008, -0.1, 0.092, 1.019, 0.005, 0.136, 0.157, 0.125, 0.016, 0.45, 0.065, 0.065, -0.346,
    0.27, -0.075, -0.297, -0.132, -0.172, 0.103, 0.149, -0.039, 0.253, 0.212, -0.174, -0.24, 0.251, -0.377,
    -0.013, 0.805, 0.764, -0.023, -0.059, -0.161, -0.19, -0.354, -0.009, -0.368,
  ],
  [
    1.196, -0.042, 0.571, -0.024, -0.013, -0.063, 0.982, 0.034, -0.047, 0.154, -0.053, -0.322, 0.421, 0.168,
    -0.297, -0.086, 0.143, 0.013, -0.261, 0.045, 0.418, -0.073, -0.608, 0.16, 0.504, -0.348, 1.153, 0.136,
    0.304, -0.092, 0.266, 0.054, 0.571, -0.329, -0.489, -1.167, 0.432, -0.194, -0.293,
  ],
  [
    0.327, -0.013, 0.02, 0.553, -0.267, 0.014, 0.078, 0.067, 0.102, 0.086, 0.245, -0.131, -0.118, 0.573,
    0.097, -0.21, 0.022, 0.121, 0.124, -0.008, 0.051, 0.566, -0.565, -0.309, 0.28, 0.472, 0.55, -0.108, 0.452,
    0.073, 0.664, 0.059, -0.065, 0.288, -0.07, 0.119, -1.454, 0.115, -0.339,
  ],
  [
    -1.976, 0.02, 0.044, -0.063, 0.117, -0.135, -0.12, 0.155, 0.129, -0.045, 0.046, 0.022, 0.111, -0.022,
    0.354, -0.212, -0.154, -0.071, 0.237, 0.259, 0.099, -0.205, 0.36, 0.175, -0.341, 0.213, -0.63, -0.481,
    -0.268, -0.231, -1.016, -0.027, 0.158, 0.026, 0.374, 0.909, 0.745, -0.662, 0.351,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05807,
  lines: `a:!	0;Ht
a:#	E;Qm
a:$	WH=X
a:%	MR<V
a::	AOLa
a:?	u9B=
a:a	FNAc
a:ab	iQ98
a:abbuchen	=JKe
a:above	K;@f
a:abzug	lDE2
a:ach	4MMn
a:action	X<VH
a:actual	KKIa
a:add	dQE:
a:added	L;A[
a:advance	[7EV
a:af	gBI;
a:affect	9DMl
a:after	RcFA
a:afterward	>a7M
a:again	>N9c
a:against	V<VJ
a:agency	faC2
a:agent	a_I=
a:al	>KDf
a:all	4I?l
a:alle	95cJ
a:allow	K4@n
a:already	8-;v
a:als	<EHg
a:also	aAT;
a:am	2OP_
a:amount	i=BE
a:an	PWQ=
a:annual	>?Bl
a:another	@pH8
a:answer	A@Dh
a:anyone	bD>C
a:anyth	2PBi
a:app	P^M<
a:appear	C@Gd
a:appli	BBBh
a:application	HRg;
a:apply	-mGC
a:approv	81>y
a:are	?W^D
a:arrear	dJH>
a:asked	;_BT
a:assessment	>aIX
a:at	@JS[
a:atm	EKKc
a:attend	]H9T
a:au	PH@W
a:auction	i>[/
a:auf	L88d
a:aus	7QJW
a:authority	FgJ<
a:auto	<JJ^
a:avoid	MdX2
a:away	BMJb
a:b	JE@_
a:baby	E:@a
a:bag	WV:K
a:balance	?MDf
a:band	X>2Y
a:bank	Y:7X
a:base	CDLf
a:batch	=:;q
a:bear	=5@p
a:become	3aAL
a:been	;BGp
a:before	M];N
a:befristet	HW>N
a:begin	aRa-
a:beginn	=FKe
a:beglichen	><Dk
a:bei	XE@P
a:being	d[?6
a:beitrag	9LLh
a:below	hC>B
a:beyond	BkG4
a:bij	82[[
a:bill	9RWT
a:birthday	@^?T
a:bis	T8Db
a:bles	g;EB
a:board	8F>n
a:bonu	::Ll
a:book	GZa=
a:borrow	C8Gf
a:both	9bd8
a:box	@W]B
a:branch	PS@T
a:break	BE>c
a:burst	FALc
a:busines	dGE?
a:but	A-=x
a:buy	;X:P
a:by	?C:u
a:c	-D2r
a:cake	eNI>
a:call	G4<i
a:came	.@C{
a:can't	V[[0
a:cancell	(L=w
a:cannot	CfF<
a:car	>XQO
a:card	^T9E
a:care	1^?T
a:carri	5TaC
a:carry	9_SC
a:cash	Q/2a
a:centre	<HCl
a:chang	Ha0N
a:change	O=B^
a:charg	YX9I
a:charge	X_6B
a:cheer	;DAk
a:chequ	Y?a<
a:chf	<GFi
a:chp	=ACk
a:christma	NB:d
a:chèque	X:=N
a:city	AGKf
a:claim	1nCE
a:clas	9@TZ
a:clause	_;CZ
a:clear	Z:AQ
a:client	YU@F
a:clinic	=6:u
a:clos	9BgR
a:close	A37o
a:clubhouse	@M]I
a:coach	E4ZR
a:code	,YUY
a:collect	ZO<K
a:collection	Q9VR
a:come	SQY@
a:coming	aRj)
a:communication	fII<
a:community	<KDh
a:company	@DPb
a:complete	?EST
a:completion	GaNB
a:compte	cB;D
a:concert	<CGf
a:condition	GBId
a:cont	DJLa
a:contact	=4Hm
a:content	e?GG
a:contract	4n9@
a:cost	PH<a
a:could	3=?v
a:count	R4YL
a:counter	dXH:
a:county	<V@W
a:course	?ad:
a:court	R8SO
a:cover	SW9I
a:cr	.JHu
a:credit	%ZHi
a:cross	@BGh
a:current	<;Lj
a:cut	d3DL
a:cylinder	V<<b
a:d	=CIf
a:daily	6B_h
a:danach	Oe;@
a:das	iJ;?
a:de	)7Yl
a:dead	:jK?
a:deadline	H@@a
a:debit	V:>[
a:december	56Fp
a:deductible	?WGR
a:del	]R6J
a:deliver	RTa@
a:delivery	Z><Z
a:dem	a>7R
a:den	]?SF
a:dep	GGGe
a:deposit	HJ>^
a:depot	HFKb
a:der	M0Ka
a:desk	Rb=A
a:detail	R<>X
a:did	>4Bs
a:die	5L9c
a:direct	a>DO
a:discharg	?LKg
a:discharge	?CaH
a:disconnection	lLJ8
a:disregard	7DIi
a:does	Kc9N
a:done	6OVW
a:door	CC;h
a:dr	a7FH
a:drink	?C>e
a:driv	Yd<9
a:drive	E]6R
a:driver	iB@A
a:drop	A@@m
a:dry	1@7p
a:du	NO:Y
a:due	Y7:X
a:dues	P<=W
a:día	_YD;
a:e	;2Mh
a:each	eHG@
a:early	4RYP
a:easter	Z::X
a:een	-HR[
a:effect	B9Kl
a:eight	<ZMW
a:ein	aG:G
a:eine	6BcN
a:eingegangen	@PG^
a:eingeht	iA>:
a:eingezogen	b;EB
a:el	Z+DW
a:electricity	AHLc
a:electronic	<=aR
a:else	aSM/
a:emergency	:8Bt
a:emi	FLKa
a:employee	IFHa
a:empty	EkBE
a:enclos	7PGZ
a:end	E[>N
a:endet	7CDq
a:ends	4P@]
a:engineer	;^EJ
a:enjoy	A;?l
a:enough	WE@Q
a:enter	iBG:
a:entry	9=An
a:envelope	Y^^4
a:er	<Q8f
a:erhalten	2W;Z
a:error	86Br
a:est	*9;|
a:estimat	L;Ij
a:et	YU"L
a:eur	T;^F
a:euro	e?C@
a:even	@>fG
a:ever	I:>c
a:every	aDAG
a:everybody	,ZIh
a:everyone	>>Ci
a:exception	s>_'
a:exist	@]KU
a:expir	>g=B
a:expiry	<GHf
a:extend	DdHA
a:extra	]77W
a:f	6@Ej
a:fail	dSH5
a:fancy	3bAO
a:fee	GGBa
a:fees	+Y<a
a:female	B?Bc
a:fifty	><Gm
a:file	nF0D
a:final	:^=K
a:find	a@;J
a:fine	jAD:
a:finish	28Cz
a:fire	@D<f
a:first	E;Eg
a:five	4UF^
a:floor	H?[N
a:fly	NYa<
a:follow	OU9T
a:for	HCJa
a:forfeit	We97
a:forget	_J@H
a:form	3?^X
a:forward	6>?p
a:found	WL<O
a:four	:7Ct
a:free	"DOw
a:fresh	@]EH
a:fri	a_8<
a:friend	9QaH
a:full	JUb;
a:further	WW>K
a:fällig	aTW0
a:g	;4>i
a:gal	EECh
a:gas	e?DG
a:gave	J@Nd
a:gb	>P>X
a:general	E?Ha
a:geschlossen	H@Gf
a:get	>E@i
a:gets	=]>a
a:gift	4A>n
a:giro	fLK<
a:give	9]5]
a:given	%_US
a:glas	G7;c
a:go	E?Sa
a:goes	TMa4
a:going	cRBA
a:gold	;[BP
a:gone	8PaE
a:got	B:Wa
a:grade	<?ZZ
a:grant	I>Jb
a:group	G>Ff
a:gültigkeit	HbI@
a:h	3C]R
a:ha	::<q
a:haben	;3Cw
a:haggi	DGJc
a:half	S6PU
a:hall	E;aO
a:hand	ZV;C
a:has	P:Jf
a:hasta	=8>i
a:hate	]]J5
a:have	aHR@
a:having	W<AZ
a:he	:HW]
a:hear	E_:L
a:her	]JW<
a:here	<U6a
a:het	@TVB
a:him	;@Jk
a:hire	7OCa
a:his	a8@W
a:hold	;.^Z
a:hope	K4Bf
a:hospital	4@gF
a:hotel	]F>K
a:hour	9[bF
a:house	/NAf
a:how	^9QD
a:hrs	[/7f
a:höhe	<MLf
a:i	aGOC
a:i'll	a35W
a:i'm	bN7E
a:i've	P6Ib
a:ich	N>RS
a:id	?X=a
a:ignore	^=FK
a:ihr	@QGa
a:im	Q;^H
a:includ	5[=Z
a:include	FLBc
a:income	=JBb
a:instead	Q8KX
a:instruction	JbN@
a:insur	DpH2
a:insurance	SL>R
a:interest	Sb<G
a:into	Sq77
a:invoice	R<=^
a:is	?ICg
a:isn't	)a:c
a:issue	f?O<
a:ist	5AOk
a:it	?aSI
a:its	ZP6J
a:itself	R=Dc
a:j	?HGe
a:jan	ADGj
a:je	WV3F
a:job	FY>X
a:join	:7Cr
a:just	-U9Y
a:k	N9<a
a:keys	]aG=
a:kg	@FEe
a:kitchen	FBDg
a:km	9ERW
a:knee	EFHd
a:kwh	7PGc
a:können	a?:I
a:l	?T@a
a:la	b0T<
a:land	6BEn
a:landlord	cXF6
a:las	SQ6Q
a:last	Z1E[
a:lastschrift	gEI;
a:late	U9MS
a:later	a];A
a:law	JM@[
a:le	Z:BT
a:lease	7^AK
a:leav	PD7a
a:leave	VK;O
a:left	&ZQZ
a:less	/[B^
a:lesson	19;t
a:letter	OL:[
a:level	HIGa
a:library	^B=S
a:licence	[^D5
a:licens	<8;g
a:life	98?t
a:lift	C>Ki
a:light	C?Ab
a:like	0ZK[
a:lindqvist	?jD9
a:line	R]4M
a:list	aR-L
a:live	S8?^
a:loan	EGJe
a:local	aPHC
a:lock	Tb;A
a:lodge	7P<b
a:long	W5Aa
a:longer	<k>D
a:look	AW9U
a:lose	Jg>7
a:lost	:x1,
a:love	U>AX
a:ltd	?LJe
a:lunch	?F;m
a:m	4MP^
a:made	[;=X
a:maine	VF?P
a:maintenance	<XHN
a:make	iUX*
a:male	B8Ad
a:man	a?>T
a:mar	@FHi
a:marri	D>D_
a:material	R>EU
a:matter	o;?>
a:may	Q?G_
a:mean	]??O
a:member	SQ<M
a:met	?S<b
a:minut	BL8g
a:mit	&RJl
a:mon	OX'X
a:monday	J=8g
a:month	aMIC
a:more	Ta:K
a:morn	H;6e
a:mortgage	Qa@?
a:move	-a7W
a:moved	WL:Y
a:mr	5Q:e
a:mrs	EU>T
a:ms	7;?l
a:must	OeC?
a:my	b:>S
a:n	eE<E
a:name	6g3T
a:named	NN9Y
a:nd	;AeD
a:new	KZ:R
a:next	@[cC
a:nicht	+QWa
a:niet	2c5P
a:night	2R?d
a:nil	"@@~
a:no	@MG^
a:non	>@?f
a:none	7[<P
a:noon	'EWa
a:not	JU:U
a:noth	+QLf
a:notice	]]<@
a:now	K?6g
a:number	aN7O
a:o	^7>V
a:o'clock	O>8]
a:oder	a@6L
a:office	RI@W
a:ohne	bP@=
a:old	.[;T
a:om	Q^3G
a:once	TC?S
a:one	>OMY
a:ones	8A[[
a:online	[F2T
a:onward	WDd=
a:op	=Z#a
a:open	f52S
a:operation	FGFd
a:option	:PEc
a:or	aV]%
a:order	[>UI
a:original	>OOU
a:ort	BGIg
a:other	aJR<
a:otherwise	[SY,
a:ou	dIEG
a:our	HV:W
a:out	Q8fG
a:outside	]>W;
a:outstand	8=Hj
a:overdraft	GBLf
a:overleaf	O>?_
a:owed	FFJb
a:own	QV=M
a:owner	0b>W
a:p	G6bL
a:pack	<>Em
a:page	K;Ad
a:paid	F,El
a:pancak	JJ>f
a:paper	j>9F
a:par	AS;]
a:parent	7>bI
a:park	@7^P
a:part	&OdT
a:party	S9?V
a:pas	a@DL
a:passport	NA7b
a:pay	p.FE
a:payer	i:4O
a:paying	8FSf
a:penalty	_9AN
a:pension	79]_
a:per	Y%8e
a:permission	9x>+
a:permitt	EJ>a
a:phone	PaG=
a:photo	>hGD
a:pick	@eBA
a:pipe	FBLc
a:plac	RW?N
a:place	X9IT
a:plan	P_K?
a:plann	4EaM
a:play	LbCA
a:plaza	S8>]
a:please	^D_9
a:pls	kEY*
a:plus	cN<<
a:pm	;<Ue
a:point	:ZDT
a:policy	<gQ=
a:pool	G[a;
a:pop	^VG>
a:por	YA:P
a:present	MC>[
a:price	/e>R
a:principal	ECKc
a:print	6Z7X
a:property	OdC=
a:provid	<BDg
a:public	g>DC
a:pump	8=Fk
a:pupil	U;@a
a:purchase	@5Cl
a:quote	IBJd
a:r	bL>D
a:rain	HA?e
a:rather	Na=K
a:rd	?HGg
a:reach	3^:a
a:read	HBPa
a:ready	cD@K
a:reapply	DuA-
a:receipt	D0cM
a:receiv	DCDc
a:receive	?bHC
a:record	F=Bm
a:red	3;7s
a:refund	=PBa
a:register	;_WB
a:reken	X@FO
a:releas	_@EJ
a:release	Z:CN
a:remain	aUB>
a:remov	?^@Q
a:renew	/q9?
a:renewal	FqH1
a:rent	^TM:
a:reopen	6LEn
a:repair	<RCV
a:report	;Q]G
a:request	8?Gn
a:requir	9;bJ
a:requirement	BGLc
a:rest	Y:d4
a:result	VL6P
a:return	@OA_
a:review	Z@>R
a:revis	DBLe
a:ring	T0-p
a:road	DL9e
a:room	;?^X
a:rs	Z2DX
a:run	?>l:
a:s	?RCa
a:said	/76~
a:salary	>FHh
a:sale	@:;o
a:same	MA@]
a:saturday	=7]X
a:save	4;:r
a:say	<S_K
a:says	V<<a
a:school	GNn7
a:season	>8Hm
a:second	RF?S
a:security	Jf^5
a:sein	__@5
a:seine	HbI@
a:sell	aZJ9
a:sender	SEX:
a:sent	?;U_
a:sera	g^7.
a:seront	a@Z6
a:serv	8b[=
a:service	9eFH
a:session	DU=U
a:set	aBJR
a:settl	2A4t
a:settle	YF@O
a:sgd	a5>P
a:shall	[HW<
a:shar	]Fa<
a:she	c]9:
a:sho	IIIa
a:shop	W[^+
a:short	46Za
a:should	BPBa
a:show	?>:p
a:shown	V:<Z
a:shut	9a<H
a:sich	FcDA
a:side	Y9FV
a:sie	Km/<
a:signature	A5aW
a:silver	4ZAS
a:sister	:3Ao
a:sit	cGHB
a:site	=aEJ
a:six	>QZM
a:size	IDHd
a:slot	^@EW
a:smt	L=Me
a:so	F?V]
a:sofa	<?[T
a:sold	];a;
a:someone	L;aH
a:someth	;>Kb
a:somme	[H?L
a:soon	2;@m
a:sooner	9F;j
a:sorry	T?EY
a:sort	WT7J
a:space	>K[U
a:speed	M=Kc
a:spring	=3Do
a:st	9BBp
a:staff	>9@o
a:stamp	E9Q]
a:stand	fZ67
a:standard	BaCK
a:start	fP5C
a:state	BKMb
a:statement	@>Fn
a:station	VR@Q
a:statt	:DCi
a:statu	<X:V
a:still	=aFQ
a:stock	@?>k
a:stopp	.C^_
a:storage	XW?E
a:store	Z=JM
a:storniert	AGIa
a:straight	GJAg
a:street	>9?t
a:student	==Dj
a:su	76^W
a:subject	@5En
a:subscription	@jI9
a:suit	r:=2
a:sum	q4?6
a:summer	>=[Y
a:sun	@ABm
a:sunday	ABAh
a:supply	V<H_
a:sur	eGC>
a:surgery	@?@g
a:surveyor	G?De
a:system	eABD
a:t	>1<t
a:ta	Z?KP
a:taken	6EVe
a:talk	IfJ<
a:tap	aDFO
a:tax	BINa
a:taxpayer	FCFd
a:te	Z-KG
a:tea	S9<W
a:team	<KG]
a:tell	AEKb
a:ten	ME;a
a:tenant	JBIc
a:than	J[9M
a:thank	S?@^
a:that	LgJ:
a:that's	Z4LM
a:their	]S6C
a:them	@@Qb
a:then	WkE0
a:there's	D<[T
a:thereafter	^aH8
a:therm	DEIc
a:they	V=aI
a:they're	3QEd
a:third	::Kq
a:this	NP1a
a:three	@J=a
a:through	E+C|
a:throw	CHCb
a:thru	CGFf
a:thursday	NB<b
a:ticket	TG6a
a:till	'@jM
a:today	9@Hj
a:top	WU<J
a:tot	B=Fo
a:total	VF;T
a:tout	87S_
a:train	8C?i
a:transfer	?LKi
a:travel	B2dK
a:turn	1HFq
a:twelve	9GBi
a:two	,E^V
a:u	FK,a
a:uhr	H:Gc
a:um	>SBa
a:un	U^;>
a:una	@K>e
a:und	aH0P
a:under	QT<S
a:une	H@Gb
a:unit	KU>O
a:unles	Vt8+
a:uns	GG?a
a:until	W&Kk
a:up	U<JY
a:update	7]Ee
a:upon	abH3
a:upstair	BJ=i
a:us	PM0a
a:use	E;YW
a:used	:a8T
a:using	O;g=
a:usted	1VCa
a:usual	GU;Y
a:utc	9JCa
a:uur	2<_Q
a:uw	a2@J
a:vaccine	C=Dh
a:valid	?IHa
a:van	aO3F
a:variable	?gL=
a:vat	ADKa
a:vehicle	US=K
a:vereinsheim	aLHA
a:verlängert	GP@W
a:very	Z;:V
a:via	M?F_
a:visa	C<Bj
a:visit	?SaB
a:void	1=Er
a:vollständig	FEDd
a:von	V5US
a:voor	T1<Y
a:vor	?IHg
a:vos	X;7V
a:votre	Y4NN
a:vous	WMT>
a:w	9_AL
a:wait	aK<D
a:waiv	8NIj
a:walk	@ad5
a:want	T@RP
a:war	@KMd
a:warden	=iH9
a:warm	GDf:
a:was	@B=o
a:wasn't	;HFk
a:water	=>Ao
a:way	_<KT
a:we'd	[I<L
a:we're	X4<W
a:we've	LF=^
a:weather	:H=g
a:wednesday	B@8l
a:week	CI6f
a:weekly	7UEZ
a:welcome	F/Bp
a:well	F=Bj
a:went	BEKg
a:werden	7>^X
a:were	@2Cz
a:what	*eET
a:when	V^7D
a:whether	M6cS
a:whichever	4J1m
a:while	E?Gj
a:white	7H[W
a:who	k:L@
a:whole	jAF<
a:why	<7Sh
a:will	U^H>
a:window	p:@>
a:wir	7O8b
a:wird	C,Za
a:wish	<^BP
a:with	@JYV
a:withdrawal	7HGl
a:within	F=Dk
a:without	=[NN
a:won't	@hBF
a:work	'SQe
a:worth	=9Cs
a:would	lP7;
a:wrist	@FaI
a:write	'I4u
a:wurde	B8Hk
a:x	9CGj
a:y	O.RV
a:year	9YDW
a:yet	kYF2
a:you	@ZKR
a:you'll	3qU6
a:you're	GM@a
a:you've	QJ<V
a:zero	N7Da
a:zijn	XP]2
a:zu	R.7^
a:zum	>H7a
a:zurück	5=hK
a:{x}	F,H~
a:£	QG<a
a:à	H4Ee
a:été	4@Bm
a:€	cF:E
a:⏎	]M8K
aa:! !	48Rd
aa:# #	/;Lw
aa:# $	>=?l
aa:# %	ZQ=L
aa:# .	T>aF
aa:# :	4OZ[
aa:# am	6UXQ
aa:# at	9B^O
aa:# b	77Fw
aa:# by	dIFA
aa:# c	;ME[
aa:# cr	.JHu
aa:# days	FBDd
aa:# dr	WC=S
aa:# eur	a:AN
aa:# euro	fCE>
aa:# f	:LQU
aa:# for	d6h.
aa:# from	a;AR
aa:# gal	EECh
aa:# gb	>P>X
aa:# h	).cS
aa:# has	a?LI
aa:# hrs	K/:u
aa:# in	g:W:
aa:# km	<IVP
aa:# kwh	B7Hr
aa:# l	DFHh
aa:# m	EG>i
aa:# n	a?CL
aa:# no	JKm6
aa:# o'clock	WB;Q
aa:# off	?CDi
aa:# open	lFC8
aa:# or	:FXb
aa:# p	><aJ
aa:# paid	7IIl
aa:# per	HG=]
aa:# pm	;=Vc
aa:# receiv	=KJf
aa:# sho	IIIa
aa:# therm	DEIc
aa:# till	56iF
aa:# to	C/Gj
aa:# tot	DJNa
aa:# uhr	J:Ha
aa:# utc	9JCa
aa:# uur	5=8t
aa:# will	^2b=
aa:# with	=B]K
aa:# x	EGEd
aa:# year	Aa;I
aa:# you	8QK[
aa:# {x}	J?Ea
aa:# £	7HJp
aa:# €	m=/>
aa:# ⏎	b.=V
aa:$ #	V>>a
aa:% #	8DKm
aa:% p	aIMF
aa:. $	OF;W
aa:. after	akG-
aa:. ask	7R?a
aa:. bles	[>FQ
aa:. if	CN=d
aa:. no	LH9_
aa:. pay	a<FD
aa:. please	>f=R
aa:. renew	GfI=
aa:. this	j@H;
aa:. you	Q>0d
aa:. your	IM?Y
aa:. £	0DKl
aa:: $	aL<E
aa:: a	;U?Y
aa:: no	Z=<Q
aa:: pass	DBBb
aa:: {x}	l7V<
aa:: £	=G9j
aa:; after	OLZ9
aa:; bring	ZY?D
aa:; from	BN>Y
aa:; if	Ma<M
aa:; otherwise	bZ92
aa:; we	<8a_
aa:; we'll	/R8k
aa:; you	B[9S
aa:a #	W14a
aa:a $	@ILa
aa:a .	QN;U
aa:a collection	h?G:
aa:a day	bLa.
aa:a free	8EKi
aa:a las	UR;N
aa:a m	?YDR
aa:a month	pX=.
aa:a new	Br;:
aa:a week	*:B~
aa:ab #	:FAp
aa:ab .	j[D/
aa:account .	?]YD
aa:account goes	eIBC
aa:ach deposit	;MNh
aa:after #	M6>_
aa:after .	aEBI
aa:after that	P^Q9
aa:after which	La:M
aa:again .	06=v
aa:agre .	K=H[
aa:ahead .	,VGb
aa:ahead of	:MNg
aa:al {x}	>KDf
aa:allow .	I@Gc
aa:am #	Y:=X
aa:am .	56n?
aa:am at	IDLc
aa:am policy	HaGB
aa:am to	JE6r
aa:am {x}	6@En
aa:amount #	aGFC
aa:amount :	O>La
aa:an end	AdL>
aa:and a	4U]G
aa:and come	:CKd
aa:and from	@sM.
aa:and get	2@Bu
aa:and i'll	[28S
aa:and is	A3Dw
aa:and it	a?EN
aa:and must	@TDY
aa:and no	QrH-
aa:and not	__C)
aa:and noth	[[@;
aa:and open	BJNb
aa:and our	38Jt
aa:and pay	ID7b
aa:and so	iaE0
aa:and that	9FKf
aa:and the	bK8L
aa:and then	8k^5
aa:and there's	L9aH
aa:and we'll	M.Oa
aa:and we've	:@@l
aa:and will	:a>U
aa:and you	Df0L
aa:and you'll	:WaD
aa:and your	OQ>Q
aa:and {x}	LGEf
aa:and £	sMN.
aa:apply for	HkM6
aa:approv .	N?Kd
aa:are not	64Fr
aa:as a	G8Mn
aa:as its	WlE2
aa:as usual	Z>>P
aa:as you	::Qj
aa:as your	B=Hg
aa:at #	/N^W
aa:at all	3ADr
aa:at any	d[>=
aa:at noon	99^X
aa:au {x}	E5Eq
aa:auf das	cG;F
aa:auf dem	_B@G
aa:auf ihr	;HMh
aa:aus .	8SLT
aa:back .	13]i
aa:back on	[=5T
aa:back to	XN_9
aa:balance #	0EKu
aa:balance $	3ELn
aa:bank transfer	EKKa
aa:be asked	JfDB
aa:be charg	Z]<C
aa:be paid	C>YY
aa:be sold	]<b6
aa:be taken	@TL[
aa:be £	7EIl
aa:because of	5:Et
aa:because the	QhE4
aa:because you	9PFe
aa:before .	X8J[
aa:before the	bBY;
aa:before then	Xa=;
aa:before you	Nb[-
aa:before {x}	I>Dh
aa:beglichen .	><Dk
aa:bei uns	RK5T
aa:bis {x}	?7Dz
aa:bles you	[>FQ
aa:book .	QA@W
aa:both days	Bca4
aa:bring your	IF=a
aa:but your	9>Fo
aa:by a	?D]N
aa:by direct	aALL
aa:by phone	P?K_
aa:by the	(N>s
aa:by then	oUF'
aa:by your	@EJd
aa:by {x}	IP0f
aa:c #	>CHk
aa:c .	?>Cn
aa:can be	7YZM
aa:can have	E>^U
aa:cancell .	>LKe
aa:carry on	>QbB
aa:charge $	aJMB
aa:charge .	cOE=
aa:check #	7KJf
aa:chf #	<GFi
aa:clos .	QYe1
aa:clos balance	ALNb
aa:come and	=SDY
aa:come first	9>ZZ
aa:come off	cRH7
aa:come to	3fGD
aa:community centre	>MIe
aa:credit #	;GIg
aa:date .	O:A[
aa:date :	C>Il
aa:date by	aGHD
aa:date due	:ONh
aa:date {x}	Y[B@
aa:day .	SF;Z
aa:de #	F<QZ
aa:de la	PCCa
aa:de visa	GEJe
aa:dem konto	aEGD
aa:deposit $	;MNh
aa:did not	I?He
aa:direct debit	eDF?
aa:do not	98[a
aa:do noth	>??l
aa:do the	=DaS
aa:does not	7hLP
aa:done .	aW=@
aa:door #	FL@e
aa:due :	:ONh
aa:due date	[A?L
aa:e #	GBEi
aa:each month	iLO7
aa:easter .	[==S
aa:effective date	G;Mj
aa:ein .	a9;L
aa:eingeht .	iA>:
aa:eingezogen .	b;EB
aa:el {x}	d1BH
aa:en #	a<a:
aa:end of	Pj:5
aa:ends .	5OBX
aa:erhalten sie	8[DM
aa:et le	WJ@S
aa:eur #	8IeE
aa:even if	W?a:
aa:expiration date	F5Ln
aa:expiry date	B=Kh
aa:f #	D?>l
aa:fail which	Y]J)
aa:fall away	.WIc
aa:fee #	5INm
aa:first month	;DIj
aa:first three	=CAg
aa:follow .	Y@DV
aa:for #	@Ek;
aa:for $	p:G0
aa:for a	<a<Z
aa:for another	:R:[
aa:for christma	S;B_
aa:for delivery	;DDj
aa:for one	_3HQ
aa:for the	RK3Z
aa:for two	;:Dm
aa:for you	E]X4
aa:for your	R57b
aa:for {x}	BIbF
aa:forward #	9GDk
aa:free .	/6aZ
aa:from #	*7dX
aa:from the	Qf>=
aa:from then	<Y?O
aa:from your	2EIj
aa:full .	4<Kq
aa:fällig .	wb9"
aa:geschlossen .	H@Gf
aa:get a	:CBl
aa:get the	9:Gn
aa:get your	B<]N
aa:get £	<IIg
aa:give you	6P=b
aa:go ahead	T<AT
aa:go on	:KSU
aa:go up	B;Ki
aa:goes back	VUY.
aa:goes to	a3b'
aa:gone .	7;iR
aa:gültigkeit .	HbI@
aa:h #	1<"~
aa:h .	88aL
aa:haben wir	DFJb
aa:hall .	=F>p
aa:has been	0IEy
aa:has gone	=GWa
aa:has to	faD1
aa:have a	VJ>S
aa:have been	R2O[
aa:have paid	^:FI
aa:have the	7>aP
aa:have to	Q;j@
aa:have your	b7MD
aa:holiday .	Q>HX
aa:home .	a;W8
aa:home loan	FLKa
aa:höhe von	<MLf
aa:if it	=X:V
aa:if paid	cGF?
aa:if you	PPf2
aa:if you'd	=>bO
aa:if you're	Y7?S
aa:ihr konto	;HMh
aa:im vereinsheim	aLHA
aa:in .	G]W@
aa:in a	Q?QQ
aa:in by	L>YM
aa:in der	0;Om
aa:in full	@OCZ
aa:in höhe	<MLf
aa:in maine	VF?P
aa:in the	.KRb
aa:in your	b*<U
aa:inc .	GIMa
aa:instead .	>D7l
aa:instead of	iMK7
aa:insurance #	^WC>
aa:is cancell	>LKe
aa:is enclos	=?Gm
aa:is for	W<BX
aa:is gone	4aW>
aa:is in	1X?c
aa:is no	6<Bk
aa:is not	U>@U
aa:is now	CAGe
aa:is on	3:Bv
aa:is paid	5EFp
aa:is the	bVG2
aa:is your	i;>H
aa:it !	kGG3
aa:it .	T6:c
aa:it back	+NUb
aa:it for	7RHe
aa:it goes	:7oD
aa:it in	:=Xa
aa:it is	9f;N
aa:it up	8ZEP
aa:it was	?SFW
aa:it will	Oe8B
aa:it would	aHJF
aa:its last	YaH:
aa:join fee	@LIa
aa:keep your	AP@V
aa:konto .	:HIh
aa:konto ab	fKN9
aa:kwh #	AIMd
aa:l #	LIFa
aa:las #	6V8V
aa:late fee	=EIh
aa:latest .	_7:S
aa:le {x}	C3<p
aa:live in	VF?P
aa:loan emi	FLKa
aa:look at	VE@Y
aa:m #	FF@h
aa:m .	3YNR
aa:maine you'll	VF?P
aa:may be	f[=&
aa:money in	0?Z^
aa:month .	S?N_
aa:month to	9k8:
aa:morn .	=I>k
aa:must be	8d:N
aa:must have	Y_X0
aa:n #	dMD@
aa:n page	0DFo
aa:need .	M2U]
aa:need do	>??l
aa:need not	OG<]
aa:need to	NdV6
aa:net pay	7JMj
aa:new one	=_GG
aa:no further	=eAM
aa:no longer	"q<N
aa:no need	X<[D
aa:noon .	:ZTE
aa:not .	7NAc
aa:not a	mSA.
aa:not be	#7bp
aa:not need	9=Bl
aa:not take	PC:_
aa:not the	qXF*
aa:noth .	0;Cv
aa:noth to	ADk7
aa:now .	C?Mf
aa:now clos	<LNg
aa:number of	@=Kl
aa:of #	bE>G
aa:of $	a=5J
aa:of expiry	EGNc
aa:of it	O7Ib
aa:of the	X;TK
aa:of this	;CIg
aa:of unit	D?Li
aa:of your	;a;W
aa:of {x}	j3JE
aa:of £	;LFm
aa:off .	(bCl
aa:off your	:V_?
aa:on .	3<^[
aa:on file	;cHD
aa:on our	;BJf
aa:on the	Y=2X
aa:on us	7@@q
aa:on your	+>Tq
aa:on {x}	U7OY
aa:one .	H9Ya
aa:one year	a0GW
aa:only .	@GEa
aa:op uw	6HJi
aa:open .	B=@f
aa:open again	:;Im
aa:or by	9GXY
aa:or it	JRa-
aa:or the	^Mb"
aa:or we	N;k.
aa:or your	TM].
aa:or {x}	8D;y
aa:otherwise the	SD_7
aa:our standard	L/Or
aa:out of	GKIa
aa:over .	?^_8
aa:p a	aIMF
aa:p m	=?gC
aa:page #	P<@^
aa:paid .	S?AT
aa:paid for	O7>^
aa:paid in	<KLh
aa:paid £	AKLb
aa:part of	8>_^
aa:pay #	>AFi
aa:pay for	:;aN
aa:pay in	a@BH
aa:pay the	r87:
aa:payable by	fMN:
aa:payable {x}	@NMa
aa:payment #	3FHr
aa:per lastschrift	jIJ5
aa:permitt .	;@?l
aa:plac go	VN@S
aa:plan is	;EJi
aa:please .	W2XD
aa:pm #	<KXQ
aa:pm .	K?bD
aa:r #	_><J
aa:rate .	V_K;
aa:reach you	9DHj
aa:reken .	9HIf
aa:renew .	CoH3
aa:renew it	=JC^
aa:replac by	IELa
aa:return to	P?;^
aa:room #	3CaU
aa:rs #	B7Il
aa:rs .	fIF?
aa:see the	T1XV
aa:sein .	__@5
aa:seine gültigkeit	HbI@
aa:sgd #	5ABr
aa:shall be	L=_B
aa:should be	:D=l
aa:so please	ac72
aa:so that	X;b(
aa:so the	-7[p
aa:so you	V?@Z
aa:so you're	:GIh
aa:someone else	S?YI
aa:statement .	;IMg
aa:statt .	AGCc
aa:subject to	@5En
aa:sun #	AAEk
aa:t #	GBEa
aa:take it	G6aV
aa:take place	PC:_
aa:taken .	6HKm
aa:tax #	1DGt
aa:tell us	?OWS
aa:thank .	4JMl
aa:thank you	L@C_
aa:that .	PX@I
aa:that day	G;Fa
aa:that is	,UAl
aa:that we	N7f:
aa:that you	;YOP
aa:the #	p:B6
aa:the $	q9J5
aa:the account	ZVR;
aa:the addres	KDMa
aa:the app	EeA>
aa:the balance	^W@6
aa:the card	TlM/
aa:the club	77^a
aa:the clubhouse	BNaE
aa:the content	lKL7
aa:the cost	[D?O
aa:the court	XD?P
aa:the day	f>;K
aa:the desk	0gEK
aa:the door	Y8GR
aa:the end	Pi;6
aa:the fee	Z=IN
aa:the first	l7a.
aa:the follow	GcBE
aa:the full	GaH?
aa:the gate	4_@R
aa:the hall	EH<k
aa:the house	9GBf
aa:the last	aF:N
aa:the law	::Eo
aa:the library	WC?]
aa:the list	Y>;T
aa:the matter	uC@/
aa:the money	NTe8
aa:the new	A@If
aa:the next	>WUO
aa:the old	=SFR
aa:the paper	b:>S
aa:the phone	9eU4
aa:the rest	a<[:
aa:the sum	dCL>
aa:the third	:?Mm
aa:the weekly	8UEY
aa:the whole	jAF<
aa:then .	sG;/
aa:then it	KWa<
aa:then on	LS?P
aa:then the	-e@K
aa:then you	a_H6
aa:therm #	DEIc
aa:this time	L9B]
aa:three month	=ABi
aa:through {x}	A4Hr
aa:throw in	CHCb
aa:thru {x}	CGFf
aa:till #	54hI
aa:till {x}	5YI_
aa:time .	Y5PR
aa:time :	@;:w
aa:to #	>;<x
aa:to a	cFCK
aa:to an	RaE?
aa:to answer	EBEg
aa:to avoid	Ie[3
aa:to do	Q5TQ
aa:to go	GiE;
aa:to have	S^>L
aa:to keep	Um9.
aa:to other	aBY5
aa:to our	GECb
aa:to pay	m4V4
aa:to school	=Bo4
aa:to stay	SWV>
aa:to stop	[O?K
aa:to the	YRT9
aa:to you	O*/k
aa:to your	G9>g
aa:to {x}	75F~
aa:to £	>MMe
aa:tot kwh	DJNa
aa:total #	a5?Y
aa:transfer to	:ONg
aa:twelve month	F<Kg
aa:two year	<a?M
aa:u #	;>>o
aa:uhr .	AJFg
aa:uhr im	>LaD
aa:um #	@HDg
aa:und {x}	M8H^
aa:under the	?RB]
aa:unles you	+~D-
aa:unpaid .	>FKh
aa:until then	=CKb
aa:until {x}	A0Xh
aa:up .	8R?Y
aa:up by	?:Kk
aa:up on	FEIa
aa:up to	?KHa
aa:upi #	9KIn
aa:us .	O<6h
aa:using the	aEb6
aa:vaccine #	C=Dh
aa:valid until	L;Nf
aa:van uw	gHL:
aa:visa b	HDJd
aa:visa card	>DMe
aa:von ihrem	eIK:
aa:want a	>GaW
aa:was £	>KNg
aa:we are	U]W7
aa:we can't	B^d%
aa:we have	*5aj
aa:we hope	5=Dn
aa:we need	iQD6
aa:we shall	aT6H
aa:we will	P>JY
aa:we won't	;TOU
aa:we'll add	AHDg
aa:we'll give	67;s
aa:we'll have	bCO:
aa:we'll send	SA;X
aa:weather allow	IAHb
aa:weather permitt	;=?l
aa:week .	3MFl
aa:werden .	?>_N
aa:when the	fK8@
aa:when we	M8]M
aa:when your	HmN6
aa:which is	_^F7
aa:which mean	/@Al
aa:which the	ab<0
aa:will go	dIL?
aa:will need	?tB-
aa:will no	DmK4
aa:will not	<OLa
aa:will then	DiH8
aa:with dr	?@RX
aa:with it	Xa@;
aa:with no	G6Jo
aa:with thank	@LLa
aa:with the	7K]O
aa:with us	M:5r
aa:with your	KhEK
aa:withdrawal #	;IIi
aa:without a	:E:f
aa:won't be	6d<Y
aa:work .	<HDf
aa:would be	j<>?
aa:year #	;>bF
aa:year .	3G=i
aa:you !	GGLa
aa:you #	AIDe
aa:you $	;KMh
aa:you .	l@A>
aa:you a	G:>g
aa:you are	Haa?
aa:you asked	6=Mo
aa:you don't	BeAK
aa:you for	]C9M
aa:you had	aGIE
aa:you have	?NQW
aa:you live	VF?P
aa:you may	7aCK
aa:you must	HqD/
aa:you need	NO>a
aa:you on	8cDH
aa:you paid	N7A^
aa:you pay	Y-Ba
aa:you the	979p
aa:you to	Zh=1
aa:you want	>Nb?
aa:you were	A1Fv
aa:you will	8rD6
aa:you would	+XAX
aa:you'd like	;Xa@
aa:you'll be	7aa8
aa:your #	7Y?W
aa:your .	U4=R
aa:your account	?C<i
aa:your bank	"9C~
aa:your bill	=[LP
aa:your card	f,;Q
aa:your first	F6=m
aa:your licence	X^G6
aa:your money	@]WA
aa:your monthly	8BIl
aa:your next	;8Wa
aa:your old	1]?N
aa:your own	<OAa
aa:your plan	V<FS
aa:your £	XR[<
aa:zurück .	5=hK
aa:{x} $	2HFs
aa:{x} .	X>K[
aa:{x} as	GfG=
aa:{x} for	5J_O
aa:{x} is	AMNa
aa:{x} page	:ONh
aa:{x} total	E"K~
aa:{x} you	LcL>
aa:{x} {x}	aD@G
aa:{x} ⏎	3AFp
aa:£ #	UA=_
aa:à #	C=5m
aa:€ #	W9=Y
aa:€ .	aZ==
aa:⏎ #	eV3<
aa:⏎ $	t;?/
aa:⏎ amount	fGG<
aa:⏎ net	4MNl
aa:⏎ paid	FG@^
aa:⏎ total	C5Hk
aa:⏎ £	lLH5
b0:!	.T9k
b0:#	L<?l
b0:.	Z>8Z
b0:a	:=>p
b0:ab	55Ar
b0:about	:V)f
b0:accident	B;Df
b0:account	G3Bg
b0:added	6FDm
b0:admitt	C>Gj
b0:after	Ha;L
b0:again	KC;h
b0:agm	=BAd
b0:al	K6TU
b0:am	PM>W
b0:and	D-Dy
b0:appointment	<A2o
b0:approv	57Fp
b0:around	2J9m
b0:arriv	8@Dp
b0:arrive	B7Bo
b0:as	?oB0
b0:at	;;?s
b0:au	EH1f
b0:award	;1;o
b0:b	5F5b
b0:back	*1=s
b0:balance	)?A{
b0:bank	/>>r
b0:be	OY?I
b0:before	:[aJ
b0:began	7BFl
b0:begin	606~
b0:beginn	I7@g
b0:being	I_D@
b0:between	?HFp
b0:beyond	7kC<
b0:bill	Z@GL
b0:birth	HGKc
b0:bis	?TXI
b0:born	?<=p
b0:bought	:/>w
b0:busines	lHG;
b0:by	WFa>
b0:card	:BIe
b0:ceas	FaC@
b0:charge	F>Ea
b0:check	27=q
b0:clear	0?@p
b0:close	YB^>
b0:collection	kDD7
b0:come	4R>a
b0:commenc	A0Et
b0:commencement	H?Ga
b0:cover	O<B^
b0:credit	<AEn
b0:crouch	H@Ec
b0:date	PB<a
b0:dated	G>@j
b0:day	KD6a
b0:days	pKK1
b0:deadline	O:OP
b0:debit	tA;.
b0:deliver	BC7g
b0:delivery	5=<l
b0:dem	IU>P
b0:den	);7}
b0:deposit	2ELq
b0:died	GJIa
b0:dienstag	_CR@
b0:discharg	=BEi
b0:dob	C>Bp
b0:done	V39W
b0:du	&78~
b0:due	S*cD
b0:día	>TFZ
b0:effective	,">~
b0:el	CQ8Y
b0:end	+R=a
b0:ended	;;Iq
b0:ending	MZ:K
b0:ends	9aDJ
b0:even	@FAh
b0:exp	7]8J
b0:expect	^:DG
b0:expir	8X4V
b0:expire	Fm24
b0:expiry	3i?@
b0:fine	kAH4
b0:finish	2b3J
b0:fitt	>BBc
b0:for	P*Fd
b0:fri	X1b9
b0:from	54<~
b0:given	20/{
b0:grant	<%?w
b0:hall	;L>m
b0:has	3xC)
b0:here	2I=p
b0:home	F?;b
b0:il	>JH[
b0:in	Y05a
b0:inspect	B>Bc
b0:inspection	C4aE
b0:instalment	M?>W
b0:invoice	@F@h
b0:is	L93h
b0:issu	71E~
b0:it	i8=@
b0:l	DHFg
b0:laps	Cs?+
b0:latest	qFA3
b0:leav	8IEl
b0:lesson	EA:d
b0:m	Ba@I
b0:made	6D8u
b0:mail	659~
b0:meet	E>(n
b0:midnight	Y::X
b0:mon	I@q5
b0:month	@NDX
b0:notice	?%H~
b0:of	>H>q
b0:off	G.2i
b0:on	NMAb
b0:one	BCDd
b0:op	GR*[
b0:open	:76y
b0:or	(/Xo
b0:order	;DGh
b0:out	G[3R
b0:over	5B<g
b0:owe	7IMk
b0:paid	(:H}
b0:pass	8%7~
b0:past	KaD>
b0:pay	a<DH
b0:payable	W7;P
b0:payment	S5=U
b0:per	1@Et
b0:period	K(Hy
b0:plac	@HBc
b0:place	CADd
b0:pm	:]?V
b0:prepar	>AEk
b0:print	49@r
b0:purchas	<5Ao
b0:read	8X0]
b0:receiv	&GC~
b0:record	=;;o
b0:reg	EHEf
b0:register	64(x
b0:registration	4AKo
b0:repayment	oE?3
b0:report	DA@m
b0:request	FJ9g
b0:return	91P_
b0:review	?D3q
b0:rond	QC@X
b0:runs	];GM
b0:sat	L(aM
b0:saturday	U=QM
b0:say	nD77
b0:says	,k9>
b0:school	JI;h
b0:seit	<>Cm
b0:servic	F:Cc
b0:service	6JUM
b0:sign	:6=w
b0:since	7'>~
b0:so	nACB
b0:sonntag	BDGd
b0:spätesten	KW;W
b0:start	@"Dx
b0:statement	=@>w
b0:submitt	CD4l
b0:sun	<2_N
b0:sunday	a8QK
b0:taken	<??n
b0:terminat	Ar>2
b0:test	C&5z
b0:that's	mI62
b0:the	Y7ON
b0:this	)84~
b0:through	&b?S
b0:thru	/Z;S
b0:thu	<KZK
b0:thur	E<7g
b0:till	OX7M
b0:time	H:8k
b0:to	0o=Q
b0:today	<AGe
b0:tot	2I,c
b0:travel	?^HJ
b0:trip	C@Cc
b0:tue	>?cE
b0:tues	Q7TP
b0:tuesday	G9_N
b0:until	AcLH
b0:up	E[6U
b0:upto	]Q=G
b0:us	N;<_
b0:valid	C4Eq
b0:van	.,.~
b0:visit	284}
b0:vom	C7Ez
b0:voor	F8i7
b0:vóór	?Sc8
b0:was	7IGo
b0:wed	Q6d<
b0:wednesday	U<XG
b0:weds	P>aD
b0:when	*Y9h
b0:year	MaAE
b0:you	N28a
b0:your	K5>a
b0:zeitraum	EKJa
b0:{x}	Oa=B
b0:€	~EK"
b1:$	aKEE
b1:.	7dVG
b1::	>KRV
b1:a	'2Jn
b1:ab	Z5FT
b1:accept	J>c?
b1:acces	DdF>
b1:account	ZL3T
b1:active	?a>C
b1:actual	KGKa
b1:added	9DGk
b1:addres	=7Ra
b1:advance	bKG@
b1:after	De>B
b1:again	V8QQ
b1:agent	RHa>
b1:agm	R=7X
b1:agreement	7IAj
b1:ahead	aHFH
b1:all	J9=_
b1:allow	>9Fl
b1:also	aW::
b1:am	=TQQ
b1:amount	aEBC
b1:annual	CH@g
b1:appeal	9@Eg
b1:appear	:EBm
b1:application	<@[P
b1:apply	:B;n
b1:appointment	DALe
b1:aprè	;jD7
b1:are	YOT:
b1:arriv	F;=j
b1:arrive	E=J_
b1:as	6:J~
b1:assessment	O9Ka
b1:at	D&/|
b1:auction	>CEj
b1:australia	@OFa
b1:automatically	R7I]
b1:available	4@@r
b1:away	:P:b
b1:b	5a4U
b1:balance	Z=>Q
b1:bank	^:GK
b1:bedrag	h?2E
b1:before	Q6SU
b1:began	IAHc
b1:begin	56F|
b1:bescheid	<GCm
b1:betalen	b@;C
b1:bill	EH>c
b1:birth	KHJa
b1:bitte	+<u5
b1:board	:A]M
b1:boiler	C=Db
b1:book	>R8g
b1:born	DHKg
b1:both	ED<a
b1:bought	GEMa
b1:break	;EdH
b1:build	;?Gh
b1:c	<3Ax
b1:caduca	0e?G
b1:call	2R2g
b1:canada	Mf?4
b1:cancell	G?Hi
b1:car	IbO=
b1:case	a^F8
b1:cease	@XFM
b1:certificate	?J;a
b1:chang	UM<N
b1:change	>F[N
b1:charg	W6ET
b1:charge	H4Ah
b1:check	bI7H
b1:christma	G;=d
b1:claim	R4WQ
b1:class	<C@m
b1:clear	i?7I
b1:client	W>?L
b1:clinic	<^Z?
b1:clos	:]EP
b1:close	MRj9
b1:club	UA=R
b1:collect	R89a
b1:come	]&EU
b1:coming	Y8?Q
b1:commenc	C1Mr
b1:commence	D.Jt
b1:complaint	BEAi
b1:complet	3k<E
b1:complete	;T?^
b1:compte	[A5L
b1:conclud	7l>;
b1:constaté	=JIh
b1:contract	:C=g
b1:copy	>CO[
b1:correct	=DFf
b1:coupon	C8Hi
b1:course	@aFN
b1:coverage	>>Bi
b1:credit	K;7j
b1:cross	?IIe
b1:cuenta	hGG:
b1:current	EoD3
b1:d	=]AJ
b1:d'ici	f;Z/
b1:dagteken	ACEg
b1:datum	:?Ep
b1:days	?L>a
b1:dd	<?Cj
b1:de	R.2k
b1:deadline	N<f=
b1:deal	9ZCP
b1:debit	J<RZ
b1:decision	>CZS
b1:declaration	A2Ye
b1:delinquent	d;ID
b1:deliver	B;TV
b1:delivery	;CAq
b1:deposit	>FEn
b1:der	-f8K
b1:desk	L<PR
b1:detail	4l_0
b1:dies	Mc>=
b1:direct	aIBD
b1:disappear	9a]=
b1:discharg	a=BM
b1:do	cR;;
b1:dob	IHIa
b1:does	c=BO
b1:done	7QPW
b1:dose	>FZM
b1:down	)P;j
b1:draw	9DEq
b1:drop	P<e>
b1:e	e2@N
b1:early	@DLc
b1:effect	7bAK
b1:effective	b+EV
b1:einlösbar	=b<L
b1:el	cK@A
b1:employment	DCId
b1:end	:jAE
b1:ended	9P<^
b1:endet	5V5T
b1:ends	0_9R
b1:engineer	HFIa
b1:entre	CI@i
b1:entro	[Pb'
b1:entry	3ZCP
b1:envelope	eHT6
b1:er	HD@a
b1:erfolgt	9GIh
b1:es	a1BM
b1:estimat	JFFa
b1:et	LAc=
b1:even	aCV<
b1:exam	1=iH
b1:examination	;8bR
b1:exchange	GKIa
b1:exigible	d;HA
b1:exp	6l@8
b1:expect	j8@=
b1:expir	?j=A
b1:expiration	BqA/
b1:expire	2XYF
b1:expiry	:]=J
b1:f	T2?a
b1:fall	a09O
b1:far	BhE7
b1:fee	M6-^
b1:fees	d=GB
b1:filed	95fQ
b1:fill	.:>u
b1:fin	7T;R
b1:final	R^:A
b1:finish	-e=M
b1:first	U64Z
b1:fitt	O9?[
b1:fixed	0G<d
b1:flat	>UDX
b1:fly	@R6a
b1:follow	C99g
b1:for	NN?V
b1:force	=U@W
b1:form	F9UY
b1:forward	DI?d
b1:free	V+M^
b1:from	B07s
b1:full	_=FK
b1:fund	E[7Z
b1:fällig	JVU@
b1:gate	>RD_
b1:gave	EHMa
b1:geb	DBEb
b1:geboren	C>Fj
b1:geldig	=MCZ
b1:given	c7:O
b1:go	a3;Y
b1:gone	;N@^
b1:good	;Y7W
b1:got	Z<Z<
b1:grace	eGE2
b1:guarante	;a?F
b1:guarantee	KiJ:
b1:gültig	<G6g
b1:h	Z6=W
b1:had	?=Te
b1:hall	BB8i
b1:hand	N@JW
b1:has	()ac
b1:have	qI98
b1:held	_:BL
b1:here	nG8:
b1:hire	<TGS
b1:hold	:_4P
b1:home	Y2RL
b1:honour	YQ>E
b1:hour	IN>Z
b1:hrs	>PbA
b1:ihnen	?DHd
b1:in	J'Og
b1:inspection	=)dQ
b1:instalment	S8EW
b1:insurance	79@s
b1:interest	L7Ea
b1:inv	EKLa
b1:invoice	'AG~
b1:issu	D>Bu
b1:issue	8HHg
b1:ist	ZB3S
b1:january	9RBa
b1:join	>FFh
b1:journey	Ca@P
b1:judgment	@GJd
b1:junta	CFHd
b1:just	M0Ce
b1:keys	:gBF
b1:kitchen	=9Qc
b1:know	5Hp>
b1:ksh	oDJ1
b1:kündigung	H3Gh
b1:laps	4^>O
b1:lapse	=WDM
b1:last	G+4p
b1:late	=>;k
b1:le	g5U<
b1:lease	7Q>Y
b1:leav	4B>m
b1:leave	4S:f
b1:left	Ne<<
b1:lesson	X_<>
b1:letter	0?Qk
b1:lieu	<=-y
b1:list	6YMW
b1:live	FBHb
b1:loan	B.4t
b1:lock	9Qb.
b1:lodg	J@YM
b1:lost	;bIJ
b1:läuft	<ZAK
b1:m	3ME^
b1:made	B8Uc
b1:mail	44Er
b1:make	DCEe
b1:matur	7bED
b1:maturity	2nD;
b1:me	GEBb
b1:meet	ZF6R
b1:member	8l>@
b1:met	;?cG
b1:meter	@DS^
b1:midnight	Mb=C
b1:minut	AGHf
b1:money	XJ6P
b1:month	J8Ag
b1:mortgage	@^EN
b1:move	P]4H
b1:moved	<>Wa
b1:möglich	7UMV
b1:nacimiento	EGGd
b1:name	-TI]
b1:need	DaLA
b1:new	;ZFZ
b1:next	Y;YB
b1:night	@B@k
b1:no	F>Gm
b1:noch	2JNZ
b1:noon	GS[?
b1:not	Y/1e
b1:noth	5FKm
b1:notice	3^=S
b1:now	N>=a
b1:née	FCHd
b1:of	S=Ac
b1:off	Pd>>
b1:offer	I=>g
b1:office	Q>XK
b1:officer	DPh9
b1:on	T9gE
b1:one	OB@]
b1:online	Q?WJ
b1:only	:Y;T
b1:op	*'fS
b1:open	I8Ka
b1:opt	HJCe
b1:order	FN>a
b1:out	7aCT
b1:over	0c4S
b1:pago	7@Dk
b1:paid	bG<I
b1:paiement	bBKA
b1:paper	@:=l
b1:part	H9D^
b1:partir	D=Bf
b1:party	T<5[
b1:passport	H2ah
b1:pay	_@=S
b1:payable	_;@L
b1:paying	cC?D
b1:payment	a:8V
b1:penalty	PJ=[
b1:period	6DFq
b1:periodo	HLKa
b1:permit	GaJB
b1:phone	@=;q
b1:place	5F;p
b1:plan	a_G6
b1:plann	X?EN
b1:play	0S;Y
b1:please	RcH2
b1:policy	89@u
b1:post	X78Z
b1:postmark	JA=a
b1:pot	ICDa
b1:pour	X8XA
b1:premis	@ZIL
b1:premium	8@Hn
b1:prepar	EAEh
b1:present	Q@GY
b1:previou	KFFb
b1:price	IP?X
b1:print	Y03Z
b1:protect	C]>L
b1:prélevé	hCK9
b1:quarter	M<<^
b1:r	3YB]
b1:ran	F9Hf
b1:rate	Kh:=
b1:read	73a]
b1:ready	J63i
b1:receipt	<;Qa
b1:receiv	P@SM
b1:record	BDGd
b1:redeem	@H7b
b1:refund	<DJg
b1:register	68cW
b1:registration	?AAf
b1:releas	Q=EV
b1:reminder	?JDl
b1:remit	aFD@
b1:renew	KT0V
b1:renewal	5_@K
b1:rent	JY9W
b1:reopen	DFFe
b1:repair	=gE?
b1:replac	<e?D
b1:reply	6?Ia
b1:report	7=Ep
b1:request	K<[Q
b1:requir	S^1C
b1:rest	HQ7a
b1:retir	G?Ih
b1:return	15bQ
b1:review	5?Wd
b1:ring	:H6o
b1:road	9P<_
b1:room	7AY_
b1:round	TE>X
b1:run	Q5Ec
b1:runs	-T9a
b1:s	;9Vm
b1:salary	V:HT
b1:saldo	FIJa
b1:sale	<;It
b1:saving	=:En
b1:scan	=;T[
b1:schedul	X;:T
b1:school	26gI
b1:season	6YaC
b1:second	lKE6
b1:secretary	QBg:
b1:see	*8;w
b1:seen	?DGf
b1:seit	F>Id
b1:send	P86_
b1:sent	<CBl
b1:servic	95Ue
b1:service	=AYU
b1:será	?RCZ
b1:session	M7aJ
b1:set	W?@Q
b1:settl	v==2
b1:settle	ZC@N
b1:settlement	aGK@
b1:shift	<Z;P
b1:ship	;?Ek
b1:shop	DS>Y
b1:show	BFKf
b1:sie	:8Nj
b1:sign	N5[N
b1:since	L@Kc
b1:slot	>AKa
b1:so	O:ZJ
b1:soit	m>76
b1:sold	=A>g
b1:somit	Qf@7
b1:spent	Xk?2
b1:spätesten	aNP>
b1:staat	4JJm
b1:stand	F==e
b1:start	>+Mn
b1:stay	4i9B
b1:stop	4l6D
b1:street	G@Dh
b1:surcharge	aFIA
b1:surgery	TD>U
b1:t	ECDa
b1:take	_::O
b1:teacher	A7aP
b1:tenancy	C7Cm
b1:tenant	6_<P
b1:term	BV;Y
b1:termin	;CDf
b1:termina	QS;N
b1:terminat	9_@I
b1:terminate	AaAE
b1:test	7JaL
b1:that	:LQa
b1:the	A5*x
b1:them	1R^I
b1:there	6H3m
b1:this	h6L>
b1:through	4a;N
b1:ticket	=eV:
b1:time	d>CE
b1:to	M=Ad
b1:town	LC@]
b1:train	D>Ib
b1:transfer	J3Cc
b1:transport	:<Dq
b1:travel	YR;H
b1:treasurer	p@=1
b1:treatment	<UaA
b1:two	WB<X
b1:uiterlijk	]8a1
b1:unit	;b:P
b1:unpaid	^=DK
b1:us	W:VJ
b1:usd	bMKA
b1:use	/MI]
b1:used	9f:G
b1:v	<C9n
b1:vaccination	=6T_
b1:valable	>N9_
b1:valid	Ba9L
b1:validity	BcC?
b1:value	0@aP
b1:vence	Oq>,
b1:verliert	HbI@
b1:vers	:@XS
b1:versé	8DCi
b1:vertrag	>pG/
b1:void	4k?A
b1:voraussichtlich	=HIa
b1:wage	V;?U
b1:want	c,ME
b1:war	U@ER
b1:ward	>FCf
b1:warranty	EbF?
b1:was	:<As
b1:water	=;Hi
b1:we	?<6m
b1:week	H3Ap
b1:when	oB=4
b1:which	O5bM
b1:will	7W>R
b1:window	^47P
b1:wir	D8?g
b1:wird	RR<N
b1:with	?+X]
b1:without	cHEA
b1:wordt	Y<EO
b1:work	8PRS
b1:writ	9aV5
b1:written	[9EO
b1:wurde	@:Ij
b1:year	C;8q
b1:yes	>=2j
b1:you	]7?[
b1:your	NW9L
b1:yourself	eH?@
b1:zahlbar	D9<d
b1:zahlung	o=C4
b1:zeitraum	GALg
b1:zone	GKHa
b1:{x}	?SBe
b1:£	oEH4
b1:échéance	a[==
b1:€	[?AM
b2:$	M;B_
b2:%	9^FN
b2::	:WWP
b2:;	E6TZ
b2:ab	6[FN
b2:account	RM?T
b2:after	d06K
b2:again	;Gg?
b2:agre	5V;f
b2:agreement	HdJ>
b2:all	j6=O
b2:am	;X[Q
b2:amount	ZF:N
b2:and	]u4/
b2:annual	/:Ya
b2:any	6MfK
b2:as	KT@Q
b2:asked	M>:]
b2:auto	][F=
b2:avise	?Ce<
b2:award	di@)
b2:b	Z>?U
b2:back	AHQc
b2:balance	[;BR
b2:bank	^<[>
b2:bedrag	B@?f
b2:been	V>/_
b2:before	WF:R
b2:bei	R6>U
b2:being	a]H9
b2:betrag	RA@U
b2:between	CFHl
b2:bill	?CFo
b2:birth	IEJd
b2:bitte	j9F6
b2:blood	BBe>
b2:book	L8TU
b2:by	QU1V
b2:c	>dHA
b2:call	B/_R
b2:camp	KECb
b2:can	1.ca
b2:case	59Xc
b2:cash	=KEi
b2:certificate	D_>G
b2:charg	U@HR
b2:charge	bBX>
b2:check	Hb;G
b2:christma	2IFp
b2:claim	5K6h
b2:clas	6_UB
b2:clear	wA>1
b2:clos	@J8i
b2:close	pF?=
b2:code	US;J
b2:collect	]<PE
b2:collection	0WHa
b2:come	CN1b
b2:commenc	EhN;
b2:committee	bI=E
b2:contract	>PGV
b2:counter	oA>;
b2:course	<<Bo
b2:court	@CaW
b2:cover	;a=O
b2:current	:>Kn
b2:cut	d:CL
b2:data	;G?b
b2:day	XG,V
b2:days	fD@C
b2:debit	Y9EU
b2:del	O=aH
b2:delivery	ET>T
b2:den	bHG@
b2:deposit	VS[;
b2:des	]68N
b2:desk	=S>a
b2:die	I3Ng
b2:direct	:<Rh
b2:discount	3]AV
b2:do	S9RN
b2:document	KCFa
b2:down	1BWX
b2:draw	DAGf
b2:drop	,MXa
b2:due	X:_@
b2:e	2KKf
b2:eerste	CLLa
b2:effective	CaIF
b2:electricity	4-]m
b2:en	E.T^
b2:end	Ta8C
b2:enter	EEFh
b2:es	0YWH
b2:est	H^>J
b2:eur	bHAD
b2:euro	B;Bb
b2:even	>C<g
b2:every	::dQ
b2:exchange	HJIa
b2:expect	2TDa
b2:expir	7lC9
b2:expiration	?qE1
b2:expiry	CaGC
b2:f	?WGR
b2:facture	EGFa
b2:fall	UK>R
b2:fecha	8EDk
b2:fee	Y@>M
b2:fell	9CAi
b2:final	^28O
b2:fire	DEBe
b2:first	@BHc
b2:fixed	_bG/
b2:flat	6_BJ
b2:force	@]BH
b2:form	gI^*
b2:free	,a1P
b2:fri	DI<g
b2:full	Q^Z6
b2:für	@HGb
b2:get	ZG4U
b2:gets	^<AJ
b2:give	n;8;
b2:given	RW;K
b2:go	LN0a
b2:goes	EX6R
b2:good	Nd;>
b2:got	K@;_
b2:guarantee	H=Ge
b2:had	aG<M
b2:half	C=aK
b2:hall	77dN
b2:have	:OWX
b2:haven't	LCb7
b2:hear	B?@i
b2:her	Q:4a
b2:het	^84M
b2:him	7;gA
b2:his	a/4Y
b2:hold	a/_L
b2:home	AG:j
b2:hour	AA<f
b2:i	a.GN
b2:i'm	:EEg
b2:if	[?]?
b2:ihnen	EAHa
b2:ihr	A8Bi
b2:ihre	c@IG
b2:insurance	=6Gq
b2:interest	/<Ju
b2:into	:?Fr
b2:invoice	Q>A[
b2:isn't	cN:B
b2:issu	M0Mr
b2:issue	6(F~
b2:ist	J[R?
b2:it's	Hh5>
b2:k	FACf
b2:kindly	EHc<
b2:know	C[Y9
b2:kündigung	5S@Z
b2:la	aC4M
b2:landlord	_>9K
b2:last	?d2R
b2:late	:GIk
b2:leave	OX6P
b2:left	76Hq
b2:lift	cMD@
b2:loan	9aGO
b2:loopt	9b?B
b2:ltd	ANNa
b2:machine	BK?d
b2:made	BFCj
b2:mail	>ee-
b2:make	aB/_
b2:me	x<J,
b2:member	DCJa
b2:membership	7]BM
b2:menu	A?Fd
b2:meter	H@@l
b2:minimum	^cM2
b2:miss	*<Xf
b2:money	vF80
b2:month	T<AW
b2:monthly	gA9<
b2:mot	;d:M
b2:move	?79k
b2:moved	:@bN
b2:mr	N5QS
b2:mrs	5;Wa
b2:my	Z9PN
b2:n	GIIa
b2:name	Yag)
b2:need	J7YW
b2:net	bH>C
b2:neuer	EHIb
b2:new	QQ0Q
b2:next	a][+
b2:night	A__9
b2:noch	Bl>8
b2:notice	4]<Z
b2:now	]NQ?
b2:number	aB0W
b2:o	M:Fa
b2:of	CMFa
b2:offer	D9@l
b2:office	A4]X
b2:on	P=SX
b2:only	5TWP
b2:op	7FBp
b2:open	>MPU
b2:original	>BAf
b2:other	4D>o
b2:out	bR,C
b2:owe	b>DE
b2:own	<@aT
b2:paga	h@?<
b2:page	=GMf
b2:paid	]P<I
b2:parent	CR@Z
b2:park	:?Qd
b2:part	W@JO
b2:pass	EmI4
b2:passport	?cMC
b2:past	b6DK
b2:pay	Z;@W
b2:payer	V5?S
b2:payment	Q@@X
b2:pension	O9Fa
b2:periodo	HALf
b2:pick	9;aU
b2:place	=YHN
b2:plan	,LS^
b2:please	UN1a
b2:pls	aHF@
b2:policy	;T=U
b2:poll	CB?g
b2:post	WE?R
b2:premium	TaH?
b2:prend	?YAK
b2:present	FhJ9
b2:pric	J9Hk
b2:price	?EGf
b2:print	<GZS
b2:quote	E7Hj
b2:r	P6=a
b2:rabi	<K_F
b2:ran	G=Je
b2:re	@GYP
b2:read	HEEd
b2:receipt	@JVX
b2:receiv	4MJp
b2:rechnungsbetrag	AG@c
b2:record	@:Hl
b2:refund	FKJa
b2:register	a[@8
b2:registration	]dG3
b2:remain	Bi>A
b2:ren	DeI@
b2:renew	9V@Y
b2:renewal	CM<a
b2:rent	W@SI
b2:rental	VaE:
b2:report	F9XS
b2:request	8Ai;
b2:return	;^TA
b2:ring	Q?q/
b2:road	PX@J
b2:room	=B>n
b2:rota	;?8m
b2:rs	d>9B
b2:run	-aSK
b2:runs	OY;G
b2:régler	X=@O
b2:s	5v92
b2:sale	H7Fl
b2:saw	C;Ei
b2:say	17gV
b2:says	RC>Y
b2:school	c75Z
b2:se	.a6U
b2:season	5<:s
b2:second	D>;e
b2:see	N@EY
b2:send	W1=a
b2:sent	D@aQ
b2:sera	Z;@R
b2:seront	8G@k
b2:service	F_+R
b2:set	?DIe
b2:settle	j?D9
b2:shar	?@aN
b2:should	P75a
b2:show	>FEj
b2:shut	4_<J
b2:sie	T?ZH
b2:sign	39Hl
b2:so	_=:O
b2:sort	jGD;
b2:spend	8_PL
b2:st	eZ].
b2:stand	?W;Y
b2:statement	=JJn
b2:stay	A:Dl
b2:still	r5C5
b2:stop	<aEI
b2:store	YcD9
b2:street	0?[Y
b2:student	:>Gl
b2:su	X?FO
b2:subscription	=hI:
b2:such	Y=BS
b2:summer	D6i;
b2:sunday	QI@X
b2:take	h0=N
b2:taken	R;DX
b2:tax	QO:Q
b2:te	]A=H
b2:tell	5Lj.
b2:tenancy	K@Lb
b2:test	5QNR
b2:than	Y5X:
b2:that	JPd;
b2:their	O7YP
b2:they	9b7N
b2:thursday	5=9n
b2:till	aaD<
b2:time	_B?M
b2:title	HCDe
b2:total	/<Bv
b2:travel	?BHb
b2:trial	;EI_
b2:truste	=JCj
b2:turn	6::m
b2:two	5bFN
b2:u	YNQ?
b2:und	FHIa
b2:under	8ZBR
b2:unit	D>XV
b2:until	0Q9a
b2:up	[M-M
b2:us	?TA^
b2:use	/q2;
b2:used	@VLQ
b2:uw	<)Uk
b2:valid	?JWU
b2:validity	=hG=
b2:van	9mE:
b2:visit	?I?b
b2:votre	K9:a
b2:vous	[9X5
b2:was	FAIi
b2:water	:XH[
b2:we'll	RL3W
b2:week	_XV7
b2:went	BAIh
b2:when	UJ;W
b2:which	_/aC
b2:who	5=Pf
b2:wind	=WBO
b2:wird	6CEn
b2:without	cBOF
b2:won't	?UK[
b2:would	VA<W
b2:year	?P@[
b2:you're	/?Rh
b2:you've	@[Z>
b2:zone	BGKf
b2:£	SA>Z
b2:été	69Et
b2:€	G8?g
b:!	_C=K
b:$	eBBO
b:%	SS>P
b:;	bFIC
b:?	1<^a
b:aa	;O?f
b:ab	FD9d
b:abc	>WCN
b:able	MW:O
b:ablesung	@BDd
b:abonará	J?>a
b:about	.HgR
b:above	Ya4C
b:abrechnungszeitraum	D<Cj
b:abroad	O7YW
b:abschlag	VA@S
b:accept	MWX8
b:acces	9w6-
b:accident	?9Di
b:accord	CUd<
b:ach	=LNf
b:actie	?&>u
b:action	[<BO
b:active	?b>C
b:activity	5<Fq
b:actual	IHJa
b:add	R3QW
b:added	6<?u
b:addres	@QPT
b:admission	R<8b
b:admit	5g9@
b:admitt	H?Dj
b:advance	V<AS
b:after	Pa=F
b:again	I4R^
b:against	a>GL
b:age	A@@h
b:agent	I=OX
b:agm	G83e
b:agre	XM7M
b:agreement	@oEA
b:ahead	b7JJ
b:aid	-[aF
b:airline	G@:_
b:airport	=8>p
b:al	[4NI
b:alarm	<JTY
b:alle	IGAc
b:allotment	NZ>I
b:allow	O[4B
b:allowance	:?Km
b:along	LF7a
b:already	<:Mo
b:also	KNd=
b:amende	kIA9
b:amount	a?<N
b:an	@J[R
b:angebot	>3>k
b:anneli	8<Do
b:announc	E:Li
b:annual	TLa;
b:answer	5/Bm
b:antiviru	@a?K
b:any	E6aW
b:anyone	D?gI
b:anyth	gDW/
b:app	C;bG
b:appeal	<2qB
b:appear	H:YV
b:applicant	3=Ap
b:application	H'Lh
b:apply	F5XZ
b:appointment	1LWS
b:approv	CL>_
b:approval	=f;A
b:apr	T8>W
b:aprè	;jD7
b:apt	@AJc
b:around	7E8p
b:arrangement	WS@L
b:arrear	@;5m
b:arriv	J18q
b:arrival	>7]Y
b:arrive	HO=[
b:ask	]@i,
b:asked	NH/a
b:asking	F=<c
b:assembly	?>Ff
b:assess	5?Gq
b:assessment	I/[Y
b:assessor	MHDd
b:asset	EEKe
b:assurance	:a>I
b:attend	3)_a
b:au	PO?O
b:auction	8BEn
b:auf	:=Si
b:aufenthaltserlaubni	JgC:
b:aunt	Y>IV
b:ausgleich	iD<D
b:australia	@OFa
b:auszahlung	.58w
b:authoris	:hIL
b:authority	PaQ:
b:auto	Tk83
b:automatic	Z5CP
b:automatically	V-H_
b:available	IJ>]
b:avec	Ah@>
b:avez	Q0VJ
b:avise	?Ce<
b:avoid	_@8K
b:avon	DA;f
b:award	DG1a
b:baby	@0Fm
b:bachelor	HAHg
b:back	6EcU
b:badge	2k?G
b:bag	:ZaD
b:bail	8UCV
b:balance	[U;K
b:ballot	+3kM
b:bank	S7OX
b:bar	Y>;P
b:barcode	7:Cu
b:barn	AK@c
b:bay	;@aQ
b:bear	a?JD
b:becom	cMII
b:become	=a[I
b:bedrag	a;0P
b:been	U?OS
b:bees	QGk5
b:began	31C{
b:begin	>F=k
b:beginner	C;:o
b:begun	SaC>
b:behandlung	DCKg
b:bei	[K0K
b:being	UQ7M
b:beitrag	H@H]
b:beitragsrechnung	A=@f
b:bell	Y>5Q
b:below	F>ZV
b:benefit	Ha<L
b:bereit	BFHa
b:berth	bNH<
b:bescheid	S4XM
b:best	:D9d
b:bestätigen	:SVP
b:betaaldatum	V>AN
b:betal	@:Bk
b:betalen	Z?<M
b:betrag	a92N
b:between	CCLj
b:beyond	1b8J
b:bicycle	3B]^
b:bien	V;<^
b:bike	:]a?
b:bill	a:AX
b:bin	=]8Y
b:binnen	h::@
b:bins	6BIp
b:bird	;:Dv
b:birth	HDIi
b:birthday	J=:h
b:biscuit's	C=Ci
b:bit	VeB9
b:bite	aDGB
b:bitte	g*o"
b:bitten	[7]3
b:block	+UUU
b:blood	73W[
b:blue	;MSa
b:board	D,eQ
b:boiler	8F@e
b:bond	FM@Y
b:bonu	>LVR
b:booking	?>VX
b:booster	78k:
b:born	@@Cr
b:borrow	fTA9
b:both	h:AG
b:bought	KC;a
b:box	6XJY
b:boxe	AA@m
b:branch	@0Xf
b:brandt	X?AR
b:break	@=hH
b:breakdown	GeN<
b:breakfast	U7KQ
b:bremen	=@Ej
b:bridge	9F?d
b:bring	m(BI
b:broadband	FD8e
b:brought	Q;WT
b:buchen	vEM+
b:budget	@BGc
b:build	JW9S
b:builder	P1>i
b:burn	CGIc
b:burst	<CDj
b:bus	NC?[
b:buse	BL>_
b:buy	1,A{
b:buyer	R.aO
b:caduca	0e?G
b:café	Q?@V
b:cake	J29g
b:calendar	q<;3
b:calle	;f>B
b:came	M>Af
b:camera	EJGa
b:camp	,<jF
b:can't	._WR
b:canada	F[3S
b:cancel	*Ln9
b:cancell	7QPa
b:candlelight	FHFa
b:cannot	[_8<
b:cantine	L<B]
b:car	;]FP
b:cargo	aA>D
b:carol	DHFb
b:carri	?DXZ
b:carry	Kb5I
b:carte	/_FO
b:case	G@Eb
b:cash	d9.O
b:cashback	:?Lj
b:cashier	]<;V
b:castle	B[;N
b:ce	T_X/
b:ceas	=x@+
b:cease	1v:1
b:cemetery	H@?a
b:cent	AJFd
b:centre	D7Wc
b:ceremony	<<_N
b:certificate	.nHE
b:certify	:RC_
b:cette	aN6@
b:chair	J<[K
b:chang	;>dT
b:change	"/~A
b:charg	X'C^
b:charge	n?H>
b:charity	@=Hg
b:chequ	_?AG
b:cheque	a;GK
b:ches	;EBc
b:chez	B8@g
b:child	_<>M
b:childcare	FeF?
b:children	BM@a
b:chimney	8EDg
b:choic	:7p8
b:choir	Na9M
b:choose	"So8
b:christma	X6:Z
b:church	V?CO
b:cita	:4Er
b:citizen	Q=aB
b:city	K;Ad
b:claim	>/__
b:claimant	KH@[
b:clas	=W@V
b:class	a5;V
b:clean	IG5a
b:clear	j?AA
b:clearance	4I=a
b:clerk	ZA,a
b:client	Z88O
b:clinic	5CdM
b:clock	F<]O
b:clos	SI@V
b:close	MZa:
b:cloud	?a?G
b:club	?UB[
b:clubhouse	Z>EQ
b:co	YNV?
b:coach	a>5U
b:code	>JI^
b:colin	E<6i
b:collect	[+[I
b:collection	g@:D
b:college	YX<?
b:com	YR>J
b:come	PX<M
b:coming	D;.k
b:commenc	2?Dn
b:commence	;?Bk
b:commencement	A9Dh
b:comment	9*vB
b:commission	:H@a
b:commissioner	E=aE
b:committee	M>TQ
b:company	?6<p
b:complaint	O<=c
b:complet	.V7c
b:complete	THa7
b:completion	Y:BW
b:compte	R3UL
b:con	QQ/S
b:concert	79*|
b:conclud	:o;4
b:conferr	>>>h
b:confidential	:69l
b:confirm	>,hT
b:connection	>H?f
b:consent	=aZH
b:consular	ZQW4
b:consultation	B2<n
b:consumer	<?aZ
b:contact	EW[@
b:content	2OAd
b:continue	Ol>6
b:contract	3g@K
b:contractor	943p
b:contrat	LM?W
b:contrato	2y@(
b:contribution	f+5P
b:contrôle	:X8T
b:copi	H:j;
b:copper	_Va-
b:copy	5KWZ
b:corn	EJHc
b:corner	[P;L
b:corolla	:I>a
b:corporation	799j
b:correction	18gJ
b:cost	Z3QL
b:cough	hYH2
b:could	k,DH
b:council	5F3q
b:count	^4GO
b:counter	]=[:
b:country	=gD?
b:county	T<Aa
b:coupon	P#>r
b:coupée	IGFa
b:courier	<CDj
b:course	,@Sh
b:cover	:f<M
b:coverage	4nH:
b:credit	-PDk
b:cros	<ZEU
b:cross	?HHf
b:crouch	H>Ef
b:crown	9EcG
b:cuenta	gA5D
b:cuota	a25K
b:current	@bAK
b:cut	c"MT
b:cycle	6:Go
b:d	FX@Q
b:d'expiration	=WAO
b:d'ici	f;Z/
b:da	]F.K
b:dagteken	??Ci
b:daily	C62o
b:dal	?7Bh
b:damage	4I^S
b:damit	:BRc
b:dan	3Vb.
b:dann	@D_J
b:das	EE8a
b:data	9K<b
b:dated	IDDg
b:datum	:?Dr
b:daughter	M;<c
b:days	cR;@
b:dd	W?CV
b:deadline	Y3^C
b:deal	6X>[
b:dear	6UEa
b:debe	z@8%
b:debit	}5G0
b:debt	f5?F
b:dec	AGIh
b:decide	C7:k
b:decision	-;On
b:declan	UK8X
b:declaration	;KeI
b:deductible	IIKa
b:deduction	a05N
b:deed	/@Fm
b:degree	<1[c
b:delinquent	b<CG
b:deliver	76ZY
b:deliveri	<DHh
b:delivery	?B6l
b:dem	KJ=[
b:demand	_>BI
b:denise	L@VS
b:dental	;;At
b:depart	@DHk
b:department	83Pg
b:departure	:>=j
b:deposit	bD@M
b:depot	@DZU
b:der	aBN?
b:description	>ILg
b:desk	_WE@
b:detail	>X[D
b:devic	>TBU
b:devolución	+2[[
b:di	[V1F
b:did	,3D|
b:died	EFEe
b:dienstag	_CR@
b:dies	IfF9
b:diese	LYM@
b:digital	CAGf
b:dinner	<?U[
b:direct	F:Lb
b:directly	CGIb
b:director	O=^E
b:disappear	5gZ<
b:disc	EcD?
b:discharg	Z8?^
b:discharge	U5JZ
b:disclosure	FHKa
b:discount	[D8Q
b:dishwasher	??Cg
b:disregard	0JDr
b:district	6=-t
b:dit	TB7V
b:dividend	+C?x
b:do	YKR@
b:dob	D>Ds
b:doc	@KNe
b:document	6@_R
b:does	aIAH
b:doesn't	b@h-
b:dollar	d/2T
b:domain	<c<I
b:don't	#_>r
b:door	BL<_
b:dose	,3dT
b:double	,(aY
b:dr	A12s
b:draft	V4PM
b:drawn	h?H;
b:drei	4TFW
b:driv	1QaN
b:drive	4[KK
b:driver	D;ZX
b:driver's	R;KS
b:dt	lF=7
b:du	;SQV
b:due	a>_=
b:dues	Z87U
b:duty	aB>N
b:día	:^?R
b:each	V2]K
b:earlier	?TYK
b:early	/<Fw
b:earn	:EBg
b:east	WH>R
b:easter	&Ua[
b:eat	A88n
b:ee	DD?h
b:eee	HIGa
b:eerste	AKLb
b:effect	>[4W
b:effective	GFCa
b:effectué	;?Ck
b:eft	LF8]
b:eight	FA:o
b:ein	SZW+
b:eine	Va0=
b:eingang	T@GT
b:einlösbar	=a<N
b:einspruch	E@h5
b:el	PJ?Q
b:election	5L=e
b:electricity	,XOT
b:elternabend	9>[R
b:email	8Xa@
b:embassy	NE;]
b:emisión	<ABk
b:employee	FHLb
b:employer	"47~
b:en	FGcH
b:enclos	E2aM
b:end	GeAE
b:ended	AG>h
b:endet	D_O>
b:ending	Af@J
b:ends	6k=G
b:energy	b@6J
b:engineer	2AZa
b:enjoy	,d4W
b:enrol	L>MV
b:enrolment	Z<WH
b:enter	9KVT
b:entitl	8ICd
b:entre	8;U_
b:entri	uK8-
b:entro	gLa"
b:entry	VaL;
b:envelop	QD<Y
b:envelope	rAC3
b:erfolgt	8FHi
b:erhalten	3>>m
b:es	BdCB
b:estate	I>>^
b:estimat	.FV^
b:estimate	</=u
b:et	*=iQ
b:eur	e9.I
b:euro	b1=I
b:event	;JaI
b:ever	=]FK
b:every	P=NW
b:everybody	XA?T
b:everyone	M;;e
b:everyth	S6;b
b:ex	3:=p
b:exam	E4cL
b:examin	>BBb
b:examination	E/fM
b:example	Ba<M
b:exces	d:FH
b:exchang	?;Cn
b:exchange	>9Ao
b:execut	CCDc
b:executor	I=A_
b:exemption	=iJ=
b:exercis	;9Bo
b:exhibit	A:Bi
b:exhibition	9.<w
b:exigible	i;F;
b:exit	,>Vg
b:exp	/f7B
b:expect	I<,g
b:expens	8MLi
b:expir	<l9D
b:expiration	5t;2
b:expire	5lO8
b:expiry	5~?-
b:export	FAKd
b:extend	R^;A
b:extension	Y;JU
b:extra	<MWW
b:eye	=9eI
b:f	B^;P
b:facturación	AEHf
b:facture	I0?g
b:fail	37Br
b:fair	I7UY
b:faire	fV48
b:fait	?7=p
b:fall	YT8K
b:family	DR<[
b:far	6b>O
b:fare	?_8R
b:farmer	Q=?W
b:fast	59Va
b:favour	X[9L
b:february	c_;4
b:fecha	U9QQ
b:fed	>IKg
b:fee	r46C
b:fees	y827
b:fell	5M<j
b:fence	689p
b:fermée	AFKd
b:ferry	U4<f
b:fetch	8OaP
b:fibre	XD@S
b:field	8b;K
b:fifty	GcM>
b:figure	]>FR
b:file	4DeV
b:filed	9ObE
b:filing	M2i<
b:fill	E8[R
b:financial	A?Lf
b:finanzreport	EGLb
b:find	CZ7[
b:findet	AGCc
b:fine	f13J
b:finish	6h2N
b:fire	;c9R
b:firm	KD?[
b:first	]=@U
b:fish	RlB6
b:fit	U_<E
b:fitt	K25g
b:fitter	N;Cc
b:fix	ai4-
b:fixed	Ag;E
b:flat	9[TJ
b:flight	879z
b:floor	9/Dw
b:flower	>8cQ
b:flu	A7eR
b:fly	3QaP
b:flying	T7:Z
b:follow	T1MW
b:food	8PGa
b:force	9];O
b:forecast	Y<BT
b:forget	/S4s
b:form	9>mG
b:fortnight	b;N?
b:forward	F:cI
b:found	X;?Q
b:four	I[>Q
b:frai	G<^F
b:fram	?FHd
b:frau	EDHb
b:free	5PH^
b:freeze	K@Ia
b:freiburg	@ADf
b:fresh	4Z=a
b:fri	U2_B
b:friend	<b6N
b:frist	iT61
b:from	QFAa
b:front	^F@Q
b:fuel	EL:Z
b:full	bW<?
b:fully	8aCR
b:function	=R]E
b:fund	WR.Q
b:funeral	AA;f
b:further	P8RX
b:fällig	SL]6
b:fälligkeiten	cEF@
b:g	HW<S
b:g'day	=JEa
b:gala	JBBa
b:game	9FCl
b:garage	MI:Z
b:garantie	;q=3
b:garden	.A.p
b:gas	@CMd
b:gate	Ha+P
b:gave	9_8W
b:gb	=r?2
b:geb	DAFc
b:geboren	@=Bf
b:geld	d5DE
b:geldig	:]<K
b:general	ISaC
b:generat	CB=j
b:gets	uM6/
b:gett	6FXW
b:gibt	>5Sb
b:gift	T)6d
b:gilt	NV2Q
b:girl	:B?j
b:give	aSN<
b:given	TL#a
b:giving	7H<b
b:go	WN@P
b:goes	HG3d
b:going	LR>T
b:gone	)^7Z
b:goodbye	0^@N
b:graag	_6a8
b:grace	w<5"
b:grant	5c<U
b:grateful	oJA7
b:gravel	S@DR
b:great	>?Cj
b:green	3^XH
b:ground	^9AP
b:group	;B=i
b:gst	?C=p
b:guarante	6f>B
b:guarantee	<qA7
b:guest	8B=r
b:guthaben	5EJl
b:gutschrift	5>?q
b:gym	WbD@
b:gültig	8Z5S
b:haben	BN9]
b:had	;/Ku
b:half	k8HE
b:hall	EFIa
b:hamper	E?@b
b:hand	Q:NU
b:happen	n>C5
b:harbour	PS;R
b:harvest	4A:r
b:hasn't	n90F
b:haven't	HaIB
b:having	MAe@
b:he	X1HR
b:he'll	HX0W
b:he's	l?[0
b:head	NF=]
b:health	>FcQ
b:hear	D7]V
b:heard	3S@]
b:heat	ZG9P
b:hedge	73Rf
b:held	Q4E]
b:hello	*XBe
b:help	bC;H
b:her	P7Ba
b:hereby	JaDD
b:hey	=R[M
b:hiermit	S4XN
b:him	K=TV
b:hire	Y^9A
b:history	5@Do
b:hold	OaM=
b:holiday	[/9^
b:home	?KHb
b:honour	Da:J
b:hope	J<8b
b:hospice	D=]K
b:hospital	a_4@
b:host	H>;d
b:hot	;S>V
b:hotel	U/KV
b:hour	<9Ir
b:house	Wb??
b:hr	>_LK
b:hrs	9U_E
b:hurry	O@F[
b:hut	hY<2
b:hygiene	FcB@
b:höhe	UB@R
b:i	PB<]
b:i'd	z8K,
b:i'll	L::c
b:i'm	)8:~
b:i've	P;?]
b:ich	h2KC
b:id	9DaZ
b:ignore	%?8}
b:ihn	[[8=
b:ihnen	;:@n
b:ihr	(lAB
b:ihre	GcI>
b:ihrem	WT@G
b:ii	C9Bi
b:il	=U?X
b:ill	5JX[
b:importe	P:1[
b:inc	>ACf
b:inception	T9Ba
b:income	?I_P
b:increase	0?Jr
b:indemnity	JgK:
b:inform	8LW[
b:information	]e=7
b:inspect	=:Bk
b:inspection	)XHY
b:install	>7Bq
b:installment	G:Gb
b:instalment	f8?I
b:instead	:1db
b:insur	<V6X
b:insurance	/m=G
b:insurer	4G3r
b:interest	KJ?^
b:international	<T2a
b:internet	DCBg
b:interview	8.]U
b:into	<BGf
b:introductory	;jD>
b:inv	:HIn
b:invit	><WY
b:invoice	Q;?c
b:isn't	eRF<
b:issu	3N?q
b:issue	CN=a
b:it's	OdV2
b:item	.=mD
b:its	7V:_
b:itself	a<OJ
b:jab	;?[]
b:jahr	X_=8
b:jahresbeitrag	oCA3
b:je	?aW?
b:jo	BM<]
b:job	5R;d
b:join	=89v
b:jonna	[fG5
b:joseph	>BS[
b:jour	a9AV
b:journey	@XVH
b:judg	?F@g
b:judge	[=@Q
b:judgment	9FHk
b:jullie	<NVO
b:jun	aGEF
b:junior	X:BS
b:junta	CFHd
b:jury	=Q;^
b:k	NY<M
b:kaution	a;?N
b:kayak	8VFa
b:keep	XbF.
b:keeper	R=G_
b:kept	Q:VV
b:kes	b<FD
b:key	TaK7
b:keys	?kL:
b:kg	Y@GM
b:kick	X@?T
b:kids	JACb
b:kindly	eOW-
b:kl	W9=Y
b:km	<GEk
b:knock	_6<N
b:know	2_h4
b:kommt	282t
b:konto	V?FQ
b:kowalchuk	=^@F
b:krijgt	;:Dj
b:ksh	Z=6Q
b:kundennummer	BDHd
b:kwh	:^IM
b:kx	=YIQ
b:können	7bV.
b:kündigung	2_:Q
b:la	OP;U
b:labour	=R>a
b:lamb	a<AK
b:lamp	?:XY
b:land	J1Gf
b:landlord	]24Y
b:lane	RA9^
b:laps	3r8;
b:lapse	8e@@
b:laptop	eLF=
b:las	-(Xf
b:last	HaEM
b:late	^?1P
b:later	^LR;
b:latest	nAK5
b:launch	;7Cn
b:law	RU@I
b:leaflet	J>Kd
b:league	;EEg
b:learn	=9aI
b:lease	Ae=E
b:leav	M@OW
b:leave	E[a;
b:leclerc	?aHG
b:leed	B9Di
b:left	JW>R
b:leistungsdatum	9DEj
b:lent	?@Ij
b:les	[(BU
b:less	S:UN
b:let	FUf2
b:let's	pC63
b:lets	=wF+
b:level	?^=M
b:levy	d3>G
b:lhr	C<l5
b:library	5TWY
b:licence	7r4A
b:licens	4gL=
b:license	FlJ5
b:lieu	;9Sa
b:life	Kd](
b:lift	U18e
b:ligne	V=VF
b:like	rGX)
b:limit	GH;c
b:limite	gY;0
b:line	-W8a
b:link	]C^<
b:lis	C<l5
b:list	"@ab
b:litr	7D3p
b:little	=V<^
b:live	IQ;U
b:load	DB3k
b:loan	bCPB
b:lock	"QgF
b:locker	3cPM
b:lodg	=E]Y
b:lodge	Y1XL
b:log	;aY7
b:long	[EV@
b:look	79bZ
b:loopt	6^2L
b:los	DC<f
b:loss	7LCg
b:lost	RJ@Q
b:lot	m:@<
b:love	^=Y<
b:lovely	IJe<
b:low	?R@Y
b:ltd	@ELf
b:lump	U=JT
b:lunch	=BEg
b:läuft	/q66
b:límite	fAC>
b:m	CY9R
b:maak	e=V7
b:machine	=LN]
b:made	A:Ph
b:mail	:LSY
b:main	?<Aj
b:maintenance	a9CR
b:mairie	[?BR
b:make	b?GF
b:man	V@>S
b:management	V8XM
b:manager	=SAU
b:mandate	*JUl
b:manufacturer's	H@Hc
b:mar	N;>]
b:march	<YLX
b:margaret	Va8>
b:mark	AC?f
b:marri	792n
b:match	4D<v
b:maternity	8HJe
b:math	8WA_
b:matrícula	e?)G
b:matur	U_4?
b:maturity	Gi8>
b:max	ABHe
b:me	[4PO
b:meal	]PZ:
b:mean	bfW"
b:medical	2JpA
b:meet	K;M]
b:member	aM9I
b:membership	(m7D
b:mend	>TC[
b:menu	35Oj
b:merci	Z8g,
b:meter	;8Nn
b:mi	O93[
b:mick	KP?X
b:mid	JBFc
b:midnight	R[9I
b:might	d>@I
b:mile	4VAT
b:milk	7AFp
b:mill	YH>S
b:mind	Q<SP
b:mini	@AKh
b:minibu	aJJB
b:minimum	KsE<
b:minorée	fJB>
b:minut	9=V[
b:minute	=EZZ
b:mir	]DT<
b:miss	d;HF
b:mit	:WZE
b:mobile	CS6[
b:mois	7X]A
b:mon	M2mD
b:monday	T5QX
b:money	sE+B
b:month	WY?G
b:month's	YA;S
b:monthly	aJ4B
b:more	-RMc
b:mortgage	RF1V
b:most	C?_O
b:mot	0j.R
b:motion	=DaG
b:motor	7OI[
b:move	9BV^
b:moved	1._d
b:mr	N-T]
b:mrs	N=Da
b:mulhearne	<7Do
b:multa	X==Q
b:mum	ABJd
b:museum	7IId
b:muss	[];9
b:must	[WO;
b:möchten	:T]<
b:möglich	7UMV
b:n	IV>R
b:nach	YVO:
b:nacimiento	EGGd
b:name	6EiG
b:namely	cKH?
b:national	?@@h
b:natural	Bj=5
b:ne	"Z4h
b:near	E>Bh
b:nearly	:hKD
b:need	[Na.
b:needn't	7=Bk
b:neft	CKLa
b:neighbour	7>Bm
b:net	a?<L
b:nets	W7@S
b:neuer	EHIb
b:new	AFOa
b:niet	5]:_
b:nine	G?Bb
b:no	@MHb
b:noch	Ia>D
b:nog	@[>K
b:nominat	9IKg
b:nomination	3<cK
b:non	U>@V
b:noon	UMV<
b:normal	S>9_
b:normally	7><p
b:northbound	@HGe
b:nos	>:@i
b:note	H:5k
b:noth	ED0h
b:notic	4b7W
b:notice	=NE]
b:notre	_aA3
b:nov	DGJc
b:nr	;[ES
b:nummer	CGFc
b:nur	6O6d
b:nurs	^QE@
b:nurse	9EIa
b:ny	aMLA
b:nächste	9VW@
b:née	FCHd
b:o	FE?_
b:oa	DJJd
b:objection	)9}.
b:ochoa	[+Ea
b:offence	6:Er
b:offer	0#R~
b:office	M6^M
b:officer	AJcH
b:ohne	aY:>
b:old	3KAk
b:once	WYK>
b:one	]XE?
b:one's	6A;s
b:ones	bIHA
b:online	Q5aD
b:open	?:X_
b:operation	Q<G_
b:opt	:7h@
b:optician	EgCB
b:option	O?UP
b:order	KC>d
b:ordinary	65<v
b:organ	KDAa
b:original	7:Th
b:otherwise	k]>1
b:our	M"D|
b:outage	E7An
b:outside	3S<Y
b:outstand	e8P<
b:outward	?C;l
b:overdraft	8gGM
b:overdue	N;7f
b:overpaid	Q<K_
b:overtime	2?a^
b:owe	g/7N
b:owed	_76K
b:own	6EU]
b:owner	X0IU
b:p	<JZT
b:package	MiA4
b:paga	a<a.
b:page	>HdM
b:pago	T49W
b:paid	OG>b
b:paiement	bBKA
b:paint	Z2:a
b:painter	;<:n
b:pair	EFEb
b:panto	I<7j
b:paper	2aPS
b:parade	=>Bi
b:parcel	;1Jj
b:parent	KK+b
b:parish	cQ7B
b:park	NCbH
b:part	m80C
b:partir	M=Ba
b:party	49Vj
b:parvenir	aQ3B
b:pas	DV5X
b:pass	1h8J
b:passport	&BjW
b:password	@T=S
b:past	]a::
b:patient	OF:a
b:pay	u=:M
b:payable	f4:P
b:payer	ZS4C
b:payez	i6:A
b:paying	g3FC
b:payment	n7:Q
b:paynow	aC6O
b:payroll	8@Pm
b:pays	M63b
b:penalty	b@;J
b:pencill	AE3s
b:people	4<Vd
b:per	aO?H
b:periode	C:Hn
b:periodo	R;A]
b:permission	<SQS
b:permit	8zH/
b:permitt	<RDd
b:person	H?YQ
b:personal	=EAb
b:personalauswei	LaIB
b:photo	@3aN
b:photograph	26q=
b:piano	a<=T
b:pick	?=Ta
b:pitch	RsA.
b:plac	A5Xa
b:plan	MjM6
b:plann	L8<a
b:plant	9=9m
b:plate	7^=L
b:play	JR9S
b:plazo	I;aO
b:please	VJa4
b:pledge	g8D?
b:pls	a@L=
b:plumber	HE@a
b:point	13Ok
b:policy	3jJF
b:poll	>59u
b:pool	4K5f
b:port	>M;a
b:portal	47eP
b:portion	h::V
b:pos	BDGi
b:position	<aJQ
b:possession	=bBG
b:possible	oAF7
b:postal	?a[<
b:postmark	b50M
b:pot	J@<b
b:pound	eB;F
b:pour	7PSQ
b:power	>Z2U
b:practical	HHDb
b:practice	UU>L
b:pre	6RcO
b:premis	4nA=
b:premium	lE;?
b:prend	?YAK
b:prepar	69@{
b:present	Il=E
b:presentation	ELcA
b:president	@CCj
b:previou	0&D~
b:pric	6:;q
b:price	N84o
b:primary	CIFf
b:print	OA=[
b:prior	dCI@
b:prize	48;u
b:pro	f:CH
b:process	4:As
b:prochain	@4_M
b:prochaine	LJDa
b:produc	DBLg
b:product	6_<L
b:professional	JgK:
b:project	R=B[
b:promis	L32a
b:promise	GpA0
b:promoción	63Fp
b:promotion	@-Ev
b:proof	34s<
b:property	a0;W
b:protect	6j:C
b:protection	@s@+
b:provid	mKJ7
b:prélevé	oBH2
b:prélèvement	o3A<
b:prévu	C<[Q
b:próxima	6]:K
b:publish	<;;l
b:publisher	8CCi
b:puede	R;k-
b:pune	KDIb
b:purchase	9U?^
b:put	P5aN
b:póliza	6I>b
b:q	U?:Z
b:quarter	QA9Z
b:quarterly	5YDa
b:questionnaire	8@q4
b:quid	h=4B
b:quimper	D@Dh
b:quotation	449s
b:quote	;5Fn
b:r	Q;A[
b:rabi	0IfF
b:race	N25e
b:railcard	EfE=
b:rain	;:>p
b:rais	+BXo
b:ramp	FBJe
b:ran	B0Fp
b:rata	Y89S
b:rate	QV:P
b:rather	K[S5
b:rawcliffe	a<=R
b:rd	T<<V
b:re	G;M^
b:read	=AW]
b:reader	Eb<C
b:ready	@+Rc
b:real	Z=YB
b:rebate	@6Ak
b:receipt	S8MZ
b:receiv	E@Gj
b:receive	IN1_
b:rechnung	Y@FP
b:rechnungsbetrag	GG?^
b:rechnungsdatum	:?Cl
b:recibo	V49W
b:reckon	LN?Y
b:reconfirm	Ae9H
b:red	Afa/
b:redeem	?P4a
b:redirection	JaL@
b:reduc	KdD?
b:reducción	dEB?
b:ref	8UCY
b:reference	S=XN
b:refill	7W7W
b:refresher	6S?a
b:refund	'9?~
b:reg	>EAp
b:register	=?aU
b:registration	WT:L
b:registry	K<TU
b:rego	Fh5D
b:rehearsal	N:Ba
b:reimbursement	5?Bp
b:releas	>3Al
b:release	=<@k
b:relevé	389t
b:remain	ca66
b:remind	SaG8
b:reminder	.?Qk
b:remit	h16I
b:remitt	V@?T
b:ren	@TET
b:rendez	LB>]
b:rendre	M4i-
b:renew	P]?D
b:renewal	1i,L
b:rent	_F=M
b:rental	VdJ6
b:reopen	>7?o
b:repair	,D7j
b:repay	a<;N
b:repayment	t099
b:repeat	DV@Y
b:replac	1P:i
b:replace	WJ4Q
b:replacement	]/:T
b:reply	%.aY
b:request	[,cC
b:requir	Wd'B
b:reserv	2EP^
b:reserve	<C>i
b:residence	CX=Q
b:resident	8R:]
b:respect	8[LO
b:rest	pH,>
b:result	9J7q
b:resurfac	HDHd
b:retest	>[i/
b:retir	E<Ao
b:retirement	:@Jk
b:return	/3jU
b:rev	?@Dj
b:revenue	Q9:[
b:review	%(Zt
b:reward	FCHg
b:reçu	0B=t
b:reçue	5Y=[
b:riding	O?AX
b:rijbewij	Em>5
b:ring	L9aI
b:rise	?>Kf
b:river	:X[G
b:roll	=8WZ
b:rond	QC@X
b:roof	A@Fc
b:rosslare	JHCe
b:rota	5;ZX
b:round	P/Eg
b:rs	Q@HU
b:rsvp	5/fN
b:rt	DBLg
b:runn	6QE]
b:runs	KX9R
b:règlement	k8?>
b:régler	q58:
b:s	SYX<
b:sa	;UH]
b:safe	Na<H
b:safety	;l@=
b:said	e8MA
b:sail	;Y8P
b:sailing	HILa
b:salari	AFNc
b:salary	B2En
b:saldo	^8=N
b:sale	?*E~
b:salt	?=YY
b:sampl	B=<j
b:sample	@;aa
b:sans	RRZ8
b:sat	D@ZO
b:saturday	X>UI
b:save	:FHj
b:saved	DGJa
b:saver	;jA;
b:saw	:;Ep
b:say	YC[<
b:scadenza	P[?D
b:scaffold	48=s
b:scan	1.Vd
b:schedul	a;;M
b:schedule	0?eR
b:scheme	,O>o
b:school	@RIZ
b:scout	WQ@Q
b:screen	4EY]
b:scrutineer	=:o/
b:seal	48Nh
b:search	ICJa
b:seat	f>Y<
b:second	t64C
b:secretary	VK_:
b:secur	F[?Q
b:security	HP>X
b:see	dR-F
b:seed	H?6f
b:seen	HA@g
b:seguro	MN8X
b:seit	95At
b:self	a?BO
b:sell	3N8h
b:seller	=:8l
b:semester	O=XP
b:send	H:mB
b:senior	WT:J
b:sent	44Xk
b:sera	K31f
b:seront	LF;a
b:serv	2@4x
b:servic	3NJ]
b:service	@PGV
b:será	<QBa
b:set	X:5[
b:settl	R:4]
b:settle	~121
b:settlement	q<A5
b:shall	NS?R
b:shar	83Tl
b:share	RL8T
b:she	%KVa
b:shed	.dHY
b:sheet	<9gG
b:sheila	fJF;
b:shift	NW;Q
b:ship	O3>a
b:shoe	8AaO
b:shop	LO,]
b:shopp	YD@R
b:short	:WHZ
b:should	I<YV
b:shout	6;gG
b:shown	I6Aj
b:sich	2V_C
b:side	6;>t
b:sie	MJ_@
b:sig	B=@f
b:sight	Ra:G
b:sign	=DaT
b:signature	*IGb
b:signé	;B]V
b:sim	?XLN
b:sin	_<7M
b:since	-DGt
b:sind	_2UB
b:sing	@EEi
b:singapore	P5_E
b:sit	a6:a
b:site	Gi5E
b:sits	LC4f
b:six	@FWT
b:skip	;Q>_
b:skonto	cJM@
b:slip	L=u,
b:slot	+9^^
b:small	<>Hk
b:snow	O;D^
b:so	cWC:
b:society	N=E]
b:sofa	[9?Y
b:soit	v4P&
b:solar	>?Jh
b:sold	.05~
b:solicitor	0;9m
b:some	<A<m
b:someth	2]LM
b:somit	Qf@7
b:somme	d:3G
b:son	6n=>
b:sonntag	ABFg
b:sorry	S<AW
b:sort	S?=Y
b:spare	5;<n
b:special	95@t
b:speed	M8Fa
b:spend	(fIN
b:spent	Ue:<
b:sport	DF9d
b:spot	X]>G
b:spread	aBHI
b:spring	@?7m
b:square	OD=W
b:staat	3CDt
b:staff	6BKh
b:stage	aLKB
b:stair	AGeD
b:stairwell	6KBd
b:stall	;PD^
b:stamp	^a3<
b:start	C<Jg
b:state	D]@P
b:statement	:9Lu
b:station	.<Uh
b:statu	CdDK
b:stay	JW4T
b:step	V=a=
b:sticker	9f8D
b:stitch	8@=n
b:stood	?>aS
b:stop	LfO5
b:stopp	0]HW
b:storage	0lY:
b:store	8ZXM
b:street	,@Mn
b:strike	42Cy
b:student	8Z9a
b:studio	Sa4D
b:study	AeA=
b:su	?kEA
b:submit	<Bj>
b:submitt	>0aQ
b:subscription	Mx70
b:such	Y=BS
b:sum	n=4F
b:summary	7?Hn
b:summer	<3a[
b:summon	7CaS
b:sun	<2_N
b:sunday	Z/WM
b:supper	7;Rg
b:suppli	@aCC
b:supplier	G>7c
b:supply	9<9r
b:support	;e:G
b:sur	GFk<
b:surcharge	a:>L
b:sure	kD6?
b:surgery	O=7a
b:survey	>;eG
b:swap	O2[N
b:sweep	=IDe
b:swim	Da<M
b:swimm	@S?X
b:switch	"aVS
b:system	:AY[
b:tab	jDD9
b:table	J8[R
b:tablet	5b[8
b:take	i6BN
b:taken	Q<=^
b:taking	S;ZJ
b:talk	/::x
b:tank	a;HN
b:tariff	9b<F
b:tarjeta	RfD4
b:tarn	:B]M
b:tast	7;>q
b:tax	TP7S
b:taxi	LX:Q
b:tb	@YJQ
b:te	R:*_
b:tea	3@aX
b:teach	>aGV
b:teacher	9JWU
b:team	K<aN
b:technician	=<Ag
b:telephone	E8?a
b:television	aJMD
b:tell	"Wr:
b:temporary	5Z:Q
b:ten	BC8j
b:tenancy	=e?H
b:tenant	:KI_
b:tenant's	;a>O
b:tenth	l9B9
b:term	M^@M
b:termin	Q:9]
b:termina	QS;N
b:terminat	5u86
b:terminate	5fR>
b:termine	<aAH
b:terrace	==WT
b:test	.KR[
b:tetanu	GU@W
b:text	2RQU
b:thank	4?Ey
b:that's	_h?%
b:theatre	9LAa
b:their	R%[R
b:then	D+^c
b:there	=P?^
b:there's	C2;r
b:therefore	ePB<
b:these	a^:<
b:they	6hT>
b:they'll	5Np3
b:they're	gN[4
b:thing	BFfE
b:think	=5p@
b:third	l5R5
b:thirty	T_==
b:those	eP?<
b:three	cE8K
b:through	Sg;?
b:thru	2Y;T
b:thu	8DS[
b:thur	M<6c
b:tick	^>a;
b:ticket	/YIU
b:till	J]>K
b:time	d>JF
b:timetable	;3:n
b:tin	WK]:
b:title	@>@r
b:titre	:V?U
b:tod	A8Ll
b:today	]K3Q
b:together	Ya><
b:told	A0Hn
b:tomorrow	a>9U
b:too	C:aS
b:took	-e5W
b:top	[I8O
b:tour	86=r
b:toward	.YdD
b:town	L7JY
b:trade	;i:D
b:train	8W;[
b:tram	>MHZ
b:tran	?=Dg
b:tranche	h6G=
b:transaction	A6>i
b:transfer	ZL8R
b:transferr	A@Ed
b:transport	U>AX
b:travaux	BEAd
b:travel	8e@K
b:treasurer	YQ7K
b:treat	:F;h
b:treatment	1HbN
b:tree	8?[V
b:trial	HS;S
b:trip	?DHe
b:truck	46>s
b:trust	E_<M
b:truste	U@>U
b:try	h?>?
b:tu	As6.
b:tue	>>]M
b:tues	X7RL
b:tuition	VC=V
b:turn	[W2G
b:tv	:=Bj
b:twelve	>fHB
b:tx	V;FX
b:type	69Am
b:typed	IE@j
b:u	c;HD
b:uiterlijk	aCR8
b:uiterste	T>AP
b:um	P[F6
b:un	Ea?J
b:und	T6A]
b:under	VW8J
b:unfit	N@Ma
b:union	BMIa
b:unit	=YIQ
b:university	1[@T
b:unles	~[/"
b:unpaid	d6<L
b:uns	?Zd*
b:unser	DZ=R
b:until	CaKI
b:updat	5LA^
b:update	]-RI
b:upi	FCCe
b:upload	/7|=
b:upon	aYF>
b:upto	aZ;=
b:ur	Cm8?
b:usage	F?Fg
b:usd	aVD>
b:use	9cFH
b:used	*c7a
b:using	5a<Y
b:usted	k?9G
b:usual	c=CE
b:uw	+lSB
b:vaccination	0]f7
b:vaccine	>=@n
b:valable	;^:Q
b:vale	37XW
b:valentine's	BHCd
b:valid	9a>S
b:validity	6oG4
b:valuation	36^W
b:value	7HYa
b:van	@TKT
b:vehicle	4cJH
b:vence	Zk=)
b:verliert	HbI@
b:verloopt	:b7D
b:vers	:@XS
b:versammlung	@HZO
b:versement	R?7Z
b:versé	4BCo
b:vertrag	=YAK
b:very	L@k5
b:vi	<?<p
b:view	5R>c
b:vigor	<M<[
b:village	5^RH
b:virement	,ACw
b:visa	GP8[
b:visit	0OEe
b:void	7dRK
b:vom	DCEl
b:von	VY>G
b:voor	HCaC
b:vor	a5:Q
b:voraussichtlich	:]DQ
b:vos	I9cB
b:vote	"7rV
b:voting	:3Br
b:votre	:hCI
b:voucher	0;No
b:válida	4X9T
b:vóór	?Sc8
b:wage	N=OS
b:wait	R?IU
b:waiv	KFaD
b:walk	>I8h
b:wallet	eF=I
b:want	cKX-
b:war	R?DW
b:ward	=:An
b:warehouse	CKEe
b:warranty	1m1>
b:was	0;G~
b:wash	>P;_
b:waste	:IBb
b:watch	?R=]
b:water	YT:G
b:wattle	KGCe
b:way	H<T]
b:we	_?@Z
b:we'll	a3CQ
b:we've	<LTV
b:wed	S4f9
b:wedd	H8TW
b:wednesday	I:UT
b:weds	P>aD
b:weekend	245x
b:weight	CIHa
b:welcome	;2_]
b:well	OW:J
b:wenn	bW76
b:went	63Bz
b:wer	U=WI
b:were	AHCj
b:what	a,^C
b:when	r:=@
b:where	:g;A
b:whereof	BHGb
b:while	9W@U
b:whitlock	@=Fi
b:whole	QZ:O
b:whose	lCB4
b:wie	KX8T
b:wij	a*VA
b:wind	=VAQ
b:window	KH7]
b:windscreen	Nm;3
b:winter	T??Z
b:wiped	5]CQ
b:wird	NH=Z
b:wish	WcN,
b:withdraw	E<cG
b:withdrawal	g=G=
b:withdrawn	OX?K
b:withhold	LT7[
b:within	O<NW
b:without	T&]T
b:witnes	@GGe
b:wochen	da>+
b:wohnung	=]EI
b:won	>DHk
b:won't	AL3c
b:wordt	Q*=e
b:work	5[9_
b:worker	;OE^
b:workshop	;>?i
b:world	DEAg
b:would	Z=MN
b:writ	4Rc:
b:write	'Pr<
b:written	D@=h
b:wrong	6=jH
b:wrote	;<Dq
b:wurde	96?p
b:x	=J=g
b:xxxx	]aE>
b:yard	G7Ho
b:year	OeN;
b:year's	@FSa
b:yearly	fD8B
b:yellow	;]]>
b:yes	<<Gd
b:yet	<RKW
b:york	aMLA
b:you'll	+^5i
b:you're	VX]5
b:your	CkKF
b:yourself	U9_>
b:yr	L[T?
b:z	@REZ
b:zahlbar	e-0I
b:zahlen	fB4K
b:zahlung	a3=N
b:zahlungsziel	fAC:
b:zeitraum	I=Gd
b:zero	]aG:
b:ziehen	jBE5
b:zone	:[<a
b:zu	k7>=
b:zur	:5Wa
b:zwei	lH?2
b:£	k@@O
b:ª	T<>S
b:à	aYT-
b:échéance	SR6K
b:été	69@w
b:über	7SCa
b:überweisen	N:1h
b:überweisung	_<4S
b:€	]>9[
b:₹	=IIk
bb:# #	>LEj
bb:# %	OS=T
bb:# :	Gl8E
bb:# a	cT;B
bb:# abc	>WCN
bb:# am	=gY9
bb:# and	a@NH
bb:# are	NdC:
bb:# at	TM=N
bb:# b	%[UO
bb:# back	<<-s
bb:# becom	dLL?
bb:# before	m-T7
bb:# bill	0UJa
bb:# by	z9=7
bb:# can	ShF/
bb:# cash	/HMq
bb:# check	5HJm
bb:# clos	eHH@
bb:# come	[<LL
bb:# credit	5IKk
bb:# date	>DHs
bb:# dated	9HLl
bb:# de	A>Lb
bb:# delinquent	aJLA
bb:# deposit	ML?_
bb:# dob	F>Lh
bb:# dollar	m58E
bb:# done	bHI?
bb:# due	Z<UF
bb:# e	?Ke>
bb:# ends	>jI<
bb:# eur	Z=?N
bb:# euro	_3=K
bb:# expir	4lH9
bb:# fall	fXI5
bb:# first	4GMk
bb:# for	aL9J
bb:# from	gABC
bb:# gb	DdF?
bb:# goes	F8Ha
bb:# h	[T5L
bb:# has	r88>
bb:# hour	?Q[N
bb:# hrs	9U_E
bb:# if	QD=Z
bb:# in	M6WQ
bb:# invoice	=NOe
bb:# is	|M=+
bb:# issu	:XGY
bb:# issue	BBNe
bb:# kg	Y@GM
bb:# km	?IKd
bb:# ksh	dAJ?
bb:# kwh	FAKb
bb:# l	P7F_
bb:# last	F;Ha
bb:# leav	fAJ=
bb:# month	7s?:
bb:# must	Y:7R
bb:# need	jJG;
bb:# next	8kE8
bb:# no	c>=J
bb:# of	PP;U
bb:# off	Y4GT
bb:# on	eEJA
bb:# open	@HHj
bb:# order	;HLj
bb:# out	g?I>
bb:# p	Hd;H
bb:# paid	4=Jq
bb:# per	]XH>
bb:# period	J:Lh
bb:# r	7aKP
bb:# rd	6HIn
bb:# reach	FcEK
bb:# receiv	0KGt
bb:# reg	HKJa
bb:# room	?ILd
bb:# s	X3TL
bb:# sat	WB;R
bb:# shall	>HIa
bb:# should	@DXU
bb:# so	XS5H
bb:# st	]CZ=
bb:# statement	EJNa
bb:# th	O/>^
bb:# that	2HLo
bb:# this	;HMi
bb:# through	g41G
bb:# till	6@Jo
bb:# to	o1HD
bb:# total	8MJh
bb:# unit	JDLa
bb:# until	K6?b
bb:# usd	bMKA
bb:# vom	GGKa
bb:# want	eOL=
bb:# we	CDKa
bb:# week	GOh;
bb:# were	.KJt
bb:# which	O=;[
bb:# within	E@?c
bb:# wordt	rGL.
bb:# x	D7Gj
bb:# year	"[9[
bb:# your	;iI<
bb:# {x}	1lBH
bb:# ª	T<>S
bb:# €	a:;Z
bb:$ #	hG@J
bb:% #	;DLk
bb:% $	5aNG
bb:% from	F>Nh
bb:% off	P8G]
bb:. by	W?_6
bb:. date	B@Fj
bb:. on	T^E=
bb:: $	[@EI
bb:: a	]:CG
bb:: clos	2jA>
bb:: del	[F@L
bb:: in	YaF=
bb:: invoice	9MIj
bb:: it	:nH5
bb:: last	2EGm
bb:: mr	DEBi
bb:: must	EaT5
bb:: no	1A;q
bb:: on	AKFe
bb:: pay	T9AQ
bb:: saturday	7@[P
bb:: the	QH3Y
bb:: to	BZa<
bb:: we	QA?U
bb:: you	fM2>
bb:: your	faL,
bb:: {x}	VnB4
bb:: £	d;>D
bb:: €	T?FP
bb:; the	U[:E
bb:; we	V>AR
bb:a #	KP8V
bb:a card	hA9Y
bb:a check	g80J
bb:a cheque	nC3>
bb:a close	EeI>
bb:a copy	=Xk3
bb:a free	J3Bp
bb:a head	cDHC
bb:a m	8VEV
bb:a member	ToC.
bb:a new	ER<U
bb:a partir	D=Bf
bb:a table	DKk;
bb:a year	?gJC
bb:a été	69Et
bb:ab dem	6;Gn
bb:abc #	>WCN
bb:able to	NX:N
bb:about the	/F]V
bb:abrechnungszeitraum :	I@Hf
bb:abzug bis	aIID
bb:accept by	8gT6
bb:account #	=JKh
bb:account :	8@Jt
bb:account before	X^9J
bb:account by	LU/Z
bb:account ending	6LMk
bb:account for	ICCa
bb:account number	gJI:
bb:account of	=KNc
bb:account on	a;GJ
bb:account to	a:AP
bb:account was	9KMh
bb:ach deposit	?NOb
bb:admission :	FFKd
bb:after your	=EDb
bb:again by	<GOe
bb:again from	@F9k
bb:again on	^<4T
bb:agreement come	HdJ=
bb:agreement dated	IEKc
bb:agreement is	IGLc
bb:agreement sign	=?In
bb:agreement you	5ZDR
bb:allow until	>>Fh
bb:along with	SI=W
bb:am {x}	]6UG
bb:amount :	9LMh
bb:amount due	ZF@K
bb:amount will	@MKd
bb:an end	@]BL
bb:and #	5:Du
bb:and a	46Oo
bb:and content	B@De
bb:and i	W<DM
bb:and is	qCa*
bb:and it	O>>^
bb:and let	;MeE
bb:and now	6h?V
bb:and pay	v=?4
bb:and reopen	FFHe
bb:and send	19y.
bb:and should	MA=d
bb:and the	Tga(
bb:and two	:9Qb
bb:and we'll	P>c;
bb:and will	.X@h
bb:and you	X;;W
bb:and your	S2ZU
bb:annual meet	;I:t
bb:any day	N66e
bb:any time	V6LT
bb:appear on	:IDj
bb:appli from	I1Jq
bb:appli until	?h@@
bb:aprè le	;jD7
bb:are #	fEFE
bb:are due	N3aH
bb:are in	@L9_
bb:are on	1ObF
bb:are open	?<aJ
bb:are to	9DY]
bb:are up	EsA,
bb:arriv by	N?GZ
bb:arriv on	7>Jq
bb:arrive by	M-NX
bb:arrive à	9gA=
bb:as a	CpX-
bb:as at	;?Is
bb:as far	BhE7
bb:as from	<RKS
bb:as of	8@Jx
bb:as on	F<Gj
bb:as you	6YDV
bb:ask for	M@c?
bb:ask us	FLaA
bb:asked for	W98S
bb:asked to	G^?W
bb:assessment on	;JaI
bb:at #	SmT,
bb:at :	FFFe
bb:at any	Z7_<
bb:at its	>LMe
bb:at least	=[LU
bb:at midnight	McF>
bb:at noon	^J1J
bb:at our	8ZPV
bb:at your	BHCb
bb:auction on	CGHe
bb:automatically on	S7Ja
bb:autopay schedul	bJL>
bb:avant le	?JZL
bb:avise ante	?Ce<
bb:b #	JEk7
bb:b .	=fDA
bb:b :	dJ>A
bb:b exp	ImK3
bb:baby is	5F2q
bb:back at	6WWG
bb:back by	<;ZW
bb:back for	Ge6E
bb:back in	WQY:
bb:back on	aE>I
bb:back the	A6k@
bb:back to	=AbN
bb:back with	?D]Q
bb:balanc payment	iNN8
bb:balance #	T?AT
bb:balance $	aON@
bb:balance as	@HOf
bb:balance at	0DJw
bb:balance is	gJN<
bb:balance on	,CG|
bb:balance transfer	;oL6
bb:bank account	Ja>R
bb:bank on	i?E>
bb:bank transfer	=;@i
bb:bank will	xBJ*
bb:be able	NX:N
bb:be added	I?E_
bb:be at	EO5_
bb:be back	G5Ih
bb:be bill	s;M1
bb:be charg	t"C8
bb:be claim	ZLU?
bb:be clear	oFC6
bb:be clos	6CFe
bb:be collect	K?8d
bb:be credit	J=Ec
bb:be deliver	>E^L
bb:be draft	CMNa
bb:be finish	>EFa
bb:be given	mG>7
bb:be grateful	iLG=
bb:be hand	9@_[
bb:be held	=H_M
bb:be here	[C@O
bb:be in	XN+[
bb:be includ	8DLl
bb:be lodg	X1b3
bb:be made	P:KX
bb:be mail	8@>r
bb:be no	IIFa
bb:be off	0X9b
bb:be on	+<pI
bb:be out	1[5X
bb:be paid	g0?O
bb:be post	??Gi
bb:be produc	EJNa
bb:be put	B^a?
bb:be ready	:?_P
bb:be receiv	k<N0
bb:be releas	?JMd
bb:be renew	3iDD
bb:be replac	<e?E
bb:be return	DAbD
bb:be sent	H<YR
bb:be settl	m>:9
bb:be shut	>;Km
bb:be sold	=CDe
bb:be spent	0g@C
bb:be submitt	F5m2
bb:be taken	b<IF
bb:be there	M?;a
bb:be used	4b9N
bb:be with	D5Pd
bb:bedrag staat	8KMh
bb:bedrag uiterlijk	eJF<
bb:been due	=:Fo
bb:been on	F<Bm
bb:been paid	Y?[>
bb:before i	aJI@
bb:before it	8?Bp
bb:before midnight	?PE_
bb:before the	w5(>
bb:before we	_9QE
bb:before you	~-.*
bb:began on	E<Gh
bb:begin :	KCKa
bb:begin on	6NFe
bb:beginn balance	=NOd
bb:bei zahlung	aMN>
bb:below by	]JU6
bb:betalen vóór	b@;C
bb:betrag bis	aF@J
bb:between #	ABEi
bb:between {x}	EHIi
bb:bill around	DDJf
bb:bill by	aA>F
bb:bill date	?VDZ
bb:bill due	9JAi
bb:bill for	BDJg
bb:bill period	=@Lp
bb:bill to	t@H0
bb:birth :	KHLa
bb:birth date	GCIi
bb:bis :	_F-J
bb:bis spätesten	KW;W
bb:bitte bis	R6i,
bb:bitte zahlen	fG;D
bb:bitten um	M9a6
bb:blood test	DBd>
bb:book #	D:Eo
bb:book :	?8?p
bb:book a	D<;l
bb:book before	3@5x
bb:book by	&c=^
bb:book for	95Sc
bb:book in	B:p8
bb:book on	r?=1
bb:book your	B8_N
bb:born on	CHMb
bb:box #	;R?_
bb:branch by	UJX=
bb:bring it	/Ga[
bb:bring this	L:8l
bb:brought forward	EJ?a
bb:bus pass	@dH>
bb:but only	8iY2
bb:by #	USh+
bb:by :	l1AH
bb:by bank	=>Bg
bb:by candlelight	FHFa
bb:by card	?=Fd
bb:by close	_:DJ
bb:by fri	eJE?
bb:by friday	JOa:
bb:by monday	Ok54
bb:by noon	=YSL
bb:by our	aGGC
bb:by paying	uA?+
bb:by sat	gMC<
bb:by sunday	cLH?
bb:by the	_C6O
bb:by thursday	DaMC
bb:by us	>F9f
bb:by wednesday	[UK:
bb:by you	z890
bb:by your	9HKh
bb:by {x}	G9Ea
bb:c #	LT;O
bb:caduca el	0e?G
bb:call for	Z^:7
bb:call us	7Th5
bb:can ask	BDf:
bb:can be	@RGZ
bb:can do	12Qg
bb:can hold	i8;K
bb:can still	NXP?
bb:can you	VaJ'
bb:can't be	<r:1
bb:cancell on	KAJd
bb:car insurance	LbNB
bb:car park	MCHa
bb:card #	Z.Ga
bb:card :	0jB?
bb:card again	a=GG
bb:card by	I,Ka
bb:card ending	aSI?
bb:card expir	?YBL
bb:card in	8AKf
bb:card on	^2HL
bb:card valid	HnG6
bb:card will	oKM.
bb:card you	9Q^J
bb:care of	c??G
bb:carol by	FHFa
bb:carri out	DH@_
bb:carte de	<W8T
bb:ceas to	FiI:
bb:cease on	@XFM
bb:cease to	6z=(
bb:certificate is	Fa?D
bb:certificate laps	IfC:
bb:certificate valid	JiJ2
bb:cette somme	Z?<N
bb:chang to	=5>r
bb:change on	FK9g
bb:charg on	];JH
bb:charg to	R4JT
bb:charge for	8:Eq
bb:charge of	BBDd
bb:check #	iLN8
bb:check $	=KNf
bb:check at	eH@@
bb:check by	t?=-
bb:check date	7@Jp
bb:check for	79>o
bb:check in	G<Bm
bb:check out	1SAW
bb:check up	67aQ
bb:check will	:BHk
bb:cheque for	cID@
bb:christma :	8BDk
bb:claim #	HDGc
bb:claim for	>PYL
bb:claim on	aMNA
bb:clas #	:q:2
bb:clear by	z=62
bb:clear fund	fGK@
bb:clear on	4FGn
bb:clear the	WGa.
bb:clos :	?EGm
bb:clos for	I7:o
bb:clos from	HDHh
bb:clos its	j:C9
bb:clos on	=bHI
bb:clos to	V0=e
bb:close of	WU=E
bb:close on	ESg=
bb:coach leav	9HGk
bb:collect :	EHDf
bb:collect from	:<@q
bb:collect it	)Cei
bb:collect on	cEED
bb:collect the	fG]4
bb:collect this	eNG<
bb:come and	4QPc
bb:come back	VT?J
bb:come by	bC.T
bb:come down	W4JY
bb:come home	bEDD
bb:come in	OE=[
bb:come off	Rm84
bb:come on	%5Wb
bb:come out	S?DU
bb:come to	=]PH
bb:coming up	dXC;
bb:commenc on	AAKe
bb:commence on	<@Jg
bb:complete the	[HU?
bb:completion is	CHKe
bb:compte le	^E:G
bb:concert is	:IGe
bb:conclud on	7l>;
bb:confirm that	=HDc
bb:confirm your	>ERa
bb:constaté le	=JIh
bb:contract is	>jE<
bb:contract with	B=Fe
bb:copy by	>CO[
bb:could you	eD?G
bb:coupon expir	E<Jd
bb:court on	7:dL
bb:cover ends	MkI6
bb:cover from	C<Gh
bb:cover start	J5If
bb:cover to	?lA6
bb:cover you	:DCa
bb:credit card	S9HZ
bb:credit on	:ELk
bb:credit to	L>?^
bb:crown court	A8WW
bb:cs #	HKKa
bb:current account	BGLb
bb:current month	DINd
bb:cut off	k?C;
bb:d o	D<Hh
bb:dagteken :	ACEg
bb:das geld	T8HT
bb:date and	FIIb
bb:date de	<;Ap
bb:date description	@IKe
bb:date due	v1T"
bb:date for	xVA#
bb:date is	.H=e
bb:date limite	q4D2
bb:date mail	EBIe
bb:date of	BLJb
bb:date on	?lJ6
bb:date prepar	K@Kd
bb:date s	?aFI
bb:date time	DIJd
bb:date transaction	8HGe
bb:date {x}	j_J.
bb:dated :	>=Dv
bb:dated as	KHLa
bb:datum :	EBGg
bb:day :	%R3f
bb:day before	g7:H
bb:day for	gJZ3
bb:day is	Je8C
bb:day of	4a;P
bb:day to	fDa3
bb:day with	>O7a
bb:day you	:aDL
bb:days :	p@G6
bb:days ahead	c@@I
bb:days and	7aYH
bb:days from	E@Ma
bb:days of	LO1V
bb:days so	N9Cd
bb:de #	bB8H
bb:de cargo	[B?J
bb:de emisión	=ABi
bb:de facturación	AEHf
bb:de la	AX.Z
bb:de nacimiento	EGGd
bb:de nous	FSZ=
bb:de pago	e@D?
bb:de paiement	bBKA
bb:deal on	;>Kg
bb:dear sir	F;If
bb:debit order	kHJ5
bb:deduct from	sEM.
bb:del #	J>b>
bb:del {x}	NCaD
bb:delinquent after	d;ID
bb:delinquent if	aIG9
bb:deliver by	>EXP
bb:deliver on	>Ah?
bb:delivery on	EBHe
bb:deposit at	aKHB
bb:deposit on	<HMh
bb:der betrag	bA?B
bb:detail by	8^a6
bb:die zeit	@YIL
bb:dies on	Mc>=
bb:direct debit	H?N^
bb:direct deposit	6NKj
bb:disappear on	9a]=
bb:disregard the	=LJe
bb:do it	3>aS
bb:do not	7<Ya
bb:do so	^^N'
bb:dob :	HDIf
bb:doc no	@KNe
bb:done by	:7_S
bb:done on	/k;E
bb:door on	DDLa
bb:down for	b3HJ
bb:down on	7^FP
bb:draft on	CMNa
bb:draw of	CJLb
bb:drop it	R<aH
bb:drop off	Ba;O
bb:due :	TS[5
bb:due after	j=H:
bb:due around	CCAa
bb:due back	-@q8
bb:due before	@e*S
bb:due by	BZ9^
bb:due date	w44:
bb:due for	9PPT
bb:due in	AAGa
bb:due on	S0TU
bb:due to	"Y8t
bb:e #	DCGb
bb:e .	VN@L
bb:e mail	1XVP
bb:each month	<DMf
bb:early bird	CAIi
bb:early on	?DMc
bb:ee ee	GFAb
bb:effect from	<YGQ
bb:effect on	>aHM
bb:effective :	E@Ii
bb:effective date	]@HO
bb:effective {x}	KxJ(
bb:employment :	ECJb
bb:en la	C;[Q
bb:en vigor	<M<[
bb:end :	2GC_
bb:end date	5xA+
bb:end of	lc>+
bb:ended on	=4?v
bb:endet am	5V5T
bb:ends :	DW?L
bb:ends at	>W<Q
bb:ends on	-a;P
bb:entre le	;AVY
bb:entro il	[Pb'
bb:estimat delivery	FBAf
bb:et le	S>UM
bb:eur #	aLGB
bb:exam :	KDd@
bb:exchange rate	?8Di
bb:exigible le	a;GE
bb:exp .	9PCU
bb:expect it	DD>a
bb:expect to	-36~
bb:expir #	7_BF
bb:expir :	Xa>@
bb:expir at	7aLK
bb:expir on	-j>F
bb:expiration :	EnA1
bb:expiration date	:fB?
bb:expire le	BO@V
bb:expire on	3T]F
bb:expiry :	=W<O
bb:expiry date	>xF+
bb:expiry of	GtK-
bb:f .	VW?F
bb:facturación :	AEHf
bb:faire parvenir	jE;?
bb:fait à	A:>m
bb:fall away	4_LN
bb:fall due	tL93
bb:fall on	]3@L
bb:far as	BhE7
bb:fecha de	?AWY
bb:fee #	[?HM
bb:fee for	ACCg
bb:fee letter	8KNi
bb:fee period	>GMe
bb:fell due	=9=i
bb:file form	VF?P
bb:fill in	CJg;
bb:fin le	7T;R
bb:final bill	:KGh
bb:final date	jGI6
bb:final day	CR:W
bb:final instalment	D<If
bb:finanzreport nr	EGLb
bb:findet am	AGCc
bb:fine of	fJG=
bb:finish :	aQGE
bb:finish by	4-9y
bb:finish on	DhC?
bb:first aid	BFEa
bb:first day	K+R^
bb:first lesson	;G_R
bb:first match	:I=n
bb:first of	dEGB
bb:first one	gJD@
bb:first payment	?DFe
bb:first time	^;JM
bb:fixed for	GCHg
bb:fixed term	HaI@
bb:fixed until	=QHS
bb:flat #	<MBa
bb:follow by	6?:n
bb:for #	>SL[
bb:for $	AEJg
bb:for :	-Zk4
bb:for all	Y^H:
bb:for another	8F@k
bb:for anyone	:F?o
bb:for delivery	5??k
bb:for free	>gW/
bb:for good	aEBF
bb:for it	j3/I
bb:for new	;*Gw
bb:for one	@JI[
bb:for our	4aBU
bb:for payment	rBC3
bb:for renewal	;]AJ
bb:for the	a<AW
bb:for this	MPa@
bb:for three	BaLH
bb:for travel	?XJO
bb:for two	8hGB
bb:for you	?al1
bb:for {x}	M5Q]
bb:form #	QE=W
bb:form back	BLl5
bb:form by	M?RP
bb:form of	>GEk
bb:form to	=H[M
bb:forward #	EJ@b
bb:forward to	PDd=
bb:four week	W:SL
bb:free delivery	I6Lj
bb:free entry	<TCU
bb:free for	B<=n
bb:free to	HKGa
bb:free trial	GhJ;
bb:free until	_0UI
bb:fri {x}	II?c
bb:from #	+"ai
bb:from :	E:Km
bb:from monday	:IGi
bb:from the	6B[_
bb:from us	KS3Y
bb:from you	~<P(
bb:from your	}H<(
bb:from {x}	DjH?
bb:full amount	gEG<
bb:full by	dEEB
bb:fund by	W>;Y
bb:further to	:?Gl
bb:fällig am	_#a;
bb:für die	/TTT
bb:g #	?[HL
bb:gas used	G9Mj
bb:gate on	?:Do
bb:gave on	FCEh
bb:gave you	ZZB>
bb:geb .	DAFc
bb:geboren am	DAGh
bb:geldig tot	=W?Q
bb:get it	W2MS
bb:get your	;AdM
bb:get £	jJB9
bb:gift card	9;Io
bb:gilt bis	=F9c
bb:give you	jF3C
bb:given until	iFM9
bb:go back	19:|
bb:go on	MP<U
bb:go out	UP<N
bb:go to	Y6LP
bb:go up	4DHn
bb:goes back	9DCp
bb:goes on	/K9c
bb:goes out	e,GG
bb:goes up	2JHh
bb:good after	<gE@
bb:good for	;jD?
bb:good through	7UAQ
bb:good till	;PEY
bb:good to	:S>V
bb:good until	0R<a
bb:good up	;]FL
bb:got your	-CEu
bb:grant on	L>Le
bb:grant to	_YL;
bb:grateful for	fLD>
bb:ground rent	dCJ@
bb:guarantee on	AyH+
bb:gültig ab	F5Jm
bb:gültig bis	8W0T
bb:h #	V?CZ
bb:had your	U9@]
bb:half $	mMJ4
bb:half on	aHIB
bb:half price	4<@p
bb:half term	O88a
bb:half year	a@CH
bb:hall for	7JCm
bb:hall on	<DXZ
bb:hand by	UXU7
bb:hand in	F]b8
bb:hand it	<C9m
bb:hand on	^>=N
bb:hand out	M6?b
bb:hand over	V:A[
bb:has been	_4TP
bb:has to	_SH;
bb:has until	()ac
bb:hasta el	7MVP
bb:have a	FZ[5
bb:have been	:W@[
bb:have effect	IhH9
bb:have left	7m:<
bb:have not	TZ<H
bb:have paid	<BIh
bb:have the	<IIb
bb:have until	uI<0
bb:have you	=TFR
bb:have your	ea["
bb:haven't had	X?:^
bb:health form	CJg8
bb:hear from	O5PX
bb:held at	6EDl
bb:held on	>HEg
bb:held until	e6DC
bb:here by	t?82
bb:here on	IAIa
bb:het bedrag	g?:@
bb:hire :	Y?HQ
bb:hold for	:jE>
bb:hold good	7;@j
bb:hold it	Z<MN
bb:hold on	=T:Y
bb:hold until	4W7a
bb:holder :	=JaD
bb:home on	_5[A
bb:hope to	TC9V
bb:i do	jGE6
bb:i e	cZE0
bb:i have	oKA:
bb:i will	T4IS
bb:if it	V2@Z
bb:if it's	iGH;
bb:if paid	]B>J
bb:if the	]SQ:
bb:if this	hRT/
bb:if we	W_V3
bb:if you	2@Aw
bb:if you'd	TFb4
bb:ignore the	2GCo
bb:ihr personalauswei	LaIB
bb:ihr vertrag	L:Eg
bb:ihre kündigung	9]CO
bb:ihre zahlung	S:BV
bb:in #	^e95
bb:in a	]C:P
bb:in advance	jHF8
bb:in and	[CV@
bb:in any	/>Do
bb:in at	JBaB
bb:in before	aG[;
bb:in by	l0R6
bb:in for	X;1^
bb:in force	8]:O
bb:in full	W:DX
bb:in on	M14f
bb:in one	iAE<
bb:in order	@f=>
bb:in our	bGBH
bb:in the	R8cJ
bb:in this	9@Dg
bb:in three	4CNp
bb:in time	@PDa
bb:in writ	3[d+
bb:in your	%VPg
bb:income tax	KMFa
bb:installment $	hBI=
bb:instalment #	aHDB
bb:instalment of	aBHD
bb:instalment on	R=K^
bb:instalment will	DFFa
bb:instead of	G8Eg
bb:insurance :	CfD=
bb:insurance you	ChJ;
bb:interest free	?rH.
bb:interest on	2SIh
bb:interest paid	C=Lj
bb:interest rate	5SKW
bb:into a	aSI;
bb:into the	R8>^
bb:into your	"EE~
bb:inv #	;JKh
bb:invoice #	4ICq
bb:invoice date	FAHc
bb:is asked	x@G'
bb:is being	2QAa
bb:is book	6=Lh
bb:is by	O2d;
bb:is clear	nCG5
bb:is clos	(,3~
bb:is coming	ES@Y
bb:is dated	9jHC
bb:is effective	<<Gm
bb:is expir	?pM4
bb:is fixed	HFJb
bb:is free	8;@s
bb:is good	6k<?
bb:is grant	<dJ@
bb:is held	g7>?
bb:is in	DP+_
bb:is made	[?IS
bb:is need	U+XY
bb:is no	:SCR
bb:is not	1N?b
bb:is now	^0]H
bb:is on	4/Vn
bb:is only	>]9J
bb:is op	1.cZ
bb:is open	S<_E
bb:is over	:_8M
bb:is paid	kUC4
bb:is payable	]5@L
bb:is plann	U@FV
bb:is receiv	A=Kd
bb:is register	JqB1
bb:is terminat	HdM=
bb:is to	u?66
bb:is until	XeA3
bb:is up	2u5;
bb:is valid	5TAX
bb:is want	cFJ@
bb:is your	Cm<?
bb:issu by	7a8P
bb:issu on	J:Lh
bb:issu {x}	@LHY
bb:issue date	3JGg
bb:ist am	Y+6Y
bb:ist bis	8Y_<
bb:it arriv	cFI=
bb:it back	>U^J
bb:it by	[5JO
bb:it can	6p<@
bb:it from	R97Z
bb:it in	^VD?
bb:it is	baS(
bb:it isn't	O:VP
bb:it must	Z9>U
bb:it no	V;X?
bb:it off	gWW*
bb:it open	<SDa
bb:it out	D?WX
bb:it reach	hH><
bb:it should	S@<Z
bb:it so	^JS9
bb:it stop	/XJR
bb:it until	N3jD
bb:it up	ePB7
bb:it was	7OAi
bb:it will	'H8h
bb:it'll be	;8Ud
bb:it's due	Ra;@
bb:its close	AJ@Y
bb:its door	;BKg
bb:its end	IaLB
bb:its way	AJLa
bb:junta del	CFHd
bb:k #	G;Mi
bb:keep it	JZ^-
bb:keep the	eO9H
bb:kindly pay	iKG:
bb:know by	2Sh=
bb:ksh #	aB<K
bb:kundennummer #	BDHd
bb:kwh on	EAKb
bb:kx #	>YJO
bb:können sie	7bV.
bb:kündigung vom	H3Gh
bb:l #	K>Mg
bb:la junta	CFHd
bb:la période	EJNa
bb:lane will	CDHa
bb:laps on	4Y>T
bb:lapse on	=WDM
bb:last date	jRD3
bb:last day	LdQ9
bb:last done	>CDh
bb:last instalment	2@Es
bb:last one	Z;IL
bb:last payment	+CIv
bb:last until	9l;;
bb:last year	WD[4
bb:late fee	@JLb
bb:late on	QA;Z
bb:latest by	QF_4
bb:le {x}	PeY5
bb:lease term	>MLX
bb:leav the	-ZAh
bb:leav us	7=>r
bb:leav your	~>G"
bb:leave begin	H@Je
bb:leave canada	Mf?4
bb:leave your	c=FA
bb:left the	8h<E
bb:lesson on	cDJ?
bb:let me	C@fB
bb:let the	D;i=
bb:let us	SbD5
bb:let you	1T1e
bb:letter of	6DJq
bb:level #	F>=r
bb:licence for	7OFX
bb:licence to	CoG1
bb:lieu le	;<TV
bb:limite de	Sa@<
bb:list for	>=[V
bb:loan was	FAKe
bb:lodg at	a[46
bb:lodg by	I@f5
bb:lodg with	P?OV
bb:longer be	>QFU
bb:look again	9L[T
bb:look at	+8^g
bb:look for	JD;a
bb:look forward	PCd<
bb:look out	H;8e
bb:loopt tot	AR8V
bb:lot #	8?Jn
bb:lovely you're	IJe<
bb:läuft am	<TAQ
bb:made by	KJaC
bb:made in	@HVa
bb:made on	P@DZ
bb:mail by	69Hi
bb:mail it	aEIB
bb:make payment	eLG@
bb:make your	<:Zc
bb:maternity pay	8AJj
bb:matur on	.T<X
bb:maturity date	/eCJ
bb:may be	=BbL
bb:me before	bI=J
bb:me by	lJJ2
bb:me know	B@aK
bb:me on	7F?l
bb:meet :	@J<n
bb:meet on	cH@D
bb:meter read	BI?l
bb:mid term	JBFc
bb:minimum term	=uM.
bb:minut of	=DDj
bb:money by	d6:I
bb:money in	sI=1
bb:money is	_@DG
bb:money on	d?>?
bb:money should	0^7W
bb:month :	7XKW
bb:month and	FnL3
bb:month commenc	9UKR
bb:month end	a0CR
bb:month to	8CId
bb:move in	aF?L
bb:move to	U?4d
bb:moved out	HDGa
bb:must be	[aW*
bb:must end	96@m
bb:must have	UeP#
bb:must pay	F?;a
bb:must reach	R4VK
bb:n #	:QCY
bb:name :	7=@w
bb:nd half	tMI+
bb:need before	>X/Z
bb:need by	BZ^,
bb:need it	oI<<
bb:need not	+;Bw
bb:need the	fa@0
bb:need to	8UWS
bb:net pay	AMOa
bb:new price	Ye=0
bb:new rate	:=Mr
bb:new year	G4bF
bb:next :	b0]<
bb:next bill	J[;J
bb:next check	*b2X
bb:next draw	FJEb
bb:next due	-5bV
bb:next inspection	-gLD
bb:next meet	(=XW
bb:next meter	EMDf
bb:next payment	O<@X
bb:next schedul	;AAn
bb:next service	6Na>
bb:next statement	<JEk
bb:nicht bis	Sb:6
bb:night of	=8Do
bb:no .	:KEg
bb:no :	DDJl
bb:no good	9WaF
bb:no longer	>eE>
bb:noch bis	/XHQ
bb:nominat account	<JKd
bb:noon on	[RY/
bb:not after	kEF-
bb:not be	%j7Z
bb:not have	F>Ad
bb:not paid	};A&
bb:noth to	2JLo
bb:notice :	B:aY
bb:notice date	F<Ll
bb:notice of	ICLe
bb:now due	aJ@I
bb:now runs	;YHL
bb:nr .	@_FL
bb:number #	VS=K
bb:number :	,<Dy
bb:number by	S@ZF
bb:number on	FC7g
bb:nur noch	AR=X
bb:ny #	aMLA
bb:née le	FCHd
bb:o b	E<Hg
bb:of #	d=AN
bb:of account	@BIf
bb:of assessment	GFJd
bb:of birth	JHLd
bb:of charge	75]^
bb:of commencement	LBMb
bb:of date	AnL3
bb:of expiry	>vG0
bb:of grace	m?@.
bb:of hire	IELb
bb:of it	[QU7
bb:of one	@AOi
bb:of our	75^a
bb:of registration	D?Ni
bb:of the	:]OO
bb:of this	LY@N
bb:of travel	>fH>
bb:of which	?hH<
bb:of work	E3Kp
bb:of your	^PS?
bb:of £	EDGb
bb:of €	@CCe
bb:off a	D>Ja
bb:off for	^@FN
bb:off from	B9Il
bb:off in	>a?E
bb:off on	Fp98
bb:off the	%gYB
bb:off to	M99^
bb:off your	oKF5
bb:office :	YD=V
bb:office by	DSj-
bb:office clos	^=3N
bb:office is	a08c
bb:office on	+KBx
bb:ohne abzug	dHI@
bb:on #	;HEk
bb:on :	.J5w
bb:on account	iNN8
bb:on friday	jT;7
bb:on from	B@Lk
bb:on it	aS2J
bb:on its	BKNa
bb:on monday	T2QQ
bb:on our	NY:N
bb:on sale	F=Hj
bb:on sat	R@bA
bb:on saturday	HKk7
bb:on sunday	_=]6
bb:on this	4fBH
bb:on thur	7HEr
bb:on thursday	A:pA
bb:on to	7UWI
bb:on tuesday	Q:ZL
bb:on until	9OB[
bb:on wednesday	E4pB
bb:on your	AiO>
bb:on {x}	H4Qf
bb:one go	g@C?
bb:one on	Y@CQ
bb:one year	9LBa
bb:online before	cHW6
bb:online from	AL:l
bb:only if	WW]-
bb:only till	?MFa
bb:only until	@k>9
bb:only up	=N@Y
bb:open again	ILDc
bb:open balance	3HGo
bb:open day	S?ZB
bb:open for	4G6k
bb:open from	C/aN
bb:open on	/@9~
bb:open to	c=AD
bb:open until	W6]I
bb:open {x}	;>cN
bb:or about	=ECl
bb:or after	96Ir
bb:or before	aNO;
bb:or by	cG7M
bb:or transfer	nG@6
bb:order :	9aKW
bb:order before	5;>n
bb:order by	6SLa
bb:order of	>IFh
bb:order plac	=DRa
bb:order until	@[<K
bb:other half	jMF7
bb:our account	qIH2
bb:our client	fCE=
bb:our office	>aJS
bb:our reminder	CMIb
bb:out :	El=5
bb:out at	0RGl
bb:out by	7DZZ
bb:out for	G66h
bb:out in	5A_Z
bb:out of	PEk7
bb:out on	RY>J
bb:out to	2S>c
bb:out {x}	S5F_
bb:over #	5aAU
bb:over on	%a>W
bb:over the	Q<Ab
bb:over to	VB@Y
bb:page #	%@I~
bb:pago :	S>BS
bb:paid $	5NOk
bb:paid at	rDA0
bb:paid by	Z8>X
bb:paid for	AfEH
bb:paid in	BGEf
bb:paid on	R4AY
bb:paid out	18Iv
bb:paid the	1@Gp
bb:paid to	8TBZ
bb:paid until	oJE/
bb:paid up	Ut>%
bb:paid with	-EHz
bb:paid within	mE@8
bb:paid you	P:?Y
bb:paid £	>@Nj
bb:paid €	;LMh
bb:para el	/?As
bb:parent even	6?2w
bb:park permit	IgH=
bb:part #	J<E^
bb:partir del	D=Bf
bb:party on	a@AJ
bb:pass is	GoJ2
bb:passport expir	G?:c
bb:patient :	EHLb
bb:pay #	hDG:
bb:pay $	pJM5
bb:pay at	iJ><
bb:pay before	X89R
bb:pay by	|@:1
bb:pay date	*?Ky
bb:pay for	Ub9B
bb:pay in	aHH@
bb:pay it	KF>]
bb:pay noth	5FKm
bb:pay online	{G;*
bb:pay period	68Jt
bb:pay the	b<6K
bb:pay until	6aGR
bb:pay within	kML7
bb:pay without	fGH:
bb:pay you	"FD~
bb:pay your	^76L
bb:pay £	uIL.
bb:payable by	YA=Q
bb:payable on	d7BC
bb:payable to	"<:~
bb:payable with	CCAc
bb:paying the	^<9G
bb:payment #	Q@AT
bb:payment :	g@B>
bb:payment by	yB9/
bb:payment date	7FKg
bb:payment due	TA6S
bb:payment is	@1>m
bb:payment must	sD36
bb:payment of	GD?a
bb:payment on	K<Ha
bb:payment plan	S2DS
bb:payment receiv	0MNo
bb:payment to	=C:m
bb:per person	ELLa
bb:period :	@SFZ
bb:period beginn	F=Ji
bb:period ending	>>Dj
bb:period from	LbL@
bb:period of	VaH?
bb:period {x}	?^IM
bb:periodo :	<DEq
bb:periodo de	AEHf
bb:permit for	HeHB
bb:phone by	RF<^
bb:phone line	>O@[
bb:photo of	;;o7
bb:pick up	N-aX
bb:plac on	AH9o
bb:place on	;EIp
bb:plann for	X<5T
bb:please let	OEZ8
bb:please pay	zJD3
bb:please remit	cGCC
bb:please sign	;EXO
bb:please tell	CGb=
bb:plot #	>O?]
bb:pls pay	hJM<
bb:policy effective	H5Mn
bb:policy inception	@;Cg
bb:policy is	HbM?
bb:policy period	ErF3
bb:poll day	HGCc
bb:post by	R><W
bb:post on	FFFd
bb:post to	BECf
bb:postmark by	qF;1
bb:pour la	BaKD
bb:pour le	V5b5
bb:premis on	:dBF
bb:premium of	l?I5
bb:prend fin	?YAK
bb:prepar :	JBFe
bb:previou balance	4OOm
bb:pric valid	K:Lg
bb:price held	=GKa
bb:price is	kFD;
bb:price until	3UCb
bb:print :	HC<e
bb:print date	=EGg
bb:print on	eJI=
bb:prochain relevé	5=<m
bb:produc on	EJNa
bb:promoción válida	FAJb
bb:proof of	7<q2
bb:prélevé le	hCK9
bb:put it	]E;R
bb:période du	D=Kf
bb:r #	[7>U
bb:ran out	G<Je
bb:rate #	aHIB
bb:rate of	<UJW
bb:rate on	:rG4
bb:re :	;CDl
bb:reach the	JKc?
bb:reach us	i;U1
bb:reach you	%39~
bb:reach your	-DCt
bb:read :	dMH?
bb:read by	D?dA
bb:read date	IHMa
bb:read on	<GDk
bb:ready on	bMJA
bb:receiv :	BFJh
bb:receiv after	R>FQ
bb:receiv by	i6d"
bb:receiv on	CILb
bb:recibo de	L>C[
bb:record date	<CHh
bb:ref :	@>El
bb:refer to	IFEe
bb:reflect in	gLJ:
bb:refund to	<FLd
bb:register on	G@Dj
bb:registration expir	<KLX
bb:releas on	I>G]
bb:remain in	KdM@
bb:remit by	aFD@
bb:ren #	@TET
bb:rendez vous	9HAg
bb:renew automatically	91Kr
bb:renew by	,s.B
bb:renew on	i8GQ
bb:renew your	;EEj
bb:renewal on	6]AK
bb:rent account	@GJd
bb:rent for	;GIj
bb:rent is	[9DR
bb:reopen on	DGFd
bb:replac the	A?Gc
bb:reply by	6?Ia
bb:reply to	6=Ah
bb:report on	9@Bo
bb:report to	<8^T
bb:requir by	aa6&
bb:requir to	7Z9a
bb:retir on	H>Ig
bb:return by	DAe>
bb:return for	;8U_
bb:return it	?JS[
bb:return submitt	JJAb
bb:return the	=GXO
bb:return this	^J?T
bb:return to	18jR
bb:review your	F:Di
bb:right to	9@]Q
bb:rijbewij is	IkD6
bb:ring us	2@s2
bb:road tax	Nk<5
bb:room #	8ACi
bb:round on	I@TV
bb:royalty statement	@DDd
bb:rs #	KN:X
bb:rs .	g@a2
bb:rt #	DBLg
bb:run of	8JLk
bb:run out	Zj<%
bb:runs from	C<Jl
bb:runs out	C}B)
bb:runs to	0O2]
bb:runs until	9C9e
bb:runs {x}	=DJa
bb:régler avant	V=@Q
bb:s $	c;AC
bb:salary on	V:HS
bb:sale of	K@Nb
bb:sale until	JEIa
bb:sat {x}	FB=i
bb:saving account	a?IJ
bb:saving on	@GJf
bb:schedul read	>BEh
bb:school clos	@DDg
bb:se abonará	J?>a
bb:season on	>OBY
bb:second payment	jNM6
bb:secretary by	TCb:
bb:see it	DEHb
bb:see you	>C7l
bb:seit dem	E=Hf
bb:send a	PZa.
bb:send back	AGl8
bb:send by	M87a
bb:send the	_Da-
bb:send us	K=c3
bb:send you	2KKl
bb:send your	1?;r
bb:sent by	;JFg
bb:sent to	[@RI
bb:sera fermée	AFKd
bb:sera prélevé	lBI5
bb:service :	?R:Y
bb:service charge	S8H^
bb:service date	5aBG
bb:service due	3bW:
bb:service from	K5Ln
bb:service period	E>Lc
bb:será el	<QBa
bb:session #	??g?
bb:set up	P9=a
bb:settl at	f;@C
bb:settl by	p@B3
bb:settle by	a??I
bb:settle up	f=C@
bb:settlement date	hFK:
bb:shall be	AQ@]
bb:shall commence	AAMc
bb:sheet #	;HDl
bb:shop by	VgA)
bb:should arrive	J@;c
bb:should have	:GBk
bb:should reach	1=^Y
bb:should see	=HLd
bb:should show	EIJa
bb:should the	aZ@.
bb:shown are	72Fq
bb:shut from	HBIg
bb:shut on	NYT@
bb:shut to	FIHc
bb:sich bitte	;GeA
bb:sie am	Q09c
bb:sie bis	2CaP
bb:sie den	fDW(
bb:sie sich	<?bI
bb:sie spätesten	iHF8
bb:sie uns	PUS:
bb:sight test	E];K
bb:sign and	BGcA
bb:sign before	@<Ta
bb:sign by	4BaW
bb:sign on	X;@T
bb:sign up	5<8t
bb:since {x}	HdL=
bb:six month	74_R
bb:small busines	DLLa
bb:so before	d@S1
bb:so by	D2aF
bb:so it	pB67
bb:so please	ZTN?
bb:so that	S@[E
bb:so the	PJ:U
bb:so we	MaR8
bb:so you	RU>M
bb:so your	-]B_
bb:sort it	iGC<
bb:spend it	3gMH
bb:st dose	@GaI
bb:stand order	J?aN
bb:start :	E4Dn
bb:start again	MD;a
bb:start date	8ACn
bb:start of	F3Ho
bb:start on	FH8c
bb:start your	AHEh
bb:start {x}	ItF.
bb:statement clos	CAFl
bb:statement for	C8Lk
bb:statement is	EIKb
bb:statement of	GaJE
bb:statement period	M<Li
bb:statement will	EJMa
bb:statement {x}	FGKd
bb:stay until	?TBS
bb:still be	<USH
bb:still unpaid	cIJ?
bb:stop at	]SJ6
bb:stop on	@a9I
bb:stop work	9aBF
bb:street on	FFEd
bb:su póliza	=JBa
bb:su tarjeta	YaG8
bb:summon to	@JEg
bb:sur votre	L:UP
bb:t #	HhL8
bb:t m	ECDa
bb:table for	@DcF
bb:take place	5@Dw
bb:take the	c?;O
bb:taken by	&_TR
bb:taken on	g6:H
bb:tarjeta de	FkI9
bb:tax #	4AGr
bb:tax invoice	FHJa
bb:tax of	f9K?
bb:tax on	Qe=>
bb:tax year	,%G~
bb:tell me	9Rb?
bb:tell the	,ZLX
bb:tell us	1Un%
bb:tenancy start	EBJe
bb:term are	jJM9
bb:term is	?fG@
bb:term of	=EDa
bb:term on	9wK/
bb:termina el	SV@E
bb:terminat on	:a@M
bb:terminate on	AaAE
bb:test :	?VTJ
bb:test due	@ag1
bb:test on	B9@q
bb:than #	?<YZ
bb:thank for	7EEn
bb:that fell	<GAe
bb:that is	ZN[3
bb:that it	bGQ>
bb:that make	<T7X
bb:that the	A3Cr
bb:that you	j[<3
bb:that your	?bAI
bb:the #	VF7T
bb:the $	JEAb
bb:the account	iAF<
bb:the agm	L<9^
bb:the agreement	=DKk
bb:the annual	:I^H
bb:the assessment	cKGA
bb:the bank	T5RP
bb:the board	3=dQ
bb:the boiler	61Cp
bb:the book	]>c9
bb:the box	8A_a
bb:the case	VUX?
bb:the cash	979u
bb:the claim	DIg:
bb:the clerk	TH1e
bb:the clubhouse	Z>EQ
bb:the company	7XCa
bb:the concert	J=2e
bb:the council	GS:Y
bb:the counter	:DeO
bb:the county	V?B[
bb:the court	g6;E
bb:the date	aG:K
bb:the day	t(K;
bb:the deposit	c]D8
bb:the desk	NV:T
bb:the draw	DHIf
bb:the enclos	@EXM
bb:the end	afC4
bb:the fee	U6<c
bb:the flat	2^7O
bb:the flood	G<Hh
bb:the follow	>GaI
bb:the form	f?9L
bb:the fortnight	YF@O
bb:the free	9d@F
bb:the full	aG>M
bb:the garage	aR>F
bb:the gate	2Y6a
bb:the half	+HMv
bb:the hall	3>;v
bb:the hear	Z;IO
bb:the hedge	86[a
bb:the holiday	d?;F
bb:the hospice	HBEg
bb:the house	W2@S
bb:the key	aEFE
bb:the kitchen	PC]@
bb:the last	Rk59
bb:the late	5HGl
bb:the latest	kD9=
bb:the lease	?RJT
bb:the library	XU;N
bb:the lift	6BGn
bb:the mail	2a0a
bb:the money	{Q.+
bb:the month	hG=@
bb:the next	R+/g
bb:the night	7V8Z
bb:the notice	T?VJ
bb:the offer	@?Ej
bb:the office	M7cB
bb:the one	+W<k
bb:the open	^25_
bb:the other	aNY8
bb:the panto	N><d
bb:the parish	gUA6
bb:the payment	AE>e
bb:the penalty	fFA@
bb:the phone	HKEb
bb:the plan	:M>^
bb:the policy	EZY;
bb:the pool	?^;L
bb:the portal	??cE
bb:the post	.BTd
bb:the premis	?iB:
bb:the price	?FMf
bb:the public	9EGk
bb:the quarter	S@CS
bb:the register	[aB6
bb:the rest	e?9F
bb:the result	FKDa
bb:the right	AeBB
bb:the room	^a>6
bb:the same	fI7F
bb:the season	,O<b
bb:the second	oIG1
bb:the secretary	Ta[3
bb:the shar	K:_J
bb:the shed	9SU]
bb:the shop	Q2Oa
bb:the slip	9EbK
bb:the statement	@bLH
bb:the sum	nEC7
bb:the summer	MQ?[
bb:the term	[jD1
bb:the test	?VEZ
bb:the third	W?_?
bb:the time	OfT5
bb:the town	aLEB
bb:the treasurer	P<;]
bb:the two	:7?q
bb:the van	WF?M
bb:the wedd	V>5V
bb:the week	[F:N
bb:the whole	^]@<
bb:the will	W6FR
bb:the winter	A@Kd
bb:the year	OO=X
bb:the £	Z@:N
bb:the €	JJ<^
bb:them in	[EV:
bb:there by	A5>h
bb:there is	6XGQ
bb:thirty days	UaA3
bb:this agreement	HALf
bb:this amount	IJ>]
bb:this bill	Y>DU
bb:this by	yHP&
bb:this certificate	JhM8
bb:this form	4G=o
bb:this invoice	@AMf
bb:this is	a?@G
bb:this letter	JbJ9
bb:this month	E<Ga
bb:this notice	F8Gk
bb:this office	@<_S
bb:this on	[J@H
bb:this one	Sn<0
bb:this price	%6Dz
bb:this sum	aE?K
bb:this to	G??c
bb:this up	eA9D
bb:this will	YZI@
bb:this year	d@DH
bb:this year's	a;Cd
bb:three days	K;>a
bb:three year	HgL;
bb:through :	7i<<
bb:through on	M3He
bb:through the	[d9F
bb:through to	>[HK
bb:through your	P8aD
bb:ticket on	CW@]
bb:till #	5jE=
bb:time :	8C?t
bb:time and	>QGa
bb:time on	dY:8
bb:time up	cGH;
bb:to #	DT(b
bb:to :	UX@F
bb:to a	0a8W
bb:to akela	WKY@
bb:to any	P;XF
bb:to appear	@FCk
bb:to arrive	oD2;
bb:to be	nJZ%
bb:to clear	jF:A
bb:to come	ZT<D
bb:to date	nY?.
bb:to do	?_FD
bb:to drive	NgJ2
bb:to finish	6,;r
bb:to give	ON7Z
bb:to have	daG3
bb:to its	6^8L
bb:to leave	2h9N
bb:to look	>>cP
bb:to make	C?De
bb:to me	vBM+
bb:to midnight	XkF0
bb:to mr	V=h-
bb:to our	;FHj
bb:to pay	R/8b
bb:to reach	e6U;
bb:to remain	Hj?8
bb:to run	EdA?
bb:to see	iFG9
bb:to send	C=6l
bb:to stay	Qu<'
bb:to stop	T@:]
bb:to the	YB_?
bb:to this	8>s1
bb:to thursday	CKcB
bb:to us	g;W5
bb:to use	FJ@a
bb:to you	"M?~
bb:to your	27Dx
bb:to £	CKGa
bb:top it	gCE>
bb:top up	PV8N
bb:total #	:BIi
bb:total amount	cKJ@
bb:total £	@LKa
bb:town hall	XK>N
bb:train #	U;Da
bb:train on	C>Jk
bb:transaction date	:MMh
bb:transfer it	YA@O
bb:transfer the	aI@E
bb:treasurer by	p@=1
bb:trial of	ByK'
bb:two halv	BFJa
bb:two year	:sB2
bb:tx #	Z?JR
bb:u krijgt	<;Ei
bb:uiterlijk op	]8a1
bb:uiterste betaaldatum	gBC;
bb:um ausgleich	iD<D
bb:under the	Y=<T
bb:unfit for	N@Ma
bb:unit #	5Z[S
bb:unles you	=q3:
bb:unpaid after	ICHb
bb:unpaid on	lBH7
bb:until #	.O8f
bb:until :	<V6Q
bb:until after	D.>i
bb:until midnight	Y4Fb
bb:until the	aS1A
bb:up at	2R;_
bb:up before	U;D^
bb:up by	fI<G
bb:up for	9UIX
bb:up in	FILa
bb:up on	,m5I
bb:up until	@,cc
bb:up with	d5/M
bb:us a	;=o5
bb:us before	O"kA
bb:us by	UYU-
bb:us have	d>Q2
bb:us in	J9Q_
bb:us is	:d8J
bb:us know	=i;C
bb:us no	O?XN
bb:us on	LD0a
bb:us the	S5YI
bb:us to	d=]/
bb:us until	80Mh
bb:usd due	bMKA
bb:use by	1?Na
bb:use code	:5ZV
bb:use it	.f2S
bb:use until	HB>a
bb:used by	:j;>
bb:used for	7_DK
bb:used until	GkF6
bb:used up	8a@I
bb:uw rijbewij	IkD6
bb:valable du	EaIC
bb:valable jusqu'au	>H9b
bb:valid after	EeL?
bb:valid for	8MGa
bb:valid from	H<He
bb:valid only	?O@X
bb:valid through	BbJ?
bb:valid to	@^<G
bb:valid until	@U3U
bb:valid up	DtI1
bb:valid upto	;_HE
bb:value date	W=>W
bb:van de	72aO
bb:van {x}	bT1A
bb:van €	D?Aa
bb:vence el	[^D3
bb:verliert am	HbI@
bb:vers le	:@XS
bb:versé le	8DCi
bb:visit :	D:Dk
bb:visit of	e5<H
bb:visit on	;@:w
bb:visit {x}	X<D^
bb:void after	4f?E
bb:von #	U;EU
bb:voraussichtlich am	?GGa
bb:votre carte	A_?H
bb:votre compte	P?YH
bb:votre contrat	@oH0
bb:votre titre	GCCd
bb:vous avez	T6X>
bb:válida hasta	6a:L
bb:wage on	]<@N
bb:want by	b.ME
bb:want it	gC^%
bb:ward #	DFHb
bb:was cancell	L8Mh
bb:was clear	BLOa
bb:was due	GA;f
bb:was last	L9Ni
bb:was on	G>Lf
bb:was paid	7JMl
bb:was payable	>MK_
bb:was taken	=GLl
bb:was to	::Gs
bb:wash machine	Dc?Q
bb:way and	CILa
bb:we are	J?Ba
bb:we can	].RR
bb:we expect	fLE?
bb:we got	6GGm
bb:we had	O@IV
bb:we haven't	Y_7=
bb:we hold	a;PP
bb:we hope	YJ=N
bb:we must	cS:C
bb:we need	X=e,
bb:we receiv	4LKo
bb:we shall	pW6/
bb:we want	G;A_
bb:we will	YX7F
bb:we wrote	A?Lh
bb:we'd be	bMIC
bb:we'd like	@FZU
bb:we'll collect	iME8
bb:we'll have	c34T
bb:we'll keep	QNa2
bb:we'll look	P@8Y
bb:we'll send	153v
bb:we'll take	hCK:
bb:we'll try	cFAB
bb:we're clos	=[=T
bb:week #	B9Y[
bb:week ahead	W>aB
bb:week of	2@@|
bb:week start	>^FJ
bb:weekend :	G<Lg
bb:went through	:EOi
bb:what you	W<^E
bb:when :	a:RD
bb:when the	^X?<
bb:when we	hJN=
bb:when you	n/9H
bb:which is	_P7C
bb:which was	GBKd
bb:which will	a>b9
bb:which you	OX[=
bb:will arrive	8=Eq
bb:will be	9NDk
bb:will bring	4C>m
bb:will call	:TaL
bb:will cease	?]BI
bb:will come	;4<v
bb:will end	GaIE
bb:will expire	6H_K
bb:will go	h=H?
bb:will have	-Q4j
bb:will no	>^EF
bb:will not	0KBn
bb:will pay	+_Fb
bb:will reach	4>Jo
bb:will send	/IHs
bb:will stop	;qF2
bb:will take	lLM7
bb:will terminate	ErF/
bb:will therefore	@THS
bb:wind up	=WBO
bb:wir am	L;C]
bb:wir bitten	fIF=
bb:wir buchen	hKN8
bb:wir ihnen	6HLk
bb:wir überweisen	;KMd
bb:wird am	LV@Q
bb:with a	U?ST
bb:with effect	<YGQ
bb:with me	kH>=
bb:with our	C=Ff
bb:with this	:7eR
bb:with us	HY,Z
bb:with you	"R,x
bb:with your	<P^P
bb:withdrawal date	hFL7
bb:withdrawn on	ObH?
bb:within #	]<^:
bb:within the	iQD0
bb:without a	>5VV
bb:without fine	aHH@
bb:without surcharge	cGH>
bb:won't be	11Ey
bb:wordt op	a<EG
bb:work :	?KG]
bb:work begin	GBHd
bb:work days	;;;q
bb:work in	:I<a
bb:work out	C9Jl
bb:would have	+6?z
bb:would you	WC^<
bb:wrap up	@VDW
bb:writ by	9jK7
bb:write to	3Vh8
bb:written on	BBIg
bb:wurde am	B;Kj
bb:x #	EADb
bb:year #	F36o
bb:year and	4z=,
bb:year ended	>BIi
bb:year ending	1@Gh
bb:year from	/2L|
bb:year on	5aEW
bb:year to	KA?a
bb:year {x}	=(G|
bb:yes by	=<Q]
bb:york ny	aMLA
bb:you #	9::o
bb:you :	b<>I
bb:you a	[M@C
bb:you and	W7^D
bb:you are	4[+^
bb:you as	TgG2
bb:you asked	7IEc
bb:you at	-m7T
bb:you book	8ENd
bb:you bought	7XCW
bb:you by	9E@n
bb:you can	BGgC
bb:you can't	A:cX
bb:you come	>QFa
bb:you could	a<?L
bb:you do	g:4E
bb:you down	@VTJ
bb:you fly	@0aR
bb:you for	=DCj
bb:you had	>ICk
bb:you have	Po=8
bb:you haven't	1WUI
bb:you hold	-|;4
bb:you in	8B^P
bb:you last	A5En
bb:you left	JDIb
bb:you let	OL[@
bb:you may	.UZK
bb:you moved	?@Dh
bb:you must	Dba+
bb:you needn't	7=Bk
bb:you on	U1F_
bb:you order	R8>]
bb:you owe	q9;8
bb:you paid	"Q@w
bb:you pay	y;M*
bb:you settl	2DJn
bb:you should	-^5a
bb:you sign	3aOI
bb:you tell	6cP?
bb:you the	">5~
bb:you through	4cEG
bb:you told	K9Fl
bb:you until	_Ia>
bb:you up	Xb:6
bb:you used	C<Hi
bb:you were	N8B_
bb:you will	MM8W
bb:you with	O=DZ
bb:you £	*IKu
bb:you'll be	@4[c
bb:you'll have	.W7k
bb:you'll see	[:@N
bb:you're in	IJe<
bb:you've been	K>Hg
bb:you've got	X?Y<
bb:your #	ea8;
bb:your account	Y;7Z
bb:your addres	@_NG
bb:your application	NA@a
bb:your appointment	B1C|
bb:your balance	-eKM
bb:your benefit	a>BH
bb:your bill	F;Hh
bb:your car	=B<h
bb:your card	aE;K
bb:your case	P:;c
bb:your check	b>@I
bb:your cheque	u@@+
bb:your child's	*UPW
bb:your claim	>>@p
bb:your complaint	BC@k
bb:your contract	=fE?
bb:your cover	ErH0
bb:your current	PkK2
bb:your delivery	EaND
bb:your deposit	K<@f
bb:your domain	=LD_
bb:your door	7KC^
bb:your employer	;FEf
bb:your first	,KW]
bb:your flat	7DCh
bb:your flight	GCJb
bb:your form	;BaU
bb:your free	^D[@
bb:your home	IdI?
bb:your is	DgLF
bb:your last	6HHb
bb:your late	aN?K
bb:your membership	>JEa
bb:your mortgage	aKF?
bb:your name	=ie/
bb:your new	F"Tn
bb:your next	W1RT
bb:your nominat	9IKg
bb:your number	T6UU
bb:your old	MT?O
bb:your on	N:@a
bb:your own	@QbD
bb:your passport	:am(
bb:your password	@T=S
bb:your payment	T4@X
bb:your plan	8^JJ
bb:your policy	9XDO
bb:your prepaid	ccI5
bb:your present	GlL5
bb:your registration	BaHF
bb:your request	@>ZW
bb:your return	9D-u
bb:your road	;?=i
bb:your roof	@V?U
bb:your salary	D9Hf
bb:your saving	D=Dh
bb:your scan	DE?h
bb:your seat	eEa0
bb:your share	b>?E
bb:your shop	YXD:
bb:your statement	e9HA
bb:your street	D<Gl
bb:your tax	S1aD
bb:your ticket	K^=I
bb:your to	pL>.
bb:your trial	CkK9
bb:your two	3hBF
bb:your until	>l@8
bb:your vehicle	Ma=?
bb:your visa	aGIC
bb:your wage	^;a@
bb:your wallet	jL>B
bb:your water	a6HK
bb:your will	7da8
bb:your work	<q>6
bb:yourself by	hIA9
bb:zahlbar bis	W47S
bb:zahlen sie	pE5:
bb:zahlung bis	gCF:
bb:zeit vom	M=Md
bb:zeitraum :	KCJa
bb:zeitraum {x}	EALh
bb:ziehen wir	dEE?
bb:zone #	IIGa
bb:zwei wochen	iL@4
bb:{x} #	VY<C
bb:{x} $	U:DO
bb:{x} :	dP>@
bb:{x} ;	LNaB
bb:{x} a	@=Ii
bb:{x} al	]D8M
bb:{x} annual	DB:l
bb:{x} at	UYd/
bb:{x} au	=bGD
bb:{x} balance	BLLd
bb:{x} bis	>^=N
bb:{x} date	jLH>
bb:{x} for	8<En
bb:{x} in	P=JZ
bb:{x} interest	@MMd
bb:{x} lift	A>Cj
bb:{x} payment	R8K]
bb:{x} r	0KKr
bb:{x} so	R><[
bb:{x} through	6CEd
bb:{x} thru	D2In
bb:{x} to	;YA^
bb:{x} tot	DZ=K
bb:{x} until	9WXJ
bb:{x} will	@HCj
bb:{x} y	]9FQ
bb:{x} {x}	X7BW
bb:{x} £	sAB/
bb:£ #	h>?R
bb:à la	]:;M
bb:à payer	_1;K
bb:à régler	_<@H
bb:à échéance	8SET
bb:échéance le	<UFQ
bb:über #	:8Fl
bb:überweisen wir	6GKk
bb:überweisung bis	qA>,
bb:€ #	TB8a
bb:€ am	dIM=
bb:€ jusqu'au	oIH3
bb:€ le	sGI/
bb:€ si	dL@@
bb:€ wird	8IKj
first	731u
last	<R=q
n:!	OQ5U
n:$	eHCD
n:;	D&Jh
n:aa	?=@j
n:ab	GB=b
n:abc	>WCN
n:ablesung	ADEf
n:about	2NMb
n:above	E?De
n:abrechnungszeitraum	D<Cj
n:abzug	aIID
n:accept	b4_5
n:acces	<m>7
n:accident	?9Di
n:active	?b>C
n:activity	9>Fo
n:actual	IHJa
n:added	,ABy
n:addres	<4Pf
n:adeyemi	GGJa
n:admission	:D:l
n:admit	;_?G
n:admitt	B=Fm
n:after	K^>J
n:again	O4UW
n:agent	F4QZ
n:agm	G83e
n:agre	IO9Y
n:agreement	DLDb
n:ahead	S9VO
n:aid	?@[L
n:akela	WKY@
n:al	L6PU
n:all	dE/O
n:allow	QQ<J
n:also	eUA6
n:amount	]E>L
n:an	9MPX
n:annual	B4ZZ
n:another	HM7Y
n:answer	'8>q
n:any	W9NS
n:anyone	<GBl
n:appeal	.8YZ
n:appear	8E@o
n:application	43Vc
n:apply	:A;o
n:appointment	4U5^
n:approv	1U>a
n:aprè	;jD7
n:are	cIGA
n:around	5G8o
n:arrangement	T]@H
n:arrear	GDBa
n:arriv	D9;p
n:arrival	A><m
n:arrive	<EEc
n:as	8NIi
n:asked	H77f
n:assess	?FJg
n:assessment	K8Ie
n:at	H?Bj
n:auction	8BEn
n:auf	=DV^
n:australia	@OFa
n:auszahlung	7B@k
n:auto	aZF;
n:automatic	S=IS
n:automatically	P,Hi
n:available	4N>e
n:avise	?Ce<
n:award	SD5X
n:baby	K8,j
n:back	H<ZQ
n:balance	VE<W
n:bank	Y7JU
n:becom	dALR
n:bedrag	^:.S
n:began	6;Dr
n:begin	;.<~
n:beginn	C9Cm
n:behandlung	DCKg
n:behind	*TT^
n:bei	QS6M
n:being	Oa<F
n:benefit	LU@P
n:bescheid	=EBj
n:betaaldatum	V>AN
n:betal	@:Bk
n:betalen	e?;@
n:betrag	X>=S
n:between	AGHq
n:beyond	7kC<
n:bike	QK9Q
n:bill	D@Bm
n:birth	IFJf
n:biscuit	@ZIV
n:bite	aDGB
n:bitte	b3_+
n:block	B<_Q
n:blood	:9R[
n:board	)/aa
n:bond	?G5i
n:bonu	@TZC
n:booking	AB9m
n:born	?@Br
n:both	O=:c
n:bought	82:|
n:box	5Q1h
n:branch	H<aO
n:break	:CcJ
n:breakfast	aCU<
n:bremen	BBHf
n:bring	L;6^
n:brought	@F[P
n:build	;:Fk
n:buse	BL>_
n:but	aa48
n:caduca	0e?G
n:call	>NYQ
n:came	O=@d
n:camp	0>hE
n:can	E8YZ
n:can't	4M;e
n:canada	FU3W
n:cancel	:Re.
n:cancell	0LUa
n:candlelight	FHFa
n:care	N97c
n:cargo	aA>D
n:carol	FHFa
n:carri	3R/]
n:cash	O@9]
n:cashier	@B?m
n:ceas	AmC5
n:cease	<bAD
n:centre	;@Ya
n:ceremony	<<_N
n:certificate	=XMM
n:chang	N?0b
n:change	;EYU
n:charg	^0CT
n:charge	Q.J_
n:check	_X,I
n:child	bCO@
n:choose	>Za7
n:christma	:79v
n:city	FHBb
n:claim	P;MY
n:class	<C@m
n:clean	9F5i
n:clear	^8@Q
n:client	[??I
n:clinic	7E]R
n:clock	1A^a
n:close	JRd?
n:clubhouse	Z>EQ
n:co	1TZO
n:coach	aB;R
n:code	IG3a
n:collect	a2DL
n:collection	eK?<
n:com	aZ>=
n:come	LH4a
n:coming	K15b
n:commenc	6;Dp
n:commence	B.Cw
n:commencement	A9Dh
n:commission	DH@[
n:committee	[D5Q
n:company	>THa
n:complaint	BC@k
n:complet	0W7a
n:complete	9QRY
n:completion	V>BU
n:compte	U?XD
n:con	6:El
n:concert	C<5p
n:conclud	:o;4
n:conferr	B>?f
n:confirm	F2hF
n:constaté	=JIh
n:contract	1[9V
n:contribution	O39d
n:copy	3KJe
n:corolla	:I>a
n:correct	=DFf
n:cost	:;aa
n:council	BH>b
n:count	=:Rc
n:county	FBAb
n:coupon	<.Ct
n:course	6I<l
n:cover	Da>J
n:coverage	7W9T
n:cr	ALLa
n:credit	;S6f
n:cross	?IIe
n:crouch	H>Ef
n:crown	>Bf>
n:cuenta	bDFD
n:customer	H:Kf
n:cut	f09M
n:cycle	6:Go
n:d	8O=[
n:d'ici	f;Z/
n:da	O19e
n:dagteken	??Ci
n:daily	C62o
n:dan	8XX4
n:das	QV=I
n:dat	V3TM
n:data	8@9l
n:dated	LCDd
n:datum	:?Er
n:days	TY=E
n:dd	P?C^
n:deadline	R3aE
n:deal	3aDP
n:debit	n.F@
n:december	>DIj
n:decide	9?;l
n:decision	4=Sf
n:declaration	>KbJ
n:deduction	j9?<
n:deed	7E=j
n:delinquent	^<EK
n:deliver	95]U
n:delivery	AJ4f
n:dem	OR=O
n:den	F=He
n:depart	ACHj
n:department	<=WZ
n:departure	F@=d
n:deposit	=BOf
n:des	U]1A
n:description	CLLa
n:detail	'^ZM
n:did	49Hr
n:die	H2Ap
n:died	EFEe
n:dienstag	_CR@
n:dies	IfF9
n:diese	LYM@
n:digital	DAHd
n:dinner	?@WV
n:direct	C<Oa
n:disappear	8_[B
n:disc	LAMa
n:discharg	Z8?^
n:discharge	[5<X
n:discount	Y:@Z
n:disregard	CMLa
n:dit	VB7S
n:dividend	?JIb
n:do	b7ME
n:dob	D?Dr
n:document	C@R]
n:does	c=BO
n:door	:.<{
n:dose	,3dT
n:down	?TIV
n:dr	S;>Z
n:draft	R5<[
n:draw	/:=~
n:driv	24dR
n:drive	/]OI
n:drop	@=aQ
n:dropp	@BHh
n:dt	lF=7
n:du	8LO^
n:due	Y=_A
n:día	=P@a
n:each	O<<[
n:earlier	EXa6
n:early	<6Dt
n:earn	E:Eh
n:easter	8>Sg
n:eat	U9Ba
n:ee	DEAf
n:eerste	AKLb
n:effect	7a4W
n:effective	IACd
n:eft	6IFj
n:eight	EG<l
n:eingang	T@GT
n:einlösbar	=a<N
n:einspruch	E@h5
n:el	HO3Y
n:electricity	,RSZ
n:email	>@aa
n:emergency	EFJb
n:emisión	<ABk
n:employment	E@Gg
n:empty	K)P]
n:enclos	=ETR
n:end	:e=M
n:ended	4G?m
n:endet	Fe,A
n:ending	Ga?J
n:ends	2h>K
n:engineer	5;>r
n:enter	BO<_
n:entre	CI@i
n:entro	[Pb'
n:entry	UP?L
n:envelope	eHT6
n:er	QU>J
n:erfolgt	8FHi
n:erhalten	3>>m
n:est	QZ7K
n:estimat	3KOa
n:et	D3S]
n:eur	S?5[
n:euro	S4?U
n:even	T6EZ
n:event	<;_L
n:ever	=]FK
n:every	C6[Z
n:everyone	;<?k
n:everyth	?>Cg
n:ex	EGGa
n:exam	)5cZ
n:examination	17eU
n:example	Jf<D
n:exchang	>=Bk
n:exchange	ADEf
n:exercis	A:An
n:exhibit	F>Fc
n:exigible	d;HA
n:exp	/c7E
n:expect	XC7P
n:expir	8n9C
n:expiration	;~>"
n:expire	5oO4
n:expiry	5t?8
n:extend	:c@F
n:eye	=9eI
n:f	HL<Z
n:facture	@;Cn
n:fail	?8Ci
n:fair	=KZP
n:fait	A:?l
n:fall	[=8S
n:family	7@Bl
n:far	6b>O
n:fecha	Y@TH
n:fee	U6,[
n:fees	m:B:
n:fell	E@@c
n:fermée	AFKd
n:fetch	ARcB
n:file	J.QY
n:filed	95fQ
n:fill	L89a
n:fin	L]'H
n:final	UM0O
n:findet	AGCc
n:fine	Z46R
n:finish	&h1S
n:fire	>R9c
n:first	T0C]
n:fitt	H26i
n:fitter	U@IX
n:five	NG9X
n:fix	Zc;7
n:fixed	BU9U
n:flat	,W:a
n:flight	;;>w
n:fly	3QaP
n:flying	R7:a
n:follow	N67_
n:food	6@Do
n:for	I@Na
n:force	9];O
n:form	E6iD
n:forward	9?Vc
n:found	@DHc
n:four	CM6e
n:free	7LC_
n:fri	U2_B
n:frist	p;87
n:from	?GAp
n:front	bHEA
n:full	_LM@
n:fund	UU0R
n:funeral	<C>g
n:fällig	PL]8
n:fälligkeiten	cEF@
n:für	R2:]
n:g	7-A}
n:game	9FCl
n:garage	OT<R
n:gas	K7Xa
n:gate	PV<O
n:gave	O;C_
n:geb	DBEb
n:geboren	B>Cb
n:geldig	:]<K
n:generat	CB=j
n:gets	Z@;M
n:gift	T>>V
n:gilt	NV2Q
n:give	^C0Q
n:given	U:%e
n:go	_H-Q
n:goes	XV6F
n:gone	+V9a
n:good	<a7T
n:got	M4PW
n:grace	mE:(
n:grant	J=Ae
n:green	6XZH
n:guarante	8n?7
n:gym	XhD:
n:gültig	8X5V
n:h	QR8T
n:had	V3?a
n:half	Y5QO
n:hall	,MTb
n:hand	J<SX
n:happen	l?D6
n:have	a[G7
n:he'll	O?7a
n:head	>FJe
n:health	MAeM
n:hear	J.YW
n:heard	C?Ie
n:hedge	;79p
n:held	_9:P
n:her	G*Ra
n:here	ZQ4P
n:him	G7XV
n:hire	LR<O
n:his	^-IQ
n:history	5CCn
n:holiday	ME;]
n:home	ADJb
n:honour	UQ>M
n:hot	<[>N
n:hotel	1>Pa
n:hour	F>Ig
n:house	RS<O
n:hrs	9J_M
n:i	EN=]
n:i'm	7DDj
n:ich	a<BM
n:id	=Zc8
n:if	V>OR
n:ignore	4DHj
n:ihn	]W:@
n:ihnen	>@Ej
n:ihr	3^1Q
n:ihre	<UVK
n:il	>MHY
n:in	BBOb
n:inception	@;Cg
n:income	3Dca
n:increase	6HKl
n:inspect	?<Ah
n:inspection	/8Y]
n:install	?=Bm
n:installment	bNK?
n:instalment	c6>H
n:instead	ELKa
n:insur	7R6a
n:insurance	0G>m
n:interest	1JCp
n:internet	G><f
n:interview	=4dE
n:into	6QDf
n:inv	=GIi
n:invoice	C>Am
n:isn't	cJGC
n:iss	C9Fi
n:issu	=8C}
n:issue	EH=d
n:it'll	bO@>
n:it's	UaE:
n:item	<H]R
n:itself	VA@U
n:jab	;?[]
n:jan	a8@O
n:jane	TC@R
n:january	RJ;R
n:je	0]e8
n:join	3;By
n:journey	Ba>P
n:judg	?F@g
n:judgment	AHJd
n:junta	CFHd
n:just	J.X^
n:k	5a;P
n:key	bd9(
n:keys	:gBF
n:kick	[@@Q
n:kindly	YDc1
n:know	0_f/
n:konto	V?FQ
n:krijgt	<;Ei
n:ksh	^A?H
n:können	?Va5
n:kündigung	2a9Q
n:l	EIHf
n:la	ON4W
n:land	O89g
n:landlord	cD9H
n:laps	5r;9
n:lapse	8e@@
n:las	@84o
n:last	KP4_
n:late	OF3X
n:latest	nAK5
n:leaflet	J?Kd
n:league	8EEi
n:lease	DP<X
n:least	eQ;C
n:leave	=V+g
n:left	5P5o
n:leistungsdatum	9DEj
n:lesson	GN*_
n:let	ERa:
n:letter	Y;LQ
n:level	@_=K
n:levy	7KNj
n:lhr	C<l5
n:library	R^a3
n:licence	Ad;J
n:licens	8cMA
n:lieu	:9TY
n:lift	M69b
n:like	hVX+
n:limit	V8@[
n:limite	gY;0
n:line	6JJ_
n:link	YKe+
n:lis	C<l5
n:list	1BV_
n:little	AGDe
n:live	E<Eg
n:lock	/Sl/
n:lodg	=:Lh
n:lodge	W8D[
n:look	L3QY
n:loopt	6^2L
n:loss	;@Fj
n:lost	2aCV
n:lot	X<@Z
n:low	C?De
n:ltd	ANNa
n:lunch	@EFb
n:läuft	;d=A
n:límite	fAC>
n:m	>[:P
n:machine	=MOa
n:made	88Pu
n:mail	#LKi
n:make	]L'S
n:man	PE?W
n:management	W:[J
n:mar	O<=Y
n:match	6G=r
n:matur	U^4?
n:maturity	Ik7;
n:me	V9TL
n:mean	S7c9
n:medical	?8U_
n:meet	O>*i
n:member	MY<P
n:membership	0^=P
n:menu	:89p
n:meter	=<Kn
n:mid	JBFc
n:midnight	Ta9H
n:minimum	EaEQ
n:minut	CB@a
n:miss	;6Rd
n:mon	N2nC
n:monday	U9SS
n:money	lE2A
n:month	WJ>Q
n:monthly	h<4B
n:more	4VI^
n:morn	[B?L
n:mortgage	,UDb
n:mot	5k.L
n:move	DK@[
n:moved	54bY
n:mr	H6Ic
n:mrs	4:Sf
n:mulhearne	<7Do
n:mum	ABJd
n:muss	aO?>
n:my	_.NW
n:möglich	7UMV
n:n	@FGi
n:nach	[U]3
n:nacimiento	EGGd
n:name	;J]N
n:namely	cKH?
n:neft	CJLa
n:net	c>=D
n:neuer	EHIb
n:new	JH:[
n:next	YXX6
n:nicht	H^3Q
n:noch	=_AI
n:nominat	<JKd
n:normal	[>DN
n:normally	<A<i
n:northbound	@HGe
n:not	HG?]
n:noth	B1:o
n:notice	"[,s
n:nr	?7Ht
n:number	N2h<
n:nummer	CGEb
n:nur	.H7n
n:nächste	,K]J
n:née	FCHd
n:o	FH>a
n:of	FGFh
n:off	HaBJ
n:offence	6<Go
n:offer	4,Wq
n:officer	DPh9
n:ohne	aIID
n:old	G9Bp
n:once	1iSE
n:one	U=;_
n:one's	6A;s
n:online	U7a?
n:only	%VMV
n:op	>O?[
n:open	8:Rg
n:operation	Y?9a
n:opt	B=^M
n:order	FI=d
n:original	;<?l
n:other	J<PX
n:out	@e6U
n:outstand	gBE;
n:outward	?C;l
n:over	/a-Y
n:overdraft	KFMa
n:owe	a7>N
n:own	;;[a
n:owner	V?6a
n:p	=Vj9
n:pack	8EXS
n:package	QjA0
n:paga	q<;3
n:page	@J]Q
n:pago	H6:b
n:paid	SJ?Z
n:paiement	bBKA
n:paper	:36u
n:par	WQ:M
n:para	)Gbf
n:parade	=>Bi
n:parent	OH:Z
n:parish	WF:Y
n:park	8CcN
n:part	i/?A
n:partir	M=Ba
n:party	<;0p
n:pass	4E7k
n:passport	6<Ll
n:past	ZV=@
n:patient	=O>_
n:pay	n=>J
n:payable	f9;L
n:payer	QU6K
n:payment	c3<W
n:payroll	9BSj
n:pays	]69M
n:penalty	d@:G
n:pencill	EK;k
n:pension	RB?a
n:period	GGGe
n:periode	D;Ik
n:periodo	8=Gv
n:person	DHJc
n:personal	=EAb
n:phone	N0?m
n:photo	M8?^
n:pick	:1a_
n:plac	)8^_
n:place	FL,d
n:plann	M9@^
n:play	0S;Y
n:plot	:Z@O
n:pls	lFB4
n:point	?8[V
n:policy	9W?Z
n:poll	A?=j
n:pool	CM?]
n:por	X6ZI
n:port	>M;a
n:portal	46fO
n:post	V3FY
n:postmark	^64N
n:pot	ICDa
n:potato	@HDa
n:pour	T8VI
n:pre	?EbD
n:premis	7iAC
n:premium	GT;X
n:prend	?YAK
n:prepar	;:@v
n:present	Qh?C
n:previou	37E{
n:pric	@1Bt
n:price	QB4a
n:print	HD>^
n:pro	1KE^
n:process	99Ao
n:prochain	O>c=
n:produc	DBLg
n:promis	n<=7
n:promotion	B4Ho
n:property	Y5=V
n:protect	7l:A
n:prélevé	hCK9
n:prélèvement	a8BL
n:public	:FHj
n:publish	A<Hd
n:pump	N6MX
n:purchas	1IBm
n:purchase	8JGe
n:put	cN6L
n:période	D=Kf
n:q	CD@g
n:quarter	N2=a
n:que	]7W?
n:questionnaire	?Bj9
n:quote	?6Fm
n:r	AH8d
n:rabi	2=fG
n:railcard	LiH7
n:rais	5HIm
n:ran	B0Fp
n:rata	a>@I
n:rate	TO8R
n:rawcliffe	BDEf
n:rd	R<<X
n:re	<GXT
n:reach	]N;N
n:read	4HLe
n:ready	<3+z
n:receipt	3:Ok
n:receiv	8DGr
n:receive	Q[8O
n:rechnungsbetrag	AG@c
n:rechnungsdatum	:?Cl
n:record	L>/i
n:redeem	@G6c
n:reference	T?ZI
n:refresher	6S?a
n:refund	-@Dx
n:reg	AE@m
n:register	A8[U
n:registration	DT?U
n:registry	>?[X
n:rehearsal	3=Ge
n:releas	H7Cb
n:relevé	4:9r
n:remain	Dl@=
n:reminder	:JAr
n:remit	f7=F
n:ren	@TET
n:rendre	M4i-
n:renew	NI9]
n:renewal	,a3W
n:rent	P@KW
n:rental	UcE7
n:reopen	?9@m
n:repair	3]:Q
n:repayment	a<;I
n:replac	5Y:a
n:reply	(1Ua
n:report	N@<a
n:request	86bO
n:requir	_]1:
n:reserve	<C>i
n:resident	BAIc
n:rest	OP7W
n:result	D<=n
n:retir	F=Dm
n:return	,6kS
n:rev	?ACi
n:review	(1Vq
n:reward	FCIf
n:reçu	0FGo
n:right	O/a[
n:ring	F<_Q
n:road	>X9T
n:rond	QC@X
n:roof	7FSX
n:room	Q:SW
n:rosslare	JHCe
n:rota	7;Qc
n:round	a>LK
n:rs	U98T
n:runs	CY9U
n:régler	_<@H
n:s	3bIM
n:sail	Ga=E
n:salary	M8E_
n:saldo	@FFf
n:sale	=3Ew
n:same	W>Y?
n:sampl	B=<j
n:sample	JHDc
n:sat	L([O
n:saturday	T<YG
n:saver	@]EH
n:saving	S6Aa
n:saw	C;Fi
n:say	Z@Y<
n:says	4Z)Y
n:scadenza	QaE?
n:scan	=;T[
n:schedul	d:9K
n:scheme	<^FT
n:school	L%@m
n:screen	:P_G
n:scrutineer	=:o/
n:se	"W0f
n:seal	=?UV
n:season	(GQb
n:second	e<3I
n:secretary	EPa=
n:section	@hY6
n:security	O<?c
n:see	A@;h
n:seed	9?8m
n:seen	G@@g
n:seit	96As
n:send	U9>Z
n:sent	1<So
n:sera	Z;?T
n:seront	8G@k
n:serv	=2=q
n:servic	4CKe
n:service	7HK^
n:será	?RCZ
n:session	H0ZQ
n:set	U4:[
n:settl	M2;e
n:settle	s9;9
n:settlement	rCF0
n:shall	H[@L
n:shar	?A_P
n:shed	9SU]
n:sheet	;FW[
n:shift	NW;Q
n:ship	N3>]
n:shoe	8AaO
n:shop	EP3_
n:should	>N1m
n:show	M?;d
n:shut	?LHY
n:si	a=9M
n:sich	;GeA
n:side	6;As
n:sign	9DHe
n:signature	0UMS
n:sin	H@Bd
n:since	8'?~
n:sind	Z4WE
n:singapore	6<dG
n:site	6MDg
n:six	a6RI
n:skip	9EQ^
n:slot	<@P^
n:so	aBHC
n:soit	i;R1
n:sold	887v
n:somit	Qf@7
n:son	7[>S
n:sonntag	ABFg
n:sorry	Y@CM
n:sort	Y@?T
n:special	E>Mg
n:spend	.jFJ
n:spent	Wp=.
n:spring	AABf
n:staat	5EDq
n:staff	5;Oi
n:stamp	h1=>
n:stand	.D5t
n:standard	DFIe
n:start	F>La
n:statement	?>Hp
n:station	0JV[
n:stay	)S-e
n:step	JDaB
n:sticker	@P=X
n:still	f+Z@
n:stop	?o2<
n:storage	8=Vg
n:street	29Sg
n:student	+7Cz
n:study	BdB?
n:su	OE8a
n:submitt	H7WS
n:subscription	WaC:
n:such	Y=BS
n:sum	f?@E
n:summary	>GKe
n:summer	?4bS
n:summon	<JcJ
n:sun	<2_N
n:sunday	R0YP
n:supper	7<Sd
n:support	;P>Z
n:sur	aD9D
n:surcharge	eEH<
n:surgery	SB<X
n:switch	9^CP
n:table	Q>6c
n:tablet	5TaC
n:tag	9[CS
n:take	^;0[
n:talk	AECe
n:tank	7?Lb
n:tariff	AY?M
n:tax	QR8R
n:tb	@ZIO
n:te	b<,N
n:teacher	@3ZY
n:team	>]e2
n:technician	=<Ag
n:telephone	7<@j
n:tell	0af(
n:ten	7IIj
n:tenancy	=DAh
n:tenant	-aQI
n:term	7KDf
n:termin	7@?m
n:termina	QS;N
n:terminat	6v94
n:terminate	;gT;
n:terrace	==WT
n:test	.>Of
n:text	>9Ka
n:th	XB>N
n:that's	mS2-
n:their	U5Aa
n:them	7V[F
n:then	P53f
n:there	4L3l
n:therefore	@THS
n:they	/m2E
n:they're	^Z;B
n:third	MH<[
n:this	T5I]
n:those	E?T[
n:three	aG>J
n:through	Cd3M
n:thru	2[;R
n:thu	:>S^
n:thur	M<6b
n:thursday	R:TR
n:ticket	3YFT
n:tiene	/TCS
n:till	P[?G
n:time	_8EP
n:timetable	;3:n
n:title	FAAj
n:today	<AGe
n:tomorrow	a>9U
n:too	[@LI
n:top	HL9]
n:total	W>BS
n:town	W>?V
n:trade	<IGa
n:transaction	N:>]
n:transfer	TE9U
n:transport	M>Aa
n:travel	IW6P
n:treasurer	a:;O
n:treatment	<S[G
n:trial	/J>e
n:trip	347z
n:trust	;UH[
n:truste	9B?o
n:try	aA@F
n:tue	>?cE
n:tues	Y7RK
n:tuesday	N/YQ
n:turn	<Q8b
n:two	SV<Q
n:u	bM?@
n:uiterlijk	aCR8
n:uiterste	T>AP
n:um	fC<H
n:und	=9Co
n:under	4L=g
n:unit	6YEV
n:unpaid	a6=O
n:uns	7_Z8
n:until	?bKJ
n:updat	5MA]
n:update	c4BT
n:upi	HBBb
n:upto	Za<A
n:usage	F@Ff
n:usd	aLKC
n:use	:b<L
n:used	5a;T
n:using	6c<V
n:usted	dB@K
n:uw	3dN@
n:v	1:[_
n:vaccination	3IbN
n:valable	:W:X
n:vale	37XW
n:valentine's	BHCd
n:valid	>a>P
n:validity	4f7A
n:valuation	:8WY
n:value	07^X
n:vence	Zk=)
n:verliert	HbI@
n:verloopt	:b7D
n:vers	:@XS
n:versement	R?7Z
n:versé	8DCi
n:vertrag	=_BE
n:vigor	<M<[
n:village	;;UY
n:virement	=GKf
n:visit	@GJ[
n:void	4k?A
n:vom	DAFo
n:von	iaH/
n:voor	QTa0
n:vor	^8;L
n:voraussichtlich	=FIb
n:votre	K-J^
n:voucher	AaIG
n:vous	M"Z[
n:válida	4X9T
n:vóór	?Sc8
n:w	O8XP
n:wage	O;>]
n:wait	g/T=
n:wallet	Z@?W
n:want	j'AF
n:war	U@ER
n:ward	=;Bm
n:warehouse	CKEe
n:warranty	>a5G
n:was	=<Gy
n:wash	?W<[
n:water	/4Bv
n:way	7@Fo
n:we	W9HU
n:we're	6S1k
n:wed	S4f9
n:wedd	U5^B
n:wednesday	T<XH
n:weds	P>aD
n:weekend	D=Jf
n:well	P_?C
n:went	85Hu
n:what	N=]I
n:which	R:aK
n:who	D2Sa
n:whole	JBHd
n:wind	=VAQ
n:window	R;7]
n:winter	9:Bq
n:wiped	7aDL
n:wir	PK<V
n:wird	>L=g
n:withdrawal	a>GD
n:within	^A>J
n:without	c1RK
n:won't	6TEb
n:wordt	V2?[
n:work	<WLR
n:world	DEAg
n:would	-/2~
n:wrap	@VDW
n:writ	9aV5
n:write	9Ar5
n:written	LA?a
n:wurde	@:Ij
n:xx	L>J[
n:y	Ta;C
n:year	BQ8a
n:year's	;ZCW
n:yearly	G=Ae
n:yes	<<Gc
n:you	M>Hc
n:you'd	??:h
n:you'll	"a4r
n:yourself	eH?@
n:yr	L@@]
n:zahlbar	X27V
n:zahlung	U6?W
n:zahlungsziel	fAC:
n:zeit	@YIL
n:zeitraum	A=Gp
n:zone	>SDc
n:zu	fA@=
n:zur	9;[W
n:{x}	OY@S
n:£	dB?J
n:ª	T<>S
n:à	L_I=
n:échéance	SR6K
n:été	69Et
n:überweisen	H@Ca
n:überweisung	_<4R
n:€	e8AO
p:!	9@Ok
p:$	t:;L
p:%	MI9_
p:;	J.TZ
p:?	*L_V
p:aan	Wc<=
p:aanslag	G@YU
p:ab	+KW]
p:abc	BcCA
p:about	(Vr@
p:above	M[>Q
p:abroad	6^^?
p:acc	bGDA
p:accept	HL&k
p:accident	81>m
p:account	R9Na
p:achebe	?YWC
p:acorn	fA7J
p:act	K?Ge
p:action	;X:c
p:activa	I:Oh
p:active	HaKB
p:add	G;O_
p:additional	hGJ>
p:addres	HV:W
p:adeyemi	I@Ic
p:adjust	=8_a
p:admission	Q7-h
p:adult	Ea:J
p:advance	c3+M
p:advice	>;Hk
p:affect	<AUb
p:afvalstoffenheff	CIJc
p:again	PFc@
p:against	;_1[
p:age	>3=r
p:agency	U^:C
p:agent	@h@@
p:agm	e<R@
p:agreement	<RcH
p:ahead	-?sC
p:ahoy	?V:[
p:aid	Aah,
p:air	@S=U
p:al	QM0X
p:alarm	=Of8
p:all	C*^b
p:allotment	U:a@
p:allow	aiE,
p:allowance	;fEC
p:almost	*_Dd
p:along	1X8^
p:already	*[/q
p:alto	DH?g
p:am	/EdV
p:amahle	>BCh
p:amt	dGJ>
p:an	3_9]
p:angestellt	?IZO
p:anil	MGJa
p:anke	;KZO
p:annika	H?aH
p:answer	Q6OZ
p:antrag	>GEe
p:any	%5K|
p:anyone	=L9f
p:anyth	<YaB
p:appeal	3C4u
p:appear	S8QY
p:appli	RU8Q
p:applianc	P=;c
p:applicant	1BXb
p:application	K>^Q
p:apply	9@Cj
p:appointment	GC2f
p:approv	+ENr
p:apr	A6Gp
p:april	a=AH
p:area	EABe
p:around	:>fG
p:arrear	o;;8
p:arrive	P]*Q
p:as	L<Qa
p:ascensor	oB;5
p:asked	_=NO
p:assessment	n.=G
p:assistance	3RRa
p:assur	<_HF
p:attend	20^b
p:attestation	D=Dk
p:auction	>?7l
p:auf	X.H[
p:aunt	N_5E
p:auto	TH?S
p:autodraft	dHE@
p:automatic	nAB5
p:automatically	_6EZ
p:autopay	S=IV
p:autumn	7MAi
p:aux	D>Fh
p:avant	=/kC
p:ave	aUG>
p:avis	L?C_
p:avoid	5IbW
p:award	"X8w
p:away	L@KT
p:b	=XTL
p:baby	6cX=
p:back	>(Xi
p:badge	>j8E
p:baggage	eCH?
p:bal	_@EF
p:balanc	V>JW
p:balance	FBAb
p:balcony	7BBr
p:ballot	9CVS
p:bank	S-Je
p:barn	GhH;
p:basic	A9Mo
p:batch	G=<e
p:bay	K/8j
p:be	AKcG
p:beach	FGBg
p:bear	9>Cg
p:beatrix	F@m<
p:been	;gGN
p:before	fD:L
p:begin	c:MF
p:beginn	DbWE
p:beginner	_E?L
p:behind	oDP9
p:bei	97Za
p:being	:_HM
p:beitrag	r?;2
p:beitragsrechnung	B:<i
p:bell	JE4f
p:below	^=JN
p:beneficiary	;/Dx
p:benefit	0<Cy
p:bent	;>W_
p:berechnen	m8[*
p:berth	P4@k
p:bescheid	GBEc
p:best	aIBG
p:bestätigen	8C6k
p:betalen	lC=:
p:betrag	M5aM
p:betriebskosten	KCJa
p:better	<W?a
p:between	@BOb
p:bezahlt	H=Ae
p:bic	AHHc
p:big	IY:T
p:bij	>0fN
p:bike	>Ue6
p:bill	t2;K
p:bin	KEGa
p:bird	:DbL
p:birth	7WXM
p:birthday	@O9_
p:biscuit	E;fI
p:bit	aD5N
p:bite	qDG1
p:bitte	T6UU
p:bleibt	P<F]
p:blk	?]JK
p:block	Q=K[
p:blood	)GXZ
p:blue	Ee=C
p:board	c2LM
p:boat	<_FP
p:body	8KKl
p:boiler	;VWH
p:bonjour	%_YF
p:bonu	/AOm
p:book	M0Y[
p:boot	@IJd
p:born	;=Qc
p:borrow	l<>8
p:borrower	Z4IS
p:both	S?HW
p:bought	Gx3+
p:bowl	QYk'
p:boxe	=PJW
p:boy	cFHB
p:branch	&QVW
p:brandt	FV.U
p:break	ea37
p:breakdown	?LNd
p:breakfast	<<_V
p:bridge	b4AH
p:bring	<0a]
p:broken	_B=I
p:brother	d=8F
p:brought	Pb=D
p:budget	d;a7
p:build	@]JS
p:bundle	@aa1
p:burial	eM>;
p:bursary	9BAp
p:bus	[d34
p:busines	]VK=
p:but	vGI+
p:buy	4#I~
p:buyer	C<?h
p:ca	9GNa
p:caduff	IHHa
p:cake	>UFY
p:callum	<BFl
p:came	MfF=
p:camp	iB=@
p:cancel	3R]M
p:cancell	%O9y
p:candlelight	D@XT
p:capital	SI2R
p:car	[99a
p:card	Hp4E
p:care	>C]T
p:carer	>aa4
p:carol	I2Ud
p:carpet	@EaM
p:carri	2W]F
p:carrowbeg	@LWR
p:carry	c@M@
p:carte	*rU8
p:case	'a3f
p:cashier	>@4t
p:ce	936s
p:cellar	:b6Y
p:center	K:Ik
p:centre	7CTa
p:certificate	"[C_
p:certify	EEFf
p:chance	Y@ES
p:chang	Z>:[
p:change	IZ@P
p:chapel	BJMd
p:charg	VG;U
p:charge	x9B7
p:check	=FOZ
p:cheque	v+L,
p:chf	cD<F
p:child	e?J@
p:child's	T>PP
p:children	9QVX
p:choos	W>JQ
p:choose	19gS
p:chose	[:EK
p:chosen	SW?J
p:christma	bEBJ
p:church	l?5<
p:circulation	H?Ej
p:citation	aD=F
p:city	=RHZ
p:claim	"7er
p:claimant	:@Ik
p:clas	2fW?
p:class	C^8S
p:clean	92Tl
p:cleaner	>HbL
p:clear	g=;G
p:clearance	aO9G
p:clerk	ZEb?
p:client	UR=J
p:clinic	5AKb
p:clos	78Rj
p:close	b;7L
p:club	S@OX
p:cm	0>b[
p:co	EQ:]
p:coast	IGMa
p:coat	J;>m
p:coche	0_9U
p:code	:"E~
p:cold	]7a:
p:collect	NH:]
p:collection	k94A
p:college	=Z5U
p:com	]7CL
p:come	a;JI
p:commencement	<UDS
p:comment	<FXT
p:commission	1Q:m
p:common	WdI9
p:community	CCBe
p:company	8SFa
p:compensation	*:C}
p:complet	-R0d
p:complete	?RET
p:compte	K8@f
p:con	T[3K
p:concession	Y:DR
p:condition	CH=d
p:confidential	IBIb
p:confirm	*_Df
p:confirmation	=;6{
p:congratulation	/BQu
p:consent	M[<M
p:conservancy	dHEB
p:contact	<eIE
p:contoso	AMNa
p:contract	Gn0?
p:contrat	5j/M
p:contribution	^O:D
p:convert	C@Fg
p:copy	>Z;]
p:corn	?E9l
p:corner	[>AW
p:corporation	AEMg
p:cost	|6A2
p:cotisation	n5:;
p:could	a6AT
p:council	PG>[
p:count	a9YG
p:counter	k@=<
p:country	6>Vh
p:coupon	O%9t
p:coupée	=A_H
p:course	^I[8
p:court	^B;R
p:cover	Oj4>
p:coverage	On;6
p:cr	"E4~
p:credit	KD*f
p:creek	>DaG
p:cros	:^BO
p:crown	e7GK
p:cs	@AFl
p:cuota	F??]
p:current	MQ>U
p:curti	C@Hd
p:custom	R@;a
p:customer	^E2T
p:cut	F?/j
p:d	S^5M
p:d'un	Ea=P
p:da	CQ>X
p:dagteken	GFId
p:damage	DB9h
p:danach	OY<P
p:dance	_@Y;
p:daniel	PR5V
p:dann	hB7E
p:darnell	KAHb
p:das	];NK
p:dass	Q7>]
p:data	9S>W
p:date	cU<B
p:dated	AB<k
p:datum	319w
p:daughter	C;@k
p:day	S2SY
p:days	UaP=
p:de	;RPT
p:deadline	:@Ei
p:dear	-UWa
p:debit	c:NF
p:debt	h6S8
p:dec	=A>i
p:december	QG6Z
p:deduct	L?B[
p:defendant	E@R^
p:del	a(a?
p:delay	=>Bj
p:delhi	bMM@
p:delight	2EEl
p:delinquent	4HFt
p:delivery	B?8g
p:dem	a?a6
p:demand	mAE8
p:den	@O;^
p:dental	NM:Y
p:dep	F?=o
p:department	@/Iw
p:departure	kA;9
p:deposit	g?8K
p:depot	S9Ha
p:der	CJ@c
p:dermot	>HcC
p:derrama	eFC=
p:des	K%gO
p:description	AMLc
p:deshalb	N8aJ
p:deshkar	]=?V
p:deshpande	IFMa
p:designation	@@Mf
p:detail	7G_S
p:dezember	eEL<
p:did	Od?A
p:didn't	eAJ<
p:diese	@6bL
p:difference	dAFF
p:digital	XR<N
p:dinner	2^;_
p:dir	M9^I
p:direct	L8WX
p:director	7;[a
p:disc	=fEI
p:discharge	]>@R
p:disclosure	HILa
p:discount	<^GO
p:discretionary	aJNB
p:distribution	8CKk
p:district	L@UZ
p:dit	[8RB
p:dividend	+<So
p:dl	BbCD
p:dlamini	@GJh
p:do	7:gQ
p:dob	<[9U
p:doc	C?Kh
p:doctor	F7Y^
p:document	NXT@
p:does	5QEa
p:doesn't	j9Y1
p:dog	HX;T
p:doing	;Sa?
p:dollar	Ba;K
p:domain	3g@>
p:don't	dM>A
p:done	OVZ<
p:door	0.Cw
p:dose	-5Qg
p:dossier	]9U>
p:down	WA2Y
p:dr	;;9o
p:drain	S=;Z
p:drainage	^F@H
p:draw	B=1q
p:drawn	H9UU
p:dres	S<Ga
p:driv	NV?L
p:drive	6Hh?
p:driver	GbQC
p:drop	aA;P
p:dropp	K@ZP
p:dry	KQ:]
p:du	N<@b
p:due	^6PN
p:dues	^9WA
p:during	aL8L
p:duty	m=1@
p:dwayne	DcH?
p:día	)5bY
p:días	VU@G
p:dû	^?II
p:e	IK3c
p:early	VA>Z
p:earn	2TWN
p:earning	<?Jn
p:east	1=Qt
p:easter	6=Lk
p:easy	Y8_5
p:eat	9W<a
p:een	M=:c
p:effect	:IBd
p:effective	Aj8C
p:ein	SU=L
p:eine	:HFf
p:eingang	DDEa
p:el	]C=L
p:election	>DhB
p:electoral	D6He
p:electric	3XI^
p:electricity	aD;L
p:eleven	9eVC
p:eligible	;MMg
p:else	5SEa
p:eltern	?KaD
p:emil	dP6C
p:employ	O4RX
p:employee	:(H~
p:employer	..Yd
p:employment	*6Pq
p:empty	X=A[
p:en	L9JW
p:enclos	S'SX
p:encore	Z<>P
p:end	Ha8D
p:ende	:_U0
p:ended	:<Uh
p:endet	9:Jk
p:ending	<ZQS
p:ends	SfB5
p:energy	G]:T
p:enfant	IBKg
p:engineer	T=RQ
p:enough	BMJa
p:enroll	cHDB
p:enrolment	X>?Z
p:enter	WX?G
p:entri	U>ZE
p:entro	]7:T
p:entry	cE2K
p:entsprochen	CJGa
p:er	K=JZ
p:erhalten	D;=d
p:erreur	d;8E
p:erstattung	5DGl
p:es	F,Ct
p:esposito	BS?T
p:essensgeld	iCK9
p:est	T.:^
p:estimada	*a?U
p:estimado	7XDV
p:estimat	l7<?
p:estimate	[7<]
p:está	S=?S
p:et	4]EU
p:eur	m#=G
p:euro	k,2I
p:even	K@]D
p:event	2BEj
p:every	-B8{
p:everyone	3YLZ
p:ex	??Eh
p:exam	M8QZ
p:examin	UXS7
p:examination	v877
p:example	*b4K
p:exces	;D;n
p:exemption	7_LM
p:exp	E>Fl
p:expect	7;z%
p:expens	D@Cd
p:expir	Df,E
p:expiration	>o?4
p:expire	7c[:
p:expiry	/p/<
p:extend	*t0D
p:extension	h=<>
p:eye	GG;m
p:eyes	7AUa
p:f	8Q<f
p:facture	Z8CW
p:fail	bUQ=
p:fairbairn	H6Mm
p:fall	c@<F
p:famili	[6PL
p:familie	S[;F
p:family	NMe5
p:far	aV7<
p:fare	M=VN
p:farm	=c<J
p:fast	0_5X
p:fd	@WKQ
p:february	A>WZ
p:fecha	B[4K
p:federal	CIId
p:fee	iD2F
p:feed	L@B]
p:fees	h14M
p:feet	DCf>
p:fell	[:HN
p:fellside	>_>[
p:femi	>H>l
p:fence	Xa;:
p:ferreira	1NJg
p:fetch	[?a=
p:fibre	KEHa
p:figure	DKdB
p:file	Qd<A
p:filing	]<D_
p:fill	Q11i
p:final	?O=e
p:finance	f>8C
p:finch	DW7R
p:find	UM>S
p:findet	>=Nb
p:fine	i:HC
p:fire	'ZXF
p:first	Z3JV
p:fish	7Z8[
p:fitnes	7o:E
p:fitt	G/;j
p:five	T_0D
p:fixed	[q@(
p:fk	BA?e
p:flat	de39
p:flight	A.Dp
p:flood	1L4r
p:floor	I@RX
p:flower	Q@c>
p:flown	ZeC4
p:flue	K@G]
p:fly	DDe<
p:food	1WaG
p:ford	>OFX
p:forgiven	>=Ik
p:form	?1kA
p:fortnight	iRD5
p:forward	@N_I
p:found	M[;M
p:four	DT8^
p:fr	?=cA
p:free	8:9z
p:freeze	D=:c
p:freya	S@]G
p:fri	5?YU
p:friday	C8@j
p:fridge	5NaM
p:friend	OL.Y
p:frist	WF<R
p:from	=UKY
p:frozen	a@FF
p:fuel	[:EU
p:full	Ma?M
p:fully	*CZl
p:fund	k:@G
p:further	96Xd
p:für	OX5N
p:g	9X>Z
p:g'day	5K]S
p:gafa	FAJb
p:galette	=?>n
p:galway	>G]N
p:garage	NG@[
p:garden	4IaZ
p:gas	<SRS
p:gate	U1c@
p:gave	JaL@
p:geachte	cN:?
p:geb	FDFf
p:geboren	AABf
p:geehrte	>YAU
p:geehrter	7V:V
p:general	6QB_
p:gentile	(?Qc
p:gesamt	bCBC
p:get	/U5i
p:gethin	8ZMR
p:gets	d8?E
p:gett	2aQM
p:gift	"s*H
p:giro	aE^;
p:given	KPf8
p:giving	65Tg
p:glas	>MJe
p:glycin	D;Ei
p:gmbh	>AAj
p:go	V<UL
p:goes	G6Gc
p:going	7_%b
p:gone	J?-h
p:good	DbKD
p:got	;CR]
p:govern	7HMm
p:grade	?VZK
p:graduation	HLbA
p:grant	4RAh
p:grati	8CPa
p:green	3_GL
p:ground	S=UP
p:grove	RA8d
p:gst	e:7R
p:guarante	@?Kk
p:guarantee	>Z^A
p:guest	==[]
p:gunsten	J7@_
p:guten	@R=Y
p:guthaben	#8Uw
p:gutter	M=@^
p:gym	aNJA
p:gültig	6s<7
p:h	W,XM
p:ha	R>2^
p:haben	Hd'J
p:had	^a@9
p:haddad	JaHC
p:hale	^;;W
p:half	h:9P
p:hall	JOh9
p:hallo	Hp64
p:hang	VW>H
p:hannah	<E;f
p:happen	g<MC
p:happy	[_G5
p:harbour	9KQZ
p:has	TV9Q
p:hasn't	Sl73
p:hasta	6<8p
p:have	:KaP
p:haven't	>oU5
p:having	8e@K
p:he	NBBa
p:head	uS80
p:health	JaU;
p:hear	<FTY
p:heard	NbW6
p:heat	EY8a
p:hedge	AT=Z
p:heeft	_85I
p:heer	BT;Y
p:held	^0NW
p:hello	2v[/
p:help	/ZFa
p:her	XT=I
p:hereby	RGh8
p:herr	1n6?
p:het	mPS%
p:hi	8TfB
p:hiermit	7TAT
p:high	g?DG
p:hill	ICHg
p:him	Q61d
p:hire	SE?S
p:his	]:@P
p:hiya	Da?Q
p:hm	<O;_
p:hoa	h@R;
p:hola	+j;E
p:hold	Z=HS
p:holder	;g=G
p:holiday	T(^Y
p:home	L?fB
p:honda	F3Kq
p:hook	TC?a
p:hospital	dM0G
p:host	<UIT
p:hotel	:?8x
p:hous	O1Fb
p:house	QF?X
p:household	H4S[
p:how	F_>R
p:hr	/B=n
p:hull	E8;k
p:hut	::bM
p:hx	DdIE
p:hyde	L;Id
p:i'd	^@3U
p:i'll	[U5E
p:i've	a^Q1
p:iban	AEFf
p:ice	]A:T
p:ich	Yc69
p:id	5_XF
p:if	Y8LT
p:ignore	@G@k
p:ihn	V>A]
p:ihnen	"iCL
p:ihr	@ZGL
p:ihre	/fDU
p:ihrem	7ZHU
p:ihren	<X8]
p:ihrer	:^<L
p:il	AaAN
p:im	Nb<F
p:immunisation	HDEh
p:important	=CJj
p:importe	_@^5
p:impos	aF[<
p:inc	J<Dj
p:incl	f;JL
p:includ	XO;P
p:income	2;Og
p:inform	f_D2
p:information	8O9a
p:infringement	EBEg
p:inspect	-XEU
p:inspection	/YEX
p:install	1^>^
p:installment	JW>S
p:instalment	vC91
p:instead	(bTL
p:instruction	HZ@M
p:insurance	9o5E
p:insurer	dD[7
p:interest	U=@X
p:internet	=TMX
p:interruption	aL>F
p:interview	]GS=
p:interviewer	AEbB
p:into	MIb=
p:investment	C5Hl
p:invit	:eX:
p:invoice	k48K
p:iron	YA;O
p:island	@7Ho
p:issu	Va;>
p:issue	X^9A
p:it	PL]?
p:it'll	=XDQ
p:it's	CVq4
p:item	J3]N
p:its	B:Cj
p:itself	76Io
p:j	/HS_
p:jahr	g9?@
p:jahresabrechnung	J>Jg
p:jahresbeitrag	bA=E
p:jan	tIG-
p:january	n:;@
p:janvier	OD<Z
p:je	4OKa
p:jess	.KJt
p:job	6E>p
p:john	<BGl
p:join	+C]V
p:jone	CeF?
p:jonna	]8AQ
p:joseph	;BBf
p:julie	C;Kh
p:jullie	6*aU
p:june	T=;]
p:junior	f8_7
p:junta	gD<<
p:jury	75_a
p:jusqu'au	Ia8J
p:just	<eKH
p:k	Qd3A
p:ka	?HG_
p:keeper	aC]?
p:kennel	>LCc
p:kenneth	KIIa
p:kennzeichen	FbFC
p:kestrel	B@Fe
p:kettle	GJEe
p:kia	@?^V
p:kids	73Ya
p:kind	>[7Z
p:kindly	T>KV
p:kit	<aUQ
p:kitchen	MH4^
p:kl	6Y6R
p:klaar	*?Zg
p:km	bMa0
p:knee	><Bg
p:know	@dKJ
p:konto	6>Z[
p:kowalchuk	IU>S
p:krijgt	)7Xe
p:ksh	r*1F
p:kw	EFEi
p:kwh	@b=J
p:kündigung	4U/Z
p:l	7JMd
p:la	_8TE
p:labour	1bJ[
p:lakeshore	>MNb
p:lamb	DEJb
p:land	]?TC
p:landlord	?^JT
p:lane	P>YL
p:lantern	7B6p
p:laptop	EH=a
p:large	3;aX
p:las	)0dR
p:lastschrift	KIEb
p:late	P7PU
p:later	2,Sp
p:latest	/=No
p:law	=OH[
p:lawn	;=Al
p:le	L?aF
p:leak	SUY=
p:learn	BHEd
p:lease	"l6T
p:leav	1ODd
p:leave	<hX:
p:leclerc	]o7-
p:lee	CHHc
p:leed	->jK
p:left	?sA;
p:legal	=@?h
p:leider	WMY<
p:lens	BgI=
p:les	_)UG
p:less	F19p
p:lesson	h19G
p:let	kK2?
p:lets	9j?B
p:lett	8i<C
p:letter	Z6OP
p:level	UY?B
p:levy	e:8G
p:lhr	DBd?
p:liable	t;A.
p:library	OPe:
p:licence	@[AL
p:licens	BaW?
p:liebe	R-aF
p:lieu	J?TT
p:life	7aHR
p:light	3V;^
p:lighthouse	?HWX
p:like	NEg:
p:limit	X_7L
p:lindqvist	BT8W
p:line	80Kt
p:ling	@EFf
p:lion	@=]N
p:lis	CAcA
p:list	%8ka
p:listen	JGDd
p:litr	aA<U
p:little	P/,d
p:living	EW?V
p:loan	F?_S
p:location	@d=?
p:lock	_UW6
p:lockridge	?UAX
p:lodge	BJIc
p:logement	_;>P
p:long	O]?E
p:longer	MPY?
p:look	>fFG
p:lost	X:IL
p:lot	d;7M
p:love	GbP@
p:lovely	4X^N
p:lover	;EIh
p:low	6W>a
p:lowe	DHJa
p:lower	O7OW
p:ltd	A*A|
p:luc	>aCH
p:luck	8N7o
p:lucky	BHIa
p:läuft	>hB:
p:maand	a@AJ
p:madam	WVI8
p:madame	GY/S
p:made	XH[>
p:mahnung	<=Cn
p:main	W2UU
p:maintenance	r/9?
p:make	;K?l
p:making	P:WV
p:male	G<Cm
p:man	JS<[
p:management	AACj
p:mandat	/d@D
p:manufacturer	GJ=c
p:many	6>lJ
p:mar	aDED
p:march	e8>G
p:mardi	OD7^
p:margaret	=k5E
p:marine	<SK[
p:marisol	Ak><
p:mark	8XAV
p:market	H8U]
p:marriage	JAAb
p:mary	8G@l
p:masern	HEHa
p:match	S?2f
p:material	9:@n
p:maternity	/PDh
p:math	9F>o
p:matter	Y5aJ
p:matur	._f:
p:maturity	1aHK
p:mdm	LW;W
p:me	e:GG
p:medical	@HHb
p:meet	=0{8
p:member	HScA
p:membership	Xn=0
p:memo	BFKg
p:menon	N6Nk
p:merci	;9YY
p:mes	[>9M
p:message	A;Hm
p:met	,4aa
p:meter	_3@U
p:method	V3YI
p:mevrouw	[W:D
p:mick	?@Be
p:midnight	A9dI
p:miete	6<gG
p:mieter	AHId
p:mileage	?AIh
p:milk	a?AJ
p:mill	Z?a;
p:millbrook	=BEk
p:min	lDG;
p:minimum	PJ;V
p:minut	'B=~
p:minute	EL=j
p:miss	I5Jd
p:mit	/NX]
p:mme	9XUK
p:mo	=aCO
p:mobile	ib@,
p:model	AEEd
p:mois	6=ZZ
p:mokoena	[L@P
p:mon	3:Y]
p:monatlich	>IKb
p:monday	>M7l
p:money	cC<H
p:monsieur	7g0M
p:month	YP3Q
p:month's	U=;Z
p:more	^a8:
p:morn	,Y]G
p:mortgage	4WLU
p:moss	>BIk
p:most	S@QQ
p:mother	@GGh
p:mother's	HBEg
p:motor	<U<_
p:move	H?:k
p:moving	"f<d
p:mr	3URa
p:mrn	FIIa
p:mrs	>LI_
p:ms	)OW_
p:much	Z7CP
p:mulhearne	Ie6G
p:mum	:Zk3
p:mumbai	G<Bm
p:mump	HEHa
p:museum	AaJB
p:music	>_W@
p:must	Z^L9
p:mutual	W>BT
p:mutuelle	[-:[
p:my	a;GT
p:n'a	[?=P
p:n'est	?i;@
p:nach	d9<G
p:nairobi	=AYP
p:name	>TG[
p:national	5V:^
p:natural	i9J9
p:nd	T;9U
p:ne	GR>V
p:nearly	Iz:/
p:need	2KbW
p:neft	>G_K
p:neighbour	59Sf
p:neo	:QE]
p:net	T.0a
p:netto	0@Eq
p:network	?Q@V
p:neue	=?Pd
p:neuter	G[=T
p:never	g[31
p:new	L*Lh
p:news	.O_R
p:nexgen	<b8F
p:next	M<^O
p:nguyen	HaJA
p:nicht	[8j0
p:niet	["aG
p:nil	TD2Y
p:nine	J_S=
p:no	7aOS
p:noch	aSF?
p:nog	dc#4
p:nomination	JaHD
p:non	V54[
p:none	M2>a
p:noon	75Go
p:noor	?WA^
p:noreen	Ml;5
p:normal	?E:l
p:normally	?KId
p:northern	:>aa
p:nos	DC@h
p:not	OR<V
p:notary	99Xh
p:noth	-A>s
p:notic	JQ2_
p:notice	L5Pa
p:notre	Qg-7
p:nous	7SjC
p:november	gF<=
p:novembre	k<=;
p:now	ZSV:
p:nr	/k4K
p:nudge	GZa4
p:number	X[?G
p:numéro	>nF3
p:nur	5-Eu
p:o	NA>_
p:obuya	JaKD
p:ochoa	PlB/
p:october	k<AA
p:off	E7:u
p:offen	k97;
p:offence	H/Q_
p:offer	1HBs
p:offerte	9V9X
p:official	:SGb
p:oh	@DFg
p:ohne	?SFa
p:oi	8ZMR
p:okonjo	6jH;
p:oktober	L<?Z
p:old	=JaU
p:oluwaseun	:aCK
p:once	UH0[
p:online	Z/aA
p:only	8H2s
p:op	4PD]
p:open	G8XW
p:operator	>^BI
p:optician	8Sd>
p:or	D8]Y
p:ora	@?^V
p:orchard	@XJX
p:order	]%D^
p:ort	?<Cp
p:ortega	ALLa
p:ortuño	@UIR
p:other	a12^
p:otherwise	@89p
p:outside	Z[6C
p:outstand	],PL
p:overdraft	O]<L
p:overdue	n37A
p:overpaid	J=Ba
p:owe	bGCH
p:owed	;AAo
p:owes	kFC9
p:owing	]-:a
p:own	:G=m
p:owner	bLAF
p:oyelaran	HBHd
p:p	9PKT
p:pa	1q92
p:pack	Sa+J
p:package	;aDS
p:paga	U8<U
p:page	^&Aa
p:pago	q<<3
p:paid	U?8]
p:panel	7mD6
p:papadaki	@GGi
p:paper	N3WS
p:par	Q^%I
p:para	b11J
p:parade	=aGM
p:parent	?,nF
p:parfitt	C;Kh
p:parish	HJJa
p:park	:^LK
p:part	oO_"
p:parti	9IJk
p:pas	YD4P
p:pass	2g@J
p:passenger	<BZS
p:passport	@a>Q
p:patient	A=Mc
p:patrol	GX=Q
p:patron	?D:i
p:pax	HIHb
p:pay	Z,I^
p:payable	C1^[
p:payer	]6XB
p:payment	qE@;
p:paynow	:?[U
p:payout	2DDo
p:payroll	?B^T
p:pays	R^Q:
p:payslip	4?Lp
p:penalty	X7KT
p:pend	UCX?
p:pennant	@BHi
p:pennine	5;@s
p:pension	D1:t
p:pensione	?;?e
p:people	T>^@
p:perform	6?bU
p:permit	ImF7
p:person	F33o
p:pesa	=G?l
p:pet	ME3d
p:phone	Y;ZI
p:photo	3ObG
p:photograph	9EZa
p:piano	YD>U
p:pick	?0Ya
p:plac	DB<g
p:plan	H]X@
p:plann	K?7o
p:plant	WX@I
p:plate	LkO2
p:play	2Y=f
p:plaza	?8fG
p:pleas	7DHl
p:please	C3jN
p:pleasure	@7;t
p:pledg	W=@S
p:plot	aBUG
p:plus	D,Dk
p:pm	0DgK
p:po	hOC<
p:point	PV7O
p:policy	?fGD
p:policyholder	76Fu
p:poll	:C[P
p:pool	B>2q
p:por	a6/U
p:port	C>Li
p:portal	a@Y<
p:portion	X@6U
p:portrait	dFDB
p:pos	DF;o
p:position	?F@h
p:possession	A[_;
p:pot	>[KR
p:pottery	:Ya@
p:pound	o6Q,
p:pounder	A:En
p:pour	m+?V
p:pp	8FGo
p:practis	KaV:
p:prairie	8N:]
p:pre	;47y
p:premier	<?>m
p:premis	>m?:
p:premium	ae05
p:prepaid	0l6I
p:prepar	WaF9
p:pres	XC<V
p:prescription	2_LV
p:present	/HKa
p:president	BEJg
p:previou	8BKp
p:price	0D/x
p:primary	=GKf
p:prime	=<WZ
p:principal	/e[?
p:pringle	>XLU
p:print	E8Ra
p:prior	WG>X
p:private	^Q8N
p:prize	O?@W
p:process	/^FT
p:product	<S9W
p:program	6=7t
p:programme	@CJk
p:proof	9AaO
p:propane	IKDb
p:property	]_@=
p:proprietor	<hKA
p:protect	9eEE
p:protection	GJ;[
p:provider	@b<D
p:provision	uJG,
p:pruitt	M6>]
p:prämie	7XHa
p:prélèvement	bGDB
p:public	77a_
p:pump	3TaJ
p:pune	:aEN
p:purchas	8]5Z
p:purchase	M+@i
p:pvt	G:Jh
p:póliza	JY8N
p:qualify	;WL[
p:quarter	^:7O
p:quarterly	Fa>J
p:quay	HaIB
p:que	Ll*<
p:question	03Mc
p:quick	Ya::
p:quot	;LGl
p:quote	CA?d
p:qx	RX:R
p:r	m4BI
p:ra	9>=l
p:rabi	3>mF
p:rack	ND?a
p:rais	iG?<
p:random	9IZO
p:rate	Mf8D
p:rather	d=i/
p:rawcliffe	Sb9B
p:ray	5JW]
p:raymond	IZ^=
p:rd	fGAI
p:re	U[=E
p:reach	RX<K
p:reader	7:>t
p:ready	a.d/
p:reason	90Sg
p:recall	22fX
p:receipt	E9Fj
p:receiv	I:>h
p:receive	8QMZ
p:rechnung	J1;m
p:rechnungsbetrag	oGJ4
p:recibo	aB:E
p:reckon	=:Fl
p:record	4NLb
p:red	<^AN
p:ref	;FDh
p:refund	01Ot
p:refundable	hD>F
p:refuse	aGV:
p:reg	>bBK
p:regard	d=BA
p:register	:HT]
p:registration	Zg8:
p:registry	@H?k
p:regret	UJ>P
p:rehearsal	7<?s
p:releas	3<Cn
p:relief	9GMk
p:remain	ZNR?
p:remedio	>7:o
p:remind	lCA9
p:reminder	oU43
p:remittance	I?Kb
p:renew	X[,L
p:renewal	eV=;
p:rent	uA;:
p:rente	F=<_
p:repa	yFE+
p:repair	a;ZG
p:repay	h7:B
p:repayment	p<<4
p:replac	GcN<
p:replacement	I:6e
p:reply	4A0r
p:report	6;gS
p:republic	?C?j
p:request	I,N]
p:requir	=EAe
p:reserv	m1^0
p:resident	;Q=c
p:residential	HGEf
p:resolv	QF@U
p:respondent	5JAl
p:rest	D<aM
p:restart	cA7I
p:reste	ie31
p:result	Q?XJ
p:retention	aFHD
p:retir	=OaC
p:return	d=N?
p:reçu	Z0?Y
p:ridzuan	GIJa
p:ring	N=TR
p:river	96:o
p:rod	@a<G
p:roll	<P9b
p:roof	Q9Ca
p:room	HX_:
p:root	:HKi
p:rosalind	@t80
p:rota	5DYc
p:rotten	@LKc
p:round	eUI;
p:rs	gB4J
p:rue	C;VY
p:rule	nW:*
p:run	W=GV
p:runs	Z>[E
p:rush	I;>g
p:règlement	>8Ah
p:réglée	O7C^
p:röteln	HEHa
p:s	0QNa
p:sa	JBJf
p:safe	7:@k
p:safety	5_SA
p:said	gV->
p:salary	2/C~
p:saldo	M5A_
p:sale	M&Oa
p:salina	>6@o
p:same	6CYf
p:sample	HN?^
p:san	PR_;
p:sander	W;EU
p:sanz	5?En
p:sat	O8LV
p:saturday	;7Za
p:sauf	a60V
p:save	Q67c
p:saved	KV=R
p:saving	+>@u
p:say	+fPH
p:says	R2IZ
p:sc	SL3Z
p:scan	a>a1
p:schedul	?9[^
p:schedule	jA?D
p:scheme	h=3E
p:scholarship	-GeK
p:schon	@CVX
p:school	H2>j
p:se	>L@e
p:season	Kc0J
p:seat	Eh>F
p:second	T?_I
p:section	R,5m
p:secure	G:He
p:see	C4Ap
p:seen	0H[i
p:segundo	aDGG
p:sehr	5b<Q
p:seit	US=L
p:select	Q:;g
p:self	h>@A
p:sell	876y
p:semester	g[:7
p:semesterbeitrag	X@FL
p:send	RS@R
p:sent	a0PH
p:separate	AIJd
p:sera	1=aW
p:serial	=X>P
p:serv	a.AS
p:serve	CKi;
p:server	=KMg
p:service	7OPY
p:ses	BEaE
p:session	fG0K
p:set	X'ZM
p:settl	IT1g
p:settle	M>GX
p:settlement	X>@T
p:seven	7aHS
p:sewer	m>G3
p:shall	?dLA
p:shar	Q?OQ
p:share	T9KR
p:she	69]V
p:she's	>BZT
p:shed	8URX
p:sheet	693{
p:shift	88Bx
p:ship	m8A7
p:shop	P[1M
p:short	T'NZ
p:should	<RfA
p:show	U(Ck
p:shown	K2Ba
p:shri	:?Jk
p:shut	*C^]
p:si	ab61
p:sich	S:e:
p:side	9NId
p:sie	AB>l
p:sig	CA@j
p:sign	L6gG
p:signature	b2CO
p:signor	7J^L
p:silver	94^f
p:sim	:Z=T
p:since	YjD4
p:sind	T7RQ
p:singapore	K3aK
p:single	X>_M
p:sink	d=:K
p:siobhan	86Jo
p:sister	@99m
p:sit	CJDh
p:site	*l,L
p:sitt	Za=;
p:six	MTZ?
p:sleep	2V>X
p:slip	WJ<P
p:slipp	KT;V
p:smith	@EJe
p:smt	?6Dp
p:society	]Sa6
p:sofa	K=QZ
p:software	@=Lj
p:soit	K;SS
p:sold	*>_a
p:someth	+9jX
p:somme	N8TS
p:son	RXg3
p:sons	06ag
p:soon	Ub?>
p:sorry	R4<d
p:sort	K5=m
p:spa	<b?P
p:special	B0Xj
p:speed	5F[a
p:spend	.+c_
p:split	a@EI
p:sport	YV]6
p:spread	x=V%
p:spring	P8Ja
p:spätesten	6Ba_
p:squad	lID4
p:sr	75By
p:sra	>ICa
p:stage	eB<@
p:stair	/cR=
p:stall	cDJ>
p:stamp	OJ7a
p:stand	aEJD
p:standard	2Z8Z
p:state	M9Hk
p:statement	[/=f
p:station	,BZY
p:stationnement	ZWa2
p:statt	G;Qa
p:statu	8[3d
p:stay	]Ta2
p:sticker	;b?I
p:still	lNT)
p:stop	D6Ua
p:stopp	cG:J
p:storage	ka:'
p:store	SP9P
p:straight	:A?m
p:strand	DaID
p:student	kGH?
p:studio	a9DT
p:su	DNaH
p:sub	QaI=
p:subject	XQ.^
p:submitt	Q<XN
p:subs	L]=N
p:subscription	pa*1
p:successful	F@Db
p:such	C@Fi
p:suit	6>Ue
p:suite	rFA2
p:summary	;CHn
p:summe	W?BS
p:summer	c^Q2
p:sun	<4aY
p:sunday	?8R_
p:super	9FKe
p:supper	JI<e
p:supply	TC>]
p:support	YW>B
p:sur	@HAc
p:surcharge	h@J;
p:sure	I?aO
p:surgery	W;*e
p:survey	50Li
p:susan	FKLa
p:svwz	9<An
p:swap	;DOc
p:swimmer	_aL;
p:swing	CFbD
p:switch	1DMh
p:sydney	9<Zf
p:system	?G<h
p:szymanski	JAMb
p:t	?MM_
p:tab	[9;O
p:table	d,?I
p:tag	-b,Z
p:take	B4X]
p:taken	EeLG
p:taking	;g??
p:talk	81^e
p:tan	20Qi
p:tank	C]R?
p:tanvi	f<8B
p:tap	:2Bm
p:tard	4D7t
p:tariff	J3;g
p:tax	b:?R
p:taxpayer	6EJr
p:tds	4IGm
p:te	b0;P
p:tea	?;@l
p:teacher	=B^M
p:team	NO8U
p:television	GCEf
p:temporary	AkG5
p:ten	VdC;
p:tenancy	GY=P
p:tenant	=URT
p:term	aN;K
p:terrace	KV?R
p:terug	+:9x
p:test	-V[M
p:th	aGk"
p:than	NK?a
p:thandeka	XkG/
p:thank	7RIa
p:that	=IWX
p:that's	MF"s
p:their	=_b8
p:then	3E?r
p:theo	HHaC
p:there	@6Hp
p:there's	ULb<
p:therefore	SSR;
p:think	<7Oi
p:thornbury	AG=e
p:three	Zc1@
p:through	*aUL
p:thru	=L?]
p:thu	59j@
p:thur	:3_f
p:ticket	;X>a
p:tidwell	hM>9
p:tiene	O7;b
p:till	i)AR
p:time	NXU>
p:tin	VL6U
p:title	10Va
p:titre	?YZB
p:titular	<a?P
p:today	[5LR
p:together	N37g
p:too	J:_L
p:took	2_<[
p:top	@OMV
p:tot	W?7]
p:total	a8IP
p:tour	R<aE
p:toward	D;7h
p:towing	DAEd
p:town	<?Fq
p:trad	Fd>C
p:trade	8SGY
p:traffic	DI;k
p:train	2>Pe
p:tran	HJJa
p:transaction	5F6o
p:transfer	;4Mm
p:transport	^QG;
p:travel	0rN3
p:treasurer	EV0[
p:treat	D-2m
p:treatment	ADHk
p:trial	eZZ1
p:tried	fSB8
p:trimestre	h9??
p:trip	HS4W
p:truck	Ci.?
p:trust	XXa*
p:truste	5GMn
p:try	+M.v
p:ttc	kCH9
p:tu	FK7a
p:tue	4=La
p:tuesday	R?[C
p:tuition	DT>[
p:turn	=Z3[
p:tv	?4cP
p:tva	nIG5
p:twelve	4OCa
p:twice	%PCq
p:two	GV@U
p:type	-fOC
p:tyre	]:@X
p:u	?IFb
p:uhid	HFLc
p:uhr	M2XR
p:um	a8LL
p:un	(YMV
p:und	J'7l
p:under	6OIe
p:union	a]?:
p:unit	c4>V
p:university	<a]@
p:unles	23On
p:unpaid	i3.L
p:unser	7;Bj
p:unter	<DS^
p:updat	->dV
p:update	9.[g
p:upkeep	aC?D
p:ups	Ec[2
p:ur	Y=b=
p:urn	HHDa
p:ursina	IHHa
p:us	JU,a
p:usd	Q=2X
p:use	@(Dy
p:using	CW;c
p:usual	U:TV
p:usually	GJe>
p:vaccination	>Cm5
p:vaccine	08*~
p:val	BGDi
p:vale	?HBh
p:valid	<[ZE
p:valu	6G;r
p:van	D2_U
p:vanaf	1>aY
p:vat	v*T@
p:vehicle	=d5R
p:veos	GIJa
p:verification	ICEf
p:vertrag	;^TE
p:verwarnungsgeld	q<?0
p:very	%1Ya
p:vice	EFLc
p:villier	FIj8
p:vin	:fG>
p:violation	I>Db
p:visit	>a<N
p:vo	>ADe
p:vom	GB9h
p:von	T5;a
p:voor	VW+J
p:vor	_Z)A
p:vos	,ab-
p:votre	8ZTK
p:voucher	Lh1=
p:vroom	1b:N
p:w	>WPP
p:wage	%)X~
p:wait	VN>L
p:walk	1HhC
p:want	?K[M
p:war	<?Pb
p:ward	?Y;X
p:warehouse	F_>G
p:warrant	9b:J
p:warranty	6j<A
p:wasn't	}@7%
p:wasser	V?OL
p:watch	;eCG
p:water	V/0j
p:wattle	J[_:
p:way	UJ?R
p:we	OSa=
p:we'd	OgF7
p:we'll	85Bz
p:we've	FR<a
p:wed	V?e;
p:wednesday	2C[X
p:week	?TbH
p:weekend	K1ZT
p:weekly	Q=PT
p:wegen	7e7L
p:wei	<;Am
p:welcome	A:ad
p:well	(EIh
p:went	[>1a
p:werden	6:cW
p:were	ZU0I
p:what	[H-Y
p:what's	VJ1^
p:when	HQ7_
p:where	>OaD
p:which	^aA7
p:while	,:8x
p:whitby	=<?j
p:who	5>a]
p:whole	F'Iq
p:whom	JCOa
p:why	@28r
p:wie	7COi
p:wieder	<aS=
p:wij	K5NW
p:will	0EkO
p:window	a2FO
p:windscreen	;[;[
p:winifr	7DCm
p:winner	@MKb
p:winter	E;.u
p:wird	O0aD
p:wish	L]4L
p:with	=TNZ
p:withdrawal	5ASa
p:withdrawn	/?Ax
p:within	@+aa
p:wochen	??<h
p:wohnung	BG=f
p:won	::Of
p:work	H5If
p:worker	9VB[
p:world	G>RZ
p:worry	FD?e
p:worth	2aUD
p:would	CHaF
p:writ	3Y9U
p:write	M76c
p:written	Dc2O
p:wrong	4DHp
p:wrote	aJ7N
p:wurde	B78m
p:www	@ICf
p:x	cM0F
p:ximena	?>Gk
p:y	>(YX
p:ya	ZB;J
p:yard	GFHa
p:year	?~B/
p:year's	g]a&
p:yearly	UV@J
p:yes	W51Z
p:yet	][7B
p:yildiz	EHIa
p:you'll	>1Cp
p:you've	CpN6
p:yourself	<<eG
p:yusuf	Za>6
p:zahlen	C9Xa
p:zahlung	9::s
p:zero	d;<J
p:ziehen	CJHc
p:zone	aa79
p:zu	TE?S
p:zum	UWS6
p:zur	?09u
p:£	m;=R
p:ª	U@CQ
p:à	iP;;
p:échéance	Dh?6
p:énergie	HJEb
p:été	R4SQ
p:über	PQ5N
p:überwiesen	8D[S
p:€	~20B
p:₹	R8<X
p:⏎	CNLc
s:! !	W>ZC
s:! #	c9VB
s:! can	:_;U
s:! day	;N9^
s:! last	E.ZV
s:! you	:ZOQ
s:! your	<[>S
s:! {x}	F:Jk
s:! ⏎	6AZR
s:# $	aJ@L
s:# %	CaJD
s:# .	QT6W
s:# :	PHh8
s:# ;	<GCj
s:# a	@5Bq
s:# after	a9RB
s:# ahead	6WUT
s:# all	>QBa
s:# am	^a<:
s:# and	VO_?
s:# ante	QH@T
s:# any	>@Jg
s:# appointment	CD?k
s:# are	i@=A
s:# arrival	C<?j
s:# arrive	L2Eo
s:# at	g-:P
s:# au	Q@ET
s:# auf	L:?b
s:# autopay	aJK@
s:# b	Y8FX
s:# back	TC9W
s:# bank	^A<K
s:# be	fL<A
s:# before	X0XI
s:# being	Md@K
s:# bis	7*^a
s:# both	gMK;
s:# bought	=3Ft
s:# bring	fGO8
s:# by	b4+W
s:# c	=Y5V
s:# call	RA]@
s:# card	4.@v
s:# cash	nHW0
s:# change	EL?d
s:# charge	lCJ6
s:# check	W@DR
s:# clear	fMM<
s:# clos	6DHu
s:# come	I@;b
s:# commenc	8ZIO
s:# contract	eP@8
s:# could	8Ga_
s:# cover	?BMi
s:# coverage	CbIA
s:# credit	=eFK
s:# dagteken	HFHa
s:# dated	0FJt
s:# days	;^<M
s:# de	4YYM
s:# deadline	CG@_
s:# debit	gBE=
s:# delinquent	j>K;
s:# deposit	DFAg
s:# die	BJMa
s:# discount	m;L6
s:# dose	6>XZ
s:# down	.aHV
s:# drive	F9aR
s:# due	b>KD
s:# e	9JKh
s:# each	eD>A
s:# effective	2MJb
s:# ending	6]IL
s:# ends	GfK>
s:# et	=F[P
s:# exp	DuE,
s:# expect	kBF8
s:# expir	Kc@@
s:# expiry	>YFK
s:# f	BMMa
s:# fall	gFK<
s:# fecha	H?Ca
s:# fee	d>@C
s:# filing	X?DX
s:# final	q[I#
s:# first	f;DA
s:# fixed	@QKU
s:# food	GINa
s:# for	?)_Y
s:# free	K>Dd
s:# freiburg	@ADf
s:# from	DDAf
s:# full	k;F<
s:# fund	OY>G
s:# fällig	N5:_
s:# für	@@Jj
s:# go	b88N
s:# goes	F=Dd
s:# good	0fBG
s:# guarantee	GmL6
s:# gültig	EeH<
s:# h	BECl
s:# has	cV>=
s:# have	O86j
s:# head	]89T
s:# i	AHBc
s:# if	Z9IM
s:# income	?MKb
s:# instalment	?IEe
s:# interest	_>HK
s:# is	XK>K
s:# issu	G>Lk
s:# issue	9[JO
s:# ist	h?C=
s:# it	aU-L
s:# it's	Z;IV
s:# jusqu'au	fA>G
s:# kindly	tF=5
s:# late	0LMq
s:# later	O><a
s:# le	eK?@
s:# lease	A;Lh
s:# leave	Y<=Q
s:# left	3ga?
s:# m	@NQU
s:# maturity	aaB2
s:# meter	EJHc
s:# mise	??Ak
s:# miss	K93a
s:# money	jC>;
s:# mr	BLJb
s:# mrs	FDHe
s:# must	h<6M
s:# nd	JHJa
s:# need	[A>W
s:# net	MB<[
s:# new	iDG;
s:# next	G85h
s:# night	?EKd
s:# no	@B8k
s:# not	QE9Z
s:# notice	B7Bn
s:# now	GABa
s:# o	BBGh
s:# off	B)A|
s:# offer	E?Fe
s:# only	C9Gj
s:# op	U<KR
s:# open	M:Ba
s:# or	YQe%
s:# our	_RH>
s:# out	g9H@
s:# outstand	[E=S
s:# p	I_@D
s:# paid	H7Fd
s:# pass	>VIW
s:# past	m8D:
s:# patient	T@E^
s:# pay	q:A@
s:# per	AS@W
s:# period	6iFD
s:# periode	E;Ij
s:# periodo	CBKj
s:# person	=BEk
s:# plan	4^8[
s:# please	eRR*
s:# point	A@ZZ
s:# policy	8VGT
s:# premium	D87g
s:# price	=ELa
s:# print	CKLd
s:# r	iWE5
s:# rate	kaH)
s:# rd	hIL=
s:# reach	7>Aq
s:# read	EFKd
s:# ref	EGKd
s:# renewal	>aMD
s:# return	W9(u
s:# road	?[LM
s:# school	BGGf
s:# second	BH@a
s:# sent	>KGf
s:# settle	vK?0
s:# si	aC^3
s:# since	EENd
s:# skonto	cJM@
s:# st	4YKc
s:# start	Z]C@
s:# statement	EFKf
s:# still	XYD7
s:# stop	N_J@
s:# street	_8EL
s:# sur	O=;X
s:# svc	GGIb
s:# take	]A@J
s:# taken	U>GY
s:# tax	7=Cq
s:# tb	@JNb
s:# term	Kb;I
s:# that	BGeG
s:# the	gA=I
s:# this	XS1K
s:# through	2EHr
s:# till	T@BY
s:# to	a>@W
s:# total	c;=F
s:# u	BBCa
s:# until	]aA=
s:# up	SsB+
s:# update	9KJi
s:# us	TE=V
s:# use	2a6O
s:# v	BGIc
s:# valid	0F@g
s:# van	;@;i
s:# visa	8BGm
s:# voucher	S8?e
s:# vous	;DEj
s:# was	K:Fa
s:# way	P9Ea
s:# we	d<4L
s:# we'd	VD6V
s:# we'll	U;WH
s:# week	S8=V
s:# when	V7;W
s:# which	a::N
s:# whole	m@F6
s:# with	8]ZK
s:# withdrawal	oBL0
s:# work	DaJD
s:# would	ADEe
s:# yard	H7Nk
s:# year	P8F]
s:# you	ZF6R
s:# you'll	-ZDl
s:# your	ZT:K
s:# zahlbar	f;:A
s:# zeitraum	IEMb
s:# zu	a68L
s:# {x}	<RXT
s:# £	LY@S
s:# à	/'hX
s:# €	M@9]
s:$ #	(_J^
s:$ $	@BJi
s:$ .	]F=M
s:$ :	gCI<
s:$ a	TN?S
s:$ after	aBKE
s:$ and	H:]M
s:$ by	Q?;Z
s:$ cad	DIMa
s:$ come	dEM=
s:$ delinquent	bKN?
s:$ deposit	^I>I
s:$ due	7B<n
s:$ for	F>Ac
s:$ in	d8a9
s:$ is	lBD=
s:$ off	@.Jq
s:$ on	?9Cm
s:$ that	@NNa
s:$ to	nD<>
s:$ was	^7BJ
s:$ will	KN@V
s:$ ⏎	TE;[
s:% added	8EHb
s:% for	WF@P
s:% new	=kM:
s:% on	TkG7
s:% the	T]C?
s:% your	=RMW
s:% {x}	cUM9
s:. $	[5QF
s:. .	>h2K
s:. :	X7;Z
s:. a	.nAI
s:. account	oB;F
s:. all	[@>P
s:. am	?BFj
s:. annual	HMCd
s:. are	WS6O
s:. balance	HLFa
s:. be	].[D
s:. before	[9WF
s:. begin	3XE[
s:. bill	E6Ee
s:. bitte	<>l9
s:. bitten	dIF?
s:. book	LDBd
s:. born	GCJb
s:. by	VTO>
s:. call	X;:a
s:. can't	7cT2
s:. check	/9=x
s:. come	JR7W
s:. course	I?Hg
s:. cover	?iI>
s:. date	[P3L
s:. dated	AH@p
s:. day	oSA'
s:. de	b7>G
s:. die	P@@^
s:. do	jQ-W
s:. due	bB4I
s:. ends	8p>4
s:. exam	QC<Y
s:. fait	FCEc
s:. fee	bGGA
s:. first	RI@S
s:. for	D8Jf
s:. free	;Y>Y
s:. from	]7?L
s:. geld	L;IY
s:. get	=DXa
s:. good	8=Eh
s:. got	aR><
s:. had	<>Jk
s:. half	FHEc
s:. hand	AJJd
s:. has	+ZgB
s:. have	DeW<
s:. het	I@Ba
s:. hold	_@W;
s:. i	a64S
s:. in	T;CZ
s:. instalment	CIKa
s:. is	e/"Y
s:. issu	IJJa
s:. ist	3aZ>
s:. it	SPa2
s:. join	FLDe
s:. keep	Qb4=
s:. la	FIAe
s:. le	a74J
s:. lease	A?Jc
s:. lesson	V@]?
s:. let	BRd8
s:. like	Y@JN
s:. look	SC8[
s:. mail	F><n
s:. make	QE5V
s:. maturity	2gAC
s:. may	5ODa
s:. me	^8a4
s:. meet	:I4r
s:. money	oCA2
s:. must	SaK8
s:. name	FFbA
s:. need	Z1>V
s:. new	6W>a
s:. next	TJ"a
s:. not	]/a9
s:. notice	8CFi
s:. of	f9=R
s:. off	V9<P
s:. office	BD9k
s:. old	H9Jj
s:. on	BS+Z
s:. one	rD=5
s:. open	B9XV
s:. or	V_<9
s:. order	[D;Q
s:. other	oJF3
s:. out	B>_M
s:. owed	:C>j
s:. pay	BD=h
s:. payment	i;?@
s:. period	a-GV
s:. present	?]@X
s:. put	cGU:
s:. r	@FJe
s:. receiv	4LNl
s:. remain	aXK?
s:. room	?i5A
s:. said	u=G,
s:. says	YHc0
s:. send	K6[K
s:. service	7O=_
s:. should	7DSc
s:. sie	hO-=
s:. sign	8=<q
s:. sind	]98R
s:. start	N89b
s:. stop	9[a9
s:. sunday	DE@f
s:. take	f8Z0
s:. th	fAB;
s:. that	aR5K
s:. the	hDEA
s:. them	Mc;?
s:. time	P[=J
s:. to	PAi4
s:. toward	/=Z]
s:. transfer	s=73
s:. try	cLHA
s:. two	f_I2
s:. u	=aY7
s:. up	i/8U
s:. us	O1j9
s:. valid	C:_Y
s:. vous	ZVY+
s:. we'll	Y9VF
s:. when	d=EE
s:. who	QbC=
s:. will	>V.^
s:. wird	BCCg
s:. would	PAb>
s:. year	=QH[
s:. you	dJH?
s:. you're	j7E;
s:. £	U<<X
s:. überweisen	CIFd
s:. ⏎	AY?Y
s:: $	sAF2
s:: %	L-?i
s:: :	:4Ax
s:: a	<GO]
s:: am	NlJ8
s:: and	5<ZS
s:: b	@FDc
s:: be	?8o0
s:: bill	?BJl
s:: by	Na*K
s:: d	3e8D
s:: days	g]F(
s:: due	R=YD
s:: en	5CBn
s:: eur	b=EE
s:: f	IFIa
s:: first	iCG<
s:: for	IEHf
s:: have	HOaB
s:: hrs	7]]?
s:: is	U3@W
s:: j	E=>j
s:: la	9d@D
s:: last	k=M;
s:: le	XP]2
s:: m	^Ka5
s:: month	VL>O
s:: need	eC_+
s:: of	ATd9
s:: off	Z@GO
s:: office	?GEh
s:: on	TRS@
s:: order	a^B6
s:: out	>MK]
s:: p	?cDD
s:: part	^PK?
s:: pay	c>>C
s:: payment	Z:FL
s:: pays	g@>=
s:: pm	=aFF
s:: president	FFMc
s:: sex	I?Hc
s:: shall	<<@i
s:: smith	EGLa
s:: stanley	IELc
s:: su	=aDD
s:: the	hDCC
s:: until	>aY<
s:: visit	GX>S
s:: will	fC>E
s:: x	qAK1
s:: year	McG?
s:: you	GA?c
s:: {x}	Sf1D
s:: £	tFG0
s:: €	Z/HO
s:: ⏎	9UWP
s:; by	aJ]:
s:; is	f8DG
s:? dan	;aL:
s:? it	52ia
s:? the	B?eN
s:? us	6hK-
s:a #	F/Tb
s:a and	YS5P
s:a at	a5-h
s:a before	a3HU
s:a by	]Ra(
s:a date	B<Hl
s:a del	D=Bf
s:a fee	]FV>
s:a for	%I_U
s:a from	9N1o
s:a in	6CZU
s:a of	ATl;
s:a off	a@FM
s:a on	6[HV
s:a one	R[;I
s:a open	JJFb
s:a or	4[WN
s:a paid	FW@Q
s:a until	8[@V
s:a up	;FVa
s:a will	_;9Q
s:a with	^5^A
s:a xx	fEK;
s:a zone	JIIa
s:a {x}	4bGF
s:a ⏎	@W5_
s:ab €	?7Ii
s:abc {x}	?lC7
s:about .	<AbM
s:abrechnung betriebskosten	KCJa
s:abrechnungszeitraum bis	DCFb
s:account #	Q=F_
s:account :	7@]W
s:account be	ec;1
s:account from	IJKa
s:account on	eEJ>
s:account the	h3@H
s:account to	O;ZM
s:account {x}	X>:^
s:account £	hNO:
s:account ⏎	Y7-Z
s:acct #	@GJf
s:ach $	?NOb
s:achebe ⏎	LG8k
s:activity to	;>Gm
s:add to	bCDH
s:addres #	a<FR
s:adeyemi {x}	LFKa
s:after :	FHHb
s:after on	l8B=
s:again {x}	BI7m
s:again ⏎	>DaL
s:agreement made	HFJf
s:agreement the	IgL<
s:agreement {x}	G:aL
s:agreement ⏎	V>C[
s:all .	iC8?
s:all by	xD>(
s:all ⏎	12Cw
s:allow to	T[A@
s:am #	09Ve
s:am .	0JMa
s:am {x}	c>DF
s:am ⏎	+eX6
s:amende #	cKK?
s:amount #	SG<T
s:amount $	aX5A
s:amount by	cE9E
s:amount owe	bFI@
s:amount {x}	<JLa
s:amount ⏎	fDE>
s:an .	NL>W
s:an by	dTF4
s:an on	<Z>R
s:and !	A28s
s:and #	aK3I
s:and $	ADFd
s:and .	4VOY
s:and :	Y.1b
s:and a	A6Do
s:and again	CI?g
s:and agreement	=>Jk
s:and are	Xa4D
s:and at	MZb5
s:and back	AAl=
s:and be	S56h
s:and before	<X:_
s:and by	]a:7
s:and can	FZ8Q
s:and due	oS26
s:and first	fDL>
s:and have	Z@IP
s:and in	6]d=
s:and it	M5t3
s:and last	bdB0
s:and me	9Jf@
s:and of	;ZWJ
s:and on	BcR>
s:and one	D=hF
s:and other	bKG@
s:and runs	@cHA
s:and show	GGJb
s:and the	H1Ef
s:and to	Fh9H
s:and two	B:Do
s:and until	Fr9(
s:and up	c88W
s:and work	EAJb
s:and you	@c;K
s:and your	1X-n
s:and {x}	a<FP
s:and £	<LJg
s:and ⏎	F;dJ
s:annual :	>9]R
s:annual meet	8CZV
s:annual statement	C=Bh
s:annual ⏎	>PE_
s:any after	0X5_
s:any by	O:k+
s:any in	>8Vb
s:any on	UaJ=
s:any or	:E:k
s:any to	@HEc
s:any until	JW[:
s:any up	i0?L
s:appointment the	@>[L
s:approv #	3CGp
s:approv ⏎	E:TY
s:apt ⏎	J<Jg
s:are !	>:<o
s:are #	>G>g
s:are .	f^(@
s:are be	7?Vh
s:are by	UD?Q
s:are days	nDI:
s:are for	f31O
s:are from	[8YF
s:are in	Z;CV
s:are on	PlP1
s:are out	QW@K
s:are the	>EBh
s:are till	aiE/
s:are to	JQ,a
s:are until	dH-J
s:are up	SXV9
s:are with	6C>n
s:are your	B^U>
s:arrear #	eHI<
s:arriv {x}	8YAV
s:arrive échéance	=VFO
s:as :	a=BO
s:as as	Mm?+
s:as asked	aQJ?
s:as {x}	;=Hr
s:ask a	U@h0
s:ask to	XaT-
s:asked by	BIDb
s:assess of	<HLg
s:assessment {x}	i:CJ
s:assessment ⏎	;HAl
s:at #	XJ+P
s:at %	iOB=
s:at .	G5XY
s:at :	Zh:0
s:at addres	@^>N
s:at am	WL0S
s:at branch	ZFV=
s:at corn	FKJa
s:at counter	iQY(
s:at desk	J65h
s:at end	aT=I
s:at new	aJJC
s:at of	M]^8
s:at office	5_XI
s:at on	:S3c
s:at pm	N=TN
s:at price	G8>g
s:at street	@B]K
s:at ⏎	iD)J
s:attend crown	A8WW
s:auto ⏎	5WFP
s:autopay for	3]I_
s:avise del	?Ce<
s:b #	[Z6C
s:b date	HHNa
s:b on	K:aM
s:b ⏎	;aFO
s:baby due	4FR^
s:back the	/KgI
s:back us	<CXO
s:back your	;8Pj
s:back {x}	<C?n
s:back ⏎	B:@q
s:badge :	X;EU
s:badge ⏎	IBGg
s:balance $	8XG[
s:balance due	^L?F
s:balance of	EHOa
s:balance on	cIKB
s:balance {x}	AHHd
s:balance £	a]B3
s:balance ⏎	Z)Ch
s:bank be	P:_F
s:bank by	>?aT
s:bank no	bEHA
s:bank or	bGFC
s:bank the	;aNX
s:bank your	S7@_
s:bank ⏎	4A?o
s:be #	^W?A
s:be $	S?_D
s:be .	WL9T
s:be :	Y8<T
s:be after	Ea;O
s:be and	1s28
s:be around	R_M>
s:be as	gXC5
s:be at	]T,H
s:be automatically	S2Gi
s:be back	Y7aD
s:be from	pDC<
s:be in	[=c8
s:be of	7R?]
s:be on	S9>c
s:be online	IJ7f
s:be our	oHB7
s:be out	D8Ed
s:be over	T7^N
s:be that	@B;d
s:be the	O:TR
s:be through	t9J/
s:be until	dMa/
s:be us	a40V
s:be within	a;X:
s:be you	-S:l
s:be your	1S:h
s:been .	<^7S
s:been at	cX:7
s:been by	JM7X
s:been for	Q_V9
s:been in	Z?SF
s:been since	=UBT
s:been the	V7Ee
s:been to	@0Vd
s:before .	D;Eh
s:before agm	a>SC
s:before and	@Va>
s:before on	Q>VM
s:before ⏎	K]<J
s:begin .	V;a5
s:bei bis	S<HQ
s:being for	1UJ_
s:beitrag €	E@Ja
s:benefit #	1KJq
s:berth #	c:AI
s:beste de	]@CL
s:beste ⏎	,"bZ
s:betrag #	aIIC
s:betriebskosten zeitraum	KCJa
s:between and	NB@e
s:bill #	Y8PO
s:bill $	kCL8
s:bill .	bBCF
s:bill :	X;Ea
s:bill bill	aDLB
s:bill for	>=Jl
s:bill rs	cEHB
s:bill the	[@LI
s:bill your	g3GB
s:bill ⏎	9@Sa
s:birth {x}	HHJa
s:birth ⏎	F?Ia
s:birthday !	CaIF
s:bis #	X?EP
s:bis {x}	95_W
s:bis ⏎	?SCZ
s:bitte sie	T5n'
s:bitte zum	^AO8
s:block will	:G@b
s:bond #	8M]a
s:bond $	KIDb
s:bond on	5GV^
s:book #	>WQK
s:book free	E;9q
s:book from	EEm4
s:book midnight	BDFe
s:book the	W@2_
s:book {x}	O9NW
s:book ⏎	U>aC
s:born {x}	GBFj
s:born ⏎	@@XW
s:bought ⏎	QgC5
s:braai r	E?Mf
s:brandt ⏎	@d@D
s:break {x}	E?Df
s:bring account	iEE8
s:bring on	8F]Q
s:brought #	SG@Q
s:buy pay	D<Me
s:by #	T<>W
s:by $	eLK<
s:by .	?EKd
s:by :	X:7U
s:by ;	OA4^
s:by am	4Sl2
s:by and	aDFJ
s:by bank	?A:j
s:by before	_E;L
s:by by	lFB7
s:by debit	IG@]
s:by in	aF?F
s:by of	Z7EP
s:by on	>?Bj
s:by please	;ICi
s:by pm	Y5a?
s:by so	8JGj
s:by term	_I;I
s:by transfer	4>Cm
s:by until	KA<a
s:by your	<aX@
s:by {x}	MK6[
s:by ⏎	QC?X
s:c #	i79D
s:c date	GFFg
s:c ⏎	=A_H
s:call #	S^=E
s:call .	>EEc
s:call the	gVA3
s:came on	.CFz
s:can be	6KUU
s:can collect	RD;]
s:can from	<GEl
s:can get	aC>P
s:can have	pG?5
s:can it	eZK-
s:can on	6^6a
s:can seen	EFDd
s:can the	OD1a
s:can used	/P9c
s:can without	1]C_
s:can you	3[B[
s:can't it	?;]U
s:cancel #	=NDb
s:card #	QP>R
s:card .	SaA;
s:card :	CfG=
s:card be	dQI;
s:card on	a>FK
s:card paid	@VIU
s:card to	=W8a
s:card you	LbDD
s:card {x}	9U8a
s:card ⏎	=aFQ
s:carol candlelight	B>;j
s:cash card	aA=M
s:certificate #	9h7A
s:certificate .	@VAV
s:certificate be	9[Z9
s:certificate motor	MeM=
s:certificate valid	MhL:
s:certificate your	DqC3
s:certify the	@[IS
s:chang #	?=^P
s:change #	9F9q
s:charg #	_@DF
s:charg :	,H?x
s:charg on	l>K9
s:charg the	*9Gw
s:charg {x}	O<EZ
s:charg ⏎	Y1ZJ
s:charge #	s??8
s:charge $	EHHb
s:charge .	A;Cc
s:charge ⏎	Z?FY
s:check #	8JLn
s:check be	:BHk
s:check is	>/fL
s:check on	V>IV
s:check out	PT>Q
s:check the	RH;Y
s:check {x}	g2:S
s:cheque .	AFKf
s:cheque on	fLL=
s:cheque {x}	gFM:
s:chf ⏎	_:BK
s:chp ⏎	?CDi
s:claim #	5;Dx
s:claim {x}	HGEd
s:claim ⏎	JIHa
s:clean zone	EEIa
s:clear #	f9CT
s:clear by	z@=.
s:clear {x}	5HMm
s:clinic ⏎	B9]O
s:clos #	U;9[
s:clos :	0-]Y
s:clos book	}88%
s:clos on	6]KT
s:clos {x}	68Ze
s:co #	[S<F
s:code #	9#9~
s:code ⏎	Z=EU
s:collect by	8B^a
s:collect you	5=aS
s:collection for	/@Gp
s:com #	eAAC
s:come .	IDCf
s:come a	;aXC
s:come its	8a9I
s:come on	MM6W
s:come the	Fd.I
s:come to	Xb?>
s:come you	jDG7
s:come your	^7BN
s:come {x}	I?ZO
s:commenc {x}	AnL3
s:commencement ⏎	D@Gg
s:compensation #	2GGo
s:confirm the	;JFf
s:contract :	EjM8
s:contract to	d/]?
s:contract your	?qK1
s:contribution #	rCM/
s:copy the	AG=h
s:corner ⏎	FJFd
s:cost #	LO<S
s:cost .	T<[G
s:could be	P=Gd
s:could have	=G@h
s:council on	EGAa
s:county #	bJM@
s:coupon that	iID7
s:cover :	Ec?B
s:cover to	=nB8
s:cover your	6aDP
s:coverage :	@^GE
s:credit #	FAId
s:credit on	M<Ma
s:credit your	3FIr
s:credit ⏎	>?Hj
s:crouch mrs	KBKc
s:cs date	DHKc
s:cs ⏎	CEGh
s:customer #	daC6
s:customer .	a<LE
s:customer :	A=Kc
s:d #	AL<^
s:d b	F1Gr
s:d pringle	GEJa
s:d ⏎	8R=X
s:dagteken ⏎	GFId
s:das wird	AEKc
s:date #	P[>H
s:date .	V=IO
s:date :	Na8K
s:date amount	/IIn
s:date assessment	GBKe
s:date birth	HEJf
s:date certificate	I?Ic
s:date date	A>Gg
s:date de	bBKA
s:date expiration	<RBR
s:date expiry	;uG2
s:date fine	bGK?
s:date hire	ICLd
s:date issue	W>EZ
s:date maturity	9UFS
s:date on	EBLf
s:date paid	lBA6
s:date payment	iDJ9
s:date registration	@3Mt
s:date service	E@Ji
s:date the	SJa>
s:date this	CbBC
s:date time	=CAm
s:date to	99?o
s:date your	8?Bp
s:date {x}	[a7B
s:date ⏎	^]:=
s:dated .	A8Al
s:dated for	gMW6
s:dated of	KHLa
s:datum toelat	G@Dd
s:day .	309z
s:day :	B:Cm
s:day day	>E>i
s:day fri	EK@c
s:day payment	P;?Y
s:day the	a?1Z
s:day travel	>fH>
s:day us	<MRW
s:day which	H6^N
s:day {x}	8APa
s:day ⏎	HLAa
s:days #	5aGS
s:days .	;k5>
s:days grace	aLB4
s:days pay	c>a/
s:days that	eK=<
s:days the	,a9b
s:days your	B>^P
s:days {x}	a.:W
s:days ⏎	Y@TJ
s:dc aeaf	rHK/
s:de #	a=a5
s:de :	DhGC
s:de avant	M7SU
s:de est	6^UE
s:de le	ba7+
s:de n	:Y=V
s:de op	(h4F
s:de van	DAhA
s:de voor	RUT>
s:de €	R17]
s:de ⏎	H"0z
s:deal on	?hK<
s:dear and	8<]N
s:dear of	4V<_
s:dear the	>5Cp
s:dear your	BvJ/
s:dear ⏎	3AQg
s:debit #	dLL>
s:debit the	lFH6
s:debit ⏎	q;B4
s:december ⏎	FU>V
s:deduct #	cGJ>
s:deduct your	sEM.
s:del .	+9Oj
s:del al	P=^F
s:den am	aIIA
s:deposit $	TD<T
s:deposit :	G.=f
s:deposit the	kDC<
s:deposit £	?JBd
s:der #	Q3_I
s:der am	a?e4
s:der vom	>9?n
s:der wurde	;85n
s:dermot lovely	IJe<
s:des du	K@Df
s:des ⏎	E<@k
s:detail ⏎	GDLb
s:die am	<7Te
s:die ist	Xa;A
s:die vom	G8Gl
s:diese bis	R.XM
s:direct of	6KKl
s:direct on	MDaM
s:dividend #	?LDe
s:do before	T8a2
s:do by	bBB>
s:do have	6?Bn
s:do three	CHGg
s:dob ⏎	;N:c
s:doc .	EGLb
s:document #	DBNf
s:document :	B8aV
s:don't to	;8<n
s:done the	/hDF
s:door #	=UCX
s:down the	fP@9
s:dr .	7<9q
s:draw on	<E]O
s:drop your	;aJF
s:du :	N7Bf
s:du ⏎	[_69
s:due #	c;LA
s:due .	QA;^
s:due :	c&b9
s:due be	99>p
s:due of	/CBv
s:due renewal	<WAO
s:due the	G[[=
s:due you	,92w
s:due your	56T_
s:due {x}	DGdG
s:due ⏎	c77G
s:e .	^1?R
s:e by	]@^7
s:e ⏎	>H>h
s:each .	6Z<Z
s:each the	R=DU
s:each ⏎	eIG>
s:ee ee	?C@g
s:eerste :	C@Dg
s:effect {x}	E;Ef
s:effective :	<OH]
s:effective to	MqK/
s:effective ⏎	Gg?;
s:ein ⏎	DJHc
s:el .	R9:Z
s:el de	0S<b
s:el se	[6DP
s:el y	V7>Z
s:el ⏎	TV;H
s:electoral :	EC@d
s:employment ⏎	<dCH
s:en :	W9_F
s:en cuenta	]@5O
s:en de	KH>_
s:en el	9;=m
s:en le	U?<S
s:enclos and	<Jj;
s:end :	7aGE
s:end the	f.FQ
s:end {x}	6qA4
s:end ⏎	Uj:(
s:endet am	W[>=
s:ending on	Q6IV
s:ending ⏎	]^J>
s:ends #	8o:;
s:ends {x}	Z=<R
s:ends ⏎	aYF:
s:entre {x}	>=[R
s:entro {x}	]7:T
s:es bis	2EXS
s:et ⏎	<9Gk
s:eur .	e<8C
s:eur wir	BHKd
s:eur ⏎	c9<K
s:euro ⏎	>8Jg
s:every from	GFJd
s:exces #	==Kj
s:expir the	6_FI
s:expir {x}	@;Bj
s:expir ⏎	Wa>D
s:expiration :	?nH4
s:expiry :	?fE>
s:expiry {x}	<6Hp
s:f #	=GKc
s:facture le	EGFa
s:factuur #	;?Fk
s:fall be	bXJ6
s:fall on	cQA>
s:familie ⏎	>@Eh
s:family ⏎	Z;=R
s:fecha cargo	[B?J
s:fecha emisión	=ABi
s:fecha nacimiento	>@>j
s:fee #	NL3W
s:fee .	a8GT
s:fee be	c9U8
s:fee of	fDI=
s:fee the	G@Gd
s:fee you	=FAi
s:fee £	8MIj
s:fee ⏎	cBE>
s:fees the	YA=O
s:file #	TD@S
s:fill the	FKf:
s:final for	iDY,
s:final is	k[H0
s:final on	R:Ca
s:final ⏎	=EFj
s:finanzreport .	EGLb
s:fine #	R<?S
s:finish {x}	p3G8
s:first #	o;K7
s:first $	sMJ-
s:first at	aA;Q
s:first certificate	?a>D
s:first due	5LEk
s:first in	FE=h
s:first is	F?Cd
s:first on	[P:K
s:first {x}	b;BM
s:first £	ALMa
s:fit work	FeI>
s:flat you	^;6V
s:flight #	BEAd
s:for #	3YGa
s:for :	l3T;
s:for ?	<VNI
s:for book	:ae7
s:for born	IHHd
s:for by	:7Dl
s:for days	>G;c
s:for due	[C[;
s:for first	O5ZO
s:for flat	]]E8
s:for fortnight	XB?R
s:for fridge	AOa;
s:for from	CFAb
s:for half	c?FA
s:for house	<[GO
s:for in	gIa3
s:for late	NhF=
s:for leave	GAIg
s:for month	4o:J
s:for new	79dH
s:for on	aIIB
s:for period	8ND_
s:for price	C4Gp
s:for quarter	R@BU
s:for review	K9j5
s:for school	Wn@.
s:for season	C^Y<
s:for service	H<=o
s:for so	O?DZ
s:for term	=PaC
s:for the	a1ZH
s:for this	TI]>
s:for time	8aCP
s:for to	U;RP
s:for two	GD>a
s:for until	P[W<
s:for up	5M:d
s:for week	ac?4
s:for who	7B>o
s:for winter	AAJd
s:for year	2aHR
s:for {x}	7*Tb
s:for £	4DGq
s:for ⏎	a.X?
s:force to	GdH>
s:form #	B<Ri
s:form interest	VF?P
s:form {x}	@RRQ
s:frau ⏎	6K;i
s:free charge	C>aT
s:free for	ACCl
s:free gb	;o?5
s:free of	4^CK
s:free on	DP=[
s:free the	<>9l
s:free with	2G7f
s:free you	bHAC
s:free {x}	?a^:
s:free ⏎	C.?u
s:fri mon	DH6o
s:friday .	<BAk
s:friday monday	EGEc
s:friend the	3P@Z
s:from #	7dOI
s:from .	aEEG
s:from :	aJ3F
s:from account	]=FI
s:from am	9?Kh
s:from and	?a<V
s:from bank	qRH-
s:from card	d6HF
s:from is	ehB(
s:from on	o.=@
s:from so	b@HI
s:from till	>1Ls
s:from to	=[ZG
s:from until	3FV]
s:from {x}	9N8l
s:from ⏎	Ya.@
s:full must	jGH>
s:full {x}	aMMA
s:full ⏎	@JLf
s:fund #	kJA7
s:für zeit	@YIL
s:gas ⏎	DE@i
s:geb {x}	HEGc
s:general ⏎	FN9b
s:get #	G>@c
s:get by	V57a
s:get free	G5Gk
s:get to	]?LG
s:gets on	f;@@
s:give back	T?IP
s:give from	AJCh
s:given ⏎	J@MY
s:go on	K.3i
s:go the	b5;M
s:go to	67Gr
s:goes by	2AIq
s:goes on	RN<P
s:goes the	M9:i
s:goes to	9S:b
s:goes your	;9Gl
s:good #	>6Ij
s:good .	?a;a
s:good to	<U=W
s:good {x}	Ma3L
s:grant the	HwK*
s:grant to	3e=S
s:grant you	EhF9
s:green ⏎	Hc5<
s:gst #	>@Mi
s:guarantee your	AvI.
s:guten frau	G/Cr
s:guthaben #	7FKi
s:guthaben €	4AGm
s:gültig {x}	EqA3
s:h #	@RWN
s:h m	DCKg
s:h ⏎	5;jA
s:had #	NZ>K
s:half .	F<Ec
s:half on	2WFa
s:half the	a?8I
s:half to	bGEA
s:half until	=?Ch
s:half {x}	:H?j
s:hall #	?GGi
s:hall £	Y=EJ
s:hand #	fLAB
s:hand the	BZ?W
s:hand to	c@;E
s:hand ⏎	KCIc
s:has be	nEc"
s:has been	mDF5
s:has extend	EaHC
s:has renew	<CFc
s:has the	W:IZ
s:has to	@:9k
s:has us	C>Ac
s:have #	F00n
s:have be	HnK,
s:have been	9BGg
s:have check	gC;A
s:have cheque	fF>=
s:have for	L:<j
s:have money	P>Ca
s:have on	?CTa
s:have paid	aFDE
s:have pay	[/7S
s:have the	Yk86
s:have this	EEHa
s:have to	hU2A
s:have your	3;Cv
s:haven't by	LCb7
s:health to	=Y]F
s:health ⏎	>H>d
s:hear at	MIGa
s:hear for	FGGb
s:hear us	^98T
s:hear you	;T^N
s:heard you	0jB?
s:hello !	EGdA
s:hello ⏎	,Ll<
s:her on	P/4j
s:hereby that	BJMa
s:herr ⏎	8X=T
s:het bedrag	UA7X
s:het op	a/1P
s:hi your	>PEV
s:hi ⏎	6VaC
s:hire #	e8CO
s:hire {x}	HDMa
s:ho #	JaKC
s:hold the	:Z<P
s:hold until	Z'eP
s:hold us	HeI<
s:holiday :	F9Je
s:holiday runs	A=Mh
s:home is	;HDd
s:home on	<OaQ
s:home your	9=[a
s:home ⏎	AUa?
s:hospital ⏎	FJCe
s:hour #	@FGg
s:house #	6JJh
s:house the	]W@@
s:house ⏎	R7OW
s:höhe #	QG@W
s:i .	aVC9
s:i it	_I@G
s:i on	HEDe
s:i the	G@Fd
s:i to	4EGm
s:i you	)YDg
s:i your	N=1g
s:i ⏎	6a[D
s:i'd it	q>9:
s:i'll the	8IHk
s:id #	1G>o
s:id de	IBIb
s:if #	b49O
s:if book	=G>k
s:if by	^Be0
s:if can't	>?l8
s:if could	|;4)
s:if do	E;aK
s:if don't	2nM<
s:if have	ORX;
s:if haven't	EeFC
s:if is	[X>?
s:if isn't	YWQ>
s:if like	YHa=
s:if order	=:=m
s:if pay	mGC5
s:if think	IFaB
s:if want	6bNB
s:ihr endet	@PaF
s:ihr läuft	GbJ@
s:ihre #	HfJ<
s:ihre bis	aEO2
s:ihre ist	*bVJ
s:il ⏎	Q0<_
s:im ⏎	Z5@O
s:importe #	VF@O
s:in !	?[VD
s:in #	)@Xc
s:in :	m3,B
s:in account	?[;a
s:in and	LpO,
s:in bank	,?>~
s:in by	j_?2
s:in draw	>FIf
s:in envelope	aHV;
s:in from	?NG^
s:in go	kAC:
s:in hall	HY<X
s:in hand	WF_8
s:in is	GaFJ
s:in library	IL>g
s:in lump	^@JI
s:in mail	7F@j
s:in name	Cja4
s:in of	OU7X
s:in office	]@JK
s:in on	:8?u
s:in part	a:GH
s:in post	2D?r
s:in road	M=He
s:in shop	cVD<
s:in street	A;As
s:in the	c@:G
s:in to	CdW3
s:in until	4SQR
s:in up	?I>]
s:in von	WA>P
s:in we	_F@F
s:in week	ZJ@R
s:in whereof	BHGb
s:in with	=HXV
s:in year	GAJg
s:in your	eQ8?
s:in zone	A=Ch
s:in {x}	US6O
s:in ⏎	J3Hb
s:inc ⏎	@CFh
s:installment #	Z>HL
s:instalment #	lIJ6
s:instalment $	sEJ3
s:instalment be	<EFh
s:instalment on	7MMj
s:instalment £	?HJd
s:instead {x}	T:IY
s:insurance your	JqJ1
s:insurance {x}	LtJ,
s:interest #	_]I9
s:interest added	AKFc
s:interest file	VF?P
s:interest to	?9Hk
s:interest {x}	;ILj
s:into account	'EXh
s:into bank	>MHd
s:into on	=ALk
s:inv :	IIJa
s:invoice #	b9=F
s:invoice :	a@?R
s:invoice date	BHJe
s:invoice due	.KDw
s:invoice for	:LMg
s:invoice {x}	j;;C
s:invoice ⏎	J>9[
s:is !	E,3o
s:is #	k)7I
s:is .	SMa>
s:is :	_>9K
s:is ;	A9Mg
s:is a	?^2Z
s:is after	*SUf
s:is again	I<RT
s:is and	U?;]
s:is at	pX.*
s:is back	P6aH
s:is be	~78/
s:is before	I-5g
s:is by	kKQ%
s:is clos	;GBi
s:is for	K]9O
s:is from	]'6^
s:is good	aE?P
s:is if	[B<U
s:is in	]7?X
s:is its	;FGk
s:is one	9jK:
s:is only	?O@X
s:is paid	eFJ=
s:is so	d]63
s:is the	^?GL
s:is through	SkE7
s:is till	Qa>>
s:is to	Eb/U
s:is tot	0D*j
s:is until	7]IM
s:is up	Ey>/
s:is with	IO9Y
s:is within	jEG;
s:is your	7?;l
s:is {x}	PaT=
s:is ⏎	1?4u
s:isn't by	h7;D
s:issu expiry	O8Ni
s:issu {x}	XW5M
s:issu ⏎	bM>L
s:issue :	<RHV
s:issue de	>@Ec
s:issue {x}	d^D0
s:issue ⏎	Fa>K
s:ist am	XA<Q
s:ist zum	BNbA
s:ist {x}	8]:U
s:it #	YVI?
s:it .	B@cN
s:it a	Z^4?
s:it arrive	BJIa
s:it at	P=UK
s:it be	QX(Q
s:it before	iF:@
s:it by	[6UI
s:it due	=HEf
s:it for	]a<9
s:it here	fGAC
s:it later	a9T6
s:it me	oG7<
s:it monday	>@8k
s:it on	AS7Z
s:it or	_C/O
s:it take	J<WV
s:it the	E9YY
s:it to	>_5Y
s:it us	E._R
s:it we	a:]+
s:it you	jBB?
s:it your	K3P^
s:it {x}	/M]U
s:it ⏎	QV7P
s:it'll in	7E@m
s:it's in	iHC<
s:it's on	5b=L
s:it's until	<U;U
s:its and	BHKb
s:its by	J;RV
s:its on	FS>Q
s:jan #	gJJ:
s:john ⏎	@EJe
s:jury ⏎	H9_O
s:k ⏎	6Y6Z
s:ka #	;V>T
s:kindly by	JHb:
s:kindly payment	bMFE
s:kindly this	_HS1
s:kindly us	LY?V
s:kl ⏎	=Y?N
s:kraftfahrtversicherung .	K@Ib
s:ksh {x}	hHL8
s:ksh ⏎	^7:R
s:kundennummer #	BEId
s:kyle born	HGGa
s:können bis	?Va5
s:la .	9<ZU
s:la :	';;|
s:la ante	W6SF
s:la de	aUO3
s:la del	=57s
s:la el	j?D;
s:la sera	Q>8b
s:lane ⏎	>CaF
s:last #	h@L@
s:last :	NQ5T
s:last by	Y=6W
s:last day	Gn;:
s:last for	eOO:
s:last is	OcC@
s:last of	TZ7E
s:last on	9TZQ
s:last receiv	:DMl
s:last was	;>Eq
s:last with	?eY6
s:last without	eFJ;
s:last work	D8Bl
s:last year	;fAH
s:last you	LdB:
s:last your	9aAO
s:late :	fHCB
s:late {x}	<EaM
s:later the	gHC:
s:latest .	6J>m
s:lawn ⏎	;>Ak
s:le .	Y@8X
s:le de	[Z7?
s:le et	F@UT
s:le la	0A7t
s:lease is	BaKC
s:lease on	FiL9
s:lease the	>RFS
s:lease {x}	Z9IX
s:lease ⏎	F5Ih
s:leav account	uCJ,
s:leav bank	dBZ3
s:leav on	/W=^
s:leave :	A;Al
s:leave account	W@GN
s:leave in	i<6?
s:leave on	QT7N
s:left #	DaJB
s:left it	@]JK
s:left the	Zb?3
s:left ⏎	0Z-T
s:less #	7U^P
s:lesson on	KX=R
s:let have	T*ZG
s:let know	+a^>
s:letter {x}	U>JU
s:levy #	aFEB
s:licence #	?j6C
s:licence since	I=Ig
s:licence the	.WEU
s:licence you	GcEA
s:licence your	HmJ5
s:liebe ⏎	IHHa
s:limite paiement	bBKA
s:list ⏎	5C[a
s:loan #	M1?^
s:loan on	=aIM
s:loan paid	:KMj
s:loan ⏎	Z@DL
s:lodg the	a5LE
s:look for	I>7a
s:look it	J>I]
s:look the	A@=k
s:look to	PDd=
s:look your	:I:f
s:lot ⏎	R=<Z
s:lovely in	IJe<
s:m #	HGEg
s:m :	KDBb
s:m on	T^E=
s:m ⏎	X/aD
s:madame ⏎	4JHh
s:made you	a9a?
s:made {x}	=LKf
s:march #	W=B[
s:masern röteln	GCGb
s:may the	<QYO
s:me #	K?_K
s:me by	Z>Z;
s:me {x}	<=:r
s:medical ⏎	MH@h
s:meet the	HABk
s:member {x}	EaY>
s:membership on	>>=f
s:merci nous	Z=[3
s:meter #	EKIa
s:meter {x}	aJGF
s:michael ⏎	aHJE
s:mid {x}	<@Ek
s:mile date	H8Ij
s:mill ⏎	@?bD
s:min #	U^E@
s:minimum #	ZG>O
s:minimum $	9MLh
s:minorée €	cKK?
s:mise circulation	??Ak
s:miss ⏎	KCGb
s:mon thu	?9[U
s:monday .	>HEc
s:money #	iHG7
s:money by	hKG>
s:money the	lGA6
s:money to	BFJb
s:money {x}	=CFe
s:monsieur ⏎	Fa>K
s:month .	^UE=
s:month be	]@CJ
s:month first	:DLh
s:month from	g[H7
s:month the	&Z8j
s:month your	6^Ib
s:month {x}	fsL"
s:month ⏎	U%:b
s:monthly $	Q:IT
s:monthly fee	>GMe
s:motor ⏎	:VFe
s:moved on	;@Bm
s:mr .	0K@n
s:mr by	>Fh6
s:mr your	=]ZC
s:mr ⏎	;O6f
s:mrn #	IELa
s:mrs .	Y?BY
s:mrs ⏎	;VDY
s:ms ⏎	<KCa
s:mump #	GCGc
s:must back	fTC1
s:must by	RNX=
s:must in	t@;1
s:must left	6k9D
s:must lodg	Aac5
s:must paid	c8<G
s:must receiv	f=R:
s:must the	2,dX
s:must this	V<QJ
s:must us	a[O(
s:must with	C=Ia
s:must you	-W6p
s:my by	gGU3
s:my on	?HHf
s:n #	M8Cg
s:n ⏎	Q]6C
s:nachzahlung €	J@?[
s:nd due	?KGd
s:nd ⏎	b@>G
s:need #	|C9&
s:need $	mE?6
s:need be	7jOE
s:need by	pH<;
s:need pay	;:@n
s:net #	#IL~
s:net ⏎	i:8>
s:new #	Z8BS
s:new .	6GBp
s:new :	[.PL
s:new from	a>TP
s:new in	-_0_
s:new is	a9<V
s:new ny	aMLA
s:new on	N8<h
s:new start	9aDQ
s:new will	+;By
s:new ⏎	>?>p
s:next :	[<:Q
s:next around	DDJf
s:next date	]Y;;
s:next day	c:3H
s:next due	"ae;
s:next is	@5aQ
s:next on	H98i
s:next payment	j7GE
s:next read	9?>u
s:next to	]B7Z
s:next will	HALg
s:next ⏎	a:KY
s:nicht .	C:bN
s:night £	>EJi
s:no #	FY@T
s:no .	d16a
s:no :	lAE8
s:no after	8lC8
s:no be	>QFU
s:no fee	;AAi
s:no for	A:El
s:no in	;>U]
s:no need	>F]Y
s:no on	HS@T
s:no will	5@Do
s:no ⏎	R>]I
s:noch zum	CgE<
s:normally #	HHMa
s:not .	GHAc
s:not :	TeD7
s:not after	1ZDQ
s:not by	Ma@L
s:not for	Jn@8
s:not on	A->u
s:not the	USN@
s:not to	N0<d
s:not until	J6Fe
s:not you	5fP8
s:not ⏎	/RGo
s:note the	W@IP
s:noth pay	/E?t
s:notice #	HEGd
s:notice .	F7Gn
s:notice :	H.Gu
s:notice annual	EC=l
s:notice the	6GAi
s:notice you	B;Gd
s:notice your	?UFQ
s:notice {x}	E3Fl
s:notice ⏎	O>=f
s:nous parvenir	kE==
s:now #	fQY,
s:now $	<AJj
s:now .	EGAa
s:now by	O:8[
s:now on	V>JU
s:now until	bS@=
s:now your	@bIR
s:nr #	7cBL
s:number be	<BCh
s:number {x}	Sa>G
s:nur bis	AW;U
s:nur €	93=n
s:o #	];CM
s:o box	F@Hd
s:of $	CKKb
s:of .	X79]
s:of are	h*:Z
s:of bill	9KMh
s:of bond	AIEe
s:of by	Z<ZB
s:of company	EJ=g
s:of date	6W=W
s:of euro	bCAD
s:of for	X=FU
s:of is	eGBC
s:of library	Z79[
s:of month	QA=Z
s:of notice	C;^P
s:of on	Si=;
s:of parti	>HJf
s:of receiv	5JKf
s:of test	Gc@B
s:of to	D]>J
s:of was	7KLl
s:of will	F1Wb
s:of you	eKJ;
s:off #	F9<m
s:off card	I1Cg
s:off from	EDEe
s:off monday	H@Ch
s:off the	aA@M
s:off you	W98^
s:off your	F=_J
s:off {x}	746x
s:off ⏎	9IO]
s:office the	K8>a
s:office your	S>[A
s:office {x}	:G<j
s:ohne bis	aIID
s:old #	E3Kq
s:old :	5,Bz
s:old is	g9@L
s:on !	[6aE
s:on #	;HV[
s:on :	;P<e
s:on ;	b6SC
s:on about	=ECl
s:on account	IdA@
s:on after	3MAl
s:on and	OR<Y
s:on back	_F@G
s:on but	c;6M
s:on by	a8PK
s:on card	-Z9e
s:on day	jA>@
s:on first	g<Z0
s:on for	R_8G
s:on it	5QZL
s:on last	*PHk
s:on new	aD?L
s:on next	a7<N
s:on not	S<?V
s:on of	WA@W
s:on or	CHHf
s:on phone	DJFc
s:on roof	>Z_>
s:on so	cW8=
s:on statement	TAa<
s:on term	NV;T
s:on that	iAE<
s:on the	2UaL
s:on to	S=UJ
s:on two	3HBj
s:on until	-B9o
s:on will	ME@b
s:on with	:KLj
s:on year's	Q4g>
s:on your	]V;D
s:on {x}	7JXY
s:on £	eKF@
s:on ⏎	RW?I
s:one .	5UCg
s:one :	e@;J
s:one and	9BfG
s:one by	uGO+
s:one from	e;>D
s:one on	?REX
s:one start	BbLB
s:one the	8>aY
s:one your	8d?I
s:one ⏎	M9Bg
s:only #	:VIb
s:only the	_g=.
s:only until	FIaJ
s:only up	;nF9
s:only {x}	>;An
s:op #	@^:O
s:open #	U9A[
s:open balance	DLNa
s:open on	>TYI
s:open the	4/Xe
s:open {x}	=/m>
s:open ⏎	SaC@
s:or #	@<^N
s:or .	:FW^
s:or by	GZa'
s:or it	dEK=
s:or the	W;IQ
s:order #	>FFk
s:order by	=GM^
s:order the	8J^^
s:order your	BeG?
s:order {x}	<F?k
s:original date	F??b
s:other .	J@<e
s:our #	W@MN
s:our .	F>8i
s:our :	9EEo
s:our account	jLL7
s:our at	?9Bl
s:our by	UZR9
s:our for	8?aK
s:our from	9LFf
s:our is	Y@?W
s:our of	MGDb
s:our on	AJ?a
s:our will	;BBh
s:our with	>>Hl
s:out #	3Jr1
s:out .	_T>H
s:out date	<oF4
s:out it	GA4p
s:out the	E=iB
s:out your	['BW
s:out {x}	a@HE
s:out ⏎	99Hq
s:outside .	?dAA
s:outstand #	_<8K
s:over #	6R]L
s:over s	;HCk
s:over your	aGDA
s:over ⏎	=C>h
s:owe #	g?DA
s:owe £	9JMi
s:owed the	W@GO
s:owing #	oNI2
s:p ⏎	Q;G[
s:paga el	i?@9
s:page of	O,Cg
s:page ⏎	C@Di
s:paid #	K:<a
s:paid .	]9@M
s:paid :	/^IS
s:paid by	_7;O
s:paid card	04Cs
s:paid full	HbIE
s:paid on	c1MJ
s:paid or	kHE9
s:paid the	]3JK
s:paid to	@cDB
s:paid you	O6Ra
s:paid your	1BCu
s:paid {x}	BR9a
s:paid £	cKE@
s:paid ⏎	b.=H
s:par .	DAAd
s:par le	M85b
s:parcel #	FK@]
s:parent :	F@Dc
s:part #	gOM:
s:part labour	8[CQ
s:part the	U7YE
s:parvenir le	Y@<P
s:pass #	LI@X
s:pass ⏎	6Q1Y
s:passport on	FX=R
s:pay #	a8<R
s:pay :	47;~
s:pay amount	jFE9
s:pay by	dDBD
s:pay claimant	nMI3
s:pay for	_6YB
s:pay on	G<B^
s:pay or	kAB=
s:pay penalty	bKBE
s:pay the	cC1I
s:pay to	c:IB
s:pay until	;THa
s:pay your	@?@f
s:pay {x}	'Bam
s:pay £	AHIa
s:pay ⏎	a4@L
s:payable #	T9TL
s:payable :	CE;a
s:payable advance	hJG;
s:payable full	jKJ6
s:payable or	U?@P
s:payable the	]?@H
s:payable {x}	/CIx
s:payer le	V5?S
s:payment #	dA<D
s:payment .	g7G@
s:payment :	>=Ak
s:payment account	oMH4
s:payment be	M5;b
s:payment by	mDA3
s:payment date	a@DD
s:payment to	W>CO
s:payment you	G><a
s:payment your	f]I1
s:payment {x}	:6W^
s:payment £	oLL3
s:payment ⏎	_<9I
s:payout #	-CFp
s:pencill in	GG>f
s:per .	_^J5
s:per ⏎	[Z=A
s:period charge	;<Lm
s:period to	KaDF
s:period ⏎	=[[E
s:periodo :	R>ES
s:periodo facturación	AEHf
s:periodo {x}	G@Lg
s:permit the	@jEA
s:permit to	MlK3
s:phone on	?D@g
s:pick up	O:>[
s:place birth	JHLa
s:place the	=TaD
s:place to	L<_E
s:plan #	Ng0C
s:plan :	^0[F
s:plan on	QI>U
s:please $	oNK4
s:please and	;aJS
s:please before	U]:;
s:please by	a>8Y
s:please in	UEe1
s:please it	=4t%
s:please that	f>>H
s:please the	-EwF
s:please this	cN:A
s:please us	o3<C
s:please your	B_l+
s:please £	NJ?U
s:plot b	H9Ce
s:pls by	aHF@
s:pm {x}	;@^K
s:pm ⏎	=AUV
s:point #	C9>k
s:policy .	2UHY
s:policy :	DfFA
s:policy be	?^LH
s:policy on	:WAP
s:policy {x}	YtH)
s:policy ⏎	G+Hw
s:post you	>[:X
s:pour période	DIMc
s:power attorney	DjL;
s:premium #	aY@:
s:premium date	BaJH
s:premium ⏎	b:EG
s:prend le	?YAK
s:present ⏎	EHJb
s:president title	FFMc
s:previou $	=OOc
s:price #	;AIi
s:price due	yF<&
s:price on	9:Jj
s:price one	E?Gd
s:price to	I;Ga
s:price until	@9Lk
s:print :	AF@m
s:prélèvement #	jIM6
s:put in	HJ?b
s:put on	]3KJ
s:période {x}	F=Lk
s:quarter {x}	m?F<
s:r #	e8@H
s:r ⏎	T?<Y
s:ran on	G=Je
s:rate #	1MDf
s:rate your	7oG6
s:rate €	iEM9
s:rate ⏎	4X@W
s:rather it	?<p6
s:reach .	fCE=
s:reach bank	7HCm
s:reach by	Z4MQ
s:reach end	CaLB
s:reach on	9QA_
s:read #	kEE<
s:read :	I<Kj
s:read {x}	R7?^
s:read ⏎	A:<o
s:rebate #	pKK1
s:receipt #	AJGd
s:receipt :	FIKb
s:receipt receipt	GLKa
s:receiv #	DE:i
s:receiv the	X@];
s:receiv ⏎	6TEW
s:receive #	=EIf
s:rechnung #	-?Ev
s:rechnung .	JDMb
s:record {x}	51Ju
s:ref #	;OF_
s:reference #	d;DB
s:refill #	9e=E
s:refund #	A>;h
s:refund the	Y?CO
s:register ⏎	JBIc
s:registration a	>XFO
s:registration {x}	aiI*
s:remain #	aa@/
s:remain force	KdM@
s:remain until	>aGH
s:remind that	R_G:
s:remit #	dMH@
s:renew it	6VHS
s:renew ⏎	g?L<
s:rent #	f8AD
s:rent paid	<JNf
s:rent plot	HGLa
s:rent the	a=@I
s:report :	FA>i
s:requir pay	gLN;
s:resident the	JDKa
s:restmüll {x}	C9Im
s:result be	@FCl
s:retail #	I=Lc
s:return #	mI>5
s:return by	?Fh?
s:return the	X>HT
s:return to	@@9m
s:return you	7A;o
s:reward statement	HDJc
s:ridzuan ⏎	GIJa
s:right the	SU6P
s:right use	DP?X
s:rijbewij geldig	KjH7
s:ring by	:FgK
s:road :	HHMa
s:road ⏎	?a_7
s:roll .	9TI[
s:room #	;W;a
s:room the	HECb
s:rosalinda .	@^AH
s:rs #	b6OD
s:rs is	fEH<
s:rs ⏎	f;;G
s:runs on	VmC+
s:runs to	P>Aa
s:runs {x}	a3OY
s:régler le	X=@O
s:röteln :	GCGc
s:s #	R*XM
s:s date	GEAl
s:s {x}	EsK.
s:s ⏎	=4bI
s:safety for	@OLV
s:safety ⏎	ET<T
s:said .	aOG@
s:sale :	B6Gl
s:sat #	>D4r
s:save #	@IId
s:save %	;9@i
s:saw on	C;Ei
s:say by	17gV
s:schedul date	H@ZU
s:school ⏎	8K=g
s:se ante	+@=u
s:se el	2P<^
s:se le	>]>K
s:season on	9BDo
s:seat a	G5VV
s:seat ⏎	9a=O
s:second #	qIE2
s:second $	LM^4
s:second on	eCBA
s:second £	fNN;
s:second ⏎	gZ:6
s:see on	V:=S
s:sehr frau	<SCY
s:sehr herr	CV?R
s:semesterbeitrag #	[>EI
s:send #	bG3U
s:send a	=@k8
s:send back	9^[E
s:send by	g8H=
s:send on	?JJd
s:send the	MHaC
s:send to	L9Ca
s:send your	JKg2
s:sent your	=>>j
s:sera le	Z;?R
s:sera sur	R>UI
s:serial #	<N@[
s:service #	cXF:
s:service .	G>e=
s:service :	8d0Q
s:service s	?aFI
s:service service	LEIa
s:service {x}	9Y>U
s:service ⏎	1a/O
s:set on	BCCc
s:sex ⏎	H?Ic
s:shall credit	;GIh
s:shall for	a8HU
s:shall on	7[EM
s:shall the	^]@<
s:shall your	_=GH
s:share #	bFHA
s:share the	K8=]
s:sheet of	=LJg
s:sheet the	U:WQ
s:should by	X77Y
s:should in	[D0Y
s:should it	3CBo
s:should to	D:eQ
s:should with	K>PY
s:should you	6?=m
s:show #	:9_a
s:show your	?GIh
s:shut #	^E=J
s:sich bis	;GeA
s:sie #	B<<d
s:sie am	S?VK
s:sie betrag	aJDE
s:sie bis	:WHZ
s:sie bitte	]AV:
s:sie zum	F7k=
s:sign before	=DT[
s:sign by	9@Kg
s:sign the	3>Cn
s:sign {x}	VB=X
s:since .	Ce^4
s:since and	=PYL
s:since ⏎	<N>]
s:so #	cCBD
s:so can	9G@k
s:so i	^E]4
s:so is	H=8l
s:so it	jFQ6
s:so need	Xa=-
s:so to	RC9]
s:so we	d?O8
s:so you	]NJ?
s:sold not	IGCd
s:sorry the	CHMc
s:sort by	lGB9
s:spend #	9EGo
s:st $	nLL4
s:st day	_F?F
s:st hospital	AD=q
s:st notic	=??j
s:st scout	JF8i
s:stand on	WaM@
s:start #	GR?S
s:start on	M4aN
s:start the	_G^:
s:start your	>5In
s:start {x}	6aJH
s:start ⏎	6W<Q
s:statement :	T?Ja
s:statement account	3C?v
s:statement be	DJLb
s:statement date	>=Km
s:statement for	AJKf
s:statement the	>BaP
s:statement your	D5Im
s:statement {x}	L9Il
s:statu #	C8Lk
s:statu active	HbK>
s:statu ⏎	H>@i
s:stay until	F3Fo
s:still .	b@DG
s:still on	_?FG
s:still the	VCa7
s:stop on	>jF8
s:stop the	9aFH
s:street #	FALh
s:street on	@@aL
s:street {x}	CDBf
s:student is	MN6V
s:su de	Eh?B
s:su el	T=EU
s:such .	;=An
s:sum #	GCGa
s:summon appear	?IEi
s:supply be	G?Bi
s:sur compte	M>TO
s:t ⏎	=OKc
s:table #	FHf>
s:take #	nAM6
s:take on	V1Aa
s:take to	d<J<
s:taken of	iCC:
s:taken your	a>PD
s:tax #	Y;?S
s:tax :	@[BQ
s:tax ended	6BIl
s:tax for	A5=p
s:tax on	ajM.
s:tax the	ZN>H
s:tax to	1YDN
s:tax ⏎	2M@i
s:te vóór	]A=H
s:tel #	CDJi
s:tell by	2Xg,
s:ten days	1<Pk
s:tenancy #	_dE0
s:tenancy on	G=Ie
s:tenancy the	<iF:
s:term #	mWH/
s:term :	7ICd
s:term for	XaF?
s:term to	M]@H
s:term {x}	&S4e
s:term ⏎	X]9B
s:test on	CF6f
s:test {x}	Fo>5
s:test ⏎	;FVW
s:thank !	=E>n
s:thank .	a@QA
s:thank for	F@Cf
s:thank the	@[KQ
s:thank your	<J_P
s:thank ⏎	9;Cp
s:that #	c;?K
s:that .	Q]N=
s:that by	T/a;
s:that can	5[.a
s:that due	N;>a
s:that have	RLa:
s:that hold	MV3T
s:that is	RdH8
s:that on	BCaK
s:that passport	FzD&
s:that to	HJ;a
s:that were	KENa
s:that you	;eDF
s:that {x}	hH?>
s:the !	HDd@
s:the #	UM6X
s:the $	g;=A
s:the .	U;CX
s:the ;	_W<A
s:the ?	S?C[
s:the about	42aY
s:the account	h5Y9
s:the after	cXH3
s:the amount	bHFG
s:the are	O81_
s:the as	^[C?
s:the asking	0FEo
s:the at	kD,F
s:the back	Fa6R
s:the before	w1O-
s:the begin	a_K9
s:the being	Q[@G
s:the book	h=?>
s:the box	RS>S
s:the by	QAe@
s:the call	aFV;
s:the car	AY]?
s:the card	5u:8
s:the centre	;==n
s:the clos	jMU2
s:the come	YW=D
s:the company	_:EP
s:the contract	S?2^
s:the coupon	c;DT
s:the course	=1]Y
s:the date	;5Hp
s:the dated	M6F]
s:the day	Y^I=
s:the days	h1<Q
s:the deposit	<B=h
s:the desk	S;ZE
s:the due	:;0r
s:the ended	AHJa
s:the ending	^_A:
s:the family	IdE@
s:the fee	k:>=
s:the finish	AjK9
s:the for	O6Jc
s:the form	7Go:
s:the from	:VSW
s:the fund	]C@L
s:the gate	=LFd
s:the gave	LK@Y
s:the give	]8<Q
s:the go	2E:r
s:the goes	XO>L
s:the group	C@@g
s:the half	qLF1
s:the has	K:"q
s:the held	CMLa
s:the house	Z5GU
s:the if	3FQa
s:the in	4ROU
s:the insurance	IsJ-
s:the is	L?Ad
s:the isn't	kDE5
s:the know	:8hN
s:the last	BEHa
s:the lease	YP=L
s:the lesson	S^<C
s:the letter	eIK=
s:the licence	?U9Y
s:the line	CBCd
s:the list	=KWP
s:the market	7MH_
s:the may	?a6V
s:the meet	bIBB
s:the money	]=FK
s:the month	7]DQ
s:the must	95<n
s:the no	@H]M
s:the not	[;3V
s:the of	VV?M
s:the off	BJIc
s:the office	o@a*
s:the officer	BNn2
s:the one	ND@]
s:the open	BB>g
s:the or	kX68
s:the orchard	9GBh
s:the out	Y2SL
s:the park	L;<b
s:the part	47=r
s:the party	@D[R
s:the payment	Wa5B
s:the period	V7@d
s:the person	<OAb
s:the plan	;hA=
s:the plann	5IIl
s:the pot	SG9X
s:the price	[g8-
s:the r	^A@I
s:the rate	MgG=
s:the rent	a4GG
s:the report	*]^L
s:the runs	*V@W
s:the safety	GaTA
s:the service	]PW8
s:the shall	B/Em
s:the should	*SLc
s:the show	Y>DP
s:the shown	aGLB
s:the shut	QU;M
s:the side	:=Cm
s:the since	FDKf
s:the slip	YBb7
s:the st	bGH@
s:the start	WF2Z
s:the stop	3i=E
s:the sum	U<BW
s:the tax	f7FA
s:the team	W>YG
s:the term	DC9d
s:the th	^>>L
s:the that	;>Mc
s:the the	_28Q
s:the three	]:FR
s:the ticket	?k<8
s:the till	lCA4
s:the to	T2OO
s:the under	GcI@
s:the until	2OaL
s:the want	IB8_
s:the was	3TRX
s:the we	lB@@
s:the were	BNLa
s:the which	kG>9
s:the will	>7>t
s:the with	T/eA
s:the year	G[>L
s:the you	Ia;N
s:the £	gA?D
s:the €	iHG9
s:the ⏎	L8Ma
s:their to	Q:Q[
s:there be	>@@m
s:there noth	<MIg
s:therefore on	ZeF1
s:they be	E?aO
s:this #	BKEa
s:this .	c#aM
s:this :	HT>V
s:this agreement	LFKb
s:this be	][=?
s:this by	M8UR
s:this cover	=2Iw
s:this is	=W:]
s:this not	F<O^
s:this shall	5XAU
s:this since	ECHa
s:this so	CV@a
s:this the	T[=D
s:this to	@CGf
s:this until	LT4O
s:this will	?MIZ
s:this you	X>WI
s:this your	F@Ha
s:this ⏎	C7El
s:three .	QO9Q
s:three :	U>ER
s:three and	LU>O
s:through {x}	jBF8
s:ticket #	;TCb
s:ticket .	5?Iq
s:ticket :	[6@O
s:ticket be	@AaH
s:ticket the	OQ<W
s:ticket to	9O^D
s:time pay	v@M+
s:time the	SRY=
s:time to	bGG=
s:time ⏎	@E<j
s:title ⏎	7:bH
s:to !	HZ<N
s:to #	bQE>
s:to %	F:Kj
s:to .	L4_P
s:to :	CE*a
s:to a	:?q?
s:to account	6:Eo
s:to after	R[@F
s:to again	:AeJ
s:to all	8=Al
s:to am	AB?l
s:to and	N[?K
s:to anyth	C>@e
s:to as	;HeB
s:to back	^@Q?
s:to bank	A@T^
s:to before	P8IX
s:to by	O=SP
s:to card	<I;i
s:to clear	mJF8
s:to close	=X>O
s:to court	D>p.
s:to credit	aDEE
s:to effect	DcCH
s:to end	9aCK
s:to ends	UAb>
s:to form	SF?S
s:to from	P4RV
s:to given	b?^-
s:to hand	KBaD
s:to here	dDCB
s:to includ	UPO@
s:to it	i%&V
s:to lodg	Z>RD
s:to off	:Y7a
s:to office	=Ii9
s:to our	-]XM
s:to out	/f=M
s:to paid	fE>E
s:to pm	;b^:
s:to r	9MIi
s:to renew	?kI7
s:to rent	kBF7
s:to return	4Aa]
s:to settl	v<7.
s:to shop	_[>7
s:to should	PbZ.
s:to sign	l;99
s:to so	.bML
s:to start	7F@o
s:to that	MZ7U
s:to the	9?Nh
s:to them	:Qe>
s:to this	_D7L
s:to to	aZa,
s:to until	"Zn5
s:to up	%[_G
s:to us	W;QL
s:to with	_MK9
s:to you	"FQy
s:to your	_D6Q
s:to {x}	<=Fi
s:to £	N>4a
s:to ⏎	K;VT
s:toll :	X3]F
s:toll ⏎	M>H[
s:too ⏎	FIId
s:top up	i@F=
s:total #	SI=U
s:total .	bIDA
s:total :	@HBf
s:total due	kHF:
s:total ⏎	iJI<
s:tran #	?ACe
s:transaction {x}	5Q:g
s:travel ⏎	AZ[=
s:trip :	8DAk
s:try card	jCH7
s:turn on	GCLd
s:turn so	YbH1
s:two #	N<Ha
s:two .	Ek=;
s:two and	/MPa
s:two for	0:aR
s:type .	DE9k
s:u de	TL4P
s:uhr .	9D;i
s:um bis	gD=F
s:um uhr	BG?d
s:und :	CIJa
s:und ⏎	@?Dh
s:under #	9IH^
s:under s	W<BT
s:unit ⏎	V7HX
s:unles #	o=I=
s:unles is	m:J8
s:unles tell	<h:G
s:until .	@RIW
s:until :	;lD8
s:until on	<HA^
s:until ⏎	DP?a
s:up #	JI9]
s:up date	[ZA;
s:up the	eQ3E
s:up {x}	97<v
s:up £	0Ea_
s:up ⏎	[a<@
s:update ⏎	CKMb
s:us #	b5bA
s:us any	H?i8
s:us by	RWI;
s:us later	O?XN
s:us look	@If?
s:us on	BF@_
s:us or	P^E?
s:us the	aO7F
s:us you	E4cQ
s:us your	T;OU
s:us {x}	9Q5c
s:us ⏎	K;;a
s:use by	7k7>
s:use the	@_a9
s:used to	;M@a
s:uw is	9W7Y
s:uw op	>48p
s:v #	@<Bj
s:val ⏎	GIFc
s:valid :	=VBN
s:valid to	BR<[
s:valid until	H;If
s:valid {x}	GaDC
s:van #	913s
s:van tot	E[>I
s:van ⏎	L?_I
s:vat #	e9EY
s:vehicle #	<T?W
s:veos ridzuan	GIJa
s:vic issue	FBNb
s:visa #	<DKi
s:visa a	IGKa
s:von euro	aCEB
s:von €	P<>[
s:vote the	=FaP
s:votre a	;8<l
s:votre de	R[=D
s:votre du	@CFc
s:votre le	O<7a
s:votre sera	M?Ba
s:voucher #	=CIf
s:voucher ⏎	dUA:
s:vous #	4ECo
s:vous de	nJ4/
s:vous jusqu'au	[7a-
s:w f	VW?F
s:want #	i9<A
s:was #	.GBo
s:was and	IcLA
s:was before	M=Ld
s:was by	3<Jp
s:was for	3eGL
s:was from	>TKV
s:was in	:<Iq
s:was off	HHNa
s:was out	G@Le
s:was to	K1@e
s:was with	F@Ke
s:was {x}	GE=e
s:water be	E>Mf
s:we #	]><N
s:we .	SaY8
s:we after	]O>I
s:we ask	e_7+
s:we by	Q;CV
s:we for	gH5H
s:we have	FaIE
s:we hold	a6XD
s:we in	J3V[
s:we it	S;JV
s:we off	MB9^
s:we on	R7M[
s:we pay	0EJq
s:we send	4BIq
s:we that	CgEM
s:we the	_@DJ
s:we this	^ZC:
s:we to	A.Go
s:we you	0V>i
s:we your	H3Ll
s:we £	FCEa
s:we'd grateful	bMIC
s:we'd to	:V*j
s:we'll again	OL;Z
s:we'll it	8PS[
s:we'll on	OOf;
s:we'll the	a;3O
s:we'll to	X;.h
s:we'll you	-1Hy
s:we'll your	l35A
s:we're on	PE<W
s:we're our	=JNf
s:we're to	_G]7
s:we've on	HMGa
s:we've the	I?I]
s:we've you	7ROS
s:we've your	;)Du
s:wednesday ⏎	;Y>S
s:week .	a<Z4
s:week in	aB?F
s:week on	qa]#
s:week the	;gBJ
s:week {x}	3Z1d
s:week ⏎	MB?Z
s:went on	BAJh
s:what owe	mDC5
s:when file	VF?P
s:when spend	FBNc
s:which #	4pG2
s:which be	h98D
s:which due	8SA]
s:which on	d1TE
s:which to	_;CW
s:who by	;HDj
s:wij het	J=?a
s:wij u	p?W(
s:will #	=?Gl
s:will a	=?Hl
s:will added	U?DV
s:will asked	Z=b8
s:will at	-d<W
s:will back	8GAm
s:will be	PG>Y
s:will between	HFIe
s:will by	J@C]
s:will charg	aN>?
s:will clos	7TGW
s:will credit	7CLn
s:will debit	^3CM
s:will draft	CMNa
s:will for	M_<G
s:will from	h>F<
s:will hand	3EHp
s:will held	>HaL
s:will in	<P?a
s:will includ	8DLl
s:will it	A42s
s:will longer	<cDA
s:will made	/JHs
s:will mail	=?^N
s:will open	Wc?<
s:will out	IG;]
s:will paid	4BJs
s:will post	;AAk
s:will produc	EJNa
s:will put	a<BE
s:will ready	:?_P
s:will releas	9@Fi
s:will renew	CCJb
s:will sent	?DDl
s:will shut	:;Er
s:will taken	j:C=
s:will the	LX=S
s:will to	:aX@
s:will with	?aIL
s:will you	/_8f
s:will your	QK;T
s:will £	a@HD
s:wind on	=WBO
s:winter is	]aF=
s:winter payment	0EFo
s:wir #	aB>C
s:wir den	K_B@
s:wir um	N7_?
s:wird am	@HRa
s:wird bis	=FFe
s:with #	IaSE
s:with .	WAd:
s:with :	d6EO
s:with before	Z1VN
s:with by	bJE?
s:with card	EK7b
s:with from	-SE^
s:with is	<U@W
s:with on	ac48
s:with salary	5GJk
s:with until	=A.j
s:with wage	'B:{
s:with will	@fa1
s:with ⏎	E8fC
s:withdrawal #	:KAf
s:within days	V0VK
s:within hour	<IY]
s:within week	D?2i
s:within work	3C?q
s:without .	NBFa
s:won't on	G?Kf
s:work .	a<UH
s:work :	@o@:
s:work children	IdH>
s:work the	>EDd
s:work your	G;Ij
s:work {x}	:>a[
s:work ⏎	a7=X
s:world day	A<VY
s:worth #	8bIE
s:would been	4LFm
s:wrong us	BIbB
s:x #	f<E>
s:x ⏎	CcHD
s:yard ⏎	GFHa
s:year #	P@LZ
s:year .	Bka&
s:year date	CDNa
s:year on	PcD=
s:year to	3VXM
s:year we	5]EU
s:year you	DqE.
s:year your	DkI7
s:year {x}	a*CW
s:york #	aMLA
s:you #	"Y7~
s:you $	8B6p
s:you .	ah32
s:you :	^KV5
s:you ;	3R<g
s:you a	%SMb
s:you after	@P:Y
s:you ask	9FgK
s:you at	,X:i
s:you be	%kO@
s:you been	WF@S
s:you before	C1Pa
s:you book	<aCU
s:you by	T6LR
s:you come	-KaP
s:you do	50jP
s:you drive	BN@Y
s:you fri	O@]D
s:you full	9];X
s:you get	M14m
s:you give	CCSa
s:you have	;S+j
s:you her	_JZ;
s:you home	?3bO
s:you in	_k</
s:you is	5zY#
s:you it	vUA"
s:you later	/U;d
s:you look	:DMb
s:you make	X7^:
s:you me	aI2Q
s:you no	5_?]
s:you not	2SO^
s:you noth	1PEj
s:you on	U@PO
s:you our	_@CH
s:you out	=j>?
s:you paid	O8>a
s:you pay	j21E
s:you requir	OZ?I
s:you see	-GHu
s:you send	:f7N
s:you stay	6hBE
s:you still	IK6[
s:you tell	8^O6
s:you the	bPL;
s:you to	NgP6
s:you two	3_>[
s:you until	eW;7
s:you up	W7OX
s:you we	9ZaG
s:you will	TaB=
s:you with	4aGW
s:you you	9Z[>
s:you {x}	8Z=]
s:you £	=D>i
s:you €	AHMd
s:you ⏎	^:ML
s:you'd to	aJHD
s:you'll it	4[Ca
s:you'll paid	2GKo
s:you'll the	1SEd
s:you're .	Q:KT
s:you're the	a>[@
s:you're to	%SdO
s:you've #	D8Bf
s:your !	:<jA
s:your #	XY7I
s:your .	?iFE
s:your ?	<CaM
s:your again	eABA
s:your and	a=VG
s:your are	3s7=
s:your as	MW@L
s:your at	XY_4
s:your back	b/<J
s:your balance	BaNC
s:your before	DhN5
s:your begin	J=Jg
s:your bill	W3A_
s:your by	<+On
s:your car	4X?a
s:your certificate	?>^X
s:your come	?_DJ
s:your company	6?<p
s:your credit	;fB?
s:your date	U7:U
s:your dated	)HLz
s:your day	-DNc
s:your detail	44pH
s:your direct	fCE@
s:your due	:a<Q
s:your ends	Rt:+
s:your expir	<WCP
s:your eye	=FcD
s:your finish	ClI6
s:your for	@SOS
s:your from	N1YX
s:your goes	:IE^
s:your has	GL@a
s:your instalment	aILG
s:your insurance	?eEA
s:your is	:aIR
s:your laps	YbH7
s:your lease	=]JG
s:your licence	=VFQ
s:your membership	@]GG
s:your meter	@CTX
s:your must	a)RP
s:your no	6^PQ
s:your of	6^:b
s:your or	BI7g
s:your order	H1U]
s:your park	>g<A
s:your pass	3_VI
s:your passport	CV8T
s:your pay	D:Hg
s:your payment	PA7[
s:your pension	::Hk
s:your plan	j=T:
s:your policy	<=a]
s:your premium	_YL9
s:your rate	@ULQ
s:your reach	=WFT
s:your registration	MhG2
s:your renew	ab<9
s:your return	2<bX
s:your runs	=OAW
s:your says	4W<Q
s:your service	60Ky
s:your should	bEFB
s:your since	G]@L
s:your start	A0Jr
s:your statement	Y=AY
s:your stop	?hJB
s:your subscription	QP7Q
s:your tax	AeKB
s:your term	CdM@
s:your test	HC6o
s:your the	UJ;Q
s:your to	<u;B
s:your until	Nh4;
s:your up	UL:W
s:your visa	Ym:/
s:your wage	J9?c
s:your was	ABDl
s:your which	IANd
s:your will	Ua6C
s:your within	4?>r
s:your year	aX=B
s:your you	MP;V
s:your {x}	@APZ
s:your £	2EHr
s:your ⏎	=CVV
s:zahlen spätesten	XEZ>
s:zone for	X[F;
s:zu #	UC=P
s:zu %	9;Fk
s:{x} #	bJ=H
s:{x} $	a7BL
s:{x} .	:-Mp
s:{x} :	=OFZ
s:{x} account	F>@c
s:{x} after	/ZIc
s:{x} am	5=ZX
s:{x} and	]*?X
s:{x} annual	DH@e
s:{x} b	DfJ;
s:{x} back	9@Be
s:{x} balance	e?=D
s:{x} be	]7:Q
s:{x} bill	A;Hq
s:{x} bis	>8eR
s:{x} book	FEBg
s:{x} by	/E?t
s:{x} c	BiF:
s:{x} can	m;D<
s:{x} check	B<Ih
s:{x} clos	GCBh
s:{x} collect	O8QU
s:{x} cover	JhL:
s:{x} date	M_6K
s:{x} day	32:z
s:{x} deposit	a:HL
s:{x} due	Z5MI
s:{x} el	@VGQ
s:{x} en	A7?s
s:{x} end	ZhG+
s:{x} ending	PnL-
s:{x} ends	?kX2
s:{x} expir	DuG-
s:{x} expiry	EgG=
s:{x} fecha	U<;Y
s:{x} first	a51O
s:{x} for	88Bs
s:{x} fri	AJ5m
s:{x} friday	?B=k
s:{x} from	Y)Ea
s:{x} have	g?6G
s:{x} i	.FDw
s:{x} i'll	=KJd
s:{x} if	=:jG
s:{x} in	7PHb
s:{x} instalment	kLL6
s:{x} is	KB>f
s:{x} it	;18t
s:{x} join	HBEc
s:{x} l	KBKc
s:{x} la	A]7P
s:{x} last	X>8T
s:{x} m	S6Ga
s:{x} member	U><^
s:{x} must	Hd=E
s:{x} new	U@E]
s:{x} next	6VVP
s:{x} no	6P7c
s:{x} not	25dU
s:{x} notice	J>Kf
s:{x} of	<cGD
s:{x} on	O>>a
s:{x} open	DICg
s:{x} our	?IHd
s:{x} out	7@Lo
s:{x} paid	R1?^
s:{x} pay	nB@8
s:{x} payment	a;AO
s:{x} period	;<Lm
s:{x} pm	=9/u
s:{x} rabi	@L[G
s:{x} receiv	>IFg
s:{x} reopen	FFHe
s:{x} second	qG>9
s:{x} send	_?]0
s:{x} service	1[1a
s:{x} should	7;>m
s:{x} sign	HGGa
s:{x} statement	BILd
s:{x} tax	CaJM
s:{x} term	D<Jl
s:{x} thank	1:Gt
s:{x} that	6^B^
s:{x} the	_I=O
s:{x} three	nIM2
s:{x} through	B??j
s:{x} ticket	E<>i
s:{x} to	/pT:
s:{x} u	::?t
s:{x} unpaid	?EKc
s:{x} until	C}C%
s:{x} up	<@?e
s:{x} us	9IGh
s:{x} valid	?hA;
s:{x} we	WQ.P
s:{x} we'll	V5VL
s:{x} we're	RD<a
s:{x} your	G:UZ
s:{x} {x}	L7>k
s:{x} £	O>FW
s:{x} ⏎	;;[c
s:£ !	GCAe
s:£ .	a=4T
s:£ a	]G<J
s:£ and	VF:S
s:£ are	aDDJ
s:£ back	2I=s
s:£ cash	2^DQ
s:£ come	<:Ml
s:£ due	FD7a
s:£ for	_8OF
s:£ goes	_=KE
s:£ has	iJC<
s:£ if	aB8N
s:£ in	?DOc
s:£ is	]B;N
s:£ must	eJEA
s:£ off	?DJj
s:£ or	hI;D
s:£ paid	8FGj
s:£ per	bJD@
s:£ please	pLC3
s:£ pp	?KJe
s:£ to	fS3=
s:£ total	9NLh
s:£ was	<KMf
s:£ with	[<EM
s:£ you	:IMe
s:£ £	P@DW
s:£ ⏎	RA6b
s:à au	d?E@
s:à avant	Ja%H
s:à de	K.La
s:à du	B:Ei
s:à h	H@h5
s:à pour	Q2PQ
s:été le	69@w
s:überweisen den	kI<>
s:€ #	bGFA
s:€ .	g85H
s:€ am	<_DP
s:€ bis	;HKg
s:€ bitte	cH@>
s:€ by	lG;9
s:€ das	I<J[
s:€ el	Z3GL
s:€ for	[8CM
s:€ fällig	fFH;
s:€ in	0;?u
s:€ is	CDDc
s:€ la	<B;i
s:€ paga	KJc9
s:€ per	3i=B
s:€ plus	aACE
s:€ se	[@DH
s:€ until	V<AV
s:€ votre	QA>T
s:€ vous	dK@@
s:€ will	2AKo
s:€ wir	U<FT
s:€ wordt	rGL.
s:€ zahlbar	dGH;
s:€ {x}	eCF@
s:€ à	vC>+
s:€ €	;FJl
s:€ ⏎	Z;-R
s:₹ ⏎	>AGk
s:⏎ %	[3EQ
s:⏎ .	?T1[
s:⏎ :	=QDd
s:⏎ ab	A8Hm
s:⏎ accept	.i5J
s:⏎ after	fM>B
s:⏎ agreement	6UJ[
s:⏎ am	HH-Z
s:⏎ amount	dGI?
s:⏎ and	@M+k
s:⏎ annual	4@5s
s:⏎ application	<@>j
s:⏎ as	;LEa
s:⏎ b	Hv;.
s:⏎ back	;DaJ
s:⏎ balance	N=E[
s:⏎ be	F@Fa
s:⏎ before	Dv@0
s:⏎ begin	==Dj
s:⏎ beginn	CJIa
s:⏎ bestätigen	@WFQ
s:⏎ betaaldatum	eHJ<
s:⏎ bill	@CEh
s:⏎ bis	Ee=;
s:⏎ bitten	cJJ@
s:⏎ book	S*cJ
s:⏎ break	IHHa
s:⏎ by	La1T
s:⏎ came	IGHa
s:⏎ camp	JF8i
s:⏎ can	U@YE
s:⏎ card	YO@J
s:⏎ carte	ApA/
s:⏎ change	<Gh:
s:⏎ charge	U>GQ
s:⏎ check	)]@Y
s:⏎ clear	A@?a
s:⏎ clos	)2[X
s:⏎ code	;7=o
s:⏎ come	6C@n
s:⏎ committee	^H;I
s:⏎ confirm	7G;r
s:⏎ contract	@5Hr
s:⏎ court	7DDn
s:⏎ current	DlN7
s:⏎ day	?QQT
s:⏎ days	mCK6
s:⏎ deadline	]D6O
s:⏎ debit	aRAC
s:⏎ delivery	EGIa
s:⏎ den	A>Bj
s:⏎ deposit	5JIm
s:⏎ der	TYV0
s:⏎ des	?8@n
s:⏎ die	4[GO
s:⏎ disc	EcD?
s:⏎ disregard	AOJb
s:⏎ do	E;J^
s:⏎ dob	F>Lh
s:⏎ draw	GJHa
s:⏎ drop	<KGi
s:⏎ due	PZT=
s:⏎ effective	E7Ln
s:⏎ el	6KaP
s:⏎ end	9aBI
s:⏎ ends	=rC.
s:⏎ even	:=UX
s:⏎ expir	;U<P
s:⏎ fee	SI:R
s:⏎ fine	p@F2
s:⏎ first	?3Gu
s:⏎ food	:aBR
s:⏎ for	*AXe
s:⏎ force	JiC9
s:⏎ form	ODb@
s:⏎ free	a1TJ
s:⏎ für	=JZR
s:⏎ go	L=G]
s:⏎ had	?LHf
s:⏎ hall	@I7p
s:⏎ hand	e:PA
s:⏎ have	^D?N
s:⏎ hear	IEEb
s:⏎ held	>FJb
s:⏎ hold	bJY1
s:⏎ holiday	<JNh
s:⏎ home	9EHq
s:⏎ il	E6=i
s:⏎ in	B3Ka
s:⏎ inspection	9(YU
s:⏎ instalment	d??@
s:⏎ invoice	+DB|
s:⏎ issu	;NEa
s:⏎ issue	<ZIM
s:⏎ ist	U:MR
s:⏎ ksh	eGK;
s:⏎ la	p:=6
s:⏎ last	n9G9
s:⏎ late	a?KE
s:⏎ later	u9:/
s:⏎ le	LN*V
s:⏎ lease	@bHF
s:⏎ leave	Sa4G
s:⏎ left	HEIc
s:⏎ lesson	/JJt
s:⏎ let	Y>W=
s:⏎ licence	>iA<
s:⏎ lift	a;AJ
s:⏎ look	X9e9
s:⏎ m	@JH]
s:⏎ made	CE>i
s:⏎ mail	/?8x
s:⏎ may	:Gi?
s:⏎ meet	&;Wa
s:⏎ month	A5Gl
s:⏎ monthly	U9>a
s:⏎ move	94bQ
s:⏎ must	dBn"
s:⏎ n	W3Ia
s:⏎ name	AFGe
s:⏎ nd	[G@I
s:⏎ need	Le(R
s:⏎ new	DP6a
s:⏎ next	VB>S
s:⏎ night	?aBG
s:⏎ not	>KYR
s:⏎ note	HENa
s:⏎ notice	I6Gj
s:⏎ nr	B7Jq
s:⏎ number	8?Gy
s:⏎ o	D7Fl
s:⏎ off	66Ft
s:⏎ old	HANe
s:⏎ on	N>B_
s:⏎ one	S5ZQ
s:⏎ online	6FLb
s:⏎ only	F<@f
s:⏎ op	55<w
s:⏎ open	<F:s
s:⏎ or	M:WO
s:⏎ our	bBEC
s:⏎ out	EL5]
s:⏎ paid	2;Ir
s:⏎ pay	eBAG
s:⏎ payable	S;HU
s:⏎ payment	8DEm
s:⏎ paynow	lK9;
s:⏎ pension	<EKj
s:⏎ plan	7da3
s:⏎ policy	>rG3
s:⏎ post	GG@e
s:⏎ prepar	<@Gn
s:⏎ price	S4Ha
s:⏎ process	ABFf
s:⏎ rate	7TLW
s:⏎ reach	ga1?
s:⏎ read	_?:T
s:⏎ ready	7J[R
s:⏎ receiv	:IEp
s:⏎ record	=][A
s:⏎ reducción	dEB?
s:⏎ registration	P4<g
s:⏎ reminder	@MJb
s:⏎ remit	dFDB
s:⏎ renew	@iF>
s:⏎ repayment	kGD8
s:⏎ report	T9PQ
s:⏎ request	H@XV
s:⏎ return	=?Dl
s:⏎ review	@>7n
s:⏎ room	KGaB
s:⏎ runs	AlH8
s:⏎ régler	lCC7
s:⏎ saldo	AFFe
s:⏎ sale	FEJc
s:⏎ schedul	X@DO
s:⏎ season	DFIa
s:⏎ second	Z<;O
s:⏎ seit	BIKa
s:⏎ send	0CSa
s:⏎ service	;MIV
s:⏎ set	;JFh
s:⏎ should	=>Pa
s:⏎ sie	FA?i
s:⏎ sign	F?l9
s:⏎ signature	EAAi
s:⏎ since	MALa
s:⏎ st	aH<D
s:⏎ start	26;~
s:⏎ statement	<@Bq
s:⏎ stay	a9E]
s:⏎ submitt	JJAa
s:⏎ sum	3KLp
s:⏎ sunday	/;aQ
s:⏎ take	@G?f
s:⏎ tarjeta	FbH>
s:⏎ tax	:I9l
s:⏎ test	3^FE
s:⏎ this	i8/U
s:⏎ three	8RF_
s:⏎ through	1a?F
s:⏎ thru	DfD>
s:⏎ thursday	;:_G
s:⏎ till	3[[B
s:⏎ time	R;8c
s:⏎ titre	>TFR
s:⏎ told	GBGg
s:⏎ total	Q>KS
s:⏎ transfer	KHIa
s:⏎ tree	:?]Q
s:⏎ tuesday	;EaE
s:⏎ typed	IE@j
s:⏎ und	FGJa
s:⏎ until	Ra8@
s:⏎ up	RVM?
s:⏎ us	B@e@
s:⏎ used	GBJd
s:⏎ v	J?Fi
s:⏎ valable	E;Gb
s:⏎ valid	Cb=E
s:⏎ van	AaBE
s:⏎ visit	=EGl
s:⏎ válida	FAJb
s:⏎ was	6>Cx
s:⏎ week	T3aE
s:⏎ were	]>LM
s:⏎ will	E4<o
s:⏎ wird	9@Ep
s:⏎ with	a'XB
s:⏎ year	g'ZM
s:⏎ year's	W:I_
s:⏎ you	2?^a
s:⏎ you're	A9q3
s:⏎ your	:Kn=
s:⏎ zur	C>bB
s:⏎ {x}	Ba8P
s:⏎ £	gBF@
s:⏎ ª	T<>S
s:⏎ à	K6=f
s:⏎ ⏎	tOM+
t:! ! !	X>[A
t:! ! ⏎	8CaM
t:! the last	I:Da
t:! ⏎ #	>BcD
t:! ⏎ you	;a?Q
t:! ⏎ your	<[>S
t:# ! ⏎	A>@n
t:# # #	AODe
t:# # $	6KNl
t:# # %	CaJD
t:# # .	:RFa
t:# # :	MI8f
t:# # freiburg	@ADf
t:# # issue	>BNi
t:# # m	>A?d
t:# # on	f/7Y
t:# # r	5aIJ
t:# # svc	GGIb
t:# # tb	@JNb
t:# # {x}	4WDa
t:# # £	bMN?
t:# # ⏎	Q^?M
t:# $ #	N@Ga
t:# % #	iaF0
t:# % $	[YK8
t:# % .	<UIS
t:# % auf	?;Ai
t:# % from	F>Nh
t:# % off	>6Dr
t:# % on	LP@R
t:# % p	OaA<
t:# % penalty	=EGa
t:# % skonto	cJM@
t:# % until	b[J8
t:# % ⏎	VQ@L
t:# . could	3G]c
t:# . date	2V7h
t:# . due	gD8@
t:# . if	bE_1
t:# . kindly	sK@2
t:# . no	;;@k
t:# . pay	rB;6
t:# . please	Q<g8
t:# . rate	iEM9
t:# . the	J25c
t:# . we	a?;N
t:# . you	E97d
t:# . your	6@Hp
t:# . ⏎	J@_L
t:# : #	@ZRL
t:# : {x}	]Rm)
t:# a .	6oG9
t:# a head	fB>F
t:# a m	;c_7
t:# a month	LY=Q
t:# a week	d9<G
t:# a year	7DKm
t:# a ⏎	@>VW
t:# abc #	:a@F
t:# aeaf #	rHK/
t:# am .	B9]R
t:# am on	IR_>
t:# am to	BZ]@
t:# and #	D6Z[
t:# and the	aR;E
t:# and we'll	J=bH
t:# at the	Q>[H
t:# b #	D<cF
t:# b .	UlD/
t:# b exp	GjI7
t:# b ⏎	FK9a
t:# bill date	aDGE
t:# bill period	@cK@
t:# by {x}	'?Ys
t:# c #	;G:i
t:# c .	BbLB
t:# c ⏎	DINb
t:# can be	ThF.
t:# cashier :	HJBf
t:# come off	U<HW
t:# come out	b>LA
t:# cr ⏎	(IBx
t:# date :	DBDn
t:# date of	CDMi
t:# days .	d0W:
t:# days :	jIH<
t:# days from	FaN@
t:# days left	ChG:
t:# days so	V;GV
t:# days that	9[aJ
t:# days which	aJDD
t:# dc #	rHK/
t:# delinquent after	aJLA
t:# due date	x+3;
t:# each .	lFB9
t:# eur .	W<AS
t:# eur ⏎	j-1A
t:# euro .	b88K
t:# fall on	dCLB
t:# for #	>42u
t:# for the	g56M
t:# for your	F;F_
t:# from you	r>F0
t:# from your	l]D-
t:# from {x}	<REW
t:# goes out	fAK?
t:# h #	>DRY
t:# h .	>CbC
t:# has to	vF=0
t:# if we	kKI8
t:# if you	38<v
t:# in #	UC?T
t:# in credit	CJIa
t:# in the	DGFa
t:# interest ⏎	VF?P
t:# invoice date	=NOe
t:# is due	t74<
t:# is paid	f>I@
t:# is to	e>;C
t:# is valid	DtK,
t:# issue date	J7Kf
t:# k #	<5?t
t:# kd #	EbKB
t:# kg ⏎	8YGW
t:# km h	CGCi
t:# ksh #	dAJ?
t:# kwh on	EAKb
t:# kx #	>YJO
t:# l ⏎	FFMa
t:# m #	]?@T
t:# mile ⏎	=Z?Q
t:# month commenc	7aJL
t:# month ⏎	9_IR
t:# must be	a;4M
t:# nd half	aEDE
t:# nd payment	oNN1
t:# no later	f>=F
t:# of #	cP:A
t:# of your	QM5O
t:# off a	C>Id
t:# off when	FBNc
t:# on or	e?]+
t:# on your	.]Bg
t:# on {x}	WQR?
t:# one way	@;Hi
t:# p #	:FIi
t:# p per	=fGN
t:# paid {x}	cMN>
t:# pax s	HIHb
t:# payable by	BCGa
t:# per person	@JIf
t:# pm .	A8Ed
t:# pm ⏎	;]EQ
t:# pp ⏎	=KJg
t:# r #	/NJb
t:# receiv {x}	>^IG
t:# shall be	BEHb
t:# should be	i<U4
t:# st dose	@GaI
t:# st installment	mMM4
t:# st payment	kNN5
t:# t #	9eJ@
t:# th ave	]WF=
t:# that was	=MLe
t:# to #	<3ZX
t:# to be	i:7B
t:# to pay	iNK8
t:# to the	rJH/
t:# to your	3HFq
t:# total £	9NLh
t:# uhr .	S@YD
t:# usd due	bMKA
t:# will be	SN?P
t:# will go	aDKE
t:# with the	gJD<
t:# within #	^8@K
t:# x #	RS8S
t:# year .	;bCL
t:# {x} #	T;OQ
t:# {x} $	lFJ6
t:# {x} {x}	&X=Z
t:# {x} €	qLM0
t:# £ #	V>AS
t:# € #	9WJ[
t:# € .	Q)0^
t:# € am	hFK:
t:# € jusqu'au	oIH3
t:# € le	sGI/
t:# € si	UHa7
t:# € vous	>JLe
t:# € wird	BHIb
t:# € zu	Q;;W
t:# € ⏎	q'-E
t:# ⏎ #	^?;N
t:# ⏎ arrival	C<?j
t:# ⏎ bill	G?Ka
t:# ⏎ bought	DDMb
t:# ⏎ by	e=3@
t:# ⏎ check	<FMh
t:# ⏎ clear	cOM>
t:# ⏎ clos	8HJo
t:# ⏎ coverage	CbIA
t:# ⏎ dagteken	HFHa
t:# ⏎ date	GBJc
t:# ⏎ dd	GIJa
t:# ⏎ debit	iFH7
t:# ⏎ delinquent	n?L6
t:# ⏎ deposit	8HKl
t:# ⏎ die	BJMa
t:# ⏎ due	S:HT
t:# ⏎ effective	7CJj
t:# ⏎ expir	?GD^
t:# ⏎ expiry	HbL<
t:# ⏎ final	kaJ)
t:# ⏎ first	a<EJ
t:# ⏎ fund	OY>G
t:# ⏎ good	>_EF
t:# ⏎ gültig	EeH<
t:# ⏎ in	S]:E
t:# ⏎ invoice	aFKC
t:# ⏎ issu	FJMa
t:# ⏎ kindly	hHC?
t:# ⏎ net	7E<s
t:# ⏎ new	lEG6
t:# ⏎ next	@=>i
t:# ⏎ no	DaKD
t:# ⏎ not	mM>0
t:# ⏎ on	GFKa
t:# ⏎ open	>?Gj
t:# ⏎ paid	#=J~
t:# ⏎ pay	gCHC
t:# ⏎ payment	KE?a
t:# ⏎ period	9ZFO
t:# ⏎ periodo	CBKj
t:# ⏎ please	jX;/
t:# ⏎ price	>ELa
t:# ⏎ read	HFLd
t:# ⏎ return	HG3o
t:# ⏎ statement	JGLa
t:# ⏎ term	Gd>H
t:# ⏎ the	SL?Q
t:# ⏎ to	[K:P
t:# ⏎ total	eJD>
t:# ⏎ use	5a:G
t:# ⏎ valid	3GAa
t:# ⏎ we	a?8I
t:# ⏎ we'll	IH@]
t:# ⏎ when	BA=b
t:# ⏎ withdrawal	hFL7
t:# ⏎ you	@?Ra
t:# ⏎ zeitraum	IEMb
t:# ⏎ {x}	P/Cb
t:$ # #	(_J^
t:$ # $	@BJi
t:$ # .	aG=N
t:$ # :	gCI<
t:$ # a	TN?S
t:$ # after	aBKE
t:$ # and	H:]M
t:$ # by	Q?;Z
t:$ # cad	DIMa
t:$ # come	dEM=
t:$ # delinquent	bKN?
t:$ # deposit	^I>I
t:$ # due	7B<n
t:$ # for	F>Ac
t:$ # in	d8a9
t:$ # is	lBD=
t:$ # off	@.Jq
t:$ # on	@:Cl
t:$ # that	@NNa
t:$ # to	nD<>
t:$ # was	^7BJ
t:$ # will	KN@V
t:$ # ⏎	TE;[
t:% # #	?BHk
t:% $ #	[YK8
t:% off on	IGLb
t:% penalty added	8EHb
t:. # #	;[EZ
t:. # .	Q:CZ
t:. # :	R66Z
t:. # for	CEBb
t:. # is	gRG9
t:. # shall	<KKf
t:. # toward	/=Z]
t:. # {x}	F?If
t:. # ⏎	UQ:O
t:. $ #	mEG8
t:. : #	>JLf
t:. box #	F@Hd
t:. can you	Zc63
t:. come and	@HaS
t:. das geld	L;IY
t:. if it	^=T3
t:. if this	QVY@
t:. if we	JaS;
t:. if you	EcY2
t:. if you're	j7E;
t:. it should	DKHc
t:. it will	6JE]
t:. it'll be	P<YK
t:. last day	c[D0
t:. merci de	pGC3
t:. no .	=dL?
t:. pay at	hLG9
t:. pay by	gBN3
t:. pay the	gMH<
t:. please pay	lMD:
t:. pringle born	GEJa
t:. rate #	iEM9
t:. tell us	GCg=
t:. the $	3FFq
t:. the last	Ica3
t:. the new	:^CM
t:. the next	S;>V
t:. the other	oJF3
t:. we have	JZa8
t:. we hold	_@W;
t:. we will	=GGf
t:. we'll try	cLHA
t:. wir bitten	dIF?
t:. would you	lD>9
t:. you can	IiO;
t:. you have	Zl1,
t:. you may	7SEa
t:. you must	0gQ<
t:. you need	Q<OR
t:. you will	@eGD
t:. your cover	GkJ5
t:. your is	;gGK
t:. your next	7EEl
t:. {x} ⏎	A@Rb
t:. ⏎ #	G7bI
t:. ⏎ a	<HIj
t:. ⏎ am	?BFj
t:. ⏎ annual	HMCd
t:. ⏎ bitte	<@j9
t:. ⏎ book	=HFi
t:. ⏎ by	[a3C
t:. ⏎ call	A?=m
t:. ⏎ can	S?^5
t:. ⏎ date	Y09]
t:. ⏎ dated	AH>p
t:. ⏎ de	^<GG
t:. ⏎ die	P?A]
t:. ⏎ exam	aGGE
t:. ⏎ fait	FCEc
t:. ⏎ fee	ALMc
t:. ⏎ from	=DKm
t:. ⏎ half	6KGm
t:. ⏎ het	0FJp
t:. ⏎ i	V=@Q
t:. ⏎ if	YNU?
t:. ⏎ it	OOaA
t:. ⏎ join	FLDe
t:. ⏎ kindly	_Ha6
t:. ⏎ la	FIAe
t:. ⏎ last	;@Fk
t:. ⏎ le	[D;M
t:. ⏎ mail	F><n
t:. ⏎ new	LMCb
t:. ⏎ next	YT"U
t:. ⏎ no	DGFg
t:. ⏎ office	CG;i
t:. ⏎ on	[a@;
t:. ⏎ order	?GDi
t:. ⏎ pay	4BFp
t:. ⏎ payment	1MJo
t:. ⏎ period	N=Kf
t:. ⏎ send	VFa4
t:. ⏎ sie	b@9F
t:. ⏎ sign	C>;o
t:. ⏎ the	f18U
t:. ⏎ this	W9EW
t:. ⏎ to	:@p6
t:. ⏎ vous	S9a:
t:. ⏎ we	a8KJ
t:. ⏎ we'll	Y9VF
t:. ⏎ you	R"Sb
t:. ⏎ your	;?;r
t:. ⏎ £	0KDs
t:: # #	6A?q
t:: # $	>KNe
t:: # %	L-?i
t:: # .	aTV:
t:: # :	<4@s
t:: # a	>^AL
t:: # am	NlJ8
t:: # by	[9;O
t:: # days	g]F(
t:: # eur	b=EE
t:: # hrs	7]]?
t:: # month	VL>O
t:: # on	IW=M
t:: # pm	=aFF
t:: # to	W@J[
t:: # x	qAK1
t:: # year	4fGD
t:: # €	W/HR
t:: # ⏎	S>C]
t:: $ #	_Q;B
t:: annual bill	IEKc
t:: c #	25Ku
t:: de #	IBIb
t:: del {x}	bHGB
t:: from {x}	LpL0
t:: h .	>C:k
t:: john smith	EGLa
t:: mr stanley	IELc
t:: pay by	AAIa
t:: r #	ACFc
t:: ridzuan #	GIJa
t:: rs .	jJF8
t:: {x} .	4/T_
t:: {x} date	jaG/
t:: {x} last	a=NF
t:: {x} to	;aCP
t:: {x} {x}	1+A~
t:: {x} ⏎	;VLR
t:: € #	n+B9
t:: ⏎ #	gEE:
t:: ⏎ $	oHJ3
t:: ⏎ date	3CMp
t:: ⏎ la	9d@D
t:: ⏎ le	D:Kj
t:: ⏎ su	=aDD
t:a # zone	JIIa
t:a # ⏎	??Km
t:a $ #	T9=Y
t:a . {x}	AeI=
t:a . ⏎	BcAA
t:a c #	@JIi
t:a c open	JJFb
t:a c xx	fEK;
t:a cheque for	5L@n
t:a close on	EeI>
t:a m .	9[_?
t:a month .	CM?a
t:a partir del	D=Bf
t:a week ⏎	3=Eq
t:a £ #	GJGa
t:ab # €	?7Ii
t:abc # {x}	?lC7
t:abrechnung der betriebskosten	KCJa
t:abrechnungszeitraum {x} bis	DCFb
t:account # #	:DLj
t:account # ⏎	7MNk
t:account : #	DINd
t:account ending #	6LMk
t:account number :	CKLc
t:account number ⏎	[G5O
t:account on or	CIIa
t:account statement ⏎	H>Jb
t:account £ #	fMD>
t:acct # #	@GJf
t:ach deposit $	?NOb
t:add it to	pFD4
t:addres : #	a<FR
t:again from {x}	HLDa
t:agreement is made	HFJf
t:am . ⏎	B9]R
t:am {x} .	09Oe
t:am {x} ⏎	2p58
t:amende minorée #	cKK?
t:amount $ #	kVA5
t:amount : $	NaCF
t:amount due #	BH>a
t:amount due $	]I@H
t:amount due :	aIDE
t:amount rs #	7EJk
t:amount will be	=LJg
t:amount £ #	:CJj
t:amount ⏎ #	aCFC
t:amount ⏎ {x}	<JLa
t:an end on	>[DN
t:and come to	MeM=
t:and open again	JKAc
t:and send it	:Fl?
t:and should be	M79j
t:and the first	fDL>
t:and the other	bKG@
t:and will be	C>Kg
t:and {x} .	>FJa
t:and {x} ⏎	C?;o
t:and £ #	qF<6
t:annual bill ⏎	IEKc
t:approv $ #	=EJg
t:apt # ⏎	J<Jg
t:are # days	kEI<
t:are requir to	OZ?I
t:are to be	7?Vh
t:are up on	HqB.
t:arrive à échéance	=VFO
t:as far as	BhE7
t:as of {x}	;ILh
t:as you asked	aQJ?
t:ask for a	U@h0
t:ask us to	@If?
t:ask you to	Xa66
t:asked for by	BIDb
t:assess as of	<HLg
t:at # %	iOB=
t:at # .	E9Ce
t:at # :	Wj>,
t:at # am	WL0S
t:at # on	.@?x
t:at # pm	N=TN
t:at midnight on	8dJB
t:at noon on	aI3L
t:at the corn	FKJa
t:at the counter	^Q[0
t:at the desk	L>:a
t:at the latest	_B3L
t:at the new	aJJC
t:at £ #	cJM?
t:avise ante del	?Ce<
t:b # #	U?GV
t:b $ #	fD?C
t:b a #	IGKa
t:baby is due	4FR^
t:back . ⏎	;GBn
t:back on your	N??Y
t:back to the	:TUQ
t:back to us	<CXO
t:back to you	-D@u
t:back to your	<IHh
t:balance # ⏎	I(Ev
t:balance $ #	<DBi
t:balance as of	EHOa
t:bank account by	0IDt
t:bank account on	aGJC
t:bank on or	bGFC
t:bank said no	bEHA
t:bank will be	_>b3
t:be able to	MW:O
t:be asked for	Z=b8
t:be back on	FJFd
t:be charg on	X=JN
t:be charg to	X[@A
t:be credit on	EFMa
t:be credit to	T>>T
t:be debit on	A9Hg
t:be done by	>8cM
t:be draft on	CMNa
t:be finish by	>7Dl
t:be grateful for	fLD>
t:be hand in	XEa1
t:be in by	Z;/V
t:be in our	nHC8
t:be in the	fC5L
t:be in your	8S?d
t:be includ in	8DLl
t:be lodg at	a[46
t:be lodg by	FCg8
t:be lodg with	a?P:
t:be out by	;d;G
t:be out of	7R?]
t:be paid by	JJ?^
t:be paid in	oFH3
t:be paid on	c2FF
t:be paid within	nFB6
t:be post to	:a7a
t:be produc on	EJNa
t:be receiv by	f@M9
t:be releas on	ACFd
t:be settl by	jEG;
t:be shut to	FIHc
t:be taken on	iFE;
t:be used until	GkF6
t:be with the	6@aT
t:be with us	d<9E
t:be with you	/>>{
t:before the agm	a>SC
t:before {x} .	2DMk
t:before {x} ⏎	K]<J
t:begin {x} .	V;a5
t:bei zahlung bis	fJL:
t:beitrag # €	E@Ja
t:betrag von #	aIIC
t:betriebskosten ⏎ zeitraum	KCJa
t:between # and	BDHj
t:between {x} and	DHGh
t:bill date {x}	T7AX
t:bill no .	0CJs
t:bill no :	AFLe
t:bill period :	G;Mn
t:bill period {x}	VaI>
t:bill ⏎ bill	EEMb
t:bill ⏎ for	?=Jk
t:birth {x} ⏎	J?Mg
t:bis {x} ⏎	?SCZ
t:bitte bis zum	^AO8
t:bitte zahlen sie	dBK;
t:bitte überweisen sie	iIB;
t:bond matur on	7HWa
t:book by midnight	BDFe
t:born : {x}	JHKa
t:born {x} ⏎	@@XW
t:bought {x} ⏎	@gC;
t:bring it on	8F]Q
t:buy now pay	D<Me
t:by # am	4Sl2
t:by # pm	Y5a?
t:by bank transfer	9=Dh
t:by card on	C>Mi
t:by close of	];FL
t:by direct debit	IG@]
t:by friday {x}	;CCk
t:by half term	_I;I
t:by noon on	:XKW
t:by you on	nCB6
t:by {x} .	%EOq
t:by {x} ;	OA4^
t:by {x} please	;ICi
t:by {x} so	8JGj
t:by {x} ⏎	#KDv
t:by £ #	8HHk
t:c # #	Z3EP
t:c open date	IFFe
t:c xx #	fEK;
t:came in on	6KJn
t:can be seen	EFDd
t:can be used	/P9c
t:can't make it	S<Z9
t:card again on	^=HI
t:card on {x}	@]:P
t:card will be	g9I?
t:card you paid	CFJe
t:carol by candlelight	B>;j
t:cash or card	aA=M
t:certificate no .	@QBY
t:certificate of motor	MeM=
t:certify that the	@[IS
t:charg $ #	fFF<
t:charg to your	Fa@Q
t:charge . ⏎	??Gg
t:check $ #	=KNg
t:check up is	79i>
t:check will be	:BHk
t:cheque no .	AFKf
t:chf # ⏎	_:BK
t:claim : #	JBJd
t:clean air zone	EEIa
t:clos : #	FIJd
t:clos balance on	ALOa
t:clos from {x}	LCBf
t:clos on {x}	:GcJ
t:co # #	MW?L
t:collect it by	,Add
t:come off the	=k?:
t:come off your	a8DK
t:come out on	aI>J
t:come to a	<];N
t:come to its	9^9K
t:commencement {x} ⏎	D@Gg
t:confirm that the	;JFf
t:contract for your	?oK2
t:cost $ #	-[Bg
t:cost £ #	W=AO
t:could i have	qMG2
t:coupon so that	iID7
t:cover start :	K9If
t:credit note #	8LKj
t:credit to your	=JKf
t:crouch {x} mrs	KBKc
t:cs # date	DHKc
t:cs # ⏎	CEGh
t:current month :	DINd
t:customer no .	a<LE
t:d . pringle	GEJa
t:d o b	F=Ih
t:dagteken {x} ⏎	GFId
t:date : {x}	NM8W
t:date : ⏎	1XHV
t:date amount ⏎	i@?9
t:date due :	sHG.
t:date filed :	E>?j
t:date for payment	hGJ8
t:date for the	A?b@
t:date limite de	bBKA
t:date of assessment	GBKe
t:date of birth	HEJf
t:date of certificate	I?Ic
t:date of expiration	>NBW
t:date of expiry	;uG2
t:date of hire	ICLd
t:date of issue	W>EZ
t:date of maturity	9UFS
t:date of registration	@3Mt
t:date of service	E@Ji
t:date of this	9cBH
t:date prepar :	HHMa
t:date without fine	bGK?
t:date {x} ⏎	Q^=F
t:dated as of	KHLa
t:dated {x} .	A8Al
t:datum eerste toelat	G@Dd
t:day . ⏎	X=RK
t:day for payment	P;?X
t:day new day	>E>i
t:day of travel	>fH>
t:day with us	>O7a
t:day work :	K;Gf
t:day {x} ⏎	C69u
t:day ⏎ fri	EK@c
t:days of grace	aLB4
t:dc # aeaf	rHK/
t:de # €	R17]
t:de facturación :	AEHf
t:de nacimiento :	?@>i
t:de pago :	c79E
t:dear customer your	EaMA
t:dear customer ⏎	DBLf
t:dear member ⏎	AbGI
t:deduct from your	sEM.
t:del {x} al	]D7M
t:deposit £ #	hJJ:
t:der betriebskosten ⏎	KCJa
t:dermot ⏎ lovely	IJe<
t:die zeit vom	M=Md
t:direct debit of	:KMi
t:dividend of #	?LDe
t:do not have	6?Bn
t:dob {x} ⏎	;N:c
t:doc no .	EGLb
t:don't have to	=>Dh
t:dr f .	FHHb
t:due # ⏎	GA:^
t:due $ #	gF>?
t:due by {x}	9FFl
t:due date :	a+KE
t:due date of	7CAo
t:due date {x}	:HXZ
t:due for renewal	<WAO
t:due in your	3JEq
t:due on {x}	k8[3
t:due to be	@9>k
t:due to you	3@9q
t:due {x} $	2ONn
t:due {x} .	*FDw
t:due {x} ⏎	Q<C[
t:each . ⏎	aJHA
t:ee ee ee	?GHb
t:eerste toelat :	G@Dd
t:effective date :	<OH]
t:effective {x} to	MqK/
t:effective {x} ⏎	Gg?;
t:ein . ⏎	CJHc
t:el recibo de	B>Cf
t:el {x} .	6>Dj
t:el {x} y	V7>Z
t:el {x} ⏎	V=<T
t:electoral roll :	EC@d
t:end date :	9bHB
t:endet somit am	7aBK
t:ending # on	T7IS
t:ends at #	?i;B
t:ends on {x}	Z=<R
t:ends {x} ⏎	e7HE
t:entro il {x}	]7:T
t:eur . ⏎	^?CH
t:euro . ⏎	D;La
t:expiration date :	?nH4
t:expiry date :	CsI-
t:factuur # #	;?Fk
t:fall away on	4_LN
t:fall due on	p4A;
t:fall to be	bXJ6
t:fecha de cargo	[B?J
t:fecha de emisión	=ABi
t:fecha de nacimiento	>@>j
t:fee of #	cEF@
t:file form #	VF?P
t:fill in the	GLc<
t:final date for	]Ea5
t:finanzreport nr .	EGLb
t:first aid certificate	?a>D
t:first half $	eNL;
t:first payment on	eOL<
t:first time on	V;JU
t:first £ #	P?NU
t:fit for work	FeI>
t:for # .	a?R<
t:for # days	/MBg
t:for # month	1_DU
t:for # on	7CaL
t:for $ #	0;>z
t:for a review	3Dn:
t:for a year	CpI4
t:for anyone who	CKFd
t:for edie born	IHHd
t:for five year	LcM>
t:for good on	bC:K
t:for it by	FD6c
t:for it on	gCE=
t:for jury service	MF?f
t:for one year	@eJ@
t:for payment :	h=>B
t:for payment by	AMId
t:for renewal on	<^AH
t:for the #	bGEE
t:for the first	O5ZO
t:for the fortnight	YF@O
t:for the fridge	A?b@
t:for the period	:JDb
t:for the price	C4Gp
t:for the quarter	S@CS
t:for the winter	AAJd
t:for the year	QK=Y
t:for three year	5[FR
t:for two year	9nD8
t:for you on	5@bP
t:for you to	a9aA
t:for you until	]cY)
t:for your flat	XaK5
t:for your house	?aIK
t:for {x} to	<?U_
t:for £ #	65No
t:form # by	VF?P
t:form # interest	VF?P
t:free # gb	;o?5
t:free of charge	C>aT
t:fri {x} mon	DH6o
t:friday {x} .	<BAk
t:friday {x} monday	EGEc
t:friend of the	3P@Z
t:from # :	AO=W
t:from # am	9?Kh
t:from # to	:?l8
t:from $ #	7)@y
t:from r #	=FHh
t:from service to	LEIa
t:from us on	b=HD
t:from you by	nOZ'
t:from you on	a=HF
t:from your account	Y>HL
t:from your bank	qRH-
t:from your card	^9HK
t:from {x} #	Lw>)
t:from {x} .	_3KM
t:from {x} and	?a<V
t:from {x} so	b@HI
t:from {x} until	?KXS
t:from {x} ⏎	^a,B
t:from £ #	)WDa
t:fund $ #	jJA8
t:für die zeit	@YIL
t:geb . {x}	HEGc
t:give again from	AJCh
t:given {x} ⏎	=ORT
t:go out on	I7=c
t:go to your	<ECi
t:goes back to	?FDj
t:goes out on	i,H?
t:good sold are	IGCd
t:good up to	4V>Y
t:grant to you	IbM@
t:guarantee on your	AvI.
t:guten tag frau	G/Cr
t:guthaben # €	9BHh
t:guthaben von #	7FKi
t:gültig vom {x}	IcI?
t:h # m	DCKg
t:h # ⏎	;@YP
t:half of the	Z>8P
t:half year to	bGEA
t:has been extend	EaHC
t:has been renew	<CFc
t:has not been	mDF4
t:has to be	nEc"
t:have effect on	FaDK
t:have it by	F0R^
t:have to be	LfN2
t:have to pay	[/7S
t:have your check	mGA2
t:hear from us	^98T
t:hear from you	<?_T
t:heard from you	0jB?
t:hello dermot ⏎	IJe<
t:hire £ #	gEF=
t:ho # #	JaKC
t:hold it until	T5RT
t:hold with us	HeI<
t:höhe von #	QG@W
t:i e .	aYD4
t:id # ⏎	P@AW
t:id : #	IGKb
t:id : de	IBIb
t:if we haven't	Y_7=
t:if you book	=G>k
t:if you can't	>?l8
t:if you do	I=ZQ
t:if you order	=:=m
t:if you pay	mGC5
t:if you think	IFaB
t:if you want	6bNB
t:if you'd like	YHa=
t:il {x} ⏎	Q0<_
t:in a #	IHIa
t:in advance ⏎	i9E>
t:in by {x}	PC=a
t:in full by	iEE=
t:in full on	JBIa
t:in höhe von	WA>P
t:in one go	kAC:
t:in order until	@f=>
t:in respect of	8[LO
t:in the draw	HILa
t:in the hall	LI>g
t:in the last	[:ET
t:in the library	IL>g
t:in the mail	7F@j
t:in the post	2D?r
t:in the shop	d9LM
t:in the week	>KDk
t:in witnes whereof	BHGb
t:in writ by	4bHT
t:in your account	%CD~
t:in your bank	(>>~
t:in your name	Cja4
t:in your street	JDKc
t:installment $ #	Z>HL
t:instalment of £	aLM@
t:instalment will be	<EFh
t:instead of {x}	T:IY
t:interest rate on	>QKW
t:interest ⏎ file	VF?P
t:into your account	0FY^
t:into your bank	>MHd
t:inv no :	IIJa
t:invoice # due	8MDn
t:invoice # ⏎	J=8[
t:invoice date :	hEB@
t:invoice date {x}	mGF3
t:invoice no .	DHMe
t:invoice no :	4IKq
t:invoice number #	o@J3
t:invoice ⏎ date	CHJd
t:is $ #	C07k
t:is about to	ChE9
t:is back from	EKBg
t:is book for	874t
t:is clos on	998q
t:is coming to	;L@b
t:is due back	7FaJ
t:is due by	@Ta&
t:is due on	C-aT
t:is due to	*kAK
t:is fixed for	HFJb
t:is for one	BbLB
t:is for the	?[KQ
t:is free for	9;6q
t:is good for	DkI5
t:is made on	_>IK
t:is not a	>=6n
t:is noth to	<MIg
t:is now clos	;GBi
t:is on its	;FGk
t:is on {x}	S>YE
t:is over on	Ca@K
t:is paid by	q>L8
t:is paid up	?jL9
t:is payable on	D?Hb
t:is ready .	ACf;
t:is to be	~78/
t:is up on	-f8H
t:is valid only	?O@X
t:is valid till	;nL6
t:is valid up	LaNC
t:is {x} .	8EDc
t:is £ #	[@@M
t:is € #	bNK?
t:issu : {x}	TdI<
t:issu {x} expiry	O8Ni
t:issu {x} ⏎	dK>L
t:issue : {x}	JiM9
t:issue date :	?]IJ
t:issue date de	>@Ec
t:issue date {x}	fOC:
t:issue {x} ⏎	QaCA
t:ist am {x}	8]:U
t:ist bis zum	BNbA
t:it . ⏎	?9Am
t:it by {x}	8G?m
t:it can be	6h:G
t:it in the	a>T3
t:it in your	,ACx
t:it no later	Z:W<
t:it on {x}	;^<T
t:it reach us	hH><
t:it should arrive	BJIa
t:it stop on	/XJR
t:it to me	mG8<
t:it to the	H?O_
t:it to us	F2fA
t:it to your	G=F_
t:it up by	n=7?
t:it was due	6JGk
t:it will be	/M<a
t:it'll be in	7E@m
t:its close on	AJ@Y
t:its end on	IaLB
t:its way and	DILa
t:john smith ⏎	@EJe
t:ka # #	IaKA
t:kindly let us	pE6=
t:kl # ⏎	=Y?N
t:kraftfahrtversicherung nr .	K@Ib
t:ksh # {x}	hHL8
t:ksh # ⏎	^7:R
t:kyle renshaw born	HGGa
t:können sie bis	?Va5
t:la junta del	CFHd
t:la période du	DILc
t:last date for	i^E.
t:last date without	eFJ;
t:last day :	2WAU
t:last day of	)e;L
t:last day work	K;Gf
t:last service :	AW?Q
t:last work day	;gBB
t:le {x} .	MD>[
t:lease : {x}	I>If
t:lease term is	BbLB
t:leav us on	7=>r
t:leav your account	uCJ,
t:leav your bank	dBZ3
t:leave it in	i<6?
t:leave your account	W@GN
t:left . ⏎	@G;_
t:left : #	HaJ;
t:let me have	OL[@
t:let me know	B@aK
t:let us have	e8R,
t:let us know	9e8V
t:letter of {x}	U>JU
t:levy $ #	dJL=
t:limite de paiement	bBKA
t:lodg with the	J@SX
t:look at the	BA?i
t:look at your	=I=n
t:look for it	JD;a
t:look forward to	PDd=
t:look out for	I;7b
t:lot # ⏎	a>EL
t:lovely you're in	IJe<
t:m # ⏎	XC=V
t:m . on	T^E=
t:m . ⏎	@Dj:
t:masern mump röteln	GCGb
t:me know by	B@aK
t:member since {x}	IbJ?
t:merci de nous	Z=[3
t:meter read {x}	cLGC
t:mid term {x}	<@Ek
t:minimum payment $	9MLh
t:minorée # €	cKK?
t:mise en circulation	??Ak
t:monday {x} .	>HEc
t:money in by	cLGA
t:month . ⏎	J.Ae
t:month commenc on	<SKT
t:monthly service fee	>GMe
t:mr t .	GIHb
t:mrn : #	IELa
t:mump röteln #	GCGc
t:must be in	qEA4
t:must be lodg	Aac5
t:must be paid	c8<G
t:must be receiv	f=R:
t:must be with	C=Ia
t:must have left	6k9D
t:must reach the	E8WT
t:must reach us	X>W;
t:n # #	6BGf
t:n # ⏎	Q]6C
t:nachzahlung # €	J@?[
t:need it by	kJ=@
t:need to be	CmP.
t:need to pay	K;Ab
t:net # ⏎	j:7>
t:net pay #	;IMf
t:new amount will	CMNa
t:new day ⏎	DK?d
t:new lease :	KCJe
t:new york ny	aMLA
t:next bill around	DDJf
t:next bill date	[gB1
t:next meter read	EMDf
t:next schedul read	:=Bo
t:night from £	DILd
t:no # #	>FIj
t:no . #	Na>F
t:no . :	>GKi
t:no : #	;?Hv
t:no cs #	EGMa
t:no join fee	AEBd
t:no longer be	>QFU
t:noch bis zum	CgE<
t:not have to	6?Bn
t:noth to pay	/E?t
t:notice . ⏎	L>>g
t:notice date :	JFMa
t:notice given :	E/Gr
t:nous faire parvenir	kE==
t:now clos .	;GBi
t:nr . #	7cBL
t:number # #	^[A=
t:number will be	<BCh
t:nur # €	93=n
t:nur noch bis	AQ;[
t:o # #	^=FJ
t:o . box	F@Hd
t:o b .	F=Ih
t:of # :	Z>GP
t:of # euro	bCAD
t:of # is	W7IU
t:of # on	a?MD
t:of # was	=LNf
t:of # will	N@GZ
t:of # ⏎	mO78
t:of birth :	JDKg
t:of birth {x}	J?Mg
t:of certificate :	H?Id
t:of each month	EDKa
t:of expiry :	KpN2
t:of expiry date	DrB.
t:of hire :	KCNa
t:of issue date	>1Eo
t:of issue {x}	YcB9
t:of ksh #	H:Fd
t:of motor insurance	MeM=
t:of registration {x}	G9Ni
t:of rs #	WK@O
t:of rs .	aFIB
t:of service :	HbI?
t:of the month	aI?H
t:of the parti	>HJf
t:of this notice	C;^P
t:of {x} .	L>L[
t:of {x} ⏎	;DIi
t:of £ #	W=EX
t:of € #	GT>Z
t:off . ⏎	BNCc
t:off when you	FBNc
t:off your card	K8Da
t:office of the	9<8o
t:ohne abzug bis	aIID
t:old lease :	J>Mc
t:on . ⏎	FHHd
t:on : {x}	RH9W
t:on account £	eNG>
t:on or about	=ECl
t:on or after	7IEn
t:on sale until	JEIa
t:on the back	_F@G
t:on the first	p>@5
t:on the last	*PHk
t:on the night	CDGc
t:on tuesday {x}	?E_N
t:on your account	3fBL
t:on your card	0Z9b
t:on {x} !	;>eK
t:on {x} #	C@;i
t:on {x} :	F[?T
t:on {x} ;	I9TT
t:on {x} and	OO<[
t:on {x} is	EABe
t:on {x} or	CHHf
t:on {x} so	[Y9B
t:on {x} the	CKJa
t:on {x} will	ME@b
t:on {x} with	<LNg
t:on ⏎ #	0LIc
t:one cheque by	fNM;
t:one go by	kLE7
t:one year start	BbLB
t:only if the	dZE1
t:only up to	=N@Y
t:open balance #	CLKc
t:open date :	HGEf
t:open late on	4E^R
t:open until #	:9>n
t:open {x} ⏎	0aOA
t:or before the	pGI2
t:or before {x}	LC<a
t:other £ #	hJI<
t:our account by	oJI3
t:our office by	HaO1
t:our record show	Wc]1
t:our £ #	W?MM
t:out of date	@pG2
t:out of the	5Rn5
t:out of your	a6LI
t:over # s	;HCk
t:owe you £	9JMi
t:p # ⏎	U<HW
t:p o .	F@Hd
t:paga hasta el	i?@9
t:page # of	O,Cg
t:paid $ #	)G?z
t:paid by card	44Cp
t:paid by the	,GFu
t:paid by {x}	JW?S
t:paid in full	HbIE
t:paid into your	?JNe
t:paid on or	kHE9
t:paid to you	/9H|
t:paid up to	?fE=
t:paid {x} ⏎	Q@IV
t:paid £ #	>?Ll
t:paid € #	;LMh
t:part and labour	8[CQ
t:pay $ #	bDBI
t:pay at the	nK=8
t:pay by :	fNL=
t:pay by {x}	3KdS
t:pay period {x}	<BLi
t:pay the claimant	nMI3
t:pay this amount	jFE9
t:pay you #	7MMj
t:pay £ #	YA;R
t:payable $ #	a?:O
t:payable by you	tKI+
t:payable by {x}	6MKl
t:payable in advance	hJG;
t:payable in full	jKJ6
t:payable on or	U?@P
t:payable to you	.BGp
t:payment $ #	?DJd
t:payment date :	.MOs
t:payment due :	CE>a
t:payment due date	U?DO
t:payment is due	iED>
t:payment of #	iIH8
t:payment of $	*LMv
t:payment of £	nLM4
t:payment on account	oMH4
t:payment on {x}	FGHa
t:payment to you	.A@u
t:payment will be	F@@b
t:payment £ #	cG<C
t:pencill you in	GG>f
t:period . ⏎	>Z]B
t:period : {x}	BaFI
t:period from {x}	LlL6
t:period of charge	;<Lm
t:period {x} {x}	T>JQ
t:periodo : {x}	JEMa
t:periodo de facturación	AEHf
t:permit for the	FeFB
t:place of birth	JHLa
t:please disregard the	AOJb
t:please pay by	bLR=
t:please pay the	oLF8
t:plot # b	H9Ce
t:pm on {x}	ADCo
t:policy # #	KBLb
t:policy effective date	F4Lp
t:policy no .	6GJd
t:policy number :	@IG_
t:policy period .	DaLC
t:policy period :	KkG8
t:policy period {x}	JwL*
t:policy start date	IcH@
t:post to you	>[:X
t:pour la période	DIMc
t:power of attorney	DjL;
t:premium $ #	WaB>
t:prend fin le	?YAK
t:previou balance $	=OOc
t:price of #	CCHb
t:price of one	E?Gd
t:période du {x}	F=Lk
t:r # #	e8@H
t:r # ⏎	NG<Z
t:r . ⏎	=<Hp
t:ran out on	G<Je
t:rate # €	iEM9
t:rate of #	>OKX
t:rate on your	7iI>
t:reach us .	fCE=
t:reach us by	h;R1
t:reach us on	@BBi
t:reach you by	06>x
t:reach your bank	7HCm
t:read : #	eJM=
t:read date ⏎	DDIc
t:receipt ⏎ receipt	GLKa
t:receiv $ #	WK?O
t:receiv {x} ⏎	=VFR
t:receiv £ #	@OOa
t:rechnung # #	3AEp
t:rechnung nr .	JDMb
t:record date {x}	6FMh
t:refund $ #	BA<e
t:registration as a	CgJ>
t:remain in force	KdM@
t:remind you that	OaI:
t:rent # paid	<JNf
t:rent $ #	eON;
t:rent for the	m=?:
t:rent this plot	HGLa
t:rent £ #	cLH>
t:requir to pay	gLN;
t:restmüll : {x}	C9Im
t:result will be	IHJa
t:return to you	:C<l
t:reward card statement	HDJc
t:ridzuan # ⏎	GIJa
t:right to use	DP?X
t:rijbewij is geldig	KjH7
t:rosalinda d .	@^AH
t:rs # is	fEH<
t:rs # ⏎	f;;G
t:rs . #	b6OD
t:runs from {x}	a-TQ
t:runs out on	BcDC
t:régler avant le	V=@Q
t:röteln # :	GCGc
t:s # #	EALg
t:s $ #	T5NO
t:s : {x}	FrL.
t:s ⏎ date	JJFc
t:said no .	aOG@
t:sat # #	@FMb
t:save # %	;9@i
t:schedul read date	BDJe
t:seat # a	G5VV
t:second payment on	hNK:
t:second £ #	kOM6
t:see it by	DHCb
t:see you on	<EAm
t:sehr geehrte frau	<SCY
t:sehr geehrter herr	CV?R
t:send it back	9^[E
t:send us a	=@k8
t:sent to your	A@Cg
t:serial # #	@SER
t:service addres :	JFNa
t:service date :	<aEJ
t:service date s	?aFI
t:service from service	LEIa
t:service period :	J?L_
t:shall be credit	;GIh
t:shall commence on	AAMc
t:share $ #	gKK8
t:sheet # of	=LJg
t:should arrive by	O@;^
t:should be in	PE5a
t:should be with	K>PY
t:should reach you	6?=m
t:should see it	:HIg
t:shut at #	_E>I
t:sich bitte bis	;GeA
t:sie bis zum	L7bE
t:sie den betrag	aJDE
t:sie spätesten am	S?VK
t:sign up by	:A;o
t:since {x} .	Df^3
t:since {x} and	=PYL
t:since {x} ⏎	<B>h
t:so if you	XK:Y
t:so that we	Z?TB
t:so £ #	kFG8
t:sold are not	IGCd
t:sort it by	lGB9
t:spend £ #	>MId
t:start again on	TK@Q
t:start date :	?GGb
t:start on {x}	:]PL
t:start {x} ⏎	:^<I
t:statement of account	ICJa
t:statement period :	N>Nd
t:statement period {x}	L?Ne
t:statement will be	EJMa
t:statu : active	HbK>
t:still unpaid on	cIJ?
t:stop work on	FgH9
t:summon to appear	?IEi
t:sur votre compte	M>TO
t:take place on	;EIp
t:taken off your	cCT>
t:tax $ #	mKM3
t:tax invoice ⏎	5EEt
t:tax year ended	6BIl
t:tel : #	FEKe
t:tell us by	5_T:
t:ten work days	1<Pk
t:tenancy start date	HCLb
t:term # {x}	F7Fn
t:term : #	qY?+
t:term are #	qGM2
t:term begin :	B2Gq
t:term is for	BbLB
t:term {x} to	;>En
t:term £ #	>KHd
t:term ⏎ the	@QMT
t:thank for the	CKLa
t:thank for your	<J_P
t:thank you !	>GAj
t:thank you #	?MJa
t:thank you .	a@QA
t:thank you for	F@Cf
t:that day .	@IXN
t:that fell due	<GAe
t:that is by	N3b?
t:that was due	[=GQ
t:that we have	aB[3
t:that you were	KENa
t:the # st	bGH@
t:the # th	^>>L
t:the $ #	>>;r
t:the agreement is	AKLd
t:the book for	@JcC
t:the card you	=6Er
t:the close of	kL@6
t:the date of	YaG:
t:the day after	a5BU
t:the day before	l>;<
t:the end of	ab@8
t:the fee of	aLGE
t:the first of	pAF3
t:the first on	AKLa
t:the first time	V;JU
t:the free #	;o?5
t:the fridge ⏎	A?b@
t:the gate on	<PCa
t:the half year	DBLc
t:the heat in	>8Bi
t:the last day	;fZ=
t:the lease term	<[KK
t:the mail by	>C6k
t:the new one	a?KN
t:the new rate	@KKe
t:the night of	_=5O
t:the office by	VLZ6
t:the other half	jMF7
t:the other party	@D[R
t:the other £	hJI<
t:the payment of	4G?q
t:the period :	F4Ir
t:the premis on	?iB:
t:the price of	9/Gw
t:the reminder dated	AOJa
t:the season on	AcDE
t:the term of	?jJ;
t:the treasurer by	p@=1
t:the week of	7JGp
t:the year to	[-Ea
t:the £ #	Y;;U
t:the € #	QA;Y
t:there is noth	<MIg
t:there will be	>@@m
t:this agreement is	HILa
t:this bill to	8IEm
t:this certificate is	NcN?
t:this is not	>?@j
t:this letter .	OCf;
t:this plot since	HGLa
t:this will be	[[J=
t:this year .	U7NV
t:this year's cover	L;Mf
t:three year .	5[FQ
t:three year and	EhK8
t:ticket for the	TV=O
t:ticket no .	5?Iq
t:time up to	bGH;
t:to # %	F:Kj
t:to # :	B]?M
t:to # am	AB?l
t:to # pm	;b^:
t:to # ⏎	;GXO
t:to $ #	O=F[
t:to a close	EeI>
t:to an end	<YCQ
t:to and includ	UPO@
t:to be clear	mJF8
t:to be given	b?^-
t:to be hand	KBaD
t:to be here	dDCB
t:to be in	o;0<
t:to be lodg	Z>RD
t:to be on	a<VC
t:to be out	;MAc
t:to be paid	iE?B
t:to be renew	?kI7
t:to be settl	t<:1
t:to be with	P;aD
t:to do so	<aQ7
t:to end on	9YCP
t:to file form	VF?P
t:to have effect	DcCH
t:to have it	sF@1
t:to its close	AJ@Y
t:to its end	MlN5
t:to keep the	RU;P
t:to keep your	^?;O
t:to me by	^?IH
t:to pay .	mGD5
t:to pay by	CC>d
t:to pay on	cNJ;
t:to pay the	V=;W
t:to pay until	@IHf
t:to pay you	%GD|
t:to pay £	ZC=M
t:to reach the	VBZ?
t:to reach us	_?S@
t:to reach you	8?Bo
t:to tell you	CS<Z
t:to the card	;5Cr
t:to the office	@KaD
t:to us by	XGT;
t:to use the	DP?X
t:to you .	7KEl
t:to you :	"DB~
t:to you by	'E<~
t:to you on	:Q;h
t:to you up	@eAC
t:to you £	8KKc
t:to your account	@<Gf
t:to your bank	@EBf
t:to your card	?V>^
t:to {x} .	E1YW
t:to {x} :	lCH5
t:to {x} ⏎	X;/a
t:to £ #	9^ZQ
t:top it up	i@F=
t:total # ⏎	lJH8
t:total $ #	XE;P
t:total amount due	aJJD
t:total £ #	AJIc
t:ttc : #	kJL6
t:two year .	?jI8
t:um # uhr	BG?d
t:under # s	W<BT
t:unit # ⏎	Y9IU
t:unles you tell	<h:G
t:until {x} ⏎	DP?a
t:up by {x}	:JCj
t:up to #	9a>M
t:up to and	UPO@
t:up to date	[ZA;
t:up to {x}	T8Aa
t:up to £	2IbY
t:update {x} ⏎	CKMb
t:us by {x}	?a6V
t:us know by	@[NG
t:us no later	O?XN
t:us on or	P^E?
t:us to look	@If?
t:use it by	:d9J
t:uw rijbewij is	IkD6
t:v # #	@=Ai
t:valid from {x}	HfC=
t:valid up to	DtI1
t:valid {x} to	N9Mh
t:van {x} tot	E[>I
t:van € #	<6=l
t:veos : ridzuan	GIJa
t:vic # issue	FBNb
t:visa b a	IGKa
t:von # euro	aCEB
t:von # €	P<>[
t:votre carte de	HfIB
t:votre compte le	ZD8N
t:was cancell on	NCMa
t:was clear on	BLOa
t:was paid in	ALMd
t:was taken on	GKMa
t:water will be	E>Mf
t:we ask for	kE<;
t:we can hold	j8;J
t:we confirm that	?MMc
t:we gave you	9cAD
t:we got your	9HHi
t:we have it	;BbW
t:we have your	iJAB
t:we hope to	WH<Q
t:we must have	SST=
t:we owe you	6FLl
t:we receiv your	=LLg
t:we will collect	dGI>
t:we will pay	0EJq
t:we'd be grateful	bMIC
t:we'd like to	GH:i
t:wednesday {x} ⏎	;Y>S
t:week . ⏎	WB?P
t:went through on	DFOa
t:what you owe	mDC5
t:when to file	VF?P
t:when you spend	FBNc
t:will be added	U?DV
t:will be asked	Z=b8
t:will be at	3[?^
t:will be automatically	bMN?
t:will be charg	aN>?
t:will be clos	;XHQ
t:will be credit	7CLn
t:will be debit	T5DV
t:will be draft	CMNa
t:will be hand	3EHp
t:will be held	>HaL
t:will be in	)U:h
t:will be includ	8DLl
t:will be made	/JHs
t:will be mail	=?^N
t:will be off	@JCe
t:will be on	%GTa
t:will be paid	4BJs
t:will be post	;AAk
t:will be produc	EJNa
t:will be put	a<BE
t:will be ready	:?_P
t:will be releas	9@Fi
t:will be sent	?DDl
t:will be shut	:;Er
t:will be taken	j:C=
t:will be with	BKLb
t:will bring it	;H?j
t:will expire on	6E_M
t:will go to	J>Aa
t:will have the	7EFh
t:will no longer	<cDA
t:will pay the	<GGi
t:will reach you	>>Kh
t:will show on	@HIe
t:wind up on	=WBO
t:winter fuel payment	3EFm
t:wir bitten um	N7_?
t:with $ #	Z?:T
t:with effect from	<UEV
t:with me by	kH>=
t:with us by	mZ4#
t:with us on	Og?7
t:with you by	*;5~
t:with you on	GJFe
t:within # days	_0[=
t:within # hour	<IY]
t:work with children	IdH>
t:world book day	A<VY
t:would have been	4LFm
t:wrong ask us	CJaF
t:x £ #	=FNe
t:year # ⏎	UN[?
t:year . your	FfJ<
t:year . ⏎	0AKl
t:york ny #	aMLA
t:you $ #	)>@|
t:you . ⏎	N>NX
t:you : #	W;>O
t:you are requir	OZ?I
t:you asked .	a[G6
t:you at the	)P[g
t:you book by	;EWa
t:you do not	29]b
t:you down for	<VTK
t:you have #	Yf<0
t:you have a	PZZ/
t:you have been	^G?K
t:you have not	U^@A
t:you have the	IE4d
t:you have to	T9_1
t:you have until	fR>:
t:you hold with	HeI<
t:you let us	WPS=
t:you moved out	HDGa
t:you must have	6k9D
t:you must tell	:hB>
t:you need to	dJW&
t:you on {x}	7d9T
t:you order by	DKDa
t:you paid with	CFJe
t:you pay the	jJK9
t:you should see	9HIh
t:you sign up	FICa
t:you tell us	=aIJ
t:you that the	PA;^
t:you through to	>VGQ
t:you to pay	L<>]
t:you told us	GBGg
t:you up to	Xb:6
t:you will be	<aEG
t:you will have	6_B_
t:you £ #	"BD~
t:you'd like to	aJHD
t:you'll be paid	2GKo
t:you're in the	IJe<
t:your # month	>vF)
t:your $ #	Q=?Y
t:your account by	4BEq
t:your account on	Y:GP
t:your annual statement	EBHg
t:your bank account	SZ=J
t:your bank by	5D<s
t:your bank on	k@D;
t:your card again	^=HI
t:your card by	I:>b
t:your card ending	hQL6
t:your card on	UO?K
t:your card will	fDI=
t:your check by	iID7
t:your claim for	JAJd
t:your claim on	AMMb
t:your driv licence	LiM9
t:your first day	79aX
t:your form of	DFFg
t:your free month	_-Df
t:your letter of	K<Lh
t:your name on	7<cL
t:your next bill	3EGk
t:your nominat account	<JKd
t:your old phone	J<VX
t:your payment of	<LNf
t:your payment on	%IM{
t:your right to	FmH5
t:your salary on	K;I^
t:your saving account	^?KH
t:your state pension	BEJa
t:your tax return	6C^Z
t:your wage on	mBC:
t:your £ #	X=AS
t:zahlen sie spätesten	XEZ>
t:zu # %	9;Fk
t:{x} # #	9CCy
t:{x} # $	BEJa
t:{x} # am	<A]O
t:{x} # b	EdK=
t:{x} # pm	=9/u
t:{x} # to	F<La
t:{x} # €	cDF@
t:{x} # ⏎	75Sk
t:{x} $ #	T=DR
t:{x} . first	a>8G
t:{x} . from	a@IF
t:{x} . if	00hQ
t:{x} . it	E<Ff
t:{x} . la	1<Bq
t:{x} . no	BCDc
t:{x} . pay	dIF:
t:{x} . we	>^=S
t:{x} . we'll	28[_
t:{x} . you	e?EP
t:{x} . your	W<6Z
t:{x} . ⏎	3;ca
t:{x} : #	bE>P
t:{x} ; the	eVD8
t:{x} abrechnungszeitraum {x}	GHKa
t:{x} ach deposit	?NOb
t:{x} and ending	PnL-
t:{x} and have	eAF>
t:{x} and open	JKDa
t:{x} and reopen	FFHe
t:{x} and should	7;>m
t:{x} and the	T4<_
t:{x} and we	aG>C
t:{x} and your	?7ab
t:{x} and {x}	+;Et
t:{x} at the	TC=X
t:{x} date :	AAMh
t:{x} date due	sHG.
t:{x} date of	DeJ>
t:{x} mrs l	KBKc
t:{x} r #	Y<DL
t:{x} so the	3JKo
t:{x} to {x}	e=FL
t:{x} tot en	B9Bp
t:{x} will be	RE@a
t:{x} {x} #	EFEg
t:{x} {x} ⏎	HS9W
t:{x} £ #	c?N?
t:{x} € #	oJK3
t:{x} ⏎ #	f]/5
t:{x} ⏎ $	zFK'
t:{x} ⏎ account	F>@c
t:{x} ⏎ bill	A;Hq
t:{x} ⏎ collect	R;:Y
t:{x} ⏎ date	FX:S
t:{x} ⏎ due	B4Na
t:{x} ⏎ end	a[G3
t:{x} ⏎ expir	DuG-
t:{x} ⏎ expiry	EgG=
t:{x} ⏎ fecha	U<;Y
t:{x} ⏎ first	S=?[
t:{x} ⏎ for	;7Aq
t:{x} ⏎ fri	AJ5m
t:{x} ⏎ friday	?B=k
t:{x} ⏎ instalment	kLL6
t:{x} ⏎ last	^>8N
t:{x} ⏎ next	;VYI
t:{x} ⏎ notice	J>Kf
t:{x} ⏎ on	H<Gi
t:{x} ⏎ paid	,5A~
t:{x} ⏎ pay	dIG>
t:{x} ⏎ period	;<Lm
t:{x} ⏎ receiv	<LFi
t:{x} ⏎ second	hG>D
t:{x} ⏎ service	8_:O
t:{x} ⏎ statement	BILd
t:{x} ⏎ term	D<Jl
t:{x} ⏎ the	NhD:
t:{x} ⏎ to	0w:2
t:{x} ⏎ u	<=Cp
t:{x} ⏎ valid	@l@6
t:{x} ⏎ we	7G?l
t:{x} ⏎ we'll	dE@?
t:{x} ⏎ your	AO9[
t:{x} ⏎ £	;HIg
t:£ # !	GCAe
t:£ # .	a=4T
t:£ # a	]G<J
t:£ # and	VF:S
t:£ # are	aDDJ
t:£ # back	2I=s
t:£ # cash	2^DQ
t:£ # come	<:Ml
t:£ # due	FD7a
t:£ # for	_8OF
t:£ # goes	_=KE
t:£ # has	iJC<
t:£ # if	aB8N
t:£ # in	?DOc
t:£ # is	]B;N
t:£ # must	eJEA
t:£ # off	?DJj
t:£ # or	hI;D
t:£ # paid	8FGj
t:£ # per	bJD@
t:£ # please	pLC3
t:£ # pp	?KJe
t:£ # to	fS3=
t:£ # total	9NLh
t:£ # was	<KMf
t:£ # with	[<EM
t:£ # you	:IMe
t:£ # £	P@DW
t:£ # ⏎	RA6b
t:à # h	H@h5
t:à régler avant	V=@Q
t:à échéance le	=VFO
t:überweisen sie den	kI<>
t:€ # .	a;9M
t:€ # by	lG;9
t:€ # for	[8CM
t:€ # in	3CCp
t:€ # is	CDDc
t:€ # per	3i=B
t:€ # until	V<AV
t:€ # will	2AKo
t:€ # wordt	rGL.
t:€ # €	;FJl
t:€ # ⏎	TA/R
t:€ . ⏎	^<7L
t:€ am {x}	cIL>
t:€ si paga	KJc9
t:€ ⏎ bitte	cH@>
t:€ ⏎ fällig	fFH;
t:€ ⏎ zahlbar	dGH;
t:€ ⏎ à	gEC;
t:₹ # ⏎	>AGk
t:⏎ # #	&=H~
t:⏎ # %	[3EQ
t:⏎ # .	'H7p
t:⏎ # b	@pB3
t:⏎ # dob	F>Lh
t:⏎ # nd	[G@I
t:⏎ # of	aIMA
t:⏎ # st	aH<D
t:⏎ # week	06eJ
t:⏎ # {x}	a(CI
t:⏎ # ª	T<>S
t:⏎ # €	aEKD
t:⏎ $ #	}6=,
t:⏎ abrechnungszeitraum :	I@Hf
t:⏎ account #	CKNa
t:⏎ amount due	HH@[
t:⏎ annual meet	CH=l
t:⏎ at the	9KHm
t:⏎ balance on	AMOa
t:⏎ bei zahlung	eJL;
t:⏎ bill date	L=F^
t:⏎ bill period	F4Lv
t:⏎ book #	I@Lf
t:⏎ book by	;Y<V
t:⏎ can you	KAc9
t:⏎ card expir	GqI/
t:⏎ charge for	DHKe
t:⏎ check in	GJKa
t:⏎ clos :	AGHj
t:⏎ clos for	HGCc
t:⏎ dagteken :	HFHa
t:⏎ date :	//O~
t:⏎ date due	g4[(
t:⏎ date time	DIJd
t:⏎ dated :	>=Dv
t:⏎ datum :	JFJb
t:⏎ dd :	BGEf
t:⏎ delinquent after	n=K0
t:⏎ dob :	LGJa
t:⏎ doc no	@KNd
t:⏎ due :	e,Y6
t:⏎ due by	FD0a
t:⏎ due date	Q8FV
t:⏎ due in	UJ;W
t:⏎ due on	pFC1
t:⏎ due to	:JBh
t:⏎ effective :	F@Ih
t:⏎ effective date	?JJ]
t:⏎ exp .	<RES
t:⏎ expiration :	GgE7
t:⏎ expiry date	BlH4
t:⏎ fait à	E@Ag
t:⏎ fecha de	a0^<
t:⏎ file form	VF?P
t:⏎ finanzreport nr	EGLb
t:⏎ first day	45>t
t:⏎ flat #	a)9X
t:⏎ for the	D4Jr
t:⏎ fri {x}	II?c
t:⏎ from {x}	?a>D
t:⏎ fällig am	d89D
t:⏎ für die	4[GO
t:⏎ good for	?VGR
t:⏎ gültig ab	F8Ji
t:⏎ gültig bis	AV=M
t:⏎ gültig vom	KcL@
t:⏎ health form	ILb<
t:⏎ if it	J<H]
t:⏎ if we	__T-
t:⏎ if you	*OVU
t:⏎ in force	JiC9
t:⏎ instalment #	pML1
t:⏎ instead of	B@Kh
t:⏎ inv #	>LNd
t:⏎ invoice #	@JGc
t:⏎ invoice date	aBGD
t:⏎ it was	K@Ff
t:⏎ it'll be	?CIf
t:⏎ la signature	EAAi
t:⏎ last date	h8I;
t:⏎ last day	Ha<I
t:⏎ lovely you're	IJe<
t:⏎ maturity date	4gDC
t:⏎ merci de	KBf6
t:⏎ name :	=WBX
t:⏎ next inspection	;,]N
t:⏎ next payment	BGEb
t:⏎ not later	r;<1
t:⏎ not valid	HcGD
t:⏎ notice date	G>Lh
t:⏎ notice of	KEMa
t:⏎ office clos	7D7r
t:⏎ order by	BLJd
t:⏎ our record	Cc^6
t:⏎ page #	DDLe
t:⏎ paid by	@MOa
t:⏎ patient :	ECLe
t:⏎ pay by	wHK,
t:⏎ pay date	0ELp
t:⏎ pay period	;AMl
t:⏎ pay this	iNN8
t:⏎ payable by	rKI.
t:⏎ payable in	oKJ1
t:⏎ payable on	b@GA
t:⏎ payable to	0KIp
t:⏎ payment #	lKM5
t:⏎ payment date	(EKp
t:⏎ payment due	SB:S
t:⏎ payment receiv	AOOa
t:⏎ period of	=PFX
t:⏎ period {x}	A"K~
t:⏎ periodo :	<DEq
t:⏎ pick up	B?7m
t:⏎ please disregard	AOJb
t:⏎ please pay	pJH9
t:⏎ please remit	aGDD
t:⏎ please send	?KNW
t:⏎ policy effective	H=Mf
t:⏎ policy period	JcGA
t:⏎ print date	=EGg
t:⏎ promoción válida	FAJb
t:⏎ période du	K?Ka
t:⏎ r #	_?CF
t:⏎ re :	CNKa
t:⏎ record date	@FLd
t:⏎ ren #	@TET
t:⏎ rent $	eON;
t:⏎ rent for	?IMg
t:⏎ return submitt	JJAa
t:⏎ service date	8bBE
t:⏎ service from	K5Mn
t:⏎ service period	GCNd
t:⏎ session #	=G,x
t:⏎ start date	GAMf
t:⏎ start {x}	HuI+
t:⏎ statement date	CFJg
t:⏎ term #	5LDf
t:⏎ term :	TV@G
t:⏎ thank you	BHKe
t:⏎ the agreement	5LNm
t:⏎ the committee	^H;I
t:⏎ the court	:EEl
t:⏎ the lease	@QMT
t:⏎ the new	E:Jl
t:⏎ the payment	:NMg
t:⏎ this certificate	MbM?
t:⏎ this is	@MIb
t:⏎ this year's	L;Mf
t:⏎ to reach	bG<O
t:⏎ total amount	oMK3
t:⏎ uiterste betaaldatum	eHJ<
t:⏎ use by	6N8a
t:⏎ valable du	GbJB
t:⏎ valid from	HAHb
t:⏎ valid thru	KbJ?
t:⏎ valid till	<SaE
t:⏎ valid to	CaBB
t:⏎ valid until	EK@X
t:⏎ void after	>MJZ
t:⏎ vom {x}	MELa
t:⏎ was due	CM>g
t:⏎ we are	.A;{
t:⏎ we can	a;a?
t:⏎ we have	HGFc
t:⏎ we'll be	IMGa
t:⏎ we'll collect	lNH5
t:⏎ when :	N>UO
t:⏎ wir bitten	cJJ@
t:⏎ wir überweisen	?LMa
t:⏎ withdrawal date	hFL7
t:⏎ you are	?^-V
t:⏎ you can	X@WC
t:⏎ you may	7Nf<
t:⏎ you must	N8j7
t:⏎ you told	GBGg
t:⏎ you were	^>LH
t:⏎ you will	.>Gv
t:⏎ your #	>THP
t:⏎ your balance	5BLm
t:⏎ your bill	IGKa
t:⏎ your current	DlN7
t:⏎ your first	E6Hm
t:⏎ your last	aDKE
t:⏎ your licence	@aGL
t:⏎ zahlbar bis	[<@J
t:⏎ zeitraum :	KCJa
t:⏎ {x} #	0tI/
t:⏎ {x} through	;LKY
t:⏎ {x} to	?F>_
t:⏎ £ #	U?AR
t:⏎ à régler	lCC7
t:⏎ € #	U9GV
w:!	@;Hj
w:$	kE>L
w:%	PM?Z
w:?	t7F;
w:aa	8K>j
w:aan	E:R[
w:ab	YG5S
w:abbuchen	=JKe
w:abbuchung	q?B0
w:abc	=UCR
w:able	>Q4_
w:ablesung	@BDd
w:abonará	J?>a
w:abonnement	Fd9C
w:about	/T]V
w:above	QP2V
w:abrechnungszeitraum	D<Bk
w:abroad	O7YW
w:abschlag	VA@S
w:abzug	lAC9
w:accept	KNZ>
w:acces	Do79
w:accident	Y8DW
w:accommodation	8ZSQ
w:accord	@_c5
w:accordance	[>NY
w:account	a>KM
w:ach	1KMs
w:achetée	?>Kf
w:achterberg	Z@J]
w:acquitter	iBF7
w:acros	^8EN
w:act	9RM^
w:actie	?&>u
w:action	_5PL
w:active	>^<H
w:activity	6<Gq
w:actual	IIGd
w:add	aDJA
w:added	;7<t
w:additional	W@ES
w:addres	=WJT
w:adeyemi	Q@DY
w:adjustment	3@Fr
w:admission	P=7h
w:admit	5g9@
w:admitt	H?Dj
w:adult	C]9^
w:advance	c-<M
w:ae	FGAg
w:af	dkA*
w:affect	4/Cw
w:after	Pf?C
w:afterward	9_6R
w:again	@FJa
w:against	cAK>
w:age	BAAi
w:agency	_^T1
w:agm	K8YQ
w:agre	ZO5J
w:agreement	?lFC
w:aid	D_^<
w:aids	AkF?
w:airline	G@:_
w:airport	=8>p
w:al	U6KQ
w:alien	CaMF
w:all	FEAc
w:alle	83aP
w:allergi	;Dl3
w:allotment	NZ>I
w:allow	JU4O
w:allowance	:?Km
w:along	M?3e
w:already	4"<~
w:als	W;CS
w:also	UJe6
w:alter	DJHc
w:alway	lV5,
w:amazon	@MMc
w:amend	HJMa
w:amende	fH@@
w:amount	a=>R
w:angebot	>3>k
w:angegeben	>EEe
w:annika	BFFg
w:announc	>8Km
w:annual	aG^;
w:another	MgG>
w:answer	2,@t
w:antiviru	@a?K
w:anual	FCJa
w:any	@I_P
w:anybody	Mg?;
w:anyone	V;d?
w:apartment	U3Ef
w:apk	AQ6X
w:appeal	B1p@
w:appear	I6T]
w:applicant	3=Ap
w:application	F=SZ
w:apply	7^QO
w:appointment	4MZQ
w:approv	I::l
w:approval	=f;A
w:apr	S8@X
w:april	Q8TW
w:aprè	Bj?6
w:apt	?MC]
w:area	9D9p
w:aren't	6T=a
w:around	7D6q
w:arrangement	[O@I
w:arrear	T;5Z
w:arriv	N36n
w:arrival	R6aN
w:arrive	NN=Y
w:ascensor	CFHd
w:ash	;BHb
w:aside	8R;b
w:ask	^Mc*
w:asked	HU0a
w:asking	S=<Y
w:asks	YU@D
w:assembly	@>aM
w:assess	Y>AP
w:assessment	B>Y[
w:assessor	MHDd
w:asset	EEKe
w:assistant	D=Ff
w:assurance	6g>A
w:atm	EJJe
w:attend	A)Za
w:attorney	QoI/
w:au	OL<T
w:auction	J9S[
w:auf	C>=i
w:aufenthaltserlaubni	JgC:
w:auffrischung	;<bF
w:aunt	Y@HU
w:auntie	8=aS
w:aus	0_GK
w:ausgleich	iD<D
w:australia	<MFa
w:auswei	Ta@:
w:auszahlung	+35{
w:author	;E7m
w:authoris	:hIL
w:authority	EmJ9
w:auto	Ia5G
w:automatic	R0CZ
w:automatically	[:GV
w:autopay	eTB9
w:available	IJ>]
w:ave	^^@9
w:avec	>]>O
w:avez	Q0VJ
w:avis	M;?c
w:avise	?Ce<
w:avoid	_[N1
w:avon	/7W^
w:award	<MLW
w:baby	:)Bv
w:bachelor	@=>h
w:back	6HaX
w:bacs	<EBj
w:badge	Ag<F
w:bags	898w
w:bail	BQ<U
w:balance	YS?O
w:ballot	/1kM
w:banco	jDI<
w:band	i:2F
w:bank	]<HR
w:bar	L<9^
w:barauszahlung	@HIi
w:barcode	7:Cu
w:bargeldauszahlungsgeb	@HIi
w:barn	CC8f
w:barrier	?PBU
w:base	8ZCa
w:based	T:Ia
w:batch	::;s
w:bath	AO>^
w:batik	C?]G
w:battery	H@TT
w:bay	P=aK
w:baz	TE>U
w:bear	a/?]
w:becom	YK=Q
w:become	/hSI
w:bedrag	]:0S
w:been	@HKa
w:bees	QGk5
w:beforehand	cTI9
w:befristet	8]"W
w:began	J0Cn
w:beginner	C;:o
w:begleichen	mA<4
w:beglichen	><Dk
w:behandlung	DCKg
w:bei	[@GJ
w:beim	N:9f
w:being	]_5?
w:beitrag	FAGa
w:beitragsrechnung	A=@f
w:belastung	?KHg
w:bell	Y>5Q
w:below	T;SP
w:benefit	Ca<O
w:bereit	BFHa
w:berth	cPG8
w:bescheid	P4aD
w:best	9D9e
w:bestätigen	:SVP
w:betaald	S37[
w:betaaldatum	V>AN
w:betaalt	c'(Q
w:betal	@:Bk
w:betalen	W48U
w:betrag	a5JF
w:between	GDQc
w:bev	7GEb
w:beyond	-o7>
w:bezahlt	,;Dy
w:bezwaar	7.eO
w:bicycle	3B]^
w:bien	P9:c
w:big	.6Nl
w:bigbasket	AMKa
w:bij	3/Yd
w:bill	d:BT
w:bin	Ja8U
w:binnen	Z.a2
w:bins	7BGp
w:bird	[9BU
w:birth	BDNi
w:birthday	:@,t
w:biscuit's	C=Ci
w:bit	Y_R9
w:bite	iDA;
w:bitte	j+n"
w:bitten	]7]1
w:black	5;[Z
w:bleibt	A6=o
w:bles	g;EB
w:block	8TZO
w:blood	84V]
w:board	@+]]
w:boat	XX;L
w:boiler	I>=a
w:bond	EI9a
w:bonu	4BUc
w:booking	;8^P
w:booster	6Nj7
w:born	@@Dt
w:both	URa<
w:bottl	>ET[
w:bounc	@;Bi
w:bound	9aYH
w:box	.jVG
w:boxe	:Z;T
w:branch	9=Rm
w:brandt	X?AS
w:bras	<EAh
w:break	;4cY
w:breakdown	9tI2
w:breakfast	P6KV
w:bremen	>AEj
w:bridge	/A=p
w:bring	^1MP
w:broadband	UY8G
w:broken	@@YS
w:brought	P:PY
w:buchen	vEM+
w:budget	@BGc
w:build	NT8Q
w:builder	J1=m
w:built	@5Ej
w:burial	OhK=
w:burn	9FCm
w:bursary	LG@a
w:burst	9;Cr
w:bus	MA8_
w:buse	=@;k
w:busines	dGBE
w:but	PB>a
w:buy	0D;o
w:buyer	W+_M
w:cabin	aD>N
w:caduca	/c?J
w:café	O==Z
w:cake	I37h
w:calendar	n77=
w:california	DEBf
w:calle	9d<E
w:came	>:>y
w:camera	EJGa
w:camp	@;f@
w:can't	<dZ9
w:canada	F[3S
w:canal	91_U
w:cancel	9Ip5
w:cancell	7HHi
w:candidat	T?CT
w:candlelight	;?;h
w:cannot	_j4*
w:cantine	L<B]
w:car	;cEK
w:care	>ZGR
w:caretaker	F6aT
w:cargará	X@HN
w:cargo	aA>D
w:carol	8<Fi
w:carri	7FbQ
w:carry	;jCB
w:carte	2_FN
w:case	I98i
w:cash	h.(R
w:cashback	9?Km
w:cashier	[;:[
w:castle	@Z;Q
w:cat	;ACl
w:cats	=UDU
w:ce	@RRO
w:ceas	=x@+
w:cease	1y:.
w:cemetery	H@>a
w:cent	<CCk
w:centre	<7Tl
w:ceremony	<<_N
w:certifi	ZeE:
w:certificate	/mGF
w:certify	9?@q
w:cessera	3h?<
w:cette	]JR9
w:chair	F;aI
w:chang	=M_O
w:change	0-sO
w:channel	@_ID
w:charg	^4;X
w:charge	lO>;
w:charity	:6i]
w:che	dU:<
w:check	HN@]
w:cheer	;DAk
w:chemistry	DFDf
w:chequ	e7U<
w:cheque	b;LF
w:ches	;EBc
w:chez	711s
w:chicken	7MQZ
w:chief	bEFB
w:child	]9=Q
w:childcare	WcD<
w:children	:Q>]
w:chimney	8EDg
w:choic	:7p8
w:choir	XY8H
w:choose	"^m0
w:chp	=ACk
w:christma	U45d
w:church	U;>V
w:chèque	Q36Y
w:ci	:;aT
w:cita	:4Er
w:citizen	P<_E
w:city	C9Ao
w:claim	4LbR
w:claimant	C>UW
w:class	_4;X
w:clause	R>@a
w:clean	NC4a
w:clear	g:?H
w:clearance	0I=c
w:clerk	_8*^
w:client	aD2I
w:clinic	0;][
w:clock	K=]J
w:cloth	EHBg
w:cloud	?a?G
w:clubhouse	V>XJ
w:coach	Y7RP
w:code	4NQ_
w:cold	:DCj
w:colin	E<6i
w:collect	a3VD
w:collection	a8EK
w:college	dV4<
w:colour	2]2a
w:comme	V7a;
w:commenc	2?Dn
w:commence	;?Bk
w:commencement	>4Dl
w:comment	9*vB
w:commission	3I?c
w:commissioner	E=aE
w:committee	K5Qa
w:company	A4@t
w:competition	<CFf
w:complaint	O<=c
w:complet	.V:d
w:compte	Z/KN
w:con	NN/W
w:concert	27Kn
w:conclud	:o;4
w:conferr	???h
w:confidential	;7:l
w:confirm	:,eZ
w:connection	LG?[
w:consent	5b^@
w:constaté	fF?@
w:consular	aPU/
w:consult	6Q9a
w:consultation	@09r
w:consumer	?N_N
w:cont	DJLa
w:contact	:HTY
w:content	AL@a
w:continue	Fl><
w:continuou	ABJd
w:contract	.n<H
w:contractor	943p
w:contractor's	P[@E
w:contrat	JK?[
w:contrato	-r^"
w:contravention	?GJj
w:contribute	<:_M
w:contribution	k,6L
w:contrôle	:X8T
w:convict	@9=l
w:cook	;?aE
w:copi	@7o=
w:copy	1IVa
w:corner	VH8V
w:corolla	:I>a
w:corporate	Q>C]
w:corporation	C9=g
w:correct	K?SY
w:correction	S7g:
w:cost	a=EQ
w:cottage	dH>B
w:cough	fWX/
w:could	d,@U
w:council	6PBc
w:count	])QN
w:counter	fGW2
w:countersign	A=Gd
w:country	:]DP
w:county	MF:_
w:coupon	P#>r
w:coupée	IGFa
w:courier	89?r
w:cours	LHBa
w:course	)N^X
w:cover	Bh=H
w:coverage	4tF4
w:cr	0IHr
w:crane	?FFc
w:credit	(aBg
w:cros	WG>R
w:cross	8?Dr
w:crouch	H>Ef
w:crown	1?aN
w:cs	B8Dm
w:cuenta	d;-G
w:cuota	a25K
w:currently	I?Jd
w:customer	KQ>V
w:cut	g"GV
w:cutt	B??d
w:cycle	59Gq
w:cylinder	R<<g
w:d	?a?O
w:d'expiration	=VAO
w:d'ici	f;Z/
w:da	ZD.S
w:dagteken	??Ci
w:daily	05Ru
w:dal	4H5c
w:damag	RA=V
w:damage	4I^S
w:damit	<=Ua
w:dan	+g_%
w:danach	Hl3;
w:dance	==@c
w:dann	W:Z@
w:dark	7eAB
w:das	QD4Z
w:dass	SKa9
w:data	7I<g
w:dated	IDDg
w:datum	9JDj
w:daughter	E;<g
w:dd	V?CV
w:dead	.k9L
w:deadline	W1[H
w:deal	4Q?b
w:dear	CR@^
w:death	=^HI
w:debe	z@8%
w:debit	|2E5
w:debt	_2V;
w:dec	@FIj
w:december	J3Cf
w:decide	C7:k
w:decision	)PJe
w:declan	dK8L
w:declaration	;KeI
w:deductible	>UFU
w:deduction	Y15R
w:deed	K?D^
w:defaulter	dIBA
w:defendant	;93n
w:degree	<1[c
w:dein	8=Cm
w:delay	56Xp
w:delhi	IKKa
w:delinquent	c<BF
w:deliver	6LXU
w:deliveri	<DHh
w:delivery	D?0o
w:dem	WG3W
w:demand	g>CB
w:demande	62Fh
w:den	a=NJ
w:denise	L@VS
w:dental	3Y?[
w:dep	>BDl
w:depart	<NFh
w:department	O1Oa
w:departure	8;9n
w:deposit	_A>T
w:depot	??Va
w:der	b8NB
w:description	<ILj
w:design	>ABj
w:desk	aa<<
w:determination	>?[a
w:deuxième	SF>Z
w:devic	>X=S
w:devolución	+0Z^
w:dex	KHJa
w:di	KMk5
w:diary	[=QR
w:did	#&<~
w:didn't	4<@n
w:die	HQ>Y
w:died	DECi
w:dienstag	_CR@
w:dies	GlD3
w:diese	LYM@
w:difference	_@=G
w:digital	?IEa
w:dinner	;8Ra
w:direct	K5P_
w:directly	BGIc
w:director	O=^E
w:disappear	0XZK
w:disc	ChC;
w:discharg	S;?g
w:discharge	L1aS
w:disclosure	FHJc
w:disconnection	wA?.
w:discount	[K:N
w:dishwasher	??Cg
w:display	<T6c
w:disposez	a?[7
w:disregard	(CB{
w:district	.;'z
w:dit	SA6X
w:dividend	+C?x
w:diwali	5?j@
w:dni	@UIR
w:dob	D>Ds
w:doc	@KNe
w:doctor	;QWR
w:document	.9aa
w:does	Xa-D
w:doesn't	Y>b<
w:dog	@S@Z
w:doit	UW?G
w:dollar	dA4L
w:domain	<c<I
w:don't	JX@U
w:donation	K?6i
w:door	CF9h
w:dos	fA7E
w:dose	04hM
w:double	+(aZ
w:download	<bY)
w:dr	P8C]
w:draft	b2V=
w:drawn	d8DD
w:drei	4TFW
w:drink	2F6n
w:driv	;fX:
w:drive	2bAQ
w:driver	]4VJ
w:driver's	R;KS
w:dropp	NN=T
w:dry	.a7^
w:dt	iF=<
w:dublin	>6Bs
w:due	Z>]B
w:dues	a2.S
w:duty	aJ>N
w:déposer	_=a;
w:día	Na:D
w:each	c8UD
w:early	(ARp
w:earn	-W?[
w:earning	:Ba^
w:east	HP?[
w:easter	5NX]
w:eat	>7Lh
w:edition	BBDc
w:ee	AC?k
w:eee	IJGa
w:een	,EOa
w:eerste	AKLb
w:effect	;V5]
w:effectué	;?Ck
w:eft	WD8Q
w:eight	0S=i
w:ein	_SI6
w:einen	8LBe
w:einer	c_8.
w:eingang	T@GT
w:eingegangen	<NFc
w:eingeht	iA>:
w:eingezogen	d;D?
w:einlösbar	=a<N
w:einspruch	C=l0
w:either	UU4U
w:el	NH?U
w:election	4K=e
w:electric	MA=f
w:electrical	BY@U
w:electricity	<TMT
w:electronic	9PaP
w:eleventh	;FKe
w:elle	@i<>
w:else	X^G+
w:elternabend	9>[R
w:email	+]dF
w:embassy	]C8L
w:emergency	7@At
w:emi	d?DB
w:emisión	<ABk
w:employee	CCHj
w:employer	"F7{
w:employment	@TBW
w:en	IMf=
w:end	DjAB
w:ended	@<>r
w:endet	?^NB
w:ending	IbAH
w:endorsement	FCIa
w:ends	4j8J
w:energy	c<;M
w:engineer	-UVU
w:enjoy	*a/d
w:enough	VD@R
w:enrol	L>MW
w:enrolment	_<WB
w:entfällt	E?aO
w:entitl	/_;R
w:entre	.5Mo
w:entri	iV5:
w:entro	gLa"
w:envelop	DD6d
w:envelope	rUR&
w:equal	kGI8
w:erfolgt	8FHi
w:erhalten	'O3k
w:erreur	O>KU
w:error	B3eT
w:es	>eAD
w:est	4HAj
w:establish	F9Go
w:estate	P<=W
w:estimat	.<Sg
w:estimate	5*Ts
w:eur	g5LD
w:euro	o08=
w:evaluation	DHHd
w:event	5D[Q
w:ever	DK:a
w:everybody	CP=a
w:everyone	M78i
w:everyone's	bFFA
w:everyth	N,9k
w:evidence	@AY[
w:ex	5:?q
w:exam	J@aH
w:examin	>;Ai
w:examination	a:_>
w:example	6X5Z
w:except	O5Ff
w:exception	S<ZK
w:exces	c5AK
w:exchang	?;Cn
w:exchange	<8@q
w:exclusive	5U:]
w:execut	=HAe
w:execution	BEKg
w:executor	F>Bb
w:exemption	=lJ:
w:exercis	96Bs
w:exhibit	H:Bg
w:exhibition	T-7l
w:exigible	i;F;
w:exist	>cFN
w:exit	%[RT
w:exp	/e8D
w:expect	I9+k
w:expens	8MLj
w:expir	9o9C
w:expiration	5r<6
w:expire	4kO:
w:expiry	4~@0
w:export	FAKd
w:extend	Lh=;
w:extension	VSa;
w:extra	E?M^
w:eye	G:gD
w:f	6S>b
w:facturación	?DHf
w:facture	I0?g
w:fair	6/Sl
w:faire	WRU3
w:fait	?7=p
w:fall	XY9J
w:famili	aC9P
w:family	LU7S
w:far	2a<S
w:fare	aK3H
w:fargo	>GKb
w:farmer	Q=?W
w:fast	2MP]
w:fault	8YBX
w:favour	[W8K
w:feb	dEBD
w:february	]a;8
w:fecha	U9QQ
w:fed	>IKg
w:fee	t64F
w:feed	b=BI
w:fees	rC/>
w:fell	1HRf
w:female	A>Bf
w:fence	689p
w:fermée	AFKd
w:ferry	F1:o
w:festival	L/Bn
w:fetch	1UZT
w:fever	JEaA
w:few	9RCa
w:fibre	U=@Y
w:field	8b;K
w:fifty	9]FK
w:figur	5BSi
w:figure	]>FR
w:filed	5MaL
w:filing	M2i<
w:fill	<Mk?
w:fin	@[SD
w:financial	A?Lf
w:finanzreport	EGLb
w:find	SP2U
w:findet	AGCc
w:fine	hC3D
w:finish	3d3U
w:fire	6a1a
w:firm	KM?W
w:first	Z=?a
w:fit	W^?B
w:fitt	A.+u
w:fitter	C9W_
w:fix	Zg26
w:fixed	EjB>
w:flat	<^PG
w:flight	7PUX
w:flood	9J>c
w:floor	:,Tf
w:flower	=7ZZ
w:flu	A7eR
w:fly	;Zc@
w:flying	T7:Z
w:fob	:mF=
w:food	<VTQ
w:force	:]=O
w:forecast	Y<BT
w:forfeit	We97
w:forget	IJ.e
w:form	4:pK
w:fortnight	[TI<
w:forty	4a5i
w:forward	67^_
w:found	aB0Q
w:fr	>DdD
w:frai	a5a9
w:fram	?FHd
w:frankfurt	3C@p
w:frau	EDHb
w:free	5JIf
w:freeze	K@Ia
w:freiburg	@ADf
w:fresh	.d:K
w:fri	XA]<
w:friend	1aPF
w:frist	hT82
w:front	bJ7M
w:fuel	PG2V
w:full	VYK@
w:fully	5OA]
w:function	=QaG
w:fund	aP.I
w:funeral	G96e
w:fx	CKKd
w:fällig	^Ob+
w:fälligkeiten	cEF@
w:g	?M8a
w:g'day	=MDZ
w:ga	_1W?
w:gal	<D@p
w:gala	JBBa
w:galette	QF?a
w:game	8FCm
w:garage	OJ6Y
w:garantie	;q=3
w:garden	5A/o
w:gas	U?HZ
w:gave	9[:[
w:gaz	@TJ^
w:gb	7m7?
w:geb	DAFc
w:geben	PYU6
w:geboren	@=Bf
w:gebucht	DMMa
w:gebühr	?<Dm
w:geld	i5D?
w:geldig	:]<K
w:gender	A8<l
w:generat	JA=f
w:geschlossen	H@Gf
w:get	HEDb
w:gets	oa1/
w:gett	?LWR
w:gibt	<4Rd
w:gift	P%:n
w:gigoptix	HHMa
w:gilt	KU2T
w:girl	<C@i
w:give	U^E@
w:given	BO<a
w:giving	EG;a
w:glas	B38j
w:going	UP<N
w:gold	7U?W
w:gone	)aTO
w:goodbye	/d:I
w:graag	_6a8
w:grab	G:2d
w:grace	z;3"
w:grade	<9Ud
w:grand	JI;a
w:grange	;8Ds
w:grant	7^<Z
w:grateful	kD=@
w:gravel	S@DR
w:great	X?BR
w:green	/eFM
w:grey	<FGc
w:gros	9;Cm
w:ground	[1IT
w:group	8;:q
w:gst	WA;Z
w:guarante	6i?@
w:guarantee	7q?8
w:guilt	dEF?
w:guthaben	5EJl
w:gutschrift	6?@p
w:gym	WaDA
w:gültig	8^5O
w:gültigkeit	GhH:
w:h	?D^N
w:ha	::<q
w:haben	9E7l
w:had	4@Qk
w:haggi	CHJe
w:half	j4QC
w:hamper	E?@b
w:handl	;IKj
w:happen	g*.Q
w:happy	^/4[
w:harbour	SP;R
w:harvest	4A:r
w:has	FJCb
w:hasn't	h7.O
w:hate	]]J5
w:having	V:aG
w:hcp	CCFe
w:hdfc	FMKa
w:he	N7La
w:he's	g?a6
w:head	NF=]
w:health	9EaV
w:hear	@IXV
w:heard	*C>n
w:heat	TA5a
w:hebben	6<Xa
w:hedge	62Qj
w:held	N4E_
w:hello	EP<]
w:help	oY71
w:here	RH<[
w:hereby	XVT>
w:hiermit	S4XN
w:high	KGAa
w:him	C8Sc
w:hire	]a8A
w:his	KH?Z
w:history	1?Ct
w:hm	[==Q
w:ho	CbE@
w:hold	M^U=
w:holiday	_3;X
w:honour	Da:J
w:hope	H-5o
w:hospice	[;[@
w:host	H>;d
w:hot	3Q;^
w:hotel	^.FR
w:hour	8LV^
w:household	:B<i
w:how	i0X=
w:hr	8AaR
w:htm	KHJa
w:hundr	-K?j
w:hurry	W?EV
w:hut	gTZ+
w:hygiene	FcB@
w:höhe	LC@a
w:i	ZL:P
w:i'd	l@I;
w:i'll	V/2e
w:i'm	I<.k
w:i've	FE5d
w:iban	;IGl
w:ich	e.MB
w:id	2H^[
w:identification	DcM@
w:identity	KhN9
w:if	[Gc7
w:ignore	<89o
w:ihn	Xa6<
w:ihnen	84>u
w:ihr	*mDI
w:ihre	HbF@
w:ihrer	>c<H
w:ii	C9Ci
w:ik	RA=Z
w:im	V7aH
w:importe	B6Sa
w:impos	5<;o
w:inc	DKIb
w:inception	W9Ba
w:incident	E?@n
w:include	@JCj
w:income	:F[Z
w:increase	M?HZ
w:indemnity	JgK:
w:information	Sa8H
w:ins	?ODZ
w:inside	GS>U
w:inspect	=:Bk
w:inspection	)XH[
w:install	9H>k
w:instalment	g8?H
w:instead	Q,XY
w:instruct	p<B4
w:instruction	@UHT
w:insur	;i7H
w:insurance	@m=A
w:insurer	4V/k
w:interest	VV<N
w:international	<H3e
w:internet	ADDj
w:interview	8.]U
w:into	>Q@^
w:introductory	:iD?
w:inv	:GIo
w:invit	4FMa
w:invitation	8>On
w:invoice	T9=c
w:isn't	XZ;G
w:issu	6Q?k
w:it	YXM@
w:item	,>jM
w:itemiz	EM?c
w:its	JX8T
w:itself	]9JY
w:j	;ABo
w:jab	9GZX
w:jahr	Th<1
w:jahresbeitrag	oCA3
w:jan	JEAb
w:jo	<M<a
w:joan	-<Yj
w:job	1R5l
w:join	?89v
w:jonna	XeD7
w:joseph	<APa
w:jour	^7XJ
w:journey	@XVH
w:judg	?F@g
w:judge	[=@Q
w:judgment	5EUe
w:jullie	<NUP
w:july	P?Ca
w:jun	W=<X
w:junior	X:BT
w:junta	CFHd
w:jury	<NZS
w:just	6bRK
w:k	B_;O
w:kann	C=j3
w:karim	]:CR
w:karte	J6Al
w:kartenzahlung	?AHi
w:kaution	a;?N
w:keep	dVD8
w:keeper	Q=Db
w:kennel	9PWT
w:kept	O8Ta
w:kes	l9D7
w:kettle	S2_J
w:key	ZaH8
w:keys	@kT6
w:kg	T<@V
w:kick	X@?T
w:kids	E?@g
w:kinderen	59Rb
w:kindly	aFa5
w:kl	W9=Y
w:km	<BO[
w:knee	AAEk
w:knock	Z4:T
w:know	;[e8
w:known	9QH^
w:kommt	28Kk
w:konto	U>DX
w:kontostand	7:Bl
w:kosten	gT80
w:kowalchuk	9^@H
w:krijgt	715t
w:ksh	Z=7Q
w:kundennummer	>AEj
w:kx	<UAW
w:können	VYO4
w:kündigung	*dQ@
w:l'amende	a21[
w:label	L4k5
w:labour	3L6i
w:labwork	IFHb
w:ladi	WfA6
w:lads	aDDF
w:lamb	a<AK
w:lamp	98W_
w:land	<0Du
w:landlord	e=6K
w:lane	UI8W
w:lange	3k5C
w:lantern	<7?k
w:laps	,q7B
w:lapse	0d@E
w:laptop	d[E7
w:las	@BP[
w:lastschrift	fBD?
w:late	^88S
w:later	aOP9
w:latest	kAH;
w:launch	;7Cn
w:lave	;C8g
w:law	PZO@
w:laws	H?He
w:leaflet	J>Kd
w:league	;OEc
w:leak	C9Ah
w:learn	:4^T
w:lease	@k;A
w:leaseholder	hCa5
w:leave	P]X4
w:leclerc	?aHG
w:leed	@5?n
w:left	?aGR
w:leider	:GCd
w:leistungsdatum	9DEj
w:lemon	EE<i
w:lens	?h>E
w:lent	;>En
w:leo	9BCq
w:les	a0KH
w:lesson	=AUa
w:let	HWc2
w:let's	jBR+
w:lets	VhC7
w:lettre	6q81
w:level	=V9Z
w:levy	g1;F
w:lhr	C<l5
w:liable	P<Fa
w:licence	Bu5<
w:licens	3ZA]
w:license	8kJH
w:lien	fO>;
w:lieu	K9RX
w:life	@HeG
w:lift	P:=b
w:light	P3?b
w:ligne	a;T>
w:like	aOU5
w:limit	PM>V
w:limite	gY;0
w:lindqvist	HjD8
w:line	BY)[
w:lis	C<l5
w:lisbon	NU>W
w:litr	3C2t
w:little	KY6S
w:live	KB5b
w:llc	?NHX
w:ln	8WJ[
w:load	DB3k
w:loan	e@NC
w:lock	<Z_?
w:locker	2hOH
w:lodg	=E]Y
w:lodge	C?I]
w:log	:_X<
w:logg	7EEb
w:long	a/OX
w:longer	PqA0
w:look	7MYU
w:loopt	6^2L
w:los	MV4U
w:lose	GX>O
w:loss	RJ=Q
w:lost	<l/D
w:lot	a);_
w:love	a:SM
w:lovely	@:bO
w:low	;R;_
w:lower	Hc8B
w:loyer	V2?T
w:ltd	8EHp
w:ludlow	J:Hf
w:lump	G=Ca
w:lunch	5>7v
w:lyon	@;Ch
w:läuft	-r65
w:límite	fAC>
w:m	9VHW
w:maak	e=V7
w:machine	:KNa
w:made	B<Qf
w:mail	:NOa
w:main	=I>g
w:maine	VF?P
w:maintenance	UH?S
w:mairie	[?BR
w:make	lCL8
w:maken	a2T>
w:making	GHJc
w:male	A8@e
w:man	^88W
w:management	Y5TL
w:manager	1N=_
w:mandate	>FSb
w:manor	:H>j
w:manufacturer's	E>Ff
w:manuscript	@FaM
w:mar	I9=c
w:mardi	>@Ak
w:margaret	GaT?
w:mark	DB:h
w:market	HV@U
w:marquee	N>Gb
w:marri	31.t
w:marriage	AFLd
w:mart	T=8a
w:match	KN:_
w:material	L9>a
w:maternity	8HJe
w:math	7V>b
w:matrícula	e?)G
w:matter	j:>F
w:mattres	0P:e
w:matur	U_4?
w:maturity	DiM;
w:max	7=Vh
w:may	S?QT
w:mayor	<H]K
w:me	d7LH
w:meal	]PZ:
w:mean	cfM%
w:measl	,9aO
w:medical	'IpN
w:mee	Y9]<
w:meet	K=L^
w:melden	5T_?
w:member	^O0M
w:membership	=i8C
w:mend	5aAP
w:menu	2/Nq
w:merci	X2d6
w:meridian	Z^E?
w:met	=KNa
w:meter	J5Lh
w:mi	OL4W
w:mick	KP?X
w:mid	JBFc
w:midnight	RY9K
w:miete	_:CD
w:might	d>@I
w:mile	,L?e
w:milk	=<El
w:mill	XH=T
w:million	8CMn
w:min	RY<H
w:mine	8A]N
w:mini	@AKh
w:minibu	aJJB
w:minimum	GnFD
w:minorée	cH@C
w:minut	5?Nc
w:minute	=EZZ
w:mir	d<R7
w:mise	C;4m
w:miss	c:HH
w:mistake	FLKa
w:mit	%WVY
w:mm	<?Ck
w:mobile	HO5Y
w:mois	6WaF
w:mon	LEaF
w:monat	d>?C
w:monday	Q0M_
w:money	mG8@
w:moneylink	BMNa
w:montant	Z@FK
w:month	^]A>
w:month's	_99P
w:monthly	XV8H
w:more	AW@[
w:morn	V;@X
w:mortgage	QU/N
w:most	7HV]
w:mot	0j.R
w:motion	=DaG
w:motor	6HDd
w:move	-UN^
w:moved	>>Z]
w:mr	I5Mc
w:ms	9@Ck
w:much	+VaQ
w:mulhearne	<7Do
w:multa	X==Q
w:mum	W9<Y
w:museum	3J>h
w:muss	dW65
w:must	^[Q3
w:mustermann	>GHh
w:möchten	:T]<
w:möglich	7FdG
w:n	[IW?
w:n'est	[P=D
w:naar	-6kP
w:nach	YVO:
w:nacimiento	EGGd
w:name	>OdA
w:named	WN/R
w:namely	bKHA
w:national	S<>a
w:nationality	HCId
w:natural	;c7J
w:nature	>DEi
w:nd	I@_M
w:ne	"mHQ
w:near	A:T^
w:nearly	AgKA
w:need	SQa8
w:needn't	6=@m
w:neft	@JJg
w:neighbour	7=<p
w:net	U?=S
w:nets	W7@S
w:netto	fFH8
w:neuer	EHIb
w:never	U9=U
w:news	^J=J
w:nicht	9UJW
w:niet	#gLS
w:night	@LFb
w:nil	"@?~
w:nine	<HNa
w:nobody	LHAa
w:noch	Z^><
w:nog	6W8U
w:noise	C7Cl
w:nominat	3GHm
w:nomination	2;hF
w:non	KA;b
w:none	4Z<S
w:noon	>HaQ
w:normal	VA@W
w:normally	7><p
w:northbound	8F@p
w:nos	92;p
w:note	:E6s
w:noth	-KAs
w:notic	4b7W
w:notice	6aFT
w:notre	T^<@
w:nous	LPe8
w:nov	CFJf
w:november	EKFe
w:now	PE=a
w:nr	9WBZ
w:nt	GcL@
w:nummer	@FEf
w:nur	6O6d
w:nurs	^QE@
w:nurse	9CFe
w:nursery	]cB8
w:nächste	7VVC
w:née	DAFh
w:o	c7IP
w:o'clock	O>8]
w:oa	DJJd
w:oak	;XHT
w:object	B9i@
w:objection	"7~-
w:oblig	RN9X
w:ochoa	[+Ea
w:oct	IILa
w:oder	d<K>
w:oduya	?@iN
w:offence	C9Ak
w:offer	71Ow
w:offert	W)8b
w:offerte	@;?f
w:office	M:aM
w:officer	7FaV
w:ohne	^U4E
w:old	2R>g
w:om	I]/O
w:one's	57Tm
w:ones	S?WJ
w:online	V6ZG
w:only	=XWJ
w:ons	80]Y
w:onto	8TJ^
w:ontvangen	-7@t
w:onward	VCd>
w:op	BW8W
w:open	O;PZ
w:operation	Z:Da
w:opt	:7h@
w:optician	EgCB
w:or	^NS<
w:orchard	6@:l
w:order	R>Aa
w:ordinary	3M;f
w:organ	KDAa
w:original	/AQj
w:originally	6KJk
w:ort	BGIg
w:other	aSH>
w:otherwise	iXR"
w:ou	]>]-
w:our	R2Aq
w:ours	PT9N
w:outage	E7An
w:outstand	a/LN
w:outward	?C;l
w:overdraft	6bFT
w:overdue	];1U
w:overleaf	V<FX
w:overmaken	aHAC
w:overpaid	T6DZ
w:overpayment	O?1[
w:overtime	29aa
w:owe	h4:M
w:owed	a9:Q
w:owes	#54{
w:owing	a;Z;
w:own	?PIV
w:p	A>dO
w:package	Kh;;
w:paga	Z7[?
w:pagará	S?>V
w:page	@HYU
w:pago	^45N
w:paid	R??f
w:paiement	bBKA
w:paint	N,Pa
w:painter	8<Va
w:pair	;4?r
w:pan	Z<>b
w:pancak	IJ=g
w:panel	@97k
w:panto	I<7j
w:par	:OJ]
w:para	V@TE
w:parade	=>Bj
w:parcel	I1I_
w:parish	XF2R
w:park	IBeH
w:part	X<JP
w:parti	MBBc
w:partir	G;WP
w:partner	R>CZ
w:parvenir	WLU>
w:pas	LZ0N
w:pass	7k:I
w:passport	B=cV
w:password	@T=S
w:past	Zb89
w:patente	BS?T
w:patient	ID7g
w:paul	6BGn
w:pay	{8=H
w:payable	d8;R
w:payer	hJ'F
w:payez	m46>
w:paying	aADH
w:payment	l9>R
w:paynow	a>6V
w:payroll	><[a
w:pays	M63b
w:peak	;7Eq
w:penalti	aB]2
w:penalty	X7RN
w:pencill	=A/s
w:pension	B=Qb
w:people	?KZM
w:per	c0<U
w:periode	C:Hn
w:periodo	]<AQ
w:permanent	G<Jj
w:permission	4nP7
w:permit	ArE5
w:permitt	<L:i
w:person	K>aK
w:personal	:EAe
w:personalauswei	LaIB
w:pesa	S?>Z
w:peter	<]EI
w:pets	8MMi
w:phil	3K_W
w:photo	8T_F
w:photograph	14u8
w:piano	Z;GT
w:pick	5PO]
w:pin	F<a^
w:pipe	A@Ii
w:pitch	Eq@<
w:pizza	A=Gg
w:plac	D@UY
w:plan	afG1
w:plant	6;8p
w:plate	9V9V
w:play	C_6L
w:plaza	M59h
w:plazo	L;_L
w:pleas	D<Jh
w:please	]Ia3
w:pleasure	AHJa
w:pledg	CFCe
w:pledge	f8>B
w:plot	UYK@
w:pls	n=T%
w:plumber	HE@a
w:plus	]S??
w:po	RV=M
w:point	)BMi
w:policy	6mJC
w:poll	>59u
w:pool	/NTU
w:pop	aOGA
w:por	X>QN
w:port	6G5f
w:portal	17eU
w:portion	d9:Z
w:portugal	U;EX
w:pos	BEGi
w:position	<YHX
w:possession	=bBG
w:post	D@Ta
w:postal	:^YG
w:poster	8VbG
w:postmark	c50M
w:pot	H?=d
w:potato	OF@Y
w:pound	X@9U
w:pour	:T[I
w:power	D[4R
w:pr	=C;q
w:practical	HHDb
w:practice	TL;Q
w:praxi	MGGb
w:pre	6RcO
w:prei	>>8h
w:premis	4nA>
w:premium	b@=O
w:prend	?YAK
w:prepar	D8>s
w:prepayment	a>DR
w:prescription	>Y@T
w:present	O[8M
w:presentation	ELcA
w:president	>>?r
w:pressure	::>r
w:previou	A,I|
w:pric	-+6~
w:price	CK5h
w:primary	@HCk
w:prime	O=FV
w:principal	Y0QS
w:print	EO6^
w:pris	IEDg
w:private	3a?L
w:prize	K6;m
w:pro	c8?N
w:process	,:@x
w:prochain	@4_M
w:prochaine	LJDa
w:produc	DBLg
w:product	1Z9T
w:professional	^^D5
w:project	R=B[
w:promis	JD3_
w:promise	6j?N
w:promoción	63Fp
w:promotion	@-Ev
w:promptly	6aXN
w:proof	3Or3
w:protect	7j;C
w:protection	8z?-
w:provid	O?A_
w:provision	^M;G
w:prélevé	oBH2
w:prélevée	hF?;
w:prélèvement	o3A<
w:prévu	C<[Q
w:próxima	6]:K
w:pub	<EBj
w:public	ZG>P
w:publish	<;;l
w:publisher	8CCi
w:puc	@VKM
w:puede	^;k%
w:pump	@EF_
w:pune	KDIb
w:pupil	H6=j
w:purchas	UD=a
w:purchase	LE6a
w:purchaser	a;AC
w:pursuant	UaJ=
w:put	Q2_P
w:póliza	6I>b
w:q	P?5a
w:qualify	S3?e
w:quarter	[=7V
w:quarterly	8WB]
w:quay	3EAb
w:question	6FOd
w:questionnaire	8@w-
w:quick	TTb7
w:quid	n=1<
w:quimper	C?Ci
w:quot	O;?a
w:quotation	449s
w:quote	:3Bt
w:r	[?>T
w:rabi	.En>
w:race	N25e
w:raffle	24Yi
w:rahul	KLAc
w:rail	>LNc
w:railcard	EfE=
w:rain	966v
w:rais	)@Su
w:ramp	FBJe
w:ran	<0Es
w:rata	Y89S
w:rate	M[?R
w:rather	TbJ:
w:ravi	MB5_
w:rawcliffe	a<=R
w:ray	:X>S
w:raymond	UU]:
w:rd	R;;Z
w:re	P3J]
w:read	3@Vh
w:reader	4]SJ
w:ready	G([a
w:real	X8VH
w:reapply	DuA-
w:rear	cDFB
w:reason	5RcK
w:rebate	@6Ak
w:rec'd	9GHi
w:receipt	N.XY
w:receiv	D?Fm
w:receive	FZ;T
w:reception	QE<_
w:rechnung	[?CP
w:rechnungsbetrag	GG?^
w:rechnungsdatum	:?Cl
w:recibirá	7?@p
w:recibo	Q09a
w:reckon	LN?Y
w:reconfirm	Ae9H
w:recover	e?L>
w:recovery	_9<K
w:red	/]UQ
w:redeem	?P4a
w:redirection	JaL@
w:reducción	dEB?
w:redundancy	=YHQ
w:reference	J:R^
w:referr	FHaB
w:refill	7W7W
w:refresher	4Z=W
w:refund	#<=~
w:refus	Vj<3
w:reg	TA8_
w:register	7NbM
w:registrar	U@NN
w:registration	eV7A
w:registry	P7aL
w:rego	Fh5D
w:regret	LIa:
w:regular	dC>A
w:rehearsal	D5>l
w:reimbursement	5?Bp
w:reken	U7;W
w:releas	P0?b
w:release	L2<_
w:relevé	389t
w:remain	ka6/
w:remainder	uJ=,
w:remboursement	9?Aj
w:remettre	O?CZ
w:remind	Un>,
w:reminder	7NO_
w:remise	6O^J
w:remit	h16I
w:remitt	U@>U
w:remov	8]=]
w:ren	@TET
w:rendez	F>XU
w:rendre	M4i-
w:renew	Aq:>
w:renewal	4n=A
w:rent	nH??
w:rental	WbH:
w:reopen	08<x
w:repaid	H<?b
w:repair	3J7g
w:repay	a<;N
w:repayment	y-78
w:repeat	DV@Y
w:replac	0T9h
w:replace	PM4V
w:replacement	_E:J
w:reply	3,_U
w:report	<FZR
w:republic	>PAZ
w:request	L"cT
w:require	kTB*
w:requirement	>FIj
w:reserve	>;9o
w:residence	CX=Q
w:resident	7P;a
w:resolv	JDaG
w:respect	=[LN
w:respond	04;p
w:rest	o@T.
w:restriction	?P?Z
w:result	JI:_
w:resume	P=<e
w:retail	GHJa
w:retainer	M@<Z
w:retest	=Wg6
w:retir	E<Ao
w:retirement	:@Jk
w:return	.7kX
w:rev	?@Dj
w:revenue	X58V
w:review	-0Wp
w:revis	>>Il
w:reward	FCHg
w:reçu	,::z
w:reçue	5Y=[
w:ridgefield	@lE7
w:riding	O?AX
w:right	TMW>
w:rijbewij	Em>5
w:ring	W,Ja
w:rinnovata	BS?T
w:rise	O5@g
w:river	6WXM
w:rm	CG<g
w:roll	D5]^
w:roman	177v
w:rond	QC@X
w:roof	N?E_
w:rosslare	JHCe
w:rota	4JSX
w:round	M6Jc
w:router	RE]?
w:rover	=S8c
w:row	6R=a
w:rs	Z3BV
w:rsvp	5/fN
w:rt	DBKh
w:rue	aFGD
w:rule	H]a<
w:run	IT]@
w:runn	EO@Z
w:runs	IY=P
w:règlement	k8?>
w:régler	r589
w:sa	;SGa
w:safe	JQ;V
w:safety	6b?N
w:said	Y6?a
w:sail	8XSK
w:sailing	HILa
w:salari	AFNc
w:salary	95Ew
w:saldo	]8<P
w:sale	5(A~
w:salt	==W[
w:same	W:EV
w:sampl	B=<j
w:sample	?;a]
w:san	9MaD
w:saturday	V7TO
w:save	-6<~
w:saved	DGJa
w:saver	5iA?
w:saving	JR@W
w:saw	6V?X
w:say	MU_7
w:saying	/EDs
w:scade	Ak77
w:scadenza	P[?D
w:scaffold	48=s
w:scan	0.Xe
w:schedul	h:<F
w:schedule	#2_i
w:scheme	-T=l
w:school	@Q[K
w:schriftlich	>Nh3
w:schrijven	gBI;
w:score	B9[a
w:scout	EN4e
w:scrap	V1@X
w:screen	4EY]
w:scrutineer	=6m8
w:se	IQ@T
w:seal	49Nh
w:search	HCJb
w:seat	f:a:
w:seawell	>AFb
w:second	o62I
w:secretary	VJ_;
w:section	1aUN
w:secur	F[?Q
w:security	AaNH
w:see	aH5S
w:seed	E>+n
w:seen	M:Fd
w:seguro	LM7Y
w:sein	iY:.
w:seine	HbI@
w:seit	95At
w:seizure	H6Mm
w:self	W<@Y
w:sell	9W4a
w:seller	=:8l
w:semester	O>WQ
w:send	I=dI
w:sender	H@TU
w:senior	WS;K
w:sent	00Yq
w:separate	@YFX
w:sera	[K*Q
w:serial	>[?L
w:seront	W9SH
w:serv	+UGa
w:servic	4IHd
w:service	8TFY
w:será	<QBa
w:set	W>8a
w:settl	A8'q
w:settle	~214
w:settlement	k5==
w:seven	R=Ca
w:sewer	TP9P
w:sex	KGKb
w:sg	M=Ig
w:sgd	a5<L
w:shar	F3^T
w:share	VE5T
w:sharma	IIAf
w:sharp	IG:k
w:she	IaMH
w:she'd	YX@C
w:shed	.dHY
w:sheet	:9fM
w:sheila	fJF;
w:shelf	3@jC
w:shelv	27Dq
w:shift	GO:Z
w:ship	O3>a
w:sho	IIIa
w:shoe	5?^V
w:shop	NQ<T
w:shopp	W=?W
w:short	+MUa
w:should	M@US
w:shout	6MeD
w:show	O@Bc
w:shown	O.9m
w:showroom	H:Kj
w:shut	MQ?Q
w:si	SaZ3
w:sich	AbX6
w:sick	9aN[
w:side	F3;o
w:sie	NWZ9
w:sig	B>Bf
w:sight	Q[9J
w:sign	CMbE
w:signature	,=Xe
w:signé	;B]V
w:silver	-Z:U
w:sim	;[EP
w:sin	_<7M
w:since	2TFc
w:sind	X1RM
w:sing	>EEk
w:singapore	K,]N
w:single	OB:a
w:sister	C6@h
w:sit	s/5O
w:site	Cc4J
w:sits	SC3a
w:six	7LYR
w:sixty	3OJa
w:skip	CZ3Y
w:skonto	oGI2
w:slat	D@Md
w:slip	TEm0
w:slot	64Z_
w:small	T9E]
w:smt	K=Mg
w:snow	O;D^
w:snowdrop	<GGh
w:social	O=EZ
w:society	W<AU
w:sofa	J3VZ
w:software	?NGY
w:soit	r3O-
w:solar	>?Jh
w:sold	:*Oq
w:solde	J6Ab
w:solicitor	X38^
w:some	6@Fl
w:somebody	;J@o
w:someone	;PYN
w:someth	+VK[
w:somit	Qf@7
w:somme	g8.F
w:son	3k<B
w:sonntag	>;[V
w:soon	2C@f
w:sooner	5DSa
w:sorry	YE4U
w:sort	VM3S
w:souhaitez	3s;.
w:space	=RYP
w:spare	2SK[
w:speak	Lf<A
w:special	E5Ao
w:specialist	CV;P
w:speed	K/?l
w:spend	(kHI
w:spent	Sa:C
w:sponsor	F7X_
w:spot	ZX<I
w:spouse	HJFa
w:spring	:68x
w:squar	FB<f
w:square	U;<T
w:sr	T5C_
w:st	T?FU
w:staat	8AAp
w:staff	G:Eh
w:stage	m@D7
w:stair	>:cU
w:stairlift	7TBU
w:stall	@O;a
w:stamp	VO<L
w:standard	?^CO
w:star	;HGj
w:start	O<K_
w:stat	?]ZD
w:state	?YAX
w:statement	98Pt
w:station	;AMe
w:statt	6?@m
w:statu	:a7T
w:stay	IX@P
w:step	Q9]I
w:sticker	6q,@
w:still	YXF@
w:stitch	8@=n
w:stock	5,:|
w:stood	?>aS
w:stop	IhR2
w:stopp	&R[^
w:storage	DqP3
w:store	@OUU
w:storniert	9?Ck
w:straight	L:;d
w:street	-=Iu
w:stretch	KW@O
w:strike	42Cy
w:string	3U>S
w:student	>MF_
w:studio	L[-K
w:study	AeA=
w:su	=hO@
w:sua	BS?T
w:subject	EFBd
w:submit	;Cj@
w:submitt	80_Y
w:subs	ZY<A
w:subscription	Hy61
w:subsidy	/D]i
w:such	B4?m
w:suit	m>N4
w:suite	2=Cs
w:sum	}22>
w:summary	7?Ho
w:summer	65b[
w:summon	Q@_F
w:sun	7/aV
w:sunday	U/US
w:suo	<UAW
w:supper	7;Rh
w:suppli	<a@H
w:supplier	G>7c
w:supply	A58v
w:support	Cb7L
w:sur	b?e/
w:surcharge	a:>L
w:sure	nC4;
w:surgery	O62i
w:surplu	Q:B[
w:survey	<3eR
w:surveyor	H?Ee
w:suspend	^A?K
w:swap	>TTS
w:sweep	=IDe
w:swiggy	DLLc
w:swim	D[<O
w:swimm	@S?X
w:switch	"aUO
w:system	I;UU
w:t	?W:W
w:ta	QfA;
w:tab	^8?K
w:tabl	AaVA
w:table	J7ZU
w:tablet	*UXQ
w:tag	La@I
w:take	bDFI
w:taken	F;Hf
w:taking	o4U5
w:talk	JU8W
w:tank	Y4aD
w:tap	YA=U
w:tariff	9b<F
w:tarjeta	RfD4
w:tarn	5@]R
w:tast	7;>q
w:tax	aM<N
w:taxe	JD=a
w:taxi	LX:Q
w:taxpayer	FCFd
w:tb	@YJQ
w:te	a7<Q
w:tea	F4U[
w:teach	>aGV
w:teacher	5FaN
w:team	U@^I
w:technician	<<Bh
w:technique	;^;J
w:telephone	D6<d
w:television	^aK8
w:tell	"XoB
w:temporary	4]:N
w:ten	FP5a
w:tenancy	>j@C
w:tenant's	;a>O
w:tenner	aC@H
w:tenth	j8=>
w:termin	O88a
w:termina	QS;N
w:terminal	aOa3
w:terminat	4n:?
w:terminate	1aQI
w:termination	N@G_
w:termine	<aAH
w:terrace	<8WV
w:terug	2;bZ
w:test	0LTY
w:tetanu	GU@W
w:than	XMQ@
w:thank	B<Ct
w:that	OfH>
w:that's	eU@5
w:theatre	:W@R
w:their	V.SS
w:then	VaL7
w:there'll	<]HQ
w:there's	@@Je
w:therefore	aOC?
w:therm	DEHe
w:these	T^:B
w:they	@[[?
w:they'll	-]e7
w:they're	aNU<
w:thing	CIbF
w:think	-Du<
w:third	r-O4
w:thirty	KYV?
w:those	pIQ)
w:thousand	4OHa
w:three	TF?X
w:through	O[<O
w:throw	=E=i
w:thru	1X;V
w:thu	6C_O
w:thur	M<6c
w:tick	U<f?
w:ticket	?TBY
w:tiene	NO?P
w:tier	7A2h
w:til	9aOQ
w:timetable	63:p
w:tin	dBU8
w:titl	CBBd
w:title	I8[S
w:titre	:V?U
w:tod	A8Ll
w:today	QF0_
w:together	a^??
w:token	aMDB
w:told	82>w
w:tom	]OO?
w:tomorrow	Z;7a
w:too	>@aX
w:took	IV4S
w:tooth	>LCa
w:top	_M4K
w:tot	=KIZ
w:touch	1N<a
w:tour	I44n
w:tournoi	:/>o
w:tout	,5bQ
w:toward	NS]@
w:town	H5:g
w:toy	S<WM
w:tractor	]9IN
w:trade	9h:F
w:traffic	aBID
w:train	/N8h
w:tram	<MG[
w:tran	YO?H
w:tranche	h6G=
w:transaction	<7<o
w:transfer	WJ:S
w:transferr	A@Ed
w:transport	W?@U
w:travaux	BEAd
w:travel	6bQH
w:treasurer	cN3C
w:treat	<<Rb
w:treatment	0LaL
w:tree	5?Xa
w:trent	?NNb
w:trial	KR<R
w:tribunal	9?8o
w:trout	J<;g
w:truck	:M7e
w:trust	;_2V
w:truste	O>ZL
w:try	g<=B
w:tt	Oc86
w:tu	<u4/
w:tue	<?aO
w:tues	X7RL
w:tuition	T?;a
w:turn	YT1K
w:tussen	.6aT
w:tv	AH>^
w:twelve	4[@V
w:twenty	IK;^
w:two	<NZO
w:tx	U;DZ
w:type	79Bo
w:typed	FC=o
w:tyre	=J?_
w:uhr	G6Ge
w:uiterlijk	aCR8
w:uiterste	T>AP
w:un	Bc4J
w:una	@K>e
w:und	XC1Y
w:under	OW8T
w:undertaker	H>Bd
w:une	98a_
w:unfit	N@Ma
w:unit	@[CS
w:university	Ia@F
w:unles	ur0"
w:unpaid	i7?H
w:unser	DZ=R
w:unsere	O>Ca
w:unserer	;]IF
w:unten	_M[7
w:unus	;W]R
w:updat	5TBX
w:update	Y=PJ
w:upgrade	<7?l
w:upi	L?@a
w:upkeep	P6:W
w:upload	/7|=
w:upon	ec?0
w:upstair	78:t
w:upto	aZ<>
w:ur	Cj@?
w:usage	D=Fj
w:used	7i1T
w:user	AEHf
w:usted	]C6P
w:usual	VM7Q
w:usually	@B?h
w:utc	9JCa
w:uur	2<_Q
w:uw	GdN?
w:v	R@GX
w:va	4OYM
w:vacat	,m6G
w:vacate	BdP5
w:vaccination	-R_G
w:vaccine	94:x
w:vaisselle	AJ<_
w:valable	:X:W
w:vale	:7WV
w:valentine's	CHDd
w:valid	8a>S
w:validity	5mF6
w:valuation	36^W
w:value	/8Wk
w:vanish	=q81
w:variable	?gL=
w:vat	L@Ba
w:vence	Zk=)
w:vereinsheim	aLHA
w:verifi	G?Fe
w:verification	HAGi
w:verliert	HbI@
w:verloopt	:b7D
w:verlängert	:b/Q
w:vers	7?WV
w:versammlung	@HZO
w:versement	R?7Z
w:verser	t?D.
w:version	<EHb
w:versé	*:<|
w:vertrag	9^=I
w:very	R3aB
w:vest	>BMe
w:vi	<?=q
w:via	a<DU
w:view	<M8d
w:vigor	<H<_
w:village	5^RH
w:virement	+>?{
w:visa	AI:g
w:visit	1NQ]
w:void	*aMZ
w:vollständig	FEDd
w:vom	@CHl
w:voor	L:aI
w:vor	W69Z
w:voraussichtlich	;aDQ
w:vos	P0WN
w:vote	26sN
w:voting	Z;:Y
w:votre	IhEA
w:voucher	5>In
w:válida	4X9T
w:vóór	?Sc8
w:w	@YZB
w:wage	R9NT
w:waiv	<F]X
w:walk	7R^I
w:wallet	eF=I
w:want	mET1
w:war	G>Db
w:ward	;:Ap
w:warden	CiF8
w:warehouse	AIDh
w:warm	GDf:
w:warranty	<i1H
w:was	5BD~
w:wash	>P;_
w:washington	/kG:
w:wasn't	8GCq
w:waste	BU>W
w:watch	<Y=U
w:water	aM8I
w:wattle	EGCj
w:wave	?f>@
w:we	PCFa
w:we'd	dIFC
w:we'll	d0JN
w:we're	a>PJ
w:we've	AALa
w:weather	5N9e
w:website	MjC1
w:wed	OEi3
w:wedd	F9TY
w:wednesday	E6WZ
w:weds	P>aD
w:weekend	0/.~
w:weekly	3a?Y
w:wegen	=9Aj
w:weight	<DBj
w:welcome	<"Wt
w:well	GL<]
w:wenn	bW76
w:went	37A}
w:wer	M;^E
w:werden	97Xa
w:were	7?C{
w:werkstatt	CCOa
w:wet	AE:e
w:whatever	6Si2
w:when	iO6B
w:whenever	R96b
w:where	3eMC
w:whereof	<FBi
w:whether	L7dR
w:which	YPX>
w:whichever	4J1m
w:while	GO?^
w:white	5?Ya
w:whitlock	@=Fi
w:whole	eS9B
w:whose	o6?5
w:why	8ERe
w:wie	KX8T
w:wieder	Y5@S
w:wife	I@=a
w:wij	a)TH
w:win	48<t
w:wind	=VAQ
w:window	d=3R
w:windscreen	Kj69
w:winner	7@Fn
w:winter	X<;Z
w:wiped	0g>J
w:wird	J7M^
w:wire	aLMB
w:wish	Hc[-
w:withdraw	@Uc9
w:withdrawal	[<DM
w:withdrawn	IY<T
w:withhold	JS8^
w:within	O8VS
w:without	H7aR
w:witnes	1Ca]
w:wochen	da>+
w:wohnung	4YBP
w:won	>DHk
w:won't	;g6T
w:wordt	IU1T
w:work	0V>h
w:worker	;OE^
w:workshop	U=>_
w:world	8KZQ
w:worth	CV9Z
w:would	eICD
w:wrist	9Y[E
w:writ	2GaN
w:write	"RfV
w:written	=O<a
w:wrong	2=iL
w:wrote	4K?l
w:wurde	6-=z
w:x	5CBt
w:xxxx	]aE>
w:y	I8UX
w:yard	BP?a
w:year	LiK>
w:yearly	eKQ9
w:yellow	;Si4
w:yes	>IDa
w:yet	eXE8
w:yo	OK9V
w:york	YG9U
w:you'd	VVI@
w:you'll	.oDQ
w:you've	U^O8
w:your	JiIB
w:yourself	T9^A
w:yr	YXS7
w:zahlbar	b-1M
w:zahlen	W>1^
w:zahlung	_1=P
w:zahlungsziel	fAC:
w:zazzl	A?Hj
w:zeitraum	I=Gd
w:zero	cL;A
w:ziehen	jBE5
w:zijn	WO]4
w:zinsen	;F>j
w:zone	A[=X
w:zu	a)8S
w:zur	51Sg
w:zurück	08pB
w:zwei	g8<L
w:{x}	FBGp
w:£	bB?Z
w:ª	T<>S
w:à	]NT:
w:échéance	SR7K
w:été	)4<~
w:über	5QAd
w:überweisen	Y91Z
w:überweisung	]<4V
w:überwiesen	;FLg
w:€	g@9T
w:⏎	]M8K`,
};
export const LETTER_TABLE: LearntTable = {
  scale: 0.05449,
  lines: `!	4ARRkL
! !	KCNSi"
! $	k8A8R2
! .	[MU=>H
! a	?=[@[I
! if	>H@E;j
! it's	PRaAC4
! the	[KMX7>
! to	hN9B<?
! we	mW;:D6
! you're	>cEEAR
! your	aURL59
! £	a=OOD;
! ⏎	8DVJn@
$	v6XUX%
$ $	aLE6MM
$ .	hGENR+
$ a	KMTJZ6
$ after	I>=F]S
$ and	^T[58.
$ appli	U]HDJ?
$ at	lC9=S3
$ by	i4=RO6
$ come	q;>4C:
$ cr	IGWZK:
$ day	fDCT>:
$ deposit	DBgLD9
$ due	BOYd>0
$ each	a@A1i+
$ fee	bC?NGC
$ for	a=YS0A
$ from	[6SQ?;
$ has	S4>mD.
$ in	[%K1aP
$ is	o+Y#@G
$ late	GKKEbG
$ month	/i=]@0
$ of	];Q>ND
$ off	/#A;|8
$ on	S+OfI'
$ or	>bEDYA
$ paid	KX5Y>I
$ payable	KFcCI=
$ per	OT4NTN
$ plus	k7Q9>:
$ that	a=?XL?
$ to	e"?a0V
$ was	]-5Sa4
$ will	WEj88&
$ ⏎	p;WNJ1
%	E@GA~8
% $	SPI?>X
% .	AbEMa9
% a	IU]@CE
% and	Xl;@?6
% auf	>/5@q5
% is	bXGCH@
% less	:B@@l6
% of	bFNZ?4
% off	3<??~)
% on	M:>=i;
% p	KlA>E4
% penalty	oIE=FD
% per	a@UGGC
% skonto	cGBFCG
% €	8=IV<i
% ⏎	7RFSd@
. $	g@LAW0
. .	ZOJ4ML
. :	:LGCAf
. a	ZVH:CK
. ab	.NPX@Y
. abernathy	KM>TEV
. accru	aHJAKJ
. after	RcT1M3
. all	BGVb[.
. am	Vi;GI2
. an	PIJ?<a
. and	6ZWVa3
. any	4M7a<a
. anyth	9hJJHH
. april	(J44;r
. as	ga7JQ+
. auf	dA4>HT
. auto	HjKDIA
. b	PA[>EU
. balance	7YHeFA
. bank	eDOFK=
. because	U6<eHR
. bis	dW<?F/
. bitte	]3+XEV
. book	=X??aT
. box	L@aPKL
. brandt	I[H6<H
. bring	T2OQ>^
. by	iL3R:?
. call	Gl=<Y4
. can	SK8?C^
. cash	a?;5]2
. check	W:M/@Z
. come	@3P41t
. could	u4:?@H
. daarna	G_V>@0
. danach	Y_B9P*
. das	7_MW;G
. date	U9ONGT
. de	>K3S:d
. december	Y>W>U<
. der	A5RQBe
. deshkar	O;d=H<
. dezember	NQa*B>
. dial	:Pa;5S
. die	9O[b99
. dlamini	b>I:LL
. do	;mGH;B
. don't	*Y_G7a
. due	iH@DI5
. e	b[<3AA
. eine	?_>VI;
. either	3ZIJHa
. el	ZI+U;M
. ends	CDHHg8
. februar	D>L>aM
. fill	T9<FIl
. for	@[QYGB
. free	NCIGfH
. from	MS9L3a
. für	QbJDI7
. get	TA;9Ua
. good	8;MbR>
. half	iV99H:
. have	PO8D<a
. he	WAZS@2
. he'll	7<AaGa
. her	VC@IKa
. here's	fAJ4T=
. het	R[=>EJ
. his	/X7UBb
. i	XO7Y>H
. i'd	dMAFF>
. i'll	J;b9=X
. i'm	MGo=<*
. i've	:QK_<R
. if	Nh:G;W
. ihr	VVL2DL
. ihre	LBXbE-
. il	J;54Cl
. in	ZJaJG<
. interest	^OS9@;
. iqbal	>dIWH:
. is	e=RCG:
. it	8ZM8?j
. it'll	P2_K3O
. it's	XQ0FOQ
. jan	FG=^Q@
. januar	P-FF[Y
. je	>Q]^;+
. juli	;cM<HN
. juni	DZBUU>
. keep	<=2NXh
. kindly	iV=;D<
. kowalchuk	SHQ[I2
. kowalczyk	MQZ;@J
. la	BF%a>Z
. last	PC:PSW
. late	]DD@DS
. le	W5MUDX
. leave	C9W=<c
. let	=%D8Qp
. lindqvist	]M>WE<
. look	IPe>J=
. m	S8QR@W
. mahnung	h@B=HD
. mai	/=:S]Z
. make	e^<7@/
. member	XTH@GN
. merci	U@8a@4
. merry	EH:iC;
. miss	]TL7>L
. mr	U=AAFa
. mrs	[>ZRA3
. mulhearne	IPVTA7
. my	Bp9AEC
. märz	D^B7ON
. name	HFNMNb
. need	aDEFBO
. new	BN:fV.
. next	@92r=H
. no	<H0gTW
. nobody	7YDgFC
. not	DWV=ND
. noth	&MQhDJ
. nous	U[<7DO
. november	THQKQ<
. number	aJPAC8
. ochoa	^9AAC]
. of	a4F@F[
. og	N=aAHS
. on	Dm,IGB
. one	C2;9rL
. only	9<Z@VZ
. op	4a@ZCE
. or	eFA>T:
. order	FU;@f2
. otherwise	e<EIJS
. our	^I3DaC
. p	Ma^8FA
. pay	z27/T0
. per	]@Z@B7
. please	BN>IAm
. pls	kU?;F;
. pringle	SDBY^5
. r	a9SWC5
. registration	?YJH^@
. renew	:xFC=0
. reply	3JA=ca
. return	SF8@Cj
. ring	MSI@OR
. rs	iQ2S?+
. s	MSMZG?
. same	PDO6E[
. sans	aT>.R3
. see	717eOW
. shall	<Rg@G?
. she	>[AZIN
. should	[d=?C*
. show	ZfA:L5
. si	RU?:@R
. sie	06hX<R
. since	8HM^EX
. so	e)/FGa
. sorry	47Z]4]
. stay	;o<DA;
. stock	V8PHTR
. sunday	;_C?VH
. ta	XVATD6
. take	RHY=BU
. tell	F<9O9l
. text	U_A@R:
. thank	B7DW8f
. that	?gGM]/
. that's	S<8dWC
. there's	+XW[BG
. they	PLT;;Z
. this	7]NW>P
. those	cc8;C0
. ticket	N@?]AU
. to	^U13OP
. total	N=VUG3
. treasurer	aM<Z=8
. u	VI:YIS
. under	WJORA7
. unles	aRCFKA
. unpaid	nG9>B:
. use	Fk-0DC
. v	J5;[@Y
. vat	T?CWX<
. visit	=e>W?@
. votre	CN<@C_
. we	]QRS?;
. we'd	T^;A>N
. we'll	G(aULY
. we're	E5NY+a
. we've	UG:]Y3
. wear	X5>C8a
. well	,OfM@K
. wij	W)a2;Y
. wir	i<LE?+
. without	Cc=?BS
. would	rO8?B9
. you	@JKa;a
. you'll	1HcTCQ
. you're	FhKJ>A
. you've	W_M,DC
. your	?XYaCC
. £	^0M_8;
. €	XJY3T,
: $	TFWb93
: %	B8;>lM
: .	7.W'Nt
: :	:5@DAw
: a	MMC;Eh
: all	8@VTFa
: am	N?1ZBa
: and	:?aKHZ
: apr	J:B]HW
: april	6AcODX
: at	;EIGJe
: august	7YCBKc
: bank	FUZIL?
: biscuit	c^E=J7
: buy	GIKNaE
: c	?TF@Lb
: car	>EG_IV
: d	Ag:S@F
: daniel	HY?SFL
: date	7^GBJ[
: days	aTI?C?
: de	l4BRF4
: dear	FS=cH8
: dec	a9F?9U
: december	JJW@TJ
: del	NDe:A4
: dr	5=TPFj
: eur	K.:RIb
: euro	Rb?=98
: f	?EK]MQ
: familie	WGU@IC
: feb	UD9BUX
: february	M=b5Da
: flat	<QaKKQ
: free	?5@BgN
: from	:cMBHT
: h	?=OYF]
: hannah	OFE?H_
: hi	_II<7N
: hr	??cIJP
: hrs	GQE<Ba
: if	HAGcGC
: in	dHACJN
: invoice	PHF[A7
: it	8H_:aG
: j	VKO:FY
: jan	VUSDI3
: januari	J6SO^4
: january	BEY=Ad
: jun	BQI;Kb
: june	8JDXJ_
: ksh	ZIAWG9
: m	R]>LDH
: mar	:BFK^X
: march	KI;D1l
: may	QG>ID^
: month	<ZHAGX
: mr	GSFG?]
: mrs	d1CRSN
: ms	N]<XEB
: mulhearne	[?THJS
: must	aWNDEB
: n	aRQ>HH
: nil	5VS^IE
: no	AL[E=V
: none	29<]Lf
: nov	8@H^K[
: november	7NRaII
: oct	a^<MB4
: october	D;ULKe
: of	EaKHIE
: on	[]<;<E
: one	NBIV_<
: p	7P@<Ae
: passport	BIG>Lc
: pay	RE@VVA
: payment	oC?0HH
: pm	AM:h/M
: r	aCOM=E
: re	=EOfH:
: receipt	BGIgN<
: remedio	M[=9BN
: rs	UO]R@%
: s	cH=?BT
: see	lI=@G@
: shri	W>HRMU
: t	=eTMF>
: tan	aNR;LL
: th	caBAF2
: the	^UAC?G
: tidwell	aKXBK7
: to	aIS:HQ
: uhr	Z=96?b
: we	SJE>[M
: with	DBB@Eh
: x	X6@9B^
: you	FP@JSY
: your	UnB<P1
: £	n,bW<"
: €	d"bX)1
: ⏎	JTBG@g
;	WZBR:J
; after	Q^RHF:
; if	RfDIJ7
; it	DAkDD9
; otherwise	aWBII6
; the	YUC^?&
; we	CIIIHa
; you	KKXSF<
?	kK71aL
? ask	jIDCC>
? call	X5S/FY
? cancel	aP@D5:
? let	7f>GFS
? ring	OcAIA<
? tell	L8CIAl
? the	ZVFAQ<
? we	Z7E@c?
? we'll	WaG=M<
? yes	6aCHYK
? you	^ND?GN
? ⏎	F8:6|G
a $	Y,PXJ8
a %	dAD?[9
a .	Bg7D?Q
a :	V>CECd
a bill	(7ZY=h
a bit	>RU;@_
a book	?MB]Z;
a c	OIVN?J
a call	]d=<9/
a card	d869<d
a case	;9DEk<
a certificate	G>HIIh
a chara	UaODG3
a check	LAl:G(
a cheque	SKi:A/
a claim	5i5M>L
a close	JlCJC9
a collection	kHDCM@
a computer	BXI_K<
a copy	KTc@F=
a credit	0XXcF0
a current	>qKGI9
a day	OLX8PI
a debt	n?D?J9
a deposit	b:@FDU
a different	VT<CGR
a few	QP<UPH
a fine	OQE?]F
a fortnight	cR3::I
a free	EQ9Md.
a fresh	8l8JCR
a friend	?XDHc<
a full	@X=IXK
a further	bb<:G<
a gift	6H@[>_
a good	[CCB<V
a head	m976X,
a las	GES6:Z
a late	WTGPG@
a list	EE=MMf
a little	1GMBgO
a look	0_@[NG
a m	DX8CHd
a medical	6bFaC@
a member	IGO=G^
a month	<cIaU,
a name	5BHJY_
a new	Ai>CCK
a partir	1QUX[7
a payment	]5<LC[
a penalty	iaD4?5
a photo	JB?EDf
a place	j8;@7N
a prepayment	k<FEA>
a quick	BlGCDA
a quiet	^DDIZ8
a review	a]A;D?
a second	VGH;aH
a short	>LZIAZ
a small	eR4;K?
a table	RBC>UQ
a tenner	I;B[a9
a valid	JcLGI@
a van	T??UBV
a vroom	T7<IZQ
a warrant	nEE:EM
a week	<;VPJ]
a year	"wAKSF
a £	VD]8Y/
a été	+/Rm=Y
a €	9R7S^6
a ⏎	KQ4SCa
aadhaar	S??FHa
aan	GaM@5N
aan de	Dd=QBB
aanslag	W<9aA=
ab	;R%3Ug
ab .	PW=5WN
ab :	9W@C>X
ab dem	-K0OBd
ab uhr	<67@Th
ab €	9:ACi<
ab ⏎	:_EFEU
abara	0L]<Ga
abbey	L;RHCa
abbuchung	j45T@4
abernathy	YK=PEQ
abernathy ⏎	QF?UHX
abgebucht	H<6aGa
abgebucht .	H<6aGa
ablauf	>K=BGd
able	TaN?M9
able to	TaN?M9
ablesung	T>Y<EA
abn	TENWK?
abn ⏎	TENWK?
abonnement	Ix.C3%
abono	XQW8;6
about	%VLa@i
about february	5<6j=V
about march	>AVD[X
about the	,7dG;k
about to	6_TE:N
about your	5rXKC0
about £	<NGPP[
above	[a)GSC
above the	bH6BXC
abrechnung	O3XU?G
abrechnung der	@EW[CD
abroad	7iV@C@
abzug	l;N6=>
abzug bis	mD?:?E
ac	aF>AFa
acacia	:X>;]G
academic	Q4EGEi
academy	YLQE>I
academy ⏎	RDaMD<
acc	eC?IC?
accept	]8dIA?
accept that	=C_aM=
accept £	mFBBGA
acceptance	;=ZHaI
acces	Ri<9<A
accord	SGBAHa
account	]9[YAK
account .	GRKe19
account :	K@WGDX
account before	_[EAF6
account bill	]K=OK>
account by	OH}-9"
account clos	C@NjG:
account for	aP:TG9
account goes	lE>ALB
account holder	NAA:Hg
account is	D4Gq@A
account no	ZVC9HP
account number	JHC9Kk
account of	:;2b=a
account on	Z/aHO<
account statement	=FFCKk
account that	@JdCLB
account to	l;E@F>
account up	oBK3I8
account with	e>?ALO
account within	NEP@NZ
account £	mJFAG8
account ⏎	NHOM@Y
accru	b@R8FI
accru daily	mK<ILD
acct	m>6N?*
acct ⏎	SJ>]F;
achebe ⏎	R=>YFX
achetée	8b44^0
achieng	b;7DWE
achterberg	IaKTI:
achterberg ⏎	SWPVL=
acknowledgement	:I=]K_
acorn	W>EQBS
acorn nursery	MD:VEV
acre	[b;AH>
acros	Y<DJ_<
act	?OV?Da
action	D8RVPU
action is	5N>eJM
action ⏎	@DN=Mg
active	:oAD><
activity	SEDU>W
actual	Z:W3FQ
ad	6DEaLJ
add	yD-3V/
add it	mB:HK>
added	^<SIAL
added .	dKMANL
added to	^FR;FF
addition	FJALMa
additional	r?4=@<
addres	3hAIJY
adeyemi	<GUYMU
adeyemi ⏎	?LHaNN
adjust	89Vl<>
adjustment	EDHeKD
adm	PIKcL=
admin	^@NLGD
admin fee	[FY?KI
administration	ECBDKj
administrator	PB]TI4
administrator ⏎	<Gd[N<
admission	O3BRTa
admission :	EHOFOd
admitt	F;BaC^
adomeit	7ea>E1
adomeit ⏎	7ea>E1
adult ⏎	=RE?VU
advanc	;a?ZCE
advance	_ATD:=
advice	,Zp<@H
advice ⏎	#Ss2CL
af	X[3^<-
affect	22:BCv
afraid	K_[GJ;
afresh	EcHMJA
african	SMX=LI
after	ai>8K@
after .	PT)CRU
after april	PJ<@@b
after december	^MS@T-
after due	jE??L?
after feb	FaC^D?
after february	Gg<>W?
after january	LI;>l*
after march	Gd:9V>
after that	UpA4H;
after the	LOJK=[
after this	[K:8]E
after which	SdEHJ=
after your	TVS=>D
after ⏎	Fa;RR"
afternoon	KY40;a
afterward	=[:<F]
afterward .	KB<@@i
afvalstoffenheff	NA;aF@
ag	W<NK=U
again	MU@L<a
again !	T?RHDW
again .	JoS@D5
again before	KhDCKD
again by	6=JYDb
again from	<7::Lp
again on	W2=AJf
against	aI?DLR
against the	BMJENb
age	BK>QGh
aged	d@GAEF
agence	EOUNX;
agency	GIQN?V
agency .	bEGQK9
agency ⏎	8RVS@N
agent	H[YFQ8
agm	bLF==J
ago	BsGH<?
agre	V=k;8;
agre .	6NC]IY
agre on	c8W=EN
agre to	=VJDI_
agre with	g@ECF>
agree	e5P6PL
agreement	=d?T5Z
agreement is	>[DbH<
agreement no	6V>;Ec
agreement ⏎	?_1J6^
agréer	ZL@FIP
ahead	PC@REY
ahead .	5QPYGV
ahead of	Z6;QBR
ahmed	?]IIX5
aid	JT=O7a
aid at	IsHIA1
aids	?aHDU8
air	KV9PKR
air zone	V>>]E?
aircon	]Y?DGB
aircon servic	]Y?DGB
airport	4JTcHG
akela	bH>A=R
aktenzeichen	<<6iKP
al	KOU5XD
al de	G3X._K
al ⏎	E?]CMU
alarm	II1J8j
alarm ⏎	TPA@@W
aldou	aGPAGB
alf	HW8eA1
all	3CNaP^
all .	ADMK<c
all at	OIS]A2
all member	H=<TF^
all of	N,UVGU
all paid	7@]ZCH
all staff	5Z_ADI
all the	S8T;WQ
all your	GV1i;<
alla	-J8XAa
alle	>F<:Jj
allen	aFFUI=
allergi	N>JGEg
allotment	UZ5TCN
allotment society	>^JFJR
allow	9fY:6M
allow .	KDDKKc
allow until	?>l=C8
allowance	EMz=A#
allowance ⏎	U?_EH?
almendro	R8:>Fd
almost	Sa9QB8
along	P_X7L1
along with	KZ]=F<
alquiler	NW:QCP
already	;3VOQc
already paid	UVW=@@
als	W7:6Sc
also	x9FK88
alte	EPa;H:
alter	@W>SDU
alto	RFIG>a
altogether	l=I@E?
alway	OM<U9W
am	BPPH@]
am and	=GBBEo
am on	Aa7S<U
am pleas	A;TULa
am seine	FfHCL;
am to	:6E<Jr
am um	YON7DL
am von	O:.^VK
am ⏎	G[5:6R
amalgamat	U96^:N
ambulance	cK@QI?
amende	dGIEFC
amende minorée	dGIEFC
america	=ZAJ^I
america ⏎	LaNNMA
amount	^@^WC=
amount $	eJP7>M
amount by	nAT8=5
amount due	mH8JE:
amount from	:HaGKQ
amount is	R=T[H9
amount of	CObKLC
amount paid	=LMWNV
amount payable	_FOUK0
amount receiv	0G:qK>
amount rs	^SCNG7
amount to	NBN?Ja
amount will	AFZaH<
amount you	KI7fKB
amount £	57ZZB[
amount ⏎	_<^,AO
amt	l6S+;1
an	ChKADP
an .	EoLG6)
an den	6<XZHS
an der	TN3ZBF
an die	C5P78d
an end	BaHI<N
an engineer	CaCI>U
an envelope	aM]IJ5
an extension	ZVJJL?
an extra	5eWAU2
an hour	=H[ART
an offence	HmFGDC
and $	L=cFIE
and %	AXHI^?
and .	L4RP>[
and addres	JEILOa
and again	K>@dB;
and all	H8Na@N
and any	aF@JGD
and april	_?=2TV
and back	WC@M[;
and can	X6ADPa
and come	VE6X>T
and cost	E@ZTDQ
and december	G<LL9b
and don't	U9CYS:
and e	IfNJMB
and expir	?DEJKe
and february	"H4Vda
and from	BhMKKG
and get	;95CsI
and have	WT8>QL
and i	aOZ>E4
and i'll	G;k7Z6
and i'm	kJAHF7
and includ	Ya67K=
and interest	aa7>E9
and is	a:R8=^
and it	XNQ@QG
and it'll	EQSBb5
and it's	P^QBF:
and january	I3I=Uc
and keep	U=A?fB
and last	J]A@JM
and look	Y=EJaG
and mail	L_C@IM
and march	46(XRs
and may	b;>DaH
and mr	jU3<@@
and need	_79:Cf
and no	Mg>DHF
and not	R]2;;X
and noth	Q8TRCX
and november	^6P?BQ
and on	?I[>EO
and open	@AG@Co
and other	F?HLLd
and our	aBB:PV
and paid	8C8mEB
and pay	l-47ZL
and payment	aXGE@?
and re	N9E;[X
and return	FGAGHg
and save	?GHGe>
and send	-a3Y;V
and should	/9sS<<
and so	Q^PR=/
and take	9VbDT4
and tax	GHGMKa
and tell	1IRBAl
and that	IL@UB]
and that's	:jSX@3
and then	4j5E3_
and there's	>6?QUg
and two	>aF_I8
and we	X]V:L2
and we'd	XaDEM=
and we'll	J5C3{E
and we've	OO?TDQ
and will	-C]YPV
and would	g:OJK?
and you	_Q=aH0
and you'd	Ab=DAW
and you'll	ER98Ib
and you're	9aa??D
and your	Hd2WJA
and £	pHN6B8
and ⏎	cC6L:T
andernfall	_Y<BC8
andheri	W]FQB9
angabe	]A??IS
anil	SS>QBN
animal	Tf909K
anke	P]S-=R
anke brandt	?VE??^
anneli	][?><J
anneli your	LSE?Ha
anneli ⏎	IZOQ9G
annika	Ta4.5_
annika brandt	Y:BGJX
announc	T<GIST
annual	HU6PC^
annual assessment	pJCEL;
annual benefit	BD?HKj
annual fee	h28PZ7
annual general	>HFMJf
annual meet	PA@AFd
annual multi	FiLJF<
annual statement	=D?:Il
annuelle	Q^EDH<
annulée	,6=t91
another	Kj>NCA
another one	9GB]EV
another year	GZ@S<O
ans	9e?@T3
anselm	[VQF?2
answer	B;G>Gt
ante	SMS"BH
ante del	FIW"JL
anteil	^<HRD;
antrag	5VbA@J
antrag auf	:dPSD1
any	;J@GmM
any branch	yEC.D7
any more	CT=FE^
any of	SI[AX?
any post	SaJ;JE
any time	VA2BZQ
anybody	EiC<<T
anyone	H@DBdN
anyone who	K6GA]X
anyth .	<'LhGa
apartment ⏎	MaGCEK
apologi	9DdUGK
app .	PDb/@O
appartement	LCCaD>
appeal	=:"mRO
appear	Z88XAZ
appear on	a9:aF7
appel	oIC5D@
appli	Dd?SU9
appli .	UI6>TR
appli to	ES@R_8
applianc	@L@;YX
applianc ⏎	8>F>ab
appliance	6f=a@6
applicant	'>Q4Pw
applicant :	3F^6>j
application	>YI@J_
application for	cG>DJI
application ⏎	SQ;?Aa
apply	AdBEb@
apply .	0A>[fM
apply for	ZjT7;4
apply to	AHEIGi
appoint	<BJLLk
appoint my	<BJLLk
appointment	7B55Tz
appointment .	@ABGFh
appointment ⏎	AAHGGg
approach	HaIKLD
approv	7A~FE;
approv $	<DiDF<
approv .	;<]HHc
approv ⏎	6IpP7;
approval	HYP;XO
apr	F<GGSc
apr .	'IVOC_
apr ⏎	RW6SMI
april	>RLIEi
april $	C@UaKK
april .	<VVHA[
april and	G<2V_V
april at	CALLMg
april in	9JB?U_
april to	;>^:T]
april you	FcKLLF
april your	O=I<Ic
april £	QBL@G[
april ⏎	;SY:C]
aprile	Z26UCJ
aprè	Uh9>>-
aprè le	9nBED4
apt	US=XHH
arbeitsprei	RX>DGN
are .	a9PCEW
are at	3[CIZX
are chang	=S<=Ia
are due	D/O02n
are entitl	3Z]CJV
are free	.Q@:@i
are given	]L@HHR
are going	7TGIj7
are hereby	aBJBLO
are in	=4c_A@
are no	2Z;_6T
are not	NOKY:H
are on	X15YD]
are paid	aA:SBP
are payable	b>T9?G
are pleas	5U_GIS
are ready	T;=V9]
are request	aNC<JK
are requir	RRW=EM
are send	8@fBFN
are sorry	QTT?GE
are still	:PKgW/
are to	FJj<F7
are up	RvKFI7
are welcome	^<GEFZ
are you	2UGGe=
are your	VH:VFU
are £	Z@5]X<
area	;BK5aa
aren't	>fEG?K
around	5ONRH^
arrang	fA7KKY
arrange	9ZBE?[
arrangement	GKEYa<
arrear	k,VYA%
arrear of	>BIgK@
arrear ⏎	mJCFM=
arriv	B@nL2E
arriv by	bISAKB
arriv on	@G]S:L
arrival	8;a4Dg
arrive	FSa8MB
arrive by	M4h>A.
arrive à	>d@<BM
art	JK@7A^
as a	G>RZAV
as agre	gRN8C+
as at	D84=Cs
as before	V3<[EV
as far	>hLLK?
as follow	U<aMNG
as it	S3]6<Z
as long	IP>?<e
as normal	=;@BLp
as of	[E7aU=
as on	>AEaKW
as per	YR7ZBA
as the	aOVAH5
as this	cB?UI8
as usual	J=Y9A]
as we	KVP;CR
as well	O=h1a=
as you	5KVVLS
ascensor	jA1RF.
ashdown	8aU?GV
ashgrove	Z@LDKX
aside	<?YU[O
ask	aNQ=BF
ask for	kLH3I=
ask that	bCRHHB
ask the	Ha[DG;
ask us	Y@J=AY
asked	I57n=a
asked for	C.Jf=Z
asked to	Pe5bE5
asked us	^5:OGZ
asking	:D;i;X
asking for	8GBf>S
asks	JiCF>E
asks for	MeHKJ<
assess	a=EFHZ
assessment	a8IPGS
assessment :	T;FYF[
assessment statement	^LK<JN
assessment year	=FWPLW
assessment ⏎	e?PMH;
assessor	==XBSa
assistant	NGY@GP
association	a>OTO8
association ⏎	ULSY?3
assur :	SHHZM@
assur shorthold	@aKKMD
at	LNFDTa
at $	QVJ[M.
at %	_QQCN6
at .	F<:<=u
at :	PE9EHk
at a	a[G?O?
at all	QB@CS_
at am	EI5>El
at any	Ua=AT;
at december	@S;AAe
at half	<QRKWP
at home	O8<DMh
at it	RI]@HG
at least	PWE?MR
at midnight	/j>@]>
at milner	9OCaG[
at no	N3=DnH
at noon	QQ=KXG
at on	LB@FGa
at once	K@_RE9
at our	D[P9[?
at pm	C49O:p
at present	3g?[BC
at reception	^[F=X6
at the	Z@PEJX
at this	;6JGeQ
at work	?sVF?+
at your	E[W96T
at £	Fa<NIS
at ⏎	=0@EEq
atm	7EFBKo
attach	aSHL@8
attach .	qB/BB3
attend	H3QKLa
attendance	D8?GEk
attestation	?@]AB]
attorney	XR>NHP
attract	kF:5?I
attract a	lFF=D;
au	IDY6ZP
au delà	bRGDD?
au décembre	aB^/BE
au février	1::7_a
au janvier	l79DY+
au plus	[Da)>I
au ⏎	MX=5<W
aubrac	]XH@LA
auch	QTA?EP
auction	R8U:[F
auction on	S>X=FR
aucune	G6XZ>P
aucune démarche	S7^9@U
auf	8:n3]C
auf das	X>_?J:
auf dem	iH?75I
auf ihr	-CqACC
auf verlängerung	AfFIG:
aufenthaltserlaubni	AfFIG:
auftrag	:P:]FU
aug	GM8B=a
aug ⏎	XU?QCK
august	C@C[;k
august .	F?OT>_
august and	aDY;C/
august ⏎	8V9CDk
aunt	2RT8:b
auntie	[Z6S84
aura	S<DTCS
aura lieu	S<DTCS
aus	K]@7TC
aus .	2XRCDZ
ausgleich	dDDGJC
australia	1RV;dB
australia ⏎	>L_IHQ
auswei	XU7:>R
auszahlung	"6~070
author	5B_AWW
authoris	9fDMFO
authority	EgQDGG
auto	Sc'W==
auto loan	g>6IEK
auto renew	OMAY<O
autohau	.j*[7@
automatic	=d@WM=
automatically	G=Qe=E
automatically .	7a<XDS
automatiquement	>K^:CQ
automatisch	bH19]1
automatische	^7;R>P
automatische incasso	^7;R>P
autopay	eA.O9J
autumn	6S[T@R
aux	<4JZNY
available	hK@=W<
avant	9IDCN^
avant le	>@GEQ^
avec	:SLS8U
avenue	=P<NSX
average	/aR8?_
avez	PI=X@P
avis	kG9(;X
avis d'échéance	jRD4G@
avis de	vA@8C2
avise	66DGGm
avise ante	66DGGm
avoid	_Q:-a?
avoid a	NEKAaH
avon	?:T3Af
avril	IhU7:-
avril .	IhU7:-
award	)EvGCG
award you	3BaZDI
award ⏎	=DfHMJ
away	aP8COJ
away .	VLN?3[
axs	fTI8JD
ayuntamiento	VaT6>1
ayuntamiento de	VaT6>1
b	KZC@>d
b :	AL8:8g
b b	@bIIW7
b f	<S=[HW
b ⏎	CM=ZD_
baby	QPH0FW
baby is	RE=@=a
bachelor	IHJMNd
bachelor of	IKKMNa
back	7GaEP[
back !	OH8]P<
back .	;VSXIH
back and	1NJTTZ
back at	=ScZA/
back by	FQa,NM
back for	McQDKA
back from	5W@@^G
back in	YOD=8T
back into	PUWFA=
back january	dDO@<K
back of	O2S>@i
back on	9;cB9a
back the	IAi@>E
back to	:Wn,:O
back with	DUWB<X
back £	iEG=@3
bacs	<@g?HQ
bad	>Y<^BD
badge	;hFa;2
bag	/UPYVF
baggage	:BY;Ld
bags	EB7-Ve
bail	LPD;G^
bailiff	c]GADA
bakery	@WZAaA
bakker	XR4;BT
bal	B]V9B?
balanc	iC86RN
balanc payment	aN<<JR
balance	IG:o?J
balance $	L8LV>W
balance .	F@Ja4P
balance :	;bIc;.
balance at	?WKFD_
balance brought	MJaIJ@
balance due	hG1?>M
balance forward	;HFaJ[
balance in	??FVIb
balance is	s3HHC0
balance nil	:DFmN:
balance of	JR@]Z6
balance on	0?2a>f
balance £	U9JZCG
balance ⏎	6>2UGo
balcony	cAF?^8
ball	];DBFa
balloon	OZ:?[5
ballot	>35;Aw
banco	n<3(GX
band	[>>QNI
bank	RDaJFI
bank .	?[O[>G
bank :	NWY=A0
bank account	N?fLH=
bank by	4@v;BG
bank detail	W=h?D,
bank holiday	I?^AHR
bank ltd	P>OAKa
bank on	i2JPA5
bank terrace	YS>EX8
bank transfer	RCbME3
bank ⏎	"]JN[a
banksia	;EMkFA
baobab	aRO@B;
bar	XK8bG#
bare	V?:CUO
barn	R[:=^6
barrier	MaFC=N
base	X;X3KF
basic	;Tv/A>
basic pay	BEdILD
basin	GdAVI8
batch	O9X@ST
batteri	HeC<<J
battery	RW<4XG
bay	YA<P9]
baz	_A=KS?
be $	7T;XFT
be a	CdFBAS
be added	@CdFKH
be allow	7b@>IY
be announc	T<GIST
be asked	RQ;SDS
be at	;3Z?;m
be back	P4UB@c
be bill	[]3.>S
be cancell	sC:7J:
be carri	AW?DFZ
be charg	a]%S<E
be claim	a[>EKB
be clear	kDB@G>
be clos	G5=>Cq
be collect	S,aU9U
be credit	1/pBBQ
be debit	S53mF3
be deliver	2MO7Te
be empty	6sDDA-
be given	VXK?U8
be grateful	m<ACI=
be hand	WG;:>a
be held	V?:GQZ
be here	]>>FJV
be in	aFT7DR
be issu	A7aVDC
be kept	OF<aBV
be levi	FDAFJe
be lodg	t=B<E9
be look	X_GKK9
be made	BJeWD7
be mail	K*aZAR
be no	3MZ?>e
be oblig	o@=FHB
be off	7J?B?n
be offer	MiDCH7
be on	*ULKT^
be out	:h?EDM
be paid	P0{8@2
be pick	=@WHFb
be post	?AaaD7
be put	aGS,[3
be ready	RS?YL=
be refund	43t8GH
be releas	C8f;EY
be remitt	S>]DH>
be renew	EV:7Cc
be replac	<LCGIc
be return	CYY8IN
be seen	5P^MQL
be sent	c;d7H=
be shut	:>EEJq
be sold	SCE@_>
be taken	Z?"jFK
be there	;;_AG^
be used	+e8@MX
be with	N2_NAM
be your	Rh>GA8
be £	I>6]UY
be ⏎	9DaHHV
beach	aT=7:Q
beacon	0S>BCa
bean	0M/-Ve
beantragen	@ZBEAT
beantragen sie	EdIHK;
bear	UC6?VY
beatriz	Vd:YA*
because	D[X]F-
because of	4Oh6WH
because the	[T3SA>
because you	05WpIJ
because your	Ka_=H3
becom	OSPBU<
bed	]CAE@U
bedrag	a6bT7"
bedrag staat	5@j>HC
bedrag uiterlijk	q=2:H?
bedroom	MJ>U]<
been	ERPeFD
been a	7^L@SO
been award	5?rEI:
been cancell	7;FiI[
been chosen	AAEKOa
been grant	<jW;K;
been made	bA@EGR
been paid	f3RE@F
been paying	BkEF@A
been receiv	qC@=J3
been renew	UD<KCa
been select	GEGMbB
been taken	<IUWKZ
been told	>M9ZFa
been withdrawn	>IV_L>
been your	LgC@@>
before	jUB?Y:
before .	J1PfES
before and	8:=dh7
before april	NK7@Ee
before christma	THVHU=
before dec	MF[?WC
before december	VW7:UR
before february	R8P5m;
before i	t<B?>9
before it	Da@XV2
before jan	W@T;[M
before january	a0OFY?
before march	DYA=f1
before me	C@NNNh
before midnight	2XBZc<
before or	PS=E9[
before send	fM@IMB
before that	.~@BC7
before the	hT=?O9
before then	fa78:G
before this	>^GXFK
before we	a2bK<6
before you	dDFN>P
before ⏎	[]=2V8
beforehand	Ug578O
beforehand .	VR:BBZ
began	;Y:Y>W
began on	:BGGGg
begin	S:KFO]
begin .	Z9a1HH
begin :	AGDIMb
begin february	lEA>>D
begin on	3JL>dS
begin ⏎	>UWGF]
beginn	d>@::Z
beginn balance	6H=BJn
beginner	EUM8GT
begleichen	u84:=3
behandlung	fDCDHB
behind	j=CBOM
behind .	m>I:H@
behind the	1?OW]V
bei	[4GFMS
bei .	XLH?JR
bei der	C2dTBJ
bei uns	GXDS>I
bei zahlung	aIFGDI
beim	Va4ICB
being	O^]<A=
beitrag	fD%G@I
beitragsnummer	_A6WF7
beitragsnummer ⏎	_A6WF7
beitragsservice	_A6WF7
beitragsservice rundfunk	WD8aH;
bell	MYDH5V
bellerive	LbFPG;
bellwood	7aaJHB
belong	_:NTHE
belong to	^:NUGE
below	_2BIOV
below .	jA;IR9
below and	I@=IBj
below by	[8C<Ia
benali	ZK<<9W
bend homeowner	QLZHH?
benefit	<Mr5>M
benefit $	3:lBFU
benefit statement	AC=GJj
benefit was	aGR@L7
benefit ⏎	N@[;JS
bent	D4K=U^
berechnen	mK0=G9
berechnen .	aS;HJ<
bereit	D@QaX.
bergsig	_L=:9V
berth	VR=T9F
bescheid	X:e8@2
bescheid über	HCdBH>
beschlossen	c=L>F=
beschlossen .	c=L>F=
best	9P]FGV
best .	fF;AIO
best of	A@aJMa
best wish	.R[SJS
beste	FZFQ?C
beste meneer	@TNL?V
beste mevrouw	Ha@P2C
bestätigen	-C8g?e
betaald	/5nC8B
betaaldatum	>;Nd9>
betaalt	[77WES
betalen	d.AST&
betalen :	XA?VCB
beth	aWA<8G
betrag	]?:a;6
betrag bis	h;L;I7
betreft	FL@CE^
betreft :	FL@CE^
betriebskostenabrechnung	L?e;G<
betriebskostenabrechnung ⏎	WGU@IC
beträgt	g9<^H,
better	6pLH:M
between	98[4Sm
between am	>HBCEm
between and	C,MJ>n
between december	>CCAMe
between february	4=@JPd
between january	??BJ]X
between march	8;[BaN
bev	HB=SCd
beware	=NV=HY
beware of	=NV=HY
bewoner	308O^V
beyond	K~*7<*
beyond the	Vk5EF9
bezahlt	HLNT5F
bicycle	4W[<?T
bielefeld	O?OaE<
bien	P5Fb@L
bij	^"F8Ga
bill	g=2l<E
bill $	N9QFCf
bill .	>EDe=Z
bill :	F]UD>S
bill date	p>9DGG
bill due	AKCeK>
bill for	h>>WP1
bill is	I<7dHM
bill no	WF@[K@
bill of	O=2e>T
bill period	iIEAMD
bill to	L33SOb
bill will	^@;]A:
bill you	1f=a@@
bill ⏎	Q2F=@m
billet	Z=[42X
bin	EA9[?f
bin .	CFVaL=
binnen	nO4;@<
bins	f89O6X
biology	=DGJLi
birch	aBHPJ;
birchmount	bB=HHT
birchmount garden	cC=IHO
bird	>2GNoA
birth	@ZHCLa
birth certificate	[8GAK_
birthday	NZ4/KP
bis	I[@4^D
bis .	JFI,[W
bis :	@a?U<G
bis bei	n=7:J?
bis dahin	YQ<?GN
bis spätesten	MZa9F3
bis uhr	:5?@Si
bis zu	@>BBg=
bis zum	[PO7NB
bis ⏎	Dj2KN%
biscuit	;U3LKa
biscuit .	@;HBXc
biscuit's	FD@gB:
bit	F_DL7R
bite	o?>:C7
bitte	[?%?7j
bitte beantragen	EdIHK;
bitte bis	TG,96e
bitte zahlen	aD0GKX
bitte überweisen	a=/_H0
bitten	t2%PB4
bitten um	b>8XF=
bizum	[47[<4
black	L=;A8o
blanket	BPUaE7
blatt	M@<7Ge
blazer	SB@=^J
bleibt	Z6R<?W
bles	e54SV1
blijven	Fj78<B
blind	SBEFfB
blk	VL@ZEB
block	]<5AVW
blood	1P?@<t
blood test	ACHILe
blowout	<DBFl@
blue badge	;PBYKX
blvd	CDSEHa
board	KGS:_H
board has	REI]E<
board of	F];FBW
board ⏎	4RcENO
boat	bJ9JW5
body	YF8XVA
body corporate	bF@XE6
boiler	7X?QHZ
boiler ⏎	AGBDQa
bon	4,30jV
bond	CLf:>Q
bonjour	5RaG*N
bonjour inès	?SWUB<
bonne	=>S:YY
bonu	:(o8SW
bonu ⏎	D<ZFIa
book	?H<R^Z
book .	@VKS@X
book :	]@ABDR
book a	3PBBk8
book before	49@?pH
book by	)V7=|*
book for	UHTB:R
book in	B@JGW_
book on	b_N9?5
book show	a<>Z;9
book the	V;ICVU
book with	G9EAQk
book ⏎	TJE49a
booking	I^?B_:
booster	X684TX
boot	E;OTYO
booth	eACFW<
born	4AW9Km
born :	=aYLIC
born may	4BCW^W
born on	?=HGNk
born ⏎	;C[=Ea
borough council	V;SAJU
borrow	HK5eQ:
borrower	[0>YBN
borrower :	P2B_FP
both	aHJ4AS
bottl	69Z@bS
bottle	<>BH]Z
bottom	Q_GaG2
bought	B~(;'B
bought a	>hJKFH
boulangerie	/?O]YG
bounce	kGD5FS
bounce charg	pCF6IF
box	:MLKRW
box .	Q]9X>:
box is	6a=_F7
box ⏎	[M?ASO
boxe	1RIBXV
boxing	a=DA^5
boy	Q=DaBH
bp	?<HEJj
branch	JM?NMR
branch by	cGD9JT
branch treasurer	4?V^FS
branch ⏎	OFKd:F
brandt	Ng860W
brandt annika	KRG@JZ
brandt rawcliffe	[]C37J
brandt ⏎	;eG85M
bras	;@B@Hk
brauchen	>OC^DO
brazo	FC[aK:
brazo steel	FC[aK:
break	M^KLM;
breakdown	>i]:I>
breakfast	IGER8c
breeze	FaCTGA
bremen	H4W3:c
brendan	cDDRKB
brian	QYGVJ9
bridge	Z3?K7b
bridge street	e<FBHG
bridget	MPTP:I
brief	8I=WDa
brightmoor	UW;ZG<
brightmoor energy	UW;ZG<
brightwater	IDPeL4
brightwell	]]:=L@
bring a	LLV5JQ
bring it	KGZR;M
bring the	gBE(JR
bring this	E:?6mW
bring your	LE;NPa
bristol	8ZBC[W
broadband	Wc@PN1
broadband ⏎	VgD@C<
broken	T9dBDH
broker	WV6PQ/
broker ⏎	Da=U=;
bronwen	;H[KG^
bronwyn	<XQYBD
brother	h65XF?
brought forward	D?aDEa
brown	QW>>AX
brown bin	TT>>AU
bruto	23s8=3
bs	;eBBJR
buchen	r:17:D
buchen wir	eB<DJQ
budget	SCT>EV
build	@WLW9V
build society	4VR^;P
building	7c@ZJ<
bukit	7P@^Cc
bukit serai	=VCYFZ
bundle	ZGC@=_
bureau	KMIU7R
burial	pY*P91
burn	C;8VZP
bursar	fDRHD=
bursar's	BHUaH9
bursar's office	BHUaH9
bursary	4?rV?8
bursary of	:HjCLE
bus	eJ31HW
bus .	PMC?EY
buse	=@9I>l
busines	OIi*QA
busines on	V<VEHJ
busy	KlD@B4
but	qT93:S
but i	j;B;IQ
but not	^PE:KS
but only	7^KH>V
but the	qM2:GE
but you	WRA2BZ
but your	CbBZF7
butter	J,;9Ya
button	_F=B>U
buy	9RE:v.
buy now	W=BEb=
buy the	VYKHR;
buyer	R?M:Dc
buying	@eEGX7
bx	A:;YMb
by %	==[]V7
by .	f9a9@C
by :	bKMNA<
by a	A0YOAa
by am	9B@^E[
by and	S5TIUK
by apr	N;@:Hj
by april	_TA(JR
by august	J%ePAP
by bank	AMgGJA
by candlelight	?HDAFg
by card	'72x>U
by cheque	9MYHGX
by close	dBPBA4
by dec	o5a*1>
by december	C1f3SZ
by direct	;DCsEI
by feb	[AO<[9
by february	P0RAaa
by fri	b:>7;Z
by friday	VBD4Ab
by half	c>BCAT
by instalment	kJCBMC
by itself	6T;dBK
by jan	l;G<P:
by january	]1RCXU
by july	:Ia>BY
by june	@Oa4>T
by law	6UEHGf
by mail	NgHEJ?
by mar	IVE9GX
by march	P>I1Re
by may	aa@-6@
by midnight	aBBDd9
by monday	ae<GB4
by noon	6R=BbU
by nov	B3X:]Q
by november	LiB17J
by october	YBW<CO
by or	sK05AF
by our	a?@UAL
by paying	n9IDH?
by phone	o2E<>K
by pm	iK<BBM
by post	X6CHH^
by sat	jEBEDC
by september	@UaE?I
by st	;??aC_
by th	_?U7RK
by that	QW77HX
by the	i=LNH@
by then	nl60@"
by to	mGD:CA
by upi	RDG]L>
by you	aa24=A
by your	7FTlCE
by £	NL]MI=
by ⏎	eEKCA9
c .	Cf8ABT
c o	cHFIJK
c xx	D=]XGC
c ⏎	IbCF@S
c'est	Y]87=G
ca	:ScR:B
ca ⏎	ObEEG@
cabin	_><4[L
cable	>Y=ZFM
cactu	a;^4E9
cadeau	5j.MT3
caduca	.l61a3
caduca el	.l61a3
café	BOB@j3
caisse	S:X3RP
caisse d'allocation	Q>U?DV
cake	VQL<=Q
cake ⏎	EQUG7Z
calder	/SFQ[[
calendar	]NA5=V
call	ET9-Ze
call .	IMa-=K
call at	a@JMJX
call for	ZP<G=W
call in	cF=BV@
call me	6f@@a6
call off	3jO8<7
call on	XF/GAe
call out	x>>?:3
call the	K3@UFg
call to	YMPD>P
call us	EJ>C=j
calle	AQ,VRV
calle olmo	1O:R@e
calloway	Nj9@D>
calloway county	=c=DHR
callum	PN-a:_
callum ⏎	ZY6DEV
came	QMgY)%
came back	]9^9:2
came in	C5-rAA
came out	aPY>@;
came to	gAP4>J
came up	3UfFGF
camera	Q4=<Cl
camp	h<7QOE
camp ⏎	d?CPO@
can ask	_Z?GF8
can be	?YU8VI
can change	6:EaG[
can come	J;]IGT
can do	OS?G]J
can get	7UE_F[
can give	T=?EPa
can go	EUbCY1
can have	G1XHX]
can hold	f;;GX=
can keep	_V?KHB
can only	LU<>LR
can pay	[@GABY
can see	G^=?CT
can still	PTG5UK
can stop	QB<aU1
can take	K<Q=Bc
can you	SOF9:^
can't	Hz;9DD
can't be	JrB7;8
can't carry	QbHIF9
can't come	O=DDEf
can't do	;eDCGW
can't extend	GaKLII
can't make	P5ZFA[
canada	JKa>FM
canada ⏎	[W@FKK
canal	<TCUUL
cancel	SF<UEU
cancel .	K1@XEj
cancel any	g6@Y=@
cancel your	R;BaJH
cancell	,BVy:A
cancell .	K=BiK=
cancell and	d4;VGN
cancell on	C=]YHI
cancell your	=A?eHR
cancell ⏎	+C]oF9
cancellation	QTBUM>
candlelight	?HDAFg
cannot	L[A-YM
cannot be	4a@=QP
cantine	VE<XF@
cap	KaM?FR
cape	OCPT]<
capital	a>)WCR
captain	ST>^A9
captain's	c??Y;?
car	UI=ISJ
car insurance	b:E>PT
car loan	aHAWH?
car park	aG=AVK
card :	ZZ@KD<
card and	NKS:@]
card at	F]BXB;
card by	7&q/[J
card ending	]PAZ02
card holder	VV>GW>
card in	0]@VAQ
card is	SM]F:?
card no	SaPA<9
card number	[_F<X.
card on	QSVY56
card or	WUAFW:
card payment	?H?dIJ
card statement	NHB]J=
card that	?aDBFW
card to	cFH>LP
card was	TW^=@1
card will	e>-K?b
card you	3Lw7A@
card ⏎	Hr-76Q
cardholder	;g=ZG7
care home	?KQCHa
care of	d6+XB5
care plan	>YFZ>L
care ⏎	KXB_E4
carer	WN^5A>
carer ⏎	_?HJKO
caretaker	aA<=IR
cargará	b9<RDB
cargará en	b9<RDB
cargo	k=63DJ
carol	/@L0:v
carol by	?HDAFg
carpark	8QFZCY
carpet	18]Fn=
carri	=[,R:d
carri on	KP4/:h
carri over	;K>EHj
carrowbeg	>K9?Ub
carry	HV1BP[
carry on	P^>>KH
cars	K>ED?f
carte	&y6AH2
case	0UILaW
case no	<CKHMl
case ⏎	;VRTRO
cash	K;@iIK
cash in	MT<a@:
cash on	7FBd?[
cash or	d935]C
cash to	f<T5B9
cash value	E@GI]S
cash withdrawal	7]EEJb
castellano ⏎	<MaEIW
castle	3a275l
casualty	;jJEN=
cat	_O3?4Y
catalogue	ZA?WV7
cataract	V<HJKa
category	KpKGC5
cats	:dHVC=
caus	N?a?JK
ce	HLY"ZC
ce délai	]J=?CR
ceas	>mCGE?
cease	2x8DD/
cease to	2x8DD/
cedar	YPU9CN
cellar	LS@DZK
cello	FNWA=X
cemetery	dPDHF:
cent	?PO]@H
center ⏎	SJWKN@
central	MN9=Bb
centre	8aDIMV
centre .	<bHGJR
centre ⏎	AfRTG1
centro	MW@<DS
century	>XFEVK
ceremony	>@[IK^
cert	W_=CEA
certifi	[O<>?[
certifi that	>ZJGDX
certificat	-g43JU
certificate	,m?DAc
certificate .	H3FYIi
certificate :	GIJJEb
certificate holder	H^MaL9
certificate is	B]X@CM
certificate no	AjD<HK
certificate number	IACVEb
certificate of	9T=>Bi
certificate ⏎	8a9R@Y
certification	e=B@LN
certify	B7PEIq
certify that	B7QDIp
cette	]a8V<%
cette date	AlGBF6
cette somme	h:;R@5
chair	k@585S
chairman	cE?S>A
challan	MH<_IE
chambre	A:YTAR
chance	R]A9]3
chang	P8PI3h
chang .	Z]X6D2
chang our	:J<A@i
chang to	<F9A<s
chang your	WQXEJ@
chang ⏎	2K9Z@_
change	A6BM8v
change .	V:Q=?]
change the	B[=WAV
change your	MK;PGX
chapel	@C=WCc
chara	UaODG3
chara ⏎	UaODG3
charg	g<MY?@
charg .	TG@aEL
charg :	K?7dEE
charg a	bYC:A@
charg for	J]@aH3
charg on	aP8HHU
charg rs	PG^@HA
charg to	W@,e?@
charg you	?;lAE9
charg £	BGd:FW
charg ⏎	B4?aHa
charge	nJ3T<I
charge $	zC<9D-
charge :	]=7YI8
charge for	WD?8F_
charge has	HDEdGP
charge is	b68QGP
charge notice	d=GHJP
charge of	eX=BC=
charge your	aO;UIA
charge £	V;NaE4
charge €	h;5aE6
charge ⏎	P8VMAO
chargeable	LWF_E5
charity	2GDM6o
chassi	IdMGN?
chassi no	IaMGNC
chat	aW?9Y5
check	U:bC9W
check .	RX;XQ7
check at	bC6LNN
check by	tD95C7
check for	?>fQ@9
check in	Y72SAY
check on	eGL<>4
check or	pCHCC4
check out	N1M[<P
check payable	iMD?N@
check that	;HZRLX
check to	oQ5<?2
check up	C5<D_c
check will	.Au8K6
check your	9UW9AS
check ⏎	=83Q>t
cheer	DCKdOC
cheese	3;?@kK
chemical	h[BHG7
chemist	@QC?[T
chemistry	Q6QXFQ
chequ	oHL4:<
chequ to	eFZ@@8
cheque	g9n790
cheque .	UP9@BY
cheque for	;;oNC8
cher	fN5L99
cher monsieur	Y_C9E:
cher parent	]87U?F
chez	8K<5fO
chf	]MP<=>
chf ⏎	a1R<?B
child	g8N8:W
child :	?AHHGj
child's	JJZR@P
childcare	F_<dB8
childcare account	?g=OFD
children	6R?;Do
children's	VPT@RE
chimney	BV98e=
chip	SM@LVR
chiropody	iEE@HB
chocolate	4:CAHk
choir	aE>I@O
choos	aS@MFI
choose	'pG:QK
choose a	:aAGVS
chose	c<V=A;
chosen	J:>3Hp
christma	T4UHPI
christma .	_QRJ=D
chua	^C<aG,
church	hG9=<G
chèque	V2?WR.
chèque ou	hJD9JF
chère	4eCW@5
ci	5G<3@e
circular	VL@GGU
cita	:T;RA]
citation	_TKEK@
citizen	B?EGEi
citizen ⏎	D:GJGi
citizenship	CEC?Kh
city	RTDWH>
civic	OD@<Fb
civil	?NPLI[
claim	-E~8I@
claim .	Iad58I
claim :	B9aFH[
claim for	??n=FG
claim no	RER?KT
claim number	<>SaKS
claim receiv	<Aa;F[
claim was	MEfEM>
claim ⏎	L6jSA+
claimant	K=bFAN
clas	=mN3@P
clas :	1HNTEc
class begin	BBU[U?
clause	U_M?I9
clean	N6aS@Q
clean .	3<cLGT
clean air	V>>]E?
clean £	FCf@GB
cleaner	_A=XG:
clear	nA4]C3
clear by	pAN5A<
clear fund	r9=FG@
clear the	RK.Q:^
clear this	cMJCJE
clear ⏎	YEIVK?
clearance	<_JaT0
client	PA>5Ng
client :	e]:ED@
client account	iF<LLD
clinic	DB5R>i
clinic .	BDLJKc
clinic ⏎	T[7VB@
clock	h>S8F6
clos	4@B^Td
clos .	8?0~>?
clos balance	H@:IDh
clos for	;Y4VHX
clos from	<ACF>o
clos on	=XW%PT
clos ⏎	HA:bJN
close	X^I:HF
close of	aSLAA9
close on	ChV@U5
close the	S<BEC]
cloth	T54V3]
club	aH:TF?
club de	FG8h<<
club ⏎	qL5N9<
clínica	^7;L<Q
clínica dental	a><M>4
cm	GA38Rd
co .	FMTaS7
co op	I>]RFH
co ⏎	^Y@7GN
coach	W=EUKK
coat	SSO=Y6
code	HDD2uO
code :	HPL;_K
code at	@DBKCg
code on	Y:FHYQ
code ⏎	HGLLSa
coffee	?BEUWa
coin	R<@VY;
cold	J<>PdV
colin	N=JY;Z
collect	a1Gb7H
collect from	POVY=8
collect it	2<YaCY
collect on	l=3JEG
collect the	EG:cVE
collect this	ZI>1H_
collect £	RT3_@4
collection	eKIJ4D
collection ⏎	RI?@Ea
collector	mDL@D9
collector ⏎	gLGHNB
college	LMaHG1
college of	]YEIH@
college ⏎	MJaO=8
colour	:ZFP[I
come .	?ScT=E
come and	>a2OIR
come back	<]TKSB
come by	a7U2=Y
come down	SE??@b
come home	I=XX:R
come in	MGaJ4N
come off	gF4^4&
come on	9CIU8h
come out	a5:gC<
come through	8@X^GO
come to	YY=6KR
come with	ILQ:WV
coming	ZBG5QW
coming back	8]bBFN
comme	aJ9=?Y
commenc	JZKAU@
commence	a<E@IZ
commencement	JdHRJ8
comment	=7EHBr
commission	5Hn;HQ
commission expir	@QHI@a
commission ⏎	@OBFIa
committee	W=G<6g
committee ⏎	V8[H;N
common	Je<@AC
community	LSQF6U
community college	]8Q8BR
como	ST83<U
company ⏎	OS9O@U
compensation	ACe;AT
competition	:@]FF_
complaint	K?aEJN
complet	/_4SPT
complete	2LDdFZ
complete .	9;CYH_
completion	LMT9?X
compliance	YE[FA;
compte	G5I_,a
compte se	U@6[B;
computer generat	BXI_K<
comunidad	NT9QAN
comunidad de	NT9QAN
con	Wa"O/?
con el	I[:T?B
concern	;?cSLM
concert	M;G93p
conclud	9r=DC0
condition	4W=;Dj
condition :	GbMKMD
conditional	aBCGFT
condominium	fF?DFI
condominium corp	aHAGHO
conduct	DMHJLc
conference	=AVVHW
conferr	@@ILIh
confidential ⏎	RbIDH=
confirm	"?Us6[
confirm .	8AYZAU
confirm that	->SbEZ
confirm your	5GaTJX
confirmation	2A0Q@y
confirmation of	D>HHMj
confirmation ⏎	C=9WCg
congratulation	4/]QG_
congratulation !	3?]SVN
congratulation mr	@AR_QB
conservancy	XI>WG;
conservancy charg	XI>WG;
conservatory	c;<;_;
consider	[VGNJ=
consideration	64BB=t
consommation	jC?9HF
constaté	RAC]@:
constaté le	RAC]@:
consular section	[87]EN
consult	H]YEK<
consultation ⏎	8GUREU
consumer	cGL8IK
consumer no	aF?=KR
consumption	_BFYK;
contact	/HJ[Bc
contact lens	CiJKHA
contact us	=EMYL[
content	U^HUD5
continu	NL;PRS
continue	8e><^3
contract	LgB77U
contract ⏎	GbQBCC
contractor	c:P>EK
contrat	Kd4I?G
contrato	/j=3AT
contrato de	8a@>HO
contravention	eCGDFM
contribute	d7?;CV
contribution	hDM:9J
contribution $	SB??Eb
control	GnEGQ4
convert	.f=WCS
conviction	R6JaLW
cook	TLD;A[
coolabah	aC<6EY
cooperative	[J>QLA
cooperative ⏎	[J>QLA
copi	S2X2OR
copper	@W:W=P
copperline	PHF<Kd
copy	2:HSNq
copy .	9CBXDb
copy for	<UFGJ[
copy of	7EaEG^
copy to	B?G@Ji
cork	Y?;>f;
corn	@NR>_I
corn exchange	B;>A[a
corner	OUVA@K
corner sofa	VEa:IH
corolla	DKJFJb
corp	aHAGHO
corp .	aHAGHO
corporate	aN@XE5
corporation	VEWOK@
corporation ⏎	^IIPL@
correct	=V@IL[
corsa	6b9TAF
cost	iQE>EH
cost $	fL8L>G
cost .	KZ7AOU
cost :	ZFG@FY
cost and	MXHXF@
cost of	N4g3=E
cost you	Tg@;U:
cost £	r0;RO=
costa	OM6QRQ
costume	g<@;4U
cotisation	c)Ka65
cottag	aESFU8
cottage	]I<NR=
cottage ⏎	X<EBXY
cough	eI<=<P
cough up	o<=@A?
could	f@/;fI
could be	aT=HR;
could have	H<HFfC
could not	1C:XeT
could you	qN5=@E
council	OW<Q?Y
council of	YaG?HE
council tax	I;DaDY
council ⏎	KVIP>L
council's	Ya@FD<
count	d@*0Kd
count .	TICG>]
counter	a?G[7D
country	MT=8TY
county	HOEW?[
county council	UNI<GV
county court	XC6QEV
county of	K>AULa
county treasurer	QIYSJ:
county ⏎	PKS=CY
coupon	='59~-
coupée	?A>BEi
courier	46?a_O
cours	FN:A^N
course	PT;FJX
course .	WK?@BZ
court	V>F]>P
court .	bPQ?DB
court :	Y>FDIa
court at	W<>4<j
court on	;:I@Ip
courtesy	>a?cD:
courthouse	GECHLh
cove	Z>FN?R
cover	Va9]@A
cover .	ac9VD+
cover by	C?7eIP
cover ends	GfLFGB
cover for	cXBBB9
cover from	DEHIHd
cover is	bA@ZH<
cover it	RE6bD9
cover the	JDI=Lf
cover this	=PCgLH
cover ⏎	eI^1O,
coverage	<tI<?=
covid	C;IHGi
cp	dI=>LP
cr	GCVaE=
cr ⏎	LHSWG>
crack	Z5Y?IT
crane	V;BH[Q
cream	fC?>=U
credit	&Vm]>B
credit $	@<P0Ic
credit .	*T=]UT
credit balance	/FUkJ>
credit card	a0LHXG
credit for	ADRfJ:
credit note	0e.d62
credit of	"jIY?O
credit on	/8hPKP
credit to	/1uXB)
credit union	Z:4CPd
credit ⏎	ASGa9<
creek	a@EKNH
cres	S@CNJW
crew	fU75@M
criminal	M@NMNd
cros	QW/I=Z
cross	DK4gM9
crown	UI5CTT
crown court	EAHKHd
cruis	ME?:hK
cruise	a9;1dB
crèche	Q<:Y<R
crèche les	O<<Z<R
cs	=GACfJ
ct	KL>VFV
cuenta	a)^N>"
cuenta el	W:EWII
cum	>SFYIQ
cuota	H2-e8U
current	OgKJ=?
current account	.Ke4Ba
current charg	]J=OL@
current licence	LbLGIA
current read	kIMJN8
currently	;aYGCQ
custom	H=;LTa
custom ⏎	FGA3Fg
customer	=DJHa^
customer :	/BVMDe
customer no	gHMBN@
customer reference	1=a:Jc
customer service	?BASJb
customer your	Bb=YA6
customer ⏎	,U5VXZ
cut	J:XIQQ
cut off	[1d19P
cycle	pML1</
cylinder	N=IMCX
cylinder ⏎	SA?QCS
d	=[8KCd
d .	F[>VNH
d o	A;JHLj
d ⏎	LW2L?Y
d'allocation	Q>U?DV
d'habitation	gED@E@
d'ici	gQ:+4M
d'un	MaCWE2
d'échéance	jRD4G@
da	Xl>7G(
daarna	RiI.7%
dad	OZI65V
dafür	d@N?G:
dagteken	S;QU@>
dagteken :	UE;YGD
dahin	YQ<?GN
daily	f^F?83
dal	<S0f:E
dale	Z0^7Y@
damage	<UdDFI
damit	5ADl>L
dan	Qj+7*R
danach	fi2/A"
danforth	HZEK@[
daniel	TOP?PC
daniel t	V9S@EW
dank	54-n8S
dann	[^':R+
dans	RB@@]I
dark	=VGIGa
dart	d=X<DB
das	Q;eM9J
das geld	X5[SG3
das guthaben	4FlDKC
dass	YODJ:C
dat	TR-K6a
data	?ab%;P
date .	1a8c>I
date :	CKRKFa
date amount	i:X0B9
date and	]HB3@[
date de	Y]LML@
date dec	JD?bE=
date december	aWP9D5
date for	uF5.;G
date is	S8<<Ai
date issu	;YABHa
date jan	]6OGFP
date january	FWXY?;
date on	>I>WF[
date rs	gG?@LB
date to	dBFBJC
date transaction	IID:Ke
date without	jBA@GF
dated	=@Gm<T
dated december	6CK]J^
dated february	RJX?AO
dated january	=@8nDF
datum	KHIE@a
datum :	H:SPFY
daughter funeral	eJCMMB
dawn	I4DGEo
day	SX?7XW
day .	JT]::S
day :	EAY@aL
day after	aZ@4>I
day and	RY;5IV
day before	[R>CCM
day feb	I@JEaN
day february	SPGJa?
day for	a?3MQH
day is	T[4;IR
day march	[?DE@Y
day new	>JGAFe
day of	3LS<Tf
day to	[ZAFV/
day you	>]MABW
day ⏎	[.=9R_
days	aWBGEH
days .	JE'YaS
days :	^Y?LA>
days after	a9AGG[
days ahead	hX@8G6
days and	HY_><E
days before	<I@mA:
days from	ZT<<UC
days left	4x@<?2
days of	]GV;ND
days so	f?>DHQ
days that	W^OBH:
days to	@LRGaM
days £	aJWAH=
days ⏎	ENT6SW
dd	ZRW=HC
de .	HiGSL"
de :	D;:WBe
de contravention	dGIEFC
de diciembre	M(YW6H
de décembre	^BTRE.
de enero	V&XAKS
de febrero	LOK4aG
de garantie	>_d193
de h	.?==Vl
de junio	Z^79DC
de la	LTI?1U
de linde	XO54?Y
de marzo	USDI9G
de mayo	YU:3DR
de naissance	EgKLL>
de notre	^@@TG?
de nous	[aB8F9
de noviembre	_<3:?Z
de propietario	R>:SAV
de que	Ra:MB<
de saint	ME:F=Z
de salud	>HFHIa
de votre	NZWGW"
de wit	2RV:DW
de y	Y2>PY=
de €	W"Lia"
de ⏎	I0ZQFT
dead	QY:N@P
deadline	623ka:
deal	.C?1wG
dealer	>dDDa9
dear customer	:a/]PJ
dear dr	4[j?H?
dear friend	X=;Tb@
dear homeowner	CWDKb:
dear margaret	lEK2E5
dear mdm	TES=AX
dear member	UZ?XAB
dear miss	0J]TLT
dear mr	VbK@DG
dear mrs	9^aY@=
dear ms	AXOK>Y
dear neighbour	Y,:AgQ
dear noreen	dMAEBI
dear oluwaseun	ZB=FYN
dear owner	KREbG>
dear parent	[<XV<=
dear policyholder	R@TWNH
dear reader	6T>YVQ
dear resident	G6QFaX
deb	P;CeG8
debit	q."m>E
debit .	-EAgZX
debit card	5b<<?Z
debit credit	:KAbNN
debit date	gECKK;
debit for	oD21IR
debit from	><5tH3
debit on	GA;pD;
debit order	sC=<D6
debit ⏎	bF[7@>
debt	~@0K;"
dec	T1NTFT
dec $	gBHPA/
dec .	R6WQ3R
dec :	58>e9[
dec ?	qB?:=>
dec and	C70i^,
dec is	aB<XE3
dec to	R@:^?Q
dec £	_G<TG=
dec ⏎	I@IMWO
deccan	DV5JC[
deccan bank	FT8PFW
deceas	HBbIHH
december	W:ZIKL
december !	M<L?Oa
december $	F>LXAY
december .	X2fGKD
december :	T:U<A[
december ;	f;M:BB
december ?	kEJ>??
december and	c2>BK[
december at	5DTEJa
december december	8HU?Aa
december for	Y@L=Z3
december has	EG@bMU
december is	<CN]FW
december or	>6a>5a
december so	l=AM<4
december through	X=BE<e
december to	?Si-CE
december £	KK,S:_
december ⏎	J=ITH]
decid	0X:ZQT
decision	/9aUBa
declan	eT=7<O
declar	WKUEI?
declaration ⏎	EaJKKE
declin	aNACIA
deduct	F5OQCd
deduct ⏎	EE>ELh
deductible	=a];H>
deductible $	7f[>J:
deduction	L5gX@/
deduction ⏎	Z?[CF<
deed	I:8_D^
deed ⏎	@@GJKh
default	vE=3D9
defaulter	n<>@I7
defendant	[=HSER
defendant :	SA?SG[
degree	@@HLIj
dein	L9XYC=
del	MFKH@R
del .	A/T9@e
del al	L7l2;0
del de	@"^C]X
delay	2GnQG;
delet	8jET@:
delight	ODS>C]
delight to	T>UBFW
delinquent	}F;<@:
delinquent after	rG@DD?
deliver	7>GkY@
deliver on	R90X;]
deliver to	A2RYVO
deliveri	<GTJcB
delivery	CFBJbO
delivery is	?[f>D3
della	JP[(CP
delà	bRGDD?
dem	SCKJ1W
dem .	8hPPC4
dem konto	a=Y:>7
demand	f@3aL/
demand ⏎	iC@BH?
demande	:a=8XB
demeure	l<GAEA
den	XR>F7Q
den .	4[Z@DG
den antrag	@jCEG6
den betrag	^]B5A-
den ⏎	X@@AL]
denise	LQ:S>W
dental	XA9_:J
dental plan	2aBYCV
denuncia	k?<@DB
dep	77AXC_
depart	=IB][?
department	D[V>HO
department of	L[Z;BG
departure	5?C@Fo
dependant	aEOEHA
deposit	T;v??@
deposit $	ZQ[6C6
deposit advice	7^JIFQ
deposit at	PEaEG5
deposit is	CJS@D_
deposit on	?;SfD9
deposit paid	O7WM<X
deposit receiv	|A</?:
deposit to	TGbFG<
deposit £	{IM+9%
deposit ⏎	G9NHDa
depot	=D@DU^
depot .	MCDGFf
dept	Y4QETQ
dept .	aA@CHS
der	^/YG4Q
der betrag	j-AKB.
der jahresbeitrag	pD::B>
der vertrag	?m?EI7
dermot ⏎	IGTSX<
dernier	56>3[h
derrama	M>>UBW
des	KD@C?f
des eaux	O:4GB_
des rois	I@<4XX
des tanneur	H=CV[L
des tilleul	A[G@F_
des troi	@UDFKW
description	<=;EGr
description amount	DJBJMb
description charg	cMKJN<
desert	=RIYKM
deshalb	GZ_8F5
deshkar	AJYO8K
deshkar ⏎	<WWBFW
deshmukh	BFKLKd
deshpande	NK[RK>
deshpande ⏎	NK[PK=
desk	TbIB<:
desk .	LXa>>3
desk by	FU;HU[
desk ⏎	PEaARD
desmond	EQWaE;
despué	fQ5>=L
detail are	bV9YH)
detail before	bJKIMC
detail by	X[OHC8
detail ⏎	BA?GMk
deux	MM>a<@
devic	Nb:MO0
device	V@TJ?P
devolución	F7b+6W
deze	,'8N[c
dezember	ROb(A<
dezember .	P<h::,
dezember bei	GDX<HW
dezember ⏎	2bPBA;
di	RIEQ1L
diagnosi	FFNHNe
diagnosi :	EFNGNd
dial	5UW:KI
dial to	:Ha>8S
diciembre	M(YW6H
diciembre de	(?acDB
did not	k<@@KJ
didn't	V2X3:W
die	@NN]CJ
die rechnung	AA@jH8
die wohnung	8[g8E5
died	[G@IJU
dienstag	QJ29[P
dienstag .	T45<[T
dies	BaCX@E
diese	W=VP@D
diesmal	g=N:;8
difference	X2a6>@
different	VT<DGS
digital	?KG>ZW
dinner	9WMKMR
dinner money	C:aVJN
dinosaur	EQ;6@i
diploma	=6WEHn
direct	:*OpFZ
direct debit	H(6wIQ
direct deposit	4Bt;G<
direct ⏎	;FSEHa
direction	EZ@FHY
directly	8Ea]F;
director	MAKAEc
disability	@FTKL^
disabl	@dXFF0
disabl park	GV]IH8
disagree	P8H?@c
disappear	7F:5]^
disc	G_;]>=
disc ⏎	EbJ[L6
discharg	a>9TET
discharge	W/T2Ba
discharge summary	DFKEKa
disconnection	mDA4D>
discount	TZBGM>
discount £	EHJbKF
dishwasher	ESDUb4
display	>cC[EG
disregard	-84{DB
disregard the	0EBsJ5
distingué	ZL@FIP
distingué .	ZL@FIP
distribution	>C]?KX
district	PCGE>l
district council	>TBQ>a
district ⏎	_9H<BV
dit	Z4]+7K
dit bedrag	YBX6C?
dividend	&7z;AJ
dividend ⏎	>CiFF?
dl	=aGJJV
dlamini ⏎	bQ@SLE
do .	Q9CaDM
do anyth	9/aaEV
do it	^]99QA
do not	)8FmU[
do noth	1hNI<P
do so	cXI89:
do the	C]<;7^
dob	?L>EEk
dob :	DCJHKd
dob ⏎	FO?IDa
dock	SE=WB[
doctor	CYBR>S
doctor's	>_BDKR
document	>DAU<h
document no	EbHKLR
documento	5^?7Fa
doen	*IFgAM
doen .	47S^FO
does not	)TiQEM
doesn't	^-BU9_
doesn't suit	>BIFEk
dog	'Z8^SM
dogs	LS6VaC
doing	3U@ZJ^
doit	XKA?[:
dollar	3N:Rc<
domain	IlKCF:
domestic	aeECJ2
don't	JZTP8K
don't have	6MbOPD
don't hear	EfEGHD
don't let	5OY;CU
don't make	fEB@DQ
don't need	I.a^AL
don't pay	7R?_PN
don't want	JIFD<i
donation	4?>R<j
donc	5OHe=7
done	VLIQ9J
done !	H6bO?B
done .	MK<[>T
done today	cG@KBB
done ⏎	mD>4CU
door	A77Fae
door .	MG/Sc<
door on	C;ZAJb
door open	B>GCY_
door ⏎	HO5PRT
dos	d;87]4
dose	H0;:>o
dossier	^3=V:K
dot	]=YDE9
double	;*5LjH
down	h?*MOL
down .	PRATT2
down for	]L@T<F
download	>a9CSI
dozen	+F9TmA
dr	OHOA?_
dr .	aFL;:T
dr f	HF]QL=
draft	R7Fb;G
drain	XD5E?^
draw	FDe;d+
draw ⏎	S7aBQ;
drawn	c9N.a)
dres	W=AV5U
drill	>cG>[9
drink	HHO;f;
driv	9|JG8'
driv licence	=vIGI.
drive	GQD=LV
driver	ML^=CH
driver :	PG[C@S
driver will	9>d6?U
driver's	EjJEI<
drop	PNRP-P
drop in	WS=@BU
drop off	AW<c5U
dropp	c/>[:I
drove	[OEOF?
dry	IUIC>W
dry fork	SA];I?
dt	i@;:@<
du au	ZT1@X4
du décembre	6>^]E9
du er	3>W?Va
du janvier	71+caJ
du novembre	LCUZE>
du val	9LKUAX
du ⏎	GSPW;;
due	Q*BW/~
due $	tC9@H>
due .	[M(W7M
due :	CRRE?Y
due after	fFADGB
due and	cC@ME<
due around	EBK:Be
due at	Z3:W<M
due back	;7;-:v
due by	Y<JV@@
due date	f<2nC3
due dec	EH?fC<
due december	H6B_FP
due feb	74:A5o
due february	?8/a7X
due for	/NaEJQ
due in	A8]"/l
due jan	Q2)l=E
due january	a?-a4H
due march	N.2I5i
due may	a1;SAT
due nov	OB8aBL
due on	_1VK@H
due to	*Ev%7T
due £	TGf,AA
due ⏎	K("e/a
dues	f+-b7;
durban	O^@XF:
durban ⏎	QX@YF=
dust	4R8Y:b
duty	^WAG>E
dwell	6hGGJG
décembre	V%eIL6
décembre .	@8aX<P
décembre ⏎	WEVN?7
délai	aN;=CM
délivré	ChHGC;
délivré le	ChHGC;
démarche	S7^9@U
démarche à	S7^9@U
déposer	[[CCI8
día	Je,E5J
día de	HT;RBS
días	9_a.6N
dû	T@NTA5
dû :	5H>iIF
dürfen	AcSCA6
e .	e73_D@
e book	AbaBB3
e mail	2ZVa>A
e ticket	;7<OBh
e transfer	LB:h?4
e v	XVQ@>0
each	f9ZBIB
each .	j6P2S9
each month	WF>XBO
each time	PaEE?N
each year	HM7[FS
earlier	He8?DP
earliest	CW:8:^
early	2=aNbM
early .	>AaHCa
early bird	G:5=w/
earn	8Za/<U
earning	/?pGCQ
earning statement	>IeLNA
east	@F4aH]
easter	:U7RJ]
easy	XU>aE0
eat	=Q?;:i
eaux	L62S@]
eaux du	U@8[DJ
economy	a<BI@]
education	5^UDWC
education ⏎	C@GIXa
een	<j9"ZF
een nieuw	<hGFE<
eens	^>E4FZ
eerste	*Oq/5F
effect	AdW<??
effect .	RZWGG8
effect from	<JaEJW
effective	CgLF?<
eft	a@_CC1
eftpo	AHBhB;
eg	AR_2@R
eg ⏎	FS_3@K
eggs	f>49:V
eight	JYZGN:
eight week	CdAFY=
ein	]a?QE+
ein .	aA=EIU
eine	GaEKM7
eine monat	nC;@EE
einen	,SS9^L
einfach	<b6[EB
eingegangen	HG0lF0
eingezogen	X;-cA<
eingezogen .	P<1dB?
einspruch	[CVEG@
either	NR47Af
el	OOEH>O
el .	?e+L>H
el de	FYQM9L
el día	[6=JG^
el recibo	_+*c?3
el y	/Je3>S
el ⏎	NTMX=*
election	49=B@s
electoral	A=DAHh
electric	LIRT@N
electric cooperative	[J>QLA
electricity	QGO-Ha
electricity bill	XF9ALX
electronic	8DT<_K
eleven	XaH8=D
eligible	LG]MJ@
elle	Rg5I;0
elm	O9R9Pa
elphin	n==AF=
else	L[HU=E
elsewhere	;U<KIa
eltern	Z<<DFW
email	%YSfT?
embassy	]J9XFB
embassy of	a?9[I:
emeka	4a4=5a
emergency	eCF@AP
emi	aO5UC:
emi of	N?CcGB
emil	tIN0<&
emisión	J?I;Kc
emp	AHfIJF
employee	6;lCFT
employee :	7=dDH^
employee no	EIiLN:
employee ⏎	HJINNa
employee's	CEIHLi
employer	,JE]Cj
employer :	=V?SJP
employer contribution	?EIFIe
employer has	J@=@Mk
employer name	MIJKOa
employer paye	IIHMNb
employer's	E?DIFi
employment	JUEBDe
employment ⏎	HB@IKj
empty	Bu1OB6
en el	BJf2<F
en la	KAQU3N
en ligne	][FBI9
en met	TGD7QQ
en su	P1XZD<
encina	K=7VD^
encina ⏎	K=7VD^
enclos	?MKS?^
enclos .	SS<]KH
encore	cJ>2?U
end	Qn@-H>
end .	W]CEG8
end date	:oNBD/
end of	Z]8>?N
end on	Nf=D?D
ende	@P7<Db
ended	5GV]DR
endet	AR1"p@
ending	RXLR6K
ending .	kCD.AR
ending :	EEUcO9
ending balance	6H=BJn
ending in	T9@aDG
ending on	ZXCR:/
ending ⏎	F^XK;B
ends	1n/8n2
ends :	@WHESP
ends march	=Z=ATV
ends on	-rBTE,
ends ⏎	OaGE<V
energy	VUO>BG
enero	V&XAKS
enero .	@-a(M]
enero de	S9[RG?
enforcement	bK>SKE
engine	a^E=I9
engineer	6VDHHf
engineer :	=1CUKf
engineer ⏎	FFTHLb
england	8@?]Ia
english	F2?=Et
enjoy	@aGK2U
enjoy the	V<HYEI
enjoy your	7?YCEe
enough	hJU+J?
enough in	mFD9L>
enroll	MNCaE;
enroll in	EJ@eE@
enrolment	a3:>YY
entfällt	U9LXE>
entitl	Ga]5D>
entitl to	>Xc9ED
entitlement	Gk<DDE
entitlement ⏎	?_DIJS
entre	=Ic7>R
entri	[Q236Z
entro	iH+":N
entro il	bJ,";T
entry	TWGJR@
entry of	KBLLNa
envelop	M7V[AN
envelope	aDZ:>9
eqk	T[HFB?
eqk v	T[HFB?
equal	gF<=HK
equipment	6R@AFf
er	;B7KBo
er février	Z:AAWR
er janvier	d>=PD<
er mars	O[??FL
er trimestre	OG9ZD=
eras	8mEDDF
ercole	/V<S<R
erf	[PDWG8
erfolgt	F8m8><
ergibt	]6a5H4
ergibt sich	f9R8J4
erhalten	"%coP>
erhalten .	K/K[BY
erhalten sie	-@kYE7
erhoben	k?.7DQ
erledigt	=?PcB3
erreur	[:?aD5
erreur de	e;?QF9
error	-HG[8a
erst	P9?@Q^
erstattung	1EnCGC
erste	P:Z>U6
es	;ALKEk
es ihnen	B8aAGV
escrow	9HfPI4
ese	Mc?;AA
essensgeld	lA:=DB
est	B0Uf>L
establish	aV>:BL
estate	UH[OC>
estate of	Q?g:C?
estate tax	]LDUL<
estimada	O[;Y;6
estimada sra	RU8WB6
estimado	;WZP<F
estimado vecino	dS?>I<
estimat	SHJ&;b
estimate	T1E1Fi
está	OO,O:V
et	IOUH@L
et le	RGR8@W
etwa	.Oj?D3
eu	4S=ZFT
eur	i-aE4D
eur .	U3b0BA
eur ⏎	iAX54<
euro	f2AcN"
euro .	f,NMU-
eve	R==AbM
even	MD6QLZ
even .	O>;_;E
evening	e?F?DU
event	P7a8bC
event :	]AECa=
ever	B3PNOd
ever .	?8S<Rc
evergreen	aB6O^@
every	=N8FnK
every day	S>CG[L
every month	Ff@P?G
everybody	ULM/3a
everyday	?SABFd
everyone	Me6GS?
everyth	F.J/jW
ewan	9HZDE_
examination	[9Z+>]
example	"]?Mc[
example ⏎	.bCMSR
exception	i:@>BH
exces	KPl<C6
exchang	H;Ld?J
exchange	1O4KbR
exchange on	<U<DEa
excit	eBQ>@5
exemption	X>:RH[
exigible	oBC9EA
exist	=WJZHN
exit	C^F?CR
exp	8dU3W9
exp ⏎	EaFCGN
expect	CCs(7L
expect it	SYWEK0
expect to	=>Y@Ec
expens	MJl4D>
expense	PW?YCE
expir	>x60];
expir .	PGDCaK
expir :	1_C;a6
expir feb	<ZGa;M
expir meter	dALGJG
expir on	A}:2<8
expir ⏎	4dCG_4
expiration	5gD<QG
expiration date	9]D?WK
expire	(s%&VM
expire on	0T6:6d
expiry	=~DID,
expiry :	IeLLL7
expiry date	>nGDH>
expiry feb	LcNNLB
expiry ⏎	BeIVD3
explanation	IC];NP
explanation of	IC];NP
export	8Sl6D4
extend	@x9G?;
extend .	:kCJL=
extend it	BmCFF=
extension	RlI8A;
extension .	_ZE@E5
extra	*Ma@cP
extra .	G<FJj<
extract	>KFIIe
extraction	O<:fF3
eye	J<<=@r
eyes	QcMGD>
f	@Z?]=Q
f .	Z<Ha@8
f ⏎	8N?eCR
face	AN@CaT
factura	I7SW5T
facture	K>9n55
facture du	cC7MB>
facture n	PCE^F>
facture ⏎	R?CNDZ
factuur	D71l<8
fahrzeug	;p97A8
fail	rOI3==
fail which	oTB8H3
fair	">e9Fe
faire	U=UO<K
faire .	::]ZAV
faire parvenir	lCF:FB
fait	6H3GMe
faithfully	H@BUL_
fall	f<GTI;
fall away	3aYcG/
fall due	m>7OH8
fall on	k;K9T9
fall to	dNAFK;
fall ⏎	>@FV@a
fallen	b@B@HP
famili	g<>:4^
famili ⏎	C4@H=p
familial	7Ba=EU
familial du	7Ba=EU
familie	]_HC8.
famille	DQEaI@
family ⏎	TZP9I?
far	fW<:AI
far as	>hLLK?
fare	F65hQB
farm	QN3YFP
fast	%bABO[
fast .	>QLJAb
father	aI?PJQ
father's	P:JOJh
father's name	H<LRKg
fault	2r:a6?
favour	5YiFD=
fd	<RMCIZ
featherstonehaugh	W[W>F8
feb	RM>?aT
feb $	bG>TF6
feb :	X5<;2l
feb ?	oP?AA7
feb and	YNT)_5
feb at	HFEDEb
feb feb	KIB^Z9
feb for	R9b;@Q
feb is	G3BDIm
feb or	OW??=W
feb please	hGFBD6
feb pm	U=CNUP
feb to	B4U5cS
feb ⏎	aRE?[-
febrero	LOK4aG
febrero .	OF307d
febrero de	AaFBi%
februar	GEH;_L
februar .	<PK<YS
februar ⏎	GVAXU>
februari	C?@*r?
februari .	RcF578
february !	c<CBX<
february :	Y0M<;f
february ;	IWD9I[
february ?	eN=E?N
february am	4CDJDj
february and	RHABbK
february at	C1N:@u
february between	AA<@Fs
february for	L^UBX9
february from	[5DF=l
february if	?TKIYQ
february is	LF=aBP
february or	tJ9<;>
february pm	M6<7[Y
february so	OWPO=?
february then	8Z8>_G
february to	O?F;^S
february until	>DKMV_
february we'll	I[5TIL
february will	U<:BF_
february you'll	HeBKFL
february your	9aTY9H
february £	d@JSQ+
fecha	OG7O8^
fecha de	TGB->a
fed	4EgILD
federal income	CKIKMa
fee	h6AdS-
fee $	s56S8=
fee .	b@(I[G
fee for	H=AP_H
fee is	h56MJO
fee of	r=QKI"
fee r	V<AJAZ
fee receipt	<SGiK=
fee rs	V9Y3ES
fee waiv	1ISh@;
fee £	l5PF>8
fee ⏎	87[aa:
feed	@6]]?A
fees	z47Q7E
fees $	aE:U?J
fees and	S5TWFL
fees for	i>6Z?#
fees of	hECKND
fees ⏎	f@>VD2
feet	BRaQW0
fehlt	l9=DH>
feld	?Y<bK4
feldman	_=A9G^
fell	nA:>DI
fell due	n8CCL=
fellside	3a]Da6
female	PXJ?HT
female ⏎	LELJLa
femi	D?Z38c
fenc	d@?GV?
fence	MP_QL+
fence weld	[O^<G2
fennel	;W^X?<
fernand	;RFGG^
fernhill	?<CfGQ
ferreira	MV[RC?
ferry	MfL=@4
festgesetzt	YB[BG<
fetch	<a@5C]
fetch it	7<UBMe
fever	T>JLJc
few	RL<RNR
fibre	:D:YdK
fibre has	D=KFkC
field	X]16:U
fiet	0IJ:h4
fifty	7[BQ^E
figur	CNKMKc
figure	[AaBH7
file	Zh6H>A
file .	i=:6D_
file :	?aK]MA
filed	[I=GJX
filing	g@F6BI
fill	=M>ISi
fill a	DIJJIb
fill in	0JT>Wc
fill up	3]IIVR
film	@XFOV?
fin	>oG#W"
fin de	IcR891
fin le	1T;>a1
final	P8PaTB
final balance	VBQUE>
final bill	3EKeLT
final date	fHI?LB
final day	?I=CcL
final demand	OE:cH?
final notice	J<E>j;
final payment	q<3JB6
financ	=DEFOg
finance	^SV7BB
finance ⏎	[2TOEB
finch	VY7;JP
finch ⏎	O_:<CN
find	A;PORa
find a	49PFRi
find it	:=RX]H
findet	B6T<ZV
findet am	B6T<ZV
fine	k<+a<D
fine .	[=D;?a
fine and	[AA]C9
fine of	jMIEI9
fine rs	aFKEKH
fine ⏎	gOJ>KH
finish	.n'N_F
finish by	=QFCDa
finish on	;j-=<V
fiona	P8EJGh
fire	JHEB9e
first	P8YA[V
first .	CYM>KY
first aid	I^>?6V
first day	FJ=BT]
first half	cGIYA4
first lesson	SVKJV;
first match	W>a@T6
first month	X1U=l/
first of	qG;ID5
first one	kO99CJ
first payment	O;pIG7
first serv	6;AHUe
first three	KDHGb?
first £	F7[^DB
fish	FMI/Ib
fit	ha?<D8
fitnes	4^BOUM
fitt	@<+LsN
fitter	Y<DGa>
five	EeXD1M
five minut	;RHJHa
five work	aB@=MW
five year	0xED=?
fix	aQ<6NF
fixed	Oj2@?O
fixed for	N?HIJa
fixed rate	4_>CPV
fixed term	>cHIKF
fjord	F?A@l:
fk	E:VY>@
flat	JTQ2FX
flat b	bCAKLN
flat ⏎	4XX9NS
flexible	?SAa@O
flight	L:V(Lg
flight from	S<Q>^K
flood	,HZE>c
floor	EIM;Kb
floor ⏎	?>ILWa
flower	H=WEC[
flown	Xd;B=4
flu	8L>>?k
flue	UO:V>F
fly	;o6WC<
fly to	IQGX^8
flyer	<T?Df3
flying	OO=<a:
fois	QBPTU0
folder	7P]BFY
folio	2=PPGf
folk	SZAXX<
follow	aJEP=L
follow .	c9=QDP
follow :	H:_JNR
follow account	GDKINj
follow by	HB^T?4
follow on	WSAYK>
follow the	>aHRI@
fond	tC9/=6
food	HU;RGX
food ltd	M=XHJT
food ⏎	NN@DH]
for $	6BVJo#
for %	::B@o4
for .	l8EL:B
for :	KUE[L=
for a	;j<FXH
for all	CQ@_T>
for an	@Q;A@f
for another	[B=O5_
for anyone	59FEr6
for april	@DNQDc
for beginner	EUM8GT
for by	:=Te8K
for choos	]N@MFK
for christma	OE[HV:
for collection	LN];DN
for days	<[=6eA
for december	cB7ZEK
for delivery	2;8TcY
for each	ad@>I=
for every	TF>8OZ
for feb	e:Y9<=
for february	I27fF[
for good	g[@A=2
for has	FANeD:
for her	KcHLF<
for income	CG@[JX
for information	<:9<Er
for is	j8B@AH
for it	_.t.;0
for jan	a9P@>R
for january	_5;XJI
for jury	CGGLKi
for lett	:_HGJQ
for life	@2IHQl
for march	U4<W>Y
for me	]6BFHa
for money	G/NUFb
for month	?c=LV;
for mr	UP;HKO
for new	1Q;MjD
for next	W:A;=e
for noth	:YDFRQ
for now	VM=9A_
for october	]HG[K4
for on	D/44q<
for one	Ha7ZS5
for paying	.LArL@
for payment	Z<,b;B
for renewal	2TBYXO
for six	?dPKH@
for spring	Z=CBUV
for stay	?FB=fJ
for this	KeV=M?
for those	?;QBCg
for three	FgXP=/
for to	FGG>Jf
for twelve	3hUB<A
for two	%~M0C"
for up	>Ha@>V
for which	eX8GKB
for work	2lb:D9
for year	=VCEAZ
for you	UKaDDB
for your	]Q;ICW
for £	CC4Iy/
for €	M9OY[9
for ⏎	Q;ELaI
force	<h>?AK
force until	FaEEFH
ford	CSB@XS
foreign	?iEKJ<
forfeit	a[5@Q0
forget	&J4w;F
forget about	C?CkF4
forgiven	;@>m>/
forgot	]HZED;
form	7DDD?~
form a	KjMKM5
form and	?GILLc
form by	35VEGk
form no	@8XFGa
form of	C9NaIU
form to	2PR@Gf
form w	aHPIGF
form ⏎	VW;H>R
former	?WTLaK
fort	4[EDWP
fortnight	YUU1>A
forty	=_KWX<
forward	?>TT@a
forward to	QLQ>KS
forward ⏎	<BC?Lm
found	MiJLJ"
four week	TJnD>*
four year	@m>TG2
fourteen	e>HND@
fourth	cSGCG<
fr	%J@BFw
frai	EK2NSS
frai de	JL?X[3
frau	DUKX@H
frau brandt	FZLK:H
frau dr	Y^@DI6
free	*E73~U
free .	@S4CS_
free childcare	K];QFK
free for	N0>B^_
free hear	?AFKm:
free month	OY:B7X
free of	=L[:5Z
free on	2aAAIY
free to	.]>C_H
free ⏎	626;v5
freehold	fD?@KQ
freeze	TEBZO2
freiburg	;EJ[JV
fresh	:jSM?C
freya	uB@?A:
fri	@00X*p
fri dec	XF>FCa
fri feb	F<Ba8U
fri jan	X<<C>d
friday	Y@h21N
friday december	S@Z=@O
friday february	@OdEB5
friday january	MOLB@Z
friday march	U>^=BK
friday th	V>V@EN
fridge	:8PL9d
friend	IE4Um@
friend .	dHCF;J
friend of	7<3Mh_
friendly	fDB=LJ
frist	dS(F9L
fristgerecht	IaB?HJ
from	@MIO[Y
from $	)99ZoD
from .	F7S;El
from :	;WFONV
from all	]>]L@7
from am	4?B<Aw
from april	CZIC9Z
from december	PGO'WS
from feb	8AQFaX
from february	BJ==]]
from jan	<O_HRC
from january	NEQ5aK
from june	9QFAKc
from mar	TAR?_K
from march	P1BRQa
from may	9?]EUZ
from me	YNC[G:
from midnight	B@HCBe
from monday	;EGXM^
from month	EHKJLb
from mr	ZJIXN@
from mrs	>AL^^A
from nov	>=SXa:
from november	3<oPAN
from october	<>e@FM
from our	8SaFaJ
from pm	5@GB=t
from r	2O=CgC
from september	P:TXH@
from the	[V6?>Z
from then	LbB@S=
from to	CB6LRe
from us	R5VTCU
from you	WcCDBB
from your	ZU"o6<
from £	+R4I~0
from ⏎	=_DS9Q
front	Y@S:?V
front and	RU>LZ7
front desk	LPX;>S
frozen	YG^?@@
ft	BW@WW@
fuel	a;V5c+
full	ANHaKJ
full .	3NCSFf
full amount	mJF7>G
full by	o=J5S>
full fibre	A8GEjS
full on	FD=cLO
fully	.ACpX?
fully paid	2TFn;5
function	ML<G@a
fund	WN_C;>
fund $	^FFV@=
fund .	ZN9;GV
fund hour	bKFGLE
fund ⏎	2:qGAR
funeral	c?2eT5
funeral director	oF9JKA
furniture	<EXAFc
further	UEG[=O
further notice	dBD;AQ
further to	5=WbIS
fällig	SB6R.Z
fällig .	pW)'B/
fällig am	P2@W:S
février	QK(5aR
février .	Fa0GHV
février à	U7@:=d
février ⏎	VP<;UG
fête	CO@CVU
für	]PK2MB
für das	lS/<B4
für den	UL4V@H
für die	XKM2=S
für ihre	]RLDK<
für sie	?_?@_4
g	7Y77YY
g .	WM78KS
g ⏎	;_S?WE
g'day	6_U:GP
ga	bQ9E:M
gaat	U56aY*
gal	m;7=M8
gal ⏎	eFBN@A
galette	F5/WaH
galette des	I@<4XX
gallery	R?ACFd
galway	RLT:LM
galway ⏎	NGW<MR
game	Q_;2MG
gap	]c@>E9
garage	PT5L4X
garanti	V5;XGW
garantie	2o^07,
garden	WAHK>T
gareth	EdDLHG
gas	QU.JIX
gas bill	iKMCN<
gas main	KELMHc
gas safety	I[B<EQ
gas ⏎	V[DY?<
gate	QaF@NE
gate .	ZVR<4I
gate code	]5FSCP
gate on	JPWE<a
gave	4aVEBT
gave us	?OVBPW
gave you	6pEHF6
gavin	BN>dIB
gaz	J8?T?g
gb	AYKGR<
gb ⏎	?pHFE:
geachte	[>H1QL
geachte heer	CUS=Z4
geb	;U:?E^
geb .	;U:?E^
geben	]N6=EQ
geboren	BKW:3W
geboren am	;OQ?8Y
gebühr	e49YB1
gebührenbescheid	lB:>A?
geehrte	7JWSKR
geehrte frau	9H[VLJ
geehrter	VQ>Q>J
geehrter herr	VQ>Q>J
geen	S-)-Vj
gegen	a?N:[-
gegenstandslo	N=;fH7
gegenstandslo .	N=;fH7
geht	Z6T5FZ
geld	j-NK=/
geldig	-h:8^1
geldig tot	1[=?a;
gemeente	DVEU9Q
general	1eCSKR
general insurance	CaYGHC
general meet	>HFMJf
generat	X^;PI5
generat receipt	FGJaLA
gennaio	V7ZRD1
gentile	<R1I;_
gentle	fSDEL9
gentleman	CEGWLa
geoff	U>DYLQ
gern	Fg8UC;
gesamt	iC<=BB
gesamt €	iC<=BB
geschlossen	K=@GBd
geschlossen .	K=@GBd
get	F9a5o<
get $	8?eGX=
get a	<FGHl9
get in	79_@:e
get it	kIH9?E
get on	;[b@Z9
get the	AXT/aJ
get to	Q>CIJb
get £	?4n=aC
gets	x?A-J<
gets you	PbZG?9
gett	;aP9SM
geyser	RBDaK<
gibt	D:;<^a
gibt es	7FBDaU
gift	"q9Q;O
gift card	,cKJHN
gift voucher	=l=:9;
gilt	=k37@Q
girl	a31_;>
girl hostel	T=9_F@
giro	Y:3[ER
giro .	H>D]LP
give	Mf>BDM
give it	:]RR9S
give me	3]ARCZ
give the	R]B;<M
give us	4oEJD;
give you	aBU4a/
given	R[<ANO
given name	KeLKKA
given to	E<;?gO
giving	:?aAWU
glas	YKS>PA
glass	Q259Pp
glycin	M7VQ<M
glycin ⏎	K7VS>N
gmbh ⏎	FI6MBa
go	^L5FTM
go !	[M2[:8
go .	IN0Uc:
go ahead	=ME^a<
go back	QIQ9WO
go by	aZDJQ8
go on	Qb8HKL
go out	HFN9UW
go to	O>TB<e
go up	YQH;UG
god	V=>[Y7
goes	K=eLHD
goes back	D>V0ZJ
goes on	'LPgCV
goes out	a<KIEP
goes to	y0Y49/
goes up	5DaMRL
going	Af^Ac"
going to	bKJMD5
gold	X@<UOM
golden	SHBLa8
golf	Ua8V>6
golf club	a>BZBC
gone	/eGJXB
gone .	:EEa7b
good	>iAJMC
good .	CfHADH
good for	+x>7WA
good news	U@^OHF
good on	gRAGA6
good through	3X<QaA
good thru	>YCHOO
good till	9KJFaV
good time	GFFHIb
good until	=j;-IG
got	?JTh3I
got a	RH13P[
got it	R<8iA2
got your	JK;^9R
govt	KEMLOa
govt .	KEMLOa
gr	BTaQ@>
graag	e466;W
grab	>a<Ab6
grace	lO=7;A
gracia	GK:f:2
grade	gGQD?7
grade ⏎	[=QLEN
graduation	U@IFI_
grameen	?R?CH]
grand	L1@PcS
grand total	KJG<Gc
granite	Sa><FU
grant	2di2K9
grant .	Km4>CD
grant on	I[ZEL=
grant ⏎	HbMFGA
gras	Z52EV[
grateful	m<ACI=
grati	"D?.pK
gratuita	OI>>]K
gratuite	68B6Qi
grave	ZbABG:
great	ZY:YR0
green	Od1JHB
greenhouse	Y>MVGK
grey	7HPV@c
groet	AhO2<A
groetj	]11:9e
gros	HEf;CG
gros pay	BLbLMA
ground	_:-5Ma
ground rent	w<88?7
group	[G.B>f
group ⏎	i6;?HW
grove	?DFITe
grower	3Am8<J
grown	Z8T?;U
grundschule	S?>>@_
grundschule am	GDBDEc
gruß	Oo/<B,
grüße	0^>eDC
grüßen	@ONEKa
gst	g6DSZ-
gst $	MB;W^9
gst %	[YLIM=
gst ⏎	h7C<ZB
gstin	KOG>I^
guarante	3X<OLV
guarantee	;k906Y
guard	aGIDYB
guichet	cZBAJ:
guildhall	SCJ>BY
gun	UX;aF<
gunsten	F=fCA;
gute	1BVT9a
guten	OLLM?Q
guten tag	OLLM?Q
guthaben	":x[>:
guthaben von	:GhDLL
guthaben €	,?a_@>
gutter	>84HkP
guy	fDCFEA
gwen	;AU@;e
gym	QKB?b;
générale	MDAAHa
gültig	%k11VB
gültig ab	B^CE:M
gültig bis	9a;@Z0
gültig vom	9f;7U3
gültigkeit	>h?;HJ
gültigkeit .	AaB=JP
h	Q-LV:a
h .	Y3OL5U
h in	DGGZ_?
h on	[E:SJN
h à	:H@CDj
h ⏎	NBH22q
ha	=(ia;;
habe	]84>Da
haben	KSUCI?
haben .	GR;YDJ
haben sie	K:d8AM
haben wir	GS-JB]
habitation	VV?<EQ
hacer	37ca99
had	[L;BOO
had a	WH?CXK
had been	PRMXF=
had no	dREBD<
had to	;GeIFK
had your	^0T7XD
had £	bA7EIT
haddad	BTG?Ga
hail	=F^FFY
hairdresser	aBB;CT
halbjahr	WN=>BU
hale	F@IX[S
half	n/@Ld/
half $	rHE@C8
half hour	:O?_X<
half now	WDGHa4
half of	VDD[;7
half off	<=JFl>
half on	N@a7AT
half price	FD8.}+
half term	VE;Ta?
half was	qJ=?F>
half year	g39<@a
half yearly	aFUBD=
halifax	OOS;GN
haliford	aSCDZ7
hall	INN7@e
hall .	Y@a=CH
hall on	JFDPFc
hall ⏎	Z]8;DG
hallo	OZ[N0"
halv	aED:FZ
hammer	WIMX36
hamper	3<P8[Z
hand	^SKK8I
hand by	dXDKL:
hand in	WX<?KH
hand it	@AfT;D
hand out	S6K:>c
hand over	dUF<B@
handl	[D:YE?
handy	HXa6@:
hang	5_QY;P
hannah	3GS4Ci
happen	pF<@:J
happen .	O@RWHO
happy	PjMP":
happy to	cA@GAO
harbor	@GJRK^
harbour	CcBQO<
harbourmaster	X:?ZC@
hard	fH9BAP
hardware	H?6bW0
harold	Y?>HGc
harrogate	GD]JW@
harrow	;KFBIi
hart	BFaGJU
hartley	aaCEH9
has	IMNf>N
has a	A/S7Kp
has already	S/K6Al
has been	=;PpAT
has chang	C_>ZGG
has come	9CK_QY
has gone	5h9]E?
has no	]OF=HL
has not	jIR6G8
has now	L>aWCG
has paid	AMGaEK
has pass	A_ZGJ@
has reach	6DDZaS
has to	nU81=?
hasn't	hbA1?1
hasn't been	^b8=C:
hasta	XW(=TC
hasta el	TT4COI
hat	Q2Wa6<
hatch	]6GYDL
hatchback	]ZL@A7
hatchback ⏎	ScCIC9
hate	Go?>D7
hate to	KjDDC>
hausverwaltung	H3hP=5
have .	ETcEK5
have a	VL,QFX
have already	U?DVK]
have been	,YQhS<
have gb	:FDGR[
have gone	7rBGE4
have had	La=HHU
have it	QaU8AF
have no	VaDOI<
have not	h@CFEH
have noth	7TYcL:
have paid	QA_1?P
have receiv	J7fBED
have the	DT[QD<
have this	lRA=G9
have two	>JHGbE
have until	bL=LU9
have you	MD>If:
have your	a?>=H^
have £	I8]A?R
haven't	Z]75IL
haven't been	RaIDFC
haven't paid	j@DLK>
having	NUMQ?I
hb	ZGIL@K
he	T8WM8S
he is	_>DCCZ
he'll	"LLU?d
he's	NHR9:]
head	c]@FJ2
head .	^C>Aa2
head up	Fp?A75
health	B]N8=a
health form	P9=<El
health fund	A;aXFS
health insurance	IkEGJ9
health medical	IM6CFc
health plan	aQAGLJ
health ⏎	TWB@GQ
hear	7]FJPX
hear about	;>LYKa
hear from	?aA<OZ
hear noth	<aWJI;
hear test	DBGLgA
hear ⏎	5U@HXY
heard	>eN5IL
heard from	HdU9>:
hearse	W>@]HB
heat	<OXMLO
heat ⏎	gQO=F7
hebben	Z56T8O
hebden	@JSYBS
hebt	HOGZ:J
hedge	JNAZ@U
heeft	JCJZ2I
heel	MX>AOK
heer	9TR:YQ
height	QaBODC
held	H6T3aX
held in	;=AGSi
held on	7;TAMf
held until	b9A:^3
hello	HT[L9N
hello mr	VHW8EQ
hello mrs	6UcVF;
hello ⏎	U2F[IZ
help	UOM3ZK
help ⏎	YFTBG@
hemi	;e>YC8
hendrick	7:_?F_
her by	7aFJDQ
here	dHJ3Y:
here !	SD=FWR
here .	aRJ9O<
here by	u<8AF8
here's	i)K.a?
here's how	]?^5F:
hereby	IAE?Jk
hereby certify	JFLJMa
hereby given	TBC@K]
hereby summon	>KNNNf
heron	ENN@TW
herr	WZO=/@
herr yıldız	[B8@G[
herrn	DUAaD;
herzlich	58GAIp
het	hHC7&V
het bedrag	i/Z2B1
hey	UXAVC4
hh	8VTaM>
hh ⏎	?UG]N@
hi	aKLR5N
hi !	Jk9U66
hi all	hGBCDE
hi anneli	Xb3?9H
hi bronwyn	<XQYBD
hi its	S:ALI[
hi tanvi	lC<;=<
hi there	EOBMaC
hiermit	JY:;BU
high	WA;@ZW
high commission	YWNKC3
high school	L7DUDd
hill	c/2BX^
him	];JM;O
hire	pa/.K3
hire of	^VFEG@
hire £	s==;80
his	SSDRG?
history	F;9dGV
hiya	DaOXH5
hm	>UE,Db
hm revenue	IMH9Md
ho	EkJE@@
hoa	M<H[GT
hobart	VN47^C
hoeft	%"Rn<Q
hoeft niet	;3;gFP
hoekstra	Ma;]@/
hoekstra ⏎	5b=aC2
hola	GXJ>IK
hold a	JH6aCS
hold it	W:OAUK
hold the	bGQ@CD
hold your	pLE==)
holder	>_Y?>L
holder :	EdLM<<
holder of	PPaADB
holder ⏎	8;gB?Q
holiday	J9nIGC
holiday .	a1a5AO
hollin	E:>GGe
hollow	eCHQ;B
home	[B=POQ
home .	J6W?:f
home and	bODFI<
home in	3OZZ@Q
home insurance	=[GaN;
home january	M<IG=e
home loan	YUX=E7
home on	k@48>X
home ⏎	aD1R9X
homeowner	WRFWa&
homeowner association	aCNVB1
hon	_Q<J=K
hon .	_Q<J=K
honda	TD>7Da
honour	[^??@:
hope	REUL=S
hope to	;HYBE_
hora	KP=BCX
hospice	dAD>@V
hospital	K99a<a
hospital ⏎	Y44Z?S
host	_a@B@9
hostel	Z4TT:7
hot	.gS9QB
hotel	G:cFLI
hotel ⏎	X7^4^L
hour	GTb8EM
hour at	I;UaEC
hour free	?i<8UD
hour of	H[ZGV1
hour £	tJ@5J:
hour ⏎	nR?H?7
hous	MLh<N;
house .	EL/K]P
house ⏎	QHG8]H
household	Q4I8Pd
householder	:9CEeT
householder ⏎	CAKIj>
how	YPP@?O
hr	1Zb/a@
hr ⏎	=VQBYF
hrs	@G]2>]
hrs ⏎	GJb9@K
hst	hAG?U?
hst $	lFG@FA
hugo	>=Y?Cb
hui	R9;V[K
hui min	K9=XaN
hull	CaBRV2
human	BOEHIa
hundr	::Fc@_
hurry	R5N>f4
husband	7j>FJD
hut	MU>_AH
huur	W0>OA[
hx	5aVCG[
hydro	dD8MG;
hydro ⏎	[G>RH@
höhe	L@aND7
höhe von	L@aND7
i	iWOD<>
i .	?XJLLZ
i am	@OW@F_
i can	GhGII@
i can't	bQKDE6
i certify	JIJNNa
i come	m8<?C<
i do	fX@DB0
i don't	eSAIE:
i e	bI>HQ9
i know	_>HGLO
i must	CcVDJ;
i need	fQ>FF6
i owe	2FlCEF
i shall	YaJLK9
i will	MFX:GT
i'd	oGH99?
i'll	J1tHH:
i'm	cA_M65
i'm afraid	K_[GJ;
i've	WFIV2S
iban	V9X3CV
ich	aN<G2L
id	DOIDGf
id .	X9GXAR
id :	99N;Iv
id ⏎	2dRUFM
identity	BN=@Cf
identity card	HLCBEa
if	aWA=TP
if any	DLMY<S
if it	RO]A9L
if it's	QiD@A9
if not	e5:0g7
if noth	XX^<C3
if paid	lA=>M?
if receiv	VE?>H^
if that	^NU:?8
if that's	[9@DF_
if the	aX7?=L
if this	~0'+?>
if we	]a?<O6
if you	<^D8_Z
if you'd	@QH9Cj
if you're	cE8R0K
if you've	FK9dX/
if your	H7KL]Y
ignatiu	F8_@;Y
ignore	:-AwX)
ignore the	&A:~G3
ihn	WWF=DI
ihnen	17oLGO
ihnen bis	1?r4D9
ihr	1cY1@T
ihr anteil	P=NYH?
ihr konto	-CqACC
ihr vertrag	CDGHLc
ihre	AaQF1O
ihre kündigung	3m:?EJ
ihre zahlung	Z=AWEC
ihrem konto	X8YQ@2
ihren	=DS.YY
ihrer	%XR]QD
ii	LMS8C[
ii ⏎	TOV:HH
il	OP??=S
il .	A/WY9U
il ne	;TA=^N
il sera	2OT?aN
il ⏎	O1QQ8R
im auftrag	?[?bK0
im vereinsheim	a>R@7=
immer	O3NQ:T
immigration	M=8-Ar
immunisation	@<IJDj
imogen	8NiCAJ
import	_Z<CI:
important	MM>HV[
importe	d%HQ4A
importe :	c=P:@:
impos	hKH=MG
impôt	UBS<DT
imran	X?T>VG
in !	DBfVC,
in .	[9:VUK
in :	i;DQ>C
in ?	RCVFa6
in a	YD>PYG
in advance	pP3IA-
in all	]V?EJH
in an	nK<CR1
in and	aJ5XDE
in any	5OA9^]
in arrear	y;6;F@
in at	IV37JZ
in before	b<>SQG
in by	o<;IT5
in cash	BTQb>0
in credit	I1jYF4
in de	+P0VXP
in der	I<WE?a
in die	Gd6>EL
in england	<JLKNh
in february	-JVPEY
in for	JO?@H[
in force	>h>A@I
in full	>MJi<D
in good	a@B?EZ
in hand	JW<aC6
in höhe	L@aND7
in it	_a?@@7
in january	l127NQ
in march	=]DXED
in my	fB>??T
in no	>PTCTV
in october	b<I@HM
in on	0/BqUR
in one	wC<O=1
in our	UC[8OF
in person	OZR@FJ
in place	:QEFaU
in re	OB^;IF
in solidarity	A43eAa
in store	BA9<bU
in the	S?JFMb
in them	NS[?>G
in this	bUOJI9
in three	Q<RaN;
in time	?PPWYG
in two	QOU5R:
in with	8[WIX9
in writ	.R9C@j
in your	"S~>RB
in £	@@R?XX
in ⏎	^FF6<Z
inc	E>LMgJ
incasso	X37];J
incl	[<=QPQ
includ	USZIW)
includ .	X^X2Y2
includ ⏎	>bKIa>
income	L7TKJa
income $	HGaUJ9
income tax	B?MTI^
income ⏎	BFBJLg
increase	-QaQ>V
index	:YA[FT
individual	HGIKNa
infirmary	S:JHIf
infirmary ⏎	U<JHMa
inform	;Y<QZS
inform that	WaGIK8
inform you	9OJE]X
informamo	Ra:MB<
informamo de	Ra:MB<
information	4:4LF}
information only	<I=aKa
information ⏎	C:==Gp
infringement	K?:gG7
infringement ⏎	C@<gG=
ingrid	8S_JXO
inner	NW=Z?9
innerhalb	aC>BFT
ins	F<SA_M
inscription	^U>6W3
inside	;b8XRF
inspect	+aLRAa
inspection	HaO7:U
inspector	9aABA[
install	5_?:bG
installation	55W>^e
installment	n5.]B(
installment $	_>5WA;
installment agreement	a@@XJ9
instalment	t%'jB(
instalment $	jHIEFC
instalment is	qB;=L>
instalment of	O24gM?
instalment premium	]?ISMD
instalment £	LAZ=BT
instalment ⏎	hC?GC@
instead	1;RRNg
instead of	1@PLTb
institute	W6^@JE
institution	AaF?]L
instruct	lC>=H?
instruction	5aNO@I
instrument	I=HGMg
insur	Im@;Q>
insur :	2_=CH]
insur person	HdMJIB
insurance	GqL?HE
insurance $	G>Y;I^
insurance :	FcMLNA
insurance broker	?X<UW7
insurance number	CGEINf
insurance paid	SCXNK>
insurance policy	;iHEK@
insurance ⏎	EnXF>2
insure	9DNM_Z
insurer	=g3]=B
int	aD?ILT
interest	gGb-@D
interest $	b6W<HK
interest %	URYJJ=
interest .	jU9E@9
interest at	X[BFC?
interest free	ZZEEQ;
interest from	N<^CIK
interest of	aAZ:I<
interest rate	eT6QG<
interest runs	rD8DD?
interim	RG_CF<
interim dividend	>HaJHG
international	>R9]ZG
internet	YZZ1P)
interruption	FAG<Gi
interval	@JM^MQ
interview	IO?SFY
into	<^p3E:
into a	UTKEL<
into the	KXL8IP
into your	"7~6A/
introductory	5aBA_9
inv	T=Bb:-
inv ⏎	^F7RE7
inventory	a@QHIF
investment	6K:DYf
invit	28X?Sg
invit to	?<FJXa
invitation	L6<9lB
invoice	i62o?9
invoice .	77TV[[
invoice :	VGDZJ;
invoice date	o@7-EO
invoice due	6E=tD4
invoice for	r=:PE9
invoice no	X>:BGZ
invoice number	=JF8Jk
invoice to	eJI@KF
invoice ⏎	t>86=S
inès	6MWP?S
iqbal	QaPPG>
ireland	SQP@U@
iron	XG@[AK
ironbark	>PNMaD
irs	PF=KJa
is $	WRh,J+
is .	M0R;:l
is about	AkXHF.
is added	bFPKG4
is an	A]JO@U
is and	R8DFaV
is at	g>:>IJ
is attach	>ZOaD6
is back	9XA>[M
is being	%Kg<TO
is book	DW3?A_
is cancell	6DBlLA
is chang	=L8k?C
is charg	bLKCMI
is clear	lD@:HC
is clos	0W;f?P
is coming	OOO>RO
is complete	8G]WAM
is cover	WP7BI^
is december	q>BDB9
is due	@>]5/l
is enclos	WD>aKL
is expir	XVFC@>
is february	gLA05I
is for	4=GZEf
is free	?8<8]i
is fully	<LEhLD
is gett	G]?EWN
is going	TKbB;3
is gone	6QW[@S
is good	/v@>7J
is held	>;CH[_
is hereby	<QEILa
is in	?DYOJS
is january	@:]7OX
is lost	Jl=>98
is march	Z8?];G
is nearly	?sI>G)
is no	@LZG?U
is not	=OQ_IL
is noth	%8eUJc
is now	N(Ha?[
is on	?;NAdW
is only	HqD@90
is order	XFT<HK
is over	Kr=8M)
is owed	5EWaHT
is payable	87_L<d
is r	a=;aI7
is ready	H+55>u
is receiv	v<<9K<
is register	MaLEIH
is replac	^DJ;IP
is requir	OY9YF@
is right	;JaBBa
is runn	;ZE[EO
is still	aPN3:N
is switch	EhJAFA
is the	@kHJ<I
is therefore	1SaBCP
is to	a<NJCW
is up	Bf0VK4
is valid	9qFT@=
is very	<aCWKH
is void	XOGYI9
is wait	6=WET[
is what	eR>CKA
is withdrawn	LA>fD<
is wrong	@JPKM_
is your	#Yr7TB
is £	~+:M>*
is €	w?8:E6
is ⏎	]C;9FY
isd	^?BEBX
ish	OL;=JU
island	6?ADdN
isle	6aaSHH
isn't	UMW2DQ
isn't a	ED>=Gi
issu .	?8>jDX
issu :	A[L=HX
issu at	H?IJMc
issu by	LSa<JA
issu for	.V>DiF
issu in	:[@]C@
issu on	XYS=G<
issu to	WLFDa>
issu ⏎	Sa@RBG
issue	Oa=FHN
issue date	b[H:H@
issue feb	HkLKH:
issue of	>IED[[
issue ⏎	>oGGH6
ist	KJLa6B
ist am	[>"^@F
ist bis	LaJ=BE
ist damit	7ARcD:
ist nicht	AQ)bEJ
it	_UVG@K
it !	V6=P;b
it .	@^OK@S
it :	cR@;GH
it ?	aOT==9
it again	EaL@BP
it all	QHW@CR
it and	aYR89>
it any	GE@aGT
it arriv	nF9=LG
it as	CCVfJ8
it at	OTa?U.
it back	+VaS@T
it before	eZE;K+
it but	ZNBCZ<
it by	c4N88Y
it came	6Nj?@?
it can	DYN;b/
it can't	8XZGHI
it come	cJRAB6
it could	o<>GJ@
it does	6UdCJL
it doesn't	B@X_GR
it finish	4MA;>h
it for	?hJFT7
it goes	KU_V72
it hasn't	UaPAF>
it in	VDQT8O
it into	BYdDK8
it is	XXG4EU
it isn't	=Zn?@0
it look	e5@RE?
it now	:?D7Bo
it off	aH;Z@8
it on	LA_Z5>
it online	XIFI@U
it open	=WIGQO
it out	HFJ]>U
it right	aQWIK9
it should	LAjFB;
it so	tL:=F9
it take	IDKKMa
it through	hJBA?;
it to	]LU97M
it until	KKS=NR
it up	bIN.=S
it was	L?J_>P
it will	?JRRMV
it with	]M]8C5
it won't	Q9L7He
it'll	P=]KIF
it'll be	T,j0J?
it's	QeF;JE
it's been	<SUAYP
it's due	aVV@G5
it's gone	=RCDQY
it's the	FeHG?J
it's your	;E^ZQ>
it's £	ZKP=S6
item	DBUM0X
item :	GG[WI>
itemis	OJa>KB
its	EcZE9G
its door	C;DHUd
its end	=hGKC;
its way	IVp28'
itself	cH.^9?
itself .	VVGVA7
iva	A?5]@]
jaar	'Xa5<Q
jab	>D;R>^
jahr	R[H8:N
jahr .	;aGFHL
jahre	7^EC=Y
jahresabrechnung	YCWBG<
jahresbeitrag	z;31;5
jan $	^AOO>-
jan .	aGTD;G
jan :	P07];Y
jan ?	rDG?D9
jan am	D=_;5]
jan and	8NBWaS
jan at	T9F8Mb
jan is	LQ:_D8
jan jan	F>a3E[
jan mar	lDC;DA
jan so	F12o@K
jan to	I=K9dI
jan £	G<BbR:
januar	T&U=XW
januar .	U2LUHL
januar auf	<AfHHA
januar ⏎	AI?EaJ
januari	@<U8XY
januari .	?QXZ;1
januari op	5@j>HC
januari €	.Sd:>R
januari ⏎	Y?JTB>
january	Q<SKT[
january !	EFFIf?
january $	XCM>IW
january .	V?XHLT
january :	P;KP9[
january ;	SWAH<T
january ?	rCI?<:
january am	<=CGAp
january and	D<?HgZ
january at	II6<Vc
january between	<BVEIa
january by	A:B_YL
january for	HMS?g-
january has	1SHoI:
january if	X>@>9b
january in	YB=7@g
january is	KFDbGC
january january	@BDIBg
january no	7<BSaW
january on	5U@ZZP
january or	T>9KTY
january pm	QBA@Ab
january r	[HAZE<
january so	U,2UfH
january the	P+9Q9j
january then	WDVDU<
january to	%LRBkP
january until	F?KLJf
january whether	F>QHG_
january will	i@@TJ?
january you'll	;T[JDH
january £	a9NZ:>
january ⏎	G>JFOg
january's	NSa;V6
janvier	A4GaST
janvier .	HMBb/M
janvier au	E=51dS
janvier ⏎	]D3GPP
japan	YUOIJ<
je	1VX8:X
je vous	a6Y7DT
jean	RN]A@G
jeevan	S;Q[MB
jess	L?CVHa
jeudi	GTV8BT
joan	@>LcES
job	TNXL7E
job .	7O[bI9
job :	JIQ:;^
join	(BL>sX
join fee	C=CAp8
join the	;IIIbR
join us	>TSHFZ
joinery ltd	MIYVG@
joint	<WUADT
jona	I]3Z8F
jonna	UZZ8D/
joseph	@:ZGG_
jour	NI.HTN
journey	CGY?B^
judg	4@a;@]
judge	^@FEKS
judgment	KCFbEK
juin	1i9<9R
jul	UCV7EY
juli	1]IRCR
jullie	1S>?>i
july	OGQO<W
july .	Z3WK@T
july to	c@ZI@3
july ⏎	POEH;a
jun	HjA-1Y
jun ⏎	JW@SHP
june	?L?DJs
june $	S@=ZKP
june .	KQ5KTV
june and	LJL=PZ
june ⏎	CO@<Dm
juni	ES=RVN
junio	Z^79DC
junior	n8CQH/
juniper	LK@M@^
junta	ZC>aH4
junta del	ZC>aH4
juror	3CaCGd
jury	/?dCEd
jury service	=@ZEJf
jury summon	ECJLHb
jusqu'au	=N#"fY
jusqu'au février	KaE@<K
jusqu'au janvier	EAA>i5
just	=c>VV>
just a	OaKHJ@
just to	:e?IAO
just £	;CCHl=
k	DaQQ;H
k .	CTY:<W
k ⏎	Gl[:?:
ka	6k<7BJ
kaap	ZO=?AP
kaap mutual	ZO=?AP
kan	aS/)4R
kann	e=A;?M
karte	;i8RU,
kassel	@MDDRY
kassenwart	NECaH:
kassenzeichen	mB7<C9
kaution	N7i6E6
kaution von	R9c9H;
kd ⏎	eX@DHB
ke	[:YGKL
keep	Ua:EAV
keep it	^a>?6@
keep the	dLK99I
keep this	6GNVK^
keep you	GpOEB1
keep your	QX3.[S
keeper	CLAIFc
kein	[GS7O0
keine	.aAUNI
kennel	QQ=W?O
kennel ⏎	HC@YHX
kept	IY4R6]
ker	^DD:CS
ker voaz	^DD:CS
kes	aCIG^7
kestrel	KMXZ>:
kettle	X6LL:_
kev	6T@a^G
key	Q]14MR
keys	Vs6V9"
keys on	;hFIH?
kfz	UGLZ@:
kg	#NPYa;
kg ⏎	/MZ[Q0
khumalo	cF:EJQ
khumalo ⏎	cF:EJQ
kia	3JOQYJ
kia ora	3JOQYJ
kid	dR;A9J
kids	<B0UhG
kies	KF-_7T
kind	OKaN>E
kind regard	?A?aFY
kinderen	D1:;[_
kindly	tM=IA:
kindly let	r=ACI8
kindly remit	fDHHKF
king	]9;<OS
kirti	^]>EG9
kirti mandir	^]>EG9
kit	;BF]XR
kita	iV4:C:
kitchen	<UKQ^C
kitchen ⏎	4U;9XY
kl	aX:/CQ
kl ⏎	da;8D/
klaar	/SU9Aa
klasse	DN7:Ba
kloofnek	TE=SHV
kloofnek primary	WG=UIP
km	]C;L9O
km h	fBBQD2
knee	T;=XHT
knock	aMK9U1
know	?YK5Ae
know .	G<VI_Q
know by	%Z8E9r
know you	9aaAS5
know your	^T>JN=
kommt	5Qh37C
komt	TOU4@I
konto	N1y@4'
konto .	B8r9=7
kosten	^>E@>V
kosten €	bAO7F=
kowalchuk	JT[a@#
kowalchuk m	IFcAF<
kowalchuk ⏎	XW9a<-
kowalczyk	AQa9=S
kowalczyk ⏎	@N=FF_
kowalski	[F?ADY
krankenkasse	GAd.;U
krijgt	"Lj:TI
krijgt u	7b5Q?P
ksh	m%RRV"
ksh .	S?9_V6
ksh ⏎	f5L=X.
kt	JjO<H0
kulkarni	4<bVHX
kulkarni ⏎	@DXUMU
kunt	Z^=:@C
kvp	cUG?IB
kw	=9=NcV
kwabena	?LMFIa
kwame	YAa6@N
kwh	ZMKBW>
kwh ⏎	]NHPG9
können	Ca9Y9E
können sie	<X?^9L
kündigen	:q?DF3
kündigen .	?nAFG4
kündigung	"s)I:R
kündigung vom	A_A=HJ
l	AQDH<h
l .	:C]W=J
l ⏎	NX<1Cb
l'année	I?U2ZT
la	HOKG0b
la cuenta	Q<c7G5
la encina	K=7VD^
la galette	fCB3a2
la junta	ZC>aH4
la oficina	6g[@J/
la plaza	aL;=?M
la signature	e@?VD.
la somme	F@<hE8
la sua	HV:RCK
laat	/U6;;b
lab	QM<:A]
label	LaQ6=I
labor	J=B;Fg
laboratory	ICJBKa
ladi	WT9;SI
ladle	:b8?]5
ladle ⏎	:b8?]5
lads	d=799[
lake	QQ;YQ?
lakeshore	R?DNAZ
lakshmi	^IBPT;
lamb	:Y:B]I
lamp	>;a:=c
lancaster	<I=BMk
land	ANL_7R
land on	>MHDOa
land registry	C>F^HV
landlord	.gUH@H
landlord's	Pa=4=K
lane	S1E=Av
lane allotment	C>MELe
lane surgery	>DGIJg
lane ⏎	LDN7>d
lang	6Z6?c7
lantern	>^CTZ4
laps	To;9R*
laps if	^9HD_?
laps on	PfBEO0
lapse	>l5->E
laptop	PQ7Ec1
larch	<c6UY=
large	P7>>X]
larkfield	QaR@B0
larkspur	ZID;WH
las	VH=#D_
las :	5P?FAa
lassen	KaABDG
last	PX8SIS
last .	B]EGa9
last date	t>:?<0
last day	>LW5fH
last instalment	ZC=ZJ?
last lesson	TTA:@Y
last month	TW?HBU
last of	BcFZH9
last one	]9<a:4
last repayment	T8;T=Y
last time	LA8]BV
last until	:WEIEZ
last week	@]K[FI
last will	8?GHMn
last year	_U3I6J
lastschrift	[E6]B<
late	Y9LFKN
late .	P>XAMN
late fee	PIAYU<
late payment	SGPUG?
later	cYM:<C
later than	fIR9BC
latest	p0M-FP
latest .	g2g795
launch	S9?8b>
laundry	5TG;>e
laut	R@]5BS
lave	2X76d.
law	UVO;DO
lawn	AJ7aY:
lawn care	ED>^TG
le :	b_@?A@
le avril	KbU8?3
le décembre	d2LO6E
le er	fC6I?G
le février	SI*@aC
le informamo	Ra:MB<
le mai	@I;=Ge
le mars	AcP.7N
le service	;V<BE_
le à	P@Ba@G
le ⏎	8JUI#a
lead	M6L=a]
lead to	VFA>^K
leaf	NP;YHI
leaflet	I8A?p;
league	bK<VK9
leak	NaES<K
learn	T36/jM
learn to	LCDBc;
leas	DaJHKJ
lease	9|1J8:
least	SVD>LR
leav	TIM2OW
leav at	MCHEGa
leav us	AKa;FZ
leav your	oW.1>8
leave	LaRC7K
leave .	:qB?N9
leave begin	95hACU
leave it	c>OG8E
leave the	=V8@V]
leave us	4Pl<<<
leave your	V86eAI
leclerc	__3K8>
leclerc luc	aJF<HU
leclerc ⏎	Ha;Y95
ledger	ODCdH4
lee	Y<9N:a
leed	1fC;7^
left	LiEKD7
left .	F_25a*
left :	<p656G
left for	p=2;JS
left on	8lEQ>6
left the	DT:dD6
left to	+HEd=c
left us	OBVVJ@
left with	LK^DG>
left ⏎	HtI;<0
legal	S@L9Gg
leider	R^/>EM
leider nicht	:[>DIV
leisure	OF=X>Y
lemon	GDVE?a
lend	@f<AET
lender	<W?9Bf
lens	Oc?VS2
leonie	RMQ<LV
lerato	Z_AOI<
les	];/?WR
less	U<XJa5
less .	<EDXbQ
less deposit	pJ<9HD
less than	5]a>TL
lessee	CbCDCJ
lesson	bD0C^A
lesson :	iHDDE@
let	B^G@:b
let it	OQ-8<d
let me	=aLGGa
let the	>GX_@I
let us	Kaa=;E
let you	LiEFBB
let's	kRCC?6
lets	4{OD=/
lets you	7tAG@7
lett	0lGEFH
letter	N;3eG^
letter .	f?0(Pa
letter is	@DOYJW
letter of	7C=gC[
letter with	@>XDI_
letter ⏎	EA:aXJ
letting	JXRM?E
letting ⏎	G?QJLb
lettre	=_DDa8
lettre recommandée	MaKII>
letzte	f_98?:
level	ITI@6a
levi	a86ZAJ
levy	j@3aF4
levy $	][9M;9
levy for	a><W@@
levy notice	LHGaIH
levy statement	aLHSI;
liability	aaKOG.
liable	p@>@H>
librari	JI:U?W
library	JD@W;[
library ⏎	a@HS@F
libro	+.Y6=j
licenc	DlFICA
licence	E{8J=2
licence .	P[EVG>
licence for	?jKGD@
licence is	MMG:Da
licence no	X:BV@Z
licence renewal	DeNJMF
licence ⏎	]h=CN*
licens	QU?W<L
license	Qf;8S6
license ⏎	CoEH?1
lichtbild	EdIHK;
lichtbild und	EdIHK;
liebe	_JL;6J
liebe eltern	Z<<DFW
liebe familie	PSMPF=
liebe frau	G]6=BX
liebe mitglieder	dGFHI<
lieber	:ka47"
lieber herr	TaK?D3
lieferung	I:9>h?
liegt	ZJB9?W
liegt bei	W@G=H_
lien	]C;1WO
lieu	I77_TN
lieu de	APEDb@
lieu le	Q:?^<I
life	:@SNUa
life .	?1IHQm
life assur	GS=SHQ
life assurance	U;GJLZ
life insurance	CK?UL[
life ⏎	7VTPRR
lifeboat	3>XbFV
lift	g/12Ji
light	OYBP]=
lighthouse	LB9Z?Y
ligne	aU96DS
like	ZE/>Mg
like .	O7;9_^
like the	_=YBH?
like to	EX>=>f
lim	^JSH@H
limit	]X:*aA
limit .	VW@6SQ
limite	h^30;3
linde	WU54?U
linde ⏎	XO54?Y
lindenau	^=UDLH
lindenhof	a@3PF@
lindgren	8?W;Fk
lindqvist	[><IA]
lindqvist ⏎	D><VJd
line	LI9?[X
line ⏎	H]?E@Q
ling	DYYQL=
linge	La98Y7
link	PAB.gL
link .	EYAAa<
lion	F?;;Pi
lisbon	I@U:@f
list	U=1FQ_
list .	bWCUC)
list for	I6ALFi
list of	?M;JLh
list ⏎	<EC7Jd
litr	G?>UYS
litre	YG<DUV
little	T6L<UW
little acorn	P>FRAa
living	4Ge>NT
llc	LLK:DZ
llc ⏎	PGN?DW
ln	>ZIHJ]
lo	T[3J?A
load	[>a;IL
loan	O>@YAZ
loan a	lB8<JE
loan ending	W=5aD;
loan is	8H[gH8
loan number	VSD@LR
loan xx	K?GeJ<
loan ⏎	IAVU=H
local	a9CB[6
location	VbA?AF
location :	RbHCED
lock	b_2DW*
lock .	P@D^IE
lock in	KT>Bc8
locker	-l:4QK
lockridge	ZgR,.3
lockridge isd	^?BEBX
lockridge state	aX97FQ
lodg	_6NTAA
lodg by	p?7II;
lodge	LfI=7F
loft	T9NQ^1
loft ⏎	VFSRJ<
log	Y^?=>J
log in	Z_C?B9
logement	T7S[@A
logistic	K7XDFW
long	OH2NPZ
long as	VN=<<a
long term	I>FGNh
longer	:n?bH,
look	SUQ9BR
look after	]aMEC4
look again	QDEEHa
look at	'eVOIO
look for	LPaAH:
look forward	FPT?LV
look out	M>g>J=
loopt	+X=Dd;
lorraine	S=@YKO
los	E6ZJ-c
lose	G]822b
lose you	?oFGD=
loss of	Y;OEK[
lost	Rn,<=L
lost .	[e69:6
lot	_;IXJ=
lot .	P7S:bA
lot ⏎	oA>M=8
lots	h329[E
lou	9J8c>V
love	O=VLUJ
love to	gA:EX8
lovely	^DIP>L
lover	36BAu6
lover ⏎	>:DEm=
low	R?S;XP
lower	aS;9;L
lowther	1ViJIL
loyer	]><^B5
loyer de	dAAPD?
lp	2BaNEU
ls	BV?DNa
ltd	]EYKJ=
ltd ⏎	V@cCH?
luc	a]K5?F
luc ⏎	cCSAHA
luck	08__DD
lucky	9CYEf8
luis	7CF]L^
lump	?5dX>M
lunch	KF4?Pa
lycée	9:?_Da
lyon	5PENHg
läuft	)p.6=N
m .	RaAVB@
m pesa	P@fL>1
m ⏎	FFZX?H
ma	WBD;E_
maak	iU>5D9
maand	HWb.;@
maart	FYCL4R
maart .	PMJ@3Z
machine	:U9W<[
madam	:qPCU/
madam ⏎	EaXEY<
madame	VLFB,^
madame monsieur	MV?@FU
madame ⏎	XT@PF:
made	I:[QNO
made for	:N[GTQ
made in	@XQJIR
made on	1NU]?Y
made the	a:BaGH
made to	R@RA]B
madrid	<]:5GV
magistrat	a:=YEN
magistrat court	X>?ZEM
mahnung	S45hB-
mahnung ⏎	n>A1FB
mai	*B1QXb
mail	9ZnO;6
mail .	M?NbG<
mail by	1DcOEQ
mail it	K:d9DI
mail to	f74JA^
mail ⏎	FZd=:2
mailbox	aNVJG8
main	CQ1CJj
maintain	h>79I[
maintain sufficient	pB89JD
maintenance	j3F09Y
mairie	EL=F+h
mairie de	KPBM3^
make	lNAAAC
make check	aMHJNF
make it	c9VA;L
make model	FcLHMB
make payment	mGGBJB
make sure	iQ=EE2
make this	a<GFCY
make your	h7B>ES
make £	D@UaD@
maken	c7Q-;O
making	@M<?eM
malabar	:[<CHX
malabar grameen	?R?CH]
male	O?GAJf
malerbetrieb	iF8BAF
malik	:bGDDK
mama	b>U79I
man	_?;2I]
manag	=XFWLQ
manage	fO?;GH
management	YLF@RO
management office	fC?KMK
management ⏎	LWQBX@
manager	=QNSBX
mandat	gV9@A5
mandate	8M3eDU
mandir	hZ<CD3
mandir college	^]>EG9
manor	];B?^H
manque	g620:a
manufacturer	;MDOKc
manufacturer's	5LAHgB
many	3K5^L_
many thank	B;CcAR
maple	TX;OWF
maple harbour	TOA@VP
mar	GQ8EZZ
mar :	AZF=EV
mar to	>:QR^S
mar ⏎	MX;?WO
march	PW>@WY
march !	KY254a
march .	Ja@AUN
march :	I?8Q?f
march ;	P[V99E
march and	2UK?mC
march at	S7L>>b
march if	a3DGAd
march is	0N@eDS
march so	];WAHL
march the	IUX<U<
march to	HJ2FV^
march unles	aZ@EH=
march will	Y>]=Z7
march £	bKQ;I@
march ⏎	KW0JJ]
marcu	BK:8;k
mardi	P=>;7f
margaret	T^@_17
margaret kowalchuk	=X=fIE
margaret ⏎	KOUVB4
marguerite	hW6EGI
marina	PRF<RR
marine	1bCFDa
marisol	NaH<KJ
marisol ochoa	4oAEBG
marisol's	IaXI:?
marisol's cake	IaXI:?
marjorie	aECJJP
mark	IU]@AE
market	RZPFU9
market ⏎	c:=?Y:
marlow	HPO=H_
marri	4EQDDr
marriage	G;9[Ed
marriage certificate	OC<]LL
marrickville	_TCI?D
mars	[aG&1D
mars .	U]P5<9
mars ⏎	MfBDD9
mart	@4aBZR
marzo	MVLQ4>
marzo .	FB+_;]
marzo de	?cSS?1
massage	2nEBQ0
master	]>=V@:
mastercard	f*9]A2
mat	@6=ZNb
match	T2d7IG
mate	?B:VUZ
mateo	[S5R@D
material	RHJQ>I
maternity	DKn:?8
maternity pay	52m?AS
math	2IS;a[
mathematic	O@^;FO
matrícula	P_:AX8
matter	d1?ROM
matter is	QEEaM?
mattres	7K:WE]
matur	@d^@A0
matur on	5_cAE5
maturity	?iTF<=
maturity .	ZMXGF5
maturity date	3]OEFS
maturity value	?SPJJT
maureen	WdZ6<-
max	O8DTZM
may	OX<HF_
may $	LEHcN=
may .	Ni7KL=
may and	/C=SZc
may ask	H]WA?P
may at	UAFHJa
may be	d?;;H_
may follow	fEG2IC
may have	PaBOE=
may lead	kKJ@JG
may need	=F@=aO
may not	Q^I@GJ
may pay	aCJ@HR
may so	8RZEG[
may we	Z:SZE7
may ⏎	BMR=R]
mayo	OK5_?K
mayor	4N;EcU
mazda	Z=AWW@
maître	s:<5B.
mcst	R@S9Ca
md	CJI=Hi
mdm	VKRJ=H
me	{H(BDF
me .	aX>>CL
me a	UH9P>V
me before	c6A>WK
me by	h=3:TI
me on	b@@DIW
meal	J7T7aM
mean	ddB45C
meanwhile	]@]@CG
measur	V?GJi9
measure	;<^9[M
med	[W:IAI
medical	GR4MLb
medical aid	NA8WJV
medical card	[f@FL5
medical center	bADMJB
medical scheme	PEK;B]
medical ⏎	@;D]]E
medicare	Y1C47g
medien	M=;JB^
mee	XP:5@Z
meer	K:0d@Z
meet	X1<9Bp
meet :	cKKDIH
meet on	a8>E>c
meet you	6:BG^c
mehr	.a;eCI
mei	T23T7c
meine	b4WA?7
melden	@S=BF^
member	GIZ?EX
member :	?FZ2Ba
member id	ACKDKd
member number	GHMNMa
member of	O=K[@G
member since	?a>G?T
member who	JWXVF=
membership	6q3T&T
membership is	PJB7@c
membership ⏎	;aE<B[
memo	hL7G@@
memorial	X@WW@;
mend	Z9LJ<U
meneer	@TNL?V
menon	;ARGId
menu	]89GLU
merci	B2LaJU
merci de	a@A&TT
meridian	8O=aHa
merlion	9YX=Ca
merry	?BSg?2
mes	VYPN>,
mese	>MM9^L
mess	OE8_IC
message	;W6aAU
met	/LHTT[
meter	p4JF?J
meter .	h@EDG>
meter read	_GW5JK
method	[?NCHT
mevrouw de	CU1T9R
mews	HY;dE7
mews ⏎	DZ<eE9
mg	6XT>?a
mh	KbEEJ@
mick	6@SCAf
mid	I@@ZF_
midland	<SF?g<
midnight	=T7:iQ
midnight .	>@HEBi
midnight on	Rc6?V@
miete	>/&[@h
mieter	X2W9CS
mieter :	S>T>GW
might	c^=FA<
mijn	c249<]
mile	=_D22^
mile ⏎	9aCAF]
mileage	@Yh1CL
milk	b@C8MQ
mill	:Ua8HX
millbrook	GFZYG>
million	9:STWT
milner	aF;S@J
min	XY*MVB
min .	T]C=Q>
mind	eN1M;D
mine	GRRB<]
mini	A19YcI
minimum	gP97AP
minimum payment	dF@DG@
minimum term	2aFD@Y
ministry	=]^>EC
ministry of	=Z_?EE
minorée	dGIEFC
minut	-KHHJm
minut .	UN;BNW
minut and	FFKLLa
minut before	@=A]CS
minut of	4FADVi
minute	5SBF^M
mir	e0I9=W
miriam	aG9GIO
mise	VXS8AF
mise en	Sa?9AL
miss the	IFc7U?
miss you	KK6^NL
mistake	_AAYF=
mit	4cTQAA
mit dem	-a_=DL
mit der	B7@aHb
mit verwarnungsgeld	jGCCJ4
mitbringen	RV<FJU
mitglieder	dGFHI<
mitglieder ⏎	dGFHI<
mithin	_DMDD@
mme	AFXJ8X
mo	JbCAT9
mobile	[IFB3^
mobile ⏎	c7>NAJ
mode	ISHeJ0
mode :	Q@FdJ5
mode of	FaMVM>
model	9RFA[U
moet	^d7<E7
moira	?SEGKa
mois	,VVXQC
mokoena	]SDM;J
moment	YUAID>
mon	D9@2Kp
mon dec	@@?8Oc
mon jan	T5C8:f
monat	wO-9?1
monate	AjL=?D
monatlich	@7a9?T
monday	]E3DGa
monday april	9KEVK^
monday february	=@GLZe
monday january	j::7AO
money	k9YFA;
money .	:MWZNS
money back	2^SGGV
money by	t4ACC8
money in	gN6XC7
money is	TAY=ER
money on	gO;?;F
money order	qA?5AQ
money should	@EK[HS
monitor	aXP;=.
monsieur	I]9E;U
monsieur ⏎	PU8T@J
montant	a1AG6O
montant :	C@VaF9
month	T^HNO8
month $	o1@LN=
month .	3ZLP^B
month :	QBD9SY
month after	WB_GE>
month and	aa-O@5
month at	Ae;R@G
month end	x1U*4*
month for	CF@?h8
month free	PGCEb<
month from	X@CYHM
month is	_;^7N5
month of	@kTN:5
month on	R?GCaX
month so	-Yb?X6
month to	G[U:9T
month until	IGKaGF
month ⏎	LQK?ER
month's	I:0[Ba
monthly	Q@OA=i
monthly amount	S@aAH<
monthly rent	7iKGII
moor	^aD;F:
more	=_OA>T
more .	Ea=W=H
more than	SAW3NU
morn .	=Ua<KM
morning	lJDCHB
mortgage	Ja1b8B
mortgage account	:OB]IX
mortgage company	NJBdH/
mortgage ⏎	SVH>BV
moss	70X8Xa
most	OSU9HO
mot	XIDa<F
mother	P9?HZ_
mother's	N8JJ]Y
mother's name	L=NLMg
motor	Q_?FS@
motor finance	M>?aKR
motor insurance	UaV=F5
motor vehicl	KM?6Eb
motor vehicle	:[IUKU
motor ⏎	IaDXB=
move	.WWBE^
move to	4b?E=Y
moved	PKR/:a
moved in	cV9=EJ
moved out	FCh@K<
moved to	JQ:SB]
moving	4e3TUL
moving !	@?BJXc
mr .	3PKYaG
mr and	VQRUL1
mr b	8P>?ZV
mr e	^EJ?AU
mr j	@PWCFT
mr mokoena	cV@DG8
mr mrs	<^0QWL
mr r	0Zf?IE
mr rawcliffe	gC>ET=
mr s	OTPWA6
mr stanley	S<HFId
mr t	MB@XFZ
mr van	O[@[I;
mrs .	NP>Y?P
mrs a	UA5YBW
mrs d	HHGZ_>
mrs f	2M@fCO
mrs mulhearne	W@d9D:
mrs rawcliffe	NF^8Z5
mrs winifr	RbREG8
ms	GaAJ?O
ms a	pB?<G:
much	^D;FPP
much .	kO6GH:
mud	J==aJO
muddy	FD;YST
mulhearne	dOX9=1
mulhearne ⏎	aYK.>=
multi	:cFBCY
multi trip	FiLJF<
mum	O]:M6L
mumbai	HY>OGQ
municipality of	F:GYHZ
museum	8hQ8J9
museum ⏎	:YXBMH
music	AK=O;e
muss	ZY5E@I
must	ed48U;
must be	mW*;FD
must come	;eICEL
must have	M^E;?M
must pay	M8TAe2
must reach	hG:CHN
mutual	QdG=?I
mutual bank	F]>BDV
mutual insurance	EaLJMB
mutual ⏎	:kEWH9
mutuelle	GWYE9D
mutuelle des	JURJ<H
mwst	e?N7>J
mwst .	cEP8?C
my	kW7C8K
my account	r=9?G;
my daughter	=YDIMY
my last	=^BBFX
my son	;TLMLb
myself	VTZBB7
más	J2;OWV
märz	D^B7ON
märz .	WPT@A<
möbelhau	UFFQZ:
möchten	<u9AF0
möchten sie	7p>IH9
möglich	ZKB4CW
möglich .	b>N?E@
n	Jb0Y=P
n .	c?@M>@
n a	4DQeKN
n ⏎	L_:G7T
n'a	a?A9^7
n'a pas	a?A9^7
n'avez	J9:aET
n'est	9k@[BC
naar	OEK/TQ
nach	aN@UE/
nach dem	[JV3F8
nachzahlung	L4cH61
nachzahlung €	P9SM7B
nada	#9^p91
nadia	;P6EFk
nagpur	L>SVMX
nair	8C;GQi
nair ⏎	;H=HHg
nairobi	^1X6LM
nairobi ⏎	b8^;=7
naissance	EgKLL>
namaste	^f6=86
nambiar	AI@DJb
name	AaACGg
name .	bTHHH;
name :	@NFDEo
name and	[<D@H^
name in	7Z=FEf
name on	dF9>VA
named insur	DdIJKB
nashik	K;^=EV
nashik ⏎	N>a>HJ
national	Iae==A
nationality	JaKIIH
natural	qX54@<
natural gas	hKMEN=
nature	a8V?EL
nd	]DT@R@
nd february	UAXEQ?
nd half	lHD@E@
ne	8l0XE>
near	O-R:<i
near you	<5<AAq
nearly	6jA<X=
nearly over	>iKM@A
need .	(:^daD
need a	RY8FX9
need before	MUBa?7
need do	>=X:Hc
need it	s?89DD
need not	8>KpEI
need the	hPA89Q
need to	9TKX9a
need your	UR9:ZB
needn't	((aaAa
neft	>KdAKG
neighbor	W<GD?a
neighbor ⏎	Q=GD?a
neighbour	>+R<tM
neither	q-9>BO
neo	_KH37R
neo ⏎	aaS>A4
net	U:x;:1
net pay	:GpHK6
net ⏎	ZBa:@6
netball	YA;VEI
netto	A5q/:2
network	=YHMAZ
neue	La0)?S
neuen	RbR4A<
neuer	@?NH@Z
neuter	]CE=IZ
never	M<O2M^
never ask	;CbEDS
new	OL;FUa
new amount	A:L[CW
new balance	EC?gG<
new card	9REP=_
new certificate	@cCZG0
new customer	@8GCr9
new day	>JGAFe
new deal	Ta>?;K
new monthly	7D^aIJ
new place	96ZZGX
new price	UY?]=0
new rate	L=h=E@
new season	GbIEU8
new year	Y96:n=
new year's	UaADG4
news	P:aZ;J
news !	=MaXO6
next	FC?SCj
next bill	I9Kh@3
next check	I_CaI9
next clean	@H@dF?
next draw	AKcHDG
next due	5BXEGc
next inspection	A:BCEi
next meet	GGDEFg
next one	HWQ>SL
next payment	@6g<GQ
ngozi	:P[MT8
nguyen	JaNOA5
nicht	5Y:k6I
nicht .	>//mDT
nicht bis	VhECJ2
nicht mehr	2[>^EO
niet	AN0W#g
niet meer	8?9gBS
niet te	*&[f?O
nieuw	8lDAB8
nieuwe	DL2a@W
night	LPDPc6
night before	NIFEGe
night of	c65BRJ
night ⏎	VTSV8+
nil	"BM~BF
nil .	:@>gJQ
nil ⏎	>OUjB+
ninety	cK>JHA
no	?UIVG^
no action	(AMtDC
no card	WN@@a8
no cash	ee<6L,
no change	MX?BSB
no charge	;<T7Xc
no claim	R@=BFd
no exception	m;B@C9
no form	B=^@HY
no further	OPObA2
no good	=MHWGZ
no hurry	a@[GK;
no join	4?DCq9
no later	cJ[0=C
no longer	2hHl:1
no money	[6Y+?[
no more	SW8]D6
no need	+I]R>Z
no new	4El9CL
no obligation	67?@a[
no payment	L<6jDH
no refund	T_3T6=
no rush	]8CEF]
no signature	RaHVJ<
no tiene	3=TXG[
no ⏎	IZ^S;2
nobody	BU>_NB
nobody will	2bDcE;
noch	ra)%;3
noch bis	Bg38QI
nog	ga-C56
nom	<mFA<B
nom ⏎	MeNMM?
nome	4VZ>HS
nominat	AMjDM<
nomination	@UEIHa
nominee	=cEGJT
non	aC/W0N
none	@+2cEi
noon	RH+;ZZ
noon .	?PAD_L
noon on	PS8N_?
noon ⏎	[>A=QW
noor	3a@;UV
nor	b2:WHI
nord	PEa:I>
noreen	^OL?6J
noreen mulhearne	[a;CH;
noreen ⏎	]3];7H
normal	F.IBNm
normal day	7G@FZc
normally	9<i:a8
north	9MCS@a
north ⏎	>KKGEa
northern	a0[;=N
nos	3VAPMU
not .	_<KEJR
not a	+<T_@d
not attend	SGE_L>
not be	CI/_VQ
not been	oH=7C>
not cover	ZGR6FV
not drive	E9IGNk
not even	?eMLKB
not for	S]8AK4
not have	84S7Jq
not hear	@aWJMK
not in	g=XB95
not later	ZRF<VD
not make	6<ZXIa
not need	.VSa?L
not on	[9CETU
not paid	o8W4?/
not pay	1=G~F5
not reach	g;S=K?
not receive	BLNaLF
not renew	=qJ@A8
not send	??B]Ka
not take	9CZVLU
not taken	=mCFG3
not the	ZR[CE2
not to	UYF>X8
not transferable	EhID?<
not valid	+W@9aK
notarial	Y?EaG=
notary	:TZE>Z
notary public	@ZJJJU
note	Jd#_2E
note .	[9>:Jb
note ⏎	@ZHTIY
noth	"K@yHZ
noth .	*SCVZR
noth and	>bCS?J
noth else	<WEeH@
noth for	L;A]a4
noth further	7J>aKS
noth is	*OQ[;[
noth left	>5DOHn
noth to	'*QhPd
noth will	8a5UEW
noth you	T=WJKK
notic	SfD>BL
notic that	TbLFH7
notice .	PI>KEa
notice :	;1<VhW
notice cp	dI=>LP
notice date	S:EOKZ
notice is	VD=GE]
notice no	bDDZI8
notice of	^3QHEX
notice that	Y_9DEH
notice ⏎	_LN9>Q
notre	TV8[<-
notre part	^@@TG?
nous	EaHO2K
nous avon	I>T8Da
nous vous	?[V5BN
nov $	SCG^D3
nov .	L;RGSP
nov :	^F5WE5
nov and	UHKaD6
nov to	T;GGd?
nov £	tA53<8
november	Y>aHCG
november :	K>VT?M
november and	J/]M;^
november at	?>HJVa
november to	=FiFF>
november ⏎	WN?O;X
novembre	a0>X7B
novembre .	^;RO@4
novembre :	XB8VB@
noviembre	e917;V
noviembre de	oD8<A;
now	?E>d]N
now %	DaDDCR
now .	X^>GAF
now :	HQ;cF;
now clos	9G:pJ=
now due	hG:@HG
now have	HB7ZPX
now pay	Z?CE^>
now runs	AMF<Ha
now £	>T9Z_2
nowak	RE7aJN
nr	<ZXR5<
nr .	=SYS4B
nsw	aUFAK?
nsw ⏎	[XGBK=
nuevo	0WTUY6
number	GQH=Mg
number .	R>N@Ea
number :	0a?@Hm
number and	CcAH;S
number by	gAIHG8
number of	GgaDB2
number on	IKe:U-
number will	=J>Zb1
number ⏎	YIB@Gd
numéro	;^DAF^
nur	-V%0~"
nur noch	=fEGV2
nur €	534<rA
nurs	j_?9D.
nurs council	EjLIMC
nurs ⏎	dOGEJ@
nurse	5RGBDe
nursery	HX1V<U
nursery ⏎	G<9W?a
nwosu	a@8?La
nwosu ⏎	ZD9BAf
nº	VQ;3@]
nächste	*GG,8e
née	:>O>Ff
née le	:>O>Ff
nötig	8Pb;GV
nötig .	8Pb;GV
o	jCC-HT
o b	A;JILi
oak	LL=:Hh
oake	X[QJK>
object	]@T>GQ
objection	jYB;H9
objet	ZL7PAR
objet :	_O9<CU
oblig	iE>DDQ
obligation	G5>K[X
obligation .	6;APX^
obuya	?aGFHO
ochoa	cTI47B
ochoa :	p<=8@4
oct	YXOLB<
oct to	RJa;LB
oct ⏎	dYDMK2
october	TCJE7c
october .	MKRD<V
october and	W?FGAa
october ⏎	]<MEDY
octobre	a@N6DP
oder	{6/6;2
oduya	0WaCHX
of $	a?;QVH
of %	aVF7?O
of .	Y;RG>Q
of :	Sa;a>3
of a	NbEBGG
of account	OD>^KO
of admission	CELLMg
of america	LaNNMA
of assessment	Z6aHGE
of benefit	<Cb<NR
of birth	@]IEM]
of busines	^NPBA>
of charge	>MZT7N
of course	_9N>HS
of cover	BfLGKB
of date	D~D8A"
of december	T*KJRV
of deposit	=BZGJa
of each	PH@^DJ
of employment	G?>JKo
of enrolment	B;BD_Z
of expiry	BxJFG(
of february	aIP6@O
of grace	p;C>JA
of hire	aGGFIK
of india	I=RNJ_
of insurance	7vCDG;
of interest	3j@DIN
of issue	?YEPHV
of it	ZXN0>L
of january	KA9]=b
of judgment	THD_L>
of ksh	a=PO?1
of land	I;];IZ
of maturity	LL[TK=
of may	=QaFDR
of motor	ER=LEa
of my	YA>FIe
of notice	S>CaKK
of november	DLVa=O
of nurs	FcLHHA
of one	X=D:dG
of our	B,UL[^
of park	Z@JLTQ
of payment	.TEkDG
of port	Q?LaD:
of r	hAHST(
of registration	AMJCIa
of revenue	GP]_L1
of rs	d?WU>#
of s	ZUS:><
of service	V@>RKP
of shar	c<S@@:
of social	<KeDJ8
of st	a>CUFB
of stay	IqKHC0
of ten	E<C_^7
of that	aUPAJ5
of them	^C?@SW
of these	HbU>B8
of this	IR/HYZ
of title	F=KIJc
of up	HU@QUV
of us	I+gQ6M
of which	SRC=IZ
of work	K58X=c
of year	:L@]J_
of you	aMF@=P
of £	n5PaL&
of €	P<N^LJ
of ⏎	PX;:RR
off	CE:MuG
off a	5H5@p:
off and	QjBAE2
off at	RBJMbF
off by	_A<ZA<
off for	TFT4aU
off if	WBGCa>
off on	>I4D_Z
off so	BXaAHB
off the	SI<OLQ
off to	VOCY@F
off until	KQKKc8
off your	T.9UaH
off ⏎	6K>Wg2
offen	s60Q@5
offen .	e=;WI;
offence	a^?ODC
offence .	EnFHDA
offence :	dFKIMB
offer	9>C;{=
offer of	J:SHGe
offer to	lN358H
offer you	TQ>HFY
offerte	2P<2fK
office	JIXM>]
office .	4jFPDQ
office :	@dLFHN
office by	[M<7:a
office clos	n@?<AN
office on	4AbdG:
officer	D22Nd_
official	9OAdGP
official receipt	CGDeJ>
oficina	+fR+BR
og	N=aAHS
ogunleye	:QaGQK
oh	DNAQ;c
ohio	I@KJJa
ohne	Qq5-S+
ohne abzug	qB;9>B
oil	5<<cTU
ok	[4XDPL
okafor	@]6AC^
okonjo	<cLKD>
okonjo ⏎	;cLKC<
oktober	:Ig9=M
old	3FYPNY
old card	=+??Ew
old one	:CbU<L
olga	RCY@LN
olivar	M><[IU
olivar ⏎	M><[IU
oliver	3>YVFa
olmo	1O:R@e
oluwaseun	I19XRd
oluwaseun ⏎	aFEMKH
om	*[3IVR
on .	DSPaD?
on :	:BGaF[
on a	AlDGBJ
on account	aAI7BZ
on all	8>Q<o@
on and	>ETI:d
on any	AU:AaB
on anyth	L5W<WU
on apr	0Y]MII
on april	6U_UOA
on at	AABYLa
on august	.SXSIS
on board	?FTG[W
on by	YAQ=GS
on dec	NFIX2O
on december	_4aP7I
on feb	LR:KMW
on february	XZM>>T
on file	KiBEFC
on for	Z^8a>)
on friday	SL_PB.
on from	>?D;[d
on is	>LAWPU
on it	?U:NTT
on its	<coA5"
on jan	LWYRE3
on july	N<[QCP
on june	Ni7BR=
on late	YIU@LF
on mar	UF<V;X
on march	FcG;LT
on may	"[CcMQ
on monday	WN:O;S
on my	_[GDI;
on new	L[BHT7
on nov	KMVP@I
on november	Q0aIBO
on october	X=L6<c
on or	TFg8@K
on our	IO4PRR
on sale	SH;8d<
on sat	H7c;5T
on saturday	BIc=UD
on sept	KC>^AX
on september	Ra;2CX
on st	QZV:F1
on sunday	aA<9Ka
on th	@Q]YF@
on that	XKXE?=
on the	]HCO@V
on this	<^@f>3
on thur	ID6PDb
on thursday	PDX5?V
on time	N?UPJT
on tuesday	NEZ<=W
on unles	^^;7JA
on us	"*EX}.
on wednesday	HEK>Cg
on your	GjaL81
on ⏎	YA]<;R
once	]cNN4/
once it	eYCBF8
once the	a^O3E3
one	YT8KUD
one $	GCEcC>
one ?	5EA<@l
one and	Dg=Ja8
one day	Q?LCaH
one from	7aB[FF
one go	fF>[D0
one in	UfFEF8
one is	MJa>@I
one of	AS_;_:
one on	P=<_<T
one per	?9DFkA
one the	RZJ>FQ
one year	EVRZ?6
one ⏎	W58N^Q
one's	W75b=S
ones	Gg0TV1
online	V[:CKL
online .	Mc;8DR
online at	LfHIK@
online by	]3:=[H
online from	AHcFT;
online or	MaCGFK
only	?I;?mW
only .	?A/Dfd
only good	AhKEH<
only hold	:XBHUT
only if	^K<Z:I
only till	9[@Af6
only until	9eKF?S
only ⏎	O2=[^F
ons	A7T?8c
ontario	QdV=D6
ook	XQ:9DS
op	:I[Y/S
op .	7kU4D<
op de	QM:a=I
op december	C&Bj1N
op februari	PRTB,H
op januari	H5WN*[
op maart	<W2K<Z
op tijd	CcHHH?
op uw	5@j>HC
open	ON4@Ub
open .	v?<H?1
open again	DTA:Aa
open at	?>IaNS
open balance	KA==Bk
open day	VT>E<N
open on	T:<OXQ
open the	FdBBZ3
open ⏎	]W?:RG
opt	H<P=fI
opt out	K=A?fL
optical	;I]OGN
optician	C^8aRE
optician ⏎	NX@YDD
option	fKT<?=
or	gZD7LJ
or a	^<V;BU
or about	49_A@_
or after	+OCDRj
or ask	fKECI?
or at	baH<G9
or before	hK_-?7
or by	d<^4E3
or card	]<?:UP
or february	AAIGe@
or it	_A7;>V
or january	9@@DDj
or more	C?IKfC
or no	_PCD>N
or on	NWGD=S
or online	PbIDGA
or send	f?D@KX
or the	cLM3ED
or transfer	iDBJD=
or we	^?DIKT
or you	SXGYI3
or your	_FA?^B
or £	^7WCY7
or ⏎	aBR?HI
ora	1GMNYV
orchard	B<6[V[
order	T7BSmA
order .	5@<P]_
order :	LYVM6D
order a	KPCHa=
order by	2T<Em<
order date	bB>U=B
order for	ND<b?8
order from	5=eFY<
order on	ZB@CFZ
order over	GJKJaC
order plac	>@GHaM
order that	dC7=DT
order the	aE@GW@
order ⏎	k:8R5K
ordinary	N0k;UO
ordnungsamt	EB8bIR
original	2TAdCJ
orla	LI?EQX
ortega	:NNHLa
orthodontic	bDARE6
orthodontic ⏎	gDAJD6
orthopedic	X@Y<K=
osei	]SB8BP
osei ⏎	dUJ9G:
ostertor	^<E:DV
other	kDE<EH
other $	bEX>C:
other half	eFMCI@
other £	f@:?=Y
otherwise	u[202;
otherwise the	jCDEFK
otherwise we'll	RaCD>>
otieno	=@LaKZ
otro	Fa<;YS
ottilie	K@]JHO
ou	h@<2HU
our	LBIIgJ
our account	oG<JL?
our bank	oC9IH?
our book	ULAa=?
our client	nJ6BFF
our engineer	@FGK[Z
our fee	i@@APE
our fees	0DYWKc
our office	Q]]AB8
our record	QR?HFU
our standard	BmEGC;
our term	_L=?DY
our van	@B]H_<
our warehouse	8Do?@C
out .	Hj@F7R
out :	95VCKi
out and	RZI8^5
out at	A:[W8S
out by	-[XZ:T
out for	JNcV@4
out in	3G>RQc
out of	V[@^<?
out the	@<=a8f
out your	K<TMGX
out ⏎	Y@9;Ba
outpatient	@@MKMd
outside	d26EK^
outstand	Z3Za>*
outstand $	YD>^D<
outstand .	GMIaNE
outstand :	;HV]HA
over	LbEATC
over .	?kQ;3D
over at	/cgC@0
over christma	YF<<D[
over from	_D8DE[
over on	Kh??I7
over s	?AQCbN
over so	?UJIJZ
over the	OI6N<a
over £	O99Yf9
overdraft	VOT6FL
overdue	aJ4T<J
overleaf	bEMDJL
overmaken	pC6A=7
overpaid	G@eSA1
overpayment	nB/QG3
owe	f4VVB5
owe $	k>2UE5
owe us	AAN^V>
owe you	#D{4CG
owe £	wG/<C9
owe ⏎	_IH>LO
owed	Y5Me7?
owed .	9E?oFA
owed :	_BDUK>
owed to	<KmBL>
owing	O<0p>>
owing .	>UAeE=
owing :	iI<ELA
own	5bHGWJ
own .	?a?_D7
owner	NX;]>K
owner :	=b>/Da
owner name	BaEYM;
owner of	XN>TFM
owner ⏎	W<DRGY
p	EZG>KZ
p .	AOPBBa
p a	Fm2V@3
p m	^D@7=a
p o	K@aOLN
p ⏎	BIC=Of
pa	?R;PIa
paciente	T7<Q?Z
paciente :	T7<Q?Z
pack	Ng*GK@
packag	<XbDL=
package	Pa8NV/
paga	H4LTVM
page	@B5@=w
page .	WQ>QIQ
page of	HIIFMa
pago	a2EO:E
pago :	P>Y5CS
paid	H4c}9>
paid .	^@?F?X
paid :	PHLaH9
paid at	x66HD:
paid by	I,O{>"
paid for	R;BP;]
paid in	:LOT8_
paid january	GF^ZB7
paid on	D2oT=<
paid out	2Jo;LE
paid r	^?9ZB6
paid the	S7EbC;
paid to	HRiFB.
paid up	DMKi7=
paid with	/FYkB>
paid within	Q?N;E^
paid you	E?eP:2
paid £	U1VCAa
paid €	@@S]7M
paid ⏎	:SVU4J
paiement	J?X?^4
paint	I=U?UQ
pair	3T[6XN
pair of	C]HKY;
palestra	/V<S<R
palestra ercole	/V<S<R
palm	eCHHG>
pan	EIELGa
pancak	;GHIDk
panel	3eRA^8
panto	U@>EWO
papadaki	9T@aBT
papadaki ⏎	8YEbDH
paper	BK-P6t
par	F9?iLF
par chèque	RF?aG=
para	Je%OJE
para el	JK/fV>
parade	HB;E8l
parcel ⏎	XHVPC2
parent	[9AW9a
parent :	aAEXI:
parent even	I>CE?f
parent of	a=:XHL
parent ⏎	Q2ML?[
parish	PBQ?RR
parish hall	Z?HB]D
park	Eg;MGA
park charge	X=>_H?
park servic	<KMCLc
park ⏎	RU?M=R
part	SGVB<S
part .	AO@[>[
part a	IIILNc
part la	^@@TG?
part of	WCQ*B_
part ⏎	0LX<Cg
parti	F=9aEO
partir	*HOQ_N
partir del	1QUX[7
partner	N>R?C]
partner ⏎	_E;BES
party	lH3?<G
parvenir	kMA8E>
pas	da6EL"
pasfoto	CcHHH?
pass	;rI0S<
pass .	RUW>EG
pass is	8]B?YL
pass ⏎	:v;?3:
passe	1_>R4T
passenger	E@T>5f
passenger :	U4BO;Z
passeport	?iHDE:
passport	MeGD9N
passport no	GaZHJ:
passport office	>G<=Hi
passport ⏎	HaLXL<
passé	Bd6U:B
passé ce	XW:;@O
past	KpO3?C
past due	rJ<4EC
pat	AJ9TPU
path	V7BAEg
patience	:V=?aW
patient	VD=QD]
patient :	@X>MD]
patient name	AILBNa
patient ⏎	DQCBGc
patrol	9]CE:]
pavilion	I9TCKe
paws	IQ9gC@
pay	n4aTO1
pay $	Y=HTLG
pay :	@CH]HZ
pay a	XS;MNJ
pay at	z@B?W+
pay before	W4:Mh3
pay by	~20VD%
pay date	1BgFEP
pay for	-TC7hS
pay in	[:R4aD
pay it	PJaWH2
pay no	a<BA[@
pay noth	U9FAf;
pay on	g7FV=?
pay online	v8>>D6
pay period	5GrII=
pay slip	>NfHIL
pay the	^L]TG'
pay this	vCC1GE
pay to	M?a:HK
pay until	6;S_ZJ
pay within	Y>U>FQ
pay you	&Fh^BK
pay £	M;M_EL
pay ⏎	L7UQWI
payable	K7uX;<
payable $	XE9aI0
payable .	7D[aDT
payable at	YDA]D5
payable by	]?:ZCM
payable in	YNW3BF
payable on	]MT(?S
payable r	mH5;E<
payable to	*4~1?G
payable with	K>h;F=
paybill	mCB:EC
payer	b<'a.8
payer €	hBA:E?
paying	TA>aV;
paying %	CcDKKF
paying the	fNFGHA
payment	k3faA(
payment $	[H9WA?
payment .	G9ChDP
payment :	YKL]>5
payment at	CGjKN>
payment by	a;;X>@
payment date	6Hq=K<
payment due	gA^>B"
payment for	uW0A@0
payment is	@:gUG@
payment must	bIEDJI
payment of	F,LdIS
payment on	]>WMF5
payment plan	o<4KE4
payment receiv	VKIWM:
payment term	fHDBII
payment to	=SgPA5
payment will	ELmBF1
payment would	BiEE@@
payment £	o7M:=>
payment ⏎	MKcA?F
paynow	Z<aM=+
payout	#@|8;-
paypoint	n:G:HB
payroll	F8f>CV
payroll ⏎	VUSHM;
pays	CRaJ@K
payslip	14}IB%
payslip ⏎	9:s>I4
payé	7B_R>>
pc	5a@WR<
peak	=]GDCX
peanut	e;ABCS
pearl	XUF>IR
pecan	gT?A=B
penalti	P_@RF7
penalty	jE9[<A
penalty $	^DESK@
penalty is	YCDXF=
penalty of	y4@>D?
penalty £	qBD=F>
penalty ⏎	_@UCGB
pencill	XK@E?X
pencill in	eRBHCH
pencill you	@IGIG_
pendiente	>;+rC4
penhallow	4Ga;_U
pennine	EDEaTH
pensez	RcA9D=
pension	=&z->a
pension fund	AEdJKG
pension ⏎	@=e7BV
pensioner	H6cSND
people	IPV8WM
per	aGHCa9
per child	cFEHGC
per day	bAEEKO
per kwh	UcB;C=
per lastschrift	iF<FC?
per maand	.U_<CS
per month	L8M?Pe
per person	A?EJk<
per share	EDdFD?
per week	?^=HIW
performance	=HHGAf
period	HjQAHG
period .	?SSHLV
period :	ZSR>HG
period from	?g@FHD
period of	6jFUX1
period to	H@JJFe
period ⏎	XXO>C>
periode	I4k7=4
periodo	Y'NV3B
periodo :	=2bW@I
permanent	<MZ<Ea
permi	IgLLL<
permission	KlBEI?
permit	Bv:5:K
permit .	RE?FL^
permit no	EeJLM?
permit ⏎	9pEEF1
permitt	HK5a;]
permitt .	?T>eB<
person	JFBOaJ
person .	VO<C[I
person discount	JHHaIA
personal	TQ9OFT
personal loan	:Q7a?X
personalauswei	DkIHJ2
pesa	L@dU?/
pet	IJ8gT.
peter	3ACY>d
petersham	XI<IDU
petersham property	aN=LFL
petit	IEA[@S
pf	?Ah<B6
ph	H:KILc
pharmacy	Fc=2<V
pharmacy ⏎	MQE8F]
philippa	HZ>]X5
philippin	KbLLM?
philomena	XO;BE[
phon	S?=C@g
phone	UFQ6SJ
phone .	TAOT6R
phone by	G@[AYD
photo	NUCC:_
photo id	Z9L@Ba
photocard	<oKGG9
photograph	LQ9MB^
physio	M;^=FZ
physiotherapy	[>A?Ba
piano	RD=I@a
pick	@=kDCU
pick a	AbEGR>
pick it	KRdE=;
pick up	G0hK6T
pickle	@M?bCO
pickup	7KPWRN
picture	O;Y?RS
pike	[T;RCC
pike ⏎	E]EZK>
pine	:LQ>VW
pink	aTK;=N
pipe	T0PU;a
pipe ⏎	FC[aK:
piso	_a>5C0
pitch	^VU<I'
pizza	;=@Vd;
pl	CPFDFb
plac	NXB=c.
place	GUF:E]
place .	LXV.AX
place in	UWD@AO
place of	<SEFS^
place on	^@;<XN
place ⏎	:VAFGa
plan	eS>G>L
plan :	tA4FEE
plan for	aK>MBR
plan is	RG>^V4
plan on	YRGH<C
plan paid	KB=>Lc
plan will	bK8QF6
plan ⏎	MZDVM8
plann	-:2e5w
plann for	>3=h;]
plant	[a;QQ)
plate	aLPG:D
plate :	QbLDMD
play	=e;W6K
playhouse	FV>Sa:
plaza	cE(@TL
plazo	N:7c97
plc	7WYAK[
plc ⏎	9UUDJa
pleas	9FaNFZ
pleas to	9FaNFZ
please	]L>G@f
please !	]A9AB[
please .	WJ7B8d
please accept	:d_@F5
please apply	BnKJJ7
please be	<RHKL_
please bring	hS?=GH
please call	HNGFKa
please check	K?3PJf
please clear	CW=;Fc
please collect	O<IDDd
please disregard	FI?jK:
please do	:<HaGd
please don't	R=JaBK
please hand	^W@GED
please have	@;FG[^
please ignore	8>VhK:
please let	GJ@DHd
please pay	~>;;D,
please remit	qD<@F>
please sign	6D@EHp
please tell	;WHJE^
pleasure	;P;DEi
pleasure to	DO@HKa
pledg	e;6c80
pledge	s;5788
plot	^?,S:^
plot b	fRC8BB
ploumazec	MRB<YN
pls	qE,,<L
plumb	R]@XG>
plus	QYS7K?
plus tard	[Da)>I
plus ⏎	Ge;BU:
pm	I56QCs
pm .	L-=JRi
pm on	JM?3Ih
pm to	c@DCBM
pm ⏎	?9DaB_
pnr	?;B7Fm
po	QQ9:Fd
po box	QU=BIa
pocket	ZV<ACV
point	CV<DVT
police	AUAa>D
policy	EoHV@6
policy hh	>TH^O>
policy is	HdGIL?
policy laps	e>JEKI
policy no	SXKZG2
policy number	3r<>IK
policy period	?jIFK;
policy schedule	@hHFH=
policy will	bSDAK@
policy ⏎	F[SRE6
poll	7Ea>Ja
polytechnic	@TFAEZ
pop	YOP2<Q
pop in	EDX7G^
pop it	oL;??3
popcorn	=[DBa<
por	OXJML:
port	RI<b_"
portal	BX5CCc
portion	]FQSH3
porto	P7A<=h
portrait	HC<aSM
position	;@IHHo
position of	JGHMNd
possession	FpEHF4
post	:FSXNU
post .	L<SYBR
post a	NHAFDc
post it	7=A_Cc
post office	RNY1?V
post the	BR@FTX
postage	2C[:gO
postmark	pG:AGA
pot	LP/SQY
potato	<BCIVZ
pottery	E_MQ3I
pound	]8BO_A
pour	=;;PaT
pour la	US]:::
pour le	T-KT2W
pourra	X^CDC:
pouvez	]>DAGT
pp	?@EDbR
practice	c]/<9@
practis	;rB?D3
practise	EaLLME
prairie	Na[3@=
pre	3N<PdL
pre select	;AD@n;
preciou	gZ9>G7
prei	2D3=hN
premier	T8MG]0
premis	Bi7OBD
premis :	T[@DGE
premium	nW=D>5
premium $	dK@?HL
premium :	UVQNK6
premium is	gJ=:JD
premium notice	m8ICKC
premium of	i5<YE@
premium ⏎	AeLINC
prend	Gh?>C>
prenom	NaNNMD
prepaid	#lE^(?
prepaid card	:ag7>C
prepar	aU<<OK
prepayment	YD?a>J
prepayment certificate	NJBaDC
pres	Q:c<?;
prescription	9c<T:L
presence	8@EHHp
presence of	?CIJLg
present .	;PDaHA
presentation	>DDLZa
president	HBABiB
president day	HC@Aj?
pressure	1:>YBi
previou	l;L8GS
previou balance	gLDDL;
previou read	lIMJN7
pric	.I;Hs;
price	)::5~C
price $	M<A;Cj
price .	<bBC^3
price :	^:CQUL
price for	=NDAeB
price is	BBWjT#
price of	ACB9q.
price ⏎	:B<IZa
primary	L:4Y=h
primary school	CB<gKT
primary ⏎	GCFR?b
prime	:7eJ<R
primer	J<WTJL
principal	]Y4>?S
principal and	Y^<ED=
pringle	SDBY^5
print	BH;HPc
print on	]U?;IJ
prior	b;@AFa
pris	^HT=KD
private	Q]F>RB
priya	PUC<JV
priya ⏎	<EG>Hg
prize	J-sHG7
pro	jZ.3E.
probate	QDa<ED
proces	dES@I;
process	2OT1Xa
prochain	N2EJ;a
product	0aZ:DZ
prof	?TCA<a
prof .	?TCA<a
profession	IbMMMC
program	,aKWRI
program ⏎	A_XD@=
programm	8]A>CX
project	?O;E_T
promis	eW==8F
promise	0^KXXH
promoción	989Bn;
promotion	6->Av2
promptly	7<[fH?
proof	BQCL7c
proof of	.MQNCc
propane	aB=NR=
propane ⏎	_B<OR>
property	P[Q;HL
property $	FaMKMF
property id	a?Q?ID
property partner	dP?RG5
property tax	M?dMC4
property ⏎	SA?BL[
propietario	R>:SAV
propietario calle	GA=WCY
proprietor	:lIDGG
propriétaire	;J@[EW
protea	YI:=QZ
protect	Bd6CNO
protect .	]JDWE5
protection	1bM5WG
protection ⏎	@SIKEY
provid	IMOJ@V
provid .	SWYU?1
provident	:DW@aT
provider	4LYRFT
province ⏎	EaJKJH
provision	e=JRD=
provision sur	ZAE[F<
préfecture	AZDE?P
préfecture de	AZDE?P
prélèvement	e?8P@:
prévu	E8j.7R
prévu le	=?m2>@
pta	)=2;Vp
pte	SQ]=EG
pte ltd	NOa?EM
pty	IOY=[8
pty ltd	IOY=[8
public	O]CNI@
public .	eN@@D:
public library	D@PhC3
puede	mG3&=H
pump	^S.42]
pupil	O7>@Zc
pupil :	OCHFJa
purchas	JV1Z5L
purchas .	CS=N9a
purchase	a:D)[]
purchase of	fZ5GH6
purse	V<a@AL
put in	bQCDJH
put it	O8hO<C
put right	@iFL=P
put the	5ZQM@X
put you	NK==Bf
put your	9N[<;[
période	U@XQG<
période du	LCZSH>
póliza	Jb9U</
póliza de	PH=aE@
q	=Ea/bL
q ⏎	J=I<ZZ
qt	;CIHNj
qt ⏎	=FJJOf
qty	A79)1|
qualify	8WNUMM
qualify for	>aGYG>
quarter	o&NOK1
quarter ⏎	a>3U?P
quarterly	=]UKHK
quayside	]8;CDb
que	aUJQ+-
que el	JO8RGU
que hacer	37ca99
que su	C_7YC;
queda	K6(q=6
queen	>FCCNe
queri	g@G>I:
question	JNJ=Ad
question ?	[UQI=:
questionnaire	<?EMIq
quick	Al;PL;
quick one	=_A[FF
quiet	OC=SYP
quiet .	;ACXW^
quit	TF=[AI
quittance	GDAeF:
quoi	^@>BGZ
quot	QCVB[@
quotation	*1@9fe
quote	7:S:oG
qx	R?Q.Ac
r	f7XYL4
r .	YST<>J
r a	V@EFUT
r for	g9TNB:
r in	YIHT[0
r l	7@_^D:
r on	oAFDG3
r r	T<]3?O
r to	aT=>HI
r ⏎	o4:aN3
ra	O5YaC,
rabi	;a@F@R
race	Q<=e<=
radiology	K=HaLM
raffle	D>N98f
rail	9WKRXV
railcard	>t<8;O
rain	E=SCVZ
rais	WFEH:[
rajesh	]OGDU>
ranch	F>a9CU
rappel	RMY5;M
rate	ZQd3?C
rate $	aE^=H<
rate %	UD52=f
rate :	WXEQI@
rate amount	OEI=Ia
rate notice	]?VDF<
rate of	Ee=?OI
rather	Y>[2?S
rather not	Q@ZFJQ
rather than	aBP;;N
ravi	V>EQ?V
rawcliffe	gX@'M=
rawcliffe ⏎	Xb5*PJ
ray	dRVQ8"
ray ⏎	YNU<F>
raymond	P[?=>T
rd	cB/FOX
rd ⏎	J>?BQj
re	GTO_F=
re :	DSTgE;
reach	M=SNLT
reach the	<K5Y@e
reach us	w4*O?>
reach you	%:vD[8
reach your	9?aVZD
read	KT:KCa
read by	a:@=Ia
read on	D>U_I<
read the	:DB@Ye
read ⏎	aTECFJ
reader	-EPQhA
reader ⏎	<VBAYV
ready	U37aAV
ready .	PJ306i
ready for	U?Y8DO
ready to	^?BEAZ
real	AV:MC_
real estate	X_BRK5
really	QLMAa7
rear	8H4ga?
reason	GO8[CT
reason :	@NBcIG
reason for	DHJCNd
rebate	54qQD%
rec'd	K@<d5;
recall	c5K1>[
receipt	%*E~E7
receipt .	9UBdFH
receipt date	=CIaMQ
receipt for	>>QaFU
receipt no	1@OsC8
receipt ⏎	"75~A@
receiv	J.O~<<
receiv $	cFFUD4
receiv .	a8a(?Y
receiv :	Q@CbF>
receiv after	nHD>KC
receiv by	T13d>L
receiv dec	>M>fHC
receiv from	0C;uGE
receiv jan	@C<iHH
receiv january	5@Ya=[
receiv on	5@EqG5
receiv rs	EG?hMC
receiv thank	dMCIN;
receiv with	FF?jG;
receiv within	kCB@NE
receiv your	D8HSDe
receiv £	L?cJE=
receiv ⏎	M4ZS@I
receive	5LjFOG
receive £	EEdGT7
reception	aN:3BS
recharge	-f-KaL
rechnung	_).m7(
rechnung vom	??=lB:
rechnung ⏎	T36b<;
rechnungsbetrag	aA1V:>
rechnungsbetrag €	pF=.>G
recht	[CV;HB
rechtsanwältin	]:QCIC
rechtsanwältin dr	]:QCIC
rechtzeitig	Tk79E,
recibo	N"=l;F
recibo de	?-MjAH
recipient	7^Q=;M
reckon	f07VT8
recommandée	MaKII>
reconduit	<ZBEGS
record	9ZNK@_
record .	/N[dEE
record date	<JkELD
record for	:^I_M=
record of	@D[FKY
record show	GU@8Ja
record ⏎	K^9LAN
recover	E9^aB8
recovery	aLX;G8
red	AX9fJ=
redeem	-U*Hl4
reds	BBBHe@
reduc	F9NRaD
ref	N>>XDa
ref :	PPI:WT
ref ⏎	N6LMCa
refer	dBANIA
reference	8ID6Lv
reference .	T^?UK8
reference :	*:@<Zt
referr	AaFFJN
refill	0T9Z;b
reflect	OE]TH8
refresher	V]GE@E
refund	"F~5:C
refund $	:AmHFC
refund .	<c8O?L
refund of	6E_CL_
refund to	8CkBF?
refund ⏎	8?gVF:
refundable	P:TUHH
refundable .	M@HaM?
refuse	W^@YA0
refuse r	XLHTN?
reg	]XJHH3
reg .	IS?>PU
regard	MIRa@?
regard ⏎	;P@WOU
regional medical	eKLHM;
register	AY>H:j
register by	4;XG<i
register in	9HGXMe
register office	9VHHHa
register to	JfKEIE
registrar	>KGFIg
registration	Qg@KCD
registration :	Y8MBLZ
registration district	LCNNOa
registration renewal	e@DUE;
registry	M0D]?^
registry ⏎	TN<]CB
rego	ZCG]>@
regret	O<aCGS
regular	MT^@K@
rehearsal	N8?C:m
reid	GFGIHb
reihe	<Q;[IJ
reken	a?e>8(
reken .	//pOD6
relationship	HbMLMB
releas	B8^a>E
releas on	F6W[CI
releas to	KO];HE
release	C9[HbE
relevé	H6WO>P
relief	0OmPG=
remain	aa+Q7A
remain $	UV8HA;
remain balance	KDHbKF
remain in	NcF<FG
remainder	jN@@H9
remark	GjHHCA
remark :	HcJIJD
remboursement	4=t0?5
remboursé	6Oa:W5
remedio	M[=9BN
remember	[UA@=O
remember the	aZEDA9
remettre	h=?5DS
remind	fW>?E6
remind that	eIJHIC
remind you	Y[ADJ=
reminder	b[5S9D
reminder .	UeC7GJ
reminder :	R=?ALa
reminder that	9TEgE9
reminder ⏎	]g=8AA
remit	y=75AK
remit by	pC<=KB
remitt	G:Ya>4
remittance	:?p3ED
remittance advice	,Es6G?
remov	Ga;bG,
remov .	7aAfL=
removal	jB@CF?
remove	DkI@C9
render	Y<PHLV
rendez	DO?DBa
rendez vous	DO?DBa
rendre	F;V+-d
renew	<{8T>F
renew .	RX?JDH
renew and	ZOGWH4
renew at	9nKJE9
renew automatically	HFDeG9
renew before	AeLKKA
renew by	Oe@OA4
renew for	;UFWAU
renew is	GoKBG8
renew it	Ga>MFG
renew on	VIAM]5
renew online	4^@?J]
renew your	<bL[F@
renewal	Pb9VAA
renewal :	7hDTF8
renewal for	JfNLNC
renewal is	@YJBH[
renewal notice	IbDTI5
renewal on	OV@YK7
renewal ⏎	mDFBF;
renouvellement	:^D?EN
renovarlo	8c82ER
rent	|;CL99
rent $	H=B_ER
rent .	PI><J_
rent :	;YIGL[
rent account	X:UUD0
rent for	a9AYD/
rent is	nE=6?A
rent of	a56eC4
rent receipt	<H@mI:
rent stay	80??Dv
rent £	nO96==
rental	MPPU=G
rental agreement	9P<[Ja
rente	R9g/B5
renter	9c?A[J
reopen	0A7@Xs
repa	kDG:JE
repaid	R8?VF[
repair	@e;2Da
repair .	;UFJDg
repay	U2Cd:H
repayment	o;4RC:
repayment of	o<<=F9
repeat	BJE@S[
replac	mG499V
replac .	UPA@BX
replac the	Q<EYFX
replace	Ta>6LK
replacement	aOKD3Q
reply	6=M<]j
reply .	=MV9Kb
reply by	7<EG__
reply to	W=BTDX
report	@E=G8t
report :	EJJLMa
report to	>Q?IKa
report ⏎	:1C8Et
representative	;ULJbA
republic	HYG=UN
republic day	7<:A^[
request	?:RS<h
request .	7PS8Gd
request for	29KVFl
request to	[B9N>V
requir	:VYaQ0
requir .	3GWY_:
requir to	RP<[HG
rescue	TS;Z?L
reserv	d0:<SS
reservation	L;Z9DZ
reserve	?77Mf[
residence	@OB<B^
resident	GaC:CZ
resident :	_bF@H4
resident of	C9>EHo
resident permit	?eXGG:
resident ⏎	:QVHJX
residential	JQDC?a
resolv	aADYG;
resort	<9FIfT
respect	XSNLF9
respect sir	PZT?K=
respond	AACAfA
respondent	G>Z>:]
responsibility	TA<;Eb
rest	r9C;D?
reste	ST&V/E
reste dû	WC8UD=
reste à	RA@[G@
restrict	kDGEMA
result	6AMFDq
result of	?FIIMb
result ⏎	AF[VK@
retail	]FW9CN
retainer	g>:PD8
retard	_DR@DD
retest	LT@?;Z
retir	VGN:]D
retir teacher	aT=GU:
retirement	+NL:Bp
return	NOX?9Z
return .	FSMY:J
return by	[SG3BR
return for	Y?I:B_
return it	;7dUHU
return of	6FUAJg
return the	BKa@@Y
return this	T6<BaW
return to	/]VNPH
return ⏎	-dM89Y
revenu	2>V:Bl
revenue	Q<YLFQ
revenue custom	IMH9Md
revenue service	PCV=LR
revenue ⏎	MZYYI0
review	LLQA?_
review .	a@U>MQ
review your	aBSNK1
revoke	;@JIMk
reye	nT<9B?
reçu	:+6r2P
reçue	3M>kB5
ride	7aW<]4
ridge	K8=aCU
rien	/X;c=L
right	WZN78L
right .	FT4TDU
right to	Z[86BO
rijbewij	CcHHH?
ring	BM;/]i
ring before	Ic5GV8
ring us	UQHA<S
rise	RUK?^9
risk	d@EGIP
river	IH5T?^
rm	FS8fH6
rm ⏎	FS8fH6
rn	=_V>CM
rn ⏎	IbJDHE
road	HO5HMi
road tax	<TH_K@
road ⏎	HM?NQZ
rois	I@<4XX
roll	:]HPJP
roll no	[:IGLZ
roll over	*aY^S0
roll ⏎	X[HHP>
ron	>FTZXE
rond	EHb3;L
roof	F9J9_a
roof .	bCE@?J
roof ⏎	9TVQ^4
room	UO@BFT
room ⏎	KL5b@?
rosa	a/BXJV
rosalind	:k[Q@-
rosalinda	BcICDH
rosalinda d	IkKKG6
roscarra	_QKBH:
rose	W47=[R
rota	7?<U;l
round	L_NEU7
route	L5:4]e
router	N@FXFT
row	DS:c;P
row f	aTGSE9
row k	0QCd?L
rowan	NL=AEb
rowe	=e<JIR
royal	La:aAA
royalty	:LjBB=
royalty statement	:LjBB=
rp	ECG?Gf
rp ⏎	E@G?Gf
rs	t:YAL'
rs .	dIUIG1
rs ⏎	o7U7D7
rt	9J][KE
rue	(;1WOr
rue des	0<=MTo
rugby	5MF[YH
ruiz	bUD?DC
rule	nX-F5<
rule .	YU@ZE6
run	N>S8C^
run out	DA^8@a
rundfunk	WD8aH;
rundfunk ⏎	WD8aH;
runn	.aWOEX
runner	UCT@NT
runs	Iu0CN9
runs from	aB>UCI
runs out	"~;@L"
runs to	?G>@][
runs until	9Y@WBP
rupe	4RNaIM
rupe twenty	FYKaL>
rush	YQBC=U
ruth	=UXCA_
räumungsverkauf	@>BBg=
règlement	j<=KA=
régie	aE:QH>
régler	f89Q?0
régler avant	[??RB<
réglée	CA@gH;
résidence	LXU8@<
résidence secondaire	X]<?CE
s	HKQR@Z
s $	X@XX23
s .	AOLT?]
s a	S?98[Y
s rawcliffe	aBPHIJ
sa	MSI]F7
sacco	j@O6=:
sad	LJ<YHK
safe	:IRe<I
safe .	Q1OVER
safety	:m66HL
safety check	D:C=Gm
safety record	<jGGJ<
sahyadri	FNa<DP
said	p9AV35
said .	R;TYC5
said no	aNGGMC
said you'd	OYDX>>
sail	JW0AaN
saint	[33E:^
saint aubrac	]XH@LA
salary	F1n5BY
salary on	S;a=J5
salary ⏎	BFaEJV
saldo	f%R60I
sale	9+[>{A
sale tax	4FPZBY
sale ⏎	G89R^J
salina	FED;Mg
salt	?TJ8T]
saltmarsh	aQ@DCM
salud	>HFHIa
saludo	.TaTB@
salutation	ZL@FIP
salutation distingué	ZL@FIP
same	PPAO;_
same .	;;TSIb
same account	Y:Z3JV
same as	Qe?UE5
same day	aaDCEB
sample	N?GA^T
samuel	@C^HKO
san	R;3/?k
sander	I4P:<i
sandy	W[9UJ;
sanjay	7H[B>[
sankt	V^E292
sanne	3S5P;W
sans	CX*K[@
santé	*^T;=U
saoirse	ZK<DSI
saoirse ⏎	Y:=FUN
sat	FEGJ?a
sat dec	U>AYAJ
sat feb	L<aA?R
sat jan	O8X1FY
satisfaction	>L@gLA
satisfi	ORD_K=
saturday	K1I@]]
saturday december	g8J>8O
saturday january	=9P7Pb
saturday march	KR@Ee9
sauf	jRD6D:
sauf erreur	o>F7G<
save	0=3?~3
save %	=:E@p5
save a	K@FRc;
saved	>MaGSH
saver	/bC>C^
saving	BHO2gE
saving bank	@YUBDM
saving ⏎	5_OFTJ
saw	?_?YJH
say	>a[@OB
say so	5SaLAT
say that	<_TTFF
saying	?B<kE>
says	X>LJ7Z
scadenza	UI1WAH
scaffold	4B>>Xj
scan	9HO1Le
schade	4a=LDR
schaden	M7h6I>
schaden nr	M7h6I>
schedul	E7Ka@V
schedul for	8:Lf?U
schedule	PXLB7M
schedule ⏎	WaK=D:
scheme	VFU3UJ
scheme ⏎	RHa>=F
schon	@8a<SY
school	P3GOXX
school :	<CJWJb
school office	_A9^BL
school ⏎	g4Ca@I
schreiben	N:@aJH
schrijven	a:7a@/
science	aE;9?b
scolaire ⏎	aFIBKS
scor	QS7FBa
score	AHFILg
scout	]<AS?Q
scout ⏎	eEGEAG
scratch	a=TQ>1
se	>NPJ,_
se cargará	b9<RDB
se terminant	U@6[B;
sea	@F=XfB
seal	;4J]Bi
search	M;DAIk
season	I_0QVG
season .	UI;dM3
season park	RUFTE<
season ticket	>rA:4J
season ⏎	TVAM<T
seat	^C6QSH
seat and	aJA[==
seat ⏎	4S?GUX
second	n6[6H>
second half	h@SG;-
second payment	rJ6CK=
second year	=aMFGK
secondaire	X]<?CE
secretary	]V5<?U
secretary of	CfIJJB
section	b@?^>D
section ⏎	i:3[=A
secure	B9C>o:
security	C^YE9M
security deposit	>ZaPD?
see it	PHkE<,
see the	WO?>aA
see us	PYEXD=
see you	>N6gJL
see your	Od?@ED
seed	2:TSRY
seen	:FOKQa
segundo	e2,3VZ
seguro	8Y3[RE
seguro la	JWAWE>
sehr	@OMUDQ
sehr geehrte	7JWSKR
sehr geehrter	VQ>Q>J
sein	nY>2>%
sein .	faA3?-
seine	FfHCL;
seine gültigkeit	FfHCL;
seit	MAPO=U
seit dem	7;]WIN
selbst	EN5;Va
selbst .	:M;BYZ
select	F4;>x/
select for	BBFFg=
self	VB@MMR
self storage	aC@NDL
sell	._D9aK
sell it	QUIIY8
sell the	La>CHI
sell you	=b[HG;
seller	@Nf55T
semester	dT3BEI
send	KIaQ=G
send a	?]BIWJ
send back	?=[IH[
send it	^IUH9?
send money	DBBaMZ
send the	MO4<X_
send us	e5C>G^
send you	2>j;SU
sender	Q<5AWa
sender .	bC8HAX
senior	=dA:QW
sent	M;JS>a
sent by	;HnFK?
sent it	JQT]F7
sent to	O=PJDZ
sep	[g</6D
separately	A>a=F^
sept	CLBX<]
september	ENIA@j
september .	@PaI@T
september ⏎	NQ-CF]
sera	c7a"KP
serangoon	5GV<>g
seri	S>TZGB
serial	Hm@:4C
serial ⏎	DZC?>Y
seront	FL[5=W
serv	KJ>4Hb
serv .	H;;@@p
serve	?JLJMa
servic	<]ED?g
servic ⏎	<aSF>T
service	MRDH?a
service .	U?>B^L
service :	MW>GGV
service addres	gNMAO>
service charg	cLKBOF
service charge	d::QFM
service conservancy	HJF_K>
service date	]DTZM8
service des	:c^@H2
service due	?bG9FW
service from	lMG=M@
service on	PEZA@V
service ⏎	D=UI?b
servicio	>[PSGD
session	hJG=6Q
set	Q3-TcU
set up	l6.VHD
sets	MAa>O=
settl	H;Hs<,
settl .	MADeDB
settl by	i;AAJ@
settle	v3>;4K
settle by	YCAWG@
settle up	l@EDF@
settlement	dBX@<8
settlement administrator	RHZ:J@
settlement ⏎	9U_9JP
seven	GLR3Q[
severn	H7;]F_
severn vale	IABaGM
sewer	kHA=B?
sewerage	^DDXK<
sex sexe	MbNNN@
sexe	MbNNN@
señora	SaW8=.
sgd	X5Ha5<
shall	Yb[7B8
shall be	@Kk?CN
shall pay	aC9IJT
shannon	?EVOK[
shanti	e=A@JQ
shar	G@o2?D
shar ⏎	BGbFXB
sharda	T=9_F@
sharda girl	T=9_F@
share	]6n?>*
share $	mG<BL?
share of	ODaAD3
share ⏎	SFc8C<
sharma	>4DAcW
sharp	a>EEFW
shaw	@VU=B[
shaz	dGS=<<
she	FX0PIW
she is	<e@CIR
she'll	HB5e<Q
she's	^X8W@:
shed	6aMa>?
sheet	S=;>6q
sheet ⏎	=B@:Il
shelf	GS=f?8
shift	IZF<PO
shipp	5Yg:F@
shire	VFZOR.
shire of	X@WDFD
shirt	LD9f@4
shoe	F3W4Qb
shop	MeK=b"
shop .	NT<Ac7
shopp	JaPNN8
shopper	KTU=PF
short .	]O<BBS
short sleev	<?IGEn
short term	?URFKT
shorthold	@aKKMD
shorthold tenancy	@aKKMD
shot	5fC;AP
should	=DmB>Y
should arrive	CGeGM?
should be	9;bP=Z
should have	c=Y?F5
should reach	H?S@Fb
should we	7[IGBa
should you	VUDDX/
shout	;]=Q=]
show on	M7o7@5
show that	QHGFDa
show the	=<HYMi
show this	4??Co=
show up	4Kf[B;
show your	7W6VPQ
shown	TB;aAF
showroom	:_DLb?
shut	UMJM0U
shut at	Z<a>AI
shut to	=PJFIf
si	Oe&9BN
si no	MQ<3>a
si paga	m=8>GA
si vous	PcD=FJ
sibl	lJD;HB
sich	ZU/H8L
sich bitte	H;AFFd
sich um	@mHFH1
siddiqui	JbLLNH
side	;<G3Ks
sie am	_VK;>:
sie bei	[O6UI=
sie bis	10[3_a
sie bitte	KS_CI<
sie den	_K2-AZ
sie erhalten	9;b>[<
sie es	acB6G4
sie ihn	RgABI2
sie nicht	3YAbFI
sie sich	KL:AA_
sie spätesten	oE0IKF
sie uns	UKN7DU
sig	T6ZPD0
sig ra	T6ZPD0
sight	RXE@JL
sign	3H6>Sv
sign .	NP;K?]
sign and	O<AEAj
sign by	(IR8Xi
sign for	RGY:@Q
sign on	[0KNPQ
sign the	CaG<GW
sign up	,NB=r1
signature	JO8MKX
signature .	P1?LFj
signature :	7=MJOn
silk	@WHJ^D
silver	BKM8Ka
silver ⏎	HR?A[K
sim	=k:4[%
simon	Ej4E7V
simon rawcliffe	>a=;EZ
simply	<[8<G]
sin	[PJ8V+
since	LW?>C]
since :	aeFIK4
since january	@9AEGn
since march	>dJLKN
since november	MT=ADV
since september	@8EJMo
since you	[^EX<+
since ⏎	8@A?>r
sincerely	IBJLIb
sincerely ⏎	1CLSKl
sind	QFKS/W
sing	N:BFW_
singapore	4>J=Nn
singapore ⏎	68SDCm
singer ⏎	LGKLGb
singh	?NEBKf
single	]J6XAH
single person	JHHaIA
sink	nD;?JE
sink fund	jFABKB
siobhan	K:]4E]
sir	WhJ9M1
sir ⏎	PZS>GB
sister	KIZW@H
sister ⏎	OF@ZGP
sit	[N@ZN4
site	0aC9M_
site .	IeIJDD
siti	?ZXBJP
sitt	^R1HT6
six	FUU@Y?
six .	a8XBS<
six month	._a@PC
six week	O^?GZ6
sixty	Q;A_GN
ski	]Q>=T9
skip	aG:SQ7
skonto	cGBFCG
sleep	AG5?cW
sleev	<?IGEn
slide	bEBE;R
sligo	YWADU=
slip ⏎	;OVAXP
slipp	iS<7<G
slot	>I7=Ll
slot .	D?=JWc
slow	AFaJGS
slx	LcHFGA
slx b	LcHFGA
small	K>aERF
small claim	@GeEDG
smart	]8AAFc
smell	LaMJI:
smile	_>=9>a
smoke	=>DBGi
smoke alarm	=>DBGi
sms	a@>:Q_
smt	G8E7Cp
smt .	K9I7Dl
sn	<FKBLi
so	[RWQ<D
so before	c=CFGR
so by	F7d@AV
so can	lA?BBA
so do	ZVECP>
so don't	iA<:EN
so far	m=;9AR
so i	ZQ[;C7
so i'm	=N[^IA
so if	YaEKD;
so is	NWaF>>
so it	ZDT@FM
so it's	NOVXB:
so jan	W=?YG=
so no	33ZO@h
so please	VZ5_?9
so sorry	7>eXI8
so that	aBU+DQ
so that's	oI58E:
so the	3[XU?N
so there	8[a?@V
so there's	E77R<i
so this	S[8Y;;
so we	ERW7MW
so we're	=DLeE>
so we've	OIO>^=
so you	>a7T9Z
so you'll	XaD@I:
so you're	5:^aHG
so your	ENMF:^
so £	c?B=ER
so ⏎	dKN>B@
social	H=e2KV
social security	>@V?Fe
society ltd	eDIAMB
society ⏎	9WKZER
sock	E64W?i
sofa	E8S3Ch
soft	PLDaI?
soin	7Dl=C=
soit	v2K/9C
soit €	cBY;F4
sola	g9;@IU
solar	?1OTk4
solar ⏎	M?LaS<
sold	)#z4UV
sold .	06i:IZ
sold at	VC[@F?
sold the	7SeAS?
solde	FKXN9J
solicitor	eMI>@E
solidarity	85Sa<Y
solo	@b=U=-
solène	4VB[ES
some	I_H9?[
somebody	9HOSNY
someone	@J27<p
someone else	F]=DGR
someth	"bOJSO
somit	IkR;=*
somme	^3/j;)
son	LYP:FL
sonntag	?9@CaY
sonntag .	A;BG[Z
sons	aW4RG2
sonst	FQ<<XM
soon	aY9U?-
soon .	FcBbB,
sooner	a48E_J
sorry	C=kM;P
sorry !	3HUbU>
sorry .	J[X>>K
sorry about	AAcNDJ
sorry for	L:P@Bc
sorry to	@TXKAP
sorry we	i9:>DQ
sort	gEMC9L
sort it	o>@@H8
souhaitez	;jJKM=
souhaitez pas	;jJKM=
soup	2<>Q>k
south	8MVHEY
spa	1i4:RH
spa ⏎	:aAAUP
space	OfBBN2
spare	0;?ZQc
spark	8W_VAN
sparkle	G>7ba8
speak	RaA@[-
speak to	Z[CAV3
special	O'9GmG
special assessment	_B9@?Y
special levy	YE@_F5
specialist	?;UCIg
spectacle	IaBaC:
speed	_?CRND
spell	5UHF<k
spend	"ML4lN
spend $	<=A>gP
spend it	/ac<:S
spent	FoI@</
split	a<W>C8
sponsor	g??]B.
sport	T;:L]N
spot	H]>NJG
spot .	IHBaT?
spread	y102V.
spread it	m=?EF?
spring	MBERcA
spring term	W=<]:H
spätesten	U[]->0
spätesten .	MZa9F3
spätesten am	QRa9F3
sq	@LGJKe
squad	b:EaC5
squar	F@=hJ9
square	ZJ>b>2
sr	M0cDEQ
sr .	K0d9FU
sra	OO8V?L
sra .	OO8V?L
ssn	;Qc=HA
st	ZD=IFa
st .	cD9GCN
st february	C4R[8R
st half	hIHAH@
st march	:cIBa2
st ⏎	MH=HSV
staat	U:^4/S
stadt	CP6S>Z
stadtbücherei	F=4H=g
staff	:aY45P
staff ⏎	8Uc:@G
stage	o:27LE
stair	*JC6?u
stairlift	E^A>a5
stall	M;5WaJ
stamp duty	XKA;Ea
stand	IVAf?B
stand at	D=WaFH
stand order	E<=aF[
standard	,pLQ>D
standard rate	>jNE@9
standard time	GbJKLF
stanley	S<HFId
star	bFEZJ7
start	5HFPRc
start .	KTC?JX
start :	,GOQ:f
start again	O6=RCa
start date	?X@AI[
start jan	6nE;L;
start january	S8OQ:V
start march	CaB_@3
start on	R9IM1d
start your	8EZGj0
stat of	LaNNMA
state	J_NF?L
state bank	aX97FQ
statement	W:NQ@_
statement .	aKFGLE
statement as	5DMNIc
statement balance	ELDcKK
statement date	h:M4ER
statement for	E=SCEa
statement is	HJh9MC
statement of	UM>GD_
statement period	PE<;Hd
statement will	?@;TBi
statement ⏎	P<S:Ei
station	8h6<IU
stationnement	BSB];I
statt	C'ORaI
statt .	B6T<ZV
statu	82O^YW
statu :	%HQY]A
stavro	SU?89a
stay	=aCGC^
stay .	7sMIK7
stay as	7AYGAi
stay at	58S:Mm
stay in	0cMD[H
stay on	6e?[=K
stay the	B<HVFd
stay with	Pg?9@F
steel	K>dU@<
steel pipe	FC[aK:
steigt	_XCFF9
stellen	6SDEAa
step	a0IINR
steueramt	[:W@?7
stick	U>56TV
sticker	Vo:=="
still	W]:RF?
still got	J^EB:V
still have	a[BEF6
still in	ZY?>AH
still need	=S>8Fj
still open	bS@CD:
still owing	aWBCH?
still to	Q<=[a7
still unpaid	o>H9BB
stitch	T;<TBX
stone	EaC]D:
stop	Ih-I]=
stop .	8M>Ze2
stop at	UdBB<7
stop on	Gn*;PD
stop to	TLF?]8
stop work	TfA4?E
stopp	Ff9GBS
stor	3UOQZJ
storage	q[5?85
store	M5.VaO
storniert	/;=rF6
straight	>M[^R8
straight away	L_MCX1
straight to	=EjDJ?
strait	Pa><EU
strand	>SJ9Sa
strata	aE<UA:
strata plan	UFC_E<
street	D<57ep
street addres	HGKMNa
street ⏎	MWE>GS
strictly	HA8SZ^
strike	@D^R>Y
string	UMRA<P
strip	38A>jV
struck	c>C>HP
struggl	d>EFX>
stub	GHQ8G[
student :	]>FVIJ
student award	Y@H[JJ
student finance	]@MDKM
studi	_?JEIP
studio	TT-bL+
study	:a=@Da
study permit	KfILN?
style	GOLUS=
su	HU]O19
su cuenta	F6Z]F?
su tarjeta	RZA:IL
sua	VS5MBF
subject to	M@QBbS
submitt	PMP6DT
subs	f85a3?
subscriber	=gJBHK
subscription	oS+FAB
subscription .	=a<VCN
subsidy	GBAkD8
succeed	<[?dI>
successful	A7Om;A
such	V@CIMa
sufficient	c?6TJA
sufficient balance	a?7VJB
suit	Y20S6b
suite	X6VU?3
sum	hLIPD1
sum assur	8[>YGR
sum insur	<kIEJ?
sum is	fBO<E?
sum of	]49^TC
sum to	bALEH8
summary	6D3HF{
summary ⏎	6K<:Gq
summe	cDQ@@A
summer	OW+XV>
summer .	DM9aLB
summer camp	dIIJGF
summer school	L:>A[V
summer term	TGFaI4
summon	U:<PEa
summon ⏎	>AELGh
sums	G<XTBU
sun	;+N<_d
sun jan	H<X4I_
sunday	]26V]F
sunday february	LGF?[Z
sunday january	L/PCXZ
sunita	S??MBa
sunny	YAWDW7
sunrise	9CBOJk
suo	>W.i;,
super	@ZSJCT
superior	69>JaY
supervisor	?]OHJT
supper	K@M4R]
supplement	PMFWW@
suppli	>]@=]D
supply	[7;;N^
supply will	Y@GIJ_
supply ⏎	b<@>TC
support	/UuI9#
support ⏎	W@TIFP
sur	ICCDdC
sur frai	ZAE[F<
sur le	S=P2VT
sur les	OA<=aM
sur votre	U6VF<Q
suraksha	TKKXN?
surcharge	j?3Z?2
sure	fP=EE=
sure there's	cFCPI@
surgery	=AL:>x
surgery :	?DIHFl
surgery ⏎	W=AGGc
surname nom	NaNNMD
survey	C)+8ar
survey ⏎	=7:Kaa
suspend	i486aA
swap	9Q5^?]
sweep	GP:Sa4
sweet	HYaDG7
sweet marisol's	IaXI:?
swept	WU6S@;
swim	SdB;;L
swimm	_MA<CR
swimmer	YZEB@O
switch	<d=%cJ
switch off	@l?:R?
switch to	:915sR
sydney	VJ8BOX
sympathy	O;YaI;
system	^DEaB5
szymanski	PTZFH@
séjour	Fd:T?3
t	8OFLWY
t .	:KOa@W
t m	J+9BeJ
t ⏎	69]D>f
ta	VR0e0%
tab	Z6:XET
tab .	T=DCJ_
tabl	Q@CTWP
table	]4?@WP
table .	?EYF[?
tablet	7V@OC]
tag	?^@LJL
tag frau	Pa1TBB
tag herr	O<a7CW
tag ⏎	LPEa@@
tage	H><<X]
tagen	X@S=?K
tags	U^@Q@8
take	OY<IRJ
take five	EbDIIH
take it	<>-RNk
take notice	]P?FFQ
take place	O1N9X]
take the	RNM4SM
take this	LMC[Y4
take two	CnIKA:
take up	C_aJK<
take you	^KK7BV
taken	OI.n<O
taken .	4TBgHG
taken by	0R<fBY
taken from	[:EZGD
taken off	M?UWGT
taken on	_M2K7Y
taken out	Za5XJ5
taking	Jh4F;Q
talk	Ai4;CU
talk to	Om=CE2
taller	?a;^?J
tan wei	?MPEKa
tandartspraktijk	X63^94
tandartspraktijk de	X63^94
tank	IF52[a
tanneur	H=CV[L
tanneur ⏎	K@EXFa
tanvi	XLTJ:9
tap	HO6WLS
tard	[Da)>I
tard le	RF_/?L
tarde	bO/9@J
tarif	MH;?>^
tariff	Pa@>BO
tarjeta	4Y0c7P
tarjeta de	8jFCF;
tarn	Q>FGUW
tarrant	;>]Fd=
tax	W:aVAP
tax $	a>K:=W
tax .	[UX4GB
tax :	]PKQE@
tax and	@>RAGi
tax bill	ZH>CIU
tax code	C@]@J]
tax credit	Ca[?H?
tax deduct	=AQ=Jj
tax invoice	cD@QHB
tax office	9hI>JK
tax on	]NP<JF
tax payable	TH@YLH
tax statement	UJ?XLO
tax withheld	>IFILe
tax year	Y>NIFU
tax ⏎	X6RUBK
taxable	UBO6JV
taxable income	YHT>LH
taxe	d6ITO;
taxe d'habitation	gED@E@
taxed	C:b^H6
taxpayer	jHDRF3
taxpayer :	gCM3KD
taxpayer id	OEGbM=
tb	Sm?DC9
tds	5Va>GM
te	O2@_NK
te betalen	a8/_64
te doen	/0KkCH
tea	aL21Ea
tea .	jL<E=C
tea and	8AFIab
teacher	;4^:Xa
team	EQTG@S
tear	*5>t[D
tear up	/9?uD<
technician	a>TYH>
tel	>?IRLd
tel :	KEONOa
telecom	YBB_K@
telephone	>OcD>R
television	WDBXZ:
tell	2VMB9p
tell me	VL=>?a
tell the	7Za]C7
tell us	<dN?CW
tell you	8CaRL[
temporary	SX=GEH
ten	NVBcJ8
ten days	Z:TAIT
ten instalment	S8BbA<
ten minut	MQ=JWZ
ten year	BnES>6
tenancy	.kGODL
tenancy agreement	9YDFJX
tenancy start	F;EYKa
tenant	A]KB@[
tenant .	9Z>EF^
tenant :	BP;KF_
tenant's	aS>CKG
tenner	I;B[a9
tenni	_@?V??
tenth	c<=AZI
teresa	PT]2F9
term	Tg<PB?
term .	MCS9B_
term :	aR5U:8
term are	oDDCG@
term begin	<UKJLS
term ends	Z=JGH[
term is	EpEGE5
term on	:q=CH@
term visit	KC@DMc
term ⏎	=_7a?R
termin	4T;9;a
terminal	]>A?L_
terminant	U@6[B;
terminant par	U@6[B;
terminat	6v>?F0
terminate	Qm>=D/
termine	CoFAJ4
terrace	GY7@^N
terrace ⏎	ZaBIJ;
terug	*Lv.:9
test	G]</Fb
test :	FiLEK<
test centre	JoLLF4
test due	=SD>DZ
test on	><^CIZ
test ⏎	JHA8<c
texa	<m<>>J
texa ⏎	9]BGC]
text	9UK=WV
th .	@I6e=O
th and	<NVTLP
th day	7FIHKs
th dec	kBDBC<
th december	JC;ZTT
th february	=LYOZ>
th floor	;[AFGZ
th jan	P>[ESG
th march	RaSH?9
th may	OGEFLa
th october	GHGKMa
th of	aA9^BA
th so	a=]<D<
than	cNT2JA
than december	d5H@?Y
than february	hR4BBH
than january	S7^?X:
than you	o8@6AL
thandeka	IiDQG9
thandi	g93.;a
thandi ⏎	O8B;@d
thank	A?C}<O
thank .	:TYeE.
thank for	7RE^JX
thank from	4IInI?
thank to	E?C::k
thank you	J9Bp?T
that	XkCKBB
that .	MlGM9(
that and	@eJMKF
that come	6rA@=;
that date	ZW27DS
that day	Jj>89P
that i	3gIGKP
that is	gSF9B@
that it	qJ;8H@
that leav	G:[>I_
that make	ODC@YR
that one	PT?UV=
that take	N<>]=V
that time	Ei<A=C
that unles	iKBGK=
that was	@/HlHI
that will	Ki?>A;
that would	_K>XF<
that you	[UQ9=G
that you'd	PaBFFA
that your	Hn@BL7
that £	e<TFH;
that ⏎	:MOG>e
that's	URNQD<
that's a	QEZR@<
that's all	C;BWDc
that's the	UaDBI>
that's £	^@_??6
the $	X9Tl9"
the above	Cb=RHL
the account	m3SB@<
the agm	dTBBB@
the agreement	VN<VIE
the amount	7LiNKA
the annual	iA<CJT
the app	TRUB9M
the arrear	6Ha_L@
the assessment	ICMaF;
the autumn	?YY>DS
the back	[5=6W[
the balance	[QAZ@5
the bank	a8KV?E
the bar	d6<V>I
the barn	gO?I@>
the best	F:SAQa
the bill	X;?cI9
the bin	A<UaJV
the blood	@?HJGg
the blue	R9UBCZ
the boiler	P9DDFi
the book	w*@K8G
the bottom	AbIaH8
the box	BPS@AZ
the branch	PW8DXE
the card	<la8D?
the case	GY:BNW
the cash	YRMVA:
the charge	t4:ME;
the cheque	FGeGG>
the christma	M7aS<K
the claim	Q?N@G[
the claimant	bAGQ?E
the clas	FaEJEL
the clerk	f?CLKJ
the close	Wa?HJF
the club	_R;EV9
the co	OD3dM8
the coach	aDDJLJ
the code	:RUFXJ
the committee	PH=?Cd
the company	2Og:=T
the concert	8:WGFc
the content	iRC;G>
the corn	4<WAaV
the cost	X:T<XC
the cottage	dJUA=9
the council	EZ:BE]
the council's	Ya@FD<
the counter	PIRH;R
the country	K^;<]4
the county	P71c@Y
the course	^4EHA_
the court	W9L[AH
the credit	J_LU90
the date	6Y=^WL
the day	VR-Q=W
the debt	k@?EB<
the defendant	^KQFJ8
the deposit	h<P6AG
the desk	B]OaO0
the detail	@PH^OF
the difference	T;a8C8
the direct	a;ARJF
the door	I61HYa
the draw	MJb@P8
the driver	:;o5CE
the due	QD@jG<
the enclos	@^SMEN
the end	Ie?FFE
the envelope	LBDKPa
the estate	R@bAHC
the even	b?:GCT
the extra	4TWP>S
the family	;DK_UJ
the february	V<@XBJ
the fee	q=7T<9
the fire	;PS<F^
the first	d;_IP1
the fixed	A_HG=U
the flat	BgR?HD
the flower	BIHLJa
the follow	>HARHf
the free	2b:6^J
the friday	mO4CI7
the fridge	Q=OAGV
the friend	;^G]GE
the front	LNW<CR
the full	MTaM<A
the gate	Kg<6MJ
the grant	W;XGHU
the green	YPHDM>
the greenhouse	]>AWHM
the half	QHZ;@T
the hall	cD?DFR
the hear	eB5LHI
the holiday	^4IOKH
the hospital	GSVS=@
the hour	<^ZC>H
the house	?IG^]6
the hut	lNHFIE
the instalment	6:3xE0
the insurer	MiC:@6
the january	6MeLKF
the judgment	8K;fLR
the keys	Wp>E=/
the landlord	KbAEEH
the last	bUJa5*
the late	V9aLD<
the latest	i3^;<A
the law	]VF@IE
the lease	JsB<F/
the library	a=@=YN
the licence	NfJEH;
the lift	7==?ab
the link	@^EC_@
the list	a7;DVM
the lock	H_@[C>
the lot	C<:ac5
the magistrat	jHGBK<
the mail	=DdTE7
the main	>fEAFL
the management	bK?JMR
the matter	i7@VGD
the money	jRU=<)
the month	d5VFQ;
the monthly	=dFZI:
the morn	g4V;M<
the mud	M>=a>P
the museum	FIKFIc
the new	BUAK>b
the next	:da7EL
the night	_U9B7M
the notice	U2;]IS
the number	aYHJJ+
the offer	K9^<a;
the office	<FTQ9c
the old	9FYA8b
the one	NKCP4^
the online	NW=DGY
the open	bOD@>H
the original	<XOVJO
the other	sET.49
the owner	MY;;EW
the pack	DQ?fI7
the paper	aN0X@G
the pass	;fCCBI
the payment	71eIEQ
the period	JU=AGa
the person	F<TMHa
the phone	a?a98H
the pink	aS>AHH
the plan	&_SP:]
the plant	WH?ZCA
the playhouse	IX?VV:
the plot	LdHJKD
the policy	YNIXK=
the pool	bDBBAQ
the portal	<a=DH[
the position	ADDKLg
the post	3?b[?U
the presence	?CIJLg
the price	?A?Jo7
the promotion	@3CGm<
the property	O[=ILI
the public	N_?OK6
the record	=QGYKT
the red	7QDZG]
the register	9^BOIU
the registrar	DCLLNg
the remain	jO6L@4
the reminder	:C?cCU
the renewal	GkKLM6
the rent	N@[3FW
the republic	aDUBK<
the respondent	IAaC>Q
the rest	m?F.IB
the right	Z6Y6IY
the road	U]I@E@
the roof	H>[8DY
the said	[J<GLZ
the salt	B?K>Wc
the same	DOGR<^
the scheme	M^V<E9
the school	W<;Y7X
the season	PJ@@SU
the second	c1[D9B
the secretary	5jDHHO
the sender	ZB8FAa
the shar	RDZGH>
the shed	DdEZG0
the shop	rK6CF-
the sign	?EUSD_
the site	HdDHI?
the spot	B_CZD;
the spring	fE:aP0
the st	^JO9<I
the stair	0N:AFo
the statement	QF=]IG
the sum	X6AXXJ
the summer	HoDD>4
the system	i<<FGN
the tax	e<+XIJ
the tenancy	@ZKLLP
the tenant	<b;IGY
the term	;sBFK1
the test	]TD=IK
the th	OA=aBY
the third	X5YO@H
the three	Pb7W44
the ticket	?aR[B3
the till	K7CJaU
the time	MZ6?BX
the town	QIG@RU
the treasurer	XCB_F1
the treasury	ZL@FNV
the truste	3ArBDB
the two	=LaXAK
the undersign	B@LIMd
the unit	J=Y?RX
the usual	RXS=;M
the value	K7aFS:
the van	[>@@VU
the vehicle	RFBIIa
the very	[A@>E[
the wait	_T;;<S
the wall	X:?F[K
the week	]@MDHP
the whole	LS[a>"
the will	=BUaKV
the winter	9IBERc
the work	48@>Sk
the year	^/XJJD
the £	T*TfD6
the ⏎	m1a41G
theatre	HSAZW8
theft	;FTACb
their	T:[17a
them .	BTS@FS
them by	>Sa<HN
them for	MS[=U:
them on	d<9@@U
them to	FE[E:]
then	Pl;DEI
then .	^IL?AV
then and	[?8BQa
then if	UaB@D:
then on	ZaA;N=
there	0Pe:aN
there .	FXRRQ=
there are	PM<PZG
there by	?UeFBB
there is	;HlDCP
there will	9_9EF_
there'll	1IV?Ob
there'll be	1IV?Ob
there's $	LQ@>RW
there's a	HaDDDR
there's no	2fa9FH
there's noth	A&1g:k
thereafter	ja:1M5
thereafter .	cVECG@
therefore	aXR3<:
these	AZFE6]
they	CoC39L
they are	ZE;HD^
they were	eA@>@V
they'll	C[MS/I
they'll be	LQRY=:
they're	aK7<a+
thing	QFR26c
thing .	B7N@Hg
think	-OP9hR
think of	;HBFi:
third	aDW=AG
thirty	Q^E@PG
this .	?aNTDL
this agreement	>dE@ET
this amount	a>R7HG
this bill	?H?lE6
this by	xCB*>@
this card	6d=;XI
this certificate	BBXDGa
this form	<MBBGh
this is	PADX@a
this isn't	YA38Ed
this letter	M>IKMa
this month	aASOC5
this month's	[H;QKK
this notice	ES@OD^
this on	TES5F[
this one	WdSRA%
this period	5U]EJS
this plan	NiD@H@
this policy	FaMIJI
this price	55AAq7
this receipt	7:?[aR
this statement	DIbCNW
this sum	i:KAI<
this summon	GCKMIa
this term	MNX^B4
this th	:MJHLk
this time	LbM5>K
this to	><YED_
this up	X?BU[:
this voucher	;HXBVY
this week	EG>@fH
this year	JOWS7D
thistle	JH@@]U
thornbury	P8RM>^
those	gHR45H
those who	a8[D:H
though	aa@G<;
thousand	-MV_UC
three	MaI?[8
three days	[N[@D<
three month	DF>UbD
three week	Ya>>6B
three year	/sLK>;
through	<]FNQL
through .	:TA]QN
through :	TZDAW8
through february	8f@GVL
through january	RJ?DWP
through march	:cJH=U
through on	L4PaBJ
through the	g>J/TG
through to	;m@HC:
through your	(T^VIV
through ⏎	4U<NXW
throw	>>>IaU
thru	BZ*%mC
thru .	E;FCPg
thru ⏎	9i>A>L
thu	J?8PaX
thur	</KSCf
thur feb	6Ba6B[
thur jan	D;9KAi
thursday	c5L9LR
thursday .	a^E=K3
thursday february	g7;:=[
thursday january	L7V<JZ
thursday march	U3S]TA
tick	aL>D2X
ticket	?cCUFF
ticket .	QQ8AE_
ticket are	]H:;VI
ticket number	ACY;Gh
ticket receipt	?@AaHU
ticket will	SPSTE5
ticket £	S@M>PT
ticket ⏎	Q?O:Cb
tidewater	7^=PLN
tidwell	iO]3;#
tidwell fence	[O^<G2
tidwell ⏎	SUXEA;
tidy	^9CBJZ
tie	V=;=?c
tiene	RKAP@Q
tiene que	P:NVCS
tijd	>fC?FF
tijd een	CcHHH?
til	4Y?BCi
tile	bE9@KS
till	BK=;{:
till .	3G;AeO
till february	8:JJn=
till march	K[DWQ7
till the	PST>PA
tilleul	A[G@F_
time	XRG=>a
time .	C>EIQh
time :	?8B6It
time for	]<YCB8
time of	[@ILSO
time on	cdH7>,
time to	RaR;CG
timer	J@QTGS
tin	XU@@[>
tip	MR3T8L
tips	8FfL@D
title	R->>6r
title number	F?KIJc
titre	9a>U=I
titre de	AjFEB5
titular	U]44?S
titular :	Vb45?L
to %	>AEEkK
to :	@VXKCN
to a	QXT9KG
to akela	SB@DAa
to all	.R;DLo
to am	=<GB>j
to an	GaBK<L
to and	X]78KD
to another	QW>D^>
to any	P]E8BO
to apply	<^C_F.
to apr	_@J@La
to april	68EAWm
to arrive	r=4AA:
to ask	?P]IBL
to attend	BDHHHc
to august	DMF>Ec
to avoid	cZ</a/
to award	DFfGG>
to be	aQQ9?L
to book	?FCBSi
to borrow	BTE@[B
to bring	DaKKLJ
to buy	SAZHa:
to cancel	HBMCAg
to carry	IUBA=[
to certify	D9VDHi
to change	BS;@Ah
to check	Z2[38[
to claim	.=_Q_K
to come	4_YQ@K
to confirm	1K8PAi
to contact	<JXZMM
to continue	9b?=_2
to court	[BG@KW
to date	B6D_Da
to days	]Y@BJK
to dec	b=EHQ8
to december	DX[3V5
to do	R9STAU
to drive	[QE@Z8
to every	O8J@^R
to extend	DkCJJ9
to feb	C>S:cL
to february	0oTDa.
to fill	CE_[J7
to find	YGITQ=
to get	UV2ALQ
to give	aQMA9H
to go	SG%GQe
to have	TaH9Q-
to hear	:JDRGc
to hold	mHF54?
to inform	9OJE]X
to it	eH<:AK
to its	Mm=DG6
to jan	PE=^Z0
to january	,P]2_R
to july	a9XXD-
to keep	S~?/A)
to leave	7nEGBB
to lose	?oFGD=
to make	lF6KEC
to march	.N@ImS
to may	U5PTRS
to me	z;=AA7
to meet	E9AG]a
to midnight	ZUF<W8
to month	,hECBY
to mr	cH38Aa
to my	T;CFEa
to november	LTa/BF
to offer	RS?HEZ
to on	:7BJMo
to other	fCEDDE
to pay	Y8@nG>
to pm	K><>Cl
to put	QiPB;9
to r	aO=EIG
to reach	ZDY5RI
to receive	;Ft8I)
to renew	Hn;HC;
to repay	j88Z?9
to reply	D6CBJp
to run	AaGIX:
to say	?mXDC5
to school	VGHH@Y
to see	WgB@2@
to sell	1aaJ_1
to send	;DdWR6
to september	RF[>PC
to settle	Q=QLIS
to show	=WbEF:
to sign	INM7A]
to spread	q:C>D>
to stay	@rCR?(
to stop	IV7aAI
to take	JONMa/
to tell	8k^GK4
to tenant	GAjDI7
to the	_KR<@S
to this	H6WPD_
to those	c?:IDN
to turn	T=YUFA
to two	FaLICP
to us	WV;<a>
to use	@dCCDI
to work	7[XXH4
to you	";~/>>
to your	.8~S>L
to £	a8IEUE
to €	i8V=K4
to ⏎	HS<2Rc
tobia	@PXHGU
tochter	WLB@_6
today	UI6OWJ
today !	P6D=m<
today .	;T6b;W
together	bHH2PI
together with	P?W4OY
token	EaNV6E
told	BFDf?N
told .	E;>QGb
told us	RGS=EW
toll	S4@YTE
tollgate	NlC?H5
tom	[N<0>W
tomasz	W;TQGI
tomasz ⏎	a;NJGI
tomato	S;BXdG
ton	a8;b;?
tonight	V_X9=2
too	bBO-WH
too .	P@HS_F
too much	d322WY
took	JfLE5M
took out	CiEHG@
tool	=@UZUK
top	T72OOa
top up	MI1a4W
torch	PD>E<g
tot	GU*IYL
tot en	TGD7QQ
total	h=BWDM
total $	d>DS>I
total :	^8*P?O
total charg	6G>YKd
total deduction	CIcKLB
total due	]:MWE=
total now	YMFQL?
total rs	Z;B6Gc
total security	>XGXJC
total to	FFR?I_
total ttc	fE=1BU
total £	U@>a>I
total €	D-MZ<V
total ⏎	Y67T@R
touch	LU]:CI
tour ⏎	WCCOU>
tout	C=ZHYJ
toute	6Q;5g/
tow	]b::3G
toward	W?VRW*
toward the	f<PR7/
town	6LNHJa
town council	IK>TFX
town hall	EPB9Bb
town of	>;XB;d
toyota corolla	DHJFJe
tr	6TIV[Y
track	aNFGGR
trad	Vd;=>H
trade	JE/8eV
trade in	Q::@k;
trader	U@>Bd=
traiga	ZS>@BD
trailer	VX@B;V
train	2^KO<X
train on	:9Xe:F
train ⏎	TbC@O7
tran	UQ@CCZ
transaction	Q9<CFh
transfer	I)mIKC
transfer it	b?TED8
transfer of	1?BdHY
transfer on	D<j>F8
transfer this	@Cg@D>
transfer to	K?_B^3
transfer ⏎	6GLeK>
transferable	EhID?<
transferable .	EhID?<
transport	QU<Z?E
tranter	:ENSa<
travaux	UIF;@a
travel	2pDJP@
travel ⏎	QeCYG8
treasurer	l>E_<)
treasurer ⏎	XK=aJ:
treasury	]K?DLU
treat	EI7/_^
treatment	@Z7FR[
tree	L<@VE[
trevanion	KKZ:CV
trial	PO73XS
tribunal	M<aB?J
tried	kP@>G6
tried to	a]B@K:
trim	qD:;=<
trimestre	a1"^:A
trip	P^?C8X
trip ⏎	HRF@Ca
troi	PJ^6;H
troi vallé	@UDFKW
truck	aD60b@
trust	QcJADB
trust ⏎	9a@EBa
truste	HEj8>K
try	KAD6k?
try again	[@SD@Q
trésor	i@B<IB
trésor public	i@B<IB
tsv	ONU8;S
ttc	pA8*?Q
ttc :	oE=4EA
ttc €	aGD9EY
tu	Hd+'FO
tube	NWBA?U
tuck	ZQ>B];
tucson	XB_6G@
tue	P<ATB[
tues	l=:7;U
tuesday	Z4E(Ya
tuesday february	<;dFCV
tuesday january	9>?F>m
tuition	[DTS?3
tuition $	_AU1I>
tuition fee	>?_VJN
tulsa	?ED[Ga
turkey	BOU4[:
turn on	M5]=BZ
turn up	82[[QU
tv	a9;)aR
tv licence	QRD6ZM
tv licens	c5G8Ac
tva	a@<4CU
twelfth	gR.L9D
twelve	BbPCV>
twelve month	RiMC:5
twelve week	MgGD@=
twenty	BZDU@Q
twice	1@Pz>.
twin	[;<8=_
two	F_HNR@
two .	Q<OET[
two days	V5IY[0
two flue	^9?W@;
two minut	[_IIA3
two month	IU>[[0
two night	SCaHGB
two week	FKRdI:
two wheeler	JPCaI;
two year	0p:5MR
tx	R^R5GS
tx ⏎	DZH:Ma
txt	VR<<Z=
tyne	IYa;HQ
type	>~A:J;
type :	7fE>ZG
type of	FdLGKE
type p	L^MML>
tyre	OI1KYO
u	^EIB:O
u heeft	LJT_7%
u het	b=C3EV
u hoeft	66^IFX
u krijgt	-0p;<R
u niet	/V:_@O
u s	T<98Te
uhr	H30,?~
uhr .	R1Q7Cc
uhr ⏎	N9=>Va
uiterlijk	n>S"0F
uiterlijk januari	H;f9B;
uiterste	E?<h>B
uiterste betaaldatum	E?<h>B
uk	HWG=^B
um	_NBB>L
um :	YJ?AIS
um ausgleich	dDDGJC
um uhr	CGQ:@d
umhlanzi	Y?ECEZ
umhlanzi health	Y?ECEZ
un	9^Z'Z>
un an	;[BFFT
un saludo	2VXVCG
una	?pS.S"
uncle	2K_LUQ
und	[B<AON
under	JQQM?S
under s	YV;VD<
under the	VWFN>C
under your	HCe?HA
undersign	B@LIMd
understand	e<E:JR
une	H?4@Uc
union	SPG?LY
union ⏎	R2>QWV
unique	;C@EIl
unit	bM@KEK
unit :	a;@=GX
unit b	fZ@;B9
unit c	Q@E[GE
unit stat	LaNNMA
university	]3B7Eg
university of	d>F>EU
university ⏎	H=DIMk
unles	i{:":/
unles the	dKY5?8
unles we	XPU>M@
unles you	+~80HC
unles you'd	cS?GF?
unlimit	aaB4A3
unlock	ZU7;;Y
unpaid	p8/LQ=
unpaid .	Z:DVEO
unpaid on	kDE<EB
unregister	VSEVJ;
uns	DRBK8c
uns eingegangen	IM7dH9
unser	DK6]ZA
unserer	5^6?8Z
unsubscribe	?@DGg:
unter	I3a6Da
unter angabe	]A??IS
until	:h6@hJ
until .	H_N>>Q
until :	5i>BDI
until april	?IE;Pf
until december	Y?AaW4
until feb	2aa:GC
until february	CcB?f/
until it	RC8XLZ
until jan	bOY5D7
until january	I[(=VS
until june	:Y><g3
until mar	JFEDGb
until march	5i4:YN
until may	.[;M;^
until november	1XP6TS
until the	^W3:JN
until then	C*J[@k
until we've	q=<:O6
until ⏎	6h7Jh%
unus	.tS50.
up	NZ@SQF
up !	<ZMD<V
up .	@<CkLG
up :	F=YUFQ
up a	V@[7CT
up after	A<DDXd
up again	PeE@9H
up and	Ra@7Y>
up at	@MEFU[
up before	Z?P?h+
up by	cMDGV-
up for	3>7YRl
up from	IU[=:J
up front	c@TMR%
up in	MHcS=>
up is	<SDHDd
up on	GrAGJ1
up the	9G5q7N
up to	Hk8;XF
up until	;FWWEa
up with	g6@@PL
up your	YLL7>[
up ⏎	t5B/@F
updat	8YN?Eb
update	Q<W.JY
update your	b8?9a?
update ⏎	;?Z?=a
upgrade	Ye@:L8
upi	PCIa@C
upload	JF7<Tc
upon	c:F3HZ
upper	WE;>Ca
ups	TXS@9>
upto	bP32]>
ur	RGED=[
us !	6IPVTT
us .	N_PXN%
us a	OTG<;Z
us about	Q<EDDi
us and	?MZCZF
us at	aUBFKG
us before	aL39PR
us by	jO>8;V
us for	2sQ<8A
us have	k9VA@1
us if	0[MATX
us know	*aV@?W
us no	G?FKLf
us noth	:EG]ZE
us on	NJUR4L
us so	ba5GF@
us that	Z<BRLW
us the	eI/IGM
us to	bD8?F]
us what	CT>KK^
us you	4?ZVMa
us ⏎	5>TAWa
usa	?hDHDJ
usage	kYB5F>
usd	JK<S^;
use	Eg),@e
use code	@AEJZ[
use it	&k/9F_
use the	f7567i
use them	<mFB>:
use ⏎	^_?FC5
used	TfOA4B
used .	;acDIB
used by	4eaBE8
used up	XZ2R>K
used ⏎	PDD^L?
using	KCCQAa
usual	BJ]-=c
usual .	F9Z@B^
usually	A6AE_d
utr	OOR=LW
utr ⏎	OOR=LW
utrecht	=d>?IU
uur	%KF"Nk
uw	NXJKO9
uw nieuwe	GU3Q@Y
uw reken	[<a0@9
v .	T]V0G.
v ⏎	ER>=_9
va	7OM:A^
vacat	RLD_H>
vaccination	?H@8Bu
vaccine	[1CACl
val	2JIRM]
valable	+^2.bK
valable du	9];:]G
valable jusqu'au	;H=9^V
valentine's	I=>Aj4
valid	&h8<j=
valid after	9kC9G:
valid for	0XAAVW
valid from	?ODXPL
valid thru	AbGDO=
valid till	HX9GIQ
valid to	0PQEDQ
valid until	=h>:Z/
validity	BnFII<
valley	PP0PZS
vallé	<TSDJU
vallé ⏎	<TSDJU
valt	IM?XFQ
valu	9CdETE
valuation	X3M7KV
value	DHU-^S
value $	e4@?EZ
value of	O;a@Y=
value £	SX:EDX
van	FM@WUB
van de	U)JK=a
van je	L_6V>3
van wyk	XAL^H=
van €	EKJhL"
vanish	<s<942
vanzelf	2Y;a<H
variable	:_HGX>
vat	x4?>S?
vat %	hJH?FQ
vat £	vF9:F5
vat ⏎	f:W9S1
vecino	dS?>I<
vecino :	dS?>I<
vehicl	GU<6?f
vehicl ⏎	JUA:Ca
vehicle	Og:RB=
vehicle :	aL=DDP
vehicle is	U;CMJ^
vehicle licence	>iNIOD
vehicle registration	QZGUC>
vehicle ⏎	;VFTEV
vence	eV?4A3
vente	SH?C[I
verbrauch	]>U9F6
vereinsheim	a>R@7=
verification	8A>DKp
verliert	FfHCL;
verliert am	FfHCL;
verlängern	6^BBHV
verlängert	+a2S;N
verlängert sich	9u@@B&
verlängerung	?kDAF6
vermieter	D[N?FM
vers	U6RL<P
vers le	M:UN?T
versement	:=iOB5
versicherung ag	PaR;H6
versé	@;m0>K
versé le	LAm8@/
vertrag	2f7UDI
vervaldatum	767iEW
verwarnung mit	jGCCJ4
verwarnungsgeld	R@6aGG
verwarnungsgeld ⏎	mIDDK4
very good	AcBaGA
very sorry	:_TVGB
veterinary	FR3rB'
vets	R96V@V
veuillez	THZ;DK
veuillez agréer	ZL@FIP
vi	?G>NFg
via	Z?Ah5%
vicarage	S@CHE]
vielen	J8>_EO
vier	;P>?g;
view	NF7=cO
village	N:A?Me
vin	-b?3:g
vin :	9eG<IN
violation	SB@cG7
virement	13uE60
visa	4MFf?R
visa $	0D[T?Z
visa ⏎	UC7^?G
visit	>k:V<M
visit .	:QDXG[
visit of	[BQJI:
visit on	QAAeF9
visit pass	KC@DMc
visit ⏎	DlU867
visitor	QXA4?N
voaz	^DD:CS
vodalink	ObFCFA
void	%dASa)
void after	*mJ6N7
volunteer	BD@H>j
vom	B.F^UY
vom .	98FXcY
vom bis	?Q*>ZW
vom ⏎	P4HZ4S
von	W3OZ?L
von bis	R<R?LT
von eur	R8_-EL
von euro	i:FL=0
von ihrem	f<,UD7
von selbst	9R8<ZY
von €	N)^a;#
voor	MFB@WO
voor de	KZ8W@D
vor	LP?Z6E
vor .	MM<W@O
voraussichtlich	-Lf2=T
vorauszahlungen	[7WI?6
vorauszahlungen €	W=ROC:
vorbei	6MYCI[
vorher	XLR8>G
vos	<Fb;4Y
vote	N6>W<_
vote by	BDIKKa
voted	B;aVAN
votre	4T[KOC
votre abonnement	?lD@C7
votre carte	9ma68,
votre charge	aa=8F5
votre compte	O8BW@Y
votre contrat	Na=>EJ
votre règlement	[E@WH?
voucher	.rQFG,
voucher .	WED9TX
voucher for	;XeEC@
voucher no	7b<C8Z
voucher ⏎	RaQ08B
vous	AXR?IK
vous avez	PI=X@P
vous n'avez	J9:aET
vous ne	6hAUD3
vous pouvez	]>DAGT
vraag	R^FCH@
vroom	^O@7FN
vroom anneli	VIYRI5
vroom ⏎	ZU4,3Z
vóór	>h)7LL
w	eLDET9
w .	UaK>A<
w ⏎	a?N9HM
wage	+>y?7W
wage on	KBs6B,
waggington	_8FEYS
wait	OZO+QG
wait .	>RH@YS
wait for	NMa27K
wait list	eaA<@>
waiv	R:K[=F
wale	<^HBZD
walk	6OQaUG
walk in	4:?f]H
wall	LV7[R>
wall .	W8=_A<
wallet	SBVV:F
want	ca/@H>
want a	GIBF:h
want by	nE;C>:
want it	a[@9C5
want the	UI9DXV
want to	6W?YYH
war	:3Jg;T
ward	%N[M6a
ward ⏎	7V58=j
warden	SjGBE;
warehouse	6Bc)dD
warehouse on	>IgDDH
warrant	d^>H?9
warranty	?qA97H
was	BAXqAC
was $	B1:Ek9
was a	a9JW=E
was approv	=Ih?EJ
was cancell	L=c3H[
was due	=/MuC6
was grant	PiR:E3
was issu	WY8CDL
was on	?BTHJb
was paid	^;>RCS
was payable	KF>VMa
was receiv	;GY^KD
was taken	T^DYJ;
was to	7@EnLG
was too	aES7H4
was £	K,OEKa
wash	5M75Mi
wasn't	w:=@E7
wasser	[7P97U
waste	KJ6iA@
watch	HeR:J<
water	j.:U:X
water kl	dNLANC
water £	YM?^B9
wattle	Z7?=Fe
wattle creek	N@HGKa
way	^E_;BA
way .	IfNI8=
way and	7@kDDH
way ⏎	F6U=Q]
ways	dO<BAJ
we agre	pW27E5
we are	OPO:IW
we ask	uD8:K0
we can	h498YS
we can't	B{>><D
we cannot	TNQ6[/
we check	:XEFG^
we collect	C?b=Y>
we confirm	3B>pHC
we count	bU@IE=
we do	De<L;S
we don't	Cv>=B>
we expect	bGCJLM
we get	j@EBKC
we got	-Od]B6
we had	YF9aH@
we have	RALaCN
we haven't	a[8-[,
we hear	6VWI^9
we hereby	?<IFLj
we hold	MVZ5AL
we hope	7PNYCY
we know	MGA?aV
we look	_@L;FS
we may	V^>A]2
we miss	T<>DZ[
we must	gMO:E0
we need	gLA98T
we never	^DM89U
we no	;TF]GR
we owe	.Ip6HK
we pay	3@r<>?
we receiv	?5DcG[
we said	QMVRG9
we shall	aXQ?D0
we should	^M;GY>
we start	C[aY7.
we still	D==8Ip
we take	l;;@CO
we tried	eW@?K9
we were	FOZ[E;
we wish	a4U??U
we won't	?a,j;B
we would	AW=FSX
we write	9_>I@W
we wrote	[NDTF@
we'd	aR=KKF
we'd be	e9?@Z8
we'd hate	JjA?B:
we'd like	JG@AOe
we'd love	S:aJP7
we'd rather	USEFa:
we'll	N3RLU^
we'll add	Y=AHb9
we'll be	<AAIFj
we'll charge	]F5aA2
we'll collect	NV<Y?J
we'll give	E/=XhG
we'll have	]8N:AX
we'll keep	a71hB1
we'll knock	PGFJb?
we'll pay	"Os6UK
we'll post	E@@d>W
we'll put	TaSFE;
we'll send	I1LJZX
we'll take	Tf7SF1
we'll try	[@SD@Q
we're	A:STHc
we're chang	62>A?t
we're clos	BXa[</
we're in	<A=FeW
we're sorry	QPf:H5
we're work	?FELcI
we've	NIBeO@
we've been	Uq:=@1
we've cancell	>:@eJW
we've got	V7MaAH
we've look	1Fi?aE
we've not	^aEIF4
we've put	3U3WZN
we've stopp	PZB0G[
wear	V28K6g
weather	MN6a<J
weather permitt	AF@eCA
webb	UdFELB
website	Jl>7;L
website .	XPC8AT
website and	FcJHHJ
wed	M4+V9k
wed feb	U>C>>a
wedd	[WN;M:
wednesday	J9A4Mt
wednesday february	8EJMHh
wednesday january	S<AHN_
weds	YDS=AS
week	KaLNK>
week .	<MgJ:O
week :	T<ZGTK
week ahead	RH>X?O
week and	<l4QBJ
week at	SVQKR5
week before	b?Da@A
week for	Y9=Dm:
week is	KhDGK<
week start	N=J??d
week to	RX>ZR9
week ⏎	B7jR@D
weekday	9?<[Wa
weekend	E>,GkK
weekend .	T;:XNN
weekly	FElDEO
wegen	8SORDU
wegen der	IY]EG4
weiter	1RET=W
weitere	6bGXI:
welcome	J,M[WQ
weld	]N[;E8
weld llc	bPRBG3
well	=;aVPN
well .	R<c3AU
well done	:>gX=C
welli	S=;@9i
wendy	=]BXAR
wenn	Wj=AJ&
wenn sie	BkCDL5
went	>1D_7h
went out	>;VZHX
went through	AaAaD=
went to	95<UAk
wer	d6;=ES
werden	U.CN8^
werden .	VB>ZAH
were	XBSa<@
werkstatt	E^D5;U
west	U:JHD_
west ⏎	L>RNEZ
western	W2LFUW
wet	MFBW=X
wharf	OGBUX>
what	HHJ^;W
what we	aD9THB
what you	RE8B?k
what you'd	>N[EWL
what's	WO4GLV
whatever	A^:M?X
whatever you	<VHFIa
wheel	fK>9R;
wheeler	JPCaI;
wheeler loan	K?EeJ=
when	ZDG6VT
when :	N?SGF]
when i	q99CG8
when it	>S7;Wa
when it's	::DUcW
when the	TT1CMR
when we	nK8A@5
when you	^>63]R
when your	TR?DKV
whenever	3AQ6^[
whenever you	9B<@bY
where the	N[>GHQ
whether	8>MC@m
which	lKFO?;
which is	^<<Y?O
which leav	fRCHH>
which mean	c[5GBG
which the	aUBDJA
which we	JL@^KN
which would	;FDbKU
whichever	7NDI^S
while	Al8?_1
while the	VVGC>U
while we	P=C=Cd
while you	Cc;@].
whisker	BgJGT<
whitby	9TGTGZ
whitcombe	hNCBJC
white	E[6Q._
whitlock	BS;WGS
whitlock ⏎	AOGaKG
who haven't	bDCWJA
whole	BE][T5
whole of	CeFYL6
whom	5=ZBHd
whose	xI:4?/
why	V<BBaP
wi	aNAHLK
widerspruch	b?N>C>
widerspruch ist	[@Q@EA
wie	J?NQUH
wie immer	Y>QW?5
wieder	IMS;=Z
wij	S"L^IC
will	EOeR@N
will .	aQ@AJK
will bring	E4k7@D
will call	F3NF@k
will collect	j@-FHG
will come	,IZN:Z
will expire	7@>C@l
will follow	8?4mBP
will get	>FpDE7
will have	OWX:;L
will lapse	OHH>L^
will leave	RQ7WGQ
will need	CgIFJ@
will no	TnB:A8
will not	YP4]<E
will pay	@Ja[=F
will reach	;2iaEF
will renew	a6>aG4
will see	<^cEF:
will send	(Eh:IV
will show	8<faE8
will still	?hC@CL
will stop	9s:@BC
will then	T]>IKF
will you	X5MLCa
will ⏎	F?c@GM
willow	4cBTS;
wilma	8aFCAU
wilt	@^;DAV
wilt u	=^;FAW
win	8<[8f>
wind	M[N9U@
wind up	EaBFU>
window	]5%aTE
window done	TD<[@=
windscreen	BdG:GC
wine	3PK>m/
wing	8QP8aV
winifr	Kab@E6
winner	8=[@ZU
winston	6[;^CK
winter	>8FRiL
winter .	?KBEY[
wiped	+a/aFO
wir	SHJ@1b
wir am	CIb3?O
wir bitten	r2%QD6
wir den	Ea;@EU
wir ihnen	(Ja1WT
wir überweisen	-=r:HB
wird	6@mF+]
wird am	5O,b?^
wird nicht	6V<UGQ
wireles	SN@PSF
wirrabeen	VNBWB?
wirrabeen st	KXH[G:
wish	IVNG>V
wish to	McDNEC
wish you	]3:;;d
wish ⏎	2NDXL]
wit	2RV:DW
wit ⏎	2RV:DW
with a	EYLLZ9
with any	B9JJo<
with best	7<^VJT
with children	DOE?I^
with code	CEFIj8
with dr	E9T:Ei
with effect	<JaEJW
with it	Pz0;=.
with kind	]G@YKC
with me	jG<B@O
with no	?eR@T6
with other	G@KKaE
with our	?MUIaA
with payment	i=;S;=
with thank	,B7}A.
with the	OKLJ?[
with this	E=2[h<
with us	_hD-B?
with you	:J]L8S
with your	;DcFSN
withdraw	BV1KZV
withdrawal	6CQ;>o
withdrawal ⏎	9F?GIm
withdrawn	62B~O%
withdrawn .	@A=oG9
withheld	_>@@J[
withheld ⏎	HJHNMc
withhold	6AK>Kk
within	G<]DD[
within days	PMDL9_
within the	LTaCL?
within two	A:R@Ce
without	dg:5AC
without a	Kk>7;Q
without any	K9eFIS
without further	rCD=L<
without it	-u>=<H
without one	=vKEF5
witnes	?BJLLh
witness	>^IIKU
wochen	OY0<^<
wohnung	PTV,7Q
won	)>v;U1
won't	7[>_@W
won't be	GS5eGK
won't open	?eHGEK
word	O5R==d
wordt	N_5"/X
work	8TcJET
work .	'UNX0a
work :	AEWGJd
work day	OQ_?J<
work days	F@cNCJ
work hour	BW>a@U
work in	7NQFgD
work on	>OaFRM
work out	X;aDDA
work permit	GjLMM7
work with	<V;THW
work ⏎	NcMVL/
worker	1aUJWD
worker :	>]Y:CI
worker branch	9>:aG[
workshop	KS=[<S
world	@JLHGe
worry	@?8RPe
worth	6c[7h&
worth £	2XaGa7
would	bU;EFI
would be	dY998J
would go	BiEE@@
would have	116nDZ
would you	eJRCC;
wrap	SM?KKS
wrap up	9UF@SY
wren	8VZVIQ
wrist	K_U>CE
writ	2fG;8Z
writ by	5_DFDZ
write	NMHE=^
write to	NaCB=T
written	SX;]A6
written off	NDEdJ4
wrong	HCbMP?
wrote	RABbF<
wurde	J"Lg9R
wurde am	?1K[E_
wyk	XAL^H=
x	^IFD8R
x $	qA==F6
x £	g:U@<7
x €	mHFAIF
x ⏎	T_DQ5@
ximena	_92/D_
xx	X=QZ;D
xx ⏎	RTR@HP
xxx	S=S>Ia
xxx xx	CFSJMa
xxxx	YU:YE8
y	D;HOK^
y el	LFN6A]
y la	]238@a
ya	R>%b3O
yard	[HER4M
yd	rHC:=>
yd kvp	cUG?IB
year	Fo>IDQ
year !	YTII=L
year .	0dFUBT
year :	D<UWQQ
year and	KgH3IG
year are	7^JA@a
year at	@cGI^7
year end	[>TGH:
year fixed	@dCMLE
year have	DdHHFA
year in	^[>EE<
year of	JPHZ>G
year old	:aUHS:
year so	<jFII@
year we	;dBVIF
year will	Ne@HKE
year with	;<B^Ca
year £	OJ>cG:
year ⏎	NO6HUW
year's	TY2<0a
yearly	WMU@;L
yellow	]V359X
yes	BP@9dN
yes by	E=GL^S
yet	WV7ASF
yet .	K]E>DO
yo	iI<B?B
you $	.:rI=P
you :	'Hk6>T
you ?	MVS8U+
you a	?ROCNY
you about	;GEYL]
you accept	7ChIKS
you all	;D]Q>V
you and	aEBSBG
you another	DgGIDA
you are	@6UPCn
you asked	Z:OFBZ
you at	@Fg7JN
you back	JDZFV<
you book	(H>Tk@
you both	d>AHEP
you bought	/XIV:W
you by	07u9LQ
you can	FUDR;[
you can't	1]88_O
you chose	c<V=A;
you could	@V9<^M
you did	KCFaCR
you disagree	P8H?@c
you do	NIHP?[
you don't	9U]X?H
you drop	kAEED9
you drove	[OEOF?
you earn	W<T7FX
you fancy	7UUBBZ
you fly	:VBT@X
you for	=JVb;N
you gave	KS]:6O
you get	R-l6=J
you go	;QHV=X
you got	:N@Q=a
you had	B=>NPg
you haven't	Ab<A8X
you hold	=MW_AF
you in	AP1aTO
you know	LaQ9EK
you left	a8T=G@
you let	gLIJC5
you like	NG56^T
you may	.kDRKN
you miss	kCG:OB
you moved	Ala=B+
you mr	DE;mH4
you must	Ol>:[1
you need	J];S@Q
you needn't	((aaAa
you no	;nDWH4
you now	?:5iCR
you of	F=[SKU
you on	5FvB7R
you order	J@9@eP
you overpaid	9I_[I>
you owe	r8"]H6
you owed	YL>aL;
you paid	3EagAA
you pay	HIH]8Y
you pick	i<MA?A
you r	EIfOK;
you ring	^E<Dg+
you said	kJ6O51
you say	7RP@^I
you should	NHe9CH
you sign	XP-H]8
you spend	D?FIe?
you start	=XgLE/
you stay	JaEJDK
you still	Tn<=>@
you tell	(a^>EU
you that	EPS>XL
you the	DAi<?F
you think	;MM=?h
you through	.jU>T-
you to	ZV7V@G
you took	BjDA=S
you two	]]CI?4
you until	aUY<?3
you up	TcA>V1
you used	[7b8F7
you wait	1_X?a1
you want	UT8DIT
you were	j@=_B2
you when	,;XC;j
you will	?Z]OBE
you wish	AeGKIC
you would	DfY>I:
you write	?a[II:
you £	*H~GC/
you'd	HdGD?P
you'd be	6aAGOU
you'd have	9kWDI3
you'd like	DZ=SET
you'd rather	QBS=>Z
you'll	#mq91O
you'll be	7^d.7N
you'll find	@HZHHa
you'll get	?Fm87G
you'll have	0>[ABg
you'll need	On:AG;
you'll see	9?kTG4
you're	NVUP2J
you're a	BZMO>W
you're all	;;aQKN
you're in	D=cPCB
you're not	e<EA?T
you're on	iP5L50
you're still	;aXKHN
you've	KaJL8J
you've been	QQE8OS
you've got	f7J;=I
you've had	ak<<4.
you've paid	Q+TNEZ
you've still	?ZHGAY
your $	J6jMA-
your .	F*laL"
your account	@:rQ=I
your addres	3^T@CT
your agreement	4g?bE2
your annual	^P9@HR
your application	VSJ<EU
your appointment	>;:@Io
your area	:I;Jo7
your autopay	7S8[EX
your badge	?cUDC1
your balance	8WZX>:
your bank	F>~LB"
your bill	LL/n;8
your birthday	=H??gI
your boiler	:a>G>Y
your bond	R>bEE=
your book	V8>ZBS
your card	]@^f-*
your case	T4hEFO
your certificate	HeKVI3
your check	b<KHCK
your cheque	r?4H@6
your claim	6;~9HE
your code	Ad<>X@
your contact	CiJKHA
your contract	@ZFZJD
your contribution	?KUKLc
your council	P?VFJV
your cover	9dY:DH
your credit	N/2_?a
your current	^MS;AG
your day	IWC;<Z
your deposit	aF];>4
your detail	<gKEHB
your direct	U@DMIY
your door	S6c8Y/
your driv	FdLLLA
your e	;V?TJX
your electricity	[CT=KE
your employer	-DIhBR
your employment	D]<EHZ
your energy	8gHI@T
your entitlement	RcBJG<
your faithfully	H@BUL_
your family	XK9WY6
your father	a>AXKN
your final	Z<OKHS
your first	1:D@u[
your flight	_NQ@<C
your for	<GRKCa
your form	>COZKZ
your free	H_7:;W
your gift	LH=ZDX
your half	sO5=9=
your health	?8=Z>h
your home	JT;JYN
your household	8F?J;j
your id	<iBC@S
your information	:?:YHf
your installment	X<B]N;
your insurance	TI=9Ha
your insurer	RT:LGL
your is	KR^FB>
your job	8:X]FT
your landlord	6:eCDa
your last	X?<FCd
your late	<a<bKB
your lease	4p7XC6
your letter	9L<^GW
your licence	SU:3TP
your loan	.M0Z?k
your locker	9bBEV>
your medical	4K9^K]
your membership	'e6N5_
your mind	eP;7CC
your minimum	CdKQE@
your money	:XPBA]
your month	)~:=.4
your monthly	PMQM=M
your mortgage	CJ9h@K
your mother	^B@LLU
your name	ED.8ba
your neighbour	DGUFa>
your new	s/3P7V
your next	Q#>S[Y
your nominat	AMjDM<
your note	aR?7ES
your notice	.O[5C^
your number	[@28UY
your old	1Y_,QQ
your on	FJdFO7
your order	H8SM6Y
your own	'dU9QS
your passport	C_XV:=
your pay	_3OQ<E
your payment	RA;gT.
your pension	[0b2>O
your pin	3aUGEV
your plan	TJKZ8A
your policy	cWK7I2
your present	XE9TTJ
your price	4Z<[PI
your receipt	5HQL[F
your record	>6JY@e
your refund	7BaALX
your registration	8VB=J_
your rego	:GLeEG
your renewal	B=F?Il
your rental	;aVGDA
your request	+4S2Cv
your return	E6i9BU
your right	BiEIJE
your roof	CR<FZQ
your room	ScCIG7
your salary	d6K=DJ
your saving	SAV<S<
your say	E=KJ?j
your season	=R;XKY
your seat	hM3HU0
your second	T@RJMW
your service	L?N6aO
your share	a<a9A+
your shed	=U[JGO
your sincerely	P=KNK[
your six	TDEEFa
your son	O?LGK_
your start	D<@^K[
your statement	PIK>La
your street	/2=?z9
your student	6R[HKY
your subscription	iH6O=C
your switch	6=ZCbH
your tax	G8BRDd
your tenancy	2i>EJO
your ticket	8N]U<N
your to	W:a>R2
your travel	<dJ@S=
your two	<b?a@B
your vehicle	iTEFD8
your visa	F6YUX8
your wage	<?eJ9V
your water	TBA=VW
your website	JcMIJ@
your windscreen	T[GGS?
your work	;L[?Ga
your yearly	^@U.GQ
your £	&MUeOJ
your ⏎	?4Sc6T
yourself	8CaAKa
yourself .	8=d?IV
yr	O_TN=<
yusuf	JRb9=0
yıldız	[B8@G[
yıldız ⏎	[B8@G[
z	?QW8E^
z ⏎	HTE;Ha
za	M?D6XY
zahlbar	N1K_/(
zahlbar bis	E>+o>3
zahlbar ohne	nHA<CF
zahlen	SCZI?A
zahlen sie	bO=BDM
zahlung	Y-Ub:)
zainab	GU@VIW
zeit	U?R@BY
zeitraum	Z=BWDE
zeitraum ⏎	^DD5GQ
zero	hK(OV'
zero .	[9:]O4
ziehen	oA9@E8
ziehen wir	fCDCF>
zijn	BTR3?U
zimmer	<XBHEZ
zona	cP;>AN
zonder	>fA?FF
zone	Me6P7D
zone c	DD@HKe
zone on	IFIbFC
zone ⏎	QW@[<8
zu	[<DOO>
zu %	@>BBg=
zu .	GTX,=V
zu haben	LB<aFM
zu ihren	CAdBD=
zu zahlen	VE:XIC
zum	OJQ;YL
zur	5=QFTY
zurück	'>BM4i
zurück .	/KLS?^
zwei	RMH7KP
zwei wochen	bM:BQ7
zweite	VK>>C[
zweite halbjahr	WN=>BU
£	o2a[W(
£ !	=@BAaT
£ .	~3?AM;
£ :	o=;=G?
£ a	OKMR_5
£ and	i*SCIB
£ at	D4c?XN
£ by	k)N@GJ
£ cash	CICdF>
£ come	5-Rc@[
£ cost	[K=QKM
£ deposit	^8O*XT
£ due	R@Ah<)
£ each	aOW7H2
£ fall	bHJILG
£ fitt	A647hU
£ for	l2b=I/
£ from	c-JJIN
£ goes	BPh<DH
£ has	k>>RD7
£ if	D(8>sC
£ in	CIdaD%
£ instead	;RGEWa
£ is	R>g/2H
£ january	_GU@E8
£ left	^CP@J@
£ of	ZSR;C<
£ off	56:>y/
£ on	RRI[=.
£ or	[??@d3
£ over	HK?WJY
£ paid	<5Vk9)
£ per	NU7BaA
£ plus	pAF@E<
£ receiv	:=AnI;
£ should	[B]@E7
£ to	d@NV4:
£ total	SF<RAW
£ was	6;3sQF
£ which	;FZaJA
£ will	H/rXE"
£ with	QEPCa;
£ £	h<VT:%
£ ⏎	l9aKJ4
º	a?2-Da
à	WU/E?T
à faire	::]ZAV
à h	V12H6b
à la	eD&&O[
à payer	Z5*^8B
à régler	b:8S@1
à votre	RR[3C1
à échéance	:Y=YFR
à €	cE,?Z.
è	T*7a=J
échéance	:X0k>?
échéance le	2WAYFR
énergie	LCTWB@
été	7+Ym<N
être	_>C>Y<
über	ATC]1G
über €	:Z3c43
überweisen	N*d];"
überweisen sie	z4/RD&
überweisung	P6iG41
überweisung bis	tA93BA
überwiesen	2DmDEF
überwiesen .	7MlHMK
न	ICIILf
र	ICIILf
€	u3hXN"
€ .	u4c-K"
€ a	c6JYC9
€ by	j7ME@8
€ for	[?GVS<
€ from	RU5UV8
€ in	C>jHF>
€ is	X=aDH8
€ ist	P@8aGB
€ jusqu'au	dGIEFC
€ off	N><@k;
€ per	9aH:RD
€ si	iCDAG>
€ until	W9?He:
€ vous	;Ej<E8
€ wird	E=j3@:
€ zu	U:XCD>
€ €	w9:4;?
€ ⏎	f?SLS%
₹	a,YET1
₹ ⏎	K?PNX>
⏎ $	p>BQ>%
⏎ %	R9P:j=
⏎ .	=M598~
⏎ :	Q54M6b
⏎ a	MVd;FC
⏎ aanslag	ZA;UCC
⏎ ab	6;Q=aW
⏎ ablesung	T>Y<EA
⏎ abonnement	dX<8FA
⏎ abrechnung	D?aX@>
⏎ acct	eB=NF3
⏎ activity	XGIaK@
⏎ addres	>cE@HS
⏎ admitt	C=FCFh
⏎ adult	SSE6@^
⏎ advance	<?e6Dc
⏎ after	SYM:IH
⏎ agre	]8a=@6
⏎ agreement	SQFT9D
⏎ all	4POXJV
⏎ alle	H1]6Aa
⏎ already	9DfCa6
⏎ also	eXBEJ6
⏎ am	2Q9AaT
⏎ amende	dGIEFC
⏎ amount	R;LhBA
⏎ an	[VFG:H
⏎ and	R73;Oq
⏎ anke	H]<47f
⏎ anneli	]374RX
⏎ annual	IC7V?c
⏎ any	4N@UUR
⏎ anyone	T>HE9a
⏎ applicant	/FY;>o
⏎ apply	YZG?a=
⏎ apr	P?QHAZ
⏎ april	^3FWFK
⏎ arrear	P6^a@3
⏎ arriv	K<aW=B
⏎ as	N>ZOHM
⏎ at	[KG:TI
⏎ attestation	?@]AB]
⏎ au	E>UR>X
⏎ auszahlung	(<y89;
⏎ authoris	?]HEJX
⏎ auto	RS;]C5
⏎ autopay	VFBUD@
⏎ avis	eJ9+?Y
⏎ award	<[@CAX
⏎ b	LU?FFX
⏎ back	1NH3@k
⏎ balanc	cOFIKE
⏎ balance	AH<t:>
⏎ bank	d=GJ?L
⏎ basic	BV{4D&
⏎ because	?GaaB9
⏎ before	XJ[@E?
⏎ beginn	GBM;Bf
⏎ bei	f1S6=A
⏎ beitragsnummer	_A6WF7
⏎ benefit	7K^AIa
⏎ bescheid	HAi<F:
⏎ best	7aODGP
⏎ beste	XY+EIE
⏎ betreft	FL@CE^
⏎ betriebskostenabrechnung	XCW@I>
⏎ between	PGN?@Z
⏎ big	PaEHZ7
⏎ bill	X=LYDA
⏎ bird	?@Z[@Q
⏎ birth	K:MJMg
⏎ bis	Q<?C^Q
⏎ bitte	PJ"P6g
⏎ bond	;6XEGc
⏎ bonjour	8TaE1M
⏎ book	D]ELd0
⏎ borrower	N;D[FR
⏎ both	HIa?FN
⏎ bought	=q367M
⏎ box	V<Q1TM
⏎ branch	@9a[SC
⏎ bring	CCEORa
⏎ brother	j@?9?M
⏎ building	@hDGJF
⏎ busines	HV@HKX
⏎ buy	7TR?[P
⏎ by	PLDI-a
⏎ c	RRP<CV
⏎ call	DMA3[T
⏎ can	bHX68K
⏎ can't	L3Y?<a
⏎ candidate	>NGJHa
⏎ capital	SD5XFS
⏎ car	S_9^>-
⏎ card	Se1X2=
⏎ carry	8T>>]N
⏎ case	8NAX=e
⏎ cash	:B?e@[
⏎ centre	?aB<EK
⏎ certificate	+a@FMY
⏎ chang	@]@DG[
⏎ change	S85[6R
⏎ charg	H;hP@6
⏎ charge	U:JaFC
⏎ chassi	IdMFN?
⏎ check	?6bI>X
⏎ cheer	=KUTSL
⏎ chequ	WEW>@N
⏎ cheque	XAZ?A>
⏎ cher	aQ6O:<
⏎ child	QCEEFa
⏎ chère	6aDXB8
⏎ claim	F;a>PR
⏎ claimant	KJ_@LT
⏎ clas	6hRDT7
⏎ clear	kBCAI@
⏎ client	H8M:7k
⏎ clos	N;@CTa
⏎ co	If[8C:
⏎ coach	V4:_?K
⏎ code	:5<6nV
⏎ collect	S@K^<3
⏎ come	<KFfU<
⏎ commission	8YkC=6
⏎ concert	eEAFAM
⏎ condition	DbGILJ
⏎ confirmation	<?F<Cm
⏎ congratulation	D@UY?V
⏎ consideration	>9FHJl
⏎ consommation	jC?9HF
⏎ consumer	bE?<JP
⏎ content	<bTHHD
⏎ contract	LdT8=B
⏎ contrat	>h@VH3
⏎ contribution	aF3>=T
⏎ copy	:MCCHd
⏎ cost	VUMU;:
⏎ could	fX9=J4
⏎ council	;??dF_
⏎ coupon	80BLp7
⏎ course	;VDHEX
⏎ cover	QP<Y<O
⏎ coverage	^XDGJ@
⏎ credit	'8t]<>
⏎ crown	aHARL@
⏎ current	KO6YCV
⏎ customer	H0U1Bo
⏎ cut	6>>Yc9
⏎ d	?YM>Ca
⏎ da	lG4<D6
⏎ dagteken	S;QU@>
⏎ das	7:d_?E
⏎ data	RQ<9HW
⏎ date	:NKREh
⏎ dated	G==<Jo
⏎ days	HfDBDD
⏎ de	MX8S-H
⏎ debit	h?0FAQ
⏎ dec	P1EU*a
⏎ december	X:]BF@
⏎ decision	8ELTEc
⏎ declan	aa==<A
⏎ deductible	<^aAIB
⏎ deduction	GF_[J8
⏎ defendant	ZF<ZGG
⏎ dein	L9XYC=
⏎ delinquent	mG?C@I
⏎ deliver	S?7eJ8
⏎ delivery	aDHO9R
⏎ den	XTN:EB
⏎ deposit	];QHGK
⏎ der	X4EM7Q
⏎ description	EJHGMd
⏎ die	J8PaJM
⏎ dinner	6cR99M
⏎ direct	L;VaD/
⏎ discount	g?>;Q<
⏎ dividend	?@dDJY
⏎ do	:KLbV:
⏎ don't	OLW7EQ
⏎ door	18AGjZ
⏎ dr	XSN7FM
⏎ draft	aBN;@;
⏎ driv	:kKGI>
⏎ driver	]HNQ6C
⏎ drop	UJ6T?V
⏎ due	[8MU7I
⏎ dues	IA;fC;
⏎ duty	ZTFQB4
⏎ e	A9BFb]
⏎ each	+GbQEY
⏎ early	4<<AkN
⏎ earning	2CnBGO
⏎ effective	;jGNB5
⏎ eft	XCZPD6
⏎ el	P@UL>Q
⏎ electricity	QUT2CS
⏎ emergency	oK?8CD
⏎ employee	:<gDET
⏎ employer	6PCPGg
⏎ employment	>P^FIO
⏎ en	[-//YX
⏎ end	OP?@>b
⏎ ending	;TC@Hf
⏎ ends	;QB>f6
⏎ energy	h=N4IV
⏎ engine	aZE?I:
⏎ engineer	BY@PHQ
⏎ english	@=GGJj
⏎ enjoy	OPU4=W
⏎ enter	6e@XU=
⏎ entri	WL@DES
⏎ er	]>1XAU
⏎ es	T9<5<g
⏎ estate	Y@]=DB
⏎ estimada	XR?T;;
⏎ estimado	;WZP<F
⏎ estimat	M?Y@CT
⏎ eur	aFP=G<
⏎ exam	c?AJ:Q
⏎ exp	6b::Z2
⏎ expect	-6n>?a
⏎ expir	Fi=7Z"
⏎ expiry	HrFBD1
⏎ extra	g639;a
⏎ facture	Z:5[9C
⏎ fait	N?CZDZ
⏎ fall	Q1VS:R
⏎ famili	XHZAH=
⏎ family	K_CS3K
⏎ fare	96;d=T
⏎ father's	I6LSLh
⏎ fd	<RMCIZ
⏎ feb	hC73HU
⏎ february	j6B@:S
⏎ fecha	PI@=<_
⏎ fee	a/Af94
⏎ fees	]D:PDP
⏎ file	:^YCGX
⏎ fill	BTHJJa
⏎ final	^4PSW.
⏎ fine	f79a@0
⏎ first	Z.LJZR
⏎ five	?_ZGC@
⏎ fixed	L]=HIN
⏎ flight	5LY7>a
⏎ food	LROS=M
⏎ for	3M@aTZ
⏎ frau	NQ0:E^
⏎ free	3?>By=
⏎ fri	QDFZ@Q
⏎ from	,NLT8i
⏎ front	aF?6@U
⏎ full	T6<TZC
⏎ fund	>Y[4=O
⏎ fällig	e<-Q<6
⏎ für	U0_09K
⏎ g'day	6a@AON
⏎ gas	NYA:SJ
⏎ gaz	P<H<Hg
⏎ geachte	^AM46O
⏎ gegen	OAUD^6
⏎ gentile	DM5Q>Z
⏎ gesamt	iC<=BB
⏎ get	[59Vb4
⏎ gift	4kLU/-
⏎ give	3c?JJa
⏎ given	>cGHDO
⏎ good	8gQAF;
⏎ grand	IIF<Rb
⏎ grant	)ac7X%
⏎ grave	ZbABG:
⏎ groetj	]11:9e
⏎ gros	OEa<DE
⏎ ground	p?BCIA
⏎ gst	iN>KI8
⏎ gstin	KOG>I^
⏎ guest	SB;OGR
⏎ gute	;Q;[>U
⏎ guten	IPQA@W
⏎ guthaben	/DpDIA
⏎ gültig	2w::G.
⏎ h	i;G<KR
⏎ hairdresser	aCB;CT
⏎ half	eAR4P7
⏎ hallo	Hga(2"
⏎ happy	7d:e78
⏎ have	I>>?Te
⏎ he's	f@<>BU
⏎ head	BZDGIa
⏎ held	<YDIBa
⏎ hello	LTDU9Q
⏎ here's	V==D^L
⏎ herr	KJ_52F
⏎ het	94q2CE
⏎ hey	WU?ML.
⏎ hi	a>LS?J
⏎ hiermit	7a>=DU
⏎ hire	s@AAD5
⏎ hola	/c2SVH
⏎ hold	PCTYE?
⏎ holder	ClR;:,
⏎ holiday	RBa<<U
⏎ home	L98[>^
⏎ hon	Z?ACG[
⏎ hour	FSNJ=W
⏎ hous	RDnDL2
⏎ how	aTBZW,
⏎ hr	LSh:D;
⏎ hurry	9@<BjB
⏎ i	YJEA=a
⏎ i'll	XE_<B;
⏎ i'm	hN79>V
⏎ iban	a>=6CZ
⏎ ich	b67WAF
⏎ id	S]QKI<
⏎ if	YSR9?Z
⏎ ignore	QE=[G<
⏎ ihr	?XRC6V
⏎ ihre	ISNE>R
⏎ il	>lHG26
⏎ im	8a7_CA
⏎ importe	U6KY=H
⏎ income	WGZ=MD
⏎ inspect	ET==D^
⏎ instalment	}6/7>H
⏎ insur	9oF>?H
⏎ insurance	_;SFDJ
⏎ interest	dBU-BP
⏎ inv	MA3h=3
⏎ invoice	^<6S@U
⏎ iron	@LH]DS
⏎ is	I8YGZX
⏎ issu	Ob<OLC
⏎ issue	ZdJIL4
⏎ it	P>gAII
⏎ it'll	<[b=B:
⏎ it's	A6?T[]
⏎ item	E4b0=T
⏎ jan	V/GGE_
⏎ je	'aXM/K
⏎ job	aPIK5@
⏎ join	??a>h?
⏎ july	]SW<K<
⏎ june	M8=WJa
⏎ juror	9CRFHf
⏎ just	S^9MAK
⏎ k	7SWaNF
⏎ keep	9DNBLh
⏎ kind	6EBYGa
⏎ kindly	i5GOCJ
⏎ la	<FSJ7a
⏎ lancaster	<I=BMk
⏎ land	NR?[JF
⏎ las	X903>h
⏎ last	B_=EXJ
⏎ late	W79XII
⏎ le	EMXE*W
⏎ learn	4BGGgL
⏎ lease	daGBC5
⏎ leav	N6A=Vg
⏎ leave	fIL:<A
⏎ leclerc	XIF;I^
⏎ left	TZ6c>,
⏎ les	oC;8A7
⏎ less	kGDO<1
⏎ let	.M>a;^
⏎ letter	V;76@j
⏎ levy	cHFUD8
⏎ licence	Za;L5:
⏎ license	ObJHG<
⏎ liebe	bO1D;Q
⏎ lieber	,f^:<.
⏎ lien	^AH@IU
⏎ lift	^5D::c
⏎ line	Q7CGCd
⏎ loan	LWFW=H
⏎ lot	XGVV>:
⏎ love	VJ=WOH
⏎ m	QTQ/X=
⏎ madame	_LC5;T
⏎ mail	FY^7IH
⏎ main	_=<?G]
⏎ maintenance	Z@>@IZ
⏎ manager	>PDWLX
⏎ many	HBA_?V
⏎ march	RLP?EP
⏎ marcu	O?D?Eh
⏎ margaret	bQ8R;8
⏎ math	GAFHWc
⏎ maturity	5bLDAJ
⏎ may	SM:[DH
⏎ medical	La9UGM
⏎ meet	^DSBA@
⏎ member	HGg<<P
⏎ membership	ahA81:
⏎ menu	dEAGBJ
⏎ merci	9=[CTY
⏎ meter	j@X0CD
⏎ mieter	S>T>GW
⏎ minimum	mL:CD1
⏎ miss	Q78^BV
⏎ mit	3m<8GI
⏎ mme	OOSTA7
⏎ mobile	@C>?Hq
⏎ mode	ASMdL8
⏎ model	<TECXQ
⏎ mokoena	FE@ADf
⏎ mon	Y?>R<U
⏎ money	[DME=O
⏎ monsieur	FZ<Z@D
⏎ montant	a3CJ8Q
⏎ month	_SN8OB
⏎ monthly	aVF08R
⏎ mortgage	FV>R?Z
⏎ mother's	N8JJ^V
⏎ motor	AlKCK9
⏎ move	03W<Hk
⏎ mr	FOR=J^
⏎ mrs	dMO@9I
⏎ ms	NU:Q>W
⏎ municipal	baMFO9
⏎ must	AfD?V2
⏎ my	]1BBAe
⏎ nach	h6Q1?<
⏎ nachzahlung	aB=TEC
⏎ name	4nCG?Y
⏎ nationality	KgLKL;
⏎ nd	qC<6CP
⏎ net	F=v;>7
⏎ netto	26t4@2
⏎ neuer	/;UMBa
⏎ new	R%>UEh
⏎ next	L5RQ=^
⏎ night	I4S>XW
⏎ no	&JGZIh
⏎ noch	[]=I=C
⏎ nomination	CFGJIe
⏎ nominee	=cEGJT
⏎ normal	K>G?Ta
⏎ not	VRD-a7
⏎ note	c4>?MQ
⏎ noth	47;kNa
⏎ nous	*Ca[AS
⏎ nov	>6.RJk
⏎ november	U:Z8BQ
⏎ now	HSAaHC
⏎ nur	289Ap?
⏎ nächste	0K1.:h
⏎ objection	fLH@ND
⏎ of	KYQP9D
⏎ off	7V=Q7b
⏎ offence	d@AKIL
⏎ offer	0+9:wG
⏎ office	X>?>Ei
⏎ old	G)TJHg
⏎ on	l?H2X<
⏎ one	UV4ELN
⏎ online	XYKTE>
⏎ only	e67;a8
⏎ op	G*+CVf
⏎ open	>G?<Io
⏎ or	R8<3Bf
⏎ order	4L^Ih7
⏎ ordinary	BAaESP
⏎ original	AKPbF:
⏎ otherwise	YYGIH:
⏎ our	U9AAaP
⏎ out	T39^=L
⏎ outstand	G;[bB2
⏎ overdue	[E?YF5
⏎ overtime	6D_IIT
⏎ owing	?DIaFO
⏎ owner	I^;cB5
⏎ paciente	T7<Q?Z
⏎ pack	aW;G=H
⏎ page	;<A<Cn
⏎ paid	"CO~4K
⏎ pan	R@LPJW
⏎ paper	=LCCGb
⏎ parish	9@II^Z
⏎ park	J@6WSZ
⏎ part	Z4V7@_
⏎ pass	BaHIGH
⏎ passenger	Q1>F;d
⏎ passport	TY;;AY
⏎ passé	UW=<CQ
⏎ past	c;<=DW
⏎ patient	OJ=OHa
⏎ pay	w8U.K@
⏎ payable	[;p056
⏎ payment	[1aV?4
⏎ payslip	AEbII>
⏎ penalty	SN7YAN
⏎ pensioner	NCe:;N
⏎ per	A:V^CH
⏎ period	P^BPO=
⏎ periodo	G-Sa3K
⏎ permit	TkK<>3
⏎ peter	?AJB?g
⏎ photo	ab>9AD
⏎ pick	:<aYS;
⏎ plac	X<DHb8
⏎ plan	[?T9@X
⏎ plate	aWCI>C
⏎ plot	CUAbAI
⏎ po	fWBHK<
⏎ policy	LmELC;
⏎ policyholder	Da?BDU
⏎ poll	AHJNLb
⏎ pop	Y;Z?7Y
⏎ position	J?SMKa
⏎ post	?UDIF[
⏎ pour	,GBEgK
⏎ premis	<hBGIE
⏎ premium	k-1ZCH
⏎ prepaid	B[3W>9
⏎ present	V9BCYU
⏎ previou	j>P?JF
⏎ pric	@@GFg?
⏎ price	@)P?dS
⏎ principal	cJ8>BV
⏎ print	ATD^S<
⏎ product	6gA=ES
⏎ promoción	989Bn;
⏎ proof	W9CEAb
⏎ proprietor	CbJFLK
⏎ provider	C@VBMa
⏎ pupil	aBCGFU
⏎ purchas	OdDZF4
⏎ purchase	T?FJSX
⏎ póliza	T[>N?3
⏎ qty	_E@:?W
⏎ quarter	pB?8A>
⏎ quarterly	@AbYJ<
⏎ question	VQTI:E
⏎ quotation	39HCo>
⏎ quote	A@WCe8
⏎ r	N.cV=K
⏎ rate	Xa]I="
⏎ ray	NNf1=/
⏎ re	WZF[B2
⏎ read	^H;I8Y
⏎ ready	^8:a92
⏎ reason	NQ>TFT
⏎ rebate	3Aa^FE
⏎ receipt	>9Ip;C
⏎ receiv	%<Mx@O
⏎ rechnung	b81^91
⏎ rechnungsbetrag	jID7BH
⏎ recibo	-CYcCT
⏎ record	<IkELN
⏎ ref	8KL[UL
⏎ reference	X=HS[0
⏎ refund	%?{/BR
⏎ refuse	jLI<M?
⏎ reg	XSZ?=9
⏎ regard	Df]DA9
⏎ register	5dO>BY
⏎ registration	SbE<DG
⏎ regular	>IcLND
⏎ rehearsal	>DKKCl
⏎ relevé	P9MF@U
⏎ remain	/X9fE>
⏎ remark	JjJIE<
⏎ renew	JuD@=,
⏎ renewal	T[8Y@,
⏎ rent	]JFU=:
⏎ repa	kDG:JE
⏎ replacement	YH3S;W
⏎ reply	;@<:gX
⏎ report	D26X2f
⏎ request	2<ZBCd
⏎ resident	TfD>:E
⏎ respect	WNU9J=
⏎ reste	Q=2_B:
⏎ result	DII?Oc
⏎ retainer	XG<THA
⏎ retirement	:C<EKi
⏎ return	>EAHBk
⏎ review	6GFFGh
⏎ right	KY>;=S
⏎ ring	>J=FX]
⏎ road	;??XIc
⏎ roll	h=DARE
⏎ roof	N=CDCe
⏎ room	HU<K8V
⏎ round	KN<]>L
⏎ rupe	<ESUJW
⏎ s	HEOJHa
⏎ salary	78lDER
⏎ sale	19kKYH
⏎ sat	>?CN]U
⏎ saturday	0=?TU^
⏎ schade	4a=LDR
⏎ schaden	M7h6I>
⏎ school	]:AZEI
⏎ se	7Eg:=V
⏎ season	WaDR>3
⏎ seat	WKP6]9
⏎ second	mAE?=D
⏎ security	FVa9AF
⏎ see	+7Lb]U
⏎ sehr	AJOL>Z
⏎ self	HFR=La
⏎ send	S-T5RS
⏎ senior	NOV>WM
⏎ serial	@yC=9)
⏎ servic	GRB6Ib
⏎ service	Pd>V@;
⏎ session	?:RABe
⏎ settle	oG@C@?
⏎ settlement	_AT9<F
⏎ shall	@cLMJ?
⏎ shar	9DX?Ea
⏎ show	BJD5fO
⏎ si	TY24AT
⏎ sibl	lJD;HB
⏎ sie	?cTNX'
⏎ sign	&F9;Mx
⏎ signature	F<ELGf
⏎ sincerely	<QHGJa
⏎ single	U]J[J5
⏎ sink	cJKIME
⏎ sir	HnAHH4
⏎ sister	GC<jAG
⏎ site	B?Q=?h
⏎ six	g8>:PS
⏎ so	K?^aC9
⏎ sold	>EQDOY
⏎ solde	@1ZO=U
⏎ somme	eFG=FD
⏎ son	8U?XJS
⏎ sorry	D8bE?Y
⏎ special	==KS^;
⏎ spend	6bA8a/
⏎ spring	a4P5PB
⏎ st	W>X6AW
⏎ stamp	aEK2B[
⏎ stand	l>C=FU
⏎ start	"l>1i0
⏎ statement	Z5RBBY
⏎ statu	,TQfA<
⏎ stay	;^RQI3
⏎ still	V45e:8
⏎ stop	e9TAAJ
⏎ student	^HISF:
⏎ su	Ad^K;"
⏎ sub	;^EIIU
⏎ subject	G6RK^Y
⏎ subs	aBIVG>
⏎ subscription	nG@=E8
⏎ suite	a7a;D?
⏎ sum	SX>U=B
⏎ summe	cDQ@@A
⏎ sun	A=EPaM
⏎ sunday	PCK[P;
⏎ t	DX9a@>
⏎ ta	]X>L:0
⏎ tag	9dG>W>
⏎ take	R]CG:O
⏎ taken	BO?a@S
⏎ tax	O:TRDQ
⏎ taxable	:KZ>La
⏎ taxe	kA>.NJ
⏎ taxpayer	k;ILI8
⏎ te	lW<)=7
⏎ tea	K@HA=f
⏎ tell	7aVE?S
⏎ ten	ca@F=@
⏎ test	AcECDM
⏎ text	;?Z?aN
⏎ th	RM??WV
⏎ thandi	aPBAS=
⏎ thank	:KW^GN
⏎ that	V85eB6
⏎ that's	Q6bGJK
⏎ then	XG<H[D
⏎ there	@FcWBJ
⏎ there's	^VQD?6
⏎ these	2@XM?k
⏎ they	8iH<>=
⏎ third	aSFBFE
⏎ this	5O:_Jf
⏎ three	T?8>^S
⏎ ticket	#TQ]a9
⏎ time	EbXA>@
⏎ title	<8G@Im
⏎ titular	U]44?S
⏎ to	[TQB@G
⏎ top	Q0:b3P
⏎ total	a>DWFN
⏎ town	1K]@=a
⏎ trade	<RBCWX
⏎ transfer	?>VUKW
⏎ transport	YGE^G3
⏎ travel	8SbBW@
⏎ trial	DUA>RT
⏎ tu	QZ3@@Q
⏎ tuition	^57_CB
⏎ tv	S?GFGa
⏎ tva	]A=7CY
⏎ two	cO9J7M
⏎ type	>jGCU8
⏎ u	<1aKBY
⏎ un	&IaN;W
⏎ under	E?ZQ>Z
⏎ unit	[>FSHH
⏎ unles	hQB=J=
⏎ until	2GJL^T
⏎ up	[<BFST
⏎ upload	FBB?X]
⏎ usage	k_J;H9
⏎ use	HP8?^R
⏎ uw	OVMC5J
⏎ vaccine	E9KKIl
⏎ valable	8h<:Z-
⏎ valid	%T.M_?
⏎ valuation	f5S=A;
⏎ value	8O^EEP
⏎ vat	WGE6E_
⏎ vehicle	=p>P>A
⏎ vessel	KXB[C9
⏎ veuillez	THZ;DK
⏎ vin	7YG:Hb
⏎ virement	5?n6>?
⏎ visa	.a8n:<
⏎ visit	TJR1AW
⏎ void	0eK7S<
⏎ vom	CD;;aX
⏎ votre	4fVR@;
⏎ voucher	>a8:IV
⏎ vous	XCHU5D
⏎ vroom	GM[VK;
⏎ walk	H@LZFW
⏎ want	DS8@f/
⏎ was	P?5g>G
⏎ water	[40NH^
⏎ we	Q@TPAY
⏎ we'd	Y>L9JV
⏎ we'll	J/XS2c
⏎ wedd	da><?7
⏎ week	eD?DNH
⏎ weekly	P@h?GE
⏎ wegen	:Z<EF]
⏎ wer	[>CGJQ
⏎ what	FKdEAL
⏎ when	6[dJ<I
⏎ wie	2R=bCN
⏎ wij	P;G^<8
⏎ winter	H/8YaI
⏎ wir	ACIZ7]
⏎ with	T7IcY:
⏎ withdrawal	U:9@Ef
⏎ without	d@?EIS
⏎ work	??>GAp
⏎ worker	=_X;CG
⏎ x	K6ZV;R
⏎ you'll	>>eF5Z
⏎ you're	Z@PE8R
⏎ you've	;eLN=K
⏎ your	QZVQ<K
⏎ zahlbar	a2U?01
⏎ zeitraum	_BCRE=
⏎ zu	MDTVG@
⏎ £	w+?XM%
⏎ à	^XG#??
⏎ échéance	P[<UB6
⏎ €	V"VMPE
⏎ ⏎	K>FQDs`,
};
