// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    0.869, 0.623, -0.056, -0.057, 0.026, 0.969, -0.051, 0.007, 0.068, 0.096, 0.091, 0.456, -0.118, 0.019,
    -0.38, 0.783, -0.211, -0.222, 0.369, -0.138, -0.038, 0.146, 0.337, 0.061, 0.057, -0.203, 0.054, 0.42,
    -0.305, 0, 0.491, 1.033, -0.119, -0.172, 0.29, -0.147, 0.255, 0.094, -0.139,
  ],
  [
    0.543, 0.044, 0.482, 0.002, -0.039, -0.117, 0.619, 0.029, -0.019, 0.159, -0.139, -0.221, 0.433, -0.101,
    0.037, 0.053, 0.187, 0.049, -0.268, 0.028, 0.553, -0.147, -0.311, 0.172, 0.34, -0.138, 0.547, 0.019,
    0.086, 0.141, 0.749, -0.114, 0.656, -0.167, -0.351, -0.717, 0.176, -0.177, -0.097,
  ],
  [
    0.244, -0.036, -0.11, 0.512, 0.01, 0.065, 0.102, -0.024, 0.05, 0.044, 0.21, -0.199, -0.308, 0.776, -0.088,
    0.065, 0.051, 0.424, 0.118, 0.025, -0.056, 0.618, -0.613, -0.28, 0.221, 0.357, 0.67, 0.164, 0.56, 0.393,
    0.483, -0.022, -0.16, 0.445, -0.269, 0.03, -2.259, 0.31, -0.101,
  ],
  [
    -1.22, -0.008, -0.058, -0.035, 0.371, -0.092, -0.094, 0.093, 0.061, -0.053, 0.047, 0.113, -0.089, -0.05,
    0.464, 0.005, 0.012, 0.071, 0.535, 0.258, 0.04, -0.128, 0.288, 0.201, -0.454, 0.101, -0.329, -0.187,
    -0.262, -0.225, -1.047, -0.045, -0.004, 0.15, 0.692, 0.428, -0.251, -0.33, 0.1,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.04532,
  lines: `a:!	%1C}
a:#	;"J|
a:$	ZF"T
a:%	IV+S
a:.	D@Kg
a::	3GHd
a:?	{-;:
a:a	AN8c
a:aan	@NUP
a:ab	aM7C
a:abbuchen	?JKb
a:about	:WGW
a:abzug	dDE:
a:acces	a@FP
a:ach	2JLm
a:acros	>CJd
a:action	Y>WG
a:actual	EHFe
a:added	L?B[
a:adult	EEJa
a:advance	V<HT
a:af	dEJ>
a:affect	?EMd
a:afresh	EcH<
a:after	Lf;=
a:afterward	?[:Q
a:again	>F)h
a:agency	bZC5
a:agent	T^H?
a:agreement	@[9T
a:ahead	JJ>Y
a:al	<JEi
a:all	8B:l
a:alle	<8_H
a:allow	I3?k
a:along	L>Ca
a:already	558s
a:als	@CGg
a:also	aFT=
a:alway	eFB=
a:am	"TVY
a:amazon	CLNa
a:among	IAMa
a:amount	i8:B
a:and	GO?[
a:annual	EDGc
a:another	8nD7
a:answer	A>Ce
a:anyone	aDCB
a:anyth	?QB_
a:appli	BAAd
a:application	IPaB
a:apply	.jIF
a:approv	:7Bl
a:are	?T]K
a:aren't	H@D]
a:arrear	aKJ@
a:ash	KMAa
a:asked	=[AW
a:assessment	?XHQ
a:at	2JT]
a:atm	@GIf
a:attend	YG@S
a:au	PJ9X
a:auction	_AX8
a:auf	N)-d
a:auntie	=B]L
a:aus	5WMS
a:authority	EbK>
a:auto	>QJT
a:avoid	NcX7
a:b	FC7a
a:bag	SU=L
a:balance	=L9i
a:band	YD9P
a:bank	S7*]
a:base	@BLe
a:batch	==@g
a:bear	><@f
a:become	;[DO
a:been	8;=s
a:before	N]9L
a:beforehand	XWM@
a:begin	XS^7
a:beginn	<GMe
a:beglichen	BBEb
a:being	_X?;
a:beitrag	<JJe
a:below	aCBC
a:berlin	EFDa
a:betalen	EDIc
a:between	E2Na
a:beyond	EdF<
a:bij	=9XX
a:bill	9TXP
a:bis	O(4f
a:black	@DXQ
a:bles	d<GB
a:blue	YF?N
a:board	>D@e
a:bond	?[BP
a:bonu	=>Lg
a:book	HS]?
a:borrow	J>H^
a:both	Baa9
a:breakdown	IbM@
a:bridge	AFKb
a:burst	DELa
a:busines	aCCD
a:but	E-6r
a:buy	?W=P
a:by	:D,q
a:c	(A*s
a:ca	DGLa
a:call	J57c
a:came	3@Br
a:can't	VS_6
a:cancell	,I7o
a:car	?WMN
a:card	_S'C
a:care	<[DP
a:carri	:U^C
a:carry	8^UF
a:cash	N10a
a:ce	??Bg
a:centre	<F@g
a:chang	Ga7M
a:change	N<E[
a:charg	UQ9O
a:charge	Y[/C
a:charity	>DbC
a:chat	@MEc
a:cheer	=C@f
a:chf	?FIe
a:chp	AGGb
a:christma	OC;a
a:chèque	]A@H
a:city	>DHe
a:claim	4iIA
a:clas	<?VW
a:clause	W?I[
a:clean	Z?HU
a:clear	V@CS
a:clinic	@<?i
a:clos	5HcQ
a:close	L:<d
a:coach	E7UU
a:code	+aVR
a:collect	TM@P
a:collection	T<RP
a:colour	?a>T
a:com	FELc
a:coming	[Se4
a:commission	?DLc
a:community	=FAc
a:company	>DMb
a:compte	aB@D
a:concert	AEFd
a:condition	HCJb
a:confirm	HJHa
a:consult	CEIa
a:contact	:8Go
a:contract	9e>A
a:copy	EDKa
a:cost	UE6U
a:could	:;>k
a:count	P:ZJ
a:counter	aWH?
a:county	:SD[
a:course	Ca^<
a:court	X3SL
a:courtroom	DFGa
a:cover	MV9M
a:coverage	DbFC
a:cr	6HGj
a:credit	&UEg
a:cross	?BEd
a:crown	DFKa
a:current	>?Me
a:currently	LAMa
a:cut	_;GO
a:d	C@Ie
a:daily	9E[b
a:damit	E@RZ
a:danach	Kb=<
a:dann	a?@C
a:das	aN;B
a:dass	]WD<
a:date	WR?M
a:de	.6[g
a:dead	>bLB
a:debit	U7;U
a:debt	ZKa:
a:december	?AHb
a:deductible	@VJP
a:del	YM9N
a:delay	?>Jg
a:deliver	UQX?
a:delivery	V=9Y
a:dem	Y76S
a:den	W:RJ
a:dep	EKKa
a:deposit	BM<b
a:der	K1J^
a:desk	P_=B
a:destroy	BIb;
a:did	>7@n
a:die	;G<d
a:direct	[<CM
a:discharg	BKJb
a:disregard	;FJf
a:do	<L^N
a:document	B<YT
a:does	J_=M
a:door	=<7m
a:dr	b0ID
a:drink	?B>e
a:driv	U_A<
a:drive	F]:O
a:driver	a@DE
a:drop	FB@c
a:dropp	V@IO
a:dry	:F?e
a:du	OP?U
a:dublin	JIIa
a:due	X51X
a:duty	DJMa
a:dwarka	EIKa
a:día	ZXF@
a:e	94Og
a:each	eDHB
a:early	7QZP
a:easter	TB>W
a:een	1NUQ
a:effect	DAKc
a:effective	=QHW
a:eft	aMN@
a:ein	cF;H
a:eine	:M]H
a:einen	?TE[
a:eingeht	cBA>
a:eingezogen	_>DC
a:el	S*KV
a:electronic	:A]Q
a:else	]TP5
a:emergency	<=Gg
a:employee	EBFa
a:empty	EcEF
a:enclos	8QLV
a:end	EX;M
a:endet	?FHf
a:ends	3SLT
a:enjoy	@=Ae
a:enter	cBF@
a:entfällt	<G]R
a:entre	CECc
a:entri	@UIP
a:entry	=?De
a:envelope	XZU7
a:er	@U<X
a:erhalten	9WCT
a:error	;?Cg
a:est	226s
a:estimat	J?Ja
a:et	RU'P
a:eur	U7[D
a:euro	a?ED
a:even	@FeB
a:ever	K<D^
a:every	ZF>N
a:everybody	5XIa
a:everyone	BDHb
a:everyth	D>Ha
a:exception	iDZ1
a:exit	<[IL
a:expir	=d?B
a:expiration	BHKa
a:expiry	=CIe
a:extend	@_GF
a:extra	W??T
a:f	7?Hf
a:fail	_SI:
a:fancy	;]DO
a:fare	c7GF
a:faute	WGZ@
a:fee	EACc
a:fees	1V?a
a:female	>=Ae
a:fifty	AAKc
a:file	bK1J
a:final	=a>J
a:find	aJ>J
a:fine	h>C<
a:finish	8=Fj
a:fire	BC@b
a:first	A<Id
a:fitt	>GGc
a:five	:SIZ
a:floor	E@VV
a:fob	?]IG
a:follow	PL/W
a:for	CA<g
a:forfeit	R^A;
a:form	3FaS
a:forward	9?Al
a:found	WM?K
a:four	;>Dh
a:free	">Jx
a:fresh	CaHB
a:fri	W[>A
a:friend	>M[H
a:full	NS^@
a:further	OV:N
a:fällig	bQT3
a:g	A:Ab
a:gal	EGIc
a:garanti	^H?H
a:gas	]?AO
a:gb	>P?W
a:general	DDFb
a:geschlossen	F=Eg
a:get	:CAi
a:gets	>WDZ
a:getyourguide	EFDa
a:gift	;@@h
a:give	>[2Y
a:given	-aSQ
a:glas	G?A_
a:goes	ZPd,
a:gold	?UDS
a:gone	5U]J
a:got	G:V[
a:grab	VH?U
a:gracia	Q;AW
a:grade	=AYX
a:grant	JCKa
a:green	Aa=S
a:group	HBKa
a:h	/HWT
a:ha	;;?k
a:haben	75>q
a:half	X5NO
a:hall	@6]R
a:hand	XT=E
a:happen	P?<^
a:has	I;=h
a:hasta	C>Ec
a:hate	X[J;
a:have	ZLR@
a:having	U>C[
a:hear	EZ?O
a:here	BN;a
a:het	=UXF
a:him	=AKg
a:hire	:QAZ
a:his	[9?X
a:hold	B5Xa
a:hope	H7@d
a:hospital	;@aF
a:hour	0[aI
a:house	:O@_
a:how	[;RI
a:hrs	Q19b
a:html	KJAa
a:höhe	;KKg
a:i'll	^36S
a:i'm	^P7G
a:i've	Q@JY
a:id	?UBY
a:if	XLV?
a:ignore	Z?FP
a:ihnen	CDHa
a:ihr	>LF]
a:ihrem	U=NP
a:im	Q7[H
a:in	E;Q]
a:inc	@BJi
a:includ	8W@W
a:increase	aLMA
a:ine	?@Cb
a:instead	R4PT
a:insur	AjG7
a:insurance	RR>N
a:interest	V[6F
a:internet	@MNa
a:into	Oi99
a:invitation	@GGb
a:is	:E<l
a:isn't	1a=Z
a:issue	_DP@
a:ist	5CMd
a:it	9aUI
a:its	aO7M
a:j	@HI_
a:jan	=@Ei
a:january	FD@d
a:je	XP8I
a:job	CX?Y
a:join	8;?l
a:just	4V@U
a:k	L?Aa
a:keep	TT<L
a:kitchen	GCDa
a:km	;JRT
a:konto	P25[
a:kwh	.KCe
a:können	]B>J
a:kündigung	AYa:
a:l	=Q?a
a:l'amende	]?9T
a:la	_7Y>
a:land	;EGg
a:landlord	aUF>
a:lange	>b?D
a:las	QP:P
a:last	S5C]
a:lastschrift	cDG=
a:late	Y3LL
a:later	U[:F
a:le	a<AP
a:lease	?]EI
a:leav	KG=[
a:leave	aQ7K
a:left	*YOX
a:less	6VDa
a:lesson	<>Jf
a:letter	QI5W
a:library	]C@P
a:licence	Y[C<
a:licens	969i
a:life	;=Dl
a:like	6aHZ
a:lindqvist	GcI<
a:line	MY8Q
a:link	?XGZ
a:list	^P-I
a:live	T<?W
a:loan	@DId
a:lock	Te:6
a:lodge	=R@]
a:long	X=C[
a:longer	Bk8<
a:look	BV7W
a:lose	IaA<
a:lost	?l3<
a:lot	=AKd
a:lovely	EAIb
a:ltd	=KHb
a:lunch	@ECe
a:m	"NT]
a:made	V=:V
a:mail	@IAe
a:main	HHGb
a:maine	UF@O
a:make	bYU0
a:maken	aHC@
a:male	@:?d
a:man	WC=X
a:mar	?AGf
a:marri	@=@b
a:matter	h>A>
a:maturity	@QYM
a:may	U9F[
a:mehr	@IHa
a:member	QN>R
a:meridian	Y[K?
a:met	CR<^
a:mile	BELc
a:mind	@TUO
a:minorée	AMNa
a:minut	?L<f
a:mit	.JIh
a:mon	OU-Q
a:monday	LCDa
a:monthly	?Z@Q
a:more	NY9N
a:morn	J<<a
a:move	.a5T
a:moved	VI=W
a:mr	5R;a
a:ms	=?=f
a:mum	[E?K
a:must	KbD@
a:my	[>7S
a:möglich	E@a@
a:n	^H9I
a:naar	<BbA
a:name	>d4N
a:named	PO=S
a:nd	@CaG
a:ne	SaI=
a:need	<WYK
a:new	>]2P
a:next	=[_B
a:nicht	1XST
a:niet	6^7O
a:night	4N;a
a:nil	*@>u
a:no	?P?^
a:noch	bCM@
a:non	?@>d
a:none	=]=L
a:noon	%BY]
a:not	JR;W
a:noth	'IFo
a:notice	aY@@
a:now	G@/e
a:number	WQ2M
a:o	U<AX
a:o'clock	P;:Z
a:oct	FGKa
a:oder	_>:N
a:off	CQ@Y
a:offert	HFJa
a:office	NH?U
a:ohne	]T>A
a:old	1X:Y
a:om	QX=L
a:on	^I>J
a:one	9MPY
a:ones	>BUX
a:online	XH2V
a:ons	@>aL
a:ontvangen	>AEd
a:op	BZ)[
a:open	a;*O
a:option	8QCf
a:or	aZa"
a:original	?POV
a:ort	AGIe
a:otherwise	]VZ+
a:our	JV%U
a:out	O:bI
a:outside	Z?SC
a:outstand	;AGd
a:overleaf	PA?[
a:owner	7a@M
a:p	C3^P
a:pack	<?Gj
a:page	M3:_
a:paid	B"Go
a:paint	?EZR
a:paper	aB8K
a:par	QQ9R
a:parent	:B_K
a:park	E9]M
a:part	,NaK
a:party	R>BX
a:passport	K?8d
a:pay	i#BF
a:payer	a?9O
a:penalti	VFZ@
a:penalty	[<AN
a:pension	@?Z]
a:per	X.5a
a:permission	>lB6
a:permitt	BK<b
a:pick	@aAH
a:pipe	DELa
a:place	[9OQ
a:plan	MaI@
a:plann	>F[P
a:platinum	EDKa
a:plaza	S>AZ
a:please	bAZ;
a:pls	dFV/
a:plus	cM8>
a:pm	.+Yd
a:point	=XFV
a:policy	;aPA
a:por	V@>P
a:port	B@Fe
a:pound	>JJc
a:pr	DH>h
a:prei	BL?Z
a:premium	LK@W
a:present	OD?Z
a:pric	C8Dg
a:price	.a;U
a:print	CT<U
a:proceeding	cFE@
a:promise	@FLb
a:property	TbC=
a:provid	<BCd
a:public	a@FE
a:pump	B@Gb
a:pupil	U@CY
a:purchase	G<Da
a:qualify	Z?BW
a:questrade	@HKc
a:quoi	WGZ@
a:r	aI6C
a:rahul	KJAa
a:rain	GB@a
a:rate	RaC=
a:rather	PZ@H
a:rd	@FHb
a:reach	6Y:Z
a:read	I=Sa
a:reapply	FiD7
a:reason	CFMa
a:receipt	H:^N
a:receiv	CBDd
a:recharge	HaL?
a:record	EAEf
a:red	:??g
a:refund	<LC^
a:register	?STM
a:rehearsal	DEFb
a:reken	X:>O
a:release	V>ES
a:remain	aQB<
a:renew	#q2<
a:renewal	ClG5
a:reopen	>LJd
a:replac	@VCT
a:report	<QYJ
a:request	CEKb
a:requir	<BaN
a:requirement	BHKa
a:rest	]9^7
a:result	ZQ9H
a:ring	Q55h
a:rise	Y@GU
a:rm	GJ=g
a:road	GQ>Y
a:room	=:VZ
a:rover	BV@Y
a:rs	W1?V
a:rt	CIJc
a:run	ABdB
a:said	7>9q
a:salary	:AGh
a:sale	A?>h
a:same	PE=Y
a:saturday	@=YV
a:save	==Bg
a:say	;Q^N
a:says	Q>A]
a:school	LPj5
a:schriftlich	AP^>
a:season	>AFc
a:second	RD?S
a:security	GcY;
a:sein	X]><
a:seite	FIMa
a:sender	TEX@
a:sent	A;Ra
a:sera	cZ94
a:seront	aDV>
a:serv	>YXE
a:service	7aEL
a:settl	8A=j
a:seven	@EHa
a:sex	HDKa
a:sgd	Z?GJ
a:shall	]HS>
a:shar	XE]@
a:sharma	KJAa
a:sharp	JEBd
a:she	_[8<
a:sho	FFFd
a:shop	SWV>
a:short	;?[Y
a:show	<97o
a:shown	T>AX
a:shut	<[?K
a:side	X?GP
a:sie	Qf/@
a:signature	D7aU
a:silver	<XGP
a:single	==@e
a:sister	@:Cg
a:sit	aIGD
a:six	?LXT
a:skonto	bKL>
a:slot	W@DW
a:smt	MBNa
a:so	G>[W
a:sofa	@>XU
a:sold	X<a=
a:someone	J?aK
a:soon	;CDe
a:sooner	;I@e
a:sorry	M?C]
a:sort	VQ:L
a:space	@KZS
a:speed	N@M_
a:spring	<9@k
a:st	;AAj
a:staff	?>Ed
a:stamp	K<OZ
a:stand	a]7:
a:standard	8_?K
a:start	^M6K
a:stat	?]ZC
a:state	BJMa
a:statement	A=Bh
a:station	SR?R
a:statt	=ACh
a:statu	<R;X
a:still	CbDL
a:stock	A?Cg
a:stop	IaKA
a:stopp	6I]U
a:straight	KIBa
a:straße	CBEa
a:street	?<De
a:su	::ZT
a:subject	<;Bl
a:suit	h;><
a:sum	l5@9
a:summer	?<WY
a:sun	@AAl
a:sunday	@DBc
a:supply	T>Ia
a:sur	bFD@
a:surgery	DBCa
a:surveyor	H?Ha
a:suspend	cCI=
a:system	aEFD
a:t	93;m
a:tablet	=LIa
a:taken	4EXc
a:talk	HaLA
a:tank	FCb@
a:taxpayer	EDHa
a:te	X8NK
a:tea	P@?X
a:team	?IG_
a:ten	SC=X
a:terminate	CGNa
a:than	L]:I
a:thank	K-1f
a:that	IkH3
a:that's	_7JJ
a:the	bAFI
a:their	aS;D
a:then	XoH*
a:there's	E?XV
a:thereafter	^[K<
a:therm	EHKa
a:they'll	BZ=R
a:they're	;SFa
a:third	DBKc
a:this	GR"a
a:those	jBI6
a:three	;G6e
a:through	I"5z
a:throw	AGCb
a:thru	FJGa
a:thursday	LD<_
a:ticket	MI6^
a:till	'FdH
a:time	JR=T
a:timer	?FH_
a:title	XH]>
a:today	<@Hh
a:top	TT<M
a:tot	?>Ck
a:total	SN9R
a:tout	=<Ta
a:town	EH>a
a:train	<GBa
a:tran	[YJ?
a:transfer	8GIn
a:travel	@9^M
a:trust	>AHf
a:turn	7MDe
a:tussen	?D[M
a:twelve	>KBa
a:two	%DU^
a:u	JQ,Z
a:uhr	E#Mb
a:um	8F>h
a:un	T[?D
a:una	BKBb
a:und	aH0P
a:under	LU9S
a:une	FCHa
a:unit	IY7P
a:unles	Qw0)
a:unpaid	aBHE
a:until	Q#Gl
a:update	=YG]
a:upi	R?EU
a:upon	[[H;
a:upstair	EJ@c
a:us	LN"_
a:use	A<Va
a:used	>];R
a:using	R=cB
a:usted	8VDX
a:utc	>NBa
a:uur	6?XU
a:uw	a18M
a:vaccine	DDHa
a:valable	I:Fe
a:valid	?KHa
a:value	E;Md
a:van	aP1B
a:variable	?fL=
a:vat	DDKa
a:vehicle	UT@J
a:verlängert	CP@W
a:very	W@>U
a:visa	C4=g
a:visit	=S^B
a:void	:?Gg
a:vollständig	B@Bd
a:von	V6PT
a:voor	O<CY
a:vor	?FDd
a:vos	RA<X
a:votre	X=PK
a:vous	YSM>
a:w	@[EQ
a:wait	cL=A
a:waiv	=NJd
a:walk	EV_?
a:warden	CcJ?
a:warm	IFaA
a:was	;=/o
a:wasn't	AHJb
a:water	C<@e
a:we'd	ZL;M
a:we're	W8?T
a:we've	FG>a
a:weather	5J9g
a:wednesday	C@:e
a:week	GC,e
a:weekend	HEBa
a:weekly	:TGW
a:welcome	B1@m
a:well	C;=h
a:werden	;@ZW
a:were	;2Dt
a:what	1aHS
a:whatever	?V^<
a:when	U]0G
a:whether	J8aO
a:which	aQ@E
a:whichever	6L9e
a:while	@BBh
a:white	>G[S
a:who	e9Q@
a:whole	aDEC
a:why	?;Ub
a:wieder	Y@FM
a:will	WbI8
a:window	h=AD
a:wir	>W8Z
a:wird	B2Va
a:wish	?[NK
a:with	9HUY
a:withdrawal	3FGm
a:within	CDGc
a:without	>ZTI
a:won't	?cCL
a:wordt	@b?B
a:work	*PNa
a:worth	AGFf
a:would	dQ1A
a:write	1L9k
a:wurde	B>Ki
a:x	>CHe
a:y	P/MW
a:year	6XFT
a:yet	bXK8
a:you	5bCP
a:you'll	5kU?
a:you've	PN;Q
a:zero	Q=FZ
a:zijn	YJZ9
a:zu	S/7W
a:zum	?I<^
a:zurück	6>cM
a:{x}	;"7~
a:£	YE"S
a:à	L0?c
a:été	<AGh
a:€	p@.8
a:⏎	_N(L
aa:! !	8>Qa
aa:# #	"9Gw
aa:# $	?1:i
aa:# %	UU1J
aa:# .	T;eG
aa:# :	"T[a
aa:# am	"X[P
aa:# and	J7MZ
aa:# at	;AXS
aa:# b	:;En
aa:# by	aEDD
aa:# c	=QEX
aa:# cr	7IGi
aa:# days	DD<d
aa:# de	FHLa
aa:# done	8NOh
aa:# e	?KLc
aa:# each	aaC8
aa:# en	?D[M
aa:# eur	^<BJ
aa:# euro	a@FB
aa:# f	?KOY
aa:# for	a;a=
aa:# from	R>FU
aa:# gal	EGIc
aa:# gb	>P?W
aa:# h	""_Y
aa:# hour	@XJO
aa:# hrs	C2<k
aa:# in	f;U8
aa:# km	>OTP
aa:# kwh	:5Eo
aa:# l	DHLa
aa:# m	BE?g
aa:# n	M:Ba
aa:# nd	@DWP
aa:# no	HKc>
aa:# o'clock	VC?O
aa:# of	O6;[
aa:# off	AGFa
aa:# open	aHIC
aa:# owed	FHKa
aa:# p	<8^M
aa:# paid	6IJm
aa:# payable	AMMa
aa:# per	PC@U
aa:# pm	0.Za
aa:# pr	DH>g
aa:# receiv	?KLa
aa:# return	DLIa
aa:# seat	JHaA
aa:# service	>ZKJ
aa:# sho	FFFd
aa:# then	O>^I
aa:# therm	EHKa
aa:# till	8:aH
aa:# to	?#Og
aa:# uhr	H&N_
aa:# utc	>NBa
aa:# uur	9B:l
aa:# will	a6_?
aa:# with	A>]K
aa:# x	BGFa
aa:# year	>_;H
aa:# you	9TJV
aa:# {x}	M?EX
aa:# £	7EHi
aa:# €	q<#7
aa:# ⏎	[39T
aa:$ #	W7)W
aa:% #	8CJj
aa:% .	CDMb
aa:% of	IBLa
aa:% skonto	bKL>
aa:. after	XdH5
aa:. ask	<KA_
aa:. bles	a@IM
aa:. don't	@EFb
aa:. ignore	fKJ9
aa:. it	@_BM
aa:. no	MG=a
aa:. pay	]@JF
aa:. please	B_>N
aa:. renew	DcH>
aa:. we	ADId
aa:. you	J?,e
aa:. your	IK=a
aa:. £	5FMk
aa:: #	>KTS
aa:: $	^N=D
aa:: a	@VET
aa:: cancell	@ADb
aa:: no	XA?O
aa:: none	BcI=
aa:: {x}	a/TH
aa:; after	QOV<
aa:; if	M[?K
aa:; no	;?Fe
aa:; otherwise	]W?=
aa:; the	UT;K
aa:; we	@<Za
aa:; we'll	:O@a
aa:; you	AT;W
aa:? #	>KMc
aa:a #	R59a
aa:a .	PQ<T
aa:a collection	bBG?
aa:a day	aOa5
aa:a free	<AFc
aa:a las	RQ<N
aa:a m	9aJM
aa:a month	dSC;
aa:a new	>i6A
aa:a period	J=Oc
aa:a week	1;Bt
aa:a year	HAMa
aa:a été	AIMb
aa:ab #	@FFf
aa:ab .	dXC6
aa:account :	9?Ei
aa:account goes	aKDB
aa:ach deposit	:KMe
aa:added no	>EGa
aa:after #	K?B[
aa:after due	aNK@
aa:after that	N]O>
aa:after the	aZG:
aa:after which	Ka9M
aa:after you	?ALc
aa:again .	14<r
aa:agre .	L@LY
aa:ahead .	7UF]
aa:ahead of	@MNa
aa:al {x}	<JEi
aa:all day	GBJb
aa:all paid	B?Ib
aa:allow .	F@Gb
aa:alway .	eFB=
aa:am #	Q==a
aa:am $	JeC<
aa:am .	31iC
aa:am at	JBLa
aa:am to	E=3r
aa:am {x}	<@Hk
aa:an .	<ZCW
aa:an end	BaMC
aa:and #	Q;WM
aa:and a	8USN
aa:and are	AIGa
aa:and between	HFJa
aa:and continue	J=Oc
aa:and end	I<Nc
aa:and ending	GCOb
aa:and from	BjN6
aa:and get	1<:s
aa:and i'll	]8=M
aa:and if	TD?V
aa:and is	;9Am
aa:and it	Z@DP
aa:and it's	F>Ib
aa:and no	NiF5
aa:and not	[]A3
aa:and our	9=Ji
aa:and pay	ED=b
aa:and save	BBCa
aa:and so	_aG8
aa:and that	?LJ]
aa:and the	^O'L
aa:and then	6g[9
aa:and we'll	K6Na
aa:and we've	=DFf
aa:and will	@V@U
aa:and you	Ga.M
aa:and you'll	=W[H
aa:and {x}	S40a
aa:and £	dNM=
aa:apply for	GeL<
aa:are given	>[WC
aa:are not	>8Hj
aa:are on	CCBc
aa:as a	F?Mf
aa:as its	YaI<
aa:as the	WRY@
aa:as you	?6Pj
aa:as your	F?Hb
aa:at #	"M_V
aa:at all	:EDg
aa:at noon	7=YY
aa:at £	CJMa
aa:au {x}	@=Dd
aa:auf das	^D>I
aa:auf dem	^@AH
aa:auf ihr	7DIh
aa:auf ihrem	9HHf
aa:aus .	6XMQ
aa:away with	KDJa
aa:back .	6@Zc
aa:back on	W?:T
aa:back to	UP]5
aa:balance #	7DLj
aa:balance $	/EMq
aa:bank transfer	DLKa
aa:base $	EDMa
aa:be $	?ENd
aa:be charg	VW>H
aa:be clos	DDaA
aa:be cover	@NKW
aa:be made	>QEY
aa:be sold	V>]9
aa:be stopp	<>bN
aa:be taken	<PP^
aa:be £	>KNc
aa:because of	:>Hg
aa:because the	PaF;
aa:because you	=RI_
aa:been cancell	@JI_
aa:been waiv	@OJa
aa:before .	U>JY
aa:before then	U]??
aa:before you	M[X:
aa:before {x}	HBHc
aa:beginn balance	=HMc
aa:beglichen .	BBEb
aa:bei uns	SP6Q
aa:berlin de	EFDa
aa:between #	P:VO
aa:bij ons	@>aL
aa:bis {x}	5/:~
aa:bles you	a@IM
aa:board #	AHEc
aa:book .	Q@AW
aa:borrow .	NF@Z
aa:both days	B_[;
aa:bring the	aER;
aa:busines check	@MNa
aa:but your	BBJe
aa:by #	HFEa
aa:by and	GBIc
aa:by the	.M>l
aa:by then	gUD3
aa:by your	?DKd
aa:by {x}	FM*b
aa:c #	?FIe
aa:c .	@AEf
aa:came in	@NMa
aa:can be	7UWQ
aa:can't come	D;Rb
aa:cancell .	@ILa
aa:cannot be	J]J@
aa:carry on	@S_E
aa:cash #	8D>h
aa:chang .	Y@FQ
aa:chang the	CaLA
aa:charg .	RY?J
aa:charge .	aMF@
aa:check #	=LKc
aa:check $	@MNa
aa:check the	BGEb
aa:chf #	?FIe
aa:clos .	OU^;
aa:clos balance	@KNb
aa:code s	ElN4
aa:colour :	?a>T
aa:come and	@SDW
aa:come first	?AVY
aa:come to	7bGE
aa:community centre	?IFa
aa:continue for	J=Oc
aa:could not	AILb
aa:credit #	>HIb
aa:d #	EAJc
aa:date .	Q?DV
aa:date :	@9In
aa:date due	0ONp
aa:day .	SD8X
aa:day for	:RAa
aa:de #	B9O_
aa:de quoi	WGZ@
aa:de visa	DEIe
aa:deposit $	:KMe
aa:did not	IBJa
aa:direct debit	bDFB
aa:do not	?>Va
aa:do noth	><=h
aa:does not	@aMQ
aa:don't make	aEY7
aa:dr .	EFGb
aa:due :	0ONp
aa:e #	GFHb
aa:e m	?KLc
aa:each month	fMO9
aa:effective date	D>Kg
aa:ein .	a9@H
aa:eingegangen .	<DKe
aa:eingeht .	cBA>
aa:eingezogen .	_>DC
aa:el {x}	_;FI
aa:end of	Qa?<
aa:end on	H7Ng
aa:ending balance	9LOg
aa:ending {x}	E9Ni
aa:ends .	:PAV
aa:erhalten sie	@[JK
aa:eur #	6EaK
aa:even if	QB]=
aa:exist .	?NNa
aa:expiration date	G7Mi
aa:expiry date	FBMb
aa:f #	CACi
aa:fail which	YZL-
aa:fall away	9SI]
aa:faute de	WGZ@
aa:fee #	;MNe
aa:fee for	=ILd
aa:final day	;[CQ
aa:first month	@DHc
aa:first three	@CBb
aa:for #	CHc@
aa:for $	f9L>
aa:for .	?HV[
aa:for a	;V=^
aa:for another	>TAT
aa:for christma	N?E_
aa:for delivery	?GEb
aa:for free	DFBa
aa:for good	@VJT
aa:for next	^W^5
aa:for one	Y<KS
aa:for sale	=NH]
aa:for the	SJ*T
aa:for two	?AGd
aa:for you	E]X9
aa:for your	T=6Z
aa:forward #	8EGi
aa:free .	6:aW
aa:from #	-0]Z
aa:from $	ACLa
aa:from the	Ra?@
aa:from your	=NK_
aa:from £	EHNa
aa:full .	=@Lh
aa:fällig .	mX>*
aa:geschlossen .	F=Eg
aa:get a	:G?f
aa:get the	<>Hg
aa:get your	B@ZL
aa:get £	CKKa
aa:getyourguide ticket	EFDa
aa:give you	:N=b
aa:go ahead	S?AT
aa:go on	?PRS
aa:go up	HAMa
aa:goes back	RWX8
aa:goes from	<?Kf
aa:goes to	a7]0
aa:goes up	AJMb
aa:gone .	=CaP
aa:gracia .	Q;AW
aa:h #	&5#~
aa:h .	;=[N
aa:haben wir	EBJb
aa:hall .	;D>k
aa:has been	-=4{
aa:has come	@SEa
aa:has to	][C8
aa:have been	Q4QY
aa:have paid	Y?IM
aa:have the	:E^P
aa:have to	OEaA
aa:have your	_:NE
aa:holiday .	R@HU
aa:home .	^?TC
aa:höhe von	;KKg
aa:if it	AU>T
aa:if paid	aJIA
aa:if you	PMg9
aa:if you're	R;IV
aa:if your	KS^?
aa:ignore the	=KNd
aa:ihr konto	7DIh
aa:ihrem konto	]@DH
aa:in .	MXY>
aa:in a	X>LM
aa:in credit	?GHd
aa:in der	59Mf
aa:in full	?SDX
aa:in höhe	;KKg
aa:in maine	UF@O
aa:in on	@NN_
aa:in the	&KOc
aa:in your	^1:S
aa:inc .	@CKf
aa:instead .	>D>e
aa:instead of	cLM?
aa:insurance payment	AKKa
aa:interest party	>EGa
aa:internet transfer	@MNa
aa:is cancell	@ILb
aa:is enclos	DAKc
aa:is gone	;^SF
aa:is in	8VB]
aa:is lost	<gA:
aa:is no	>BEd
aa:is now	F?Fc
aa:is on	9:Am
aa:is paid	@GIc
aa:is the	]SG>
aa:is void	?HHa
aa:is your	aC@L
aa:issu on	NbO?
aa:ist nicht	=RZL
aa:it !	bKH=
aa:it .	O1Cd
aa:it back	6RV^
aa:it for	<SH^
aa:it goes	:>iF
aa:it in	<AT]
aa:it is	=b?J
aa:it or	DaKA
aa:it up	<WGS
aa:it was	=PGW
aa:it will	O]=G
aa:its last	YYK@
aa:join fee	@KFa
aa:keep borrow	NF@Z
aa:keep it	K<XU
aa:keep the	ZEY=
aa:konto .	:BDi
aa:konto ab	aIM>
aa:kwh #	>GKe
aa:las #	9U;T
aa:late fee	BFIa
aa:latest .	_2=N
aa:le {x}	G8<e
aa:life insurance	AKKa
aa:live in	UF@O
aa:lock .	ZXC?
aa:longer appli	@HIa
aa:longer be	EcL<
aa:longer exist	?NNa
aa:lost .	@c@=
aa:m #	DGCe
aa:m .	+[TM
aa:maine you'll	UF@O
aa:matter goes	cIF>
aa:may be	bUA3
aa:mon #	B@?j
aa:mon {x}	GMCa
aa:money in	8CXY
aa:month after	T_M;
aa:month are	BFDa
aa:month to	>e=>
aa:morn .	BJDc
aa:must be	:];N
aa:must have	W[V6
aa:möglich .	E@a@
aa:n #	aSH=
aa:n page	2BFl
aa:need .	P<XT
aa:need do	><=h
aa:need to	IaRB
aa:net #	>LNb
aa:net pay	8JMi
aa:new one	?^GF
aa:no change	=?Cd
aa:no charge	EEKa
aa:no exception	aMK@
aa:no further	>]BS
aa:no longer	&k:E
aa:noon .	9RSM
aa:normal .	ECFb
aa:not .	<IDd
aa:not a	bSD6
aa:not be	*A]f
aa:not need	@AFc
aa:not the	fUH4
aa:noth .	3:?p
aa:noth to	@CdB
aa:now .	D>Me
aa:now clos	BLNa
aa:number .	U=DV
aa:number of	BAKf
aa:of #	_I7F
aa:of $	aA>I
aa:of it	O=J^
aa:of the	R>TM
aa:of this	@EKb
aa:of unit	EBLc
aa:of your	>^?M
aa:of {x}	d9LE
aa:of £	?KJd
aa:off .	.aAa
aa:ohne abzug	aFF>
aa:on .	:>[X
aa:on a	>WMX
aa:on date	NbO?
aa:on file	@aJD
aa:on it	CCLa
aa:on our	?GK_
aa:on the	W>"Y
aa:on this	AEGc
aa:on top	cLM>
aa:on us	<>?g
aa:on you	aUM<
aa:on your	5<Rj
aa:on {x}	U%KW
aa:one .	H>Ta
aa:one year	W9JX
aa:ontvangen .	>AEd
aa:op .	@[?N
aa:op uw	;DHd
aa:open .	K@A_
aa:open again	?AIb
aa:or ask	dKD=
aa:or by	@MVU
aa:or it	IT]3
aa:or the	[L]&
aa:or we	J<f3
aa:or you'll	<Ya=
aa:or your	UJY6
aa:or {x}	9G?n
aa:order the	MK[@
aa:otherwise the	SH]:
aa:our client	^XE=
aa:our new	DANa
aa:our standard	K<Oe
aa:over .	AZ_<
aa:over te	aHC@
aa:over to	:WJ[
aa:p m	@AaD
aa:page #	O4;]
aa:paid for	L:A^
aa:paid in	=JMe
aa:paid £	ALMa
aa:part of	=BaP
aa:party added	>EGa
aa:pass .	KaL?
aa:pay #	CCIa
aa:pay for	>AaO
aa:pay in	a@CI
aa:pay the	n887
aa:pay your	?HKb
aa:payable by	aMN@
aa:payable {x}	@NMa
aa:payment #	8JKj
aa:payment credit	AKKa
aa:penalty .	_GL?
aa:per lastschrift	dHH:
aa:period of	J=Oc
aa:permitt .	?A@g
aa:please .	c*T@
aa:pm #	=IUS
aa:pm .	K6aD
aa:pm and	LDDa
aa:pm rm	GJ=g
aa:pm upstair	GMBa
aa:price is	?YNL
aa:purchase upi	CMNa
aa:questrade inc	BIMa
aa:r #	^89H
aa:rate .	R]K?
aa:reach you	@GKb
aa:reken .	:DFe
aa:renew .	CkI2
aa:result :	@BIa
aa:return to	QB<Z
aa:room #	@BYU
aa:rs #	F=Ja
aa:rs .	aEFC
aa:rt #	CIJc
aa:seat #	EGaB
aa:see the	U9VS
aa:see you	@>Ce
aa:sein .	X]><
aa:seite #	FIMa
aa:send the	V]@=
aa:send you	<BDc
aa:service code	>ZKJ
aa:settl .	?JLb
aa:sgd #	CJJa
aa:sho #	IIHa
aa:should be	?CAe
aa:single licens	==@e
aa:six month	?XaH
aa:small busines	@MNa
aa:so come	=BId
aa:so ignore	BDNb
aa:so it's	<CKf
aa:so no	>@^M
aa:so please	]a86
aa:so that	W;a0
aa:so the	3=Xi
aa:so there's	BBLc
aa:so you're	BHIa
aa:statement .	?IMa
aa:statt .	BEDc
aa:stay until	IEKa
aa:subject to	<;Bl
aa:suit me	aKL?
aa:sum :	aCIA
aa:sun #	BBDh
aa:t #	AADc
aa:take it	M>XR
aa:taken .	;HKf
aa:tax #	1@Er
aa:te maken	aHC@
aa:tell us	>QVS
aa:term ends	IV9^
aa:thank .	<KNd
aa:thank you	F6;e
aa:that day	H@G]
aa:that is	6RFa
aa:that we	LAb<
aa:that you	7]OJ
aa:that's when	D@UW
aa:the #	h<E<
aa:the $	g?K=
aa:the account	[TQ:
aa:the addres	LBMa
aa:the amount	^UM=
aa:the app	CaBC
aa:the balance	ZUB<
aa:the card	SfM9
aa:the club	;<[_
aa:the content	bKL>
aa:the cost	UB>R
aa:the day	^D:K
aa:the desk	5bEG
aa:the door	N;Fa
aa:the end	Pa?<
aa:the fee	U?JP
aa:the first	c8^3
aa:the gate	;YDQ
aa:the house	@ICa
aa:the last	UI;R
aa:the law	=@Ig
aa:the list	VC=T
aa:the lock	MaG>
aa:the matter	kFC6
aa:the money	KQb>
aa:the morn	GMFa
aa:the next	<YVI
aa:the old	?QEU
aa:the paper	a==U
aa:the phone	?]V?
aa:the premium	I?Nb
aa:the register	@^KK
aa:the rest	a>V?
aa:the slip	aIGA
aa:the third	DFMa
aa:the very	aMK?
aa:the weekly	<THV
aa:the whole	aDEC
aa:then .	iN:6
aa:then it	KVX?
aa:then the	6b?H
aa:then you	Y^H:
aa:there will	>XJR
aa:thereafter .	bRO<
aa:therm #	EHKa
aa:this time	L=E_
aa:three month	??Ag
aa:through {x}	:2Eu
aa:throw in	AGCb
aa:thru {x}	FJGa
aa:ticket berlin	EFDa
aa:till #	68aJ
aa:till {x}	=YLV
aa:time .	X8OO
aa:time :	<;8p
aa:to #	2"Fr
aa:to avoid	McX8
aa:to come	eSO9
aa:to do	N9UR
aa:to have	NY>P
aa:to hold	:I_P
aa:to keep	ai80
aa:to month	?e><
aa:to noon	BD@e
aa:to other	^GW;
aa:to pay	j2T9
aa:to return	DDEb
aa:to school	ABh:
aa:to see	?CFd
aa:to the	ZPX5
aa:to thursday	GIFb
aa:to you	P02h
aa:to your	I;Bc
aa:to {x}	"">~
aa:to £	CKMa
aa:today .	>HKc
aa:total #	a9CS
aa:transfer to	>NNb
aa:treat as	aGa9
aa:tussen #	?D[M
aa:twelve month	J@Mb
aa:two year	?UEV
aa:u #	BEDe
aa:uhr .	CIJb
aa:um #	<DCk
aa:under the	@TAX
aa:unles the	aOL<
aa:unles you	0rC3
aa:unpaid .	@HMb
aa:until {x}	6.Vj
aa:up by	CBKc
aa:up for	KAMa
aa:up on	DEJa
aa:up to	<HDa
aa:upi #	:GIi
aa:us .	K>:d
aa:using the	[Da>
aa:uur .	>E@f
aa:vaccine #	DDHa
aa:valid until	K?Mb
aa:van uw	cGI>
aa:very latest	aMK?
aa:visa b	EEId
aa:visa card	<BMg
aa:von #	W@DO
aa:von ihrem	gFJ9
aa:want .	N?HW
aa:want a	?M]S
aa:warm up	JGa@
aa:was £	>KNc
aa:we are	OZX<
aa:we can	@VNO
aa:we can't	HSc3
aa:we have	/:]h
aa:we hope	<=Cf
aa:we shall	XR:L
aa:we'll add	CHFb
aa:we'll forget	_NI@
aa:we'll give	;>?j
aa:we'll have	_BO=
aa:we'll leave	aDS=
aa:we'll post	aYC:
aa:we'll put	U]F=
aa:we'll send	R@?a
aa:we'll take	:b[;
aa:weather allow	G@Ga
aa:weather permitt	;=?j
aa:week .	7KFh
aa:werden .	@AZQ
aa:when the	^L3I
aa:when your	HaM@
aa:which is	[XI@
aa:which mean	<CFc
aa:which the	a]>6
aa:will come	Z;MP
aa:will need	BhE8
aa:will no	EfL:
aa:will not	@RRV
aa:will then	DfM;
aa:will write	><>f
aa:with dr	@=TZ
aa:with no	G<Kf
aa:with thank	>LMd
aa:with the	6O[L
aa:with us	K?7f
aa:withdrawal #	@IKc
aa:without a	>G?a
aa:won't be	;]=Z
aa:work .	>IEb
aa:work days	<>Ee
aa:worth £	GIHa
aa:would be	e@A?
aa:would suit	eGG9
aa:write to	><>f
aa:year #	?@^J
aa:year .	9FAe
aa:you !	BEKb
aa:you $	@LNa
aa:you .	bCGB
aa:you a	H@?b
aa:you are	GVaA
aa:you asked	>>Ng
aa:you can't	JcK=
aa:you do	AEGa
aa:you for	^A<J
aa:you get	@@Lc
aa:you live	UF@O
aa:you may	;[EO
aa:you must	MhC6
aa:you need	HQ@W
aa:you on	<aIG
aa:you paid	I;C_
aa:you pay	Y4DT
aa:you the	=9>i
aa:you to	Xa>9
aa:you want	BP^>
aa:you were	@5Ho
aa:you will	6kA;
aa:you would	6WBS
aa:you'd like	<ZTE
aa:you'll be	;^]>
aa:you'll owe	4IHl
aa:your #	=VE[
aa:your .	X9?P
aa:your account	?D:f
aa:your bank	/@Dr
aa:your bill	=XLR
aa:your card	a/>M
aa:your deposit	V@IX
aa:your first	E7;g
aa:your is	@AJe
aa:your licence	VaG<
aa:your monthly	=DMg
aa:your name	@YAW
aa:your next	<9W[
aa:your number	AaEA
aa:your old	<[CR
aa:your plan	X=KN
aa:your to	>[LP
aa:zero .	T>IV
aa:zurück .	6>cM
aa:{x} $	8IJj
aa:{x} .	X"D[
aa:{x} both	H>Nd
aa:{x} for	9I]O
aa:{x} if	iHC9
aa:{x} page	0ONp
aa:{x} renter	H5Kl
aa:{x} total	B%L}
aa:{x} unles	I<Nc
aa:{x} you	MaN@
aa:{x} {x}	aFFD
aa:{x} ⏎	5DIm
aa:£ #	a3*T
aa:à #	@:3m
aa:€ #	a)0P
aa:€ .	[YD@
aa:€ zu	=KNc
aa:⏎ #	cU,>
aa:⏎ $	i:D9
aa:⏎ amount	aII@
aa:⏎ net	7MOi
aa:⏎ no	>PD]
aa:⏎ paid	MH@V
aa:⏎ result	@BIa
aa:⏎ total	I:Jc
aa:⏎ £	aLI@
b0:!	9V?a
b0:#	N.1g
b0:.	a<2U
b0:a	A?Bg
b0:ab	95Bk
b0:about	:L+j
b0:accident	><Cf
b0:account	F6Ac
b0:added	7DBj
b0:admitt	A@Hc
b0:after	Id&I
b0:again	SC:Z
b0:agm	;CCd
b0:al	M5YM
b0:am	SN,T
b0:and	H"Ar
b0:appointment	AB:h
b0:approv	;BGe
b0:around	*C-q
b0:arriv	?E@b
b0:arrive	B=Cd
b0:as	AgE:
b0:at	576s
b0:au	JK.[
b0:award	?7=i
b0:b	7H;c
b0:back	34Fj
b0:balance	.?Et
b0:bank	:<;m
b0:before	7YaH
b0:began	=AEe
b0:begin	/*0y
b0:beginn	G6=c
b0:between	7CAq
b0:beyond	=dB?
b0:birth	F?Jb
b0:book	Y8@S
b0:born	;59l
b0:bought	84?l
b0:busines	cIG?
b0:by	U?j6
b0:card	7GKj
b0:cash	<KMc
b0:ceas	EaB?
b0:charge	L=FZ
b0:check	8@Bh
b0:clean	AIDa
b0:clear	8@Ah
b0:collect	AG@c
b0:collection	cFE?
b0:come	:PBa
b0:coming	9C?d
b0:commenc	?2Bm
b0:complet	H=Ga
b0:concert	@GAc
b0:confidential	>;=e
b0:contract	HbI<
b0:cr	@NNa
b0:credit	;@Gj
b0:date	L@-c
b0:dated	G81i
b0:day	KC7_
b0:days	hJK9
b0:deadline	Y8QH
b0:debit	t=9,
b0:del	I=PV
b0:deliver	?EAh
b0:delivery	<>?e
b0:dem	HS:S
b0:den	/;6p
b0:deposit	;FOi
b0:discharg	DCEc
b0:dob	:7:l
b0:done	Q5;[
b0:du	"..~
b0:due	S"s4
b0:e	;_V:
b0:effective	'"8~
b0:el	GT*T
b0:end	3M8_
b0:ended	67Er
b0:ending	JT5P
b0:ends	%c?J
b0:even	CI?e
b0:exp	4d3D
b0:expect	V8@P
b0:expir	*[%P
b0:expire	Ci57
b0:expiry	2f9?
b0:fernfest	??e<
b0:fine	gBI7
b0:finish	2b1I
b0:first	K@FZ
b0:fitt	D?Hc
b0:for	R"Ce
b0:fri	Z*a8
b0:from	"'"~
b0:full	;LJe
b0:fällig	V?ZB
b0:generat	DDCb
b0:given	767o
b0:gone	?RFW
b0:grant	;1?o
b0:hall	AJBd
b0:has	@hI9
b0:here	9LCh
b0:home	G<<a
b0:in	X44X
b0:inspect	DAEa
b0:inspection	D>YO
b0:install	DCFc
b0:invoice	CIEa
b0:is	M5;b
b0:issu	*&8~
b0:issue	X@AQ
b0:it	c;=F
b0:jan	A@Hf
b0:l	CGGa
b0:laps	Bj=7
b0:latest	m@?9
b0:leav	:KGh
b0:left	NAIa
b0:lesson	ID=^
b0:lodg	;EAg
b0:m	=a;D
b0:made	<E:o
b0:mail	443t
b0:mar	<B@d
b0:me	:DEf
b0:meet	G>+g
b0:midnight	W>;T
b0:mon	G6i:
b0:name	A=:e
b0:notice	A5Gk
b0:of	8D"v
b0:off	R14a
b0:on	MM#d
b0:once	EdC<
b0:op	LQ'X
b0:open	241x
b0:or	+,Vp
b0:order	?FHa
b0:out	IX)Q
b0:over	;G?b
b0:owe	AKOa
b0:paid	05Fs
b0:party	=GDe
b0:pass	90;q
b0:past	P_D>
b0:pay	Y@GK
b0:payable	a67L
b0:payment	W2=O
b0:per	4>Fn
b0:period	I"B~
b0:pm	?ZFS
b0:post	?HGd
b0:prepar	C?Af
b0:print	<=Ag
b0:purchas	CAEa
b0:q	EDAe
b0:read	3U2[
b0:receipt	DH?g
b0:receiv	"95~
b0:record	GBDc
b0:reg	EFEg
b0:register	983m
b0:registration	==Kh
b0:repayment	jE@6
b0:report	HCEc
b0:return	A;TW
b0:rev	EBBa
b0:review	@A;f
b0:sat	J"eF
b0:saturday	X3XD
b0:say	fD=;
b0:says	:b?B
b0:scadenza	CaIB
b0:school	IH@a
b0:seit	=?Ae
b0:servic	C;Af
b0:service	9OQO
b0:settl	>KNd
b0:ship	?AHc
b0:sign	@?>f
b0:since	%"*~
b0:so	fF?E
b0:sonntag	CEFa
b0:spätesten	LX<T
b0:start	:"Fs
b0:statement	=?=o
b0:submitt	FE>a
b0:sun	:7aJ
b0:sunday	d.KL
b0:taken	@@Bi
b0:terminat	Ah;;
b0:test	?-:r
b0:that's	jJ85
b0:the	a5JM
b0:this	*50x
b0:through	"b2R
b0:thru	0]9M
b0:thu	@EaD
b0:thur	F75e
b0:thursday	[:WA
b0:till	MZ1N
b0:time	L52j
b0:to	"u+L
b0:today	?@Ge
b0:tot	0L/_
b0:tue	==cE
b0:tues	X<[G
b0:tuesday	C3_P
b0:until	7fID
b0:up	E[8P
b0:upto	aY<=
b0:us	O@=Z
b0:utrecht	E@Ba
b0:valid	D;Df
b0:van	346x
b0:visit	6=8m
b0:vom	1"5~
b0:voor	H=b@
b0:vóór	DQe7
b0:was	>HId
b0:wed	M5dC
b0:wednesday	X=UK
b0:weds	Q@_C
b0:when	7XCa
b0:year	OaFA
b0:you	I-5a
b0:your	M9@a
b0:zahlungsziel	aDG?
b0:zaterdag	BFBb
b0:{x}	Ng'B
b0:€	s@K/
b1:#	JL@Z
b1:$	cFD@
b1:.	:gW;
b1::	:OZP
b1:;	AHKb
b1:a	/>Pd
b1:aais	G@Dc
b1:ab	V9FT
b1:abc	C2Hm
b1:accept	MBaC
b1:acces	EaG@
b1:account	Z?"T
b1:active	@_AD
b1:added	?EIa
b1:addres	A=R]
b1:advance	cIG?
b1:af	CaE>
b1:after	LaC@
b1:again	O)SX
b1:agm	U>9S
b1:agreement	:P=a
b1:allow	<;Fi
b1:also	]W?:
b1:am	;VVP
b1:amount	aA?D
b1:annual	EG?e
b1:anyth	@SG[
b1:appeal	;BI_
b1:appear	;CFh
b1:application	=>SX
b1:apply	=A<j
b1:appointment	B?Ne
b1:aprè	@eC:
b1:arriv	I5@b
b1:arrive	G7Fa
b1:as	"/>~
b1:assessment	N;LX
b1:at	G+*q
b1:auction	;BEf
b1:automatically	U=JW
b1:available	8F@g
b1:away	?N;_
b1:b	/a.K
b1:back	I>]I
b1:balance	O2:Z
b1:bank	a.DO
b1:bay	FHaC
b1:be	X>IM
b1:bedrag	e?;@
b1:been	@LHa
b1:before	W7TM
b1:befristet	?V;R
b1:began	E;Gg
b1:begin	2.=z
b1:beginnt	EAGa
b1:below	ZKR?
b1:betaal	aDE@
b1:bill	I@/c
b1:birth	D?Fi
b1:bis	WMU@
b1:bitte	3<m6
b1:blood	GFFa
b1:board	=B^J
b1:boiler	@>Dd
b1:book	;J7h
b1:born	@BFf
b1:bought	FDMa
b1:break	>E^H
b1:bridge	F?Ib
b1:build	ACHb
b1:by	aQG=
b1:c	<9Ap
b1:caduca	3a>J
b1:call	7M6e
b1:camp	AEDa
b1:canada	M_@>
b1:cancel	AXU=
b1:card	HG<X
b1:cease	>aHH
b1:ceremony	B@Ae
b1:certificate	>I<^
b1:chang	RP?O
b1:change	<DYR
b1:charg	Y4DS
b1:charge	M8C_
b1:check	aI6H
b1:christma	L<=^
b1:claim	P8]K
b1:class	>>?i
b1:clear	k63G
b1:clos	=^JJ
b1:close	KTd6
b1:code	E>Kd
b1:collect	S::Z
b1:come	X(@[
b1:coming	U?ES
b1:commenc	C7Nj
b1:commence	A1Jp
b1:complaint	BDAb
b1:complet	8c>L
b1:complete	@OD]
b1:compte	XA<N
b1:conclud	8iB;
b1:confirm	EHe;
b1:constaté	?JJd
b1:contract	@JB]
b1:contribution	?CEc
b1:correct	@DEa
b1:counter	F>aO
b1:coupon	B7Fh
b1:cover	<X;Q
b1:coverage	@DK]
b1:credit	G87i
b1:cuenta	eDG<
b1:current	FfH:
b1:d	8aCE
b1:d'ici	b=W9
b1:dagteken	@BFc
b1:daily	G<>e
b1:dan	?UW=
b1:date	VH<T
b1:dated	DJ<_
b1:datum	;;Bl
b1:days	GK8[
b1:dd	>=Ak
b1:de	Q3:g
b1:deadline	IBa?
b1:deal	@[CL
b1:debit	Q4QR
b1:decision	=ATY
b1:declaration	B6Vf
b1:delinquent	h6G=
b1:deliver	B@SW
b1:delivery	8A>i
b1:deposit	=BAj
b1:der	8aDL
b1:description	@LMa
b1:desk	O@OQ
b1:detail	8ac<
b1:dies	Kd><
b1:direct	aJFC
b1:disappear	7_XA
b1:discharg	_;AN
b1:do	]O>B
b1:dob	DBEd
b1:does	aCEL
b1:done	?RVQ
b1:door	P=F[
b1:down	(N8c
b1:draw	8?Bp
b1:drop	R>]C
b1:du	QbC9
b1:due	dEK<
b1:e	h8BE
b1:early	?BLd
b1:effect	2_:N
b1:effective	W5DZ
b1:einlösbar	<_>K
b1:end	.k/@
b1:ended	8J;b
b1:endet	7V9S
b1:ends	"b%N
b1:energy	]<=L
b1:enrol	@DQY
b1:entro	ZPa-
b1:entry	8XAP
b1:envelope	aJR<
b1:erfolgt	<FGd
b1:erlischt	CdF;
b1:es	W9DP
b1:exam	4@^M
b1:examination	B<aN
b1:exchange	FJHa
b1:exercis	EBHb
b1:exigible	c?IA
b1:exp	7d?A
b1:expect	f@C@
b1:expir	6k);
b1:expiration	>p<1
b1:expire	-Z[D
b1:expiry	0g8?
b1:f	T<CY
b1:fall	b+8H
b1:far	BdG>
b1:fee	S71Z
b1:fees	b=EE
b1:filed	=:aM
b1:fill	6@Eg
b1:fin	9a9L
b1:final	Sa>B
b1:finish	"g,M
b1:first	Y)&U
b1:fitt	L8;_
b1:fixed	5K<a
b1:flat	>WFR
b1:fly	?S=V
b1:flying	U@BR
b1:follow	A78g
b1:food	AFEa
b1:for	OG@U
b1:force	<W;Q
b1:form	C4aK
b1:forward	BLJc
b1:free	Q.Kb
b1:from	I+5g
b1:full	Y;AP
b1:fund	FZ6W
b1:gate	@LF]
b1:gave	DIMa
b1:geb	FDHc
b1:geboren	CAFc
b1:geldig	=OBX
b1:gilt	BQ?Y
b1:given	Z==P
b1:go	^67U
b1:gone	;QAa
b1:good	:^&O
b1:goodbye	<[FN
b1:got	X@Z@
b1:grace	dDH:
b1:grant	@UIQ
b1:gst	HJCc
b1:guarante	>a@E
b1:gültig	5Q3^
b1:h	W:?S
b1:had	D>U^
b1:half	U>;R
b1:hall	@A:i
b1:hand	R@JT
b1:happen	bHE>
b1:has	.-Ua
b1:have	nE48
b1:held	[6@O
b1:here	lD4=
b1:het	??WV
b1:hire	@OGX
b1:hold	B]5M
b1:home	S6TQ
b1:honour	ZS@B
b1:hour	IM?X
b1:house	@EAa
b1:ihnen	>EIe
b1:in	M"Sa
b1:increase	>JMb
b1:inspection	C5aI
b1:instalment	S;ES
b1:insurance	;?@e
b1:interest	J=G]
b1:invoice	):D|
b1:is	P=NT
b1:iss	IDNa
b1:issu	8<=n
b1:issue	*MCb
b1:ist	Z?5P
b1:january	@OGa
b1:join	=BCh
b1:just	N9G]
b1:keys	AbDI
b1:kitchen	@>SZ
b1:know	4Ng8
b1:ksh	hCK9
b1:kündigung	K=J^
b1:laps	.^9J
b1:lapse	>ZFK
b1:last	K5"d
b1:late	AAEc
b1:le	_>V?
b1:lease	8S?V
b1:leav	7A?o
b1:leave	6N=d
b1:left	Lc?<
b1:lesson	UX?F
b1:letter	76Rd
b1:lieu	?@7i
b1:lift	>HJd
b1:list	3TLV
b1:loan	J4;e
b1:lock	:Pa5
b1:lodg	J?ZL
b1:läuft	<[?J
b1:m	6LC_
b1:made	?8Sa
b1:mail	25Jn
b1:match	AKMa
b1:matur	?bGA
b1:maturity	6hF@
b1:me	MG?[
b1:mean	?LXU
b1:meet	W=/T
b1:member	@f=A
b1:met	>@]L
b1:meter	;?T]
b1:midnight	Kb4C
b1:minimum	;ONe
b1:minut	AEIc
b1:monday	Y?BZ
b1:money	_G2J
b1:month	A57m
b1:more	>QTT
b1:mortgage	@[EN
b1:move	RW7K
b1:moved	<AXZ
b1:möglich	?UPP
b1:nacimiento	FEGa
b1:name	8OM]
b1:new	?SG[
b1:next	[?UB
b1:night	;A?k
b1:no	?@Dd
b1:noch	6JLW
b1:noon	HTa@
b1:not	Y47_
b1:noth	9FKg
b1:notic	AGBc
b1:notice	3Y8Z
b1:nur	GAFa
b1:nämlich	ZaK=
b1:née	GCHa
b1:o	H@Ha
b1:of	M>&c
b1:off	QeC:
b1:offence	DFOa
b1:offer	F:Af
b1:office	N?^I
b1:officer	EP_>
b1:on	S*nD
b1:one	IA=b
b1:online	S7[D
b1:only	6[:T
b1:op	54aK
b1:open	J0Ka
b1:order	?J8a
b1:out	<a=P
b1:outstand	cEF=
b1:over	0a.R
b1:page	aF^6
b1:pago	@BEc
b1:paid	bI+H
b1:paiement	bCI@
b1:paper	A==f
b1:parent	UC@W
b1:parte	>HJb
b1:partir	BDCd
b1:party	P?>Z
b1:passport	G<X[
b1:pate	ICBb
b1:pay	b4"L
b1:payable	h38@
b1:payment	^+*Q
b1:period	+@:o
b1:phone	AC@d
b1:place	3K;d
b1:plan	YeO1
b1:plann	T=ES
b1:play	9V<X
b1:please	R^F4
b1:policy	79>n
b1:post	O65^
b1:pour	[9W@
b1:premis	@]IH
b1:premium	<@Ig
b1:prepar	DBGc
b1:price	BM@^
b1:print	Q47a
b1:property	Y=AT
b1:prélevé	cGJ=
b1:purchase	BALa
b1:quarter	J??^
b1:quarterly	?ZHS
b1:r	:RB_
b1:ran	G?Ib
b1:rate	Ka=D
b1:read	12Y^
b1:ready	I8;b
b1:receipt	?=TY
b1:receiv	S8VK
b1:rechnungsdatum	@CEa
b1:record	>CGg
b1:redeem	DO9[
b1:refresh	Dd@<
b1:refund	?FKc
b1:register	:=aR
b1:reminder	?GAd
b1:remit	cDA>
b1:ren	H5Kl
b1:renew	LW1Q
b1:renewal	-Z8P
b1:reopen	ACEg
b1:repair	CaGC
b1:reply	:>Ic
b1:report	;=El
b1:requir	Pd6?
b1:respond	@BAb
b1:rest	OL6X
b1:restart	<GCf
b1:retir	EAHa
b1:return	23aO
b1:review	8>X_
b1:ring	DH>c
b1:road	=R=]
b1:room	;CVa
b1:run	O;Ea
b1:runs	"S(]
b1:s	9=Ug
b1:salary	T?IR
b1:sale	45Ar
b1:same	OJ[?
b1:saving	??Ff
b1:say	^VD?
b1:scan	?<Q[
b1:schedul	Z97P
b1:school	:>aO
b1:season	9VUL
b1:second	hGC9
b1:secretary	KFa<
b1:security	EEIa
b1:see	7?>j
b1:seen	?CEd
b1:seit	F=Hc
b1:send	O;:[
b1:sent	>CDe
b1:servic	><U^
b1:service	;DYV
b1:será	@RDW
b1:session	M:ZJ
b1:set	V@?Q
b1:settl	p;<7
b1:settle	[D?N
b1:ship	ACHc
b1:shoe	?GaM
b1:shop	EX>U
b1:shout	CFa@
b1:show	BEKb
b1:side	ADIb
b1:sie	>BLc
b1:sign	P4[L
b1:since	LAKa
b1:slot	=?K_
b1:so	U?ZE
b1:soit	f@>=
b1:sold	@BAc
b1:somit	KaBC
b1:spent	Te>3
b1:staat	9GFe
b1:stand	H>=a
b1:start	;"Hr
b1:stay	;f7A
b1:stop	2m,C
b1:street	D>@d
b1:sunday	>J]L
b1:supper	=BBe
b1:surcharge	aDJ@
b1:switch	CJIa
b1:take	Z<>P
b1:tax	GR?T
b1:tenancy	D;Ag
b1:tenant	?[@T
b1:term	<[1T
b1:termin	ACEa
b1:termina	MR<Q
b1:terminat	9aAE
b1:terminate	AdF@
b1:test	6IYT
b1:the	L1"j
b1:them	7UYK
b1:there	:K7f
b1:this	c3JB
b1:through	<b5K
b1:ticket	AaP@
b1:time	aDFD
b1:to	J<>b
b1:took	B?<d
b1:train	BAJd
b1:transfer	I9Cc
b1:transport	BBHd
b1:travel	WT<J
b1:treasurer	eD?<
b1:trip	CDEc
b1:u	:WE^
b1:uiterlijk	[=X:
b1:unit	>]AP
b1:unpaid	]8AL
b1:upi	AHHb
b1:us	Z3WI
b1:use	1S@a
b1:used	6g8E
b1:v	:@:j
b1:vacat	=c?D
b1:vaccination	><S[
b1:valable	;O9]
b1:valid	3a"M
b1:validity	AcA?
b1:validité	?c@?
b1:value	6?]S
b1:vence	Ki?6
b1:verloopt	@[@K
b1:vers	<?VY
b1:versé	>FEa
b1:vertrag	AfI:
b1:void	5k<=
b1:voraussichtlich	=HKc
b1:wage	U;@R
b1:wait	Z=WG
b1:want	a4NH
b1:ward	>DDf
b1:warranty	DaDB
b1:was	28;v
b1:water	BAJb
b1:way	BEIb
b1:we	BB=d
b1:we're	:B>g
b1:week	G/?i
b1:when	eB?>
b1:which	R7_K
b1:will	@VCT
b1:window	W7<S
b1:wiped	?YGN
b1:wir	I9>_
b1:wird	QN;P
b1:with	F1R_
b1:without	dBE>
b1:wordt	U>CQ
b1:work	3SRP
b1:writ	8^V7
b1:wurde	>=Gg
b1:y	ABCf
b1:year	F9)m
b1:yes	@@:i
b1:you	Z-3]
b1:your	ST)P
b1:yourself	aF@E
b1:zahlbar	M7;a
b1:zahlung	g?B;
b1:zeitraum	FAMc
b1:zone	DIIb
b1:{x}	*W.c
b1:£	t<E-
b1:échéance	NW<H
b1:überweisung	eAB:
b1:€	_8<F
b2:$	L&8_
b2:%	>ZEP
b2:.	ED<a
b2::	3XRS
b2:;	I5UX
b2:ab	9UHT
b2:abc	GgL9
b2:abonará	>IGb
b2:abrechnungszeitraum	HBHa
b2:account	TK;Q
b2:admission	CGCa
b2:after	c6;F
b2:again	?I_F
b2:agre	;V?]
b2:all	h9<L
b2:allow	[:GQ
b2:am	?T[Q
b2:amount	]D9H
b2:and	[p9.
b2:angebot	B<Cb
b2:annual	2:ZV
b2:any	;JaN
b2:arrival	GE@d
b2:arrive	GDJa
b2:as	JS;R
b2:asked	K><[
b2:at	NQ?Q
b2:aura	EKCa
b2:avise	@Eb>
b2:award	abD4
b2:back	>FQa
b2:balance	X;>P
b2:bank	a4VD
b2:bar	=GHd
b2:bedrag	D@>a
b2:been	W81a
b2:before	W?AS
b2:bei	R9?V
b2:being	YYK>
b2:betrag	V>?P
b2:between	:<Bs
b2:bill	22>~
b2:bite	bKN>
b2:bitte	e8N4
b2:book	N:NX
b2:booking	HHDa
b2:bought	ABKc
b2:brought	@J[L
b2:buchen	aIM>
b2:by	VN0Q
b2:calendar	aBD@
b2:call	D5aR
b2:came	O@?[
b2:can	=4_V
b2:carri	@W@R
b2:case	=>V^
b2:cash	HHDa
b2:charg	Z=IL
b2:check	H_7G
b2:christma	?HGa
b2:claim	9G>f
b2:clas	?XTH
b2:clear	q@;4
b2:clinic	JABc
b2:clos	BC1e
b2:close	fHC?
b2:collect	c:N?
b2:collection	?WJY
b2:come	BP-]
b2:commenc	BaND
b2:concert	DHIa
b2:contract	<VFO
b2:counter	eEE=
b2:course	>>Fg
b2:cover	3^8K
b2:current	7HIe
b2:cut	_>EM
b2:cycle	AFMc
b2:data	=LA[
b2:dated	O@HZ
b2:day	XG*Q
b2:days	aR;;
b2:debit	]=EP
b2:del	M8ZK
b2:delivery	BW@U
b2:depart	GDMa
b2:deposit	YPX?
b2:des	a=@F
b2:die	H6La
b2:direct	;:Ne
b2:discharge	N@F]
b2:discount	>ZFP
b2:do	Q<VK
b2:document	HAGa
b2:door	@>Hd
b2:dose	?BVU
b2:down	<ESa
b2:draw	CBGb
b2:drop	8KW[
b2:due	a%[=
b2:e	:MOa
b2:each	8FKh
b2:effective	:[DL
b2:electricity	<:Y^
b2:en	M*SY
b2:end	O^:A
b2:endet	T[@A
b2:enter	BEDa
b2:es	8QUR
b2:est	JX?N
b2:estimat	@T[G
b2:euro	F>C_
b2:even	AD@c
b2:every	A=^R
b2:exhibit	GCLa
b2:expect	9NC]
b2:expir	=fI;
b2:expiration	<lI6
b2:expiry	?dG=
b2:f	?UHS
b2:fall	VM<M
b2:fecha	=DDe
b2:fee	U<;Q
b2:fell	=EAd
b2:final	]08O
b2:first	I?Ia
b2:fixed	V_E;
b2:flat	?XEO
b2:force	?YAM
b2:form	fI]0
b2:free	0a1Q
b2:fri	CIBe
b2:from	PYY;
b2:full	Q[W8
b2:fund	cKB:
b2:für	@FEb
b2:get	XJ8S
b2:gets	^@DG
b2:give	hA:@
b2:given	MR?R
b2:go	QK1Y
b2:goes	HU2T
b2:good	Pa=F
b2:had	[G>R
b2:half	I9[O
b2:hall	<:^Q
b2:hand	K@VQ
b2:has	]YF?
b2:have	7UTW
b2:haven't	OG]=
b2:hear	CCBa
b2:her	P::[
b2:het	a;;O
b2:him	>A]L
b2:hire	<NLU
b2:his	X67V
b2:hold	^3]J
b2:home	AM<_
b2:hour	B@Af
b2:house	_@KF
b2:i	a3CL
b2:i'm	<EEd
b2:if	Z4^>
b2:ihr	E?Ha
b2:ihre	_CM@
b2:information	FAMb
b2:insurance	;BEc
b2:interest	7>Kp
b2:into	<;Fk
b2:invoice	U38R
b2:isn't	eO6B
b2:issu	L6Mk
b2:issue	9.Eu
b2:ist	EXX@
b2:it's	Bh6>
b2:jour	V@DY
b2:k	HEJb
b2:keep	aTF?
b2:kindly	JH^<
b2:know	BZX=
b2:kündigung	=YDP
b2:la	UF3R
b2:land	@FJb
b2:landlord	Y??O
b2:last	<_"U
b2:late	?CGf
b2:leave	MZ8O
b2:left	<8Hk
b2:like	gHD<
b2:link	WOW<
b2:list	D:[X
b2:loopt	>V@P
b2:lot	EDNa
b2:machine	CK=a
b2:made	BEFd
b2:mail	>a_3
b2:make	VF<[
b2:me	j9O1
b2:medical	G?UW
b2:membership	<aCH
b2:menu	DBEa
b2:meter	G?Ae
b2:mile	@_JD
b2:minimum	aaK4
b2:miss	4@X]
b2:money	oF:3
b2:month	PM>Q
b2:monthly	b@?A
b2:mot	@^=P
b2:move	?=@d
b2:moved	=>ZT
b2:mr	O2WO
b2:mrs	<AU^
b2:my	^<OK
b2:n	BGKc
b2:name	Xab0
b2:need	S:UO
b2:new	ST.L
b2:next	WVY5
b2:nicht	C[@P
b2:noch	Af?;
b2:nominat	@KLa
b2:notice	4W?h
b2:now	aQN=
b2:number	aE8O
b2:o	Q5F^
b2:of	<I8e
b2:offer	B7Ai
b2:office	F:YT
b2:old	NJ=X
b2:on	O4VX
b2:only	6TUM
b2:op	=HFd
b2:open	<HKa
b2:original	ACDd
b2:other	<FEf
b2:out	VS1K
b2:own	?@XT
b2:package	Q^J=
b2:paga	aBE@
b2:page	0EPl
b2:paid	^Q-D
b2:parent	EW>V
b2:park	6IR_
b2:pass	BhH8
b2:passport	?XSK
b2:past	a?GM
b2:pay	Z90S
b2:payer	W=@P
b2:payment	O45Y
b2:payroll	AEVa
b2:pension	O;D^
b2:period	DP;W
b2:periodo	GCMc
b2:photo	@A=f
b2:pick	><_S
b2:place	@YHN
b2:plan	3IQ]
b2:please	[O,U
b2:policy	6V6R
b2:poll	CCAe
b2:post	RC@V
b2:prend	?a?J
b2:present	FcH;
b2:pric	G<Ff
b2:price	>@Cd
b2:print	@CVW
b2:protect	DaIA
b2:próxima	?XBP
b2:quarter	BIOa
b2:quote	F<Hd
b2:r	N49a
b2:rabi	?NaG
b2:ran	C<Id
b2:reach	U?=a
b2:real	aJH@
b2:receipt	>IO[
b2:receiv	4LIl
b2:record	C@Hd
b2:registration	Z]I<
b2:relevé	BIEa
b2:remain	Ic>A
b2:ren	DaJC
b2:renew	@VDT
b2:renewal	DQ<a
b2:rent	X@SJ
b2:report	E?SU
b2:request	>CaB
b2:return	8T[J
b2:ring	P=h9
b2:room	BEEc
b2:rota	?C>b
b2:rs	_E@E
b2:run	2^TI
b2:runs	O]5D
b2:régler	[=<K
b2:s	3q:4
b2:sale	D:Ef
b2:saw	D@Jb
b2:say	9>bS
b2:school	Z:;Y
b2:se	2Y4W
b2:season	9>=j
b2:second	L><a
b2:see	R;@U
b2:send	W5CV
b2:sent	D=W[
b2:sera	U:;U
b2:seront	?FCc
b2:service	A^/S
b2:settle	cAB?
b2:settlement	eJI<
b2:shar	?A^N
b2:shed	>CWa
b2:should	N84^
b2:show	CDGb
b2:shut	;aBI
b2:sign	/0Ko
b2:so	Y@?O
b2:solde	@GIb
b2:sort	bJC?
b2:spend	8^HQ
b2:st	aRX;
b2:stand	GY@R
b2:statement	2>Dn
b2:stay	@EDb
b2:still	k9B8
b2:stop	BcE>
b2:storage	H@Ka
b2:store	V^F=
b2:street	6>YW
b2:student	<@Gf
b2:su	X=FL
b2:subscription	AdJ<
b2:such	S@FV
b2:summer	F=aB
b2:switch	>UJR
b2:take	b3=P
b2:taken	P;EY
b2:tax	LR8P
b2:te	[B?J
b2:tell	/Si,
b2:tenancy	IAMb
b2:term	;BVa
b2:test	8PHW
b2:text	FD?d
b2:than	S=WD
b2:that	JPa>
b2:the	M@NW
b2:their	J;TV
b2:therefore	KaM@
b2:they	<_?I
b2:this	T3QT
b2:thursday	<DAg
b2:ticket	FCKa
b2:till	aXI?
b2:time	a@EL
b2:to	E@QY
b2:total	5>Bp
b2:transaction	BAEb
b2:trial	>MKX
b2:truste	AJGe
b2:turn	<<?h
b2:two	9aKN
b2:under	;SBW
b2:uns	AdA<
b2:until	6Q>W
b2:up	WJ1Q
b2:us	BW?Y
b2:use	1o3>
b2:used	@QLX
b2:uw	<3Sc
b2:valid	7TWL
b2:validity	AaGC
b2:valuation	>?WS
b2:van	=dGC
b2:votre	R78X
b2:vous	V@X:
b2:válida	@IE]
b2:was	>2Ap
b2:we'll	TJ:T
b2:week	[ZU;
b2:went	<>Hh
b2:were	L;@_
b2:which	a2aH
b2:who	;>Pa
b2:wind	<YDN
b2:wird	2=Bo
b2:without	aCTG
b2:work	=SCW
b2:would	TD@W
b2:year	=Y<P
b2:yearly	BDIa
b2:you're	:AVb
b2:you've	@WYE
b2:your	Q9?^
b2:zahlung	<DId
b2:zone	BGLc
b2:£	T0,V
b2:ª	>HJb
b2:à	@NON
b2:été	:8?l
b2:€	K).c
b:!	ZK;J
b:#	cG>L
b:$	n'*I
b:%	UR%M
b:;	aAJE
b:?	8?Za
b:aa	:PBa
b:aais	G@Dc
b:ab	J@3b
b:abbonamento	?Y<P
b:abbuchung	gCH9
b:abc	>]EH
b:able	NX:L
b:ablesung	DBGc
b:aboard	FBaB
b:about	,;]a
b:above	P^4C
b:abrechnungszeitraum	B>Bg
b:accept	RWU<
b:acces	9o:2
b:accident	=:Ch
b:accommodation	>UKX
b:account	_4?Q
b:ach	;JNf
b:acquitter	dFJ<
b:acros	aFK@
b:actie	B3?j
b:action	O<FZ
b:active	?a@B
b:activity	<@Ee
b:actual	CEGc
b:add	X<PM
b:added	159t
b:addres	<QQV
b:adeyemi	U>HR
b:admission	K:<e
b:admit	9a>F
b:admitt	J<>d
b:advance	_:?G
b:af	CaE>
b:after	Pd-C
b:again	K"R^
b:age	=<@j
b:agm	I62c
b:ago	V^E=
b:agre	WO2N
b:agreement	4j1J
b:ahead	a1GI
b:aid	0Z]I
b:airline	BD@a
b:airport	A>Cd
b:al	[.UG
b:alarm	<JUX
b:all	[E;P
b:alle	FDBa
b:allotment	TZ?D
b:allow	RW5H
b:allowance	=DJd
b:along	IF:^
b:already	<?Mk
b:also	LMa=
b:am	PP=R
b:amende	gHH:
b:amount	e(%I
b:amy	?AGc
b:an	=L[O
b:and	NQa<
b:angebot	@:Be
b:anneli	<?Di
b:announc	E?Lc
b:annual	NJa>
b:answer	<5Cj
b:ante	OEa@
b:antiviru	>^CI
b:anträge	ACaA
b:any	F.cV
b:anyone	H;aI
b:anyth	]JV<
b:app	H=]J
b:appeal	;3jE
b:appear	F8XW
b:applicable	K@Mb
b:applicant	:AEh
b:applicant's	@INa
b:application	G(Ng
b:apply	J3T]
b:appointment	+GVZ
b:approv	BG<b
b:approval	@_?I
b:apr	T?DR
b:aprè	@eC:
b:apt	CCLe
b:arbeiten	CAGa
b:around	3@)r
b:arr	JEJa
b:arrangement	aTAA
b:arrear	B54i
b:arriv	I,7i
b:arrival	:4YW
b:arrive	GL6a
b:as	M[2M
b:ash	DH?d
b:aside	=QA[
b:ask	a=h,
b:asked	IG-b
b:asking	D==b
b:assess	:@Hk
b:assessment	I,[V
b:assurance	?[AI
b:attend	4/]Z
b:attorney	IbN>
b:au	RN>P
b:auction	7BEj
b:auditor's	M?M]
b:auf	88Qg
b:aunt	Z=JR
b:ausgleich	bF=E
b:auszahlung	09<r
b:author	JF?c
b:authoris	AbHJ
b:authority	T[P@
b:auto	X^9<
b:automatic	V9ER
b:automatically	[4HP
b:available	KG;[
b:avez	R8TL
b:avis	DD@^
b:avise	@Eb>
b:avoid	aB=K
b:avon	CCBc
b:award	FK0a
b:away	IQ>U
b:baby	>5Hi
b:bachelor	GBHa
b:back	.;jU
b:badge	6d<H
b:bags	GBJa
b:bail	?RDU
b:bakery's	=GJb
b:balance	]S%I
b:ballot	27dO
b:banco	aIJ>
b:bank	V+MU
b:bank's	@aIH
b:bar	Z@>M
b:barcode	;AEg
b:bay	;F]R
b:bean	@<YV
b:bedrag	a42M
b:bees	MEd<
b:before	YIY=
b:befristet	?V;R
b:began	7,>v
b:begin	4A)o
b:beginn	RD;V
b:beginner	DBBb
b:beginnt	EAGa
b:begleichen	bEB?
b:behandlung	BELe
b:bei	]H4I
b:being	RN,P
b:beitragsrechnung	EDFa
b:bell	VC?P
b:below	I<[O
b:benefit	Ea6N
b:bereit	ADGa
b:bescheid	T8RP
b:beschreibung	@B?a
b:best	AB@b
b:bestätigen	=SVN
b:betaal	aDE@
b:betaaldatum	V>BN
b:betaalt	]:<I
b:betal	?AEc
b:betalen	W@?N
b:betrag	_94P
b:between	@.Hp
b:beyond	7a<J
b:bezahlt	<GMd
b:bezwaar	F@a?
b:bicycle	<HYW
b:bien	S=?Y
b:bike	:Y^C
b:bill	a*%Y
b:bin	?U<Z
b:binnen	d=:D
b:bins	;BJi
b:bird	9:Bi
b:birth	:;@s
b:birthday	D:<h
b:bis	HUa<
b:bit	TaE;
b:bitte	c"o"
b:bitten	Y;W7
b:block	0VUR
b:blood	51]V
b:board	<-fR
b:boiler	?B<d
b:bonu	<KXR
b:book	M@HZ
b:booking	@AWR
b:bookkeeper	cIN>
b:booster	>?d?
b:born	3.6w
b:borrow	aUN=
b:both	i@G=
b:bought	J@2a
b:box	6WHa
b:boxe	DBGb
b:branch	D1Y_
b:break	B=aG
b:breakfast	P<TR
b:bremen	@CEd
b:bridge	<J@^
b:bring	h"BL
b:broadband	JJ=[
b:brought	P?XP
b:buchen	kEL5
b:build	PR9P
b:builder	L:@d
b:built	D>Hc
b:burial	FaN@
b:burst	DFIa
b:bus	JH<Y
b:busines	WJ?M
b:but	^UD?
b:buy	82Cn
b:buyer	T6ZP
b:by	a:f8
b:cad	@HMb
b:caduca	3a>J
b:cake	H<=b
b:calendar	g>@;
b:california	DDBd
b:calle	?aFE
b:came	F27l
b:camp	0:dJ
b:can	R9XQ
b:can't	/hUF
b:canada	K[;K
b:cancel	.Nh<
b:cancell	6TPW
b:cannot	T_;C
b:car	>YJO
b:card	Ea=L
b:cargará	[@GI
b:carnet	B^V>
b:carol	CGBa
b:carri	:JRX
b:carry	P^=D
b:cars	A@aB
b:carte	0_IM
b:case	K;Ia
b:cash	f5#I
b:cashback	=@Mf
b:cashier	V:<Z
b:castle	BW@O
b:catch	CFNa
b:ce	RWX:
b:ceas	;q<.
b:cease	0r;2
b:cemetery	HF?]
b:cent	?JFf
b:centre	D9X^
b:ceremony	?=XS
b:certifi	V]I?
b:certificate	"qH?
b:certify	<OC^
b:cessera	CeB:
b:cette	[O9F
b:chair	K?UO
b:chang	9@aW
b:change	"&uF
b:charg	a"0W
b:charge	r2E9
b:charity	?>Ie
b:check	BG5a
b:chemistry	HIGa
b:cheque	b%EK
b:ches	?IE]
b:chez	B;Af
b:child	_8CN
b:chimney	=GDd
b:chk	FGFc
b:choic	>>f=
b:choir	QU=M
b:choose	-Qh;
b:christma	S./Z
b:cineplay	=TMa
b:cita	@;Fg
b:city	I<Bb
b:claim	:%aa
b:clas	<TEU
b:class	Z8;V
b:clean	EJ;_
b:clear	q:?9
b:clearance	8J?]
b:clerk	S@3[
b:client	Y9;P
b:clinic	3CaQ
b:clock	H?YP
b:clos	PG8W
b:close	RWb5
b:cloud	>aAE
b:coach	X86U
b:code	8GKb
b:colin	KB@a
b:collect	a"aD
b:collection	e74J
b:com	MM?V
b:come	S[0I
b:coming	E?3f
b:commenc	+A>i
b:commence	6DAg
b:commencement	A;Ed
b:comment	=3kA
b:commission	=C>f
b:commissioner	I@]H
b:committee	O=SQ
b:company	<45o
b:compensation	?HKb
b:complaint	G>?d
b:complet	2V9a
b:completion	X;@S
b:compte	Q7SO
b:compteur	CBEa
b:con	RR5P
b:concert	95,s
b:conclud	8m=6
b:conferr	@A?b
b:confidential	=:=f
b:confidentiality	GDKc
b:confirm	<(eV
b:connection	AIGa
b:consent	@XWI
b:consular	WNX:
b:consultation	J9?c
b:content	4PA^
b:continue	PdB:
b:contract	-l;A
b:contractor	=89j
b:contrat	MQ>Q
b:contrato	;lC3
b:contribution	c04P
b:contrôle	?X>R
b:convict	JEIa
b:copi	I<c?
b:copper	ZRa:
b:copy	<JXS
b:corn	BIGc
b:correction	9@cE
b:cost	[.PN
b:cough	aUK=
b:could	l#?H
b:council	2K-l
b:count	]5JR
b:counter	b>Y9
b:country	BaDE
b:county	WC?X
b:coupon	R&8o
b:coupée	HDFa
b:courier	@CEd
b:course	.=Rf
b:cover	9h"G
b:coverage	-fM?
b:cr	@MNa
b:creat	@CEa
b:credit	+J:q
b:cross	BKLa
b:crown	<M_C
b:cs	?BHi
b:cuenta	c=9C
b:cuota	a=>H
b:current	<d7G
b:cut	d%JO
b:cutt	?OMb
b:cycle	;?He
b:d	E]4I
b:d'expiration	=TAQ
b:d'ici	b=W9
b:da	^H5H
b:dacosta	I@aK
b:dagteken	==Bh
b:daily	B<<g
b:dal	D@Ga
b:damage	=GaT
b:damit	@CSa
b:dan	9Pa5
b:dann	@A_I
b:das	HH6]
b:dat	WTR>
b:data	5N8a
b:date	PG5]
b:dated	E4.o
b:datum	67>r
b:daughter	Q?AZ
b:days	fR8;
b:dc	_MI@
b:dd	Q;?a
b:de	ZT?B
b:dead	?WCU
b:deadline	[/_=
b:deal	1Z3V
b:dear	7QB^
b:debe	mC=2
b:debit	~)E-
b:debt	_=AI
b:dec	C@Ef
b:deceas	=AHd
b:december	M?IX
b:decide	C<=d
b:decision	58Ii
b:declan	UK=V
b:declaration	:P^K
b:deduct	f=H=
b:deduction	^18K
b:deed	4?Gg
b:defence	<:P_
b:defendant	9A=i
b:degree	=9Wa
b:delinquent	j2>?
b:deliver	-0W_
b:delivery	7C-m
b:dem	LM6X
b:demand	^<?K
b:demande	@>:g
b:den	Y:OL
b:denpasar	IG?a
b:dental	HACf
b:dep	AJMa
b:depart	A@Fl
b:department	<9Qb
b:departure	?<@i
b:deposit	a84S
b:der	aFIB
b:description	7EJf
b:development	?TEW
b:devez	fDF8
b:devic	@QCW
b:devolución	3<XW
b:di	VZ<D
b:did	38Bo
b:didn't	@BDd
b:die	OP:S
b:died	DFHa
b:dient	^F@F
b:dies	JfI8
b:digital	EBGc
b:dinner	A<TZ
b:direct	D.Jd
b:directly	CFJb
b:disappear	3cW?
b:discharg	[5<]
b:discharge	X4MR
b:disclosure	DDIb
b:disconnection	dJJ<
b:discount	XH:Q
b:dishwasher	AACd
b:disregard	5HCk
b:district	=A8j
b:dit	RA=W
b:dividend	-ABu
b:diwali	@DbE
b:do	YMW8
b:dob	4/5w
b:doc	@HMc
b:document	8=ZY
b:does	aIDI
b:doesn't	^B]6
b:dollar	[12V
b:domain	<[?K
b:don't	.ZBe
b:donation	@C>e
b:door	<H2c
b:dos	gGE:
b:dose	.5aP
b:double	41_Y
b:download	BZY;
b:dr	A8.k
b:draft	S8RP
b:drawn	a?JC
b:drink	>NB^
b:driv	4QaM
b:drive	7bKJ
b:dt	cFA>
b:du	5PLa
b:due	^2i5
b:dues	Y94R
b:duty	YC>P
b:día	?]CM
b:each	X.VL
b:earliest	>FWQ
b:early	'7Bs
b:earn	6C>j
b:easter	1O[V
b:eat	F>=f
b:ee	?A>g
b:eee	GHHa
b:eerste	BIKa
b:effect	<a-R
b:effective	5A4g
b:effectué	<ACe
b:eft	KF=a
b:eight	H?Af
b:ein	UZV4
b:einddatum	Ai@6
b:eine	U[>C
b:einer	aV><
b:einlösbar	;^=M
b:einspruch	EBb>
b:el	PP8N
b:election	9L=_
b:electric	OG?X
b:electricity	2YQQ
b:email	:S]J
b:embassy	PD?[
b:emisión	>ABd
b:employee	DGMb
b:employer	,58v
b:employment	>LCa
b:enclos	G4^M
b:end	Ai.>
b:ended	>@3k
b:endet	BaNA
b:ending	Gc2H
b:ends	%q1C
b:energy	YE8O
b:engineer	0>Ta
b:enjoy	4]9X
b:enrol	L?PU
b:enter	6JUX
b:entitl	;TFa
b:entre	<>UX
b:entri	hN:8
b:entro	aO[*
b:entry	WaI?
b:envelope	nAD5
b:erfolgt	;DEe
b:erhalten	:BAc
b:erlischt	CdF;
b:error	UIY=
b:establish	J@Kb
b:estimat	5DS[
b:estimate	=6@k
b:et	5CgL
b:eur	c41G
b:euro	b18J
b:event	@M]I
b:ever	@YIM
b:every	Q@PS
b:everybody	U@@T
b:everyone	K=:a
b:everyth	T;;_
b:ex	7;>k
b:exam	G0aM
b:examination	I/aH
b:example	>WAP
b:exces	_;EJ
b:exchang	@?Dd
b:exchange	95>m
b:execut	CCCb
b:exemption	<dL@
b:exercis	99Bo
b:exhibit	>=Bi
b:exhibition	>3?m
b:exigible	f>G=
b:exit	8CW^
b:exp	(j-@
b:expect	M7"f
b:expens	>MMc
b:expir	'o">
b:expiration	/w1.
b:expire	1mO6
b:expiry	"~)"
b:extend	Ma:A
b:extinguisher	GaH?
b:extra	?NVX
b:eye	?:aM
b:f	CY=O
b:factura	<C]K
b:facturación	DDHb
b:facture	G,6i
b:factuur	EFLa
b:factuurdatum	ABCa
b:fail	6>Em
b:fair	J=RY
b:faire	aV=9
b:fait	?<:e
b:fall	cS)>
b:family	NS9P
b:fancy	[@SO
b:far	;a@O
b:fare	LV8R
b:fargo	?IJa
b:farmer	Q?ES
b:faro	KBGb
b:fast	<=X]
b:favour	VT?O
b:favourite	@KDZ
b:fax	?IDd
b:february	aWA;
b:fecha	V7OQ
b:fee	s""F
b:fees	w.+3
b:fell	<M=f
b:fence	;?>g
b:fernfest	??e<
b:ferry	P<>_
b:festival	O?Ha
b:fetch	@T^I
b:field	?a?N
b:file	9IbQ
b:filed	9M]J
b:filing	L8e=
b:fill	F6aK
b:film	>BBd
b:fin	@ZTF
b:final	bK@C
b:finance	H@Fa
b:finanzreport	CFLa
b:find	CU;]
b:findet	BEDc
b:fine	h&*D
b:fingerprint	>BbI
b:finish	,m"K
b:fire	=^;O
b:firm	OE@W
b:first	_07W
b:fiscal	EDKc
b:fish	OcO?
b:fit	PZ@F
b:fitt	J/0g
b:fitter	Q=DY
b:fix	^g80
b:fixed	<j-C
b:flat	=ZSJ
b:flight	306y
b:floor	<4Li
b:flower	C>aS
b:flu	;;aP
b:fly	2Q[P
b:flyer	BAEa
b:flying	T=?U
b:follow	V(KT
b:food	7LLa
b:force	2]/N
b:forderung	?MOa
b:forget	;P9e
b:form	6-oF
b:fortnight	a9LF
b:forward	G;aJ
b:found	^:?K
b:frai	Q?XF
b:fram	@NHY
b:frau	ECKc
b:free	)RH]
b:fri	Y(a=
b:friend	<_:O
b:frist	aN;>
b:from	R82b
b:front	aK:O
b:fuel	HJ>[
b:full	bT<=
b:fully	=YGO
b:fund	WW(L
b:funeral	@?=f
b:further	Q=PX
b:fällig	TH^8
b:fälligkeiten	aIJ@
b:g	CW8V
b:game	;DDd
b:garage	NQ9T
b:garantie	<m>4
b:garden	7B2j
b:gas	;ENa
b:gate	K]+O
b:gave	;Z1W
b:gb	Dh>8
b:geb	FBGd
b:geben	AZW@
b:geboren	=;?j
b:geld	a8@F
b:geldig	8X9P
b:generat	BBAe
b:get	Y@EO
b:gets	nN54
b:gett	;GYP
b:gibt	?;S]
b:gift	L06c
b:gilt	OT8R
b:girl	CCBb
b:give	[TK>
b:given	VI"X
b:giving	>MDZ
b:go	Y><U
b:goes	JG"a
b:going	LO:U
b:gone	/^9V
b:good	@b9H
b:goodbye	8WDT
b:graag	];W:
b:grace	r;;.
b:grant	1a*W
b:grateful	iI@:
b:great	BDGa
b:green	9YUL
b:gros	BFIa
b:ground	^6@M
b:group	?BAf
b:gst	>A>p
b:guarante	;d>A
b:guarantee	/u70
b:guest	;AAh
b:guthaben	2@Gn
b:gutschrift	9?@i
b:gym	R]F@
b:générale	EA@b
b:gültig	.a.T
b:haben	EQ;[
b:had	7,Iu
b:half	q)BB
b:hammer	=IMc
b:hamper	I@Fa
b:hand	S7NV
b:happen	gBC9
b:harbour	PN:S
b:harvest	9A=i
b:hasn't	g@8H
b:hauptuntersuchung	;h6=
b:have	RNY@
b:haven't	N_J@
b:having	PCaA
b:he	S0KS
b:he'll	GX:S
b:he's	dEU;
b:head	PB9[
b:health	@GdF
b:hear	=9aT
b:heard	=TDU
b:heat	UI:Q
b:hedge	;9Rd
b:heeft	AM>Z
b:held	Q)F]
b:hello	7VD^
b:help	]J;J
b:her	M6E_
b:here	[@BP
b:hereby	Fa@J
b:heritage	=Y?Y
b:het	S=LS
b:hexavalent	AJCd
b:hiermit	T<WK
b:him	H>SV
b:hire	WX,F
b:history	7@Bl
b:hiya	<M?_
b:hold	GaT:
b:holder's	CdD<
b:holiday	V--_
b:home	<LK^
b:honour	QZ;D
b:hope	M>9^
b:hospice	L?ZM
b:hospital	X^4D
b:host	JC>a
b:hot	>VAP
b:hotel	W1RP
b:hour	85Ml
b:hrs	=WaC
b:hurry	K?E_
b:hut	aY@;
b:huurcontract	AaCA
b:i	W:.Z
b:i'd	p<J2
b:i'll	L31_
b:i'm	,53|
b:i've	S:?a
b:ich	f4I@
b:id	7GaX
b:ie	@@Ad
b:if	UAd;
b:ignore	&;:y
b:ihn	ZY<?
b:ihnen	:/6o
b:ihr	"n@B
b:ihre	KcM>
b:ii	F>Dc
b:ill	>JTW
b:important	MaG?
b:importe	O?:X
b:impos	BCEb
b:inc	DDFa
b:inception	S;Ba
b:increase	:?Jj
b:indemnity	IaK@
b:inform	<MUX
b:information	aYB?
b:ingresaremo	9LEh
b:inspect	:7?l
b:inspection	'XKU
b:install	>;Dl
b:installment	O<IV
b:instalment	i#+D
b:instead	D2]]
b:insur	=U7W
b:insurance	"p/E
b:insurer	6L5h
b:interest	JD,_
b:internet	?DDe
b:interview	A3ZU
b:into	5>Fn
b:introductory	5cCE
b:inv	6BFp
b:invit	?>WT
b:invitation	E@T^
b:invoice	J"+e
b:is	aU3H
b:isn't	aTB>
b:issu	"F(y
b:issue	?R1]
b:it	_NJ=
b:it's	QfX3
b:item	2?gE
b:its	5V5a
b:jab	A>YX
b:jahr	WaA>
b:jahresbeitrag	i@C6
b:jan	OE@T
b:je	JV[?
b:joan	?EXZ
b:job	;S@[
b:john	GGMa
b:join	8,,v
b:jonna	Y[I@
b:joseph	@DTX
b:jour	]?CR
b:journey	@ZSG
b:judge	W=@R
b:judgment	;FJj
b:jullie	@RTL
b:junior	W=DP
b:juror	BFDa
b:jury	CN<a
b:just	L?[P
b:k	JW6N
b:kan	>=cA
b:kann	ECa>
b:karim	V@JU
b:karte	C<Ee
b:kaution	W>@Q
b:kayak	?UIS
b:keep	^bJ5
b:kept	S>UP
b:kerb	B^Z;
b:kettle	C<]O
b:key	N_M<
b:keys	FgL:
b:kindly	hKW,
b:kl	R@GV
b:klasse	@9XU
b:km	@FHd
b:knock	a?FK
b:know	/ah5
b:kommt	:<>h
b:komt	Z?WC
b:krijgt	>=Cc
b:ksh	^75J
b:kw	?OMb
b:kwh	:ZHQ
b:können	;aT7
b:kündigung	6c;I
b:la	PM6W
b:laat	@Cc@
b:labour	?T?Y
b:lamp	??XU
b:land	N1F_
b:landlord	S94[
b:lane	CD8d
b:laps	.n*=
b:lapse	9f@=
b:las	;4S]
b:last	Ib?H
b:late	[=%V
b:later	]LT9
b:latest	m4M1
b:launch	C9Ff
b:lawyer's	K@C^
b:lbs	BBCd
b:le	AM@a
b:leaflet	H?Ic
b:league	CEDb
b:leak	>FFb
b:learn	A>^J
b:lease	Df)B
b:leav	K>QX
b:leave	IV_=
b:lectur	BJKa
b:leed	D@Gf
b:left	Ca:L
b:leistungsdatum	?DHc
b:lent	@CHd
b:leo	BJHa
b:les	X0BT
b:less	Q<TP
b:let	CXh.
b:let's	gC<;
b:lets	BhI7
b:lettre	?g<<
b:letzte	aCGA
b:levy	e6>E
b:lhr	GBj6
b:library	7SXR
b:licence	,y"9
b:licens	:]NG
b:license	FbK?
b:lieu	<<Q[
b:life	K[X;
b:lift	Q8-b
b:ligne	Q?WM
b:like	lAX1
b:limit	OI8X
b:limite	dQA7
b:line	/U8X
b:link	VL[<
b:lis	GBj6
b:list	"@[b
b:litr	AF9d
b:little	=X>^
b:live	GJ=[
b:load	LD7_
b:loan	a<MH
b:lock	)P_H
b:locker	6aSM
b:lodge	U6YL
b:log	CaT?
b:logg	>=Jf
b:longer	JaJ@
b:look	9/_a
b:loopt	7Y3P
b:lorry	<SC]
b:loss	=KEa
b:lost	MQ?N
b:lot	b:?F
b:lovely	KJd<
b:lower	AaDD
b:loyalty	E;Bf
b:loyer	]?CI
b:ltd	CELb
b:lucky	>BGd
b:lump	T?IS
b:lunch	=BEe
b:läuft	4h7=
b:límite	cCD?
b:m	<a)I
b:maak	[CV=
b:machine	>KIZ
b:made	:+Ml
b:mail	9JSa
b:main	ACEb
b:maintenance	Y;CO
b:maison	@A@d
b:make	c;HD
b:man	T@?T
b:management	X<SH
b:manager	@QCW
b:mandate	;DTa
b:mar	P=@W
b:margaret	Pa?E
b:marine	EFJa
b:marri	>?=g
b:mars	V>BS
b:mart	CAAd
b:match	7C:k
b:maternity	=MKa
b:math	<RBa
b:matrícula	dD5G
b:mattres	?A@b
b:matur	P]<D
b:maturity	Cg;;
b:max	CHJb
b:me	a%OH
b:mean	c[U+
b:medical	4LhI
b:meet	H&Ib
b:member	aM2D
b:membership	'h0D
b:mend	@RAY
b:menu	58Qg
b:merci	Z6b5
b:meter	/.Lr
b:mi	M:7a
b:midnight	R]*F
b:miete	e@G:
b:might	aC>N
b:mile	;]GJ
b:milk	;CGg
b:mill	MJ?W
b:mind	R?QN
b:mini	BFNa
b:minimum	KjCA
b:minorée	dKJ<
b:minut	7:U]
b:minute	?EZS
b:mir	[BX;
b:mise	@BDc
b:miss	c3JI
b:mm	HDIa
b:mo	AGNc
b:mobile	FV>Y
b:mois	>WZC
b:mon	K-iB
b:monday	Q6QZ
b:money	y1"<
b:month	Wa/A
b:monthly	aM5>
b:more	5UK]
b:mortgage	QL2U
b:mot	6f5P
b:motion	BDaJ
b:motor	7RGX
b:move	;<Ya
b:moved	-'Yh
b:mr	C*X_
b:mrs	I<Ac
b:much	<VYN
b:mulhearne	?>Fh
b:multa	X@AP
b:mum	?CFb
b:museum	=CKa
b:muss	X]9@
b:must	VaU5
b:möchten	>WW?
b:möglich	?UPP
b:n	GZ7N
b:n'est	ZUE;
b:nach	VWO@
b:nacimiento	FEGa
b:naissance	IFKa
b:name	2HiI
b:named	aI?B
b:national	@HD_
b:natural	FdC>
b:nd	N?MT
b:ne	2a:]
b:near	F<Ee
b:nearly	?aKI
b:need	]La/
b:needn't	<@Be
b:neft	AJKa
b:neighbour	:>Bi
b:net	Z9=L
b:nets	T@@T
b:neue	RWN?
b:new	?BKb
b:niet	<[@U
b:night	O?HZ
b:no	=BJe
b:noch	Ia?I
b:nominat	>IKb
b:nomination	6=cF
b:non	P@BX
b:noon	UPa<
b:normal	R@=[
b:normally	:==i
b:northbound	BJKb
b:nos	C>Bc
b:nota	F@Fc
b:note	I;/g
b:noth	=J(d
b:notic	>a=N
b:notice	4XB]
b:notre	XaE>
b:nov	CEKb
b:now	[K@L
b:nr	4VDV
b:nur	7S1a
b:nurse	<FLa
b:ny	aLM?
b:nächste	<R[@
b:nämlich	ZaK=
b:née	GCHa
b:o	IF>b
b:objection	.9s4
b:occupy	FaJ@
b:ochoa	V7Ia
b:oduya	EXa:
b:off	PW>J
b:offence	48Bp
b:offer	'#K~
b:offert	U:=Y
b:office	O5cL
b:officer	<J]K
b:offre	<>Cf
b:ohne	_U;>
b:old	/K6h
b:once	V[M;
b:one	eS<@
b:one's	:@?i
b:online	V*a@
b:open	;8Va
b:operation	O?PV
b:opt	>>aC
b:orchard	AJEb
b:order	C@4h
b:ordinary	=B?j
b:organ	KB@c
b:original	9;Tc
b:originally	=JJa
b:orlando	IY];
b:otherwise	i]<4
b:ou	RD];
b:our	G"9~
b:ours	?MCa
b:out	<aEN
b:outage	E;Ag
b:outside	=QBW
b:outstand	]9QD
b:outward	DF>f
b:over	LZ=I
b:overdraft	=^GQ
b:overdue	O?:b
b:overtime	6B^Y
b:owe	d-1N
b:owed	[:8L
b:owes	7?@h
b:own	9DU]
b:owner	Y0MP
b:package	LbB>
b:paga	_>Z5
b:page	?D^V
b:pago	X9<P
b:paid	R?"_
b:paiement	bCI@
b:paint	T6>a
b:painter	?=>g
b:pair	FHFa
b:panel	GCIb
b:panto	HA;b
b:paper	0_RN
b:par	I?RW
b:parade	B?Dc
b:parcel	C4Nc
b:parent	NJ'a
b:parish	aO9C
b:part	g9"H
b:parti	I?@a
b:party	76Te
b:parvenir	^T:?
b:pas	HX6S
b:pass	&p%G
b:passenger	BJHa
b:passport	"GeR
b:past	Z[9=
b:pate	ICBb
b:patient	PA/a
b:pay	{""C
b:payable	i""L
b:payer	aJ9C
b:payez	a?@G
b:paying	e-FB
b:payment	t""L
b:paynow	a?7H
b:payout	9CJh
b:payroll	9>Mk
b:pays	N32_
b:peak	>FIe
b:penalty	a;:F
b:pencill	?C7m
b:people	8@Ta
b:per	]K1G
b:period	4^6S
b:periode	E?Ke
b:periodo	L3;b
b:permanent	JBIa
b:permission	;SRS
b:permit	*vE0
b:permitt	@PD_
b:person	F@XT
b:personal	@EAa
b:pfizer	@DAc
b:phil	@QaD
b:phone	M<SV
b:photo	F9aJ
b:photograph	8>jC
b:piano	WE?R
b:pick	>BU]
b:pink	]JY=
b:pitch	UfE5
b:plac	=2X[
b:place	AZ@S
b:plan	QlN3
b:plann	O4=_
b:plant	=@<g
b:plate	8b@H
b:play	HV:R
b:plazo	L=]L
b:please	VLf-
b:pledge	f<F=
b:pls	_AO=
b:po	=SBU
b:point	03Pj
b:policy	"pC>
b:poll	<<:i
b:pool	6J7a
b:port	@J<^
b:portal	98cL
b:portion	a>AU
b:porto	Z<DP
b:portrait	DDBa
b:pos	CDIe
b:possession	=[FL
b:possible	fDE?
b:post	?5Ub
b:postmark	b;5L
b:pot	QD?[
b:potato	TF?W
b:pound	a@>J
b:pour	=QXL
b:power	HZ5M
b:practice	SY>I
b:pre	4M^P
b:premis	4j=?
b:premium	k?/?
b:prend	?a?J
b:prepar	:5;q
b:prescription	@TAS
b:present	Km87
b:president	@@Cb
b:pressure	CBDb
b:previou	0,Ay
b:pric	3:5o
b:price	F5"r
b:primary	EDHa
b:primer	<EEd
b:principal	W<XK
b:print	F?;c
b:prize	88<n
b:probation	HBJb
b:process	69Co
b:prochain	I8YL
b:produc	BFLa
b:product	:]AI
b:professional	IaK@
b:project	P@CZ
b:promis	N40_
b:promise	FeA<
b:promo	B=Kd
b:promoción	<;Dg
b:promotion	@5Ek
b:proof	67j?
b:property	W5;Z
b:protect	6i:>
b:protection	?iD8
b:provid	cKI>
b:prélevé	iEG6
b:prélèvement	i;B=
b:prévu	D<WU
b:próxima	>Q@Y
b:publish	@@?d
b:publisher	?DFa
b:puede	P=e3
b:purchas	KI@Z
b:purchase	?Q?^
b:purchaser	dCH@
b:put	Q4^K
b:période	?XKO
b:póliza	8P>]
b:q	U==X
b:qty	?HLc
b:quarter	TA4W
b:quarterly	>VFX
b:quay	=BGa
b:questionnaire	=?l5
b:qui	?VCX
b:quid	aA9G
b:quot	?BHb
b:quotation	:9>l
b:quote	;9Di
b:r	W*;W
b:rabi	9IcD
b:race	Q::[
b:raffle	?@^V
b:railcard	FbF@
b:rain	<>@g
b:rais	0AVj
b:ran	>4Dl
b:rata	Q@BS
b:rate	PZ'M
b:rather	PXT;
b:ravi	PH>U
b:raymond	W<FR
b:rd	T;<U
b:re	I3L_
b:read	1;Se
b:ready	=(Qd
b:real	Z?X@
b:rebate	A9>g
b:recall	A>Bc
b:receipt	M,QY
b:receiv	;"Fr
b:receive	DN0_
b:recevrez	BIFa
b:rechnung	U=CT
b:rechnungsdatum	8BDf
b:recibido	;DFb
b:recibirá	AHHa
b:recibo	U7:V
b:reckon	JM>Z
b:reconfirm	D^?M
b:red	B]a:
b:redeem	AQ4]
b:reducción	bGF@
b:ref	5QEa
b:reference	O@VR
b:refill	@SBY
b:refresh	Dd@<
b:refresher	<W>V
b:refund	%+0~
b:refus	UbB8
b:reg	;?=u
b:register	6BaS
b:registration	UX.E
b:registry	N?WO
b:rego	Eb8I
b:rehearsal	P=LX
b:reimburse	N9E]
b:reimbursement	;ADf
b:releas	?6?g
b:release	G@C_
b:relevé	6:8o
b:remain	ba.3
b:remainder	cMA?
b:remind	NaG;
b:reminder	/8Qg
b:remit	i,-F
b:remitt	RC@S
b:remov	@RHW
b:ren	>WEO
b:rendez	OA@Z
b:rendre	O;d7
b:renew	Id:A
b:renewal	/g%N
b:rent	aA9J
b:rental	R^M=
b:reopen	==?e
b:repair	-D6i
b:repay	a==O
b:repayment	s177
b:replac	6R:b
b:replace	WP:S
b:replacement	Z4;W
b:reply	')aZ
b:report	;FPa
b:request	S+aE
b:requir	Ri,>
b:reserv	?NPW
b:reserve	@C?c
b:residence	A]@H
b:resident	9V9U
b:respond	@BAb
b:rest	iE-C
b:restart	<GCf
b:result	3H3o
b:resume	EDEa
b:retest	AWb8
b:retir	B?Be
b:return	('oU
b:rev	@@Bd
b:revenue	W?>R
b:review	%&Yq
b:reward	GEKa
b:reçu	7A?k
b:reçue	;W?V
b:ridgefield	?dL=
b:rijbewij	DgA7
b:ring	I3_K
b:rise	DCKa
b:river	>SVK
b:road	>JJa
b:roll	>?XT
b:roman	BHFa
b:rosslare	LIEa
b:rota	9>VY
b:round	M4Ga
b:route	G9Ie
b:row	@WGP
b:rs	a/EM
b:rsvp	;;eE
b:rt	BFId
b:rue	aIM@
b:runn	>RH[
b:runs	Da"N
b:règlement	e<@@
b:régler	l43<
b:régulariser	aFI?
b:s	OaT;
b:sa	?UI[
b:sacco	fBG9
b:safety	;fA>
b:said	c:KB
b:sail	DV>N
b:salary	D1Bf
b:saldo	S=?U
b:sale	2"3~
b:salt	?=Xa
b:same	T=QP
b:sampl	D@>c
b:sample	A?VZ
b:santé	E=Z[
b:sat	B9cJ
b:saturday	S6[E
b:save	:BFh
b:saver	=cC@
b:saving	OB7[
b:saw	<>Ii
b:say	ZC[<
b:saying	;IJe
b:says	YSU?
b:scadenza	PY@I
b:scaffold	4A;h
b:scan	43Ua
b:schedul	a42K
b:schedule	;BaR
b:scheme	8L=d
b:school	>QDa
b:screen	:ITa
b:scrutineer	?@g9
b:seal	8;Ob
b:second	v#"9
b:secretary	OG_?
b:see	[I"R
b:seed	J?7b
b:seen	F;<f
b:seguro	PQ<S
b:seit	64<o
b:self	a?DU
b:sell	9Q>]
b:seller	@=<f
b:send	E1m@
b:senior	WR<K
b:sent	,(Vq
b:sera	O-*a
b:seront	IE?a
b:serv	5J6o
b:servic	2RHZ
b:service	4UGU
b:será	?QCX
b:set	V3-Z
b:settl	Y7*Z
b:settle	~&%.
b:settlement	h9?<
b:sewer	M@BZ
b:shall	IX0R
b:shar	>1Yb
b:share	WI6N
b:she	0MO[
b:shed	6aIS
b:sheet	?9dN
b:shelf	:;bK
b:shift	KO@V
b:ship	X6?O
b:shoe	=G[O
b:shop	MS)[
b:short	=UHZ
b:should	E8T^
b:shout	<@^M
b:show	L:Bb
b:shown	F;>f
b:si	OHa=
b:sich	3V^A
b:side	999p
b:sie	NLb:
b:sight	QW@J
b:sign	6?eS
b:signature	4LGa
b:signé	@DZO
b:sin	[D>K
b:since	"7=~
b:sind	Z:SK
b:sing	>CDf
b:singapore	N?aG
b:sit	Z;=X
b:site	Hd=C
b:sits	QF=[
b:skip	AR:a
b:slip	MBl,
b:slot	37X]
b:small	4<Fm
b:snow	R?EX
b:so	fX@7
b:social	=CHc
b:sofa	X>FV
b:sofern	PT@Q
b:soit	l6S/
b:solar	@@Jd
b:sold	-01y
b:solde	@GIb
b:solicitor	7;=l
b:some	ADBc
b:someth	9WPR
b:somit	KaBC
b:somme	_:8J
b:son	=dBC
b:sonntag	ADDd
b:sorry	P:>Y
b:sort	V?9W
b:sous	YYG?
b:space	HbI?
b:spare	<>;h
b:special	;7An
b:specimen	@@Ba
b:speed	K;G_
b:spend	*cHP
b:spent	Qa8;
b:sponsor	?@X[
b:sport	IJ>]
b:spring	E=8f
b:spätesten	TX=F
b:square	QG@T
b:sr	W@MR
b:st	a?KI
b:staat	7B@i
b:staff	5CLe
b:stair	CHaC
b:stairwell	<ODZ
b:stall	4SAY
b:stamp	WX:D
b:start	>6Ej
b:state	J]?J
b:statement	-)J}
b:station	3CVa
b:statu	;^@O
b:stay	CY5S
b:step	V@[B
b:sticker	8b:J
b:stitch	;?>j
b:stock	>;Fe
b:stop	DnP2
b:stopp	8WKZ
b:storage	=dT>
b:store	>WVK
b:street	*4Oo
b:strike	74Bp
b:string	>VIO
b:student	2Z,[
b:studio	UU=I
b:study	HaH@
b:su	Eh>B
b:submission	C>f:
b:submit	BDdB
b:submitt	B8]P
b:subs	MW@N
b:subscription	Ro42
b:such	S@FV
b:suite	>EIe
b:sum	n9(?
b:summary	;<Ii
b:summer	97a^
b:summon	:<[Z
b:sun	:7aJ
b:sunday	a%QN
b:supper	8;Oh
b:suppli	HaI@
b:supplier	G><a
b:supply	<8<p
b:support	?]>K
b:sur	KEcB
b:surcharge	b;?B
b:sure	cG@?
b:surgery	O;7_
b:survey	@?_P
b:suspend	@LG[
b:swap	L9VT
b:sweep	?HEc
b:swimm	>S?Y
b:switch	"_TO
b:séjour	B[@L
b:t	OR?P
b:tab	cCDA
b:table	E8WU
b:tablet	>YaD
b:take	g1;N
b:taken	[29V
b:taking	S@YI
b:talk	7==l
b:tank	X;RI
b:tanvi	?YHO
b:tariff	8a;J
b:tarjeta	MiB3
b:tarn	>BaN
b:tast	9A@j
b:tax	TL2R
b:taxi	IX>S
b:tb	?TJY
b:te	X70Y
b:tea	:BXa
b:teacher	;KUV
b:technician	?@Bd
b:telephone	E>@_
b:tell	"Ws5
b:temporary	5a:K
b:ten	DA7d
b:tenancy	8a;I
b:tenant	=KK]
b:tenant's	@V@U
b:tenth	d=D?
b:term	M_9E
b:terme	IaI@
b:termin	P;6^
b:termina	MR<Q
b:terminat	1p29
b:terminate	6gS?
b:terrace	>@VU
b:test	"HRa
b:text	8TVO
b:thank	0.7}
b:that's	d^B.
b:the	U=MT
b:theatre	<MBZ
b:their	J'WX
b:then	F,X^
b:there	8LBg
b:there's	D8;j
b:these	YZA@
b:they	;fR6
b:they'll	:Qg8
b:they're	_RV9
b:thing	FHaC
b:think	:8l@
b:third	k2R9
b:thirty	TaA?
b:this	W?IS
b:those	aQDA
b:three	cH,F
b:through	Jh.B
b:thru	2a7O
b:thu	<D]N
b:thur	I72c
b:tick	ZCX>
b:ticket	5VMR
b:til	@[CP
b:till	Ka9L
b:time	d@K@
b:timesheet	?DaM
b:timetable	=8>k
b:title	;7>p
b:titre	>V=S
b:tod	GAMb
b:today	aK9O
b:together	T]?A
b:told	A4Kj
b:too	K<^N
b:took	6^:V
b:top	YI2P
b:tot	<PIU
b:total	U81U
b:tour	=:>j
b:tournoi	>?Ad
b:toward	?S_I
b:town	M6H]
b:tractor	a?MH
b:trade	@^;K
b:train	9Q5_
b:tram	<MG[
b:tran	<<Dh
b:tranche	a?JB
b:transaction	F9@a
b:transfer	[K#P
b:travaux	DEFa
b:travel	=^GM
b:treasurer	^K7H
b:treat	:GBc
b:treatment	8NZN
b:tree	:AXT
b:trial	FV7P
b:tried	BLNa
b:trip	=CJc
b:trout	O>C_
b:truck	<<Ag
b:trust	Ma>I
b:try	e9<B
b:tt	<d>=
b:tu	Hi>5
b:tue	<<aI
b:tues	a;YD
b:tuesday	F8]R
b:tuo	?Y<P
b:turn	YR4L
b:tv	=>Fg
b:twelfth	^WD<
b:twelve	DcDE
b:twice	>KMb
b:tx	T@HT
b:type	5=Ej
b:tyre	@PBX
b:u	aCGG
b:uhr	E>[M
b:uiterlijk	_@U9
b:uiterste	T>BO
b:um	YYG4
b:und	S19[
b:under	RZ(I
b:unit	?WMO
b:university	9ZFO
b:unles	v^*"
b:unpaid	b-5J
b:uns	;Ya3
b:unser	EU@V
b:until	9eHE
b:unus	?DZY
b:updat	9JCb
b:update	W7WH
b:upi	GCBa
b:upload	07o?
b:upto	_^:6
b:ur	Bg;C
b:us	MFb>
b:usage	E@Gf
b:use	8g?H
b:used	"f(X
b:using	9Z?X
b:usted	^G:K
b:usually	DGBa
b:utrecht	E@Ba
b:uw	(kLA
b:va	=PWK
b:vacacion	@@Ac
b:vacat	=c?D
b:vacate	>aP?
b:vaccination	6VaB
b:vaccine	>FJf
b:valable	7a7Q
b:valid	"b0O
b:validity	5nK4
b:validité	?c@?
b:valuation	79ZX
b:value	>DXX
b:vehicle	:gM=
b:vence	Tg>4
b:verloopt	=_=G
b:verlängert	A[?Q
b:vers	<?VY
b:versement	OD<Z
b:verser	cEJ=
b:versé	9DDg
b:vertrag	<Y@M
b:very	PCb=
b:verzoeken	_JG?
b:vest	FFMa
b:vi	@=Di
b:view	6NCa
b:vigor	>NA[
b:village	8XSL
b:virement	1?Dn
b:visa	JM5Z
b:visit	6G?i
b:void	;fNF
b:vom	-@2p
b:von	VP.N
b:voor	L>]F
b:vor	[:@S
b:voraussichtlich	9ZEQ
b:vos	L8_E
b:vote	+<jQ
b:voting	?=He
b:votre	?i?G
b:voucher	2=Ng
b:voyage	@TJT
b:válida	9V<S
b:vóór	DQe7
b:wage	P6PU
b:wait	P<KZ
b:waiv	SHa>
b:walk	@RCX
b:want	hHS0
b:ward	9:An
b:warranty	2i2B
b:was	"';~
b:wash	?S<]
b:washington	?dL=
b:water	WS3J
b:way	D;Q_
b:we	c*4Y
b:we'll	e"@P
b:we're	Q<TN
b:we've	:OWT
b:website	NaH<
b:wed	R2f<
b:wedd	Q?MT
b:wednesday	Q:SQ
b:weds	Q@_C
b:weekend	629r
b:weight	?CCe
b:welcome	A6XX
b:well	JQ9X
b:wenn	^V<7
b:went	31@t
b:wer	P<XK
b:were	=92q
b:what	_+]A
b:when	s7?:
b:whereof	DHIa
b:which	SKa>
b:while	>PDZ
b:whitlock	BDKa
b:whole	ST8O
b:whose	gFB:
b:wie	QW;M
b:wij	^.TC
b:will	>T*b
b:wind	<YBO
b:window	OI0X
b:windscreen	SbC>
b:winter	Q:0Z
b:wiped	=XGP
b:wir	ZI=K
b:wird	LE2Z
b:wish	Y^S3
b:with	SOX@
b:withdrawal	c=J@
b:withhold	KT<V
b:within	O2SQ
b:without	[0aN
b:witnes	BFGa
b:wochen	b[<5
b:wohnung	>]GJ
b:won	>DHe
b:won't	AO,^
b:wordt	O4:^
b:work	%X,a
b:worker	@SFY
b:workshop	?AFb
b:worm	C@WR
b:would	a5JL
b:writ	1Xa8
b:write	.Ni>
b:written	HD?a
b:wrong	8;iI
b:wrote	6<Cp
b:wurde	;:Bj
b:wurden	AHFa
b:x	8F<j
b:yard	F=Gg
b:year	LjB7
b:year's	:LSY
b:yearly	^H9H
b:yes	<;Hf
b:yet	@SQP
b:yo	=LBa
b:york	aLM?
b:you	CfFF
b:you'll	.Z*l
b:you're	QUa7
b:your	2~C?
b:yourself	[<V?
b:zahlbar	h*,F
b:zahlen	c=9J
b:zahlung	a29J
b:zahlungsziel	eCE;
b:zaterdag	BFBb
b:zeitraum	J6Ee
b:zero	YZH?
b:ziehen	h?B9
b:zinsen	@IEa
b:zone	>X6Y
b:zu	e6;E
b:zur	<8U^
b:zwei	iF=7
b:{x}	HZ:R
b:£	r"#K
b:à	cSV/
b:échéance	UO7N
b:été	97=m
b:über	5MBb
b:überweisen	Q51a
b:überweisung	Z87T
b:€	b%&V
b:₹	AHJb
bb:# #	+I4s
bb:# $	M;DY
bb:# %	QR(Q
bb:# .	?ZTL
bb:# :	KnC9
bb:# a	^X5A
bb:# abc	>]EH
bb:# al	;G]F
bb:# am	9d]>
bb:# and	a;OH
bb:# are	T]F=
bb:# b	"dRH
bb:# back	;?2l
bb:# becom	aML@
bb:# before	a4V@
bb:# bill	,VIY
bb:# by	u":<
bb:# cad	@HMb
bb:# can	TdH7
bb:# cash	:KNg
bb:# charg	9IMf
bb:# check	=JLd
bb:# come	a=KI
bb:# cr	@NNa
bb:# credit	:FKe
bb:# data	D:Kf
bb:# date	/'A~
bb:# dated	<IMh
bb:# days	VXL@
bb:# de	ABLa
bb:# dob	E@Le
bb:# dollar	d79J
bb:# drop	<DFf
bb:# du	BGLa
bb:# due	U(XI
bb:# ends	BcJ>
bb:# eur	Y=@M
bb:# euro	_3:L
bb:# expir	9eH@
bb:# fall	aUJ>
bb:# fecha	@CFd
bb:# first	=GNe
bb:# for	XI/O
bb:# from	hD@;
bb:# gb	@_ED
bb:# goes	L8G[
bb:# h	WO8L
bb:# has	g<=A
bb:# have	?PKW
bb:# hrs	=WaC
bb:# i	8HIh
bb:# if	U@7T
bb:# in	N5VS
bb:# interest	?LOb
bb:# is	zK:'
bb:# issu	<RH[
bb:# issue	AGOb
bb:# ksh	c?J?
bb:# kwh	CBKa
bb:# l	L:Ca
bb:# last	F?K_
bb:# leav	cEL=
bb:# left	P?KX
bb:# month	;n6=
bb:# must	Z;7O
bb:# nd	LD?X
bb:# need	bMJ?
bb:# next	FbH?
bb:# no	XB@P
bb:# now	aJO@
bb:# of	PN/S
bb:# off	T8EW
bb:# on	fAM?
bb:# open	@GIf
bb:# order	?FLf
bb:# p	G_?J
bb:# paid	<9Hh
bb:# payable	L>@X
bb:# period	KBNa
bb:# pos	FGLa
bb:# post	BGKc
bb:# pound	cJD?
bb:# r	;RJW
bb:# rd	?KJc
bb:# receiv	2HHp
bb:# return	GGKa
bb:# room	>HLd
bb:# s	R2UP
bb:# shall	@UJ[
bb:# so	YQ<I
bb:# st	W=WF
bb:# start	CLKa
bb:# still	M@LV
bb:# taken	=MLd
bb:# th	L,:a
bb:# that	7KLi
bb:# this	>FMd
bb:# through	^;;I
bb:# till	>BLe
bb:# to	l"GA
bb:# toward	>M]J
bb:# until	M<Da
bb:# up	eDH;
bb:# vom	DAHb
bb:# was	H6Cb
bb:# week	NOa>
bb:# went	@CNb
bb:# were	9MLg
bb:# which	K;?a
bb:# will	R>8T
bb:# wordt	iHL7
bb:# x	C?Gd
bb:# y	EGIa
bb:# year	)^?Q
bb:# your	;dKA
bb:# {x}	9g<J
bb:# €	_%"T
bb:$ #	l5"G
bb:% #	;DLh
bb:% $	<aOL
bb:% from	HANb
bb:% off	M6Da
bb:. #	KU>L
bb:. bis	<;]P
bb:. by	QF[>
bb:. date	D@Jd
bb:. €	aNM@
bb:: #	FV=U
bb:: $	V@GM
bb:: clos	>^GF
bb:: date	?UKS
bb:: friday	<EAi
bb:: in	Y^F>
bb:: invoice	:JJh
bb:: it	>iI9
bb:: last	7FGj
bb:: mr	HFGa
bb:: mrs	DFDa
bb:: must	H]S;
bb:: no	8A>k
bb:: on	@ILb
bb:: our	BFHb
bb:: saturday	>EYK
bb:: the	PG,W
bb:: thursday	FGDb
bb:: town	@JGa
bb:: we	LK@T
bb:: you	dK2?
bb:: your	cVL3
bb:: {x}	Qt-2
bb:: £	a<?C
bb:; pay	bLL=
bb:; the	VU5G
bb:? #	AIGa
bb:a #	HS6S
bb:a card	aJ>M
bb:a check	a=6I
bb:a cheque	hA6B
bb:a copy	BVb;
bb:a ee	JIGa
bb:a free	J=Ge
bb:a friend	C]@L
bb:a m	@QGW
bb:a member	TdD;
bb:a new	DV=V
bb:a partir	BDCd
bb:a payment	cJG?
bb:a photo	@@c?
bb:a review	BGb?
bb:a table	DJbA
bb:a year	BaJF
bb:a été	:8?l
bb:aais :	G@Dc
bb:ab #	<8Jj
bb:ab dem	>=Gf
bb:abc #	>]EH
bb:able to	OX;K
bb:abonará ante	>IGb
bb:about the	8EZQ
bb:abrechnungszeitraum :	JGJa
bb:abzug bis	aCEC
bb:accept by	;_W;
bb:accept until	a@[;
bb:acces to	IaH@
bb:account :	3>Em
bb:account before	WT@L
bb:account by	GP%^
bb:account number	eGJ>
bb:account on	e+;E
bb:account to	a@BL
bb:account will	BX^:
bb:ach deposit	=NOd
bb:actual read	IHJa
bb:add it	dIK=
bb:added on	?KOa
bb:admitt :	HDJa
bb:af op	CaE>
bb:after #	DBIb
bb:after your	>GH_
bb:again by	@GR[
bb:again from	CE?g
bb:again on	Y/*U
bb:agm :	BMGa
bb:agreement come	IbL>
bb:agreement dated	C?Gf
bb:agreement for	EaK?
bb:agreement is	@?Gk
bb:agreement sign	DHKb
bb:agreement you	<YHP
bb:allow until	=@Ff
bb:along with	PJ?V
bb:also bis	cEB?
bb:am on	AVaA
bb:am {x}	Z3UH
bb:amount due	^D=H
bb:amount will	@LLa
bb:an end	5Y;N
bb:and #	9?Gj
bb:and a	99Pe
bb:and come	X]F@
bb:and confidential	C@Aa
bb:and coverage	MaG?
bb:and end	GbK>
bb:and ending	?gN9
bb:and file	CK@a
bb:and i	Y@HK
bb:and is	hCW4
bb:and must	F@A_
bb:and now	>aDQ
bb:and on	cOI9
bb:and pay	k@>9
bb:and post	BFbA
bb:and reopen	FFIb
bb:and runs	KaL?
bb:and send	6<o2
bb:and should	L;;d
bb:and the	X^^.
bb:and two	>@T[
bb:and we'll	TB];
bb:and will	-S?d
bb:and your	P3V[
bb:and £	bMN>
bb:annual meet	?H:k
bb:any day	N>>^
bb:any time	T<PQ
bb:anyth not	UX?H
bb:appeal by	?IQV
bb:appear on	;FHf
bb:appli from	F;Mg
bb:appli until	=aBE
bb:apply by	@ECb
bb:apply to	CBFa
bb:apr #	ACFa
bb:aprè le	@eC:
bb:are due	P7YI
bb:are in	GJ=a
bb:are on	4J^L
bb:are over	WYK?
bb:are to	>AYa
bb:are up	LiF5
bb:arrear by	bKD=
bb:arriv by	N?GV
bb:arriv on	=BKh
bb:arrive by	P/IV
bb:arrive à	=a@D
bb:as a	HlV0
bb:as at	89Fm
bb:as far	BdG>
bb:as from	?QMT
bb:as of	(4@~
bb:as on	E?Lf
bb:as you	<VIU
bb:ask for	P>a?
bb:asked for	P78Y
bb:asked you	=MMc
bb:at #	PlT.
bb:at :	GEDb
bb:at any	T<aD
bb:at close	?ZKL
bb:at it	@GWW
bb:at midnight	Jb@>
bb:at noon	[K9K
bb:at our	6WNU
bb:at the	c@V>
bb:at your	DGFa
bb:auction on	AGHd
bb:automatic top	V@KR
bb:automatically on	U=KU
bb:available from	H=Je
bb:available through	VZK<
bb:available until	C?Gb
bb:avez jusqu'au	UAV<
bb:avise ante	@Eb>
bb:away from	:EJd
bb:b #	JKc>
bb:b .	9bBC
bb:b exp	DjJ7
bb:baby is	;E;j
bb:back :	?IXV
bb:back at	:VYF
bb:back by	72YW
bb:back for	K^?H
bb:back on	^?FI
bb:back the	A:fE
bb:back to	:F_R
bb:back up	@LFa
bb:back with	@GZN
bb:balance as	>HNc
bb:balance at	;EKf
bb:balance due	eIB<
bb:balance is	aJNB
bb:balance on	'?Iy
bb:balance transfer	FfN:
bb:bank account	MY<O
bb:bank it	hLG8
bb:bank on	k9C8
bb:bank transfer	D??b
bb:bank will	lCL5
bb:bank within	:LaX
bb:be able	OX;K
bb:be added	F?F^
bb:be at	DN:a
bb:be back	K7N[
bb:be bill	fBN;
bb:be charg	q*B8
bb:be clear	jB@7
bb:be clos	8HHa
bb:be collect	M@;]
bb:be credit	D;Ce
bb:be debit	a?JB
bb:be draft	@KNa
bb:be exercis	DBGb
bb:be for	H?Ob
bb:be given	gKC:
bb:be grateful	eJE=
bb:be hand	>?^V
bb:be held	>GaO
bb:be here	bFAD
bb:be honour	]ND?
bb:be in	aJ"W
bb:be includ	;EMg
bb:be left	V@JS
bb:be lodg	U7a8
bb:be made	M<LX
bb:be mail	;AAh
bb:be off	7U=^
bb:be on	5=hL
bb:be out	6]8Q
bb:be paid	d"&O
bb:be post	A@Gb
bb:be ready	@@aO
bb:be receiv	f@Q4
bb:be refund	?GLb
bb:be releas	?HMb
bb:be renew	:bDG
bb:be sent	B=WX
bb:be settl	hA>:
bb:be shut	?<Ke
bb:be spent	8d@C
bb:be submitt	J>b:
bb:be taken	_8MI
bb:be there	JH@a
bb:be used	/f4H
bb:be with	H*O_
bb:bedrag staat	=IJa
bb:bedrag uiterlijk	aHD?
bb:bedrag vóór	aFA@
bb:been due	?AGg
bb:been on	G?Fa
bb:been paid	WFZ?
bb:been receiv	fLF9
bb:before #	ZJX=
bb:before christma	>FFb
bb:before i	aIJA
bb:before it	@?Ah
bb:before the	l0%B
bb:before then	aKFA
bb:before we	a>QF
bb:before you	o975
bb:befristet bis	?V;R
bb:began on	D6Fk
bb:begin :	IEKa
bb:begin on	4I?g
bb:beginn balance	?MN_
bb:beginnt am	EAGa
bb:below by	YIV=
bb:betrag bis	]C@I
bb:between #	CEIa
bb:between {x}	==Dp
bb:bill by	ZB@L
bb:bill cycle	@FMc
bb:bill date	DL>[
bb:bill due	>JFd
bb:bill for	FEMb
bb:bill is	:CJe
bb:bill period	/>Gq
bb:bill to	l<G6
bb:birth :	F?Ki
bb:birth date	EAHb
bb:bis :	aB7O
bb:bis spätesten	LX<T
bb:bite #	bKN>
bb:bitte bis	P2h,
bb:bitte zahlen	cF?D
bb:bitte überweisen	aIAA
bb:bitten um	Q>Z=
bb:book #	E@Jg
bb:book :	B>@f
bb:book a	G@@e
bb:book before	0?7u
bb:book by	+a7^
bb:book for	63aW
bb:book in	D?g>
bb:book on	j;<9
bb:book with	B[?U
bb:born on	EIMa
bb:box #	7S<Z
bb:box is	BdJ=
bb:bring it	8FYX
bb:bring this	M?=b
bb:brought forward	DLJa
bb:buchen wir	aIM>
bb:but only	=_V@
bb:by #	QOh(
bb:by :	h1JC
bb:by bank	DBAa
bb:by card	9AHj
bb:by close	a>CJ
bb:by fri	aFEF
bb:by friday	OP[=
bb:by half	aJHA
bb:by monday	Rc9:
bb:by paying	hE@7
bb:by phone	fK@<
bb:by sat	fKB=
bb:by saturday	aGL=
bb:by the	^M9J
bb:by us	=I;a
bb:by wednesday	]SL;
bb:by you	u322
bb:by your	<FKf
bb:by {x}	G+La
bb:c #	UQ9L
bb:cad account	@HMb
bb:caduca el	3a>J
bb:call for	Z[<@
bb:call us	>Sa;
bb:can ask	EEa@
bb:can be	9UFX
bb:can do	7<Pa
bb:can hold	b<=M
bb:can only	<RWL
bb:can u	bLE>
bb:can vote	@GEb
bb:can you	YWR.
bb:can't be	:m;4
bb:canada by	AaA@
bb:cancel by	AXU=
bb:card #	V8JY
bb:card :	<bGB
bb:card again	_=HF
bb:card by	F*Jc
bb:card in	@HL^
bb:card is	DaEK
bb:card on	Z.@R
bb:card payment	bEH@
bb:card valid	HjH7
bb:card will	dNN7
bb:card you	8QaL
bb:cargará en	[@GI
bb:carte de	@Y;P
bb:cash on	>IMb
bb:cash or	aHG@
bb:cashier :	IFDd
bb:ceas to	GdI<
bb:cease on	>aHH
bb:cease to	9q@/
bb:certificate is	Cd=B
bb:certificate laps	JcF<
bb:certificate valid	JeH:
bb:chang on	VXI@
bb:chang to	?<Ch
bb:change due	EJa?
bb:change on	EJAa
bb:charg due	eON;
bb:charg for	AHKa
bb:charg on	a<JD
bb:charg to	Z7JL
bb:charge for	<>Ij
bb:charge of	@DIb
bb:charge the	aELA
bb:charge {x}	BBOd
bb:check #	aKN@
bb:check $	<JMc
bb:check at	aKCB
bb:check by	j@@6
bb:check date	>DKg
bb:check for	=ACi
bb:check in	L?Ba
bb:check on	d?I?
bb:check out	6RBV
bb:check up	;;YV
bb:check will	?DHc
bb:chk #	FGFc
bb:choir is	?RDX
bb:choose a	C?]L
bb:christma :	@FFa
bb:christma do	=JHc
bb:claim for	@LYL
bb:claim of	AILb
bb:clas #	=gE;
bb:clear by	s816
bb:clear fund	cFHA
bb:clear it	SIX?
bb:clear on	AEGd
bb:clear the	YH[6
bb:clerk by	[J<S
bb:clos :	:?Ck
bb:clos for	N=5d
bb:clos from	EAKf
bb:clos its	c>FA
bb:clos on	?aOF
bb:clos to	U9?]
bb:close of	YS9D
bb:close on	@Ue9
bb:coach leav	<HHf
bb:collect :	FIHb
bb:collect from	D?De
bb:collect it	;EaY
bb:collect on	aEGF
bb:collect the	aJX9
bb:collect this	aKH=
bb:collection plann	@JJa
bb:come and	;TPX
bb:come back	UQ@L
bb:come by	a?3X
bb:come down	W<IT
bb:come for	M@KY
bb:come in	PE@Y
bb:come off	Pj98
bb:come on	)7V^
bb:come out	YD@M
bb:come to	5_SD
bb:coming up	_YH;
bb:commenc on	<JM^
bb:commenc {x}	GcN<
bb:commence on	:FIb
bb:complet by	<aAM
bb:concert is	>IHa
bb:conclud on	8iB;
bb:confidentiality agreement	HEKb
bb:confirm that	AIEa
bb:constaté le	?JJd
bb:contract is	BeG=
bb:contract with	CAFa
bb:cough up	aJM@
bb:could be	eD?>
bb:could i	bMHA
bb:could you	b@=H
bb:coupon expir	D@Ka
bb:course is	HAHa
bb:court fee	FI:]
bb:court on	<7_R
bb:cover ends	LaK@
bb:cover from	B@Id
bb:cover start	J:Kg
bb:cover stop	JaK@
bb:cover to	CeF<
bb:cover will	LeM;
bb:cover you	?HFa
bb:coverage information	MaG?
bb:credit card	S<HU
bb:credit on	:DLh
bb:credit to	K=>_
bb:crown court	G?XQ
bb:cs #	ADIf
bb:current charg	aOO@
bb:current licence	LbO>
bb:current month	>BLg
bb:cut off	c=AA
bb:d #	5_>I
bb:d o	D8Hl
bb:d'ici au	bBF?
bb:dagteken :	@BFc
bb:daily until	G<>e
bb:das geld	T;FT
bb:das guthaben	@ILa
bb:date :	NE?Z
bb:date by	dBH>
bb:date de	?:Dk
bb:date description	:GJc
bb:date due	v0U%
bb:date for	pUB*
bb:date is	7NAa
bb:date limite	h;F:
bb:date of	2P?c
bb:date on	=^GE
bb:date s	5_EG
bb:date term	BCMc
bb:date time	DHJb
bb:date transaction	ALMa
bb:date without	aHM?
bb:date {x}	a]K5
bb:dated :	::@n
bb:dated as	F@Ic
bb:datum :	@>Dg
bb:day :	,P2c
bb:day after	X:HV
bb:day at	BDBd
bb:day before	d=;G
bb:day for	cKW5
bb:day is	K_:H
bb:day of	2a6M
bb:day on	@BYT
bb:day to	aEZ7
bb:day with	BP>Z
bb:day you	@VHS
bb:days :	dBG?
bb:days and	:[SM
bb:days before	V@DQ
bb:days by	<MKd
bb:days of	XK5M
bb:days so	R=@W
bb:dc #	_MI@
bb:de #	ZI6J
bb:de $	fBM<
bb:de emisión	?ABd
bb:de facturación	DDHb
bb:de la	KU6S
bb:de nacimiento	FEGa
bb:de naissance	IFKa
bb:de nous	LSW<
bb:de pago	aADA
bb:de paiement	bCI@
bb:de validité	?c@?
bb:deal on	?@Le
bb:dear sir	F?Kb
bb:debit balance	AKKa
bb:debit on	^>BE
bb:debit order	gEK9
bb:deduct from	kEN5
bb:deduction date	aFLB
bb:del {x}	K>aJ
bb:delinquent after	h6G=
bb:delinquent if	eGG:
bb:deliver by	@GRV
bb:deliver on	CCcA
bb:delivery on	B@Ge
bb:depart date	IDMa
bb:deposit back	AKFa
bb:deposit date	?INc
bb:deposit on	AINa
bb:deposit receiv	@NMa
bb:der betrag	a>@C
bb:der rechnungsbetrag	?GFb
bb:description amount	@LMa
bb:detail about	MaG?
bb:detail by	=X_=
bb:dies on	Kd><
bb:direct debit	M4JZ
bb:direct deposit	<LLd
bb:disappear on	7_XA
bb:discharg :	IDKa
bb:discharg by	bDB=
bb:discharge date	@AJe
bb:disregard the	@KKb
bb:do it	@AZV
bb:do not	@@XX
bb:do so	[ZP0
bb:dob :	A<Cj
bb:doc no	@HMc
bb:done :	X=HU
bb:done by	@<]S
bb:done on	8fBB
bb:door #	@FIa
bb:door is	C<Ie
bb:door on	DALc
bb:dose #	?GaJ
bb:down for	_9JI
bb:down on	4XER
bb:draft on	@KNa
bb:draw is	@JJc
bb:drop in	CJ=d
bb:drop off	KY>O
bb:du #	;EJh
bb:due #	cKM<
bb:due :	TSa8
bb:due after	aEJ@
bb:due around	AB<e
bb:due at	_A@M
bb:due back	6?j>
bb:due before	?a-V
bb:due by	J^9S
bb:due date	x"52
bb:due dt	cGC=
bb:due in	=;Ob
bb:due no	D]>S
bb:due on	P"RZ
bb:due the	fLH:
bb:due to	"U3s
bb:e #	DCJa
bb:e .	]PA@
bb:e f	V=EU
bb:e mail	7WVQ
bb:each month	@BMd
bb:early on	?BMc
bb:ee ee	DECb
bb:effect from	;VES
bb:effect on	?[GM
bb:effective :	I?Jf
bb:effective date	P:GZ
bb:effective from	I?Nb
bb:effective {x}	KqK.
bb:einlösbar bis	<_>J
bb:el importe	[C>L
bb:en la	H?WP
bb:en su	a>FH
bb:en vigor	>NA[
bb:end :	:OFV
bb:end date	4oC3
bb:end of	h_9/
bb:end on	?[;K
bb:ended on	<4@l
bb:endet am	7V9S
bb:endet somit	@dI<
bb:ending at	EcN=
bb:ending balance	AKOa
bb:ends :	BS?P
bb:ends at	@W@O
bb:ends on	#c+L
bb:entre le	>BVV
bb:entro il	ZPa-
bb:envelope by	aKS>
bb:erfolgt bis	@GGa
bb:erlischt am	CdF;
bb:estimat delivery	EAAa
bb:et le	P@WM
bb:even with	EW?T
bb:exam is	:D@e
bb:examination :	JDLa
bb:example is	JaJ>
bb:exchange rate	@:Fe
bb:exigible le	a?ID
bb:exp .	:SBR
bb:expect to	/;7p
bb:expir #	>aJG
bb:expir :	R_==
bb:expir at	=_MG
bb:expir end	JbO?
bb:expir on	"f/G
bb:expiration :	Ak>5
bb:expiration date	7aCB
bb:expire on	1X^C
bb:expiry :	;S>R
bb:expiry date	4z?'
bb:expiry of	FeM;
bb:facturación :	DDHb
bb:facture n	BGLa
bb:factuur #	EFLa
bb:faire parvenir	aGCB
bb:fait à	A><d
bb:fall away	9^LN
bb:fall due	mK63
bb:fall on	_1BI
bb:far as	BdG>
bb:february and	@aJK
bb:fecha de	E@TW
bb:fecha límite	eGH9
bb:fee due	8D>h
bb:fee for	@CFc
bb:fee must	cHD=
bb:fee period	>ELg
bb:fell due	B<?d
bb:file :	?JK[
bb:file form	UF@O
bb:fill in	DGc=
bb:fill on	>KOc
bb:fin le	9a9L
bb:final balance	dIF=
bb:final bill	?JHa
bb:final date	gEL9
bb:final day	MR>O
bb:final instalment	O@HW
bb:finanzreport nr	CFLa
bb:findet am	BEDc
bb:fine of	bHH@
bb:finish by	>4>j
bb:finish on	;j3@
bb:first collection	bKL<
bb:first day	G3Ta
bb:first lesson	>FaR
bb:first match	>H=d
bb:first of	bBIB
bb:first payment	AADc
bb:first register	AFGa
bb:first time	a?JJ
bb:five year	LaNA
bb:fixed for	FCGd
bb:flat #	=PGZ
bb:flat on	?GMa
bb:flu clinic	IKc=
bb:fly home	E;]O
bb:fly on	>=Cf
bb:follow by	;A<h
bb:for $	AFKd
bb:for :	7Zd<
bb:for an	>GTa
bb:for another	=QFa
bb:for anyone	>EDd
bb:for beginner	JEEa
bb:for by	HC=]
bb:for delivery	<AAf
bb:for detail	MaG?
bb:for five	LaNA
bb:for four	EDDa
bb:for free	CaU9
bb:for it	a00N
bb:for new	?6Gk
bb:for one	=QHU
bb:for our	<[DT
bb:for payment	l9>7
bb:for renewal	7a?K
bb:for service	GBIa
bb:for stay	B?Gd
bb:for the	Z39[
bb:for two	?aJE
bb:for until	CU<T
bb:for you	@^k7
bb:for {x}	O4WS
bb:forget about	;IEc
bb:form #	RC<T
bb:form back	DLd;
bb:form by	J=XK
bb:form of	AJJd
bb:form to	;FZM
bb:forward #	ELKa
bb:found on	bJF?
bb:four week	R=VO
bb:free delivery	H<Ke
bb:free entry	>RBU
bb:free for	D?Ad
bb:free until	X7RS
bb:from #	("_a
bb:from :	C9Km
bb:from last	@LaG
bb:from monday	<EHh
bb:from sunday	=JKd
bb:from the	;JZU
bb:from us	KQ9U
bb:from you	u=R.
bb:from your	};6(
bb:from {x}	:jH<
bb:fuel payment	<HGc
bb:full amount	bIH>
bb:full by	cDBD
bb:full payment	aJL?
bb:fund by	X;8X
bb:further to	@@Gd
bb:fällig :	9aV<
bb:fällig am	Z+ZC
bb:für die	3VUO
bb:für sie	AGEa
bb:g #	@TIQ
bb:garden waste	>?Bd
bb:gas used	F=Ne
bb:gate on	ACFb
bb:gave on	IEKa
bb:geb .	FBGd
bb:geboren am	DAGb
bb:geldig tot	<W?O
bb:get it	X5LN
bb:get your	E?^J
bb:get £	dKD=
bb:gibt es	A>Ae
bb:gift card	B?Ia
bb:gilt bis	AN>a
bb:give it	O?WS
bb:give you	aJ8H
bb:given :	HBFb
bb:go back	8><m
bb:go on	PL@S
bb:go out	UP=N
bb:go to	Q9QU
bb:go up	;GJf
bb:goes back	;CCg
bb:goes on	4Q=]
bb:goes out	_3GI
bb:goes up	4BHj
bb:good after	BaGD
bb:good for	7bDH
bb:good through	;YCL
bb:good to	>NCX
bb:good until	+S8X
bb:good up	=YFM
bb:goodbye on	<[FN
bb:got your	2BFn
bb:grace period	bFE<
bb:grant for	KaMA
bb:grant on	I?La
bb:grant to	YaL=
bb:grateful for	bME@
bb:ground rent	aAJD
bb:guarantee on	=lF5
bb:gültig ab	E7Hj
bb:gültig bis	8Z4R
bb:h #	V@DU
bb:had been	I?Lb
bb:had the	=FKe
bb:had your	O?@]
bb:half $	kML6
bb:half price	6<Bj
bb:half term	O:<[
bb:half year	a>FH
bb:hall for	<JFf
bb:hall on	?DWU
bb:hand by	XTS=
bb:hand in	CX_>
bb:hand it	CD?d
bb:hand out	Q<Ca
bb:hand over	T;>Z
bb:hand the	bFP<
bb:has been	a5RQ
bb:has promis	:IDe
bb:has until	.-Ua
bb:have a	JVY=
bb:have effect	FdG<
bb:have left	;h:;
bb:have not	TY@B
bb:have paid	CEJa
bb:have until	qF30
bb:have your	fYQ&
bb:haven't had	SG?a
bb:health form	AFd;
bb:health plan	?TXP
bb:hear from	Q6ZL
bb:hear on	HFDa
bb:held at	<FIe
bb:held on	;GHh
bb:held until	a7DE
bb:here by	o?64
bb:het bedrag	d<;B
bb:hire :	V?HP
bb:hire of	BcH?
bb:hire £	cLL<
bb:hold for	AcGA
bb:hold good	>=Df
bb:hold it	^>OI
bb:hold on	DU>T
bb:hold until	9V8V
bb:hold with	FbH>
bb:holder's signature	CdD<
bb:home on	a6ZE
bb:hope to	UC;U
bb:i do	cGG=
bb:i e	_VC9
bb:i have	aIAE
bb:i will	P<JU
bb:i'd like	^GP@
bb:if it	a4CU
bb:if it's	aGHA
bb:if this	aQP7
bb:if we	VaV6
bb:if you	5<=r
bb:if you'd	TE_8
bb:if your	>CJ]
bb:ignore the	5GEk
bb:ihre kündigung	>aAL
bb:ihre zahlung	X<AP
bb:in #	^aA:
bb:in a	Z@;T
bb:in advance	iHG9
bb:in and	XEU?
bb:in any	9@Lc
bb:in before	YF[>
bb:in by	n"X0
bb:in for	V:2a
bb:in force	3a0N
bb:in from	GGc>
bb:in full	[4:S
bb:in my	G^Q;
bb:in on	M,/e
bb:in one	f@D<
bb:in order	EaAB
bb:in our	d@;B
bb:in store	DLDa
bb:in the	M6eL
bb:in this	@AFb
bb:in three	;GOg
bb:in writ	1aa/
bb:in your	"SRg
bb:information as	FAMb
bb:information section	MaG?
bb:inspection due	BaK<
bb:inspection on	JAFa
bb:installment $	aGL@
bb:instead of	K8Ga
bb:insurance :	BdE>
bb:insurance you	BcJ?
bb:insurer must	;=>g
bb:interest certificate	J=Lb
bb:interest free	AgJ:
bb:interest on	<QL]
bb:interest paid	?BMg
bb:interest rate	:RLW
bb:into the	Q8FY
bb:into your	(@Ax
bb:inv #	<IMf
bb:invoice #	4F?p
bb:invoice date	L4B[
bb:invoice number	aINA
bb:is accept	?d=A
bb:is asked	kDH4
bb:is available	^aL;
bb:is being	;HDa
bb:is book	6=Nd
bb:is by	O5aA
bb:is clear	fDF;
bb:is clos	+19u
bb:is dated	=aJJ
bb:is done	?]EJ
bb:is effective	<BHf
bb:is expir	DdN<
bb:is free	>>Cf
bb:is good	3d=E
bb:is grant	>bIB
bb:is held	b<AC
bb:is in	CQ+a
bb:is left	_VH:
bb:is made	T<FX
bb:is need	T3WV
bb:is no	?OHW
bb:is not	:JAa
bb:is now	]7VH
bb:is on	9"Vj
bb:is only	<V:Q
bb:is op	:;]V
bb:is over	9_8M
bb:is owed	bHI>
bb:is paid	hNA7
bb:is payable	^9@M
bb:is requir	E<E_
bb:is shut	@:Cg
bb:is spent	[UH;
bb:is terminat	FbM?
bb:is the	>VJT
bb:is to	r7/7
bb:is until	VcC8
bb:is up	,m1?
bb:is valid	5T;U
bb:is with	RM>U
bb:is your	Gi:>
bb:issu by	?U>W
bb:issu on	E4Ji
bb:issue :	;QJV
bb:issue date	,SDa
bb:issue of	?UGO
bb:ist am	Z,8U
bb:ist bis	;W[?
bb:ist fällig	YX?>
bb:it :	X[J<
bb:it arriv	cEJ=
bb:it by	S4LU
bb:it can	=g>@
bb:it come	AaLD
bb:it could	eD?>
bb:it ends	HaM<
bb:it finish	H;Ke
bb:it from	Q6:a
bb:it into	@KT[
bb:it is	_XQ6
bb:it isn't	R>RN
bb:it must	Y?BP
bb:it no	X>V@
bb:it off	_SS2
bb:it open	@UEW
bb:it reach	dJ@B
bb:it runs	DaMA
bb:it should	QB?a
bb:it so	_IN=
bb:it stop	8WJQ
bb:it until	P5dG
bb:it up	hFC:
bb:it was	9MBe
bb:it will	.J;f
bb:it'll be	?:T_
bb:it's good	E@Jb
bb:its door	@@Ig
bb:its final	?CLc
bb:its natural	HaHB
bb:its term	DbN?
bb:join fee	CIHa
bb:k #	H<Me
bb:keep it	N[Y3
bb:keep the	[Q>L
bb:keep your	e@A=
bb:keys on	JbE=
bb:kindly pay	aKI@
bb:kl #	GBIa
bb:know by	/Wd6
bb:ksh #	a<:E
bb:können sie	;aT7
bb:kündigung vom	K=J^
bb:l #	H@Lf
bb:la cuenta	YJ@L
bb:la devolución	:F@g
bb:laps on	/[:N
bb:lapse on	>ZFK
bb:las clas	F;Ea
bb:last date	oND.
bb:last day	MaQ<
bb:last done	@?Df
bb:last instalment	?DIc
bb:last pay	>JMb
bb:last payment	0DKp
bb:last servic	E?Ha
bb:last test	I@Ma
bb:last until	5h;A
bb:last updat	A@Lb
bb:last used	G@Ka
bb:last year	YDX>
bb:later than	XGU@
bb:latest by	SEa9
bb:le {x}	N[W?
bb:lease term	:JL]
bb:least #	:[@a
bb:leav the	6PDc
bb:leav us	9=?j
bb:leav your	v>H)
bb:leave canada	M_@>
bb:leave it	eFE;
bb:leave to	?[GP
bb:leave your	aAGA
bb:left the	>d>B
bb:left your	;CNg
bb:let me	B?c@
bb:let the	EAb?
bb:let us	LaI6
bb:let you	:S9]
bb:lets you	IaM?
bb:letter of	7@Hj
bb:letzte frist	aCGA
bb:level #	DACh
bb:licence for	<PIV
bb:licence to	EeI<
bb:lieu le	??SW
bb:limite de	]UD?
bb:list for	=;XV
bb:loan was	FBLa
bb:lodg at	WX<;
bb:lodg by	KBc9
bb:long as	cID>
bb:longer be	?WFO
bb:look again	?JaM
bb:look at	08[e
bb:look for	MD?a
bb:look out	F?=_
bb:loopt af	CaE>
bb:loopt tot	BT;R
bb:lot #	=CKg
bb:lovely you're	KJd<
bb:läuft am	=X?M
bb:made on	K>@a
bb:mail by	7>Nd
bb:make your	H?WV
bb:match on	AKMa
bb:maternity pay	>EKd
bb:matur on	;[AL
bb:maturity date	3bFE
bb:me before	^G>H
bb:me by	hKE:
bb:me on	?FCc
bb:me your	QD^;
bb:meet :	BK>f
bb:membership expir	IaK@
bb:merci de	LGa;
bb:met by	N@FY
bb:meter read	;C;j
bb:midnight of	JaM@
bb:midnight on	N^:E
bb:minimum term	>jK5
bb:minut of	=BFf
bb:mise en	@BDc
bb:mit der	T=]E
bb:monday {x}	BKGd
bb:money by	e87E
bb:money in	iH>7
bb:money should	:T?[
bb:month :	2QIb
bb:month and	IcM>
bb:month commenc	7ZKO
bb:month end	]:HN
bb:month so	<]IN
bb:month start	dGK=
bb:month to	=BKd
bb:month until	?AIh
bb:month will	=JOc
bb:move in	WG@Q
bb:move out	@RAV
bb:move to	R?7^
bb:moved out	IDHa
bb:muss bis	]VH<
bb:must arrive	QBb:
bb:must be	aXY'
bb:must come	TM[>
bb:must decide	>B>c
bb:must end	@>Ec
bb:must go	@?Ra
bb:must have	QeK+
bb:must leave	AaA@
bb:must reach	W4[=
bb:must receive	cIG@
bb:must tell	BbCI
bb:my account	Ua>9
bb:n #	7SBW
bb:name :	==Bl
bb:name for	KEa@
bb:name on	[HZ?
bb:national insurance	DBKa
bb:nd half	hNJ9
bb:nd installment	?MNa
bb:nd payment	aON@
bb:need before	BV7W
bb:need by	EZY2
bb:need it	dG>@
bb:need not	2@Gn
bb:need the	dZH4
bb:need to	?RZM
bb:net pay	ALOa
bb:new card	@?Be
bb:new lease	F?Mb
bb:new policy	NaO@
bb:new price	W]B9
bb:new rate	==Mg
bb:new tariff	EAKa
bb:new year	G:aM
bb:next :	^9Z@
bb:next bill	ET=T
bb:next check	4^8W
bb:next clean	AIDa
bb:next draw	GJEa
bb:next due	6>aW
bb:next inspection	6_MF
bb:next meet	3BUX
bb:next meter	AHBb
bb:next schedul	<ACi
bb:next service	=TZC
bb:next statement	<FBh
bb:next test	@h<8
bb:nicht bis	Pa><
bb:night of	>@Ff
bb:no .	6K;h
bb:no :	=<Fr
bb:no good	>UXK
bb:no join	CIHa
bb:no lesson	BJIa
bb:no longer	<fD>
bb:no payment	9CJg
bb:noch bis	1VGQ
bb:nominat account	?JLa
bb:nomination for	=Be;
bb:noon on	YSa6
bb:not after	dDI7
bb:not be	0_4Z
bb:not been	aCEG
bb:not have	M@D]
bb:not paid	uAD+
bb:not taken	?a@E
bb:noth is	8;Ci
bb:noth to	9FJh
bb:notic that	KaI?
bb:notice :	C=ZX
bb:notice date	@7Ji
bb:notice of	FBJa
bb:notice on	BaIC
bb:notice to	>[AV
bb:nr .	:[GN
bb:number #	ZO@H
bb:number :	)5B|
bb:number on	LI@]
bb:nur noch	@T?T
bb:ny #	aLM?
bb:née le	GCHa
bb:o #	CCKc
bb:o b	D9Hk
bb:of #	b;7K
bb:of account	BCJc
bb:of assessment	FCLa
bb:of birth	@6Gq
bb:of busines	RO@O
bb:of charge	@;ZX
bb:of contract	HbI<
bb:of date	EfM:
bb:of examination	GBKc
bb:of expiry	4vA,
bb:of grace	k<C6
bb:of issue	V9BX
bb:of it	SSU?
bb:of membership	?ICa
bb:of one	AEOb
bb:of our	=;[W
bb:of registration	B;Mg
bb:of service	?RFT
bb:of ten	@KM_
bb:of the	>UUN
bb:of this	OU>M
bb:of travel	AaIC
bb:of which	DcM?
bb:of work	E8Lh
bb:of your	bKQ:
bb:of {x}	TL?P
bb:of £	G<C^
bb:off for	Y>EO
bb:off from	B<Kg
bb:off in	@aBM
bb:off on	Dl/>
bb:off the	+eUE
bb:off to	M?>Z
bb:off your	nED6
bb:offer ends	K=Ja
bb:offer of	I?Lb
bb:offer valid	M@Ma
bb:office by	EUg4
bb:office clos	[=6O
bb:office is	Z7=Z
bb:office not	ZDW=
bb:office of	?D@b
bb:office on	5HGl
bb:office until	[a<;
bb:officer by	EIa@
bb:ohne abzug	bCE@
bb:on #	?IJe
bb:on :	.B,q
bb:on account	aNN?
bb:on friday	aS@>
bb:on from	BEKc
bb:on it	aO;M
bb:on monday	Q4QT
bb:on new	A@Ib
bb:on our	RV=I
bb:on sale	B=De
bb:on sat	J<bD
bb:on saturday	IGg;
bb:on sunday	]D[>
bb:on this	9]AQ
bb:on thur	>GGg
bb:on thursday	H5iD
bb:on till	=U<V
bb:on to	:ZTI
bb:on tuesday	L6YO
bb:on until	=NEY
bb:on wednesday	J5fE
bb:on your	ClJ<
bb:on {x}	G7Pb
bb:once more	CQa=
bb:one go	e@B>
bb:one in	@[CN
bb:one year	>TFR
bb:online before	aHV<
bb:online by	a>RB
bb:online from	CJDa
bb:only if	PYW:
bb:only until	BaCF
bb:op on	CHIa
bb:op zaterdag	BFBb
bb:open balance	4HKn
bb:open for	:M?a
bb:open from	H;aM
bb:open late	?II_
bb:open on	093y
bb:open the	EeJ:
bb:open to	aACD
bb:open until	U=YL
bb:open {x}	@F^H
bb:or about	>?@j
bb:or after	55Eo
bb:or before	aQP8
bb:or by	]D9O
bb:or on	WZL>
bb:or this	CK@a
bb:or transfer	bID?
bb:order :	?WLT
bb:order before	==@h
bb:order by	5KHd
bb:order of	CKIb
bb:order plac	=BPZ
bb:order until	D[@I
bb:order your	EFEa
bb:other driver's	SB?Z
bb:other half	bMG?
bb:other party	?HYR
bb:our account	kGG5
bb:our client	dEH@
bb:our office	?ZLQ
bb:out :	EgA:
bb:out at	7QH]
bb:out by	7PVU
bb:out for	L8:_
bb:out in	@EYV
bb:out of	ONf8
bb:out on	PX'J
bb:out to	;NBa
bb:out {x}	V<JV
bb:over #	;WCV
bb:over at	=[IS
bb:over on	+[9U
bb:over the	RE@Z
bb:owes you	7?@h
bb:p #	;F]S
bb:p a	X@MO
bb:page #	"9M~
bb:pago :	W@DP
bb:paid $	9NOg
bb:paid at	gFD9
bb:paid by	[")T
bb:paid on	P1CX
bb:paid out	8<Hl
bb:paid the	8CKh
bb:paid to	6U@Z
bb:paid until	eKJ9
bb:paid up	Un?,
bb:paid with	5BHn
bb:paid within	gED;
bb:paid you	P?DV
bb:paid £	AEOb
bb:paid €	>MNb
bb:para el	7AEk
bb:parent even	8?4s
bb:parish hall	HKDa
bb:park permit	GaJC
bb:part #	H?Fa
bb:part of	XVE@
bb:parte il	>HJb
bb:partir del	BDCd
bb:pass is	FgJ9
bb:passport expir	HAAa
bb:past due	aEJA
bb:patient :	ABIe
bb:pay #	cEG@
bb:pay $	iLN9
bb:pay and	aKJA
bb:pay at	fJA<
bb:pay before	[69L
bb:pay by	~2#/
bb:pay date	6?Km
bb:pay for	Ta>D
bb:pay increase	>JMb
bb:pay no	_LL@
bb:pay noth	9FKg
bb:pay on	[I@G
bb:pay online	mE>4
bb:pay out	7FKh
bb:pay period	7:Lo
bb:pay the	a4,J
bb:pay until	=[JL
bb:pay up	cBL=
bb:pay within	bLL?
bb:pay without	cEH:
bb:pay you	%BB|
bb:pay your	Z<>N
bb:pay £	cIL?
bb:payable by	a98M
bb:payable on	f6?A
bb:payable to	):9x
bb:paying the	a=<J
bb:payment and	MaG?
bb:payment by	mD98
bb:payment date	;ELg
bb:payment due	N;/X
bb:payment is	F6Ad
bb:payment must	kG:8
bb:payment of	DA=b
bb:payment on	N@HU
bb:payment plan	S=FQ
bb:payment receiv	+JKt
bb:payment to	>D@e
bb:pays the	9DGe
bb:pencill in	EK?c
bb:period :	2R=Z
bb:period beginn	G?Kd
bb:period end	A?Od
bb:period from	JaMB
bb:period is	GaMB
bb:period {x}	/]DK
bb:periodo :	@AGj
bb:periodo de	DDHb
bb:phone by	TH@X
bb:photo of	?>f<
bb:photograph at	AGe@
bb:pick up	L0ZV
bb:plac on	BG@d
bb:place on	7@Fm
bb:plan end	E_J?
bb:plan ends	JdK<
bb:plan for	Fc]7
bb:plan is	=aMI
bb:plann for	V:0V
bb:please collect	BIaC
bb:please do	eD;E
bb:please pay	}A9)
bb:please remit	bEBA
bb:please transfer	aDBA
bb:pls pay	bMM@
bb:po box	?SBU
bb:policy effective	C,Ks
bb:policy inception	B=Cd
bb:policy number	O>Md
bb:policy period	<p@4
bb:poll day	ECAe
bb:pos :	FGLa
bb:post by	NA=Z
bb:post dated	fLM9
bb:post it	@IcA
bb:post on	GEIa
bb:post the	WJ<Z
bb:post to	CDFb
bb:postmark by	cHE>
bb:pour le	Y8^9
bb:premis on	:e@A
bb:premium of	cFL>
bb:prend fin	?a?J
bb:prepar :	GDHa
bb:previou balance	<ONc
bb:pric valid	M>Lb
bb:price for	E>Ka
bb:price good	G?Nb
bb:price held	@FK^
bb:price is	fDD@
bb:price until	8QE]
bb:print :	JC?d
bb:print date	>DGf
bb:prior read	aOO@
bb:prior to	DGLa
bb:prochain relevé	;A?f
bb:promis to	<BDe
bb:proof of	:=h;
bb:protect you	GaK@
bb:prélevé le	cGJ=
bb:purchase date	BALa
bb:put it	WG@T
bb:période du	A?Mi
bb:r #	^&-O
bb:rabi #	@;aD
bb:ran out	D<Jc
bb:rate #	cJJ?
bb:rate of	>RJW
bb:rate on	<fJ=
bb:rate shown	A<Id
bb:re :	>ADi
bb:reach the	QHa=
bb:reach us	k0R1
bb:reach you	*26y
bb:reach your	8EDh
bb:read by	CCaD
bb:read date	CFMb
bb:read on	=DHh
bb:ready by	A>?d
bb:receipt :	GHEa
bb:receiv $	?OPa
bb:receiv by	a:a*
bb:receiv on	DGLa
bb:receive it	bHDC
bb:rechnungsdatum :	@CEa
bb:record date	;AHi
bb:redeem by	=@Ae
bb:ref :	<=Hj
bb:reflect in	eLG<
bb:refund to	:DKe
bb:register by	BBg:
bb:releas on	H?Ga
bb:relevé de	>AAb
bb:remit by	cDA>
bb:ren #	>WEO
bb:rendez vous	=GCf
bb:renew automatically	@<Mg
bb:renew by	4j4F
bb:renew on	a7FU
bb:renew so	@QLS
bb:renew your	?JHa
bb:renewal date	?eH>
bb:renewal notice	L8Kf
bb:renewal on	7ZAM
bb:rent for	=HHd
bb:rent to	aUG<
bb:reopen on	BEFe
bb:reply by	:>Ic
bb:reply to	9>Be
bb:report on	@BEh
bb:report to	C@XS
bb:request on	KGBe
bb:requir by	Ub91
bb:requir to	:[8W
bb:rest on	:RHW
bb:retir on	EAHa
bb:return :	>?[L
bb:return by	DDb@
bb:return for	@>Ua
bb:return is	?GWR
bb:return or	CK@a
bb:return to	4<aU
bb:review your	G>Jc
bb:ridgefield washington	?dL=
bb:right to	=KXN
bb:rijbewij is	FeD9
bb:ring us	;Ch9
bb:road clos	G@Ia
bb:road tax	Ld?>
bb:room #	=FHb
bb:room from	HDBc
bb:round on	J?ST
bb:royalty statement	EEGa
bb:rs #	OB7X
bb:rs .	d>X9
bb:rt #	BFId
bb:run of	<JLd
bb:run out	VeA2
bb:runs from	E>Lg
bb:runs on	Y<GS
bb:runs out	Ap:5
bb:runs to	5N7a
bb:runs until	5I6]
bb:régler avant	Z>=L
bb:s #	FGNa
bb:s $	a<JB
bb:s :	8aGI
bb:safety certificate	LbL>
bb:sail date	>^IF
bb:sail on	AEGa
bb:salary on	T?JR
bb:sale until	IDHa
bb:same day	JUa=
bb:sat {x}	GA@e
bb:saving on	BGIa
bb:say so	=FeA
bb:schedul read	?CGe
bb:school by	@AbG
bb:school office	_JN<
bb:se cargará	[@GI
bb:season on	=TCS
bb:season open	AFCa
bb:second payment	iNM7
bb:secretary by	NIa;
bb:section for	MaG?
bb:see it	J@C]
bb:see you	BE9d
bb:seit dem	C=Ge
bb:send a	MXY5
bb:send back	BFd:
bb:send by	M<;]
bb:send me	QD^;
bb:send the	ZIX4
bb:send us	M?a3
bb:send you	9KLg
bb:send your	9@>h
bb:sent by	?JHb
bb:sera prélevé	gEH8
bb:sera versé	@HK_
bb:serv by	FEBc
bb:service :	<P<X
bb:service charge	Q=J]
bb:service date	)c=F
bb:service due	:aR@
bb:service from	I>Mf
bb:service period	D:Km
bb:será el	?QCX
bb:session #	B>bC
bb:set up	P8>^
bb:settl at	a@CF
bb:settl by	j@A8
bb:settle by	_@=I
bb:settle up	b@BC
bb:settle your	cEI<
bb:settlement date	cGM>
bb:shall be	>R8]
bb:shall commence	@HM^
bb:sheet #	;EGi
bb:shop by	TaB2
bb:shop until	?HE^
bb:should arrive	I>;a
bb:should have	=HBe
bb:should reach	7<[a
bb:should see	@HKa
bb:should the	]WC7
bb:shown are	@;Hf
bb:shut to	FCIa
bb:si no	?BYT
bb:sich bitte	@G_C
bb:sie am	S5<[
bb:sie bis	7J[T
bb:sie den	b=V3
bb:sie sind	FBEa
bb:sie spätesten	aHH?
bb:sie uns	KTU@
bb:sign before	B?SZ
bb:sign by	:BV[
bb:sign on	P<FZ
bb:sign up	276s
bb:six month	=B[N
bb:slip back	CHb>
bb:small busines	>KLa
bb:so before	^CP>
bb:so by	I8]I
bb:so is	KQZ>
bb:so it	hB<;
bb:so look	8HDg
bb:so on	?^HJ
bb:so that	T?XD
bb:so the	PM;R
bb:so we	S[R=
bb:so your	8YD[
bb:son terme	IaI@
bb:sort it	fHA<
bb:spare part	=FCb
bb:spend it	5cFN
bb:spent on	[UH;
bb:st dose	?FaM
bb:staat uiterlijk	>JHa
bb:stand order	M@TQ
bb:start :	C7Cn
bb:start again	QD>U
bb:start date	5AAf
bb:start of	H?Ja
bb:start on	FG:_
bb:start your	CJIb
bb:start {x}	KjH7
bb:state pension	DEJa
bb:statement clos	DDKd
bb:statement date	A?Ee
bb:statement for	G?Mb
bb:statement is	DGKa
bb:statement period	K7Km
bb:statement to	JBGb
bb:statement will	@FLb
bb:stay up	E:Gg
bb:still be	?TSJ
bb:still unpaid	aIJ@
bb:stop at	[RM@
bb:stop on	@e+E
bb:stop work	;g@=
bb:street on	EEGc
bb:strike on	JBJa
bb:su contrato	?cE<
bb:su póliza	>RCX
bb:su tarjeta	PbE9
bb:suite à	>EIe
bb:sum must	aNHA
bb:sum not	aHE?
bb:summon to	BFHc
bb:sur votre	N;UO
bb:switch off	>UJR
bb:switch to	>AXT
bb:t #	HaL@
bb:table for	ACaF
bb:take it	LG_@
bb:take place	3:@p
bb:take the	a@@O
bb:take until	A?@e
bb:take your	?aDH
bb:taken away	@HGa
bb:taken by	3ZVK
bb:taken on	a7;I
bb:tarjeta de	CaH?
bb:tast is	=IAe
bb:tax #	0>Ft
bb:tax expir	LcO>
bb:tax invoice	@FIf
bb:tax of	b=KA
bb:tax on	Ma@G
bb:tax return	@CYS
bb:tax year	4/It
bb:tell the	8XMV
bb:tell us	,Ul%
bb:tenancy is	JaN@
bb:term and	GaL@
bb:term are	aILA
bb:term begin	HGJa
bb:term ends	CO?X
bb:term is	?_IF
bb:term of	?FG^
bb:term on	<fK;
bb:terminat on	;^BG
bb:terminate on	AdF@
bb:test due	AVa7
bb:test on	B<Bi
bb:th ave	L:Nf
bb:th st	BHNa
bb:than #	B>Ta
bb:thank for	:DFi
bb:thank you	K>Da
bb:that come	HdN<
bb:that fell	@HBa
bb:that is	VLZ:
bb:that it	cFO>
bb:that make	CT?V
bb:that mean	TEW@
bb:that the	>8>n
bb:that you	bY>:
bb:that your	=_AH
bb:the #	WD.Q
bb:the $	GFAa
bb:the account	d?D?
bb:the agm	Q><X
bb:the agreement	:AIl
bb:the annual	@HYN
bb:the ballot	>DDe
bb:the bank	R0QP
bb:the board	;BaM
bb:the boiler	A:De
bb:the book	^8d7
bb:the cash	C??g
bb:the claim	EJa@
bb:the clerk	SH:[
bb:the collection	@JJa
bb:the company	;SC]
bb:the concert	K@7a
bb:the consultation	T@GU
bb:the corn	EKHa
bb:the council	BR:[
bb:the counter	FEaL
bb:the courier	AEFb
bb:the court	_6EK
bb:the day	o,O9
bb:the deadline	TB@V
bb:the desk	NP;U
bb:the draw	BGIc
bb:the election	F=Gb
bb:the embassy	@HBc
bb:the enclos	?FVQ
bb:the end	abB5
bb:the fee	Z??V
bb:the flat	<[;P
bb:the flood	F>Ga
bb:the follow	@IZM
bb:the form	aD?L
bb:the free	<aAJ
bb:the full	[G=K
bb:the garage	XS?J
bb:the gate	7V:[
bb:the green	CJEa
bb:the half	7INj
bb:the hall	6>>m
bb:the hear	T8NS
bb:the heat	^>II
bb:the hedge	=;W_
bb:the holiday	]A>I
bb:the house	V<BR
bb:the insurer	;YDW
bb:the keys	JbE=
bb:the last	Ra%D
bb:the late	<JIe
bb:the latest	eB>>
bb:the lease	<RJU
bb:the library	TS@P
bb:the lift	;CEc
bb:the lock	@E[R
bb:the mail	4[8[
bb:the money	wH*.
bb:the month	dF;D
bb:the next	T11_
bb:the night	9R?a
bb:the offer	?@Ie
bb:the office	P2aC
bb:the old	HK?Z
bb:the one	6R9e
bb:the open	X;@X
bb:the original	@IXS
bb:the other	^FV@
bb:the panto	KB@^
bb:the parish	cRB<
bb:the payment	BD@c
bb:the plan	<V?U
bb:the pool	A[?J
bb:the portal	E@aE
bb:the post	5CQb
bb:the premis	=gA<
bb:the present	CcL>
bb:the price	?IM_
bb:the public	>FHc
bb:the publisher	@FF_
bb:the register	YXD>
bb:the rest	_@:I
bb:the revenue	NB@Y
bb:the roman	BHFa
bb:the room	WaB?
bb:the sale	DELa
bb:the same	cE9G
bb:the scheme	=ZJS
bb:the scrutineer	@Ad=
bb:the season	2S=[
bb:the second	hIC9
bb:the secretary	SW[8
bb:the shar	O@^D
bb:the shed	<TUX
bb:the shelf	:;bK
bb:the shop	S7OZ
bb:the slip	=FaK
bb:the snow	AAJc
bb:the sum	dECA
bb:the survey	C@WX
bb:the tenancy	@UMU
bb:the tenth	fAI:
bb:the term	S_B@
bb:the third	ZA[>
bb:the three	Z@IK
bb:the time	S_S9
bb:the treasurer	W@>S
bb:the trout	O>C_
bb:the two	<@Be
bb:the wedd	VB;R
bb:the week	VB8S
bb:the whole	ZWG@
bb:the will	V<KP
bb:the year	KH8[
bb:the £	VB:O
bb:the €	IK@a
bb:them in	]FR=
bb:there are	DIKa
bb:there by	I:>a
bb:there is	>NK_
bb:they'll be	>AbA
bb:thirty days	S]E;
bb:this agreement	EDLb
bb:this amount	LK@Y
bb:this bill	R=E]
bb:this by	kDM0
bb:this certificate	LcK>
bb:this flyer	BAEa
bb:this form	=FCd
bb:this invoice	DCMa
bb:this is	_@DG
bb:this month	K>IY
bb:this must	aDHB
bb:this notice	H<Ie
bb:this one	Vd>:
bb:this period	:KMd
bb:this price	3;El
bb:this up	aG>G
bb:this year	a<GJ
bb:those of	X@IP
bb:three year	EaKA
bb:through :	9eA?
bb:through on	P5HZ
bb:through the	VZ>H
bb:through your	R>[G
bb:ticket is	@KH[
bb:till #	;_HH
bb:time :	9A?p
bb:time between	BJDa
bb:time limit	eGK<
bb:time on	bW<:
bb:time to	^@a:
bb:time up	aGM;
bb:title title	EELa
bb:to #	AI%f
bb:to a	4[;P
bb:to an	:QAU
bb:to any	Q>VJ
bb:to appear	ABFe
bb:to arrive	gF8A
bb:to be	sHT%
bb:to change	BJa?
bb:to clear	eG=B
bb:to come	YQ=G
bb:to date	lTA1
bb:to drive	QbI:
bb:to finish	;2<m
bb:to give	OR<X
bb:to have	Z]K8
bb:to its	2^;K
bb:to leave	7_?Q
bb:to look	=@aK
bb:to make	I@Ea
bb:to me	m@J2
bb:to midnight	WaJ;
bb:to mr	R=c5
bb:to our	;BGi
bb:to pay	U""]
bb:to reach	h6M=
bb:to remain	IcD>
bb:to renew	@8Ma
bb:to repair	G>H_
bb:to run	Bb@A
bb:to say	aUH@
bb:to see	fAC?
bb:to send	J>8e
bb:to stay	Ri>2
bb:to stop	TB>W
bb:to take	CGDb
bb:to the	aB_:
bb:to this	=<fA
bb:to those	^GS:
bb:to us	f<Y5
bb:to you	"O6~
bb:to your	3+Az
bb:took out	IcL=
bb:top it	bDFA
bb:top up	OU8O
bb:total amount	bIH@
bb:trade in	@HFa
bb:train #	R>F_
bb:train on	@AIf
bb:transaction date	?LL[
bb:treasurer by	eD?<
bb:trial of	DkL5
bb:try your	e@J<
bb:twelve #	H?Ob
bb:twelve month	JaMA
bb:two days	]@CJ
bb:two week	EHBa
bb:two year	=mG6
bb:u krijgt	?>Db
bb:uiterlijk op	[=X:
bb:uiterste betaaldatum	bBD@
bb:um ausgleich	bF=E
bb:under the	U>;V
bb:under your	FbM>
bb:unit #	8UWN
bb:unles you	Bk7=
bb:unpaid after	G>Fa
bb:unpaid on	hCH8
bb:until #	7N@a
bb:until :	>_=E
bb:until after	J6Ed
bb:until midnight	V?FY
bb:until the	VW;F
bb:up at	:P@a
bb:up before	S>C]
bb:up by	eF1H
bb:up from	CELa
bb:up is	??[N
bb:up on	,p&C
bb:up till	@VFS
bb:up until	D0^]
bb:up with	_97M
bb:us a	<?h:
bb:us before	N,fD
bb:us by	aXV'
bb:us have	_?S6
bb:us in	M?L[
bb:us is	=_=K
bb:us know	=dCD
bb:us on	L?"c
bb:us the	Y<XD
bb:us to	Z@_4
bb:us until	8:Jd
bb:us what	JDaA
bb:us your	B?_O
bb:use by	9?Gf
bb:use code	<;ZS
bb:use it	2h7O
bb:use them	Cc@>
bb:used by	;d>G
bb:used for	=aFM
bb:used until	FhG9
bb:used up	9aBN
bb:uw betal	CAFa
bb:uw rijbewij	FeD9
bb:v #	@PTR
bb:valable jusqu'au	<M:^
bb:valid for	=PIY
bb:valid from	E@Ga
bb:valid through	CaLB
bb:valid to	@];F
bb:valid until	3M#[
bb:valid up	EkF6
bb:validité :	?c@?
bb:value date	S?DU
bb:value of	CDKc
bb:van de	>=aM
bb:van {x}	[Q<F
bb:van €	H=>a
bb:vence el	U^D4
bb:verloopt op	@[@K
bb:vers le	<?VY
bb:versé le	>FEa
bb:verzoeken u	_JG?
bb:visit :	D<Hd
bb:visit on	EDGb
bb:void after	6h=A
bb:vom {x}	>RBU
bb:von #	V2<T
bb:voor de	=W[C
bb:voraussichtlich am	=EJd
bb:vote by	@Fb?
bb:votre carte	A]=K
bb:votre compte	P@VL
bb:votre contrat	AaEC
bb:vous avez	S=UE
bb:vous est	AECa
bb:válida del	DIIa
bb:válida hasta	=W@P
bb:w e	V=EU
bb:wage on	Y>BM
bb:want by	[5OG
bb:want it	^Fa7
bb:want the	VVM?
bb:ward #	AEHd
bb:warranty ends	MdI<
bb:warranty on	@WFS
bb:was cancell	M>Nc
bb:was due	B<2g
bb:was last	LAOa
bb:was on	HBMb
bb:was paid	2FKm
bb:was payable	>LMa
bb:was taken	>EKg
bb:was to	CAKf
bb:wash machine	DZ@U
bb:washington #	?dL=
bb:we can	Y3PR
bb:we expect	aKIC
bb:we get	aFJ@
bb:we got	7FHk
bb:we haven't	T[=F
bb:we keep	]XG=
bb:we must	cR;=
bb:we need	[<^4
bb:we receiv	8KKj
bb:we renew	CCLa
bb:we shall	bS<?
bb:we will	XO7G
bb:we won't	@JNa
bb:we wrote	>ALh
bb:we'd be	aLGA
bb:we'll charge	cGM=
bb:we'll collect	bKG<
bb:we'll have	a6>O
bb:we'll keep	VOZ6
bb:we'll look	QA>V
bb:we'll pay	6KIi
bb:we'll send	8;:k
bb:we'll take	gDM9
bb:we'll try	aA@E
bb:we're clos	>YAR
bb:wedd of	>ABc
bb:week #	D<WV
bb:week ahead	[?UB
bb:week and	P]I?
bb:week ending	>AJd
bb:week of	1::w
bb:weekend :	G@La
bb:well fargo	?IJa
bb:went through	;DNd
bb:what you	X<VG
bb:when :	a8RD
bb:when it	TYN>
bb:when the	^W?=
bb:when we	aKNB
bb:when you	d.6N
bb:which by	AEcA
bb:which is	YP8E
bb:which should	aKCA
bb:which was	GDLa
bb:which will	V?^@
bb:which you	MWZ=
bb:will arrive	=AHg
bb:will be	/G3s
bb:will bring	>DBb
bb:will call	9TXJ
bb:will cease	=aDD
bb:will close	<IF_
bb:will collect	aMI@
bb:will come	C8?e
bb:will expire	6PaF
bb:will go	d<FB
bb:will have	2T:_
bb:will no	>^FG
bb:will not	8HCe
bb:will pay	4ZG^
bb:will reach	5<In
bb:will renew	c;NA
bb:will send	8IIh
bb:will show	BJNa
bb:will stop	BhI7
bb:will take	dKM<
bb:will terminate	HdK<
bb:wind up	<YDN
bb:wiped on	?YGN
bb:wir am	Q;AV
bb:wir bitten	aGD@
bb:wir buchen	cLN=
bb:wir ihnen	<FJd
bb:wir überweisen	;JKe
bb:wird am	MQ?Q
bb:wird bis	>GFb
bb:wird ihnen	@MLa
bb:with effect	;VES
bb:with fine	bDI?
bb:with me	bJ@@
bb:with our	FAHa
bb:with the	UPZ@
bb:with this	=?aO
bb:with us	NW3X
bb:with you	'J,u
bb:withdrawal date	dDN<
bb:within #	^0^9
bb:within the	eQD7
bb:without a	@:XW
bb:without fine	bFJ>
bb:without surcharge	bDH<
bb:won't be	2=Bn
bb:work day	BaHE
bb:work days	;?<h
bb:work in	:D?f
bb:work on	>Y?M
bb:work out	E=Lf
bb:would have	4;Bl
bb:would like	aJB@
bb:would you	ZEX<
bb:writ by	9cO8
bb:write to	9RaA
bb:written off	@HKa
bb:wrote on	@HMc
bb:wurde am	A?Le
bb:x #	@BDc
bb:year #	D4;l
bb:year and	9p@2
bb:year clos	BfK:
bb:year ended	;<Hk
bb:year ending	4EGb
bb:year from	58Nr
bb:year on	=YHW
bb:year start	>ZML
bb:year to	LJ>X
bb:year {x}	A5Lp
bb:yes by	A@R[
bb:york ny	aMMA
bb:you #	7;<l
bb:you :	X6;R
bb:you and	R<[G
bb:you are	>_*Q
bb:you as	TbH:
bb:you at	5d@R
bb:you book	5JLb
bb:you bought	:UFT
bb:you by	:A9n
bb:you can	ADjE
bb:you can't	?HaQ
bb:you cannot	WZE?
bb:you collect	eLH>
bb:you come	>TE^
bb:you do	_@<I
bb:you fly	A6aT
bb:you for	>?>h
bb:you gave	?YJP
bb:you had	<FEd
bb:you have	Zk71
bb:you haven't	<ZTK
bb:you hold	0t;1
bb:you in	=A^P
bb:you is	=UHR
bb:you join	ECFa
bb:you last	D?Hc
bb:you left	IDIa
bb:you let	MQY;
bb:you may	4PXO
bb:you moved	C=Fh
bb:you must	I^[2
bb:you needn't	<@Be
bb:you no	>UAZ
bb:you on	U"Ga
bb:you order	N7<_
bb:you owe	l9:9
bb:you paid	(SAr
bb:you pay	r:N.
bb:you settl	5EKj
bb:you settle	aHJ>
bb:you should	5W:b
bb:you sign	2]NN
bb:you stay	CW>U
bb:you tell	8cQ@
bb:you the	*?:y
bb:you through	<aCN
bb:you told	J?Ib
bb:you took	IcL=
bb:you travel	aQA>
bb:you until	aKZ;
bb:you up	R^=:
bb:you used	CAIb
bb:you were	I5@g
bb:you will	NP;S
bb:you £	2IKo
bb:you'll be	=?Wb
bb:you'll have	3Q9j
bb:you're in	KJd<
bb:your #	YW6E
bb:your account	X2&Z
bb:your application	O?B]
bb:your appointment	@:Jk
bb:your balance	2_NL
bb:your bank	W@>Q
bb:your benefit	Z>CN
bb:your bill	O<H[
bb:your car	>K@[
bb:your card	_D#I
bb:your case	P<>[
bb:your check	];>L
bb:your cheque	m?>8
bb:your child's	6SQV
bb:your claim	=>Dk
bb:your complaint	ABAc
bb:your contract	>cDC
bb:your course	L@L_
bb:your cover	DaKA
bb:your deposit	P?C]
bb:your door	>LCZ
bb:your employer	=HIb
bb:your favourite	@KDZ
bb:your firm	W?FP
bb:your first	/EVa
bb:your flat	;DAc
bb:your flight	I@Lc
bb:your form	>E]N
bb:your gym	EaI@
bb:your invoice	?MOb
bb:your last	=HH_
bb:your late	XI?P
bb:your lawyer's	K@C^
bb:your lease	=RHR
bb:your long	I?Oa
bb:your membership	A?Id
bb:your money	VYJ?
bb:your name	?fa3
bb:your new	I%Xh
bb:your next	V*RT
bb:your nominat	>IKb
bb:your number	T@YK
bb:your old	JO=T
bb:your on	P=BX
bb:your parcel	=?Bd
bb:your passport	<Ue:
bb:your payment	X2>S
bb:your plan	AaLA
bb:your policy	=WFM
bb:your post	CaIB
bb:your premium	bEL=
bb:your prepaid	aZK=
bb:your present	DjH6
bb:your previou	K9Mg
bb:your replacement	BCAa
bb:your return	;?4o
bb:your road	@??e
bb:your roof	@XCR
bb:your salary	F?I_
bb:your saving	F=Db
bb:your scan	HHGa
bb:your seat	^G[:
bb:your share	bA@C
bb:your shop	WYD>
bb:your spring	N>Ba
bb:your start	@?X^
bb:your state	DEJa
bb:your storage	FaKA
bb:your street	C9Dg
bb:your tax	P:b?
bb:your ticket	O[@J
bb:your to	dNA:
bb:your trial	FaLB
bb:your two	=dGE
bb:your until	AjE7
bb:your van	IdH<
bb:your vehicle	J[@F
bb:your wage	]<XB
bb:your wallet	aOCE
bb:your water	_<JL
bb:your way	BEIb
bb:your will	;a[<
bb:your work	?dAE
bb:yourself by	dHB9
bb:zahlbar bis	[66O
bb:zahlen sie	hB:?
bb:zahlung bis	cCE>
bb:zeitraum {x}	D@Me
bb:ziehen wir	aCFA
bb:zone #	FHHb
bb:zwei wochen	eK?;
bb:{x} #	WU,G
bb:{x} $	Y:JI
bb:{x} :	bP?@
bb:{x} ;	LMaC
bb:{x} a	B>Jg
bb:{x} al	W>>S
bb:{x} and	N>QV
bb:{x} annual	EEDc
bb:{x} at	TXa7
bb:{x} au	9]EI
bb:{x} bis	1a5J
bb:{x} date	gRF<
bb:{x} discharg	HEMa
bb:{x} ending	IbO>
bb:{x} expiration	GaN@
bb:{x} for	?AIf
bb:{x} in	T@JV
bb:{x} interest	?KL^
bb:{x} is	T<Ka
bb:{x} issu	N@Oa
bb:{x} late	=IMc
bb:{x} lift	E@Ic
bb:{x} not	@@Me
bb:{x} on	aEKD
bb:{x} or	L:SU
bb:{x} paid	>]OH
bb:{x} payable	ANOa
bb:{x} payment	Q?M[
bb:{x} r	8MNi
bb:{x} rt	CIIc
bb:{x} so	T;<V
bb:{x} through	6JE]
bb:{x} thru	D:Hh
bb:{x} till	I=Ne
bb:{x} to	"^7V
bb:{x} until	3TYK
bb:{x} will	BDHd
bb:{x} y	W>IP
bb:{x} you	a@MN
bb:{x} your	F@Lb
bb:{x} {x}	a7BN
bb:{x} £	r=A0
bb:£ #	m""O
bb:ª parte	>HJb
bb:à payer	_8<I
bb:à rendre	G=e8
bb:à régler	a;;F
bb:à son	IaI@
bb:à échéance	<TCR
bb:échéance :	^XJ;
bb:échéance le	>VEO
bb:über #	9<Eh
bb:überweisen sie	aGAD
bb:überweisen wir	<IKe
bb:überweisung bis	h?@6
bb:€ #	R0"a
bb:€ am	cIM>
bb:€ jusqu'au	eJK<
bb:€ le	mIJ3
bb:€ si	bLH?
bb:€ wird	8HJf
f:!	-][P
f:#	:=>t
f:$	MK9X
f::	;ELc
f:;	WQX@
f:?	cQF=
f:aadhaar	F@Fd
f:aan	E][;
f:ab	@XPJ
f:able	]W;@
f:about	"T<i
f:above	MZ8K
f:abschnitt	DCGa
f:acces	;<W[
f:account	^@<P
f:accountant	?WCW
f:accru	a?DD
f:ach	?LNc
f:act	ADKb
f:add	aS=>
f:added	c<BG
f:addres	M^>F
f:adjust	AINb
f:adjustment	CJMa
f:administration	BDHb
f:adult	DC?g
f:advance	7QTQ
f:afresh	CdE@
f:after	ja;.
f:afterward	I[>K
f:again	<k6I
f:agency	E?Ab
f:agent	V;DX
f:agre	a?GL
f:agreement	]C>K
f:agréer	OM?S
f:aid	;UDY
f:al	QR?Q
f:all	E6Le
f:alle	9T:W
f:along	AFFf
f:already	M64j
f:also	fMQ:
f:alway	]3EX
f:am	IQ<S
f:amount	UG)P
f:an	CaO?
f:andernfall	_;V?
f:annual	^NT?
f:another	NdG:
f:answer	8CZ[
f:ante	]J6F
f:antrag	@^DG
f:anybody	@T@X
f:apk	FCFb
f:apologi	5HHl
f:appeal	_D:L
f:appli	SW3O
f:applicant	FALd
f:apply	;UGX
f:appointment	1CgJ
f:approv	=9=n
f:apr	<EJe
f:april	=ME^
f:are	aYA;
f:around	6g:E
f:arrang	X@AX
f:arrear	h<>@
f:arrest	>?aP
f:arriv	:AZU
f:arrive	<KXU
f:as	-CYa
f:asked	;L]P
f:asking	DBId
f:asks	G[Y>
f:assessment	@6Ak
f:assessor's	HBMa
f:attach	V<CV
f:attend	4NTR
f:attract	b;R6
f:aucune	C?If
f:auf	J^4J
f:auto	5_5J
f:automatiquement	I<Le
f:available	eOU6
f:avant	?_SC
f:avis	fGD:
f:avoid	]F@G
f:award	;EGj
f:away	a^>8
f:b	;Z-V
f:back	GX,X
f:bag	HIAc
f:bags	@>U]
f:bal	>bMB
f:balance	/GAt
f:band	?KAf
f:bank	M>=a
f:bar	aAAA
f:barclay	CKLa
f:barn	;>_K
f:base	><Fk
f:basic	<TLY
f:baz	a@?H
f:be	GaZ=
f:because	LS9S
f:bed	FA=c
f:bedrag	:ABi
f:before	Sa:C
f:begin	fGBA
f:beglichen	EBLa
f:bei	ZK0N
f:beim	O_C=
f:being	RH?X
f:bell	=CBf
f:belong	CFLa
f:below	?R:W
f:benefit	=>7m
f:best	C6Tc
f:betrag	VM>L
f:better	Fd@C
f:between	-.Tb
f:beyond	<cAF
f:bezahlt	U@JP
f:big	7HbD
f:bike	CHJa
f:bill	Y00X
f:biller	eID;
f:bin	T<FU
f:birth	FN@W
f:bis	QX"K
f:bit	=QXL
f:bite	aDFE
f:bitte	PW"P
f:bitten	B@Fa
f:black	>;dB
f:blijven	<e??
f:blood	<Y?N
f:board	@W>V
f:boiler	;P_H
f:bond	T8UP
f:book	9AlF
f:booklet	>D[L
f:borrow	>JBd
f:both	6IaP
f:bought	N@RV
f:box	8GNa
f:boy	GEHa
f:bpay	^G>F
f:break	<b>E
f:breakdown	?RNX
f:brief	?Xc9
f:broken	?GJc
f:brought	=ZDM
f:bus	A;Tb
f:buse	JDEa
f:busines	YB<P
f:by	E<Ka
f:c	LS-S
f:ca	@@:j
f:cabin	SMa@
f:café	AB;d
f:call	6QfE
f:came	U@SJ
f:can't	3pY1
f:canal	EI@d
f:cancel	[MY<
f:cancell	P8Aa
f:candl	CGJa
f:cannot	LaY9
f:care	8WGX
f:carpet	@BBb
f:carri	@LaQ
f:carry	>aEE
f:cars	>=@f
f:cash	aSS3
f:cashier	.68~
f:centre	RQc6
f:certificat	>N;_
f:certify	E<Jh
f:cette	Jd@>
f:chairman	]?BL
f:chambre	EDIc
f:chang	MX:N
f:change	GO?Z
f:charg	VF1V
f:chat	W@AV
f:cheer	FP5f
f:chequ	bGGA
f:cheque	_F8I
f:chf	I?Je
f:child	J6:i
f:chocolate	BGCa
f:choose	4dNC
f:christma	4C5s
f:ci	Ea@L
f:claim	IM7a
f:claimant	EFJa
f:clean	MN@W
f:clearance	?MNa
f:clerk	I?Aa
f:client	HBCc
f:clinic	M7SW
f:clos	5FVc
f:close	QL8W
f:coach	8HXN
f:cold	V@WL
f:collect	:ZJT
f:comment	F@aI
f:commission	>@US
f:committee	C=dG
f:company	LV9P
f:complete	FaHD
f:con	;[5V
f:concern	>@If
f:concert	U8HV
f:concession	?@Dd
f:condition	9^DK
f:confidential	>AFa
f:confirm	5<Cr
f:confirmation	9:>n
f:consumption	F?Lf
f:contact	>DYW
f:continue	AhI:
f:continuou	D@Gc
f:contract	0W9T
f:contribute	bBGA
f:contribution	7>a[
f:copi	PG;Y
f:copy	JM3Y
f:corner	CCBi
f:costume	]=EV
f:council	2H<m
f:count	UI=S
f:county	EM>a
f:course	Nc>=
f:court	]?2U
f:cover	RU?M
f:coverage	O^;F
f:cr	=JJf
f:credit	&MKr
f:cross	]K<I
f:cs	@JHb
f:cuenta	GCMa
f:current	EY=O
f:customer	[F7Q
f:cut	BDFd
f:d	BR/W
f:da	Nd7=
f:daarna	Zf43
f:dal	DCBa
f:dan	Pa9C
f:danach	bf10
f:dank	>=Bg
f:dann	?bBD
f:data	R^@A
f:dated	K8=e
f:days	U^8D
f:de	?eU>
f:deadline	:FLh
f:deal	C:Aj
f:dear	"2V_
f:death	A:Jj
f:debit	G'Fs
f:debt	h>@;
f:december	c?J=
f:decision	L=aH
f:declan	E?Fd
f:deduct	AALf
f:deductible	;]EI
f:default	dFM>
f:del	C:Sa
f:delight	[M]9
f:delinquent	aLMA
f:deliver	T0Ca
f:deliveri	EDGc
f:delivery	+0Ku
f:delà	]YB>
f:dem	YV:C
f:demande	=Z?L
f:den	O_#G
f:departure	DDKa
f:deposit	3;Y_
f:description	YH9M
f:desk	NX9N
f:despué	_L[:
f:deux	>JG^
f:di	5Pa@
f:diagnosi	EEJa
f:dial	Y]N=
f:did	M@B_
f:didn't	>FFf
f:die	Mf%E
f:dieser	BHLa
f:difference	MCMa
f:dinner	7TaD
f:direct	6(K~
f:disc	=NSU
f:discharge	EAKd
f:display	?cFC
f:disregard	DDMb
f:distingué	OM?S
f:do	+UR_
f:doctor	Ig?A
f:doen	>EJc
f:does	@a5V
f:doesn't	JH:a
f:dogs	@LIb
f:doing	8RaH
f:dollar	FGIa
f:don't	7nO<
f:donc	BCKa
f:done	CEdL
f:door	C,S_
f:dose	;B=l
f:down	J]8N
f:dr	5;8v
f:driv	Pf;;
f:drive	>NUR
f:drop	H:VV
f:du	W,RR
f:due	X"6[
f:dust	DGHa
f:duty	^U=<
f:défaut	cHK?
f:délai	YPS<
f:démarche	H@Jc
f:día	MW=K
f:dû	9LMh
f:e	=NWP
f:each	VAd@
f:earlier	9h>I
f:early	?A9h
f:earning	L;La
f:easter	DZ6U
f:easy	ANa>
f:eat	@X:R
f:economy	@?;f
f:ee	??Ae
f:een	7^5P
f:eigen	CX?K
f:ein	Za.>
f:eine	Ra?=
f:einen	@YIR
f:einfach	8LaJ
f:either	T=PP
f:el	?d"L
f:electric	AKMc
f:electricity	a<GG
f:email	0OW]
f:employee	?7El
f:employment	:O=a
f:empty	;eU<
f:en	cQI=
f:enclos	:V?^
f:end	FH7^
f:endet	B=Bc
f:ends	S)VR
f:energy	Z;CR
f:enforcement	bJKA
f:engineer	@0_Q
f:enjoy	<[ZG
f:enough	fM@:
f:enroll	I=If
f:enrolment	^?GI
f:enter	?IAf
f:entri	O]W=
f:entro	R:[D
f:entry	7LWX
f:envelope	N?NX
f:er	:OBc
f:eras	GcC@
f:erhalten	68@n
f:erhoben	bDH>
f:erledigt	@FKa
f:ese	BaCA
f:este	AHKa
f:eur	8JRX
f:euro	P09a
f:even	G/S]
f:everybody	<BRa
f:everyone	KR9W
f:exactly	ICMa
f:exam	X8;U
f:examination	aB>J
f:example	;?Lj
f:exces	F>Je
f:exchange	?XBS
f:excit	=LDe
f:expect	9MO[
f:expens	@C]N
f:expiration	C<Lj
f:expire	P]=D
f:expiry	3?<l
f:explain	?DGe
f:extend	:a;F
f:extension	VZ<A
f:extra	1Z>a
f:f	8T_G
f:face	Z>KU
f:facture	VaC>
f:fail	bZ>;
f:fair	A_=W
f:faire	F?Gf
f:faithfully	aIMA
f:fall	ZO;I
f:family	8Kd?
f:fare	:VTR
f:fast	;WQR
f:fecha	H@?b
f:fee	Q>aH
f:fees	=NLY
f:feet	:W[F
f:female	DCLa
f:file	aRN>
f:fill	*]=^
f:final	a<HI
f:finance	IU@P
f:find	5<Oj
f:fine	eDKA
f:fined	?Ib>
f:finish	KX7M
f:fiona	[<M]
f:first	JYZ?
f:fit	a?EI
f:five	TO]@
f:fixed	<GDb
f:flat	Q7ZM
f:flight	YUQ@
f:floor	=QZH
f:flower	FC=g
f:follow	eYP8
f:food	aCX8
f:for	;Y^F
f:force	T>KV
f:forget	?YGN
f:forty	@[FN
f:forward	7AFn
f:four	VUU>
f:fr	=FaB
f:frai	?Y9U
f:frau	I9>c
f:free	@>Kc
f:fresh	3TB^
f:fri	83aS
f:friday	Z68W
f:fridge	<@>g
f:friend	>ZAU
f:from	;]@U
f:front	5I<i
f:fuel	EBJb
f:full	-RIh
f:further	WL8P
f:fällig	CBGd
f:für	Mf:<
f:g	>O7[
f:gaat	X@=P
f:game	QX?G
f:garantie	D:Fd
f:gas	=FGf
f:gb	ScG<
f:geben	_:BJ
f:geehrte	A?Bc
f:geehrter	A>Ce
f:geen	>@@g
f:gegenstandslo	U>FS
f:geht	X8]@
f:general	=[XE
f:gern	O^S:
f:get	6_9V
f:gets	PLf:
f:gift	5P=_
f:give	1cBO
f:given	La2G
f:giving	C<[P
f:glass	C<bC
f:go	YN<L
f:goes	a?MJ
f:grace	aRA8
f:gracia	YZA?
f:grant	FR3^
f:grati	<@Bg
f:green	bK7A
f:groetj	[9Y=
f:gros	R6>^
f:ground	CCHe
f:gruß	WX>B
f:grüße	DEEa
f:gst	>=?m
f:guarantee	A8Ck
f:guest	B:fC
f:gute	;_>R
f:h	W/3X
f:hacer	?GGb
f:had	?7_Q
f:hall	3:Of
f:hand	ZaK8
f:hang	>ULZ
f:happen	Ca>J
f:hard	d??B
f:hat	Z4a@
f:have	;UOV
f:haven't	^9PN
f:he	QWa<
f:he'll	7?Tc
f:head	SQ4Y
f:hear	)_YH
f:heat	C8X[
f:hebt	B@Hf
f:hello	EF>d
f:herr	PR7S
f:het	W@QK
f:hi	;8_J
f:high	aVT=
f:hire	<Y[B
f:hoeft	8:@l
f:hold	K=M]
f:holiday	LD.^
f:home	<AXX
f:hon	c;S<
f:hope	8a?X
f:hospice	Y>SF
f:hotel	DBHb
f:hour	3V8X
f:hous	9aJR
f:house	VE:Q
f:how	L9QX
f:hrs	BGLa
f:i'd	ZN@H
f:i'll	=>Uc
f:i'm	>]3W
f:iban	bEEA
f:if	nbH%
f:ihn	X>FY
f:ihnen	0FZ[
f:ihr	:RHU
f:ihrem	=DHf
f:ihren	]>GJ
f:immediately	HBLa
f:importe	=;Gk
f:includ	S^1G
f:include	BBJa
f:income	U.4h
f:increase	;RL_
f:information	-E6m
f:inside	@a?F
f:inspector	>a>I
f:installation	CAAc
f:installment	aMN@
f:instalment	]?:L
f:instead	?R;a
f:instruction	4NCb
f:insur	BX<O
f:insurance	0UIV
f:insurer	:U;X
f:interest	qG.6
f:internet	@aHN
f:into	/V;^
f:invoice	H5?e
f:iron	@DGc
f:is	:YRR
f:isn't	Z.EV
f:issu	JM:[
f:issue	:a@D
f:it	<X@V
f:it'll	aWC>
f:it's	TbJ;
f:item	N?A^
f:its	4><s
f:itself	ZW7D
f:j	9[>M
f:jahr	@ZGK
f:january	P=Ba
f:je	?c%J
f:join	5K9g
f:jour	?[HO
f:july	6EFk
f:jun	@JLc
f:jusqu'au	WX6F
f:k	3MHa
f:kan	_]G7
f:karte	7bAQ
f:kein	]XA?
f:keine	BY>O
f:kettle	;ECh
f:kev	<]IW
f:key	cKV<
f:keys	9]<T
f:kg	FFFa
f:kinderen	D<aK
f:kindly	CR=[
f:kit	TH?Z
f:kitchen	>[TI
f:km	<6i9
f:know	KN4]
f:kommt	B]<R
f:konto	Y:CM
f:kost	C?[J
f:kosten	Q8A]
f:ksh	c49H
f:kwh	Y(8a
f:können	=W>R
f:kündigung	>]CI
f:l	>EFc
f:land	PM;V
f:landlord	Ca5P
f:laps	aHR>
f:large	?AXY
f:las	c6X>
f:lastschrift	CLMa
f:late	a"X@
f:later	Wj83
f:latest	0:_U
f:le	bV)E
f:lead	fIM<
f:learn	AJIa
f:left	NQ&T
f:leider	@cG>
f:less	7]>U
f:let	0YCa
f:letter	G=XZ
f:lettre	CeH:
f:library	CFCa
f:liebe	A;WZ
f:lieu	a8EW
f:life	U:H_
f:lift	Z64Y
f:like	?SLT
f:limit	S9Eb
f:line	S9KR
f:list	aNKB
f:liste	>F]J
f:little	E<ZP
f:live	:X<W
f:loan	:EZP
f:location	?KF^
f:lock	:WB_
f:lodg	]Q;G
f:longer	Ha:J
f:lose	HR^>
f:lot	IEd@
f:lower	]O_5
f:luck	ACFa
f:lunch	?Q_H
f:m	>VMS
f:machine	?VF^
f:madame	6BT[
f:mahnung	>EJc
f:main	EDJe
f:maintain	hAH;
f:making	?]EJ
f:mandate	>ULZ
f:many	9dU@
f:marcu	L=F^
f:material	FGLa
f:maturity	WTV?
f:may	aS@C
f:mean	WaB=
f:measure	DHGb
f:medical	8V3a
f:meer	<@Ch
f:mehr	;f?C
f:melden	J?Mb
f:member	LX:O
f:membership	?UAV
f:mend	O?PU
f:menu	_FX;
f:merci	.DHm
f:merry	=JEd
f:message	U=GX
f:met	N1h<
f:meter	a9=M
f:method	>NNb
f:midnight	N-6j
f:mile	6[RL
f:mileage	?@Id
f:milk	YG@O
f:mind	_Q?B
f:mine	CA?b
f:minimum	TDa<
f:minut	A?^S
f:minute	FLBa
f:miss	aYM:
f:mit	Pa@@
f:mm	DFGa
f:mon	94_K
f:monday	5F?j
f:montant	]<FF
f:month	db,0
f:monthly	MX:M
f:more	>Y.V
f:morn	Q?OV
f:most	6]8R
f:move	6e;K
f:moved	U8RV
f:mr	@5;o
f:mrs	T0+b
f:ms	7;Bj
f:much	P9Ga
f:mump	EFHb
f:music	CDJa
f:must	8bZA
f:mutual	E?S[
f:my	A_,Y
f:möchten	KaD@
f:möglich	ZT?D
f:n	9UWK
f:nada	2AHm
f:name	JGbE
f:named	?PAW
f:nd	aFAC
f:ne	@n4;
f:near	@MEb
f:need	7SKY
f:needn't	DALc
f:neither	j=9?
f:net	?DKf
f:neue	9h><
f:neuen	:_;N
f:neuer	=UI]
f:never	4M@f
f:new	3gCJ
f:next	ES?W
f:nicht	;c(P
f:niemand	Q?aB
f:nieuw	BfB;
f:nil	0KAl
f:nine	T=GS
f:no	6b.^
f:noch	H@@a
f:nominate	gFD;
f:none	>GLe
f:nor	f>;H
f:normal	G?Bd
f:nos	3^:R
f:notary	=>XS
f:note	7OBb
f:noth	%_Aa
f:notic	IWa@
f:nous	'_YG
f:now	GbFI
f:number	ZJ:M
f:objection	aZM;
f:oe	E?Ec
f:off	OZ4L
f:offence	:UWM
f:official	KFJa
f:ohne	JaBA
f:ok	a;AP
f:oktober	CaIA
f:old	Gb?F
f:om	D8]J
f:once	cRU7
f:ones	=d@E
f:online	N_R?
f:only	V%Na
f:ons	?YGT
f:operat	F]@G
f:or	[TU8
f:order	T8/]
f:ordinary	Q>FW
f:original	>BIg
f:ort	FIHa
f:other	UR2P
f:otherwise	hTK/
f:our	:PGa
f:out	8aTL
f:outside	T>@W
f:outstand	8?Cn
f:over	CgK?
f:overall	ECKb
f:overdue	fMH;
f:overleaf	F>Cd
f:owe	16=y
f:owed	E6Na
f:owing	4I@o
f:own	1QUS
f:ownership	G>Ne
f:package	BHIa
f:page	77Nf
f:paid	A&Br
f:pancak	DH<b
f:paper	><[T
f:para	6b<H
f:paragraph	;NNf
f:parent	5BcJ
f:park	3@Pd
f:parte	BLKa
f:partner	RT^;
f:party	^A?I
f:pas	Rd=7
f:passenger	JCKa
f:passport	a,]D
f:passé	M_N>
f:patience	>ZKS
f:patient	B77j
f:pay	LE?[
f:payable	EH0f
f:paying	WJ9Q
f:payment	T9OQ
f:paynow	FGDa
f:payroll	H=WW
f:pays	5VXJ
f:pendiente	:HNf
f:pension	A;Ak
f:performance	?FIc
f:period	TI:W
f:periodo	CAHb
f:person	Q@:Y
f:phone	=BWZ
f:photo	ZV_4
f:pick	7M@d
f:pin	<LIa
f:pint	EKHa
f:plac	Ca]=
f:plann	M@Ed
f:plaza	gHZ7
f:please	J;WT
f:plenty	FIHa
f:plot	UF^?
f:pls	a@DE
f:plus	1a7X
f:pm	62Qe
f:point	X_9@
f:policy	UL>R
f:poll	HCEa
f:pool	a>=I
f:pop	=fF=
f:por	Wc48
f:port	@M;]
f:pos	GHEc
f:pot	CLMa
f:potato	DBCb
f:pour	-bKF
f:practise	GX[?
f:premium	Fg7?
f:prepayment	a?HN
f:prevail	=]NJ
f:previou	bH?G
f:pric	8>;m
f:price	VC']
f:primary	G@Md
f:principal	TR<M
f:print	I49k
f:prior	U]K?
f:prize	O?cB
f:probably	^D[?
f:product	CIKb
f:promis	YH]?
f:proof	9V:Y
f:property	UaQ>
f:protect	@N>[
f:provision	?ELb
f:puede	aUB8
f:purchas	@=If
f:purchase	P9Ab
f:put	=SYJ
f:que	U/5V
f:queda	9FNf
f:queri	bCNA
f:questionnaire	JH?e
f:quit	AAKa
f:quote	CJMa
f:r	S>LU
f:rabi	@Qb@
f:rail	BINb
f:rate	MU;P
f:rd	@EHe
f:re	9A@e
f:reach	44Th
f:read	dDW<
f:ready	MU4X
f:real	=?:k
f:reason	Ma=F
f:recargo	cGH>
f:receipt	T)EY
f:receive	4UCa
f:rechnungsbetrag	>FNc
f:rechtzeitig	L^@D
f:reconduit	?PEU
f:record	8QVU
f:ref	F<>c
f:reflect	?TLU
f:refresher	EcA>
f:refund	F_6H
f:refundable	HB@e
f:refuse	BaKA
f:reg	BADa
f:register	6?;p
f:rehearsal	DC;d
f:release	ACIc
f:reminder	AAAg
f:remitt	AJAa
f:renew	"vP0
f:renewal	0bLD
f:renouvellement	@WEM
f:renovarla	EaH@
f:renovarlo	BbI@
f:rent	LR3V
f:repaid	@LYZ
f:repair	:O>Y
f:repay	?DLc
f:repayment	WP]<
f:replac	O[U@
f:reply	K7P_
f:report	9ROY
f:requir	;WNa
f:reserv	@CZQ
f:resident	=RYJ
f:rest	[Q[;
f:reste	3<Dr
f:result	/C][
f:retail	>FDg
f:retest	ET?T
f:return	K6WU
f:review	cS=9
f:reçu	G@Ha
f:right	N9Hb
f:rise	NG@Z
f:risico	CX?K
f:roll	8i6@
f:ron	>B>f
f:roof	@?SZ
f:rota	A:V^
f:round	Mc+E
f:row	@DUO
f:rule	>DLd
f:run	RG=U
f:runn	?F[Q
f:runs	TS6P
f:régler	BBLa
f:s	&CVa
f:sad	>FBe
f:safe	HH<_
f:safety	R^A?
f:said	Z>OH
f:salary	;AIm
f:saldo	^;Z<
f:saludo	?HDc
f:salutation	OM?S
f:same	H8Nc
f:sample	G<De
f:sans	Kb4B
f:sat	8PWO
f:saturday	;@@g
f:save	RF>Y
f:say	3WOa
f:search	HFEa
f:season	>aX>
f:seat	YJY@
f:second	_<FN
f:secretary	^YN@
f:see	3aMS
f:seen	8D_M
f:sehr	95:n
f:seit	FAIb
f:senior	UU<M
f:sent	cH5G
f:sept	>G^H
f:sera	g@)L
f:seront	T]E=
f:server	A=Fh
f:servic	D5Al
f:service	c?EH
f:session	CL@e
f:set	A>Me
f:settl	T=CU
f:settle	KGBa
f:sgd	BBIg
f:shall	R_N?
f:shar	=:<o
f:share	W5>U
f:she	=SST
f:shift	@YXE
f:shoe	BAIc
f:shop	UK?P
f:shopp	<ZGX
f:should	4VE^
f:show	:T-d
f:shown	>KI]
f:shut	PQ@S
f:si	3bSC
f:sich	aS6G
f:sign	4J^T
f:signature	1aTE
f:sin	?Z=S
f:sincerely	:AWS
f:sind	/SM_
f:singapore	>Q^B
f:six	?b9K
f:skip	cAF@
f:sleev	GFaB
f:slip	cV8B
f:slot	@DYT
f:small	=AAg
f:smell	@[IR
f:smt	J>Oc
f:so	?M>a
f:sofern	APa@
f:soit	HAJb
f:solicitor	aTI;
f:solidarity	<@S^
f:someth	6d5M
f:son	:HaO
f:soon	:b<U
f:sooner	_@@J
f:sorry	4LBh
f:sort	aT1F
f:soup	CIGa
f:southbound	EJJa
f:spare	F>Kf
f:spend	8KP^
f:spring	R@RO
f:spätesten	5TCX
f:st	fB8E
f:staat	<@aG
f:staff	<I;d
f:stall	T?YH
f:stamp	aS;A
f:stand	@SRT
f:standard	DaCC
f:start	@EVY
f:state	8P@Z
f:statement	O?FX
f:station	OW8M
f:statu	.:9u
f:stay	)_DU
f:steuer	H?Kc
f:still	Ml;7
f:stitch	_F?K
f:stop	OP7P
f:storage	J?Ia
f:strand	>E^G
f:straße	KCMa
f:street	979q
f:sua	D@?b
f:successful	AKEb
f:sufficient	jDM5
f:sum	aX@>
f:summer	I_8I
f:summon	S?DZ
f:sun	G<WR
f:sunday	[P@D
f:sur	a19M
f:surgery	=SSP
f:suspend	dBDA
f:swap	5FCj
f:swimm	MA?_
f:switch	R_F?
f:system	>F]R
f:t	>E5g
f:ta	W<=P
f:table	86Z]
f:tag	@_FI
f:take	LcO=
f:taking	<Y[A
f:talk	>]7M
f:tan	CBIc
f:tank	LS9W
f:tanker	D>@b
f:tap	8DW]
f:tard	@RKY
f:tarjeta	aTZ:
f:tast	aGH@
f:taste	=@R]
f:te	>S2Y
f:tea	^DT>
f:teacher	=<cJ
f:team	B<Oa
f:tear	8?@o
f:tell	BJ?b
f:ten	ZLT@
f:tenant	TN@S
f:term	T5PX
f:texa	L@Kb
f:text	G>UW
f:th	DT<a
f:than	OcF>
f:thank	C7UZ
f:that	Op<1
f:them	UfB8
f:then	Xu0)
f:there	7B>m
f:there'll	@CFf
f:there's	PaU?
f:thereafter	gP=2
f:therefore	??Fk
f:these	?S>]
f:they	DY/T
f:thing	Q-R[
f:third	@MNa
f:this	=9Cm
f:those	aH3G
f:though	AfH:
f:three	I;Ed
f:thu	B;f>
f:thur	CICb
f:thursday	YZ1E
f:ticket	;MaL
f:tie	LCa@
f:tien	@DIa
f:till	G>8g
f:tin	bN@C
f:title	S@GT
f:to	G_=L
f:today	6HSZ
f:together	S2<b
f:token	DDGa
f:told	@RHT
f:toll	A?Fh
f:too	fa64
f:top	XM@L
f:tot	GX5P
f:total	G@K[
f:tout	HP@Y
f:town	CQ<Z
f:traiga	SSa?
f:transaction	<?Gl
f:transfer	Z82]
f:transferable	JaI@
f:transferr	K@Oa
f:travel	7_KK
f:treat	SN?T
f:tree	AA;j
f:trent	?MMa
f:trimestre	BHKa
f:trip	VeE:
f:truste	[Ha@
f:try	O4Ba
f:trésor	cDI=
f:tuesday	S=;_
f:tun	V=JZ
f:turn	G8T]
f:tv	CHBf
f:twelve	?ZVE
f:twice	:KKf
f:two	"cZG
f:type	>bHC
f:tyre	??Ai
f:u	JR8V
f:um	IL?Z
f:un	4^SJ
f:una	Ad@?
f:und	3_=P
f:understand	GB?b
f:underwritten	NbO>
f:unit	NS0R
f:unles	Cb:C
f:unpaid	o>B3
f:uns	:T3[
f:unser	A=XR
f:until	RG9V
f:unus	@[EK
f:update	_YB:
f:upload	PT]:
f:usd	?ZKJ
f:used	AI8a
f:user	FGLa
f:usual	RK@S
f:uur	=8XR
f:uw	M5RW
f:vaccination	AXg5
f:vaccine	@BBf
f:valable	C@Eb
f:valid	9DFc
f:value	__>;
f:van	I0YV
f:vanaf	J>Gc
f:vanzelf	<XAP
f:vat	<>Fh
f:vehicle	Gd>B
f:verbrauch	=:Cj
f:verlengen	=b>A
f:verlängert	:U<U
f:verlängerung	DaFA
f:vermieter	H@Gb
f:vers	aLN?
f:very	>bCI
f:vets	X>Z=
f:veuillez	LJ;Y
f:via	]@VC
f:viajar	FaK@
f:view	NJ=[
f:village	AICb
f:visit	AY[@
f:vollständig	BFLa
f:vom	J:Ce
f:von	0K7c
f:voor	[P?H
f:vorauszahlungen	@;El
f:vorher	TU@J
f:vos	MW<N
f:votre	AY#V
f:vous	/fRB
f:vóór	?S@V
f:walk	:DYR
f:want	@p7E
f:ward	@SZI
f:warden	HbN=
f:warm	VF^=
f:warrant	e=GA
f:was	3<Eu
f:wash	?CDe
f:watch	@ZHJ
f:water	B2;r
f:way	YE@U
f:we	>^CP
f:we'd	;H@h
f:we'll	B=Lg
f:we've	I@_N
f:weather	YI?O
f:website	T]9C
f:wed	BAIg
f:wednesday	FDHc
f:week	3aAQ
f:weekend	UY;@
f:weekly	GFMa
f:wegwerfen	ADIa
f:weiter	>a?L
f:welcome	D>;h
f:well	>EUY
f:went	@BUc
f:werden	Z9GQ
f:were	4?Ar
f:werkstatt	>cC>
f:wet	T>?X
f:what	VU5J
f:what's	[?>Q
f:whatever	NbN:
f:when	L>H]
f:whenever	@BKc
f:where	4N<_
f:which	AeDD
f:while	=eKA
f:who	ZT,M
f:whom	A?He
f:why	VA?T
f:wieder	>CYR
f:wife's	CDMc
f:wij	;J=_
f:wind	Ba=U
f:window	67<t
f:wine	FLCb
f:wird	ZJX@
f:withdrawal	AGKd
f:withdrawn	AJLb
f:without	JeM;
f:wochen	;XIP
f:word	a?BP
f:wordt	P[:G
f:work	<OVW
f:world	H<Cd
f:worri	@XZC
f:worth	BN?a
f:would	MaR>
f:writ	=[VH
f:write	P5<^
f:written	>OMZ
f:wrong	S=CU
f:wurde	@UFR
f:x	MF0a
f:y	NDdB
f:year	@SFV
f:year's	BaFC
f:yes	VZY;
f:yet	<VDT
f:you	<Z>Z
f:you'd	0c[G
f:you'll	"dWH
f:you're	[SF@
f:you've	2^-Q
f:your	.Ia^
f:yourself	7JZT
f:zahlung	Q8AW
f:zolang	ADFd
f:zu	KV:P
f:zum	GN:X
f:zurück	B?Ic
f:zwei	=GKc
f:{x}	F+Dr
f:£	B5Sc
f:à	H]"O
f:è	U:>W
f:échéance	>>Ih
f:über	@RFW
f:überweisen	M8@a
f:€	SI7U
ff:! !	NP@S
ff:# #	IJ)a
ff:# .	EW@Q
ff:# :	CJbF
ff:# a	8R%a
ff:# am	U.NT
ff:# and	=?aQ
ff:# appli	aCHE
ff:# as	@G]J
ff:# at	T9XN
ff:# before	BFMb
ff:# by	A6Pc
ff:# c	CT=X
ff:# clos	N@Lb
ff:# cr	?KKd
ff:# d	DX@L
ff:# day	S?G^
ff:# days	?i0D
ff:# deposit	58Ta
ff:# each	YB=P
ff:# eur	3L=^
ff:# euro	P09a
ff:# fee	bGH?
ff:# from	96Hr
ff:# gb	ScG<
ff:# gst	HDEc
ff:# h	X67T
ff:# has	P:[N
ff:# hour	AX<O
ff:# hrs	BGLa
ff:# if	D:Bh
ff:# in	864x
ff:# is	6A]T
ff:# issu	?aNU
ff:# k	?6Fo
ff:# kg	FFFa
ff:# km	<6i9
ff:# ksh	bHJ>
ff:# kwh	I)>q
ff:# m	DR;Y
ff:# mile	B<S]
ff:# minut	@@Gh
ff:# must	DHGc
ff:# nd	aFAC
ff:# on	iHY7
ff:# or	AP2a
ff:# over	CEKa
ff:# p	O?RS
ff:# paid	5?T^
ff:# payment	fNM:
ff:# per	aeF4
ff:# plus	CGMb
ff:# pm	72Qe
ff:# receiv	>E[N
ff:# room	GEKa
ff:# shall	<DMg
ff:# sharp	?C]I
ff:# single	EBNc
ff:# st	cQI>
ff:# th	DT<a
ff:# to	@VNM
ff:# total	HICe
ff:# uur	=8XR
ff:# was	HAIe
ff:# week	:aVG
ff:# will	Q2UX
ff:# with	BE>b
ff:# x	28?s
ff:# {x}	uU>-
ff:# £	f7V?
ff:# €	S;"a
ff:$ #	LK;X
ff:% #	?BGg
ff:% and	X]E;
ff:% of	aN>D
ff:% off	[@?M
ff:% penalty	VKX@
ff:% per	^<GH
ff:. accru	dKK>
ff:. {x}	@@Ai
ff:: #	@<Lc
ff:: a	S>YG
ff:: cashier	IIJa
ff:: dr	FDFd
ff:: it	J<Md
ff:: mrs	AJHd
ff:: nil	6HLk
ff:: no	@aAD
ff:: none	@KMb
ff:: off	KcJ=
ff:: one	@@Ie
ff:: please	>DaP
ff:: see	cIEA
ff:: yes	YYM@
ff:: you	U=ZE
ff:: €	?<Hl
ff:; it	=TK[
ff:; the	WLa?
ff:a $	[=XB
ff:a .	Z5;Q
ff:a bill	5FDm
ff:a charge	DCLa
ff:a check	<WaB
ff:a cheque	AHJa
ff:a day	6JOa
ff:a fine	Y[J@
ff:a free	M>?^
ff:a head	@FDc
ff:a kettle	EFDa
ff:a las	@AZM
ff:a look	@a@F
ff:a member	IBDb
ff:a month	aX8?
ff:a name	EIIa
ff:a new	&iBG
ff:a penalty	cOB9
ff:a place	FFEa
ff:a prepayment	a?HN
ff:a quiet	aGFA
ff:a request	9MIf
ff:a review	bQA<
ff:a second	aEIQ
ff:a short	?QQR
ff:a very	CGEa
ff:a warrant	f>H?
ff:a week	7D?k
ff:a year	8LB^
ff:ab #	M<ZK
ff:able to	]W;@
ff:about #	DC@b
ff:about $	EdN<
ff:about a	DXX@
ff:about the	2>Ml
ff:about {x}	<9An
ff:accept that	@HMb
ff:account :	R<KY
ff:account by	DFHf
ff:account is	9<Fk
ff:account no	FENa
ff:account number	b:FF
ff:account on	D@Ee
ff:accru daily	aMK@
ff:added to	bHMA
ff:after #	N:LX
ff:after .	^LQ=
ff:after due	eNM;
ff:after that	[gF-
ff:after the	IX?Q
ff:after {x}	bF5J
ff:afterward .	P?D[
ff:again .	Hj7?
ff:again before	TaJ;
ff:again by	>JLe
ff:again from	DGKa
ff:again this	DAMa
ff:ahead .	;R>]
ff:all !	9KX]
ff:all of	a@?N
ff:all paid	<JHd
ff:all the	M>Ab
ff:am on	BJMb
ff:am {x}	HW>N
ff:amount $	T?ES
ff:amount :	@6Ho
ff:amount due	g6D?
ff:amount £	9AEi
ff:an .	YZ9?
ff:an account	@]BI
ff:an extra	=]IK
ff:an hour	A>@g
ff:and #	L9g>
ff:and a	YRZ>
ff:and any	TVa<
ff:and bring	?U=W
ff:and get	AECd
ff:and includ	IDHa
ff:and is	W;SO
ff:and it's	TbG<
ff:and no	VYa8
ff:and pay	DGDa
ff:and return	<>Aj
ff:and send	EaGE
ff:and tell	=LLd
ff:and the	]A5U
ff:and there's	ICCa
ff:and we'll	SS6M
ff:and will	6S9e
ff:and you	JQ2Y
ff:and your	=XYF
ff:and {x}	B7>l
ff:annual review	aKO@
ff:ante del	R6<Z
ff:antrag auf	EaGA
ff:anyth .	P:Ia
ff:app .	M=YN
ff:appli .	N@B^
ff:appli for	C@Ic
ff:apply .	<?Ta
ff:apply for	KL<Y
ff:appointment .	B>_H
ff:appointment {x}	FHFa
ff:are .	X9Bc
ff:are free	4Q:_
ff:are not	_KL@
ff:are still	<WJW
ff:around {x}	;TEY
ff:arrear will	aMJ@
ff:arriv {x}	CLHa
ff:as a	2IRb
ff:as agre	KBOa
ff:as before	Q<Ka
ff:as this	JNaA
ff:as we	BaHD
ff:as well	U:A]
ff:as you	DBBc
ff:ask again	@RKT
ff:asked for	?>V^
ff:at #	W8UR
ff:at any	aa9@
ff:at home	L@<c
ff:at noon	>^DJ
ff:at once	V>WJ
ff:at your	[L4P
ff:attract a	dB??
ff:au delà	]YB>
ff:au plus	@RKY
ff:au {x}	AHIa
ff:aucune démarche	H@Jc
ff:auf ihrem	@JLa
ff:auto renew	=a>C
ff:automatically .	>UJR
ff:away .	[YJ?
ff:b $	Z>LW
ff:b .	F@Ga
ff:back .	F_8H
ff:back by	cQ@@
ff:back for	DE=e
ff:back from	AQ=^
ff:back on	U:BX
ff:back to	@DQZ
ff:balance $	@8Hl
ff:balance :	>=Nj
ff:balance nil	:FEd
ff:balance on	<G]M
ff:balance £	4CLo
ff:bank .	TY@I
ff:bank account	Y=GR
ff:bank by	DKMa
ff:base #	FIIa
ff:basic #	@LOa
ff:be able	aL=L
ff:be back	?U<Y
ff:be carri	AXW>
ff:be charg	>ZFR
ff:be collect	TA@T
ff:be credit	<GIg
ff:be empty	GaV;
ff:be given	;aFL
ff:be hand	WJa?
ff:be in	YI^?
ff:be made	;XHa
ff:be off	FDCc
ff:be on	;:^M
ff:be paid	9HbI
ff:be pick	BGDc
ff:be return	<Q[R
ff:be seen	@NVO
ff:be sent	bCGC
ff:be used	DBGa
ff:be with	2D<q
ff:been told	GDMa
ff:before .	OE9a
ff:before that	MrB.
ff:before then	Ra6A
ff:before we	>UCZ
ff:before {x}	P3E_
ff:begin on	=SHU
ff:begin {x}	j<I:
ff:beglichen .	EBLa
ff:behind the	DCKb
ff:bei der	X;JT
ff:bei uns	7VAV
ff:benefit $	H;Gg
ff:between #	;>bG
ff:between {x}	CGFc
ff:bill #	LEIa
ff:bill $	[<NK
ff:bill .	I?NX
ff:bill to	a9AF
ff:bill will	=YNS
ff:bill you	BENb
ff:biller #	eID;
ff:bis #	KANb
ff:bis zum	L(<f
ff:bis {x}	Mc*=
ff:bitte bis	UY@E
ff:bitte geben	[@EM
ff:blood count	GDKb
ff:book before	B>ZX
ff:book by	BFGd
ff:book day	IAEa
ff:book on	@NIa
ff:book with	=AaL
ff:box #	:=En
ff:bpay biller	eID;
ff:bring a	f8ID
ff:bring it	>VBV
ff:bring this	6G_K
ff:but the	CVa@
ff:by #	?MYN
ff:by :	CDJd
ff:by direct	H5Ik
ff:by giro	L>Ka
ff:by our	BFLb
ff:by paying	]A?M
ff:by that	Z>]<
ff:by then	k]9'
ff:by {x}	82Uh
ff:c #	OQ?R
ff:c $	FDMb
ff:c .	8VGV
ff:ca #	HC@e
ff:call out	HEGa
ff:call to	P;[H
ff:can ask	aVC=
ff:can be	<aQH
ff:can keep	@DJa
ff:can you	M?FY
ff:can't be	3aa4
ff:can't come	>>YV
ff:can't let	DY[@
ff:can't make	?;Va
ff:cancell on	CIMa
ff:cannot be	?^RC
ff:card :	d@K=
ff:card ending	@HYR
ff:card on	;NBb
ff:card you	JH>^
ff:carri forward	ANNa
ff:carri on	RL?R
ff:carri over	=QUO
ff:cash in	U[N@
ff:cashier :	@BCl
ff:ce délai	VQT>
ff:certificate .	I;Lg
ff:certificate is	@XWI
ff:certify that	E<Jh
ff:cette date	@gC9
ff:chang .	?ZHL
ff:change given	AaBC
ff:charg on	=INe
ff:charge .	4P_T
ff:charge £	A:Jl
ff:check #	?JLc
ff:check .	YL@P
ff:check or	aRJ>
ff:check to	;WaG
ff:check your	GTa;
ff:chequ to	cLI=
ff:chf #	I?Je
ff:clear .	bDGC
ff:clearance is	@NO_
ff:clos #	EHJa
ff:clos balance	BIMc
ff:clos for	VH?P
ff:clos on	?DaH
ff:clos the	?WGW
ff:come .	WO?I
ff:come home	F?YR
ff:come in	YPa9
ff:come off	eKI=
ff:come on	@V<Z
ff:come out	G9>j
ff:come to	;HBd
ff:come with	BHFa
ff:company .	Z^I<
ff:company will	FGIa
ff:con el	R^H>
ff:confirm that	EALb
ff:confirmation of	>BDd
ff:consumption #	HHMa
ff:contribution $	ANOa
ff:copy of	CEHc
ff:cost $	W?BY
ff:cost of	CFLc
ff:cost you	Y^K<
ff:cost £	A?Ff
ff:could you	Y@BN
ff:cover for	?]IM
ff:credit of	BLEb
ff:credit to	>IIe
ff:customer name	aGIA
ff:d #	BW=N
ff:date .	?]a8
ff:date :	O,OY
ff:date of	CL7]
ff:date rs	gON9
ff:date {x}	?">n
ff:dated {x}	N:@a
ff:day after	PdH:
ff:day and	FZ?P
ff:day is	BDHc
ff:day of	P>IX
ff:day {x}	:M;a
ff:days .	UP>O
ff:days before	;LJa
ff:days so	[@XD
ff:days £	BFGe
ff:de #	Y7CN
ff:de votre	L[;J
ff:dear mr	1H7d
ff:dear mrs	@=@d
ff:death benefit	G?Mc
ff:decision by	@O^F
ff:del {x}	2N8c
ff:dem {x}	@XDL
ff:den antrag	EaGA
ff:den {x}	FaKA
ff:deposit $	@CKf
ff:deposit of	LNaA
ff:detail are	aMY>
ff:di €	?>aI
ff:die mahnung	>EJc
ff:direct debit	A,Mt
ff:direct deposit	=MOd
ff:discount £	EBNc
ff:distingué .	OM?S
ff:do .	K?Na
ff:do anyth	ACIc
ff:do it	DeE@
ff:do not	*K[d
ff:do noth	=aAJ
ff:do the	TaB@
ff:do write	?MNa
ff:does not	3Q@k
ff:doesn't suit	HHFa
ff:don't want	W>YD
ff:done !	=CS[
ff:done .	G@^H
ff:done the	K?Nb
ff:door .	Q8SS
ff:down .	=ZJP
ff:dr .	CLFa
ff:driver will	?DKe
ff:drop it	V@CW
ff:due $	_=JE
ff:due :	L@CZ
ff:due by	:IJi
ff:due date	L9BZ
ff:due on	]F[?
ff:due to	?DId
ff:due {x}	U*2Y
ff:démarche à	H@Jc
ff:dû :	?MNc
ff:e transfer	FFAb
ff:each .	?IZM
ff:each month	bLEC
ff:each time	RE?V
ff:een nieuw	IcG>
ff:eigen risico	CX?K
ff:eine monat	aIF@
ff:el recibo	FBKb
ff:el {x}	<R2]
ff:en #	GDKa
ff:en met	U@EV
ff:end of	FN;]
ff:ends {x}	<:<k
ff:enough in	fCK9
ff:enroll in	K?Mc
ff:erhalten .	EBEa
ff:es am	BJLa
ff:et le	>QE]
ff:euro .	U<FU
ff:excit !	=LDe
ff:expir on	V8TT
ff:expir {x}	;4aS
ff:expiration date	FBMd
ff:expiry date	=9Fj
ff:expiry {x}	?:Cf
ff:fail which	X]H>
ff:fair wind	Ba=U
ff:faire .	F?Gf
ff:fall away	;]MP
ff:fall due	aDNB
ff:fecha de	>@Cg
ff:fee $	9HGd
ff:fee .	U<@Y
ff:fee :	BFf<
ff:fee is	a6;P
ff:fee of	]K_9
ff:fee £	GE>c
ff:fees and	aDFE
ff:file .	_KZ@
ff:fill a	EFDa
ff:fill in	;L=e
ff:fill up	>bO:
ff:fine .	=SK]
ff:fine £	>BGi
ff:finish {x}	DDEd
ff:first day	B@^O
ff:first half	GGIa
ff:first of	^XJ<
ff:first on	KBMa
ff:first one	bGIA
ff:first payment	8bHB
ff:five minut	EJf:
ff:flower rota	HE@c
ff:follow .	?X[B
ff:follow without	aNMA
ff:for #	9JUZ
ff:for $	?aHK
ff:for .	a>GG
ff:for :	<W?R
ff:for a	FY[@
ff:for another	=[VB
ff:for cash	E:[V
ff:for everyth	]YG>
ff:for it	<>X_
ff:for money	>AIg
ff:for more	ICJa
ff:for now	>XIQ
ff:for payment	9LHg
ff:for that	LS@Q
ff:for the	4X[M
ff:for those	ADFd
ff:for three	FCGa
ff:for two	CaFC
ff:for you	bCXA
ff:for your	FJ9a
ff:for {x}	F5Ta
ff:for £	Ra>D
ff:force until	GANa
ff:form back	aJFE
ff:form by	>BS^
ff:form you	=JKe
ff:free .	PaT@
ff:free for	G:VY
ff:free if	GC>f
ff:free of	VQa;
ff:free until	BGCa
ff:fresh water	GBHe
ff:fri {x}	99aO
ff:friday {x}	MC<[
ff:from #	AV?R
ff:from :	B=Kh
ff:from midnight	HBDd
ff:from month	J?Mb
ff:from smt	J>Oc
ff:from the	ZaT7
ff:from you	MaM?
ff:from your	>J:b
ff:from £	;KA_
ff:fund $	?@Kd
ff:fund .	GS[@
ff:further to	BINa
ff:gate .	VQU=
ff:geben sie	[@EM
ff:geehrte frau	A?Bc
ff:geehrter herr	A>Ce
ff:gegenstandslo .	U>FS
ff:get in	JCLa
ff:get on	;KKf
ff:give you	FCLa
ff:given .	=XGT
ff:given out	T^F?
ff:given {x}	HFHc
ff:go .	>QD_
ff:go ahead	ADMb
ff:go out	S@XH
ff:go to	KG@_
ff:goes to	eK9>
ff:going home	SVW?
ff:good luck	ACFa
ff:good through	@UXH
ff:good until	S_K<
ff:got your	^WX:
ff:grace .	ZPK:
ff:gst #	DEHa
ff:h .	a>FK
ff:half $	bOO>
ff:half of	AJNb
ff:half term	>VOT
ff:hand it	W[I@
ff:hand over	aCCE
ff:happen .	?YGL
ff:has a	=;Cn
ff:has already	W>G]
ff:has been	7HFf
ff:have a	N_7K
ff:have gone	>][?
ff:have it	;NYN
ff:have noth	:TI[
ff:have the	M[>M
ff:have to	.PHb
ff:have your	OVa<
ff:he is	WF]@
ff:he's coming	FEEa
ff:health form	WD@P
ff:hear from	@aY9
ff:het niet	aFE?
ff:hoeft niet	=>Cf
ff:holiday .	FAId
ff:hon .	c;S<
ff:hour rate	I?Lb
ff:how much	DIMa
ff:i #	C>Bc
ff:id .	T@aC
ff:id :	A?Gm
ff:if it	6RaS
ff:if it's	RS<N
ff:if that	aABH
ff:if the	hML8
ff:if this	c<@E
ff:if you	PkN3
ff:if your	S::a
ff:ignore the	=JaK
ff:il sera	?KFZ
ff:il {x}	T1VL
ff:in #	>:Cm
ff:in .	M0U[
ff:in a	ER?W
ff:in and	@WJR
ff:in arrear	eGG=
ff:in by	_UB=
ff:in cash	aS=D
ff:in for	KQ9W
ff:in force	U@LT
ff:in full	-ANp
ff:in it	aP?<
ff:in my	=@Cg
ff:in no	?WWL
ff:in one	c=K@
ff:in our	4;?r
ff:in the	V=LS
ff:includ .	D]<P
ff:includ {x}	IDHa
ff:instalment #	bNN>
ff:instalment of	5WHa
ff:instalment {x}	;LMf
ff:instead .	BV?]
ff:interest #	N>MY
ff:interest added	@NOa
ff:interest of	dIK<
ff:interest rate	ANOa
ff:interest runs	cFM=
ff:into a	>ZNQ
ff:into your	<>Il
ff:is $	CGJc
ff:is a	6MAc
ff:is added	jHH6
ff:is attach	9AJj
ff:is coming	JLaB
ff:is enclos	@XJY
ff:is fixed	GBIb
ff:is for	>>Gh
ff:is going	XPQ=
ff:is in	EEMc
ff:is need	I>F]
ff:is no	8UAV
ff:is not	5U4i
ff:is noth	<:Hm
ff:is now	;MEb
ff:is off	TYY:
ff:is on	5]QS
ff:is owed	?DYU
ff:is paid	^9DL
ff:is payable	QO7a
ff:is switch	JaL>
ff:is the	;[DN
ff:is your	?LZT
ff:is {x}	LN7Y
ff:is £	E9@q
ff:issu :	JCIa
ff:issu on	HEGb
ff:issu {x}	;[KZ
ff:issue date	I@La
ff:ist am	a<EE
ff:ist damit	AHKa
ff:ist nicht	@WJR
ff:it .	O]6I
ff:it ?	aI@H
ff:it again	AaAE
ff:it and	c]I8
ff:it back	=[?O
ff:it by	2@V_
ff:it does	=aC[
ff:it for	:d9F
ff:it from	>WKS
ff:it isn't	7ICj
ff:it last	HDBa
ff:it may	>@If
ff:it out	P?F^
ff:it the	HBaC
ff:it to	aa7<
ff:it was	J>Ge
ff:it will	3FCk
ff:it's the	T=PV
ff:itself .	]ZJ<
ff:j .	@_ED
ff:je hoeft	BFKa
ff:join fee	>FCc
ff:jusqu'au {x}	WX6F
ff:k #	E9Jh
ff:k .	E>XO
ff:keep it	>_AE
ff:keep this	H6Ed
ff:keep you	9;Gl
ff:keep your	T[;S
ff:know by	@PCZ
ff:konto .	Y?FJ
ff:ksh #	c49H
ff:kwh #	@DIb
ff:können sie	@S@V
ff:la plaza	b@[;
ff:la sua	D@?b
ff:landlord is	BV@S
ff:last day	5D=k
ff:late ?	bHDA
ff:late payment	M:SS
ff:later .	X_9:
ff:latest .	9CYW
ff:le {x}	aZ<A
ff:lead to	fIM<
ff:leave at	HHEa
ff:leave it	^F?H
ff:left #	I@La
ff:left to	6AEk
ff:leider nicht	@cG>
ff:less than	JdH<
ff:let us	7@<n
ff:let you	LcN=
ff:letter .	I>Je
ff:letter of	@NO_
ff:lieu le	aJH@
ff:life .	J=Je
ff:lift b	CBIb
ff:like .	L8[O
ff:like to	8RF^
ff:list .	]P7E
ff:location :	ICKb
ff:look at	:WPL
ff:made to	?IJa
ff:mail it	;?]W
ff:mail {x}	aKKA
ff:maintain sufficient	jDM5
ff:make it	=9U_
ff:maturity .	a;X>
ff:maturity :	>YNN
ff:may apply	@IWR
ff:may be	X=@R
ff:may concern	CBJc
ff:may follow	cNM=
ff:may have	Y]D:
ff:may lead	fIM<
ff:may renew	GOa=
ff:may tear	?NNa
ff:me .	]O@I
ff:mehr .	GcI>
ff:menu tast	aGIA
ff:merci de	=O9a
ff:met {x}	U@EV
ff:method :	>NNb
ff:midnight .	IA@e
ff:midnight on	Z?JN
ff:minut .	M:Ta
ff:miss payment	cNM=
ff:miss you	@XNP
ff:mit .	U?GR
ff:mon {x}	=@UT
ff:monday {x}	<=Ak
ff:money .	8[TV
ff:money on	=B_L
ff:month .	]YM9
ff:month and	Z;LW
ff:month on	R:Mb
ff:month until	dHI=
ff:more than	F=Ee
ff:morn !	?@Gg
ff:morn .	?LSV
ff:mr .	2N?_
ff:must have	8SZO
ff:must tell	CDOa
ff:ne #	BHOa
ff:need .	,;Pf
ff:need not	AMNa
ff:need to	2a*[
ff:neuer saldo	?LLc
ff:new balance	ADKe
ff:new card	5c?J
ff:new customer	GDIa
ff:new glass	C<bC
ff:new monthly	JCOa
ff:new one	9SAV
ff:new ones	IcL>
ff:new rate	HFMa
ff:nicht .	48Aq
ff:nicht mehr	BaED
ff:niet meer	>GDc
ff:niet te	<?Dh
ff:night .	VYY;
ff:no .	VA0]
ff:no cash	@aBE
ff:no change	6Y>Y
ff:no es	ADIb
ff:no fee	W=A[
ff:no fine	KCMa
ff:no form	B?V]
ff:no hurry	DJNa
ff:no join	>FCc
ff:no longer	GaBO
ff:no more	T[E?
ff:no need	8OA]
ff:no refund	SaL<
ff:no rehearsal	EC?b
ff:noch bis	V>HR
ff:noon on	@^GI
ff:not a	0D?s
ff:not for	_UH>
ff:not have	?8Il
ff:not in	bC>C
ff:not later	@THW
ff:not need	=XHU
ff:not paid	K>Aa
ff:not pay	<?El
ff:not renew	IjL7
ff:not transferable	JaI@
ff:not valid	?B;d
ff:noth .	0aTK
ff:noth for	[;KP
ff:noth further	<GMe
ff:noth is	3>Ip
ff:noth left	HAFb
ff:noth to	A=Ai
ff:noth will	=^FG
ff:notice .	a8AY
ff:notice :	K@Kb
ff:now .	3YVP
ff:number #	J<Fa
ff:number :	W4FT
ff:number stay	?IaP
ff:of #	YL6P
ff:of account	BDKa
ff:of any	BEIc
ff:of birth	=PCX
ff:of busines	ZQE@
ff:of charge	UPa<
ff:of clearance	@NO_
ff:of each	aNHE
ff:of expiry	?6Gj
ff:of it	ST?M
ff:of our	CHKa
ff:of payment	JCOa
ff:of rs	V5AU
ff:of s	J@ZP
ff:of your	D>7l
ff:of {x}	@4Mk
ff:of €	E?Jf
ff:off and	Y]K?
ff:off for	cGEC
ff:off the	^?UC
ff:off your	CEIa
ff:offer to	aNBA
ff:old one	GCJa
ff:on #	cTL;
ff:on .	=R>a
ff:on :	AaGI
ff:on a	<aCO
ff:on account	aIU;
ff:on anyth	I@SR
ff:on as	a@MN
ff:on file	;XXE
ff:on from	F>^Q
ff:on that	dII;
ff:on the	aJAJ
ff:on this	9NI[
ff:on {x}	=BZZ
ff:once .	<BFd
ff:one .	QW@I
ff:one ?	F?>c
ff:one a	Q?[H
ff:one day	TJ_>
ff:one in	W]I?
ff:one miss	bMM>
ff:one the	[E[?
ff:ones are	IcL>
ff:online or	GcJ>
ff:only .	=:WW
ff:op {x}	K-SX
ff:open balance	HENb
ff:open day	U[E@
ff:open the	;_LR
ff:or #	>Af<
ff:or a	U@?a
ff:or about	EIHa
ff:or before	G@WU
ff:or return	P@Oa
ff:or the	>GCe
ff:or two	ECIa
ff:or £	@CDd
ff:order by	FAFf
ff:our account	EELa
ff:our bank	^KZ<
ff:our company	FBMc
ff:our standard	LaOA
ff:out .	R_>F
ff:out and	LaB@
ff:out at	??TW
ff:out by	9YDV
ff:out in	?IZM
ff:out of	=aNL
ff:out on	P5X^
ff:outstand :	8MNh
ff:over #	L]Y>
ff:over .	<aAG
ff:over to	W;Ma
ff:owe $	@HNc
ff:owe us	?GBf
ff:owed .	;ELg
ff:owing .	?RMZ
ff:ownership transferr	K@Oa
ff:p .	CCaI
ff:p m	V;TM
ff:page #	H1:j
ff:paid #	EGHa
ff:paid $	;XTO
ff:paid by	?;a[
ff:paid in	5E@q
ff:paid on	5@Gp
ff:paid up	@BHb
ff:paid within	X?GU
ff:paid you	=JFc
ff:paid {x}	;FBg
ff:para el	CBGa
ff:pass {x}	JCMa
ff:passport expir	G@ZM
ff:passé ce	UXS:
ff:passé cette	S]E>
ff:patient :	DEFa
ff:pay $	7AKm
ff:pay :	?CV_
ff:pay by	O?C_
ff:pay date	FENa
ff:pay for	>]AK
ff:pay in	eIG;
ff:payable by	@G>f
ff:payable in	_TH?
ff:payable to	BBKc
ff:payment .	E8Na
ff:payment :	FFLa
ff:payment by	a?FD
ff:payment due	9HLi
ff:payment of	T>YN
ff:payment on	dLH>
ff:payment plan	bJF?
ff:payment {x}	?XJR
ff:payment £	]YK=
ff:penalty $	@ICd
ff:penalty of	a=CE
ff:per month	f=H?
ff:per week	BaMA
ff:person discount	EBNc
ff:photo id	Q=a@
ff:pick up	:DAk
ff:place of	CDGb
ff:place on	aHHB
ff:plan .	=DDb
ff:plan carri	aVO@
ff:plann .	AGMb
ff:please !	YA6T
ff:please .	WM;P
ff:please come	>AFg
ff:please do	AIbJ
ff:please don't	@ICc
ff:please have	WM[?
ff:please keep	Q?GX
ff:please leave	IEIa
ff:please pay	=VJY
ff:please sign	<R>_
ff:please tear	ANNa
ff:plus tard	@RKY
ff:pm .	O:4f
ff:policy laps	]HH?
ff:policy period	EBMc
ff:post it	IELa
ff:post office	O>@[
ff:pour un	FP?V
ff:premium is	PZJ@
ff:price .	DP@a
ff:price :	J;Mf
ff:price is	JBNa
ff:primary account	G@Md
ff:proof of	?a?L
ff:public .	YYF?
ff:put in	VZa=
ff:put the	>SZE
ff:put your	@NWQ
ff:que hacer	?GGb
ff:question ?	R@AX
ff:quiet word	aGFA
ff:r #	Y6/V
ff:rabi #	C>bB
ff:rail £	CINa
ff:rate #	7:Im
ff:reach you	BGKb
ff:read #	CDMe
ff:real tree	GFDa
ff:receiv .	J@[N
ff:receiv after	aLHA
ff:receiv from	CCNc
ff:receiv {x}	59ZY
ff:ref :	GDLa
ff:remain balance	?LNb
ff:remain £	ZJa?
ff:renew at	AcI@
ff:renew for	KaHA
ff:renew principal	:TMW
ff:rent $	@WIN
ff:rent is	:ANg
ff:rent stay	JBJa
ff:reply to	H>Ie
ff:requir .	>CGf
ff:reserv .	CDGb
ff:reste dû	9LMh
ff:return it	F;Lh
ff:return the	A=@g
ff:return to	@a[=
ff:right thing	K?Nb
ff:ring us	aUL;
ff:roll over	AfI:
ff:room #	IELa
ff:rs #	D::d
ff:rs .	M]S@
ff:runs from	Z@IT
ff:s #	GCJc
ff:s $	3MPX
ff:s .	<?Oc
ff:s :	HDKa
ff:saldo :	>KKc
ff:salutation distingué	OM?S
ff:same .	>EKd
ff:same account	BGHb
ff:same day	ZPV=
ff:same term	J=Mc
ff:sat {x}	=DXQ
ff:saturday {x}	<CCe
ff:save #	Z>FP
ff:schedul for	?ELe
ff:seat #	8>WQ
ff:second payment	bMH>
ff:see the	VO:Q
ff:see you	;QUV
ff:sehr geehrte	A?Bc
ff:sehr geehrter	A>Ce
ff:selbst .	C>YS
ff:send a	9PaI
ff:send money	@HYW
ff:send us	bG@C
ff:service {x}	CHBa
ff:session #	ELEb
ff:sgd #	BBIg
ff:shall be	W:CT
ff:shall we	9bJM
ff:she is	H[X>
ff:short sleev	GFaB
ff:should be	9M@f
ff:show the	EENa
ff:show this	>GHb
ff:show up	@BGb
ff:si vous	OaI;
ff:sich bitte	V@LS
ff:sie bitte	<SK[
ff:sie den	QQ<R
ff:sie es	WXG>
ff:sie nicht	?aGC
ff:sie uns	DAKa
ff:sign .	8QRZ
ff:sign by	<=[X
ff:sign up	>MDZ
ff:signature .	D=[S
ff:since {x}	<R@V
ff:single person	EBNc
ff:six month	@fG=
ff:slot .	W?DX
ff:smt .	J>Oc
ff:so no	A=>h
ff:so that	>DLe
ff:so this	AEMb
ff:so we	>[FM
ff:so you	;WBT
ff:soit #	HAJb
ff:soon .	:b<U
ff:sorry !	?UCY
ff:sorry to	<aJK
ff:spend it	=EHb
ff:spätesten am	<QGZ
ff:start on	[7?Z
ff:statu :	;G<i
ff:stay at	FBGc
ff:stay on	AaXD
ff:stay the	BGLa
ff:steuer #	H?Kc
ff:still to	FFMa
ff:still unpaid	bBL@
ff:stop on	89Bo
ff:straight away	=XWP
ff:sufficient balance	fEM9
ff:sum of	L<Od
ff:surcharge £	EIKa
ff:swap it	?JK_
ff:t .	CEBa
ff:table .	I@Db
ff:take #	U^I=
ff:take five	U[W;
ff:take place	aHHB
ff:tard le	@RKY
ff:tast is	aGH@
ff:tax deduct	?IOc
ff:te doen	>EJc
ff:tea .	cM8A
ff:tear up	:LMf
ff:tell the	@ZMP
ff:ten work	>?YR
ff:term #	:>Jk
ff:term .	I?Mb
ff:th of	H?Kb
ff:thank you	H@WR
ff:that .	Ga?F
ff:that date	bMZ1
ff:that day	[]?3
ff:that is	JFLa
ff:that it	_ME@
ff:that the	A<Ah
ff:that was	;>Ij
ff:that we	B<Fk
ff:that you	<?Za
ff:that's all	9KX]
ff:that's £	DIBb
ff:the #	M]8J
ff:the $	EAHf
ff:the above	=XHQ
ff:the account	a:DE
ff:the annual	cLM>
ff:the back	US>N
ff:the bank	Q=@X
ff:the best	;<Di
ff:the bin	B@Ke
ff:the boiler	AFaD
ff:the book	a5a>
ff:the branch	=UCS
ff:the charge	cGJ>
ff:the committee	FBe@
ff:the company	EIFc
ff:the council	9YC[
ff:the date	>aJP
ff:the day	P_8F
ff:the deposit	aFCD
ff:the desk	?YHT
ff:the door	;:aM
ff:the driver	?@[M
ff:the enclos	:P9a
ff:the end	;QAa
ff:the envelope	AGFc
ff:the even	FGFa
ff:the family	=SK[
ff:the fee	X3SL
ff:the first	XQ,M
ff:the flower	FCAd
ff:the form	=TH_
ff:the fridge	<@>g
ff:the full	KE@^
ff:the hear	FGKa
ff:the hospice	Y>SF
ff:the keys	DaBD
ff:the landlord	@L@_
ff:the last	cF9A
ff:the latest	=?XX
ff:the lease	@aFB
ff:the new	+YIW
ff:the next	EY8Q
ff:the office	>O;d
ff:the old	VK?R
ff:the one	a:@G
ff:the original	FHLa
ff:the payment	BDJc
ff:the permit	G>WX
ff:the policy	^;HL
ff:the price	?<Ah
ff:the public	DaBC
ff:the rest	_XG=
ff:the result	=DaJ
ff:the right	R7Ba
ff:the same	M=SY
ff:the second	>?Di
ff:the sum	LANa
ff:the summer	HbE@
ff:the tax	aA?F
ff:the term	DBKb
ff:the test	^WD>
ff:the unit	AFNd
ff:the wait	aW8=
ff:the wash	BGGa
ff:the week	AX:W
ff:the year	LEAa
ff:the {x}	aB:L
ff:them .	3[<]
ff:then .	SW6H
ff:then if	[UK?
ff:then you	U^M>
ff:there .	@TNU
ff:there is	/G>g
ff:there'll be	@CFf
ff:there's a	>a@G
ff:there's no	1]YE
ff:they are	Z<Ba
ff:they can't	GIGa
ff:thing .	A9Cj
ff:this book	D@>f
ff:this booklet	@EaJ
ff:this certificate	C7Fk
ff:this is	8=Re
ff:this letter	S9UY
ff:this month	e@@;
ff:this summon	GCGa
ff:this time	EC?e
ff:this up	<EOf
ff:this week	I>Ib
ff:this year	@VWK
ff:those who	a@=K
ff:three year	C@Ce
ff:through the	=F[O
ff:through {x}	Z:RN
ff:thu {x}	C<f=
ff:thur {x}	CICb
ff:thursday {x}	W?>W
ff:till #	E@Me
ff:time .	FK=b
ff:time :	EDHd
ff:time of	IDLa
ff:to #	A[)S
ff:to :	N:Ha
ff:to a	aQ=F
ff:to and	IDHa
ff:to any	]aF4
ff:to apply	@XDS
ff:to avoid	cKH<
ff:to be	8NSX
ff:to book	>:cD
ff:to claim	EFGf
ff:to come	@XES
ff:to continue	DiL8
ff:to date	AALf
ff:to do	Q<6]
ff:to eat	IFAa
ff:to find	;AR^
ff:to go	CS7^
ff:to have	QY@F
ff:to keep	Fs;/
ff:to make	CILb
ff:to month	?RDU
ff:to mr	R:?_
ff:to pay	E9Gc
ff:to put	GaMB
ff:to renew	BjH8
ff:to see	>gCJ
ff:to sign	AS@U
ff:to stay	EfI:
ff:to stop	EaLD
ff:to the	_>OI
ff:to this	E<Fh
ff:to us	D]=Q
ff:to whom	DDKa
ff:to you	HL:a
ff:to your	G90l
ff:to {x}	Y%>Y
ff:together with	T;I^
ff:told .	GDMa
ff:tot en	U@EV
ff:total #	=@Jh
ff:total $	DBHa
ff:total amount	eGM=
ff:train on	MF@X
ff:transferable .	JaI@
ff:transferr from	K@Oa
ff:try your	CBNc
ff:trésor public	cDI=
ff:turn up	>>aT
ff:two more	CaIE
ff:u hebt	IAJa
ff:u het	aDDB
ff:u hoeft	??Ce
ff:uhr .	M<ZK
ff:un an	>P@W
ff:under the	[GW@
ff:underwritten by	NbO>
ff:unles you	<aFG
ff:until :	K@Lc
ff:until then	>=Gf
ff:until {x}	IJ"b
ff:up !	Ba?K
ff:up .	3WL]
ff:up and	?[JP
ff:up at	G;WY
ff:up on	GHCa
ff:up the	IBFc
ff:up until	>AAg
ff:update your	aWE9
ff:us .	=_MO
ff:us a	eBV=
ff:us how	?MNa
ff:us know	9JBh
ff:us that	HDOa
ff:use the	_?ZE
ff:used #	?FLe
ff:used .	CEHa
ff:usual .	=ILe
ff:valid to	G@J_
ff:van €	B@Gb
ff:verbrauch #	@BIb
ff:vers le	aLN?
ff:veuillez agréer	OM?S
ff:vom {x}	K<Eb
ff:von #	<MC]
ff:vorauszahlungen #	D@Jg
ff:votre compte	@BDd
ff:vous ne	@dB?
ff:vóór {x}	A@Cd
ff:wait .	<=Qf
ff:wait list	_[7:
ff:want to	QcC@
ff:warm up	WF^<
ff:was a	E@Ia
ff:was due	AEKc
ff:was £	WHa=
ff:water £	E@Gg
ff:we are	X]>@
ff:we can	T07c
ff:we can't	>eM>
ff:we do	@aGC
ff:we don't	ChJ9
ff:we haven't	V=DX
ff:we hold	9MIc
ff:we hope	8^@Z
ff:we look	FBEa
ff:we may	XX>E
ff:we must	?BKf
ff:we need	9ZWE
ff:we take	[@NQ
ff:we will	S>;b
ff:we'd love	>MNc
ff:we'll charge	V=Ka
ff:we'll put	JX?N
ff:we'll renew	N=Nc
ff:we'll try	CFLa
ff:we'll write	G=Kd
ff:we've got	^DX>
ff:weather allow	YI?O
ff:wed {x}	DCKe
ff:week .	EZ>O
ff:week :	FBGa
ff:wegwerfen .	ADIa
ff:well done	8@]P
ff:well soon	@IHb
ff:wenn sie	H_H@
ff:went out	@BUc
ff:when i	eJM<
ff:when it	OF@a
ff:when you	8@Ta
ff:whenever you	@BKc
ff:whom it	DDKa
ff:will come	@Z;O
ff:will go	@WKS
ff:will have	ZVD@
ff:will leave	@VIX
ff:will not	]b>:
ff:will only	@EMd
ff:will reach	EFMa
ff:will ring	DCGb
ff:will show	@LNa
ff:wir bitten	B@Fa
ff:wir den	[TE@
ff:wish to	C_@H
ff:wish you	W>ZI
ff:with a	bSP:
ff:with by	KFDa
ff:with fine	aGK@
ff:with thank	:I;g
ff:with the	9BSb
ff:with this	W@WC
ff:with you	=MMa
ff:with your	@<8o
ff:within #	=I?e
ff:without a	<]PH
ff:without any	HBMa
ff:without further	jHJ6
ff:without it	>f]4
ff:without one	IaL@
ff:won't ask	DAMa
ff:won't open	CbL?
ff:work .	=IKa
ff:work again	FCNb
ff:world book	IAEa
ff:worth a	FK@a
ff:would be	LaNA
ff:would love	ZXH@
ff:writ by	I[]>
ff:write again	HBLa
ff:write and	?MNa
ff:x #	<<Ch
ff:x £	ACIe
ff:year .	@S.Z
ff:year £	T@D^
ff:you $	;MOf
ff:you ?	dWD8
ff:you and	C=Ff
ff:you are	ML9X
ff:you ask	DCKa
ff:you asked	>GHc
ff:you book	=JKc
ff:you can't	MbN?
ff:you do	>ORZ
ff:you don't	4aVB
ff:you for	5CaZ
ff:you get	<<Ve
ff:you go	7NGb
ff:you had	<?YS
ff:you have	362w
ff:you in	GK?a
ff:you let	aKIB
ff:you like	G=@d
ff:you may	<VNT
ff:you must	CV@R
ff:you need	=aCU
ff:you needn't	DALc
ff:you now	FGMa
ff:you on	4EVa
ff:you owe	7DDm
ff:you ring	a[?<
ff:you send	YXM?
ff:you should	>GAa
ff:you sign	8NAa
ff:you start	?VK[
ff:you take	AO<_
ff:you tell	?=Gj
ff:you then	EAMa
ff:you used	DFIa
ff:you wait	:UBU
ff:you want	RV@L
ff:you will	JJ@Y
ff:you'd have	?bZ9
ff:you'd like	>[FL
ff:you'd rather	8?]Y
ff:you'll be	:I]L
ff:you'll get	>UKV
ff:you'll need	HaV<
ff:you're all	H?Mc
ff:you've already	?IJ]
ff:you've paid	X<B_
ff:your account	8T;a
ff:your addres	?aIP
ff:your badge	JbK>
ff:your balance	>ZNS
ff:your bank	5RAc
ff:your contract	DALc
ff:your faithfully	aIMA
ff:your feet	?CaI
ff:your id	HaKC
ff:your last	H>Ua
ff:your letter	@YNR
ff:your membership	?UAV
ff:your name	>Kc<
ff:your new	W>@Z
ff:your number	X=C[
ff:your old	FcE>
ff:your own	=QTP
ff:your passport	BFaC
ff:your payment	F@Db
ff:your permanent	EIKa
ff:your present	[?GL
ff:your right	@UJT
ff:your share	HEMa
ff:your visa	@JMb
ff:yourself .	B>aQ
ff:zolang de	ADFd
ff:zum {x}	J'=g
ff:zurück .	B?Ic
ff:zwei wochen	=GKc
ff:{x} !	<eQ9
ff:{x} #	Y#BY
ff:{x} $	]4?G
ff:{x} .	L0Nc
ff:{x} :	6??k
ff:{x} ?	>DWZ
ff:{x} a	F<@e
ff:{x} ach	BMOa
ff:{x} after	AFFa
ff:{x} all	AY;U
ff:{x} and	"9M{
ff:{x} are	ICKb
ff:{x} as	@ZCM
ff:{x} at	V%Ma
ff:{x} auf	?CKc
ff:{x} bring	VD>X
ff:{x} ein	aHCD
ff:{x} for	:V>V
ff:{x} free	?EZO
ff:{x} from	@UBa
ff:{x} in	LY=K
ff:{x} is	:EUa
ff:{x} ist	@CGf
ff:{x} it	EGMa
ff:{x} late	9JGi
ff:{x} mon	FJ@b
ff:{x} no	<:Bl
ff:{x} now	?LMc
ff:{x} on	9TWS
ff:{x} or	K04i
ff:{x} payment	7KLk
ff:{x} please	V==U
ff:{x} so	5KS_
ff:{x} to	a0:O
ff:{x} whether	OB@b
ff:{x} will	X>DR
ff:{x} with	>CGd
ff:{x} y	I@Ia
ff:{x} {x}	<O5_
ff:{x} £	k3X4
ff:{x} €	aBGE
ff:£ #	B5Sc
ff:à #	[aD<
ff:à défaut	cHK?
ff:à faire	F?Gf
ff:à la	5R@c
ff:€ .	SI=Q
first	;52m
last	%V'}
n:!	IT:U
n:#	SA=a
n:$	h84D
n:%	JT;Q
n:.	PR>R
n:;	E"Ne
n:a	=HHa
n:aa	>@Dg
n:aais	G@Dc
n:ab	F>9e
n:abc	>]EH
n:able	EaCC
n:ablesung	GDIa
n:abonará	>IGb
n:about	4DOe
n:abrechnungszeitraum	B>Bg
n:abzug	aCEC
n:accept	];a;
n:acces	=i@8
n:accident	=:Ch
n:accommodation	>UKX
n:account	V;AU
n:active	?a@B
n:activity	ABGa
n:actual	CDGc
n:added	-<>q
n:addres	?8Qb
n:admission	=A?g
n:admit	<]BI
n:admitt	>=Eh
n:af	CaE>
n:after	Lc0F
n:again	L"U[
n:agent	E<O[
n:agm	I62c
n:agre	HM9[
n:agreement	>S6Z
n:ahead	Y6RJ
n:aid	D@UT
n:al	N2XP
n:all	dC,K
n:allow	PQ<M
n:also	aUH5
n:am	NP?S
n:amount	_70J
n:an	7QUS
n:angebot	B<Cb
n:annual	A/aT
n:another	LO;V
n:answer	2?Bk
n:any	S7VR
n:anyone	?FFc
n:appeal	2;ZU
n:appear	9BCj
n:application	10Oi
n:apply	<><k
n:appointment	1O;_
n:approv	6M?e
n:aprè	@eC:
n:are	aJMC
n:around	0B,q
n:arriv	D1:h
n:arrival	?;;j
n:arrive	:I>e
n:as	%M@i
n:asked	D76f
n:asking	>KIb
n:assembly	DCCc
n:assessment	K4K]
n:at	J4;i
n:au	LN@V
n:auction	7BEj
n:auf	?@U]
n:auszahlung	7ACj
n:authoris	HcJ=
n:automatically	S7H]
n:available	6K>b
n:avez	UAV<
n:avis	DD@^
n:avise	@Eb>
n:award	PI6V
n:b	=WGR
n:baby	F=3e
n:back	A,_S
n:balance	OA-Z
n:ballot	;CYW
n:banco	aIJ>
n:bank	Y"EU
n:bar	=GHd
n:bay	FHaC
n:be	CR;[
n:bedrag	a64R
n:been	Q<F]
n:befristet	?V;R
n:began	94@o
n:begin	1"*~
n:beginn	B5=i
n:beginner	JEEa
n:beginnt	EAGa
n:behandlung	BELe
n:behind	4URW
n:bei	OP<Q
n:being	OW:J
n:bescheid	AEFa
n:betaal	aDE@
n:betaaldatum	V>BN
n:betal	?AEc
n:betalen	aA@C
n:betrag	Z?=Q
n:between	.8:~
n:beyond	=dB?
n:bike	QL?S
n:bill	<5+v
n:birth	?6Dr
n:bis	ITa<
n:bitte	a.b)
n:block	D@aO
n:blood	:9YT
n:board	03aZ
n:bond	HN?Y
n:bonu	@TYF
n:book	=R>]
n:booking	CD@f
n:booster	@AaC
n:born	507u
n:both	WB?V
n:bought	;84p
n:box	AS5_
n:branch	G<aQ
n:break	>C^I
n:bremen	CEGa
n:bring	Q<7[
n:broadband	?YKW
n:brought	>H[N
n:buchen	aIM>
n:build	?>Ee
n:built	D>Hc
n:bulb	@JIc
n:busines	XJ>L
n:but	aa:>
n:by	Y>h6
n:caduca	3a>J
n:cake	N@EX
n:calendar	aBD@
n:california	DDBd
n:came	J6:g
n:camp	8>aH
n:can	@8XZ
n:can't	:[>S
n:canada	KZ;M
n:cancel	<Ra8
n:cancell	3KT_
n:care	LA?a
n:carri	6R7Y
n:cash	U86W
n:cashier	A?@j
n:ceas	@iA7
n:cease	:cCB
n:ceremony	?=XS
n:certificate	0TJT
n:chang	LD2a
n:change	6@WX
n:charg	c%<M
n:charge	V-LX
n:check	aT"I
n:chequ	cKM=
n:cheque	O@OT
n:child's	AEEc
n:chk	FGFc
n:choic	??f<
n:choir	>[HM
n:choose	@Z];
n:christma	D76g
n:city	EHFa
n:claim	L8RY
n:class	>>?i
n:clean	=J?d
n:clear	f#6K
n:clinic	8EaQ
n:clock	9CZa
n:clos	MM;T
n:close	HRe;
n:co	=OTQ
n:coach	[D?N
n:code	HJ4[
n:collect	h*ED
n:collection	cE=B
n:come	HI._
n:coming	M4:a
n:commenc	09?n
n:commence	>0Ds
n:commencement	A;Ed
n:commission	AD?a
n:commissioner	B@]L
n:committee	WF=Q
n:company	;PEa
n:complaint	ABAc
n:complet	3W:]
n:complete	>MSV
n:completion	W@DP
n:compte	S?UI
n:compteur	CBEa
n:con	?CFa
n:concert	A85k
n:conclud	8m=6
n:conferr	BA?a
n:confidential	>;=e
n:confirm	H5cF
n:constaté	?JJd
n:contract	/[7Q
n:contribution	U9:a
n:contrôle	FAHa
n:copy	;IN]
n:correct	@DEa
n:cost	@=YY
n:cottage	GFMa
n:council	@N<a
n:count	G:P^
n:coupon	:.@r
n:courier	@DFc
n:course	9F>f
n:cover	>^+J
n:coverage	4TFQ
n:cr	@NNa
n:creat	@CEa
n:credit	5H,l
n:crown	@AaC
n:cs	@CHg
n:cuenta	_@DD
n:current	B^?J
n:customer	F?Ka
n:cut	a47N
n:cycle	;?He
n:d	0W:S
n:d'ici	b=W9
n:da	T:>Y
n:dagteken	==Bh
n:daily	B<<g
n:dan	=Ra9
n:das	NJ;Y
n:dat	[=TB
n:data	9F:c
n:date	OD9^
n:dated	G5.l
n:datum	78?q
n:daughter's	?LLZ
n:day	SQ9O
n:days	]X;>
n:dd	O<A]
n:de	Q@EW
n:deadline	X2a>
n:deal	5aAM
n:debit	o)B>
n:decide	=@>e
n:decision	:;Md
n:declaration	<Q[L
n:deduction	j;C:
n:deed	<D>e
n:delinquent	g3@B
n:deliver	14ZY
n:delivery	9J/i
n:dem	NP7S
n:den	P1G[
n:dep	AJMa
n:depart	BAGj
n:department	?@XX
n:departure	E>@f
n:deposit	E=Ka
n:des	Ya8>
n:description	>JK_
n:detail	)R_R
n:devolución	<>YN
n:did	9<Ei
n:didn't	@BDd
n:die	E2@l
n:died	DFHa
n:dies	JfI8
n:digital	GCIa
n:dinner	C?WV
n:direct	A8Kb
n:disappear	5_WB
n:discharg	[5<]
n:discharge	Z7?U
n:dishwasher	DBKa
n:district	9J>g
n:dit	TB=S
n:dividend	@IJb
n:do	Z;SE
n:dob	615t
n:document	A<P^
n:does	aCEL
n:dollar	P?Ga
n:donation	@C>e
n:door	;27s
n:dose	.5aP
n:down	?R@Y
n:dr	O<<]
n:draft	N;A[
n:draw	-57y
n:driv	9<aN
n:drive	5_MI
n:driver	UHZ@
n:drop	E<]Q
n:dropp	DDKd
n:dt	cFA>
n:du	2IKa
n:due	a2i4
n:délivré	I;Le
n:e	UVQ?
n:each	R<>W
n:earlier	IVW=
n:earliest	>FWQ
n:early	89Ak
n:earn	E?Fd
n:east	CGIa
n:easter	=BS^
n:eat	S>C^
n:ee	@B@e
n:eerste	BIKa
n:effect	4a/U
n:effective	8<4i
n:eft	<JHe
n:eight	EFHa
n:einddatum	Ai@6
n:einlösbar	;^=M
n:einspruch	EBb>
n:el	JT#U
n:electricity	4SSV
n:email	@BY[
n:emisión	>ABd
n:employment	D>Gb
n:empty	K8NZ
n:enclos	>HQW
n:end	4h"E
n:ended	,B6p
n:endet	Dc-C
n:ending	L]3I
n:ends	"m5I
n:energy	]<=L
n:engineer	:=Bk
n:enrol	@DQY
n:enter	@N<]
n:entro	ZPa-
n:entry	TP;N
n:envelop	;FIe
n:envelope	aJR<
n:er	TV@G
n:erfolgt	;DEe
n:erhalten	:BAc
n:erlischt	CdF;
n:est	TU9L
n:estimat	9HO[
n:et	I8[P
n:eur	U:9V
n:euro	U6>U
n:even	R7D]
n:event	C@_I
n:ever	@YIM
n:every	F7XW
n:everyone	A?@e
n:everyth	B@Cc
n:exam	-7[W
n:examin	C>Hd
n:examination	98aO
n:exchang	AAEb
n:exchange	<?Al
n:exercis	@=Ci
n:exhibit	C@Gd
n:exhibition	EBFa
n:exigible	c?IA
n:exp	)h-C
n:expect	ZB.T
n:expir	#q";
n:expiration	5}7%
n:expire	1nP5
n:expiry	"~,*
n:extend	?_CE
n:extra	=EV]
n:eye	?:aM
n:f	IO?X
n:facture	99?n
n:factuurdatum	ABCa
n:fail	@BHd
n:faire	UZC@
n:fait	A?=c
n:fall	dB/F
n:far	;a@O
n:fare	@OIa
n:faro	KBGb
n:fast	?BBf
n:fecha	U>QM
n:fee	a*%T
n:fees	j8?<
n:fell	E@@a
n:fernfest	??e<
n:file	N<RX
n:filed	=:aM
n:filing	:?f<
n:fill	O;A[
n:fin	E[-L
n:final	XO)M
n:financial	BCJc
n:findet	BEDc
n:fine	[17N
n:finish	"l"Q
n:fire	BN>]
n:first	Y"BY
n:fiscal	EDKc
n:fit	<PCZ
n:fitt	D22j
n:fix	X_?:
n:fixed	;Y4U
n:flat	/S7a
n:flight	96>s
n:fly	2Q[P
n:flying	S>?V
n:follow	O35a
n:food	>ECe
n:for	H5Kb
n:force	2]/N
n:form	F(iA
n:fortnight	P>SP
n:forward	=BYa
n:four	CL7_
n:free	7JG]
n:fri	Y(a=
n:frist	c;?B
n:from	7?0p
n:front	aFDC
n:fund	QV2P
n:funeral	>A@d
n:fällig	PH^;
n:fälligkeiten	aIJ@
n:für	Q79[
n:g	=1Bm
n:game	;DDd
n:garage	SR?P
n:garden	?Q<Y
n:gas	J9WW
n:gate	VT=L
n:gave	P<CY
n:geb	FDHc
n:geboren	?=Af
n:geldig	8X9P
n:generat	BBAe
n:gets	^G?G
n:gett	?JYM
n:gibt	B@TX
n:gift	Q?@X
n:gilt	OT8R
n:give	]E6O
n:given	O>&c
n:go	aA"W
n:goes	UU+K
n:gone	1W<a
n:good	:_"O
n:goodbye	<[FN
n:got	S7ST
n:graag	W>[>
n:grace	kD?1
n:grant	@F8b
n:green	>YVJ
n:gst	HJCc
n:guarante	<f?=
n:guthaben	AJLa
n:gutschrift	@CDc
n:gym	UcG9
n:gültig	0a0T
n:h	NK7W
n:had	Q5F]
n:half	a'MK
n:hall	0IRa
n:hand	M9PX
n:happen	fBD:
n:harbour	?OEZ
n:has	H@Aa
n:hat	GU?T
n:have	]WF;
n:he'll	OB?X
n:hear	H-]R
n:hedge	?<<i
n:held	[/2S
n:her	K)Ta
n:here	aN.L
n:hexavalent	AJCd
n:him	E:VV
n:hire	KO:T
n:his	X2HR
n:history	9CBj
n:holiday	ND4[
n:home	B?Kb
n:honour	WS@F
n:hospice	@B[L
n:hot	>WBO
n:hotel	B<TW
n:hour	E:Jc
n:house	QR>O
n:hrs	>PaH
n:i	OJ2V
n:i'm	8BCh
n:ich	X>BN
n:id	>U^C
n:ie	@@Ad
n:if	U3RP
n:ignore	6DGi
n:ihn	[W=@
n:ihnen	;8>k
n:ihr	1a3K
n:ii	BBHa
n:ill	>JUW
n:impos	BCEb
n:in	:BOa
n:inception	B=Cd
n:income	;CaV
n:increase	>FLe
n:information	^>KH
n:inspect	?<Ag
n:inspection	4AXY
n:install	?@Dh
n:instalment	e,3D
n:insur	8P9[
n:insurance	+L7b
n:interest	9G>j
n:internet	HDCa
n:interview	A<aH
n:into	2G:j
n:inv	>FIe
n:invoice	C)1j
n:isn't	cND?
n:iss	D>Gd
n:issu	"(2~
n:issue	CE3f
n:it	^G@J
n:it's	TeG5
n:item	=KYR
n:itself	V>>U
n:jab	A>YX
n:jan	X;CP
n:january	SG?R
n:je	<Wa=
n:join	248u
n:jour	V@DY
n:journey	C[?N
n:judgment	CJMa
n:just	L7WY
n:k	8^=I
n:kann	ECa>
n:key	Z_>0
n:keys	AbDI
n:kindly	]C_6
n:know	,^e,
n:kommt	A@?d
n:komt	Z?WC
n:kowalchuk	GAJa
n:krijgt	?>Db
n:ksh	a==D
n:kwh	@ZIN
n:können	AWZ=
n:kündigung	6c;I
n:l	@EEf
n:la	VM6T
n:land	Q9<a
n:landlord	[G<M
n:laps	)m0<
n:lapse	9f@=
n:last	HR"a
n:late	OD/[
n:later	RNV@
n:latest	m4M1
n:launch	E<Ic
n:leaflet	HBJa
n:league	<EDf
n:lease	?U3U
n:least	]F=R
n:leav	M@JU
n:leave	?V-c
n:lectur	BJKa
n:left	2T3e
n:leistungsdatum	?DHc
n:les	[E@L
n:lesson	PG%X
n:let	CTa5
n:letter	R1OS
n:letzte	aCGA
n:lhr	GBj6
n:library	MU]<
n:licence	>b6E
n:licens	<aOG
n:lieu	=<RZ
n:lift	N::a
n:like	eST1
n:limit	R=@W
n:limite	dQA7
n:line	6II]
n:link	TN^8
n:lis	GBj6
n:list	,DT^
n:little	BHDa
n:live	D@Gb
n:load	OE@Y
n:lock	2Sd1
n:lodg	H9R[
n:lodge	V;Aa
n:look	M4RY
n:loopt	7Y3P
n:loss	@AGc
n:lost	=[CO
n:lot	Y?@U
n:low	ECFa
n:lunch	BEFa
n:läuft	9b;D
n:límite	cCD?
n:m	6a/J
n:machine	?KJZ
n:made	5/Np
n:mail	"LNj
n:maintenance	ACIa
n:make	]H,Q
n:management	Y>TE
n:manufacturer's	K<Lc
n:mar	Q@@V
n:marri	DCCa
n:mart	CAAd
n:match	:F<g
n:matur	Qa=E
n:maturity	Dh;9
n:me	_1PF
n:medical	C;R^
n:meet	L-"h
n:member	PV6K
n:membership	2a8J
n:menu	;;9m
n:meter	86Il
n:midnight	S^*E
n:mile	@_JD
n:mill	XZG@
n:minimum	IaFM
n:minut	?ACd
n:mise	@BDc
n:miss	G4Qa
n:mon	M-j@
n:monday	S<SU
n:money	o=%<
n:month	ST)O
n:monthly	b=<C
n:more	:TNY
n:mortgage	1VA^
n:mot	:f5J
n:moved	2/aa
n:mr	L,PZ
n:mrs	8<Pe
n:mulhearne	?>Fh
n:mum	?CFb
n:muss	aS>D
n:my	_4MS
n:möglich	?UPP
n:n	=BGj
n:nach	SQX>
n:nacimiento	FEGa
n:name	=J_M
n:net	a;?D
n:new	GJ/_
n:next	QQR>
n:nicht	G]8P
n:niet	=aAS
n:noch	?aBL
n:nominat	?JLa
n:noon	NQa@
n:normally	AB?b
n:northbound	BJKb
n:not	IM=a
n:notary	KbH@
n:noth	@28m
n:notic	AGBc
n:notice	"X*r
n:now	aLFF
n:nr	<:Hk
n:number	S5c?
n:nur	2M4f
n:nächste	3H^H
n:nämlich	ZaK=
n:née	GCHa
n:o	IH?_
n:of	?B<m
n:off	Na@A
n:offence	7;Dl
n:offer	0%Ou
n:officer	EP_>
n:ohne	aCEC
n:old	A99m
n:on	ND<a
n:once	6aRF
n:one	U;3^
n:one's	:@?i
n:online	T1a?
n:only	"VPT
n:op	EL>Z
n:open	1(Lq
n:orchard	AJEb
n:order	:F6i
n:ordinary	B@Ld
n:original	>>Ai
n:originally	=JJa
n:other	J9RW
n:our	T:@W
n:out	5f"T
n:outstand	bDF?
n:outward	DF>f
n:over	._"Y
n:owe	^<>M
n:own	>:WY
n:owner	RA<[
n:p	@VbB
n:pack	>DWU
n:package	MeC9
n:paga	h?A8
n:pago	R:=V
n:paid	TD"Y
n:paiement	bCI@
n:paper	;:8l
n:par	[Q;I
n:para	/Na]
n:parade	B?Dc
n:parent	OJ1X
n:parish	ZF?T
n:park	0N^O
n:part	b4;H
n:party	?:7i
n:pass	,N0d
n:passport	5FR^
n:past	WW=D
n:pate	ICBb
n:patient	@P>[
n:pay	r%"C
n:payable	j"%D
n:payer	VL;L
n:payez	[@DL
n:paying	^??H
n:payment	h""P
n:payroll	;BQf
n:pays	Y::Q
n:penalty	b<<E
n:pencill	CI>e
n:pension	RB:[
n:per	KJ?Y
n:period	:I8e
n:periode	G@Lc
n:periodo	49Et
n:personal	@EAa
n:pfizer	@DAc
n:phone	K7=g
n:photo	R@CZ
n:pick	73[a
n:plac	+6Z]
n:place	?Q-^
n:plan	JaJB
n:plann	P6Aa
n:play	9V;X
n:plot	=XBP
n:pls	gFB:
n:pm	OP]?
n:point	>:WZ
n:policy	%a*T
n:poll	@>>i
n:pool	BK@a
n:por	X<VJ
n:port	@J<^
n:portal	:8dK
n:portrait	DDBa
n:pos	FFKa
n:post	L)Ca
n:postmark	a<7L
n:potato	EHDa
n:pour	Y7VD
n:power	B@Ed
n:premis	8g?C
n:premium	LK7X
n:prend	?a?J
n:prepar	=7<m
n:present	Ji>9
n:previou	69Cn
n:pric	:3<q
n:price	M;*e
n:print	=B=e
n:pro	<MIY
n:process	<:Ek
n:prochain	P@aC
n:produc	BFLa
n:promis	e@??
n:promotion	A9Ig
n:property	V8>Y
n:protect	:e=B
n:prélevé	cGJ=
n:próxima	?XBP
n:public	>EHe
n:pump	O=SR
n:purchas	7JAc
n:purchase	8OFc
n:purchaser	dCH@
n:put	]L:L
n:période	A?Mi
n:q	AB@h
n:quarter	N5=]
n:quarterly	?ZHS
n:que	Z:TD
n:questionnaire	CBe:
n:quid	[C=M
n:quotation	GBIa
n:quote	>;Eh
n:r	C=2f
n:rabi	7EbE
n:race	>FHf
n:railcard	LgI9
n:rais	9GJg
n:ran	>4Dl
n:rate	TT4L
n:rd	S<=V
n:reach	XQ7P
n:read	#EJg
n:ready	?31m
n:real	aJH@
n:receipt	16Pg
n:receiv	7-Bt
n:receive	JV:T
n:rechnung	X@DO
n:rechnungsdatum	8BDf
n:reconfirm	G^@H
n:record	LA1a
n:redeem	AM6_
n:reduc	M_L>
n:refresh	Dd@<
n:refresher	<W>V
n:refund	0=Bs
n:reg	=A=r
n:register	66]a
n:registration	IV:N
n:rego	?f?;
n:rehearsal	@AQa
n:releas	F:Da
n:relevé	7<:m
n:remain	Ie<>
n:reminder	=E?f
n:remit	h35D
n:ren	>WEO
n:rendre	O;d7
n:renew	PR3S
n:renewal	+Y/X
n:rent	R>MR
n:rental	SaF>
n:reopen	?>Ad
n:repair	7X=T
n:repayment	h<;A
n:replac	:W<a
n:replacement	[@MI
n:reply	03Ra
n:report	G@Ac
n:request	;:_N
n:requir	Xc6:
n:reserve	@C?c
n:respond	@BAb
n:rest	QL6V
n:restart	<GCf
n:result	B>@g
n:resume	EDEa
n:retir	C?Ec
n:return	"1qS
n:rev	AABd
n:revenue	QB?W
n:review	*/Um
n:reçu	8EEh
n:reçue	?YAP
n:right	R6ZR
n:ring	G7]O
n:road	>U6W
n:roof	8JWR
n:room	H@TU
n:rosslare	LIEa
n:rota	;?Pa
n:round	Y:MM
n:rs	T=:T
n:runs	>["R
n:régler	a;;F
n:s	,gJD
n:salary	M;EZ
n:saldo	AEDc
n:sale	,(6}
n:same	V?UG
n:sampl	D@>c
n:sans	QUY:
n:sat	I"eG
n:saturday	W1]A
n:saving	Q7@Z
n:saw	C?Id
n:say	Z@X:
n:says	FX3S
n:scan	?<Q[
n:schedul	c62G
n:scheme	9UFW
n:school	G&>m
n:scrutineer	?@g9
n:se	'W-d
n:season	+KP^
n:second	d3.H
n:secretary	@LaA
n:section	@aXA
n:security	N@D]
n:see	D?4d
n:seed	=A;e
n:seen	E<=f
n:seit	85<n
n:send	U<FU
n:senior	?JB^
n:sent	.5Mq
n:sera	T:9V
n:seront	?FCc
n:serv	>8=l
n:servic	4EJd
n:service	)JKa
n:será	@RDW
n:session	J4YO
n:set	S34Z
n:settl	W/4a
n:settle	n659
n:settlement	jCE8
n:shall	C_9L
n:shar	?A]O
n:shed	<TUX
n:sheet	;DVa
n:shift	KO@V
n:ship	X6@P
n:shoe	=G[O
n:shop	JS4[
n:should	8F0r
n:shout	CFa@
n:show	G?7e
n:shut	@OKV
n:si	]A?L
n:sich	@G_C
n:side	9;>l
n:sign	7BJi
n:signature	:ROU
n:since	%")~
n:sind	U<TN
n:singapore	=D^F
n:sit	S>Ga
n:sits	AG?d
n:skip	@FR[
n:slot	<>P]
n:small	@BGc
n:so	cEK>
n:soit	b;T8
n:sold	885p
n:solde	@GIb
n:solicitor	BABb
n:some	DDBb
n:someth	>XRH
n:somit	KaBC
n:son	@WDS
n:sonntag	ADDd
n:sort	[B;Q
n:space	HbI?
n:spare	>@=e
n:special	DBMb
n:specimen	@@Ba
n:spend	3e@M
n:spent	Sh;0
n:sport	AEEb
n:spring	F@Ga
n:spätesten	TX=F
n:staat	8DAg
n:staff	;APa
n:stamp	_;AH
n:stand	6F4j
n:start	=9Hf
n:statement	36@s
n:station	6MWV
n:statu	BJEa
n:stay	.V)^
n:sticker	=V>T
n:still	b1VA
n:stitch	CJHa
n:stop	?v"7
n:storage	>AUa
n:street	3/Rf
n:student	27@q
n:su	RJ8R
n:submitt	I<WQ
n:subscription	Z]B9
n:such	S@FV
n:sum	d>CB
n:summary	@EJb
n:summer	>4aX
n:summon	@F]R
n:sun	:7aJ
n:sunday	^&SO
n:supper	9?Pd
n:sur	]D?F
n:surcharge	eBH;
n:surgery	SB?W
n:suspend	@LG[
n:switch	5aCP
n:table	K@;a
n:tablet	@O]H
n:tag	=YFR
n:take	[5&X
n:taken	S;FW
n:talk	>CAe
n:tank	:?T^
n:tast	=IAe
n:tax	NN.T
n:te	a:3M
n:tea	>CHb
n:teacher	E=WT
n:team	BW^<
n:technician	?@Bd
n:telephone	=AAd
n:tell	*ah&
n:ten	<HFe
n:tenancy	:I;a
n:tenant	9ZOR
n:term	2JDd
n:termin	<@>f
n:termina	MR<Q
n:terminat	3r34
n:terminate	=hT;
n:terrace	>@VU
n:test	&ANj
n:thank	AJFc
n:that	MNa?
n:that's	mM50
n:the	M9WW
n:their	N7Ca
n:them	=YWG
n:then	M9;a
n:there	7S5c
n:they	7g9@
n:third	QF@V
n:this	X"Ba
n:three	bJ<B
n:through	9f"M
n:thru	3^8M
n:thu	>;^R
n:thur	J73b
n:thursday	W6RK
n:ticket	4YIO
n:tiene	=WCP
n:til	@[CP
n:till	N[<I
n:time	^6GO
n:timetable	=8>k
n:title	ECEe
n:to	;^JM
n:today	?@Ge
n:took	B?<d
n:top	MM9X
n:tot	<PIU
n:total	W5;R
n:tournoi	>?Ad
n:toward	?[aB
n:town	U@=V
n:trade	DEIa
n:train	<LBc
n:transaction	M=B[
n:transfer	UE.V
n:travel	IW2R
n:treasurer	_==L
n:trial	5P>[
n:trip	759q
n:trout	O>C_
n:truck	==Be
n:truste	?GEa
n:try	_=?H
n:tue	==cE
n:tues	a;YD
n:tuesday	K*[R
n:turn	KO<[
n:two	OS?S
n:u	aNCA
n:uiterlijk	_@U9
n:uiterste	T>BO
n:um	dB<D
n:und	;8@k
n:under	7P;a
n:unit	3XJW
n:unpaid	_08M
n:uns	:[T?
n:until	4eHG
n:updat	;NE^
n:update	]@FL
n:upto	[_:8
n:usage	FAGd
n:use	:e7N
n:used	,b4T
n:using	<a?T
n:utrecht	E@Ba
n:uw	1]MG
n:v	36Xa
n:va	=PWK
n:vacat	=c?D
n:vaccination	9E^P
n:valable	7X7V
n:valid	'b0M
n:validity	1h4=
n:validité	?c@?
n:valuation	;;UZ
n:value	49]V
n:vence	Tg>4
n:verloopt	=_=G
n:vers	<?VY
n:versement	OD<Z
n:versé	>FEa
n:vertrag	=[AJ
n:vigor	>NA[
n:village	>BUV
n:virement	@GKa
n:visit	A@Fb
n:void	5k<=
n:vom	.:3t
n:von	fZI5
n:voor	OK^=
n:vor	]>AM
n:voraussichtlich	=EJe
n:vos	??Df
n:vote	=G[S
n:votre	O2LY
n:vous	K+[S
n:válida	9V<S
n:vóór	DQe7
n:w	P?WN
n:wage	O9=Y
n:wait	a9SC
n:walk	GCGc
n:want	g'ED
n:ward	:<Cl
n:warranty	>_9H
n:was	,#8~
n:wash	AW>Y
n:water	8:Cl
n:way	:AFi
n:we	Z7JO
n:we'll	V>TJ
n:we're	HU:Y
n:wed	R2f<
n:wedd	Z<WF
n:wednesday	X<TK
n:weds	Q@_C
n:weekend	B<Hg
n:well	NX@P
n:went	55Eq
n:were	G9>d
n:which	P@_J
n:who	E4O]
n:will	BT<X
n:wind	<YBO
n:window	Q?6Y
n:windscreen	GeD;
n:winter	87>n
n:wiped	>YGO
n:wir	NI2Y
n:wird	CH4a
n:withdrawal	_?JE
n:within	]?>K
n:without	f0WI
n:won't	9TBa
n:wordt	S7>Y
n:work	)XJR
n:workshop	K@Ia
n:worm	C@WR
n:would	:23p
n:writ	8^V7
n:write	=Eg;
n:written	LD@]
n:wrote	BHMb
n:wurde	>=Gg
n:wurden	AHFa
n:xx	K?J]
n:y	MY=I
n:year	CT"Z
n:year's	?UEW
n:yes	><Ic
n:you	L3:h
n:you'd	FD@a
n:you'll	%a5n
n:your	S6C^
n:yourself	aF@E
n:zahlbar	]02Q
n:zahlung	Y7=R
n:zahlungsziel	eCE;
n:zaterdag	BFBb
n:zeitraum	:8Fr
n:zone	4S>_
n:zu	aACB
n:zur	@=YU
n:{x}	Jd+K
n:£	l*'?
n:à	TXG=
n:échéance	UO7N
n:été	:8?l
n:überweisung	Z:8R
n:€	i"#H
p:!	65Qm
p:#	l75R
p:$	z&"F
p:%	?C%k
p:;	J+O]
p:?	"GiR
p:a	8[MU
p:ab	'PSa
p:abc	EbJ@
p:abgerechnet	aG;C
p:abiodun	PaJ>
p:ablauf	FAEa
p:able	BLaD
p:about	"SpD
p:above	JT<R
p:abroad	<YaG
p:accept	FH-g
p:accident	A?Ea
p:account	X+AY
p:action	BO@^
p:activa	J?Oa
p:add	J;RZ
p:added	O@AX
p:addres	FY6T
p:adebayo	H@Ka
p:adjust	?;[Y
p:adjustment	CGLa
p:administrator	EF=f
p:admission	T61_
p:admit	BFJb
p:adult	K^<K
p:advance	^6/O
p:advice	:?Hl
p:ae	DW@R
p:aeaf	hFN7
p:affect	@FU^
p:afterward	=aXB
p:afvalstoffenheff	CGJa
p:against	@X:Z
p:age	>;=h
p:agency	VX@C
p:agent	FbCB
p:agm	aAQA
p:ago	GdG<
p:agre	[YI@
p:agreement	:J^O
p:ahead	3AiL
p:aid	?]c5
p:al	RN9S
p:alarm	<Q]<
p:all	D4Sb
p:allotment	W>ZI
p:allow	X_G>
p:allowance	=_OG
p:almost	6YGY
p:along	9S=]
p:already	1[7l
p:alto	FIDa
p:am	.NeN
p:amount	Y5PK
p:an	5a8]
p:and	H?Ga
p:anke	5RTU
p:anniversary	CbEA
p:answer	N;L^
p:antrag	>FEd
p:anx	I?Mb
p:any	"2=~
p:anyone	<O;a
p:anyth	>UXJ
p:appeal	9E;k
p:appear	R<SV
p:appli	RO9T
p:applicant	5GW^
p:application	K;ZQ
p:apply	<@Ob
p:appointment	MG8^
p:approv	)8Rr
p:apr	B<Ih
p:aprobó	eIB<
p:area	?D@h
p:around	=B_M
p:arrang	GaJB
p:arrear	h59>
p:arreglar	eIB<
p:arrive	J].S
p:arrivée	FHHa
p:as	K/S^
p:ascensor	eD@=
p:asks	DY@V
p:assessment	f,BH
p:assignment	BaBD
p:assistance	=SRW
p:assur	?]JF
p:at	=LfE
p:attend	44[a
p:attestation	D?Fc
p:auction	C?;g
p:aucune	?@De
p:auf	U#FZ
p:aunt	PZ;G
p:auto	SJ6T
p:automatic	eFG;
p:automatically	W8Ga
p:autopay	Q?JW
p:autumn	:KBf
p:aux	CDIa
p:avant	A1aI
p:average	ECMa
p:avi	IDJa
p:avis	R=BW
p:avoid	8I]Z
p:avon	JDa9
p:award	"U<k
p:b	=VTK
p:baby	>aYD
p:back	A"No
p:bad	PV=U
p:badge	F^6K
p:balance	E;5e
p:balcony	=DDf
p:ballot	@DTT
p:band	R@DW
p:bank	O(Mc
p:bankverbindung	C@^H
p:barclay	?DAc
p:barn	LbK>
p:based	HEKa
p:basic	??Lh
p:batch	E=@g
p:bay	L:Ac
p:be	?MgB
p:beach	HFFa
p:beaten	?[DN
p:beatrix	L@d@
p:become	BHDb
p:bee	?aR<
p:been	;gGL
p:before	d==I
p:begin	aCIG
p:begun	@DIb
p:behind	d=UA
p:bei	6:Ya
p:beitrag	h@D9
p:beitragsrechnung	GAFb
p:bell	TG9V
p:below	Y<OM
p:beneficiary	@<Ij
p:benefit	39Gu
p:bent	?DWV
p:berechnen	i=Y2
p:bereit	>CEd
p:bergsig	FV;_
p:berth	P7Bc
p:bescheid	CACe
p:bestätigen	>M=b
p:betalen	eB@>
p:betrag	I5_O
p:beträgt	eA>@
p:better	@VCZ
p:between	H;SZ
p:bewoner	AD@e
p:bezahlt	K>C]
p:bic	@FHc
p:big	LV=Q
p:bij	H9aH
p:bike	DMa<
p:bill	s"2J
p:birth	-VUO
p:birthday	=R>a
p:bis	?AO[
p:biscuit	G:^T
p:bit	[D=Q
p:bite	hIK9
p:bitte	Q0TP
p:bleibt	P?Fa
p:block	N<MZ
p:blood	.F[W
p:blue	K_?I
p:board	e.LE
p:boat	>XDP
p:bonjour	1ZYI
p:bonu	7@Og
p:book	M,WZ
p:boot	CIMa
p:born	1=Qa
p:borrow	eBC>
p:both	R=QR
p:bought	=|%(
p:bowl	TSc5
p:boxe	?TOS
p:branch	.TVS
p:brandt	Ba/P
p:break	dW79
p:breakfast	C>aR
p:bridge	a>DJ
p:brigade	CEKa
p:bring	@;aS
p:broadband	@ZMM
p:bronwen	?JIc
p:brother	_@<K
p:brought	L^@H
p:budget	^C]=
p:builder	[WK>
p:bundle	@^a8
p:bureau	HE>a
p:burial	fJC9
p:burn	EKCa
p:bursary	=BAh
p:bus	X^7;
p:busines	aXP<
p:but	sHC2
p:buy	7+Iu
p:buyer	D=@d
p:by	Q7OX
p:c	<UMT
p:ca	<PTV
p:cactu	I@Gc
p:cada	:IEf
p:cadeau	;[GP
p:cake	@QG[
p:callum	@?Fe
p:came	LdDA
p:camp	^?KE
p:cancel	4RYO
p:cancell	-Q3o
p:capital	ZJ@J
p:car	WC8U
p:card	<q9E
p:care	>GYT
p:carer	=]^<
p:carol	K9Ta
p:caroline	H?Ob
p:carri	;T[E
p:carry	bEN>
p:carte	.gV;
p:case	,Z0e
p:cash	R@DU
p:cashier	7<3|
p:ce	=79k
p:cellar	>a=Y
p:center	IAJc
p:centre	7DU[
p:century	@]Y=
p:cert	Fa@A
p:certificate	"aNU
p:challan	>LKc
p:chang	S2?_
p:change	FY>Q
p:chapel	AFIb
p:charg	XB=U
p:charge	w-F8
p:checkout	LEHa
p:cheque	m3M3
p:chf	XL>K
p:child	d?M?
p:children	<NUV
p:choose	9;cQ
p:chose	]:EI
p:chosen	TU@K
p:christma	[G?P
p:church	gB:>
p:circulation	GCJa
p:city	9SGU
p:civic	HAJb
p:claim	"9do
p:claimant	>>Mc
p:clas	9aQD
p:class	C[<Q
p:clause	IZ>S
p:clean	A3Pa
p:clear	bA:H
p:clearance	ZP@I
p:clinic	7EUV
p:clos	7<Va
p:close	a95O
p:cm	9A]V
p:co	AN8^
p:coat	L?@d
p:cobra	@AEb
p:coche	8Y>X
p:code	;%@}
p:cold	T<ZH
p:colin	GKJa
p:collect	O=Aa
p:collection	aA:B
p:college	AY;S
p:collision	D<Lh
p:com	Z8BN
p:come	a9JI
p:commenc	?[VF
p:commencement	=QGU
p:commission	3M;k
p:company	<QJ[
p:compensation	6BFl
p:complaint	?AJc
p:complet	4R:a
p:complete	@WGN
p:con	UW;I
p:condition	CB>d
p:confidential	DAFb
p:confirm	+[@c
p:confirmation	:8=s
p:congratulation	8BPj
p:contact	@^HJ
p:continuou	H@Hb
p:contract	Mg/@
p:contrat	;f0K
p:contribution	^P8C
p:contrôle	FBFa
p:convert	GFHa
p:copy	AT9]
p:corn	CE=d
p:corner	a@>S
p:corporation	G@Mf
p:cort	ECFa
p:cost	t6?6
p:costume	eIB<
p:cotisation	e:;B
p:cottage	R[@F
p:could	]5CQ
p:council	[<;T
p:count	V<VK
p:counter	cA?F
p:country	:<Xd
p:coupon	M2<l
p:coupée	>AaM
p:course	aNX6
p:court	a>DK
p:courthouse	EJa@
p:cover	Qi1>
p:coverage	Kh;:
p:cr	/D9q
p:crane	FFFa
p:credit	LG"d
p:cros	=ZDQ
p:cross	EEGa
p:crown	[7KK
p:cs	;=Bn
p:cuenta	?FGb
p:current	FJ6a
p:custom	SA>Z
p:customer	_<)U
p:cut	KA3d
p:d	Sa&F
p:d'activité	9EZa
p:da	CR@X
p:damage	FHAa
p:danach	NY@M
p:dann	a@;J
p:das	Z1MS
p:dass	J9Bb
p:dat	ADEb
p:data	:T?W
p:date	lZ,8
p:dated	AD@g
p:datum	729r
p:daughter	F@Cd
p:day	Q%YX
p:days	L_P?
p:dc	hFN7
p:de	>FWW
p:deadline	>BIg
p:dear	*K][
p:debit	g7N>
p:debt	i5N7
p:december	QJ3X
p:declin	cE@B
p:deduct	O@CU
p:deduction	R?YI
p:del	e"X;
p:delay	@BEd
p:delight	7CNb
p:delinquent	9FBk
p:delivery	J?=_
p:delorme	@?Id
p:demand	j>A8
p:den	@PA]
p:dental	RI=X
p:dep	HEFe
p:department	<2Ir
p:departure	_B@E
p:deposit	e8<K
p:depot	R=IZ
p:der	A<Oa
p:dermot	AFcB
p:des	E*aT
p:description	AMNb
p:deshalb	O=ZJ
p:designation	@CMd
p:detail	5DY[
p:deux	BEHa
p:deze	GE=e
p:dhr	GEJa
p:did	L]>H
p:die	U@MO
p:diese	>=aU
p:diesel	KX>S
p:different	@Ge:
p:digital	XP@Q
p:dinner	;[=[
p:dir	M>[K
p:direct	Y0RK
p:directly	@JGb
p:director	=AZZ
p:disclosure	DEIb
p:distribution	@GNb
p:district	F?TW
p:dit	W?RH
p:divid	KG=[
p:dividend	2?Tg
p:dl	@^DG
p:dlamini	@GLe
p:do	<5bU
p:dob	5_2N
p:doc	BAKd
p:doctor	N8UU
p:document	K]R?
p:doe	HABc
p:does	:RHW
p:doesn't	b;U<
p:dog	E[;N
p:doing	<RaF
p:dollar	EZ>O
p:domain	>X@M
p:door	<4Ij
p:dose	28Se
p:dossier	V?UE
p:down	Z?.T
p:dozen	I>Mc
p:dr	?1;q
p:draft	]8VJ
p:drain	T><V
p:draw	@<7m
p:drawn	N>SQ
p:dres	P>L^
p:drive	3IeF
p:drop	]=FM
p:du	P6:c
p:due	],NL
p:dues	[8TE
p:during	ZP>L
p:duty	k?::
p:dwayne	?_GD
p:día	4:^R
p:e	DH'e
p:early	V>=T
p:earn	6XUP
p:earning	<?Lj
p:east	;<Qk
p:easter	=CKb
p:easy	X>[>
p:eat	@X?Y
p:ee	CHMa
p:eee	AGId
p:een	LA?^
p:eerste	DBCa
p:effect	8J@i
p:effective	<j,A
p:ein	NI/Y
p:eine	<O@b
p:einkommensteuer	EEKa
p:either	F@>d
p:el	^A6O
p:election	??bD
p:electoral	IBHa
p:electric	.OEe
p:electricity	]C@L
p:eleven	BaRI
p:eligible	<KLf
p:else	>UKV
p:emil	aK=G
p:employ	R?RV
p:employee	+%B~
p:employer	54]^
p:employment	0BRd
p:en	I;La
p:enclos	P*TW
p:end	Ng8>
p:ende	?XV?
p:ended	B@R^
p:endet	9<Id
p:endorsement	KaM@
p:ends	R]F@
p:endur	DFIa
p:energy	KY?P
p:engineer	R@VN
p:enjoy	W=L]
p:entro	W=<X
p:entry	_H5J
p:equipment	H]W?
p:er	P=LV
p:erhalten	A=>f
p:erreur	a>;H
p:error	=CBe
p:erstattung	<FGd
p:es	E7Jf
p:essensgeld	bDK?
p:est	T,>Y
p:estimada	1Y>V
p:estimado	;XDV
p:estimat	e:=B
p:estimate	Q4?b
p:está	Q@ES
p:et	;XNO
p:eur	k"GG
p:euro	g)5M
p:even	M=^G
p:evening	cFL>
p:event	7GFb
p:every	/C>t
p:everybody	@E]N
p:everyone	7VLY
p:exam	O<SS
p:examination	h=;;
p:example	5[:O
p:exception	EKEa
p:exces	BB?d
p:excit	bGL?
p:exemption	?ZKK
p:exigible	RA@a
p:expect	?>k6
p:expens	H@D]
p:expir	J_/K
p:expiration	?gC<
p:expire	?[YE
p:expiry	/j0<
p:extend	-m1C
p:extension	aCBE
p:extra	VG@R
p:eye	EK@a
p:eyes	=?U[
p:f	4Q/d
p:facture	a?CN
p:fairbairn	K?Nb
p:fall	a?>H
p:famili	[4VJ
p:familie	OX>K
p:family	MOa@
p:fancy	=>RZ
p:far	aN@C
p:fare	K?ZN
p:fast	4]AR
p:favorable	@M@[
p:fd	?TLU
p:feb	eKA<
p:fecha	KT;O
p:fed	FGNa
p:federal	AIJd
p:fee	kG*A
p:fees	k".I
p:femi	CH?a
p:fence	YX;F
p:ferreira	7PKa
p:fetch	Y@XD
p:fiesta	LAMa
p:file	T]:H
p:filing	X?F^
p:fill	V;4c
p:final	?J@f
p:finance	aC>D
p:find	WN>Q
p:findet	=>S]
p:fine	b5LF
p:fire	1aY@
p:first	^+PL
p:fish	=X<X
p:fitnes	?e?F
p:fitt	B.Aj
p:five	U^.B
p:fix	@_LG
p:fixed	Xj?/
p:flat	Z]-C
p:flexible	>>bF
p:flight	C2Ld
p:flood	>L:h
p:flue	P@IX
p:food	6Y]D
p:form	B+hF
p:fortnight	dPC:
p:foster	@V@X
p:found	JY@O
p:four	FR3a
p:free	115~
p:freeze	FD?a
p:fresh	@DZP
p:fri	C=[N
p:friday	>1Bl
p:fridge	9SYJ
p:friend	UN7R
p:frist	YG@O
p:from	6aGP
p:fully	5DUa
p:fund	f6>E
p:funeral	bJE=
p:furniture	@FJa
p:further	;6Vc
p:fällig	CFDa
p:g	=S>Z
p:g'day	>R[J
p:galette	@ECf
p:garage	UL>S
p:garden	>MYS
p:gas	6ZSL
p:gate	T6[D
p:gavin	ADJc
p:geb	HGGa
p:geboren	BAFd
p:geehrte	?Y:R
p:geehrter	<X?Q
p:geld	GDBc
p:gemeente	EGEc
p:general	5O?e
p:gentile	3BS]
p:gentle	ZXE>
p:get	)Q,m
p:gethin	?SMX
p:gets	a9HG
p:gett	7[SL
p:gift	-h0I
p:giro	]F[;
p:given	GQa=
p:giving	D=T[
p:glas	AKHa
p:glass	K@US
p:glycin	HBKc
p:gmbh	>@Cc
p:go	V:SN
p:goes	K6J^
p:going	F]3U
p:gold	H>Ne
p:golden	DFGa
p:gone	D>:g
p:good	?dBJ
p:got	=CWZ
p:govern	>IKa
p:grant	@S7a
p:grati	9KOY
p:ground	a<TE
p:grupo	?F?e
p:gst	V?6[
p:guarantee	>XYG
p:guest	=@VZ
p:gunsten	I>D]
p:guten	:W=S
p:guthaben	)6So
p:gwen	?JGa
p:gültig	9f<?
p:h	U8aF
p:ha	MA8[
p:haben	I]0N
p:had	_a=8
p:half	j1*J
p:hall	MLg:
p:hallo	KdAA
p:halv	eHH<
p:hannah	EBEd
p:happen	aBKJ
p:harbour	?MRY
p:hard	CBAc
p:hart	AIOb
p:has	TO3T
p:hasn't	Uc;9
p:hasta	A;:h
p:have	8RaL
p:haven't	=jS9
p:he'll	=GYT
p:head	kP:6
p:health	K]Y>
p:hear	6BS_
p:heard	L]U>
p:heat	;a;_
p:hebt	BACd
p:hedge	JQ@W
p:heeft	U;;Q
p:held	a5LR
p:hello	0ie4
p:help	,VFd
p:her	_M@I
p:hereby	TEa<
p:herr	3f8E
p:het	aSW0
p:hi	BUg=
p:hiermit	:W@R
p:high	^:@M
p:him	R<6a
p:his	a9>P
p:hiya	H]?M
p:hoa	bET>
p:hobart	V@F]
p:hola	2e@C
p:hold	X=PP
p:holder	6c/E
p:holiday	S/VV
p:home	N9^M
p:honda	G9Nh
p:hope	PQ@Q
p:hospital	aD2K
p:host	?UKR
p:hotel	:;<p
p:hous	R4EZ
p:house	PG=X
p:household	H9TY
p:hr	;DAe
p:hull	HDEa
p:hut	><_M
p:huur	W?SI
p:huurcontract	@VDQ
p:hyde	MBKa
p:i'd	^@;M
p:i'll	[U:G
p:i'm	aILB
p:i've	[ZS8
p:iban	>AEg
p:ich	Y[6?
p:id	1]UJ
p:if	V)Ia
p:ignore	CIEa
p:ihnen	,ZKX
p:ihre	4eFP
p:ihrem	7RNY
p:ihren	?V?a
p:ihrer	<X=R
p:ik	]?>F
p:im	PaCB
p:important	A@Kg
p:importe	Z@[=
p:impos	YEX?
p:inc	B7Bk
p:incident	E?Kd
p:includ	]M:K
p:income	?8Ra
p:inform	aUF:
p:information	0E3k
p:infringement	HEHa
p:inspect	:]JG
p:inspection	5TIW
p:install	:X@X
p:installment	KP;V
p:instalment	xL,&
p:instead	5ZTQ
p:insur	<Y=S
p:insurance	>b-I
p:insurer	]FW?
p:int	<CIe
p:interest	M@=_
p:interim	<DIe
p:internet	?XMQ
p:interview	]IR@
p:interviewer	DHaC
p:into	UL]=
p:inv	S7?T
p:investment	B<Jh
p:invit	<ZYD
p:invitation	CT@X
p:invoice	h#"H
p:ip	AJMb
p:iqbal	IAKc
p:iron	VD@P
p:is	Z=HP
p:island	DBMf
p:issu	Yb@9
p:issue	Ti*5
p:it'll	@XDR
p:it's	ITj7
p:item	F@XQ
p:its	C<:k
p:itself	?@Na
p:j	,CPb
p:jab	=AAd
p:jahr	^>DG
p:jan	lHE6
p:january	b43M
p:je	:PK[
p:jess	>LNc
p:job	3E=j
p:john	8;Fn
p:join	(;]Z
p:joseph	@DEa
p:journey	D>If
p:julie	J@Ma
p:jullie	<9ZS
p:july	@@Z]
p:june	P>>_
p:junior	a@XB
p:jury	:4][
p:jusqu'au	M_7?
p:k	JZ.K
p:ka	?HJ^
p:katz	IDJa
p:keeper	aF[?
p:kein	UZH@
p:keine	>DKd
p:kenneth	HEGa
p:kestrel	GEIa
p:kettle	HIFa
p:kia	?IXQ
p:kids	C=YW
p:kind	LV=O
p:kindly	S:MS
p:kit	?URS
p:kitchen	LA6a
p:kl	:]>I
p:klaar	7EW]
p:km	^IY:
p:know	=ZPO
p:kommt	CS@R
p:konto	;@U]
p:krankenkasse	@DBa
p:krijgt	09Te
p:ksh	m%"G
p:kw	>ABk
p:kwabena	FFIa
p:kyc	?B_R
p:küche	XYF>
p:kündigung	:W7V
p:l	,KMf
p:la	a1VB
p:lab	=K_N
p:labour	<[LW
p:ladi	aH<E
p:lady	>MJb
p:lamb	DCIb
p:lantern	?D<i
p:laptop	FD>a
p:large	=@[V
p:las	37_Q
p:lastschrift	IGEa
p:late	U.NQ
p:later	00Sj
p:latest	49Nl
p:law	?SDY
p:lawn	E>?d
p:le	O>bC
p:leak	UVT@
p:learn	CECd
p:lease	"h-R
p:leave	>]]A
p:leclerc	Sc??
p:lee	CIIa
p:leed	=CbF
p:left	DqA8
p:legal	?@Af
p:leider	UOX<
p:lender	R?@[
p:lens	CaHB
p:leo	_H]:
p:les	a1UF
p:less	J77g
p:lesson	e*5H
p:let	fJ3A
p:lets	=eDA
p:letter	O>PR
p:letting	G<Kf
p:levy	d20G
p:lhr	HDa@
p:liable	jAC7
p:library	MJbA
p:licence	?c=E
p:lidl	DEFa
p:liebe	Z+aD
p:life	8_IP
p:light	<S?X
p:like	LHb=
p:limit	U[<L
p:lindqvist	DK9_
p:line	>2Gl
p:ling	BEGa
p:lis	GCaA
p:lisbon	H@Hc
p:list	+:ea
p:litre	CBIa
p:little	O-.b
p:loan	Q:aK
p:local	C?Id
p:location	B_@F
p:lodg	BJaD
p:lodge	DJIa
p:log	BH?a
p:long	NY<K
p:look	<cPF
p:lost	S=DT
p:lot	a80T
p:lots	_Ha:
p:lovely	8P]N
p:lover	>FIc
p:low	:T@Z
p:lower	N:TU
p:loyer	K@C[
p:ltd	B1=p
p:luck	DLAa
p:lump	?HJd
p:lunch	K@PY
p:lund	DN=Y
p:luzern	JBOb
p:läuft	@dC=
p:m	>NWT
p:macht	RD?W
p:madame	ET,V
p:mahnung	DFFb
p:main	R7VS
p:maintenance	i1;>
p:make	;L>d
p:making	Q:WQ
p:male	E8El
p:malik	HaFA
p:man	IN;_
p:management	EFGa
p:manager	LAKa
p:mandat	;_EF
p:manoel	ECFa
p:many	79cM
p:marco	?>>f
p:margaret	Dd5G
p:marisol	Fc?A
p:marital	F?=b
p:mark	;UDY
p:mary	?HCd
p:masern	HFJa
p:mastercard	^>ES
p:mat	;AYb
p:match	VA;[
p:mateo	[>HL
p:material	:CGi
p:maternity	6KMc
p:math	BIGa
p:matter	X:XI
p:matur	5XaD
p:maturity	:ZLP
p:maximum	CK@a
p:may	<IRY
p:mdm	QT>R
p:me	[9JQ
p:medical	;TDW
p:meet	B,s3
p:mehr	EZ@S
p:member	IGaI
p:membership	Vd;9
p:mend	EHf;
p:mendez	ECFa
p:menon	N=Od
p:merci	?>XV
p:message	@<Jk
p:met	3;]W
p:meter	Z.CW
p:method	T6YK
p:mevrouw	VZ@E
p:microsoft	NANa
p:midnight	?4aN
p:miete	>?aE
p:mieter	BGIa
p:mileage	@EJc
p:mill	[A[@
p:millbrook	@EGe
p:million	AKNa
p:milner	FHCa
p:min	cFHA
p:minimum	YI7M
p:minut	-?>t
p:minute	FKBc
p:miss	J3Gc
p:mit	-GSd
p:mme	9WUJ
p:mobile	fU>:
p:mois	>AWZ
p:mon	55ZX
p:monatlich	@HKa
p:monday	CL5g
p:money	]<>P
p:monsieur	@^/M
p:month	VL0V
p:month's	V@AV
p:more	]_=>
p:morn	2R[N
p:mortgage	<WLR
p:moss	ABIf
p:most	O=OW
p:mother	GCHa
p:mother's	JDLa
p:motor	=[<Z
p:move	HJ=f
p:moving	.]A_
p:mr	)RWZ
p:ms	)IV^
p:much	a;HI
p:mulhearne	Ga8H
p:mum	BUc=
p:mumbai	I<Fg
p:mump	HFJa
p:music	@aYB
p:must	^YM:
p:mutuelle	U;:[
p:möglich	=B@f
p:n'est	?aDI
p:naar	NUW?
p:nach	a9>G
p:name	6JE_
p:national	;X@Q
p:natural	cAK=
p:nd	P;:X
p:ne	IR=V
p:nearly	Fq36
p:nee	=IMd
p:need	0HaZ
p:neft	@H[Q
p:neighbour	79Vb
p:net	X(0V
p:netto	6ADk
p:neue	@BN]
p:never	b[86
p:new	H"Jl
p:news	5UaK
p:nexgen	@a7F
p:next	M:aQ
p:nf	9><g
p:ni	<BBe
p:nicht	V<d3
p:niet	S.aI
p:nieuwe	=BHf
p:nil	MB4_
p:no	-dLQ
p:noch	aVD8
p:nog	Z[4?
p:non	U99V
p:none	T9FX
p:noon	99Le
p:noreen	RcB<
p:normal	BD>e
p:northern	=@YX
p:not	JY3V
p:notary	==Wc
p:note	SNV@
p:noth	9HAe
p:notic	NJ6[
p:notice	M0Ga
p:notre	Y]4>
p:nous	;PbE
p:november	eCA?
p:novembre	^?CH
p:now	aOM:
p:nr	1b9P
p:number	Ya2?
p:numéro	?jE7
p:nur	76Ji
p:o	HE6_
p:ob	ADJb
p:ochoa	RbB:
p:october	e?@C
p:oe	KJHa
p:off	@,3}
p:offen	g:=>
p:offence	J7SZ
p:offer	3?Hk
p:offerte	:V=V
p:oh	?DGg
p:ohne	@UFZ
p:oi	?SMX
p:okonjo	>dJ=
p:old	:LXW
p:oluwaseun	>^FI
p:once	SC3Z
p:online	V3ZF
p:only	<@)o
p:ons	>H[M
p:oops	eBD?
p:op	;S@^
p:open	K"WZ
p:optician	=L_D
p:option	KO@^
p:or	8(a]
p:ora	?IXQ
p:order	U"=b
p:org	IENa
p:ort	;:Bo
p:other	W10^
p:otherwise	@=;j
p:our	a?GI
p:ours	@VWN
p:outside	Ua;@
p:outstand	Y*TL
p:outward	M]<H
p:overdraft	RW@K
p:overdue	b89G
p:overstay	C>Kd
p:owe	]K9L
p:owed	=?<j
p:owing	[28V
p:own	:H>k
p:owner	bKBC
p:oyelaran	GBHd
p:p	=aOM
p:pa	7oB5
p:paciente	O@KX
p:pack	Oa1F
p:package	@[JQ
p:paga	X=>Q
p:page	b"<U
p:pago	eBD>
p:paid	QF4_
p:paiement	aFDC
p:panel	DbDA
p:papadaki	EHHa
p:paper	a/SC
p:par	QW*O
p:para	[99M
p:parade	@ZIJ
p:parcel	K@PW
p:parent	K%lA
p:parfitt	J@Ma
p:park	=]MK
p:part	kJa)
p:parte	BGGa
p:parti	?GIe
p:participat	DFIa
p:partir	<F>h
p:pas	XI4P
p:pass	5kC@
p:passport	:YGR
p:passé	EB@b
p:patient	A;Qa
p:patron	AG=f
p:paul	DCJb
p:pavilion	KKaA
p:pax	CGGh
p:pay	a"JX
p:payable	>"_[
p:payer	_9W@
p:payment	{=</
p:paynow	>>XX
p:payout	:DGg
p:payslip	;JOf
p:penalty	W,PP
p:pennant	BFJb
p:pennine	=?Hi
p:pension	G-6l
p:people	Z@ZA
p:perform	:?aZ
p:permanent	P@Oa
p:permission	DbK?
p:permit	CkF8
p:person	C41o
p:pesa	BF?d
p:pet	PE:a
p:peter	AE@f
p:phone	Y?QK
p:photo	7IaG
p:photograph	@BZX
p:piano	UE?X
p:pick	C7aS
p:pizzeria	F@F_
p:plac	FDBa
p:plan	HcV7
p:plate	IcQ;
p:platinum	FCJb
p:play	;T?a
p:plaza	I=aE
p:pleas	@DGd
p:please	D"eR
p:pleasure	@9>p
p:pledg	^@BK
p:plot	_<OG
p:pls	bGCB
p:plus	B(If
p:pm	'FmK
p:po	cPG>
p:pocket	bV=:
p:point	GY?O
p:policy	8lAA
p:policyholder	?CHd
p:poll	?F[K
p:pool	;;8o
p:por	^66Q
p:port	DEMa
p:portion	W@7T
p:pos	CE<e
p:possession	@YZC
p:pound	e:P3
p:pounder	AADe
p:pour	a/AV
p:pp	=FFg
p:practice	GEHa
p:practis	I_U=
p:prairie	@UBS
p:pre	@::m
p:premier	CDCa
p:premis	@eD>
p:premium	f]"5
p:prepaid	7d?C
p:prepar	R^F?
p:pres	VD@R
p:prescription	7^MR
p:present	2IJa
p:president	?@Hi
p:prev	DKKa
p:previou	0<Hv
p:price	<;%r
p:prime	C@VX
p:principal	:^XE
p:print	I6TZ
p:private	YS@J
p:prize	H??^
p:process	7ZFU
p:produc	@HLd
p:product	>SCW
p:program	9:=m
p:propane	GIIa
p:property	]V8@
p:proprietor	>^JK
p:protea	_UM=
p:protection	IP?U
p:provider	<_EE
p:provision	aJL?
p:pruitt	Q>BV
p:prämie	=VHW
p:préstamo	W=_:
p:pt	BILa
p:pta	[GR@
p:pty	HCIa
p:public	97Ue
p:pump	9XZI
p:pune	@]HM
p:purchas	=a:P
p:purchase	Q9F^
p:purpose	?6Hm
p:pvt	H>Jc
p:póliza	JW=P
p:qty	HKCa
p:qualify	>UMX
p:quarter	a75N
p:que	Jf.C
p:question	6;P_
p:quick	U^A?
p:quickborn	FIMa
p:quintero	G?Nc
p:quiz	@E@b
p:quot	@LIc
p:quote	GBAa
p:r	q%4G
p:ra	CDAd
p:rabi	8IfA
p:rack	OF>Z
p:rais	bGCB
p:rappel	Y@TA
p:rate	M_1J
p:ratenkauf	@CAd
p:rather	^<b7
p:rawcliffe	RY?G
p:ray	:KTY
p:rd	dL=H
p:re	[O@H
p:reach	UQ7O
p:reader	;C;f
p:ready	^4b3
p:reason	94Td
p:rec'd	bBFC
p:recall	8;aV
p:receipt	D/Je
p:receiv	N77e
p:receive	>NJa
p:rechnung	H2:h
p:rechnungsbetrag	eDI<
p:recibo	ZC?J
p:reckon	EAIb
p:reconduit	@[>P
p:record	=OJ[
p:red	GZ@P
p:reds	FDJa
p:ref	8MCb
p:reference	YG=J
p:refill	HaL=
p:refund	3-Qo
p:reg	9_@I
p:regal	CDIa
p:register	>HQY
p:registration	^d38
p:registry	CHEa
p:regret	RL@R
p:regular	aDG?
p:rehearsal	::El
p:reimbursement	KaLA
p:releas	=DDf
p:relief	<GNe
p:remainder	@YaA
p:remboursement	<GHd
p:remedio	F@Dc
p:remember	@PWT
p:remind	bHEA
p:reminder	kN1;
p:remov	=EEc
p:removal	CELa
p:renew	Ub1D
p:renewal	aX6>
p:rent	x?63
p:repa	dEG;
p:repair	X=XN
p:repay	a=>F
p:repayment	k<=:
p:replacement	R@<Y
p:reply	:>5k
p:report	</aV
p:representativ	CGEa
p:republic	@ACi
p:request	G(S[
p:reserv	f6[5
p:resident	3S7_
p:residential	DCCg
p:resort	FDKa
p:respondent	=GEd
p:rest	L>XM
p:restart	_?=J
p:reste	ca42
p:result	S@UM
p:retain	F_?F
p:retir	=OZK
p:return	Z@LG
p:revenue	[?DP
p:reçu	R>AY
p:ridzuan	DFGa
p:river	=:>h
p:rm	K@Ca
p:roll	=J6c
p:roof	U@AY
p:room	HMa@
p:rosalind	Bg@<
p:rose	?HKa
p:rota	?GWZ
p:row	<RUR
p:rs	i>-E
p:rue	C;Ta
p:rule	fS:8
p:rush	H@@b
p:règlement	@@@f
p:réglé	BA<f
p:régulariser	HG>_
p:röteln	HFJa
p:s	0QIa
p:s'élève	eLM;
p:sa	EBJe
p:sacco	?KHb
p:safe	<@Ae
p:safety	9^PF
p:said	dS,>
p:salary	95Cm
p:saldo	H<D^
p:sale	Q'La
p:salina	DAIc
p:salty	H?Ob
p:same	;KY[
p:san	TS[<
p:sanz	CAHc
p:sat	G4QZ
p:satisfactory	D@;g
p:saturday	?4ZZ
p:sauf	_87P
p:save	Q>6[
p:saving	1ACo
p:say	6aRI
p:says	R3GZ
p:sc	TP:S
p:scan	[@a;
p:schedul	>9Ua
p:schedule	bI=F
p:scheme	^>6M
p:scholarship	7O^J
p:school	M9D^
p:science	ZH@N
p:scout	T@YE
p:scrap	?NNa
p:sdge	aDAD
p:se	=MGa
p:season	Ge*I
p:seat	DbMB
p:second	Y<c;
p:section	N/6f
p:see	F:Fg
p:seen	5IY]
p:sehr	3a3O
p:seit	QS<O
p:selangor	?HEd
p:selbstbeteiligung	AGEe
p:select	N?Ad
p:self	aDBG
p:sell	:?=l
p:send	NL?X
p:sent	[1PL
p:separate	BHJb
p:september	?JBd
p:sera	0D[U
p:serial	9]AI
p:serv	Y8DS
p:serve	CIaB
p:server	:IKf
p:service	5MM[
p:session	]G7L
p:set	Y+UN
p:settl	BS3c
p:settle	Q:DX
p:seven	9XKT
p:sewer	dAJ<
p:sex	=P>Z
p:shall	=]HL
p:shar	P=OU
p:share	O/MY
p:she	:<XW
p:shed	@TOT
p:sheet	4?4p
p:shift	;;Bo
p:ship	V<CR
p:shop	QR3R
p:short	U4MT
p:should	@Hg?
p:show	V%Hc
p:shown	O;CY
p:shri	<AKg
p:shut	7AZ]
p:si	[Y;9
p:sich	RC_=
p:side	;RKZ
p:sie	><Dj
p:sig	@DAe
p:sign	H=bG
p:signature	a1HR
p:signor	=HYN
p:silver	<<Z[
p:sim	<a@P
p:simply	FJHa
p:since	Yf@4
p:sind	S4KU
p:singapore	T8YL
p:sink	];@M
p:siobhan	@?Le
p:sister	D;;i
p:sit	DHHb
p:site	1d5O
p:sitt	Ua>B
p:sk	Aa;A
p:skiing	FFEa
p:sleep	9WDR
p:slip	RL=T
p:slipp	OR@S
p:slx	KaM@
p:smallest	dKBB
p:smith	?AJg
p:smoke	=[R?
p:smt	@9Fi
p:so	L5SW
p:society	aKX>
p:sock	>HaE
p:sofa	M>US
p:software	@@Lg
p:softwork	IALa
p:soit	Q@SN
p:sold	8CYa
p:someone	@Db?
p:someth	3>cX
p:somme	P;SR
p:son	MSa@
p:sons	8<Ya
p:soon	XaD?
p:sorry	T/A_
p:sort	P=@a
p:souscrit	EAGa
p:spa	?[EO
p:special	A7Vg
p:speed	?FYV
p:spend	22]a
p:spent	B_O@
p:split	b@BC
p:spread	m=X1
p:spring	U<OQ
p:spätesten	<DWY
p:squad	fHF:
p:square	I?VY
p:sr	:6Bl
p:sra	<OF[
p:st	KI@Z
p:stair	;[WD
p:stamp	WL8W
p:standard	4T:_
p:start	ES=U
p:state	G3Bl
p:statement	^"-a
p:station	9KZO
p:stationnement	UVZ8
p:statt	H:UV
p:statu	<S1a
p:stay	TUZ<
p:steht	=YGT
p:still	kTP)
p:stop	H6ZS
p:stopp	ZG=R
p:storage	ca;6
p:straight	=EAe
p:street	JW@S
p:student	fFHD
p:studio	a<DP
p:sub	T]G?
p:subject	TJ2a
p:submitt	T?VL
p:subs	RY@H
p:subscription	ga+6
p:such	A?Ce
p:suite	iDC:
p:summary	9>Ek
p:summe	X@EP
p:summer	aaT9
p:sun	:=_X
p:sunday	H7OZ
p:super	@HLb
p:supply	RC@Z
p:support	[V?C
p:suraksha	KANa
p:surf	B?Jd
p:surgery	U82a
p:survey	96Le
p:suspend	Q@YJ
p:svwz	59Bq
p:swap	?EU[
p:swimmer	^VP=
p:switch	7HPb
p:sydney	@>Xa
p:system	FI>b
p:t	8LI_
p:tab	[=?O
p:table	_0CM
p:tablet	EEaC
p:tacitement	@cB@
p:tag	4b1R
p:tage	BFJa
p:take	N4UU
p:taking	AcC@
p:talk	=9Uf
p:tan	83S^
p:tandartspraktijk	GDKa
p:tank	L[R@
p:tanvi	]G=G
p:tap	>8Ah
p:tard	;A9i
p:tare	=RDV
p:tariff	N8=c
p:tarjeta	@?T[
p:tax	^9;R
p:taxed	<JIf
p:taxpayer	@CLg
p:tb	@RJZ
p:tds	;GGd
p:te	a9=J
p:tea	B?@f
p:teacher	<AZS
p:team	PN;R
p:temporary	HaH<
p:ten	Vd<9
p:tenant	:WPW
p:term	aW;B
p:termination	>WHQ
p:terrace	LW@Q
p:terug	3?>n
p:test	,UaH
p:th	bEa1
p:than	NJ:[
p:thandeka	VbK:
p:thandi	EELa
p:thank	7NI^
p:that's	NG%e
p:then	5A<m
p:there	;7Mk
p:thereafter	AFJa
p:therefore	PUQ@
p:therm	EHJa
p:think	;<Re
p:thirty	@DNd
p:thornbury	EDAc
p:three	ah"6
p:through	0YWQ
p:thru	>P?Z
p:thu	7:j<
p:thur	A>Y_
p:ticket	;Y=[
p:tidwell	aWA<
p:tiene	M=?]
p:tijd	?YBN
p:till	b*AS
p:time	FaT@
p:tin	PL8X
p:titl	DFIa
p:title	1,U^
p:to	9Aa[
p:today	W7TP
p:todmire	AHJb
p:together	P;8b
p:toll	aC=J
p:too	H6[O
p:took	8[BV
p:top	?QNT
p:tot	VF>S
p:total	i"CI
p:tour	R>aB
p:tout	CACb
p:toward	I><_
p:towing	FBFa
p:town	98Co
p:trade	:TGa
p:traffic	GJAe
p:traiga	=CS[
p:train	7BQ^
p:transaction	3?9o
p:transfer	B4Lf
p:travel	0jT<
p:treasurer	HU7X
p:treat	B69g
p:treatment	FFIa
p:trial	aYV7
p:tried	gO?6
p:trim	fKL:
p:trimestre	f?A?
p:trip	LR3S
p:truck	Ed:?
p:trust	YT]7
p:truste	;HMf
p:try	4P5g
p:ttc	aAED
p:tu	KL=Z
p:tue	;=YV
p:tuesday	P=YF
p:tuition	CP<_
p:turn	@V2]
p:tv	@;^M
p:tva	cII?
p:twelve	9REZ
p:twice	1LDl
p:twin	H@PX
p:two	IZ@Q
p:type	%eLB
p:tyre	W:>T
p:tyrecredit	fFN:
p:u	?CN_
p:uhr	K-ZS
p:um	U4PQ
p:un	,TIa
p:uncle	@NBY
p:und	I-Af
p:under	@LH_
p:understand	BFJa
p:une	O?A^
p:union	ZYC@
p:unit	_-.V
p:university	GZ[@
p:unles	55Ue
p:unpaid	i6+F
p:unser	:<Fe
p:unserer	B>Ad
p:unter	<BOb
p:unus	@aJA
p:updat	::aW
p:update	<8Y]
p:ups	I]Z<
p:urn	GFEa
p:us	IS+a
p:usage	KK@X
p:usd	UB?N
p:use	C*Im
p:usual	R;PX
p:v	=JK]
p:vacat	FALb
p:vaccination	@If;
p:vaccine	9<<q
p:val	AGEe
p:vale	DHGb
p:valid	=[WC
p:validity	@HIb
p:valu	<EAg
p:van	=6X]
p:vanaf	8EXU
p:vat	s-U:
p:vehicle	@g5G
p:veos	DFGa
p:verwarnungsgeld	f<@<
p:very	34T]
p:vi	UZ?B
p:vicarage	BAEa
p:vice	DCLd
p:villier	FFc?
p:vin	@bI@
p:visit	@a7S
p:visitor	GY]>
p:vo	CGJb
p:vom	CHAa
p:von	O'Ba
p:voor	NN,U
p:vor	aX4A
p:voraussichtlich	@ATa
p:vos	3e^1
p:voted	@JNa
p:votre	9ZVN
p:voucher	K_0H
p:vroom	7[@R
p:vóór	JEAa
p:wage	*(Uu
p:walk	2HdE
p:war	>@Pa
p:ward	:T<_
p:warehouse	GX@L
p:warrant	B]@L
p:warranty	?e@?
p:wasn't	mC<0
p:wasser	S;SQ
p:water	]+&a
p:wattle	MYZ>
p:way	OP5U
p:ways	dFE>
p:we	TOb7
p:we'd	TaJ8
p:we'll	9:Fp
p:we're	C>T[
p:we've	MM8X
p:wednesday	8JYW
p:week	CQeB
p:weekend	M4YQ
p:weekly	P@TR
p:wegen	AZ9R
p:wei	B;De
p:welcome	E?Wa
p:well	0EPd
p:went	VA4W
p:werden	?@aR
p:were	YN(O
p:what	ZC+T
p:what's	QP7Y
p:when	HM4a
p:whether	JDBa
p:which	^WF=
p:while	5=<i
p:whitby	>=Bf
p:white	GeN<
p:who	57[d
p:whole	C2Lg
p:why	A<;h
p:wick	WM=a
p:wie	:?Qc
p:wieder	<XTI
p:wij	I?QU
p:will	0GmJ
p:wilt	@a>M
p:window	_7JL
p:windscreen	>X>Z
p:winifr	?GGd
p:winter	E<5n
p:wir	?TXJ
p:wird	J*cE
p:wish	PY<K
p:with	?MMZ
p:withdrawal	=CTY
p:withdrawn	/?>s
p:within	H/YW
p:without	U:RO
p:wochen	ADCb
p:wohnung	FFAa
p:won	?<Mb
p:work	M5Gd
p:worker	:PAb
p:worry	KECa
p:worth	9aUH
p:would	@J_L
p:writ	=UCU
p:write	T@;Z
p:written	@a6T
p:wrong	8CLf
p:wrote	[K?I
p:wurde	D;<e
p:www	=FFd
p:x	aH)J
p:ximena	FCIa
p:y	D%P^
p:year	D~F%
p:year's	bYZ.
p:yes	V74W
p:yet	ZY9B
p:york	FLFa
p:you'll	@-Am
p:you've	InP6
p:your	Eha8
p:yr	JA>a
p:zahlen	G:XS
p:zahlung	?@>e
p:zero	[:>Q
p:ziehen	EIHa
p:zone	Wa3<
p:zu	XD>P
p:zum	TWR<
p:zur	@4<l
p:zusätzliche	BKNa
p:zürich	@>Dc
p:{x}	4MfQ
p:£	|""M
p:à	eJA@
p:échéance	Fe>8
p:été	T7QR
p:über	OO6P
p:übergeben	@IEa
p:überwiesen	@FVV
p:€	~""=
p:₹	P9@X
p:⏎	2IMj
p:期	<KHe
p:第	<KHe
s:! #	a?WE
s:! biscuit's	I@Hd
s:! it	J>?^
s:! last	M7YS
s:! we're	[Ia9
s:! your	>WBV
s:! {x}	G?Ld
s:! ⏎	=BXU
s:# #	EW>T
s:# $	XF1P
s:# .	TK3T
s:# :	FUa=
s:# ;	>GCf
s:# a	>1=l
s:# account	Y@EN
s:# after	_CQ@
s:# all	BLAa
s:# am	Z_=;
s:# any	A>Jc
s:# appointment	CFCe
s:# apr	EBMb
s:# are	b@?F
s:# arrival	C;Ah
s:# arrive	N<Ha
s:# asked	<MHd
s:# at	]27S
s:# auf	I6?c
s:# auszahlung	?CGc
s:# b	R=G[
s:# back	NA<Y
s:# band	JDNa
s:# bank	[B@L
s:# be	jE+=
s:# before	O4UO
s:# bezahlt	<DLf
s:# bis	=1Ya
s:# bond	bIG?
s:# both	aLL@
s:# bought	9@Fh
s:# bring	aHO?
s:# by	a*(R
s:# c	@V>Q
s:# call	WDZ?
s:# card	<8<k
s:# cash	fGX6
s:# change	BJFc
s:# charge	eCJ=
s:# chhaya	?FMb
s:# clear	cMK=
s:# clos	0<Ep
s:# code	W@HX
s:# come	OA;W
s:# commenc	2^IK
s:# contract	bQA<
s:# could	@GXY
s:# credit	8_EQ
s:# dagteken	GEJa
s:# date	Q:9[
s:# dated	:FKi
s:# days	>[@T
s:# de	8UUO
s:# debit	i?C9
s:# delinquent	m<I3
s:# deliver	BJHa
s:# depart	GCMb
s:# deposit	DA?e
s:# die	DIMa
s:# discount	h?K;
s:# dl	CBEc
s:# dose	6=VZ
s:# down	7ZLQ
s:# draft	cGM>
s:# due	a.KC
s:# e	=MMd
s:# each	^E@G
s:# effective	7MJ^
s:# ending	6WKR
s:# exp	=nC4
s:# expect	bBGB
s:# expiration	CgI:
s:# expiry	;hI:
s:# fall	bHJ>
s:# fee	[??L
s:# filed	GHGa
s:# final	iXJ0
s:# first	_;CE
s:# for	>)X]
s:# free	H>Ae
s:# from	IB;_
s:# full	b@GB
s:# fällig	N>CZ
s:# für	DEKd
s:# gas	FDMa
s:# given	FHFc
s:# go	]9:K
s:# goes	@>De
s:# good	/^BM
s:# guarantee	FcJ>
s:# h	AEGg
s:# half	aA?L
s:# has	aRD@
s:# have	Q>=a
s:# head	a:<N
s:# helmond	A@Ee
s:# holiday	FBMa
s:# i	NL@U
s:# i'd	aKG@
s:# if	]9KH
s:# includ	>LMb
s:# information	FDMa
s:# instalment	AIGa
s:# interest	Y>HM
s:# invoice	aAJB
s:# ip	BLNa
s:# is	TO;P
s:# issu	B:Kf
s:# issue	7ZLO
s:# ist	a?FB
s:# it	[T/K
s:# it'll	aJJ?
s:# je	>FId
s:# jusqu'au	a@AD
s:# kindly	iB8<
s:# last	WO6K
s:# late	5MMl
s:# le	eK@@
s:# lease	A?Ld
s:# left	6c[D
s:# m	>UWK
s:# maturity	S_F:
s:# member	dDF<
s:# minimum	PaO@
s:# miss	S>ES
s:# model	M@Nb
s:# money	bHCA
s:# month	NQ:Q
s:# mrs	ECIb
s:# must	h>;H
s:# nanganallur	EHIa
s:# nd	EFIa
s:# need	XD@R
s:# net	O?>V
s:# next	F10e
s:# night	?GJc
s:# no	<D2k
s:# not	NE6Y
s:# notice	@=Cd
s:# o	B@Ic
s:# off	B".z
s:# offer	C?Hc
s:# office	AFJb
s:# only	C=Gd
s:# op	Q@KS
s:# open	Q=EX
s:# or	WN_1
s:# order	V?EQ
s:# out	d9HA
s:# paid	F(9g
s:# parte	>HJb
s:# pass	?UIS
s:# past	fAG>
s:# pay	u146
s:# payable	_54J
s:# payment	U:8S
s:# period	.kA?
s:# periode	G@Lc
s:# periodo	ECMe
s:# person	=EEe
s:# plan	:YDT
s:# please	iPR"
s:# pls	cL??
s:# policy	6aDK
s:# postmark	aGG@
s:# premium	E;>b
s:# prepaid	?ILc
s:# price	@CLa
s:# print	?IKg
s:# prior	aOO@
s:# prélèvement	^ML@
s:# put	GAa?
s:# r	dP@=
s:# rate	eaI0
s:# reach	?=Aj
s:# read	AFKe
s:# ref	DEMb
s:# rent	9YM_
s:# return	S82g
s:# review	ADDb
s:# room	FIg8
s:# row	ICNa
s:# s	F<Eb
s:# sat	G@XO
s:# saving	F@Kb
s:# sent	@JGb
s:# settle	iHA:
s:# si	[Da7
s:# singapore	DJLa
s:# so	PF;V
s:# st	9OKf
s:# start	X]C?
s:# statement	>BKj
s:# stop	QaK=
s:# street	[:EK
s:# sunday	CI?c
s:# t	@DLd
s:# taken	Q>HZ
s:# tax	>?Gg
s:# tb	>HNc
s:# term	Q]6F
s:# that	AIaG
s:# the	e7/J
s:# they	AeF9
s:# this	TT5L
s:# through	6DIk
s:# to	a6:S
s:# total	b<;D
s:# up	SfE7
s:# update	>LLc
s:# us	UF@S
s:# use	:X7W
s:# v	CFIa
s:# valid	1G<b
s:# van	;@<f
s:# visa	>EHg
s:# vom	EHLc
s:# voucher	M?@a
s:# vous	@FHc
s:# way	O@F]
s:# we	f,'J
s:# we'd	XG<P
s:# we'll	U:RK
s:# wednesday	DCEe
s:# week	U8>Q
s:# when	Z8:P
s:# which	a78O
s:# whole	dFK<
s:# will	JT>T
s:# with	8ZVS
s:# withdrawal	iBN7
s:# yard	J>Oc
s:# year	Q=GY
s:# you	Q@5[
s:# you'll	6XGc
s:# your	XN"M
s:# zahlbar	]?>G
s:# zu	W=>P
s:# {x}	5LU[
s:# £	IU3V
s:# à	<6aN
s:# €	Q9=X
s:# ⏎	UR0M
s:$ #	-VMh
s:$ $	6=In
s:$ .	_?=H
s:$ :	aHLB
s:$ a	QS?O
s:$ and	N>ZJ
s:$ by	N>8Z
s:$ cad	=DLf
s:$ come	dFN=
s:$ cr	>KGb
s:$ deposit	XI@M
s:$ due	>C@e
s:$ for	I:A^
s:$ from	aEOA
s:$ gets	aHHA
s:$ in	^>]A
s:$ is	d?B@
s:$ of	S@LT
s:$ off	@8Ki
s:$ on	B*:h
s:$ statement	@FOc
s:$ through	RG?S
s:$ to	e@<B
s:$ was	W:BP
s:$ will	PQ@M
s:$ you	@MIa
s:$ ⏎	X;%W
s:% added	;DJg
s:% new	CaME
s:% on	PaEB
s:% you	a@HP
s:% ⏎	NAEa
s:. #	PS@O
s:. $	U3PM
s:. .	?a.J
s:. :	R<CY
s:. a	1bGP
s:. account	f@<I
s:. agm	?JGb
s:. am	ADFd
s:. annual	FMCa
s:. are	OT4R
s:. arrangement	?NNa
s:. at	I=XR
s:. be	V1XH
s:. before	W;VH
s:. begin	3S@^
s:. bill	J>FZ
s:. bis	>T@]
s:. bitte	C=f:
s:. bitten	aHE?
s:. born	IDKa
s:. call	U==Y
s:. can't	=gO6
s:. check	9=Aj
s:. clean	AIDa
s:. clos	@HAa
s:. collect	RC^=
s:. come	KX8P
s:. concert	HIAa
s:. counter	>ADe
s:. course	EBJa
s:. current	FcJ=
s:. date	ZK-N
s:. dated	>F?h
s:. day	hRB2
s:. de	_:>H
s:. dem	CEKa
s:. deposit	=D[V
s:. die	D97f
s:. do	dG4N
s:. dob	JHHa
s:. done	>=?f
s:. drop	>EaH
s:. due	XE;O
s:. elle	N@GZ
s:. en	A=;g
s:. ends	BdD?
s:. exam	RE@V
s:. fait	BBCb
s:. final	=JIc
s:. first	PG5V
s:. for	N5N[
s:. free	?W?X
s:. from	Z<CL
s:. geboren	EBDa
s:. geld	N@IW
s:. given	:GIf
s:. good	DGGa
s:. had	@GLb
s:. has	4TaH
s:. hold	[DW>
s:. i	^96M
s:. in	X9HR
s:. is	d<#O
s:. ist	6UXN
s:. it	RT[5
s:. jeevan	?FMb
s:. keep	Qb8B
s:. la	EGEa
s:. las	FECa
s:. le	[=9L
s:. lease	@KKY
s:. let	GSa9
s:. letter	FHCa
s:. look	PE>Z
s:. mail	E@>g
s:. make	SJ2S
s:. maturity	9_EL
s:. may	;OBa
s:. me	X?W:
s:. meet	:H;j
s:. money	hFB9
s:. month	W@NR
s:. more	AFGb
s:. must	WaJ5
s:. need	Y8DR
s:. needn't	>BBc
s:. new	0R;a
s:. next	SL"Y
s:. not	Y9[@
s:. notice	>CFc
s:. of	hB:F
s:. off	^A@F
s:. office	CE;e
s:. old	H?Kb
s:. on	AM-^
s:. one	gFF:
s:. open	C@WR
s:. or	P[>A
s:. order	VB=P
s:. other	gHE:
s:. our	[@TF
s:. owe	aGBA
s:. owed	BGEa
s:. pay	KA6_
s:. payment	a?>E
s:. period	[3IV
s:. please	@P[F
s:. policy	HcD?
s:. promotion	F>Ib
s:. put	aFME
s:. r	?EKc
s:. race	<HJa
s:. receiv	?MNb
s:. result	CHBa
s:. room	Ad>A
s:. said	jBJ5
s:. says	RQ_8
s:. send	F;[S
s:. service	;T?Y
s:. shall	IB@a
s:. should	<AQa
s:. sie	bO5E
s:. sign	>;Ie
s:. start	R:9X
s:. stop	?Wa@
s:. swap	PD=X
s:. take	b=Y:
s:. th	aDG@
s:. that	]T<F
s:. the	k@>A
s:. them	M^@B
s:. till	?cE=
s:. time	HY>M
s:. to	T?f6
s:. toward	8EWY
s:. transfer	jA=7
s:. trial	AbJA
s:. two	aWL9
s:. u	KXU>
s:. up	b6;Q
s:. upload	=CaS
s:. upto	T>IT
s:. us	M8b8
s:. valid	C;ZZ
s:. vous	TQZ:
s:. was	?WEV
s:. we'll	W9VG
s:. we're	@JFa
s:. we've	JD<f
s:. will	?X&X
s:. you	bIK=
s:. you're	b?I?
s:. your	O?RT
s:. £	O85[
s:. ⏎	:d5L
s:: #	X;3W
s:: $	kAH8
s:: %	K3?c
s:: :	6,6~
s:: a	9IOa
s:: am	KnQ/
s:: and	8;WT
s:: are	CSZ@
s:: at	K<ZN
s:: be	E=f6
s:: bill	>?Kk
s:: blood	FGBb
s:: by	Q^/I
s:: cashier	HJHa
s:: corporation	NANa
s:: d	<a@F
s:: date	RR=N
s:: days	]ZE4
s:: e	JCJa
s:: en	>IJd
s:: eur	_=EG
s:: example	DcK>
s:: f	EELc
s:: father	CHLa
s:: first	aBHE
s:: for	GEKa
s:: free	X>ES
s:: from	[@JJ
s:: head	FFMa
s:: hrs	<[a?
s:: is	U7=Z
s:: j	EABc
s:: katz	IDJa
s:: la	@_GE
s:: last	_@NG
s:: le	YUW:
s:: left	>BLd
s:: m	YS];
s:: month	SM;Q
s:: need	aEa5
s:: of	GUa=
s:: off	W?GO
s:: office	BFHc
s:: on	VVU@
s:: order	aYE=
s:: p	;]GI
s:: pay	^A@G
s:: payment	M@IV
s:: pays	_B>F
s:: president	BAKe
s:: shall	@ACc
s:: smith	GDLa
s:: tax	a@EL
s:: uhr	G?Ee
s:: until	CaW?
s:: up	?[CK
s:: week	@aFH
s:: with	V@[E
s:: x	fFM;
s:: year	PaIA
s:: you	M@>[
s:: {x}	Vd&?
s:: £	hFI;
s:: €	]"IK
s:: ⏎	5XTN
s:; is	^>EJ
s:? by	RYL=
s:? can	H?b<
s:? dan	@UV<
s:? in	=FTR
s:? it	@9_Y
s:? sie	A?b@
s:? the	E@_L
s:? us	<cN7
s:a #	C,Qd
s:a and	ST=M
s:a at	Y63]
s:a before	[8KR
s:a bill	RE@Y
s:a brandt	T?DX
s:a by	^O^+
s:a cheque	<Ld=
s:a date	A;Hi
s:a del	BDCd
s:a for	(IaY
s:a from	@R6b
s:a in	;FTZ
s:a of	GQf:
s:a on	5WLQ
s:a one	Qa=H
s:a or	;XUP
s:a period	]TG;
s:a so	dGA?
s:a until	<UBS
s:a up	?IVZ
s:a will	]<<N
s:a with	Y@XB
s:a without	B@aH
s:a xx	aELA
s:a year	=f=>
s:a zone	HFIa
s:a {x}	<bHB
s:a ⏎	=U4c
s:ab gültig	KBKa
s:ab €	A?Kb
s:abc {x}	@kG7
s:abonará del	>IGb
s:abrechnungszeitraum bis	FBHa
s:accept {x}	BJAa
s:account #	V.7a
s:account :	4;ZV
s:account be	^a?:
s:account date	aLM@
s:account from	JDLa
s:account later	S]?;
s:account on	cHL=
s:account the	c6<G
s:account to	Q?YO
s:account {x}	U>;V
s:account ⏎	a++O
s:acct #	EJNa
s:ach $	=NOd
s:activity to	>BGb
s:added your	S@DR
s:addres #	S<HV
s:addres date	DAIc
s:adjust .	J?Ma
s:admission :	ADLc
s:admit :	?<Ih
s:ae se	IB?f
s:aeaf ⏎	hFN7
s:after $	:KKf
s:after on	f>H>
s:after the	Y^H9
s:again {x}	AG9k
s:agre the	@NLa
s:agreement agreement	DDFa
s:agreement as	IEJb
s:agreement made	BAGf
s:agreement terminate	DBNd
s:agreement to	KaM@
s:agreement {x}	Q=[F
s:all .	aA=N
s:all by	nE>3
s:all from	ACFa
s:all ⏎	;=Ei
s:allow ⏎	?FZT
s:am #	59Sb
s:am .	3OQY
s:am {x}	a?FM
s:am ⏎	2aV?
s:amount #	WD.N
s:amount $	aR3@
s:amount :	UA@R
s:amount by	bG:F
s:amount owe	aGJA
s:amount paid	<MNd
s:amount {x}	BJOa
s:amount ⏎	bGI@
s:an #	>AJd
s:an by	ZUO>
s:an fee	H?Ec
s:an is	aFAD
s:an on	3Y:P
s:an with	Z=Da
s:and !	G=Ad
s:and #	XM2L
s:and .	9WQW
s:and :	T75a
s:and a	A<Eg
s:and again	DIAd
s:and agreement	?CJe
s:and are	V[9H
s:and ask	aIBC
s:and at	J^]<
s:and back	EFaA
s:and be	O:1e
s:and before	BV=Y
s:and bill	bAJ?
s:and by	aY=>
s:and can	LR?S
s:and day	SF]@
s:and due	dT;:
s:and first	aELC
s:and hand	9BEh
s:and in	AW^=
s:and information	MaG?
s:and it	H+q4
s:and last	]aH8
s:and like	dH@?
s:and me	<JbB
s:and noth	AGLa
s:and notice	IBNa
s:and off	R@EU
s:and on	GcW<
s:and one	IAaF
s:and return	GKBa
s:and should	=ACe
s:and the	C0Eh
s:and to	?b?N
s:and two	B>Ei
s:and until	Nh;6
s:and up	[?>P
s:and you	H]>K
s:and your	<J6g
s:and {x}	]?GO
s:and £	>JKc
s:andheri mumbai	J>Hd
s:andrea ⏎	EEMa
s:angebot bis	B<Cb
s:annual :	@AZO
s:annual meet	=BXS
s:annual statement	G@Eb
s:annual to	WE>W
s:another on	W?JQ
s:any after	8S>[
s:any between	BJDa
s:any by	Q:b6
s:any in	E@TY
s:any or	>DAf
s:any to	@HFc
s:any until	NTX@
s:any up	c6GM
s:application #	AEKb
s:approv #	4CFl
s:approv ⏎	M@UR
s:apr #	?ACc
s:are !	C@Ce
s:are .	aZ+@
s:are at	;CYa
s:are be	;AVb
s:are by	SC?U
s:are days	eBF@
s:are for	^43R
s:are from	V;YI
s:are in	Z>DQ
s:are on	NeO<
s:are returnable	GFCc
s:are the	?FEd
s:are till	U_I<
s:are to	La3P
s:are until	ZF1T
s:are up	RSW?
s:are us	M>Bb
s:are with	=CAe
s:arrangement pay	?NNa
s:arriv {x}	=YDR
s:arrive :	C;Gk
s:arrive échéance	>VEO
s:as :	]>FM
s:as and	WZJ@
s:as as	MgB6
s:as {x}	A=Fl
s:ask a	OAd6
s:ask to	UXV2
s:assess of	DHNa
s:assessment {x}	a?EH
s:at #	UV(M
s:at %	aSCC
s:at .	C7^Q
s:at :	Se85
s:at am	XL8N
s:at and	EEEa
s:at bank	QJY@
s:at christma	=JKb
s:at cottage	GFMa
s:at counter	aMY5
s:at desk	L88a
s:at end	YQ@H
s:at is	M=Ha
s:at latest	[?MG
s:at of	LXa?
s:at office	7]WH
s:at on	<S"a
s:at price	G;@b
s:at ⏎	^G2K
s:attend #	EDFb
s:attend crown	G?XQ
s:au .	DF@a
s:auf konto	>DBe
s:author with	JF?c
s:automatic up	V@KR
s:automatically your	P@M]
s:avise del	@Eb>
s:award on	]ZK9
s:b #	WY4G
s:b .	F@]H
s:b on	L=[N
s:b ⏎	4[BP
s:baby due	:DTa
s:back our	C^@G
s:back the	.P^N
s:back us	?DXO
s:back your	:2Mj
s:back {x}	AICc
s:back ⏎	G:@e
s:badge :	U@IU
s:balance $	>SG^
s:balance :	XXM@
s:balance £	^WC=
s:balance ⏎	Q4Ad
s:band ⏎	JDNa
s:bank #	<EZU
s:bank .	_DV;
s:bank be	N>WN
s:bank by	:?Z]
s:bank no	bEE?
s:bank the	>XMS
s:bank your	V:EU
s:bank ⏎	;A@k
s:barcode the	>IMd
s:be .	PP;T
s:be :	T7?Y
s:be ;	AaMD
s:be after	C[9S
s:be along	VJ?P
s:be and	6j6@
s:be as	_TC>
s:be at	^W(B
s:be automatically	Q9Ib
s:be back	X=XF
s:be from	eDEE
s:be in	[;a<
s:be of	=UAU
s:be on	X84[
s:be online	LI?a
s:be our	gH@8
s:be out	G9Ha
s:be over	R>XM
s:be the	O@YM
s:be through	g>M;
s:be twelve	H?Ob
s:be until	aTU7
s:be us	Z86R
s:be within	[@U@
s:be you	0O8k
s:be your	1M3l
s:be {x}	E@Oa
s:been .	C[<N
s:been at	]W@<
s:been by	RO:T
s:been for	Q_V;
s:been in	X?TJ
s:been out	DCNb
s:been since	<TBT
s:been to	A;Sb
s:before .	C:Ee
s:before :	==Cg
s:before and	CTa@
s:before day	aaD>
s:before pm	ZJX=
s:before ⏎	MZ>J
s:begin .	W?a<
s:bei bis	V=FO
s:being .	DAIa
s:being for	=QL]
s:benefit #	:FJh
s:berth #	];DL
s:beschreibung teilzahlung	ABCa
s:beste de	TP?O
s:beste ⏎	91aM
s:between and	H03m
s:big on	FHCa
s:bill #	P<SQ
s:bill $	gFM:
s:bill :	U"9a
s:bill for	FDMb
s:bill make	>IMd
s:bill ready	=ELb
s:bill your	a8GM
s:bill {x}	QT7O
s:birth ⏎	F@Ic
s:bis {x}	;;V[
s:bite :	bKN>
s:bitte sie	T*j,
s:bitte zum	^?Q;
s:block will	?MCa
s:bond #	;QYT
s:bond on	=OWU
s:book .	C?[Q
s:book :	CGLb
s:book free	DABd
s:book from	GEd>
s:book in	A?Ya
s:book the	RE9[
s:book {x}	N9SV
s:book ⏎	S>]G
s:born {x}	C>Bk
s:born ⏎	:7WX
s:bought ⏎	Oe=9
s:braai r	FCMa
s:brandt ⏎	?[AK
s:bring account	iGF7
s:bring on	;EZQ
s:buchen am	aIM>
s:bundle ⏎	E[a9
s:busines $	>KMa
s:but do	bKE?
s:buy pay	CBLa
s:by #	M=?[
s:by $	aMLA
s:by .	4;Mj
s:by :	T<;W
s:by ;	QB;Y
s:by am	8Se9
s:by bank	JA>c
s:by before	bIAE
s:by by	eHC<
s:by debit	MF>W
s:by eve	TI@R
s:by in	XH@N
s:by month	bFL?
s:by of	X;DN
s:by on	@JDc
s:by or	Z=KJ
s:by please	=IFf
s:by pm	X7^;
s:by so	<JHd
s:by the	aMCC
s:by transfer	:@Bh
s:by until	JF>^
s:by you	Z@Z@
s:by {x}	PH+Y
s:by ⏎	O??Y
s:c #	aC;E
s:c date	HDKc
s:c the	EHLa
s:ca #	>OLX
s:cad :	@HMb
s:call .	AEEa
s:call before	A?N]
s:call by	=IYT
s:call it	Z?AN
s:call the	bWF:
s:came on	/BEn
s:can be	;JUR
s:can collect	NF@]
s:can exercis	AFNb
s:can from	@IHf
s:can have	cID>
s:can it	cRO2
s:can on	<W@[
s:can paid	f=K;
s:can put	=XZD
s:can seen	CECa
s:can the	QE3Z
s:can this	=EZR
s:can until	A>XT
s:can used	1V:[
s:can without	>OMZ
s:can you	=[DP
s:can your	Y>GU
s:cancel #	@MG[
s:car ⏎	F<Ib
s:card #	JW:P
s:card .	V[C>
s:card :	DbH?
s:card be	dII=
s:card by	8?Za
s:card file	aELC
s:card no	Y[E@
s:card on	a<FL
s:card paid	@QH[
s:card to	C[@S
s:card until	M_M@
s:card you	GaCF
s:card {x}	=T<]
s:card ⏎	AaIL
s:cargará su	[@GI
s:carol candlelight	EB=c
s:cash card	[F@M
s:cash on	ADHb
s:cash receipt	EGIa
s:cease be	@fI:
s:certificate #	<b>G
s:certificate be	@[T?
s:certificate in	MaLA
s:certificate valid	MeL<
s:certificate your	AkD6
s:certificate {x}	K:Mg
s:chang #	C@ZT
s:chang on	MICa
s:change #	9C=p
s:charg :	5EEn
s:charg by	bON>
s:charg on	c@L?
s:charg the	6AHk
s:charg ⏎	[2YI
s:charge #	j;<?
s:charge for	FHEa
s:charge to	FZR@
s:charge ⏎	S>FY
s:check #	7FJi
s:check be	?DHc
s:check is	@5aV
s:check the	OI?X
s:check {x}	b6<P
s:cheque .	AGMb
s:cheque {x}	aIL@
s:choose new	?OaA
s:chp ⏎	CHHb
s:claim #	42Ax
s:claim {x}	DGEc
s:clas :	<aDF
s:clear by	t>:1
s:clear {x}	>IMd
s:clos #	P9;a
s:clos :	<7ZU
s:clos book	n==2
s:clos on	5VKU
s:clos {x}	<;Ze
s:close busines	RO@O
s:coburg #	CIOa
s:code #	0/3y
s:collect on	aII@
s:collect you	;AaS
s:collection for	;DHd
s:come $	dKG=
s:come a	:[XB
s:come an	;QAU
s:come by	RK@T
s:come its	5a<H
s:come of	a@KC
s:come on	JM6V
s:come the	Ca4L
s:come you	eEI;
s:come your	]7@L
s:come {x}	O@WN
s:commenc ending	IbO>
s:commenc {x}	AfM;
s:company the	AEIa
s:compensation #	9HHh
s:concert the	BL?d
s:confirm the	@JGa
s:confirm ⏎	=DKf
s:consent the	CCDb
s:contract #	BbJ?
s:contract :	FbM>
s:contract date	AbI?
s:contract due	c?A@
s:contract to	[@YF
s:contract your	ChL8
s:contract {x}	L>Nc
s:contrat n	E:Lf
s:contribution #	dFK:
s:copy the	FH@b
s:copy your	FVa@
s:corner ⏎	IIEa
s:corporation service	NANa
s:cost #	SN:N
s:could it	aB@K
s:could on	=ILc
s:count receiv	WLW>
s:coupon that	cHH=
s:cover #	W[M?
s:cover :	Bd@@
s:cover bill	@ILa
s:cover to	<cDB
s:cover until	G=Jd
s:cover was	JANa
s:cover your	;[GK
s:coverage :	?ZGJ
s:coverage section	MaG?
s:cr #	AKBa
s:credit #	?=Eh
s:credit on	Q@NU
s:credit the	bGEA
s:credit your	5CHm
s:credit ⏎	?AJf
s:crouch mrs	JCLa
s:cs date	?AIg
s:cs ⏎	?ADk
s:current :	<QK[
s:current due	bON>
s:customer #	b[E:
s:customer :	B:Lk
s:cut and	Y=?a
s:cut for	=HGd
s:cut on	EBKa
s:d #	BM=]
s:d b	B0Er
s:d ⏎	9S@V
s:daily #	ECLa
s:das von	>MNb
s:das wird	@FKb
s:data :	DALb
s:data of	A@Cd
s:date #	FZ:M
s:date .	W@KN
s:date :	Ra+H
s:date amount	6IKl
s:date assessment	KCOa
s:date birth	99@r
s:date de	bCI@
s:date due	aDJ@
s:date délivrance	BBFa
s:date examination	GBKc
s:date expiration	>SDQ
s:date expiry	1y?)
s:date fine	aFL@
s:date hire	IDMa
s:date issue	WE5T
s:date maturity	?QJT
s:date naissance	IFKa
s:date offence	CFNa
s:date page	aDJ@
s:date paid	bDB?
s:date payment	h>I:
s:date registration	<0Ks
s:date service	A;Kl
s:date time	CFGd
s:date to	>=Fh
s:date your	>AFh
s:date {x}	b^17
s:date ⏎	ga94
s:dated .	D>Cf
s:dated for	bMU:
s:dated of	F@Ic
s:datum toelat	HCFa
s:day .	:9<n
s:day :	B:Hk
s:day day	AF>d
s:day fri	HLAa
s:day payment	Q?BV
s:day saturday	HI@a
s:day the	aA5R
s:day travel	AaIC
s:day us	?MTR
s:day which	I@ZN
s:day {x}	:AS[
s:days #	=WJU
s:days .	?b<H
s:days :	]aM=
s:days grace	bGD<
s:days it	@LJa
s:days out	a>II
s:days pay	]EZ6
s:days so	cIM>
s:days that	^QC@
s:days the	7aCU
s:days this	eFI<
s:days your	O?YL
s:days {x}	^5?O
s:dc aeaf	kEK4
s:de #	ZM[<
s:de %	T;JX
s:de avant	L<UP
s:de calle	@_JD
s:de est	=XSK
s:de le	^[;5
s:de n	@SAV
s:de op	9aAJ
s:de van	EFcC
s:de €	R,0Y
s:de ⏎	C>*k
s:deal on	DaMB
s:dear and	?IaL
s:dear parfitt	JAMa
s:dear the	A@Ec
s:dear your	?lI6
s:dear ⏎	(=Mk
s:debit :	aIZ>
s:debit the	gGJ:
s:debit ⏎	h<D:
s:december ⏎	CV?W
s:declaration {x}	NaM?
s:deduct your	kEN5
s:deduction the	M?>a
s:del .	:;Q^
s:del :	a>BJ
s:del al	O9[H
s:delivery #	AFNa
s:den ihrer	J=Ia
s:depart :	HCLb
s:deposit #	_M?C
s:deposit $	TC=R
s:deposit :	J8@b
s:deposit be	=HBf
s:deposit the	aFCC
s:der #	V9ZG
s:der am	aA^<
s:der bis	aHFA
s:der ist	e?G:
s:der kommt	?><g
s:der vom	A<Cf
s:der wurde	CBAb
s:dermot lovely	KJd<
s:des date	dJK<
s:des du	KEJa
s:des ⏎	IBGc
s:detail on	bCEA
s:detail ⏎	DBJc
s:die #	AKNa
s:die am	<<Ra
s:die ihre	GaJ@
s:die vom	E<Ef
s:diese bis	S<TK
s:direct .	AINb
s:direct by	@J]P
s:direct of	>JLc
s:direct ⏎	cNN<
s:discharge :	@AJe
s:dividend #	<KIe
s:do before	Q>[;
s:do by	aAD@
s:do have	<BDd
s:do three	EIJa
s:dob ⏎	<L:c
s:doc .	CELb
s:document :	D9YY
s:don't the	>HX[
s:don't to	B?=c
s:done the	7bFF
s:dose #	BDHc
s:dose :	@BaB
s:down #	_I=I
s:down the	aP??
s:dr .	:@<j
s:draw on	>EYQ
s:du :	S=E[
s:du soit	aEHA
s:du ⏎	_U8>
s:due #	a*KD
s:due .	O?;Z
s:due :	g%[4
s:due be	8??k
s:due delinquent	?NOa
s:due later	D]>S
s:due of	6BDl
s:due receipt	jG@7
s:due renewal	;aBJ
s:due rs	bMJ?
s:due total	;ONe
s:due you	0:5s
s:due your	3;Mh
s:due ⏎	[84M
s:e .	Z9BQ
s:e by	SGZ>
s:e until	:UK[
s:e ⏎	CH@d
s:each .	:Z@U
s:each ⏎	dFD@
s:ee a	JIGa
s:ee ee	<BBh
s:eerste :	BCEe
s:effect {x}	FCFb
s:effective :	3NBa
s:effective to	LlK4
s:effective ⏎	Dd=>
s:ein #	RYH@
s:ein ⏎	DHGa
s:eingang kündigung	J=Ia
s:einspruch bis	FDa@
s:el .	W8:U
s:el ante	UC<T
s:el de	8V<Z
s:el se	U<DU
s:el y	S=CV
s:el ⏎	YR=G
s:electoral :	IDEb
s:employee :	I@Nb
s:employment ⏎	=YEP
s:en :	X;[E
s:en cuenta	[=9M
s:en el	<9@h
s:enclos and	AIb@
s:enclos so	aKJ?
s:end :	:_ID
s:end january	cEK>
s:end the	a5IP
s:end your	DbN>
s:end {x}	;hB;
s:end ⏎	[a>4
s:endet am	WZ>B
s:ending is	EaNA
s:ending midnight	EcN=
s:ending on	U7KQ
s:ending ⏎	a]J@
s:ends #	=d@B
s:ends {x}	X@@Q
s:ends ⏎	a[E=
s:entro {x}	W=<X
s:epotnt #	::Hk
s:es .	<?La
s:es bis	9NTT
s:et ⏎	D@Le
s:eur .	a?@J
s:eur ⏎	a7:O
s:euro ⏎	D8L_
s:even with	LJ@b
s:every .	D@Be
s:exam :	DAFb
s:exces #	C?Ka
s:exhibit #	GCLa
s:expect in	?GEa
s:expir of	JbO?
s:expir the	9^HJ
s:expir {x}	@>Df
s:expiration :	>hJ9
s:expiry :	=iF9
s:expiry {x}	;9Gj
s:f #	;KLe
s:f judge	DCJb
s:f ⏎	BAIb
s:factuur #	=DHe
s:fall be	_WI<
s:fall on	bT@9
s:familie ⏎	ACKb
s:family #	GKHa
s:family ⏎	S?>V
s:fax #	?INc
s:fecha emisión	?ABd
s:fecha la	>GKe
s:fecha nacimiento	A@@g
s:fee #	VK1N
s:fee .	X9GV
s:fee be	a;T;
s:fee due	ML?V
s:fee of	dDJ?
s:fee you	BEAc
s:fee ⏎	aBDB
s:fees .	>FKe
s:fees payable	aNM@
s:fees the	UA?R
s:fiesta register	JCMa
s:file #	UE@P
s:file return	=DXR
s:filing d	K@Na
s:fill the	EHc<
s:final for	dAY5
s:final is	cVJ8
s:final on	N>FZ
s:final ⏎	CHKb
s:finanzreport .	CFLa
s:fine #	S>CQ
s:finish {x}	e;J@
s:fire on	D@Cd
s:first #	f=I@
s:first $	jON6
s:first :	UC@Q
s:first at	[<;Q
s:first certificate	DaAA
s:first due	@IIa
s:first expect	<LaN
s:first free	?RDW
s:first given	FIAa
s:first in	EG=a
s:first of	YK@L
s:first on	]K:I
s:first {x}	e?:C
s:first £	@KMa
s:fitt #	?IDb
s:five .	DbD@
s:fix up	aGCD
s:fixed ends	L_K?
s:fixed on	GaN@
s:flat you	VH<T
s:flight #	ACBf
s:for #	2[J[
s:for :	i8T:
s:for ?	?SOM
s:for about	MaG?
s:for book	@Za:
s:for by	;1?l
s:for council	@U@Z
s:for days	@M;^
s:for detail	EEJa
s:for favourite	@KDZ
s:for first	S9WK
s:for flat	XZE@
s:for free	C?Kd
s:for fridge	DTa?
s:for from	@MEZ
s:for gift	@ADb
s:for half	aCEA
s:for house	?VHQ
s:for in	aG[:
s:for is	bFL@
s:for late	OaFB
s:for month	<b2S
s:for new	:;_J
s:for pay	aIB?
s:for period	2PBZ
s:for price	=8Dm
s:for review	L=d8
s:for school	UfF5
s:for season	?aYB
s:for service	H<Ch
s:for tax	AHLa
s:for the	Y7UL
s:for time	@YFT
s:for to	R>WO
s:for until	NUY@
s:for up	=P<[
s:for week	[[??
s:for who	:B>h
s:for winter	CCJa
s:for year	"iLE
s:for {x}	50WZ
s:for £	>FJc
s:for ⏎	X2WG
s:ford first	JCMa
s:form #	=?Rc
s:form interest	UF@O
s:form to	FKa>
s:form {x}	;RTP
s:fr #	BHMa
s:frau ⏎	/O7a
s:free charge	C@WV
s:free gb	=jA7
s:free of	:VEQ
s:free on	AR<W
s:free the	?D>g
s:free until	CeH;
s:free week	LAKa
s:free with	9J<_
s:free ⏎	C3Cl
s:fri mon	FF@e
s:friday .	>DAf
s:friday monday	GGEa
s:friend the	?RES
s:from #	4dEJ
s:from :	[M:I
s:from account	c>EA
s:from am	8<Lh
s:from and	A]?P
s:from bank	oPG.
s:from by	[OV>
s:from card	_8JI
s:from date	;[LM
s:from finish	EDJa
s:from is	]_D6
s:from on	i.<C
s:from pm	?@TX
s:from through	@REW
s:from till	B8Nj
s:from to	8^ZA
s:from until	5FXY
s:from up	Y]G>
s:from year	@LaG
s:from {x}	;Q7_
s:from ⏎	Sb%A
s:front .	?FaO
s:full :	@AGc
s:full must	dJF>
s:full ⏎	CKLa
s:fund :	]?LF
s:gas check	K@Ib
s:gas ⏎	GHGa
s:gave is	CcM=
s:geb {x}	IHHa
s:general ⏎	DJ?_
s:gesamt €	aKL@
s:get #	I9=a
s:get by	U>:Y
s:get free	G;Gf
s:get to	^<KC
s:gets on	aBED
s:gets the	cC??
s:give from	DIEb
s:give the	;SMX
s:give until	c=BF
s:go on	M26a
s:go the	a9<I
s:go to	9>Ng
s:goes by	;FIg
s:goes on	TS;K
s:goes the	M>:a
s:goes to	8K5i
s:goes until	>SFU
s:goes your	@=Hf
s:good #	==If
s:good are	S@?[
s:good to	>S@U
s:good {x}	L[<N
s:got on	9KMg
s:grant the	FhI9
s:grant to	8a@S
s:grant we	U>LO
s:grant you	DeH:
s:green ⏎	Ma;C
s:gst #	ACNb
s:guarante to	BaMC
s:guarantee your	?jG6
s:guten frau	D6Fj
s:guthaben #	6FIj
s:guthaben €	7BGh
s:gültig {x}	BiA9
s:h #	@WWG
s:h date	CCMa
s:h m	FDMa
s:h ⏎	:;dA
s:had #	IW?S
s:half on	8XI[
s:half the	^>5L
s:half until	?AFb
s:hall #	BHKb
s:hand at	BKcA
s:hand out	?EHa
s:hand the	LT@R
s:hand {x}	DGAa
s:has be	qBb"
s:has been	fCD<
s:has extend	CcE?
s:has in	>YDS
s:has pay	;FHe
s:has receiv	bF?C
s:has the	W@HT
s:has to	C?=b
s:has us	H@@d
s:has you	aIL@
s:has your	QaK>
s:hasta {x}	P?EY
s:have #	H34e
s:have be	IkJ0
s:have been	<AIg
s:have by	<OWU
s:have check	cD>C
s:have cheque	dF<D
s:have clear	cFF>
s:have due	@LHa
s:have on	>MTV
s:have pay	T<:W
s:have the	Rh6<
s:have this	EEIa
s:have to	aN=C
s:have you	BIKa
s:have your	4D?i
s:haven't by	OG]=
s:head strategy	FFMa
s:head to	C?Lb
s:hear for	DGHc
s:hear us	Y<?Q
s:hear you	?R_H
s:heard you	;cE@
s:hello !	FHaC
s:hello ⏎	5Rm7
s:helmond :	A@Ee
s:her on	M49d
s:herr ⏎	:Y?P
s:het op	Y;9R
s:hi !	]NO?
s:hi ⏎	;LXO
s:hire #	]>GO
s:hire the	?aJD
s:hire {x}	EBLb
s:his on	O?EZ
s:hold on	:aDG
s:hold the	=ZAO
s:hold to	?a@F
s:hold until	X0aQ
s:hold us	EeG<
s:holder you	IaJ@
s:holiday :	G=La
s:holiday runs	G@Na
s:home is	@GFa
s:home your	>CVZ
s:hour #	@GIe
s:house #	=ILa
s:house ⏎	S?SP
s:i .	_R==
s:i have	QH[;
s:i to	<EIe
s:i you	5UCd
s:i your	O?>^
s:i ⏎	:ZVD
s:i'd it	hB?=
s:i'll it	?IIa
s:i'll the	@IGd
s:ich um	aF>G
s:id #	.H@i
s:id de	FAIc
s:if #	W?@P
s:if after	V?EP
s:if book	9E<j
s:if by	XAa7
s:if can't	@@d@
s:if could	p@82
s:if do	I<_I
s:if don't	9gN=
s:if have	NVV<
s:if haven't	GaIH
s:if is	YT@E
s:if need	DCaI
s:if order	@;>h
s:if out	dD@A
s:if pay	cIE=
s:if rather	S[E>
s:if sign	FHCa
s:if think	GFa?
s:if want	<aP?
s:if £	eMH:
s:ihnen €	9HKf
s:ihr endet	@YWB
s:ihr ist	FaD?
s:ihre #	FaI@
s:ihre am	a>IJ
s:ihre bis	ZKO<
s:ihre ist	7VWM
s:ihrer vom	J=Ia
s:il abbonamento	?Y<P
s:il ⏎	P9<^
s:important and	MaG?
s:in #	%>Wb
s:in :	a93J
s:in account	>T4a
s:in and	KgS5
s:in area	JIDa
s:in at	EF@a
s:in bank	,<6y
s:in bite	aMN?
s:in by	i^B0
s:in draw	>GJe
s:in envelope	cHS:
s:in from	?NH_
s:in go	g?A<
s:in hall	FW=V
s:in hand	YCX=
s:in library	JNCa
s:in mail	9G?h
s:in name	Eg[6
s:in of	OT;Z
s:in on	@09n
s:in part	Z?IK
s:in post	:GBi
s:in road	K@Ia
s:in shop	aVH@
s:in street	B8Dn
s:in the	aA=I
s:in tin	aKS<
s:in to	HaV8
s:in until	)XMK
s:in up	?K@[
s:in von	YA@N
s:in wage	?KMb
s:in week	VE>W
s:in whereof	DHIa
s:in your	]N?F
s:in zone	BBFa
s:in {x}	PK3Y
s:in ⏎	P;GZ
s:inc ⏎	BCJc
s:incident ⏎	E?Kd
s:information for	MaG?
s:information of	FAMb
s:instalment #	fHK;
s:instalment $	iKM7
s:instalment be	CFIa
s:instalment on	?LKa
s:instead {x}	T?KU
s:insur ⏎	FBKa
s:insurance at	<]IF
s:insurance your	IeJ:
s:insurance {x}	LiM7
s:interest %	^VL=
s:interest file	UF@O
s:interest for	J=Lb
s:interest to	B@Ke
s:interest {x}	BFLc
s:into account	.@Yf
s:into bank	AMHa
s:into on	>>Ki
s:inv :	?@Hl
s:invoice #	a0:H
s:invoice :	a69G
s:invoice date	BCKb
s:invoice due	/JCp
s:invoice for	ALMa
s:invoice {x}	^>>J
s:invoice ⏎	<=:i
s:ip server	AKNc
s:is !	J8;e
s:is #	o"'@
s:is .	UD_?
s:is :	[?>O
s:is ;	C<Ob
s:is a	=W8a
s:is after	3XR]
s:is and	TC6Y
s:is at	fV74
s:is back	O9]J
s:is be	y00-
s:is before	M69_
s:is by	fTJ(
s:is clos	<ICf
s:is for	DZ/U
s:is force	?YAM
s:is from	[/6^
s:is good	UJ>P
s:is in	Z;CS
s:is its	:B?h
s:is off	>AJe
s:is on	O^H@
s:is one	<dJ@
s:is say	aUH@
s:is so	cW=8
s:is the	a<FO
s:is through	UdD:
s:is to	4a"Y
s:is tot	7K5^
s:is until	9VFR
s:is up	Io97
s:is with	NG@Y
s:is within	aEFD
s:is your	;@>i
s:is {x}	P]S>
s:is ⏎	7C8k
s:isn't by	i:7E
s:issu expiry	O>Ob
s:issu {x}	]Y8?
s:issu ⏎	]U;D
s:issue :	9WGN
s:issue de	@>Ed
s:issue {x}	_aC6
s:issue ⏎	R]<@
s:ist {x}	>VCY
s:it .	A<]Q
s:it a	XY;E
s:it arrive	BIGa
s:it be	GX"V
s:it before	dE@B
s:it by	]+PG
s:it due	@HDe
s:it for	Xa?C
s:it later	_<S<
s:it me	iD:;
s:it monday	HABa
s:it no	H>?c
s:it now	X@]@
s:it on	;V*Y
s:it or	WG9P
s:it paid	cKK?
s:it the	J.[W
s:it to	FX9U
s:it us	M4aI
s:it we	]>[7
s:it you	cEAB
s:it your	G/O_
s:it {x}	<NWT
s:it ⏎	[U7E
s:it'll in	>HAb
s:it's on	:bAG
s:it's until	>WBS
s:its and	AGJa
s:its on	EU0O
s:jan #	dJJ=
s:john ⏎	?AJg
s:judge :	DCJb
s:julie ⏎	JAMa
s:jury ⏎	F=]N
s:just nudge	HaFB
s:k ⏎	<W<U
s:katz :	FCHa
s:kids free	GCBa
s:kindly by	MH^:
s:kindly that	WZE@
s:kindly this	aGT8
s:kraftfahrtversicherung .	IFKa
s:ksh .	H@Da
s:ksh {x}	bFL>
s:ksh ⏎	a78N
s:kwh #	BLNa
s:kyle born	GEHa
s:können bis	AWZ=
s:kündigung am	@SHV
s:l #	GDKb
s:la .	<AZS
s:la :	8DDj
s:la ante	W>OJ
s:la de	aXP8
s:la del	E7=f
s:la el	^=EH
s:la patente	I:Jf
s:la sera	Q=;[
s:lane view	G:Of
s:last #	aHLB
s:last :	EO3X
s:last by	VB:R
s:last day	Bd<E
s:last for	aQP:
s:last increase	>JMb
s:last of	Pa2F
s:last receiv	=DLe
s:last was	@AIg
s:last with	B]Y?
s:last without	dDK=
s:last work	F9Ej
s:last you	Q_H<
s:last your	<YBN
s:later the	cIC?
s:later {x}	>CS]
s:latest .	;GAg
s:lawn ⏎	F?@a
s:le .	YD?Q
s:le de	YW3@
s:le el	@@Bc
s:le la	7F?j
s:le sera	=AaT
s:lease :	?ULP
s:lease be	H?Ob
s:lease commence	J=Oc
s:lease is	?_JE
s:lease on	DaKB
s:lease the	=QIV
s:lease up	?VIO
s:lease your	EbM>
s:lease {x}	V<KW
s:lease ⏎	F;Jb
s:leav account	lDJ2
s:leav bank	_DW=
s:leav on	3Q=a
s:leave :	DEFc
s:leave by	AaA@
s:leave in	aF=E
s:leave on	ST:L
s:leave remain	EaFA
s:leave {x}	@]JH
s:left #	EaKB
s:left from	S=aI
s:left the	T_C=
s:left ⏎	7T7Z
s:les de	_=;H
s:less #	@RXP
s:let have	Q(]C
s:let know	+_a9
s:let office	DDaB
s:level at	aA=H
s:levy #	aHGA
s:levy r	ALNa
s:lic anx	H?La
s:licence #	=d@A
s:licence b	HaK@
s:licence be	EaHA
s:licence from	N?Ob
s:licence occupy	FaJ@
s:licence since	IAKa
s:licence the	5TEW
s:license :	HeJ;
s:liebe ⏎	GDHa
s:lift ⏎	W8<V
s:limite paiement	bCI@
s:line #	=CJf
s:list ⏎	<DX[
s:loan #	U5CT
s:loan c	dGN<
s:loan paid	BHLa
s:lodg the	[<OH
s:look for	K?9^
s:look it	G>Ja
s:look the	@@?g
s:look your	;H>b
s:loopt op	CaE>
s:lot {x}	EDNa
s:lot ⏎	O?;a
s:lovely in	KJd<
s:ltd #	@NNa
s:m #	HDHb
s:m verhoeven	EBDa
s:m ⏎	Q1aF
s:madame ⏎	?QJ[
s:made {x}	ALJa
s:mail a	YD?N
s:mail later	BJGa
s:make #	@KIa
s:make by	QKW@
s:mandate cineplay	=TMa
s:marble cookware	C?Fe
s:martha example	@IJ[
s:masern röteln	IFJa
s:maturity ⏎	=[LM
s:may be	CFHa
s:may in	O@TR
s:may the	?PVP
s:me #	N@[K
s:me by	V?Y=
s:me {x}	CE?c
s:medical ⏎	LEBe
s:meet the	GCGc
s:member the	@_KH
s:member {x}	E_W?
s:merci nous	Y?X9
s:mevrouw wit	H:Jg
s:microsoft ⏎	NANa
s:mid {x}	FBGd
s:midnight {x}	EHFa
s:minimum $	@MMa
s:minimum is	GbN=
s:miss of	cMN=
s:mois décembre	DEFb
s:mon thu	?>aP
s:mon ⏎	IIEa
s:monday .	?FDe
s:money #	cKG=
s:money be	=JLc
s:money by	dIC@
s:money in	bNF?
s:money the	dHD<
s:money your	^JZ<
s:money {x}	=CEc
s:month $	@HHb
s:month be	Y@GM
s:month from	^YL>
s:month of	aJL@
s:month the	7X6a
s:month your	;aIW
s:month {x}	^gK/
s:month ⏎	W-6]
s:monthly #	aCEA
s:monthly $	P=LS
s:monthly fee	>ELg
s:motion reach	EMd<
s:motor renewal	M>Lb
s:motor ⏎	?SJ_
s:moved on	?@Gf
s:mr .	5N>g
s:mr by	CGb>
s:mr the	Y?GP
s:mr ⏎	3I6e
s:mrs .	W@=Z
s:mrs by	@HYU
s:mrs ⏎	8PB[
s:ms ⏎	@KF[
s:mump #	HEJa
s:must back	]QI?
s:must be	_WG=
s:must canada	AaA@
s:must in	oA87
s:must left	;h8B
s:must lodg	AZ]9
s:must out	@P@X
s:must paid	d67E
s:must receiv	a@T8
s:must replac	CaE@
s:must the	;+aY
s:must this	U@OM
s:must us	YQS.
s:must with	D?MY
s:must you	5U;g
s:my by	dGS5
s:n ⏎	XZ?A
s:name microsoft	NANa
s:natural on	HaHB
s:nd due	AMHa
s:ne pas	<BGe
s:need #	rC;0
s:need $	dHE>
s:need be	<aRG
s:need by	gE=<
s:need pay	==Ah
s:net #	-FKs
s:net .	dK?>
s:net ⏎	f;:@
s:new #	V7EU
s:new .	?HFg
s:new :	X6QM
s:new by	Ka@H
s:new expir	@IIZ
s:new from	V?VO
s:new in	9Y9_
s:new is	Z::Y
s:new ny	aLM?
s:new on	J8<b
s:new start	>XEN
s:new will	08As
s:new ⏎	?==k
s:next :	XA=O
s:next come	==aP
s:next day	^@:I
s:next due	)a_>
s:next is	H:XQ
s:next on	K<=a
s:next payment	a<IG
s:next read	38:q
s:next to	VB;X
s:next will	C?Je
s:ni #	CGLa
s:nicht .	C:_M
s:niet .	cC??
s:night £	@GId
s:no #	;a)T
s:no .	_57]
s:no :	a;FC
s:no after	>bED
s:no be	?WFO
s:no cs	DGIc
s:no fee	<BAh
s:no for	E@Ic
s:no in	>CUa
s:no inv	;MNd
s:no on	DQ7[
s:no will	=FHd
s:noch zum	EaF@
s:normally #	EHMa
s:not :	R^F@
s:not after	=^EK
s:not in	aLa8
s:not on	C5@j
s:not receiv	bMI>
s:not so	VWL@
s:not to	E6<j
s:not until	K9G_
s:not you	<]QC
s:not ⏎	:RFd
s:noth pay	5B@l
s:notice #	ECJc
s:notice .	IAMd
s:notice :	G2Fo
s:notice annual	EABf
s:notice the	;I@d
s:notice {x}	G>Kc
s:notice ⏎	K;:e
s:nous parvenir	bGCA
s:now #	aRW5
s:now $	ECLa
s:now by	RC?V
s:now it	GaA>
s:now until	bU@<
s:nr #	.a@R
s:number #	[G4O
s:number b	?GOd
s:number date	ZC>K
s:number dc	hFN7
s:number deposit	@FOc
s:number {x}	R^?F
s:nummer rond	@Z?M
s:nur bis	<Y;S
s:nur €	<=Ce
s:ny #	aNO?
s:o #	Z7CQ
s:objection the	@Ec>
s:of #	_G2H
s:of $	CILa
s:of .	V70Z
s:of account	aFL?
s:of are	a5>U
s:of award	Z<LM
s:of bill	=HLe
s:of by	T=YF
s:of company	EI?e
s:of date	+]4R
s:of deposit	]YI=
s:of due	:LHg
s:of euro	^B@I
s:of expir	<[GH
s:of flat	@[JK
s:of half	BGMa
s:of is	_T>>
s:of ksh	aIN@
s:of last	>JMb
s:of library	Z<BX
s:of month	UF<S
s:of new	?@]K
s:of on	Rd4=
s:of parti	AJJa
s:of passport	IWa@
s:of per	aMMA
s:of premium	AaM@
s:of receiv	AJNa
s:of registrar	YF?T
s:of until	J8Jh
s:of was	:ILg
s:of will	E2X^
s:of you	aKK@
s:of your	<@Jf
s:of {x}	ZY1B
s:of £	?MOa
s:of ⏎	YaB=
s:off #	C:?i
s:off :	A@Hc
s:off card	N4?_
s:off cheque	aLO@
s:off from	DCDb
s:off monday	I?Ef
s:off you	Q<9a
s:off {x}	;9>o
s:off ⏎	<JP[
s:office #	CGJa
s:office later	ZDW=
s:office the	K;?a
s:office to	K@aK
s:office {x}	=FBe
s:office ⏎	DCJb
s:ohne bis	aCEC
s:old #	I=Mf
s:old :	>5Cn
s:old is	_=DN
s:on !	X9WJ
s:on :	IN;X
s:on ;	[7QJ
s:on about	>?@j
s:on account	Ja>E
s:on after	.I<o
s:on and	MQ1U
s:on as	FEKa
s:on back	aCAF
s:on but	bA;K
s:on by	W?RI
s:on card	4R6g
s:on day	a?<G
s:on first	_=V<
s:on for	VZ;E
s:on it	:JWS
s:on last	3RHd
s:on next	W<CP
s:on or	@EJc
s:on roof	>UaB
s:on so	aU4=
s:on statement	UEa?
s:on term	LY?Q
s:on that	aDGD
s:on the	:V^H
s:on two	;FCc
s:on until	0<6n
s:on way	KA?^
s:on we	G?Ic
s:on window	@VNS
s:on with	@KLc
s:on year's	R:a@
s:on you	Q=aN
s:on your	VV=H
s:on {x}	8KS[
s:on £	aJEB
s:one .	;QEb
s:one :	^A>N
s:one and	HDaD
s:one by	lFP0
s:one from	a@CE
s:one get	S@Fa
s:one on	AX@S
s:one start	@_KD
s:one the	?@ZY
s:one you	FaI@
s:one your	>^BL
s:one ⏎	M>Ab
s:only #	<SH_
s:only the	[aB8
s:only up	AdJ?
s:only {x}	A=Bg
s:open #	Q<HY
s:open :	A@ZO
s:open at	?RIX
s:open the	98Va
s:open {x}	<7fC
s:or #	F:^J
s:or .	>CW]
s:or by	FYX:
s:or form	CK@a
s:or in	]IR?
s:or it	aFKA
s:or the	Y;HO
s:order #	<DHi
s:order be	P?DX
s:order by	>EMZ
s:order the	>FY]
s:order {x}	?EAd
s:original date	A?Ce
s:other #	[?@L
s:other are	^YI<
s:other has	BIGa
s:our .	J>:e
s:our :	=CIg
s:our account	cNM=
s:our and	DKHa
s:our at	M>F^
s:our by	XXO9
s:our clinic	HKc>
s:our for	=@YT
s:our from	<HDf
s:our on	AL=a
s:our says	EEJa
s:our will	:ADh
s:our with	C@Jc
s:out #	:Kg<
s:out .	[P@L
s:out date	<iF:
s:out it	EE;e
s:out the	G@cE
s:out your	c(CL
s:out {x}	a?OG
s:out ⏎	=:Nh
s:outstand #	V?<Q
s:over #	:SZL
s:over last	?WZ?
s:over s	?GEd
s:over ⏎	BICa
s:overdue :	FI>a
s:owe #	g?BB
s:owe £	<ILe
s:owes #	J?>]
s:owing #	_MK@
s:owner pay	aNK?
s:oyo resort	EHIa
s:p #	cEJ@
s:p a	IaKB
s:paga el	bAD?
s:page #	;FJf
s:page of	T#>]
s:page ⏎	EBIb
s:paid #	O17[
s:paid .	V=@R
s:paid :	6_KL
s:paid by	Z37P
s:paid card	09Et
s:paid due	cEC>
s:paid off	_]H7
s:paid on	a7NO
s:paid the	a1MF
s:paid to	DbDA
s:paid too	AJEa
s:paid you	J2S]
s:paid your	4@Dm
s:paid {x}	ES:Y
s:paid £	aMGD
s:paid ⏎	_3;J
s:painter on	FFDa
s:paper the	ZBY?
s:par avant	aIF@
s:par le	SD>X
s:parent :	DCAa
s:parent ⏎	EJ@d
s:park at	A]@K
s:park ⏎	?CHd
s:part #	aNM@
s:part labour	@]EK
s:part the	T=XI
s:pass ⏎	?Q<X
s:passport :	[T?G
s:past after	aEJA
s:patient :	FFMa
s:pax ⏎	HJKa
s:pay #	f((H
s:pay :	81<t
s:pay amount	dEE?
s:pay by	_B<H
s:pay claimant	fMI:
s:pay for	W=WH
s:pay later	_LL@
s:pay of	:ILe
s:pay on	G?Fa
s:pay or	g@D@
s:pay sdge	aIB?
s:pay the	^@3K
s:pay to	[@JI
s:pay until	;TIZ
s:pay your	B?@c
s:pay {x}	,?]f
s:pay ⏎	[;EN
s:payable #	S8UN
s:payable :	FG?^
s:payable advance	aKHA
s:payable full	fKM:
s:payable you	M=BZ
s:payable your	9DJe
s:payable {x}	4GIn
s:payer le	W=@P
s:payment #	f94A
s:payment .	a;FF
s:payment :	9:?l
s:payment account	fKE<
s:payment be	J99_
s:payment by	fEF8
s:payment coverage	MaG?
s:payment date	a8BB
s:payment you	H=;]
s:payment your	aaM:
s:payment {x}	C:QZ
s:payment £	iMM7
s:payment ⏎	_:;K
s:payout #	8AGh
s:pencill in	GGCc
s:pennine bank	D>Cf
s:pension up	GCLa
s:per .	]XS:
s:period :	E@Nb
s:period charge	EBNc
s:period lot	BDLc
s:period on	aSL=
s:period to	P]=B
s:period {x}	Gb;E
s:period ⏎	E[W?
s:periodo facturación	DDHb
s:periodo {x}	FAMd
s:permit the	DbFA
s:permit to	KgK9
s:permit ⏎	Y>YF
s:pesa show	VH@Q
s:phone is	UaM?
s:phone on	BDFa
s:pick from	B@Dd
s:pick until	?@bE
s:pick up	L>C[
s:plac {x}	FIGa
s:place to	OB]?
s:plan #	Ma6G
s:plan :	]@ZA
s:plan by	E?TY
s:plan your	IaJ?
s:please $	dLK<
s:please before	OZ@B
s:please by	a7:T
s:please in	NDa9
s:please it	H4e,
s:please or	SE<X
s:please that	a?@J
s:please the	2BsM
s:please this	bQ<A
s:please us	e7FG
s:please your	BZe1
s:plot #	?[JU
s:plus .	@>@d
s:pm to	KeD;
s:pm {x}	9?ZP
s:pm ⏎	?AWT
s:po #	PY@J
s:point #	@<Ej
s:policy #	:XGM
s:policy $	GaJ@
s:policy .	6ZIQ
s:policy :	9e>A
s:policy date	>OBY
s:policy {x}	XpK.
s:policy ⏎	E3Hn
s:por ante	^IZ9
s:pos #	FHAf
s:post back	AGdA
s:post you	AX=X
s:postmark later	aIEC
s:pour période	CILa
s:power attorney	EbLC
s:premis #	GAMb
s:premium #	]]==
s:premium due	P@FV
s:premium ⏎	^<DH
s:prend le	?a?J
s:prepaid #	@FIc
s:president title	BAKe
s:previou $	?OPa
s:price #	8EHe
s:price due	iG@4
s:price on	><Kf
s:price one	BAEd
s:price to	J?Ga
s:price until	C@Mc
s:print :	@@=o
s:prior :	aOO@
s:promis pay	BIDa
s:promoción del	DIIa
s:prélèvement #	eJL9
s:próxima :	?XBP
s:purevax vaccine	HEFb
s:put on	[8PI
s:put right	aHBH
s:période {x}	D@Kd
s:qty ⏎	HKCa
s:quarter {x}	aAJH
s:quickborn finanzreport	FIMa
s:quote until	H<Hd
s:r #	k(.B
s:r paid	CDMb
s:r ⏎	Q;6Y
s:ra ⏎	EFCb
s:rabi #	HEFb
s:rabi :	@;aD
s:rabi given	EN?Y
s:ran on	C<Id
s:rate #	@ND]
s:rate are	A<Id
s:rate from	EBNb
s:rate the	]YO=
s:rate your	9jG;
s:rate €	fCN:
s:rate ⏎	:SD[
s:rather it	G@g<
s:raúl sanz	DCGa
s:re invoice	ANJa
s:reach .	aCEB
s:reach bank	>JDe
s:reach by	[)LO
s:reach in	CKJa
s:reach on	<OB^
s:read #	bFHB
s:read .	aZG<
s:read :	D>Lg
s:read ⏎	A<Ag
s:ready collection	[D=J
s:rebate #	dJK<
s:receipt #	@FFf
s:receipt :	DEKg
s:receiv #	CA:f
s:receiv the	VC[;
s:receiv ⏎	;SGU
s:receive #	@HKa
s:rechnung #	.<Fp
s:rechnungsbetrag €	aIL?
s:recibo #	:JMf
s:record :	=FKd
s:record {x}	8:Ko
s:ref #	7QD^
s:reference #	g?E;
s:reference ⏎	F@Hc
s:refund #	;<;j
s:refund :	CFJa
s:refund {x}	BFAd
s:register #	@H[U
s:register your	OAKa
s:registration .	R8Ga
s:registration {x}	^_L9
s:registration ⏎	FCNa
s:releas {x}	<EGf
s:relevé compteur	CBEa
s:remain #	V[C5
s:remain .	]=X?
s:remain until	>_EH
s:remainder #	RKa>
s:remind that	N^G=
s:reminder {x}	>MHc
s:ren {x}	HcM=
s:renew it	?QHV
s:renew ⏎	a@NA
s:rent #	[9BM
s:rent for	aDBE
s:rent not	F@@a
s:rent paid	@JMa
s:rent the	]?>I
s:rent you	bTL:
s:rent {x}	BLLa
s:replacement should	BCAa
s:reply by	CGe;
s:report :	ECDh
s:report ⏎	?L_G
s:request ⏎	=ECe
s:resident the	KDJa
s:resort ⏎	GDKa
s:restart {x}	a@DF
s:restmüll {x}	I@Mc
s:result be	AEEc
s:return #	fJE;
s:return by	?FdB
s:return this	CK@a
s:return to	BB@d
s:return you	:B>i
s:ridgefield #	?dL=
s:ridzuan ⏎	DFGa
s:right the	OT=Q
s:rijbewij geldig	HaG?
s:ring by	@GaJ
s:road be	C=Ec
s:road ⏎	CZ[@
s:roll .	=NHa
s:room #	?X@Y
s:room .	A?U_
s:room the	GECc
s:rs #	e%MB
s:rs due	gLF9
s:rs is	dHI=
s:rs ⏎	c46G
s:rue ecol	dJK<
s:runs on	Tj=2
s:runs {x}	a:QS
s:régler le	[=<K
s:röteln :	HEJa
s:s #	Q"VQ
s:s date	CBEj
s:s {x}	@pK0
s:s ⏎	??^J
s:said .	bND=
s:sale :	C=Hd
s:sale {x}	BBDc
s:sat #	=B:l
s:saturday ⏎	GGEa
s:save %	?AAc
s:saving ⏎	C?He
s:saw on	D@Jb
s:say by	9>bS
s:say the	U?EU
s:schedul date	K<TW
s:school at	EIAd
s:se ante	9GCg
s:se el	5P=]
s:se en	T?GQ
s:se le	BY@P
s:season on	@FGc
s:seat a	I>WR
s:seat ⏎	?YCT
s:second #	jHF8
s:second $	MM[>
s:second on	aCCE
s:second payment	aML@
s:second £	aOO@
s:second ⏎	aW@<
s:section detail	MaG?
s:see by	YD?L
s:see important	MaG?
s:see on	T<AS
s:sehr frau	5R?Z
s:sehr herr	?ZBL
s:send #	[F4U
s:send a	>Ae=
s:send back	<X[I
s:send before	N>:]
s:send by	_=JG
s:send photo	ADa@
s:send to	N?IZ
s:send your	ON^;
s:sent your	=?Bg
s:sera .	C?XO
s:sera au	>FLb
s:sera le	U::U
s:sera sur	W?SH
s:serial #	?TFS
s:server #	AKNc
s:service :	6_2T
s:service bill	DAIc
s:service date	J8Li
s:service s	5_EG
s:service will	@CLc
s:service {x}	9[>M
s:service ⏎	4Z;R
s:session {x}	DLBc
s:settl the	fFE;
s:settle with	aECE
s:shall credit	:GIg
s:shall for	Z>IT
s:shall on	7_DK
s:share #	dGH=
s:share the	L@AY
s:sheet of	<HJf
s:should by	S86Z
s:should come	=IHb
s:should in	XC5T
s:should it	7CAi
s:should the	>J_J
s:should to	ABbT
s:should with	I<MZ
s:should you	;A?g
s:show #	A?[V
s:show your	?FHe
s:shut {x}	HFGa
s:sich bis	@G_C
s:sie #	H@@^
s:sie .	FA@a
s:sie am	T@TJ
s:sie bitte	WBT?
s:sie zum	J;cA
s:sign before	<CVW
s:sign by	89Ik
s:sign the	>DDe
s:sign {x}	T?CV
s:signature du	CdD<
s:since .	DbW9
s:since ⏎	>R?X
s:small check	>KMa
s:so as	bKE?
s:so can	=HEd
s:so come	?YDV
s:so do	_Z@8
s:so i	[FY<
s:so is	J?@a
s:so it	eFP9
s:so need	V]B9
s:so to	YD>Q
s:so we	_=Q>
s:soit plus	aEEA
s:sold not	FB@g
s:solde au	@GIb
s:sort by	eIA=
s:souscrit {x}	EAGa
s:specimen :	AFGa
s:spend #	;BHj
s:spend before	@a?P
s:spätesten {x}	=EXW
s:sr %	E>Jf
s:st $	aLN?
s:st due	bOM>
s:st hospital	EDCd
s:staat .	<IJd
s:start .	V@Ga
s:start on	P;ZM
s:start your	D=Ld
s:start {x}	9^IG
s:start ⏎	9]>J
s:state statu	K@Na
s:statement :	N6E^
s:statement account	;DIj
s:statement be	?EJa
s:statement date	B@Lf
s:statement for	BHJa
s:statement your	H<Ld
s:statement {x}	P5Hh
s:statu #	@=Mi
s:statu active	FcK=
s:statu approv	AGIb
s:statu ⏎	D<>c
s:stay until	FAGc
s:still on	aBFB
s:still the	XCZ?
s:stop midnight	IaN@
s:stop on	EgG8
s:stop the	@aIK
s:straight the	=JGc
s:street #	GBLd
s:street number	AMOa
s:street {x}	IADc
s:student :	H@La
s:student is	NO<S
s:su de	@g<?
s:su el	V:DO
s:subscription on	CcK>
s:subscription the	V[K?
s:such .	?=Bg
s:sum be	aKEA
s:summon appear	@EHd
s:supply be	H@Dd
s:sur compte	O>TN
s:svp of	FFMa
s:svwz #	FHLa
s:switch on	>UJR
s:t d	aZL=
s:t ⏎	?JKb
s:table #	DFaC
s:take #	hEN:
s:take on	S1<a
s:take to	_>LD
s:taken of	dFE@
s:taken your	a>OG
s:tan ⏎	?FGa
s:tax #	[3;N
s:tax %	=GMe
s:tax :	>YBO
s:tax ended	@FKb
s:tax file	CK@a
s:tax for	B<Be
s:tax on	Y_N:
s:tax the	UQ@K
s:tax to	:[FI
s:tax your	;GEd
s:tax ⏎	,Q7_
s:tb #	AIMa
s:te vóór	[B?J
s:tel #	BDLg
s:tell by	,Yh)
s:tell what	JDaA
s:ten days	:@Me
s:tenancy #	YaI;
s:tenancy on	I@Kb
s:tenancy the	?bH@
s:tenancy ⏎	EAJb
s:term #	lVI,
s:term :	<FCc
s:term to	QY@J
s:term {x}	/R6g
s:term ⏎	UT>M
s:terug ⏎	@DDa
s:test on	DC@c
s:test {x}	DfE;
s:th .	XHX=
s:than .	R>LU
s:than paid	fMI;
s:thank !	=D@i
s:thank for	C8?g
s:thank your	?HZQ
s:thank ⏎	ABEe
s:that #	aD>I
s:that be	??He
s:that by	T1^?
s:that can	=U9a
s:that due	J==^
s:that have	VOa>
s:that hold	PT9R
s:that is	T^J<
s:that passport	IcG<
s:that the	<VZF
s:that third	bFJ>
s:that to	LS<U
s:that until	WZF@
s:that us	a?@G
s:that you	?dGK
s:that your	>GHe
s:that {x}	bHAA
s:the #	LT4U
s:the $	e:>>
s:the .	R>EZ
s:the ;	WV?J
s:the a	^IZ:
s:the about	:<aX
s:the account	b8W=
s:the after	_WL5
s:the are	K80a
s:the asking	7GEh
s:the at	gF.E
s:the back	J];O
s:the before	m.U4
s:the board	YFZ?
s:the book	e=?A
s:the by	S>c;
s:the call	YIU@
s:the card	7k:@
s:the centre	<=;j
s:the certificate	BaDE
s:the clos	dNV4
s:the come	WW=D
s:the company	X>GS
s:the contract	NH:[
s:the cost	bIBA
s:the course	@=[R
s:the court	VA=P
s:the cut	E=Ke
s:the date	<8Ik
s:the dated	J:B^
s:the day	U]N<
s:the days	a5<P
s:the desk	V@XC
s:the driver's	SB?Z
s:the due	=:/m
s:the ending	aZB@
s:the fee	e58C
s:the finish	FaJA
s:the flat	CFMa
s:the form	9Dh:
s:the from	<RUX
s:the fund	^B?M
s:the gate	<FGd
s:the gets	a=>N
s:the give	]=?L
s:the go	;F:i
s:the goes	TJ@R
s:the group	HEDa
s:the half	eKF:
s:the has	J<"l
s:the holiday	K@Ea
s:the house	X?NM
s:the i	AIJa
s:the if	<GO^
s:the insurance	GkJ4
s:the interest	>aJE
s:the is	K@=a
s:the isn't	dFC=
s:the know	>=bP
s:the last	?JF]
s:the law	B7Mj
s:the lesson	UU<G
s:the letter	aJIB
s:the licence	?YCP
s:the list	;LUN
s:the loan	_ZN=
s:the market	<PHZ
s:the match	;LAe
s:the matur	@aZ>
s:the month	:YGQ
s:the must	>?<f
s:the not	U?9U
s:the number	G]@F
s:the of	ZN0K
s:the office	cCb/
s:the officer	BOb:
s:the one	MJ:Y
s:the open	B?@g
s:the or	dR:@
s:the orchard	>IEe
s:the out	S;TN
s:the park	FBBa
s:the part	B9>f
s:the payment	RY:L
s:the period	R@D]
s:the person	?HAa
s:the plan	=cBB
s:the plann	>JJc
s:the price	W]<<
s:the rate	KaIE
s:the rent	a7HH
s:the report	4VXP
s:the run	=F]O
s:the runs	,V<S
s:the said	aFG@
s:the season	X@FX
s:the service	USW>
s:the shall	I2Fa
s:the should	3JOa
s:the shut	SS@J
s:the side	?@Bf
s:the since	FGJa
s:the sits	AG?d
s:the slip	XF_<
s:the start	VE8S
s:the station	D@Cd
s:the stop	6d@D
s:the sum	V=>U
s:the tax	b;HB
s:the term	<Q5W
s:the th	Y<<P
s:the that	@:Lg
s:the the	Z5=Q
s:the three	X@HS
s:the ticket	AeB=
s:the till	cGB@
s:the to	Y0LS
s:the two	_ZJ:
s:the until	;PZN
s:the want	JD;^
s:the was	*QRX
s:the water	?CFd
s:the we	cDBB
s:the week	>aJE
s:the will	05<w
s:the with	U2_F
s:the would	MH?X
s:the year	QY;H
s:the you	GY/R
s:the £	a;7F
s:the €	cJH@
s:the ⏎	Q?NV
s:their to	P=QY
s:there be	ACDe
s:there noth	@JIb
s:therefore on	[]I9
s:they'll on	>:h;
s:this .	a&YM
s:this :	GR?W
s:this agreement	GDIb
s:this by	I1RX
s:this cover	@8Kl
s:this direct	cNK=
s:this is	AW2Y
s:this not	D?P[
s:this shall	5^AN
s:this until	RK<R
s:this your	K=G[
s:three .	SN7Q
s:three for	>DJd
s:through {x}	cBH?
s:ticket #	@VFY
s:ticket .	?@If
s:ticket :	a@BK
s:ticket be	@@aJ
s:ticket the	LQ<V
s:ticket to	BQ]@
s:tiene hasta	?ZEL
s:time compliance	X?BT
s:time lifetime	@[AM
s:time pay	hFN8
s:time to	_EL?
s:time ⏎	BH@g
s:title svp	FFMa
s:title ⏎	B@]F
s:to %	C<Hf
s:to .	O4ZN
s:to :	O<%a
s:to a	<DiC
s:to account	7;Am
s:to again	=DaM
s:to all	>ADd
s:to am	A?Eh
s:to any	?UDZ
s:to away	?NK[
s:to bank	:<Uc
s:to before	L6OY
s:to by	N>QR
s:to card	AE4e
s:to clear	iGC8
s:to close	;X@N
s:to court	I>f8
s:to debit	UI]=
s:to door	CIDa
s:to effect	DbBA
s:to end	/_8J
s:to form	UF@P
s:to from	O/SV
s:to given	aBY5
s:to here	bJEB
s:to in	^<JJ
s:to issu	G?Mc
s:to it	m')M
s:to natural	HaHB
s:to off	=X=X
s:to office	?HbA
s:to on	DGCa
s:to our	9[XI
s:to out	4c<K
s:to paid	e>0B
s:to pm	@_Z?
s:to renew	DaI=
s:to rent	fEF;
s:to return	9F]Z
s:to road	Z?AT
s:to settl	o>92
s:to shop	^VA=
s:to should	MaZ5
s:to sign	_?AF
s:to so	:^OG
s:to start	?FCc
s:to submitt	=>e?
s:to that	HT;W
s:to the	6FNb
s:to their	aGBD
s:to them	=Q_B
s:to this	YD=O
s:to to	bWY4
s:to until	"Zg:
s:to up	+ZaG
s:to you	"@Ux
s:to your	_L4K
s:to {x}	=<Jh
s:to £	U80T
s:toll :	V<[E
s:top on	@FMa
s:top up	dAF?
s:total #	]=/J
s:total :	BGBc
s:total due	hA><
s:toward due	;GBe
s:tran #	<<Dh
s:transaction {x}	<SAa
s:transaction ⏎	GGOa
s:transfer small	@LN^
s:try card	g?I:
s:turn by	?E?c
s:turn on	HCLa
s:turn so	X^J8
s:twelve month	@aMH
s:two #	M=J[
s:two .	Bg=?
s:two and	8NUX
s:two for	7?^O
s:two of	S@KU
s:type .	@B;j
s:u de	XP=J
s:u op	V8=T
s:uhr .	<BCf
s:uiterste :	[BZ=
s:um bis	cC<D
s:um uhr	?EFc
s:un .	?R<Z
s:un de	?aHH
s:und ⏎	B=Ce
s:under #	=NIZ
s:under s	U=GS
s:unit ⏎	U9HW
s:unles #	fBI<
s:unles is	eBJ;
s:unles tell	<e>F
s:until .	<LK[
s:until :	AfI<
s:until pm	?AEd
s:up #	FK=a
s:up date	^YD:
s:up level	aIB?
s:up midnight	ZZM=
s:up the	aS7E
s:up your	W[J@
s:up {x}	717u
s:up £	6I]Y
s:us #	^8a>
s:us by	Q[F?
s:us in	Ic@?
s:us look	@IaA
s:us on	?G@_
s:us or	OaG?
s:us that	ABGc
s:us the	_O6E
s:us this	aGCF
s:us you	H:aJ
s:us {x}	>S9[
s:us ⏎	Q>;]
s:usd #	@HMb
s:use by	7i9C
s:use the	C]W=
s:used #	E@Hb
s:used accident	F@F_
s:used the	@OKY
s:used to	?NCa
s:uw is	=[<P
s:uw op	A:@d
s:uw van	>>?h
s:uw verloopt	AeA;
s:v #	>9Bk
s:vaccine year	HEFb
s:valid #	>WLR
s:valid :	<Y?L
s:valid to	@S=U
s:valid {x}	E_@F
s:validity :	IaNA
s:validity your	HaH@
s:van #	;11n
s:vat #	^?HS
s:vehicle #	9UBX
s:veos ridzuan	DFGa
s:vigor el	@XHN
s:visa #	?BJd
s:visa a	FGIa
s:visa you	MaMA
s:vom bis	;T=V
s:von euro	bABB
s:von €	M34_
s:vote the	?EWS
s:votre :	]D]:
s:votre a	@<>d
s:votre avant	UGZ<
s:votre de	Ra7E
s:votre du	@BGe
s:votre est	E>@_
s:votre le	U>8S
s:voucher #	?DGd
s:voucher ⏎	ZTF?
s:vous #	:GIh
s:vous avant	Y@BS
s:vous de	fO96
s:vous jusqu'au	U=a6
s:vous versé	FIHa
s:válida el	@IE]
s:wage #	?QN[
s:want #	aAAE
s:want by	aMW@
s:was #	9PCa
s:was before	J?Kb
s:was by	:6Il
s:was for	;aHH
s:was in	9=Il
s:was on	H:6f
s:was out	H>Le
s:was to	I3?d
s:was with	ECMb
s:was ⏎	?FBb
s:washington next	?dL=
s:water be	E@Mc
s:we !	LEEc
s:we #	[=CK
s:we .	U[V9
s:we ask	_Z<8
s:we asked	=KKb
s:we book	=DAe
s:we debit	gHM9
s:we for	cF6D
s:we hold	]:VF
s:we in	J;VW
s:we it	^2IK
s:we need	FaW?
s:we off	PD>W
s:we on	T8JY
s:we only	@aZ<
s:we pay	:HMf
s:we put	6FGh
s:we send	;HKf
s:we take	aCDC
s:we the	a:IH
s:we to	B/Jh
s:we you	5R8g
s:we your	L1Gd
s:we ⏎	Qa8<
s:we'd grateful	aLGA
s:we'd to	AU6_
s:we'll again	RJ=U
s:we'll it	=KUY
s:we'll on	QLaC
s:we'll the	a<:M
s:we'll them	BEDa
s:we'll to	U>9a
s:we'll you	4;Im
s:we'll your	g27F
s:we're from	BKLa
s:we're on	QG?U
s:we're to	]E[=
s:we've on	EKIa
s:we've the	K@OV
s:we've you	;QMW
s:we've your	:-Er
s:wednesday ⏎	@XAR
s:week .	TIZ>
s:week is	GDBa
s:week on	fZY.
s:week which	XBY>
s:week you	R@@Y
s:week {x}	>Y9V
s:went on	=>Hg
s:were for	W@IS
s:were on	H?Da
s:what owe	dCB=
s:what paid	;KBe
s:wheeler xx	<FLf
s:when file	UF@O
s:which #	;eK=
s:which be	b<=E
s:which due	<PBa
s:which on	a8YJ
s:which to	]>CR
s:who by	>HEb
s:who up	CEBa
s:whole paid	X>NX
s:wij u	fAV4
s:will #	BEJa
s:will a	@CJc
s:will added	M@FY
s:will asked	XBa@
s:will at	7]<U
s:will back	<IDf
s:will be	GH=[
s:will between	HFKa
s:will bill	fHO9
s:will by	DBBa
s:will charg	gI?<
s:will clos	:SJV
s:will credit	9BLj
s:will debit	c7DH
s:will draft	@KNa
s:will for	NZ@H
s:will from	c>JA
s:will hand	9DKi
s:will held	?HaN
s:will in	:N;c
s:will includ	;EMg
s:will it	F54i
s:will longer	:eCA
s:will made	7HJi
s:will mail	>?YR
s:will out	PM@S
s:will paid	39Gq
s:will post	?@Dd
s:will put	a?GH
s:will ready	@@aO
s:will releas	@EFd
s:will sent	>BFh
s:will shut	:9Ej
s:will taken	b;CD
s:will the	HO4[
s:will to	DaW?
s:will with	=[FR
s:will you	2X5d
s:will your	[J9J
s:wind on	<YDN
s:winter at	GCKa
s:winter payment	:GEf
s:wir um	R<Y?
s:wird am	=CTa
s:wird bis	:FGe
s:with .	TGa>
s:with :	a;CI
s:with before	X<TK
s:with card	LN;X
s:with due	>LJb
s:with for	NA@^
s:with from	2SB[
s:with is	@TET
s:with on	[a6>
s:with salary	;HKc
s:with until	?D7c
s:with wage	4B=l
s:with will	Bc[9
s:with ⏎	C<aF
s:withdrawal #	AKBa
s:withdrawn you	<HJd
s:within days	X'YG
s:within week	HE;_
s:within work	9GAf
s:without until	R>ZS
s:without up	T?_=
s:won't on	GAJa
s:work .	Z;RL
s:work :	Ab@C
s:work issu	L@Ga
s:work your	D9Gh
s:work {x}	=DXX
s:work ⏎	Z;>T
s:world day	A?TU
s:worth #	<]MI
s:would been	;LGf
s:would grateful	aMGC
s:writ {x}	FABc
s:write the	DG_?
s:wrong us	BGaA
s:x #	a<GB
s:x canterbury	>NOb
s:x issu	MaM@
s:x of	HDGa
s:y #	BLJa
s:year .	;hU4
s:year for	PRa>
s:year it	AaGC
s:year up	?eK?
s:year we	<]HL
s:year you	DbFB
s:year your	CdG=
s:year {x}	a2EL
s:york #	aLM?
s:you #	"P#~
s:you $	=:7l
s:you .	]f14
s:you :	ZNS?
s:you ;	9P@a
s:you a	&WS[
s:you another	DFGa
s:you as	DaMC
s:you ask	=FaI
s:you at	6OAf
s:you be	.ePC
s:you before	<0Lg
s:you by	D.K_
s:you cancel	?Q[:
s:you change	D@e;
s:you come	7E[S
s:you do	>:bQ
s:you full	C[@R
s:you get	M79d
s:you had	GEBc
s:you have	A[&a
s:you home	B9]Q
s:you in	]b86
s:you is	9kU3
s:you it	tUD%
s:you it's	KWX@
s:you later	:R@a
s:you look	?HMa
s:you make	V;ZA
s:you me	aJ8L
s:you no	>a@Y
s:you not	,PMa
s:you noth	6QEb
s:you on	U=SQ
s:you out	@c?C
s:you owe	aGIA
s:you paid	M;C]
s:you pay	d31F
s:you see	6DFk
s:you send	D_<P
s:you settl	@JGa
s:you sign	B]V>
s:you spend	@Sb:
s:you stay	=aDF
s:you still	GS<V
s:you stop	_R?>
s:you tell	?ZQA
s:you the	cLQ9
s:you to	ReR/
s:you two	:WBa
s:you under	DCJa
s:you until	fR57
s:you up	S:HZ
s:you us	JR?Z
s:you we	>ZXL
s:you with	3YKU
s:you you	?TXG
s:you you'd	_GJ@
s:you {x}	GW=X
s:you £	FB=^
s:you €	BJMa
s:you ⏎	Y6NQ
s:you'll #	;FCf
s:you'll it	:RDb
s:you'll paid	9ILh
s:you'll the	:VGc
s:you'll to	aTF;
s:you're .	L>HZ
s:you're on	DD@c
s:you're the	VAa>
s:you're to	-S_O
s:you've #	F>Da
s:you've it	ZHZ?
s:your !	<@eA
s:your #	RS)O
s:your $	Y@?N
s:your %	GcN=
s:your .	CfHD
s:your again	aADD
s:your and	Z>WK
s:your are	>g=?
s:your as	LW=M
s:your at	[SZ:
s:your back	Y9>M
s:your balance	@[MI
s:your before	K_U;
s:your begin	JAJb
s:your bill	U2:_
s:your by	)"L}
s:your car	<U@Y
s:your come	=ZFL
s:your company	@EBd
s:your credit	AbD?
s:your date	R>?V
s:your dated	2FMo
s:your day	7KSZ
s:your deposit	@QFV
s:your detail	9?fJ
s:your due	>[?U
s:your ends	Os8.
s:your expir	@VFO
s:your finish	AhJ;
s:your for	>NOW
s:your free	JeI;
s:your from	O3[U
s:your has	EM=]
s:your indemnity	EaLA
s:your insurance	?bEB
s:your is	5ZBU
s:your laps	VaF@
s:your lease	?aLG
s:your licence	:[DI
s:your mandate	=TMa
s:your may	:=?i
s:your medical	DaZ?
s:your membership	?dG>
s:your meter	A@VX
s:your must	X-VK
s:your no	>XSM
s:your of	-Y6h
s:your on	f=ND
s:your or	HH>a
s:your order	M9WV
s:your park	DgC:
s:your pass	4aSK
s:your pay	F:Jc
s:your payment	Q;6[
s:your pension	>:Fg
s:your plan	e>RJ
s:your policy	?@Z^
s:your protection	I^F@
s:your rate	>VKQ
s:your read	EBaA
s:your registration	McJ:
s:your renew	W[A@
s:your return	7?cM
s:your runs	>OCV
s:your says	>XAM
s:your service	88Jm
s:your signature	=GSY
s:your start	A2Jo
s:your statement	W>ET
s:your stop	AdJB
s:your subscription	RS=M
s:your switch	DRa@
s:your term	DbM@
s:your test	E?<i
s:your the	XM?I
s:your ticket	UW?N
s:your to	Bp;>
s:your trial	HeM;
s:your until	Sb4=
s:your up	UK?S
s:your valid	F@Na
s:your visa	Uc@9
s:your wage	H=Da
s:your was	;@;l
s:your week	dZK7
s:your will	Q])D
s:your within	6B@k
s:your work	IbJ?
s:your year	XaB@
s:your you	QL@S
s:your £	<EFh
s:your ⏎	;CRW
s:zahlung am	>DFb
s:zone for	UZH@
s:zu %	=@Ge
s:zusätzliche #	AKNc
s:{x} #	cK@A
s:{x} $	^4@G
s:{x} .	<4Ll
s:{x} :	8RQT
s:{x} aais	G@Dc
s:{x} account	GCBa
s:{x} after	:WKc
s:{x} all	AHDa
s:{x} am	38X[
s:{x} and	Z4=X
s:{x} annual	IHBb
s:{x} asked	@NKa
s:{x} b	EdK>
s:{x} back	DFBa
s:{x} balance	_@=H
s:{x} be	X7;T
s:{x} been	E[]=
s:{x} bill	C;Ik
s:{x} bis	>;aJ
s:{x} book	EEAa
s:{x} by	8B?h
s:{x} c	CeI<
s:{x} can	a?EE
s:{x} check	C@Je
s:{x} clos	HFCa
s:{x} collect	S=VO
s:{x} concert	CIJa
s:{x} cover	IaK@
s:{x} das	U^H<
s:{x} date	R^-E
s:{x} day	74<s
s:{x} de	Bb?@
s:{x} direct	AHEb
s:{x} discharge	@AJe
s:{x} due	e3N;
s:{x} en	@>Bk
s:{x} end	TcG6
s:{x} ending	OgM7
s:{x} ends	>aZ=
s:{x} even	GJ:h
s:{x} expir	GiF5
s:{x} expiration	GaK@
s:{x} expiry	DfH;
s:{x} fecha	WA@R
s:{x} final	bJF>
s:{x} first	a:2Q
s:{x} for	<6Eq
s:{x} fri	GJDa
s:{x} friday	FGDa
s:{x} from	W1HZ
s:{x} good	EaJ@
s:{x} have	_A:I
s:{x} i	3GEo
s:{x} i'll	CKKa
s:{x} if	<BbK
s:{x} in	=POW
s:{x} instalment	dMN<
s:{x} it	=67l
s:{x} july	ACLa
s:{x} l	JCLa
s:{x} la	JV:Q
s:{x} last	XC:P
s:{x} m	R5Ia
s:{x} may	S?L[
s:{x} member	UB@Z
s:{x} mile	G;Jd
s:{x} must	H]@L
s:{x} next	>VSI
s:{x} no	:Q3_
s:{x} not	:>]T
s:{x} notice	I=Je
s:{x} of	=cHB
s:{x} off	C@Ed
s:{x} on	PA:a
s:{x} op	A<Ef
s:{x} our	AIGa
s:{x} out	<FMh
s:{x} paid	U7BU
s:{x} pass	H=Ld
s:{x} passport	E=XZ
s:{x} pay	o?94
s:{x} payment	^:>J
s:{x} period	EBNc
s:{x} pm	??8n
s:{x} pressure	HFHa
s:{x} print	@EIc
s:{x} real	GJDa
s:{x} receiv	=HFe
s:{x} reopen	FFIb
s:{x} room	@IMb
s:{x} s	@EJc
s:{x} second	kC=:
s:{x} send	aDX8
s:{x} service	4Z8T
s:{x} should	AAAg
s:{x} sign	GEFa
s:{x} spend	Cg<8
s:{x} term	B<Ei
s:{x} thank	7@Gl
s:{x} that	:[BU
s:{x} the	a=/Q
s:{x} three	eLM;
s:{x} through	BBIg
s:{x} ticket	DCGd
s:{x} to	5iY<
s:{x} travel	H@Ha
s:{x} u	?ACj
s:{x} unpaid	<GKe
s:{x} until	HnF3
s:{x} us	>HFd
s:{x} valid	>k=;
s:{x} we	RM+U
s:{x} we'll	T2QR
s:{x} with	bDI?
s:{x} withdrawal	BMMa
s:{x} your	I4Z[
s:{x} {x}	J(<l
s:{x} £	X9BP
s:{x} ⏎	&._j
s:£ .	c8"M
s:£ a	]D6N
s:£ and	YC=O
s:£ back	6H?l
s:£ cash	9[EQ
s:£ come	??Le
s:£ due	BB7c
s:£ each	WF?L
s:£ for	a0QG
s:£ has	aJDB
s:£ if	X@6Q
s:£ in	?BT_
s:£ is	a=6I
s:£ now	aJO@
s:£ of	>[FR
s:£ off	>FIa
s:£ or	aH?G
s:£ paid	9FGi
s:£ please	eMF;
s:£ pp	BLKa
s:£ receiv	AMNa
s:£ settl	=MJd
s:£ to	]T/D
s:£ total	>NLc
s:£ was	9IMg
s:£ will	T9DR
s:£ you	<JNe
s:£ £	T@EQ
s:£ ⏎	X,"^
s:ª il	>HJb
s:à au	bCGD
s:à avant	P_,G
s:à de	L:QT
s:à h	LAb<
s:à pour	W:WE
s:à terme	IaI@
s:été le	97=m
s:überweisen den	eG>B
s:überweisen ihnen	?KMb
s:€ #	bEDB
s:€ .	_9/O
s:€ abbuchung	aC]7
s:€ am	;WBV
s:€ auszahlung	;DFe
s:€ bis	AIKa
s:€ bitte	aGAB
s:€ by	hH<<
s:€ clear	@NO_
s:€ das	J?JZ
s:€ de	7LMh
s:€ el	Z9IJ
s:€ exigible	cHK=
s:€ for	X<CO
s:€ fällig	bFJ?
s:€ ihnen	@LJ_
s:€ in	6ABk
s:€ is	CEDa
s:€ la	AC@c
s:€ noch	fAA>
s:€ paga	NJ^@
s:€ per	;aFF
s:€ voor	>HJb
s:€ vous	cJH?
s:€ want	RK]>
s:€ will	:CMf
s:€ wir	M=BY
s:€ wordt	iHL7
s:€ zahlbar	cDG>
s:€ {x}	c?G@
s:€ à	q@>-
s:€ échéance	dAK<
s:€ €	DBIe
s:€ ⏎	a="N
s:₹ ⏎	>DIe
s:⏎ #	^XC?
s:⏎ $	X6<O
s:⏎ %	]6AM
s:⏎ .	8W+[
s:⏎ :	/RDa
s:⏎ a	=WIU
s:⏎ ab	B8Hj
s:⏎ accept	8a>O
s:⏎ after	cP9>
s:⏎ agreement	:PLa
s:⏎ alarm	FCIb
s:⏎ am	FC-a
s:⏎ amount	aHIB
s:⏎ and	MN8[
s:⏎ annual	=EBg
s:⏎ application	@CAc
s:⏎ as	;JH_
s:⏎ b	Jo:1
s:⏎ back	=@aH
s:⏎ balance	N;Ca
s:⏎ bank	fLO:
s:⏎ be	GG@_
s:⏎ bedrag	@KK_
s:⏎ before	KgD;
s:⏎ begin	>=Ag
s:⏎ betaaldatum	bGJ>
s:⏎ bill	I<Bc
s:⏎ bis	GaCE
s:⏎ blood	GEFa
s:⏎ book	U3^I
s:⏎ by	H^+[
s:⏎ can	T8^D
s:⏎ card	ZN?J
s:⏎ carte	EgD9
s:⏎ change	@Hc=
s:⏎ check	/aCS
s:⏎ cheque	@NKa
s:⏎ cita	AAHc
s:⏎ clear	CBBa
s:⏎ clos	-3Ua
s:⏎ code	;=Bj
s:⏎ collection	bJK<
s:⏎ com	>SGR
s:⏎ come	;B@h
s:⏎ concert	CKCc
s:⏎ confirm	8HBk
s:⏎ contract	FALd
s:⏎ court	;EGf
s:⏎ date	US9H
s:⏎ days	dGL=
s:⏎ de	PTX?
s:⏎ deadline	XB<Q
s:⏎ debit	aQA?
s:⏎ dem	F?Kb
s:⏎ deposit	>ILc
s:⏎ der	YWY9
s:⏎ des	B?Eg
s:⏎ die	<ZKL
s:⏎ dob	D@Lf
s:⏎ draw	FHGa
s:⏎ drop	BMHa
s:⏎ effective	A,Lt
s:⏎ el	8OZN
s:⏎ end	4]@K
s:⏎ ending	>OGX
s:⏎ ends	=p:5
s:⏎ even	?BRW
s:⏎ expir	:]9I
s:⏎ fee	RI=S
s:⏎ fine	eAF;
s:⏎ finish	J?La
s:⏎ first	<:Gl
s:⏎ food	@WCX
s:⏎ for	"<Zf
s:⏎ force	He@=
s:⏎ free	V8SN
s:⏎ from	XI9N
s:⏎ fällig	;>[T
s:⏎ für	?HWS
s:⏎ get	BIDa
s:⏎ had	DKGa
s:⏎ hall	EI>g
s:⏎ has	]?LH
s:⏎ have	[?9R
s:⏎ hear	IFHb
s:⏎ held	@EIa
s:⏎ hold	YLY9
s:⏎ holiday	=FLe
s:⏎ home	>CEf
s:⏎ hope	CNEa
s:⏎ if	ZSO@
s:⏎ il	EADb
s:⏎ in	C'Pa
s:⏎ inspection	=1VZ
s:⏎ invoice	.ABv
s:⏎ is	V9KU
s:⏎ issu	:OEZ
s:⏎ issue	?ZIJ
s:⏎ ist	O<UN
s:⏎ item	<EYT
s:⏎ ksh	aIL?
s:⏎ la	f>@=
s:⏎ last	l;F8
s:⏎ later	m=<6
s:⏎ le	IH)Z
s:⏎ lease	6^EJ
s:⏎ leav	DKDa
s:⏎ leave	T[>E
s:⏎ left	FDHa
s:⏎ lesson	9JIh
s:⏎ let	XBU?
s:⏎ licence	CcE>
s:⏎ limite	aELA
s:⏎ lodg	BIBb
s:⏎ look	V;_?
s:⏎ love	TM[?
s:⏎ made	CE@g
s:⏎ mail	7=;m
s:⏎ mar	<B@d
s:⏎ may	?FdF
s:⏎ mean	fGD>
s:⏎ meet	2<Sa
s:⏎ move	=;]R
s:⏎ must	aFe)
s:⏎ n	R5Ia
s:⏎ name	?CHd
s:⏎ need	N^1L
s:⏎ new	DQ;Z
s:⏎ next	Y@?M
s:⏎ notice	L>G_
s:⏎ now	UZL?
s:⏎ nr	A>Kh
s:⏎ number	.7G|
s:⏎ o	D=Fe
s:⏎ of	MP7V
s:⏎ off	;=Ih
s:⏎ on	R3D^
s:⏎ one	W6UO
s:⏎ online	9FOa
s:⏎ only	E>@c
s:⏎ op	9:>l
s:⏎ open	6>6r
s:⏎ or	M>UO
s:⏎ other	[[I=
s:⏎ our	aBFD
s:⏎ out	LK6W
s:⏎ paid	9<Il
s:⏎ paper	GI>c
s:⏎ pay	a96I
s:⏎ payer	bEG>
s:⏎ payment	<:<j
s:⏎ paynow	dK>=
s:⏎ pension	BELc
s:⏎ period	._BK
s:⏎ plan	Ad]7
s:⏎ policy	;gG>
s:⏎ post	FGCd
s:⏎ prepar	B@Ee
s:⏎ price	P7HY
s:⏎ process	BGLb
s:⏎ property	aFEC
s:⏎ prévu	AIKa
s:⏎ q	EGEa
s:⏎ rate	?RLU
s:⏎ reach	da5>
s:⏎ read	Y>;T
s:⏎ ready	?GWR
s:⏎ receiv	7D>o
s:⏎ reducción	bGF@
s:⏎ reminder	@LIb
s:⏎ remit	dCC?
s:⏎ repayment	fGD:
s:⏎ report	S>SP
s:⏎ return	ABHc
s:⏎ review	A?=i
s:⏎ runs	EgI<
s:⏎ régler	gBB8
s:⏎ safety	Ea@G
s:⏎ saldo	BEDb
s:⏎ sale	EDJa
s:⏎ second	[@GL
s:⏎ send	6CWW
s:⏎ service	>RNM
s:⏎ set	AJGb
s:⏎ should	@CP^
s:⏎ sign	FGe>
s:⏎ start	0,1~
s:⏎ statement	;:>p
s:⏎ stay	V>Fa
s:⏎ still	>?Ig
s:⏎ sum	=LNe
s:⏎ sunday	7@aO
s:⏎ take	CGDb
s:⏎ tarjeta	CcH=
s:⏎ tax	@F>e
s:⏎ term	HO?X
s:⏎ test	<^FF
s:⏎ this	h81P
s:⏎ three	?PIa
s:⏎ through	6aCH
s:⏎ thru	?eB?
s:⏎ till	6XYG
s:⏎ time	T1/^
s:⏎ told	IBGa
s:⏎ tree	>BZO
s:⏎ tuo	?Y<P
s:⏎ until	Ld->
s:⏎ us	BEcB
s:⏎ v	G=Dg
s:⏎ valable	D?Hb
s:⏎ valid	Ag<=
s:⏎ value	EBEc
s:⏎ vertrag	J?Kb
s:⏎ vos	=?ZR
s:⏎ was	9<Dp
s:⏎ we	UXP@
s:⏎ week	R4]G
s:⏎ were	X>LR
s:⏎ who	_@FH
s:⏎ will	G".k
s:⏎ wird	=ACg
s:⏎ with	a.WI
s:⏎ year	a1VF
s:⏎ year's	V@J]
s:⏎ yes	BC>e
s:⏎ you	4<^Z
s:⏎ you're	E?k7
s:⏎ your	:EkB
s:⏎ zahlung	M@GX
s:⏎ {x}	Ae"J
s:⏎ £	cACA
s:⏎ à	R89[
s:⏎ ⏎	iQM6
t:! the last	Q?GW
t:! ⏎ #	=DaI
t:! ⏎ last	FCDb
t:! ⏎ we're	[Ia9
t:! ⏎ your	>WBV
t:# ! ⏎	EEIa
t:# # #	)I6r
t:# # $	;KMf
t:# # .	=RA_
t:# # :	MN<V
t:# # band	JDNa
t:# # before	ZE]<
t:# # date	Q9I[
t:# # issue	@GOd
t:# # m	@GC^
t:# # on	^6@P
t:# # payable	bMN>
t:# # r	8VIT
t:# # t	AFMb
t:# # tb	>HNc
t:# # vom	EHLc
t:# # {x}	4UB^
t:# # €	J<C]
t:# # ⏎	O]'K
t:# $ #	H2@a
t:# % .	=WIQ
t:# % auf	@;@e
t:# % from	HANb
t:# % off	<,4u
t:# % on	HQ?W
t:# % rate	BbN?
t:# % ⏎	VM@N
t:# . #	:fG;
t:# . bis	<;]P
t:# . could	=GY[
t:# . date	6K9i
t:# . due	_H>F
t:# . if	YIZ<
t:# . kindly	iJA9
t:# . lease	I<Nc
t:# . next	WF@N
t:# . no	@@Bd
t:# . pay	eC@@
t:# . please	R<a5
t:# . rate	fCN:
t:# . the	M48b
t:# . we	Y?;M
t:# . when	aGG@
t:# . you	K>;a
t:# . your	;?Gi
t:# . ⏎	O6aL
t:# : #	2dUB
t:# : {x}	WMg4
t:# a #	IBMa
t:# a .	8eFB
t:# a head	bB@E
t:# a m	>_^9
t:# a month	EY:S
t:# a week	_;@G
t:# a year	?GMc
t:# a ⏎	A@XR
t:# abc #	:dBA
t:# aeaf #	kEK4
t:# am .	B=aT
t:# am on	BWa@
t:# am policy	NaM?
t:# am ⏎	>YUG
t:# amount due	>LOb
t:# and #	G=WW
t:# and you	Z=FM
t:# at the	M=YO
t:# b .	NfF8
t:# b exp	BhH:
t:# back by	;JAf
t:# bill period	@aKB
t:# by {x}	4>Wh
t:# c #	AEDe
t:# cad account	@HMb
t:# can be	SdH7
t:# cashier :	GHGc
t:# clear on	@NO_
t:# cm ⏎	>DId
t:# come off	W?GQ
t:# come out	bBLA
t:# cr ⏎	8JFh
t:# current charg	aOO@
t:# date :	;.At
t:# date of	A>Mj
t:# days .	a<Y>
t:# days :	aIHB
t:# days ahead	NZ<M
t:# days and	>XTN
t:# days left	CdK=
t:# days so	W>DP
t:# days that	?WZJ
t:# days which	bHDE
t:# dc #	kEK4
t:# deposit $	@FOc
t:# due date	s2:4
t:# each .	hD?:
t:# eur .	U<@S
t:# eur ⏎	m'2>
t:# euro .	]95N
t:# expir on	GaO?
t:# f #	EFNb
t:# fk #	G?Kd
t:# for #	H6:i
t:# for the	c**O
t:# for your	I<H^
t:# from the	VHZ=
t:# from you	k?I7
t:# from your	lTF1
t:# from {x}	?TIT
t:# g dl	EDFa
t:# g ⏎	F@Ha
t:# goes back	EJKa
t:# h .	?C^H
t:# h ⏎	=?Bf
t:# has to	iH@8
t:# hour of	AMMa
t:# if we	fLJ;
t:# if you	5<:o
t:# in credit	@LMa
t:# interest ⏎	UF@O
t:# is due	o67;
t:# is paid	cAHA
t:# is still	SXD@
t:# is to	a?;E
t:# is valid	I_M@
t:# issue date	N<K[
t:# jeevan chhaya	?FMb
t:# k #	@6Bn
t:# kg ⏎	@UIQ
t:# km h	CHHd
t:# ksh #	c?J?
t:# leav your	dFM<
t:# luzern ⏎	JBOb
t:# m ⏎	A@Ec
t:# mile ⏎	@]GG
t:# month commenc	3_II
t:# month contract	c?A@
t:# month ⏎	;aHP
t:# must be	a81H
t:# nd dose	CECa
t:# nd installment	?MNa
t:# nd instalment	6NMj
t:# nd payment	cNN<
t:# next bill	=bKA
t:# of #	cL1A
t:# of your	SN=N
t:# of {x}	GFNa
t:# off a	B@Ga
t:# on or	a?Z5
t:# on sat	>J_I
t:# on your	5[Cb
t:# one way	ECIa
t:# out of	fIN9
t:# p #	@GLb
t:# p per	>^JL
t:# pax s	CGGh
t:# payable to	;MOd
t:# per person	@IGd
t:# pm .	D<J^
t:# pm ⏎	2^QK
t:# policy number	L?Oa
t:# pos :	FGLa
t:# pp ⏎	CMJa
t:# quickborn ⏎	FIMa
t:# r #	3MLb
t:# rate #	X:LS
t:# resort nanganallur	EHIa
t:# s $	eHL;
t:# server #	AKNc
t:# should be	b@U9
t:# st dose	?FaM
t:# st payment	dON;
t:# t #	=]JJ
t:# t ⏎	;F[Q
t:# th st	BHNa
t:# that was	@NMa
t:# ticket no	CAJf
t:# to #	9+[Z
t:# to be	f00C
t:# to pay	eLK;
t:# to the	fHK9
t:# to you	?IOb
t:# to your	;HHf
t:# total £	>NLc
t:# toward premium	;GBe
t:# up to	eDH;
t:# usd $	@HMb
t:# vos :	4c;B
t:# will be	VN/K
t:# within #	[?FJ
t:# x #	TU8M
t:# x r	fFN:
t:# x £	:KOf
t:# year from	A=Oe
t:# year to	@aMH
t:# year {x}	I>Hh
t:# you :	d=@A
t:# zusätzliche ip	BLNa
t:# zürich ⏎	@>Dc
t:# {x} #	R3SP
t:# {x} $	aIMA
t:# {x} r	5MOk
t:# {x} to	LBMa
t:# {x} {x}	2aBM
t:# {x} €	dMN<
t:# £ #	X5>N
t:# ª parte	>HJb
t:# € .	P"&^
t:# € am	gEL;
t:# € jusqu'au	eJK<
t:# € le	mIJ3
t:# € si	UH]:
t:# € vous	BIKa
t:# € ⏎	t""D
t:# ⏎ #	SC(T
t:# ⏎ arrival	C;Ah
t:# ⏎ bill	I<L_
t:# ⏎ bought	CDMb
t:# ⏎ by	eB7?
t:# ⏎ card	?JOa
t:# ⏎ charg	;JMd
t:# ⏎ check	>GLe
t:# ⏎ clear	aNL@
t:# ⏎ clos	6DGj
t:# ⏎ cover	K@Ob
t:# ⏎ dagteken	GEJa
t:# ⏎ date	C6Fg
t:# ⏎ dated	=JMd
t:# ⏎ dd	DFGa
t:# ⏎ debit	hDH8
t:# ⏎ delinquent	j>J6
t:# ⏎ depart	IDMa
t:# ⏎ deposit	:FJj
t:# ⏎ die	DIMa
t:# ⏎ discount	iFM8
t:# ⏎ draft	cGM>
t:# ⏎ due	U'DP
t:# ⏎ effective	;GKb
t:# ⏎ ending	AKOa
t:# ⏎ expect	=HJc
t:# ⏎ expiration	GaJ@
t:# ⏎ expiry	GbN>
t:# ⏎ final	eXJ4
t:# ⏎ first	[>EI
t:# ⏎ from	D@Nd
t:# ⏎ good	;[HK
t:# ⏎ in	RY>I
t:# ⏎ information	FDMa
t:# ⏎ invoice	aBJA
t:# ⏎ last	ZP>G
t:# ⏎ late	>NNc
t:# ⏎ maturity	?bG?
t:# ⏎ net	=E@i
t:# ⏎ new	cHJ=
t:# ⏎ next	C8;e
t:# ⏎ not	fOA8
t:# ⏎ only	E?Ib
t:# ⏎ open	@DLe
t:# ⏎ paid	#6F~
t:# ⏎ pay	g>B>
t:# ⏎ payable	W?>N
t:# ⏎ payment	K?:Z
t:# ⏎ period	9aII
t:# ⏎ periodo	ECMe
t:# ⏎ please	lW1*
t:# ⏎ policy	>SHQ
t:# ⏎ price	ADMa
t:# ⏎ prior	aOO@
t:# ⏎ return	HF:c
t:# ⏎ settle	aJK@
t:# ⏎ statement	CDLe
t:# ⏎ the	HK>W
t:# ⏎ to	WK7O
t:# ⏎ use	>a<N
t:# ⏎ valid	5FAa
t:# ⏎ we	^77L
t:# ⏎ we'd	OJ>W
t:# ⏎ withdrawal	dDN<
t:# ⏎ you	A8Ta
t:# ⏎ your	VJ?Q
t:# ⏎ zahlbar	bCG?
t:# ⏎ {x}	O)A^
t:$ # #	-VMh
t:$ # $	6=In
t:$ # .	^@=I
t:$ # :	aHLB
t:$ # a	QS?O
t:$ # and	N>ZJ
t:$ # by	N>8Z
t:$ # cad	=DLf
t:$ # come	dFN=
t:$ # cr	>KGb
t:$ # deposit	XI@M
t:$ # due	>C@e
t:$ # for	I:A^
t:$ # from	aEOA
t:$ # gets	aHHA
t:$ # in	^>]A
t:$ # is	d?B@
t:$ # of	S@LT
t:$ # off	@8Ki
t:$ # on	C+;f
t:$ # statement	@FOc
t:$ # through	RG?S
t:$ # to	e@<B
t:$ # was	W:BP
t:$ # will	PQ@M
t:$ # you	@MIa
t:$ # ⏎	X;%W
t:% # #	EFKa
t:% penalty added	;DJg
t:. # #	4a=Q
t:. # .	T@DU
t:. # :	U;>S
t:. # is	bPH<
t:. # jeevan	?FMb
t:. # shall	?HKb
t:. # toward	8EWY
t:. # {x}	GDJb
t:. # ⏎	UU(I
t:. $ #	dDGA
t:. : #	=ILg
t:. ab dem	CEKa
t:. c #	EELa
t:. can you	Y]<;
t:. could i	bMHA
t:. could you	];MF
t:. das geld	N@IW
t:. expect it	<HCd
t:. if it	[BS7
t:. if this	TUT?
t:. if we	J^S<
t:. if you	GaV8
t:. if you're	b?I?
t:. it will	;OFX
t:. it'll be	M>VP
t:. judge date	DCJb
t:. last day	_WE9
t:. lease term	I<Nc
t:. merci de	fFF:
t:. next clean	AIDa
t:. no .	?]KF
t:. p .	CELa
t:. pay at	dLJ=
t:. pay by	aHV6
t:. pay the	dNF<
t:. please do	eD;E
t:. please pay	gMB=
t:. please transfer	aDBA
t:. rate #	fCN:
t:. sie sind	FBEa
t:. tell us	EFd?
t:. that make	DS?V
t:. the $	8FEi
t:. the arrangement	?NNa
t:. the last	IaY;
t:. the new	7ZCP
t:. the next	U?AS
t:. the other	gHE:
t:. the promotion	F>Ib
t:. use it	=^@Q
t:. verhoeven geboren	EBDa
t:. we can	fBD=
t:. we have	QV]6
t:. we hold	[DW>
t:. we must	cBBD
t:. wir bitten	aHE?
t:. would you	fF@=
t:. you are	MS?Q
t:. you can	JaQA
t:. you have	[b;4
t:. you may	?TEZ
t:. you must	8eL;
t:. you needn't	>BBc
t:. you owe	aGBA
t:. you said	fDK9
t:. you'll have	@SHa
t:. your check	@FEb
t:. your cover	JbM?
t:. your is	>^JN
t:. your next	<CDh
t:. {x} #	EdL<
t:. {x} ⏎	B@Ma
t:. £ #	[M?G
t:. ⏎ #	J1_J
t:. ⏎ a	<HFf
t:. ⏎ agm	?JGb
t:. ⏎ am	ADFd
t:. ⏎ annual	FMCa
t:. ⏎ bitte	A?e<
t:. ⏎ book	AFDd
t:. ⏎ by	V[9G
t:. ⏎ call	CBBf
t:. ⏎ can	YBa;
t:. ⏎ concert	HIAa
t:. ⏎ date	W*9]
t:. ⏎ dated	@F?f
t:. ⏎ die	E99d
t:. ⏎ fait	BBCb
t:. ⏎ fee	BJLa
t:. ⏎ first	S=;T
t:. ⏎ from	?IMd
t:. ⏎ half	=MJd
t:. ⏎ het	;EGe
t:. ⏎ i	a?BI
t:. ⏎ kindly	ZHX=
t:. ⏎ la	EGEa
t:. ⏎ las	FECa
t:. ⏎ last	;>Ei
t:. ⏎ letter	FHCa
t:. ⏎ mail	E@>g
t:. ⏎ next	TT(R
t:. ⏎ no	DGFa
t:. ⏎ office	DF<f
t:. ⏎ open	JHBc
t:. ⏎ order	BHDa
t:. ⏎ pay	;GIg
t:. ⏎ payment	8LKh
t:. ⏎ period	M>Mb
t:. ⏎ please	@P[F
t:. ⏎ send	SFa9
t:. ⏎ sie	YB@N
t:. ⏎ sign	B>9j
t:. ⏎ the	e+-Q
t:. ⏎ this	Y:CP
t:. ⏎ to	@Bg;
t:. ⏎ vous	O>]D
t:. ⏎ we	a.NF
t:. ⏎ we'll	W9VG
t:. ⏎ we're	@JFa
t:. ⏎ you	R"WY
t:. ⏎ your	-D-s
t:. ⏎ £	5KEk
t:: # #	873t
t:: # $	AKOb
t:: # %	K3?c
t:: # :	>28v
t:: # am	KnQ/
t:: # by	YB@M
t:: # cashier	HJHa
t:: # days	]ZE4
t:: # eur	_=EG
t:: # first	@FMc
t:: # hrs	<[a?
t:: # month	SM;Q
t:: # on	LY:J
t:: # p	@VLQ
t:: # uhr	G?Ee
t:: # x	fFM;
t:: # year	9aJG
t:: # €	["JN
t:: # ⏎	P<HZ
t:: $ #	[M'E
t:: a ⏎	GGKa
t:: anx #	H?La
t:: avi katz	IDJa
t:: b #	@WOP
t:: c #	<>Lj
t:: chf #	R?FU
t:: cs #	FHJc
t:: de #	FAIc
t:: from {x}	MjN6
t:: h .	BD>f
t:: invoice date	>KOc
t:: john smith	GDLa
t:: microsoft corporation	NANa
t:: our office	BFHb
t:: ridzuan #	DFGa
t:: rs .	aIIA
t:: s $	aOO?
t:: svp head	FFMa
t:: you pay	bGH>
t:: {x} #	Q]S?
t:: {x} .	=8R^
t:: {x} and	EECa
t:: {x} date	g]E3
t:: {x} to	1T=T
t:: {x} {x}	4,>y
t:: £ #	I?G]
t:: € #	d)=C
t:: ⏎ #	eJJ<
t:: ⏎ $	gKM8
t:: ⏎ date	<ENh
t:: ⏎ la	@_GE
t:: ⏎ le	D?Lb
t:a # zone	HFIa
t:a # ⏎	>@Hj
t:a $ #	S;<W
t:a . brandt	T?DX
t:a . {x}	DcK>
t:a . ⏎	?^HG
t:a c #	DJKa
t:a c xx	aELA
t:a cheque for	:LEh
t:a late fee	cKM>
t:a m .	<Y_?
t:a month .	DP@[
t:a partir del	BDCd
t:a photo of	@@c?
t:a week ⏎	=CHg
t:a year and	FaJ@
t:ab # €	A?Kb
t:ab ⏎ gültig	KBKa
t:abc # {x}	@kG7
t:abonará ante del	>IGb
t:about {x} .	LKaB
t:abrechnungszeitraum {x} bis	FBHa
t:account # #	CCKc
t:account : #	>BLg
t:account number :	<GMh
t:account number ⏎	]F=F
t:account on or	AGKa
t:account statement ⏎	E;Jk
t:acct # #	EJNa
t:ach deposit $	=NOd
t:add it to	fHG<
t:added to your	S@DR
t:addres : #	S<HV
t:addres bill date	DAIc
t:admission date :	ADLc
t:admit date :	?<Ih
t:aeaf # ⏎	hFN7
t:again from {x}	GKEa
t:agreement come to	KaM@
t:agreement dated as	IFKb
t:agreement is made	BAHh
t:am . ⏎	B=aT
t:am {x} .	59Ra
t:am {x} ⏎	:e@?
t:amount $ #	hSB8
t:amount due #	BKBa
t:amount due $	^I?G
t:amount due by	SJ@S
t:amount will be	<KKd
t:amount you owe	aHJ?
t:amount £ #	:HJg
t:amount ⏎ {x}	BJOa
t:an end on	5Z>M
t:and # on	>EMd
t:and come to	LaMA
t:and coverage information	MaG?
t:and file your	CK@a
t:and open again	ILDa
t:and ought to	BCGb
t:and reopen on	GGJa
t:and return it	XKT@
t:and send it	@Fd>
t:and should be	R<;a
t:and the first	aELC
t:and the last	]SM>
t:and will be	AAJd
t:and your return	GKBa
t:and {x} .	=AOb
t:and {x} ⏎	C?=f
t:and £ #	hH@=
t:andheri east mumbai	J>Hd
t:andrea kropp ⏎	EEMa
t:any time between	BJDa
t:any time up	a>O;
t:appointment with the	FF@c
t:approv $ #	=GJc
t:are # days	cCHA
t:are invit to	IGGa
t:are moving !	GBIb
t:are not returnable	GFCc
t:are over on	WYK?
t:are to be	;AVb
t:are up on	NhG6
t:arrangement to pay	?NNa
t:arrive date :	GAKe
t:arrive à échéance	>VEO
t:as far as	BdG>
t:as of {x}	AHLc
t:ask for a	OAd6
t:ask us to	@IaA
t:ask you to	Z[<9
t:assess as of	DHNa
t:at # %	aSCC
t:at # .	G9P^
t:at # :	Qg=1
t:at # am	XL8N
t:at # on	4@Dl
t:at # ⏎	J@Ee
t:at close of	?ZKL
t:at least #	:[@a
t:at midnight on	1cFB
t:at noon on	aK;J
t:at the christma	=JKb
t:at the counter	ZMY9
t:at the desk	M?<a
t:at the latest	_@8H
t:at train on	FIEa
t:at ⏎ #	=XJK
t:auf ihr konto	>DBe
t:automatic top up	V@KR
t:autopay mandate for	=TMa
t:avise ante del	@Eb>
t:b $ #	bKF@
t:b a #	FGIa
t:baby is due	:DTa
t:back . ⏎	>DDg
t:back on your	JA@[
t:back to the	5TPT
t:back to us	?DXO
t:back to you	4B?m
t:back to your	?EFb
t:balance # ⏎	C6Dk
t:balance $ #	5BCm
t:balance : $	?GJc
t:balance £ #	R?SM
t:bank account by	7IDi
t:bank account on	bEK@
t:bank said no	bEE?
t:bank will be	[B]=
t:barcode on the	>IMd
t:be able to	NX:L
t:be asked for	XBa@
t:be back on	EGFb
t:be charg on	Z@JL
t:be charg to	^WD=
t:be clos for	E=Md
t:be collect from	EGHa
t:be complet by	@XCX
t:be credit to	Q??X
t:be debit on	J=I^
t:be done by	C;^Q
t:be draft on	@KNa
t:be finish by	A:Df
t:be for twelve	H?Ob
t:be given to	TD[>
t:be grateful for	bME@
t:be hand in	TF^9
t:be in by	Y:0U
t:be in our	fHB9
t:be in the	_A5L
t:be in your	6M9g
t:be includ in	;EMg
t:be lodg at	WX<;
t:be lodg by	FEd=
t:be on the	L@b=
t:be out by	>_?K
t:be out of	=UAU
t:be paid by	LJ3Y
t:be paid in	iFI8
t:be paid on	^4HJ
t:be paid until	f:K<
t:be paid within	dHH>
t:be post to	>X:a
t:be receiv by	cBR6
t:be releas on	DGHa
t:be return to	@KGa
t:be settl by	dFE>
t:be shut on	BDNa
t:be shut to	FCIa
t:be start from	HGHa
t:be taken off	aIV=
t:be taken on	aFJA
t:be used for	@TJT
t:be used until	FhG9
t:be with the	<C]O
t:be with us	a>;G
t:be with you	1::s
t:before # pm	ZJX=
t:before then .	?DEa
t:before {x} .	6AIh
t:before {x} ⏎	MZ>J
t:begin : {x}	B<Gf
t:begin on {x}	TaN@
t:begin {x} .	W?a<
t:bei zahlung bis	cHK=
t:beschreibung fälligkeit teilzahlung	ABCa
t:between # and	BDKd
t:between {x} and	9<=v
t:big day on	FHCa
t:bill : #	EGKc
t:bill date :	U.?X
t:bill date date	aDJ@
t:bill date {x}	V=BO
t:bill is ready	=ELb
t:bill no #	@IGf
t:bill no .	;FNh
t:bill of $	bGN>
t:bill period :	D6Mp
t:bill period {x}	U_I@
t:bill to make	>IMd
t:bill to your	gHO8
t:bill ⏎ for	IDMa
t:bis zu #	ADIa
t:bis zum {x}	E@[M
t:bite # :	bKN>
t:bitte bis zum	^?Q;
t:bitte zahlen sie	aAO?
t:bitte überweisen sie	bHBB
t:bond matur on	@OWR
t:born {x} ⏎	:7WX
t:bought {x} ⏎	?e>>
t:bring it on	;EZQ
t:bring the account	eLG<
t:buchen wir am	aIM>
t:busines check $	>KMa
t:buy now pay	CBLa
t:by # :	aFJB
t:by # am	8Se9
t:by # pm	X7^;
t:by bank transfer	ABDa
t:by card on	BDMc
t:by close of	Z?EK
t:by direct debit	MF>W
t:by friday {x}	?DAg
t:by noon on	?WNP
t:by us until	AF>a
t:by you on	mDC4
t:by {x} .	"?Rr
t:by {x} ;	QB;Y
t:by {x} and	U?PM
t:by {x} please	=IFf
t:by {x} so	<JHd
t:by {x} ⏎	%HDr
t:by £ #	?JKc
t:by ⏎ $	dNN<
t:c # #	Z9GL
t:c xx #	aELA
t:cad account :	@HMb
t:came in on	8HJf
t:can be collect	AHBc
t:can be exercis	AFNb
t:can be paid	f=K;
t:can be put	=XZD
t:can be seen	CECa
t:can be used	1V:[
t:can hold it	cHD>
t:can i have	aLGA
t:can spend it	@Sb:
t:can't make it	R@VA
t:card again on	a>II
t:card on file	aELC
t:card on {x}	DY>S
t:card valid until	M_M@
t:card will be	e=J?
t:card you paid	BDIa
t:cargará en su	[@GI
t:carol by candlelight	EB=c
t:cash or card	[F@M
t:cash ⏎ receipt	EGIa
t:cease to be	@fI:
t:certificate for your	EbI@
t:certificate is in	MaLA
t:charg # ⏎	aGDA
t:charg $ #	aIGB
t:charg due by	aOO@
t:charg for the	AHKa
t:charge . ⏎	@?Fd
t:check $ #	;JMe
t:check by {x}	aJK@
t:check date :	IBNa
t:check in {x}	JBLa
t:check up is	=;aI
t:check will be	?DHc
t:cheque account on	aLO@
t:cheque no .	AGMb
t:claim : #	GALd
t:clear by {x}	BKNa
t:clos : #	AEGc
t:clos balance on	>KOb
t:clos from {x}	JDGc
t:clos the book	dGD<
t:close of busines	RO@O
t:coburg vic #	CIOa
t:collect from you	BGLb
t:collect it by	8D_[
t:collection plann for	@JJa
t:come down on	BBMa
t:come in on	@HK_
t:come off on	<aKR
t:come off the	<eA@
t:come off your	^:AI
t:come out of	a@KC
t:come to a	;a?K
t:come to an	;QAU
t:come to its	7^<J
t:commenc on {x}	DaM?
t:commenc {x} ending	IbO>
t:confirm that the	@JGa
t:contract for your	CgL9
t:contract ⏎ due	c?A@
t:corporation ⏎ service	NANa
t:cost $ #	>ZFa
t:cost £ #	T=CQ
t:could i have	cMH@
t:coupon so that	cHH=
t:cover start :	K>Ke
t:cover you until	G=Jd
t:coverage information section	MaG?
t:credit note #	=LLc
t:credit to the	bGEA
t:credit to your	9GIh
t:crouch {x} mrs	JCLa
t:cs # date	?AIg
t:cs # ⏎	?ADk
t:current charg due	aOO@
t:current month :	>BLg
t:customer name :	LANb
t:d o b	C7Hm
t:date : {x}	[Q7F
t:date : ⏎	:YJQ
t:date amount ⏎	cJK>
t:date date due	aDJ@
t:date de délivrance	BBFa
t:date de naissance	IFKa
t:date description amount	@LMa
t:date due :	nHJ2
t:date due page	aDJ@
t:date expiration #	CcD=
t:date filed :	F@Ic
t:date for payment	hDK8
t:date limite de	bCI@
t:date of assessment	KCOa
t:date of birth	99@r
t:date of examination	GBKc
t:date of expiration	@ODU
t:date of expiry	1y?)
t:date of hire	IDMa
t:date of issue	WE5T
t:date of maturity	?QJT
t:date of offence	CFNa
t:date of registration	<0Ks
t:date of service	A;Kl
t:date of this	;[DN
t:date of your	BDHc
t:date s :	8aGI
t:date without fine	aFL@
t:date {x} paid	cEC>
t:date {x} to	FDOa
t:date {x} ⏎	[a=?
t:date ⏎ {x}	aaO8
t:dated as of	F@Ic
t:dated chequ for	^OV=
t:dated {x} .	D>Cf
t:datum eerste toelat	HCFa
t:day for payment	Q?BU
t:day for the	^G?I
t:day in the	DEIa
t:day new day	AF>d
t:day of travel	AaIC
t:day with us	BP>Z
t:day work :	J;Kf
t:day {x} ⏎	B:;k
t:day ⏎ fri	HLAa
t:days : #	?XKS
t:days of grace	bGD<
t:dc # aeaf	kEK4
t:de # %	T;JX
t:de # €	R,0Y
t:de $ #	fBM<
t:de facturación :	DDHb
t:de nacimiento :	CBAe
t:de pago :	a;?H
t:de validité :	?c@?
t:dear customer ⏎	GFMa
t:dear julie parfitt	JAMa
t:dear parent and	EGaB
t:declaration effective {x}	NaM?
t:deduct from your	kEN5
t:del # al	;G]F
t:del {x} .	AC;e
t:del {x} al	W?>R
t:den eingang ihrer	J=Ia
t:depart date :	IDMa
t:deposit $ #	DEJa
t:deposit £ #	bLJ>
t:der betrag bis	aHFA
t:der klasse #	A<[O
t:dermot ⏎ lovely	KJd<
t:des ecol date	dJK<
t:direct debit .	AINb
t:direct debit of	@LNa
t:discharge date :	@AJe
t:dividend of #	<KIe
t:do not have	<BDd
t:do so before	ZEQ@
t:dob {x} ⏎	<L:c
t:doc no .	CELb
t:don't have to	>DFc
t:du {x} ⏎	[Z?;
t:due # ⏎	GF@a
t:due $ #	^>9H
t:due by {x}	9GGg
t:due date :	g*P;
t:due date of	:CEh
t:due date total	;ONe
t:due for renewal	;aBJ
t:due in your	7HAj
t:due no later	D]>S
t:due on receipt	fHD;
t:due on {x}	a>Z?
t:due page #	aDJ@
t:due to be	>??g
t:due to you	2?9o
t:due {x} #	<KHe
t:due {x} $	?ONa
t:due {x} .	7FDh
t:due {x} delinquent	?NOa
t:due {x} ⏎	Q=Aa
t:e . until	:UK[
t:e f .	V=EU
t:each . ⏎	aHF@
t:ee ee ee	>FGd
t:eerste toelat :	HCFa
t:effective date :	3NBa
t:effective {x} to	LlK4
t:effective {x} ⏎	Dd=>
t:ein . ⏎	EIHa
t:eingang ihrer kündigung	J=Ia
t:el recibo de	DADa
t:el {x} .	=?Ee
t:el {x} y	S=CV
t:el {x} ⏎	[??N
t:electoral roll :	IDEb
t:en la cuenta	YJ@L
t:en su cuenta	V@DO
t:enclos coupon so	aKJ?
t:end date :	<aJC
t:end of january	cEK>
t:end of the	b<KH
t:end on {x}	=bCA
t:endet somit am	:^AK
t:ending # is	EaNA
t:ending # on	V8KP
t:ending at midnight	EcN=
t:ends at #	Aa@E
t:ends on {x}	X@@Q
t:ends {x} ⏎	b=HE
t:entro il {x}	W=<X
t:epotnt expiry #	::Hk
t:eur . ⏎	Z@EK
t:euro . ⏎	G<La
t:expect it in	?GEa
t:expir end of	JbO?
t:expir on {x}	I<Md
t:expiration date :	>hJ9
t:expiry date :	BjJ5
t:f . judge	DCJb
t:factuur # #	=DHe
t:fall away on	9^LN
t:fall due on	k=C6
t:fall to be	_WI<
t:fecha de emisión	?ABd
t:fecha de la	>GKe
t:fecha de nacimiento	A@@g
t:fee must be	cGC>
t:fee r #	=VLa
t:fees are payable	aNM@
t:fiesta first register	JCMa
t:file form #	UF@O
t:file your return	=DXR
t:filing statu d	K@Na
t:fill in the	FIa>
t:final date for	aD[;
t:finanzreport nr .	CFLa
t:finish on {x}	f=N=
t:fire station on	D@Cd
t:first aid certificate	DaAA
t:first dose given	FIAa
t:first half $	bOO>
t:first payment due	:JLe
t:first payment on	bOL?
t:first time on	V@KQ
t:five year .	DbD@
t:fixed rate on	GaN@
t:for # #	_ZO<
t:for # days	0QD_
t:for # month	7XEY
t:for # on	=CaF
t:for # ⏎	C@Hc
t:for $ #	9;>o
t:for a free	C?Kd
t:for a review	=Dg:
t:for a year	CcH?
t:for another year	G?Jd
t:for anyone who	BJFa
t:for detail about	MaG?
t:for five year	LbM?
t:for good on	^G?J
t:for it .	=GXW
t:for it by	GG;a
t:for jury service	MEFa
t:for level pay	aIB?
t:for one year	>bIC
t:for payment :	bBBD
t:for renewal on	:[BK
t:for the first	S9WK
t:for the period	6KB^
t:for the price	=8Dm
t:for the tax	AHLa
t:for the winter	CCJa
t:for the year	JH9a
t:for three year	8aFP
t:for twelve month	KaL?
t:for two year	;kE8
t:for you on	<A^P
t:for you to	V>YJ
t:for you until	W_Y1
t:for you ⏎	@FaK
t:for your favourite	@KDZ
t:for your flat	XaK:
t:for {x} to	>?YQ
t:for £ #	34Lk
t:ford fiesta first	JCMa
t:form # by	UF@O
t:form # interest	UF@O
t:free # gb	=jA7
t:free of charge	C@WV
t:fri {x} mon	FF@e
t:friday {x} .	>DAf
t:friday {x} monday	GGEa
t:friend of the	?RES
t:from # am	8<Lh
t:from # pm	?@TX
t:from # to	ABd@
t:from $ #	88Dm
t:from last year	@LaG
t:from r #	@GFd
t:from the date	=aOJ
t:from us on	[>JL
t:from you by	kPX*
t:from you on	a@JE
t:from your bank	oPG.
t:from your card	a:JL
t:from {x} #	Ik@6
t:from {x} .	Z2ML
t:from {x} and	A]?P
t:from {x} finish	EDJa
t:from {x} till	I=Ne
t:from {x} to	=_LE
t:from {x} until	;MXP
t:from {x} ⏎	Wc%=
t:from £ #	1VA]
t:full amount by	aMJ@
t:gas safety check	K@Ib
t:geb . {x}	IHHa
t:gesamt # €	aKL@
t:get $ #	?BKc
t:get it to	[AO@
t:get one free	H<Gd
t:give again from	DIEb
t:go out on	L=Aa
t:go to your	=DCg
t:goes back to	@GDb
t:goes on until	>SFU
t:goes out on	a5IF
t:goes up by	BJNa
t:good for #	??Lc
t:good sold are	FB@g
t:good up to	8SAV
t:grant for the	KaMA
t:grant to you	HbL?
t:guarante up to	BaMC
t:guarantee on your	?jG6
t:guten tag frau	D6Fj
t:guthaben # €	<DHd
t:guthaben von #	6FIj
t:gültig vom {x}	IaJB
t:h # m	FDMa
t:h # ⏎	=@YP
t:half of the	Y>6Q
t:half price .	GAIa
t:hand over {x}	DGAa
t:has been extend	CcE?
t:has been receiv	bF?C
t:has not been	gEE9
t:has promis us	;HCe
t:has to be	qBb"
t:has to pay	;FHe
t:hasta el {x}	P?EY
t:have been due	@LHa
t:have it by	C3Sa
t:have left the	>d>?
t:have not been	BHMa
t:have the #	DBDa
t:have to be	MbL7
t:have to pay	T<:W
t:have your check	fGC;
t:have your cheque	aHBF
t:have £ #	>JEb
t:head of strategy	FFMa
t:hear from us	Y<?Q
t:hear from you	A=aN
t:heard from you	;cE@
t:hello dermot ⏎	KJd<
t:hold it until	V;RP
t:hold with us	EeG<
t:holder : you	IaJ@
t:i e .	^VB;
t:i got your	CEBa
t:i owe you	>KKc
t:i'd like it	eCA=
t:id : #	DBLe
t:id : de	FAIc
t:if it could	eD?>
t:if it is	aYG;
t:if the £	eMH:
t:if this is	eIH;
t:if unpaid after	aFJ?
t:if we don't	>ZVH
t:if we haven't	T[=F
t:if you book	9E<j
t:if you can't	@@d@
t:if you do	K?ZP
t:if you haven't	@ZNO
t:if you order	@;>h
t:if you pay	cIE=
t:if you sign	FHCa
t:if you think	GFa?
t:if you want	<aP?
t:if you'd rather	S[E>
t:if you're out	dD@A
t:ihnen # €	9HKf
t:ihrer kündigung vom	J=Ia
t:il tuo abbonamento	?Y<P
t:il {x} ⏎	P9<^
t:important payment and	MaG?
t:in a #	GEHc
t:in advance ⏎	aBHC
t:in by {x}	K@:a
t:in full by	gCA?
t:in höhe von	YA@N
t:in one go	g?A<
t:in order until	EaAB
t:in our account	aNMA
t:in the hall	JH?e
t:in the last	W=GR
t:in the library	JNCa
t:in the mail	9G?h
t:in the post	:GBi
t:in the shop	a>OM
t:in the tin	aKS<
t:in the week	<G@j
t:in witnes whereof	DHIa
t:in writ by	6_MJ
t:in your account	*>>u
t:in your area	JIDa
t:in your bank	(<7{
t:in your name	Eg[6
t:in your street	JAKb
t:in {x} ⏎	C9?h
t:inc . ⏎	DGKa
t:information as of	FAMb
t:information section for	MaG?
t:instalment will be	CFIa
t:instead of {x}	T?KU
t:insur . ⏎	FBKa
t:interest # %	^VL=
t:interest certificate for	J=Lb
t:interest rate on	@PMU
t:interest ⏎ file	UF@O
t:into your account	0@Yb
t:into your bank	AMHa
t:inv no :	?@Hl
t:invoice # #	ALHc
t:invoice # due	7KCi
t:invoice # ⏎	<=:i
t:invoice date :	d;?@
t:invoice date {x}	aJI?
t:invoice no .	DHNa
t:invoice no :	3FJq
t:invoice number #	h>K9
t:invoice ⏎ date	DDKa
t:ip # server	AKNc
t:is # .	ZH>L
t:is $ #	I49b
t:is book for	97<m
t:is clear by	bEH?
t:is clos on	:=@j
t:is done on	?]EJ
t:is due .	BZ^=
t:is due back	=E[J
t:is due by	CWX5
t:is due for	@UCO
t:is due on	K-aO
t:is due to	/a=P
t:is effective from	I?Nb
t:is for a	HaI?
t:is for one	@_KD
t:is free for	??<i
t:is good for	AiG8
t:is in force	?YAM
t:is not a	DC<c
t:is noth to	@JIb
t:is now clos	<ICf
t:is on its	:B?h
t:is over on	@[?K
t:is paid by	eCK<
t:is paid up	CeL=
t:is ready .	IEa@
t:is spent on	[UH;
t:is to be	y00-
t:is to say	aUH@
t:is up on	&g;D
t:is valid till	BbL=
t:is your until	EeJ<
t:is {x} .	?GLa
t:is £ #	a>>E
t:is € #	aMJB
t:issu : {x}	R_G@
t:issu date {x}	cEC>
t:issu {x} expiry	O>Ob
t:issu {x} ⏎	^U<C
t:issue date :	=aJI
t:issue date de	@>Ed
t:issue date {x}	aWD<
t:issue {x} ⏎	Wa@<
t:ist am {x}	>VCY
t:it . ⏎	J?A^
t:it before we	aCDA
t:it by {x}	;HEh
t:it can be	;c;I
t:it could be	eD?>
t:it ends on	HaM<
t:it finish on	H;Ke
t:it in the	SDV?
t:it in your	7CCh
t:it into your	@MIa
t:it must be	V@ER
t:it no later	[=U@
t:it on or	SK?R
t:it on {x}	=ZAU
t:it reach us	dJ@B
t:it should arrive	BIGa
t:it stop on	8WJQ
t:it to me	gF<<
t:it to the	E@M_
t:it to us	K<bA
t:it up by	f=:D
t:it was due	7JFh
t:it will be	4I?c
t:it'll be in	>HAb
t:its money on	@IMb
t:its term on	DbN?
t:john smith ⏎	?AJg
t:judge date :	DCJb
t:julie parfitt ⏎	JAMa
t:just a nudge	HaFB
t:kindly let us	fE;B
t:kraftfahrtversicherung nr .	IFKa
t:ksh # .	H@Da
t:ksh # {x}	bFL>
t:ksh # ⏎	a78N
t:kyle renshaw born	GEHa
t:können sie bis	AWZ=
t:l # #	GDKb
t:la période du	BHKa
t:la sua patente	I:Jf
t:lane mountain view	G:Of
t:last bill $	@MOa
t:last date for	dYI6
t:last date without	dDK=
t:last day :	9SEU
t:last day is	@eK<
t:last day of	-c;K
t:last day work	J;Kf
t:last pay increase	>JMb
t:last service :	AX?O
t:last work day	?^EK
t:later than {x}	>CS]
t:lawn care ⏎	:DIf
t:lease : {x}	J>Kb
t:lease shall be	H?Ob
t:lease shall commence	J=Oc
t:lease term is	@_KD
t:lease term ⏎	H<Ka
t:leav us on	9=?j
t:leav your account	lDJ2
t:leav your bank	_DW=
t:leave canada by	AaA@
t:leave it in	aF=E
t:leave to remain	EaFA
t:left : #	HaK@
t:let me have	QIY@
t:let the office	DDaB
t:let us have	a7U0
t:let us know	;aAS
t:level pay at	aIB?
t:lic : anx	H?La
t:licence to occupy	FaJ@
t:licence valid from	N?Ob
t:limite de paiement	bCI@
t:loan a c	dGN<
t:look at it	@GWW
t:look at the	BA@e
t:look at your	@GCe
t:look for it	MD?a
t:look out for	K=:^
t:loopt af op	CaE>
t:lot # {x}	EDNa
t:lovely you're in	KJd<
t:m . verhoeven	EBDa
t:m . ⏎	ABd?
t:mail no later	BJGa
t:mandate for cineplay	=TMa
t:marble coat cookware	C?Fe
t:martha quilt example	@IJ[
t:masern mump röteln	IFJa
t:me by {x}	<HDe
t:member # #	HBJb
t:merci de nous	Y?X9
t:mevrouw de wit	H:Jg
t:microsoft corporation ⏎	NANa
t:mid term {x}	FBGd
t:midnight on {x}	EHFa
t:minimum payment $	@MMa
t:minimum term is	GbN=
t:mois de décembre	DEFb
t:mon {x} ⏎	IIEa
t:monday {x} .	?FDe
t:money in by	aKEC
t:month . ⏎	J7@c
t:month commenc on	:XLO
t:month commenc {x}	GcN<
t:month contract ⏎	c?A@
t:month will be	=JOc
t:monthly amount $	aKO@
t:monthly service fee	>ELg
t:mr b .	@EHa
t:mump röteln #	HEJa
t:must arrive by	QBb:
t:must be in	kEA6
t:must be lodg	AZ]9
t:must be paid	d67E
t:must be receiv	a@T8
t:must be replac	CaE@
t:must be with	D?MY
t:must have left	;h8B
t:must have the	YJY:
t:must leave canada	AaA@
t:must reach the	H<aJ
t:must reach us	Z?U:
t:must tell us	HaFH
t:n # #	8LGa
t:n # ⏎	XZ?A
t:name : microsoft	NANa
t:need it by	bI@B
t:need to be	FeR7
t:need to pay	H?B_
t:net # .	dK?>
t:net # ⏎	f<:@
t:net pay #	<HLd
t:new amount will	@KNa
t:new day ⏎	FK?b
t:new year's day	S>YI
t:new york ny	aLM?
t:next bill date	U_G>
t:next meter read	AHBb
t:next schedul read	:;Ak
t:night from £	DKKa
t:no # #	AFKe
t:no . #	Fd'F
t:no . :	<EKk
t:no : #	03C~
t:no : cs	FHJb
t:no : inv	;MNd
t:no charge .	G>Fb
t:no cs #	CGMa
t:no join fee	AEBd
t:no longer be	?WFO
t:noch bis zum	EaF@
t:not have to	<BDd
t:noth to pay	5B@l
t:notice . ⏎	I=<d
t:notice date :	EALe
t:notice given :	H:Jg
t:notice no .	KBMb
t:nous faire parvenir	bGCA
t:now clos .	<ICf
t:nr . #	.a@R
t:number # #	aXB<
t:number # dc	hFN7
t:number # deposit	@FOc
t:number $ #	gNN9
t:number : #	P<B]
t:number ⏎ #	BHHa
t:nummer valt rond	@Z?M
t:nur # €	<=Ce
t:nur noch bis	>S=X
t:ny # #	aNO?
t:o # #	a:EN
t:o b .	C7Hm
t:of # :	Z>IM
t:of # euro	^B@I
t:of # is	X=IQ
t:of # ksh	aIN@
t:of # per	aMMA
t:of # was	@JNc
t:of # will	L=I]
t:of # ⏎	gN3?
t:of $ #	[L6F
t:of birth :	C2Hv
t:of date on	FeM;
t:of examination :	JDLa
t:of expiry :	KcO=
t:of expiry date	>mA2
t:of expiry ⏎	?e?;
t:of grace are	e;H?
t:of issue :	:XIO
t:of issue date	?5Ej
t:of issue {x}	ZZ?=
t:of it by	WEW>
t:of ksh #	G?Ga
t:of registration {x}	H=Nd
t:of the parti	AJJa
t:of the registrar	YF?T
t:of this bill	>IMd
t:of this lease	H?Ob
t:of usd #	^?JI
t:of your account	aGL>
t:of your passport	IWa@
t:of {x} #	GFNa
t:of {x} .	L?JY
t:of {x} to	KaNA
t:of {x} ⏎	DGLa
t:of £ #	U+3X
t:of € #	EN?]
t:off your card	P8A[
t:off your cheque	aLO@
t:office not later	ZDW=
t:office of the	;?@h
t:ohne abzug bis	aCEC
t:old lease :	K@Nc
t:on . ⏎	EGGa
t:on account £	aLFC
t:on file :	?JK[
t:on its way	LB?]
t:on new year's	S>YI
t:on or about	>?@j
t:on or after	3IAl
t:on or before	]PM?
t:on sale until	IDHa
t:on the back	aCAF
t:on the first	eAB?
t:on the last	3RHd
t:on the night	CFIa
t:on to it	>BYQ
t:on us .	BHGa
t:on your account	5cBO
t:on your card	7R7d
t:on {x} #	DB?c
t:on {x} ;	K;RU
t:on {x} and	NL2Y
t:on {x} for	ZA@R
t:on {x} or	@EJc
t:on {x} so	[V6C
t:on {x} with	CKNa
t:on ⏎ #	8RIX
t:one go by	eMG;
t:one in your	@[CN
t:one year start	@_KD
t:only if the	aYE=
t:open balance #	AKLc
t:open date :	GEKc
t:open from {x}	K<aK
t:open late on	<FZO
t:open until #	BAFc
t:open {x} ⏎	@SVI
t:or before the	fFH;
t:or before {x}	MA<]
t:or this form	CK@a
t:order # :	CNFa
t:original hire date	DDKa
t:other £ #	bLI@
t:our account by	eJI;
t:our office by	K^O8
t:our record show	RVX>
t:out for it	9GAg
t:out of date	AiH8
t:out of the	4Qh9
t:out of your	c1KE
t:out on {x}	^FR?
t:over # s	?GEd
t:owe you £	<ILe
t:owed to you	@JIa
t:oyo # resort	EHIa
t:paga hasta el	bAD?
t:page # of	T#>]
t:paid $ #	.HAr
t:paid . ⏎	_>EE
t:paid by card	1:Er
t:paid by the	>GGg
t:paid by {x}	IU@S
t:paid into your	;HLf
t:paid to the	eKH;
t:paid to you	59Hq
t:paid up by	aGJ?
t:paid up to	>eG>
t:paid £ #	>DMf
t:paid € #	>MNb
t:paid ⏎ due	cEC>
t:painter start on	FFDa
t:part and labour	@]EK
t:pass {x} #	G;Jd
t:past due after	aEJA
t:pax s ⏎	HJKa
t:pay $ #	aCAD
t:pay at sdge	aIB?
t:pay at the	gK@=
t:pay by :	cLL?
t:pay by {x}	9H^R
t:pay by ⏎	dNN<
t:pay no later	_LL@
t:pay online before	bLK?
t:pay period {x}	@GNc
t:pay the claimant	fMI:
t:pay this amount	dEE?
t:pay you #	<LLd
t:pay you the	;KKe
t:pay £ #	]<7J
t:payable by you	lLL3
t:payable by {x}	;MKf
t:payable in advance	aKHA
t:payable in full	fKM:
t:payable to :	ALHa
t:payable to you	5?Dn
t:payment # $	cNO=
t:payment and coverage	MaG?
t:payment date :	3LOm
t:payment due :	?HEc
t:payment due date	Y8BK
t:payment due on	<NMd
t:payment of $	0JNp
t:payment of £	hMN8
t:payment on account	fKE<
t:payment term :	bLM?
t:payment to you	9BBi
t:payment will be	F@A_
t:payment £ #	[G?J
t:pencill you in	GGCc
t:period # ⏎	P?SW
t:period : {x}	:aDF
t:period from {x}	LeN;
t:period of charge	EBNc
t:period ⏎ lot	BDLc
t:period ⏎ {x}	A;Gg
t:periodo de facturación	DDHb
t:periodo facturado :	BDJb
t:pick it up	A?Dc
t:pick up from	B@Dd
t:pick up until	?@bE
t:plan : #	?eJ;
t:please ignore the	?IIb
t:please note the	=ACf
t:please pay by	aFP@
t:please pay the	aNI?
t:pm on {x}	?CCj
t:pm ⏎ to	KeD;
t:po box #	PY@J
t:point : #	HBLa
t:policy declaration ⏎	L=Ld
t:policy effective date	B+Jt
t:policy expir on	MaKA
t:policy no .	=HMb
t:policy number :	;NEY
t:policy period :	HgE;
t:policy period {x}	KnN3
t:policy premium $	GaJ@
t:pos : #	FHAf
t:post to you	AX=X
t:postmark no later	aIEC
t:pour la période	CILa
t:power of attorney	EbLC
t:premium $ #	V_D>
t:prend fin le	?a?J
t:previou balance $	@OPa
t:price is due	hHA6
t:price of one	BAEd
t:prior read :	aOO@
t:promoción válida del	DIIa
t:purevax rabi vaccine	HEFb
t:put it right	aHBH
t:période du {x}	D@Kd
t:quickborn ⏎ finanzreport	FIMa
t:r # #	k).B
t:r # paid	CDMb
t:r # ⏎	QF8V
t:r . ⏎	=AJd
t:rabi # :	@;aD
t:rabi vaccine #	HEFb
t:ran out on	D<Jc
t:rate # €	fCN:
t:rate of #	@OKY
t:rate on your	=bLD
t:rate shown are	A<Id
t:raúl prieto sanz	DCGa
t:re : invoice	ANJa
t:reach us .	aCEB
t:reach us by	k5P1
t:reach us on	CAEc
t:reach you by	49<o
t:reach your bank	>JDe
t:read date ⏎	CBHa
t:ready for collection	[D=J
t:receipt no :	GHLb
t:receiv {x} ⏎	?UGR
t:rechnung # #	4?Gk
t:rechnungsbetrag # €	aIL?
t:recibo de #	:JMf
t:record date {x}	9HNf
t:refund $ #	>F?e
t:registration as a	FaL@
t:registration {x} ⏎	FCNa
t:releas on {x}	<EGf
t:remain $ #	LaK=
t:remind you that	K_I>
t:ren # {x}	HcM=
t:rent # paid	@JMa
t:rent for the	aA?C
t:restmüll : {x}	I@Mc
t:return is due	?GWR
t:return or this	CK@a
t:return to you	;C?h
t:ridgefield washington #	?dL=
t:ridzuan # ⏎	DFGa
t:rijbewij is geldig	HaG?
t:ring us by	DHa@
t:road will be	C=Ec
t:roll over .	?UIW
t:rs # due	gLF9
t:rs # is	dHI=
t:rs # ⏎	c46G
t:rs . #	e%MB
t:rue des ecol	dJK<
t:runs from {x}	[9TM
t:runs out on	EbAA
t:régler avant le	Z>=L
t:röteln # :	HEJa
t:s # #	EALc
t:s $ #	W+PN
t:s : {x}	AnM1
t:s ⏎ date	HHIc
t:said no .	bND=
t:sale expir :	D?Jb
t:sat # #	@FMb
t:saturday {x} ⏎	GGEa
t:save # %	?AAc
t:say so by	=FeA
t:schedul read date	>?Gf
t:se abonará ante	>IGb
t:se cargará en	[@GI
t:seat # a	I>WR
t:second half $	JMa@
t:second £ #	dON<
t:section for detail	MaG?
t:see it by	LD@Z
t:see the important	MaG?
t:see you on	?FEe
t:sehr geehrte frau	5R?Z
t:sehr geehrter herr	?ZBL
t:send it back	<X[I
t:send it before	N>:]
t:send me your	QD^;
t:send us a	>Ae=
t:sent to your	@@Ed
t:sera prélevé le	aGK?
t:server # #	AKNc
t:service addres bill	DAIc
t:service date :	;XCM
t:service date s	5_EG
t:service from {x}	L>Nc
t:service period :	I;Li
t:service period ⏎	BDLc
t:service start date	J9Mh
t:session # {x}	DLBc
t:shall be credit	:GIg
t:shall be for	G>Oc
t:shall commence on	@HM^
t:share $ #	dLK;
t:sheet # of	<HJf
t:should arrive by	N@=[
t:should be in	PE9Y
t:should be with	I<MZ
t:should reach the	>J_J
t:should reach you	;A?g
t:should see it	?GHb
t:sich bitte bis	@G_C
t:sie bis zum	L<]I
t:sie spätesten am	T@TJ
t:sign up before	AEFb
t:sign up by	9=:l
t:since {x} .	EbW8
t:since {x} ⏎	@J@_
t:small busines check	>KMa
t:so if you	VQ?U
t:so that we	W?TE
t:so you can	@IGa
t:so £ #	aGHA
t:soit au plus	aEEA
t:sold are not	FB@g
t:sort it by	eIA=
t:souscrit le {x}	EAGa
t:spätesten am {x}	=EXW
t:sr # %	E>Jf
t:staat klaar .	<IJd
t:start date :	>IFa
t:start {x} .	V@Ga
t:start {x} ⏎	?e@?
t:state filing statu	K@Na
t:statement check date	IBNa
t:statement date :	O=FZ
t:statement period {x}	L<Ng
t:statement will be	@FLb
t:statu : active	FcK=
t:statu : approv	AGIb
t:statu d #	G=Me
t:still unpaid on	aIJ@
t:stop at midnight	IaN@
t:stop work on	FfH9
t:summon to appear	@EHd
t:sur votre compte	O>TN
t:svp head of	FFMa
t:switch off on	>UJR
t:t # ⏎	AFMb
t:take place on	7@Fm
t:tax # %	=GMe
t:tax $ #	dLN=
t:tax and file	CK@a
t:tax expir on	LcO>
t:tax invoice ⏎	3;Ar
t:tax parcel #	@NMa
t:tax year ended	@FKb
t:tel : #	DFMc
t:tell us by	4]V0
t:tell us what	JDaA
t:ten work days	:@Me
t:tenancy of the	CgM9
t:term # {x}	D@If
t:term : #	gW;4
t:term are #	eDK<
t:term begin :	D=Hf
t:term due {x}	<KHe
t:term is for	@_KD
t:term {x} to	D?Gg
t:term ⏎ the	>TLR
t:terug . ⏎	@DDa
t:test : {x}	FbG>
t:than you paid	fMI;
t:than {x} .	@CTZ
t:thank for your	?HZQ
t:thank you !	>GCf
t:thank you for	C8?g
t:that fell due	@HBa
t:that is by	O5_B
t:that is until	WZF@
t:that we have	YEY;
t:the # th	Y<<P
t:the $ #	><7l
t:the agreement is	?GIe
t:the arrangement to	?NNa
t:the bank holiday	K@Ea
t:the bank said	aFG@
t:the bank will	bFM@
t:the barcode on	>IMd
t:the book for	EJd>
t:the card you	<;Fj
t:the close of	dOA<
t:the collection plann	@JJa
t:the date of	X[L?
t:the day after	^;DQ
t:the day before	i@:>
t:the enclos coupon	aKJ?
t:the end of	]_=8
t:the even of	hKH8
t:the fire station	D@Cd
t:the first deposit	AIFa
t:the first of	iAH9
t:the first time	V@KQ
t:the free #	=jA7
t:the full sum	bEIB
t:the gate on	?PEZ
t:the heat in	D?Fa
t:the important payment	MaG?
t:the keys on	JbE=
t:the last day	5aX>
t:the lease shall	J=Oc
t:the lease term	9]IJ
t:the mail by	=G>e
t:the money on	gED9
t:the money should	>WAV
t:the new price	W]B8
t:the night of	W??T
t:the office by	VJX>
t:the old one	I>Mb
t:the other driver's	SB?Z
t:the other half	bMG?
t:the other £	bLI@
t:the payment of	4JCm
t:the period :	D7Kn
t:the post by	<HCf
t:the premis on	=gA<
t:the price of	73Ct
t:the registry on	>FZV
t:the relevant law	B7Mj
t:the reminder dated	BNJa
t:the school office	_JN<
t:the season on	@^EG
t:the secretary by	EKa>
t:the shop .	ZXI;
t:the tax and	CK@a
t:the tax year	AHLa
t:the term of	?^JE
t:the treasurer by	eD?<
t:the two year	GaK@
t:the validity of	DaZ>
t:the week of	8FBl
t:the year to	X5FY
t:the £ #	X42T
t:the € #	OE?Y
t:there is noth	@JIb
t:there will be	ACDe
t:this agreement is	FGLa
t:this bill to	;GDi
t:this by direct	cNK=
t:this coupon .	G=Db
t:this is not	BDDa
t:this letter .	LD^?
t:this price is	@RIV
t:this up by	aIC@
t:this year .	S?UP
t:this year's cover	LANa
t:three year .	:VGW
t:three year and	CdK=
t:through on {x}	cDK=
t:ticket for the	RV>N
t:ticket no .	?@If
t:time for compliance	X?BT
t:time up to	_GM<
t:title : svp	FFMa
t:to # %	C<Hf
t:to # am	A?Eh
t:to # on	>AFf
t:to # pm	@_Z?
t:to # ⏎	@EVR
t:to an end	3X;P
t:to be clear	iGC8
t:to be given	aBY5
t:to be here	bJEB
t:to be in	i=5=
t:to be on	aCW@
t:to be out	?QBY
t:to be paid	g>0@
t:to be renew	DaI=
t:to be settl	l><5
t:to be submitt	=>e?
t:to be with	U<ZD
t:to clear by	bIAD
t:to do so	BaR?
t:to end on	?XEP
t:to file form	UF@O
t:to have effect	DbBA
t:to have it	hG@:
t:to invoice no	;MNd
t:to its end	LeN<
t:to its natural	HaHB
t:to keep the	RT@P
t:to keep your	a?=N
t:to me by	^@GH
t:to midnight on	ZZM=
t:to pay .	cHD?
t:to pay :	aEM@
t:to pay anyth	>CEb
t:to pay by	ED@_
t:to pay r	?NNa
t:to pay the	P?<X
t:to pay you	,DDt
t:to pay £	YC>M
t:to reach the	WDW@
t:to reach us	b?MA
t:to reach you	=DCd
t:to run out	FcH<
t:to send it	ZG?O
t:to the card	;;Cj
t:to the court	KHa<
t:to us by	[JW8
t:to you .	>JEc
t:to you :	+EBv
t:to you by	0C:t
t:to you on	4L6m
t:to you until	DT]=
t:to you £	=MLc
t:to you ⏎	>DIc
t:to your account	>=Ff
t:to your bank	;C@h
t:to your card	DP;a
t:to your door	CIDa
t:to {x} .	K,XV
t:to {x} :	dEI<
t:to {x} ⏎	[3)X
t:to £ #	?XXO
t:top it up	dAF?
t:total # ⏎	aJIA
t:total $ #	ZE>I
t:total amount due	dGF@
t:toward premium due	;GBe
t:transaction # ⏎	GGOa
t:try your card	e@J<
t:ttc : #	cIL>
t:twelve # month	@aMH
t:two year .	@gH:
t:uiterste betaaldatum :	[BZ=
t:um # uhr	?EFc
t:under # s	U=GS
t:unit # ⏎	W:JS
t:unles it is	aGMB
t:unles you tell	<e>F
t:until # pm	?AEd
t:until {x} .	>LLY
t:up by {x}	>JCe
t:up for level	aIB?
t:up for the	@KMa
t:up to #	;[CQ
t:up to date	^YD:
t:up to midnight	ZZM=
t:up to {x}	N7Aa
t:up to £	7K]W
t:us by {x}	AV<W
t:us have this	aGCF
t:us know by	@^LG
t:us on or	OaG?
t:us to look	@IaA
t:usd $ #	@HMb
t:use it by	;a>O
t:use of the	H_L@
t:used up to	?OCZ
t:used ⏎ accident	F@F_
t:uw rijbewij is	FeD9
t:v # #	?:Ci
t:vaccine # year	HEFb
t:valid from {x}	Fb@B
t:valid up to	EkF6
t:valid {x} to	M9Ng
t:validity of your	HaH@
t:van € #	A8:d
t:veos : ridzuan	DFGa
t:vigor hasta el	@XHN
t:visa b a	FGIa
t:vom {x} bis	;T=V
t:von # euro	bABB
t:von # €	M34_
t:votre compte le	ZC;L
t:vous avez jusqu'au	UAV<
t:válida hasta el	@IE]
t:w e f	V=EU
t:want its money	@IMb
t:was due to	L>Lb
t:was paid by	@MMa
t:was paid in	AIMa
t:washington # next	?dL=
t:water will be	E@Mc
t:we ask for	eD?>
t:we can hold	d<<L
t:we can only	@aZ<
t:we gave you	<_FE
t:we got your	;GIg
t:we had your	DDNa
t:we have your	eI>C
t:we hold it	_P@B
t:we hope to	YG?N
t:we must have	TPT=
t:we need the	^MT>
t:we owe you	7FLi
t:we pay you	@JJa
t:we receiv your	?LMc
t:we will collect	cHK>
t:we will pay	:HMf
t:we will send	;MLd
t:we wrote on	AJNa
t:we'd be grateful	aLGA
t:we'd like to	IJCa
t:we'll have the	AACa
t:we'll keep it	LS]9
t:we'll take the	dLO<
t:wednesday {x} ⏎	@XAR
t:went through on	AENa
t:what you owe	dCB=
t:what you paid	;KBe
t:wheeler loan xx	<FLf
t:when to file	UF@O
t:wij verzoeken u	_JG?
t:will be a	AGKa
t:will be added	M@FY
t:will be asked	XBa@
t:will be at	<TC[
t:will be bill	fHO9
t:will be charg	gI?<
t:will be clos	<TJT
t:will be credit	9BLj
t:will be debit	]8EN
t:will be draft	@KNa
t:will be hand	9DKi
t:will be held	?HaN
t:will be in	'S4i
t:will be includ	;EMg
t:will be made	7HJi
t:will be mail	>?YR
t:will be off	=KBe
t:will be on	/GV]
t:will be paid	39Gq
t:will be post	?@Dd
t:will be put	a?GH
t:will be ready	@@aO
t:will be releas	@EFd
t:will be renew	F=Md
t:will be sent	>BFh
t:will be shut	:9Ej
t:will be taken	b;CD
t:will be with	@KIa
t:will bring it	AGBc
t:will cease to	HbJ?
t:will collect £	fIO:
t:will come on	EJHa
t:will expire on	6NaG
t:will have the	:HFe
t:will leave your	aEKA
t:will no longer	:eCA
t:will pay the	>IHc
t:will pay you	>ILb
t:will reach you	;=Jh
t:will reach your	AMNa
t:will show on	AIHb
t:will stop on	HaN?
t:wind up on	<YDN
t:winter fuel payment	<HGd
t:wir bitten um	R<Y?
t:wird ihnen bis	@LJ_
t:with effect from	;TCU
t:with me by	bJ@@
t:with us before	Q<UQ
t:with us by	gY:1
t:with us is	AT@U
t:with us on	TaF=
t:with you by	/83w
t:with you on	FGJa
t:with your salary	<HLb
t:within # days	a)a=
t:work : {x}	N?Lb
t:world book day	A?TU
t:would be grateful	aMGC
t:would have been	;LGf
t:write to the	DG_?
t:x r #	fFN:
t:year . it	AaGC
t:year . your	FaI@
t:year . ⏎	2?Lm
t:york ny #	aLM?
t:you # by	@NKa
t:you $ #	4:Bo
t:you . ⏎	Q;OW
t:you asked .	][F;
t:you at the	1RYY
t:you book before	DJGa
t:you book by	9DP_
t:you by {x}	@HPa
t:you can spend	@Sb:
t:you can still	LW?N
t:you do not	7=aa
t:you don't have	AGHa
t:you down for	@VRL
t:you fly home	E;]O
t:you for settl	@JGa
t:you have #	OdB6
t:you have a	NWZ;
t:you have the	KM:Z
t:you have to	TB[:
t:you have until	fN98
t:you hold for	FdH=
t:you hold with	EeG<
t:you let us	UTO=
t:you moved out	IDHa
t:you must have	;h8B
t:you need not	<HJd
t:you need to	_FX4
t:you no later	>UAZ
t:you on {x}	?]<S
t:you paid $	=LBd
t:you paid on	<LJe
t:you paid with	BDIa
t:you said you'd	_GJ@
t:you should see	=GHc
t:you sign up	CFBc
t:you sort it	aFE@
t:you tell us	=aKD
t:you through to	@WFO
t:you to pay	M@@Y
t:you to stay	AcFA
t:you told us	IBGa
t:you took out	IcL=
t:you up to	R^=:
t:you will have	;TE[
t:you won't be	?>Jc
t:you £ #	"<>~
t:you'll be paid	9ILh
t:you'll have it	?SE]
t:you'll have the	@VGa
t:you're in the	KJd<
t:your # %	GcN=
t:your # month	>kJ6
t:your $ #	I>@_
t:your account by	0AAp
t:your account on	^5AK
t:your agreement for	HdL<
t:your appointment with	FF@c
t:your autopay mandate	=TMa
t:your bank account	RX;K
t:your bank by	2C8q
t:your bank on	l;D7
t:your bank within	>FFd
t:your card again	a>II
t:your card by	C89d
t:your card ending	_NN@
t:your card on	XI;L
t:your card will	eCJ>
t:your check by	cHH=
t:your check up	HFFa
t:your cheque account	aLO@
t:your claim on	>LMb
t:your deposit of	BJIa
t:your driv licence	MaN@
t:your employer has	?AFb
t:your energy bill	BLOa
t:your first day	9>YX
t:your fixed term	LaN?
t:your form of	GJKa
t:your free month	a4Ia
t:your free trial	HeM;
t:your june payment	]B>J
t:your letter of	J@Mb
t:your maternity pay	GBNa
t:your moor at	?LIX
t:your name on	?A_J
t:your new card	@?Be
t:your next bill	:EHf
t:your nominat account	?JLa
t:your payment by	bLL?
t:your payment of	:KNf
t:your payment on	9JNh
t:your professional indemnity	EaLA
t:your return is	GKBa
t:your return or	CK@a
t:your right to	FbH?
t:your state pension	BCIc
t:your student visa	JcI?
t:your tax return	;CaP
t:your trial of	]XN6
t:your wage on	bDEA
t:your £ #	U:AT
t:your € #	^VG>
t:zu # %	=@Ge
t:zusätzliche ip #	AKNc
t:{x} # #	49Dy
t:{x} # :	@XSI
t:{x} # am	:?ZS
t:{x} # b	FaLB
t:{x} # mile	G;Jd
t:{x} # pm	??8n
t:{x} # through	GFNa
t:{x} # to	K?SQ
t:{x} # ⏎	?4Ua
t:{x} $ #	Y.>K
t:{x} . first	Z@9M
t:{x} . if	48cS
t:{x} . it	DAEe
t:{x} . la	=AEd
t:{x} . no	?DBf
t:{x} . on	:ZIQ
t:{x} . pay	eJC;
t:{x} . the	a@AM
t:{x} . we	GW<S
t:{x} . we'll	9:U]
t:{x} . you	aFBN
t:{x} . your	U7:]
t:{x} . ⏎	"%dj
t:{x} : #	YA>Q
t:{x} ; the	^SC?
t:{x} ach deposit	=NOd
t:{x} and ending	OgM7
t:{x} and have	aDFA
t:{x} and reopen	FFIb
t:{x} and should	AAAg
t:{x} and the	V45Z
t:{x} and your	?7a_
t:{x} and {x}	.1Gv
t:{x} at #	<^WD
t:{x} at the	QC>Y
t:{x} date :	><Lj
t:{x} date due	nHJ2
t:{x} date of	EdL>
t:{x} delinquent after	?NOa
t:{x} expiration date	GaN@
t:{x} mon {x}	IIEa
t:{x} mrs l	JCLa
t:{x} purevax rabi	HEFb
t:{x} rt #	CIIc
t:{x} so the	=KJe
t:{x} to {x}	d=HG
t:{x} tot en	BAGh
t:{x} {x} july	ACLa
t:{x} {x} {x}	U>EW
t:{x} {x} ⏎	ER,W
t:{x} £ #	g5S:
t:{x} € #	fHJ;
t:{x} ⏎ #	fa"6
t:{x} ⏎ $	gFM9
t:{x} ⏎ aais	G@Dc
t:{x} ⏎ account	GCBa
t:{x} ⏎ bill	C;Ik
t:{x} ⏎ check	IALa
t:{x} ⏎ collect	W@BT
t:{x} ⏎ concert	CIJa
t:{x} ⏎ date	JU2O
t:{x} ⏎ discharge	@AJe
t:{x} ⏎ due	P7QO
t:{x} ⏎ end	YZI:
t:{x} ⏎ expir	GiF5
t:{x} ⏎ expiration	GaK@
t:{x} ⏎ expiry	DfH;
t:{x} ⏎ fecha	WA@R
t:{x} ⏎ final	bJF>
t:{x} ⏎ first	VB@V
t:{x} ⏎ for	@7En
t:{x} ⏎ fri	GJDa
t:{x} ⏎ friday	FGDa
t:{x} ⏎ instalment	dMN<
t:{x} ⏎ last	^D<I
t:{x} ⏎ notice	I=Je
t:{x} ⏎ on	F?Hc
t:{x} ⏎ paid	5>Gi
t:{x} ⏎ pass	H=Ld
t:{x} ⏎ passport	E=XZ
t:{x} ⏎ pay	gHF:
t:{x} ⏎ period	EBNc
t:{x} ⏎ real	GJDa
t:{x} ⏎ receiv	?KHa
t:{x} ⏎ second	fC=@
t:{x} ⏎ service	8[;O
t:{x} ⏎ term	B<Ei
t:{x} ⏎ to	2lB:
t:{x} ⏎ u	BCEf
t:{x} ⏎ until	JbH>
t:{x} ⏎ valid	@n=7
t:{x} ⏎ we	;IDe
t:{x} ⏎ we'll	aADC
t:{x} ⏎ with	bDI?
t:{x} ⏎ you	L=[M
t:{x} ⏎ your	?M<Z
t:£ # .	c8"M
t:£ # a	]D6N
t:£ # and	YC=O
t:£ # back	6H?l
t:£ # cash	9[EQ
t:£ # come	??Le
t:£ # due	BB7c
t:£ # each	WF?L
t:£ # for	a0QG
t:£ # has	aJDB
t:£ # if	X@6Q
t:£ # in	?BT_
t:£ # is	a=6I
t:£ # now	aJO@
t:£ # of	>[FR
t:£ # off	>FIa
t:£ # or	aH?G
t:£ # paid	9FGi
t:£ # please	eMF;
t:£ # pp	BLKa
t:£ # receiv	AMNa
t:£ # settl	=MJd
t:£ # to	]T/D
t:£ # total	>NLc
t:£ # was	9IMg
t:£ # will	T9DR
t:£ # you	<JNe
t:£ # £	T@EQ
t:£ # ⏎	X,"^
t:ª parte il	>HJb
t:à # h	LAb<
t:à régler avant	Z>=L
t:à son terme	IaI@
t:à échéance le	>VEO
t:überweisen sie den	eG>B
t:überweisen wir ihnen	?KMb
t:€ # .	[=4Q
t:€ # by	hH<<
t:€ # clear	@NO_
t:€ # for	X<CO
t:€ # in	8EEi
t:€ # is	CEDa
t:€ # per	;aFF
t:€ # voor	>HJb
t:€ # want	RK]>
t:€ # will	:CMf
t:€ # wordt	iHL7
t:€ # €	DBIe
t:€ # ⏎	YH"M
t:€ . ⏎	^55L
t:€ ist am	@HNa
t:€ le {x}	bLL?
t:€ si paga	NJ^@
t:€ si vous	aLK@
t:€ wird ihnen	@LJ_
t:€ ⏎ auszahlung	;DFe
t:€ ⏎ bitte	aGAB
t:€ ⏎ exigible	cHK=
t:€ ⏎ fällig	bFJ?
t:€ ⏎ zahlbar	cDG>
t:€ ⏎ à	hCC8
t:€ ⏎ échéance	dAK<
t:₹ # ⏎	>DIe
t:⏎ # #	%5D~
t:⏎ # %	]6AM
t:⏎ # .	%;6~
t:⏎ # :	=XJK
t:⏎ # b	=lB5
t:⏎ # dob	E@Le
t:⏎ # ksh	aIMA
t:⏎ # n	L:Nf
t:⏎ # week	89aK
t:⏎ # {x}	]4GH
t:⏎ $ #	w0<.
t:⏎ a cheque	@NKa
t:⏎ a second	aMN?
t:⏎ aais :	G@Dc
t:⏎ ab #	DDLa
t:⏎ abrechnungszeitraum :	JGJa
t:⏎ account #	AJNb
t:⏎ account :	>EMf
t:⏎ admitt :	HDJa
t:⏎ annual meet	EI?f
t:⏎ at the	=JKe
t:⏎ balanc payment	aNN@
t:⏎ bei zahlung	bJL>
t:⏎ bill date	M5Ea
t:⏎ bill period	B.Lx
t:⏎ bill to	eEK<
t:⏎ bite #	bKN>
t:⏎ book by	=X;T
t:⏎ can you	PCa;
t:⏎ card expir	IjK5
t:⏎ clas #	BbF@
t:⏎ clos :	<BEh
t:⏎ clos date	CFLa
t:⏎ clos for	HGCc
t:⏎ come and	IF@d
t:⏎ could you	aLF@
t:⏎ coverage :	CaCC
t:⏎ dagteken :	GEJa
t:⏎ date :	""J~
t:⏎ date due	i5W.
t:⏎ date limite	aELA
t:⏎ date mail	GELa
t:⏎ date time	DHJb
t:⏎ dated :	::@n
t:⏎ dd :	@CCg
t:⏎ delinquent after	k9I4
t:⏎ delinquent if	aIJ?
t:⏎ depart date	IDMa
t:⏎ discharge date	@AJe
t:⏎ dob :	ICGa
t:⏎ doc no	@IMc
t:⏎ due :	]5W>
t:⏎ due by	OK5Y
t:⏎ due date	X#FM
t:⏎ due in	NI>X
t:⏎ due on	fHJ:
t:⏎ due to	:JBf
t:⏎ effective :	JAJd
t:⏎ effective {x}	MgM9
t:⏎ ending balance	AKOa
t:⏎ expiration :	DhA9
t:⏎ expiry date	=dF?
t:⏎ factuur #	EFLa
t:⏎ fait à	@?>d
t:⏎ fecha de	V3[E
t:⏎ file form	UF@O
t:⏎ finanzreport nr	CFLa
t:⏎ first day	==Bi
t:⏎ first lesson	=NMc
t:⏎ flat #	W4@U
t:⏎ for the	C9Km
t:⏎ from {x}	B]@F
t:⏎ fällig am	^<DH
t:⏎ für die	<ZKL
t:⏎ good for	>OKX
t:⏎ good until	GbK=
t:⏎ gültig ab	F:Ig
t:⏎ gültig vom	LaMB
t:⏎ health form	GJ_?
t:⏎ het bedrag	@KK_
t:⏎ if it	P>IU
t:⏎ if we	X[S7
t:⏎ if you	1LXQ
t:⏎ ihr vertrag	J?Kb
t:⏎ il tuo	?Y<P
t:⏎ in force	He@=
t:⏎ in your	EHFa
t:⏎ instalment #	gMN9
t:⏎ instead of	BBMc
t:⏎ inv #	ALOa
t:⏎ invoice #	@JHb
t:⏎ invoice date	^=FE
t:⏎ invoice number	BMOa
t:⏎ issu {x}	HaOE
t:⏎ it was	IBKa
t:⏎ it'll be	CGJa
t:⏎ last date	k;J7
t:⏎ last day	I[7L
t:⏎ last payment	=JMd
t:⏎ last service	F9Jg
t:⏎ lot #	BDLc
t:⏎ lovely you're	KJd<
t:⏎ maturity date	7eG@
t:⏎ merci de	QD_:
t:⏎ net #	;JLe
t:⏎ next due	:AVZ
t:⏎ next inspection	B6[Q
t:⏎ next meet	>EZL
t:⏎ next schedul	DEHa
t:⏎ next service	H[S?
t:⏎ next statement	CLFa
t:⏎ not later	i??9
t:⏎ notice date	E>Lc
t:⏎ office clos	=D:k
t:⏎ page #	<CKj
t:⏎ paid by	?MNb
t:⏎ paid in	;MMe
t:⏎ paid on	@IMa
t:⏎ paid to	ADMb
t:⏎ parish hall	HKDa
t:⏎ patient :	FBKc
t:⏎ pay by	pGF/
t:⏎ pay date	3GMm
t:⏎ pay on	aKN@
t:⏎ pay period	<?Nk
t:⏎ pay this	cON=
t:⏎ payable by	gKI6
t:⏎ payable in	hJM8
t:⏎ payable on	aDJA
t:⏎ payable to	3IHm
t:⏎ payment #	aMO@
t:⏎ payment date	0FMp
t:⏎ payment due	NA7V
t:⏎ payment receiv	>OOa
t:⏎ payment term	bLM?
t:⏎ period of	;XGM
t:⏎ period {x}	F,Mu
t:⏎ periodo :	@AGj
t:⏎ please pay	pED5
t:⏎ please remit	aFCA
t:⏎ policy effective	E1Lo
t:⏎ policy number	OAMa
t:⏎ policy period	GfE<
t:⏎ print :	MJCa
t:⏎ print date	>DGf
t:⏎ prior read	aOO@
t:⏎ période du	LCNa
t:⏎ r #	^>FF
t:⏎ receipt :	GHEa
t:⏎ record date	AFMb
t:⏎ ren #	>WEO
t:⏎ renew by	<g>9
t:⏎ renewal date	@dJ=
t:⏎ rent for	@KNc
t:⏎ return to	EEaB
t:⏎ see the	HaDD
t:⏎ serv by	FEBc
t:⏎ service date	,c>E
t:⏎ service from	J>Ne
t:⏎ service period	H@Me
t:⏎ session #	AK>h
t:⏎ sheet #	@IKc
t:⏎ start your	DLIa
t:⏎ start {x}	FjK5
t:⏎ statement date	;BGg
t:⏎ statu :	HbJ?
t:⏎ suite à	>EIe
t:⏎ term #	<SDX
t:⏎ thank for	@HMa
t:⏎ thank you	AEKf
t:⏎ the agreement	=KOe
t:⏎ the concert	CKCc
t:⏎ the court	=FGd
t:⏎ the lease	>TLR
t:⏎ the new	F>Je
t:⏎ the next	CLGa
t:⏎ the other	[[I=
t:⏎ the payment	>LMa
t:⏎ the tax	CK@a
t:⏎ this is	AMKa
t:⏎ this price	BFNa
t:⏎ this year's	LANa
t:⏎ to change	BJa?
t:⏎ to reach	aI>I
t:⏎ total amount	kNL6
t:⏎ uiterste betaaldatum	bGJ>
t:⏎ use by	>L<a
t:⏎ v #	DIBf
t:⏎ valid thru	KaK@
t:⏎ valid till	@R[G
t:⏎ valid until	CN;U
t:⏎ void after	>XJO
t:⏎ vom {x}	LCLa
t:⏎ votre carte	FbI=
t:⏎ we are	<B@h
t:⏎ we have	BBFg
t:⏎ we hope	CNEa
t:⏎ we need	bIB?
t:⏎ we'll be	IKFa
t:⏎ we'll collect	aKH>
t:⏎ when :	U=UM
t:⏎ wir überweisen	>KMb
t:⏎ with fine	bDI?
t:⏎ withdrawal date	dDN<
t:⏎ you are	>[3P
t:⏎ you can	U5]C
t:⏎ you have	aI@J
t:⏎ you may	;KbA
t:⏎ you must	Q:d=
t:⏎ you paid	;EMd
t:⏎ you told	IBGa
t:⏎ you were	Y@NO
t:⏎ you will	9EIi
t:⏎ your #	>PJT
t:⏎ your balance	<HOe
t:⏎ your bill	FDLc
t:⏎ your first	D@Kd
t:⏎ your last	aEKD
t:⏎ zahlbar bis	[=@K
t:⏎ {x} #	;gL=
t:⏎ {x} to	BCBa
t:⏎ £ #	Z=>L
t:⏎ à payer	bEG>
t:⏎ à régler	gBB8
t:⏎ échéance :	^XJ;
t:⏎ € #	Z=HN
w:!	:0Br
w:#	Z:>_
w:$	y1"C
w:%	PL%X
w:.	FCId
w:?	y(?;
w:aa	4M@f
w:aadhaar	@HaQ
w:aais	G@Dc
w:ab	XG'T
w:abbonamento	?Y<P
w:abbuchen	?JKb
w:abbuchung	gCF:
w:abc	;aCI
w:able	DS6U
w:ablesung	DBGc
w:aboard	FBaB
w:abonar	a>@D
w:abonnement	L_<E
w:about	"JZa
w:above	LX-M
w:abrechnungszeitraum	A=Ai
w:abzug	i:=;
w:accept	RRZ<
w:acceptance	Q?D]
w:acces	Ki59
w:accident	O8B_
w:accommodation	7ZSP
w:accord	EV^@
w:accordance	S>Na
w:account	g/GJ
w:ach	/GKp
w:achat	G@Jb
w:achetée	@@Kd
w:acquitter	fDG:
w:acros	U>FT
w:act	@NMa
w:actie	B3?j
w:action	Y4PR
w:active	<^=H
w:activity	;@Ee
w:actual	ADCg
w:added	5-3t
w:additional	T?EX
w:addres	4aKK
w:adeyemi	T;EU
w:adjustment	:DIh
w:admission	J8;i
w:admit	9a>F
w:admitt	I;>e
w:adult	@S>a
w:advance	j-6B
w:advise	ZZG@
w:ae	EGEc
w:af	a_A5
w:affect	:;Gj
w:afresh	EcH<
w:after	Ln+=
w:afterward	>Z9R
w:again	@?Gc
w:against	]8MK
w:age	::>n
w:agency	_[P2
w:agm	L5UU
w:ago	V^E=
w:agre	YT+J
w:agree	Q@XM
w:agreement	-j9M
w:ahead	[=@O
w:aim	>F?d
w:airline	BD@a
w:airport	A>Cd
w:al	W-TL
w:alegacion	<@g<
w:all	D95j
w:alle	72]N
w:allergi	@Ec:
w:allotment	TZ?D
w:allow	KR+S
w:allowance	=DJd
w:along	G94e
w:alquiler	RaG:
w:already	.-6}
w:als	WJ<P
w:also	WIa6
w:alter	CFEb
w:alto	?WBT
w:alway	aU><
w:amazon	BLMa
w:amende	cFF?
w:among	>=Kg
w:amount	d+"M
w:amy	?AGc
w:angebot	@:Be
w:angegeben	BFFa
w:annika	EHHa
w:announc	?<Jg
w:annual	YE_;
w:another	HjE8
w:answer	8.@r
w:antiviru	>^CI
w:anträge	ACaA
w:any	E=dN
w:anybody	OaE@
w:anyone	V4aA
w:apartment	R<G_
w:apk	DN>Y
w:appeal	>1iE
w:appear	J2TY
w:appli	DY>R
w:applicable	K@Mb
w:applicant	:AEh
w:applicant's	@INa
w:apply	5_NP
w:appointment	;F[U
w:approv	@48n
w:approval	@_?I
w:apr	R<CV
w:april	P?SS
w:aprè	De@9
w:apt	?ODa
w:arbeiten	CAGa
w:area	BF@h
w:around	3?(r
w:arr	JEJa
w:arrangement	bPA?
w:arrear	O31^
w:arriv	N,5g
w:arrival	N3YR
w:arrive	II4b
w:asbesto	?YKP
w:ash	=CIe
w:aside	:P@^
w:ask	aDe1
w:asked	JR(]
w:asking	L:<]
w:assess	W>CR
w:assessment	C?YV
w:assistant	I<Je
w:assurance	=_AE
w:atm	>EHi
w:attend	A,Y[
w:attorney	QeJ8
w:attract	dCD;
w:au	PM7V
w:auction	N7RW
w:auditor's	M?M]
w:auf	D83j
w:auffrischung	@@]J
w:aug	IDMa
w:aunt	Y@IQ
w:auntie	=@aN
w:aus	0bKI
w:ausgleich	bF=E
w:australia	?LFa
w:auswei	RaB@
w:auszahlung	-79u
w:author	@F>f
w:authoris	AbHJ
w:authorisation	Ia^:
w:authority	KgK8
w:auto	R^2F
w:automatic	P3B[
w:automatically	_<FL
w:autopay	hEB9
w:autumn	>LAZ
w:available	KG;[
w:ave	Z^@>
w:avec	?U>U
w:average	<LOe
w:avez	R8TL
w:avis	ND?Z
w:avise	@Eb>
w:avoid	_ZL6
w:avon	:;WY
w:award	>NNU
w:baby	;1Cn
w:bachelor	A?@f
w:back	)=lX
w:bacs	AGDa
w:badge	Cb9F
w:bags	?=@i
w:bail	DP<Y
w:bakery's	=GJb
w:balance	[Q"M
w:ballot	82fN
w:banco	aBIC
w:band	d;5E
w:bank	a6CQ
w:bank's	@aIH
w:bar	Q;9X
w:barauszahlung	CIKb
w:barclay	?EAc
w:barcode	;AEg
w:bargeldauszahlungsgeb	CIKb
w:barn	HD<^
w:barnsley	IBMa
w:base	8UFa
w:based	R>IY
w:basi	DDJa
w:batch	:;?j
w:bath	AO@]
w:be	_XG<
w:bean	@<YV
w:bear	W5=[
w:becom	^K?I
w:become	9^SK
w:bedrag	]21P
w:been	;BCg
w:bees	MEd<
w:before	[OR<
w:beforehand	^VJ<
w:befristet	<Y7Q
w:began	O)=i
w:begin	?EDa
w:beginn	I@9a
w:beginner	DBBb
w:beginnt	EAGa
w:begleichen	gC?:
w:beglichen	BBEb
w:behandlung	BELe
w:bei	_@LG
w:beim	N=>[
w:being	[]"@
w:beitrag	I>Ea
w:beitragsrechnung	EDFa
w:belastung	@HGd
w:bell	VC?P
w:below	[6VG
w:benefit	B_4M
w:bent	?Y_<
w:bereit	ADGa
w:berlin	EFDa
w:berth	bRE>
w:bescheid	R3aI
w:beschreibung	@B?a
w:best	@B@c
w:beste	AFIb
w:bestätigen	=SVN
w:betaal	aDE@
w:betaald	U;>T
w:betaaldatum	V>BN
w:betaalt	a44P
w:betal	?AEc
w:betalen	U8;S
w:betrag	_6JK
w:between	?&Kl
w:bev	>II]
w:beyond	3i6A
w:bezahlt	8@Fk
w:bezwaar	=:^O
w:bic	=MLd
w:bicycl	AHb?
w:bicycle	<HYW
w:bien	M:<a
w:big	<<Pa
w:bij	97W]
w:bike	@WaF
w:bill	b06S
w:billet	A?YP
w:bin	HT<W
w:binnen	[4a9
w:bins	<BGh
w:bird	Q9A_
w:birth	28Kt
w:birthday	7E+k
w:biryani	BEKa
w:bit	U^O;
w:bite	aIHB
w:bitte	f"o"
w:bitten	[:V5
w:black	<AVW
w:bleibt	@<>g
w:bles	d<GB
w:blind	M>D^
w:block	>UZL
w:blood	4/aY
w:board	?(aW
w:boat	VX>L
w:boiler	N<7_
w:bond	GG=^
w:bonu	2CWa
w:booking	<=]K
w:bookkeeper	cIN>
w:booster	>Mc=
w:born	3.6x
w:both	]Ra3
w:bounc	I@Fa
w:bound	=YXH
w:box	,aWP
w:boxe	?WBS
w:branch	>:Se
w:bras	DGBd
w:break	<=^U
w:breakdown	:gG@
w:breakfast	K:SV
w:bremen	@BEe
w:bridge	4G>e
w:bring	b-HO
w:broadband	PV;L
w:brochure	E?Ib
w:broken	D@TX
w:brokerage	@OOa
w:brought	M:TX
w:buchen	kEL5
w:build	RO6P
w:builder	H9=f
w:built	D=Gd
w:burial	NcK=
w:burn	?FFe
w:burst	<?Ej
w:bus	KE6[
w:buse	?DAb
w:busines	aC8G
w:but	P>9a
w:buy	6F<h
w:buyer	V2XQ
w:by	S9^H
w:c	MK?V
w:cad	@HMb
w:caduca	2^=L
w:cake	K;8a
w:calendar	e:<A
w:california	CBAg
w:calle	=_EG
w:came	?,-w
w:camp	?9cH
w:can't	?i^4
w:canada	J[;L
w:canal	?;[T
w:cancel	BIi6
w:cancell	5MGb
w:candidat	U?GR
w:candlelight	?B=e
w:cannot	Ud49
w:canteen	DDAa
w:cap	IY^@
w:car	9]GM
w:card	Y[4C
w:caretaker	H?[S
w:cargará	X?GM
w:carnet	B^V>
w:carol	9>Gg
w:carri	2N]O
w:carry	AgKA
w:cars	A@aB
w:carte	2_IL
w:case	M5Ad
w:cash	f&"Q
w:cashback	;@Lh
w:cashier	T8:^
w:castle	AW@P
w:cat	CEGa
w:catalogue	A>Ac
w:catch	CFNa
w:ceas	;q<.
w:cease	/t:0
w:cell	EFHa
w:cemetery	JF>a
w:cent	;BBk
w:centre	97Si
w:ceremony	?=XS
w:certifi	[ZG=
w:certificate	"rF?
w:certify	9A=j
w:cessera	BaAB
w:cette	[IS>
w:chair	H<WP
w:chang	?J^O
w:change	0"pP
w:charg	b')U
w:charge	qI57
w:charity	@7_X
w:chat	@MEc
w:check	BJ7a
w:cheer	=C@f
w:cheese	D@aS
w:chemistry	FGBe
w:chequ	a9S>
w:cheque	a2KG
w:ches	?IE]
w:chez	:68l
w:chicken	?LWW
w:child	^4BP
w:children	<TAX
w:chimney	=GDd
w:chk	FGFc
w:choic	>>f=
w:choir	US<K
w:choose	)Yf7
w:chp	AGGb
w:chrg	CIJc
w:christma	S0*b
w:church	U>?S
w:chèque	[9:O
w:ci	F=VQ
w:cineplay	=TMa
w:cita	@;Fg
w:citizen	T@aF
w:city	A7=k
w:claim	6LbQ
w:claimant	G=UV
w:class	Y7;W
w:clean	JD7a
w:clear	l4;F
w:clearance	5I?_
w:clerk	W90Z
w:client	bJ0E
w:clinic	-<][
w:clock	J?YN
w:close	UQa9
w:cloud	>aAE
w:club's	DaJB
w:clubhouse	L>XP
w:coach	W.KR
w:coal	;A@f
w:code	0PQa
w:coffee	D=Fe
w:cold	=FFe
w:colin	KB@a
w:collect	c%WB
w:collection	a.AM
w:college	[Z:B
w:colour	9Y:]
w:com	GI=]
w:come	V[<D
w:comme	W=[B
w:commenc	+A>i
w:commence	6DAg
w:commencement	>8Eg
w:comment	=3kA
w:commission	3C<j
w:commissioner	I@]H
w:committee	N4RZ
w:community	E?VS
w:company	</5u
w:company's	EBIa
w:compensation	?HKb
w:competition	ACGa
w:complaint	G>?d
w:complet	1U9a
w:complete	J>aE
w:completion	YP>I
w:complimentary	AA=c
w:compression	;LNe
w:compte	Y0LL
w:compteur	CBEa
w:con	QQ2S
w:concern	>DGf
w:concert	60En
w:conclud	8m=6
w:conferr	@A>b
w:confidential	=:=g
w:confidentiality	DAGe
w:confirm	9#d[
w:consent	;aa@
w:consommation	DFNa
w:constaté	aEBE
w:consular	aLW7
w:consult	;UDY
w:consultation	I8>e
w:contact	3IV]
w:content	JL;Y
w:contest	C>[[
w:continue	Hg@>
w:continuou	@AIa
w:contr	EFFa
w:contract	'r6>
w:contractor	=89j
w:contrat	KP=T
w:contrato	6iY/
w:contribution	h/1M
w:contrôle	?X>R
w:convict	GEHb
w:cook	A@XP
w:copi	D9h@
w:copy	9GWX
w:corner	UI=U
w:corporation	F?Ab
w:correction	T@c<
w:cost	a:EK
w:cough	^RW:
w:could	h":S
w:council	3R=a
w:count	a.TP
w:counter	fHW3
w:counterbalance	>]AG
w:countersign	A@Jc
w:country	=^BP
w:county	LF8^
w:coupon	R&8o
w:coupée	HDFa
w:courier	=>Bh
w:cours	MH@^
w:course	'OXV
w:courtroom	DFGa
w:cover	9l'F
w:coverage	*kJ<
w:cp	?EMc
w:cr	2GFn
w:creat	@CEa
w:credit	"S;t
w:cross	8@Cj
w:crown	6I^I
w:cs	:6Bo
w:cuenta	b83F
w:cuisine	E?Bb
w:cuota	a=>H
w:current	>Y5S
w:customer	NV6N
w:cut	h"EP
w:cycle	:?Ge
w:d	?a0I
w:d'expiration	<SAR
w:d'ici	b=W9
w:da	^L5J
w:dacosta	I@aK
w:dagteken	==Bh
w:daily	27Qr
w:dal	;K?_
w:damag	PD@W
w:damage	=GaT
w:damit	;8Ta
w:dan	2]a.
w:dana	CAIc
w:danach	Ei78
w:dance	B@D_
w:dann	Y7ZA
w:dans	[?EQ
w:dark	:^EH
w:das	QJ.V
w:dass	YOW8
w:dat	WTR>
w:data	1K5b
w:date	QG4]
w:dated	F4-n
w:datum	4M<f
w:daughter	K>@^
w:dave	V<?Z
w:dc	_MI@
w:dd	P;?]
w:dead	4c@H
w:deadline	X+]B
w:deal	0W2Z
w:dear	FO:X
w:death	>^HH
w:debe	mC=2
w:debit	}"A2
w:debt	b9T=
w:dec	A=Cj
w:deceas	=AHd
w:december	D6Cc
w:decide	C<=d
w:decision	1JGf
w:declan	aJ;L
w:declaration	:P^K
w:declare	ILa@
w:deduct	f=H=
w:deductible	>TIT
w:deduction	[06N
w:deed	B?Fa
w:defence	<:P_
w:defendant	C;9c
w:degree	=9Wa
w:delay	7<Ui
w:delet	?UNU
w:delhi	CGJd
w:delinquent	i1:@
w:deliver	8KXT
w:delivery	<>%r
w:dem	UG(W
w:demand	a<?G
w:demande	=;S[
w:demeure	bIJ?
w:den	^5QF
w:denpasar	IG?a
w:dental	@X@S
w:dep	=FHh
w:depart	9KBk
w:department	I7Pa
w:departure	:8<n
w:deposit	Z3-X
w:depot	=AS]
w:der	a=NG
w:description	3DIi
w:design	ABDb
w:desk	^Z<>
w:destroy	BIb;
w:development	?TEW
w:devez	fDF8
w:devic	>UAS
w:device	AJOa
w:devolución	2;XY
w:di	LUb9
w:diary	U>QV
w:did	)+7~
w:didn't	>ADe
w:die	JN6[
w:died	BEEd
w:dient	^F@F
w:dies	HjG5
w:diesen	HSZ@
w:difference	ZB>K
w:digg	M>Aa
w:digital	>LB^
w:dinner	@6R_
w:direct	J'Q_
w:direction	@BHd
w:directly	?FJe
w:disability	BDOc
w:disabl	IaLA
w:disagree	ACd;
w:disappear	0[VH
w:disc	GbH@
w:discharg	R3:h
w:discharge	N/]L
w:disclosure	CCFd
w:disconnection	kDC7
w:discount	VN7O
w:dishwasher	AACd
w:dispatch	BEFa
w:disposez	[CX<
w:dispute	PKa?
w:disregard	-@?s
w:district	8;3p
w:dit	Q?<X
w:diversion	C=Me
w:dividend	-ABu
w:diwali	>DbE
w:dob	4/5w
w:doc	@HMc
w:doctor	=PVQ
w:document	/?aY
w:does	V^1E
w:doesn't	X>ZA
w:doing	W@L[
w:dollar	[?2Q
w:domain	<[?K
w:donation	MA=b
w:door	;A%l
w:dos	b@=G
w:dose	/4fI
w:double	20^[
w:download	A]X8
w:dr	P8CY
w:draft	Z4UF
w:drawn	^<GH
w:dres	@@Bc
w:drink	5F7j
w:driv	BaV=
w:drive	5g@I
w:driver	[=UL
w:drop	O?TM
w:dry	8U>^
w:dt	aFA@
w:du	=LIa
w:dublin	A>Gj
w:due	a/g:
w:dues	a2+M
w:during	CCGd
w:duty	XF<P
w:dwarka	BFId
w:délai	]Z@;
w:día	L_=C
w:dürfen	TaB=
w:ea	FIIb
w:each	c.PH
w:earliest	>FWQ
w:early	"<Po
w:earn	,U;_
w:earning	>CWU
w:easter	<ITZ
w:eat	C=Ld
w:edition	B@Da
w:edwin	DJIa
w:ee	=?=j
w:eee	FGHa
w:een	0KTT
w:eerste	BIKa
w:effect	9Z+V
w:effective	0E4g
w:effectué	<ACe
w:eft	VD<P
w:eight	<VCZ
w:ein	_SI<
w:einddatum	Ai@6
w:einem	G@G_
w:einen	<OCa
w:einer	[[<9
w:eingeht	cBA>
w:eingezogen	b=C@
w:einlösbar	;^=M
w:einspruch	B?d<
w:el	NO=Q
w:election	8L<a
w:electric	F=;g
w:electricity	9RNU
w:electronic	7MaQ
w:eleventh	9FKi
w:elle	D_>H
w:else	V^K2
w:email	0XaM
w:embassy	aC<M
w:emergency	5CBk
w:emi	_:BI
w:emisión	>ABd
w:employ	S?A]
w:employee	;;Bl
w:employer	(=7w
w:employment	;P@Z
w:en	LGe@
w:end	=l-=
w:ended	>82r
w:endet	?aLD
w:ending	Ka1H
w:endorsement	CAHc
w:ends	"q2E
w:endur	ECFa
w:energy	X?5T
w:engineer	)RQY
w:enjoy	.V2d
w:enrol	L?PU
w:entitl	4c@K
w:entre	68Ra
w:entri	eT6;
w:entro	aO[*
w:envelop	EA=c
w:envelope	nVO*
w:equal	aGHB
w:erfolgt	;DEe
w:erhalten	0N;c
w:erlischt	CdF;
w:erreur	P@KU
w:error	D;^U
w:es	=^DS
w:est	:G?e
w:establish	E;Jj
w:estate	U>@P
w:estimat	1;Qc
w:estimate	91Qj
w:eur	f&N@
w:euro	k)1B
w:evaluation	AFIc
w:event	8HaP
w:ever	FK=a
w:everybody	EQ<]
w:everyone	J77c
w:everyth	K27h
w:ex	57=o
w:exam	N>YI
w:examination	X8_>
w:example	:U=W
w:except	O>Fb
w:exces	a5@P
w:exchang	@?Dd
w:exchange	94=o
w:exe	=d?<
w:execut	8JAd
w:execution	BEJb
w:exemption	:hK<
w:exercis	65Bs
w:exhibit	G7<j
w:exhibition	Q2<e
w:exigible	f>G=
w:exit	2WTS
w:exp	'i,B
w:expect	O3"f
w:expens	>LMc
w:expir	"s";
w:expiration	,v01
w:expire	0kO8
w:expiry	"~)%
w:extend	Gf6=
w:extinguisher	GaH?
w:eye	F@bF
w:f	4R@a
w:factura	<C]K
w:facturación	ACHd
w:facture	G,6i
w:factuur	EFLa
w:factuurdatum	ABCa
w:fair	;5Pj
w:faire	XQW8
w:fait	?<:e
w:fall	cW%>
w:fallen	V@ER
w:famili	[D=O
w:family	QZ4J
w:far	7]>W
w:fare	_I4H
w:fargo	>HJb
w:farmer	Q?ES
w:faro	KBGb
w:fast	7LTY
w:fault	>UC[
w:favour	YQ>M
w:favourite	@KDZ
w:fax	?IDd
w:february	]W=@
w:fecha	V7OQ
w:fee	v"#H
w:fees	u<"8
w:fell	;IPb
w:female	=;@f
w:fence	;?>g
w:fernfest	??e<
w:ferry	H7=f
w:festival	M8Dc
w:fetch	:S[Q
w:few	=OFa
w:fh	@ZEO
w:fibre	S=D[
w:field	?a?N
w:fifty	;VIT
w:figur	=GT^
w:filed	6LaN
w:filing	L8e=
w:fill	@Ij@
w:film	>BBd
w:fin	>ZSH
w:finanzreport	CFLa
w:find	PP3U
w:findet	BEDc
w:fine	l<#=
w:fingerprint	>BbI
w:finish	'j"P
w:fire	7W3[
w:firm	NO?R
w:first	a/4a
w:fiscal	EDKc
w:fit	RaJ>
w:fitt	C*)q
w:fitter	H;UV
w:fix	[e66
w:fixed	Am@<
w:fixture	@>Id
w:flat	9^QG
w:flight	0IWV
w:flood	@KBa
w:floor	:-Tc
w:flower	?<VZ
w:flu	;;aP
w:fly	:VaD
w:flyer	BAEa
w:flying	T=?U
w:fob	DaFA
w:fois	<YKP
w:follow	V5;[
w:food	8NWT
w:force	1a/O
w:forderung	?MOa
w:forfeit	R^A;
w:forget	NH1^
w:form	/.sG
w:formaliti	P@Oa
w:fort	ADBd
w:forty	:Z>c
w:forward	<2]Z
w:found	_@1K
w:fr	@D^F
w:frai	]:W>
w:fram	@NHY
w:frankfurt	?HHd
w:frau	ECKc
w:free	&IFm
w:fresh	9d>D
w:fri	a?^6
w:friend	3]PJ
w:frist	aN;?
w:from	UD4X
w:front	aN.J
w:fuel	ME7Z
w:full	YUJ>
w:fully	5NAa
w:fund	]W%E
w:funeral	H:8c
w:further	MM@U
w:future	THW?
w:fx	>FJf
w:fällig	bL]*
w:fälligkeiten	aIJ@
w:g	<Q4a
w:ga	Y>UB
w:gal	>DFh
w:game	:DBe
w:gap	W;VM
w:garage	OR5R
w:garanti	^H?H
w:garantie	<m>4
w:garden	;B1i
w:gas	JBFa
w:gate	RY<J
w:gave	9W1[
w:gb	<c4E
w:geb	FBGd
w:geben	PYU<
w:geboren	=;?j
w:gebühr	ACFd
w:geld	c7@B
w:geldig	8X9P
w:gemeente	J?ZL
w:genau	Y_E:
w:gender	C==d
w:general	>NUQ
w:generat	J@?c
w:gentlemen	?aIC
w:geschlossen	F=Eg
w:get	M<>a
w:gets	mV.2
w:getyourguide	EFDa
w:gibt	>;S^
w:gift	K&;i
w:gigoptix	GGLa
w:gilt	MT7T
w:give	W[D@
w:given	IM=Z
w:glas	F;>b
w:going	QL4S
w:gold	7X?Q
w:gone	#_SP
w:good	Lc7B
w:goodbye	7_@M
w:graag	];W:
w:grab	L@:^
w:grace	r:81
w:gracia	Q;AW
w:grade	;:Uc
w:grange	>?Dj
w:grant	3a'W
w:grateful	hD;?
w:green	5aIL
w:grey	BFHa
w:gros	;BHg
w:grote	@BCf
w:ground	]1FO
w:group	;=?m
w:gst	R><]
w:guarante	:e>A
w:guarantee	*u42
w:guthaben	2@Gn
w:gutschrift	9>@j
w:générale	EA@b
w:gültig	-_-R
w:gültigkeit	DcF=
w:h	<BXU
w:ha	;;?k
w:haben	<G3j
w:had	1;Rl
w:halben	BJ?a
w:half	q"K?
w:hall	9@W]
w:hammer	=IMc
w:hamper	I@Fa
w:hand	Z;JP
w:handl	AKMa
w:happen	f86J
w:happy	V:=X
w:harbour	SK8S
w:harvest	9A=i
w:has	DC9g
w:hasn't	d>7M
w:hate	X[J;
w:hauptuntersuchung	;h6=
w:having	V6]G
w:hcp	BDHc
w:he	M;NY
w:he's	b?W>
w:head	PB9[
w:health	<GdJ
w:hear	=G]S
w:heard	4I@c
w:heat	SE7W
w:hebben	A@T[
w:hebt	;V?T
w:hecho	AJKb
w:hedge	:8Re
w:heeft	=K9^
w:held	N(Da
w:hello	ON=U
w:help	gV6:
w:henrik	BELa
w:here	VD;X
w:hereof	]?GL
w:heritage	=Y?Y
w:hers	<AIg
w:hexavalent	AJCd
w:hiermit	T<WK
w:him	@7Ra
w:hire	]V%E
w:history	2<Ar
w:hiya	<M?_
w:ho	JaHA
w:hoa	CCEc
w:hold	H_W<
w:holder's	CdD<
w:holiday	_.)V
w:home	9FQ]
w:honour	PZ;E
w:hope	I03i
w:hospice	W<YH
w:host	JC>a
w:hot	8T?W
w:hotel	^-ML
w:hour	-HWa
w:household	BCDa
w:how	c7YE
w:hr	>I]M
w:html	KJAa
w:hundr	,N=g
w:hurry	S?C[
w:hut	^UY4
w:huurcontract	AaCA
w:höhe	M??[
w:i	]B.R
w:i'd	fCJ>
w:i'll	S%%b
w:i'm	J:"j
w:i've	KC6_
w:iban	8ECl
w:ich	i-L<
w:id	,K]Y
w:identification	FaOA
w:ie	@@Ad
w:if	WEm0
w:ignore	835s
w:ihn	Xa9?
w:ihnen	8+3s
w:ihr	"o:H
w:ihre	JaJA
w:ihrer	>[@N
w:ii	F>Dc
w:ik	RE@X
w:ill	?ITX
w:im	S0XL
w:important	MaG?
w:importe	F8UX
w:impos	F@Bc
w:inc	9DAk
w:inception	U;Aa
w:incident	HDGc
w:include	>EAf
w:incom	@MOb
w:income	=HYX
w:increase	N>HY
w:indemnity	IaK@
w:ine	?@Cb
w:information	YU=F
w:ingegaan	H:Jg
w:ingresaremo	9LEh
w:inside	KS?Q
w:inspect	:7?l
w:inspection	%ZJU
w:install	<EBh
w:instalment	j")D
w:instead	O#YX
w:instruct	f@E;
w:insur	7h4F
w:insurance	<o(B
w:insurer	7[.^
w:intend	@]JO
w:interest	VV"L
w:interim	[ZJ?
w:internet	9BDj
w:interruption	@WGW
w:interview	A3ZU
w:into	0V<e
w:introductory	1bBG
w:inv	5AEr
w:investment	CJMa
w:invit	:FTV
w:invitation	:<Mi
w:invoice	M"'f
w:ip	@KLd
w:is	TP8R
w:ish	?PDY
w:isn't	Xa8C
w:issu	%L'q
w:it	][I6
w:item	+<bR
w:itemiz	DIBa
w:iterra	HGLa
w:its	DX-V
w:j	8?@i
w:jaarabonnement	Vc@7
w:jahr	U[<C
w:jahresbeitrag	i@C6
w:jan	J>:^
w:january	S>DV
w:joan	8BUd
w:job	2P6f
w:john	FFLa
w:join	=3&t
w:joseph	?CSY
w:jour	];WH
w:journey	@ZSG
w:judge	W=@R
w:judgment	9BXe
w:jullie	?QSP
w:jun	Q;<X
w:junior	V=CR
w:juror	BFDa
w:just	?aTJ
w:k	@X1R
w:kan	>=cA
w:kann	CAc=
w:karim	V@IU
w:karte	J:Ac
w:kartenzahlung	BEIc
w:kaution	W>@Q
w:keep	daE6
w:kein	_G@K
w:kennel	>MUT
w:kept	R?TT
w:kerb	B^Z;
w:kes	f?G;
w:kettl	ECKa
w:kettle	P:ZM
w:key	R]L<
w:keys	DgQ9
w:kfn	GCIb
w:kg	V@BQ
w:kids	FB>b
w:kinderen	<AR_
w:kindly	dEa/
w:kit	cHE>
w:kl	R@GV
w:klasse	@9XU
w:km	=FQX
w:knee	DEHa
w:knock	[=CN
w:know	3]g:
w:known	<UJU
w:kommt	9;Nb
w:komt	Z?WC
w:konto	Q,2[
w:kontoauszug	EGJa
w:kontostand	;?De
w:kosten	aQ?:
w:kowalchuk	@[HK
w:krijgt	<:;h
w:ksh	b64G
w:kundennummer	@@Ed
w:kw	?OMb
w:kwh	@R=Z
w:kx	?KC]
w:können	N^N8
w:kündigen	@c>@
w:kündigung	,iO<
w:l	IK7[
w:l'amende	U;6a
w:laat	@Cc@
w:label	L<c>
w:labour	8O;a
w:ladi	XaE>
w:lamp	8<WZ
w:land	D.Cj
w:landlord	WA.T
w:landlord's	T9IX
w:lane	LJ4[
w:lang	BFFc
w:lange	;a?K
w:lantern	?=Ae
w:laps	*m(B
w:lapse	7e??
w:laptop	^XI=
w:large	DBBa
w:lastschrift	a>BC
w:late	^3.T
w:later	^PR6
w:latest	n9@7
w:launch	C9Ff
w:lave	@L=a
w:law	UYO@
w:laws	HBHa
w:lawyer's	K@C^
w:lbs	BBCd
w:le	FL@Z
w:leaflet	H?Ic
w:leak	K?B]
w:learn	C7ZU
w:lease	Am%=
w:leaseholder	aCY?
w:leave	UWX7
w:lectur	BJKa
w:leed	A:Cj
w:left	9d=P
w:leider	?QFZ
w:leistungsdatum	?DHc
w:lens	>c>F
w:lent	=AFh
w:leo	ADFd
w:les	]9NI
w:lesson	F@XW
w:let	FYh,
w:let's	cBT5
w:lets	RcE;
w:letter	E;Ib
w:lettre	:k98
w:letzte	aCGA
w:level	=Q?Y
w:levy	g3:E
w:lhr	GBj6
w:liable	R>FV
w:library	@MRW
w:licence	:|"4
w:licens	2PAb
w:license	=aKJ
w:lien	]K@F
w:lieu	I:QX
w:life	BMaF
w:lifeboat	?IEa
w:lift	L=3b
w:light	U:@Z
w:ligne	]<UE
w:like	^NU;
w:limit	PN3V
w:limite	dQA7
w:lindqvist	KcH<
w:line	:X(Z
w:lis	GBj6
w:litr	>D8g
w:little	DW7[
w:live	N@1_
w:llc	@OGX
w:ln	>XMS
w:load	LD7_
w:loan	a7KL
w:location	>UIV
w:lock	7^Y;
w:locker	4eRH
w:lodgement	=KMd
w:logg	<MHZ
w:long	Z7QZ
w:longer	Lq80
w:look	8CZ]
w:loopt	7Y3P
w:lorry	<SC]
w:los	OV<M
w:lose	FY>J
w:lost	=h+G
w:lot	Z.:_
w:lots	[H@U
w:love	Y<PM
w:lovely	B@cL
w:low	<R<[
w:lower	Ma?G
w:loyalty	E;Bf
w:loyer	Z;BN
w:ltd	7AFk
w:lucky	>BGd
w:ludlow	J@Id
w:lump	K>E]
w:lunch	5;<p
w:lyon	EBEa
w:läuft	2k6;
w:límite	cCD?
w:m	&aIM
w:maak	[CV=
w:machine	<HH^
w:made	?-Lj
w:mail	8KP^
w:mailbox	W]G>
w:main	:L:b
w:maine	UF@O
w:maintenance	PO>Q
w:maison	@A@d
w:make	kCL6
w:maken	X=SF
w:male	?8=f
w:man	Y84W
w:management	Y6QI
w:manager	6LA_
w:manor	AKFb
w:manque	Y>^7
w:manufacturer's	EBIa
w:mar	K5;^
w:mardi	EGGa
w:marine	EFJa
w:mark	HF;b
w:market	IX?O
w:marri	844n
w:mars	V>BS
w:mart	W==Z
w:mastercard	f>N:
w:match	JL8]
w:mate	TT?H
w:mateo	NCKa
w:material	L=A]
w:maternity	=MKa
w:math	;Q>_
w:matrícula	dD5G
w:matter	f=?A
w:mattres	:M>a
w:matur	Pa<D
w:maturity	AgO8
w:max	?ATb
w:may	R<QS
w:me	h)LC
w:mean	faQ+
w:meanwhile	;C_T
w:measl	=@[N
w:medical	-LgQ
w:mee	X?WC
w:meer	C[X@
w:meet	G%Hc
w:mehr	@IHa
w:melden	<R]?
w:member	aL%I
w:membership	@h.B
w:men	CDBd
w:mend	:a>P
w:menu	23Pl
w:merchant	EABc
w:merci	Y0a<
w:merit	ABCc
w:merry	?FIa
w:met	<LLX
w:meter	C(Io
w:mi	MK7X
w:middle	BLMa
w:midnight	P]'H
w:miete	]?FF
w:might	aC>N
w:mijn	FEAc
w:milan	CNe;
w:mile	5[DU
w:milk	@>Ef
w:mill	MJ>X
w:min	RZ@G
w:mine	<BZO
w:mini	BFNa
w:minibar	@GLb
w:minimum	IhBE
w:minorée	aHGA
w:minut	/;Ni
w:minute	?EZS
w:mir	a<U9
w:mise	HBAa
w:miss	a7OH
w:mit	1TR[
w:mm	DBGe
w:mobile	DR:U
w:moet	VTY8
w:mois	;WZE
w:mon	LEc@
w:monday	N2Q_
w:money	rA.>
w:money's	?NKb
w:montant	cBD>
w:month	_c:7
w:month's	a<>O
w:monthly	XQ-E
w:more	:Z@a
w:morn	V6@W
w:mortgage	OT-Q
w:most	7BUa
w:mot	6f5P
w:mother's	<XFX
w:motion	BDaJ
w:motor	4LB]
w:move	.OTa
w:moved	:3Te
w:mr	B5Pd
w:mri	LDHb
w:mrs	EBHa
w:ms	>EDg
w:much	;U[N
w:mulhearne	?>Fh
w:multa	X@AP
w:mum	U=<V
w:mump	DCIa
w:museum	9DFc
w:muss	]Z4=
w:must	]cU*
w:mustermann	?DHg
w:my	^A<N
w:möchten	>WW?
w:möglich	:M^H
w:naar	4?aM
w:nach	VWO@
w:nacido	GAKa
w:nacimiento	FEGa
w:naissance	IFKa
w:name	8TfD
w:named	WQ4P
w:nationality	C=Fg
w:natural	@_?G
w:nd	J8^L
w:ne	.jHK
w:near	A8Sa
w:nearly	BaJH
w:need	RWa6
w:needn't	;>Ag
w:neft	;FGh
w:neighbour	8==m
w:net	O4;X
w:nets	T@@T
w:netto	bEI>
w:never	RB?V
w:new	;Z@X
w:ni	EGKa
w:nicht	@[JQ
w:niet	+bIO
w:night	BCAd
w:nil	*@=v
w:nitrom	IFHa
w:no	?KDa
w:noch	V[?C
w:nog	;T=X
w:noise	D>Fc
w:nominat	8FHg
w:nominate	LD_?
w:nomination	6<dE
w:non	D?7e
w:none	:a<N
w:noon	=GaM
w:normally	:==i
w:northbound	:GHi
w:nos	?9?f
w:not	LW=N
w:nota	F@Fc
w:note	AD,i
w:noth	&J7u
w:notic	>a=N
w:notice	0aCV
w:nous	GSd:
w:nov	AAJf
w:now	TA4a
w:nr	2T?Z
w:nummer	BEFa
w:nur	7S1a
w:nurse	;EK_
w:nächste	:R[B
w:nämlich	ZaK=
w:née	EAFc
w:o	[=IU
w:o'clock	P;:Z
w:oakhanger	C@Gd
w:object	F>aF
w:objection	'5w3
w:oblig	TK=V
w:occupancy	EIJa
w:occupy	FaJ@
w:ochoa	V7Ia
w:oct	CBKe
w:oder	_:HF
w:off	HX7S
w:offence	E6>i
w:offer	00Hx
w:offert	T7:a
w:office	S5_L
w:officer	<F^S
w:offre	<>Cf
w:ogunleye	DAAa
w:ohne	]W1C
w:old	/P,g
w:om	NW;Q
w:one's	8:Pe
w:ones	N>SQ
w:online	Y0ZE
w:only	@UXI
w:ons	>9[S
w:onto	<SLX
w:ontvangen	7?Ak
w:op	CS8Y
w:open	J;KY
w:operation	S;MU
w:opt	>>aC
w:optionholder's	BDOc
w:or	cJT1
w:orchard	>F@c
w:order	Q94b
w:ordinary	5Q=a
w:oregon	CCJa
w:organ	KB@c
w:original	-ERg
w:originally	<JJa
w:orlando	IY];
w:ort	AGIe
w:other	cOK<
w:otherwise	gaU"
w:ou	Z@Z8
w:our	Q"+x
w:ours	TK@Q
w:out	>YOL
w:outage	E;Ag
w:outstand	X1NP
w:outward	DF>f
w:overdraft	8[CW
w:overdue	Y>4U
w:overleaf	U?@X
w:overmaken	_GC@
w:overpaid	Q=EY
w:overpayment	PA<W
w:oversea	@IWY
w:overtime	4=]^
w:owe	e.1O
w:owed	Z45Q
w:owes	2:>m
w:owing	_:W?
w:own	@LPY
w:p	@GaN
w:package	Ka=B
w:packet	KG=_
w:paga	[8Y@
w:pagar	aABD
w:page	D<T]
w:pago	^79K
w:paid	S/%h
w:paiement	bCI@
w:paint	K2Qa
w:painter	=<TZ
w:pair	?;Ai
w:pan	WB@Y
w:pancak	GHDa
w:panel	A>>d
w:panto	HA;b
w:paperles	=FLa
w:parade	B>Cd
w:parasite	EFFa
w:parcel	O2La
w:parish	^E4K
w:park	FGeF
w:part	a9DN
w:parti	E9<f
w:participat	ECFa
w:partir	N@VM
w:partner	P@GX
w:parvenir	WOV<
w:pas	PZ/K
w:pass	2t&@
w:passenger	BJHa
w:passport	;B_T
w:past	Va5=
w:pate	ICBb
w:patient	J>+c
w:patio	@E[Q
w:paul	<BFf
w:paulo	@BZO
w:pay	~"";
w:payable	i""M
w:payer	hA/G
w:payez	d=<C
w:paying	c;EC
w:payment	u""J
w:paynow	^;6L
w:payout	9CJh
w:payroll	::Wd
w:pays	N32_
w:payé	CIGa
w:peak	=>Hi
w:penalti	]EY9
w:penalty	a0OG
w:pencill	=A6p
w:pend	>SCY
w:pension	D>R_
w:people	<JXT
w:people's	BEJa
w:per	d31R
w:perform	DFHa
w:period	1a5S
w:periode	E?Ke
w:periodo	T3;Y
w:permanent	HAHc
w:permission	2hQ?
w:permit	:sB2
w:permitt	9K6h
w:person	F?[R
w:personal	<C?e
w:pets	;OOe
w:pfizer	@DAc
w:ph	DCKc
w:phil	8NZV
w:photo	>XaC
w:photograph	6:mA
w:pick	7OQ[
w:pin	G=VZ
w:pink	]JY=
w:pipe	@DHe
w:pitch	MdC>
w:plac	=>VZ
w:plan	XlG-
w:plant	:>:j
w:plate	7_:N
w:play	G]4M
w:plaza	O;>a
w:plazo	O=]J
w:pleas	DAIc
w:please	aIc*
w:pleasure	BGLa
w:pledge	f:>?
w:plot	WWL@
w:pls	i<V)
w:plus	^W;=
w:pm	5<eS
w:pneumococcal	@EZN
w:po	OY;I
w:point	(BMj
w:policy	)sD:
w:poll	<<:i
w:pool	/MKa
w:port	8C6g
w:portal	67cR
w:portion	]<>Z
w:portland	>?Fd
w:porto	Z<DP
w:portrait	DDBa
w:portugal	R>FX
w:pos	BCIf
w:position	@SGW
w:possession	=[FL
w:post	G7Ua
w:postal	=ZUI
w:postmark	b;4K
w:pot	NB?]
w:potato	SE>Y
w:pound	T<;S
w:pour	=OaI
w:pouvez	@R^;
w:power	NZ4K
w:pr	AE<j
w:practice	PP;P
w:praxi	LFGa
w:pre	4M^P
w:prei	?C=a
w:premis	4j<@
w:premium	g<(G
w:prend	?a?J
w:prepar	C49n
w:prepayment	^@GL
w:prescription	>V@R
w:present	Rd,A
w:president	<:<i
w:pressure	>>Bh
w:prevent	EDJa
w:previou	>'@w
w:pric	*00y
w:price	=F"n
w:primary	DDGc
w:primer	<EEd
w:principal	S6US
w:print	EJ5a
w:prior	X@GP
w:private	?[GI
w:prize	L29h
w:pro	a??P
w:probation	HBJb
w:proceeding	cFE@
w:process	19As
w:prochain	I8YL
w:produc	BFLa
w:product	7a@L
w:professional	X[E9
w:project	P@C[
w:promis	KK0]
w:promise	;b>Q
w:promo	B=Kd
w:promoción	<;Dg
w:promotion	@5Ek
w:prompt	?IHc
w:promptly	?UTO
w:proof	5Ni8
w:propos	@LFc
w:protect	6g:A
w:protection	:nB7
w:provid	O<;^
w:provision	[L@G
w:prélevé	iEG6
w:prélevée	bFC@
w:prélèvement	i;B=
w:prévu	D<WU
w:próxima	>Q@Y
w:pt	GIJa
w:pub	CHFb
w:public	ZM<I
w:publish	@@?d
w:publisher	?DFa
w:puede	X;e/
w:pup	ACAa
w:pupil	P=Aa
w:purchas	SE<X
w:purchase	OE3Y
w:put	Q;_K
w:période	?XKO
w:póliza	8P>]
w:q	N;9^
w:qty	?GLc
w:qualify	W:Ab
w:quarter	W;/W
w:quay	:BEc
w:question	:OOa
w:questionnaire	=>p1
w:questrade	@HKc
w:qui	?VCX
w:quid	eA7B
w:quot	S>@Z
w:quotation	:9>l
w:quote	85?o
w:r	b+1N
w:rabi	8Gi>
w:race	Q::[
w:raffle	:;X_
w:rahul	GH@e
w:rail	<KOe
w:railcard	FbF@
w:rain	977n
w:rais	.?Tm
w:raise	DFJa
w:ran	;2An
w:rata	Q@BS
w:rate	K_(L
w:rather	VaN7
w:ravi	LE;[
w:ray	@YDQ
w:rd	S88Y
w:re	N.H_
w:read	%8Sn
w:reader	8VTK
w:ready	H#Va
w:real	X<WD
w:reapply	FiD7
w:reason	5V]L
w:rebate	A9>g
w:recall	A>Bc
w:receipt	J%ZV
w:receiv	9"Dv
w:receive	AX;W
w:reception	OE:_
w:recevrez	BIFa
w:recharge	HaL?
w:rechnung	V9?V
w:rechnungsdatum	8BDf
w:recibido	;DFb
w:recibirá	@FGc
w:recibo	R38[
w:reckon	JM>Z
w:recommandée	>f<=
w:reconfirm	D^?M
w:record	>KF]
w:red	2ZSP
w:redeem	AQ4]
w:reducción	bGF@
w:reference	J9Pa
w:refill	@SBY
w:refresh	Dd@<
w:refresher	:Y<U
w:refund	"4,~
w:refus	V^@=
w:refuse	:?eE
w:reg	O;:d
w:register	/IbQ
w:registration	dW'<
w:registry	Q:aE
w:rego	Eb8I
w:regret	LKa=
w:regular	^C>F
w:rehearsal	M8I]
w:reimburse	N9E]
w:reimbursement	;ADf
w:reken	U38T
w:releas	K1:b
w:release	K6=_
w:relevé	6:8o
w:remain	kb&)
w:remainder	iLA8
w:remboursement	>BDc
w:remind	Qj<1
w:reminder	1HMb
w:remise	<SZI
w:remit	i,-F
w:remitt	RB@T
w:remov	>a>U
w:ren	>WEO
w:rendez	K>TU
w:rendre	O;d7
w:renew	7w-7
w:renewal	1n7C
w:rent	lD9=
w:rental	R]K@
w:reopen	4<=i
w:repair	0J0e
w:repay	a==O
w:repayment	w,35
w:replac	/S4b
w:replace	QR9V
w:replacement	^A9M
w:reply	3'aW
w:report	2E^V
w:request	L#bM
w:requir	NbAA
w:require	cWC7
w:requirement	=EHh
w:reserve	A=;g
w:residence	A]@I
w:resident	9S8Z
w:residential	GBLe
w:respond	:=>h
w:rest	m<O4
w:restart	<GCf
w:reste	V@ET
w:restriction	?UBT
w:result	JJ5^
w:retail	@CGd
w:retest	@Sa=
w:retir	B?Be
w:return	))nW
w:rev	@@Bd
w:revenue	[:<O
w:review	+3Wj
w:revis	??Fe
w:reward	GEKa
w:reçu	4<<p
w:reçue	;W?V
w:ridgefield	IeG:
w:rien	9]AO
w:rijbewij	DgA7
w:ring	S'O[
w:rise	R<C[
w:river	;SVM
w:rm	EH<i
w:road	=OD[
w:roast	A<De
w:roll	?BYU
w:roman	<??f
w:rosslare	LIEa
w:rota	7JQY
w:rotaviru	AFEb
w:round	J5M_
w:route	G9Ie
w:rover	AP@a
w:row	<P@a
w:rs	e";M
w:rsvp	;;eE
w:rt	AFHe
w:rue	aGIB
w:rule	KZ[=
w:runs	B]2L
w:règlement	e<@@
w:régler	m33;
w:régulariser	aFI?
w:sa	>SG^
w:sacco	fBG9
w:safe	KN@U
w:safety	6c?H
w:said	]7;T
w:salary	9+>s
w:saldo	R;=W
w:sale	*"+~
w:salt	==X^
w:same	Z6GT
w:sampl	D@>c
w:sample	@>Va
w:san	<NaD
w:sanjay	>DJd
w:santé	E=Z[
w:sat	A=cJ
w:saturday	P-YN
w:sausag	DIIa
w:save	/1<w
w:saver	8bBC
w:saving	LH5[
w:saw	9TEX
w:say	NRa:
w:saying	7FIi
w:scadenza	PY@I
w:scaffold	4A;h
w:scan	11Xa
w:schedul	e22G
w:schedule	1:^d
w:scheme	7P8d
w:school	?QVP
w:schriftlich	>Na<
w:schrijven	dEJ>
w:schwab	@OOa
w:score	E@[R
w:scout	KR=U
w:scrap	S=EV
w:screen	:ITa
w:scrutineer	==e?
w:seal	7:Ob
w:seat	d>Z:
w:seawell	CBFa
w:second	t"">
w:secretary	NF^@
w:section	4WUQ
w:secure	;JGf
w:security	@YNM
w:see	U?,a
w:seed	H>1g
w:seen	J4Df
w:seguro	NO;V
w:sein	^V::
w:seit	64<o
w:seite	FIMa
w:seizure	K?Nb
w:selbstbeteiligung	<MNd
w:self	[;AZ
w:sell	:a:W
w:seller	@=<f
w:send	F5iF
w:senior	VQ;M
w:sent	&"Tw
w:sep	CEMc
w:separate	9WEZ
w:september	>XPL
w:sera	aE"P
w:serial	@[BH
w:seront	S;PO
w:serv	,WK[
w:servic	-QE_
w:service	+UC[
w:será	?QCX
w:set	Y:+X
w:settl	M1(k
w:settle	~#"-
w:settlement	d4=C
w:seven	U?CW
w:sewer	TQ>O
w:sex	F@If
w:sf	@NOa
w:sgd	a>CI
w:shall	RZ6I
w:shar	K,aM
w:share	Z@/P
w:sharma	FG@f
w:sharp	FCAe
w:shed	6aIS
w:sheet	<6bT
w:shelf	7LaH
w:shelv	=>Gd
w:shift	GJ?[
w:ship	X6?O
w:shipper	aB=K
w:sho	FFFd
w:shoe	<E[R
w:shop	PU6R
w:shopp	Q?@X
w:short	/OW[
w:should	K;PY
w:shout	?H]L
w:show	I4:k
w:shown	L35i
w:si	Qaa,
w:sich	>ZY>
w:sick	<XN]
w:side	F05j
w:sie	NV^5
w:sig	?CFb
w:sight	QW@K
w:sign	<IgK
w:signature	1>Vc
w:signé	@DZO
w:silver	2W=W
w:sim	<aCM
w:sin	[D>K
w:since	(L>l
w:sind	X7RO
w:sing	=BBg
w:singapore	I:YM
w:single	KA=a
w:sister	A=Bf
w:sit	g55M
w:site	Ab5H
w:sits	WE;U
w:sixty	:MJa
w:skin	BCIc
w:skip	DW3[
w:skonto	hDH8
w:slat	DDMa
w:slip	OOi/
w:slot	</Qa
w:small	M6@b
w:smt	LBNa
w:snow	R?EX
w:snowdrop	AHJb
w:social	L>Da
w:society	X@CO
w:sofa	K2TY
w:sofern	PT@Q
w:soit	l3R2
w:solar	@@Jd
w:sold	<'Ko
w:solicitor	a4;X
w:solution	GAMa
w:some	8GIa
w:somebody	@IDe
w:someone	;SZQ
w:someth	6WRT
w:somit	KaBC
w:somme	a61I
w:son	:bAI
w:sonntag	=>XS
w:soon	:ID_
w:sooner	8HOb
w:sorry	SI0U
w:sort	YL-R
w:souhaitez	;k<5
w:sous	YYG?
w:souscrit	FBJa
w:southbound	>LJe
w:space	>QXO
w:spare	8OH]
w:special	A5@m
w:specimen	@@Ba
w:speed	J3?j
w:spell	>@Wa
w:spend	(eHN
w:spent	O]7B
w:splash	?AEe
w:sponsor	E@VZ
w:spot	WV@J
w:spread	a>FJ
w:spring	A42o
w:spätesten	TX=F
w:square	R>>U
w:sr	P:E^
w:st	W9FR
w:staat	<?=h
w:staff	D:Fe
w:stage	eDG>
w:stair	?>_L
w:stall	CQ=W
w:standard	1^9P
w:star	?KIc
w:start	J5Cd
w:stat	<]ZD
w:state	DW;U
w:statement	0%L|
w:station	<EOa
w:statt	:<>j
w:statu	/a4S
w:stay	Da=N
w:steigt	ICDa
w:step	Q>XL
w:sticker	7h4F
w:still	]TA@
w:stitch	;?>j
w:stock	42<q
w:stop	GpQ.
w:stopp	0R[Y
w:storage	EjN7
w:storniert	?BDb
w:straight	P=;a
w:straße	CBEa
w:street	&0Kq
w:strictly	bJJ?
w:strike	74Bp
w:string	9YCO
w:student	8QD]
w:studio	RT8M
w:study	HaH@
w:su	AfLB
w:subject	BJ>a
w:submission	C>f:
w:submit	BCdC
w:submitt	@6aT
w:subs	RV<K
w:subscription	Lo06
w:subsidy	;D[^
w:subtotal	ALOa
w:such	D3Aj
w:suit	fEL<
w:suite	<CFh
w:sum	x%":
w:summary	;;Ij
w:summer	16^_
w:summon	N9YO
w:sun	31^O
w:sunday	["MV
w:sunset	BDNa
w:suo	=PC[
w:supper	8;Oh
w:suppli	?bDF
w:supplier	G><a
w:supply	@09t
w:support	D[:O
w:sur	_=]7
w:surcharge	b;?B
w:sure	gC;?
w:surgery	R61d
w:surplu	K@E[
w:survey	=8^Y
w:surveyor	G>Gc
w:surybk	<FLf
w:swap	@RRT
w:sweep	?HEc
w:swimm	>S?Y
w:switch	'bRL
w:system	S=RN
w:séjour	B[@L
w:t	;P2^
w:tab	a;@N
w:table	E5VW
w:tablet	3U[M
w:tag	Ga@L
w:take	a<CI
w:taken	L2La
w:taking	d8U?
w:talk	KS;T
w:tan	EGHb
w:tank	U4a@
w:tap	U@>Y
w:tarde	UaG?
w:tariff	8a;J
w:tarjeta	MiB3
w:tarn	:@aP
w:tast	9A@j
w:taste	CEEa
w:tax	[G1P
w:taxed	N>H^
w:taxi	IX>S
w:taxpayer	EDHa
w:tb	?TJY
w:te	a=AQ
w:tea	D:N^
w:teacher	8H]N
w:tear	=GXZ
w:technician	;?@h
w:technique	>[?N
w:telephone	B@=a
w:television	XaL@
w:tell	"Xr<
w:temporary	3a:J
w:ten	KI.^
w:tenancy	:g9C
w:tenant's	@V@U
w:tenth	a:?E
w:term	MbE@
w:terme	IaI@
w:termin	N95a
w:termina	MR<Q
w:terminal	XQ]<
w:terminat	-n1=
w:terminate	/cRG
w:termination	N@Ia
w:terrace	=>UV
w:terug	8A[V
w:test	"LWZ
w:text	>XRL
w:than	WNS=
w:thank	8"(~
w:that	QlG4
w:that's	hQ?7
w:the	[>FT
w:theatre	9TAV
w:their	R.PW
w:then	WhL0
w:there'll	>ZGO
w:there's	AAId
w:therm	AFIf
w:they	9[[9
w:they'll	6[a>
w:they're	ZRR@
w:think	,Jp>
w:third	o+P7
w:this	UI?T
w:those	kLN5
w:thousand	4PHa
w:three	W=2[
w:through	I^)N
w:throw	?DAe
w:thru	/a4R
w:thu	:DfE
w:thur	I72c
w:tick	R@_@
w:ticket	8TGW
w:tie	=BXS
w:tiene	JS=Q
w:tier	@L@[
w:til	?ZNP
w:timer	?FH_
w:timesheet	?DaM
w:timetable	:5<n
w:tin	cDO;
w:titl	DBEb
w:title	C2UZ
w:titre	>V=S
w:tod	GAMb
w:today	PC4a
w:together	WZ:D
w:told	:4Bq
w:tomorrow	[@@T
w:too	F@]R
w:took	JX8P
w:tooth	@QIW
w:top	YL(Q
w:topical	EFFa
w:topp	;AJf
w:tot	6MF[
w:total	UA-X
w:touch	:P@Z
w:tour	L89c
w:tournoi	E>@b
w:tout	9:]Q
w:toute	>E9c
w:town	G2=h
w:toy	R?RN
w:tractor	[>JJ
w:trade	=]:N
w:train	/M/g
w:tram	:LE]
w:tran	RH@S
w:tranche	a?JB
w:transaction	A8=e
w:transfer	UH"Y
w:travaux	DEFa
w:travel	:[UJ
w:travell	T@?^
w:treasurer	eH2B
w:treat	A?Pa
w:treatment	6OZN
w:tree	6?XX
w:trent	>POb
w:trial	IU6O
w:tribunal	@C?e
w:tried	BLNa
w:truck	AN:_
w:trust	HX5Q
w:try	c6;F
w:tt	Kc<8
w:tu	Cl:4
w:tue	8:]Q
w:tues	a;YD
w:tuesday	E8]S
w:tuition	TC@U
w:tuo	?Y<P
w:turn	WQ0O
w:turnhalle	A?XT
w:tussen	9@ZS
w:twelfth	^WD<
w:twelve	:]:R
w:twenty	LM>Z
w:twice	>KMb
w:two	9QWS
w:tx	R?GV
w:txt	YJ@M
w:type	19Bo
w:typed	GECa
w:tyre	?M@a
w:uhr	D"Le
w:uiterlijk	_@U9
w:uiterste	T>BO
w:un	G]5J
w:una	BKBb
w:und	VF%X
w:under	NZ"Q
w:une	>;V_
w:unles	my""
w:unpaid	i)2E
w:unser	EU@V
w:unsere	R>Ea
w:unserer	>XLM
w:unten	[MU?
w:until	:_EK
w:unus	;ZWQ
w:updat	9RCa
w:upgrade	BACa
w:upi	N8;]
w:upkeep	Q:=V
w:upload	07o?
w:upon	ba?6
w:upper	@BBa
w:upstair	;><j
w:upto	_]:6
w:ur	Bf@C
w:usa	aIW=
w:usage	@<Fk
w:usd	]I@I
w:use	@cBF
w:used	)j"S
w:user	EDGb
w:usted	VK5O
w:usual	UL<P
w:usually	DGAa
w:utc	>NBa
w:utrecht	E@Ba
w:uur	6?XU
w:uw	DfGB
w:va	9OWM
w:vacacion	@@Ac
w:vacat	5h=A
w:vacate	DaN=
w:vaccination	4P^J
w:vaccine	8>Cm
w:vaisselle	BO?X
w:valable	6Z6T
w:valid	"c/P
w:validity	4mK5
w:validité	?c@?
w:valley	AAId
w:valuation	79ZX
w:value	9:Xa
w:vanish	@i;9
w:variable	?fL=
w:vat	N?>a
w:vehicle	GeE?
w:vence	Tg>4
w:verfällt	=b=D
w:verifi	FCHa
w:verification	EAHh
w:verloopt	=_=G
w:verlängert	6_3R
w:vers	:>Ua
w:versement	OD<Z
w:verser	iBG7
w:version	>EHa
w:versé	4?@l
w:vertrag	8^>I
w:very	T8^C
w:verzoeken	_JG?
w:vest	=@Mh
w:vet	?PIZ
w:vi	?<Ck
w:via	a=AN
w:view	>J:b
w:vigor	=L@]
w:village	8XSL
w:virement	1=>p
w:visa	BD/f
w:visit	3LMa
w:visita	?:aL
w:visitor's	]>IM
w:vj	GCIb
w:vk	<FLf
w:void	3cKR
w:volgende	:@_D
w:vollständig	B@Bd
w:vom	)?Co
w:voor	L7aK
w:vor	U69]
w:voraussichtlich	9ZER
w:vos	N1ZN
w:vote	5;lK
w:votre	EgBD
w:voucher	4AJe
w:voyage	@TJT
w:válida	9V<S
w:vóór	DQe7
w:wage	S1NT
w:walk	:UaF
w:want	mHO.
w:war	N=CY
w:ward	78?q
w:warden	IcI>
w:warehouse	CFFa
w:warm	IFaA
w:warranty	?f1E
w:was	"60~
w:wash	?S<]
w:washington	8eH?
w:wasn't	=FHg
w:waste	EU=W
w:watch	@WAU
w:water	[K(M
w:wdl	EIKa
w:we	S<;^
w:we'd	dIHB
w:we'll	i*HJ
w:we're	_3OM
w:we've	@CP_
w:weather	1Q5d
w:website	LdF9
w:wed	PEh8
w:wedd	N?MV
w:wednesday	L4QX
w:weds	Q@_C
w:weekend	4/4w
w:weekly	5XAW
w:wegen	AACb
w:weight	:??j
w:welcome	;%Ql
w:well	BF1f
w:wenn	^V<7
w:went	.5<x
w:wer	K:]J
w:werden	=;Wa
w:were	24,~
w:wet	@M?[
w:weten	@Cc@
w:what's	WRS=
w:whatever	;Va8
w:wheelchair	V<LZ
w:when	kO0>
w:whenever	S=>^
w:where	:aRK
w:whereof	<EDh
w:whether	I7aM
w:which	XQZ:
w:whichever	6L9e
w:while	BK4b
w:white	;@X[
w:whitlock	BDKa
w:whole	]L3M
w:whose	j<?9
w:why	<HT_
w:widerspruch	EAa@
w:wie	QW;M
w:wieder	W<DS
w:wij	Y*RK
w:wildlife	ECh8
w:will	K]8N
w:win	><Dk
w:wind	<YBO
w:window	a?'O
w:windscreen	Pa>B
w:winner	=EHe
w:winter	T7+Y
w:wiped	9]@N
w:wir	UH7R
w:wird	H:E^
w:wish	Ma]0
w:withdrawal	W9DP
w:withdrawn	KT=R
w:withhold	HT<W
w:within	L-[Q
w:witnes	6AV_
w:wochen	b[<5
w:wohnung	9aDP
w:won	>DHe
w:won't	9c2U
w:wordt	KS2U
w:work	"U/i
w:worker	@SFY
w:workshop	S@D]
w:world	@MSS
w:worm	C@WR
w:worth	ET9Y
w:would	dE?F
w:writ	-S_D
w:write	%ScO
w:written	AL;a
w:wrong	4;iO
w:wrote	2J=i
w:wurde	41@s
w:wurden	AHFa
w:x	6@Bm
w:xx	TE@T
w:y	I=OX
w:yard	BN@a
w:year	Fk@9
w:yellow	@Pa=
w:yes	ALCa
w:yet	^YO:
w:yo	PJ@T
w:york	]E;N
w:you	>hBL
w:you'll	-mAV
w:you're	LVZ@
w:your	?~?5
w:yourself	Z<UA
w:zahlbar	f*,H
w:zahlen	a86T
w:zahlung	a09K
w:zahlungsziel	eCE;
w:zaterdag	BFBb
w:zazzl	@?Ff
w:zeitraum	J6Ee
w:zero	]Q=D
w:ziehen	h?B9
w:zijn	XJZ:
w:zinsen	=B?f
w:zone	FY5R
w:zu	[&/V
w:zur	85Rd
w:zurück	29iG
w:zwei	d<9L
w:{x}	:/9~
w:£	o+"N
w:à	aHU?
w:è	D=@e
w:échéance	UO7N
w:établie	BAGa
w:était	><Ee
w:été	028v
w:über	4L?d
w:überweisen	X4/Y
w:überweisung	X76V
w:überwiesen	9EJf
w:€	q%"I
w:₹	V?EP
w:⏎	_N(L`,
};
export const LETTER_TABLE: LearntTable = {
  scale: 0.04495,
  lines: `!	(7OTzF
! !	OESOg"
! $	a?O:U8
! .	TNU@?L
! a	D>Y@WM
! if	AMAC<c
! it's	LX]DD;
! our	DAHEbA
! the	YJQW:>
! to	bN=B?E
! tu	TLD>=X
! valid	E>]CV>
! we	cI88AR
! you're	AaGGCO
! your	WVRQ69
! £	Y=RMI;
! ⏎	,@TGy;
$	~"]X["
$ $	fQJ-G@
$ .	dBERT(
$ after	MA@EaN
$ and	cNY33.
$ annual	DLFZU@
$ at	eA>BT9
$ beginn	[AC@MP
$ by	c3>TQ7
$ cash	KEBZ?Q
$ come	h>?:D=
$ cr	HHTZM@
$ day	^JEQA=
$ deposit	OAaLB9
$ down	eD=>KB
$ due	DOT^@;
$ each	VCF5b,
$ feb	VZGGH@
$ fee	aB?NF?
$ for	[BUN+B
$ from	[;SRA=
$ gets	gCA<D@
$ has	L6=hF9
$ in	T-G3aT
$ is	e+^%;G
$ january	gC=AE:
$ left	?BPZHX
$ month	8aA[E9
$ of	a=Q>PF
$ off	50>:p9
$ on	R-GdO%
$ paid	ES6[BM
$ payable	LGaBI?
$ per	NV/LSL
$ plus	c<R?B=
$ receiv	OM?NMZ
$ that	WCAXN@
$ to	b%CU+X
$ was	NI5VZ6
$ which	HGaCN?
$ will	UO_<85
$ you	?IT]MH
$ ⏎	u'aKB"
%	>99@~-
% $	P^I5@P
% .	:^FPa4
% and	Uc=@@7
% apr	<AEA^R
% auf	<38>l7
% gst	ILMeN?
% less	?CCBd?
% of	aHRW?5
% off	-0.,~)
% on	R=?>b;
% p	Me:9C?
% penalty	hGC=HA
% per	]>QCGG
% skonto	aGBECG
% £	RIQ?JW
% €	A?FR@d
% ⏎	@@CaaN
.	STKR=O
. $	c?LKP5
. %	OFR@RQ
. :	;D?MAg
. a	WWI>@K
. ab	6MSUCX
. abernathy	NQ@SFP
. accru	aHICJG
. add	aEGEHB
. after	S_T&L.
. all	HDNaX7
. already	X@HCZD
. am	Qc?DI<
. amount	GUXTM@
. and	;UVTa:
. any	:N3a<X
. anyth	>aKJIJ
. april	1P67=h
. as	aW7QR6
. auf	_H9AHQ
. august	@=DaGY
. auto	IaIDI?
. b	MCW<EZ
. balance	<WG]HC
. because	R=>aHP
. bis	aS?BG7
. bitte	X71WCX
. book	>T=>[R
. box	L;]MJV
. brandt	LYL=@L
. bring	V2QP?W
. by	cR4S9<
. call	Dd:;Y;
. can	RI:@BY
. cash	a?=:Y7
. check	V:S4BX
. claim	@FaIKA
. collect	>APXIV
. com	HLNbMB
. come	A<L44n
. could	o147;F
. credit	BENaX>
. customer	FIFFMa
. daarna	KaU@C:
. danach	Wa@5L*
. das	<YMW=J
. date	O<NKFV
. de	9V5P=Y
. december	Z?UAS=
. der	C;NQAb
. deshkar	R>^AI>
. dezember	RG_"HA
. dial	:QZ?;R
. die	9NV_6B
. dlamini	[BN>MM
. do	=jGL;=
. don't	2UaM8Y
. due	_GAKK;
. e	^W;<CJ
. eine	?^=WKC
. either	:YHJHZ
. el	YL4R<L
. ends	DCGEa;
. enjoy	>@BaKT
. er	@ODEFa
. es	@O?aK<
. f	VaILM?
. februar	ICJ8^O
. fill	Q;@GIa
. from	IW5M/]
. get	TG=?UU
. give	<[F[B>
. good	?AN^T?
. gracia	J<AaEA
. half	bQ;>G?
. hand	LW<EHT
. happy	<FZO?U
. have	LQ=C?^
. he	W@[S;3
. he'll	;>CYG^
. her	SD@IK]
. here's	aAK9T=
. het	RZ>@FL
. his	5V<QC^
. i	XU0S6J
. i'd	bKAFE?
. i'll	I=^;@V
. i'm	KFg=;0
. i've	9PIa9U
. ich	TCVJJ@
. if	Ii-E"W
. ihr	RYJ5BJ
. ihre	JCR]F<
. il	FG:9Af
. interest	WQS=D:
. iqbal	@^IUI=
. is	a=TCI@
. it	6ZO2"d
. it'll	R5]O7M
. it's	VU4FOO
. jalan	LNNiO:
. jan	MF@ZQB
. januar	P*EFaX
. je	FRWX=5
. juli	?aR@IM
. juni	HU>QVH
. k	PX@AKO
. keep	CA4OWa
. kindly	dW66A;
. kowalchuk	NIQaJ1
. kowalczyk	MRT=BP
. kulkarni	@FXRNW
. la	DJ,a;T
. landlord	>X[HME
. last	HI8SSV
. le	S7PRAU
. leave	I<V@<^
. les	<QBXIT
. let	B-F7Rh
. lindqvist	XN?WI<
. look	MO]?J>
. m	O;NNA[
. mahnung	e@B>GA
. mai	5?9R[[
. mail	[WD?H=
. make	ca;:@2
. merci	W>:a@7
. merry	DH=dD@
. miss	YXO7=E
. mr	U?@CG_
. mrs	X<XM@=
. mulhearne	NPSSB:
. my	Eg8GCG
. märz	HZ@.RR
. name	AGJHKa
. new	DK:cW1
. next	@:3l:I
. no	<J#fSS
. nobody	>UCaHE
. non	:R?aA?
. not	DUS:UE
. noth	)JNfCK
. nous	VV@=FP
. november	SKRJQ=
. number	_QO@E5
. ochoa	[<ABE[
. of	Y2LNCT
. og	N?Z@HO
. on	Gi(JK>
. one	@5;8iL
. only	=@WBWY
. op	<ZBVEL
. order	GS=@b7
. otherwise	b>GHKP
. our	[F.Fa@
. p	DWa3EO
. para	CbDEI=
. passé	Q^GDH@
. pay	s/1/U+
. per	ZAVAD?
. pick	@UXFQC
. please	CCBG;j
. pls	eQ>:G?
. pringle	OHCWZ<
. r	a;QRD;
. receipt	@ICaMD
. renew	:mEC=6
. rent	ITI?KU
. reply	9LC@aZ
. return	RE>NE]
. ring	FXL:OP
. rs	aO6TA3
. s	SOOWG>
. same	PGR9GY
. sans	[V@5R9
. security	FaLNNA
. see	95<cSW
. shall	GOaAG=
. she	@YAYHO
. should	YaD=D3
. show	XaA=K9
. si	KW>:@T
. sie	67]Y<W
. since	:NP[GN
. so	_4.MIZ
. sorry	::ZX8Y
. stay	>f@ECA
. stock	Q;SHTO
. sunday	>XFCUN
. ta	QU@WC;
. te	?EYUFS
. tell	I@9Q<c
. term	>UJFWQ
. text	PbBAP>
. thank	C3CV0e
. that	:bNJ^,
. that's	P@@^WE
. the	KNE^:C
. then	@^IEFP
. there	PZL@FM
. there's	-UVZEF
. they	NPP<<T
. this	4[L[:N
. thoma	>DI[MS
. those	a]<>C6
. threlkeld	US@GX=
. ticket	OB>Z@U
. to	]V,%OP
. total	N?WRH;
. treasurer	aJ<Y?8
. u	PE:RGZ
. under	XJNSC:
. unles	]T@FJB
. unpaid	gG=?E>
. unser	E;C[ZD
. until	BSHF^@
. use	Gg4AJ@
. v	M=>ZCR
. van	>>^DKX
. vat	WFDPW=
. visit	L_@W@6
. vom	SBAZH@
. votre	IQ?>BZ
. we	WQSP<?
. we'd	O[=@@Q
. we'll	F(YQJc
. we're	H7NW-Z
. we've	VJ5aT4
. wear	U:AE<a
. well	7N_PBK
. wenn	EaFFM?
. what's	XYJGG@
. wij	SCW1=V
. wir	b?KM<9
. without	Ca=<BP
. worth	GWHJW?
. would	eK<AB<
. you	8DLY%h
. you'll	7J^RAN
. you're	AaKA=P
. you've	XaN+EA
. your	7WTc9D
. £	a4Ja7@
. €	UIX2U>
. ⏎	_5OGBZ
:	YIEC*e
: $	UFYa"/
: %	@5:BhN
: .	;*R1Ln
: :	317^>n
: a	GL:EAe
: all	;JUPFY
: am	GD.a@V
: an	B]GTW<
: and	>?YIHX
: approv	BT_B?C
: april	4>bM?W
: at	AEHIJa
: biscuit	^YFDJ:
: c	CUE>Mc
: cancell	>FCaKC
: cashier	JNOaOD
: claim	G]aFO>
: d	Da;U?B
: date	?aFDLV
: days	]SK<AE
: de	^6>NEQ
: dear	KU@]I<
: dec	a7I?6S
: del	OD_>C:
: dr	26RMCf
: er	AaKJMB
: es	NF@<La
: eur	M5:PHa
: euro	UXIDA<
: f	:JCSIa
: feb	U>0AUV
: february	N8])A]
: flat	>SYKKP
: free	I:AAaK
: from	:dO@IO
: gb	UWEDI@
: h	D;MXF[
: health	G_LaO:
: hi	ZHO><L
: hr	C@_IJN
: hrs	HQG=CZ
: i	P@HYJU
: inv	aOOGOB
: it	6EaNYI
: j	RNQ;ER
: jan	SUNIO:
: januari	P;OPW8
: january	ALW6?_
: jun	FII@La
: june	>DCVJa
: kitchen	HXYEH@
: ksh	YHCWH>
: kwh	RCE@MZ
: l	ZG@EHT
: m	LW5P>P
: main	aVOJO@
: male	L@NMN_
: mar	=ECNYV
: march	LF-F)k
: margaret	TaJGI@
: may	LF9K@_
: month	GVR@IT
: mr	IXHG2T
: mrs	]1JSOL
: ms	M[:RDK
: nil	5RS^HF
: no	HOUD;V
: none	4G;[P]
: nov	;CNYJT
: november	:PTZIG
: october	F>SKK^
: on	YO=AAP
: one	IJMSZ@
: p	:V@?Ea
: paid	?GA_LO
: passport	DLF@M^
: payment	dC@9IL
: pm	>E6b0T
: r	Y<RU6C
: re	CDPbJ;
: receipt	CDHbN>
: refund	=C^FLR
: remedio	NSB>EV
: rm	EZM^N9
: rosalind	Aa[CL:
: rs	XSUN<.
: s	]?:KBU
: see	fO?CHA
: sipho	Y>JJMW
: statement	9JGXMa
: th	^]D?H<
: the	XRD?FO
: tidwell	XMVDM>
: to	VNX3CH
: tuesday	UCEG?W
: uhr	U?11:c
: utc	>ZICHX
: votre	?@ACZZ
: warehouse	@WSCFP
: whitsun	OHTUM@
: with	K@CBF_
: x	a:?<CW
: your	WhC=N.
: £	i"eX2"
: €	["eZ"/
: ⏎	?W<I)l
;	Ua?U%L
; after	QZQIH=
; from	Q]HFH@
; if	P_FIJ=
; it	EGcEH<
; otherwise	_SBHJ=
; the	WRFa:'
; you	MJXTI>
; ⏎	<@RUIa
?	lE""lN
? ask	bIEFGA
? call	X6O4JX
? cancel	aNCE9;
? let	;^BGGT
? no	PXHZI:
? reply	TMBYJ=
? tell	M>FJCd
? the	WTEBR<
? then	N?FZCP
? we	W=EA]@
? we'll	UWGAQ?
? we've	:]>ESV
? yes	:VEGWO
? your	DcHK@A
? ⏎	E;3"~B
a	BR;DfS
a $	Z-SYL+
a %	dBN=W7
a .	=_2A:]
a :	J<B=Cf
a a	ESKcLC
a balance	aLBJMD
a bill	(DSZ;a
a bit	APU=A[
a book	>PE[Y<
a c	UCUM8F
a call	Vc>@>5
a car	SUX=D?
a card	_;67;]
a case	;=BDg=
a certificate	DGFGIa
a chara	V^P@D3
a check	TDh5K(
a cheque	QGe1:-
a claim	5f:P@F
a close	KdDKD:
a collection	eGDEM@
a computer	>VIaL>
a court	aGEGNE
a courtesy	>LB]HT
a credit	;VX_F0
a current	@hJEH:
a day	PPX0JK
a debt	eCEDL>
a deposit	_;@CFQ
a different	VW>DFO
a ee	G?J^KQ
a es	NVMXN?
a few	OK>TOT
a fine	PNE@YI
a finger	_<FXG<
a first	@HaFDU
a flight	@FEDZV
a form	>JWLLZ
a fortnight	_R8<;J
a free	HM3Rh3
a fresh	9c;NBM
a friend	>WDI]C
a further	]]@=H=
a gift	=KBYBX
a good	ZEDC>U
a half	BSFCa=
a head	e<:7U.
a house	cCFHBA
a iss	KaMLM=
a las	HKP9;Z
a late	VVDPH?
a list	GHBLMa
a little	8GNAaP
a look	7[>XPI
a m	AU-CEb
a medical	<]FZHB
a member	NJO?JX
a month	;_BTV<
a monthly	@XNMNT
a name	=FIIWZ
a new	8h:AGO
a one	MRSVI?
a paid	OMF[D@
a partir	8QSWW:
a payment	]<<QFS
a penalty	a]A7>6
a photo	MFAEFa
a place	d9<@:P
a prepayment	f?EEA?
a public	VXIJK@
a quick	=gDQB:
a quiet	aEGIV?
a r	R@W@GV
a request	;LFaNZ
a return	[BVCK>
a review	]UH=DC
a second	ULI;YF
a short	>NVHDV
a small	bQ9>M=
a statement	>FXJL[
a summon	aHJEKE
a tenner	FABV]=
a vroom	P=>NVS
a warrant	fBA<CI
a week	@@XLOW
a year	"j@HSU
a £	WFY7V/
a été	61Qf;T
a €	BS>S[=
a ⏎	GE2V9b
aa	8KYKBR
aad	F@HCGb
aadhaar	R<BFIa
aan	LXLK5I
aan de	J]?RCE
aanslag	X?=YC=
ab	?U)*]e
ab .	LZE4TJ
ab :	>XBECV
ab dem	3R8QD_
ab uhr	?48@Se
ab €	;=ACe>
ab ⏎	<^DDET
abara	8MZ?JX
abbey	L>RFFa
abbonamento	>aDUC:
abbuchung	c;8UB:
abernathy	TP>REN
abgebucht	G;7SGd
abgebucht .	G;7SGd
abgerechnet	^>QFE<
ablauf	AM@EH^
able	SZL?N=
able to	SZM9N>
ablesung	TAW=FB
abn	XENRI>
abn ⏎	XENRI>
abonar	^B:UE=
abonnement	Nl0E5*
abonnement €	aFBAHH
abono	PVW=>9
about	"WKa6j
about $	BcJJBC
about any	EBIIGa
about february	9>;c?V
about march	@BUFUU
about the	/>aK4a
about to	8^SA9O
about your	:jWK@1
about £	;PJPQX
above	Sa"JWD
above the	]J<DVD
abrechnung	N5ZP;F
abroad	:aR@GI
abschnitt	?GJKLa
abzug	g8M5;9
abzug bis	fB>;?@
ac	aB@IGV
acacia	>UA?[J
academic	O7FGFd
academic year	U?IJKY
academy	YMPI<G
academy ⏎	UCWPD@
acc	aL?SD9
accept	V6fM<<
accept .	LK^@OI
accept our	>AdGGA
accept that	@CZZMB
accept £	dEDDIB
acceptance	E@UAZT
acces	S_@>=J
accord	RMC@HZ
accordance	ABMTNa
accordance with	C?MTNa
account	^"fY"H
account .	HORb)6
account bill	aK?OM?
account by	ODu%1"
account clos	DANaG=
account for	^L9SF>
account from	Rb;?=<
account goes	eD?CLB
account holder	M?@:Hd
account is	E/Fl?<
account jan	ALbCNB
account name	IBBALf
account no	[V@8FP
account number	GA3)Hp
account of	C;5^BZ
account on	X([ML:
account statement	;B>=Kk
account that	ALaGMB
account to	f@CAGD
account up	dFK8J@
account we	@=UZOW
account with	a@ACMS
account £	hHH:E7
account ⏎	NGKM.Z
accru	_CV8C<
accru daily	aJ?HLE
acct	g=4Q?.
acct ⏎	RI>aF>
achebe	QLON?Q
achetée	;[<9]9
achieng	]@>EVH
achterberg	J]LSI<
achterberg ⏎	PVOTL@
acknowledgement ⏎	>LEZMY
acorn	U9FN>U
acorn nursery	NB;TEW
acquitter	aGEDIG
acre	X^@CI?
acros	V@DHYG
action	I6SWOR
action is	9DA_JV
action need	>DX^K<
action ⏎	DCPAMa
active	9eACAH
activity	RA@MB]
activity ⏎	<HFQEa
actual	_FS7GH
ad	>DFaPQ
add	pF)0U:
add $	cFDAHA
add a	BDIKaB
add it	gE=IK?
added	aAOF;G
added .	aILCMJ
added to	cCP<GC
addition	>ODJMc
additional	]O7;ES
addres	5f:?D]
addres :	QG>EI_
adebayo	?NCWJV
adeleke	OWBYE>
adeyemi	<LTVLR
adj	NKKcM:
adjust	36Xb<P
adjust .	IC[>HV
adjustment	B@IdJL
adjustment ⏎	ENJaNK
admin	^<NOD9
admin fee	ZHV?KG
administration	C@BCKh
administrator	O@[QH6
administrator ⏎	?FaWN?
admission	I0<OP_
admission :	HGNGOa
admitt	J8>XA[
adomeit	>aYCG:
adomeit ⏎	>aYCG:
adult ⏎	?TFASR
advance	]CSH3<
advice	*To98A
advice ⏎	(Oq0?A
adviser	BVGWV?
ae	4O;a>Y
ae ⏎	>SGUGT
af	VS7^=?
affair	EJCKFa
affect	6B<MCh
affect .	>=AGHe
afraid	N[VGI;
afresh	DaIKJB
african	PNW@MJ
after	cq2"A2
after .	LW+IMV
after all	C>DWMa
after april	NN>?A]
after december	aNO?T5
after due	fEB?L?
after february	Ja8<T@
after january	ML9=d3
after march	Db9<VD
after midnight	FBKHMa
after that	Uq:"C4
after the	QONJ8R
after this	YL==ZH
after which	RaFHK?
after year	@THKYS
after your	VUN>?H
after ⏎	Ha;UU-
afternoon	HU88>^
afternoon tea	AaB>BQ
afterward	?V89I[
afterward .	MA@B@d
afvalstoffenheff	QB?aF@
ag	MHJO8Y
ag ⏎	VJAN?S
again	JV=T/[
again .	DjUF?3
again because	SFXGN@
again before	JaDEKF
again by	9AKWE]
again from	;9;<Og
again in	I;KILc
again on	S2:=Jh
again ⏎	?EEfIO
against	ZM>FNN
against the	@SGJNZ
age	8H<JAk
agence	EROPU@
agency	ANNI7a
agency .	a@BRMA
agency ⏎	=VRS>F
agent	I[UIP:
agm	_IG;;P
agm on	]UFFB@
ago	IdFG>B
agre	[=f=)=
agre .	:MDZIY
agre on	a>WAFQ
agre to	:[MQIQ
agre with	cCJDI=
agre ⏎	@F_IIG
agree	Z3Q?OS
agreement	>e3Q"X
agreement and	DGNLOb
agreement come	EaLMN?
agreement is	@WC_IG
agreement made	?HFXJ[
agreement no	:W@=I]
agreement sign	ALHDFa
agreement will	S@G^ND
agreement ⏎	:a0I7a
agriculture	@O]BLO
agua	@CYTJJ
ahead	MK7UCV
ahead .	8TIXIU
ahead of	W8<REU
ahmed	@]HHX:
ai	Q;C]GJ
aid	HT>U3U
aid at	IiIJD9
aids	BaHGU>
air	KS8THQ
aircon	aT@EJC
aircon servic	aT@EJC
airport	;GSaKM
aisha	UA>VHU
ak	OAGaKS
akela	^H>A>Q
aktenzeichen	CA>_KP
al	FMT9SS
al de	J7V2[K
alarm	FK1I7b
alejandro	AAEFDa
alf	HV>_D:
all	/DJYRa
all .	DCOK:_
all at	LIT^>1
all member	J==TF[
all of	P3URGS
all paid	;AXYEK
all set	B<@LHb
all sort	AA[?JW
all staff	8YZCCK
all the	Q8Q<SW
all your	MQ8a=?
alla	9K>WC[
alle	:D@@Lf
alle gute	?>]AHY
allen	^EESK?
allergi	M@IFDb
allotment	VW7R>M
allow	8aYG.H
allow until	>?f?C=
allowance	>Js<:(
allowance ⏎	U>_BH@
almendro	R=?@F]
almendro ⏎	S@ADHX
almost	S^:SB8
along	SaX9L1
along with	JZ[?I;
alpina	PS=DHS
alpina krankenkasse	PS=DHS
alquiler	OV@QEO
already	>;RQVa
already .	@^IHV?
als	MF76Sa
also	rBEN12
also bis	d?AGIC
alte	OPXAI?
alter	@P?SF]
altogether	cAHBFH
altogether .	cBICGA
altri	?OA<D]
alway	MG9O:^
alway .	R:DOC]
am	GGNK*d
am .	URFD?Q
am and	;C?BDk
am auf	@FaFJE
am bei	@SF^KD
am on	BY6Q<W
am pleas	A>TRLZ
am pm	NU]EH9
am seine	EcFBL=
am to	=7G9Hm
am um	YQN7AH
am von	M<4^UJ
am wurde	RB;_K@
am ⏎	OP<K3T
ama	HFKFLa
amalgamat	U=9a;K
ambulance	_KAPK<
america	=VCHYN
amount	b1aZ/1
amount $	ZUP==G
amount :	@DXXBO
amount by	hBP9A9
amount due	mP6E@0
amount from	@G]HLR
amount is	QAVZJ:
amount payable	TASVJ7
amount receiv	8H?jL@
amount rm	DIKfLA
amount rs	YPKOG;
amount tax	JMMcN?
amount to	S?K@J[
amount you	LV;_LA
amount £	8<WWAX
amount ⏎	_>[4<M
amt	a;RPA3
amt ⏎	IMNaN?
amtsgericht	XC?VFF
an	?pI4<N
an .	MhKD45
an appeal	[G?LMR
an appointment	@VGFGY
an den	:>VYJT
an der	TQ;XED
an die	H:N>>]
an empty	]U@BCC
an end	BaHK9K
an envelope	YOYJJ:
an extra	:]YDU9
an hour	BHV>QU
an ihrem	A[VAJ=
an inspection	FcIKI>
an interviewer	A@DJCc
an invoice	U?AWXA
an offence	EeDDDF
anchor	@FH[IU
and	DL0C_c
and $	LAaFIC
and .	M1QL;]
and a	QA@AWU
and again	P@A_D=
and all	I9P]AS
and am	AIDEGb
and an	BfHJE@
and april	a><8TS
and between	D@MTN^
and can	Y=DHRZ
and collect	?GHZMS
and come	VH8S?R
and complete	ECLGMa
and december	L:QM:a
and don't	T=DXR>
and e	HaMKMB
and ends	FbMLM>
and february	%@3Va]
and final	VOOSE@
and for	D@GXI_
and from	DbMKKE
and get	@91AlE
and go	WEEZJ?
and have	USC<RM
and i	ZPX;B8
and i'd	MYWDG@
and i'll	JBa7T>
and i'm	fN@EE:
and if	ZDD[@<
and includ	U_6@N<
and insurance	@WGGIX
and interest	][=@G?
and is	Z?T94Y
and it	VKR<QE
and it'll	HNSCa;
and it's	NZRCJ<
and jan	UIABa@
and january	I2L9U_
and july	>TFYOS
and let	<aSMNN
and mail	K]D@IM
and march	7>,XQh
and may	[C=I]G
and mr	aS6<BC
and need	X:;=Da
and no	MZ:DLK
and nobody	Q@BUZB
and not	NX9>?W
and november	Y:PBEP
and on	IHX@GQ
and only	S>XDHY
and open	@CF@Ce
and other	AAGQLd
and our	]BC>PV
and paid	@C;dGC
and pay	f/44aK
and pm	DIIJKa
and re	K>E>ZW
and return	BG:@Ej
and save	CEHFa?
and say	>^FUE@
and send	/X6R9a
and settle	aEKIGD
and should	,:mS;?
and so	S^PP<0
and stop	W>FAC]
and take	>W^CQ8
and tell	7FU??b
and that	KH>XCZ
and that's	>aQXA7
and then	<b8K6X
and there's	>:@TU_
and two	D[GZK>
and we	UaRBK.
and we'd	XYBCO;
and we'll	I5D-uE
and we've	UO@TBL
and will	.DZZPW
and with	DcJKJ@
and would	a?RIK@
and you	SO9aD<
and you'd	B]?FAV
and you'll	BSD7E_
and you're	Aaa==D
and your	Da*TKJ
and £	gIO5B=
and ⏎	_E5L9W
andernfall	Z[?CF:
angebot	<K?BXW
angekommen	LTWAH?
angekommen .	LTWAH?
angel	Y@HDFY
anil	SW=QBK
animal	S]817M
animal servic	>aHCEC
anke	O]M+5Q
anneli	]a7A9F
anneli !	TWB@CU
anneli ⏎	OWMS<E
annika	TU?*2Y
annika brandt	X@BFJW
announc	O?GHTT
annual	GZ"N9_
annual assessment	dICFK>
annual benefit	DDCIMa
annual fee	_7;RX9
annual general	>GGLKb
annual leave	BZYHM>
annual meet	T>>@C[
annual multi	FbKKG?
annual statement	<D@>Ig
annual travel	@GJIWY
annuelle	S]EDI=
annulée	6<@i>8
another	Cn4L<?
another $	eAECF>
another plan	CaILGE
another twelve	CaKLL@
another year	HZ;P9M
ans	=aCFT7
anselm	WUSFD:
answer	A;D:El
answer by	>EYJKW
ante	NKV"GO
ante de	aXGDL=
ante del	HJX"KQ
anteil	X<JUD;
antonia	@QJJKY
antrag	3W]J=L
antrag auf	=bOSD3
any	7J4DmV
any branch	pG>2C3
any error	@ICBCb
any further	U@IIN^
any more	@V=CE[
any payment	<EVYNS
any paypoint	cAJFJC
any post	Q]I>JG
any repair	GbJKD@
any stand	CCGbKA
any time	SD)EXU
anybody	Bd@;<Q
anyone	JD@H_N
anyone who	L9FAZU
anyth	MAM[@N
anyth .	?.OaDZ
anywhere	?ZIDRL
ao	G@LVJ]
apologi	;DaSGK
app .	OJa6AN
app or	W_LFL@
appartement	OBC]E?
appartient	UYHJK?
appartient de	UYHJK?
appeal	?5#iOT
appear	P52U<a
appear on	Y><aF8
appel	bHC>FC
appli	Gc9MW=
appli .	RL5CVO
appli to	KWAOZ<
applianc	BS@<WT
applianc ⏎	=FGAXa
appliance	;bAZI9
applicant	);R6Pl
applicant :	4CZ6=c
application	;WKCC]
application for	aL>HKF
application ful	F@FKIa
application ⏎	OQ:AB^
apply	FaA>a@
apply .	8E@Q^O
apply for	[aR6;6
apply to	@KDRH_
appoint	ACKKLb
appoint my	ADKKLb
appointment	3<(*Os
appointment .	@ACEEd
appointment ⏎	BBHIGa
approv	8@{AH<
approv $	<DeBE@
approv .	>9ZHF_
approv ⏎	5IgR:;
approval	JXT:VK
apr	H@EAS]
apr .	0JTOB]
apr ⏎	VS2NSD
april	5RGF=i
april .	6TQK=]
april and	JA-TaR
april as	@_EWM=
april but	O>HFGa
april to	9CY7T]
april you	FaKLKD
april your	Q?L@Ia
april ⏎	9M]3Aa
aprile	X;?RFP
aprile ⏎	]@BTI;
aprobó	aGDDJD
aprè	Rf9;>0
aprè le	<gCCF8
apt	ZZ9RFA
apt c	TaIFL?
apt ⏎	W?BVKO
ar	F<JRK]
ara	J^KSK=
arcade	@NYD[B
are	RND89c
are .	U6L=Da
are a	H>HEWa
are asked	]XAIL@
are at	9YCHUU
are chang	?S@AKa
are coming	CDILLa
are days	bHGFKG
are due	D5N5;e
are entitl	9TZFKU
are free	5T@=?b
are going	=VHIa:
are hereby	Y?GBLU
are in	H:a[HA
are includ	OTJLW@
are no	8]9[:N
are not	HPL_?J
are on	V55TG[
are only	>C@EX]
are out	T[IJK?
are paid	TE=TCR
are payable	^>Q=@I
are pleas	:QYHLR
are ready	S@=U?V
are request	ZNJ?JL
are requir	SPU>GK
are return	WL?ZL>
are send	=?aDHM
are still	@QH]V5
are the	=CYFM]
are to	GKd<FC
are up	NfJGI8
are wait	>XBHOW
are you	7PFHaG
are your	RI=UHV
are £	WG<YU>
area	8IM;^[
aren't	GaEF@K
around	7SQMHV
arr	??DWGW
arrang	_F=ILU
arrear	i"Ua2"
arrear of	CDLaKA
arrear will	ZKTHL?
arrear ⏎	eIEGNA
arreglar	aGDDJD
arreglar el	aGDDJD
arriv	B@kF&I
arriv on	CJZO<O
arrival	?;X9Ea
arrive	ESY:OE
arrive by	R;a?C9
arrive à	<^?<BP
arrivée	@TFCYK
art	OMB?FZ
as	RB<R6a
as a	JDPW<U
as agre	aJM7@G
as at	D:4:Bm
as before	Q7=^GO
as far	BcKLJ?
as follow	R9[JNP
as it	S5Y8?Y
as long	KQ@A>a
as normal	>>BDLf
as of	QF6aQI
as on	A@EYKW
as per	WV8VD@
as the	^MS;I<
as this	aBATJ=
as to	@]HINP
as usual	L>Y9B[
as we	OUR7BO
as well	J?b8YA
as you	.MPZFX
as ⏎	<T=GG_
ascensor	a@9TE9
ascensor .	aGDDJD
ashdown	AXS@GS
aside	E>UTWN
ask	eIN3BF
ask again	@R=aI?
ask for	kMA+I;
ask the	LXXFI>
ask us	W=L=AV
asked	K:4k%Z
asked for	H.Ld8T
asked to	Ua8aF4
asked us	X78QHa
asked you	?LBcLF
asking	AC?d;S
asking for	=FEcAQ
asks	Md@D>D
asks for	NaHJJ>
assessment	a(EQDO
assessment :	T>FTHZ
assessment on	?IOXMS
assessment statement	]KH;IM
assessment year	=FXOMT
assessment ⏎	^ANOF@
assessor	@>VAQ]
assignment	?aR@E=
association	^=GVM8
association ⏎	YIKY:3
assur :	VIGXN?
assuranc	TPFVI>
at	II4-Zj
at $	KYHaM2
at %	]ROEN9
at .	F;33Do
at :	NB'BEe
at a	V]EHO=
at again	?PUCIU
at all	LC>APb
at am	AJ08Ki
at any	ZY+ASA
at december	@U=BBa
at every	EZJKX?
at half	@PSJVL
at home	M:;BPa
at least	KX?=KU
at midnight	1i<>[>
at milner	?OFWFU
at mine	<EGIGd
at no	Q5=BeJ
at noon	SM=OWI
at once	M>]SC;
at our	CYO7Y@
at pm	B.4N:k
at present	6e>[BA
at public	aGFDNC
at reception	YWECU8
at the	]:S;ER
at this	@>JF^N
at train	;?ScF:
at with	AEGCKc
at work	@iUF@4
at your	FXW;.Q
at £	JU:ODW
at ⏎	H3AMDi
ate	BEIJEb
atención	AbDCJA
atla	SOYEG=
atm	8ADBIi
attach	[UJO=6
attach .	fH7HC9
attend	D8IMLa
attend .	@GHXKX
attendance	F;BGFe
attention	@XEH[G
attorney	UO>PHP
attract	eF96=J
attract a	gEE?D?
au	Q@Q;UM
au delà	]PFCD@
au décembre	TB[8BK
au février	9:>9]]
au janvier	c:=HV5
au lieu	>DFC]V
au plus	aDW#6H
au ⏎	TQ@>BS
aubrac	aUE@J>
auch	NP?@EY
auction	U:S;VG
auction on	SAU@HP
aucune	F8YW?W
aucune démarche	O9a=AZ
aud	AXSVD=
auf	<8n3Y>
auf das	W?a>G8
auf dem	cHF99I
auf ihr	2?m:A>
auf ihrem	;CcFIK
auf verlängerung	CcEHH<
auf ⏎	P@Y?IB
aufenthaltserlaubni	CcEHH<
auftrag	BS:XFR
aug	EX5>=^
aug ⏎	La>LDD
august	BD<Z#g
august .	ICKS6a
august and	^HW>E4
august ⏎	AT4DAc
aunt	9TV==Z
auntie	VZ<R<:
aura	W@CRDP
aura lieu	W@CRDP
aurora	G>C?X_
aus	KW@2UM
aus .	9[QAFT
aus der	eD@CG<
ausgestellt	@f?FA:
ausgleich	aECGIB
ausländerbehörde	EaHIJ?
australia	:SS?^>
austritt	>UFDGZ
auswei	WR:<AO
auszahlung	-:s3:8
auth	GLLcKA
author	9C^@SW
authoris	9cAOFJ
authority	DdOB?K
authority for	EaKGLA
auto	Sa"Z>6
auto insurance	JeONO=
auto loan	_A<NHL
auto policy	aLD@N@
auto renew	KQ>T:N
autohau	4b1[:D
automatic	@X;ZLI
automatic renewal	<ZE@EW
automatically	PAQ_<K
automatically .	3U<TEY
automatically on	Q>G^K?
automatiquement	?KX<DX
automatisch	YN8<Y8
automatische	Z<@UBM
automatische incasso	Z<@UBM
automobile	HdNKM>
autopay	c<-L6U
autopay mandate	=R@VGV
autumn	<RYT=N
autumn .	@RVGFT
aux	8:JVQ^
available	aGE@UG
avant	>RDCI[
avant cette	E_JGJ@
ave	NJH3Ec
ave ⏎	Q>JBJb
avec	>WMR8O
avenue	GL=NNY
average	>WR<=^
avis	jC/%5R
avis aux	AHIGEa
avis d'échéance	dTA9F<
avis de	j??9A6
avise	=9EFFf
avise ante	=9EFFf
avoid	aO1/a>
avoid a	RDH@[A
avoir	=ABdFB
avon	F:U7B^
avril	I^R9=D
avril .	I^R9=D
award	&?qMAK
award you	5@aXDF
award ⏎	<CcSMF
away	^L4ENI
away .	WLJC,V
away from	bG?EKE
away on	V]GFC<
axis	FXK@MW
axs	aTH=IC
aydın	QE>aK?
aydın ⏎	QE>aK?
ayuntamiento	T[O9>5
ayuntamiento de	T[O9>5
az	T[HUM?
b	O^8>,[
b $	fHB@K:
b .	TUG@OH
b :	GK>A?]
b b	DaHFT;
b f	BR>TIW
b is	RNWEI?
b on	@[IKLP
b v	<CaCGL
b ⏎	DR2Y9X
ba	@XD:E_
baby	KNJ3HY
baby is	QJ@CDY
bachelor	GDKLMb
back	2Fh4L_
back !	OM;XS?
back .	;UURLF
back and	6OMSWU
back at	BQ]WA5
back by	FN[0NS
back door	I@BJZS
back for	N^PAM?
back from	9WCBYM
back in	UQE<:V
back into	QQWHD@
back of	R8R@Ca
back on	@;aE1]
back pain	MBMLOa
back so	=VE[IH
back the	DEcAAH
back to	:Un"2L
back with	ERSD>V
back £	bDJ>C;
bacs	;@d@JT
bad	@X?Y@M
badge	@cFZ76
badge is	B<WZKQ
bag	>PSYPD
baggage	=CT?Pa
bags	G?4>U_
bags are	BEIFCb
bail	MND?I[
bailiff	aYFAD@
bake	A@DD?c
baking	ABBHGb
bakker	UP=@DS
bakker ⏎	@TDGJX
bal	KaM;C@
balanc	c?43QQ
balanc payment	^M:<JO
balance	IB.v.F
balance $	J-F]8U
balance .	IKIa7Q
balance :	=aE_9C
balance at	@VIFFa
balance brought	NHaMJ@
balance by	WIDYK>
balance due	o?7;AF
balance is	f5HRC4
balance nil	=EEeM>
balance of	LO@ZV=
balance on	5A1_?a
balance owing	aMGCNE
balance £	Q4L[:J
balance ⏎	72-WCi
balcony	[BFC]<
ball	X?HNHV
balloon	MV>AY;
ballot	B78>Aj
banco	bA>5HT
band	Z:BQQH
bandar	FJLjLC
bank	QAiF8A
bank .	IWKU=G
bank :	NWX?C8
bank account	Q<bLE<
bank ag	B@DELb
bank by	?=k:AE
bank card	>QGBYT
bank detail	U:c;B1
bank on	e4KTA3
bank or	JCMLOb
bank statement	?@PFDb
bank terrace	WS?CX=
bank transfer	NIbKC2
bank will	eB?BI?
bank within	@EQ[HA
bank ⏎	"]DPY]
banksia	EEMaD?
baobab	XQOCG?
bar	SL?_J3
bare	SC@FVP
barn	O[68^7
barnaby	>Q_IIA
base	T@W:LN
basic	5Ss-:F
basic pay	BFaGKC
basic salary	IHbMO?
basin	G]BXI=
bastien	U[C?>=
batch	M<T?SV
batch ⏎	@G]GLR
batteri	IaE@<I
battery	SR;8ZI
bay	WB:N9Z
baz	^A=LQ>
bd	@7GSJe
be	MZ]75H
be $	;L=WJZ
be a	C_DF?U
be able	PYE?PF
be allow	?aCBKU
be announc	R@GITP
be asked	UN?QES
be at	@6V;:g
be back	O;U@?[
be bill	PZ:5CU
be cancell	hF;<L=
be carri	@VBFGV
be charg	]Z#W5A
be clear	gECCI?
be clos	G=?AEg
be collect	Q3UT=S
be credit	8,hJ@L
be cut	bGFIIB
be debit	Y78cF7
be delet	@cIIFB
be deliver	6JP9U]
be empty	9lDDC5
be extend	CaILND
be given	PVNGV:
be grateful	h?@CJ>
be had	@JFKa?
be hand	UHC;>a
be held	P@>FSY
be here	[A>FJS
be in	Z<S0JR
be includ	@G_IKH
be issu	L8YUEG
be kept	LE>ZEW
be left	^NEIK?
be lodg	iFF>C6
be look	UaHKM<
be made	AJdR?<
be mail	F4aZCL
be no	4LT@Aa
be oblig	eC?GIB
be off	8L=@>h
be offer	OgBDG7
be on	1KRMRZ
be out	<b@GEL
be paid	O%sB0%
be pick	@AUEF_
be post	>B_YD<
be present	CE[YH>
be put	aHJ1Z5
be ready	RR@[M>
be refund	6<k;IK
be releas	I;]>GT
be remitt	V@XFHB
be renew	GJ:9Bb
be replac	@PCGH]
be return	BZY=IO
be seen	:JZOQN
be sent	W;a5EJ
be shut	>>DFHf
be taken	RC"gCF
be there	;<aAGX
be used	4a8=LP
be with	T+[K7P
be withheld	aIDFN@
be your	S_CGD?
be £	LA:ZUU
be ⏎	>H[YIO
beach	]S<:;N
beacon	7S?AE_
beagle	PQI=LU
bean	7M7GWa
beantragen	?XACCS
beantragen sie	EaGFK>
bear	PH7=TX
beatriz	Ta<UD3
beaver	XH@RID
beaver valley	XH@RID
because	CW_aE,
because of	4Sd6V@
because the	[S8RD?
because you	36UiJM
because your	LZa<H;
bed	YSA@AO
bedankt	?=BUF_
bedankt voor	?=BUF_
bedrag	^2_Q1#
bedrag staat	9Bf>GB
bedrag uiterlijk	fB9?H@
bedroom	RIAQY>
beds	AXAAV?
been	;NPlC<
been a	9VO>TP
been award	:@hCJ>
been cancell	;<CcHR
been due	<BCdJA
been grant	@aRAMB
been in	aGGGE@
been made	]@>KER
been on	UaLMM?
been paid	a1QF@K
been paying	BfGGA@
been receiv	jA?BJ8
been renew	NM?ODV
been select	FEHKaB
been sold	=CcDLC
been told	=H:TG]
been withdrawn	>GR^KB
been written	TIJXO>
been your	RaCBA=
before	oX4'h%
before .	O.LaAS
before and	79>da8
before april	QH:AD_
before christma	OGVJT@
before dec	MEY?VC
before december	QTB9PN
before feb	IS?@^D
before february	P>P)h=
before i	j=A>>;
before it	AW>VX5
before jan	V@R>UN
before january	]+RCVD
before march	?XD;c1
before midnight	<WDT]>
before or	UOAD=V
before send	aMBKMC
before september	D[YKN?
before tax	=YYFIN
before that	/x8;<;
before the	iP);U5
before then	[a%):G
before this	@[EXHJ
before we	[6WK<=
before you	aGDL=O
before ⏎	XY94X<
beforehand	Ua153O
beforehand .	VQ;AAU
began	AT;V>W
began on	?DHIFb
begin	O:L<M]
begin .	X;X8HI
begin february	bE@C@J
begin on	6HI:_W
beginn	b=;83[
beginn balance	6C=@Km
beginn february	a@BAMJ
beginner	JTM=JT
begleichen	h>;>C;
beglichen	?=BdIE
beglichen .	?=BdIE
begun	;PCaKB
behandlung	bDBDIA
behind	dA@@RH
behind .	d@H?IB
behind the	:?PR[V
bei	a<F@MR
bei .	ZJJ@IO
bei allen	aGGJM@
bei der	I6_QCI
bei mir	^B>EHS
bei uns	QY=T9E
bei zahlung	aHDFDF
beim	Ua8JDF
being	LXa9CC
beitrag	aB,N<V
beitrag €	MD?ZIQ
beitragsnummer	aA9YG9
beitragsnummer ⏎	aA9YG9
beitragsrechnung	^B@?EL
beitragsservice	aA9YG9
beitragsservice rundfunk	VD;ZH=
bell	OUEM6S
bellerive	H^EPG?
bellwood	>YaJIC
bellwood ⏎	@RaKLG
belong	];MRGD
belong to	[=NSGE
below	X:@FQZ
below .	bS8FS9
below by	Z>D@Ia
benali	UO?=?T
benali ⏎	]TEDI<
bend homeowner	TKWJI@
beneficiary	?MZAFX
benefit	;Lm)/Q
benefit $	5<gAEP
benefit .	@DaDNF
benefit amount	?I_IJL
benefit statement	BB?HKc
benefit was	ZES@MA
benefit ⏎	JH[5IS
bent	E:JKV[
bent u	VDG<IZ
berechnen	eL7AG;
berechnen .	]Q>HJ@
bereit	HDPYT;
bergsig	^N<98S
berth	RP:Q;N
bescheid	X4b0;,
bescheid über	MA^AH>
beschlossen	^@MBG@
beschlossen .	^@MBG@
best	<MZI@W
best wish	3RXRKS
beste	DZAV;J
beste meneer	@VKL<T
beste mevrouw	F^GW4C
beste ouder	^@@BIQ
bestellen	B@@HaB
bestellen sie	B@@HaB
bestellung	@?YPEW
bestätigen	8B9aB]
betaald	5=fJ:M
betaaldatum	E=Q^=?
betaalt	Z>=WGQ
betaalt u	U?@XHR
betalen	a0IVL*
betalen :	YC?TEB
beth	ZW@=@H
betrag	c@?W/=
betrag bis	a>O?I:
betrag ⏎	CGHFLa
betriebskostenabrechnung	M?^<G=
beträgt	c=?XI3
better	=cKG9O
between	1/Z'Vp
between :	?SZIFL
between am	<E@CEi
between and	F+OH6i
between december	@DECPb
between february	;?DJR_
between january	=@BHa[
between march	>AXEZK
between the	]Q>OGG
bev	M==RCa
beware	APX@LV
beware of	APX@LV
bewoner	;8<SYU
beyond	Nv/6;+
beyond the	Re<FH:
bezahlt	LMRU:F
bezahlt .	T<P>IX
bezwaar	bGF=HF
bhd	=DHhIG
bhd .	MNOaOB
bhd ⏎	BGJcKH
bho	OOO?Pa
bho ⏎	OOO?Pa
biblioteca	:9W@D^
bic	??A?Jj
bicycle	8P[?BV
bid	aRD=FJ
bielefeld	QBOVG@
bien	P6L^=E
bientôt	C[CVG>
bij	Z.A;M]
bill	j3"n+<
bill $	N9RID^
bill .	BFDc:T
bill amount	XKERO@
bill date	kK-;CF
bill due	CIBaK>
bill for	c:8WO4
bill is	M=9aJN
bill no	TB@aJ>
bill of	O<3a?Q
bill period	aXA7M;
bill to	aL16OP
bill will	XE?[D?
bill you	8b<]AC
bill ⏎	Y/B<9d
bill's	aKDCJF
billet	SHW99S
bin	D?8Y>c
bin .	EFR^K?
binnen	nJ16<8
bins	^:7L6Y
biology	@CGILd
birch	XFGQL@
birchmount	_C?HHR
birchmount garden	aD@JIN
bird	E0EGhH
bird of	JGXXJ?
birth	/a3*Fa
birth :	4X@;EZ
birth certificate	X8JEMa
birth date	IaLJKE
birth ⏎	FX@=DW
birthday	O[11NK
birthday ⏎	^WFIF>
bis	KV@*fB
bis .	EEJ"aY
bis :	EY>TAN
bis bei	f@=@J@
bis dahin	ZQ=AHL
bis spätesten	OW[;D2
bis uhr	;;?ASd
bis zu	@?ABaD
bis zum	WRI5JF
bis ⏎	Ge4ON&
biscuit	<Q.HP^
biscuit .	@@HEV]
biscuit's	KIBaC:
bit	OXFJ7O
bite	o?<;B4
bite :	eGCEE=
bitte	];#E/h
bitte beantragen	EaGFK>
bitte bis	T@(12e
bitte zahlen	]D4EJU
bitte überweisen	Z=5_G3
bitten	m6-R@2
bitten um	a:6WD9
bizum	V>=Y@<
black	M@;?8e
blanket	DQT^E7
blatt	SBA=I^
bleiben	=N=VBZ
bleibt	V7O<@W
bles	^97SW7
bles you	_=:?Y?
blijft	?JD@Ga
blijven	Ja=<@H
blk	VK=VBD
block	[A5GVT
blood	+L664p
blood test	CBHHKa
blowout	@CDGb@
blue badge	>UDUKS
bluebonnet	OVFCZ?
board	DMW4^B
board has	QENZJ>
board of	JZ<DDS
board ⏎	>R[CRH
boat	ZL8JW:
bodily	GcNMO@
body	ZG7WT=
body corporate	_D?XE9
boete	>]@ZB:
boiler	-a=M<]
boiler ⏎	?JCCN_
bon	8787bU
bond	ELd/@N
bonjour	8UaL%K
bonjour inès	ARWTB>
bonne	??R=VY
bonu	<*g5OV
bonu ⏎	@>YEI^
book	7A)Ifa
book .	CTHV=T
book :	_@CACO
book a	:ICCd@
book and	<Z=X>J
book before	8C>?gN
book by	*R49q0
book for	UFSF7S
book in	F@HHU^
book on	^aN8=4
book online	?IINGa
book show	]A?W>?
book the	T>HCTS
book with	J>EEQ_
book ⏎	LKI8;_
bookworm	<VDHG^
booster	T:<;U[
boot	E9RPWN
booth	^DDGU?
born	'AV3Gl
born august	FXD?JV
born may	9ECTYV
born on	A>GFNf
born ⏎	:BX=E_
borough	LOKa>D
borough council	V@SCKO
borrow	MK0bO?
borrower	Y2=UBN
borrower :	S8C[GJ
both	bKH&@N
bottl	8:YA_R
bottle	@CFIVY
bottom	MZGYH>
bought	=}"8"C
bought .	dC>CG>
bought a	BaJJFG
bought by	Ac@B@C
boulangerie	8BO[VK
bounc	cGACHE
bounce	cJC;GP
bounce charg	fDE<IF
box	9MIEXX
box .	N[:UA@
box and	@YHGSP
box is	;YBZG=
box office	D@WHZI
box ⏎	_L=<SJ
boxe	7QFBXV
boxing	VBEC]=
boy	O;G]AK
bp	D8F<Jk
bpay	YB@TIB
braai	ODFA]@
brake	GQJ?Na
branch :	CGC@Ja
branch by	]GF@LN
branch treasurer	<AVYGP
branch ⏎	PFO[4F
brand	D<ZAL[
brandt	Sa:6#L
brandt rawcliffe	YaD25E
brandt ⏎	FaD=8M
bras	>DFEHa
brazo	KCXYK=
brazo steel	KCXYK=
break	IaFVN6
breakage	[ESFG?
breakdown	;dXJF;
breakfast	LGFK?[
bremen	K=V7=a
bremen ⏎	S>UCHU
brian	TSMSK@
bridge	[09I6^
bridge street	a=FDIJ
bridget	NSRQ?J
brief	>NBUGU
brightmoor	VU@UH?
brightmoor energy	VU@UH?
brightwater	IFPaN<
brightwell	[Z=ANE
bring	O5KHJ]
bring a	OJT,JQ
bring it	KHWM:P
bring the	dGB5PH
bring this	H;;8dT
bring your	RI;NMU
bristol	>UFFWS
bro	IcMSL9
broadband	R^=PP4
broadband ⏎	SaCBD?
broken	T9aFDG
broker	VV7OR2
broker ⏎	La@RA>
brokerage	AJGFEa
bronwen	=GXIF]
bronwyn	@RSXFC
brother	b01WEC
brought forward	G@XHEX
brought to	QVDIW?
brown	KO=;>_
brown bin	TT@@AR
bruto	8:j=@:
brutto	?B[@HY
bs	8[>?D[
bsb	@MZDO[
buchen	cB<>AH
buchung	AABBIc
budget	W@PAHT
bueno	@YXQI:
build	6ZIS/W
build society	2ZOY5N
builder	;RFFAa
building	:bBWJ:
buiten	@Q@@C]
bukit	=R?aEU
bulb	SJFF[@
bundle	XJC=AZ
bureau	JNOV:P
burial	cY4S<4
burn	E?<TYO
bursar	_EPGD@
bursar's	HJS[H:
bursar's office	HJS[H:
bursary	<@gS@:
bursary of	>GbDLE
bus	aI-+FX
buse	;C<G>i
busines	YG]%MH
busines !	YMK?NP
busines .	XM@@YE
busy	NbEDF;
but	nP/),S
but i	a@D>IR
but not	SHE@K]
but only	<aJHBT
but the	hJ69FE
but you	USB6BW
but your	M^BVF:
butter	K7??Va
buy	9UC5p(
buy a	EcHHG@
buy now	TAEF^>
buy the	RXJGS=
buy two	E?EFaD
buyer	IEN;Ka
buying	GaEFU;
bx	D?@VN^
by	h*a5LN
by !	CbFFE@
by %	=?[[W:
by .	e4]<<B
by :	YFJX:F
by a	A3WRBa
by am	=DCZGa
by and	K=ONSS
by apr	J?BAJc
by april	ZQC"JU
by august	O2aOAL
by bank	@PbEJA
by candlelight	>GDBEd
by card	181n:V
by cash	bJJCLD
by cheque	<XVEGP
by close	_GQ@B9
by dec	e*a5&@
by december	:,j/WZ
by direct	>8As?E
by email	@KaKNN
by feb	^=N;T8
by february	I#S9da
by fri	];@<=U
by friday	WEJ4?Z
by giro	U<GUIT
by instalment	bIDFME
by itself	4O<]@S
by jan	j5P>N;
by january	S"T8XU
by july	@L^?EU
by june	CQZ7>U
by law	:VEGG^
by mail	SaHEJ:
by mar	KQG@HY
by march	NAK"Pa
by may	Z^@*3E
by midnight	WECEZ@
by mistake	]I>VL?
by monday	Y]CGD7
by noon	:R;?^U
by nov	D:Y<XQ
by november	Oa@29P
by october	XAR<BP
by on	;b?ZC;
by or	kJ3>BB
by our	XA@UBM
by paying	d@HGJ@
by phone	j7F8@L
by pm	]L9?>Q
by post	W:BHF]
by sat	aGEGEC
by st	?CB[D]
by sunday	aCEFDC
by telephone	CHaJLC
by th	^8T2SB
by that	PV=>KV
by the	bA>ECK
by then	ef-,F)
by to	dFE?DA
by upi	RDFaK?
by you	_^37=H
by your	>GRcAB
by £	MPYQI;
by ⏎	j>MED7
c	ENGF;c
c $	aHK=KV
c .	Ea7D;W
c a	E?LCV^
c xx	L?XUGB
c ⏎	DaJC4X
c'est	UY><CM
ca	GSWS:H
ca $	>BaSDB
cabin	Z>=9ZO
cabinet	e>@>HB
cactu	]>X;G?
cade	K?LNM_
cadeau	;a5PR9
caduca	5h;8X5
caduca el	5h;8X5
café	CPEDa:
caisse	Q8X3PP
caisse d'allocation	O?V@ES
cake	QOP:HP
cake .	^ICBS>
cake ⏎	HQVD:T
calculat	?IVBN]
calculation	>GZCNY
calder	1QGOXZ
calder joinery	@HVFIX
calendar	XOG:=S
call	CU5"Vb
call .	MN^,AN
call for	TN@GBW
call me	:_@CZC
call off	9aP?C>
call on	UD7ECb
call or	]WJKK?
call out	l@?@<7
call the	L6>RGc
call to	XJLH=S
call us	AC<>:j
calle	?O1TSV
calle olmo	8P>RD_
calloway	Nd9@DD
calloway county	C_>EHQ
callum	HO/W8^
callum ⏎	TY;CDT
came	NJhZ"&
came back	Y?[@?;
came from	GDb>JB
came in	I5/j=C
came out	ZPVCE?
came to	bFL8@J
came up	;SbDEC
camera	U=?<Ca
camille	=WFEJ]
camp	b81NLM
camp ⏎	a?CPPA
campu	YRG@JS
can	N[=?HV
can ask	_VAGH<
can be	;TT@XF
can change	7;BXGa
can claim	BBGMHd
can come	Q@XHGR
can do	JT?FZI
can get	>TEZFP
can give	V@AEPX
can go	@O[=VM
can have	I7UFUX
can hold	_=>FY>
can keep	YV@IHB
can leave	S]EJH>
can only	MR>>OT
can pay	[@FBBV
can see	N]@@EP
can spend	>NFFE_
can still	OSH:TM
can stop	OH?^S5
can switch	XXI>E>
can take	MBP=C]
can u	aEEEJC
can vote	PEDY@O
can you	RMH67Z
can't	E~0":@
can't be	Gp?038
can't carry	VaGIF;
can't come	O@EGG_
can't do	@^FFGU
can't make	P8VGBY
can't take	<CFLVa
canada	II[;CT
canadian	FBIJHa
canal	DR>WTI
cancel	VG;RCU
cancel .	M6@UGc
cancel any	_:BX??
cancel in	;eHFAA
cancell	*:Uy(?
cancell .	L?AdJ<
cancell and	Z99ZIN
cancell on	D>YZJG
cancell your	?A?bHL
cancell ⏎	3=YfFG
candlelight	>GDBEd
cannot	I_?/UM
cannot be	:^B@PQ
cantine	WE>WGA
caoimhe	BDaHIE
cape	MDNRW?
capital	Y<2SDR
capital credit	MH<SJW
captain	OT@Y@D
captain's	^AAV?A
car	NM;SVF
car .	VHYBL@
car insurance	Y<B>P[
car loan	XE@WH@
card	H^?W?D
card !	O?BVDW
card $	=YC?D_
card .	Q7MWKN
card :	YVBNG=
card and	NKU:@X
card as	N9E<Ie
card at	I[BWC<
card by	>+k/[D
card card	I>LKOb
card ending	MZ=Y+B
card for	^U@DLE
card holder	VUBGV?
card in	:XATDQ
card is	JIZQ<G
card no	RZOM?;
card number	[[D>X6
card on	QSUP'@
card or	WQ@DVB
card statement	PL?[L<
card was	SRWHB<
card when	@UH[KQ
card will	]C1P@a
card won't	GbIIM>
card you	3Pl4<A
card ⏎	In"<1E
cardholder	A^BWI?
care of	a@2WC4
care plan	>XFYAL
care ⏎	LR=YEM
carer	UQY7@C
carer's	CIaFIC
caretaker	aA??IT
cargará	];>RDB
cargará en	];>RDB
cargo	bB?<FI
carmen	K^<>=S
carnet	;_?>@M
carol	1CN3:m
carol by	>GDBEd
carpark	>PHYFR
carpet	=;YCcF
carri	>Y&Q/^
carri forward	@KFaOT
carri on	IP6H8_
carri over	;O@GG_
carrowbeg	>I=@R_
carry	B^%INP
carry on	Ib88HG
cars	KCDD>c
carte	)q;@L8
case	2SFJaU
case no	>CLINe
case of	?RXFVG
cash	J4FlJC
cash .	RNIYL=
cash in	US>V@:
cash on	:FC]C[
cash or	b85AYA
cash rm	FIKkK2
cash sale	BKCaFE
cash to	]AT<C@
cash withdrawal	<WFGJa
cash ⏎	8ADgIO
cashier	8EGwJ;
cashier :	;FGiJC
cashier ⏎	GLNeOB
castellano ⏎	>HYDJV
castle	:[596a
casualty	@iJIN8
casualty company	EbLJO>
cat	ZO2D4W
cat .	aFFDKD
catalogue	UBAWS>
cataract	T@GIJZ
category	FhEBC>
category ⏎	KaMMM=
cats	>_HUF=
ce	FGR.UX
ce délai	YO@>EP
ce jour	CcFEF>
ceas	@eEHG=
cease	:k=DE7
cease to	:k=DE7
cedar	XQR7DK
cee	IHLdMF
cellar	JP>A[N
cemetery	aQDGG=
censu	aDGFLE
censu date	aDGFLE
cent je	@YDGJR
center	W@PKHK
central	QP:=CY
centre	6WADNZ
centre ⏎	D_MSG@
centro	JXB?FS
ceremony	A@ZILa
certifi	RM:;>a
certificat	4b75JT
certificate	"q-=:b
certificate .	F8FXIb
certificate holder	F[KXK>
certificate is	8bV8=F
certificate no	:dA:EM
certificate number	L;DWE^
certificate of	+S1.5g
certificate will	DPKaL?
certificate ⏎	2a5Q-X
certification	]@CDMV
certify	4/O7Br
certify that	5/P8Cq
cessera	CaGDI=
cette	V^5Q;(
cette date	@eFBG8
cette somme	d;=RB8
cgst	NHJ@Na
cgst %	NHJ@Na
chair	cE7;8S
chairman	^E@R@B
chambre	D>XUCR
chance	PUBOX:
chang	U9MG"c
chang .	V]T7C9
chang our	<H?B@e
chang to	@H7=>j
chang ⏎	6QHZCV
change	<4=_3n
change .	T=QJ?U
change :	KOOcOA
change due	=DCDBa
change from	@GGECc
change given	@aCDT>
change or	K@DVJW
change rm	JLLbL=
change the	FX=TCT
change your	LK>PHZ
change ⏎	NEDaFH
chapel	FC?WF[
chara	V^P@D3
chara ⏎	V^P@D3
charg	g3D^+?
charg $	ZGOE?L
charg .	QI>_BI
charg :	Q?<]FB
charg a	aVC=BB
charg on	^O8KFM
charg to	QE2a?@
charg you	E>eCH;
charg £	?I_=HT
charg ⏎	H6@YHZ
charge	qH"N-D
charge $	hD9C?D
charge :	a>:ZJ8
charge for	XA@;FX
charge is	a<9QEO
charge notice	^?GJKP
charge of	gQ=CF>
charge the	OPFXH?
charge you	EdHIL;
charge your	ZL@TJ?
charge £	S<J]B5
charge €	b>9TF=
charge ⏎	N6QM>V
chargeable	PXEXG=
charity	7GDO;e
chart	A@KFMb
chassi	GcLBM>
chassi no	HaLCN?
chat	VU>9Z>
che	VTB<FL
check	W3c?4T
check .	UV<TR:
check at	aE?LQJ
check by	hG?<G>
check date	TGY@HB
check for	D@aRB<
check in	Y34QGU
check no	L@YFKS
check on	aKN<?9
check or	gGGEF6
check out	P8NT;T
check to	eR9AC8
check up	C:=CZ_
check will	5Cj<K<
check your	7ZW:AP
check ⏎	;71S=m
cheese	=>DNaL
chemical	^XCHG;
chemistry	N<TSFU
chequ	jGL29=
chequ to	_FVBB:
cheque	a5m3""
cheque .	WO<AET
cheque by	[BUAE@
cheque for	?>hMC8
cher	aN5M9A
cher monsieur	Y[C>F=
cher parent	Y==TAK
chera	JMNcN?
chera ⏎	LNOaOE
chest	aIGGNF
chez	>H>9aU
chf	YNP=AD
chf ⏎	]8R=DH
chicken	?KEQDa
chief	W>HGKa
child	c0Q,1T
child :	C?HHGb
child's	EKXQ?Q
childcare	H[?aCA
childcare account	E^@QII
children	7O;6@h
chimney	FS?=_@
chiropody	bFEDGB
chocolate	<?FHJc
choir	aH@LBK
choose	+gD7TJ
choose a	<XCHTP
chose	a=V;@9
chosen	K7<2In
christma	N1aHQG
christma do	LFaCD@
chs	aDCHLB
chua	[E?[J9
chur	?UBEH[
church	dD<?>G
chèque	T4EXT.
chèque ou	dHD<JE
chère	;cDTA9
chère madame	?YHYH@
ci	DM?>B]
ciao	KYBV@<
cif	>MKBNc
cinema	AVFHY@
cineplay	=R@VGV
circle	V?BB@a
circulation	=WBRGQ
cita	CS>RAX
citizen	GFEEFb
citizen ⏎	FCHGJc
citizenship	@GB?Kd
civic	MED?Ja
civil	;MMKJ]
ck	BGIdG?
ck ⏎	CHIcH@
claim	"A~8F:
claim .	F[^4<F
claim :	>>]EIY
claim bonu	V8EEIa
claim for	=?j7DE
claim number	;PTWKN
claim receiv	?B_=FR
claim was	II_EL?
claim ⏎	IHfN>+
claimant	G6cA;L
claimant :	DE]@KT
claimant £	dLBJM>
clarion	FCEHaC
clas	<kR0;I
clas .	@QaHLF
clas :	2]NPCR
clas is	VLHL[=
clause	SaK?G7
clean	N7WU@O
clean .	<?ZOHU
clean and	RaIBA?
clean ⏎	KCSZH=
cleaner	VB@ZG?
clear	m?%[@8
clear by	j>M5A8
clear fund	j;<DE<
clear on	CJHaKB
clear the	RI1T8X
clear this	cLIBJD
clear £	PE?A_@
clearance	5^J[S;
clerk	R;XF@S
client	Z@7(Na
client :	]U;CDH
client account	cG?LLE
clinic	FB"P/h
clinic .	DCJJLa
clinic ⏎	UT5M@M
clinique	KUBXH@
clock	^AT:J;
clos	-=4cWd
clos .	:>.u;<
clos :	B@GPKa
clos and	SRXGK@
clos balance	H82C?h
clos down	>EKJaE
clos feb	BS?TX>
clos for	>Q6PD^
clos from	@CFF@d
clos on	CSW&LY
clos ⏎	FA6aLJ
close	[^F"HF
close of	^ON<@?
close on	FcQ=Q6
close the	U@BEEX
cloth	X>9R8X
cloth .	VBAG>Y
club	aJ6[?9
club account	XZ=FBA
club de	GI<b==
club ⏎	mK&O=0
clínica	[9=P>P
clínica dental	]?>PA=
cm	E=8BQb
cm ⏎	@FABDa
cn	<LA_HP
cn ⏎	@REaI?
co	KM[R@>
co .	KTT^S*
co op	J;ZQJH
co ⏎	SS?6FZ
coach	WD?QKK
coast ⏎	_FJBS?
coat	PQPEW>
cobbler's	>WIXDL
cobra	TK@AHU
coche	RRC@XA
code	?C?:sJ
code amount	WKIaN@
code chang	d?JID?
code on	U=GIZL
code ⏎	O@HGSa
codice	AaXAH=
codice fiscale	AaXAH=
coffee	<DJWWU
coimbatore	?GJD[U
coin	RCBTW<
col	^VEHF=
cold	L=:P^N
coli	K?CA[R
colin	NAIR=X
collect	W0Cb+M
collect from	SNUW?9
collect it	<BSZEW
collect on	e<7IDJ
collect the	CI;[TN
collect this	[H=5HZ
collect £	QR8^A3
collection	eKIL'@
collection agency	bJFKNB
collection ⏎	SO@CDY
collector	hHL@G;
collector ⏎	aKFIME
college	RN^EI6
college of	aVDIH@
college ⏎	RL^K:6
colorado	<VKBL^
colour	<YERWI
com	QJ@TGT
come	OHBc5S
come .	CVaN>G
come again	DJKpM/
come and	>[0IMT
come back	>aTITA
come by	V9S6?[
come down	RMB@Aa
come home	K>TX;Q
come in	MI[J2N
come into	@[DIMP
come off	aK3[5+
come on	DDLU3a
come out	^7C_C9
come through	;@SaHP
come to	UX;"NS
come with	HKS=UT
coming	Y@D7SV
coming back	>YaBFM
comme	UP?ADU
commenc	IaMAV>
commencement	KaGSI8
comment	H5CDBi
commission	/Hg5DV
commission %	>IbFCE
commission ⏎	@ODFJ_
committee	U<D1/d
committee ⏎	X;VG>L
common	Ga>BBI
community	OHQI-S
community college	[<R=CM
como	RV=<@T
compact	AbEIE>
company will	@DaILF
company ⏎	CQ3G?b
compensation	?Db:@S
competition	@@YGF[
complet	2a4PMS
complet by	@^FLLK
complete	8DA[Ba
complete .	>>CWK^
complete ⏎	:HChE?
completion	LKWE>Q
composition	a>HDJU
comprehensive	YZHCF;
compte	K3I_+V
compte se	QB=aD>
compulsory	@aILKS
computer	Ia?XDB
computer generat	>VIaL>
comunidad	RO:SAO
comunidad de	RO:SAO
con	U^"Z+=
con el	HW=UBH
con la	R>HCI[
concern	7D]TLR
concert	R<I40g
concert is	CGKIEa
conclud	>gBFF8
conclud on	BaEJJA
condition	HV6DBa
condition report	DBGLMa
condominium	cD@EHJ
conference	>CQVHX
conferr	CAJLJc
confirm	"=Sl#[
confirm .	;DUXFQ
confirm that	+<JbCZ
confirm your	8IZSJS
confirm ⏎	@C[WF?
confirmamo	<>?aIY
confirmamo que	<>?aIY
confirmation	-;5O9t
confirmation of	C>IHMb
confirmation ⏎	=;?VCc
congratulation	3,]UG^
congratulation !	8@aQVJ
connor	CCHEFa
conservancy	UI@UI>
conservancy charg	UI@UI>
conservatory	[@@AZ?
consideration	8AC@Bk
consideration ⏎	BCKHDa
consommation	hC?=G>
constaté	WBCWB>
constaté le	WBCWB>
consular	SNFV@H
consular section	Z89YCP
consult	OUXEK=
consultation	F?VKDV
consultation ⏎	=GXNHT
consumer	cPK6G@
consumer name	aIHKOA
consumer no	^DC>LR
consumption	W>CRKP
contact	BSHQ?W
contact lens	CbJJHC
content will	aHIHND
continu	HU:QOO
continu on	L^OZP=
continue	.f8MW:
contract	VbC44Q
contract ⏎	R[R>BE
contractor	c<N>FI
contrat	I]3I=N
contrato	4d?9DR
contrato de	<^B@IP
contribute	a<AAGQ
contribution	g?L4,N
contribution $	Q@H>D^
control	DfBCQA
convenience	bJLJO@
convert	9^@UDO
conviction	P=HYLS
cook	ONF?BY
coolabah	WD><GY
cooperative	UI@SNJ
cooperative ⏎	TJ@SNL
copay	IJ@BH]
copi	O3R>OU
copper	HV>TBM
copperline	NKH@L[
copy	';HPGo
copy .	<HBWF^
copy for	?XFGJU
copy of	<AYDFa
copy to	DAHCKb
cork	UC@Aa?
corkscrew	?SGGWS
corn exchange	A>@AZY
corner sofa	TFW=PI
corporate	aK?VE=
corporation	U;SQKJ
correct	<J@EPb
correspondence	aHJINB
corsa	<a?TEK
cost	gS;/BM
cost $	bQ6H;E
cost %	CbLMMA
cost .	LW8=PV
cost :	NAF@G]
cost of	S:a8>F
cost you	Va?;Q9
cost £	i51RN=
cost €	>aLFJF
costa	PN<ORP
costume	a=?>9P
cot	=BV@E[
cotisation	a.IX40
cottag	aEQEU:
cottage	[MBRS4
cottage ⏎	V>GOVO
cough	aJ<=<N
cough up	h>?AB>
could	h@"2dE
could be	]Q@IR<
could get	QQCC@Z
could have	H?GDaH
could not	5L;VaO
could you	sE)-6=
couldn't	e?A@J?
couleur	N@NLN_
council	NV3U"V
council of	VYE?HF
council tax	I7C_BR
council ⏎	J[GN1P
council's	XaCHE=
count	^C'9Ea
count the	aBEGIB
count ⏎	G?L[La
counter	a7C^5<
counterbalance	EZJGW?
country	IX42OW
county	IJ@P%_
county .	@aFJMD
county council	SPL9FS
county court	YB9RGR
county emergency	@OXHIV
county government	FTH[K@
county of	J>@RKa
county treasurer	QGTRH<
county ⏎	SIP<BW
coupon	65/7w)
coupée	?BACEe
coupée le	CDCEHa
cour	IEZCW=
courier	9<?^[O
courrier	WCaAD<
cours	GM?C[P
course	OX5EJU
course .	UN?ADV
course of	AAGIGe
course on	VUMHN?
court	]8Ca"K
court .	aMM@DI
court at	X6C39b
court on	@<HCJe
courtesy	>R?aCO
cover	WY)a4:
cover .	Y[<VF5
cover by	FF<aJJ
cover ends	HaLHJ@
cover for	Za@BA8
cover from	FEKJJa
cover is	ZL?[G6
cover it	QH;]E<
cover on	?aWQI?
cover stop	AdMDI@
cover the	JJI@L_
cover to	CaKJJA
cover ⏎	aKZ0O@
coverag	GbNLO=
coverage	=sK5?5
coverage and	JaKLOA
coverage is	@dJKI<
covid	G<HFGc
cowl	LVDVF@
coût	RECB@Y
cp	aE=?LZ
cpf	BKaFLE
cr	F=V_DA
crack	WBT@JQ
cream	aCA??R
creat	GFMJNa
credit	"Qoa1A
credit $	J<O5J]
credit .	4OEWWU
credit :	6^TCEL
credit balance	6GRaLB
credit by	P?]?F=
credit card	a/MDVM
credit is	JU?WFJ
credit limit	gL@<M<
credit note	1b5c<4
credit notice	>JaEME
credit of	.bHYBM
credit on	18dOKR
credit so	AId?MC
credit to	4,nV=-
credit union	T=:KM^
credit ⏎	:QI^7P
crew	ZX99?M
criminal record	M>NMOb
cros	KW/L:V
cross	FO4bR<
cross with	NC@_E@
crown	RE/FWV
crown court	B>EKHd
cruis	MGB?^J
cruise	Y>=:aC
crèche	Q>=Y?Q
crèche les	N>?Z?R
crédit	@PD@UV
ct	MJ?TGV
cu	Z]GDF>
cuenta	[-aO;+
cuenta el	T=CXIG
cuisine	D@FFaA
cum	>XFWII
cuota	L85_<Q
current	IeG?(I
current .	PPKYJ>
current account	.I]6Ba
current charg	ZI@QNF
current licence	O^KFJ?
current plan	[AF@HX
current read	bJMIO@
currently	9UXEEV
custom	L>>NU[
custom ⏎	EDF7Fe
customer	?KDBX]
customer :	@@TLE^
customer care	>@YD]E
customer id	MaJ?NL
customer no	^GL?OJ
customer reference	8=X@M_
customer your	E_@TC<
customer ⏎	-U0NX[
cut	K=SNUI
cut off	Y4_3;P
cy	O@NOM]
cy ⏎	O@NOM]
cycle	dPQ597
cycle :	bBFDKC
cylinder	O@MMDV
d	7a.S2_
d .	E[:VJI
d o	A;IELh
d ⏎	GK7Z<X
d'activité	>E]BGV
d'allocation	O?V@ES
d'armor	MSC@DW
d'armor ⏎	MSC@DW
d'habitation	cEBBGA
d'habitation sur	aGFDHD
d'ici	[T@5<L
d'un	RVDWF7
d'une	E:?>aP
d'échéance	dTA9F<
d'échéance ⏎	aJI@KH
da	Ta@@K@
da sie	SZHFH>
daarna	QdM290
dacosta	C=JLKd
dad	QXN8:Q
dadurch	R>S>LV
dafür	a@OAH=
dag	?]?BCS
dagteken	Y?NRB?
dagteken :	WE?UGD
dahin	ZQ=AHL
daily	eVC@8;
daily charge	cJD?JB
dak	ACUBa?
dal	BQ8_>J
dale	W:[8XG
damage	?Y^@ED
damit	7DBe;P
damit ist	@BAcJB
dan	Mb2:'W
dana	?SDZKL
danach	be5-C"
danach verlängert	CaHHFA
daniel	WNTAP>
daniel t	W:R?GT
dank	>:6f=P
dann	V]*5U:
dans	O@BA[N
dans la	RFDCa?
dark	>UHRH[
dart	^FU>F>
das	JEcM"B
das geld	Z7UQF4
das guthaben	8Bi>G@
das nutzungsrecht	EVB[L<
das verwarnungsgeld	ID>aKA
dass	XOKO:D
dat	T[1I8P
data	APa(9U
date	SZ;L,[
date .	7a6^9J
date :	@KOP=[
date amount	_<Y2D@
date and	WHE6AX
date dec	JE?]G?
date december	aWQ:E:
date description	JB=<Md
date feb	WC?WIE
date for	iC48:M
date is	L<@>Hg
date issu	:W@<G[
date jan	]7PPDG
date january	HTXS>?
date jun	eTKAN=
date limite	g@=;C:
date of	CX<D9_
date on	?M:LF]
date rs	cGDAMB
date to	bCGCI?
date transaction	LHD?M^
date you	R^KKN?
date ⏎	]OOE1D
dated	<9Am/Y
dated :	EFJKNa
dated december	:@MZJ[
dated january	9?6kCG
daten	>C[FKX
datum	ORLD:Q
datum :	K7TQDT
dauerauftrag	[B@EMR
daughter	TJQI:Q
daughter funeral	aHBKMD
dawn	L;EGHe
day	M[2"Xa
day .	FOU,=^
day :	CIU=VN
day after	aZ;6=G
day and	QT=<OT
day april	@[HKBQ
day before	]R@AAH
day december	aFCCNC
day february	PMFKZ@
day for	]F4KSH
day is	QW5;JU
day march	W@FGCX
day new	=IECFc
day of	4NN/Lf
day spa	C[LKT?
day to	WWBDU8
day you	AaN??O
day your	T[JKJ@
day ⏎	Y178P]
days	a]B4BB
days .	MA"TZW
days after	XC@FHX
days ahead	aVB>I<
days and	IW[@AF
days before	?Q@f?5
days for	EEGKEa
days from	SN==SR
days left	8m???9
days of	VHV/MK
days so	e;>BFM
days that	U[MAJ>
days written	@[NMOT
days x	MIBaH=
days ⏎	HYQ5RL
dazu	C>DFV^
db	@PFUYB
dd	M]OB@L
de $	cBEAE>
de .	LcLTM"
de :	G<=UB^
de bic	?HJGNb
de diciembre	L)YY1L
de décembre	]ATRE5
de enero	U,T@PR
de febrero	JSH9^F
de fin	PTTAF?
de garantie	A[Z:?:
de h	:;><Rf
de junio	XX=<FF
de kies	QA>ZC@
de l'année	SF>?WQ
de la	PTKB&Q
de linde	XO:;CV
de loyer	=GEcHA
de m	KCD_G?
de marzo	TTEL5J
de mayo	US?<FP
de maître	aCGFJB
de naissance	CfGFI@
de nous	Y_B;F:
de noviembre	^<9<@X
de pago	XDB?GV
de paiement	[FWEK;
de propietario	S=;SBT
de que	RY;QC=
de saint	QH:H=S
de su	PSX=H?
de séjour	FaHGG<
de votre	NYRGR5
de wit	7XQ6AU
de y	Y9?OY>
de €	X"LeT"
de ⏎	O?SODT
dead	SX>K@N
deadline	>55c[A
deadline .	>DD[FW
deal	,GB.oE
dealer	>_EDZ>
dear anneli	]RCDJ@
dear brother	]CFUI@
dear callum	VD<ZFR
dear customer	@_#VRI
dear declan	[Q@AFK
dear dr	9Sa@HG
dear famili	@?ELFd
dear friend	RC8S^C
dear hannah	@TGCM]
dear homeowner	CRGL]>
dear margaret	cJL8E8
dear mdm	RFS>BZ
dear member	TTBW?C
dear miss	.EZTJY
dear mr	UaM<;C
dear mrs	@Z_[79
dear ms	A]ML.O
dear neighbour	U5=A^P
dear oluwaseun	YE>EWM
dear owner	NNE]H>
dear parent	a8SW8?
dear reader	6W;ZTJ
dear resident	M9QFXU
death benefit	A@WKJa
deb	T>H^J<
debe	aS@DFC
debit	k""o2E
debit .	1@?eWP
debit :	SJ>VLM
debit card	D[?=BV
debit credit	?IBaMP
debit date	aEDPK@
debit for	eD98IR
debit from	E?9iI8
debit on	JB:fB>
debit order	nB:<C5
debit so	BLJ_K<
debit ⏎	aFU9BL
debt	y=*M7*
debt recovery	aGFGJE
debt to	]UJCL?
dec	W"IWFL
dec $	]>IR;2
dec .	O,QT-T
dec :	=<>a>U
dec ?	kA=9==
dec and	G<8aX6
dec dec	M@YACQ
dec is	]A>XC7
dec or	WE=BCZ
dec to	TA;[>N
dec £	ZF>TH>
deccan	KR;PDU
deccan bank	MQ>RGR
december	Z%bHHH
december !	K@JARZ
december $	H?PTAV
december .	Z"jAIA
december :	T:QA?Y
december ;	_<Q:BH
december ?	dCI>B?
december and	a7C>PY
december at	:BQEN^
december between	>CYIGU
december december	<IVABa
december for	VDMAV<
december has	IF@aMP
december if	N=CJH_
december is	=ANaDT
december op	SYV@A:
december or	A6^;=]
december so	l8CJ84
december through	VACG?_
december to	DWb,AF
december unles	RTSCI@
december £	LO.P:]
december ⏎	G9ORD[
decid	4W;VSS
decid to	BWH[J>
decision	79aU@Y
declan	aP<0=N
declar	UVVCG6
declaration	>gEDJB
declaration ⏎	CeJJL:
declin	aSAJJ<
deduct	H>KP@a
deduct from	[P@KOP
deduct ⏎	IEBFLa
deductible	=gV9DF
deductible $	;cW?GG
deduction	P/jS4)
deduction of	;EdEJG
deduction ⏎	U;b;C:
deed	F=;ZFa
deed ⏎	CCHILa
default	kG<6D@
defaulter	e@@CJ@
defendant	X6GWBO
defendant :	U?>SHV
degree	G?GHIg
dei	O:AUGU
dein	P;RXE>
deine	;UYEFR
deinen	TA@AH[
del	M@V@BS
del %	aGBFEG
del .	D7U=B_
del al	M=d8A6
del de	D(a>ZP
del valle	VC=UH@
del ⏎	YAW@C;
delaware	KBNMNa
delay	6BiNE=
delet	;dETC=
delet .	@cIIFB
delight	OJR?BW
delight to	P>U@EW
delinquent	o@67=>
delinquent after	iD?@C@
deliver	=>H][G
deliver on	P<8X@Z
deliver to	>:QUUQ
deliveri	@FOJaB
delivery	LF;GaS
delivery .	BEE?Fa
delivery is	EZ_@G:
delivery on	@BHGd=
delivery ⏎	YG@?DX
della	QPV6DM
delorme	aUG@I?
delà	]PFCD@
dem	TCOM%T
dem .	?cMQA7
dem konto	]:X;@6
demand	_=.WIF
demand ⏎	hCABH=
demande	:[>:UI
demeure	cAGAHC
den	PWFB"U
den .	<YWDGF
den antrag	BfBDH9
den betrag	]WG8A6
denise	OP9R@T
denn	>]CDFT
dental	M@<a,N
dental plan	9UCXEU
denuncia	aDCCGD
dep	;=@TF]
depart	=JB_Y?
department	@aV7CP
department of	JaY:;D
department ⏎	@a@QQJ
departure	9=BCFg
deposit	U4z712
deposit $	VPW:CD
deposit advice	;YSGHM
deposit are	@GDEZX
deposit at	VF[FG6
deposit date	<VaHM;
deposit held	?B[CKV
deposit is	DOR>EZ
deposit of	^HR<KB
deposit on	A=V_E=
deposit paid	Q=VJAT
deposit receiv	mC<8B;
deposit to	PEaEG>
deposit £	pHN-6,
deposit ⏎	@KSMGX
depot	;M8GP^
dept	W1REUN
dept .	[@HAGT
der	a5UF"S
der .	aCM>JE
der beitrag	T;@?Ha
der betrag	f1DN@9
der jahresbeitrag	jB:>D;
der rechnungsbetrag	=F@aIO
der vertrag	Ae@DI:
dermot ⏎	KERTX>
dernier	=;@8[_
derrama	O>>TDU
des	HIF@Fb
des deux	L?QUBR
des eaux	Q?:KBa
des impôt	aGCDIC
des rois	JB@;XV
des tilleul	FVF@G[
desc	TMLaN<
description	HL@@Ef
description amount	A[?>M_
description charg	_KHVO@
descuento	DDC@_G
desert willow	?PIYLP
deshalb	LYU?G:
deshkar	KI[L3L
deshkar ⏎	=WTCGR
deshpande	NKWUL=
deshpande ⏎	OLXQM>
desk	O^NB>B
desk .	MU]AC8
desk by	JT?HSX
desk ⏎	NGa@PG
despué	aQ=A@O
detail	UQM>IM
detail .	MRWUM>
detail are	]V=WJ0
detail by	VXQHF=
detail ⏎	DECLLa
deutsche	I>SAEa
deux	LPE^9=
development	R;ONFZ
devi	V=DXFD
devic	M];PT3
device	WFNJ@P
devolución	M:Y5;T
devolver	CHa?JB
deze	74<SX[
deze brief	@>FWHW
dezember	TEa"F?
dezember .	PBd9<.
dezember ⏎	:ZYCDD
di	QNEN4Q
di €	]@BTI;
diagnosi	FBLGMb
diagnosi :	FCMHMa
dial	;UV=OL
dial to	=K[B=T
diciembre	L)YY1L
diciembre .	aA<@HU
diciembre de	4>[^EJ
did it	NFWXI@
did not	b@?MLI
didn't	Z7X4<R
die	@MN^>N
die lieferung	B@@HaB
die mahnung	;EBdI?
die rechnung	C??eI=
die wohnung	?Va>H<
die überweisung	?CcDFB
dienstag	QJ;@XQ
dienstag .	R<=BYT
diese	SBQK@P
diesel	]F?SE>
diesem	VAD>QX
dieser	@RSHYC
diesmal	b=Q<?8
difference	X:[9AC
different	RV=CFV
digital	DFF>YW
dinner	=[IKKQ
dinner money	E=YTKO
dinosaur	JN=;Ab
diploma	A<UEJb
dir	I<a>F@
direct	<"Pp@U
direct debit	H"+wGH
direct deposit	3>l=HA
direct ⏎	@HREH^
directly	<AVYHK
director	P8J=Cd
disability	=DWIM]
disabl	=_XCG:
disabl park	EV[GK=
disagree	O<NAD]
disappear	;H=;aX
disappear on	C>EG[X
disc	CZ7d:<
disc ⏎	CZIZK:
discharg	Y::SEX
discharge	W/V1=^
discharge summary	EBICJb
disclosure	:LWGLZ
disclosure ⏎	@S[BNM
disconnection	h@?;E:
discount $	[^GCN;
discount ⏎	TaLXM3
dishwasher	DTFN]=
dismiss	AEDbL@
display	?aBTFJ
disposal	bIICGH
disregard	252pDA
disregard the	3B@jK;
distribute	@H_IMI
distribution	K?V?MX
district	O:H@1h
district council	CT>P@]
district ⏎	Y=K>DT
dit	U5a+6N
dit bedrag	VBX9C?
dit jaar	>B]ADU
diversion	@GEFGa
dividend	*5q6?J
dividend ⏎	@EaDFC
dl	;bEFHM
do	DO<W8]
do .	U3DX@X
do anyth	<5]^CQ
do it	Z[68P<
do my	aEHHEB
do not	+:FlSX
do noth	5dLL<O
do so	^XJ6;A
do that	?^YJI:
do the	Ea=<;X
do this	@UIALZ
dob	;V3>;b
dob ⏎	DQ:EA^
dock	UG<SCU
doctor	=[>I8Y
doctor's	>YCGKV
document	4R8J8b
document .	>J@RJa
documento	:YA<FZ
doen	1EFa?R
doen .	96Q[EU
does	KY[?AG
does not	3YbLCJ
doesn't	Y-EW4_
doesn't suit	CCJIHc
dog	*V5aTJ
dogs	JO:T[F
doing	?O@UOX
doit	WMECW@
dollar	;U;N^@
domain	EYI>FO
domestic	[aEBI7
don	XDHKY?
don't	IaKK&Q
don't have	=M_OQH
don't hear	EcDGIF
don't let	<TW@FP
don't need	D/aa<W
don't pay	>T=aQK
don't want	JIGE?b
donation	=??L@d
donc	;NLb@;
done	YIJL.L
done !	K<^PAD
done .	ON<V>R
done ⏎	cB?;CR
donkey	?EEBW[
door	A<;J]^
door .	NM0U^=
door on	B?WCJa
door open	@@GCYa
door ⏎	AP9SUR
doorway	@I[BHR
doreen	_BZ?K>
dos	a8;9YM
dose	C495>l
dossier	[6>U>M
dot	^@WCE;
double	@4BMcH
down	dI"GPG
down .	TOAUR9
down and	aXGGE?
down for	aK=Q8J
down on	^>E@IV
download	B]=IQM
dozen	0H8PeF
dozen for	C;DB^S
dozen ⏎	>NHZTC
dr	U<IB"c
dr .	[FM3.Y
dr f	IEaRL?
draft	S7KY>H
drain	[A;DAY
draw	@Hb.c(
draw of	<DYHaF
draw ⏎	P?[BU=
drawn	a8P2[0
drei	?KDHZO
dres	U?AU;P
drie	?Q>YV>
drill	B^HFW;
drink	GJRK_9
driv	>vJC8#
driv licence	?nFCF/
driv without	DaJHID
drive	MTC7RS
driver	HVT87R
driver will	>A^;DU
driver's	GdECCI
drop	PLPU&R
drop in	RQ@BCW
drop off	CR>]:T
dropp	]3DZ9G
drum	W?^A>?
drury	CE[WJ@
drury ⏎	CE[WJ@
dry fork	TFX?I@
dt	bA?@CF
du au	XP6DW7
du décembre	;@][D<
du er	B<U=VW
du janvier	>20a[M
du novembre	O@UVB;
du rhône	@FX?KV
du val	<HJY@Y
du ⏎	IRRU=<
dublin	@BUII]
duches	dECBDB
due	I"8a"~
due $	x</BC8
due .	WF)W:I
due :	MNYE;I
due after	bHBEID
due amount	WKZ>NB
due and	bDBMH9
due around	IBN>D^
due at	S@=W?L
due back	:;<2>m
due by	U;KW@I
due date	m""l9"
due dec	NHAaD>
due december	F9C^CN
due dt	dFA>F=
due feb	9:8C;h
due february	@>4]?X
due for	1RWRNR
due from	<Ha@IX
due in	C6a"1e
due jan	N3'f9A
due january	V@1[8E
due march	K67H;b
due may	Y9@QER
due nov	LD;XEP
due on	a-SK8O
due to	)Cp#3W
due upon	dMKCO=
due usd	B^JUO>
due £	NG_1CJ
due ⏎	L#"a,Z
dues	a))e3;
dues ⏎	MEE^I=
duration	FaIHHC
durban	NZAVF=
durban ⏎	QWBWG>
during	^JO?DK
dust	;W>X=W
duty	aP@I;H
dwell	7jEFJ=
dès	F@=[=U
décembre	S%dFP8
décembre .	?<aR6N
décembre ⏎	TFWP@9
défaut	aCIBJE
délai	ZR=;CL
délivré	EaHHG<
délivré le	EaHHG<
démarche	O9a=AZ
démarche à	O9a=AZ
déposer	Z]DDI<
dépôt	?Ac=EA
día	P]/G6Q
día de	JO;UDQ
días	@[[1:J
dû	O>LY@8
dû :	>H=dHD
dürfen	FaPBD9
e .	e32aH;
e book	>a]BD;
e mail	*XQb=K
e oe	ECFBa@
e ticket	<;>QBa
e transfer	MBCa@7
e v	aRR>?4
ea	?]DMFQ
ea ⏎	MYOaO?
each	i4[>G8
each .	e0V.Q7
each month	VFEW<K
each party	DEJMMb
each year	FK9[HV
each ⏎	aLCBEA
earlier	H^8=CR
earliest	DU?=?a
early	.D[JbL
early bird	E<8=k4
earn	5Z^9@Q
earning	)3oA<N
earning $	@FSGJa
earning statement	<GeGK9
east	NB4_GR
easter	8S5SO]
easy	TU>XE>
eat	<R<E8e
eat after	FBKHMa
eaux	M<8TAZ
eaux du	RA;YDN
ec	@BE[EY
economy	W@BJCX
edition	@ZVCGP
education	2YS>VN
edwin	@FIVLY
ee	3C=P;j
ee ee	DDIbIL
ee eee	D@I_KP
ee ⏎	B@FWHa
eee	8@?]@Y
eee ee	GJLaMG
een	@h?*UA
een nieuw	AaGDH@
een ⏎	NFOFOa
eens	Z@C@FX
eerste	3Mg6<J
ees	F>KPJa
effect	=bVCAB
effect .	OZVPK;
effect from	>KYDJU
effect on	CaCHJA
effective	BdHI<M
effectué	>Ad?E=
eft	Y:_FA3
eftpo	DHBaD@
eg	GK_:>I
eg ⏎	IK_6>E
eggs	b?;<?V
eigentümerversammlung	[@=EDX
eight	OTZIP4
eight .	=S_IG@
eight week	CaDHV?
eighty	CGLENa
ein	aZ@KG5
ein .	^<DAFU
ein guthaben	@H_HKJ
einddatum	?d@@B<
eine	NYCLO@
eine monat	cD>BGD
einen	4TP7aQ
einfach	Aa9XFI
eingegangen	NF6eE4
eingegangen .	>DEcKC
eingegangen sein	^Q?DK@
eingeht	bHDHL@
eingeht .	bHDHL@
eingetroffen	;R?FZQ
eingezogen	X>3_C;
eingezogen .	R@9aE>
einkommensteuer	T>Z=C<
einlösbar	;c8;N?
einspruch	ZCSEH?
einspruch ist	aJ@LMJ
either	FO1>Ef
either party	?LKTLa
either side	C?HCJe
el	OQIN>O
el .	Jc3L<F
el ascensor	aGDDJD
el contrato	@dD>G<
el de	LWRL3I
el día	[:?JFW
el importe	]?@SHC
el recibo	Z/2a?6
el y	7N_;BS
el ⏎	NXNV<1
election	36<A=r
election ⏎	DEILFa
electoral	@?DBIg
electric	IEPR?W
electric cooperative	TJ@SNL
electric service	aLNKOB
electricity	[EQ%LX
electricity bill	aD<>MN
electronic	TFQ;YI
eleven	X_G8:D
eligibility	K]JJZ;
elle	Le7M:2
elm	N8R;P_
elphin	h??@F?
elphin ⏎	c@DFIB
else	F_JR8G
else .	[BWEJ@
elsewhere	>X@KLV
eltern	a==CGS
em	EHFbF>
email	>MNTPP
email your	DBGBIa
embassy	ZO;VFB
embassy of	_K>XI9
emeka	9^;=9a
emergency	bJEB=I
emi	aK:RB<
emi of	R@BaGB
emil	lFN5<,
emisión	GDH@L_
employee	/2q2;U
employee :	7A^@H[
employee name	AFaHKC
employee no	EGcIN>
employee's	BAIFMe
employer	"KEX5j
employer :	=TAVKR
employer contribution	>CQDIa
employer has	F?>BLe
employer to	=DBdG?
employer's	ADCHHe
employment	CUA7=e
employment tribunal	]F:JGT
employment ⏎	E@AGKf
empti	aBEEJJ
empty	Em1MA8
empty .	?dGGI@
empty by	U^BDC@
en el	JPa9?E
en la	P=MX4K
en ligne	aWEAH<
en met	OPE@LR
en su	S5TVC=
en vigor	<]FUG?
en ⏎	DG]OM@
encina	N=<VDX
encina ⏎	N=<VDX
enclos	BONS4W
enclos .	YP:XJA
enclos certificate	D?DaMV
encore	^NA9AP
end	Rj7"EB
end .	UZEFI<
end date	8eL>FL
end of	[_6<;G
end on	Oh6=::
ende	JR;>FZ
ended	9CSZAW
endet	=V8'eH
endet somit	BdCDI8
ending	N^JS"D
ending .	aTF.AK
ending :	JGR]O>
ending balance	5C<>Kn
ending in	R<B]HJ
ending on	[PHR;3
ending ⏎	DXQS8C
endorsement	>^DFIM
ends	&l",j6
ends at	E_MLV>
ends jan	VQGCW@
ends january	GEFG_?
ends march	=Q=?RZ
ends on	+e:QJF
ends ⏎	N[GD@S
ene	JBMbNP
energie ⏎	a@:TH>
energy	XSR@FE
enero	U,T@PR
enero .	F/a.MY
enero al	BEAGaB
enero de	V?XRD9
enero y	>>@EV^
enfant	ZDDQG?
enfant :	ZDDQG?
engagement	ODEC]?
engine	XaF?I9
engineer	*QA<Hi
engineer :	?9CSKa
england	:CCYJ]
england no	@LNMO_
english	K5><Dk
enjoy	IUFS.Q
enjoy the	U?KYCH
enjoy your	=EUCDa
enough	bES-ND
enough .	@DbIJB
enough in	fGC;K>
enroll in	FE>]FV
enrollment	G>KJNd
enrolment	[59<UV
enter	NQ?[BL
enterprise	JNNaOB
enterprise ⏎	JNNaOA
entfällt	X=LVF?
entitl	C][8CB
entitl to	@Y^<EE
entitlement	Kd:@BD
entitlement to	AaEKLG
entre	CGa7?P
entri	XT445T
entrichten	bD>FCB
entro	dJ4*<S
entro il	_M5.>V
envelop	Q;RXAL
envelope	cDT5@C
equal	dE@?JJ
equipment	:T@>Fe
er	>E;T<e
er février	U<CAWR
er janvier	_A?RE?
er trimestre	QG?ZFC
eras	;eDEFF
ercole	;V@SAP
ere	HLMhM;
erf	YQDVI>
erfolgt	G:g;@A
erfolgt bis	@@cDEC
ergibt	W:[9FE
ergibt sich	a@P>J8
erhalten	-%beMD
erhalten .	K8LUD[
erhalten sie	4@eVF9
erhoben	a@7=EP
erledigt	A?OaD9
erledigt .	=DSaF@
erneuert	SE?>F[
erreur	[:>YCD
erreur de	b>ARF<
error	1JFV:_
erst	S<@CRX
erstattung	:DfCGA
erste	P?[AT<
ersten	a@MDG=
es	5JIPAd
es am	SW>BGO
es ihnen	G:^BGS
escrow	@F^WJ8
escrow account	=IaKLA
escuela	S@?[F?
ese mismo	U[ECI;
esposito	=TF@G[
essensgeld	g@<@DA
essential	FBKLCb
est	E.Sc=Q
est donc	@B>dDA
establish	ZRB?GO
estacionar	aE@DGF
estacionar en	aE@DGF
estate	WGZM9@
estate account	>HYKNU
estate of	Q;b7B@
estate tax	XKETL@
este	>EEYWJ
estimada	O[?Y77
estimada señora	@aXAH?
estimada sra	SU;VC8
estimado	CVXM=C
estimado sr	@8a=IR
estimat	TUM-=U
estimat tax	XV=BJK
estimate	UDH3Ia
está	LQ6M=X
et le	OIS<@X
etwa	8PaAE9
eu	GT>WFQ
eur	k"^E"?
eur .	X4_5BC
eur ⏎	g7Z9)=
eure	]?WAD:
euro	j2D]P"
euro .	c+QKS/
eve	J:=?ZZ
even	OB8LQV
even .	XB@V@G
evening	a?EACS
event	K@W7_A
event :	XBGC[>
ever	?7NLNa
ever .	?<T@R]
evergreen	WA<Q[D
every	1T1AjS
every four	CFaKJB
every month	Ia>V=D
everybody	QMM46^
everyday	>PABG_
everyth	I8F/_Y
ew	R;IOM^
ewan	9LZCD[
examination	Z<R,9X
example	%[1E_X
example .	@?FC[[
example ⏎	.]=IUP
excel	@ACDZW
exception	a8@KJG
exces	NOf1<.
exces £	WX@GJD
exchang	H>Ma@O
exchange	3J5U[S
exchange on	>T@DM[
excit	_DTAC;
excl gst	LNOaNA
exclusion	LaOOP>
execut	>SFQKW
executor	K?]RGC
exemption	U>=SHX
exigible	eCA=EA
exit fee	CbHJH@
exp	5aK4VE
expect	E@s",G
expect it	RVXCL9
expect to	??W@F_
expens	JRb3BD
expens claim	@MaBMG
expense	H[?]DB
experience	>[AWMA
expir	2|""[/
expir .	LLB@aI
expir :	4a?9a8
expir feb	>WEX@L
expir meter	aCKHKD
expir on	<y-'2:
expir ⏎	7c?@[2
expiration	3_?6SN
expiration date	;QB>VS
expire	+h&)UQ
expire le	BUAA]>
expire on	9U:<>^
expiry	+~/@3%
expiry .	IaJIM@
expiry :	FaLJLC
expiry date	6l=4??
expiry ⏎	BcHUF3
explanation	FLZ<OR
explanation of	CLZ<OS
expo	CBKHbA
export	9Rf;D>
expres	IJG^I?
extend	Fr2I95
extend .	?eFJL?
extend it	?gBEF>
extension	MfG2?=
extension .	aZHAF7
extra	.DaGaH
extra .	HAOI_@
extract	@PGII]
extract from	DDIKKa
extraction	S?<_E8
eye	K;89=k
eye clinic	S@KKKa
eyes	MbK?B@
ez	=XGBJZ
f	-]5W'a
f .	UAGa?<
f ⏎	/S7^?R
fa	8PDLBa
facial	A:FFaU
fact	?DHDFe
factura	S;PN<P
facture	OA7d,;
facture du	]D;QD@
facture n	UA@XD9
factuur	J@:aA?
fahrzeug	9b=;CJ
fahrzeug :	<dBAD?
fail	nLG+7A
fail which	jT<8G3
fair	-A_9K]
faire	S=VL;T
faire .	:9[UAY
faire parvenir	cEE>HC
fait	:M7JL]
faithfully	J?ETM[
fall	e7ERM4
fall away	?XT^E5
fall due	j>5NF9
fall on	d6I8TB
fall to	bM@FK=
fall ⏎	A@HSD_
false	STFXM>
famili	b;F1.[
famili who	bDHLIA
famili ⏎	B:IF@f
familia	_;>@JS
familial	;A]>GT
familial du	;A]>GT
familie	W]OC4-
familienkasse	>EdBI>
family assistance	;UVBKS
family court	BIHHHa
fancy it	?QTFEW
far	aZ:=@C
far as	BcKLJ?
fare	L:6eT@
farm	OP:VJM
fast	5]<:OZ
fast .	@SIJB[
father	W>:MEa
father :	K@MLM_
father ⏎	W<JJL^
father's	M=DOIb
father's name	D?IQKa
fatima	;@W>Da
fault	7f:^9>
favor	XC?AG[
favour	<TbFF>
fax	8KBUH]
fax :	:CGWK]
fay	I_LNL?
fay ⏎	I_LNL?
fd	=RPTJP
fe	99EWFf
featherstonehaugh	TXV=G:
feb	TL48ZM
feb $	]F@SG=
feb :	R;=<;e
feb ?	hK=?@6
feb am	VCa@F<
feb and	OPL)]=
feb as	L?GFH]
feb for	R>]?@Q
feb is	L:EGJc
feb please	fGFCG;
feb pm	R;BMQT
feb thru	P@IC^@
feb to	D8W5^N
feb ⏎	bN>>Z%
febrero	JSH9^F
febrero .	PK75:_
febrero de	EYCDb(
februar	JLE4[M
februar .	BRG<VN
februar auf	HDaGKB
februar und	C@CIc=
februar ⏎	HWAVW@
februari	BGB.hF
februari .	S]L:>;
februari ⏎	Y<;;a<
february	KAH7cT
february !	aBBAW?
february $	XIFWM?
february .	FQ[8RH
february :	R/MFAa
february ;	LUH4LU
february ?	aL=C?H
february after	?<[DWT
february am	9ACHCh
february and	RF<AdJ
february at	C,O/=q
february between	AA@DEe
february fees	NKDaH?
february for	LYRBX;
february from	T9DD=c
february has	@HCaLB
february in	OXXHH=
february is	LJ?_CK
february or	jL=;9=
february pm	Q7;9XX
february so	OXLM:C
february then	>V?CZK
february to	LC@1_T
february we	WVJKF?
february we'll	LU9TOJ
february will	TA>DH[
february your	@TOZ;I
february £	a@KQQ2
february ⏎	S=>;SX
fecha	PK@I3Z
fecha de	QGH-;]
fed	<DaFKI
federal	H<GKHi
federal income	BIKHMa
fee	o*9]X"
fee $	p1,O27
fee .	_?&LYF
fee due	<CVa@:
fee for	M@BRaI
fee is	d47PNL
fee of	j@LOD%
fee r	V>BMDV
fee receipt	?RFaK?
fee rs	U<X8HR
fee waiv	;GSaB=
fee £	c9QF>9
fee ⏎	7=Y[Y>
feed	H;XTBL
fees	w06Q"?
fees $	]H;T?J
fees :	NUGVK>
fees and	Q:SUGO
fees for	f<7T>,
fees of	aEDKMH
fees £	]U>?C@
fees ⏎	dB<SE;
feet	COYQW6
fehlen	N<XBFT
fehlt	g<=DH>
feld	EWB[L<
feldman	WAE<J[
fell	g@:;CH
fell due	g;CBL?
fellside	8XZEX;
felt	@QGCVW
female	MSF>FU
femi	D@W6:d
femke	A[DYG>
fenc	^C@GV@
fence	RO^QE*
fence weld	YOY?H6
fennel	=WZXA>
fernhill	C@CaGP
ferreira ⏎	=UYWH@
ferry	M]PBD;
festgesetzt	V?Y>E8
fetch	CVC5J[
fetch it	?AQEQ^
fever	R<HIIb
few	OJ<PNX
few days	^@GWJA
fiat	X>=XA?
fibre	<B;WaK
fibre has	DBKIaD
field	TV5;;V
fiet	8IP=c9
fifty	:WAO[I
fifty year	FaGHJA
figure	WO[BG:
file	Rb.=,T
file .	aH<7FV
filed	TF=EJ^
filing	f?M8EC
fill	9F>CPf
fill in	3GR=T^
fill up	;XIJUQ
filter	=DA9Eg
fin	@oC(W"
fin de	K]S=@:
fin le	8V?@]:
fin ⏎	FaIHJ?
final	M1KaR>
final balance	WBOSF@
final bill	9DM]KO
final date	aHIBLD
final day	CI?E]M
final demand	QG=[JB
final notice	M?C?b<
final payment	d?:QH=
finance	cLR8@?
finance desk	aGAJKC
finance ⏎	c7POD>
financial	V>IOBO
financial aid	XHU=KC
finanzamt	Q<Y;CO
finca	aG>@FT
finch	YR68IR
finch ⏎	OZ=?EP
find	H=SOLW
find a	8DRFO_
find it	@=RXXI
findet	D:S?YV
findet am	D:S?YV
finding	GEMJNa
fine	m9"a66
fine $	IFB_B@
fine .	WBC?Aa
fine and	ZCAZC=
fine of	aKFEH?
fine rs	bEIFKF
fine £	QIB[H?
fine ⏎	aKIOJA
finger	^<JWG<
fingerprint	C?JIMd
finish	)j"N^E
finish by	?MFDFa
finish on	5f(@?S
finish ⏎	?UFSWB
fiona	R<EOI^
fire	GRHC6_
firma	><YTGT
first	Q/a1^T
first $	SZ@?EP
first .	HXK;KV
first aid	G[=?8T
first day	IO;?SW
first deposit	:GfHH<
first half	VENZA8
first is	aECHJE
first lesson	TUIIT@
first match	TAWCR=
first month	P5P<g4
first of	gH9KB7
first on	;DE_DV
first one	dN=<DG
first part	IAABKa
first payment	L3iBH5
first serv	=?DHT_
first three	JBHGaA
first time	ZFVGI>
first £	E>X]DA
fiscale	AaXAH=
fish	GQK:KY
fish or	@DGFU]
fit	a_=EB5
fit a	aFHGJE
fitt	C:"KkK
fitt .	JA??YU
fitter	V=DG^?
five	DdW@"L
five days	XPREI@
five minut	>PGIH_
five year	0p??:>
fix	aQ:7NE
fixed	Qg.:<E
fixed for	M@KGIa
fixed rate	6a<BRR
fixed term	?_FIKI
fjord	JBCBc<
fk	K?WTBA
flat	FXR%MT
flat ⏎	7UT;PU
flexible	>VBYBN
flight	M8W"Ob
flight from	Q>QBXK
flood	1JWD>a
floor	>EMFHf
floor ⏎	>?INTa
flow	A^HDR=
flower	G<UDBa
flown	Ub>BA8
flu	9L?>?f
flue	RL=W@J
fluid	BGMDOa
fly	;g0QHC
fly to	HSHUX>
flyer	?RDG_<
flying	TO>=^<
fois	LIRWS6
folder	<QYDEU
folio	8APRIZ
folk	PVFUT?
follow	aA?S+N
follow .	aB?SEN
follow :	L7YHMW
follow by	JEZSD<
follow on	WU@WJ>
follow up	FDMIKa
fond	f?;6BK
food	FR=TCZ
food ⏎	OO@FHY
for	OI=FaL
for $	5FYIh:
for %	==CAf<
for .	gC?F:F
for a	;f7D[E
for an	@Q:<=d
for another	NS2K,V
for anyone	;>GFg=
for apply	BGEIHa
for beginner	JTM=JT
for by	=@Ra<L
for cash	@<WAXW
for christma	MEWFW=
for cineplay	=R@VGV
for collection	KSZ?DL
for days	?X:6cH
for december	ZB9XDK
for delivery	8BAT]U
for each	Z]BAJ<
for every	OFB<PZ
for feb	^?V>BA
for february	C45cC[
for good	]WCBB>
for has	IBPaF>
for her	JaIKG?
for home	K@FEXR
for information	C;<=Hi
for is	e>CABG
for it	U+n:12
for jan	a8PD>S
for january	^28WMK
for jury	CCGKJa
for lett	>ZHFJQ
for life	B7IGSe
for march	V9?UAV
for me	a;AFGY
for money	J9NUG^
for month	F_8KV5
for mr	RR=PKM
for new	8O<NaG
for next	Q>C>Ba
for noth	>XGGQO
for now	SN>=BZ
for october	YIEXK<
for on	D8;:gA
for one	Ia8TU2
for paying	6L@kLC
for payment	_4+^:?
for renewal	+W9XUO
for rs	>XWCKU
for six	@_RJJ@
for spring	U>EDVQ
for stay	?IC8^V
for taking	aZGBJ?
for the	T9RFEV
for this	QaW>K9
for those	@=QCCb
for three	FeWO</
for twelve	7bSC?@
for two	'|I(D'
for up	@OVBBT
for which	aU<GK@
for work	:c[<F<
for you	SL]?@H
for your	aH9M@R
for £	F@5Jt-
for €	S;PUX<
for ⏎	K;EPXT
force	<e;;?L
foreign	<hDHI?
forfeit	V[:@R7
forget	.J1p8J
forget about	DAEeF9
forgiven	;A>iA8
forgot	VOWFF@
form	/AEB%|
form .	D?WKM^
form a	HeLLN>
form by	@8UDHa
form i	EDFDOb
form no	?>WCH^
form of	G<M]JR
form to	6RS>Fa
form ⏎	SY>GCQ
fort	:XEDVV
fortnight	]PR2GE
forty	?ZJUUC
forward	C9RU:]
forward $	CLEaNE
forward ⏎	@CDBMb
found	SaNOC'
found .	QQFYM@
found no	BEbDHC
four week	THe@<.
four year	AcBTH:
four ⏎	ADHBBd
fourteen	^AKQD@
fourth	_QHBH@
foyer	aCCBGA
fr	3C>>Dp
fra	BRF@GW
frai	JK5PUN
frai de	PK@VX7
fram	ZCGGZ@
francaise	FRH@IU
francaise ⏎	FRH@IU
france	U@BMDY
france ⏎	R:ICI^
francisco	DHGJMa
frankfurt	BFIDKa
française	@VGGHX
frau	DUNZ=C
frau aydın	QE>aK?
frau brandt	D]IL8L
frau dr	W_@CK9
free	">""~O
free .	@R*BVa
free childcare	JX?QIN
free for	M2<>]a
free gb	AdJKG=
free hear	ABFIc=
free month	QW=B9T
free of	@IV;7[
free on	;^EDMT
free to	1^;A^E
free until	BAIDAb
free ⏎	A8;>h9
freehold	aDACML
freeze	RJDWR<
freiburg	>IIZLS
freiburg ⏎	?AI[MV
freitag	P^EFL=
fresh	=eLO8G
freya	f@>=>H
fri	G'#["i
fri dec	TB=IAa
fri feb	I?C^;R
fri jan	T?=J>^
friday	a<b'"L
friday december	S?W>=O
friday february	FNaEC;
friday january	NPN@<W
friday march	U@Z@DK
friday th	V?U@FL
fridge	?9OI;c
fried	KOOaOC
friend	CF8Si>
friend .	]LCE>K
friend of	7C/OcW
friendly	aJC?OJ
frist	]V.H8I
from	-I=Jia
from $	576RiN
from .	L4Q6Ff
from :	@XFVLL
from account	>SZJJM
from all	XAXQA=
from am	:@B>Ci
from april	:VME0Z
from date	A@GIMd
from dec	VPHVE@
from december	QFN"VT
from feb	=JSDWT
from february	DJ5?aa
from january	GOS"_D
from june	<SGCL^
from mar	Q?SA[K
from march	P4?PM^
from may	9IYDTT
from me	UKDZF=
from midnight	B@HDDc
from monday	=EHVMa
from mrs	@DLaZC
from nov	?ASUZ?
from november	7=eQ@M
from october	EA_@GK
from our	>QUFVK
from pm	9?EB?j
from r	;P@EaG
from september	P=TWHB
from sunday	<AXXDS
from the	ZM7;6_
from then	JaB?Q9
from to	DO*EJb
from us	Q?TQKO
from you	VcBB?B
from your	[L"l"B
from £	/V5Lo1
from ⏎	:_@Q9M
front	aCR;@S
front and	SSAPV;
front back	dG@@DC
front desk	ISVA?R
front tyre	@?GFBd
frozen	WJZ@CD
ft ⏎	DVKaL@
fuel	XEQ8]2
ful	F@FMIa
full	=RDaGJ
full .	2N@ZEa
full amount	gHD:BC
full by	e=L6R<
full days	NKC[G>
full fibre	B>HGaS
full on	JE>]MM
fully	1FChSE
fully insur	QBJJ]@
fully paid	:OHe?;
fully settl	@LFaND
function	PL@FDZ
fund	XMaE";
fund $	aDFUA9
fund .	[I89FZ
fund hour	aLEFMD
fund in	UGDZJ@
fund ⏎	77jH>O
funeral	_<1aR4
funeral director	gD:HJA
furniture	=LWAGa
further	V=Ba1K
further notice	_AB=BQ
further to	>ASaJP
future	O>IDVX
fällig	QB?Q+Y
fällig .	dW22F5
fällig am	R2AY8K
fälligkeit	NB7YCQ
février	MT"4XS
février .	E[%FGX
février au	@^GDX<
février à	R7@<@a
février ⏎	UR@>UH
füllen	@PDFIa
füllen sie	@PDFIa
für	ZTF(LA
für das	bT6?D:
für den	VO=S>K
für die	RKO2;V
für ihr	>CdFI?
für sie	=Y@BXK
g	>Q9GR^
g .	TL<CNW
g ⏎	1QRJNX
g'day	9[R9NR
ga	aLBD<Q
gaat	T<;aY7
gafa	AABDbC
gal	e;7CP7
galette	I:6SaI
galette des	JB@;XV
galway	VJS>NJ
galway ⏎	PDV@OO
game	N^74UB
gap	Z]??F=
gaps	R=EKUV
garage	PV0M3T
garanti	W>BVHT
garantie	7fX7;2
garden	XCFG=W
gardener	WO?UD>
gardener ⏎	QRAVG?
gas	NS3KGX
gas bill	cKLBO@
gas main	IDKMHa
gas safety	I_>=CM
gas used	aLKFNI
gas ⏎	O]AVA:
gate	T^G<KB
gate .	UYQ=8H
gate code	a;GSDN
gate on	NNVE?V
gave	>XYBCR
gave on	BEDGDb
gave us	DPU@RS
gave you	>fGIH;
gavin	BO@aJC
gaz	P9>S@_
gb	DaH>RF
gb plan	MODZJ=
gb ⏎	GbFEE=
gbp	T@ISa=
geachte	XDL5RK
geachte heer	FSS@X;
geben	^N8=EN
geboren	FOW;;S
geboren am	>RQA@W
gebühr	_;<WC<
gebührenbescheid	cD<@CA
geehrte	9MVTIN
geehrte frau	;JYVKJ
geehrter	TSCQ6J
geehrter herr	TSCQ6J
geen	O936Wa
geeta	BEIBLb
gegen	]AK>W6
gegenstandslo	MA>_H>
gegenstandslo .	MA>_H>
geht	X<Q=HT
geld	f1LK>3
geldig	7d:8X7
geldig tot	;a>=[?
gemeente	GSFV9Q
gemeindesteuern	YCUDF>
gemeindesteuern ⏎	YCUDF>
genau	R]?EG?
general	5c8OKS
general insurance	?_YEHA
general meet	>GGLKb
generat	T[=UI:
generat receipt	DEKaM@
gennaio	V=VRE:
genoeg	_U;;B>
gent	C@B_ET
gentile	DQ6L<Z
gentile signor	=QA=C]
gentle	_QGGK>
geprüft	P?QWH>
geraghty	[@XGMD
gern	Ia=VFD
gesamt	dC<>CI
gesamt €	eD=>CB
geschlossen	O>?FD]
geschlossen .	O>?FD]
get	@7a,v4
get $	>AaHX?
get a	EENLf?
get from	bEDEFC
get in	?>XD>_
get it	cLH8?C
get on	;T]BW<
get the	AVT0aE
get them	A<TFVT
get to	Q?FJJ]
get £	?2i9[@
gethin	>PIXHT
gets	lGD2H?
gets you	PZSFB=
gett	;]U2QI
gett your	GaLLMA
geyser	SDEZJ>
gezahlt	H?_=@A
gh	>]KQJI
gibt	F=:=Za
gibt es	;EBC[X
gift	"l8X@B
gift card	-cHOLH
gift voucher	<h<<;?
gilt	>b7;AV
girl	b/1Z6=
girl hostel	V@?aG?
giro	U>1ZDO
give	NjB?<G
give it	>ZPQ=P
give me	;VDSFV
give the	O[CK?L
give us	;gHJF>
give you	]FT3[3
given	L^4BLN
given name	DkHEH<
given out	W_GDG>
given that	@GFLMb
given to	H?<?bP
giving	<B]>VW
giving you	H[WDP:
glas	QRU=S?
glass	N68=Pf
glycin	M>UP@O
glycin ⏎	I?VSBP
gmbh	HJGM@a
gmbh ⏎	JK5O@]
go	_P2AWJ
go !	WL7Z?<
go .	LM6SZD
go ahead	<OBaZ>
go back	RHR<VL
go by	YXDJS;
go in	DTVGY>
go into	U?TFUC
go on	N[.EKP
go out	GGP8VU
go to	NDNE7_
go up	TWI9RA
go ⏎	<EEXRZ
god	S@?WX?
god bles	MACYZ=
goes	K3iINA
goes back	EBZ5[F
goes from	8:=ZCd
goes on	0ORaEM
goes out	^;LLCL
goes to	s-[(0,
goes up	7D^PUK
going	DgX<]"
going back	>AcFEC
going to	]LLOF:
gold	VH<QOI
golden	TLAPY:
golf	Kb<QA7
gone	/aJOXG
gone .	;HNX=Z
gone by	BdFHI@
gone on	@]FHRB
good	<j=LJ@
good .	EbGCEH
good and	Y@INNU
good for	/n:3UC
good on	]RDGE>
good sold	IKLkM5
good through	8Y<O]B
good till	;NIGZR
good until	>g61JH
good ⏎	?DXIM[
gorse	?WQBDX
got	AJUd)J
got a	SI7:PY
got it	Q<9d@6
got this	?T^KJB
got your	INEa9O
government	:TBVIT
government of	:a@PEO
gpa	FCKHMb
graag	b=:;?R
grab	>]==_A
grace	oJ6-8<
grace .	b?JAKF
grace are	b@FFMF
gracia	PM=[@;
gracia por	;RD_GD
grade	dCTM88
grade ⏎	X=PMCN
graduand	aFBAMF
grand	I/FT^O
grant	7df4K4
grant .	Jd:?CE
grant on	MWXEL@
grant ⏎	IaRFH@
gras	W<8HUU
grateful	h?@CJ>
grateful for	aHGGLB
grati	)JC1jJ
gratuite	;<C=Va
grave	V_ACG=
great	OW5VOD
green	Oa*MN@
green ⏎	@BCOR]
greenhouse	W@NSIM
grey	9GRS@^
groet	I]O9?F
groetj	X99=>_
gros	D@k>=E
gros pay	?IdHL=
ground	a>+=N[
ground rent	p878>7
group	SP*I6]
group ⏎	c;>?HT
grow	TH?XS>
grower	:Bc>@L
grown	W9S??T
grown ups	S@VGEM
growth	CGCELa
grundschule	V>@ACX
grupo	Q>?CZR
gruß	Nf8>D4
gruß ⏎	EcACI;
grüße	=X:aCI
grüße ⏎	<BI[MU
grüßen	?UOAJU
gst	T7<pN(
gst $	QE?SY>
gst %	OQIbJ7
gst .	WIJUM=
gst :	GDJjL<
gst id	FKLnL3
gst summary	CIKdLD
gst ⏎	U9DTRP
gstin	JOI>Ma
guarante	6X;PNS
guarantee	;g51:T
guarantee ends	D_HGH@
guest :	KD@SJU
guichet	[UDBI>
gun	R[AZF<
gute	5JTS<Z
guten	MSKQ7J
guten tag	MSKQ7J
guthaben	%6qS;5
guthaben von	>GaFJI
guthaben €	6@]ZB?
gutschrift	8=f>@F
gutter	H<:KaN
guy	cQDEF?
gwen	=GSM=^
gwen ⏎	@UXTN@
gym	RI@?]>
gültig	'm)*P?
gültig ab	A]BC@O
gültig bis	;a;>U2
gültig vom	:a<:S9
gültigkeit	=d=<GJ
gültigkeit .	AaA?JN
h	R"JL6f
h $	IZWTF>
h .	U7NJ,a
h in	KFFVX?
h on	WE?UJM
h ⏎	I=K03p
ha	I1bY:=
habe	[>=AFY
haben .	JQ<XDM
haben sie	LF_8BK
haben wir	HU3JCX
habitation	RR=;DW
hacer	:<^YA<
hacer nada	=B_PD@
had	[H6@TS
had a	PN>CUN
had been	RQPSG?
had no	aOFBEB
had to	@E^GGN
had your	Z6U9VH
had £	]B;FJU
haddad	EVF?HZ
haggi	@GDHaO
hail	?JaEGR
hair	Z_GFF8
hairdresser	aBA?BP
halben	@FADc:
halben prei	@FADc:
half	q";Jd(
half $	jGEAE<
half hour	FOC[V@
half is	aHEIJE
half now	VDFGY:
half of	XDJY=;
half off	@BHGb@
half on	QCY=BM
half price	E?32s+
half term	YG:QV?
half was	dHACFB
half year	e58<?X
half yearly	]FUAD=
halfway	<Y[GC?
halfway through	<Y[GC?
halifax	SPQ?IO
haliford	YPDDU?
hall	TJI48a
hall .	Y<Y:AH
hall ⏎	]W4=EJ
hallo	M]UP0"
hallo frau	>QZTFA
hallo herr	Va?EI=
halv	^DC=ET
hammer	UJQO7E
hamper	;@R=XZ
hand	^REF4H
hand by	^TDKM?
hand in	RW;AJQ
hand it	BBbW<G
hand out	U:J>@]
hand over	_PN>AB
hand your	A_TCD;
handl	XC>VEC
handy	NXW>B>
hang	@YOT?O
hannah	>KR9C^
happen	eF?E9J
happy	GdPO)F
happy .	eCCBF?
happy birthday	AbB?;V
harbor	@@HSM^
harbottle	@CU[TA
harbour	>aFRO>
harbourmaster	W=?XD?
hard	aJ<?BO
hardship	ZIHWJ>
hardware	JDA_W;
harrow	?LDDJb
hartley	YYCEI>
has	GIJm%L
has a	E3P7Lg
has already	R2L7Bg
has arriv	@C]VKB
has been	68Ou2L
has chang	Ja@VIF
has come	>CKYSX
has gone	9c;WE@
has not	aKN7HF
has reach	>HDVZP
has set	KEWWJ>
has to	kU8%/E
has your	>TBaM@
hasn't	daA/9-
hasn't been	[^:<B;
hasta	XT.?VH
hasta el	TU6DNM
hat	S6Ta2:
hat sich	NDD]F?
hatch	Z9FWDM
hatch ⏎	T>JZJJ
hatchback	ZZN=B:
hatchback ⏎	SaEFE>
hate	Ld<;M5
hate to	LeCBD>
hauptuntersuchung	Bc@EF=
hauptzollamt	^A?=JS
hausverwaltung	M2dM91
haut	NQ[GK=
haute	DbGFG<
have	JUO=?T
have .	FS^FL:
have a	UQ%RAT
have agre	>IaKLR
have been	)TQfU<
have coverage	CaELMC
have gb	=JCFUZ
have gone	=fEGH;
have had	OY?FIQ
have it	UZQ+5D
have left	@e?EF=
have not	d@BEFJ
have noth	=QR^L=
have paid	QCZ9DO
have receiv	G=_CFM
have that	_MHLH>
have this	cR@?F;
have to	IXFK@R
have until	]P:LT9
have won	>GXF[D
have your	^9C=GX
have £	J;Y@@Q
haven't	Y]60IL
haven't had	R?DCZQ
haven't paid	aDDKLB
haven't used	@VIK@W
having	KVJN;N
hb	UJIK>R
he	P;XP,T
he is	Z@DCFW
he'll	,JQT>_
he's	UCT6:W
head	]W?LH7
head .	aDAAV9
head up	If@A;:
health	>XH2%f
health care	C@G[JW
health coverage	?TZHMI
health form	L9<>Dd
health fund	H>WVGN
health insurance	McEFL=
health medical	MM:CH^
health plan	XJ>@IW
health ⏎	UQ@?GS
hear	5ZBNVU
hear about	=?MXIX
hear from	D[@5LY
hear noth	=aWHH<
hear your	@VJMLW
hear ⏎	@SEJVQ
heard	FaL7KG
heard from	L_R<A<
hearth	OIB?WU
heat ⏎	^OO@F=
hebben	W9<V>P
hebt	EOKX=N
hectar	MFa@LE
hedge	KRBY@R
heeft	JHKV3T
heer	>RR=XM
held	G1O)aZ
held in	=?BGVb
held on	7<R=Qb
held until	Z=B=]:
hello	@XWO'N
hello dermot	OHTUM@
hello mr	VKU8DL
hello mrs	:Q[WH@
hello ⏎	R<ANC^
help	VPH3WH
help ⏎	ZHQ@GA
hem	=TV@AT
hendrick	B@Y@FX
hendrick ranch	=E]DHQ
her	ZO@J;L
her by	<^HKDO
here	gGN"V=
here .	[RJ5R@
here by	n;7@E7
here's	f+N-^>
here's a	T?DJ]B
here's how	ZAZ<G?
hereby	GA<BHj
herein	E?RRN]
heron	HMO?TS
herr	Q]OA"?
herr adomeit	A^SEH>
herr yıldız	ZH;@GU
herzlich	<?GEJd
herzliche	R@DZKJ
herzliche grüße	R@DZKJ
het	aIH:"U
het bedrag	b6X2>4
het niet	aFFAID
heur	aCHDJD
hey	NaGUC9
hh	;TRZKG
hh ⏎	CUJYO?
hi	aLLS"J
hi !	Ka>U<<
hi .	@JF]JM
hi all	bLAACH
hi anneli	T_2C9M
hi bronwyn	@RSXFC
hi its	R?BRHW
hi margaret	PE>aKE
hi priya	D?HFKc
hi tanvi	eB?BA=
hier	XKLYM@
hiermit	NV;>CV
high	PB=BU[
high commission	USOOH<
high school	H<ESG^
hija	PTW?J;
hill	]//?TY
hilux	CPM^L>
him	UBJK6T
hire	i['+K6
hire of	aUFFI@
hire £	lB>=;7
history	K@:ZFY
hiya	KXPTM8
hm	COJ4Cb
hm revenue	HLL=N_
ho	?^EV?I
hoa	G>GXF[
hobart	RP<=XF
hoeft	)'Rd9V
hoeft niet	:3:aEX
hoeft u	@=E_GL
hoekstra	L[<a@5
hoekstra ⏎	:]>^C8
hof	UQ?GW;
hoi	T>:R=W
hold	N@YDGM
hold .	D?E[OV
hold a	KJ:aFQ
hold and	>CKEOd
hold for	AJCEEa
hold it	T@Q@TM
hold until	HWGJV@
hold your	hMI>>0
holder	7aV<0N
holder :	?eMM4A
holder ⏎	=<aEBP
holder's	GaWJN?
holder's signature	MbOKO?
holiday	O4lCH?
holiday .	[6Y9?O
hollin	F=?EIc
hollow	^CLR9A
hollow homeowner	UFCXK?
holloway	CaTFM;
holy	DBJLJa
home	V:7PPV
home .	L2U<8a
home affair	E?KJKc
home and	_QFFJ<
home in	7UUZ@L
home insurance	@]IYN9
home january	MAIH@^
home loan	USW>H>
home on	^F:<@X
home ⏎	aH,T3R
homeowner	VSEUa%
homeowner association	^@NTC3
homestead	?QZDUG
hon	^L7N:I
hon .	_M8I;J
honda	MEA8Hc
honour	X[@BE=
hook	P]IJH@
hoov	CZJYF@
hope	RBWG1O
hope the	STJXM?
hope to	>IWCFZ
hope you	>OXDLW
hoping	]E?VB=
hospice	[?I=@W
hospital	M62a'a
hospital ⏎	Z,-P:X
host	PbA=B<
hostel	Z8TT=6
hot	6bO@QE
hotel ⏎	N9X6WW
hour	DUa-JN
hour .	HWQ>@T
hour free	Ca@>TI
hour of	LXXEV5
hour £	fJA>I?
hour ⏎	cKODDA
hous	MHh7O:
house	QSJ?Z@
house .	HQ3MZK
household	M8M3R]
householder	=>DF_T
householder ⏎	CCJKb@
how	WNQ>BO
how many	ADFLIb
how much	ZJ?YJ9
hr	3Za)TI
hr .	GBFR^@
hr shar	>]SFH@
hr ⏎	EMT?UL
hrs	JGX1<W
hrs ⏎	OFa<AL
hst	_CG@RC
hst $	aFHAGF
hub	cJIBK@
hugh	;^FJKQ
hugo	C=W>Ca
hui	R>;RYN
hui min	O><SYP
hull	D[DRS:
human	@LEFH_
hundr	<8L^<a
hurry	T6M=c2
husband	>cDGKD
hut	TP9Z<G
huur	T8?SDV
hx	<ZSCHV
hydro	_D:MI<
hydro ⏎	YG?RJB
höhe	O>aND>
höhe von	O>aND>
i	fOIL">
i am	=JVBC^
i can	HaGII?
i can't	]SGED;
i certify	JDLMNa
i come	f<>@G>
i do	aX@BB5
i don't	]RFHG>
i e	aH8KT4
i got	[CG?KT
i must	E^UFK>
i need	aRBEH;
i owe	7HfADE
i shall	WZIJL=
i will	PIW<HO
i'd	iHH45?
i'll	L6iFD<
i'll be	aGBJFC
i'll put	>BcGFC
i'm	aB_I"3
i'm afraid	N[VGI;
i've	VDJV&R
i've been	@cIML@
ia	FFNKOa
ib ⏎	HcTKL;
iban	W5S.@Z
iban :	TGH@MX
ich	^O:D1O
ich den	BdCDI8
ich die	N?B[DO
id	8TFN;c
id :	/<JMEj
identification	=SB>B_
identity	;O;;A_
identity card	DFCBEb
if	aZ*"aP
if a	:MW]MQ
if any	CMIU?W
if it	MM]A-L
if it's	QcB@A9
if not	_?83]9
if noth	VTVCH>
if paid	fA;<OA
if payment	aNMIPD
if receiv	PE@BJa
if that	ZNR=B>
if that's	X<CCE]
if the	^V7G1L
if this	s2,1?G
if we	Xb<;M:
if you	8d;"fV
if you'd	FQD0Ia
if you're	]K?R+J
if you've	GK:aW7
if your	J?NKXS
if £	[ECXH>
ignatiu	I=YB>Z
ignore	?-?pS(
ignore if	bKG?MG
ignore the	.>:sF6
ihn	VXE;CG
ihnen	7;iNKO
ihnen am	ABYYK@
ihnen bis	7>i<E=
ihnen €	8@fBJE
ihr	/b_6EQ
ihr anteil	Q>NWG?
ihr konto	2?m:A>
ihre	DaUF1G
ihre bestellung	A@YRFS
ihre kündigung	6h:ADJ
ihre vorauszahlungen	UDW?IC
ihre zahlung	V@AWFB
ihrem konto	X9WO@7
ihren	HBU1SX
ihren gunsten	9FdFHD
ihrer	+WQVQG
ii ⏎	VMS=JG
iii	K?FWMW
ik	_@=BAS
il	VS@B;R
il .	E9SV>U
il aprile	N?AVHS
il ne	;ZB>YJ
il reste	]RC>H?
il sera	8JS>XU
il tuo	>aDUC:
il vous	UYHJK?
il ⏎	R:NQ<S
illnes	D?XGMa
im auftrag	CZCZK9
im vereinsheim	[ARC?@
imag	@DGGKa
immatriculation	DaICIC
immediate	@SLLLa
immer	P<QQAS
immigration	MB92Ch
immunisation	C@GGFa
imogen	?OaCCJ
impayé	cEG?IB
impfung	B@CCF_
import	ZZ@FI<
import vat	aKBHKC
important	LQ>@T]
importe	b)FV3:
importe :	aAM:B>
importo	J@TWB@
impos	eLF?MF
impound	[CBXC?
impôt	UAQ<CS
imran	U@U@UJ
in !	HC_SE7
in .	V=<XSK
in :	a>EPBG
in ?	OCUG[;
in a	VE;MWJ
in accordance	ACMLNd
in advance	gP8J@7
in an	cM@ES9
in and	_F-YBH
in any	6QBHaW
in april	DaIJL@
in arrear	k<6;FC
in at	HV7:IX
in before	_>?QOK
in bremen	J?YDET
in by	l;<CR<
in case	HaMONB
in cash	CQP^C4
in credit	G1cYC7
in days	YMG<VE
in de	4S3RUR
in der	L>QEB[
in die	M];CGL
in effect	JaONO>
in england	=ILJOd
in february	4LSPIU
in for	GUE6FZ
in force	>f;<?H
in four	WEGYI>
in full	:LIj7C
in good	XF?EEZ
in hand	NU@YF<
in höhe	O>aND>
in it	aZ?AB:
in january	d:7:NQ
in march	@aCVFH
in monthly	Q?U;KV
in my	_C;=>U
in october	]?LCIK
in on	47GjQP
in one	kD9O<6
in our	RBW2UH
in place	@RGHXS
in re	MCZ>HH
in solidarity	F86aBX
in store	GC??aS
in the	N7I:Ii
in them	OQU@AN
in three	R=RYQ9
in total	bBBKI>
in two	VTR5N>
in with	=[VHW<
in writ	-T9A?f
in yet	^UCD@@
in your	"R{,[?
in £	DBN@UX
in ⏎	ZECD<a
inc	F7MLYV
inc .	I@NMF^
inc gst	ABJLaE
incasso	W9<[@J
incl	Z>=aQ<
incl .	MC@aTD
includ	LWHOX4
includ .	TYQ0Y5
includ a	]FIJX>
includ in	EL[aJ7
includ ⏎	?[HKUG
include	U?EGXQ
inclusive	=NHfKF
inclusive gst	JKMbN>
inclusive of	FLMbNH
income	F*TJI]
income tax	C4LTF_
income ⏎	BBMGKf
inconvenience	=DZHLa
increas	TH=ZJH
increase	3S[P@R
index	<VAWEX
ine	?OB=Fc
infant	?A[FMU
infirmary	O;IFIa
infirmary ⏎	R>JGM]
info	8SAGWY
inform that	VZHIL=
inform you	<OMEZT
informamo	RY;QC=
informamo de	RY;QC=
information	1<0PEx
information .	K@HOL_
information only	>EAYL[
information ⏎	F?=;Hk
infringement	LA;dH9
infringement ⏎	EC?bJ@
ingrid	<PYJUP
inkl	P<@?Ga
inkl .	P<@?Ga
inmobiliaria	ASA_J=
inner	PX>U?;
innerhalb	YD@CHS
innert	YCUDF>
innert tagen	YCUDF>
inps	O@a<E=
inr	VDH@NZ
ins	EIT?]F
inscription	XQD?X;
inside	Ba6UPG
inspect	2]KN>W
inspect on	?WWCIK
inspection	FYK/8[
inspector	?a>>@V
install	B[=9^D
installation	D9T>YY
installer	CW]AJ@
installment	k3*X=(
installment $	^A:UC=
installment agreement	ZB@XK=
instalment	u"%d:"
instalment is	fB?ALA
instalment of	T00aM<
instalment on	dFA>LE
instalment £	LBY>CQ
instalment ⏎	cC>IB>
instant	B@VA[E
instead	2BLQMc
instead of	4EOMU]
institute	W;ZDLH
instruct	eB@>I@
instruction	=^NRAF
instrument	GBIFNc
insur	Gs7'K4
insur .	PLLIY@
insur :	3a<>HV
insurance	CpN'EH
insurance $	M>Y=HW
insurance .	>VHITR
insurance :	EaLIN@
insurance and	EFDELa
insurance broker	IV?RV:
insurance paid	VDSML>
insurance policy	@^HGLK
insurance renewal	EdNLO>
insurance £	WOUKJ@
insurance ⏎	=d[:0E
insure	>MML[S
insurer	Dc+T9H
insurer has	W@HUNO
interest	gC_"<E
interest $	[;V<HJ
interest %	SQWHJ>
interest .	cPAGC>
interest added	BHD>Kc
interest at	ZWFGD?
interest free	ZXECS;
interest of	aAW<H;
interest paid	AEECLa
interest rate	aV7NGD
interest runs	iD=FH?
interim	QD^BF>
interim dividend	?F_GHE
international	JO9YVD
internet	XXU/R=
interruption	HBEBGa
interruption ⏎	ADHEHa
interviewer	A@DJCc
into	>[m"A=
into a	TRNCN>
into the	GWR6GN
into your	'9y1=/
introductory	;[EEZ>
inv	X7Cc84
inv ⏎	fC8LD1
investment	8K:BUd
investor ⏎	HD_BD@
invit	7;T>Rc
invit to	A>GJV]
invitation	K9;9cP
invoice	m%#r2-
invoice .	==SPXY
invoice :	aCCYI5
invoice date	mP2"DL
invoice dated	@JYWNE
invoice due	8D<iD8
invoice for	g<9SC4
invoice inv	UHVJK?
invoice no	X;;IIW
invoice number	PCB<J^
invoice of	aGGJJ@
invoice receipt	AMJaKC
invoice ⏎	oA1M>?
inès	;OWP?O
inès ⏎	DS]?GA
iqbal	OZOQF?
ireland	ULO?SJ
iron	UF>Y@M
ironbark	@NLQYC
irs	QD@JL^
is	PSJN'Z
is $	TPa>I2
is .	O6N<<e
is a	OSHV=L
is about	BeVFF3
is added	d@PJE3
is all	XF=aC@
is an	>XIP=U
is and	Q=EFZS
is approv	T@QEMV
is at	a>8<ON
is attach	BYPaE8
is available	bLLLL?
is back	<UEBYN
is being	*Md7VM
is book	HO4<>_
is by	YDQ>FO
is cancell	;DDeLB
is chang	DN=bEC
is clear	hCA<I?
is clos	5T9d@L
is coming	NNQ8SO
is complete	<KYWDM
is cover	TK=CLa
is december	eECDE>
is due	A<]:&c
is effective	@Q[HNN
is enclos	VG9]KH
is expir	TXFAD@
is february	dMI23I
is finish	?QD_H?
is for	<DKYF[
is free	;864[k
is fully	<JDeLB
is gett	HZ?ESN
is going	RO_@>5
is gone	=RUVCO
is good	/p:84E
is held	=BDR[X
is hereby	<PEIL_
is in	=NZKGN
is includ	FH]UF:
is january	G>W:RV
is lost	Md<==D
is march	Y?>X>I
is more	?VLKM]
is nearly	@kL:L-
is need	GAY[@K
is no	APaI;P
is not	:RNbHM
is noth	*4_SG_
is now	H+I]:W
is on	E6O@aU
is only	GiD@<7
is order	VER>HN
is out	aTD@MB
is over	Ii=8O.
is owed	;CTYHO
is paid	LOLK?S
is payable	;=^N?a
is r	]B;ZH:
is ready	P276>i
is receiv	f?>=KE
is replac	XEJ@JU
is request	_EDSM?
is requir	HK8TFY
is right	<LXCFW
is set	CPC>D^
is still	aPK,7S
is switch	DbI@H@
is the	CeHK<I
is therefore	<TZDGN
is to	Y;RD7V
is up	I_/QLC
is used	QU>XJ@
is valid	5l@R@7
is verwerkt	@=VVHV
is very	?[ETKI
is wait	<@WERW
is what	aS@BL@
is withdrawn	IB@cF@
is your	)[l4T8
is £	~"<C+:
is €	o<8:D8
is ⏎	T=?LHZ
ish	PK@>PV
island	L>B@]N
isle	:WZRFH
isn't	NKZ"@S
isn't a	ECA@Gb
isn't here	aGDJLD
isn't paid	aIBEMD
isn't there	;FdIIB
iss	FaILJG
issu	HaCKH@
issu .	I9>aGS
issu :	@aI?IS
issu at	JBKKOa
issu by	KUX>KI
issu for	6UADaJ
issu on	QYR:DF
issu to	UNFEW@
issu ⏎	V[;P>?
issue	Ii*?@I
issue date	Z_A4FE
issue feb	IaNNM@
issue of	9P@SVU
issue ⏎	LgFAI4
ist	LNOd":
ist .	WJ@DHU
ist am	[=']=J
ist bis	OYK?CK
ist damit	<APaE>
ist nicht	CT/aDI
ist ⏎	>UIWMO
it	d[Y<">
it !	T@>Q<]
it .	EcKH3E
it :	^QA>HH
it ?	ZOQ=E?
it again	F^L<@M
it and	aWP99?
it arriv	eF=AKH
it as	AESaK>
it at	PVWBS4
it back	,V^REM
it before	bTC4L-
it but	[KACX=
it by	c5P+)X
it came	:MdAE>
it can	AVM;^3
it can't	>WVFHJ
it come	_JRCE=
it could	eDAHJ>
it does	8T_@IO
it doesn't	J?UZHR
it february	dDCEE>
it finish	9JB>@d
it for	>eE<RK
it goes	KO_N2>
it hasn't	QaPAE?
it in	RBUR&O
it into	EX_@K9
it is	OXE"AX
it isn't	<Uh=@4
it look	a=DSG@
it now	=EE=Eg
it off	aK=XA:
it on	I@aX'A
it once	PTYKJ@
it open	@VHHSN
it out	JIMW;P
it over	IU[EE>
it right	SRWHL<
it run	>R=DJa
it should	L=cBC?
it so	hH9=DB
it the	UM@KBU
it through	bMAACA
it to	]F[>'I
it until	KOU:MN
it up	aLS+>N
it was	G@N]4R
it will	9DN[PY
it with	WRa;C4
it won't	MNM7Fa
it'll be	W,f-M?
it's	QhD1B=
it's been	;PS?WN
it's due	UWUAH;
it's gone	?OCDTY
it's the	H_GH@J
it's your	@I[WO@
it's £	UQP>Q:
ita notice	YKXBO<
item	FDTZ3R
item :	IFZYI9
item description	dUMCO9
its	C_ZE)I
its door	C?EFS_
its end	>eGKE>
its way	HOkF7(
its ⏎	AFFJFb
itself	^H*Y1J
itself .	QYFTB;
itself and	F>JVN[
iturralde	AaY@G=
iva	GB=WC[
iva %	:FEXHa
j	QLOC>S
jaar	4Ta6>O
jaarabonnement	W];=C9
jab	AI8S=X
jab is	C@HZJX
jahr	OYD28U
jahr .	>aBBFS
jahre	=XDE@Y
jahren	?WCHIU
jahresabrechnung	VDWEG=
jahresbeitrag	q;47=3
jahresbeitrag von	bDEEE?
jalan	?DFtI;
jan	Z7@a=G
jan $	X>QQ:-
jan .	^DRC>E
jan :	R1AW:W
jan ?	dDGDG?
jan am	C=[;:]
jan and	:FFYZP
jan at	T7I8M]
jan is	NR=aD;
jan jan	GHY5JV
jan mar	gEE<F?
jan so	D86fAN
jan to	I:I9aL
jan will	VF??K[
jan £	HAB]R?
januar	S&Q@YU
januar .	Z3HSNI
januar :	Q[>BRB
januar auf	CBaFG@
januari	H:Z@MQ
januari .	ENZX<7
januari op	9Bf>GB
januari tot	Q@SAZ>
januari €	7Q^ACO
januari ⏎	Y?JR@=
january	N"RG^[
january !	CGIIe@
january .	X2YBEP
january :	T7HM6a
january ;	TWEG;Q
january ?	oAG76;
january am	@BCGCb
january and	H;BBbV
january as	@PKSCX
january at	HJ57Qb
january between	<@RCH_
january by	B8HZXP
january february	>HKFWY
january for	KOR=a1
january has	8QFfH:
january if	W@>@;^
january in	UA=:@a
january january	CDDHCe
january no	<?BOZV
january on	;UAXXL
january or	T<8ORY
january pm	S>>>@a
january r	XHBYF=
january so	X-*SaF
january the	O.>U8a
january then	XDSDU?
january to	)MSEcM
january until	GBJLIa
january was	<EOTC[
january whether	E?SGFa
january won't	?GFaMC
january you'll	<VZIDL
january £	a9LS7E
january ⏎	@<L=Of
january's	LRY?T;
janvier	D/B[XS
janvier .	JLBa'I
janvier au	C<;7_U
janvier sur	XD?UFA
janvier à	_GC@W:
janvier ⏎	YG3IOM
japan	WUNHJ?
jardin	WTC=W@
jaya	AHIdJG
jaya ⏎	FLMlL8
je	;[T<;U
je hebt	=UUWD=
je hoeft	?>?dG>
je kilowattstunde	@YDGJR
je vous	[<V<EQ
jean	RLZ@CG
jeder	?MCGXP
jeevan	V=QWMA
jersey	aGELJD
jeudi	ISV;CR
jl	B?G>If
joan	@@M_DS
job	POVH0M
job .	:OY^J=
job :	HLR>?[
job sheet	aDFUJ<
jobseeker's	DP[GL@
jochen	@CHDKa
joe	aJBGBD
john	<JCAFh
john smith	BOL@Na
join	&7O.lZ
join fee	G<BBd=
join the	>IFHaW
join us	@QOHHY
joinery ltd	MIWWH@
joint	<XSAEU
jon	BCEBGa
jona	HY:[>G
jonah	aHEHDD
jonna	XUT:E4
joseph	?;XGGa
jour	MG0HWR
journey	CLY<AW
journey .	O>HEG^
juan	BBEBHc
judg	;@]>B[
judgment	L?E_DN
judgment ⏎	NKFaL@
juin	:]?A=R
jul	[CU0AU
jul $	XKVFN@
jul to	aOMDOE
jule	T>DCHa
juli	9WOQDP
jullie	9Q@?Ab
july	NILJ"Y
july .	[,RK2U
july to	a=WK?=
july ⏎	OOCM8X
jump	@RDGXT
jun	QdG12N
jun ⏎	WO=LFN
june	:K5;Ev
june $	RA=WJP
june .	HU0IUT
june and	LKL<QY
june for	C@CKGa
june the	?UIIM]
june to	@OLHG]
june ⏎	AE<8<m
juni	HN7NXR
junio	XX=<FF
junior	i7FPH5
junior ⏎	aFEDJD
juniper	NN@MEZ
junta	WB@YH=
junta del	WB@YH=
juror	5>XAFc
jury	48[?Bc
jury service	;<UCHa
jury summon	BAGLIb
jusqu'au	BS""bM
jusqu'au .	M?B@NY
jusqu'au décembre	IA@Aa=
jusqu'au janvier	GGB@a:
jusqu'au ⏎	XIFDU@
just	2a9WaE
just to	>aDIDM
just £	@FGHcA
k	5hKG#R
k .	FRW?:U
k is	NSEXH?
k ⏎	@gV?:B
ka	5a=ICK
kaap	YP?=CL
kaap mutual	YP?=CL
kaltmiete	=BYYGN
kan	^S52:P
kann	]<E=AS
karte	?a9QT<
kassenwart	SDBZI>
kassenzeichen	eB=?F=
kassenzeichen ⏎	aE?AGB
kaution	L=b;F<
kaution von	O>^>H?
kd	XZLBC@
ke	U=ZIJL
keene	F@JFJa
keep	L[2CBT
keep .	?=TFYY
keep for	TFN?KY
keep insurance	@]HCES
keep it	XaBC.=
keep the	[SK65M
keep this	;GPYJW
keep using	DMI]N@
keep you	HiSCA3
keep your	SV55XO
kein	aNU8O.
keine	>VENLT
kennel	PR=V?M
kennzeichen	Y>>>GY
kept	IW5Q7X
ker voaz	]DC=DQ
kes	ZCLIV=
kestrel	KFWY=D
kestrel bank	@GWZLC
kettle	T9NM9a
kev	8RBXZH
key	OY-2LX
keys	Po2V5"
keys on	>eIIJ?
kfz	QJOT@I
kg	/NNR_A
kg ⏎	4NUVU?
khumalo	[N?GKP
khumalo ⏎	[N?GKP
kia	6OPPXL
kia ora	7MPPXM
kid	^O?C=J
kids	=H/TbB
kies	NK8W<R
kilowattstunde	@YDGJR
kilowattstunde .	@YDGJR
kind	LPVO6H
kind regard	<K>[EW
kinder	aFGIH@
kinderen	I89<U_
kindergarten	?FILJb
kindergeld	<Ce@B?
kindertagesstätte	bEDFK?
kindly	pJ<I)6
kindly let	g@ABI<
kindly pay	aLK@MK
kindly remit	bBEDKE
king	a=@CPO
kirti	^YAEF;
kirti mandir	^YAEF;
kit	6FJYTR
kita	cU8=C;
kitchen	@RIPa@
kitchen ⏎	6T=;YV
kkk	@@BGFa
kl	ZN6NAK
kl ⏎	ZW=JEB
klaar	:QS@DX
klaar .	?R@DH[
klasse	GQ=>DZ
kloofnek	OD@VGT
km	c?:K4F
km h	b>>PB2
km ⏎	XEIZL?
knee	T??VHQ
knock	ZMG8W2
know	BXN';a
know .	I@UIWS
know by	'V3@6m
know you	?ZVCT<
know your	aP@JP@
kombi	BeDDG:
komen	;=?B=f
kommt	:Sa48J
komt	QQR:BM
konto	J#s7*1
konto .	F5k3>9
kontoauszug	?BBAHe
kosten	VEMC:S
kosten €	^AO:F?
kostenrechnung	XD@VIA
kowalchuk	ISZa?"
kowalchuk m	NE^BF>
kowalchuk ⏎	TT?]:/
kowalczyk	BLY@<R
kowalski	[D@BFV
kowhai	EHB?La
kq	SD?WGV
kr	EDLNLa
krankenkasse	GF_5@Q
krankenkasse ⏎	U>U@LT
krijgt	)NdCQK
krijgt u	;^<RBR
ks	OAIDNa
ksh	f"TQY"
ksh .	P?;]T8
ksh ⏎	d3NAV*
kt	NdM@H9
kuala lumpur	BHKaLH
kulkarni	5=]VHS
kundennummer	JU>=EZ
kundenservice	P]HCI>
kunt	WX?=CI
kurrajong	@aJJDR
kw	@<@O_R
kwame	VEZ:BN
kwh	ZJJ@UJ
kyc	A@AC]T
können	Ea<U5L
können sie	>Y@X8R
kündigen	;k>BE2
kündigen .	=j@DF4
kündigung	(l(G8Q
kündigung ist	@a?BJQ
l	APDK*b
l .	@BYU<P
l ⏎	OP66=_
l'année	LAU:UQ
l'échéance	KBD^F@
la	IPII"a
la calle	A[AWI=
la cotisation	aEI?IC
la cuenta	S?]=G:
la encina	N=<VDX
la galette	_CC<Y:
la haute	DbGFG<
la junta	WB@YH=
la oficina	<bZ@I9
la plaza	]M?@BO
la signature	a@CUF:
la somme	MA?aF8
la sua	LS>SDM
laat	9R<??a
laatste	A]B@GL
lab	NNA<D]
labor	PFB;G]
lad	L@YEWA
ladi	UP:=SM
ladi and	?YKLMV
ladle	<^?AZ;
ladle ⏎	<^?AZ;
lads	^A==<U
lag	PAQVH?
lake	ON5VSF
lakeshore	S;MKBY
lakeside	=MC@WV
lakshmi	ZIBPR=
lamb	GU=A[G
lamp	E?[A>a
lancaster	?G@ANg
land	@RLX2S
land on	=OHDM[
landlord	3cYI0L
landlord and	=^XIL@
landlord ⏎	?_IMLI
landlord's	Mb<:@H
lane	M.;1/u
lane surgery	A@FGJc
lane ⏎	M@J<=b
lang	8Y:G]8
lange	9_B[F<
lantern	>YBQY;
laps	Wk0/N*
laps if	[>GD[@
laps on	Od@EN4
lapse	Dd85@A
laptop	SO9G]8
larch	<a8UWB
large	N6>>YZ
large print	AHJHDa
larkfield	T]PAE7
larkspur	YFG9XE
las	TH<%Ga
las :	:RADB]
lassen sie	R[DHG=
last	PX%SIS
last .	AUEF[>
last chance	@XHDYA
last date	jC:G<4
last day	@RY.aC
last instalment	XC=YJ?
last lesson	NQD>DX
last of	@_EWI@
last one	Z;;];7
last repayment	Q?>TBV
last service	CbJEJ@
last time	KG9[GR
last two	aFAEKB
last until	@XGJGU
last will	?AGHLc
last work	@U^JL=
last year	^T2H5L
last year's	>VD??a
last ⏎	bCGDEG
lastschrift	^A8YC?
late	^%RIIM
late .	S=YBMJ
late fee	OK6[T:
late night	>SIaU@
late payment	[HMQG;
latecomer	PHDX@R
later	gUI21?
later .	R]L?AA
later than	gDP.>B
latest	p"R#@G
latest .	b1a487
latest by	YB@CHS
launch	P@B@]B
laundry	8VF?@a
laut	OC[:DN
lave	8Y?=]7
lave vaisselle	?KCCa>
law	N^M:=K
law and	TXITL=
lawn	AK8^WE
lawn care	EF?[VF
ld	APFHKa
le :	aYBBF?
le avril	N^U=B5
le compte	cGFCK?
le confirmamo	<>?aIY
le décembre	a3RJ*E
le er	^I6J?S
le est	9ABaFP
le février	QP"?ZI
le informamo	RY;QC=
le janvier	BAQS<[
le mai	BM@AGa
le mars	F_P19O
le novembre	]B=QE?
le service	HX@CEV
le virement	<AdCH@
le à	V@BVBH
le ⏎	;KVP,[
lead	P:J<VY
lead to	WC@?XK
leaf	QT:WLC
leaflet	I?CDa@
league	aL<RP9
leak	MYIR>K
learn	T37-eJ
leas	CaIGJE
lease	4y*G36
lease agreement	>_LJLJ
least	RV>=JR
least days	?XJLLT
leav	O>R+MZ
leav us	DKZ<FV
leav you	TXPBK@
leav your	hU33A;
leave	JaOA(M
leave .	AeCDM<
leave begin	<:aCER
leave it	a<PK6D
leave the	BW:@TU
leave to	?aB]KA
leave us	<Oc@B>
leave your	L86^AY
leaver	@WWLKK
leclerc	aa-K3;
leclerc luc	ZOD>GQ
leclerc ⏎	Na;U<7
ledger	OBC_H:
lee	S::T>Y
leed	4ZL<@[
leed ls	HIBGOa
left	BqCC<0
left .	E_37Z1
left :	@h989F
left for	fA;?KP
left in	Z>FKHU
left on	:fLQ>:
left the	GP=aF=
left this	WAX?LN
left to	.LE_=[
left with	OMYCI@
left your	eG<IKA
left ⏎	FhJ:;9
legal	QCG7Fa
legen	;f@EG;
leiden	]?BHDT
leider	Ra3;CJ
leider nicht	=]=CIR
lend	Da>AFR
lender	BS>;Dc
lens	P]@RO8
leo	fABCHG
leonie	SLM?LT
leopold	?WZ>FJ
lerato	SXDRJ@
les	Z<7BRV
lesen	B@@HaB
less	O>aBa+
less .	=BDWaP
less deposit	fH@>GD
less than	8Y[;UF
lesson	b?%AZC
lesson :	bHDCFC
let	=]J<7_
let it	OQ46<_
let the	CHS^@G
let us	NZ[23E
let you	Gh@D?C
let's	cPCCC<
lets	9nM>:0
lets you	>eDFC<
lett	9dECDI
letter	O/"bEb
letter .	_5.'Of
letter of	>B:bDY
letter will	GQH]J>
letter ⏎	C>=[UQ
letting	NVUM@C
lettre	C]DCY8
lettre recommandée	M]JIJ>
letzte	aW==A>
letzte frist	dA?@EE
letzten	>SBEGa
level	FRID6a
levi	Z97UBM
levi .	aJHCKH
levy	f<+ZC:
levy $	YU=P>A
levy for	]@@VCA
levy statement	]KHTI>
liability	XcONF,
liability $	DcLKM>
liable	gKA@I9
librari	JM=UAW
librari ⏎	UOAXE=
library	LCBV<W
library ⏎	a?JP;F
libro	<8T>Aa
licenc	DbHIEA
licence	I|"L8'
licence .	OXEUG>
licence for	>fIFD=
licence is	MOH=GZ
licence key	AcHFFA
licence no	R@DWCU
licence ⏎	Yf9CL(
licens	OX6T7F
licens ⏎	QOAR@Q
license	Pb57LC
license ⏎	<cAA<H
lichtbild	EaGFK>
lichtbild und	EaGFK>
liebe	]LP5'I
liebe eltern	a==CGS
liebe familie	RTMQE?
liebe frau	KZ9@CU
liebe mitglieder	cEDGJ>
lieber	:eZ89'
lieber herr	NZQEF;
lief	BEGHGa
lieferung	O?>A^A
liegt	aJB9@T
liegt bei	XAH>GY
lien	aI;4VI
lien sale	dBGCDA
lieu	MG2ZRL
lieu de	@aEAa?
lieu le	S:?[>K
life	?BSMQ_
life .	@5HFRh
life assur	JT?SJO
life assurance	T@GPMS
life ⏎	:TTQSO
lifeboat	<BSZHW
lift	a/2:Jb
lift a	a9DVCO
lift ⏎	_<HFAT
lighthouse	OB=WAW
ligne	_O;8BN
like	VD%=Qa
like .	L998a[
like to	DY7:8a
lim	WKQL?L
limit	ZSB"[I
limit .	VSA:SO
limit and	F_LNM@
limit ⏎	LJ[<JO
limite	eU:7A5
limite de	V[GCK=
linda	USVED@
linde	UU::AS
linde ⏎	XO:;CV
lindenhof	aB9SGB
lindgren	<?Q?Id
lindqvist	XEEC@U
lindqvist ⏎	EC=TJa
line	KH8?YY
ling	AYZRL=
linge	LZB?T<
link	QDE*bK
link .	KVCCa>
linkway	a@GAGF
lion	C@<<Qd
lisbon	GDU<A^
list	X@"GO]
list .	aX>S<,
list for	J9AOGc
list of	AQ@HLa
list ⏎	>DB=Lb
liste	>FEJLb
litr	J>ENWQ
litre	ML<SSN
little	R9N<QW
little acorn	O;GO>Z
littoral	NFS=WN
living	:O^@LT
livraison	R@X;X9
ll	EGF@Of
llc	VMN6BQ
llc ⏎	QMQ;DQ
llp	UNU@HG
ln	>TEKJ[
lo	MX5P=N
load	T@Z=HN
loan	R?7[BV
loan .	?CHEEc
loan a	fC>=ID
loan date	H@XULA
loan ending	RA:]GC
loan from	EA?XXO
loan is	9EXaI?
loan was	YI<VNQ
loan xx	PAG^J@
loan ⏎	HFQU;O
local	a=DFa<
local property	cD@DME
location	KcGADG
lock	aa+BY(
lock in	JU>A^8
locker	7d98QK
lockridge	XbQ+,;
lockridge state	VU==HQ
lodg	^?RM9;
lodg by	hA:IJ=
lodge	MaL:6I
loft	Q?MR[9
loft ⏎	TFRTL?
log	Ua=;>K
log in	X^C@B?
logement	P:SVBL
logg	X[GDI?
logistic	K7ZAET
lomax	GDLJNa
lone	DSVIY@
lone pine	DSVIY@
long	SF-MSU
long as	PP?>=[
longer	5m7bG*
longer appli	?BIZHW
longer be	FdJHH=
look	MSV5<R
look after	]ZMDB5
look at	'aQLFU
look for	JRa@I<
look out	TB]?J@
loon	[EYGJ=
loopt	3Y9IZ>
lorraine	T>AYJN
lorry	=WBESV
los	NBTH3X
lose	JZ423^
lose you	BeEGF@
loss	K^P@IH
lost	Oj38<L
lost .	Xe68<4
lot	Z;I^H=
lot .	P:RGaA
lot ⏎	h>;I;5
lote	@=ZBHX
lots	a:9=WF
lots of	aFEGJC
lou	=M=^BR
lourd	aGDJD@
love	Q<UKWA
love to	_D;EY8
loved	ANaGG?
lovely	YBLO;P
lover	87A@l9
lover ⏎	?<DDg>
low	R<N9WU
lower	ZW757P
lowther	;UaJJH
loyer	Z<<[@7
loyer de	a@@QC<
lp	8>[KEY
lp ⏎	=E]DHQ
lt	JVM[L@
ltd	^@a?E=
ltd .	YK?FGT
ltd ⏎	W>g>J=
luc	XZJ5>E
luca	QSGZK;
luck	7=[YFJ
lucky	<DUDa>
lugar	CDEBGc
lump	C;_U@N
lumpur	AHKaLG
lunch	MC5DU[
lund	<ADFHf
luz	TPD?IU
lycée	B?CXHY
lyon	;SCNHa
lyon ⏎	;IGTLa
läuft	-m+/9M
m	AP>OA[
m $	bMGCIF
m k	=D@?Ee
m pesa	R@aL@5
m ⏎	JOU^2?
ma	LFA;Aa
maak	cQ?;D<
maand	FU^7>E
maand .	;?eDEB
maart	KVBK.S
maart .	MQHA1Y
mac	?GFCEa
machin	C[HFX?
machine	;S8U;a
madam	@hQBS1
madam ⏎	KWTEU>
madame	MSDD*[
madame ⏎	LS?REN
made	E6_RJK
made .	]I@RGA
made for	@OWITM
made on	5IWZ?Y
made the	X@FYJG
madrid	<X=8C]
madurai	ACIHMa
magistrat	X56WAR
magistrat court	U:9XCP
mahnung	U66b@3
mahnung ⏎	i>@9E?
mai	-G0PWa
mail	?YkN"8
mail .	N>MaH;
mail by	;C^QGL
mail it	O<a;EL
mail to	b:;OFU
mail ⏎	JSa>?5
mailbox	ZOUFF>
main	HV%5Ge
main street	J_D@OJ
main ⏎	BJEGKa
maintain	bG;CHR
maintain sufficient	gC=;IC
maintenance	a=H+4[
maintenance ⏎	LGLDMa
mairie	HK9H3a
mairie de	MM=L9X
maison	?=A=dE
make	iLA:?K
make a	OcIIF9
make it	^;R?<N
make sure	gU:ED3
make this	^@EECS
make your	e<B@GR
maken	Y=Q5?R
making	GK:>_P
malabar	=Z@EJU
male	L@D=Ff
male ⏎	FGJHLb
malerbetrieb	dE?ECF
malik	@]HFHL
mall	@aELB?
mam	@W@>@a
mama	aAT8;G
man	[;A/N]
manag	=TEUMV
manage	_K><GR
manage it	aFIFNC
management	ZH@1QU
management ⏎	QVP>WA
manager	;TNT;U
manager :	B?MKLd
mandat	_U?CD;
mandate	=M9aDR
mandate for	=R@VGV
mandir	eV=BB6
mandir college	^YAEF;
manor	Z=C@ZG
manque	_:;8?Z
manufacturer	=MFOMa
manufacturer's	=QEG^C
many	;L0]LZ
many of	BDHKKa
many thank	G=C^CQ
maple	TU8NTD
maple harbour	TPB?SS
mar	JT";]U
mar mar	IBLINa
mar to	C;RS[Q
mar ⏎	LX,>WN
march	NZ-'^Y
march !	KY7:9Y
march .	Da31WQ
march :	I>9SAb
march ;	OXS=?E
march ?	cACHED
march and	4XH=iD
march at	N4O<;b
march by	<RYGM[
march if	W:EFE^
march is	9NBaFO
march so	W?VBIN
march the	LSS<V@
march to	OK.HTY
march unles	ZZ@EH;
march will	V@Z@W;
march £	]JR>JA
march ⏎	IY"GI[
marco	>PBSGT
marcu	FN;8<b
mardi	M=?<>a
margaret	VaAX#<
margaret kowalchuk	DU?_IE
margaret ⏎	PPTU@5
marguerite	^Q;EIM
maria	HfJHJ9
marina	LQG@RQ
marine	6aADCY
marisol	NaJ5DG
marisol ochoa	:f@DBH
marisol's	JYXF=?
marisol's cake	JYXF=?
marital	SYPFM@
marital statu	TXPFM@
mark :	FbLKM=
market ⏎	]=>BVA
markt	@YEIKS
marri	4EQBDj
marriag	ICLMLa
marriag ⏎	ICLMLa
marriage	J6:XDa
marriage certificate	UB@ZLI
mars	Y^I&0J
mars .	QaR6=@
mars ⏎	PaEEJ;
marsh ⏎	JX[GJ<
mart	E8VMSQ
marta	QI@=Ea
marta ⏎	?LEBH_
martha	=EIWKa
martin	:WC<G[
mary	P@YFHM
marzo	PVKR1C
marzo .	NE4Z?U
marzo de	F]OR>;
massage	:gEBO7
master	^=<VA7
mastercard	b4;^C6
mastercard ⏎	RGJYM@
mat	IA>UPW
match	V3^3HE
mate	EE9WUS
mateo	YN:OBM
mateo's	aTEGA;
material	RFHV>P
maternity	CHi6?>
maternity pay	88d@CQ
math	2JS:[Z
mathematic	O@YAHO
matrícula	NZ>AV;
matter	b+6YMI
matter is	OEF_M@
mattres	?MATMW
matur	A_]?A2
matur on	9ZaBG8
maturity	EbWG:6
maturity .	XPUGG;
maturity date	:[SDIL
maturity value	@SQIKR
maureen	W_W<;1
may	P[,D;Z
may !	NaGFF@
may .	Dj:IL:
may and	;H@RV[
may at	P@GIK^
may be	a:)4Ha
may concern	@<[GMW
may follow	bEG<JB
may have	L]@PFJ
may lead	aJHCJF
may need	HLD@ZM
may not	Q^E?FD
may pay	]CI?KQ
may so	<RWFJ[
may start	@?HIX[
may we	Y;QXG:
may ⏎	@HM8Q_
mayo	NM9YBJ
mayor	5I>A][
mazda	RDAWS>
mazda hatch	T>JZJJ
maître	i>@;D:
mbbs	FBLJNa
mcst	LCU>Da
mcst ⏎	RDU@FU
md	DEE<Gf
mdm	SNTH;N
mdm brandt	SXETI?
me	wJ"DB?
me .	XW>=BK
me a	RI>QAS
me before	]<AAVO
me by	h;,1QB
me on	^@AEKR
me the	?RFYHM
me £	bBCCEF
meal	J<Q>XT
mean	]a>50F
mean you	VPZFH<
meanwhile	XAX@CN
measure	>?W=ZN
measure your	@I[BHR
medical	BQ4GEd
medical aid	SC<VJQ
medical card	Y[DHM=
medical center	a<?OKC
medical payment	IaNNO@
medical record	FGNGOa
medical scheme	SFL;CZ
medical ⏎	E>CXZI
medicare	V>I9>a
medico	=_C;DP
medien	O==KBW
mee	RO:O?T
meer	JC5_@Q
meet	Y,7"Cl
meet january	@MILMa
meet on	Z7<C>^
meet you	?>BGYa
mega	MFEIa?
mehr	1^5]@M
mei	T=1U5Z
meine	a9XAA8
melden	<P<AEb
member	HCa<@X
member :	<B^1A[
member id	@XNAKS
member no	?XHEIX
member of	O:LZCO
member since	?[BFBS
member who	PTTUF=
membership	:l"P"T
membership card	GaKI@C
membership is	JNA8Aa
membership will	?cHGLA
membership ⏎	<[C<CZ
memo	[I:NDM
memorial	Q@VVE=
mend	Y6KG;X
meneer	@VKL<T
meneer de	DPC@IZ
meneer hoekstra	RUBWF=
menu	[;:LQQ
merchandise	?^??@Z
merci	E1N[JU
merci de	a@F)RT
meridian	@HBYJ[
merlion	7XX?DY
merry	?DQc@:
merry christma	OJ>aGB
mes	UVQN>5
mese	HIP=aH
mess	TF=[IA
message	?T;]AQ
messr	VF?ZMF
met	3LIUMW
met by	9J>fLB
met de	PCZ=GB
met december	a@Q>D?
met februari	AWCCZ>
met maart	TKFWH@
meter	k)KD1C
meter .	eCCDG=
meter read	aCT9IK
method	S@REHV
mevrouw de	HV7W>P
mevrouw terpstra	WQR>IC
mews	LV=^F;
mews ⏎	GV?_G<
mg	7UQ<Aa
mh	JbEHJ<
mi ⏎	?NTJOa
mick	8ERDCa
midnight	;Z#4gI
midnight .	?>GFCg
midnight on	Pd-@W<
miete	H3-]Ba
mieter	T3W7BR
mieter :	Q@U?HT
might	aV?GCG
mijn	Y8:=?a
mila	@OUEKT
mile	AaC42W
mile ⏎	;YB@GY
mileage	<[a4BF
mileage ⏎	>VWILS
mill	ASX5DY
millbrook public	DJZXK?
million	==RTXQ
milner	VK>Q?M
min	UQ*LWH
min .	PXCBS@
mind	aL0M9H
mine	MQPA<Z
mini	A9;U]N
minimum	dQ(=AL
minimum payment	dD8IG:
minimum term	8aGF>S
ministry	8[]=DF
ministry of	8Y]>DG
minut	*IHDNh
minut .	PM:>RV
minut before	?>BZDS
minut of	8DAETd
minute	:SAKYQ
mir	a4J8=T
mir das	]C>DJR
mirador	<CWWU?
miriam	bE>EIL
mise	YRR;DE
mise en	UWB>FL
mismo	U[ECI;
mismo día	U[ECI;
miss payment	dDC>JC
miss the	KF^;V?
miss you	KK6WUN
mit	4aVNED
mit dem	8[Y?FN
mit der	E9FZIa
mit ihrer	@OE_I@
mit verwarnungsgeld	hEBDJ6
mitbringen	SS?EJT
mitgli	R_BCD:
mitglieder	cEDGJ>
mitglieder ⏎	cEDGJ>
mithin	]CODE@
mitte	SBT?JK
mitte ⏎	SBT?JK
mittwoch	?WWCFO
mixed	BBDGaG
mm	@YGWFN
mme	?LVM3X
mme solène	@aGDIQ
mn ⏎	=PKJLa
mo	Da?BQI
mo ⏎	AcFEH@
mobile	XEFI,[
mobile ⏎	_@<NAL
mode	GRGaI>
mode of	DYOWN?
model	?T?7YS
moet	[];=G9
mois	:PWUPF
mois de	@FY[J=
mokoena	]OEQ4C
mokoena n	aHCFJD
moment	VXDHE@
mon	H9>5Me
mon dec	GBC>N]
mon feb	@CZBFa
mon jan	P:D<=d
mon to	C@@GVa
monat	lP.6=3
monate	FbO<@C
monatlich	DDa:@O
monday	[G.DGX
monday .	aDHIFC
monday april	;KESK]
monday february	@BGJV^
monday january	e:9;FL
money	n6SJ;7
money back	9ZWGFO
money by	i8ELC7
money in	eK8SD;
money is	PB[>FO
money on	dM==;G
money order	hA@9EH
monitor	[UO:A=
monsieur	JZ<B1S
monsieur ⏎	PT;P@L
montant	]3GK6L
montant :	EDVaG?
month	Tc@EX%
month $	d6@PM;
month .	0^KTZ:
month :	QCJ;RW
month after	UA[GE?
month and	WV-LFK
month at	?c9R<G
month deal	@bKJFD
month end	m4T.:5
month for	AA=;dN
month free	MICD^<
month is	]Aa;N;
month of	<dZM:6
month on	P@FD[W
month so	6Wa@V9
month to	HZV22R
month's	N72WA[
monthly	PBF@>b
monthly amount	VE[@J>
monthly contribution	WU?IGL
monthly payment	QBIO@W
monthly rent	8gKGKG
moon	N=BAEa
moor	ZYC@F@
more	A_MH?Q
more .	F^=SAH
more from	^D?GVA
more than	RGR4NV
morn !	?AGW_=
morn .	=XZ9JM
morn of	bFCGKB
morning	bIEEGB
mortgage	E^&c0C
mortgage account	=SCXIS
mortgage company	LFCaH9
moss	<7R;Ta
most	HTT;IT
mot	SLCU=N
mother	O6@EVa
mother's	N8GLXZ
mother's name	J=LKMa
motor	Gb>HNA
motor insurance	NVQ;DK
motor vehicl	IRC;HW
motor vehicle	>ZISKL
motorist	EiLLJ:
motorist ⏎	KaONMA
mount	KMJK]:
mountain	^MESK?
move	2^R@DT
move from	>R[KEJ
move in	ZEBF?V
move out	?VI]JC
move to	6c>D;S
move two	=HWE]=
moved	KMW5+Z
moved in	_V8<DH
moved out	FCc@L=
moved to	HR<TBV
moving	9a2QUL
mr	W[IE8K
mr .	5MNYYJ
mr achebe	AEFHLa
mr b	BOB@YR
mr desmond	LJXVL>
mr leclerc	cGBCLD
mr mokoena	^UBDH<
mr mrs	=Z0MXR
mr mulhearne	O@^GIE
mr osei	SBS?HY
mr r	8a]CJ@
mr rawcliffe	_G@DV?
mr s	RVMSA9
mr t	ME>TFX
mr van	LXCXI>
mri	ACHILb
mrs	QHR^C9
mrs .	JOAX;S
mrs a	SF9XDR
mrs e	aL@KLB
mrs f	8PC^EO
mrs l	=ACCMd
mrs mulhearne	VB]>F?
mrs rawcliffe	NJX=W=
mrs winifr	PYOGH@
ms	Ea@L0V
ms a	iB>@F<
ms daniel	_R@DH>
mt	IdLJK<
much .	dO:GH>
mud	N=>aLM
muddy	FD>XUR
mulhearne	cOZ;+,
mulhearne ⏎	^XP)5:
multi	=aEDDR
multi trip	FbKKG?
mum	QZ4O4K
mumbai	@U=REW
mumbai ⏎	>SGFL[
municipal	]IGN=E
municipal de	QR@EEU
municipale	UCDWE@
municipale de	UCDWE@
municipality of	M>FUHW
museum	>bQ9H?
museum ⏎	:WSBRI
music	FG>P<^
muss	[Y;F=C
muss bis	^T;FIA
must	kh#"U5
must be	ia";@B
must come	?]HFGM
must end	BEKJaA
must have	SZH8=J
must pay	P<QBa8
must reach	cC8?FQ
must send	EEAMLa
must tell	BaXJL?
mustermann	?RGDJZ
mutual	NaE<7P
mutual bank	Ka@CEQ
mutual ⏎	=aEUH@
mutuelle	?XWG3J
mutuelle des	IWUJ<F
mutuelle du	MR?@FX
mv	@XGN[D
mwst	c?P9=D
mwst .	aDR;@?
my	kQ)?-J
my account	lA;AH9
my daughter	@YEILS
my last	@WDCHV
myself	UQVCF?
más	M8?PVU
mängel	>_UCG?
märz	HZ@.RR
märz .	UPSBD>
märz ⏎	=?EH[W
möbelhau	NCBTa;
möchten	>l:?D3
möchten sie	?dAIH=
möglich	WRC5BS
möglich .	a=K?EH
mühlgasse	PDL@IX
n	Lh&P%M
n .	aUBI<<
n a	7IQ_KP
n th	@YJUNQ
n ⏎	Qa:K1N
n'a	[@C?Z;
n'a pas	[@C?Z;
n'avez	M9=]DY
n'avez aucune	X>CDIa
n'est	=b?VCD
naar	RFM4VN
nach	^JASH2
nach dem	VOQ?H?
nachzahlung	S6aK:1
nachzahlung €	V>PO=A
nacional	DTC?JZ
nada	/9Xg>6
nada .	=B_QD@
nadia	?O<FFb
nagpur	O?STNT
nair	9G=MQc
nair ⏎	@LAOJ^
nairobi	^2T8QI
nairobi ⏎	a;Y>B9
naissance	CfGFI@
nakagawa	=PK[LQ
namaste	Vb:=:9
name	5h4-<k
name .	ZXGFH9
name :	6NI@7j
name a	J?NMOa
name and	W:C?Fa
name has	WWGDG?
name in	<SAHGa
name of	NBGT@W
name on	]H;AVI
name to	?GJLLa
name ⏎	@_DCHO
named insur	@_HHJH
nashik	L>Z?ES
nashik ⏎	N@[AHI
nat	EAV?Ja
nata	RCY>GE
national	IUb68G
nationality	CfFBFC
natural	jZ93@:
natural gas	dKLGO>
nature	Z9TIFO
nc	aMOFPB
nd february	RCXFS@
nd half	bGDBFB
ne	9g'VCK
ne pourra	O]EDH@
ne souhaitez	FaLKMA
near	L:R:=b
near you	B<@CCg
nearly	8iB/X<
nearly over	@eLLAA
nearside	T@HJD[
nebenkosten	P>TIIS
necessary	;IC]VK
necessary .	?DE]XA
nee	DMNaOO
need	MP=[?R
need .	2:[a[B
need a	UW0IZ>
need before	KSD^B=
need do	AAV>K^
need it	g>::DJ
need not	9<HhEE
need the	aR>33P
need to	8PK["]
need your	XQ8HVB
need ⏎	@MXDJW
needn't	/1][A[
neft	=GaAJP
neighbor	Y?GDBX
neighbour	B5L3hL
neighbour of	R=HHZQ
neither	e3=>EQ
neo	aMG47P
neo ⏎	]XQ?C8
nest	WSH@HL
net	T"z8),
net loft	OHTUM@
net pay	2>s>F1
net to	=IbGGD
net ⏎	Y@^>BF
netball	VD@WGK
nett	>GV[JM
netto	F3k09?
netto €	<Ca@DP
network	>XGIEV
neu	R9:=ZV
neue	Fa20<V
neuen	OaN2?C
neuer saldo	=A?VGa
neuter	XBE?HZ
never	NFR<OX
never ask	ECaAFR
never came	Na>ECC
new	OI-<a]
new amount	G@MYFT
new balance	FA:fH;
new card	9VFW9U
new certificate	@aCYG5
new customer	J>GDc=
new day	=IECFc
new deal	L_BA=L
new document	>@JaIX
new monthly	;E[VJP
new one	FaGSI?
new place	=<WWIU
new rate	K=d?DE
new season	IaGFR=
new year	V932eJ
new year's	WYBEH=
new york	aKKCML
new ⏎	?FKLLb
newcastle	@GBI[X
news	ECaX;K
news !	=SXWO8
news about	HD^SK<
next	A76V<m
next bill	GRMaB1
next check	IaCYI=
next clean	EHAaEA
next day	:ZFDBT
next draw	AJbFEE
next due	?EUGI[
next in	?aIGGU
next inspection	C=CCEa
next meet	HGEGEa
next one	HWS=RN
next page	KaOZO:
next payment	K;a=IM
next season	>DJZIZ
next service	@=DUH[
next year's	U@IEJ[
next ⏎	>CCFFb
ngozi	?NYNT=
nguyen	H]QMA9
ni	A:VCKe
nibbl	NEB?OY
nicely	NZCHT?
nicht	2^<d"M
nicht .	B43eBS
nicht bis	SdDDI6
nicht mehr	5[;ZDM
nicht von	BcEGH<
niemand	N=XAEU
niet	?R2T"b
niet meer	<G;aCM
niet te	/*Xa>T
nieuw	=eD@E=
nieuwe	KL:ZBQ
night	JMEN_>
night from	DEKKaA
night of	^<;DTI
night ⏎	YVOU<2
nil	"<Hz6;
nil .	:@?bKP
nil ⏎	>MOh=+
nine	@PSOHT
ninety	aK?II@
no	1Y;^?a
no .	QaNK1D
no :	@ID_CR
no action	-<NjDN
no balance	JFAaA=
no card	UODBU>
no cash	^[=>O1
no change	I[@?SE
no charge	AAR4X^
no child	aIFLGB
no court	?GDaIR
no exception	d<BAK;
no fees	C@DDDc
no form	?AaBIX
no further	OQQ_>2
no good	@MIUHY
no hurry	aBVFK=
no join	;?CDe>
no later	aHW"-E
no longer	0jBg-.
no money	Y:T2AZ
no more	OY=YF9
no need	-LYV@V
no new	;Ma>DN
no obligation	9:@?aW
no payment	K<:aGL
no penalty	:CEfKD
no puede	X:FFGY
no refund	N]8Q<C
no rehearsal	@DIJDb
no rush	Y=CGFX
no se	7A>aFY
no signature	RWHWJ>
no tax	VUWDK>
no tiene	<=SYHS
no valid	MYIVK?
no ⏎	?WRZ;F
noah's	=VGBL_
noah's place	=VGBL_
nobody	?U>^MH
nobody will	:]D^H?
noch	ic'"<:
noch bis	Ad18RK
nog	^a/I68
nom	CaB;?L
nom ⏎	MdNMN<
nombre	W>ADKa
nome	<QX@JT
nominat	BLbCMA
nominate	aIJFND
nomination	CPCEFa
nominee	=aDFLN
non	]I;P0N
none	FD/YD]
none .	BBJDEb
none ⏎	:V=PQR
noon	M@"8a^
noon .	?O>C^S
noon on	SP3M]@
noon ⏎	R@C?OY
noor	9aC?ST
nor	Z3<SCS
nord	SFa=J?
nord ⏎	NG^?JA
nordlicht	=R[?GN
noreen	XPS?1G
noreen mulhearne	V^FBG;
noreen ⏎	[6[<;F
normal	D,HEMi
normal day	=FAFT^
normally	<<c<Z@
north	FH<J9c
northern	c0U6;J
nos	:YFYFN
nosotro	;aEVHB
not	LW7WNE
not .	X<LCMV
not a	0JPaAa
not be	AP,^XN
not been	dF=8DN
not cover	WPR9HO
not drive	D=HHNe
not even	AaLLKC
not for	R^8=R2
not had	]UFIJ@
not have	;7S<Kg
not hear	@[UHMK
not in	c?WB<9
not later	]OD6TA
not make	;>UVI[
not need	3VU_AG
not paid	g;V7B1
not pay	5BJpE5
not reach	bBO@MB
not remove	FaJDJ@
not renew	;nH@B3
not returnable	IJLaMG
not take	:PWTMO
not taken	>fDGH;
not the	[PVFF7
not to	VWA?UC
not transferable	CgGD@<
not valid	4T<:aD
not you	;PcHFD
not your	CEIDMa
nota	Q>T=EW
notarial	S>GYIG
notary	<UUC@W
note	Oc"R-F
note .	Q>B?K_
note cn	AEFaJB
noth	"B<~AR
noth .	-WDXXR
noth and	=a@T?H
noth else	>WE_H@
noth for	N7AYWQ
noth further	;G>_JR
noth is	+ONa;U
noth left	=<COHd
noth owing	>EDZHU
noth to	%"TfP]
noth will	:^7VFO
noth you	S?RJKN
notic	MaA7>L
notic that	T]KGK;
notice	]=>M([
notice .	UG3I?[
notice :	A39QaW
notice about	IaHLMA
notice cp	aL>BMP
notice date	T6JQJU
notice is	TG@EH[
notice no	[DCVJ;
notice of	[/M@7W
notice on	?ZJMLR
notice that	ZZ;CHC
notice to	GNDG>_
notice ⏎	ZKR9)R
notifi	CbHIND
notre	VS9Y=1
nous	HaNQ"I
nous avon	M>U<EZ
nous faire	aIGAJF
nous vous	AWY5BL
nov	N?DWHN
nov $	NCK]E9
nov :	^F;TG;
nov and	SLMXD9
nov to	T;DJ]F
nov £	jE89@>
nov ⏎	?OETHT
november	X<^A?J
november :	J>TJ>X
november and	I,[M5[
november is	]XCEG>
november ist	N<REKZ
november to	DGaGHC
november you	^G@GGO
november ⏎	VSDL(Q
novembre	](E].A
novembre .	Y;RSB9
novembre :	UB9YB?
novembre ⏎	YD@RHC
noviembre	b97:=T
noviembre .	Q@CGFZ
noviembre de	fC=?C?
now	>C0e]K
now .	T]?I@H
now :	HR:bH9
now clos	9F>hJ?
now due	cD:HHJ
now have	HB<ZRT
now on	F>[CFW
now pay	UBFGa@
now runs	BPF?I[
now £	AU=WY;
nowak	RK>[JN
nr	8YXR+F
nr .	9WYS,E
nr :	VRY>J?
nsw	_TD>JA
nsw ⏎	ZYGAK@
nu	<ZBIGT
nuestro	XB?CEX
nuevo	7QTWX9
num	@ACMFa
number	GR@%Hm
number .	V@I>Da
number :	2Y@3An
number and	KYBG@S
number by	bDKHI>
number has	T>B@G_
number of	AcW>C<
number on	LHa7W2
number will	9T?X[=
number ⏎	[I@?<]
nummer	SR@<CV
numéro	D]D@FP
nun	[FEUJ=
nur	2X&*q'
nur noch	<cADX5
nur €	<;;@fB
nurs	d^96?1
nurs council	FaKHMB
nurse	9RHAE_
nursery	JW/U;U
nursery ⏎	I=:T@^
nutzungsrecht	EVB[L<
nwosu	ZC;@MZ
nwosu ⏎	VF<BCa
nz	H>KIMb
nº	VT>9AU
nº ⏎	aFB?FD
nächste	6EG6<e
nämlich	R_ABJ:
née	>@NAHb
née le	>@NAHb
nötig	:Ra?HS
nötig .	:Ra?HS
o	W@9=?a
o .	Z=WFCS
o b	M=IDLb
oak	UN>:GZ
oat	AEJLJa
ob	I@DLF^
object	V@RAHS
objection	dV@;K<
objet	TK8OAV
objet :	[O=<DR
oblig	^N=CDM
obligation	?6=O][
obligation .	:=AOYX
occupancy	@XJJXU
ochoa	YYI25F
ochoa :	fF?;C9
oct	WSKB?M
oct to	SK[>LF
october	M@ND"f
october .	QKSH2S
october to	SNNS@H
october ⏎	N7P?Ba
octobre	ZGR;EN
oder	j748@G
odometer	DAKFKa
oduya	:XYEJV
oe	36<XXV
of $	aB>TOC
of %	_VH49F
of .	R?SP>P
of :	OY;]@8
of account	M@;XJS
of action	FFFDOa
of admission	ECJJMa
of any	@KHNL_
of april	CCFLMa
of assessment	W5XGFJ
of august	X@VCMP
of benefit	=P]=NP
of birth	,_6.H_
of busines	YKO?AG
of certificate	I?MLKa
of charge	>MWU:S
of claim	[K@INT
of course	Z=NAIT
of court	@GZFNU
of cover	BbKJLB
of coverage	KcKLO>
of date	DpG7B)
of december	W(MLOQ
of deposit	?FYHL[
of employment	A=?GKj
of enrolment	A>CCZZ
of eur	e@EHI=
of examination	_@FDIK
of expiry	>~E<F"
of feb	V=DAK_
of february	aHN3;Q
of grace	i=B<J?
of gst	HMMeN?
of home	E?KJKc
of insurance	5q>@E2
of interest	;bCDJP
of invoice	CJIDNa
of issue	C]?JBT
of it	VWO-8J
of item	ILNaMB
of january	O;9X3]
of ksh	a?PSB7
of land	J=[?KU
of legal	L@NNOa
of maturity	MLYTL?
of may	9RZRCM
of motor	DU@NFP
of mr	P@EIN^
of november	GFXY7K
of one	R9C<bH
of our	A4SNYX
of payment	3OJdCG
of port	QDM[G?
of r	cBGUR%
of registration	>QF?G^
of revenue	IPYXL8
of rs	d;YS5"
of s	[SQ<C<
of service	W::UKO
of shar	[<UACC
of social	>P_EL>
of st	]@CUFD
of statement	KAKLOa
of stay	GeILF7
of student	@XYGLC
of ten	E=C]Z@
of that	_PODK;
of the	AMa@OL
of their	<BRHId
of them	ZE@ART
of these	HcR<BA
of this	NR*IQW
of those	_HGJM@
of time	aDIGNH
of title	EAMJLb
of two	@MHHMa
of up	KQ@PSQ
of us	K1aQ6I
of which	QU@;IV
of work	N9=UB[
of year	?NCYKY
of you	_LI=<O
of your	BJMaEH
of £	m"QaE%
of €	O@Q[LB
of ⏎	OU<=NV
off	?@%A~8
off .	NO=SSJ
off a	8L>De<
off and	TcDED8
off by	ZB@WDD
off for	P@P0[S
off on	EE.C]V
off the	SG5QQO
off to	WNLU@B
off until	MOJKY?
off your	S,4TaM
off ⏎	8Q;Yb2
offen	k41R>3
offen .	_><UI>
offence	Z]4L>A
offence .	AfFGE?
offence :	aHJINC
offer	=?A5v9
offer .	@DaQVC
offer of	M:PFH_
offer to	dN7:>H
offer you	RR>EGV
offert	B>DBd;
offerte	8L>7bM
office	GLYE.[
office .	4fCM@O
office :	>aNBJP
office by	UQ?59Y
office clos	gAA?BK
office notarial	TBGYI@
office of	OHTN@N
office on	9A]]G=
office or	aILBND
office will	=PEVJV
officer	F6.Mac
official	7T=_BP
official receipt	DFFaKA
offre	>A<TaP
oficina	1aQ/BS
oficina de	AZC@JT
og	M>Z<HV
ogunleye	>RWHQN
oh	KL=P=^
oh ⏎	L>HUKa
ohne	Uf5(M6
ohne abzug	h@;:>>
oi	>VI]H?
oil	<>;[SX
ok	V=QMMJ
ok ?	U?[?V;
okafor	EW9@F_
okonjo	=aNND>
okonjo ⏎	>aNND<
okoro ⏎	HaNMK?
oktober	@Mb;?J
old	0GTMOa
old card	@4DBGl
old cloth	VAAX>P
old one	=E[W:Q
old phone	AAWG[>
olga	TEV?LL
olivar	M?=YIS
olivar ⏎	M?=YIS
oliver	9?VPE^
olmo	8P>RD_
oluwaseun	M67VQa
om	0Y4NUS
om uur	?_BADL
ome	MLOaN@
on .	ATQ]@7
on :	>JD_BW
on a	CaAHML
on account	^>G3AT
on all	:BP@dA
on an	V]JHM?
on and	?HSG6b
on any	GT?BaA
on anyth	P9S?UR
on apr	:VZMKK
on april	/ZVYQD
on as	T;FTJS
on at	C?AYO[
on august	=OURHQ
on collection	cI@>HE
on dec	OELW%O
on december	a%cO"H
on feb	KU4HMP
on february	YYJ41T
on file	J[A>=R
on for	SY<W=1
on friday	TIaOB3
on from	A>FAXa
on hold	:BDCa[
on in	@WE]G?
on it	EW2MRN
on its	>[jN3#
on jan	MTZTE0
on january	?<Ra@W
on july	M=XN=Q
on june	Hd'9QH
on late	YIR@JD
on mar	SL9R:T
on march	DeA,IR
on may	#ZAZKQ
on monday	OM8Q;U
on new	QYDHT<
on nov	JLWQ?M
on november	S+]CBO
on october	NCP19a
on or	TAi(7D
on our	JQ/LTP
on receipt	dBDAG>
on sale	RI=;^B
on sat	G7^;8Y
on saturday	ABa9VG
on sept	IH=]CQ
on september	Na64BW
on st	TWX>G4
on sunday	Y@<9MZ
on th	CQaTJ=
on that	aJTB>C
on the	eD8K4Q
on this	Aa=_A1
on thur	LC<OC]
on thursday	RDX/6U
on time	P?SNIV
on trust	dDDFE?
on tuesday	NDZ78V
on unles	Y^?<LA
on us	(+EWu/
on wednesday	HIM=Bb
on without	@MD[W=
on your	Eg[L?'
on ⏎	[=V77V
once	ZeFJ"1
once .	<GdDGC
once it	aXCDH:
once more	>DVZIR
once the	XaM8E>
onder	aF@CIB
one	ZW"Fa:
one !	XQJCS?
one ?	;FBHEc
one and	G^>GX=
one come	GGDBKa
one dead	bFCBHE
one from	=[CWGH
one go	aE>UF:
one in	TaEGF;
one is	LOZ?BJ
one of	>R[6aB
one on	N=;^<R
one payment	RS?XJE
one per	B?FGbB
one photograph	DFHGLb
one time	bSKDMA
one to	gD@8HD
one will	C=I^IV
one year	A^PT=4
one ⏎	P;@PVS
one's	Q;7^@V
ones	Fa0TU<
online	R^4?ML
online .	Ob84AN
online by	[;=?YI
online from	JG]HS>
only	=J)DmO
only .	;9'Kc]
only good	AcKFH@
only hold	>TEHVS
only if	ZN?U?I
only the	J<BXK^
only till	>WCC^>
only until	>^JGBT
only £	>EFIcA
only ⏎	B5I]aF
ons	D?TE8a
ontario	TYQAE=
onto	@RSAGY
onze	T^?BF@
oo	;NAQAa
ook	VQ=?FS
op	ANWP.O
op .	>bR:EE
op de	MO=[AH
op december	F1H_6R
op februari	NSPE2L
op januari	I;]O,V
op maart	AS4M;[
op tijd	AeEDG<
op uw	9Bf>GB
op zaterdag	?<U@YQ
op €	LV;ZCC
op ⏎	[@==CU
open	MG"3Xg
open .	o5;K>3
open again	FV?9>_
open at	?@IZOU
open balance	E74><j
open day	WSAE>M
open on	LC9NVS
open the	GdABW4
open ⏎	XRB@QM
opt	H:QE^P
opt out	L?C?_M
optician	DV8WVD
option	bNR<@A
or	o]5"MH
or a	[BS<BR
or about	89aA@]
or after	5KEBRc
or at	[aD=F?
or before	eIc"-%
or by	c<Z6C8
or call	RaKKJB
or card	a;@;UM
or cash	aGKFG@
or check	eJBGG@
or give	BcGJF?
or go	AaKMIC
or it	]D<@CT
or jan	=CTFWZ
or january	:?@DFg
or km	>NFCE^
or leave	9YDFKX
or money	cHIKI@
or more	CIIIaL
or online	PaHDE<
or pay	bJGEJ@
or phone	aHDEKA
or set	bHJANF
or the	aRL0GD
or to	FY?HHX
or transfer	cCCJG@
or you	NVGYK<
or you'll	AcJIFA
or your	YM?@YE
or £	X;TDV8
ora	4KNNXR
ora hemi	B^BTH;
orchard	GB4TWV
order	N"AQr=
order $	^JB;HW
order .	KA?MXS
order :	MXTM:G
order by	1N9=j>
order for	ME?aB>
order from	:@_CWC
order on	ZB@CHU
order plac	?BFH_K
order that	^A9>FV
order ⏎	d8<U4J
ordinary	D/d5TP
ordnungsamt	FA<_IQ
organ	K_MKM>
original	2UCa>T
orlando	[WAEH>
ort	EAIDJd
orthodontic	^B?QD6
orthodontic ⏎	aEBLE:
orthopedic	UDY?L<
os	J?JOJ^
osei	VNC6?X
osei ⏎	YNI8DR
ostertor	XAN=ER
ostrowski	@PIYIS
ot	9PWHBT
other	hEC@II
other $	[RU>B9
other party	a>FQKK
other £	_C@A@T
otherwise	uW%-*:
otherwise .	hFA<H<
otherwise the	c@CDHH
otherwise we'll	S_BCB?
otieno	@BOYLV
otis	eIE>I@
otra	>RGAE[
otro	LYB?UK
ottawa	VSQGN@
ottawa on	VSQGN@
ou	e:7,BX
ouder	^@@BIQ
ought	PLYOK@
ought to	PLYOK@
our	E@C<yB
our account	eE<GJ@
our assessor	@GUIUT
our bank	fC=HJB
our book	UOAW?B
our client	gH7?FE
our fee	aCADSD
our fees	8DVSJa
our invoice	SEEZH>
our last	?TCZGO
our member	PETKW?
our new	FBIFaF
our record	QS?GGW
our standard	@hDGC;
our team	S?X=ER
our term	ZJ==BW
our van	BDXI[@
our warehouse	;Cf@AA
our website	FBGIMb
out .	K_<E1P
out :	?9SBPa
out and	PXL<W8
out at	G8WU9R
out by	7XZU:O
out december	@Kd>HB
out for	MNYWA6
out in	9K>SQa
out of	M]A^8:
out the	B==[:a
out ⏎	UA?AB^
outer	dDF?LB
outpatient	B@LLNc
outside	d.5CPX
outstand	W&Wb0%
outstand $	WEBYG@
outstand :	>FU]GC
outward	CXB8A^
oven	JXUET=
over	Jd=9XB
over .	=iO:1F
over and	A?ILS^
over at	7a_FB9
over christma	ZF=@DY
over for	9JaaG?
over from	YJ<FET
over on	Kc?=I6
over s	>@Q?^O
over te	aA@>ET
over the	PI2Q:[
over £	M><T_<
overdraft	TOR9HP
overdue	aF0Q;I
overmaken	gC;CA<
overpaid	H>aOA7
overpayment	cC8RH<
overstay	[UHDH?
overtime	D=[DES
owe	c)SS85
owe $	e;2SD5
owe us	F?L]T;
owe you	(@r1>G
owe £	kH8>F;
owe ⏎	^TG?LH
owed	T/Ob1@
owed .	>GAbFC
owed to	AHaEKB
owen	C>GEMg
owing	T9.j6:
owing $	bLFCND
owing .	FSA_F>
owing :	aI>NLA
owing on	M?CWKS
own	4_ELXH
own .	AaCZE;
own cost	HaKLN=
owner	Ra4a&@
owner :	F]=3ER
owner has	@OLGM[
owner name	D_FVM:
owner of	WM?SDM
ownership	E=MSMa
p	9_F9Ba
p .	ESND@Y
p a	Jg0O<?
p m	]F;7<Y
p o	X6aHIU
p per	A_UFE=
p ⏎	6UHIPZ
pa	4a:OF[
pa ⏎	<WDPGV
paciente	S<>PAX
paciente :	S<>PAX
pack	S_%LQ=
pack to	LVB[K?
packag	=U]MK>
package	Ka5PS:
packet	BHIQ_@
paga	N7MNVL
pagado	LA=[HN
page	IG:@8i
page :	CFIJNa
page of	URC>LT
pago	]6KK:G
pago :	PAW<FS
pague	_FA=Y>
paid	A"i~"1
paid .	XCAK>V
paid :	MUJ]H;
paid at	i98NF9
paid by	I"Lw;*
paid for	R:IU6U
paid in	BKGY0U
paid january	FH[XE<
paid on	GEeT6:
paid out	=IcALD
paid r	^?9WC7
paid the	W<GaD:
paid to	>NfIA4
paid up	?RLd6=
paid with	1E[c>@
paid within	U>N:EY
paid you	KA_O@8
paid £	P2VM>V
paid €	G?SZ=L
paid ⏎	<[RS5K
paiement	U>T=YA
pain	J?LLNe
paint	O<R@VN
painter	=EGFEc
pair	4ST7YM
palestra	;V@SAP
palestra ercole	;V@SAP
palm	cBHHG?
pancak	?FHHDc
panda	ON?XCA
panel	;_S>]?
papadaki	AQ@]DQ
papadaki ⏎	>VF^FE
paper	FH%T+m
par	A?<bPP
par .	XD?UFA
par chèque	OC<^F=
para	Oa(JLB
para el	HM8[SF
parade	FG<E=c
parcel	G<KWEZ
parcel ⏎	TERRB7
parent	a36U"]
parent :	XBGXJ@
parent even	H?BE?a
parent of	a?=UHJ
parent or	[?MMMT
parent ⏎	R2KN=Z
pargeter	IaFMM?
parish	PBN9QV
park	Dg0TBB
park badge	HR[HM?
park charge	T?@]I>
park is	DELMJa
park on	O?KID^
park servic	;TNCK[
park ⏎	LR;Q9U
part	QFTG6W
part is	;=Z?J^
part of	TLP5BW
part on	N@[EKI
part timer	@DSWIQ
part ⏎	7OU<Hc
parti	B>;XGa
participat	J?JIYW
partir	8JORZL
partir de	@AHDWY
partir del	8QSWW:
partner lp	=E]DHQ
partner ⏎	TG=AFZ
party	bA1B8U
party may	@MKLM^
parvenir	dMA<F>
pas	]f,EJ"
pass	1wH&N9
pass .	RSU@GI
pass is	?XEAWN
pass ⏎	5q962;
passe	:]@Q<R
passenger	CBX<2b
passenger :	S9BM@Z
passeport	<aA:BU
passport	=eF8%U
passport no	BbWDI?
passport office	AKA@La
passport passeport	IbLHI>
passé	Ma5Q9C
passé ce	XV>;AN
passé cette	SaGBJ?
past	KjL+;G
past due	gJ97EH
past that	DbJML?
pastor	Q?XDET
pat	DL>UPR
pat ⏎	CRFaI@
path	S9C@Fa
patience	?QAAaU
patient	UF7K4Z
patient .	E@VIL_
patient :	DV+F=[
patient account	cCCDL@
patient name	@CK?Nh
patient ⏎	@KECHa
patient's	LBNNOa
patio	G?EBTa
patrol	>YEE>W
pavilion	L=TGKa
paw	BaJIHC
paws	ER7dAC
pax	LMNaO@
pay	t"dZM"
pay $	a8JSLB
pay .	ELQU>P
pay a	TY<KNE
pay at	n?@?U/
pay before	[03K^0
pay by	~*"Z>"
pay date	6?dAEN
pay for	1WC3]T
pay in	[;N5XD
pay it	PKYTD3
pay noth	N?GFa>
pay on	d1GT6:
pay online	t9=;D4
pay period	6BjBH<
pay slip	?MbHJJ
pay the	aNYPE"
pay them	G@ZFHX
pay this	j@D1GI
pay to	E<]8Ga
pay until	;=SZWG
pay within	W>U<FQ
pay you	1FdY@I
pay £	P@GaAJ
pay ⏎	J/YQRP
payable	N"yZ"+
payable $	TF:aI9
payable .	9FWZFR
payable after	UD=SIW
payable at	XCB[G:
payable by	[6<[=L
payable february	<FUaDA
payable in	ZLW5?F
payable on	[MS(9O
payable r	fH>?IA
payable to	71r,:F
payable with	MCa=H@
payable ⏎	HMLBOc
paybill	hBA>FA
payday	QA]?F?
paye	=?dBGM
paye ⏎	BDbFIB
payer	_;)a/<
payer :	JE>XGT
payer €	hCB>F<
paying	TA;aX;
paying %	DbFKKE
paying by	W?JVLM
paying for	YFB[B>
paying the	aNEFGA
payment	m"kf%"
payment $	PZ9SAC
payment .	S=Db@E
payment :	SII^@:
payment and	]PB=NS
payment are	WUUGK@
payment before	cBEDFB
payment by	a86Y?>
payment date	5Fk9K=
payment detail	@HMQaN
payment due	h4_?<"
payment for	jQ0BA9
payment is	L5aTIE
payment made	<JVaGE
payment of	L%MaHU
payment on	]<VMB2
payment plan	l>5LC0
payment term	iFB@J>
payment thank	SL@=NZ
payment to	8WaMEC
payment will	FKcHF5
payment would	CcFG?B
payment £	a8OG<C
payment ⏎	IYa@8F
paynow	]3YM6*
payout	/=q;;4
paypal	>TWTBD
paypoint	f?H>IF
payroll	F4e;9V
pays	CP]J=O
payslip	.0yH;%
payslip ⏎	;;l=H4
payé	9>_S>M
pc	<XAYSF
pcc	]TJLI@
pd	=DFVE]
peanut	^?EJEQ
pecan	cR?@=F
pelican	h@>?E=
pemberton	?ZFGIX
pen	@HJK]P
penalti	T^AQG:
penalty	kB,[&:
penalty is	Z@BVE;
penalty of	l9??E=
penalty £	eEC@FA
penalty ⏎	]AR@GC
pencill	SM<@>Z
pencill you	?JEGF_
pendant	TYHJI?
pendiente	@@8fF>
penhallow	@GZ?YT
pensez	Mc@<F8
pension	<"t"0[
pension fund	BCaILD
pension goes	CFbJLA
pension was	]HMFM=
pension ⏎	?6d5@Q
pensioner	K9aNLH
people	LNO(YP
per	[KK5^9
per child	aEEHGB
per kwh	W^C?F=
per lastschrift	fC=GE?
per maand	8Q[BDP
per month	S<O=OZ
per person	>GFIg9
per share	DBbEE=
per week	>[@GJV
percentage	AEMLOd
perderá	Q_BAF>
pereira	P?YDEP
perform	R?EFE_
period	;pX4:I
period .	>VPGMT
period :	WPX<DB
period ending	BHaHNB
period from	FaBGIB
period of	6g@RV5
period to	E@OKEa
period ⏎	UTQ9BJ
periode	I9h9@6
periodo	V-RS5B
periodo :	G<aSBD
permanent	9OW:DZ
permi	DeHCIB
permi de	GdKIK=
permission	HfAEHF
permit	Au4+,B
permit zone	BaIHEA
permit ⏎	7mDME5
permitt	NP2W8U
permitt .	GT>_B@
persian	aUCCI@
person .	TM?DXL
personal	PY>OHI
personal liability	G_NLN@
personal loan	=O9]BU
personal property	AcJILB
personalauswei	CfHGJ9
pesa	O?aU@3
pet	GI6^SI
pet insurance	EKL?N]
petal	T@?dR/
petal jaya	GKLfL9
peter	6BBVCb
petersham	SM=MDS
petersham property	VO>OFN
petrol	]DITH=
pets	FU@XWF
pf	GCbAE:
pharmacy	H_<5<V
pharmacy ⏎	MRE=FZ
philippa	IY@YV:
philippin	JaLKMC
philomena	VN>BEU
phon	NABABa
phone	TBJ=RO
phone .	TIPR:L
photo	OPGB7]
photo id	U9N?Ba
photocard	@gKGH<
photocopi	_@EGVA
photograph	HO9OA[
physio	OBZ?FT
physiotherapy	Z@CBCY
piano	NE<JAa
pick	GDa<?O
pick a	B^FGP?
pick it	LM^EB?
pick up	M-aE7R
pickle	HM?^DN
pickup	?OOXTK
picture	M>Y@QR
pie	D?JKaM
pies	@IEGR]
pike	TR;VC@
pin	DSOH?W
pink	ZSM<>L
pipe	O3PV;X
pipe ⏎	KCXYK=
piso	]Y@<E9
pitch	ZRU=K0
pizza	<:?Td<
pkw	HGFFLa
plac	LU=3e0
place	HRD-Bc
place !	T?@Y@P
place .	MWQ3BT
place of	6S?>O^
place on	Z=;;WR
place ⏎	=ZBDHW
plain	eFIIK<
plan	cQ,@7T
plan :	iE2GME
plan and	?LIGYU
plan carri	UQH?EQ
plan for	[M=MAM
plan is	ND@^W6
plan on	TVGG@B
plan paid	MA@?M^
plan renew	bC@5HS
plan will	]Q<RH:
plan £	QbEAAD
plann	%7'a+r
plann for	:5;f:Y
plant	QX4VP0
plas	cFEKH?
plastic	H?GTTW
plate	]TIC0D
platinum	WIH@aB
platinum card	THI?aG
play	Ca9T9P
player	?aAKS>
playhouse	GT@R[:
plaza	aF.@UI
plazo	RA<a@B
plc	5RXFIW
plc ⏎	7OUIJa
pleas	=E[MGV
pleas to	=E[MGV
please	_@2I&i
please !	XB<ADX
please .	WB)@+b
please accept	=][DI9
please apply	@gJHJ8
please ask	AaIFKF
please bring	^P?>HJ
please check	ND9MJa
please clear	HX==F[
please collect	M?GEF]
please come	GKEjR5
please disregard	GG@cL>
please do	A<IYG^
please fill	CJLMOa
please hand	]U?GFF
please have	E>HH[V
please ignore	=ASdK<
please let	IJ?CGa
please lodge	S?SDFS
please measure	@I[BHR
please move	AHHKLa
please pay	~3+::*
please put	HHE_L@
please remit	hD<@F?
please settle	aKJHLA
please sign	6H=EGl
please tear	=GGcMD
please tell	:WFIFa
please wear	ZJJWI=
pleasure	>X=BE]
pledg	_;9[;6
pledge	j?9=>:
plot	aC5Q.Z
plot b	aU?9AC
ploumazec	JSC?XK
pls	nF,47E
plug	=@DaD_
plumb	Y[CPH8
plumb heat	aLIGME
plumber	M?@HI_
plus	VZU,G=
plus rien	@RDUGU
plus tard	aDW#6H
plus ⏎	F^@DU?
pm	A)"QBx
pm .	I%/GPh
pm on	JM@+Je
pm to	_@CBAN
pm ⏎	B4;[Ba
pnr	D?D>Hc
po	SV11A_
po box	Na7>GW
pocket	UU?EDS
point	HQ>UVI
point .	I^EEB@
pointe	XDZAF<
poli	=Y?=FV
police	HV?[>E
policy	Ao@S*8
policy .	@YUJMN
policy hh	CTJ[O?
policy is	IVF<LT
policy laps	b@JCLG
policy no	PZHVE6
policy number	4j78FH
policy period	<lGEK4
policy schedule	BdHGI=
policy will	YN@@LP
policy ⏎	I^RME6
policyholder	FeEKB=
poll	;DY?Ia
pop	XNN.8U
pop in	KDU<Fa
pop it	hN;>A9
popcorn	>TB@aA
por	SVNKL5
por bizum	eAA<E>
porch	QX>>GT
port	PF7a]'
portal	IZ9BCU
porter	HZGJV;
portion	b?NPH8
portion with	fLNLO:
porto	U9B@A^
portrait	LC?WRO
pos	<VGhIF
pos :	EYL^K?
position	5=IBGm
possession	BfCPFA
post	9CWYPQ
post .	O<RV@U
post it	9<BZCa
post office	SNU.<U
post on	V@TDIR
post to	>CaHFN
postage	=BY;]M
postal	:CW@Jf
poster	K@?OCY
postmark	hG>AHA
postmark by	aMBHJF
pot	JP0UMU
potato	@DDJUU
pots	R@B>Oa
pottery	J]JQ5G
pound	X@@OaF
pour	;G>LWY
pour la	NSY@<C
pour le	Q,GS2]
pour toute	ILC>_7
pour vous	_RHEI<
pourra	SaDCF?
power	N@WXN>
pp	?FDH]Q
pq	AAJDKc
practice	a[3;9F
practis	?hCAE:
prairie	L^[;<;
pre	.NAScC
pre select	@CEAc>
preciou	_X<AI=
prei	5J7:aT
prei .	@ZEHa:
premie	>aDEIR
premier	X<NJZ2
premis	?i6OBB
premium	hW2F42
premium $	]S?>GD
premium :	SWPKK<
premium due	JMUYN?
premium is	bLA>KA
premium notice	f=GBL@
premium of	b4<TET
premium ⏎	=iJGM<
première	@UHHIX
prend	JbB@D?
prend fin	?cDEEB
prenom	LaLKM>
prepaid	'cH[*J
prepaid card	>Y^?@A
prepar	]R77MQ
prepayment	ZF9]:G
prepayment certificate	LLAaEC
prepayment meter	aFHGJE
pres	V=[<B?
prescription	5^3V5O
prescription ⏎	HaJFKB
presence	>?FFHf
presence of	CCJJLa
present .	=SD_JG
present :	@LILJa
president day	HBCDa>
pressure	>@<P@e
previou	kAG3CT
previou balance	cH>ELD
previou read	cILHO>
pric	2H7Ij?
price	./,;~A
price $	R?A;Hb
price .	:a>=_2
price :	O7=LR]
price amount	^HKYM?
price for	=QECa?
price good	=BFFc@
price held	AEBEaB
price is	B>ReT?
price of	=EI7i.
price €	>?D?V^
price ⏎	9?>OaX
primary	R@,V4]
primary school	D@=_JS
prime	D:_N?N
prime d'activité	>E]BGV
primer	L@UTJJ
prince	WDEXE>
prince regent	WDEXE>
principal	^S+37Q
principal and	XYBEF@
pringle	OHCWZ<
pringle born	>LGY[@
print	CF;KTc
print and	D:ZELa
print on	YU@CJG
print ⏎	X?HGHY
prior	[B@GGa
pris	ZHU?KE
privacy	GBEFMc
privacy notice	EAHKMa
private	PaF2SI
prix	ZDGHW>
priya	KXH8IR
prize	L-kIK7
pro	_W1@O;
probate	S@a;ED
problem	BAHIKd
proces	[DU?JF
process	;LX0VY
process .	?CX@JY
prochain	M<GO?a
prochaine	WGE@GW
product	+UVDCe
prof	FTEC=[
prof .	FTEC=[
program	=]JRQA
program ⏎	B^TDB?
programm	<[B@ET
programme	>FHH@c
project	PN@CXP
promis	_T<<:K
promise	5YMTVH
promise to	?aKKHX
promoción	<=?Ce>
promoción válida	AABDbC
promotion	74?Pl8
prompt	GHIaMC
promptly	8HZaIB
proof	DUFN1Y
proof of	0TQPBU
propane	ZB=OS>
propane ⏎	YB>PS?
property	SaL5>I
property $	DbKJLA
property :	KKS@HW
property id	[?PCJC
property management	UXB=WD
property partner	[PATH<
property rate	aNMDPD
property tax	R9ZPA2
propietario	S=;SBT
propietario calle	J??VEW
proprietor	=bIFIH
propriétaire	@LDVHV
prosecution	O;GA[V
protea	OI;:Qa
protect	?b1GPL
protect .	VQEUF;
protection	0aE-VO
protection is	?XB?EV
provid .	OWVR@3
provident	:EY?WT
provider	>NWMGS
provider .	?TGFIY
province	?QFFJ^
provision	]IGRD=
provision sur	VAFXH@
prämie	<[XIJF
prélevé	cGA=HD
prélevée	aB@UF=
prélèvement	i<8N?5
présentation	@QCAa<
prévu	C8e3:O
prévu le	??f7??
próxima	MWEWI>
pta	2?7?Th
pte	SR[9CE
pte ltd	PQZ;EJ
pty	MPX:[3
pty ltd	MPX:[3
public .	aQAAD<
public auction	aGFDNC
public library	JAR_C8
puede	hH4,:K
puffin	]IP>JG
pull	cB@GH>
pump	YK5;9Y
pupil	M6:<Wa
purchas	JY,^4H
purchas .	IU?P?U
purchase	Q=E6YZ
purchase .	XF[AD=
purchase of	bX9FJ:
purpos	=WETIQ
purse	X@WBCP
put $	bADBJF
put it	L>dM=B
put right	EaHLBM
put the	;WQOAT
put you	PL<=A^
put your	>LZBAW
px	@JXTNM
pym	aVNAH>
période	UAUPG>
póliza	M^9T>7
póliza de	RK=XDA
q	EFP5]T
q ⏎	L:GEUZ
qt	<=GKLf
qt ⏎	?FJKNa
qty	R7<R;[
qty price	>IFWDY
qty rate	PHK@MY
qty u	KLOaOD
qty ⏎	aKL]L5
qualify	;QMRQS
qualify for	CZLXI@
quantity	dGLLN?
quantity ⏎	bKNIO>
quarter	e#OOL8
quarter ⏎	Y@9SBR
quatre	[DC@WC
quayside	Z<=AB]
que	WRPT"7
que el	LN<SGS
que hacer	:<^YA<
que su	H[<WD=
queda	L82g?:
queensland	M@J[VF
queri	aBFAIE
question	QNE<E[
question ?	ZRPKJ5
questionnaire	AAFLHc
queu	DaFGJB
qui	<VF_B=
quick	Ed7RL:
quid	MCVXD@
quiet	HQ9WWJ
quiet word	aIIJJA
quiroga	>aDYH@
quit	SJ@UDK
quittance	K@@_DI
quittance de	=GEcHA
quittung	?C<dE=
quota	PPDXK>
quotation	89?;b[
quote	??N1m<
qx	R>S5@^
r	m"VXI/
r .	ZQT='K
r a	W?FERR
r before	]APCG@
r cr	<MFdNB
r for	b:TKB8
r in	VMISY2
r l	<B]ZF=
r on	iAECF8
r r	Z<U9?O
r receiv	JDCaIA
r to	ZT@BHJ
r ⏎	r"7YJ%
ra	KHQ_B6
rabi	=^>J>Q
race	P@A^AD
rad	M?UKHV
raffle	CAR<<a
rahman	@MVEN[
rahul	E?QE]I
rahul sharma	E@QE]H
rail	:VKNUU
railcard	Af><<S
rain	C;QCVV
rais	SGAK<Z
ramp	?AFFAd
ranch	JAa>FP
ranch partner	=E]DHQ
rappel	QMX9?N
rata	QCY<HK
rate	aRf*8<
rate $	[CY>H;
rate %	YG52<_
rate amount	TDQ:KX
rate clearance	DNVZK?
rate is	=]CYKA
rate of	Ea;>SF
rather	VBX&BR
rather than	aEP==M
ravensberger	>XTBGU
ravensberger volkskasse	>XTBGU
rawcliffe	e^B"G9
rawcliffe ⏎	Tc8%MF
ray	^QXJ/&
ray :	XDXCF>
ray ⏎	YKV@E@
raymond	NY><=T
rd	VH#GN[
rd ⏎	UB=NQU
re	BTRb>>
re :	GWUb52
re ⏎	?VEYLM
reach	I7TNOU
reach its	>^CBGQ
reach the	?N3X:b
reach us	p."S8D
reach you	+:lD[;
reach your	8>^NVF
read	PN7N?Y
read by	Y>C@Ka
read on	HASaJ=
read the	;ABAUb
read ⏎	]MC@FK
reader	/LQTa@
reader ⏎	9X>SUM
ready	W//YAX
ready .	NH546b
ready for	TCX>EN
real	Ba2D;[
real estate	SYBQK?
really	NJP?aI
rear	?I6aTD
reason	ET6VBV
reason :	BNAaJI
reason for	DJIENa
rebate	=0mNF'
rebate ⏎	DKaCLA
rec'd	MA?a<>
recall	a8O2?V
recall :	@>TAI^
recargo	aF@@DC
receipt	""B~G7
receipt .	8N<]BQ
receipt and	Y?NHHS
receipt for	@BQ^IK
receipt from	CGBbB@
receipt no	.5Ns@2
receipt ⏎	"9#~4>
receiv	C"H~"0
receiv $	aCGXE:
receiv .	W8Y.?Z
receiv after	aMBALH
receiv at	>HXXKM
receiv by	R=8a>J
receiv from	3;8nF@
receiv jan	AB:eGL
receiv january	;@XY=X
receiv on	=<GgG6
receiv rs	HFCbMC
receiv thank	aJBPL8
receiv with	DC?gF;
receiv within	bEBBND
receiv your	K:KTFa
receiv ⏎	I6[WAJ
receive	@FeMP?
receive £	JF]IS@
reception	YR69GQ
recevrez	ADbAD@
recharge	2a5LWJ
rechnung	^#"c,0
rechnung vom	F<9f@7
rechnung ⏎	T96^<8
rechnungsbetrag	^=4S;E
rechnungsbetrag €	gF?7@F
recht	YCS<FB
rechtsanwältin	[?PDIC
rechtsanwältin dr	[?PDIC
rechtzeitig	Ph;>F3
recibido	[B?UIA
recibirá	:UU?DV
recibo	L&@h7G
recibo de	@3Oe?L
recipient	8WSE@V
reckon	b5:UU9
recliner	@GVB[E
recommandée	M]JIJ>
reconduit	?WCCGT
record	1ZOG.b
record .	:KZaBH
record date	>HbCKD
record for	>ZHZMC
record of	@FXFL^
record show	JQ=9Ka
record ⏎	JY6J?T
recover	J=YZC9
recovery	]LY;G<
red	DR3gHC
redeem	7V4La<
redeem by	;@;QcB
redirection	H]DUI=
reds	?CAFd@
reduc	B<LQ[O
ree	DJHHGa
ree ⏎	IALILa
ref	L3=[?[
ref :	KKI6WY
ref ⏎	P6LOAY
refer	^NARK<
reference	A><@Lo
reference .	R[BTK<
reference :	.8?;Xo
reference k	EBX@MW
reference ⏎	M>IRNZ
referr	@VHFLX
refill	5R<X@a
refresher	QaED@H
refund	"K~=%?
refund $	9AiHFC
refund .	<[=OBM
refund due	@JVFO[
refund for	?Ja?LV
refund of	;E[DM[
refund or	>TG[FO
refund to	9Ai@E>
refund ⏎	7?aVGH
refundable	R?Q[HB
refuse	X[<QA2
reg	PUEaD9
reg .	IU>MOQ
reg :	STI[I>
reg ⏎	FZIaL=
regard	OPPYB@
regard ⏎	;Q>TOV
regent	WDEXE>
regent hospital	WDEXE>
regional medical	aJKHN?
register	6[1?"l
register .	RXHVN?
register by	;>VG?a
register in	9KEUM^
register office	9UFGG^
register through	KaNMNB
register ⏎	KXQ=AM
registrar	:JC@Ff
registration	Kj%F<C
registration :	V;KEKX
registration expir	=[JXK@
registration mark	J^MMM@
registration renewal	]FDVD;
registration ⏎	?[BODP
registry	N=BY<Z
registry ⏎	SP>XEG
rego	VFD^?;
regret	O@XDHR
regular	RQ[@J8
regular ⏎	OI[KM>
regulator	;]EOFS
rehearsal	O9<@7f
reihe	AU?YJJ
reimburse	TBY:T?
reimbursement	9Z]CJI
reject	QWWLE;
reject the	CYZNF<
reken	VDcD5*
reken .	47iRB9
relai	QBC@I^
relation	YDP@GR
relay	LMOBPa
releas	>7Vc8G
releas on	H=UWEM
releas to	PPZ>HC
release	H3YK^C
relevé	J9UP<U
relief	2NaPGI
relight	G@EMGa
relight your	G@EMGa
remain	[_*O(F
remain $	P[<HD<
remain in	O^F@HJ
remain £	cGCJGB
remainder	aRDDI>
remark	CaFBCL
remboursement	7=l6@8
remboursé	=L]>U;
remedio	NSB>EV
remember	YX@?>L
remember the	]WFCB;
remettre	_@C;GQ
remind	cT:>C5
remind you	YYADJ=
reminder	aY'T(G
reminder .	Q_A9FM
reminder dated	>KBbKE
reminder from	XZJHL@
reminder notice	aMKBOJ
reminder of	S=U@KZ
reminder that	<QDbH<
reminder ⏎	aa:9@F
remise	>MBEFb
remit	q830@F
remit by	fD=?K@
remitt	O=U[B9
remittance	A=e3EP
remittance advice	5Di:GF
remov	KZ;_F1
remov .	:WBaL>
removal	dC?EH@
remove	EeGBI=
rendez	DV?BCX
rendez vous	DV?BCX
rendre	H>V45^
renew	2w"M(G
renew .	ST>LDL
renew and	TQGWH:
renew at	<gJID;
renew before	BbJIJ?
renew by	N]@H@F
renew for	=WFT@S
renew is	FcJDI<
renew it	>b7JBM
renew on	DC5EVa
renew online	:^A>JW
renew soon	g=D:J?
renew your	?cJWH;
renewal	Df%R9E
renewal .	R^HJJ<
renewal :	>aFVI<
renewal date	9RD?Ka
renewal for	IaMLNC
renewal is	@[IBIU
renewal notice	HaCUI4
renewal on	KR?WII
renewal premium	QSCWJ>
renewal ⏎	fMD?C3
renouvellement	?]C@EM
renovarla	>aFEKC
renovarlo	<b>:FN
renovation	VG[AH=
rent	x9:N";
rent $	K=AaFQ
rent .	QN@>JX
rent :	?aIGNS
rent a	ZAX<F>
rent account	X;SVF7
rent for	a:?UB5
rent is	fK<7B@
rent of	YJ6aC6
rent receipt	;D?iJ9
rent stay	<:CBFj
rent will	AIHHNb
rent £	bUB7><
rental	MORR7K
rental agreement	@N?WJ[
rental ⏎	cDFAHA
rente	K>a9E>
renter	=bBBWH
reopen	9B>CSd
rep	UFS?ER
repa	fCC9HB
repaid	S=FVFU
repair	Cg?&BW
repair .	?VGKFY
repay	S5I^>L
repayment	g;5SK=
repayment of	f?=GG=
repeat	?QDASZ
replac	fN+;1S
replac .	SQB@CX
replac by	XEG@NU
replac the	P>DWFX
replace	Yb=2O@
replacement	TUFB1P
replacement cost	YZKIO?
reply	:;H9_f
reply .	=IR<P]
reply by	;@EF[a
report	:D;D't
report and	^CAVK<
report to	>O?HJ_
report ⏎	>3AEEk
republic	IaB,QN
republic day	=@@FY[
republic of	B]?9AQ
republic ⏎	KaV?K;
republique	CNE<GZ
request	@5XR,d
request .	=ORAH^
request for	=8IRFg
request to	VDDS?R
requir	?QQ[NH
requir .	0AWXaQ
requir to	TN<YIJ
rescue	NU;Z?J
reserv	b9:;RP
reserv for	X?GHYB
reservation	L=X=FZ
reserve	>;7KcW
reserve your	AHFIaB
residence	9S@;Ca
resident	H_D#;Y
resident :	a_DBF7
resident of	=9=CFm
resident permit	@_TFI?
resident ⏎	=TVFIR
residential	JWFE>W
resolv	]JDVI<
resort	>DFG^R
respond	?DDAdC
respondent	K?WA=W
responsibility	UA=:Ha
rest	k?EAA@
rest by	aMBJKE
restauration	YCERF?
restauration scolaire	WEFTG@
reste	RQ&[2D
reste dû	RB8ZC<
reste €	]RC>H?
restrict	bCGQMB
restriction	;EHHCd
result	;FJ;Aj
result of	EDJIMa
result ⏎	;N[ULG
retailer	C>GE]V
retainer	bB<PC:
retard	YDT?DO
retest	LRCC?W
retir	VCL9YL
retir teacher	[QAIU?
retirement	,KJ5@o
return	LDW=1]
return .	GNRR;Q
return by	YOG:BN
return for	WEJ>EZ
return it	;9^TIY
return of	;CULK]
return receiv	@K^JMH
return the	>PY<?Y
return this	Z<?CZN
return to	;UUPRJ
return ⏎	7]O<>S
returnable	HILeMD
rev	I>ATAa
revenu	:>X9Bc
revenue	P8[P<O
revenue custom	HLL=N_
revenue service	QBT@MR
revenue ⏎	LUVVI:
revers	;@_YGB
review	MJOD6a
review your	XLQNM:
revok	@CDBKc
revoke	ACJIMa
reye	dT>=CA
reçu	<3Bj5M
reçue	:PBcE;
rhiannon	>YS@GN
rhône	@FX?KV
rice	?BO^BW
ride	@aS<Y6
ridge	M9;]CO
ridgefield	HZK>MV
rien	3Y=_?I
rien à	<AE_HT
right	P^I1&S
right .	IV:QFT
right to	WZ:DCJ
ring	AL5"]g
ring .	<JZLIW
ring before	M^=JT;
ring by	AHEJaA
ring road	C@IHYV
ring to	BAGIGa
ring us	SWJ;;Q
ring you	Q>@FYU
rise	RVL<[:
rise ⏎	=aEKHN
risk	a@DEJO
river	MI5Q>[
rm	9D9wF;
rm tax	GKLfM:
rm ⏎	<G;rG=
rmo	LMNdM@
rn	<[PX@D
rn ⏎	G^GUF=
road	DV#@Qd
road tax	?[HZL?
roadside	?XEVFM
roadside rescue	BaGWH=
rois	JB@;XV
roll no	W=IFMW
roll on	@VKGKU
roll over	3aVZQ3
roll ⏎	TWIMS?
roman	<CDGZX
rond	EO_7>J
roof	M:J/^W
roof .	_BGA@L
roof ⏎	=STQ[8
room	PL5AIY
room :	KJG=Na
room charg	CKMDOa
room ⏎	ME6YGL
rosa	V:AUKT
rosalind	=dXSB6
rosalinda	AaGDFJ
rosalinda d	FeIKI<
roscarra	XRNEJ=
rose	W88;ZO
rota	7B;Q<h
round	DXP]Q2
round .	EOLZZ>
round adj	ILMbN?
round adjustment	HJMfN;
route	O6:6Xa
route :	@>HC]U
row	DT/c=G
row f	ZSFRE9
row k	9SE^CL
rowan	KL?BEa
royal	JV8]>A
royalty	;IfAD@
royalty statement	;IfAD@
rr	<B@QDa
rs	t0aBM"
rs .	hDZDD*
rs for	aGFDKE
rs ⏎	m8M0F5
rt	<EXZIN
rue	441PQl
rue des	9;<LUe
rufen	@cAGI?
rufen sie	@cAGI?
rugby	<QFWVK
rui	fDBBJ>
rule	eQ,Q6C
rule .	XT?WF;
run	OBS1C^
run of	@KbAJC
run out	IDX=DZ
rundfunk	VD;ZH=
rundfunk ⏎	VD;ZH=
runn	0[TNKU
runs	Es*?O>
runs from	_A?TAI
runs out	"w2;K3
runs to	EH:?ZV
runs until	<VCTCR
rupe	8ON^JL
rupe twenty	EVK]M@
rupert	TRVFG?
rush	VPAD?S
rx	=THFFZ
ry	K]NUN?
räumungsverkauf	BAACa?
règlement	c=?MC@
réception	WCGWK@
régie	aC<OF?
régie des	XH@TID
régler	g64R;/
régler avant	^A=SC=
réglé	<BPaB<
réglée	FCAaI?
régulariser	eCE?H=
république	@VGGHX
république française	@VGGHX
résidence	RUS<A>
résidence secondaire	XY>ADB
s	EJLW3^
s $	YIYX(,
s .	?FIU7_
s a	R>9=V]
s l	?K[CIV
s p	O??YJK
s'élève	fD@=F?
s'élève à	fD@=F?
sa	BNGaBM
sacco	b=T:>>
safe	<QQ^3J
safe .	P7OTDR
safe travel	?SFZH@
safety	:k,1HL
safety check	H?DAFc
safety record	=fEEJ@
sahyadri	HPY>DM
sai	^LKMN?
said	n>?R%3
said .	U=QXB8
said you'd	QUETA?
sail	LR5FZH
saint	Z;2L8W
saint aubrac	aUE@J>
saisie	W=HUDF
sala	@XGQKM
salari	=CaGJN
salary	A/j"5Y
salary on	X>]=J8
salary ⏎	?CYCIX
saldo	_.RD5J
saldrá	=>>YC]
sale	?']Ao8
sale .	SH[=GL
sale inclusive	JMNbN@
sale ⏎	G8:R]K
salina	DEG@Mb
salt	@SL=RY
saludo	6T]QBB
same	GJEL#e
same .	<?SRI^
same account	W>Z:KT
same as	O]ASG;
same date	DbGAK>
same day	]Z@BD=
sample	BY=5NV
sample ⏎	=aD<?Q
san	K?53>l
san francisco	DHGJMa
sanction	@U[EML
sander	K;R@Aa
sandhu	A_WHK?
sandy	WU=TJ@
sane	NNOeO>
sanjay	;JYB@[
sankt	XZH8>8
sanne	:Q;P?X
sans	GV-O[@
sans frai	M>ABPX
santé	4aV;>P
sanz	=QY?KR
saoirse	ZL>EUH
saoirse ⏎	V>@FVO
sat	M@GJ>^
sat april	Y>CZK>
sat feb	L>YACU
sat jan	P;S6GY
sat january	?EUBUQ
satisfaction	?IBaLE
satisfi	MSDaL@
saturday	I#M<]Z
saturday december	a=K>;M
saturday january	D;M;O^
saturday march	NPAD_<
sauf	dQC9F;
sauf erreur	h?E;H>
save	58+=z0
save %	@<C?h8
save a	O@FP_;
saver	1_F6A_
saving	IKP:aN
saving on	F@QD[F
saving ⏎	<aOERM
say	C]Y=KE
say so	:R^KFS
say that	<YTRGH
say yes	HCJNaC
saying	CC?eG?
says	a>HK%U
sc ⏎	?F[LNO
scadenza	VM8TBI
scaffold	5D@?Tc
scan	?ES1Rb
schade	:]?OFP
schaden	P:a<I=
schaden nr	P:a<I=
schedul	Q;Ka=L
schedul for	B:O^?S
schedule	IaG>2O
schedule ⏎	U[J;D=
scheme	SEX/VD
scheme ⏎	OE_<8H
schicken	?=B?Ie
scholarship	>PVYIB
schon	E<U?SV
school	O"?QWZ
school :	=AIUK^
school clos	?IIILa
school office	YA=XEM
school ⏎	a/CZ6K
schreiben	LD@]JK
schriftlich	@QVGDV
schrijven	^<=^C:
schule	MU@DLT
science	UB98;a
scor	PS:HF[
score	AEEHJd
scout	_9=T;L
scout ⏎	bDFFAG
scratch	X?USA7
scrutineer	@BCKGb
scrutineer by	@BCKGb
sdn	?EIgJH
sdn bhd	?EIeJJ
se	;JSX"^
se cargará	];>RDB
se terminant	QB=aD>
sea	IE=V_B
seal	J6KVC^
search	M?BAIc
season	H^%MVC
season .	TH<]P5
season on	@YHJFU
season park	OVGTE@
season ticket	<gH=:F
season ⏎	STBP>Q
seat	YC8QXB
seat .	_FWCF=
seat ⏎	9R@IUU
second	r-W#O<
second half	d9WH<-
second payment	hK9AJ=
second year	?[RGHK
second £	aJBHHD
secondaire	W]>@DB
secretary	ZY-17R
section	ZD7a7K
section ⏎	_?1^:?
secure	FBDAg:
security	;baE1D
security deposit	<^[QE;
security ⏎	@QB?Ia
sede	K>@[EO
see it	LFfJ;/
see that	aHHEKC
see the	QME7aF
see us	NZDXD>
see you	AK;eKH
see your	PaACEC
seed	79TTQV
seen	>JLJNa
sees	=]B[CC
segundo	b749SR
seguro	@Y2WTF
seguro la	NUAWE?
sehr	ARPV?K
sehr geehrte	9MVTIN
sehr geehrter	TSCQ6J
sein	dUB5>0
sein .	aWE8?.
seine	EcFBL=
seine gültigkeit	EcFBL=
seit	JCNS=W
seit dem	<BXXIP
selangor	AGIbJJ
selangor ⏎	DHJbLH
selbst	FG69Sa
selbst .	>L?CVZ
selbstbeteiligung	O;a<KN
select	I18:lD
select for	ECGFa@
self	ZC>HJS
self storage	aB@PDH
sell	*]C/bO
sell it	NRJIZ>
sell you	?aVGG?
seller	>Ke28T
sem	aEEOJ=
semester	aK8AGJ
semesterbeitrag	[CQ=GD
send	NI^I,J
send an	BCJbLB
send anyth	aLBLNF
send back	C?XIHZ
send in	><@c@Q
send it	^KSH5C
send the	KZ<8UU
send us	]9G=EZ
send you	5;b:R[
sender	S=:AUV
sender .	]D=HCS
senior	@a<6LW
sent	K1UQ6]
sent by	AHdFLB
sent it	KQR[E;
sent to	L=QNAU
sentinel	WGVGH@
sep	Ze:1:?
sepa	aA?BES
sepa mandat	bDADF?
sept	BPBU:Z
sept .	>GCZDW
september	AME:0i
september .	BMZJ8S
september ⏎	KS)CE]
ser	=TFBG_
sera	YBU"JT
sera prélevée	eFE?JA
serangoon	;MTAD_
serial	Ik;84@
seront	ENX4<Y
serv	IQ8CH[
serv .	F=>OAe
serve	ACJJNd
servic	?^FA.a
servic ⏎	<_UF6M
service	MY;C*_
service $	aRNKO=
service .	RK;IYJ
service :	Na<JHQ
service addres	iJKAO>
service charg	eJKAOC
service charge	e77TDF
service date	WSSUN8
service des	>aZCH:
service due	>]E>GQ
service from	fLG@M@
service period	aMOLOA
service ⏎	FBPE8a
servicio	?WTQGO
será	:TY?GO
será el	:TY?GO
ses	G@BLVX
session	aMC@.O
session £	aIJJGI
set	S&)Y[]
set aside	;IXWLT
set the	LC@XJT
set to	AXA@EU
set up	b2.VKQ
settl	G8Nq0+
settl .	HCCaH@
settl by	f>@DKB
settle	w0;:->
settle by	YEBWG@
settle up	i>DBC>
settlement	]@]<58
settlement administrator	PGY>I@
settlement date	aGN>CD
settlement ⏎	<V]=KL
seven	HLM:QY
severn	J<<aDX
sewer	fQ@=B=
sewer $	bIDDIG
sewerage	[EDTJ?
sex	4a=5=V
sex :	?RHBGY
sex sexe	IbKIKA
sexe	GaJDJF
señora	QaS;@6
sgd	[7LZ;<
sgd ⏎	Q@BZDI
sgst	NHJ@Na
sgst %	NHJ@Na
shaker	CGFEaA
shall	[^Y*-9
shall be	IId<<L
shall i	O]ELJ>
shall pay	WN?HHS
shannon	?BTPKX
shannon western	@DURKU
shanti	^>H@JQ
shar	E@k&;L
shar servic	>]SFH@
sharda	V@?aG?
sharda girl	V@?aG?
share	T0p<2&
share $	eG=CL>
share of	QC^DF7
share ⏎	TSa>F:
shareholder	@E[INW
sharma	=7PBaZ
shaw	@SS>EY
shaz	aLR@??
she	GT(VFX
she is	?aACJQ
she'll	LD9_>L
she's	ZV8T>?
shed	9]SZ8A
sheet	O>@>0i
sheet ⏎	?DN<Ic
shelf	HS?^C<
shell	KUNZO@
shield	?PG_MH
shieldfox	EOE@HZ
shift	HSH?RT
ship to	^HJ>LO
shipp	KPa5MC
shire	WHWLS2
shire council	XJ[IO>
shirt	SE:aA7
shoe	B4W9R^
shop	QcGDa"
shop .	JT?B_;
shop by	La?EA=
shop for	aFGGHD
shop ⏎	<UN_I=
shopp	LWNTM?
shopper	ITU@QI
short	CCSJ:a
short .	YM?BDS
short sleev	>>HFEe
shortfall	bB?EIE
shot	;aC>AR
should	9;n97]
should arrive	CIaHNA
should be	79[P4^
should have	^>W@G:
should see	?JcDK@
should the	@W]JKA
should we	:ZLEBa
should you	ZPICX4
shout	>Z=U<Y
show .	MFUWJ?
show in	bJDBIM
show it	@aCXL@
show on	L9i7@4
show the	>BJUMa
show this	<@?Cf>
show up	9JaVA;
show you	SGCY@C
show your	:U<UPQ
show ⏎	_QLCM=
shown	QK9^AC
showroom	?XFKaA
shut	TDML&X
shut at	U=XABL
shut from	@GBUG]
shut to	@OHGH]
si	Le">?P
si no	KV=7?W
si paga	dC?AGC
si vous	NaA<DI
sibl	cJEAHD
sich	TX-M.R
sich bitte	M<BFH_
sich eine	aAR@L=
sich nicht	EbFFH;
sich um	AdFEH@
sick	<SOELa
side	?BD6Oi
side .	CLHBMa
sie	LXMB=M
sie am	aUL;A9
sie bei	WQ<TI>
sie bis	87]5XZ
sie den	]N11?U
sie die	P^;BGN
sie erhalten	><_BZ<
sie es	Za@<F8
sie haben	>TW?Z8
sie ihn	RaCDJ9
sie mir	]C>DJR
sie monatlich	?GbFKB
sie nicht	8X=aDI
sie sich	NN:@A[
sie spätesten	fF5HJE
sie uns	OLI7CZ
sig	R<TRDA
sig ra	T=TSD;
sign	*G0<Us
sign .	LQ<LDX
sign and	L@?EDc
sign before	B@FBO]
sign by	'PP5Ub
sign for	QHW=DR
sign of	F>IFLa
sign on	T8OQQO
sign the	EaG<GQ
sign up	4I<<k:
signature	LP-OIX
signature .	R6@SF_
signature :	<TMKO_
signor	=QA=C]
silver	COO3Ka
sim	Dg:9Y.
simon	Hd3C6S
simon rawcliffe	B]?>HU
simply	7T69Da
sin	WSK?W1
since	F[<:>^
since :	YbHIM8
since january	C=BEGe
since last	@PFVJU
since november	MV@DER
since september	B;GILf
since you	XYJU>/
since your	H>QFYX
since ⏎	:BB>@k
sincerely	JEJGFa
sincerely ⏎	,DOOIh
sind	SDMS,Q
sind noch	X?DDJX
sing	N>EEUY
singapore	8BM<Li
singapore ⏎	<:TCBe
singer	VADH@[
single	WR.V;J
sink	m?;EGA
sink fund	iDB@K=
siobhan	JCZ8GY
sir	acE3M.
sir ⏎	TZN?J@
sister	JHUY<L
sit	VH?ZP8
site	6]=>PZ
siti	@XVDJP
sitt	YU0HV=
situation	aFJHMA
six	AYU9VA
six .	a:XDPA
six month	1a^9QC
six monthly	A<JIIe
six week	NY@FX9
sixty	M=OYIL
ski	XP=?RE
skip	aH3TS2
skoda	HaNFNB
skonto	aGBECG
sl	@XILKN
sleep	@H6LaP
sleev	>>HFEe
slide	_LDD>L
slip ⏎	?LUCVN
slipp	aS=;@L
slot	AG/3Ph
slot .	I?@HUa
small	N?aFVC
smart	_BA=FU
smile	a@@>Ba
smith	@VKCM]
smith ⏎	DVO@N[
smok	@EEGWZ
smoke	?JEDG_
smoke alarm	A>EDGa
sms	[?>;RV
smt	K7J4Ci
smt .	N9M6De
sn	>?IKLd
snip	QWGCV>
so	^KZR":
so .	VPTIH>
so a	WJBYK?
so by	I>^BES
so can	i@AAD@
so do	XUDBS?
so don't	_BA@FO
so far	f==;EM
so i	XPZ:C7
so i'm	?PXZIC
so if	W_FKG;
so is	NXXF??
so it	ZHS>DJ
so it's	MRTUD>
so jan	W@@WG?
so no	67SNAd
so part	TJVGM?
so please	TY0a;:
so sorry	<A^UJ=
so that	]?R*?U
so that's	fK:<F>
so the	:SWT=O
so there	8MZCB[
so there's	I:9U=a
so this	RV>UB?
so we	DWQ3OS
so we're	CDLaG@
so we've	QJN>a=
so you	?^4T6W
so you'll	UaECJ=
so you're	;BXYJJ
so your	EQKH9a
so £	]AC>GS
so ⏎	^ON:CU
social	I?b.JR
social security	?:V?Ga
society	H[EW@G
society ⏎	:XGXEP
sock	A:9U@c
soe	KLNdN=
sofa	H4T3La
sofern	IFDEHa
soft	NNCaH?
soin	:Bf?C>
soit	m4L1:G
soit €	_AU?F=
sola	a=?@KT
sola health	_>?ALU
solar	D6ROc5
solar ⏎	LAQZT>
sold	2%rOOK
sold .	7<b=KW
sold are	FIKiL@
sold at	UDXBI@
sold the	<S^ES?
solde	JHUQ=M
solicitor	aPK8=D
solidarity	@7U]=U
sollte	eCA?J=
solo	KY>SAC
solène	:WDWFP
some	B_HD:U
somebody	?PPRLS
somebody over	DDCIGc
someone	BH24:j
someth	*_QERP
somewhere	QJA[H>
somit	KaQ@B4
somme	]2.d8(
somme de	=EDcH@
somme à	cJHAJA
son .	=>bPEB
son bhd	JKLhN4
son terme	DaHEG>
sonntag	=;>BaT
sonntag .	@=AFaU
sons	aT6UJ2
sonst	BW=?VO
sont	=EEcIE
soon	ZW6[;+
soon .	G_@aC1
soon ⏎	_MD=K>
sooner	[6<C]K
sorry	;<lH6R
sorry !	<JRaV=
sorry .	JYV@AL
sorry about	@?aN@K
sorry for	K:P@C_
sorry to	ARWP=O
sorry we	c><?FP
sort	c@EC0P
sort it	i>@>E9
souhaitez	?eIIM<
souhaitez pas	?eIIM<
soup	<A@TB^
soy	a?CCFH
sp	;YIITX
spa	3d4CME
spa ⏎	<]A@OM
space	NaDDO?
spain	N>JHK_
spain ⏎	N>JHK_
spanish	BSEA]>
sparbank	=XDGJ[
spare	9=AXP^
spark	:UYTDM
sparkle	FD=]U?
speak	Na=>W4
speak to	SYAAR<
spec	SOY@G@
special	N17KeH
special assessment	^C>CDU
special levy	YB?aG9
specialist	@BSAJ_
spell	;THH>c
spend	#RK1gJ
spend $	??B@bP
spend it	2Z^;;R
spend £	EHEI_@
spend €	D@ILaA
spent	MfL@=6
split	a:U<A8
sponsor	_J@ZC5
sport	QL6HYJ
spot	N[:PGF
spread	n326V6
spread it	f?@IHA
spring	S<:Od@
spring term	U??Z=J
spätesten	XXZ#5.
spätesten .	OW[;D2
spätesten am	SUY4B,
spätesten zum	aFDDJC
sq	?GHTJ^
squad	^=FYE:
squad fees	R@HaL@
squar	JA=cK<
square	YJ9^B8
square ⏎	VJKVJ?
sr	F2XaFD
sr %	JMMaN?
sr .	M5_DFM
sr :	LOO?Pb
sra	QQ9U@L
sra .	QQ9U@L
sri	SG?UPP
ss	=PIYBQ
ssn	=O]AKM
st	ZC/D@b
st .	WE5JAW
st dose	JBMKNa
st february	E:TX<Q
st march	>]JHY9
st ⏎	KS;CQ[
staat	R>[;*Q
staat klaar	?R@DH[
staat op	?@VWGP
staat uiterlijk	=Ad?HB
staat und	YCUDF>
stadt	KL4Q<[
stadtbücherei	I@7H;a
staff	9aW?,N
staff ⏎	<V^@BG
stage	g869KI
stair	1ID6?l
stairlift	GXDCZ?
stall	O=9VZF
stamp .	GEVYG<
stamp duty	WHA;F[
stamp on	P^HF@F
stand	IV<d;B
stand :	^GQ=ND
stand at	B>SaGK
stand order	E>>^GV
standard	*kIH;J
standard rate	>dP@AJ
star	WOEZJ:
start	,IDNTh
start .	KUE@NT
start :	3LPR=^
start again	L>;RA_
start at	??GYWS
start date	8U?=J_
start jan	<bD?KC
start january	R;QP;S
start march	FaC[A=
start on	QAIL0_
start your	<KXFa9
start ⏎	@UIIIX
state	H]SC2L
state bank	VU==HR
statement	W(RM"a
statement as	;CPNK]
statement date	a2M2BU
statement for	G?SDG]
statement is	DKa<NM
statement of	PO@I>^
statement period	M>:8Gf
statement to	=H>DJc
statement will	>D>TGc
statement ⏎	P/Z-8c
station	:a-;MR
statistic	CCEJEa
statt	D1NQ_K
statt .	D:S?YV
statt euro	Q?GZKJ
statu	2<QZaT
statu :	,FOZ]F
statu ⏎	WWBMK@
stavro	VRA==V
stay	1f8@<_
stay .	>gKDJ:
stay as	<BWHDa
stay at	7<S<Ig
stay in	;_QGWB
stay on	8c;U:J
stay protect	XHHVH>
stay the	E>HUF^
stay where	?=AAGe
stay with	I^=2?R
steel	H>]UAE
steel pipe	KCXYK=
steht	?SaDJC
steht ihnen	?SaDJC
steigt	aXCGG:
steigt ihr	WYFIL=
stellen	<WCDDZ
stellen sie	EaHIJ?
step	Z7IKQN
steuer	dE?BJC
steueramt	Z@SCC@
stick	OC=<TV
sticker	Vi7F:)
still	aa"JC?
still come	AKEaG>
still got	K[FE=P
still have	aZAEE:
still in	VW@@CG
still need	DQ?;Dd
still open	_XCBE:
still to	TAAVT=
still unpaid	g>E;C@
still want	>ZMLJR
still your	;BTaGQ
stitch	T;=UCV
stock	EQM@ZK
stok	EFFLNa
stone	GaCWE?
stonebridge	?YZKNI
stop	Cm"F[5
stop .	;NAW[D
stop at	T_CD>:
stop on	Fj'<TA
stop that	SZGFI?
stop to	SMG?[?
stop work	Ra@9?D
stopp	D]7M@U
stopp the	T@D;L]
stor	;PPZXB
storage	iX(9=?
store	K?+SaL
store .	eJKFL?
storniert	4<=lD7
storniert .	ACDcL>
story	QA]CF?
stove	=SCBFa
straight	=L[ZP<
straight away	LXQEU:
straight to	@FaEJB
strait	PYC>IS
strand	=RH8R_
strata	_B;S@6
strata plan	UC@[D9
streak	@bGDF?
street	8B"%fs
street !	AJFGaA
street .	@DDGXa
street addres	Q;IFMc
street ⏎	M_C:EO
streichen	aHDHGI
strictly	EF:XWW
strike	<J[R@Y
string	SOSA?P
strip	<>BH_R
strip and	@BFCZZ
strom	aJFEOB
struck	_>B@HP
struck off	aBKHKE
struggl ?	bFFIID
stub	PES:HU
student loan	@FHEFb
student ⏎	XET>JE
studierendensekretariat	[CQ=GD
studierendensekretariat ⏎	[CQ=GD
studio	RT0aM-
study	;Z<>DZ
style	JSISR>
su	OZ]I"3
su cuenta	J9VZE?
su póliza	P=CaJF
su tarjeta	R[A>GM
sua	YP;OCH
sub	9aOSDU
sub :	=]YHMA
sub total	>YHSLU
submitt	PGP7CW
subs	a34Y3B
subscriber	>fIBGF
subscription	aa"G@;
subscription .	>[?UEL
subscription ⏎	AaF>HO
subsidy	JBFbF9
subtotal	e=COEH
subtotal $	eFKLK7
subtotal ⏎	eCHEIJ
succeed	=XB_I?
successful	D<Ma>E
sufficient	aF<UI=
sufficient balance	aA=RIB
suit	T-*S1a
suite	X<WK=H
suite à	S>]AG?
sum	jPHO?%
sum assur	;Z@XIP
sum insur	=gGCK=
sum of	[6:aT=
sum to	^DLDI?
summary	0D<aEc
summary amount	EKKhM:
summary ⏎	;MIFFb
summe	]DQ@AA
summer	IT"ZXB
summer .	FN<_OC
summer camp	aGIGGH
summer school	J?CCUV
summer term	RJHaK:
summon	R14S@_
summon to	ZBE@IT
summon ⏎	>@DKHe
sums	F>WUDQ
sun	;/JD_]
sun feb	C?HJDb
sun jan	L=T8La
sunday	Z))YYL
sunday january	L5NAUV
sunita	RC?MGY
sunny	XAUBY8
suo	DR8b@6
superior	=>ANaX
supper	K?O:SW
supplementary	[>TCK?
suppli	QW>EXJ
suppli ⏎	KJL9Og
supply	X34;Rc
supply ⏎	XAE?VP
support	?OjM5*
support agency	ARaAG?
support ⏎	S@UMHP
sur	J;BHbI
sur frai	VAFXH@
sur le	P:Q3UU
sur les	S@>>aM
sur présentation	@QCAa<
sur votre	W7SJ=K
suraksha	VLJXN?
surcharge	h?2U:/
surcharge £	RIBZG?
sure	kR9DC9
sure the	T[LKN@
sure there's	aEALIA
surf	N=CCVR
surgeon	YD@VJA
surgery	2:D,2x
surgery :	?CHFEc
surgery ⏎	T;@DDa
surname	>aB@CS
surplu	9Hg?J@
surpris	@X[C@@
surrender	?WUCNS
survey	<**E[m
survey ⏎	==@TXY
suspend	c968ZF
suspend .	[?@Ea<
svc	]GDMJ?
swap	;M6aGZ
swapp	T;BAFa
sweep	HO>TY:
sweet	IVaBK:
sweet marisol's	JYXF=?
swept	WQ=TB=
swim	P]B>=J
swimm	WPD?DS
swimmer	XVDD@N
switch	5b6"^G
switch off	?c:7RE
switch to	=<59fO
sydney	UL8ARS
sympathy	P?UYK@
syndicat	JCE@G^
syndicat des	JCE@G^
syndicate	;Hc@DE
system	^CHY=?
szymanski	RTWEF@
séjour	H^?UD8
t	+IGMR]
t .	:JN^GS
t m	M68I[M
t ⏎	58QF?d
ta	NT-h/.
tab	X9<XDO
tab .	U@HEM[
tabby	>UEED]
table	Z->Q[G
table .	@AWC]?
tablet	<Z@LEW
tag	?^<MQJ
tag frau	KZ1Z@C
tag herr	PEY8BT
tage	NG=BUW
tagen	YDQ?AK
tags	TZBOB<
take	MX3GUM
take it	DA0QNc
take notice	]O@GIJ
take out	;JFLb<
take place	R4M8WW
take the	ONL1OV
take this	ONBYU8
take two	CeIJC?
take up	>YXHLL
take you	[LL:CS
take £	JR@S@S
take ⏎	aCBEKC
taken	IJ"n*Q
taken .	8S@_II
taken away	@ZJGLX
taken by	4T;a@R
taken from	V9ATGY
taken on	]K6M:S
taken out	T[=WL;
taken up	W[GDH>
taken ⏎	>ZBZJD
taking	Gc3L:Q
talk	Ig/4BO
talk about	>YFGLY
talk to	Sc?DG:
taller	EX?TCO
tama	JALMGa
taman	HKMkM6
tamarack	LASaG?
tamika	DWVUL>
tan	JH>MMZ
tandartspraktijk	X=;W?;
tandartspraktijk de	X=;W?;
tank	NG1.X]
tanvi	ZMUM<<
tap	DH5ZPT
taps	=_FFBQ
tar	HLNdO?
tard	aDW#6H
tard le	TG[(9K
tarde	[P8>AN
tarif	JW:;?T
tariff	Q_=>AN
tariff which	DaKLHE
tarjeta	BZ3[8K
tarjeta de	;eDBF=
tarn	Q@FGTX
tarrant	?EWHaE
tast	bGDGBD
tast is	bGDGBD
taste	O@FHaE
tax	Z#Y[.J
tax $	c:P5>K
tax and	EAP@Ha
tax bill	XD<GJR
tax code	?>WOHY
tax deduct	<AP<Jd
tax due	cKBGN>
tax id	AVW]M?
tax invoice	UA?aHG
tax notice	SKGXN@
tax office	>_N@KM
tax on	YON?KI
tax payable	VI@TNG
tax receipt	GSK[N@
tax return	WEP@KV
tax rm	EJKdLC
tax withheld	?GGELg
tax year	W:OGFR
tax you	YM@COV
tax ⏎	Z/XT>D
taxable	Q=REJV
taxable income	VFX>MH
taxe	a0QRQ2
taxe d'habitation	cEBBGA
taxed	F>]WIA
taxpayer	fCHSE6
taxpayer :	bDP7LE
tb	O_=BEJ
td	JaKOLA
tds	9U_=HR
te	R1<aMM
te betalen	a95[:5
te doen	41JcAQ
te maken	aA@>ET
tea	]J/MKQ
tea .	bM?E?H
tea and	;BGGY^
tea for	KaFBE?
tea ⏎	JLOdO@
teacher	?2Z0Ua
tear	3B<jVG
tear up	5@AjG?
tech	OUH?AX
technician	XATVI>
tel	26AjGW
tel :	==EdIR
tel ⏎	=BG_LR
telecom	RDB[I@
telephone	<KaA@[
telephone :	@ILLOd
television	SC@WW9
tell	,YJC(l
tell me	ZK<>?X
tell the	:X[ZD9
tell us	<^M6=Z
tell you	9KWRKU
teléfono	UE?WL?
temp	STXEJ=
temporary	P]>CFF
ten	LVCaK5
ten days	Y<QBJO
ten instalment	R<?aC<
ten minut	MM>HSY
ten year	Ah@S>8
tenancy	0kDM8I
tenancy agreement	:WDEKX
tenancy deposit	?QWIMS
tenant	AdL=/Q
tenant .	:aAEGV
tenant :	DT<MGY
tenant ⏎	@dFIM>
tenant's	[U@EKD
tender	DAZaG<
tenner	FABV]=
tenni	aI@PB<
tenni club	Z:DTFB
tenth	a;=>YF
teresa	PTX>F>
term	Yi-C7<
term .	ISM8AS
term :	_U,U54
term are	iBABH>
term assurance	>]EUKC
term begin	@VKKMR
term due	dLNFO=
term ends	X?KIIX
term is	>nEFC5
term of	IWD>HV
term on	>e>EJG
term £	aHEGHC
term ⏎	PZ6O=J
termin	:S?>A_
termin :	A?DBH_
terminal	R=CLK_
terminant	QB=aD>
terminant par	QB=aD>
terminat	8jAAG=
terminate	OdALF=
terminate on	CbFJL?
termine	AgDAI:
terminée	A@WBFa
terpstra	WQR>IC
terpstra ⏎	WQR>IC
terrace	JW2?aO
terrace ⏎	X]CNJ;
terug	2Jj3:D
terug .	?Ua?E;
tes	EaF=EL
test	BZ4"Fh
test :	BbICKE
test centre	IeLKH;
test on	F?ZEIU
test ⏎	HMA<?[
texa	@h<<=G
texa ⏎	=aDGEX
text	<QGE[S
th	XF@OFQ
th .	FG7a=N
th and	=LVTQL
th ave	BZJ?M]
th day	5EGEJi
th dec	dEFDC@
th december	M@<WSO
th february	BGYNY?
th floor	;WCEI[
th jan	N@XDRJ
th january	^@KGHE
th march	UYRE@;
th of	a<6^>>
th so	V<]=C<
than	aLV"HD
than a	?XWHJK
than december	a;H@BR
than february	bM4?AK
than january	V8Y=V6
than that	VVENL?
than you	e<H7BM
thandeka	IbCOF<
thandi	c?1/BY
thandi ⏎	T=C=B]
thank	8.=~-I
thank .	:TSaF8
thank for	>NE]IR
thank from	:FFgH>
thank to	HAD>?e
thank you	A.?s1Q
that	Zy7D,7
that .	SfJN2"
that :	Y?LIO[
that and	AcHLKB
that come	=gDCC>
that date	YV7:GR
that day	Fi8*,P
that i	9]HQLR
that is	_TF<=C
that it	fI9:GK
that leav	I=VCKa
that morn	YGQ@CQ
that one	PTBUU?
that price	?@GKdB
that take	S>AZ>P
that the	MKHa0M
that time	La?CBG
that unles	aKCHL@
that was	;2IiFI
that we	JUPO?M
that will	KbACD?
that would	aJ?WH>
that you	VTU42L
that your	FjBFK<
that £	^@UGH@
that ⏎	=SOEC[
that's	YNLRB:
that's a	LAZU@<
that's all	D>CXG[
that's the	T^ECI?
that's you	<EAeC?
that's £	a?a>>7
the $	P9Ui/"
the above	?a7QFN
the account	i%TH4>
the agm	aQ@AAC
the agreement	TR=XIF
the amount	DNbRL>
the annual	aD>CIS
the app	QOQD3P
the assessment	IEO^J>
the autumn	EYU@DP
the baby	AUWDU>
the back	[7:0U[
the balance	[R@Z7/
the bank	a7OP:C
the bar	_;=S?K
the barn	aQCHB>
the best	EGR?Oa
the bill	U:<cF0
the bin	C?R^IU
the blood	BBIKGa
the blue	P>VCCX
the boiler	N=BADc
the book	q(>L1B
the bottom	?^KaJ<
the box	EMQ@CZ
the branch	PW<BVF
the card	6ha0;E
the case	DT7FQY
the cash	TSPSA:
the charge	k6:NC=
the cheque	DGaGHA
the christma	K;YS>N
the claimant	^@LP@E
the clinic	@BKJKb
the club	YS=DT<
the co	JB:bP;
the code	<RUHYI
the collection	@E[YEA
the committee	NJ;=Aa
the company	:Ma<@R
the concert	<>VGE_
the content	cPB>J=
the copper	EaDXI;
the corn	9>UAZU
the cost	Z8Q<UF
the cottage	aOUCA:
the council	IX>BEW
the council's	XaCHE=
the counter	SESM=Q
the country	M[=?X?
the county	S70_@S
the course	a:GHDX
the court	W7N]:?
the credit	JaQS<9
the current	;_SEJC
the daily	>aCT@@
the date	:Z6ZUN
the day	[Q"N;P
the debt	eBAEG@
the defendant	WKSHK>
the delivery	DFYI]@
the deposit	b@N2>J
the desk	C[OYR/
the difference	UD[<F;
the direct	WL@RIE
the director	?HaIJT
the disc	BcMKIC
the district	BJHKMa
the door	C6/IVd
the draw	NM^<O8
the driver	<=f8DL
the due	NG@aK?
the embassy	SB@YLL
the enclos	;ZQQBP
the end	Ne?FD?
the estate	T>]=FE
the even	aA?HET
the executor	<KVZNQ
the extra	=TTQ@P
the family	>FJ^UK
the february	X@?SAN
the fee	l8>U7;
the fine	aHLGME
the fire	:SS<F[
the first	f1_FN-
the fixed	B]GF>P
the flat	@bU<LD
the flood	@^WLMA
the floor	V@SJDN
the follow	:M=NGb
the free	0a89ZI
the friday	aK:CHF
the fridge	O@PAHV
the friend	=ZG[FF
the full	SQXH8?
the gate	Kc?.RD
the grant	W;VFHT
the gutter	?GHVM]
the half	UHU?CO
the hall	aA>ACN
the harbourmaster	Q@BZHB
the health	?aLKKQ
the hear	^@9LHN
the heat	@DUHYN
the holiday	Y6INKL
the home	?OUHYI
the hour	?ZVDAM
the house	DJI[[;
the instalment	;<6nE5
the insurer	KaB>CE
the invoice	KBCaIG
the issue	<TCVJR
the january	=KaKJF
the judgment	;J>aLR
the keys	Tj?C<1
the lads	XD@B?X
the landlord	Kc?BDE
the last	^YG]')
the late	U5^K?=
the latest	g-a68@
the law	YVM=HD
the lease	Cn@;E4
the library	V?>AUT
the licence	P_HEI>
the lifeboat	=CUVHY
the lift	6C<=[a
the lighthouse	?EGTEa
the limit	Q_IJJ?
the list	]8=EUJ
the lot	L=<[a6
the magistrat	dIGEL@
the mail	?C_VG8
the main	>^DAFR
the matter	e5<UEC
the minimum	T@HCKZ
the money	eZR8+#
the month	Z>[GP5
the monthly	=aFWH?
the morn	a:U<MC
the mud	P>>]AO
the net	OHTUM@
the new	EOEF7d
the next	6Z^A?Q
the night	YT6G9Q
the notice	Q9>aIP
the number	]YFIO1
the offer	J<[@[?
the office	<MNT-a
the old	8HWJ7b
the one	PK@M1[
the online	KT?EFZ
the open	_MDA?L
the order	@FHVMa
the original	=ROVIR
the other	i<S1,A
the owner	MX;:DS
the pack	GO@aI;
the paper	aK6UAB
the pass	@aEEFI
the payment	B5aQEM
the period	LU>HGV
the person	J?TLJ[
the phone	YD[::J
the plan	)dPP:P
the plant	TG@YDC
the playhouse	KVBTU>
the policy	SZHRL7
the portal	Ba@EHS
the position	BDAKMc
the post	:AaX7P
the presence	CDJJLa
the price	;C:Ji3
the promotion	@;FHf=
the property	M]@EKI
the pta	>GGIYX
the public	M[>OP<
the quarter	WG@UJD
the rate	VUKLU>
the record	?QGWKT
the red	<REWGW
the reference	@]GGFR
the register	8]CRIS
the registrar	C@JKMc
the remain	dT6K?4
the reminder	;D?aFS
the renewal	EiLLN:
the rent	ODT7E[
the republic	_MVBK;
the rest	i@I,GB
the result	@@HEFd
the right	QFU8JV
the road	R^FAB>
the roof	K@W;CY
the said	XH@GMY
the salt	D?N>T^
the same	BLBL,f
the scheme	PYT<F=
the school	U:<W8X
the season	RK@?RT
the second	a,aB6A
the secretary	5eCGGM
the sender	YC<ECX
the shar	SDYIJ?
the shed	L[DXG6
the shop	gL9?I3
the sign	=ETRFa
the sim	AdIIC@
the slip	OV@RDI
the spot	FaDXE=
the spring	]G<UQ?
the st	[JO9;N
the stair	1M9?Dk
the sticker	BfEAJ;
the sum	W9BWWF
the summer	JfDAAA
the system	b?BHHO
the tax	^;1TJN
the tenant	:c<DFQ
the term	AcCDKH
the test	ZVA=GJ
the th	U@?XCT
the third	U6ZN@I
the three	Qa:X:9
the ticket	@]OaC7
the till	N;EI[T
the time	JY7GAV
the title	XC@RIN
the tour	ZESJL@
the town	KLF@RW
the treasurer	Z@?[C5
the truste	8@j?CC
the two	@MZWAI
the unit	JAU@SW
the usual	QUQ>>P
the value	L=]ER>
the wait	]R778Q
the wall	W?BFWK
the wash	BJJI@a
the weekend	aIJEHE
the western	Q=@EXW
the whole	OO]a6"
the winter	<KDGQ^
the work	A?B@U_
the wrong	?HYYJA
the year	]9VMGC
the yearly	T@GIK[
the yellow	YDB>FV
the £	U&SbG7
the ⏎	W>TG3]
theatre	HTDWU<
theft	<TSCEX
their	X:W(6_
their name	N@GJL[
theke	VZAEF<
them	H^H?LK
them !	BSYSF>
them by	@S]@HM
them for	NQYBS@
them on	b=<A@T
them to	JGWE<X
them up	R^GBC>
then	Qq->A@
then and	VG<CRU
then every	?WWHCT
then if	TaCBE<
then it's	RKCD>[
then on	Y_@;K9
theory	Z?JHCW
there	+Mf4ZR
there is	:>kE8P
there will	=W=EG]
there'll	2MQ>P]
there'll be	2MQ>P]
there's a	Fa?@@S
there's enough	bFC@LF
there's no	8aY6IL
there's noth	B'6c7c
thereafter	dR>.M8
therefore	aVN4=B
these	=[BF3c
they	=fM.=Q
they are	PB:?Ca
they vanish	?dDBA@
they were	[BL?BT
they will	@aSJM=
they'll	FXLT7J
they'll be	OPQXA=
they're	ZN49^,
thing	RDR/0a
thing .	B@OBHb
think	/UH.bT
think of	;KCFfB
think we've	@D[KLT
thirty	NXC=QS
this	BM8OYR
this .	@YNWJI
this :	cIA@LA
this account	bHI@MF
this agreement	<]EJGX
this amount	_<T6ID
this bill	JF@dG5
this by	p?B,=@
this card	5_95ZL
this certificate	9JW<C]
this deal	?AHFbA
this document	@SF[KK
this for	W@FTEX
this form	APDBJa
this house	BaHCEB
this is	P<CX)a
this isn't	T@9<Ea
this letter	F9ELQg
this month	ZFTPG8
this month's	WH>RML
this must	aJBJN?
this notice	DN;OF]
this on	UFR:GV
this one	T_RT?+
this period	6Q[CKU
this plan	N_DAI?
this plot	?NEZMO
this portion	cLLKO?
this price	8:A@j8
this receipt	9AAZVO
this sum	e=KDJ=
this term	NQUYF8
this th	;JIGLc
this time	LaO5=O
this to	A;WBC]
this up	WCARV=
this week	CI=>aH
this year	HTPU-K
this ⏎	CNEAIc
thornbury	PCQO@W
those	cKQ5-E
those who	a6W?;L
though	[[?D><
thousand	)MV_SJ
three	OYM=a4
three days	WLWDF?
three month	BL9SaE
three week	X[?A:D
three year	,tGK67
threlkeld	US@GX=
through	?YEJXK
through .	<QBVST
through :	RWDFV:
through a	VZGFE>
through february	>]CHTL
through march	?_JH@Q
through on	N=RYBG
through the	bFM.UG
through to	>fCHD>
through your	0QZUMP
through ⏎	=U;IUX
throw	<<=NaV
throw in	EEILa@
thrown	B@IHbA
thrown in	B@IHbA
thru	JY(%eE
thru .	F>DCSa
thru feb	?RIF^@
thru ⏎	>cBCAL
thu	DA8MYZ
thur	@/MRI^
thur feb	:AZ;Ca
thur jan	B;<MGd
thursday	^3F:OQ
thursday .	aZF@P8
thursday december	SD[@FI
thursday february	d58::Y
thursday january	K8U;FZ
thursday march	S8U[TA
thyroid	E@EXKV
tick	YJFJ4V
ticket	<aE]BB
ticket .	NQ=CEa
ticket are	XN>@TK
ticket for	=?DZUS
ticket will	PRSTF:
ticket £	QAT>PP
ticket ⏎	M>N@M_
tidewater	9Z?RRL
tidwell	cP[37'
tidwell fence	YOY?H6
tidwell ⏎	RVXEB=
tidy	Z=CBH[
tie	RM@9@^
tien	;QZVC=
tiene	ONIT>K
tiene que	N;NXCN
tierarztpraxi	UU@TIC
tijd	<f@=EC
tijd een	AeEDG<
til	:UBDH^
tile	YE?BRP
till	DH=3q4
till .	:J;A^R
till dec	@GA@aB
till december	WBBGY@
till february	=>JJe?
till march	KYAXR7
till the	ROT?QD
till we	=BcBO>
till ⏎	JTGHY@
tilleul	FVF@G[
time	MTD:7_
time !	XMX>F@
time .	A;@IPh
time :	;5@HIk
time before	R;FZCX
time for	ZBWED=
time in	WKEYI8
time on	^^I6D5
time so	T^GFL?
time to	UYN=DF
tin	WWA:XA
tip	MM6a;L
tips	?EaHBK
tire	IF_@BF
title	N(?H3u
title .	FGJGDb
title number	EAMJLc
titre	;[@TAI
titre de	CcFFF:
titulaire	EaIFG@
titular	WY<9AM
titular :	X[<;AF
tl	@aJEKX
to	MMa)PW
to %	A@EEbM
to :	DWW@<T
to a	OYK.LK
to act	DGKLMa
to all	,Q?FMg
to am	?@HD@f
to an	EcDH7K
to and	Ra64MI
to another	OW@FZ?
to appear	Y?B>GV
to apply	G^CXG4
to april	1:I=Vh
to arrive	e?:BBJ
to attend	BDHJJc
to august	LKE?E]
to avoid	aU43Z3
to award	DGaFHB
to be	cQN8,H
to book	>JCAM_
to borrow	@VCCWK
to buy	MCXH[=
to call	8>XWVV
to cancel	K=MG?a
to certify	=5U=Ef
to change	DV:=@b
to check	Y:Y6:U
to claim	2:[SZN
to come	@]SR=K
to confirm	7Q:QEa
to continue	9c>>X6
to cover	W_@DL@
to date	L0DZBY
to debt	aGFGJE
to dec	]<INO;
to december	@^Y8V9
to distribute	@K_IMF
to do	S6QW5S
to drive	VSA@X:
to every	M=M?ZS
to everyone	>aGHCL
to extend	CeDJJ;
to feb	BES;]J
to february	9hSG[-
to fill	AFaVJ>
to find	VOHTR<
to get	ZR5=PN
to give	SQRK<G
to go	PK"HNa
to have	U^K8M.
to hear	<GEPO^
to hold	jHG77B
to holder	N@aIF?
to how	CBGKHa
to inform	<OMEZT
to it	aK>>CM
to its	Gc>IFN
to jan	PD=[X1
to january	.V['XP
to join	CDHKKa
to july	^<SYD4
to june	TSMP@L
to keep	VvC%;%
to late	aMDELC
to leave	9hCFCE
to live	>PUJ[A
to lose	BeEGF@
to make	eF6NDI
to march	/O=LhP
to may	L=SQRV
to me	m<<?@;
to meet	D=AFYa
to midnight	YTE>U<
to month	0dAA>T
to mr	[F3:Aa
to my	O>EGG_
to november	QRY4BF
to offer	PV?EGU
to on	B>EKMc
to pay	T%>tC8
to pm	H=24>j
to put	OdPB?8
to reach	VAY/SF
to receive	AJh;N5
to relight	G@EMGa
to renew	Gf0B:I
to repay	d=<WE=
to reply	E;FDKf
to return	[I>VI>
to run	EXHJW?
to say	8gZH?8
to school	RGHG@Y
to see	VaAB)G
to sell	;XWJZ:
to send	=FaUR6
to september	TKU>PE
to settle	R@RMJP
to ship	aMNGOB
to show	=W^FH?
to sign	KIP<E[
to spend	B@YBLV
to spread	f=BAG@
to stay	@p>N:&
to stop	FY2]IF
to take	KRLM]6
to tell	:dYEK8
to tenant	LBaDI>
to the	_EO47W
to this	CATNEa
to those	]A@GGQ
to thursday	D@HM]R
to turn	S>VUFF
to us	TV=6[C
to use	@aKKEJ
to visa	=HYUCQ
to whom	@<[GMW
to work	:XYVF:
to year	@A@CFd
to you	";~(44
to your	+4}S7L
to £	a<JGSF
to €	e<SAL9
to ⏎	MS<(Q_
tochter	QQB@[9
tod	ZRNCL?
today	TE6PVL
today !	KACJa;
today .	<O7a;X
today and	DQBWY>
today ⏎	aF@@EN
together	^L@)TL
together with	TDP2QY
token	IaNW<E
told	CH@b5T
told .	D=?PH_
told your	=DBdG?
toll	Q7>XQM
tollgate	PdB?H7
tom	TQ<??X
tom ⏎	QXD@JQ
tomasz	T<VODK
tomasz ⏎	^>PHFK
tomato	O?DUYM
tomorrow	_A@GDL
ton	V;>a>@
tonight	RaT?A8
too	aCQ'YE
too !	P^B@A@
too little	>KaHNE
too much	_575XU
took	JdPC0C
took out	BdEHF@
tool library	>MYFGU
top	Q;*NTa
top up	ML/a3W
torch	LBBE@b
tot	IX0CPS
tot en	OPE@LR
tota	ULM]N@
totaal	QF=YEC
totaal €	QF=YEC
total	k/7a1H
total $	fI?I3A
total :	S>7ZDR
total amount	^;>EKS
total charg	?B>TIa
total deduction	BGcFL>
total due	]=NTF9
total gst	SINbNA
total incl	BGK]W=
total of	CFDENf
total paid	CZKXL>
total premium	BdKJM<
total qty	FKLfM9
total rm	HIMgN7
total rs	Z7?3Gb
total sale	IIMlM6
total security	@aGUKA
total to	LEQ?JZ
total ttc	bD>3CQ
total £	S:?a:H
total €	M2QT>S
total ⏎	V-3Y?X
totale	O??YJL
tote	G_JIU?
touch	KRW<DM
tournoi	X<FUFF
toute	DQA<_4
tow	]a976F
toward	X=SVV+
toward the	a?QP96
town	8DNEQd
town council	NK;TFT
town hall	GRB;B_
town of	B>XC@^
toy	NB?=C_
tr	=QITWU
trad	Pa;J@L
trade	GE5?aU
trade in	MACD_@
trader	SEAD_=
traffic	GP?QDY
traiga	RY@@DH
trailer	WTBB>Q
train	5aMK:O
train on	<<Ra;S
train ⏎	S[@?P?
tran	LW?ECU
transaction	Q77JFc
transcript	B?LKJc
transcript ⏎	B?LKJc
transfer	M"iPIC
transfer for	=AEUWX
transfer it	aASFF=
transfer of	:BFaJT
transfer on	EAf?F=
transfer the	bEFJFB
transfer this	DEbAE@
transfer to	MFZ?[A
transfer ⏎	9GLcL@
transferable	CgGD@<
transferable .	CgGD@<
transport	PZ=X6@
transport ⏎	@ZJJIS
transportation	KZ]MO<
tratamiento	XBBTF@
tratamiento de	XBBTF@
travaux	PFD?C^
travel	/o=DS?
travel .	FaKFLA
travel card	CbILJA
travel cover	@GJIWY
travel ⏎	O]CWG9
treasurer	j2Ca)"
treasurer ⏎	TH>aJ=
treasury	[H?CMZ
treat	NO35YS
treatment	BS5NTT
tree	O<8RC^
trelawny	@UJULT
trench	AdHKL?
treppenhau	aIBGDI
trevanion	JLW>GV
trevor	?BbDGL
trial	QK20YT
tribunal	Q?[CAH
tried	eO?>H9
tried to	aYCAK;
trim	fG=>@K
trimestre	^3+^9B
trip	Ma8B(V
trip ⏎	MTE@DW
trish	?XWDCR
troi	MOa8?I
troi fois	WCX@FA
truck	YJ61aD
truck ⏎	RWFDY?
trust	QbO<C@
trust ⏎	?]<B@W
truste	IEf6<H
try	NFD;c@
try again	Z?RCCP
try the	C@ILaD
trägt	?=@BHe
trésor	cCB<IB
trésor public	cCB<IB
tsv	ROS;=O
ttc	i?9.@K
ttc :	fE@<G@
ttc €	ZGD9FU
tu	K^/-NQ
tuck	VOAHX>
tue	M<?JA_
tues	d:98;T
tuesday	U/D"Wa
tuesday .	ZW?FD@
tuesday february	A;aDBU
tuesday from	_@?G=O
tuesday january	=@?EAe
tuition	a;YP8:
tuition $	aDS;JA
tun	R>VJKT
tunde	MS[CM@
tuo	>aDUC:
tuo abbonamento	>aDUC:
turkey	OOT9V;
turn into	XNAFS@
turn on	O=ZADV
turn up	87YYMY
turnpike	WIIWN=
tussen	=:=?Z^
tv	[=6)^N
tv licence	OQE;YN
tv licens	]:H;Ea
tva	a>=7DU
twee	XVC@GK
twelfth	^Q8N>G
twelfth night	aFDSB>
twelve	>_P@VB
twelve bottl	ABIIcC
twelve month	J_L;5H
twelve week	Q^HFC?
twice	:?Lp=4
twice .	?BHeLB
twin	V?>?CZ
two	AiBFU8
two .	Q;MCUT
two and	>FBDZZ
two days	S8OXW5
two direct	=HWE]=
two extraction	OEG[J@
two flue	Z=BWC?
two minut	WaHIB:
two month	GVAWY6
two more	@_TGG@
two payment	^>QCIC
two seat	BUVUI?
two wheeler	PPB[H=
two year	/o,)OK
two ⏎	AeEAB=
txt	ST?GY>
tyne	LSZ>IN
type	.t</BF
type :	9eA>TF
type p	NcONN<
typed	G@JIIa
tyre	LN3GXN
u	YCPS8K
u .	>BEbJL
u hebt	UJ@@HZ
u heeft	PCTa:.
u het	aAC:FW
u hoeft	65YLD^
u krijgt	5;g<>O
u niet	8U=[BN
u s	X:83Qd
u €	Z=9:AZ
u ⏎	PVC_F8
uhr	B3/"Iy
uhr .	Q5P;B^
uhr statt	@GILK_
uhr ⏎	H7<=T^
uiterlijk	e@V%/E
uiterlijk december	^Z<@A@
uiterlijk januari	IAa=C@
uiterste	JA>_BC
uiterste betaaldatum	JA>_BC
uk	GVG=YM
um	^PA?/M
um :	XK<?GS
um ausgleich	aECGIB
um uhr	GIQ<Aa
um überweisung	bG@?HD
umhlanzi	Z>I@GU
umhlanzi health	Z>I@GU
un	3_U'YG
un an	?SCEGW
un saludo	8VVSDG
una	DeR4Q(
uncle	;KYKSS
und	WCB?WL
und .	M?CEZO
und der	XXDGK@
und gemeindesteuern	YCUDF>
under	PSMS3K
under s	SV?WE=
under section	T@FUHS
under the	TTKO6D
understand	[LL>KL
une	L@3GS[
uni	DaJMI@
union ⏎	O9BTSU
unique	@@DEJe
unit	eT9?CJ
unit .	aGGBIJ
unit :	a>ACHU
unit b	_VC@D:
unit price	eFG9JN
university	X+?,<g
university of	]=C:CW
university ⏎	F=CFMg
universität	[CQ=GD
unles	_{8"8,
unles the	]NT6A;
unles you	&}:%I?
unles you'd	aR?HF?
unlimit	^[N7B<
unlock	TW=?>V
unpaid	p<,GQ0
unpaid .	Y:BTEK
unpaid on	cCE?FB
unregister	VTDTJ?
uns	IV;J)a
uns eingegangen	JN<aH;
unser	GK<YWI
unsere	O>=YDY
unserer	8Y;>=Z
unsubscribe	=@CDg<
unter	K6U9E^
until	(p"6pA
until .	I]M:GM
until :	6h>ACG
until april	AII7Qa
until december	U@AaU9
until feb	5Y^;LF
until february	@c?Bc0
until it	RF=WMU
until jan	aJY8H=
until january	KY"6UU
until june	@X?>^8
until march	2k*,YE
until may	5V<N=Z
until november	7TQ;SU
until the	YZ.BJJ
until then	E6KYAa
until we've	cA>?R>
until you've	V[HGJ@
until ⏎	8e:Eb'
unus	2lR771
unverändert	I=TCDZ
up	I].VS=
up !	BZKJ<T
up $	cCIFKE
up .	:<JjOK
up :	I?VSHR
up a	Z>V8BR
up after	@DEEW^
up again	M^DA<L
up and	Pa=6Z9
up before	UAN=_1
up by	^QBAW.
up for	>86MQj
up from	IWZ;;G
up front	^@POR-
up in	HEaT;>
up is	<ODGGa
up on	FkB?M5
up or	QRVHE@
up the	>B2i5U
up to	Gp)3[A
up until	=FTRDZ
up with	a9><LS
up your	[JN9=U
up ⏎	i;E3EE
updat	CWO=EW
update	T@V0MR
update your	]?C=Y>
update ⏎	;BY@?_
upgrade	Ua@>L:
upi	REJ^<C
upkeep	cEADGB
upload	LB:@Ra
upload your	DFEHJb
upon	cGJ9GQ
upon receipt	aMFEOD
upon the	_@GRMF
upper	YF<>CZ
upright	J==YGY
ups	VVP?>?
upto	aS74X@
ur	MIB@Aa
us	WPS<BI
us !	7LQVUR
us .	IXUOS1
us :	L?LKNa
us a	PVH9;U
us about	T?EDF^
us again	S_EHL>
us and	>PZAXJ
us at	aX@EJF
us before	[N9;MQ
us by	gN5,"W
us for	2mN:8D
us have	e:U>@7
us if	6^L=QQ
us is	=L[CNY
us know	,^V:;V
us no	H@FKKa
us noth	<EE^XC
us on	MHVV.K
us since	[E]LN=
us so	]X<GHC
us that	X@CSNV
us the	aJ3NFL
us to	_D39K[
us with	gEDEL@
us you	=>VVMW
us ⏎	:CPGX[
usa	LR;7;]
usage	iQ?6FF
usd	FW=PYC
use	Af%"C^
use it	.b49K[
use the	a;5F7c
use them	AaGDA>
use ⏎	Z]@MF7
used	OgQ>36
used .	?X]CJA
used by	9^WDE>
used up	TY5S=I
using	MGHP?Y
using your	I@S[ME
usted	<TW;IV
usual	ENW'<a
usual .	F>Z?D^
usually	A:BDZa
utama	HJMdN=
utama ⏎	HJMbN?
utc	>ZICHX
utr	QNN@MT
utr ⏎	QNN@MT
utrecht	C]>@KU
utrecht ⏎	=^HGNW
uur	,ME+Pe
uw nieuwe	NP;SCS
uw reken	V=a6@=
uw verzeker	CQC?HZ
v	=YMIQM
v .	SZX,O:
v ⏎	DY@GXA
va	<WN:B[
vacat	MSE[H<
vacate	L_JMN?
vaccination	=G<8?f
vaccine	R6CBCb
vaisselle	?KCCa>
val	7DHUQa
valable	2Y41_L
valable du	=X?=YL
valable jusqu'au	?M@=ZR
vale	EI@]VB
valentine's	KABCa=
valid	"q*2j5
valid after	;bB<P;
valid for	3V@@UY
valid from	>]AUO>
valid thru	BaGDS=
valid till	GY8IPN
valid to	-RRHLQ
valid until	4h4=a.
validity	AhDCJ=
valle	VC=UH@
valle ⏎	VC=UH@
valley	ON3OXS
vallé	@VTEJP
vallé ⏎	@VTEJP
valt	JP?WGP
valu	>C^HRL
valuation	P6O:O[
value	ANW&^L
value $	a<A@GV
value of	K>YMW@
value £	SX=EEV
van	MN=US;
van de	V2OO<T
van je	Ia>VC9
van ons	=:Q=Ba
van uw	^Y=<C;
van will	@UXHU>
van wyk	SBNaH@
van €	EIPcP%
vanaf	?9VCH^
vanish	Af?><:
vanzelf	8T<Y?P
varga	>MFDMa
variable	?^GGVA
varifocal	NDWTE>
varifocal are	NDWTE>
vasseur	VFDTH@
vat	u+95QE
vat %	]GH>JS
vat .	AIKYX@
vat £	mE::E9
vat ⏎	[7PBPK
vault	?[XKMD
veh	YXJLH?
vehicl	Ca83=X
vehicl ⏎	HVD=FS
vehicle	Fm(S:>
vehicle :	ZM<JCL
vehicle licence	EbNIOD
vehicle no	FaMGOD
vehicle ⏎	<XKQEQ
vence	aXA;C:
vence el	_MD>F@
vencimiento	VY>PD?
venir	V8D@A]
vente	TMA@VM
verbrauch	ZAV:G8
vereinsheim	[ARC?@
verfahren	ID>_KA
verfällt	<_;<S8
verification	ACACKf
verlengd	@]EWF9
verlengen	:f>8CF
verliert	EcFBL=
verliert am	EcFBL=
verlängern	?[CDIP
verlängert	3^2P9X
verlängert sich	=g=<BB
verlängerung	@hA@G6
verlängerung bitte	EaHIJ?
verrechnen	<D_HLT
vers	V;RN=M
vers le	O=TP@R
versement	C>bPB;
versicherung ag	QVL:GL
versicherungsnummer	S@[=I?
versicherungsschutz	T]DFJ?
version	;V?F@Z
versé	@9i0=J
versé le	I>g7A5
vertrag	.a1O?W
vertrag zum	Aa@WI;
vervaldatum	A?=aGV
verwarnung mit	hEBDJ6
verwarnungsgeld	U=8aFG
verwarnungsgeld ⏎	eGEEK9
verwerkt	@=VVHV
very latest	aJEJHE
very patient	R?TJLZ
very sorry	<aRVGF
verzeker	CQC?HZ
verzekeringen	@aABC?
vessel	LQ@VBM
veterinary	MP5gA+
vets	PN7U>O
veuillez	SIX>EL
vi	DG=QF_
via	[@Ia6*
viajar	AbECJ@
video	CFHGGa
vielen	L>@ZFS
vier	EM;=aG
viern	_KCEC?
viern de	_KCEC?
view	ZE55^L
vigor	<]FUG?
vijay	@TGRZ=
village	N8@BLa
vin	-]<0;d
vin :	<_G=KP
violation	TN>]H9
violation ⏎	aHGFND
virement	24nF5;
visa	1WFe9P
visa $	6EYLBa
visa card	=[FWLL
visa has	RVSDM>
visa ⏎	QP9[@B
visit	@g1T7M
visit .	<OERHX
visit jan	THFXL?
visit of	VDQMJ?
visit on	MEC_E=
visit the	I_JLN@
visit ⏎	EaQC7<
visita	P<BWCS
visitor	PYD;CN
vito	RD?aFC
vo	RDY?GD
voaz	]DC=DQ
void	4]IV[-
void after	2fO:P6
void if	@=D@aO
void ⏎	>HEcKD
vol	B??U]F
volgende	>;L=R[
volkskasse	>XTBGU
vollständig	@@B[IX
volunteer	EHAE>c
volunteer ⏎	ACGKBc
vom	?8AZXZ
vom .	A9JS^V
vom bis	<S+FYU
vom ⏎	Q0JW2R
von	S1QZ>J
von bis	P?QART
von eur	Q8a3CP
von euro	e9JM>/
von ihrem	c?3SE=
von selbst	<M:;Xa
von €	O&Z]5%
von ⏎	<PVDJZ
voor	JK?EMT
voor de	KW<UBK
voor het	a>>UC;
vor	QQBU5G
vor .	LP>UDQ
voraussichtlich	6Qa7AS
voraussichtlich am	>C]BIT
vorauszahlungen	X5VJ=3
vorauszahlungen €	W;ROA9
vorbei	<QWFJW
vorgemerkt	@TFIIV
vorher	VNR;@G
vos	EP_B0M
vote	O9<T:^
vote on	WGCX@B
voted	E@YUCM
votre	2YZLMG
votre abonnement	>eD@D<
votre carte	;fV9=1
votre charge	YZA=H:
votre chèque	TFRRC?
votre compte	M6EX>X
votre contrat	G[=<DQ
votre facture	UEQRH=
votre fils	ITZCJ>
votre lave	?KCCa>
voucher	6hZAG*
voucher .	XEE>SS
voucher a	=DaWID
voucher for	=Q_MD?
voucher no	;_@B=U
voucher £	:a?ZA=
voucher ⏎	PYT9>E
vous	@aUDEH
vous appartient	UYHJK?
vous n'avez	M9=]DY
vous ne	9hASE4
vous sera	TEVDY<
vous seront	?B]CDT
voyage	QT@A>U
vroom	aQ?@GK
vroom anneli	UKVQJ;
vroom ⏎	[T215T
vu	@AYCC]
válida	AABDbC
vóór	E]6=PP
vóór december	8]9T9W
vóór februari	;:<=bS
vóór maart	aIF@KH
w ⏎	V<QKHP
wa	VHD<Fa
wa ⏎	NSG>HX
wage	,9rE+X
wage on	HBh>B8
wage ⏎	?G_IIK
waggington	Z=FDUO
wait	PTS"RL
wait .	>UK?XP
wait at	@CBICc
wait for	OL^58L
wait list	aY:8<<
waiv	L7M[=I
wale	>YIDYJ
walk	=NM]UI
walk in	>>?_XK
wall	QV8UP<
wall .	V=?ZE>
wallet	UEUS?G
walt	G@B]EV
want	ca"AG<
want a	KLBE>a
want by	fH>CB>
want it	^[>:B:
want its	aEHFLA
want the	WL=CUR
want to	:_7WWD
war	B5Na=R
ward	0JUO5_
ward ⏎	;U;;@d
warden	McDADB
warehouse	?Dc)^D
warehouse jan	>D[AEZ
warehouse on	CGaDDF
warmth	EHaFMC
warrant	aS;K>?
warranty	Bh?@9J
was	:;Xy4?
was $	F:@Oa@
was a	[7KX8A
was approv	8Lg<EG
was cancell	IBa5HX
was due	?)Co=5
was grant	RbR<E7
was issu	RW;BDP
was on	@@THJ^
was paid	PS?TBM
was payable	MF?WMW
was receiv	?FVaJB
was taken	J[DXJ=
was to	>BEcKI
was too	ZET=K<
was within	@IYVNH
was £	N3OKL[
wash	BJ:8Od
washington	@ZKDM^
wasn't	i>G?E9
wasser	W<N<?V
waste	KH/c:K
waste co	Y@CWLA
water	h#3Y*U
water .	bEKDF?
water kl	_MK@ND
water sewer	aFGFFG
water £	UN;[@A
wattle	U9<=Fc
wave	G^ILP@
way	[I_:G:
way .	E]NV=C
way and	<CcDEI
way ⏎	J8S=QV
ways	fS>BBB
ways to	dHGJLC
we	_PSH6=
we agre	hS7:E8
we are	JRT"JS
we ask	nC7;P0
we can	_5>-aQ
we can't	;x6,,E
we cannot	TPN;Z7
we collect	GB^?WA
we confirm	4@<hHI
we do	F^8K>R
we don't	Ho34;>
we gave	BbIKK>
we get	bCFGLC
we got	0QaaC>
we had	XE<ZHB
we have	P?Kb;J
we haven't	Y[82[/
we hear	9YVGX:
we hereby	A=IFNh
we hold	KJW4AU
we hope	?JRS?V
we inspect	?SHINZ
we look	[@K<FS
we may	X]=@Z4
we miss	P@@BYW
we must	eMM8D5
we need	eK<-/R
we never	YIN<=S
we no	;VGXHM
we owe	2Fh8GK
we pay	9>j<>D
we receiv	>8G_HT
we said	QMVQG;
we say	bFEILD
we shall	aWQ;B1
we should	YN?FW?
we start	HYYT=8
we still	G@@<Gg
we take	b8>?BZ
we tried	bTA@L<
we will	S>UILO
we wish	Y6U@?T
we won't	Da-d9?
we would	GW?ESV
we write	;a@IDW
we wrote	YQCUE>
we'd	ZT:MJB
we'd be	_==AY:
we'd hate	Pb?>B9
we'd like	HF:>Mc
we'd love	V?XIP=
we'd need	]C>B@R
we'd rather	VNEE[<
we'll	E)LKXb
we'll add	VBBI]=
we'll be	=@CGEg
we'll charge	XC7Z>L
we'll collect	PV;UAI
we'll give	F6?UaI
we'll have	^8M:?U
we'll keep	_98^B6
we'll knock	PFEK]@
we'll pay	,Ni5PG
we'll post	J>C]@T
we'll put	SVSEF?
we'll renew	@PESIT
we'll send	I8OLVX
we'll set	J>CCJc
we'll take	PY3RKD
we'll try	Z?RCCP
we're	@9TPGa
we're chang	<:BD@j
we're clos	BUWW@<
we're in	AC?F^U
we're sorry	PMa=H8
we're work	?EFK^M
we've	GHBdR?
we've been	Ue<?B7
we've cancell	@=?bIR
we've given	UJBBa>
we've got	U7QY?H
we've had	ICQ@QW
we've look	8G^AWG
we've not	[aEHG=
we've put	?S9TWP
we've stopp	MXA8GY
we've told	=E@cHB
wear	Q=4G4d
weather	PL7Y<M
weather permitt	IF@aCB
website	AdB37Z
website .	QNI:BY
website and	FcIHIE
wed	K4,V>f
wed feb	Q?D?D^
wedd	ZNO7O;
wednesday	E<>*Lp
wednesday february	;CJKGe
wednesday january	T;@FLa
weds	WAS:?X
wee	;ECV]I
week	JaMEJ=
week .	?Q_K7H
week :	Q@VHUL
week ahead	RN=X?N
week and	Ce7Q@G
week at	RTMLT8
week for	T?@Fa?
week from	KZUGF@
week only	CBGHaC
week so	LRU?DS
week start	L@NC@]
week to	MU>VS=
week £	QG@aE=
week ⏎	C9aR@E
week's	bHDFFE
weekday	>@@WSX
weekend	G<,FfL
weekend .	S==WQM
weekly	C>fC?N
wegen	@QKOKW
wegen der	NWWDF8
weigh	=A[L@]
weiter	5VEQ<Y
weitere	?]JTI<
weken	<^BBBR
welcome	>CNWUR
welcome to	@BYQKV
weld	[PX=F5
weld llc	aPQDI9
well	@7^PSN
well .	M?a3>Y
well done	@?_V;G
well soon	OAD_J=
welli	S>@B<a
wendy	@YCVDN
wenn	Rd<=H<
wenn sie	>dBAKH
went	<4Ea2b
went out	A<P[HV
went through	@WB^G@
went to	?;>RCd
wer	a57=@[
werden	T,EO2a
were	X6Sa)C
were out	aINFJ?
were so	>DT]K=
werkstatt	IYI9?S
wes	FADLDa
west	U<M<C^
west ⏎	Q>TJGU
western	V/MJSR
western bank	@DURKU
wet	JPBT?R
weten	<=?CAe
wharf	LM@UXA
what	JJLW0R
what it	F?EaKG
what we	YE?UJH
what you	OJ9G;c
what you'd	@MVGTQ
what you'll	<R_JIE
what's	QR2LPM
whatever	A]7O<R
whatever is	>_IHKM
whatever you	?XHHIU
wheel	_P@;S:
wheeler	PPB[H=
wheeler loan	QAE]J@
when	]D<+XS
when :	M?SBE[
when i	k;9AF=
when it	=T:>VY
when it's	??FS[U
when the	UT.AQO
when we	fN>CB9
when you	W:/,_S
whenever	>?M4^]
whenever you	CB:<aX
where they	@SBBHY
where to	JZYIK<
whether	5IMJAf
which	gRCT"6
which by	?[WJJA
which is	YE9V@N
which leav	_NDGI>
which mean	^Z7ECF
which the	ZS?AIJ
which would	>HF]KQ
which you'll	@JaDMB
while	;m%6_0
while we	PGD@G]
while you	D_=?a5
whisker	D]IIT?
whit	F<GJZ]
whitby	;TGTGW
whitcombe	eOEAJA
white	CX6T1[
whitlock	AR:WGV
whitlock ⏎	@NHaLK
whitsun	OHTUM@
whitsun week	OHTUM@
who	L@G@WZ
whoever	>ZHKGV
whole	EA][T9
whole life	L=HILa
whole of	G^EWM<
whole sum	bLCFJE
whom	77WBGb
whom it	@<[GMW
whose	pD:6?5
why	W>?AYQ
widerspruch	^?L?DA
wie immer	W>UVB8
wieder	DMS=@Z
wife	DJ>ZOR
wife ⏎	?CJYC[
wij	S2OUII
will	;IoQ"K
will accept	aGGFLF
will adjust	B@DUF]
will be	>>aS;T
will bring	J9c9AK
will call	E7MDAe
will collect	e=3PHD
will come	3ITO<[
will expire	>HAEEc
will follow	8B;gDL
will get	?EdGG?
will give	R]JRE>
will hand	>EdCD?
will have	MTVD8J
will keep	ZU?TL@
will leave	PO:TGQ
will need	CaIIKE
will never	@IaHOG
will no	QeA=B?
will not	WS4^7B
will pay	AG]Y=J
will reach	84eVDE
will receive	GD@HNd
will renew	Y:CaHN
will see	BX[DG?
will send	7Ea=KV
will show	=<_aC7
will start	B@[[K?
will still	@aEBGL
will stop	:h:?BB
will terminate	H]KVO@
will then	Q_?FKB
will you	T;OKE[
will ⏎	IC[@IO
willen	<=D?Ee
willow	:b<POC
wilma	@XHEEV
wilt	JX>DAS
wilt u	CZ?EBT
win	D=XM_7
wind	HYL9VC
wind up	D[CFU?
window	]4"]SB
window .	aEGKU@
window done	SE=YB?
windscreen	DbL:ID
wine	5ON<g4
wing	;PP>XQ
winifr	KVa?E=
winner	6;YSZM
winston	;V?aCL
winter	?AFIfI
winter berth	Q@BZHB
wiped	4[5^HP
wiped on	>Z?<MY
wir	SNK>0[
wir am	FM];CL
wir bestätigen	<T=aD;
wir bitten	k4/TB4
wir den	M[;@EN
wir ihnen	3OX6XX
wir überweisen	5Ai;FA
wird	=DaF"]
wird am	8Q=]?[
wird bis	<F]FGW
wird der	RS@CFT
wird ihnen	>Dc?HC
wird nicht	=V?WHP
wird wie	O>WCEV
wirrabeen st	NTHWH@
wish	IQKG2X
wish to	Kb<NAF
wish you	a6<=<]
wish ⏎	9PETMZ
wit	7XQ6AU
wit ⏎	7XQ6AU
with	LQ@DRP
with $	e>E@FC
with a	MRIIZ8
with an	P_MLM@
with any	A@IEbF
with best	;@[TKS
with code	BEFFc=
with days	L>KIJ]
with dr	H<O=Gb
with effect	>KZDJT
with it	Rk28=-
with me	aH<@@M
with no	BaS?T9
with other	FAIGaE
with payment	aAATB>
with photo	XTZCK=
with receipt	IJJaL@
with thank	1=2t?0
with the	DLLL7^
with their	AGJKGb
with this	C?4X_D
with us	YfD'C@
with you	;FaS3P
with your	G;d@VK
withdraw	JS6LWV
withdrawal	<BL8<m
withdrawal ⏎	>EAGIc
withdrawn	30DvN)
withdrawn .	>?;lG9
withdrawn and	@FEaHF
withdrawn on	VC<XHD
withdrawn ⏎	<ICaHC
withheld	XEN;HV
withheld $	OM]HM?
withheld ⏎	GHHLMb
withhold	<GOALa
withhold tax	?HSENZ
within	B4]I;^
within a	?REVHX
within days	QJFH.[
within hour	HFb@NG
within ten	@LaFLG
within three	DUZRL?
without	dq+(47
without a	Bm8C)F
without further	h@A=J;
without it	1l<:<K
without one	?gIEF:
witnes	=HIHKd
wks	aK@FEH
wochen	NZ07a<
wohnung	RSV0:N
won	.=m=Q5
won !	=IdEDA
won't	5_9_8R
won't be	FR5aEJ
won't open	?_HIGN
won't take	>QCVFU
woo	VYKLI@
wooden	SB@ATU
woohoo	ODVW@>
word	S:R==_
wordt	Oa=&0V
wordt op	Y8R@AQ
work	)VaIFT
work .	2ULT1Z
work day	SPa@I>
work days	H=bF=N
work in	5KODaH
work on	>PXDSN
work out	T9XJEG
work permit	FaKLM=
work with	=U<TFS
work ⏎	I]OQK<
worker	3^QLTD
worker :	?[U?EK
worker branch	<?>]GY
workshop	HQ@W?U
worry	@>:TNd
worth	;[U0d+
worth $	@XFGZA
worth a	GWHJW?
worth £	4UXD_8
would	aX3FBD
would be	_X674I
would go	CcFG?B
would have	68:fHR
would suit	cGDFLC
would you	aGQ?@8
wrap	MM@SNQ
wrap up	=SDATW
wren	=UWUJN
wrist	LWU@DJ
writ	1^M44[
writ by	6]BFCZ
writ of	@O]LJK
write	OIJA@Z
write again	H?JKMb
write to	OWG?=T
written	MZ8a@B
written notice	:]LTLS
written off	KDDbL9
written on	]VCGJ@
wrong	L?^OS@
wrote	QE@^E>
ws	?8DSDc
wurde	A"Ng4U
wurde am	C6OXDX
wurden	S@XBHD
www	H@CNJa
wyk	SBNaH@
wäre	S<BaJ?
x	ZADP3R
x $	eD?@G>
x cm	@CEGYa
x l	BGLKNa
x £	f6TA79
x €	aGFAHF
x ⏎	OVCQ4O
ximena	Z?>;GZ
xmas	WH>WCF
xp	G^LVJ>
xx	T7MV1S
xxx	N:TBH^
xxx xx	@CVGMa
xxxx	VP>YI=
y	@7OMKa
y .	?EZIJT
y el	NLQ:AV
y la	a9;<BY
y ⏎	EFJ>Kd
y'all	XDWIA@
ya	SE/a7P
ya está	V@=VJ>
yard	ZCGU2K
yd	fLA<=<
year	>{087U
year !	ZPHH?N
year .	(jER@S
year ago	GbJLDF
year and	MfK-J@
year are	@ZIEDW
year at	>aFHZ8
year end	YBTHJ<
year fixed	BbEMLD
year for	GBLIMa
year guarantee	EcGHD>
year have	EaGIFB
year in	^WBDE?
year of	IPGZ9L
year old	;YSDSG
year or	K[ZMM9
year so	@cGIJ@
year to	@[O>>T
year we	<aCTJI
year which	EbKNL>
year with	@DDZE[
year £	SI>]E<
year ⏎	KO8EWV
year's	TX.@2Z
year's day	Q[EIJ?
yearly	TLOE3P
yellow	XR7@;U
yes	ER<*_P
yes by	D@HJ]S
yet	Ya1AS>
yo	cH?F>G
yoga	AWFDZ>
york	aDC8Ha
york ny	aWMGO=
you	3WjZE?
you !	J?EXTL
you $	8:oK:F
you .	JNaMI<
you :	/Mi6>V
you ?	NUP5Y6
you about	<IEWLZ
you accept	=C^KLT
you all	>DXLAX
you already	JV@WGN
you and	VNDS@J
you another	EbHHG?
you are	?9VF<h
you as	L_L=PD
you ask	@FSFQY
you asked	VALI8Z
you at	?>a7NT
you back	NFXGW>
you before	NLZUL=
you book	/I<QfG
you both	a@AGEO
you bought	0^FU6O
you by	0;p9JJ
you can	DV:R4b
you can't	3^15YO
you chose	a=V;@9
you could	@T9GaK
you cr	WNA>NT
you disagree	M<NBD_
you do	JJIO8Y
you don't	4TZW9O
you down	MU?S?M
you drop	cCGFG>
you earn	TAS=IW
you fancy	<RRDBZ
you fly	;VCQ?Y
you for	<JUa7N
you from	S]DDI?
you gave	MO[75O
you get	R1f4=K
you go	?TKU>S
you had	H<?LPb
you haven't	G_9?8V
you in	FL/aUP
you join	@HFIWY
you know	L[P8IF
you last	>B[GJU
you left	Z8VEEC
you let	bLLFB8
you like	MC31_U
you may	*lDWGN
you miss	cBM<OA
you moved	?g]:A1
you mr	DG?eI;
you must	Me@.a;
you need	D]<X3N
you needn't	/1][A[
you no	?bFUH:
you now	C>9cDO
you of	I=XQLT
you on	9Ft4"Q
you only	aOJHKA
you order	H=:?aU
you overpaid	>I[XJE
you owe	m,"ZG3
you owed	VM@YMA
you paid	7B]d;E
you pay	KLJa3M
you pick	c>NCAB
you please	ZHG_L9
you purchas	EaJFED
you r	JH^NJ>
you ring	YI@F]7
you said	eK7P62
you say	9WO@YG
you send	XZE?JA
you settl	<HW[LG
you should	NJ^9AL
you sign	RO+Na6
you start	<UcJG:
you still	Rh559?
you tell	.Y[=DW
you that	FTQ:VK
you the	E?d4;T
you then	?BaCZC
you think	=NK:<d
you through	5bS?U5
you to	QQ4]:M
you took	AfI?;K
you two	[XDH@:
you until	[SW>B5
you up	O_B?S5
you used	V:a8F9
you very	[ECXE<
you wait	5ZY>[6
you want	O[29KS
you were	d:=]7:
you when	8?XH?_
you will	;YaL4E
you wish	FeFJIA
you would	EdVAH<
you write	A]XIJ?
you £	2CtFC3
you'd	GbH:DJ
you'd be	:YAFPT
you'd have	<cTEH;
you'd like	Ba5OKQ
you'd paid	RKY?MF
you'd rather	QCT::Y
you'll	"oq,"K
you'll be	7]e,2I
you'll get	?Ij56F
you'll have	4EWACa
you'll need	Rk;>E5
you'll receive	DS]JF?
you'll see	;FcRH8
you're	OYNL1I
you're a	LWML?R
you're all	<9SOFa
you're cover	?XHZHG
you're entitl	B]UAH=
you're on	bQ7L94
you're out	[?@ZG=
you've	GbLH1H
you've already	KGC>Ja
you've been	JSD6RT
you've chosen	T?>?Ia
you've got	a>K?@K
you've had	ad7843
you've paid	U0RMCY
your	5_iP<B
your $	L;cMA4
your .	M+eZM%
your acces	[XBJK?
your account	@/qR%G
your addres	@aTAEM
your agent	B[ZGG>
your agreement	5b@^G6
your annual	ZO9AGR
your appointment	=<<@Jj
your area	=O=He;
your autopay	5I:WDa
your badge	@aTBE6
your balance	3VPX=D
your bank	G;wM?"
your bill	VM.j8)
your boiler	7Y;??_
your bond	R@^EE@
your book	T:?XEQ
your borrow	RGAaK?
your breakdown	<bEQJ<
your busines	RGB7YT
your car	JL>EKa
your card	X?^a")
your case	R9^DFM
your certificate	FaJSG:
your check	c<JJDG
your cheque	h?:MB:
your claim	78s0A@
your clean	?EDRI^
your code	C^?BWI
your college	=Lb@G@
your company	ZDA?EZ
your complaint	@I]MMI
your contact	AaIHHN
your contract	>^GWIC
your cover	3^T5AQ
your coverage	VZILN<
your credit	F65]D]
your current	UOO3?S
your date	@=HKaX
your day	KTD@BW
your delivery	MM]FN?
your deposit	^IW<A5
your detail	>aPGKB
your document	[RFHI@
your door	P;]:X7
your doorway	@I[BHR
your driv	GaKLLA
your e	>WAQJW
your electricity	ZEU?KH
your employer	0HHaAU
your employment	DY@FJU
your energy	EaHHCM
your entitlement	RaCJH?
your estimat	RX?GMM
your faithfully	J@ETM[
your family	SM8XX6
your father	Z?AULO
your feet	HHaSF=
your file	K<=SIa
your final	Z>MOIN
your first	.;H4lX
your fixed	IX?ABR
your form	<COXLZ
your free	OW9:<V
your freeze	UKEX@@
your gb	OM?@HX
your gift	PI@VFT
your half	hN7<;;
your health	F=?X?^
your holiday	=C_BIW
your home	SV7IXF
your hour	@aWGM=
your household	@GCICb
your id	?aDDET
your information	;>>XIa
your installment	VACZN?
your insurance	NT?>KZ
your insurer	S[:LIE
your is	OT[BB=
your job	??VXIR
your landlord	7?_BF[
your last	QA6JHa
your late	DZ?]KA
your lease	5i:VC2
your letter	8N>[FU
your licence	US6CRL
your life	]@GLLR
your loan	3K4XAa
your locker	=_BEU=
your maternity	@@]FJQ
your medical	=J?WMa
your membership	(a4N3]
your mind	]N?=FI
your money	=WTA@T
your month	.x7902
your monthly	PGQR;P
your mortgage	FL:eBF
your name	KC,4bX
your new	e7.W1U
your next	Q(@U]T
your no	[OHIL@
your nominat	BLbCMA
your note	ZPC=GQ
your notice	8QX;GY
your number	TH3;SV
your old	0Ra2QR
your on	IMaEO;
your order	I:UL8V
your own	/aO5RP
your package	PPJG[?
your parcel	>D@TD_
your passport	E[WT<=
your pay	W6UN=N
your payment	SE8dT3
your paypal	=UWUB?
your pension	[/_1=K
your pet	>ED^LT
your photo	WRUEB?
your pin	;ZVCGS
your plan	PHIW5N
your policy	ZOK6IM
your present	WI<TSG
your price	:W?XSJ
your protection	QLD>FY
your rate	BV_HK9
your receipt	:CODYU
your record	D8EX?^
your refund	<E^AMR
your registration	=WE@MW
your rego	=JJaHC
your renewal	C=HBKf
your rent	VO>WF?
your rental	@[VHG>
your request	87R8Ei
your return	K4b6@S
your road	@JFEUX
your room	V^CIG;
your salary	a7P;DG
your saving	WAV;QC
your say	D?IICc
your school	@V[EJC
your season	AQ@VKU
your seat	bL4IX6
your second	U?RGLU
your service	PBK=[N
your share	ZBa>>/
your shed	?SYIIP
your sincerely	Q@MKIW
your sister	?VaEGA
your statement	IIK>Ma
your street	25;>nC
your student	<NWFKX
your subscription	[Q4T<E
your switch	;BVD]M
your tax	N4FPB^
your tb	CdKKJ=
your tenancy	6b?CJN
your three	MaEC?=
your ticket	>J^S;N
your time	OTN@VE
your to	VA^<R5
your travel	>]LAT@
your two	J]:a=?
your until	>XHCKZ
your upi	WQTDA@
your varifocal	NDWTE>
your vehicle	aVDED8
your visa	H9VWV@
your wage	<DbN6R
your website	IdMJK>
your work	>QV?FV
your yearly	UHN3GX
your £	(SQaNM
your ⏎	AAQ^<R
yourself	:GXCNa
yourself .	<<]AIX
yr	MZPH=I
yrs	@XEHKX
ytd	>FaQK=
yusuf	MUZAB4
yıldız	ZH;@GU
yıldız ⏎	ZH;@GU
z	7GRGBd
zahlbar	W/Na0*
zahlbar bis	G;0j>7
zahlbar ohne	aGB@EC
zahlen	SGOP=G
zahlen sie	[PA>DQ
zahlschein	aBQ8H@
zahlung	U+T[59
zahlung ist	=DS^KC
zaterdag	?<U@YQ
zeitraum	U;MVA>
zeitraum ⏎	ZEO=HH
zelle	aEIHFD
zero	]I-KWB
zero .	V<;YRB
ziehen	h>:AD?
ziehen wir	aBDEGG
zijn	DOU7@W
zinsen	>CaBIO
zo	?OB<YR
zona	WTB@DO
zonder	@aDBHI
zone	Mb-L2E
zone ⏎	RY@W@6
zou	X>BFC[
zu	[;LKP:
zu %	BAACa?
zu .	FUS5BR
zu berechnen	bA@ILD
zu entrichten	bD>FCB
zu haben	NB>ZFL
zu ihren	JC_CG?
zu zahlen	TC=XHB
zum auf	FEaCJB
zum halben	@FADc:
zur	8@PDSa
zurück	2BDM;a
zurück .	6KKRA^
zwei	VNE:NN
zwei wochen	]O;BS;
£	~"bcb"
£ !	>AEA]Q
£ .	~"=3G3
£ :	i@>AH>
£ a	FNQOX7
£ and	g)TCI;
£ arriv	T?UXI>
£ as	eEDCK>
£ at	H8^BRO
£ back	=CgC>8
£ behind	e?FDIA
£ by	b(OHLJ
£ cash	CJDaGB
£ come	:8Q^BU
£ cost	YI>QKP
£ deposit	X<N4WS
£ due	K@>e:-
£ each	[LY6G3
£ fitt	E@<=^R
£ for	h7a5G,
£ from	X,LKJ]
£ goes	DLa>EG
£ has	e>=RD;
£ have	NA@_KD
£ if	I-5=jD
£ in	CEc]D%
£ instead	>RHFVa
£ into	W<_EE?
£ is	W>c)/G
£ january	^IT?E<
£ left	_DN@J=
£ march	dE?GG?
£ not	B@^>J[
£ of	VSR?G@
£ off	9:;@k5
£ on	WIKZA+
£ or	WE=@_3
£ paid	@;Td<4
£ per	PW7@^A
£ plus	gBEBG<
£ receiv	:AChI>
£ should	WCXDH?
£ so	aEH@IH
£ to	_HIV*;
£ total	TE=PCV
£ vat	aBIEGF
£ was	7<4jOF
£ will	I*kWB"
£ with	SFQCY=
£ £	l2PR-"
£ ⏎	n"bKB%
º	YE;8FY
à	ZT'K;R
à défaut	aCIBJE
à faire	:9[UAY
à h	V.2H4]
à la	bI/,PT
à payer	X6/]7B
à régler	d85U=1
à son	DaHEG>
à votre	WUY7B1
à échéance	8V>RES
à €	aF.D[-
è	V3=]BI
échéance	:Z-b8E
échéance :	ZXC@GB
échéance le	9W?TES
étranger	EaHHK>
étude	c@FEIA
étude de	c@FEIA
été	>+Vg5L
özdemir	KTVAG>
özdemir ⏎	KTVAG>
último	Q_D>E;
über	DLHa0G
über die	@aA?IU
über einkommensteuer	P@a?E>
über €	?U>c:5
übergabe	Ea@AZ8
übergeben	AEbCIC
übergeben .	AEbCIC
überweisen	M%aY4)
überweisen ihnen	@G_FKG
überweisen sie	l20SB6
überweisung	T3aG8<
überweisung bis	hA9;B@
überweisung erfolgt	?CcDFB
überwiesen	8DhCEC
überwiesen .	=JbHKH
€	y"nWN"
€ !	AB@Cb@
€ .	o,c"K"
€ a	W4HTAT
€ and	e?AJE>
€ by	b=OGC<
€ en	=?aTD<
€ for	]>GPR<
€ from	RS9SU;
€ in	F?cGG?
€ incl	RLIZJ>
€ is	U@_CH:
€ ist	S@;[H@
€ off	MBBEa?
€ par	SD]@E>
€ per	>aM<QD
€ por	bCBAHA
€ pour	Z?CV??
€ que	L@TYG=
€ si	aEEBGC
€ until	R=BI^?
€ vous	?Ce=E<
€ wird	B>f;A<
€ wurde	??>_GV
€ zu	X<VBF@
€ €	j:81=N
€ ⏎	n(SJK"
₹	a.]EP.
₹ ⏎	N?XOS<
⏎	9ZB?b[
⏎ $	bG>N=@
⏎ %	R8JNb<
⏎ .	<I)=&{
⏎ :	@=4V:a
⏎ a	BWaAAL
⏎ aa	E;ZKJR
⏎ aanslag	ZC?SEC
⏎ ab	8?N<W[
⏎ ablesung	TAW=FB
⏎ abonnement	bU?=E=
⏎ abrechnung	B>aT>=
⏎ account	W4=O6a
⏎ acct	aE@RH;
⏎ add	aDBDUD
⏎ addres	F^?6EX
⏎ admin	[@PNF>
⏎ admitt	G=EAFe
⏎ adult	STE<BV
⏎ advance	@=^=Ea
⏎ after	NZL3FL
⏎ age	HDLKNa
⏎ agre	[F[@B:
⏎ agreement	QUGS6F
⏎ airport	?II]KJ
⏎ aktenzeichen	LC?aK?
⏎ al	<8CCCj
⏎ all	?PNULP
⏎ alle	I:X>CZ
⏎ already	EE^Ba;
⏎ also	aZEEJ7
⏎ am	<S9>^P
⏎ amount	S7Pg/;
⏎ amt	_HCDH@
⏎ an	SVMG7J
⏎ and	N22AMl
⏎ andrea	>^NVOK
⏎ anke	HY?::_
⏎ anneli	X998PX
⏎ annual	HL2R.a
⏎ any	/T>XUV
⏎ anyone	T?GF=a
⏎ appel	aJE@IE
⏎ applicant	0CW<<f
⏎ apply	RYIBZ@
⏎ april	]3FSDL
⏎ apt	V_LGL:
⏎ arrear	S3[W=/
⏎ arriv	G=aQ>H
⏎ arrival	?FH<Kd
⏎ as	K>UDGZ
⏎ at	ZKG9QL
⏎ attention	@XEH[G
⏎ au	O;TQ>S
⏎ aucune	<F[YC?
⏎ ausgestellt	@f?FA:
⏎ auszahlung	1?m9=A
⏎ authoris	?YGEMU
⏎ auto	NS<VDF
⏎ automatic	Z[MGN=
⏎ autopay	YEBTE>
⏎ average	FXYF@M
⏎ avis	hG2*8P
⏎ avoid	?DKGaX
⏎ award	?WDGBU
⏎ b	R]:PCE
⏎ back	4ML:?e
⏎ balanc	aMBEKE
⏎ balance	EA:o.D
⏎ bandar	JNNgO=
⏎ bank	X;JK@V
⏎ base	]B?FJR
⏎ basic	?Tv/>"
⏎ be	KP?[FL
⏎ because	BF][@8
⏎ before	TLY;BN
⏎ beginn	C>G:Bi
⏎ bei	]5S6;O
⏎ beitragsnummer	aA9YG9
⏎ beitragsrechnung	^B@?EL
⏎ benefit	7RZ>GV
⏎ bescheid	K:e7B5
⏎ best	>^QDFM
⏎ beste	TZ/FDK
⏎ betrag	;A?eD?
⏎ betriebskostenabrechnung	UCVAI@
⏎ between	OPO?@V
⏎ bh	HBKGNa
⏎ bic	AHHGMa
⏎ big	OZFIV:
⏎ bill	b?BM<@
⏎ bis	PA?C]K
⏎ bitte	SB"N,d
⏎ bond	::YCG^
⏎ bonjour	>U^F1K
⏎ book	>VFHe2
⏎ borrower	P<BYGN
⏎ both	QJZ?DI
⏎ bought	9j457N
⏎ box	P<O6UQ
⏎ branch	D6YYRJ
⏎ bring	BA;IQ_
⏎ brother	cBA>@L
⏎ building	AcEHJD
⏎ buy	9SPBZP
⏎ by	LKFG/c
⏎ c	JPRI>T
⏎ call	DM<7[Y
⏎ camp	VDGXL@
⏎ can	[ET67U
⏎ can't	K:X@>[
⏎ cancel	<WGRW?
⏎ capital	OC8XGU
⏎ car	KZ;a>9
⏎ card	Sa.[29
⏎ care	_RFBJ@
⏎ cargo	cFC@H>
⏎ carry	>UA@[N
⏎ case	<QDT:^
⏎ cash	3;<lAQ
⏎ cashier	9FGoJC
⏎ category	JaLIH?
⏎ ce	_RB>GH
⏎ censu	aDGFLE
⏎ centre	GYB>FU
⏎ certificate	%_/EPY
⏎ cgst	NHJ@Na
⏎ chang	B]?NHT
⏎ change	H<>kBE
⏎ charg	KD_S<=
⏎ charge	V9FZBA
⏎ chassi	HbLCN>
⏎ check	?3aG9W
⏎ cheer	;OPTWK
⏎ chequ	XDU?DL
⏎ cher	_N7M:C
⏎ chief	Y?IGKa
⏎ chère	<aETB<
⏎ ciao	MSDWB@
⏎ cif	>MKBNc
⏎ citation	aEMJMF
⏎ city	=TETIN
⏎ claim	?Bd:RH
⏎ clas	7aSDR;
⏎ clear	gBB?I?
⏎ client	M8J77h
⏎ clos	I2BFRc
⏎ coach	T7=[?M
⏎ code	85:RgH
⏎ col	^VEHF=
⏎ cold	UWNTN?
⏎ collect	WDKZ=9
⏎ come	CGEcTD
⏎ commission	:RcA?D
⏎ company	DRLaMI
⏎ complet	EbKIB?
⏎ conference	?DRWIS
⏎ confirmation	;=E?Ai
⏎ congratulation	D?UZ>P
⏎ consideration	A=GFLe
⏎ consommation	dD@>GD
⏎ consumer	dJ@<KG
⏎ contact	?PCZIY
⏎ content	8aSDHS
⏎ contract	N^T5;H
⏎ contrat	FZ?QFI
⏎ contribution	]K7=@T
⏎ copy	7NAPIa
⏎ cost	VXLS95
⏎ could	bS8;K;
⏎ council	?>=aFW
⏎ coupon	73?Gl6
⏎ course	?VFGGV
⏎ cover	RQ:W;K
⏎ coverage	RgEEK3
⏎ credit	31fa;G
⏎ current	NPFR@Q
⏎ customer	K2N39j
⏎ cut	?CBU[A
⏎ d	>aH5:Q
⏎ da	iN9<F7
⏎ dagteken	Y?NRB?
⏎ daily	cHD>JF
⏎ danach	aS>E@B
⏎ das	6Da]9E
⏎ data	NS@>JV
⏎ date	6JDN/r
⏎ dated	E9;=Ij
⏎ datum	PQCK=S
⏎ de	IU6S+Y
⏎ death	@FVJJZ
⏎ debit	c@5CBT
⏎ dec	L/HV(_
⏎ december	[7aFE@
⏎ decision	<GMSD^
⏎ declan	Wa>?>K
⏎ declaration	JaNMOA
⏎ deductible	;_W@GL
⏎ default	dID?HA
⏎ defendant	WB;ZGG
⏎ dein	P;RXE>
⏎ del	U?T@V=
⏎ delinquent	eE>A?F
⏎ deliver	U>7aQ:
⏎ delivery	^<JE;O
⏎ den	VTL;EK
⏎ departure	EDHCKa
⏎ deposit	[=RDEH
⏎ der	Y8JR,R
⏎ didn't	?B[@AX
⏎ die	O5NaKG
⏎ diese	8CYWJJ
⏎ diesel	[I?UJ@
⏎ dinner	8aM>>O
⏎ direct	J8WaC?
⏎ director	AJFHKa
⏎ disconnection	]KJ@LF
⏎ discount	bQ@FQ@
⏎ dividend	?A^CKS
⏎ dl	JcMQK9
⏎ do	:LLaQN
⏎ dob	@^GCGM
⏎ document	=YDBKU
⏎ dogs	SHAWW@
⏎ don't	POT8IO
⏎ door	7;AJcV
⏎ double	N>CDYV
⏎ dr	RIM-@W
⏎ draft	_CQ>B>
⏎ driv	BcJGJ?
⏎ drive	A?Y@E^
⏎ driver	UOMK5N
⏎ drop	QJ7S?W
⏎ due	["EY#F
⏎ dues	KA>aE>
⏎ during	aFNKN?
⏎ duty	XRFQB<
⏎ e	><GKY^
⏎ each	6K^QET
⏎ early	:E?BcL
⏎ earn	BaSPC<
⏎ earning	2=j<DK
⏎ ee	CLIaJK
⏎ effective	4iAO@D
⏎ eft	U@WPE:
⏎ ein	Q^@GH?
⏎ einlösbar	;c8;N?
⏎ el	QJSI:N
⏎ electoral	EDFDKa
⏎ electricity	YNM/BV
⏎ emergency	gM=9DC
⏎ employee	28n5=Q
⏎ employer	/NFHAd
⏎ employment	<OXEJX
⏎ en	X467WV
⏎ end	KM;=?_
⏎ ending	8U@>Ie
⏎ ends	:QA@b8
⏎ energy	a=N7JU
⏎ engine	Y]GBI<
⏎ engineer	IV>MGP
⏎ english	B?HGKd
⏎ enjoy	SMU<?U
⏎ enter	;^AWUE
⏎ er	W:5UAX
⏎ es	O5D>?e
⏎ estate	T?[=FF
⏎ estimada	UUCV9<
⏎ estimado	CVXM=C
⏎ eur	_BN>GC
⏎ exam	^>BJ<O
⏎ exchange	BPFUX>
⏎ exclud	LJG@]U
⏎ exp	:]==W:
⏎ expect	39g<>U
⏎ expir	Fg5/W+
⏎ expiration	HfNMN;
⏎ expiry	?m>3<;
⏎ extra	_;8A@Z
⏎ f	F@ODF_
⏎ facture	a72V7@
⏎ factuur	GA:bAB
⏎ fahrzeug	<dBAD?
⏎ fall	L8VR>U
⏎ famili	ZHTEG@
⏎ family	L^LP3H
⏎ fancy	WDHUU@
⏎ fare	949d;W
⏎ father's	F7KTLc
⏎ fay	I_LNL?
⏎ fd	=QPTJQ
⏎ feb	fF16JO
⏎ february	i<@>3P
⏎ fecha	RBG@;a
⏎ federal	?=OELe
⏎ fee	_5@b/5
⏎ fees	a@5R@Q
⏎ field	aE@AGU
⏎ file	?^QAGO
⏎ fin	BeFDD<
⏎ final	[/MYQ,
⏎ financial	YCU@ED
⏎ fine	c20]8)
⏎ first	W&OFYS
⏎ five	@_XFEA
⏎ fixed	Ja?GKK
⏎ flat	VNF<TJ
⏎ flight	;GX<@^
⏎ food	MPPT@L
⏎ for	9M8[RZ
⏎ four	ZUGGE@
⏎ frau	RO3:EZ
⏎ free	887:t@
⏎ fri	LBBU@X
⏎ friday	?IEIGa
⏎ from	3OPQ0d
⏎ front	]NA:DP
⏎ full	R59Q[K
⏎ fund	GUW4>N
⏎ further	C>WKJW
⏎ fällig	d;1P<6
⏎ für	]7Z-6I
⏎ g	FQ@SCX
⏎ g'day	9]@AQN
⏎ gardenia	OOOAPa
⏎ gas	XX;@RI
⏎ gaz	O>HDIa
⏎ geachte	ZFP8:N
⏎ gebühr	cC?@DC
⏎ gegen	QDQGX=
⏎ geht	cE@AK@
⏎ gentile	IN:RAV
⏎ gesamt	dC<>CI
⏎ get	U<<Ua?
⏎ gift	:bJV45
⏎ give	8_BGIQ
⏎ given	8gBAAI
⏎ going	E^UJE@
⏎ good	:eQIJ9
⏎ grant	-[c6W+
⏎ grave	V_ACG=
⏎ groet	>]WBE<
⏎ groetj	X99=>_
⏎ gros	OAf2@>
⏎ ground	b?@JHQ
⏎ gst	MD?mH7
⏎ gstin	JOI>Ma
⏎ guest	PA?XHO
⏎ gute	>R@XAS
⏎ guten	IUOE<P
⏎ guthaben	7Ai=G?
⏎ gutschrift	AAaABC
⏎ gültig	3o45E2
⏎ h	_>CBHV
⏎ hairdresser	^CB?CR
⏎ half	b<R4R8
⏎ hallo	NaW07*
⏎ happy	;Z;^=U
⏎ has	DAIHJd
⏎ have	BB@GTa
⏎ he's	aA?@DO
⏎ health	S;DDG]
⏎ hear	GBCMIa
⏎ heat	aHDGKA
⏎ held	@SGKEa
⏎ hello	LRFW%P
⏎ herr	KPZ::L
⏎ herzlich	?AHFJa
⏎ herzliche	R@DZKJ
⏎ het	:9h5AL
⏎ hey	TV>LN6
⏎ hi	a>KS=G
⏎ hiermit	<X@@GX
⏎ high	GCMLLb
⏎ hire	jCAAB9
⏎ hiya	WWBEK?
⏎ hola	4_8PRH
⏎ hold	QAURC;
⏎ holder	AkS69,
⏎ holiday	Q@^<AP
⏎ home	K<<W?a
⏎ hon	Y?@CGX
⏎ hour	ERSJ@R
⏎ hous	NBgBL:
⏎ house	V?STGD
⏎ how	RVEPV?
⏎ hr	LSd6C8
⏎ hurry	?B>DeA
⏎ i	XO@E+X
⏎ i'll	VEZ=D=
⏎ i'm	_O:5<R
⏎ iban	[:82B]
⏎ ich	a:9TBB
⏎ if	WTP"8Y
⏎ ignore	QFBXI=
⏎ ihr	>]MC(V
⏎ ihre	MUQD1O
⏎ il	IdJJ69
⏎ im	;a:XDG
⏎ importe	V9KW>D
⏎ importo	J@TWB@
⏎ in	=POHB^
⏎ increase	@JaGIB
⏎ ine	ASC=Fa
⏎ inspect	HS>?Da
⏎ install	LOH?XP
⏎ instalment	v0.4:C
⏎ insur	<oF57A
⏎ interest	aAV"6U
⏎ inv	MB9h>4
⏎ invoice	b<3V3K
⏎ is	H7UGSa
⏎ issu	U],NH>
⏎ issue	W_HGL8
⏎ it	JEeBIJ
⏎ it'll	>Wa?B@
⏎ it's	I9FLYW
⏎ item	MA]J>L
⏎ iva	:FEXHa
⏎ j	UQURK>
⏎ jalan	>FHcJL
⏎ jan	T#KAFa
⏎ je	0aQP.M
⏎ job	ZOHJ7J
⏎ join	?@X?dH
⏎ july	[OU=KD
⏎ jun	TBX=FM
⏎ june	L7CSH]
⏎ juror	;@PGHc
⏎ just	P[:PHI
⏎ k	:OSSJW
⏎ keep	<AMENc
⏎ kennzeichen	^@@@HR
⏎ keys	OXDWL@
⏎ kia	DOJJ];
⏎ kind	9MBUGZ
⏎ kindly	g/HJ8F
⏎ kl	9LHVJY
⏎ ksh	_H<VC=
⏎ kundennummer	MW@@FS
⏎ kwh	TESCW@
⏎ la	?NIK>a
⏎ lancaster	?G@ANg
⏎ land	GS@WJO
⏎ landlord's	?aEKJQ
⏎ laps	CaJJH@
⏎ laptop	PTFEZ<
⏎ las	V:79Aa
⏎ last	HZ?DUK
⏎ late	V71]GI
⏎ le	MLXF"S
⏎ learn	?BGH_O
⏎ lease	[bECE7
⏎ leav	M:@=Ua
⏎ leave	[MR9;G
⏎ leclerc	XLE@HY
⏎ left	N_4^</
⏎ les	gC@<F:
⏎ less	c@NK6/
⏎ let	4L>^=Z
⏎ letter	QB=<Ca
⏎ letzte	[YA?E@
⏎ levy	bEBVB7
⏎ licence	Sc2O.:
⏎ liebe	aP9A1K
⏎ lieber	3bZ??4
⏎ lift	Z;C?@a
⏎ line	M>DJD_
⏎ lis	[FLTJ@
⏎ lo	@PD<Ga
⏎ loan	QQEW=F
⏎ location	@YMEJT
⏎ lot	J;P_>D
⏎ love	UK<SRG
⏎ lovely	PH@WLQ
⏎ loyer	WC@WC?
⏎ m	VMQ9W@
⏎ madame	YPE<4U
⏎ madrid	AR@<E_
⏎ mail	MRY:JH
⏎ main	XY<:DP
⏎ maintenance	Y@A?IY
⏎ make	STB@IR
⏎ manager	>KFUMZ
⏎ mar	QF?GO[
⏎ march	XOK><O
⏎ marcu	O@GCHa
⏎ margaret	_Q7R<6
⏎ market	AaILIF
⏎ martha	?MLZKS
⏎ material	NHCW@Q
⏎ matrícula	WCCFY@
⏎ maturity	8aNDDG
⏎ may	YP5ZD?
⏎ medical	IY9ODU
⏎ member	FEe5;U
⏎ membership	[a=78<
⏎ menu	aECHEI
⏎ merci	>=XHRW
⏎ met	?[DEHR
⏎ meter	d<W/?B
⏎ mid	>HKTIa
⏎ mieter	Q@U?HT
⏎ mile	K^HJK?
⏎ min	^GG?SC
⏎ minimum	iJ3IB2
⏎ miss	N65a?U
⏎ mit	4fC6NL
⏎ mme	MRTSC;
⏎ mobile	EC@FId
⏎ mode	?UNaL9
⏎ model	=SEDVP
⏎ mon	X>?S=V
⏎ monsieur	HZ;S?E
⏎ montant	Y5IO8O
⏎ month	WWL9P?
⏎ monthly	ZQD>5Q
⏎ mortgage	GW;P<T
⏎ morwenna	OHTUM@
⏎ mother's	P:HMXX
⏎ motor	AgJ?K7
⏎ move	5;SBIc
⏎ mr	HQO0Ha
⏎ mrs	bOMB*D
⏎ ms	IM<L3]
⏎ municipal	_WMGO?
⏎ must	HaAIT5
⏎ mwst	[FU@D@
⏎ my	a5AF?^
⏎ n	=aHRLM
⏎ nach	_>M<DA
⏎ name	*m3?'X
⏎ named	?TFFHW
⏎ nationality	IgKIL<
⏎ nd	eB8=AO
⏎ need	aJGBCL
⏎ net	H.x:1,
⏎ netto	49n7@:
⏎ neuer	9>XREW
⏎ new	W&9MIc
⏎ next	K3NK;Z
⏎ ni	H@NNN_
⏎ night	N7R:WU
⏎ no	%LFbHc
⏎ noch	U[?G?B
⏎ nomination	GDFHHb
⏎ nominee	=aDFLN
⏎ none	?UCYDQ
⏎ normal	E<I@Q^
⏎ north	C>HGCc
⏎ nos	:VWL@Q
⏎ not	SUE"_:
⏎ note	gB;3LL
⏎ noth	766hNW
⏎ notic	aCHJLF
⏎ notice	SJ@R4R
⏎ notre	IVDYD?
⏎ nous	4GaWAQ
⏎ nov	C<,RHa
⏎ november	V8Z>?N
⏎ now	CP@^HJ
⏎ nur	=<=Cf>
⏎ nächste	;G87=d
⏎ o	?LFLG[
⏎ ob	CEIEKc
⏎ objection	bLFANE
⏎ oe	@AFaFU
⏎ of	GKJM7a
⏎ off	?S?T;]
⏎ offence	b>?LHJ
⏎ offer	-/37nI
⏎ office	Q:><Cg
⏎ ohne	>d>FH?
⏎ old	E.WJ?e
⏎ on	g;F,RK
⏎ one	YW2ELH
⏎ online	YUIUD@
⏎ only	b;9?X:
⏎ op	G31NSa
⏎ open	:C=<Mk
⏎ operat	]SKKK@
⏎ option	dAHDFE
⏎ or	UA>9Fa
⏎ order	:AaHf7
⏎ ordinary	@AaCRO
⏎ our	V68>fP
⏎ out	O68]=S
⏎ outstand	G9Xa?4
⏎ outward	CXB8A^
⏎ over	ODCE^?
⏎ overdue	WF>ZH9
⏎ overtime	;AaGIR
⏎ owing	@BL^FO
⏎ owner	M^3a=.
⏎ p	DUU;8W
⏎ paciente	S<>PAX
⏎ pack	[W?GAG
⏎ page	CGK9Cd
⏎ pague	_FA=Y>
⏎ paid	";Q{&G
⏎ pan	S@LOKW
⏎ para	dA@>GC
⏎ parent	I>AVD]
⏎ parish	>BIJXY
⏎ park	N?5WPZ
⏎ part	R9W9B[
⏎ passenger	Q?>G?^
⏎ passeport	H9ICKg
⏎ passport	C[3+7]
⏎ passé	TV@=DO
⏎ past	a>=>EU
⏎ patient	QL2MAY
⏎ pay	r%Y"AA
⏎ payable	V,o.+0
⏎ paye	BFaFIA
⏎ payment	Y)gV/0
⏎ payout	?EcDB?
⏎ payslip	ACfEH;
⏎ penalty	VM7V?O
⏎ pensioner	LD_<>Q
⏎ period	LcEON5
⏎ periodo	N1TU7H
⏎ permission	XaHLN=
⏎ permit	SeK9;0
⏎ petal	FKLgK8
⏎ peter	@BJCEc
⏎ phone	GJEEKa
⏎ photo	Wb@?DC
⏎ pick	@?]UQ>
⏎ plac	UAGJ]=
⏎ place	HGHHJa
⏎ plan	aFQ<CP
⏎ plate	YY=E:B
⏎ plazo	MB@]CD
⏎ please	QG?Q1Y
⏎ plot	JRIZ=E
⏎ pnr	D@E?Ib
⏎ po	cV=AJA
⏎ point	KKM^N@
⏎ policy	Dm@C6;
⏎ policyholder	Fb?ADH
⏎ pop	UAVB=U
⏎ porto	W?GBGV
⏎ pos	=WG^IK
⏎ position	I@RLM]
⏎ pour	9LBHaM
⏎ premis	=eBFJF
⏎ premium	eD1UA:
⏎ prepaid	CZ9YA>
⏎ previou	nBL=FD
⏎ pric	ABEDbB
⏎ price	B*NFaP
⏎ principal	bK16=Q
⏎ private	?^OFLH
⏎ probate	@K^INJ
⏎ process	KZXEK>
⏎ prochaine	WGE@GW
⏎ product	7_B?F]
⏎ promoción	<=?Ce>
⏎ proof	V?DGC^
⏎ property	UQS>;G
⏎ provider	@NWANX
⏎ próxima	MWEWI>
⏎ pt	GELBNb
⏎ purchas	O]CVF6
⏎ put	?QDYGR
⏎ póliza	SY=QA:
⏎ q	BGIKIa
⏎ quarter	jBA:B>
⏎ queri	aEGGL@
⏎ question	XNPLH?
⏎ quick	cDIGHC
⏎ quotation	:?GDgA
⏎ quote	<GTBb6
⏎ r	P7TY@F
⏎ rate	R[_M7'
⏎ rating	T]MLJ@
⏎ ray	PRa4<3
⏎ re	V^FX41
⏎ reach	?DT[EQ
⏎ read	]G9J:V
⏎ ready	W=;[:6
⏎ real	QD=JD]
⏎ reason	J[>TFR
⏎ rebate	7D]VGC
⏎ receipt	@/Iq5@
⏎ receiv	&.Hr9P
⏎ rechnung	_3+Z44
⏎ rechnungsbetrag	cHC>CG
⏎ recibo	5DT^EQ
⏎ record	?FaCLI
⏎ redeem	=X<AaA
⏎ ref	>FN]TI
⏎ reference	T>IQYD
⏎ refill	CZ@aG<
⏎ refund	#4w2;M
⏎ refuse	bKG=MA
⏎ reg	UNTL@?
⏎ regard	O^ZCC6
⏎ register	8aL5:X
⏎ registration	Q]>3?J
⏎ rehearsal	@DIJBc
⏎ reimbursement	?S[FKM
⏎ relevé	R>PJAV
⏎ relief	@HWZLE
⏎ remain	5ZE^D;
⏎ remark	FaICFI
⏎ remittance	9G_?IZ
⏎ renew	DnA:;.
⏎ renewal	TW3S:H
⏎ rent	^LAU4>
⏎ repa	fCC9HB
⏎ replace	dEJBK@
⏎ replacement	TN6R>T
⏎ reply	?@><dS
⏎ report	G28W6c
⏎ request	8BXCCa
⏎ reserve	KDCS]?
⏎ resident	Rf=;6B
⏎ respect	VOT=K?
⏎ reste	N=3a?9
⏎ result	IHH9M]
⏎ retailer	C>GE]V
⏎ retainer	ZH?RIB
⏎ retirement	?D?DKd
⏎ return	>KDEEe
⏎ rev	O>FYIV
⏎ review	;NFFGa
⏎ ridgefield	C[L?NX
⏎ right	NUBA@U
⏎ ring	BK?GWW
⏎ road	?OCSJ[
⏎ roll	b<CASH
⏎ roof	WCD?DZ
⏎ room	FR:Q:W
⏎ round	FGHhDE
⏎ route	W<B?YK
⏎ rue	GCD?XZ
⏎ runs	@PFDRX
⏎ rupe	?GSSMV
⏎ safe	GXDXH9
⏎ salary	48f?DR
⏎ saldo	K>_ABB
⏎ sale	B3cBX@
⏎ sans	<UECa=
⏎ sat	=;AVXR
⏎ saturday	5=CTRa
⏎ sauf	aFKCKD
⏎ saving	FY?KMV
⏎ scan	C]HGR@
⏎ schade	:]?OFP
⏎ schaden	P:a<I=
⏎ schedul	XOXBD<
⏎ school	W9>YBK
⏎ se	:<aG>Y
⏎ season	QaBQ?;
⏎ seat	RNS:Y=
⏎ second	j:DC7D
⏎ secretary	aFCILA
⏎ security	EY]<CE
⏎ see	54H_ZS
⏎ sehr	CMRT'R
⏎ selangor	JMNdNB
⏎ self	MHM@MZ
⏎ send	S3T7QS
⏎ senior	NNS?VQ
⏎ sep	ZUJ@LF
⏎ serial	Cm@<:4
⏎ serv	YUE[J8
⏎ servic	JNA8J^
⏎ service	WY8U6?
⏎ session	F>UAB^
⏎ settle	dEBFCB
⏎ settlement	]@S:?I
⏎ sex	<OB?A_
⏎ shall	?aJMJD
⏎ shar	;@[>D[
⏎ shoe	DBJHLa
⏎ shop	@SFHHZ
⏎ show	AFC5bQ
⏎ si	QY78?S
⏎ sibl	cJEAHD
⏎ sie	?YQMX:
⏎ sign	.I/6Sl
⏎ signature	@IESHZ
⏎ simon	=XAUGV
⏎ sincerely	=REFK_
⏎ single	T[HVJ:
⏎ sink	eGHDM>
⏎ sir	KeDHJ;
⏎ sister	HD>bBJ
⏎ six	a<@=PP
⏎ so	KBaaB7
⏎ sold	>CRCO[
⏎ solde	G;VR@R
⏎ somme	fGF>H?
⏎ son	=P@TIX
⏎ sorry	F4^I:W
⏎ special	@IMYY9
⏎ spend	6dB9Z5
⏎ spring	_8N8SB
⏎ sr	GHIiK@
⏎ st	V=QF=R
⏎ staff	?VW[H>
⏎ stamp	[EP4BW
⏎ stand	]QB<EL
⏎ start	"dC-]B
⏎ statement	X#KI7]
⏎ station	@YJHJP
⏎ statu	0SOeL5
⏎ stay	@aSSH5
⏎ still	Y;9a;:
⏎ stop	a>SCCN
⏎ street	=BFDEe
⏎ strip	@BFCZZ
⏎ struggl	bFFIID
⏎ student	[GIOL:
⏎ su	Ab]J;/
⏎ sub	9_B]IR
⏎ subject	I1RJaT
⏎ subs	]BGVE=
⏎ subscription	gG<<C:
⏎ subtotal	f?COEG
⏎ suite	U:^<DI
⏎ sum	TZ@R<D
⏎ summe	]DQ@A?
⏎ sun	A?CT^I
⏎ sunday	RCHaO=
⏎ supplementary	[>TCK?
⏎ support	V]JGI;
⏎ surgery	CGLEMa
⏎ survey	GFIDHa
⏎ t	IQ>]AL
⏎ ta	WV?S;5
⏎ table	VFIcK9
⏎ tag	?^E?V?
⏎ take	R[AP8E
⏎ taken	ES>ZCP
⏎ talk	?^FKGR
⏎ taman	KLNdN?
⏎ tax	N7O_?J
⏎ taxable	>HYHMZ
⏎ taxe	b=T2P?
⏎ taxpayer	d8MNH:
⏎ tds	?F^CIQ
⏎ te	dT8?:>
⏎ tea	I?GZ@Y
⏎ tel	;=DjHN
⏎ telephone	?ILOOc
⏎ tell	6YYB=R
⏎ ten	[X@P@;
⏎ tender	FMHdJ@
⏎ term	XJ<OEL
⏎ test	=U?AA]
⏎ text	;DV?aL
⏎ th	RI>=SV
⏎ thandi	aJDCT>
⏎ thank	=EPiAJ
⏎ that	O?5fB9
⏎ that's	Q;]JGH
⏎ then	XF9JVH
⏎ there	BGaT:K
⏎ there's	ZSPG=?
⏎ these	6FVJAb
⏎ they	=bK>@>
⏎ this	-P.WKh
⏎ three	RI9@YP
⏎ thursday	]TFCE?
⏎ ticket	,TT]T;
⏎ time	M]VG@G
⏎ tip	J@EU@W
⏎ title	=;GAIk
⏎ titular	WY<9AM
⏎ to	XXM;5I
⏎ token	@DEaNO
⏎ toll	R?LPDT
⏎ top	O8<^:R
⏎ tot	PU:O@Q
⏎ totaal	QF=YEC
⏎ total	a1;]9K
⏎ totale	O??YJL
⏎ tow	bEEHAA
⏎ town	7L[B@[
⏎ trade	=RCBYV
⏎ transaction	D>@QL^
⏎ transfer	C?STKU
⏎ transport	WNA]F3
⏎ travel	DQ[?VC
⏎ tu	QZ;@BO
⏎ tuition	[45ZAI
⏎ tva	]B@<ET
⏎ twelve	@FHJaD
⏎ two	^N?M:J
⏎ type	9a=JQE
⏎ u	B2aNHW
⏎ un	-JaI7[
⏎ under	FFUR@V
⏎ underwritten	GaNMOA
⏎ une	IDFE@^
⏎ unles	eQ?<GB
⏎ until	9ILLWS
⏎ usa	J;B@Ae
⏎ usage	eUH<J@
⏎ use	GS5:XM
⏎ user	ZKOWN?
⏎ uw	IYJF/N
⏎ vaccine	E=KJJa
⏎ valable	=a@>X7
⏎ valid	"a#He<
⏎ validity	JaJHLB
⏎ valuation	a;S@H?
⏎ value	:Ra?GW
⏎ van	BWAGZ=
⏎ vat	Z@=@CY
⏎ vehicle	=q.K2=
⏎ versicherungsnummer	S@[=I?
⏎ vessel	NTBYD>
⏎ veuillez	SJX>EK
⏎ vi	FKLFLa
⏎ vin	8YD7H]
⏎ virement	;Ag:@?
⏎ visa	-Y:i>F
⏎ void	;_K=T<
⏎ vom	IFB<ZU
⏎ voor	[V@@D?
⏎ vos	@WVHLR
⏎ votre	,eVO>=
⏎ voucher	=[G<LP
⏎ vous	VEIZ2H
⏎ want	HU=B_2
⏎ ward	?BM?K_
⏎ was	GB2f>I
⏎ washington	AFMLNa
⏎ water	[--PGW
⏎ we	P1XT5X
⏎ we'd	T?M3JZ
⏎ we'll	I)aR"_
⏎ we've	D=VYGM
⏎ wear	ADGIHa
⏎ wedd	aVA@?;
⏎ weekend	@_IHSB
⏎ weekly	P?_>GC
⏎ wegen	?Y?DG[
⏎ wer	_?AGJN
⏎ what	JHaF<P
⏎ when	>Y_K7I
⏎ wie	:Q@^FN
⏎ wij	T>LU><
⏎ wilt	O^BJJ@
⏎ winter	K:1U_K
⏎ wir	EAMV0Y
⏎ with	S.JdVA
⏎ withdrawal	R><?Ga
⏎ without	]H?EIO
⏎ work	FD<A?g
⏎ worker	=_S>DG
⏎ x	J/R]>P
⏎ y	?8VED]
⏎ you	[AL[6F
⏎ you'd	TIX?JH
⏎ you'll	<GbH2Q
⏎ you're	[CPK6M
⏎ you've	;bPN<I
⏎ your	I[WT"J
⏎ zahlbar	_6RF22
⏎ zeitraum	VANRD<
⏎ zu	M?QUEP
⏎ zum	SH@DDV
⏎ £	m"A]K%
⏎ à	_WF"F?
⏎ échéance	PY=UB8
⏎ €	V"XLKI
⏎ ⏎	@76M*~
令和	G9;;8e`,
};
