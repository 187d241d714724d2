// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.125, 0.562, 0.027, 0.03, 0.092, 0.96, -0.022, 0.008, 0.091, 0.073, 0.092, 0.396, -0.063, -0.006, -0.209,
    0.448, -0.009, -0.427, 0.138, -0.149, -0.133, 0.028, -0.158, 0.114, 0.079, -0.161, -0.119, 0.104, -0.085,
    0.119, 0.562, 0.916, -0.224, -0.173, 0.269, -0.276, 0.305, -0.124, -0.281,
  ],
  [
    0.787, -0.006, 0.531, -0.001, -0.051, -0.14, 0.607, 0.063, 0.043, 0.175, -0.093, -0.229, 0.457, -0.091,
    -0.119, -0.056, 0.212, -0.054, -0.229, 0.082, 0.313, -0.089, -0.09, 0.153, -0.167, 0.131, 1.789, 0.062,
    0.103, 0.107, 0.993, -0.177, 0.69, -0.202, -0.833, -0.8, 0.265, 0.057, -0.253,
  ],
  [
    0.101, -0.051, -0.052, 0.576, -0.023, 0.009, 0.028, 0.074, 0.02, 0.022, 0.247, -0.153, -0.123, 0.541,
    -0.013, -0.118, 0.093, 0.248, -0.037, -0.028, -0.163, 0.65, -0.218, -0.276, 0.304, 0.297, 0.988, 0.368,
    0.153, 0.2, 0.383, -0.04, -0.126, 0.314, -0.326, -0.064, -2.896, 0.222, -0.216,
  ],
  [
    -1.552, -0.059, -0.076, -0.092, 0.197, -0.107, -0.111, 0.078, 0.071, -0.029, 0.062, 0.116, 0.091, 0.062,
    0.595, -0.04, 0.116, 0.015, 0.486, 0.161, 0.087, -0.141, 0.348, 0.02, -0.051, 0.229, -0.652, -0.237,
    -0.019, -0.04, -1.325, -0.017, 0.074, 0.166, 0.316, 0.489, -0.203, -0.384, 0.169,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05277,
  lines: `a:!	'5E{
a:#	C,Iy
a:$	[G3S
a:%	KP0U
a:.	HBKd
a::	4MIg
a:?	}2<5
a:a	CQ6_
a:aa	DHLb
a:aan	=KXS
a:ab	eN4@
a:abbuchen	<JKe
a:about	<]FS
a:abzug	mBD3
a:accept	cGED
a:acces	a<EI
a:ach	3LMn
a:acros	;@Ij
a:action	L=XS
a:actual	GIFb
a:add	bQC?
a:added	K9@]
a:addres	AaAE
a:adjust	AKOb
a:adjustment	@IJa
a:adult	DCHa
a:advance	X5DV
a:af	e;AE
a:affect	<CMh
a:afresh	EfF9
a:after	PjE7
a:afterward	=a5N
a:again	?F*g
a:against	S@VK
a:agency	gTA7
a:agreement	EZ=S
a:ahead	MG>W
a:al	6ICn
a:all	7G>l
a:alle	52bH
a:allergi	AEd<
a:allow	J)<t
a:along	J=Ac
a:already	1+6z
a:als	9CGk
a:also	]CW<
a:altri	>?@e
a:alway	iD?6
a:am	#VQa
a:amazon	AKLa
a:among	G<Ld
a:amount	h9=@
a:an	TWU?
a:annual	=BEh
a:another	2tN5
a:answer	C>Cc
a:anyone	dA@?
a:anyth	8R?b
a:appear	G@F_
a:appli	B?=h
a:application	KOd;
a:apply	*mFA
a:appointment	>IZZ
a:approv	83Ao
a:april	@BLb
a:are	@aaF
a:aren't	>=Ae
a:arrear	fLK;
a:ash	KN>c
a:asked	;_>T
a:assessment	=YHS
a:assistance	aJM@
a:at	<IS[
a:atm	AHIe
a:attend	ZD8W
a:au	SD3[
a:auction	a=Z5
a:auf	M*.d
a:auntie	;?aJ
a:aus	3SOT
a:authority	DgI;
a:auto	;PIX
a:automatic	?KLa
a:avoid	HcY=
a:award	CGKa
a:away	?HHe
a:b	OI:V
a:baby	D>B_
a:badge	S>DX
a:bag	TW:M
a:balance	:N>i
a:band	[A3R
a:bank	T8*Y
a:base	=?Ig
a:batch	:9;n
a:bear	:7<k
a:become	5a@L
a:been	7;=t
a:beer	AGKb
a:before	N]2N
a:beforehand	[XM?
a:begin	a]a1
a:beginn	6EKk
a:beglichen	@ADe
a:being	b^<6
a:beitrag	9KKh
a:below	eA?@
a:berlin	DEBa
a:betalen	D@Fd
a:between	G9Na
a:beyond	CiD7
a:bezahlt	ACFb
a:bij	88Z^
a:bill	?TWO
a:birthday	@a?U
a:bis	V&7a
a:black	>BZP
a:bles	g9C?
a:blue	]C:L
a:board	:C=h
a:bond	9a=P
a:bonu	:9Ki
a:borrow	F9Hb
a:both	Aca3
a:branch	JR?W
a:bras	GIBa
a:break	CEAa
a:breakdown	EjJ6
a:bridge	ACKd
a:burst	DDLa
a:buse	FAIb
a:busines	eDB=
a:but	G17o
a:buy	<X:O
a:by	<E/s
a:c	%A(v
a:ca	BFLd
a:cake	aLHB
a:call	GA5c
a:came	/??v
a:can	GaPD
a:can't	YUa3
a:cancell	&L7o
a:cannot	AdDB
a:card	^V+A
a:care	4^AN
a:caretaker	D?Je
a:carri	8Wa@
a:carry	7cSE
a:cash	F--j
a:ce	==@j
a:cent	FDJb
a:centre	:G@e
a:chang	?]4Y
a:change	R>DX
a:channel	DaLA
a:chapel	EKKa
a:charg	TW8M
a:charge	S^0H
a:charity	5@gA
a:chat	;LCh
a:cheer	9B>j
a:chequ	Z>[>
a:chf	>DHg
a:chp	@FFd
a:christma	N@7d
a:chèque	c<;B
a:city	>DHd
a:claim	2oG=
a:clas	6>YW
a:clause	[;F[
a:clean	];GW
a:clear	P:@X
a:client	_X;@
a:clinic	=5:q
a:clos	2AYc
a:close	Z3/c
a:clubhouse	;J]J
a:coach	C5SW
a:code	7RXV
a:collect	XL;M
a:collection	R:SS
a:colour	;^:S
a:com	FCLc
a:coming	bTh*
a:commission	=AKe
a:communication	bIH?
a:community	<GAc
a:company	<AOe
a:complete	;BOX
a:completion	FaNA
a:compte	^B>H
a:condition	EBHe
a:confirm	aFDD
a:consult	BDHa
a:contact	85Gp
a:content	aBGE
a:continue	?aMD
a:contract	5k9<
a:corner	F?Ic
a:cost	WF4T
a:could	2=<r
a:count	Q6aH
a:counter	aYG@
a:county	4S>^
a:course	>ab7
a:court	V1VO
a:courtroom	?DBh
a:cover	SV3L
a:coverage	BbDA
a:cr	/HFq
a:credit	%[Gf
a:cross	;?Di
a:crown	BCJf
a:cuenta	ZB<K
a:current	;9Ml
a:currently	K<Le
a:customer	<>Bg
a:cut	b4EO
a:cylinder	W>@[
a:d	D>Hc
a:daily	6@af
a:damit	=<Rb
a:danach	Kd:9
a:danke	FIHa
a:dann	b=>B
a:das	cS9>
a:dass	^XD;
a:date	YR@I
a:days	;IQ]
a:de	35[e
a:dead	<gK<
a:deadline	FB>a
a:debit	V26W
a:debt	[I_6
a:december	:?Gi
a:deductible	?XHO
a:del	aN6J
a:delay	;;Ij
a:delet	8aIa
a:delight	FJJa
a:deliver	WTa:
a:delivery	[::U
a:dem	^71N
a:den	U;PN
a:dental	AaJB
a:dep	EIHa
a:deposit	@M<c
a:depot	FHJb
a:der	N-K_
a:design	AGFa
a:desk	Ja9I
a:destroy	AIe5
a:detail	KH?[
a:did	84>s
a:die	0L;n
a:direct	_8BL
a:disconnection	cMK=
a:disregard	7DHk
a:doctor	CY[@
a:document	B:YX
a:does	Lc;L
a:done	<SSU
a:door	=;5o
a:down	M^@E
a:dr	d1BF
a:drink	@B=e
a:driv	Xb>9
a:drive	Ga8O
a:driver	e?>@
a:drop	D?;f
a:dropp	Z>HL
a:dry	4E9g
a:du	NO<X
a:dublin	HGFc
a:due	[60U
a:dues	SA>S
a:duty	>JLd
a:dwarka	FJKa
a:día	[[C@
a:e	50Ok
a:earlier	XP@M
a:early	5R[M
a:easter	X<9V
a:een	-MVT
a:effect	F@Ka
a:eft	aLM@
a:ein	dE7I
a:eine	8MaF
a:einen	<TEa
a:eingegangen	@QF]
a:eingeht	g@?=
a:eingezogen	_:BD
a:el	R'E]
a:electric	EIIa
a:electricity	@EKc
a:electronic	:=aP
a:else	dPV(
a:email	=UZH
a:emergency	:=Hi
a:emi	DKKa
a:employee	FDFa
a:empty	@fAE
a:enclos	5PNW
a:end	B]9L
a:endet	7BDm
a:ending	:OI^
a:endorsement	FFNa
a:ends	/RKT
a:engineer	@VHP
a:enjoy	A;?f
a:enough	UD?R
a:enter	e?C@
a:entfällt	8EaO
a:entre	AD=h
a:entri	:WFO
a:entry	:<Bk
a:envelope	V_[0
a:equal	bLL@
a:er	<U8]
a:erhalten	4X@S
a:error	69Bo
a:es	>UAY
a:est	+05y
a:estimat	K;Hh
a:et	X["I
a:eur	T8^E
a:euro	a=@C
a:even	>CgF
a:ever	H26g
a:every	aI=J
a:everybody	-YHe
a:everyone	@DHd
a:everyth	C:Dc
a:exam	]VC@
a:example	6B@l
a:exception	oA^+
a:exit	9]GN
a:expect	ZG@Q
a:expir	9j:<
a:expiry	8CJf
a:extend	=eF@
a:extension	>[k0
a:extra	Z<8U
a:f	1?Jh
a:fail	aSI9
a:fall	Qa?F
a:family	MZZ=
a:fancy	5bAM
a:fare	h1AC
a:faute	XG]<
a:fee	G?Ac
a:fees	(X<b
a:female	?=?c
a:fetch	;SB]
a:fifty	;;Im
a:file	kN+A
a:final	;c:J
a:find	_@9O
a:fine	n?B5
a:finish	2:Dr
a:fire	AB<e
a:first	C>Fc
a:fish	@>X]
a:fitt	8FGh
a:five	6PHa
a:floor	E>WT
a:fly	K]Y@
a:fob	7dHC
a:follow	SP0R
a:for	F=Bg
a:forfeit	Tc<6
a:forget	aJBF
a:form	1I_M
a:forward	4>@p
a:found	VO=M
a:four	98Ao
a:free	">N}
a:fresh	@bFC
a:fri	Z^9>
a:friend	6PaL
a:full	NRb?
a:fully	BFJa
a:further	QU8Q
a:fällig	fVW-
a:g	:6>k
a:gal	EFGd
a:gap	W<XQ
a:garanti	aG;E
a:gas	_>AM
a:gate	KM6Z
a:gave	HEOa
a:gb	<Q<W
a:gebühr	GCFa
a:general	CCFc
a:geschlossen	F<Fh
a:get	9E<i
a:gets	<WA_
a:getyourguide	DEBa
a:gift	:>=j
a:giro	dKL>
a:give	:aEW
a:given	/aSS
a:glas	K:=_
a:goes	SLb;
a:gold	>[CM
a:gone	3SbF
a:got	C9YZ
a:grab	XF;U
a:gracia	S8=W
a:grade	<@[Y
a:green	>]:Q
a:ground	?FX]
a:guarantee	?SGV
a:gültigkeit	HaI?
a:h	*FZX
a:ha	88<m
a:haben	40<u
a:had	?BaS
a:half	Q2OV
a:hall	C5]R
a:hand	YV<A
a:happen	Q<6a
a:has	M5@f
a:hasta	A8Cf
a:hate	V[J;
a:have	bNT;
a:having	U:@a
a:he	<GS]
a:hear	Ba<L
a:heard	DFOa
a:held	:KJe
a:help	dAJ@
a:hence	?LGa
a:here	@O1c
a:het	8YaB
a:him	9@Ki
a:hire	6R@^
a:his	[7=X
a:hold	@.Y]
a:hope	H5>j
a:hospital	5=cF
a:hotel	_F@G
a:hour	1a^G
a:house	8P?_
a:how	_;RE
a:hrs	S.6f
a:html	LJ@a
a:hut	LGa?
a:höhe	5KJi
a:i	aGOB
a:i'll	a45U
a:i'm	dQ3C
a:i've	O;I^
a:ich	R=QQ
a:id	=X>W
a:if	^NP>
a:ignore	^<EN
a:ihr	;SG]
a:ihrem	T@OO
a:im	V6aF
a:inc	EFLd
a:includ	2a<P
a:include	EJCb
a:income	;KBb
a:increase	hKL9
a:instead	T3PU
a:insur	@mF5
a:insurance	VQ=L
a:interest	Wc5@
a:into	Tl63
a:invitation	>GFd
a:invoice	X>BQ
a:is	@K=f
a:isn't	-_7a
a:issue	d>P;
a:ist	3EPd
a:it	5cYH
a:its	]M7M
a:j	?GHc
a:jan	<@Ej
a:january	EC:h
a:je	ZT6C
a:joan	;JFd
a:job	@[<Y
a:join	77=p
a:just	.X;T
a:k	O:?]
a:key	>PJT
a:kg	BFFa
a:kilowattstunde	FDJb
a:kinderen	@>T[
a:kitchen	FCBa
a:km	9ARZ
a:knee	CGHa
a:konto	S8;X
a:kontostand	=AEc
a:kwh	/LDc
a:können	Z>7P
a:kündigen	W]?<
a:kündigung	?Z^7
a:l	;T>Y
a:l'amende	a;3V
a:la	b4]<
a:land	;ADj
a:landlord	eXF9
a:lange	=f:A
a:las	UP3N
a:last	W0<c
a:lastschrift	hDG9
a:late	Y5LM
a:later	[a9?
a:le	]<=Q
a:lease	<[AK
a:leav	QE9X
a:leave	]O8L
a:left	"YSY
a:les	>WXG
a:less	-ZAc
a:lesson	6=Ik
a:letter	QM5W
a:levy	?FLc
a:library	c?;H
a:licence	[aB:
a:licens	959j
a:life	7=>n
a:lift	@HQ]
a:like	1aPW
a:lindqvist	CiF8
a:line	La4P
a:link	/XAi
a:lisbon	FFEa
a:list	aQ'I
a:litr	FKDb
a:little	Z@AO
a:live	R9<a
a:loan	@EJh
a:location	DINa
a:lock	Xd;7
a:lodge	8U>]
a:long	Y8C^
a:longer	Dn8<
a:look	AY4V
a:lose	Lb>8
a:lost	Dr,3
a:lot	5>Ji
a:love	V?AW
a:lovely	B>He
a:ltd	:LJh
a:lunch	>F>e
a:m	#NS^
a:made	Z<7S
a:mail	=H;l
a:main	HGGa
a:maine	UC=P
a:maintenance	=[II
a:make	iTX/
a:maken	cGA;
a:male	?7>f
a:man	Z=;X
a:manage	aCJF
a:manor	@KEc
a:mar	<AFg
a:marri	=:?g
a:matter	l9?>
a:maturity	?KZS
a:may	R>C^
a:mean	aABH
a:meer	B]?J
a:mehr	>IFc
a:member	TQ:O
a:mend	>_HF
a:menu	F@Ha
a:meridian	]_J:
a:met	AT9^
a:midnight	JM@X
a:mile	AA>h
a:mind	9WUO
a:minorée	?MMb
a:minut	AL6e
a:mit	6ILf
a:mon	NY'Q
a:monatlich	@]KF
a:monday	L?Aa
a:more	LX5P
a:morn	H:;a
a:mortgage	PaAC
a:move	']3T
a:moved	XJ7Z
a:mr	1Q7c
a:mrs	H[>M
a:ms	7<:k
a:mum	]B<K
a:must	Oa@?
a:my	W<6V
a:möglich	?7aM
a:n	_'9Q
a:naar	9<f>
a:name	9f0R
a:named	PP9U
a:nd	;@bF
a:ne	T_H8
a:need	/W[N
a:neft	DKKa
a:new	EX.U
a:nicht	-ZVQ
a:niet	0^1Z
a:night	/R7a
a:nil	"<>}
a:nine	=UVP
a:no	=RH[
a:noch	d?L>
a:non	<?=i
a:none	<];K
a:noon	"E[b
a:northbound	?HKe
a:not	PU<Q
a:noth	*IJm
a:notice	g^=3
a:now	Y;-V
a:number	XV.L
a:o	[8?T
a:o'clock	S98X
a:oder	e<4E
a:off	GQ8X
a:offert	GDIb
a:office	WJ;S
a:ohne	eT<:
a:old	(^7R
a:om	NZ8M
a:on	eIDE
a:once	QC>W
a:one	<MLa
a:ones	=@XY
a:online	VI-W
a:ons	;>_O
a:ontvangen	:ADg
a:onward	XCa?
a:op	BX&a
a:open	h4+O
a:option	5PCf
a:or	a[_"
a:original	;QPT
a:ort	CHHa
a:other	bGQ<
a:otherwise	WY[0
a:ou	dG@D
a:our	EY'V
a:out	Y7gB
a:outside	a:W=
a:outstand	7=Fg
a:overdraft	ECKb
a:overleaf	Q?<]
a:own	RV@K
a:owner	2a>R
a:p	A-^Q
a:pack	:=Ei
a:page	R59Z
a:paid	:"Dy
a:paint	=B^O
a:pancak	HICb
a:paper	k:6F
a:par	ET6a
a:parent	4=cJ
a:park	G9^J
a:part	&ReG
a:party	PO@R
a:pas	cADG
a:passport	J?5f
a:pay	r#E@
a:payer	f;3P
a:paying	=ETa
a:penalti	UC^=
a:penalty	[:;N
a:penny	bDID
a:pension	<<]a
a:per	[(3b
a:permission	:r=/
a:permitt	BH;b
a:phone	O]N?
a:photo	>cED
a:pick	>c?G
a:pin	EAJb
a:pipe	D@Kd
a:plac	QX?L
a:place	^7ON
a:plan	PaK<
a:plann	<FaK
a:platinum	DBLa
a:play	LaAD
a:plaza	V<>X
a:please	dA[7
a:pls	hDY+
a:plus	bO8=
a:pm	24Wc
a:point	;ZBV
a:policy	8fO>
a:por	_?<H
a:port	@:Ci
a:pound	8HHj
a:pp	@OKa
a:pr	AD9l
a:prei	BL<a
a:present	OC>[
a:pric	@5@k
a:price	)b8W
a:principal	EBLc
a:print	;W8W
a:pro	HFDc
a:proceeding	gCB=
a:promise	=EKf
a:property	TbB>
a:provid	5=@n
a:pub	CICc
a:public	b>DD
a:pump	<=Ef
a:pupil	T=?Z
a:purchase	D@Bb
a:pursuant	DaM@
a:qualify	a>@Z
a:questrade	CJMa
a:quoi	XG]<
a:quot	cHEA
a:r	bM:C
a:rabi	JFb@
a:rahul	LJ@a
a:rain	D?=d
a:rate	UaE=
a:rather	W^7G
a:rd	>DFf
a:reach	5[6[
a:read	B=Qe
a:ready	cBDB
a:reapply	Cm@1
a:reason	BCLa
a:receipt	E3bJ
a:receiv	1@Ct
a:receive	?cFB
a:reception	BJ@^
a:recharge	^aJ4
a:record	B@Bh
a:red	5:9n
a:refund	<MC_
a:register	;]YE
a:rehearsal	@BEe
a:reken	W=@O
a:releas	^9DR
a:release	W=DR
a:remain	aU@:
a:remov	D^>J
a:renew	#u47
a:renewal	?mE4
a:rent	[VQ:
a:reopen	7LFm
a:repaid	@JKb
a:repair	<P?Y
a:replac	=WCR
a:report	=T<Z
a:request	?DJe
a:requir	9:aN
a:requirement	CGKa
a:rest	a7c1
a:result	^S2D
a:return	AMEa
a:revis	ABKc
a:rewe	EILa
a:ring	P8*k
a:rise	Y>CX
a:rm	GI;h
a:road	HI:a
a:room	;;[Y
a:root	JL?d
a:rover	AW<[
a:rs	a->N
a:run	<?h>
a:runs	?UaC
a:s	EU?S
a:safe	C@Ka
a:safely	H@Ib
a:said	0;6w
a:salary	6@Go
a:sale	S?;Z
a:same	LE=[
a:saturday	=:[U
a:save	8:<m
a:say	?RZO
a:says	V9=b
a:schautag	CDHa
a:school	HSk3
a:schriftlich	>Oa<
a:schrijven	X<BQ
a:season	?;Fi
a:seat	U>XJ
a:seattle	>FHd
a:second	TB>T
a:security	Gf]6
a:seen	C@R[
a:sein	Z^>:
a:seine	HaI?
a:seite	FHLa
a:selbst	@@^R
a:sell	Y]I<
a:sense	HNa?
a:sent	E9S^
a:sera	c]26
a:seront	_CW;
a:serv	:^Y@
a:service	9aFL
a:session	AU@S
a:settl	/@<o
a:settle	ZE@L
a:seven	9DEf
a:sgd	^:CG
a:shall	bJR7
a:shar	YD^>
a:sharma	LJ@a
a:sharp	I@>j
a:she	b_48
a:she'll	ZBY=
a:sho	FFFa
a:shop	T^Y5
a:short	8:^[
a:show	<96p
a:shown	R<=a
a:shut	6^:J
a:side	Y?DQ
a:sie	Ql,7
a:signature	C2cW
a:silver	8VCQ
a:singapore	EDEb
a:single	?<@c
a:sister	84Ao
a:sit	eEE>
a:site	?ZCO
a:six	>O[P
a:size	F@Gc
a:skonto	jKK6
a:slot	V@GV
a:smt	L@Ma
a:so	C>^Z
a:sofa	A>WV
a:sold	Z8^;
a:somebody	VGZ8
a:someone	N>_I
a:somme	TG@Q
a:soon	2D@e
a:sooner	7G<i
a:sorry	T<@X
a:sort	ZR6J
a:space	>H[X
a:specialist	LDHa
a:speed	N<Lb
a:sport	F[c9
a:spring	4;?m
a:st	8A=p
a:staff	;9@i
a:stamp	I5R]
a:stand	ca46
a:standard	;^CK
a:start	cO0G
a:stat	?[ZD
a:state	7EGj
a:statement	C<Dl
a:station	RU;P
a:statt	>CBg
a:statu	7T6Z
a:still	@dEJ
a:stock	=?<k
a:stopp	5Ba[
a:storage	WY?D
a:store	X@JN
a:storniert	AGIb
a:straight	MJ?c
a:straße	DBEa
a:street	=5;p
a:student	=AEc
a:su	42_Q
a:subject	=7Cm
a:subscription	?cJA
a:suit	l:<:
a:sum	n2>6
a:summer	I9aV
a:sun	@A@h
a:sunday	@C@h
a:supply	T9H^
a:support	ADGa
a:sur	aD@G
a:surgery	A??d
a:surveyor	H<Gc
a:suspend	fBG:
a:system	bBCD
a:t	4/9v
a:ta	X>LL
a:tablet	9KH_
a:taken	<ATe
a:taking	f@EC
a:talk	GfI;
a:tank	B>f=
a:tax	?EKc
a:taxpayer	FEGc
a:te	T3NO
a:tea	P99[
a:team	9JF_
a:ten	QE:Y
a:terminat	ECNa
a:terminate	AFNc
a:text	=UEX
a:th	RG?R
a:than	Na8E
a:thank	J05h
a:that	RkM4
a:that's	a9JN
a:their	]U;C
a:then	Wl@0
a:there's	<;[[
a:thereafter	a[I8
a:therm	BFIc
a:they	Q@]P
a:they'll	>a9Q
a:they're	2RBa
a:think	<aHN
a:third	AAJe
a:this	IR"a
a:those	p>H1
a:three	4H9i
a:through	>"9~
a:throw	@GCd
a:thru	FKFc
a:thursday	IB5g
a:ticket	PH1]
a:tijd	AdA?
a:till	"GgO
a:time	LX<Q
a:timer	:CFd
a:title	[Gb<
a:to	N?MZ
a:today	5=Eo
a:top	YT9I
a:tot	@8@r
a:total	UI8S
a:tout	:8S^
a:town	DG9f
a:train	9D?e
a:tran	^]I;
a:transfer	4IGq
a:travel	@2bL
a:trust	:=Ej
a:tuition	DHJc
a:turn	4JCj
a:tussen	;B^I
a:twelve	;I?g
a:two	"AZb
a:u	FS*]
a:uhr	I'K^
a:um	:F>f
a:un	V];?
a:una	>K?h
a:und	aH.M
a:under	MV6S
a:une	G@Hd
a:unit	FY8Q
a:unles	W}0"
a:unpaid	bAHC
a:uns	KJ?[
a:unten	bNL=
a:unter	SFY?
a:until	T"Mo
a:update	:YF^
a:upi	T>DQ
a:upon	[aG;
a:upstair	CJ?g
a:us	MQ"^
a:use	N1V[
a:used	<a:P
a:using	R:f<
a:usted	2WAa
a:usual	IW?S
a:utc	:OA]
a:uur	2<[U
a:uw	]39L
a:vaccine	EDGb
a:valable	I7Ei
a:valid	<OFY
a:value	D5Mj
a:van	aS1B
a:variable	<hL;
a:vat	?DKd
a:vehicle	WO=N
a:verifi	IAJa
a:verlängert	CQ?V
a:very	[?<U
a:via	N>D_
a:vier	H@UW
a:visa	C5?i
a:visit	;RaD
a:void	6<En
a:vollständig	DBBe
a:von	U-PY
a:voor	P6AY
a:vor	<FBg
a:vos	V?6W
a:vote	hG><
a:votre	c7MB
a:vous	^SN:
a:w	>]CN
a:wage	^@?_
a:wait	fL7>
a:waiv	<MIe
a:walk	<V]L
a:war	BHLa
a:warden	BcH?
a:warm	HEa@
a:was	9B5p
a:wasn't	?FIf
a:water	::;r
a:way	T9Aa
a:we'd	UO9N
a:we're	^4=Q
a:we've	AD>f
a:weather	6K:e
a:web	C?Gd
a:wednesday	>=5o
a:week	ID+d
a:weekend	GCBb
a:weekly	5UEY
a:weiter	?EKe
a:welcome	E,Ap
a:well	E7<i
a:went	CFKc
a:werden	8>aY
a:were	:2Bv
a:what	/aAV
a:whatever	;Wa7
a:when	V^/F
a:whether	G-dL
a:which	aSE>
a:whichever	2E2k
a:while	@>Ck
a:white	9H[V
a:who	m6O8
a:whole	eBCA
a:why	<8Ub
a:wieder	a>EJ
a:will	U_H;
a:window	i6>D
a:winner	AFFa
a:wiped	BaCC
a:wir	CQ2]
a:wird	7+Wi
a:wish	8JG]
a:with	;F]Y
a:withdrawal	3FGn
a:within	A9Ek
a:won't	@hAI
a:word	RI@a
a:wordt	?f=<
a:work	:NM^
a:worth	<CBk
a:would	kT/:
a:write	+P5l
a:wurde	C<Kh
a:x	;DEj
a:y	S*PS
a:year	9TEZ
a:year's	[XD@
a:yet	qXH+
a:you	9aJR
a:you'll	5pU:
a:you've	UP7K
a:zahlen	BDDa
a:zapato	@Ha@
a:ze	ADaB
a:zero	P8Da
a:zijn	VLZ<
a:zu	Q,4[
a:zum	=G7c
a:zur	FHFa
a:zurück	6>eK
a:{x}	A"B~
a:£	[E.S
a:à	H/Bg
a:été	9@Fk
a:über	>JFc
a:überwiesen	@FLb
a:€	oD2:
a:⏎	]M-K
aa:! !	3:Tc
aa:# #	#<Jv
aa:# $	;9>m
aa:# %	WS5I
aa:# .	Q:eI
aa:# :	"Ta[
aa:# am	#YRW
aa:# and	L8K[
aa:# at	5=[T
aa:# b	89Em
aa:# by	h=D=
aa:# c	9PDY
aa:# cr	/HFq
aa:# day	>aHC
aa:# days	BD?e
aa:# de	DFKb
aa:# direct	aKM@
aa:# done	.MMr
aa:# dr	SD:W
aa:# e	:ILh
aa:# each	b_@3
aa:# en	;B^I
aa:# eur	b9AI
aa:# euro	a?AB
aa:# f	;OQW
aa:# for	a6c6
aa:# from	Y9BP
aa:# gal	EFGd
aa:# gb	<Q<W
aa:# h	""aZ
aa:# hrs	A/9r
aa:# in	j8[3
aa:# is	R>@W
aa:# k	S@CV
aa:# kg	BFFa
aa:# km	;HUS
aa:# kwh	:2Et
aa:# l	CDLe
aa:# litr	FKDb
aa:# m	@D=l
aa:# mile	FA>e
aa:# month	Z<@P
aa:# n	F9Ad
aa:# nd	;AZN
aa:# new	aHLA
aa:# no	HKf<
aa:# o'clock	Z@<K
aa:# of	V99U
aa:# off	@CEc
aa:# open	oBC4
aa:# or	=H[X
aa:# p	64^Q
aa:# paid	"IG~
aa:# per	ND=X
aa:# please	DJGb
aa:# plus	bBLA
aa:# pm	36Wa
aa:# pp	@OKa
aa:# pr	AE9l
aa:# receiv	3JLn
aa:# return	CKHb
aa:# seat	IGa@
aa:# service	=ZIJ
aa:# sho	FFFa
aa:# slip	LHIa
aa:# th	aLDC
aa:# the	EILa
aa:# then	N:bG
aa:# therm	BFIc
aa:# till	,3cU
aa:# to	1#Lo
aa:# u	CHJa
aa:# uhr	K)L[
aa:# utc	:OA]
aa:# uur	5>3p
aa:# was	CKLa
aa:# will	a3a<
aa:# with	><_K
aa:# x	AGDd
aa:# year	@a9F
aa:# you	3TJY
aa:# {x}	E8Ba
aa:# £	2DHp
aa:# €	s=%7
aa:# ⏎	a.7V
aa:$ #	Y97X
aa:% #	3CJk
aa:% .	=?Mj
aa:% of	G?Jd
aa:% skonto	jKK6
aa:. after	]hG0
aa:. ask	9N>_
aa:. bles	a=FO
aa:. come	?ZGN
aa:. don't	:CCg
aa:. if	BQ;a
aa:. ignore	lJJ3
aa:. it	>_?O
aa:. no	IF;a
aa:. pay	a<FC
aa:. please	=c:R
aa:. renew	EdH;
aa:. sum	]?FF
aa:. this	e?I@
aa:. we	=>Di
aa:. you	I@)f
aa:. your	AM=_
aa:. £	.CMs
aa:: #	?MSW
aa:: $	bM9B
aa:: a	<V@V
aa:: cancell	>@Cc
aa:: it	GGIa
aa:: no	Y?9N
aa:: none	BdH;
aa:: pass	BADb
aa:: {x}	l9Z5
aa:: £	CFAd
aa:; after	LM]:
aa:; from	HM?V
aa:; if	L_;K
aa:; it's	C9]Y
aa:; no	7;Cj
aa:; otherwise	aY97
aa:; pay	^=MH
aa:; please	ZL@L
aa:; the	UQ;L
aa:; we	<7aa
aa:; we'll	7O8f
aa:; you	=[4W
aa:; your	K?A[
aa:? #	9HLi
aa:a #	O35a
aa:a $	?JMb
aa:a .	RP8S
aa:a collection	g?F:
aa:a day	dNa/
aa:a free	9AJd
aa:a las	VQ7L
aa:a m	;YHN
aa:a month	lV?2
aa:a new	@l3=
aa:a period	J8Oi
aa:a week	-:@u
aa:a year	G<Ld
aa:a été	>HMd
aa:ab #	8ECp
aa:ab .	eaA3
aa:acces to	dAH?
aa:account :	3<?o
aa:account ending	7NOj
aa:account goes	bJAB
aa:ach deposit	5LMm
aa:added no	:?Gg
aa:af .	b?CJ
aa:after #	I:>a
aa:after .	bEBC
aa:after due	iLI8
aa:after that	L^V;
aa:after the	c]F3
aa:after which	Q[6I
aa:after you	<>Ih
aa:after {x}	a@JK
aa:again .	,2:w
aa:agre .	N>IW
aa:ahead .	3YFc
aa:ahead of	>MNb
aa:al {x}	6ICn
aa:all day	D>Ff
aa:all paid	?8Eh
aa:allow .	F=Fe
aa:alway .	iD?6
aa:am #	S5:^
aa:am $	Ii?7
aa:am .	0/mD
aa:am at	J@Lf
aa:am policy	JaI@
aa:am to	D?3s
aa:am {x}	4=Ft
aa:amount by	aMMA
aa:amount due	_OO@
aa:an .	8a@X
aa:an end	>bK@
aa:and #	P<ZM
aa:and a	4QWO
aa:and again	CFKa
aa:and all	=MLe
aa:and are	=WE^
aa:and come	?BLc
aa:and continue	J8Oi
aa:and cost	CFNa
aa:and end	J8Og
aa:and ending	GANd
aa:and from	>pN0
aa:and get	0:;t
aa:and have	H@WQ
aa:and i'll	_3:N
aa:and if	UB<X
aa:and is	X8=Y
aa:and it	[N@I
aa:and it's	C9Fh
aa:and no	RmE2
aa:and not	_a@.
aa:and noth	W[F>
aa:and open	@GNc
aa:and our	3:Io
aa:and pay	EC9a
aa:and reopen	CMGc
aa:and save	@A?e
aa:and so	d_E5
aa:and that	<KJ_
aa:and the	fI'I
aa:and then	4fa;
aa:and there's	L;_G
aa:and we'll	D/Pg
aa:and we've	8>Gm
aa:and will	6[<T
aa:and you	Bb-Q
aa:and you'll	8Z]B
aa:and you're	CT>b
aa:and {x}	S@9a
aa:and £	hNN8
aa:another year	A]Y>
aa:apply .	CGLa
aa:apply for	FhL8
aa:are coming	BCbB
aa:are given	;]YA
aa:are not	62Es
aa:are on	@>>f
aa:are still	@HGa
aa:are to	G?@a
aa:as a	E9Lj
aa:as its	]eH6
aa:as usual	_?EI
aa:as you	>+Nu
aa:as your	G=Gb
aa:at #	"L_W
aa:at all	4C@l
aa:at any	[]?A
aa:at midnight	YXK@
aa:at noon	5<[Y
aa:at £	AILd
aa:au {x}	?3@s
aa:auf das	aD<H
aa:auf dem	b>>B
aa:auf ihr	5CKl
aa:auf ihrem	4HHi
aa:aus .	4TPR
aa:away .	>HPa
aa:away with	JBHc
aa:back .	19_c
aa:back in	<MWa
aa:back on	f;6I
aa:back to	XD_<
aa:balance #	2BLo
aa:balance $	-EKo
aa:balance carri	?LLb
aa:balance £	?NOb
aa:bank statement	BCGc
aa:bank transfer	BLGb
aa:base $	EALa
aa:be $	<ENg
aa:be asked	LdEE
aa:be charg	WZ<G
aa:be clos	ACe<
aa:be cover	9MLZ
aa:be made	;UCZ
aa:be out	=@Df
aa:be paid	@CYZ
aa:be releas	L@N^
aa:be sold	[9_5
aa:be stopp	:<eM
aa:be taken	@PN]
aa:be £	9IMi
aa:because of	4;Fo
aa:because the	Zh;4
aa:because you	9THb
aa:been cancell	<KHd
aa:been waiv	@NIa
aa:before .	W7JZ
aa:before that	?KFZ
aa:before then	Xf=5
aa:before you	P_]0
aa:before {x}	V;Ea
aa:begin .	K=b>
aa:begin at	DbGA
aa:beginn balance	9FLh
aa:beglichen .	@ADe
aa:bei uns	UP5P
aa:berlin de	DEBa
aa:between #	P6XP
aa:bij ons	;>_O
aa:bill .	<;Pb
aa:bis {x}	H):p
aa:bles you	a=FO
aa:board #	<FBg
aa:book .	S?@U
aa:borrow .	LD>a
aa:both days	A_[9
aa:bring it	W?>W
aa:bring the	]@S?
aa:brought forward	AJIa
aa:burst pipe	EDLa
aa:but your	?AHg
aa:by #	EEEd
aa:by a	:@YV
aa:by and	JDKb
aa:by bank	BMHb
aa:by direct	_@MH
aa:by itself	@OLX
aa:by phone	O>J]
aa:by the	'N;p
aa:by then	pRC(
aa:by visa	>MOb
aa:by your	=DKf
aa:by {x}	CO'i
aa:c #	<EEh
aa:c .	<;Al
aa:came in	;ONe
aa:can be	5XWP
aa:can you	AKLa
aa:can't come	=6Ph
aa:cancell .	>GJd
aa:cannot be	K]I=
aa:card on	DaOA
aa:carri forward	?LLb
aa:carry on	?T_B
aa:cash #	6B:k
aa:cash to	V>DM
aa:chang .	N;>[
aa:chang the	BaKB
aa:charg .	P^<K
aa:charge .	bND>
aa:check #	6KJk
aa:check out	@KMd
aa:check the	=DCi
aa:chf #	>DHg
aa:city tax	AEJa
aa:clos .	MZa4
aa:clos balance	=KNe
aa:clos {x}	IHDa
aa:code #	?BaV
aa:code s	DtM,
aa:colour :	;^:S
aa:come and	>TCV
aa:come first	<@WX
aa:come off	^NJ>
aa:come out	:K]O
aa:come to	-eEN
aa:coming back	@aQB
aa:community centre	>IG_
aa:content will	aKL@
aa:continue for	J8Oi
aa:could not	=IJf
aa:cover by	9HM_
aa:cover for	DaJA
aa:credit #	<GHc
aa:cut off	JALa
aa:d #	D>Ib
aa:das unten	bNL=
aa:date .	Q7@Z
aa:date :	E@Kf
aa:date due	8ONi
aa:date subject	KBOa
aa:date {x}	^bA;
aa:day .	Y<8[
aa:day and	cJL=
aa:day for	6Q>]
aa:day of	0XGh
aa:days .	Y@CO
aa:days before	X=DP
aa:de #	C<SZ
aa:de la	a@=M
aa:de quoi	XG]<
aa:de visa	CDIe
aa:dem konto	aDFB
aa:deposit $	5LMm
aa:desk for	YX?A
aa:did not	I>He
aa:direct debit	e?DA
aa:direct deposit	ANOa
aa:do not	N5YR
aa:do noth	;::k
aa:do the	?C[S
aa:does not	9eLO
aa:don't make	fB]3
aa:done .	]S<E
aa:door #	GLCa
aa:dr .	CFDb
aa:due :	8ONi
aa:due date	Z>>O
aa:e #	GDHe
aa:e m	:ILh
aa:easter .	[><R
aa:effective date	F?Le
aa:ein .	b9;G
aa:eingegangen .	8DJh
aa:eingeht .	g@?=
aa:eingezogen .	_:BD
aa:el {x}	f6AE
aa:en #	Y>aA
aa:enclos .	@YFL
aa:end of	Rg;7
aa:end on	H1Nn
aa:ending balance	9KNc
aa:ending {x}	E7Mj
aa:ends .	5Q=U
aa:ends on	KANa
aa:erhalten sie	<aHI
aa:et le	WK=Q
aa:eur #	/FbJ
aa:eur .	W?HR
aa:even if	T=_8
aa:exist .	>NNb
aa:expir on	IbM?
aa:expir {x}	K@Ia
aa:expiration date	E5Mm
aa:expiry date	C?Nc
aa:expiry {x}	DCOb
aa:f #	B=Al
aa:fail .	[=GJ
aa:fail which	ZaM(
aa:fall away	3UJf
aa:faute de	XG]<
aa:fee #	8LNi
aa:fee :	@[GI
aa:fee for	7GKj
aa:fee of	@KLa
aa:final day	6[>S
aa:find us	JCIb
aa:first come	@GYP
aa:first month	9BHh
aa:first serv	@GYP
aa:first three	@AAc
aa:for #	BHe@
aa:for $	l3J:
aa:for .	8FWb
aa:for a	:a@[
aa:for another	:V:U
aa:for christma	O:Ac
aa:for delivery	;EEd
aa:for free	AD?b
aa:for good	:GFa
aa:for next	dVc/
aa:for one	^8JM
aa:for sale	9PE_
aa:for the	TL(T
aa:for two	=>Eg
aa:for you	H]Y2
aa:for your	Z63X
aa:for {x}	LKaB
aa:forward #	6FFk
aa:free .	36_W
aa:from #	(/bX
aa:from $	=?Id
aa:from the	Ff>D
aa:from then	CW?N
aa:from your	9MIb
aa:from {x}	AaKE
aa:from £	BCMf
aa:full .	8=Ll
aa:fällig .	ta;#
aa:geschlossen .	F<Fh
aa:get a	8H=g
aa:get the	9;Gj
aa:get your	A=[N
aa:get £	BJJa
aa:getyourguide ticket	DEBa
aa:give it	5[[V
aa:give you	7N8f
aa:go ahead	W<@P
aa:go on	=PRT
aa:go to	NRa?
aa:go up	E<Lf
aa:goes back	SKY@
aa:goes from	79Gm
aa:goes to	f.]+
aa:goes up	;IMg
aa:gone .	9?eO
aa:gracia .	S8=W
aa:gültigkeit .	HaI?
aa:h #	(7"~
aa:h .	89cE
aa:h à	HKBa
aa:haben wir	><Eh
aa:hall .	:C9l
aa:has been	%C6~
aa:has come	?QE^
aa:has to	aaB8
aa:have been	S0QY
aa:have not	[[I=
aa:have paid	];GJ
aa:have the	5BbQ
aa:have to	T@f9
aa:have your	a6N@
aa:holiday .	T>GT
aa:home .	a=W=
aa:home loan	DKKa
aa:hope to	;GCd
aa:house is	@PIW
aa:höhe von	5KJi
aa:if it	DW:T
aa:if paid	cIH?
aa:if that	aBFC
aa:if you	YLh2
aa:if you're	X9DV
aa:if your	JRa<
aa:ignore the	:JNf
aa:ihr konto	5CKl
aa:in .	NZZ<
aa:in a	a;OK
aa:in by	Q=ZL
aa:in credit	:BEh
aa:in der	17Ol
aa:in full	?UCT
aa:in höhe	5KJi
aa:in maine	UC=P
aa:in on	;ONe
aa:in our	_?FG
aa:in the	(KY^
aa:in your	c*6P
aa:inc .	CELd
aa:instead .	<B;h
aa:instead of	iLK8
aa:insurance #	^WD@
aa:insurance payment	=JKd
aa:interest party	:?Gg
aa:is #	bDK@
aa:is cancell	>IJd
aa:is coming	>a[=
aa:is enclos	@=Ji
aa:is for	U?CY
aa:is gone	7aTC
aa:is good	J@Ga
aa:is in	4Z?]
aa:is lost	:l@6
aa:is no	;:Bl
aa:is not	VC>R
aa:is noth	DAMa
aa:is now	E>Bb
aa:is off	B^?O
aa:is on	27?p
aa:is paid	?EGd
aa:is the	_UE9
aa:is void	=FGd
aa:is your	i>>E
aa:issu on	LdN<
aa:ist nicht	<T]J
aa:it !	gJI:
aa:it .	O/Ja
aa:it and	C;^Q
aa:it as	=CGd
aa:it back	0RWb
aa:it for	9WGa
aa:it goes	7@m?
aa:it in	7=Wa
aa:it is	<e<G
aa:it on	X@GW
aa:it or	BcJ@
aa:it to	[>X@
aa:it up	6YDS
aa:it was	;UDQ
aa:its last	]aJ<
aa:join fee	>JGb
aa:keep borrow	LD>a
aa:keep it	J6YZ
aa:keep the	TT]8
aa:keep your	LQ=R
aa:konto .	2DEp
aa:konto ab	dJN<
aa:kwh #	>GLf
aa:l #	KFEb
aa:las #	5U5T
aa:last .	^<FO
aa:last one	W@<Y
aa:late .	BJNa
aa:late fee	>EIe
aa:later .	[@FN
aa:latest .	^0;R
aa:le {x}	H46l
aa:let us	SB>W
aa:life insurance	=JKd
aa:like to	>aIA
aa:live in	UC=P
aa:loan emi	DKKa
aa:lock .	]ZB;
aa:lock in	DKMa
aa:longer appli	>GFe
aa:longer be	@jL7
aa:longer exist	>NNb
aa:look at	WD;W
aa:lost .	;i;8
aa:m #	AF>j
aa:m .	)ZRO
aa:maine you'll	UC=P
aa:make sure	aLJ?
aa:marri licens	A@Aa
aa:matter goes	gHD:
aa:may be	gZ=,
aa:mon #	=<:o
aa:mon {x}	FMAa
aa:monatlich #	@]KF
aa:money in	2A[Y
aa:month .	5?Go
aa:month after	VdL7
aa:month are	ACCa
aa:month to	@g9:
aa:morn .	?J?h
aa:must be	8a7M
aa:must have	X_X0
aa:möglich .	?7aM
aa:n #	i4H=
aa:n page	+AEu
aa:need .	48Xk
aa:need do	;::k
aa:need not	VK>T
aa:need to	@hT@
aa:net #	<LMc
aa:net pay	3IMm
aa:new one	;aFF
aa:new year	JBMa
aa:niet meer	B]?J
aa:no change	9;Bi
aa:no exception	eMJ<
aa:no extension	>[k0
aa:no further	=a?U
aa:no longer	"m5H
aa:no more	[]L>
aa:no need	X=YG
aa:noon .	+WQS
aa:normal .	B?Eg
aa:not .	6EAi
aa:not a	iU?1
aa:not be	%6ch
aa:not need	8<Bj
aa:not take	YH<U
aa:not the	mYF.
aa:noth .	.8>u
aa:noth to	3AhE
aa:now .	3<Kr
aa:now clos	?KNa
aa:number .	[8AY
aa:number of	@AKi
aa:of #	cF6D
aa:of $	a96L
aa:of it	O:Jc
aa:of the	P:[M
aa:of this	=DIc
aa:of unit	DBKd
aa:of your	1_5V
aa:of {x}	h2ID
aa:of £	6EGq
aa:off .	*^Ad
aa:off your	@W]C
aa:offer to	XZP:
aa:ohne abzug	cEF=
aa:on .	2<^Y
aa:on a	9YMa
aa:on date	LdN<
aa:on file	<cJA
aa:on for	>^OQ
aa:on it	DIGa
aa:on our	;@Jg
aa:on the	V="]
aa:on this	;ABh
aa:on top	iIL8
aa:on us	6==l
aa:on you	aUM8
aa:on your	'>Rp
aa:on {x}	Y'KV
aa:one .	<1Ii
aa:one year	[5IT
aa:only .	@KFZ
aa:ontvangen .	:ADg
aa:op .	?a9O
aa:op uw	9EHg
aa:open .	D=?e
aa:open again	:>Hf
aa:or ask	kI@7
aa:or by	;KWT
aa:or no	kGA5
aa:or the	PLb:
aa:or we	P4l(
aa:or you'll	;a]7
aa:or {x}	9H<o
aa:order the	KI_<
aa:otherwise we'll	N]G@
aa:our client	g[>4
aa:our new	A>Nd
aa:our standard	K2On
aa:out .	LY@M
aa:out of	>JAd
aa:over .	=aa8
aa:over te	cGA;
aa:over to	6]Ia
aa:p m	;>eC
aa:page #	T59X
aa:paid for	O5>a
aa:paid in	;HKg
aa:paid on	?MLa
aa:paid thank	;NOe
aa:paid {x}	8PNh
aa:paid £	=JLd
aa:part of	;=_N
aa:party added	:?Gg
aa:pass .	KdK;
aa:passport office	@KDa
aa:pay #	;@Hh
aa:pay for	==aJ
aa:pay in	_>?G
aa:pay noth	BEFa
aa:pay now	g;G;
aa:pay the	s735
aa:pay your	<HJb
aa:payable by	bMN?
aa:payable {x}	=NLc
aa:payment #	6IJl
aa:payment .	aB^<
aa:payment credit	=JKd
aa:penalty .	bHL>
aa:per lastschrift	jHH5
aa:period of	J8Oi
aa:permitt .	>@@e
aa:please .	^+TD
aa:please pay	hGG8
aa:plus £	;NOf
aa:pm #	9HUU
aa:pm .	H6aI
aa:pm and	J?<j
aa:pm at	YN_=
aa:pm no	?La@
aa:pm or	CNAc
aa:pm rm	GI;h
aa:pm upstair	DM@e
aa:premium rule	KBOa
aa:price is	;aNF
aa:purchase upi	ALLa
aa:pursuant to	DaM@
aa:r #	^6:I
aa:rate .	U^K:
aa:reach you	<EIc
aa:read week	@NOa
aa:receiv thank	6OOj
aa:register .	X^C@
aa:reken .	8DFh
aa:renew .	BpH-
aa:renew it	?KB[
aa:renew or	CdO=
aa:reopen on	BMHc
aa:republic day	HFKa
aa:result :	<AHc
aa:return to	I;5c
aa:ring us	bMH>
aa:room #	<<aW
aa:rs #	@8Ii
aa:rs .	gEC=
aa:runn .	[?GQ
aa:runs to	MBLa
aa:s $	Q=ET
aa:sale .	W>FQ
aa:seat #	BFbA
aa:see the	R4ZV
aa:see you	=9>i
aa:sein .	Z^>:
aa:seine gültigkeit	HaI?
aa:seite #	FHLa
aa:send it	>KHc
aa:send the	aa;7
aa:send you	7?Bi
aa:serv .	@GYP
aa:service code	=ZIJ
aa:settl .	<ILe
aa:sgd #	?HId
aa:shall be	P?[C
aa:shall have	T?ZF
aa:should be	8B=j
aa:sie monatlich	@]KF
aa:sign .	BP?Y
aa:single licens	?<@c
aa:six month	=]^D
aa:so come	7AGh
aa:so does	^ZI=
aa:so don't	_A@E
aa:so ignore	=ANg
aa:so it's	8AGj
aa:so no	:<bL
aa:so please	^c35
aa:so that	_6a+
aa:so the	.<Xh
aa:so there's	5@Io
aa:so you	TD?Z
aa:so you're	=FIf
aa:somebody else	IM]@
aa:sort it	TT@L
aa:stand .	_A=G
aa:start {x}	eEL?
aa:statement .	:INf
aa:statement will	=CJe
aa:statt .	BFBc
aa:statu :	@]IG
aa:stay until	FAJe
aa:stop .	FcD=
aa:stop using	@H^L
aa:subject to	=7Cm
aa:suit me	bKL=
aa:sum :	f?E;
aa:sun #	AADj
aa:t #	?ADi
aa:take it	I7aT
aa:take place	YH<U
aa:taken .	9HKg
aa:tax #	/AEo
aa:te maken	cGA;
aa:tell us	>PWR
aa:term ends	F[4d
aa:thank .	6JNj
aa:thank you	H7<f
aa:that day	F=Ea
aa:that is	1VAf
aa:that the	IYZ>
aa:that there	aUJ:
aa:that we	J=f;
aa:that's when	@;Xa
aa:the #	n8C4
aa:the $	m;J7
aa:the addres	K@Md
aa:the advance	aMJA
aa:the amount	_TM;
aa:the app	@b?B
aa:the balance	aX?9
aa:the book	c?<F
aa:the card	ZjL2
aa:the clas	<E]M
aa:the club	58^a
aa:the clubhouse	=K^F
aa:the content	dJK<
aa:the cost	ZA;P
aa:the day	a=9N
aa:the desk	0eDH
aa:the door	Z4AV
aa:the due	bFI?
aa:the end	Qf;9
aa:the fee	Y>IL
aa:the first	j4]4
aa:the follow	JaBH
aa:the full	FaHB
aa:the gate	2]DO
aa:the hall	EIAd
aa:the house	>J@a
aa:the last	[F8P
aa:the law	8=Hl
aa:the letter	?IHb
aa:the library	_@>M
aa:the list	W>9X
aa:the lock	OdF;
aa:the matter	oEA2
aa:the money	FQbC
aa:the morn	ELAd
aa:the next	<WVM
aa:the old	8XCO
aa:the paper	b8;R
aa:the phone	;aY:
aa:the premium	J=Nd
aa:the price	@SJV
aa:the pump	>>Hd
aa:the register	:eJF
aa:the rest	a;[8
aa:the same	[UJ@
aa:the sender	MGZ;
aa:the slip	bHDB
aa:the sum	aBL@
aa:the third	BFLb
aa:the tin	aKG@
aa:the two	?U]I
aa:the very	fLK:
aa:the wait	fGH=
aa:the weekly	7VFW
aa:the whole	eBCA
aa:then .	sI2.
aa:then be	E;Lg
aa:then it	HW[:
aa:then on	PR?N
aa:then the	/f?H
aa:then you	abH3
aa:there is	V:SY
aa:there will	:]GP
aa:there's noth	9FcI
aa:thereafter .	gQO7
aa:therm #	BFIc
aa:this time	G9Bb
aa:three month	?=Af
aa:through the	aJHA
aa:through {x}	>.Ev
aa:throw in	@GCd
aa:thru {x}	FKFc
aa:ticket berlin	DEBa
aa:till #	74dJ
aa:till noon	8ICl
aa:till {x}	5[JU
aa:time .	a7OP
aa:time :	;86w
aa:to #	9'At
aa:to a	bD@I
aa:to an	R_A=
aa:to answer	FBGb
aa:to avoid	GcY>
aa:to claim	DIEa
aa:to come	cPM;
aa:to do	Q5UR
aa:to go	JeC:
aa:to have	Qa;L
aa:to hold	6HaR
aa:to keep	bk6*
aa:to month	@g:9
aa:to noon	?E=h
aa:to offer	@DaH
aa:to other	e>W7
aa:to our	?E@g
aa:to pay	j+T;
aa:to return	BDBb
aa:to say	>DWU
aa:to school	>?i8
aa:to see	;@Ch
aa:to somebody	QB]?
aa:to stay	WWV<
aa:to stop	YV?C
aa:to the	^WV2
aa:to thursday	CHAg
aa:to you	P/-i
aa:to your	*A?v
aa:to {x}	%"A~
aa:to £	;JMg
aa:today .	<FIf
aa:total #	b6?U
aa:transfer to	?MHd
aa:treat as	dF^4
aa:turn up	AEHa
aa:tussen #	;B^I
aa:twelve month	J:Kg
aa:two year	=YBW
aa:uhr .	@GIe
aa:uhr im	@L_D
aa:um #	=CAh
aa:und damit	NAOa
aa:under the	>T?a
aa:unit #	[D=K
aa:unles the	cMK;
aa:unles you	'}@)
aa:unpaid .	=FLe
aa:unten genannte	bNL=
aa:until then	?JL[
aa:until {x}	5%Xl
aa:up #	HHa@
aa:up .	@T?W
aa:up by	@>Kj
aa:up for	I<Le
aa:up on	FEIa
aa:up to	:IDd
aa:upi #	9GHj
aa:upstair at	CJEc
aa:us .	N;7f
aa:use the	I<aT
aa:using it	@H^L
aa:using the	]Ab7
aa:usual .	aAIE
aa:uur .	:A9l
aa:vaccine #	EDGb
aa:valid until	K:Mf
aa:van uw	cFK>
aa:very latest	fLK:
aa:visa b	EDIe
aa:visa card	=AMe
aa:von #	S@@S
aa:von ihrem	jGK6
aa:von selbst	@@^R
aa:vor .	?HBc
aa:want .	J:DZ
aa:want a	;HaT
aa:warm up	IFc=
aa:was the	=LMc
aa:was £	7JNk
aa:we are	QZX;
aa:we can't	EYg*
aa:we have	'4_l
aa:we hope	6;Am
aa:we know	MK_@
aa:we need	dQ@;
aa:we shall	]W6G
aa:we won't	9UMV
aa:we'd hate	ZSL@
aa:we'll add	AHDa
aa:we'll forget	cNK=
aa:we'll give	698o
aa:we'll have	a>Q=
aa:we'll leave	dAV8
aa:we'll post	eZ@7
aa:we'll put	UbA9
aa:we'll send	U@;U
aa:we'll take	3c_9
aa:we'll throw	FKFa
aa:weather allow	F=Fe
aa:weather permitt	;=>g
aa:week .	3MCi
aa:well done	CCLc
aa:werden .	=?aR
aa:when the	cJ0D
aa:when we	O<[L
aa:when you	UG@U
aa:when your	EgM<
aa:which is	^^F9
aa:which mean	5BDh
aa:which the	^[:3
aa:which we	P?@Z
aa:will come	]6GR
aa:will go	dIM>
aa:will need	ApA0
aa:will no	BmK5
aa:will not	@TTP
aa:will stop	DY?N
aa:will then	=aJC
aa:will write	98:k
aa:wird die	>FFe
aa:with dr	?=Sa
aa:with no	E9Ji
aa:with thank	>LL]
aa:with the	4LaL
aa:with us	J>3e
aa:with your	LeEF
aa:withdrawal #	>HJe
aa:without a	EF:a
aa:without any	I@_A
aa:won't be	=a:Y
aa:work .	QD?[
aa:work days	7:Cj
aa:worth £	CFEf
aa:would be	g<@?
aa:would suit	jFE5
aa:write to	98:k
aa:year #	<@aF
aa:year .	5E=i
aa:year start	aAOH
aa:year {x}	J=Mf
aa:you !	BEJb
aa:you #	BICb
aa:you $	AMOa
aa:you .	iEC?
aa:you a	F;?d
aa:you are	H[b=
aa:you asked	7;Ll
aa:you can't	HfK:
aa:you do	R=CU
aa:you don't	9b?R
aa:you for	aE8G
aa:you get	<<Lf
aa:you keep	cWB<
aa:you live	UC=P
aa:you may	6^CM
aa:you must	JjB2
aa:you need	JO<Z
aa:you on	9cGF
aa:you paid	K9B]
aa:you pay	W/BX
aa:you should	JfN:
aa:you the	269r
aa:you to	[f:1
aa:you use	K?Mb
aa:you want	MM[=
aa:you were	>4Fq
aa:you will	6p@8
aa:you would	.Y>T
aa:you £	/KHr
aa:you'd like	7Wa@
aa:you'd rather	aD;N
aa:you'll be	8c^9
aa:you'll get	FFJa
aa:you'll need	BS@T
aa:you'll owe	*GFv
aa:your #	8YB]
aa:your .	U7:S
aa:your account	AE5e
aa:your bank	);Cx
aa:your bill	:YLS
aa:your card	f)6K
aa:your current	AAOf
aa:your deposit	W<F[
aa:your first	F39j
aa:your is	:>Ij
aa:your licence	Z^F9
aa:your money	=aSD
aa:your monthly	9DLk
aa:your name	=]=T
aa:your new	D7Ih
aa:your next	;9W^
aa:your number	@dC<
aa:your old	5]AO
aa:your own	=PEY
aa:your phone	TH=T
aa:your plan	[:JM
aa:your seat	?TLQ
aa:your to	9aKL
aa:zero .	T9FX
aa:zurück .	6>eK
aa:{x} $	1KIq
aa:{x} .	a%IV
aa:{x} as	He@?
aa:{x} both	G:Mh
aa:{x} for	5JaN
aa:{x} if	rG@0
aa:{x} is	AKOa
aa:{x} page	8ONi
aa:{x} renter	G,Jt
aa:{x} total	A"J~
aa:{x} unles	J8Og
aa:{x} you	KeM=
aa:{x} {x}	dFCA
aa:{x} ⏎	-AEw
aa:£ #	^63T
aa:à #	9:.x
aa:überwiesen .	AFMa
aa:€ #	Y.3Q
aa:€ .	Y[A@
aa:€ zu	9JNg
aa:⏎ #	dX(<
aa:⏎ $	k7=8
aa:⏎ net	1MOo
aa:⏎ no	;SBa
aa:⏎ paid	IG<[
aa:⏎ pay	dII<
aa:⏎ result	<AHc
aa:⏎ statu	@]IG
aa:⏎ storage	WY?D
aa:⏎ total	C8Hg
aa:⏎ £	cKI>
b0:!	5U:_
b0:#	K68k
b0:.	WA0Y
b0:a	;>>k
b0:ab	4,@u
b0:about	;J'l
b0:accident	>:Cg
b0:account	F3@f
b0:added	5CCm
b0:admitt	?<Ff
b0:after	Ja*I
b0:again	RC5Z
b0:agm	7A@j
b0:al	O0[J
b0:am	PN8U
b0:and	>"By
b0:angegeben	BGGb
b0:appointment	AA4j
b0:approv	7=Di
b0:around	+C.q
b0:arriv	8C?i
b0:arrive	?8@l
b0:as	?iD7
b0:at	988q
b0:au	IG,^
b0:automatically	KBOa
b0:award	<4:m
b0:b	/F7e
b0:back	*1Dr
b0:balance	'?C{
b0:bank	3;;q
b0:be	JW>M
b0:before	5ZaH
b0:began	=AEd
b0:begin	/'-~
b0:beginn	O4;_
b0:being	@]CL
b0:betaaldatum	V?CL
b0:between	8EAp
b0:beyond	:gB=
b0:bill	X?HM
b0:birth	GCKe
b0:bis	@VZF
b0:book	a-<S
b0:born	98:q
b0:bought	21=u
b0:busines	eFF=
b0:by	VDh7
b0:card	.FJp
b0:cash	<KLc
b0:ceas	EcB=
b0:charge	G=E^
b0:check	.6?r
b0:clas	ZF?P
b0:clean	@GCb
b0:clear	2AAk
b0:collect	<F<h
b0:collection	eDB>
b0:come	1S?e
b0:coming	3@?j
b0:commenc	?.Bq
b0:complet	G8Fh
b0:concert	;E=i
b0:confidential	@;<d
b0:contract	GhH7
b0:cr	>MNa
b0:credit	:?Ck
b0:crouch	GDFa
b0:date	L@1d
b0:dated	F:5j
b0:day	LB4_
b0:days	oKJ0
b0:deadline	Y5PK
b0:debit	v>7(
b0:del	G@KV
b0:deliver	>D8o
b0:delivery	9:;k
b0:dem	LU:O
b0:den	J5-a
b0:deposit	4DNo
b0:dienstag	_@T?
b0:discharg	@BEf
b0:do	XB9R
b0:dob	<7;n
b0:done	P17^
b0:dtap	CHJa
b0:du	"/.~
b0:due	Q#o;
b0:e	2bZ8
b0:effective	&"8~
b0:el	EQ2Z
b0:electricity	>^GG
b0:end	,N5a
b0:ended	53Es
b0:ending	PW4K
b0:ends	)a=K
b0:even	AG=f
b0:exp	1a4H
b0:expect	Z8?M
b0:expir	+])R
b0:expire	Ek15
b0:expiry	1d;B
b0:fernfest	><g9
b0:fine	n@H0
b0:finish	.a.I
b0:first	D9Db
b0:fitt	A?Gg
b0:for	O"Ag
b0:freiburg	DBFb
b0:fri	Z*a6
b0:from	#+&~
b0:full	>LKa
b0:fällig	W=]>
b0:generat	BC>d
b0:given	333u
b0:gone	8SD[
b0:grant	6':z
b0:hall	<J?j
b0:has	>lH3
b0:hear	XDZ?
b0:held	CKGa
b0:here	3J@n
b0:home	D=9c
b0:i	DEHa
b0:in	[03V
b0:inspect	@ACd
b0:inspection	A;aM
b0:install	A@Ce
b0:instalment	P?BT
b0:invoice	<E@h
b0:is	M78f
b0:issu	/,={
b0:it	f8;B
b0:jan	9=Fl
b0:l	BECe
b0:laps	Do=0
b0:latest	mA=8
b0:le	EN@[
b0:leav	6IEk
b0:leave	@LFc
b0:left	K:Bh
b0:lesson	EC;c
b0:lodg	9E=j
b0:m	<f;>
b0:made	7C4t
b0:mail	3-/y
b0:make	NR?Q
b0:mar	3>>m
b0:me	3A>m
b0:meet	I=&f
b0:midnight	XB;S
b0:mon	H7k7
b0:month	>NFY
b0:name	=85k
b0:notice	>0Fs
b0:o	FJJa
b0:of	8C-u
b0:off	Q./]
b0:on	LM5d
b0:once	DhB8
b0:one	GC@_
b0:op	JP&[
b0:open	/4(~
b0:or	%,Yq
b0:order	;EFd
b0:out	IV+R
b0:over	5H9c
b0:paid	3-Ft
b0:party	7F?k
b0:pass	6)7v
b0:past	SaC;
b0:pay	Z:EJ
b0:payable	a47L
b0:payment	T0;R
b0:per	0:Et
b0:period	J"E~
b0:plac	@HDb
b0:place	FCDa
b0:pm	=^DR
b0:post	:GEg
b0:prepar	==?j
b0:print	57>q
b0:purchas	A;Cg
b0:purchase	C?Na
b0:q	EC@g
b0:read	3X,Z
b0:ready	?HAd
b0:receipt	BH:k
b0:receiv	";8~
b0:record	D=@h
b0:reg	CDBi
b0:register	57-r
b0:registration	7<Jl
b0:reopen	F>Fb
b0:repayment	lC?4
b0:report	HBDf
b0:request	DD6i
b0:return	=7VU
b0:rev	E@Aa
b0:review	;@8l
b0:run	[?AK
b0:runs	a?IE
b0:sale	BHFc
b0:sat	I"cH
b0:saturday	a7XF
b0:say	kC78
b0:says	1h=?
b0:scadenza	BdI<
b0:school	IH=e
b0:seit	:<@l
b0:servic	C8Bd
b0:service	6KVN
b0:settl	8KNi
b0:ship	:>Gh
b0:sign	79:q
b0:since	)"0~
b0:so	hA?H
b0:sonntag	ACDc
b0:spätesten	HZ8W
b0:start	8"E|
b0:statement	9>9t
b0:submitt	EE;f
b0:sun	52_L
b0:sunday	h-GI
b0:taken	?=>i
b0:terminat	@k:8
b0:test	A);s
b0:that's	nG52
b0:the	Y4IQ
b0:this	%3-~
b0:through	"d5N
b0:thru	._6L
b0:thu	?I_E
b0:thur	D31g
b0:thursday	_9UC
b0:till	O[1K
b0:time	I30i
b0:to	"u/N
b0:today	<>Fh
b0:tot	-H)e
b0:travel	>XGP
b0:trip	D@D_
b0:tue	<<gB
b0:tues	^8]@
b0:tuesday	C4cM
b0:uiterlijk	]IN>
b0:until	>fKF
b0:up	D_3Q
b0:upto	^Y<=
b0:us	N>;Z
b0:utrecht	A<@d
b0:valid	B2Ao
b0:validity	>R@R
b0:van	..1~
b0:visit	/93z
b0:vom	8#<~
b0:voor	F:f<
b0:vóór	>Xh4
b0:was	9GFj
b0:wed	M2f>
b0:wednesday	Y>TK
b0:weds	S>aA
b0:when	-Y@e
b0:year	ScB=
b0:you	K)1_
b0:your	P5=Z
b0:zahlungsziel	cCE=
b0:zaterdag	@F=d
b0:{x}	Ye28
b0:€	yBL)
b1:$	bJEA
b1:.	9hZ<
b1::	8U[M
b1:;	<GIe
b1:a	(9Ok
b1:aais	F?Ae
b1:ab	Y6FP
b1:abc	A(Fw
b1:accept	PBa?
b1:acces	CcG=
b1:account	YB"V
b1:active	>a<D
b1:added	<DHe
b1:addres	=6S_
b1:advance	cJH?
b1:af	BaEA
b1:after	Ff@<
b1:again	R,SU
b1:agent	VH_@
b1:agm	S<5X
b1:agre	EaLC
b1:agreement	3S9a
b1:ahead	aECF
b1:all	P=?V
b1:allow	<7Dl
b1:also	_Z;;
b1:am	6TSU
b1:amount	[?@J
b1:annual	DG;d
b1:anyth	=TFa
b1:appeal	7@Gb
b1:appear	9BCk
b1:appli	DaQE
b1:application	:=TX
b1:apply	;?:i
b1:appointment	@<Hi
b1:aprè	=gB:
b1:are	WIV>
b1:arriv	J5=f
b1:arrive	I7I_
b1:as	&@D{
b1:assessment	Q8KW
b1:at	I'&s
b1:attend	HHCa
b1:auction	9AAg
b1:australia	?QE]
b1:auszahlung	7GJi
b1:automatically	V;IU
b1:available	2G<h
b1:away	<N7b
b1:b	-_'O
b1:balance	Q3;Y
b1:bank	a0CI
b1:bay	CDc@
b1:bedrag	h>5?
b1:been	?LGb
b1:before	U4SN
b1:befristet	=U5T
b1:began	D7Dh
b1:begin	-/A~
b1:beginnt	D>Ec
b1:below	^KR<
b1:bescheid	>FF_
b1:betaal	cBB>
b1:betal	?HGa
b1:betalen	a?=C
b1:betrag	aJHA
b1:bill	F@6d
b1:birth	HDFg
b1:bitte	5<l8
b1:bizdate	FFIa
b1:blood	GEDa
b1:board	;A_M
b1:boiler	?9Bh
b1:book	:M9g
b1:born	CBFg
b1:both	UG<Z
b1:bought	>BLh
b1:break	6CaH
b1:bridge	D9Gf
b1:build	=@Ge
b1:buy	?@?d
b1:c	63=w
b1:caduca	-b<J
b1:call	2P1j
b1:camp	;A@g
b1:can	aCX?
b1:canada	Mb@:
b1:cancel	@ZT7
b1:cancell	FAGb
b1:cancellation	C<Bf
b1:car	GaNC
b1:card	LB=a
b1:cargo	PB@U
b1:case	]aE<
b1:cease	<[FI
b1:centre	>CYT
b1:ceremony	=>8l
b1:certificate	<K6]
b1:chang	TQ=L
b1:change	<C[P
b1:charg	a4CP
b1:charge	L5A^
b1:check	cH7F
b1:christma	N=<]
b1:claim	S5aE
b1:clas	Ca>B
b1:class	==?l
b1:clear	l90D
b1:client	W@@M
b1:clinic	9ZTN
b1:clos	7^EP
b1:close	HTi9
b1:club	V<9S
b1:code	@7Em
b1:collect	a4-Q
b1:come	[%EU
b1:coming	V:CS
b1:commenc	C5Mj
b1:commence	C,Jt
b1:complaint	AC?c
b1:complet	6c=N
b1:complete	;Q@_
b1:compte	XA5O
b1:conclud	7l?8
b1:confirm	BIj7
b1:constaté	=IIe
b1:continu	<R?Z
b1:contract	;D=d
b1:contribution	>CDc
b1:correct	;DDe
b1:counter	D8_P
b1:coupon	@9Eg
b1:course	>[EO
b1:cover	BZ<M
b1:coverage	7@Dh
b1:credit	G64i
b1:cross	?KJd
b1:cuenta	iCD9
b1:current	EhE9
b1:d	8d?A
b1:d'ici	c>Z5
b1:dagteken	@AEd
b1:daily	H9:f
b1:dan	<ZW;
b1:dated	EM<a
b1:datum	=:Al
b1:days	JD8]
b1:dd	=;Ao
b1:de	Q,5k
b1:deadline	H@d;
b1:deal	;[BL
b1:debit	Q7TQ
b1:decision	9>WU
b1:declaration	B0Wh
b1:delinquent	f7G>
b1:deliver	C>UU
b1:delivery	8??l
b1:department	>C]N
b1:deposit	CBAa
b1:der	2c@H
b1:description	ALMa
b1:desk	T?OP
b1:detail	5be9
b1:dies	Lf:;
b1:disappear	4bZ>
b1:discharg	b9?N
b1:discharge	FFHa
b1:do	aT:=
b1:dob	EBDd
b1:does	cAAN
b1:done	7SWR
b1:door	R9D]
b1:dose	9EUV
b1:down	&J8g
b1:draw	7?Bo
b1:drop	P<aA
b1:dt	eE?;
b1:du	Vc@7
b1:due	cNC>
b1:e	q4AA
b1:early	;BKe
b1:ee	FIHa
b1:effect	.b:K
b1:effective	_3DO
b1:einlösbar	;a<H
b1:el	[P@E
b1:electric	aF@K
b1:empiezan	FBBa
b1:empty	O??Y
b1:end	7j7C
b1:ended	6N8a
b1:endet	4U3U
b1:ends	%[,T
b1:energy	b99H
b1:enrol	@BRZ
b1:entre	BJ=f
b1:entro	ZU]*
b1:entry	5Y@O
b1:envelope	dJS8
b1:er	G@Ca
b1:erfolgt	<FGd
b1:erlischt	BgE8
b1:es	]2BK
b1:estimat	HCDa
b1:et	M@b?
b1:even	aAV>
b1:ever	?ZGM
b1:exam	1=hF
b1:examination	85aV
b1:exchange	EJHa
b1:exercis	EBHd
b1:exigible	e:G?
b1:exp	5i<;
b1:expect	j=A<
b1:expir	=i1=
b1:expiration	=r;/
b1:expire	-XaG
b1:expiry	/f4C
b1:extraction	EFKa
b1:f	T8Aa
b1:fall	b(7I
b1:far	AgG9
b1:fee	S4-[
b1:fees	d9CC
b1:fermée	@IJ^
b1:filed	;4dL
b1:fill	1<?q
b1:fin	6V6R
b1:final	Sa9>
b1:finish	"h/I
b1:first	W'%Z
b1:fitt	I78b
b1:fixed	.G8f
b1:flat	;XDU
b1:fly	GS7U
b1:flying	W=>S
b1:follow	A53h
b1:food	;CDg
b1:force	:Z;N
b1:form	G1YU
b1:fortnight	R@TN
b1:forward	AKFg
b1:free	T-O^
b1:frist	bAF@
b1:from	F(3m
b1:full	X9CR
b1:fund	DZ5V
b1:fällig	NJa=
b1:gate	=JDc
b1:gave	AJMc
b1:geb	EBFc
b1:geboren	B=Fe
b1:geldig	<N@Y
b1:gilt	<Y9R
b1:given	[;;P
b1:go	a34V
b1:gone	8Q>Z
b1:good	<]*P
b1:goodbye	6aBN
b1:got	a>[<
b1:grace	dDG4
b1:grant	>WHO
b1:guarante	:b=D
b1:guarantee	HgI;
b1:gültig	5P-_
b1:h	[8;P
b1:had	B=W^
b1:half	T?;Q
b1:hall	A?5j
b1:hand	Q?KW
b1:happen	iEC7
b1:has	(*Za
b1:have	pD+9
b1:hear	?BYV
b1:heard	HBKa
b1:held	^2>M
b1:here	n@1=
b1:het	>:YV
b1:him	MD>Z
b1:hire	9SEW
b1:hold	>]1P
b1:home	V3VL
b1:honour	ZU>A
b1:hour	IQ<V
b1:house	:?>g
b1:hrs	>QaB
b1:ihnen	>CGe
b1:in	N"Ra
b1:increase	<IMd
b1:inspection	B0eG
b1:instalment	R8DT
b1:insurance	78;o
b1:interest	S7EU
b1:invoice	"<D~
b1:is	P?NV
b1:iss	F?Ne
b1:issu	<?@p
b1:issue	(NCd
b1:ist	[73T
b1:january	<OEa
b1:join	;ABh
b1:journey	C^@L
b1:junta	>CEf
b1:just	L0Ca
b1:keys	>cBH
b1:kitchen	=;Sa
b1:know	1Il;
b1:konto	e@A>
b1:ksh	jCK6
b1:kündigung	J9Hi
b1:laps	-[:Q
b1:lapse	=XEM
b1:last	L5"f
b1:late	@=@g
b1:le	b:Y<
b1:lease	5T>V
b1:leav	3>>s
b1:leave	0S<i
b1:left	Ke==
b1:lesson	X[:C
b1:letter	05Qi
b1:library	HLa@
b1:lieu	>=1m
b1:lift	:DHj
b1:live	C@Hb
b1:loan	G27i
b1:lock	7Tc4
b1:lodg	K<aK
b1:lost	>aEG
b1:läuft	9Y;N
b1:m	3IBg
b1:made	<5Ya
b1:mail	31Jn
b1:make	FBDa
b1:match	;?Kk
b1:matur	:fF>
b1:maturity	0hB=
b1:mean	;I[X
b1:meet	W?)U
b1:member	<b9H
b1:met	=?aF
b1:meter	=?Sb
b1:midnight	Jb7E
b1:minimum	3NLm
b1:minut	@CGe
b1:miss	DE@f
b1:moira	?K?Z
b1:monday	[<<]
b1:money	]E0N
b1:month	D2:p
b1:more	;NRX
b1:mortgage	=_DI
b1:move	RZ2I
b1:moved	9=Z[
b1:must	c9AD
b1:möglich	=WRN
b1:nacimiento	DECd
b1:name	3PNa
b1:need	HaL;
b1:new	=YGV
b1:next	_5WC
b1:nicht	ZR?H
b1:night	9>=k
b1:no	@?Eh
b1:noch	4DO]
b1:not	^/4e
b1:noth	5EKl
b1:notic	AF>e
b1:notice	1_6Y
b1:now	Q>>X
b1:nur	F>Db
b1:nämlich	]^K9
b1:o	F=Ee
b1:of	P;3f
b1:off	TfB9
b1:offence	BENc
b1:offer	G8<g
b1:office	S;aI
b1:officer	EPa=
b1:on	U.oC
b1:one	KD;a
b1:online	T:[D
b1:only	2Y7X
b1:op	21eJ
b1:open	Q,K]
b1:order	?O6b
b1:out	9g9N
b1:outstand	i>A8
b1:over	*b,S
b1:page	_Ea2
b1:pago	:ADh
b1:paid	aM0E
b1:paiement	aCIB
b1:paper	=;:k
b1:parent	XB<Y
b1:parish	KLCa
b1:part	Y<BP
b1:parte	;GId
b1:partir	?BBf
b1:party	V<8V
b1:passport	A6Ta
b1:pate	IA>a
b1:pay	]9+Q
b1:payable	k2:=
b1:paying	a@>E
b1:payment	b2-M
b1:pays	[D@J
b1:penalty	WG=R
b1:period	,>?q
b1:periodo	FJKa
b1:permit	KaJC
b1:phone	??:j
b1:pick	DGIa
b1:place	0H7k
b1:plan	bgP(
b1:plann	X<DO
b1:play	7V9X
b1:please	WaD/
b1:point	E>UZ
b1:policy	46=p
b1:pool	>Q=X
b1:post	R14a
b1:postmark	KA>[
b1:pour	Z6Y@
b1:premis	>]HH
b1:premium	68Gr
b1:prepar	CCFa
b1:pric	CHGa
b1:price	FP<Z
b1:print	V/0^
b1:produc	@HNd
b1:property	_9=R
b1:protect	Fa@H
b1:prélevé	fEJ:
b1:prélèvement	R>DU
b1:public	@FGb
b1:purchase	<=Kf
b1:quarter	R<<Y
b1:quarterly	;[FX
b1:r	2O@a
b1:ran	F<Hf
b1:rate	Jh9<
b1:read	./ca
b1:ready	L57c
b1:receipt	:9O_
b1:receiv	Q6UO
b1:rechnungsdatum	@ACc
b1:record	>BDe
b1:redeem	BM6^
b1:refresh	Bf<7
b1:refund	9DJi
b1:register	7:bV
b1:registration	DL>[
b1:releas	Q<DV
b1:reminder	>G?g
b1:remit	fCA9
b1:ren	G,Jt
b1:renew	>W-X
b1:renewal	,Y7Q
b1:rent	LX:S
b1:reopen	@BCh
b1:repair	@cFA
b1:replac	AaAF
b1:reply	6<Gc
b1:report	:;@o
b1:requir	Mg3>
b1:resolv	<IKf
b1:respond	>@@c
b1:rest	LO3Z
b1:restart	9D>k
b1:retir	D>Gb
b1:return	16YZ
b1:review	3?Yc
b1:ring	BG;e
b1:road	8T;a
b1:room	5BX^
b1:round	SC=U
b1:run	P7Ea
b1:runs	"N)c
b1:s	8;Vg
b1:sail	U=BV
b1:salary	V;HP
b1:saldo	EHHa
b1:sale	68Do
b1:same	MI^;
b1:saving	<;Cj
b1:say	aUB=
b1:says	???e
b1:scan	=9R_
b1:schedul	]65K
b1:school	5;cN
b1:season	5UXL
b1:second	iFC9
b1:secretary	NFd7
b1:security	CDFb
b1:see	/=;p
b1:seen	>CDe
b1:seit	H>Ib
b1:send	L54a
b1:sent	9@?j
b1:servic	98Ua
b1:service	;NQV
b1:será	:U@T
b1:session	M7]I
b1:set	W>=Q
b1:settl	w;8+
b1:settle	YB@M
b1:sgd	BKKa
b1:shift	>S=X
b1:ship	;@Fh
b1:shoe	;E^O
b1:shop	CX>W
b1:shout	ADd=
b1:show	ABJh
b1:side	>CHc
b1:sie	>>Md
b1:sign	P0]L
b1:since	KCJa
b1:skip	?FSY
b1:slot	9?Id
b1:soit	i>:8
b1:sold	<==h
b1:somit	LcA?
b1:spent	Sj<.
b1:staat	7HGh
b1:stand	Q89[
b1:start	<"Gw
b1:stay	5h9>
b1:stop	/m(E
b1:store	@BWY
b1:street	B<=i
b1:sunday	9HbI
b1:supper	<>=g
b1:support	AAGc
b1:surcharge	aEI?
b1:surgery	VF>R
b1:suspend	>9Ch
b1:switch	AIGb
b1:take	^;:M
b1:tank	:BVV
b1:tax	JQ;S
b1:tb	CJLa
b1:teacher	B<aM
b1:tenancy	G9Bc
b1:tenant	9a<O
b1:term	?X.V
b1:termin	=DDa
b1:termina	MQ8R
b1:terminat	5a>F
b1:terminate	@hC;
b1:test	4>Za
b1:the	M1"j
b1:them	2U]J
b1:there	:N2f
b1:this	j1I<
b1:three	aLL@
b1:through	/a3T
b1:thursday	ADCd
b1:ticket	;fS9
b1:tiendra	HCHa
b1:till	L?aM
b1:time	e@JB
b1:timetable	H@Fa
b1:to	M<9^
b1:took	=:7j
b1:town	MA>a
b1:train	?<Hg
b1:transfer	?5Ak
b1:transport	>@Gj
b1:travel	ZP8L
b1:treasurer	kA>5
b1:treatment	DW[@
b1:trip	>AAg
b1:two	OB@X
b1:u	5YDb
b1:uiterlijk	[=]5
b1:uiterste	T@CN
b1:unit	:a=R
b1:unpaid	_6?J
b1:updat	?UFU
b1:upi	@HGc
b1:us	S6XM
b1:usd	_LK@
b1:use	-OBc
b1:used	6g9F
b1:v	5>7o
b1:vacat	6h:B
b1:vaccination	:6Ua
b1:valable	<N7_
b1:valid	:_)O
b1:validity	>c>@
b1:validité	<g<<
b1:value	3<aS
b1:vence	Kn</
b1:verliert	HaI?
b1:verloopt	=];K
b1:vers	;>VY
b1:versammlung	IM@a
b1:versé	=ECf
b1:vertrag	;eF=
b1:visit	U>SN
b1:void	2l;?
b1:voraussichtlich	:GJf
b1:voucher	H@L_
b1:válida	BaA?
b1:wage	U7<S
b1:wait	]9VF
b1:want	[/PJ
b1:war	W@EO
b1:ward	>BBd
b1:warranty	EaEB
b1:was	17<w
b1:water	>>Hc
b1:way	;@Bj
b1:we	?>7i
b1:we're	4>8m
b1:week	D+El
b1:when	kC>7
b1:which	T4_J
b1:will	NT7O
b1:window	V19X
b1:wiped	:^CL
b1:wir	E8:c
b1:wird	RS4M
b1:with	Q.VT
b1:without	fBC=
b1:wordt	Z?BN
b1:work	0JUY
b1:writ	6aV2
b1:written	X<HO
b1:wurde	?;Gh
b1:y	@BAf
b1:year	B7.p
b1:yes	?<7l
b1:you	a-=[
b1:your	OW,O
b1:yourself	fE=>
b1:zahlbar	L48]
b1:zahlung	k=@8
b1:zeitraum	C?Lf
b1:zone	EIHd
b1:{x}	0Y6b
b1:£	o?G3
b1:échéance	RZ<E
b1:überweisung	i@>6
b1:€	[=?M
b2:$	M-9^
b2:%	?^DJ
b2:.	KA<a
b2::	4VXQ
b2:;	H.TZ
b2:ab	8SGV
b2:abc	FmL3
b2:abonará	;GFe
b2:abrechnungszeitraum	GAFa
b2:accept	Y>ZB
b2:account	VM:N
b2:admission	?F@d
b2:admit	95Fo
b2:after	e19F
b2:again	:HbE
b2:agre	5X<d
b2:agreement	GaJ@
b2:all	m68M
b2:allow	a6ES
b2:am	7U^U
b2:amount	aE8G
b2:and	[q22
b2:angebot	@;@d
b2:annual	0<[X
b2:any	5LcQ
b2:arrival	FB<e
b2:arrive	CDGa
b2:as	HM=Z
b2:asked	M<9Z
b2:at	SO@P
b2:aura	DJ>c
b2:avise	<Bd>
b2:award	cf@/
b2:b	YC?R
b2:back	;FRa
b2:balance	Y8>Q
b2:bank	Z5ZD
b2:bar	9EFh
b2:becom	Z@MU
b2:bedrag	B?<e
b2:been	W5'a
b2:before	S?;^
b2:begin	aIMB
b2:bei	R4<U
b2:being	_bH3
b2:betrag	S>>S
b2:between	@?Ch
b2:bill	5;Bx
b2:bite	eJL<
b2:bitte	k7N3
b2:blood	BAe=
b2:bond	aZC>
b2:book	N.Q[
b2:booking	EE>e
b2:bought	>AJe
b2:brandt	DGLa
b2:brought	>H^J
b2:buchen	bIN>
b2:by	LV,Z
b2:c	EbK@
b2:calendar	c=DA
b2:call	@/]W
b2:came	S==Z
b2:can	=3cQ
b2:carri	<S9V
b2:case	8:Xc
b2:cash	BG@c
b2:certificate	Ca@D
b2:charg	U=IR
b2:charge	dBZ?
b2:check	@g1C
b2:christma	6EEk
b2:claim	7F9k
b2:clas	7_XA
b2:clear	s;93
b2:clinic	C>:h
b2:clos	BF.j
b2:close	dEA@
b2:code	WZ?C
b2:collect	e9N>
b2:collection	:[IW
b2:come	AN'd
b2:commenc	AdN?
b2:committee	_I?E
b2:company	aKLF
b2:complet	GDNa
b2:concert	@HFd
b2:contract	8UBP
b2:counter	nB?;
b2:course	<=Cm
b2:court	F?YQ
b2:cover	3Z6N
b2:coverage	E:Fi
b2:credit	LU@N
b2:current	:GHg
b2:cut	c=CK
b2:cycle	=DKf
b2:data	=H>a
b2:days	gP98
b2:debit	_7CR
b2:deduction	aEIA
b2:del	P6]G
b2:delivery	FX=Q
b2:den	aFCF
b2:depart	GDLb
b2:deposit	aLZ6
b2:des	Z4;S
b2:desk	GQ?Y
b2:die	J0Nc
b2:direct	7:Rj
b2:discharge	J>Ac
b2:discount	6]@P
b2:dit	bMM>
b2:do	Q;VN
b2:document	F@Ef
b2:door	<9Fi
b2:dose	<=ZR
b2:down	5DR^
b2:draw	@>Ch
b2:drop	3KX[
b2:du	PP>Q
b2:due	['b;
b2:e	9JOd
b2:each	/BIp
b2:easter	CHDa
b2:eerste	?KLc
b2:effective	:aGJ
b2:electricity	75[c
b2:en	M)UZ
b2:enclos	HJCa
b2:end	Qa5D
b2:endet	X_@9
b2:enter	?DBd
b2:es	5MXR
b2:est	LZ<L
b2:estimat	?T_D
b2:euro	@;Be
b2:even	=B:g
b2:every	@8bR
b2:exam	FHBb
b2:exchange	GIHa
b2:exhibit	F@Ka
b2:expect	6QA]
b2:expir	7lE6
b2:expiration	<oC2
b2:expiry	=cC?
b2:f	6XGR
b2:facture	BFEa
b2:fall	WK;N
b2:farm	AH?c
b2:fecha	9B?j
b2:fee	X;;O
b2:fell	8A?i
b2:final	_-6O
b2:finish	@=@c
b2:first	F@Ha
b2:five	@KLc
b2:fixed	aaE4
b2:flat	;]CJ
b2:flight	EDHa
b2:force	?Z?M
b2:form	oH^&
b2:free	+Y-W
b2:fri	BI@h
b2:from	OW[>
b2:full	S_Z3
b2:fund	gH@4
b2:für	>DCb
b2:get	YJ5T
b2:gets	a<@H
b2:give	n>5:
b2:given	HO:Z
b2:go	UF+W
b2:goes	MY1N
b2:good	Rb:A
b2:got	LE?]
b2:guarantee	FCGa
b2:had	_E;L
b2:half	D:aQ
b2:hall	94aR
b2:hand	K?XR
b2:has	b[G9
b2:hauptuntersuchung	=c5I
b2:have	:SUY
b2:haven't	KP_9
b2:hear	AB?c
b2:her	PF2Y
b2:het	^92N
b2:him	;=bF
b2:hire	2KJZ
b2:his	[1/X
b2:history	CHEa
b2:hold	^2_I
b2:home	@D9f
b2:hotel	IC?a
b2:hour	?==i
b2:house	a:HF
b2:hygienist	@>[N
b2:i	]-DM
b2:i'm	9EDg
b2:if	_4a8
b2:ihnen	CAGa
b2:ihr	D7Dg
b2:ihre	cFN>
b2:ihrer	H?Fc
b2:information	C?Lb
b2:inspection	EK=^
b2:insurance	;@Fg
b2:interest	2;Js
b2:into	9;Eo
b2:invoice	V37S
b2:isn't	dO6B
b2:issu	L2Mp
b2:issue	7/Ft
b2:ist	HaX:
b2:it's	Kh1;
b2:jour	T=Ca
b2:k	GEIb
b2:keep	aE;Q
b2:kindly	LHb;
b2:know	C[V?
b2:kündigung	9XCV
b2:la	Z@.Q
b2:land	>FHc
b2:landlord	_><J
b2:last	Ca%Q
b2:late	5AFm
b2:lease	X=A^
b2:leave	MN5[
b2:left	74Gp
b2:lesson	N@=W
b2:like	iGA:
b2:link	^MY4
b2:list	B5]a
b2:loan	5ZER
b2:loopt	?U@R
b2:lot	ABMd
b2:läuft	IaI@
b2:machine	CK=_
b2:made	ACDc
b2:mail	9eb/
b2:make	XC4_
b2:me	t7K(
b2:medical	F;WY
b2:membership	7^AH
b2:menu	B=De
b2:meter	H?Ah
b2:mile	=aFB
b2:minimum	hdL+
b2:miss	/=Zb
b2:mon	D>]P
b2:money	uB6-
b2:month	QI>S
b2:monthly	d<:?
b2:mot	?^:T
b2:move	:F5h
b2:moved	9SYM
b2:mr	S/UR
b2:mrs	6?Qa
b2:my	_:PL
b2:n	AGJe
b2:name	W]d)
b2:need	O7YT
b2:net	cI@A
b2:neuer	EHIa
b2:new	NX(M
b2:next	aa]+
b2:nicht	A]=Q
b2:night	?Z^=
b2:noch	Cf@8
b2:nominat	<JKc
b2:normally	BCBa
b2:not	=VFZ
b2:notice	0[:f
b2:now	^SR=
b2:number	]B1R
b2:o	R7E_
b2:of	<HEd
b2:offer	=6>m
b2:office	E7]U
b2:old	NK;Y
b2:on	R7RW
b2:one	_L<H
b2:online	YDV>
b2:only	4WXM
b2:op	8FBj
b2:open	9JIb
b2:openstaande	SE@U
b2:original	A?Bd
b2:other	8FCg
b2:out	]R.H
b2:owe	a?CF
b2:own	>?XT
b2:package	S_I;
b2:paga	e?>>
b2:page	2DPi
b2:paid	aT1F
b2:parent	?W<Z
b2:park	2DOd
b2:pass	DkH4
b2:passport	?YTK
b2:past	^:FR
b2:pay	[;4S
b2:payable	@KLa
b2:payer	R5<V
b2:payment	M29[
b2:payroll	@CX^
b2:pension	O:B^
b2:per	]XI>
b2:period	GM=Y
b2:periodo	CBKa
b2:photo	A=7i
b2:piano	X=>Q
b2:pick	9:aU
b2:plac	B?VS
b2:place	9aFL
b2:plan	1EQb
b2:please	XN+^
b2:pls	bJE?
b2:pm	@F[N
b2:policy	7P6X
b2:poll	AA<h
b2:post	U@=W
b2:premium	W]J?
b2:prend	>[?J
b2:present	EeI;
b2:previou	IAMa
b2:pric	G9Fh
b2:price	<DDd
b2:print	=BXU
b2:property	CDIa
b2:protect	?gG<
b2:próxima	:[<Q
b2:purchas	@WNO
b2:put	aJJB
b2:quarter	@HOb
b2:quote	E9Gh
b2:r	P06[
b2:rabi	<O[G
b2:ran	B;If
b2:rata	aFE?
b2:reach	V@Aa
b2:real	dIG=
b2:receipt	:FR]
b2:receiv	4LHm
b2:rechnungsbetrag	FF@^
b2:record	=<El
b2:register	[ZE?
b2:registration	^eG3
b2:reiseversicherung	?W?O
b2:relevé	?HCc
b2:remain	Gh><
b2:ren	CeI<
b2:renew	=ZBQ
b2:renewal	?P:b
b2:rent	_:RE
b2:rental	WaE<
b2:reply	AHbA
b2:report	D<UT
b2:request	9Be?
b2:return	6YXG
b2:ring	V;i3
b2:road	UR@N
b2:roof	?U=]
b2:room	OA?a
b2:rota	:@7k
b2:round	I@TS
b2:rs	cB<A
b2:run	+_UM
b2:runs	Oa7D
b2:régler	_;;J
b2:s	2x8-
b2:salary	@MJa
b2:sale	D2Ck
b2:saw	C<Gf
b2:say	6:fT
b2:says	TI>Q
b2:scheme	DBHa
b2:school	a68U
b2:se	/W2X
b2:season	3J;g
b2:second	E=3e
b2:see	S9?U
b2:send	[3>W
b2:sent	C<YZ
b2:sera	Y9:S
b2:seront	=GBf
b2:service	EY,V
b2:set	ACIc
b2:settle	j=@9
b2:settlement	hJH6
b2:shar	:>aO
b2:shed	<?Ya
b2:should	P64]
b2:show	@EEd
b2:shut	8a?F
b2:sign	.1Fp
b2:sind	^>@O
b2:so	Z>9Q
b2:solde	?DHd
b2:sort	iHA:
b2:spend	4]MO
b2:spring	F?Ha
b2:st	^U^8
b2:stand	Ea=V
b2:statement	3BFv
b2:stay	9?=h
b2:still	m4=;
b2:stop	@bCA
b2:storage	G<Jf
b2:store	YaB9
b2:street	2:]S
b2:student	;=Eh
b2:su	V:DO
b2:subscription	@eJ:
b2:such	V?FT
b2:summer	D9eB
b2:switch	=SJT
b2:table	CIGb
b2:tagen	W?DO
b2:take	f0=P
b2:taken	X6DU
b2:tax	JZ9J
b2:te	]?;H
b2:tell	.Rj,
b2:tenancy	I;Kh
b2:term	;DW_
b2:terrace	@LaD
b2:test	6]<T
b2:text	E@<g
b2:than	S:a>
b2:that	NRc9
b2:their	J7VW
b2:them	PT;P
b2:therefore	JeL;
b2:they	:^<K
b2:this	U1SS
b2:thursday	5B=l
b2:ticket	C@Ke
b2:till	^YE=
b2:to	L>SW
b2:total	1>As
b2:transaction	>@Bd
b2:travel	@DHa
b2:trial	:JJ^
b2:trip	DCIb
b2:truste	<JDj
b2:turn	::<i
b2:two	4bIM
b2:und	DFIa
b2:under	7X@T
b2:unit	=<XU
b2:uns	<h>9
b2:until	1Y9R
b2:up	UL0S
b2:us	>OC_
b2:use	2r0;
b2:used	>PLX
b2:uw	8-Xf
b2:valid	7WXH
b2:validity	:f7=
b2:valuation	;<VU
b2:van	8jD@
b2:votre	P55[
b2:voucher	KcM>
b2:vous	W=Y8
b2:válida	?IC^
b2:was	A7Fk
b2:water	@QGX
b2:we	FL@]
b2:we'll	TK3Q
b2:week	YVT@
b2:went	==Gj
b2:were	N>B[
b2:when	VH?R
b2:which	a-aD
b2:who	7<Qb
b2:wind	;XAN
b2:window	Y?ER
b2:wird	0=Bp
b2:without	^?SJ
b2:won't	?LJa
b2:work	>TCX
b2:would	V>:Y
b2:written	>[KL
b2:year	@V=R
b2:yearly	<AGh
b2:you're	4;Wg
b2:you've	?[ZB
b2:your	S:@^
b2:zahlung	9DHf
b2:zone	@CJf
b2:£	S72[
b2:ª	;GId
b2:à	@NYK
b2:été	77?p
b2:€	K).c
b:!	aH;H
b:$	j06L
b:%	UQ0P
b:;	aFIE
b:?	5;]^
b:a	KDaJ
b:aa	:Q>a
b:aais	F?Ae
b:ab	G<6f
b:abbonamento	<[8N
b:abbuchung	kAE5
b:abc	<aDI
b:able	NZ7L
b:ablesung	DBGa
b:aboard	E@c@
b:abonar	b=?B
b:abonnement	QO<Q
b:about	,=ba
b:above	P^2F
b:abrechnungszeitraum	B>@f
b:abroad	R@XR
b:abschlag	SG?S
b:accept	OZZ7
b:acces	6u7,
b:accident	<6Bj
b:accommodation	>VIY
b:accord	CSa@
b:account	a:BO
b:accreditation	?EG^
b:ach	;KMf
b:acquitter	fDI:
b:acros	dDJ<
b:actie	>-<p
b:action	S<CU
b:active	>c<B
b:activity	=:Dg
b:actual	FGIe
b:add	U6QO
b:added	349w
b:additional	[?FP
b:addres	?OQU
b:adeyemi	T=HR
b:admission	N;:e
b:admit	0b6G
b:admitt	E9>h
b:adult	G^>R
b:advance	]8>J
b:ae	GJHa
b:af	BaEA
b:after	Oa3E
b:again	J"S^
b:against	Z?FK
b:age	?=@j
b:agm	G4-g
b:ago	XcD9
b:agre	WR3M
b:agreement	4n;F
b:ahead	a2FJ
b:aid	*aaH
b:airline	@@<d
b:airport	A9@h
b:al	^+VE
b:alarm	9LYS
b:all	[F;P
b:alle	GEAa
b:allotment	R^>B
b:allow	MW2J
b:allowance	7DJg
b:along	PB8Z
b:already	9:Ln
b:als	_P?E
b:also	IRd<
b:am	NO?S
b:amende	gIG8
b:amount	f4.J
b:ams	GCFd
b:amy	;<Bj
b:an	@K_O
b:and	POa=
b:angebot	?:@e
b:angegeben	BGGb
b:anneli	5=Bl
b:announc	B8Kj
b:annual	QMd:
b:annuity	>SEZ
b:another	Z]P8
b:answer	34=q
b:antiviru	>]>I
b:anträge	?CaA
b:any	G0eW
b:anyone	H<aG
b:anyth	dIV8
b:app	P>aH
b:appeal	40oD
b:appear	E7WX
b:appli	@PG]
b:applicable	L>Ld
b:applicant	5>Ak
b:applicant's	?HMb
b:application	G(Mg
b:apply	F1Ta
b:appointment	)IWW
b:appreciate	YC:Z
b:approv	FE;a
b:approval	<e9B
b:apr	X=BO
b:aprè	=gB:
b:apt	?CKe
b:are	aNGA
b:around	6@)r
b:arr	IBGc
b:arrangement	cS?>
b:arrear	<;4l
b:arriv	J,3o
b:arrival	:1ZZ
b:arrive	JJ6a
b:as	Ka;K
b:ash	@D7i
b:aside	VL5N
b:ask	aBi)
b:asked	PG*[
b:asking	G9;b
b:assembly	??Na
b:assess	3>Gq
b:assessment	M'YU
b:assistant	L@Ma
b:assurance	<_>F
b:attend	3*a[
b:attestation	AHHa
b:attorney	IdM<
b:au	QP>P
b:auction	4AAk
b:audition	@@Be
b:auditor's	I=Mc
b:auf	77Qf
b:aunt	a;IP
b:ausgeführt	@AEc
b:ausgleich	fE:D
b:australia	?QE]
b:auszahlung	(89x
b:author	IF=d
b:authoris	>bHF
b:authority	X_N<
b:auto	Wf75
b:automatic	]5CL
b:automatically	N4H_
b:autumn	@U@T
b:available	JK9a
b:ave	]ZE@
b:avez	R6UK
b:avis	DA>b
b:avise	<Bd>
b:avoid	d>9E
b:avon	DC?c
b:award	FH,a
b:away	HQ?U
b:baby	@.Hl
b:back	3@jS
b:badge	2f=G
b:bag	@TYL
b:bags	D?Id
b:bail	9SBV
b:bakery's	9DIg
b:balance	aT-F
b:ballot	-4gM
b:banco	eIJ:
b:bank	S,OV
b:bank's	;]EH
b:bar	_<9J
b:barcode	6<Dn
b:based	K@Ka
b:bath	DaCD
b:bay	6D^U
b:beach	?VFT
b:bean	;7aT
b:bear	a?JF
b:because	U]?D
b:become	@^ZF
b:bedrag	a5,L
b:bedroom	ACKc
b:been	T>RR
b:bees	LDh9
b:before	YKX?
b:befristet	=U5T
b:began	60=u
b:begin	7@-q
b:beginn	YF;O
b:beginner	A@;g
b:beginnt	D>Ec
b:begleichen	gE>;
b:begun	V_D>
b:behandlung	@CKh
b:bei	[E0M
b:beim	WG?O
b:being	UR,N
b:beitrag	H?Ha
b:beitragsrechnung	FDFa
b:bell	XA7P
b:below	K=ZN
b:bench	S>AW
b:benefit	E[7Q
b:bereit	BDGb
b:berth	iJC:
b:bescheid	U6QP
b:beschreibung	:@<e
b:best	?>=f
b:beste	=XJV
b:bestätigen	9NWV
b:betaal	cBB>
b:betaaldatum	U<AO
b:betaalt	a95E
b:betal	=ACc
b:betalen	W><N
b:betrag	a40M
b:between	B7Ih
b:beyond	3_9M
b:bezahlt	7GKg
b:bezwaar	F@a?
b:bicycle	7GZY
b:bien	W:>X
b:bike	9X_G
b:bill	c+5Z
b:bin	;Y6Z
b:binnen	h<7>
b:bins	6>Go
b:bird	37Ap
b:birth	B<Ct
b:birthday	C?8g
b:bis	IW[>
b:biscuit's	?HCa
b:bit	UcC:
b:bitte	a"q"
b:bitten	X:]1
b:bizdate	FFIa
b:block	)TWT
b:blood	2/^W
b:blue	?TTQ
b:board	A(fS
b:boiler	=?;k
b:bond	FN?[
b:bonu	9NYO
b:booking	=>VT
b:bookkeeper	eGM<
b:booster	9:gB
b:borehole	T]?B
b:born	75;z
b:borrow	_TH@
b:both	l@E>
b:bottl	=?Sa
b:bought	JE0_
b:bowl	O?BX
b:box	7WJ[
b:boxe	<?Dg
b:branch	B2X_
b:brandt	U@DT
b:break	Q:e@
b:breakdown	DaJB
b:breakfast	S9SP
b:bremen	?BDf
b:bridge	7G?a
b:bring	l"=G
b:broadband	IJ8a
b:brought	P;ZP
b:brown	FT@Y
b:buchen	pFM0
b:budget	>AHe
b:build	PX3N
b:builder	L1?f
b:built	A9Fg
b:burial	AdM?
b:burn	EHHa
b:burst	CFGd
b:bus	KC<[
b:busines	ZK?K
b:buy	6+@s
b:buyer	U3aM
b:by	a@a;
b:ca	aVI?
b:cad	CJNa
b:caduca	-b<J
b:café	R@BV
b:cake	L77a
b:calendar	j:@:
b:california	DA@f
b:calle	;cDB
b:came	H08n
b:camp	+7iD
b:can	S6TW
b:can't	.gUJ
b:canada	I[7N
b:canal	?NaA
b:cancel	/Lh7
b:cancell	=OQZ
b:cancellation	C;Ag
b:cannot	Ua9A
b:cantine	L?AY
b:car	;XFT
b:caravan	[M@E
b:card	G[?P
b:cargará	a>EH
b:cargo	Z@<J
b:carnet	?bX9
b:carol	BICb
b:carpet	@@SZ
b:carri	=FUa
b:carry	O_;D
b:cars	>:e?
b:carte	-aGO
b:case	J>G^
b:cash	k4"F
b:cashback	:=Mh
b:cashier	Y88Y
b:castle	A]=K
b:catch	BDMb
b:ce	TYZ6
b:ceas	:v<)
b:cease	/u7/
b:cell	GEHa
b:cemetery	DG=_
b:cent	<JEh
b:centre	G3Y_
b:ceremony	:;aP
b:certifi	WaI9
b:certificate	"sH@
b:certify	9P@^
b:cessera	>l>3
b:cette	aP6A
b:chair	K=ZJ
b:chance	hIC:
b:chang	6<fV
b:change	"(zD
b:channel	X6HT
b:charg	a"7U
b:charge	q2E=
b:charity	>;Gh
b:check	BS5]
b:chemistry	GGDb
b:chequ	_E@E
b:cheque	a+DL
b:ches	9HA_
b:chez	B5?i
b:child	b8@L
b:childcare	FdEA
b:chimney	9GAg
b:chk	FFDc
b:choic	>8h?
b:choir	QZ8J
b:choose	(Nm8
b:christma	X/1X
b:church	W?@M
b:cineplay	:UK]
b:cita	=5Dl
b:citizen	T@]A
b:city	F9Cf
b:claim	6#ca
b:claimant	FG>^
b:clas	=WAV
b:class	]6;V
b:clean	EM:]
b:clear	p@=>
b:clearance	6D=e
b:clerk	W>/a
b:client	Z56O
b:clinic	+AaU
b:clock	E<aQ
b:clos	QI@V
b:close	NWe8
b:cloth	EJHa
b:cloud	<c=B
b:clubhouse	S>CW
b:coach	Y62V
b:code	6LQ]
b:colin	F@:e
b:collect	a"[C
b:collection	i83F
b:college	Sa>C
b:com	OO=T
b:come	TZ9J
b:coming	D>1f
b:commenc	+=?m
b:commence	7@?m
b:commencement	?8Ej
b:comment	1+u>
b:commission	=C>e
b:commissioner	I>aE
b:committee	O;UO
b:company	A23q
b:compensation	9DIh
b:competition	@DHa
b:complaint	G;<d
b:complet	0V8b
b:complete	O@_C
b:completion	Z9@R
b:compte	S6UN
b:compteur	A@Dc
b:con	RU.O
b:concert	64&y
b:conclud	4r:3
b:conferr	=>:h
b:confidential	?;=d
b:confidentiality	JFLa
b:confirm	<&fa
b:connection	AIDc
b:consent	@YZF
b:consular	ZNW8
b:consultation	H5<f
b:consumer	=?_U
b:content	2V@Z
b:continu	<R?Z
b:continue	Rg?8
b:contract	-j=F
b:contractor	852n
b:contractor's	@WCN
b:contrat	MM<W
b:contrato	7s@-
b:contribute	?C^J
b:contribution	b+2S
b:contrôle	;W9V
b:convict	GDGd
b:cook	A@^I
b:copi	O:e?
b:copper	aW_5
b:copy	3KXV
b:corn	BIGb
b:corner	YN=L
b:corolla	@RGV
b:correction	,;l@
b:cost	^,PK
b:cotisation	H@F^
b:cough	bVJ;
b:could	j#DH
b:council	,N-n
b:count	]/IU
b:counter	b>a:
b:country	CaDB
b:county	WB>Y
b:coupon	P%9s
b:coupée	HCFb
b:courier	6:=l
b:cours	>JCe
b:course	(;Xh
b:cover	5k+H
b:coverage	7hK>
b:cr	>MNa
b:crat	>=^J
b:credit	+H@r
b:cross	=HGh
b:crouch	FBEc
b:crown	>Na@
b:cs	BEHh
b:cuenta	d;6B
b:cuota	e59B
b:current	:e;H
b:cut	f#MN
b:cutt	;OLf
b:cycle	89Gl
b:d	E^5G
b:d'expiration	>V@P
b:d'ici	c>Z5
b:da	cF-C
b:dacosta	E9_L
b:dagteken	>=Af
b:daily	D88i
b:dal	D;Fc
b:damag	aIHB
b:damage	;H]T
b:dan	7Tc4
b:dance	@ACa
b:dann	?@aH
b:das	G@6d
b:dass	I<aJ
b:dat	ZSS=
b:data	7Q6Z
b:date	RH=]
b:dated	G::k
b:datum	95=s
b:daughter	O?@_
b:days	hT9:
b:dc	aMH@
b:dd	W:@Y
b:dead	;X?X
b:deadline	]-a=
b:deal	/[3U
b:dear	3YBZ
b:debe	o;64
b:debit	~+E,
b:debt	c9>E
b:dec	@@Bj
b:deceas	8?Ch
b:december	P?IX
b:decide	C9:e
b:decision	*9Jj
b:declan	UH:a
b:declaration	;OaH
b:deduct	g>E;
b:deductible	GHMa
b:deduction	^15L
b:deed	2=Gk
b:defence	97S_
b:defendant	5?9m
b:degree	<7a^
b:dein	@?Cc
b:delinquent	g4?@
b:deliver	00W^
b:deliveri	?BFd
b:delivery	/F*t
b:dem	ML6V
b:demand	^;>L
b:demande	<73o
b:den	_=OD
b:denpasar	GE8f
b:dental	F;An
b:dep	AHLb
b:depart	A@Cm
b:department	74Se
b:departure	9;=k
b:deposit	_98P
b:description	6GKn
b:desk	aUFA
b:detail	CKaK
b:development	>XEU
b:devez	kAD5
b:devic	<NBZ
b:devolución	+6[V
b:di	ZW6D
b:did	.4Aw
b:didn't	=<Ag
b:die	OO?T
b:died	EFGa
b:dienstag	_@T?
b:dient	cD;C
b:dies	IjG6
b:difference	WC?N
b:digital	D?Ci
b:dinner	<<X[
b:direct	>/Lj
b:directly	CFJc
b:disappear	1eX=
b:disc	GdF=
b:discharg	^3;a
b:discharge	W4IV
b:disclosure	FGJb
b:disconnect	>SKR
b:disconnection	iGI7
b:discount	]E2P
b:dishwasher	@@@f
b:disregard	-GAr
b:district	7=2o
b:dit	TB9V
b:dividend	*A?v
b:diwali	<@dF
b:do	aIX6
b:dob	709x
b:doc	<HMh
b:document	:=]T
b:does	aG@J
b:doesn't	d?a1
b:dollar	b,.R
b:domain	>a=N
b:don't	%aFh
b:donation	?A7k
b:door	@J,c
b:dos	jG@7
b:dose	(3aW
b:double	.+_Z
b:download	@_a2
b:dr	>3*r
b:draft	T3OR
b:drawn	c?GB
b:drink	;R@^
b:driv	3P_L
b:drive	6aIJ
b:driver	D=[[
b:drop	U?aB
b:dt	a?:K
b:dtap	CHJa
b:du	5RPY
b:due	]9e6
b:dues	]72O
b:duty	]D>L
b:déposer	U@YF
b:día	?b@J
b:dû	aIMA
b:each	X-ZH
b:earlier	=YWO
b:earliest	66Y]
b:early	"8Cw
b:earn	3E=j
b:east	UF@S
b:easter	+Q_X
b:eat	?=8j
b:edition	ADDd
b:ee	@C?h
b:eee	HHGa
b:eerste	>JKb
b:effect	<]-S
b:effective	G;=d
b:effectué	:>Ah
b:eft	KD9^
b:eight	N<:a
b:ein	[XU2
b:einddatum	>m<2
b:eine	WY9C
b:einen	MBNa
b:einer	aX;9
b:einlösbar	:a;J
b:einspruch	DBd;
b:el	PL>Q
b:election	5L9c
b:electric	TJ>V
b:electrical	DU<V
b:electricity	-[PQ
b:eleven	>QFT
b:elle	HG>]
b:elternabend	<@ZR
b:email	5VaH
b:embassy	PD;a
b:emergency	@QGa
b:emisión	>A>c
b:empiezan	FBBa
b:employee	DILa
b:employer	%56{
b:employment	>MC[
b:empti	X@HK
b:en	HEgB
b:enclos	B2_T
b:end	Cf5C
b:ende	K];A
b:ended	;K4d
b:endet	DaO@
b:ending	Ge7C
b:ends	*m1D
b:energy	_B5J
b:engineer	-?Sb
b:enjoy	-d5]
b:enrol	M=QU
b:enter	7KXV
b:entitl	6SCa
b:entre	7=Ua
b:entri	oQ63
b:entro	bRa&
b:entry	W^J?
b:envelop	NA=a
b:envelope	r??2
b:erfolgt	;EFf
b:erhalten	7?>i
b:erlischt	BgE8
b:error	ZH[9
b:es	EaKF
b:establish	B=Kd
b:estate	G?>^
b:estimat	3BXY
b:estimate	82;q
b:et	1;jO
b:eur	h0+C
b:euro	S-2Z
b:eve	VE@P
b:event	@O_E
b:ever	?ZFM
b:every	S;OV
b:everybody	W>?S
b:everyone	K69e
b:everyth	T78a
b:ex	6;>m
b:exam	@/cJ
b:examin	?MFa
b:examination	G,dL
b:example	>Z=O
b:exces	_8DL
b:exchang	=:Aj
b:exchange	82>s
b:exclusive	=O<a
b:execut	BAAe
b:executor	Q?BW
b:exemption	8fK?
b:exercis	89Cq
b:exhibit	;;>j
b:exhibition	:/=t
b:exigible	h:E;
b:exit	6@Ya
b:exp	'h-@
b:expect	N4"f
b:expens	=MMc
b:expir	2o(B
b:expiration	0w10
b:expire	5lS8
b:expiry	"~.'
b:extend	R^7?
b:extension	Z>KU
b:extinguisher	FgH9
b:extra	7QV_
b:extraction	EFKa
b:eye	@8cH
b:f	UY2G
b:faciliti	?J:b
b:factura	4<bK
b:facturación	@EFd
b:facture	H*6f
b:factuur	BDKe
b:factuurdatum	<AAd
b:fahrzeug	@T9Y
b:fail	2=Dr
b:fair	K7XY
b:faire	bY:6
b:fait	;77m
b:fall	bQ+?
b:family	MR5T
b:fancy	^:UQ
b:far	8b?Q
b:fare	GX5U
b:fargo	=GJc
b:farmer	S=AS
b:faro	J?Ed
b:fast	8;[^
b:father	@ML]
b:favour	XY:M
b:favourite	=I@]
b:fax	=ICf
b:february	bW8<
b:fecha	V8SM
b:fed	BILb
b:fee	p+)G
b:feed	b?GB
b:fees	{+&3
b:fell	:M;g
b:fence	:<9i
b:fermée	@FIa
b:fernfest	><g9
b:ferry	R9;a
b:festival	M;Fc
b:fetch	?VaF
b:few	>QD]
b:fibre	W@BV
b:field	8^<M
b:fifty	GcM?
b:figur	>HVY
b:figure	_=DI
b:file	9EgP
b:filed	9QaC
b:filing	H4i8
b:fill	K5aJ
b:film	8?>i
b:final	cO?@
b:finance	H>Dd
b:financial	@BPc
b:finanzreport	CCLd
b:findet	BFBc
b:fine	j&(A
b:fingerprint	6?eJ
b:finish	0j"J
b:fire	;a7P
b:firm	KE<Z
b:first	_3;V
b:fiscal	CAId
b:fish	PeO9
b:fit	Pa;A
b:fitnes	@HCa
b:fitt	J..h
b:fitter	P;A^
b:fix	ag6,
b:fixed	>l.?
b:flat	:_RG
b:flight	314{
b:floor	93Io
b:flower	@:_U
b:flu	;8bR
b:fly	5SXP
b:flyer	>@Ce
b:flying	W;;U
b:follow	R'NX
b:food	5JLe
b:force	2_/N
b:forderung	;LOe
b:forget	2Q5l
b:form	62nJ
b:fortnight	a8LD
b:forward	I8aH
b:found	^7<K
b:fr	=AcA
b:frai	E;ZR
b:fram	=KE_
b:free	/QIa
b:freeze	N>La
b:freiburg	DAEc
b:fresh	?YAW
b:fri	Y)a:
b:friend	8h4G
b:frist	dQ:9
b:from	U>:a
b:front	aD:P
b:fuel	II8a
b:full	aX5B
b:fully	9[CP
b:fund	VZ%L
b:funeral	@<:g
b:further	U8ST
b:fällig	TCe5
b:fälligkeit	W?BR
b:fälligkeiten	eII=
b:g	IU9U
b:gala	KA?]
b:game	7CBk
b:gaps	?CFd
b:garage	JQ7V
b:garantie	9q<0
b:garden	.F,j
b:gas	>HM^
b:gate	J_(K
b:gave	:]0V
b:gaz	CIMa
b:gb	@k;6
b:geb	EAFc
b:geben	>[W?
b:geboren	=8>l
b:gebucht	CLLa
b:gebühr	=IHe
b:geld	g4@?
b:geldig	7Y9Q
b:generat	?B=g
b:gets	oM15
b:gett	9F[P
b:gibt	<8Sa
b:gift	F&+j
b:gilt	OX2M
b:girl	B@=e
b:give	]VM>
b:given	TM"[
b:giving	8X;R
b:go	Z?;Q
b:goes	HH"c
b:going	JQ:V
b:gold	>KAa
b:gone	&a2U
b:good	BaBG
b:goodbye	1Z@S
b:gp	FBCc
b:graag	c7[7
b:grace	u;7'
b:grand	GJDa
b:grant	1e,U
b:gras	J>Ba
b:grateful	jH?7
b:gravel	R@BS
b:great	?BCd
b:green	8]VE
b:gros	@CFc
b:ground	]5>M
b:group	9J<a
b:grove	KFIa
b:gst	8@;q
b:guarante	7e<B
b:guarantee	5t:1
b:guest	5D=m
b:guilt	aHFA
b:guitar	O>I[
b:guthaben	/@Hp
b:gutschrift	7=<l
b:générale	A=:f
b:gültig	0a*R
b:haben	DT7X
b:had	5+Iy
b:half	r*B=
b:hamburg	E@Be
b:hammer	:FLf
b:hamper	E=Cb
b:hand	O<QV
b:hang	XCa?
b:happen	q=B0
b:harbour	RP7Q
b:hard	=<Eh
b:harvest	6?9l
b:hasn't	l91L
b:hauptuntersuchung	7j-C
b:haven't	GgI<
b:having	T@a?
b:he	U,JS
b:he'll	F[4S
b:he's	h@U;
b:head	NB8]
b:health	CGhI
b:hear	A3bU
b:heard	8Y@S
b:heat	WH6R
b:hebben	CGDa
b:hedge	77Re
b:heeft	@M;Z
b:held	W)D[
b:hello	)b@T
b:help	aL8E
b:her	O3Bd
b:here	]C?N
b:hereby	Ia@J
b:hereof	W>GY
b:heritage	:Y;[
b:herrn	@RKU
b:het	S=LQ
b:hexavalent	>H?h
b:hiermit	T6ZM
b:him	B?Ra
b:hire	YW.E
b:history	7?@p
b:hiya	7L<b
b:hm	a>CK
b:hold	KdU9
b:holder's	DdA<
b:holiday	Z+,[
b:home	8?Li
b:honour	N_7C
b:hope	Q;5a
b:hospice	E=^N
b:hospital	a^0A
b:host	HG:_
b:hot	<U>R
b:hotel	V1OR
b:hour	56Nq
b:hr	@^RF
b:hrs	;W_A
b:hurry	V@:[
b:hut	UY;J
b:huurcontract	=cA?
b:hygiene	DaBB
b:hygienist	@>[N
b:höhe	R@@U
b:i	M@4d
b:i'd	x7I)
b:i'll	K12b
b:i'm	(22~
b:i've	Q4=]
b:ich	g1IA
b:id	5GaS
b:ie	=<=j
b:if	RGa@
b:ignore	#88~
b:ihn	aa8<
b:ihnen	939o
b:ihr	"qA@
b:ihre	NdN=
b:ihrer	AX?P
b:ii	I<Bc
b:ill	9FU[
b:important	MbF?
b:importe	Z;4Q
b:impos	?ABf
b:inc	BCCd
b:inception	V9@a
b:increase	5;In
b:indemnity	JaJ=
b:individual	DGMa
b:inform	=NTU
b:information	[YA@
b:ingresaremo	1JCn
b:ins	DFOa
b:inscription	?IAa
b:inside	DZ@L
b:inspect	57?o
b:inspection	&VIW
b:install	;7An
b:installment	M8HX
b:instalment	g(2F
b:instead	;-ba
b:insur	9V2V
b:insurance	"q.G
b:insurer	3K1m
b:interest	RD3Y
b:internet	<EAj
b:interview	<-^V
b:into	<>Jj
b:introductory	6jC<
b:inv	6CGq
b:invit	<:XT
b:invitation	B5Ti
b:invoice	K*3f
b:is	ZS8M
b:isn't	aTC@
b:issu	"?1{
b:issue	?O1a
b:it	_PI@
b:it's	RfZ.
b:item	8:jC
b:its	8X5Y
b:itself	[?KM
b:jab	=BZZ
b:jahr	^]=4
b:jahresbeitrag	n??3
b:jo	EM;[
b:joan	N@[N
b:job	8U@[
b:john	FFLa
b:join	9*,x
b:jonna	[ZE?
b:joseph	<ASa
b:jour	a<BU
b:journey	?]UD
b:judg	BDCg
b:judge	V==T
b:judgment	:FIi
b:jullie	<STL
b:junta	>CEf
b:juror	?CAe
b:jury	>L8a
b:just	H<^S
b:k	H]7M
b:kan	::f?
b:kann	DBc<
b:karim	W=IY
b:karte	B6Eg
b:kaution	a:>K
b:kayak	<UFX
b:keep	d_B3
b:keeper	T=JZ
b:kept	Q=VR
b:kerb	B_[7
b:kes	a=ED
b:kettle	>7aL
b:key	PcM8
b:keys	?jL=
b:kick	X@@U
b:kids	L?@]
b:kindly	eL[*
b:kitchen	?I^O
b:kl	T:BV
b:klasse	?5aT
b:km	@HKc
b:knock	a<DF
b:know	+ag1
b:known	>aKK
b:kommt	698n
b:komt	^;W@
b:konto	a=?D
b:kowalchuk	BaEB
b:krijgt	9<Ah
b:ksh	_61J
b:kundennummer	CAHc
b:kw	;NMe
b:kwh	7^HM
b:kx	@JF^
b:können	8dU4
b:kündigung	3e9G
b:la	TM7T
b:laat	<Bd>
b:labour	;W;W
b:lake	EADa
b:lamb	[<CQ
b:lamp	=<XV
b:land	Q-K_
b:landlord	X30a
b:lane	KC5b
b:lantern	@ABc
b:laps	.m-B
b:lapse	7f=>
b:laptop	cPF<
b:las	/0Z_
b:last	J_?J
b:late	]B"P
b:later	_LS9
b:latest	n6P4
b:launch	=4Dn
b:lawyer's	I;>c
b:lbs	CCCe
b:leaflet	F;Ig
b:league	?CDe
b:leak	9EFf
b:learn	?;aH
b:lease	Bf1D
b:leave	HUc<
b:lectur	?JK_
b:ledger	a@EE
b:leed	@>Fh
b:left	D_:N
b:leistungsdatum	<DHf
b:lent	;AHh
b:leo	?IFd
b:les	Y,CT
b:less	T9WN
b:let	E[f0
b:let's	kB57
b:lets	?nF1
b:lettre	;j99
b:letzte	bAF?
b:letzter	aH=<
b:level	?[>N
b:levy	e4<D
b:lhr	D?m4
b:library	/KTb
b:licence	,u"?
b:licens	6aME
b:lieu	;8SZ
b:life	N^[3
b:lift	U6._
b:light	]>JS
b:ligne	S<VK
b:like	o@W.
b:likely	BGLa
b:limit	IM9Z
b:limite	jP@3
b:line	,X6W
b:lis	D?m4
b:list	,?Z_
b:listen	C=bB
b:litr	:D4m
b:little	<V5f
b:live	EK9^
b:load	IC4a
b:loan	a>QD
b:lock	"MeH
b:locker	0bRK
b:lodg	@G_T
b:lodge	Y4ZN
b:logg	96Hl
b:longer	N_J@
b:look	97]a
b:loopt	7[0Q
b:lorry	IR=W
b:los	>??i
b:loss	8FBj
b:lost	RO=P
b:lot	h9<@
b:love	[?X@
b:lovely	JJe;
b:low	?R@Z
b:lower	?d@@
b:loyalty	?79k
b:loyer	_<AH
b:ltd	DEKb
b:lucky	7>Dj
b:lump	V<IQ
b:luna	AeJ<
b:lunch	8@Cj
b:läuft	2h5?
b:límite	cBC>
b:m	<d+I
b:maak	^BV;
b:machine	>JL[
b:made	=/Pi
b:mahnung	DBHc
b:mail	;NSY
b:main	>?Bf
b:maintenance	V;BT
b:maison	=@=g
b:make	d?EE
b:maken	G@[Q
b:man	W?;Q
b:management	Y:VH
b:manager	>SAX
b:mandate	1AZe
b:manufacturer's	H?Ib
b:mar	T:?V
b:margaret	Sc9?
b:marina	<QCV
b:marine	ABHf
b:mark	@C=d
b:market	TZ@D
b:marri	<=:j
b:mars	W;?R
b:mart	CA=e
b:match	<:7r
b:maternity	;QJa
b:math	9Q?a
b:matrícula	hB1F
b:mattres	=;=h
b:matur	P];B
b:maturity	@m48
b:max	CGIb
b:me	a'LJ
b:meal	ZLa=
b:mean	d_X%
b:medical	0NlC
b:meet	H+La
b:member	aJ2F
b:membership	"k/F
b:mend	?T?Y
b:menu	34Qj
b:merci	a6d,
b:meter	4/Lv
b:mi	L32^
b:mick	IG?]
b:mid	KCHa
b:midnight	P^1F
b:miete	m<E2
b:might	c@;K
b:mile	3cBG
b:milk	7BFj
b:mill	RH;X
b:mind	R=SO
b:mine	@E_E
b:mini	@EMc
b:minimum	JpC?
b:minorée	eKH=
b:minut	5:YZ
b:minute	:<Q[
b:mir	_@Y9
b:mise	=A?g
b:miss	l/J?
b:mit	@XYH
b:mm	HAGd
b:mo	>BJi
b:mobile	ET9a
b:module	=@bB
b:moet	Z;Z;
b:moira	?K?Z
b:mois	;[[@
b:mon	M+jA
b:monday	R5RX
b:money	x2">
b:montant	aGGA
b:month	Z_6=
b:month's	O9?b
b:monthly	bQ0@
b:more	4UL^
b:mortgage	NM-V
b:most	A?_O
b:mot	.p-H
b:motion	@B_J
b:motor	/SGW
b:move	:AYa
b:moved	(7Zj
b:mr	L-Va
b:mrs	L9Bb
b:much	5Y[O
b:mulhearne	;=Ei
b:multa	Z<=O
b:mum	?DGb
b:museum	7FJa
b:muss	Z]8=
b:must	aXP7
b:mv	J@La
b:möchten	PR[5
b:möglich	=WRN
b:n	OU;O
b:n'est	_WD9
b:na	ICMc
b:nach	VZT8
b:nacimiento	DECd
b:name	4EjI
b:named	fI:?
b:namely	bLH@
b:national	@IDa
b:natural	DeA<
b:nct	FaG@
b:ne	(]6]
b:near	D<Bf
b:nearly	;aJG
b:need	aJc0
b:needn't	8?Bh
b:neighbour	6:?n
b:net	]:<J
b:nets	V9?S
b:netto	bDI?
b:neue	TXO;
b:neuer	EHIa
b:neuter	C@^F
b:new	<GJa
b:newsletter	D@]L
b:niet	5a=W
b:night	P;LY
b:nine	J@C]
b:no	=CGh
b:nog	AV;U
b:nominat	;IKd
b:nomination	3;fF
b:non	P<?Z
b:noon	VS[<
b:normal	R=9^
b:normally	7;:m
b:northbound	?HHe
b:nos	?:?i
b:nota	E=Eg
b:note	H;.h
b:noth	@F%h
b:notic	?b:M
b:notice	4WCa
b:notre	[^C9
b:nous	NUY?
b:nov	BCJd
b:november	DIHa
b:nr	2aCP
b:nur	6S/b
b:nurs	]PD@
b:nurse	7GJa
b:ny	cML>
b:nächste	=Ta@
b:nämlich	]^K9
b:o	KB:_
b:oa	DIKa
b:objection	)7x1
b:oblig	IB@a
b:ochoa	[5GV
b:oder	aEY:
b:oduya	E[a5
b:oe	DIKa
b:off	PU@K
b:offence	37@r
b:offer	##M~
b:offert	W5:Y
b:office	Q1bO
b:officer	6J]R
b:offre	7;Aj
b:ohne	^V8A
b:old	+M7f
b:oluwaseun	C?Bc
b:once	Y[O:
b:one	bRAA
b:one's	6=<m
b:online	U)aA
b:only	<]GQ
b:oom	DCDa
b:open	;;Wb
b:openstaande	SE@U
b:opt	:8g@
b:optician	EcE@
b:orchard	>JCd
b:order	J>6e
b:ordinary	5>;q
b:organ	GB?d
b:original	88Sf
b:originally	8KJc
b:orlando	HXa8
b:otherwise	m_7,
b:ou	PAa5
b:our	I";~
b:ours	;PAa
b:out	=aGP
b:outage	F6@j
b:outside	4R6[
b:outstand	d4R=
b:outward	AE:g
b:overdraft	6cFO
b:overdue	R;4c
b:overpaid	S?KY
b:overpayment	ZA>L
b:overtime	2@aY
b:owe	f)1M
b:owed	Y43P
b:owes	1=?m
b:own	9?U^
b:owner	a+NL
b:package	Me@9
b:paga	b:]/
b:pagar	nA>2
b:pagará	X>=N
b:page	@G_T
b:pago	X7:P
b:paid	QG,^
b:paiement	gAE;
b:paint	X18a
b:painter	:97n
b:pair	DCCf
b:pan	GAIa
b:panel	C?Dg
b:panto	H=7e
b:paper	0dON
b:par	J;TW
b:parade	?>Bf
b:paragraph	@F_G
b:parcel	?0Oi
b:parent	MP"a
b:parish	dQ6?
b:park	KFbH
b:part	l;"D
b:parti	N@?]
b:partir	V@AU
b:party	46Wf
b:parvenir	aT5<
b:pas	HZ2Q
b:pass	)v'?
b:passenger	@JFc
b:passport	"FiQ
b:password	>T?S
b:past	]^:8
b:pate	IA>a
b:patient	SG0X
b:pawn	b@DC
b:pay	z("E
b:payable	h"'N
b:payer	bK4B
b:payez	d;=D
b:paying	b1CI
b:payment	o"%R
b:paynow	dB5C
b:payout	4AHm
b:payroll	4>On
b:pays	M11b
b:peak	<EGh
b:penalty	b95H
b:pencill	=D2s
b:pension	J@Ka
b:people	7=Va
b:per	]N3G
b:period	>a?T
b:periode	C;Hh
b:periodo	N67a
b:permanent	J>Gd
b:permission	;SRT
b:permit	.zG,
b:permitt	=RDa
b:person	H>ZU
b:personal	>B@d
b:pesa	XD?O
b:pet	@MDW
b:pfizer	AC>b
b:phil	=Oa?
b:photo	B<bL
b:photograph	5:kB
b:piano	U?:W
b:pick	=CWa
b:pin	I9UY
b:pink	bHa:
b:pitch	TkC3
b:pizza	>@Gd
b:plac	<-Y]
b:plakette	>k?4
b:plan	LpO2
b:plann	R3;]
b:plant	;:9l
b:plate	5a?K
b:play	JV8O
b:plazo	L;aJ
b:please	ZPc+
b:pledge	j7C:
b:pls	]@Q<
b:plumber	ED?a
b:po	<QAX
b:point	(-Op
b:police	>Qa<
b:policy	%oFA
b:poll	=69k
b:pool	0N1b
b:port	BJ9^
b:portal	87eL
b:portion	f7<U
b:porto	Z:?P
b:portrait	@B=f
b:pos	BCHf
b:position	?UGW
b:possession	5eBD
b:possible	hCC9
b:post	@<T]
b:postal	AaV>
b:postmark	a70O
b:pot	SB<Z
b:potato	UF?W
b:pound	_?9I
b:pour	=OaL
b:power	D[1M
b:practice	SZ;K
b:practis	FcE@
b:pre	3QcK
b:premis	2n<<
b:premium	jG3>
b:prend	>[?J
b:prepar	66;s
b:prepayment	^?FO
b:present	Ht59
b:presentation	EJc>
b:president	=ABd
b:pressure	B>Bd
b:previou	1)?~
b:pric	136u
b:price	G9#o
b:primary	BCFd
b:primer	:FDd
b:principal	X5WL
b:print	IC9a
b:prior	^@JJ
b:private	H@Ca
b:prize	.57u
b:pro	e=DG
b:probation	E>Gf
b:process	07?w
b:prochain	A5aJ
b:product	6_=I
b:professional	JaJ=
b:program	FFEa
b:project	S>BZ
b:promis	O10a
b:promise	Ek>5
b:promo	=8Ij
b:promoción	59Cl
b:promotion	?/Dq
b:promptly	<[WJ
b:proof	54n9
b:property	X.8]
b:protect	3k6?
b:protection	Nm?3
b:provid	hJG:
b:prélevé	nCG1
b:prélèvement	l8A:
b:prévu	F9WU
b:próxima	6Q8a
b:publish	9<;k
b:publisher	<BBe
b:puede	O8k.
b:purchas	LI?[
b:purchase	=U?^
b:purchaser	h@D<
b:put	Y+YH
b:période	?YHM
b:póliza	7N;^
b:q	W=;Y
b:qty	=FJd
b:quarter	T<2Y
b:quarterly	@YDW
b:quay	8@Bd
b:que	bGGC
b:questionnaire	:@n2
b:qui	:WC[
b:quid	d>5E
b:quimper	DBDa
b:quiz	<EDd
b:quot	:?Gf
b:quotation	:4<n
b:quote	85Cp
b:r	S3?a
b:rabi	2NaF
b:race	R42_
b:raffle	9=b[
b:railcard	CdE>
b:rain	9;>m
b:rais	+<Xo
b:ramp	FELa
b:ran	=2Co
b:rata	O<?X
b:rate	SZ,K
b:rather	PZT7
b:rating	a>JJ
b:ravi	OC8X
b:rawcliffe	X@@T
b:raymond	Z6AR
b:rd	V:;S
b:re	J2L^
b:read	1<[b
b:reader	Db<@
b:ready	>%Va
b:real	_>X=
b:rebate	A6;h
b:recall	>;>g
b:receipt	T.NY
b:receiv	B,Gk
b:receive	BO-d
b:recevrez	BJEa
b:rechnung	U:CS
b:rechnungsbetrag	LE?Y
b:rechnungsdatum	5@Cj
b:recibido	7BDg
b:recibirá	:HEh
b:recibo	S87[
b:reckon	HN<a
b:reconfirm	Aa<K
b:recovery	Z?@P
b:red	?aa7
b:redeem	@Q2]
b:reduc	SaB?
b:reducción	dEC=
b:ref	4SBZ
b:refill	=Q=[
b:refresh	Bf<7
b:refresher	9X=X
b:refund	%,1~
b:refundable	<OOe
b:refus	Wh>2
b:reg	>B<f
b:regatta	MA?a
b:register	9<bU
b:registration	aT.F
b:registry	O>WO
b:rego	Df5I
b:rehearsal	N<MY
b:reimburse	P3B_
b:reimbursement	7@@j
b:reiseversicherung	?W?O
b:releas	?2>j
b:release	F<@c
b:relevé	5;5n
b:remain	eX)>
b:remainder	iK>7
b:remind	TbF6
b:reminder	+7Ui
b:remit	j**K
b:remitt	T@>R
b:remov	@RHY
b:ren	>WEO
b:rendez	S?<Y
b:rendre	N7f2
b:renew	Lc6B
b:renewal	2g#O
b:renouvellement	@>YQ
b:rent	a=8S
b:rental	UaL<
b:reopen	:9<l
b:repair	'B3k
b:repay	a7;P
b:repayment	w*34
b:repeat	AZ@S
b:replac	3R8h
b:replace	VP5S
b:replacement	[28X
b:reply	"'[]
b:report	>BU[
b:request	T"cG
b:requir	Tk)9
b:reserv	:KRY
b:reserve	>A=h
b:residence	A^<I
b:resident	7T5W
b:respect	@]MJ
b:respond	>@@c
b:rest	kF'A
b:restart	9D>k
b:result	3D3l
b:resume	CDBc
b:retail	EFJa
b:retest	CYe3
b:retir	A;Af
b:retirement	@HJb
b:return	%)nY
b:rev	A>Ae
b:revenue	W=<T
b:review	"#Ww
b:reward	FDJb
b:reçu	0B=r
b:reçue	7Y<U
b:ridgefield	=eK=
b:riding	OA>X
b:rijbewij	El?1
b:ring	O0aG
b:rink	XG?P
b:rise	>AKe
b:river	;ZWG
b:road	<NKY
b:roll	=DXQ
b:roman	AHEc
b:roof	>BIa
b:roofer	ZB?P
b:roscommon	KIEa
b:rota	5<V[
b:round	N)Dd
b:route	F6Hj
b:row	]R=B
b:rs	X/DT
b:rsvp	86fE
b:rt	A@Gg
b:rue	dHL<
b:runn	;UGZ
b:runs	Fa)N
b:règlement	k8><
b:régler	o12;
b:régulariser	gEH:
b:résilié	:>Ef
b:s	OaY8
b:sa	=TH[
b:sacco	j?D6
b:safe	SY=G
b:safety	;i@<
b:said	f8O>
b:sail	<a8L
b:saint	HCHa
b:salary	B.Ai
b:saldo	a9=N
b:sale	3"9~
b:salt	==ZZ
b:same	R6L[
b:sampl	C?;e
b:sample	?=X]
b:sans	^I[=
b:santé	B7[]
b:sat	@>aK
b:saturday	Y9YH
b:save	9BFh
b:saver	8dA@
b:saving	OG8Y
b:saw	8<Fm
b:say	ZCa:
b:saying	9GIh
b:says	XTX?
b:scadenza	PY>H
b:scaffold	59:o
b:scan	0.Wg
b:schedul	_/2L
b:schedule	8@eP
b:scheme	9M7f
b:school	=UE[
b:school's	U=AV
b:scout	NO@X
b:scrap	U<CP
b:screen	=DW]
b:scrutineer	;=k4
b:seal	58Lg
b:search	A<Dg
b:season	@ZHP
b:seat	l:Y4
b:second	x%";
b:secretary	RI_>
b:security	IK?a
b:see	_K"O
b:seed	H?5e
b:seen	I8:h
b:seguro	JQ5Y
b:seit	62<s
b:self	];BW
b:sell	4L9h
b:seller	B8:h
b:semester	O=[K
b:send	F4kG
b:senior	YR9J
b:sent	1)Yn
b:sera	P+&b
b:seri	BHIc
b:seront	JE<a
b:serv	0I2v
b:server	@]LK
b:servic	1SJY
b:service	9WBW
b:será	8S>V
b:set	X1,a
b:settl	Q0&b
b:settle	~'%-
b:settlement	l;=8
b:sewer	K;?a
b:shall	DZ3W
b:shar	;0Yf
b:share	QN4R
b:she	)ONa
b:shed	1fHS
b:sheet	9:gJ
b:shelf	77dN
b:shift	MQ;U
b:ship	a3<M
b:shoe	9E^Q
b:shop	KT,[
b:shopp	SA=W
b:short	:XEW
b:should	H3YZ
b:shout	8<aM
b:show	N9Fb
b:shown	87>p
b:showroom	G>Ld
b:si	MHb?
b:sich	2WaA
b:sick	?aOW
b:side	087u
b:sie	LLb=
b:sig	BDFa
b:sign	:EdQ
b:signature	*JEa
b:signé	>BaO
b:sim	>ZLL
b:simply	K<Le
b:sin	_A:G
b:since	":@}
b:sind	_8VD
b:sing	<@Bi
b:singapore	5;_K
b:sit	[78a
b:site	Gf9@
b:sits	PC7_
b:skip	AU;a
b:skonto	bFK?
b:slip	OFr,
b:slot	*5Yf
b:small	4:Et
b:snow	O=Ba
b:so	eWD7
b:social	5@El
b:sofa	Y;BW
b:sofern	NV@P
b:soit	q2S*
b:solar	>9Hi
b:sold	+./|
b:solde	?DHd
b:solicitor	.89r
b:some	>B=i
b:someone	>AIg
b:someth	4[OQ
b:somit	LcA?
b:somme	^95K
b:son	9f@F
b:sonntag	@BBc
b:sorry	T:;X
b:sort	T<8[
b:sous	[]H9
b:south	^A?K
b:space	GeG;
b:spare	6;:l
b:special	76>q
b:specimen	<<?e
b:speed	H8Eb
b:spend	&fFR
b:spent	Pg68
b:sponsor	;<[a
b:sport	FG8a
b:spot	U[>J
b:spring	N:6_
b:squar	LF@a
b:square	NF=X
b:sr	W<LU
b:st	a@PI
b:staat	5D@k
b:staff	/BKj
b:stair	CFaB
b:stairlift	?UDR
b:stairwell	7N@a
b:stall	2Q>a
b:stamp	ZZ6@
b:start	<7Jk
b:state	Ja?F
b:statement	1.K{
b:station	/=Ye
b:statu	<c@H
b:stay	FU/X
b:step	Y=^=
b:sticker	9c7I
b:stitch	7;<l
b:stock	<6Di
b:stood	>@aU
b:stop	HiQ6
b:stopp	0ZIZ
b:storage	1eX>
b:store	?[ZF
b:storey	KALa
b:street	):Rk
b:strike	03@v
b:string	;[JJ
b:stub	]MS:
b:student	4]*Z
b:studio	XT8H
b:study	GeF=
b:su	?kEB
b:submission	>:i7
b:submit	;=dN
b:submitt	C6bN
b:subs	YY=D
b:subscription	Ns13
b:such	V?FT
b:suite	9BHi
b:sum	q<&=
b:summary	5;Go
b:summer	@.a^
b:summon	9<Z[
b:sun	52_L
b:sunday	_%OO
b:supper	68Ok
b:suppli	FcF=
b:supplier	F>7a
b:supply	869r
b:support	:d8E
b:sur	HGgC
b:surcharge	^;=H
b:sure	iE8;
b:surgery	P<2^
b:survey	B>dL
b:suspend	9GCc
b:svwz	GEHa
b:swap	L6XP
b:sweep	:F@g
b:swim	CS?U
b:swimm	<L=_
b:switch	"aRS
b:séjour	A[@K
b:t	RO@Q
b:tab	iBB;
b:table	G5XU
b:tablet	>[_@
b:tag	HeAC
b:tagen	W?DO
b:take	h5>O
b:taken	U;;Y
b:taking	W<[C
b:talk	-<=p
b:tank	_9QF
b:tanvi	<[FM
b:tap	OH@Y
b:tariff	4b8G
b:tarjeta	Oi@1
b:tarn	:@_K
b:tast	6<=o
b:tate	LJEa
b:tax	SS7Q
b:taxi	KX9Q
b:tb	>UHX
b:te	V3.a
b:tea	F;YW
b:teacher	5JUX
b:technician	=<?f
b:technique	Aa>B
b:tee	D<Jd
b:telephone	F9>_
b:tell	"Wq=
b:temporary	2a8M
b:ten	@A5h
b:tenancy	9a<L
b:tenant	8FLc
b:tenant's	<[?S
b:tenth	i:@:
b:term	L^8H
b:terme	IaJ?
b:termin	N;3a
b:termina	MQ8R
b:terminat	0s17
b:terminate	4iS<
b:termine	?Y?P
b:terrace	:>VV
b:test	"JNe
b:tetanu	ET?[
b:text	7XUN
b:thank	>19o
b:that's	ibB&
b:the	U?MV
b:theatre	5O>Z
b:their	M"[V
b:then	C(]_
b:there	9OBe
b:there's	D24m
b:therefore	aM@H
b:these	[a>>
b:they	CiO5
b:they'll	8Pk3
b:they're	bTa2
b:thing	BMdC
b:think	85n>
b:third	m/S4
b:thirty	S^>>
b:those	aPBC
b:three	cL,F
b:through	Ih3B
b:throw	?DHe
b:thru	/]4O
b:thu	:@ZU
b:thur	G3.f
b:tick	]AX:
b:ticket	1YQS
b:tiendra	HCHa
b:tiene	QU=K
b:til	;aAO
b:till	M]>I
b:time	f;FG
b:timesheet	=A_M
b:timetable	:1;q
b:tin	WKW@
b:title	;;=q
b:titre	;T;T
b:tod	D=Lg
b:today	^K5O
b:together	Wa<=
b:told	A2Kl
b:tomorrow	^>=Q
b:too	K;aK
b:took	0a5]
b:top	ZJ4R
b:tot	=MJX
b:total	W:7S
b:tour	83<p
b:tourist	N]I>
b:tournoi	9;>h
b:toward	7VbI
b:town	K6Ia
b:toy	V>VH
b:tractor	c<MC
b:trade	>a6H
b:train	;T2a
b:tram	:MFa
b:tran	87@m
b:tranche	e9G>
b:transaction	J7<b
b:transfer	aL+O
b:transferr	D?Dc
b:travaux	DEFa
b:travel	6aEQ
b:travell	B>=g
b:treasurer	]N6I
b:treat	1D<i
b:treatment	8P^K
b:tree	8?YV
b:trial	JW5N
b:tried	=LLb
b:trip	>AGc
b:trout	M8?d
b:truck	89Bi
b:trust	Ja;G
b:truste	WF?P
b:try	d9;C
b:tt	8i98
b:tu	Ln<.
b:tue	;;cH
b:tues	b7a=
b:tuesday	E>^P
b:tuition	[C=N
b:tuned	5HKj
b:tuo	<[8N
b:turn	WP0T
b:tv	;9Bn
b:twelfth	bYB6
b:twelve	BdCE
b:twenty	PT?P
b:twice	9KLg
b:type	27?r
b:typed	FEAc
b:u	c=EG
b:uhr	D<^K
b:uiterlijk	aCU4
b:uiterste	S<AP
b:um	XWN3
b:un	D[@K
b:und	X/9W
b:under	UY+J
b:une	?AZS
b:unfit	NAMa
b:university	4]AM
b:unles	|a*"
b:unpaid	d*4J
b:uns	;Zc,
b:unser	CX;V
b:until	>fJF
b:unus	:?_^
b:updat	;JCa
b:update	O0WS
b:upi	HDAb
b:upload	-3u=
b:upon	aYG@
b:upto	a_95
b:ur	Ai9E
b:us	LIa@
b:usage	C<Dg
b:usd	TO=O
b:use	=fCI
b:used	"e*[
b:using	5a;V
b:usted	dE8G
b:usual	[>CJ
b:usually	CG@a
b:utrecht	A<@d
b:uw	#mP@
b:va	;KYM
b:vacacion	9<7h
b:vacat	6h:B
b:vacate	<dP9
b:vaccination	3Xf?
b:vaccine	=FIf
b:valable	8a5R
b:valentine's	CFBa
b:valid	(d5P
b:validity	1pF2
b:validité	<g<<
b:valuation	46]W
b:value	:JZY
b:van's	=aHK
b:vehicle	9gO>
b:vence	Vk:-
b:vencimiento	aaB=
b:vente	BEEc
b:verliert	HaI?
b:verloopt	:a9G
b:verlängert	>[>S
b:vers	;>VY
b:versement	SA7W
b:verser	fDH:
b:versé	6CCl
b:vertrag	5U=Q
b:vertragsende	8_>D
b:very	I;f8
b:verzoeken	eJE;
b:vest	EEMb
b:vi	;9=o
b:view	3@=l
b:vigor	=M<[
b:village	4aRJ
b:virement	-@@q
b:visa	KL1Z
b:visit	5I?j
b:void	5gOD
b:vom	7B<m
b:von	RS1O
b:voor	O;cE
b:vor	T6=W
b:voraussichtlich	5aBO
b:vos	K4aG
b:vote	&:nS
b:voting	97Cl
b:votre	8nAG
b:voucher	3:Lm
b:voyage	<VHV
b:válida	7Z9Q
b:vóór	>Xh4
b:w	KKd?
b:wage	Q4RT
b:wait	P=H[
b:waiv	QH_:
b:walk	>S@X
b:wallet	^L>I
b:want	eJU0
b:war	V>DQ
b:ward	9:>m
b:warehouse	DIFa
b:warranty	.k.B
b:was	"-?~
b:wash	>T:^
b:washington	=eK=
b:waste	;I>b
b:watch	:M7a
b:water	YT1F
b:way	H8Qa
b:we	d/;W
b:we'll	^+>U
b:we're	Q@SP
b:we've	@NVS
b:website	McE:
b:wed	Q0g9
b:wedd	N@JX
b:wednesday	P;SS
b:weds	S>aA
b:weekend	206w
b:weight	=DCh
b:welcome	<1[[
b:well	LU7U
b:wenn	hW81
b:went	00@x
b:wer	R8WM
b:were	==7q
b:what	g(a:
b:when	z4>;
b:where	CaCG
b:which	WNa;
b:while	9RB[
b:whitlock	@BJd
b:whole	SU9O
b:whose	nAA1
b:wie	OO4T
b:wij	c,W?
b:will	CS4a
b:wind	;X?O
b:window	FM.^
b:windscreen	Tf>8
b:winter	U>5X
b:wiped	8]BN
b:wird	QI/V
b:wish	ZaR1
b:withdraw	H<bD
b:withdrawal	e=I?
b:withhold	KV9V
b:within	L.O]
b:without	_*_J
b:witnes	@FEb
b:woche	c@?A
b:wochen	b^92
b:wohnung	=aGI
b:won	=AFh
b:won't	@K+e
b:wordt	R27_
b:work	(W/f
b:worker	:SDY
b:workshop	<=@h
b:world	CE@e
b:worm	C<ZT
b:would	]5LL
b:writ	0Yc5
b:write	)Ql=
b:wrong	4=jK
b:wrote	3:Bs
b:wurde	=9Cj
b:wurden	?FBf
b:x	6H:j
b:xx	VH@Q
b:y	>JRZ
b:yard	E5Hm
b:year	Ng><
b:year's	:SRR
b:yearly	VI7T
b:yellow	>[a@
b:yes	<8Gf
b:yet	=UPP
b:yo	8K=_
b:york	cML>
b:you	FdGK
b:you'll	-V(p
b:you're	NYc:
b:you've	W;ZK
b:your	8wHB
b:yourself	[9[9
b:z	AIEa
b:zahlbar	g+)F
b:zahlen	e:2I
b:zahlung	a08L
b:zahlungsziel	fBB:
b:zaterdag	@F=d
b:zeitraum	M7Da
b:zero	_^G;
b:ziehen	j@A9
b:zinsen	=HDe
b:zone	:a3W
b:zu	h28C
b:zur	:5Vb
b:zwei	lH:3
b:{x}	PV>R
b:£	p/2K
b:ª	V@AP
b:à	bXX.
b:échéance	UR8L
b:été	67=q
b:über	4NCb
b:überweisen	N4(e
b:überweisung	[7/S
b:€	c++U
b:₹	<GJg
bb:# #	2P>l
bb:# $	M@EY
bb:# %	QS1R
bb:# .	<aSE
bb:# :	Jq=:
bb:# a	]V3D
bb:# abc	<aDI
bb:# al	4EaD
bb:# am	6g^;
bb:# and	a9NL
bb:# are	XaB:
bb:# as	S@KX
bb:# at	UR>K
bb:# b	"^OK
bb:# back	>=*l
bb:# becom	bLL?
bb:# before	e,X@
bb:# bill	/WHV
bb:# bought	:BLg
bb:# by	y#;7
bb:# cad	CJNa
bb:# can	PfG2
bb:# cash	9KMh
bb:# charg	6FMj
bb:# check	;ILf
bb:# come	]:LG
bb:# cr	>MNa
bb:# credit	5EKm
bb:# date	:8Dw
bb:# dated	8IMk
bb:# days	YXI?
bb:# de	AAMb
bb:# delinquent	dIM=
bb:# deposit	PN?Y
bb:# dob	D;Kg
bb:# dollar	j25E
bb:# drop	:ACi
bb:# du	AGLc
bb:# due	P0VN
bb:# e	KMa?
bb:# ends	?lH7
bb:# eur	]89J
bb:# euro	P/3a
bb:# exp	@?Ic
bb:# expir	7dHA
bb:# fall	^XH;
bb:# fecha	;?>l
bb:# first	:FMh
bb:# for	XG.N
bb:# from	gC=>
bb:# gb	AaCD
bb:# goes	I5Fa
bb:# h	YP3K
bb:# has	[65P
bb:# have	;QIX
bb:# hrs	;W_A
bb:# i	4DIl
bb:# if	^?5L
bb:# in	H4YW
bb:# interest	9KOh
bb:# is	~@8)
bb:# issu	7WF[
bb:# issue	=JOe
bb:# km	AJLa
bb:# ksh	f>J<
bb:# kwh	CBKb
bb:# l	K7A^
bb:# last	F=I^
bb:# leav	gCL:
bb:# left	P;Ia
bb:# mile	>aII
bb:# month	=m:>
bb:# must	U21X
bb:# nd	MF@X
bb:# need	hJH:
bb:# next	HdG<
bb:# no	^<<K
bb:# notice	BHLb
bb:# now	cGO=
bb:# o	EJLa
bb:# of	NR2S
bb:# off	V5DU
bb:# on	gBN?
bb:# order	:DJk
bb:# out	b=JA
bb:# p	Da:L
bb:# paid	66Io
bb:# payable	I>>a
bb:# payment	eLK>
bb:# per	]WF@
bb:# please	bMI<
bb:# pos	CEJc
bb:# post	?EHe
bb:# pound	fG@=
bb:# r	7QHY
bb:# reach	<YFa
bb:# receiv	-IGt
bb:# reg	FJJa
bb:# return	FEJb
bb:# room	:GKd
bb:# s	R3UR
bb:# sat	QA>V
bb:# shall	>THa
bb:# should	=CZZ
bb:# so	VT5J
bb:# st	V=aE
bb:# state	EHNa
bb:# still	J=J[
bb:# tagen	W?DO
bb:# taken	0LKp
bb:# th	N(9a
bb:# that	2IJo
bb:# this	5@Hk
bb:# through	_56J
bb:# till	:>Jj
bb:# to	l"GD
bb:# total	?MKb
bb:# toward	:M_I
bb:# until	L6Aa
bb:# up	m?B3
bb:# usd	_LK@
bb:# vom	EBIe
bb:# want	bOL>
bb:# was	G6Ed
bb:# week	INe?
bb:# went	=?Me
bb:# were	2LKm
bb:# which	N:;]
bb:# will	SI=R
bb:# within	><=f
bb:# wordt	nFL1
bb:# x	A;Gh
bb:# year	(_@P
bb:# your	9cJB
bb:# {x}	2k@K
bb:# ª	V@AP
bb:# €	d.'O
bb:$ #	j;2G
bb:% #	9ALk
bb:% $	7_NI
bb:% for	CCKa
bb:% from	G>Ne
bb:% off	R6D^
bb:. #	L_?D
bb:. bis	:7aP
bb:. by	TC]<
bb:. date	C=Ge
bb:. on	V[E@
bb:. €	_MM@
bb:: #	HT@T
bb:: $	Z>DI
bb:: clos	6eB@
bb:: date	:YIR
bb:: del	WD;O
bb:: friday	7B<o
bb:: in	XaE:
bb:: invoice	6JHj
bb:: it	:kG7
bb:: last	3EFn
bb:: mr	GGFc
bb:: mrs	EF@b
bb:: must	H]V6
bb:: no	2<4r
bb:: on	?GKe
bb:: our	?EDd
bb:: pay	X>CL
bb:: saturday	:BZM
bb:: the	NH([
bb:: thursday	EFAd
bb:: to	A[[>
bb:: town	<KBg
bb:: tuesday	aGEA
bb:: we	JF<X
bb:: you	aY*=
bb:: your	gaM(
bb:: {x}	Pq95
bb:: £	^9<G
bb:: €	P@GT
bb:; pay	fJM;
bb:; the	VZ5F
bb:; we	S?@S
bb:; your	BFBa
bb:? #	@HEb
bb:a #	JP2X
bb:a card	fI:L
bb:a check	e81H
bb:a cheque	i@3B
bb:a copy	AYd6
bb:a free	K;Eh
bb:a friend	@a=K
bb:a little	6U>e
bb:a m	;UES
bb:a member	Qa?D
bb:a new	CQ7Y
bb:a partir	?BBf
bb:a payment	iEC8
bb:a photo	?@f:
bb:a review	<AaR
bb:a table	BIe=
bb:a ticket	@P;[
bb:a week	cFDA
bb:a year	?aIF
bb:a été	77?p
bb:aais :	F?Ae
bb:ab #	;6Il
bb:ab dem	<:Gj
bb:ab {x}	X@JQ
bb:abc #	<aDI
bb:able to	NZ7K
bb:abonará ante	;GFe
bb:about the	4C]S
bb:abrechnungszeitraum :	IFIb
bb:abzug bis	aEFB
bb:accept by	9dS6
bb:accept until	]>a9
bb:acces to	GhC9
bb:account #	>ILe
bb:account :	5<Fq
bb:account as	EJOa
bb:account balance	CLOa
bb:account before	OV9U
bb:account by	NR%Y
bb:account ending	@LMa
bb:account for	G<@a
bb:account no	Bb@>
bb:account number	jGI6
bb:account of	>KNb
bb:account on	a,@J
bb:account to	a;AN
bb:account up	a@EO
bb:account was	<LNe
bb:account will	?Xa7
bb:account £	aON@
bb:ach deposit	=NOd
bb:actual read	IHIa
bb:add it	eHI:
bb:added on	>KOa
bb:added to	I@I]
bb:admitt :	GEJa
bb:af op	BaEA
bb:after #	@>Di
bb:after your	:FFa
bb:again by	?GSa
bb:again from	BH;g
bb:again on	[1(W
bb:agm :	@MHa
bb:agm on	ZB@O
bb:agreement come	IeJ;
bb:agreement dated	E@If
bb:agreement for	DeJ<
bb:agreement is	DCIg
bb:agreement made	LH@e
bb:agreement sign	=EJg
bb:agreement you	3[EP
bb:aid course	DEKa
bb:all on	?FHd
bb:allow until	<=Dh
bb:along with	SH<S
bb:also bis	fC><
bb:am on	BTaB
bb:am {x}	]/WF
bb:amount :	>KNc
bb:amount due	[C=J
bb:amount will	?MKb
bb:an end	7[;N
bb:an extra	]@U>
bb:and #	6;Ep
bb:and a	65Pi
bb:and come	ZaC=
bb:and confidential	C>?b
bb:and coverage	MbF?
bb:and end	GiJ6
bb:and ending	<kM5
bb:and ends	EbM@
bb:and file	BL?b
bb:and from	>RFU
bb:and has	eNM<
bb:and i	[=FJ
bb:and is	o?Z0
bb:and it	P>?_
bb:and it's	PbE<
bb:and let	6MiC
bb:and must	G?A_
bb:and no	iEC8
bb:and now	7h?T
bb:and on	iPE2
bb:and pay	t<;2
bb:and post	?FdA
bb:and reopen	DEHd
bb:and return	?FSS
bb:and runs	JeK;
bb:and send	4:t,
bb:and should	M:;b
bb:and the	Wba,
bb:and time	FIHa
bb:and two	<>S_
bb:and we'll	V=a6
bb:and will	%T=m
bb:and you	WA>R
bb:and your	R5XX
bb:and £	gLN9
bb:annual meet	:G4n
bb:another #	@WAY
bb:any branch	S?UL
bb:any day	O<8_
bb:any time	Y7SM
bb:anyth not	TY<H
bb:appeal by	=FPW
bb:appear on	8GEh
bb:appli from	G5Kl
bb:appli until	=h?>
bb:apply by	=BAf
bb:apply to	CADc
bb:appointment #	AaLA
bb:apr #	=@Df
bb:aprè le	=gB:
bb:are #	aDEF
bb:are cover	@WER
bb:are due	L3[M
bb:are in	>I8c
bb:are made	@OGa
bb:are off	CKDb
bb:are on	1P^K
bb:are open	=>^J
bb:are over	ZYJ=
bb:are those	R?HZ
bb:are to	<?Z^
bb:are up	HpC/
bb:arrear by	gIB7
bb:arriv by	P>HW
bb:arriv on	6@Jo
bb:arrive by	O,JX
bb:arrive à	;b@E
bb:as a	Jr[)
bb:as at	22Dy
bb:as far	AgG9
bb:as from	8YIL
bb:as of	/5F~
bb:as on	C=Jg
bb:as you	9ZGV
bb:ask for	P;b>
bb:ask us	EKaA
bb:asked for	U65T
bb:asked to	Ga@V
bb:asked you	7MMi
bb:at #	WqV)
bb:at :	FGCe
bb:at any	U:^A
bb:at close	9^IJ
bb:at it	<FZW
bb:at least	?VKX
bb:at midnight	L_@B
bb:at mine	@E_E
bb:at noon	aH2L
bb:at number	@QHV
bb:at our	2XMX
bb:at the	eCX;
bb:at your	AGCa
bb:auction on	>DEh
bb:automatic top	T<JS
bb:automatically on	V;KT
bb:available from	E2Eo
bb:available through	WaL6
bb:available until	@DEa
bb:avez jusqu'au	V@V8
bb:avise ante	<Bd>
bb:away from	1BIm
bb:b #	KGg7
bb:b .	;eC?
bb:b :	aE=J
bb:b exp	EkI4
bb:baby is	7C4n
bb:back :	9GZX
bb:back at	4[[A
bb:back by	A0ZW
bb:back for	Kc<B
bb:back in	VM[?
bb:back of	_C?E
bb:back on	]<HH
bb:back the	?6jC
bb:back to	<AaR
bb:back up	9LDg
bb:back with	<DZO
bb:balanc payment	aNN@
bb:balance #	S?@T
bb:balance as	=GNg
bb:balance at	1DJq
bb:balance due	jF?7
bb:balance is	bJN?
bb:balance on	#?I~
bb:balance transfer	@mN4
bb:balance was	@OOa
bb:bank account	G[;S
bb:bank holiday	^@CI
bb:bank it	pKC0
bb:bank on	m7A;
bb:bank transfer	C=?f
bb:bank will	r9H1
bb:bank within	8L_W
bb:based on	K@Ka
bb:be able	NZ7K
bb:be added	I>E^
bb:be asked	aFFB
bb:be at	DQ7[
bb:be back	K1Ma
bb:be bill	j=N8
bb:be by	aG@D
bb:be cancell	DiM6
bb:be charg	v%@4
bb:be clear	mA?3
bb:be clos	2GDa
bb:be collect	G=7d
bb:be credit	I8Ca
bb:be debit	a>HD
bb:be deliver	@FZN
bb:be draft	?LNb
bb:be drawn	aDLA
bb:be exercis	EBHc
bb:be finish	9=@j
bb:be for	H=Oc
bb:be given	fF>>
bb:be grateful	dIF=
bb:be hand	=>aY
bb:be heard	HBKa
bb:be held	:F]O
bb:be here	cB@C
bb:be honour	_MB<
bb:be in	XM"Z
bb:be includ	3CLm
bb:be left	W;IT
bb:be lodg	X0d2
bb:be made	R<IS
bb:be mail	6=>p
bb:be off	3V9a
bb:be on	:;mE
bb:be out	0^2U
bb:be paid	g"2N
bb:be post	?>Fi
bb:be postmark	cHI?
bb:be ready	:<aL
bb:be receiv	e7O=
bb:be refund	=FKe
bb:be releas	=HLd
bb:be renew	8aBK
bb:be replac	AaAD
bb:be return	8@aP
bb:be sent	?;[W
bb:be settl	e:4C
bb:be shut	<;Ji
bb:be sold	BDEa
bb:be spent	7f?B
bb:be submitt	G;f6
bb:be taken	^9KK
bb:be there	KG=[
bb:be transferr	E@Da
bb:be used	,g3J
bb:be with	E'Ma
bb:bedrag staat	:JKd
bb:bedrag uiterlijk	bIE=
bb:bedrag vóór	fE;:
bb:been due	>;El
bb:been on	F8Ck
bb:been paid	VCa;
bb:been receiv	mKB3
bb:before #	aHZ8
bb:before christma	=EEc
bb:before i	fHH:
bb:before it	;A?j
bb:before the	s."?
bb:before then	iJD8
bb:before we	^<OE
bb:before you	v001
bb:befristet bis	=U5T
bb:began on	C<Cf
bb:begin :	G?Kc
bb:begin on	/MBi
bb:beginn balance	=MOc
bb:beginnt am	D>Ec
bb:behandlung vom	IGNa
bb:below by	aIV9
bb:best before	?J>]
bb:bestätigen wir	K@Ia
bb:betalen vóór	a?=C
bb:betrag bis	]D=I
bb:between #	ABFe
bb:between {x}	@@Dn
bb:bill :	EFGa
bb:bill around	CDKc
bb:bill by	a@@K
bb:bill cycle	<DLg
bb:bill date	@OBa
bb:bill dt	@KLb
bb:bill due	;JEg
bb:bill for	BDLf
bb:bill is	4@Il
bb:bill period	1@Il
bb:bill to	s;F/
bb:birth :	IEKc
bb:birth date	EBGa
bb:bis :	b:/R
bb:bis spätesten	HZ8W
bb:bis zum	OMa@
bb:bite #	eJL<
bb:bitte bis	Q2i-
bb:bitte zahlen	fF:A
bb:bitte überweisen	bH@A
bb:bitten um	O<^9
bb:bizdate :	FFIa
bb:blood cell	GEHa
bb:blood test	C?d=
bb:book #	B=Dm
bb:book :	?:=m
bb:book a	D=;j
bb:book before	,:1{
bb:book by	#c<a
bb:book day	DFAd
bb:book for	M.XV
bb:book in	A<i>
bb:book on	n697
bb:book with	>];X
bb:book your	F@_I
bb:born on	DGMb
bb:bought on	BGOa
bb:box #	7Q:^
bb:box is	=jH7
bb:branch by	TJX=
bb:bring it	=EaU
bb:bring this	L;8h
bb:brought forward	CKGd
bb:buchen wir	bIN>
bb:bus pass	?aI@
bb:but only	<_Y@
bb:by #	SQj&
bb:by :	n.IC
bb:by bank	A@Ad
bb:by card	7>Cl
bb:by close	]9AJ
bb:by direct	QK>S
bb:by fri	aGCE
bb:by half	eJE;
bb:by monday	Rg75
bb:by our	aFEC
bb:by paying	oC=0
bb:by phone	kK<5
bb:by post	@DRW
bb:by sat	jLA6
bb:by saturday	cFK<
bb:by sunday	aLJ?
bb:by telephone	H??a
bb:by that	?KaJ
bb:by the	aG6L
bb:by thursday	G_H@
bb:by us	6F;i
bb:by wednesday	^UI8
bb:by you	}0/*
bb:by your	9DJi
bb:by {x}	@.Ij
bb:c #	VQ7K
bb:cad account	CJNa
bb:caduca el	-b<J
bb:call for	[[=B
bb:call on	Q?ZK
bb:call us	8Xh2
bb:came on	CJKa
bb:can ask	FCc<
bb:can be	;TIY
bb:can do	49Sa
bb:can give	XK>W
bb:can go	BaGO
bb:can have	>:Ah
bb:can hold	d88K
bb:can only	5VYM
bb:can u	eKC9
bb:can vote	>HCd
bb:can you	YYV+
bb:can't be	7q91
bb:canada by	=c@?
bb:cancel by	@ZT7
bb:cancell with	LaM@
bb:cannot pay	aMH?
bb:car park	JCCa
bb:card #	a3Ha
bb:card :	5hC>
bb:card again	a<FH
bb:card and	CKFa
bb:card by	F'Jb
bb:card expir	>YDJ
bb:card from	<QIV
bb:card in	>IK^
bb:card is	CcCI
bb:card on	a.CO
bb:card payment	eBF=
bb:card runs	BfO>
bb:card says	<]FG
bb:card until	;a=I
bb:card valid	HjG5
bb:card will	jNN3
bb:card you	5S^J
bb:care of	[B@L
bb:cargará en	a>EH
bb:cargo :	PB@U
bb:carri on	ZT9H
bb:carri out	@GC^
bb:carte de	?W:S
bb:cash on	9ILf
bb:cash or	gEE:
bb:cashier :	GD@g
bb:ceas to	FgH8
bb:cease on	<[FI
bb:cease to	7u<)
bb:certificate for	@YEK
bb:certificate is	Eb<D
bb:certificate laps	IcF=
bb:certificate valid	JlI4
bb:certificate will	?C=c
bb:cette somme	W>>P
bb:chang on	YZH>
bb:chang to	;4?o
bb:change due	DHd;
bb:change on	AJ<h
bb:charg due	hOM8
bb:charg for	:GJc
bb:charg from	=IMd
bb:charg on	d:JA
bb:charg to	Y/JN
bb:charg {x}	FBMa
bb:charge for	7=Fm
bb:charge of	9:>m
bb:charge the	gCJ:
bb:charge {x}	=COi
bb:check #	eJN<
bb:check $	<INf
bb:check at	cJ@@
bb:check by	p>@/
bb:check date	<>Jj
bb:check for	8=>n
bb:check in	J;@i
bb:check on	j<G;
bb:check out	4WAQ
bb:check up	76^U
bb:check will	9BGi
bb:chk #	FFDc
bb:choir is	;Q@[
bb:choose a	>;^L
bb:christma :	?ECb
bb:christma do	7IFj
bb:claim for	>N[I
bb:claim of	?HJe
bb:claim process	K?Ha
bb:clas #	8j@9
bb:clas teacher	B=]K
bb:class start	FBEc
bb:clear by	x7/2
bb:clear fund	eCJ>
bb:clear it	UDX>
bb:clear on	9DDk
bb:clear the	ZF]1
bb:clerk by	dJ8V
bb:clos :	:??v
bb:clos for	L90h
bb:clos from	EBIb
bb:clos its	g9C?
bb:clos on	9fKG
bb:clos to	X3;a
bb:close of	WW6F
bb:close on	ASh<
bb:co #	?]EG
bb:coach leav	9FGi
bb:code #	D@aB
bb:collect :	8G?l
bb:collect from	<;@m
bb:collect it	7EcX
bb:collect on	fCC>
bb:collect the	eJY6
bb:collect this	gLE7
bb:collect your	5C[a
bb:collection plann	;LKe
bb:come and	6WNa
bb:come back	TV>I
bb:come by	c@-Y
bb:come down	Y6IU
bb:come for	M;JY
bb:come home	aE?F
bb:come in	XB>R
bb:come off	Ql58
bb:come on	"+Wa
bb:come out	aA?J
bb:come to	7^QH
bb:coming up	e[G6
bb:commenc on	<ELa
bb:commenc {x}	FgN8
bb:commence on	:BJh
bb:complet by	:b>N
bb:completion is	AKLb
bb:compte le	[C<I
bb:concert is	:IHg
bb:conclud on	7l?8
bb:confidentiality agreement	IFLa
bb:confirm by	A>_M
bb:confirm that	=@Dh
bb:confirm your	7<Ke
bb:constaté le	=IIe
bb:content will	@LNa
bb:contract clos	CbE@
bb:contract end	?aM@
bb:contract is	>kD9
bb:contract with	A=Ee
bb:contrôle technique	Aa>B
bb:cough up	dIL=
bb:could be	hA>;
bb:could i	fMH;
bb:could you	f>7F
bb:county on	?HEc
bb:coupon expir	C?Ia
bb:coupée le	JDGa
bb:course is	I<Ge
bb:court fee	BG7b
bb:court on	74aT
bb:cover begin	K?Ka
bb:cover from	<AFe
bb:cover start	J8Ji
bb:cover stop	EfK;
bb:cover to	=mA5
bb:cover will	IaKA
bb:cover you	;EB_
bb:cover {x}	@]NH
bb:coverage begin	L@Lb
bb:coverage information	MbF?
bb:credit card	U8GU
bb:credit on	9CKj
bb:credit to	P9<[
bb:crown court	C;YP
bb:cs #	BFHh
bb:cuenta el	X@FK
bb:current charg	dON<
bb:current month	@DMf
bb:current until	IfG;
bb:cut off	h<@=
bb:d #	6a:F
bb:d .	>JJa
bb:d o	A:Hi
bb:d'ici au	e@E<
bb:dagteken :	@AEd
bb:daily until	H9:f
bb:das geld	V7FR
bb:das guthaben	?JMa
bb:date and	EGHd
bb:date by	g?F;
bb:date de	=;Al
bb:date description	8HKj
bb:date due	{.T"
bb:date filed	CCEc
bb:date for	vR>&
bb:date is	0P=a
bb:date issu	EALf
bb:date limite	l6E5
bb:date mail	@=Hg
bb:date of	3QJa
bb:date on	;]CG
bb:date prepar	H@Ja
bb:date s	6^CI
bb:date term	@=Mf
bb:date time	BIKc
bb:date transaction	?LMc
bb:date without	dIL<
bb:date {x}	hbK/
bb:dated :	:9?n
bb:dated as	HCJc
bb:datum :	C=Bh
bb:day :	"M*k
bb:day after	[7EV
bb:day at	A@:g
bb:day before	g<7H
bb:day for	bId,
bb:day from	HHGa
bb:day is	Ke6A
bb:day of	2a1N
bb:day on	;?aR
bb:day to	fE[3
bb:day up	W@AV
bb:day with	;G9d
bb:day you	>VES
bb:days :	j?E:
bb:days ahead	aA?L
bb:days and	:_TO
bb:days before	W<BS
bb:days by	;LKe
bb:days of	VM1Q
bb:days so	N=A[
bb:dc #	aMH@
bb:de #	aD4K
bb:de $	k=I7
bb:de cargo	UA>P
bb:de emisión	?A>c
bb:de facturación	@EFd
bb:de la	H[3P
bb:de nacimiento	DECd
bb:de nous	HU[;
bb:de pago	d@B>
bb:de paiement	aCIB
bb:de validité	<g<<
bb:deadline :	QC]>
bb:deal on	;>Kf
bb:deal with	G@Fd
bb:dear sir	E;Jd
bb:dear tenant	W@RM
bb:debit balance	=JKd
bb:debit card	HdM<
bb:debit on	a>?H
bb:debit order	iFJ7
bb:deduct from	pEM0
bb:deduction date	eFK<
bb:del #	L@a@
bb:del {x}	K:_I
bb:delinquent after	f7G>
bb:delinquent if	gHF6
bb:deliver by	@EQW
bb:deliver on	BBe@
bb:delivery on	C?Gc
bb:den rechnungsbetrag	aMI?
bb:depart date	HDLa
bb:deposit back	:KDg
bb:deposit date	9FMh
bb:deposit of	S>=S
bb:deposit on	<GMf
bb:der betrag	a=>D
bb:der rechnungsbetrag	>GCd
bb:description amount	ALMa
bb:detail about	MbF?
bb:detail by	;Za:
bb:dies on	Lf:;
bb:direct debit	G8O^
bb:direct deposit	7LKh
bb:disappear on	4bZ>
bb:discharg :	ECDd
bb:discharg by	e@B9
bb:discharge :	FFHa
bb:discharge date	9?Ej
bb:disregard the	=JIa
bb:do it	9=^V
bb:do not	<?Y[
bb:do on	fA@<
bb:do so	^]R*
bb:do the	9YPQ
bb:dob :	@;Cl
bb:doc no	<HMh
bb:done :	Z8EX
bb:done by	O4[O
bb:done on	2j>@
bb:door #	<DHe
bb:door by	aD>M
bb:door is	A6Kj
bb:door on	B?Kd
bb:dose #	=C^I
bb:down as	HaLA
bb:down for	b7FI
bb:down on	2[EQ
bb:draft on	?LNb
bb:draw is	:IEj
bb:drop in	?K7i
bb:drop it	O=YL
bb:drop off	K^;L
bb:du #	8BIl
bb:du {x}	IU>P
bb:due #	hIK7
bb:due :	P[W;
bb:due after	gAJ=
bb:due around	@<9g
bb:due at	b<9M
bb:due back	1=l=
bb:due before	<h%S
bb:due by	Ja?Q
bb:due date	z"<2
bb:due dt	aB;E
bb:due for	=UHV
bb:due in	>8Ob
bb:due no	Ea:S
bb:due on	P"VX
bb:due the	jIF5
bb:due to	"V+x
bb:e #	BDIc
bb:e .	_P@@
bb:e f	X9CV
bb:e mail	3YVS
bb:each month	;?Li
bb:each to	]G=I
bb:early bird	=CGc
bb:early on	;BLd
bb:ee ee	EFBc
bb:effect from	8XDP
bb:effect on	;aFP
bb:effective :	E>Ij
bb:effective date	a"HQ
bb:effective from	G:Mg
bb:effective {x}	JuJ+
bb:einlösbar bis	;a<H
bb:el importe	]>:L
bb:el recibo	BCKa
bb:electoral roll	GC?e
bb:empiezan el	FBBa
bb:employment :	EBJd
bb:en la	A;YS
bb:en su	]<DH
bb:en vigor	=M<[
bb:end :	<LEY
bb:end date	.s?0
bb:end of	h^81
bb:end on	BX>O
bb:ended on	;/=q
bb:endet am	4U3U
bb:endet somit	@gI9
bb:ending at	DgM9
bb:ending balance	?HOd
bb:ending on	DaMB
bb:ends :	EQ>S
bb:ends at	>X;O
bb:ends on	"a.Q
bb:entitl to	?=Me
bb:entre le	9@VX
bb:entro il	ZU]*
bb:envelope by	_JS<
bb:erfolgt bis	@GHa
bb:erlischt am	BgE8
bb:est valable	HaG@
bb:estimat delivery	E=>d
bb:et le	Q?WL
bb:eur #	aJGC
bb:even with	DZ=R
bb:every day	DFKa
bb:exam :	IEf=
bb:exam is	5C9l
bb:examination :	JEIa
bb:example is	HhG5
bb:exchange rate	>5Ej
bb:exigible le	c;GA
bb:exp .	9Q@U
bb:expect it	EC=a
bb:expect to	-27v
bb:expens claim	@NMa
bb:expir #	6aEH
bb:expir :	X]<<
bb:expir at	8aMF
bb:expir end	HaN?
bb:expir on	"g4G
bb:expiration :	Am=5
bb:expiration date	8e>@
bb:expire le	DM=X
bb:expire on	+Ya@
bb:expiry :	8G6_
bb:expiry date	5~>#
bb:expiry of	FhL8
bb:extraction on	EFKa
bb:eye test	J@[O
bb:facturación :	@EFd
bb:facture n	AGLc
bb:factuur #	CELc
bb:faire parvenir	eE@?
bb:fait à	>99k
bb:fall away	5^LP
bb:fall due	nM62
bb:fall on	a-?G
bb:far as	AgG9
bb:fare #	U?LX
bb:february and	;_GJ
bb:fecha límite	iFF5
bb:fee due	4@<l
bb:fee for	>BCf
bb:fee from	RE?W
bb:fee letter	<MNd
bb:fee must	hGA7
bb:fee period	9EMk
bb:fees on	Y?IJ
bb:fell due	@7<f
bb:file #	?EIa
bb:file :	;HH^
bb:file form	UC=P
bb:filed :	CCEc
bb:fill in	CHe:
bb:fill on	8JNh
bb:fin le	6V6R
bb:final balance	eGE;
bb:final bill	;IGe
bb:final date	kCJ5
bb:final day	BX9Q
bb:final instalment	P<GW
bb:financial year	CBLa
bb:finanzreport nr	CCLd
bb:findet am	BFBc
bb:fine of	hDB9
bb:finish by	5*6w
bb:finish on	=n;9
bb:first aid	>IEa
bb:first collection	kLM4
bb:first day	H,Sa
bb:first lesson	9EaQ
bb:first match	;H;k
bb:first of	iAH;
bb:first one	dG?B
bb:first payment	??Be
bb:first register	?CFb
bb:first time	V<IU
bb:fixed for	DADg
bb:fixed term	EbIA
bb:fixed until	<SGR
bb:flat #	;LC^
bb:flat on	9GMg
bb:flower rota	FJa?
bb:flu clinic	HLg:
bb:fly home	A6aN
bb:fly on	<8Bj
bb:follow by	:>8h
bb:for #	;ZQR
bb:for $	=DHi
bb:for :	/Yh;
bb:for all	Z]H<
bb:for an	:DUb
bb:for another	9OCb
bb:for anyone	>EBc
bb:for beginner	IC>d
bb:for by	FA;a
bb:for collection	:YC]
bb:for delivery	9>>f
bb:for detail	MbF?
bb:for fees	aKL@
bb:for four	AC@c
bb:for free	>fW3
bb:for good	aHAD
bb:for his	XH?P
bb:for it	j-*E
bb:for more	CCEa
bb:for new	>,Gs
bb:for one	;OGX
bb:for our	6_AV
bb:for payment	k;>9
bb:for period	IELa
bb:for renewal	8]>K
bb:for service	??Ig
bb:for stay	>:Fg
bb:for that	_>CF
bb:for the	a::W
bb:for this	NJaE
bb:for three	CdI>
bb:for travel	@[JI
bb:for two	9eGD
bb:for until	?X4U
bb:for which	[YF>
bb:for year	=<Lj
bb:for you	>an2
bb:for {x}	[1SM
bb:for £	H<;_
bb:force until	DW@M
bb:force up	@LAZ
bb:forget about	5H@j
bb:form #	QA:V
bb:form back	AMi7
bb:form by	P<UJ
bb:form of	?IHc
bb:form to	;GZM
bb:forward #	DKIc
bb:found on	eHB;
bb:four week	M8WT
bb:free cancellation	E>Fc
bb:free delivery	H6Ki
bb:free entry	6U9T
bb:free for	C;?f
bb:free to	FKFa
bb:free until	Z5SP
bb:fri {x}	JJDa
bb:from #	""ag
bb:from :	?6Jp
bb:from last	@M]F
bb:from monday	8EFk
bb:from sunday	9FGi
bb:from the	3H^[
bb:from us	LR4V
bb:from you	~8V"
bb:from your	|84,
bb:from {x}	?kG;
bb:fuel payment	5EEj
bb:full amount	hGH9
bb:full by	fBC?
bb:full payment	gGL9
bb:fund by	Y:7V
bb:further to	:=Fk
bb:fällig :	6aV7
bb:fällig am	W"_A
bb:fällig zum	IC=[
bb:für die	,WSQ
bb:für sie	?DCb
bb:g #	=UFQ
bb:garden waste	6?>j
bb:gas used	F8Ni
bb:gate on	>=Ej
bb:gave on	GBIc
bb:gave you	XaB?
bb:gave your	>YIP
bb:geb .	EAFc
bb:geboren am	D?Gc
bb:geldig tot	<W>O
bb:get it	V0OQ
bb:get the	aX==
bb:get to	TEU>
bb:get your	L>aC
bb:get £	kJA8
bb:gibt es	>:<i
bb:gift card	4;Dn
bb:gilt bis	9V9V
bb:give it	L;[U
bb:give you	gJ4D
bb:given :	F>Dg
bb:given to	cIB?
bb:go back	397r
bb:go by	UI?V
bb:go into	@KNa
bb:go off	d>L>
bb:go on	UJ;O
bb:go out	YP8K
bb:go to	P4OW
bb:go up	3CGn
bb:goes back	9AAj
bb:goes from	S?JW
bb:goes on	0S;a
bb:goes out	a+GH
bb:goes up	.BHl
bb:gone on	@VBS
bb:good after	:hF?
bb:good for	5eBI
bb:good through	;ZBL
bb:good till	@JGa
bb:good to	8M?[
bb:good until	&Q3Z
bb:good up	:]CJ
bb:goodbye on	6aBN
bb:got your	-ACr
bb:grace period	dG@7
bb:grant for	JdM=
bb:grant on	I=Le
bb:grant to	aaK;
bb:grant up	@XJM
bb:grateful for	bKD?
bb:grateful to	aKGA
bb:green on	<YBV
bb:ground rent	bAIC
bb:guarantee on	<rF/
bb:gültig ab	D6Ik
bb:gültig bis	7Z-P
bb:h #	Z?@R
bb:had been	F9Ki
bb:had the	3CJo
bb:had your	P:=]
bb:half $	oNK1
bb:half price	18?p
bb:half term	G78d
bb:half was	>OLb
bb:half year	a@EC
bb:hall for	8ICh
bb:hall on	=BXW
bb:hand by	WWW6
bb:hand in	E^a6
bb:hand it	FA<e
bb:hand on	a=<O
bb:hand out	R;@]
bb:hand over	U:<[
bb:hand the	dCO5
bb:has been	[9QO
bb:has not	OA?Z
bb:has promis	5FCi
bb:has until	(*Za
bb:hasta el	:PVP
bb:have been	<NE_
bb:have effect	FgF9
bb:have it	E>Ka
bb:have left	:j79
bb:have not	V]>>
bb:have paid	7AIl
bb:have the	9IAg
bb:have this	dIA?
bb:have to	VB]?
bb:have until	tE/4
bb:have you	;WEO
bb:have your	e^X"
bb:haven't had	T@9_
bb:health form	@Gg7
bb:health plan	=TZQ
bb:hear from	Q0aM
bb:hear on	HE?c
bb:heard from	<aBE
bb:heard on	HBKa
bb:heat in	?<Cd
bb:held at	6DEl
bb:held on	9GEj
bb:held until	e5BA
bb:here by	u;4.
bb:het bedrag	d<3B
bb:het openstaande	SE@U
bb:hiermit bestätigen	K@Ia
bb:him by	>CPa
bb:hire :	X<FO
bb:hire date	=aJB
bb:hire of	?fC=
bb:hire £	hKJ4
bb:history :	JCGb
bb:hold for	@fE=
bb:hold good	8:?i
bb:hold it	Z<OL
bb:hold on	@V;Y
bb:hold until	6W5Z
bb:hold with	FbI=
bb:holder's signature	DdA<
bb:holiday year	GANa
bb:home on	_3[B
bb:hope to	XA7S
bb:i do	jEF6
bb:i e	aWC5
bb:i have	kI>=
bb:i will	T7HS
bb:i'd like	aDR=
bb:if it	].?W
bb:if it's	eGI<
bb:if not	cMKA
bb:if paid	a=<E
bb:if receiv	VG[@
bb:if we	W]a-
bb:if you	+HAu
bb:if you'd	TCb6
bb:if your	8?Ia
bb:if £	T:>U
bb:ignore the	0FCo
bb:ihr vertrag	E?Ec
bb:ihre kündigung	<[AP
bb:ihre reiseversicherung	ChE6
bb:ihre zahlung	X:?Q
bb:in #	f]?5
bb:in :	GLJa
bb:in a	]@6T
bb:in advance	jIG7
bb:in and	XEV;
bb:in any	7=Ej
bb:in at	P>aA
bb:in before	[Ha9
bb:in block	?NBZ
bb:in by	r"V-
bb:in for	W:,]
bb:in force	3_/M
bb:in from	EFf;
bb:in full	Q3>Z
bb:in my	CaT7
bb:in on	T*+_
bb:in one	f?B>
bb:in order	@d<>
bb:in our	fA;C
bb:in store	BLBb
bb:in the	Q8gI
bb:in this	=AEc
bb:in three	5FNm
bb:in use	H;Ae
bb:in writ	0_c)
bb:in your	"ZQj
bb:inc .	CDCb
bb:includ in	R@FS
bb:information as	C?Lb
bb:information on	aJL@
bb:information section	MbF?
bb:inspection due	AbM3
bb:inspection on	I@Dd
bb:inspection sticker	McN<
bb:install on	NANa
bb:installment $	gEK;
bb:instalment on	O?KY
bb:instead of	D3Ch
bb:insurance :	@fC=
bb:insurance you	AhK:
bb:insurer must	68:l
bb:interest certificate	I8Kh
bb:interest free	@mI3
bb:interest from	dJL=
bb:interest on	4RJa
bb:interest paid	<=Kg
bb:interest rate	5TLW
bb:interest was	=ILd
bb:into a	^QG?
bb:into the	V3FU
bb:into your	%BB|
bb:inv #	;ILh
bb:invoice #	4F>q
bb:invoice :	T>LW
bb:invoice date	I7C_
bb:invoice number	bIM?
bb:is #	V=AO
bb:is accept	<h8=
bb:is asked	sAG,
bb:is at	=DaG
bb:is available	abK3
bb:is back	EKFb
bb:is being	4KBc
bb:is book	*;Mk
bb:is by	S0c:
bb:is clear	hBD8
bb:is clos	&-/}
bb:is coming	ET>Y
bb:is dated	;eIE
bb:is done	<aBH
bb:is due	YGZ>
bb:is effective	7AFk
bb:is expir	AfN<
bb:is fixed	FIHa
bb:is free	9<@k
bb:is from	>ZIO
bb:is geldig	BU@O
bb:is going	=PKZ
bb:is good	2b:I
bb:is grant	;fI?
bb:is held	f9=@
bb:is in	?M&b
bb:is left	eUF4
bb:is made	V?FU
bb:is need	V,YU
bb:is no	<OFW
bb:is not	-K@j
bb:is now	a2[E
bb:is on	5"Yk
bb:is only	=Z7M
bb:is op	5:aZ
bb:is open	U>ZI
bb:is over	6a4K
bb:is owed	gGH9
bb:is paid	iY?4
bb:is payable	a5?H
bb:is receiv	G?K]
bb:is register	KaF@
bb:is requir	<NBa
bb:is shut	<5@l
bb:is spent	_WF7
bb:is terminat	GaM?
bb:is the	;ZJT
bb:is to	u7.6
bb:is under	?]CI
bb:is until	Xc@7
bb:is up	-r/;
bb:is valid	1V<R
bb:is want	dEI=
bb:is with	QM9X
bb:is your	Do7>
bb:isn't here	aGCD
bb:isn't with	I?XS
bb:issu :	C=Fk
bb:issu by	:S:X
bb:issu on	F,Ku
bb:issue :	;KI_
bb:issue date	*FGm
bb:issue of	<UEQ
bb:ist am	]*4S
bb:ist bis	BWa<
bb:ist fällig	Z^8;
bb:it :	Z^H6
bb:it arriv	gEI6
bb:it at	W];E
bb:it by	S6PQ
bb:it can	7k:A
bb:it come	IbG?
bb:it could	hA>;
bb:it ends	IbL9
bb:it expir	JeH;
bb:it finish	F6Ji
bb:it from	P26a
bb:it has	W_;;
bb:it in	ZZE@
bb:it into	=IW]
bb:it is	bZS0
bb:it isn't	S9TO
bb:it must	^7@O
bb:it no	a:U;
bb:it now	@EK^
bb:it off	aYV*
bb:it open	=WCX
bb:it out	O9UR
bb:it reach	nH:8
bb:it replac	ABHb
bb:it runs	>cL?
bb:it should	O@<[
bb:it so	_IN:
bb:it stop	._GN
bb:it until	L0hG
bb:it up	jI=9
bb:it was	4N@h
bb:it we'll	eGK;
bb:it will	(M9f
bb:it'll be	<6Wa
bb:it's due	P^@F
bb:it's gone	?LB]
bb:it's good	@:Ih
bb:its close	>M?W
bb:its door	7>Hl
bb:its end	FaKB
bb:its final	;?Jh
bb:its natural	EaEA
bb:its term	BeM:
bb:its way	@JL_
bb:join fee	@GHa
bb:judg on	EGDc
bb:junta del	CGJa
bb:jury service	@ZHJ
bb:k #	J;Nf
bb:kaution von	hDK9
bb:keep it	Pa[.
bb:keep the	^U;I
bb:keep your	q8</
bb:keys on	KdD9
bb:kindly make	aLIC
bb:kindly pay	iJG8
bb:kindly remit	bED@
bb:kl #	D@He
bb:know by	*Uf9
bb:ksh #	b<7E
bb:kundennummer #	CAHc
bb:kwh on	CCKa
bb:können sie	8dU4
bb:kündigung vom	J9Hi
bb:l #	K@Me
bb:la cuenta	ZH?M
bb:la devolución	2C8n
bb:la junta	CGJa
bb:landlord has	BBDb
bb:laps if	Ma@K
bb:laps on	.V;W
bb:lapse on	=XEM
bb:las clas	C7Dh
bb:last #	H@@]
bb:last date	tNB+
bb:last day	OaS<
bb:last done	?>Bh
bb:last instalment	4AGp
bb:last look	HAKa
bb:last one	Z?KJ
bb:last pay	<IMd
bb:last payment	+?Ku
bb:last premium	^8HF
bb:last servic	D;Fc
bb:last service	<HI_
bb:last test	F;Hf
bb:last until	2m8;
bb:last updat	B?Ka
bb:last used	F:Ja
bb:last year	^BZ:
bb:late fee	<EIg
bb:latest by	TE_6
bb:le {x}	ObY7
bb:lease expir	MdO<
bb:lease on	CCLa
bb:lease term	:LL[
bb:least #	6a=a
bb:leav on	6CKl
bb:leav the	0RAh
bb:leav us	7:<m
bb:leav your	~>H"
bb:leave canada	Mb@:
bb:leave it	mA=5
bb:leave to	<[DU
bb:leave your	e@F>
bb:left the	<e:B
bb:left your	5@Nm
bb:lesson on	aDHD
bb:let me	@=k=
bb:let the	R<b:
bb:let us	UaE/
bb:let you	5S4_
bb:lets you	GeL9
bb:letter of	6AHm
bb:letzte frist	bAF?
bb:level #	C;>m
bb:library card	MbM>
bb:licence for	6NFY
bb:licence is	IdM=
bb:licence to	AlE5
bb:lieu le	=<SW
bb:like to	aEX?
bb:limite de	aWC?
bb:list for	57YV
bb:loan was	D>Kf
bb:loan xx	DBJb
bb:lodg at	[[66
bb:lodg by	J?g7
bb:lodg with	H=Qa
bb:log in	@CJ_
bb:long as	hG@:
bb:longer be	=RDT
bb:look again	;IaQ
bb:look at	*7_g
bb:look for	PB;Y
bb:look forward	MFaC
bb:look out	H<8a
bb:loopt af	BaEA
bb:loopt tot	?Y7N
bb:lot #	9AJk
bb:lovely you're	JJe;
bb:lump :	AGOa
bb:läuft am	9V;Q
bb:m .	IM?Y
bb:made by	GIbE
bb:made on	L<>_
bb:mail by	8;Od
bb:make a	P@@[
bb:make payment	bJF>
bb:make sure	bKG=
bb:make your	F>XY
bb:manufacturer's guarantee	LAMa
bb:match on	;?Kk
bb:maternity pay	<CJf
bb:matur on	6^?K
bb:maturity date	,gB?
bb:may be	BEaL
bb:me before	eG;A
bb:me by	jLI4
bb:me have	IKa?
bb:me know	>?eJ
bb:me on	:G@g
bb:me your	SBa4
bb:meet :	=I8n
bb:meet itself	EHKa
bb:meet on	aG@D
bb:membership expir	KdM<
bb:merci de	KFc9
bb:met by	L=Ea
bb:meter read	>F:o
bb:mid term	KCHa
bb:midnight of	IeL:
bb:midnight on	M]=F
bb:minimum term	:qL/
bb:minut of	;ACk
bb:mise en	=A?g
bb:mit dem	=aHI
bb:moet uiterlijk	Z;Z;
bb:monday {x}	>KCh
bb:money by	c24L
bb:money in	kH=5
bb:money is	_@BF
bb:money on	aAAB
bb:money should	9X;a
bb:month :	2TJb
bb:month and	HgL9
bb:month commenc	6YKN
bb:month end	^4EO
bb:month ending	@^KD
bb:month free	@IK_
bb:month of	A?Jc
bb:month so	7aFN
bb:month start	fGJ9
bb:month this	KBOa
bb:month to	9>Ij
bb:month until	:<Em
bb:month will	9JOg
bb:morn of	XB@M
bb:mot runs	HiJ5
bb:move in	XD<P
bb:move out	;V6U
bb:move to	U:2b
bb:moved in	GBFa
bb:moved to	>:aK
bb:muss bis	_VI8
bb:must arrive	O?f3
bb:must be	aaV/
bb:must come	UL]7
bb:must decide	<A=e
bb:must end	><Ed
bb:must get	kF?3
bb:must go	>;U]
bb:must have	RhJ"
bb:must leave	=c@?
bb:must not	?MIW
bb:must pay	J>?a
bb:must reach	T2ZC
bb:must receive	iIF9
bb:must refund	XB?O
bb:must tell	@eAE
bb:my account	Wa94
bb:n #	9LB]
bb:nacimiento :	EEDb
bb:name :	:==n
bb:name for	JEb=
bb:name on	^D]<
bb:national insurance	DCLa
bb:nd half	kMI5
bb:nd installment	<LNe
bb:nd payment	eON:
bb:need before	AZ1U
bb:need by	H[Y'
bb:need it	hG<<
bb:need not	-<Et
bb:need the	iZH,
bb:need to	?RWO
bb:net pay	>LNc
bb:new amount	5INj
bb:new car	J?Ja
bb:new card	=>@f
bb:new deal	AbI=
bb:new lease	C=Md
bb:new policy	MdM=
bb:new price	Za>6
bb:new rate	?9Ll
bb:new tariff	D=Je
bb:new year	E1aI
bb:next :	]0a>
bb:next bill	HT:T
bb:next check	,i/S
bb:next clean	@GCb
bb:next draw	IIEb
bb:next due	2:aX
bb:next inspection	3_ME
bb:next meet	->ZU
bb:next meter	CJAe
bb:next payment	S<>R
bb:next read	K@A_
bb:next schedul	=BBk
bb:next service	6[W@
bb:next statement	:FAh
bb:next test	<p.5
bb:nicht bis	aa;3
bb:night of	:;Bl
bb:no .	4K?f
bb:no :	FEGe
bb:no good	<Y[F
bb:no join	@GHa
bb:no later	WKW@
bb:no lesson	?IHc
bb:no longer	9eB?
bb:no payment	2=Gm
bb:noch bis	0RKW
bb:nominat account	<IKd
bb:nomination for	:Ak5
bb:noon on	aU[5
bb:not after	kAG.
bb:not be	.e4W
bb:not been	aADF
bb:not have	H=Ab
bb:not paid	~8?"
bb:not taken	=a?D
bb:noth is	25?p
bb:noth to	4HJm
bb:notic that	LaI=
bb:notice :	<PYR
bb:notice date	>7Jo
bb:notice of	FCKa
bb:notice on	?eF@
bb:notice to	9_<X
bb:nous faire	aHBD
bb:now on	>JMa
bb:now runs	@YIK
bb:nr .	8aGH
bb:number #	ZS=H
bb:number :	'6>z
bb:number and	9;ZY
bb:number by	T@aB
bb:number on	IG:b
bb:nur noch	?T>U
bb:ny #	cML>
bb:o #	?AHi
bb:o b	B:Hh
bb:oa #	EKKa
bb:of #	a<7M
bb:of account	>?Hi
bb:of assessment	DDKa
bb:of birth	GAIk
bb:of busines	QQ>P
bb:of charge	=9aQ
bb:of contract	GhH7
bb:of cover	@VFN
bb:of date	CjL6
bb:of each	L>LZ
bb:of employment	GCKb
bb:of examination	FCGd
bb:of expiry	9wA*
bb:of grace	m=B0
bb:of hire	FCLd
bb:of issue	V:EW
bb:of it	TUV=
bb:of loss	GELa
bb:of membership	9F=_
bb:of one	=COg
bb:of our	87^Z
bb:of registration	>8Ml
bb:of rs	a?CJ
bb:of service	@SER
bb:of ten	?KMb
bb:of term	aIM?
bb:of the	@UVP
bb:of these	VaM:
bb:of this	PX:K
bb:of travel	>aGE
bb:of which	>gI:
bb:of work	C4Lm
bb:of your	cNV:
bb:of {x}	VM?L
bb:of £	C;Ae
bb:of €	BCEb
bb:off a	@=Hd
bb:off for	a;CI
bb:off from	>7Hm
bb:off in	=^>J
bb:off on	Hl-=
bb:off the	8dX=
bb:off to	I:9a
bb:off your	oIE3
bb:offer ends	L;Ke
bb:offer of	H;Jf
bb:offer valid	M?Ka
bb:office :	WF>R
bb:office by	FVi3
bb:office clos	]9/Q
bb:office is	Z28^
bb:office not	aBW9
bb:office of	:B9g
bb:office on	1FBp
bb:office until	a_65
bb:officer by	EHa>
bb:ohne abzug	cDF>
bb:old one	H;Le
bb:old passport	K@La
bb:on #	:FFj
bb:on :	'H%t
bb:on account	dNM;
bb:on anyth	_?AF
bb:on friday	gU<9
bb:on from	>CKg
bb:on it	[Q4O
bb:on loan	@DaG
bb:on monday	P.RW
bb:on new	=;Gh
bb:on our	PZ8G
bb:on sale	?:Ah
bb:on sat	L:aD
bb:on saturday	KHj:
bb:on sunday	YB_?
bb:on the	UVX?
bb:on their	V??R
bb:on this	1^?R
bb:on thur	>IFf
bb:on thursday	G0iD
bb:on till	9U6W
bb:on to	4SVN
bb:on tuesday	N2XR
bb:on until	6MA^
bb:on wednesday	E3n>
bb:on your	?nM;
bb:on {x}	P5T[
bb:once more	CRa=
bb:one by	T@DY
bb:one go	c>?B
bb:one in	>_BM
bb:one on	]?FJ
bb:one year	;UES
bb:online before	aHU8
bb:online by	a<OC
bb:online from	DJ@a
bb:only if	SY]4
bb:only till	@VET
bb:only until	:f>F
bb:only up	=N?X
bb:op on	?FHe
bb:op zaterdag	@F=d
bb:open :	S@H[
bb:open again	FKDa
bb:open balance	2IIq
bb:open date	CIHd
bb:open for	,K8k
bb:open from	Q3]K
bb:open hour	LGAb
bb:open late	8IFi
bb:open on	+7)~
bb:open the	@lH4
bb:open to	c?BA
bb:open until	^7ZE
bb:open {x}	<DbE
bb:openstaande bedrag	SE@U
bb:or about	<?=n
bb:or after	24Ft
bb:or before	cPO7
bb:or by	aC6M
bb:or on	V^J;
bb:or this	BL?b
bb:or transfer	gGA:
bb:order :	9XJX
bb:order before	7;>l
bb:order by	3OJb
bb:order for	JL<a
bb:order of	@JIc
bb:order plac	:?R[
bb:order until	?]<G
bb:order your	ADBb
bb:other driver's	U?;Y
bb:other half	eME;
bb:other party	<GaP
bb:our #	<bLB
bb:our account	mDG4
bb:our client	eBE?
bb:our engineer	HNaB
bb:our invoice	cMM=
bb:our office	:aKS
bb:our reminder	BKHa
bb:our showroom	G>Ld
bb:out :	Cj=8
bb:out at	.TGf
bb:out by	/UUZ
bb:out for	J55b
bb:out in	<:]a
bb:out of	THk8
bb:out on	RZ0J
bb:out to	7V>_
bb:out {x}	W7IT
bb:outside your	@T<R
bb:over #	6]@X
bb:over at	;^ER
bb:over on	%Z8Y
bb:over the	Q@?]
bb:over to	a@=O
bb:owe the	a>CN
bb:owes you	1=?m
bb:p #	6BaR
bb:p a	U:LU
bb:paga hasta	b?BA
bb:page #	";M~
bb:pago :	W>AP
bb:paid $	5MMe
bb:paid :	@KMb
bb:paid at	kEB8
bb:paid back	bGFD
bb:paid before	oJ@2
bb:paid by	X"2Y
bb:paid for	Ob?B
bb:paid on	U)@W
bb:paid out	35Hs
bb:paid the	6AJk
bb:paid to	7X=V
bb:paid until	gUF.
bb:paid up	Xs='
bb:paid with	1@Ir
bb:paid within	qCA0
bb:paid you	O9?Z
bb:paid £	AANe
bb:paid €	=MNd
bb:paint :	^>AP
bb:para el	/<Bt
bb:parent even	6>.w
bb:parish hall	EKAe
bb:part #	C<Ec
bb:part £	eNO;
bb:parte il	;GId
bb:partir del	?BBf
bb:pass is	FiI4
bb:passport expir	EA:c
bb:passport runs	=OBX
bb:past due	eAJ?
bb:patient :	@EHa
bb:pay #	fAE=
bb:pay $	nKM3
bb:pay and	kJE8
bb:pay at	gJ>8
bb:pay before	[44L
bb:pay by	~8)*
bb:pay date	+=Kw
bb:pay for	X_:@
bb:pay in	cFG?
bb:pay increase	<IMd
bb:pay it	IE:_
bb:pay no	iJI8
bb:pay noth	5EKl
bb:pay on	^H@E
bb:pay online	tD;,
bb:pay out	.EKp
bb:pay period	28Kr
bb:pay the	f4-D
bb:pay until	4]F^
bb:pay up	h@K8
bb:pay within	dML<
bb:pay without	bFH;
bb:pay you	"DB~
bb:pay your	a:9M
bb:pay £	rEJ0
bb:payable by	a97M
bb:payable on	a8?F
bb:payable to	"78~
bb:payable with	CCEb
bb:payer pour	aGJ@
bb:paying the	_>8G
bb:payment :	bABA
bb:payment and	MbF?
bb:payment by	uA71
bb:payment date	4FLm
bb:payment due	K8,^
bb:payment is	B2>j
bb:payment must	mE95
bb:payment of	=96j
bb:payment on	M;GW
bb:payment plan	U7CS
bb:payment receiv	(LMv
bb:payment to	<A<i
bb:pays by	[D@J
bb:pays the	4ADj
bb:penalty by	eKD;
bb:pencill in	CK;h
bb:per person	DLKa
bb:period :	8Q?[
bb:period beginn	C:Ij
bb:period cover	?ULQ
bb:period end	;:Nj
bb:period from	IbK@
bb:period is	CeK>
bb:period of	Y_E:
bb:period {x}	0]GM
bb:periodo :	;@Br
bb:periodo de	@EFd
bb:permanent resident	K?La
bb:permit ends	LAKa
bb:permit expir	JaK?
bb:permit for	FbH?
bb:phone by	TG>Z
bb:phone line	=H>]
bb:phone on	DIJa
bb:photo of	<=i8
bb:photograph at	AEh:
bb:piano lesson	a>?L
bb:pick up	H.^W
bb:plac on	?G9h
bb:place at	DCGa
bb:place on	1>Er
bb:plan by	a;]>
bb:plan end	CeI;
bb:plan ends	IhJ9
bb:plan for	Dha2
bb:plan is	8aLG
bb:plan of	aEOB
bb:plan on	aHJC
bb:plann for	Z8)T
bb:please by	HbE8
bb:please clear	DIa=
bb:please collect	@HaA
bb:please do	d?H=
bb:please let	WDR8
bb:please pay	~E="
bb:please remit	bDBA
bb:please send	b?JD
bb:please settle	bBAE
bb:please sign	>FUR
bb:please tell	@Fg;
bb:please transfer	gA?<
bb:plot #	DS=Y
bb:pls pay	fLM;
bb:po box	>SAU
bb:policy effective	A-Kx
bb:policy expir	OaK?
bb:policy inception	@:Bg
bb:policy number	N;Jh
bb:policy period	=o@5
bb:poll day	DD?_
bb:pop round	@F[L
bb:pos :	CEJc
bb:post by	P<<Y
bb:post dated	lMM4
bb:post it	>Hg=
bb:post on	ECGd
bb:post the	VI7^
bb:post to	BEDc
bb:postmark by	hGD8
bb:pour le	W5a9
bb:premis on	9f>B
bb:premium of	j@I7
bb:prend fin	>[?J
bb:prepaid card	=GHd
bb:present cover	HgO9
bb:previou balance	;NNc
bb:previou inspection	JEHa
bb:pric valid	M;Mf
bb:price good	E;Me
bb:price held	9DLf
bb:price is	hCD@
bb:price until	4UB_
bb:print :	IA=g
bb:print date	9DEj
bb:print on	bGG@
bb:prior read	dON<
bb:prior to	DHLa
bb:pro is	<WLO
bb:prochain relevé	9A:h
bb:promis for	]A>I
bb:promis to	8@Bj
bb:promoción válida	ABGc
bb:proof of	:<k5
bb:protect you	DdI=
bb:protection is	?XLO
bb:provid the	cLN=
bb:prélevé le	fEJ:
bb:prélèvement le	J@F[
bb:prélèvement à	cGK<
bb:public on	@FGb
bb:purchase date	<=Kf
bb:put it	YF=Q
bb:période du	B;Lh
bb:quarter to	X@>R
bb:r #	a,0N
bb:rabi #	=4aF
bb:ran out	C;Ie
bb:rata entro	aFE?
bb:rate #	dHJ>
bb:rate of	;RJY
bb:rate on	8jH:
bb:rate shown	?;Hf
bb:re :	<>?j
bb:reach the	QHa<
bb:reach us	g4V3
bb:reach you	&06|
bb:reach your	/ECq
bb:read by	CBd?
bb:read date	CFMc
bb:read on	:ECl
bb:ready by	<9<i
bb:ready for	<GbI
bb:ready from	EGLa
bb:receipt :	FGCa
bb:receiv $	<OOd
bb:receiv :	CLJb
bb:receiv by	a5c4
bb:receiv from	>KLe
bb:receiv £	>OOb
bb:receive it	gFA@
bb:receive the	?HLd
bb:rechnungsdatum :	@ACc
bb:record date	:?Eh
bb:record up	K@Ka
bb:redeem by	79>k
bb:ref :	=;El
bb:refer to	ICLa
bb:reflect in	dKH<
bb:refund to	6DJi
bb:register by	?>l4
bb:register on	G@Cc
bb:register through	LbG=
bb:registration as	GaK?
bb:registration expir	>WLL
bb:releas on	I>F]
bb:relevé de	>@>d
bb:remit by	fCA9
bb:ren #	>WEO
bb:rendez vous	8G@k
bb:renew automatically	@9Mj
bb:renew by	4k/C
bb:renew on	X7D_
bb:renew so	;PKU
bb:renew your	<LDa
bb:renewal date	<iE8
bb:renewal notice	M4Kk
bb:renewal on	7a@L
bb:rent $	aON@
bb:rent for	8GGh
bb:rent is	S@DU
bb:rent of	BFIa
bb:rent to	dVC9
bb:reopen on	ADDf
bb:repay your	aADC
bb:replac the	>BGd
bb:reply by	6<Gc
bb:reply to	7;>h
bb:report date	JHJa
bb:report on	;?Bm
bb:report period	N?Mb
bb:report to	;9aS
bb:request on	LH=i
bb:requir by	Te8/
bb:requir to	;X5[
bb:resident park	CT=U
bb:resolv on	<IKf
bb:rest by	[K?N
bb:rest on	1VDY
bb:retir on	D>Gc
bb:return :	;>P[
bb:return by	DBe>
bb:return for	::V_
bb:return is	=GZO
bb:return it	@JRY
bb:return or	BL?b
bb:return the	=HXN
bb:return to	48hP
bb:review your	D:Hg
bb:ridgefield washington	=eK=
bb:right to	7IYN
bb:rijbewij is	GiD4
bb:ring us	8Aj7
bb:road clos	E9Eg
bb:road is	@ED_
bb:road tax	Nh:;
bb:roll :	@@aJ
bb:room #	8AFh
bb:room from	D@<j
bb:round on	I>UU
bb:row f	a?@K
bb:royalty statement	?FEf
bb:rs #	P<1Z
bb:rs .	o;Y/
bb:rt #	A@Gg
bb:run of	7JLi
bb:run out	Xf=-
bb:runs from	@6Jl
bb:runs on	a6EU
bb:runs out	Dz;*
bb:runs to	,J1a
bb:runs until	5C3c
bb:runs up	?FF]
bb:régler avant	]<<K
bb:s $	g:D>
bb:s :	9ZEL
bb:safe deposit	;eE@
bb:safety certificate	LaL>
bb:sail on	:?Ci
bb:salary on	W:HP
bb:sale of	G@Ma
bb:salt road	DJGb
bb:same day	IT^;
bb:sans règlement	hEJ8
bb:sat {x}	E?>f
bb:saving account	Z@IK
bb:saving on	?EHe
bb:saw you	H?Jb
bb:say so	:Dh?
bb:scaffold goes	ABKc
bb:schedul for	R?AX
bb:schedul read	?DFg
bb:school by	=>fD
bb:school clos	CBDc
bb:school office	cGL6
bb:scrutineer by	CEb?
bb:se cargará	a>EH
bb:se tiendra	HCHa
bb:season on	5M>]
bb:season open	<E@e
bb:second on	cLM>
bb:second payment	jNM4
bb:secretary by	PHa;
bb:section #	H>Lb
bb:section for	MbF?
bb:see it	K?Da
bb:see you	:E2l
bb:seen on	CGKa
bb:seit dem	D=Hd
bb:send a	KaY7
bb:send back	=Ei:
bb:send by	J55a
bb:send in	aCY=
bb:send it	P@FZ
bb:send me	SBa4
bb:send the	[E[7
bb:send us	S=b*
bb:send you	6KLj
bb:send your	6?>j
bb:sent by	=HDc
bb:sent out	KAKb
bb:sent to	W?TJ
bb:sera fermée	@FIa
bb:sera prélevé	lDG2
bb:sera versé	>GKb
bb:serv by	G@@e
bb:service :	>U:S
bb:service charge	R9I^
bb:service date	)b;G
bb:service due	6gN;
bb:service from	H=Mf
bb:service period	E7Ll
bb:será el	8S>V
bb:session #	?;f?
bb:set up	S5<a
bb:settl at	b=>E
bb:settl before	fJD:
bb:settl by	k>?6
bb:settle by	^=>I
bb:settle up	g>B=
bb:settle your	hCI7
bb:settlement date	dGK<
bb:shall be	>T8^
bb:shall commence	ADMb
bb:share of	IB>a
bb:sheet #	;HHf
bb:shop by	TdA+
bb:shop for	aABD
bb:shop until	<EBc
bb:should arrive	L<:^
bb:should come	Z=CX
bb:should have	8D9l
bb:should reach	2;aa
bb:should see	<HKd
bb:should the	]^=1
bb:show on	S?HW
bb:shown are	?9Gg
bb:shut at	aF@B
bb:shut from	GHKa
bb:shut to	EBGd
bb:si no	7=ZU
bb:sich bitte	@GaA
bb:sie am	T/9]
bb:sie bis	/HaV
bb:sie den	c?Y1
bb:sie sich	A@aE
bb:sie sind	D@Cb
bb:sie spätesten	hFF9
bb:sie uns	MVU<
bb:sign and	@E^F
bb:sign before	A=TY
bb:sign by	6@[X
bb:sign on	T6BY
bb:sign the	CKa@
bb:sign up	253t
bb:since {x}	FcM>
bb:six month	99aQ
bb:slip back	?Eg;
bb:slot on	CFBb
bb:small busines	@LLd
bb:so before	aAQ8
bb:so by	E3aN
bb:so is	KP^8
bb:so it	l@96
bb:so look	5GBk
bb:so on	;aEI
bb:so that	T@ZD
bb:so the	RJ5S
bb:so we	T_P7
bb:so your	0P@f
bb:son terme	IaJ?
bb:sort it	lF@6
bb:spare part	9EDe
bb:spend it	2dJJ
bb:spent on	_WF7
bb:spätesten zum	aLI@
bb:st dose	=E_H
bb:staat uiterlijk	>JHc
bb:stand order	P>TP
bb:start :	C9Bo
bb:start again	QB9W
bb:start date	1E;h
bb:start from	=aJK
bb:start of	G;Hc
bb:start on	FJ4_
bb:start with	aGI@
bb:start your	AHGd
bb:start {x}	HoF4
bb:statement clos	DBIh
bb:statement date	5EGq
bb:statement ending	D:Ff
bb:statement for	B;Lf
bb:statement is	DGKc
bb:statement period	K8Ki
bb:statement to	H;Di
bb:statement will	?FKa
bb:statement {x}	BFKd
bb:stay date	LaN@
bb:stay on	W9DZ
bb:stay up	C9Eh
bb:still be	8ORQ
bb:still unpaid	mEF2
bb:stop on	Dh.B
bb:stop work	7g??
bb:street on	FEDd
bb:strike on	HAHa
bb:student account	AFKa
bb:su contrato	=iB5
bb:su cuenta	X@FK
bb:su póliza	;P@[
bb:su tarjeta	TbD7
bb:suite à	9BHi
bb:sum must	bNG?
bb:sum not	eFB=
bb:summon to	AGGd
bb:sur votre	O6UP
bb:switch off	=SJT
bb:switch to	8;YU
bb:table for	=AaE
bb:take it	V@a;
bb:take place	+8=y
bb:take the	D<=e
bb:take until	?=<g
bb:take your	7a@E
bb:taken away	<FGf
bb:taken by	)^TT
bb:taken from	@FMc
bb:taken off	cJN>
bb:taken on	_25I
bb:taken out	_@NG
bb:tariff finish	M>Ob
bb:tarjeta de	BcF>
bb:tast is	;G>i
bb:tax #	-;Ey
bb:tax expir	K_O@
bb:tax invoice	AEHc
bb:tax of	d7J@
bb:tax on	P^=F
bb:tax return	;@WW
bb:tax year	3)Hy
bb:tell me	>U^?
bb:tell the	2XK[
bb:tell us	*Wn%
bb:tenancy is	BhK9
bb:tenancy start	D>Ic
bb:term and	ChK9
bb:term are	aIM@
bb:term begin	BHIe
bb:term ends	AK=[
bb:term is	;_IH
bb:term of	;CEa
bb:term on	8lJ6
bb:term start	IEFa
bb:term {x}	K@Kb
bb:termina el	SV=G
bb:termina il	>@Bb
bb:terminat on	7^?I
bb:terminate on	@hC;
bb:test :	@:Y]
bb:test due	>][/
bb:test from	F>Fa
bb:test on	A9<n
bb:th ave	K3Mm
bb:th st	?HNc
bb:than #	><U_
bb:than the	bLD?
bb:thank for	3CAr
bb:thank you	U=BR
bb:that by	aKDE
bb:that come	EjN7
bb:that fell	;E?f
bb:that is	VIa>
bb:that it	gFP8
bb:that make	=R:[
bb:that mean	SC[;
bb:that take	_@@G
bb:that the	;3@u
bb:that you	^a8=
bb:that your	=^?K
bb:the #	WD+S
bb:the $	GD?c
bb:the account	g>C=
bb:the agm	N<7a
bb:the agreement	6?It
bb:the airline	CDAa
bb:the annual	8HaM
bb:the arrear	cIB=
bb:the assessment	aIIB
bb:the baby	TD>R
bb:the back	bEP>
bb:the balance	aBCE
bb:the ballot	;@<j
bb:the bank	S.PQ
bb:the blood	GGc?
bb:the board	6=aP
bb:the boiler	75Cl
bb:the book	_8c8
bb:the box	:D]a
bb:the car	RW?I
bb:the cash	>:;m
bb:the claim	BGd=
bb:the clas	@BQ[
bb:the clerk	TG6_
bb:the close	ZS@G
bb:the clubhouse	S>CW
bb:the collection	;LKe
bb:the committee	L@YM
bb:the company	DU>Z
bb:the concert	M?1]
bb:the consultation	T>GU
bb:the council	@U9a
bb:the counter	FCbJ
bb:the courier	>EFc
bb:the court	a1DJ
bb:the cover	AaIC
bb:the date	W?;Q
bb:the day	s)O:
bb:the deadline	UA=W
bb:the deposit	_W=@
bb:the desk	PT8V
bb:the difference	YD?K
bb:the draw	>FEf
bb:the driver	WG]<
bb:the election	E;Gf
bb:the embassy	?H=g
bb:the enclos	=DWR
bb:the end	]c?5
bb:the fee	Z;<V
bb:the flat	3]6P
bb:the flood	D<Gg
bb:the follow	=GaN
bb:the form	d<9U
bb:the free	8c=G
bb:the full	[F9L
bb:the garage	XV>H
bb:the gate	2Z6]
bb:the green	>IAg
bb:the half	/JNr
bb:the hall	/:9t
bb:the hear	V5LQ
bb:the heat	b;GD
bb:the hedge	:8Ya
bb:the holiday	Z@8N
bb:the hospice	G@Ee
bb:the house	X4@S
bb:the hut	a?EO
bb:the insurer	8[BY
bb:the issue	>WFM
bb:the judge	aEEC
bb:the keys	KdD9
bb:the last	Og'C
bb:the late	5GFj
bb:the latest	lB89
bb:the lease	>WJP
bb:the library	TS6R
bb:the lift	6ACi
bb:the link	@GV[
bb:the lock	=AaP
bb:the lot	aH@K
bb:the mail	2^1X
bb:the money	uG(4
bb:the month	jD9A
bb:the morn	WA@P
bb:the new	>WNQ
bb:the next	M'/n
bb:the night	6S9]
bb:the notice	S?UN
bb:the offer	=@Eg
bb:the office	N/^E
bb:the old	FR>U
bb:the one	5T8f
bb:the online	XEY7
bb:the open	[59Y
bb:the original	=HZS
bb:the other	_JV?
bb:the panto	K==a
bb:the parish	fT@7
bb:the payment	CC;c
bb:the penalty	aECC
bb:the period	KDAa
bb:the plan	7U<W
bb:the pool	;a9K
bb:the portal	F>aD
bb:the post	3@Pd
bb:the practice	fHB<
bb:the premis	=i@;
bb:the present	@dL=
bb:the price	;HMb
bb:the public	<EGe
bb:the publisher	=CCc
bb:the rate	]<>R
bb:the register	]ZA9
bb:the rent	LL[@
bb:the rest	c?5F
bb:the result	DJCa
bb:the revenue	M@>]
bb:the right	=aBH
bb:the roman	AHEc
bb:the room	c^=6
bb:the sale	@EMd
bb:the same	fD2H
bb:the scheme	8]IQ
bb:the scrutineer	<?h8
bb:the season	*M8c
bb:the second	rGC/
bb:the secretary	SZa4
bb:the shar	P=aF
bb:the shed	:YWY
bb:the shelf	77dN
bb:the shop	Q2Q_
bb:the slip	9DaN
bb:the snow	<=Ii
bb:the statement	AaKG
bb:the sum	jDA9
bb:the summer	KP?Y
bb:the tenancy	7aJK
bb:the tenth	j=F6
bb:the term	YfA6
bb:the test	AIGb
bb:the third	VA_=
bb:the three	]:HK
bb:the time	UfU2
bb:the treasurer	V?<X
bb:the trout	M8?d
bb:the two	9:?j
bb:the van	QO<Q
bb:the wedd	V=7T
bb:the week	YE4O
bb:the whole	aXD>
bb:the will	W7HP
bb:the winter	AAJb
bb:the work	@H>b
bb:the year	JM4X
bb:the £	M>4Y
bb:the €	GJ;^
bb:them in	^EU9
bb:them to	RA@[
bb:there are	BIIa
bb:there by	E5:f
bb:there is	8NIc
bb:they'll be	;@e=
bb:thirty days	U_B8
bb:this agreement	FALh
bb:this amount	EK<a
bb:this bill	Q9Da
bb:this by	vBM'
bb:this card	BH>a
bb:this certificate	KeK;
bb:this date	<C@h
bb:this estimate	<:Ai
bb:this flyer	>@Ce
bb:this form	;D?f
bb:this invoice	>?Mf
bb:this is	^>AJ
bb:this isn't	TG@P
bb:this letter	N^J>
bb:this month	E=F_
bb:this must	e@F=
bb:this notice	E:Gi
bb:this office	>A]U
bb:this one	ai<3
bb:this period	7JJk
bb:this policy	CcFA
bb:this price	,9As
bb:this section	H>Lb
bb:this sum	aABJ
bb:this to	H@>a
bb:this up	eE<D
bb:this year	c>EG
bb:this year's	Z=Ea
bb:those of	V=GT
bb:three days	R==Y
bb:three lump	AGOa
bb:three year	CeH;
bb:through :	5h=A
bb:through on	N4Ha
bb:through the	a[;B
bb:through to	>WEO
bb:through your	U8^G
bb:ticket #	;WIU
bb:ticket is	=GC_
bb:ticket on	AT@Y
bb:ticket to	[]A=
bb:tiendra le	HCHa
bb:till #	6cDF
bb:time :	6BAq
bb:time and	@RFX
bb:time between	@JAc
bb:time limit	jCJ6
bb:time on	eZ87
bb:time to	a=_4
bb:time until	?JaB
bb:time up	bIL6
bb:to #	EI"c
bb:to :	R_:A
bb:to a	.a4S
bb:to akela	UHV?
bb:to an	=S@U
bb:to any	S9VD
bb:to appear	AADg
bb:to arrive	lC3=
bb:to be	tHY%
bb:to change	>Jf;
bb:to clear	iF8@
bb:to come	]V9B
bb:to date	pZ<+
bb:to drive	TdI3
bb:to finish	9-;n
bb:to follow	JC>Z
bb:to give	TR6W
bb:to have	a^H4
bb:to its	/^7K
bb:to leave	1a<R
bb:to look	=<cJ
bb:to make	F>D_
bb:to me	s?M,
bb:to midnight	YdH5
bb:to mr	W<e3
bb:to our	>AEk
bb:to pay	R"'_
bb:to reach	d1U5
bb:to remain	HdB<
bb:to renew	<1Nh
bb:to repair	E<Gc
bb:to run	Ad>A
bb:to say	aTG@
bb:to see	j>B;
bb:to send	I=5g
bb:to start	?E?d
bb:to stay	Ql?/
bb:to stop	XA:T
bb:to take	ADBc
bb:to the	a:a;
bb:to this	:8i?
bb:to those	cET6
bb:to us	j;Y3
bb:to work	MbK<
bb:to you	"O7~
bb:to your	./?}
bb:to £	>JId
bb:took out	IfL9
bb:top it	eBF<
bb:top up	NV7P
bb:total amount	aHIB
bb:total £	?LKa
bb:town hall	SH>S
bb:trade in	=DDf
bb:train #	R;Ea
bb:train on	K=Eb
bb:transaction date	<LMb
bb:transfer it	ZA@L
bb:transfer on	ECHa
bb:transfer the	XG>M
bb:transfer this	:MNg
bb:transferr to	ADMa
bb:travel insurance	=TFT
bb:treasurer by	kA>5
bb:trial of	>sK-
bb:try again	PI@U
bb:try your	h?I8
bb:tuesday {x}	?EaN
bb:turn into	_QH=
bb:twelve #	H=Oc
bb:twelve month	IbM>
bb:two days	^<@M
bb:two part	AEMa
bb:two week	EF<b
bb:two year	7rC1
bb:u het	IA:a
bb:u krijgt	:=Bf
bb:uiterlijk op	[=]5
bb:uiterste betaaldatum	fAC;
bb:um ausgleich	fE:D
bb:under the	S8:Y
bb:under your	CgM9
bb:unfit for	NAMa
bb:unit #	3UZO
bb:unles you	=p49
bb:unpaid after	N:CZ
bb:unpaid on	kEH3
bb:until #	3Q;a
bb:until :	8a4F
bb:until after	H1Ag
bb:until the	[S7G
bb:up at	5T=^
bb:up before	T:A[
bb:up by	eJ4M
bb:up for	>PHW
bb:up from	@CJc
bb:up front	aHIC
bb:up is	;;aJ
bb:up on	(p'I
bb:up till	=XBR
bb:up until	C0a^
bb:up with	c62I
bb:us a	=?l2
bb:us before	R#j?
bb:us by	aWW)
bb:us have	j;J,
bb:us in	J:P[
bb:us is	8b:J
bb:us know	8eEC
bb:us no	Q?ZH
bb:us on	JA#d
bb:us the	[6WD
bb:us to	]=a.
bb:us until	51Rf
bb:us what	F@c@
bb:us your	?<cO
bb:usd due	_LK@
bb:use by	2=Gk
bb:use code	::]N
bb:use it	1h2P
bb:use them	Ah;9
bb:use until	DH?[
bb:used by	9f>B
bb:used for	6^DL
bb:used until	FjE5
bb:used up	9a>L
bb:using the	FaDA
bb:uw betal	DAEa
bb:uw rijbewij	GiD4
bb:v #	=QTT
bb:valable jusqu'au	>K9_
bb:valid #	@ZIM
bb:valid after	BaJC
bb:valid for	8VEU
bb:valid from	D>Gf
bb:valid on	?OFU
bb:valid only	>R@T
bb:valid through	?dL?
bb:valid thru	@^AE
bb:valid to	>c7B
bb:valid until	7R&Y
bb:valid up	CiE6
bb:valid upto	@]IF
bb:validity :	GaAC
bb:validité :	<g<<
bb:value date	X9=T
bb:value of	@BHg
bb:van de	:8aK
bb:van {x}	_V1D
bb:van €	G:;_
bb:vence el	WbB3
bb:verliert am	HaI?
bb:verloopt op	=];K
bb:vers le	;>VY
bb:versé le	=ECf
bb:verzoeken u	eJE;
bb:visit :	A4Dn
bb:visit of	cA@D
bb:visit on	DDEa
bb:void after	3h<C
bb:vom {x}	@SDT
bb:von #	Q4=X
bb:voor de	9Z^?
bb:voraussichtlich am	:EJf
bb:vote by	@Ed;
bb:votre abonnement	LW?M
bb:votre carte	@b:G
bb:votre compte	Q=XL
bb:votre contrat	?_EG
bb:vous avez	S<VD
bb:vous est	;CAe
bb:vous seront	@KHa
bb:válida del	CHHa
bb:válida hasta	:[<N
bb:w e	X9CV
bb:wage on	[9=L
bb:want by	Z0OK
bb:want it	bDZ1
bb:want the	[WM:
bb:ward #	@CEe
bb:warranty ends	LfJ9
bb:warranty on	=YES
bb:was cancell	L;Mb
bb:was clear	AMOa
bb:was due	E:1f
bb:was for	FcM?
bb:was install	NANa
bb:was last	K=N^
bb:was on	:?Lk
bb:was paid	3EKl
bb:was payable	9LMf
bb:was taken	@BJd
bb:was to	A;Jk
bb:was work	IBLa
bb:was written	L=Ma
bb:wash machine	Ca>V
bb:washington #	=eK=
bb:water from	?OKV
bb:we are	P<>Y
bb:we ask	aMFA
bb:we can	Z.PR
bb:we confirm	DBLa
bb:we don't	>Y]B
bb:we expect	bLE@
bb:we get	_@AJ
bb:we got	2FFm
bb:we had	Q>FU
bb:we haven't	V^7A
bb:we hope	^J=H
bb:we keep	gYC2
bb:we last	ICGb
bb:we must	cR9<
bb:we need	_;d'
bb:we receiv	3KJl
bb:we receive	cNM=
bb:we shall	jR78
bb:we start	T=@X
bb:we want	F=A^
bb:we will	UW5H
bb:we won't	8INh
bb:we wrote	;?Lj
bb:we'd be	aJG@
bb:we'll charge	gHK8
bb:we'll collect	gKD8
bb:we'll have	f26I
bb:we'll keep	VRa1
bb:we'll look	R@9V
bb:we'll pay	,JHt
bb:we'll send	677n
bb:we'll transfer	6LIk
bb:we'll try	_@?G
bb:we're clos	:Y<U
bb:we're open	DKJa
bb:wedd of	9=>i
bb:week #	B7Xa
bb:week :	XI_>
bb:week ahead	_>V<
bb:week and	SaH<
bb:week before	g>;<
bb:week ending	9=Jn
bb:week from	ALKa
bb:week of	-:8{
bb:week start	>]EI
bb:weekend :	F=Kd
bb:well fargo	=GJc
bb:went through	:CNg
bb:went to	HBIa
bb:what you	a:YC
bb:when :	e7R@
bb:when it	Z_O7
bb:when the	_Y;;
bb:when we	cKN?
bb:when you	l,5I
bb:which by	ABbB
bb:which is	]M5I
bb:which should	dJ?>
bb:which was	GCKa
bb:which we	OP@R
bb:which will	X<a<
bb:which you	Iaa:
bb:will arrive	6@Em
bb:will be	/O=m
bb:will bring	:B=f
bb:will call	6UYN
bb:will cease	=^BF
bb:will close	5K@a
bb:will collect	dMG=
bb:will come	AG;f
bb:will do	aaA:
bb:will expire	1MbF
bb:will go	m5C9
bb:will have	.O6g
bb:will no	<]CH
bb:will not	2A@m
bb:will pay	*aFf
bb:will reach	3;Io
bb:will renew	^7MK
bb:will see	@ZNQ
bb:will send	2HGn
bb:will show	?HMc
bb:will stop	?gH;
bb:will take	eIL<
bb:will telephone	DDKb
bb:will terminate	GgI9
bb:will therefore	9QJ[
bb:wind up	;XAN
bb:window clos	a@>F
bb:wiped on	:^CL
bb:wir am	N9=X
bb:wir bestätigen	@XEO
bb:wir bitten	cHB>
bb:wir buchen	iLO7
bb:wir ihnen	:FJh
bb:wir überweisen	7JLi
bb:wird am	OU8N
bb:wird bis	<EFd
bb:wird ihnen	>LLc
bb:with a	U@TL
bb:with code	BDIa
bb:with effect	8XDP
bb:with fine	h?F7
bb:with me	iH?8
bb:with our	A<Fg
bb:with the	SQ[@
bb:with this	;<dQ
bb:with us	KX-W
bb:with you	"P)w
bb:with your	?Q^Q
bb:withdrawal date	gBM:
bb:withdrawn on	WaI=
bb:within #	b1a4
bb:within the	aE4N
bb:without a	86aU
bb:without fine	eFH<
bb:without hot	G:Ge
bb:without it	P??X
bb:without surcharge	bEH<
bb:won't be	/6?t
bb:work :	<NBZ
bb:work at	?XGO
bb:work day	=eGB
bb:work days	;>:k
bb:work in	8A;h
bb:work on	=S=T
bb:work out	C9Kk
bb:work until	IIaD
bb:world book	DFAd
bb:would have	04?t
bb:would like	dG@@
bb:would you	ZB[;
bb:writ by	6fN3
bb:write to	5Vc?
bb:written off	=GJd
bb:written on	@CLd
bb:wrote on	?IMc
bb:wurde am	A=Kg
bb:x #	>?Bf
bb:year #	B/5w
bb:year and	7u>,
bb:year clos	@jH6
bb:year ended	;<Hj
bb:year ending	*ADh
bb:year ends	H7Lj
bb:year from	,/M}
bb:year guarantee	GaL?
bb:year on	8[FX
bb:year start	:]MJ
bb:year to	GG8^
bb:year until	^UF8
bb:year {x}	>*Jy
bb:year's cover	M>Nc
bb:yes by	?<Q]
bb:york ny	bML>
bb:you #	3:<r
bb:you :	_66K
bb:you a	YK?G
bb:you and	U6^D
bb:you are	7a%S
bb:you as	VgG2
bb:you asked	?RGY
bb:you at	-i9O
bb:you book	0KP_
bb:you bought	5WAV
bb:you by	5@Bp
bb:you can	>BhL
bb:you can't	:EeS
bb:you cannot	X^D;
bb:you collect	hLG:
bb:you come	;VD^
bb:you could	_A>N
bb:you do	b<6H
bb:you fly	M.]R
bb:you for	=B=h
bb:you gave	=XIR
bb:you get	XaA<
bb:you had	9CDj
bb:you hand	P@<X
bb:you have	Wk97
bb:you haven't	5]SI
bb:you hold	*|8-
bb:you in	=9_S
bb:you is	:WFP
bb:you last	@7Fk
bb:you let	OOZ<
bb:you may	+TWQ
bb:you moved	B:Eh
bb:you must	FmV%
bb:you needn't	8?Bh
bb:you no	<X>Z
bb:you on	R"Ia
bb:you order	R39]
bb:you owe	m797
bb:you paid	"J?y
bb:you pay	z6O%
bb:you pick	eDK>
bb:you sent	@KGa
bb:you settl	/CJp
bb:you settle	gFH:
bb:you should	.]5a
bb:you sign	+bQH
bb:you sort	aIGA
bb:you stay	>[=S
bb:you tell	5cR=
bb:you the	"<6~
bb:you through	9ZAO
bb:you told	J>Fe
bb:you took	IfL9
bb:you transfer	dHH<
bb:you travel	bP?>
bb:you until	eKa6
bb:you up	Y_88
bb:you used	A=He
bb:you were	H0=g
bb:you will	MM:U
bb:you with	J?EZ
bb:you £	?EJb
bb:you'd like	SH]@
bb:you'll be	;8Ye
bb:you'll have	*N5s
bb:you'll see	X=@M
bb:you're in	JJe;
bb:you've been	JBGb
bb:you've got	XCZ@
bb:your #	aV5E
bb:your account	T6-]
bb:your application	JA@a
bb:your appointment	?3Bt
bb:your balance	,eMH
bb:your benefit	a;?O
bb:your bill	R=IW
bb:your by	aEAB
bb:your car	<F>a
bb:your card	]<"U
bb:your case	T6:[
bb:your check	^:>M
bb:your cheque	p><5
bb:your child's	2VPW
bb:your claim	;<?o
bb:your complaint	AA?d
bb:your contract	8h>A
bb:your course	M?Jb
bb:your cover	?VIO
bb:your delivery	FaNA
bb:your deposit	R<@a
bb:your door	7J8_
bb:your driv	NaN@
bb:your electricity	?=aW
bb:your employer	;IFd
bb:your favourite	=I@]
bb:your final	NaA@
bb:your firm	T<BT
bb:your first	,FXb
bb:your flat	4C?f
bb:your flight	H?Kb
bb:your form	:B_O
bb:your free	aNa=
bb:your gym	AeG<
bb:your health	A?aK
bb:your home	LcH>
bb:your invoice	9LOg
bb:your is	BdMG
bb:your kitchen	@C;b
bb:your landlord	>DKd
bb:your last	1E?f
bb:your late	ZI>M
bb:your lawyer's	I;>c
bb:your lease	<UFO
bb:your letter	IDMa
bb:your library	JgM9
bb:your long	H>Nc
bb:your membership	@BGb
bb:your money	T]J9
bb:your name	=jd-
bb:your new	G#Yh
bb:your next	X*US
bb:your nominat	;IKd
bb:your old	IL9X
bb:your on	R8>Y
bb:your own	BU_?
bb:your parcel	9:>i
bb:your part	lC@6
bb:your passport	9Tf;
bb:your password	>T?S
bb:your payment	_-9M
bb:your place	Z@<L
bb:your plan	=eK>
bb:your policy	9ZDK
bb:your post	CaG@
bb:your premium	hDJ8
bb:your prepaid	_aI9
bb:your present	DkH4
bb:your previou	J5Lk
bb:your record	L>Kb
bb:your rent	aOAC
bb:your replacement	?C?c
bb:your request	B=YW
bb:your return	;A2r
bb:your road	:B=e
bb:your roof	?X@R
bb:your salary	C:Hc
bb:your saving	DAAc
bb:your scan	FIBd
bb:your season	EeH>
bb:your seat	aEa5
bb:your share	f>=A
bb:your shop	[YB:
bb:your spring	G8>c
bb:your start	>=Z]
bb:your statement	d?J>
bb:your storage	FaI@
bb:your street	?8Ak
bb:your tax	N2bF
bb:your ticket	Na?J
bb:your to	kH=;
bb:your trial	BeL@
bb:your two	8gEE
bb:your until	>kD6
bb:your van	IjG7
bb:your vehicle	Ka=?
bb:your wage	b9a;
bb:your wallet	eO>@
bb:your was	HFHa
bb:your water	a5HN
bb:your way	;@Bj
bb:your will	8bZ;
bb:your work	:i=A
bb:your £	J?G[
bb:yourself by	iG@4
bb:zahlbar bis	]52N
bb:zahlen sie	kC6;
bb:zahlung bis	eCD>
bb:zeit vom	MBNa
bb:zeitraum {x}	?;Kk
bb:ziehen wir	cCC@
bb:zone #	FDFd
bb:zwei wochen	gL<7
bb:{x} #	V^4C
bb:{x} $	V9GL
bb:{x} :	hS<9
bb:{x} ;	MQb>
bb:{x} a	?;Hi
bb:{x} al	Z<6O
bb:{x} and	Q@MV
bb:{x} annual	CE?f
bb:{x} at	W]b2
bb:{x} au	6aEE
bb:{x} balance	BMNa
bb:{x} beginn	@OPa
bb:{x} bis	0a6J
bb:{x} date	iFG>
bb:{x} direct	?OOa
bb:{x} ending	IeO;
bb:{x} expir	NdN<
bb:{x} for	;=Gh
bb:{x} in	W?KT
bb:{x} interest	;LMd
bb:{x} is	T7Jc
bb:{x} issu	N:Og
bb:{x} late	9GMf
bb:{x} lift	@?Gg
bb:{x} not	<:Lm
bb:{x} on	dDJ?
bb:{x} or	L<TU
bb:{x} payable	=NOb
bb:{x} payment	P8Mc
bb:{x} please	:JDg
bb:{x} r	2JMn
bb:{x} report	KDKa
bb:{x} so	U<8W
bb:{x} through	/D@c
bb:{x} thru	D4Gk
bb:{x} till	F:Mh
bb:{x} to	-^9V
bb:{x} tot	CZ=L
bb:{x} until	-VZJ
bb:{x} will	?DFg
bb:{x} y	Y=GO
bb:{x} you	a<LS
bb:{x} your	F?Kc
bb:{x} {x}	a8CN
bb:{x} £	r<B/
bb:£ #	l,.O
bb:ª parte	;GId
bb:ª rata	aFE?
bb:à la	c@>A
bb:à payer	b17G
bb:à rendre	D7i4
bb:à régler	]8:K
bb:à son	IaJ?
bb:à échéance	;VCS
bb:échéance :	a]H4
bb:échéance le	>XEP
bb:über #	7:Fk
bb:überweisen sie	h<4E
bb:überweisen wir	:HKf
bb:überweisung bis	l><4
bb:€ #	O5,b
bb:€ am	fHM;
bb:€ bitte	cE=@
bb:€ fällig	cFI>
bb:€ jusqu'au	hIJ5
bb:€ le	pGJ0
bb:€ si	cLC?
bb:€ vous	ALLa
bb:€ wird	5GKk
bb:€ {x}	BKOb
bb:₹ #	?KJc
f:!	-]TR
f:#	=BDq
f:$	NM?X
f::	BEHa
f:;	VQ]?
f:?	aUF<
f:aan	Ea]8
f:ab	9^RK
f:able	^Z;>
f:about	"Z?e
f:above	NZ7K
f:abschnitt	CCGb
f:accept	@CZY
f:acces	:8Y[
f:account	^@>P
f:accountant	<WAY
f:accru	c<CC
f:ach	?LMc
f:act	??Hf
f:action	R>GS
f:add	]]4:
f:added	c:BG
f:addres	Kb<D
f:adds	IABa
f:adeyemi	J@La
f:adjust	>IMd
f:adjustment	@GLe
f:admin	<CJj
f:administration	<BCh
f:adult	EA?f
f:advance	5QRS
f:advice	V?EU
f:advise	DFMa
f:ae	KALa
f:afresh	?gA;
f:after	ha<1
f:afterward	G];K
f:again	@q3A
f:age	8SD^
f:aged	MANa
f:agency	BM@Z
f:agent	X8@[
f:agre	a<GJ
f:agree	O@Ea
f:agreement	a><K
f:agréer	SM<S
f:ahead	?XOR
f:aid	:TCZ
f:al	WP>N
f:all	A8Dm
f:alle	5X8U
f:allowance	@WMP
f:along	=FAh
f:already	I73k
f:also	eOS:
f:alter	Z]K:
f:alway	a.DY
f:amount	SN*R
f:ams	CJGe
f:amt	aB=I
f:and	EFaM
f:andernfall	_8[:
f:announc	XDZ@
f:annual	]PV?
f:another	PlF7
f:answer	4A[^
f:ante	cI6C
f:antrag	>_EG
f:anybody	>V<[
f:anytime	;;?g
f:apk	EBEb
f:apologi	2HFo
f:appeal	fB7N
f:appli	TW2N
f:applicant	GBLa
f:apply	>UIV
f:appointment	/FiG
f:approv	>4;r
f:apr	8BIj
f:april	9MC_
f:aprè	a69S
f:apt	GEMa
f:arbeiten	^SI@
f:are	aaD:
f:around	=o6>
f:arrang	]><X
f:arrange	Da_4
f:arrear	j;==
f:arrest	8<aM
f:arriv	7>XZ
f:arrive	<IaR
f:as	1Eaa
f:ask	>bRI
f:asked	>NaJ
f:asking	@@Fh
f:asks	FaZ;
f:assessment	=3@u
f:assessor's	GBLa
f:assur	XX:F
f:attach	Z?AN
f:attend	/HTW
f:attestation	C?If
f:attract	c8T8
f:auch	@H_B
f:aucun	A7@j
f:aucune	A<Hh
f:auf	Ja4L
f:auftrag	X@CT
f:authority	KX?K
f:auto	6_1N
f:automatic	IaE@
f:automatiquement	I7Lh
f:available	gMV7
f:avant	@_RF
f:avec	=V@U
f:average	>YJN
f:avis	hEA8
f:avoid	_D?H
f:award	4ADq
f:away	cg;1
f:b	?V.Z
f:back	NQ+]
f:bag	EQ<d
f:bags	:<W^
f:bal	8gM>
f:balance	,BB{
f:balie	GaD=
f:ball	R>a=
f:band	@M@b
f:bank	L89f
f:bar	c<>A
f:barn	8:bI
f:base	=:Ap
f:basic	5VJX
f:battery	NaKA
f:baz	b=:C
f:be	BaY@
f:because	KV;Q
f:bed	A>8i
f:bedrag	3;8r
f:begin	mL>9
f:beglichen	C?Le
f:bei	]E.M
f:beim	Sa@<
f:being	QC;[
f:beitrag	OI;W
f:beiträge	D:Dh
f:bell	:B>i
f:belong	ACLb
f:below	;T8Z
f:benefit	:72r
f:best	F3Tb
f:betrag	DJ8_
f:better	Og>:
f:between	*+Xa
f:beyond	;a?K
f:bezahlt	U=GQ
f:bien	N@FZ
f:big	3GcE
f:bij	TW>H
f:bike	AGEb
f:bill	_(,X
f:biller	jF?6
f:bin	R8EY
f:bis	SW(I
f:biscuit	>JLY
f:bit	;RXM
f:bite	eBC@
f:bitte	VT"P
f:bitten	?<Ef
f:bizum	N>FU
f:black	97iA
f:bleibt	a?CI
f:blijven	8o83
f:blood	@O=[
f:board	<U;[
f:boat	_^F9
f:body	GBEb
f:boiler	9N_G
f:bon	BBaB
f:bond	W6VO
f:book	<BoD
f:booklet	:@^H
f:borrow	8LAf
f:borrower	J?Nd
f:both	2H^M
f:box	5HT^
f:boy	GEEb
f:bpay	bD8C
f:branch	8XTR
f:break	:a:K
f:breakdown	8PL]
f:brief	<Xf5
f:bring	P=[M
f:broken	<FIg
f:brought	9[@P
f:building	McO>
f:bus	B9Se
f:buse	GA@f
f:busines	]F<N
f:buy	@XWJ
f:by	K:N^
f:c	NW/O
f:ca	==3p
f:cabin	RM_>
f:cachet	IaI@
f:café	?<6i
f:cake	YI[?
f:calendar	DaGE
f:call	2ThD
f:came	X?RI
f:can	?]PI
f:can't	=o]-
f:canal	BH;h
f:cancel	^S]7
f:cancell	T8A^
f:candl	?FIf
f:cannot	Lba5
f:car	BaJI
f:card	UP_=
f:care	3aEV
f:carpet	;?>g
f:carri	>KaT
f:carry	=hC?
f:cars	<9;j
f:carte	N^?C
f:case	?QDW
f:cash	bUX2
f:cashier	5=<~
f:ceas	JBKa
f:cent	C_>G
f:centre	TR^:
f:certificat	>K;a
f:certify	B9Gi
f:cette	HZ>K
f:chair	aLJ@
f:chairman	^;<Q
f:chambre	A?Dg
f:chang	IU:S
f:change	IR>Y
f:charg	ZE2T
f:chat	Y=>V
f:cheer	DR/i
f:chequ	hFD<
f:cheque	bL6A
f:chf	H8Il
f:child	F/Dk
f:chocolate	>DAd
f:choose	-nN9
f:christma	,B2z
f:ci	U]?A
f:ciao	N?D^
f:claim	AH1i
f:claimant	DEIa
f:class	YZ??
f:clean	PO?V
f:clearance	;MOd
f:clerk	D=?h
f:client	IACd
f:clinic	O6O[
f:clos	8LWa
f:close	PL5X
f:cloth	Q?PT
f:coach	:EWR
f:coffee	@U_>
f:cold	V<VN
f:collect	5aIW
f:collection	a]B?
f:com	fB9I
f:comment	C>_E
f:commission	:>WS
f:committee	>8eM
f:company	Ja5H
f:complete	FdFB
f:con	6X5[
f:concern	?@Hg
f:concert	V4AX
f:concession	9;=k
f:condition	8bBK
f:confidential	6:@l
f:confirm	1=At
f:confirmation	8<;j
f:consumption	F>Ke
f:contact	85Wb
f:continue	?lG7
f:continuou	D?Fc
f:contract	*Y7T
f:contrato	@]FE
f:contribute	e@E<
f:contribution	/:^]
f:contrôle	BEFc
f:copi	IF7f
f:copy	CO2^
f:corner	@D?k
f:corporation	^?;R
f:corrigan	FDEa
f:costume	a;@T
f:cottage	Q?[I
f:council	3I;k
f:count	WK:S
f:country	IY?M
f:county	?P<a
f:coupon	EADc
f:cour	a?BM
f:course	Qi;8
f:court	a9/U
f:cover	UY9I
f:coverage	Ma9C
f:cr	<KJg
f:credit	'NLr
f:cross	aJ9D
f:crown	@aID
f:cs	<JFf
f:cuenta	F>Me
f:current	3Y<X
f:customer	aK.I
f:cut	9:Ap
f:d	CT/Y
f:da	Db2L
f:daarna	ai*-
f:dal	BAAb
f:dan	Ua7;
f:danach	gf.+
f:dank	=<Ai
f:dann	=bAD
f:data	Qa<@
f:dated	H6;j
f:daten	>JJb
f:days	SZ4J
f:de	GhR<
f:deadline	5CKm
f:deal	B<=i
f:dear	"/_]
f:death	=8Im
f:debit	O"Cr
f:debt	k><9
f:december	l9A3
f:decision	M;_F
f:declan	E=Db
f:deduct	3<Gr
f:deductible	7_CI
f:deduction	W@MO
f:default	eFM=
f:del	H2R]
f:delay	T<8a
f:delight	^Lb4
f:delinquent	gKL9
f:deliver	J0An
f:deliveri	A@Dh
f:delivery	+-It
f:delà	aZ@;
f:dem	Z[8@
f:demande	:];K
f:den	PZ"N
f:department	@_DH
f:departure	A?If
f:deposit	.?Xb
f:depot	VK]=
f:der	@RWL
f:desc	CGFe
f:description	XB6R
f:desk	Hd1H
f:despué	bK]6
f:deux	8HGc
f:di	/JdB
f:diagnosi	AEHa
f:dial	Z_M:
f:did	O<>a
f:didn't	@FDc
f:die	Mg.G
f:dies	BAIa
f:dieser	?GLb
f:dinner	7X_?
f:direct	A&Gy
f:director	@GKb
f:disc	;RPT
f:discharg	a>9P
f:discharge	B?Hh
f:display	9iEC
f:disregard	@@Lg
f:distingué	SM<S
f:district	?H@a
f:diversion	D?TY
f:do	"OTj
f:doctor	Lk>?
f:doe	MdO=
f:doen	>:Ji
f:does	>b3R
f:doesn't	MF9_
f:dogs	;LHh
f:doing	3T^G
f:dollar	EHIa
f:don't	3sN>
f:donc	<CKh
f:done	ADdL
f:door	F'Pb
f:dose	8C7n
f:down	H_8L
f:dr	8=6v
f:draft	aC<G
f:draw	MS@X
f:drink	=DFc
f:driv	Qg68
f:drive	>UTN
f:driver	aESD
f:drop	J:XU
f:du	V)RS
f:due	W)8_
f:duration	I_J@
f:dust	BGGb
f:duty	aT;8
f:défaut	fGJ;
f:démarche	G<If
f:día	OY:J
f:días	>O?a
f:dû	6LMj
f:each	PMc>
f:earlier	6l;H
f:earliest	Y[H8
f:early	7:5p
f:earning	I8Ke
f:easter	B]2X
f:easy	ALc=
f:eat	=[8P
f:economy	<:2o
f:ee	B@Aa
f:een	6c/O
f:eerste	ALKa
f:eigen	AZ:J
f:ein	Sc,>
f:einbehaltene	<>Ge
f:eine	Of;;
f:einen	=aIK
f:einfach	5JaH
f:eingegangen	]>KG
f:either	S<RP
f:el	Fd"K
f:electric	<IKi
f:electricity	b;EH
f:eleven	A@Ce
f:else	9TYO
f:elsewhere	GcJJ
f:email	+MXe
f:employee	B9Hj
f:employer	=HDf
f:employment	8K<d
f:empti	JBJc
f:empty	9kV7
f:en	aMFD
f:enclos	EU:Y
f:end	JC3b
f:ended	EaIH
f:endet	C:?h
f:ends	V&TT
f:energy	Y=GR
f:enforcement	aIIB
f:engineer	<(dS
f:enjoy	4a]C
f:enough	lO;3
f:enroll	X5Bg
f:enrollment	BFFa
f:enrolment	a?DH
f:enter	=J<j
f:entitl	GCIa
f:entri	JaY7
f:entro	O4^E
f:entry	/MYW
f:entstehen	FCEb
f:envelope	I=Oa
f:equipment	CH?c
f:er	8N@e
f:eras	Ge>=
f:erhalten	//=z
f:erhoben	iBG6
f:erledigt	?EKc
f:error	>^AG
f:es	I:ZT
f:ese	Ad?>
f:este	4DEm
f:et	<[UJ
f:eur	;KQU
f:euro	O+6e
f:even	B8U]
f:event	FBKc
f:everybody	3@Qg
f:everyone	KS6X
f:everyth	^=LN
f:exactly	G?Kc
f:exam	X07Z
f:examination	aD;F
f:example	8=Ln
f:except	dDH<
f:exces	B9Gk
f:exchange	;]>Q
f:excit	7KCh
f:excus	HCBd
f:exmatrikuliert	X?JK
f:expect	:SPX
f:expens	;?aM
f:expense	@WHQ
f:expir	F8[S
f:expiration	A?Kj
f:expire	Oa:B
f:expiry	1C?n
f:explain	<CCj
f:extend	6d:C
f:extension	Y[<@
f:extra	NZ=N
f:f	8TaB
f:face	]7IY
f:facture	W_?;
f:fail	h^<3
f:fair	Bc8W
f:faire	;:En
f:fait	>_FG
f:faithfully	cIL>
f:fall	aO7C
f:fallen	G9Hh
f:famili	fCR:
f:family	5Li;
f:fare	2RRY
f:fast	9aSJ
f:father	YKZ?
f:fault	>P?Z
f:fecha	AB?h
f:fee	P5^L
f:fees	<TOS
f:feet	7aaB
f:female	BAJf
f:fetch	?VCX
f:field	?C<b
f:file	cRN>
f:fill	&g<V
f:final	g-GQ
f:finance	DY:O
f:financial	aB>E
f:find	3HOf
f:fine	i@IB
f:fined	>Ie;
f:finger	E>Jg
f:finish	G]1J
f:fiona	]5Kc
f:first	M[[<
f:fit	_>EK
f:fitt	@SVO
f:five	VT]<
f:fix	a?IF
f:fixed	7ABj
f:flat	W2]F
f:flight	aSU=
f:floor	9RaI
f:flower	EA<i
f:fly	Pa@E
f:flyer	>FMc
f:fob	Z=IU
f:fois	a>KI
f:folio	M@Na
f:follow	iUM3
f:food	aHU8
f:force	E=Lh
f:forget	:]EJ
f:forty	=]DM
f:forward	9?Em
f:found	H];I
f:four	ZQV<
f:fr	8=f>
f:frai	:X2Z
f:frau	J:?a
f:free	C8Fh
f:fresh	1XAa
f:freundlichen	@YKU
f:fri	71]T
f:friday	R69b
f:fridge	7?;j
f:friend	;_>Q
f:frist	?WEQ
f:fristgerecht	Z^D:
f:from	>[ES
f:front	3K<o
f:fuel	B<Hf
f:full	"PHt
f:fully	?H]K
f:further	Y99a
f:future	DHMa
f:fällig	A>Di
f:für	Gi8<
f:g	>S4]
f:gaat	Z=8R
f:game	TZ;D
f:gap	FkN5
f:garanti	W@MR
f:garantie	?7Fj
f:garden	@E@h
f:gas	5CGm
f:gb	RjF7
f:geben	_8AJ
f:geehrte	A>Aa
f:geehrter	><Af
f:geen	98:p
f:gegen	aCJA
f:gegenstandslo	W<DQ
f:geht	[2a<
f:general	:aYB
f:gern	PaV7
f:get	;^:W
f:gets	QPj0
f:gift	1T9[
f:give	*f<V
f:given	Le4C
f:giving	<2YY
f:glass	88bO
f:go	aF>N
f:goes	[@TG
f:going	IaKF
f:got	MaO?
f:grab	;ZBN
f:grace	eN@6
f:gracia	Z^<;
f:grant	JO/a
f:grati	9<<n
f:green	fG1@
f:groetj	]7Z<
f:gros	Y/=_
f:ground	?ACi
f:group	@AQ^
f:grown	XDY@
f:gruß	V]8@
f:grüße	@BCf
f:grüßen	@YKU
f:gst	;;<p
f:guarantee	;3Br
f:guest	G?^J
f:gute	8a<O
f:gwen	@D[L
f:h	T22]
f:haben	T^@B
f:hacer	<FHe
f:had	;3aT
f:hall	/:Mh
f:hand	aaL9
f:hang	8XK[
f:happen	=_:K
f:happy	(ZP_
f:hard	n::9
f:hasta	ECBb
f:hat	]1c=
f:have	>TKV
f:haven't	b3OL
f:having	BI@a
f:he	XWb5
f:he'll	1<Rf
f:he's	8c=P
f:head	RR/[
f:hear	&_ZH
f:heat	C1^X
f:hebt	A=Gf
f:height	IGJa
f:hello	CC9h
f:herr	TU2O
f:hi	;3bE
f:high	aUV:
f:highest	?KZS
f:hire	8Za@
f:hoa	c@@M
f:hoeft	80<s
f:holiday	K?(c
f:home	;JYU
f:hon	j5T8
f:hope	3e<V
f:hora	]99P
f:hospice	a<UA
f:hospital	>XaD
f:hotel	D>Ee
f:hour	-Y5[
f:hous	5aHT
f:house	[C7P
f:how	J;TV
f:i'd	WQ?K
f:i'll	;:Th
f:i'm	7^,a
f:i've	IWb;
f:iban	aCBB
f:id	[GY?
f:identification	@^DF
f:if	mdH&
f:ignore	P@TM
f:ihn	Z:DW
f:ihnen	/Eaa
f:ihr	9TFU
f:ihrem	<DFe
f:ihren	^>GI
f:il	;M^K
f:immediately	H@Kc
f:importe	;6Dr
f:incl	Y@KS
f:includ	Vc1@
f:include	@>Ic
f:income	U,/k
f:increase	5UKa
f:information	%H4t
f:inside	@c=B
f:inspection	aVCB
f:inspector	<b;G
f:installation	B<?g
f:installment	fMN:
f:instalment	[::O
f:instead	;S8_
f:instruction	.N?c
f:insur	D[;M
f:insurance	0ZBR
f:insurer	7Y8U
f:interest	mQ08
f:internet	>_FN
f:into	+Y<a
f:invoice	C3Ai
f:iron	9@Fj
f:is	<WQU
f:isn't	[+FX
f:issu	EW7X
f:issue	5c?F
f:it	>WGY
f:it'll	bX@:
f:it's	VbC=
f:item	N=?]
f:its	2C:q
f:itself	QR0R
f:j	5^>K
f:jahr	8_EF
f:january	LR<U
f:je	Cg"D
f:join	3I9j
f:joint	>aFF
f:jour	<aIO
f:july	0AEq
f:jun	=FDa
f:jusqu'au	VZ2F
f:k	1JDb
f:kan	caF/
f:kann	Q?@W
f:karte	0g@P
f:kaution	FDMa
f:keep	Pc@F
f:kein	eZ?6
f:keine	TZ<G
f:kept	<]YD
f:kettle	7CAl
f:kev	7aHX
f:key	hEW5
f:keys	5Y7Y
f:kg	CB>f
f:kids	@QEX
f:kind	N?ZG
f:kinderen	B7aI
f:kindly	BU:[
f:kit	VD;Z
f:kitchen	=ZTH
f:kl	MEAb
f:km	90o3
f:know	SR0T
f:kommt	?_9T
f:konto	Z9BM
f:kost	@;^I
f:kosten	T6?Y
f:ksh	d55F
f:kunt	WbB6
f:kwh	^#2X
f:können	;a;N
f:kündigen	@WFP
f:kündigung	=[BK
f:l	9@Ej
f:la	>YaC
f:laat	BW?S
f:lads	aFDC
f:lamb	_[N<
f:land	NN9Y
f:landlord	Fa1R
f:lane	FM@a
f:laps	^ET=
f:large	=@[U
f:larkspur	>?S^
f:las	f2Y;
f:lastschrift	BMMa
f:late	^"^<
f:later	al9/
f:latest	+5aU
f:le	hY'=
f:lead	iIL9
f:leak	=^EJ
f:learn	?HIc
f:lease	UP=O
f:least	XF?V
f:lee	V@>V
f:left	NJ+[
f:leider	?gF9
f:leisure	aA@D
f:lens	ACFc
f:less	3a<V
f:let	:^BU
f:letter	M7[W
f:lettre	AhH7
f:levy	@WJN
f:library	?C@f
f:liebe	=9ZZ
f:lieu	Z1Aa
f:life	F8Hi
f:lift	S32d
f:like	9PPW
f:limit	V4Cc
f:line	S7JU
f:link	CIJa
f:lion	DFMa
f:liste	:BaG
f:little	C9]O
f:live	5[:V
f:load	>DJe
f:loan	7C[Q
f:location	=IFb
f:lock	5W>_
f:lodg	aR7F
f:log	>[JM
f:lomax	EHNa
f:long	=F;b
f:longer	Kf:D
f:look	?aJP
f:lose	BSd8
f:loss	U?G]
f:lot	L?g;
f:lower	aPa1
f:ltd	EcFC
f:luck	=>Df
f:lunch	8SaC
f:m	<WLR
f:machine	8TC_
f:madame	4BWX
f:made	FG?a
f:mahnung	;BHf
f:main	BCIh
f:maintain	mAG5
f:making	=aBH
f:male	CELa
f:manage	Z;CQ
f:management	T=FX
f:manager	:b;K
f:mandat	V:DP
f:mandate	<VLa
f:many	/iWI
f:march	=?aF
f:marcu	K:Ba
f:mark	Z<HR
f:match	PG@Z
f:material	FELb
f:maternity	=aLD
f:me	FCCb
f:mean	[eA6
f:meanwhile	aKIA
f:measure	CFEc
f:medical	4[.^
f:mee	QB_@
f:meer	9F=g
f:mehr	6_:N
f:melden	I;Mf
f:member	U_;F
f:membership	;X=W
f:memorial	aFGD
f:mend	R@PR
f:menu	dEX4
f:merci	'BGq
f:merry	9IBg
f:mes	NaIA
f:messag	O_E>
f:message	V<FZ
f:met	K0k:
f:meter	h;:E
f:method	9MLh
f:midnight	Q'3n
f:midwife	>DBc
f:mijn	a?BG
f:mile	2[QN
f:mileage	;?Gi
f:milk	ZE<P
f:mind	aD;R
f:mine	?=;i
f:minimum	PA^<
f:minut	E<_S
f:minute	DL>e
f:miss	d^H5
f:mit	Nb;B
f:mitteilung	@IMa
f:mm	BCEc
f:mo	CJMa
f:modem	G>Nc
f:mon	71aL
f:monat	_O?E
f:monday	2?<s
f:montant	a7CC
f:month	g^02
f:monthly	Q[9J
f:more	AO.]
f:morn	U:NV
f:most	3^5T
f:mot	^YE=
f:motor	EX>Q
f:move	3g9L
f:moved	Y2PS
f:moving	@HI]
f:mr	C6=n
f:mrs	T.&b
f:ms	7=>o
f:much	Q7Ea
f:mump	ACDg
f:mushroom	I>Ic
f:must	:ba?
f:mutual	87Qe
f:my	=a&Z
f:möchten	HgC9
f:möglich	YR?F
f:n	:aYD
f:n'avez	H7Ge
f:nachzahlung	?aJH
f:nada	,>Fs
f:name	OJaD
f:named	:M=^
f:nd	aD>D
f:ne	@n2A
f:near	:MBe
f:nearly	ALaA
f:need	/OIc
f:needn't	4=Kr
f:neither	r;57
f:net	6AIn
f:neue	2o;8
f:neuen	8e:J
f:neuer	8XH^
f:never	?P;_
f:new	=iAD
f:next	?QCZ
f:nicht	>Z)V
f:niemand	P:_?
f:nieuw	@m?2
f:nil	4M>j
f:nine	N8E_
f:no	=a-Z
f:noch	L@=a
f:nominate	mBA4
f:none	99Kr
f:nor	h<8E
f:normal	GAAe
f:nos	1b8L
f:not	BW?W
f:notary	9;aO
f:note	4MBf
f:noth	"VGk
f:notic	HV^>
f:notice	B?Jf
f:nous	%_YJ
f:now	=cGO
f:nr	C@[L
f:nt	cFH?
f:number	aU;D
f:nurse	;;dQ
f:objection	a]M9
f:oder	baB3
f:oe	F=Cf
f:off	Wa1K
f:offence	9UYM
f:officer	=NYN
f:official	KBHd
f:ohne	[c@7
f:ok	]9?M
f:oktober	>cHA
f:old	Qc<C
f:om	C6aH
f:once	fVX1
f:ones	:h=C
f:online	RfU6
f:only	S%P_
f:ons	;[DV
f:operat	Fa>B
f:operation	GDEb
f:opt	BIFa
f:or	aXV.
f:order	U:3a
f:ordinary	S<CX
f:original	<=Fm
f:ort	EHIa
f:other	VU-N
f:otherwise	qWI*
f:our	=RH^
f:out	=XPQ
f:outside	T<;Z
f:outstand	6>>r
f:over	@fMA
f:overall	FAIc
f:overdue	kKG6
f:overleaf	B;>k
f:overtime	CAIe
f:owe	18>y
f:owed	I/Jb
f:owing	2I?q
f:own	+WWP
f:ownership	J<Oe
f:package	AGGa
f:page	68Rg
f:paid	8%>~
f:pancak	@F7j
f:paper	>4^T
f:par	RU>L
f:para	.d7E
f:paragraph	7NNi
f:parent	1>eS
f:park	2>Lg
f:parte	=KJd
f:partner	TSb8
f:party	aR8A
f:pas	Wg=4
f:passe	@MA[
f:passenger	F?Ie
f:passport	Y*[I
f:past	6[WH
f:patience	:]IQ
f:patient	:55o
f:paulo	CDBd
f:payable	CE-k
f:paying	WJ3S
f:payment	S7OV
f:paynow	@A?d
f:payroll	C:XZ
f:pays	4XYI
f:payslip	<JOe
f:pencill	aRAB
f:pendiente	3BKm
f:pensez	EiG6
f:pension	@7@l
f:pensioner	PA=]
f:performance	>DGg
f:period	[G6S
f:periodo	@<Di
f:permanent	BIGd
f:permission	ZD>S
f:permitt	JaBG
f:person	QA7Z
f:personal	BR>Z
f:pets	BIBa
f:photo	a^^.
f:pick	2N>g
f:pin	:MGa
f:plac	Taa4
f:plan	ZaC@
f:plann	I@Cd
f:plaza	lHZ2
f:plenty	CIFd
f:plot	K@aH
f:pls	e<CD
f:plus	,_5a
f:pm	76Pf
f:point	[^9A
f:policy	TM7S
f:policyholder	I?K]
f:pool	f><D
f:pop	:kC;
f:por	Rh08
f:port	=K7d
f:pos	FGDf
f:possible	aLJD
f:pot	<HLg
f:potato	D:?f
f:pour	-eME
f:pp	@K]L
f:practise	FX[?
f:premium	Hg9<
f:prepar	^[B?
f:prepayment	[<FR
f:prescription	LaIC
f:prevail	7]LK
f:previa	?aEB
f:previou	aMAD
f:pric	5=4q
f:price	aQ%O
f:primary	H=Md
f:principal	RO=Q
f:print	L36m
f:prior	WaK<
f:private	=:Za
f:prize	U;e<
f:probably	cB]9
f:prochain	b@EB
f:product	<DGj
f:programm	EcF@
f:promis	aGa9
f:proof	6X7V
f:properti	BHOa
f:property	UbN<
f:propos	GHIa
f:proprietor	=[IK
f:protect	>M8_
f:provision	<@Jg
f:prélèvement	V=GU
f:pt	GIJa
f:puede	eU@6
f:purchas	?9Hk
f:purchase	T2?d
f:purple	SX<M
f:put	=T]F
f:qty	aA=E
f:quarter	XF@P
f:que	_,3M
f:queda	4EMk
f:queri	e@N=
f:questionnaire	JH:k
f:quick	@U@Z
f:quiet	bMB>
f:quill	^>@M
f:quit	>@Id
f:quote	AIMa
f:rabi	<Qb>
f:rain	JFGb
f:rate	LN=U
f:rd	6FHm
f:re	79@l
f:reach	02Uh
f:read	cGV?
f:ready	OU3X
f:real	9>6q
f:reason	IZ/N
f:recargo	fED;
f:receipt	Q#E_
f:receiv	<EYV
f:receive	,SBf
f:rechnung	AEMd
f:rechnungsbetrag	<CMf
f:rechtzeitig	Nd>>
f:recibo	S<JZ
f:reconduit	=QDS
f:reconnection	eGI=
f:record	1PUZ
f:red	<aEG
f:ref	H:;g
f:reflect	8TJW
f:refresher	Dj?6
f:refund	1[/W
f:refundable	F?;i
f:refuse	AfL<
f:reg	A>Ad
f:register	;=9q
f:registrar	DFJa
f:rehearsal	@A6k
f:reken	B:;k
f:releas	=a=P
f:release	C@Hb
f:rely	CH?c
f:remain	O?_H
f:remark	EaKB
f:reminder	@>?j
f:remit	H?L]
f:remitt	<I>e
f:remove	Ra?>
f:rendez	?X[A
f:renew	"ua2
f:renewal	0kC=
f:renouveler	HiJ6
f:renouvellement	;[DK
f:renovarla	CaFA
f:renovarlo	AbG@
f:rent	JY0S
f:repaid	:HW_
f:repair	:I<_
f:repay	9DLh
f:repayment	XP^:
f:replac	KaR?
f:reply	G3Lf
f:report	?GcK
f:republic	EXa>
f:requir	5[N]
f:require	NAMa
f:reserv	>B]O
f:resident	<QaK
f:rest	^R[9
f:reste	17Dt
f:result	-GaV
f:retail	;@Ak
f:retest	ET;S
f:retirement	@FNa
f:return	I7YW
f:review	hS88
f:reçu	D<Ge
f:rien	;VDY
f:right	R>Ha
f:ring	>MaL
f:rise	KC;a
f:risico	AZ:J
f:rn	KAKa
f:roll	4m1>
f:ron	9@<l
f:roof	;9Ra
f:rota	B6Y]
f:round	Of'A
f:row	>ARS
f:rule	;CLf
f:run	OM;W
f:runn	:D]O
f:runs	]Q1L
f:régler	?;Jf
f:s	.IU[
f:sad	:C<k
f:safe	JH:_
f:safety	Sa=>
f:said	_<KE
f:salary	8@Hn
f:saldo	a6a8
f:salesperson	HHKa
f:saludo	9GBi
f:salutation	SM<S
f:same	D>Od
f:sample	E7@g
f:san	aEJD
f:sans	Lg/>
f:sat	9SWQ
f:saturday	8?>o
f:save	PI=W
f:say	+YJ[
f:says	LZ@L
f:scan	@DcM
f:schicken	G@R[
f:seal	A@[Q
f:search	FCAe
f:season	<fY<
f:seat	aLZ?
f:second	a4DQ
f:secretary	aYO?
f:section	[=SF
f:security	IU3S
f:see	3aNQ
f:seen	7FaN
f:sehr	:5;j
f:sein	X]G=
f:seit	A=Gg
f:selbst	WK[>
f:seller	<^EO
f:send	Q?NX
f:senior	YW5M
f:sent	gC1E
f:sepa	V:DP
f:sept	:CaF
f:sera	a<%V
f:seront	X^C:
f:serve	FBEa
f:server	B<En
f:servic	D3Am
f:service	dKCC
f:session	@L6m
f:set	>HLa
f:settl	W3BV
f:settle	HH@e
f:sgd	?AHg
f:shall	PcQ=
f:shar	9<8r
f:share	X4?S
f:she	;ZQP
f:shed	F]@O
f:sheet	CDFa
f:shift	@]YA
f:ship	QT@N
f:shoe	>>Fh
f:shop	^K=G
f:shopp	9aDY
f:should	5UF^
f:shout	G>WV
f:show	>P/e
f:shown	;KG^
f:shut	PS=P
f:si	+cVF
f:sich	aV4D
f:sie	KV>P
f:sight	KFDa
f:sign	;DcS
f:signature	2_VC
f:sim	@SKT
f:sin	8a:U
f:sincerely	;>YS
f:sind	)UQZ
f:singapore	9Kb<
f:single	?YKN
f:sister	=XPO
f:six	>c8I
f:skip	e?D?
f:sleev	EEbA
f:slip	g[2<
f:slot	@FaQ
f:small	<A<j
f:smell	;[GS
f:smt	I<Ne
f:so	FR?W
f:society	@JVV
f:sofern	?Pa;
f:soft	bJ>?
f:software	_D?F
f:soit	IAJb
f:sold	@FWa
f:solicitor	eUI6
f:solidarity	:<U_
f:solo	W^?>
f:someth	1k0H
f:somme	R;JU
f:son	6G_L
f:soon	3h4S
f:sooner	b;<K
f:sorry	7P<i
f:sort	aU.G
f:soup	@JGc
f:southbound	EGGa
f:spare	B=Hg
f:spend	6INf
f:spot	?]AL
f:spring	O=RV
f:spätesten	1VAX
f:st	lE0>
f:staat	;=cG
f:staff	8P7f
f:stall	X<ZE
f:stamp	cU9<
f:stand	7XTY
f:standard	CgA>
f:state	8R?[
f:station	KV6Q
f:statu	(<3y
f:stay	"gAP
f:stellen	@SVL
f:step	Z@EN
f:steuer	E5Gj
f:sticker	ZH@O
f:still	Fl6?
f:stitch	aG>I
f:stop	UR2O
f:stopp	A?Dh
f:storage	H9Gh
f:strand	6DbH
f:straße	G?Le
f:street	735w
f:stub	?CIc
f:sua	B;;h
f:subject	V;UR
f:submitt	J@Kb
f:subs	KK>a
f:subscription	97Mj
f:successful	9KDh
f:sufficient	oEL0
f:sum	iY88
f:summer	Za3B
f:summon	V=CX
f:sun	H9TS
f:sur	g(6G
f:surgery	8UVP
f:surveyor	Y>HU
f:suspend	hAB=
f:swap	0FAl
f:swimm	M>:e
f:switch	YcC8
f:system	<G_S
f:t	=@1i
f:ta	V9;Q
f:table	82^[
f:tag	=dEF
f:tags	^WL>
f:take	QaP=
f:taken	V@MT
f:taking	7^^;
f:talk	:_4L
f:tan	B@Ge
f:tank	NU5U
f:tanker	?;>h
f:tap	0AXd
f:tard	?PJa
f:tariff	LfI;
f:tarjeta	cW^2
f:tast	eFE<
f:taste	6=Sa
f:tax	H>Ga
f:te	9M-^
f:tea	_@TB
f:teacher	97eG
f:team	B;O_
f:tear	4>;q
f:telephone	OP=U
f:tell	AI>c
f:ten	[NU?
f:tenant	SK<X
f:terminat	HEMa
f:text	?<U^
f:th	VR9R
f:than	RfF;
f:thank	C/Sc
f:that	RsC.
f:their	WM[@
f:them	WfD9
f:then	ay2)
f:there	7B<o
f:there'll	<ADj
f:thereafter	pM;,
f:therefore	=?Em
f:these	:U8a
f:they	RU)V
f:they're	@PA_
f:thing	S:QU
f:think	?OC_
f:third	<NMe
f:thirty	B]Z@
f:this	?C=h
f:those	dL3C
f:though	=kF6
f:three	T=AX
f:through	aFP>
f:thu	A7h=
f:thur	@I@d
f:thursday	X].D
f:thx	DG@a
f:ticket	-M_P
f:tie	I@f=
f:tien	>BId
f:tiene	>BHd
f:till	D>7k
f:tin	fO<>
f:title	V9@S
f:to	L^@N
f:today	2STR
f:together	]-8d
f:token	??Dd
f:told	?IE^
f:toll	@:?o
f:too	kc3.
f:tooth	;AFg
f:top	aM:I
f:torch	RB@^
f:tot	Fa1N
f:totale	FFKc
f:touch	C?De
f:tour	DXa@
f:tout	EO<^
f:tow	>ZJM
f:towel	Y>CW
f:town	@S9Z
f:trade	aF?N
f:traiga	US^=
f:tran	FBJb
f:transaction	8=Do
f:transfer	T6/f
f:transferable	JfH<
f:transferr	K=Oc
f:transport	;a@D
f:travel	3fJE
f:treasurer	N9YN
f:treat	VJ<V
f:treatment	GfN>
f:tree	=A:p
f:trent	<MMe
f:trimestre	?FJb
f:trip	ZkC1
f:truck	PA?Y
f:truste	]H_;
f:try	O/Ac
f:trésor	kAH6
f:trésorier	ACGb
f:ttc	R^I?
f:tuesday	V86a
f:tun	X:Ka
f:turn	I;R^
f:tv	BG=h
f:twelve	>YVE
f:twice	,Acc
f:two	"gaF
f:type	;fG?
f:tyre	<<>j
f:u	GX;S
f:uiterlijk	ACHd
f:um	EH=_
f:umstellung	CLMa
f:un	4^WJ
f:una	:i:;
f:und	8aCN
f:understand	F>:i
f:underwritten	MfN:
f:unique	=CbB
f:unit	IW+U
f:unles	Gh;@
f:unpaid	o=?6
f:uns	=S6]
f:unser	A;[P
f:unter	V??V
f:until	Z?<Y
f:unus	@]DI
f:update	aZ?8
f:upi	>Y^C
f:upload	MSb5
f:upto	S?LY
f:usd	<aII
f:used	EH<^
f:user	DFKf
f:usual	OK>U
f:uur	=6aO
f:uw	J3TZ
f:v	C>^G
f:vaccination	>aj1
f:vaccine	?A@h
f:valable	A=Cg
f:valid	M>D_
f:validity	@W@M
f:valuation	aEMA
f:value	ca:6
f:van	F,[X
f:vanaf	J<Dc
f:vanzelf	:U>S
f:variable	LbL>
f:vat	:;?p
f:vehicl	8aBJ
f:vehicle	Eh;=
f:verbrauch	99>l
f:verlengen	=d>@
f:verlängern	=_a4
f:verlängert	9V:T
f:verlängerung	CeF=
f:vermieter	F<Ed
f:vers	aKN>
f:vertrag	C_>E
f:verwarnungsgeld	D=Ii
f:very	;lD=
f:vets	[9]4
f:veuillez	OI6[
f:via	^>VB
f:viajar	GbJ=
f:view	]L:N
f:village	:F?h
f:visit	EZ_>
f:voice	AGOa
f:void	aRH=
f:vollständig	?EKd
f:vom	K6Ad
f:von	0L3g
f:voor	^S=C
f:vorauszahlungen	?;Ci
f:vorgang	L@F[
f:vorher	ZU<F
f:vorliegt	P6DY
f:vos	OW:O
f:vote	TG]@
f:votre	7a%Z
f:vous	.fTF
f:vóór	<S=X
f:wage	[D:O
f:wait	YR9L
f:waiv	X:=a
f:walk	7E[P
f:want	?u.C
f:ward	>R]D
f:warden	GfN:
f:warm	TE_=
f:warrant	h;H<
f:was	,;Dw
f:wash	;BBi
f:wasn't	_a==
f:watch	<ZBL
f:water	C3.t
f:way	aF<Q
f:ways	WH@T
f:we'd	6I>k
f:we'll	I4Li
f:we've	K?_N
f:wear	b>OF
f:weather	WH;U
f:web	aAFC
f:website	X]7>
f:wed	?<En
f:wednesday	ECEg
f:week	5bDQ
f:weekend	Rb;8
f:wegwerfen	@AGc
f:wei	ECIa
f:weiter	7j<<
f:weitere	B?Lc
f:welcome	A;:l
f:well	<NRY
f:wenn	BdG=
f:went	7=Uh
f:wer	aCKB
f:werden	N:HZ
f:were	1A@r
f:werkstatt	?cC@
f:wet	T;<a
f:what	]X2D
f:what's	]<9Q
f:whatever	OeE9
f:wheel	^@II
f:when	U>IV
f:whenever	:<Gl
f:where	2J9d
f:whether	DJaD
f:which	Fg?B
f:while	@jG;
f:who	aN+M
f:whom	B?Gb
f:whose	B>WZ
f:why	V@:W
f:wie	A:Kf
f:wieder	8A]R
f:wife's	A@Lg
f:wij	9G;a
f:wilt	>eED
f:wind	Bc8U
f:window	:28t
f:windscreen	KdN<
f:wine	BK>g
f:wir	<^MM
f:wird	ZNY@
f:withdrawal	?CGi
f:withdrawn	>KLd
f:within	LO?Y
f:without	VjI2
f:wochen	8UFT
f:word	_;?S
f:wordt	Qa8C
f:work	7QZX
f:world	G7>j
f:worri	>[a@
f:worth	AN;a
f:would	LaT?
f:writ	6YWL
f:write	V7;[
f:written	<GLa
f:wrong	P8Aa
f:wurde	=YBN
f:würden	AHJa
f:x	OG/a
f:xmas	?KMa
f:y	Q>i?
f:yard	fJJ:
f:year	=Q@a
f:year's	?kC9
f:yes	H^]=
f:yet	8VAY
f:york	@K?d
f:you	;UB^
f:you'd	0dYF
f:you'll	"lWC
f:you've	7^.R
f:your	0IWc
f:yourselv	R>NR
f:zahlschein	cEK?
f:zahlung	M0;a
f:zazzl	?EDe
f:zinsen	KCKa
f:zolang	>ABg
f:zone	9dAC
f:zu	KJ2[
f:zum	IQ9U
f:zurück	>;Ii
f:zwei	:EKg
f:{x}	J6Fm
f:£	E<Pc
f:à	Bc'O
f:è	W28Y
f:échéance	59Fq
f:été	HALb
f:über	?SEW
f:überweisen	VK?N
f:überweisung	Y@HL
f:€	RH<U
f:₹	HCLb
ff:! !	TT>L
ff:# !	@_?P
ff:# #	GS0_
ff:# $	TF@Q
ff:# :	BIbI
ff:# a	6S-a
ff:# am	S*aJ
ff:# and	>;aQ
ff:# appli	gAFA
ff:# as	?FaE
ff:# at	T4[N
ff:# before	=EMe
ff:# bis	M=Od
ff:# book	G9Lh
ff:# by	@KM^
ff:# c	?T;Z
ff:# cash	WAa>
ff:# charge	aGMC
ff:# clos	M;Jg
ff:# cr	=KKe
ff:# d	FZ<I
ff:# day	Q:Cd
ff:# days	Ia/J
ff:# deposit	17Qb
ff:# each	a?9N
ff:# eur	-M6]
ff:# euro	O+6e
ff:# fee	hEC9
ff:# from	64Gw
ff:# gb	RjF7
ff:# gst	ICEc
ff:# h	T63[
ff:# has	H4[T
ff:# hour	B[=L
ff:# if	S7>]
ff:# in	150}
ff:# is	/DbQ
ff:# issu	9^MY
ff:# k	?2Es
ff:# km	90o3
ff:# ksh	dFG=
ff:# kwh	I&:s
ff:# left	@7Fm
ff:# m	CU4X
ff:# mile	A7Sa
ff:# minut	A?Ei
ff:# must	AHDd
ff:# nd	aD>D
ff:# of	PQ=Q
ff:# on	mKV5
ff:# or	@M,a
ff:# over	?CHf
ff:# p	Q<VQ
ff:# paid	)?Tg
ff:# payable	BKNb
ff:# payment	hML5
ff:# per	agC0
ff:# plus	=CGj
ff:# pm	76Pf
ff:# point	^VG?
ff:# r	?VLT
ff:# rd	;OMe
ff:# receiv	>C_L
ff:# room	FAEd
ff:# san	aFLB
ff:# shall	7CLl
ff:# sharp	=C^I
ff:# single	CCNe
ff:# st	dQG>
ff:# t	LAMa
ff:# tax	LKBa
ff:# th	VR9R
ff:# this	3LVj
ff:# total	GI>i
ff:# unit	BCJa
ff:# until	LCJa
ff:# uur	=6aO
ff:# was	H>Hf
ff:# week	:^YD
ff:# will	R.VT
ff:# with	;[;_
ff:# x	07<{
ff:# year	OR?R
ff:# {x}	sS@0
ff:# £	c6VA
ff:# €	SC1[
ff:$ #	MM@Y
ff:% #	:>Dj
ff:% .	QK>Q
ff:% and	WaD<
ff:% of	eM<<
ff:% off	_::I
ff:% on	aGBD
ff:% p	cBCD
ff:% penalty	SK_9
ff:% per	a8FF
ff:. :	@TGU
ff:. accru	eHK:
ff:. by	;J_G
ff:. {x}	==?l
ff:: #	E=Ta
ff:: $	M[Y>
ff:: a	S8aG
ff:: dr	BDBg
ff:: f	LDLa
ff:: it	K9Mg
ff:: k	K:aE
ff:: mrs	=IFh
ff:: n	IbM?
ff:: nil	4ILn
ff:: no	=e??
ff:: none	<;Ln
ff:: noth	?:Li
ff:: off	JlH3
ff:: one	<=Hj
ff:: payroll	[@MJ
ff:: please	9C^P
ff:: r	X@FM
ff:: s	HDKb
ff:: see	dGC@
ff:: send	M<A]
ff:: the	bLB>
ff:: yes	^]L;
ff:: you	U;aF
ff:: €	@9Hn
ff:; it	;RHa
ff:; the	XLa<
ff:a $	c;Y;
ff:a .	[17T
ff:a better	a[M:
ff:a bill	7D?m
ff:a charge	<=Jj
ff:a check	:Ya>
ff:a cheque	=FIe
ff:a copy	WS@M
ff:a day	2LRZ
ff:a deposit	JFdB
ff:a fine	]]I:
ff:a free	K>>a
ff:a full	@^=L
ff:a head	<EAh
ff:a kettle	EEBb
ff:a las	6;]M
ff:a late	hLL9
ff:a look	?b>E
ff:a month	X[:@
ff:a name	BGFd
ff:a new	'nC@
ff:a pagar	ADHb
ff:a penalty	fQ>5
ff:a place	AE@c
ff:a prepayment	[<FR
ff:a quiet	eED>
ff:a register	U>N[
ff:a request	8MHi
ff:a review	hO?6
ff:a second	a=HX
ff:a short	;PQU
ff:a sign	M>?c
ff:a slot	DCa@
ff:a tow	@_OF
ff:a towel	a?FS
ff:a very	CDCb
ff:a warrant	h;H<
ff:a week	0C?s
ff:a year	4QAX
ff:a été	HALb
ff:ab #	K7]I
ff:ab .	:XDZ
ff:able to	^Z;>
ff:about #	B@<f
ff:about $	BgM9
ff:about a	AZZ<
ff:about the	/9Mr
ff:about {x}	85?s
ff:accept our	FDLa
ff:accept that	<GKe
ff:account .	U[@E
ff:account :	Q;J]
ff:account by	BFEi
ff:account is	28Av
ff:account number	d>BA
ff:account on	B?Bj
ff:accru daily	dMK<
ff:added .	aHJ@
ff:added to	aHM@
ff:addres :	]7FL
ff:admin fee	CILb
ff:after #	T8KW
ff:after .	bNQ9
ff:after due	mNL3
ff:after that	^fK,
ff:after the	EZ=S
ff:after this	DbNB
ff:after {x}	]D4S
ff:afterward .	O<A_
ff:again .	Mo2;
ff:again before	XcJ7
ff:again by	7ILj
ff:again from	BCHf
ff:again this	>>Kf
ff:against the	DcF@
ff:aged #	MANa
ff:ahead .	7Q<d
ff:all !	2L[^
ff:all .	XPZ=
ff:all at	_>>I
ff:all day	HI?a
ff:all of	a>;Q
ff:all paid	8FEj
ff:all the	L9>f
ff:am on	?HKg
ff:amount $	X>CQ
ff:amount :	>/Aw
ff:amount due	o7=7
ff:amount of	U]K@
ff:amount payable	AMOa
ff:amount you	ANOa
ff:amount £	1<:r
ff:an .	YW7D
ff:an account	W_A>
ff:an extra	9]IL
ff:an hour	7:<r
ff:an offence	?U^D
ff:and #	M7i:
ff:and a	aOZ9
ff:and all	a>JJ
ff:and any	TV_;
ff:and bring	7U6^
ff:and come	M@Oa
ff:and cost	]>ZA
ff:and email	<KE[
ff:and get	@FAc
ff:and i'll	>OOc
ff:and in	HAKa
ff:and includ	IADd
ff:and is	U9TT
ff:and it	<I<b
ff:and it's	SeF9
ff:and keep	V[?@
ff:and mail	W@HZ
ff:and no	UWa:
ff:and noth	GBJa
ff:and other	?JNd
ff:and paid	BKGa
ff:and pay	8V?V
ff:and return	6:<p
ff:and send	BhFD
ff:and tell	:KKg
ff:and the	ZH1V
ff:and there's	H>Ad
ff:and we	a?YF
ff:and we'll	ZR4L
ff:and will	1V2k
ff:and you	IT.Y
ff:and your	:PZO
ff:and {x}	C7<o
ff:annual review	bJN?
ff:annuelle :	H>La
ff:another one	H@Hb
ff:ante del	S89X
ff:antrag auf	DcH?
ff:any .	]?GH
ff:any more	L7Ji
ff:anyone .	BIDa
ff:anyone wish	IHFa
ff:anyth .	96Hr
ff:app or	>ZM[
ff:appli for	@=Hg
ff:appli to	aaJ<
ff:application .	MaKB
ff:apply .	8=V^
ff:apply for	GJ:a
ff:appointment .	A<aH
ff:appointment {x}	FFBe
ff:are .	Z4?j
ff:are cover	DaJD
ff:are free	/W6_
ff:are no	9NDc
ff:are not	aKQ>
ff:are on	bIAI
ff:are still	7ZHW
ff:around {x}	8WBa
ff:arrear will	bLI?
ff:arriv {x}	?KHd
ff:as a	.KTb
ff:as agre	J>Oc
ff:as before	P8Jh
ff:as it	=D]O
ff:as of	KCMa
ff:as the	_A@J
ff:as this	KNd<
ff:as usual	P>AY
ff:as we	?bED
ff:as well	O6<d
ff:as you	EBAd
ff:ask again	:QJX
ff:ask for	@VaL
ff:asked for	==W^
ff:asking for	CLNa
ff:assessment :	KELa
ff:at #	T3SY
ff:at a	aS=F
ff:at all	YPZ>
ff:at any	]a5>
ff:at home	M=8h
ff:at least	XF?V
ff:at noon	;c@H
ff:at once	X<WJ
ff:at your	_H2Q
ff:at {x}	aCHD
ff:at £	K>XY
ff:attach .	c>G@
ff:attend .	BDaD
ff:attract a	e>==
ff:au delà	aZ@;
ff:au plus	?PJa
ff:au {x}	:FFj
ff:aucune démarche	G<If
ff:auf dem	aSC>
ff:auf ihrem	?JKa
ff:auto renew	:d7C
ff:automatically .	;XHO
ff:away .	a[G=
ff:b $	a7JZ
ff:b .	E>Fb
ff:back .	Ed5E
ff:back by	hQ<>
ff:back for	CD8i
ff:back from	>N;a
ff:back in	A[=P
ff:back on	T9@Z
ff:back so	@UFY
ff:back to	=AS_
ff:back {x}	YC=L
ff:back £	G8Ji
ff:bailiff get	aON@
ff:balance $	C9Hj
ff:balance :	>7Mm
ff:balance is	O@GZ
ff:balance nil	6DBj
ff:balance of	T@CY
ff:balance on	:GaI
ff:balance s	LbLA
ff:balance £	-CKv
ff:bank .	aa<@
ff:bank account	a9GQ
ff:bank by	@JLa
ff:bank on	V?LV
ff:bank transfer	@MOa
ff:base #	CHEe
ff:basic #	8KOf
ff:be able	^L<K
ff:be allow	BeL;
ff:be announc	XDZ@
ff:be at	Y>EW
ff:be back	=Y8X
ff:be carri	BZX;
ff:be charg	>^ES
ff:be claim	JeN;
ff:be collect	V>>P
ff:be credit	;GFi
ff:be empti	JBJc
ff:be empty	GeX4
ff:be given	7dDJ
ff:be hand	XK[?
ff:be in	a?aA
ff:be issu	X>HR
ff:be lodg	a[@A
ff:be made	0WDe
ff:be moved	BI@^
ff:be no	>QG^
ff:be off	EDAf
ff:be offer	UbE:
ff:be on	75bK
ff:be out	=]a=
ff:be paid	GSdA
ff:be pick	?DAg
ff:be put	a>ZC
ff:be refund	=BAg
ff:be return	9R]V
ff:be seen	>QYM
ff:be sent	h@E>
ff:be used	B=Fi
ff:be with	.D8y
ff:because the	EfL=
ff:because you	7RGZ
ff:been paid	V:F^
ff:been told	FEMa
ff:before .	PN7T
ff:before send	[>LU
ff:before that	Nu@#
ff:before then	Sf8<
ff:before we	;V=^
ff:before you	LK9Z
ff:before {x}	O+Dc
ff:begin :	EGCd
ff:begin {x}	o8H6
ff:beglichen .	C?Le
ff:behind .	fGL<
ff:behind the	A?Ie
ff:bei der	Z7IS
ff:bei uns	6VBV
ff:below and	CFIa
ff:benefit $	I:Ei
ff:between #	9<eB
ff:between {x}	BECe
ff:bill #	JAGe
ff:bill $	b7LH
ff:bill .	P>KT
ff:bill is	?BLg
ff:bill period	dGB>
ff:bill to	i;7>
ff:bill will	9]NP
ff:bill you	@CMc
ff:biller #	jF?6
ff:bins will	^>HH
ff:bis #	H;Mh
ff:bis zum	M5<d
ff:bis {x}	Id-A
ff:bite :	GGEa
ff:bitte geben	Z?DM
ff:bitte überweisen	AJNa
ff:blood count	IAGb
ff:book .	@Na:
ff:book before	>:aX
ff:book by	AGFh
ff:book day	H;Ce
ff:book on	<NGe
ff:book with	>=bK
ff:bought {x}	F=Ce
ff:box #	=:Dl
ff:bpay biller	jF?6
ff:bring a	i2GH
ff:bring it	9X=Y
ff:bring the	?WZE
ff:bring this	6JbH
ff:but the	AU_>
ff:but you	^OC?
ff:by #	<KaO
ff:by :	?DEj
ff:by cheque	[^H;
ff:by direct	L4Aj
ff:by giro	L:Jf
ff:by our	@DId
ff:by paying	a=9M
ff:by phone	ZS;J
ff:by post	cDE@
ff:by that	[Ma4
ff:by then	ra6'
ff:by {x}	;8Wd
ff:c #	PI<W
ff:c $	ABKf
ff:c .	2YEX
ff:ca #	G@:j
ff:cachet et	IaI@
ff:call .	CV;X
ff:call out	DADd
ff:call the	C@WX
ff:call to	S9]F
ff:call us	JZa<
ff:can ask	dTB;
ff:can be	<dKL
ff:can do	>]@O
ff:can keep	;BId
ff:can leave	GY^>
ff:can only	_?GF
ff:can pay	iC>=
ff:can take	VI=U
ff:can you	N;BZ
ff:can't be	2]e3
ff:can't come	;<[V
ff:can't keep	a@JM
ff:can't let	AY]>
ff:can't make	<:V_
ff:can't manage	Z>DO
ff:can't pay	>M^C
ff:can't renew	LeL:
ff:cancell it	OAMa
ff:cancell on	?IKd
ff:cannot be	?]QE
ff:card :	i<I8
ff:card and	DJCa
ff:card as	Q<M^
ff:card is	@VJO
ff:card on	4L?m
ff:card or	d[?4
ff:card will	=VCQ
ff:card you	LM<Z
ff:carri forward	?NNb
ff:carri on	RJ:V
ff:carri over	<RVN
ff:carry on	?dDE
ff:cash in	T]N>
ff:cash or	Z@YC
ff:cashier :	DDBn
ff:cashier user	FIMb
ff:ce jour	KaJ?
ff:certificate .	H6Lk
ff:certificate is	>YZH
ff:certificate no	MbM=
ff:certify that	B9Gi
ff:cette date	>^@H
ff:chang .	>]HK
ff:change given	?a@D
ff:change the	<NF_
ff:change your	a8LP
ff:charg #	]=FI
ff:charg .	BO@a
ff:charg on	8HMj
ff:charge .	-McV
ff:charge :	@G^H
ff:charge for	FEKc
ff:charge is	gHK8
ff:charge of	[I@L
ff:charge you	E[@P
ff:charge {x}	_YJ>
ff:charge £	?<In
ff:check #	9HJj
ff:check .	]I<O
ff:check or	bRJA
ff:check our	aJEC
ff:check to	7YaC
ff:check your	Dac6
ff:check {x}	TH>a
ff:chequ to	hKF8
ff:chf #	H8Il
ff:choose a	NdO<
ff:claim :	L>Oc
ff:class begin	aHIB
ff:clear .	g>BJ
ff:clear fund	AELc
ff:clearance is	=NOc
ff:clos #	?ECg
ff:clos balance	>EKg
ff:clos for	SE;S
ff:clos on	:CdF
ff:clos the	<XFX
ff:clos {x}	RTX?
ff:coach leav	AIaB
ff:collect from	9_>L
ff:come .	RP0U
ff:come back	@N=Y
ff:come first	CKLa
ff:come home	E<[Q
ff:come in	^Oe2
ff:come off	hKH9
ff:come on	=Y8[
ff:come out	F/<t
ff:come to	VB7V
ff:come with	=EAg
ff:coming back	CQ>]
ff:company .	ZdH8
ff:company will	DFEf
ff:con el	TaH;
ff:concert {x}	aKL@
ff:confirm that	DAKb
ff:confirmation of	;AAd
ff:contact us	BHNb
ff:contribution $	;MOf
ff:copy of	>AEh
ff:cost $	_<>Y
ff:cost .	9^DU
ff:cost noth	@F[J
ff:cost of	>EKd
ff:cost you	^^K8
ff:cost £	>=Ch
ff:could you	]>>L
ff:credit .	CDMb
ff:credit card	GENa
ff:credit of	@KCd
ff:credit to	<IFh
ff:customer name	dG=>
ff:customer only	BFBb
ff:d #	@Y:N
ff:d .	P>@Y
ff:da uns	P=DU
ff:dahin können	F@Fd
ff:damit ist	@FMa
ff:danach verlängert	Ba?C
ff:date .	:aa9
ff:date :	E9:i
ff:date of	KE<a
ff:date rs	mOL3
ff:date {x}	A"Cn
ff:dated {x}	N8=c
ff:day after	PlG1
ff:day and	?_:M
ff:day at	KBIb
ff:day for	BI8b
ff:day is	<AFh
ff:day of	P;GZ
ff:day or	?W^B
ff:day weekend	aFGD
ff:day {x}	7L:c
ff:days .	^M;N
ff:days before	7NIZ
ff:days of	UXS?
ff:days so	a?Y@
ff:days £	<DEk
ff:de #	]4BM
ff:de la	?PYT
ff:de votre	Ma8E
ff:dear mr	/F6d
ff:dear mrs	;==j
ff:dear ms	BJGb
ff:death benefit	C=Mg
ff:decision by	:ObC
ff:del {x}	,M5e
ff:delinquent after	cKM>
ff:dem {x}	@]CH
ff:den antrag	DcH?
ff:den {x}	EdK=
ff:deposit #	EHLa
ff:deposit $	AAIh
ff:deposit is	CR:a
ff:deposit of	<C_K
ff:deposit £	Ba:O
ff:der beitrag	T;GR
ff:desk .	<=Cj
ff:desk or	YWM@
ff:detail are	cKZ;
ff:detail before	bLN?
ff:di €	;:^I
ff:die mahnung	;BHf
ff:diese mitteilung	@IMa
ff:direct debit	P+Gn
ff:direct deposit	:MNg
ff:discharg :	JHFa
ff:discount £	CCNe
ff:distingué .	SM<S
ff:do .	09Jr
ff:do anyth	9BGi
ff:do it	EgB?
ff:do not	#GYj
ff:do noth	=e=F
ff:do so	@YEU
ff:do that	@^FK
ff:do the	VaA<
ff:do write	;MMe
ff:doen .	F>Md
ff:does .	EDNa
ff:does not	/V>j
ff:doesn't suit	EFDd
ff:don't have	<QQU
ff:don't hear	JbFE
ff:don't need	1FCn
ff:don't want	a:a@
ff:done !	;@T[
ff:done .	E7aT
ff:done the	I=Ne
ff:done {x}	IIIa
ff:door .	U6PS
ff:down .	9]HQ
ff:dr .	@LAa
ff:driver will	>EHe
ff:drop it	X<<Y
ff:due $	c>JC
ff:due :	F>Ab
ff:due around	DHFa
ff:due by	6IIk
ff:due date	L;E[
ff:due on	aG_:
ff:due to	9CHi
ff:due {x}	V*/a
ff:démarche à	G<If
ff:dû :	;MNf
ff:e oe	H?Gc
ff:e transfer	DD=e
ff:each .	9HaJ
ff:each month	hTC<
ff:each time	QA6]
ff:earn #	]RJ?
ff:een nieuw	IhE6
ff:eigen risico	AZ:J
ff:ein .	^D>J
ff:eine monat	cIC@
ff:einen neuen	JcK>
ff:el recibo	D=Kf
ff:el {x}	9U/[
ff:empty .	@_X>
ff:en #	FBKd
ff:en la	_SX7
ff:en met	U?DU
ff:end of	HJ8]
ff:ends #	DHaA
ff:ends {x}	854u
ff:energy bill	aMK?
ff:enough .	EEIc
ff:enough in	kAH4
ff:enroll in	a6Fd
ff:entri #	JaJ=
ff:entro il	W>?T
ff:erhalten .	B@Cb
ff:erhalten sie	A@Ke
ff:es am	@IJd
ff:et le	9TD]
ff:et signature	IaI@
ff:euro .	S;FV
ff:even if	NN=T
ff:every four	BGKb
ff:every month	SaJ>
ff:excit !	7KCh
ff:exmatrikuliert .	X?JK
ff:expir :	JEHa
ff:expir on	W4SV
ff:expir {x}	9*aQ
ff:expiration date	CCLf
ff:expiry date	9FEg
ff:expiry {x}	=6Dp
ff:f seat	>J]F
ff:fail which	Z_G:
ff:fair wind	Bc8U
ff:faire .	;:En
ff:fall away	6aKN
ff:fall due	c@M?
ff:fecha de	6=Bo
ff:fee $	9ICh
ff:fee .	Z8>Z
ff:fee :	;Al8
ff:fee is	b03S
ff:fee of	YHa=
ff:fee rs	bC_9
ff:fee £	DC7j
ff:fees and	eAE?
ff:file .	bJ[>
ff:fill a	EEBb
ff:fill in	5P6f
ff:fill up	;gO4
ff:final bill	I5Ml
ff:find it	CFLa
ff:fine .	9TLb
ff:fine £	8@Cn
ff:finish by	IDIa
ff:finish {x}	:<@k
ff:first .	[@[@
ff:first day	;9aN
ff:first half	EGEe
ff:first of	aYH<
ff:first on	J@Mc
ff:first one	fCF?
ff:first payment	2eFB
ff:first repayment	G<aC
ff:five minut	CKg:
ff:fixed rate	?HMd
ff:flower rota	HC>e
ff:follow .	:Z]?
ff:follow without	bMM<
ff:for #	3GZZ
ff:for $	:_GJ
ff:for .	b:BG
ff:for :	<X=R
ff:for another	8aW=
ff:for cash	B4^U
ff:for each	RS<T
ff:for everyth	aN@A
ff:for free	ECGa
ff:for it	5<Zd
ff:for money	:=Dk
ff:for more	GBHa
ff:for now	;ZGQ
ff:for payment	7LHi
ff:for renewal	>M@[
ff:for some	IHCa
ff:for that	KU<P
ff:for the	4Y[L
ff:for this	bXF>
ff:for those	@DEe
ff:for three	C>Ce
ff:for two	AbCB
ff:for which	]WF=
ff:for you	f<UE
ff:for your	QF7^
ff:for {x}	F3ZW
ff:for £	Tl;5
ff:force until	G>Ne
ff:forget it	?]GG
ff:form back	bJDC
ff:form by	:>Qa
ff:form to	I@Fc
ff:form you	;JJg
ff:free .	T^U<
ff:free for	E7aZ
ff:free if	D<9l
ff:free until	=GAf
ff:fresh water	FBHg
ff:freundlichen grüßen	@YKU
ff:fri {x}	79^N
ff:friday {x}	8D<n
ff:from #	>X<S
ff:from :	@9Hn
ff:from all	]C>L
ff:from midnight	FABh
ff:from month	I?Ma
ff:from mr	JDGa
ff:from smt	I<Ne
ff:from the	]ZU6
ff:from then	=ZDQ
ff:from you	SdN9
ff:from your	@I9c
ff:from £	5J@d
ff:full year	IC?a
ff:fund $	=:Il
ff:fund .	FVa9
ff:fund by	BELa
ff:further to	BJNa
ff:fällig {x}	GCDb
ff:für die	>cFA
ff:gap .	GgO9
ff:gate .	YSV<
ff:gate code	aIKA
ff:gate on	N>Ga
ff:geben sie	Z?DM
ff:geehrte frau	A>Aa
ff:geehrter herr	><Af
ff:gegenstandslo .	W<DQ
ff:get in	J>Ke
ff:get on	8KJg
ff:gibt es	CGHe
ff:giro .	[@KW
ff:give it	@aBH
ff:give you	GCKa
ff:given .	8XFY
ff:given out	UbC;
ff:given {x}	HDFd
ff:go .	9Q@e
ff:go ahead	=BMe
ff:go on	Qa>E
ff:go out	S=]E
ff:go to	MH?a
ff:god bles	>IJc
ff:goes back	QQ^<
ff:goes on	>IK_
ff:goes to	hFH7
ff:going home	UWY<
ff:good .	QT@R
ff:good enough	EEIc
ff:good for	AT?S
ff:good luck	=>Df
ff:good through	:WYG
ff:good until	VdI7
ff:got your	_YZ4
ff:grace .	aNK8
ff:grace are	EEJa
ff:grant {x}	?JLb
ff:gst #	ACGd
ff:h .	a?EF
ff:hacer nada	>IJa
ff:had your	XA<X
ff:half $	eON;
ff:half of	>IMd
ff:half off	HGJa
ff:hand in	WL=P
ff:hand it	Y_G:
ff:hand over	e??@
ff:happen .	<[EL
ff:happy with	6=Hh
ff:has a	8;Am
ff:has already	W9Fa
ff:has been	4CGi
ff:has chang	X^I?
ff:has to	R[U@
ff:have a	E]7R
ff:have been	T:[M
ff:have gone	:aa:
ff:have it	8VZI
ff:have noth	:WHX
ff:have the	M]8M
ff:have to	2RCf
ff:have until	HCMa
ff:have your	RWc6
ff:have £	KDMa
ff:he is	XBa;
ff:he's coming	?CBh
ff:health form	VA>R
ff:hear from	>cX5
ff:het bedrag	:IJf
ff:het niet	cED=
ff:him a	Z<9R
ff:hire £	HJIa
ff:hoeft niet	<9?j
ff:hold an	aCJF
ff:hold for	BHNa
ff:hold it	LDGa
ff:holiday .	C=Ff
ff:home on	Q@]F
ff:hon .	j5T8
ff:hour .	:X?^
ff:hour ahead	GDKb
ff:hour rate	I6Kk
ff:how much	AILb
ff:i am	GE>b
ff:id .	X>]?
ff:id :	ECGg
ff:if it	7O_W
ff:if it's	PV9L
ff:if paid	dMK<
ff:if that	b<?H
ff:if the	jMJ6
ff:if this	g7<D
ff:if we	VaM=
ff:if you	QlM4
ff:if your	U;4Y
ff:ignore the	:IaN
ff:ihnen #	FCLb
ff:il ne	DcHB
ff:il sera	<KEZ
ff:il {x}	Q)YK
ff:in #	>4Br
ff:in .	M/WZ
ff:in a	@W;X
ff:in and	<YHP
ff:in arrear	jFE7
ff:in by	bU==
ff:in cash	^X5A
ff:in for	MR6W
ff:in force	G>Ne
ff:in full	(?Oq
ff:in it	cQ=9
ff:in my	9;@m
ff:in no	<YYK
ff:in one	g6F=
ff:in our	/:=w
ff:in person	VN@M
ff:in solidarity	G=US
ff:in the	^?LM
ff:in time	9UHa
ff:in touch	EAGb
ff:in writ	@P^H
ff:incl .	Y@KS
ff:includ .	Eb=J
ff:includ {x}	IADd
ff:information .	<=Fh
ff:instalment of	/XHa
ff:instalment {x}	;ILg
ff:instead .	>U<_
ff:instruction :	D:Lf
ff:insurer has	HDHa
ff:interest #	P8K]
ff:interest added	;OOe
ff:interest of	cHK>
ff:interest rate	>NOc
ff:interest runs	fEL9
ff:into a	;[MS
ff:into your	7>Ho
ff:invoice #	FEKb
ff:is $	A@Ii
ff:is .	AGaG
ff:is a	BG<e
ff:is added	mDG4
ff:is at	aS>?
ff:is attach	4>Jo
ff:is by	LFJa
ff:is clos	=GaH
ff:is coming	HKcA
ff:is due	OZZ<
ff:is enclos	:WJ]
ff:is fixed	E?Fe
ff:is for	79Cm
ff:is going	^NS:
ff:is in	BCLf
ff:is issu	P@KU
ff:is need	G7Db
ff:is no	5a?J
ff:is not	2X4m
ff:is noth	=7Ip
ff:is now	9PDb
ff:is off	ZbZ.
ff:is on	2]QR
ff:is owed	>D]S
ff:is paid	^0CS
ff:is payable	RC2f
ff:is requir	=TLa
ff:is switch	IeK:
ff:is the	5aCJ
ff:is your	:KaU
ff:is {x}	PU3Q
ff:is £	W92b
ff:issu .	ECIa
ff:issu :	D?Bi
ff:issu on	GDGd
ff:issu {x}	4aK^
ff:issue date	I=Ka
ff:ist am	c:@E
ff:ist damit	AFKb
ff:ist nicht	=MH]
ff:it .	Ka3L
ff:it ?	_D;J
ff:it a	>ELb
ff:it again	@d=E
ff:it and	iZG3
ff:it at	DCHb
ff:it back	8a=N
ff:it before	XU>G
ff:it by	1>Wc
ff:it can	CbY:
ff:it cost	^YL@
ff:it does	9^@]
ff:it for	5d7H
ff:it from	;UHV
ff:it has	U?B_
ff:it isn't	1IAn
ff:it land	EJBa
ff:it last	D@=i
ff:it may	<@Hh
ff:it out	O=Eb
ff:it ring	[Ba?
ff:it the	LAbC
ff:it then	9<Nk
ff:it to	Yb6<
ff:it turn	IDNa
ff:it was	K?Fc
ff:it will	.:@w
ff:it with	_XH<
ff:it won't	SdE>
ff:it's free	R>^J
ff:it's the	V9OZ
ff:itself is	dNF=
ff:j .	=cD@
ff:je hoeft	@AEc
ff:join fee	;FBe
ff:jusqu'au {x}	VZ2F
ff:k #	E7Jk
ff:k .	C6aP
ff:keep #	bT><
ff:keep it	6^<L
ff:keep the	IiN<
ff:keep work	@VN[
ff:keep you	69Eq
ff:keep your	AY7b
ff:kein sepa	iBF7
ff:kl #	GJFd
ff:know by	=KA^
ff:konto .	Y=DK
ff:ksh #	d55F
ff:kwh #	;ACf
ff:können sie	=M=a
ff:la plaza	g<^4
ff:la sua	B;;h
ff:landlord is	@V;V
ff:last day	/>4s
ff:last one	T>JP
ff:last year	aUC@
ff:last year's	GbH@
ff:late ?	fFB>
ff:late payment	M6TW
ff:later .	^a65
ff:latest .	6AYY
ff:le trésorier	ACGb
ff:le {x}	Y[8B
ff:lead to	iIL9
ff:leav at	AIaB
ff:leave at	FE>f
ff:leave it	aG>F
ff:leave the	@AZQ
ff:left #	E2Jn
ff:left on	>[NQ
ff:left to	4AGo
ff:left with	@TNX
ff:leider nicht	?gF9
ff:less than	JhG8
ff:let us	6N8g
ff:let you	KgN9
ff:letter .	K;Ie
ff:letter of	=NOd
ff:licence .	NdI8
ff:life .	H9Ig
ff:lift a	A=Lh
ff:lift b	@@Id
ff:like .	K2_P
ff:like to	4ODe
ff:list above	?WKR
ff:list of	=TFU
ff:list will	RF?Y
ff:location :	HDJb
ff:lodg by	aVE?
ff:look after	6WMc
ff:look at	8XRK
ff:lost .	V<La
ff:made on	]@IJ
ff:made to	=JKc
ff:made {x}	_IU?
ff:mail addres	LAJa
ff:mail it	79aW
ff:mail {x}	eIJ=
ff:maintain sufficient	oEL0
ff:make it	:8Ua
ff:make sure	aFM?
ff:make them	BKOa
ff:manage it	aILB
ff:mandat vorliegt	P=DU
ff:maternity pay	=aLD
ff:maturity .	e6Z:
ff:maturity :	7ZLN
ff:may apply	<HXV
ff:may be	V5:Z
ff:may concern	CAId
ff:may follow	fMK:
ff:may have	Z_C8
ff:may lead	iIL9
ff:may need	I?Gb
ff:may renew	DM^=
ff:may tear	>NNb
ff:me .	aS@F
ff:medical equipment	CH?c
ff:meer te	EBFa
ff:meet on	A@]P
ff:mehr .	HeI8
ff:memorial day	aFGD
ff:menu tast	dFE=
ff:merci de	8R3c
ff:met {x}	U?DU
ff:method :	9MLh
ff:midnight .	H@>e
ff:midnight on	Z:FP
ff:minut .	P4Pc
ff:miss payment	fNL;
ff:miss you	;aIL
ff:mit .	W<FO
ff:mit freundlichen	@YKU
ff:mon #	IIa?
ff:mon {x}	;=VR
ff:monat möglich	aKMA
ff:monday {x}	;:>o
ff:money .	4aRP
ff:money is	;L^R
ff:money no	hID7
ff:money on	9?bK
ff:month .	caM.
ff:month and	[7JY
ff:month on	S8Md
ff:month to	PS>O
ff:month until	kHI6
ff:more than	C:Cj
ff:morn !	9<Dm
ff:morn .	<NTW
ff:mot runs	IAHc
ff:moved in	NANa
ff:mr .	.M;a
ff:mrs c	aMN?
ff:ms .	GDJa
ff:must be	T_N=
ff:must have	3SZR
ff:must tell	@>Of
ff:n #	@YEM
ff:nada pendiente	7CLj
ff:name :	PX3K
ff:name in	@YDU
ff:name of	b=>E
ff:name to	HICc
ff:ne #	>GNd
ff:need .	"=Rk
ff:need not	<FLg
ff:need to	"_.g
ff:neuer saldo	:KJh
ff:new amount	=HNe
ff:new balance	BBJf
ff:new card	2f<E
ff:new customer	BABf
ff:new glass	C:g=
ff:new monthly	H?Nd
ff:new one	7XBR
ff:new ones	GfK:
ff:new plan	MaO@
ff:new rate	HDMb
ff:next bill	7[HU
ff:next draw	BKJa
ff:next statement	eMN;
ff:nicht .	04>v
ff:nicht mehr	=VAS
ff:niet meer	;O@^
ff:niet te	>6Cm
ff:night .	WaZ4
ff:night before	]D?G
ff:nil .	<MNe
ff:no .	W@0a
ff:no :	WR=L
ff:no action	1JJo
ff:no cash	Ac@D
ff:no change	4[>Y
ff:no charge	?ZZD
ff:no child	UD@W
ff:no es	:AGi
ff:no extension	IBKa
ff:no fee	X5<c
ff:no fine	JALb
ff:no form	?9Ta
ff:no further	YP=K
ff:no hurry	AINb
ff:no join	;FBe
ff:no longer	MgAG
ff:no money	cFX<
ff:no more	UX?F
ff:no need	4P<_
ff:no obligation	AJMb
ff:no payment	M>]L
ff:no refund	TiL5
ff:no rehearsal	BA;g
ff:no tiene	>BHd
ff:no use	ICKa
ff:nobody will	:bGH
ff:noch bis	Y<GO
ff:nomination for	ZK]@
ff:noon on	<cDG
ff:not .	aIDE
ff:not a	/B=u
ff:not attend	EFMa
ff:not be	WU?H
ff:not for	dXE6
ff:not have	;6Gp
ff:not in	e@9@
ff:not later	=RD]
ff:not need	=^IM
ff:not paid	R9>a
ff:not pay	9;@o
ff:not receive	>NNc
ff:not renew	IpI0
ff:not send	=GaS
ff:not the	^@KJ
ff:not to	:M;]
ff:not transferable	JfH<
ff:not valid	>88k
ff:noth .	/_UK
ff:noth and	Da?I
ff:noth else	;aNU
ff:noth for	[6AR
ff:noth further	8<Mm
ff:noth is	14Hx
ff:noth left	HAGc
ff:noth more	ALKa
ff:noth to	(:Fx
ff:noth will	9fBB
ff:noth you	:DT^
ff:notice .	b0>a
ff:notice :	I>Ie
ff:now .	2[YP
ff:now :	bYI;
ff:nr :	ICKb
ff:number #	Q8@^
ff:number :	V7AU
ff:number amount	lIE5
ff:number stay	=GaJ
ff:obligation .	AJMb
ff:of #	VI<R
ff:of account	?AIb
ff:of any	<BFf
ff:of assessment	FGFa
ff:of birth	<MCa
ff:of busines	[TC=
ff:of clearance	=NOc
ff:of each	eMFC
ff:of entri	JaJ=
ff:of examination	[<FJ
ff:of expiry	<:Hj
ff:of grace	[S@@
ff:of it	US<M
ff:of payment	BCNf
ff:of rs	P2>]
ff:of s	H>aN
ff:of that	K>Ha
ff:of this	bL@K
ff:of up	_IB@
ff:of what	CGKc
ff:of your	AN5b
ff:of {x}	D/Lm
ff:of €	E;Hi
ff:off .	Y[J>
ff:off and	YcJ9
ff:off at	FKEa
ff:off for	gCB?
ff:off on	GAMd
ff:off the	b=W?
ff:off to	@ULU
ff:off your	?DFf
ff:offer to	]N;G
ff:office .	YP@M
ff:office clos	A<^U
ff:ok ?	R?FU
ff:old phone	GEMa
ff:om #	E?cA
ff:on #	fTJ8
ff:on .	.X9a
ff:on :	<dCG
ff:on a	7aBQ
ff:on account	aHX:
ff:on any	MaA?
ff:on anyth	F=SR
ff:on as	^<LO
ff:on file	8YYE
ff:on from	E;cM
ff:on it	JY=O
ff:on medical	CH?c
ff:on or	;ORZ
ff:on saturday	AJJa
ff:on that	jAD4
ff:on the	cHHF
ff:on this	5NI]
ff:on thur	BLHa
ff:on time	aHIA
ff:on us	@FYQ
ff:once .	9@Ch
ff:one .	JX?L
ff:one ?	E88c
ff:one a	K;^J
ff:one and	DFHa
ff:one day	XJb:
ff:one go	a?IA
ff:one in	XbH;
ff:one miss	fMM:
ff:one the	a@]7
ff:one year	@SCT
ff:ones are	GdL<
ff:online .	=U^E
ff:online by	fKF;
ff:online or	FbH@
ff:only .	:<Y[
ff:only if	Y<LR
ff:op tijd	IbE<
ff:op {x}	M&T]
ff:open .	S?E[
ff:open day	X^B=
ff:open memorial	aFGD
ff:open the	7eKS
ff:open {x}	L=[L
ff:or #	:7k8
ff:or a	T>9_
ff:or about	BHFd
ff:or ask	Z]I=
ff:or at	hYA3
ff:or before	<CXY
ff:or card	VH^?
ff:or in	U^M>
ff:or not	NXY>
ff:or online	]WG>
ff:or return	O@Oa
ff:or the	8E@m
ff:or two	EAHa
ff:or you'll	MbN<
ff:or {x}	Y?>O
ff:or £	;B@g
ff:order by	B=Cj
ff:ordinary #	CEOa
ff:other £	H@Gf
ff:our bank	_Ja;
ff:our company	E@Kg
ff:our engineer	FJJa
ff:our standard	LbO>
ff:out .	ST;O
ff:out and	Ld?<
ff:out at	<?Q[
ff:out by	5^BU
ff:out from	IECd
ff:out in	<H]J
ff:out of	=bMG
ff:out on	Y)Ta
ff:out to	aC@Q
ff:out {x}	D@ZN
ff:outside the	CIIa
ff:outstand :	2NNn
ff:over #	Na[>
ff:over .	:b>D
ff:over to	[7Ld
ff:overall assessment	KELa
ff:owe $	>HMe
ff:owe us	?FAf
ff:owed #	J?Ja
ff:owed .	8DKj
ff:ownership transferr	K=Oc
ff:p .	<BcK
ff:p a	cBCD
ff:p m	X7WQ
ff:page #	F3=l
ff:paid $	:ZSJ
ff:paid .	aCDB
ff:paid by	E?]T
ff:paid in	7B@o
ff:paid on	,:Ew
ff:paid to	==]P
ff:paid up	:;:p
ff:paid within	^;HW
ff:paid you	9JDf
ff:paid {x}	5D?n
ff:paid £	KLCa
ff:para el	?@Ef
ff:park .	@HMc
ff:part b	H?Jd
ff:pass {x}	K?Mc
ff:passport expir	E?YO
ff:passé cette	U_D7
ff:patient :	BAAc
ff:pay $	2?Ir
ff:pay :	;?Vb
ff:pay by	O8Be
ff:pay date	F@Ne
ff:pay for	=aBI
ff:pay in	kFE5
ff:pay the	Oa@H
ff:pay this	ILEa
ff:pay until	EHJa
ff:pay when	<K^I
ff:pay you	?G]N
ff:pay £	8eIA
ff:payable .	A8Li
ff:payable by	:E9m
ff:payable in	bQF<
ff:payable now	=OPc
ff:payable to	@AKe
ff:payer :	GEMa
ff:payment .	B/Km
ff:payment :	<8Ko
ff:payment by	b=CA
ff:payment due	5ILn
ff:payment for	GDGa
ff:payment is	HaKD
ff:payment on	dKG>
ff:payment plan	eHD<
ff:payment {x}	;XIS
ff:payment £	c]J8
ff:penalty $	;G@i
ff:penalty is	S?JR
ff:penalty of	b:AD
ff:pensez à	HiJ6
ff:per month	f9FA
ff:per week	@eL=
ff:period {x}	eBF=
ff:person .	X<CP
ff:person discount	CCNe
ff:phone by	FNCa
ff:phone or	fWI5
ff:photo id	V:a?
ff:pick up	6A>p
ff:pinch .	cIJ@
ff:place .	@bFD
ff:place of	ACFd
ff:place on	eFF<
ff:plan .	9AAd
ff:plan before	KaK@
ff:plan carri	_XN>
ff:plann .	8FKh
ff:please !	]@1T
ff:please .	VO9Q
ff:please check	aAHE
ff:please clear	D[>X
ff:please come	6>Bm
ff:please do	9HgG
ff:please don't	6GAl
ff:please have	YL^<
ff:please keep	S<FZ
ff:please leave	HCHa
ff:please send	DIBb
ff:please sign	7Q8g
ff:please take	=^GI
ff:please tear	@NNa
ff:please tell	>?VZ
ff:plus tard	?PJa
ff:pm .	P<2f
ff:policy laps	[JH9
ff:policy period	A@Kc
ff:pool open	cFF@
ff:post it	IEJa
ff:post office	S:;[
ff:pour un	GQ=T
ff:premium :	>]KG
ff:premium is	MaJ=
ff:previou read	BBMg
ff:price $	>9Dj
ff:price .	C]=Q
ff:price :	J5Mk
ff:price is	I>Md
ff:primary account	H=Md
ff:proof .	EDKa
ff:proof of	>a<I
ff:provid .	[U?E
ff:public .	[[C;
ff:put in	W]]:
ff:put the	=UZE
ff:put your	?KYP
ff:que hacer	<FHe
ff:question ?	R>@[
ff:quiet word	eED>
ff:r #	Z:4U
ff:rabi #	?5dA
ff:rate #	18Ht
ff:reach you	?FIc
ff:read #	CBMf
ff:read by	cKL@
ff:read on	bNK>
ff:ready .	>aAW
ff:real tree	EGBf
ff:receiv .	F=^N
ff:receiv after	iJE6
ff:receiv from	@;Kl
ff:receiv with	?JIb
ff:receiv {x}	05^V
ff:ref :	HDMa
ff:refund .	=cMA
ff:rely on	CH?c
ff:remain balance	9JMi
ff:remain in	AJIa
ff:remain £	[H]>
ff:reminder dated	@OMa
ff:rendez vous	?X[A
ff:renew at	?fF=
ff:renew by	=UAP
ff:renew for	JaF@
ff:renew is	JhB9
ff:renew it	EcCA
ff:renew principal	3SKY
ff:rent $	?VGO
ff:rent is	2>Nn
ff:rent stay	I>Id
ff:rent £	>[LJ
ff:reply to	E;Hh
ff:request .	E>Lc
ff:request for	CGDa
ff:requir .	0@Fs
ff:reserv .	BBFd
ff:reste dû	6LMj
ff:result :	IEIa
ff:return it	B9Jj
ff:return the	=8;l
ff:return to	@X^=
ff:review {x}	aEGC
ff:rien à	=CHf
ff:right thing	I=Ne
ff:ring road	E?La
ff:ring us	bWL9
ff:roll over	>jG6
ff:room #	H@Jc
ff:room .	Q_I?
ff:rota for	G?aO
ff:rs #	@98i
ff:rs .	M_T?
ff:runs from	Y=IU
ff:runs out	ZV;I
ff:runs {x}	?BFd
ff:s $	2RQT
ff:s .	=?Kc
ff:s :	GCKa
ff:salary #	=FKe
ff:saldo :	:KJh
ff:sale .	OF@W
ff:salutation distingué	SM<S
ff:same .	:AJi
ff:same account	;EGh
ff:same day	aTX7
ff:same term	I<Md
ff:sans frai	R@B^
ff:sat {x}	=CXS
ff:saturday {x}	9BBm
ff:save #	Y;BT
ff:say so	>L@_
ff:schedul for	<DKg
ff:search :	GFCb
ff:seat #	4:TS
ff:second payment	hMI8
ff:see it	?YHP
ff:see the	XO7Q
ff:see you	6XVW
ff:sehr geehrte	A>Aa
ff:sehr geehrter	><Af
ff:selbst .	W8aD
ff:send a	5ObH
ff:send anyth	bLN?
ff:send back	K<Gg
ff:send money	;FaU
ff:send the	IM@_
ff:send us	XH8R
ff:sent to	aGDD
ff:sepa mandat	V:DP
ff:sera reconduit	?LEX
ff:server :	GHIc
ff:service due	D=He
ff:service {x}	?GAe
ff:session #	BK=g
ff:settl .	W?FW
ff:settl {x}	AMNa
ff:sex :	KEHa
ff:sgd #	?AHg
ff:shall be	V:BU
ff:shall we	4gIN
ff:share #	CBKf
ff:share of	cMO=
ff:she is	F]a:
ff:shed and	IcJ?
ff:short sleev	EEbA
ff:should be	2O9g
ff:should take	?RAY
ff:should we	B[_<
ff:should you	DaLB
ff:shout .	:EXY
ff:show the	DENa
ff:show this	9DHh
ff:show up	<@Ee
ff:show week	CEId
ff:si vous	ObI;
ff:sich bitte	U;KW
ff:sie #	>b@D
ff:sie bitte	<^JQ
ff:sie den	_P=E
ff:sie die	@WIP
ff:sie es	[YF:
ff:sie exmatrikuliert	X?JK
ff:sie nicht	=cGB
ff:sie uns	A<Kg
ff:sign .	4YSX
ff:sign :	]AR>
ff:sign before	GFc@
ff:sign by	;;^W
ff:sign up	;N?a
ff:signature .	A7]T
ff:since {x}	:X?P
ff:singapore #	FJJb
ff:single person	CCNe
ff:six month	?fF=
ff:slip below	KaLB
ff:slot .	X?@W
ff:slot on	LBLa
ff:smt .	I<Ne
ff:so .	@MEa
ff:so forget	GCJa
ff:so no	=;;m
ff:so noth	@^FE
ff:so please	cR]3
ff:so the	LBNa
ff:so there's	6WBa
ff:so this	=CLf
ff:so we	>^DI
ff:so you	6XBV
ff:so you're	DKJa
ff:so your	V?BX
ff:soit #	IAJb
ff:some hour	H^?H
ff:soon .	3j7P
ff:sorry !	<VA[
ff:sorry for	T?ET
ff:sorry to	;dJH
ff:sort it	YB@M
ff:spend it	<CEe
ff:spätesten am	8RE[
ff:st of	X[M@
ff:stand .	<HBh
ff:standard rate	LaO?
ff:start date	FFKb
ff:start on	_.<_
ff:statu :	3E7p
ff:stay at	EDFc
ff:stay on	9lW;
ff:stay the	BELc
ff:stay with	YaAB
ff:steuer #	E5Gj
ff:still to	CEKd
ff:stop on	23@u
ff:straight away	8ZYQ
ff:street .	C@Dc
ff:sufficient balance	kEM4
ff:sum assur	__>9
ff:sum of	L;Nf
ff:sur votre	Q>GX
ff:surcharge £	EJKa
ff:swap it	:IIb
ff:switch off	>cEG
ff:switch to	bPM:
ff:system .	>LaM
ff:t #	E>Ki
ff:t .	BD<e
ff:table .	G<Ag
ff:take #	VaI9
ff:take away	CcMC
ff:take five	T_Z5
ff:take it	GGCe
ff:take place	eFF<
ff:take the	I]>O
ff:taken from	P@L]
ff:talk to	IcD=
ff:tan wei	ECIa
ff:tard le	?PJa
ff:tariff which	LfI;
ff:tast is	eFE<
ff:tax .	a<?D
ff:tax deduct	8GNk
ff:te betalen	GCFa
ff:te doen	>:Ji
ff:tea .	eI2B
ff:tear up	9MMg
ff:tell the	<[KS
ff:ten instalment	=aLK
ff:ten work	;=YV
ff:term #	57Ho
ff:term :	bMM?
ff:term so	CIFa
ff:th of	B;Jh
ff:than #	LaJ@
ff:than {x}	QN@T
ff:thank from	@JMb
ff:thank you	D5Y[
ff:that .	Hb:B
ff:that date	cQ[,
ff:that day	aa</
ff:that is	ADIi
ff:that it	aQQ5
ff:that night	TaA=
ff:that the	<<?n
ff:that there	KaOB
ff:that was	:>Hm
ff:that we	I=Ce
ff:that would	^SH?
ff:that you	:EYW
ff:that you'd	@_CI
ff:that £	^@MO
ff:that's all	2L[^
ff:that's £	@H>g
ff:the #	N^4J
ff:the $	@=Dm
ff:the above	;WFU
ff:the account	h:B<
ff:the agreement	bGL?
ff:the annual	eKL;
ff:the back	XV;K
ff:the bailiff	aON@
ff:the bank	[49Y
ff:the best	78Al
ff:the bin	><Ji
ff:the board	RA@[
ff:the boiler	>GaD
ff:the book	_3a<
ff:the box	CaEJ
ff:the branch	:UAT
ff:the case	FGHa
ff:the charge	iGH9
ff:the claim	@HAe
ff:the coach	AIaB
ff:the committee	D>h?
ff:the company	CGBh
ff:the cost	:IHi
ff:the council	7W@]
ff:the counter	M;ZV
ff:the country	IZ?M
ff:the date	:]JO
ff:the day	Oa7K
ff:the deposit	eCA@
ff:the desk	1b<N
ff:the director	@GLa
ff:the door	57aM
ff:the draft	gF<?
ff:the driver	=?]M
ff:the enclos	6R3f
ff:the end	5M=a
ff:the envelope	=BFb
ff:the even	EGAc
ff:the family	<RJ[
ff:the fee	a/TL
ff:the file	aON@
ff:the first	WT)O
ff:the flower	FB@f
ff:the form	:WFa
ff:the free	A>Ee
ff:the friday	aAJD
ff:the fridge	7?;j
ff:the full	DI=c
ff:the hall	?GZM
ff:the hear	EGHb
ff:the hospice	a<UA
ff:the hospital	NKaC
ff:the hut	ANNa
ff:the keys	@[=K
ff:the lads	aFDC
ff:the landlord	<J;b
ff:the last	hH6<
ff:the latest	9<WZ
ff:the league	[XH@
ff:the lease	;fB>
ff:the list	;?X^
ff:the lock	>[HQ
ff:the lot	=KaI
ff:the monthly	BeM?
ff:the new	'ZHW
ff:the next	<TKY
ff:the night	cD<B
ff:the number	AW@Y
ff:the office	7O9h
ff:the old	aN=K
ff:the one	a68I
ff:the original	FHJc
ff:the other	Ia?C
ff:the pack	>VKX
ff:the payment	>CGg
ff:the period	AKOb
ff:the permit	E;Y[
ff:the plan	@FHa
ff:the policy	a7GM
ff:the price	=8@l
ff:the public	=a?C
ff:the record	D>XW
ff:the remain	[Da@
ff:the reminder	@NMa
ff:the rest	bZD9
ff:the result	8CfF
ff:the right	W5Ac
ff:the road	IaL@
ff:the school	_GV>
ff:the second	=?Ck
ff:the slip	Qa>E
ff:the sum	K?Nc
ff:the summer	FdA?
ff:the tax	d;=A
ff:the term	@?Hg
ff:the test	dY@9
ff:the unit	=YIR
ff:the van	=INd
ff:the wait	_a2>
ff:the wash	>FDf
ff:the week	FY8V
ff:the yard	fJJ:
ff:the year	JT<Y
ff:the {x}	bB7F
ff:them .	,[<f
ff:then .	Rf7<
ff:then if	_VK;
ff:then or	_QJ;
ff:then to	KcO=
ff:then you	WdL9
ff:there .	?WMU
ff:there is	0O?a
ff:there'll be	<ADj
ff:there's a	;c>F
ff:there's no	-]]D
ff:there's noth	,CTg
ff:they are	[6@g
ff:they can't	DJFa
ff:thing .	46At
ff:this book	C>9h
ff:this booklet	<A_F
ff:this certificate	A5Em
ff:this date	DaKH
ff:this flyer	>FMc
ff:this is	47Qm
ff:this letter	T5WV
ff:this month	j8:8
ff:this one	UR?K
ff:this plan	Q^M?
ff:this summon	D?Ff
ff:this time	CC:h
ff:this up	9?Ol
ff:this week	H:Gg
ff:this year	<ZYF
ff:those who	]?:K
ff:three year	@:?i
ff:through :	:R@W
ff:through the	8C]P
ff:through {x}	Z5PQ
ff:thu {x}	C9i;
ff:thur {x}	@I@d
ff:thursday {x}	W;9a
ff:ticket bought	MP[@
ff:tiene que	@IJa
ff:till #	C;Kk
ff:till .	D@Ib
ff:time #	AZ@N
ff:time .	>N7h
ff:time :	A?Aq
ff:time before	FAMb
ff:time of	HDJb
ff:time on	bGI?
ff:time to	?XJT
ff:to #	B_'P
ff:to $	MaLG
ff:to :	5?Hq
ff:to a	aN9I
ff:to add	]=DL
ff:to and	IADd
ff:to any	_dB1
ff:to avoid	gIH;
ff:to be	;QYT
ff:to book	:7g@
ff:to cancel	>DXU
ff:to claim	CDFc
ff:to come	?aER
ff:to contact	AMNa
ff:to continue	BqJ0
ff:to date	>?Lj
ff:to do	?@8j
ff:to eat	IE?a
ff:to extend	EaJB
ff:to find	:LT[
ff:to go	?X3a
ff:to have	T]@C
ff:to keep	?~=&
ff:to late	cMO>
ff:to look	Pc=D
ff:to make	@GKf
ff:to month	:V@R
ff:to mr	R6:b
ff:to our	EaNB
ff:to pay	K0Ja
ff:to previou	@IFa
ff:to put	FcL>
ff:to reach	>H]L
ff:to renew	BnG3
ff:to repay	?DLc
ff:to see	6kBK
ff:to send	FBLa
ff:to sign	?Z:P
ff:to stay	@rE/
ff:to stop	BbKB
ff:to the	_8OO
ff:to this	B9El
ff:to us	D_;L
ff:to whom	DCJa
ff:to work	BaEO
ff:to you	GQ7[
ff:to your	I.-u
ff:to {x}	R%;e
ff:to £	aE;K
ff:together with	]6GY
ff:told .	FEMa
ff:toll $	BKBc
ff:top up	^PJ@
ff:tot en	U?DU
ff:total #	><Ih
ff:total $	E>Ca
ff:total a	ADHb
ff:total amount	hGK:
ff:total charg	BAIf
ff:total £	KGAb
ff:tow cost	@_OF
ff:train on	ME<W
ff:transaction :	CGHb
ff:transferable .	JfH<
ff:transferr from	K=Oc
ff:tree will	GJEa
ff:try your	>>Mg
ff:trésor public	kAH6
ff:ttc :	JaJB
ff:turn away	aE?P
ff:turn up	==aT
ff:two more	AcFC
ff:u hebt	H=Hc
ff:u het	aBBB
ff:u hoeft	@6Bm
ff:uhr .	K8]I
ff:un an	=Q>V
ff:under the	]K[>
ff:underwritten by	MfN:
ff:unit #	[E;N
ff:unles you	;eFA
ff:until :	G9Ki
ff:until then	=;Fh
ff:until {x}	TG&a
ff:up !	?^=J
ff:up .	.OKf
ff:up and	<]HT
ff:up at	A9X^
ff:up before	^<KM
ff:up by	XP>L
ff:up for	>I[N
ff:up front	@JJc
ff:up on	FGAe
ff:up the	LDGa
ff:up until	;?=l
ff:up {x}	cNJ>
ff:update your	bYB4
ff:us .	9ZLS
ff:us :	N@Oa
ff:us a	k>X>
ff:us before	XaL:
ff:us for	FX[?
ff:us how	;MMe
ff:us if	=VKZ
ff:us know	9Y<]
ff:us that	IANb
ff:us £	DB@d
ff:use the	b<]B
ff:used #	:EKk
ff:used .	BEHb
ff:usual .	:IIh
ff:valid from	M@Na
ff:valid to	E9Ig
ff:van €	>=Fg
ff:verbrauch #	;@Cf
ff:verlängert sich	D]@G
ff:vers le	aKN>
ff:veuillez agréer	SM<S
ff:visa #	aKN@
ff:visit .	DCaF
ff:voice .	AGOa
ff:vom {x}	L8Ca
ff:von #	?PEZ
ff:vor .	MXW@
ff:vorauszahlungen #	A>Hi
ff:votre compte	;=Aj
ff:vous n'avez	H7Ge
ff:vous ne	BfA?
ff:vous sera	Q;B]
ff:vóór {x}	>:@k
ff:wage on	CBJb
ff:wait .	35Hn
ff:wait list	_a2;
ff:want a	?A?d
ff:want it	aTD>
ff:want to	Ui?8
ff:ward #	@@]I
ff:warm up	ZF_9
ff:was a	@>Gf
ff:was due	AEKf
ff:was to	CGKa
ff:was £	]Fa7
ff:water $	GHKa
ff:water £	DAGi
ff:way .	EJAa
ff:we are	^b>8
ff:we ask	>C]M
ff:we can	R,1f
ff:we can't	ReL7
ff:we do	;dE@
ff:we don't	GkJ7
ff:we had	@BQ[
ff:we haven't	U;A[
ff:we hold	2QFf
ff:we hope	3b<Z
ff:we look	A=Be
ff:we may	]Z:A
ff:we must	;SH[
ff:we need	8ZXE
ff:we take	a=NO
ff:we will	S9:l
ff:we won't	RB=]
ff:we would	;FJa
ff:we'd like	M@Na
ff:we'd love	<NMe
ff:we'll charge	Y;Ib
ff:we'll pay	>CWX
ff:we'll put	JX<Q
ff:we'll renew	M8Mh
ff:we'll try	?DKd
ff:we'll write	D9Jh
ff:we've cancell	OAMa
ff:we've got	_BZ<
ff:wear a	UU:W
ff:weather allow	WH;U
ff:website .	bVA9
ff:website and	;XDN
ff:wed {x}	@>Hk
ff:week #	JEKa
ff:week .	>T:Z
ff:week :	C?Bf
ff:week before	SS?O
ff:week from	LaM@
ff:week of	?VDY
ff:week start	CIFd
ff:wegwerfen .	@AGc
ff:well done	6>_Q
ff:well soon	<HGg
ff:wenn sie	CgG8
ff:went out	7=Uh
ff:werden sie	X?JK
ff:what you	RS>R
ff:when i	jIL6
ff:when it	MC=a
ff:when you	A:U^
ff:whenever you	:<Gl
ff:whether you	JLCa
ff:which you	>S@Z
ff:while you	>[BK
ff:who has	V>Ma
ff:whom it	DCJa
ff:will come	;T6V
ff:will leave	<ZHV
ff:will not	_l>/
ff:will only	<BKg
ff:will reach	BELa
ff:will renew	L+Lt
ff:will ring	CBBd
ff:will show	ALMa
ff:will still	AaFD
ff:wilt u	>eED
ff:wir .	A;]M
ff:wir am	@aTB
ff:wir bitten	?<Ef
ff:wish to	@a;I
ff:wish you	a:aG
ff:with a	aNQ>
ff:with by	KF@a
ff:with fine	aHIA
ff:with kind	WJ@Q
ff:with thank	5F9m
ff:with the	8CWb
ff:with this	c<Y:
ff:with you	:YCa
ff:with your	D92l
ff:withdrawal #	BLKb
ff:within #	JH<a
ff:without a	GcR>
ff:without any	G;Mf
ff:without further	kGI3
ff:without it	;h^2
ff:without one	JaM>
ff:won't ask	>>Kf
ff:won't open	AgK:
ff:work .	:JJa
ff:work :	EBKc
ff:work again	E=Ne
ff:world book	H;Ce
ff:worth a	DH<a
ff:would be	LaNA
ff:would love	a[G>
ff:would you	ALOa
ff:writ by	H]_<
ff:write again	F?Kc
ff:write and	;MMe
ff:write to	bMFH
ff:wrong with	KAJb
ff:x #	;8Bo
ff:x £	=BIg
ff:year #	>=?i
ff:year .	:[+T
ff:year at	GbJ?
ff:year old	LbN>
ff:year to	EaKE
ff:year £	U;>b
ff:you $	5LOk
ff:you ?	kaA-
ff:you and	>;?o
ff:you are	KO9Y
ff:you ask	AAKc
ff:you asked	<CGg
ff:you book	8OIa
ff:you by	OW>L
ff:you can't	IbNC
ff:you choose	KbO?
ff:you do	@MRZ
ff:you don't	/bUI
ff:you earn	U@GQ
ff:you for	/8Xf
ff:you get	98Uh
ff:you go	3JDi
ff:you had	8>aN
ff:you have	994w
ff:you in	BM<^
ff:you know	aBHG
ff:you let	bJH?
ff:you like	E8>i
ff:you need	0YD]
ff:you needn't	4=Kr
ff:you now	FFLa
ff:you on	5DZZ
ff:you owe	5ECo
ff:you paid	_QM=
ff:you ring	aY;<
ff:you said	b?K@
ff:you send	^aL8
ff:you should	8G?e
ff:you sign	8T?]
ff:you start	9UIa
ff:you take	9K7d
ff:you tell	=9Dn
ff:you then	A>Ld
ff:you to	RK:R
ff:you told	M?Ma
ff:you used	CGHa
ff:you wait	8UBT
ff:you want	RN>T
ff:you will	KN@V
ff:you won't	ZS@G
ff:you write	EAMa
ff:you'd be	@OKY
ff:you'd have	;eZ5
ff:you'd like	<^EI
ff:you'd rather	39aZ
ff:you'll be	<IaK
ff:you'll get	;VIa
ff:you'll need	GeX6
ff:you'll see	BENb
ff:you're all	?9Ki
ff:you're not	_F@C
ff:you're on	M]?K
ff:you've already	>II^
ff:you've done	F@Ib
ff:you've paid	W9A]
ff:your .	Q=?U
ff:your account	2S<d
ff:your addres	<aIQ
ff:your badge	HgJ:
ff:your balance	7ZMT
ff:your bank	3RCc
ff:your borrow	?NMb
ff:your car	<Z[G
ff:your check	aEDF
ff:your child	FAHb
ff:your contract	A>Kh
ff:your deposit	DV9X
ff:your direct	?KLa
ff:your doctor	JaKA
ff:your employment	HGJa
ff:your faithfully	cIL>
ff:your feet	>A^H
ff:your final	L6Mj
ff:your first	@=^J
ff:your id	GcI?
ff:your information	=CIe
ff:your last	E9Ua
ff:your letter	<[NT
ff:your membership	;X=W
ff:your money	:TFa
ff:your monthly	UJ@V
ff:your name	=Le;
ff:your new	X:<a
ff:your number	Z6A_
ff:your old	DhC9
ff:your ordinary	aFDA
ff:your own	8TVM
ff:your passport	>CcC
ff:your payment	:OAf
ff:your permanent	BGJe
ff:your present	];EL
ff:your record	BKLa
ff:your right	>[JN
ff:your share	HCMb
ff:your ticket	?BaD
ff:your visa	>JMe
ff:your voice	AGOa
ff:yourself .	W9]G
ff:zolang de	>ABg
ff:zu .	aO>B
ff:zum {x}	K3<g
ff:zurück .	>;Ii
ff:zwei wochen	:EKg
ff:{x} !	;gT6
ff:{x} #	W*Da
ff:{x} $	[4?J
ff:{x} .	P7M_
ff:{x} :	1=>t
ff:{x} ?	:CV_
ff:{x} a	B8:l
ff:{x} after	=DCe
ff:{x} all	>T0[
ff:{x} an	CFMb
ff:{x} and	%CKt
ff:{x} are	8?Gp
ff:{x} as	=^AK
ff:{x} at	Q"Ie
ff:{x} auf	<@Ih
ff:{x} back	@COV
ff:{x} bei	?NGZ
ff:{x} bring	]?6U
ff:{x} ein	aG?B
ff:{x} et	;XKV
ff:{x} for	7Y=S
ff:{x} free	9CaO
ff:{x} from	=[Aa
ff:{x} home	?E^G
ff:{x} if	J:Ma
ff:{x} im	S?VJ
ff:{x} in	K]9L
ff:{x} interest	EFIb
ff:{x} is	9CX]
ff:{x} ist	?BFe
ff:{x} it	AELd
ff:{x} late	/IDs
ff:{x} mon	GK=e
ff:{x} no	:8Ap
ff:{x} now	=KKe
ff:{x} on	7YZM
ff:{x} or	K.1k
ff:{x} otherwise	@C[N
ff:{x} page	:NOh
ff:{x} paid	BMMa
ff:{x} payment	4LKn
ff:{x} please	N;;]
ff:{x} r	aHDB
ff:{x} rest	DCaB
ff:{x} salary	=MMd
ff:{x} so	.TR]
ff:{x} to	_84T
ff:{x} und	BBHb
ff:{x} was	aB_;
ff:{x} we'll	@ZIL
ff:{x} whether	O?;d
ff:{x} will	_>DK
ff:{x} with	7@El
ff:{x} y	F<Ff
ff:{x} you'll	@VIU
ff:{x} your	@XDT
ff:{x} {x}	AN2b
ff:{x} £	p1W0
ff:{x} à	]>EL
ff:{x} €	cBFA
ff:£ #	E<Qc
ff:à #	^]D:
ff:à défaut	fGJ;
ff:à faire	;:En
ff:à la	.U;f
ff:überweisen sie	_RA?
ff:€ .	RL=Q
ff:€ jusqu'au	aKHB
ff:₹ #	HCLb
first	6..u
last	-U2x
n:!	MR6U
n:$	h=<C
n:%	IX?M
n:.	PP@R
n:;	A"Kg
n:aa	??@h
n:aais	F?Ae
n:ab	E:9g
n:abc	<aDI
n:able	EeC?
n:abonará	;GFe
n:abonnement	?SAR
n:about	3BRe
n:above	FBFa
n:abrechnungszeitraum	B>@f
n:abschlag	QG?U
n:abzug	aEFB
n:accept	_5b7
n:acces	:m>4
n:accident	<6Bj
n:accommodation	>VIY
n:account	T=?W
n:active	>c<B
n:activity	@=Ec
n:actual	FGIe
n:added	*<?w
n:addres	;4Oc
n:adeyemi	FFJb
n:admission	9?<l
n:admit	2]9M
n:admitt	;8Bk
n:adult	G^>R
n:af	BaEA
n:after	M_6G
n:again	N%WX
n:agent	K8SX
n:agm	G4-g
n:agre	HQ8[
n:agreement	?S;[
n:ahead	Z6QJ
n:aid	><WX
n:airport	HDJa
n:akela	UHV?
n:al	M.XP
n:all	fC'J
n:allow	JP9P
n:also	aXJ6
n:amount	]=6M
n:ams	GCFd
n:an	6PUV
n:angebot	@;@d
n:angegeben	BGGb
n:annual	@2aW
n:another	JR7T
n:answer	+<:q
n:any	U7TS
n:anyone	=EDd
n:appeal	,9ZV
n:appear	6A@n
n:application	.1Og
n:apply	;=:k
n:appointment	.Q2_
n:approv	4L=h
n:apr	Z>AM
n:aprè	=gB:
n:are	cDIH
n:around	2B-q
n:arrangement	XY@C
n:arriv	E27o
n:arrival	>56p
n:arrive	?FAc
n:as	,REe
n:aside	aT@<
n:ask	<@[R
n:asked	F43e
n:asking	:JHe
n:assembly	@@?i
n:assess	BIKc
n:assessment	N4J]
n:assurance	?a>B
n:at	G:>k
n:attend	HHCa
n:au	LN@U
n:auction	4AAk
n:auf	>@T[
n:ausgeführt	@AEc
n:australia	?QE]
n:auszahlung	1A@p
n:authoris	HcJ=
n:authority	[@PJ
n:auto	^YH=
n:automatic	X;IM
n:automatically	T5IZ
n:available	0N:c
n:avez	V@V8
n:avis	DA>b
n:avise	<Bd>
n:award	TD2Z
n:b	@UDQ
n:baby	J7,j
n:back	H0[U
n:balance	SD3Y
n:ballot	9@YZ
n:banco	eIJ:
n:bank	V#HW
n:bar	8CBk
n:bath	DaCD
n:bay	CDc@
n:becom	[?KQ
n:bedrag	[6-T
n:bedroom	ACKc
n:been	R=Ca
n:before	?PaL
n:befristet	=U5T
n:began	82>p
n:begin	4"-~
n:beginn	H3=f
n:beginner	IC>d
n:beginnt	D>Ec
n:begun	@]HM
n:behandlung	@CKh
n:behind	/SRZ
n:bei	QL8R
n:beim	WG?O
n:being	P]8G
n:bescheid	=EFa
n:best	?J>]
n:betaal	cBB>
n:betaaldatum	U<AO
n:betal	=ACc
n:betalen	c?<A
n:betrag	Z:8P
n:between	8?@t
n:beyond	:gB=
n:bike	TG=V
n:bill	<::t
n:birth	FAEo
n:bis	IV[>
n:biscuit	?WIW
n:bitte	^.c)
n:bizdate	FFIa
n:block	A:^P
n:blood	86YV
n:board	+.b]
n:boiler	H@@a
n:bond	HM;a
n:bonu	=V[D
n:book	?S?^
n:booking	@A9j
n:booster	;;cD
n:born	76;x
n:both	WE:Z
n:bought	812x
n:box	=K/g
n:branch	E=aQ
n:brandt	DGLa
n:break	Q@aB
n:breakfast	^DW@
n:bremen	AEEc
n:bridge	DCGa
n:bring	T83Y
n:broadband	:ZI[
n:brought	<F^M
n:buchen	bIN>
n:budget	?ELa
n:build	;;Ei
n:built	A9Fg
n:bulb	<IFd
n:busines	[M>H
n:but	]a8>
n:buy	?@?d
n:by	XCd9
n:caduca	-b<J
n:cake	P<BX
n:calendar	c=DA
n:california	DA@f
n:came	K49i
n:camp	3:hB
n:can	A1Y]
n:can't	6[:U
n:canada	IY7Q
n:cancel	;Qa3
n:cancell	/OT^
n:cancellation	C;Ag
n:care	K><_
n:cargo	Z@<J
n:carri	2N3a
n:cash	S92Y
n:cashier	?><j
n:ceas	?kA5
n:cease	:b@B
n:centre	<AWX
n:ceremony	:;aP
n:certificate	3SJT
n:chang	LB-a
n:change	6?X[
n:charg	e&=K
n:charge	U.KW
n:check	Z]"G
n:chequ	fKL:
n:child's	@CCd
n:chk	FFDc
n:choic	>9i9
n:choir	;^EK
n:choose	=a_9
n:christma	D75i
n:claim	O9RV
n:clas	FaKB
n:class	==?l
n:clean	:M>c
n:clear	c-=R
n:client	[@?J
n:clinic	/DZX
n:clock	2B]]
n:close	HQh=
n:cloth	EJHa
n:clubhouse	S>CW
n:co	8RYQ
n:coach	X@:S
n:code	GJ.]
n:collect	f&CH
n:collection	dH;@
n:college	@a@C
n:com	VU?I
n:come	JG4b
n:coming	K/9b
n:commenc	14@s
n:commence	@+Aw
n:commencement	?8Ej
n:commission	AD?a
n:commissioner	@>aJ
n:committee	ZE8O
n:complaint	AA?d
n:complet	1W8_
n:complete	<MSX
n:completion	Y?BO
n:compte	T@WI
n:compteur	A@Dc
n:con	;@Ee
n:concert	A62n
n:conclud	4r:3
n:conferr	?>;f
n:confidential	@;<d
n:confirm	G0gE
n:constaté	=IIe
n:continu	<R?Z
n:contract	'Y1W
n:contrat	E9Hh
n:contribution	U68a
n:contrôle	A<Cf
n:cook	A@^I
n:copy	5KL^
n:corolla	@RGV
n:correct	;DDe
n:correction	1?gE
n:cost	>=[X
n:cottage	EDLc
n:council	?U>X
n:count	B4Qf
n:county	CF@_
n:coupon	7->t
n:coupée	JDGa
n:courier	=CDd
n:course	4E9l
n:cover	Ba2I
n:coverage	.V9V
n:cr	>MNa
n:credit	6P+h
n:cros	CJJa
n:cross	>IIf
n:crouch	FBEc
n:crown	B@c@
n:cs	BFHg
n:cuenta	a?BB
n:current	Ca@K
n:customer	F8Li
n:cut	d36O
n:cycle	89Gl
n:d	0X7R
n:d'ici	c>Z5
n:da	Z27T
n:dagteken	>=Af
n:daily	D88i
n:dan	;U]8
n:dance	@ACa
n:dann	BAaB
n:das	MH;[
n:dat	^:UB
n:data	9?7i
n:date	RI?[
n:dated	J:9i
n:datum	:6>r
n:daughter's	:LKa
n:days	[U=B
n:dd	Q:A_
n:de	O=FY
n:deadline	Y/^=
n:deal	0_@P
n:debit	p#E<
n:december	?EKe
n:decide	;><g
n:decision	0;Ob
n:declaration	>P^J
n:deduction	o:A5
n:deed	9B;i
n:delinquent	d4AD
n:deliver	42aW
n:deliveri	AEIa
n:delivery	7K*l
n:dem	PP8P
n:den	T/FV
n:dep	AHLb
n:depart	B@Cm
n:department	;>YW
n:departure	D>=e
n:deposit	I8L]
n:des	QU/N
n:description	<KLe
n:detail	'TcP
n:devolución	78]L
n:did	38Do
n:didn't	=<Ag
n:die	G8@l
n:died	EFGa
n:dienstag	_@T?
n:dies	IjG6
n:digital	F?Ff
n:dinner	>?YW
n:direct	D8Na
n:disappear	2aXA
n:discharg	^3;a
n:discharge	Z67W
n:discount	ZC=S
n:dishwasher	B>Jc
n:disregard	@LJ^
n:district	3H8l
n:dit	XB9R
n:dividend	?HHa
n:do	c;PB
n:dob	928u
n:document	A<Q[
n:does	cAAN
n:dollar	L<Ea
n:donation	?A7k
n:door	='7z
n:dose	(3aW
n:down	<QAZ
n:dr	N9:^
n:draft	M5<^
n:draw	+16~
n:driv	49cN
n:drive	0bKH
n:driver	WF]=
n:drop	F=aL
n:dropp	BAIg
n:dt	a?:K
n:dtap	CHJa
n:du	5IO^
n:due	[8d7
n:délivré	I7Ki
n:e	XTT?
n:each	Q8:X
n:earlier	CZZ>
n:earliest	=A[O
n:early	28?p
n:earn	D?Ce
n:east	>GGc
n:easter	7=Ub
n:eat	S=A^
n:edition	BDFc
n:ee	@DAf
n:eerste	>JKb
n:effect	0]/V
n:effective	E<=g
n:eft	:HHh
n:eight	AFEa
n:einddatum	>m<2
n:einlösbar	:a;J
n:einspruch	DBd;
n:el	IP+Y
n:election	JFCa
n:electric	XF?P
n:electricity	/TRY
n:email	;=a_
n:emergency	CFHa
n:emisión	>A>c
n:empiezan	FBBa
n:employer	EGMa
n:employment	D?Gb
n:empty	A0Pb
n:enclos	=EO[
n:end	5h-H
n:ende	K];A
n:ended	*L6g
n:endet	Ed%C
n:ending	Ma7D
n:ends	"j5H
n:energy	b99H
n:engineer	4;>m
n:enrol	@BRZ
n:enter	BO<]
n:entre	BJ=f
n:entro	ZU]*
n:entry	XR5L
n:envelop	4DDk
n:envelope	dJS8
n:er	ST?L
n:erfolgt	;EFf
n:erhalten	7?>i
n:erlischt	BgE8
n:est	WW5I
n:estimat	8GSZ
n:estimate	<:Ai
n:et	H3ZT
n:eu	HEKa
n:eur	[62O
n:euro	R2;Y
n:eve	VE@P
n:even	U3Ca
n:event	B>bG
n:ever	?ZFM
n:every	B3[a
n:everyone	<9>j
n:everyth	A<Be
n:ex	CFFa
n:exam	)5dR
n:examin	@9Gi
n:examination	42bW
n:exchang	><Bf
n:exchange	=>Bn
n:exercis	@=Ck
n:exhibit	@=Ce
n:exhibition	CBCb
n:exigible	e:G?
n:exp	(e-D
n:expect	[@-S
n:expir	+r(@
n:expiration	4~5"
n:expire	5mS6
n:expiry	#|0.
n:extend	;a@H
n:extension	J?Lb
n:extra	0>Vl
n:extraction	EFKa
n:eye	@8cH
n:f	GN<Z
n:faciliti	?J:b
n:facture	89@m
n:factuur	DILa
n:factuurdatum	<AAd
n:fahrzeug	@T9Y
n:fail	:?Fk
n:fair	?J[Q
n:faire	U[B>
n:fait	=9:k
n:fall	c<0I
n:far	8b?Q
n:fare	;MIa
n:farm	AH?c
n:faro	J?Ed
n:fast	<@=g
n:february	eD>>
n:fee	a*#Q
n:fees	n4=9
n:fell	F<>a
n:fermée	@FIa
n:fernfest	><g9
n:fetch	AWaB
n:figur	>HVY
n:file	R=TT
n:filed	;4dL
n:filing	4:j9
n:fill	T9;Z
n:fin	IV'P
n:final	TQ'P
n:financial	ABIc
n:findet	BFBc
n:fine	Z14M
n:finish	"j"P
n:fire	?Q9a
n:first	Y#B[
n:fiscal	CAId
n:fit	5W>Y
n:fitt	B//m
n:fitter	T@HV
n:fix	Xa>8
n:fixed	?X3T
n:flat	,V5Z
n:flight	75;u
n:fly	5SXP
n:flying	U;;V
n:follow	N20_
n:food	8BBk
n:for	I6Oa
n:force	2_/N
n:form	I(jA
n:fortnight	Q=TP
n:forward	7?[a
n:four	CL3b
n:fr	=AcA
n:free	8I?d
n:freiburg	DBFb
n:fri	Y)a:
n:frist	f:==
n:from	=A6p
n:front	dDB@
n:fund	UV-N
n:funeral	:?>g
n:fällig	SCe6
n:fälligkeit	W?BR
n:fälligkeiten	eII=
n:für	U48X
n:g	:/Br
n:gala	LD@[
n:game	7CBk
n:gaps	?CFd
n:garage	QV=O
n:garden	:N7_
n:gate	WV:J
n:gave	O9@a
n:geb	EBFc
n:geboren	>:@i
n:geldig	7Y9Q
n:generat	?B=g
n:gets	YI;I
n:gett	<IaL
n:gibt	A?TY
n:gift	I<:_
n:gilt	OX2M
n:give	^@1Q
n:given	L>#j
n:go	_@"S
n:goes	YW,G
n:gold	E?Dc
n:gone	)W7]
n:good	@_'O
n:goodbye	6aBN
n:got	R7QU
n:graag	_8]:
n:grace	mD:*
n:grant	E@6f
n:green	<XWF
n:grove	KFIa
n:guarante	9i=;
n:guthaben	@JM_
n:gutschrift	<@?g
n:gym	YeE9
n:gültig	2[,R
n:h	QL3U
n:had	T.BZ
n:half	_'LK
n:hall	(LSa
n:hamburg	E@Be
n:hand	J7N^
n:happen	n>B2
n:harbour	?QCX
n:hat	GU;V
n:hauptuntersuchung	=c5I
n:have	[W?C
n:he'll	PA<Y
n:head	@FLc
n:health	Q?cG
n:hear	I&_R
n:heard	GBKa
n:hedge	;:7m
n:held	a-0O
n:her	N2TX
n:here	aP+P
n:hereof	W>GY
n:hexavalent	>H?h
n:high	BHHa
n:him	?5V]
n:hire	OL:T
n:his	Z-HS
n:history	8B@n
n:holiday	PE3Y
n:home	?=If
n:honour	WT=F
n:hospice	9B^H
n:hot	<X>O
n:hotel	>;Sa
n:hour	C>Md
n:house	SR:P
n:hrs	;OaG
n:hurry	C@Jb
n:hygienist	@>[N
n:i	KK4[
n:i'm	5BCk
n:i've	a=EK
n:ich	]:=L
n:id	<Wc=
n:ie	=<=j
n:if	Z4TI
n:ignore	4AGm
n:ihn	]Y9=
n:ihnen	97>n
n:ihr	2d1L
n:ihrer	G>Fc
n:ii	@?Ed
n:ill	9GVZ
n:impos	?ABf
n:in	A>Na
n:inc	CDCb
n:inception	@:Bg
n:income	:DaT
n:increase	<ELf
n:information	^=IJ
n:inspect	<:@i
n:inspection	2>YZ
n:install	<?Ai
n:instalment	e-7D
n:insur	0P4]
n:insurance	)I5g
n:interest	@J>a
n:internet	GC@c
n:interview	<7eC
n:into	2N=h
n:inv	>EIf
n:invoice	B/5j
n:isn't	[M@K
n:iss	B7Fj
n:issu	,/;~
n:issue	BL2a
n:it'll	^SA>
n:it's	WhJ1
n:itself	Q>;X
n:jab	?;]]
n:jan	a9BK
n:january	OG<X
n:je	4Y_B
n:job	IBGa
n:join	12:w
n:jour	T=Ca
n:journey	Aa=L
n:judg	BDCg
n:judgment	BIMa
n:junta	>CEf
n:just	K.ZZ
n:k	4^;K
n:kann	DBc<
n:key	]e9+
n:keys	>cBH
n:kindly	aBa.
n:kl	^>DK
n:know	)ab-
n:kommt	??:g
n:komt	^;W@
n:konto	a=?D
n:kowalchuk	F=Hd
n:krijgt	:=Bf
n:ksh	b<:C
n:kwh	?_IH
n:können	>ZZ;
n:kündigung	3e9G
n:l	BEDf
n:la	SP1U
n:lake	EADa
n:land	R57b
n:landlord	_F9I
n:laps	-l3@
n:lapse	7f=>
n:las	DB?c
n:last	KP"[
n:late	RD.W
n:latest	n6P4
n:launch	@7Hj
n:leaflet	F?Ic
n:league	9CEh
n:lease	AQ5W
n:least	aD8P
n:leave	>L'm
n:lectur	?JK_
n:left	/W.g
n:leistungsdatum	<DHf
n:les	_G>F
n:lesson	ML"]
n:let	BTc4
n:letter	U0LR
n:letzte	bAF?
n:letzter	aH=<
n:level	B_>I
n:levy	:LOg
n:lhr	D?m4
n:licence	;e4F
n:licens	8aMB
n:license	KaJA
n:lieu	<9SY
n:lift	I:7_
n:like	gUV-
n:limit	R;@W
n:limite	jP@3
n:line	4HH^
n:lis	D?m4
n:list	;ASa
n:little	AGEc
n:live	B:Eh
n:load	M@<]
n:lock	.Sj/
n:lodg	A6Pb
n:lodge	X:@]
n:longer	LeO;
n:look	N/RY
n:loopt	7[0Q
n:loss	;@Di
n:lost	8aBR
n:lot	X=>V
n:low	C@Dc
n:lump	AGOa
n:lunch	>DDc
n:läuft	6b8E
n:límite	cBC>
n:m	7d0G
n:machine	?JL[
n:made	1.Os
n:mahnung	DBHc
n:mail	"OKh
n:maintenance	=@Id
n:make	_F%O
n:man	RE>T
n:management	Z=XF
n:manager	AABa
n:manufacturer's	K7Kg
n:mar	U<>R
n:marri	B@@d
n:mart	CA=e
n:match	4<:t
n:matur	Pa;B
n:maturity	Bn46
n:me	Y0LP
n:mean	S>_>
n:meet	M1"h
n:member	KR4S
n:membership	-_9L
n:menu	976p
n:meter	:6Kq
n:mid	KCHa
n:midnight	Q_1E
n:mile	=aFB
n:mill	a]E;
n:mine	@E_E
n:minimum	HcDM
n:minut	>A>d
n:mir	^ES?
n:mise	=A?g
n:miss	H1Q]
n:moet	Z;Z;
n:moira	?K?Z
n:mon	N,j@
n:monday	R<TR
n:money	m<%B
n:month	VO2O
n:monthly	f97A
n:more	7UL^
n:morn	Y>=N
n:mortgage	+XA^
n:mot	4n1E
n:move	BK?_
n:moved	.@]^
n:mr	M)Ka
n:mrs	3=Oe
n:mulhearne	;=Ei
n:mum	?DGb
n:music	OB^@
n:muss	_R=A
n:my	a1OS
n:möglich	=WRN
n:n	=BFg
n:nach	VQa8
n:nacimiento	DECd
n:name	;M_L
n:namely	bLH@
n:ne	=DDc
n:net	a:=D
n:neuer	EHIa
n:new	DL0a
n:next	RYS;
n:nicht	Q[4L
n:niet	6^>T
n:noch	>aDM
n:nominat	<IKd
n:non	T@?R
n:normal	a?DH
n:normally	=?<f
n:northbound	?HHe
n:not	JH@^
n:notary	JjH7
n:noth	>-5n
n:notic	AF>e
n:notice	"])w
n:now	aNHC
n:nr	;4Er
n:number	P,eG
n:nur	/L1j
n:nächste	2JaG
n:nämlich	]^K9
n:o	HE;a
n:oe	DIKa
n:of	?@@m
n:off	N_@E
n:offence	7:Cm
n:offer	-%Sv
n:officer	;P_J
n:ohne	^?DI
n:old	A@8h
n:on	NF@a
n:once	2fUB
n:one	Y9+_
n:one's	6=<m
n:online	L1bD
n:only	"YN[
n:op	CN>Z
n:open	6/Rn
n:openstaande	SE@U
n:operation	WB>W
n:opt	C>]L
n:orchard	>JCd
n:order	;G4l
n:ordinary	=;Jl
n:organ	JGBa
n:original	=:>i
n:originally	8KJc
n:other	K:SW
n:our	Z?FP
n:out	9g#V
n:outstand	h=@;
n:outward	AE:g
n:over	._"a
n:overdue	CLNa
n:owe	a:=L
n:own	=8XY
n:owner	W=9Z
n:p	=Uf@
n:pack	;D[R
n:package	Ng@6
n:paga	n;:3
n:pago	Q8;W
n:paid	UL1U
n:paiement	gAE;
n:paper	784q
n:par	^R8F
n:para	)O_^
n:parade	?>Bf
n:parcel	V>FV
n:parent	MN/X
n:parish	ZF;T
n:park	.J_P
n:part	j1;C
n:partir	V@AU
n:party	=8/m
n:pass	+N.c
n:passport	3?Qe
n:password	BH@a
n:past	YZ=@
n:pate	IA>a
n:patient	=U=Y
n:pay	p0+G
n:payable	i'.G
n:payer	QN7P
n:payez	^=CI
n:paying	[?;L
n:payment	e"-T
n:payroll	6@Sk
n:pays	Z88S
n:penalty	c;8D
n:pencill	BK:j
n:pension	P<9_
n:people	@HCc
n:per	NL@V
n:period	BE@f
n:periode	E<If
n:periodo	.:Cw
n:person	EIJa
n:personal	>B@d
n:pfizer	AC>b
n:phone	N58j
n:photo	R<@a
n:piano	X=>Q
n:pick	61]b
n:plac	&2]a
n:place	BP'a
n:plann	S6@Y
n:play	7V9X
n:plot	FX>O
n:pls	mF@3
n:point	92[[
n:policy	*]3S
n:poll	@?<c
n:pool	=P<Z
n:por	Y9[K
n:port	BJ9^
n:portal	87eK
n:portrait	@B=f
n:pos	EEJb
n:position	@XHS
n:post	P(D[
n:postmark	_72O
n:pour	X5XD
n:power	>;Bg
n:pre	ABaE
n:premis	5h=C
n:premium	QR8P
n:prend	>[?J
n:prepar	87;p
n:present	Kk;<
n:previou	86Bu
n:pric	:0<s
n:price	O;+e
n:print	BE;c
n:prior	KAKa
n:pro	4LF]
n:process	98Bp
n:prochain	M:c?
n:project	T>DY
n:promis	g=<=
n:promotion	A4Hl
n:property	X3:Z
n:protect	7i8>
n:protection	Y_E8
n:prélevé	fEJ:
n:prélèvement	Y>DN
n:próxima	:[<Q
n:public	<DGg
n:publish	@>Ec
n:pump	O5UQ
n:purchas	2J@g
n:purchase	3MFf
n:purchaser	h@D<
n:put	aJ5P
n:période	B;Lh
n:q	BA>i
n:quarter	P0:^
n:quarterly	;[FX
n:que	^8X>
n:questionnaire	?Cg9
n:quid	^?:L
n:quiz	<EDd
n:quotation	H;Ic
n:quote	=7Dm
n:r	?>4g
n:rabi	5GaF
n:race	9CEi
n:railcard	MjI6
n:rais	2FHn
n:ran	=2Co
n:rate	SX3K
n:rating	a>JJ
n:rawcliffe	DFFb
n:rd	T;;U
n:re	@EWW
n:reach	aP;P
n:read	&HRc
n:ready	?/+r
n:real	dIG=
n:receipt	*4Kn
n:receiv	43Dv
n:receive	LY7R
n:rechnung	Z?CL
n:rechnungsbetrag	FF@^
n:rechnungsdatum	5@Cj
n:reconfirm	Db=E
n:record	OH-Z
n:redeem	@L4a
n:reduc	LaL>
n:refresh	Bf<7
n:refresher	9X=X
n:refund	,<Bw
n:reg	?B;f
n:register	78^Z
n:registration	ET8T
n:rego	:l;4
n:rehearsal	6BR_
n:reiseversicherung	?W?O
n:releas	I7B_
n:relevé	6=6m
n:remain	F]9K
n:reminder	9E=k
n:remit	i02F
n:ren	>WEO
n:rendre	N7f2
n:renew	IQ4W
n:renewal	#X/[
n:rent	Z=MM
n:rental	ScC8
n:reopen	=;>i
n:repair	1W9V
n:repayment	f78B
n:replac	8Z:_
n:replacement	^<LH
n:reply	(/S_
n:report	J>?e
n:request	97cM
n:requir	Xf36
n:reserve	>A=h
n:resident	ACFb
n:resolv	<IKf
n:respond	>@@c
n:rest	ON3Y
n:restart	9D>k
n:result	B<>e
n:resume	CDBc
n:retir	B<De
n:return	"0lT
n:rev	A>Ae
n:revenue	R?=X
n:review	&/Wo
n:reçu	1EDo
n:reçue	<[?N
n:right	P0YT
n:ring	K4^L
n:road	9a3Q
n:roll	@@[K
n:roof	6JXQ
n:room	T<UN
n:roscommon	KIEa
n:rota	7=Mc
n:round	X8LP
n:row	?QIT
n:rs	U95S
n:runs	?[*Q
n:régler	g9;A
n:s	,fJE
n:sail	D_;D
n:salary	N7DZ
n:saldo	@EEe
n:sale	/':~
n:same	W;VG
n:sampl	C?;e
n:sample	HHAd
n:sans	XV^5
n:sat	I"bI
n:saturday	[4aD
n:saver	?aDH
n:saving	N4>^
n:saw	C<Gf
n:say	[>Y9
n:says	@[+T
n:scaffold	BAKb
n:scan	<9Qa
n:schedul	a01I
n:school	K"?l
n:scrutineer	;=k4
n:se	"T-f
n:seal	??TW
n:season	%NO]
n:seat	;Y9Y
n:second	j3(F
n:secretary	BMaA
n:section	AaX>
n:security	M>@a
n:see	E=2f
n:seed	9A8i
n:seen	D:;k
n:seit	73=q
n:send	W7@X
n:senior	8L@^
n:sent	-4Mt
n:sera	V89X
n:seront	=GBf
n:serv	:3<r
n:servic	2FKc
n:service	-KHc
n:será	:U@T
n:session	J2aN
n:set	V13Z
n:settl	W(2a
n:settle	q367
n:settlement	mCD4
n:sgd	BKKa
n:shall	Ja9H
n:shar	9>aQ
n:shed	:YWY
n:sheet	8BWb
n:shift	MQ;U
n:ship	[3<N
n:shoe	9E^Q
n:shop	JQ6[
n:should	=F*o
n:shout	ADd=
n:show	OA5_
n:showroom	G>Ld
n:shut	<SKV
n:si	a<6O
n:sich	@GaA
n:side	59=o
n:sign	5EEi
n:signature	0QMW
n:signé	@D]J
n:since	)"0~
n:sind	Y:XG
n:singapore	>BbD
n:sit	S:Da
n:site	=HCb
n:sits	>D9h
n:six	_<SB
n:skip	?DSZ
n:slot	8=Pa
n:small	:@Ci
n:so	dBL?
n:soit	f8T5
n:sold	572r
n:solde	?DHd
n:solicitor	@?@f
n:some	AB=f
n:someth	:]RC
n:somit	LcA?
n:son	<WAY
n:sonntag	@BBc
n:sorry	[?@L
n:sort	]?:S
n:space	GeG;
n:spare	:<;j
n:special	B@Md
n:specimen	<<?e
n:spend	-gDK
n:spent	Qn:*
n:sport	=DCd
n:spring	[<DO
n:staat	6EAk
n:staff	6?Pe
n:stairlift	?UDR
n:stamp	d8?D
n:stand	?@0g
n:start	?8Mf
n:statement	=:Dn
n:station	1IZZ
n:stay	%V+_
n:sticker	?S=V
n:still	_&WL
n:stitch	AHGb
n:stop	Bs";
n:storage	9:Vh
n:straight	AJNa
n:street	0/Ve
n:strike	HBIa
n:student	/0>w
n:studio	@IB[
n:study	IcG>
n:su	OL4U
n:submitt	J<[O
n:subscription	Y_A:
n:such	V?FT
n:sum	d<AD
n:summary	9@Hi
n:summer	E._V
n:summon	?EaS
n:sun	52_L
n:sunday	[&QP
n:supper	6;Pg
n:supply	DBJe
n:support	=M>]
n:sur	]B:G
n:surcharge	eDG:
n:surgery	UD;T
n:suspend	9GCc
n:switch	2[BR
n:t	ACCa
n:table	L=7c
n:tablet	@OaE
n:tag	7ZES
n:tagen	W?DO
n:take	a<&V
n:talk	8C@f
n:tank	1<Ta
n:tariff	>[>L
n:tast	;G>i
n:tax	LV1O
n:te	c60O
n:tea	K<Aa
n:teacher	@8YU
n:team	B^c3
n:technician	=<?f
n:telephone	6=?i
n:tell	(ah&
n:ten	7GFh
n:tenancy	=A>e
n:tenant	3aUI
n:term	,GBk
n:termin	6@=i
n:termina	MQ8R
n:terminat	1t24
n:terminate	:lU5
n:terrace	:>VV
n:test	&EHl
n:text	@>O]
n:th	Y>@O
n:thank	>ICe
n:that	PR_?
n:that's	qK2-
n:the	N=YT
n:their	N2Ba
n:them	<WYJ
n:then	I64h
n:there	6X0a
n:they	2j5>
n:they're	Y[=A
n:thing	9a[8
n:third	NF=X
n:this	U"I_
n:those	F>Sa
n:three	aP9>
n:through	:c&P
n:thru	0_5L
n:thu	;7ZX
n:thur	H30d
n:thursday	Z5QL
n:ticket	/]KL
n:tiendra	HCHa
n:tiene	4W@P
n:til	;aAO
n:till	Q[?G
n:time	^8CO
n:timetable	:1;q
n:title	ECCe
n:to	>^LO
n:today	<>Fh
n:toll	DJMa
n:tomorrow	^>=Q
n:took	=:7j
n:top	LP8W
n:tot	=MJX
n:total	X8?Q
n:tournoi	9;>h
n:toward	9a]<
n:town	X>:U
n:trade	?DFb
n:train	EJ@a
n:transaction	Q;>[
n:transfer	VE.T
n:travel	KU/S
n:treasurer	b:<I
n:trial	0M=a
n:trip	237p
n:trout	M8?d
n:truck	::Bh
n:truste	:HAf
n:try	]<>J
n:tue	<<gB
n:tues	c8a=
n:tuesday	M*aP
n:turn	AF8f
n:two	YW<I
n:typed	FEAc
n:u	bLD?
n:uiterlijk	aCU4
n:uiterste	S<AP
n:um	fC8E
n:und	?6?k
n:under	2R:f
n:unit	0[HV
n:university	?TGS
n:unles	aIE@
n:unpaid	a,6M
n:uns	4ZY;
n:unser	FB?f
n:until	:gIH
n:updat	=LD^
n:update	b9DH
n:upto	aa;8
n:ur	HV@S
n:us	I>YN
n:usage	D=Df
n:use	:g8N
n:used	,a6T
n:using	6b:S
n:usted	aH>H
n:usual	S@DT
n:utrecht	A<@d
n:uw	/bQA
n:v	/3Ya
n:va	;KYM
n:vacat	6h:B
n:vaccination	6EbM
n:valable	9U5X
n:valentine's	CFBa
n:valid	0a6P
n:validity	,h)>
n:validité	<g<<
n:valuation	98UZ
n:value	03_X
n:vat	BIKa
n:vehicle	Bb>D
n:vence	Vk:-
n:vencimiento	aaB=
n:verliert	HaI?
n:verloopt	:a9G
n:vers	;>VY
n:versammlung	IM@a
n:versement	SA7W
n:versé	=ECf
n:vertrag	8]@H
n:vertragsende	8_>D
n:view	C:Ai
n:vigor	=M<[
n:village	;=TY
n:virement	@FJa
n:visa	DK@]
n:visit	D@Ga
n:void	2l;?
n:vom	7=<r
n:von	faI3
n:voor	PLb:
n:vor	U:>T
n:voraussichtlich	9DJg
n:vos	8::m
n:vote	8E^T
n:votre	N+Ma
n:voucher	>THR
n:vous	N%[U
n:válida	7Z9Q
n:vóór	>Xh4
n:w	Q;ZK
n:wage	L69a
n:wait	c5RB
n:walk	G?De
n:wallet	SC@a
n:want	e#FF
n:war	W@EO
n:ward	:;@l
n:warehouse	DIFa
n:warranty	=^3I
n:was	1)@~
n:wash	?W<[
n:water	3:@m
n:way	5?@n
n:we	Z<JN
n:we'll	R@UM
n:we're	HX4Y
n:wed	Q0g9
n:wedd	[8VE
n:wednesday	X=TL
n:weds	S>aA
n:weekend	B:Ih
n:well	O]?J
n:went	33Ds
n:were	I<@a
n:what	O>^H
n:which	Q<cF
n:whitlock	DJLa
n:who	D0P]
n:will	@U<V
n:wind	;X?O
n:window	O<4]
n:windscreen	DjA7
n:winter	66?r
n:wiped	9^CL
n:wir	NL/W
n:wird	@L0b
n:withdrawal	_=IF
n:within	U91W
n:without	c+VJ
n:won't	7TAa
n:wordt	W5<Z
n:work	.XMT
n:workshop	K=Hd
n:world	CE@e
n:worm	C<ZT
n:would	2,-y
n:writ	6aV2
n:write	:Cj8
n:wrote	@ILb
n:wurde	?;Gh
n:wurden	?FBf
n:x	CJLa
n:xx	I;Ha
n:y	OX;I
n:year	CN,a
n:year's	=SAZ
n:yearly	9FAd
n:yes	=9Hd
n:yet	?V>T
n:you	R2Bc
n:you'd	=?;i
n:you'll	"a2r
n:you've	QXV@
n:your	T?CZ
n:yourself	fE=>
n:zahlbar	]10P
n:zahlen	d=@@
n:zahlung	Z5;R
n:zahlungsziel	fBB:
n:zaterdag	@F=d
n:zeitraum	97Do
n:ziehen	aDFD
n:zone	6T>a
n:zu	h<=:
n:zur	=9Ya
n:{x}	Q^2N
n:£	i73E
n:ª	V@AP
n:à	RaN:
n:échéance	UR8L
n:été	77?p
n:überweisen	@A>e
n:überweisung	a80R
n:€	k%0I
p:!	47Qo
p:#	bA@V
p:$	y*+E
p:%	CH+i
p:;	J.QZ
p:?	%GeS
p:a	;YNU
p:aa	@RDZ
p:aan	O_B@
p:ab	+QT]
p:abbiamo	Y98U
p:abc	>cE?
p:abernathy	[[<A
p:abgerechnet	eC3@
p:abiodun	PcJ;
p:ablauf	D>Cb
p:able	AKaC
p:about	"PsH
p:abroad	0a^S
p:abschlag	O@@Y
p:accept	M9&m
p:acces	@G]J
p:accident	D>Ba
p:account	S1H^
p:achebe	G;UZ
p:acknowledge	JBFa
p:acorn	aD>H
p:action	?O>b
p:activa	J=Od
p:activity	DILa
p:add	L7O]
p:added	PA?W
p:additional	cFHA
p:addres	@Y4W
p:adebayo	F;Kf
p:adjust	:9^Z
p:adjustment	CGKa
p:administrator	BD;j
p:admission	U1%d
p:admit	?XHR
p:admitt	DDCc
p:adult	Hi9C
p:advance	Y1)W
p:advice	:>Hm
p:ae	?W<T
p:aeaf	kGN5
p:aed	X@EL
p:affect	=DUa
p:afraid	aE?K
p:afterward	:_Y@
p:again	SAaE
p:against	B^6R
p:age	34Tf
p:agency	X[=A
p:agent	6d9P
p:agm	a:NC
p:ago	EfH;
p:agre	XaI@
p:agreement	6P_M
p:ahead	(DnN
p:ahoy	?T@a
p:aid	A[h0
p:air	>ZBO
p:aktenzeichen	AIKa
p:al	YG4P
p:alarm	;U_<
p:all	A+Tf
p:allotment	^<aG
p:allow	_bG4
p:allowance	>aNI
p:almost	.[D]
p:along	4X7^
p:already	(^0o
p:alter	AMGa
p:alto	FH@d
p:am	(QjL
p:amahle	BHGa
p:amende	_LL=
p:amount	S>LR
p:an	2a9_
p:angekommen	@Z]?
p:angela	?QLU
p:angestellt	=EXQ
p:anke	0MYX
p:annika	LBaD
p:anniversary	>m=6
p:annual	bPG>
p:answer	R8J[
p:ante	@FBb
p:antrag	>GEd
p:anx	H<Md
p:any	"6F~
p:anybody	?GRZ
p:anyone	;M8b
p:anyth	<W[G
p:appeal	4C4p
p:appear	T9TW
p:apple	DLKa
p:appli	OL/]
p:applianc	W@@]
p:applicant	3GX[
p:application	H;aQ
p:apply	:@Qc
p:appointment	LE5c
p:appreciate	aMH?
p:approv	,?Mq
p:apr	A6Hl
p:april	bCC@
p:aprobó	gIA8
p:around	9@dJ
p:arrang	FeG?
p:arrear	n369
p:arreglar	gIA8
p:arrive	L[)Q
p:arrivée	CFEc
p:as	N'Pa
p:ascensor	fB?<
p:ash	BMKa
p:asks	CY=X
p:assess	hFB9
p:assessment	g+HG
p:assignment	@c>A
p:assistance	;RVQ
p:assur	9_IF
p:at	EMdD
p:attend	06a^
p:attestation	D=Fc
p:auction	A@8j
p:aucune	=;Ah
p:auf	W(JW
p:aunt	Qa:A
p:aus	GaGA
p:authority	L@Da
p:auto	SG4T
p:autodraft	aFGD
p:autohau	F=Ld
p:automatic	iBB9
p:automatically	^5E[
p:autopay	V<FW
p:autumn	NM>V
p:aux	BDIe
p:avant	6*gJ
p:ave	U=@[
p:average	C?Md
p:avi	GBHb
p:avis	K?B[
p:avoid	;GaR
p:avon	J<bG
p:award	"a0k
p:b	@V]B
p:baby	<_^=
p:back	C&Mj
p:bad	AV7e
p:badge	Hf5C
p:baggage	fEG=
p:bags	EM>Z
p:bal	aACD
p:balanc	V;GW
p:balance	DB7e
p:balcony	6>Bm
p:ballot	=CQX
p:band	S@:Z
p:bank	N-Pa
p:bankverbindung	B>_F
p:barclay	<D=e
p:bare	CINa
p:barn	IeH=
p:based	FDKc
p:basic	?;Lj
p:batch	G;>g
p:bay	J4<h
p:be	@JiF
p:beach	GDEe
p:bear	8=Ag
p:beaten	:a>N
p:beatrix	M=g<
p:becom	^>BL
p:become	;EAj
p:bee	;d7@
p:been	=kDH
p:before	dF:H
p:beginn	>a[G
p:beginner	aGFE
p:begun	;=Hh
p:behind	h?R>
p:bei	38[^
p:being	BaOI
p:beitrag	p=@2
p:beitragsrechnung	FAEa
p:bell	QE1a
p:below	Z3LS
p:beneficiary	<6Ip
p:benefit	:5Ct
p:bent	<AWZ
p:berechnen	l9^.
p:bereit	:@Ci
p:bergsig	CX5c
p:berth	N3@k
p:bescheid	D?Af
p:bestätigen	:G7i
p:betalen	lB>9
p:betrag	<1_a
p:beträgt	j>99
p:better	<W?]
p:between	E>UX
p:bewoner	=A;l
p:bezahlt	K:A^
p:bic	?FHc
p:bicycle	C[@M
p:bid	aGEC
p:big	FS4[
p:bij	E6dH
p:bike	ALe8
p:bill	s"3L
p:bins	D=Ce
p:binti	GCDa
p:bird	:?_O
p:birth	5Q[O
p:birthday	;Q:a
p:bis	;KO[
p:biscuit	H7cR
p:bit	^C;R
p:bite	jHI7
p:bitte	O2SR
p:black	CDaA
p:bleibt	Q>GY
p:block	O<MY
p:blood	+IaV
p:blue	Lg<=
p:board	e(JH
p:boat	:^CQ
p:body	<MMe
p:boerewor	AKFb
p:boiler	@VXC
p:bonjour	*[ZI
p:bonu	.<Nm
p:book	N1Ra
p:boot	?IKd
p:born	2@Ua
p:borrow	h>@;
p:borrower	Z>KL
p:bosh	@YGK
p:both	Y<SM
p:bought	D{(%
p:bowl	TTf.
p:boxe	:SNR
p:boxing	FBOc
p:braai	EAMb
p:bramble	LaA:
p:branch	,VYQ
p:brandt	?Y+W
p:bras	??]J
p:breach	DHEa
p:break	i]4-
p:breakfast	?=]V
p:bridge	a9@G
p:brigade	@DHd
p:bring	@=_S
p:bristol	=[KM
p:broadband	<]LK
p:broken	XB?Q
p:bronwen	;IGh
p:brother	a<:K
p:brought	Kb=G
p:brow	?[JJ
p:bs	>ZKK
p:budget	h?_7
p:build	?_HI
p:builder	aYJ<
p:bundle	?a_2
p:bureau	GD:c
p:burial	iL?5
p:burn	AJ>h
p:bursary	:=>j
p:burst	@MIc
p:bus	Za1;
p:busines	[XI>
p:but	tGH/
p:buy	:%G{
p:buyer	B;?h
p:by	Q=RS
p:c	:SLZ
p:ca	9NUY
p:cable	H?Bb
p:cactu	I=Cf
p:cada	7ICh
p:cadeau	8ZFT
p:cake	=RE[
p:callum	?AEe
p:came	MaDC
p:camp	c>EB
p:canada	=_@G
p:canal	;X[E
p:cancel	6JZW
p:cancell	%=/~
p:cantine	cLM=
p:cap	OId>
p:capital	[G<I
p:captain's	P@AU
p:car	a:6X
p:card	At0D
p:care	?E]Q
p:carer	<aa9
p:carol	K7Ta
p:caroline	B:Og
p:carpet	??aV
p:carri	5S^I
p:carrowbeg	?LYN
p:carry	fBM;
p:carte	)kT=
p:case	+V3n
p:cashier	8<2}
p:casual	@JOa
p:category	HaGA
p:cbc	CLKa
p:cd	H@Cc
p:ce	=54m
p:cease	>ATX
p:cellar	6b:]
p:center	G@Ig
p:centre	9EWU
p:century	;a]:
p:ceremony	JLDa
p:cert	De=>
p:certifi	bJAB
p:certificate	"aI[
p:certify	@FDg
p:challan	6LJk
p:chang	V1>^
p:change	CU:X
p:chapel	<DHg
p:charg	V@;X
p:charge	r,C=
p:checkout	LDEc
p:chequ	@GM[
p:cheque	r,M0
p:chf	YK<K
p:chief	GFJa
p:child	a<U?
p:child's	P=XL
p:children	8OXT
p:chip	CdJ<
p:choose	66dR
p:chose	a6CC
p:chosen	[Y<C
p:christma	_H@M
p:church	j94A
p:chèque	;JHg
p:ciao	@[;L
p:circulation	GAId
p:citation	cF<C
p:city	:3Bt
p:civic	G>Hf
p:claim	"2ex
p:claimant	@>N_
p:clas	6gU?
p:class	E^:L
p:clause	G]7S
p:clean	>0Td
p:clear	hE=A
p:clearance	[N;M
p:clerk	CDcF
p:client	aN?H
p:clinic	4BUV
p:clos	8?Y^
p:close	c5.H
p:closure	KANb
p:club	P@OU
p:cm	3@a[
p:co	GP7[
p:coat	J9<j
p:coche	4]:Y
p:code	:#E}
p:cold	Y9_A
p:colin	EJHb
p:collection	e<7@
p:college	=X4Z
p:collision	B9Lm
p:colour	=@aS
p:com	a4?I
p:come	c6PF
p:comme	A:YU
p:commenc	:aWG
p:commencement	;<Dk
p:commission	,J5s
p:company	;OGa
p:compensation	/>Dt
p:complaint	;<If
p:complet	/V8f
p:complete	@T>S
p:compte	K>@c
p:comunidad	_:BH
p:con	E]6Q
p:concert	a@O?
p:concession	Y=CN
p:condition	A9;m
p:confidential	C?Fd
p:confirm	"^Ci
p:confirmation	;45y
p:congratulation	8@Rl
p:consent	HY?Q
p:conservancy	cJEA
p:consular	XA@S
p:contact	8^@V
p:continuou	H=Gf
p:contoso	<LMg
p:contract	Kl/>
p:contrat	6i.L
p:contribution	aQ5C
p:cook	FGFb
p:coolabah	AFAf
p:copy	=V7a
p:corn	a83R
p:corner	a>=L
p:corporation	FAMf
p:correction	CBJb
p:cort	CCCe
p:cost	s2E:
p:costume	jG=6
p:cotisation	o678
p:cottage	S^?D
p:could	Z0;X
p:couldn't	aSH=
p:council	a:=N
p:count	[8ZG
p:counter	d@<B
p:country	8<Yb
p:coupon	M)9s
p:coupée	:@^M
p:course	^E]9
p:court	aA9N
p:courtesy	?RFZ
p:courthouse	CId<
p:cover	Xj*;
p:coverage	Mp92
p:cr	*C3v
p:crane	CDBe
p:credit	IH"d
p:creek	@B^I
p:cres	AMOa
p:cros	>ZDR
p:cross	?AEi
p:crown	c5FH
p:cs	=?Bi
p:cuenta	>GGb
p:current	IT5W
p:currently	?_Z=
p:curti	F?Jc
p:custom	E:<g
p:customer	e=+R
p:cut	M=.f
p:d	Qa+F
p:d'activité	2Bab
p:d'un	:Y?_
p:da	6V=^
p:dagteken	EHIb
p:damage	HF;a
p:danach	QZ=M
p:dance	_@W?
p:daniel	RV:M
p:danke	JCGb
p:dann	e>5G
p:das	Y.NT
p:dass	F2>h
p:dat	>BBf
p:data	+Q>m
p:date	oP79
p:dated	=E@i
p:datum	4-3v
p:daughter	?=>i
p:day	J&Xa
p:days	OcM<
p:dc	nFC3
p:de	?KWU
p:deadline	?AGe
p:deal	@FV[
p:dear	-HYa
p:debit	f0LD
p:debt	k2S5
p:dec	EA>a
p:december	VI0V
p:declin	fR<9
p:decorrenza	DFIa
p:deduct	I=A]
p:default	AaFG
p:del	l"^2
p:delay	>@Cg
p:delight	6CKc
p:delinquent	4HCm
p:deliver	@KJ_
p:delivery	G>;e
p:delorme	>:Hg
p:dem	XF[=
p:demand	n=A6
p:demande	C8?i
p:den	>S?a
p:dental	OL:Z
p:denver	JD?d
p:dep	GBAh
p:depart	ICCa
p:department	:2Hu
p:departure	c><C
p:deposit	_8@N
p:depot	Q=G[
p:der	B:Mc
p:dermot	=FdA
p:derrama	b?:D
p:des	G3cM
p:description	ALNa
p:deshalb	Q;aH
p:deshkar	W<<U
p:designation	C@Ld
p:detail	9KaO
p:deux	BEFa
p:development	^??H
p:deze	GD8g
p:dezember	aELB
p:did	PY<K
p:didn't	a@N?
p:diese	<;]R
p:diesel	HW8W
p:different	;Fk5
p:digital	ZJ<R
p:dinner	3c9[
p:dir	N;]I
p:direct	R2RR
p:direction	GHJa
p:directly	=JBg
p:director	7=aa
p:disc	@aHE
p:disclosure	FFKc
p:discount	@]FM
p:disdetta	>@Bb
p:distribution	:HNf
p:district	D<VW
p:dit	X;RE
p:divid	IC7_
p:dividend	,<Vl
p:dlamini	<FKi
p:do	35hV
p:dob	9a4J
p:doc	BBJa
p:dock	?=aF
p:doctor	N5YU
p:document	DaRA
p:doe	H@@a
p:does	6RDa
p:doesn't	j7X3
p:dog	A]:Q
p:doing	8SaD
p:dollar	@W8Y
p:domain	3V9Q
p:don't	bABH
p:done	NP[@
p:door	7@Fi
p:dose	-5Nj
p:dossier	Z;X@
p:dot	T??S
p:double	P?ZM
p:dove	=^IG
p:down	aD*R
p:dozen	H8Lg
p:dr	?35q
p:draft	b4YI
p:drain	S>9W
p:drainage	a@=J
p:dram	BLIa
p:draw	C;4n
p:drawn	J8WS
p:dres	N<Ib
p:driv	SU?J
p:drive	2Lg?
p:drop	[>?Q
p:drove	T@IQ
p:dry	LO;Z
p:du	S7D]
p:due	]4GN
p:dues	Z6WE
p:during	aR<I
p:duty	u<43
p:dwayne	?^DD
p:décembre	X=BP
p:día	1<Qc
p:días	ZW@@
p:e	FJ%e
p:early	V=>T
p:earn	2TVR
p:earning	:AKi
p:east	K7Le
p:easter	9CMh
p:easy	J:ZN
p:eat	=Y=Z
p:eb	FDLb
p:eee	BEEb
p:een	K?=_
p:eens	E@_A
p:eerste	@@@e
p:effect	5H>m
p:effective	;l-@
p:eggs	CF<d
p:ein	UC3U
p:eine	?NEa
p:eingegangen	D;Ch
p:either	A:8m
p:el	_A=N
p:election	>>g>
p:electoral	H?Hc
p:electric	-PEf
p:eleven	=eSG
p:eligible	:LLh
p:elm	>ACg
p:else	3^FN
p:emi	FBEb
p:emil	aL8F
p:employ	N9VZ
p:employee	2+D~
p:employer	/2ba
p:employment	*CUh
p:empti	S<EY
p:en	J8PX
p:enclos	M#Ua
p:end	Kh9<
p:ende	<YX:
p:ended	?<Va
p:endet	1:El
p:endorsement	KdL<
p:ends	VbF<
p:endur	BCEf
p:energy	<Z>W
p:enfant	G@Le
p:engineer	W=UN
p:enjoy	X8J_
p:enough	@KJb
p:enrolment	R@?Z
p:entitlement	SZ9I
p:entro	U99a
p:entry	WL2P
p:entsprochen	BJKa
p:equipment	Fc[9
p:er	Q;OR
p:erhalten	C3=j
p:erreur	c=8F
p:error	:@?i
p:erstattung	8FFh
p:es	F8Gh
p:esposito	CO?W
p:essay	8IaI
p:essensgeld	eCJ=
p:essential	bHN?
p:est	S-<Y
p:estimada	.Z<S
p:estimado	-[A^
p:estimat	h9>>
p:estimate	X2:a
p:está	P=@U
p:et	8XPQ
p:eur	g"BK
p:euro	a"-Z
p:even	N@aI
p:evening	gDJ8
p:event	2DCe
p:every	0A<w
p:everybody	=B]N
p:everyone	3XI[
p:examin	UUX9
p:examination	l72?
p:example	,]3N
p:exception	@KBc
p:exces	>C<h
p:exchange	]9IH
p:excit	eEI<
p:executive	GEKa
p:exemption	:_LG
p:exigible	Q=:^
p:exp	C=Gj
p:expect	=Bs*
p:expens	G=C_
p:expir	R[)K
p:expiration	Ac@>
p:expire	9]XB
p:expiry	)t+8
p:extend	,q,C
p:extension	bB@D
p:extra	ZK;O
p:eye	DK<i
p:eyes	7>Sa
p:f	7N2f
p:facture	^=CI
p:fahrzeug	>Y=L
p:fail	aXS>
p:fairbairn	I=Ne
p:fall	W;?S
p:famili	Z1TJ
p:familie	P];E
p:family	NQe;
p:fancy	::Oa
p:far	dR<=
p:fare	F9aO
p:farm	A^<L
p:fast	2^>U
p:favorable	=L>a
p:fd	=TKV
p:featherstonehaugh	EGGa
p:feb	jI<7
p:february	<?Ya
p:fecha	GX4Q
p:fed	EDMa
p:federal	<IHi
p:federation	J<Mg
p:fee	pA9>
p:fees	l".I
p:feet	BAd@
p:fehlen	M@VO
p:fell	]>HJ
p:fellside	@UAa
p:femi	@G=f
p:fence	Z[9?
p:fenland	:E<i
p:ferreira	6QIa
p:ferri	M?Mc
p:fetch	[>Z@
p:fibre	I@Hb
p:field	M;a:
p:fiesta	M?Nb
p:file	OR3S
p:filing	]=Ea
p:fill	Y6.f
p:fin	KaL=
p:final	9K?i
p:finance	c@9C
p:finch	EU=Q
p:find	ZO=O
p:findet	::T_
p:fine	g;J@
p:fire	+Z]D
p:firm	PJ?_
p:first	^.NO
p:fish	9Y5[
p:fitnes	;d=F
p:fitt	D*=l
p:five	W],C
p:fix	;aKF
p:fixed	UnD.
p:fk	>FAd
p:flat	X^K=
p:flexible	;<eB
p:flight	A,Kj
p:flood	:O5i
p:flower	R@]?
p:flown	WaB;
p:flue	P=I[
p:fly	BDaB
p:food	4YaB
p:forgiven	AGKc
p:form	D7m=
p:fortnight	fSB7
p:foster	@U>Z
p:found	OX:O
p:four	VR/M
p:fr	?>]K
p:free	12>y
p:freeze	B>;e
p:fresh	;>ZT
p:fri	B>^J
p:friday	?4Gk
p:fridge	8UZN
p:friend	VK1W
p:frist	XF>N
p:from	3aKY
p:front	E?Gb
p:frozen	ZD?L
p:fuel	a;DN
p:fully	4BXc
p:fund	d9@I
p:funeral	hHB8
p:furniture	>EFg
p:further	:4We
p:fällig	?C@e
p:g	QS<N
p:g'day	;JaP
p:gafa	ABGc
p:galette	=C>k
p:garden	7AYa
p:gas	;XUK
p:gate	T5aC
p:gavin	=AFh
p:geachte	^H@C
p:geb	FFFf
p:geboren	A@Db
p:geehrte	EX=P
p:geehrter	;W>S
p:geld	FC?d
p:gemeente	CEAg
p:gender	AGAh
p:general	0Q<g
p:gentile	0?T^
p:gentle	[ZB:
p:gesamt	aCAE
p:get	'K2t
p:gethin	=VMV
p:gets	b5EG
p:gett	5^UH
p:gift	%e*R
p:giro	aEa9
p:giving	=;Wa
p:glad	GO>^
p:glas	=LId
p:glass	I=RX
p:glycin	G>Je
p:gmbh	8>@h
p:go	X=TJ
p:goes	I6Oa
p:going	+d+a
p:gold	A3Em
p:golden	ADDd
p:gone	H:2f
p:good	FcDI
p:got	>CYW
p:govern	:ILj
p:gr	=VEU
p:grade	VXV=
p:graduation	GJaB
p:grant	AM:b
p:grati	6DP_
p:green	>bEG
p:gros	;aGZ
p:ground	a;RE
p:group	[C@M
p:grove	SB<X
p:grower	@LIb
p:grupo	:D;i
p:gst	[=2Z
p:guarante	?OKa
p:guarantee	Baa?
p:guest	=<X]
p:gunsten	J<C]
p:guten	;R>W
p:guthaben	&6Ur
p:gutter	P=?Z
p:gwen	:KD]
p:gym	aMJ?
p:gültig	5j:?
p:h	Z.]F
p:ha	A>.i
p:haben	GZ)R
p:had	_a<7
p:hale	^?BK
p:half	j31N
p:hall	KMe=
p:hallo	LgB<
p:halv	pHF0
p:hang	XT>I
p:hannah	D9Cj
p:happen	g<JD
p:happy	_YE=
p:harbour	;TOW
p:hard	>>:j
p:hart	<YKS
p:has	OV9O
p:hasn't	Qh97
p:hasta	?96m
p:have	2OhO
p:haven't	CjQ6
p:having	;]@Q
p:he	L@@_
p:he'll	:E[T
p:head	kT84
p:health	M^a:
p:hear	5DZX
p:heard	KeV6
p:heat	<_6_
p:hebben	Z9D^
p:hebden	JX]<
p:hebt	?<Ah
p:hedge	IS<Y
p:heeft	a96M
p:held	b.NL
p:hello	1mj/
p:help	+YBa
p:hemo	>6Dj
p:her	aQ>F
p:here's	S[Y9
p:hereby	WFe8
p:herr	5g8D
p:het	dSR,
p:hi	DRfB
p:hiermit	7[?O
p:high	^6ZB
p:him	S81[
p:his	a6>L
p:history	AAGf
p:hiya	Hb<I
p:hoa	iAS5
p:hobart	U:?a
p:hola	/a;K
p:hold	a4QJ
p:holder	;^2L
p:holiday	Y+YU
p:home	FEeH
p:honda	F6Ml
p:hook	NB=a
p:hope	WR?N
p:hospital	dH.I
p:host	9WGT
p:hotel	568v
p:hous	V0Aa
p:house	WH8Q
p:household	K8VX
p:how	GdGD
p:hr	6?=k
p:hull	GDCa
p:husband's	@GKc
p:hut	C:_K
p:huur	a;RF
p:huurcontract	?WCT
p:huésp	@HNb
p:hx	CbID
p:hyde	M?Ka
p:i	GaFH
p:i'd	^>6M
p:i'll	aU3G
p:i'm	aFHF
p:i've	[[T5
p:iban	?AEf
p:ice	^C=Q
p:ich	Y_3=
p:id	3[YK
p:if	X*IY
p:ignore	BGAb
p:ihn	U@@U
p:ihnen	'aJY
p:ihr	?]FT
p:ihre	3[A[
p:ihrem	5RNa
p:ihren	?a9S
p:ihrer	;a<N
p:ik	a?>C
p:im	Na>H
p:important	?ALf
p:importe	M<]L
p:impos	[CY<
p:in	D@O^
p:inc	E7Bk
p:inch	?>Mi
p:incident	F?H^
p:incl	e=JJ
p:includ	]O8I
p:income	86Qg
p:increase	>C]L
p:inform	e[B6
p:information	1L5g
p:infringement	J@Gb
p:inspect	9XNL
p:inspection	7LN]
p:install	4Y>Y
p:installment	IP:Z
p:instalment	xQ/+
p:instead	/]TP
p:instruct	I=Hb
p:instruction	PJ@W
p:instrument	?BLh
p:insur	<a>N
p:insurance	;r*=
p:insurer	cFX9
p:int	4@Hn
p:interest	J=<b
p:interim	7AGj
p:international	LaM@
p:internet	3WLb
p:interview	aGS;
p:interviewer	ADd?
p:into	TNd9
p:inv	Q?=V
p:investment	B8Gg
p:invit	7a[A
p:invitation	=X<]
p:invoice	f#'O
p:iqbal	I@Ke
p:iron	YB=M
p:ironbark	>PC^
p:is	aC@Q
p:island	@=Kj
p:issu	caC5
p:issue	Rf/?
p:it	QSX?
p:it'll	@YIL
p:it's	DYm5
p:item	G=^O
p:its	=8;q
p:itself	K<Na
p:j	1<5u
p:jab	8:=k
p:jahr	cM@?
p:jahre	<YET
p:jahresbeitrag	aB<J
p:jame	@YGK
p:jan	oGD3
p:januar	dGE=
p:january	^/-Q
p:janvier	RD=T
p:je	:KKa
p:jean	CJKa
p:jess	:LNg
p:job	0A<s
p:john	4<Cq
p:join	*6aa
p:jona	^B?P
p:jonna	S@GV
p:joseph	;BAf
p:journey	F8Ij
p:judgment	Y?AN
p:julie	I>Mc
p:jullie	:3^U
p:july	:;ac
p:june	Q:;_
p:junior	b0b=
p:junta	dC:@
p:juror	C@^J
p:jury	:1a^
p:jusqu'au	Id5<
p:k	HW/R
p:ka	C6Jn
p:karte	@WBZ
p:katz	GBHb
p:keeper	]D]=
p:kein	W]G<
p:keine	:AJg
p:kelpie	@[LH
p:kennel	8O>a
p:kenneth	IFFc
p:kennzeichen	FaHB
p:kenteken	H@Cb
p:kestrel	EDIb
p:kettl	YF<U
p:kettle	EH?g
p:kg	OS@R
p:kia	=B[W
p:kids	=9[[
p:kind	Ga7Q
p:kindly	S8LU
p:kit	8ZVQ
p:kitchen	G@+i
p:kl	8[:L
p:klaar	1CYa
p:klantnummer	_>KH
p:km	aF[:
p:know	8ZOS
p:kommt	?S7U
p:konto	L9SU
p:krijgt	)8Vh
p:ksh	q""G
p:kundennummer	<TBP
p:kw	?@Ak
p:kwabena	CCGd
p:kyc	@@aM
p:kyle	HGIa
p:küche	Z[D<
p:kündigen	BeH:
p:kündigung	2K2e
p:l	-FRh
p:l'année	C@>c
p:l'eau	@EWR
p:la	e7W?
p:label	Ga=B
p:labour	7]KY
p:ladi	aF8D
p:lady	7LIi
p:lakeshore	ANOa
p:lamb	CEIa
p:lamp	A:^N
p:land	Y>WC
p:landline	Z>@W
p:lane	I;[T
p:lantern	:I8l
p:laptop	A?:e
p:large	7<_V
p:larkspur	CGJc
p:las	+3dL
p:last	HcLC
p:lastschrift	IEBa
p:late	U1VM
p:later	0*Tj
p:latest	2:Pm
p:law	;SAa
p:lawn	B=>f
p:ld	EIOa
p:le	PBa?
p:league	@JJc
p:leak	UVV?
p:learn	>EBh
p:lease	"f+U
p:leav	:XGY
p:leclerc	Vc<;
p:lee	CHHa
p:leed	9Bf@
p:left	BvA7
p:legal	@?@e
p:leider	WOY=
p:lender	R8<a
p:lens	BdH>
p:leo	ZG_=
p:les	a+VI
p:less	M01k
p:lesson	i(4E
p:let	kK/=
p:lets	=dBC
p:lett	9YBR
p:letter	V6OS
p:letting	<5Fp
p:lettre	B:<h
p:levy	g1-C
p:lhr	EBd>
p:liable	m?B3
p:library	MJc>
p:licence	6f=G
p:lidl	CBEe
p:liebe	Y(_D
p:lieber	7SE_
p:liegt	>T@Y
p:life	<aJK
p:lifetime	GdC<
p:light	9T<Z
p:lighthouse	@HXW
p:like	SNf8
p:lime	EBAa
p:limit	YU5P
p:lindqvist	BL4a
p:line	;.Gq
p:ling	@DHd
p:lion	??YO
p:lis	DAc?
p:lisbon	I=Db
p:list	*/id
p:listen	JFDb
p:litre	>=Fi
p:little	X*.^
p:ln	<CEk
p:loan	P8]L
p:local	9:?m
p:location	?b>D
p:lock	[JX@
p:lockridge	?YFN
p:lodg	>Kc@
p:lodge	DIGb
p:log	>F<f
p:logement	Z=CO
p:longer	P[Z7
p:look	AdMF
p:los	;C_O
p:lose	P?@a
p:lost	U:DT
p:lot	_5-T
p:lots	cH^4
p:love	GaMC
p:lovely	3RaH
p:lover	9EHh
p:low	CT>Y
p:lowe	BJJa
p:lower	P7UV
p:loyer	J<@]
p:ltd	E.<p
p:luc	@aHI
p:luck	BL<g
p:lucky	<BBh
p:lump	:FGi
p:lund	9L2d
p:läuft	NfA6
p:m	=MVT
p:ma	W<GU
p:macht	QC;X
p:madame	TR,P
p:mahnung	Y?DP
p:main	U7XQ
p:maintenance	r*2=
p:make	?I?e
p:making	O9ZU
p:male	?:?m
p:malik	EfC;
p:man	LP6a
p:management	CEEf
p:manager	M;Kg
p:mandat	7cFA
p:mani	L<Ke
p:manoel	CCCe
p:many	5;hK
p:maps	TU]<
p:mar	^??H
p:march	jCB<
p:marco	:;<k
p:mardi	U@;X
p:margaret	@]9T
p:marine	@UJW
p:marisol	@g=?
p:marital	B:9i
p:mark	6X@[
p:market	D@Y[
p:marriage	NC@]
p:mary	;G=h
p:masern	HEHa
p:mastercard	a8DV
p:mat	6@]b
p:match	W@5]
p:mateo	a4>V
p:material	7ADo
p:maternity	1PV_
p:math	?GCe
p:matter	X7YH
p:matur	0XaF
p:maturity	2aIP
p:maximum	BL?b
p:may	>MQV
p:md	FAHc
p:mdm	RS:V
p:me	]:IP
p:measure	DBaE
p:medical	@RAZ
p:meet	B'z2
p:mehr	@[<U
p:mei	ADaC
p:member	N?bM
p:membership	]c59
p:menb	8<e>
p:mend	CEg:
p:mendez	CCCe
p:meneer	AQ@T
p:menon	N9Og
p:merci	:7ZU
p:mes	[@?M
p:mess	>GJe
p:message	B;Ih
p:met	0;]Y
p:meter	^.>T
p:method	V0ZI
p:mevrouw	WP?K
p:mick	CDEa
p:microsoft	MANa
p:midnight	F0aL
p:miete	><bC
p:mieter	BGIb
p:mile	AaR@
p:mileage	>BIf
p:milk	Z>?K
p:mill	X;]C
p:millbrook	>EEj
p:million	3DFn
p:milner	AE?f
p:min	kEF8
p:mini	JDIa
p:minimum	ZJ7M
p:minorée	_LL=
p:minut	)?<z
p:minute	FI>d
p:mir	MH?^
p:mise	ICMb
p:miss	K0He
p:mistake	_@JD
p:mit	*IWa
p:mme	9[UH
p:mobile	ga=3
p:mode	^B<H
p:mois	;>YY
p:mokoena	bICG
p:mon	43ZX
p:monat	aJ@F
p:monatlich	>HLc
p:monday	BL5j
p:money	]B>N
p:monsieur	@a1N
p:montant	Q<DU
p:month	VH/X
p:month's	U<=Z
p:moor	a]>>
p:more	aa<;
p:morn	+X_F
p:mortgage	:UNU
p:moss	:9Fp
p:most	U;NT
p:mot	N>VR
p:mother	ECDf
p:motor	<a8S
p:move	IG<j
p:moving	%^>a
p:mr	*UUY
p:mrn	C=Dh
p:mrs	@RLU
p:ms	1@[a
p:mt	GaGC
p:much	_8@J
p:mulhearne	Kc6D
p:mum	@Vf8
p:mumbai	G8Dl
p:mump	HEHa
p:music	<aZD
p:muss	BFGa
p:must	_^K7
p:mutuelle	Y27a
p:my	Y=LQ
p:möglich	7[8V
p:n'a	c@?C
p:n'est	>cAI
p:naar	NWV;
p:nach	aD:D
p:nachzahlung	J@BZ
p:nair	KJa@
p:nairobi	@CSU
p:name	2QBc
p:nashik	aGDC
p:national	9Z@Q
p:nd	T99U
p:ne	HH9]
p:nearly	Nt33
p:nee	<FJd
p:need	-W_W
p:neft	?H^N
p:neighbour	H3PZ
p:neo	?UKW
p:net	P(/^
p:netto	0?Bp
p:network	>RAU
p:neue	>@Qa
p:neuer	@EKa
p:neuter	HP?a
p:never	e^31
p:new	H"Mm
p:news	+VaR
p:newsletter	FAKa
p:nexgen	<f/B
p:next	Q<YP
p:nf	4:7n
p:ngozi	@XMQ
p:nguyen	HaKA
p:ni	9?=h
p:nicht	^7d5
p:niet	Z*]F
p:nieuwe	8CIh
p:nil	L>2d
p:nimbusbox	>_IF
p:nine	J_U>
p:no	.aOT
p:nobody	]W@<
p:noch	[[M8
p:nog	a^-7
p:non	S56X
p:none	R8KV
p:noon	A7Lb
p:noreen	Rh>6
p:normal	CB<i
p:normally	?GGf
p:northern	;>a[
p:not	G_4W
p:notary	58Um
p:note	RNa@
p:noth	1J6p
p:notic	OF3]
p:notice	P-M]
p:notre	X^0<
p:nous	9EdM
p:november	jA=<
p:novembre	a:AF
p:now	ePS5
p:nowak	J?^Q
p:nr	,a7T
p:nudge	SS]:
p:number	Za3D
p:numéro	=lB4
p:nur	63Hl
p:nursery	bLAC
p:o	QA8_
p:ob	=@Hg
p:ochoa	B]@G
p:october	g<?B
p:oe	KHEc
p:off	C)8|
p:offen	j66<
p:offence	L5SZ
p:offer	.KCm
p:offerte	:X;T
p:official	?TIZ
p:oh	?JFf
p:ohne	XP@J
p:oi	=VMV
p:oil	<KFh
p:okafor	@BCe
p:okonjo	9iI:
p:okoro	?_>R
p:oktober	I@B[
p:old	<KXX
p:oluwaseun	:_CJ
p:once	VF/V
p:online	Z1[B
p:only	@>-m
p:ons	<G_I
p:oops	i?C:
p:op	7PCc
p:open	O)YV
p:operation	aON@
p:operator	BaCB
p:optician	;NaC
p:optional	F>Ea
p:opzegg	=/;p
p:or	;0aa
p:ora	=B[W
p:order	Y"?a
p:original	>WUO
p:ort	;7Ar
p:ortega	>RMa
p:other	W1._
p:otherwise	=89n
p:ours	<YZP
p:outage	FHFd
p:outside	Xa6<
p:outstand	Z%TM
p:outward	Mb7D
p:overdraft	XZ>C
p:overdue	e23F
p:overnight	aHHC
p:overpaid	I>B]
p:overstay	@<Jg
p:owe	cK;G
p:owed	?><h
p:owes	fGB;
p:owing	Y,7]
p:own	?K;k
p:owner	fO=?
p:ownership	ABJa
p:oyelaran	D?Fh
p:p	=XNP
p:pa	2u>.
p:paciente	O:GZ
p:pack	Qa.G
p:package	7^Ca
p:paga	Y69R
p:page	_"=W
p:pago	k??8
p:paid	UG1a
p:panel	<gC=
p:papadaki	BIDf
p:paper	c*SA
p:par	O[%O
p:para	a82L
p:parade	<aGK
p:parcel	I?NZ
p:parent	I"lA
p:parfitt	I>Mc
p:park	5fMF
p:part	hM_*
p:parte	TD>T
p:parti	<HHi
p:participat	BCEf
p:partir	2B:q
p:pas	[?0S
p:pass	4nE@
p:passenger	CGaF
p:passport	:[CT
p:passé	DA>d
p:patience	?MKa
p:patient	A4Rb
p:patron	=:4o
p:paul	C@Id
p:pavilion	JJd=
p:pax	DGFi
p:pay	["GZ
p:payable	>#_^
p:payer	a9V>
p:payment	{D@,
p:paynow	78Z[
p:payout	4CEk
p:payslip	8KNg
p:pedi	L<Ke
p:penalty	W.UI
p:pennine	9<Fl
p:pension	E)5r
p:pensione	CDHb
p:people	a=WF
p:per	WP@J
p:perform	6=^X
p:permanent	M>Oc
p:permission	CfK<
p:permit	IjK6
p:person	H/.o
p:pesa	=E<j
p:pet	W?6^
p:peter	??<m
p:peugeot	FDLb
p:phone	Y@SI
p:photo	0IeC
p:photograph	;BaY
p:piano	kC==
p:pick	D3aS
p:pink	cLH>
p:pizzeria	E=Cc
p:plac	EC>e
p:place	G@cI
p:plan	OdZ4
p:plann	RC=a
p:plate	JoQ.
p:platinum	CAKe
p:play	4W;d
p:plaza	I=bB
p:pleas	9;Ye
p:please	J#gM
p:pleasure	>39t
p:pledg	_>>K
p:plot	bGP@
p:pls	dDB?
p:plumber	OB=a
p:plus	B)Hf
p:pm	'GjL
p:pnr	HDLa
p:po	dSE;
p:pocket	fY65
p:point	HY7P
p:policy	@iEA
p:policyholder	:IF_
p:poll	;EZM
p:pool	?73o
p:poor	ANKa
p:por	a01O
p:port	CDLe
p:portal	[AW?
p:portion	V@6W
p:portrait	aDMA
p:pos	?C8r
p:position	?PAc
p:possession	=ZaA
p:postpon	HAIb
p:pottery	>O[I
p:pound	k5N.
p:pounder	??Cg
p:pour	e+AZ
p:pp	<FEi
p:practice	DCFd
p:practis	GdU7
p:prairie	>]@L
p:pre	@85n
p:premier	?B@f
p:premis	?h@<
p:premium	ia#5
p:prepaid	2g:C
p:prepar	TdD9
p:pres	UC>S
p:prescription	8aMR
p:present	5BJe
p:presentation	HN@_
p:president	@BHf
p:pressure	<@ZT
p:previou	1BJu
p:price	5@%s
p:primary	@DMc
p:prime	B?V[
p:principal	6^ZD
p:print	H7Sa
p:prior	[K?L
p:private	aT;H
p:priya	<MEa
p:prize	L<>[
p:process	0]DU
p:produc	8FKk
p:product	;]9S
p:program	99;m
p:programme	BA=k
p:proof	:G[M
p:property	[]7=
p:propos	D?ZU
p:proprietor	;cJG
p:protea	cWK9
p:protect	>aIF
p:protection	LK;W
p:provid	Y?IR
p:provider	9aDC
p:provision	bJK>
p:prämie	8VG_
p:prélèvement	aFDD
p:préstamo	]7d1
p:pt	>GKf
p:pta	_ES=
p:pty	F@Hb
p:public	54Zd
p:pugh	?MLd
p:pump	6WaG
p:pune	@^JQ
p:purchas	=b8P
p:purchase	O3Ba
p:purpose	</Es
p:pvt	F;Hg
p:póliza	K^8L
p:qn	FDLb
p:qty	GLCc
p:qualify	<ZLW
p:quarter	i31B
p:quarterly	G^;K
p:que	Nh)@
p:question	/6Qa
p:questionnaire	C;cG
p:quick	[b;;
p:quickborn	FHLa
p:quintero	F8Mi
p:quiz	:@:h
p:quot	=KHd
p:quote	E??c
p:qx	SU@N
p:r	p+8F
p:ra	BD>e
p:rabi	3@jA
p:rack	HC:d
p:rahul	FHJa
p:rais	fG?=
p:random	=GWP
p:rappel	_=U8
p:rate	Lf2F
p:ratenkauf	<B=g
p:rather	]8c4
p:rawcliffe	TZ<F
p:ray	2KW]
p:raymond	Ha[>
p:rd	bJ<I
p:reach	QQ;M
p:read	F8Ie
p:reader	8C7k
p:ready	_0h/
p:reason	5-Sh
p:rec'd	c@CE
p:recall	39cW
p:receipt	>(Ug
p:receiv	J/8i
p:receive	@TJU
p:reception	[>Z8
p:rechnung	J,6g
p:rechnungsbetrag	fEG:
p:rechnungsnummer	ADLb
p:recibo	aB=H
p:recipient	>a=F
p:reckon	@=Hg
p:reconduit	=[9Q
p:record	@QMV
p:red	Aa?Q
p:reds	BAFf
p:ref	2JBf
p:refer	aHJ@
p:reference	YH<K
p:refill	EfL9
p:refund	./Or
p:refundable	d>?I
p:refuse	]GY@
p:reg	7]=N
p:regal	A@Fh
p:register	>ITY
p:registration	]g16
p:registry	RG=]
p:regret	TD;T
p:regular	eDG<
p:rehearsal	47Br
p:reimbursement	JeK=
p:releas	;AAi
p:release	@?;f
p:relief	9GMi
p:remain	]LR<
p:remainder	=Ya=
p:remboursement	6ECk
p:remedio	A9=k
p:remember	<SZU
p:remind	dIC?
p:reminder	mQ25
p:remov	8:@o
p:removal	>@Jf
p:renew	X^)J
p:renewal	aP2K
p:renshaw	HGIa
p:rent	lD7<
p:rental	Ha]>
p:rente	FD@_
p:reopen	AMaB
p:repa	mBF3
p:repaid	aDGC
p:repair	X7XT
p:repay	e::C
p:repayment	p:93
p:replac	CaTF
p:replacement	J=9a
p:reply	6>.o
p:report	:1fR
p:representation	BNLa
p:representativ	CHDb
p:republic	>>@l
p:request	K"Uh
p:requir	ACCd
p:reserv	i2^/
p:resident	0a7U
p:residential	EC@j
p:resignation	A3Fm
p:resolv	^G?F
p:resort	D@Je
p:respondent	9FCh
p:rest	H9ZL
p:restart	d<9E
p:reste	hg/(
p:retain	Cc:B
p:retir	=P^E
p:return	]9SD
p:revenue	^>CK
p:reward	E@K_
p:reçu	U4;^
p:ridzuan	DGGc
p:ring	M;VS
p:rise	VD^?
p:river	:39l
p:riverside	JO@Z
p:rm	M>>_
p:roam	V^>?
p:rod	AaCD
p:roll	BR5[
p:roof	V=?]
p:room	PVa7
p:root	AGJc
p:rosalind	EcCD
p:rota	<EX_
p:rotten	@KIc
p:rout	CBJb
p:row	5RVT
p:rowan	?cIA
p:roy	GBIb
p:rs	fA<D
p:rue	C9S^
p:rule	oV7-
p:rush	E<=h
p:règlement	@@=d
p:réception	BAHa
p:régler	OD?V
p:réglé	><4p
p:réglée	]=EL
p:régulariser	HE;b
p:résidence	ZVK?
p:résiliation	G9Dh
p:röteln	HEHa
p:s	1SDf
p:s'élève	kKL5
p:sacco	:KFi
p:safe	;=@g
p:safety	5_SE
p:said	fX(9
p:salary	82@r
p:saldo	F:Bb
p:sale	N(QZ
p:salina	E<Ge
p:salty	B:Og
p:same	8KZa
p:sample	GM?Z
p:san	US^:
p:sander	V=FU
p:sanz	A@Hf
p:saoirse	J?;b
p:sat	R3NT
p:satisfactory	B=5n
p:saturday	A5ZX
p:sauf	c51N
p:save	U42]
p:saving	*BBr
p:say	3_PO
p:saying	aI@J
p:says	S0HY
p:sc	WN6Q
p:scan	W:YF
p:schedul	=9Xa
p:schedule	dL:D
p:scheme	d<0F
p:schlussrechnung	R@EU
p:scholarship	2KcG
p:school	H/>g
p:schule	B];J
p:science	[?8V
p:scout	a?[=
p:scrap	>NNb
p:screen	BI@a
p:sdge	aC?F
p:se	:LIa
p:sea	?CYU
p:season	Mh%C
p:seat	PaHB
p:second	S@bA
p:secondaire	ZVK?
p:secondary	GBDd
p:section	U-4d
p:secure	F@Fa
p:security	?F?e
p:see	A>@i
p:seeing	=CVa
p:seen	4JZ]
p:sehr	:c6K
p:seit	RQ8Q
p:selangor	=ECh
p:selbstbeteiligung	<D@j
p:select	<=>n
p:self	a;>I
p:sell	3A3n
p:seller	DJa?
p:semester	ZZ=D
p:semesterbeitrag	S?FR
p:send	RO=T
p:sent	a+PH
p:separate	CHHb
p:september	<I?e
p:sera	.?]V
p:serial	9^?I
p:serv	X1AX
p:serve	AIe?
p:server	8HKb
p:service	8TGY
p:session	d@1J
p:set	X%XM
p:settl	DV.d
p:settle	O:GX
p:seven	3[IU
p:sewer	f>H:
p:sex	=M=]
p:señora	BaK@
p:shall	BbIA
p:shar	K5Oa
p:share	O0MW
p:she	78Y[
p:shed	?VOV
p:sheet	3C2r
p:shift	8:Cq
p:ship	V>HQ
p:short	S0QU
p:shot	Ia;Q
p:should	DPi7
p:show	K'Im
p:shown	E8Bb
p:showroom	BaCG
p:shri	9@Ik
p:shut	.C]]
p:si	^a70
p:sich	U;b=
p:side	7PK]
p:sie	@?Fg
p:sig	BE@f
p:sign	C:iH
p:signature	b/DM
p:signor	:GaM
p:silver	57[_
p:sim	6_:V
p:simply	FIGa
p:since	WkD0
p:sind	U3IU
p:singapore	b<Z=
p:single	^@]A
p:sink	^7;O
p:siobhan	==Li
p:sister	A9:n
p:site	;j,F
p:siti	GCDa
p:sitt	[^:>
p:situé	DDJa
p:six	TT[=
p:sk	;d5@
p:skiing	BCAf
p:slat	GL@a
p:sleep	4Y@U
p:slip	TN8S
p:slipp	OT;R
p:slx	JaL?
p:smallest	iJ=<
p:smith	:AHj
p:smoke	;aO=
p:smt	=7Ek
p:so	I:RY
p:society	^IY;
p:sock	8Fe@
p:sofa	>=Ua
p:software	B=Jg
p:softwork	G>Kd
p:soit	O?VN
p:sold	-IaZ
p:solicit	BHbA
p:someone	=Cg9
p:someth	/:gU
p:somme	Q8VO
p:son	RSc9
p:sons	58Zf
p:soon	L^=J
p:sorry	R#9f
p:sort	J7<e
p:soup	?KO^
p:source	HBMa
p:souscrit	C;Eg
p:spa	;]BN
p:special	A2Ye
p:spectacular	JX]<
p:speed	<CZ[
p:spend	0.bZ
p:spent	FdOB
p:split	b>@E
p:sport	XVZ9
p:spread	t;W'
p:spätesten	8CX]
p:squad	jGC6
p:square	E>X[
p:sr	86Co
p:sra	<ODZ
p:st	CACf
p:stadtwerke	>>Ce
p:stage	W>>P
p:stair	8_V=
p:stall	cAG@
p:stamp	ML3b
p:stand	bKM=
p:standard	1Y6]
p:start	HQ>Y
p:state	F5?p
p:statement	Z"6k
p:station	1J]O
p:stationnement	XU^4
p:statt	I7WU
p:statu	<T,a
p:stay	ZXa0
p:steht	:XGW
p:step	R>^A
p:still	nMN/
p:stock	JJEa
p:stoke	CHLa
p:stop	E?[R
p:stopp	_B/T
p:storage	fY95
p:store	LS<S
p:storytime	DEaA
p:straight	;D?g
p:strand	DaGA
p:strata	_I@E
p:street	=]RN
p:student	gBJG
p:studio	]7CS
p:sub	WaF<
p:subject	VM.a
p:submitt	Q<VN
p:subs	YW7J
p:subscription	gZ&9
p:succeed	?YLV
p:successful	EBCa
p:such	A<Ah
p:suit	?@W[
p:suite	lA@<
p:summary	7?El
p:summe	X?CQ
p:summer	]aV5
p:summon	YA_=
p:sun	=7[_
p:sunday	M3PY
p:super	;BLj
p:supper	LI@[
p:supplement	BLNa
p:supplemental	KaKB
p:supply	PB?]
p:support	[[=?
p:sur	BI>b
p:surcharge	bBKA
p:sure	F?ZT
p:surf	>9Hj
p:surgery	X7.a
p:survey	82Md
p:susan	CKMb
p:suspend	T=[G
p:svwz	44@u
p:swap	>DU]
p:swim	BS?[
p:swimmer	^WP:
p:switch	0DPg
p:sydney	><X^
p:system	CH;h
p:szymanski	HBMb
p:t	=SJV
p:tab	_<9K
p:table	a-AM
p:tacitement	;g>:
p:tag	4_-^
p:tage	AAGe
p:take	H3WY
p:taken	=aMO
p:taking	:a?H
p:talk	94Ui
p:tamil	DEaA
p:tan	7.?v
p:tandartspraktijk	FAJd
p:tank	IWX?
p:tanvi	d?:B
p:tap	93>n
p:tard	8D6k
p:tare	9O?[
p:tariff	N76f
p:tarjeta	=<U]
p:tax	_1<S
p:taxed	8IFk
p:taxpayer	>BKk
p:tb	=TFW
p:tds	3GDl
p:te	d9<J
p:tea	?<=i
p:teacher	;A]P
p:team	NP8T
p:tel	Z?ER
p:television	CFHb
p:tell	V@XP
p:temporary	FcH:
p:ten	ad>7
p:tenancy	Ga>H
p:tenant	;YRW
p:term	^X5D
p:termination	>WER
p:terrace	HW<S
p:terug	.?<r
p:test	7_]>
p:th	bDe.
p:than	KN<]
p:thandeka	XcI7
p:thandi	CCJc
p:thank	65Kq
p:that's	RJ"b
p:their	>aZ@
p:then	.I6o
p:there	64Mr
p:thereafter	>CId
p:therefore	NVS@
p:therm	EIIc
p:thesi	U@XF
p:thing	9GW^
p:think	83On
p:thirty	?BNf
p:thornbury	BC=e
p:three	Zj"<
p:through	,_XP
p:throw	G@Cb
p:thru	9P=[
p:thu	87l9
p:thur	@8Yc
p:tick	[>BM
p:ticket	=a@T
p:tidwell	cW@9
p:tiene	O:;a
p:tijd	:^?M
p:tile	?GYP
p:till	l'BP
p:time	PZR<
p:tin	PP3X
p:titl	BCEf
p:title	90.v
p:titre	?YVF
p:titular	;a?O
p:to	<B[a
p:today	a4VM
p:todmire	<FIg
p:together	K44g
p:toll	aD=E
p:tomato	EFDb
p:ton	C=@b
p:too	D5ZW
p:took	3[=V
p:tot	YF;R
p:total	h"AM
p:tour	P<_A
p:tout	C=?d
p:toward	F>6b
p:towing	DADc
p:town	99Bq
p:trade	7UFW
p:traffic	EJ=h
p:traiga	8BR_
p:train	7CTa
p:transaction	426u
p:transfer	6(Ku
p:travaux	aD?I
p:travel	(oP;
p:treasurer	LW0V
p:treat	@.4l
p:treatment	DFId
p:trial	e[Y1
p:tried	jQ?1
p:trim	jIJ6
p:trimestre	j=?:
p:trip	XR2K
p:troi	N?C[
p:truck	Bi3;
p:trust	YVb3
p:truste	3DLn
p:try	;U.g
p:ttc	b@DA
p:tu	GC5c
p:tucson	LCJa
p:tue	7;TZ
p:tuesday	P5aB
p:tuition	>P:b
p:turn	9O-d
p:tv	A9aN
p:tva	hHG9
p:twelve	5WEV
p:twice	+IAt
p:twin	H?PW
p:two	AaBP
p:type	(dWA
p:tyre	Z5;U
p:tyrecredit	lBM4
p:u	E@Ma
p:uhr	J*ZV
p:um	W4PO
p:un	'UN^
p:una	[C=K
p:unable	[bI5
p:uncle	9I>_
p:und	K(?f
p:under	9OLd
p:understand	B6Ai
p:une	Q<?_
p:union	Z[>A
p:unit	k81G
p:unles	50Si
p:unpaid	[.(V
p:unser	78Ej
p:unserer	A<?g
p:unter	9BPd
p:unus	;hI9
p:updat	0:dV
p:update	:2aX
p:upkeep	aC?D
p:ups	Da^7
p:upstair	[D?U
p:upto	AKMa
p:ur	V=a=
p:urn	GGCd
p:us	KP+d
p:usage	OL@V
p:usd	N;5W
p:use	@'Hq
p:using	Ha>Y
p:usual	U7QU
p:uw	A<Hf
p:v	<KI^
p:vacat	F;Lg
p:vacate	B>[O
p:vaccination	;Fk8
p:vaccine	7:7u
p:val	AEBg
p:valable	ICBa
p:vale	AHEe
p:valid	9QZN
p:valley	EGNa
p:valu	6B=p
p:value	V9GT
p:van	E5UZ
p:vanaf	4CYY
p:vat	r"TC
p:vehicl	BdC?
p:vehicle	:c3N
p:vente	aAKE
p:veos	CFGd
p:vereinskonto	bCAA
p:verification	JFGa
p:vertrag	>XON
p:verwarnungsgeld	k;@6
p:very	+0[Z
p:vet	_@@L
p:vets	GBId
p:vi	_a98
p:vicarage	=@Bf
p:vice	CDKe
p:vier	FCAa
p:villanueva	<<Hh
p:villier	BFf=
p:vin	=dG=
p:visit	9e7L
p:visitor	E^b6
p:visser	F<Mf
p:vo	BEHc
p:vom	@K@b
p:von	O*?a
p:voor	TP,P
p:vor	cY,>
p:vos	0o_+
p:voted	=HMd
p:votre	;QUT
p:voucher	Ja-G
p:vous	>WHY
p:vroom	2a<M
p:vóór	IC?b
p:wage	'%Xv
p:wait	XT?I
p:waiver	aHIB
p:walk	=:aL
p:war	;>R]
p:ward	;W7^
p:warehouse	G[@H
p:warrant	;a9J
p:warranty	<g?=
p:wash	@NHU
p:wasn't	|K2#
p:wasser	S;SO
p:watch	@dCG
p:water	X,&f
p:wattle	MZa<
p:way	RR5S
p:ways	jCC9
p:we	RM_@
p:we'd	OgH8
p:we'll	>?Do
p:we're	O:UV
p:we've	LP@X
p:wed	P?cB
p:wednesday	3GXZ
p:weds	I?[J
p:wee	BLIa
p:week	EYa?
p:weekend	N2aM
p:weekly	T9TO
p:wegen	A[7T
p:wei	=7Ck
p:welcome	A=W_
p:well	)DNh
p:went	UA0[
p:werden	;?^S
p:were	_T)E
p:what	^A*U
p:what's	UN0a
p:when	DM2a
p:whether	G@?e
p:while	085q
p:whitby	>:?g
p:white	FgM8
p:who	30Yk
p:whole	C-Jj
p:why	>84n
p:wick	^N6]
p:wie	:AQb
p:wieder	<YUI
p:wife	I>Fe
p:wij	H;RZ
p:will	1ImL
p:wilt	;^:M
p:window	b4EM
p:windscreen	;W:Z
p:winifr	<FDi
p:winner	8FIj
p:winter	M6+o
p:wird	P*_E
p:wish	>[7T
p:wit	=H?^
p:with	=MO]
p:withdrawal	9<Pe
p:withdrawn	+=;x
p:within	B,^Y
p:wochen	ACBb
p:wohnung	GE>a
p:won	87Mj
p:word	<FaH
p:work	E?Kc
p:worker	6Q>d
p:world	A@VR
p:worry	JCAa
p:worth	2bUE
p:would	@MaK
p:wrist	>TAV
p:writ	;Y>Q
p:write	P:5a
p:written	Fb1N
p:wrong	4CLk
p:wrote	_L=F
p:wurde	>:9k
p:www	;GDi
p:x	^I*O
p:xx	GL?Z
p:y	E#Je
p:ya	TC>O
p:yard	IHKa
p:year	G~N"
p:year's	caa)
p:yearly	bU5>
p:yes	W40W
p:yet	bY6<
p:york	TL@W
p:you'll	C,Fh
p:you've	GqN3
p:your	Dda:
p:yourself	@?bG
p:yr	H>7_
p:yusuf	VcC:
p:zahlen	I8WW
p:zahlung	<>:k
p:zara	@ZBV
p:zero	a<;K
p:ziehen	@IFe
p:zone	[_5;
p:zoo	V]D?
p:zu	W??S
p:zum	WTT8
p:zur	>09r
p:zwei	?XFU
p:zürich	>9>f
p:{x}	=OaN
p:£	{((M
p:à	iIB>
p:échéance	If;7
p:été	Z4PL
p:über	VW3F
p:übergeben	=HDe
p:überwiesen	=EVV
p:€	~""D
p:₹	O7<[
p:⏎	;JPg
p:期	8IGg
p:第	8IGg
s:! #	a<WB
s:! biscuit's	G;Eh
s:! book	BGEa
s:! by	^>?N
s:! can	@ZAQ
s:! day	=U>V
s:! it	D5:f
s:! last	I+Y[
s:! we're	_Hb5
s:! your	9Z=W
s:! {x}	D;Kg
s:! £	Z;MK
s:! ⏎	7?YT
s:# $	YH7N
s:# .	QQ/W
s:# :	KRj4
s:# ;	:HBg
s:# a	N,5a
s:# after	dAS<
s:# ahead	=XPV
s:# all	LJ>Y
s:# am	Ya6<
s:# ams	GCFd
s:# ante	IE?[
s:# any	;;Ii
s:# appointment	AC>k
s:# apr	D>Mf
s:# are	e>:E
s:# arriv	@KJ_
s:# arrival	?8=k
s:# arrive	L8Fc
s:# asked	5LHk
s:# at	g1:L
s:# au	L>CX
s:# auf	J6<e
s:# auszahlung	:AEe
s:# ave	KV>Q
s:# b	W8E]
s:# back	S@8U
s:# band	HDNb
s:# bank	W><S
s:# be	aJ0G
s:# before	S0XL
s:# being	KW@T
s:# bezahlt	6CJi
s:# bis	>,Ya
s:# bitte	cE=@
s:# bizdate	FFIa
s:# bond	kGD6
s:# book	<[UE
s:# both	eKK<
s:# bought	9JHc
s:# bring	gFP8
s:# by	f",Q
s:# c	BW;S
s:# call	XBa=
s:# card	709p
s:# cash	lFX0
s:# change	BKAf
s:# charge	iAI:
s:# check	Q>EW
s:# chhaya	=DMe
s:# claim	>PGZ
s:# clear	gKK:
s:# clos	'7^]
s:# code	Z9E^
s:# com	bJC@
s:# come	T=8W
s:# commenc	1]HL
s:# contract	bK?G
s:# could	=FY]
s:# cover	?XNL
s:# credit	6cDK
s:# dagteken	HEIa
s:# date	P8<b
s:# dated	5DJm
s:# day	CLAa
s:# days	5b;Q
s:# de	/YSY
s:# debit	h@C:
s:# delinquent	i=I6
s:# deliver	AJGb
s:# depart	GDLb
s:# deposit	DA=f
s:# des	a?HC
s:# die	AILb
s:# discount	j:J9
s:# dl	B=Eh
s:# dose	9>[S
s:# down	/]JW
s:# draft	gFK:
s:# due	_1IF
s:# e	;MMe
s:# each	aB<E
s:# effective	66Kt
s:# ending	4[KM
s:# ends	GeJ<
s:# entry	KDLa
s:# et	>EZQ
s:# exp	@oC0
s:# expect	f@F=
s:# expiration	DfI:
s:# expiry	<kG7
s:# facture	DLMa
s:# farmer	a?ED
s:# fecha	W=AP
s:# fee	]><I
s:# fees	jIK7
s:# file	=@^J
s:# final	maI,
s:# finish	DbAA
s:# first	a8BD
s:# fixed	?QJU
s:# floor	AGaG
s:# for	C'_U
s:# free	G2>m
s:# freiburg	DAEc
s:# friday	?CGc
s:# from	C=:h
s:# full	g=F>
s:# fund	NZ?H
s:# fällig	R9:V
s:# für	<?Hm
s:# gas	E?Ld
s:# gift	9IHg
s:# given	DD@g
s:# go	d75D
s:# goes	H9?a
s:# good	-]AN
s:# guarantee	FgJ:
s:# gültig	GbK@
s:# h	=BEm
s:# half	_@<I
s:# has	aQ>A
s:# have	Q:;e
s:# head	b7;N
s:# holiday	D?Mc
s:# house	d@G?
s:# i	JJ@a
s:# i'd	eJC=
s:# if	_5JF
s:# includ	9LLh
s:# information	CCMc
s:# instalment	=GGe
s:# interest	]=GI
s:# invoice	eBI=
s:# is	UL4P
s:# iss	@SIS
s:# issu	D8Km
s:# issue	6BMn
s:# ist	a=CF
s:# it	eP&F
s:# it'll	eHG;
s:# it's	c;DM
s:# je	9CDi
s:# jusqu'au	bA@E
s:# kindly	nC96
s:# last	TN9N
s:# late	0LMq
s:# later	L:;a
s:# le	hH>@
s:# leav	aJKA
s:# left	/b[D
s:# lodg	OC?Z
s:# m	>RTQ
s:# march	@IMd
s:# maturity	TaC9
s:# member	gAE8
s:# meter	FKHa
s:# minimum	TaO;
s:# minut	CFGb
s:# mise	ADFc
s:# miss	V;AS
s:# model	M=Nc
s:# money	gGA;
s:# month	OW>K
s:# move	DFJa
s:# mr	BLLa
s:# mrs	FAIf
s:# must	c:9N
s:# nanganallur	CGGb
s:# nd	EFHa
s:# need	]><R
s:# net	P><V
s:# new	gCF>
s:# next	D0/h
s:# night	<EIh
s:# no	<?0o
s:# not	UB3U
s:# notice	Y7>Q
s:# nur	@@Fc
s:# o	?>Gh
s:# off	D"3{
s:# offence	BENa
s:# offer	A@Fc
s:# office	?DEd
s:# only	B9Dh
s:# op	M>JW
s:# open	P:A]
s:# or	aLc(
s:# order	V>BS
s:# our	bIIA
s:# out	g5H>
s:# outstand	aD?Q
s:# owed	aJI@
s:# paid	L(=a
s:# parade	?[KI
s:# parte	;GId
s:# pass	:UGT
s:# past	i=F:
s:# pay	r/7=
s:# payable	a87H
s:# payment	Y>;N
s:# per	BX>R
s:# period	*nC<
s:# periodo	ABLi
s:# person	;EDk
s:# plan	6[>T
s:# please	kTP"
s:# pls	gL<;
s:# pm	CGGa
s:# policy	7aFL
s:# postmark	aGF@
s:# premium	D;8c
s:# prepaid	;EIi
s:# price	=AMf
s:# print	?FJf
s:# prior	dON<
s:# prélèvement	aNN?
s:# put	P>b5
s:# quarter	aDJD
s:# que	BHAb
s:# r	cO?=
s:# rata	aFE?
s:# rate	laH(
s:# reach	<>>n
s:# read	BFJc
s:# receipt	:FaG
s:# registration	]^I8
s:# renewal	?aMG
s:# rent	6[Ld
s:# return	V1-m
s:# review	@DAd
s:# road	9_@L
s:# room	BGk5
s:# row	IBMa
s:# s	H=Da
s:# sat	B@YS
s:# saving	E<Kd
s:# school	BFHb
s:# seat	:CKe
s:# sent	>KFd
s:# sera	I?Ba
s:# settl	b=>Z
s:# settle	lG@5
s:# si	ZB_2
s:# since	AHNb
s:# singapore	EHIb
s:# skip	@^DG
s:# skonto	bFK?
s:# so	NF9Z
s:# spätesten	aLI@
s:# st	5PJh
s:# start	[_A=
s:# statement	@DKj
s:# statt	AHHa
s:# still	XaA5
s:# stop	TbJ:
s:# street	O1dJ
s:# sunday	AH=g
s:# sur	J?>[
s:# t	<@Ji
s:# take	_@?G
s:# taken	U<DW
s:# tax	>?Fh
s:# tb	=HNf
s:# te	HD@_
s:# term	Jc9G
s:# terminate	H>Lb
s:# th	;MOf
s:# that	?HdE
s:# the	j07H
s:# they	=iD6
s:# this	SU3N
s:# through	1CHp
s:# till	V==Y
s:# to	_:<T
s:# total	c:8F
s:# uiterste	G@Fa
s:# until	TZ>D
s:# up	TkC3
s:# update	:KKf
s:# us	YE>R
s:# use	;Z8U
s:# v	CEHc
s:# valid	.B=g
s:# van	8:7j
s:# visa	<BFj
s:# vom	FHLb
s:# voucher	M7=c
s:# vous	>EFe
s:# want	aCCG
s:# was	R=DR
s:# way	W>DZ
s:# we	i1*D
s:# we'd	YD6Q
s:# we'll	J6WV
s:# wednesday	@>>k
s:# week	T39U
s:# when	[88Q
s:# which	V45U
s:# whole	fDJ:
s:# wij	DEDa
s:# will	Ea>N
s:# with	9]XS
s:# withdrawal	nAM3
s:# work	CaJB
s:# would	BFEc
s:# yard	I6Nj
s:# year	]5=S
s:# you	SF5X
s:# you'll	3ZGe
s:# your	SH(X
s:# zahlbar	a><C
s:# zu	^88I
s:# {x}	4MU^
s:# £	QV7M
s:# à	?-dN
s:# €	S:?T
s:# ⏎	XS;N
s:$ !	DEJa
s:$ #	)XLl
s:$ $	9>Jk
s:$ .	gB?C
s:$ :	aGKA
s:$ a	OU:O
s:$ and	P:]G
s:$ are	[G>N
s:$ at	dFF=
s:$ by	O:2Y
s:$ cad	AFMd
s:$ cash	@NNa
s:$ come	fFN:
s:$ cr	;KDe
s:$ delinquent	aLO@
s:$ deposit	VI<O
s:$ done	aMN?
s:$ due	;A<i
s:$ for	G8>a
s:$ from	cBO>
s:$ gets	gEG:
s:$ has	@B9g
s:$ if	gJI9
s:$ in	U8_F
s:$ is	m@A9
s:$ of	U<JT
s:$ off	=1Im
s:$ on	<,;l
s:$ so	QL@X
s:$ statement	>GOe
s:$ that	ANMa
s:$ through	RB8U
s:$ till	AHHa
s:$ to	gA8A
s:$ was	Y4?Q
s:$ will	NO>S
s:$ within	D@@a
s:$ you	:LGf
s:$ your	@KNc
s:$ ⏎	TB.Z
s:% %	LbN?
s:% added	8DJi
s:% for	VC?Q
s:% new	=eM?
s:% on	ThC8
s:% until	?OJW
s:% you	a7EN
s:% your	=RNV
s:% ⏎	NACa
s:. #	OS:T
s:. $	[0TF
s:. .	?h0D
s:. :	V:CV
s:. a	7jDG
s:. account	l97G
s:. agm	=JEd
s:. all	V@?R
s:. am	=BEg
s:. annual	EK@a
s:. any	AFEb
s:. appreciate	YC:Z
s:. are	TV1M
s:. arrangement	>NNb
s:. arriv	DGKa
s:. as	D=_I
s:. at	P;ZJ
s:. be	])XB
s:. been	MDIa
s:. before	N7UP
s:. begin	.WA[
s:. bill	H8F^
s:. bis	<U<^
s:. bitte	@=g8
s:. bitten	fIC;
s:. book	RB?a
s:. born	I@Lc
s:. call	V8;a
s:. can't	:hS3
s:. certificate	GhC8
s:. check	09=s
s:. clean	@GCb
s:. clear	@JaF
s:. clos	<B<f
s:. collect	S?a8
s:. come	KY1Q
s:. concert	FH=f
s:. counter	:=;l
s:. course	K@Hb
s:. cover	@fK@
s:. credit	?^LI
s:. current	EbI=
s:. date	_K%K
s:. dated	?G;f
s:. day	lR?.
s:. de	d9<C
s:. dem	BEKb
s:. deposit	1=iF
s:. die	S63]
s:. do	fF>I
s:. dob	IHHa
s:. done	998m
s:. drop	9DaC
s:. due	X=+U
s:. elle	M;F]
s:. en	A97j
s:. ends	DhC:
s:. exam	RE:W
s:. expect	T?AT
s:. fait	CBAc
s:. fee	aDED
s:. file	JaK@
s:. final	9HIe
s:. first	II8a
s:. free	<a=T
s:. from	]:>K
s:. geboren	EABa
s:. geld	M>IY
s:. given	3HHi
s:. good	;BEd
s:. got	_W?=
s:. had	7EJj
s:. half	HGDc
s:. has	.TdE
s:. have	=T_L
s:. hold	_CX9
s:. i	a53Q
s:. in	[;FP
s:. is	i7"O
s:. ist	4XYJ
s:. it	QYa1
s:. jeevan	=DMe
s:. join	FKAc
s:. keep	Wb5=
s:. la	FEDa
s:. landlord	X>;U
s:. las	FEAb
s:. le	]:3L
s:. lease	<HIa
s:. leave	a=a7
s:. lesson	R=aA
s:. let	MUZ8
s:. letter	FG@b
s:. look	RC9Y
s:. love	ZH@O
s:. mail	F<:h
s:. make	NI-X
s:. maturity	4aAI
s:. may	6O?d
s:. me	];Y9
s:. meet	5H6q
s:. menu	@GZM
s:. money	mDA1
s:. month	]>NL
s:. more	=CEe
s:. moved	I@Ga
s:. must	WfD0
s:. name	JL^@
s:. need	a.=O
s:. needn't	;ABf
s:. new	1U<a
s:. next	RK"]
s:. nomination	@GLa
s:. not	a.a<
s:. notice	<ACg
s:. of	nA:D
s:. off	e=<?
s:. offer	IADa
s:. office	?D6l
s:. old	F6Ik
s:. on	AK%b
s:. one	iEE9
s:. only	>?^S
s:. open	@;XR
s:. or	R_<;
s:. order	ZA;M
s:. other	gGE:
s:. our	^?TC
s:. out	D=^M
s:. owe	aF@A
s:. owed	3CAn
s:. pay	F@5c
s:. payment	k;9;
s:. period	a.HR
s:. plan	DaLD
s:. policy	HlC8
s:. present	@d@C
s:. promotion	F:Ge
s:. put	bEP?
s:. r	<DHe
s:. race	7GJh
s:. receiv	8MMi
s:. replac	ABHb
s:. result	AGBa
s:. room	?g9>
s:. runs	_QF=
s:. règlement	gEJ9
s:. said	p>I/
s:. says	WOb3
s:. section	H>Lb
s:. send	H9^O
s:. service	6Q<]
s:. set	<BCf
s:. settle	cE@B
s:. shall	G@?^
s:. share	UC@R
s:. should	2?Oh
s:. show	CKEa
s:. sie	cO/D
s:. sign	89Bk
s:. sind	_>@O
s:. start	P:6a
s:. still	SM9R
s:. stop	9[a:
s:. sunday	J?@^
s:. swap	RD9W
s:. take	c9[6
s:. tell	ICd>
s:. term	>OBZ
s:. th	dAB?
s:. that	^T8G
s:. the	kK>=
s:. them	Ma<@
s:. this	RC>[
s:. till	;fB;
s:. time	RZ6J
s:. to	W@j4
s:. toward	5CXa
s:. transfer	b><D
s:. trial	>eJ?
s:. two	eYK6
s:. u	GaV:
s:. until	8DIj
s:. up	h13S
s:. upload	8AbS
s:. upto	W9GU
s:. us	N-i7
s:. use	CGGb
s:. valid	A9_W
s:. vertrag	H0Ho
s:. visit	=]GT
s:. vous	VVa6
s:. was	?VDW
s:. we	aGS?
s:. we'll	X6YF
s:. we're	=ICd
s:. we've	GC6l
s:. when	a?CF
s:. who	PaA=
s:. will	GU#W
s:. winter	?VGZ
s:. wird	>@Cf
s:. would	M@_H
s:. year	=EFd
s:. you	aQP8
s:. you're	c=H>
s:. your	L=I_
s:. £	R53Y
s:. ⏎	:d8O
s:: #	X<7a
s:: $	m@F6
s:: %	I/;i
s:: .	<[DR
s:: :	6.3~
s:: a	9COb
s:: am	LpU.
s:: and	7MVS
s:: are	ATa>
s:: at	F7[S
s:: b	=LB]
s:: be	A;k1
s:: bill	B@Ka
s:: blood	AF>d
s:: by	Rc)D
s:: can	ZW@A
s:: cashier	GIDd
s:: corporation	MANa
s:: d	:e>A
s:: date	VL=N
s:: day	>KD]
s:: days	^[D1
s:: due	R@TK
s:: e	I@Ed
s:: en	8HHj
s:: eur	b;CD
s:: euro	]=?I
s:: example	>hI9
s:: f	DELe
s:: father	BHLb
s:: fee	QE=a
s:: first	lAH8
s:: for	ECIf
s:: free	aK?K
s:: from	^@HG
s:: head	FFMa
s:: hrs	9]_=
s:: in	H=Ic
s:: is	W3>Z
s:: j	E?>f
s:: kropp	GBKc
s:: la	=cE@
s:: le	aU]2
s:: left	9>Jh
s:: lop	=IOc
s:: m	Z;a@
s:: month	WI;S
s:: n	G@Ib
s:: need	fCa,
s:: next	O;K_
s:: of	HQf9
s:: off	X;EN
s:: office	>EDe
s:: on	STY>
s:: order	_]@8
s:: out	<NK[
s:: p	9^DH
s:: pay	a==E
s:: payment	K=HY
s:: pays	e?<@
s:: pm	?^DK
s:: president	CCJc
s:: shall	<<Ai
s:: smith	GDKa
s:: su	?]BG
s:: t	?YBJ
s:: tax	a<@J
s:: term	=Y@Q
s:: the	dFDC
s:: uhr	D>Ai
s:: until	@dY8
s:: up	8_=J
s:: visit	HY@O
s:: week	:aAF
s:: will	bICA
s:: with	X>aB
s:: x	kBL5
s:: year	SdD9
s:: you	F><a
s:: {x}	Xm'8
s:: £	iFG9
s:: €	]"FN
s:: ⏎	>WWK
s:; by	XH]?
s:; is	c;DF
s:? by	U[H6
s:? can	E<h8
s:? dan	>XU<
s:? in	;ATU
s:? it	:3gY
s:? on	GKIa
s:? sie	@<aC
s:? statement	M?Ma
s:? the	B=cJ
s:? us	6eK1
s:? you	AT?d
s:a #	C*Sd
s:a ?	?KT[
s:a abc	>XDL
s:a at	Y2.a
s:a before	_0BS
s:a bill	WB<[
s:a brandt	T:AZ
s:a by	_Pa'
s:a cheque	5Lk8
s:a clos	EJLa
s:a date	?5Dn
s:a deal	@aI@
s:a del	?BBf
s:a fee	dEX:
s:a for	"J^[
s:a from	;Q/j
s:a in	4G[Z
s:a of	CPk=
s:a off	a>EO
s:a on	6WNS
s:a one	R^;E
s:a or	8]WK
s:a period	cSA4
s:a plan	e5]7
s:a so	fE=>
s:a until	5M:]
s:a up	<MVZ
s:a will	_:5M
s:a with	]:Z>
s:a without	=;aD
s:a xx	aEK@
s:a year	9j8<
s:a you	HcB?
s:a {x}	;cFB
s:a ⏎	;Q2c
s:ab cd	D?Jc
s:ab gültig	JBKa
s:ab €	@:Ke
s:ab ⏎	IZ@N
s:abbiamo la	=>=e
s:abc {x}	:nC4
s:abonará del	;GFe
s:about .	?DaI
s:about the	@A>d
s:abrechnungszeitraum bis	FAGb
s:abschlag €	F?G^
s:accept your	LaN@
s:accept {x}	=E;f
s:accident used	GCDa
s:account #	Z2?Z
s:account :	1:]S
s:account be	c];9
s:account date	dKM<
s:account from	HDKb
s:account later	Oa;6
s:account on	gFJ:
s:account the	g2;B
s:account to	S<[J
s:account your	SaF>
s:account {x}	Z96V
s:account ⏎	c+*P
s:acct #	BILa
s:ach $	=NOd
s:achebe ⏎	LJ=f
s:activity to	><Ee
s:added your	T>BQ
s:added ⏎	>GKe
s:addres #	[8CQ
s:addres date	A@Ia
s:adeyemi {x}	JDKa
s:adjust .	J<Kd
s:admission :	AEKc
s:admission guilt	aHFA
s:admit :	>=Gh
s:admitt {x}	FEHa
s:advance #	Y>GM
s:advice ⏎	@GNb
s:ae se	I=<j
s:aeaf ⏎	kGN5
s:after $	5IGk
s:after :	GAGa
s:after on	k<E8
s:after the	abE3
s:again {x}	AG5l
s:agreement agreement	FGId
s:agreement made	DDIf
s:agreement sign	Q@KU
s:agreement terminate	C>Me
s:agreement the	HaLD
s:agreement to	KbK>
s:agreement {x}	N7^F
s:agreement ⏎	U;Ea
s:all .	a88R
s:all :	?INb
s:all by	sA;-
s:all from	==Bf
s:all seat	bJL?
s:all ⏎	78Cn
s:allow ⏎	:G]Q
s:am #	16Te
s:am .	0IR]
s:am expiration	LaEA
s:am und	FFNa
s:am {x}	^<DM
s:am ⏎	0gX8
s:amende #	_KL?
s:amount #	PC+W
s:amount $	dW/;
s:amount :	]?:M
s:amount by	dF8B
s:amount owe	bCGA
s:amount paid	:LMd
s:amount pay	bJM=
s:amount usd	OL@R
s:amount {x}	AKOa
s:amount £	?JGb
s:amount ⏎	cFG?
s:an #	<?If
s:an by	[XP<
s:an fee	F;@i
s:an is	eE=?
s:an on	5Z9P
s:an with	a9B]
s:and !	E6=k
s:and #	aJ,N
s:and .	7[SR
s:and :	X3/^
s:and a	?6Bl
s:and after	aUL;
s:and again	DI?e
s:and agreement	9?Ik
s:and are	W^5I
s:and ask	aIAB
s:and at	M_^8
s:and back	ADe?
s:and be	A9.r
s:and before	:M0e
s:and bill	g=G;
s:and by	^]98
s:and can	LU:Q
s:and day	TDa=
s:and due	lR72
s:and first	hDK;
s:and hand	7@Aj
s:and have	X@IO
s:and in	7]^>
s:and information	MbF?
s:and into	aEJD
s:and is	aPFA
s:and it	H+t5
s:and last	acG1
s:and later	iEC8
s:and like	gE<=
s:and me	8Jg@
s:and noth	>GKc
s:and notice	H?Mb
s:and off	Q;CV
s:and on	DeW>
s:and one	K?eB
s:and return	FK@c
s:and runs	DaGB
s:and short	TD?^
s:and should	8=@h
s:and the	B/Ke
s:and this	WFZ>
s:and to	Ef<H
s:and two	@:Cl
s:and until	Lq8+
s:and up	c;:Q
s:and us	:KaM
s:and you	Cb9J
s:and your	7N4i
s:and {x}	b>EN
s:and £	>IJc
s:and ⏎	PBbE
s:andheri mumbai	I;Gg
s:andrea ⏎	FCJa
s:angebot bis	@;@d
s:angela ⏎	?QLU
s:annual #	CELc
s:annual cover	EaGA
s:annual for	]TJ<
s:annual is	@PaH
s:annual meet	8?YU
s:annual notice	BEMc
s:annual statement	G=Dd
s:annual to	VC8Z
s:annual ⏎	=KD_
s:another .	>X=R
s:another on	U<HT
s:ante {x}	8GaN
s:any .	LbH?
s:any after	1W8]
s:any between	@JAc
s:any by	Q8d4
s:any in	Y6RN
s:any on	X]J>
s:any or	>E>g
s:any to	=GCe
s:any until	MU]>
s:any up	e3CO
s:appli your	C<Hh
s:application #	@AIe
s:approv #	3CEm
s:approv ⏎	M?VU
s:apr #	;=Ai
s:apt ⏎	I?Le
s:are !	B@@h
s:are #	X?8S
s:are .	bZ%A
s:are :	B@YW
s:are at	5Aaa
s:are be	5>Xe
s:are by	OA=Y
s:are days	gAF=
s:are fit	JcL?
s:are for	]2/V
s:are from	T6ZJ
s:are in	]=DN
s:are on	OfR:
s:are out	NU<N
s:are returnable	GGCb
s:are the	<GEh
s:are through	G>Kb
s:are till	UeF7
s:are to	Ma/N
s:are until	[F,S
s:are up	RZX8
s:are us	F9;f
s:are with	9B>i
s:are your	PZU:
s:arrangement pay	>NNb
s:arrear #	aGI@
s:arriv #	K;Cg
s:arriv {x}	3T7e
s:arrive :	@9Cl
s:arrive échéance	>XEO
s:as .	C?[Q
s:as :	_>CM
s:as and	Y]H;
s:as as	Pk@-
s:as like	]VJ<
s:as with	b@MA
s:as {x}	F=Gi
s:as ⏎	YF@U
s:ask a	Q?f4
s:ask it	UF?S
s:ask to	WZV1
s:asked by	CFAa
s:asked to	FKGa
s:asking to	E?Da
s:asking £	bMK@
s:assessment #	aGNB
s:assessment ⏎	?JDd
s:at #	TU%N
s:at %	_V>B
s:at .	:7aX
s:at :	Vg45
s:at addres	Ba>N
s:at am	WP3N
s:at and	BCBd
s:at bank	TJZ=
s:at christma	9IJg
s:at cottage	EDLc
s:at counter	bOY3
s:at desk	L45f
s:at end	aU:F
s:at is	M8Gf
s:at latest	^=ME
s:at new	aGIB
s:at of	Ja_:
s:at office	3aWG
s:at on	:P"b
s:at open	UB;S
s:at post	W@ZF
s:at price	G;=b
s:at request	ADLc
s:at street	B?^I
s:at ⏎	fM.C
s:attend #	CABd
s:attend crown	C;YP
s:au .	AA=d
s:auf konto	9B<h
s:aunt ⏎	Z]B;
s:aus ⏎	@G^K
s:author with	IF=d
s:auto ⏎	:YCL
s:automatic up	T<JS
s:automatically your	4=Lm
s:avant {x}	GF@^
s:avi ⏎	IDLb
s:avis contravention	AKLa
s:avise del	<Bd>
s:award on	d]J3
s:b #	_Y2A
s:b .	D=aE
s:b on	J9]M
s:b ⏎	4XAT
s:baby due	7CT]
s:back .	E>XS
s:back our	@a;C
s:back the	8NcH
s:back this	_D@D
s:back us	<DYO
s:back you	Ia9V
s:back your	=/Pe
s:back {x}	@LDa
s:back ⏎	D7>i
s:badge :	Z=GR
s:badge ⏎	J>Je
s:balance $	>TB^
s:balance :	W[L>
s:balance by	aLFD
s:balance due	[L>H
s:balance on	aDID
s:balance {x}	>IGf
s:balance £	UZ6J
s:balance ⏎	U+Ai
s:band ⏎	HDNb
s:bank #	:D^U
s:bank .	bBY7
s:bank account	ANJa
s:bank be	P5]K
s:bank by	;>^Y
s:bank no	eDE=
s:bank the	;ZMT
s:bank ⏎	8>=o
s:barcode the	9ILg
s:based your	K@Ka
s:bd #	M=Nb
s:be #	^VA?
s:be $	R?^E
s:be .	RE6Y
s:be :	P5>^
s:be ;	=cN@
s:be after	@a7P
s:be along	XI<M
s:be and	0q18
s:be as	eVB:
s:be at	]X%D
s:be automatically	88Ho
s:be away	<CHe
s:be back	Y:aC
s:be by	?]TL
s:be from	eC<H
s:be in	];b:
s:be me	aNFC
s:be of	5T:a
s:be on	S:6a
s:be once	YbC8
s:be online	LI<a
s:be our	oF?3
s:be out	G4Ga
s:be over	T;[K
s:be that	?G=a
s:be the	N;YP
s:be through	e9F?
s:be twelve	H=Oc
s:be until	]M[9
s:be up	ZZU9
s:be us	Z44X
s:be within	_?Z9
s:be you	+R6j
s:be your	0P3k
s:be {x}	D<Pa
s:becom on	Z@MU
s:been .	>X/V
s:been at	cS:=
s:been by	SM5U
s:been for	HcTD
s:been in	Y<VI
s:been on	aQC>
s:been out	>?Ke
s:been since	7_>I
s:been the	T<Bb
s:been to	B7Rc
s:been with	@GLb
s:been you	U[@E
s:before $	aIAG
s:before .	C6Cf
s:before :	;9@k
s:before agm	a?TC
s:before and	?U^@
s:before day	^_?6
s:before leave	T^@A
s:before on	P?UQ
s:before pm	aHZ8
s:before ⏎	Ma<I
s:begin .	[=_6
s:beginn $	@OPa
s:bei bis	Q:FS
s:being .	7RC_
s:being by	F>Da
s:being for	6UKa
s:being on	YbJ7
s:benefit #	0FHr
s:berth #	a8AJ
s:beschreibung teilzahlung	=BBb
s:beste de	WN=M
s:beste ⏎	8-dI
s:between and	K66e
s:bien votre	E>Gc
s:big on	DG>f
s:bill #	P;TP
s:bill $	jFL7
s:bill :	J)Ak
s:bill for	CCMd
s:bill invoice	@LNa
s:bill make	9ILg
s:bill period	ICMa
s:bill ready	:DMf
s:bill rs	bGF@
s:bill the	Y@LK
s:bill your	a4EM
s:bill {x}	YU9I
s:bill ⏎	<FW[
s:bird €	@KKa
s:birth {x}	H6Im
s:bis #	S=DU
s:bis {x}	8:Y[
s:bite :	eJL<
s:bitte sie	O/i0
s:bitte zum	a?S8
s:block will	:K@a
s:blood taken	KJFa
s:boiler {x}	HHa?
s:bond #	8UZT
s:bond $	FGAa
s:bond on	;MWW
s:book #	7[PM
s:book .	A;^O
s:book :	=DJh
s:book for	G?Id
s:book free	D?>g
s:book from	DDg:
s:book in	?8ac
s:book is	SE?X
s:book midnight	EEEd
s:book the	RC1a
s:book {x}	W6MP
s:book ⏎	U:aA
s:born {x}	D?Ai
s:born ⏎	96ZV
s:bought ⏎	Qe=6
s:braai r	CALc
s:branch {x}	JGKa
s:brandt .	AIMa
s:brandt ⏎	@^@I
s:bring account	jDE7
s:bring on	8D^R
s:bristol #	>VKP
s:bs #	>VKP
s:buchen am	bIN>
s:bundle ⏎	C]_4
s:busines $	ALNb
s:busines ⏎	a>IK
s:but do	eID<
s:buy pay	@@Kc
s:by #	V:=S
s:by .	3BNg
s:by :	V<5W
s:by ;	S@3[
s:by ?	9MAi
s:by am	6Rh:
s:by bank	J?9e
s:by before	VB<S
s:by by	pDA0
s:by council	EBEa
s:by debit	KF<Z
s:by eve	WH;O
s:by in	aG;I
s:by month	hBI:
s:by no	fK><
s:by of	V7BT
s:by on	>KAe
s:by or	X=HL
s:by parti	AHIa
s:by please	:HEh
s:by pm	Z3]:
s:by registry	SJ<W
s:by so	8JGh
s:by term	aG>L
s:by the	fJ@;
s:by to	dIC>
s:by transfer	7?Bk
s:by until	MB=_
s:by you	b:a<
s:by your	>aWA
s:by {x}	OM,X
s:by ⏎	O>9^
s:c #	g?8?
s:c date	GGJa
s:c the	AFKd
s:c ⏎	==aP
s:cad :	CJNa
s:call #	O]>D
s:call .	=DBd
s:call before	>:L]
s:call by	7G^X
s:call it	a<>L
s:call the	gXC3
s:calle #	=YHL
s:came on	'@Cz
s:can be	6LVR
s:can collect	RF=Z
s:can exercis	?ENe
s:can from	;HEl
s:can get	_D=N
s:can have	jG@7
s:can off	^?AO
s:can on	:[=a
s:can paid	j9J8
s:can put	8[]A
s:can seen	BFBa
s:can the	LH0a
s:can this	7E^P
s:can until	>;YT
s:can used	-V6a
s:can without	:RL^
s:can you	3^BN
s:can your	X>CW
s:can't them	AI?a
s:cancel #	:NDa
s:cancell direct	DIJa
s:cannot this	aMH?
s:car ⏎	B9Hh
s:card #	GY:R
s:card .	UZA>
s:card :	ChI8
s:card be	eLI<
s:card by	28]e
s:card card	N<Ne
s:card file	bDL@
s:card is	_?JM
s:card no	]^@:
s:card on	c=EJ
s:card three	AGOa
s:card to	?^;S
s:card until	MeM;
s:card you	PeB>
s:card {x}	:T8a
s:card ⏎	AaHK
s:cargará su	a>EH
s:carol candlelight	E@=g
s:cash card	]A<O
s:cash no	GHMa
s:cash on	>>Dg
s:cash receipt	DGHa
s:cashier date	IIHa
s:cease be	<kD5
s:cease have	GaCE
s:centre ⏎	@DQX
s:certificate #	;a<H
s:certificate be	>^X:
s:certificate in	LcL<
s:certificate valid	JcGB
s:certificate your	@pB1
s:certify the	=YET
s:chang #	?<aW
s:chang on	LF>h
s:change #	4A4p
s:change you	[<SR
s:change your	A@YY
s:charg #	_@AF
s:charg :	0G=n
s:charg by	fON:
s:charg credit	cPN=
s:charg on	f>L<
s:charg the	-@Gr
s:charg {x}	O>F[
s:charg ⏎	[0[H
s:charge #	^99J
s:charge .	D?Da
s:charge for	CGBc
s:charge to	D]Q=
s:charge ⏎	V;CX
s:check #	7FLl
s:check :	RbH=
s:check be	9BGi
s:check is	>/bW
s:check on	T6JY
s:check room	DGHc
s:check the	MG:Z
s:check {x}	b19X
s:cheque .	>FMf
s:cheque {x}	cFM=
s:cheque £	AMJa
s:chf ⏎	W?DP
s:chief officer	FFKa
s:choose new	?Lc;
s:chp ⏎	AGGb
s:christma on	=HXY
s:circulation {x}	ICMb
s:claim #	36@u
s:claim .	M@Na
s:claim :	DP?Y
s:claim the	<FAe
s:claim your	9P]M
s:claim {x}	CFBe
s:claim ⏎	JIIa
s:clas :	6f?D
s:class {x}	DJFa
s:clear #	a<BO
s:clear by	u;91
s:clear {x}	6GLm
s:client #	W=LS
s:clinic ⏎	ABaF
s:clos #	P78i
s:clos :	:5^S
s:clos book	u98+
s:clos for	S?_=
s:clos on	1aIS
s:clos the	aF@H
s:clos {x}	89af
s:close busines	QQ>P
s:club the	O?CW
s:co #	YW>G
s:coburg #	=IOe
s:code #	3&3~
s:code ⏎	^>HY
s:collect on	dIF=
s:collect you	6?^W
s:collection for	7CHg
s:com #	^A@J
s:come $	bKF@
s:come .	IBEc
s:come a	5]ZB
s:come an	>QBV
s:come by	LI>[
s:come its	3_8H
s:come of	c?I@
s:come on	LM0X
s:come the	Dh.G
s:come thursday	^:<I
s:come to	Sa@E
s:come you	gCG9
s:come your	_4?J
s:come {x}	O@ZK
s:come £	:LIf
s:commenc ending	IeO;
s:commenc {x}	>iL8
s:company the	;CGe
s:compensation #	4EFm
s:concert the	>L9h
s:confirm the	;JFc
s:confirm ⏎	9AJi
s:connection is	]@LG
s:consent the	BABd
s:content be	@LNa
s:contract #	=hG9
s:contract :	FgL:
s:contract date	<_GE
s:contract due	d<@@
s:contract the	DBKa
s:contract to	^5[F
s:contract your	@iJ7
s:contract {x}	J8Li
s:contrat n	D3Jk
s:contribution #	qDF0
s:copy the	BE;g
s:copy your	CY_=
s:corner ⏎	HHDa
s:corporation service	MANa
s:cost #	OK3V
s:cost .	X?ZE
s:could have	CE@b
s:could it	d>>J
s:could on	8HLh
s:count receiv	YLZ;
s:coupon that	fIG9
s:course on	GAJd
s:court its	=LJe
s:cover #	abN5
s:cover :	Ag><
s:cover at	@OJT
s:cover bill	=GJc
s:cover out	BDMa
s:cover the	_VF=
s:cover this	=[LK
s:cover to	:k?:
s:cover was	E<Ng
s:cover your	5aDJ
s:coverage :	=[DJ
s:coverage section	MbF?
s:cr #	<I=e
s:credit #	>;Eh
s:credit .	^WF<
s:credit on	Q;LV
s:credit the	gDB;
s:credit you	BDIc
s:credit your	0CHp
s:credit ⏎	>=Hi
s:crouch mrs	I?Lf
s:cs date	ADIc
s:cs ⏎	?BCl
s:current :	?ULU
s:current due	fON:
s:customer #	g[>6
s:customer .	a>LE
s:customer :	<:Kn
s:customer for	BLOa
s:cut and	]69e
s:cut on	@?Jd
s:d #	>J8c
s:d b	>.Bt
s:d pringle	IALb
s:d shall	H>Lb
s:d ⏎	7S?W
s:d'expiration de	ADCa
s:da entro	_:=L
s:dagteken ⏎	EHIb
s:daily #	D>Jd
s:das #	C8Cd
s:das von	;NNe
s:das wird	>EKd
s:data :	F;Jg
s:data of	C;Cd
s:date #	JZ9K
s:date .	X;HN
s:date :	ZO*O
s:date amount	3JLn
s:date birth	C7Es
s:date commencement	B4Jm
s:date de	aCIB
s:date examination	FCGd
s:date expiration	=TCQ
s:date expiry	8~A"
s:date fine	aJM?
s:date hire	FCLd
s:date issue	X<;[
s:date loss	GELa
s:date maturity	5XFO
s:date offence	ADMd
s:date on	DHMa
s:date paid	gE?:
s:date payment	f@G<
s:date registration	<1Ls
s:date service	@7Jq
s:date statement	BILb
s:date the	W@YF
s:date this	Fa@B
s:date time	@DDi
s:date to	:;An
s:date your	:ACm
s:date {x}	[a;A
s:date ⏎	tQ=/
s:dated .	C=Ch
s:dated for	cNV8
s:dated of	HCJc
s:datum toelat	GBDb
s:day .	63:u
s:day :	=3Cr
s:day a	?;cG
s:day day	BF;g
s:day fri	HM=c
s:day payment	J;>^
s:day saturday	EI:f
s:day the	a?2U
s:day to	W@AV
s:day travel	>aGE
s:day us	7ETa
s:day we	@HaF
s:day which	F=aL
s:day work	@WGN
s:day {x}	7?U[
s:days #	8XHU
s:days .	Ad8F
s:days :	baL7
s:days grace	bIC7
s:days it	>KIb
s:days out	a9GG
s:days pay	^B]0
s:days so	eHM:
s:days that	cO?<
s:days the	0^@X
s:days this	hCH8
s:days to	aJLB
s:days you	OVU=
s:days your	K=aP
s:days {x}	a0;P
s:dc aeaf	nFK2
s:de %	V7HX
s:de ?	E@UU
s:de avant	L7QU
s:de calle	<aHB
s:de de	8BaS
s:de est	;[SH
s:de faire	dGC?
s:de le	aZ39
s:de n	@U:W
s:de op	3b@L
s:de van	CEdE
s:de €	L)/_
s:de ⏎	QA%]
s:deal on	AcLA
s:dear and	:H^K
s:dear bill	BLOa
s:dear of	>R?Z
s:dear parfitt	I?Mc
s:dear the	><Cg
s:dear your	8oG4
s:dear ⏎	(@Se
s:debit #	cKK=
s:debit :	^Ha:
s:debit the	mHI4
s:debit £	;JMf
s:debit ⏎	k=C5
s:december ⏎	?Y<Z
s:declaration your	M@Ma
s:declaration {x}	McL<
s:decorrenza ⏎	DFIa
s:deduct your	pEM0
s:deduction the	K=<_
s:del .	27Sb
s:del :	^:>I
s:del al	Q7^D
s:delivery #	@ANe
s:delivery of	@MNa
s:den .	R==Y
s:den am	aHHC
s:den ihrer	K<Jd
s:deposit $	Y@:O
s:deposit :	J2;d
s:deposit be	;G?h
s:deposit the	fFB?
s:deposit {x}	>B^J
s:deposit £	EB=_
s:deposit ⏎	aBCC
s:der am	_@c6
s:der ist	k;C6
s:der kommt	;75m
s:der vom	@9Bh
s:der von	eFH=
s:der wurde	DCAa
s:dermot lovely	JJe;
s:des date	gJK9
s:des de	PH@U
s:des le	>E>g
s:des ⏎	G?Cc
s:detail in	EIHb
s:detail on	dA@B
s:detail ⏎	EBJe
s:die #	=JNc
s:die am	98Sd
s:die ihre	FdJ=
s:die ist	V_9?
s:die vom	E9Ei
s:die über	AKNa
s:diese bis	R:VM
s:difference #	QD@T
s:direct .	GGFa
s:direct by	;I_Q
s:direct of	3JLn
s:direct ⏎	kMK5
s:discharge :	9?Ej
s:dividend #	7KGj
s:dividend ⏎	BLLa
s:do .	H>ZU
s:do before	P:_8
s:do by	c<E>
s:do have	6>Bj
s:do ⏎	]J>J
s:dob {x}	GbJ?
s:dob ⏎	;L8b
s:doc .	BDJe
s:document :	?5^X
s:don't the	;EZa
s:don't to	?9:g
s:done the	2gCC
s:door #	>T;]
s:door the	CGKb
s:dose #	AAAf
s:dose :	>;e>
s:down #	bG9F
s:down the	eO=<
s:dr .	<@9h
s:dr retir	F?Hc
s:draw on	<DaQ
s:drop your	=YJN
s:du :	[;FS
s:du soit	eBE>
s:du ⏎	aV4;
s:due #	^,LG
s:due .	Q<9X
s:due :	i#b+
s:due be	56:r
s:due by	=MCa
s:due delinquent	>MNb
s:due end	IaMB
s:due later	Ea:S
s:due of	3DAo
s:due or	>G?e
s:due receipt	mG96
s:due renewal	:^@I
s:due rs	pMC1
s:due total	3NLm
s:due you	:61o
s:due your	.5Pk
s:due {x}	<OdR
s:due ⏎	X96O
s:dues #	]@EH
s:dû la	aIMA
s:e .	[4@S
s:e by	WDa<
s:e until	4VJb
s:e ⏎	BF=e
s:each .	7Z;Y
s:each on	BCGa
s:each the	Z?CL
s:each ⏎	fEC=
s:ee ee	>BAh
s:eerste :	?BCh
s:effect {x}	F?Df
s:effective :	6FCe
s:effective to	KoJ1
s:effective {x}	LaEA
s:effective ⏎	Cf;;
s:ein #	RZG@
s:ein ⏎	?GFg
s:eingang kündigung	K<Jd
s:einspruch bis	ECa@
s:el .	V7:X
s:el ante	W>8T
s:el de	6U:a
s:el del	K<_B
s:el se	T9AY
s:el y	T<AV
s:el ⏎	YT7H
s:electoral :	GBAe
s:employee :	H?Md
s:employee this	H>Lb
s:employment ⏎	:aAL
s:en :	Y:]A
s:en cuenta	Y;7O
s:en el	95;k
s:en le	SA?T
s:enclos and	@Hf:
s:enclos so	aKI?
s:end :	4_EE
s:end january	hCJ9
s:end the	a%EY
s:end your	BeN;
s:end {x}	8oA6
s:end ⏎	ae90
s:endet am	WZ:A
s:ending is	CcN?
s:ending midnight	DgM9
s:ending on	X2IQ
s:ending ⏎	abJ;
s:ends #	9e;C
s:ends {x}	]?<M
s:ends ⏎	Y_D=
s:entre {x}	>@[O
s:entro {x}	U99a
s:epotnt #	96Dn
s:es .	9=Mc
s:es bis	5IYU
s:est au	AAEc
s:est jusqu'au	HaG@
s:est pour	FIEa
s:estimat :	AS<Z
s:et ⏎	=;Il
s:eur .	a=?E
s:eur am	=FHd
s:eur die	U>JO
s:eur ⏎	]79M
s:euro wir	bKG>
s:euro ⏎	F6Na
s:even with	LJ;d
s:every .	?A>g
s:every from	FFKb
s:every you	]B:L
s:example register	IU<V
s:exces #	B;Kc
s:exhibit #	F@Ka
s:expect in	<FCe
s:expir of	HaN?
s:expir the	3aFF
s:expir {x}	G9Mf
s:expir ⏎	S[?F
s:expiration :	=jD7
s:expiration d'expiration	ADCa
s:expiry :	;lA6
s:expiry {x}	:4El
s:f #	7ILi
s:f judge	C@Id
s:f ⏎	CAHc
s:facturación del	CJIa
s:factuur #	<BGg
s:fahrzeug kombi	@S;S
s:fake triddel	bJC@
s:fall be	aZH8
s:fall on	aU?=
s:familie ⏎	@@Kf
s:family #	BG?g
s:family ⏎	T<9V
s:farm ⏎	GaE@
s:fax #	;EKh
s:fecha cargo	UA>P
s:fecha emisión	?A>c
s:fecha la	:FIg
s:fecha nacimiento	<>9m
s:fee #	MN0X
s:fee .	^6FO
s:fee be	c8W3
s:fee clos	bFK?
s:fee due	KK=Z
s:fee of	hBI9
s:fee the	DAEc
s:fee you	>D@h
s:fee ⏎	a9AH
s:fees #	gGF;
s:fees .	8DIk
s:fees effective	IFKa
s:fees payable	cMM<
s:fees the	U?<S
s:fiesta register	K?Mc
s:file #	TB=Q
s:file return	:DWR
s:filing d	K>Nc
s:fill the	DIf9
s:final :	bEL@
s:final for	h@Z2
s:final is	fWH3
s:final on	Q9BY
s:final ⏎	@GId
s:finanzreport .	CCLd
s:fine #	R:>S
s:finish the	Z[E?
s:finish {x}	k4H<
s:fire on	A:@i
s:first #	e8I@
s:first $	pOM0
s:first :	UB=R
s:first at	a:3N
s:first certificate	@d>=
s:first course	DEKa
s:first cover	@CMb
s:first due	>NKc
s:first expect	3KbL
s:first free	?SCV
s:first given	GJ@_
s:first in	BD;f
s:first is	F>Da
s:first of	OI=W
s:first on	aI8H
s:first with	>CDd
s:first {x}	b<2L
s:fitt #	<H=f
s:five .	AcB?
s:five and	@QaC
s:fix up	aGAD
s:fixed ends	NeL<
s:fixed of	?LLY
s:flat you	WB6X
s:flight #	BA>h
s:flight to	GKFb
s:for !	AKLc
s:for #	7_FZ
s:for :	p8W2
s:for ?	<UPK
s:for a	ZB@Q
s:for about	MbF?
s:for after	BBJa
s:for and	dAW<
s:for before	^>^;
s:for book	;^c6
s:for by	?/@j
s:for christma	aJGB
s:for council	>W=Z
s:for damage	<B]X
s:for days	=I7b
s:for detail	EFJa
s:for due	R=UL
s:for favourite	=I@]
s:for first	P9ZN
s:for flat	[aC<
s:for free	?;Ij
s:for fridge	DX^@
s:for from	>GAa
s:for gift	:>@j
s:for half	c?C?
s:for house	<UFT
s:for in	bE^8
s:for is	eFN=
s:for late	OcE@
s:for leave	JHJa
s:for made	?FIc
s:for month	;c2U
s:for new	54aN
s:for notice	F:Jg
s:for of	aJ@B
s:for on	aIY=
s:for pay	cHA>
s:for period	1P?a
s:for price	@2Cp
s:for rent	BINa
s:for review	L:f2
s:for runs	]7DP
s:for school	YkC/
s:for season	7a[?
s:for service	C:?l
s:for so	ICEa
s:for tax	:CFf
s:for that	A?SZ
s:for the	a2ZI
s:for this	SI]@
s:for time	=^DS
s:for to	V;VM
s:for until	TYY;
s:for up	3O8a
s:for week	^_?8
s:for who	6?=i
s:for winter	@AIc
s:for year	#jLE
s:for you	>bHC
s:for {x}	0)Tb
s:for £	X@BP
s:for ⏎	X*YF
s:ford first	K?Mc
s:forecast you	ECHa
s:forgiven the	?KKc
s:form #	<?Ue
s:form interest	UC=P
s:form the	@KDa
s:form to	CKf:
s:fr #	>CJi
s:frai #	6JHj
s:frau ⏎	1O<^
s:free charge	B;ZR
s:free for	FIEa
s:free gb	9o<2
s:free is	P^H?
s:free of	3VAU
s:free on	@O9Z
s:free the	;A9k
s:free until	;cAF
s:free week	J?Ic
s:free with	5I8a
s:free {x}	=_V@
s:free ⏎	D/<o
s:fri .	?JN_
s:fri mon	DG>f
s:friday .	9A>j
s:friday monday	GHEa
s:friend the	7[?L
s:from #	8iFF
s:from .	aJI@
s:from :	gD1C
s:from account	g=E<
s:from am	7;Ii
s:from and	=a<M
s:from bank	cOF;
s:from by	YLY?
s:from card	b3HG
s:from date	7^IK
s:from finish	ABHe
s:from is	adA.
s:from on	l*7@
s:from pm	>@UX
s:from so	]@FL
s:from through	;QBV
s:from till	>5Mn
s:from to	:^YC
s:from until	.HXX
s:from up	[aC8
s:from year	@M]F
s:from {x}	;M4e
s:from ⏎	V_%C
s:front .	<CaN
s:frozen ⏎	a=DH
s:full #	IH>[
s:full :	<<Bi
s:full must	iHG8
s:full {x}	aLKA
s:full ⏎	=KKf
s:fund :	_=LE
s:fund arrive	D<Ea
s:further .	IFFa
s:gas check	I9Hj
s:gas will	N?Na
s:gas ⏎	IIDb
s:gave is	@gL9
s:geb {x}	GHGc
s:gender male	IGJa
s:general ⏎	AH9g
s:gesamt €	dJL=
s:get #	J6<c
s:get by	U68Z
s:get free	F:Hf
s:get from	R=JT
s:get to	^;NB
s:get us	TEU>
s:get £	RJ;X
s:gets on	f=AA
s:gets the	d?<@
s:give back	U@GS
s:give from	CJCd
s:give the	9QPW
s:give until	g9=D
s:given ⏎	N@TR
s:go into	AMLa
s:go on	O)/a
s:go the	d68F
s:go to	38Ir
s:go {x}	aMM@
s:goes by	?AFf
s:goes on	VS7J
s:goes the	X84a
s:goes to	8M4h
s:goes until	9VET
s:goes your	::Fj
s:good #	:8Fj
s:good .	=S;a
s:good are	U>>^
s:good to	<V=S
s:good {x}	K^6K
s:got on	3JKm
s:grade ⏎	?G^G
s:grant the	EoJ1
s:grant to	2d<U
s:grant we	X9JL
s:grant you	@iE8
s:green ⏎	La7=
s:gst #	?@Me
s:guarante to	=aMF
s:guarantee your	=qG/
s:guten frau	E1Fl
s:guthaben #	4FJk
s:guthaben €	1@Gn
s:gültig {x}	Bj@:
s:h #	>YXF
s:h date	=BJh
s:h m	CBLe
s:h ⏎	6:g@
s:haben sie	ZJ@R
s:had #	HZ<Q
s:had for	aMK@
s:half #	XC^@
s:half .	K@Ja
s:half in	e[C5
s:half on	2WDa
s:half the	_<3M
s:half until	:?Df
s:half {x}	CG=b
s:hall #	?FIe
s:hall {x}	VH@W
s:hand #	aL@D
s:hand at	?If>
s:hand out	>CFc
s:hand the	G]=S
s:hand to	aA?L
s:hand {x}	AD<d
s:has be	oBa"
s:has been	lAC6
s:has extend	AcD?
s:has for	5BZ_
s:has free	=aY@
s:has in	JZ?M
s:has pay	8EGg
s:has reach	@E<e
s:has receiv	cC7E
s:has the	[<GS
s:has to	B::f
s:has told	:EUa
s:has us	G<?d
s:has withdrawn	GCIa
s:has you	gIK:
s:has your	RcK8
s:hasta {x}	P<D[
s:have #	J.1d
s:have .	aH?M
s:have be	PnL,
s:have been	9@Hj
s:have by	>JXV
s:have check	gC=B
s:have cheque	fG:A
s:have clear	gBD:
s:have due	?LGb
s:have for	O>?d
s:have money	K=;^
s:have out	Va:=
s:have pay	a24R
s:have payment	aEFI
s:have the	Tl34
s:have this	DEHa
s:have to	iU=6
s:have you	:GJh
s:have your	6:?n
s:haven't by	KP_9
s:haven't or	FXY?
s:head strategy	FFMa
s:head to	?;Jg
s:health on	HEGa
s:health to	@Q_A
s:hear us	a;?H
s:hear you	9RbI
s:hear your	QZ@J
s:heard you	5h@=
s:held {x}	FHFa
s:hello !	FHc>
s:hello .	OcN>
s:hello ⏎	1Qp3
s:hemo su	8?Eg
s:her on	M07f
s:hereby that	AHLa
s:herr ⏎	9Z>P
s:het bedrag	PD?Y
s:het op	[55T
s:hi ⏎	<PXM
s:hiermit ich	@A^H
s:hiermit wir	K@Ia
s:hire #	]:ER
s:hire the	:bFD
s:his on	M98b
s:ho #	JaLD
s:hold on	3g@F
s:hold the	9[;R
s:hold to	9c>E
s:hold until	W(cP
s:hold us	DdH<
s:holder you	HfJ:
s:holiday :	F;Ke
s:holiday runs	D>Nd
s:holiday {x}	HG?d
s:home #	_=;K
s:home book	?cBA
s:home is	>DCc
s:home on	;NYV
s:home your	9@Y]
s:home ⏎	ANaB
s:hospital #	Z>BJ
s:hospital ⏎	GGEb
s:hour #	@GGd
s:house #	:EKd
s:house the	WY?C
s:house ⏎	R9RS
s:höhe #	LD?Z
s:i .	aR>;
s:i have	OE_6
s:i it	aG?F
s:i my	aGEC
s:i need	Aa>R
s:i the	O@F^
s:i to	:BHi
s:i you	0TBg
s:i your	R=9a
s:i ⏎	6a[>
s:i'd it	m?;9
s:i'll it	>IHc
s:i'll the	>IFe
s:ich um	dF:G
s:id #	,J<l
s:id de	E>Fg
s:if #	a8;N
s:if after	T>DQ
s:if book	7B:n
s:if by	X?e4
s:if can't	=<l:
s:if cannot	_I>J
s:if come	dI?@
s:if could	v<6+
s:if do	F9_N
s:if don't	0kO9
s:if haven't	FcHE
s:if is	PW=N
s:if look	D@d<
s:if need	E?^I
s:if order	>6:m
s:if out	eC=A
s:if pay	iGC6
s:if rather	W^C9
s:if receive	cNM=
s:if ring	AMGa
s:if sign	EF@c
s:if think	GFc=
s:if want	;cN>
s:if £	pMF/
s:ihnen €	3GKj
s:ihr endet	;ZZ@
s:ihr ist	G_D@
s:ihr vom	L=La
s:ihr von	@HLa
s:ihr ⏎	FIFa
s:ihre #	DfG=
s:ihre .	@:aT
s:ihre am	^9GH
s:ihre bis	aKQ8
s:ihre ist	1[ZI
s:ihre vom	?PEX
s:ihrer vom	K<Jd
s:il abbonamento	<[8N
s:il ⏎	O7<_
s:important and	MbF?
s:in #	#:Yb
s:in :	g7)H
s:in account	AZ4[
s:in and	KkT3
s:in at	DD;d
s:in ballot	@IK]
s:in bank	*;6z
s:in bite	bMM>
s:in by	m[=.
s:in c	?KAa
s:in card	KK=a
s:in case	SS?L
s:in client	aON@
s:in draw	>FIe
s:in empty	aE@I
s:in envelope	cGR9
s:in from	<:Hn
s:in go	g>>>
s:in hall	EX9[
s:in hand	YC_6
s:in hut	cGB@
s:in library	JN?c
s:in mail	8E<j
s:in name	Bla1
s:in of	PU6Y
s:in office	[@NI
s:in old	G?Ja
s:in on	>28r
s:in part	R;GT
s:in phone	OJ?Z
s:in post	8D?j
s:in road	K<He
s:in shop	_UI>
s:in street	B;Bj
s:in the	j68E
s:in time	<B:k
s:in tin	]LW8
s:in uk	LM<e
s:in until	-[OK
s:in up	>H<_
s:in von	V?=R
s:in wage	<KMc
s:in week	YG:R
s:in will	[WC?
s:in year	AEJa
s:in your	aS;@
s:in zone	@>Be
s:in {x}	TL/V
s:in ⏎	N@I[
s:inc ⏎	@CIe
s:incident ⏎	F?H^
s:income ⏎	CDLa
s:information effective	KaKB
s:information for	MbF?
s:information of	C?Lb
s:installment #	bAJB
s:instalment #	fHJ=
s:instalment $	sJL.
s:instalment be	;FFg
s:instalment of	S?DP
s:instalment on	<MLd
s:instalment {x}	hNO7
s:instead {x}	S=JY
s:insur ⏎	FGKa
s:insurance at	6aED
s:insurance your	InI1
s:insurance {x}	KpK0
s:interest $	@MN[
s:interest %	_TK;
s:interest added	>IEb
s:interest file	UC=P
s:interest for	I8Kh
s:interest to	;;Il
s:interest {x}	AFKd
s:internet #	BJJb
s:into account	)A[i
s:into bank	?LGa
s:into on	9=Im
s:into pay	@KOc
s:introductory on	CaLB
s:inv :	DDHb
s:inv ⏎	[E<I
s:invoice #	_1:I
s:invoice :	[<6L
s:invoice date	ADIc
s:invoice due	-IAt
s:invoice for	>KLd
s:invoice {x}	a;<P
s:invoice ⏎	9?8m
s:ip server	@IMa
s:is !	H/7k
s:is #	y"'7
s:is .	[@_>
s:is :	^A6M
s:is ;	>9Qe
s:is a	8Z5a
s:is after	2_RZ
s:is again	J=QU
s:is and	Q?4a
s:is at	jX3.
s:is back	N5_H
s:is be	~-.)
s:is before	K.3c
s:is by	iQP(
s:is clos	8H?j
s:is due	dJJ@
s:is for	H]0V
s:is force	>X?O
s:is from	[)2b
s:is good	YH<P
s:is here	>YJO
s:is if	XB>U
s:is in	a=?S
s:is its	:D@h
s:is off	5:Hm
s:is one	9hI=
s:is only	>R@T
s:is or	Z>FS
s:is paid	dEK=
s:is say	aTG@
s:is so	eZ74
s:is the	_?II
s:is through	XgD5
s:is till	QY>H
s:is to	8b"X
s:is tot	7I1b
s:is unpaid	cEI>
s:is up	Ar69
s:is with	K@=_
s:is within	fADA
s:is your	9?=h
s:is {x}	@aNO
s:is ⏎	5A6o
s:isn't by	j56E
s:issu expiry	N>Ob
s:issu {x}	c@6F
s:issu ⏎	cS8A
s:issue :	;JHa
s:issue de	>?Dc
s:issue {x}	]WE@
s:issue ⏎	P^=C
s:ist zum	GO^@
s:ist {x}	5d<D
s:it .	C;_O
s:it a	Z]4B
s:it an	aE@I
s:it arrive	@IGa
s:it at	P=WJ
s:it be	Da"W
s:it before	hF<>
s:it by	a)OE
s:it due	BD?e
s:it for	]a;:
s:it from	>U?Z
s:it good	AS>a
s:it here	dEAA
s:it later	g7R4
s:it me	kD4;
s:it monday	E>>c
s:it no	D9<h
s:it now	Z>a=
s:it on	?Y+V
s:it or	]F2M
s:it paid	hJJ8
s:it runs	@EK^
s:it take	H>VW
s:it the	I/[X
s:it to	PY2P
s:it until	US;R
s:it us	J3_G
s:it we	];]4
s:it with	T@XD
s:it you	iA==
s:it your	K)Pa
s:it {x}	4NXW
s:it ⏎	Z[2G
s:it'll in	8C>j
s:it's by	cDF?
s:it's on	6c>G
s:it's until	<T>U
s:its .	@[FV
s:its and	?HKc
s:its by	F=QY
s:its on	JS1Q
s:jahresbeitrag #	cJL=
s:jan #	dII=
s:je is	935o
s:john ⏎	:AHj
s:julie ⏎	I?Mc
s:jury on	LCLa
s:jury ⏎	E:aM
s:just #	AIIa
s:just nudge	HfE<
s:k ⏎	6a8R
s:katz :	FCHa
s:katz date	IDLb
s:kaution #	Y@IL
s:keep the	La@G
s:kg r	CGOa
s:kids free	EAAa
s:kindly by	OGa9
s:kindly it	bJJ>
s:kindly payment	cKE@
s:kindly that	UZD@
s:kindly this	aGS5
s:kl ⏎	@aCD
s:krijgt #	;FBf
s:ksh .	G<@d
s:ksh {x}	cGL=
s:ksh ⏎	^67P
s:kundennummer #	9P>V
s:kwh #	?KMe
s:kyle born	FEGd
s:können bis	>ZZ;
s:kündigung am	=QGZ
s:l #	IELa
s:l d	JDNa
s:la .	8?YU
s:la :	2A?o
s:la ante	W:OK
s:la de	aZP5
s:la del	B1;k
s:la des	JL@_
s:la disdetta	:=;g
s:la el	a:AD
s:la patente	I2In
s:la sera	O<7^
s:landlord until	BBDb
s:landlord you	@AMf
s:lane :	CLLa
s:lane view	H8Nh
s:lane ⏎	A;aM
s:las empiezan	FBBa
s:last #	gFL;
s:last .	RcJ:
s:last :	KO2U
s:last at	E=Ff
s:last by	Y>4Q
s:last day	Bk9>
s:last for	gMS7
s:last increase	<IMd
s:last is	MbBA
s:last of	R[-D
s:last on	?XZI
s:last payment	^UO>
s:last receiv	:?Li
s:last was	>>Hi
s:last with	8WaE
s:last without	dIL<
s:last work	D2Cp
s:last you	UaF:
s:last your	9a=G
s:last {x}	QaE=
s:late :	aG@H
s:late of	dEK>
s:late {x}	=D_Q
s:later the	eHA;
s:later {x}	@AT^
s:latest .	5H@l
s:lawn ⏎	C??d
s:le de	Z[4A
s:le el	9:>i
s:le et	L?YM
s:le la	/C9p
s:le que	a><D
s:le sera	8?^R
s:le versement	AFAc
s:lease :	?LKY
s:lease be	H=Oc
s:lease commence	J8Oi
s:lease is	=aIF
s:lease on	EfK<
s:lease the	<QGU
s:lease up	=VGN
s:lease your	EeL9
s:lease {x}	Z7JU
s:lease ⏎	G5Kj
s:leav account	tBJ)
s:leav bank	eCY3
s:leav on	0V:^
s:leave :	BDCf
s:leave by	=c@?
s:leave in	bA9F
s:leave on	QU6N
s:leave remain	DcC?
s:leave {x}	<aID
s:left #	FcK<
s:left from	T:^I
s:left it	?SJU
s:left the	V_D;
s:left your	EcF@
s:left ⏎	6[5S
s:les de	Y74Q
s:less #	>UaK
s:lesson on	RW>M
s:let have	T%ZG
s:let know	%a^6
s:let office	BAaB
s:level at	b?:K
s:levy #	bFEB
s:levy r	?MNa
s:lic anx	G;Me
s:licence #	:h5A
s:licence from	M?Ma
s:licence hold	FaM?
s:licence the	3UDU
s:licence you	HgC=
s:licence your	GdK<
s:liebe ⏎	FBDc
s:lift ⏎	X32[
s:limite paiement	aCIB
s:line #	4WCa
s:list ⏎	6<aa
s:loan #	T2BV
s:loan c	fGM9
s:loan on	:[HO
s:loan paid	=GMf
s:lodg the	a6QE
s:look .	Fa@K
s:look for	HF4a
s:look it	O<JX
s:look the	==<k
s:look your	5F9f
s:loopt op	BaEA
s:lop :	=IOc
s:lot {x}	ABMd
s:lot ⏎	T=8]
s:lovely in	JJe;
s:ltd #	?NMa
s:m #	HCEf
s:m .	FHDb
s:m on	V[E@
s:m verhoeven	EABa
s:m ⏎	P/bG
s:madame ⏎	:PIa
s:made you	V>]C
s:made {x}	>LKc
s:mail a	X@<P
s:mail later	@HEc
s:make #	=JGe
s:make by	RJZ<
s:make payment	fGD;
s:mandate cineplay	:UK]
s:manufacturer's on	LaN?
s:marble cookware	@:Bh
s:martha example	?HG^
s:masern röteln	HEHa
s:maturity ⏎	5]JL
s:may be	CEHb
s:may have	aLE>
s:may in	Q<TS
s:may the	:QST
s:may ⏎	@WJM
s:me #	R<]F
s:me by	X=^8
s:me it	IKa?
s:me {x}	?B<g
s:medical ⏎	KE>g
s:meet the	F@Bf
s:member the	9dII
s:member {x}	DbY<
s:membership on	T:<a
s:merci nous	W<[8
s:mevrouw wit	F6Ii
s:microsoft ⏎	MANa
s:mid {x}	D@Hf
s:mile date	H8Kf
s:mileage #	EFKa
s:mill ⏎	@?^I
s:min #	V]E?
s:minimum #	TF@U
s:minimum $	<LLf
s:minimum is	FhO8
s:minimum £	bMDA
s:minorée €	_KL?
s:minut the	DKHa
s:mise circulation	ADFc
s:miss of	iLM5
s:mois décembre	CABe
s:mon thu	B;]M
s:mon ⏎	FIBb
s:monday .	;DAi
s:money #	jIF6
s:money be	:ILd
s:money by	jE?9
s:money in	bME?
s:money the	lF>3
s:money your	aH_7
s:money {x}	:BCf
s:monsieur la	HCKa
s:month $	>GEd
s:month be	[=FK
s:month from	d[G7
s:month of	dJL=
s:month policy	KBOa
s:month so	h@A<
s:month the	2[3a
s:month your	6aIW
s:month {x}	alK(
s:month ⏎	Z'6a
s:monthly #	a@BB
s:monthly $	M;JW
s:monthly fee	9EMk
s:monthly pass	BO@W
s:more a	EIEa
s:motion reach	ELc<
s:motor ⏎	=TH_
s:moved on	=<Di
s:mr .	0J;o
s:mr by	>Gd<
s:mr mrs	>KFY
s:mr the	[;DQ
s:mr your	@aY;
s:mr ⏎	6O7]
s:mrn #	I>Gd
s:mrs !	?AFd
s:mrs .	^A<R
s:mrs by	9FXW
s:mrs ⏎	5PA[
s:ms ⏎	>IA]
s:mump #	HEHb
s:must arrive	@SIQ
s:must back	aQG=
s:must be	hYE3
s:must canada	=c@?
s:must done	W?WH
s:must in	t?50
s:must left	9i5A
s:must lodg	?Za5
s:must out	;P7[
s:must paid	d27D
s:must postmark	cHI?
s:must receiv	_7TB
s:must renew	F_I@
s:must replac	@dE<
s:must the	6&eY
s:must this	W=PL
s:must us	_VO*
s:must with	E8I_
s:must you	-V6p
s:my by	iDT0
s:my on	@GGe
s:n #	HA@c
s:n .	JBKa
s:n ⏎	XX5E
s:na #	ICLc
s:nachzahlung €	M??Y
s:name microsoft	MANa
s:name the	FKb<
s:natural on	EaEA
s:nct is	FaG@
s:nd due	ALGa
s:nd ⏎	_@@G
s:ne pas	47Bo
s:nearly .	>LJ]
s:need #	|@4%
s:need $	eF@=
s:need be	7eQH
s:need by	mC;8
s:need pay	@=@f
s:need ⏎	M?Mc
s:net #	(FJy
s:net .	kH;9
s:net ⏎	j;5>
s:new #	W7BW
s:new .	=FEi
s:new :	V2SN
s:new by	Ha;L
s:new expir	<HFa
s:new for	T>KT
s:new from	Y<TP
s:new in	6a5c
s:new is	_98T
s:new ny	gLG:
s:new of	E=Nf
s:new on	J0:f
s:new start	<ZDL
s:new will	+9@w
s:new ⏎	@<;n
s:next #	aCDC
s:next .	@CaK
s:next :	X;4R
s:next around	CDKc
s:next come	15dJ
s:next date	XT?E
s:next day	b92H
s:next due	-hW9
s:next is	<5Wa
s:next of	>_=W
s:next on	M79b
s:next payment	h:HE
s:next read	7=;q
s:next to	Y?6Y
s:next will	D=Kd
s:next {x}	>?VZ
s:next ⏎	Y;K_
s:ni #	AEJb
s:nicht .	O3aF
s:niet .	jC:7
s:night £	=EHg
s:no !	>HWY
s:no #	Da5S
s:no .	_-5a
s:no :	i:C=
s:no after	<gC>
s:no be	=RDT
s:no cs	GIIb
s:no debit	eIB<
s:no fee	9??k
s:no for	Q>Ga
s:no h	HLDb
s:no in	:AV_
s:no need	<EY[
s:no on	FJ9d
s:no to	5AXa
s:no up	@TFX
s:no will	8BDj
s:noch zum	FcF;
s:normally #	AFLc
s:not !	BBDa
s:not :	UcC:
s:not after	1]AN
s:not bill	DCCa
s:not for	^cA5
s:not in	bKa5
s:not on	C0>p
s:not receiv	bKH=
s:not renew	AbL?
s:not so	X[L:
s:not the	]RO>
s:not to	C/9p
s:not until	J9Ec
s:not you	8_S?
s:not ⏎	2REj
s:note the	X@IO
s:noth pay	1C?p
s:noth the	;]GM
s:notice #	Z;FR
s:notice .	G<Ki
s:notice :	F0Dq
s:notice annual	B?<j
s:notice the	3J<h
s:notice you	BW@Y
s:notice your	;SGS
s:notice {x}	E=Le
s:notice ⏎	L:7e
s:nous parvenir	fF@>
s:now #	hSX0
s:now $	A>Jf
s:now .	CG?d
s:now by	N<;Z
s:now it	Dc?<
s:now on	^@JK
s:now until	cT=9
s:nr #	/]AP
s:number #	^H:J
s:number b	=COg
s:number be	AIEa
s:number date	X?8O
s:number dc	kGN5
s:number deposit	>GOe
s:number page	ALMa
s:number {x}	Ra;D
s:nummer rond	?]=J
s:nur bis	=a:O
s:nur €	;9@g
s:ny #	aNO@
s:o #	_4@M
s:o box	D?Ib
s:objection the	>Ce=
s:of #	SJ3X
s:of $	>IJd
s:of %	TF?W
s:of .	Q7IY
s:of :	BbKG
s:of account	gAK<
s:of are	a.8[
s:of award	]5JL
s:of back	BIGb
s:of bill	9ILh
s:of by	S;[F
s:of card	DdL=
s:of charg	>KNd
s:of company	AJ;h
s:of date	0a7N
s:of deposit	_ZG;
s:of due	2JCn
s:of employment	I@Jc
s:of euro	^??G
s:of expir	8[BI
s:of flat	8^IO
s:of for	W?GR
s:of goes	KaJE
s:of holiday	EB>d
s:of is	aQ=?
s:of ksh	cGN=
s:of last	<IMd
s:of letter	>bN@
s:of library	^6:X
s:of month	UI9O
s:of new	<<aI
s:of on	Ve49
s:of parti	>HId
s:of passport	IX]<
s:of per	cLL>
s:of period	Z9Ka
s:of premium	=fK;
s:of receiv	AJNa
s:of season	:II]
s:of security	ABJd
s:of to	C[>P
s:of until	H2Ho
s:of was	4ILm
s:of wedd	R@GS
s:of will	E1Ya
s:of you	cHK=
s:of your	7=Hk
s:of {x}	Vc7>
s:of ⏎	_a=7
s:off #	?6;n
s:off :	::Ei
s:off card	J0?a
s:off cheque	aLO@
s:off electricity	DGJa
s:off from	AA@e
s:off monday	G<@i
s:off the	aA@H
s:off you	U<7_
s:off your	F>[R
s:off {x}	437y
s:off ⏎	:LN[
s:offer on	IBMa
s:office #	BFHb
s:office later	aBW9
s:office on	Q^@B
s:office the	N>A]
s:office to	H=^J
s:office your	T=a@
s:office {x}	7F>j
s:office ⏎	A?Gf
s:ohne bis	aEFB
s:old #	H9Lh
s:old :	8/Av
s:old is	a8BQ
s:on !	W8ZJ
s:on #	8EX_
s:on :	DJ9^
s:on ;	^4OH
s:on about	<?=n
s:on account	Ed;J
s:on after	,L;p
s:on and	RP2T
s:on as	FDKa
s:on at	@[TJ
s:on back	aB=D
s:on but	b;4L
s:on by	Y;UH
s:on card	2Y1g
s:on day	i=:=
s:on equipment	EGcA
s:on first	a;X8
s:on for	W^6@
s:on if	@GFd
s:on it	6HYT
s:on last	-QGj
s:on new	aMDD
s:on next	a7=L
s:on not	Q?AV
s:on of	T@@U
s:on or	CFIa
s:on phone	CJEc
s:on roof	=W_>
s:on saver	?aEB
s:on so	bZ29
s:on statement	YA^>
s:on term	MY<T
s:on that	d@E?
s:on the	1OcQ
s:on two	5D@i
s:on until	.=2p
s:on van	T;]F
s:on way	PB>Z
s:on we	E;Fg
s:on will	HECa
s:on window	;XNT
s:on with	;JLh
s:on year's	S4d?
s:on you	O8_N
s:on your	[Y:B
s:on {x}	8ITZ
s:on £	gIE;
s:once know	^D@J
s:one .	7RDf
s:one :	c?;I
s:one and	CDd>
s:one by	rFP,
s:one from	a>BC
s:one get	U=F]
s:one is	aIGE
s:one on	CV@U
s:one start	=cJB
s:one the	9;]a
s:one to	WXK?
s:one you	EdG;
s:one your	<^AO
s:one ⏎	O<@a
s:only #	,R<q
s:only a	<OHa
s:only the	ad@1
s:only up	<hF?
s:only {x}	><@h
s:op .	[DY>
s:open #	M9D^
s:open :	=BaM
s:open at	=UFW
s:open on	?TZK
s:open the	43Ti
s:open {x}	H?k:
s:or #	D9^K
s:or .	<BYY
s:or a	bFIA
s:or barcode	@NNa
s:or by	E]Z2
s:or form	BL?b
s:or in	_HN>
s:or it	bEH>
s:or the	U<MO
s:or up	Sa<:
s:or without	@FXR
s:order #	;DGk
s:order be	T8>[
s:order by	>FPZ
s:order date	@HMc
s:order set	U@FR
s:order the	9FZa
s:order to	D=Je
s:order your	BcH?
s:order {x}	9B;m
s:original date	B<?e
s:other #	a@AL
s:other are	][H:
s:other has	;HDf
s:our #	S:MR
s:our .	G<6h
s:our :	;CFh
s:our account	jNM6
s:our and	AKEc
s:our at	D:Cg
s:our by	Z[U0
s:our clinic	HKg<
s:our for	5?aT
s:our from	8HBj
s:our in	DaMC
s:our is	Z=AU
s:our of	OCAd
s:our on	DP9Y
s:our open	GDKa
s:our says	?AGh
s:our will	3@Bn
s:our with	?=Hg
s:out #	8@n8
s:out .	_P=H
s:out date	;nD6
s:out it	CB8h
s:out on	?TIQ
s:out the	JAi>
s:out your	e#?L
s:out {x}	^;KG
s:out ⏎	;8Mj
s:outside .	@aCA
s:outside door	EU<P
s:outstand #	[<8O
s:over #	6R]O
s:over last	<[[;
s:over month	@OOa
s:over s	:GBi
s:over the	cLBA
s:over us	PA=Z
s:over your	aDDB
s:over ⏎	>F?f
s:overdue :	DH9e
s:owe #	p8@5
s:owe service	?XEM
s:owe £	7HKj
s:owes #	I=<_
s:owing #	kNK5
s:owner pay	eNJ;
s:oyo resort	CGGb
s:p #	g@E=
s:p a	HcK>
s:pack #	K?Nb
s:paga el	e=?=
s:page #	3CHm
s:page of	Q%>b
s:page ⏎	C@Hf
s:paid #	N37Z
s:paid .	T;=T
s:paid :	-]JO
s:paid after	jAM6
s:paid by	Y.3S
s:paid card	,4Cw
s:paid for	?LNb
s:paid midnight	d>L=
s:paid off	abC3
s:paid on	a0MR
s:paid or	fFD>
s:paid thank	DIEa
s:paid the	a+W@
s:paid to	BdD@
s:paid too	:H@g
s:paid you	U.UQ
s:paid your	6@Dl
s:paid {x}	EV7V
s:paid ⏎	]07K
s:painter on	BB>e
s:pan #	GAIa
s:paper the	a@a;
s:par .	HB@^
s:par avant	aID>
s:par le	U@7[
s:paragraph the	FLa>
s:parent :	C??e
s:park #	EO:^
s:park a	EB?d
s:park at	?a;L
s:park is	>V@T
s:park on	@GD]
s:park ⏎	<AFf
s:part labour	=]BL
s:part the	X9ZD
s:parvenir le	[@>M
s:pass #	P[@G
s:pass valid	M^N?
s:pass ⏎	:R:[
s:passport :	a]:;
s:passport on	AQ>V
s:past after	eAJ?
s:patient #	UA<Q
s:patient :	FEMb
s:patrick's clos	DIGa
s:pax ⏎	IJJa
s:pay #	a,/O
s:pay $	L?EY
s:pay :	92Dr
s:pay amount	fEC;
s:pay bill	aMH?
s:pay by	e@:C
s:pay claimant	jLH5
s:pay date	cNN=
s:pay for	Z;YD
s:pay later	iJI8
s:pay of	4HLk
s:pay on	@>Bc
s:pay or	fAC?
s:pay penalty	fKF9
s:pay sdge	cHA>
s:pay the	W@/S
s:pay to	_=JD
s:pay until	9WG[
s:pay you	N@GX
s:pay your	@?=e
s:pay {x}	(@cl
s:pay ⏎	[8DP
s:payable #	U6TM
s:payable :	MF@[
s:payable advance	cLF@
s:payable full	jJL5
s:payable or	WA@O
s:payable the	U?@P
s:payable you	Q<@V
s:payable your	5BIh
s:payable {x}	2FIo
s:payer le	R5<V
s:payment #	j:5=
s:payment .	e8J>
s:payment :	38=r
s:payment account	hLF9
s:payment be	L56^
s:payment by	p@C.
s:payment coverage	MbF?
s:payment date	b<@B
s:payment for	=GMd
s:payment the	IA?]
s:payment to	R?<T
s:payment you	E:7a
s:payment your	faK2
s:payment {x}	C5SZ
s:payment ⏎	^7:M
s:payout #	3AFm
s:penalty {x}	>D]T
s:penalty £	aFJA
s:pencill in	FG@f
s:pennine bank	B<Ah
s:pension up	F@Lb
s:pension ⏎	HGKa
s:people .	_?KC
s:per .	aVS8
s:per ⏎	S_=B
s:period :	B6Mj
s:period charge	CCNe
s:period insurance	EaEC
s:period lot	>BKf
s:period on	^VI;
s:period the	G7Hj
s:period to	P^>D
s:period {x}	Ge=B
s:period ⏎	;a[C
s:periodo :	U>CQ
s:periodo del	CLFc
s:periodo facturación	@EFd
s:periodo {x}	W>EQ
s:permit the	AeD>
s:permit to	KpJ/
s:permit ⏎	Y<ZA
s:personal .	^>EG
s:pesa show	ZH>N
s:pet ⏎	V@@W
s:phone is	Q]M?
s:phone on	>BAg
s:pick from	>;Ah
s:pick until	>>eD
s:pick up	L==a
s:place the	SaT:
s:place to	Q?a<
s:plan #	Lc2G
s:plan .	DaGB
s:plan :	X:YG
s:plan be	aEGE
s:plan by	B;S]
s:plan next	aEL@
s:plan on	TI<T
s:plan you	C@aQ
s:plan your	IiH6
s:please $	lKK6
s:please and	<YLS
s:please before	Ta=7
s:please by	]65a
s:please in	TEa5
s:please it	I/g#
s:please or	SE5a
s:please that	a><J
s:please the	3>wL
s:please this	eT;>
s:please us	r26D
s:please your	A^h1
s:please £	XJ>L
s:plot :	G=]U
s:plot b	D<Bg
s:pls by	bJE?
s:plus .	>9>g
s:pm to	Kj?7
s:pm {x}	4=]O
s:pm ⏎	=@WT
s:po #	QY>J
s:point #	A;Bh
s:policy #	<PGV
s:policy $	GbJ?
s:policy .	5WHT
s:policy :	<g?@
s:policy date	>PCX
s:policy on	=SBS
s:policy {x}	XxI%
s:policy ⏎	GAFg
s:pop and	SA>Y
s:por ante	aG_5
s:pos #	DH>g
s:pos :	JHKa
s:pos ⏎	IMGa
s:post back	<Ge@
s:post by	?HSU
s:post you	A[9W
s:postmark later	fF@>
s:pour période	BHLa
s:power attorney	CcL@
s:power be	R>A[
s:power ⏎	GFOa
s:premis #	H?Md
s:premium #	^[?>
s:premium due	S=DS
s:premium ⏎	a5CN
s:prend le	>[?J
s:prepaid #	<CEg
s:present runs	IeO<
s:presentation {x}	JNBa
s:president title	DDKb
s:previou $	>OPb
s:price #	5MGa
s:price due	qE<.
s:price on	96Km
s:price one	D?De
s:price to	K=Fa
s:price until	?=Lg
s:print :	@A<s
s:prior :	dON<
s:promis pay	>HBc
s:promoción del	CHHa
s:promptly if	aMH?
s:prélèvement #	mHL3
s:próxima :	:[<Q
s:pump ⏎	@:aQ
s:purevax vaccine	HFBb
s:put on	Z3PI
s:put right	eG>@
s:période {x}	C;Ki
s:qty ⏎	GLCc
s:quarter {x}	c;GJ
s:quickborn finanzreport	FHLa
s:quote until	F:Hf
s:r #	k,5B
s:r .	aHDB
s:r paid	@@Mf
s:r ⏎	U?4V
s:ra ⏎	CFAb
s:rabi #	HFBb
s:rabi :	=4aF
s:rabi given	DL:^
s:ran on	B;If
s:rata il	aFE?
s:rate are	?;Hf
s:rate from	B?Nf
s:rate the	c[N5
s:rate your	3kE9
s:rate €	iAN7
s:rate ⏎	7SB_
s:rather it	D>i9
s:raúl sanz	BBFd
s:re invoice	>MIb
s:reach .	aCCC
s:reach bank	@HCb
s:reach by	Z*OM
s:reach in	AKHb
s:reach on	7O>a
s:reach treasurer	KCDe
s:reach ⏎	Rg89
s:read #	dIE@
s:read .	a[E;
s:read :	E:Jk
s:read {x}	R<B[
s:read ⏎	B;@g
s:ready collection	]A8I
s:rebate #	jHK6
s:receipt #	>GDk
s:receipt :	ACHj
s:receiv #	JB7_
s:receiv the	[@]6
s:receiv you	aJLB
s:receiv {x}	T?Ba
s:receiv ⏎	;VET
s:receive #	?DIc
s:rechnung #	>8Ai
s:rechnungsbetrag €	bII>
s:rechnungszeitraum {x}	IBHa
s:recibo #	5JNj
s:record to	J?Kb
s:record your	=JaB
s:record {x}	I9Lh
s:ref #	5SC[
s:reference #	k5@:
s:reference ⏎	E=Gi
s:refill #	>^CI
s:refund #	=<9j
s:refund :	AEHc
s:refund the	Y=@O
s:refund {x}	=F?f
s:register #	<GaX
s:register your	O=Hd
s:registration .	O0Fh
s:registration a	?WGO
s:registration on	aOH>
s:registration {x}	bfK0
s:reiseversicherung am	?W?O
s:releas {x}	5ADm
s:relevé compteur	A@Dc
s:rely medical	EGcA
s:remain #	Ua>0
s:remain .	a:Y>
s:remain until	;eFG
s:remainder #	OHa7
s:remedio ⏎	GBGc
s:remind that	QaG:
s:reminder {x}	:MHf
s:ren {x}	GgL9
s:renew it	;TGU
s:renew the	c[D;
s:renew your	;]GG
s:renew ⏎	e>M?
s:renewal policy	LANa
s:renshaw {x}	HGIa
s:rent #	c6?F
s:rent for	gA?@
s:rent not	:@?j
s:rent paid	>IMb
s:rent the	a;<F
s:rent you	eWK8
s:rent {x}	;JJg
s:rent ⏎	BLNa
s:replacement should	?C?c
s:reply by	AGi6
s:reply this	FFa@
s:report :	EB@f
s:request you	[>@S
s:request ⏎	;;@l
s:requir pay	aMN?
s:reserv you	GBIe
s:residence .	KBOa
s:resort ⏎	D@Jd
s:restart {x}	e=B?
s:restmüll {x}	F=Lg
s:result be	?DCh
s:result the	aIMA
s:retail #	IAMb
s:return #	gIA:
s:return by	=DfA
s:return the	S?OS
s:return this	BL?b
s:return to	@?=h
s:return you	8A:l
s:return ⏎	BX>N
s:ridgefield #	=eK=
s:ridzuan ⏎	DGGc
s:right the	PT7S
s:right use	CM@Y
s:rijbewij geldig	IcF=
s:ring by	?G_J
s:rm ⏎	N>?]
s:road be	?:Bh
s:road on	QW>K
s:road ⏎	A[a>
s:roll #	bMM@
s:roll .	>PG[
s:room #	7V;a
s:room .	A;Ta
s:room the	FD@c
s:round on	9EFi
s:round the	?@Ee
s:rs #	f&[;
s:rs due	nJB2
s:rs is	gGI9
s:rs ⏎	_1/L
s:rue ecol	gJK9
s:runs midnight	VaO;
s:runs on	Vo>+
s:runs {x}	^1QX
s:régler le	V99S
s:röteln :	HEHb
s:s #	V"[N
s:s date	DCCf
s:s katz	FBJc
s:s {x}	?vJ*
s:s ⏎	IDJd
s:sa #	@JJa
s:said .	dPC;
s:sale :	H?Jd
s:sale the	@@Lc
s:sale {x}	=;@l
s:sat #	9A5r
s:save #	=GHe
s:save %	<<?f
s:saving ⏎	?;Fj
s:saw on	C<Gf
s:say by	6:fT
s:say the	W9BW
s:sc ⏎	>RGS
s:scaffold up	ABKc
s:schedul date	K?WR
s:school at	CF=g
s:school ⏎	5SCf
s:se ante	2DBm
s:se el	2N8_
s:se en	S=ES
s:se le	@Z?N
s:season on	;DDg
s:season £	=MNb
s:seat a	I:VT
s:seat ⏎	<aBT
s:second #	nGE4
s:second $	KM]=
s:second due	=L<f
s:second of	M?CW
s:second on	cDBA
s:second payment	eML:
s:second £	kON5
s:second ⏎	dZ;8
s:secondary ⏎	GBDd
s:section d	H>Lb
s:section detail	MbF?
s:see by	aC?E
s:see important	MbF?
s:see on	W7<P
s:sehr frau	2P<[
s:sehr herr	@WAQ
s:semesterbeitrag #	W?IL
s:send #	]E2W
s:send a	?Bh7
s:send back	8TNY
s:send before	Q=8]
s:send by	e7G?
s:send on	BIHa
s:send photo	>Bd?
s:send the	MEaA
s:send to	Q:HZ
s:send your	PQa5
s:sent on	GGIb
s:sent the	aDDG
s:sent your	:>>i
s:sera .	D=]K
s:sera au	;FLd
s:sera le	X9:U
s:sera sur	X<VF
s:serial #	<XDN
s:seront le	@KHa
s:server #	@IMa
s:service #	aVDA
s:service .	G@aD
s:service :	5a.R
s:service be	a6MY
s:service bill	A@Ia
s:service date	H3Kn
s:service next	UC^@
s:service s	6^CI
s:service will	:ALg
s:service {x}	5[>N
s:service ⏎	,e1M
s:session {x}	CK;g
s:set on	CA?c
s:settl the	jE@6
s:settle with	aCDE
s:sex ⏎	I@Gb
s:shall credit	;GIf
s:shall for	a;HO
s:shall in	ZXL?
s:shall on	5cCF
s:shall the	aYA=
s:shall your	a>GD
s:share #	hGI:
s:share the	J;<a
s:sheet of	;HHf
s:sheet the	U=VP
s:should by	U65X
s:should come	6JGk
s:should here	a>IE
s:should in	UB2V
s:should it	4C@l
s:should the	5FaS
s:should to	A=aS
s:should with	J:RW
s:should you	7?>j
s:show #	8;_[
s:show the	_K@I
s:show your	<EHh
s:shut #	]A;I
s:shut {x}	GFCe
s:si ante	HJa;
s:si payez	aJFB
s:sich bis	@GaA
s:sie #	;<8j
s:sie .	C<>f
s:sie am	Q>WL
s:sie betrag	bICB
s:sie bis	?VKY
s:sie bitte	]@S=
s:sie das	W@PK
s:sie nicht	=[BT
s:sie rechnungsbetrag	aMI?
s:sie zum	B7fD
s:sie €	a>BI
s:sign and	=>WY
s:sign before	;BU[
s:sign by	48Fm
s:sign send	GLa?
s:sign the	;A@g
s:sign {x}	U>BU
s:signature du	DdA<
s:since .	AjZ1
s:since and	?UaH
s:since ⏎	;N;[
s:small check	ALNb
s:so .	WR=J
s:so as	eJC>
s:so can	:HCg
s:so come	;aBV
s:so do	d]=2
s:so i	[Ca:
s:so is	G=;d
s:so it	jEQ5
s:so need	Wa;1
s:so to	^D:O
s:so we	]>S?
s:so will	:dFD
s:so you	aRJA
s:so your	bH@F
s:soit plus	eCA@
s:sold not	FC@f
s:sold your	>VGV
s:solde au	?DHd
s:sorry the	AIMa
s:sort by	kG@7
s:souscrit {x}	C;Eg
s:specimen :	<FBd
s:spend #	9AGn
s:spend before	<_<N
s:spätesten {x}	9CYa
s:sr %	B:Hk
s:st $	eLN:
s:st due	gNL9
s:st hospital	CE=i
s:st notic	GLDa
s:staat .	7HJi
s:stall the	=EH_
s:stamp your	>Y?L
s:start #	FR=R
s:start .	W;Fb
s:start again	HLFa
s:start on	Q6_H
s:start the	XGa@
s:start your	@8Ji
s:start {x}	8UCS
s:start ⏎	8_=G
s:state statu	K>Nc
s:statement :	I3Ei
s:statement account	6>Gp
s:statement be	>FJb
s:statement date	FJMa
s:statement for	>@Ih
s:statement from	M?Ma
s:statement the	@GaH
s:statement this	GFMa
s:statement to	G>Eb
s:statement your	D8Ji
s:statement {x}	J4Gi
s:statu #	B;Mj
s:statu active	EbK>
s:statu approv	<EFe
s:statu ⏎	A8;j
s:stay h	EGNa
s:stay until	92@q
s:stay {x}	a?FD
s:still .	aADE
s:still after	[?DI
s:still claim	=MVN
s:still come	aLM@
s:still on	dCF?
s:still the	Y@_9
s:stop at	?XGO
s:stop on	BdE>
s:stop the	=^IK
s:straight the	9HEf
s:street #	HAJc
s:street on	?=aJ
s:street {x}	IA>i
s:student :	G<Jd
s:student is	IQ6X
s:student ⏎	IaM@
s:su de	Eh;=
s:su el	S7BT
s:subs £	dJK<
s:subscription on	BcJ<
s:such .	>;Bi
s:sum be	dKC<
s:summon appear	AGGd
s:sunday thursday	DHCa
s:supplement #	BLNa
s:supplemental ⏎	KaKB
s:supply be	G<Ah
s:sur compte	P;UO
s:svp of	FFMa
s:svwz #	EGKb
s:switch on	=SJT
s:t #	>TGU
s:t d	_^K9
s:t ⏎	:[GP
s:table #	CEc?
s:take #	m@M4
s:take on	U/;d
s:take to	a<N@
s:take up	>DS_
s:taken of	jDC8
s:taken on	B?Ng
s:taken the	M@DZ
s:taken your	Y:QG
s:tan ⏎	<DFe
s:tard {x}	EH>e
s:tax #	a6>H
s:tax %	:EMh
s:tax :	>Y?T
s:tax ended	<DKg
s:tax ending	B6Li
s:tax file	BL?b
s:tax for	>4<o
s:tax on	Z]M:
s:tax rd	aBIC
s:tax the	VN=N
s:tax to	5aED
s:tax your	5EDh
s:tax ⏎	=L6a
s:tb #	@HMd
s:te vóór	]?;H
s:tel #	BBKh
s:tell by	*Xh)
s:tell what	F@c@
s:ten days	7=Oh
s:tenancy #	]aF5
s:tenancy on	H:Ih
s:tenancy the	9eD?
s:tenancy ⏎	A<Gg
s:term #	pTI,
s:term :	?LD_
s:term for	U^D?
s:term on	@[FS
s:term to	TZ?G
s:term {x}	&T3k
s:term ⏎	VW9L
s:termination employee	H>Lb
s:terug ⏎	?ECc
s:test on	C=?h
s:th .	ZG_:
s:than #	aIH@
s:than .	T<KS
s:than on	H>a=
s:than paid	bLH?
s:thank !	<F<k
s:thank .	O:QT
s:thank for	D8>i
s:thank the	DaKE
s:thank your	<E]R
s:thank £	bLO?
s:thank ⏎	C99c
s:that #	dA<D
s:that .	UaR>
s:that arriv	aJV@
s:that be	;;Hh
s:that by	X,a9
s:that can	4O.d
s:that due	P;;[
s:that have	RQa;
s:that hold	QU5R
s:that is	XaI8
s:that passport	IjD4
s:that the	9Y]B
s:that third	dEI;
s:that to	MS;R
s:that until	[aC<
s:that us	b<>E
s:that work	L?aH
s:that you	;gGH
s:that your	:FHj
s:that {x}	cG>A
s:the !	C=]M
s:the #	JW;V
s:the $	f8:?
s:the %	Q_K?
s:the .	S?CZ
s:the ;	YU;I
s:the ?	W?AU
s:the about	78][
s:the account	n4Y/
s:the after	fWN0
s:the are	M6-a
s:the asking	3FCl
s:the assessment	ELKa
s:the at	nA'D
s:the back	La7O
s:the bank	]?>I
s:the before	l,Q:
s:the begin	]]K=
s:the being	SY>F
s:the below	R6MZ
s:the board	]E[;
s:the bond	@LXR
s:the book	i6<>
s:the box	WR>K
s:the by	TDc;
s:the call	]HY=
s:the card	8o9;
s:the centre	989o
s:the certificate	AcDB
s:the claim	aIOA
s:the clas	L>A_
s:the clear	WE@Q
s:the clos	kMX1
s:the come	W[9B
s:the company	]9ER
s:the contract	NC3a
s:the cost	hG=<
s:the coupon	^?GP
s:the course	::aV
s:the court	Y=8P
s:the cut	@:Hh
s:the date	?9Lg
s:the dated	O7C[
s:the day	ZaN6
s:the days	e06N
s:the desk	V=Y@
s:the driver's	U?;Y
s:the due	7:*s
s:the ended	?DJe
s:the ending	^Y??
s:the family	HaEE
s:the fee	g28C
s:the figure	aJFA
s:the finish	EdJ>
s:the fixed	<YEO
s:the flat	?EMf
s:the follow	aJFC
s:the form	5El;
s:the from	8NU[
s:the fund	a@>J
s:the gate	:CEg
s:the gave	NF>X
s:the gets	a8:M
s:the give	^89N
s:the go	DD5f
s:the goes	UK>Q
s:the group	GC@d
s:the half	jLE6
s:the has	KB"k
s:the holiday	L@Ca
s:the home	J>Db
s:the house	Y9KR
s:the i	7CFk
s:the if	5GOc
s:the in	?RMU
s:the insurance	FrJ-
s:the interest	8gJ?
s:the is	MD@]
s:the isn't	kEC6
s:the know	;<bQ
s:the last	?IG]
s:the law	?0Kp
s:the lease	ZR?J
s:the lesson	TY:I
s:the letter	eJH<
s:the library	EaY?
s:the licence	;V9U
s:the line	DFCa
s:the list	7EYV
s:the loan	c]M5
s:the man	[B@J
s:the market	6QGZ
s:the match	9L?j
s:the matur	>d[8
s:the may	ES;X
s:the meet	_F=E
s:the money	[?EJ
s:the month	7]FO
s:the must	85<o
s:the night	BBJd
s:the not	W;2T
s:the number	@a>J
s:the of	XT9L
s:the off	CHHa
s:the office	fAe,
s:the officer	BOd8
s:the one	RJ8V
s:the open	8;6q
s:the or	gU7:
s:the orchard	;HCg
s:the out	[6RK
s:the pack	YP;O
s:the park	I?>b
s:the part	<6=l
s:the payment	QY6M
s:the period	V:@_
s:the person	:H?d
s:the plan	:h?=
s:the plann	;KJe
s:the pot	WI>R
s:the premis	KBOa
s:the price	Yb98
s:the r	Z@=M
s:the rate	RaHB
s:the rent	a4FH
s:the report	-YaN
s:the roof	P:Aa
s:the rota	AJc=
s:the run	8EaN
s:the runs	%Q;Z
s:the said	dDF=
s:the says	VY=D
s:the season	Y;B[
s:the service	[WZ8
s:the shall	E.Ee
s:the shop	b@DC
s:the should	2KPa
s:the shown	;MNe
s:the shut	UW;G
s:the side	6>@l
s:the since	EDJa
s:the sits	>D9h
s:the slip	ZDe8
s:the start	VE.Z
s:the station	A:@i
s:the stop	3f;D
s:the sum	X9<T
s:the tax	e6G@
s:the team	U@YI
s:the term	=L4_
s:the th	a:9L
s:the that	B4Qf
s:the the	^27O
s:the three	a>FR
s:the ticket	?i=9
s:the till	jE=8
s:the to	a5JP
s:the two	_aI5
s:the under	EbJ@
s:the until	6RXP
s:the want	KA6^
s:the was	%UR[
s:the water	8>Aj
s:the we	iF>>
s:the week	8bID
s:the were	AMKa
s:the which	dF?@
s:the will	46>w
s:the with	Q+fD
s:the would	LH<Z
s:the year	Ua;C
s:the you	FX1S
s:the £	f<8@
s:the €	aGFB
s:the ⏎	X?KR
s:their #	NM?W
s:their to	Q:SZ
s:them on	@IFa
s:them the	ZGW?
s:there be	<?@l
s:there noth	>KJd
s:therefore on	_aH5
s:they'll on	;5l7
s:third the	aJ@B
s:this #	?OF_
s:this .	^"YI
s:this :	IQ9W
s:this ?	=ZRD
s:this agreement	IEIa
s:this are	CAIb
s:this back	cI9K
s:this be	WU>H
s:this by	M0UT
s:this cover	;2Jt
s:this direct	lNI4
s:this expir	@XHO
s:this is	CW2[
s:this not	E=R]
s:this price	KaOA
s:this shall	2b?I
s:this since	ECHa
s:this so	FP?Z
s:this taken	cFC@
s:this the	VY=C
s:this to	EDGb
s:this until	QM7R
s:this you	U=YG
s:this your	N?EX
s:this ⏎	^<CZ
s:three .	RN5U
s:three and	K_?E
s:three for	9BFk
s:through .	I[@O
s:through {x}	gAE<
s:ticket #	<UC]
s:ticket .	;>Ij
s:ticket :	a==M
s:ticket be	?@_G
s:ticket the	PR;S
s:ticket to	;Oc;
s:ticket you	@ZGL
s:tiene hasta	<]BJ
s:time compliance	V:?W
s:time lifetime	=_>K
s:time pay	jCN6
s:time sunday	>LKd
s:time the	UUX?
s:time to	aHK9
s:time ⏎	BE;h
s:title svp	FFMa
s:title ⏎	KAIa
s:to !	N^>I
s:to %	A5Hl
s:to .	S*^N
s:to :	MC"]
s:to a	A;mA
s:to account	75Aq
s:to again	9AcJ
s:to all	:=@h
s:to am	?>@j
s:to and	M]=K
s:to any	;Y@^
s:to anyth	H?B^
s:to as	=DbD
s:to away	;LJ_
s:to back	a>P@
s:to bank	;;Se
s:to before	J4OY
s:to by	M<QU
s:to card	@C5f
s:to clear	lGB4
s:to close	9V<O
s:to court	H;k2
s:to debit	WI_<
s:to door	CHBa
s:to effect	Cd@@
s:to end	/_9M
s:to ends	A>aI
s:to for	SS[@
s:to form	TC<Q
s:to from	N2RX
s:to given	b?a/
s:to hand	K@aG
s:to here	eHD=
s:to in	a;HJ
s:to is	>^EI
s:to issu	F:Lh
s:to it	j"2Q
s:to last	CBKa
s:to lodg	Z=S@
s:to mrs	aGMC
s:to natural	EaEA
s:to off	9a<V
s:to office	=He<
s:to on	GFBa
s:to our	-^XK
s:to out	0a;P
s:to paid	bA5F
s:to pm	>a]:
s:to public	@FGb
s:to renew	BgH7
s:to rent	lCE5
s:to return	9D^Z
s:to road	a:=T
s:to settl	v;2,
s:to shop	aV>9
s:to should	Ma[2
s:to sign	d??@
s:to so	7aRC
s:to start	9EAj
s:to submitt	;:i9
s:to summon	FFa@
s:to that	KT8U
s:to the	9GId
s:to their	eE<?
s:to them	9Qb>
s:to this	g=5E
s:to to	iZY-
s:to under	HaLC
s:to until	"[k7
s:to up	%Z]H
s:to us	W?PJ
s:to visa	Y@JK
s:to who	?DWU
s:to with	aMK=
s:to within	LF=[
s:to you	"AP~
s:to your	^N3L
s:to {x}	4;Ho
s:to £	R61Y
s:to ⏎	K?]K
s:told on	KEGa
s:told pay	RJ?R
s:toll :	T6]F
s:top on	;BLf
s:top up	i>F:
s:total #	[>1N
s:total .	cGCA
s:total :	>G@f
s:total due	iC?<
s:total €	aBJA
s:total ⏎	eIF@
s:totale €	Y7DL
s:toward due	8E<i
s:town by	fHFB
s:tran #	99>l
s:transaction {x}	7==k
s:transaction ⏎	GGOa
s:travel ⏎	=RaC
s:triddel fake	bJC@
s:troi ⏎	:?Ci
s:try card	j?H6
s:turn a	_QH=
s:turn by	<C<e
s:turn on	HALc
s:turn so	ZaJ6
s:twelve month	?]MF
s:two #	I:Ja
s:two .	>m=;
s:two :	gNN9
s:two and	3KU[
s:two be	aA<Q
s:two before	e=D<
s:two by	[KU@
s:two for	3<_R
s:two from	FAGd
s:two of	R<KZ
s:two on	ZZJ@
s:type .	AB6j
s:type ⏎	GaDC
s:u de	ZN8I
s:u het	S;?]
s:u op	a68Q
s:ueber vom	EFJa
s:uhr .	5@?k
s:uiterste :	]B]8
s:um bis	fC8D
s:um uhr	<EFf
s:un .	<S5[
s:un de	<_FF
s:und :	DIJa
s:und ⏎	<<Bh
s:under #	;GIa
s:under s	T;DU
s:unit ⏎	V6GT
s:unles #	i>H<
s:unles is	l<I6
s:unles tell	:g<F
s:uns .	D;Ch
s:until .	;LH^
s:until :	=hG9
s:until pm	;=Ah
s:up #	GN<W
s:up $	=COg
s:up .	ID:^
s:up book	FEEa
s:up date	a]@8
s:up level	cHA>
s:up midnight	a[L;
s:up on	BDJa
s:up the	dT3B
s:up you	Z>EJ
s:up your	[aH:
s:up {x}	7,3y
s:up £	1FaW
s:up ⏎	]X<D
s:us #	d4^:
s:us any	GCa@
s:us by	QYJ<
s:us in	Hg<>
s:us later	Q?ZH
s:us look	?HbB
s:us on	>C>c
s:us or	P]C<
s:us that	=:Ei
s:us the	dO4@
s:us this	hE?<
s:us you	F6cJ
s:us your	T<QU
s:us {x}	>V3a
s:us £	cJJ>
s:us ⏎	T;<X
s:usd #	CJNa
s:use #	BBaA
s:use before	=a<O
s:use by	7j7A
s:use the	BgY4
s:used #	F=Hd
s:used accident	F=Ea
s:used the	:OJZ
s:used to	?Q>[
s:usual new	DHBa
s:uw is	>Y<R
s:uw op	<48m
s:uw van	:;:n
s:uw verloopt	CiB5
s:v #	@3>n
s:v ⏎	K=Mb
s:vaccination ⏎	B=[O
s:vaccine year	HFBb
s:val ⏎	EGEb
s:valid #	:VJT
s:valid :	8Z7J
s:valid to	>Y9O
s:valid until	K>Kc
s:valid {x}	Aa;L
s:validity your	EcF?
s:value #	AaKB
s:van #	7D/o
s:van tot	EZ>J
s:van ⏎	^>^F
s:vat #	_9FV
s:vehicle #	5V=V
s:veos ridzuan	DGGc
s:vic issue	BFOc
s:view ⏎	JLEa
s:vigor el	<[EK
s:visa #	=@Jf
s:visa a	EFIc
s:visa you	LeM;
s:vo {x}	DFIa
s:vom bis	?S@U
s:vom ist	K>Nd
s:von €	K46^
s:vote the	=EXU
s:vote your	DC@a
s:votre :	^@a7
s:votre a	99;i
s:votre avant	VF]8
s:votre de	VX7E
s:votre du	=@Fi
s:votre est	A;?d
s:votre le	U;5T
s:votre santé	G8Jf
s:votre sera	P>BX
s:voucher #	ABIc
s:voucher ⏎	^VF=
s:vous #	7FHj
s:vous avant	a;@V
s:vous de	kO42
s:vous jusqu'au	X;]2
s:vous le	=a:J
s:vous versé	GIEa
s:válida el	?IC^
s:wage #	;SOa
s:wage be	=KLe
s:want #	e?>A
s:want by	[LW>
s:ward #	DCNc
s:was #	3O@e
s:was and	JaL@
s:was before	J<Je
s:was by	96Mj
s:was for	2dGM
s:was from	@RKU
s:was in	<:In
s:was on	K>;b
s:was out	F;Kj
s:was to	O0<a
s:was under	FENa
s:was with	DBKd
s:was {x}	O@?]
s:was ⏎	>C?e
s:washington next	=eK=
s:water be	C;Le
s:water ⏎	aACD
s:we !	J@Bi
s:we #	YX;E
s:we .	Y_Y3
s:we a	>H^I
s:we after	aS?E
s:we ask	aa83
s:we asked	8JKg
s:we at	UD?T
s:we book	8D=h
s:we by	P=BU
s:we debit	lHM3
s:we for	eF/D
s:we have	L^J@
s:we hold	a5WC
s:we in	M4UV
s:we it	a.FR
s:we keep	caE4
s:we look	bJFA
s:we need	I^W:
s:we off	SC:W
s:we on	O8JY
s:we only	<c]7
s:we pay	5HKk
s:we put	/CCp
s:we receive	cJG@
s:we review	G@Ma
s:we send	6IIk
s:we take	aB@E
s:we that	GS?W
s:we the	_9DG
s:we them	;]@Q
s:we to	I*Kf
s:we you	2V6i
s:we your	O)Hf
s:we £	CCCa
s:we ⏎	Tc3;
s:we'd grateful	bJF?
s:we'd to	?[/_
s:we'll again	MI9Z
s:we'll it	?SUU
s:we'll on	POe=
s:we'll the	T90V
s:we'll them	::>j
s:we'll to	X<3c
s:we'll you	,6Hw
s:we'll your	g74F
s:we're .	<FEd
s:we're from	AJKb
s:we're on	QC;Y
s:we're our	?GMd
s:we're to	aD[;
s:we've on	ALFe
s:we've the	I@NY
s:we've you	6XKU
s:we've your	7*Gr
s:wedd is	aE?E
s:wednesday ⏎	;a:P
s:week .	XCa=
s:week is	FA<b
s:week on	k]Z(
s:week the	DbEL
s:week to	V=G_
s:week which	Y?[=
s:week you	P69]
s:week {x}	<[3X
s:week ⏎	TD?R
s:weekend {x}	DFBa
s:weekly from	HFFa
s:went on	==Hj
s:were for	W;FV
s:were on	H@D_
s:what owe	iA@8
s:what paid	4J<l
s:wheeler xx	7EKj
s:when file	UC=P
s:when spend	ECNa
s:which #	6kG9
s:which be	e:9E
s:which due	:Q@a
s:which on	a4YG
s:which to	e4@J
s:which you	UZ@G
s:who by	:GDd
s:who on	EFGc
s:who up	BCBa
s:whole paid	Z<NW
s:wij het	W>?R
s:wij u	i@X1
s:will #	=BHf
s:will a	<AHi
s:will added	W?ER
s:will asked	X?a=
s:will at	:Y9X
s:will back	9GAi
s:will be	DF<a
s:will between	GDHd
s:will bill	lGO4
s:will by	D?Ba
s:will cancell	?gJ<
s:will charg	iJ=8
s:will clos	6XFR
s:will credit	5@Ll
s:will debit	b3AK
s:will draft	?LNb
s:will drawn	aDLA
s:will for	L];H
s:will from	h:F=
s:will hand	5CIj
s:will heard	HBKa
s:will held	:G^M
s:will in	>R8a
s:will includ	3CLm
s:will into	@KNa
s:will it	K0.f
s:will longer	8cAB
s:will made	3HIn
s:will mail	;=]N
s:will off	aD>N
s:will open	X^@A
s:will out	OJ9U
s:will outside	GJIa
s:will paid	78Hn
s:will post	?=Cf
s:will put	^<@G
s:will ready	:<aL
s:will releas	<BDi
s:will return	<HEf
s:will sent	N@D[
s:will shut	78Cn
s:will taken	h6A>
s:will the	KT2V
s:will this	BJBa
s:will to	>gY9
s:will with	<^GJ
s:will you	6[1a
s:will your	ZQ7F
s:wind on	;XAN
s:winter at	F=Ja
s:winter payment	4EDl
s:wir #	bBB@
s:wir ihre	_3?]
s:wir um	P:]<
s:wird am	<DTY
s:wird bis	9DGf
s:wit uw	>H?]
s:with #	IaUA
s:with .	[E_=
s:with :	d7AI
s:with before	Z5WI
s:with by	]N=H
s:with card	KP7W
s:with due	:LHf
s:with employer	LCNa
s:with for	K<:a
s:with from	.UAX
s:with is	;TFV
s:with january	CGJa
s:with on	[_3;
s:with one	V]M=
s:with salary	7GKh
s:with this	V?IP
s:with until	<@1i
s:with wage	,>8t
s:with will	?a^:
s:with ⏎	B9cG
s:withdrawal #	@J?c
s:withdrawn you	:IHg
s:within days	Y&XJ
s:within hour	?HZY
s:within week	CA5e
s:within work	5D?l
s:without .	L@Cb
s:without until	R:ZS
s:without up	U?b=
s:won't on	G?Jc
s:work #	O?>Y
s:work .	]7TJ
s:work :	=h<=
s:work issu	K>Bb
s:work of	@bMF
s:work the	<DCc
s:work your	C9Hi
s:work {x}	<;a^
s:world day	:<YT
s:worth #	7bLB
s:would be	^C@J
s:would been	8LFh
s:would grateful	aMFA
s:would let	IDaB
s:would to	aKAC
s:writ {x}	C<?g
s:write the	DEb?
s:write us	=^X=
s:wrong us	AGb@
s:wurde .	BMMa
s:x #	b9CB
s:x canterbury	:NOg
s:x issu	NeK;
s:x of	HDEa
s:x ⏎	GaGE
s:y #	?KGd
s:yard ⏎	IHKa
s:year #	P<La
s:year .	;jW0
s:year clos	?aLC
s:year date	EFNa
s:year for	PSa:
s:year it	=fF<
s:year on	OaB?
s:year rate	GANb
s:year those	P]I?
s:year to	=OWQ
s:year up	:gJ>
s:year we	8_GP
s:year you	BdE?
s:year your	BhG8
s:year {x}	b1EL
s:year's £	IaOC
s:york #	gLG:
s:you !	W;=R
s:you #	"Y&~
s:you $	<94m
s:you .	Tb+D
s:you :	[PS=
s:you ;	3R<f
s:you a	#TKc
s:you after	=K<]
s:you as	<dLB
s:you ask	9DdK
s:you at	0N=i
s:you be	(iRA
s:you been	XK?N
s:you before	:/Qc
s:you book	=aGN
s:you by	Q-KV
s:you canada	T^@A
s:you cancel	;Ra9
s:you change	C@h7
s:you come	1E_V
s:you cover	a]H=
s:you do	96fP
s:you drive	?MCY
s:you from	YaB?
s:you full	?^8S
s:you get	K45j
s:you had	H@>e
s:you have	?T"e
s:you her	a<[@
s:you home	=5aP
s:you in	^j70
s:you is	6rY+
s:you it	vSH"
s:you it's	KYZ>
s:you later	6T=b
s:you leave	EO>]
s:you look	;FMc
s:you make	[8]=
s:you me	aI8I
s:you no	:a<Y
s:you not	)RPe
s:you noth	0PDl
s:you one	a@DD
s:you our	_>@F
s:you out	?f>C
s:you owe	eFG;
s:you paid	Q8?Y
s:you pay	h0/D
s:you requir	V^?A
s:you return	fKB;
s:you see	+DGt
s:you send	6^/d
s:you settl	;KGf
s:you sign	B_U;
s:you spend	=Vg4
s:you stay	;dEE
s:you still	G67f
s:you stop	cV99
s:you tell	=_M=
s:you that	Y^K=
s:you the	gKR7
s:you through	a@GI
s:you to	TeU,
s:you tuesday	DIHa
s:you two	4X=a
s:you under	C@Hb
s:you until	eL/A
s:you up	U8IZ
s:you us	HY>W
s:you we	=[WG
s:you will	UbB<
s:you with	1aAS
s:you you	3UXU
s:you you'd	cFI;
s:you your	ZH>P
s:you {x}	<Y9a
s:you £	>?:g
s:you €	=IMf
s:you ⏎	V3PO
s:you'll #	5A?l
s:you'll be	DW@N
s:you'll it	8QDd
s:you'll paid	5FKl
s:you'll the	/UCj
s:you'll to	fTD3
s:you'll your	98;k
s:you're .	M8HZ
s:you're by	GHa<
s:you're on	?A;e
s:you're the	V?a@
s:you're to	&PaR
s:you've #	E;Cc
s:you've it	[H];
s:your !	7=h@
s:your #	PU'Q
s:your $	Z@<Q
s:your %	DiN7
s:your .	AaEM
s:your ?	A@aI
s:your again	c?BE
s:your amount	AJLa
s:your and	Z?XH
s:your are	8k8;
s:your as	OQ9Q
s:your at	]Va7
s:your back	^3;H
s:your balance	>^MG
s:your before	?aS@
s:your begin	JAKa
s:your bill	Z1<]
s:your by	/"Mz
s:your can	::>k
s:your car	5Y=[
s:your certificate	>E]T
s:your claim	@NMa
s:your come	8^DI
s:your company	=C?f
s:your count	HJ<a
s:your credit	>cBA
s:your date	R<9Y
s:your dated	,ELv
s:your day	.NSa
s:your deposit	9VBX
s:your detail	35gW
s:your direct	aBEE
s:your due	;^<V
s:your ends	Ql66
s:your expir	>YDL
s:your eye	BCaC
s:your finish	CeI;
s:your for	3UTU
s:your free	HjG7
s:your from	O,]X
s:your get	ZZE>
s:your goes	>RGT
s:your in	<XZP
s:your indemnity	CaL?
s:your insurance	>fE?
s:your is	:]OQ
s:your laps	bPDB
s:your lease	<_KE
s:your licence	8^BJ
s:your mandate	:UK]
s:your may	57:l
s:your medical	Afa2
s:your membership	<fF>
s:your meter	A?WX
s:your must	[(ZQ
s:your no	9]SL
s:your of	2c6a
s:your on	aFIG
s:your one	A?Ig
s:your or	MH<^
s:your order	O3TY
s:your park	Bl@6
s:your pass	1WTO
s:your passport	CV<T
s:your pay	F7Ib
s:your payment	O?4a
s:your pension	94En
s:your phone	?AOd
s:your plan	i;QH
s:your policy	<=aa
s:your premium	>WNL
s:your promptly	aMH?
s:your protection	EgD;
s:your rate	7WKQ
s:your reach	;TDa
s:your read	D?e=
s:your registration	JeH:
s:your renew	[_>9
s:your return	2<dT
s:your runs	9O@X
s:your said	]RJ>
s:your says	9a>I
s:your seat	O>D^
s:your service	41Jv
s:your signature	8CX[
s:your start	?,Hs
s:your statement	V;@X
s:your stop	=jH;
s:your subscription	OW9O
s:your switch	CS_>
s:your term	CdL>
s:your test	FB;d
s:your the	]@;N
s:your ticket	RT:T
s:your to	;k5M
s:your trial	DgK9
s:your until	Ve08
s:your up	TH;X
s:your valid	B?Oc
s:your visa	Xh;3
s:your wage	H;Ac
s:your was	;A=m
s:your we'll	7JCk
s:your week	h^F1
s:your which	FBMd
s:your will	UY)E
s:your within	4@=n
s:your work	HgI:
s:your year	]a@:
s:your yearly	DGIa
s:your you	QR<Q
s:your {x}	A@P]
s:your £	<DDi
s:your ⏎	=BWW
s:zahlen spätesten	YEZ>
s:zahlung am	;ACg
s:zone for	X[F>
s:zone runs	K^M@
s:zu #	YA>L
s:zu %	8;Ei
s:zusätzliche #	@IMa
s:{x} #	gK:A
s:{x} $	c1?D
s:{x} .	:?Le
s:{x} :	7VMV
s:{x} aais	F?Ae
s:{x} account	AC@g
s:{x} after	6VIe
s:{x} all	>EAe
s:{x} am	/2Tc
s:{x} amount	aJEA
s:{x} and	Y0;Z
s:{x} annual	GH?b
s:{x} application	FLa@
s:{x} are	RD=Z
s:{x} asked	;NJf
s:{x} b	EgJ9
s:{x} back	EDCa
s:{x} balance	d><D
s:{x} be	_46N
s:{x} been	?]a:
s:{x} bill	@:Hj
s:{x} bis	;6cI
s:{x} book	CB>c
s:{x} by	3@<o
s:{x} c	@gE:
s:{x} can	h<C=
s:{x} check	>;Il
s:{x} clos	FC@d
s:{x} collect	T9WO
s:{x} concert	@IId
s:{x} credit	AMOa
s:{x} das	WaF8
s:{x} date	XI/R
s:{x} day	299s
s:{x} de	@d<@
s:{x} deposit	W?IP
s:{x} die	F>Cb
s:{x} direct	>HFe
s:{x} discharg	DDCc
s:{x} due	_9T@
s:{x} en	;;<p
s:{x} end	?rI.
s:{x} ending	QkM2
s:{x} ends	=gX9
s:{x} even	II4m
s:{x} expect	CHGa
s:{x} expir	ElD1
s:{x} expiry	KaI>
s:{x} fecha	X?;T
s:{x} final	dHE<
s:{x} first	Z8-W
s:{x} for	;7Fs
s:{x} fri	FJCb
s:{x} friday	DHBb
s:{x} from	W+Fa
s:{x} good	BeI;
s:{x} have	b@3I
s:{x} i	0FBt
s:{x} i'll	@KJb
s:{x} if	@BdL
s:{x} in	>CK_
s:{x} instalment	iMM7
s:{x} it	AE,j
s:{x} july	==Kj
s:{x} l	I?Lf
s:{x} la	JV6P
s:{x} last	h;3B
s:{x} m	S0Ka
s:{x} mar	aHL@
s:{x} may	S<Ka
s:{x} meet	FLFa
s:{x} member	W?<X
s:{x} mile	G6Ig
s:{x} must	IZ?Q
s:{x} new	W2Ba
s:{x} next	>aQI
s:{x} no	<R0a
s:{x} not	2:aS
s:{x} notice	H<Jf
s:{x} of	>_HG
s:{x} off	<;Aj
s:{x} on	P@:_
s:{x} op	A8Dh
s:{x} open	AHAg
s:{x} our	<IFf
s:{x} out	7CMm
s:{x} paid	a4AP
s:{x} pass	H9Le
s:{x} passport	C8Y]
s:{x} pay	q><2
s:{x} payment	d=@C
s:{x} period	C9Ml
s:{x} pm	?=5p
s:{x} print	:EHh
s:{x} rabi	D?[L
s:{x} real	EK@d
s:{x} receiv	=GCe
s:{x} reopen	DEHd
s:{x} return	EaKB
s:{x} room	:GLe
s:{x} s	:CHi
s:{x} second	eE4L
s:{x} send	aBY2
s:{x} service	3a5Q
s:{x} sgd	BKKa
s:{x} she	EFBa
s:{x} should	@>>i
s:{x} spend	Ak74
s:{x} stand	aJNA
s:{x} start	>DFe
s:{x} statement	CJMa
s:{x} stay	>LAa
s:{x} term	A7Cl
s:{x} thank	O;GW
s:{x} that	6aA[
s:{x} the	^D3P
s:{x} there	>YJS
s:{x} three	iJM7
s:{x} through	B@Hi
s:{x} ticket	DBFf
s:{x} to	3mW9
s:{x} travel	F;Ef
s:{x} u	<@@k
s:{x} unpaid	8GKi
s:{x} until	GmF2
s:{x} up	>R@T
s:{x} us	=FDe
s:{x} valid	;s81
s:{x} we	[O%M
s:{x} we'll	R0US
s:{x} we're	NC>_
s:{x} with	V@DO
s:{x} you	aFJH
s:{x} you're	[I>K
s:{x} your	H5Ya
s:{x} {x}	L-Aj
s:{x} £	X7CQ
s:{x} €	^@?F
s:{x} ⏎	14]e
s:£ .	a:"T
s:£ a	aG8K
s:£ and	Y@:R
s:£ are	eEDB
s:£ arriv	DFIa
s:£ back	AH9e
s:£ cash	7^EL
s:£ come	;<Mj
s:£ deposit	@OJa
s:£ due	GC5a
s:£ each	XC>M
s:£ for	[0TH
s:£ goes	W:KN
s:£ has	lHB7
s:£ if	Y=4Q
s:£ in	I?QX
s:£ is	a;7G
s:£ must	fIC<
s:£ now	cGO=
s:£ of	:aDT
s:£ off	;DFj
s:£ open	aMJ?
s:£ or	dG<C
s:£ paid	BCCa
s:£ please	kKC4
s:£ pp	@LJc
s:£ reach	ELHa
s:£ settl	6LIj
s:£ this	[=?V
s:£ through	bCL@
s:£ to	aT,B
s:£ total	;OLe
s:£ was	:HMj
s:£ will	R6BU
s:£ with	U>GP
s:£ within	X?JL
s:£ you	;JNe
s:£ {x}	c@Z8
s:£ £	S>ER
s:£ ⏎	V/%a
s:ª entro	aFE?
s:ª il	;GId
s:à #	b>a6
s:à au	S?DS
s:à avant	Gd"N
s:à de	I2Na
s:à du	P=DY
s:à h	I?f8
s:à pour	W5XE
s:à terme	IaJ?
s:été le	67=q
s:über €	AaFH
s:überweisen bis	8DBg
s:überweisen den	jG:<
s:überweisen ihnen	=JMc
s:überwiesen ⏎	>EWU
s:€ #	aGGA
s:€ .	i0-E
s:€ abbuchung	g@a2
s:€ am	7]@U
s:€ auszahlung	;CBf
s:€ bitte	hF<<
s:€ by	eC5B
s:€ clear	=NOc
s:€ con	aHGA
s:€ das	J=Ia
s:€ el	Z5HJ
s:€ exigible	hGJ8
s:€ for	[:AK
s:€ from	Y@JL
s:€ fällig	a<BH
s:€ ihnen	?LKa
s:€ in	1>>p
s:€ is	BDCa
s:€ la	;@=h
s:€ le	Q?DT
s:€ noch	k=<:
s:€ paga	KIa;
s:€ per	8cBG
s:€ plus	W?BM
s:€ prélèvement	aGL@
s:€ until	R=CV
s:€ voor	;IJd
s:€ votre	PB?T
s:€ vous	cJF?
s:€ want	MIa8
s:€ will	6>Mk
s:€ wir	Q=AV
s:€ wordt	nFL1
s:€ zahlbar	V>CO
s:€ {x}	a@FB
s:€ à	j=;:
s:€ échéance	h=J8
s:€ €	?DKc
s:€ ⏎	_@"L
s:₹ ⏎	=DGg
s:⏎ #	bUE>
s:⏎ $	Z7:M
s:⏎ %	a2AJ
s:⏎ .	:U)[
s:⏎ :	5QHa
s:⏎ a	;]HT
s:⏎ ab	A7Hk
s:⏎ about	JB@c
s:⏎ above	aC@F
s:⏎ accept	2g8M
s:⏎ after	gJ;=
s:⏎ agreement	3QKa
s:⏎ alarm	EDIc
s:⏎ am	?E&b
s:⏎ amount	aHHC
s:⏎ and	KQ2]
s:⏎ annual	7F;o
s:⏎ any	YMV@
s:⏎ application	=B>f
s:⏎ as	7EFg
s:⏎ away	:DLh
s:⏎ b	Fs9-
s:⏎ back	:?bH
s:⏎ balance	L:D^
s:⏎ bank	kLN5
s:⏎ be	EF>c
s:⏎ bedrag	>LMb
s:⏎ before	HlC9
s:⏎ begin	?ADe
s:⏎ beginn	CFJc
s:⏎ betaaldatum	gFI8
s:⏎ bill	H>Bd
s:⏎ blood	GCEd
s:⏎ book	U.aE
s:⏎ by	Ea*[
s:⏎ c	>>V[
s:⏎ can	S:[J
s:⏎ card	]M:I
s:⏎ carte	DjD5
s:⏎ change	=Hh8
s:⏎ charge	O?EU
s:⏎ check	0]?U
s:⏎ cheque	=NJc
s:⏎ cita	@>Fe
s:⏎ clear	?@=e
s:⏎ clos	(2ZZ
s:⏎ code	9:>n
s:⏎ collect	]F;H
s:⏎ collection	gIK7
s:⏎ com	8TES
s:⏎ come	7@>k
s:⏎ committee	[I>J
s:⏎ concert	@K>h
s:⏎ confirm	5G?n
s:⏎ contract	D>Jh
s:⏎ court	7CDm
s:⏎ cover	?GJ]
s:⏎ current	@ULN
s:⏎ days	iDL8
s:⏎ deadline	KC7^
s:⏎ debit	_X@@
s:⏎ del	^C;H
s:⏎ dem	B9Jj
s:⏎ den	<B@d
s:⏎ der	V[[9
s:⏎ des	?5Dm
s:⏎ die	8aJK
s:⏎ disc	HcF?
s:⏎ disregard	@NIa
s:⏎ do	M@PV
s:⏎ dob	D;Kg
s:⏎ dose	7>Lb
s:⏎ draw	EHGe
s:⏎ drop	=LEf
s:⏎ effective	A/Kl
s:⏎ el	/JbN
s:⏎ end	4Q>X
s:⏎ ending	;PFY
s:⏎ ends	9t:1
s:⏎ even	=@QY
s:⏎ expect	[E?K
s:⏎ expir	;_7I
s:⏎ fee	QH;V
s:⏎ fine	fCE;
s:⏎ finish	H;Jf
s:⏎ first	A6Do
s:⏎ follow	:FaS
s:⏎ food	;WAa
s:⏎ for	"8Vq
s:⏎ force	Gf?<
s:⏎ form	O@bC
s:⏎ free	Z2TM
s:⏎ friday	KFDa
s:⏎ from	XJ:L
s:⏎ fällig	:;aU
s:⏎ für	>IWT
s:⏎ get	?DAe
s:⏎ girl	II?^
s:⏎ guarantee	IALa
s:⏎ had	BKEc
s:⏎ half	ZB@K
s:⏎ hall	CH:i
s:⏎ hand	_DS>
s:⏎ has	a;JE
s:⏎ have	_B8M
s:⏎ hear	HEEd
s:⏎ held	;CIg
s:⏎ hire	=aJB
s:⏎ hold	XNa5
s:⏎ holiday	:FLi
s:⏎ home	:CEi
s:⏎ hope	=N@g
s:⏎ id	DHMa
s:⏎ if	ZXN>
s:⏎ il	E<?i
s:⏎ in	C+N^
s:⏎ inspection	9*Ya
s:⏎ instalment	[?AI
s:⏎ invoice	*@@{
s:⏎ is	Y5MR
s:⏎ issu	;=Dp
s:⏎ issue	;aHH
s:⏎ ist	Q;VM
s:⏎ item	:CZY
s:⏎ jan	aVK>
s:⏎ ksh	aIL?
s:⏎ kündigung	NAOa
s:⏎ la	k8<8
s:⏎ laps	KdJ<
s:⏎ last	p9F5
s:⏎ late	e>JB
s:⏎ later	r87/
s:⏎ le	JK#W
s:⏎ lease	:bGE
s:⏎ leav	CIBc
s:⏎ leave	T]<C
s:⏎ left	GDHa
s:⏎ lesson	1JGq
s:⏎ let	^=X4
s:⏎ licence	BgE<
s:⏎ lift	a@AF
s:⏎ limite	aELA
s:⏎ lodg	>J>h
s:⏎ look	Y9a?
s:⏎ love	TL_9
s:⏎ m	>NFY
s:⏎ made	AD=l
s:⏎ mail	396r
s:⏎ mar	:>>i
s:⏎ may	<FgD
s:⏎ mean	jC?8
s:⏎ meet	0:UY
s:⏎ month	FAJc
s:⏎ monthly	aD@N
s:⏎ move	;7aO
s:⏎ must	bBl"
s:⏎ n	V0JY
s:⏎ nd	aF@F
s:⏎ need	Va+J
s:⏎ new	HV9S
s:⏎ next	Z<<N
s:⏎ night	?]AJ
s:⏎ not	J:][
s:⏎ note	DEMa
s:⏎ notice	L=F_
s:⏎ nr	A9Km
s:⏎ number	0;Ey
s:⏎ o	A=Eg
s:⏎ off	97Fo
s:⏎ old	F@Nc
s:⏎ on	X3EY
s:⏎ one	X2UO
s:⏎ online	6GMd
s:⏎ only	F<?e
s:⏎ op	67:p
s:⏎ open	2>-~
s:⏎ or	N:YM
s:⏎ other	a]G;
s:⏎ our	cAE@
s:⏎ out	LL3X
s:⏎ paid	@:Hf
s:⏎ paper	DG9i
s:⏎ part	kDJ4
s:⏎ pass	VR>L
s:⏎ pay	e=;D
s:⏎ payable	X@IO
s:⏎ payer	eBD;
s:⏎ payment	@=?f
s:⏎ paynow	jK:7
s:⏎ pension	@ELe
s:⏎ period	8]FO
s:⏎ plan	=ea4
s:⏎ policy	9oE6
s:⏎ post	DG?f
s:⏎ prepar	<>Di
s:⏎ price	M2G^
s:⏎ process	>HKe
s:⏎ property	cBCA
s:⏎ prévu	>HJb
s:⏎ q	EFBb
s:⏎ rate	:ULT
s:⏎ reach	g_3:
s:⏎ read	X<;W
s:⏎ ready	8FWW
s:⏎ receiv	6G?o
s:⏎ record	?UYF
s:⏎ reducción	dEC=
s:⏎ registration	S=@]
s:⏎ reminder	<LHc
s:⏎ remit	cCB@
s:⏎ renew	>cEA
s:⏎ renewal	MAMa
s:⏎ repayment	cEE>
s:⏎ reply	?ETU
s:⏎ report	V>RM
s:⏎ request	D=U[
s:⏎ resolv	>MJe
s:⏎ return	@DN^
s:⏎ review	C>;h
s:⏎ room	KHaB
s:⏎ runs	CkH7
s:⏎ régler	j>A6
s:⏎ saldo	BFEd
s:⏎ school	LG@b
s:⏎ season	@WHT
s:⏎ second	Z=CN
s:⏎ send	1@V[
s:⏎ servic	H?Gb
s:⏎ service	7ZFM
s:⏎ set	=IDg
s:⏎ shar	DJEd
s:⏎ should	>CR^
s:⏎ show	>GIb
s:⏎ sign	DEf<
s:⏎ signature	GDJa
s:⏎ st	]B<H
s:⏎ start	.F/q
s:⏎ statement	:==u
s:⏎ stay	Z<C^
s:⏎ still	;:Hk
s:⏎ sub	T9;W
s:⏎ sum	6JMl
s:⏎ sunday	0>_N
s:⏎ tarjeta	CcG=
s:⏎ tax	?B=h
s:⏎ test	>_LA
s:⏎ this	h4,Q
s:⏎ through	-d<B
s:⏎ thru	<gA<
s:⏎ thursday	@A_G
s:⏎ till	5VZI
s:⏎ time	I20j
s:⏎ titre	@OEW
s:⏎ to	N>QY
s:⏎ told	G@Ee
s:⏎ total	Z=ML
s:⏎ transfer	HGHb
s:⏎ tree	;@[P
s:⏎ tuesday	=F_F
s:⏎ tuo	<[8N
s:⏎ two	^aI8
s:⏎ typed	FEAc
s:⏎ und	EFIa
s:⏎ until	Mh-:
s:⏎ up	YWQ<
s:⏎ us	?CeA
s:⏎ used	IBJa
s:⏎ v	F=Ah
s:⏎ valable	E<Ha
s:⏎ valid	=g8>
s:⏎ value	E>@e
s:⏎ vertrag	J=Le
s:⏎ visit	<EGg
s:⏎ vos	79[U
s:⏎ vous	WG;S
s:⏎ válida	ABGc
s:⏎ war	W@EN
s:⏎ was	9:Cm
s:⏎ we	V[L?
s:⏎ week	T1aE
s:⏎ were	Z:LP
s:⏎ who	_:EH
s:⏎ will	A#0q
s:⏎ window	a@>F
s:⏎ wird	:?@j
s:⏎ with	f-[:
s:⏎ within	aMMA
s:⏎ without	XD@R
s:⏎ witnes	DKJa
s:⏎ work	[V@D
s:⏎ wrote	BHLa
s:⏎ year	d/<W
s:⏎ year's	Y<Ja
s:⏎ yes	@>8i
s:⏎ you	-@^_
s:⏎ you're	B:n4
s:⏎ your	=Im:
s:⏎ zahlung	N@GX
s:⏎ {x}	:f*H
s:⏎ £	b@CB
s:⏎ ª	V@AP
s:⏎ à	a37V
s:⏎ ⏎	nNL0
t:! ! ⏎	;A[P
t:! $ #	aJDC
t:! the last	R=FX
t:! ⏎ #	<DaH
t:! ⏎ book	BGEa
t:! ⏎ last	DA@f
t:! ⏎ we're	_Hb5
t:! ⏎ you	?]AJ
t:! ⏎ your	9Z=W
t:# ! ⏎	CDHc
t:# # #	2I>n
t:# # $	9JMh
t:# # .	<QAb
t:# # :	OJ8[
t:# # band	HDNb
t:# # before	aCa7
t:# # bill	8EJj
t:# # freiburg	DAEc
t:# # issue	;KOf
t:# # m	?B>c
t:# # on	c09O
t:# # open	FMHa
t:# # payable	bMN=
t:# # pm	CGGa
t:# # r	5TFV
t:# # t	=BKg
t:# # tb	=HNf
t:# # th	;MOf
t:# # visa	FEHb
t:# # vom	FHLb
t:# # will	;]NK
t:# # {x}	4VB^
t:# # €	P>DV
t:# # ⏎	N_3K
t:# $ #	E7De
t:# % #	daF7
t:# % .	:XHQ
t:# % auf	=:=h
t:# % for	CCKa
t:# % from	G>Ne
t:# % of	J@Ma
t:# % off	>.9t
t:# % on	JP>V
t:# % penalty	CCGd
t:# % rate	=hN9
t:# % skonto	bFK?
t:# % until	Y]L?
t:# % ⏎	[M:M
t:# . #	Bn=3
t:# . bis	:7aP
t:# . could	9FZ_
t:# . date	2O3h
t:# . due	cE;C
t:# . free	CBGb
t:# . if	_G]5
t:# . it	aRE:
t:# . it's	^<FQ
t:# . kindly	mJ?2
t:# . lease	J8Og
t:# . miss	X@EM
t:# . next	RA<T
t:# . no	<;?i
t:# . pay	X?:N
t:# . please	V8d*
t:# . rate	iAN7
t:# . that	U@D^
t:# . the	Z/3T
t:# . we	^?9J
t:# . we'd	dIJ<
t:# . we'll	>LMc
t:# . when	cGF<
t:# . you	M95]
t:# . your	57Fp
t:# . ⏎	O;]K
t:# : #	?^RI
t:# : {x}	TLk.
t:# a #	G>Ld
t:# a .	4iE?
t:# a head	e@>D
t:# a iss	@SIS
t:# a m	:aa8
t:# a month	Fa9L
t:# a week	d9=D
t:# a year	<FKd
t:# a ⏎	<XXG
t:# abc #	5c>C
t:# aeaf #	nFK2
t:# am .	A9aW
t:# am on	BUb@
t:# am to	@]]@
t:# am ⏎	<YRJ
t:# and #	E;YV
t:# and must	@AAc
t:# and the	^T@A
t:# and we'll	N<_D
t:# and you	]:CN
t:# arriv on	8GJi
t:# at the	N<aK
t:# b #	C@_L
t:# b .	MjD7
t:# b :	=7dB
t:# b exp	CiG7
t:# b ⏎	EN;a
t:# back by	6I;m
t:# bill period	?aJC
t:# book before	@KJa
t:# by {x}	,>al
t:# c #	?K@e
t:# c .	EaM@
t:# cad account	CJNa
t:# can be	RfG1
t:# cashier :	FGCg
t:# clear on	=NOc
t:# cm ⏎	;ACh
t:# come off	Z=FN
t:# come out	c@M?
t:# cr ⏎	6J@k
t:# current charg	dON<
t:# date :	0<E{
t:# date of	AFMd
t:# days .	a7Z8
t:# days after	JU?V
t:# days ahead	La9M
t:# days and	=]UM
t:# days left	EbJ?
t:# days so	U<CT
t:# days that	>ZaF
t:# days which	bGCD
t:# dc #	nFK2
t:# delinquent after	dIM=
t:# deposit $	>GOe
t:# due date	{98*
t:# due {x}	BHDb
t:# each .	mC>6
t:# eur .	N9:Z
t:# eur fällig	=FHd
t:# eur ⏎	p%/9
t:# euro .	V7/U
t:# expir on	FeO:
t:# f #	EEMd
t:# fake com	bJC@
t:# fall on	^@LE
t:# fk #	E7Jk
t:# for #	G12l
t:# for the	d*)M
t:# for your	J<G]
t:# from the	XE_8
t:# from you	o<D3
t:# from your	uWB'
t:# g dl	CAEe
t:# g ⏎	D>Fb
t:# goes back	DIJa
t:# goes out	^?ME
t:# h .	<AaF
t:# h ⏎	9:9l
t:# has to	[E;J
t:# hour of	<LMe
t:# if it	cKI=
t:# if we	hJI8
t:# if you	187t
t:# in credit	?JKb
t:# interest ⏎	UC=P
t:# is being	8^FX
t:# is due	z306
t:# is paid	e<GB
t:# is still	SaB;
t:# is to	a=7G
t:# is valid	HfM9
t:# issue date	N?KY
t:# jeevan chhaya	=DMe
t:# k #	</@u
t:# kg ⏎	<XGR
t:# km h	?GFi
t:# ksh #	f>J<
t:# kwh on	CCKa
t:# l mrs	JDNa
t:# l ⏎	EDMb
t:# leav your	hDM7
t:# lop days	=IOc
t:# m ⏎	>=@f
t:# mile ⏎	<a:I
t:# month $	cFIC
t:# month commenc	2_IJ
t:# month contract	d<@@
t:# month this	KBOa
t:# month ⏎	8aHP
t:# must be	]1)P
t:# must reach	cGE>
t:# nd dose	CDAa
t:# nd installment	<LNe
t:# nd instalment	3NLl
t:# nd payment	jNN5
t:# need to	aNJA
t:# next bill	<eJ=
t:# no later	a<<H
t:# o #	EJLa
t:# of #	fK/@
t:# of your	TM7P
t:# of {x}	GENa
t:# off a	>=Fg
t:# off when	ECNa
t:# on all	K@Lc
t:# on or	f;a-
t:# on sat	;HaJ
t:# on your	5_Ab
t:# on {x}	bGT>
t:# one way	DAId
t:# open ⏎	dLD>
t:# ort ⏎	JDJa
t:# out of	nFM2
t:# outstand .	aIK?
t:# over #	@OOa
t:# p #	<EIg
t:# p per	:bHO
t:# paid by	D@Lc
t:# pax s	FHHf
t:# payable by	CCEa
t:# payable on	aMLA
t:# payable to	7LOi
t:# per person	@IFe
t:# pm .	?8Fd
t:# pm ⏎	1aOK
t:# policy number	K@Ob
t:# pos :	CEJc
t:# pp ⏎	AMIb
t:# quickborn ⏎	FHLa
t:# r #	/LJe
t:# rate #	Z3KV
t:# receiv {x}	@ZHL
t:# resort nanganallur	CGGb
t:# runs from	KBOa
t:# s $	gGJ9
t:# server #	@IMa
t:# shall be	;BEh
t:# shall terminate	H>Lb
t:# should be	g<V2
t:# so the	LP@T
t:# st dose	=E_H
t:# st installment	aMN@
t:# st instalment	5ONk
t:# st payment	fON9
t:# statement date	>GOf
t:# stop work	EbL@
t:# t #	:cHC
t:# t ⏎	:@^S
t:# tb #	BJOb
t:# th so	UJ@P
t:# th st	:CMj
t:# that was	=MKd
t:# this year	a@AN
t:# ticket no	B>Ji
t:# to #	<*^U
t:# to be	g.,D
t:# to pay	kMJ5
t:# to the	jIH6
t:# to you	3GNn
t:# to your	5HFj
t:# total £	;OLe
t:# toward premium	8E<i
t:# uhr .	P?[G
t:# uhr statt	AHHa
t:# uhr ⏎	HHEb
t:# up to	m?B3
t:# usd $	CJNa
t:# usd due	_LK@
t:# v #	CH@_
t:# vos :	*k+=
t:# week #	IIHa
t:# will be	UQ4M
t:# will go	aCKA
t:# will leave	0LOp
t:# with the	bLF@
t:# within #	b;BD
t:# x #	UV5M
t:# x r	lBM4
t:# x £	4KOl
t:# year .	>aFO
t:# year from	?7Nk
t:# year to	<^LF
t:# year {x}	I7Ck
t:# year ⏎	?OD]
t:# you :	f::A
t:# zürich ⏎	>9>f
t:# {x} #	N5RS
t:# {x} $	h;J<
t:# {x} march	@IMd
t:# {x} r	-JNs
t:# {x} to	LAMb
t:# {x} {x}	+a=O
t:# {x} €	iLN7
t:# £ #	W5?P
t:# ª parte	;GId
t:# ª rata	aFE?
t:# € #	=VJU
t:# € .	a#%U
t:# € am	hEL9
t:# € bitte	cE=@
t:# € fällig	cFI>
t:# € ist	aAEE
t:# € jusqu'au	hIJ5
t:# € le	pGJ0
t:# € que	BHAb
t:# € sera	I?Ba
t:# € si	TGa6
t:# € vous	@ILb
t:# € wird	AEIa
t:# € zu	P@@U
t:# € ⏎	j""O
t:# ⏎ #	WG/Q
t:# ⏎ arrival	?8=k
t:# ⏎ bill	G<La
t:# ⏎ bizdate	FFIa
t:# ⏎ book	=[BL
t:# ⏎ bought	BBMd
t:# ⏎ by	i?4=
t:# ⏎ charg	5ILj
t:# ⏎ check	;ELh
t:# ⏎ clear	cNK=
t:# ⏎ clos	->_U
t:# ⏎ cover	J<Of
t:# ⏎ credit	?JNa
t:# ⏎ dagteken	HEIa
t:# ⏎ data	GAKb
t:# ⏎ date	B2Em
t:# ⏎ dated	9ILh
t:# ⏎ dd	DGGc
t:# ⏎ debit	iEG6
t:# ⏎ delinquent	f>J9
t:# ⏎ depart	HDLa
t:# ⏎ deposit	9EIk
t:# ⏎ die	AILb
t:# ⏎ discount	lDM4
t:# ⏎ draft	gFK:
t:# ⏎ due	Q)CU
t:# ⏎ effective	87Kr
t:# ⏎ ending	?HOd
t:# ⏎ entry	KDLa
t:# ⏎ exp	HaH=
t:# ⏎ expect	9FIg
t:# ⏎ expir	>NEU
t:# ⏎ expiration	DfI:
t:# ⏎ expiry	FeM;
t:# ⏎ fee	gFL8
t:# ⏎ file	=@^J
t:# ⏎ final	gaJ2
t:# ⏎ first	Z;CK
t:# ⏎ from	B9Lj
t:# ⏎ fund	NZ?H
t:# ⏎ good	:ZFM
t:# ⏎ gültig	GbK@
t:# ⏎ if	PD@T
t:# ⏎ in	P[:H
t:# ⏎ information	CCMc
t:# ⏎ invoice	eCI=
t:# ⏎ issue	FENa
t:# ⏎ it	?CGc
t:# ⏎ kindly	cGC?
t:# ⏎ last	UQ?J
t:# ⏎ late	:NNg
t:# ⏎ leav	aJKA
t:# ⏎ left	K;Cg
t:# ⏎ maturity	=dE=
t:# ⏎ must	bKCB
t:# ⏎ net	<E=l
t:# ⏎ new	lGI5
t:# ⏎ next	D7:d
t:# ⏎ not	mN=.
t:# ⏎ only	C:Gf
t:# ⏎ open	:@Hl
t:# ⏎ paid	"6H~
t:# ⏎ pay	l;D=
t:# ⏎ payable	W@@N
t:# ⏎ payment	P@:V
t:# ⏎ period	4ZFN
t:# ⏎ periodo	ABLi
t:# ⏎ please	mZ5&
t:# ⏎ policy	>UHQ
t:# ⏎ price	>BNe
t:# ⏎ prior	dON<
t:# ⏎ return	HE8j
t:# ⏎ settle	eII;
t:# ⏎ statement	DFLe
t:# ⏎ term	LeAB
t:# ⏎ the	JG=a
t:# ⏎ to	RI8V
t:# ⏎ use	=a:Q
t:# ⏎ valid	1C@e
t:# ⏎ we	^84L
t:# ⏎ we'd	LI9[
t:# ⏎ we'll	TG?R
t:# ⏎ when	FB?_
t:# ⏎ wij	>FHc
t:# ⏎ withdrawal	gBM:
t:# ⏎ you	C5V]
t:# ⏎ zahlbar	jCF5
t:# ⏎ {x}	M&@e
t:$ # !	DEJa
t:$ # #	)XLl
t:$ # $	9>Jk
t:$ # .	fC?D
t:$ # :	aGKA
t:$ # a	OU:O
t:$ # and	P:]G
t:$ # are	[G>N
t:$ # at	dFF=
t:$ # by	O:2Y
t:$ # cad	AFMd
t:$ # cash	@NNa
t:$ # come	fFN:
t:$ # cr	;KDe
t:$ # delinquent	aLO@
t:$ # deposit	VI<O
t:$ # done	aMN?
t:$ # due	;A<i
t:$ # for	G8>a
t:$ # from	cBO>
t:$ # gets	gEG:
t:$ # has	@B9g
t:$ # if	gJI9
t:$ # in	U8_F
t:$ # is	m@A9
t:$ # of	U<JT
t:$ # off	=1Im
t:$ # on	=-;k
t:$ # so	QL@X
t:$ # statement	>GOe
t:$ # that	ANMa
t:$ # through	RB8U
t:$ # till	AHHa
t:$ # to	gA8A
t:$ # was	Y4?Q
t:$ # will	NO>S
t:$ # within	D@@a
t:$ # you	:LGf
t:$ # your	@KNc
t:$ # ⏎	TB.Z
t:% # #	DDJf
t:% # %	LbN?
t:% off on	GEIa
t:% off your	BCOa
t:% penalty added	8DJi
t:. # #	=[AQ
t:. # .	W:AW
t:. # :	S78X
t:. # is	eQF9
t:. # jeevan	=DMe
t:. # month	KBOa
t:. # of	Z_L9
t:. # shall	:GIg
t:. # toward	5CXa
t:. # {x}	GDJa
t:. # ⏎	RZ*I
t:. $ #	b@EB
t:. : #	8HKm
t:. ab dem	BEKb
t:. box #	D?Ib
t:. can you	aa98
t:. could i	fMH;
t:. could you	^9MH
t:. cut off	aCDC
t:. das geld	M>IY
t:. end of	^=KZ
t:. expect it	5F@j
t:. if it	^@V0
t:. if we	J^Z6
t:. if you	Cd[1
t:. if you're	c=H>
t:. ihr vertrag	H0Ho
t:. it expir	JeH;
t:. it is	YK?Q
t:. it replac	ABHb
t:. it should	AJGa
t:. it will	6QDY
t:. it'll be	L9ZN
t:. last date	a]J8
t:. last day	a[C4
t:. lease term	J8Og
t:. let us	H5aJ
t:. merci de	fGE:
t:. next clean	@GCb
t:. no .	:^JF
t:. p .	EBKb
t:. pay at	gLH9
t:. pay by	dET/
t:. pay the	jNG7
t:. please do	d?H=
t:. please pay	hL?9
t:. please sign	@JJa
t:. please transfer	gA?<
t:. pringle born	IALb
t:. rate #	iAN7
t:. sie sind	D@Cb
t:. tell us	ECc>
t:. that make	>Q:[
t:. the $	7DCk
t:. the arrangement	>NNb
t:. the first	A@Fb
t:. the last	Ja[:
t:. the lease	>aLJ
t:. the new	8aCO
t:. the next	L8=_
t:. the other	gGE:
t:. the promotion	F:Ge
t:. the second	bON>
t:. there is	aJN?
t:. this section	H>Lb
t:. update your	H?D^
t:. use it	;b;N
t:. use them	DcA>
t:. verhoeven geboren	EABa
t:. we can	j=@9
t:. we have	QX^3
t:. we hold	_CX9
t:. we keep	_ZE8
t:. we must	d@BE
t:. we'd like	>G[R
t:. wir bitten	fIC;
t:. would you	gD<=
t:. you are	OU=N
t:. you have	ZYH=
t:. you may	7TA^
t:. you must	3lL4
t:. you need	W>ML
t:. you needn't	;ABf
t:. you owe	aF@A
t:. you said	lAK4
t:. you will	8UGY
t:. you'll have	4P?i
t:. you've been	MDIa
t:. your bill	@MMa
t:. your check	:EBh
t:. your cover	IiM6
t:. your is	<cIL
t:. your landlord	>BCf
t:. your next	8BBl
t:. your payment	iCC8
t:. {x} #	FhL8
t:. {x} ⏎	@>Nd
t:. £ #	]P?E
t:. ⏎ #	N6WS
t:. ⏎ a	<IEh
t:. ⏎ agm	=JEd
t:. ⏎ all	bFC@
t:. ⏎ am	=BEg
t:. ⏎ annual	EK@a
t:. ⏎ at	BLMa
t:. ⏎ balance	@KFb
t:. ⏎ bitte	B>g:
t:. ⏎ book	<FBj
t:. ⏎ by	Z^8I
t:. ⏎ call	B=?h
t:. ⏎ can	Y@_4
t:. ⏎ concert	FH=f
t:. ⏎ date	X,7_
t:. ⏎ dated	AG;e
t:. ⏎ de	[=DJ
t:. ⏎ die	G:7e
t:. ⏎ due	NF7Z
t:. ⏎ fait	CBAc
t:. ⏎ fee	@KLb
t:. ⏎ first	Q:;T
t:. ⏎ free	LFBc
t:. ⏎ from	9HLl
t:. ⏎ half	9LIi
t:. ⏎ het	<GIc
t:. ⏎ i	Y>@M
t:. ⏎ if	VTV>
t:. ⏎ in	WG?R
t:. ⏎ join	FKAc
t:. ⏎ kindly	^HZ9
t:. ⏎ la	FEDa
t:. ⏎ las	FEAb
t:. ⏎ last	99Dm
t:. ⏎ le	ZD;M
t:. ⏎ letter	FG@b
t:. ⏎ mail	F<:h
t:. ⏎ menu	@GZM
t:. ⏎ name	JL^@
t:. ⏎ new	JMEa
t:. ⏎ next	YU#O
t:. ⏎ no	CIDf
t:. ⏎ nomination	@GLa
t:. ⏎ office	@E7j
t:. ⏎ old	L=Lc
t:. ⏎ on	aaC?
t:. ⏎ open	HD<j
t:. ⏎ order	<FCh
t:. ⏎ our	Z?UF
t:. ⏎ pay	@AFd
t:. ⏎ payment	6MKj
t:. ⏎ period	M;Mg
t:. ⏎ send	VEb6
t:. ⏎ sie	]B?I
t:. ⏎ sign	A;9m
t:. ⏎ the	l,1M
t:. ⏎ this	^6AK
t:. ⏎ time	K@Da
t:. ⏎ to	B?k6
t:. ⏎ use	CGGb
t:. ⏎ vous	Q:^@
t:. ⏎ we	b.ND
t:. ⏎ we'll	X6YF
t:. ⏎ we're	=ICd
t:. ⏎ you	S"W[
t:. ⏎ your	3E/p
t:. ⏎ £	1JBp
t:: # #	1=5t
t:: # $	?KNd
t:: # %	I/;i
t:: # :	;13z
t:: # a	?[?M
t:: # am	LpU.
t:: # by	Z=<N
t:: # cashier	GIDd
t:: # days	^[D1
t:: # eur	b;CD
t:: # euro	]=?I
t:: # f	FFNb
t:: # first	=EMf
t:: # hrs	9]_=
t:: # lop	=IOc
t:: # month	WI;S
t:: # on	MX6K
t:: # order	@HMc
t:: # p	;XIS
t:: # pm	?^DK
t:: # to	V>JZ
t:: # uhr	D>Ai
t:: # x	kBL5
t:: # year	5eDB
t:: # €	["FP
t:: # ⏎	Y;AZ
t:: $ #	[U.G
t:: a ⏎	FFId
t:: andrea kropp	GBKc
t:: anx #	G;Me
t:: approv ⏎	;FGe
t:: b #	?MOa
t:: c #	:6Kp
t:: chf #	Q=EW
t:: cs #	GHIb
t:: de #	E>Fg
t:: from {x}	LlL3
t:: h .	A?:f
t:: invoice date	8LNh
t:: it can	<aBL
t:: john smith	GDKa
t:: m .	DaFA
t:: microsoft corporation	MANa
t:: o #	MANb
t:: our office	?EDd
t:: r #	EBEa
t:: ridzuan #	DGGc
t:: rs .	kIB8
t:: s $	cON=
t:: svp head	FFMa
t:: the first	mKL3
t:: you pay	gDG9
t:: {x} .	.2Vc
t:: {x} and	BDAc
t:: {x} date	jWF5
t:: {x} to	5T;T
t:: {x} {x}	/+>~
t:: £ #	P?HV
t:: € #	i)<>
t:: ⏎ #	lIH6
t:: ⏎ $	kKL5
t:: ⏎ date	8DLn
t:: ⏎ la	=cE@
t:: ⏎ le	@:Kj
t:: ⏎ su	?]BG
t:? account statement	M?Ma
t:? tell us	H@_I
t:a # abc	>XDL
t:a # zone	DFFe
t:a # ⏎	<=Hm
t:a $ #	T99X
t:a . brandt	T:AZ
t:a . {x}	DdK=
t:a . ⏎	:_DG
t:a c #	BJJb
t:a c xx	aEK@
t:a cheque for	3J@n
t:a late fee	kJL5
t:a m .	8Za>
t:a month .	FR>Z
t:a new deal	@aI@
t:a partir del	?BBf
t:a photo of	?@f:
t:a place in	@EbF
t:a vroom ⏎	CAKb
t:a week ahead	DGaD
t:a week ⏎	:@Fi
t:a year and	DaIB
t:a ⏎ clos	EJLa
t:ab # cd	D?Jc
t:ab # €	@:Ke
t:ab ⏎ gültig	JBKa
t:abc # {x}	:nC4
t:abonará ante del	;GFe
t:about {x} .	KHb?
t:abrechnungszeitraum {x} bis	FAGb
t:abschlag # €	F?G^
t:accident {x} used	GCDa
t:account # #	:?Lm
t:account # ⏎	<MNe
t:account : #	@DMf
t:account ending #	@LMa
t:account for :	GFIa
t:account for the	U@IS
t:account number :	>ILf
t:account number ⏎	aD:C
t:account of £	aOP@
t:account open {x}	=FEd
t:account statement ⏎	C9Il
t:account summary ⏎	?GLc
t:account up to	a@EO
t:acct # #	BILa
t:ach deposit $	=NOd
t:add it to	gGD9
t:added to your	T>BQ
t:addres : #	[8CQ
t:addres bill date	A@Ia
t:admission date :	AEKc
t:admission of guilt	aHFA
t:admit date :	>=Gh
t:admitt : {x}	FEHa
t:aeaf # ⏎	kGN5
t:again from {x}	FKBb
t:agreement come to	KbK>
t:agreement is made	DCIf
t:agreement you sign	Q@KU
t:am . ⏎	A9aW
t:am to #	@?]M
t:am {x} .	07Sa
t:am {x} und	FFNa
t:am {x} ⏎	9n98
t:am ⏎ expiration	LaEA
t:amende minorée #	_KL?
t:amount $ #	iS=7
t:amount : $	SaH@
t:amount due #	?G9c
t:amount due $	fH:?
t:amount due :	kG?9
t:amount due by	PI@U
t:amount due usd	OL@R
t:amount rs #	CBIa
t:amount to pay	aJM?
t:amount will be	;KJf
t:amount you owe	hDH7
t:amount £ #	2FIp
t:amount ⏎ {x}	AKOa
t:an empty by	aE@I
t:an end on	7[>N
t:and # on	9BLi
t:and come to	LbL>
t:and coverage information	MbF?
t:and credit $	cPN=
t:and end on	IaO>
t:and ends on	EbM@
t:and file your	BL?b
t:and has to	eNM<
t:and it will	CAGc
t:and let me	?NaF
t:and no later	iEC8
t:and open again	GKAd
t:and ought to	>@Df
t:and reopen on	DFIc
t:and return it	^JQ>
t:and send back	GLa?
t:and send it	>Fh9
t:and should be	W69a
t:and the first	hDK;
t:and the last	aXL7
t:and will be	7>Ko
t:and your return	FK@c
t:and {x} .	;@Oa
t:and {x} ⏎	@<8i
t:and £ #	mG<9
t:andheri east mumbai	I;Gg
t:andrea kropp ⏎	FCJa
t:annual general meet	@BZO
t:annual meet :	GMBc
t:annual statement ⏎	CCKa
t:ante del {x}	8GaN
t:any allergi by	>L_H
t:any branch by	aNED
t:any sunday to	DHCa
t:any time between	@JAc
t:any time up	e<N5
t:appointment with the	DE7j
t:approv $ #	;GIg
t:apt # ⏎	I?Le
t:are # days	fBG>
t:are invit to	IEBe
t:are moving !	EAGd
t:are not fit	JcL?
t:are not returnable	GGCb
t:are off to	CKDb
t:are over on	ZYJ=
t:are requir to	V^?A
t:are to be	5>Xe
t:are up on	JnD0
t:are £ #	ZC<O
t:arrangement to pay	>NNb
t:arriv on {x}	=aIM
t:arriv {x} #	K;Cg
t:arrive date :	EAIg
t:arrive à échéance	>XEO
t:as agre with	b@MA
t:as far as	AgG9
t:as you like	]VJ<
t:ask for a	Q?f4
t:ask us to	?HbB
t:ask you to	Z]97
t:asked for by	CFAa
t:at # %	_V>B
t:at # .	:4Ei
t:at # :	Ui;0
t:at # am	WP3N
t:at # on	/<@s
t:at # ⏎	G>Bh
t:at any branch	aNED
t:at close of	9^IJ
t:at least #	6a=a
t:at midnight on	/aFG
t:at noon on	aH3K
t:at number #	@QHV
t:at the christma	9IJg
t:at the counter	]PZ4
t:at the desk	N=8a
t:at the latest	c>2F
t:at the new	aGIB
t:at the office	?EYX
t:at the open	UB;S
t:at train on	DIDa
t:at your addres	C]?M
t:at your request	ADLc
t:at ⏎ #	6aEI
t:auf ihr konto	9B<h
t:aus . ⏎	@G^K
t:automatic top up	T<JS
t:autopay mandate for	:UK]
t:avant le {x}	GF@^
t:avi katz ⏎	IDLb
t:avis de contravention	AKLa
t:avise ante del	<Bd>
t:b # #	R?GZ
t:b # ⏎	@>Jk
t:b $ #	gHB;
t:b a #	EFIc
t:baby is due	7CT]
t:back . ⏎	=CBi
t:back of this	_D@D
t:back on your	N=<X
t:back to us	<DYO
t:back to you	.A=t
t:back to your	>DEd
t:balance # ⏎	F,Es
t:balance $ #	6B@n
t:balance : $	=EGd
t:balance due £	RL;P
t:balance £ #	M>VP
t:bank account by	7IDi
t:bank said no	eDE=
t:bank will be	^8a9
t:barcode on the	9ILg
t:based on your	K@Ka
t:bd # #	M=Nb
t:be able to	NZ7L
t:be asked for	X?a=
t:be at the	>DJd
t:be back on	CFEd
t:be back with	?FaL
t:be charg on	[=JL
t:be charg to	aWA:
t:be clos for	A8Ji
t:be clos on	?aII
t:be collect from	DFFc
t:be credit to	V;>S
t:be debit on	D7He
t:be done by	R4[L
t:be draft on	?LNb
t:be finish by	:/>q
t:be for twelve	H=Oc
t:be given to	UA^9
t:be grateful for	bKD?
t:be grateful to	aKGA
t:be hand in	WCa1
t:be heard on	HBKa
t:be in by	V7/X
t:be in our	mGA4
t:be in the	d?2J
t:be in your	6P9f
t:be includ in	3CLm
t:be lodg at	[[66
t:be lodg by	DBh9
t:be lodg with	a?S=
t:be off for	L@Jc
t:be on the	H>e9
t:be out by	<a<J
t:be out of	5T:a
t:be paid at	bJK?
t:be paid by	HL5a
t:be paid in	mGI2
t:be paid on	g-FA
t:be paid to	N?GY
t:be paid until	k7I7
t:be paid with	>MNc
t:be paid within	lFE6
t:be post to	>a8X
t:be receiv by	h@O4
t:be releas on	CEEc
t:be renew .	aQG=
t:be renew automatically	KBOa
t:be return by	EDbB
t:be return to	?KFb
t:be settl by	fEE<
t:be shut on	>CNb
t:be shut to	EBGd
t:be start from	EHGb
t:be taken by	9M]W
t:be taken off	dGT7
t:be used for	:RIV
t:be used until	FjE5
t:be used up	A[>O
t:be with me	aNFC
t:be with the	9>aR
t:be with us	c<:F
t:be with you	-8:x
t:been paid .	^@GF
t:been told to	RJ?R
t:before # pm	aHZ8
t:before the agm	a?TC
t:before then .	;AAf
t:before you leave	T^@A
t:before {x} .	/AJk
t:before {x} ⏎	Ma<I
t:begin : {x}	@9Ej
t:begin {x} .	[=_6
t:beginn balance $	@OPa
t:bei zahlung bis	cIL=
t:beschreibung fälligkeit teilzahlung	=BBb
t:between # and	@CHg
t:between {x} and	=??q
t:bien reçu votre	E>Gc
t:big day on	DG>f
t:bill : #	>DFj
t:bill date :	I4Bd
t:bill date {x}	i=C?
t:bill for your	BLOa
t:bill is ready	:DMf
t:bill is £	cEE?
t:bill no #	<H@n
t:bill no .	4DMl
t:bill of $	fFM:
t:bill of £	CMNa
t:bill period :	D5Lr
t:bill period {x}	UaH>
t:bill promptly .	aMH?
t:bill to make	9ILg
t:bill to your	mGO3
t:bill ⏎ for	GCMa
t:birth : {x}	L?Id
t:bis zu #	<@Ie
t:bis zum {x}	C?^J
t:bite # :	eJL<
t:bitte bis zum	a?S8
t:bitte überweisen sie	hHA<
t:bond matur on	>NXS
t:book by midnight	EEEd
t:book for {x}	_HY;
t:born {x} ⏎	96ZV
t:bought on {x}	HdJ<
t:bought {x} ⏎	Be>;
t:bring it on	8D^R
t:bring the account	dKF=
t:bristol bs #	>VKP
t:brought forward #	FLIa
t:bs # #	>VKP
t:buchen wir am	bIN>
t:busines check $	ALNb
t:buy now pay	@@Kc
t:by # :	aCID
t:by # am	6Rh:
t:by # pm	Z3]:
t:by bank transfer	<@Cf
t:by card on	A@Me
t:by card {x}	AIIa
t:by close of	Z9DM
t:by direct debit	KF<Z
t:by friday {x}	:B@k
t:by half term	aG>L
t:by midnight on	cMO=
t:by noon on	>aJO
t:by the council	EBEa
t:by the parti	AHIa
t:by the registry	SJ<W
t:by us until	AC=b
t:by you on	rB@/
t:by you ⏎	b:EC
t:by {x} .	"FRq
t:by {x} ;	S@3[
t:by {x} ?	9MAi
t:by {x} and	P=NT
t:by {x} please	:HEh
t:by {x} so	8JGh
t:by {x} ⏎	#I?y
t:by £ #	=EIg
t:by ⏎ $	gMM9
t:c # #	[1CK
t:c # ⏎	FDHa
t:c xx #	aEK@
t:ca # #	@RLR
t:cad account :	CJNa
t:came in on	2FIn
t:can be collect	>H?g
t:can be exercis	?ENe
t:can be paid	j9J8
t:can be put	8[]A
t:can be seen	BFBa
t:can be used	-V6a
t:can hold it	gIA9
t:can i have	gJC:
t:can spend it	=Vg4
t:can still be	=MVN
t:can't make it	T>W<
t:cannot pay this	aMH?
t:card again on	^<GJ
t:card in three	AGOa
t:card on file	bDL@
t:card on {x}	?[;V
t:card valid until	MeM;
t:card will be	g;J>
t:card you paid	CBJa
t:card £ #	:LBc
t:cargará en su	a>EH
t:carol by candlelight	E@=g
t:cash inv no	GHNa
t:cash or card	]A<O
t:cash ⏎ receipt	DGHa
t:cease to be	<kD5
t:cease to have	GaCE
t:certificate for your	EbH?
t:certificate is in	LcL<
t:certify that the	=YET
t:charg # ⏎	eFB=
t:charg $ #	fGE<
t:charg and credit	cPN=
t:charg due by	dON<
t:charg for the	:GJc
t:charge $ #	aMFC
t:charge . ⏎	<<Dj
t:charge of #	[?CO
t:check $ #	:INh
t:check by {x}	eJJ;
t:check in {x}	H=Le
t:check out room	DGHc
t:check up is	87fD
t:check will be	9BGi
t:cheque account on	aLO@
t:cheque for £	AMJa
t:cheque no .	>FMf
t:chf # ⏎	W?DP
t:chief executive officer	FFKa
t:claim : #	D?Jg
t:clear by {x}	;HMg
t:client # #	W=LS
t:clos : #	@DBo
t:clos balance on	:JOh
t:clos from {x}	JCDf
t:clos on {x}	>FaI
t:clos the book	hF@9
t:close of busines	QQ>P
t:coburg vic #	=IOe
t:collect it by	5Ca[
t:collection plann for	;LKe
t:com triddel #	bJC@
t:come down on	==Mg
t:come in on	:HIg
t:come off on	:aHR
t:come off the	6l>8
t:come off your	a7AG
t:come out of	c?I@
t:come out on	]K?F
t:come to a	6]8M
t:come to an	>QBV
t:come to its	5]8J
t:come to £	4LJk
t:commenc on {x}	CdM<
t:commenc {x} ending	IeO;
t:confirm that the	;JFc
t:connection # is	]@LG
t:content will be	@LNa
t:contract end date	>aIB
t:contract for your	@hJ8
t:contract with the	DBKa
t:contract ⏎ due	d<@@
t:corporation ⏎ service	MANa
t:cost $ #	:[Ea
t:cost £ #	[6<M
t:could i have	fLG;
t:coupon so that	fIG9
t:cover start :	K:Kh
t:cover you until	D9Gh
t:coverage information section	MbF?
t:credit note #	;KKd
t:credit to the	gDB;
t:credit to your	9GJi
t:crouch {x} mrs	I?Lf
t:cs # date	ADIc
t:cs # ⏎	?BCl
t:current charg due	dON<
t:current month :	@DMf
t:customer bill for	BLOa
t:customer name :	KANb
t:customer no .	a>LE
t:d # b	G:Gf
t:d # shall	H>Lb
t:d # ⏎	=KF[
t:d . pringle	IALb
t:d o b	B9Hj
t:dagteken {x} ⏎	EHIb
t:date : {x}	JP?U
t:date : ⏎	6aGK
t:date amount ⏎	lJH4
t:date and time	FIHa
t:date description amount	ALMa
t:date due :	yFB'
t:date expiration #	CeA;
t:date filed :	CCEc
t:date for payment	iDI6
t:date issu :	HDMa
t:date limite de	aCIB
t:date of birth	C7Es
t:date of commencement	B4Jm
t:date of examination	FCGd
t:date of expiration	@NCW
t:date of expiry	8~A"
t:date of hire	FCLd
t:date of issue	X<;[
t:date of loss	GELa
t:date of maturity	5XFO
t:date of offence	ADMd
t:date of registration	<1Ls
t:date of service	@7Jq
t:date of statement	BILb
t:date of this	8aAG
t:date of your	=CEh
t:date s :	9ZEL
t:date time :	DLNa
t:date without fine	aJM?
t:date {x} to	FEOb
t:date {x} ⏎	fOC>
t:date ⏎ {x}	faN1
t:dated as of	HCJc
t:dated chequ for	bOV:
t:dated {x} .	C=Ch
t:datum eerste toelat	GBDb
t:day . ⏎	X@TH
t:day for payment	J;>^
t:day for the	aF<H
t:day in the	DCJc
t:day new day	BF;g
t:day of travel	>aGE
t:day up to	W@AV
t:day with us	;G9d
t:day work :	H4Gm
t:day {x} ⏎	?57p
t:day ⏎ fri	HM=c
t:days . ⏎	]VV:
t:days : #	;XKR
t:days of grace	bIC7
t:dc # aeaf	nFK2
t:de # %	V7HX
t:de # €	L)/_
t:de $ #	k=I7
t:de cargo :	PB@U
t:de facturación :	@EFd
t:de nacimiento :	=?:l
t:de nous faire	dGC?
t:de pago :	d8:D
t:de validité :	<g<<
t:de wit ⏎	=H?^
t:dear customer bill	BLOa
t:dear customer your	=aKH
t:dear customer ⏎	EFLa
t:dear julie parfitt	I?Mc
t:dear parent and	CHb@
t:debit of £	;LNe
t:declaration effective {x}	McL<
t:declaration ⏎ your	M@Ma
t:decorrenza {x} ⏎	DFIa
t:deduct from your	pEM0
t:del # al	4EaD
t:del {x} .	9@9k
t:del {x} al	[<6N
t:den eingang ihrer	K<Jd
t:depart date :	HDLa
t:deposit of #	3CAo
t:deposit £ #	eKH=
t:der betrag bis	aID@
t:der klasse #	?9]Q
t:dermot ⏎ lovely	JJe;
t:des ecol date	gJK9
t:die hauptuntersuchung ist	;c@A
t:die zeit vom	MBNa
t:direct debit .	GGFa
t:direct debit of	7KMi
t:direct debit on	HL@[
t:discharge date :	9?Ej
t:dividend of #	7KGj
t:do not have	6>Bj
t:do so before	[BQ?
t:dob : {x}	GbJ?
t:dob {x} ⏎	;L8b
t:doc no .	BDJe
t:don't have to	9>Bj
t:down for the	[UF?
t:draw is on	>D]L
t:drop off your	AaLD
t:du {x} ⏎	a];8
t:due # ⏎	B@<d
t:due $ #	h=6?
t:due back by	=MCa
t:due by {x}	7ADk
t:due date :	i(Y2
t:due date of	7EBk
t:due date total	3NLm
t:due date {x}	C-^]
t:due for renewal	:^@I
t:due in your	3F?n
t:due no later	Ea:S
t:due on or	>G?e
t:due on {x}	ZG^>
t:due to be	<7;m
t:due to end	IaMB
t:due to you	+<7v
t:due {x} #	8IGg
t:due {x} $	9ONg
t:due {x} .	/CBq
t:due {x} delinquent	>MNb
t:due £ #	GC9a
t:e . until	4VJb
t:e f .	X9CV
t:each . ⏎	dGE=
t:ee ee ee	@EGd
t:eerste toelat :	GBDb
t:effective : {x}	LaEA
t:effective date :	6FCe
t:effective {x} to	KoJ1
t:effective {x} ⏎	Cf;;
t:ein . ⏎	@IFe
t:eingang ihrer kündigung	K<Jd
t:el recibo de	D?Db
t:el {x} .	:;Dh
t:el {x} y	T<AV
t:el {x} ⏎	Z<:P
t:electoral roll :	GBAe
t:employee . this	H>Lb
t:employee name :	I@Nc
t:en la cuenta	ZH?M
t:en su cuenta	U?BP
t:enclos coupon so	aKI?
t:end date :	6_FD
t:end of january	hCJ9
t:end of the	c*HS
t:end on {x}	9f@@
t:endet somit am	3a>L
t:ending # is	CcN?
t:ending # on	Z3IO
t:ending # ⏎	KbN?
t:ending at midnight	DgM9
t:ends at #	?b;E
t:ends on {x}	]?<M
t:ends {x} ⏎	a:IN
t:entre le {x}	@C[L
t:entro il {x}	U99a
t:epotnt expiry #	96Dn
t:est valable jusqu'au	HaG@
t:eur . ⏎	^>DF
t:eur fällig am	=FHd
t:euro . ⏎	J;OZ
t:expect it in	<FCe
t:expir end of	HaN?
t:expir on {x}	G9Mf
t:expiration date :	=jD7
t:expiration date d'expiration	ADCa
t:expiry date :	@pG0
t:f # ⏎	EFMc
t:f . judge	C@Id
t:facturación : del	CJIa
t:factuur # #	<BGg
t:fahrzeug : kombi	@S;S
t:fake com triddel	bJC@
t:fall away on	5^LP
t:fall due on	l:A8
t:fall to be	aZH8
t:fecha de cargo	UA>P
t:fecha de emisión	?A>c
t:fecha de la	:FIg
t:fecha de nacimiento	<>9m
t:fee must be	gFA9
t:fee of #	_@BF
t:fee r #	9VL^
t:fees are payable	cMM<
t:fees £ #	hMI8
t:fees ⏎ effective	IFKa
t:fiesta first register	K?Mc
t:file form #	UC=P
t:file your return	:DWR
t:filing statu d	K>Nc
t:fill in the	FJd<
t:final date for	]B[9
t:finanzreport nr .	CCLd
t:fine $ #	BIHa
t:finish on {x}	k6L:
t:fire station on	A:@i
t:first aid certificate	@d>=
t:first aid course	DEKa
t:first check cover	@CMb
t:first dose given	GJ@_
t:first half $	eON;
t:first payment on	dNL;
t:first time on	Y=JS
t:first £ #	I@MZ
t:five year .	AcB?
t:food hygiene certificate	IaJA
t:for # #	__M9
t:for # .	aAT@
t:for # days	+P@c
t:for # month	3[EZ
t:for # on	:BaF
t:for # to	cD>B
t:for # ⏎	?<Fg
t:for $ #	58:t
t:for a free	?;Ij
t:for a new	CB>f
t:for a review	9Cj7
t:for a year	CeG<
t:for another year	C:Ej
t:for detail about	MbF?
t:for good on	aG:H
t:for it .	:GZZ
t:for it by	GD6a
t:for it on	cBD@
t:for jury service	MCBd
t:for level pay	cHA>
t:for one year	:eHA
t:for payment :	g>?A
t:for renewal on	:]@I
t:for six month	>ZCT
t:for the first	P9ZN
t:for the month	DEGa
t:for the new	>EaN
t:for the period	4G?d
t:for the price	@2Cp
t:for the season	MB@a
t:for the tax	=FLe
t:for the time	>bHE
t:for the winter	@AIc
t:for the year	KK4Z
t:for three year	4dBK
t:for twelve month	KbK>
t:for two year	8pB2
t:for which you	>bHC
t:for year #	B?Me
t:for you .	;CAg
t:for you ?	<WRE
t:for you on	6=bM
t:for you to	Y:YG
t:for you until	_^Y(
t:for you ⏎	=E]I
t:for your favourite	=I@]
t:for your flat	Z_K6
t:for your house	?UGP
t:for {x} and	bCN?
t:for {x} to	;>YS
t:for £ #	1+Op
t:ford fiesta first	K?Mc
t:form # by	UC=P
t:form # interest	UC=P
t:frai de #	6JHj
t:free # gb	9o<2
t:free of charge	B;ZR
t:fri {x} .	?JN_
t:fri {x} mon	DG>f
t:friday {x} .	9A>j
t:friday {x} monday	GHEa
t:friend of the	7[?L
t:from # :	=L>[
t:from # am	7;Ii
t:from # pm	>@UX
t:from # to	<Af@
t:from $ #	33Cs
t:from last year	@M]F
t:from r #	<ECh
t:from the date	9^MI
t:from us on	a<GF
t:from us through	@VFR
t:from you by	oN^"
t:from you on	_;GE
t:from your account	c>GA
t:from your bank	cOF;
t:from your card	_5IJ
t:from {x} #	Gq:/
t:from {x} .	aBJE
t:from {x} and	=a<M
t:from {x} finish	ABHe
t:from {x} so	aAGH
t:from {x} till	F:Mh
t:from {x} to	CaJE
t:from {x} until	7NYO
t:from {x} ⏎	Za%?
t:from £ #	+W?]
t:full . ⏎	?NMc
t:full amount by	aKIA
t:gas safety check	I9Hj
t:geb . {x}	GHGc
t:gender : male	IGJa
t:gesamt # €	dJL=
t:get $ #	:AHe
t:get it to	[@R>
t:get one free	G:Hf
t:get to us	TEU>
t:get £ #	[G@K
t:give again from	CJCd
t:go off on	b?LA
t:go out on	K9<^
t:go to your	:BAk
t:goes back to	?FCd
t:goes on until	9VET
t:goes out on	f-IA
t:goes up by	?INd
t:goes up to	?QNX
t:good for #	<;Jf
t:good sold are	FC@f
t:good up to	5V?T
t:grade # ⏎	?G^G
t:grant for the	JdM=
t:grant to you	FcL>
t:grant up to	@XJM
t:grant {x} ⏎	HaIA
t:gst $ #	@CNb
t:guarante up to	=aMF
t:guarantee on your	=qG/
t:guten tag frau	E1Fl
t:guthaben # €	8BHg
t:guthaben von #	4FJk
t:gültig vom {x}	HaIB
t:h # m	CBLe
t:h # ⏎	<?aL
t:half of the	X<4T
t:half price .	F?Jb
t:half price on	=AHe
t:hall on {x}	VH@W
t:hand over {x}	AD<d
t:has been extend	AcD?
t:has been receiv	cC7E
t:has been told	:EUa
t:has been withdrawn	GCIa
t:has not been	lBD3
t:has promis us	9GBe
t:has to be	oBa"
t:has to pay	8EGg
t:hasta el {x}	P<D[
t:have been due	?LGb
t:have effect on	FbBC
t:have it by	@/S^
t:have left the	=f;>
t:have not been	?FLd
t:have the #	A<Ae
t:have the money	ED>a
t:have to be	RcM6
t:have to pay	a24R
t:have your #	a>?O
t:have your check	jGC6
t:have your cheque	aH@C
t:have your payment	fIK<
t:have £ #	8HAg
t:head of strategy	FFMa
t:health form to	DJa>
t:health ⏎ on	HEGa
t:hear from us	a;?H
t:hear from you	;5cP
t:heard from you	5h@=
t:hello dermot ⏎	JJe;
t:het openstaande bedrag	SE@U
t:hiermit bestätigen wir	K@Ia
t:hire £ #	aFHA
t:ho # #	JaLD
t:hold it until	R7TT
t:hold with us	DdH<
t:holder : you	HfJ:
t:house ⏎ the	_@CE
t:höhe von #	LD?Z
t:i do my	aGEC
t:i e .	_VB8
t:i got your	BC=c
t:i have it	aNK@
t:i owe you	:KKe
t:i'd like it	h@><
t:id # #	>^NH
t:id # ⏎	[A>M
t:id : #	CCKh
t:id : de	E>Fg
t:if it could	hA>;
t:if it is	c[D6
t:if the £	pMF/
t:if this is	gHF9
t:if this isn't	TE=R
t:if we don't	6Y^E
t:if we haven't	V^7A
t:if we receive	cNM=
t:if you book	7B:n
t:if you can't	=<l:
t:if you cannot	aMH?
t:if you do	H:YT
t:if you haven't	<ZNO
t:if you order	>6:m
t:if you pay	iGC6
t:if you ring	AMGa
t:if you sign	EF@c
t:if you think	GFc=
t:if you want	;cN>
t:if you'd rather	W^C9
t:if you're out	eC=A
t:if £ #	T:>U
t:ihnen # €	3GKj
t:ihr guthaben von	@HLa
t:ihrer kündigung vom	K<Jd
t:il tuo abbonamento	<[8N
t:il {x} ⏎	O7<_
t:important payment and	MbF?
t:in # days	TZH@
t:in . ⏎	dFAA
t:in a #	DEFf
t:in advance ⏎	f>G>
t:in an empty	aE@I
t:in by the	bGB@
t:in by {x}	L>8a
t:in force until	DW@M
t:in force up	@LAZ
t:in from #	E?f>
t:in full by	lBB9
t:in full on	GAHc
t:in höhe von	V?=R
t:in one go	g>>>
t:in order until	@d<>
t:in our account	_MN@
t:in our client	aON@
t:in respect of	@]MJ
t:in the ballot	@IK]
t:in the envelope	WKZ?
t:in the hall	IF<h
t:in the hut	cGB@
t:in the last	Y9EQ
t:in the library	JN?c
t:in the mail	8E<j
t:in the post	8D?j
t:in the shop	_:QN
t:in the tin	]LW8
t:in the uk	LM<e
t:in the week	9I=l
t:in three lump	AGOa
t:in time we	8ILi
t:in use until	H;Ae
t:in writ by	2^JO
t:in your account	(??y
t:in your bank	':6|
t:in your case	SS?L
t:in your name	Bla1
t:in your road	N@Na
t:in {x} ⏎	>2<m
t:inc . ⏎	BGJd
t:information as of	C?Lb
t:information section for	MbF?
t:information ⏎ effective	KaKB
t:installment $ #	bAJB
t:instalment # of	T@EO
t:instalment will be	;FFg
t:instead of {x}	S=JY
t:insur . ⏎	FGKa
t:interest # %	_TK;
t:interest certificate for	I8Kh
t:interest rate #	Y_N;
t:interest rate on	9QLW
t:interest ⏎ file	UC=P
t:into your account	/A[b
t:into your bank	?LGa
t:inv # ⏎	[E<I
t:inv no :	DDHb
t:invoice # #	9KEj
t:invoice # due	6KAl
t:invoice # ⏎	9?8m
t:invoice : #	?IKc
t:invoice date :	^>;F
t:invoice date {x}	eLH<
t:invoice no :	+IJw
t:invoice number #	m?J4
t:invoice number :	aELA
t:invoice ⏎ date	ADIc
t:ip # server	@IMa
t:is # .	]F7K
t:is $ #	H/3e
t:is about to	EdG=
t:is back from	DJBf
t:is book for	P10d
t:is clear by	fCF;
t:is clos on	7:7o
t:is coming to	>PBZ
t:is done on	<aBH
t:is due .	@Za9
t:is due at	]G=G
t:is due back	9D[L
t:is due by	A[X5
t:is due on	J*eM
t:is due to	2e8N
t:is effective from	G:Mg
t:is enclos .	Y?J]
t:is expir on	JcO<
t:is fixed for	FIHa
t:is for a	EeG;
t:is for one	=cJB
t:is for the	>XJS
t:is free for	;;8l
t:is geldig tot	BU@O
t:is going to	=PKZ
t:is good for	?rF0
t:is grant up	@XJM
t:is here .	V>VI
t:is in force	>X?O
t:is need before	X;JU
t:is not a	??8i
t:is noth to	>KJd
t:is now clos	8H?j
t:is now due	dJJ@
t:is now on	>JMa
t:is on its	:D@h
t:is on {x}	C<RZ
t:is open until	?D^L
t:is over on	E[=J
t:is owed to	aEDC
t:is paid by	l=L7
t:is paid up	DcK=
t:is payable to	cGJ@
t:is ready .	GDc;
t:is spent on	_WF7
t:is still unpaid	cEI>
t:is to be	~-.)
t:is to say	aTG@
t:is up on	"j6C
t:is valid only	>R@T
t:is valid till	=gM:
t:is your to	X]B=
t:is your until	AhJ9
t:is {x} .	9FGc
t:is {x} and	aG?C
t:is £ #	m669
t:isn't here by	aGCD
t:issu {x} expiry	N>Ob
t:issu {x} ⏎	eS8?
t:issue date :	@?Li
t:issue date de	>?Dc
t:issue date {x}	]WE@
t:issue {x} ⏎	W]A?
t:ist am {x}	9XAX
t:ist bis zum	GO^@
t:it . ⏎	H9:d
t:it arriv by	aJV@
t:it at the	aLDD
t:it before we	cAA@
t:it by {x}	9GAj
t:it can be	2i6G
t:it could be	hA>;
t:it ends on	IbL9
t:it expir on	JeH;
t:it finish on	F6Ji
t:it has to	NN9[
t:it in an	aE@I
t:it in the	TBX;
t:it in your	3AAm
t:it into your	>LHb
t:it must be	[8CP
t:it no later	_9T9
t:it now runs	@EK^
t:it on or	WI8P
t:it on {x}	:_:S
t:it reach us	nH:8
t:it replac the	ABHb
t:it should arrive	@IGa
t:it should be	@IHb
t:it stop on	0[IR
t:it to me	iE6<
t:it to the	B=Oc
t:it to us	K=f1
t:it to your	K=H[
t:it up by	k<9@
t:it was due	3HFm
t:it will be	.N;b
t:it'll be in	8C>j
t:its close on	>M?W
t:its end on	FaKB
t:its money on	;HKg
t:its term on	BeM:
t:its way and	BJLa
t:jahresbeitrag von #	cJL=
t:john smith ⏎	:AHj
t:julie parfitt ⏎	I?Mc
t:jury service on	LCLa
t:just a nudge	HfE<
t:k # ⏎	BHBc
t:katz ⏎ date	IDLb
t:kaution von #	Y@IL
t:kindly let us	jD9?
t:kindly make payment	aLIC
t:kl # ⏎	@aCD
t:krijgt € #	;FBf
t:ksh # .	G<@d
t:ksh # {x}	cGL=
t:ksh # ⏎	^67P
t:kundennummer # #	;Q>T
t:kyle renshaw born	FEGd
t:können sie bis	>ZZ;
t:l # #	IELa
t:l mrs d	JDNa
t:la junta del	CGJa
t:la période du	AHKc
t:la sua patente	I2In
t:la tua disdetta	@B=d
t:landlord has until	BBDb
t:lane mountain view	H8Nh
t:last bill $	=MOa
t:last date :	[>KH
t:last date for	hZG3
t:last date without	dIL<
t:last day :	2RBX
t:last day is	;jL7
t:last day of	"e5K
t:last day with	?7Cj
t:last day work	H4Gm
t:last look at	HAKa
t:last pay increase	<IMd
t:last payment receiv	?NOa
t:last service :	=Y?M
t:last time on	VZI?
t:last work day	;dCF
t:late fee of	aFKB
t:later than the	bLD?
t:later than {x}	@AT^
t:lawn care ⏎	7CHh
t:lease : {x}	G9Ki
t:lease expir on	MdO<
t:lease is up	?OJT
t:lease on the	=aKH
t:lease shall be	H=Oc
t:lease shall commence	J8Oi
t:lease term is	=cJB
t:lease term ⏎	H7Li
t:leav us on	7:<m
t:leav your account	tBJ)
t:leav your bank	eCY3
t:leave canada by	=c@?
t:leave canada on	T^@A
t:leave it in	cD:C
t:leave to remain	DcC?
t:left # ⏎	@f@:
t:left . it	DaL@
t:left . ⏎	?G?a
t:left : #	HcK:
t:let me have	NJ]>
t:let me know	>?eJ
t:let the office	BAaB
t:let us have	g4P&
t:let us know	4aDS
t:level pay at	cHA>
t:levy $ #	bJL?
t:lic : anx	G;Me
t:licence for the	@MJW
t:licence for your	GcK=
t:licence valid from	M<Nb
t:licence you hold	FaM?
t:limite de paiement	aCIB
t:list . ⏎	:??i
t:loan # #	cHL?
t:loan a c	fGM9
t:loan number :	DIMa
t:loan xx #	DBJb
t:lodg with the	I?VW
t:look at the	@?>i
t:look at your	;E=n
t:look for it	PB;Y
t:look out for	J;5a
t:loopt af op	BaEA
t:lop days :	=IOc
t:lot # {x}	ABMd
t:lovely you're in	JJe;
t:m # ⏎	TA@V
t:m . on	V[E@
t:m . verhoeven	EABa
t:m . ⏎	?Ah9
t:mail no later	@HEc
t:mandate for cineplay	:UK]
t:manufacturer's guarantee on	LaN?
t:marble coat cookware	@:Bh
t:march ⏎ #	@IMd
t:martha quilt example	?HG^
t:masern mump röteln	HEHa
t:me by {x}	7FAj
t:me have it	IKa?
t:me know by	>?eJ
t:member # #	G@Ic
t:member since {x}	GbI?
t:merci de nous	W<[8
t:meter read {x}	aLHD
t:mevrouw de wit	F6Ii
t:microsoft corporation ⏎	MANa
t:mid term {x}	D@Hf
t:minimum payment $	<LLf
t:minimum payment £	bMDA
t:minimum term is	FhO8
t:minorée # €	_KL?
t:minut of the	DKHa
t:mise en circulation	ADFc
t:mois de décembre	CABe
t:mon {x} ⏎	FIBb
t:monday {x} .	;DAi
t:money in by	aKEA
t:monsieur ⏎ la	HCKa
t:month $ #	cFIC
t:month . ⏎	L1?f
t:month commenc on	9XKO
t:month commenc {x}	FgN8
t:month contract ⏎	d<@@
t:month this policy	KBOa
t:month will be	9JOg
t:month ⏎ from	eIH<
t:monthly amount $	bJN?
t:monthly service fee	9EMk
t:mr b .	=CFg
t:mrn : #	I>Gd
t:mrs f .	IDKa
t:ms r .	JALa
t:mump röteln #	HEHb
t:must arrive by	O?f3
t:must ask you	O_A=
t:must be done	W?WH
t:must be in	pC?0
t:must be lodg	?Za5
t:must be paid	d27D
t:must be postmark	cHI?
t:must be receiv	_7TB
t:must be renew	F_I@
t:must be replac	@dE<
t:must be with	E8I_
t:must have left	9i5A
t:must have the	^JZ3
t:must have your	XE]8
t:must leave canada	=c@?
t:must not arrive	@SIQ
t:must reach the	B8[P
t:must reach us	Z=U;
t:must tell us	Ee>D
t:n # #	8FFb
t:n # ⏎	Z]8?
t:nachzahlung # €	M??Y
t:name : microsoft	MANa
t:need . ⏎	M?Mc
t:need it by	hI><
t:need to be	BhR0
t:need to pay	N>AZ
t:net # .	kH;9
t:net # ⏎	j;5=
t:net pay #	;HLf
t:new amount will	?LNb
t:new balance #	S@L[
t:new day ⏎	GK=c
t:new lease :	KCKa
t:new rate #	J@Oa
t:new rate will	>KMd
t:new year's day	V:[H
t:new york ny	gLG:
t:next bill around	CDKc
t:next bill date	X_D:
t:next meter read	CJAe
t:next schedul read	;>Ci
t:next service due	=UGW
t:night from £	DJJa
t:no # #	>CHg
t:no . #	Nd0C
t:no . :	7EJp
t:no : #	8;Do
t:no : cs	HJJa
t:no charge .	D;Ef
t:no earlier than	>Z:Y
t:no good after	@ZHL
t:no join fee	?C@f
t:no longer be	=RDT
t:noch bis zum	FcF;
t:not a bill	DCCa
t:not arrive after	@SIQ
t:not be renew	AbL?
t:not fit for	JcL?
t:not have to	6>Bj
t:not paid for	lEL5
t:noth to pay	1C?p
t:notice . ⏎	H;9f
t:notice date :	HCLa
t:notice given :	B7Hj
t:notice no .	J=Lf
t:nous faire parvenir	fF@>
t:now $ #	@HaD
t:now clos .	8H?j
t:now due on	aKLB
t:now £ #	R]L@
t:nr . #	/]AP
t:number # #	aYA=
t:number # dc	kGN5
t:number # deposit	>GOe
t:number $ #	lNM3
t:number : #	W@BT
t:number : ⏎	=ANh
t:number will be	AIEa
t:number ⏎ #	@GCd
t:number ⏎ page	ALMa
t:nummer valt rond	?]=J
t:nur # €	;9@g
t:nur noch bis	>S<W
t:ny # #	aNO@
t:o # #	b7BG
t:o . box	D?Ib
t:o b .	B9Hj
t:of # %	TF?W
t:of # :	W7ER
t:of # euro	^??G
t:of # is	V7IT
t:of # ksh	cGN=
t:of # must	GF@]
t:of # on	[<MN
t:of # per	cLL>
t:of # was	;INf
t:of # will	M:H]
t:of # ⏎	mI/;
t:of $ #	VG7O
t:of birth :	H;Hl
t:of date on	DiL7
t:of each month	H?J]
t:of employee .	H>Lb
t:of employment :	GCKb
t:of examination :	JEIa
t:of expiration date	ADCa
t:of expiry :	LaM?
t:of expiry date	@k@4
t:of expiry ⏎	:l;4
t:of grace are	h6G<
t:of issue :	;KI_
t:of issue date	>?Dc
t:of issue {x}	Z^@=
t:of it by	YBY=
t:of ksh #	I:Eb
t:of registration :	HFOa
t:of registration {x}	J=Nd
t:of rs #	QJ@T
t:of rs .	W<a?
t:of service :	IcI=
t:of the month	_I@G
t:of the parti	>HId
t:of the season	:II]
t:of the wedd	R@GS
t:of this bill	9ILg
t:of this lease	H=Oc
t:of usd #	U:DR
t:of your account	hFL9
t:of your passport	IX]<
t:of {x} #	GENa
t:of {x} .	I=G^
t:of {x} to	GgM:
t:of £ #	P,8a
t:of € #	BL8a
t:off . ⏎	CN@b
t:off to the	CKDb
t:off when you	ECNa
t:off your card	M6@a
t:off your cheque	aLO@
t:office not later	aBW9
t:office of the	:A;g
t:ohne abzug bis	aEFB
t:old lease :	H;Nh
t:on . ⏎	BFFe
t:on : {x}	PH8[
t:on account £	bLG?
t:on file :	;HH^
t:on its way	OC@Z
t:on medical equipment	EGcA
t:on new year's	V:[H
t:on or about	<?=n
t:on or after	2MBn
t:on or before	]OM@
t:on the #	H@UW
t:on the back	aB=D
t:on the first	l>?8
t:on the last	-QGj
t:on the night	AEFd
t:on the van	T;]F
t:on the {x}	P>G[
t:on to it	9>[Q
t:on tuesday {x}	>EaO
t:on us .	?EEb
t:on your account	3f>U
t:on your card	5Y3d
t:on {x} !	@AbH
t:on {x} #	B?;f
t:on {x} :	IW?Q
t:on {x} ;	K7QT
t:on {x} and	RM2V
t:on {x} for	]?=O
t:on {x} is	FGBa
t:on {x} or	CFIa
t:on {x} so	Z[4?
t:on {x} the	@HKc
t:on {x} will	HECa
t:on {x} with	>KNd
t:on {x} ⏎	T]L<
t:on ⏎ #	1QHZ
t:one cheque by	aNM?
t:one go by	kNE7
t:one in your	>_BM
t:one way ⏎	FCKa
t:one weekend :	BGBb
t:one year start	=cJB
t:only if the	b[D5
t:only up to	=N?X
t:op {x} .	[DY>
t:open at #	?HQa
t:open balance #	@KKd
t:open date :	CFHf
t:open from {x}	[5^F
t:open late on	4E_N
t:open until #	>=Bf
t:or before the	fGH9
t:or before {x}	T>8X
t:or the barcode	@NNa
t:or this form	BL?b
t:order # :	CNFa
t:order you set	U@FR
t:original hire date	ABIc
t:other £ #	eJI=
t:our account by	kGH4
t:our client account	aON@
t:our office by	HaO2
t:our record show	VZ[:
t:our term are	eLM<
t:our £ #	T;NQ
t:out for it	6E>j
t:out for the	T@HU
t:out of date	?oE2
t:out of the	0Qm5
t:out of your	c,IF
t:out on {x}	aCR<
t:outside your door	EU<P
t:over # month	@OOa
t:over # s	:GBi
t:over to us	PA=Z
t:owe $ #	aCEG
t:owe you £	7HKj
t:owe ⏎ service	?XEM
t:owed to you	AJIa
t:owing $ #	hOL8
t:oyo # resort	CGGb
t:p o .	D?Ib
t:paga hasta el	e=?=
t:page # of	Q%>b
t:paid $ #	(H?t
t:paid . ⏎	a:CB
t:paid by card	-5Cv
t:paid by the	2DDp
t:paid by you	fGM9
t:paid by {x}	IY<O
t:paid days :	=IOc
t:paid for #	DKNa
t:paid for .	>BJc
t:paid into your	=HLc
t:paid on or	fFD>
t:paid on {x}	AGGb
t:paid to the	hJE7
t:paid to you	/5Gu
t:paid to your	?GJc
t:paid up by	hBG8
t:paid up to	>fF<
t:paid with thank	DIEa
t:paid £ #	7>Im
t:paid € #	=MNd
t:paid ⏎ #	aCG@
t:painter start on	BB>e
t:part and labour	=]BL
t:part £ #	eNO;
t:pass {x} #	G6Ig
t:past due after	eAJ?
t:patient id :	FEMb
t:patrick's day clos	DIGa
t:pax s ⏎	IJJa
t:pay # ⏎	@ILa
t:pay $ #	aB>K
t:pay at sdge	cHA>
t:pay at the	nL=5
t:pay by :	cLK=
t:pay by {x}	6IdR
t:pay by ⏎	gMM9
t:pay date :	=IOc
t:pay it by	dIG>
t:pay no later	iJI8
t:pay online before	gJI9
t:pay online by	bOL?
t:pay period {x}	=FNf
t:pay the claimant	jLH5
t:pay this amount	fEC;
t:pay this bill	aMH?
t:pay this by	cML<
t:pay you #	9LLg
t:pay you the	1KKo
t:pay £ #	a98L
t:payable $ #	Y@:O
t:payable by you	oLI1
t:payable by {x}	9MKe
t:payable in advance	cLF@
t:payable in full	jJL5
t:payable on or	WA@O
t:payable to the	T@CR
t:payable to you	.=Cs
t:payer pour le	aGJ@
t:paying your bill	aMH?
t:payment # $	jNO6
t:payment # ⏎	cJB=
t:payment $ #	K?IX
t:payment and coverage	MbF?
t:payment date :	0KNp
t:payment due :	5A@l
t:payment due date	U<@P
t:payment due on	8NLh
t:payment is due	dEF?
t:payment of #	gHJ;
t:payment of $	0EJq
t:payment on account	hLF9
t:payment term :	bJM?
t:payment to you	1?>p
t:payment will be	H<>_
t:payment £ #	_D<F
t:pencill you in	FG@f
t:period # ⏎	O:X]
t:period . ⏎	:YZH
t:period : {x}	>dCC
t:period from {x}	JkL6
t:period of charge	CCNe
t:period of insurance	EaEC
t:period ⏎ lot	>BKf
t:period ⏎ {x}	84Bn
t:periodo : del	CLFc
t:periodo : {x}	GCMc
t:periodo de facturación	@EFd
t:periodo facturado :	:BIh
t:permit for the	FaF@
t:pick it up	?>>e
t:pick up from	>;Ah
t:pick up until	>>eD
t:place in the	>_X?
t:plan : #	;iI8
t:please disregard the	@NIa
t:please ignore the	<GGd
t:please let us	mG6>
t:please note the	8;?m
t:please pay $	aLMA
t:please pay before	cLN=
t:please pay by	aIT9
t:please pay the	jLG5
t:please sign the	CKa@
t:plot # b	D<Bg
t:pm . ⏎	?H^J
t:pm on {x}	;B>p
t:pm ⏎ to	Kj?7
t:po box #	QY>J
t:point : #	H@Hc
t:policy # #	LCNa
t:policy bd #	M=Nb
t:policy declaration ⏎	M;Jh
t:policy effective date	@+Kz
t:policy expir on	LdI=
t:policy no .	;GMa
t:policy number :	;OCY
t:policy period .	BaJC
t:policy period :	HiC9
t:policy period {x}	IvM*
t:policy premium $	GbJ?
t:pop in and	SA>Y
t:pos : #	DH>g
t:pos no :	JHKa
t:post to you	A[9W
t:postmark no later	fF@>
t:pour la période	BHLa
t:power of attorney	CcL@
t:power will be	R>A[
t:premis . #	KBOa
t:premium $ #	XaC<
t:premium fees ⏎	IFKa
t:prend fin le	>[?J
t:present cover runs	IeO<
t:previou balance $	>OPb
t:price is due	nE<2
t:price of #	?BGc
t:price of one	D?De
t:prior read :	dON<
t:promoción válida del	CHHa
t:promptly . if	aMH?
t:purevax rabi vaccine	HFBb
t:put it right	eG>@
t:put you on	M@WN
t:période du {x}	C;Ki
t:quickborn ⏎ finanzreport	FHLa
t:r # #	k,5B
t:r # .	aHDB
t:r # paid	@@Mf
t:r # ⏎	PH6V
t:r . ⏎	:=In
t:rabi # :	=4aF
t:rabi vaccine #	HFBb
t:ran out on	C;Ie
t:rata entro il	aFE?
t:rate # €	iAN7
t:rate of #	<NKZ
t:rate on your	7bJD
t:rate shown are	?;Hf
t:raúl prieto sanz	BBFd
t:re : invoice	>MIb
t:reach the treasurer	KCDe
t:reach us .	aCCC
t:reach us by	g4T/
t:reach us on	?AAe
t:reach you by	.7<r
t:reach you on	>EKa
t:reach your bank	@HCb
t:ready for collection	]A8I
t:receipt no :	DDJg
t:receiv $ #	PL@U
t:receiv thank you	bLN@
t:receiv {x} ⏎	>WEQ
t:rechnung # #	.<Bt
t:rechnungsbetrag # €	bII>
t:rechnungszeitraum : {x}	IBHa
t:recibo de #	5JNj
t:record up to	K@Ka
t:ref : #	D@Kc
t:reference : #	DDLa
t:refund $ #	?E=e
t:registration as a	CdJ<
t:releas on {x}	5ADm
t:rely on medical	EGcA
t:remain $ #	K_I:
t:remain £ #	cND?
t:remind you that	NbH:
t:ren # {x}	GgL9
t:renshaw born {x}	HGIa
t:rent # paid	>IMb
t:rent for the	g=<?
t:rent £ #	dHJ=
t:reply to this	FFa@
t:report date :	JHJa
t:requir to pay	aMN?
t:residence premis .	KBOa
t:restmüll : {x}	F=Lg
t:result will be	GGJa
t:return for the	@A=f
t:return is due	=GZO
t:return or this	BL?b
t:return to you	;B;j
t:ridgefield washington #	=eK=
t:ridzuan # ⏎	DGGc
t:right to use	CM@Y
t:rijbewij is geldig	IcF=
t:ring us by	FG_@
t:rm # ⏎	N>?]
t:road tax on	QW>K
t:road will be	?:Bh
t:roll over .	?WHU
t:rs # due	nJB2
t:rs # is	gGI9
t:rs # ⏎	_1/L
t:rs . #	f&[;
t:rue des ecol	gJK9
t:runs from {x}	^/TQ
t:runs out on	Fg@<
t:runs until midnight	VaO;
t:runs up to	?FF]
t:régler avant le	T::T
t:röteln # :	HEHb
t:s # #	C=Jh
t:s $ #	Z,TL
t:s : {x}	@uL+
t:s avi katz	FBJc
t:s ⏎ date	HHGd
t:safety certificate for	LaN@
t:said no .	dPC;
t:sat # #	=EMe
t:save # %	<<?f
t:save r #	?HKc
t:saw you on	H?Jb
t:say so by	:Dh?
t:sc # ⏎	>RGS
t:scaffold goes up	ABKc
t:schedul read date	?BHc
t:school office by	[LN@
t:se abonará ante	;GFe
t:se cargará en	a>EH
t:se tiendra le	HCHa
t:seat # a	I:VT
t:second £ #	hON8
t:section # d	H>Lb
t:section for detail	MbF?
t:see the important	MbF?
t:see you on	:D@i
t:sehr geehrte frau	2P<[
t:sehr geehrter herr	@WAQ
t:send back the	AHbB
t:send it back	8TNY
t:send it before	Q=8]
t:send me your	SBa4
t:send us a	?Bh7
t:sent to your	;>Dh
t:sera prélevé le	cEK<
t:server # #	@IMa
t:service addres bill	A@Ia
t:service date :	8Y@N
t:service date s	6^CI
t:service from {x}	J=Ne
t:service period :	I8Lj
t:service period ⏎	>BKf
t:service start date	K8Mh
t:service will be	a6MY
t:service ⏎ next	UC^@
t:session # {x}	CK;g
t:shall be credit	;GIf
t:shall be for	G<Od
t:shall commence on	ADMb
t:share $ #	iML8
t:sheet # of	;HHf
t:should arrive by	R><X
t:should be in	OC6Z
t:should be with	J:RW
t:should reach the	8IdJ
t:should reach you	7?>j
t:should see it	<HIe
t:show in the	aGAB
t:show on your	FHHa
t:shut at #	]A;H
t:si vous payez	aJFB
t:sich bitte bis	@GaA
t:sie # €	a>BI
t:sie bis zum	E8^M
t:sie den betrag	bICB
t:sie den rechnungsbetrag	aMI?
t:sie spätesten am	Q>WL
t:sign and send	GLa?
t:sign up before	ACDb
t:sign up by	8;7o
t:since {x} .	DcZ5
t:since {x} and	?UaH
t:since {x} ⏎	=E<c
t:small busines check	ALNb
t:so could you	cKE@
t:so if you	[Q;T
t:so that it	^GT@
t:so that we	U@VF
t:so you can	>IEc
t:so £ #	cEF@
t:soit au plus	eCA@
t:sold are not	FC@f
t:sort it by	kG@7
t:souscrit le {x}	C;Eg
t:spend £ #	BMKa
t:spätesten am {x}	9CYa
t:sr # %	B:Hk
t:st patrick's day	DIGa
t:staat klaar .	7HJi
t:start : {x}	J@Fc
t:start again on	UJ@O
t:start date :	<JC[
t:start from {x}	GaIC
t:start on {x}	>]NH
t:start up again	HLFa
t:start {x} #	GR>Q
t:start {x} .	W;Fb
t:start {x} ⏎	>h?<
t:state filing statu	K>Nc
t:statement clos date	FJMa
t:statement date :	J:Fb
t:statement of account	D>Ge
t:statement period {x}	K;Me
t:statement will be	?FKa
t:statement ⏎ for	EDMb
t:statement ⏎ from	M?Ma
t:statement ⏎ this	GFMa
t:statu : active	EbK>
t:statu : approv	<EFe
t:statu d #	G;Mg
t:stay # h	EGNa
t:still be claim	=MVN
t:still to come	aLM@
t:still unpaid after	cJK=
t:still unpaid on	eJJ;
t:stop work at	?XGO
t:stop work on	DcG?
t:su cuenta el	X@FK
t:summon to appear	AGGd
t:sunday to thursday	DHCa
t:supplemental information ⏎	KaKB
t:sur votre compte	P;UO
t:svp head of	FFMa
t:switch off on	=SJT
t:t # ⏎	<[IN
t:take place on	1>Er
t:take this from	6LOi
t:taken care of	cFC@
t:taken off your	^BS@
t:tard le {x}	EH>e
t:tariff finish on	M>Ob
t:tax # %	:EMh
t:tax # rd	aBIC
t:tax $ #	fLN:
t:tax and file	BL?b
t:tax expir on	K_O@
t:tax invoice ⏎	.>@v
t:tax on the	QW>K
t:tax parcel #	<NKe
t:tax year #	HFKa
t:tax year ended	<DKg
t:tax year ending	B6Li
t:tax year to	I:Mg
t:tb # #	BJOb
t:tel : #	CBLg
t:tell me by	?XXD
t:tell us by	2_V5
t:tell us what	F@c@
t:ten work days	7=Oh
t:tenancy of the	>kM6
t:tenancy start date	E?Jc
t:term # {x}	A:Hi
t:term : #	iX<3
t:term are #	iDK8
t:term begin :	C9Fi
t:term due {x}	8IGg
t:term is for	=cJB
t:term {x} to	B=Gi
t:term £ #	?JKb
t:term ⏎ the	@UMP
t:termination of employee	H>Lb
t:terug . ⏎	?ECc
t:than you paid	bLH?
t:thank for your	<E]R
t:thank you !	=H@h
t:thank you .	O:QT
t:thank you for	D8>i
t:thank you £	bLO?
t:thank you ⏎	GG=a
t:that fell due	;E?f
t:that is by	S0b<
t:that is until	[aC<
t:that it arriv	aJV@
t:that was due	[?EK
t:that was to	D?Le
t:that we have	XDa7
t:that £ #	aIM@
t:the # %	Q_K?
t:the # th	a:9L
t:the $ #	>:4m
t:the agreement is	>HJf
t:the agreement you	Q@KU
t:the arrangement to	>NNb
t:the back of	_C?E
t:the bank holiday	L@Ca
t:the bank said	dDF=
t:the bank will	fCK=
t:the barcode on	9ILg
t:the book for	CJd>
t:the card on	R<KW
t:the card you	;5El
t:the close of	hO=9
t:the collection plann	;LKe
t:the content will	@LNa
t:the contract for	@hJ9
t:the court gave	?RFa
t:the date of	W^I?
t:the day after	a9@Q
t:the day before	n=78
t:the day you	DALb
t:the desk by	OF<a
t:the draw is	@F]H
t:the enclos coupon	aKI?
t:the end of	aa9>
t:the even of	mKB3
t:the fee of	aLFD
t:the fire station	A:@i
t:the first deposit	=GDe
t:the first of	n@G3
t:the first time	Y=JS
t:the flower rota	AJc=
t:the form by	aC@Q
t:the free #	9o<2
t:the full sum	aCIB
t:the gate on	;RD[
t:the heat in	>9Cf
t:the important payment	MbF?
t:the instalment that	dNL=
t:the insurer has	BCGa
t:the issue of	>WFM
t:the keys on	KdD9
t:the last #	H@@]
t:the last day	5d[;
t:the last time	VZI?
t:the lease shall	J8Oi
t:the lease term	7aIH
t:the lot .	VJ@S
t:the mail by	?F;f
t:the meet itself	EHKa
t:the money by	UD>S
t:the money on	lCB4
t:the money should	>Y>W
t:the morn of	XB@M
t:the new amount	2HMm
t:the new one	Z=IO
t:the new price	Zb>3
t:the next one	N@FZ
t:the night of	[<;S
t:the office by	WJY9
t:the old one	H9Mf
t:the other driver's	U?;Y
t:the other half	eME;
t:the other side	<GIc
t:the other £	eJI=
t:the pawn shop	b@DC
t:the payment of	/H>s
t:the period :	@3Er
t:the period ending	[aM=
t:the post by	9D@h
t:the premis on	=i@;
t:the price of	6+Cy
t:the public on	@FGb
t:the registry on	:DaZ
t:the relevant law	?0Kp
t:the remain £	cND?
t:the reminder dated	<NIc
t:the residence premis	KBOa
t:the rest by	[K?N
t:the right to	>VaF
t:the school office	bGL9
t:the season on	8Y@P
t:the secretary by	DJb=
t:the shop .	]aF8
t:the tax and	BL?b
t:the tax year	=FLe
t:the tenancy is	DcM?
t:the term of	<aID
t:the treasurer by	kA>5
t:the two year	GbK>
t:the validity of	B][<
t:the week of	4HAo
t:the year .	b>DD
t:the year ending	<WIM
t:the year to	U0@a
t:the £ #	Q1,[
t:the € #	LB9[
t:their £ #	NM?W
t:there is noth	>KJd
t:there will be	<?@l
t:this agreement is	FHLb
t:this bill by	aMH?
t:this bill to	7GAm
t:this by direct	lNI4
t:this coupon .	F8Bf
t:this is not	@AAe
t:this letter .	ICb<
t:this policy will	KBOa
t:this price is	;QHa
t:this section #	H>Lb
t:this up by	cHB<
t:this year .	a7LL
t:this year's cover	L>Nd
t:three lump :	AGOa
t:three week .	R>BV
t:three year .	7WFY
t:three year and	@fJ;
t:through on {x}	gBI9
t:ticket for the	TV=L
t:ticket no .	;>Ij
t:time : #	FEKa
t:time for compliance	V:?W
t:time up to	bIL7
t:title : svp	FFMa
t:to # %	A5Hl
t:to # :	?a>K
t:to # am	?>@j
t:to # on	9?@k
t:to # pm	>a]:
t:to # ⏎	;DZO
t:to an end	6[<O
t:to be clear	lGB4
t:to be given	b?a/
t:to be hand	K@aG
t:to be here	eHD=
t:to be in	l94<
t:to be lodg	Z=S@
t:to be on	a?W<
t:to be out	<NA_
t:to be paid	dA5D
t:to be renew	BgH7
t:to be settl	t;6.
t:to be submitt	;:i9
t:to be with	S8]D
t:to clear by	fH<B
t:to do so	?^V8
t:to end on	9ZBQ
t:to file form	UC=P
t:to have effect	Cd@@
t:to have it	kF@6
t:to its close	>M?W
t:to its end	KjN6
t:to its natural	EaEA
t:to keep the	VW=N
t:to keep your	b=9I
t:to me before	^I@I
t:to me by	a>JI
t:to midnight on	a[L;
t:to pay .	iEB;
t:to pay :	gBL:
t:to pay anyth	;?Be
t:to pay before	>IFb
t:to pay by	DD>a
t:to pay it	_C=I
t:to pay r	>NNb
t:to pay the	S;8U
t:to pay until	AIHa
t:to pay without	cKL=
t:to pay you	%BC{
t:to pay £	[??L
t:to reach us	[<W<
t:to reach you	9C@i
t:to run out	FfH9
t:to send it	^E<K
t:to tell you	KS@Y
t:to the card	95Bm
t:to the court	KHb7
t:to the end	>OFW
t:to the office	AIaB
t:to the public	@FGb
t:to this summon	FFa@
t:to us by	aLU4
t:to use the	CM@Y
t:to you .	?KFa
t:to you :	"C?~
t:to you and	BEGa
t:to you by	%C8~
t:to you for	=SMV
t:to you on	;O3j
t:to you until	@Va6
t:to you up	?YFM
t:to you £	6LLi
t:to your account	?8Gi
t:to your bank	AB@e
t:to your card	@R;]
t:to your door	CHBa
t:to your visa	Y@JK
t:to {x} .	N(ZS
t:to {x} :	kDH5
t:to {x} ⏎	Y1*Z
t:to £ #	<][L
t:told to pay	RJ?R
t:told us on	KEGa
t:top it up	i>F:
t:total # #	BDKd
t:total # €	aCJA
t:total # ⏎	fIE=
t:total $ #	TE<O
t:total amount due	aHHC
t:total rs .	fJL:
t:toward premium due	8E<i
t:transaction # ⏎	GGOa
t:triddel # fake	bJC@
t:try your card	h?I8
t:ttc : #	cHK<
t:turn into a	_QH=
t:twelve # month	?]MF
t:two bags of	J>M_
t:two year .	>jH5
t:ueber internetbank vom	EFJa
t:uhr statt .	AHHa
t:uiterste betaaldatum :	]B]8
t:um # uhr	<EFf
t:under # s	T;DU
t:under the plan	Q<GX
t:unit # ⏎	Z9IO
t:unles it is	cDK?
t:unles you tell	:g<F
t:unles £ #	eAN@
t:uns eingegangen .	D;Ch
t:until # :	AaJE
t:until # pm	;=Ah
t:until {x} .	<LI]
t:up by {x}	8F>l
t:up for level	cHA>
t:up for the	:KLg
t:up front .	ID:^
t:up to #	9]BN
t:up to date	a]@8
t:up to midnight	a[L;
t:up to {x}	R2?a
t:up to £	2HaU
t:us by #	CGaD
t:us by {x}	B[6U
t:us have this	hE?<
t:us know by	:[QF
t:us know that	C;Fe
t:us no later	Q?ZH
t:us on or	P]C<
t:us to look	?HbB
t:usd $ #	CJNa
t:use it before	?VBU
t:use it by	:c;M
t:use of the	GiL7
t:used up to	?R>Z
t:used ⏎ accident	F=Ea
t:usual day new	DHBa
t:uw rijbewij is	GiD4
t:v # #	A3>l
t:v # ⏎	K=Mb
t:vaccine # year	HFBb
t:valid from {x}	Fc?B
t:valid up to	CiE6
t:validity of your	EcF?
t:value £ #	AaKB
t:van {x} tot	EZ>J
t:van € #	A8:f
t:veos : ridzuan	DGGc
t:vic # issue	BFOc
t:vigor hasta el	<[EK
t:visa b a	EFIc
t:vo decorrenza {x}	DFIa
t:vom {x} bis	?S@U
t:vom {x} ist	K>Nd
t:von # €	K46^
t:votre compte le	ZA7M
t:votre contrat santé	G8Jf
t:vous avez jusqu'au	V@V8
t:válida hasta el	?IC^
t:w e f	X9CV
t:wage will be	=KLe
t:want its money	;HKg
t:was $ #	A:Ec
t:was clear on	AMOa
t:was declin .	aSD<
t:was due on	[I>I
t:was due to	L:Lf
t:was install on	NANa
t:was paid by	?KM_
t:washington # next	=eK=
t:water will be	C;Le
t:we ask for	gB7=
t:we can hold	f87J
t:we can only	<c]7
t:we confirm that	ABMc
t:we expect to	CMDa
t:we gave you	9aBE
t:we got your	6GGi
t:we had your	A@Nd
t:we have your	hM?@
t:we hold it	cR9?
t:we hope to	aG<L
t:we must ask	O_A=
t:we must have	aPT5
t:we must receive	cJG@
t:we need it	dLF=
t:we need the	eGS8
t:we need to	SHY?
t:we owe you	3AKn
t:we pay you	:IIf
t:we receiv your	=KLc
t:we set off	VE?R
t:we will collect	jHJ6
t:we will pay	5HKk
t:we will send	7MJi
t:we will take	fMO:
t:we wrote on	@JNa
t:we'd be grateful	bJF?
t:we'd like to	IJ=f
t:we'll collect this	bLF<
t:we'll have the	?>@f
t:we'll keep it	LV_6
t:we'll try again	PI@U
t:we're chang our	@GMc
t:wednesday {x} ⏎	;a:P
t:week # in	IIHa
t:week . ⏎	YD?M
t:week before you	]?<L
t:weekend : {x}	DFBa
t:went through on	ADOa
t:what you owe	iA@8
t:what you paid	5J<l
t:wheeler loan xx	7EKj
t:when to file	UC=P
t:when you spend	ECNa
t:which was due	GCKa
t:wij verzoeken u	eJE;
t:will be a	=EJe
t:will be added	W?ER
t:will be asked	X?a=
t:will be at	6YB[
t:will be automatically	bLN>
t:will be back	@KJc
t:will be bill	lGO4
t:will be cancell	?gJ<
t:will be charg	iJ=8
t:will be clos	7XGP
t:will be credit	5@Ll
t:will be debit	[4BR
t:will be draft	?LNb
t:will be drawn	aDLA
t:will be hand	5CIj
t:will be heard	HBKa
t:will be held	:G^M
t:will be in	'W0h
t:will be includ	3CLm
t:will be made	3HIn
t:will be mail	;=]N
t:will be off	;J@f
t:will be on	%E[[
t:will be outside	GJIa
t:will be paid	78Hn
t:will be post	?=Cf
t:will be put	^<@G
t:will be ready	:<aL
t:will be releas	<BDi
t:will be renew	F;Lf
t:will be return	<HEf
t:will be sent	N@D[
t:will be shut	78Cn
t:will be taken	h6A>
t:will be with	?KJc
t:will bring it	>F>h
t:will cease on	@THP
t:will cease to	HaG=
t:will collect £	eHN;
t:will come on	BIDc
t:will expire on	1IbH
t:will go into	@KNa
t:will go to	J?B]
t:will have the	8HGg
t:will leave your	cEJ?
t:will no longer	8cAB
t:will pay the	<HFg
t:will pay you	=ILb
t:will reach you	8;Jk
t:will show on	?GHe
t:will stop on	FeM<
t:wind up on	;XAN
t:winter fuel payment	5EEj
t:wir bitten um	P:]<
t:wird ihnen bis	?LKa
t:wit ⏎ uw	>H?]
t:with $ #	U@<V
t:with effect from	7VBR
t:with me by	iH?8
t:with the employer	LCNa
t:with the one	V]M=
t:with us before	U5XM
t:with us by	ha3(
t:with us is	<T=W
t:with us on	ScD:
t:with you by	*50~
t:with you on	CHHc
t:with your salary	9GKg
t:within # days	c(a<
t:within # hour	?HZY
t:work : {x}	N:Kf
t:world book day	:<YT
t:would be grateful	aMFA
t:would have been	8LFh
t:would like to	aKAC
t:would you let	IDaB
t:write to the	DEb?
t:write to us	=^X=
t:x r #	lBM4
t:year . it	=fF<
t:year . those	P]I?
t:year . you	IaL@
t:year . your	DdI<
t:year . ⏎	0:Jq
t:year fixed rate	GANb
t:year {x} to	G6Lk
t:york ny #	gLG:
t:you # by	=NKc
t:you $ #	+7?v
t:you . the	X^?;
t:you . your	?EMe
t:you . ⏎	K9QX
t:you : #	T=>S
t:you are requir	V^?A
t:you are to	bB;P
t:you at the	+S[a
t:you book before	BGEb
t:you book by	4BT^
t:you by {x}	?FQa
t:you can ask	HGa@
t:you can give	XK>W
t:you can have	X;=^
t:you can send	9c7P
t:you can spend	=Vg4
t:you can still	M;9_
t:you can't make	@GaF
t:you cannot pay	aMH?
t:you do not	16]c
t:you don't have	=BFe
t:you down for	=XPO
t:you fly home	A6aN
t:you for settl	;KGf
t:you for your	P:F]
t:you have #	Pj>.
t:you have been	]L?I
t:you have not	S^A=
t:you have the	NH4^
t:you have to	S8a8
t:you have until	gM2>
t:you hold for	EgG7
t:you hold with	DdH<
t:you leave canada	T^@A
t:you let us	VSQ=
t:you must have	7m1:
t:you must tell	?cE@
t:you need not	:IHg
t:you need to	jAY'
t:you no later	<X>Z
t:you on tuesday	DIHa
t:you on {x}	>a9R
t:you order by	CHBa
t:you owe $	aCEG
t:you paid $	8K?h
t:you paid for	2;al
t:you paid on	6KIj
t:you paid with	CBJa
t:you pay the	cJJ<
t:you rs #	AMMa
t:you said you'd	cFI;
t:you set up	U@FR
t:you should see	9GIg
t:you sign on	Q@KU
t:you sign up	AD?f
t:you sort it	cCC?
t:you tell us	;aHG
t:you that the	QC?]
t:you through to	=SCT
t:you to pay	N=>Y
t:you to stay	=gF>
t:you told us	G@Ee
t:you took out	IfL9
t:you up to	Y_88
t:you will be	?_EH
t:you will have	9YGZ
t:you will not	<OE[
t:you will see	5JNj
t:you won't be	;7Fk
t:you £ #	-8>v
t:you'll be paid	5FKl
t:you'll have it	?TE^
t:you'll have the	5UCe
t:you're in the	JJe;
t:you're on the	aD?L
t:your # %	DiN7
t:your # month	8tK0
t:your $ #	I::_
t:your . ⏎	<JCe
t:your account by	0ADr
t:your account on	Z5CM
t:your agreement for	GhK8
t:your annual statement	BBHb
t:your appointment with	DE7j
t:your autopay mandate	:UK]
t:your bank account	OZ:L
t:your bank by	2C8p
t:your bank on	m7B8
t:your bank within	=DEf
t:your bill promptly	aMH?
t:your card .	9SAc
t:your card again	^<GJ
t:your card by	H78_
t:your card ending	aQM=
t:your card in	AGOa
t:your card on	WL;K
t:your card says	<]FG
t:your card will	fEJ<
t:your check by	fIG9
t:your check up	GECb
t:your cheque account	aLO@
t:your cheque for	bHCC
t:your claim for	LBLa
t:your claim on	<LMd
t:your debit card	O^N@
t:your deposit of	@IGb
t:your door by	AE?h
t:your driv licence	MdM<
t:your employer has	;>Ef
t:your energy bill	ALNa
t:your expens claim	@NMa
t:your final bill	@IKa
t:your first day	6:a[
t:your fixed term	MdM<
t:your form of	DHIc
t:your free month	^-Ea
t:your free trial	DgK9
t:your in by	cHCA
t:your june payment	bB:G
t:your letter of	J?Md
t:your maternity pay	E?Mc
t:your moor at	:KGZ
t:your move :	CCHa
t:your name on	9>aL
t:your new car	J?Ja
t:your new card	=>@f
t:your next bill	4DIm
t:your nominat account	<IKd
t:your old passport	K@La
t:your old phone	F>VZ
t:your payment by	cKK=
t:your payment of	@AHc
t:your payment on	2HMo
t:your professional indemnity	CaL?
t:your registration as	CaLA
t:your return is	FK@c
t:your return or	BL?b
t:your right to	BgE9
t:your salary on	J<Ia
t:your saving account	a@KI
t:your share of	IB>a
t:your state pension	@CHc
t:your student visa	GiH7
t:your subscription .	CCLa
t:your tax return	4@aW
t:your trial of	bUL0
t:your wage on	h@@;
t:your £ #	V6<S
t:your € #	b[G7
t:zahlen sie spätesten	YEZ>
t:zu # %	8;Ei
t:zusätzliche ip #	@IMa
t:{x} ! ⏎	aET@
t:{x} # #	/:By
t:{x} # $	?FMd
t:{x} # am	69Ua
t:{x} # b	EcK>
t:{x} # mile	G6Ig
t:{x} # pm	?=5p
t:{x} # through	GENa
t:{x} # to	H=TR
t:{x} # €	cDC@
t:{x} # ⏎	;1Vd
t:{x} $ #	Z.@L
t:{x} . first	_=6I
t:{x} . from	[=JI
t:{x} . if	2.gS
t:{x} . it	LO<W
t:{x} . la	9@Dg
t:{x} . no	<C@h
t:{x} . on	3^FR
t:{x} . pay	dHC;
t:{x} . we	VW7F
t:{x} . we'll	77Y]
t:{x} . we're	QE@Z
t:{x} . you	aADQ
t:{x} . your	U=4[
t:{x} . ⏎	",bj
t:{x} : #	[@<T
t:{x} : $	cCK?
t:{x} ; the	aVB:
t:{x} ach deposit	=NOd
t:{x} after #	BGGa
t:{x} and end	IaO>
t:{x} and ending	QkM2
t:{x} and ends	IjM6
t:{x} and have	dBD?
t:{x} and open	HLCb
t:{x} and reopen	DEHd
t:{x} and should	@>>i
t:{x} and the	U/5]
t:{x} and we	^G@E
t:{x} and your	>4]b
t:{x} and {x}	*0Dz
t:{x} at #	5aQO
t:{x} at the	RC:V
t:{x} beginn balance	@OPa
t:{x} date :	A@Le
t:{x} date due	oJJ0
t:{x} date of	GbL@
t:{x} delinquent after	>MNb
t:{x} march ⏎	@IMd
t:{x} mon {x}	FIBb
t:{x} mrs l	I?Lf
t:{x} paid ⏎	pA@0
t:{x} please .	DJGa
t:{x} purevax rabi	HFBb
t:{x} r #	V=GN
t:{x} rent #	@LMb
t:{x} so the	8KIg
t:{x} to {x}	e?NF
t:{x} tot en	>=Bl
t:{x} um #	AHHa
t:{x} up to	@_JD
t:{x} used ⏎	GCDa
t:{x} will be	MBCa
t:{x} {x} #	FJKa
t:{x} {x} july	==Kj
t:{x} {x} {x}	U;CY
t:{x} {x} ⏎	NQ+U
t:{x} £ #	j9S4
t:{x} € #	kGG7
t:{x} ⏎ #	ed"/
t:{x} ⏎ $	oAJ2
t:{x} ⏎ aais	F?Ae
t:{x} ⏎ account	AC@g
t:{x} ⏎ amount	bLH?
t:{x} ⏎ application	FLa@
t:{x} ⏎ balance	eFA;
t:{x} ⏎ bill	@:Hj
t:{x} ⏎ book	ECBa
t:{x} ⏎ check	H<Lf
t:{x} ⏎ collect	Y;?U
t:{x} ⏎ concert	@IId
t:{x} ⏎ date	UF8X
t:{x} ⏎ die	F>Cb
t:{x} ⏎ discharg	DDCc
t:{x} ⏎ due	F<TT
t:{x} ⏎ end	FdI;
t:{x} ⏎ expir	ElD1
t:{x} ⏎ expiry	KaI>
t:{x} ⏎ fecha	X?;T
t:{x} ⏎ final	dHE<
t:{x} ⏎ first	;@;k
t:{x} ⏎ for	?7Fp
t:{x} ⏎ fri	FJCb
t:{x} ⏎ friday	DHBb
t:{x} ⏎ instalment	iMM7
t:{x} ⏎ last	o<4:
t:{x} ⏎ new	X4C[
t:{x} ⏎ notice	H<Jf
t:{x} ⏎ on	E;Eg
t:{x} ⏎ paid	<;Fn
t:{x} ⏎ pass	H9Le
t:{x} ⏎ passport	C8Y]
t:{x} ⏎ pay	dII>
t:{x} ⏎ payment	gIE;
t:{x} ⏎ period	C9Ml
t:{x} ⏎ real	EK@d
t:{x} ⏎ receiv	>KEc
t:{x} ⏎ second	aF4T
t:{x} ⏎ service	8]:L
t:{x} ⏎ statement	CJMa
t:{x} ⏎ term	A7Cl
t:{x} ⏎ to	/qE7
t:{x} ⏎ u	?ACg
t:{x} ⏎ valid	=t90
t:{x} ⏎ we	4F?m
t:{x} ⏎ we'll	bAAB
t:{x} ⏎ you	N7WT
t:{x} ⏎ your	;I7a
t:{x} ⏎ {x}	KGCc
t:£ # .	a:"T
t:£ # a	aG8K
t:£ # and	Y@:R
t:£ # are	eEDB
t:£ # arriv	DFIa
t:£ # back	AH9e
t:£ # cash	7^EL
t:£ # come	;<Mj
t:£ # deposit	@OJa
t:£ # due	GC5a
t:£ # each	XC>M
t:£ # for	[0TH
t:£ # goes	W:KN
t:£ # has	lHB7
t:£ # if	Y=4Q
t:£ # in	I?QX
t:£ # is	a;7G
t:£ # must	fIC<
t:£ # now	cGO=
t:£ # of	:aDT
t:£ # off	;DFj
t:£ # open	aMJ?
t:£ # or	dG<C
t:£ # paid	BCCa
t:£ # please	kKC4
t:£ # pp	@LJc
t:£ # reach	ELHa
t:£ # settl	6LIj
t:£ # this	[=?V
t:£ # through	bCL@
t:£ # to	aT,B
t:£ # total	;OLe
t:£ # was	:HMj
t:£ # will	R6BU
t:£ # with	U>GP
t:£ # within	X?JL
t:£ # you	;JNe
t:£ # {x}	c@Z8
t:£ # £	S>ER
t:£ # ⏎	V/%a
t:ª parte il	;GId
t:ª rata entro	aFE?
t:à # h	I?f8
t:à payer pour	aGJ@
t:à régler avant	T::T
t:à son terme	IaJ?
t:à échéance le	>XEO
t:über # €	AaFH
t:überweisen sie den	jG:<
t:überweisen wir ihnen	=JMc
t:überwiesen . ⏎	>EWU
t:€ # .	e42H
t:€ # by	eC5B
t:€ # clear	=NOc
t:€ # for	[:AK
t:€ # from	Y@JL
t:€ # in	4CBm
t:€ # is	BDCa
t:€ # per	8cBG
t:€ # until	R=CV
t:€ # voor	;IJd
t:€ # want	MIa8
t:€ # will	6>Mk
t:€ # wordt	nFL1
t:€ # €	?DKc
t:€ # ⏎	XH"N
t:€ . das	O@KV
t:€ . ⏎	]32L
t:€ ist am	>GNd
t:€ le {x}	cKK>
t:€ si paga	KIa;
t:€ si vous	aLIA
t:€ wird ihnen	?LKa
t:€ ⏎ #	_MN@
t:€ ⏎ auszahlung	;CBf
t:€ ⏎ bitte	hF<<
t:€ ⏎ con	aHGA
t:€ ⏎ der	AFDa
t:€ ⏎ exigible	hGJ8
t:€ ⏎ fällig	a<BH
t:€ ⏎ la	DBCa
t:€ ⏎ prélèvement	aGL@
t:€ ⏎ zahlbar	V>CO
t:€ ⏎ à	lAA5
t:€ ⏎ échéance	h=J8
t:₹ # ⏎	=DGg
t:⏎ # #	%7F~
t:⏎ # %	a2AJ
t:⏎ # .	"83~
t:⏎ # :	6aEI
t:⏎ # b	@nB2
t:⏎ # dob	D;Kg
t:⏎ # e	bMM>
t:⏎ # ksh	aIM@
t:⏎ # n	K3Mm
t:⏎ # nd	aF@F
t:⏎ # st	]B<H
t:⏎ # week	44cI
t:⏎ # {x}	]+DI
t:⏎ # ª	V@AP
t:⏎ $ #	~-5*
t:⏎ a check	DHKa
t:⏎ a cheque	=NJc
t:⏎ a second	cML=
t:⏎ aais :	F?Ae
t:⏎ abrechnungszeitraum :	IFIb
t:⏎ account #	CKNa
t:⏎ account :	@CLf
t:⏎ admitt :	GEJa
t:⏎ agreement #	LDIa
t:⏎ all on	?FHd
t:⏎ annual meet	DH:e
t:⏎ as we	ENKa
t:⏎ at the	7IIi
t:⏎ balanc payment	bNN>
t:⏎ balance on	?NNa
t:⏎ bei zahlung	dJL<
t:⏎ bill date	D9Ee
t:⏎ bill dt	@KLb
t:⏎ bill period	@-Kp
t:⏎ bill to	jDH6
t:⏎ bite #	eJL<
t:⏎ bizdate :	FFIa
t:⏎ book #	FAJf
t:⏎ book by	<Z:Q
t:⏎ book for	KHBe
t:⏎ book on	@HLc
t:⏎ can you	NAd9
t:⏎ card expir	IgL7
t:⏎ charge for	EJLa
t:⏎ check date	A?Me
t:⏎ check in	FHIa
t:⏎ clas #	?eC=
t:⏎ clos :	<A@t
t:⏎ clos date	?DJf
t:⏎ clos for	HG@c
t:⏎ come and	FC9i
t:⏎ con reducción	aHGA
t:⏎ could you	cLC=
t:⏎ coverage :	;d=A
t:⏎ d #	=b?@
t:⏎ dagteken :	HEIa
t:⏎ date :	""G~
t:⏎ date and	FIHa
t:⏎ date due	i5Z'
t:⏎ date issu	HEMa
t:⏎ date limite	aELA
t:⏎ date mail	BCKc
t:⏎ date of	J?TZ
t:⏎ date prepar	H@Ja
t:⏎ date time	BIKc
t:⏎ dated :	:9?n
t:⏎ datum :	D=Df
t:⏎ dd :	?CBj
t:⏎ delinquent after	k8I4
t:⏎ delinquent if	aIJ=
t:⏎ depart date	HDLa
t:⏎ deposit receiv	>ONc
t:⏎ discharg :	HEEb
t:⏎ dob :	G@Ed
t:⏎ doc no	<HMg
t:⏎ due :	d/[4
t:⏎ due by	SG1W
t:⏎ due date	V)TI
t:⏎ due in	PH<X
t:⏎ due on	mEF4
t:⏎ due to	:J@h
t:⏎ effective :	H?Ih
t:⏎ effective date	>7Jp
t:⏎ effective {x}	LjM6
t:⏎ ending balance	?HOd
t:⏎ exp .	>UDP
t:⏎ expiration :	EhA9
t:⏎ expiration date	FcK>
t:⏎ facture n	BHMb
t:⏎ factuur #	CELc
t:⏎ fait à	A<;h
t:⏎ fall due	hBG9
t:⏎ fecha de	O,^I
t:⏎ file form	UC=P
t:⏎ final date	bGO>
t:⏎ finanzreport nr	CCLd
t:⏎ first day	<A=j
t:⏎ first lesson	7MLi
t:⏎ flat #	X-:X
t:⏎ for the	D7Km
t:⏎ fri {x}	JJDa
t:⏎ from {x}	=_:D
t:⏎ fällig am	Z27N
t:⏎ für die	8aJK
t:⏎ good for	;NHZ
t:⏎ good through	@aIF
t:⏎ good until	FgJ8
t:⏎ gültig ab	E:Ig
t:⏎ gültig bis	BO>U
t:⏎ gültig vom	JbK@
t:⏎ health form	GJd:
t:⏎ het bedrag	>LMb
t:⏎ hiermit bestätigen	K@Ia
t:⏎ if it	N9IY
t:⏎ if we	[_Q1
t:⏎ if you	-SUT
t:⏎ if your	EBbA
t:⏎ ihr vertrag	J=Le
t:⏎ ihre kündigung	NAOa
t:⏎ il tuo	<[8N
t:⏎ in force	Gf?<
t:⏎ in witnes	DKJa
t:⏎ in your	CHBa
t:⏎ instalment #	dMM=
t:⏎ instead of	>@Lf
t:⏎ interest rate	?KOc
t:⏎ inv #	?LOb
t:⏎ invoice #	<IFf
t:⏎ invoice date	[<BJ
t:⏎ issu {x}	HcNA
t:⏎ issue date	M7Ff
t:⏎ it is	>@aG
t:⏎ it was	I?I_
t:⏎ it'll be	AGJb
t:⏎ la signature	GDJa
t:⏎ last date	k:I8
t:⏎ last day	QY,J
t:⏎ last service	B.Ir
t:⏎ lot #	>BKf
t:⏎ lovely you're	JJe;
t:⏎ maturity date	:^GH
t:⏎ merci de	OCc9
t:⏎ net #	5IKk
t:⏎ net pay	>MOb
t:⏎ next :	e4e.
t:⏎ next bill	<GLf
t:⏎ next due	7<W]
t:⏎ next inspection	?.^R
t:⏎ next meet	9A]K
t:⏎ next service	BeK9
t:⏎ next statement	>KDf
t:⏎ not later	q9;/
t:⏎ notice date	@:Jl
t:⏎ office clos	:B5o
t:⏎ open balance	ANOa
t:⏎ order by	@KIe
t:⏎ our record	DX[@
t:⏎ our term	cMO=
t:⏎ owing to	=MOd
t:⏎ page #	>DKe
t:⏎ paid by	1KMm
t:⏎ paid in	<MNd
t:⏎ paid to	@CMb
t:⏎ parish hall	EKAe
t:⏎ pay by	rHJ/
t:⏎ pay date	0FLp
t:⏎ pay on	cKM=
t:⏎ pay period	:@Ml
t:⏎ pay £	dKN=
t:⏎ payable by	oKI0
t:⏎ payable in	lJL3
t:⏎ payable on	qIL.
t:⏎ payable to	0JHo
t:⏎ payment #	fKN;
t:⏎ payment date	6LNi
t:⏎ payment due	Q?7U
t:⏎ payment is	bMIA
t:⏎ payment receiv	=OOc
t:⏎ payment term	bJM?
t:⏎ period :	FCIa
t:⏎ period ending	H7Lj
t:⏎ period of	<UEQ
t:⏎ period {x}	@(K{
t:⏎ periodo :	;@Br
t:⏎ pick up	A?<j
t:⏎ please disregard	@NIa
t:⏎ please let	U>]9
t:⏎ please pay	tHG-
t:⏎ please remit	aDCB
t:⏎ please send	>GST
t:⏎ please sign	HKd<
t:⏎ policy effective	B2Lr
t:⏎ policy period	FdC?
t:⏎ price held	?FMa
t:⏎ print :	KI@d
t:⏎ print date	9DEj
t:⏎ prior read	dON<
t:⏎ promoción válida	ABGc
t:⏎ période du	K>Ma
t:⏎ r #	];CG
t:⏎ real tree	>AaM
t:⏎ receipt :	FGCa
t:⏎ record date	;FKi
t:⏎ ren #	>WEO
t:⏎ renew by	:j=5
t:⏎ renewal date	=jH8
t:⏎ rent for	;KNg
t:⏎ return to	CCf;
t:⏎ see the	FaCC
t:⏎ see you	>F>f
t:⏎ serv by	G@@e
t:⏎ service date	,b;F
t:⏎ service from	H=Me
t:⏎ service period	G:Mj
t:⏎ session #	>J4n
t:⏎ sheet #	>IJe
t:⏎ start date	?=Hh
t:⏎ start your	AKGb
t:⏎ start {x}	FpJ/
t:⏎ statement date	<FHi
t:⏎ statement ending	HDLb
t:⏎ statu :	HcI?
t:⏎ suite à	9BHi
t:⏎ tax year	H5Ki
t:⏎ term #	;OCa
t:⏎ term start	IEFa
t:⏎ thank for	9ILh
t:⏎ thank you	:EJk
t:⏎ the agreement	5INm
t:⏎ the committee	[I>J
t:⏎ the concert	@K>h
t:⏎ the court	9DDk
t:⏎ the last	aBKA
t:⏎ the lease	@UMP
t:⏎ the new	E:Kk
t:⏎ the next	BKGa
t:⏎ the other	a]G;
t:⏎ the payment	<NMd
t:⏎ the tax	BL?b
t:⏎ this agreement	LDNa
t:⏎ this certificate	LaK>
t:⏎ this is	;OIc
t:⏎ this price	>CNd
t:⏎ this sum	?KMc
t:⏎ this year's	L>Nd
t:⏎ to be	@M@b
t:⏎ to change	>Jf;
t:⏎ to reach	bH<K
t:⏎ total #	aMN@
t:⏎ total amount	tMK-
t:⏎ uiterste betaaldatum	gFI8
t:⏎ use by	@J8c
t:⏎ use code	CGGb
t:⏎ v #	BG=i
t:⏎ valid thru	JeI<
t:⏎ valid till	@P]I
t:⏎ valid to	B^?D
t:⏎ valid until	BJ;Z
t:⏎ valid {x}	GcK?
t:⏎ validity :	GaAC
t:⏎ void after	<SKV
t:⏎ vom {x}	LBLa
t:⏎ votre carte	EfI9
t:⏎ ward #	CHJa
t:⏎ was due	ELEa
t:⏎ we are	L@=c
t:⏎ we can	W?]B
t:⏎ we have	CCDf
t:⏎ we hope	=N@g
t:⏎ we need	lD<6
t:⏎ we'll be	ILDb
t:⏎ we'll collect	fLG:
t:⏎ we'll drop	=LLd
t:⏎ when :	T9VL
t:⏎ wir überweisen	;LMe
t:⏎ withdrawal date	gBM:
t:⏎ you are	<a-P
t:⏎ you can	W4ZH
t:⏎ you have	bM@B
t:⏎ you may	7MdA
t:⏎ you must	S6g8
t:⏎ you paid	3BLk
t:⏎ you told	G@Ee
t:⏎ you were	[;MN
t:⏎ you will	5DKm
t:⏎ your #	;MJX
t:⏎ your balance	6GOk
t:⏎ your bill	FDLc
t:⏎ your current	@ULN
t:⏎ your first	K:Ff
t:⏎ your last	eDJ>
t:⏎ your new	U_J@
t:⏎ your next	BKJc
t:⏎ your policy	KdL=
t:⏎ your two	HaIA
t:⏎ zahlbar bis	[9<L
t:⏎ zeitraum {x}	G?Md
t:⏎ {x} #	4mJ8
t:⏎ {x} through	;NLW
t:⏎ {x} to	=G?^
t:⏎ £ #	]9<J
t:⏎ à payer	eBD;
t:⏎ à régler	j>A6
t:⏎ € #	[9DN
w:!	<4Eo
w:$	v9/D
w:%	PJ2Z
w:.	JDKb
w:?	{/@6
w:aa	5N=h
w:aadhaar	@F]N
w:aais	F?Ae
w:ab	]@*T
w:abara	@PIW
w:abbiamo	EGBb
w:abbonamento	<[8N
w:abbuchen	<JKe
w:abbuchung	jAD7
w:abc	:aBK
w:ablauf	KCNa
w:able	CS0W
w:ablesung	DBGa
w:aboard	E@c@
w:abonar	^:;K
w:abonnement	LW7M
w:about	&P[Z
w:above	K[-N
w:abrechnungszeitraum	A>?g
w:abroad	R@XR
w:abschlag	SG?S
w:abzug	o<>4
w:accept	PR]:
w:acceptance	S=@a
w:acces	Sl31
w:accident	R5A]
w:accommodation	8ZSS
w:accord	BXa=
w:accordance	W:NW
w:account	d5IK
w:accreditation	?EG^
w:ach	0ILq
w:achat	E;Hh
w:achetée	>8Jg
w:acquitter	hCF9
w:acros	X;DU
w:act	<LMb
w:actie	>-<p
w:action	R4TU
w:active	;a9H
w:activity	<:Dg
w:actual	EFCg
w:add	d?M?
w:added	5,4x
w:additional	Y>DT
w:addres	6^LN
w:adeyemi	R9CW
w:adjust	?JNe
w:adjustment	7CIi
w:administration	Q?ET
w:administrator	@AaR
w:admission	M88j
w:admit	0b6G
w:admitt	E9>i
w:adult	>V:]
w:advance	m&4A
w:advise	^]D=
w:ae	FGCd
w:af	_Z;=
w:affect	77Eo
w:afraid	NZ@P
w:afresh	EfF9
w:after	Nl3?
w:afterward	;_4Q
w:again	?>Gf
w:against	a3NF
w:age	==@m
w:agency	bWT8
w:agent	@TLV
w:agm	K3XT
w:ago	XcD9
w:agre	aT,G
w:agree	T?XI
w:agreement	0m?J
w:ahead	a4@N
w:aid	@^a@
w:aids	@eEA
w:aim	;C<g
w:airline	@@<d
w:airport	A9@h
w:al	Z+TJ
w:alegacion	6;m4
w:all	H>Ad
w:alle	3.]P
w:allergi	8Dl6
w:allotment	R^>B
w:allow	HV*Q
w:allowance	7DJg
w:along	N71c
w:alquiler	UfG5
w:already	*"5~
w:als	WJ;Q
w:also	SOe4
w:alter	CGEe
w:alto	8Z=W
w:altri	>?@e
w:alway	dV:4
w:amazon	@KLa
w:amende	bGE?
w:among	97Km
w:amount	h20J
w:ams	GCFd
w:amy	;<Bj
w:angebot	?:@e
w:angegeben	@FFb
w:angel	aJKC
w:annika	DGFd
w:anniversary	GFDa
w:announc	96Io
w:annual	aGb6
w:annuity	>SEZ
w:another	IlK7
w:answer	0-:w
w:antiviru	>]>I
w:anträge	?CaA
w:any	D@eO
w:anybody	Sc?=
w:anyone	Y5a<
w:apartment	S5Ee
w:apk	BP;X
w:appeal	<.nC
w:appear	L0RY
w:appli	;U@^
w:applicable	L>Ld
w:applicant	5>Ak
w:applicant's	?HMb
w:apply	2^MQ
w:appointment	7JYT
w:appreciate	YC:Z
w:approv	D/8n
w:approval	<e9B
w:apr	W<BR
w:april	Q:WT
w:aprè	Cg?9
w:apt	<QAa
w:area	CE<f
w:aren't	6U>a
w:around	6@(s
w:arr	IBGc
w:arrangement	fP?<
w:arrear	P93]
w:arriv	M.2m
w:arrival	R/ZQ
w:arrive	NH5_
w:artikel	G@Md
w:asbesto	;[KP
w:ascensor	CGJa
w:ash	:@Gd
w:aside	TL5P
w:ask	]Jg-
w:asked	IN%_
w:asking	P79a
w:asks	aS>B
w:assembly	>>]N
w:assess	Y=?P
w:assessment	F?WV
w:assistant	I9Ig
w:assurance	:e>@
w:ate	CC>b
w:atm	AGHg
w:attend	?&[]
w:attestation	AHHa
w:attorney	QgI5
w:attract	iAA8
w:au	QM7S
w:auction	K7S[
w:audition	@@Be
w:auditor's	I=Mc
w:auf	B7=j
w:auffrischung	==_H
w:aug	IEMa
w:aunt	a?HO
w:auntie	9=aN
w:aus	-aMF
w:ausgeführt	@AEc
w:ausgleich	fE:D
w:australia	<ODa
w:auswei	R]A?
w:auszahlung	%76z
w:author	;F=l
w:authoris	>bHF
w:authorisation	G^a5
w:authority	QmK2
w:auto	Na1D
w:automatic	X1BT
w:automatically	Q4G]
w:autopay	lDA6
w:autumn	9Q?Z
w:available	JK9a
w:ave	_aC9
w:avec	=V<U
w:average	<KOd
w:avez	R6UK
w:avis	NA>^
w:avise	<Bd>
w:avoid	]aN5
w:avon	68X[
w:award	@MQW
w:away	JM>[
w:baby	;(Dr
w:bachelor	@BBe
w:back	0BiY
w:bacs	=D@g
w:badge	?d:G
w:bags	>::k
w:bail	BQ8X
w:bailiff	;V>Z
w:bakery's	9DIg
w:balance	^Q/J
w:ballot	4/hL
w:banco	d>J@
w:band	h90C
w:bank	X7DS
w:bank's	;]EH
w:bar	Q95Z
w:barauszahlung	CHJb
w:barclay	;D=f
w:barcode	6<Dn
w:bargeldauszahlungsgeb	CHJb
w:barn	JC9]
w:barnsley	I=Kf
w:base	3YCX
w:based	U;GZ
w:basi	@AHb
w:batch	88:o
w:bath	?a;R
w:baz	PE@V
w:beach	?VFT
w:bean	;7aT
w:bear	W2:_
w:becom	_K:J
w:become	3dUH
w:bedrag	]4*Q
w:bedroom	ACKc
w:been	>BIf
w:bees	LDh9
w:before	YOQ@
w:beforehand	aVI<
w:befristet	:Y2S
w:began	O.<i
w:beginn	NB:a
w:beginner	A@;g
w:beginnt	D>Ec
w:begleichen	mC:4
w:beglichen	@ADe
w:behandlung	@CKh
w:bei	_>NF
w:beim	Q86^
w:being	[a%>
w:beitrag	F?Fa
w:beitragsrechnung	FDFa
w:belastung	@HHe
w:bell	XA7P
w:below	[6VF
w:bench	S>AW
w:benefit	@Y5U
w:bent	;Y_=
w:bereit	BDGb
w:berlin	DEBa
w:berth	jNB6
w:bescheid	R1aJ
w:beschreibung	:@<e
w:best	=>=g
w:beste	<UGZ
w:bestätigen	9NWV
w:betaal	cBB>
w:betaald	V97W
w:betaaldatum	U<AO
w:betaalt	a2*N
w:betal	=ACc
w:betalen	T67V
w:betrag	_1LI
w:between	E6Nf
w:bev	;EEa
w:beyond	/i4B
w:bezahlt	2?Cn
w:bezwaar	97^U
w:bic	8LKe
w:bicycl	;Ee>
w:bicycle	7GZY
w:bien	Q8:_
w:big	99Nb
w:biggest	BEHb
w:bij	45Xe
w:bill	h-:S
w:billet	=9aO
w:bin	IY6V
w:binnen	a4_4
w:bins	7=Dn
w:bird	P6?a
w:birth	9:Mt
w:birthday	3G&k
w:biryani	@FIf
w:biscuit	FS@a
w:biscuit's	?HCa
w:bit	UaP:
w:bite	aHDB
w:bitte	d"p"
w:bitten	Z9a2
w:bizdate	FFIa
w:black	;?YU
w:bleibt	?89j
w:bles	g9C?
w:blind	O>Da
w:block	;S[N
w:blood	1.]Z
w:board	<%aa
w:boat	R[:N
w:boathouse	FcL?
w:body	Q=G^
w:boiler	O56d
w:bond	DL6a
w:bonu	.EXa
w:booking	:9]O
w:bookkeeper	eGM<
w:booster	8If>
w:borehole	T]?B
w:born	75<y
w:both	YUc1
w:bottl	;=Nd
w:bounc	E>Cd
w:bound	:a[E
w:bowl	O?BX
w:box	/dVO
w:boxe	8V?U
w:boys	BOaB
w:branch	<;Sf
w:brandt	U@DU
w:bras	AD@f
w:break	K<aP
w:breakdown	7nF5
w:breakfast	M6RV
w:bremen	>BCg
w:bridge	3C<i
w:bring	a+DO
w:broadband	U[7E
w:brochure	A<Ie
w:broker	X@GW
w:brother	8B<i
w:brought	M8TW
w:brown	FT@Y
w:buchen	pFM0
w:budget	>AHe
w:build	TV1M
w:builder	I1=h
w:built	A9Fh
w:burial	OeJ;
w:burn	<FCi
w:burnley	EFJa
w:burst	<>Dl
w:bus	KA7^
w:buse	?C>f
w:busines	fE;B
w:but	R?=]
w:buy	3F7k
w:buyer	K/aX
w:by	S@ZK
w:c	SE@W
w:c'est	a<?B
w:cabin	bB>H
w:cad	CJNa
w:caduca	,_;M
w:café	Q?=X
w:cake	H62d
w:calendar	h8<?
w:california	C@?i
w:calle	9bBE
w:came	>,/z
w:camp	=6hC
w:can't	Eh]3
w:canada	I[7O
w:canal	9CaL
w:cancel	?Ij3
w:cancell	=DHd
w:cancellation	C;Ag
w:candidat	U>BS
w:candlelight	<@:i
w:cannot	Tj14
w:canteen	DE=c
w:cantine	L?AY
w:cap	FZc;
w:car	8_FN
w:caravan	]M?D
w:card	Ta7G
w:caretaker	H9_R
w:cargará	X=EM
w:cargo	Z@<J
w:carnet	?bX9
w:carol	6;Ij
w:carpet	@@SZ
w:carri	5IaS
w:carry	@jJ@
w:cars	>:e?
w:carte	0aGN
w:case	K7<e
w:cash	j#"P
w:cashback	9<Lj
w:cashier	W57]
w:cast	ADCb
w:castle	?[=N
w:cat	>BCc
w:catalogue	:9;j
w:catch	BDMb
w:category	EC?_
w:ceas	:v<)
w:cease	.w6,
w:cell	EDHc
w:cellar	@EFc
w:cemetery	FG<_
w:cent	8@Ao
w:center	CLJa
w:centre	<1Rh
w:ceremony	:;aP
w:certifi	aaD8
w:certificate	"tF?
w:certify	6B;k
w:cessera	=d>?
w:cette	aKW:
w:chair	H9]K
w:chance	hIC:
w:chang	7LaV
w:change	4&qO
w:chapel	EKKa
w:charg	d0-R
w:charge	lH6>
w:charity	@3d[
w:chat	;LCh
w:che	_Q>C
w:check	DP8^
w:cheer	9B>j
w:cheese	@;aV
w:chemistry	EE=h
w:chequ	d8V:
w:cheque	b4JF
w:ches	9HA_
w:chez	8.3q
w:chicken	9FVZ
w:child	a3>O
w:childcare	XbC<
w:children	8WAX
w:chimney	9GAg
w:chinese	DEaA
w:chk	FFDc
w:choic	>8h?
w:choir	WX7H
w:choose	#Xl3
w:chp	@FFd
w:christma	V/)a
w:church	U;:T
w:chèque	_44L
w:ci	>;^Q
w:cineplay	:UK]
w:cita	=5Dl
w:citizen	S?]C
w:city	<4@o
w:claim	,KfR
w:claimant	C>VY
w:clas	?TJT
w:class	]5;X
w:clause	Q;A^
w:clean	LF6^
w:clear	j::I
w:clearance	2C=g
w:clerk	[5,a
w:client	cJ+F
w:clinic	%9]^
w:clock	H<aM
w:close	VPa=
w:cloth	DHEc
w:cloud	<c=B
w:club's	BdH?
w:clubhouse	M<XQ
w:coach	V.LR
w:coal	59<l
w:coat	UJ?U
w:code	8NTZ
w:coffee	@9Ci
w:cold	8ECk
w:colin	F@:e
w:collect	c*UB
w:collection	c/AM
w:college	_[4A
w:colour	5Y6a
w:com	II?^
w:comme	X7]@
w:commenc	+=?m
w:commence	7@?m
w:commencement	<3Do
w:comment	1+u>
w:commission	3D<h
w:commissioner	I>aE
w:committee	D4Ra
w:company	A,8v
w:company's	C?Ia
w:compensation	9DIh
w:competition	=BEf
w:complaint	G;<d
w:complet	0T8c
w:complete	N:aH
w:completion	]R?D
w:complimentary	<<;h
w:compression	7JMi
w:compte	V/NQ
w:compteur	A@Dc
w:comunidad	]@:I
w:con	PT,R
w:concern	8CEj
w:concert	70Dp
w:conclud	4r:3
w:conferr	<>:h
w:confidential	?;=e
w:confidentiality	HDJe
w:confirm	I"cX
w:confirmamo	ECMb
w:congratulation	HAMa
w:connection	MU@S
w:consent	6__>
w:consommation	AAMe
w:constaté	cD@B
w:consular	aMV3
w:consult	;VCX
w:consultation	G5;g
w:contact	2HY[
w:content	JS<S
w:contest	B8]^
w:continu	<S?Y
w:continue	Il>8
w:continuou	?AHc
w:contract	(q9A
w:contractor	852n
w:contrat	YL9P
w:contrato	1o])
w:contravention	CHJb
w:contribution	g*/P
w:contrôle	;W9V
w:convict	DCFg
w:cook	@>[O
w:copi	E7k@
w:copy	0GW[
w:corn	QE@Y
w:corner	VE9W
w:corolla	@RGV
w:corporation	V@CT
w:correct	O?SU
w:correction	O;k5
w:cost	e7DH
w:cotisation	H@F^
w:cottage	bG?H
w:cough	aTY7
w:could	e"=S
w:council	1TBb
w:counsel	@JJa
w:count	a&US
w:counter	fDY4
w:counterbalance	9a=E
w:countersign	@<Gd
w:country	>]BM
w:county	JG4_
w:coupon	C%8x
w:coupée	HCFb
w:cour	=D>h
w:courier	438q
w:cours	KC=d
w:course	"NaU
w:courtroom	?DBh
w:cover	:n0E
w:coverage	4nH8
w:cp	?BMc
w:cr	,GFt
w:crag	?JLc
w:crat	>=^J
w:credit	"W?q
w:cricket	Y:BO
w:cros	[K>J
w:cross	1<@t
w:crouch	FBEc
w:crown	8IaE
w:cs	:3As
w:cuenta	g5-A
w:cuisine	D:?e
w:cuota	e59B
w:current	BX<S
w:customer	LP8U
w:cut	j"HQ
w:cutt	JA@_
w:cycle	79Gl
w:cylinder	U=@^
w:d	@a4G
w:d'expiration	>U@Q
w:d'ici	c>Z5
w:da	aL,E
w:dacosta	E9_L
w:dagteken	>=Af
w:daily	04Sq
w:dal	7K:a
w:damag	SC=U
w:damage	;H]T
w:damit	67Td
w:damp	?[DN
w:dan	/cb,
w:dana	@ADe
w:danach	Bk45
w:dance	@=Bc
w:danke	FIHa
w:dankend	?BDa
w:dann	]6Y?
w:dans	_>CQ
w:dark	4dAC
w:das	TD.Z
w:dass	XFY=
w:dat	ZSS=
w:data	5N6^
w:date	RI<]
w:dated	H:9k
w:datum	6J<f
w:dauer	7=Ej
w:daughter	E>@e
w:dave	R6;_
w:dc	aMH@
w:dd	V:?Z
w:dead	1i=D
w:deadline	Z*ZA
w:deal	-V2[
w:dear	IR;W
w:death	<^GH
w:debe	o;64
w:debit	{#@4
w:debt	d5W;
w:dec	>=@o
w:deceas	8?Ch
w:december	F5Cg
w:decid	ADaD
w:decide	C9:e
w:decision	&PGe
w:declan	eH9N
w:declar	FEMb
w:declaration	;OaH
w:declare	CLa=
w:deduct	g>E;
w:deductible	=UGR
w:deduction	Y04R
w:deed	E=Fa
w:defaulter	bH@B
w:defence	97S_
w:defendant	>:4j
w:degree	;6a_
w:dein	;=Cf
w:delay	49Wk
w:delet	5YHa
w:delhi	EHJb
w:delinquent	h3;?
w:deliver	4OWX
w:deliveri	?BFd
w:delivery	8@%v
w:dem	XD(T
w:demand	d;>F
w:demande	85Ob
w:demandé	H@Ga
w:demeure	fGI;
w:den	a9PD
w:denn	@b?E
w:denpasar	GE8f
w:dental	?Z>R
w:dep	=DEh
w:depart	<NAf
w:department	M2R]
w:departure	78:n
w:deposit	^64U
w:depot	<@V[
w:der	a:OG
w:description	4FKp
w:design	??Be
w:desk	[a>?
w:destroy	AIe5
w:determination	@?ZZ
w:deuxième	VF?S
w:development	>XEU
w:devez	kAD5
w:devic	:R?W
w:device	<HOd
w:devolución	*5[V
w:dex	HDHa
w:di	QSg3
w:diary	X6PW
w:did	"(5~
w:didn't	;:Ai
w:die	FO:]
w:died	CDBd
w:dienstag	_@T?
w:dient	cD;C
w:dies	FoD1
w:diesen	HY[=
w:difference	^>:H
w:digg	H9@d
w:digital	=O@^
w:dinner	=6Ua
w:direct	D&Te
w:direction	<CHg
w:directly	@FJe
w:disability	@BOe
w:disabl	HhL9
w:disagree	>Aj5
w:disappear	.]WF
w:disc	EgE;
w:discharg	U49c
w:discharge	P-aN
w:disclosure	EEHc
w:disconnect	9KH]
w:disconnection	rAA/
w:discount	^K2L
w:dishwasher	@@@f
w:dispatch	>EDe
w:display	>P<b
w:disposez	a@Y:
w:dispute	RJa:
w:disregard	%@>{
w:district	37,v
w:dit	T@8X
w:diversion	@9Lj
w:dividend	*A?v
w:diwali	;@cG
w:do	QO[>
w:dob	709x
w:doc	<HMh
w:doctor	8PYO
w:document	29^Z
w:doe	IHKa
w:does	Y]/E
w:doesn't	]M]9
w:dog	AP@]
w:doing	Y>IZ
w:doit	ZY=?
w:dollar	b=.N
w:domain	>a=N
w:donate	?CEa
w:donation	N>5d
w:door	?A#n
w:dos	b=7K
w:dose	)2fO
w:dossier	-=ca
w:double	-)]]
w:download	?aa1
w:dr	R3@a
w:draft	a0TG
w:drawn	_:CI
w:dres	;==h
w:drink	3H6k
w:driv	>dX:
w:drive	3g=L
w:driver	[8VL
w:drop	Q;ZK
w:dropp	TL>O
w:dry	2U8a
w:dt	[@:L
w:dtap	CHJa
w:du	<NMY
w:dublin	>8Do
w:due	[7c:
w:dues	f/'I
w:during	B@Dh
w:duty	SH:V
w:dwarka	EHJb
w:délai	aa<8
w:déposer	^>Y@
w:día	Ke8B
w:dû	aIMA
w:dürfen	S_>;
w:ea	CFGf
w:each	^/RH
w:earlier	>QOZ
w:earliest	66Y]
w:early	"<Sp
w:earn	(V:_
w:earning	:C[W
w:east	KN>Y
w:easter	<JWY
w:easy	IEaA
w:eat	=<Kg
w:ed	bD@A
w:edition	>?Ch
w:edwin	@IEe
w:ee	>B?j
w:eee	GHGa
w:een	+ITY
w:eerste	>JKb
w:effect	9Z,W
w:effective	CA?c
w:effectué	:>Ah
w:eft	WB8P
w:ein	bMG>
w:einddatum	>m<2
w:einem	G=Fb
w:einen	;ODa
w:einer	_]96
w:eingegangen	>OEa
w:eingeht	g@?=
w:eingezogen	c9A@
w:einlösbar	:a;J
w:einspruch	B?f9
w:either	SW@K
w:el	LJ>U
w:election	3L8d
w:electric	L?;g
w:electrical	CV;U
w:electricity	@TMR
w:electronic	5N_N
w:eleventh	5EIl
w:elle	@_9L
w:else	aaQ&
w:elternabend	<@ZR
w:email	'[aM
w:embassy	aB8L
w:emergency	4BBl
w:emi	a<BG
w:emisión	>A>c
w:empiezan	FBBa
w:employ	U@BY
w:employee	=?Dl
w:employer	";5}
w:employment	:R@Y
w:empti	[@GI
w:empty	@cAO
w:en	MJi:
w:enclos	>@]V
w:end	>i6C
w:ende	K];A
w:ended	:?3n
w:endet	?aMD
w:ending	Fa9I
w:endorsement	A?Hg
w:ends	&m4F
w:endur	CCCe
w:energy	_=6N
w:engineer	'RQY
w:enjoy	*Y/i
w:enough	TC?T
w:enrol	L=PV
w:entfällt	G?^N
w:entitl	.e<N
w:entre	17Pf
w:entri	jX18
w:entrichten	^@@F
w:entro	bRa&
w:envelop	@A7h
w:envelope	qZP"
w:equal	eGH>
w:erfolgt	;EFf
w:erhalten	,P6f
w:erlischt	BgE8
w:erneuert	AIOa
w:erreur	P<LW
w:error	@7a[
w:es	AbHI
w:est	8G>j
w:establish	@:Ji
w:estará	C>Fd
w:estate	S;=T
w:estimat	.7Ve
w:estimate	2-Rn
w:eur	i(P?
w:euro	a',O
w:evaluation	BHHb
w:eve	VE@P
w:event	7J^L
w:ever	CE2c
w:everybody	BQ<^
w:everyone	O36c
w:everyone's	dDC?
w:everyth	M-4j
w:evidence	?@[[
w:ex	57>q
w:exam	L?aC
w:examin	?HEa
w:examination	V6aA
w:example	'V3n
w:except	P9Ea
w:exception	R>[K
w:exces	^2=O
w:exchang	=:Aj
w:exchange	81>t
w:exclusive	=S<X
w:excus	X@IO
w:exe	9h;8
w:execut	6L>f
w:execution	CEJc
w:executor	N?BZ
w:exemption	7jJ;
w:exercis	66Cu
w:exhibit	H7=h
w:exhibition	T/9i
w:exigible	h:E;
w:exit	1YWS
w:exp	&h-A
w:expect	P2"f
w:expens	=KMd
w:expense	UaH?
w:expir	.t%?
w:expiration	-u22
w:expire	4jR:
w:expiry	"~/*
w:expres	=EEe
w:extend	Mh47
w:extension	HOi7
w:extinguisher	FgH9
w:extra	?DKd
w:extraction	EFKa
w:eye	H<f@
w:faciliti	?J:b
w:factura	4<bK
w:facturación	>DFf
w:facture	H*6f
w:factuur	BDKe
w:factuurdatum	<AAd
w:fahrzeug	@T9Y
w:failure	>;Ci
w:fair	81Vn
w:faire	WUV3
w:fait	;77m
w:fall	cW);
w:fallen	Z<DP
w:famili	aD8P
w:far	3^<Y
w:fare	aF/K
w:fargo	<GJd
w:farmer	S=AS
w:faro	J?Ed
w:fast	3FV^
w:father	@ML]
w:fault	<TA^
w:favour	ZU8M
w:favourite	=I@]
w:fax	=ICf
w:fb	H=Lc
w:feb	bCAF
w:february	^X6?
w:fecha	V8SM
w:fed	BILb
w:federal	JBJa
w:fee	s'#L
w:feed	b?GB
w:fees	v;":
w:fell	8INc
w:female	><?e
w:femi	LB@_
w:fence	:<9i
w:fermée	@FIa
w:fernfest	><g9
w:ferry	D08l
w:festival	H2@l
w:fetch	7YaQ
w:fever	HEaB
w:few	:ODa
w:fh	?]CL
w:fibre	T8A^
w:field	8^<M
w:fifty	6[GP
w:figur	6CUb
w:figure	_=DI
w:filed	6OaH
w:filing	H4i8
w:fill	EJl:
w:film	8?>i
w:fin	@UTK
w:financial	@BPc
w:finanzreport	CCLd
w:find	QK>V
w:findet	BFBc
w:fine	k:%@
w:fingerprint	6?eJ
w:finish	+g"P
w:fire	5W.^
w:firm	JN;U
w:first	a3:Y
w:fiscal	CAId
w:fit	UbB=
w:fitnes	@GC]
w:fitt	A*%s
w:fitter	G9WZ
w:fix	ae33
w:fixed	EpC6
w:fixture	=9Hj
w:flat	AdOA
w:flight	/PWT
w:flood	;I?a
w:floor	;,Te
w:flower	;8T^
w:flu	;8bR
w:fly	7]aB
w:flyer	>@Ce
w:flying	W;;U
w:fob	9^DJ
w:fois	7[KW
w:follow	T=AY
w:food	9OVS
w:force	2^/O
w:forderung	;LOe
w:forfeit	Tc<6
w:forget	JH,b
w:forgiven	@MLa
w:form	04rK
w:formaliti	O@Oa
w:fort	@B>h
w:forty	;Y6b
w:forward	92]Z
w:found	_C-N
w:fr	=@cC
w:frai	J3YR
w:fram	=KE_
w:frankfurt	?HDh
w:free	,HHk
w:freeze	N>La
w:freiburg	DAEc
w:freitag	VY?E
w:fresh	6g<C
w:fri	[F^4
w:friend	*eRE
w:frist	dQ::
w:from	TG>Y
w:front	gK/H
w:fuel	PC2[
w:fully	3O?^
w:fund	^W#G
w:funeral	G75e
w:future	TGY9
w:fx	AILc
w:fällig	dLd"
w:fälligkeit	W?BR
w:fälligkeiten	eII=
w:g	=L2d
w:g'day	@IG[
w:ga	[<TA
w:gal	:CAm
w:gala	KA?]
w:game	5C@n
w:gap	a8XD
w:gaps	?CFd
w:garage	KS2T
w:garanti	aG;E
w:garantie	9q<0
w:garden	6E,h
w:gate	O^"M
w:gave	8[1Y
w:gb	8h1B
w:gbp	@BEb
w:geb	EAFc
w:geben	RYT9
w:geboren	=8>l
w:gebucht	CKLb
w:gebühr	9@@l
w:geld	l3?9
w:geldig	7Y9Q
w:gemeente	E<^M
w:genau	^aE8
w:gender	@9:h
w:general	=OWP
w:generat	J@<d
w:gentlemen	;bEC
w:geschlossen	F<Fh
w:gets	oX+1
w:getyourguide	DEBa
w:gibt	<8Ra
w:gift	B"6p
w:gigoptix	GHLa
w:gilt	LX1P
w:girl	G@<b
w:given	EP?Y
w:giving	GV:R
w:glad	a=FZ
w:glas	H6;d
w:going	PP4S
w:gold	5V:U
w:golf	a[I?
w:gone	"aYK
w:good	Na>D
w:goodbye	0a=M
w:graag	c7[7
w:grab	K>5a
w:grace	x:3%
w:gracia	S8=W
w:grade	9:Wf
w:grange	;9@n
w:grant	4d-U
w:gras	J>Ba
w:grateful	gA:B
w:gravel	R@BS
w:green	2eGG
w:greenleaf	;DFe
w:grey	?EHa
w:gros	9=Ei
w:grote	;=<l
w:ground	_0GL
w:group	5E9h
w:grove	KFIa
w:gst	@?:k
w:guarante	7g<@
w:guarantee	/t74
w:guichet	dIG=
w:guitar	O>I[
w:gunroom	OAMa
w:guthaben	/@Hp
w:gutschrift	7==l
w:gwen	Q<R[
w:générale	A=:f
w:gültig	0^*P
w:gültigkeit	EfG9
w:h	=A^T
w:ha	88<m
w:haben	7D/o
w:had	,=Ro
w:halben	AF;a
w:half	p"Q>
w:hall	>BWY
w:hamburg	E@Be
w:hammer	:FLf
w:hamper	E=Cb
w:handl	?JLc
w:happen	l30K
w:happy	a47W
w:harbour	UM6R
w:hard	=<Eh
w:harvest	6?9l
w:has	FA;f
w:hasn't	h80Q
w:hate	V[J;
w:hauptuntersuchung	7j-C
w:haven't	T^G>
w:having	Z4aE
w:hcp	ACHe
w:hdfc	CKKa
w:he	L4Ma
w:he's	d9U=
w:head	NB8]
w:health	?HgK
w:hear	<H^S
w:heard	,H;k
w:heat	UD3X
w:hebben	9?X^
w:hebt	7S;Y
w:hecho	;HHi
w:hedge	65Rh
w:heeft	<I4_
w:held	S)C_
w:hello	K]:M
w:help	WV5H
w:henrik	>EJb
w:her	Y@GS
w:here	TF4[
w:here's	dGGA
w:hereof	a:DJ
w:heritage	:Y;[
w:herrn	@RKU
w:hers	4>Gm
w:hexavalent	>H?h
w:hiermit	T6ZM
w:high	GB=c
w:him	;9Qf
w:hire	]V(E
w:his	LK@W
w:history	2<?t
w:hiya	7L<b
w:hm	Z?EP
w:ho	IdF<
w:hoa	<@=g
w:hold	MaV=
w:holder's	DdA<
w:holiday	b-+V
w:home	>?S_
w:honour	N_8C
w:hook	OV>P
w:hope	L./m
w:hospice	W:aE
w:host	HG:_
w:hot	4S;Z
w:hotel	^.KM
w:hour	+NV_
w:household	>AAf
w:how	i2YB
w:hr	:KbG
w:htm	HDHa
w:html	LJ@a
w:http	;KNe
w:hull	DFDa
w:hundr	,M;i
w:hurry	a@8W
w:huurcontract	=cA?
w:hygiene	DaBB
w:hygienist	@>[N
w:höhe	I?=_
w:i	aJ/R
w:i'd	nDH4
w:i'll	Q''e
w:i'm	K8"l
w:i've	KA2b
w:iban	3FBm
w:ich	i)I?
w:id	*NbS
w:ie	=<=j
w:if	YHk0
w:ignore	514u
w:ihn	Y]6<
w:ihnen	5/7s
w:ihr	"t=C
w:ihre	ObK>
w:ihrer	<a:O
w:ii	I<Bc
w:ik	SD=Y
w:ill	;CUa
w:im	Y1XH
w:important	MbF?
w:importe	I3WU
w:impos	;><l
w:inc	AFEj
w:incasso	X?aC
w:inception	Y8?_
w:incident	HCFe
w:include	;FAm
w:incom	@MOa
w:increase	U;GS
w:indemnity	JaJ=
w:individual	DGMa
w:information	UU?H
w:ingegaan	F6Ii
w:ingresaremo	1JCn
w:inscription	?IAa
w:inside	GX=P
w:inspect	57?o
w:inspection	#VGX
w:install	:B@i
w:installation	?GAb
w:instalment	k'1C
w:instead	S"aV
w:instruct	j<A7
w:insur	4k0C
w:insurance	7q+B
w:insurer	1W+f
w:int	DILa
w:intend	=aIP
w:interest	]T,I
w:interim	_aJ;
w:internet	8DBm
w:interruption	;aFZ
w:interview	<-^V
w:into	<U>a
w:introductory	1iC@
w:inv	6CFq
w:inventory	BEGd
w:investment	AILd
w:invit	7CUW
w:invitation	63Nq
w:invoice	R&0a
w:ip	@KLb
w:is	TS<S
w:ish	:Q@^
w:isn't	V]:F
w:iss	@QEV
w:issu	)G1r
w:issue	EK=]
w:it	][K7
w:it's	J^V?
w:item	2:hN
w:itemiz	EIAa
w:its	DZ0S
w:j	9=;q
w:jaarabonnement	Xf=3
w:jab	<GZV
w:jahr	YZ9A
w:jahresbeitrag	n??3
w:jan	K><_
w:january	P=F[
w:january's	cKK>
w:jo	@M;^
w:joan	G>WX
w:job	.T4f
w:john	FFLa
w:join	>7'r
w:jonna	ZZD@
w:joseph	;AS]
w:jour	^7WK
w:journey	?]UD
w:judg	BDCg
w:judge	V==T
w:judgment	5BYc
w:jullie	;QSO
w:jun	T87Y
w:junta	>CEf
w:juror	?CAe
w:jury	<JXV
w:just	9aWL
w:k	=_2N
w:kan	::f?
w:kann	BAe9
w:karim	W=IZ
w:karte	L5Af
w:kartenzahlung	AEIc
w:kaution	a:>K
w:keep	hXC8
w:keeper	R<B_
w:kein	aG=J
w:kennel	;NVW
w:kept	O>TV
w:kerb	B_[7
w:kes	l;C5
w:kettl	??Jh
w:kettle	Q5]K
w:key	RaJ>
w:keys	8lU@
w:kfn	GCHa
w:kg	Y?AM
w:kick	X@@U
w:kids	I?=a
w:kilowattstunde	FDJb
w:kind	ZTU>
w:kinderen	8=Sa
w:kindly	aFa0
w:kit	hFA9
w:kitchen	>CXY
w:kl	T:BV
w:klasse	?5aT
w:km	>?Q[
w:knee	@BDg
w:knock	]:AL
w:know	0]f6
w:known	8SIY
w:kommt	59Lh
w:komt	^;W@
w:konto	]15O
w:kontoauszug	EGJc
w:kontostand	6;Bk
w:kosten	bQ;;
w:kostenlo	Z?AM
w:kowalchuk	<aED
w:krijgt	7:5n
w:ksh	_51J
w:kundennummer	A@Dc
w:kw	;NMe
w:kwh	?UBY
w:kx	>G=d
w:können	Q^N<
w:kündigen	Qb<9
w:kündigung	)kP8
w:l	HP9X
w:l'amende	Z70a
w:laat	<Bd>
w:lab	XB>W
w:label	P:g7
w:labour	3R5a
w:ladi	XaA:
w:lake	EADa
w:lamb	[<CQ
w:lamp	7:V]
w:land	D)Hn
w:landlord	a;-P
w:landlord's	U3HY
w:lane	MJ3a
w:lang	@DAf
w:lange	9e:G
w:lantern	9<<k
w:laps	,m+G
w:lapse	2f=@
w:large	@@?c
w:lastschrift	b>AB
w:late	^9,S
w:later	aQQ5
w:latest	o=J:
w:launch	=4Dn
w:lave	=H:a
w:law	VYQ<
w:laws	IAGc
w:lawyer	W>GQ
w:lawyer's	I;>c
w:lbs	CCCe
w:le	CO@[
w:leaflet	F;Ig
w:league	>PCa
w:leak	E=@d
w:learn	A5^R
w:lease	@k-@
w:leaseholder	cE]9
w:leave	WWZ6
w:lectur	?JK_
w:ledger	a@EE
w:leed	<7@o
w:left	8bCO
w:leider	:OD_
w:leistungsdatum	<DHf
w:leisure	MIFa
w:lena	BDHc
w:lens	=g=D
w:lent	8>Dl
w:leo	>CEh
w:les	X<KN
w:lessee	;MJf
w:lessor	;MJf
w:let	L[f+
w:let's	eAT1
w:lets	TfB7
w:lettre	7n55
w:letzte	bAF?
w:letzter	aH=<
w:level	8U9X
w:levy	i09C
w:lhr	D?m4
w:liable	U:CY
w:library	>HPa
w:licence	:x"9
w:licens	0T?a
w:license	;]IW
w:licensee	aMNA
w:lien	cI=@
w:lieu	J7RW
w:life	EFdI
w:lifeboat	:GCd
w:lift	Q98a
w:light	U;>Z
w:ligne	_:TB
w:like	aOZ6
w:likely	BGLa
w:limit	KQ8W
w:limite	jP@3
w:lindqvist	JiE7
w:line	>Z%X
w:link	9PVa
w:lis	D?m4
w:lisbon	HP?a
w:listen	C=bB
w:litr	6A0s
w:little	FU.^
w:live	K=.b
w:livraison	?A?f
w:llc	:OFY
w:ln	?YMP
w:load	IC4a
w:loan	d;PD
w:location	=ZIQ
w:lock	:aa;
w:locker	-aQM
w:lodg	@G_T
w:lodgement	:ILg
w:log	?AU[
w:logg	8HGa
w:long	Y7OY
w:longer	Ss:.
w:look	9HV]
w:loopt	7[0Q
w:lorry	IR=W
w:los	FW7X
w:lose	JZ<I
w:loss	RE;V
w:lost	Ak&E
w:lot	a&6a
w:lots	aF:Z
w:lottery	eKK;
w:love	^9TK
w:lovely	?<cM
w:low	<R;^
w:lower	La<C
w:loyalty	?79k
w:loyer	Z6@O
w:ltd	6CFo
w:lucky	7>Dj
w:ludlow	I>He
w:lump	H;B_
w:luna	AeJ<
w:lunch	0=8q
w:lyon	FACa
w:läuft	/j4>
w:límite	cBC>
w:m	*bGN
w:maak	^BV;
w:maar	ABDa
w:machine	;IK_
w:madame	S?GV
w:made	?3Oh
w:mahnung	DBHc
w:mail	:PN[
w:mailbox	XbF:
w:main	<I9f
w:maine	UC=P
w:maintenance	PL>T
w:maison	=@=g
w:make	n=I8
w:maken	U=WI
w:maker's	DdH?
w:male	?6=g
w:malta	R>F_
w:mam	E@]L
w:man	[44W
w:manage	a@Y>
w:management	[6SI
w:manager	1L>b
w:mandate	O?YZ
w:manor	<JDg
w:manque	_9a2
w:manufacturer's	F>Hd
w:manuscript	@GVR
w:mar	M5;^
w:march	Q^@G
w:mardi	BDDf
w:margaret	FaV@
w:marina	<QCV
w:marine	ABHf
w:mark	DB8e
w:market	MY>K
w:marri	301v
w:marriage	@EMc
w:mars	W;?R
w:mart	W;9[
w:mastercard	k9L6
w:match	OD5_
w:mate	UQ:M
w:material	N=?a
w:maternity	;QJa
w:math	8O<c
w:matrícula	hB1F
w:matter	i9>B
w:mattres	6N;e
w:matur	P];B
w:maturity	>mL6
w:maureen	>ZQK
w:max	<AVa
w:may	N>RX
w:mayor	@QXL
w:me	j,IC
w:meal	ZLa=
w:mean	gbS%
w:meanwhile	7>dV
w:measl	8<_J
w:medical	'MlQ
w:mee	]>Y<
w:meer	>ZUF
w:meet	I+Ka
w:mehr	>IFc
w:melden	;T^?
w:member	aR%H
w:membership	=l/A
w:men	BB;h
w:mend	5_;O
w:menu	1/Po
w:merchant	><>i
w:merci	Z/c5
w:meridian	a^G<
w:merit	:@?e
w:merry	9DFd
w:met	<MQZ
w:meter	G)Jq
w:mi	LO2W
w:mick	IG?]
w:mid	KCHa
w:middle	AKMb
w:midnight	N]/H
w:miete	a;DD
w:might	c@;K
w:mijn	EB<d
w:milan	@Nj7
w:mile	0_7W
w:milk	9<El
w:mill	QG:Y
w:million	@GMc
w:min	TY?E
w:mince	BIGa
w:mine	:B]K
w:mini	@EMc
w:minibar	;DKe
w:minimum	HnCB
w:minorée	aGEB
w:minut	0@Pf
w:minute	:<Q[
w:mir	e9V6
w:mise	E@<f
w:miss	i8MB
w:mit	5TUX
w:mm	C?Eh
w:mo	V@GR
w:mobile	FP4Y
w:module	=@bB
w:moet	VXX1
w:moira	?K?Z
w:mois	8[[B
w:mon	LEcA
w:monat	a?BE
w:monatlich	@]KF
w:monday	P0O]
w:money	pC.A
w:money's	<NHf
w:moneylink	?MNc
w:montant	eAE=
w:month	]a::
w:month's	W3<]
w:monthly	ZW/G
w:more	:WD^
w:morn	V@@T
w:mortgage	NT(P
w:most	6AWa
w:mot	.p-H
w:mother's	9YDX
w:motion	@B_J
w:motor	.LB^
w:move	,RR[
w:moved	6@Sc
w:moving	<]FI
w:mr	H/Pd
w:mri	JCBf
w:mrs	F?L_
w:ms	7G?i
w:much	5V]M
w:mulhearne	;=Ei
w:multa	Z<=O
w:mum	T<;X
w:mump	BAFf
w:museum	4FCe
w:muss	aZ3;
w:must	aaR,
w:mustermann	@FHc
w:mv	J@La
w:my	TJ?Q
w:möchten	PR[5
w:möglich	5K_L
w:n'est	aS>B
w:naar	/8fN
w:nach	VZT8
w:nacido	C=Jf
w:nacimiento	DECd
w:name	<SeC
w:named	VR.U
w:namely	aKHA
w:nationality	C>Ed
w:natural	=a=G
w:nct	FaG@
w:nd	I9^N
w:ne	"lLI
w:near	=8U_
w:nearly	?aJF
w:need	OXb6
w:needn't	6=@k
w:neft	?HHc
w:neighbour	489r
w:net	T7;S
w:nets	V9?S
w:netto	fDH:
w:neuer	EHIa
w:neuter	C@^F
w:never	T=<T
w:new	<Y?X
w:news	aJ?M
w:newsletter	D@]L
w:ni	CDIb
w:niet	"bGX
w:night	CEEa
w:nil	"<=}
w:no	>JFa
w:nog	6O5a
w:noise	B:Dg
w:nominat	7FGi
w:nominate	L@a:
w:nomination	2:gE
w:non	G?6f
w:nondisclosure	HHMa
w:none	8a;N
w:noon	<MaM
w:normally	7;:m
w:northbound	6BDn
w:nos	<5<k
w:not	QW?L
w:nota	E=Eg
w:notarial	aBER
w:note	?H-i
w:noth	+D;w
w:notic	?b:M
w:notice	>aDP
w:notre	P]>E
w:nous	HRg9
w:nov	@AIh
w:november	DHHb
w:now	[D5S
w:nr	0Z?T
w:nummer	CDHa
w:nur	6S/b
w:nurs	]PD@
w:nurse	7EGd
w:nursery	Xb??
w:nz	Z=GO
w:nächste	<SaC
w:nämlich	]^K9
w:née	DBDa
w:o	c7HR
w:o'clock	S98X
w:oa	DIKa
w:oak	@XHN
w:oakhanger	@;Dj
w:object	E;cD
w:objection	%3}.
w:oblig	VI:T
w:ochoa	[5GV
w:oct	EELb
w:oder	i7I;
w:oduya	C?aT
w:oe	DHKa
w:off	Ka8R
w:offence	B6@j
w:offer	40Pw
w:offert	V27]
w:offerte	A?Ac
w:office	V;^L
w:officer	3F^Y
w:offre	7;Aj
w:ogunleye	B<>e
w:ohne	aW0@
w:oil	I<TW
w:ok	DHGa
w:old	,W/a
w:oluwaseun	C?Bc
w:om	HY6T
w:one's	56Te
w:ones	J>TW
w:onion	BHFa
w:online	W2[G
w:only	:VUQ
w:ons	98aZ
w:onto	8UKZ
w:ontvangen	<>=i
w:onward	VBaA
w:oom	DCDa
w:op	EU9V
w:open	R8NZ
w:openstaande	SE@U
w:operation	U<NS
w:opt	:8g@
w:optician	EcE@
w:optionholder's	@BOe
w:or	aJV8
w:orchard	;C=j
w:order	P;9b
w:ordinary	4Q9c
w:oregon	AAGa
w:organ	GB?d
w:original	,EQh
w:originally	8KJd
w:orla	aQ=D
w:orlando	HXa8
w:ort	CHHa
w:other	eQK:
w:otherwise	gaU"
w:ou	a<]1
w:ought	=PEa
w:our	N#1{
w:ours	QK:U
w:outage	F6@j
w:outstand	]-NN
w:outward	AE:g
w:overdraft	3_DU
w:overdue	a9.P
w:overleaf	U=EX
w:overmaken	_G>D
w:overpaid	T:BW
w:overpayment	P?5X
w:oversea	?IY[
w:overtime	09__
w:owe	f-2L
w:owed	X12S
w:owes	+9;s
w:owing	_9Y?
w:p	BDaM
w:package	Ke;=
w:packet	MD9c
w:paga	[4Z?
w:pagar	j=;:
w:pagará	V>=P
w:pago	a57I
w:paid	L80l
w:paiement	gAE;
w:paint	P-R_
w:painter	98W[
w:pair	>6=l
w:pan	[?;a
w:pancak	GIBc
w:panel	<:9k
w:panto	H=7e
w:paper	DaII
w:paperles	9EMf
w:parade	?=@h
w:parcel	A-Mh
w:parish	]G/M
w:park	GFgG
w:part	^>MJ
w:parti	L=>c
w:participat	CCCe
w:partir	R<XK
w:partner	Q=GY
w:parvenir	YPV9
w:pas	Na+J
w:pass	.x-=
w:passenger	@JFc
w:passport	:AbS
w:password	>T?S
w:past	Wf55
w:pate	IA>a
w:patente	CO?W
w:path	=A[Z
w:patient	OF,^
w:patio	;CaQ
w:paul	6AEi
w:paulo	:<ZR
w:pawn	b@DC
w:pay	~"+>
w:payable	j('J
w:payer	m@(D
w:payez	g99A
w:paying	a=BI
w:payment	r"-L
w:paynow	a=4I
w:payout	4AHm
w:paypoint	cJJ=
w:payroll	7:Zc
w:pays	I11e
w:payslip	Y=KL
w:payé	9GEj
w:peak	:;Fl
w:penalti	^B]5
w:penalty	W/TK
w:pencill	;A0v
w:pend	;TA[
w:penny	bDID
w:pension	C9Sa
w:people	>IXU
w:people's	?BHb
w:per	e06Q
w:perform	CDEb
w:period	=_?S
w:periode	C;Hh
w:periodo	Y57T
w:permanent	H>Ge
w:permission	0mP9
w:permit	=sE1
w:permitt	9I7g
w:person	K<]M
w:personal	;A?g
w:pesa	SB>U
w:peter	?ZIM
w:pets	9OOg
w:pfizer	AC>b
w:ph	@?Hh
w:phil	3L[X
w:phone's	Ua>D
w:photo	9[_C
w:photograph	37o=
w:physiotherapy	?UHR
w:piano	Q>LW
w:pick	7RSY
w:pies	BIGa
w:pillow	ALaE
w:pin	D3Sd
w:pink	bHa:
w:pipe	??Gi
w:pitch	GjA>
w:pizza	=?Ge
w:plac	=>W[
w:plakette	>k?4
w:plan	TmI-
w:plant	787o
w:plate	9Y9V
w:play	Da2N
w:plaza	N99b
w:plazo	N;aG
w:pleas	A=Gk
w:please	dLa(
w:pleasure	@GJa
w:pledge	j5:=
w:pls	k:X'
w:plumber	ED?a
w:plus	_U=>
w:pm	9<dU
w:pneumococcal	;B]J
w:po	MW:N
w:point	"BKn
w:police	;P_F
w:policy	*pE?
w:poll	=69k
w:pool	)RMZ
w:por	[@TH
w:port	8C3h
w:portal	46dP
w:portion	a5:a
w:portland	==Be
w:porto	Z:?P
w:portrait	@B=f
w:portugal	Q;Da
w:pos	BCGg
w:position	=TF[
w:possession	5eBD
w:post	?:Wa
w:postal	:_UF
w:postmark	a70N
w:pot	P@<]
w:potato	SE=Z
w:pound	U;5U
w:pour	7RaL
w:pouvez	@Qb9
w:power	Ja1K
w:pp	@OKa
w:pr	>A7p
w:practice	SP8P
w:practis	FcE@
w:praxi	LEDc
w:pre	3QcK
w:prei	?>8g
w:premis	2m<<
w:premium	dB1I
w:prend	>[?J
w:prepar	B59o
w:prepare	BDCb
w:prepayment	a>EL
w:present	Ph+A
w:presentation	EJc>
w:president	:;;k
w:pressure	=;@j
w:prev	AKMa
w:prevent	EEKa
w:previou	=(E~
w:pric	(&/~
w:price	;J"l
w:primary	ACBg
w:prime	K=JZ
w:primer	:FDd
w:principal	S/UT
w:print	@P2_
w:prior	W=HT
w:private	9ZBL
w:prize	J13k
w:pro	d<<L
w:probation	E>Gf
w:proceeding	gCB=
w:proces	[?FM
w:process	,6>z
w:prochain	A5aJ
w:product	2];M
w:professional	[[B5
w:project	R>C[
w:promis	KJ/]
w:promise	9f<R
w:promo	=8Ij
w:promoción	59Cl
w:promotion	?/Dq
w:prompt	=FFe
w:promptly	:WVP
w:proof	4Om2
w:propos	?MCe
w:protect	2j6?
w:protection	Is=/
w:provid	T9:]
w:provision	cJ;A
w:prélevé	nCG1
w:prélevée	cFA@
w:prélèvement	l8A:
w:prévu	F9WU
w:próxima	6Q8a
w:pt	GGJb
w:pub	AHBf
w:public	aN:H
w:publish	9<;k
w:publisher	<BBe
w:puede	X6j)
w:pumpkin	>^GF
w:pup	=?;g
w:pupil	O;=a
w:puppy	];CO
w:purch	CLNa
w:purchas	SE:Z
w:purchase	QH3W
w:purchaser	[=AI
w:purpose	CINa
w:put	V-aL
w:putt	aLL@
w:période	?YHM
w:póliza	7N;^
w:q	N;6c
w:qty	=FJe
w:qualify	W5>e
w:quarter	Y6-W
w:quay	6?Af
w:queda	BEEa
w:question	5PRZ
w:questionnaire	:?r-
w:questrade	CJMa
w:qui	:WC[
w:quick	WYY8
w:quid	i>2@
w:quimper	B@Bd
w:quiz	<EDd
w:quot	R<?]
w:quotation	:4<n
w:quote	51>u
w:r	_89T
w:rabi	1Mi>
w:race	R42_
w:raffle	39Xe
w:rahul	HI?e
w:rail	9INg
w:railcard	CdE>
w:rain	455r
w:rais	):Vs
w:raise	BDIc
w:ramp	FELa
w:ran	61@s
w:rata	O<?X
w:rate	M]3M
w:rather	XfE7
w:rating	a>JJ
w:ravi	JC4_
w:rawcliffe	X@@U
w:ray	;]AR
w:rd	U67W
w:re	S.F[
w:read	%8[o
w:reader	7^SF
w:reader's	HbHB
w:ready	J"[W
w:real	^:WA
w:reapply	Cm@1
w:reason	4T_J
w:rebate	A6;h
w:recall	>;>g
w:receipt	N%YW
w:receiv	<*Fr
w:receive	>[9X
w:reception	QG8]
w:recevrez	BJEa
w:recharge	^aJ4
w:rechnung	W7?U
w:rechnungsbetrag	KE?[
w:rechnungsdatum	5@Cj
w:recibido	7BDg
w:recibirá	9FDj
w:recibo	N35a
w:reckon	HN<a
w:recommandée	;i89
w:reconfirm	Aa<K
w:recover	a@MB
w:recovery	]=?J
w:red	,YTV
w:redeem	@Q2]
w:reduc	Ia@M
w:reducción	dEC=
w:reduziert	=AJd
w:ref	GQ@V
w:reference	M;QW
w:refill	=Q=[
w:refresh	Bf<7
w:refresher	8Z;V
w:refund	"30~
w:refundable	ALGa
w:refus	Ue<:
w:refuse	4:kC
w:reg	P?7a
w:regatta	MA?a
w:register	1FfP
w:registration	eW(<
w:registry	U9aD
w:rego	Df5I
w:regret	LIa7
w:regular	_@;E
w:rehearsal	J6Ja
w:reimburse	P3B_
w:reimbursement	7@@j
w:reiseversicherung	?W?O
w:reject	?AcD
w:reken	S57V
w:releas	G(8h
w:release	M4<_
w:relevé	5;5n
w:remain	la%2
w:remainder	rK=/
w:remboursement	;>Ai
w:remind	Vn:,
w:reminder	0ISa
w:remise	9X_B
w:remit	j**K
w:remitt	S?=S
w:remov	:^<V
w:ren	>WEO
w:rendez	N;WP
w:rendre	N7f2
w:renew	<v,:
w:renewal	2o8A
w:renouvellement	@>YQ
w:rent	jB<C
w:rental	R^J@
w:reopen	,98s
w:rep	NH^?
w:repaid	O@CX
w:repair	,F-j
w:repay	a7;P
w:repayment	y&/4
w:repeat	AZ@S
w:replac	-U3e
w:replace	PP4X
w:replacement	^C7N
w:reply	0&[Z
w:report	3EX]
w:request	K"eP
w:requir	MaL=
w:require	iXA0
w:requirement	>FIg
w:reserve	>97l
w:residence	A^=I
w:resident	6S5[
w:residential	FCKe
w:resign	bJKA
w:resourc	G^@I
w:respond	79=j
w:respondent	<M^M
w:rest	s>R/
w:restart	9D>k
w:reste	_<CL
w:restriction	>W@Q
w:result	MI:[
w:retail	DEHa
w:retainer	MB@Y
w:retest	ATc;
w:retir	A;Af
w:retirement	@HJb
w:return	&*o[
w:rev	A>Ae
w:revenue	^7:N
w:review	*+Uq
w:revis	;>Gi
w:reward	FDJb
w:rewe	EILa
w:reçu	-:;w
w:reçue	7Y<U
w:ridgefield	IdE=
w:riding	OA>X
w:rien	3b?L
w:right	YQY=
w:rijbewij	El?1
w:ring	V+OW
w:rink	XG?P
w:rinnovata	CO?W
w:rise	P8@^
w:river	;ZWG
w:riverside	>AAc
w:rm	DH;j
w:road	=NEa
w:roast	@:Bg
w:roebuck	JX]<
w:roll	A@^T
w:roman	:>:i
w:roofer	ZB?P
w:root	JL?d
w:roscommon	KIEa
w:rota	3MN[
w:rotaviru	?CBd
w:round	M/Ja
w:route	F6Hj
w:rover	@P;a
w:row	RJ7T
w:rs	c"<P
w:rsvp	86fE
w:rt	@?Fh
w:rue	cEG?
w:rule	KZ];
w:run	IV_@
w:runn	FU@V
w:runs	D]5K
w:rush	aG@I
w:règlement	k8><
w:régler	o02:
w:régulariser	gEH:
w:résilié	S<AY
w:sa	<RG^
w:sacco	j?D6
w:safe	NN;S
w:safely	F?Ee
w:safety	5c=I
w:said	^7?U
w:sail	8[WI
w:saint	HCHa
w:salary	8+?v
w:saldo	[7;Q
w:sale	:"2~
w:salt	;<Y]
w:same	Z3BX
w:sampl	C?;e
w:sample	><X^
w:san	8NaC
w:santé	N6[V
w:sat	@BaJ
w:saturday	V1WO
w:sausag	BHHc
w:save	-28z
w:saver	2b@D
w:saving	ML6Y
w:saw	5XCU
w:say	PV_6
w:saying	4DHm
w:scade	Db@?
w:scadenza	PY>H
w:scaffold	59:o
w:scan	-,Yg
w:schautag	CDHa
w:schedul	d.2G
w:schedule	-2ad
w:scheme	6S8f
w:school	=V[L
w:school's	U=AV
w:schriftlich	;Nb:
w:schrijven	e;AE
w:score	C9_V
w:scout	GL7a
w:scrap	T6AX
w:screen	=DW]
w:scrutineer	9:j;
w:seal	58Lg
w:search	@<Dg
w:seat	l8[7
w:seattle	>FHd
w:seawell	CBFa
w:second	w#"?
w:secretary	RG_?
w:section	6VUQ
w:secure	9GEg
w:security	@_PH
w:see	[E/V
w:seed	F=-l
w:seen	K1Df
w:segundo	dHF?
w:seguro	IP5Z
w:sein	gT61
w:seine	HaI?
w:seit	62<s
w:seite	FHLa
w:seizure	I=Ne
w:selbst	Q<[R
w:selbstbeteiligung	9LNg
w:self	S8=_
w:sell	5Y6a
w:seller	B8:h
w:semester	N=[L
w:send	C7dR
w:sender	B>U[
w:senior	XR9K
w:sense	FVa=
w:sent	.#Zt
w:sep	CHMb
w:separate	9[CW
w:september	9ZOL
w:sera	aH"Q
w:seri	BHIc
w:serial	<_@D
w:seront	V<QM
w:serv	([KY
w:server	@]LK
w:servic	.NGa
w:service	2W>]
w:será	8S>V
w:set	[=,X
w:settl	E,%q
w:settle	~&"+
w:settlement	i19?
w:seven	T=AY
w:sewer	SR:P
w:sex	GCJa
w:sf	=MOc
w:sg	NALa
w:sgd	a9?E
w:shall	L[9O
w:shar	M,aL
w:share	ZF,P
w:sharma	GI?e
w:sharp	E@=i
w:she	NbGH
w:she'd	VY?D
w:shed	1fHS
w:sheet	68fP
w:shelf	4KcH
w:shelv	68Ck
w:shift	GK:]
w:ship	S3<U
w:shipper	]A8I
w:sho	FFFa
w:shoe	9C]T
w:shop	QW6R
w:shopp	P:<]
w:short	+PX[
w:should	L<UV
w:shout	;J_K
w:show	M4>i
w:shower	?PBW
w:shown	A.4q
w:showroom	F=Kf
w:shut	KT@O
w:si	P_c,
w:sich	>_Z>
w:sick	;[Na
w:siddiqui	FGKa
w:side	E32k
w:sie	Ma^5
w:sig	@DGd
w:sign	>KjE
w:signature	+;Zf
w:signé	>BaO
w:silver	/X9T
w:sim	8^AM
w:simply	F<Wa
w:sin	_A:G
w:since	(R@g
w:sind	]5UH
w:sing	;?Aj
w:singapore	15]P
w:single	P@;Y
w:sink	=_KH
w:sister	<6@k
w:sit	n/0I
w:site	?c3H
w:sits	VC5[
w:situation	cAJA
w:six	>DYW
w:sixty	4JIf
w:size	R@E[
w:skin	@CJe
w:skip	GZ3Z
w:skonto	qCG0
w:slat	C@Ld
w:slip	SOl1
w:slipp	_?LE
w:slot	7/Ve
w:small	R4Ab
w:smt	K@Mb
w:snow	O=Ba
w:snowdrop	?GIb
w:social	L=B_
w:society	a@AM
w:sofa	J2TZ
w:sofern	NV@P
w:soit	p0R,
w:solar	>9Hi
w:sold	=%Lp
w:solde	R@EU
w:solicitor	^/7U
w:solicitor's	aGFA
w:solo	@?Ja
w:solution	C;Lg
w:some	5EFe
w:somebody	G@U[
w:someone	=TXN
w:someth	0XRV
w:somit	LcA?
w:somme	^5-N
w:son	5d?J
w:sonntag	=<ZR
w:sont	E??b
w:soon	2G@c
w:sooner	3DOe
w:sorry	XD-U
w:sort	]K*R
w:souhaitez	5o82
w:soup	?D_H
w:sous	[]H9
w:souscrit	D@Ie
w:south	^A?K
w:southbound	=JFg
w:space	<OYR
w:spare	3PF^
w:speak	Na@K
w:special	B2>o
w:specimen	<<?e
w:speed	H0Bl
w:spell	9:X_
w:spend	%hEQ
w:spent	N_5C
w:splash	<?@g
w:sponsor	D;Y[
w:spot	XX<I
w:spouse	GFEb
w:spread	Y=IL
w:spring	M6/d
w:squar	KD@]
w:square	Q><W
w:sr	R8D^
w:sri	ABJa
w:st	V<KS
w:staat	6A>l
w:staff	D7Dh
w:stage	h@D:
w:stair	?;aO
w:stairlift	<UCT
w:stairwell	RN@R
w:stall	>P;Z
w:standard	8a@R
w:star	;HHg
w:start	M5Ib
w:stat	;[ZF
w:state	;[:Y
w:statement	1,N{
w:station	9CPa
w:statt	6=<m
w:statu	/d0O
w:stay	Ka:N
w:steigt	ICAb
w:step	T9ZJ
w:sticker	5k2D
w:stitch	7;<l
w:stock	1-6y
w:stood	>@aU
w:stop	KkS0
w:stopp	+P_a
w:storage	AkO6
w:storey	KALa
w:storniert	:?Bh
w:straight	P:9_
w:straße	DBEa
w:street	%3Mu
w:strictly	fII:
w:strike	03@v
w:string	4aBI
w:struck	PC@V
w:stub	]MS:
w:student	4OI_
w:studio	RT2M
w:study	GeF=
w:su	;iQC
w:sua	CO?W
w:subject	FK?^
w:submission	>:i7
w:submit	:=dO
w:submitt	@5aT
w:subs	[Y8B
w:subscription	Iv.4
w:subsidy	4D]b
w:subtotal	@JN]
w:such	@1@q
w:suffer	NALa
w:suit	hFM;
w:suite	7@Dm
w:sum	})"6
w:summary	4:Fp
w:summer	>/c]
w:summon	V8YI
w:sums	A@]P
w:sun	0-aT
w:sunday	Y"KV
w:sunset	>?Me
w:suo	8O?]
w:supper	68Ok
w:suppli	=dBE
w:supplier	F>7a
w:supply	@+6w
w:support	Fb5H
w:sur	[?c:
w:surcharge	^;=H
w:sure	oB36
w:surgery	R4+d
w:surplu	M=AZ
w:survey	@5cX
w:surveyor	H;Ge
w:surybk	7EKj
w:suspend	^@=K
w:svwz	GEHa
w:swap	?RTR
w:sweep	:F@g
w:sweet	?KCa
w:swim	CS?U
w:swimm	<L=_
w:switch	#cPN
w:system	R;VN
w:séjour	A[@K
w:t	8M3a
w:ta	R_E@
w:tab	a8>M
w:table	F2XW
w:tablet	2U]K
w:tabs	Ua<C
w:tag	Gd?F
w:tagen	W?DO
w:take	aCDL
w:taken	H8Dd
w:taking	l9W9
w:talk	FY9V
w:tan	@DC_
w:tank	Z0d<
w:tap	W@<U
w:tarde	WaF9
w:target	EHIb
w:tariff	4b8G
w:tarjeta	Oi@1
w:tarn	5>_M
w:tast	6<=o
w:taste	?BAe
w:tate	LJEa
w:tax	YN6O
w:taxe	EE>a
w:taxed	O8Ec
w:taxi	KX9Q
w:taxpayer	FEGc
w:tb	>UHX
w:te	X;@U
w:tea	I0Q]
w:teacher	1FaO
w:tear	:CaZ
w:technician	:;?h
w:technique	>^=I
w:tee	D<Jd
w:telephone	E7<a
w:television	[bL:
w:tell	"XoB
w:telly	?KLb
w:temporary	1c8L
w:ten	GL,^
w:tenancy	=f;F
w:tenant's	<[?S
w:tenner	]A@L
w:tenth	g8<>
w:term	PaE@
w:terme	IaJ?
w:termin	K92d
w:termina	MQ8R
w:terminal	[Na8
w:terminat	.o2=
w:terminate	.eRD
w:termination	P>Ia
w:termine	?Y?P
w:terrace	9;VX
w:terug	1>^Z
w:test	"LQb
w:tetanu	ET?[
w:text	;XQQ
w:than	XQQ?
w:thank	A%2x
w:that	PiF:
w:that's	kS@4
w:the	W?JW
w:theatre	4X=R
w:their	O-TW
w:then	UdE6
w:there'll	>aGN
w:there's	6@Jk
w:therefore	YL@L
w:therm	?DGg
w:these	T[=D
w:they	@a[=
w:they'll	2Zb<
w:they're	aVW:
w:thing	COaE
w:think	(Hs=
w:third	q)Q3
w:those	nJP4
w:thousand	4RH^
w:three	TD7Z
w:through	Ca0S
w:throw	7>>o
w:thru	.a1Q
w:thu	8>fH
w:thur	G3.f
w:tick	Q>a>
w:ticket	7VIY
w:tidy	Q<WM
w:tie	;@ZS
w:tiendra	HCHa
w:tiene	KR:Q
w:tier	?K>a
w:tijd	AdA?
w:til	:aPM
w:tile	6EYa
w:time	^K=K
w:timer	:CFd
w:timesheet	=A_M
w:timetable	309t
w:tin	gBR7
w:titl	BBCf
w:title	E6ZS
w:titre	;T;T
w:tod	D=Lg
w:today	NC0_
w:together	X^9C
w:told	93@s
w:tomorrow	a<<U
w:too	E@_N
w:took	IU3U
w:tooth	?OGX
w:top	ZN*O
w:topp	3?Gl
w:tot	9JI]
w:total	U>7Y
w:touch	2N:a
w:tour	H25j
w:tourist	N]I>
w:tournoi	A:=f
w:tout	56^Q
w:toute	<A5g
w:towel	BI>a
w:town	D39n
w:toy	T<VK
w:tractor	a;JE
w:trade	;_6L
w:train	0M,j
w:tram	8LE^
w:tran	RK;T
w:tranche	e9G>
w:transaction	F7:g
w:transfer	UI+W
w:transferr	D?Dc
w:transport	X@CN
w:travaux	DEFa
w:travel	2aVO
w:travell	S<8e
w:treasurer	fK1B
w:treat	A;Qb
w:treatment	6R]L
w:tree	3>X[
w:trent	:NNd
w:trial	NV5L
w:tribunal	>@:h
w:tried	=LLb
w:trip	KQ@V
w:trout	LD>^
w:truck	;O9b
w:trust	E^1O
w:try	a7:I
w:tt	Lg73
w:tu	Gq8-
w:tue	8:aM
w:tues	b7a=
w:tuesday	E>^Q
w:tuition	Y?;S
w:tuned	5HKj
w:tuo	<[8N
w:turn	SM-Y
w:turnhalle	=<YT
w:tussen	5=aR
w:tv	AF>b
w:twelfth	bYB6
w:twelve	9Z8V
w:twenty	IM<[
w:twice	9KLg
w:two	=PXR
w:tx	M?GY
w:txt	^I9J
w:type	03?w
w:typed	DD?e
w:uhr	H%Ja
w:uiterlijk	aCU4
w:uiterste	S<AP
w:uk	>LJb
w:un	Fb2F
w:una	>K?h
w:uncle	<?aU
w:und	aE&T
w:under	RV%P
w:understand	EKJa
w:undertaker	N=D_
w:une	<7X]
w:unfit	NAMa
w:unit	DaEJ
w:university	Lb@C
w:unles	s}""
w:unpaid	k(4D
w:unser	CX;V
w:unsere	Q:Dc
w:unserer	<aKL
w:unten	_MV;
w:unter	SFY?
w:unterricht	]?CG
w:until	>_FO
w:unus	8ZaR
w:updat	;RC[
w:upgrade	>;Ae
w:upi	P:=Z
w:upkeep	P68X
w:upload	-3u=
w:upon	ba;8
w:upper	=@@d
w:upstair	799o
w:upto	a^:6
w:ur	@hBD
w:usa	bDX:
w:usage	A;Cj
w:usd	RK=S
w:used	3j%S
w:user	CDGa
w:usted	YI2N
w:usual	RQ8P
w:usually	CF@a
w:utc	:OA]
w:utrecht	A<@d
w:uur	2<[U
w:uw	@fKB
w:v	L?LZ
w:va	7JYP
w:vacacion	9<7h
w:vacat	.m8@
w:vacate	BdN8
w:vaccination	0Q_J
w:vaccine	8?Cn
w:vaisselle	AL=a
w:valable	8W4V
w:valentine's	BFBb
w:valid	&f4O
w:validity	1pF2
w:validité	<g<<
w:valley	<;Ck
w:valuation	46]W
w:value	5=Xd
w:van's	=aHK
w:vanish	@m83
w:variable	<hL;
w:vat	N=?_
w:vehicle	IaHA
w:vence	Vk:-
w:vencimiento	aaB=
w:vente	BEEc
w:verfällt	;i8=
w:verifi	GAGa
w:verification	EAGg
w:verliert	HaI?
w:verloopt	:a9G
w:verlängert	2_0R
w:vers	8>Ua
w:versement	SA7W
w:verser	n@E2
w:version	@DGa
w:versé	/;>t
w:vertrag	0Z9N
w:vertragsende	8_>D
w:very	R3^A
w:verzoeken	eJE;
w:vest	;?Lj
w:vet	=SHZ
w:vi	:9=p
w:via	a;?U
w:view	=>5l
w:vigor	<L<]
w:villa	CHKa
w:village	4aRJ
w:virement	->;s
w:visa	DE0f
w:visit	6HOa
w:visita	:3aI
w:visitor's	a9DJ
w:vivienda	>aJJ
w:vj	GCHa
w:vk	7EKj
w:void	*dKQ
w:volgende	39f?
w:vollständig	DBBe
w:vom	0BEm
w:von	S<DW
w:voor	P4aK
w:vor	M37a
w:voraussichtlich	5aBO
w:vos	R.ZL
w:vote	<8lK
w:voting	YA:U
w:votre	FnA>
w:voucher	7?Gi
w:voyage	<VHV
w:válida	7Z9Q
w:vóór	>Xh4
w:w	DVb?
w:wage	Y.GS
w:walk	6W[O
w:wallet	^L>I
w:want	mCR.
w:war	J;B]
w:ward	69<p
w:warden	GcH>
w:warehouse	BGEb
w:warm	HEa@
w:warn	IGJa
w:warranty	;i,C
w:was	"=9~
w:wash	>T:^
w:washington	7cGC
w:wasn't	:CEl
w:waste	BX:V
w:watch	9Q6]
w:water	^M'J
w:wattle	BGGd
w:wave	BcBB
w:way	I@Cd
w:we	P<Ba
w:we'd	cN>A
w:we'll	b*ER
w:we're	d6MH
w:we've	F?P]
w:weather	-L5g
w:web	AK@a
w:website	KgC6
w:wed	N@j5
w:wedd	M@JY
w:wednesday	K2SZ
w:weds	S>aA
w:weekend	0,2{
w:weekly	0[>X
w:wegen	@>Bd
w:weight	9@>m
w:welcome	:"Tp
w:well	GI1a
w:wenn	mU4-
w:went	,:=v
w:wer	M7]J
w:werden	9:Wa
w:were	335~
w:wet	>M:a
w:weten	<Bd>
w:what's	UVS:
w:whatever	7Sg4
w:wheelchair	[:KZ
w:when	oP0=
w:whenever	T89d
w:where	;]UH
w:whereof	<FAg
w:whether	E,fL
w:which	ZU[8
w:whichever	2E2k
w:while	CM6a
w:white	6AY^
w:whitlock	@BJd
w:whole	_L3K
w:whose	p8?1
w:why	8@Ua
w:wi	@LFY
w:widerspruch	D@c>
w:wie	OO4T
w:wieder	Y8AR
w:wife	J><_
w:wij	a(UI
w:wildlife	CBl5
w:will	IX<Q
w:win	58Aq
w:wind	;X?O
w:window	^B'Q
w:windscreen	Od7=
w:winner	8BDh
w:winter	XB.U
w:wiped	2f:G
w:wir	SG>R
w:wird	H;Ha
w:wirksam	Y@LM
w:wish	LUa>
w:withdraw	@[a;
w:withdrawal	Z:EM
w:withdrawn	BW;Y
w:withheld	aHHB
w:withhold	IV:X
w:within	I'Y[
w:without	V=^H
w:witnes	4BY]
w:woche	c@?A
w:wochen	b^92
w:wohnung	5^CQ
w:won	=AFh
w:won't	9f0Y
w:wordt	LQ/T
w:work	)R1k
w:worker	:SDY
w:workshop	X=?a
w:world	=NVR
w:worm	C<ZT
w:worth	IY6R
w:would	hHAA
w:writ	-OaL
w:write	"XeL
w:written	@L>_
w:wrong	/=jR
w:wrote	,H:n
w:wurde	80As
w:wurden	?FBf
w:x	0B>u
w:xx	TG>S
w:y	F?SY
w:yard	>O=]
w:year	LeDA
w:yellow	=Ng8
w:yet	lYL/
w:yo	NK<V
w:york	[F9R
w:you	AdFO
w:you'll	*mAV
w:you're	NW[?
w:your	EwD9
w:yourself	Y9Z=
w:yr	_OT<
w:z	?G@e
w:zahlbar	e+)H
w:zahlen	_5/Q
w:zahlung	a/7M
w:zahlungsziel	fBB:
w:zapato	@Ha@
w:zaterdag	@F=d
w:zazzl	BAGe
w:ze	ADaB
w:zeitraum	M7Da
w:zero	bQ:A
w:ziehen	j@A9
w:zijn	TLY?
w:zinsen	;B>i
w:zone	>a3T
w:zu	^%.U
w:zur	73Uf
w:zurück	18lB
w:zwei	g;6I
w:{x}	B2B|
w:£	n5/O
w:ª	V@AP
w:à	^MW:
w:è	A5<l
w:échéance	UR8L
w:établie	A?Fe
w:était	69Dk
w:été	,19{
w:être	O@AW
w:über	-K?k
w:überweisen	X3'Z
w:überweisung	Z6/U
w:überwiesen	6CKk
w:€	r.&I
w:₹	X<DN
w:⏎	]M-K`,
};
export const LETTER_TABLE: LearntTable = {
  scale: 0.05211,
  lines: `!	*?RQxH
! !	OHSPh"
! $	f;P6U5
! .	YOU=<G
! a	?>[9SX
! deinen	>?HWIY
! if	?N@?9g
! it's	IV_B@8
! our	?=A?f>
! thank	_G?LDF
! the	ZJRSA@
! to	kK;;5?
! tu	ZLC5;Z
! valid	E:a?V8
! we	RO-+ZY
! x	MF?@A]
! you're	@aGC@S
! your	RXJa;/
! £	X;TJL9
! €	a>VCC?
! ⏎	0FXCr>
$	~"]Oa"
$ $	hRJ@G;
$ %	QYSRJ?
$ .	pB<KV.
$ after	O=>FaO
$ and	dSZ11,
$ annual	FNG[T@
$ appli	XaGCK@
$ at	h?:>Q4
$ before	]NA9T;
$ beginn	_<A:KP
$ by	b/?VT1
$ cash	IC=a;U
$ come	i69J@9
$ cr	GFVaK:
$ day	cJEP<;
$ deposit	L@bJ@7
$ down	jB:9H>
$ due	@QXa>6
$ each	a>F2d+
$ feb	V[EFE=
$ fee	e@?ID;
$ for	]?WJBB
$ from	Z>]J:7
$ gets	lA>7B=
$ gst	PRCVI@
$ has	S/)]_N
$ if	aDI?HS
$ in	T%J/bT
$ interest	PH]DM>
$ is	k*^"8F
$ january	l<;;B5
$ left	<AMaG[
$ million	>@WFXV
$ month	6dAaA7
$ now	[FF<a>
$ of	a>P9NC
$ off	1*S3r4
$ on	V+KdI"
$ paid	WQ.U:M
$ payable	aC^7D=
$ per	OW1PSK
$ plus	f<T8>:
$ receiv	NM=OLa
$ that	YB@ZL=
$ this	Q:VBY<
$ to	a#A](Z
$ usd	@cMBOI
$ was	RJ2R[/
$ which	CEb=W:
$ will	VKd930
$ with	RB_FH?
$ you	:JUcLG
$ ⏎	s0ZND,
%	?;E?~4
% $	P_I5?O
% .	>cFPa3
% and	Ye9==6
% apr	8?E?aX
% auf	>-7?n4
% gst	IMMhM?
% less	@?B?g>
% of	]LP]>-
% off	(11+~"
% on	Q8:=aO
% p	Il;:B9
% penalty	gGB:GC
% per	^=SCCG
% skonto	bD@A>D
% to	=<CE]Y
% vat	>M[VHQ
% £	NIS=IX
% €	<>ER=g
% ⏎	?FF[]M
. $	g>LLP3
. %	HFS?YQ
. .	QUH@JR
. :	<HDOBe
. ab	1MRW?]
. abernathy	ON>RCU
. add	cDGDH@
. after	R^TBD7
. all	EHS]Y4
. allow	@IaBEI
. already	Z;HB]B
. also	_KMKN@
. am	Tf=CI;
. amount	EVZUK=
. an	USN;<S
. and	:XWS]:
. any	EQ2a8U
. anyth	9eJGGH
. april	-K438m
. as	cZ8IR5
. auf	bF5=FU
. august	<:A]DY
. auto	HiI>C7
. autopay	FDHaGE
. b	O@Y;CZ
. balance	3YCiD8
. bank	_CSBJ>
. because	W9<aFR
. before	MF=GZS
. bei	R@FBF]
. bis	aM=SC3
. bitte	;B#Gac
. book	?Y;;[R
. both	YH@LLV
. box	J?^LJU
. brandt	FYL9>N
. bring	Q/OS:Y
. by	dR5V6:
. call	Cf96[7
. can	ZK.<?Z
. cash	f=:6]2
. castellano	F]QDF<
. check	U6QJ<S
. choose	BgF?=?
. claim	=DdJI=
. collect	;>PZDZ
. com	GKMbKA
. come	>1KQ-k
. could	u0285G
. credit	BCN[X>
. customer	SG>7Ha
. cut	dEDCBA
. daarna	J_W=@3
. damit	@]@YE9
. danach	Yd@2L(
. das	:^MU:M
. date	U:OQFT
. de	6L3^:a
. deadline	UA=NV@
. december	a=V@S9
. deposit	FEBBEa
. der	J2KS<e
. deshkar	Q;b>H;
. dezember	RLc"F>
. dial	6P_;6R
. die	5SX_M5
. diese	QUSDF>
. dlamini	_AL<LI
. do	3g<Ca5
. don't	1W_L6W
. due	eGBII:
. e	aW;=AF
. early	SZBJT@
. eine	;b<WJ?
. either	6YHJG]
. el	YJ/a5M
. ends	?DGBg8
. enjoy	;<=dLU
. er	>PA@D_
. es	@R?aK;
. f	ZaFLK;
. failure	9NAEdF
. fast	FAKEFa
. februar	GAO<_P
. fees	W>B]J=
. feldman	ZDF@HW
. ferreira	BN@[HL
. fill	P><EFd
. free	?3;_QQ
. from	IX8I-]
. für	R]N?H=
. get	UI;:SY
. give	3WAf94
. god	;@BEfB
. good	>AO]S?
. gracia	J:@cA=
. half	nP86B0
. hand	MV:DFX
. happy	9D^O;R
. have	OR9@<^
. he	S7TKYF
. he'll	:=BZE_
. her	TC>HK^
. here's	g>P2U:
. het	UZH;BJ
. his	2Z9S>e
. i	TQ0QXB
. i'd	hG=@>;
. i'll	I<a9;W
. i'm	JHj98+
. i've	9PLa7U
. ich	VBYJI:
. if	Ef6H5[
. ihr	FUFUV9
. ihre	KDU^C7
. il	?D4S=e
. interest	YPT;A7
. iqbal	>aHTI:
. is	d;RBE=
. it	D_C1*h
. it'll	S6]L2N
. it's	ZT3BEV
. jalan	KMMfN9
. jan	KE=ZP=
. januar	P(GD^Z
. je	=LWd9+
. juli	<aQ<FM
. juni	HV>OXD
. k	PX?AKR
. keep	=<.U^]
. kindly	iT74=<
. kowalchuk	RIUZK.
. kowalczyk	NPX8?O
. kulkarni	>GWRNY
. la	FK*[;Z
. landlord	;[^ELD
. last	Z=6NPU
. late	_CE@DM
. le	X4LV@S
. leave	D;W=<a
. les	8R>[GU
. let	7CG/Pj
. lindqvist	XO>WE9
. look	MNb9I:
. los	[@FBIR
. m	Q<PM@[
. mahnung	h?B:D@
. mai	1?9S[]
. mail	aaA8D:
. make	ja84:/
. many	G]IGV;
. med	aV@JED
. member	VVF;FP
. merci	V=7_>4
. merry	?H;fD?
. miss	]WP4:H
. mr	T=??Fa
. mrs	^9ZM<3
. mulhearne	MQUR@5
. my	<g6CWC
. märz	GaC/NT
. n	QDIaJ>
. name	?FLILd
. need	aEDEAM
. new	@K6ea,
. next	?5,r6G
. no	<G)pKU
. nobody	7TY_B=
. non	2N:h<8
. not	ETX7TH
. noth	"HYg@F
. nous	VW?6EP
. november	VIVFQ>
. number	aRP?B2
. ochoa	]:@>B^
. of	Y@JOAS
. og	N>Z=EP
. on	Dj'OQ?
. once	AW@[FF
. one	>-7LkG
. only	;A[@VZ
. op	<^BVCK
. or	]FB?UI
. order	?]99c3
. other	Z=IJJZ
. otherwise	k6;AFG
. our	XG-Eb?
. p	EY[2EL
. paid	E^CUF>
. para	@eDDG9
. passé	Q^G?F>
. pay	p+,&c%
. pensez	AdH?G=
. per	a@Y>A;
. pick	9_WAM;
. please	EO6PAc
. pls	fQ<9D;
. pour	=bC4RL
. pringle	RIBUa8
. r	b8RS?6
. rate	aFADIC
. receipt	>IAaMC
. receiv	BFU?K]
. registration	K[HDZ=
. renew	0{A..*
. renewal	EcLEI@
. rent	MTI7IX
. reply	6LA<a[
. return	UC:CDc
. ring	JXN8OP
. rs	dR3U</
. s	VQPXG6
. same	PER3Da
. sans	iS:&O4
. security	6S8a^6
. see	72<eQZ
. send	H6<?bZ
. september	AJA?La
. shall	CQd<G9
. she	=[B[IM
. she's	RC?]D@
. should	YeC<>,
. show	adA8I6
. si	LW>8=T
. sie	,2_b8Y
. since	8LO]EQ
. skip	SFCaF@
. so	a2.MG_
. somebody	>CBaDY
. sorry	9:ZZ4a
. st	ZRL>MN
. start	O?A]@K
. stay	=h?BB?
. stock	Q:SFST
. student	KV>DHX
. sunday	=XC?XN
. ta	TW>W@7
. take	ODRW?M
. tax	?[]RK>
. te	;E^SDX
. tell	@F4ONa
. term	;UJFXS
. text	Ca:<]9
. thank	@%=bJa
. that	@fLI])
. that's	R??^SF
. then	>aIAEO
. there's	,ZZ[DC
. they	aMR73L
. they're	ZXDF>A
. this	?WMUIN
. thoma	<EJ[KU
. those	b[:;?0
. threlkeld	]Q;EZ;
. ticket	L@;[>X
. to	^U)%RT
. together	aKIKKC
. total	P>VSF7
. travel	C^FHU>
. treasurer	aJ9[:6
. u	H40f>T
. under	WJNSA=
. unles	_W>DH?
. unpaid	iH::A:
. unser	B8B]]A
. until	ASIF^=
. update	N>@<bA
. use	Bn./EB
. uw	X;<UHX
. v	L9=_=P
. van	6:dAJZ
. vat	OB7JUX
. verhoeven	QCa?D@
. visit	Mb?Z@3
. vom	X@@YG>
. votre	=P8Z=U
. vous	;=>iD9
. vroom	^TE=C=
. was	RAa?NG
. we	^LOS6C
. we'd	TX8<9U
. we'll	7%bZCb
. we're	?4WW,a
. we've	Y@/cS>
. wear	V6@B5b
. well	/NhL<F
. wenn	cO:8C7
. what's	ZZJFD>
. wij	TA[*<Y
. will	X@ZGE@
. wilt	9XB??Z
. wir	a=HIQ7
. with	dGEBFB
. without	Cc><@R
. worth	EYFGW<
. would	eP:?B9
. year	@LKDMa
. yes	RVFDT@
. you	:@K_)h
. you'll	);de1B
. you're	?]MP8K
. you've	GaT;EF
. your	5QSt=6
. £	Y*Je;B
. €	MJX+];
. ⏎	a>TCDa
:	YJIJ8a
: $	UHYe(-
: %	C49>hQ
: .	A*S>Jl
: :	78@^Dg
: a	GP=AHd
: all	8EUPC^
: am	ID3^A[
: an	C]FUW8
: and	<>ZHGY
: approv	BUa?<A
: apr	PD@]JM
: april	<JXR5Y
: ask	aMICOB
: at	@FHGIb
: august	<T?;Ka
: auto	E@JMMb
: bank	EYZIL@
: between	@IQEI^
: biscuit	aZE@I7
: c	>WF;Le
: cancell	=FBcLC
: car	@FE^HT
: cash	BLNBNc
: check	J?XWLF
: chf	JYSF@G
: claim	HaYEN;
: customer	PAK_J=
: d	Dd;T>E
: date	@^GFIR
: days	^QN:=E
: de	d2<J@N
: dear	IV>^G;
: dec	a8N>5Q
: december	GJZ=TJ
: del	OCc:A5
: dr	07TKCh
: e	RGI?L_
: er	;dKELA
: es	PD;8Ke
: eur	J1;SGc
: euro	YaF<93
: expiry	OaOOO?
: f	:LDVI[
: familie	VEU<GA
: feb	Y>3BVW
: february	K:_G>V
: flat	=QXKLQ
: free	H7@AbJ
: from	6ZH;DY
: full	FX:?DW
: février	HLC[@J
: gb	ZWC@H=
: h	C:NXFa
: health	GaL^O6
: hi	[KN<8O
: home	aCEGLC
: honda	[@IDMS
: hr	?>aHIN
: hrs	KPJ<C[
: http	JVJI[@
: i	S<H[HR
: if	M@H_GC
: in	aFBAIQ
: inv	aNOGOA
: invoice	UBB]B@
: it	7A^L[H
: jan	[SPLL8
: januari	M:RP[4
: january	<OWI<^
: july	?QPXCP
: jun	BJI=Lc
: june	;FAWJc
: kitchen	Ha[AC=
: ksh	YHAXF;
: kwh	T=B9La
: l	^E=DES
: m	NW8R?M
: main	^VNIO=
: male	M?NMNd
: mar	;CDL]X
: march	EG/V#i
: margaret	TaICH>
: may	IJ;M?_
: miss	VZ?DKG
: month	KVP?GT
: mr	IWJH6V
: mrs	^5KUSL
: ms	M]8UBG
: mulhearne	V>UFHS
: n	]RS@GE
: new	aUDGAB
: nil	3WV^GC
: no	ISV<9T
: none	,E9bQY
: not	bSG=KC
: noth	Y@9aB<
: nov	:ANVIZ
: november	8QU^IE
: o	JSNaNE
: oct	Xa?HC@
: october	D;UKIb
: of	BaKDHF
: off	FaLCDR
: on	]J=;?W
: one	LHNRa<
: order	BGLHIa
: p	8XB>C^
: paid	<E>aKO
: passport	AKF=Mc
: payment	iC>4DH
: personal	YVCNL?
: pm	?K<e4V
: post	=CBGY[
: r	VJNY3A
: re	>DQeH;
: receipt	?DGeN=
: refund	:BaCLT
: remedio	MV@<BV
: rm	DZMaM7
: rosalind	<aa@K7
: rs	STZQ:5
: s	_<<MBV
: see	eN<DG@
: shri	U?HSNR
: sipho	];GILW
: statement	4HD]Kc
: su	[<CEZ?
: t	B^STD@
: tan	ZOQ>KL
: th	_aC?G:
: the	bR>6?O
: tidwell	ZMVCK:
: to	YJY2DM
: total	TVMVO@
: tuesday	Y@CE:Z
: uhr	T>328c
: utc	:^H>DX
: visa	U@EaH?
: votre	:?:9aW
: w	LK@UO[
: warehouse	=WU@DQ
: wash	K]EYA5
: we	NPS6VS
: whitsun	PHUTM?
: with	G@B?Dc
: x	a9@9AV
: your	Sq@AG(
: £	h"]R+8
: €	_"fY"3
: ⏎	FT<O2l
;	WZAO.O
; after	TZRFE:
; from	WaFBF@
; if	RbEHJ8
; it	ADhCC9
; otherwise	_VAGD9
; the	UZE]9%
; we	CLHFHa
; you	MMYSH=
; ⏎	@CSSK[
?	pC("fL
? %	@HIK_G
? ask	bJEEGA
? call	Y2R0IV
? cancel	dNA>67
? i've	aGFEGE
? let	7b?GDV
? no	JW=Xa6
? reply	VL>^I8
? ring	P]BF@F
? switch	M[A@<T
? tell	I?BI@e
? thank	dII=EB
? the	aU@=R7
? then	M<D^@M
? we	_6C;]?
? we'll	YZF<K=
? we've	6c9@QR
? yes	6YEFZM
? you	_OA9DO
? your	BdHJ?>
? ⏎	C62*~J
a $	[-WaI)
a %	dCM;V5
a .	Df:H2V
a :	N9@9Aj
a a	FRLeL?
a balance	cL?HLA
a battery	@YILW@
a better	^JKIG@
a bill	*AXWK]
a bit	;SW:?^
a book	<NCa[9
a brandt	bIBFKH
a busines	=Jc?HC
a c	SDUR8H
a call	Zb<=:3
a car	VTX8D=
a card	c;518b
a case	;:BCh>
a certificate	EEFEHd
a chara	QbP?C2
a check	QHi4K&
a cheque	VFi,7'
a claim	6j9R;B
a close	JhDJC8
a collection	hGACL>
a computer	?XIaK<
a copy	DOa>AS
a court	aHEHMD
a courtesy	:I>YYR
a credit	9ScX?,
a current	<jJDH8
a day	RPW.NJ
a debt	eBDDJ;
a deposit	[9?@TS
a different	WV<BFP
a direct	RE@]H=
a doctor	?P[JKR
a ee	H>J[LW
a es	RZO[O>
a few	RJ;UNS
a fine	XLD;YD
a finger	Y7BaE7
a flight	>CCBaZ
a form	<LYJKZ
a fortnight	^T388O
a free	IP7La4
a fresh	6f9HAP
a friend	5A<cb1
a further	a_<9F:
a gap	_KKHG=
a gentle	[XLKM@
a gift	;I@Z@Z
a good	aFDB:V
a half	AUG@c9
a head	fE5OQ)
a house	f>FH<>
a iss	KcLLM<
a jalan	LMN]O@
a las	HKT87[
a late	YVDPE=
a licence	KbLBF?
a list	EH?KLd
a little	1GO8aZ
a look	1a=ZPI
a m	DU4IGa
a medical	8_D[EB
a member	J@PVFV
a month	=dARW9
a name	:HIIW[
a neighbour	?DaLIN
a new	<u;6?H
a nudge	>[HHJS
a one	JURYG<
a pagar	YAD<ET
a paid	LLF^B<
a partir	4RTVY8
a payment	a=;K@Q
a penalty	a^B2;4
a personal	aF@?II
a photo	IE@DBd
a place	a1190]
a plan	IYDDV>
a pleasure	CH>WI[
a prepayment	j<EC?<
a private	RYNNW@
a public	SZIIJ>
a quarter	L>GX[C
a quick	=hDQ>:
a quiet	aEGGW=
a r	P>Y=GX
a refund	3A/cXZ
a register	U?HGK]
a renewal	>NE>L^
a request	5MD[M^
a return	a=Y@I;
a review	XXD9AK
a second	QHK9aI
a security	AdKJJ?
a short	>LZGBV
a sign	Y@EE?Z
a single	bTA<L@
a slot	BCH@M^
a small	eU6:D<
a statement	=FYJJY
a student	a?HDKZ
a summon	cHKAKC
a table	OCD>WT
a tax	O><=^U
a tenner	I;AV_8
a thing	;CQZJS
a ticket	^UGAA@
a van	R?BV?U
a vroom	P;=NYQ
a warrant	kAA7>L
a year	"r?DQQ
a £	VFa1[+
a été	1.Tf;V
a €	@M;Ta=
a ⏎	JM<SBa
aa	9RHICX
aad	E=GBEd
aadhaar	T9ADEa
aadhaar no	J@LJM^
aan	JYPH5J
aan de	I_?QAD
aanslag	V?<YB=
ab	@Z"=Xa
ab .	NZ=QL<
ab :	:WCBAV
ab dem	2Q5NAa
ab uhr	?/4>Sh
ab €	:=A?e?
ab ⏎	:aEBDR
abara	FBa;IW
abbey	K<RDE^
abbiamo	S3<[AP
abbonamento	;_CUA7
abbuchung	h:4R?6
abernathy	XL<PBP
abernathy ⏎	SH?SFW
abgebucht	I:5WFd
abgebucht .	I:5WFd
abgerechnet	a:PDA7
abiodun	SaIII@
ablauf	=J=?Eb
able	Q_L<M>
able to	R_L7N>
ablesung	S>X9C@
abn	VEMSH<
abn ⏎	VEMSH<
abonar	a>3PY4
abonnement	Gk,T0"
abonnement €	dD?<GH
abono	SVY886
about	"UP_6k
about $	@eJH@A
about any	E@IGDc
about april	SZ?=AP
about february	6>:e=X
about march	=@WBYV
about the	'8dL4f
about to	3]TA8N
about your	>kWJ?/
about £	:UGLPW
above	O[#LUO
above the	UF7>TY
abrechnung	L5_O;H
abrechnungszeitraum	XCR@JF
abroad	6aR>VG
abschlag	W;?YFB
abschnitt	?HKKLa
abzug	g:N467
abzug bis	gC><=@
ac	[B>JEX
acacia	;X>:aH
academic	N3DDCg
academic year	S:FFG^
academy	YLRH;I
academy trust	EADLNb
academy ⏎	TDYNC@
acc	aM?QC9
accept	S0ca=<
accept .	TQZ:KD
accept our	9>hEE=
accept this	?JAB[X
accept your	>6Ud@:
accept £	hECAF@
accept ⏎	HE[WF<
acceptance	D=YA]T
acces	Ya?2=M
accordance	CCNNNe
accordance with	E?NNNf
account	^+bX2G
account .	D[Od&3
account :	Q@UPDN
account and	A@MO]P
account at	@EH>Lb
account balance	;E@]La
account before	WW>:WB
account bill	[J<QM=
account by	QCx","
account clos	D?PdF<
account ending	J?ZVDC
account for	dH2E:O
account from	Ud6<89
account goes	gC<@KA
account has	DAU>_;
account holder	O@@;Ed
account is	B,EpS=
account jan	@JbAMA
account name	G@@?Ii
account no	XX@8ET
account number	IE;2Jp
account of	<;0a>b
account on	U&YYJ3
account statement	AC?=Km
account that	@RaCI?
account to	f<B@CD
account up	aGOOK<
account we	@;WZNZ
account with	^=@@KT
account within	NFR=MZ
account £	iI<MA3
account ⏎	OCLG2b
accru	bDU8D=
accru daily	hJ9ILD
acct	l92S=,
acct ⏎	SH=]E?
ach	BGPDNa
achebe	JNJ_:H
achebe ⏎	L=:^CV
achetée	7]76a6
achieng	^>:CVE
achterberg	N[FLX9
acknowledgement	=H?]J[
acknowledgement ⏎	:KA_K[
acompte	jDC2EA
acorn	V7AT:Q
acorn nursery	L=7ZAT
acquitter	eFBAEF
acre	[a<AG<
acros	T<CG[G
act	?EQHVY
act .	I@IJNa
act for	=?DC]Z
action	J6XTLR
action .	_XB@L@
action is	9B?^IZ
action need	7DWdI6
action ⏎	BBQ>Ma
active	5k@C?E
activity	R@?LSW
activity ⏎	<HFRB^
actual	aEX5FH
ad	=BGaOO
add	sH)3S9
add $	dEEAG>
add a	AAIKa@
add it	hC9HJ=
added	a?SG;G
added .	gDH:IH
added for	ATaKMF
added to	eCP7E@
added £	CHD?La
addition	@QDKMc
additional	aN9?ES
addres	2e@=N[
addres :	OKCBIa
addres has	JWCIZ?
adebayo	<LBYIX
adeleke	PY?[C:
adeyemi	=OTVKO
adj	OLLcN=
adj ⏎	KMNaNC
adjust	45Xd;N
adjust .	GA^8ET
adjustment	?AJgJM
adjustment :	AOMaOH
adjustment ⏎	CNJdNK
adm	PILaM>
admin	X<QVD:
admin fee	[GY:JG
administration	=><?Wi
administrator	O=]UF6
administrator ⏎	<Da[N>
admission	T.:PPa
admission :	GDNEOa
admission of	SFFYK@
admit	Ua;:7L
admit card	W9E>=X
admitt	I8>[Aa
adomeit	;_a9F9
adomeit ⏎	;_a9F9
adoption	G?KZLW
adult	EbHBKK
adult education	JG[HV>
adult ⏎	=XC>TP
advanc	@[A[CD
advance	ZAWM2<
advance of	]GMAH=
advance ⏎	aGHFGB
adverse	JALKOa
advice	+So5;G
advice ⏎	%Oq.@E
adviser	AVFVV?
ae	8P@[B[
ae ⏎	=RGXFV
aed	F[G@LU
aes	LMOaOD
af	QT3d91
af op	?fDKF4
affair	EJCCEb
affect	2=;CDn
affect .	:9=EHh
afraid	R[XEH3
afraid .	OR[GJ?
afresh	DaHLIB
african	RNX@LI
african revenue	SFZ@MI
after	an4+G:
after .	OX,BPR
after all	B;BWKc
after and	aXHAC?
after april	OZ99:V
after days	@?_KLP
after december	_LT<U-
after deduction	LEaIF@
after due	fFA=L?
after feb	NXAZD>
after february	M[6/UN
after it	bLCBLB
after january	RI:5f-
after march	Z[+PW0
after midnight	FAKFKa
after pm	@DCYHT
after that	St9-A4
after this	aT=9SF
after which	S^CGI>
after year	=XFGZP
after your	TSV7=J
after ⏎	E^8SW*
afternoon	HV63:b
afternoon tea	?]@:?U
afterward	DU87I[
afterward .	Q=>?>f
afvalstoffenheff	OB=]F?
ag	QDJR8W
ag ⏎	WJCU=O
again	LT<T4a
again .	LiOP<2
again because	SEYFL=
again before	KdCAJB
again by	5>KTDb
again from	88:6Mm
again in	H8LIKh
again on	O1<FGl
again ⏎	CIHaIQ
against	WS?BLS
against the	:[CAK_
against you	dEBCI?
age	7C;ISk
aged	a=HADJ
agence	FRRPV@
agence immobilière	VYI>KD
agency	HLRG6[
agency .	_ADSL?
agency ⏎	FWUR9C
agent	AWLDd5
agm	dDF52Q
agm on	aQAB:I
agnieszka	>KE^IM
ago	GgFE;B
agre	VBh:.D
agre .	5OC[IY
agre on	b;W<EP
agre the	^FP?KB
agre to	8]UPFM
agre with	e@GBF;
agre ⏎	>CcJFD
agree	_6P7NS
agreement	Af8T+Y
agreement and	AHNLOb
agreement come	AeLMN<
agreement is	<WCaHG
agreement made	>FC[Ja
agreement no	8X?9Da
agreement sign	<JHBCb
agreement will	U>F[MG
agreement ⏎	@[4I9b
agriculture	=Na?KP
agua	=BZUHH
ahead	SF>P?U
ahead .	2TQXFQ
ahead of	W8=NDZ
ahmed	>_HF[5
ai	M8C^GL
aid	AU?_3T
aid at	HmIHB3
aids	B_IDW;
air	GT:RGV
air zone	S?@aE@
aircon	aX<BIA
aircon servic	aX<BIA
airport	;GWaIL
aisha	V<9YGV
ak	P@GaJS
akela	^H>=>S
aktenzeichen	@@:bIT
al	MMT1PT
al de	J7X.[N
al ⏎	H>[GJU
alarm	I[.F1W
alarm ⏎	QNB@?Y
alder	dJ=8=W
alder ⏎	bIH>GF
aldou	aTR>BB
alejandro	>?BCAb
alf	CW<aB7
alignment	a@HETG
all	1BI_R^
all .	RDKB0a
all amount	DZ[?NJ
all at	PIU^>0
all day	@QJHEZ
all in	fKJDK>
all member	G><SE^
all of	F*SKGe
all on	T?IFJa
all paid	7:Za?C
all right	aJHFME
all set	E:AHEd
all sort	@AaPJE
all staff	6Y]@BK
all your	LO2_S<
alla	4O=YC]
alle	<J@=Ki
alle gute	:;_=Ca
allen	aFETI=
allergi	K?IDCe
allgemeine	<E;]EW
allocation	DGaDIC
allotment	PX.S;R
allotment association	IKI]K>
allotment society	@_ERFF
allotment ⏎	EJI=Ga
allow	:fYD2F
allow until	??h;B<
allowance	DIvA:%
allowance .	EaMGKC
allowance £	>LYaNE
allowance ⏎	X>]AG<
almendro	O;>?Db
almendro ⏎	Q>@BFa
almost	Sa:Q@7
along	UbV4L.
along with	I^a;G:
alpina	ST9AFR
alpina krankenkasse	ST9AFR
alquiler	OX>QCN
already	5:VURa
already .	?bICU;
already paid	MVV;?L
als	OG6/Pe
also	rBGI47
also bis	h;?FG@
alte	NRY>H?
alto	QEHG?]
altogether	h>H>D@
altogether .	h>I?D=
altri	9M>PA[
alway	QJ;F9a
alway .	T6CHC_
am	CNRL9_
am .	XOHG=L
am and	;C=AAj
am auf	=GaGJD
am bei	=VG^KD
am fällig	U[@HG?
am in	==AEGc
am on	CW1JVU
am pleas	>>VQKa
am pm	OVaAC4
am seine	EdF?L=
am the	BBJKaE
am to	<7F9Jm
am um	XPN6@I
am von	M<3aTI
am wurde	UC6_I>
am ⏎	JU;J8U
ama	HEJGKb
amalgamat	U<6]8N
ambulance	^LAPH<
amende	aFGCDC
amende minorée	aFGCDC
america	@TFIWP
america ⏎	K_MLL@
amount	a<c^<2
amount $	[VLH:B
amount :	4DTiAL
amount after	bHLCNE
amount by	iBS7<5
amount due	nQ6DC4
amount from	=GaEKM
amount is	<=VfI7
amount of	NM[OL?
amount payable	V@SXJ4
amount receiv	4G:nK=
amount rm	HLMgLB
amount rs	YTFQF9
amount tax	LNNeN@
amount to	W=L9G[
amount will	>HYaIG
amount you	MV8aK?
amount £	.9_]>X
amount ⏎	_Aa;CK
amt	a=RIR-
amt rm	KONaNF
amt ⏎	HMNfM<
amtsgericht	aA=T<@
an	FiJ;HK
an .	JfNS.,
an account	VR<=a?
an appeal	_F<LJV
an den	8=XZGT
an der	WQ7VAD
an die	I4N84d
an empty	aV>A@=
an end	E^GN1K
an engineer	AWCG=Y
an entry	K?MMN_
an envelope	[O[DH6
an extra	6aYBT5
an hour	5IW;_R
an ihrem	>[Y>I<
an inspection	DdIKG<
an interviewer	@@EI>d
an invoice	U=A[Y9
an offence	GfDDBD
anchor	?GHaHR
and	GO<H[^
and $	P=bCHB
and %	BVIHa?
and .	M1SN9[
and :	@BaJHP
and after	AZEL[@
and again	Q=@bB:
and all	I8R]AS
and am	@IACEe
and an	AgHJC?
and april	[?<2WV
and back	N>=OXS
and be	5E<<=j
and benefit	;DP@Gc
and between	G@OOOc
and bring	DUJ=?]
and can	XD?DOX
and collect	?EFYLX
and come	VI5V;S
and complete	C?LELc
and confidential	EaFFJF
and content	DRJ[P=
and cost	G?YRBV
and december	L9NP8_
and don't	V9BWU<
and e	HcMIL@
and each	bI<CLM
and ends	<hGXA8
and expir	CGFHJa
and february	#>2Scc
and final	YOPRB=
and for	B?GXGa
and from	BdMKKC
and get	=:1BmF
and go	YFD[J;
and has	bG;;GQ
and have	YSA7QK
and help	CZ?GZB
and i	[N[;?6
and i'd	J[Y>E>
and i'll	H<h2X8
and i'm	hM?FE6
and if	^CAa?7
and includ	Za42K>
and insurance	9UBEVX
and interest	]a:?E;
and is	d9R/2W
and it	aFR<PH
and it'll	HPTA^6
and it's	R[S<J7
and jan	ZD<=a;
and january	J+K6Qf
and july	6VC[NS
and keep	MWA<^7
and last	G]D<KQ
and let	7_WLLQ
and look	V=DG[K
and mail	GcD=HK
and march	;4+XPn
and money	[IIFV@
and month	a@ECKV
and mr	dW4:@=
and must	<S[JZ8
and need	Z75:?e
and never	gUA9J@
and no	MY0TKI
and nobody	T>?Q]?
and not	WX6:7U
and noth	a9TNAP
and november	X7T=BR
and on	EIa:FS
and only	R;ZAE[
and open	=?F>Bg
and other	CCIKLg
and our	_BA7MW
and out	@QHHXS
and paid	<A9iED
and pay	_H,,aB
and payment	YVLD@I
and phone	AaCEBM
and place	K?MMN_
and pm	BGGJIb
and print	IDJHNa
and re	M:B<YX
and receive	GZKHX@
and reopen	BHCHJa
and return	BI<ADj
and save	AEGDc=
and say	<aDYA?
and see	@SDXXE
and send	1W4S6_
and settle	aEKJFD
and should	+:oS7:
and sister	XEFB@X
and so	TaTO:+
and somebody	KaNLLF
and stop	Y<GU@U
and take	<YaAR4
and tax	GHGLLb
and tell	5HU>=e
and that	MJ@QA]
and that's	=fSW>1
and then	:c5S0X
and there	F@DWDZ
and there'll	?NDEWV
and there's	>7>RUb
and time	YFF9H[
and turn	IDF]T?
and two	A]G]I;
and was	_@:PMX
and water	X>>;>^
and we	U^VLG'
and we'd	Y^B=L8
and we'll	I9C3xC
and we've	UN<X8I
and will	*FX_NS
and with	AfIHG?
and would	c;QHH<
and you	SV@]I9
and you'd	A_=A>W
and you'll	CS?1Ha
and you're	<_a8;D
and your	F^-[CM
and £	jIQ1A9
and ⏎	]G<M@X
andernfall	][>A@8
andheri	W]EKC@
ane	@VFFBX
angabe	YBB?HS
angebot	3J;;aX
angekommen	MUX;G=
angekommen .	MUX;G=
angel	Z>HCCZ
anil	TW<Q@M
animal	Td705L
animal servic	<dJDD@
anke	OZX%3T
anke brandt	?ZD>Aa
anke ⏎	@[FJCW
anneli	a[A;>I
anneli !	VW@<@V
anneli your	PRD=Ea
anneli ⏎	NZQS8G
annika	Ra7'0a
annika brandt	Z>BGJW
anniversary	BbJJJ>
announc	O>FDUW
announc on	V@JHCU
annual	?]*P>b
annual assessment	jHAAK=
annual benefit	DEAILb
annual fee	e68QW7
annual general	;FFLJe
annual leave	Ba[JL:
annual meet	O><>Cb
annual multi	DcKJF>
annual pass	GfFC=>
annual percentage	?INLOa
annual statement	9B:5Gl
annual travel	9RGAVU
annuelle	R_D@E9
annuity	=Ja>KT
annulée	05>p;2
another	Hj9R8?
another $	h?FAD<
another insurer	EbKHNC
another one	<KCeF9
another plan	AdHHEB
another twelve	AbKKK>
another year	TV:P6H
ans	<cBCU6
anselm	ZWTB?6
answer	=8F6Qj
answer by	9C]FIY
answer to	ABFIEc
ante	TOW"JE
ante de	aYICL:
ante del	JJX"OJ
anteil	a:KTC5
anti	;^EC^D
antonia	<RIGIa
antrag	/UaG9L
antrag auf	9cOSB0
anual	W>GMJR
any	9E8LoT
any branch	vH@*@0
any city	@LJHOa
any error	?GC??d
any further	W>JEMa
any longer	=Z>_G=
any more	@E:_AZ
any payment	8EXZLS
any paypoint	e?KDJB
any post	a[@2HE
any repair	GcKJD>
any service	M^MIL@
any stand	@AEeG?
any time	U@+XZK
anybody	Kf@69U
anyone	L>B@cR
anyone .	<FUVZ@
anyone who	K6F@aU
anyth .	3+LdBa
anyth and	F?ZBM[
anytime	KE@aCJ
anywhere	=]GCRI
ao	F;KVI_
apartment	GTA>TT
apartment ⏎	PYB?BQ
apologi	9DbREM
app .	ON_.OJ
app and	?IHNFa
app before	EaIIHA
app or	WaLDK?
app store	@BHbM@
appartement	P@B^A<
appartient	UZGIJ=
appartient de	UZGIJ=
appeal	:7"kMZ
appeal .	EE@I[U
appear	U04[:Y
appear on	Z99_D4
appearance	>JCaJD
appel	gHA;F@
appel de	aJEAIF
appli	Aa<TZ=
appli .	TG0>aN
appli after	GaCHJB
appli to	J[@N]6
applianc	AP@:WV
applianc ⏎	9DG@Ya
appliance	7e>aD5
applicant	(>U6Io
applicant :	-Da1<g
application	CWE7Cb
application for	gG5HGF
application ful	C=DHJe
application is	EB[9E_
application ⏎	NO7@?_
apply	CbG3[G
apply .	1;WLaR
apply for	TlV14+
apply from	FLF?aP
apply to	@IFIFd
apply ⏎	K@MOM]
appoint	@BKKIf
appoint my	@BKKIf
appointment	4;+)Ty
appointment .	??AFDd
appointment ⏎	C?GHGc
approv	A?t<N8
approv $	;De@C>
approv .	B4WBZ]
approv on	OPX?KL
approv ⏎	3FmQ6:
approval	KXSMX7
apr	HAFHTa
apr $	UGULH?
apr .	-HXO@]
apr ⏎	US7PTD
april	:WFF<h
april .	<XWG9W
april ;	^<@DYG
april and	IB-^aK
april as	B]B[I7
april at	@FKLLa
april but	M:GDFe
april if	I>IGUY
april in	<M@:V]
april to	9OW6TX
april you	CaJKKC
april your	I<W8B]
april ⏎	:XW1Aa
aprile	X8<REP
aprile ⏎	]?ATH8
aprobó	aGEDIC
aprè	R_:R<-
aprè le	:jA>D5
apt	aZ<VG=
apt c	U]HDK=
apt ⏎	X@BWKL
ar	F9JPKd
ara	KaLRK:
arbeitsprei	QVA?FQ
arcade	=JaA^@
are	XNC>Ea
are .	R4P9B_
are a	B:@?]_
are about	@MGH?]
are asked	_[>HK=
are at	7ZEESX
are available	aMLPO?
are below	bMH@FB
are chang	@U=<H]
are coming	@CHJKc
are days	gFE@B@
are due	B3U/5h
are entitl	5WaDJW
are free	1S?8De
are given	VJ>aAD
are giving	7TDVGT
are going	<XHFb:
are hereby	a@IAKQ
are in	D7b]F=
are includ	LTKLY@
are no	8[5a6N
are not	GRN^>K
are now	aFCIIM
are on	R:5V?_
are only	=A?BW^
are out	V[IIJ?
are paid	RA;VBS
are payable	b:Q2:H
are pleas	6S[FIU
are protect	?aBBDV
are ready	V<7V:[
are request	]QH9JJ
are requir	SQX:EK
are return	YM=aE;
are send	79c?XE
are sorry	PTT@II
are still	DOJaX3
are struck	aAJGHF
are taken	VDG@KX
are the	:@aCHa
are to	ILh8B<
are up	OjJDH4
are very	@GaI]A
are wait	9V?EN[
are welcome	]=FEFU
are you	2SFCcH
are your	UJ:TGU
are £	f>4WN0
area	>HS1]a
aren't	HeEC>G
around	8HIUKa
around february	C=[YGH
around january	@FLZKW
arr	>=DaHT
arrang	aE8GJY
arrange	=^@@@S
arrangement	LLDVY?
arrear	l"W[5"
arrear of	?BKeI?
arrear will	aJWDL;
arrear £	ZHZ=I?
arrear ⏎	bHDHMA
arreglar	aGEDIC
arreglar el	aGEDIC
arrest	F=IGY[
arriv	A9gQ"V
arriv by	O>F4?^
arriv on	9IZY9M
arrival	<:[5Fd
arrive	GS^6LE
arrive by	Q7c>>3
arrive à	9b?0?Q
arrivée	?UE?[J
art	LM>>Aa
article	EGMFMa
as	O>?c9_
as :	WWSFK?
as a	K=RbKL
as agre	cJM3>L
as at	G91:>n
as before	T49_CQ
as far	AeKIH>
as follow	R9aLNO
as from	:ZC[ID
as is	FFID@b
as it	S4a4>W
as long	HQ>:;b
as much	?_HFET
as normal	=<A@Jj
as of	TF8ZQJ
as on	@@EYKX
as one	EBHFd>
as per	YY7U??
as request	M57kG:
as the	aGW;[5
as they	>RCEH^
as this	cCASD=
as to	>aHIMQ
as usual	M:XK@Y
as we	MVT2?Q
as well	H=aKX=
as you	%@QfOU
as you've	LIB_D<
as your	@[HGFT
as ⏎	=U>FGa
ascensor	a?7WC3
ascensor .	aGEDIC
ashdown	=[U<DT
aside	L8TSSL
ask	gJQ2?G
ask again	<U:cH=
ask at	]XE>E@
ask for	pGF)D>
ask the	IYZDI:
ask us	W?O:>X
ask you	NSL=GV
asked	G48r)W
asked .	OJIa?F
asked for	C-Nb9Z
asked to	Ta5]B/
asked us	X:6TAa
asked you	<K@cKE
asking	<H9g6S
asking for	=JBe<O
asks	Mg?C;B
asks for	MeGII:
assessment	e6HHFN
assessment :	S<FUFZ
assessment on	<IL[KU
assessment original	PKI[N>
assessment statement	[LI7HO
assessment year	;CZRKU
assessment ⏎	jCNDB=
assessor	@>YAPa
assessor's	RIaHL@
assignment	?cT=D;
assistant	JKV@ET
association	aAMUM5
association ⏎	UNRY:1
assur :	UJGYM@
assur shorthold	?aJKMD
assuranc	QUEXG=
at	LJ;9Xg
at $	SUIaN2
at %	aTPDK5
at .	F71.Cs
at :	TF.=Dg
at a	a_G,N;
at again	;TV=EW
at all	LA>WLX
at am	@F05Hl
at any	TT3HWA
at december	@U;A>c
at every	B[HJa;
at h	_HB?EN
at half	;KTF]L
at his	KIMLMa
at home	L;:APd
at it	WGV=GM
at least	MWC;LT
at midnight	'j:Pa6
at milner	=OB[FS
at mine	7EGHFf
at no	P2<?iN
at noon	SP=NYD
at number	A@FJ^O
at on	GD@FE_
at once	M=aSB9
at our	=]T3[C
at pm	C.,_?b
at present	3g=aAA
at public	fDFALA
at reception	YXF?V5
at six	?=^GUG
at the	bAN9IT
at this	>:KGbP
at train	6>VeE6
at with	>DE@Je
at work	?mWD=/
at your	B[UB,T
at £	IW=JHW
at ⏎	H4CMDl
ate	@EIJDa
atención	>eB>F?
atla	MFZa95
atlanta	?JUIaN
atm	5AEAHm
attach	aVJJ;7
attach .	lF1BA5
attend	D6MCBi
attend .	:>>QDc
attendance	C8@GEi
attention	8T@Af=
attention :	@CEIbD
attestation	@DZ<D]
attorney	SJ;OWQ
attract	jA73:H
attract a	hEE=B=
au delà	aSFAB?
au décembre	WA]2AG
au février	6:>5a_
au guichet	YZDAE@
au janvier	i8;EX/
au lieu	<DFC]W
au mars	N>?aE:
au novembre	VGY>GB
au plus	aEY"HH
au ⏎	RS?:?S
aubrac	ZVF@J>
auch	ROA<AX
auction	NPS6[B
auction on	Q=X=FS
aucun	>7Gf=N
aucune	A4Y[>W
aucune démarche	M5[O@Y
aud	@[SVB;
auf	;3n9a>
auf das	a=X9C3
auf dem	gFI62H
auf ihr	,Ap9@=
auf ihre	VDUFC@
auf ihrem	3BiBDK
auf verlängerung	AeFGF8
auf ⏎	S@Y=HA
aufenthaltserlaubni	AeFGF8
auftrag	=U:WCU
aug	KU59:^
aug ⏎	Pa=HCF
august	ECCP)k
august .	CCKG2i
august :	VI=[L;
august and	]IX=D1
august at	:CD]L]
august to	M^NLP@
august ⏎	BV4?Ad
aunt	7XV6:[
auntie	X^9M97
aura	[=CNBQ
aura lieu	[=CNBQ
aurora	E<A;Ze
aus	L_B/QG
aus .	1_P?AR
aus der	iA=?B9
ausgestellt	>i=F>8
ausgleich	bECFI@
ausländerbehörde	BbIJH;
australia	5SV>^A
australia ⏎	@K[JJO
austritt	7UCUCT
auswei	XS:7<T
auszahlung	"7v+S5
auszug	>?PFMa
auth	GKKaIB
author	9B_@RT
authoris	6d@NDN
authority	?gQBAJ
authority for	CfJBK=
authority ⏎	aOW>F?
authoriz by	FDMHOa
auto	Ya"a<7
auto insurance	YZJLG;
auto loan	a?8ODJ
auto policy	dGC<N=
auto renew	LR>R6P
auto renewal	P@?d=7
autohau	-g.[1E
automatic	@W=XNL
automatic renewal	:WE9CZ
automatically	KCPa<L
automatically .	3X;VBW
automatically on	R:FbI;
automatiquement	=IZ4EZ
automatisch	_L57Y3
automatische	]7=V@L
automatische incasso	]7=V@L
automobile	HeMLK=
autopay	g9%R1P
autopay is	XA@VA=
autopay mandate	;U>SFX
autorité	LANLMa
autumn	GOUV9P
autumn .	;SVECX
aux	87I[O]
available	aYE;P>
available from	QdHF>7
avant	?S@?MZ
avant cette	CbI@J>
ave	NKJ4Fd
ave ⏎	P=JCJe
avec	<QRZ3L
avec le	KZF9FR
avenue	CO<LQX
average	:YN><a
avez	GL>a>R
avg	cNJANE
avis	lF1"4R
avis aux	?HIECa
avis d'échéance	cTB4E:
avis de	p=?6@2
avise	75DEEk
avise ante	75DEEk
aviso	<:EEa^
avoid	aN4&a?
avoid a	SEG>aB
avoid being	?bNGCM
avoid return	HBEDaA
avoir	;AAfFB
avon	B6RO?b
avon bien	D>WUIT
avril	JbT0;@
avril .	JbT0;@
award	)GrEDJ
award a	;HaFKM
award of	S?@F@^
award you	3@aXBG
award ⏎	=CaSLC
away	XG6ATU
away .	SNM?DT
away and	@SFWJO
away for	[AEHZ>
away from	gG=EKA
away on	R]B@?K
away with	BL>BXZ
axis	EYJ=LW
axs	bUI:JD
aydın	SE<aH<
aydın ⏎	SE<aH<
ayuntamiento	W[U7<5
ayuntamiento de	W[U7<5
az	UZIWL=
b	La;@8a
b $	kFA?K8
b :	EK989a
b b	DaIGW9
b f	>P;WGY
b from	CGIMNa
b gst	LLOaOC
b is	RO[BH;
b on	<aHJKM
b v	9@a?DX
b ⏎	FO9Z@Z
ba	AWD9Bb
baby	JNM,Ia
baby is	MB;?@a
bachelor	FDJKMd
bachelor of	GHKLNa
back	6B]FLb
back !	MJ9ZT:
back .	:]SQNB
back and	5RMRSW
back at	<S_Z@0
back by	aOO(MN
back door	G<AIZU
back for	I_O<KJ
back from	8YA>]I
back in	MQGS5Y
back into	SPYCA=
back january	^DPA=P
back of	O6T<@e
back on	D:dB,Y
back pain	M>MKNd
back so	9YC^FF
back the	BFg<=H
back to	>Qq6*I
back with	DQV?:X
back your	SA<^IR
back £	a<KT=1
back ⏎	DBaF?W
bacon	=T_HD>
bacs	<=g<HT
bad	8T4UaE
badge	6eGXI5
badge .	@aFGW9
badge is	=:X]HT
bag	1TNZa=
bag .	=SF]=P
bag ⏎	CHYDY@
baggage	<BV=Pa
bags	BA25Ud
bags are	?CIA@e
bail	IOD7H_
bailiff	bWE>C@
baja	7E?]7Y
bake	=ADC>d
bakery	TUKGX<
baking	?>?HDd
bakker	YO;>DT
bakker ⏎	?UCFI[
bal	DaQ9@@
bal .	UaABF>
balanc	aC52QS
balanc payment	_N98IS
balance	R@1p0H
balance $	A1Ke9T
balance .	FKJa4P
balance :	6aLe:<
balance after	aGF>HN
balance at	=VHEB_
balance brought	OH_JJ<
balance by	XHB[I9
balance carri	@EJBGa
balance due	y@10AE
balance for	eJG=MC
balance in	E?DSH_
balance is	g2JSA-
balance nil	;FEhM9
balance of	YN=OQ5
balance on	AB-a=c
balance owing	bLGAM@
balance to	UJ<YEI
balance £	J0HU8_
balance ⏎	95/XEj
balcony	[AFA^8
balie	Ad@>F:
ball	X=FPEX
ballarat	?PA?aE
balloon	IX<AZ:
ballot	=468>p
banco	h>:.FU
band	]:>TLE
bandar	HLMhKA
bank	Q<aKGE
bank .	LWPU=@
bank :	LaY>A6
bank account	K>dPC;
bank ag	C=EBLb
bank by	6;n8NA
bank card	;SG?YU
bank credit	VM@TM>
bank detail	T?f;<2
bank has	XYJ>NO
bank holiday	G@a>FP
bank ltd	QAP@KZ
bank on	h3DVA0
bank or	IAKKNc
bank said	bGFELC
bank statement	??QEBd
bank terrace	WU?@X9
bank transfer	XIaO?,
bank will	];67c4
bank within	=CS^E@
bank ⏎	"aJOWb
banksia	@DLhA<
baobab	aLKQ97
bar	QJFeD3
baraka	aIDJJD
barcode	GEIIaA
bare	S?;DXO
barn	UZ45a2
barnaby	9PcFH?
barrier	S_F?>L
base	T>Y<KN
base rate	aGAHNH
basic	7Qt*<H
basic pay	AEaGJA
basic salary	IHcMN=
basin	EaAXH9
bastien	U_D7:;
batch	M:W>ST
batch ⏎	>G_EKQ
batteri	HcD=<I
battery	TV;2WH
bay	UA:Q7[
bay ⏎	A@DWI^
baz	aA<KR=
bd	=6FTHf
be	LTZJ>L
be $	8L;WHY
be a	B_FH>R
be able	Q[A<RG
be added	DHdCJ@
be allow	<^A?HV
be announc	T>GFUS
be appli	CaIXL>
be asked	VM=JDX
be at	>8[88h
be auction	W[DCE>
be back	O9Y;;_
be bill	VT4J>Q
be block	M?<Z]=
be cancell	fQ54H9
be carri	=VABEZ
be charg	e[#P5B
be claim	[W;QK=
be clear	hEB@F?
be clos	C=8RCg
be collect	O.S^7Q
be cover	[QMLL@
be credit	6,nE9R
be cut	cGEGH@
be debit	[42fE2
be delet	8fD?W>
be deliver	1LO1Z^
be disconnect	FV>_D8
be driv	BaKJHD
be empty	5pCA@/
be extend	BaGLMB
be for	HaNKNA
be given	TYM6OG
be grateful	k>?BG<
be had	?GFIc<
be hand	TGB7=a
be held	U><CRZ
be here	a==AIU
be in	[<W8BU
be includ	:FdIKD
be issu	I6^SCG
be kept	MG=ZBX
be left	_LEHJ=
be levi	ICCFJc
be limit	DaLMMB
be lodg	r>C:?4
be look	VaEHJ9
be made	>J^[>?
be mail	G/_X>M
be no	1IX><f
be oblig	g@=GGA
be off	3J:88m
be offer	M]?<AM
be on	8QPKTZ
be out	3a:<=]
be paid	U2x2@&
be permitt	aNDEMC
be pick	@<VEEa
be post	=Bb[@9
be present	BD]ZH<
be put	]HR,Z0
be read	[O;UK;
be ready	TS@ZL=
be receiv	a>EIW=
be refund	/6iSCG
be releas	B<aRDS
be remitt	W?ZFG@
be renew	DF5W9]
be repaid	RCY@KL
be replac	>OCEFa
be return	:Zb3FM
be seen	9H[MQO
be sent	d6[.AF
be settl	c@?9Z<
be shut	;?DAIg
be sold	UCF@]@
be suspend	TF>B^9
be taken	TE"f=I
be there	29[X?X
be used	/f5<GT
be with	W*aH1M
be withheld	dIBAM=
be work	U@JMI[
be your	R]?R?;
be £	MA9XWS
be ⏎	>I]VIR
beach	_V:49P
beacon	,M;U?a
beagle	PWH7LX
bean	4P3<V_
beantragen	?VCC@X
beantragen sie	EbHFK=
bear	R@5;aW
bear the	I=?IX[
beatrix	GTWD@O
beatriz	Ra<XD0
beaver	ZH<RF@
beaver valley	ZH<RF@
because	I[_a=&
because of	0Vh0SC
because the	aW4N>4
because you	68RoDL
because your	K]a:F1
bed	ZUA@@M
bedankt	?7BTEb
bedankt voor	?7BTEb
bedrag	^0[P0*
bedrag staat	7Bh;G@
bedrag uiterlijk	j@6<H>
bedroom	SL<S[;
beds	@X?BY=
been	?SHgO>
been a	6RKORT
been accept	RH];KG
been approv	aJBMAI
been award	5?l@G;
been cancell	;>EhH<
been chosen	CAGJNa
been credit	5@;XBa
been due	;ADeH?
been forgiven	@HGaLD
been grant	>dT>K>
been in	bDFFC@
been made	bAAHCR
been on	U]KML=
been paid	a,OQ9G
been paying	AfFF?@
been receiv	g?::a2
been remov	CL@aNF
been renew	PL<K?[
been select	>DAFg?
been sold	7AgBJ?
been taken	7F]QFY
been told	=K:TE^
been withdrawn	:CTcH6
been written	RII^N8
been your	NgC<>;
beendet	@W=aG;
bees	IIX?GU
before	nU6,m*
before .	J1NdOO
before and	98>ba7
before april	OL9?@b
before christma	NGWHV=
before dec	KFZ?VC
before december	WW:9OO
before february	T4K7q9
before i	q9>877
before it	BX=XX2
before jan	U?R;WL
before january	U(M>fC
before june	DcGAEC
before march	HaC/]5
before me	FBNMLa
before midnight	>T@Rb9
before on	fCF;GG
before or	PU>C9V
before send	bOAJKB
before september	E]YKK=
before tax	9aa?FO
before that	,~;8;4
before the	aT+3WI
before then	af+"2D
before they	X[@JFB
before this	<]C[GK
before to	M>>@YX
before we	V2YJS9
before you	c=?Q3P
before your	V@H]H?
before ⏎	YY:0Y8
beforehand	Va201Q
beforehand .	XP:=AX
befristet	?[DHHQ
began	?X8U8Y
began on	7LFB>d
begin	W9ODLY
begin .	[9[3EG
begin february	fE>@=E
begin in	RH>[K>
begin on	9FS6bS
begin ⏎	<STGD[
beginn	fC>23Y
beginn balance	4D>@Kn
beginn february	d<@;KG
beginn with	dB@=EC
beginner	KWN9FR
begleichen	l98:=7
beglichen	>;BfI?
beglichen .	>;BfI?
begun	7UBcG>
behalf	@IYLLX
behalf of	@IYLLW
behandlung	eDBDH?
behind	gAAAOI
behind .	n=D8F<
behind the	2@QX]U
bei	Z2IGPV
bei .	YML:HO
bei allen	bHGIJ=
bei der	J3_Q?J
bei mir	_B;BGU
bei uns	PSAY8G
bei zahlung	aHEFBE
beim	Z^6BDC
being	JaZE=A
beitrag	aC'R;Q
beitrag €	KC<]FT
beitragsnummer	_@7VB4
beitragsnummer ⏎	_@7VB4
beitragsrechnung	cB==EH
beitragsservice	_@7VB4
beitragsservice rundfunk	XC9ZD:
beiträge	A>>hF8
bel	@ZBUBK
believe	CaMKIC
bell	MUFL3V
bell ⏎	@^DHMM
bellerive	I^EPG>
bellwood	:X]JHB
bellwood ⏎	<S]KKF
belong	a<PUGG
belong to	[=PUGH
belonging	I_KLJ@
below	T9ABaY
below .	[O5<c1
below and	OB@IDa
below by	a;A9Ha
ben	OE_EE<
benali	YM?6:X
benali ⏎	aWF>H9
bend homeowner	QJZHH?
beneficiary	<L^@DX
benefit	@Ei>2T
benefit $	3;j?CO
benefit .	=BdCNB
benefit amount	=HbHHK
benefit centre	UHVGL>
benefit statement	CD=GKe
benefit was	XEUAL;
benefit ⏎	CA[5F]
bent	A1HUUX
bent u	ZBF6H^
berechnen	jL1?F8
berechnen .	_Q<HI<
bereit	HAS[U3
bergsig	]M<77U
berth	YN3Q5K
berth d	QLK?FY
bescheid	Y7e06,
bescheid über	KBa@E<
beschlossen	_>O@B:
beschlossen .	_>O@B:
best .	eD=;GM
best wish	/SaIIU
beste	IaAR?G
beste meneer	BYME=V
beste mevrouw	EaFS1C
beste ouder	a=@BHR
bestellen	A?@GbA
bestellen sie	A?@GbA
bestellung	=<[NDX
bestätigen	/91p:N
bestätigen wir	E6EaKV
bestätigung	C5DeJH
betaald	25lB4M
betaaldatum	E:V_9:
betaalt	Y:;XFP
betaalt u	T;>YGR
betalen	b,CTR%
betalen .	@?CdF<
betalen :	XB=UEA
beth	aV=:9F
betrag	d@6UB9
betrag bis	i:M6B1
betrag eur	N?AYHQ
betreft	FH@ADa
betreft :	FH@ADa
betriebskostenabrechnung	M=a8D:
betriebskostenabrechnung ⏎	VEU<GA
beträgt	f<>[G.
bets	Y?KDB[
better	K^JJ5M
between	73Y'Sq
between :	=QaIDL
between am	;D>ABi
between and	E*QE7j
between december	=ABALe
between february	8?CHRb
between january	=>BIaX
between march	;<aAaI
between november	CKcFGB
between october	WC?HH[
between the	aR=FFH
bev	M>>N?a
beware	AQW?GV
beware of	AQW?GV
bewoner	:4:PaW
beyond	Nz*58)
beyond the	Wg6DG7
bezahlt	NNPS7I
bezahlt .	S;R;GZ
bezwaar	fFG7HF
bhd	DJLfKH
bhd .	MNOcO@
bhd ⏎	FJLeLE
bho	OOO:Of
bho ⏎	OOO:Of
biarritz	ZYACG@
biarritz ⏎	ZYACG@
biblioteca	55Z>Ba
bic	?@C?Ij
bicycle	7O];?W
bid	bQB9CK
bielefeld	X?JVC<
bien	M2Jd<H
bien reçu	D>WUIT
bientôt	A]AVG=
big	GVF@VP
bij	ZDA2MX
bill	j4(l5:
bill $	O4RGBa
bill :	D]QV;L
bill again	OVGRF<
bill amount	VL@UN>
bill cycle	aFJCLC
bill date	nM.:DD
bill due	@KAcK<
bill for	h;8SQ0
bill information	WSNWP>
bill is	M84fDG
bill of	M/P^5N
bill on	MGCaGB
bill period	baB6M7
bill to	cN1=OO
bill which	?KHaMC
bill will	[E<aB?
bill you	7i;[==
bill ⏎	Q2EH9f
bill's	cIAAHD
billet	WCY26W
bin	B?;Y?f
bin .	EFV]K>
binnen	nJ2899
binnen eine	aGBFIG
bins	c:6L2Y
biology	=DHILe
birch	[DFOK=
birchmount	aA<HHP
birchmount garden	aA=IHN
bird	?-IHlE
bird of	FE[ZJ<
birth	8_@6Fa
birth :	8YD?FZ
birth certificate	[7ICK[
birth date	JbLKL>
birth lieu	M^NNM?
birthday	Ra0,IP
birthday .	EWML[?
birthday ⏎	aXDHC;
bis	NW>(cI
bis .	FLK"_U
bis :	Da=T>M
bis bei	h?;>J>
bis dahin	ZL<XE5
bis einschließlich	SSX>BA
bis spätesten	PX[4A.
bis uhr	;8AARd
bis zu	6:89k?
bis zum	XMF%]G
bis ⏎	7d,IWL
biscuit	CT)RIY
biscuit .	>>GDX^
biscuit's	IFAf@6
bit	L^GI4O
bite	r=;7A3
bite :	gEBBF;
bitte	WA"?Co
bitte beantragen	EbHFK=
bitte bis	a>*/*h
bitte geben	VDE>IW
bitte sorgen	YA>FEV
bitte zahlen	S@->]T
bitte überweisen	d;0^>.
bitten	r5'P=/
bitten um	d;5WA7
bizum	V9:[<9
bj	G^>UA>
bj ⏎	T>?YAE
black	K@;E7g
black tie	CDGHFa
blanket	DSW_D5
blatt	OC@8Fa
blazer	PD@?ZO
bleiben	:M;U>]
bleibt	W7Q9<W
bles	Z31Pa3
bles you	]768_=
bless	8F;<eP
blijft	>LC;Fc
blijven	@l518>
blk	WJ=ZB?
blk carpark	>TI[IB
block	aA3SQV
blood	)P867s
blood test	A?HHLd
blowout	?CCFc?
blue badge	;UAXET
bluebonnet	QWE?a<
blvd	D@SAHc
board	QCS:ZP
board has	MFP[F=
board of	TR146a
board ⏎	<Q^DRG
boat	^W4ER5
bodily	FbNNOA
bodily injury	HaNNOD
body	XG9YU=
body corporate	aB?XD7
boete	<a?[?6
boiler	/W7F;g
boiler care	AOD@Ka
boiler plan	AOD@Ka
boiler ⏎	?JC?Na
boise	WP@OGO
bolletta	W:<YD6
bon	5144eY
bond	?Md,PH
bond at	DeALBA
bonjour	6YbH#M
bonjour inès	@RVW@;
bonjour madame	ASV@GS
bonne	??R9WY
bonu	;-k2PX
bonu of	AF]JY?
bonu ⏎	==aDI]
book	>E5Saa
book .	CPJR?Z
book :	_?A>AQ
book a	9NB@g<
book and	9^8[<K
book before	5<>=lM
book by	'U27w+
book club	YBF??W
book confirmation	VJLZL>
book for	XFSN&U
book form	MBAcJ=
book in	D=JHTa
book of	GDYNY@
book on	a^P4<4
book online	=GHMGc
book show	]>=Y:;
book the	RME=TP
book with	F:C@Rb
book ⏎	MJFQ7Z
booking	H[@>Z>
bookkeep	fG=CHD
booklet	BEIIKa
bookworm	8UCHGa
booster	V.75Ua
booster on	N@EFF_
boot	J9POWR
booth	aCDFU>
born	+DZ.Jl
born august	C[B;HV
born may	6GCR[W
born on	?:FCNj
born ⏎	:@Y9Da
borough	HQPa>H
borough council	X=RAKQ
borough of	@aC^CI
borrow	LK1dP9
borrower	V/8U=W
borrower :	S5B^EJ
bos	=V?aA?
both	cKP%=Q
both parent	@WJGL[
bottl	2;SZaO
bottle	>ADFV]
bottom	LaHYH=
bought	=~#3"E
bought .	j<;>B9
bought a	>dJKEG
bought by	@f>B>@
bought on	?dJHGA
boulangerie	5AN^WJ
bounc	fE>?FC
bounce	dIC6CO
bounce charg	gDE7FD
bowl	OO=QFT
bowl club	T>@T>U
box .	SZ8V?>
box :	UB9aFB
box and	<ZFDRR
box for	IEaBC>
box in	@YEIE[
box is	7[>]C8
box office	T8V@[D
box ⏎	]O@?RN
boxe	.IDZWT
boxing	X=D>Z=
boy	Q9G]?J
bp	?7F9Iq
bpay	TA?YHB
braai	NAE<a=
brak	?LMaJ@
brake	>LCWJU
branch :	<@@?Jg
branch by	aFF8KR
branch to	>g@CH8
branch treasurer	8AUYFT
branch ⏎	PDM_2H
brand	C<a8La
brandl	@OEXJN
brandt	Ua;8%U
brandt rawcliffe	V_G.5J
brandt ⏎	QZCD3J
bras	;BFBGd
brazo	KAYZJ;
brazo steel	KAYZJ;
break	VXGSL5
breakage	^DUFD<
breakdown	6iSO?2
breakdown cover	7^E]C7
breakfast	NNHN5]
breast	EAJKMa
breeze	H^BTI@
bremen	I9Z39^
bremen ⏎	T:U?FV
brenda	[JUFJ@
brendan	aECQJC
brian	TXJSJ;
bridge	T.8U2a
bridge street	c<FCFJ
bridge ⏎	O@BZAU
bridget	PSVO<G
brief	<O?VEX
brightmoor	YW=UF:
brightmoor energy	YW=UF:
brightwater	HDOdN8
brightwell	^]9<MD
brindle	WMUIM;
brindle water	WMUIM;
bring	S2JKH^
bring a	NAU+F]
bring it	OEUN3T
bring the	cCF2SM
bring this	F:;7gS
bring water	K?AbA<
bring your	RK;NNT
bristol	;WEFYR
bristol bs	@YGIMT
bro	HeMUK7
broadband	Ua=JR1
broadband ⏎	TcC<B<
broken	S7_EAI
broker	YY8NP1
broker ⏎	N]@R?=
brokerage	AIFDBa
bronwen	;J[FF]
bronwyn	8SLTBX
bronwyn ⏎	@UKZEB
brother	a0.XBM
brother and	KJHECa
brother sister	WGCYH?
brought forward	G>aFCY
brought to	LZAHa9
brown	MP<;@^
brown bin	TT=>BU
bruto	25j:>E
brutto	:=^=DZ
bs	8a>?CZ
bsb	=KWDMa
bsc	BCKKNb
bst	MNOcO=
buchen	e@5P90
buchen wir	RH<^G6
buchung	????Hd
budget	U>P@FX
bueno	>[[QH7
build	7aGS0X
build society	5XPZ4T
builder	8SCB@b
building	:c@YJ5
building and	DRJ[P<
buiten	>R?<B_
bukit	9R@_CV
bukit serai	@WDXEU
bulb	SIEB^>
bulletin	?UW?GS
bundle	ZGB9>[
bunk	bEFEGB
bureau	MMKW7O
burial	gV-N:3
burn	F<:SaP
bursar	_DTDB?
bursar's	LHUZD6
bursar's office	LHUZD6
bursary	7?lT=7
bursary of	8Fg@KC
burst	:Ba>D[
bus	bO'GBR
bus .	LPB?EY
bus pass	@b=a>9
buse	9?9D;l
busines	UJ]"RO
busines !	ZKK=MS
busines .	YM?@[F
busines day	>IaHME
busines on	R>UDGM
busy	AjA?B4
but	pQ8(/U
but i	c@C;EO
but not	XKF=J]
but only	:]J@AU
but the	jN44CA
but you	YU?.@W
but your	I_AXF7
butcher's	H@^?W>
butter	K1=<Za
button	]DAC?W
buy	9TF7r/
buy a	DdIGF<
buy now	S=BC_=
buy the	TaJDR;
buy two	C;BAe>
buyer	D=G1^a
buying	CaDGV:
bx	G?=WM^
by	d5a2TQ
by !	BcFDC?
by %	=<Y]V9
by .	h4a67E
by :	]EM];?
by ;	JSH[M?
by a	;-WLUd
by am	7@:T]W
by and	O=SISU
by apr	K=@=Hf
by april	aUF"HP
by august	M/eP?L
by bank	PO[KF;
by candlelight	;FB?Bg
by card	9,"m-Z
by cash	fJJ@K@
by cheque	8[YBDS
by close	dGP?=3
by credit	DHDMMc
by dec	h*f,%?
by december	<,k.U[
by direct	6C>z>A
by email	=J_HMO
by feb	^CU:U5
by february	]"R']f
by fri	]:?9:Y
by friday	XAG-M^
by giro	Y8CWHV
by if	OCC@K]
by instalment	gHACM?
by itself	J?6Z=]
by jan	i7KBM:
by january	]"O7bS
by jul	aLNHO?
by july	CKa<>T
by june	NR^,8N
by law	8UFHGb
by mail	TaHDI<
by mar	OSD8DZ
by march	WDH"W^
by may	YaB%G?
by midnight	_A@@_<
by mistake	aI<WK>
by monday	]b=D>3
by noon	8Q:=aV
by nov	?5Z;[T
by november	Ie?-5P
by october	WBV<@L
by on	8e<aA7
by or	oJ33AA
by our	Y?>U?M
by paying	i<HDH<
by phone	kKD4;F
by pm	aH8>=Q
by post	Y6BFE_
by sat	gEBD?B
by saturday	[A>LEX
by september	?WZE@I
by st	@BCaEa
by sunday	cBCDCC
by telephone	GGaIJ@
by th	_7U.TC
by that	Ja78FP
by the	a9DI@X
by then	mi+%>"
by this	bSM?O=
by thursday	aRA=GN
by to	kEB8A=
by transfer	OFE5ZY
by upi	TDG]K>
by wednesday	aLCIBI
by which	S?ZGKC
by you	g_/-;E
by your	7HWh@B
by £	MQ^KI:
by ⏎	jCQCA=
c	EOHJ>c
c $	cEK<IT
c .	Ca<F>V
c a	F=L@W]
c c	MNP@Pa
c xx	H>aWFA
c ⏎	C[IB;[
c'est	ZZ96AJ
ca	FQaU:G
ca $	:AdR@B
ca ⏎	SaCEHD
cabin	[>=7XQ
cabinet	h<>8GB
cable	HY?VDM
cactu	b:X6E;
cade	K=MPNc
cadeau	8e0OS4
caduca	2h95[3
caduca el	2h95[3
café	DRCAb9
caisse	O8W0TR
caisse d'allocation	P?U<DU
cake	TPT8@O
cake .	bFA>T<
cake ⏎	IOZD6T
calculat	;IW@L_
calculation	8?W=aT
calculation for	>KZAMT
calder	0RFNZY
calder joinery	?HVFHY
calendar	YPG79U
calendar year	b@@@ID
call	CX5"af
call .	KLb*@M
call :	cK:MLI
call for	TL=G@Z
call in	bF?EU@
call me	8d?@^9
call off	5hO8;8
call on	ZC1?Aa
call or	aWKMJ?
call out	q<<=92
call the	J2?TEf
call to	XHMF;T
call us	>Q:64h
call your	?^XHI@
calle	BR-VPV
calle olmo	BO8O?_
calloway	Nf9?CC
calloway county	Ca>EGQ
callum	LO+X5^
callum ⏎	WZ8ABQ
came	QKiZ""
came back	Z;[><8
came from	EAf7H@
came in	I/,q<=
came out	aPX>A<
came to	g@N0<J
came up	9TcDAC
camera	Q5;7W_
camille	;XEBIa
camp	_92PQJ
camp ⏎	a?BPQC
campu	[RE<GV
can	L];7G[
can apply	VaGEJ<
can ask	aX@DG7
can be	7aT6[>
can change	69BUHc
can claim	A@FLGd
can come	O;ZHGR
can do	LU>A[J
can get	;RBZDW
can give	X@@BQZ
can go	=Q_4XK
can have	D@TCO]
can hold	b::C[9
can i	aDIEDE
can keep	XL9aA3
can leave	V_EGD:
can only	LU=?LV
can pay	]:928]
can renew	<JE;Nb
can see	RZ@=DQ
can send	;a;9;_
can spend	=NGDDb
can spread	bHFCKD
can still	RXF2VJ
can stop	MH=_X0
can switch	CaIWD;
can take	DCM88g
can u	eBABF?
can use	IaHII?
can vote	RAA[=M
can you	aO?44X
can't	J~7"=>
can't be	KqB)08
can't carry	SaEGC8
can't come	L>CCDc
can't do	>_CDDU
can't make	M4YE>Z
can't renew	?bKJIC
can't take	6AEJYa
canada	OFa9AS
canadian	D@IIDb
canal	4]5[S?
canal road	BbATC7
cancel	XD0c@J
cancel .	K0A]Cc
cancel any	f5?U=>
cancel in	:hGA>>
cancel your	a8<VEI
cancell	)<Y~'6
cancell .	D<?hH;
cancell and	^89^G6
cancell on	D=^XJD
cancell with	=RP[FC
cancell your	L8;eDF
cancell ⏎	-<ajEI
cancellation	C90p6C
cancellation ⏎	CEDeK9
candidate	TM>A<X
candidate ⏎	N?AHDa
candlelight	;FB?Bg
cannot	JbD+VK
cannot be	8aB>OT
cantine	^A:T?:
caoimhe	BEaGID
cape	QDORY=
capital	Z=*VCS
capital credit	NH8RHZ
captain	PT=a<B
captain's	_BCT>A
car	OJ8QUQ
car .	WC[MI9
car insurance	Z9A7M_
car loan	]E@UF=
car or	@dJIG;
car park	aK?NSF
card	K^?TFH
card !	N:@YAZ
card $	3W64:j
card .	S;HXFT
card :	^UAHD8
card and	NEV6SW
card as	A2ALHk
card at	H[DYA=
card by	?&n%_H
card card	H:LJNg
card detail	;Z8:d:
card ending	MVB_);
card for	XX7S9;
card from	X?E?KO
card holder	WSBFU>
card in	5Y?U@S
card is	M@[H8V
card no	WYPF=7
card number	XV=5_/
card on	KQUV%G
card or	cS@2T<
card payment	CL@bHF
card statement	PM@aJ8
card that	?[L?HW
card to	aIF<KK
card was	UY[@=4
card when	;WHaHQ
card will	d@0N;a
card with	@MEFZS
card won't	GfIFL9
card you	0Or.<>
card £	YQ=M@<
card ⏎	Eq"C/I
cardholder	?a@XG:
care	FP@aLL
care .	;TGdD8
care home	?NNAH^
care of	e<+UA1
care plan	=[E[?K
care ⏎	HW@ZGM
carer	RS^2<B
carer ⏎	[>JHKP
carer's	BHbEGA
caretaker	_?:=GU
cargará	_:=PCA
cargará en	_:=PCA
cargo	eA:9FH
carlo	_ME?KH
carmen	J_9=:Q
carnet	8b<;=M
carol	+CP/9q
carol by	;FB?Bg
carpark	:OGZCU
carpet	B:KOeD
carri	9Y"S,d
carri forward	5DA]F_
carri on	FU3H5_
carri over	7K<DFf
carriage	>a[JI@
carrowbeg	<M9<Tb
carry	G])HLT
carry on	Ob:5GF
carry them	@aJKJE
cars	K=DB:g
carte	+t7JC0
carte de	>PCa;G
cascade	OC<XJW
case	1SMKaR
case is	NQDSV@
case no	<BKHMg
case of	@TYFVF
case you	GcGHA>
case ⏎	?TLTTL
cash	H9FnPG
cash .	VOITO>
cash in	RU<Z=6
cash on	9FB^@a
cash or	c72>Z@
cash receiv	EHG_?R
cash rm	GKLpK3
cash sale	?LBeED
cash to	_>T5Q<
cash withdrawal	9[DCG^
cash ⏎	@FIeKK
cashier	@JKrL;
cashier :	@IJgKF
cashier ⏎	GLNaNB
castellano	:[W:@K
castellano ⏎	=F]@GV
castle	:a344g
casualty	?iJFM7
casualty company	DdKHN<
cat	]P3D2U
cat .	aFCBKB
cat ⏎	V^JCJ>
catalogue	XC@WT=
cataract	V>FFJ[
category	An=??9
category :	HaAEEC
category ⏎	LdNMM<
cats	9dIUD=
cd	ZWEP@>
ce	BKT*YV
ce délai	WM<7UQ
ce jour	CdFBD<
ceas	<hCCF>
cease	6p:C?1
cease to	6p:C?1
cedar	bMO0>E
cee	IHLhLF
cellar	JP<>YO
cello	RLP;:X
cemetery	cQDDD>
censu	bCFGLC
censu date	bCFGLC
cent	=TO]:K
cent je	<YBBIU
central	MR9;>^
centre	?aAAKX
centre .	@[IJJR
centre ⏎	GfOSG9
centro	JYA>DS
centro de	?MGGGa
century	@[HCUK
ceremony	?>aILa
cert	X]>AB>
certifi	XN9<<Y
certifi copy	K?MMN_
certifi that	?WIEDW
certificat	.i51ET
certificate	"p49@c
certificate .	F5EYHf
certificate holder	EZKYK<
certificate is	;bS7;I
certificate no	8gB8EJ
certificate number	I9DZDa
certificate of	*U-,Ii
certificate will	AOK^L<
certificate ⏎	7a4P?V
certification	a<A?MW
certify	8.P<Dr
certify that	9.Q<Eq
ces	Q?I_E;
cess	EJJcN>
cessera	CcE@F;
cette	ZZ5W9%
cette date	=aDVD2
cette somme	d;;O@7
cgst	OFG?L]
cgst %	OFG?L]
chair	gA464U
chairman	aE<Q<D
chamber	WS?KU=
chambre	C:ZU@S
chance	XT?IW2
chang	P4ON<c
chang .	O[V-W;
chang on	c?DFJL
chang our	<I=><f
chang to	@I9;9k
chang your	RHVWH;
chang ⏎	2QAX@X
change	48@i4j
change .	R7KY:Q
change :	KONeNA
change due	=AC>Ce
change from	=CE@Ag
change given	?_BBU9
change it	>@E^IR
change or	P@COIY
change rm	KMMeL=
change the	Fa:S?R
change your	OK;TFV
channel	]89^;<
chapel	FD@WC]
chara	QbP?C2
chara ⏎	QbP?C2
charg	f6IW3J
charg $	aKLH?J
charg .	RC<e@D
charg :	M>8bEF
charg a	_UA:A@
charg and	Y>IFMZ
charg for	FZA^G>
charg on	cQ5HAK
charg rs	QEa=HK
charg to	VA.c;A
charg you	B<i>D6
charg £	A?^/Ca
charg ⏎	B6AaG]
charge	nG"TBF
charge $	iK6C=F
charge :	_<7YI5
charge for	WE?6Da
charge if	TSF=<W
charge is	g95LCM
charge notice	c<F?GO
charge of	_M6>]9
charge the	PTEZE:
charge you	AiFDK8
charge your	[I8]A6
charge £	T9KXR0
charge €	e=6VE;
charge ⏎	K5UO:X
chargeable	OWFYF9
chargeable income	PKI[N>
charity	5FDO:f
chart	>>JEKd
chassi	EfLBM=
chassi no	FeLBM=
chat	ZU>6YA
che	WYB8EH
check	V9bI.R
check .	RV<[M;
check :	[<IVLS
check at	aC9KOI
check by	nD<5A:
check date	XFZ>IA
check for	D?eN@8
check in	Y1/Z>S
check no	L;]CHR
check on	fIO9>4
check or	jIIEF1
check our	eL<LLF
check out	O1K^:T
check payable	cMDANE
check that	?LYOKT
check this	ADNMLd
check to	jS5;>3
check up	A7:A]a
check will	2@o9J9
check your	7[X6?O
check ⏎	=43R@m
cheer	@DR_QC
cheese	7<@NeL
chem	NFB?G]
chemical	aZBEE8
chemistry	O9TUDU
chequ	kHL.7C
chequ to	_GY=B7
cheque	d8o45%
cheque .	ZO9<=W
cheque by	^@R?C@
cheque for	9<nL?3
cher	bQ4N6>
cher monsieur	Y^B7B:
cher parent	Z;;V?J
chera	JNNiN=
chera ⏎	KOOcOC
chest	bIFEMD
chez	<K>6_W
chf	XQM<>E
chf ⏎	^4P=AI
chiara	XP?9CS
chicken	=JESB^
chief	X;HDKa
child	c,Q",_
child :	?>FFGf
child benefit	N>Z5ET
child's	GK]R>K
childcare	Ga@^B=
childcare account	Ib>LGE
children	5S<5?i
children's	RRV<TF
chimney	DT<:b>
chiropody	gEE?GA
chocolate	8=DFGh
choir	aF=H?L
choose	%wF,LD
choose a	8c@<SM
chop	D>JURa
chose	a@Y5>6
chosen	O4B*Cp
christma	R.[LQK
christma .	aRQH?C
christma do	JCb@@<
chs	cCBDK?
chua	[C=^H4
chur	9U>AFa
church	eC8;:L
chèque	R2CR]+
chèque .	kF=4C?
chèque ou	hID8IE
chère	8gCR>7
chère madame	<]HZD>
ci	@G=O@_
ciao	IV>^;2
cif	;LJ?Me
cinema	>VEJY=
cineplay	;U>SFX
circle	W;A?=]
circular	WK?EFS
circulation	;Z@SFN
cita	CS=S@X
citation	]RKGJ@
citizen	G@DEEh
citizen ⏎	C?FGGh
citizenship	BEB@Jf
city	SV<RCI
city hospital	YFK>JS
civic	LDA;Gc
civil	=LQLIa
ck	@FGdD>
ck ⏎	@FGdD?
claim	"E~2Y<
claim .	Ia_36B
claim :	;=aEFZ
claim and	BVBaM>
claim bonu	Y7B?Ga
claim for	8Dq4?D
claim from	<CCcLI
claim it	@EO?^H
claim no	RBS>JU
claim number	9KSWYK
claim on	Y@GXGH
claim receiv	@B^:CV
claim was	CAc@IN
claim ⏎	KDhO;)
claimant	I7e@:K
claimant :	CC^@JS
claimant £	fL?IM9
clarion	F@EGbA
clas	?nP);K
clas .	=R^EHD
clas :	._KP?R
clas is	WOFJ]9
clas ⏎	R@JJK[
class	OaMOB@
class begin	MASWQ;
clause	PbN@F4
clean	M:aQCP
clean .	9=_JFV
clean air	S?@aE@
clean and	UaH@><
clean £	LEa?HF
clean ⏎	IBTaF<
cleaner	V@>[E<
clear	kD)[C6
clear .	[>=^A<
clear by	m@O/=8
clear fund	m7<ED;
clear on	CIGbJ@
clear the	JV,M5a
clear this	aLJAJB
clear £	MB=@b;
clearance	=]J[R8
clearview	Y=?SQC
clerk	F=[DSS
client	ZA7(Ub
client :	^X9BAG
client account	iE8JIB
climb	Ca9X9F
clinic	EG)R1j
clinic .	BBKGLb
clinic ⏎	UX5P?L
clinique	KY?XF>
clio	AVE=HV
clio ⏎	AVE=HV
clive	TWFEU?
clock	_?U7L6
clos	/>7^Zi
clos .	;L-v49
clos :	A?HMJc
clos and	UQYCJ=
clos balance	I<1F?h
clos december	@I[CMO
clos down	:DKFdC
clos feb	=Y:OZ:
clos february	bCA=>K
clos for	9R0NXX
clos from	>BEE?f
clos on	:[XCGS
clos the	WQD@BS
clos ⏎	KE5^QJ
close	aaG"F>
close of	_QO;;:
close on	BgU;R1
close the	S=AD@[
close your	AaHGJH
closure	8A;WaU
cloth	N9.WRT
cloth .	R=<Z6V
club	aI1a?6
club account	_a;C<<
club de	DJ8d;:
club ⏎	qJ+O:4
clubhouse	VFV?CK
clémence	aDFU@=
clínica	^8<M=R
clínica dental	a@=M@;
cm	N779Of
cm ⏎	O=>6?e
cn	=JAaGP
cn ⏎	BPFaI?
co	MKZS?F
co .	RQT_Q*
co op	J<^QEF
co ⏎	ZR?2E^
coal	M?@@F^
coast	I:TRTL
coast ⏎	aFK?S<
coat	TROD[6
cobbler's	=ZHaCF
cobra	TI<?HY
coche	STA;[=
code	GDC:qL
code .	JBJFMa
code amount	ZKG_N<
code at	DFEHDa
code chang	g<IEB<
code code	N]NNN@
code for	K?A<Ld
code on	X=FHWR
code stop	aSKCL=
codice	@_Z?G;
codice fiscale	@_Z?G;
coffee	;BLXVX
cognome	=T[@JK
cognome e	>>aBLS
coimbatore	=EGC[V
coin	SA@VX9
col	aVCHE8
cold	P;:P^Q
cole	?PSUX=
coli	E<=9aQ
colin	O?KT<Y
colleague	D?D[K[
collect	V1Dd:N
collect :	9EZ_MO
collect by	[HASK=
collect from	SPVW<<
collect it	9<Z[C[
collect on	i93FCJ
collect the	EH9_TJ
collect this	XF;CF[
collect your	8VR8E^
collect £	IT6d?/
collection	eSGE(B
collection agency	eJCJN?
collection ⏎	UN>?B[
collector	jEK?C8
collector ⏎	dHEGKA
college	RLbCG5
college ⏎	NNaL95
colorado	8WJ=Ka
colour	<YDQYH
colour .	EaHUF>
come	TFDg7J
come .	<SaI;S
come again	IMNlN7
come and	=]/NNQ
come back	4WR^S9
come by	Z8S2<]
come down	TGA=@a
come first	??HL]U
come home	K=TX:R
come in	VHZF.K
come into	;^AFLN
come off	aM2]2'
come on	:@R^/]
come out	^4<f96
come through	:>X[GO
come to	]U;BFJ
come up	a?CBCX
come with	HNR9UV
coming	U>D?O_
coming back	9aa<DM
coming on	R@:B@^
coming up	bFCACL
comme	K?:b7L
comme vous	=T@WAR
commenc	K^M@X<
commence on	?GLDKa
commencement	IhGTJ2
comment	>0AA;q
commission	2Mj7HT
commission %	<HdE@C
commission consular	A]UOJ:
commission expir	BSHF=_
commission ⏎	>PCFHa
commitment	J?VGWI
committee	O8HF-j
committee .	QCF<JZ
committee ⏎	Y9ZA9M
common	Hc>BDH
community	PNPG,S
community college	a:U8AN
commuter	DTIKa@
como	UV;5@X
compact	@eFHD9
company has	EaLMJ@
company will	=DcIKB
company ⏎	AQ5M>b
compensation	=Ea7?Z
competition	<=ZFD_
complet	0a3SNQ
complet by	=aEMIH
complete	7GCWKc
complete .	:7>aHX
complete ⏎	7JDiEA
completion	FKZ6=Z
composition	^:GAFX
comprehensive	ZYG>E8
compte	L3Ma*Z
compte se	VC<YD=
compulsory	=aILJW
computer	NV?UU@
computer generat	?XIaK<
comunidad	XL3Q8M
comunidad de	XL3Q8M
con	Va"TF>
con el	GZ<V>F
con la	T<H@H]
con reducción	aGEDGG
concern	;GaPLO
concert	T8I0-h
concert is	BHKIEa
concession	VQBVD?
conclud	7o@BC4
conclud on	>gBIH=
condition	IR=?Eb
condition :	FaKJKB
condition report	C?EKLb
condominium	aC?DFL
conferr	@@ILIb
confidential ⏎	QaLAHA
confirm	".TuRU
confirm .	5BXX@V
confirm by	=YBDCa
confirm that	';Ki=X
confirm your	1?XM^O
confirm ⏎	98]c=3
confirmamo	9<=^G[
confirmamo que	9<=^G[
confirmation	*-,d3n
confirmation of	?7C[JZ
confirmation ⏎	>48]?c
congratulation	1,bTA^
congratulation !	.=]RSS
congratulation mr	BAW[O@
congratulation on	OH@UDW
connect	R?KHWU
connection	^O:T:C
connor	@@GBEe
consent	MZM@GQ
conservancy	UH=XI;
conservancy charg	UH=XI;
conservatory	a<>?];
consideration	7BEC@n
consideration ⏎	AAJHAc
consommation	jC=9F<
constabulary	HSC=GW
constaté	W@CZ?=
constaté le	W@CZ?=
consular	TREI5U
consular section	[43N8a
consult	PXVDJ;
consultation	G>WNDU
consultation ⏎	<GWPHS
consum	aIGDON
consumer	eKL3FF
consumer name	cHGJO>
consumer no	aDA:IR
consumption	T:BRJT
contact	>OGNWV
contact lens	DaJIEA
content	MaGP@A
content cover	DRJ[P<
content will	aFJGLE
continu	FY;[BK
continu on	L]OaP:
continue	-g;NX7
continuou	RAIJMa
contract	Mi=J2I
contract for	@ZGZID
contract is	@aBIDP
contract ⏎	R]R9AB
contractor	b;P=CI
contrat	PT+a2E
contrat auto	QLEYJ@
contrat santé	OR>UEL
contrato	/e>3AS
contrato de	9aA;GP
contravention	a@EACO
contravention ⏎	aHIEFF
contribute	b9==CS
contribution	mBG7AF
contribution $	_?H;AR
contribution of	Z@EE[B
control	=kCCY?
convenience	dJLHO<
convert	5b>UBP
conviction	M9HaKU
cook	OLD=B]
coolabah	Z@<9F[
coolabah bank	YJA?HU
cooperative	YI=QMJ
cooperative ⏎	WJ=RMM
copay	EF=?Da
copi	U5Y1KT
copi £	RKa?E>
copper	JX4W8K
copperline	QFH6Ka
copy	&9AUKw
copy .	8EBWBa
copy for	?VEEIZ
copy is	@DGZLX
copy of	5>X@Ae
copy to	B@H@Ie
cordelia	HEDaHC
cork	YB<:b<
corkscrew	;TEDXU
corn exchange	S6::ZY
corner	NUV:EM
corner sofa	TCY<NI
corolla ⏎	HFLGLa
corp .	[C@EGV
corporate	_M?VE;
correct	;K@DPd
correction	@CB:Wb
correspondence	bGIIM@
corrigan	VF@KXJ
corsa	9]?VCK
cost	jS;5FH
cost $	gN6F:E
cost %	@fKML=
cost .	BZ8UMS
cost :	N<F9Fa
cost and	PTHXH@
cost of	L6d0TD
cost you	UaA8R9
cost £	s,/MJ1
cost €	:eLDGF
costa	QN:OSO
costume	l::8/L
cot	:?Z=@^
cotisation	h'GV/*
cottag	^CVDV7
cottage	aL<VR1
cottage ⏎	X<FQVO
cough	cJ;<<O
cough up	k==@C:
could	g<"3iC
could be	_T=GQ;
could get	URA@;Z
could have	F:HCdE
could not	+N6ThN
could you	xG+,;?
couldn't	gQ;3A7
couleur	M<NLMa
council	OX6N-a
council of	V^D>GF
council tax	M6Ca@U
council ⏎	KZJN6P
council's	[a@DC9
count	bA'=D_
count the	e?BDH?
count ⏎	E>KaKa
counter	c9G_3<
counter by	c@GDFF
counterbalance	B]JEZ;
country	JV83SW
county	JICZ-^
county .	>aFIMF
county council	QQL:FU
county court	YA6RFU
county emergency	=PWGGW
county government	BRGaJ>
county of	I?@VJ]
county treasurer	OGVSG9
county ⏎	SIT:AS
couple	@HKIaB
coupon	7+2/z)
coupon expir	@AFHaH
coupon per	F@JHaG
coupée	>CA@Ee
coupée le	DEBBIb
cour	S@[7W6
courier	188afL
courrier	WD]>D:
cours	IM;B^Q
course	MS1Y@P
course .	VM>=BX
course fee	MJ=[FC
course of	?AHHFe
course on	NVL[I4
court	X?IX*K
court .	^LP=CJ
court :	Z<EAH]
court at	[7B06f
court on	<9F=Hj
courtesy	;P<YVO
courthouse	GDDGJa
cove	W@DLBV
cover	V]4a5>
cover .	[b8VA.
cover :	7[E_C7
cover by	FG:bIJ
cover ends	UPG7FU
cover for	a]>:<-
cover from	?HHFDa
cover is	]L?XF3
cover it	TE8_C9
cover on	:aXOF=
cover start	A[LVJ@
cover stop	Q]M?G<
cover the	JFC;Ib
cover this	@PBcLF
cover to	AeJFJ=
cover will	<UG]I=
cover ⏎	]KaAL<
coverag	HfONO=
coverage	FsM8=6
coverage and	KbKKN>
coverage is	>hJKH9
covey	PHB[G@
covey ct	PHB[G@
covid	G:HEEc
cowl	MWCVE>
coût	RD@>;]
cp	^D;?KY
cpf	>LcDLF
cr	C?Y^DC
crack	[8X;KR
crane	W?CHWS
cream	dA?>>Q
creat	GCMKNb
credit	"Vt[<>
credit $	J=O2I_
credit .	-MFLRc
credit :	3aVACL
credit balance	3FVgKB
credit by	N<b<@9
credit card	a.IVW@
credit file	aBBPI@
credit for	BFQaI@
credit is	KY<WDG
credit limit	kK=7L9
credit note	-d.e53
credit notice	;HdBLC
credit of	'eTT8L
credit on	/:fOGT
credit s	@C[EKR
credit so	CIh:K=
credit to	6*rT6+
credit union	V=6IM_
credit ⏎	:TIa5N
crew	O[5V<I
criminal	KDMLMa
criminal record	M9MMNb
cros	LT.L7a
cross	AG5hT6
cross with	MA>b>=
crown	SE-FWW
crown court	?>EKEg
cruis	QIA;aH
cruis guest	]LG@MN
cruise	[>;7d@
crèche	R>=X<S
crèche les	O??Y=S
crédit	=SC<VT
cs	EIH_a?
cs date	MNNaND
cst	LZOYO@
ct	MH@TDW
cu	[]GBC;
cuenta	_)_P7'
cuenta el	T;DWHG
cuisine	E>GGaA
cum	9aEWGG
cuota	F01h3S
cup	aCEPHB
curlew	YBI=KZ
current	HfN@/I
current $	BMaMNC
current .	ORKZG?
current account	*K^/=d
current charg	[I=QME
current licence	N^JEH=
current plan	_;E;Ga
current read	eHLIO;
current year	a>VAJ?
currently	7YXCCU
curry	=QCaCL
custom	L?;NWV
custom charge	DHBaY@
custom ⏎	MDB1Ca
customer	?MDJaX
customer :	4KSU?Z
customer care	<AaB]D
customer id	J^I<LM
customer no	aFK>NH
customer only	CCEEaA
customer reference	4;[;Lc
customer relation	JIT>NX
customer your	=^6Oa4
customer ⏎	8X(XPW
cut	J;VPTP
cut it	<4@=Ck
cut off	a1a*8R
cx	WTSHI=
cy	N=MOL_
cy ⏎	N=MOL_
cycle	iOP1:1
cycle :	c?D@JB
cylinder	P=MMAV
cylinder ⏎	UB@RCR
czech	SaMIL>
d	6[7Q=a
d .	DV<WSJ
d c	K@LKNa
d o	B:IFKf
d ⏎	FL:YBW
d'activité	7F_BCX
d'allocation	P?U<DU
d'armor	OTA9AV
d'armor ⏎	OTA9AV
d'assurance	AUX@DR
d'habitation	gEB<GA
d'habitation sur	dGG?HC
d'ici	aU>*7K
d'un	MX@UV3
d'une	D8>;aR
d'échéance	cTB4E:
d'échéance ⏎	eII;JG
da	Z]8JH6
da .	V@=FH]
da pagare	T<AWDL
da sie	U[IED=
daarna	OaKP6%
dacosta	A8IJKi
dad	RZM75R
dadar	VB@YKI
dadurch	Q=V<KW
dafür	bAP=F8
dag	?a=@@V
dagteken	W>PS?;
dagteken :	VD<VGD
dahin	ZL<XE5
dahin können	GEJaK@
daily	eUD?7A
daily charge	fJD?I>
dak	ABS?_<
dal	>U6d?F
dale	X7_3XH
dale motor	YFY?M@
damage	?Za@BD
damansara	JNNaNF
damit	2OB^SK
damit ist	@@@cHB
dan	Ji-3%Z
dana	<UCaGI
danach	bg3E?"
danach verlängert	BaIFGA
dance	L@JISX
danforth	KVEI@V
daniel	ZLS<T@
daniel mokoena	EEZ[D@
daniel t	U7R?BW
dank	;64i9R
dann	Ua*1T:
dans	U@CAZM
dans la	WHDCZ=
dark	:VFRG_
dart	aCW:E=
dart dale	YFY?M@
das	E9dD"a
das geld	Y6VSF/
das guthaben	4Bk<F?
das nutzungsrecht	AX@]K8
das verwarnungsgeld	DE=cI>
dass	VDDa4<
dass sie	RH>XEJ
dat	RW-U5N
data	DP^"RR
date	WUCK8Z
date .	+a:c7M
date account	cNJGM?
date amount	b<X1D=
date and	bHE0>S
date august	MGE?E_
date by	aBEFMK
date dec	BB<eD9
date december	aVS;D2
date description	ND==Le
date feb	VA;ZGD
date for	rB2,9I
date in	F?MKMc
date is	O==>Fg
date issu	8[?=DW
date jan	a6RKCJ
date january	FVaU=A
date jun	iSJAN5
date june	G@HDMb
date limite	l=:7@6
date mar	RaNKM>
date march	UPI?KR
date nov	XJ=RLC
date of	@SDM?a
date on	=I:MDb
date rs	fGA>MA
date september	aAIHNV
date the	YHWEH?
date to	iDGBJ?
date transaction	IIC:Ma
date without	bAC@FE
date you	TaJJM<
date ⏎	WJON:I
dated	;=Bm5X
dated :	EGJKNa
dated december	7?MaG]
dated february	QLW@BP
dated january	9@6jCI
daten	:D_DKZ
datum	OPAD<Y
datum :	L7HOC_
dauer	7@<?Ag
dauerauftrag	^?>CJQ
daughter	WKQI>O
daughter funeral	cH@IJC
dawn	K5CCDi
day	O[6.aX
day .	ILX<;Z
day :	AEY7]O
day after	_[>,<I
day and	UT=4PT
day april	>^GJ?S
day as	YZIEJ@
day at	@VIIAZ
day before	WP=U<I
day blowout	@EDGaC
day december	bCA?KB
day february	ONGHa>
day for	^K/GMJ
day is	SZ18JS
day march	[=DA@W
day new	<HE@Ce
day of	,USEOa
day or	>ZSEJN
day spa	A[KIX:
day to	ZYACV4
day trial	>ZFGXB
day with	7J>ZHW
day you	@aP>=R
day your	RaKIJ=
day ⏎	X/86T]
days	cYA;@K
days .	MH"S[V
days after	Y@@FGZ
days ahead	aVA:H9
days and	LY]:=G
days before	=P=i<3
days by	AMaBKG
days for	?CGJEc
days from	VO9<VP
days holiday	SY?JMP
days i	S@CRU@
days later	PVVFF?
days left	5r>:;2
days of	TMV2OJ
days prior	Y@IHMV
days so	l9==@I
days that	UeR>D0
days to	<HTDaT
days written	=[NNOU
days x	MICaI<
days £	aHV@H>
days ⏎	HXP1QP
dazu	D<DDU_
db	?PGSZ?
dd	T]SA@H
dd k	YFY?M@
dd ⏎	H_SRM=
de	GT@MPR
de $	e@E@C<
de .	M_IWQ"
de :	G<<UBc
de a	?XaEKA
de alquiler	O[CUJ>
de bic	<GJFMd
de contravention	aFGCDC
de diciembre	K)aX-M
de décembre	aBWSC/
de electricidad	YHA@KR
de emisión	NDJ@M[
de enero	U(Y;QN
de fin	QTW=D<
de fond	aJEAIF
de garantie	?^^4;7
de h	8;>9Qh
de junio	ZZ;9EE
de kies	P=<^B9
de l'année	TD:<ZP
de la	WSGI"Q
de linde	[N87BW
de loyer	<FCeH@
de m	F@AcD<
de ma	Z=GBKX
de marzo	ZRBG1L
de mayo	UU=8FS
de maître	eBECG?
de naissance	ChHGH>
de notre	Z@BVGA
de nous	YbA3E8
de noviembre	];8<>]
de pago	W>=QAT
de paiement	YFZEJ6
de propietario	T96T=U
de que	TY8O?;
de saint	RE8G9Y
de salud	?KFFG^
de su	QVY9E=
de séjour	DeGFF9
de temasek	NEB[F?
de votre	MZTLQ6
de vous	TVC<CT
de wit	GWO.?W
de y	Z5=O[;
de €	W"Oba"
de ⏎	Q@SLCT
dead	Sa;I>M
deadline	G//^aA
deadline .	;ACaE]
deal	,GD%sE
deal on	COG?[O
dealer	;aDBZ>
dear anke	]VC?IC
dear anneli	_UABG<
dear brother	_DFUH;
dear callum	VC8]BP
dear customer	=Z#VaK
dear declan	]V><AK
dear dr	2Tg=EG
dear famili	J7?FBe
dear friend	X?8S]B
dear hannah	@XH>La
dear homeowner	CWFK]:
dear investor	IBU@]A
dear margaret	gMK2D5
dear mdm	RGU>@Y
dear member	QM@a7C
dear miss	-LaMEZ
dear mr	TgIB0F
dear mrs	BaaY24
dear ms	<aRN.W
dear neighbour	U047hK
dear noreen	aND>?K
dear oluwaseun	[G?FQQ
dear owner	VO<^E=
dear parent	[<YW5=
dear policyholder	T@UTNE
dear reader	0W9]NI
dear resident	M7RDYU
dear subscriber	[N;W9:
dear tanvi	YECYG>
death	FOQA@[
death benefit	>>YIJ]
deb	S<FaH;
debe	aO66X8
debit	o)"q0?
debit .	C99dQG
debit :	MH<]II
debit card	=Y>2<_
debit credit	<J@_NN
debit date	aDDML>
debit for	lB7.IT
debit from	H>9lF2
debit of	a<?XA>
debit on	O?5i@7
debit order	s@91B2
debit so	DS<cI/
debit the	GT>bL9
debit went	=@aRJT
debit will	@EH_MR
debit ⏎	]DW7@I
debt	x?,J6*
debt and	aLEKN?
debt recovery	cFEFHE
debt to	]VIBJ=
debtor	I?AaG>
dec	T#RWIT
dec $	d=HQ:*
dec .	Q/VN*a
dec :	=:=a;Z
dec ?	o@;9::
dec and	E83f[2
dec dec	M=]?@Q
dec is	aA:WA0
dec or	XC8?>[
dec to	S?8];P
dec £	]F=PH>
deccan	JV:KCX
deccan bank	LT=OEU
deceas	D@aEGI
december	X2b@NJ
december !	O=L?O[
december $	J@NR>X
december .	a&k?L>
december :	U9T>>V
december ;	e;O7@D
december ?	hCH==;
december and	b4B9J^
december at	6DUCN_
december between	=AZIGU
december december	;GV?>a
december for	YBM<Y6
december has	DF>^MT
december if	J8AHFc
december in	c>@QC>
december is	;BN]EV
december op	VZW=@1
december or	>2a9;^
december so	m6BM6/
december through	W?BE<a
december to	@Rc"AV
december unles	SWSBG=
december £	OL,T6^
december ⏎	D>OQG_
decid	0U8WTU
decid to	?YG^G=
decision	59]V>^
declan	aW@,;M
declan ⏎	UaC?HJ
declar	NQV>CN
declar .	SFVFJ@
declaration	>fGGKD
declaration ⏎	CfJKL:
declin	_U?GG:
deduct	B:QK=e
deduct from	_P<JNN
deduct ⏎	GFAFKa
deductible	?iY:D@
deductible $	9dY>FE
deduction	S1hU9'
deduction of	6DgAHG
deduction ⏎	U;_:D8
deed	G::]Da
deed ⏎	A@HIKd
default	kE:1B@
default .	aIIBJE
defaulter	i>=>J<
defendant	a5FV?M
defendant :	S=<SGY
deferr	_H@EKP
degree	F?GIHf
dei	O8ATFY
dein	N;TYB<
deine	6W]@BR
deinen	X==TEU
deinen austritt	>?HWIY
del %	cG?FCD
del .	B3W;?a
del al	L<i1>2
del de	D"_A_S
del valle	W@8WF=
del ⏎	aAW@B9
delaware	LBONNa
delay	3:fF_6
delet	4i@MT8
delet .	8fD?W>
delgado	TVETJ?
delight	SGS>?Y
delight to	S=V?BX
delinquent	pA47<;
delinquent after	jB:?@=
deliver	=@HaaD
deliver :	LFC]@E
deliver on	N93Y7^
deliver to	>8SXVP
deliveri	=ERGaA
delivery	MB?HaR
delivery .	@=A;Ae
delivery is	DZc>D6
delivery on	>@GEe:
delivery ⏎	aF<=AX
della	QOZ.CO
delorme	_WD<G:
delà	aSFAB?
dem	QPMG"X
dem .	<fRQA5
dem konto	_;X:=2
demand	_<.XMJ
demand ⏎	lBA?F;
demande	4U6aTG
demandé	;6?d<V
demandé .	@:A^>Z
demeure	bAG?HD
den	aOBA:M
den .	8YZAFI
den antrag	>iCBE5
den betrag	]WCL8-
den zeitraum	TGMTI?
den ⏎	UJ@RKQ
denise	JT8S;X
denn	<_A?EW
dental	W=<^/K
dental and	ETI]K?
dental plan	7WDTFX
denuncia	bDBBFE
dep	:;@WG[
depart	:GAa[@
department	@Z[7FR
department of	H[a;;G
department ⏎	?[@RQI
departure	5=BDGk
dependant	aCOCGB
deposit	[2vAG1
deposit $	XOZ5@D
deposit .	dK@DLC
deposit advice	:aRGGK
deposit are	>DBCaZ
deposit at	VE_DE3
deposit by	IGaCF@
deposit date	;ZdGL5
deposit held	>B[CJX
deposit is	;IR:]V
deposit of	d8KUT*
deposit on	9<XcA9
deposit paid	U0SQ5V
deposit receiv	sB<1>9
deposit to	MEbBD:
deposit £	uHR'5&
depositor	@VCKLT
depot	8F;IRd
depot .	IDCFEa
dept	V/VDZJ
dept .	a9G>WP
der	]-VO'Y
der .	^@N;FD
der beitrag	T7;PF_
der betrag	k0>L<7
der jahresbeitrag	lC5;B:
der rechnungsbetrag	<HBbIN
der unterricht	UC?CFW
der vertrag	?g@?J9
dermot ⏎	KESSX<
dernier	;7?/^a
derrama	W76R9T
des	EEBBMh
des deux	P?OT@S
des eaux	R=7LAa
des glycin	KE@XDU
des impôt	fGC=IB
des rois	I?>6XY
des tanneur	I@BUYN
des tilleul	DZF=E[
desc	TML]M:
description	GPDCHg
description amount	C]?=La
description charg	aJGWOA
description rate	NJI?N]
descuento	AB@=bF
desert willow	>QIYKR
deshalb	L[V9E9
deshkar	KFaP4L
deshkar ⏎	8WWAES
deshpande	KLZTL=
deshpande ⏎	LL[QL>
designation	BDY@KY
desk	RdLO88
desk .	@OaZ9L
desk by	PT:9RY
desk ⏎	ZC[9MB
despué	_S8??O
detail .	HYSYJ7
detail are	bX>WD,
detail by	V[SFC:
detail ⏎	EFDOKa
determination	BKaILF
deutsche	I<VAA^
deux	NQD]9?
development	Q<OEEa
devi	X9D]CC
devic	P^:NU.
device	aDSI?J
devolución	J9^/5Z
devolver	AFc=I?
deze	4/;Pa_
deze brief	>;EWFZ
dezember	VHd"C:
dezember .	R=f7;)
dezember bei	KDX>GU
dezember ⏎	7]XEAA
dh	aEB:IU
dhr	R?WDEQ
dhr .	R?WDEQ
di	QKHN4U
di €	]?ATH8
diagnosi	GDMHMa
diagram	AKCFJa
dial	5XY7GK
dial to	<J_=9R
diciembre	K)aX-M
diciembre .	a>7:FW
diciembre de	.=]aDH
did it	NEXXG>
did not	i>==KI
did you	LHa>OL
didn't	^3X/6T
die hauptuntersuchung	Ae>AA<
die kaution	S>Z@J@
die lieferung	A?@GbA
die mahnung	8D?iG<
die monate	V@SEHB
die plakette	Ae>AA<
die rechnung	DB@eH:
die wohnung	<Za8D=
die zeit	L@WEGX
die überweisung	>CdAC@
died	Z??HZK
dienstag	RH7>WS
dienstag .	U79@XV
dies	@a?RWF
diese	O@TR=P
diesel	eG;OD<
diesel petrol	LLOaOC
diesem	X@D;P[
dieser	:STD]?
diesmal	d=R8:7
difference	Z8_1=<
different	UU=BGU
digital	CKI9YZ
digital ⏎	CXJAZ=
dining	J]?@KC
dinner	7]NLMR
dinner money	?:aWJO
dinosaur	IQ=8?b
diploma	?9VEId
dir	G:d:B<
direct	B(Eu:N
direct debit	M)&{>>
direct deposit	0>q8D;
direct ⏎	=DTBHa
direction	FPACHa
directly	;DYWGI
director	R>LACc
director ⏎	aJEKJK
disability	=EVJK[
disabl	<aZCD5
disabl park	ET]FH9
disagree	R:N?A]
disappear	9G;5^^
disappear on	A:CE]]
disc	GZ9e==
disc ⏎	A_I^K6
discharg	Y:9UBW
discharge	W-W0<b
discharge summary	EBIAKc
disclosure	?NaAMX
disclosure ⏎	@S^?MK
disconnect	FV>_D8
disconnect on	@[CYE=
disconnection	mB@>A9
discount	R^DJQ?
discount $	a^GBN8
discount £	DHJbLC
discount ⏎	S_M[M6
discretion	^MJNL@
disdetta	8NAaBM
dishwasher	CUDKa9
dismiss	@EBbI>
display	>^@TDM
disposal	aHIAEH
disposez	aIHFJG
dispute	XE?[J>
disregard	,4/sAF
disregard the	-C?rI7
distribute	<FeGJF
distribution	I>Z>KW
district	R<K=2i
district council	BT=L=a
district ⏎	a:K=AR
dit	X4a%7Q
dit bedrag	V@[4C:
dit jaar	=?_=DX
diversion	>GEAFc
dividend	&4u6>M
dividend ⏎	>CdCD?
dl	9eGHIG
dlamini ref	SFZ@MI
do	AN;]I]
do .	A+Dd<a
do :	eA?=HG
do anyth	>/X^@W
do it	]a74Q<
do my	dBGG@?
do not	45>laT
do noth	0iNJ8L
do so	[VH1Q>
do that	9g[DF4
do the	=a:T5U
do this	=YI<J[
dob	<W8?>a
dob ⏎	FR<GA]
dock	S=6P<a
doctor	;^AK9W
doctor :	@[KBKS
doctor's	>[CDIU
document	9NAP;f
document .	=H?TH^
document :	@PJEM^
documento	5X?8D]
doe ⏎	IWF@IX
doen	1EIf?Q
doen .	82Q_DU
does not	-YfOEL
doesn't	a)DR3_
doesn't suit	AAHEFd
dog	&S5^XM
dog ⏎	ABEbFB
dogs	JO6S]J
doing	9P@VMZ
doit	YME?X>
dollar	;S7Lg9
domain	@ZF6VO
domain name	DaHA[<
domestic	^aEBH4
don	YCFMW<
don't	AWTY%P
don't have	4KdYK;
don't hear	=^<B>S
don't let	8TY>DR
don't make	a>>QCO
don't need	6,[e9Y
don't pay	FU<XQK
don't want	J?DZ<a
don't worry	V>HFJ_
donation	:==I>j
donc	:PKb>9
done	YLLR0L
done !	J7bO;E
done .	KL8]<P
done :	HTG?JZ
done today	aFANA@
done ⏎	f@=7CT
donkey	<CC>Wa
door	@1=Ehb
door .	PG,Nd@
door by	>Ga<a9
door on	C>Y@G]
door open	@=G@V_
door ⏎	>S6SSV
doorway	>H^@FO
doreen	aBa;H;
dos	_496YM
dose	D193;o
dose due	9C@>Ag
dose ⏎	G@MIKb
dossier	T2<OWQ
dossier :	TBGYE@
dossier de	:?C@][
dot	a=ZAC;
double	>+@MeG
down	eH"DQJ
down .	SQ@WR4
down and	[[EDA>
down for	^K>Q6G
down on	a=C>FX
down the	=PGZHM
download	D^?HRH
downstair	RBG=La
dozen	,I7ShE
dozen for	B7B@bU
dozen ⏎	<OH^S?
dr	T>Q7+d
dr .	YIO2/V
dr f	IFaRL>
draft	W4Ga;F
drain	ZB7D>a
drama	a@GRF<
draw	CAd.d%
draw held	EJaHHD
draw is	^UMA=<
draw of	;D^IZI
draw ⏎	O:Y?Z:
drawn	d7T+Z+
drei	;IDDaQ
dres	V<AX8Q
drie	<S;ZY;
drill	?aFBX7
drink	CISBa@
driv	8yID=%
driv licence	>pFCC,
driv without	BcKGGC
drive	LZD:LT
driver	LP^6;Q
driver :	PKZ@BO
driver will	;Ba9CU
driver's	GdEAAI
droit	O@a@JB
drop	N?QY+[
drop in	XR==BW
drop off	@R<^9V
dropp	]1=^8I
drove	WOGRD@
drum	Y=a@:?
drury	BEaXJ>
drury ⏎	BEaXJ>
dry	HWMK=V
dry .	?OJFE^
dry fork	QD[=G?
dt	h=8<?@
du au	WP5D[5
du décembre	:>aaD9
du er	A;V:UY
du janvier	72.a]P
du littoral	QIT;FU
du novembre	L@UXB;
du rhône	?EY<JY
du val	?IKV?a
du ⏎	FUUV:9
dublin	:?WDGc
duches	fC@?CA
duck	@ZLCBY
due	M">V"~
due $	~@39F0
due .	[M%R6P
due :	GMY@;T
due after	cFAEGA
due amount	SGXLI>
due and	dCAPF5
due around	@<L;@g
due at	T:9Z>O
due back	5:?1=o
due before	>aHAFB
due by	XPNQ=?
due date	m*%f=(
due dec	MG?_A:
due december	H<E^DS
due dt	jB::A8
due feb	655B6m
due february	H3%]5T
due for	,WVMHS
due from	XDP8EL
due in	A4b"-g
due jan	G1#n:A
due january	X?,^3D
due july	QNHZN@
due march	CR1U1U
due may	[5?SCU
due nov	PA8YCN
due on	a1[A8M
due r	JMFaN<
due to	-Bt".S
due upon	fMKBO<
due usd	@bHUO9
due £	aD^86D
due ⏎	L""d-[
dues	d&&a/9
dues ⏎	KEEaH;
dunmore	MLQ]8C
dunmore ⏎	AR:eC7
duration	EbHHG@
durban	QZAWE:
durban ⏎	RUBXF=
durch	>]@B[C
during	aHOBDI
dust	5X;X:Y
duty	]R<FOF
duty to	EaLNJA
dwell	5lEEJ?
dy	CK@PKa
dye	DUJa@F
dès	AQ9[5V
décembre	U#eJN8
décembre .	B;aT7O
décembre :	aKGBHH
décembre ⏎	PI[O@7
défaut	bBI@IE
délai	XQ95TM
délivré	CfGGF9
délivré le	CfGGF9
démarche	M5[O@Y
démarche à	M5[O@Y
déposer	a^CBH8
dépôt	=>f:D>
día	Pa,A1R
día .	WLD?CV
día de	LT8RAR
días	>_a)7M
dû	K?Q[@6
dû :	>H:fHC
dürfen	EaR>B6
e	FJ@WRU
e .	e94^C9
e book	=aa?B5
e c	CMFDNa
e mail	(XRaMG
e nome	>>aBLS
e non	Y6CQES
e oe	AAG=d>
e ticket	;9=RBa
e transfer	I?Af<4
e v	ZUT9<2
ea	@]EPFN
ea ⏎	LZNYO=
each	h:X;L9
each .	i0S+Q9
each month	VQAV;L
each of	aDKDMJ
each party	CEINMb
each time	QaCC?L
each year	JL8ZET
each ⏎	dJ@@C?
ean	OOOdP=
ear	;9FTAg
earlier	He7;?K
earliest	Ci:86V
early	)=ZNfH
early .	@?[FC[
early bird	?76:o2
early learn	UIO?HV
earn	8Za7>R
earning	)6sE=O
earning $	>FUFGa
earning statement	:GjIL6
east	M?6bJQ
easter	6Y4RK[
easter .	aQHEC>
easy	aN3P9J
eat	?V=C6g
eat after	FAKFKa
eaux	O72X=W
eaux du	UA8YCK
ec	<?E^AY
economy	Y<@F@Y
ed	CPIEHa
edelweis	LFZUL@
edelweis walk	LFZUL@
edition	?YUBFQ
education	9WVAVJ
education ⏎	B@HKW_
edwin	>EIVJ[
ee	<DFNCl
ee ea	NBNHOa
ee ee	HHLbKM
ee eee	F@K^KS
eee	=AFZFa
eee ee	ILNbMG
eek	]AC@DV
een	:lA%WJ
een nieuw	@bGBG>
een ⏎	NENBOa
eens	]@D5F[
eerste	2Pk08K
ees	E<LNJb
effect	7gRK9C
effect .	P[WDI;
effect from	4PTTCU
effect on	AdBGE<
effective	DaLF?N
effectué	=@h:D9
eft	Y<aGA1
eftpo	DG?fC>
eg	GM^9<M
eg ⏎	IN^3<I
eggs	f<8:>R
ei	G@QHMa
eigentümerversammlung	a<8C@Y
eight	TUYNH1
eight .	8UbEE=
eight week	NY8RO;
eighty	?FJDLc
ein	Z[?TC2
ein .	^>BAEX
ein guthaben	=HbFKI
ein jahr	CaKJIA
einddatum	9k<;A4
eine	K_LCN=
eine monat	hB<ADC
einen	-YO0aN
einen neuen	FfF<H9
einer	Q]B=>O
einfach	?]9YDM
eingang	VQ@UFD
eingegangen	M=2kA.
eingegangen .	;;DiI?
eingegangen sein	aQ;AK=
eingeht	cHBHL;
eingeht .	cHBHL;
eingetragen	>?HWIY
eingetroffen	7T<C[S
eingezogen	Z8,e=4
eingezogen .	R94f?6
einkommensteuer	V>Z=@;
einlösbar	7h49J;
einschließlich	SSX>BA
einspruch	YDSDD>
einspruch ist	^I>LLJ
either	HR57Eh
either party	>MKLLa
either side	A;FAGi
el .	Gd0K9F
el ascensor	aGEDIC
el contrato	>hD9E9
el de	FWTQ2G
el día	]7=HEX
el importe	a;>TGB
el recibo	^,/a<4
el y	5Qb4AT
el ⏎	N^MW:+
election	27<B=r
election ⏎	ABILDd
electoral	?=C>Fh
electoral registration	FAMKLa
electric	J:aN1W
electric bill	aLMIOE
electric cooperative	WJ=RMM
electric service	aMNLOA
electric ⏎	P@bM8;
electrical ⏎	@VM^ME
electricidad	YHA@KR
electricity	WFW.GX
electricity bill	gC88MN
electricity kwh	QKG=O[
electronic	SFT=[I
eleven	VZGT4>
eligibility	M^JI]6
eligible	LAZIZ=
elle	NZ7Z2.
elm	NPR5GS
elm court	?XHBHO
elphin	l;;?B;
elphin ⏎	g=AFE?
else	TZBU2C
else .	_:P<?M
elsewhere	9[;CGX
elsewhere .	>S=FIa
eltern	[<<CDS
elternabend	@ILMM_
em	AIDhE8
email	>IOVST
email your	C?F?Ge
embassy	_P9X>;
embassy of	bK;Z@3
emeka	3]9:6a
emergency	aIFA;P
emergency contact	LBJENa
emi	aL4R@:
emil	lKT19)
emisión	FBH>La
emission	FaMJMA
emp	@GbHJH
employee	42r8AT
employee :	5>a@Ha
employee name	@GbIKC
employee no	CHfKN>
employee's	CDIHLg
employer	#DJY;p
employer .	>Y[CHG
employer :	=Q>VKW
employer contribution	<CRDFa
employer has	H@>@Le
employer name	HGHIOc
employer to	=EBeH<
employer's	BBEHHf
employment	HRA9?g
employment tribunal	aF5IGV
employment with	E[?EJV
employment ⏎	F??FJf
empti	g;@?GF
empty	=q/H>J
empty .	<gFGG=
empty by	X_?BA<
en el	HOb9;D
en la	O@SU0N
en ligne	][EAH:
en met	QKE@QV
en su	R4TXB9
en troi	XBZ;B<
en vigor	6_FWE=
en ⏎	CF_OL>
encina	N<8UBZ
encina ⏎	N<8UBZ
enclos .	aI3SAL
enclos certificate	A>B]KZ
enclos form	>a<G[G
encore	aO?2?R
encumbranc	K?NIOa
end	Ok=@F<
end .	WaA@E9
end date	-lHK<E
end of	[U6S;H
end on	Na2V6:
ende	HM8SDX
ended	6ISa<V
endet	<Y0Jf<
endet am	9R:Jb0
endet somit	?hA:G8
ending	BZIP"V
ending .	VSEL?F
ending :	GFVaO:
ending april	CF>>Md
ending balance	3D<=Ko
ending in	=?;iFB
ending march	<R<6Cf
ending on	bUCM8/
ending ⏎	EZ[O7@
endorsement	?_DHIL
ends	.g"2l@
ends at	BdMJU;
ends february	@NHHOZ
ends jan	VOEBY>
ends january	FEGEa>
ends march	4K75Pd
ends nov	EbHDD=
ends on	8c5UBK
ends ⏎	NaGC;V
ene	JAMdMM
ene ⏎	SBNaOM
energie ⏎	d=7RG9
energy	aRLCBF
energy used	[LX:OH
energy ⏎	IKPZ=H
energía	YHA@KR
enero	U(Y;QN
enero .	H0^*NW
enero al	@E@Fb@
enero de	T:XMO8
enero y	8;<CYb
enforcement	[K@UIE
eng	YB@MLX
engagement	QDFC]=
engine	U]@;Z3
engineer	*OB=Jm
engineer :	?3BTKd
england	9ABYJa
england no	>LNLOb
english	K4=9Cl
enjoy	:YLX.U
enjoy the	K@JaAI
enjoy your	9EW?Eb
enough	kGU&I?
enough .	=AeHG@
enough in	mF@4L8
enquiry	>@CV[R
enrol	THGD^?
enroll	QH8aCK
enroll in	PB>VDV
enrollment	G;KIMd
enrolment	]29<VW
enter	MS>YTF
enter on	MaPIG?
enterprise	INNeN?
enterprise ⏎	INNeN>
entfällt	U=LX@>
entire	bRGAMH
entitl	DaZ4AC
entitl to	@[a8CE
entitlement	GZ8>;S
entre	AGd1?Q
entri	YS203X
entrichten	_=4;Y=
entro	qE-"8O
entro il	kH.":S
entry	LaHUN:
entry of	J?LMOd
entstehen	IB@UDY
envelop	M9UY>N
envelope	eGX0;?
ep	?TGPBV
eqk	U[IDD?
eqk v	U[IDD?
equal	hE<:ID
equipment	5T<>Wa
er	CB;Q@i
er février	V:C>WU
er janvier	^@>TE>
er mars	WZA1BK
er trimestre	LE:]E=
eras	8iE>DD
ercole	9XAN?S
ere	GKMiL8
erf	YRCVG<
erfolgt	E;j8;>
erfolgt bis	@@d@BA
ergibt	V:^5EB
ergibt sich	a>S:H2
erhalten	2"Zq;;
erhalten .	G2K_@V
erhalten sie	+=f_@2
erhoben	f?0;BQ
erledigt	?@Rb@6
erledigt .	<DU]B=
erneuert	WC<<Da
erreur	Z:>XBE
erreur de	a<ASE;
error	-GDZ7a
erst	T:ABPY
erstatten	J>SYEO
erstatten wir	;@V[HQ
erstattung	6Di@C@
erste	R=a?S8
ersten	d=KCB9
es	5HIP>g
es am	VX;@FN
es bitte	aUF=EC
es ihnen	D6a=DY
es ⏎	?NEDE_
escrow	?GaVI5
escrow account	:IeFJ?
escuela	R<:^B8
ese	Oa@C?D
ese mismo	X]D?G9
esplanade	>?G[BT
esposito	:VF=Fa
essay	=FU=H_
essensgeld	m:7<99
essential	F>IJAd
est	A*RaIM
est donc	?@;eC@
establish	]VC>?N
estacionamiento	>ZBCCX
estacionar	dC<CGE
estacionar en	dC<CGE
estate	TEaQ9@
estate account	:F^ILX
estate of	T<e4>>
estate tax	XLDWL>
este	7B@[_D
esther	>D^DFN
estimada	NaCX67
estimada señora	=^Z?F>
estimada sra	VU8W@6
estimado	8WYLSD
estimado sr	;3c:FS
estimat	SWR'<R
estimat tax	ZW:>HF
estimat ⏎	a[NLN>
estimate	HAI0[Z
estimate of	UaOOP?
estimate ⏎	9DEAaO
estuary	@EWYDQ
está	MQ5K<Z
et le	QJU5@W
et nous	LRF@CY
etwa	5MfAD6
eu	DX?XCQ
eur	k"_E58
eur .	O1_.ZC
eur ⏎	h<a4%7
eure	]=Z@B7
euro	c/:Xk"
euro .	[%HDg+
euro ⏎	ZDAWG=
eve	J7:=^a
even	SC:LNW
even .	S@=Z<E
even for	TRQB?L
evening	W;:S<T
event	M>W7]F
event :	ZBFAa;
ever	:2KEa_
ever .	84P7_Z
evergreen	Z<9NaA
every	/T>=oQ
every day	T=CG_J
every four	AFbKF@
every month	Ja>V:F
every thursday	_U@FF>
everybody	PMN-2a
everyone	N^>ETC
everyth	F5H7c^
everywhere	K?X@Aa
everywhere .	K?X@Aa
ew	V:ILM^
ewan	:GaAD]
exactly	@B?PLa
exam :	CFLJIb
examin	GRA?G]
examination	Y2W"/^
examination form	aAHBLF
examination ⏎	S7<<;_
example	"]1BnS
example .	@>H=[_
example ⏎	,]=H[S
excel	==AE[[
except	cES:DG
exception	g7?:IH
exces	NKl0:.
exces of	PA_@JD
exces £	X[<FJA
exchang	D=P_<N
exchange	AH6Q]O
exchange on	;U>BH_
excit	aAV>@8
excl gst	JNOdL?
exclusion	LbONP=
excus	B;@PDe
execut	=UFGJa
executor	H@aSC>
exemption	U<:SG[
exigible	fDB<EB
exigible le	aHICJG
exit	?ZARAN
exit fee	AeGGF:
exp	/_K2UF
expect	BAu"+L
expect it	PVYAL3
expect to	<>Y@Dc
expens	CMe1>Q
expens claim	>MaALF
experience	;a=WP:
expir	5~""b%
expir .	XF?@ZH
expir :	/eA8_/
expir feb	>[FW;O
expir jan	>^LFQH
expir meter	d@LGID
expir on	;}0'17
expir ⏎	Fd?8Z,
expiration	4]A7TP
expiration date	:OC<XV
expire	)r""RN
expire le	?S==a:
expire on	2Z666_
expiry	-~8A96
expiry .	HfJEM9
expiry :	EdKJLB
expiry date	/e>1>O
expiry feb	LbNNM?
expiry ⏎	@fGWE1
explanation	EJ[:NS
explanation of	CJ[:NT
expo	B>KHb@
export	4Ql5C9
expres	@DC^Y:
extend	?x3B93
extend .	9lCFH5
extend it	?jBED;
extension	NhF,;E
extension .	]aF=D5
extra	4IYObI
extra .	R=DAb:
extra to	KIX>GX
extract	<LGIIb
extract from	@CGKJc
extraction	O=:bE6
eye	E<78<o
eye clinic	R@LKIa
eyes	PaO@A=
ez	9XF?Ja
f	4]9Z4]
f .	Y@Ha>7
f o	YZOJO@
f ⏎	0P<eAM
fa	4OCP@^
facial	>3DDcU
fact	<CIDDh
factory	?ZCK@X
factura	R9RN8R
factura de	YHA@KR
facture	GB6j+<
facture du	]C7SC=
facture n	T@?aC9
facture ⏎	U@BOFT
factuur	L82d;7
fahrzeug	8e>;BJ
fahrzeug :	;gCAD<
fail	tLE*5;
fail which	nT<4D.
failure	FD<9fF
failure to	FD<9fF
fair	)Ba4Ka
fair wind	?SJCJX
faire	L7UX8S
faire .	43Ya>X
faire parvenir	fEF8FA
fait	;K3CM^
faithfully	H>CUL^
faithfully ⏎	DAKIMb
fall	g6HSF;
fall away	6[WdC/
fall due	q;4LA1
fall on	e6J6Q@
fall to	eO>AJ;
fall ⏎	?>GRAb
fallen	[8>YDS
false	STEZK9
famili	e3C.+]
famili who	e@DCH?
famili ⏎	J3FB<h
familia	a8;>JT
familial	<A]=EU
familial du	<A]=EU
familie	UfIB*'
familienkasse	>Fd@E;
famille	IQE]J>
family .	K6?aUY
family assistance	6SY=IW
family court	?GDDFe
family portrait	CG?]YB
family ⏎	M]OEK<
fancy it	:PWBBZ
far	aX;:=F
far as	AeKIH>
far £	aIH?JH
fare	N77bSG
farm	KS5YHQ
farmer	LRU?>R
farouk	N?OF@]
fast	/_78ZX
fast .	>SKJB]
faster	?aGFSP
father	a?:LF[
father :	I:MKLf
father ⏎	Y6IHJc
father's	Q:FOIe
father's name	D<KSKd
fatima	:<X=Dc
fault	4j;]5?
favor	aB;<E[
favour	7VdFD=
fax	:JFUJ_
fax :	;GIWKa
fay	LaJNK;
fay ⏎	HaLOL<
fc	?K@^MP
fd	=TPWJO
fdic	@KGFLa
fe	58FWCf
featherstonehaugh	V]X4F7
featherstonehaugh ⏎	C_^<K?
feb	TN9:aN
feb $	d>>PC2
feb .	DYMR?P
feb :	T7:96i
feb ?	iN=<=2
feb am	XA_=A7
feb and	PRS;^;
feb as	M<DBGa
feb at	JEFADa
feb feb	H>@]YC
feb for	S:_:?R
feb is	L6BBGh
feb or	PW??<V
feb please	hFDAD8
feb pm	R:CNQT
feb so	ZLG@BU
feb thru	M?IA^>
feb to	DLX0aJ
feb ⏎	bPCB_#
febbraio	K:?fC2
febrero .	HM6.7c
febrero de	NOCOb"
februar	OFK6aP
februar .	=NK7[S
februar auf	?DeEK?
februar und	B>CId<
februar ⏎	GVAVW@
februari	U@=6i;
februari .	VaDQ0+
februari op	Y=V@FB
februari ⏎	_322[6
february !	_@A?W=
february $	bE>KI:
february :	R+QBCd
february ;	IYG0NW
february ?	rJ/97F
february after	<9]>XX
february am	5ACFAi
february at	H&N'>w
february between	A?;?Ci
february fees	MJC^C8
february for	OaTAX7
february from	V4@7:g
february has	=HCeMA
february in	OZZDE:
february is	NA9aVK
february or	sE1.V3
february pm	R560ZX
february so	QWQP6B
february the	XA=EK^
february then	:X9>aG
february to	M;?,aU
february unles	PcC@D=
february until	>BKLXa
february we	VaFGB=
february we'll	LX6TMI
february will	a952>]
february your	;[VZ7E
february £	d9JNM"
february ⏎	NH8LH_
fecha	OI?G4^
fecha de	PEG*<a
fed	;DcHLF
federal	C:ELPh
federal income	BILHMa
fee	n+9b]'
fee $	m0,WH&
fee .	aD#HYG
fee and	@GLK_X
fee due	7AXe>5
fee for	F<;NaV
fee is	d/4WLK
fee of	f8F?a?
fee r	W;>L?W
fee receipt	>SGcJ>
fee rs	b8U.:J
fee waiv	6HVbA<
fee £	a2NQ51
fee €	JCF_A?
fee ⏎	4=]]Z;
feed	F<ZUBH
feel	YFGEZ>
fees	x+1X"B
fees $	_I8W>E
fees :	UWAVE8
fees and	T8TXCL
fees are	^LE@MS
fees for	d<7V>*
fees of	aECJMF
fees £	fW6B>5
fees ⏎	^?8Q@8
feet	DQZPV1
fehlen	P9X@CR
fehlt	g;>CG=
feld	@Y@]K8
feldman	Y@C;E[
feldman ⏎	ZDF@HW
fell	gC9:AL
fell due	f;CBK?
fellside	6WaB[7
felt	>PEAUZ
female	OVH=ES
female ⏎	KBLJLa
femi	DAV15e
femi ⏎	CHQ@@]
femke	B]DZG<
fen	FbHIK>
fenc	^B@GW@
fence	PTaNE'
fence weld	[PY?G4
fenland	OFDR@X
fenn	BY><?V
fennel	<X]T?=
fenwick	E>XEF[
fernand	@XGGIV
ferncliff	F]JIS@
fernhill	F>B_FT
ferreira	FTWa@;
ferreira ⏎	6XYa@2
ferry	EaP7BH
festgesetzt	X@Z?A6
festgesetzt werden	WCUBF@
fetch	=ZE1E^
fetch it	9@RCPa
fever	P;IIIe
few days	a<EYI?
few week	DaIMW@
fiat	W:8[@>
fibre	@@8RfJ
fibre has	C>JHcC
field	aX-A6Q
field ⏎	7Y<<EZ
fiet	7HP8e2
fifty	;YAPaC
fifty year	GaFGJA
figure	[K]?F6
file	Pa88AT
file .	dG:3DX
file stay	;KC?Ha
file ⏎	CQO=GU
filed	WE<GI]
filing	g>M7@C
fill	9KAKUe
fill a	BFHGIc
fill in	.IW9Va
fill up	8ZIJVR
fils	>UZODS
filter	8A>5Dn
fin	9iCHX"
fin de	IaT7>7
fin le	1R<La3
fin ⏎	DdHDH;
final	Q.PgW6
final balance	XDTME@
final bill	.:DmAE
final date	hEC;I?
final day	?J>AaM
final demand	NF:aF?
final notice	L=F>d<
final payment	h>8LF;
financ	=EFGRf
finance	_OV1P<
finance desk	cG?JJA
finance ⏎	a8SNC>
financial aid	WGW8J?
finanzamt	E5V45a
finca	aF;:DT
finch	ZU36FT
finch ⏎	Pa9:?R
find	D<UFUZ
find a	6DRFOb
find it	89]TZ>
find us	R=DHGa
findet	E8U=XW
findet am	E8U=XW
finding	GEMINa
fine	k2"c1E
fine $	IB@b=:
fine .	Y>B9=_
fine and	[@?Z@:
fine of	gIEBB;
fine so	eCA=M?
fine £	NHD]F?
finger	X7IaE6
fingerprint	B<JGLg
finish	&r"GXF
finish .	@aJZLA
finish by	:L@<@g
finish on	4r%6:M
finish ⏎	;WDTZ>
finkwik	bDAHJ?
fiona	Q8BOGb
fire	C_E?5U
fire alarm	>cFCGC
firearm	BaD?DI
firm	aR?>HM
firma	58ZQYS
first	U0[8aP
first $	S]=8>Q
first .	F_J8DS
first aid	<_8U3Q
first being	^@WGCA
first come	@@GKW[
first day	FP;=UY
first deposit	6DkDF7
first floor	@ZLOCV
first half	^FKX<4
first is	dBAEIC
first lesson	WTHGQ?
first match	UCY>S;
first month	U0S9h1
first of	qH4F<3
first on	E>:aBW
first one	jO66?C
first part	C=??If
first payment	Q3mAA4
first prairie	RJY?FB
first prize	IFZDW<
first repayment	OD@<Pa
first serv	;>AFUa
first three	M@HFa?
first time	IBU^G:
first £	O8S^A8
fiscal	F9?>Za
fiscal year	VDI@KX
fiscale	@_Z?G;
fish	DQK@HZ
fish or	=AFEUa
fit	cf:B=0
fit a	bCIEID
fitnes	QX5VP>
fitnes ⏎	ZZ>T@8
fitt	=7"QmN
fitt .	L=9;aX
fitter	V;EF[@
five	BjS@"M
five days	XPUAF?
five minut	<RGHG^
five work	^EE9LW
five year	.sB>8A
fix	cO93LE
fixed	Ji.J9M
fixed deposit	@VCKLT
fixed for	J@LGG_
fixed penalty	c@JJLB
fixed rate	4^<>RU
fixed term	:eEGKE
fjord	I@DAe;
fk	M=WUA?
flash	CHJS^@
flat	H[Q)EV
flat %	GDIJaD
flat rope	TQ@ZIB
flat ⏎	?VX7MO
flexible	>XAZ?L
flight	J?W"Ne
flight from	R=T?YK
flood	.Fa@<b
floor	AIODHe
floor ⏎	<<IMVb
flow	?aEBT;
flower	F<WB@]
flower rota	@JIJIb
flown	Zd===4
flu	6J==>f
flue	SN:V>K
flue swept	V>BWC@
fluid	?EMBOc
fly	=h+VCB
fly on	?]HaC?
fly or	?cGGB>
fly to	KQHP[<
flyer	=QCDa;
flying	RN;=_:
fm	LMNaOE
fo	BQ>E@a
fob	Y<=^B@
fog	?HWLI]
fois	QJORQ8
folder	9RZADW
folio	2>ORI^
folk	PXDTT?
follow	[DA[<N
follow .	a?=RCL
follow :	I3ZGYR
follow account	EEJHNa
follow by	GC]UA9
follow in	?@EaGQ
follow on	aV=VJ<
follow without	bLJ@NH
fond	i?82?M
fond er	aJEAIF
food	MV=O?V
food and	?KIRHa
food ⏎	NO?CHa
for	OHCKaP
for $	6JZFj;
for %	<:D?i:
for .	c>DR1I
for a	6g4KZK
for an	DR<;;c
for another	[J5K,W
for anyone	9;FFk:
for apply	AGEIEb
for april	7;FX8b
for beginner	KWN9FR
for bill	?NLVMa
for by	E9Rc6L
for cash	@7T@XZ
for christma	ODXEW;
for cineplay	;U>SFX
for claim	E]EFW@
for collection	JT[;DL
for days	BZ;4aF
for december	aA7YBL
for delivery	5=:UaU
for detail	_TONP?
for each	a^@>I;
for easter	@aLNHD
for every	RG=7Q]
for everyth	UWKSH>
for feb	a;Y7=>
for february	O0.j6W
for fees	dHCCGB
for finish	@IEXEZ
for five	@aKJKQ
for free	ONA?_E
for giving	?:9P]T
for good	]TAU<9
for has	ICQ_E=
for her	GeIKD:
for home	M=FA[S
for income	CC?XI[
for information	A;;;El
for is	j7@<AG
for it	^+o(11
for jan	_7PC;Q
for january	a25_FL
for june	RDUTC@
for jury	?CFKId
for lett	9QEaIN
for life	C3IFRh
for lr	;cFVJ;
for march	c38N=Q
for me	_7>DD]
for money	K4MSCa
for month	Aa:IY6
for more	I_[;ID
for mr	VO;JIQ
for new	1N9LfG
for next	V;A9<c
for nine	Fa=UG:
for no	@^NHJP
for non	HaNLOB
for noth	:WFDQQ
for now	UM<7?^
for october	^HFZK5
for on	B155n8
for one	Da4WZ,
for our	WDHHZ>
for paying	1M@lMC
for payment	a6*a:C
for plot	NBC@L]
for renewal	'];RTR
for return	=C:aLV
for rs	<ZXAHU
for six	=bQIF@
for spring	W?EAVS
for stay	<HC2aW
for taking	_[C=E:
for tax	S;BCVX
for that	ENST<V
for this	KaXIJ:
for those	=:S?Ag
for three	EeWT6)
for to	KFI@Ha
for twelve	4fT>=<
for two	+~L:E"
for up	@NY=>V
for week	=UCAA^
for which	bV9HI?
for work	3ga7C>
for year	6P?=8g
for you	YIY@AJ
for your	[J9GMS
for £	<W8Br%
for €	V;QSZ9
for ⏎	K<DTWT
force	=e=8?N
force until	DaD>CH
ford	QOA>VP
forecast	S?CBBa
forecast ⏎	HADCEb
foreign	<hFII?
forfeit	aZ:>M4
forget	(M0r7G
forget about	A@CiE4
forget the	DAFaK?
forgiven	9A<l=4
forgivenes	@WM^OD
forgot	XMWDD?
form	:GB8;v
form .	@;YILa
form a	DkIDH4
form and	EGHDLb
form by	;4WEEd
form i	ECDBMc
form no	=9X?Eb
form of	E;L]HT
form to	0SU:Ef
form with	AN[H[9
form ⏎	Ra<HAO
former	@RUIZH
fort	5YDBWV
fortnight	^UT.@A
forty	>aJUV;
forward	?:SQ8b
forward $	=LBeNB
forward to	ONS?JS
forward £	CFa7FZ
forward ⏎	?ACAKd
fotal	MNOaO@
foto	NVFG@T
found	VcNPF#
found .	PUEZL<
found a	dE??G@
found no	=CfAHA
four of	XXE@B?
four week	L<i<6N
four year	@hBMH:
four ⏎	?EHA?c
fourteen	a?GPB<
fourth	]SMAF>
foyer	e@B?E>
fr	0B>@Bt
fra	@TE?ET
frai	??/WaO
frai de	HJ5Lg.
fram	[BEFa=
frame	^@DEDW
francaise	ETG>HR
francaise ⏎	ETG>HR
france	S?BNB]
france ⏎	P5J?Gc
franchise	aBGMN>
francisco	AGFJLd
frankfurt	AEICLa
française	?WFGF[
frau	BWN[7F
frau aydın	SE<aH<
frau brandt	F_KJ9K
frau dr	Xb>DK3
fraud	<TFJWS
free	"@&"~V
free .	BD'MXZ
free advice	^SDFG?
free childcare	Ha<NHM
free entry	;VEZO1
free for	F,9<]g
free gb	>gIFE:
free hear	AAFJd<
free if	S@IIVN
free month	VX::6T
free of	<FZ61_
free on	6^DCIW
free plan	bFDILC
free to	0a:@aB
free until	?AIA?f
free with	G?GEbA
free ⏎	B59;k5
freehold	cA>>JO
freeze	RICXS8
freiburg	<JIZJT
freiburg ⏎	<?J[KW
freitag	a]@A?4
fresh	<hNJ9F
freundlichen	BXP?LU
freundlichen grüßen	BXP?LU
freya	k@>=>E
fri	B)&Y"o
fri dec	UB;G?_
fri feb	F=Ba8S
fri jan	Q==G=b
fri ⏎	DIIFEa
friday	X@h6,J
friday before	[P@DHI
friday december	S<Y9<Q
friday february	CMb?B8
friday march	a=[9BE
friday th	U?X>CL
fridge	<8QM8d
friend	DG1Vh@
friend .	cIC@;K
friend and	O=FHT]
friend of	)E([aY
friend ⏎	O[?@XG
friendly	aGB=PI
frist	aW,G6I
fristgerecht	M^@TG4
from	6HCOaa
from $	,63WjN
from %	F?EIYU
from .	M5T/Lg
from account	:V]HJJ
from all	N<XI>R
from am	6:>4;p
from april	GXQ9*Z
from august	[D6MFU
from aunt	@_B<@Q
from check	RF@[EB
from date	>>DILg
from dec	WRGVD>
from december	WKP"UN
from feb	=ITCWU
from february	<V;GTa
from home	@V?FZS
from january	ROP/_D
from july	CBQ=K_
from june	:YF=Ka
from last	SB[9@S
from mar	SAT=aJ
from march	TA?HDa
from may	;GZDVR
from me	TI@b@4
from midnight	@>G@Ae
from monday	9CGUMa
from mr	XKJWN?
from mrs	@CK[[B
from ms	?KEbKA
from nov	;@TTa<
from november	3;iQ<L
from october	=@_@DO
from our	;SXFWI
from pm	7@F=>k
from r	8Q>BdD
from september	P;TZGD
from sunday	7BYUBU
from the	UP5K9_
from then	NbB=Q7
from this	UXD?CQ
from to	GI.AMd
from us	S:WRJP
from you	_^<D?E
from your	[Q"l%I
from £	"R0Ow3
from ⏎	;aAT8Q
front	YAU>IM
front .	MGAAa<
front and	PU@OY8
front back	eG?>AA
front desk	GUYQ@H
front tyre	?;FD?i
frozen	QH[9W?
ft ⏎	@YH]K>
fuel	]BU4^.
ful	C=DKJe
ful ⏎	D?ELKb
full	:TJdJH
full .	.O@a>a
full amount	kIC6=F
full by	l:J2R;
full days	KKD]J=
full fibre	@9GEbQ
full on	BD<dKM
full payment	]DW>J>
full price	WKH?[E
full year	@<<?Td
full ⏎	=a:P<P
fully	*FHlR?
fully insur	SAIH_>
fully paid	6QFi<:
fully settl	?LE_MD
function	OM?D@^
fund	XPb?.=
fund $	[DGW=7
fund .	[K47D[
fund hour	bKDALB
fund in	SEC]G<
fund ⏎	:8lK>M
funeral	a>.aR2
funeral director	kE7FG@
funkwerk	PKX@IE
funkwerk mobil	PKX@IE
furniture	;IX?F_
further	U<Cg4J
further notice	^AD8BW
further to	=>U[HS
future	N@JFVY
fällig	V<<T"Z
fällig .	lV.-B0
fällig am	M3B]5U
fällig zum	P:[N;@
fälligkeit	O=/_?N
fälligkeiten	ZCB@EX
février	LN"H^N
février .	EV'PLU
février au	@^GCV:
février à	P6?3<e
février ⏎	RH:aP>
fête	ES@@WS
füllen	<MDCE_
füllen sie	<MDCE_
für	NYE%NU
für das	KJ)42a
für den	WN>R;K
für die	VLQ29U
für ihr	=CdEF<
für ihre	ZSN?H?
für sie	9[@@YK
fürs	ZAC>JU
fürs zweite	ZAC>JU
g	CQ<HR[
g .	SM;>NW
g ⏎	8TQTLP
g'day	8ZSGJQ
ga	aIAE:W
ga ⏎	F?PLF^
gaat	W:8aZ0
gafa	?A@AcB
gal	i:5CN6
gal ⏎	bFCO@B
galette	H72WaK
galette des	I?>6XY
gallery	OCAEDb
galway	TJT8RH
galway ⏎	OFW;SL
game	R_74P@
ganz	DIFAJa
gap	fS=9>5
gap .	aOJIF=
gaps	T8AIWX
garage	JU-W-S
garage ⏎	?WBY>S
garanti	U<AVHV
garantie	5j[/70
garden	SEGa0K
gardener	YR>T@<
gardener ⏎	QU?UD=
gareth	DaEKHJ
gas	GX+VFU
gas bill	RGDZM:
gas safety	Ff<8@J
gas ⏎	S]AV>:
gate	SaIIJ=
gate .	XXQ:4F
gate code	^8FRCM
gate on	JNWC<Y
gave	7YZ>BX
gave on	?CBFDe
gave us	DPW=OR
gave you	9lEFF5
gavin	BO@aHF
gaz	N9>X>]
gb plan	OO@^G5
gb ⏎	EeIDG<
gbp	T:AQd5
geachte heer	>VQRW/
geb	AVC>CY
geb .	AVC>CY
geben	aO58DO
geben sie	VDE>IW
geboren	DNY88V
geboren am	;QS>=X
gebühr	X67Ua4
gebühren	a@FCGO
gebührenbescheid	hA;>A?
geehrte	8MZTFR
geehrte frau	9K]VGM
geehrter	[O>W4D
geehrter herr	[O>W4D
geelong	DWLLX@
geen	Q-*JWd
geeta	?CE@Je
gegen	^?L;Z1
gegenstandslo	MA>_G<
gegenstandslo .	MA>_G<
geht	W;U8HV
geld	j-KF>.
geldig	6b:5a5
geldig tot	9W=;a=
gemeente	EPKT9W
gemeindesteuern	ZAUDC<
gemeindesteuern ⏎	ZAUDC<
genau	W_=DE>
general	1hAUKK
general insurance	7VXUC;
general meet	;FFLJe
generat	W]<QH6
generat receipt	DEJcL>
gennaio	T<YRD6
genoeg	bW75@;
gent	?=?aDV
gentile	ET7F<^
gentile signor	;R@:B^
gentle	dTEBI9
geoff	U?BXJP
george	aGDEIJ
geprüft	R>RWG;
geraghty	]<YEK@
gern	Ja=SC?
gesamt	gA<<@G
gesamt €	hC<=@?
geschlossen	M<=E@a
geschlossen .	M<=E@a
get	?5a3y4
get $	;AaGW?
get a	IAJKh>
get from	fCA@B?
get in	;=ZA:c
get it	a@ASQ:
get on	9W]AW:
get the	GXS(ZF
get them	?9TDYW
get to	O@FFJa
get you	<eKKHB
get your	aC>GWL
get £	>3l6Z?
gethin	8QHXFU
gets	r?M2E=
gets you	PSUV=7
gett	=]V1QL
gett your	EeLKK<
gewohnt	?DX_I>
gewünscht	DQD[J>
geyser	RAB[K<
gezahlt	G:c8:>
gf	P@KJM]
gg	=aG=@N
gh	>cLPID
gh ⏎	DcLPI;
gibt	H=:?Y]
gibt es	:EBE[Z
gift	"n4WHJ
gift card	(cIPSF
gift subscription	BZD<DX
gift voucher	:k;99<
gile	DPZ@MT
gilt	=g53:T
girl	a0.a4?
girl hostel	V?:_E=
giro	V=0^CO
give	Mh9DMG
give blood	BDJHFb
give it	:YPO4Z
give me	9ZBSD[
give the	R^C:;L
give us	4pCAB4
give you	^DU-_0
give your	aKILI@
given	R[8IFQ
given .	PU?BX>
given :	?LZEGS
given in	?BTNHZ
given name	GlJGI8
given out	RZB[@1
given that	>FFLMc
given to	V;9<aL
giving	2>ZP^N
giving notice	D>EXHT
giving up	<DGXKV
giving you	>cW@N5
glad	QUE@HT
glas	TRV;PD
glass	L347Nl
glaz	NF@FYR
globetrot	>JJFI]
globetrot annual	>JJFI]
glov	;>G?Nd
glycin	M;VQ>P
glycin ⏎	J<WS@P
gläubiger	YFB@JR
gmbh	GJGT@Y
gmbh ⏎	JL6U@Y
go	kH->UJ
go !	ZM4Y;9
go .	LO3S^A
go ahead	9PB^^<
go back	_CH.WL
go by	VZCJR8
go in	ATYBZ;
go into	V<XBWA
go off	h89S69
go on	VV+9IZ
go out	JGR2VV
go to	JFTF8a
go up	XVG9TC
go ⏎	:EDYMZ
god	I:;Vb;
god bles	A;>Yd8
goes	D0jUMF
goes .	NM@HF[
goes back	>8YJaB
goes from	317a:j
goes in	W>UFTB
goes into	E_RMJ?
goes on	)NRh@M
goes out	]9HTAK
goes to	r,_:)4
goes up	5BdEVL
going	6eaO^"
going back	;>h@B@
going home	OaJLH>
going to	aILLE9
going up	=CD^W?
gold	Z:6_KH
golden	SFAQY<
golf	Ia:Z>0
golf club	[:A_@<
gone	6cJGTB
gone .	8HKY9a
gone by	AdFGE?
gone on	?aEER;
gone ⏎	>DbCTB
good	6o>HIH
good after	?eEJCA
good and	]=GOLS
good for	-q;0W?
good luck	@CQ^JA
good news	OFaJT@
good on	dQCD@9
good sold	LMNnN8
good through	2^9O]?
good till	8NJE[S
good time	?W>X;P
good until	?j6*IE
good up	AUDF[?
good ⏎	=BWFL]
gorse	<XPAAZ
got	@MXa*M
got a	TJ03PZ
got it	P;6f?4
got this	?U_JH@
got your	HPCX6V
government	@SCVKQ
government of	;ZAPDN
govt	IAKJNa
govt .	IAKJNa
gp	LP::E_
gpa	DBJFKd
gr	ATYQ@H
graag	i534:R
grab	Ca>;^A
grace	nN6.7@
grace .	e;I@JF
grace are	e=DEMD
grace period	N[KJI>
gracia	QM=_97
gracia por	6RCdC@
grade	fEVF7:
grade ⏎	T:QNAR
graduand	dHA?KA
graham	UEJ@MW
grand	B-H[bM
grandad	Y?F@US
granite	N]B@FP
grant	6eb/P:
grant .	If7?AD
grant of	]=F?VP
grant on	L[YCI=
grant ⏎	K]PFH?
gras	V64HXY
grateful	k>?BG<
grateful for	dFFFKA
grati	(ID-kO
gratuita	TK@>[J
gratuite	88B7Se
grave	Y^AAG<
gravel	iADB>=
gravy	X@QBGW
great	HX0SZE
green	Mc-MJ?
green ⏎	?@@OSa
greenhouse	X?ORHK
gregory	]CD?FU
grey	8FUT>^
groet	HaQ5>C
groetj	]56<<_
gros	FBd8=T
gros earning	GKaLN>
gros pay	OH_FG9
ground	b>+<J]
ground rent	s871=3
group	MZ)BLW
group is	K_GIL@
group ⏎	g7;<GT
grove	EA<FQb
grow	YF<ZT:
grower	6?g;=J
grown	Y6U87S
grown ups	T=XA@J
growth	@GCDLc
grundschule	V>?>>[
grupo	R><B[Q
gruß	Ok44A2
gruß ⏎	Bh>;H9
gráinne	@P^GGG
grüße	7[9b@K
grüße ⏎	9CJ[KV
grüßen	?WNPIO
gst	X;BkT.
gst $	QC;SZ:
gst %	QQLdK9
gst .	[IJTL:
gst :	HFKiL<
gst act	LLOaOC
gst id	IMMjL8
gst summary	IMNaMH
gst ⏎	Y8HTQN
gstin	LMG=K_
guarante	3V:[WI
guarantee	6h4K8S
guarantee ends	BbHCG<
guest :	GA<SJY
guichet	_YB<D:
guild	^?BADN
guilt	SFFYK@
gulf	CP_=HB
gull	VI<NKS
gun	RX=aD7
gunsten	I?bBA?
gute	0IUT9]
guten	KQJS5K
guten tag	KQJS5K
guthaben	"4wV73
guthaben von	:GdEJH
guthaben €	0=_]><
gutschrift	39k;>C
gutter	D;8JdN
guy	cQBBD<
guys	cEEBJA
gwen	4DRR6d
gwen ⏎	=W[QOB
gym	OH9Na8
générale	SC@AHa
göttingen	WaMKL>
göttingen ⏎	WaMKL>
gültig	%p*)S;
gültig ab	?aB?=P
gültig bis	6f7<S+
gültig vom	:a<8U5
gültigkeit	?f=9HJ
gültigkeit .	Ba@<JO
h	T'HP/g
h $	BaYVF<
h .	X7LE+]
h in	FFEZa<
h m	[BCVH@
h on	XD<TJN
h à	DD@ABc
h ⏎	IBF34q
ha	B+aXY3
ha sido	8@ZVZ:
habe	]>:;Fa
habe ich	TCC?G^
haben .	LO=X@O
haben sie	HBc5=O
haben wir	IT/P>Z
habitation	QT<3CZ
hacer	7:aY?;
hacer nada	;BcMB@
had	XJ9HUQ
had a	SI>@WN
had been	STNUD<
had it	VV?EFR
had moved	J@IEM_
had no	cPD@CC
had to	?FaDEO
had your	X2VPUF
had £	_B:EKS
haddad	DUF:Fa
haggi	>FCDaN
hail	@KaDES
hair	]aGEC5
hairdresser	c?@:BT
halben	?FABb9
halben prei	?FABb9
halbjahr	XUA=EO
half	o#AGj(
half $	fFD@D:
half board	TAED]>
half hour	ANC_U?
half is	cFBIGE
half now	ZDGHY6
half of	YCKW87
half off	?@HFf>
half on	PC^6AP
half price	B?5-v)
half term	Z?7QWG
half was	hI=BE?
half year	e379;a
half yearly	_FV@B:
halfway	8X_A?9
halfway through	8X_A?9
halifax	RSQ<FK
haliford	ZRDCV<
hall	TIM:9_
hall .	Z<[8@E
hall february	@?IFZX
hall ⏎	aW4?CL
hallo	OaYN*"
hallo frau	:Q]SD?
hallo herr	W_<CG<
halv	fC8:@R
hamburg	CACCJa
hamish	[=CEDY
hammer	RMPR3E
hamper	6?Q9Za
hand	_NEL/L
hand back	?R=]HR
hand by	]VCJL=
hand in	SX9>IR
hand it	CBcX;B
hand out	T9J9=a
hand over	aSM=@A
hand the	YV?EEO
hand your	@bV=C6
handel	=ECC[a
handl	]A8X>=
handy	PZX8A:
hang	=ZRU<O
hannah	;MV5Cb
happen	iG=A5H
happy	EcSX&I
happy .	_@@[F<
happy birthday	=e>78V
happy to	aHBG?L
happy with	FE@aEU
harbor	>?IULa
harbottle	=?W]T=
harbour	G]DWK<
harbour council	WYFBH>
harbour office	?PA[DT
harbour row	@]LVJ?
harbourmaster	R=>[C?
harcourt	OYIXG;
harcourt letting	TQ@ZIB
hard	eB9<<P
hardship	ZHHWJ=
hardware	MC@_W8
hardware ⏎	VJGZK@
harold	X@?EF]
harriet	CDIJJa
harrow	=ND=Hb
hartley	^ZDEI:
harvest	B[J?NW
has	JFJd@N
has a	A2T4Jl
has already	T/L1@j
has arriv	V>_CH>
has been	=2KrMK
has chang	Fb?VGF
has come	F@>YO^
has days	AdGDJ>
has given	^@BCET
has gone	6f:ZC=
has no	YKD@GQ
has not	aTN1D@
has now	K=ZVAH
has pass	B]XDI?
has reach	:GCWZQ
has set	IDYXE;
has to	rT4"CA
has your	<UBdK;
hasn't	fa>+6+
hasn't been	[b69>6
hasta	VR)LXF
hasta el	RR5QKL
hat	U6Ya0:
hat sich	ND@aC<
hatch	a8GVEN
hatch ⏎	T<K[KJ
hatchback	]YN:@6
hatchback ⏎	VbDFB;
hate	Jm<1D1
hate to	MgD8A=
hauptuntersuchung	>i=??5
hauptzollamt	f?64CT
haus	>PBEXV
hausratversicherung	AX=RFO
hausverwaltung	J2fK4.
haut	NS[FI>
haute	CeFDE9
have $	b>EADK
have .	HVaEK5
have a	MM%GTa
have agre	5GeDIS
have an	>ZMH^G
have been	4WKdTC
have both	@LZJYB
have come	RFW>DU
have coverage	BbDJLB
have found	^PBIH>
have gb	:HBCWY
have gone	;gEEE9
have had	O]=CFR
have it	Y_Q.2?
have left	=g=DA9
have moved	R[TDB@
have no	^W@JD=
have not	j>?CAE
have noth	>SUaJ:
have paid	P?a1@L
have receiv	?4aVBH
have that	bMFKD9
have the	LF[H@S
have this	hT:=C9
have told	MEFd?5
have two	@LIF]F
have until	^J9F]2
have won	<BYE]C
have you	OH@G_A
have your	[35WBZ
have £	L:[@@S
haven't	_b9&CK
haven't been	U^GAE@
haven't had	M;DA]U
haven't paid	e@CKK@
haven't used	>UHJ;[
having	LYQO8H
having you	BaEDMO
hawthorn	]?U=L@
hay	k<;;A7
haya	aHGTG@
hb	ZHKD=S
he	N4VKKZ
he can	SPJ@HW
he is	T=?>XT
he'll	(NQT=_
he's	KXQ24U
head	_]>SF*
head .	dB?=W4
head up	-n:V53
health	@YO/,e
health card	@^GCDS
health care	C<F]JX
health coverage	;U_DKJ
health form	G7;<Ch
health fund	G<XVDQ
health insurance	MfEFL<
health medical	MM9BDa
health plan	YE=;Ga
health ⏎	SQ@@FV
healthy	SN@[H:
healthy pet	SN@[H;
hear	3[EIUZ
hear about	>>MTH^
hear from	@W>2M^
hear noth	<dWFE7
hear your	@VJKKV
hear ⏎	;RBIYR
heard	GbO0LJ
heard from	MbT5=:
hearth	QH@9TZ
hearthstone	DRJ[P<
hearthstone home	DRJ[P<
heat ⏎	aON>F<
hebben	U/5b8I
hebt	HRLS>Q
hectar	JD^=JB
hedge	JS?Z?T
hedgerow	CIG[X@
heeft	NIKP1T
heer	7UQPWH
held	M3T"aZ
held at	R_PJF=
held in	;<AFUg
held on	69T=Ne
held until	_<A8^7
hello	@ZXY,I
hello dermot	PHUTM?
hello mrs	ER_PB:
hello ⏎	V7AKAa
help	PRP)[I
help was	@YUCFD
help you	LUEJZ>
help ⏎	ZHQ@GA
hem	<TV;>X
hemi	?a?TB<
hemo	=8?j<<
hendrick	;=]?EZ
hendrick ranch	:D_BER
her	XQCI>Q
her by	8aGJ@N
here	cHLEa0
here !	XA>CTR
here .	ZOHHZ8
here by	q;6<C6
here is	IDUaI<
here's	a,RAa>
here's a	<;?^_>
here's how	]B^5F<
here's what	bCB;KL
hereby	HCC;Ii
hereby summon	AHNMMa
herein	G@QMNb
hereinafter	?THKL[
hereof	aFCIMH
heron home	RHRSI?
herr	YXNI"@
herr adomeit	?aT:H?
herr yıldız	[K8OEP
herrn	APGZ@U
herzlich	9@I@Ig
het	fJH/"Q
het bedrag	e1Y-<-
het niet	aFF=IC
heur	eBG@GB
hey	QaCVE8
hh	:URYJE
hh ⏎	BVI[N;
hi	]IOU#L
hi !	Nf<S98
hi .	=ICaFM
hi all	eK?<BH
hi anneli	Vb0@5P
hi bronwyn	?TSXD@
hi gwen	FDZ[F=
hi its	S;@PGY
hi margaret	NB=aHB
hi mrs	BO<ZAV
hi priya	=>GWJa
hi rosa	XLFWK<
hi tanvi	iC:;>9
hier	ZJKaK<
hiermit	KV7VAI
hiermit bestätigen	E6EaKV
high	UA8@Ra
high commission	YTRKC6
high school	E9EVFa
high street	9@IKVb
highland	@VFH_@
hija	SVZ;H8
hill	^B.FRT
hilux	ENMaK;
him	U9HYIH
him a	XA@a@7
him by	6D[CZT
hin	G>GSK^
hinge	^DB=AS
hire	nX*)K;
hire of	]UEFF?
hire £	m@?:95
hired	Y[JKF?
history	V>8UEW
history ⏎	VLE=LT
hiya	LWPVJ3
hl	QZSMJ?
hm	FQF0Ta
hm revenue	PBE5ZW
ho	>_FV@J
hoa	Z:@SAQ
hoa ⏎	[ADVG<
hobart	QP79aB
hoeft	)"Sk9V
hoeft niet	9.9aCa
hoeft u	?:DcGL
hoekstra	L[=YA1
hoekstra ⏎	<^?[D5
hof	UT<FY8
hogar	UZDID@
hoi	NR0W6S
hold	T?WFJP
hold .	B>A]NX
hold a	LG7_AP
hold an	aDG?LP
hold and	<BK>Og
hold for	@KAFAd
hold it	V:P;TQ
hold on	>XO]IE
hold the	]EQ>BH
hold until	EYDGV>
hold your	jLI9:,
hold ⏎	PFOD>a
holder	:[V4PK
holder :	CcPL4>
holder of	KM[8a=
holder ⏎	8;eC;T
holder's	DaWIN?
holder's signature	McNKN?
holiday	N2rED>
holiday .	[3[2<K
holiday ltd	LFZUL@
holiday pay	?X_@I@
hollin	E:>FHd
hollow	a@IQ6F
hollow homeowner	SFBZG?
holloway	AeXAK7
holy	D?JJFc
home	X9?WPS
home .	K/V8La
home affair	F=KLKa
home and	aRECH:
home in	5SYZ@N
home insurance	RWLXD-
home january	I;IE=g
home loan	VSW=F:
home on	aC89>X
home owner	L?MLMc
home phone	>DIbHE
home with	E[LaN?
home ⏎	YE,X2T
homeowner	UUIVZ#
homeowner association	[ARU@1
homestead	=P^DUF
hon	aP8L6I
hon .	aP8K6I
honda	MC?5Ee
honour	V_>?@8
hook	S_IIF>
hooray	E;S??a
hoov	?_JYE;
hope	SHUJ0S
hope the	SVKWM<
hope to	;KY=C]
hope you	:P[=IZ
hoping	aE;Y;8
hora	KS@@AX
hospice	_?J9=U
hospital	K59a+a
hospital no	IDNHNa
hospital ⏎	W,,P:Z
host	Of?8@8
hostel	Z4UX94
hot	3cT?S?
hotel	CBaQDN
hotel ⏎	I2XARY
hour	CW_-PR
hour $	aHPDK?
hour .	DWL4aM
hour at	H>V^CG
hour free	Cd>9SG
hour late	?LbHLA
hour of	HYWFU3
hour or	EAKMJa
hour £	kJA4I=
hour ⏎	fMOFB@
hous	VLd8M2
hous benefit	aBM<F@
hous payment	QWAUM?
house	TPL?^?
house .	TJ/JYI
house has	W@]HD=
house is	AJ?aHK
household	I>U/Lb
householder	;:EEaU
householder ⏎	BAJIc?
how	VOT??S
how many	=BDKGe
how much	VI>aK6
how we	BEGIDb
how your	@D]IKQ
hr	1Zf"TK
hr .	HBHP]@
hr shar	=]TDF;
hr ⏎	DSQ8WM
hrs	IBa1<X
hrs ⏎	NBa;AM
hst	cBF>SA
hst $	gEG?DD
hub	dJIBH>
hugh	6^EGGT
hugo	@;Z;Bb
hui	O;:SZP
hui min	L:;SZR
hull	AaCSV6
human	>ODDHa
hundr	;8Ja:]
hundr and	BJJaKF
hurry	U5O:d0
husband	:eAEJB
hut	TO7Y9J
huur	X5=QBX
huurcontract	?_ECHM
hx	:aSCHW
hydro	dD5JH8
hydro ⏎	[H=PIA
höhe	I:ZKZ7
höhe von	I:ZKZ7
i	eVEG@@
i .	@YIMFT
i am	3GW<aW
i can	EbDEW;
i can't	aSHG@9
i certify	IAKMNb
i come	k:<=D:
i do	aU<:S.
i don't	aQCEC;
i e	aI9KR3
i go	cHDDDD
i got	a?E<GS
i have	[LBC@T
i know	a?HGJO
i must	B_WAH;
i need	bUBDC6
i owe	6Fh@?E
i saw	>[@XJJ
i shall	Y^JHJ:
i understand	ZUG@IO
i will	RGX8BQ
i'd	nHG/0;
i'd be	cBACDF
i'll	L,nHD:
i'll be	fE?IA>
i'll put	<>fHDA
i'm	^F]I":
i'm afraid	R[XEH3
i've	XFKU%S
i've been	?fILK:
i've got	G[CXI@
ia	EENIOa
ib ⏎	IeSJL8
iban	[6U-@U
iban :	WGI@MV
ic	GGNJLa
ich	aN=D/P
ich bitte	YEE?KV
ich den	?hA:G8
ich die	K>B]BT
id	=RGJ@c
id .	SFKT?R
id :	/DKKHl
id card	R^C@CG
id ending	HFIaO@
idea	@TJSHY
identification	?OFACa
identity	:N<=>d
identity card	CDDABf
if	aZ3.UP
if a	8NWYLU
if any	EMMV>U
if it	KL]O+K
if it's	RgC>@8
if not	d;7+a5
if noth	ZWZ=B7
if paid	o;<1L8
if payment	cNMHPA
if receiv	PD>@G^
if she	?OLJLa
if that	^LT7=<
if that's	];B?E]
if the	_Y<@4M
if there's	AXLIa?
if they	C[@HIX
if this	s1%*SI
if we	Vc?<O>
if you	Ac@"bU
if you'd	HTC/Ec
if you're	XI<X+P
if you've	HF9cX6
if your	J:JMW[
if £	]GDWI;
ifsc	?ZFHNT
ignatiu	F9a>;]
ignore	:3DrV)
ignore if	dKF=MD
ignore the	(?:vE4
ihn	UYH7@J
ihnen	2=oIHR
ihnen am	?A[YL>
ihnen bis	3;m9@;
ihnen €	/?l@JC
ihr	.fX9OG
ihr anteil	S=NXF<
ihr konto	F5l3?;
ihr personalauswei	F_KJL@
ihr vertrag	=H>^DS
ihre	D]QJ,N
ihre bestellung	>=[ODV
ihre kündigung	-Y4a@D
ihre vorauszahlungen	ZBU;HA
ihre zahlung	Y@?VDA
ihrem	F@aOMF
ihrem konto	X:XS<1
ihren	KEN4aT
ihren gunsten	4CjDEA
ihrer	#SO_Z6
ihrer kündigung	EOB]I<
ii	PIP;D^
ii ⏎	UMR;GM
iii	U:GTJW
ik	b=;A>S
il .	E7TY=T
il aprile	M=?VGV
il febbraio	K:?fC2
il ne	;^B9XJ
il reste	aTA8G=
il sera	4KS3_T
il tuo	;_CUA7
il vous	UZGIJ=
il ⏎	Q:RS<O
illnes	=:UA]W
illnes .	@@WD^A
im	MO?;_M
im auftrag	>aBaJ5
im neuen	HEaBFB
im vereinsheim	a>R?8<
imag	>CFCJf
immatriculation	AcH?G>
immediate	<TKJJ^
immer	Q8RR<Q
immigration	N:8.?o
immobilière	VYI>KD
immunisation	A?FGDd
imogen	<Qd@@I
impayé	i?A3D?
impfung	?>AAEc
import	[Z=CF:
import vat	eI?EH@
important	HT>=YV
important notice	CWEGa>
importe	c)JS3<
importe :	aBO8A>
importe total	JE=ZLR
importo	E?XYA>
impos	aJH@ME
impound	[@?[>:
impuesto	YH?@EV
impôt	[>R3?Q
imran	ZBU<SI
in !	IBbTB1
in .	UC:_PK
in :	d;EN>G
in ?	PCWE]7
in a	XH<K]E
in accordance	DCNNNe
in advance	kR4L@4
in all	bT7;?E
in an	_H8@a2
in and	YG-aBL
in any	IP<I[R
in april	AfGHK<
in arrear	p838D@
in at	VR04FZ
in august	aKDJND
in autopay	aNMAND
in balance	BEFFMa
in before	a:=LNM
in bremen	F=aCEU
in by	k8=KV=
in case	HbMOM?
in cash	?NR_V0
in court	aGLGMC
in credit	I1hTC4
in days	^HF6YC
in de	2R2RYU
in der	I;UD<_
in die	Oa9>EI
in effect	IdONO=
in england	<HLHOf
in error	?CV_H>
in for	ITH5IY
in force	?f=9>J
in four	ZDCYE9
in full	3NNo9C
in good	UR;M9S
in hand	JY=^D6
in höhe	I:ZKZ7
in ihrem	D@FJLa
in it	^_=7?7
in january	cT22HJ
in march	Oa;UC@
in monthly	R:Y5HZ
in my	cB;::U
in no	EPT@RS
in october	^<J?GO
in on	+/FoMQ
in one	nD;N94
in open	>@DXEY
in our	QA]4TH
in person	VTV@FD
in place	;QFFYV
in re	M@^:GG
in return	?@D@Be
in so	VZDDK@
in solidarity	D74_?[
in statement	ZKV@CD
in store	IA<>]V
in term	X[MGN@
in the	O@JAEi
in them	QSZ;<N
in there	OXFXH@
in three	^9LUJ4
in total	d@?NF;
in touch	BCaVG>
in two	SRSMJ9
in with	9]XEX6
in writ	,W8@@g
in yet	aW@D<;
in your	"S~(]>
in £	?>Q<W[
in één	WZC@IA
in ⏎	]FC?;a
inc	I>KH_V
inc gst	?@JLbC
incasso	Z4:a>J
inception	Z@LJKW
inch	G?IHcA
incl	a<AaO@
incl .	PDCaRE
incl gst	^?KQJB
includ	QTTIV:
includ .	XYT,X0
includ a	_EEIY<
includ feb	AZIAZ;
includ in	?MaaJ2
includ ⏎	:^IFWI
inclusive	CNLeLJ
inclusive gst	JLMdN>
inclusive of	IMNbNI
income	O/TMDa
income $	NFaTJ;
income tax	E8NUG]
income ⏎	BDLIKd
inconvenience	:DaDK^
increas	TF;]HG
increase	2S]N@R
index	7V?YDZ
individual	NDCDKa
ine	:N=7Af
ines	JRCQ@Z
infant	=>^CLU
infirmary	O:JCGc
infirmary ⏎	S<KDLa
info	7UCHTa
inform that	U]GIK;
inform you	<NPCXW
informamo	TY8O?;
informamo de	TY8O?;
information	5<:KI{
information .	K@HHLe
information only	<FA^LX
information ⏎	G@A@Hm
infringement	W:8c@4
infringement ⏎	T;;bA;
ingrid	9Q]HUO
inkl	M8=:Fc
inkl .	M8=:Fc
inmobiliaria	?T@aJ:
inner	KY=[?9
inner harbour	WYFBH>
innerhalb	V><UES
innert	ZAUDC<
innert tagen	ZAUDC<
inps	O?b9D;
inr	[AE=N[
ins	FIU?_F
inscription	aQB?Y8
inside	;[6TXI
inside .	>C@?^Y
inspect	0YJL=_
inspect on	;YZ@HM
inspection	GRO1<^
inspector	>_>>>Z
install	@_>6^C
install on	EaIHHD
installation	E6U<[Y
installer	[WM;G7
installment	m4'Z<&
installment $	aA6U@:
installment agreement	a?>XJ:
instalment	x",g8"
instalment $	cGIDID
instalment :	FJI?Mb
instalment is	hB=>L=
instalment may	gFH<G?
instalment of	R+,dO9
instalment on	gE>9LE
instalment £	LAa:BS
instalment ⏎	f;=K@<
instant	?=Y?^C
instead	/GPMMe
instead of	0LPHT^
institute	X8a@GF
institute of	c?FEID
institution	B]G?YQ
instruct	f9;V<8
instruction	;YSY@F
instruction for	NH_IK>
instruction ⏎	[^DDJ>
instrument	S>AAFc
insufficient	aIHELK
insufficient fund	cIHELF
insur	Hs=,N6
insur .	QOKE[>
insur :	0a<=GW
insurance	FlL:NB
insurance $	M=[<FU
insurance .	6aDCQR
insurance :	FbKIN=
insurance and	DEAAKc
insurance broker	IX?RV7
insurance company	CaAFKJ
insurance from	HaMJMD
insurance paid	TATTI2
insurance payment	=OBHaM
insurance policy	?aHFLI
insurance renewal	DcMIO=
insurance ⏎	J_ZA.B
insure	9NLKaS
insurer	F_*_6D
insurer has	T?HWMP
int	aDBHMO
intend to	MWXHL?
interest	fCY"=L
interest $	_6X:FG
interest %	PSXIJ<
interest .	_O<DU8
interest added	AFA:Jd
interest at	YXEDC=
interest earn	CLbHK@
interest free	a[ECP9
interest from	X=]<AF
interest of	aAZ7H7
interest on	QPX?<M
interest paid	==9;Im
interest payable	=FaJGF
interest rate	aX6PG<
interest runs	mC7EF=
interest £	TE@@JZ
interest ⏎	CT>@Ja
interim	PCaAE=
interim dividend	>EcGHD
internacional	>XEAaD
internal	HHHLNa
international	FP5^Z@
internet	TWTNL+
internet ⏎	RAFXQ@
interruption	CAF=Gd
interruption ⏎	@BHCHa
interval	@HM[MQ
interviewer	@@EI>d
into	>ao"A<
into a	YPM?O>
into the	IZQ2HR
into your	%9~,<+
introductory	8aD?a:
inv	Z<Cc;1
inv ⏎	hD6LB.
investment	7M8CUh
investor	>>a;W>
investor ⏎	C@cA@=
invit	59W;Ng
invit to	?<FIWa
invitation	F29TcR
invitation code	DEIFaC
invoice	i3/m=6
invoice .	<<TNYY
invoice :	[ACaH5
invoice date	mR3"CK
invoice dated	>K[TME
invoice due	5A:lC7
invoice for	g;9SC3
invoice inv	YGVHJ<
invoice no	a<=HIV
invoice number	PAC.Ic
invoice of	cEFLC=
invoice receipt	?MIdL>
invoice to	aGH>JM
invoice ⏎	lE>KEG
inès	:NVT>O
inès ⏎	CU_<F>
iqbal	S[SJE;
iqbal ⏎	aAV>KL
ireland	^LJ3SG
ireland ⏎	aPL6@I
iron	RI=[?M
ironbark	@ONKaD
ironbridge	D@ZLMR
irs	QE?KJa
is	RSKJ3a
is $	]QZAG)
is .	O4R:8f
is a	TTHT>F
is about	?hXGE.
is added	e=QGB/
is all	XE9a?>
is an	@[IPMN
is and	Q<FG[T
is approv	D=L>^X
is at	^G47JQ
is attach	AaR]@5
is available	dLLKK<
is back	;TC?aM
is being	"R_QUG
is book	QT055]
is by	XDR>CP
is cancell	8:9lFB
is chang	DM=fE:
is charg	bLKANG
is clear	i@?NG;
is clos	7[7a9M
is complete	=?VQ;]
is confirm	[E?;EZ
is cover	WO9DIZ
is dated	A]ZHB>
is december	hBBCB;
is down	[>GBAV
is due	LIa-&_
is effective	=P^HMN
is enclos	a@7XCT
is expect	YLX>IE
is expir	ZUF@@<
is february	aJGS.D
is finish	:PAdD8
is for	;@JZC_
is free	:36/_j
is fully	:JCcKB
is gett	IZ=DTM
is going	GLaX;0
is gone	8RVW@O
is good	.r<61D
is held	E>AGZa
is hereby	;QFJL^
is in	:OZJJV
is includ	IDaTB6
is january	C9Z6PX
is late	]G>EFU
is leav	:Z<F[V
is liable	aIFKO@
is lost	Qd:98@
is march	V<=a;G
is more	;WLIM_
is nearly	CoK6E'
is necessary	>ICaJE
is need	A9R[9Y
is no	DKaR7M
is not	9QP^NN
is noth	%/bSEe
is now	O2NY8U
is off	a_T?>=
is on	@/MPbZ
is only	Mg>:L/
is open	HMA@8_
is order	UEU=HL
is out	_XA=L@
is over	Jm=1N+
is owed	5BXZEU
is paid	HZKJ;P
is payable	B7aUIX
is r	^@8_F7
is ready	O,40<p
is receiv	j>;9JD
is register	HaJCDD
is replac	]EI:KQ
is request	bEBGL@
is requir	ET7V@T
is right	9N]=CV
is runn	<ZFZEL
is set	AMAH@_
is still	WKK"J]
is switch	BjI<B<
is taken	SCG:L^
is that	RWHIW@
is the	AgKI:J
is then	@TMaJB
is therefore	7V]CEK
is to	a6RG8U
is unpaid	^@E@IY
is until	WYFLL@
is up	Bh+KKI
is used	VQ>YJ?
is valid	3t@T:2
is verwerkt	=6WYEW
is very	=aERHH
is wait	7=W=[W
is what	bS>?K>
is withdrawn	JA@dE>
is your	"]pBT6
is £	~";@%-
is €	r?74A5
is ⏎	Z=AJJW
ish	OI>;QV
isla	?F]EHW
island	N<C?^K
isle	7YaOFK
isn't	RMY"JT
isn't a	HD@?Dd
isn't here	bEBGLD
isn't paid	fJ@CLA
isn't there	8FhGF=
isn't with	IEVE]<
iss	FcIKJC
issu	DaNJLC
issu .	A9<fDW
issu :	B_I?IP
issu at	I@JIMd
issu by	KU[<IH
issu for	0S@BeG
issu in	>V?]CC
issu jan	@[IWBD
issu on	TZV9CB
issu ⏎	Y_;L<?
issue	Mf3MAE
issue a	QU?FIX
issue date	a]D6G@
issue feb	IaLLK=
issue of	5N?XUR
issue ⏎	PnF>G/
ist	VIHa1=
ist .	XC>AGZ
ist am	^="Z9J
ist bei	J<^ZH>
ist bis	S[G:?I
ist damit	;BS_B>
ist der	a@O?ID
ist die	aD?THE
ist nicht	?S)eBF
ist ⏎	:XIYKP
it	dXY:1A
it !	V;=P<_
it .	?bU@3P
it :	^Q@:FK
it ?	ZPU7?@
it a	TVN=DU
it again	@aKO=O
it all	OMY>@M
it and	^ZN26G
it arriv	fG<:JI
it as	@CTbJ;
it at	ZTV6S+
it back	-UZM7[
it before	XY>GW'
it but	aMA@X<
it by	]=Q5&^
it came	6Mi<A<
it can	?ZR9a,
it can't	:ZXEFM
it come	dKN>?5
it cost	YZHIG8
it could	iD>FJ<
it does	5Ta<GN
it doesn't	T9X[EP
it expir	HdMFM?
it february	fDABD=
it finish	7K@5?g
it for	:eG9SL
it goes	FOaU,B
it has	LSLW=H
it hasn't	Q_P>E<
it if	NGZ?DU
it in	SCUU(R
it into	DYb@I6
it is	_T?.CW
it isn't	;Vm499
it just	FS]AG=
it look	T9?aE=
it must	a>CTF>
it no	[>DHKU
it now	9CD8Ck
it off	]K:X?9
it on	L=gP&@
it once	ORZII?
it online	QXG?BO
it open	>RIFTR
it out	XDMR8M
it over	GX]BB9
it reach	bEBHHF
it replac	P?HYIR
it right	WQWGJ:
it run	>R7@Ib
it runs	?gKEG;
it should	G>j=>=
it so	nG98C<
it stop	=hH;K@
it the	TPA=>W
it through	gM@?==
it to	aLY5&N
it until	JPV3OP
it up	^DQ%:Z
it was	I@Pa5R
it wasn't	GYX@KE
it we'll	d<9?BU
it will	=;@Waa
it with	YU^8A2
it without	WZDGG:
it won't	ZGM1C^
it yourself	^DC=KW
it'll	R9aGNB
it'll be	R+i(N>
it's	MhH-CH
it's $	_X>I@C
it's been	;QS<XQ
it's due	XWT@H8
it's free	Z>B?9b
it's gone	<NABSZ
it's good	EAGLaD
it's the	IaFB=J
it's your	>K^XN=
it's £	WNQ9U3
ita	[EY@NA
ita notice	aLZAO:
item	GCUZ9R
item :	JFaYH7
item description	fWMBO6
itemis	SH_?K?
its	@b]E/M
its door	C:CDVa
its end	<gGIC;
its own	@]DYEA
its way	EOlJ4%
its ⏎	=FCLEf
itself	[;)]2S
itself .	PH=^?J
itself and	F;JTMa
iturralde	>]a>D;
iva	I@9W?[
iva %	5DCYDa
j	MPSJ?N
jaar	2Ya2>Q
jaarabonnement	[Z8;A3
jaarkaart	>h>:@5
jab	@K7R<^
jab is	@>H[K[
jack	DJLJAa
jackdaw's	WXG?GA
jackdaw's nest	WXG?GA
jahr	XYC-1Q
jahr .	8]C?DU
jahre	;]CA=Z
jahren	=YCHHV
jahresabrechnung	VCYBB:
jahresbeitrag	t;0490
jahresbeitrag von	dCDC@=
jalan	GJKoL<
jam	LBa?GN
jan	^:E]4L
jan $	X=OW;&
jan .	]DX=<I
jan :	Q28Z8Y
jan ?	jDGAD;
jan am	J:]98a
jan and	9HIYYP
jan at	T6K4Ja
jan if	NB=]JA
jan is	JU8^B6
jan jan	LIa3FW
jan mar	hEC:E@
jan payment	MNP>MV
jan so	D33h?P
jan to	E:J7dN
jan will	XD;9I]
jan £	F>AaT<
jan ⏎	RMI]D=
jane doe	@QJJK^
januar	T#Q>[W
januar .	V3HTOH
januar :	O];BQ@
januar auf	CBbFE>
januari	EAV=VU
januari .	?][O9.
januari op	9Cf<HA
januari tot	O>T?[:
januari €	3Qc>@O
januari ⏎	W=PQA:
january	O+RK^V
january !	FHHIc@
january $	UEO?GU
january .	W8VFKL
january :	R4FNKZ
january ;	WYBA7S
january ?	sEC52;
january am	=>BF?h
january and	B@AEca
january as	AOJV>Y
january at	KG12Re
january between	<BTAFa
january by	G5F]VR
january february	:FLAW[
january for	ILR:b0
january has	3RIhE9
january if	V=<;8b
january in	V?<8?f
january january	?BDCAi
january no	:=BOZX
january on	9TAXXM
january or	M:5JaX
january otherwise	XOGBY=
january pay	TF[GE<
january pm	O<<;La
january r	YHAZF;
january so	W(+RfD
january that	H^@W?=
january the	H)1ZLd
january then	UAR@Z;
january till	O?KLRZ
january to	3JS4eS
january until	E>KJIe
january was	6CRR?a
january we'll	K@EXDX
january whether	E>UEE]
january will	^>@]B:
january with	JL@aSE
january won't	JHFaJA
january you'll	9YYGBK
january £	a3DY.=
january ⏎	BBIKMg
january's	LQZ=U9
janvier	B5ITVV
janvier .	GO@_&M
janvier :	SI]>L=
janvier au	I<81_V
janvier sur	[E>RE@
janvier à	dF@<Y3
janvier ⏎	aG0DKO
japan	[VPHG;
jardin	YVB7W=
jaya	EJKbJG
jaya ⏎	GLLeK:
je	4[_C:S
je hebt	=XVTE<
je hoeft	=:>hD9
je kilowattstunde	<YBBIU
je vous	]9V8CS
jean	SM[@AE
jeder	<IBFZR
jeevan	U<RXM@
jersey	aGEKKB
jess	Q@CSGY
jetzt	T_B<BA
jeudi	HUV7AV
jim	YOC?AR
jl	>;E:Gj
jln	CHLaMI
joan	K;Ma9M
job	TJ[D.P
job .	7OaaI9
job :	KJS;:]
job sheet	aCCYJ7
jobseeker's	BO^CJ=
jochen	>EJ?Kb
joe	TB<>;^
john	@MDDFh
john smith	ENM@Ma
join	"7L1qa
join fee	B:B?i9
join the	<HEF_X
join us	=RQFEY
joinery	:IITA]
joinery ltd	KIYYG?
joint	=YU=DU
jon	?EDAEa
jona	EY6a6C
jonah	cFCECB
jone	BVE]M@
jonna	U[Z6D1
joseph	?;ZGG]
joshi	@DFQL]
jour	NE1GYR
journey	KAXL5Y
journey .	P<GDB_
juan	A@DAFc
judg	9>^<?]
judge	]@FELV
judgment	L?E_@O
judgment ⏎	PJE^J=
juin	4b<:8N
jul	Z>W3CX
jul $	[KXDM=
jule	T;BBG_
juli	5[NQAR
jullie	7Q?=>c
july	UFSJ'V
july .	^0WI6R
july to	c;YM>2
july ⏎	KMEM9a
jump	?TCFXT
jun	Ri@21N
jun ⏎	VU>PGI
june	;H:>Cw
june $	RA=ZJM
june .	PP/JRT
june and	HNN7PZ
june for	B>BGEc
june the	>VIFM^
june to	@QKCG]
june ⏎	?E=3?t
juni	IP8LXO
juni .	ZD@;ZE
junio	ZZ;9EE
junio de	RVG@HL
junior	j8@RL/
junior ⏎	dEBCJA
juniper	PM>IA]
junta	a:7X=2
junta del	RB?^F9
juror	4=]@Df
jury	/4a4<n
jury service	76W7Al
jury summon	@@HLFd
jusqu'au	<S""eP
jusqu'au .	I>B?J^
jusqu'au décembre	G;;>e8
jusqu'au février	IaF<?L
jusqu'au janvier	EGB>d7
jusqu'au ⏎	WFGFX>
jusqu'à	FMF?WU
just	:b>XV@
just after	RC>]I>
just for	JMMNa@
just to	=bCFAM
just £	>EFGf?
k	9dRE/V
k .	EVW=9S
k is	L[@XD;
k ⏎	Eh[:=C
ka	8b@DDN
kaap	aM=;@O
kaap mutual	aM=;@O
kaltmiete	:CYYEO
kan	_O2-7V
kann	U8A:UU
kanoma	HFIaO@
kanoma department	HFIaO@
karte	>d6TU3
kassel	@PBQTO
kassenwart	ODB]G:
kassenzeichen	iB;=B=
kassenzeichen ⏎	eD=?EB
kate	@VZJLK
kaution	M9d9C9
kaution von	P;a<F=
kaylee	KX@IDX
kd	ZaN@C<
kd ⏎	bY?BG?
keene	G>IFHa
keep	Re3GGI
keep .	=8XAZ]
keep for	UFN>JV
keep insurance	;aF?CT
keep it	Za>:A=
keep the	_YC/JE
keep them	>UFD?X
keep this	9QOY@U
keep using	DIJaN=
keep you	IlT?=/
keep your	ZR)@XL
keeper	FPAGEa
keepsafe	QU?XH;
keer	UC[<FD
kein	WKU.Y*
kein sepa	fEC<D?
keine	OW@D@U
ken	eBHB=@
kennel	QS=W>L
kennel ⏎	ID@ZGW
kennzeichen	Y>>=D[
kept	DZ5M3Y
kept until	C>DUBa
ker voaz	]CC:CS
kes	^BKJY;
kessler	CTA@]F
kessler ⏎	CTA@]F
kestrel	NGXY;F
kestrel bank	=DY]H?
kettl	XF;QS=
kettle	V4PI3b
kev	6R@Z]H
kevin	KaGHK>
key	LZ*ILU
keys	Ok1[I"
keys .	>[DWX9
keys on	<fHGI=
kfz	RKRQ@J
kg	,KOTcC
kg ⏎	/MWXW;
khumalo	aF<EJQ
khumalo ⏎	aF<EJQ
kia	3OPMZK
kia ora	3MPM[M
kiara	>WDQJX
kick	a?G?MB
kick off	a?G?MB
kid	aQ=A:I
kids	?A-UeG
kies	JK5Z9U
kilowattstunde	<YBBIU
kilowattstunde .	<YBBIU
kim	_DG?IN
kin	@TFXZ=
kind	NM[N5H
kind regard	:J=ZDW
kinder	cFGHD?
kinderen	I58<W_
kindergarten	<FJLIc
kindergeld	8Aj<<;
kindertagesstätte	eDDEI<
kindly	qL<I.5
kindly let	h?ABH<
kindly pay	gKL;LL
kindly remit	c@ECKD
king	]<>ANR
kiosk	AaGFZ>
kirti	^a?DF:
kirti mandir	^a?DF:
kita	eW59@8
kitchen	8NGPaO
kitchen ⏎	3T;8[]
kite	QMIYH>
kk	J?MUM[
kkk	<=>BBe
kl	bI7L=I
kl ⏎	[V>KD@
klaar	:PX>BZ
klaar .	<S=BG^
klang	LMNbOB
klasse	FT:9Ba
klasse b	Q>@DF]
kloofnek	PB?VHU
kloofnek primary	RE?VIQ
km	d7?O2K
km h	e?>TB.
km ⏎	aCGWK=
knee	W?>WGO
knock	aQJ5W/
know	CZM5>_
know .	T@SEUP
know by	"X2>4s
know that	;MC^GQ
know you	<_Y>R8
know your	]Q>IO=
kofi	TC]@JK
kombi	BfDBF7
komen	96<A:j
kommt	9Nh35G
komt	WNT4AO
konto	a"m2"*
konto .	=6q1:8
kontoauszug	>BB?Hc
kosten	YAKC7X
kosten €	a?N6E;
kostenrechnung	]A>TB>
kowalchuk	HUa^A"
kowalchuk m	OEa@E:
kowalchuk ⏎	WX9^4-
kowalczyk	EIL?<b
kowalski	ZB@=CY
kowhai	BF@=Kc
kq	SB>XBW
kr	a53Q8H
krankenkasse	GDb.:R
krankenkasse ⏎	T;W;KV
krijgt	%LeMRL
krijgt u	7[5Z=R
krijgt €	>Ab@DB
ks	P?HBMc
ksh	k"XTW"
ksh .	W?7^R5
ksh by	XGZIH>
ksh ⏎	c1S:[&
kt	RdO=G6
kto	@G]DHW
ktr	RIC=K[
kuala	BHKbKJ
kuala lumpur	BILbLH
kulkarni	2<aVET
kundennummer	CX9T=K
kundennummer ⏎	GY;V=B
kundenservice	S_JAK=
kunt	Ta;H@D
kunt u	UTF<HT
kurian	?ZHZND
kurrajong	<]JIBU
kvp	aUIAH>
kw	=;=N_V
kwabena	@KLDGa
kwame	WD]4@O
kwh	WMM=UI
kxd	;cFVJ;
ky	OaM=JQ
kyc	?@B?]V
können	:a6TPE
können sie	8W?a3N
kündigen	Rl60B(
kündigen .	9l?CF0
kündigung	"]"j3B
kündigung ist	<U;TGR
kündigung vom	BaBNG7
l	DLEI@e
l .	:>YWQM
l ⏎	TU5;?Z
l'accueil	F_ICG?
l'année	I>W6XQ
l'échéance	NBDaG@
la	HVLG%a
la calle	?a@YI:
la cotisation	eDH<HA
la cuenta	a9^5B6
la encina	N<8UBZ
la factura	>E^=FW
la galette	cBB9[5
la haute	CeFDE9
la junta	[>:[B4
la oficina	9dZ?I6
la plaza	aL><@M
la signature	a=?V@4
la somme	J>=eD5
la sua	HQ<a@G
laat	7U9;=b
laatste	=aA;FK
lab	PP?;@^
label	N]QM@C
labor	MCB:Fb
labor ⏎	?KLDNa
laboratory	JEI@K^
lachlan	HDDaJA
lad	O?YEX@
ladi	YO89RL
ladi and	<[JKKW
ladle	9a=>a7
ladle ⏎	9a=>a7
lads	b@997X
lag	P>RUF>
lake	MR5TPM
lakeshore	U9LI@[
lakeside	GP;NXS
lakshmi	^GBOS<
lamb	CU;BaI
lamp	D>];=Z
lancaster	=F==Mk
land	HOPV4O
land on	;NFBO^
land registry	B?H]HT
landlady	ORFZB>
landline	Q>AFAa
landlord	3aYR5G
landlord and	9aZGJ>
landlord is	@]MNMN
landlord ⏎	>_JMLL
landlord's	Il:3;A
lane	Q-A*3y
lane allotment	A@G3Ii
lane surgery	=@EIJe
lane ⏎	MCQ:;c
lang	9Z7?a6
lange	7d@]C9
lantern	4T6Q]O
lantern bank	<I>:Ub
laps	ai3.N"
laps if	Z<HC]?
laps on	a_?@K.
lapse	?k4;=?
lapse on	AV?QGM
laptop	MM4Ed4
larch	;b8QXC
large	L7=@Y]
large print	=GJGCc
larger	W?BIYH
larkfield	VaP?A2
las	VI>%Cd
las :	5U@C@]
lassen	OaAABG
lassen sie	UaCIC9
last	R_)TJF
last .	AUCRZ:
last chance	RXE9Y8
last date	o:9E;.
last day	ANXHa7
last direct	X@@NKX
last instalment	WB<[I@
last lesson	RPC:@[
last of	?bEWG;
last on	UCD[H@
last one	Z68d50
last repayment	S<=S;Y
last service	@jI>G6
last test	<bHBCN
last time	LH6YGW
last two	aX:<F;
last until	>dDB;I
last week	@YKXEN
last will	<@GHKe
last work	?VbFK:
last year	cQ1C4N
last year's	C_<63a
last ⏎	dBHDCB
lastschrift	]A3^A=
late	_)MJMN
late .	T>Z<KM
late fee	VI8ZS4
late night	<TI]V>
late payment	[IKRE<
latecomer	OFBY<S
later	jUM*><
later .	RaM==C
later is	OTE=HW
later than	kAS*H@
latest	s"M"PF
latest .	f/d-04
latest by	[C>?FU
latest jan	UI?BaE
launch	M>@<aC
laundry	5YG:=a
laut	OB^9@N
lave	7a=8_6
lave vaisselle	?LCAa>
law	ObL5@L
law and	UYJLL@
law to	?]FEKS
lawn	<L9aZC
lawn care	DD?aWE
lawyer	?AEHbB
lbs ⏎	GAJLLa
ld	>RGJLb
le :	a[?AC<
le avril	O_V9A2
le compte	gED@I;
le confirmamo	9<=^G[
le décembre	c4SL,G
le er	cF4D<R
le est	7>?dCS
le février	PK"J_F
le informamo	TY8O?;
le janvier	;CSPA^
le mai	CL?<Ga
le mars	SaQ"2P
le novembre	a@9OE;
le service	JZ>>CV
le trésorier	RA@ZH@
le virement	:AeBG?
le à	V>BY?G
le ⏎	5PTQ&]
lead	M7@7aY
lead to	OA=9aB
leaf	SS:YLB
leaflet	G;C@e=
league	^L=QP6
leak	LYJV:H
leanne	FDDXZ<
learn	X19+gM
learn hub	aKJEID
learn more	]SONP@
learn to	JAECc>
leas	DcJEJA
lease	7{-I2:
lease agreement	;aMIKI
lease is	CcKFK@
lease term	AbOLNC
least	QWA:LS
least days	;ZJKLU
leav	R:QLPR
leav on	UBEDZ@
leav us	@JZKDV
leav you	XYO=I=
leav your	mV0)=8
leave	H^T?"U
leave .	8i<2?Z
leave a	UA>IK]
leave begin	99dBER
leave it	iAPC6?
leave the	AV7>VX
leave to	:]=aK>
leave us	9Pg=?:
leave your	K53^@Z
leaver	:ZXEIQ
leclerc	a_,F1?
leclerc luc	]MD=GQ
leclerc ⏎	Kc9T73
ledger	NCBaH8
lee	S9:Q;a
leed	2bI9:Z
leed ls	II@ANb
left	DlJGH8
left .	E^16a-
left :	Bk5C5@
left after	QQD@DW
left for	m@5<IS
left in	^<EHGY
left of	BIHH@]
left on	3nCN:6
left over	F>^DHV
left the	CU:bC9
left this	[?Y:LL
left to	-IG];a
left with	LL]@E>
left your	iE8FJ>
left ⏎	IoJ890
legal	QDE9Sa
legally	FaMKHC
legen	4l?BC8
legend	_@GLDE
leiden	b<=DAT
leider	V^0.@O
leider nicht	;^<4GX
leisure	NH@ZAR
leisure centre	B>CYHa
lemon	HBYD>X
lend	Eb=@@P
lend llc	DGKHMa
lender	GQ?7@d
lens	O]?SQ4
leo	a=R<BD
leonie	QLN<LU
leonie strand	MNP>MV
leopold	8Ya<DF
lerato	WZ@SHB
les	]>4>ZR
les frai	5VD=e;
les glycin	QA[?FA
lesen	A?@GbA
less	T;ZGa-
less .	<ADWaQ
less deposit	jI=8FD
less exces	BIaIIE
less than	4a_;SL
lesson	aA(EYE
lesson .	aDF@IT
lesson :	cHCBG@
let	JaD6/a
let it	OO059c
let me	?[OCCa
let the	MFSa;F
let us	QaT/.C
let you	Dj@?=A
let's	fPBB>8
lets	3wR=8-
lets you	9mBB@6
lett	0^C[BG
lett us	?HG]IT
letter	K9%e>b
letter .	_9+7Nd
letter is	@CSZIS
letter of	7A:cA^
letter will	HPH_K<
letter with	@@[BJ^
letter ⏎	D>:aWT
letterbox	ZYJEL?
letting	STYN:8
lettre	=^@WX1
lettre recommandée	KaJFH;
letzte	bX<:C;
letzte frist	g>><FF
letzten	<S??D_
leur	I?HDHa
level	LNHC5_
levi	Z:7VAN
levy	k>2[<7
levy $	aZ:L;=
levy for	e<<R=?
levy statement	]KHUI;
liability	[cONG-
liability $	BcMKM?
liability on	UI_NO?
liable	kL?>G6
librari	GM;X;V
librari ⏎	UO?a?:
library	QA>P;^
library ⏎	a9HJ;O
libro	74T;?c
licenc	CeGID?
licence	G~"M7+
licence .	J_DQA:
licence for	<iIDC:
licence is	NQG6B^
licence key	@cGEE?
licence no	U=CW?U
licence number	ZQI?DP
licence renewal	FaMIMF
licence ⏎	ac6FK'
licens	NV9Q6K
licens ⏎	TICO@X
license	Nb:4NG
license ⏎	?aCD<J
lichtbild	EbHFK=
lichtbild und	EbHFK=
lido	?PI[HN
liebe	]KW9(J
liebe eltern	[<<CDS
liebe familie	SULQC=
liebe frau	Ka68BU
liebe mitglieder	dFFHI<
lieber	6faO6"
lieber herr	PZQCE8
lief	ABGFDa
lieferung	P>=@a@
liegt	aKE3<W
liegt bei	XBI7E[
lien	_F;2TN
lien on	FBKGNa
lien sale	g?G@A>
lieu	JD4^QL
lieu de	?]FAa;
lieu le	R8>a;K
life	@@TLT^
life .	A1IERj
life assur	HU?SJQ
life assurance	S?GMMX
life ⏎	9WTMTL
lifeboat	7AUZEY
lift	_)2@Lg
lift a	W5A^BK
lift ⏎	a9FA?V
lighthouse	RB:S>Y
ligne	cT:4BO
like	RF%?Kl
like .	K553_d
like a	FRAYW=
like it	RM?BA[
like last	[AB>?[
like the	^>WBG?
like to	HX=29e
like your	VBII]?
lim	WERX<E
lima	AaD@GX
lime	N@TOKV
limit	[R;"bJ
limit .	PP83aI
limit and	EdLMM?
limit ⏎	QIa<JS
limite	hY72=2
limite de	T^F@J:
linda	VUYAB=
lindau	TA?DIa
linde	ZU76AS
linde ⏎	[N87BW
lindenau	Z@TBKM
lindenhof	cA5QG>
lindgren	7;Q<Hh
lindgren ⏎	=BW@J^
lindqvist	aA@A;a
lindqvist ⏎	DA<SHc
line	EO;FWZ
line will	I[?[D:
line ⏎	LZ?D@P
ling	>Z[SK;
linge	N]?9U8
link	>@?*pO
link .	J[AB^=
linkway	e>H>DD
lion	E=<9Nf
lisbon	FCY49a
list	X2"ZQY
list .	YG?_K0
list for	Q1>a;Z
list of	@R=GJd
list on	aKEGIH
list will	HT@^F6
list ⏎	6A@6Nh
liste	:EDJJc
litr	L?DNVW
litr at	aGBEV=
litre	QJ<SVQ
litre ⏎	LLOaOC
little	R6N?M]
little .	DKbFLA
little acorn	N8CT=Z
littoral	OCT7ZO
littoral ⏎	QIT;FU
live .	AOF>C_
live in	JVZLM@
living	5N_=JS
livraison	P;X1a3
ll	DHC>Nf
llc	ZMK4AS
llc ⏎	SMO<BR
llp	TOV>FI
llp ⏎	NHZ@HQ
ln	?SGNIZ
lo	O^6J>L
load	a9a6@H
loan	P@8TL]
loan .	:AH?Di
loan a	j@89HB
loan date	E<]SG?
loan ending	T>5]B=
loan from	A<:aaL
loan is	4EacH;
loan number	VRC@LU
loan of	JX9<a6
loan was	aH8VMR
loan xx	NAG_H?
loan ⏎	U@QP8L
local	Y?EFb:
local property	h@=<LB
local tax	?KIZ^A
location	NfI>BA
location :	JbFAEF
lock	aa*@Y'
lock .	T@AZHC
lock in	LU=@^6
locker	Da6TO:
locker and	6]DXC:
lockridge	XgU&)9
lockridge state	YX;7GQ
lodg	]2PPQ:
lodg by	nA8HF:
lodg with	B?>[aA
lodge	JcK51I
loft	R:NOa4
loft ⏎	TEQPI9
log	Gb;T;I
log in	G^@W@<
logement	U8SUAJ
logg	X]GBI>
logistic	P7YADT
logistic pty	ZBQHL@
lomax	GBLJLa
london borough	?[KMJR
lone	CSXHZ<
lone pine	CSXHZ<
long	UB-DP_
long as	PP=7:b
longer	:m7cJ,
longer .	NU<Z@H
longer appli	<?GaEZ
longer be	GeJHG;
longer valid	HbMDHB
look	JOUB;V
look after	NaLZ@/
look again	RBF?G_
look at	+aRJDT
look for	NR[=H9
look out	R>a8I<
loop	S@GEVT
loopt	.]4G_5
loopt af	?fDKF4
lorraine	T<=ZJN
lorry	JX=?KU
los	B=UCWX
lose	KV/O,Z
lose you	:^=[?7
losing	LaJIE?
lost	Nk,88N
lost .	ai336*
lost property	RA?GLZ
lot	a5IaI>
lot .	O9S<_B
lot :	WI?QGQ
lot ⏎	l;9K94
lote	@;aAGV
lots	e656ZB
lots of	bDDCHB
lottery	BA>DcC
lou	9K9b=U
lourd	bKBH>?
love	T<XMQF
love to	bC:BZ6
love you	WVH@FP
loved	@NaGF=
lovely	^ELN8L
lover	55A=o7
lover ⏎	=<DBh=
low	U2X+OZ
low .	a=H<>Q
lowe	ONH@Ha
lower	_V989L
lowther	5UeIGH
loyalty	>[WUCA
loyer	[=<Z@6
loyer de	_@@OC<
lp	5=[MCY
lp ⏎	:D_BER
lr	:fEVF7
lr kxd	;cFVJ;
ls	DR@DM^
lt	KVM^L>
ltd	ZC_@FE
ltd .	aI?GFS
ltd ⏎	W@h<I<
luc	]ZJ2<F
luc ⏎	aER@GA
luca	OTE]J6
luck	5=_YCL
lucky	7AT>g;
lugar	C<FCFf
lugar de	G>JHLd
luis	@EIXM[
lump	D9bW=M
lump sum	=KaKN[
lumpur	AILdLG
lunch	JH5BW[
lund	7N?;Sb
lund ⏎	BBLCIb
luz	SQB:IV
lx	L_GLI@
lycée	@;@[D_
lyle	P@EEWX
lyon	<SDOHa
lyon ⏎	9IFTKb
läuft	<i+*6R
läuft am	WT@;BM
m $	cMFAGE
m k	9?=<Ah
m pesa	R?dN=1
m ⏎	JJY]8C
ma	OAA9@g
maak	dP@:E:
maak dan	]TH>KH
maand	FU_5<D
maand .	7;iBB<
maart	FX@Q/Q
maart .	KSGL0V
mabel	BQEbGA
mac	;FEADd
machin	@_F@[9
machine	5Y4[5W
madam	=jR@T-
madam ⏎	HWXCW;
madame	TN@H<V
madame monsieur	KWA;FV
madame ⏎	PT?PCN
made	D;[UMP
made .	^I?SD=
made for	6OMaTJ
made in	@TQDHW
made on	6GW[>[
made the	Z<CaGE
made to	QDQB[=
made ⏎	MFNEOa
madrid	9W;6A]
madurai	@AIFKc
magazine	ZPGSA?
magistrat	W38X?U
magistrat court	S:;YAR
mahnung	]-0a;/
mahnung ⏎	m=@3B>
mai	,C1RWc
mai .	FOC>J]
mail	<[mN>2
mail .	Q=MbD:
mail by	7BaRDH
mail it	M9a:BI
mail on	@RYGLM
mail payment	@MNaPW
mail to	c88N>X
mail will	KbMLL@
mail ⏎	HXd::2
mailbox	[OUEE=
mailbox by	ZJWFG@
main	IU*CE^
main street	M]D?PI
maintain	cF79HV
maintain sufficient	jB88HA
maintenance	i9J%2W
maintenance ⏎	LFJCKa
mairie	JJ8D-d
mairie de	OO<K4[
maison	=8@;gG
make	kIE<DH
make a	SfHD@6
make it	a7S<OJ
make payment	dKECKC
make sure	mX9AB0
make this	a=FFAR
make your	f:B<DV
make £	MBSa>=
maken	[:V-=R
making	EP<=aM
malabar	<Z?EHT
male	Q:E>Gg
male ⏎	HCKILc
malerbetrieb	eE=E@C
malik	>^GBFK
malik ⏎	CaHCFD
mall	?bDM??
mam	>W?<<c
mama	aAU59D
man	Z:@+Oa
man was	DY?CH^
manag	<VFUMR
manage	]J@=GS
manage it	bEHDNA
management	^JB2QQ
management office	aC>JJM
management ⏎	SVO>X@
manager	9OQNPV
manager :	=<LIIh
mandat	XR:U>5
mandate	?P7_CT
mandate for	;U>SFX
mandir	fX<AB4
mandir college	^a?DF:
mani	G?JP_E
manor	Z:A>aE
manque	c881:^
manufacture	W?IHDa
manufacturer	:LFNKc
manufacturer's	;RDGaD
manure	M@DA[O
many	HG,[PX
many of	?CGJJb
many people	>DGLaY
many thank	D>Da?R
maple	TX7RTB
maple harbour	SQ?=SS
mar	LW-=YW
mar :	?[FIFR
mar at	WNH=CV
mar mar	H@LJMa
mar to	D=TRaM
mar ⏎	RX0>WJ
march	Na-3T^
march !	MV663_
march .	Ma=:TO
march :	J=9Q>b
march ;	KWU9:Q
march ?	f>AC@C
march and	-XKFlD
march are	ZYKJJ9
march as	ROEZM?
march at	a2O78a
march bring	M@A]?N
march by	:Q[CMZ
march has	<V>BF^
march if	X7EEAa
march is	2XAaCN
march or	UE9@Ca
march so	TPW=EI
march that	N]IJL?
march the	JSV8VE
march to	RL-BRY
march unles	Vb:@C4
march will	a9XOX3
march with	@^DHDR
march £	OISUE?
march ⏎	=f%FG[
marco	>TBLGW
marcu	GL:57f
mardi	L9=89e
margaret	TaCZ%6
margaret kowalchuk	<V=cHD
margaret your	UZDEG=
margaret ⏎	PSVQ?4
marguerite	bV8@HI
maria	HfIGI5
marina	SM=4[N
marine	3ZBBC]
marisol	RaH6FE
marisol ochoa	8gBC@F
marisol's	JZ[G9>
marisol's cake	JZ[G9>
marital	UZPGL@
marital statu	UZPGL@
maritime	?[E>BV
marjorie	aEBHHJ
mark :	FeLIM:
market ⏎	_<=?V;
markt	=ZCHHT
marlow	HNN@H_
marlowe	XWCS@?
marri	3CSCBj
marriage	L67Z?]
marriage certificate	VA=aEF
marrickville	aSBG>?
mars	^aEC(D
mars .	SURS79
mars ⏎	LeC@G9
marsh	AXW?UG
marsh ⏎	JZ]DG7
mart	D6ZNVO
marta	R:;SAY
marta ⏎	<DD;Gd
martha	;CIUI_
martin	6UV8CX
mary	Q>YFCN
marzo	VUJN,C
marzo .	KC0a<[
marzo de	N]NM88
mask	YJL[H@
massage	6jDBR1
master	^;:Y?5
mastercard	d0:a@0
mastercard ⏎	SEIaL;
mat	EF>VOY
match	U.bHIE
match on	Y=VZDB
mate	BG7UYT
mateo	WP8P=O
mateo ⏎	>_@IFS
mateo's	eUCD>7
material	NHGQ=U
maternity	FJk4=8
maternity leave	BaAGNL
maternity pay	57h?BP
math	/JS6[^
mathematic	LAa?GM
matrícula	O[==W9
matter	c,9ZJO
matter goes	aDJIHC
matter is	PEEaL=
mattres	;M<WMY
matur	Bd]=:,
matur on	6aa@@2
maturity	BhVH84
maturity .	ZQXGE7
maturity date	9[QDGM
maturity value	?TQHKQ
maureen	Uc[67.
max mustermann	AHKKNa
may	Q]2?Aa
may !	LaFCB?
may $	c;=OC=
may .	Nm5FF9
may also	[YONP@
may and	9@>ZW[
may ask	JYW@@M
may at	Q<IIGa
may be	aK41Fa
may cancel	@NKIM[
may concern	?<]GLU
may follow	hDF9J@
may i	TYEJJ@
may lead	dIH@GF
may need	BE89^Y
may not	ObG=FH
may pay	a@I=IP
may so	8QYCGa
may start	=<FIX^
may take	MaLDLI
may the	>FG]LS
may to	RONN?P
may we	a:TWA:
may ⏎	CFO:R^
mayo	LM7a?I
mayor	3K=@][
mazda	X=@XW9
mazda hatch	T<K[KJ
mazda ⏎	XHFBY<
maître	n<=6A5
mbbs	CAJIMa
mbeki	MZO@IM
mcst	PBT9D[
mcst ⏎	TCT;FU
md	FIF;Ff
mdm	TOUK9K
mdm brandt	T[CUG=
mdm lim	WPZDB>
me	zE"LGA
me !	@TD]CD
me .	ZX=;AL
me a	OJ;S>X
me before	a:>?VM
me by	d?*/XE
me on	a?@AHV
me the	9PD]FN
me till	[F@S?=
me £	i>?>BC
me ⏎	@FKJMa
meal	D8PO[P
mean	]cA,3J
mean a	bH?EEI
mean you	UQaFI8
meant	YR@HGT
meanwhile	X?Y>BN
measur	T?II_?
measure	?=X<[K
measure your	>H^@FO
med .	aV@JED
medical	EW:IDa
medical aid	QB9VJS
medical card	Y^BGL7
medical center	a<ARJB
medical centre	AHJEJb
medical insurance	G>UKN^
medical payment	IcOOO?
medical scheme	TDM:?Y
medical ⏎	I<DZZG
medicare	W<H66d
medication	BDMHNa
medico	<bB2BQ
medien	R>;DA^
medifirst	AF[=JW
medifirst health	AF[=JW
mee	XN;KAQ
meee	IKNEOa
meer	D?.i9L
meer te	AA?dG;
meet	[)<9Bj
meet january	<LGJNc
meet on	[6;??_
meet you	<:AV[Z
meeting	@?ZGIW
mega	SHHL^=
mehr	,Y5f@C
mehr .	BbGGID
mei	T90S6]
meine	a6Y?>4
melden	7N:?Ef
melden sie	@MBIJ]
member :	;N],<Z
member fdic	@KGFLa
member id	@WLAIV
member mrs	EGaVJ?
member no	<XHDHX
member of	M:NYAP
member since	>]@F@Q
member statement	?E>GHf
member who	QYVTD:
membership	>o%U"I
membership card	FeKH:@
membership is	ES@1?a
membership will	<dHEL?
membership ⏎	8]CFAV
memo	]K8M?L
memorial	R?WX?9
mend	W5LE4]
mend .	OFY@JR
meneer	BYME=V
meneer de	DRC<I[
meneer hoekstra	SVBUE9
menon	=CSCHa
menu	Y=;KRN
merchandise	:b:;;]
merci	B.LeDS
merci de	^CF"QV
meridian	@I@[Ha
merlion	5YX;CX
merry	;DSd>8
merry christma	KJ=_G@
mes	VXPQ;5
mes de	=aHDJG
mese	HOR7[E
mess	SF9^H@
messag	O[G>HS
message	<U;]>U
messr	YD;[LE
met	3MJTVW
met by	5J;kK?
met de	M@^9F?
met december	_@R9@:
met februari	@UBR[8
met maart	WMGUG@
meter	r)J;5G
meter .	i?AAE<
meter read	YFX5JM
method	V@S@GX
metro	J@GYHU
mevrouw de	IU5V:T
mevrouw terpstra	YOQ;HB
mevrouw vroom	RMB9>Y
mews	KX;^F:
mews ⏎	FY=aG<
mg	6TS=@^
mh	GfDKI;
mi	?YOHLU
mi ⏎	>PTKN[
mick	4BU>Ad
mid	?AC]G]
midland	=ONAb@
midnight	CW&:jJ
midnight .	>>GC@h
midnight on	T^,C[8
miete	F2*]@a
mieter	W0V5?S
mieter :	R?S;EU
might	^X<D@C
mijn	^37;=a
mila	?LUDHX
mile	:cC/-[
mile ⏎	9T?=Cb
mileage	?[g0CK
mileage $	UHYBL>
mileage ⏎	;W[HMT
milk	f=G9HJ
mill	KMT-C[
mill lane	YN<?GS
mill ⏎	@[ZHLB
millbrook	FWYSC>
millbrook public	CH]ZJ;
million	/1MKkH
milner	[J;S?I
min	WT)HXH
min .	RZB?Q?
mind	aG/W7?
mind .	UWHHH@
mind ?	RII]K:
mine	JQPC9Z
mini	?3;YaM
minimum	kP+5BN
minimum payment	jE7EF9
minimum term	6aG?<W
ministry	8Ya<CE
ministry of	8Xa<CG
minorée	aFGCDC
minut	*KHFKm
minut .	TN:>NV
minut and	DDKKKa
minut before	@=BXCV
minut late	DLaAKD
minut of	3DACVf
minute	3U@JYW
minuten	C@ZFCZ
mir	c2K59U
mir das	cA:?IO
mirador	7CXYV=
miriam	bF<CHL
mirror	BaIFED
mise	VVR9CE
mise en	TXA;EJ
mismo	X]D?G9
mismo día	X]D?G9
miss	RLZ@BK
miss a	[EF7E]
miss payment	hCA;IA
miss the	JO_7S<
miss you	HJ5YSO
mistake	]DAaD@
mit	8aVJLB
mit dem	4^]<EN
mit der	@DB_C^
mit freundlichen	BXP?LU
mit ihrer	>QE^I@
mit verwarnungsgeld	iFCCI1
mitbringen	TU;CIU
mitgli	SbA:?7
mitglieder	dFFHI<
mitglieder ⏎	dFFHI<
mithin	_CNC?@
mitte	V?U;HL
mitte ⏎	V?U;HL
mittwoch	<TZACQ
mitzi	[SFBF@
mitzubringen	DaJIL@
mitzubringen sind	DaJIL@
mixed	BDCGaF
mm	=YHVGR
mme	@LZK3V
mme solène	>]FAIS
mn	BLILIa
mn ⏎	9OKIKd
mo ⏎	AcFEHA
mobil	PKX@IE
mobil ⏎	PKX@IE
mobile	[ICA*]
mobile ⏎	aB6Q<I
mode	DSIcI<
mode :	OFE_J@
mode of	CZOXM>
model	?RC:ZS
modem	T@@_H?
moet	]a5;D2
moin	HVJI[?
moira	>TFBKZ
mois	:SUTPI
mois de	@E[]I8
mokoena	^NJN3D
mokoena n	aH?EJB
mokoena ⏎	WMGS@I
moment	WWBDB>
mon	J;?2Ii
mon dec	GAB<N_
mon feb	?C[?Ba
mon jan	Q6B78f
mon to	?=<FXa
monat	lU-6<1
monat möglich	aFDEKH
monate	BfQ0=G
monatlich	@Ab9=U
monday	UE0LLZ
monday .	eAHGC?
monday april	8KERK^
monday february	>@FHV_
monday january	i996AL
monday march	EQ@Z@S
monday th	_GD@GQ
monetary	@KaILK
money	p/TIM0
money .	=HVXYN
money and	bKIGGC
money back	Q^G>>N
money by	l4IG=2
money in	aG1MY6
money is	Y9U4SH
money no	i>><;>
money on	iM978H
money order	l?AMB6
money should	?FLYFV
money's	OBL?[K
monitor	aTR8=9
monsieur	Ea=E3V
monsieur ⏎	MV9T>L
montant	].FQ1K
montant :	C=VaA6
month	RdJ?S3
month $	i2=PL9
month .	3dQIa<
month :	UBG5SZ
month after	W=^BA@
month and	_W)OGB
month at	Cc9T:E
month deal	@cKDEA
month end	r0U)41
month for	=A>6fQ
month free	MFB@c:
month is	ZB_5M7
month notice	@eGII<
month of	<hWK62
month on	P?EB]U
month so	1Xa<X8
month to	KZW13P
month ⏎	NPN?NT
month's	L/-c:Z
monthly	K?KD6i
monthly amount	L@ZVH9
monthly contribution	ZT:HEL
monthly direct	ZI;aB6
monthly payment	PAMP>W
monthly premium	]KF=IH
monthly rent	3iKGID
moon	I8:9[a
moor	eY<2@9
moorline	>Q@YEX
moorline ⏎	>Q@YEX
more	@[Ka3P
more .	C^<Z<A
more days	FaJIHA
more from	cA;EX=
more on	RaNKM?
more to	;DZ]JE
morgan	HCLJOa
morn !	9>Dac7
morn .	=YZ7LO
morn of	eB@FI@
morning	iJD>F>
mortgage	I[(b/M
mortgage account	;PBYHV
mortgage company	KHBgI3
mortgage ⏎	RVG>@V
moss	60X3Ve
most	KXR6DU
mot	Mf>U3;
mot runs	@dJFE>
mot test	Z[KKE=
mother	R5?EY]
mother's	P6GJ[Z
mother's name	J<MKMf
motor	P_>CQA
motor finance	NE?YJR
motor insurance	WRT4BM
motor vehicl	IP@7E[
motor vehicle	<[HTIL
motor ⏎	RZ@O;I
motorist	EhMMJ;
motorist ⏎	KaOOL@
mount	KLIKa6
mountain	_NFRK<
move	)aSABX
move from	9U^KBF
move in	^@@C:W
move out	9cA[F9
move to	1f9T9Q
move two	:G[Ba9
moved	PLS,(a
moved in	bV7;DJ
moved out	AQe:H8
moved to	SO6P<W
moving	0d0RVJ
moving !	><BIVa
mph	N@JJJ^
mr .	7KOX^G
mr a	EeJHA9
mr achebe	BCEFKc
mr b	ANA=aT
mr desmond	PIXVK<
mr e	]IJ>BV
mr leclerc	hH@BHB
mr lee	TJHYH?
mr mokoena	aU?BF9
mr mrs	?a/NXQ
mr mulhearne	Q>aDGC
mr osei	U>V8G]
mr p	NP>YPF
mr r	3]d?J?
mr rawcliffe	aG?AU<
mr s	PVOW@3
mr stanley	T?GGHa
mr t	NC<VBW
mr van	PWBWH=
mri	?BHFLc
mrs	KHY^J<
mrs .	LQCY:Q
mrs a	RE5aBU
mrs adeyemi	DRJ[P<
mrs c	LH?XMT
mrs d	HDCSd>
mrs e	bL<MK@
mrs f	5QBbEM
mrs l	9C@@Kg
mrs mulhearne	X@_:C<
mrs rawcliffe	NI[8Y6
mrs s	@UIAF]
mrs winifr	P^SCG=
ms	DaCN2W
ms a	lA==H;
ms daniel	aQ<CF;
ms leonie	MNP>MV
ms r	>EJEJa
mt	=e;[D8
much .	jN5EG;
much tax	AIZ?MT
mud	T:9[MK
muddy	FD;XTU
mulhearne	eSZ6**
mulhearne ⏎	cYM%4:
multi	=bDBDR
multi trip	DcKJF>
mum	Pc3L1H
mumbai	>U=PEX
mumbai ⏎	<VFEL[
municipal	aMIO:J
municipal court	Z?EUFM
municipal de	OO=DCZ
municipale	TACZB?
municipale de	TACZB?
municipality	[G:RFO
municipality of	W;>SFV
museum	CeT1F?
museum ⏎	9VWARI
mushroom	CGaGV>
music	TF;G7a
muss	Z^7H=E
muss bis	bY4DF?
must	sd)"Y3
must ask	aW>ML@
must be	jZ"<M<
must come	9aH@EL
must end	@DJGa>
must get	d@DHDK
must go	BSLHa@
must have	S[I55O
must pay	O>VB^7
must reach	iB5:AO
must send	CE<MJd
must tell	?_ZEK;
mustermann	>SGCI[
mustermann ⏎	?WIEMY
mutual	SaE::N
mutual bank	G_>@AT
mutual ⏎	:eCTF;
mutuelle	KSWR.E
mutuelle des	JXUJ;F
mutuelle du	UM7NAT
mv	>YGMaC
mwst	e=P9;D
mwst .	cDP;=>
my	iX2?=I
my account	m@8>F9
my card	bCIGJD
my daughter	@YFHKT
my last	@ZD?DV
my son	?SLLJ]
my wife	a?HGEN
myself	VPW@B:
más	L1;aRU
mängel	<aVCF:
märz	GaC/NT
märz .	WQU?B:
märz im	UCYBC>
märz ⏎	:<CGaV
même	ANV@KW
möbelhau	QDCRZ9
möchten	Mi8;>.
möchten sie	;g@GG:
möglich	TXD.;T
möglich .	[SL:=@
mühlgasse	PDN=GZ
müssen	;CW[HW
müssen nicht	<=W[JY
n	Ik+O2P
n .	aTEM==
n a	4NQdKN
n mulhearne	]C@BJU
n th	9aIVNO
n v	CaJINE
n ⏎	P^:H0O
n'a	b=@7X:
n'a pas	b=@7X:
n'avez	F24e>V
n'avez aucune	S8>TG_
n'avez rien	:FEeI@
n'est	9f>VA@
naar	RFN0TR
nach	ZSBUI-
nach dem	U[P3D5
nachzahlung	Q6aG4.
nachzahlung €	W:NP9>
nacional	BS@=Ha
nada	(8Yk:3
nada .	:CbMA@
nada pendiente	6@>hE?
nadia	QH2S@a
nagpur	N>TSMT
nair	9B<NRc
nair ⏎	>H?QI_
nairobi	a0U2PK
nairobi ⏎	c8[9<8
naissance	ChHGH>
nakagawa	3YCaFG
nakamura	aBCGHK
namaste	Xb7987
name	:d9:Jc
name .	a]HFG3
name :	9UID:c
name a	G>NLNa
name and	Y:C?Fa
name are	CGDFJa
name for	@AEFW]
name has	aYE?B;
name in	6T>DDd
name mrs	HaLLME
name of	NAFZ@U
name on	aH9<VE
name to	<GJKJb
named insur	@aIJKK
nana	@@HNZW
nashik	J<^;ES
nashik ⏎	M?^=HF
nat	D@V>Jd
nata	QCZ;FF
nathan	@KC>La
national	DSa4IL
nationality	FgHEG?
natural	pY6/>7
natural gas	fILEO<
nature	^9R@GP
nc	cMODOA
nct	UcC?@8
nd	Z@QCSC
nd dose	GALGLb
nd february	RBYBS>
nd half	cHAADA
nd instalment	BH_>FT
ne	;a0^>M
ne pourra	NaDAG>
ne souhaitez	DaLJM@
near	J<T9:c
near you	?8>AAj
nearly	7hB+Z?
nearly here	?NWGXB
nearly over	=gKK>?
nearside	Y<HFC]
nebenkosten	Q;SHHT
necessary	8KBZWP
necessary .	;CBaY@
need	IN<UOW
need .	,3Y[aL
need a	RW/Aa=
need an	HaDKJE
need before	MSBb=:
need by	aL=R@J
need do	>?V:H_
need it	k;54@O
need not	47Hg>P
need the	cP7"TL
need this	FB>?Ee
need to	-JMe&a
need your	UT7EVF
need ⏎	>L[@HX
needn't	"-_^;a
needn't do	5?EOKd
neft	:HbAJM
neft on	@K_GLE
negative	CEIFFb
neighbor	W=HDAY
neighbor ⏎	R?IEA]
neighbour	K.O+oD
neighbour of	^;EAUO
neighbour ⏎	^ACIU?
neither	j0=<CO
neo	aHH03O
neo ⏎	_YS=?5
nest	YTF=GI
net	Y.x52)
net loft	PHUTM?
net pay	DBpAE.
net to	:HdHEA
net ⏎	YA]7@E
netball	SB>YEK
nether	^I?HKO
nett	?GTaKK
netto	D0_.5Z
netto €	8@e=AG
network	6^AT<S
network ⏎	A>LJFc
neu	SG49VV
neue	Ea0(<Y
neuen	OeO)9>
neuer	CGSK@X
neuer saldo	;A>VE_
neuter	[BC<G[
never	RCQ.UZ
never ask	?Bb@BV
never came	Mb9C@C
new	JP6FX^
new addres	D?HUI^
new amount	+5a_=O
new balance	F@:gF8
new card	<XGR6W
new certificate	<cC[F2
new charg	bNL=NE
new customer	F8DBh9
new day	<HE@Ce
new deal	Lg=:9G
new document	9=GaEW
new monthly	:B[XJN
new one	HdEHEG
new ones	;bG6:T
new place	<8ZVGV
new plan	^aJ;K:
new price	RN@U>N
new rate	M9h:C@
new season	AcGCT8
new year	R80,jJ
new year's	WZBEH;
new york	cKLDMI
new ⏎	;DKKJf
newcastle	?G>GaZ
news	G<^SHP
news !	5SXU]1
news about	HG_VK8
news from	M@QO>V
next	FI=S>c
next :	U@HDKZ
next bill	GSJd@/
next check	Dc?YD9
next clean	@G?dE@
next day	8WFAAY
next draw	BIaEBF
next due	;@SFI_
next in	;^GFDU
next inspection	B5@CCf
next instalment	gCE@H>
next meet	EECCEe
next one	EXO;TL
next page	KaOaO8
next payment	U4aFCC
next person	[BHHa@
next season	9AJaF[
next service	;Y@QDO
next statement	aFQ=HR
next three	OHX=U@
next time	ZJZBF@
next twelve	>HIBFa
next visit	AHHHJa
next year's	S<H@Fa
next ⏎	9>?CDg
ng	YTB?FT
ngozi	=PZMT<
nguyen	K_PM?6
ni	A:V=Jh
ni ⏎	KGT?Nb
nibbl	NC>;N]
nicely	O]@BU:
nicht	6V9q"H
nicht .	>02h@U
nicht bis	aZ<1G6
nicht mehr	0V9dBE
nicht nötig	@TN:JX
nicht von	=gEFG6
niemand	M:Z>CZ
niet	BN2V"b
niet meer	6I7e?I
niet te	0%[c?V
nieuw	>gD<D9
nieuwe	LM8ZAR
night	HQAS_@
night .	PaG>TD
night before	MFDCFa
night from	BBKJaA
night of	_57@VH
night ⏎	QPPZ2C
nil	"<G~8I
nil .	4;6fF[
nil ⏎	>OQk>'
nine month	?PYBJO
nineteen	]SIEG@
ninety	aN>HH?
nl	;K>I[a
no	9VD[C_
no .	MaKK<I
no a	QaNQK@
no action	)7PoCN
no appointment	G@IBH_
no balance	CF;f>8
no card	aH@<W6
no cash	a[;AO-
no change	M[==RD
no charge	>=W.Xb
no child	bIEJD?
no claim	UE@=F^
no court	<FA^GS
no earlier	FaHKI@
no exception	i:@<I8
no exit	AUHaJ>
no extension	<OC@Oa
no fee	K=@WCY
no fees	A<B?Bg
no form	>>^>HY
no further	NQMf<+
no gap	SXKKF?
no good	;IEMCa
no hurry	aBYDH8
no interest	TW?AUD
no join	:<CAi:
no later	fDZ"?B
no longer	6mEe/3
no medical	C[HBa4
no money	Y6X+:]
no more	LN6d@2
no need	+L^T=V
no new	8Le9CJ
no obligation	36<:eV
no payment	D63g=Q
no penalty	4BCjIA
no play	TEJB?Z
no problem	9:=[aQ
no puede	[7EFEZ
no refund	Ra5N5A
no rehearsal	=CGGCd
no rush	Z:ADDZ
no se	-@:fD[
no signature	Q[HWJ>
no tax	WVXCJ<
no tiene	77Q]BV
no valid	WYGOH9
no water	?EIIIb
no ⏎	CXUY?D
noa	bEACLL
noah	>FH^MP
noah's	;YI>Jc
noah's place	;YI>Jc
nobody	>SL^V?
nobody will	3[ZZA:
noch	oc*";9
noch bis	Af.3RN
noch zu	aHALJJ
nog	aU+W35
noise	>IHJGa
nom	DfB9=I
nom ⏎	L_MLL>
nombre	X;>CJ]
nome	7RZ>HR
nome name	<GIDLc
nominat	BKbDK>
nominat account	CLaGK@
nomination	?SBDEd
nomination for	HHKJHa
nominee	;cDDLP
non	[J6X1O
none	@A.cEa
none .	A>JACe
none ⏎	8U>STP
noon	N@%5a]
noon .	=J=:[a
noon on	NT4L^B
noon ⏎	W?A<OY
noor	7^@<VP
nor	[0;WBS
nord	QK]NA9
nord ⏎	MK^OA:
nordlicht	;Xa2FQ
nordlicht versicherung	DaD8JT
noreen	]QP?.H
noreen mulhearne	Xa>AG9
noreen ⏎	]4a66G
normal	G,FDRj
normal day	8D>AVa
normally	77i;_<
norman	PB<Z;T
north	FJ?J9b
northern	_7Z5:G
northgate	BWLH]<
northline	BMEaH=
nosotro	3aDVD@
not	TT:QWF
not .	[:LBNS
not a	*FS[Ma
not attend	N>=WDW
not be	=Q2aaM
not been	eS<2@G
not cover	VYS4BQ
not drive	D;IFMe
not enroll	fTI7IA
not even	=dMLIC
not for	Wb65M/
not get	NPIEa>
not had	_SFGI=
not have	58W6Hl
not hear	>]TGLH
not in	f=X@97
not later	[PC9WE
not make	8=YUFa
not need	1WVa<G
not on	U?DEUW
not paid	|1J'0"
not pay	0?HyD0
not reach	c?Q@K@
not receiv	aRMBLD
not remove	EdJBF<
not renew	9wI9=+
not return	fIE<E<
not returnable	LLNaME
not take	5SYSLP
not taken	;iBCF7
not the	XRYCC3
not to	WSCTS:
not transferable	DhGC>;
not valid	/Y=9aH
not you	5PeHDB
not your	@BIBKb
nota	S;U9D[
notarial	U;EZDI
notary	5UU@QW
note	Oc"[2F
note .	V<A=Ha
note cn	CDFaJD
note no	YXGDK@
noted	><JXLY
noth	"BG~Da
noth .	.WDVXR
noth and	=cAQ<I
noth else	:OBfD8
noth for	F29[YX
noth further	<D;bIQ
noth is	>INY5V
noth left	>8CKGj
noth more	EEGaMA
noth owing	<DBaGT
noth to	"%PqLa
noth will	8a4TBP
noth you	=6ZMH]
notic	RfA7>J
notic that	V_JDH8
notice	aE:O6W
notice .	PE5M?b
notice :	;B9ScW
notice about	JaHJL@
notice cp	aJ<@LM
notice date	T6IQHU
notice for	aJF<M[
notice in	BN@aDL
notice is	UE@EF[
notice no	XCCYI9
notice of	]1RC:V
notice on	;YHWHM
notice that	a^9<DA
notice to	PPBK8W
notice ⏎	]HR4)Z
notifi	AdHFMB
notification	KSII]<
notre	TV9[</
notre part	Z@BVGA
nous	C^JZ"D
nous avon	K9TRAa
nous faire	aIG=IF
nous vous	BZW0AN
nov	W@ETIN
nov $	X;Fa?.
nov .	P>SHQN
nov :	bE7RB6
nov and	SNHZD3
nov to	V:EE]G
nov £	lD53>>
november	a>^@7K
november :	I;PJ=]
november and	L,[O1]
november at	>?HJW^
november is	_YDDD;
november ist	O8R@J]
november so	KC]>FL
november to	@DbGGC
november was	YARAI@
november you	aG>FDL
november ⏎	WMDF/T
novembre	a,B[0A
novembre .	a<ULB:
novembre :	UB8[A>
novembre ⏎	aC=QFB
noviembre	b86:9X
noviembre .	Q>BFA^
noviembre de	hC=?A>
now	EK5aaJ
now $	FYDC[?
now .	QZCP<H
now :	GP9fF8
now and	<XLH_B
now clos	7F;kI?
now due	lB5DEG
now have	JB;ZQT
now on	F;]=CW
now paid	>FHaKS
now pay	U?DF[@
now runs	>OE9G^
now so	9W[X>=
now £	=S8V^F
now ⏎	hI=:HA
nowak	NL9aHP
nr	9aVP-K
nr .	;XWN-M
nr :	TU4>IT
nric	DX[@K@
nsw	_UD=JB
nsw ⏎	[ZG@K=
nu	;a@FFW
nudge from	Y@FGIV
nuestro	a>;>A[
nuevo	2RTVY8
num	<@CMBe
number	IRC-Sf
number .	LDI:Ta
number :	4aD;Fk
number and	CW;?YN
number by	aUHDA6
number has	V<@9@c
number in	R@LKM_
number of	ChY=C;
number on	NIb5V0
number stay	?CGYGa
number will	:VAVa<
number ⏎	_GC<A]
nummer	Pa:1<L
numéro	D_D<ET
nun	^GEUI;
nur	0S%'x"
nur noch	9dDEV3
nur €	866=kA
nurs	eb:5>/
nurs council	EaKFL>
nurs home	aHJGLD
nurs ⏎	aOHHJC
nurse	4RG?@d
nursery	IV,X8S
nursery ⏎	E86[<a
nutzungsrecht	AX@]K8
nwosu	ZD5=Qa
nwosu ⏎	VG7@Ac
nz	G;IFLe
nº	XP<6@X
nº ⏎	aGA<EC
nächste	.ED2:h
nämlich	Ta>>I6
née	>=N=Hd
née le	>=N=Hd
nötig	5Sa7FU
nötig .	5Sa7FU
número	;?<@cO
o	ZFA4Hb
o .	Z>XECQ
o b	M<IEKb
o'clock	b@HEHD
oa	@@UYLQ
oak	VM<7H_
oat	CDJDHc
oath	JCHGNa
ob	I?CMBd
object	XBT?FT
objection	gX@9H6
objet	UL7L?W
objet :	]Q<6BR
oblig	bK<CCN
obligation	?8>KaZ
obligation .	8<@PX[
obligation to	CAHHc@
obuya	@aFDGN
occupancy	;XIGYV
occupational	DaCKIF
ochoa	Y[E02D
ochoa :	hE?8@6
oct	RVLG@M
oct to	UK[<KD
october	QBP<%g
october .	QHVD1T
october and	RDEA>a
october to	VQHU@M
october ⏎	S9P@Ca
octobre	YHS6BP
oder	mP/-3>
odometer	D?JGHc
oduya	5YaCGU
oe	6:CWZX
of $	]:5JgH
of %	[SC0QN
of .	Y;TJ9Q
of :	UY9Y>6
of a	NaE@KK
of account	P@:ZJN
of action	EDDBNb
of admission	DAKKLb
of any	BMJILa
of application	KaMLN?
of april	A?DLMd
of assessment	X5[JEG
of august	Y<Y@MQ
of bank	aHIGKG
of benefit	;N^:MP
of birth	4_A8G^
of busines	[MQ@>A
of cancellation	VD?_K:
of certificate	I;NKKd
of charge	:K[R3W
of claim	aJ>JLU
of course	_:O9HU
of court	?GaDMT
of cover	7cEWC5
of coverage	KcKKN=
of date	GsH5A'
of dec	@J]UJB
of december	W+QOKQ
of deposit	8@ZEZZ
of earning	?EPVFX
of employment	C<>HJi
of enrolment	?;BBaZ
of eur	X:<B^7
of euro	O@<aY<
of examination	d>EAFH
of expiry	>~F>F"
of feb	]8B8Jd
of february	ZG],8L
of grace	k<A;J>
of gst	JNNbNB
of guilt	SFFYK@
of hear	AIHNMa
of home	F=KLKa
of insurance	2u?AE/
of interest	4b7;Fa
of invoice	EIFCMc
of issue	?_CJDQ
of it	X[O&4K
of item	IKMaK?
of january	M=4W3f
of join	HEaLNE
of judgment	RHB^K?
of kanoma	HFIaO@
of ksh	b=PQ@3
of land	H<^<IU
of legal	M?ONOb
of march	D@]SQO
of maturity	ILZUJ=
of may	6XZSAL
of medical	JbJKJ<
of motor	CV=MET
of mr	LXBC@Q
of ms	S@MJJZ
of my	XK@FIW
of notice	O@CZKN
of november	HLW[8J
of nurs	CbLEHB
of one	O2A8hC
of our	@4UN[X
of payment	4RFhAH
of policy	UCX5LX
of port	PBN]E<
of premium	FdCCKA
of purchase	H>KTG^
of r	bCNSO%
of registration	=KG?Fb
of rent	7K=QHa
of revenue	JRZ[J1
of rs	]8Wa+6
of s	aTQ;><
of secondary	S8=<;^
of service	S:9UJT
of shar	a;T??9
of six	RNIEZ=
of social	<ObAJ:
of st	d=<S>=
of statement	K>KJOa
of stay	GiINC5
of student	;Y]DIB
of study	F?LLKa
of tea	^?BEVB
of ten	D:C^]?
of that	ZMNWH3
of their	8CSHEe
of them	]H5LNS
of these	GbT;AB
of this	NR1GUZ
of those	bIFFM=
of time	aDJGME
of title	D@MIIc
of truste	=TEJJY
of two	=LHFLa
of unit	[LE?MX
of up	IR@PPW
of us	Q+aP2I
of usd	?O@>a=
of which	[T?7GN
of work	P6;V@a
of year	;L?YH]
of you	UMF4:]
of £	u"F[V"
of €	H;P]VF
of ⏎	WQ<=MW
off	C@2Oz:
off :	R@@G?^
off a	5G9Bk8
off and	SiE?E5
off by	aA=W@C
off for	ZAP)YR
off from	@AXETW
off if	X?DB[?
off on	FC%T]V
off so	GZ]=F>
off the	ND4XVK
off to	XJIV;I
off until	MQJH^:
off when	EBHIaB
off your	Q)4WbS
off ⏎	5T;Yc.
offen	n4/P;3
offen .	b?:RF>
offence	Z^7L>@
offence .	AfFFBC
offence :	cFJHMA
offener	]DG@LO
offer	7>G5|=
offer .	:C[M];
offer of	K8SEGb
offer to	gG354R
offer you	TU=CCU
offert	C<DAe:
offerte	6J=3bQ
office	NLYH,W
office .	Cj<B<L
office :	=bMBGR
office by	YM>53a
office clos	bBA>CL
office notarial	V@FZD=
office of	RLYN>H
office on	4A^aE9
office or	gFG<K>
office will	;NDVKZ
office with	@[WILF
officer	@71Hdc
official	5N<_UM
official receipt	CGDdI?
offre	<=9W]R
oficina	-fR*@Q
oficina de	?[@=HU
og	N>Z5EW
ogunleye	?QXFRL
oh	FP?Q:]
oh ⏎	J=IWI[
ohio	MBLJHa
ohne	cf/"E.
ohne abzug	j?:8:=
oi	9WH_E<
oil	998aSV
ok	V@XBQM
ok ?	V=^9U6
okafor	CZ8<Ba
okafor ⏎	?_DDHO
okonjo	:dLKC?
okonjo ⏎	:dLKC>
okoro	?aE?BX
okoro ⏎	IbNLJ<
oksana	@SFHKa
oktober	>Ne8;I
ola	LHG=Lc
olave's	aAA@DT
old	2RZFGY
old .	IZJKX@
old card	>/A?Dq
old cloth	W?AY8N
old one	6?aU7[
old phone	??YE^:
olga	UDV=KL
olivar	H>;aHT
olivar ⏎	H>;aHT
oliver	8>[PEZ
olmo	BO8O?_
oluwaseun	H;8XJ_
oluwaseun ⏎	aIDLIM
om	2[5KVU
om uur	>cA?AL
ome	LLN_N>
on .	BXQa<=
on :	9PGbCU
on a	AeDEFP
on account	a>=D<X
on all	6BP>i=
on an	VaJHK?
on and	=FUI3b
on any	FX>C[@
on anyth	M6X<XR
on apr	7W^JJM
on april	/XdRMA
on as	V:EMJY
on at	@@CTMd
on august	=XVQFK
on auto	Z@GZD;
on behalf	@IZLLW
on board	>ERCYT
on by	R7RPGR
on collection	fH<:GC
on dec	RJKT"P
on december	]'gO"G
on feb	CQ4UQU
on february	R]EH0S
on file	J^C9;S
on foot	@AYFH[
on for	WY8W9)
on friday	SKaM?.
on from	>;D>Zc
on hold	5A=;a^
on in	<ZBbB=
on is	AM@XNS
on it	EW2KPS
on its	;akP0"
on jan	KXaSB1
on january	CCQaBS
on july	L:ZO>P
on june	Se),UJ
on late	YHR@JD
on mar	RM7P7W
on march	G]@FEP
on may	%VBbEU
on me	ZBESA=
on monday	RP8P9T
on my	_VGCE@
on new	P[DIT=
on next	@cGFJF
on nov	LKYM=P
on november	Y)aC>N
on october	RFP19a
on or	VDh0;F
on our	KO*WQQ
on page	Z@FHMa
on receipt	fAA@D;
on sale	ZG1/b>
on sat	H5b63Y
on saturday	8Gb5RT
on sept	JF>ZCW
on september	Oa6/?Y
on st	R]Y:D0
on sunday	Z?:4La
on th	BSaYI<
on that	[HZ=<@
on the	aCDK<V
on their	YN>BDR
on this	AaAb@/
on thur	JA7NDb
on thursday	TBYQ3M
on time	R=UDFX
on to	F^DY=C
on top	NJ_DN?
on trust	h@@CB;
on tuesday	FE[64a
on unles	Z]:8JA
on until	=;FhJ=
on us	&+HWw-
on wednesday	IGL:@e
on with	S<E9Ec
on without	;LA_[9
on work	BYC?FX
on your	Lh_C60
on ⏎	[7_<5W
once	_dII=.
once .	9FfBFB
once it	aXBAC6
once more	:DWZGT
once the	RaM0Z9
onder	dE?AI?
one	ZT/J_@
one !	aPI>T>
one $	HEDcC>
one ?	;AAFAg
one and	H_>HZ7
one come	HEA@Ia
one coupon	F@JHaG
one dead	dD@?GC
one from	7bBTFH
one go	bG?WE5
one in	TeDAA5
one is	IT]9:G
one month's	C<IaJX
one of	=Q[1a>
one on	P;7^;R
one payment	WW;YGB
one per	A;DCfB
one photograph	AEHDKb
one runs	?KHV]?
one stop	PBB6Ib
one that	GALJOa
one the	RYJ;GN
one time	cSLCL?
one to	kA<2FE
one way	CAHIaE
one will	D9I_IZ
one year	>aOVR+
one ⏎	U5;RZP
one's	T65_=X
ones	Dg,LMD
ones are	FbMEFA
ong	[N@OEH
online	If4?MM
online .	O_:5BQ
online at	DcHHLN
online bank	;FEE_S
online by	b985[E
online from	HGaDQ9
online or	Id?>EG
online ⏎	^UNNN@
only	:N2BuN
only .	8>(Mg[
only as	HaNMN@
only good	?eJCD>
only hold	=TEGUU
only if	ZN>V=I
only need	=FDEdD
only the	H9>ZIa
only till	=YBAa:
only until	7_F=RR
only £	>CFGcA
only ⏎	A6Fa^C
ons	CLR>3a
ont	?Xa@H@
ontario	RaU<B>
onto	?UP<F[
ontvangen	L:5^X:
ontvangt	;;^YA@
onward	S=>D]I
onze	a[9@E?
oo	:OCUB]
ook	YQ==ES
oon	MZOaN?
op	<N^V,Q
op .	AdU5D@
op de	NP;[?K
op december	@)Fe2W
op februari	MWPM+J
op januari	KLZB)V
op maart	:X1L9a
op on	aJDAR>
op onze	]X:BGA
op tijd	@lD8G5
op uw	5:fVD8
op zaterdag	?9W>[R
op €	LW7Z@A
op ⏎	_>:7AW
open	[D",Xd
open .	r6>G:2
open :	;FJGCa
open again	@X>6>b
open at	?@IaNT
open balance	K<8D>f
open day	XS>B9O
open february	cRGJO3
open from	]A?<YG
open on	I@8JX[
open the	DfA>X1
open until	Y:DDC^
open ⏎	eT?0PL
operative ⏎	IF_HG@
opt	F<S>^T
opt out	I>B=aP
optician	AX9XTF
optician ⏎	KU@ZCI
option	dMR?A@
opzegg	9-<i@N
opzegg is	A4DaFT
or	n_:"IN
or a	ZLT:>Q
or about	67a??a
or after	/OHBSg
or ask	eDDEH=
or at	ab>)E;
or before	hId"1&
or by	e<_5B/
or call	FeF?CM
or card	Y:@7WQ
or cash	cFKDE=
or check	fK>EEA
or cheque	bHJIEC
or exchang	?EHaFQ
or february	??JFe?
or give	?hGID:
or go	<dMMIA
or it	W<47[S
or jan	:?TDX^
or january	9<?@Hi
or just	QB>aEL
or km	9HCABd
or leave	6ZC=KZ
or money	gHIKF?
or more	CJIJaG
or no	_Q=B<L
or not	DV>IDa
or on	TUGF=O
or online	HgH?B8
or pay	gIGCH<
or phone	cGDFJ>
or ring	OM=FYQ
or send	c@ECKP
or set	fGH>MC
or shop	N^G>BD
or the	]TI,W?
or through	bKLJK?
or to	Da>JIX
or transfer	iBCJB>
or two	C?VKH^
or we	[<??EZ
or with	aJMNLF
or you	NXGZJ5
or you'll	=mG=>9
or your	SW97a;
or £	[:YEY5
ora	/LOL[S
ora hemi	Ab?UC6
orchard	R:1ROY
orchid	ZO@CFL
order	K,EPnG
order $	aIAHGA
order .	E=;J^T
order :	KVWN9J
order a	I]>=[;
order by	1Q9?l<
order date	^@AR?E
order for	LE=aA;
order from	8>b@Y>
order in	T>FD]C
order of	DCASHa
order on	[B>BDV
order or	aGKBII
order over	FJJH^@
order plac	?AFG_I
order that	_@7<DW
order to	I@SaC@
order ⏎	h7?S2G
ordinary	J/g6TP
ordnungsamt	S<7]?K
ordnungsamt ⏎	fAC?C:
ore	<KY@GU
org	VC;@Ma
organ	JbNJL>
original	8TGa@N
original .	@XEJKV
orla	NT<APU
orlando	_X??C9
ort	C?IBJf
ortega	>LOGK]
orthodontic	a@9UC,
orthodontic ⏎	_A;QD/
orthopedic	XBZ=J8
os	I>KPJ]
osei	YNC0>[
osei ⏎	[OJ2CR
ostertor	[?M;CQ
ostrowski	@QIYHR
ot	7PZEAZ
other	kHC?DL
other $	aSX;A8
other .	bCDCLH
other half	cDMDG@
other party	_?GIKL
other £	a>4O9S
otherwise	xU&%<;
otherwise .	mG?7A:
otherwise the	_9?=XM
otherwise we'll	V_A@=<
otherwise you	YR=CKN
otieno	>ANZLV
otis	hIE3H>
otra	:UF>Ba
otro	NZ@=SK
otter	B?ZSCU
ottilie	H>]HHP
ou	n88%?Z
ou par	_D@3EW
ouder	a=@BHR
our	J@G@uF
our account	m=+U<,
our agent	<J;De@
our agreement	^VEJF>
our assessor	=IXHRU
our bank	gD<HCB
our best	IB]RI@
our book	UM?[;>
our client	nG2=BC
our fee	bB@DPD
our fees	;BVOHa
our free	B@FKZU
our invoice	UDE[B<
our last	<TB^EL
our member	OEVKY<
our new	B=DAeA
our office	K[ZDD=
our privacy	ADFFMb
our record	SU@J@U
our ref	TOD>I]
our reference	ADEINb
our showroom	@]HMVC
our standard	@jCDC9
our team	X<W9CQ
our term	aF:0;]
our van	@@ZG^>
our warehouse	<Cg<?@
our website	O?FFJa
ours	FXFG[;
out	EaKVCE
out .	Ha=N1T
out :	>4W<Nf
out and	WUH5[4
out at	C7YU7S
out by	7eUV4F
out december	<Jg;FA
out for	JQ]W?1
out in	6J<QUb
out of	PZ<^5G
out on	RZGME?
out or	@_LGUC
out the	B;<^9c
out to	ROP?EU
out ⏎	U@>?@_
outer	fCF;KB
outpatient	@?MIMe
outside	c,1:aU
outside the	W@HIWN
outside your	WI@;a>
outstand	Y)Y_1"
outstand $	ZC?[D=
outstand .	UHCaL=
outstand :	;GW]G?
outward	Ba@2<a
oven	JZVDQ:
over	Mb?5WI
over .	7jMHHB
over and	;>GJVa
over at	4acAA4
over christma	ZE;<B]
over for	2IaaC:
over from	[I7BBW
over on	Lg>;I4
over s	?AP@^R
over so	?WIIJU
over te	a?<8DT
over the	QI4P9[
over to	eK<0?R
over £	M:9Wb5
overdraft	TRS3DO
overdue	aE/T8H
overdue :	cIDCL@
overleaf	aEOALJ
overmaken	j@9C?5
overpaid	H<dQ?4
overpayment	hB2TG8
overstay	]YHAD;
overtime	@>]CER
owe	c-YQ;7
owe $	h9-VB3
owe noth	B@DaIV
owe us	GBN]U<
owe you	&Bw.;E
owe £	tF09C5
owe ⏎	^WG>KH
owed	V*Oe.=
owed .	9G=iDA
owed :	[CCTJ@
owed to	;HgAK?
owen	D9EALh
owes	QC^@GC
owing	R8.m67
owing $	aLEAMA
owing .	BV?dD9
owing :	hH9GL<
owing on	M=AVIW
own	Ja;>aG
own .	=aB[C9
own cost	EdLKL:
owner	RZ7W<E
owner .	?HHILb
owner :	C^<.CZ
owner has	<MLDL^
owner name	BaDWM9
owner of	WO>QEP
ownership	F=MKLf
oyelaran	TJPW?F
oyelaran ⏎	QOQXC>
p	>[G=Bb
p .	@TPIBV
p :	?DEFJa
p a	Ph-O:9
p m	ZG=6<]
p o	Y:]FIS
p per	?bWDC:
p ⏎	=VGEMa
pa	0_:RDX
pa ⏎	8VDSDT
paciente	U:=O@Y
paciente :	U:=O@Y
pack	T]%LND
pack to	JW?^I:
packag	;Y]ML;
package	Hc3KX;
packet	@FIOc=
pads	A@MaCI
paediatric	RY?CHP
paga	L2QRVK
pagado	M=:^FN
pagar	a@C:CR
pagare	T<AWDL
page	JD=G<j
page :	?DGGMe
pago	Y3KU7E
pago :	P@Y5ES
pague	cE?7Y:
paid	N%a~"4
paid .	[@CI<U
paid :	PRI_G9
paid at	l77OA8
paid before	iMH<J;
paid by	N&DrC2
paid for	TDC[*O
paid in	<NL[-X
paid into	BFaHMH
paid it	YHMTK?
paid january	IEX[@2
paid on	EDdS6;
paid out	GFf9E>
paid r	_?8YD7
paid s	VBLVN?
paid the	V7JaA8
paid this	XMV=NP
paid time	IMaXO@
paid to	JGaS>?
paid too	<Ia=LQ
paid up	6QMm/C
paid with	*JYf<B
paid within	O>Q:C[
paid you	L;^L8E
paid £	a(LH3X
paid €	C@V[9P
paid ⏎	LZIT-G
paiement	b:P3T<
paiement en	cGAAED
pain	K<KLMe
pain ⏎	M?MOOb
paint	N;RCXO
painter	9CGDDf
pair	5RY6ZK
pair of	EZHJX=
palestra	5U>X=M
palestra ercole	9XAN?S
palm	dCIHD=
pancak	=FHGCc
panda	OI:[C@
pane	bCDGIC
panel	7bS>];
panto	SA>GVP
papadaki	AR>aAQ
papadaki ⏎	8XDbDB
paper	GB'IGm
par	DA?^QO
par .	[E>RE@
par chèque	V@9Z@8
para	Fd#IZB
para el	HP6^RF
parade	GD;C9g
paragraph	BFaIJG
parcel	B=HXK]
parcel ⏎	TGVSA3
parent	[5<V(]
parent :	VAFZH>
parent even	J?CC>b
parent of	^>;UFI
parent or	]<MMKR
parent ⏎	P1MS<Y
pargeter	DdGLJ>
parish	X=O3PT
parish hall	V@HEZG
parish of	cTA?B<
park	Eh4XH?
park badge	HO]GK;
park charge	T==_F9
park in	R?JJ]@
park is	DEKKHa
park on	N>JHAb
park servic	;OP?K]
park ⏎	ZV8H5O
part	YJOI3R
part .	@Q@Z>Z
part is	69];Fb
part la	Z@BVGA
part of	XIL@AV
part on	K>_?JH
part time	@X]DJ?
part timer	>EQUIU
part £	jC=6G>
part ⏎	FKGL;d
parte	QB?^F9
parti	@@=YGc
participant	GaGAMI
participat	I>JHaY
particular	N@JYMR
partir	7KPP[M
partir de	??HAX[
partir del	4RTVY8
partner	N9UAG_
partner lp	:D_BER
partner ⏎	YC<>CZ
party	kD5@:P
party may	>MKLLa
party of	cAEFGD
parvenir	fNA6D=
pas	c^-NB"
pass	3xG=O4
pass .	OSW6EQ
pass has	@M?dI<
pass is	:]B;XM
pass no	HbIHF@
pass on	UZFIK?
pass to	d@9=Z<
pass ⏎	5u95/=
passe	6^?O7U
passenger	DDY>0c
passenger :	V5@M>Z
passeport	<]B;CW
passport	CfF;+T
passport no	DbYEJ8
passport number	LaONNB
passport office	AM?>Ia
passport passeport	HcKFH:
passport ⏎	@^GSGH
passé	G[2]J;
passé ce	TV:4RO
passé cette	T]G>J=
past	MkN(;J
past due	kF:3DE
past that	AeIKK=
pastor	O<[@BW
pat	BJ;XJW
pat ⏎	?QCaE9
pate	M[OaN?
patel	YF@KLU
path	U7B>Cb
patience	;S=>_V
patient	TG5P=^
patient .	D=WHKa
patient :	EV/L>a
patient account	g?A?J<
patient name	=CK=Me
patient ⏎	@OD?Ed
patient's	M?NMOc
patio	^=>9U[
patrol	;[CC;a
patron	P<=cA:
paul	C]B=@R
paulo	D@FXGW
pavilion	K;SGKa
paving	aCF?F^
paw	>fJCF@
paws	JN1f@<
pax	LNNaO@
pay	u"aSN"
pay $	Z9KTU=
pay .	BJPW;R
pay :	@BLZG[
pay a	Ua;LI?
pay all	[KMaN>
pay any	aXIHD>
pay at	r>@>V(
pay before	Z04M^/
pay by	~,"]4"
pay date	2@eAEK
pay for	.UA0aV
pay in	a=P+YD
pay is	KTWGK?
pay it	]BWO?+
pay no	a>CDYA
pay noth	O<EAa=
pay of	[@P>FR
pay off	cJC>KB
pay on	f1DW68
pay online	x59<C1
pay or	aGGEKF
pay period	4CkFH9
pay r	?D[ZFB
pay slip	=MdIJI
pay the	aMTNR"
pay them	D=]AGa
pay this	l>?DCC
pay to	B7_7F^
pay until	7=TY_G
pay up	VJF<[C
pay when	F>?4<h
pay within	X:W;BS
pay you	(Cja<H
pay £	^9MZ8?
pay €	;IQ@aZ
pay ⏎	J/ZKSU
payable	R&vU+1
payable $	PD6aH4
payable .	5>Wd@K
payable after	TC9VGY
payable at	UC@_F6
payable by	Z69a=L
payable february	HCWY==
payable in	WLY1>M
payable january	<HcDDE
payable now	TK@RKH
payable on	WQU%9R
payable r	kG9:G<
payable to	-/w/8K
payable with	K?g9D=
payable ⏎	HML:Nk
paybill	iB@;@A
payday	T@_9C<
paye	==b?GQ
paye ⏎	BEaGIC
payer	a9"[(E
payer :	@@6aBa
payer €	lAB5C:
payer ⏎	cGA@DD
payg	MCK?G[
paying	W?<_U@
paying %	CbEJJD
paying by	Z>JULL
paying for	ZGAaB<
paying the	aMFFGB
payment	k"kf7"
payment $	PZ2R<Q
payment .	M8@n:F
payment :	UGHb=5
payment and	aPA<NP
payment are	^VVAD;
payment at	BDcKMB
payment before	eACAB@
payment by	b97V:?
payment card	^GJ=LQ
payment date	3Fm7I;
payment detail	>HLQaN
payment due	j8aB;"
payment february	AFAcGC
payment for	oZ/>>4
payment is	B6bYFA
payment made	8HX^CB
payment method	X@PDJR
payment of	E"K[]Y
payment on	a<WIB1
payment plan	q>/FB*
payment receipt	?PI[NL
payment receiv	YFHVL@
payment term	kFB>G<
payment thank	TL>8MY
payment to	7WcMED
payment will	CMaSD0
payment would	AgED=>
payment £	k0KE9:
payment ⏎	F]^A;H
paynow	]5^P5)
paynow by	VHWGJ@
payout	(:v89/
paypal	6YYT;B
paypoint	m<H3HE
payroll	O5b<:V
payroll ⏎	XURDH=
payslip	,0tG;=
payslip ⏎	::_=HT
payé	F:aR9M
pc	4a?VR>
pcc	]VKKI=
pd	;CEZD^
peak	=^K?CW
peanut	a>CGCP
pecan	dP@?9F
peco	aC@@GV
peco mutual	aC@@GV
pelican	k>:;B:
pemberton	<[FGHW
pen	=FJJ_P
penalti	V_@PE5
penalty	lE4X,8
penalty is	[?BVB;
penalty of	n5>>@<
penalty £	jCC?F>
penalty ⏎	_@VBFA
pencill	XL;>;X
pencill in	aOAEBH
pencill you	>IEFEa
pendant	YYFHG;
pendiente	<;/nA5
penhallow	9H^:ZU
pensez	Mk=-?2
pensez à	UbA2B;
pension	:"t"0_
pension forecast	HADCEb
pension fund	DCaKKE
pension goes	FG_LK@
pension is	FFbMN>
pension on	YJOGL@
pension was	^GMFL;
pension ⏎	A:d5?Q
pensioner	I7^NOI
people	IOQ%cL
people in	AB@=cI
people to	@WFIXQ
per	_FLA^:
per child	eFDEDA
per kwh	XbA8D9
per lastschrift	iC8EC=
per maand	5QaAEQ
per month	V<O=L^
per person	<GFHi8
per share	FAeED;
per week	;_<EIT
percentage	>CMJOf
perderá	TaA<C;
pereira	N=a>CR
perfect	bAHHII
perform	PBEFDa
performance	EFLEBa
period	:oR/?U
period .	<URELX
period :	ZTY>G7
period december	7YI;Da
period ending	8SZ9JY
period from	BfAEE@
period of	5kCRY1
period to	?BHHAi
period ⏎	YUN;CH
periode	H7[5<X
periodo	Z*RS1A
periodo :	C:aUAF
permanent	1OU4XW
permi	DeGBGA
permi de	FfJGH;
permission	Je@@FF
permit	Hv01/B
permit .	SH@BLZ
permit expir	UaJHB:
permit holder	DM>EJ^
permit no	FcLLM=
permit zone	=aDUD<
permit ⏎	6nEDE6
permitt	GM2[8a
permitt .	CT>bB=
perrin	@LYDIW
pers	<=a>CO
persian	^WABF>
person	DMDMfE
person .	VN@CWL
person ⏎	U_NNN>
personal	OV3GXP
personal loan	IN4]8X
personal property	@cKJLB
personalauswei	BfIEI9
pesa	O>bX<.
pet	PC1_PI
pet :	U^JFN>
pet insurance	DNK9Ma
pet plan	NX?ZF8
pet ⏎	DFNIOa
petal	Y@?bR0
petal jaya	HMMhK<
peter	3?AV@f
petersen	?SGAH[
petersham	VL<MCS
petersham property	YO>PEM
petit	MOBY?M
petrol	cBJXG9
petrol ron	LLOaOC
pets	HT?WYJ
pf	AAi=@6
ph	H?KRL^
pham	WA@UHG
pharmacy	Fa<1:W
pharmacy ⏎	MQE9D]
philippa	GX?ZU7
philippin	KeLMM<
philippin ⏎	LaMMN@
philomena	UO:?CZ
phon	Q??>?c
phone	SCX;PU
phone .	ULTQ5J
phone on	ZFQ?U=
phone or	aUC?F<
phone the	W@TDKR
phone us	BE^>JX
photo	KSGA=_
photo id	U7N>@a
photo of	>PFII]
photocard	AgJDF:
photocopi	c?CFV>
photograph	JM:N>a
photography	aMBF>Q
photography ⏎	aMBF>Q
physio	N>^=DW
physiotherapy	[>B>@a
physiotherapy ⏎	]@EDBV
piano	YA6@:_
pick	AGg@BR
pick a	9h@BN7
pick it	JQ_E==
pick up	F*iK7S
pickle	LM?[AP
pickup	9MPXQJ
picture	O:[>QO
pie	A?JM^P
piec	[YD@GE
piece	]BXEH?
pier	a[B=HA
pies	<HBFS_
pike	ZO;VC?
pike ⏎	FZFYK?
pillay	OUGVN@
pillow	REIHa?
pin	ANN=YT
pink	aRL8;L
pinnacle	POMWK@
pipe	M.UO6_
pipe ⏎	KAYZJ;
piped	PE@WGR
piso	^_?8@6
pitch	]WX9K*
pizza	:6>Rg9
pk	AC@]C]
pkw	GFEEIc
pl	IPEAEa
pl ⏎	?WMHNZ
plac	NRA0i.
plac .	BaLIJC
plac on	GaJLJ@
place	EZC,;f
place !	W=@Y9P
place .	SWV/>U
place has	;;EFIh
place in	Ka8:<Q
place of	6SBBQ]
place on	b<76XM
place ⏎	<a@@FX
plain	gDIKI;
plakette	Ae>AA<
plan	bV3E6S
plan .	FIBOHa
plan :	lI/MH@
plan and	>PHA[Q
plan at	@QJ_M<
plan before	JcJHLA
plan by	@cAFDB
plan carri	[RE9ES
plan discount	XaLKO>
plan for	]N;KAN
plan is	PE?aX4
plan on	ZSGA>B
plan paid	J>==Lc
plan renew	a9?EHV
plan will	WR<XG9
plan you	@^HGMR
plan £	RcC;?A
plann	"7*a)x
plann for	:3=d:]
plant	Q[4XO)
plas	fEDKG=
plastic	G>FUU[
plat	[TA?KQ
plate	[SNB0C
plate ktr	RIC=K[
platinum	aIH<]B
platinum card	ZGH:^F
play	@b8T6O
player	<^>HV:
playhouse	?V=Va7
plaza	^F,@WN
plazo	O=9^=?
plc	5UYAHZ
plc ⏎	7RUEIa
pleas	;D[K@]
pleas to	;D[K@]
please	eH1D3g
please !	XB8AB]
please .	WF+E._
please accept	9a^?F7
please apply	@iIGI5
please ask	@bIDKD
please be	@QIGL^
please book	;Q?AAa
please bring	cR>=FF
please by	hFE9EA
please check	KG5MI_
please clear	D]97C[
please collect	P<FA@a
please come	EPJfT6
please disregard	BG>hJ9
please do	;<IaD[
please don't	S?J^<H
please fill	@IKMOc
please hand	]W?DED
please have	H=GEWY
please ignore	8AWcK<
please leave	_Q@5GU
please let	aI.=E_
please lodge	W=TBAS
please measure	>H^@FO
please move	@FHJK_
please pay	~.%62+
please put	IFCbJ=
please remit	kC:?E<
please send	TDUR>I
please settle	gGH=I<
please sign	5E=CGl
please take	CZ[>AF
please tear	;GFeLC
please tell	;YGGEa
please wear	]JKSJ;
please ⏎	>PNMO^
pleasure	5L9SBc
pleasure to	?N>AHb
pledg	d;4a52
pledge	o<4868
plenty	W?IGSU
pllc	LCY?KT
pllc ⏎	LCY?KT
plot	[B.V*Z
plot :	CGJ@Mb
plot b	b[>H==
plot goes	MSHaJ:
plot no	J@WLNY
plot that	IHI>M]
ploumazec	NSC:XJ
pls	oF*03E
plug	::A_@c
plumb	X^CSE4
plumb heat	aMIGMC
plumber	O:<EIa
plus	PZY5HA
plus rien	;K@]DR
plus tard	aEY"HH
plus vat	bHBHFG
plus £	ZEZ@E=
plus ⏎	E_ACS?
pm	F-*RGu
pm .	G"-]Pb
pm on	HOA'Hf
pm to	c>BB?L
pm ⏎	C=CaCZ
pnr	B>C<Hf
pnr :	DCFAJc
po	PX63Ca
po box	K];?IX
po ⏎	ZJF>IW
pocket	XU=CBV
podrá	<ZA[:<
point .	GbED?>
point ⏎	ZPMXN?
pointe	XA_;B:
polderzeker	B^D<JR
poli	<a>9FY
police	@Z>]NC
policy	NdAW29
policy .	>_WFKI
policy dd	YFY?M@
policy for	ZXIAI@
policy hh	CUIZO<
policy is	G[F6KW
policy laps	b?JDLH
policy no	RZLXE5
policy number	4l;9HI
policy period	=mHFK5
policy schedule	=hFEH;
policy will	WJ=TJL
policy ⏎	L]TNE6
policyholder	GiJG@=
policyholder ⏎	TJTSN@
polish	aLBCGN
poll	6C];Ia
pool open	a@=VB:
poor	;WX>a8
pop	VLVA9S
pop it	nO9;<4
popcorn	=XC@a=
por	QWMJT8
por bizum	i??7@;
por su	O?:YY9
porch	S[;<GV
port	MK>c^"
portal	Ga7A>W
porter	E]FIZ8
portfolio	>DDAFa
portion	aBRSI:
portion with	gMOMO8
porto	U6B?<c
portrait	HB=[TN
pos	=SIdHD
pos :	EYLaI>
position	5BABFn
position of	JFGMNa
possession	BmDBD9
possession of	FdKFJ<
post	9DTWYR
post .	Q5RX<Y
post by	PD^AJ?
post it	57@]Ac
post office	TVS9:L
post on	W=W>HT
post to	=CcEBO
post with	P_FII@
postage	9AZMa8
postal	8DX@Ia
poster	J:<O=[
postmark	hF:AFA
postmark by	dL?HIE
pot	LR/YNQ
potato	>CCGVV
pots	SA>6Ma
pots example	IKN>L[
pottery	EaJX,H
pound	Y9>P_C
pour	=B=M][
pour la	NW_>:?
pour le	S+JL/a
pour toute	JNA:a5
pour un	KP@;E[
pour vous	aTICG:
pourra	S_C@E=
pourriez	YAE;B[
pouvez	ZFE?GT
power	KBQ^L?
power ⏎	GDAbFL
pp	=GDD]T
pp ⏎	@CHF_O
pq	??GBJe
practice	aZ/=6H
practis	=lA?A4
practis certificate	FbLFH?
practitioner	?JAKKa
prairie	UXa56=
pre	7LBVcB
pre select	ADEAc<
preciou	bX8@H7
prefer	ZH?LCX
prei	2G78_Y
prei .	<]FGa9
premie	<X=ZEL
premier	X<LJZ/
premio	=B=CdD
premis	Aj7NBC
premium	iS:N63
premium $	_T@>GE
premium :	TVRJK7
premium due	FMWXM@
premium for	[PLSK@
premium is	eK>=J?
premium notice	f;HAL@
premium of	i19PCV
premium receipt	@OJ^ND
premium ⏎	>hKHM=
première	=WGEFY
prend	Md@7B?
prend fin	<gB<CA
prenom	KbLKL;
prepaid	%eJ]'G
prepaid card	=Za<>@
prepar	aS;:OQ
prepar for	WHC?JX
prepare	E;X@ZG
prepayment	aE;[9E
prepayment certificate	RLAaDA
prepayment meter	bCIEID
pres	U:^<>=
prescription	;^7S4R
prescription ⏎	HcIFJ@
presence	;?FFFh
presence of	@CJIKa
present %	GaIJFC
present .	;SDaJI
present :	=LGIKc
present cover	QMGE[>
president	GMCEaG
president day	JBBCb=
pressure	=B<QAe
prestige	@GGFMb
prevail	BaHMJB
previou	l<L0FV
previou balance	dI?CLD
previou bill	aNNFOG
previou read	gHLHN:
pric	1F8Eo=
pric .	@[DD=[
price	112<~A
price $	O8=8Sb
price .	3i=7])
price :	Q3;FSa
price amount	aHLXM;
price disc	KNOcNA
price discount	DKNENa
price for	IR<L]:
price good	8>FCh<
price held	=B=Ce?
price is	J7VbTA
price of	;CE5l2
price €	:<C<Vd
price ⏎	9?@WYV
prima	EaIBIC
primary	Q>,S5c
primary school	D?;aJT
primary ⏎	N<@R=_
prime	B:aO<O
prime d'activité	7F_BCX
prime de	NCUWF@
primer	I>WUIJ
prince	YABZC:
prince regent	YABZC:
principal	_X.6:L
principal $	PaIGM?
principal and	Y[@DD;
pringle	RIBUa8
pringle born	<NHX]=
print	@I@FVd
print and	C7aBIa
print on	^V@<IE
print ⏎	a<EGHZ
pris	^HT<IE
pritchard	=VMJF]
privacy	G@FFMc
privacy notice	DAIKMa
private and	EaFEJC
prix	aBEHY:
priya ⏎	9LFVIZ
prize	I+lCM3
pro	bY/>K9
probate	ZBY7AD
problem	48=ZZY
problem at	B<FaDS
proces	aDT@IG
process	?OQ-YZ
process .	<@X;F]
prochain	L5BM<^
prochaine	YGD<GX
produce	?T]MIF
product	.XQP?^
product :	COCaV>
product recall	@D^AGU
prof	FTEA:[
prof .	FTEA:[
profession	IaLMMD
professional	aZ@>AG
profile	:F:aXA
profit	JEV;[J
program	<^NTLD
program .	DLKaNB
program ⏎	D_UE@?
programm	8^@6CW
programme	;ADE<g
project	TL=C[L
promis	aT<:8M
promise	3ZOWWE
promise to	<]JHEZ
promoción	9==?h;
promoción válida	?A@AcB
promotion	/.;Rq5
promptly	8D]aGC
proof	@WIO0Z
proof of	/VSRAV
propane	aA<NP?
propane ⏎	[A=OQA
property	P^T/CN
property $	CbLKMB
property id	_=P;I?
property management	UYB:ZD
property partner	_Q?TF6
property tax	S9bJ>.
propietario	T96T=U
propietario calle	N;9W?W
proprietor	9gIBFG
propriétaire	?PBTGX
prosecution	R8G=[Y
protea	SH:;RZ
protect	@c3?QN
protect .	aNCSC2
protect up	?aBBDV
protection	=cD(TQ
protection is	>ZB;C[
protection ⏎	?THHCZ
provid .	PVWY;,
provident	8GZ>ZP
provider	;TULDR
provider .	<TF=G]
province	?RGHI^
provision	aJIOD;
provision sur	X@DXC=
provisional	AFKKIa
prämie	6^[HIE
préfecture	AYD@BR
préfecture de	AYD@BR
prélevé	iE=8G@
prélevée	aC@UF;
prélèvement	h74X;.
prélèvement :	THIUK>
prénom	AaF?AK
présentation	?PB@a8
prévu	C7e,6T
prévu le	A=g2==
próxima	WTAUB:
ps	?IGTFZ
pt	LKQ=SZ
pt ⏎	MZTNM@
pta	->3;Wm
pte	US]<BG
pte ltd	QR[=DL
pty	GNW7ZJ
pty ltd	GNW7ZJ
pu	@GGIYX
pub	>HJJGa
public	SYDLI?
public .	dT><@8
public auction	fDFALA
public library	J?Rb@2
publish	ZI>ACX
puede	lJ3)8H
puff	ADaHFE
puffin	aIV7KF
pull	e@?DF=
pump	YP174a
pune	NWRJ>K
pupil	K5;;We
purchas	QY._4?
purchas .	LT>O;W
purchase	OCF1aa
purchase .	ZD^>B7
purchase of	b[8GF9
purpos	@WFOIV
purpos ⏎	HaIVK?
purse	V>Y?AO
put	NRX?KH
put $	eAC>HE
put in	aPBBGD
put it	N:dS9E
put on	ZCa9H@
put right	BcGK>N
put the	3XNC[P
put you	SJ;8=b
put your	;Ma>=Y
pvt	R>MCM^
pvt .	EBIJNd
px	<IWXLL
pym	]VM?F>
période	SAXPF=
période du	NEYQH@
póliza	Ma8S;4
póliza de	SI<XBA
q	DBZ4_P
q :	MBRG[?
q ⏎	K7KDVZ
qn	?aE@IN
qt	9;GILl
qt ⏎	<CJIOf
qty	QAEU@a
qty price	?KHZC[
qty rate	PFJ@La
qty ⏎	aLMbL2
quai	FCFaC@
quai des	FCFaC@
quail	PHB[G@
qualify	:TNSRR
qualify for	BaIZH?
quantity	gCKMM8
quantity ⏎	cHMHO=
quarter	o"OOB-
quarter :	OHC[G@
quarter ⏎	[;5V=R
quarter's	S@FZIC
quarterly ⏎	CXF>WB
quatre	[DE>WD
quaye	aKDKIA
quayside	_:4@Aa
que	[XOT"1
que el	OO:PEU
que hacer	7:aY?;
que su	G[9X@;
queda	L8.l<7
queen	@FFDS]
queensland	K=J[VH
queri	c?E>HD
question	RPF>Aa
question :	^K=@KS
question ?	aRQMG3
questionnaire	=@FKHg
queu	@fFBE<
qui	:XE_A>
quick	Hi8QL:
quid	QAUZB=
quiet	JJ:WYL
quiet .	=@CVX[
quiet word	aIJIJ@
quimper	MVF@JT
quiroga	=]CaE=
quit	VJ>UAJ
quittance	I@>aCI
quittance de	<FCeH@
quittung	=B:fD:
quiz	2HBeFX
quot	S>U?[B
quota	QOEXJ=
quotation	/6=8e[
quotation for	8>E@aZ
quote	:@T1m@
qureshi	DDHJMa
qw	JBJKNa
qw ⏎	JBJKNa
qx	T<T0>a
qz	QI@XIQ
r	l)aUG3
r .	UWR5+N
r a	U?EFTR
r before	^@N@E>
r by	a?@WF=
r cr	9NEhN?
r for	d7TM@8
r in	aMJRU/
r l	9>a]B:
r on	iBEAF5
r payable	=B]B@T
r r	X9X3<O
r receiv	IFAaI=
r to	[T@AIJ
r ⏎	t):ZO-
ra	NGT_B4
rabattkarte	DaJGFB
rabi	<a>H=R
race	S<>a=C
rad	K;WLCY
radiology	S>FWLO
raffle	F>N68f
rahman	?MUDL[
rahul	F@SC]H
rahul sharma	F@SC]G
rail	;TLKUX
rail ⏎	CO>?[V
railcard	=k=9:V
rain	C8R@VX
rais	QKBI9[
raise	W?aCK=
rajesh	_MEBW>
ram	IC?KK^
ramp	=<FD>g
ranch	M?^;CP
ranch partner	:D_BER
rappel	QPX4:P
rar	MMObN@
rata	QC[5GI
rate	aQe";B
rate $	aA]<F8
rate %	YI5/:a
rate amount	VDN9JZ
rate and	aJC@MF
rate at	GaIJFC
rate clearance	ANVaJ>
rate is	9bAZI:
rate notice	[@VBH>
rate now	FbFFEB
rate of	Cb;;SI
rate on	AcFJDD
rate will	DKaKNC
rate €	TDY<CB
rate ⏎	TOO<DZ
rather	Z@W#BU
rather than	aAP8:P
rattle	BaLLEB
ravensberger	:ZT?FV
ravensberger volkskasse	:ZT?FV
ravi	TDCQ?X
rawcliffe	c^C"H@
rawcliffe ⏎	Qf<"ML
ray	aM[O."
ray :	YBY@C<
ray ⏎	WNY:E>
raymond	Q[>;;Q
rd	^H&EOX
rd ⏎	VA>PMZ
re	>UQb@B
re :	AVWf65
re ⏎	?XE[IJ
reach	O=WDKY
reach its	=ZB>GV
reach the	BI0Z:d
reach us	s,"N1P
reach you	(;qB[:
reach your	7?bMUG
read	OR9MGY
read by	a=C>Ia
read current	cJMIO=
read date	cKLCNB
read on	U?SWF7
read the	:AA@Ub
read ⏎	]PF?FM
reader	)NMYc>
reader ⏎	4X<VRL
ready	U21^CY
ready .	PK0,1i
ready for	SCY:CM
ready on	HJ>aHA
ready to	Z@8@WU
real	C]4H:Z
real estate	Q[AUK?
real tree	?JFEDb
really	MLO<ZI
rear	AN4cX:
reason	IP3SSS
reason :	<PAaIJ
reason for	DIJBMb
rebate	5/rWB"
rebate ⏎	@Je?J@
rec'd	K=:b6:
recall	a3M-;]
recall :	?<S@Ia
recargo	gE=<C@
receipt	""D~>I
receipt .	7K:[=a
receipt :	GMJaK=
receipt date	>AGaNL
receipt for	98LaAT
receipt from	AGAc@B
receipt no	,:Qt@.
receipt of	U>GWJK
receipt ⏎	"7#~7S
receiv	B"M~5=
receiv $	^CHXC6
receiv .	W8[%TW
receiv after	dLA<KG
receiv at	;GYZJH
receiv by	U:4b:J
receiv dec	?K>cEC
receiv from	'81p?X
receiv jan	?B:iEI
receiv january	7AYZ:[
receiv on	;>IjB5
receiv rs	DG?fLA
receiv thank	kH?IK2
receiv the	_EC@HQ
receiv with	LC9e>4
receiv within	hC??NA
receiv your	F3L]?Y
receiv £	C=aBBV
receiv ⏎	N6ZU=I
receive	<GcHZ>
receive a	BCFHaI
receive your	PJ>RWJ
receive £	IE_ER:
reception	[O29HT
reception .	O@>OVR
recevoir	AV9>XZ
recevrez	BEc>C?
recharge	Ec.>SK
rechnung	^%#j(4
rechnung vom	D>8i;6
rechnung ⏎	W55^94
rechnungsbetrag	c<4R:?
rechnungsbetrag €	lC<1>C
rechnungsnummer	_A?GDK
recht	YCU:EA
rechtsanwältin	[=OCJA
rechtsanwältin dr	[=OCJA
rechtsschutz	?XCWJ9
rechtzeitig	Mo62A,
recibido	aA;WI?
recibirá	5WX<BW
recibo	L#@l3E
recibo de	A2Pf<J
recipient	7[SE>Q
recipient of	BL]<OZ
recital	DFMLIa
reckon	e28TT4
recliner	@GX?aE
recommandée	KaJFH;
recommend	>JH^KT
reconduit	<WB:FW
reconduit automatiquement	EGF@Ka
record	/aNHCX
record .	9MY_AH
record date	=GcCKB
record for	:ZH]ME
record number	J@ONOb
record of	<EZDIa
record show	DP7?X[
record ⏎	Fd5E:D
recover	G7]]A5
recovery	^M[7F6
red	?V5iGA
redeem	4X0Mc7
redeem by	8;6Qg>
redirection	IaDTH8
reds	@BAGc@
reduc	Q:MK]H
reducción	aGEDGG
ree	DHIDFb
ree ⏎	IALFKd
ref	N<=Z=]
ref :	IOL9RZ
ref ⏎	P6OPAX
refer	aNAQH<
reference	;GC@Kq
reference .	P^;ZD2
reference :	.5?9Wq
reference k	B>Z<LY
reference ⏎	O9GSMZ
refill	2R8a;]
reflect in	aMIGK?
reflect the	@N^KKF
refresher	U^E@=G
refund	"B~KC=
refund $	;?lHB@
refund .	4[4U<M
refund due	=JZDO[
refund for	>K^PKC
refund is	?EUIM]
refund of	-3KabQ
refund or	<RF^EO
refund the	XA]>ID
refund to	9Bh>C@
refund £	BBZ<NW
refund ⏎	6>cWEC
refundable	KARaW@
refundable .	KBHaM>
refus	K[AUI?
refuse	W^;S>.
refuse r	XKGQM?
reg	XRIaG8
reg .	MS@NPO
reg :	RUJZG:
reg ⏎	FZFaJ9
regal	BWGCX@
regard	OKTYD@
regard to	a>KJJH
regard ⏎	9S>RPR
regd .	P^MKM>
regent	YABZC:
regent hospital	YABZC:
regional medical	dJLHN<
register	5_;=&m
register .	Q]HTM<
register addres	J?J[LS
register by	8;YE<e
register in	:JGUMb
register office	6UEFGa
register through	KbNKL@
register to	GcIBDH
register ⏎	KWP<>S
registrar	:ND@Ff
registration	Ni/QI:
registration :	Y8LCKZ
registration district	K@MNN^
registration expir	:aJYI>
registration mark	HcLMN;
registration officer	LBNLMa
registration renewal	aACZB:
registration ⏎	>XETBR
registry	U2A[7Y
registry ⏎	UO<YAG
rego	aACZ:9
regret	Q8VXCK
regular	SQa?K7
regular ⏎	PI^MN;
regulator	9_DLCU
rehearsal	O7<;5i
reihe	?W>ZJG
reimburse	W@]5V8
reimbursement	9^_BJD
reject	SaYMB7
reject the	F][PB9
reken	V>cJ3"
reken .	25lND7
relai	SAB=H^
relat to	IEOONa
relation	aDO9ET
relationship :	HaMLNB
relay	MNO@Pb
releas	<8]g8F
releas .	@FZaJ;
releas on	F9YXCN
releas to	PQa;GA
release	L3ZGaC
release the	?IaGNJ
relevé	H6TU9V
relief	0QcLRH
relief ⏎	BLaFNH
relight	F?CLFc
relight your	F?CLFc
remain	aY&U@A
remain $	Na8G?:
remain balance	W>ASDN
remain in	R_G=FF
remain £	gG@ED>
remainder	fRA@G:
remark	BcFABN
remboursement	8=o0?5
remboursé	:Q_:T8
remedio	MV@<BV
remember	_X:49L
remember the	aZCB>8
remettre	a<A6FU
remind	dY9;A3
remind you	Za>BH;
reminder	[a,P+E
reminder .	RaB5DM
reminder :	SA@BM_
reminder dated	;K@dJE
reminder from	WXJGL@
reminder notice	aLJ>NH
reminder of	R;V=H[
reminder that	:RCfE8
reminder ⏎	^b86=>
remise	:K@@Ee
remit	q83E@:
remit by	kC:=J>
remitt	M;W_?4
remittance	?:k1EP
remittance advice	0Bn7GD
remov	EQ9i;.
remov .	6X@bK<
remov from	M^ISN>
removal	Y:9=^6
remove	BgH@E=
renault	AVE=HV
rendez	BV>=A[
rendez vous	BV>=A[
rendre	E=T+1c
renew	.}"I"P
renew .	SR;WBE
renew :	KLN?LZ
renew and	YPGXC2
renew at	<kJD@7
renew before	?iLGK;
renew by	WW;7;Q
renew for	8[ETAR
renew from	GbHIH@
renew in	@YJHIQ
renew is	BlH>B3
renew it	@g6BAL
renew on	7>5GVh
renew online	9ZA>KX
renew principal	?WCIHU
renew soon	d;CLI;
renew your	=^D]E/
renew ⏎	DbMGCA
renewal	Je*a/@
renewal .	R_GEI8
renewal :	7jCTC3
renewal date	4]A7GU
renewal for	ALAa>7
renewal invitation	ZCB9@[
renewal is	?aI>GX
renewal notice	GaDSJ3
renewal of	Z@K=LZ
renewal on	NV>MHO
renewal premium	OVAWI=
renewal team	DRJ[P<
renewal ⏎	kID?B7
renouveler	GaJ<DC
renouvellement	<^D:DP
renovarla	9dGBIB
renovarlo	9c;6DP
renovation	TD_<C8
rent	z59P"?
rent $	K:@aFT
rent .	QK><I[
rent :	<ZHDMR
rent a	_=Y7E:
rent account	M8RMES
rent book	HIB^E;
rent for	a05a;F
rent is	mH;/>D
rent of	XI4c@4
rent receipt	<F=jI6
rent stay	85??Fn
rent will	?GGCNd
rent £	lO=1<9
rent ⏎	OX??DU
rental	RPMT5K
rental agreement	?L;[H[
rental ⏎	hAC<E>
rente	I=c3A=
rentenkasse	W@V=HD
rentenkasse mitte	W@V=HD
renter	;dAAXL
reopen	7A;ATf
reopen on	@GAHWa
rep	WEQ:BW
repa	eDE8HC
repaid	T9DVDW
repair	BdK#CZ
repair .	<VFJCa
repair or	V]ONP@
repay	X3G^;H
repayment	n:5LD<
repayment of	o=8:?5
repeat	@TE=SZ
replac	kI-84Q
replac .	UM?>BZ
replac by	]EF;MQ
replac the	O<FYGY
replace	[b?0LA
replacement	]RKD/L
replacement cost	c[G?N8
reply	58J:fb
reply .	9KW:N[
reply by	9>EFaa
reply to	V>AVAV
report	:F;B0x
report and	c<:YG9
report to	<S>GIa
report ⏎	<4CGFl
republic	D]E0QQ
republic day	9=;?[]
republic of	D]C=@S
republic ⏎	HbV?J8
republique	BQE;EW
request	6%Pr0]
request .	7@PZCU
request :	a?D]J>
request for	78MQCk
request of	I@IENc
request the	>F@ZGa
request to	Q<6d;Q
request your	TA<_JH
requir	7VTaOF
requir .	-=Xa]O
requir :	GYWKM@
requir to	VN=aHH
resale	<ZDHZJ
rescue	KV8c<>
rescue ⏎	A[@aB5
reserv	a9;;SR
reserv for	a;GGY>
reservation	X<W3@U
reserve	A63LeW
reserve fund	NI<SIY
reserve your	@GEGb?
residence	9QA;A_
residence ⏎	HBLJMa
resident	Dd@'<Z
resident :	]bD=G7
resident of	:69@Ep
resident permit	@aWDI=
resident since	M^NNN?
resident ⏎	=TUEIU
residential	KYGA>W
residential lease	BaNLLA
residential tenancy	?XDGKU
resignation	@9CgB=
resolv	aHBWG:
resort	>?GFaS
respect	WQOMF=
respect sir	UYQ=K=
respond	@ADAbC
respondent	I?Z?;Z
responsibility	S@;8Ec
rest	k=DKAC
rest by	gJ?FGA
restaurant ⏎	DKaRK?
restbetrag	[B3X6?
reste	NY"Y-D
reste dû	PB5aC;
reste à	S=>YC<
reste €	aTA8G=
restrict	bEGEKF
restrict without	aGIFNE
restriction	7BIJBh
result	1LK<Eq
result of	FEKJMc
result will	:<AEEh
result ⏎	;O[UJG
retail park	aAHIPD
retailer	A=FB]Z
retainer	e>:PB6
retard	XDU=CO
retest	OOCA;Y
retir	XFO6XK
retir teacher	[S@HU<
retirement	*RG6Ap
return	EKZ;9b
return $	aK>JGF
return .	IGOL4a
return :	XAB@KV
return by	aTJ5@M
return for	YBEM?V
return it	?7^VFU
return of	8CX@Hd
return on	@FaHLQ
return receiv	>JbHKF
return submitt	SFY@MJ
return the	?J[:QT
return this	]8?DaK
return to	4WXQWG
return your	FC=YKW
return ⏎	4aK98S
returnable	KLMdMB
rev	E>BU@a
revenu	4?W7Ag
revenue	R5aLKN
revenue custom	RLG8JZ
revenue service	RDV@LP
revenue ⏎	MXWWF6
revers	7AbYDC
review	FJPB6f
review .	VFS@NQ
review in	KDA@La
review of	TYTHM<
review your	EOXZK3
revis	IGZ@KS
revok	>@B>Hf
revoke	>BJIKb
reye	iT<:?>
reye ⏎	]R>AAN
reçu	9,=p2Q
reçue	5P@gB9
rhiannon	8^T<GJ
rhône	?EY<JY
rice	=BL^AW
ride	=_W9a0
ridge	W57[>I
ridgefield	G]K:NU
ridgeway	V@FIOR
rien	,]8d:C
rien à	48?hDO
riesl	IQC^F>
right	N^R,,Y
right .	JY7QDQ
right away	]NFFK?
right of	HaGHJD
right to	X];7AO
ring	AX8"[a
ring .	8P[IGW
ring before	La9FU7
ring by	AIDHa@
ring road	B<IF[Z
ring the	IY>C9W
ring to	?<EGFf
ring us	XYG76P
ring you	P<<CaY
rise	SUL9Y8
rise ⏎	:bDIFO
risk	aNBAGK
rit	B>FSD]
river	EJ5S>a
rivera	=FM[N_
rivera ⏎	=FM[N_
riverside	<UEXEP
rm	?J@uJ?
rm tax	KNNeNA
rm ⏎	AL@pJA
rmo	KLNcK?
rmo ⏎	NOOaLD
rn	=aRaAG
road	G[&INa
road .	L[DR@H
road tax	<ZGaJ>
roadside	?XERCO
roadside rescue	AaFRG<
rod	HaJMBA
rod licence	HaJKBB
rohan	AHa>JB
rois	I?>6XY
roll	=[DMPN
roll .	HUHZJ?
roll no	Z;IFMU
roll on	=TKBJX
roll over	/ZX^T/
roll ⏎	TYHOR?
roman	7BDEZZ
ron	ADU]X>
rond	AJaS:E
roof	K2M(a_
roof .	fBE>;F
roof ⏎	:QUOa5
rooftop	_W8CX9
room	TT;AIV
room .	KaADCL
room :	EHF9Of
room charg	?IMAOd
room from	[AHIU=
room is	K^?FJF
room ⏎	JI6aDJ
rope	PM?XER
rope walk	TQ@ZIB
rosalind	9eZS?5
rosalinda	?aG@BL
rosalinda d	FgJKE:
roscarra	YVMEI:
roscarra county	^@UHK?
rose	X45:^K
roster	?QCEA]
rota	6>;Q9k
rotterdam	?AIKbB
round	MYQYQ3
round .	BML[]:
round adj	KMNdN@
round adjustment	IJNhM:
route	N383]a
route :	<<HAaU
router	H=D_BQ
rover	<L_aB7
row	MY1a3E
row f	]TBT>5
row k	4UC_AL
row whitby	@]LVJ?
rowan	RZ:;:U
rowe	>a?HIN
roy	aKHFMF
royal	Ma:]=>
royalty	:Ig?B>
royalty statement	:Ig?B>
rp ⏎	GBG?Ic
rr	;B>Q@b
rs	}.Y@I"
rs .	nAU@A5
rs ⏎	l6T6E5
rue	771RKn
rue des	=9;KTh
rufen	>d@EH?
rufen sie	>d@EH?
rufu	VVCE=P
rugby	7RFWXJ
rui	iD?>I;
rule	iV-K2@
rule .	XV@YF7
run	S=P5Da
run of	<Jf?J@
run out	HCZ9@a
rundfunk	XC9ZD:
rundfunk ⏎	XC9ZD:
runn	*aWKIS
runner	OBU>OW
runs	Ju'HD?
runs from	T5:_6W
runs out	)~23J,
runs to	AF3UaS
runs until	JQ@X?R
rupe	7QM^IL
rupe twenty	EWL^M?
rupert	SRWCE:
rush	WP?A<T
ruth	4KRWXQ
rx ⏎	AFMKIa
ry	KaNVN?
räumungsverkauf	@>ABe<
règlement	m7:G>=
réception	T>AaH7
régie	aD:PE>
régie des	YH=THA
régler	h02WK(
régler avant	c?=Q=9
réglez	]EH6XD
réglé	5<IcX3
réglée	G=<cC:
régulariser	gDD9G<
république	?WFGF[
république française	?WFGF[
résidence	OYW8@=
résidence secondaire	Y];<DB
résiliation	@6>c@R
résilié	a8;]@8
résilié .	f@A9DE
s	FGOV;a
s $	]HaZ'+
s .	<INO;a
s a	V9:BT_
s d	SLFZK=
s l	6FZ;YT
s p	T7:ZDG
s r	A@aXKE
s rawcliffe	aAPIHF
s'élève	jF?6D=
s'élève à	jF?6D=
sa	@RHcCJ
sa ⏎	Y?OJMM
sacco	f>R6::
sad	MN?YGL
sad but	YPE@HT
safe	;OU^9G
safe .	R4PTDT
safe travel	@QE]I=
safely	>@^BE[
safety	9p//EN
safety check	G;D>Gc
safety record	7mA?E7
sage	NGW=JQ
sahyadri	EQ[;CM
sahyadri bank	=YaCFA
sai	aKJKM=
said	s9CM%3
said .	X=SX?3
said no	aOEDKA
said you'd	RXET>;
sail	JW2C[N
saint	[6/J5]
saint aubrac	ZVF@J>
saisie	Z:HUCF
sal	AaJ@GS
sala	@ZHQKJ
salari	9CUEI[
salary	@)q"7Z
salary is	ABcDIH
salary on	X;_8H5
salary £	EMDGMa
salary ⏎	<BU>F_
saldo	a)P@2N
saldrá	9:9[Ba
sale	D,[Bv8
sale .	ZEX6<I
sale and	[[E=JC
sale deed	BAHIKc
sale inclusive	KMNeNA
sale of	NFZ@BU
sale tax	Q@STGK
sale ⏎	F89S^N
salina	CDG<Me
salt	<UL>S]
salt road	MC@EYW
saltmarsh	]PAC@O
salud	?KFFG^
salud las	?MGGGa
saludo	.S_SAA
same	HLAG9f
same .	9;SQGa
same account	Y;Z2IW
same as	Qb@QD6
same date	CeF=J:
same day	[Z=TA8
same term	I?KLOc
sampl	F@UDI^
sample	AZ?5VP
sample ⏎	<aD;?N
san	LB30<o
san francisco	AGFJLd
sander	M:R9?a
sandhu	?aZFJ;
sandy	YX8QIA
sane	NNOjO8
sanjay	8I[@?[
sankt	XaH4:2
sanne	:Q8K=^
sans	SU-EVG
sans frai	K=A@La
santé	BYRK9P
santé n	?XICLS
sanz	<Ta;LR
saoirse	XF;ZQA
saoirse ⏎	Y>?AUN
sars	cE;EMI
sas	ZNOVO@
sat	KCHKDa
sat april	[:@[J;
sat dec	U>@Y@K
sat feb	L<[@<U
sat jan	N6V.G^
sat january	<DW?YQ
sate	HBMLMa
satisfaction	<H@dJC
satisfactory	JCJMOa
satisfi	NTD^I=
satisfy	AcMCLA
saturday	I'N;Za
saturday december	b;M<6P
saturday february	8?AAUb
saturday january	C8P5Na
saturday march	IT@Dc;
sauf	eQC4C9
sauf erreur	i?E7G>
save	7</Az5
save $	?BFIaF
save %	@<E@g6
save a	N?FNa;
save £	OAEVY?
saved card	VIOOJ>
saver	/[B48h
saving	MGN5]T
saving account	XCQ=LT
saving bank	TXQ<@K
saving on	B<RB_B
saving ⏎	7[OCLW
saw	=Z@WIN
say	CcX5EH
say so	2[^C>U
say that	:[URDF
say yes	HAIMaB
saying	@B;hE<
says	]@PH%W
sc	=FXPBZ
sc ⏎	>C]IMR
scadenza	SL4VBK
scaffold	3@>=Wg
scale	FPV^H;
scan	CFS-Nb
schade	3P;aAH
schade dass	9S=aC4
schaden	N:c8H;
schaden nr	N:c8H;
schedul	I<Ed<P
schedul for	C:P^<U
schedule	PaK;4Q
schedule :	WF=CKX
schedule of	DaEKLH
schedule ⏎	aaI7C8
scheme	[EX.SC
scheme ⏎	RFa?6H
schicken	=:?;Gi
schlussrechnung	M<ZWA<
scholarship	;PZYIC
schon	C;Y>TU
school	K&CSS^
school :	<@JYJb
school clos	>GIHLa
school fees	aJELFA
school office	a?8Y?J
school photography	aGBF>S
school ⏎	^0DV6P
schreiben	M@@]JM
schreinerei	MA.^4W
schriftlich	=TVF@V
schrijven	a38e?-
schule	MU=?JU
scienc	bEIDIB
science	WD98:a
scolaire	a?DNBF
scolaire ⏎	bCGAIP
scor	NT3BA_
score	@EDEIf
scout	]9?U<J
scout ⏎	dCGCAE
scratch	TUQT51
scrutineer	==BHFf
scrutineer by	==BHFf
sdn	FJLeKH
sdn bhd	FJLbKJ
se	9PST&^
se cargará	_:=PCA
se terminant	VC<YD=
sea	>A6[WQ
sea view	9<?TI]
seal	D5LYBc
search	G7?;Za
season	G^&SV=
season .	YK9^L1
season on	9OC]AQ
season park	SUEVD9
season ticket	;fFO3F
season ⏎	PVAQ;R
seat	_C6OWD
seat .	aF[<E;
seat and	WMBW@B
seat for	cF<JAB
seat ⏎	6S@JWV
second	r/W%MB
second half	f;WI7+
second notice	cHH@MG
second part	QB[9DP
second payment	nK7=I9
second year	;_QFDL
second £	bKBGGC
secondaire	Xa;<C>
secondary	W<<G:Y
secondary examination	U;>=<Y
secret	BC?HaN
secret .	AC>GaJ
secretary	Ya.*7T
secretary of	DaJKJA
section	YE6T6X
section of	Ca@[LD
section ⏎	b<0U3Q
secur	d@CEIE
secure	HCE?g:
security	7aQLVC
security deposit	8ZUa<:
security ⏎	@PA=Bd
sede	I9=]DP
see a	FaJHIA
see an	aQNCN@
see him	YEE>Ja
see it	MFiH9)
see that	bGGAJA
see the	TIM5^C
see this	]EU?C>
see us	L[DYB<
see you	AP;eJD
see your	Nc=@BB
seed	37XSPY
seeing	>aIIKH
seen	;CHEUd
seen on	JP=<H]
sees	;b@[B=
segundo	c616QT
seguro	9[/W]E
seguro la	NXAUC=
sehr	GQOX;K
sehr geehrte	8MZTFR
sehr geehrter	[O>W4D
sein	kR?15)
sein .	aaD4:*
seine	EdF?L=
seine gültigkeit	EdF?L=
seit	LGQS9T
seit dem	:CZVJQ
seksyen	MOOaOD
selangor	GKLaKK
selangor ⏎	HKLbMG
selbst	OF4.Qc
selbst .	HM=:S[
selbstbeteiligung	N;_9IO
selbstverständlich	>aGTF<
select	D29:oH
select for	=C?Cf<
self	Y@BJJV
self storage	aC@NDI
sell	5_A.bN
sell .	NaGIF?
sell it	OQII[<
sell the	Qa@AHN
sell you	@_WFC<
seller	DKd01V
sem	dEDQH:
semester	bP5@BJ
semesterbeitrag	^AT9BB
send a	@[NISG
send an	CAIdK@
send anyth	bK@LLE
send back	;6Y[EU
send by	F<T?YR
send her	aWCHD<
send in	@;?d?Q
send it	QIU<GP
send the	DU1HbN
send us	h.@M?S
send you	09f/a[
send your	IPW>OS
sender	N<5=[X
sender .	bD9D>V
sendung	I>?=^U
senior	=b@4QV
sennestadt	[>?B<V
sense	XaIJJ;
sent	S4QM4^
sent back	[XCHJ@
sent by	?GfEJA
sent it	HTS]D7
sent to	I=UJ?Z
sentinel	YDYEF=
sep	]b>/7?
sep ⏎	ZYNIN@
sepa	W;;U@N
sepa mandat	Z><WA9
separately	MK[?HS
sept	@LDQ9_
september	DMO43h
september .	AR_D8S
september to	T=FIWV
september ⏎	IT)BEa
ser	9SF@Fb
sera	]5X=QR
sera prélevée	gGE:J?
sera reconduit	?OC?G]
sera résilié	b<=TB<
serangoon	9IV==c
serial	Ij=62B
serial ⏎	B^B?=U
seront	JOZ.;V
serv	FL8DFa
serv .	G<<PAe
serv by	GXK[J@
serv on	aJGHN@
serve	AEKIMf
server	B?IXF^
servic	:]DF8e
servic ⏎	:_WF8S
service	NaAE6a
service $	cRNLO<
service .	OE;UXK
service :	Ha:ODR
service addres	iKLAO=
service charg	gJJ@OB
service charge	d96VCE
service conservancy	HIF^L?
service date	URSXM6
service des	F^[>C6
service due	7fE6EE
service fee	CJHELa
service from	fKF<L>
service on	O:T49d
service period	aMOLO@
service plan	H@IGLa
service will	GHEcL9
service ⏎	O<TDIZ
servicio	>VSXCK
será	6Wa:CN
será el	6Wa:CN
session	fKG>-M
session £	aEHIEG
session ⏎	eEIDDB
set	L2-V^]
set aside	7H[YKV
set the	J@<ZFW
set to	@[@<CY
set up	b?+UKO
set ⏎	=F@EaW
sets	K@]?S>
sett	bGE>KH
settl	F8MtE,
settl .	DB?eF;
settl before	kGB6FD
settl by	g<?AJA
settle	~+;6+E
settle by	YBAXG=
settle up	l9A>>=
settlement	c<^:58
settlement administrator	SF[9H>
settlement date	^GM>AC
settlement ⏎	;Ta;JL
seven	GPP0RY
severn	I<;aC]
sewer	eM@>B<
sewer $	aFCCHE
sewerage	aDCVJ>
sex	<^D>CV
sex :	@QICGY
sex m	JaKKKH
sex sexe	JdLJK;
sexe	HcKDJ@
señora	RaW9>2
sgd	Y6La7>
sgd ⏎	O?@aCK
sgst	OFG?L]
sgst %	OFG?L]
shah alam	JLMaME
shaker	CECAc=
shall	Z^X05<
shall be	FJg6?O
shall i	T_@KI;
shall pay	]L<GIR
shall we	P_JIH?
shane	D=[<FZ
shanice	]ZBAJ>
shannon	<BVMJZ
shannon western	=EXOJU
shanti	_=F<JS
shar	F>p%ID
shar servic	=]TDF;
sharda	V?:_E=
sharda girl	V?:_E=
share	_5l93"
share $	kE:AL;
share of	aBXBB.
share ⏎	ST_;D9
shareholder	@D[GNY
sharma	=7PBa[
sharp	Y>EANR
shaw	=TU:D^
shaz	_HS?<>
she	EX,SHZ
she has	@YEJK[
she is	<bA?GQ
she will	DMK?L^
she'll	FE5e;L
she'll be	]XF@I@
she's	ZY5U=>
shed	4eSa;?
shed and	;fF@EL
sheet	J=>9-s
sheet :	9;?X>b
sheet of	^L@BNL
sheet ⏎	=CM9Gf
sheila	EOL>J]
shelf	DS>c?8
shell	LYO_O=
shield	@QGaLF
shieldfox	EOE<F_
shift	LVF=TQ
ship	OROJW?
ship to	aGI=JK
shipp	ERb3Z<
shire	]@YJR0
shire council	XHaIO;
shire of	_:V=CB
shirt	XB5]?1
shoe	@2XKSa
shop	SaGI["
shop .	UT;:_4
shop by	Lb>D@;
shop for	fBEFE@
shop with	SaKII>
shop ⏎	9WPaJ:
shopp	MYTPM>
shopp with	CVZLI@
shopper	MTX:NF
short	A@TH8b
short .	ZO;@CT
short sleev	?>HGCc
shortfall	eA<DHE
shorthold	?aJKMD
shorthold tenancy	?aJKMD
shot	7bC:?R
should	9<m0>b
should arrive	>JcGM?
should be	58cL0]
should have	_5J3;U
should reach	I@V<Ea
should see	;IfAH;
should the	?W^HI>
should we	8[KD=]
should you	YSKBW0
shout	A[=R:a
shout .	?ACVF_
shout if	D_MVK?
show	8NQM]N
show .	OEUXH>
show a	HZ@LZ?
show in	cH@@GN
show it	?bCXJ<
show no	dIH=FA
show on	K3p,:.
show that	OKDD@^
show the	<@IVMe
show this	:>=Ck;
show up	8LbY=9
show you	J;:V]:
show your	8W8VOT
show ⏎	MUM]N<
shower	KTUHW=
shown	UG>aBA
showroom	>YEJ]@
shut	QGNI&Z
shut at	X;[:AJ
shut from	>E@WE]
shut to	>MHCHa
si	Jh%7GP
si no	IU<2=a
si paga	fB<>FB
si vous	KcB:DI
sibl	gIE=FB
sich	Wa2C-R
sich bitte	M:BEFa
sich eine	a@U;J9
sich nicht	CeFEF6
sich um	?jG9I?
sick	<SMELa
siddiqui	HaJKNF
side	B@G5Lm
side .	AJG@Mb
sido	8@ZVZ:
sie am	_SN6;6
sie bei	aS9QH:
sie bis	14a0^[
sie bitte	@_Z6CF
sie den	hL.&7T
sie die	I]2:^H
sie erhalten	>=a?X;
sie es	ZdA8C5
sie haben	4TV6b3
sie ihn	QcCAG6
sie mir	cA:?IO
sie mit	=Q@?^M
sie monatlich	<HcFJ@
sie müssen	<=W[JY
sie nicht	4Z>aBG
sie rechtzeitig	BaGGG<
sie sich	KX77=Z
sie spätesten	jE1GHD
sie uns	QHN4Aa
sie €	e8K<>@
sig	R=WQC;
sig ra	S>WRC8
sign	5G59Uw
sign .	NT6L@[
sign and	N=?D?d
sign before	?=E>Kd
sign by	#OQ4Ud
sign for	QEX:AS
sign of	E<IFKb
sign on	X6NQQN
sign the	HaJ7EV
sign up	;P=:q.
signature	GO2NF^
signature .	Q5=JEh
signature :	8RMJNa
signor	;R@:B^
silk	@UFJ]C
silver	GMP0O[
sim	>i61^(
simon	Kg3<4R
simon rawcliffe	C]?=FW
simple	V>EC[Q
simply	3M4NCe
sin	XON?X1
since	IZA0=a
since january	A9@CFh
since last	;TEWGY
since march	>_IKJO
since november	KY=C?T
since september	A;GIMg
since the	PaIBED
since then	NI^JL=
since you	Y[IX;(
since your	H:RDXa
since ⏎	;@@<>n
sincerely	NHGBDb
sincerely ⏎	+GPMHh
sind noch	[;A?F[
sing	N<ECV[
singapore	:>J<Nl
singapore ⏎	=<QB@f
singapur	aHFBEA
singer	_>A>;T
singh	@PFCJa
single	ZR2T?G
sink	mA;<H@
sink fund	gEA@J>
siobhan	P;[4Fa
sir	aeE1L.
sir ⏎	UZO;GB
sister	FJZX?M
sit	_H?UM3
site	2^B<OX
sitt	[T/EY;
situation	aEIFL?
six	CXZ7VF
six .	]7Z?R=
six month	,a^3NP
six monthly	=:HEJh
six week	M]@FY4
sixty	R;M^GI
ski	]S;8T<
skill	@aFG[=
skip	]I1RR1
skipp	N@KIO^
skoda	EeM@N=
skonto	bD@A>D
sky	BaLMNA
sl	=]HIIJ
slat	LJ@J[J
slate	aCG>YF
sleep	BH4KaP
sleev	?>HGCc
slide	cICC;L
sligo	VTACX@
slip	TSI>QM
slip below	HaG=HU
slip in	?YBA^=
slip ⏎	;MWCVQ
slipp	dR;8=H
slot	CE01Nj
slot .	B?AHT_
slx	IeIDG>
slx b	IeIDG>
small	NAaIS@
small busines	IZX>SB
small claim	AGbFBH
smart	aCA<GT
smell	O_MGH@
smile	]>>9>^
smith ⏎	DTO?La
smok	;ACD[[
smoke	<GCAGc
smoke alarm	>;BAFf
sms	]@;7P[
smt	J8J5Al
smt .	M;M7Bg
sn	;@HJKf
snap	^OECS>
snip	QXD>Y7
snow	M@OOTR
so	[R[O/B
so .	VZQBA6
so a	XI?[K;
so before	a>CEDS
so by	G;a>AR
so can	i?@@A?
so could	aJHAGE
so do	ZZB<R=
so don't	bC==FR
so far	g==9AN
so give	>aSHH?
so i	TPY7S3
so i'm	=P[]G?
so if	X_GGE:
so is	MXaD=:
so it	QRQL@H
so it's	JSTWC<
so jan	T?<YF=
so let's	^TGF>?
so look	?JaDLF
so no	41WL?d
so noth	CVA>FW
so part	RHYCL9
so please	_a-R76
so send	SG=EaB
so sorry	;AbQH<
so that	gJO"6O
so that's	oJ57C6
so the	>TWS=Q
so there	8Sa:?a
so there's	873a7f
so this	VX9X94
so we	BVU,MT
so we'll	KB[TL@
so we're	DBLcE=
so we've	PJK<^9
so you	?X.a0Y
so you'll	W_E=H8
so you're	:@aXIF
so your	GPKJ8[
so £	_@A;DV
so ⏎	cMM:AU
social	M?d-HT
social security	@=Y?Ba
society	Ja?Z>I
society ltd	bDL>M@
society ⏎	?WG[BO
sock	A76U>d
soe	LLNgN<
sofa	T1M,Eb
sofa .	>CKIS^
sofern	DGDDHb
soft	LNC]H?
sohn	OATU@@
sohn ⏎	OATU@@
soin	:Dh=B=
soit	m3M,8L
soit €	aAW<E;
sokolova	Z@G?IX
sola	b=<?JU
sola health	a=<@LV
solar	@1PTh2
solar ⏎	K=O]U<
sold	)0pSUP
sold .	-Ne7FU
sold are	JLMhM?
sold at	UBa?G?
sold the	9J]WQ:
sold ⏎	W@XPM?
solde	IJXM:M
solicitor	dSG67C
solicitor ⏎	[>MBET
solidarity	=6R]:Y
sollte	k>>;I:
solo	M[>R?=
solène	5VDZFR
some	BaLB:S
some of	@VMMLY
somebody else	[Q<BBL
somebody over	CC@FEe
someone	?Q218k
someone else	C_>AEQ
someth	&dPJMP
somewhere	RI@[G;
somewhere safe	UMDSL@
somit	JeP7>3
somme	^0,d7#
somme de	:BAgF=
somme à	fJI<K@
son .	<;dMBD
son bhd	KLMoN3
son terme	DdH@F;
sonntag	>;@D^Y
sonntag .	@>BGYZ
sons	aV6WI1
sonst	CT=>VR
sont	5CAeXC
soon	OV5ZO>
soon .	HbB^?-
soon ⏎	ZLCTK;
sooner	^4;B]N
sorgen	YA>FEV
sorgen sie	YA>FEV
sorry	C;gU4J
sorry !	7FU^W>
sorry .	TXR:;D
sorry about	:?dM@M
sorry again	NC^CJ>
sorry for	N;R>B_
sorry to	@MUa8D
sorry we	c;;:CU
sort	d@ML/G
sort it	n<>;D5
souhaitez	<fIGL:
souhaitez pas	<fIGL:
sound	aDEILM
soup	7;=T?c
source	GBTFMa
sous	_T?>EE
south african	SFZ@MI
south ⏎	@>K[H^
soy	b>A@AH
sp	:[IGS[
spa	1d3BSE
spa ⏎	9a?=RM
space	JdCAN;
spain	K:KFJa
spain ⏎	K:KFJa
spanish	=XB9a;
sparbank	:ZDFGZ
spare	3;?aSa
spark	8U]RBO
sparkle	E@9_X;
speak	Rb@?Z2
speak to	WYCAV8
spec	UK]=C=
special	N/8IfJ
special assessment	_A;BAT
special levy	YB?aF6
specialist	@>TAHa
specimen	EVK@HV
spectacle	KXCZD@
speed	]?BUMG
spell	5TGD<f
spend	%YP4fO
spend $	<<A@bR
spend it	1[a9:Q
spend £	BCCHd>
spend €	A=HKd>
spent	JhT990
split	a=V=B:
sponsor	aG>^A.
sport	QO6Q[@
sporten	?a>YD8
spot	Oa;JJJ
spot .	KLCZS>
spott	?U^CHA
spread	m1/MT/
spread it	i=?EH>
spread the	MGAWZ=
spring	QG:T_?
spring .	CaMEY>
spring number	CUG@ZB
spring term	R;9a7F
spätesten	Y]Z"4-
spätesten .	PX[4A.
spätesten am	TYW5B+
spätesten zum	cDDAG@
sq	?KITKZ
squad	^;F[C8
squad fees	P>H^K?
squar	H@;eL9
square	WI:cE4
square ⏎	RKMYK>
sr	I7Y]JH
sr %	LNNaNB
sr .	N/aDCN
sr :	KOO=Od
sra	SO7V<M
sra .	SO7V<M
sri	UP@VMK
sri lakshmi	_DDDT@
ss	?QJZET
ss a	J=M[IZ
ssn	;Pa=FH
ssn ⏎	A>aBIF
st	Y?5ECa
st .	ZF7JAV
st dose	HAMKMb
st february	A9UW:W
st half	aIGCIA
st installment	aLHHIB
st march	:dJBZ4
st st	@HMKN_
st ⏎	JS>LUT
staan	^;?9B[
staat	R<_9*P
staat klaar	<S=BG^
staat op	=>WWFQ
staat uiterlijk	;?f=HB
staat und	ZAUDC<
stack	N=GBDa
stadt	PJ3L4a
stadtbücherei	K>5B9e
stadtbücherei wangenfeld	QLG@IW
stadtwerke	[3?a?M
staff	8a[;/O
staff ⏎	9Ta?AH
stage	i847LH
stair	0KE1=n
stairlift	FaBA[:
stall	N=4W^C
stamp .	A?YZW5
stamp duty	TD>:WY
stamp on	QdG>;A
stand	O[=]9A
stand .	G@FUG^
stand :	aEW7NA
stand at	C>VZDM
stand order	P<>[AV
standard	,nOH=I
standard rate	;hP>@I
stanley	T?GGHa
star	RK=W]6
start	,JBRWh
start .	WWB9HR
start :	.JRL9b
start again	HA<O@a
start at	?=FZYU
start by	>UADH[
start date	3W=5Hd
start jan	<fE<I=
start january	R;TO8U
start march	Ka;a97
start of	EaGILA
start on	Q=IM+e
start your	8K]De5
start ⏎	=TIHGZ
starter	UaJOL>
stat ⏎	P]KJM@
state	MXL??U
state bank	YX;7GR
state board	TE>=<X
state pension	@E_GLQ
statement	O'SM0j
statement as	:DROJ]
statement balance	?KAdMW
statement date	Y5M@CY
statement for	E=UEE^
statement is	EKe9NJ
statement of	KK?><h
statement period	QA;8Hd
statement to	;F;BIf
statement will	<D:TCg
statement ⏎	J.U2:o
station	8a.SGP
station parade	FPDG@]
stationnement	KQCX>L
statistic	CBFJ@a
statt	E-QS]L
statt .	E8U=XW
statt euro	P?HZHL
statu	<7N^[S
statu :	*BT^^I
statu ⏎	TU>TG<
stavro	WS?8:Y
stay	;bBC:_
stay .	8nJ=J5
stay as	7BXECa
stay at	18V5Gl
stay in	:aQEVC
stay on	2e5b5>
stay protect	^DFTF8
stay the	C<GVDa
stay until	G?FG]O
stay where	;:A?Gh
stay with	Jc>.:V
std	WEGWH?
steel	J>aS@C
steel pipe	KAYZJ;
steht	:T_BJA
steht ihnen	:T_BJA
steigt	][BDD8
steigt ihr	V]EFK;
stellen	8WCE@a
stellen sie	BbIJH;
step	a4EIOP
step .	XPCZN@
steuer	M<869^
steueramt	a=R>@>
steve	[E[CB?
stick	S=76VZ
sticker	Xk7B9%
still	Z[)NH@
still be	BE?a<O
still come	AMDbE:
still got	LZEC9R
still have	_Z@CD5
still haven't	IUE?KW
still in	W[>;?F
still need	@U>8Cd
still open	bXAAD9
still owing	aVBAF?
still right	DRJ[P<
still to	ZB?MV;
still unpaid	m;E6><
still want	<]MJGQ
still your	9BV^DQ
still ⏎	cGBF?D
stitch	S<=UCW
stock last	BHIKaC
stok	DFCKNb
stone	EaCYD@
stonebridge	<a^JND
stop	Kh"[W.
stop .	8X?Ua?
stop at	VX>W9/
stop being	AfIGL>
stop by	cBFBBC
stop on	Io&.PC
stop that	T_GAG<
stop to	SME<]:
stop using	?<R@Fd
stop work	Xa?J>C
stop your	N>Cd<7
stopp	Sa6N7M
stopp .	A_GTL@
stopp the	T9BRDX
stopp ⏎	?aJTL?
stor	9WSWVA
stor ⏎	?ZGUTA
storage	kW(C==
storage unit	QU?XH;
store	M;*Y[P
store .	gIKDK;
storey	GBJLKa
storm	Y;a6JL
storniert	1>?mE6
storniert .	@DFaK>
story	N=aBC<
stove	9U??Cc
straight away	MaPCU5
straight to	<EeDH?
strait	O[@<GU
strait bank	E[A@IX
strand	?TH5S]
strand utr	MNP>MV
strata	]B9TA4
strata plan	SD@]D8
streak	:iF;D;
stream	:FECaV
street	6B-&av
street !	@IEEc?
street .	31:AUo
street addres	S8IFLa
street invoice	bNMHO?
street ⏎	LbG8EO
streichen	aHCHDF
strictly	FG;[RW
strike	>CZU=_
string	SNU<=T
strip	78?GcU
strip and	=?EA[[
strokestown	]@AAGV
strokestown ⏎	]@AAGV
strom	dHEBN?
struck	a=@<ER
struck off	b@IDGE
struggl ?	cDFHHB
stub	SDQ6DU
student :	a@DTHN
student award	T=LZIK
student finance	Y@PCIO
student loan	;DG<Eh
student ⏎	WCV9IB
studi	_>ICHT
studierendensekretariat	^AT9BB
studierendensekretariat ⏎	^AT9BB
studio	TT.aO*
study	7]<<Ba
study permit	JcHLM?
su	NYYKI3
su cuenta	H7VaD<
su póliza	O;B^HF
su tarjeta	SZA;FN
sua	UN9W?C
sub	7aQQDR
sub :	:_aEK>
sub total	9[IQLX
subject :	NKN]P8
submission	@M[ABU
submit	?URD[K
submitt	LFF.<d
subs	l+-W'>
subs are	gBH@?8
subscrib	^C<MJW
subscriber	W^9S8<
subscription	]O"];@
subscription .	7T:a?H
subscription £	U;D?EY
subscription ⏎	<dF4FP
subsidy	J?EeD5
subtotal	h=ENDD
subtotal $	hCKLJ4
subtotal ⏎	fCGAGI
succeed	<[@aG>
successful	B:Se9G
sue	OTHTY>
sufficient	aE7PH?
sufficient balance	aA7QG@
suit	T-*U1^
suite	W<WKFJ
suite à	R<a=F=
sum	iKHRG)
sum $	XB?YBB
sum assur	:[@VHR
sum insur	=iGBK9
sum is	dBQ?C?
sum of	U57_[>
sum to	_BLCH>
summary	4I=[Jh
summary amount	IMNkN>
summary for	7H:CIj
summary ⏎	=OHFJf
summe	aAQ=?@
summer	LX#WW=
summer .	FQ:aLC
summer camp	aHIGGI
summer school	I=A@ZW
summer term	RIH^H8
summit	PG;XRN
summon	T45Q>b
summon for	CIIMLa
summon to	^CG>HQ
summon ⏎	=?DKEg
sums	F<WW@U
sun	9*NA]e
sun feb	<9AD>l
sun jan	K<W4L_
sunday	Z.0XaH
sunday .	?HIKaS
sunday december	aF>YB=
sunday january	L1S<S[
sunday morning	cLK@MC
sunil	>SIELa
sunita	RA>NE[
sunny	YAUBW6
sunrise	C@BLIc
suo	@V3f@2
superintendent	G>MLKa
superior	:=?O^T
superior court	?EGYJW
supermarket	BWXMW@
supervisor	@^NIHQ
supper	N>O5RZ
supplementary	_:T@I;
suppli	QZ@CZH
suppli ⏎	IGL0Nm
supplier	PBTWG>
supply	[16IM^
supply ⏎	^>C:TQ
support	=TqK5%
support agency	<U_<E>
support ⏎	V?UKGN
sur	L>GDcJ
sur frai	X@DXC=
sur la	AaEAHD
sur le	T;R0SV
sur les	T@=9_K
sur présentation	?PB@a8
sur votre	X9VJ=M
suraksha	UOIXN>
surcharge	aF3X;1
surcharge £	OHDaF?
sure	pT:@C8
sure the	U^KJN=
sure there's	aDBLG@
surf	K9@@[T
surgeon	ZC>VJ@
surgery	2LE+.t
surgery .	IHIFJa
surgery :	@BHGCa
surgery ⏎	W9?CDa
surname	>YEDRS
surplu	3Gl;I>
surpris	<[^><<
surrender	7SIYHO
survey	>&+F]k
survey ⏎	<9>V[Y
surya	GBIbKA
surya bank	GBIbKA
surybk	GBIbKA
surybk :	GBIbKA
susan	@[KEKN
suspend	]740cE
suspend .	^=AD]<
suspend on	FF@<^T
svc	aDBNI<
swap	:N4]Ba
swap it	>[GHAW
swapp	T6@=Cd
sweep	GO<S^9
sweet	GV_BJ9
sweet marisol's	JZ[G9>
swept	XS9T@;
swim	M^;R8D
swimm	VFC=9^
swimmer	WXD>>Q
switch	0c8C_F
switch off	<f:GRB
switch to	A20KiO
sydney	TM5?OW
sympathy	P@VZI=
syndicat	FAD<Fa
syndicat des	FAD<Fa
syndicate	7Gh=AD
system	]JI]@4
szabo	>WEHXL
szymanski	PTXBD>
séjour	Ib<WA5
t	2EHHWd
t .	9KO^ET
t m	M14FaH
t ⏎	:<VB?f
ta	NV-h.-
ta .	Q?AaDC
ta licence	UQEP@B
tab	[8:VCS
tab .	V?GBJa
tabby	;SDCAa
tabl	O@CSXP
table	Y2@QaF
table .	ACWD[?
table a	KJOaOD
tablet	=[AOAV
tae	LNOaN?
tag	A_=KJG
tag frau	MY.Z=?
tag herr	MEZ4?W
tag ⏎	JPE]>B
tage	OC<<U[
tagen	WDR>>Q
tags	Sa?R@9
take	HW=WNK
take a	W@HXRA
take about	DaC@CS
take any	F>KcNG
take away	<aKVJJ
take care	ECDdC<
take five	IaCHGH
take it	E>,]Na
take notice	aO=BFI
take out	:IDIe;
take place	S4O3XX
take this	JQ@^V5
take two	CjIIC9
take up	>aWGGJ
take you	]MM3?U
take your	GQOD7a
take £	KO=R=Y
take ⏎	f??@KA
taken	FC"q9V
taken .	8UD]FI
taken away	>]IEKV
taken by	.[8e?O
taken from	M4<OCd
taken off	Y<RPBJ
taken on	ZM2T6T
taken out	Z]8XI7
taken over	;@CQ]P
taken up	Y]G?E:
taken ⏎	;aA]IB
taking	G^2O:V
talk	Fh22CR
talk about	;aDCK[
talk to	NiABE8
taller	H[?U>L
tama	J>LLEb
taman	JLNkN7
tamarack	H>U^E<
tamika	BZUXK:
tan	OE@NRZ
tandartspraktijk	X98[<4
tandartspraktijk de	X98[<4
tank	NE0-aa
tanneur	I@BUYN
tannie	aA@=AR
tanvi	^LZI?9
tap	FO3XPT
taps	:dD@?Q
tar	FKNhN=
tard	aEY"HH
tard le	TGa%JJ
tarde	_P5;>O
tare	GaLFK@
tarif	HY82<Y
tariff	Qa=:>Q
tariff which	CcKJEB
tarjeta	?Z/a4N
tarjeta de	7hD?D;
tarn	T>GEVZ
tarrant	;DT@^Q
tast	eHDD?D
tast is	eHDD?D
taste	L@CF_F
tax	V1aV?O
tax $	a:S<<K
tax %	MbFAKF
tax .	[T[B?8
tax and	C@R>Fc
tax assessment	iH=:J>
tax bill	XE<CHW
tax calculation	>KZAMT
tax code	@>VMH[
tax collector	aJJJKD
tax deduct	7<M8Fk
tax due	gJAHM;
tax for	IW@XJC
tax id	>WWaL:
tax it	;_GWMC
tax notice	QKG[M=
tax office	6cX:II
tax on	]LQ<JF
tax receipt	CUIaM;
tax return	P<HNF]
tax rm	JMNdNE
tax statement	RH@XKO
tax withheld	8ECBIk
tax year	X1B@>a
tax you	^M<AOV
tax ⏎	Z8SSDG
taxable	R@TFJR
taxable income	XFZ@LB
taxe	a3SYN9
taxe d'habitation	gEB<GA
taxe withheld	BMaMNC
taxed	A;_ZH>
taxi	?JaCKI
taxpayer	fFHUA4
taxpayer :	fDO4JB
taxpayer id	MFG_M?
tb	Wb98BH
td	HbLQK?
tds	7Xa<GR
te	O3>hKM
te betalen	b5.a62
te doen	3-MhAR
te maken	a?<8DT
tea	bJ0KCO
tea .	eO;B;D
tea and	8AFEYa
tea for	KbD=C<
tea ⏎	IKNcN?
teacher	=/b/Sa
teacher pension	BGaGJA
tear	*A9oYH
tear up	1;<pD9
tech	PXG=;Z
technician	^@WVF=
technique	@[E>IO
ted	WO>[?B
tee	PFIbJ=
tel	8@HiJU
tel :	?CIdJQ
tel ⏎	<BFaKR
telecom	XCBYJ?
telefonisch	?RD>Ka
telephone	<D]CQ[
telephone :	>HLLOe
television	SE@U^7
tell	+YN>6l
tell me	UN;<=a
tell the	8aaaB6
tell us	;aP>:V
tell you	5EZNKZ
teléfono	UC<YK:
tem	LNOCOa
temasek	NEB[F?
temp	RUXGH>
temporary	P]=DBD
ten	K]AaE3
ten days	a:R?HO
ten instalment	T9AaA:
ten minut	JN;GT[
ten work	?DaBES
ten year	=lBT<7
tenancy	,iH_8?
tenancy agreement	7WACJY
tenancy deposit	;PYGLS
tenancy is	:eHZI1
tenancy start	J>FYK[
tenant	>dN?3R
tenant .	8[@CDX
tenant :	EQ:KF[
tenant ⏎	?dEHK>
tenant's	^X<CJD
tender	D?]^D>
tender ⏎	LNNaOE
tenner	I;AV_8
tenni	aI>M@:
tenni club	^8BSDA
tenth	a:;?YI
teresa	PTZ;F<
term	ah1K;=
term .	JXP-=U
term :	_V/U53
term are	m@B<@9
term assurance	<aESJA
term due	YGFSJ7
term ends	Z<KFIW
term is	=qEDB2
term of	IUF@IY
term on	;k<?GD
term visit	IDEFLa
term £	gEDDF=
term ⏎	La5Z;F
terme	CaGGEC
termijnen	NC[?GB
termin	5W;;:b
termin :	>;A?Ee
termina	6F=a@N
termina il	;6C^DT
terminal	U9AJJ^
terminant	VC<YD=
terminant par	VC<YD=
terminat	6j@QG6
terminate	NgA<E>
terminate on	AfDEJ<
termine	CfD;I8
terminée	>@X>Fa
terpstra	YOQ;HB
terpstra ⏎	YOQ;HB
terrace	GW4>]P
terrace ⏎	Z]CLI9
terrier	AYJ?LZ
terug	-CmL8C
terug .	:NaSB/
tes	BcD5DK
test	Ef2"F]
test :	>fGAG@
test centre	IjLKG7
test certificate	L^NNO@
test due	>NE@Ea
test from	BiHKB4
test ⏎	KA?9=a
texa	Aj==<E
texa ⏎	<[DGDY
text	1SG>eV
text me	APGC@]
tf	UD?JGZ
th .	?C+e4Y
th and	4EQPMa
th ave	>]I;M^
th day	7FHFIh
th dec	iABBB=
th december	I@8ZTQ
th feb	ZDD>EX
th february	=IYQ[C
th floor	:WABIa
th jan	L>[CSI
th march	T^SD;7
th october	HGIKNa
th of	]@4^@>
th so	Z:]:B:
th st	UJKaO?
than	hMR"L>
than a	<[XEIK
than april	LU[@D=
than december	d8@>>X
than february	ZPM4QJ
than january	Q5a>a2
than march	]ZCCL>
than that	XVCNI=
than you	l9<I=I
than your	K_;GGQ
than ⏎	aIGJJC
thandeka	GeBQF9
thandi	e<.(:Z
thandi ⏎	R:A:A^
thank	?-;~3I
thank !	SF;a<<
thank .	:TWaD4
thank for	8NAfBO
thank from	6HGjH;
thank to	B@D:<j
thank you	B*>z>S
that	Tw>K78
that .	OjJJ0"
that :	Z;JFN^
that and	BbHKJA
that are	S_LKL;
that come	7mA<=<
that date	[[44BO
that day	Ml94,M
that i	6_IFKT
that is	^RH-:P
that it	bK82ET
that it's	NNHHZ?
that leav	I9Z<J_
that make	SI@>WS
that morn	YJR>AQ
that night	NbKDD=
that no	AR@]BA
that one	SU?SV=
that price	<?GJd@
that take	T;=a:T
that the	PEJX7V
that time	Hb<A?J
that unles	cNBEK?
that was	@0EgZJ
that will	OhB:A7
that without	EbLLMA
that would	]I@UF>
that you'd	R_?BF@
that you're	=TGaK:
that your	KkDKA;
that £	a<VDF=
that ⏎	<SPFDa
that's	XRNUA8
that's a	M@ZU>:
that's all	D?E^IU
that's the	U_C?G=
that's you	8B?hB<
that's your	JEXDZ@
that's £	[?_<;6
the $	X<Tg,"
the %	AbJNFD
the above	;c9REL
the account	g)TM4B
the advance	NJ[AG@
the agm	aRA>?E
the agreement	WS=UJC
the amount	CHaRX<
the annual	aC<AHT
the applicant	>HXIF[
the application	M^@AMU
the arrear	<FZ^LB
the assessment	EDNaE;
the autumn	@YW<AT
the baby	@UXAV9
the back	^7@-S]
the balance	cQ=S60
the bank	a1PUNA
the bar	b;;O?Q
the barn	aPCGA?
the barrier	DaHCBM
the bill	K6RfB,
the bin	?=UaIV
the bins	K=FZJV
the blood	??IIGd
the blue	QDV=?W
the boiler	P9B@Dd
the bond	EON@[H
the book	v(?D0B
the bottom	;_K^I;
the box	BOU=>[
the branch	RV:?VG
the budget	cL<LLF
the buyer	9@@>dR
the captain's	[DEV@C
the card	;ga:8E
the case	BS6BO^
the cash	VTNQK9
the certificate	?QCXXK
the charge	o5:OA<
the check	K?^UGE
the cheque	EGbFE?
the christma	K8[S9O
the claim	Q=K<C_
the claimant	aALN>G
the clerk	a@CKKM
the climb	NW@[=:
the clinic	=?JGIf
the close	XZ?EJE
the club	_S9AS7
the clubhouse	RHW@EL
the co	PA5bN9
the code	ONN:YL
the collection	:YaXA7
the committee	BC6N>g
the community	QD=HE^
the company	GNZ:?V
the concert	9;WCDa
the content	fQB;H<
the contract	ZV>RFA
the copper	Hc8Y<0
the corn	G7U;XV
the cost	U8PRSD
the cottage	aNW@>8
the council	F[;>CY
the council's	[a@DC9
the counter	WBTG9R
the country	M[<=Z:
the county	T5/_=T
the courier	=9DdW>
the course	a6CFAV
the court	Y7M]:<
the credit	HaMZ54
the current	7bUEF?
the daily	:dBU=?
the date	<[<_QL
the day	WR%S<P
the debt	g@@BB?
the defendant	[JQGH<
the delivery	CGXE_?
the deposit	f?M0ND
the desk	<cJaE:
the detail	DSJ[O>
the difference	UAa6C8
the dinner	FB<VF]
the direct	ZI:VGC
the director	<GaHHS
the disc	@cLIIA
the district	>JFKLb
the door	H-.F^d
the draft	]A@?ET
the draw	PJb7O2
the driver	;=j7EH
the due	JI@cI@
the earliest	Z[KFL>
the embassy	UA=aEF
the employee	JHCMMa
the enclos	9ZTMSJ
the end	I]?[C>
the estate	S=a;DD
the even	]A>ECU
the executor	7KZ]LP
the extra	=RTO@U
the factory	?YCK?Y
the family	<FM_TH
the february	Y;>S=Q
the federal	P@CJWZ
the fee	l8;K+M
the fence	SCaD?C
the file	aRDQF=
the financial	@YJHNX
the fire	8PS7E_
the first	h7aHL+
the fixed	AaFF;Q
the fjord	OBIE_@
the flat	FaO7IN
the flood	=aXKL>
the floor	W?UHAL
the flower	AIHLIa
the follow	;I?PUb
the form	HI<WXO
the free	-a7/aK
the friday	eL5@FC
the fridge	N>Q>FW
the friend	9aGaDE
the full	RSZG4C
the gate	Ja>.QH
the grand	E>ULUX
the grant	W:YDHU
the gravel	eGGE?@
the green	XSHCN?
the greenhouse	Z?BSHN
the gutter	>FGUM^
the half	UDY9@T
the hall	cB=>CM
the harbourmaster	M?A]FB
the health	<]LLIS
the hear	cC7MHJ
the heat	>BWG[P
the hill	R>IUBT
the hire	TaFGAA
the holiday	Z1KNHL
the home	?QUE[G
the hospice	XDM>@U
the hospital	JRVS<@
the hour	=]X@<K
the house	CIIa];
the hut	aHA;@O
the instalment	583tC/
the insurance	Ha?JJQ
the insurer	NcA8@G
the interest	E?AKBc
the invoice	J?BbGF
the irs	TF@KJa
the issue	8QAXER
the january	9LbIJF
the judgment	8I<cIQ
the keys	Pf<RN(
the kitchen	B><VE_
the lads	aC<?9[
the landlord	Ld?@CG
the last	]THa4(
the late	U5_MM8
the latest	p*Z.39
the law	Y]G9ED
the lease	DsB8C2
the letter	?JK_MJ
the library	V7;9QY
the licence	OgHAB9
the lifeboat	8BUXEZ
the lift	3A89_b
the lighthouse	>EGOCa
the limit	QaGHH?
the line	TaCHI9
the link	<_?=bD
the list	a)3RXH
the little	>PHIa?
the loan	EYCZK@
the local	@OJJ^I
the lock	H_?WAC
the long	QDG:VX
the lot	J<9^^2
the magistrat	fHHDL<
the mail	;BaWD4
the main	<bB=CM
the management	_J@GKS
the manufacturer's	FaLNFE
the marriage	FEFFHb
the matter	g6<UBF
the minimum	Y>FBJ[
the money	aUX=O"
the money's	QCMAa<
the month	_;XMQ4
the monthly	<cFUI?
the morn	c6W;NB
the mud	V;9a;M
the museum	PDEACa
the name	QaO=G>
the net	PHUTM?
the new	>NDD5m
the next	3UZOJP
the night	ZW4E5Q
the notice	Q;<]GQ
the number	a]FCK+
the offer	J9]>Z>
the office	DIWP,[
the old	5P^@4_
the one	WHDM0Z
the online	MU=BCZ
the only	CAIIJc
the open	aJC>>M
the order	=FGWM^
the ordinary	K@OOI_
the original	=UPVIO
the other	pBS>-:
the owner	O[62<X
the pack	GR>bH7
the paper	]H-TX;
the pass	9bD<BQ
the pay	W<T>BR
the payment	@2cIDR
the period	GM=WGX
the person	K=TLH^
the phone	_@a46H
the pink	^S@>GH
the place	XRVHI=
the plan	&eSL9R
the plant	SG=YCA
the playhouse	CX?XV=
the plot	HZFZI>
the police	?aIAW;
the policy	WYITL6
the pool	dD=8>J
the portal	?^=ECU
the position	CE?JLb
the post	3>bZOQ
the premium	QHW<MU
the presence	@CJIKa
the price	;A<Ll3
the product	GCLNMa
the program	N]KKJ@
the promotion	=8DFi;
the property	Ma?EJF
the pta	9FDF]X
the public	L[@QQ:
the quarter	[E>QIB
the r	P>?]HC
the rate	XUKLT;
the record	=PFZJR
the red	9RDYE[
the reference	=^ECEV
the register	7]COGT
the registrar	B@JJMd
the registry	_?RFFD
the remain	oS1<7.
the reminder	7B=dCY
the renewal	8YI_B4
the rent	P?[1D[
the report	IDMLOa
the republic	^MWBG6
the respondent	KCaD?P
the rest	g>HIFD
the result	<<GA@g
the reverse	aJGHJA
the right	PAY5I[
the road	TaE:?B
the roof	L=[8@Y
the room	XVAD?M
the router	J>EaCU
the said	YG=FLZ
the salt	@;N<Ub
the same	>MELAd
the scaffold	@PEGVV
the scheme	PaV7E8
the school	[78Y3W
the season	QF<SOS
the second	b-[@6@
the secretary	3gCDFN
the sender	]C9B>[
the settlement	aEEIJE
the shar	PDaFH=
the shed	HaCZE1
the shelter	?GHHaT
the shop	aK4>CK
the sign	:ATPD_
the sim	AfGG?=
the site	EbDFID
the slip	PZ?M@J
the spot	FaBXA:
the spring	[O<TQ9
the st	_KN48M
the staff	FC@JJb
the stair	/N6;Cm
the standard	@fG>FC
the state	VQBFZ@
the statement	JC>aJL
the sticker	?jC<F7
the stub	bLHEJG
the sum	Z:BZRG
the summer	NhD==?
the surgery	=eF@>E
the system	c??EHP
the table	X>YCBJ
the tax	a;1XHK
the tea	[DF@AS
the tenancy	8]GZHA
the tenant	9f;DEU
the term	@hGHKD
the test	bT;8AH
the th	Q?<Y?X
the third	T3aQ=G
the three	O^8Z76
the ticket	B^S[A3
the till	N:FG_U
the time	I^7;AW
the title	Y@<QFJ
the top	M<JHAa
the tour	[DWFI?
the town	LLE=RX
the transfer	=YPKXA
the treasurer	X@?_C.
the treasury	ZJ?GNX
the truste	5?k>CC
the two	BI]X@H
the undersign	DALJMb
the unit	FSU<QS
the usual	SUS:<P
the validity	EaHLKB
the value	M;^BQ=
the van	[@?@UR
the very	[@??B[
the wait	aQ6K1J
the wall	X>@FXL
the wash	@JIG>a
the website	>NIHKa
the weekend	aHIBEF
the weekly	?TLWMQ
the western	O:>DYY
the whole	NQa]5.
the winter	7HABTa
the work	U<58Ua
the wrong	=HZXIB
the yard	cEFEBH
the year	Q3TKF[
the yearly	T=GFKa
the yellow	XCA:Ga
the £	T"WfC5
the ⏎	U>UF7]
theatre	BUDYZ6
theft	;RUABY
their	V:W&1b
their name	I?GJKa
theke	a]=A@7
them	EcI@FP
them !	AR]QE<
them .	JWR;CS
them :	D]WGL>
them and	XH?VKB
them at	B@NNWa
them by	@Va:EM
them for	MQY=RA
them on	e=;=>U
them over	@aJKJE
them to	LFXC;[
them up	NdB>>:
then	Po1EDD
then $	R[IL@D
then .	ZTH:AL
then and	_G89KV
then every	=YWD?U
then if	V^C?A9
then it's	VIA?;]
then on	^a>5J7
then to	8gDE?@
theory	Z;JGB[
there	'MeK]L
there are	EQ@P]B
there by	@TcCCE
there is	B:iKGR
there will	:^:@E[
there'll	/KU:Nb
there'll be	/KU:Nb
there's	=QIRBa
there's $	QM@<RV
there's a	Da>P?Q
there's enough	dDD=KE
there's no	Gca-HF
there's noth	""3m3o
thereafter	fY=+N7
thereafter .	_QH>G>
therefore	]YP4;>
these	;ZF@4i
they	IhE+8N
they are	N<8=Be
they vanish	=eC@@=
they were	a@G>?T
they will	KdMFJ9
they'll	BZKU1O
they'll be	KVQY<9
they're	bN25[(
thing	R?NR-W
thing .	<;IVFd
think	1TO+dS
think about	DGFHaA
think of	9OBEg;
think we've	=B[IKV
third	WCZ<EN
third instalment	f>BDGE
thirty	MYD:QQ
this	JN=McO
this :	hK>:G<
this account	iFH;KD
this amount	b=S0GG
this as	?aFJME
this bill	GG>hG4
this book	aAGK?U
this by	q?;?:<
this card	=b84VK
this certificate	<GU=Aa
this clear	JD?aI?
this date	@dIIU>
this deal	=?HDdB
this for	T;;QAb
this form	=P@?De
this from	=MIeKA
this house	>dF@BA
this in	=DYXMT
this invoice	eCK<EI
this is	R<DV9_
this isn't	Q>17Ya
this lease	@aOMNM
this letter	J<HINc
this message	@aJUI=
this month	^BSME6
this month's	R@9[EI
this must	eI?KN;
this notice	LL:N@]
this on	ZDS4DW
this one	TcTT<&
this order	ME>bE>
this payment	aYJKM?
this period	3QaBJT
this plan	LdF>I:
this plot	9MCaLR
this policy	@cKEKF
this portion	cLMLO?
this price	35A?p5
this receipt	8=?aXH
this spring	@^CJXA
this sum	f9K?G:
this summer	HZCaI=
this summon	DBIMGa
this tax	CDGGEc
this term	MPX]B4
this text	>RNE^@
this th	;LJHKc
this time	MaP/7O
this to	=9WAAa
this up	[BASV8
this voucher	?FY@VW
this week	DE:<fJ
this year	RUVQ+@
this ⏎	APHCJd
thornaby	NHP@C[
thornbury	U<RL<Z
those	gIS+/I
those who	Y6aA9J
though	_[=C98
thousand	)KV^XH
three	YaH2[.
three days	XNY@D<
three hundr	<GHRKa
three lesson	VHLKY>
three month	EJ9YaB
three week	Xb<73?
three work	FBaKIA
three year	*tLJ49
threlkeld	]Q;EZ;
thrissur	EEDBMa
through	7]GK]M
through .	<RCXRQ
through :	VXEBX7
through a	V]FGD:
through february	:c?APJ
through january	TK?CUP
through march	=aIG<Q
through on	L9R[@M
through the	cEQ.TH
through to	=hAGC;
through your	-G]ZUP
through ⏎	;X;JWU
throw	97:H^b
throw in	DPIF_<
thrown	?=JFe>
thrown in	?=JFe>
thru	FY(%eH
thru .	H;CCRa
thru feb	?SID_=
thru ⏎	>bAA@M
thu	G>6LYa
thur	;-MOId
thur feb	8?a7@]
thur jan	C:8JHh
thursday	a0NELQ
thursday .	^[D<Q4
thursday december	SB^=AF
thursday february	a6:6;a
thursday january	G2VWFY
thursday june	@JB>Jb
thursday march	V4U[SA
thyroid	D>D[JU
tick	]MDD.V
ticket	Aa@aDC
ticket .	KR8=C_
ticket are	aM<8WI
ticket for	:9@]VV
ticket number	DDU>H^
ticket receipt	@AB_HN
ticket to	VFYHP@
ticket will	TRVUD6
ticket £	S@R:QS
ticket ⏎	V:R?H_
tidewater	MY:MOJ
tidwell	fR]35%
tidwell fence	[PY?G4
tidwell ⏎	QTaE@<
tidy	[6?WEO
tie	RN=3=a
tien	:TaTA:
tiene	PQCW9L
tiene que	S8KUAR
tierarztpraxi	UV<VGA
tiger	UI[F?@
tijd	9p<1?=
tijd .	AaB>DK
tijd een	CfFCH7
til	7WABEa
tile	O=79Ka
till	DJ:2w:
till .	4F:<dV
till dec	9G>;eA
till december	VABF[>
till feb	DN?Sa<
till february	6TEEf4
till march	KZ?XS4
till noon	SAHC;[
till the	SQT9RC
till we	6<i>J:
till ⏎	MVGGY?
tilleul	DZF=E[
time	RUFA:Z
time !	ZM[9D?
time .	>F?PNd
time :	J4AEGk
time before	T6D]A[
time for	^@Z8@8
time in	UMBaC/
time on	abF.C1
time so	TaEEJ<
time to	OdN7>F
time up	a@JCJR
time £	aB@ZL@
tin	[U99XF
tip	NN4a8M
tip :	V?IZMB
tips	7EfJ@L
tire	HFa<@G
title	Q*>F/v
title .	GGJF@b
title number	D@MIIc
titre	:]=R?N
titre de	AgEDE7
titulaire	EbIEE?
titular	YX77@L
titular :	Za89@F
tl	@^IDIW
to	LOa6MU
to %	?<AC^V
to .	IQS?QM
to :	CZX@AU
to a	OTU6QJ
to add	WCC@GZ
to agree	cH?GNA
to all	9K:AVh
to am	=<G@=j
to an	D^@KLJ
to and	Y[52JJ
to another	HR9XRN
to answer	>@EF[W
to any	Q]G=GN
to appear	]@D<EV
to apply	YWSS@'
to apr	aBJ>L[
to april	).1QQs
to arrive	i>4A?G
to ask	?QaDBO
to attend	?EGHGd
to august	IOF?Ea
to avoid	_T4([3
to award	CFbEF?
to be	hQO17H
to book	9A@@Of
to borrow	?WD@YD
to bring	BbJJKJ
to buy	PCYGX<
to call	4<ZXWY
to cancel	F=JX:a
to carry	JYBA>X
to certify	>3V>Fg
to change	BX:8?d
to charity	=KII@a
to check	V9a17X
to choose	9^>D?a
to claim	/8aP]L
to come	C^US:G
to confirm	4N7P?f
to contact	@MWXMK
to continue	8g@<Z3
to court	YBF>JZ
to cover	Yb>=K=
to date	O0@YDY
to days	]Z=>HF
to debt	cFEFHE
to dec	^<IPP7
to december	Aa[4W3
to distribute	<JeGJB
to do	=4PgHR
to drive	UY;;X5
to end	AKH:U]
to enter	FCHNHa
to every	L9J=]U
to everyone	;cFFBK
to extend	=mAFD2
to feb	AST5aE
to february	*pRM[8
to fill	@E]YJ;
to find	SNHPZ9
to follow	^I@FEO
to get	XV2=PN
to give	[JJ6UF
to go	YA"BPb
to hand	SR<^K:
to have	ZbG-L+
to hear	;KFOGc
to hold	nFF32@
to holder	N=aFA:
to how	BBGIDb
to inform	<NPCXW
to issue	bEIKLC
to it	bM=7CN
to its	If@CEP
to jan	OG;aY/
to january	*UY"_R
to join	BBHIKd
to july	^6VXA:
to june	RMLF<Y
to keep	Uz=3>"
to late	cLADL@
to leave	3j;V=9
to live	>TXIX?
to look	VEQ?GT
to lose	:^=[?7
to maintain	aG>COO
to make	iF6OCG
to march	%V?BcV
to may	O;RRST
to me	s9<?>9
to meet	A=AEa]
to midnight	YTE9W9
to miss	eUCIK8
to month	-gB??S
to mr	^D.8>^
to my	R<EEDa
to november	@UaLCH
to offer	LY7??X
to on	><EIMf
to order	@EEA_O
to other	eQ@=D=
to our	EaH9]I
to p	DIKNFa
to patient	HGKDKa
to pay	U(?rJ6
to pm	H>67Ck
to put	OeR?:6
to r	_N?CHE
to reach	QB])PP
to read	BIHKFa
to receive	=Ej6W-
to relight	F?CLFc
to renew	Lb2I:K
to repay	h<5VA;
to reply	E9F@Ji
to resident	FCKMKa
to return	cH6WH<
to run	BZGIY:
to say	4kZA9?
to school	WGHE?W
to see	VcBJ(>
to sell	;^WD]3
to send	?<^aW/
to september	SJX<PG
to settle	N@TNIT
to show	;X_DF=
to sign	KNQ:A[
to somebody	a@<DDS
to spend	A>[=LX
to spread	k:C;E?
to start	bHC?8U
to stay	Gq>L8"
to stop	AY2c>H
to switch	c@DCJJ
to take	LSOJ^1
to tell	7gZ<J@
to tenant	JCcAG;
to that	KWSSL;
to the	dAMC;T
to this	F=TQE^
to those	a@>IEN
to three	@@VLF]
to thursday	@=EKaV
to to	P^LFM@
to turn	S=XVCF
to twelve	KdKKHA
to us	VTC5[B
to use	CbK@EI
to vacate	DZB]I:
to visa	<GXV@S
to vote	U@IJDU
to whom	@=]HMU
to work	6ZXUF4
to year	<@??Eg
to you	"=~&9?
to your	*3{SAI
to £	a7SGNC
to €	g9T:I6
to ⏎	MY;(P_
tobia	;UWPFP
tochter	UQB=a7
tod	aRO?J>
today	HV1N^H
today !	K=BJe7
today .	;R4a8W
today and	=O>Sb:
today ⏎	XC9;ZJ
together	cGD(QL
together with	V>R.QZ
token	HbNW8D
told	?CAj1P
told .	E<>PFa
told us	PEQR;T
told your	=EBeH<
toll	Q0@XRR
toll $	PGH[J?
tollgate	OiA;F4
tom	YU:7=V
tom ⏎	SaA;HO
tomasz	U:TOEI
tomasz ⏎	b=OFGH
tomato	Q=CTZK
tomorrow	b@=EAJ
ton	X9<^;@
tonight	U]U8<6
too	bDP"[F
too !	U^A==>
too .	MFIMaB
too high	gEC=G<
too little	2IkDL=
too low	KHaAJA
too many	[E;EHV
too much	d39-ZU
took	LfRC,G
took out	AgCGD>
tool	;OTSQP
tool library	=N[BEU
tooth	OQ@PES
top	Q>2QSa
top it	a?E@W?
top up	KP.].V
topp	C@GTLY
torch	MC?E<a
tot	BO)RYR
tot en	QKE@QV
tot ⏎	[[@>CA
tota	ULMaN?
totaal	ME:^B@
totaal €	ME:^B@
total	i6>[;P
total $	dLAH6I
total .	a@AQF@
total :	W@9[FK
total amount	a?AELT
total amt	aLHCOC
total charg	7B;XIb
total deduction	BGcHK=
total due	a<OS:?
total eur	SIY@LM
total gst	RIMaMB
total inc	SGJG[>
total incl	BGLaW=
total of	CEBDMg
total paid	@^JYJ:
total pay	GGGILa
total premium	BfLKM<
total qty	HMMnM9
total rm	HIMhM9
total rs	Y8@3Eb
total sale	JJNkM9
total security	?ZGWI@
total tax	JCAEJa
total to	KDR<H]
total total	?TNKO[
total ttc	cD;,AR
total £	O6.kI@
total à	bJLEMC
total €	M)RU/X
total ⏎	Y7;WEX
totale	T79XDH
tote	GaHHW;
touch	LMXN@L
touch .	?ZaDG;
tour ⏎	TEBSW?
tournoi	[:FTDE
tout	H?TGZN
toute	EU?7_2
tow	]_:42G
toward	X>SRW*
toward the	f<RK50
towel	W9EGKX
tower	OWR?RG
town	CIIGNa
town council	LL;VET
town hall	FSB7@a
town of	Y<H=<a
toy	P?;7Ab
tr	;RIUXT
tracker	RJA]O@
trad	Sa=DBO
trade	HL45^V
trade in	O<=Ad:
trader	WC<?a9
traiga	UX@@AF
trail	AOA?aK
trailer	ZW@A8V
train	4_OS8S
train and	QHF]L@
train on	C8Sa9M
train ⏎	T^@;O@
tran	QU?GBR
transaction	S:=IGc
transaction date	LEG^N@
transcript	>>KIHd
transcript ⏎	>>KIHd
transfer	M"hLX>
transfer .	fF@<DQ
transfer :	RK;LKY
transfer before	OA[6WB
transfer for	<>AUWZ
transfer it	aBVEA:
transfer of	5AFbHW
transfer on	B=j;B9
transfer the	dBO@=8
transfer this	JCb9?<
transfer to	VGY<V=
transfer ⏎	6GIhJ>
transferable	DhGC>;
transferable .	DhGC>;
translation	Y@X@JQ
transport	N_6Y3B
transport ⏎	>[JIFS
transportation	KY_NO<
tranter	?ERP]>
tratamiento	[BBRE?
tratamiento de	[BBRE?
travaux	PGE<B_
travel	3oBLL@
travel .	DdLBK@
travel card	=a?[C3
travel cover	<MHCXW
travel document	_QFFG?
travel insurance	@_HDV?
travel ⏎	NbCUF5
treasurer	j3Ga+#
treasurer by	dMMBLB
treasurer ⏎	TH<]I:
treasury	aI>ELV
treasury ⏎	_M@GOO
treat	LP7-ZW
treat as	aHGFIB
treatment	CQ.LS^
tree	H57Ka[
trelawny	=UJTMY
trench	>gFJJ<
trent	DI@XYO
trente	aHDBHH
trente jour	aHDBHH
treppenhau	bHAGBG
trevanion	JLZ8DW
trevor	;?fADI
trial	O[0'QS
tribunal	N?]C>I
tried	hR?<E6
tried to	aZB>I9
trim	hG;;?J
trimestre	a1&a6A
trimestre ⏎	cHFBGE
trip	Sa@B%P
trip :	aII?LM
trip ⏎	RRB9AZ
trish	;ZYA?R
troi	SQ[.;G
troi fois	a?W7@;
truck	]L3-a?
truck ⏎	U]DAX8
trust	QfL<C@
trust ⏎	6a>A@U
truste	MJf3<F
truste of	@D[HJT
trx	?UHBH[
try	P?@Cl6
try again	]8OQ;I
try the	@<HKdA
trägt	:9>=Ek
trésor	gA@9EA
trésor public	gA@9EA
trésorier	RA@ZH@
tsv	PMRQ:L
ttc	j@6&>L
ttc :	dF>7G@
ttc €	_CA1CV
tu	M_+EEP
tua	<1DaBW
tube	PUDL@U
tuck	VR?D[:
tucson	W@YMG<
tue	N;>M?a
tues	g9428T
tuesday	V3I"W_
tuesday .	RT:DAW
tuesday february	=;bBBV
tuesday from	b=>D6O
tuesday january	;<<C=i
tuition	X@XR7:
tuition $	aCU6I=
tuition fee	>=aVGM
tuition is	ZEUII@
tuition ⏎	?GAdME
tull	NYDXL@
tulsa	@CAYG^
tun	E;UaIT
tun .	<=W[JY
tunde	QS[BL?
tune	?PE@?^
tuned	PA=]BA
tuo	;_CUA7
tuo abbonamento	;_CUA7
turkey	JPX7a8
turn	VEGX?L
turn away	MH@FD[
turn into	aJ?@U@
turn off	Q=:d7F
turn on	Q:[=?Y
turn up	73[[OY
turner	W>BB?_
turnpike	XHI[M9
tussen	;37>]a
tutor	?@XCGa
tv	a<45^O
tv licens	a9H5Cc
tva	a=<3DU
twee	YVB=EK
twelfth	_S2N;F
twelfth night	]DBU@<
twelve	?_Q;TE
twelve bottl	ACIGaD
twelve month	GaM85M
twelve week	NfF@>:
twenty	DWAT?Q
twice	4<Jo=I
twice .	6<DcLW
twin	X===?a
twist	?U?@UW
two	Hj?INA
two .	P;NAUY
two and	8D?@]a
two days	S5NXZ2
two direct	:G[Ba9
two extraction	NDG]I?
two flue	[:@VA=
two halv	^E<BBU
two minut	[ZHGB2
two month	CX@YY1
two more	>aUEG=
two night	D7aR8U
two part	G?]WC<
two payment	^IT<E>
two seat	<]ZPH=
two week	QBK^C9
two wheeler	NQB]F<
two year	*s/%LN
two £	T;>VR?
two ⏎	@fD?@8
txt	SW;<Y=
tyne	MT_:HO
type	6vA5ID
type :	9jB?VD
type p	MbNNN;
typed	D=JIHd
tyre	QR2MVH
u	YFMV<H
u .	<ADeJL
u hebt	WH?<G[
u heeft	SCTY8&
u het	]?C5FZ
u hoeft	50aNDa
u krijgt	19k7;O
u niet	4[;YAL
u ontvangt	;;^YA@
u price	LOOaOD
u s	a5:4Nd
u €	a962=^
u ⏎	PVEaG4
uhr	G2-"By
uhr .	S3O:>]
uhr statt	?GJLKa
uhr ⏎	H39;Wa
uiterlijk	k=S",G
uiterlijk december	bZ8=?:
uiterlijk februari	c9P:A=
uiterlijk januari	JBa:D>
uiterste	I@;a?C
uiterste betaaldatum	I@;a?C
uk	LUG:ZM
ul	G?LRNa
um	^QC:1R
um :	UK=>EV
um ausgleich	bECFI@
um uhr	JIQ:>]
um überweisung	eG=9GC
umhlanzi	X=I@DY
umhlanzi health	X=I@DY
un	9aW(VI
un an	<UA<D[
un saludo	2UWUCF
una	CjS2M#
unable	AaHDLF
unable to	AaHDLF
unclaim	O@A>^Q
uncle	8KaKTT
und	UHE:WR
und .	J<AE]P
und der	XYBGK>
und gemeindesteuern	ZAUDC<
und ⏎	a>@GED
under our	MGEaGB
under s	SU@XD<
under section	T?FVGW
under the	VQOP9F
under which	>[HFKX
under your	HHc?GB
undersign	DALJMb
understand that	]VEEO?
une	DC4DUb
uni	BbJLH=
uninsur	>[JHLP
union of	<@^]A>
union ⏎	P5?TVQ
unique	<ACEIf
unit	dV>FAF
unit .	eFE<GE
unit :	^;A?FY
unit b	aXB;C9
unit c	W?FXGD
unit price	gGHJIA
unit stat	KaJIJC
unit strait	E[A@IX
unit ⏎	UZ?OBF
universal	VGV?LK
university	X/E.<g
university of	^>I:BW
university ⏎	D<BFKh
universität	^AT9BB
unles	_~4"9'
unles it	cFECMC
unles the	aPW1=6
unles we	ZMS>LA
unles you	"~."J9
unles you'd	aS<GF>
unlimit	c]N6?3
unlock	VV8<:Z
unpaid	r1%IS-
unpaid .	Z7BVAK
unpaid after	cEHBCA
unpaid on	eBE<EB
unregister	WREQJ?
uns	BQCR'a
uns eingegangen	LB8fF7
uns kein	gAF>G=
unser	IK;YWF
unsere	O98Z>[
unserer	5W9::^
unsubscribe	?ACEf9
unter	F5Z6Ba
unter angabe	YBB?HS
unterricht	UC?CFW
until	2n'<lD
until .	M]N9FL
until :	3k>MCD
until april	1O:WI^
until dec	@NG<[Q
until december	VAF^U8
until feb	4_^9I@
until february	?k@3h"
until it	UE9XLU
until jan	_AWR>7
until january	UU"IYK
until june	La;7^2
until march	7g"DYL
until may	0[:I9X
until november	2WV6TU
until the	SN,QTI
until then	G+MU@h
until we've	g@;<O9
until you	>Ga>FX
until you've	YaIGI>
until ⏎	5e:Jb"
unus	0mW46.
unverändert	C:VBC_
up	J[;USD
up !	A]KB:V
up $	c?IEKD
up .	=.KnMO
up :	I=WVEP
up a	]@Y2@Q
up after	A?FCWa
up again	OaD>:I
up and	S^?2[5
up before	Y=P9^0
up by	aPA?U<
up for	B>5HRl
up from	0VZU;H
up front	[=PNY(
up in	LFbV6>
up is	:LDGEb
up on	FrBDN2
up or	SQWEC=
up the	7>+p1Y
up to	Dq58Y:
up until	<DTSA]
up with	c6>:KP
up your	ZNM6;X
up ⏎	o;A0DE
updat	@UP3Da
updat our	C9F>Kh
update	OBU'WU
update your	[<;5a8
update ⏎	9CZ<=_
upgrade	V^=9O5
upi	WDJb==
upi ⏎	CFIaJB
upkeep	dC;CEC
upload	KC7;Qa
upload your	?EAFGe
upon	bIK4HT
upon receipt	aMEFNC
upon the	aAHILJ
upper	WG;>B[
upright	E9;[D]
ups	WXR7M9
upto	aP32[@
ur	OEB?>c
us !	5NTVST
us .	LVVSO7
us :	K=LGMc
us a	LZH47U
us about	V>DCC_
us again	QcDGJ:
us and	AMY>YJ
us any	@>?eDM
us anyth	@?DaN]
us before	^Q47KQ
us by	kO:'"[
us for	/sR55?
us have	p8J:<+
us if	3fJ9RP
us in	GGEJ@e
us is	9G^LLZ
us know	,_WQ5S
us no	H?EKIb
us noth	9EE^YD
us on	LH[Q.M
us since	^E_JN:
us so	aZ7FEB
us that	Z5A_CQ
us the	dI1IVG
us to	]O6AFV
us what	BW?JIZ
us with	gEFBI=
us within	cIGEK@
us you	25VYKe
us your	a?MFV?
us £	eIDCI>
us ⏎	:@QFaY
usa	KR;8;[
usage	iVA5GH
usd	>V8Rd;
usd $	GbN<OA
use	@d'5Dd
use .	@I=ZIZ
use by	@PBCYP
use it	+h03JX
use the	a43C3h
use them	;hDB>9
use ⏎	^a@OE4
used	KjT<1A
used .	>ad:F=
used :	PWMWN@
used by	7aaBC:
used up	XX4R;L
using	OCDL?b
using it	R@@CEa
using your	I?UaLE
ust	K@@<Y]
ust .	EFC@[Z
ust id	FIKHNa
usted	:UV6FZ
usual	FG[=@a
usual .	K:[8A_
usually	@9BDZa
utama	IKNiN>
utama ⏎	IJNgN?
utc	:^H>DX
utr	ONO<LV
utr ⏎	ONO<LV
utrecht	B[>;JY
utrecht ⏎	;aGAMY
uur	)NJ&Sf
uw	FZLSL<
uw abonnement	>NB^E<
uw nieuwe	OR9RAT
uw opzegg	?5AaDW
uw reken	W:a.?7
uw verzeker	BRC:H]
v .	VWT=LB
v :	??DSBa
v ⏎	AX=IY<
va	:VI8B_
vacat	PSD]G<
vacate	C]B]I8
vaccination	9D=5;o
vaccination record	I?JENa
vaccine	U4D?@e
vaisselle	?LCAa>
val	7FHSPa
valable	2Y3*bK
valable du	<Z>8]J
valable jusqu'au	>J?9aS
vale	BK@a[B
vale water	NLLaN@
valentine	U?CH^>
valentine's	H@??d9
valid	"p/2i6
valid after	8fC:K:
valid for	2Y>@RZ
valid from	?^BWP=
valid thru	A]GCT:
valid till	JW5KJP
valid to	-OTEGU
valid until	9h56_)
valid up	HaMML>
valid without	ABLLHb
validity	@iEBI=
valle	W@8WF=
valle ⏎	W@8WF=
valley	PN/NYT
vallé	>WT@IQ
vallé ⏎	>WT@IQ
valt	HR?UHR
valu	:CaFQN
valuation	O6O3O]
value	COW)[T
value $	e;@?FS
value of	K=aKU?
value rs	@VCKLT
value £	Q[:FBY
value ⏎	SK@DIX
van	LP:WZ?
van de	W.NN;X
van je	I^=TB6
van ons	;5P:@d
van uw	aS6S<3
van will	<WZEW;
van wyk	V?Q]G>
van €	MBOaP"
vanaf	;4ZBHb
vanish	>i>;:7
vanzelf	7U<Y=R
varga	:JD?Kc
variable	=aGFW>
varifocal	JA[UA;
varifocal are	JA[UA;
vasseur	WD@WE;
vat	v,9.RM
vat %	aGF<GT
vat .	BHKaY:
vat at	PJJ?Fa
vat £	sD77@6
vat ⏎	_3P;SH
vault	;]YHLC
vaut	W@I@]@
vecino	bQ><@?
veel	=XWWF2
veg	S8:YMR
vega	@aIGJQ
veh	aWJLE>
vehicl	Ba:.9[
vehicl ⏎	GVA:DU
vehicle	Ij4U>;
vehicle :	aL;FBQ
vehicle licence	BaMHNA
vehicle registration	QXDTC?
vehicle tax	DWA]I;
vehicle ⏎	<VNSFQ
vence	^YA6@6
vence el	bKC9C=
vencimiento	ZZ7MA=
vendredi	S>CB=]
venir	Z6D:@a
vente	VM?<XN
venue	BGI@Ib
ver	CaIAGJ
verbrauch	a=W7E6
vereinsheim	a>R?8<
verfahren	CE<cI>
verfällt	7h64M4
verhoeven	QCa?D@
verification	CA?BKg
verification of	DFCKNa
verify	?U?CaT
verlengd	@aDVD6
verlengen	<j?5CF
verliert	EdF?L=
verliert am	EdF?L=
verlängern	2e?7?K
verlängert	,a1J9X
verlängert sich	9n>0BA
verlängerung	?kB=E3
verlängerung bitte	BbIJH;
vermieter	H[N>IM
verrechnen	5BeFJV
vers	Q9SP<R
vers le	I;US>V
versement	H:cM<5
versicherung ag	P[P0GN
versicherungsnummer	V>a9F=
versicherungsschutz	W^DCL>
version	8V>;;a
versé	A6k):I
versé le	G=j2@/
vertrag	%a+a:?
vertrag zum	@b@NI;
vertragsende	;ZAa@4
vervaldatum	<;<cEX
verwarnung mit	iFCCI1
verwarnungsgeld	a94[=A
verwarnungsgeld ⏎	gGDDJ4
verwerkt	=6WYEW
verwerkt .	@9YSGY
very latest	eJCHEB
very patient	O=VJK^
very sorry	8aUTDG
verzeker	BRC:H]
verzekeringen	9h==A:
vessel	IT?WAM
vet	>XFA?[
veterinary	IR3k@*
veterinary clinic	DHHaL@
vets	YF,U8Q
vets ⏎	Z9;WAL
veuillez	TJZ8DK
vi	MA=PC]
via	^AJ]4&
viajar	?eC?G>
vicarage	U@DFE]
victoria	IWB@^A
video	=>C?X^
viel	;>]YHO
viel entrichtet	@JaGLI
viele	>bGHEE
vielen	M<>]DS
vielen dank	QDB]F=
vier	@P<=aE
viern	bIBD@=
viern de	bIBD@=
view	S?-RYL
vigor	3aCaB5
vijay	>UCQ];
village	O:@@Kc
vin	1[>18i
vin :	9aG<HR
violation	UQ@aE8
violation .	aNNFNF
violation ⏎	cIG<JC
virement	-4qJ3;
visa	0aLf6L
visa $	1E[JA_
visa card	;aCUKF
visa has	R[V@J8
visa ⏎	SP9c?3
visit	=j<U:L
visit $	XHFZG?
visit .	7SEXGX
visit :	UA?ULR
visit jan	WFAYI;
visit of	VDTMI>
visit on	LCAcE9
visit pass	IDEFLa
visit the	HcJKM;
visit ⏎	GcT<7;
visita	P9@V@T
visitor	HcA18L
visser	<XHNLX
vito	PA>_CB
vk	GBIbKA
vk surybk	GBIbKA
vo	QCZ<GA
voaz	]CC:CS
vodalink	SaE@E?
voice	VCFZJ?
void	.cGV['
void after	,iM6P2
void if	>9B=dO
void ⏎	<HDcKD
vol	B<=QaC
volgende	49L9Ob
volkskasse	:ZT?FV
vollständig	<=?]HZ
volunteer	EAAD>f
volunteer ⏎	@BGJAe
vom	:7I^VW
vom .	<8MYaQ
vom bis	8S-C[U
vom ⏎	P1MW.T
von	K2NWWN
von bis	Q=O@QU
von eur	R8a/?N
von euro	]5DGa(
von ihrem	e@0VC6
von selbst	9J95Wb
von €	L'[[U"
von ⏎	9OXBJZ
voor	HNH;ZR
voor de	LX;T@L
voor het	b:=TD8
voor uw	]BS;D@
vor .	JN;VAU
vor ablauf	?UADGY
voraussichtlich	0Qc5=U
voraussichtlich am	;D^@FV
vorauszahlungen	W2YJ:0
vorauszahlungen €	X9RO?6
vorbei	9QXDIW
vorgemerkt	=TGHHY
vorher	XLU:=G
vorliegt	LZDVH<
vos	LM_9/Q
vote	V3:U5X
vote on	WCA[=>
voted	A@[TAR
votre	1VYQRD
votre abonnement	;cAP>7
votre carte	5]VV2'
votre charge	[]>4F9
votre chèque	TESSA;
votre coli	;>>=aT
votre compte	L:EW=]
votre contrat	SU2U;J
votre cotisation	[B?SCC
votre demande	?<BbFV
votre facture	UDPSH:
votre fils	DX]AJ;
votre lave	?LCAa>
votre règlement	aE@VGA
voucher	3pWFH*
voucher .	YDE9UU
voucher a	<D^YHD
voucher for	<SaNA;
voucher no	:^>B7W
voucher £	4a?a@:
voucher ⏎	R[T3;D
vous	?WSPJH
vous appartient	UZGIJ=
vous avez	GL>a>R
vous disposez	aIHFJG
vous n'avez	F24e>V
vous ne	8hBTD3
vous pouvez	ZFE?GT
vous sera	O;S_T5
vous seront	=Aa@DS
vous êtes	6DAa^C
voyage	QR?@;a
vroom	_LA>KN
vroom anneli	WIXSH7
vroom ⏎	]P0)2Z
vu	@@Z@@]
válida	?A@AcB
vóór	?a:5RL
vóór december	1c2V0W
vóór februari	85:6fV
vóór maart	fGD;KG
w	cEGFUE
w .	VXP?AD
w ⏎	Z>RKHK
wage	56t@/V
wage on	ECl8A2
wage ⏎	<FcIFK
waggington	^9F=WL
wait	OPR:WE
wait .	:MHYVJ
wait at	<A?E@g
wait for	QMb-3L
wait list	eX:L56
wait until	ZEWEP>
waiv	J4Oa8E
waiv .	YECUH@
wake	OPBaE@
wale	=ZIAYG
walk	7KJgX@
walk holiday	LFZUL@
walk in	9:@bYH
walk ⏎	?OD[GT
wall	LV8XO=
wall .	S==]@<
wallet	P<UOaB
walt	E@?_AW
wangenfeld	QLG@IW
wangenfeld ⏎	QLG@IW
want	cY"EQA
want a	II@C:d
want by	lG:?>:
want it	b[<8@4
want its	dBFAK?
want paying	aKCJBH
want the	[J9BVP
want to	=X5Y_:
war	?5Oc8U
ward	,LXJ3a
ward ⏎	=R66=g
warden	MfE>E>
warehouse	@@e%_E
warehouse jan	=B[>Ba
warehouse on	CHaBCE
warm	KC?]CR
warmly	WAD?WT
warmly ⏎	WAD?WT
warmth	BHbFKB
warrant	aY9FO9
warranty	Dj@;:L
was	=;Zu7G
was $	C3=Pd;
was .	T@FAI^
was a	Y9OX6C
was approv	AKg8CB
was cancell	IBc1GW
was deduct	8<dSJC
was due	?-Ms?4
was for	YaEBA>
was grant	OfQ8@4
was issu	T[8@CM
was not	][H@L8
was on	4?PaE^
was paid	aU1M<K
was payable	LD<XMY
was receiv	>F[]G@
was taken	EV=Ta5
was to	<AEfKI
was too	]BT:J8
was within	9I_UMJ
was work	YFNRF=
was £	N1V@OY
was ⏎	>DG_EO
wash	4N4IMd
wash machine	9]ET@P
washington	8aL?Nb
wasn't	jU@3@0
wasser	X8M97W
waste	MK3a;K
waste co	Z@CXK?
water	j"4Y1U
water .	c;?Y<6
water kl	aMJBMA
water refuse	CEGcKA
water will	@DF@Fd
water £	VP=aA<
waterproof	aIMGND
waterschap	FBUXB=
wattle	W7:=Ec
wattle creek	M@HFLa
wave	HaHJP<
way	]H]??D
way .	F]G_7:
way and	7Ah?CJ
way to	Z[BGJ>
way ⏎	F7Z<RX
wayne	aKMHIA
ways	cR>DBB
ways to	eHGJKC
we	aKOLI@
we accept	@?PbDD
we agre	mV33D3
we all	GaDFI?
we are	L[Q"JS
we ask	sB45G,
we can	c4>0YR
we can't	D{7),A
we cannot	VRP6Z3
we charge	_RJ@FC
we check	@VEBF]
we collect	B?a5b8
we confirm	/;8oEE
we could	@LIMaH
we couldn't	bW?8D<
we count	_UAGB=
we cut	M@XY>>
we do	Ia7K8Q
we don't	?t304B
we gave	>hGHI9
we get	U6;]Z4
we give	[K>@BR
we got	0TdWA>
we had	VF<]G=
we have	M.OmMB
we haven't	[^8.Z,
we hear	7XWEa4
we hereby	?:HBLi
we hold	MKY/>U
we hope	<QQT;W
we inspect	9TGHM[
we keep	_VGBD<
we know	SJ;:VX
we last	@TDBE[
we like	_>FCBR
we look	a@H7BU
we may	T]>=[7
we miss	N?>?YZ
we must	p@M4:2
we need	gR8"FO
we never	_FO39X
we notic	YRKHL?
we owe	0Hn3FI
we paid	dB2>GR
we pay	7>m69C
we receiv	=6JaFV
we said	PMZRD7
we say	cFDEKA
we sent	TJ@BK^
we shall	[WPR>+
we should	KJ68Va
we start	DaaU73
we still	D@?7Fi
we take	f596@a
we tried	cV@=J:
we wish	]6V>;S
we won't	BX)h5@
we would	?]=@TX
we write	9^>G@X
we wrote	YQCTD>
we ⏎	^L?OMJ
we'd	]T;JJH
we'd be	b:=?X8
we'd hate	Oi?7<5
we'd like	FG8>Mc
we'd love	R<]HQ8
we'd need	aA<@<Q
we'd rather	TOEEa:
we'll	B*VWRd
we'll add	Z>?H^;
we'll be	2><[>b
we'll charge	PE2f:G
we'll collect	KY8a?H
we'll give	D4<RfH
we'll have	b:N49Z
we'll keep	f62a>1
we'll knock	OFCI_?
we'll look	TDN@GX
we'll pay	%Mp1OG
we'll post	H;A_=W
we'll put	VXRCC;
we'll renew	=NCQHY
we'll send	L2PKUX
we'll set	I;?=Ig
we'll stop	BN>[]5
we'll take	HY-aNA
we'll try	X:PU<J
we're	G7UTC_
we're chang	95@?=n
we're clos	BXZZ@7
we're in	@B>F]X
we're sorry	GJdUD+
we're work	@CDJbK
we've	IEAmKA
we've been	Uk=:=3
we've cancell	>7>fHQ
we've given	TJ?A^:
we've got	T3RW?M
we've had	KBT<QZ
we've heard	WTC@V?
we've look	5Fc;ZI
we've not	[aEFG9
we've put	<a5SVM
we've stopp	R]C1Ga
we've told	>F@cJA
wear	U<5E.e
wear short	@BJIEb
weather	MN6a<H
weather permitt	DE?cCC
website	Gf?59X
website .	WNE9AY
website and	GaIFHF
wed	H4)V<h
wed feb	S>C<?_
wedd	ZUQ5M8
wednesday	D7C)Hs
wednesday february	7BJKGf
wednesday january	R:>EMa
weds	V?S8>Y
wee	9GCSbG
week .	2NdWIG
week :	O@XGVN
week ahead	YL9V;L
week and	>h4P?I
week at	TXOIR4
week before	e=3U5>
week for	U>>Ec;
week from	T^KMA8
week in	B@DJ[W
week is	KaEFH>
week left	BbGCD@
week only	=<DFe@
week so	ISY;BU
week start	N>K?>a
week to	LZ;ZR7
week £	PG?aG:
week ⏎	A8hP>C
week's	dGBFDB
weekday	;D>XVW
weekend	M>,HeK
weekend .	V==XNJ
weekly	DCj=?Q
weekly rate	QKaKL@
weer	D_HOM@
weg	S^AGI>
wegen	<UNTHT
wegen der	LZZCD3
weigh	9?aK;a
weiter	AZAM5U
weitere	:UH_F6
weken	:_B@AU
welcome	<IMZUO
welcome to	8M[PBU
weld	^QX=D3
weld llc	_ROCH6
well	48cQQT
well .	?4[D9c
well done	;EdV9D
well soon	Q>DaJ;
welli	T;=<:c
wendy	?YCWBP
wenn	eX4+?8
wenn sie	Pa><CB
went	A4B]0b
went out	A;UaHM
went through	?Y@aD>
went to	=7;QAi
wer	b49<=X
werden	N1LPH^
werden .	JH=YUK
were	Z;Q]2F
were out	^GNEF<
were so	=BW]J:
werkstatt	JSK6=X
wes	F?BJAb
west	U=M<Ba
west ⏎	P?TLGW
western	P.PCZR
western bank	=EXOJU
wet	NP@U=Q
weten	98;B?i
wharf	II9UVO
wharfside	>DG]L[
wharfside build	>DG]L[
what	DINZ0Z
what a	@FaHFP
what it	>=CeJC
what we	XA6MGW
what you	SM:C8f
what you'd	?NYEWK
what you'll	:SbGHB
what's	RY2AMP
what's left	JaFEFA
whatever	Da6N:S
whatever is	;dHCHN
whatever you	=WHGJW
whatsapp	BDDFaB
wheel	dNA9Q8
wheeler	NQB]F<
wheeler loan	O?EaH?
when	aCA,W[
when :	K?U@E^
when i	o86<E9
when it	AV7:VW
when it's	<;EO_W
when the	XT+CQO
when we	iN;??6
when you	]61"]a
when your	WT?@KT
whenever	7<M/]e
whenever you	=>78aa
where	@ONFI]
where the	Q[?HHM
where they	;PA?E^
where to	GZaHI8
whereof the	HDNNOa
whether	1FMABn
which	mNGI:=
which a	aJCGNF
which by	?]YII;
which includ	DMa?O@
which is	Z?<X@P
which leav	bPCFG;
which mean	_[5D>G
which the	aS=?FB
which was	@GIZNV
which we	IP@aJL
which will	@>QFI]
which would	=DFaJV
which you	9JBFW_
which you'll	=Hd@K>
whichever	>OFG_N
while	Ak,3]=
while it's	CaJKFA
while the	RVGB>T
while we	M=C6Af
while you	Dd;<]0
whisker	?dHAT:
whit	@8DG]a
whitby	OU9QDS
whitby ⏎	TV;TGC
whitcombe	cLD@IB
white	Da6S.a
white ⏎	FXEaIB
whitlock	CP9ZFV
whitlock ⏎	=NG^KI
whitsun	PHUTM?
whitsun week	PHUTM?
who	NBI9_W
who has	a;DB@X
who haven't	aCAUI?
whoever	<aGGGU
whole	GD^YQ<
whole life	L;GGKb
whole of	GaFWL:
whole sum	cL@EGD
whole £	aBY>LA
whom	98Y@Fa
whom it	@=]GMT
whose	tC90<1
why	VC>>ZS
wi	aQCHJK
widerspruch	^<P>C?
widerspruch ist	Z>R?FA
widow	B>FJ^O
wie	B:NbVJ
wie gewohnt	?DX_I>
wie gewünscht	DQD[J>
wie immer	V?TW@6
wieder	EGV;<a
wife	DF?aNS
wife ⏎	;@I[@^
wij	U,J[KG
will	=Fka3P
will .	^RA<IJ
will accept	cGFCJE
will adjust	?>BQDa
will be	>F[a8W
will bring	M7f5=J
will call	E6PC=e
will collect	b<0UGF
will come	+QXRNQ
will deliver	E?[[HB
will drop	T=WYGB
will expire	9D>D?h
will follow	8A8hCN
will get	=DiDD<
will give	S^JDD?
will hand	:Ef@C=
will have	MUX45O
will keep	^W;RK=
will leave	OS7THR
will need	CcIEJD
will never	?JaGNE
will no	QjA9?<
will not	YU8Y9C
will pay	9O_]:E
will reach	70hVBH
will receive	DC=FMi
will renew	E6AaFa
will ring	S>@GD_
will see	?Vf;B;
will send	-;hLDR
will show	;7iQ?3
will start	?=^^K;
will still	?cC?CM
will stop	2j6P>B
will then	QV<XH=
will therefore	>aDSI@
will transfer	:>bEZ>
will you	O4MFXY
will ⏎	J@a@HJ
willen	99B;Ci
willow	:a7RON
wilma	>XGCBV
wilt	D_9;<R
wilt u	>a:<<S
win	B;[Ka5
wind	HZM6UE
wind up	C_CDT<
window	[5"aUA
window .	bFGJU=
window done	SD<]>=
windscreen	BgJ6D?
wine	2LN;h3
wing	9NS:YT
winifr	JYb;A7
winn	UG8A]?
winner	06RNeJ
winston	9Y<ZBN
winter	?:CGmJ
winter .	?JBEWX
winter berth	M?A]FB
winter sport	AXLJW?
winter storage	[VKC>B
wiped	-c0]CP
wiped on	9a;2J[
wir	TIEJ;Y
wir am	DP_4>M
wir bestätigen	5H7l=4
wir bitten	p4)R>1
wir den	>^9aA6
wir ihnen	,Na4VY
wir ihren	YN82[>
wir überweisen	/@n8FA
wird	4BeLA_
wird am	8S;a:Y
wird bis	6FaDAZ
wird der	VQ>?CU
wird ihnen	;Cf=DA
wird nicht	9[=SFP
wird wie	P>W>CW
wireles	YN?KSA
wirksam	W@SFL?
wirrabeen	RQ@WAI
wirrabeen st	JZGYG=
wish	IQNU0S
wish .	K<DdJ<
wish to	OcANAD
wish you	a3768_
wish ⏎	5QEMK^
wit	GWO.?W
wit ⏎	GWO.?W
with $	h:E>C@
with a	QLK?d<
with all	Z^F?ID
with an	Q]MKL@
with any	B>JFdC
with best	9<^RJR
with by	CCaDOF
with children	CQE>HZ
with code	BFGEd;
with days	K;KGHc
with dr	E;Q:Ce
with effect	4QUTCR
with her	^@EFFR
with him	PD@AYQ
with it	Ur.29(
with kind	XG?ZKB
with me	gH8:=L
with no	AaT=T7
with one	?>DJZZ
with other	E@HHaF
with our	9LTCcB
with payment	c?=T<:
with photo	YUa@I9
with receipt	GIGcI>
with thank	<?-w6)
with the	FHUG<a
with their	>GJKGd
with them	[=F=D]
with this	??1WeG
with us	XbE5FF
with you	7QaLKQ
with your	A?eIZI
with £	I>aKID
withdraw	FT3IWY
withdraw the	VLF@MY
withdrawal	6BM?Qk
withdrawal deposit	BMGDNa
withdrawal ending	AKEKOa
withdrawal ⏎	9A=XHb
withdrawn	2/IxO"
withdrawn .	=@<kE:
withdrawn and	=GDbID
withdrawn on	WA8XD?
withdrawn ⏎	8IBgFA
withheld	SEI9G^
withheld ⏎	GIHLMa
withhold	:GK@Lg
withhold tax	=FSENa
within	=<^HM^
within a	>QDUF]
within days	TNEH.[
within hour	HFd?LE
within ten	?LbDKE
within the	EJXH_=
within three	BY[SI;
within two	=9NV@b
without	jo1"<6
without a	Kh8??I
without any	I?a@GT
without fine	e>KBI@
without further	n@B:J;
without insurance	=dGDKC
without it	@o768H
without one	<jIDC:
witnes	=FJIJf
witnes :	DFLMKa
witness	?[JIJU
wks	aH>HED
wo	BBKGKa
wochen	SX.KX:
wohnung	RXW-7M
wohnung .	L@BHC_
women's	[>A?FS
won	'4j:a/
won !	9GfCC>
won't	:X;j0O
won't be	IH3nAA
won't go	OKG]K=
won't open	?bHEGN
won't pay	Sa@@<C
won't renew	aJH;JS
won't take	8E?_EV
won't work	=]DHEW
woo	XaLJI=
wood	TN@9>X
wood ⏎	LBG@A]
wooden	U><<VV
woohoo	RAXU<:
word	P6R4:e
wordt	S]?#0U
wordt niet	C^D=DN
wordt op	Y2U=@U
work	6Ya@AT
work $	QL@WLG
work .	;OQT.a
work :	?FXDL_
work after	AYJYI<
work day	VR^9H?
work days	EAgF<M
work for	aGEGLJ
work from	@DCFZ[
work hour	BT@YBU
work in	8MRFaL
work is	aU8BKS
work on	IEZ;PY
work out	Z6YD?A
work permit	EiLMM8
work with	;X:RGR
work ⏎	KaQUQ2
worker	-XRZQB
worker :	@ZW:DK
worker branch	9@<[G[
worker ⏎	ALV_?8
workshop	IS>X:V
worldwide	?UKIVM
worry	A98PPh
worth	8[Z0e)
worth $	@ZFHY@
worth a	EYFGW<
worth £	2UaD^4
would	eT6HDC
would be	bX541I
would go	AgED=>
would have	668gEX
would suit	cGDBJB
would you	aKR?A7
wp	IaNWO?
wrap	LQ?ROP
wrap up	;UE=UW
wren	9XZTGL
wrist	JaV:DH
wrist .	@UYBEN
writ	/bKG4Y
writ by	5aCBCW
writ of	<OaLGI
writ to	MX=FHT
write	PKLC9]
write again	G;JJLf
write to	O^F:8T
written	La>ZC@
written notice	7aMKLX
written off	JDCfK4
written on	aWC@I=
wrong	G@^ZO<
wrote	OHAaC<
ws	=4CTAe
wt	BbLMLA
wurde	>"MgSR
wurde am	A5NZ>]
wurde die	_AL@AA
wurden	T@Z?EB
www	FBHOKe
wyk	V?Q]G>
wäre	V8AbJ;
x	[MGL:O
x $	mA;9D9
x cm	>DFFZZ
x l	?FKKMa
x £	c9WB7;
x €	fFF@GD
ximena	^<:4Ea
xmas	UF9XCC
xp	G_KWH;
xx	T9TU1R
xx ⏎	NFU@HZ
xxx	Q8VFE[
xxx xx	?BYGL[
xxxx	WP;aF9
xxxx xxxx	aNGDNB
xxxxxx ⏎	SPMZN@
y	>=LKEl
y .	;D@IJe
y el	MNR6?U
y la	_588?a
y ⏎	EDJ=Kf
y'all	XCZH=>
ya	PF.a3S
ya está	W=;XI:
yann	a>D8GY
yard	[BFU.M
yd	kEB:<9
yd kvp	aUIAH>
year	>r0;;_
year !	ZSIG;K
year $	@cDGFB
year .	6fEHGP
year :	@EUUOR
year ago	FcIJBE
year and	LlG(EF
year are	IYD?@W
year as	@dKEKB
year at	9eGG]4
year end	Y>UDH8
year ended	K?QMIW
year ending	8>63Bn
year ends	<BE=Cd
year fixed	AcDLJC
year for	FALFLa
year form	YLTIO@
year guarantee	GdGDC<
year have	DdHHE?
year in	a[A@C@
year of	GLJ^8N
year old	:ZTCRI
year or	H]^NM6
year protection	ASIG[=
year runs	B;Ga;a
year so	>gGFH;
year thank	NEFBDa
year the	aJLDG>
year to	2UFC5h
year we	;bCSGG
year which	FeLMK9
year with	=<>d:V
year £	TK>]E6
year ⏎	OM:EUV
year's	Z[+7&V
year's day	PaEII?
year's price	[UGC>:
yearly	OMUH4T
yellow	WV66;Z
yellow fever	T@KKL[
yes	AS@.dM
yes by	D?FJ]R
yet	eZ,0OA
yet .	YZ=9?L
yildiz	NBRYG@
yo	jF<A<F
yoga	?[CB];
york	^DG7Ia
york ny	dXMGO7
you	5Qe]IE
you $	5:pP8D
you .	EP[XK?
you :	=Oi09I
you ?	TTT0T4
you about	7A[LG]
you accept	8<^D[O
you all	:DaK=Z
you already	JW@REQ
you another	CfFDE;
you are	76QRPg
you as	GWP9a>
you ask	=CUCO]
you asked	W7NS7T
you at	E=c,LX
you back	LF]BW:
you before	MJ[XJ8
you believe	CaMKIC
you book	,K<RiE
you both	d?@FBP
you bought	-]KU5S
you by	,2y6HW
you call	I@EC_E
you can	8T:N+p
you can't	-a34_T
you change	<CEbJP
you choose	DaEGW>
you chose	a@Y5>6
you could	AT9C]I
you cr	XN>8MU
you did	IEDa@Q
you didn't	aDRDJ@
you disagree	Q:N?A^
you do	VJGM.V
you don't	,Iad7I
you down	NT>T;L
you drop	h@EEE8
you drove	WOGRD@
you earn	[=T9DU
you fancy	8QUA@a
you fetch	SEC?HY
you fly	FW8V3V
you for	D@UiAE
you from	JP@a=8
you gave	JTa13R
you get	P/h3<N
you give	=RGE[O
you go	@SOX=M
you got	AR@R>[
you had	J=BHPb
you have	XM<GQQ
you haven't	Nf733R
you hold	AJTa@I
you if	LaGKLD
you in	AG%Y]U
you join	>DFGV]
you keep	M_EHG=
you know	P^R/II
you last	<>_EIT
you leave	H<>4=h
you left	]6W;BC
you let	eKKFA:
you like	LB--^]
you may	0kFRLL
you miss	eBK5P@
you moved	>k_5A)
you mr	BG<hI5
you must	Kq=-Q6
you need	D[=V3U
you needn't	"-_^;a
you no	?fERG8
you now	@;8gDP
you of	F>[OKU
you off	;=Y_BL
you on	3Hv23T
you only	cPGGJ@
you order	AD47fN
you out	NTa@M@
you overpaid	:H]YIC
you owe	u-"aH/
you owed	XL>ZK>
you paid	+9cp;@
you pay	DS@])U
you paying	CBMNaE
you pick	f<NA?>
you please	ZHG[K9
you purchas	EaIECC
you r	JGbOI<
you return	OZBU@@
you ring	WH=D^4
you said	kJ4I4/
you say	6TS>[H
you see	aTF>H@
you send	[]E;C>
you settl	:FY^IE
you should	ZAS2UD
you sign	XS)J_5
you so	bM?EE?
you spend	D?FHbA
you start	9XgJC5
you stay	MaCFAH
you still	Vl7379
you tell	+X^8@X
you that	GRX:SL
you the	=@j1KM
you then	;@aAa>
you think	DJK69e
you this	QSJ?aB
you through	/bV7^-
you to	ST-Z=Q
you told	KEO@D_
you took	?kF:8Q
you transfer	jH:CDC
you turn	BA?_<U
you two	[^CF<3
you until	[WU681
you up	VaA<R1
you use	QUF<BV
you used	]8c-E5
you very	aCAZA7
you wait	4_[9[2
you want	WY28LM
you were	l?:_40
you when	1?X@;e
you will	7aaF4L
you wish	DY@aE5
you with	RSB?IV
you won't	CBPdGJ
you would	BgY=H:
you write	B]WFI=
you £	AEw4C&
you'd	IeD9CU
you'd be	9Z?@NT
you'd have	;hUBF6
you'd like	?a6RIV
you'd paid	QJa8MC
you'd rather	VEO85Z
you'll	"lt>"J
you'll be	8_i%1H
you'll find	:B]<A]
you'll get	DFl.3F
you'll have	(F[V9]
you'll need	Qh;<F=
you'll pay	KbANC=
you'll receive	CUaJE<
you'll see	;EfRG2
you're	HLUa6D
you're a	LZKG<S
you're all	91XW@W
you're away	P=CEFa
you're cover	?YGXHG
you're entitl	AaU9E<
you're in	EDcKC@
you're leav	BER_K?
you're not	a6AU?S
you're on	gI0V0*
you're out	[>=aF9
you're pre	DEHCa?
you're still	@[UJHN
you've	H^KV.G
you've already	KI?8Jc
you've been	OUF1MU
you've cancell	:aEQ>:
you've chosen	X:=:Hb
you've given	OHG]G?
you've got	dIH9;H
you've had	]e6316
you've left	?VDaH@
you've paid	R.WIAa
your	:]aWBC
your $	L7fJ?/
your .	M+iUN"
your aadhaar	J@LJM^
your acces	aZ@HI=
your account	@<kU:G
your addres	>_UBCS
your agent	AZaFE>
your agreement	3f?^E2
your annual	XM1XAS
your application	WRL??P
your appointment	;>:<Hk
your area	<O=Id:
your autopay	3J9SCb
your award	DWZ;H?
your badge	>cW@A0
your balance	1ZS]8=
your bank	@;zV;"
your bill	UJBdL%
your birthday	>J>?eL
your boiler	4S68:e
your bond	R>_CA>
your book	R:?Z@R
your borrow	RG?_F:
your breakdown	8gFIH<
your building	DRJ[P<
your busines	SEC6[U
your car	JQ>GKZ
your card	X9^aB2
your case	S4aCCM
your certificate	DeISG4
your check	a;OFCH
your cheque	f;8EU4
your child	V8Z8AM
your child's	REX@AQ
your claim	16u/Q;
your clean	<DAPEb
your code	@a==YE
your college	:Kd:C<
your company	]B<;DZ
your complaint	@JaMMF
your computer	DaKCLD
your consideration	BEKIAa
your contact	;[FBYD
your contract	4c=]D:
your cover	LMRC=X
your coverage	_WEJF7
your credit	B31a@c
your current	YHR,>S
your date	A<GJ[a
your day	Ha>49X
your delivery	KLaGM;
your deposit	ZC]M5.
your detail	;fQDI<
your direct	H:<_FQ
your discount	X[FA>B
your doctor	?UGAHW
your document	^QDDE>
your domain	JFM@L_
your door	K3[Db,
your doorway	>H^@FO
your driv	EfJJI<
your e	7R;RXY
your electricity	]DR7KG
your employer	1DIaAZ
your employment	C]<AHV
your energy	CdIDAQ
your entitlement	VZAJE=
your estimat	TW>FLN
your faithfully	I?CVLa
your family	XM9XS5
your father	a>@TKO
your favour	>W^HH@
your feet	IG^ND;
your file	E>;PFc
your final	S6I^BH
your first	9=@0mW
your fixed	/]:U<R
your flat	_>EFKO
your flight	ZOS<=H
your for	?IRFF^
your form	;COXK[
your fourth	ZW@HJD
your free	Kh4+.T
your freeze	VKEY==
your gas	ZH>YBH
your gb	PI<:Ea
your gift	OI:^?N
your glass	VFC@Fa
your half	kO4;89
your hand	Q>aHHD
your health	D>=Y=c
your holiday	9?a?GX
your home	LU6Q[A
your hour	=aXEL:
your hous	SVUAL>
your house	Y@YHBM
your household	@KCI=b
your id	=cBB>U
your information	8<;aFc
your installer	]GN>J;
your installment	U>BaN<
your insurance	RR?8IX
your insurer	^S5IEC
your interest	GXBaK>
your is	XQX:@;
your job	:=WYFW
your landlord	1A_WCY
your last	MC7YDZ
your late	C[=aK@
your lease	3l9XB/
your letter	/I7eCV
your library	=La?FV
your licence	UR89SU
your life	^?FLJT
your loan	6J*VWe
your locker	6Y?XV7
your maternity	=>aEHQ
your medical	8H<XJa
your membership	=d*Q*R
your mind	]I;WB=
your minimum	JcIRA>
your money	:WO<7a
your month	+|51+/
your monthly	WJMU8G
your mortgage	HK9h?G
your name	I?,4c[
your new	c-&d.W
your next	X%@La[
your no	]PEEJ?
your nominat	BKbDK>
your note	]RA9DR
your notice	-JVU@X
your number	XD0KSV
your old	.Oa(P[
your on	FIaCP8
your one	?T]EIB
your order	M9ZI6V
your ordinary	[AXBF?
your own	Q^E0PM
your package	FPFCa>
your parcel	8B9SWc
your part	Y<[?G9
your passport	?^VG4T
your pay	Y3QN=N
your payment	W94hZ2
your paypal	7ZZU;:
your pension	Y*a+7N
your permanent	BB^?GT
your personal	;SBAaK
your pet	H?BXH[
your photo	ZRY?=9
your pin	7[VCDV
your place	aJ@=FF
your plan	ZDLR4L
your pocket	[Z?KEE
your policy	aKL2DL
your present	YH9UUH
your price	7Z>XSD
your profile	;G;aY:
your protection	RLC:D^
your purse	_@BADW
your railcard	EXH=F]
your rate	@VcFI2
your receipt	8@QBYW
your record	?4GY=e
your refund	8Ea?LU
your register	PA@aM@
your registration	6O?LYU
your rego	<KKbGB
your renewal	A=F>Ki
your rent	SQAZD=
your rental	>^VFF:
your request	+)Ed:a
your return	J4b5=R
your right	IcFHJD
your road	<JDCW[
your room	SbBGD7
your salary	a5U4@@
your saved	VIOOJ>
your saving	X@Y6R:
your say	@RHE?^
your scan	W@PBHL
your school	<W^DHA
your season	9M:]HV
your seat	eC0PW3
your second	U=RFKV
your share	aDa:=)
your shed	:Y[?EM
your sim	=U@?a;
your sister	?X_BC<
your slot	fEEG??
your sofa	[CH=>W
your son	L?PGL^
your start	A?A[KV
your statement	KHM9Mc
your stay	_LIFK@
your street	1?:7r;
your student	8QZEJZ
your subscription	[N1]4<
your switch	7?ZA^N
your tablet	DbGEJC
your tax	F+?U<g
your tb	@dJHH<
your tenancy	2^:ZFJ
your thing	T^EEH8
your three	KdB@::
your ticket	<K^V5O
your time	LYO;VD
your to	O>aUQ,
your travel	>^M>U>
your trip	ATGK@[
your two	Bf9Y;@
your until	:VH?I_
your upi	[NQC@?
your varifocal	JA[UA;
your vehicle	cVEEB8
your visa	L8YWS=
your wage	C@aL3T
your wallet	HKA@aS
your water	S>=6TZ
your way	M=;?Dc
your website	HbLHJ=
your week	ZC>?]:
your will	U_AHK?
your windscreen	T^EDN:
your winter	UUTAI@
your work	<PW<EW
your year	AaAY;;
your £	"MSgHJ
your €	RW@Z@@
your ⏎	>CT];U
yourself	BEa;L^
yourself .	N8_5GT
yourselv	P?DXDO
yr	QaRI;E
yrs	=ZDFJW
yt	LZO[N>
ytd	:FeTL<
ytd ⏎	BIaLN@
yusuf	Ma]<9)
yıldız	[K8OEP
yıldız ⏎	[K8OEP
z	7BSJAd
za	J>K=Ra
zahlbar	Z/SV='
zahlbar bis	X6'bI1
zahlbar ohne	cG@@CC
zahlbetrag	BE^@IH
zahlen	Y=MQV:
zahlen .	LC=bH?
zahlen sie	TL:8[N
zahlschein	^>S4E=
zahlung	T%IdB4
zahlung ist	9CTaHB
zara	SRJ;GV
zaterdag	?9W>[R
zeit	THQ?BU
zeitraum	H5GS5Z
zeitraum bis	A=:T<a
zeitraum ⏎	_DN8HE
zelle	YA?CZ>
zero	dL*KT>
zero .	Y=9]M=
ziehen	j@9?A<
ziehen wir	cBEDCC
zijn	BVT5@X
zimmer	>WBFC[
zinsen	<Ac@FO
zo	?QB6[V
zoe	<ZE?Fa
zona	ZRA=CQ
zonder	?bD>GG
zone	Jj-P&@
zone c	@P;TIZ
zone on	JCGaDA
zone ⏎	[W>U92
zorgverzekeraar	LX@EIS
zorgverzekeraar de	LX@EIS
zou	^8@EA[
zu	_5GST6
zu %	@>ABe<
zu .	EWS1@R
zu berechnen	e>>IKA
zu entrichten	_=4;Y=
zu haben	NC>ZCN
zu ihren	ECdAD=
zu viel	>A^YHD
zu zahlen	b:2[;4
zum	SIH>WD
zum auf	PEa>E?
zum halben	?FABb9
zum möglich	V@REHD
zur	6?TEP_
zurück	/?EJ4j
zurück .	2MNP=a
zwei	WMG5JS
zwei wochen	bK9?O9
zweite	UR@<DS
zweite halbjahr	XUA=EO
zweiten	8[a:DL
£	~"^aX"
£ !	6=77hR
£ .	~-@;F4
£ :	m<=:E9
£ a	JRQLa2
£ altogether	dAJ@HH
£ and	f)TOD;
£ arriv	G:SbD7
£ as	gFB@K<
£ at	G3a;VM
£ back	[A^=81
£ behind	h<EAF<
£ between	XHWED>
£ by	w"R8MC
£ cash	@JBdFA
£ come	72U_AW
£ cost	XI<PJP
£ december	bH9LD<
£ deposit	_4M-XU
£ due	LA=f7'
£ each	aNZ4F-
£ fall	bHHGKE
£ fitt	F<68cV
£ for	a4_Q="
£ from	d)G@K[
£ goes	>McN?G
£ has	n5BL<+
£ have	D>9iB;
£ if	H)35nB
£ in	MK^]="
£ inc	TDEBa@
£ instead	6_?>SY
£ into	W9bAB:
£ is	b3Z>DI
£ january	hEJ6?5
£ left	_CP=H<
£ less	MF^AT?
£ march	hA=EG<
£ more	e[7CC8
£ must	nI=7C;
£ no	[>QDGF
£ not	<<^9XY
£ of	cMN6?3
£ off	45:=q0
£ on	PPLcB#
£ or	YH=Ac.
£ over	VH>SBS
£ paid	D5Re7=
£ per	aU39T:
£ please	jKE0GC
£ plus	n?E>?9
£ receiv	696[Ba
£ should	WB^@G:
£ so	gBD;GE
£ this	bBW6O=
£ to	e=KL=<
£ too	bELAE8
£ total	SE;Q>W
£ vat	f>ICFD
£ was	A<2kOC
£ water	eDJCG>
£ which	HCV_E?
£ will	B'pa;"
£ with	OUO=Z7
£ £	h7VP/"
£ ⏎	o._LE#
º	Z@75D]
º b	IEG@Ka
à	YY(I?S
à défaut	bBI@IE
à faire	43Ya>X
à h	W.1I1c
à l'accueil	F_ICG?
à la	dP+#PT
à partir	K?GAWX
à payer	^,']09
à régler	d22YL*
à son	DdH@F;
à votre	TUYM@+
à vous	FQaBH=
à échéance	6[=PBT
à €	bG.E[+
änderung	LF?@A_
è	X/<]>L
échéance	<^-c:E
échéance :	YXB;GA
échéance le	5a<SBT
énergie	LEUVC@
était	EBX[C@
étranger	EcIFI<
étude	e?F?GA
étude de	e?F?GA
été	?'Ye4M
été réglée	fAD>G?
één	WZC@IA
êtes	6DAa^C
être	V>>7a:
ó	?ZaBN;
özdemir	JRZ>F;
özdemir ⏎	JRZ>F;
último	PdC6B8
über die	@]A:EW
über einkommensteuer	RA]?B=
über eur	OED^E>
über €	@[Aa23
übergabe	B^?9a7
übergeben	>EdAFB
übergeben .	>EdAFB
überweisen	P"aaM"
überweisen ihnen	<FbDKG
überweisen sie	s*)IU-
überweisung	S3dA35
überweisung bis	l?74@>
überweisung erfolgt	>CdAC@
überwiesen	2EkBCB
überwiesen .	:KcHKH
€	|"kNJ"
€ !	@???d?
€ .	k)b%Q)
€ a	^.CQ:T
€ and	f>?IB<
€ avant	X=A8a>
€ bis	L8U?^=
€ bitte	l89A?<
€ by	a:M=V4
€ each	_?WKHA
€ en	:=dPA<
€ for	[:DP[3
€ from	US5QV9
€ in	G;eHC>
€ incl	VKG[H9
€ is	U>bAD7
€ ist	X?3[C>
€ jusqu'au	aFGCDC
€ off	L>=?e;
€ par	UC^<C;
€ per	AbN9QB
€ por	dAA>G?
€ pour	];AV<:
€ pro	X>=DUM
€ que	G>WaD9
€ si	bDF@FD
€ terug	=Dc<BC
€ until	O7=Ce8
€ voor	RCRVG?
€ vous	>Cg9D9
€ which	CBCB@c
€ will	?CbHMH
€ wird	B=i8=:
€ wurde	>>>^EX
€ zu	W;XAE=
€ à	m;<1?9
€ €	l9708P
€ ⏎	e>TLM"
₹	^+aBS)
₹ ⏎	I<ZPX8
⏎	>ZDEU]
⏎ $	dECS8A
⏎ %	R:MOe7
⏎ .	<M6<3y
⏎ :	H88a;a
⏎ ;	MIE@H_
⏎ a	GTc>BJ
⏎ aa	F8BKJe
⏎ aanslag	YC>SDC
⏎ ab	9=Q7ZZ
⏎ ablesung	S>X9C@
⏎ abonnement	eU<7E:
⏎ above	B=JKaV
⏎ abrechnung	@>aT>:
⏎ abrechnungszeitraum	XCR@JF
⏎ acces	@XIECX
⏎ account	Z6?W;X
⏎ acct	_B<UG8
⏎ acompte	jDC2EA
⏎ actual	IN_@OA
⏎ add	dB?FT@
⏎ additional	WQ@ALV
⏎ addres	FaC6FZ
⏎ admin	V@TRF?
⏎ admit	S[@=9M
⏎ admitt	G;D?Fh
⏎ adult	VRE7Aa
⏎ advance	:<a<D_
⏎ after	JaN(RI
⏎ age	IBMLNd
⏎ agm	U:MA=X
⏎ agre	]C^>A5
⏎ agreement	VTGR7G
⏎ airport	=IHaJG
⏎ aktenzeichen	JA;bI<
⏎ al	93A=Ap
⏎ all	9QT]HO
⏎ alle	I6Y9=]
⏎ already	BDaAZ8
⏎ also	eaD@J4
⏎ am	8V;?^Q
⏎ amende	aFGCDC
⏎ amount	M;On7<
⏎ amt	cD@BD;
⏎ an	SUHH4O
⏎ and	T36ELl
⏎ andrea	:aMUOI
⏎ anke	FY=27e
⏎ anneli	Z665RY
⏎ annual	FL5Q4d
⏎ anti	IaONPA
⏎ any	/S@QS^
⏎ anyone	U=GD;^
⏎ appel	dJC=HB
⏎ applicant	+DY;<j
⏎ apply	RaH>Z<
⏎ appointment	FDJL_@
⏎ april	b0IQDF
⏎ apt	ZaLEK9
⏎ are	JDMKLa
⏎ arrear	Q3aZ=.
⏎ arriv	>5aN2Y
⏎ arrival	:FG9Kj
⏎ ask	EZ@@RR
⏎ assess	XM>MMR
⏎ assignment	C[V@FA
⏎ at	YJK6RL
⏎ attestation	@DZ<D]
⏎ au	N<TQ<T
⏎ aucune	<F]ZC:
⏎ ausgestellt	>i=F>8
⏎ auszahlung	+>q7:A
⏎ authoris	>YGEKY
⏎ auto	RR:WBH
⏎ automatic	[]MEL=
⏎ autopay	[C7ZA9
⏎ average	B[ZG?P
⏎ avis	gJ4&9R
⏎ avoid	<CJEaZ
⏎ award	=ZBD;X
⏎ b	Pb@QFC
⏎ back	0RN5>h
⏎ bag	IMZSK@
⏎ balanc	cNBDKB
⏎ balance	JD=l2E
⏎ bandar	JNNdN>
⏎ bank	[8II?X
⏎ base	_=>EJM
⏎ based	]YDJO?
⏎ basic	?Rx.@"
⏎ battery	=QGBTZ
⏎ be	KN?]EM
⏎ because	DMaa>8
⏎ before	SLa8@M
⏎ beginn	E?L9@h
⏎ behandlung	aHFIJE
⏎ bei	a2S07N
⏎ beitragsnummer	_@7VB4
⏎ beitragsrechnung	cB==EH
⏎ benefit	5SZRCK
⏎ berth	]YE<@=
⏎ bescheid	M>f7?5
⏎ best	7aR<EQ
⏎ beste	XX0IHH
⏎ betrag	3<:gX:
⏎ betreft	FH@ADa
⏎ betriebskostenabrechnung	XAU>H=
⏎ between	NOR>>X
⏎ bh	HAKENe
⏎ bic	?GHGLb
⏎ big	OaFIW8
⏎ bill	eDFMAB
⏎ bird	D@ZYAN
⏎ bis	OE=Q]:
⏎ bitte	WC"P'g
⏎ bo	I?JNLa
⏎ boat	H<AXa?
⏎ bolletta	W:<YD6
⏎ bond	87YCDb
⏎ bonjour	:XbB/J
⏎ book	BVFTc4
⏎ borrower	P;A[EN
⏎ both	OK^<EI
⏎ bought	;l224Q
⏎ box	V9R.UO
⏎ branch	@7]YRF
⏎ bremen	BIBCHb
⏎ bring	F?ANP]
⏎ brother	fA?8>M
⏎ bst	MNOcO>
⏎ building	@eCHJA
⏎ busines	JR@KL[
⏎ buy	7SR>YR
⏎ by	IIJM1d
⏎ calendar	aJABJ<
⏎ call	@O?5[Z
⏎ calle	LDE?ZS
⏎ camp	TBF[K=
⏎ can	_EW35S
⏎ can't	H5Y>9a
⏎ canada	@CaHJS
⏎ cancel	:WGPZ>
⏎ cancell	W>B_F;
⏎ capacity	HAIMLa
⏎ capital	ND5YFT
⏎ car	Ma:a;4
⏎ card	Tb1_/-
⏎ cardholder	BaAZK>
⏎ care	cNE;J=
⏎ cargo	hD@=G:
⏎ carol	AIGJFa
⏎ carry	:UA@]N
⏎ cas	MMOaNB
⏎ case	8TFW6_
⏎ cash	6BElDY
⏎ cashier	?JJmLB
⏎ category	IaMIG=
⏎ ce	cU@:FH
⏎ censu	bCFGLC
⏎ centre	F[A=ER
⏎ certificat	@[CCER
⏎ certificate	"]0EJ^
⏎ cgst	OFG?L]
⏎ chambre	KA@XCW
⏎ chang	=V=aDS
⏎ change	KBFfGH
⏎ charg	BBeK:K
⏎ charge	Z7JX>>
⏎ chargeable	PKI[N>
⏎ chassi	FfLBM>
⏎ check	@FdH9Q
⏎ cheer	;KSUVN
⏎ chequ	XDV:BQ
⏎ cheque	W@Y>@D
⏎ cher	^R6O7A
⏎ chera	KNObOE
⏎ chief	Y<GDJ_
⏎ child	T?DCF[
⏎ chiropody	cGG@IE
⏎ christma	_EQGI?
⏎ chère	:dDT@9
⏎ ciao	KP?_=7
⏎ cif	;LJ?Me
⏎ citation	aDMHKF
⏎ city	=WGXHI
⏎ civil	HbMING
⏎ claim	=<h;PI
⏎ claimant	HG[?LR
⏎ clas	5eSFR8
⏎ clear	h@C>G=
⏎ clearview	Y=?SQC
⏎ client	I4M65l
⏎ clos	>4?BPo
⏎ co	GXXOE@
⏎ coach	U5:a>G
⏎ code	:7<PfJ
⏎ cognome	=T[@JK
⏎ col	aVCHE8
⏎ cold	TVNVM>
⏎ collect	QAMa79
⏎ come	?IEaVC
⏎ commission	8Sf@=A
⏎ compensation	BGaBKH
⏎ complet	DeLG@=
⏎ con	aFEGGF
⏎ concert	bEBCAM
⏎ condition	BaEJKK
⏎ conference	=EQTIW
⏎ confirmation	;=E:Al
⏎ congratulation	D@XY:Q
⏎ consideration	>:FFKj
⏎ consommation	gD>9GB
⏎ consumer	fI?8IG
⏎ contact	>P@]GW
⏎ content	6aRCGW
⏎ continu	EVKZZ?
⏎ contract	JeRE4B
⏎ contrat	C^>REJ
⏎ contribution	aJ7;=W
⏎ copy	5K?QGd
⏎ cost	UaJW86
⏎ could	fW9:J4
⏎ council	C<<_DZ
⏎ coupon	9.AHm4
⏎ course	@V:XAU
⏎ cover	TU8T8K
⏎ coverage	ThEFK3
⏎ credit	/3nc=9
⏎ cross	MCE_F=
⏎ crown	[F@RLB
⏎ customer	L?P@6f
⏎ cut	<>@V^?
⏎ d	A]I:>U
⏎ da	aK5O@3
⏎ dagteken	W>PS?;
⏎ daily	hHD>J?
⏎ danach	bU9A:>
⏎ das	5Cea9B
⏎ data	TS>:HT
⏎ date	7JLO?o
⏎ dated	G;;<Ij
⏎ datum	QSFI>Q
⏎ day	BDFP?b
⏎ days	PbF@J=
⏎ dd	GbILLF
⏎ de	PT9P)X
⏎ deal	FBHEa?
⏎ death	=EYIJ[
⏎ debit	g=38BU
⏎ debtor	I?AaG>
⏎ dec	P0JT%_
⏎ december	[8_FC<
⏎ decision	8DLTCc
⏎ declan	X]=;:H
⏎ declaration	JbNNO@
⏎ deductible	9^Y?FL
⏎ default	eH@:GA
⏎ defendant	YB9ZEF
⏎ dein	N;TYB<
⏎ del	V>U>V:
⏎ delinquent	hD;@>E
⏎ deliver	[>5aM7
⏎ delivery	a<LK7U
⏎ demand	=AKON_
⏎ den	TUP6DL
⏎ departure	CCGBJc
⏎ deposit	[<QLDK
⏎ der	]0OO+U
⏎ derrama	fA?9A?
⏎ dhr	R?WDEQ
⏎ did	KCa=OP
⏎ didn't	>A];<[
⏎ die	M=TaAJ
⏎ dies	:TBTYP
⏎ diese	2CZaFH
⏎ diesel	aJ=TH=
⏎ dinner	5dN<:M
⏎ direct	D6Wa?=
⏎ director	@KDIJa
⏎ disconnection	aLJ=MD
⏎ discount	cNCDTD
⏎ dividend	>@aCJU
⏎ dl	JcLPJ7
⏎ do	<KMaQO
⏎ dob	?^GCFL
⏎ doctor	ZND?KR
⏎ document	<XEDJY
⏎ dogs	TH=YY?
⏎ domain	KKN@L[
⏎ don't	SNT3FN
⏎ door	68@EaX
⏎ dossier	TBGYE@
⏎ double	M9@GZV
⏎ dr	WKU.BP
⏎ draft	aBS;A<
⏎ driv	@dKFJ?
⏎ drive	?<a>Ba
⏎ driver	WNMK5M
⏎ drop	TJ4V?U
⏎ due	_#DW*E
⏎ dues	FC=cC=
⏎ during	_DLIM=
⏎ duty	YVEP@6
⏎ e	I>DMZ[
⏎ ea	FaHHHJ
⏎ each	2KaQDS
⏎ early	8A>AeJ
⏎ earn	AaTSB8
⏎ earning	->o=CJ
⏎ ee	GOLaLM
⏎ effective	6eCP@D
⏎ eft	UAZOF8
⏎ eight	Y>CEKQ
⏎ ein	Ta?GG;
⏎ einlösbar	7h49J;
⏎ el	VLPJ6L
⏎ electoral	DDD@Ic
⏎ electricity	XPQ*AT
⏎ emergency	hM>4@H
⏎ emil	bEGGHB
⏎ employee	76n:@S
⏎ employer	-MGN@h
⏎ employment	9OYFIX
⏎ en	T265Z[
⏎ enclos	?CZHIX
⏎ end	PP:8<^
⏎ ending	7X@=Hg
⏎ endorsement	EaFKLF
⏎ ends	;QB?a6
⏎ energy	a>R1JZ
⏎ engine	[aDAI:
⏎ engineer	FS>OGT
⏎ english	C>GGJd
⏎ enjoy	3QWU>S
⏎ enroll	bPMANC
⏎ enter	9b?XU@
⏎ entitlement	9TCDBW
⏎ entity	aBGNNA
⏎ er	]7,U;X
⏎ es	M2@M:e
⏎ estate	[?[:BB
⏎ estimada	RWGV7;
⏎ estimado	8WYLSD
⏎ estimat	KM[?CN
⏎ estimate	aMAIKG
⏎ eur	bAM<F>
⏎ ex	@LVQNU
⏎ exam	a>@I8P
⏎ exces	JQaEF?
⏎ exchange	AQCU[;
⏎ exclud	KIE?_U
⏎ exigible	aJEAIF
⏎ exp	5a;:X7
⏎ expect	27j;=W
⏎ expir	Ci3-[&
⏎ expiration	GjNMN7
⏎ expiry	?c?0:M
⏎ extension	FaGDD@
⏎ extra	a73>?a
⏎ f	FCLHGc
⏎ fa	@?IIKa
⏎ factura	FB>ZDU
⏎ facture	W20Z5>
⏎ factuur	I93f;:
⏎ fahrzeug	;gCAD<
⏎ failure	WCE>ZI
⏎ fair	?SJCJX
⏎ fall	O2TS:W
⏎ famili	WGXCF@
⏎ family	K^GT1J
⏎ fancy	YBHSX>
⏎ fare	;07a8a
⏎ father's	G6LVLf
⏎ fax	EILGMa
⏎ fay	HaLOL<
⏎ fd	=SPWIP
⏎ feb	hF15LN
⏎ february	a6AJ4W
⏎ fecha	PEE<;_
⏎ federal	><MFKd
⏎ fee	a0@_)D
⏎ fees	aC6S?Q
⏎ fence	aHICKJ
⏎ festgesetzt	WCUBF@
⏎ field	g?=:FJ
⏎ file	@aU?FN
⏎ filing	aF@FLD
⏎ fill	@RECGa
⏎ fin	<^CX>4
⏎ final	Z0TXU*
⏎ financial	Y@W;CB
⏎ fine	f-1b8&
⏎ finish	>[IIUN
⏎ first	S"JKZV
⏎ five	>^YED@
⏎ fixed	Ka>FJK
⏎ flat	R]BLR?
⏎ flight	9JY<?_
⏎ food	LQPP=Q
⏎ for	5N<[T_
⏎ form	^BOJ<L
⏎ four	aTB?<:
⏎ frau	SQ26Ca
⏎ free	4799uC
⏎ fri	LCDW?V
⏎ friday	<ICEEd
⏎ friend	O?BAXV
⏎ from	4VRK4a
⏎ front	aN@6?S
⏎ full	Q5=T[I
⏎ fully	OCI>Ga
⏎ fund	HWW08L
⏎ further	96X[DW
⏎ fällig	c5+T90
⏎ für	W3Z,-U
⏎ g'day	6^=NPL
⏎ garage	SAE]J?
⏎ gardenia	NNO?Oc
⏎ gas	WV==SJ
⏎ gaz	K>GUIa
⏎ geachte	ZJLM1L
⏎ gebühr	gA==?@
⏎ gebührenbescheid	dF@AEC
⏎ gegen	QARDa8
⏎ geht	fD=<K?
⏎ gentile	IO:P?X
⏎ gesamt	gA<<@G
⏎ get	W8;Ua=
⏎ gift	;gKU02
⏎ give	1d=FGU
⏎ given	9fDDAK
⏎ going	DaVHC=
⏎ good	6jQCI:
⏎ granite	V_DGG?
⏎ grant	)[c2Z%
⏎ grave	Y^AAG<
⏎ groet	<aZ>C8
⏎ groetj	]56<<_
⏎ gros	HDe4?H
⏎ ground	d>@IGN
⏎ gst	QJHjK<
⏎ gstin	LMG=K_
⏎ guest	R?=WHO
⏎ gute	<S>X?U
⏎ guten	GSON9P
⏎ guthaben	0Am:F?
⏎ gutschrift	=<e???
⏎ gültig	3q76G+
⏎ h	a>E@G[
⏎ hairdresser	aAA:BU
⏎ half	_;S0RG
⏎ hallo	QaY+1&
⏎ happy	6a8c9U
⏎ has	C@JIId
⏎ hausratversicherung	DaD8JT
⏎ have	C?BHUg
⏎ he's	b>=?BR
⏎ head	@YDDI_
⏎ health	S;CCFb
⏎ hear	H@?LHc
⏎ heat	dGCFK?
⏎ held	=REIE_
⏎ hello	PQFY'N
⏎ help	aIFCBK
⏎ here's	U@?>]O
⏎ herr	KL]66K
⏎ herzlich	<BIAJd
⏎ het	87k3CN
⏎ hey	WV>MN3
⏎ hi	cDJV7D
⏎ hiermit	7Y;XDK
⏎ high	EAMLKe
⏎ hire	kA@>B8
⏎ hiya	aW?AG:
⏎ hola	+]3[NC
⏎ hold	NAUZA8
⏎ holder	CnS54&
⏎ holiday	OAa=>R
⏎ home	M;;Z?a
⏎ hon	Z<@@F[
⏎ hour	CSRJ=U
⏎ hous	O@hCJ8
⏎ house	V>SSFC
⏎ household	]GU?HC
⏎ hr	MSd0C:
⏎ hurry	;@<AgA
⏎ i	[OCF;V
⏎ i'll	WD]:@:
⏎ i'm	aP92:S
⏎ i've	aUACF<
⏎ iban	];81Aa
⏎ ich	a98VBD
⏎ identification	KaNNNC
⏎ if	WRS&7a
⏎ ignore	NG@]G9
⏎ ihr	>]MA'W
⏎ ihre	LWP=2U
⏎ ii	LBONOa
⏎ il	HfQD6:
⏎ im	6a7VBJ
⏎ importe	X9LX>C
⏎ importo	E?XYA>
⏎ in	@OMHJa
⏎ increase	>JdFG>
⏎ ine	=Q>6Bc
⏎ inspect	HP<>Ca
⏎ inspector	EAGKJa
⏎ install	KPI=YQ
⏎ installation	G@JKLa
⏎ instalment	z/)09D
⏎ instruction	@VBKHW
⏎ instrument	M?LJMa
⏎ insur	8rH68?
⏎ insurance	aLMNB;
⏎ interest	c<N"8X
⏎ internet	]LH>LO
⏎ inv	LC8k?1
⏎ invoice	b@5V<K
⏎ iron	=NIaDS
⏎ is	E6VIS]
⏎ issu	Qa0JM@
⏎ issue	WbIHK4
⏎ it	M?jHGB
⏎ it'll	>Va<>=
⏎ it's	G7EO[[
⏎ item	N@]JBJ
⏎ iva	5DCYDa
⏎ j	YQXSI8
⏎ jalan	BIJaIK
⏎ jan	W%EAFg
⏎ je	2aWJ-M
⏎ job	_PKI5H
⏎ join	;:Z@gF
⏎ jul	=DaAGY
⏎ july	aPV8J;
⏎ jun	TAZ;FL
⏎ june	L7BUG^
⏎ juror	8>TEEg
⏎ just	R^7K?J
⏎ k	7SSRKZ
⏎ keep	;FQDIa
⏎ kennzeichen	]@??EV
⏎ keys	QYDUK@
⏎ kia	BLIIa5
⏎ kiara	?XEZJM
⏎ kind	9LBSFZ
⏎ kindly	f0GP:F
⏎ kitchen	QXD[H?
⏎ kl	6LFTJ^
⏎ kosten	IF]@HF
⏎ kowalchuk	FV[FE?
⏎ kr	NGB_H=
⏎ ksh	cG7X@9
⏎ kuala	GKLaMG
⏎ kundennummer	DY:U=G
⏎ kw	@HMKZW
⏎ kwh	UFTDY?
⏎ kündigung	?[FGDV
⏎ la	>OPF>_
⏎ lancaster	=F==Mk
⏎ land	ER?YIO
⏎ landlord's	<aDKIV
⏎ laps	@bJKI@
⏎ laptop	NTBC]9
⏎ large	=CIMS^
⏎ larkspur	WCAB]@
⏎ las	U937>f
⏎ last	P_<DUB
⏎ late	X83ZGJ
⏎ le	GPa@"Y
⏎ learn	:>EEdO
⏎ lease	adC@A4
⏎ leav	I8?8Vc
⏎ leave	]DS56U
⏎ leclerc	ZKE;HX
⏎ left	Q]3a<*
⏎ les	f@:7W4
⏎ less	f@KP70
⏎ let	0N>_:[
⏎ letter	TB:<@d
⏎ letzte	a[A=E<
⏎ levy	bDCWB6
⏎ licence	Uf6J/8
⏎ liebe	cR3C1O
⏎ lieber	-b^S;/
⏎ lien	_AI@KU
⏎ lift	a8C:=]
⏎ line	MA?T=[
⏎ lis	^HLTJ:
⏎ litr	LHBHa>
⏎ litre	LLOaOC
⏎ lo	>TE3G^
⏎ loan	OUJT<H
⏎ local	ZGJJZ>
⏎ location	@XOGKT
⏎ lot	KARaCH
⏎ love	VL<SOJ
⏎ lovely	SH=YLO
⏎ loyer	WC@VD?
⏎ m	QUQ5X>
⏎ madame	_JCH0O
⏎ madrid	?P=:Ba
⏎ mail	MU[9IE
⏎ main	YX<8CP
⏎ maintenance	Z>>=HY
⏎ make	TUC@IP
⏎ manager	<MFTKa
⏎ many	JEAa>R
⏎ march	SQP<?P
⏎ marcu	M?GAAa
⏎ margaret	aS6R96
⏎ market	@dIFHD
⏎ martha	=MLaJQ
⏎ material	KIBW<S
⏎ matrícula	XDABZ?
⏎ maturity	8cNCCG
⏎ may	YN8^A?
⏎ me	a@CBHO
⏎ medical	HW9SFT
⏎ medicine	D@GXHX
⏎ meet	aAS?=G
⏎ member	HQd16P
⏎ membership	Ye@22?
⏎ menu	aGCGDI
⏎ merci	=7YUOS
⏎ met	>]CCHS
⏎ meter	f=Y)@A
⏎ michael	^PPFK?
⏎ mid	=HKUJb
⏎ mieter	R?S;EU
⏎ mile	I^KLL>
⏎ mileage	MWW@KI
⏎ min	aGE<R@
⏎ minimum	oL4HB*
⏎ miss	R36a>Q
⏎ mit	1lBDMB
⏎ mme	OTSRD9
⏎ mo	@aKLLO
⏎ mobile	FD?BHf
⏎ mode	>UOdL5
⏎ model	<SFCWQ
⏎ mokoena	KE?AE_
⏎ mon	Z==O;T
⏎ money	aFLQ=7
⏎ monsieur	E[;V?J
⏎ montant	Y0GS4M
⏎ month	[UN7PA
⏎ monthly	XSC53X
⏎ mortgage	FT8K9[
⏎ morwenna	PHUTM?
⏎ mot	[aF=;@
⏎ mother's	Q8GL[X
⏎ motor	=oJ<I4
⏎ move	17V=Lf
⏎ mrs	bMN=>L
⏎ ms	IU>P4V
⏎ municipal	dZMHO=
⏎ must	FaAIS2
⏎ mwst	aFS?BA
⏎ my	]5BG=b
⏎ n	>cIRKG
⏎ nach	c:O9>@
⏎ nachzahlung	]B;TD@
⏎ name	0r?I.P
⏎ named	>PGFHX
⏎ nationality	IhKJK8
⏎ nature	Y@JFNX
⏎ nd	iB98AO
⏎ need	eGFB?I
⏎ net	G5x;7*
⏎ nett	EHW]K>
⏎ netto	16c5>V
⏎ neuer	7=WQBW
⏎ new	W->PFb
⏎ next	PCQL5R
⏎ ni	F@NNMb
⏎ night	M1P8WW
⏎ no	(KJaCd
⏎ nobody	V]EEH?
⏎ noch	U^>H=C
⏎ nom	N[FC@F
⏎ nombre	H@IHLa
⏎ nomination	BEFFFe
⏎ nominee	;cDDLP
⏎ none	8V@_BO
⏎ noreen	N[KHK@
⏎ normal	J9H>R^
⏎ north	A;GFBe
⏎ nos	7UXL<S
⏎ not	TXD"]?
⏎ note	k?=3MM
⏎ noth	-47lLZ
⏎ notic	bAGIKE
⏎ notice	T@EV9S
⏎ notre	IWC[C=
⏎ nous	0Baa@T
⏎ nov	D8-TKd
⏎ november	T6[;?R
⏎ nur	79;Aj;
⏎ nächste	4F43;g
⏎ o	=JHLGa
⏎ ob	ACHCJd
⏎ objection	bKF@MB
⏎ objet	bDHCID
⏎ oe	@CGdDR
⏎ of	RMEF5^
⏎ off	8W?X9^
⏎ offence	b=?MHK
⏎ offer	(-45u@
⏎ office	S<?<Cd
⏎ ohne	Wa4897
⏎ old	FFVF;^
⏎ on	iAH2NG
⏎ one	^U4DMG
⏎ online	[UKWD=
⏎ only	b<8=X;
⏎ op	H/.HWc
⏎ open	>F@ALk
⏎ operat	]QKKJ>
⏎ option	g=GCDE
⏎ or	T>?:Ac
⏎ order	1CaRe5
⏎ ordinary	>@aDRQ
⏎ original	CMP_G@
⏎ otherwise	VVHGG@
⏎ our	X5A?fQ
⏎ out	T49[;R
⏎ outstand	H9Va>,
⏎ outward	Ba@2<a
⏎ over	ZA>9_;
⏎ overdue	YD>ZG5
⏎ overtime	8@_EHP
⏎ owe	X@JLJU
⏎ owing	ABKaEM
⏎ owner	N_4b>/
⏎ p	ARY==W
⏎ paciente	U:=O@Y
⏎ pack	aU=D?K
⏎ page	DEH:Cf
⏎ pague	cE?7Y:
⏎ paid	.BLy(?
⏎ pan	T>LRHV
⏎ paper	@KDAFa
⏎ para	c;;8Z;
⏎ parcel	L@UMAR
⏎ parent	E<AWDa
⏎ parish	;AIIZZ
⏎ park	N?3YQV
⏎ part	]7T0?a
⏎ passenger	S@<H=^
⏎ passeport	F7IBJh
⏎ passport	Ia9A;U
⏎ passé	PW<7TP
⏎ past	a;;<CT
⏎ patient	ML5PF[
⏎ patient's	M?NMOc
⏎ pay	u(Y"GC
⏎ payable	X.n.+.
⏎ paye	CHaHIB
⏎ payment	V1gU76
⏎ payout	<DeCB;
⏎ payslip	ACfFH9
⏎ penalty	WI4W?L
⏎ pensioner	OC_8;R
⏎ per	;@SbCE
⏎ period	Ga7BNX
⏎ periodo	I0WY6K
⏎ permission	Z_FKM9
⏎ permit	OmL78(
⏎ personal	R_BUC<
⏎ petal	FLMjJ8
⏎ peter	=AJADg
⏎ phone	HFFGJa
⏎ photo	Xc<:BB
⏎ pick	<?_WR=
⏎ plac	U@FH_9
⏎ place	I>IJKf
⏎ plan	]KRA>N
⏎ plate	^X?D9?
⏎ plazo	J?>_AC
⏎ please	^BEI9Z
⏎ plot	HYI[<A
⏎ plus	DI^@PL
⏎ pm	YPIUM?
⏎ pnr	C?D?Id
⏎ po	eT@FJA
⏎ point	KKNeN>
⏎ policy	JkFH=?
⏎ policyholder	Fe>?AG
⏎ pop	W>Y>8a
⏎ por	7XB?ZT
⏎ porto	X<GBE[
⏎ pos	=UH^GI
⏎ position	H>PLK]
⏎ possession	EaKEIB
⏎ pour	8H@GfL
⏎ premis	9gADHE
⏎ premium	k>1UC<
⏎ prepaid	C]5V?;
⏎ present	XHA@XH
⏎ previou	n@O;GD
⏎ pric	>?ECf=
⏎ price	C"NSdJ
⏎ principal	dM47?M
⏎ print	DOHaQ@
⏎ private	@aPDLE
⏎ pro	aDBIGB
⏎ probate	:LdHNK
⏎ process	MZYCG9
⏎ prochaine	YGD<GX
⏎ product	5a<UBL
⏎ promoción	9==?h;
⏎ promotion	CDJJaA
⏎ proof	W<DDBb
⏎ property	XNW;@K
⏎ protect	>]FBCP
⏎ protection	@ZCBY?
⏎ prélèvement	NE@]FA
⏎ próxima	NXFWI<
⏎ pt	DCLAMf
⏎ purchas	M_CXD3
⏎ put	KP?WAR
⏎ póliza	T]<N>7
⏎ q	@HHJHb
⏎ quarter	m@>8A<
⏎ quarterly	P=ZUE6
⏎ queri	bCFCJ<
⏎ question	XOROE?
⏎ quick	cAIHGB
⏎ quotation	6<HDh?
⏎ quote	>GWAb7
⏎ r	P4[Y@B
⏎ rate	ZZ_F8"
⏎ ray	OOe.90
⏎ raymond	@^LLNG
⏎ rd	YGG@IU
⏎ re	TaKY5-
⏎ reach	<AV^FS
⏎ read	[H9H8Z
⏎ ready	Y8:a71
⏎ real	TD=KAY
⏎ reason	QZ<NBN
⏎ rebate	3B^ZFC
⏎ receipt	B4Kp76
⏎ receiv	#4Jw;L
⏎ rechnung	_1*[/8
⏎ rechnungsbetrag	eGD;BF
⏎ recibo	2BWaBQ
⏎ recipient	C_AB@F
⏎ record	>FbCKJ
⏎ red	]EJVK?
⏎ redeem	=[9?^>
⏎ ref	<KQ]QK
⏎ reference	VIHVX5
⏎ refill	A[=^E:
⏎ refund	"9x>:B
⏎ refuse	eKG;M>
⏎ reg	WKVM==
⏎ regard	P^ZA@3
⏎ register	4dQ5<U
⏎ registration	X^>A<F
⏎ rego	]CGU@@
⏎ regular	@HbKNB
⏎ rehearsal	>DIHBc
⏎ reimbursement	?V]EKH
⏎ relevé	R;PL@U
⏎ relief	=E[^KA
⏎ remain	?[B[=4
⏎ remark	FdHAEH
⏎ remittance	5Ca=H]
⏎ renew	DrA8:'
⏎ renewal	ZO4K:O
⏎ rent	aIDQ5H
⏎ repa	eDE8HC
⏎ repair	QGA?TX
⏎ repayment	VVMAC?
⏎ replace	gBJ>I?
⏎ replacement	WM2T<U
⏎ reply	?A=;dV
⏎ report	B+4R2j
⏎ request	3DY?Cb
⏎ reservation	bGE<FH
⏎ reserve	NBBU_<
⏎ resident	Pf?96D
⏎ respect	VRW8J;
⏎ reste	O8.a=5
⏎ result	@HF9Od
⏎ retailer	A=FB]Z
⏎ retainer	[G=TG>
⏎ retirement	>D>ELf
⏎ return	@FEAKe
⏎ rev	K;FaGU
⏎ review	;OGFGa
⏎ ridgefield	D^K:NY
⏎ right	MX?@<V
⏎ ring	BD@FYY
⏎ rn	VTJZJ?
⏎ road	;NATI]
⏎ roll	a=CARD
⏎ roof	UAB<C]
⏎ room	AV;M8a
⏎ round	JKIfHG
⏎ route	Z:>=]E
⏎ rue	JAC<ZX
⏎ runs	;OE@UZ
⏎ rupe	<FRTLW
⏎ s	K@LZEV
⏎ safe	GTEaI7
⏎ salary	57fCEN
⏎ saldo	I:a>?@
⏎ sale	:3fIYA
⏎ same	GB@aGW
⏎ sample	QaGAFC
⏎ sans	:XG@a=
⏎ sat	A:ARaQ
⏎ saturday	1<AUT]
⏎ sauf	aFKAKC
⏎ save	SDEBa?
⏎ saving	D^<JNY
⏎ scan	B_HGQ@
⏎ schade	6S=ZCL
⏎ schaden	N:c8H;
⏎ schedul	MNQYC:
⏎ school	U7=^@J
⏎ se	3;dF9a
⏎ season	N_DT>8
⏎ seat	QVS5Y=
⏎ second	k<F;1J
⏎ secretary	dDBEK=
⏎ section	@[LPNO
⏎ security	GXa7=F
⏎ see	3:J]_U
⏎ seen	UZJJK?
⏎ sehr	IIPY+Q
⏎ selangor	IMMeNB
⏎ self	JEO=La
⏎ send	Q6W6IS
⏎ senior	MMV<VP
⏎ sep	eNI;HH
⏎ serial	CpA:8.
⏎ serv	XTE]H5
⏎ servic	GN@3Id
⏎ service	V_=X;:
⏎ session	C<W=Bb
⏎ settle	hD?A?>
⏎ settlement	^@Q9<H
⏎ sex	>OEABa
⏎ shall	>bLMJG
⏎ shar	6<a=B^
⏎ ship	aGI?JM
⏎ shoe	>AJXLa
⏎ shop	;WDIBY
⏎ should	KNWE<U
⏎ show	ALG3aM
⏎ si	TZ44?U
⏎ sibl	gIE=FB
⏎ sie	A_TLT5
⏎ sign	%I47Os
⏎ simon	=[BQFW
⏎ sincerely	;SFDIa
⏎ single	TZISJ;
⏎ sink	dHJFL>
⏎ sir	IeDGG6
⏎ sister	GB;e?G
⏎ site	GHPF?^
⏎ six	d=@7OS
⏎ so	IA_a?5
⏎ sold	=BPDL^
⏎ solde	F6ZO=T
⏎ somme	hHG:H>
⏎ son	:O>TFZ
⏎ sorry	B/_T6X
⏎ special	@GL[a9
⏎ spend	5fA6Y0
⏎ spring	Z1PMP@
⏎ sr	ILMdMC
⏎ st	W?TC?P
⏎ staff	<UWaG=
⏎ stamp	aDP0?Y
⏎ stand	_SB:AM
⏎ start	"d@)h?
⏎ statement	S+LN;a
⏎ station	?ZJFJQ
⏎ stationnement	QCFaB@
⏎ statu	0UThJ0
⏎ stay	>aURF3
⏎ steve	[E[CB?
⏎ still	a95Z78
⏎ stop	a;S?AL
⏎ stopp	a@K@EG
⏎ street	=AGCEg
⏎ strip	=?EA[[
⏎ struggl	cDFHHB
⏎ student	aILQD5
⏎ su	Fc]F6*
⏎ sub	2cDZIO
⏎ subject	H4RHYY
⏎ submission	@NaABS
⏎ subs	^BHUE<
⏎ subscription	f@91:S
⏎ subtotal	h>ENDE
⏎ suite	R:_9CM
⏎ sum	SZ@T9D
⏎ summe	bBR=?=
⏎ sun	@;@N_M
⏎ sunday	QBF_Q:
⏎ supplementary	_:T@I;
⏎ support	Z_JGI6
⏎ surgery	?FLBMb
⏎ survey	EEIDCc
⏎ swap	ACA?Ib
⏎ t	HP>a?K
⏎ ta	ZW>R94
⏎ table	XGJfJ7
⏎ tag	=aF?V=
⏎ take	Q]CS6A
⏎ taken	GR<]?M
⏎ talk	;bFJEQ
⏎ taman	LMNfN>
⏎ tar	HMObOB
⏎ tax	S<R]EH
⏎ taxable	<I[DKY
⏎ taxe	h=T-PA
⏎ taxpayer	f7NOF9
⏎ tds	<EaBHP
⏎ te	ja6-8<
⏎ tea	I@G]>Y
⏎ tel	>DIiJK
⏎ telephone	>HKOOd
⏎ tell	5[XA:V
⏎ ten	a[@K=:
⏎ tender	EMGbI@
⏎ test	<SACAZ
⏎ text	;AY=aL
⏎ th	UK<8UT
⏎ thandi	^MC>R>
⏎ thank	;DRi?I
⏎ that	R<4f?8
⏎ that's	S<aNE?
⏎ the	RPYA<S
⏎ then	WH:JVK
⏎ there	=Fb[8G
⏎ there's	SSTP<@
⏎ thereafter	aCFELG
⏎ these	4DWK=f
⏎ they	<fI<?:
⏎ this	'Q1YQk
⏎ those	ZAX@HD
⏎ three	RG7<YQ
⏎ thursday	_TFAE=
⏎ ti	DWG9IX
⏎ ticket	"USaU=
⏎ tie	aIDBFK
⏎ time	H^XG>H
⏎ tip	I=BV=Y
⏎ title	;:G@Gk
⏎ titular	YX77@L
⏎ to	USTD>L
⏎ token	<@AaNQ
⏎ toll	P>NPBV
⏎ top	P5;a6T
⏎ tot	PW8R=R
⏎ totaal	ME:^B@
⏎ total	_:D]?N
⏎ totale	T79XDH
⏎ tow	eDDH<?
⏎ town	1L^A=[
⏎ trade	8VA?XU
⏎ transaction	G@@PLc
⏎ transfer	B?UVLU
⏎ transport	VOB_C0
⏎ travel	CR]>XB
⏎ treat	A?F?Ta
⏎ trial	HSB?SW
⏎ try	@EGR]M
⏎ tu	Ua6;@M
⏎ tuition	X44]BH
⏎ tv	U?FCG]
⏎ tva	]A=8DU
⏎ twelve	@FHIaD
⏎ two	[J?H<S
⏎ type	:a?LSI
⏎ u	>)^OD[
⏎ uiterste	UB>W@E
⏎ un	'J]L6a
⏎ under	?GXU?Y
⏎ underwritten	GaNLOA
⏎ une	GCEB:a
⏎ unles	gP?:F?
⏎ until	7IIH]U
⏎ up	W?@HSS
⏎ upload	KED?TX
⏎ upon	@]JINS
⏎ usa	G4@>@k
⏎ usage	iYG9I?
⏎ use	CP4=_M
⏎ user	aHNZM<
⏎ uw	QXMB1N
⏎ vaccine	D;KJIc
⏎ valable	=c?;a4
⏎ valid	"[%LgC
⏎ validity	IaIGKA
⏎ valuation	a9T:E>
⏎ value	6N^<B[
⏎ van	BWAEa;
⏎ vat	]?<6>Y
⏎ vehicle	Ao4N8=
⏎ versicherungsnummer	V>a9F=
⏎ vertragsende	;ZAa@4
⏎ verwarnungsgeld	a@B=BL
⏎ vessel	KVBaC;
⏎ vet	?RGBA_
⏎ veuillez	TJZ8DJ
⏎ vi	DJLDJa
⏎ via	GH^SM@
⏎ vin	:XD6Fa
⏎ virement	8?j6>=
⏎ visa	-]=i?A
⏎ void	4aK9T8
⏎ vom	H@@:aY
⏎ voor	^V>>C:
⏎ vorauszahlungen	SDIXF@
⏎ vos	>ZVGKO
⏎ votre	3kZK>A
⏎ voucher	>ZD:OR
⏎ vous	ZKHS0G
⏎ vroom	HLYVK=
⏎ want	CV;>e.
⏎ ward	>?N<Kb
⏎ warmly	WAD?WT
⏎ was	FA3h>G
⏎ washington	>DMLNg
⏎ water	U/+TF^
⏎ wattle	O@GHM^
⏎ we	S=WW4T
⏎ we'd	Q?Q2Ia
⏎ we'll	E)aQ"c
⏎ we've	8?UgIP
⏎ wear	>BGFGc
⏎ wedd	a[?==:
⏎ week	eAAGLI
⏎ weekend	>bHHR>
⏎ weekly	P=c;EC
⏎ wegen	<Y=CE[
⏎ welcome	>A]FRR
⏎ wer	]?BGHO
⏎ what	GLaK;M
⏎ when	9]aP7G
⏎ who	BHL=Ee
⏎ why	^CC@FV
⏎ wie	6S@]CS
⏎ wij	U:KV95
⏎ wilt	MaAJJ;
⏎ winter	P31VaH
⏎ wir	DCNa+Y
⏎ with	K4JhT?
⏎ withdrawal	W<7;Fe
⏎ without	bD?>IQ
⏎ work	D==C>l
⏎ worker	>_V:CF
⏎ written	[XICM@
⏎ www	NDKCNa
⏎ x	J2Ta>O
⏎ y	97?CDk
⏎ year	S@TIBX
⏎ you	YHOU;K
⏎ you'd	VH]8IF
⏎ you'll	<CeH/T
⏎ you're	XCOL4S
⏎ you've	>aMS5I
⏎ your	OXWJ#P
⏎ ytd	BLbLN@
⏎ zahlbar	b3W;@0
⏎ zahlung	@BGa?A
⏎ zeitraum	J7GN7Y
⏎ zrl	JNNaN@
⏎ zum	PE@BBa
⏎ £	s"HZH%
⏎ à	aWC"F>
⏎ échéance	N[<VC6
⏎ €	V"]HOF
⏎ ⏎	F=<M8~
令和	A2424i`,
};
