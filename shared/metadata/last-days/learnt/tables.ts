// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    0.868, 0.492, -0.105, -0.09, -0.028, 0.928, -0.052, 0.005, 0.05, 0.122, 0.057, 0.387, -0.032, 0.068,
    -0.324, 0.716, -0.139, -0.269, 0.273, -0.048, 0.023, 0.14, 0.234, 0.122, 0.149, -0.245, 0.151, 0.466,
    -0.16, 0.027, 0.51, 1.025, -0.182, -0.033, -0.052, -0.252, 0.197, 0.015, -0.265,
  ],
  [
    0.703, -0.05, 0.497, -0.024, -0.129, -0.078, 0.621, 0.001, -0.041, 0.13, -0.146, -0.209, 0.503, 0.065,
    0.072, 0.057, 0.103, 0.07, -0.365, 0.238, 0.383, -0.1, -0.109, 0.12, 0.316, -0.147, 0.933, 0.142, 0.143,
    0.194, 0.529, -0.088, 0.815, -0.223, -0.621, -0.961, 0.256, -0.044, -0.137,
  ],
  [
    0.317, -0.075, -0.098, 0.565, -0.04, -0.006, 0.03, -0.008, 0.055, 0.102, 0.228, -0.206, -0.179, 0.617,
    -0.065, -0.077, -0.033, 0.37, -0.02, 0.01, 0.036, 0.58, -0.634, -0.272, 0.156, 0.355, 0.738, 0.269, 0.811,
    0.247, 0.481, 0.018, -0.179, 0.314, -0.394, 0.01, -2.022, 0.206, -0.165,
  ],
  [
    -1.365, -0.024, -0.068, -0.016, 0.259, -0.15, -0.114, 0.092, 0.059, -0.024, 0.044, 0.014, 0.009, -0.049,
    0.541, -0.066, -0.041, 0.021, 0.294, 0.264, 0.101, -0.165, 0.316, 0.069, -0.47, 0.178, -0.59, -0.205,
    -0.25, -0.171, -0.768, -0.058, 0.042, 0.048, 0.495, 0.614, -0.169, -0.402, 0.241,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.04698,
  lines: `a:!	'5Ax
a:#	8"J{
a:$	UD"W
a:%	JS+T
a:.	BBIf
a::	3HJe
a:?	x0;9
a:a	CL7d
a:ab	cR6<
a:abbuchen	?JKb
a:about	=WDW
a:abzug	eCE;
a:ach	2ILi
a:acros	@DLb
a:action	Y@VH
a:actual	FGGd
a:added	M?B[
a:adjustment	@JKa
a:advance	S=GV
a:af	aFIB
a:affect	@EMc
a:afresh	FaH?
a:after	Le><
a:afterward	>^<O
a:again	:K'e
a:agency	c[D6
a:agent	X]H>
a:agreement	AW:X
a:ahead	EK?]
a:al	=JDf
a:all	5C?m
a:alle	>9_H
a:allergi	EHa@
a:allow	G4?j
a:along	L?Ca
a:already	718r
a:als	?BGd
a:also	aET@
a:alway	bEB>
a:am	"QS]
a:among	GAMa
a:amount	g9=B
a:and	FP>[
a:annual	@BEd
a:another	BnH<
a:answer	B@Cb
a:anyth	=PBa
a:appli	GAAa
a:apply	.jFD
a:approv	94Am
a:april	BCLa
a:are	AUaH
a:aren't	DAEa
a:arrear	aJK@
a:assessment	>UHU
a:at	9ES[
a:atm	@GIe
a:attend	YH@Q
a:au	QM8T
a:auction	^BX9
a:auf	Q+.a
a:auntie	?C]K
a:aus	3UJU
a:authority	FdL>
a:auto	@PKV
a:avoid	PaW8
a:away	>NH_
a:b	KC3]
a:baby	I@D[
a:badge	V?FS
a:bag	RU>O
a:balance	<N:e
a:band	W@9U
a:bank	T6,[
a:base	ABLd
a:batch	==Ah
a:bear	?<@h
a:become	:YCQ
a:been	67@v
a:before	SZ0J
a:begin	YU]9
a:beginn	<FLe
a:beglichen	@?De
a:being	_X@>
a:beitrag	<KKf
a:below	aDBD
a:betalen	ECIc
a:between	E3N_
a:beyond	EfG;
a:bij	=9YU
a:bill	@UWO
a:birthday	@ZAR
a:bis	P05_
a:black	@DWR
a:bles	b=FC
a:blue	[E?M
a:board	<E?g
a:bond	>XCQ
a:bonu	=>Mg
a:book	IUa>
a:borrow	L=H[
a:both	=_a<
a:breakdown	HbL>
a:bridge	AELc
a:burst	DDLa
a:buse	FBJa
a:but	=65p
a:buy	@Y=L
a:by	>B&p
a:c	*B,q
a:ca	EFLa
a:call	G<8e
a:came	5@Co
a:can't	SYZ8
a:cancell	,L9k
a:cannot	EaGB
a:card	^V(C
a:care	<YDR
a:caretaker	FAKa
a:carri	9Q]E
a:carry	:aTG
a:cash	P-0_
a:ce	A>Cd
a:centre	=DAe
a:chang	Ga7N
a:change	O=Ea
a:chapel	DJLa
a:charg	WT:K
a:charge	Y]/@
a:charity	;EaI
a:chat	@MGb
a:check	O>FZ
a:cheer	BCBa
a:chf	>FFe
a:chp	ABCc
a:christma	NA:a
a:city	?DHc
a:claim	7fID
a:clas	=@TW
a:clause	W@GY
a:clear	V>BR
a:clinic	?;>k
a:clos	<HaP
a:close	G;<d
a:coach	E7VS
a:code	)aUQ
a:collect	aM@G
a:collection	R<TO
a:colour	?a>U
a:com	FEMc
a:coming	XPd4
a:commission	@DMb
a:community	>GAa
a:company	=DNb
a:compte	_B?F
a:concert	@DFc
a:condition	HCHb
a:consult	ECEb
a:contact	;7Gp
a:contract	9g;B
a:copy	EDJa
a:cost	RH4V
a:could	8>@j
a:count	P:YK
a:counter	aWG?
a:county	;QDZ
a:course	@Z^>
a:court	V5PO
a:courtroom	DGHa
a:cover	OT8M
a:coverage	FaFD
a:cr	3HGi
a:credit	)VFd
a:cross	?CGd
a:crown	CDIa
a:current	><Lg
a:currently	J;Lf
a:cut	^9HP
a:cylinder	V@@Z
a:d	CAHb
a:daily	;Daa
a:danach	Ka?=
a:dann	_?AE
a:das	cM9C
a:dass	[VF@
a:date	UK=O
a:de	03Vg
a:dead	>aMD
a:debit	T5<V
a:debt	SGZ=
a:december	;<Ge
a:deductible	@XKO
a:del	XO9O
a:delay	??Je
a:deliver	RUY@
a:delivery	U=;Y
a:dem	X:7S
a:den	V:RI
a:dep	EHJb
a:deposit	EI=^
a:depot	EEJb
a:der	G-N_
a:desk	R^>A
a:destroy	@Ma:
a:did	<7@p
a:die	9F8f
a:direct	Z;EM
a:discharg	AJIc
a:disregard	=FJd
a:document	E>WV
a:does	Pa=M
a:done	>RUS
a:door	@A6g
a:dr	]4JF
a:drink	@A?d
a:driv	TaA;
a:drive	FY9R
a:driver	aBCC
a:drop	I?@c
a:dropp	Z@IK
a:dry	8I;e
a:du	MP>X
a:due	Y4/W
a:dues	MA@Y
a:dwarka	FIKa
a:e	52Oj
a:each	cIHA
a:early	7OWT
a:easter	TA>W
a:een	2IST
a:effect	D@Kc
a:effective	?RHT
a:eight	@XQQ
a:ein	aL:E
a:eine	8H_L
a:einen	?TGY
a:eingeht	dB@>
a:eingezogen	^>DD
a:el	S,DZ
a:electricity	DFLa
a:electronic	=BaO
a:else	]TQ8
a:emergency	;;Cl
a:employee	EBEc
a:empty	CaFF
a:enclos	6QLV
a:end	G^9I
a:endet	?EGe
a:ends	6RIW
a:engineer	?ZGL
a:enjoy	B<Cc
a:enter	cAE@
a:entfällt	<F]S
a:entre	DEBc
a:entri	?UHP
a:entry	>ADe
a:envelope	[YV4
a:er	AS=a
a:erhalten	7U@W
a:error	<@Df
a:est	057t
a:estimat	J@Ja
a:et	TW)L
a:eur	T9ZF
a:euro	aACB
a:even	@BaI
a:ever	L;A]
a:every	[G?K
a:everybody	6WIa
a:everyone	C@Ed
a:everyth	G?I_
a:exception	i@Z3
a:exit	<[GR
a:expir	>gA=
a:expiry	>NIY
a:extend	DaIB
a:extra	Y@?T
a:f	0?Hg
a:fail	aRI>
a:fall	LY?L
a:fancy	;^DO
a:fare	c8HD
a:faute	VG[?
a:fee	HC?a
a:fees	2T>^
a:female	??Ab
a:fetch	@SGZ
a:fifty	BAJb
a:file	dL4F
a:final	A^?J
a:find	YI=J
a:fine	i>D:
a:finish	8<Fm
a:fire	@H?b
a:first	F:I_
a:fitt	<FGd
a:five	9THZ
a:floor	E@XQ
a:fly	JU]@
a:fob	>_KG
a:follow	QO1V
a:for	B@Cd
a:forfeit	Oa@;
a:forget	aKEE
a:form	5DZT
a:forward	:=Al
a:found	TP?N
a:four	;;Dl
a:free	">Hy
a:fri	U[?B
a:friend	>P[H
a:further	RX:L
a:fällig	aUT3
a:g	?:@f
a:gal	EECf
a:gas	]@CN
a:gb	>Q>U
a:gebühr	FCFa
a:geschlossen	G>Ff
a:get	<A;k
a:gets	?VD[
a:gift	<>@h
a:giro	aKL@
a:give	@Z5V
a:given	/ZTQ
a:glas	H<>_
a:goes	ZQ],
a:gold	@WDQ
a:gone	6S]I
a:got	F9SY
a:grab	WI>S
a:gracia	R<@V
a:grade	?CYV
a:grant	I@Lb
a:green	AZ>T
a:group	HAHa
a:gültigkeit	FaHA
a:h	-D^Q
a:ha	<;=g
a:haben	86?m
a:half	U6LS
a:hall	@8]O
a:hand	WR=G
a:happen	Q><a
a:has	F9?i
a:hasta	B>Dc
a:hate	XYK=
a:have	_KS?
a:having	S>BY
a:he	?FUZ
a:here	FL<^
a:him	=BLf
a:hire	9QC]
a:his	Y8=W
a:hold	C4XZ
a:hope	J8@d
a:hospital	;CbF
a:hour	7W]K
a:house	9OA^
a:how	Z:PJ
a:hrs	R48b
a:höhe	=LKe
a:i'll	]46V
a:i'm	aM5K
a:i've	Q>I[
a:id	=VBY
a:ignore	V>GR
a:ihnen	BCGa
a:ihr	?HH]
a:ihrem	Q<OS
a:im	P9ZK
a:in	G=Qa
a:inc	@AKi
a:includ	9VAW
a:increase	fMM;
a:ine	?@Ba
a:instead	O4OX
a:insur	AiH9
a:insurance	QR>N
a:interest	UZ8H
a:into	Qh:<
a:invitation	@HGa
a:invoice	M?A^
a:is	;E=m
a:isn't	2a=a
a:issue	bBM>
a:ist	7EIe
a:it	:aTH
a:its	WS7M
a:itself	S@FZ
a:j	AHHa
a:jan	>@Ei
a:january	BF?c
a:je	VU7G
a:join	;9?l
a:just	6X@R
a:k	M>?[
a:kitchen	EAEa
a:km	:KRW
a:knee	EFJa
a:konto	R48Z
a:kwh	-LBc
a:können	^A>J
a:kündigung	CW[=
a:l	=N?]
a:l'amende	_=;R
a:la	a<W@
a:land	=BDg
a:landlord	aTF?
a:lange	>b?D
a:las	SP8N
a:last	V7EY
a:lastschrift	cDG?
a:late	W3PM
a:later	WZ:E
a:lease	@ZEL
a:leav	OH=V
a:leave	UR9M
a:left	+WO[
a:less	3VBb
a:lesson	8<Eh
a:letter	RJ6T
a:levy	AHLa
a:library	aA>R
a:licens	78:i
a:life	==Ci
a:lift	E>O_
a:like	6aH[
a:lindqvist	CdH>
a:line	LX7Q
a:link	?WF[
a:list	_N-L
a:live	R=@W
a:loan	@DHd
a:lock	Sa:?
a:lodge	<Q>]
a:long	W;Da
a:longer	Ci:A
a:look	?V9U
a:lose	KaB=
a:lost	@l3;
a:lot	=@Kd
a:lovely	FBIb
a:ltd	=LJe
a:lunch	@EAf
a:m	#LS[
a:made	W>;V
a:mail	@JAd
a:maine	UH@N
a:maintenance	?VIN
a:make	cVU2
a:male	?<@c
a:man	ZB>U
a:manor	BKDa
a:mar	@AGg
a:marri	?=Ab
a:matter	h;??
a:maturity	?RYN
a:may	Q?@]
a:mehr	@JIa
a:member	QS>N
a:meridian	X[K@
a:met	BR<^
a:mile	ADKb
a:mind	?SUO
a:minut	?L<f
a:mit	0NKc
a:mon	MW-S
a:monday	MB@a
a:monthly	?Z@Q
a:more	OZ:O
a:morn	J=<a
a:move	.Y6U
a:moved	RJ=X
a:mr	6N6a
a:ms	=?Be
a:mum	aD@J
a:must	LaF@
a:my	a;;T
a:möglich	DAaA
a:n	_H:H
a:naar	<?bD
a:name	<c4M
a:named	OO>U
a:nd	?D_F
a:ne	SaH=
a:need	=U]J
a:neft	DKLa
a:new	E](Q
a:next	Ca]@
a:nicht	0OR[
a:niet	6^8R
a:night	4N>a
a:nil	+??v
a:noch	aCLD
a:non	=?=f
a:none	<[<O
a:noon	'GZ]
a:not	MM5X
a:noth	*FJl
a:notice	[Z=B
a:now	FD2b
a:number	WN/N
a:o	X>AU
a:o'clock	S=:W
a:oder	^>:O
a:off	HT<S
a:office	LM?W
a:ohne	[T=E
a:old	/W;V
a:om	QW:L
a:on	cDCH
a:one	>QOU
a:ones	@BXZ
a:online	WJ5U
a:ons	@>aM
a:ontvangen	?BEd
a:op	CY-[
a:open	a4,R
a:option	6LCg
a:or	b]a"
a:original	>PPU
a:ort	BGHa
a:otherwise	[UX/
a:our	JT%V
a:out	O<eE
a:outside	Z@SD
a:outstand	=BHb
a:overleaf	PD?[
a:own	PV@M
a:owner	7_AQ
a:p	B0_M
a:pack	=?Fh
a:page	P29[
a:paid	F"Fk
a:pancak	HIBa
a:paper	cD:J
a:par	KQ9V
a:parent	;>aI
a:park	B6]O
a:part	0OaO
a:party	R=BX
a:passport	J@:d
a:pay	k"CE
a:payer	b><N
a:paying	>FSa
a:penalti	XFY@
a:penalty	a=BJ
a:penny	aFKF
a:pension	??Z]
a:per	Z)5^
a:permission	>kA6
a:permitt	FG:a
a:photo	@^IJ
a:pick	?_AJ
a:pin	FDJa
a:pipe	DDLa
a:place	X<KU
a:plan	OaIB
a:plann	=G[O
a:platinum	FCMa
a:plaza	U>@W
a:please	b>Z:
a:pls	fDW4
a:plus	dL7>
a:pm	.-W_
a:point	=WGU
a:policy	<eN?
a:pool	FWZ@
a:por	T>=R
a:port	ABFd
a:pound	>IJd
a:pp	@NLa
a:pr	DG?h
a:prei	BM?X
a:present	OC>X
a:pric	C:Ff
a:price	,a9S
a:print	7V9Y
a:proceeding	dFE@
a:promise	@EKc
a:property	ObDA
a:provid	=BDd
a:pub	CFDa
a:public	aAFD
a:pump	C?Ha
a:pupil	T@DX
a:purchase	E:Cd
a:qualify	V?AZ
a:questrade	AHLc
a:quoi	VG[?
a:r	_I0G
a:rather	OY@I
a:rd	AFGa
a:reach	4Z;Y
a:read	H?Qa
a:ready	aEBI
a:reapply	FhD8
a:reason	AFNb
a:receipt	M9]J
a:receiv	CBEc
a:recharge	EaM?
a:record	F@Cd
a:red	9>=j
a:refund	>LDa
a:register	?UUL
a:rehearsal	@DEb
a:reken	V;>P
a:remain	^RC@
a:renew	"k3B
a:renewal	DjH8
a:reopen	>LIf
a:repair	@PDV
a:replac	>VBS
a:report	<PWJ
a:requir	?B[N
a:requirement	CHKa
a:rest	[8_;
a:result	aO8H
a:revis	DELa
a:ring	O62h
a:rise	X?FW
a:rm	HI>f
a:road	EP<[
a:room	?8YW
a:root	FK?c
a:rover	DT@Y
a:rs	[2@P
a:rt	DHIa
a:run	DDe?
a:s	HU@S
a:said	2;:v
a:salary	:DGh
a:sale	A>?h
a:same	ME>Z
a:saturday	@<YX
a:save	<=Af
a:say	:P^K
a:says	U;@_
a:school	GQi:
a:schriftlich	AN^?
a:season	@@Gc
a:seattle	AEIa
a:security	FaX=
a:sein	Ya>>
a:seine	FaHA
a:selbst	CNa@
a:sell	TYJ@
a:sender	SEX@
a:sent	F:Q[
a:sera	a[:5
a:serv	?XWF
a:service	7^DM
a:settl	8C=h
a:seven	?EIb
a:sgd	Y<DM
a:shall	^FR>
a:sharp	JICa
a:she	^[:<
a:sho	EEEc
a:shop	SYW9
a:short	:=Za
a:should	@QE]
a:show	=97l
a:shown	R?A[
a:shut	>XAM
a:side	U=GU
a:sie	Lg.A
a:signature	C9_V
a:silver	<XGO
a:singapore	ECGa
a:single	>?Ab
a:sister	?<Cg
a:size	HCGa
a:skonto	aKL@
a:so	D9^Y
a:sofa	A?XS
a:sold	Z>a<
a:someone	K?^K
a:soon	:DDc
a:sooner	>JAd
a:sorry	O>B[
a:sort	WR:K
a:space	?KYU
a:specialist	KBDa
a:speed	P@La
a:spring	@7@i
a:st	:??k
a:staff	@?Ec
a:stamp	I;PZ
a:stand	_a7;
a:standard	6^?L
a:start	_O5J
a:stat	@^YA
a:state	BJNa
a:statement	A?De
a:statt	=CBf
a:statu	:S;X
a:still	@aFL
a:stock	D?Ce
a:stop	EaLC
a:stopp	4Fa_
a:storniert	CFJa
a:straight	GIAe
a:straße	CBGa
a:street	::Ao
a:su	<:ZX
a:subject	;9Bl
a:suit	j<?9
a:sum	m6A7
a:summer	@;YX
a:sun	>?Ak
a:sunday	ADAe
a:supply	U>J^
a:sur	bEC?
a:surgery	BCDa
a:surveyor	G=Gb
a:suspend	bCJ?
a:t	:3:n
a:tablet	=KIa
a:taken	8DUd
a:taking	aCHF
a:tank	HBaB
a:taxpayer	FEHa
a:te	X7OL
a:tea	Q?=X
a:team	>HH_
a:tell	?JM]
a:ten	QH>U
a:terminat	DDNa
a:terminate	DFNa
a:than	K[:N
a:thank	R.7a
a:that	JiI6
a:that's	]6KL
a:their	ZV:D
a:then	WlF.
a:there's	D>VW
a:thereafter	Z[I>
a:they'll	BZ?P
a:they're	9RF]
a:third	?@Kg
a:this	IQ"Z
a:those	iCJ6
a:three	<F7e
a:through	G#6v
a:throw	AGDb
a:thursday	MD=^
a:ticket	OH9[
a:tijd	A_?F
a:till	-HcF
a:time	KY@L
a:timer	<FGb
a:to	L?OW
a:today	=AIg
a:top	YS;H
a:tot	>@Ch
a:total	UL9P
a:tout	=>TX
a:town	EF>b
a:train	:E?c
a:tran	aYJ?
a:transaction	BLKa
a:transfer	7GIn
a:travel	B:aO
a:trust	>?Fe
a:turn	7KFe
a:twelve	=LBc
a:two	#HT_
a:u	IK,_
a:uhr	E(Ma
a:um	8R<_
a:un	SZ@D
a:una	BJAb
a:und	^H.O
a:under	MR9U
a:unit	HW8Q
a:unles	Wt0)
a:uns	IH<^
a:until	R"Kk
a:update	>XH^
a:upi	O@DU
a:upon	]ZG<
a:upstair	EJ@a
a:us	IN"c
a:use	D9T^
a:used	@]8O
a:using	O=bB
a:usted	9VDY
a:usual	MR=T
a:utc	>NBa
a:uur	9@YP
a:uw	a29K
a:vaccine	FEIa
a:valable	H;Fd
a:valid	@LG[
a:value	E;Md
a:van	^O6E
a:variable	?bL@
a:vat	AEKb
a:vehicle	ZS>J
a:verlängert	DS?U
a:very	ZA>P
a:via	O@C[
a:visa	@2=k
a:visit	<Q]E
a:void	;BGg
a:vollständig	AABe
a:von	S8PU
a:voor	S<AU
a:vor	BGEa
a:vos	RA=W
a:votre	X?QK
a:w	@YCS
a:wait	aN=D
a:waiv	=NJc
a:walk	DV_<
a:warden	AbH@
a:warm	GDb?
a:was	;=,o
a:wasn't	BKIa
a:water	B<@h
a:way	Z@LS
a:we'd	YI<N
a:we're	Y:?R
a:we've	GJ;]
a:weather	7J8g
a:wednesday	AA9h
a:week	BH,e
a:weekend	GDBb
a:weekly	:RHZ
a:welcome	F0@l
a:well	C8=g
a:went	BDKc
a:werden	:@YX
a:were	=2An
a:what	2_FT
a:whatever	?V];
a:when	Xa3C
a:whether	K6_M
a:whichever	7P7e
a:while	B=Bh
a:white	?GYV
a:who	fBP=
a:whole	cCF@
a:why	A<Va
a:will	VaI:
a:window	g=AC
a:wir	CP5_
a:wird	>1Ua
a:wish	@[IO
a:with	5J]U
a:withdrawal	4FGl
a:within	D@Ge
a:without	?YOL
a:won't	>aCO
a:wordt	?a?B
a:work	1LQ_
a:worth	B@Ef
a:would	fP0A
a:write	1J7g
a:wurde	C<Hf
a:x	<@Di
a:y	N/OW
a:year	2XET
a:yet	aVI<
a:you	9aHT
a:you'll	9hS@
a:you've	NM;S
a:zero	Q<GZ
a:zijn	ULZ>
a:zu	U06W
a:zum	=J:^
a:zurück	2>dJ
a:{x}	:"6~
a:£	QE"Z
a:à	K3?b
a:été	=BEe
a:übergeben	J@Ka
a:überwiesen	BHLa
a:€	iA0?
a:⏎	cM&G
aa:! !	9;R_
aa:# #	":Hv
aa:# $	@2:f
aa:# %	SR2M
aa:# .	S?cE
aa:# :	"RaZ
aa:# am	"XXR
aa:# and	L7NW
aa:# at	=CYQ
aa:# b	9:Em
aa:# by	dFF@
aa:# c	?PEW
aa:# cr	4HHh
aa:# days	FD<b
aa:# de	DFKa
aa:# done	8KMh
aa:# dr	UF@P
aa:# e	@KMa
aa:# each	V]D:
aa:# eur	[<BL
aa:# euro	cDE>
aa:# f	:MQU
aa:# for	_:b8
aa:# from	T>FS
aa:# gal	EECf
aa:# gb	>Q>U
aa:# h	""bS
aa:# hrs	B5;l
aa:# in	d;V;
aa:# km	?QVN
aa:# kwh	;8En
aa:# l	EGJb
aa:# m	AC<j
aa:# n	H=Cb
aa:# nd	@EXM
aa:# no	HLd>
aa:# o'clock	XD?L
aa:# of	Q9:X
aa:# off	BFFa
aa:# open	aHHB
aa:# or	?HX[
aa:# p	<7^K
aa:# paid	5HIk
aa:# payable	BMLa
aa:# pm	0/X]
aa:# pp	@NLa
aa:# pr	DH?g
aa:# receiv	@LLa
aa:# service	?YKK
aa:# sho	EEEc
aa:# then	Q?^G
aa:# till	8:cE
aa:# to	@"Gi
aa:# uhr	H+Na
aa:# utc	>NBa
aa:# uur	;B;j
aa:# will	[8^>
aa:# with	??aJ
aa:# year	?a<D
aa:# you	;TJU
aa:# £	8FKk
aa:# €	m?";
aa:# ⏎	a4:O
aa:$ #	T8'Z
aa:% #	9DJg
aa:% .	DCMc
aa:% skonto	aKL@
aa:. after	XcI5
aa:. ask	=KB_
aa:. bles	[@IN
aa:. don't	AFFa
aa:. ignore	gKL9
aa:. no	NE=a
aa:. please	G^?O
aa:. this	bAJC
aa:. we	CCIc
aa:. you	N@-b
aa:. your	GI?a
aa:. £	6EMk
aa:: #	:JVU
aa:: $	aM<F
aa:: a	@WDP
aa:: cancell	@BDb
aa:: no	V@>S
aa:: none	CaI>
aa:: {x}	c,VB
aa:: £	=E?f
aa:; after	OPU>
aa:; no	<?Fe
aa:; otherwise	[X?:
aa:; the	VT;I
aa:; we	?:Z]
aa:; we'll	;Q?a
aa:; you	CU;X
aa:? #	>JMc
aa:a #	S57[
aa:a .	QR<R
aa:a collection	dBF=
aa:a day	^L[7
aa:a free	:BFd
aa:a las	TR;K
aa:a m	9ZHM
aa:a month	fUC8
aa:a new	<m6=
aa:a period	J>Ob
aa:a week	-;Bu
aa:a été	BHLa
aa:ab #	?HCh
aa:ab .	dZD5
aa:account :	:>Eh
aa:account goes	aJDC
aa:ach deposit	9JLb
aa:added no	?EGa
aa:after #	K<Aa
aa:after that	K^O=
aa:after the	_XH8
aa:after which	K[:M
aa:after you	?@Lc
aa:again .	3;:m
aa:ahead .	8UFc
aa:ahead of	?NNc
aa:al {x}	=JDf
aa:all day	FCIa
aa:all paid	C@Ia
aa:allow .	HAGa
aa:alway .	bEB>
aa:am #	Q<>]
aa:am $	KfD;
aa:am .	10jA
aa:am at	KBMa
aa:am customer	OaO@
aa:am policy	LaKB
aa:am to	D?4o
aa:am {x}	>AHj
aa:an .	;WC[
aa:an end	DaMB
aa:and #	S<YH
aa:and a	9SUN
aa:and all	ALMa
aa:and are	@FFb
aa:and between	HEKb
aa:and come	>DLd
aa:and continue	J>Ob
aa:and end	I=Oc
aa:and ending	GDOa
aa:and from	AhN8
aa:and get	4>;p
aa:and i'll	a8<R
aa:and if	VE>R
aa:and is	;4Br
aa:and it	[>DO
aa:and it's	E>Kd
aa:and no	OeH5
aa:and not	]ZC7
aa:and our	9=Ji
aa:and pay	DC=b
aa:and save	CBCa
aa:and so	_aF:
aa:and that	@FKc
aa:and the	aK#K
aa:and then	8ha5
aa:and there's	J?ZK
aa:and we'll	I)Ra
aa:and we've	=ACf
aa:and will	?TBW
aa:and you	EZ1R
aa:and you'll	<V[G
aa:and your	JK@Z
aa:and {x}	Q4.a
aa:and £	hON8
aa:apply for	HcL<
aa:are given	?ZWD
aa:are not	=9Hi
aa:are on	BCCb
aa:as a	H@Mc
aa:as its	VcG:
aa:as usual	Z@CP
aa:as you	>=Re
aa:as your	G@Ia
aa:at #	%JbR
aa:at all	<EDb
aa:at noon	6?YW
aa:au {x}	@<De
aa:auf das	_D<H
aa:auf ihr	6EIj
aa:auf ihrem	9HJf
aa:aus .	6WMP
aa:away .	?PPV
aa:away with	KDIa
aa:back .	8<aa
aa:back on	X>:V
aa:back to	SN];
aa:balance #	6FLl
aa:balance $	2DLm
aa:base $	GCNa
aa:be $	;DNf
aa:be charg	WV?H
aa:be clos	DEa?
aa:be made	>SHX
aa:be sold	X@]8
aa:be stopp	=?bK
aa:be taken	?PN^
aa:be £	>JNc
aa:because of	<<Fg
aa:because the	RbF<
aa:because you	>SJ^
aa:before .	T@LY
aa:before then	U]>>
aa:before you	PYW=
aa:begin .	KA^?
aa:beginn balance	=GMc
aa:beglichen .	@?De
aa:bei uns	SN5R
aa:between #	Q:WK
aa:bij ons	@>aM
aa:bill .	@ASa
aa:bis {x}	76:u
aa:bles you	[@IN
aa:board #	BIEa
aa:book .	T@AS
aa:both days	Caa8
aa:bring the	aEQ;
aa:brought forward	AIIa
aa:but your	?BIf
aa:by #	HHGa
aa:by and	GAJf
aa:by the	/J@i
aa:by then	gVF4
aa:by your	>CJc
aa:by {x}	LO,[
aa:c #	AFJc
aa:c .	AAFe
aa:came in	?ONb
aa:can be	8TXR
aa:can't come	C<Rb
aa:cancell .	>LLc
aa:card on	GaOA
aa:cash #	<D>d
aa:chang the	DaLA
aa:charg .	SX?J
aa:check #	;KKf
aa:check the	@DDe
aa:chf #	>FFe
aa:clos .	SR^;
aa:clos balance	BLNa
aa:code s	FjN5
aa:colour :	?a>U
aa:come and	@REX
aa:come first	>@UZ
aa:come off	]PJ@
aa:come out	@L[N
aa:come to	6bFH
aa:community centre	?IG_
aa:content will	aLM@
aa:continue for	J>Ob
aa:could not	BIKa
aa:credit #	?GIa
aa:customer service	OaO@
aa:d #	DBIa
aa:date .	N>CZ
aa:date :	@9In
aa:date due	3ONn
aa:date {x}	[aC=
aa:day .	SD8Z
aa:day for	<QB[
aa:de #	E;PY
aa:de quoi	VG[?
aa:de visa	DEIe
aa:deposit $	9JLb
aa:did not	HBHc
aa:do not	@=VX
aa:do noth	=?=g
aa:do the	@GYP
aa:does not	=_MP
aa:don't make	aBZ:
aa:door #	EKBa
aa:dr .	FFHa
aa:due :	3ONn
aa:e #	FDHb
aa:e m	@KMa
aa:each month	fMO:
aa:effective date	E>Jb
aa:ein .	b9?G
aa:eingegangen .	<DJd
aa:eingeht .	dB@>
aa:eingezogen .	^>DD
aa:el {x}	^<FI
aa:end of	Rd>:
aa:end on	H:Nf
aa:ending balance	<LOc
aa:ending {x}	F:Nh
aa:ends .	:NBX
aa:erhalten sie	?XFP
aa:eur #	5FaK
aa:even if	UCZ=
aa:exist .	>ONc
aa:expir on	KaNA
aa:expiration date	G9Mi
aa:expiry date	EAMa
aa:f #	B@>h
aa:fail which	[[L2
aa:fall away	5UHa
aa:faute de	VG[?
aa:fee #	<LOe
aa:fee for	=JLb
aa:final day	;XCR
aa:first month	>DGd
aa:first three	BCCa
aa:for #	BGc@
aa:for $	g@M9
aa:for a	<Z;Z
aa:for another	>Q@V
aa:for christma	O?E]
aa:for delivery	?FDa
aa:for next	aU^6
aa:for one	W9IT
aa:for sale	=NH^
aa:for the	LL+X
aa:for two	@AGd
aa:for you	EaX9
aa:for your	O>6a
aa:forward #	7DFj
aa:free .	77[W
aa:from #	.2aY
aa:from $	BCLa
aa:from the	Qa@@
aa:from your	8OJ]
aa:from {x}	@XKQ
aa:full .	<@Lh
aa:further .	McM>
aa:fällig .	lZ<-
aa:gal #	HKFa
aa:geschlossen .	G>Ff
aa:get a	:G@e
aa:get the	>?Ic
aa:get your	B?XQ
aa:give you	<P?_
aa:go ahead	R@BU
aa:go on	?MRT
aa:go up	D?Md
aa:goes back	QVW2
aa:goes from	;@Kf
aa:goes to	c5[-
aa:gone .	>DaN
aa:gracia .	R<@V
aa:gültigkeit .	FaHA
aa:h #	.5"~
aa:h .	<=_I
aa:haben wir	EDIa
aa:hall .	=F?h
aa:has been	(@7z
aa:has to	[ZD;
aa:have been	R4QZ
aa:have paid	Y@JM
aa:have the	;DaO
aa:have to	SF_@
aa:have your	[:PF
aa:holiday .	Q>HT
aa:home .	]?QD
aa:hope to	@GEa
aa:höhe von	=LKe
aa:if it	@S?X
aa:if paid	aJJA
aa:if you	TOe5
aa:if you'd	@F^M
aa:if you're	T;GS
aa:ignore the	>LNa
aa:ihr konto	6EIj
aa:in a	V=RM
aa:in credit	>HId
aa:in der	6=Ob
aa:in höhe	=LKe
aa:in maine	UH@N
aa:in on	?OOa
aa:in the	*JKd
aa:in your	_19P
aa:inc .	ACLg
aa:instead .	?D;f
aa:instead of	bKL>
aa:interest party	?EGa
aa:is cancell	>LLc
aa:is enclos	@BIc
aa:is gone	<[VD
aa:is in	9SE^
aa:is lost	>fB:
aa:is no	??Ff
aa:is now	B@Fc
aa:is off	@ZBW
aa:is on	8:Al
aa:is paid	=EHc
aa:is the	]SG<
aa:is void	AFHa
aa:is your	_C@M
aa:issu on	NcO=
aa:ist nicht	=O[L
aa:it !	bGH@
aa:it .	T8Aa
aa:it back	9RW]
aa:it for	=TJa
aa:it goes	=Ag@
aa:it in	<?U]
aa:it is	>b?K
aa:it up	=TIT
aa:it was	=PGV
aa:it will	Q]=G
aa:its last	Y]I@
aa:keep it	J>WT
aa:keep the	XGZ<
aa:konto .	?CEh
aa:konto ab	dJN<
aa:kwh #	=GLg
aa:las #	:T:U
aa:latest .	]2?Q
aa:le {x}	J;<b
aa:live in	UH@N
aa:lock .	]WC>
aa:longer appli	AIIa
aa:longer be	CdM=
aa:longer exist	>ONc
aa:lost .	@c@>
aa:m #	CD?g
aa:m .	-VSO
aa:maine you'll	UH@N
aa:matter goes	aGE@
aa:may be	dW@2
aa:mon #	A?@i
aa:mon {x}	EL?a
aa:money in	7CW[
aa:month after	U_M<
aa:month are	AFEa
aa:month to	?c=@
aa:morn .	CJEb
aa:must be	:a>L
aa:must have	W[W6
aa:möglich .	DAaA
aa:n #	bQG=
aa:n page	0CGr
aa:need .	P=WV
aa:need do	=?=g
aa:need to	KaT@
aa:net #	@MOa
aa:net pay	9KNh
aa:no change	>?Cd
aa:no further	BbDQ
aa:no longer	%i<K
aa:no need	V>YF
aa:noon .	9UVH
aa:normal .	FBHb
aa:not .	=HCd
aa:not a	cPE:
aa:not be	/9]f
aa:not need	>AEd
aa:not take	RG?Z
aa:not the	fXH6
aa:noth .	4;?o
aa:noth to	?Dd>
aa:now .	E?La
aa:now clos	ALNa
aa:number .	V>DV
aa:number of	AAKf
aa:of #	aF5F
aa:of $	aB>I
aa:of it	Q<H]
aa:of the	Q=YL
aa:of this	@EKa
aa:of unit	ECLb
aa:of your	?]=O
aa:of {x}	b:KG
aa:of £	?LId
aa:off .	1aBe
aa:off your	@WYE
aa:ohne abzug	bEG>
aa:on .	7?YZ
aa:on a	>VMX
aa:on date	NcO=
aa:on file	@_IE
aa:on it	ACKb
aa:on our	=BJc
aa:on the	SD"[
aa:on this	@EFb
aa:on top	dLM<
aa:on us	;@?h
aa:on you	aVM=
aa:on your	2DRi
aa:on {x}	R(MZ
aa:one .	E<W_
aa:one year	W7IW
aa:ontvangen .	?BEd
aa:op .	Aa>O
aa:op uw	:EHe
aa:open .	I@B^
aa:open again	??Id
aa:or ask	dKD=
aa:or it	NQ]9
aa:or the	aO_'
aa:or we	M=e6
aa:or you'll	>Xa=
aa:or your	WI[4
aa:or {x}	6E=r
aa:order the	NJ[@
aa:otherwise the	TEa>
aa:our client	_XD<
aa:our standard	J8Oh
aa:over .	A[]=
aa:over to	;VK[
aa:p m	?@aE
aa:page #	S3:X
aa:paid for	L:Aa
aa:paid in	;IMc
aa:part of	<?[Y
aa:party added	?EGa
aa:pass .	KaL?
aa:pay #	BEJa
aa:pay for	<>ZP
aa:pay the	p786
aa:pay your	@IKa
aa:payable {x}	>NNb
aa:payment #	7GIk
aa:per lastschrift	fHH9
aa:period of	J>Ob
aa:permitt .	@A>e
aa:plan is	@GK_
aa:please .	_+TB
aa:pm #	>JUS
aa:pm .	N9aE
aa:pm rm	HI>f
aa:pm upstair	FMAc
aa:questrade inc	CIMa
aa:r #	^14J
aa:rate .	TZK@
aa:reach you	>FJb
aa:reken .	9EFf
aa:renew .	CmJ3
aa:renew it	@KEZ
aa:republic day	GGMa
aa:result :	?BJa
aa:return to	UA<X
aa:room #	>FYT
aa:rs #	?>Jf
aa:rs .	bGH@
aa:rt #	DHIa
aa:see the	T9XT
aa:see you	A=Cf
aa:sein .	Ya>>
aa:seine gültigkeit	FaHA
aa:send the	V^@<
aa:send you	>@De
aa:service :	OaO@
aa:service code	?YKK
aa:sgd #	?EGe
aa:sho #	IHGa
aa:should be	>B@e
aa:single licens	>?Ab
aa:six month	?XZG
aa:so come	>BIc
aa:so ignore	CENa
aa:so it's	=DKd
aa:so no	?@^L
aa:so please	^]8:
aa:so that	V;a3
aa:so the	/=Wh
aa:so there's	CDJb
aa:so you're	AGGb
aa:start {x}	aGMC
aa:statement .	@IMa
aa:statt .	BFDb
aa:subject to	;9Bl
aa:suit me	aKL@
aa:sum :	bBJ@
aa:sun #	??Di
aa:t #	CADb
aa:take it	K<WV
aa:take place	RG?Z
aa:taken .	9JLg
aa:tax #	0@Fp
aa:tell us	@QWQ
aa:term ends	HU9b
aa:thank .	=JNd
aa:thank you	C7;f
aa:that day	G>F_
aa:that is	8TEa
aa:that we	P>a=
aa:that you	7[LO
aa:that's when	D>WV
aa:the #	j<D9
aa:the $	g=J<
aa:the account	ZTR:
aa:the addres	MCNa
aa:the amount	^XN<
aa:the balance	[UC<
aa:the card	SfM7
aa:the clas	@FYM
aa:the club	;<[_
aa:the content	cKM>
aa:the cost	ZC=O
aa:the day	aB<P
aa:the desk	7aFG
aa:the door	S>HU
aa:the end	Rd>;
aa:the fee	V@JQ
aa:the first	b8a9
aa:the follow	Ia@L
aa:the gate	9XDS
aa:the hall	FI@a
aa:the house	@IC_
aa:the last	YK=K
aa:the law	??Gf
aa:the list	WB<U
aa:the lock	RaG=
aa:the matter	kCB6
aa:the money	MNaC
aa:the next	=VVM
aa:the paper	]>>T
aa:the phone	AaU?
aa:the premium	I@Na
aa:the register	@^KK
aa:the rest	a=U@
aa:the slip	aIGA
aa:the third	?DNd
aa:the two	?WXN
aa:the very	aMK>
aa:the weekly	;RHY
aa:the whole	cCF@
aa:then .	hK<7
aa:then it	JTY;
aa:then the	3aAJ
aa:then you	VaH9
aa:there is	V?UR
aa:there will	>WHS
aa:thereafter .	aRO=
aa:this time	J=Ea
aa:three month	B@Ba
aa:through the	aMJA
aa:through {x}	93Es
aa:throw in	AGDb
aa:till #	99aI
aa:till {x}	?XLU
aa:time .	X7PO
aa:time :	;77u
aa:to #	<%Cn
aa:to a	aFBL
aa:to an	U]F@
aa:to avoid	OaW8
aa:to come	dRN9
aa:to do	S9TO
aa:to go	IbF>
aa:to have	QY>N
aa:to hold	;J]Q
aa:to keep	Ze:1
aa:to month	@d>>
aa:to noon	AE?d
aa:to other	aEX<
aa:to pay	m2T6
aa:to return	DDDa
aa:to school	ACg;
aa:to see	@CFc
aa:to the	]OR9
aa:to thursday	FIHa
aa:to you	O32h
aa:to your	J:Ba
aa:to {x}	""9~
aa:today .	@HKb
aa:total #	Z<CU
aa:transfer #	ANNa
aa:transfer to	=MNd
aa:treat as	^Ea;
aa:turn up	CFJa
aa:twelve month	G?Ld
aa:two year	@ZDO
aa:u #	AB?f
aa:uhr .	BIFd
aa:um #	;C?m
aa:under the	>SA[
aa:unles the	aSL<
aa:unles you	1qD4
aa:unpaid .	AHMa
aa:until then	@HL]
aa:until {x}	80Wf
aa:up by	B@Ld
aa:up for	K@Mb
aa:up on	DCIa
aa:up to	?HDa
aa:upi #	:GHf
aa:us .	LB:b
aa:using the	YE]=
aa:uur .	?EAe
aa:vaccine #	FEIa
aa:valid until	L@Na
aa:van uw	aFJ@
aa:very latest	aMK>
aa:visa b	EEIe
aa:visa card	>BNf
aa:von ihrem	dGK=
aa:von selbst	CNa@
aa:want .	N@HW
aa:warm up	HEb=
aa:was £	@KOc
aa:we are	NYW=
aa:we can't	FWb3
aa:we have	19]d
aa:we hope	<?Ce
aa:we know	KG]@
aa:we shall	^Q;I
aa:we'll add	CIEb
aa:we'll forget	aNJ@
aa:we'll give	<?Ag
aa:we'll have	^CO>
aa:we'll leave	_DT=
aa:we'll post	aWD>
aa:we'll put	W]F?
aa:we'll send	QA@Z
aa:we'll take	8aa<
aa:weather allow	HAHa
aa:weather permitt	===i
aa:week .	9LFf
aa:werden .	@AZP
aa:when the	bH3I
aa:when you	TH@U
aa:when your	GbN>
aa:which is	ZWJ?
aa:which mean	:ECd
aa:which the	Z]>9
aa:will come	Z;MP
aa:will need	BjD6
aa:will no	DfK;
aa:will not	?QQX
aa:will then	EfM;
aa:will write	==?g
aa:with dr	B@UR
aa:with no	F<Id
aa:with thank	@LLb
aa:with the	<I]P
aa:with us	K?6f
aa:withdrawal #	>HJd
aa:without a	<I=^
aa:won't be	9[=a
aa:work .	@HEc
aa:work days	<?Ee
aa:worth £	FAGb
aa:would be	e>BA
aa:would suit	eFF;
aa:write to	==?g
aa:year #	=@_I
aa:year .	9FAe
aa:you !	CEKc
aa:you #	EIFa
aa:you $	>MOc
aa:you .	c@FF
aa:you a	E>@c
aa:you are	CXaB
aa:you asked	;?Mi
aa:you can't	JaL?
aa:you do	@EGa
aa:you for	ZE;M
aa:you get	AALa
aa:you live	UH@N
aa:you may	;XEP
aa:you must	LiD5
aa:you on	;]HI
aa:you paid	J;D^
aa:you pay	W3DW
aa:you the	>;?g
aa:you to	Z_>9
aa:you want	CO^?
aa:you were	B5Fj
aa:you will	8kA9
aa:you would	7ZAS
aa:you £	@MOa
aa:you'd like	<[V@
aa:you'll be	<aa<
aa:you'll owe	3JIl
aa:your #	=WBX
aa:your .	V8@R
aa:your account	<D;f
aa:your bank	+?Eu
aa:your bill	?XMQ
aa:your card	b/>O
aa:your current	DCNa
aa:your deposit	U@HZ
aa:your first	E7<d
aa:your is	@BJd
aa:your monthly	:ALi
aa:your name	@ZAV
aa:your next	<9V_
aa:your number	BaF@
aa:your old	9]CM
aa:your own	@UDT
aa:your plan	S=JU
aa:your to	>aLQ
aa:zero .	U=IU
aa:zurück .	2>dJ
aa:{x} $	:IJi
aa:{x} .	a(IT
aa:{x} both	F?Ne
aa:{x} for	9I]O
aa:{x} if	gIC;
aa:{x} page	3ONn
aa:{x} renter	H6Kj
aa:{x} total	B%L|
aa:{x} unles	I=Oc
aa:{x} ⏎	4DIi
aa:£ #	U:&Y
aa:à #	A8/n
aa:übergeben .	J@Ka
aa:€ #	V)-T
aa:€ .	[YB@
aa:€ zu	>LNc
aa:⏎ #	dR-=
aa:⏎ $	i<F:
aa:⏎ amount	aHJ@
aa:⏎ net	9NOg
aa:⏎ no	@OF^
aa:⏎ pay	aKLA
aa:⏎ result	?BJa
aa:⏎ total	I<Kb
aa:⏎ £	bMJ?
b0:!	5V<a
b0:#	H-5i
b0:.	X?1Z
b0::	KE?Y
b0:a	A@Bg
b0:ab	85?n
b0:about	:L(j
b0:accident	@>Be
b0:account	G6Cb
b0:added	;EDd
b0:admitt	C?Gc
b0:after	Fc(I
b0:again	QC9]
b0:agm	<CCd
b0:al	L4XO
b0:am	SM.U
b0:and	?"@w
b0:appointment	@D;g
b0:approv	;=Gf
b0:around	,D/p
b0:arriv	?BBc
b0:arrive	B=Dc
b0:as	>iB8
b0:at	847r
b0:au	JH/a
b0:award	A<>e
b0:b	7G8a
b0:back	/4Ck
b0:balance	,=Cr
b0:bank	8=<m
b0:before	7ZaF
b0:began	;CEf
b0:begin	0,/y
b0:beginn	H5;d
b0:between	5B?o
b0:beyond	<fC@
b0:birth	E@I_
b0:book	V8AU
b0:born	857o
b0:bought	41<q
b0:busines	cHH?
b0:by	TAj6
b0:card	:EJe
b0:cash	<JMd
b0:ceas	EbB>
b0:charge	H:E_
b0:check	7=?i
b0:clean	@FCb
b0:clear	=AAc
b0:collect	@F=d
b0:collection	eEF>
b0:come	9S@]
b0:coming	9B?g
b0:commenc	B1Cl
b0:commencement	G@G_
b0:complet	I9Dg
b0:concert	BGAa
b0:confidential	@<>d
b0:contract	GcJ=
b0:credit	<AGi
b0:date	I61d
b0:dated	D83j
b0:day	L;8_
b0:days	dKJ;
b0:deadline	W7RJ
b0:debit	s;;-
b0:del	J=RV
b0:deliver	BF>g
b0:delivery	=??e
b0:dem	LR9S
b0:den	094s
b0:deposit	:FNh
b0:discharg	CBGa
b0:dob	:6:n
b0:done	R4<Y
b0:du	"0,~
b0:due	T"i>
b0:e	:^W9
b0:effective	&"7~
b0:el	GU2W
b0:electricity	@[GI
b0:end	7Q9Z
b0:ended	68Dm
b0:ending	OX5L
b0:ends	%bBG
b0:even	BE@c
b0:exp	6a8F
b0:expect	X;CM
b0:expir	/[(P
b0:expire	Gf69
b0:expiry	4g:>
b0:fernfest	<>e;
b0:fine	fCI8
b0:finish	0e2E
b0:fitt	BBEa
b0:for	Q"Ec
b0:fri	W)b<
b0:from	"#"~
b0:full	<MKd
b0:fällig	XA[@
b0:generat	EEBa
b0:given	224t
b0:gone	<OEZ
b0:grant	;.>q
b0:hall	?JAd
b0:has	<jF7
b0:here	6IBj
b0:home	G=<b
b0:i	DFJa
b0:in	U35a
b0:inspect	AADb
b0:inspection	C<[L
b0:install	EADa
b0:instalment	S@BP
b0:invoice	BIDa
b0:is	I36j
b0:issu	0&:{
b0:issue	W;CV
b0:it	c:>C
b0:jan	ABHe
b0:l	EGGb
b0:laps	Bj=5
b0:latest	o@?5
b0:leav	:IFe
b0:left	M@Fa
b0:lesson	JD=]
b0:lodg	<FBf
b0:m	A^?E
b0:made	;D<k
b0:mail	856p
b0:mar	:AAe
b0:me	9EHg
b0:meet	G<*h
b0:midnight	W@<T
b0:mon	G7j:
b0:name	A=9f
b0:notice	?5Fk
b0:of	5D"v
b0:off	L.5_
b0:on	LM)d
b0:once	CdD=
b0:one	DEDa
b0:op	GQ(Y
b0:open	010z
b0:or	(-Sl
b0:out	KU*P
b0:over	;F>b
b0:owe	AJNa
b0:paid	0:Fq
b0:party	>HEd
b0:pass	;2=o
b0:pay	Z@HI
b0:payable	[67L
b0:payment	T4<R
b0:per	6=Fm
b0:period	H"By
b0:prepar	A@Dd
b0:print	;<Bi
b0:purchas	?=Af
b0:q	HECc
b0:read	1R+_
b0:receipt	CH;f
b0:receiv	";6~
b0:record	D@=f
b0:reg	FFDf
b0:register	791n
b0:registration	;AKh
b0:repayment	hD@8
b0:report	GBFe
b0:request	FH>c
b0:return	@;RX
b0:rev	FBDa
b0:review	BB:d
b0:runs	a?IK
b0:sat	J"aK
b0:saturday	[4VF
b0:say	gA=:
b0:says	4d=C
b0:scadenza	CaJA
b0:school	HH@c
b0:seit	=AAd
b0:servic	E?Ca
b0:service	6NVL
b0:settl	@KNa
b0:ship	;@Ff
b0:sign	?=?g
b0:since	&"+~
b0:so	cE@E
b0:spätesten	NV=R
b0:start	>"At
b0:statement	<@<l
b0:submitt	CC=b
b0:sun	84_K
b0:sunday	b6OG
b0:taken	??Cf
b0:terminat	Ah<:
b0:test	A09n
b0:that's	hJ87
b0:the	Z9MK
b0:this	+30x
b0:through	"d0L
b0:thru	0[8P
b0:thu	;GaE
b0:thur	G98d
b0:thursday	X8ZC
b0:till	JX3N
b0:time	J34i
b0:to	"q5M
b0:today	?AFa
b0:tot	5M3]
b0:tue	?<aG
b0:tues	T8XI
b0:tuesday	C2^O
b0:uiterlijk	aKN@
b0:until	2dIE
b0:up	J]5Q
b0:upto	aW<A
b0:us	M=>a
b0:utrecht	DACa
b0:valid	E=Eg
b0:van	345v
b0:visit	5;6o
b0:vom	2#5~
b0:voor	I<b?
b0:vóór	CNd8
b0:was	AHHa
b0:wed	O5c@
b0:wednesday	W:WM
b0:when	5X?a
b0:you	L-4^
b0:your	M:Aa
b0:zahlungsziel	aDG@
b0:zaterdag	AECd
b0:{x}	Qc*A
b0:€	pAK1
b1:$	aICC
b1:.	>gU>
b1::	5TWP
b1:;	AIKb
b1:a	-9Pe
b1:aais	FADb
b1:ab	V9ES
b1:abc	C2Fn
b1:accept	NAaB
b1:acces	EdF=
b1:account	ZC"S
b1:active	@_AE
b1:added	?EId
b1:addres	A=Ra
b1:advance	cJH>
b1:af	DaE?
b1:after	FaBA
b1:again	R)RT
b1:agm	U>;U
b1:agreement	8N?]
b1:all	K=?a
b1:allow	@;Eh
b1:also	aUA>
b1:am	=VVM
b1:amount	[B?I
b1:annual	CF>d
b1:appeal	:CK_
b1:appear	;BCi
b1:appli	>[PL
b1:application	=>TV
b1:apply	=?=i
b1:appointment	A?Mf
b1:aprè	=eC<
b1:are	VNR>
b1:arriv	L5=e
b1:arrive	H9Ja
b1:as	"5?~
b1:assessment	M9LY
b1:at	D,*r
b1:auction	=BEe
b1:auszahlung	AJLa
b1:automatically	Q:I[
b1:available	:EAd
b1:away	AO;a
b1:b	2_/M
b1:balance	T4;V
b1:bank	]/CL
b1:bedrag	e?9@
b1:been	?MIa
b1:before	S5SS
b1:befristet	?U<R
b1:began	E;Gg
b1:begin	3->{
b1:below	[LQ?
b1:betaal	_EE@
b1:betalen	_C@E
b1:bill	FC1b
b1:birth	C=Ek
b1:bis	XPR@
b1:bitte	1=k:
b1:blood	HGHa
b1:board	:@aN
b1:book	>F8f
b1:born	ABGc
b1:both	OF>W
b1:break	>F^H
b1:bridge	E?Hc
b1:build	>AFb
b1:buy	@CCc
b1:c	?9Ak
b1:caduca	3c>E
b1:call	6P6d
b1:camp	?DCe
b1:canada	L_A=
b1:cancel	BWU<
b1:cancell	CAGe
b1:car	I_O@
b1:card	NF?Y
b1:cease	?ZIJ
b1:centre	@CWT
b1:ceremony	ABBf
b1:certificate	>H;a
b1:chang	TM@N
b1:change	=DZM
b1:charg	Z7CR
b1:charge	M7C_
b1:check	[O5I
b1:christma	K=?^
b1:claim	M6TV
b1:class	@@?d
b1:clear	i76F
b1:clinic	@XYF
b1:clos	6]JO
b1:close	JVe9
b1:club	S?AU
b1:code	D<Ke
b1:collect	T97Z
b1:come	X)?Z
b1:coming	V?BR
b1:commenc	C8Ni
b1:commence	B2Jo
b1:complaint	BDAd
b1:complet	8a>M
b1:complete	>RBY
b1:compte	WB<O
b1:conclud	9gC>
b1:confirm	DId=
b1:constaté	@JHd
b1:contract	@JB^
b1:contribution	ADEb
b1:correct	AEGa
b1:coupon	B7Ff
b1:cover	AV=S
b1:coverage	>EFa
b1:credit	H98g
b1:cross	CJKa
b1:cuenta	eDF=
b1:current	FhG9
b1:d	;^CE
b1:d'ici	a>V8
b1:dagteken	@AFd
b1:daily	H==d
b1:dan	@YS>
b1:date	TE8U
b1:dated	IN<X
b1:datum	;:Bm
b1:days	GM9Z
b1:dd	>?Ci
b1:de	P1:d
b1:deadline	I@aA
b1:deal	?XBO
b1:debit	O3NU
b1:decision	>BTX
b1:declaration	C8Vc
b1:delinquent	g7F=
b1:deliver	@<SW
b1:delivery	;A?h
b1:deposit	AAAh
b1:der	:_@I
b1:desk	M?OT
b1:detail	7a^6
b1:dies	Md?<
b1:disappear	:^Y?
b1:discharg	]<BN
b1:do	^R?@
b1:dob	ECEa
b1:done	=RTQ
b1:door	N=FZ
b1:down	,J8g
b1:draw	7?Bn
b1:drop	O>^D
b1:du	PaD;
b1:due	aGI>
b1:e	d@?L
b1:early	?CLd
b1:ee	FHGa
b1:effect	4^;M
b1:effective	X7FW
b1:einlösbar	=_@J
b1:emisión	BEGb
b1:end	2j0B
b1:ended	7K<a
b1:endet	8V;S
b1:ends	#c%L
b1:energy	Z;>M
b1:engineer	GEHa
b1:entre	CICa
b1:entro	YO]0
b1:entry	:ZDM
b1:envelope	aJR;
b1:er	IDEa
b1:erfolgt	;FGe
b1:erlischt	AeE:
b1:es	Z9CN
b1:estimat	GCEc
b1:exam	4@_L
b1:examination	B=]L
b1:exchange	EIGa
b1:exercis	FBIa
b1:exigible	a?HC
b1:exp	6e?>
b1:expect	bACC
b1:expir	;n+:
b1:expiration	?o=2
b1:expire	.a[A
b1:expiry	1d;D
b1:extraction	DEKa
b1:f	S?BW
b1:fall	].8K
b1:far	AeD;
b1:fee	Q:1[
b1:fees	a>DE
b1:filed	@8aN
b1:fill	6>Dk
b1:fin	:Y:N
b1:final	WZ=A
b1:finish	"e-P
b1:first	V&%W
b1:fitt	L;<^
b1:fixed	8G<d
b1:fly	DT=S
b1:flying	R?AV
b1:follow	F99a
b1:food	?GHd
b1:force	;W<P
b1:form	D5YP
b1:forward	AIGc
b1:free	T3O^
b1:from	E*3k
b1:full	Z?BM
b1:fund	GX6X
b1:fällig	LOY?
b1:gate	>QDa
b1:gave	CHLa
b1:geb	EAFb
b1:geboren	B?Ec
b1:geldig	=P@W
b1:gilt	@QAX
b1:given	Z=?P
b1:go	^5:V
b1:gone	<RCZ
b1:good	:[%O
b1:goodbye	>[FM
b1:got	V@YA
b1:grace	dFG5
b1:gst	HIBc
b1:guarante	=_AF
b1:guarantee	JaJC
b1:gültig	6N2a
b1:h	W8>U
b1:half	U=:S
b1:hall	DB8f
b1:hand	Q>KV
b1:happen	aGE@
b1:has	.2Ub
b1:have	oK/1
b1:held	[8@N
b1:here	jC5<
b1:het	==UX
b1:hold	C_6K
b1:home	S5TQ
b1:honour	XT@B
b1:hour	JL@X
b1:house	ACBa
b1:ihnen	?DIb
b1:in	N"P_
b1:increase	>KMc
b1:inspection	>2aQ
b1:instalment	R:ET
b1:insurance	:@@i
b1:interest	I<G^
b1:invoice	"<E~
b1:is	U<KR
b1:iss	HDOa
b1:issu	:5=u
b1:issue	(ECi
b1:ist	X?1S
b1:january	@RE[
b1:join	>CCe
b1:just	P:G]
b1:keys	@aEF
b1:kitchen	?>R^
b1:know	4Lh;
b1:ksh	iAJ7
b1:kündigung	J<Jd
b1:laps	/a7J
b1:lapse	>WFM
b1:last	N.%e
b1:late	B@Cd
b1:le	^;UB
b1:lease	8R@X
b1:leav	:D?k
b1:leave	8T<_
b1:left	K_?E
b1:lesson	TX?H
b1:letter	39Qe
b1:lieu	>>6j
b1:lift	>BGg
b1:list	9SKW
b1:loan	I3=g
b1:lock	=Q_7
b1:läuft	<^@F
b1:m	:IDa
b1:made	?3Ta
b1:mail	48Ml
b1:match	ALMa
b1:matur	>aHC
b1:maturity	5iF>
b1:mean	@LYT
b1:meet	Y>.Q
b1:member	;e=C
b1:met	@A]I
b1:meter	:@Qa
b1:midnight	Ia4C
b1:minimum	9NNg
b1:money	^G3L
b1:month	D59k
b1:more	?NTT
b1:move	QX7K
b1:moved	=@W[
b1:must	a@EI
b1:möglich	>SOS
b1:nacimiento	EFHa
b1:name	6RL[
b1:new	>TFW
b1:night	:@?l
b1:no	@?Dg
b1:noch	4KKY
b1:not	V77c
b1:noth	:GLf
b1:notic	>A@d
b1:notice	1Y:X
b1:now	R?@U
b1:nämlich	WaJ<
b1:o	GBHa
b1:of	O;*c
b1:off	SdB:
b1:offer	E9@h
b1:office	R?ZJ
b1:officer	DR_=
b1:on	R,r@
b1:one	GE<a
b1:online	R9ZE
b1:only	9V<T
b1:op	32aL
b1:open	I0N^
b1:opt	HIIa
b1:order	FL5]
b1:out	;a9Q
b1:outstand	aDG@
b1:over	6a0Q
b1:page	aF^7
b1:pago	ABFa
b1:paid	cB(E
b1:paiement	aCJB
b1:paper	@<<h
b1:parent	UB?W
b1:parte	@GJa
b1:partir	B?Ad
b1:party	S=<W
b1:passport	G9W]
b1:pate	ICBb
b1:pay	a8%M
b1:payable	a5:G
b1:payment	])(P
b1:period	*C;l
b1:phone	??<i
b1:pick	CGIa
b1:place	4K=e
b1:plan	WbK5
b1:plann	U>HQ
b1:play	8S>Y
b1:please	SaH;
b1:policy	9=?h
b1:post	P58[
b1:postmark	QD@U
b1:pour	Y9UB
b1:premis	@aJI
b1:premium	<CIh
b1:prepar	BBGc
b1:print	T54a
b1:property	a<@R
b1:prélevé	dFJ<
b1:prélèvement	Y@EL
b1:purchase	@ALc
b1:quarter	J>>^
b1:quarterly	>[FP
b1:r	:TBa
b1:ran	H@Ia
b1:rate	Ma<D
b1:read	71Z^
b1:ready	H8:c
b1:receipt	@?S[
b1:receiv	U9UJ
b1:rechnungsdatum	@BFb
b1:record	?AGb
b1:redeem	DJ:^
b1:refresh	De>;
b1:refund	=EIb
b1:register	9A_Q
b1:registration	DCBa
b1:releas	O@HV
b1:reminder	AF@e
b1:remit	bFB?
b1:ren	H6Kj
b1:renew	KW1P
b1:renewal	3[;N
b1:reopen	CDEa
b1:repair	BaGD
b1:replac	@_BF
b1:reply	;@Ic
b1:report	;>Cg
b1:request	N>XQ
b1:requir	Tb4<
b1:rest	MN7W
b1:restart	;FBi
b1:retir	E@Hc
b1:return	12aN
b1:review	9@X_
b1:ring	DH>b
b1:road	@S?[
b1:room	<AT]
b1:run	Q9E]
b1:runs	"T([
b1:s	;=Vd
b1:salary	U<JR
b1:saldo	EHIa
b1:sale	54Cs
b1:saving	A?Ed
b1:scan	>;R]
b1:schedul	[67L
b1:school	=<aM
b1:season	5ZVD
b1:second	eIB=
b1:secretary	NFa;
b1:security	ECHa
b1:see	6??i
b1:seen	?AEc
b1:seit	C=Fd
b1:send	N=:a
b1:sent	?BDc
b1:servic	=<Va
b1:service	;DWV
b1:será	>RCW
b1:session	L8ZJ
b1:set	U?@R
b1:settl	l;<8
b1:settle	[C@L
b1:settlement	aGLA
b1:sgd	BIJa
b1:shift	BU@R
b1:shoe	>F]N
b1:shop	GX@T
b1:shout	DEa@
b1:show	AEIb
b1:side	BEJa
b1:sie	A<Nb
b1:sign	P3ZL
b1:skip	@GRZ
b1:slot	ABLa
b1:so	S=XK
b1:soit	f@=:
b1:sold	?A@b
b1:somit	MaA@
b1:spent	Pe?6
b1:staat	7GFg
b1:stand	FA>a
b1:start	9"Iv
b1:stay	>b8C
b1:stop	5l.A
b1:street	C>Ae
b1:sunday	<F]N
b1:supper	>BBc
b1:support	CCIa
b1:take	Z<>P
b1:tax	HQ<T
b1:teacher	C@ZN
b1:tenancy	E>Ca
b1:tenant	>Z@R
b1:term	CX1T
b1:termin	?DEb
b1:termina	PQ>O
b1:terminat	9_@G
b1:terminate	AdD>
b1:test	7IZO
b1:the	D-"r
b1:them	7RZL
b1:there	;M6d
b1:this	f1I@
b1:through	8[6R
b1:thursday	CCDb
b1:ticket	?aSA
b1:time	aAHF
b1:to	F<@e
b1:took	C?=d
b1:town	NF@Z
b1:train	C?Ic
b1:transfer	H9Cb
b1:transport	@=Fh
b1:travel	VV>G
b1:treasurer	fD?:
b1:trip	BDDa
b1:u	;WFa
b1:uiterlijk	]=Z:
b1:unit	>[AT
b1:unpaid	]7AK
b1:upi	@HIc
b1:us	Y9WH
b1:use	2SD[
b1:used	4f:G
b1:v	>C;d
b1:vacat	;a?I
b1:vaccination	>=T[
b1:valable	=Q:[
b1:valid	5_"O
b1:validity	AbA@
b1:validité	?bB?
b1:value	6@]R
b1:vence	MhA3
b1:verliert	FaHA
b1:verloopt	@X@L
b1:vers	<@XU
b1:versé	<CCh
b1:vertrag	@gG9
b1:void	2i=?
b1:voraussichtlich	>JKd
b1:wage	S9@T
b1:wait	[?XF
b1:want	^3MF
b1:ward	?CDd
b1:warranty	FaF@
b1:was	988n
b1:way	AEJa
b1:we	E@=d
b1:we're	<A=h
b1:week	C,Cg
b1:when	fA>=
b1:which	L:^M
b1:will	?SBU
b1:window	Y6=T
b1:wiped	>YGP
b1:wir	I:?_
b1:wird	NO:Q
b1:with	F2TW
b1:without	dCE@
b1:wordt	Z>CL
b1:work	0SQR
b1:writ	:aV4
b1:written	U?GT
b1:wurde	=;Fg
b1:y	CBDd
b1:year	D=)m
b1:yes	A?9h
b1:you	Z17_
b1:your	QT,Q
b1:yourself	aF@D
b1:zahlbar	K59_
b1:zahlung	g?B;
b1:zeitraum	DALd
b1:zone	CHFd
b1:{x}	-S,d
b1:£	mAG6
b1:échéance	SZ:E
b1:überweisung	eAA<
b1:€	Z6=K
b2:$	K"4^
b2:%	;YEQ
b2:.	M?:^
b2::	3XXP
b2:;	H4TX
b2:ab	;UGU
b2:abc	GfL:
b2:abonará	>IGb
b2:abrechnungszeitraum	GBIa
b2:account	RL<Q
b2:admission	CFCa
b2:after	a7;H
b2:again	?I^G
b2:agre	;T@a
b2:all	f:=L
b2:allow	[:EO
b2:am	@T[O
b2:amount	[E9K
b2:and	_m5/
b2:angebot	A=Bc
b2:annual	3;[R
b2:any	8LbN
b2:as	KV9N
b2:asked	J=>]
b2:at	PQ?P
b2:aura	FJAa
b2:avise	@Da?
b2:award	[aD5
b2:away	DGNa
b2:back	>DS^
b2:balance	Z9AO
b2:bank	W6YE
b2:bar	;HIf
b2:bedrag	G@?a
b2:been	S<-^
b2:before	XJ=Q
b2:bei	R<?U
b2:betrag	W?@O
b2:between	;>Bk
b2:bill	24?y
b2:bitte	f9O5
b2:book	J6SY
b2:booking	HGCa
b2:bought	BDKa
b2:buchen	aIN>
b2:by	SM0W
b2:calendar	aCE@
b2:call	F4XU
b2:came	N=>[
b2:can	<2aY
b2:carri	AU@S
b2:case	??V]
b2:cash	DICa
b2:certificate	D_?F
b2:charg	W?JO
b2:check	Fa8L
b2:christma	;HFg
b2:claim	;HAd
b2:clas	9YVE
b2:clear	k@;8
b2:clinic	J@Bd
b2:clos	?F1d
b2:close	eFB?
b2:code	SR?L
b2:collect	[:RC
b2:collection	<UIX
b2:come	ER,a
b2:commenc	CaNC
b2:contract	<TGQ
b2:counter	hDD:
b2:course	?BDf
b2:cover	5^7I
b2:coverage	FAJb
b2:credit	HT?R
b2:current	=@Jj
b2:cut	]>GN
b2:cycle	@EMc
b2:data	=IA]
b2:date	Q@NT
b2:dated	M?H^
b2:day	UM*S
b2:days	aL?D
b2:debit	a=FO
b2:del	M;XK
b2:des	[=>L
b2:desk	IS@V
b2:die	L5Ld
b2:direct	<<Mf
b2:discount	=ZEO
b2:do	U:RN
b2:door	@?Hb
b2:dose	>?TX
b2:down	:HVX
b2:draw	CAGb
b2:drop	7NXX
b2:due	Y'a=
b2:e	<NQ[
b2:each	7DKg
b2:eerste	AILa
b2:effective	<]FJ
b2:electricity	:7Ye
b2:en	J0UZ
b2:end	Q]9B
b2:endet	Sa@B
b2:enter	CCEb
b2:es	6QTQ
b2:est	JX>N
b2:estimat	@SZL
b2:euro	I?D]
b2:even	BC@b
b2:every	>@_S
b2:exam	IHGa
b2:exchange	FHHa
b2:expect	:OB_
b2:expir	>eI<
b2:expiration	=kH6
b2:expiry	>cG>
b2:fall	VN;L
b2:farm	CGCa
b2:fecha	;FHe
b2:fee	W<=O
b2:fell	=FBd
b2:final	Y69Q
b2:finish	@IAa
b2:first	B?Fc
b2:fixed	YaG8
b2:flat	?ZDL
b2:force	?ZBJ
b2:form	dHa2
b2:free	+Z2Q
b2:fri	DHAb
b2:from	TVa>
b2:full	Q[X;
b2:fund	bMB;
b2:get	WH9U
b2:gets	^@DH
b2:give	hA:>
b2:given	RT?M
b2:go	OQ1T
b2:goes	JR5S
b2:good	Na=H
b2:had	[F>P
b2:half	K>WP
b2:hall	<<]Q
b2:hand	J@WS
b2:have	:SSX
b2:haven't	OGa>
b2:hear	BCCb
b2:her	Q9:Y
b2:het	^98L
b2:him	>@^I
b2:hire	<PLS
b2:his	Y88V
b2:hold	a1_L
b2:home	EJ?^
b2:hotel	LD@a
b2:hour	C?Be
b2:house	^@KE
b2:i	_3DJ
b2:i'm	<FEc
b2:if	Y5a@
b2:ihnen	CBGa
b2:ihr	E?Gb
b2:ihre	a>HI
b2:information	F@Mc
b2:insurance	=CGb
b2:interest	8>Jm
b2:into	:?Em
b2:invoice	U3:R
b2:isn't	cM8C
b2:issu	L5Nl
b2:issue	7.Ev
b2:it's	Dd8B
b2:k	FBFd
b2:keep	^QF@
b2:kindly	II^=
b2:kündigung	<VBS
b2:la	YE1P
b2:land	>IFb
b2:landlord	[B>L
b2:last	>b"O
b2:late	CFIa
b2:leave	JW8Q
b2:left	<:Hj
b2:like	fGE<
b2:link	WOX:
b2:list	D;ZY
b2:llu	^?DF
b2:loan	?XIO
b2:loopt	?X@N
b2:ltd	AOOa
b2:machine	BL?Z
b2:made	DFFa
b2:mail	?aa3
b2:make	[E:Z
b2:me	l7K4
b2:membership	>ZDN
b2:menu	D@Gc
b2:meter	G?Bc
b2:minimum	_aL7
b2:miss	2=Ua
b2:mon	E?[O
b2:money	nE93
b2:month	PL>T
b2:monthly	aG@C
b2:mot	?a>K
b2:move	@<?f
b2:moved	<@[R
b2:mr	N4UR
b2:mrs	<?V[
b2:must	DAIa
b2:my	[;OO
b2:n	CGId
b2:name	UZa3
b2:need	R;TP
b2:net	aJ@F
b2:new	SV0M
b2:next	ZV[2
b2:nicht	DZ@P
b2:noch	?h>8
b2:nominat	AKLa
b2:normally	CECa
b2:notice	7T;b
b2:now	aQM=
b2:number	YA8T
b2:o	Q7D_
b2:of	?M=^
b2:offer	C8Af
b2:office	B<aV
b2:old	LF>]
b2:on	N6RV
b2:only	7VTM
b2:op	=GDg
b2:open	?GPZ
b2:original	@BCd
b2:other	=FEd
b2:out	XP1L
b2:own	@?XS
b2:package	R[J?
b2:paga	bBDA
b2:page	5DQc
b2:paid	YU.F
b2:parent	HT>U
b2:park	9FR_
b2:pass	BfH;
b2:passport	@WRL
b2:past	Z>HP
b2:pay	Y60T
b2:payer	W=AP
b2:payment	M76Z
b2:payroll	ADUa
b2:pension	O=Da
b2:period	EP:U
b2:periodo	F@Lc
b2:photo	?@<f
b2:pick	;=]X
b2:place	@WHO
b2:plan	4RPZ
b2:please	WP-W
b2:policy	8U8S
b2:poll	DEAa
b2:prend	?[?J
b2:present	GbI>
b2:previou	GEMa
b2:pric	H>Fc
b2:price	ABDc
b2:protect	FaJ@
b2:próxima	?aBI
b2:quarter	>HOd
b2:quote	F<Id
b2:r	P4:Y
b2:rabi	>K]F
b2:ran	D<Kd
b2:reach	S<<]
b2:read	HFDa
b2:receipt	<HQa
b2:receiv	7LJi
b2:record	B?Hh
b2:registration	aaI8
b2:remain	Ga@C
b2:ren	EaJC
b2:renew	>RDW
b2:renewal	@M>b
b2:request	=CaB
b2:return	7SWK
b2:ring	O>f:
b2:room	ADCf
b2:rota	@B<e
b2:rs	aC@H
b2:run	2]UI
b2:runs	Qa4D
b2:régler	a>?J
b2:s	4q95
b2:sale	C8Ej
b2:saw	D>Ie
b2:say	8<bR
b2:school	[8=V
b2:se	4V4U
b2:season	8>>i
b2:second	H>>a
b2:see	N=AX
b2:send	Y2BU
b2:sent	C=YU
b2:sera	X9;S
b2:seront	=GEe
b2:service	EY/S
b2:set	CDJa
b2:settle	c@B@
b2:settlement	bJI>
b2:shall	>aBJ
b2:shar	@A_L
b2:shed	?CU]
b2:should	N65a
b2:show	ACEe
b2:shut	:[AK
b2:sie	T@YH
b2:sign	32Fl
b2:sind	X?AU
b2:so	X@@P
b2:solde	AEIa
b2:sort	dID>
b2:spend	8]MK
b2:st	aTX<
b2:stand	FV@W
b2:statement	0?Et
b2:stay	>ABc
b2:still	h9B>
b2:stop	?]FF
b2:store	V]G>
b2:street	4?YZ
b2:student	<?Hf
b2:su	X=DL
b2:subscription	AcK>
b2:summer	E=b@
b2:switch	?VKM
b2:take	d5>L
b2:taken	Q:EZ
b2:tax	QL6S
b2:te	ZC?K
b2:tell	/Tf.
b2:term	?EVZ
b2:test	8PKT
b2:text	GE?c
b2:than	V=W?
b2:that	IQaA
b2:the	K>NW
b2:their	M<US
b2:therefore	HbK?
b2:they	<^>N
b2:thursday	<C>e
b2:ticket	DELa
b2:till	]XH>
b2:time	^?CK
b2:to	O?MU
b2:total	9>Bk
b2:transaction	@DE_
b2:trial	>GK]
b2:truste	AIGa
b2:turn	>>?f
b2:two	7^HN
b2:under	<UCT
b2:unit	B@WU
b2:uns	@d@<
b2:until	7T=U
b2:up	WN0P
b2:us	@V<]
b2:use	1q3=
b2:uw	:1Sc
b2:valid	8QTO
b2:validity	AaHB
b2:valuation	?@VS
b2:van	?eGC
b2:votre	N88]
b2:vous	T?X;
b2:válida	@JE[
b2:was	@0Em
b2:water	?UIX
b2:we'll	SM9S
b2:went	=?He
b2:were	Q=AW
b2:when	RI?W
b2:which	[2ZG
b2:who	;=Pb
b2:wind	>YDN
b2:wird	4=Bn
b2:work	?NEa
b2:would	RB?Y
b2:year	?T<U
b2:yearly	@DHd
b2:you're	:DS^
b2:your	M7<d
b2:zahlung	=FIc
b2:zone	CGKb
b2:£	S.+V
b2:ª	@GJa
b2:à	@QQM
b2:été	9:?n
b2:€	H(0c
b:!	XJ@L
b:#	aI<L
b:$	h-/I
b:%	SS%O
b:.	RR@H
b:;	a?IE
b:?	:@Z[
b:a	LGaH
b:aa	;NB_
b:aais	FADb
b:ab	EF0b
b:abbonamento	@X<N
b:abbuchung	eBG;
b:abc	=[CI
b:able	MY<M
b:ablesung	CAEb
b:aboard	FAc?
b:about	+9eY
b:above	U[4D
b:abrechnungszeitraum	B;Ci
b:accept	OTZ=
b:acces	<o81
b:accident	>;Bg
b:accommodation	@VJV
b:account	a5:O
b:ach	8JNi
b:acquitter	bEJ>
b:acros	bFK>
b:actie	A3@k
b:action	R?GT
b:active	@aAD
b:activity	:>Gi
b:actual	DDHf
b:add	W:NN
b:added	66:p
b:addres	@MPX
b:adeyemi	U?HS
b:admission	I=;c
b:admit	;c?D
b:admitt	GD?d
b:advance	X8?O
b:ae	GJHa
b:af	DaE?
b:after	Ra,C
b:again	K"Ra
b:age	A=@d
b:agm	K65c
b:ago	UaC=
b:agre	VN4P
b:agreement	8l2D
b:ahead	^5HJ
b:aid	/WaM
b:airline	HD@[
b:airport	A>@e
b:al	^0RH
b:alarm	<IVV
b:all	]J?L
b:alle	GDCa
b:allotment	Q[@E
b:allow	RV5J
b:allowance	;BLh
b:along	IE;^
b:already	>@Ng
b:also	LJa?
b:am	RO:Q
b:amende	gHE:
b:amount	d*#K
b:ams	GDEa
b:amy	@AJd
b:an	<M]N
b:and	PSa=
b:angebot	A;Bd
b:anna	CDGa
b:anneli	=?Fj
b:announc	F>Lb
b:annual	KKaA
b:another	RaL@
b:answer	<6@j
b:ante	RF]@
b:antiviru	@]DG
b:anträge	ACaA
b:any	I3aT
b:anyone	F<aI
b:anyth	aKU;
b:app	H>_E
b:appeal	83mC
b:appear	H8VV
b:applicable	K@Ma
b:applicant	7BDh
b:applicant's	AJNa
b:application	C(Ng
b:apply	G6R]
b:appointment	,FWY
b:approv	CJ<^
b:approval	@a?D
b:apr	U?EQ
b:aprè	=eC<
b:apt	AALf
b:arbeiten	CBIa
b:around	7@+p
b:arrear	@76j
b:arriv	H+3o
b:arrival	;4Y[
b:arrive	EO8]
b:as	Oa2K
b:ash	DG=c
b:aside	?Q@a
b:ask	a?g*
b:asked	LC*a
b:asking	E<<c
b:assess	:?Ik
b:assessment	I+ZW
b:assurance	?[CJ
b:attend	4-^[
b:au	SR<N
b:auction	8AEi
b:audition	CEFa
b:auditor's	L?M^
b:auf	9<Qd
b:aufenthaltserlaubni	HcD>
b:aunt	Y>HR
b:ausgleich	bD?F
b:auszahlung	0:>q
b:author	HGAa
b:authoris	>aJL
b:auto	U_8?
b:automatic	Y<FN
b:automatically	Y3GV
b:available	KF=[
b:avez	P9UN
b:avis	DCAa
b:avise	@Da?
b:avoid	aB?L
b:avon	DB@a
b:award	CI1a
b:away	JR?R
b:b	=aLE
b:baby	>2Ii
b:bachelor	GBHb
b:back	,@gV
b:badge	3e;J
b:bags	CAJb
b:bail	>PDV
b:bakery's	>GIa
b:balance	YQ%K
b:ballot	38cN
b:banco	bJI>
b:bank	V'PS
b:bar	X@>M
b:barcode	>?Dh
b:bay	;GaQ
b:bean	@=YR
b:because	Na?H
b:bedrag	a4/K
b:bedroom	DEMa
b:been	R@SS
b:bees	NHc;
b:before	VIX>
b:befristet	?U<R
b:began	4.=w
b:begin	7>(p
b:beginn	QD9W
b:beginner	D??e
b:begleichen	aDBA
b:begun	T]F@
b:behandlung	ABJd
b:bei	^G3K
b:being	QX-J
b:beitragsrechnung	FDFa
b:bell	UB>P
b:below	E=ZS
b:benefit	HX8N
b:bescheid	U8SO
b:beschreibung	?A?b
b:best	@IA^
b:bestätigen	=QVN
b:betaal	_EE@
b:betaaldatum	V?CM
b:betaalt	_:<G
b:betal	?AEd
b:betalen	X@>L
b:betrag	_53O
b:between	<1Gl
b:beyond	5b<F
b:bezahlt	=INc
b:bezwaar	F?a@
b:bicycle	<EXX
b:bien	R>@Y
b:bike	>aaC
b:bill	_'%[
b:bin	?Y<S
b:binnen	c<:E
b:bins	;CIi
b:bird	9;Aj
b:birth	9;@m
b:birthday	DB=c
b:bis	JWZ<
b:biscuit's	B@Dd
b:bit	W_E;
b:bitte	c"o"
b:bitten	[=Z9
b:block	3XUR
b:blood	35[Y
b:blue	?QRW
b:board	>.dS
b:boiler	<B>g
b:bond	AN@Z
b:bonu	?KVS
b:booking	@?VT
b:bookkeeper	bGN>
b:booster	>>e>
b:born	1.5x
b:borrow	^UK>
b:both	h=BB
b:bought	IB.a
b:box	5YIX
b:boxe	CEDa
b:branch	E1W^
b:break	D=aG
b:breakdown	EdN=
b:breakfast	N<TT
b:bremen	>@Ff
b:bridge	;LA]
b:bring	g"BL
b:broadband	KJ=Z
b:brought	Q=WP
b:buchen	jFM6
b:build	NR7P
b:builder	N7@b
b:built	C?Hc
b:burial	FaNA
b:burst	ADEc
b:bus	JJ=X
b:busines	YI?M
b:but	]WG=
b:buy	35Fn
b:buyer	S6aO
b:by	[;d8
b:cad	AHMb
b:caduca	3c>E
b:cake	J:=a
b:calendar	g>@:
b:california	DFDc
b:calle	?aCC
b:came	G37j
b:camera	CIGa
b:camp	/7dJ
b:can't	0bTK
b:canada	GW:S
b:cancel	0Nf<
b:cancell	;PRZ
b:cannot	Ta<D
b:car	;]IL
b:card	KZ=M
b:carnet	A^X<
b:carol	BFCb
b:carpet	@BP[
b:carri	@IXV
b:carry	N]=F
b:cars	B>_F
b:carte	._FL
b:cash	d7%J
b:cashback	?@Md
b:cashier	V;;Z
b:ce	RZV;
b:ceas	;p</
b:cease	1p;4
b:cemetery	GF@]
b:cent	?IEf
b:centre	G7U]
b:ceremony	?@[M
b:certifi	V^J>
b:certificate	"oDA
b:certify	<MB^
b:cessera	?fB9
b:cette	[Q9F
b:chair	K@YL
b:chang	<=aV
b:change	"'uC
b:charg	]"/Y
b:charge	n8G;
b:charity	@?Ie
b:check	HL8^
b:cheque	a%?L
b:ches	>JDa
b:chez	D;?c
b:child	]9CO
b:children	BO?X
b:chimney	=KEa
b:chk	FGEc
b:choic	?>e>
b:choir	QW=L
b:choose	.Uf<
b:christma	S-0[
b:cineplay	=WLW
b:cita	?:Fi
b:city	I=Ac
b:claim	:%^a
b:clas	<WDT
b:class	X8:X
b:clean	EJ:^
b:clear	n:>>
b:clearance	:M?[
b:clerk	W@5Y
b:client	Z9:L
b:clinic	2DbN
b:clock	J?XQ
b:clos	TH=V
b:close	OY^6
b:cloud	?_BF
b:coach	X:5U
b:code	8GJa
b:colin	IA@a
b:collect	]"^D
b:collection	c?5H
b:com	NR@N
b:come	SZ;K
b:coming	H;/e
b:commenc	-C?j
b:commence	8CBi
b:commencement	?;Dg
b:comment	;2kC
b:commission	=F@_
b:commissioner	I@^H
b:committee	Q<SN
b:company	;53r
b:compensation	?HJa
b:complaint	I=?d
b:complet	2S7a
b:completion	X;?U
b:compte	T7TN
b:compteur	CBFa
b:con	QV4M
b:concert	:6,s
b:conclud	6l=8
b:conferr	@?@c
b:confidential	?;=e
b:confirm	@(eT
b:connection	CIFa
b:consular	WNX8
b:consultation	G8?d
b:consumer	>C[W
b:content	4P?a
b:continue	Od@=
b:contract	5j:F
b:contractor	>9:g
b:contrat	NQ>P
b:contrato	9mB3
b:contribute	?EaL
b:contribution	e/6O
b:contrôle	BW?U
b:convict	H?Ba
b:copi	K>dA
b:copper	ZUa8
b:copy	8G[S
b:corn	CHFc
b:corner	VS>K
b:corporation	>@Cb
b:correction	<>bH
b:cost	W3RP
b:cough	aVJ;
b:could	h#CH
b:council	3J-k
b:count	[8KQ
b:counter	^?[;
b:country	AaCD
b:county	SB?Y
b:coupon	P';k
b:courier	AEFa
b:cours	BLFa
b:course	,CRc
b:cover	4g"I
b:coverage	.gI?
b:crat	@B_E
b:credit	,K?o
b:cros	@SHT
b:cross	AHJb
b:crouch	EADa
b:crown	:I_G
b:cs	?AIj
b:cuenta	c=:B
b:cuota	[;<L
b:current	>d7H
b:cut	c#KL
b:cutt	@OMa
b:cycle	;<Hk
b:d	Fa5G
b:d'expiration	?UCP
b:d'ici	a>V8
b:da	^K:E
b:dacosta	J@]L
b:dagteken	>=Ah
b:daily	D<<e
b:dal	D@Ga
b:damage	=IaT
b:damit	?DT]
b:dan	9V^7
b:dance	ACEa
b:dann	@CaI
b:das	GC:a
b:data	6M9]
b:date	PH3[
b:dated	D7/m
b:datum	66=r
b:daughter	M?Ba
b:days	dQ5>
b:dc	aMIA
b:dd	S=@Z
b:de	YR>C
b:dead	@V@W
b:deadline	Y,]A
b:deal	3X3V
b:dear	8S?^
b:debe	kD=2
b:debit	z+C0
b:debt	a=BG
b:deceas	<BFc
b:december	S?IS
b:decide	F<=b
b:decision	29Ij
b:declan	QQ=U
b:declaration	:P^I
b:deduct	e?H?
b:deduction	]2:L
b:deed	4?Hi
b:defence	=:Ra
b:defendant	<A>h
b:degree	>6Va
b:delinquent	i3>?
b:deliver	-/Y]
b:deliveri	BEHa
b:delivery	:A-m
b:dem	NJ5X
b:demand	]<AK
b:demande	A=:f
b:den	Y=LN
b:denpasar	FF=c
b:dental	C<Bh
b:dep	BIMa
b:depart	?AGh
b:department	<8Qb
b:departure	>==i
b:deposit	[;7S
b:der	bDI?
b:description	6DJk
b:development	?TEV
b:devez	eDE;
b:devolución	6:VY
b:di	WU<F
b:did	3:Bp
b:didn't	?AEd
b:dient	aE@J
b:dies	JgI8
b:digital	C@Ga
b:dinner	C>UX
b:direct	F-Lc
b:directly	AGJb
b:disappear	6cX<
b:discharg	Y5>]
b:discharge	U5NR
b:disclosure	DDId
b:disconnection	cJI>
b:discount	WK9M
b:dishwasher	ABCb
b:disregard	4IDn
b:district	=?8k
b:dit	TA=U
b:dividend	1@Ao
b:diwali	>DbF
b:do	WNW?
b:dob	3,5y
b:doc	>GNf
b:document	9BYW
b:doesn't	_Ca6
b:dollar	^24T
b:domain	<_=I
b:don't	+[Gg
b:donation	AC?d
b:done	@NNY
b:door	AL4^
b:dos	eJF<
b:dose	.4aQ
b:double	42_T
b:download	AZY:
b:dr	F3,j
b:draft	T8RO
b:drawn	a?JD
b:drink	?PBa
b:driv	5R]K
b:drive	9aKM
b:drop	R?[H
b:dt	bGB?
b:du	3RK[
b:due	]1g6
b:dues	Z86O
b:duty	ZA?Q
b:décembre	@CZP
b:día	?^AM
b:each	Y+XI
b:earliest	>FXN
b:early	(;Cq
b:earn	8E=d
b:earning	@GWR
b:easter	1PaX
b:eat	H?=c
b:edition	ACDb
b:ee	@B>d
b:eee	GIGc
b:eerste	@HKa
b:effect	<a0Q
b:effective	9E6e
b:effectué	;AEg
b:eft	OE>Y
b:eight	E?Af
b:ein	TXW5
b:einddatum	Bd?<
b:eine	Va:C
b:einer	]V@;
b:einlösbar	<[?N
b:einspruch	DBa>
b:el	QQ;P
b:election	:J>a
b:electric	RI?V
b:electricity	1XPT
b:elternabend	@BXR
b:email	:R]I
b:embassy	QD?Y
b:emisión	>ACe
b:employer	+5;u
b:employment	;IA_
b:enclos	J5^M
b:end	Fi1?
b:ended	;A4l
b:endet	CaN@
b:ending	Cd2I
b:ends	'o2C
b:energy	aD9K
b:engineer	3AU[
b:enjoy	7^9U
b:enter	;IVW
b:entitl	=OE]
b:entre	9>UX
b:entri	kL:6
b:entro	aMa,
b:entry	T]M=
b:envelope	mBC4
b:erfolgt	9DEg
b:erhalten	9A@g
b:erlischt	AeE:
b:error	XI[>
b:establish	JAKb
b:estimat	5DU]
b:estimate	?9@h
b:et	2AbS
b:eur	d53H
b:euro	b29J
b:event	=KZM
b:everybody	UC@T
b:everyone	M<=b
b:everyth	Q9:b
b:ex	6;>l
b:exam	G/^K
b:examination	H2bG
b:example	?[@L
b:exces	a<GJ
b:exchang	>;Cj
b:exchange	98=m
b:exclusive	?OA[
b:execut	BCBb
b:executor	K@Ca
b:exemption	=aMC
b:exercis	:7An
b:exhibit	@<Cd
b:exhibition	<7@m
b:exigible	d>F?
b:exit	8BW_
b:exp	,i0?
b:expect	I1"g
b:expens	?MNb
b:expir	,p"@
b:expiration	.v10
b:expire	5kQ5
b:expiry	"~-#
b:extend	N[:E
b:extinguisher	HaI@
b:extra	=OTX
b:extraction	DEKa
b:eye	?:aM
b:f	EZ:Q
b:factura	<CaN
b:facture	G.9f
b:factuur	DFLa
b:factuurdatum	@DE_
b:fahrzeug	BS@W
b:fail	8:Bm
b:fair	K;S[
b:faire	aU<:
b:fait	?;;f
b:fall	^P&A
b:family	GP9Z
b:fancy	Z?SP
b:far	;b>O
b:fare	G[9P
b:fargo	@HJa
b:farmer	T?ER
b:faro	JDEb
b:fast	;=W^
b:favour	TU?O
b:fax	>JDc
b:february	aZA;
b:fecha	T6LQ
b:fee	r%&G
b:feed	]@DH
b:fees	u+)7
b:fell	<M<d
b:fence	<>>g
b:fernfest	<>e;
b:ferry	Q=?a
b:field	=]>L
b:figure	[@FL
b:file	<FcQ
b:filed	=QaH
b:filing	P9a>
b:fill	H6aO
b:film	@CDc
b:finance	H?Ga
b:financial	ACPb
b:finanzreport	CCKa
b:findet	BFDb
b:fine	e*+G
b:fingerprint	<@aI
b:finish	/l"I
b:fire	=]9O
b:first	^/6V
b:fiscal	DBJb
b:fish	NcJ?
b:fit	SZ?D
b:fitt	J01g
b:fitter	N>Ba
b:fix	_b82
b:fixed	>e-E
b:flat	<aQJ
b:flight	215x
b:floor	:4Li
b:flower	@@aT
b:flu	<;aQ
b:fly	7SXN
b:flyer	BBFa
b:flying	T;>W
b:follow	W(MS
b:food	7PKa
b:force	2^1K
b:forderung	>LOb
b:forget	8Q:g
b:form	53nG
b:fortnight	]=LG
b:forward	F8aI
b:found	];?J
b:frai	Q?ZD
b:frau	DBIb
b:free	/QE_
b:freiburg	DBHa
b:fresh	=WBY
b:fri	V(a>
b:friend	>^;N
b:frist	bR;;
b:from	S<4b
b:front	^I=Q
b:fuel	JK?Y
b:full	dT9<
b:fully	>WGP
b:fund	ZP&L
b:funeral	@C?c
b:further	Q<PX
b:fällig	WI^5
b:g	IW:R
b:game	<EEe
b:gaps	BEGa
b:garage	KP:W
b:garantie	:j=9
b:garden	6B5k
b:gas	<AKc
b:gate	I]+L
b:gave	<[/W
b:gb	?o@1
b:geb	D@Fc
b:geben	AYY?
b:geboren	?=@c
b:geld	_8CG
b:geldig	7a:L
b:generat	BD@d
b:gets	nN54
b:gett	=FUT
b:gibt	>;T]
b:gift	O.6a
b:gilt	PR5R
b:girl	GCBa
b:give	XUL?
b:given	VE"Z
b:giving	=NBY
b:go	TM;N
b:goes	HC"c
b:going	LR9R
b:gone	-]6V
b:good	?a;J
b:goodbye	:ZDP
b:graag	]=Y;
b:grace	q@:*
b:grand	EJCa
b:grant	1_,U
b:grateful	fGA=
b:great	ACFb
b:green	9ZUH
b:gros	ADHa
b:ground	a9?P
b:group	?B>e
b:grove	LEIa
b:gst	>?<p
b:guarante	9b>D
b:guarantee	2p77
b:guest	;CBh
b:guthaben	3AHk
b:gutschrift	:?Aj
b:gym	V]F@
b:générale	EB@b
b:gültig	-a-Q
b:haben	FO<Z
b:had	40Ju
b:half	m,EC
b:hamburg	FDCa
b:hammer	>HMc
b:hamper	G@Ba
b:hand	R:PT
b:happen	g@C9
b:harbour	MR;Q
b:harvest	;B>h
b:hasn't	e?8J
b:hauptuntersuchung	:f6@
b:have	SMX>
b:haven't	M_K@
b:having	PBaA
b:he	V1KQ
b:he'll	FX9T
b:he's	bAV;
b:head	PC;a
b:health	CGdK
b:hear	B7aV
b:heard	:RDW
b:heat	UH<R
b:hedge	<8Nb
b:held	R1G[
b:hello	4TD_
b:help	aH;H
b:her	P6Ca
b:here	Z@;R
b:hereby	H]@J
b:hereof	S@KZ
b:heritage	>Y@W
b:hexavalent	AEAd
b:hiermit	S:UM
b:hire	YZ-B
b:history	8ABk
b:hiya	<MA^
b:hold	N_Q=
b:holder's	EaE>
b:holiday	^/-U
b:home	;LHa
b:honour	K]<H
b:hope	H=7b
b:hospice	J?[J
b:hospital	U^4B
b:host	IC?a
b:hot	>RAU
b:hotel	V1PQ
b:hour	67Km
b:house	U^@E
b:hrs	<V[D
b:hut	bY?8
b:huurcontract	BaDA
b:i	R?1_
b:i'd	n:H3
b:i'll	P34]
b:i'm	*65}
b:i've	P;>]
b:ich	a4FI
b:id	7F[Z
b:ie	A?Ad
b:if	U@d=
b:ignore	*<:w
b:ihn	WZ;A
b:ihnen	>28m
b:ihr	"n<B
b:ihre	IaO@
b:ii	E=Dd
b:ill	?JWZ
b:important	MaF@
b:importe	OA<X
b:impos	AEFa
b:inception	S?Ba
b:increase	8@Jl
b:inform	=MTT
b:information	aWA@
b:ingresaremo	:KFf
b:ins	CGOa
b:inspect	97>l
b:inspection	)WNU
b:install	@;Be
b:installment	N8HX
b:instalment	h%,F
b:instead	A3]a
b:insur	<U6U
b:insurance	'n-D
b:insurer	:K5f
b:interest	GH+_
b:internet	AA?j
b:interview	?2aT
b:into	;>Fl
b:introductory	6cED
b:inv	5AEo
b:invit	?>WT
b:invitation	G?Sa
b:invoice	L"+d
b:is	XX4G
b:isn't	aTC=
b:issu	"F)w
b:issue	=S0]
b:it	_NH@
b:it's	PbU3
b:item	4@dI
b:its	9V3]
b:jab	@AXY
b:jahr	U^B<
b:jahresbeitrag	i@B7
b:joan	>EXX
b:job	9R>_
b:join	;*,u
b:jonna	XaJ<
b:joseph	?CTX
b:journey	?WSK
b:judg	CFEb
b:judge	W>>S
b:judgment	:DHh
b:junior	V>DQ
b:juror	BFDb
b:jury	EO=[
b:k	NZ3K
b:kan	A<bC
b:kann	ECa?
b:karte	C=Cc
b:kaution	W=@Q
b:kayak	>SGY
b:keep	aaJ6
b:keeper	P@KX
b:kept	U<TO
b:kerb	B]Z<
b:kes	_@HE
b:kettle	D<aO
b:key	V^N9
b:keys	EhN:
b:kindly	eJX+
b:kitchen	@JZP
b:kl	U?ES
b:klasse	A;YT
b:km	@EDe
b:knock	Y=BO
b:know	5_g6
b:kommt	:=>g
b:komt	Y?VD
b:krijgt	=<Be
b:ksh	]54L
b:kw	?NMa
b:kwh	:[IQ
b:kx	@WJQ
b:können	:aV;
b:kündigung	3a7M
b:la	QP3R
b:laat	?BcA
b:labour	?P?Y
b:lamb	[@FN
b:lamp	@BWT
b:land	M1Ia
b:landlord	X84X
b:lane	QC6Z
b:laps	/p*9
b:lapse	7c?@
b:las	:6V]
b:last	H]=L
b:late	a:#T
b:later	^LT:
b:latest	n6N2
b:launch	?:Gg
b:lbs	DBDb
b:leaflet	G?Ib
b:league	ADDc
b:leak	>EGc
b:learn	@?^H
b:lease	Ed*D
b:leav	L<PW
b:leave	HW[>
b:leed	C=Fd
b:left	D]<O
b:leistungsdatum	@EFa
b:lent	>AHf
b:leo	@IHb
b:les	Y1CR
b:less	S=TO
b:let	CYg-
b:let's	fB=<
b:lets	CfI9
b:lettre	>e>;
b:letzte	aEF?
b:letzter	ZQB@
b:levy	c6?E
b:lhr	E=g9
b:library	8RXU
b:licence	)u"9
b:licens	;^NE
b:license	FaK@
b:lieu	:;RY
b:life	M^Y8
b:lift	P5(d
b:ligne	Q?UO
b:like	mEW,
b:likely	BJLa
b:limit	JH8Y
b:limite	fMB7
b:line	1T@W
b:lis	E=g9
b:list	%Ca^
b:litr	<E8j
b:little	@W=Z
b:live	KM=W
b:llu	^?DF
b:load	KC8b
b:loan	^>KI
b:lock	(PbE
b:locker	4bPI
b:lodg	@D_Q
b:lodge	T6YM
b:log	CaW>
b:logg	@>Jc
b:longer	O^L?
b:look	;2aa
b:loopt	<Z6P
b:lorry	=QE^
b:los	LB?[
b:loss	;JEc
b:lot	e<AA
b:lovely	HGc=
b:lower	@aBE
b:loyalty	D;Bg
b:loyer	a>DI
b:ltd	@EMe
b:lucky	BCGa
b:luis	K>Nc
b:lump	R@KS
b:luna	EaIA
b:lunch	>AEe
b:läuft	3k68
b:límite	aADA
b:m	;^-O
b:maak	aAV>
b:machine	=KJY
b:made	;*Ol
b:mail	=GQ^
b:main	BBFb
b:maintenance	W=CP
b:maison	ACAa
b:make	c@JA
b:man	V@=R
b:management	Y<SK
b:mandate	9HRa
b:manufacturer's	GAHa
b:mar	O<AX
b:march	=VKV
b:margaret	T]?@
b:marina	?QBV
b:marine	EFIa
b:marri	>@<d
b:mars	V>CR
b:mart	BC@b
b:match	7A;o
b:maternity	<LLa
b:math	<UC[
b:matrícula	dD5F
b:mattres	@@@b
b:matur	Sa8=
b:maturity	Fg:<
b:max	ADIc
b:me	b#KH
b:mean	_aV*
b:medical	3FkF
b:meet	J(H^
b:member	aL2G
b:membership	)i1E
b:mend	@PB[
b:menu	;7Md
b:merci	Z7a1
b:meter	4/Oo
b:mi	P;7W
b:midnight	Oa,F
b:miete	g@G9
b:might	_C?K
b:mile	<ZGM
b:milk	=CHe
b:mill	RK?T
b:mind	S>OO
b:mini	CDMc
b:minimum	MhE=
b:minorée	cJG>
b:minut	68T^
b:minute	?EZS
b:mir	ZDW?
b:mise	AADd
b:miss	Z?HK
b:mit	;YXJ
b:mo	CFNa
b:mobile	FS;[
b:module	?A]H
b:mois	>VZD
b:mon	H.jC
b:monday	P7RV
b:money	xA"8
b:month	Va3B
b:monthly	aP7B
b:more	1QLa
b:mortgage	QL3U
b:mot	5e4P
b:motor	8OFZ
b:move	>=YZ
b:moved	+(ah
b:mr	J(U_
b:mrs	I:Da
b:much	;VXN
b:mulhearne	>;Di
b:multa	X@AQ
b:mum	@CJa
b:mumbai	HGDa
b:museum	8ELb
b:muss	V^9@
b:must	[WQ5
b:möchten	>VY@
b:möglich	>SOS
b:n	AY5O
b:n'est	YXE;
b:nach	XSS?
b:nacimiento	EFHa
b:name	7FfL
b:named	aJ@B
b:natural	Ce?>
b:nd	N@NU
b:ne	0X<_
b:near	F>Fc
b:nearly	>aKF
b:need	ZSa/
b:needn't	;@Df
b:neighbour	:>Cj
b:net	a8<J
b:nets	T>AR
b:neue	VUP@
b:new	>DIb
b:niet	>YAU
b:no	>IKa
b:noch	I_=G
b:nog	C[@K
b:nominat	=ILd
b:nomination	6<bG
b:noon	VOZ=
b:normal	R>=]
b:normally	;><k
b:northbound	BHJb
b:nos	C>Bc
b:nota	DAEb
b:note	I90f
b:noth	@I*e
b:notic	<]<P
b:notice	5TD^
b:notre	WaB>
b:nov	DEKb
b:november	EKGa
b:now	VM>M
b:nr	4XCR
b:nur	9S1_
b:nurse	?FL^
b:nutzungsrecht	@YGK
b:ny	aLL@
b:nächste	?R[@
b:nämlich	WaJ<
b:o	J@9a
b:objection	/8q6
b:ochoa	U6H]
b:oduya	GW]=
b:off	MV=O
b:offence	67@m
b:offer	''K}
b:offert	U:?X
b:office	P2cL
b:officer	>MaM
b:offre	=>Dd
b:ohne	^R<>
b:old	/K8g
b:oluwaseun	CABa
b:once	UZM?
b:one	_V<?
b:one's	;A?j
b:online	S*aC
b:open	7;S]
b:operation	N@PZ
b:opt	<<bE
b:orchard	BIEa
b:order	H=8d
b:ordinary	:C?h
b:organ	ID@a
b:original	7:Rg
b:originally	<KKc
b:orlando	JW[=
b:otherwise	ha>4
b:ou	RE];
b:our	E"?~
b:ours	<R?Y
b:out	>aAP
b:outage	E;Bi
b:outside	<PBW
b:outstand	Z8SD
b:outward	CC>c
b:overdraft	;_GO
b:overdue	L?9_
b:overpaid	P@KZ
b:overtime	9@^Y
b:owe	e-3M
b:owed	]99L
b:owes	8?@h
b:own	;@Ua
b:owner	X0JT
b:package	LbB:
b:paga	_>Y6
b:page	?B^T
b:pago	X7<P
b:paid	O>"a
b:paiement	aCJB
b:paint	W8<a
b:painter	B@?c
b:pair	EFGa
b:panto	I?<a
b:paper	2]SP
b:parade	@?Db
b:paragraph	?EZP
b:parcel	A3Lf
b:parent	ML'a
b:parish	^M:G
b:part	i7"F
b:parti	L?@_
b:partir	O>A]
b:party	<3Rd
b:parvenir	_R:?
b:pas	GY7R
b:pass	,l'H
b:passenger	AKFa
b:passport	%CgS
b:past	[Y9=
b:pate	ICBb
b:patient	LD1_
b:pay	{""D
b:payable	f""O
b:payer	aP8C
b:payez	a=@E
b:paying	f.DE
b:payment	o""N
b:paynow	]=9N
b:payout	;DKe
b:payroll	7?Ok
b:pays	L23_
b:peak	?EIg
b:penalty	];<K
b:pencill	@E6o
b:people	;@Ta
b:per	^N2F
b:period	7X7U
b:periode	D=Ic
b:periodo	L3<_
b:permanent	I?Ia
b:permission	=VPO
b:permit	.tJ0
b:permitt	?RE]
b:personal	?DCa
b:pfizer	BEAa
b:phil	@OaD
b:photo	>:bQ
b:photograph	8>iB
b:piano	UC?U
b:pink	]KX?
b:pitch	PgD8
b:plac	?/X[
b:plan	RmP2
b:plann	N3>_
b:plant	>>;g
b:plate	7a@K
b:play	IR<T
b:plazo	L>aN
b:please	UJe1
b:pledge	e;F?
b:pls	aAL;
b:plumber	JE@[
b:pm	LSa?
b:po	?PCX
b:point	*4Qj
b:police	@Sa@
b:policy	"kBB
b:poll	=9:k
b:pool	4L6_
b:port	@H<a
b:portal	;8bL
b:portion	b=AQ
b:porto	X=DO
b:portrait	CCAb
b:pos	CDId
b:possession	?aGJ
b:possible	eDH>
b:post	?9S^
b:postmark	b;5K
b:pot	M@=]
b:potato	RF@Y
b:pound	YA=M
b:pour	?OXN
b:power	CY5Q
b:practice	SU>K
b:pre	6OaL
b:premis	7i>@
b:premium	hB/B
b:prend	?[?J
b:prepar	45=s
b:present	Lj7>
b:president	=ACe
b:pressure	DCEa
b:previou	1,>|
b:pric	384o
b:price	H1"p
b:primary	EHIa
b:primer	;FEd
b:principal	Y>VG
b:print	KC:^
b:prize	88=m
b:pro	a@GG
b:probation	B@Gc
b:process	68@n
b:prochain	F9ZN
b:product	<[BM
b:project	P@CX
b:promis	R54]
b:promise	EeA<
b:promo	C=Ld
b:promoción	<<Eh
b:promotion	B3Fk
b:proof	66kA
b:property	U3:[
b:protect	6h9@
b:protection	?kE4
b:provid	cKI?
b:prélevé	iDG6
b:prélèvement	i:B<
b:prévu	D>WT
b:próxima	<V>P
b:public	N@EY
b:publish	?>?f
b:puede	T?c5
b:purchas	KF=[
b:purchase	=S?Z
b:purchaser	cDG>
b:put	Q8[L
b:póliza	;N?]
b:q	U<<W
b:qty	AHLa
b:quarter	Q@4Z
b:quarterly	=XET
b:quay	>DGa
b:questionnaire	<Ci8
b:qui	?WCW
b:quid	b?:E
b:quot	ABIa
b:quotation	;:?j
b:quote	=:Fi
b:r	T5=X
b:rabi	1JdD
b:race	N;9^
b:raffle	=@^V
b:railcard	EbFA
b:rain	==?h
b:rais	2BWh
b:ran	@5Ej
b:rata	R>AU
b:rate	RZ%I
b:rather	NXS:
b:ravi	QG>U
b:raymond	X=IO
b:rd	R9:V
b:re	F8M^
b:read	2;Te
b:ready	<(Pc
b:real	[?VD
b:rebate	F7>c
b:recall	B>@c
b:receipt	P.OZ
b:receiv	<%Dr
b:receive	GM0^
b:recevrez	BIFa
b:rechnung	S:CW
b:rechnungsdatum	8AEg
b:recibido	;BFd
b:recibirá	@HIa
b:recibo	T:;V
b:reckon	JO>Y
b:reconfirm	D_@I
b:red	AZ[<
b:redeem	AT6[
b:reducción	bFF?
b:ref	4PD^
b:reference	N>VS
b:refill	>U?T
b:refresh	De>;
b:refresher	<U>V
b:refund	#*1~
b:refus	TcD8
b:reg	<@:s
b:register	:F^S
b:registration	UU.I
b:registry	L>UU
b:rego	Fa9F
b:rehearsal	M9I[
b:reimburse	O9D^
b:reimbursement	<AEf
b:releas	A5Af
b:release	A@Be
b:relevé	8;8k
b:remain	cb.3
b:remainder	bLA?
b:remind	RaH;
b:reminder	29Tc
b:remit	m/.G
b:remitt	SB@S
b:ren	@WFO
b:rendez	NA@Y
b:rendre	O;a6
b:renew	Ka8F
b:renewal	/g*L
b:renouvellement	E?VR
b:rent	c;7J
b:rental	S_O>
b:reopen	;;=i
b:repair	-E6h
b:repay	a?>N
b:repayment	p.77
b:replac	3Q;g
b:replace	XM<P
b:replacement	W5=W
b:reply	&)]X
b:request	V(aC
b:requir	Tf*=
b:reserv	=JRW
b:reserve	>C>d
b:residence	AZ@K
b:resident	9O:[
b:respect	>aMN
b:rest	jG.@
b:restart	;FBi
b:result	3M4h
b:resume	ECDa
b:retail	EEJc
b:retest	DW_7
b:retir	C;Af
b:retirement	?CKb
b:return	()mV
b:rev	B@Ce
b:revenue	V>@U
b:review	('[q
b:reward	EDIa
b:reçu	5B@k
b:reçue	<V@Z
b:ridgefield	?bL?
b:rijbewij	Bh?8
b:ring	I2]M
b:rink	RF?Y
b:river	?TWK
b:road	>IL[
b:roll	>>VW
b:roman	@HFa
b:roof	>DL_
b:rosslare	JIDb
b:rota	8>V]
b:round	O0Dc
b:route	F;He
b:rs	R6HT
b:rsvp	::_M
b:rue	aGLA
b:runn	=QHZ
b:runs	F]"M
b:règlement	d:@D
b:régler	n569
b:s	O_X<
b:sa	>UHZ
b:sacco	f@G;
b:safety	<e?B
b:said	a:MD
b:sail	CT@N
b:salari	BENa
b:salary	D,Bj
b:saldo	X=@P
b:sale	4"3~
b:salt	?>Xa
b:sampl	D@?b
b:sample	@AXZ
b:santé	B8Ya
b:sat	B9_N
b:saturday	W8XH
b:save	9CGh
b:saver	>dB?
b:saving	KF8Z
b:saw	>=Hj
b:say	[DX=
b:saying	<KJe
b:scaffold	7><k
b:scan	42Wa
b:schedul	_13I
b:schedule	<@aP
b:scheme	5M<f
b:school	@MH[
b:screen	=FVa
b:scrutineer	>@f9
b:seal	8>Oa
b:seat	bBT>
b:second	r#"=
b:secretary	RHa@
b:see	^H"O
b:seed	I?:c
b:seen	F;;f
b:seguro	PP<T
b:seit	55;p
b:self	[?DT
b:sell	=R<^
b:seller	?<=f
b:semester	S?UL
b:send	H0kC
b:senior	WR=L
b:sent	-*Wq
b:sera	Q+)a
b:seri	CGJa
b:serv	4F4q
b:servic	4MK[
b:service	9QEW
b:será	<PAZ
b:set	W91Y
b:settl	V8*[
b:settle	|(%0
b:settlement	j:?;
b:sewer	N@BX
b:shall	JZ6P
b:shar	:0Wg
b:share	TK6P
b:she	0HS_
b:shed	5^HU
b:sheet	<9bK
b:shelf	<<bI
b:shift	PT=P
b:ship	V4?P
b:shoe	<E]P
b:shop	MR/[
b:short	=TFX
b:should	I7TZ
b:shout	=?_L
b:show	G>I^
b:shown	I:Af
b:showroom	JALa
b:si	OEaA
b:sich	1V^B
b:side	7::p
b:sie	OK_<
b:sign	8CdS
b:signature	1MH]
b:signé	@CYQ
b:sim	@[LJ
b:sin	X@9Q
b:since	"=;y
b:sind	Z8RK
b:sing	?CEd
b:singapore	N:ZI
b:sit	Y;=Y
b:site	Ed<E
b:sits	PF<Z
b:skip	AT;]
b:slip	OEn4
b:slot	4:Za
b:small	6=Fo
b:so	d[@8
b:social	=CIf
b:sofa	S=EY
b:soit	k6S/
b:solar	AAKb
b:sold	/13u
b:solde	AEIa
b:solicitor	7<:k
b:some	@DBc
b:someone	DCKa
b:someth	7VKW
b:somit	MaA@
b:somme	a:6H
b:son	>b@C
b:sorry	P:?X
b:sort	V>:W
b:sous	XYH?
b:space	GaI@
b:spare	;><h
b:special	:7An
b:speed	L;F_
b:spend	(bFQ
b:spent	Oc;<
b:sponsor	>@XZ
b:sport	JI=]
b:spread	]@IH
b:spring	D>5g
b:sr	V?LR
b:st	[?KK
b:staat	5AAl
b:staff	7CLc
b:stairwell	@NEa
b:stall	:SBX
b:stamp	YZ;@
b:start	B9Fh
b:state	Ea?N
b:statement	0&E~
b:station	4BVa
b:statu	<^?N
b:stay	CY7S
b:step	V@ZA
b:sticker	8c7I
b:stitch	<>?h
b:stock	@<Hd
b:stood	@CaT
b:stop	HkK4
b:stopp	7VKW
b:storage	6gU:
b:store	?VWO
b:street	)4No
b:strike	65Bq
b:string	>RGR
b:student	6U/[
b:studio	SX=H
b:study	CcC>
b:su	Ci<?
b:submission	B=e<
b:submit	@DaD
b:submitt	D7]S
b:subscription	Sn43
b:suite	>EIa
b:sum	k9'@
b:summary	;>Jj
b:summer	85_Z
b:summon	:?ZV
b:sun	84_K
b:sunday	^)TL
b:supper	:<Pe
b:suppli	AaFB
b:supplier	L?=a
b:supply	<=>o
b:support	:b;F
b:sur	KHc?
b:surcharge	a:@H
b:sure	dF=B
b:surgery	P:7_
b:suspend	@LGa
b:swap	M;VO
b:sweep	AIGa
b:swimm	@R?X
b:switch	%]RR
b:séjour	@W>Q
b:tab	cDDA
b:table	G8WS
b:tablet	:^Z>
b:take	f7@N
b:taken	S:@Z
b:taking	R=WK
b:talk	5<=l
b:tank	X@MO
b:tanvi	=YFN
b:tariff	6a<G
b:tarjeta	MfB5
b:tarn	>A[N
b:tast	:@@h
b:tax	TL4V
b:taxi	LX=P
b:tb	>WJV
b:te	V51X
b:tea	;DXY
b:teacher	7LUW
b:team	H?]P
b:technician	@>Bd
b:telephone	I?A]
b:tell	"Yp7
b:temporary	7_<L
b:ten	>H5f
b:tenancy	8a:H
b:tenant	:LLa
b:tenant's	>YAS
b:tenth	d=D?
b:term	Ka3H
b:terme	GaH?
b:termin	P<7]
b:termina	PQ>O
b:terminat	/q26
b:terminate	5eR?
b:terrace	?CWS
b:test	"HR]
b:text	:WTN
b:thank	118w
b:that's	baA.
b:the	W=MT
b:theatre	<MCZ
b:their	R(WR
b:them	MZR@
b:then	E.Y^
b:there	;TA^
b:there's	F8;e
b:therefore	bOCB
b:these	Ya?=
b:they	7eR=
b:they'll	;Rg7
b:they're	^RW;
b:thing	CNbC
b:think	=7iC
b:third	g5N<
b:those	bND=
b:three	^I-I
b:through	Li-?
b:thru	1Z6Q
b:thu	8A]Q
b:thur	J97b
b:ticket	5XIS
b:tiene	QS@M
b:til	?aCO
b:till	H];I
b:time	d@ID
b:timetable	?7>j
b:title	<9?m
b:titre	=[>N
b:tod	C>Lb
b:today	WG8S
b:together	T]@B
b:told	@1Ij
b:tomorrow	[@>Q
b:too	J:aO
b:took	3_:S
b:top	XJ3O
b:tot	=QKS
b:total	V>2Q
b:tour	::>i
b:tournoi	>>Bd
b:toward	7TaI
b:town	L=H]
b:tractor	^@MG
b:trade	?a:F
b:train	9U5Z
b:tram	=LG[
b:tran	A;Fd
b:tranche	b?JB
b:transaction	B9=e
b:transfer	ZI(R
b:transferr	FBFa
b:travaux	CFEa
b:travel	7aBL
b:treasurer	aM7H
b:treat	;LB_
b:treatment	:P[L
b:tree	;AWV
b:trial	GS9T
b:tried	?KMc
b:trip	<AIc
b:trout	M=Ba
b:truck	=<Bf
b:trust	F^>J
b:try	e;<@
b:tt	<d?=
b:tu	Gj<4
b:tue	>;^K
b:tues	X7WG
b:tuesday	C>aP
b:tuo	@X<N
b:turn	WQ4M
b:tv	>AFd
b:twelfth	_VE<
b:twelve	FbEB
b:twice	=JMc
b:tx	T?IV
b:type	;?Df
b:typed	GEDb
b:u	_@HG
b:uhr	F?[N
b:uiterlijk	aEU7
b:uiterste	U?CO
b:um	VYJ7
b:un	FV?Q
b:und	U1<X
b:under	SY(J
b:une	@BYS
b:unit	=YJS
b:university	:YEO
b:unles	yY,"
b:unpaid	c-6H
b:uns	=Ya2
b:unser	EU@U
b:until	=dGA
b:updat	:NA]
b:update	X5UI
b:upi	BBAg
b:upload	49p>
b:upto	_[:9
b:ur	Dg=C
b:us	LIa@
b:usage	D@Fd
b:usd	aQBA
b:use	3hBG
b:used	"e-X
b:using	:Y?X
b:usted	aC;J
b:usual	a@FI
b:usually	BCAb
b:utrecht	DACa
b:uw	0iNB
b:va	=PVK
b:vacacion	@B@a
b:vacat	;a?I
b:vacate	@aQ=
b:vaccination	4UbC
b:vaccine	AEIc
b:valable	8a8L
b:vale	>@UT
b:valid	"b1O
b:validity	4mJ5
b:validité	?bB?
b:valuation	99aT
b:value	;EXX
b:vehicle	8cNE
b:vence	TfA1
b:vencimiento	UaB@
b:vente	DEFa
b:verliert	FaHA
b:verloopt	<^<F
b:vers	<@XU
b:versement	OB=X
b:verser	cEK<
b:versé	7ACl
b:vertrag	=a@I
b:very	NCa=
b:vi	???h
b:view	7PB^
b:vigor	?L?[
b:village	<WSM
b:virement	1@Dn
b:visa	JJ4[
b:visit	5L>d
b:void	6fKB
b:vom	.B1n
b:von	XS0J
b:vor	[;@O
b:voraussichtlich	:XDU
b:vos	N7_E
b:vote	+<iR
b:voting	?;Gg
b:votre	=iAE
b:voucher	5>Oh
b:válida	7V;T
b:vóór	CNd8
b:wage	M7NV
b:wait	R>JY
b:walk	<LA^
b:want	gEV2
b:ward	;:Ai
b:warehouse	CJEb
b:warranty	4i4C
b:was	".:~
b:wash	>R=a
b:washington	?bL?
b:waste	AFCa
b:water	VR0L
b:way	G9R]
b:we	c06U
b:we'll	e&;P
b:we're	L<RQ
b:we've	;IWX
b:website	P_J<
b:wed	Q1e=
b:wedd	K<TQ
b:wednesday	O7UT
b:weekend	75<q
b:weight	AEDb
b:welcome	E6XW
b:well	LX8Q
b:wenn	]W::
b:went	33?r
b:wer	Q=VO
b:were	><3l
b:what	a*]?
b:when	r6>?
b:where	@a>E
b:while	<UAU
b:whitlock	CAIb
b:whole	SU7O
b:whose	eEC;
b:wie	OS;O
b:wij	^-WC
b:will	AV*^
b:wind	=XBO
b:window	KK4X
b:windscreen	Od?;
b:winter	NB2Z
b:wiped	>VES
b:wir	ZG?K
b:wird	KG.[
b:wish	W_S3
b:with	VPU@
b:withdraw	I@^I
b:withdrawal	d>G@
b:withhold	LU=V
b:within	R5RP
b:without	a)_N
b:witnes	AFGa
b:woche	aABC
b:wochen	^[;5
b:wohnung	>ZCO
b:won	=CGf
b:won't	AO.a
b:wordt	S6>Y
b:work	(X*c
b:worker	?PEZ
b:workshop	=BDb
b:worm	D@XQ
b:would	a>LI
b:writ	3Va8
b:write	/Mj>
b:written	FC?_
b:wrong	6<iL
b:wrote	7;@n
b:wurde	:9Aj
b:wurden	AGGb
b:x	;K=b
b:yard	E<Hf
b:year	HjG9
b:year's	>ES]
b:yearly	aH=C
b:yes	=<Ja
b:yet	?UQO
b:yo	=LAa
b:york	aLL@
b:you	DfHH
b:you'll	.[,l
b:you're	NXa7
b:your	3}E?
b:yourself	Z<X@
b:zahlbar	c+,I
b:zahlen	b>9K
b:zahlung	a39I
b:zahlungsziel	bBE>
b:zaterdag	AECd
b:zeitraum	K6Cb
b:zero	[ZH@
b:ziehen	f?A=
b:zinsen	=IFd
b:zone	;X5Y
b:zu	f6;B
b:zur	;6S_
b:zwei	gH=9
b:{x}	FU9W
b:£	n"#K
b:à	_VT1
b:échéance	OU5M
b:été	79=p
b:über	2PAa
b:überweisen	R62a
b:überweisung	Z76S
b:€	a*"T
b:₹	BIJa
bb:# #	,K4p
bb:# $	N:CW
bb:# %	OS)Q
bb:# :	Kj;>
bb:# a	aW4?
bb:# abc	=[CI
bb:# actual	HJLa
bb:# al	;E]I
bb:# am	9c]?
bb:# and	aBOG
bb:# are	P_E=
bb:# b	"aOH
bb:# back	??3j
bb:# before	a1TC
bb:# bill	*WIZ
bb:# bought	ABMc
bb:# by	u"?6
bb:# cad	AHMb
bb:# can	QbH7
bb:# cash	9KNg
bb:# charg	;HNe
bb:# check	=JMd
bb:# come	];LG
bb:# credit	:GLh
bb:# data	D:Jf
bb:# date	,(B~
bb:# dated	<GMe
bb:# days	YXK?
bb:# delinquent	cHM>
bb:# dob	EAMd
bb:# dollar	d8:I
bb:# drop	<FGf
bb:# du	CELc
bb:# due	W(PG
bb:# ends	CbJ?
bb:# eur	[=AK
bb:# euro	_5<L
bb:# expir	;dIB
bb:# fall	^UJ=
bb:# fecha	@FJd
bb:# first	9EMh
bb:# for	ZJ-L
bb:# from	k@?:
bb:# gb	BfG;
bb:# goes	O9HY
bb:# h	UO5N
bb:# has	h<=A
bb:# have	?PKY
bb:# hour	?KZS
bb:# hrs	<V[D
bb:# i	9IJf
bb:# if	S@7U
bb:# in	N4UQ
bb:# interest	>MOb
bb:# is	}JA&
bb:# issu	=TGW
bb:# issue	BCOd
bb:# ksh	d>I>
bb:# kwh	CBKa
bb:# l	L8C_
bb:# last	I?La
bb:# leav	cEL>
bb:# left	R=K[
bb:# month	=m6>
bb:# must	X;9R
bb:# nd	MD@X
bb:# need	aKIA
bb:# next	IbI>
bb:# no	[A@L
bb:# now	cHO=
bb:# of	PM0T
bb:# off	W7ES
bb:# on	aHQ?
bb:# open	=DIi
bb:# order	=ELg
bb:# out	aALC
bb:# p	F_?I
bb:# paid	8:Kk
bb:# payable	N>@V
bb:# period	J?Nc
bb:# pm	NS]?
bb:# pos	FGMa
bb:# post	BEId
bb:# pound	aICA
bb:# r	:XKP
bb:# rd	?HIc
bb:# receiv	1IHq
bb:# room	?HLc
bb:# s	R2VO
bb:# should	>CXX
bb:# so	WS;I
bb:# st	[;WC
bb:# taken	8LLg
bb:# th	I+7e
bb:# that	7KMi
bb:# this	?GMd
bb:# through	a8<L
bb:# till	;ALg
bb:# to	l"KB
bb:# total	>MLb
bb:# toward	=L]I
bb:# until	J<E^
bb:# up	eDI;
bb:# vom	C?If
bb:# was	K7C^
bb:# week	GQbC
bb:# went	?CNb
bb:# were	5LLh
bb:# which	H:>a
bb:# will	OC9W
bb:# wordt	fHM:
bb:# x	C=Gf
bb:# year	)W>V
bb:# your	<dLA
bb:# {x}	6e:N
bb:# €	a'"V
bb:$ #	h;"D
bb:% #	;BLi
bb:% $	;]OI
bb:% from	HCNa
bb:% off	O5F^
bb:. bis	<;aR
bb:. by	TFZ>
bb:. date	DAKb
bb:. on	U[G@
bb:. €	aNM?
bb:: #	@V<U
bb:: $	U@HM
bb:: clos	=aFC
bb:: date	<UJR
bb:: friday	=FCf
bb:: from	AaHB
bb:: in	X]G>
bb:: invoice	:KJg
bb:: it	@dI=
bb:: last	:HHg
bb:: must	IaS;
bb:: no	8A>i
bb:: on	AIJb
bb:: our	BHHa
bb:: saturday	=CXP
bb:: the	SF-T
bb:: thursday	DFCc
bb:: town	BKFa
bb:: you	aN2?
bb:: your	_UN6
bb:: {x}	Vq01
bb:: £	a;?E
bb:; pay	bLM>
bb:; the	VW6H
bb:a #	LO4U
bb:a c	[?GJ
bb:a card	^D>S
bb:a check	_;7K
bb:a cheque	jA7?
bb:a close	DaKB
bb:a copy	CT_>
bb:a free	I<Ge
bb:a friend	Ca@M
bb:a head	aBHG
bb:a m	=QFW
bb:a member	RcD<
bb:a new	FS=W
bb:a partir	B?Ad
bb:a payment	bIG?
bb:a photo	ABc>
bb:a review	CFb@
bb:a table	DJb@
bb:a ticket	BQ@X
bb:a year	AaJE
bb:a été	9:?n
bb:aais :	FADb
bb:ab #	=6Ii
bb:ab dem	??Gg
bb:ab {x}	X@LQ
bb:abc #	=[CI
bb:able to	MY=M
bb:abonará ante	>IGb
bb:about the	6FYW
bb:abrechnungszeitraum :	IBIc
bb:accept by	=^X<
bb:accept until	[?Z=
bb:acces to	IbD?
bb:account #	AELc
bb:account :	1;Gt
bb:account before	SX?H
bb:account by	JN&a
bb:account ending	?KOb
bb:account number	eFJ=
bb:account on	d'=E
bb:account to	^>DJ
bb:account was	BLOa
bb:account will	CW^:
bb:ach deposit	:NOf
bb:add it	aIJ@
bb:admitt :	HEKa
bb:af op	DaE?
bb:after #	BAHd
bb:after your	?DHa
bb:again from	@D=i
bb:again on	]3(S
bb:agm :	CMHa
bb:agreement come	IcL=
bb:agreement dated	B>Gi
bb:agreement for	FaK?
bb:agreement is	A?Hh
bb:agreement sign	CDKb
bb:agreement you	>XGQ
bb:all on	AEIa
bb:allow until	A?Fd
bb:along with	QI@U
bb:also bis	bCB?
bb:am on	CTaA
bb:am {x}	a6UE
bb:amount :	?JMc
bb:amount due	XD=L
bb:an end	5X:P
bb:and #	;=Fj
bb:and a	::Qf
bb:and confidential	D?Aa
bb:and coverage	MaF@
bb:and end	GaK?
bb:and ending	@fM:
bb:and file	DLAa
bb:and i	R@GQ
bb:and is	iIX1
bb:and it	P@C]
bb:and it's	MaD>
bb:and must	H@B]
bb:and now	>aCN
bb:and on	cRI9
bb:and pay	iA@9
bb:and reopen	EEIc
bb:and return	@GTR
bb:and runs	HcK>
bb:and send	6=n5
bb:and should	G;9f
bb:and the	Uc]0
bb:and two	<?T^
bb:and we'll	OB]<
bb:and will	.P@g
bb:and you	T>AU
bb:and your	P:VV
bb:and £	bNN=
bb:annual meet	<F:i
bb:any day	M<=a
bb:any time	X9SO
bb:anyth not	QW?I
bb:appeal by	?HQV
bb:appear on	:EFh
bb:appli from	H<Me
bb:appli until	?bCE
bb:apply by	AECa
bb:apply to	BCFa
bb:apr #	ABFb
bb:aprè le	=eC<
bb:apt #	JCNa
bb:are #	aCHF
bb:are due	P9YL
bb:are in	FK=]
bb:are on	6P^H
bb:are open	C?[M
bb:are over	TaK>
bb:are up	KlE4
bb:arrear by	aJE<
bb:arriv by	P?HW
bb:arriv on	:AIi
bb:arrive by	O0KY
bb:arrive à	=d@@
bb:as a	IgU3
bb:as at	7:Gl
bb:as far	AeD;
bb:as of	)3A~
bb:as on	C@Kf
bb:as you	;WGT
bb:ask for	U>a=
bb:asked for	N78Z
bb:asked you	=MMc
bb:at #	SjU.
bb:at :	GFEb
bb:at any	W<a@
bb:at close	@YKN
bb:at its	@KLa
bb:at midnight	MaA@
bb:at noon	YJ9N
bb:at our	9WOR
bb:at the	dAU>
bb:at your	CCEa
bb:auction on	CGIa
bb:automatic top	T@LS
bb:automatically on	T;KY
bb:available from	K@Kb
bb:available through	YYL>
bb:available until	C@Ga
bb:avez jusqu'au	TBW<
bb:avise ante	@Da?
bb:away from	<FKe
bb:b #	KJc<
bb:b .	;aAC
bb:b exp	EhI8
bb:baby is	<D7h
bb:back :	?HXS
bb:back at	8VWH
bb:back by	A.YT
bb:back for	H^;I
bb:back the	@8fC
bb:back to	;?aR
bb:back up	AIFa
bb:back with	@EYS
bb:balance as	?GNd
bb:balance at	7DIg
bb:balance due	cIC<
bb:balance is	bJN?
bb:balance on	+AJw
bb:balance transfer	EcN>
bb:bank account	J[=Q
bb:bank it	gLF9
bb:bank on	i8B>
bb:bank transfer	F@@a
bb:bank will	kBL6
bb:bank within	=MaW
bb:be able	MY=M
bb:be at	AN9_
bb:be back	G8Ja
bb:be bill	fCO<
bb:be charg	m+B>
bb:be clear	eC@>
bb:be clos	9HI_
bb:be collect	N?<a
bb:be credit	A8Cg
bb:be debit	_?JD
bb:be deliver	@FZN
bb:be drawn	aDNB
bb:be exercis	EBHa
bb:be for	H@Ob
bb:be given	fJA;
bb:be grateful	cIF>
bb:be hand	A?]W
bb:be held	>FaO
bb:be honour	^LD@
bb:be in	YK"U
bb:be includ	:EMg
bb:be lodg	S8a;
bb:be made	J;MY
bb:be mail	;A@i
bb:be no	GGIa
bb:be off	8W>a
bb:be on	6BhK
bb:be out	8[9U
bb:be paid	h")I
bb:be post	?>Gf
bb:be postmark	aHD@
bb:be ready	@@ZP
bb:be receiv	fAO5
bb:be refund	AHKa
bb:be releas	?HMb
bb:be renew	:aFH
bb:be replac	@aBF
bb:be sent	C=WY
bb:be settl	g?==
bb:be shut	?<Lg
bb:be sold	AEEa
bb:be spent	;c@C
bb:be submitt	K?b;
bb:be taken	a=OJ
bb:be there	JD?^
bb:be used	0d:L
bb:be with	B)Nc
bb:bedrag staat	<IJb
bb:bedrag uiterlijk	aHE?
bb:bedrag vóór	aGAA
bb:been due	?AHh
bb:been on	F?Df
bb:been receiv	eLF9
bb:before #	aHX>
bb:before christma	?FHa
bb:before i	aGI?
bb:before it	@@Bg
bb:before the	o0'>
bb:before then	aJF@
bb:before we	a<OF
bb:before you	o775
bb:befristet bis	?U<R
bb:began on	B7Fk
bb:begin on	5L@f
bb:beginn balance	@MOa
bb:below by	YKU=
bb:betalen vóór	_C@E
bb:between #	CDHc
bb:between {x}	=?Dh
bb:bill cycle	@HMa
bb:bill date	JO?W
bb:bill due	<JGa
bb:bill for	DBLd
bb:bill is	;BJe
bb:bill period	1@Hl
bb:bill to	k;H7
bb:birth :	E?Kg
bb:birth date	D?Hd
bb:bis :	aJ7K
bb:bis spätesten	NV=R
bb:bitte bis	Q4g1
bb:bitte zahlen	cE?E
bb:bitte überweisen	bHB@
bb:bitten um	Q@a=
bb:blood test	DCaB
bb:book #	D>Hf
bb:book :	@<@i
bb:book a	G?=c
bb:book before	2A8p
bb:book by	,]:_
bb:book for	35aZ
bb:book in	D?h=
bb:book on	i<<:
bb:book with	CY>Y
bb:box #	6R;[
bb:box is	DcJ=
bb:branch by	TKV@
bb:bring it	6EZY
bb:bring this	M?<c
bb:brought forward	DJHa
bb:buchen wir	aIN>
bb:but only	=bU<
bb:by #	RTh*
bb:by :	g2FC
bb:by bank	ECAa
bb:by card	=?Hd
bb:by close	_<CH
bb:by fri	aIDA
bb:by half	aKH@
bb:by monday	Sc9:
bb:by paying	hEB7
bb:by phone	cLB>
bb:by sat	eMC=
bb:by saturday	aHK?
bb:by sunday	bMI@
bb:by the	[H=M
bb:by us	<J<a
bb:by wednesday	[TK=
bb:by you	v64-
bb:by your	;IKf
bb:by {x}	J,P[
bb:c #	RU7K
bb:cad account	AHMb
bb:caduca el	3c>E
bb:call for	ZX=B
bb:call us	?Ue8
bb:can ask	EDaA
bb:can be	@SHV
bb:can do	8:Ra
bb:can hold	a==N
bb:can only	;SWN
bb:can u	cMF=
bb:can vote	@HEb
bb:can you	XYL0
bb:can't be	9k<8
bb:canada by	BaA@
bb:cancel by	BWU<
bb:cancell on	HCKa
bb:card #	S6Ja
bb:card :	:bGD
bb:card again	_>GG
bb:card by	C)Kd
bb:card expir	?UEO
bb:card in	>FK_
bb:card on	a.AJ
bb:card says	=ZFJ
bb:card valid	IfH<
bb:card will	cMN8
bb:card you	6Q[L
bb:carte de	=Z:O
bb:cash on	>ILb
bb:cash or	cGH>
bb:cashier :	JGDc
bb:ceas to	GbI?
bb:cease on	?ZIJ
bb:cease to	:q@/
bb:certificate laps	JdE<
bb:certificate valid	IfI9
bb:cette somme	XB@N
bb:chang to	A;Dh
bb:change on	EJAa
bb:charg due	eON;
bb:charg from	DGNa
bb:charg on	]>JG
bb:charg to	T7KP
bb:charge for	<<Ij
bb:charge {x}	??Ne
bb:check #	bLO?
bb:check $	=INe
bb:check by	j@@6
bb:check date	>CLg
bb:check for	=BCf
bb:check in	I?Ce
bb:check on	c@G@
bb:check out	7QAW
bb:check up	;<aU
bb:check will	>EIc
bb:chk #	FGEc
bb:choir is	@QEY
bb:choose a	D>ZP
bb:christma :	AFGa
bb:christma do	<LHe
bb:claim #	HCJa
bb:claim for	@LXL
bb:claim of	AIKa
bb:clas #	<eD>
bb:clear by	t854
bb:clear fund	aGIC
bb:clear it	UHW?
bb:clear on	=FGg
bb:clear the	XHZ7
bb:clerk by	]K<U
bb:clos :	:?Bp
bb:clos for	I76f
bb:clos from	E@Jg
bb:clos its	aAFB
bb:clos on	;_NI
bb:clos to	T:?a
bb:close of	YT<F
bb:close on	AXc;
bb:coach leav	=HFe
bb:collect :	DGEd
bb:collect from	D@Cc
bb:collect it	6F^^
bb:collect on	aBFE
bb:collect the	cIX:
bb:collect this	bKH<
bb:collection plann	>KJb
bb:come and	<SQZ
bb:come by	aB1Y
bb:come down	R:IX
bb:come for	O@KW
bb:come off	Si:9
bb:come on	+7Ra
bb:come to	6^PG
bb:commenc on	=HL_
bb:commenc {x}	GcO=
bb:commence on	;EJd
bb:complet by	<b@I
bb:compte le	ZD@I
bb:concert is	@IIa
bb:conclud on	9gC>
bb:confidentiality agreement	HDKa
bb:constaté le	@JHd
bb:contract is	AdG?
bb:contract with	C@Ha
bb:cough up	bIL?
bb:could be	dD@@
bb:could i	aMIA
bb:could you	c@<I
bb:county on	AIHa
bb:coupon expir	C>Ia
bb:court at	[@EN
bb:court fee	FK<a
bb:court on	;;^M
bb:cover ends	KdI;
bb:cover start	K<Ke
bb:cover to	FbG?
bb:cover will	LcM=
bb:cover you	@IFZ
bb:coverage information	MaF@
bb:credit card	T=IT
bb:credit on	;CLh
bb:credit to	J<?^
bb:crown court	D<WT
bb:cs #	AEJg
bb:current charg	aON?
bb:current month	?CMg
bb:current until	JdI=
bb:cut off	d<D@
bb:d #	9]AF
bb:d o	A8Fi
bb:d'ici au	aCH@
bb:dagteken :	@AFd
bb:daily until	H==d
bb:das geld	T;GR
bb:das guthaben	?JLa
bb:date and	GIIa
bb:date by	eEH<
bb:date de	=9Ej
bb:date description	:FKg
bb:date due	v1T#
bb:date for	pSA,
bb:date is	6KCa
bb:date limite	g<F9
bb:date mail	CAKc
bb:date of	/MDb
bb:date on	AeL>
bb:date prepar	IALa
bb:date s	6^FG
bb:date term	CGNa
bb:date time	DHJa
bb:date transaction	=IKb
bb:date {x}	cYK8
bb:dated :	99Ao
bb:dated as	E@Ig
bb:datum :	A=Dh
bb:day :	(P1c
bb:day after	X=IU
bb:day at	ACCd
bb:day before	c=<H
bb:day for	cIW8
bb:day is	K_:F
bb:day of	8a8J
bb:day on	<<YZ
bb:day to	_CZ:
bb:day with	>P<[
bb:day you	=ZGN
bb:days :	aAHA
bb:days and	<[TN
bb:days before	S?ET
bb:days by	?MLa
bb:days of	UK4Q
bb:days so	R9?[
bb:dc #	aMIA
bb:de #	aG6H
bb:de $	cBM>
bb:de emisión	?BDc
bb:de la	JT5R
bb:de nacimiento	EFHa
bb:de nous	KRX=
bb:de pago	aAEC
bb:de paiement	aCJB
bb:de validité	?bB?
bb:deal on	?CKa
bb:dear sir	F@Ka
bb:debit on	a=DG
bb:debit order	fGK:
bb:deduct from	lEN4
bb:del {x}	K@[J
bb:delinquent after	g7F=
bb:delinquent if	cGH=
bb:deliver on	ACbE
bb:delivery on	C@Fd
bb:deposit back	>LFc
bb:deposit date	<INd
bb:deposit on	AHNa
bb:deposit £	aMN@
bb:der betrag	a?AC
bb:der rechnungsbetrag	>GGb
bb:detail about	MaF@
bb:detail by	>XY=
bb:dies on	Md?<
bb:direct debit	K0H[
bb:direct deposit	=NMc
bb:disappear on	:^Y?
bb:discharg by	aDD=
bb:discharge date	@BJc
bb:disregard the	BLKa
bb:do it	>A]S
bb:do not	>?X]
bb:do on	bBD@
bb:do so	YaQ1
bb:dob :	B;Ch
bb:doc no	>GNf
bb:done :	Y>ES
bb:done by	>=]T
bb:done on	7f@B
bb:door #	?DHa
bb:door is	C;Je
bb:door on	CBLa
bb:dose #	=BZS
bb:down for	a:LJ
bb:down on	5UFU
bb:draw is	@JIa
bb:draw of	CJMa
bb:drop in	FK>d
bb:drop off	FZ?R
bb:du #	>BId
bb:du {x}	JT@Q
bb:due #	dKM;
bb:due :	WY[6
bb:due after	bEK@
bb:due around	AC>d
bb:due at	]B?M
bb:due back	3@i<
bb:due before	Aa/S
bb:due date	s"78
bb:due dt	cHC>
bb:due in	B<L^
bb:due no	G[>Q
bb:due on	T"TS
bb:due the	fKG;
bb:due to	"W?o
bb:e #	ACJe
bb:e .	^N?C
bb:e f	V@ET
bb:e mail	9RVT
bb:each month	CBNa
bb:early bird	BBIa
bb:early on	?CMd
bb:effect from	;VER
bb:effect on	>ZGM
bb:effective :	J>Kh
bb:effective date	R<HW
bb:effective from	J>Nc
bb:effective {x}	KqK.
bb:einlösbar bis	=_@I
bb:el importe	YE?O
bb:emisión :	BEGb
bb:en la	J>WN
bb:en su	]@FF
bb:en vigor	?L?[
bb:end :	9PGV
bb:end date	1nD5
bb:end of	hb7+
bb:end on	@[:K
bb:ended on	<5@l
bb:endet am	8V;S
bb:endet somit	@dG<
bb:ending at	GcN>
bb:ends :	CY@I
bb:ends on	%b+L
bb:entre le	;AVT
bb:entro il	YO]0
bb:envelope by	aJR@
bb:erfolgt bis	@IHa
bb:erlischt am	AeE:
bb:estimat delivery	EACa
bb:et le	O@UN
bb:exam is	9D?f
bb:example is	JbK=
bb:exchange rate	A;Fe
bb:exigible le	]@HF
bb:exp .	:TBP
bb:expect to	067r
bb:expir #	?aJG
bb:expir :	Ua?=
bb:expir at	?^MF
bb:expir end	JaOA
bb:expir on	"i1D
bb:expiration :	Ak?6
bb:expiration date	7dC?
bb:expire on	0X_A
bb:expiry :	;S?Q
bb:expiry date	4zB'
bb:expiry of	FcM=
bb:extraction on	DEKa
bb:eye test	I@YQ
bb:facture n	CELc
bb:factuur #	DFLa
bb:faire parvenir	aGBC
bb:fait à	A<=e
bb:fall away	:]LM
bb:fall due	kK67
bb:fall on	]3@J
bb:far as	AeD;
bb:february and	@aIH
bb:fecha de	H>RV
bb:fecha límite	eFH:
bb:fee due	9F?g
bb:fee for	CDFb
bb:fee letter	<KNc
bb:fee must	cIC=
bb:fee period	?FLa
bb:fell due	B??b
bb:file form	UH@N
bb:fill in	BHc>
bb:fill on	>LOa
bb:fin le	:Y:N
bb:final balance	aIF>
bb:final bill	=KH_
bb:final date	fGK:
bb:final day	HR=S
bb:finanzreport nr	CCKa
bb:findet am	BFDb
bb:finish by	>3=m
bb:finish on	>h5A
bb:first collection	cKM<
bb:first day	M2SZ
bb:first match	?I?g
bb:first of	aCHE
bb:first one	aJDD
bb:first payment	DBDa
bb:first register	@EFb
bb:fixed for	EBGd
bb:fixed until	@SJP
bb:flat #	=MF^
bb:flower rota	EKa?
bb:flu clinic	ILd<
bb:fly home	D<aO
bb:fly on	><Bf
bb:follow by	?B=d
bb:for #	<VTM
bb:for $	BEKd
bb:for :	8Uc=
bb:for an	>HUY
bb:for another	=LFa
bb:for anyone	>FAd
bb:for beginner	JBBa
bb:for by	HD?]
bb:for collection	@THU
bb:for delivery	<CAc
bb:for detail	MaF@
bb:for four	EEDa
bb:for free	@aV;
bb:for it	c1.L
bb:for new	A7Hh
bb:for one	@PIU
bb:for our	=YDW
bb:for payment	m<@5
bb:for renewal	=^BH
bb:for service	E?Ic
bb:for stay	CAIb
bb:for the	[3<Y
bb:for two	=^JF
bb:for until	AW:R
bb:for you	B^i6
bb:for {x}	R6VU
bb:forget about	:JEe
bb:form #	QD<U
bb:form back	CKc=
bb:form by	M>UM
bb:form of	?IIe
bb:form to	?FYO
bb:forward #	CJHa
bb:forward to	MEaC
bb:found on	aIE?
bb:four week	S<TN
bb:free delivery	H=Ld
bb:free entry	<SFS
bb:free for	D?Ad
bb:free until	Z<TP
bb:from #	*"aa
bb:from :	D9Kk
bb:from last	@R[F
bb:from monday	;FHg
bb:from sunday	;KKe
bb:from the	>G[W
bb:from us	LQ8T
bb:from you	y7Q)
bb:from your	|B5,
bb:from {x}	7hG>
bb:fuel payment	=HGc
bb:full amount	eHH;
bb:full by	cDCB
bb:full payment	bKL>
bb:fund by	X>8T
bb:further to	=@Ff
bb:fällig :	9ZV=
bb:fällig am	[+WB
bb:für die	3SSR
bb:g #	>XJM
bb:garden waste	=?Ce
bb:gas used	G?Nc
bb:gate on	@AEe
bb:gave on	FDIc
bb:geb .	D@Fc
bb:geboren am	C@Fb
bb:geldig tot	<X?M
bb:get it	V5OR
bb:get your	C>]M
bb:get £	dKD>
bb:gibt es	A>@e
bb:gift card	A@Jb
bb:gilt bis	>J>^
bb:give it	N?WT
bb:give you	_I8I
bb:given :	HBFb
bb:go back	:<=m
bb:go on	OR>O
bb:go out	PO?Q
bb:go to	S8MT
bb:go up	;FKg
bb:goes back	:BCi
bb:goes on	8M>_
bb:goes out	a1IH
bb:goes up	4FGg
bb:good after	>aGC
bb:good for	:dDC
bb:good through	9VBO
bb:good till	@PGU
bb:good to	?QCU
bb:good until	+S6W
bb:good up	<YEM
bb:goodbye on	>[FM
bb:got your	1BEo
bb:grace period	cEE:
bb:grant for	KaM?
bb:grant to	X[L>
bb:guarantee on	=kF8
bb:gültig ab	E4Hj
bb:gültig bis	7Z4P
bb:h #	Q>CY
bb:had been	G=Kd
bb:had the	=FLe
bb:had your	O<?]
bb:half $	iMK8
bb:half price	7?Df
bb:half term	Q==Z
bb:half year	[?FH
bb:hall for	?JGd
bb:hall on	>EXT
bb:hand by	XTR@
bb:hand in	GZ_;
bb:hand it	DD?c
bb:hand out	M=D_
bb:hand over	U:>Z
bb:hand the	aEP;
bb:has been	Z3RU
bb:has promis	;ICe
bb:has to	_SI?
bb:has until	.2Ub
bb:have a	KVX@
bb:have been	@TGW
bb:have effect	FdG<
bb:have left	<g;<
bb:have paid	ADJb
bb:have the	@JH]
bb:have until	pI30
bb:have your	gVV&
bb:haven't had	UD>[
bb:health form	AGc<
bb:health plan	>QWV
bb:hear from	Q9TQ
bb:heard from	?aGJ
bb:held at	<EIe
bb:held on	<EFg
bb:held until	b=GB
bb:here by	n=83
bb:het bedrag	e<9A
bb:hire :	V?HS
bb:hire of	BaIA
bb:hire £	dMM;
bb:hold for	>cGD
bb:hold good	<?Ed
bb:hold on	EU?U
bb:hold until	8Y9T
bb:hold with	GaJ@
bb:holder's signature	EaE>
bb:home on	Z6WF
bb:hope to	QC:Y
bb:i do	eEG;
bb:i e	cVD6
bb:i have	cIBF
bb:i will	S=JS
bb:i'd like	]GP@
bb:if it	X3CU
bb:if it's	aGI@
bb:if the	YQR@
bb:if this	aRO4
bb:if we	V[V7
bb:if you	3>=r
bb:if you'd	WE]:
bb:if your	=BK]
bb:if £	T@CT
bb:ignore the	8GFg
bb:ihre kündigung	<^AL
bb:ihre zahlung	W=AR
bb:in #	Za;:
bb:in a	[@:R
bb:in advance	hFF9
bb:in and	XDU@
bb:in any	=AMb
bb:in before	ZGY?
bb:in by	h"R:
bb:in for	T<3_
bb:in force	4^2K
bb:in from	FGc>
bb:in full	X6:U
bb:in my	IaU?
bb:in on	K..e
bb:in one	f?C<
bb:in order	DaAB
bb:in our	dA<D
bb:in the	K7bL
bb:in this	?CEa
bb:in three	;FOg
bb:in use	J@Ea
bb:in writ	3Ya.
bb:in your	"PQh
bb:information as	F@Mc
bb:information section	MaF@
bb:inspection :	KBLa
bb:inspection due	CaK:
bb:inspection on	E@Fd
bb:inspection sticker	LaM?
bb:installment $	aFLB
bb:instalment #	aEDB
bb:instead of	K9Ha
bb:insurance :	BbEA
bb:insurance you	DaKA
bb:insurer must	<??g
bb:interest certificate	K>Lb
bb:interest free	BgJ9
bb:interest on	;QLa
bb:interest paid	ABMc
bb:interest rate	<QLV
bb:into the	Q:BX
bb:into your	(ACx
bb:inv #	<HLe
bb:invoice #	9GAk
bb:invoice date	M6DZ
bb:is accept	Bb?A
bb:is asked	lCH3
bb:is at	?E]K
bb:is available	a[L;
bb:is being	8OC[
bb:is book	5>Qb
bb:is by	M4bA
bb:is clear	eDF;
bb:is clos	.34s
bb:is dated	<_IJ
bb:is effective	<BIg
bb:is expect	M@LY
bb:is expir	DfO;
bb:is free	>>Cf
bb:is going	@OLX
bb:is good	2c;E
bb:is grant	?aIC
bb:is held	_>BH
bb:is in	HL/]
bb:is left	aTI9
bb:is made	U:FW
bb:is need	U3WS
bb:is no	>QFT
bb:is not	=KA^
bb:is now	]6VG
bb:is on	6%Wi
bb:is only	?X?L
bb:is op	99]U
bb:is over	<]7M
bb:is owed	dHI=
bb:is paid	hTB5
bb:is payable	]9AI
bb:is register	IcG<
bb:is requir	D=Fa
bb:is shut	?9Bi
bb:is spent	[WI:
bb:is terminat	HcL=
bb:is the	<ZJR
bb:is to	s?.5
bb:is until	UaE9
bb:is up	1p39
bb:is valid	2T<T
bb:is want	bFK@
bb:is with	PN=U
bb:is your	He;A
bb:issu :	?TFS
bb:issu by	@T?X
bb:issu on	E5Jl
bb:issue :	:OJW
bb:issue date	*LCb
bb:ist am	Y14V
bb:ist bis	8YX@
bb:ist fällig	[Y<>
bb:it :	YaK<
bb:it arriv	aEI?
bb:it by	Q6MT
bb:it can	;f>C
bb:it could	dD@@
bb:it ends	HaM?
bb:it finish	G<Ld
bb:it from	M;<a
bb:it is	_ZO2
bb:it isn't	R>QO
bb:it must	X@CP
bb:it no	V?V@
bb:it off	aUU3
bb:it on	Q<IV
bb:it out	I?WU
bb:it reach	dJAA
bb:it runs	DaNA
bb:it should	Q@>Z
bb:it stop	9VKQ
bb:it until	P;cD
bb:it up	eG?<
bb:it was	;M@f
bb:it will	2J;d
bb:it'll be	<7Sb
bb:it's due	La?F
bb:it's good	CAKa
bb:its door	>AKf
bb:its end	GaLA
bb:its natural	FaDB
bb:its term	DbN?
bb:its way	BHLa
bb:k #	G=Me
bb:keep it	KZZ5
bb:keep the	ZQ=K
bb:keep your	cAA>
bb:keys on	IbE=
bb:kindly pay	dKJ=
bb:kl #	FBFd
bb:know by	0Wd9
bb:ksh #	a;:F
bb:kwh on	DBLa
bb:können sie	:aV;
bb:kündigung vom	J<Jd
bb:l #	H@Me
bb:la devolución	;F>g
bb:laps on	0]9M
bb:lapse on	>WFM
bb:las clas	F<Ec
bb:last date	lND1
bb:last day	JdR;
bb:last done	ABEc
bb:last instalment	;BHh
bb:last one	U>KP
bb:last pay	>KMc
bb:last payment	/FJq
bb:last servic	D=Hd
bb:last test	G>Mb
bb:last until	8e<D
bb:last updat	C@La
bb:last used	EAJb
bb:last year	VIX?
bb:latest by	PHa7
bb:le {x}	PaX=
bb:lease term	;MLY
bb:least #	;X@_
bb:leav the	5SCb
bb:leav us	8<?j
bb:leav your	v<F)
bb:leave begin	HCJa
bb:leave canada	L_A=
bb:leave it	eDC;
bb:leave to	@[HP
bb:leave your	a>HB
bb:left the	=c>D
bb:left your	<CNf
bb:let me	@>f?
bb:let the	F@aB
bb:let us	NaI5
bb:let you	9V9[
bb:letter of	6@Hi
bb:letzte frist	aEF?
bb:level #	EABh
bb:licence for	;NIX
bb:licence to	FdH;
bb:lieu le	==SV
bb:limite de	aUE@
bb:list for	<;WV
bb:lodg at	XV<;
bb:lodg by	M@b9
bb:long as	aJEA
bb:longer be	?WGO
bb:look at	0=Za
bb:look for	KE=_
bb:look forward	MEaC
bb:look out	I==^
bb:loopt af	DaE?
bb:loopt tot	DU=R
bb:lot #	>CKg
bb:lovely you're	HGc=
bb:lump :	BGOa
bb:läuft am	=ZAI
bb:made on	I9?_
bb:mail by	9>Pb
bb:make payment	cLE?
bb:make your	E>V[
bb:match on	ALMa
bb:maternity pay	=DLe
bb:matur on	8V?R
bb:maturity date	3dFC
bb:may we	aLD@
bb:me before	[H@K
bb:me by	gJG:
bb:me know	AAaJ
bb:me on	?GDc
bb:me your	PD^9
bb:meet :	AJ?g
bb:merci de	LDa=
bb:met by	P@FZ
bb:meter read	>B:i
bb:midnight of	JcM=
bb:midnight on	M]:C
bb:minimum term	=hK8
bb:minut of	=BDd
bb:mise en	AADd
bb:mit der	R=]H
bb:monday {x}	CLIb
bb:money by	d79G
bb:money in	hHA6
bb:money on	aCCC
bb:money should	:[<S
bb:month :	4UJY
bb:month and	FdM=
bb:month commenc	7ZLM
bb:month end	]9GN
bb:month so	<^HP
bb:month start	cHK<
bb:month to	?DJa
bb:month until	<>Fh
bb:month will	>KOb
bb:move in	VF@Q
bb:move to	S>7_
bb:moved out	GCHa
bb:muss bis	aVH?
bb:must arrive	QBb9
bb:must be	^ZW(
bb:must come	SPa>
bb:must decide	>D?c
bb:must end	=<Cd
bb:must go	@@S^
bb:must have	ObM-
bb:must leave	BaA@
bb:must reach	T4XC
bb:must receive	aJGB
bb:must tell	DbFG
bb:my account	Va?<
bb:n #	8UBT
bb:name :	9;Cm
bb:name for	IFa?
bb:name on	ZFY@
bb:national insurance	EBKa
bb:nd half	fNK:
bb:nd installment	ALNa
bb:nd payment	cOO=
bb:need before	CY7T
bb:need by	CXa/
bb:need it	dG??
bb:need not	5>El
bb:need the	a[F3
bb:need to	>SWP
bb:net pay	AMOa
bb:new card	@?Ce
bb:new lease	G>Mb
bb:new policy	NaOA
bb:new price	V[C9
bb:new rate	<>Mj
bb:new tariff	GALa
bb:new year	F<aH
bb:next :	]:ZA
bb:next bill	IU<P
bb:next check	3^7W
bb:next clean	@FCb
bb:next draw	GIEa
bb:next due	8>]T
bb:next inspection	6_RE
bb:next meet	3@UX
bb:next meter	CHCa
bb:next read	KECa
bb:next schedul	<BCh
bb:next service	=R[D
bb:next statement	=FEd
bb:next test	Ag;8
bb:nicht bis	Q_>@
bb:night of	??Df
bb:no .	5I<g
bb:no :	:;Er
bb:no good	?VYH
bb:no lesson	BIHa
bb:no longer	;fD=
bb:no payment	:AJf
bb:noch bis	.XEQ
bb:nominat account	?JLb
bb:nomination for	>Be<
bb:noon on	ZS[5
bb:not after	dDK2
bb:not be	7]6X
bb:not have	L?D^
bb:not paid	t?E,
bb:not taken	?b>B
bb:noth is	9<Ch
bb:noth to	9HKg
bb:notic that	JaJ?
bb:notice :	D:ZY
bb:notice date	>6Jk
bb:notice of	EBJa
bb:notice on	CaIC
bb:notice to	>[@X
bb:nr .	;ZEL
bb:number #	ZR@F
bb:number :	)9Cx
bb:number on	IF?a
bb:nur noch	>S>U
bb:ny #	aLL@
bb:o #	BCKd
bb:o b	C9Gh
bb:of #	e;;H
bb:of account	ACKc
bb:of assessment	DDJa
bb:of birth	@7Gj
bb:of charge	;8Y]
bb:of contract	GcJ=
bb:of date	BiM8
bb:of examination	FDKa
bb:of expiry	5xC)
bb:of grace	jAA1
bb:of issue	T9CZ
bb:of it	WRT>
bb:of membership	?JC[
bb:of one	ACNb
bb:of our	<=ZW
bb:of registration	B>Mf
bb:of rs	Y@HK
bb:of service	?RHS
bb:of ten	>KMb
bb:of the	;XUO
bb:of this	QV=J
bb:of travel	AaJB
bb:of which	DbM?
bb:of work	G8Lg
bb:of your	[QV<
bb:of {x}	ON?Q
bb:of £	B=Db
bb:off a	C@Jb
bb:off for	Z@GN
bb:off from	D<Lf
bb:off in	@XCO
bb:off on	Hk09
bb:off the	,cUF
bb:off to	K??a
bb:off your	jGD:
bb:offer ends	K@J^
bb:offer of	I@Lb
bb:office by	MTe1
bb:office clos	Z?7N
bb:office is	X8=[
bb:office not	XEW@
bb:office of	@G?_
bb:office on	3JGm
bb:office until	aZ=;
bb:officer by	FJa?
bb:ohne abzug	aCE@
bb:on #	@HHe
bb:on :	/C)s
bb:on account	bNN>
bb:on friday	aS<?
bb:on from	CBLc
bb:on it	ZQ;L
bb:on monday	P4RQ
bb:on new	@BJc
bb:on order	GKDa
bb:on our	QV<K
bb:on sale	B>Fe
bb:on sat	S?a?
bb:on saturday	IGg=
bb:on sunday	]@Z<
bb:on this	4b?G
bb:on thur	9FDk
bb:on thursday	C8iB
bb:on till	?S=V
bb:on to	9YSG
bb:on tuesday	M8XQ
bb:on wednesday	K9hC
bb:on your	ClI?
bb:on {x}	J2Qb
bb:once more	ESa=
bb:one go	e>B>
bb:one in	@]CM
bb:one on	V?FQ
bb:one year	;NDY
bb:online before	ZHV<
bb:online by	[=NF
bb:online from	BJDb
bb:only if	UWW8
bb:only until	Ad@@
bb:op on	BHKa
bb:op zaterdag	AECd
bb:open again	HKDa
bb:open balance	5GJk
bb:open date	HHKa
bb:open for	9L?]
bb:open from	H:aM
bb:open late	>HHb
bb:open on	0:7s
bb:open the	BeI;
bb:open until	S=ZK
bb:open {x}	>AaM
bb:or about	;B@k
bb:or after	75Gn
bb:or before	aPN6
bb:or by	aF;O
bb:or on	VZJ?
bb:or this	DLAa
bb:or transfer	eHE=
bb:order :	?WKV
bb:order before	<>Ag
bb:order by	2QHc
bb:order plac	?@Oa
bb:order until	Ca@G
bb:order your	DEEa
bb:other driver's	RC@Z
bb:other half	cMG>
bb:other party	?GXR
bb:our account	jIG6
bb:our client	bEG?
bb:our showroom	JALa
bb:out :	DgB:
bb:out at	6PHc
bb:out by	:KXW
bb:out for	N6:a
bb:out in	@HYV
bb:out of	QMe;
bb:out on	PZ(I
bb:out to	;OB_
bb:out {x}	R;I[
bb:over #	:WCZ
bb:over at	<ZHR
bb:over on	)[8T
bb:owes you	8?@h
bb:p #	;FaU
bb:paga hasta	aBFA
bb:page #	%:Ou
bb:paid $	:NOf
bb:paid at	eED=
bb:paid by	X",W
bb:paid on	S.@V
bb:paid out	8;Im
bb:paid the	8CKh
bb:paid to	>RAU
bb:paid until	eHK9
bb:paid up	Sn?,
bb:paid with	4BHm
bb:paid within	gEE;
bb:paid you	M@DW
bb:paid £	BFOa
bb:paid €	@MOa
bb:para el	7BEk
bb:parent even	8>5n
bb:part #	H>F_
bb:parte il	@GJa
bb:partir del	B?Ad
bb:pass is	GdK;
bb:passport expir	GB@a
bb:patient :	ABIc
bb:pay #	aEHA
bb:pay and	cKI?
bb:pay at	cJA>
bb:pay before	Y79L
bb:pay by	z3'2
bb:pay date	0BMq
bb:pay for	U[?F
bb:pay increase	>KMc
bb:pay it	NF?Y
bb:pay noth	:GLf
bb:pay online	lF?4
bb:pay out	:FLg
bb:pay period	69Lq
bb:pay the	]5.M
bb:pay until	<ZJO
bb:pay up	cBK=
bb:pay within	eMM<
bb:pay without	dFI<
bb:pay you	'DBx
bb:pay your	[>@L
bb:pay £	dKM<
bb:payable by	W=8Q
bb:payable on	d6?A
bb:payable to	&;<x
bb:paying the	a?<I
bb:payment :	b@C@
bb:payment and	MaF@
bb:payment by	kA7:
bb:payment date	=EMf
bb:payment due	Q?1U
bb:payment is	G8Ac
bb:payment must	kG;9
bb:payment of	E@=a
bb:payment on	O<HU
bb:payment plan	S=EQ
bb:payment receiv	)JKp
bb:payment to	AD@c
bb:pays the	:CGe
bb:penalty by	aME?
bb:pencill in	FKAc
bb:period :	/R=Y
bb:period beginn	F>Jd
bb:period end	B?Od
bb:period ending	CDFc
bb:period from	KbM@
bb:period is	GaMB
bb:period {x}	1^DI
bb:periodo :	=>Dn
bb:permanent resident	J@Ka
bb:permit for	GaHD
bb:photo of	?@f;
bb:photograph at	BDd?
bb:pick up	H/Z[
bb:plac on	CGAf
bb:place on	6BGm
bb:plan ends	IcJ=
bb:plan for	Ec]:
bb:plann for	V:2U
bb:please do	dC=G
bb:please let	NHX@
bb:please pay	tD:.
bb:please remit	dED?
bb:please sign	?GVQ
bb:please tell	AGaB
bb:please transfer	aDBA
bb:policy effective	D,Lv
bb:policy inception	C@Da
bb:policy is	HaL?
bb:policy number	O?Nb
bb:policy period	;p@3
bb:poll day	EDAd
bb:pos :	FGMa
bb:post by	Q@>X
bb:post dated	eKM;
bb:post on	GEHa
bb:post the	UI<Z
bb:post to	CEDa
bb:postmark by	fIA;
bb:pour le	X8[:
bb:premis on	=dBB
bb:premium of	fEL;
bb:prend fin	?[?J
bb:prepar :	FCHa
bb:previou balance	<OOd
bb:pric valid	L?La
bb:price for	F?La
bb:price good	F?Nb
bb:price held	>FLc
bb:price is	eHC?
bb:price until	:QF[
bb:print :	HC@c
bb:print date	ADHd
bb:prior read	aON?
bb:prior to	CFKa
bb:prochain relevé	<B@e
bb:promis to	<CDd
bb:promoción válida	DDIa
bb:proof of	;>j:
bb:protect you	GaKA
bb:prélevé le	dFJ<
bb:purchase date	@ALc
bb:put it	WG@S
bb:période du	C>Ka
bb:r #	a#.Q
bb:rabi #	>7aF
bb:ran out	E=Kc
bb:rate #	aHJB
bb:rate of	?QKW
bb:rate on	=eK>
bb:rate shown	B>Ic
bb:re :	=DGg
bb:reach the	MO_?
bb:reach us	i0R2
bb:reach you	+26y
bb:reach your	5FDj
bb:read by	CCaE
bb:read date	DDMc
bb:read on	@DFb
bb:ready by	A>>d
bb:receiv $	@OPa
bb:receiv :	BFLc
bb:receiv by	b;^,
bb:receiv on	EHLa
bb:receiv £	@PPa
bb:receive it	aGEB
bb:receive the	BJKa
bb:rechnungsdatum :	@BFb
bb:record date	:?Hi
bb:redeem by	>>Bc
bb:ref :	=@Gh
bb:refund to	>GKb
bb:register by	A@f:
bb:register on	GAGb
bb:register through	JaH?
bb:releas on	I?Ga
bb:relevé de	@BCa
bb:remain in	JaLB
bb:remit by	bFB?
bb:ren #	@WFO
bb:rendez vous	>GBd
bb:renew automatically	?:Lh
bb:renew by	8g4E
bb:renew on	b?JL
bb:renew so	@SLQ
bb:renew your	@JH_
bb:renewal date	BfM:
bb:renewal notice	L8Je
bb:renewal on	:]BI
bb:rent for	=GHc
bb:rent is	Z?IO
bb:rent to	_TG?
bb:replac the	BDGa
bb:reply by	;@Ic
bb:reply to	9@Fa
bb:report on	=ADh
bb:report to	??ZR
bb:request on	HFAe
bb:requir by	Ya71
bb:requir to	<Z;X
bb:rest on	:SGW
bb:retir on	E@Ib
bb:return :	>AZL
bb:return for	?=U]
bb:return is	@GXO
bb:return or	DLAa
bb:return submitt	GHCa
bb:return the	?HXO
bb:return this	XJ@T
bb:return to	5;aR
bb:review your	F=Fd
bb:ridgefield washington	?bL?
bb:right to	<BZR
bb:rijbewij is	FeD9
bb:ring us	;Ci9
bb:road clos	G@Hb
bb:road tax	Ld??
bb:room #	=GGa
bb:room from	HA@e
bb:round on	H@UV
bb:royalty statement	EFIb
bb:rs #	MH9W
bb:rs .	b=Y9
bb:run of	;JLf
bb:run out	XdA2
bb:runs from	D=Lg
bb:runs on	Z;HS
bb:runs out	@t92
bb:runs to	4K5^
bb:runs until	7F8a
bb:runs {x}	DCKa
bb:régler avant	[>?K
bb:s #	EEMa
bb:s $	b;HB
bb:s :	9[GJ
bb:safe deposit	@aID
bb:safety certificate	LbM>
bb:sail date	@aKF
bb:sail on	ADGb
bb:salary on	U<JR
bb:same day	LU[@
bb:sat {x}	JDBa
bb:saw you	HAKa
bb:say so	<DdC
bb:schedul for	Q?DV
bb:schedul read	?DGd
bb:school by	BAbF
bb:school office	_KM?
bb:scrutineer by	EFaA
bb:season on	?TCT
bb:season open	@ECd
bb:second payment	dNN<
bb:secretary by	PI^>
bb:section for	MaF@
bb:see it	ECDa
bb:see you	DD8d
bb:seit dem	A=Ef
bb:send a	MYY8
bb:send back	DGc<
bb:send by	L=<]
bb:send me	PD^9
bb:send the	ZHZ6
bb:send us	J?c4
bb:send you	:KLe
bb:send your	8@?i
bb:sent by	>HHb
bb:sera prélevé	gEG7
bb:sera versé	BGLa
bb:serv by	GGBb
bb:service :	=P=W
bb:service charge	S?KZ
bb:service date	)c?F
bb:service due	:aS@
bb:service from	I<Mf
bb:service period	E;Lh
bb:será el	<PAZ
bb:session #	>=aG
bb:set up	S;@]
bb:settl at	a?BE
bb:settl by	e@A>
bb:settle by	a??F
bb:settle up	d@B?
bb:settle your	cEI<
bb:settlement date	cFM=
bb:shall be	EO9X
bb:shall commence	@GM_
bb:sheet #	:FFk
bb:shop by	TaA4
bb:shop until	?FE_
bb:should arrive	J><^
bb:should be	R@IT
bb:should come	V@EY
bb:should have	=ECg
bb:should reach	6=]Z
bb:should see	?GJa
bb:should show	DIJa
bb:should the	^WA8
bb:shown are	A=Id
bb:si no	>BYR
bb:sich bitte	>G_D
bb:sie am	Q3=a
bb:sie bis	7E_N
bb:sie den	a?X4
bb:sie sich	AAaE
bb:sie spätesten	aHH@
bb:sie uns	MSU?
bb:sign before	C?TX
bb:sign by	:AYW
bb:sign on	V<DS
bb:sign up	885n
bb:since {x}	HaMA
bb:six month	=<aR
bb:slip back	BHb?
bb:small busines	@KLc
bb:so before	]BS;
bb:so by	F8_J
bb:so is	OL[?
bb:so it	eC==
bb:so look	8GDg
bb:so on	=]IK
bb:so that	T@WD
bb:so the	SK9Q
bb:so we	L]R=
bb:so your	<YFV
bb:son terme	GaH?
bb:sort it	fGA<
bb:spare part	=GDa
bb:spend it	4dJG
bb:spent on	[WI:
bb:st dose	>EaK
bb:staat uiterlijk	=IHc
bb:stand order	K@VS
bb:start :	A4Co
bb:start again	PD<W
bb:start date	0B@h
bb:start from	@ZKL
bb:start of	G;Je
bb:start on	CI7_
bb:start {x}	LkH5
bb:statement clos	BDHd
bb:statement date	I=Fa
bb:statement ending	F?Jf
bb:statement for	F>Md
bb:statement is	EFKb
bb:statement period	J5Lm
bb:statement to	IBHb
bb:stay up	F>Hc
bb:still be	?STJ
bb:still unpaid	bHJ=
bb:stop at	ZVK;
bb:stop on	Ac1E
bb:stop work	:aBC
bb:street on	CDDa
bb:su contrato	?dE<
bb:su tarjeta	RaE9
bb:suite à	>EIa
bb:sum not	aHDB
bb:summon to	DIHa
bb:sur votre	P;UO
bb:switch off	?VKM
bb:switch to	=@VW
bb:t #	GbM?
bb:take it	NF]@
bb:take place	/<@u
bb:take the	]@@O
bb:take until	@>@e
bb:take your	:aFM
bb:taken by	1]WM
bb:taken on	d59F
bb:tarjeta de	DaHA
bb:tast is	>HBd
bb:tax #	1>Ft
bb:tax expir	KaO@
bb:tax invoice	?FIg
bb:tax of	b>L@
bb:tax on	Ma@B
bb:tax return	?DWT
bb:tax year	4/Hu
bb:tell me	>T^@
bb:tell the	=XNV
bb:tell us	-Yi(
bb:tenancy is	KbN>
bb:tenancy start	D@Je
bb:term are	bIM>
bb:term is	=bIC
bb:term of	@HHa
bb:term on	;gK<
bb:terminat on	:]BI
bb:terminate on	AdD>
bb:test :	?VVI
bb:test due	BWb8
bb:test on	B=Ci
bb:th ave	M<Ne
bb:th st	CHOb
bb:than #	C@UZ
bb:thank for	:DEk
bb:thank you	I?Ca
bb:that come	HaN?
bb:that fell	?IBb
bb:that is	UQ]:
bb:that it	aGP<
bb:that make	AS?X
bb:that mean	TDX?
bb:that the	?8@l
bb:that you	aY>=
bb:that your	<a>J
bb:the #	UD.S
bb:the $	FEAb
bb:the account	a?EC
bb:the agm	P>>Z
bb:the agreement	<?Hh
bb:the annual	?HZK
bb:the ballot	>DDe
bb:the bank	R5QQ
bb:the board	;A_O
bb:the boiler	>;Ef
bb:the book	_:a6
bb:the box	>FXX
bb:the cash	@A>f
bb:the claim	DJb@
bb:the clerk	SH;a
bb:the collection	>KJb
bb:the company	8SC_
bb:the concert	K?8_
bb:the council	BP;^
bb:the court	a9BL
bb:the date	TH?R
bb:the day	l,N<
bb:the deposit	]YC>
bb:the desk	MP=V
bb:the draw	AEHd
bb:the election	G?Ga
bb:the embassy	BHBd
bb:the enclos	@GVQ
bb:the end	Zf@4
bb:the fee	T?=]
bb:the first	Y@MJ
bb:the flat	<]<M
bb:the flood	E?Ia
bb:the follow	?GYO
bb:the form	]C@N
bb:the free	<_BI
bb:the full	aG?J
bb:the garage	XR@L
bb:the gate	6W:Y
bb:the green	DIFa
bb:the half	2INn
bb:the hall	5??m
bb:the hear	V:MR
bb:the heat	^>IH
bb:the hedge	<:W^
bb:the holiday	]@=I
bb:the house	U<CS
bb:the insurer	<YDX
bb:the keys	IbE=
bb:the last	Pe(B
bb:the late	;IIe
bb:the latest	fC><
bb:the lease	<SJT
bb:the library	TR>Q
bb:the lift	:EDd
bb:the lock	@FaO
bb:the mail	4Y8[
bb:the money	sS)/
bb:the month	aB;G
bb:the next	P00f
bb:the night	;U=U
bb:the offer	@BIc
bb:the office	M4aB
bb:the old	GJ?a
bb:the one	4T:f
bb:the open	X:?X
bb:the original	@IXS
bb:the other	bGR;
bb:the panto	K@A^
bb:the parish	aRB>
bb:the payment	>E@e
bb:the plan	;R=Y
bb:the pool	CZ@L
bb:the post	7DS_
bb:the premis	AfC:
bb:the present	DaLA
bb:the price	@HLa
bb:the public	@EHa
bb:the rate	Z@BR
bb:the register	Y[D;
bb:the rest	a?;F
bb:the roman	@HFa
bb:the same	]J:J
bb:the scheme	=YJT
bb:the scrutineer	@Bc=
bb:the season	2R=]
bb:the second	iID8
bb:the secretary	PYY8
bb:the shar	M=]K
bb:the shed	=PR[
bb:the shelf	<<bI
bb:the shop	O8M]
bb:the slip	@G]N
bb:the snow	ACJd
bb:the sum	dDC?
bb:the tenth	fAI:
bb:the term	VaC=
bb:the three	Y?JM
bb:the time	TaR;
bb:the treasurer	WA=R
bb:the trout	M=Ba
bb:the two	=@De
bb:the wedd	SB:U
bb:the week	WC8P
bb:the will	T<KQ
bb:the year	KH8[
bb:the £	RC;S
bb:them in	YGS?
bb:there by	D<?c
bb:there is	=RIX
bb:they'll be	?Ab@
bb:thirty days	S]F=
bb:this agreement	ECLc
bb:this amount	NJ@V
bb:this bill	R>E[
bb:this by	nBM0
bb:this certificate	IdK<
bb:this flyer	BBFa
bb:this form	?F?e
bb:this invoice	DDNb
bb:this is	Y?DM
bb:this month	J=IZ
bb:this must	cIG?
bb:this notice	E<Hg
bb:this one	Ue>8
bb:this period	:KMf
bb:this policy	DaGE
bb:this price	2;Em
bb:this up	aE=G
bb:this year	a>GI
bb:this year's	U@H_
bb:three days	Q?BY
bb:three lump	BGOa
bb:through :	<dBA
bb:through on	L4I]
bb:through the	Xa?F
bb:through your	P<ZL
bb:ticket #	@TKV
bb:till #	:bGA
bb:time :	9@?p
bb:time between	CJEa
bb:time limit	eGK<
bb:time on	bW<;
bb:time to	_Aa9
bb:time up	aFK@
bb:title title	EELa
bb:to #	EO%^
bb:to a	3a:P
bb:to an	;Q?U
bb:to any	P<WH
bb:to appear	CDDc
bb:to arrive	dD:A
bb:to be	qLZ%
bb:to change	AJb?
bb:to clear	eG@?
bb:to come	XU>I
bb:to date	hQD5
bb:to drive	OaJ;
bb:to finish	;3=k
bb:to give	OP<V
bb:to have	]aG9
bb:to its	5_:H
bb:to leave	8a=L
bb:to look	?=aL
bb:to make	I?E]
bb:to me	k?N6
bb:to midnight	VcI9
bb:to mr	T=d6
bb:to our	<BFh
bb:to pay	V"#X
bb:to reach	e3N=
bb:to remain	IcE<
bb:to repair	G?H^
bb:to run	CaAD
bb:to see	aEDB
bb:to send	H<;g
bb:to start	BFAa
bb:to stay	Qi=4
bb:to stop	SD=Y
bb:to take	DGDa
bb:to the	a?a>
bb:to this	;@e?
bb:to those	aGS<
bb:to us	c;X8
bb:to you	"P5~
bb:to your	3*C{
bb:took out	HbK=
bb:top it	cDE@
bb:top up	PT9M
bb:town hall	TJ@S
bb:trade in	AGFb
bb:train #	R<Fa
bb:train on	A@Ic
bb:transaction date	>KL]
bb:transfer on	DEJa
bb:treasurer by	fD?:
bb:trial of	DhL7
bb:try your	dCI<
bb:twelve #	H@Ob
bb:twelve month	IaM?
bb:two days	Z?DO
bb:two year	=iG:
bb:u het	PB@X
bb:u krijgt	?>Cc
bb:uiterlijk op	]=Z:
bb:uiterste betaaldatum	aBDB
bb:um ausgleich	bD?F
bb:under the	UB;T
bb:under your	GaM>
bb:unit #	7TWT
bb:unles you	Bk79
bb:unpaid after	E?Ha
bb:unpaid on	gAG8
bb:until #	5N>a
bb:until :	=Y;L
bb:until after	H6Ec
bb:until the	YZ7A
bb:up at	8NA_
bb:up before	T<Ca
bb:up by	_G5O
bb:up from	CEJa
bb:up in	EHKa
bb:up is	?@^L
bb:up on	/n%C
bb:up until	C3_^
bb:up with	a;7K
bb:us a	=@i8
bb:us before	O,eG
bb:us by	[UX)
bb:us have	a?T7
bb:us in	M?PU
bb:us is	;a<K
bb:us know	<dBC
bb:us on	LA#_
bb:us the	X=XB
bb:us to	[>a5
bb:us until	87Pc
bb:us your	A>_N
bb:use by	5OH]
bb:use code	=:YS
bb:use it	1g9P
bb:use them	Dc?=
bb:used by	:e?C
bb:used for	=aEK
bb:used until	GeG:
bb:used up	=^BK
bb:uw betal	BAFb
bb:uw rijbewij	FeD9
bb:v #	>OTS
bb:valable jusqu'au	?M<^
bb:valid for	>OJY
bb:valid from	FBHa
bb:valid to	?^7G
bb:valid until	6P'X
bb:valid up	ElG6
bb:valid upto	@aHG
bb:validity :	IaE@
bb:validité :	?bB?
bb:value date	U=DT
bb:value of	ECJa
bb:van de	=:[O
bb:van {x}	aQ;E
bb:van €	J=@Z
bb:vence el	T_F4
bb:verliert am	FaHA
bb:verloopt op	@X@L
bb:vers le	<@XU
bb:versé le	<CCh
bb:visit :	C;Hf
bb:visit of	a=EG
bb:visit on	ABAc
bb:void after	3f?B
bb:vom {x}	>P@U
bb:von #	U2=T
bb:voor de	;Y[D
bb:voraussichtlich am	>GIe
bb:vote by	@Ec=
bb:votre carte	A]?J
bb:votre compte	R?VK
bb:votre contrat	BeG;
bb:vous avez	Q=VG
bb:vous est	ADDa
bb:vous seront	AJKa
bb:válida hasta	<X>N
bb:w e	V@ET
bb:wage on	X<BM
bb:want by	^4MF
bb:want it	aD[8
bb:want the	TTO?
bb:warranty ends	MbK>
bb:was cancell	L>Mb
bb:was due	A;3g
bb:was last	MAOa
bb:was on	HAMb
bb:was paid	7FJf
bb:was taken	>CKg
bb:was to	?AKh
bb:washington #	?bL?
bb:we can	X4RS
bb:we get	bEJA
bb:we got	7EGi
bb:we haven't	XZ=C
bb:we hope	WJ?P
bb:we keep	_VD;
bb:we must	aS<>
bb:we need	Z;^4
bb:we receiv	7JKk
bb:we shall	aU:>
bb:we will	WN6J
bb:we won't	9JNg
bb:we wrote	@@Ke
bb:we'll charge	bHM>
bb:we'll collect	dKG;
bb:we'll have	]7;R
bb:we'll keep	ROZ9
bb:we'll look	QB?V
bb:we'll pay	5LJj
bb:we'll send	7:9m
bb:we'll take	gDM;
bb:we'll try	aDAB
bb:we're clos	@WAS
bb:wedd of	>@Ad
bb:week #	F;UZ
bb:week and	Q]H@
bb:week ending	>@Jc
bb:week of	0;:w
bb:weekend :	HALa
bb:well fargo	@HJa
bb:went through	=DNb
bb:went to	IDJa
bb:what you	U<XH
bb:when :	Z7RI
bb:when it	VZO>
bb:when the	aX>=
bb:when you	h-7I
bb:which by	BHaA
bb:which is	XO:I
bb:which will	W@^?
bb:will arrive	<@Gf
bb:will be	-I4q
bb:will bring	=DAc
bb:will call	:RZL
bb:will cease	=_EF
bb:will close	<JG^
bb:will come	A9>g
bb:will expire	4PaF
bb:will go	d:FB
bb:will have	2V7a
bb:will no	>^FF
bb:will not	9CDe
bb:will pay	6XG^
bb:will reach	7?Ik
bb:will renew	c<N@
bb:will send	9KJf
bb:will stop	?iH8
bb:will take	bJM?
bb:will terminate	FfK;
bb:wind up	>YDN
bb:wiped on	>YGP
bb:wir am	P<CV
bb:wir bitten	aGE@
bb:wir buchen	bLO>
bb:wir ihnen	;GJd
bb:wir überweisen	;JKf
bb:wird am	JQ>S
bb:wird bis	?FHb
bb:wird ihnen	?LLa
bb:with a	T?RO
bb:with code	DEIa
bb:with effect	;VER
bb:with fine	aFJ?
bb:with me	bJA@
bb:with our	H@Ga
bb:with the	RN[@
bb:with this	>?aP
bb:with us	KX0Y
bb:with you	&R,s
bb:withdrawal date	eFN;
bb:within #	Z2]>
bb:within the	eRD7
bb:without a	E8TV
bb:without fine	bFI?
bb:without hot	H>Ic
bb:without surcharge	aEI@
bb:won't be	3:Cq
bb:work :	@LHY
bb:work begin	HEJa
bb:work days	><<i
bb:work in	<K>_
bb:work out	F=Ld
bb:would have	28?s
bb:would like	bKC?
bb:would you	WEW@
bb:writ by	:cN8
bb:write to	8Rb@
bb:written off	@IMa
bb:wurde am	?=Jf
bb:x #	CADa
bb:year #	F7=h
bb:year and	8p=0
bb:year clos	AfI:
bb:year ended	<>Gh
bb:year ending	5HG_
bb:year from	38Ns
bb:year on	;WHV
bb:year to	JE=a
bb:year {x}	@2Kp
bb:year's cover	M@Na
bb:york ny	aLLA
bb:you #	8:=l
bb:you :	Y8:N
bb:you and	S=[F
bb:you are	9Y(X
bb:you as	TbG:
bb:you asked	>IFa
bb:you at	5a@Q
bb:you book	7LJ^
bb:you bought	?TFV
bb:you by	:?<o
bb:you can	@NfC
bb:you can't	?C^T
bb:you cannot	WZF?
bb:you collect	cLG?
bb:you come	@QE]
bb:you do	]?=J
bb:you fly	@8[T
bb:you for	A@=e
bb:you gave	>XIP
bb:you had	?GDd
bb:you have	Wl90
bb:you haven't	9VTI
bb:you hold	3p:9
bb:you in	9B]N
bb:you is	<TIT
bb:you last	B>Gd
bb:you left	HBHa
bb:you let	ONX?
bb:you may	2TUI
bb:you moved	B?Ef
bb:you must	F_]5
bb:you needn't	;@Df
bb:you no	>X@V
bb:you on	U"Cb
bb:you order	R8<a
bb:you owe	j;;;
bb:you paid	*RAp
bb:you pay	s:N/
bb:you settl	7CJh
bb:you settle	aHJ?
bb:you should	2V9d
bb:you sign	9ZQM
bb:you stay	DU@V
bb:you tell	9aP>
bb:you the	->:u
bb:you through	8]DJ
bb:you told	J?Ga
bb:you took	HbK=
bb:you travel	aV@=
bb:you until	_KY=
bb:you up	Ra<9
bb:you used	BAIc
bb:you were	H3@a
bb:you will	BQ:X
bb:you £	0KKp
bb:you'll be	?@Wb
bb:you'll have	5W:e
bb:you're in	HGc=
bb:you've been	KAHb
bb:your #	XZ6A
bb:your account	W:(Y
bb:your agreement	LaN?
bb:your application	M@D]
bb:your appointment	@7Hn
bb:your balance	1aMO
bb:your benefit	[?DL
bb:your bill	G9Gf
bb:your car	@IA_
bb:your card	^B%N
bb:your case	S:@Z
bb:your check	a>?H
bb:your cheque	l?>9
bb:your child's	4TPV
bb:your claim	<>Bj
bb:your complaint	BBAe
bb:your contract	?cEA
bb:your cover	EjI7
bb:your current	QgM:
bb:your door	;JB]
bb:your electricity	??[Z
bb:your employer	<HId
bb:your firm	U?GQ
bb:your first	2HU]
bb:your flat	<FCa
bb:your flight	F@Jc
bb:your form	>CaO
bb:your gym	EaJ@
bb:your home	LaI?
bb:your last	:FHb
bb:your late	VI@Q
bb:your lease	=UGP
bb:your long	JAOa
bb:your membership	>HGa
bb:your money	RZH@
bb:your name	=ea4
bb:your new	G+Wf
bb:your next	V+PT
bb:your nominat	=ILd
bb:your number	T=WM
bb:your old	JO>U
bb:your on	O<CY
bb:your parcel	<@?f
bb:your passport	>Xc4
bb:your payment	V2=T
bb:your plan	>^KG
bb:your policy	<UEO
bb:your premium	bEK=
bb:your prepaid	[WJ>
bb:your present	FgJ7
bb:your previou	K9Mg
bb:your renewal	K@Ia
bb:your replacement	DDAa
bb:your request	D@XT
bb:your return	<?3p
bb:your roof	@WDR
bb:your salary	H<J^
bb:your saving	G=Dc
bb:your scan	DCBb
bb:your seat	aJY:
bb:your share	_@@G
bb:your shop	WWD?
bb:your spring	M>A[
bb:your start	A@X[
bb:your street	A<Eh
bb:your tax	T=a@
bb:your ticket	Ma?H
bb:your to	fNA;
bb:your two	<bGI
bb:your until	?hC:
bb:your van	JdI<
bb:your vehicle	J]@F
bb:your wage	Z9WF
bb:your wallet	aKAH
bb:your water	];JL
bb:your way	AEJa
bb:your will	;_Z>
bb:your work	=eA@
bb:yourself by	aHB>
bb:zahlbar bis	W46T
bb:zahlen sie	hA;?
bb:zahlung bis	cEE?
bb:zeit vom	MBNa
bb:zeitraum :	IBJa
bb:zeitraum {x}	D@Md
bb:zone #	FHEc
bb:zwei wochen	dJ><
bb:{x} #	UV,H
bb:{x} $	V9JM
bb:{x} :	aO>C
bb:{x} ;	NPa?
bb:{x} a	@>Jg
bb:{x} al	WA?Q
bb:{x} annual	EEEe
bb:{x} at	UWa:
bb:{x} au	8_EE
bb:{x} bis	0]3K
bb:{x} date	hQF<
bb:{x} ending	JbO=
bb:{x} expiration	GbO>
bb:{x} for	?CJd
bb:{x} in	T@JU
bb:{x} interest	?KLa
bb:{x} is	T<K_
bb:{x} late	=JNd
bb:{x} lift	C?Cd
bb:{x} not	@BNc
bb:{x} on	aFLA
bb:{x} or	J;SW
bb:{x} paid	<[ML
bb:{x} payable	>NOb
bb:{x} payment	P>LX
bb:{x} r	:LMg
bb:{x} rt	DHIa
bb:{x} so	O;>[
bb:{x} through	3DFb
bb:{x} thru	E9Kj
bb:{x} till	I=Od
bb:{x} to	"Z7X
bb:{x} until	3TWL
bb:{x} will	AGHc
bb:{x} y	V>HR
bb:{x} you	a?MP
bb:{x} your	EALb
bb:{x} {x}	a4@N
bb:{x} £	oBD3
bb:£ #	i""O
bb:ª parte	@GJa
bb:à payer	^9=J
bb:à rendre	G=d9
bb:à régler	a<>E
bb:à son	GaH?
bb:à échéance	=WCP
bb:échéance :	]ZI;
bb:échéance le	?YEM
bb:über #	7;Fk
bb:überweisen wir	;HKf
bb:überweisung bis	h??8
bb:€ #	Q4#a
bb:€ am	bHM?
bb:€ jusqu'au	dHJ<
bb:€ le	mGK4
bb:€ si	aKFA
bb:€ wird	6HKi
first	=2-o
last	%Q%~
n:!	IU8U
n:#	Q?>a
n:$	f;3?
n:%	PU;J
n:.	LO;S
n:;	D"Ne
n:aa	@?De
n:aais	FADb
n:ab	CD6c
n:abc	=[CI
n:able	EaEC
n:ablesung	DCGb
n:abonará	>IGb
n:about	1EMf
n:abrechnungszeitraum	B;Ci
n:accept	]8_:
n:acces	?i@7
n:accident	>;Bg
n:accommodation	@VJV
n:account	V=9U
n:active	@aAD
n:activity	?BHc
n:actual	DDHf
n:added	1=?m
n:addres	=9Ob
n:admission	?D>d
n:admit	<[DJ
n:admitt	A=Ee
n:af	DaE?
n:after	Ma0F
n:again	M"UY
n:agent	G;QY
n:agm	K65c
n:agre	HO;Z
n:agreement	CR7X
n:ahead	V:SK
n:aid	C?VR
n:al	N5US
n:all	fA.K
n:allow	PI;S
n:also	]RK=
n:am	PO<R
n:amount	Z90O
n:ams	GDEa
n:an	7OSV
n:angebot	A=Bc
n:anna	CDGa
n:annual	A0[S
n:another	KQ:T
n:answer	2@@k
n:any	R8TT
n:anyone	>FDe
n:appeal	0;YV
n:appear	8AAl
n:appli	=VFU
n:application	42Qc
n:apply	===j
n:appointment	1N<a
n:approv	7O?a
n:aprè	=eC<
n:are	dIJA
n:around	0B.p
n:arriv	D07m
n:arrival	@;>h
n:arrive	<H@d
n:as	'O>h
n:asked	D67h
n:asking	=KHc
n:assembly	DCAd
n:assess	CGLa
n:assessment	J5J_
n:at	H1>j
n:au	LP?T
n:auction	8AEi
n:auf	@CT[
n:auszahlung	8CDi
n:authoris	IaK?
n:auto	aXH@
n:automatically	O5Ha
n:available	9I?a
n:avez	TBW<
n:avis	DCAa
n:avise	@Da?
n:award	OG7X
n:b	@WFP
n:baby	G90g
n:back	?5^U
n:balance	R@-W
n:ballot	<CXV
n:banco	bJI>
n:bank	Y"GS
n:bar	;HIf
n:bedrag	[71R
n:bedroom	DEMa
n:been	L@Ha
n:befristet	?U<R
n:began	66?q
n:begin	4"*~
n:beginn	B3;j
n:beginner	JBBa
n:behandlung	ABJd
n:behind	4VTX
n:bei	RO;R
n:being	Na;K
n:betaal	_EE@
n:betaaldatum	V?CM
n:betal	?AEd
n:betalen	aA?B
n:betrag	a:;L
n:between	-9:x
n:beyond	<fC@
n:bike	PQ?N
n:bill	<5-s
n:birth	>5Cm
n:bis	JVZ<
n:bitte	a0b,
n:block	A>aP
n:blood	:<WW
n:board	23aY
n:bond	AJ=a
n:book	?L?a
n:booking	CC?f
n:booster	B@b@
n:born	205v
n:both	UC;U
n:bought	681r
n:box	@O4b
n:branch	G=[P
n:break	=C^J
n:bremen	CCHa
n:bring	M;7^
n:broadband	>QJ^
n:brought	@FYO
n:buchen	aIN>
n:build	=>Ee
n:built	C?Hc
n:bulb	?HGc
n:busines	ZJ?K
n:but	^]8<
n:buy	@CCc
n:by	X?e8
n:caduca	3c>E
n:cake	O?EX
n:calendar	aCE@
n:california	DFDc
n:came	I7:e
n:camp	4;aI
n:can	D<UZ
n:can't	9U?Z
n:canada	HS:V
n:cancel	=Pa7
n:cancell	8GUb
n:care	M=?]
n:carri	7Q9Y
n:cash	P;6a
n:cashier	B@?j
n:ceas	@i@7
n:cease	;aDD
n:centre	?BUW
n:ceremony	?@[M
n:certificate	0VLQ
n:chang	NA4^
n:change	6>YT
n:charg	^(:R
n:charge	U.KV
n:check	aX"I
n:chequ	aJL@
n:cheque	L?OU
n:child's	ADDb
n:chk	FGEc
n:choic	@>f=
n:choir	@]GJ
n:choose	BY];
n:christma	B66i
n:claim	K8Ma
n:class	@@?d
n:clean	?H=a
n:clear	c&=L
n:clinic	7G]P
n:clock	9CY]
n:clos	QN@R
n:close	ISb:
n:co	<QVN
n:coach	YD=Q
n:code	FJ2a
n:collect	a(KF
n:collection	aK=A
n:come	HD-e
n:coming	N57^
n:commenc	3;@o
n:commence	@1Er
n:commencement	?;Dg
n:committee	YD;O
n:company	>OD^
n:complaint	BBAe
n:complet	3T7^
n:complete	>OSU
n:completion	T=AV
n:compte	T@VJ
n:compteur	CBFa
n:con	?CGa
n:concert	C96j
n:conclud	6l=8
n:conferr	B?Ab
n:confidential	@<>d
n:confirm	I5bG
n:constaté	@JHd
n:contract	-Z8T
n:contribution	U8;a
n:contrôle	FAHa
n:copy	9JN]
n:correct	AEGa
n:cost	?<X[
n:council	AJ=a
n:count	F>Q]
n:coupon	;/Ao
n:courier	BFFa
n:course	7H;d
n:cover	>a+K
n:coverage	3X<Q
n:credit	7O.h
n:cross	CJKa
n:crouch	EADa
n:crown	?AaC
n:cs	@CIh
n:cuenta	a@DD
n:current	E]?J
n:customer	G@L_
n:cut	_39N
n:cycle	;<Hk
n:d	3U:P
n:d'ici	a>V8
n:da	Q8A[
n:dagteken	>=Ah
n:daily	D<<e
n:dan	>WX;
n:dance	ACEa
n:das	LP;V
n:dat	W;SJ
n:data	:B;e
n:date	NB8]
n:dated	F8/k
n:datum	77?q
n:day	TP>N
n:days	YV:D
n:dd	P>B]
n:deadline	X/a?
n:deal	3^AN
n:debit	m&@?
n:december	AFKc
n:decide	=B?d
n:decision	4;Ne
n:declaration	=Q[K
n:deduction	e:B?
n:deed	<D=f
n:delinquent	e4@C
n:deliver	21[V
n:delivery	=G.h
n:dem	RO7P
n:den	J/Eb
n:dep	BIMa
n:depart	AAGg
n:department	@?WY
n:departure	D>>e
n:deposit	@AMc
n:der	TK@L
n:des	T[8C
n:description	=JLc
n:detail	,U]P
n:devolución	@<XP
n:did	:>Ei
n:didn't	?AEd
n:die	I7>j
n:dies	JgI8
n:digital	E@H_
n:direct	D:Ja
n:disappear	8]YA
n:discharg	Y5>]
n:discharge	[7@T
n:district	9I?g
n:dit	VB>S
n:dividend	@IJb
n:do	_9MH
n:dob	5/5v
n:document	@>P_
n:donation	AC?d
n:door	=19s
n:dose	.4aQ
n:down	=PD[
n:dr	O:;a
n:draft	P;AY
n:draw	-46y
n:driv	:<aO
n:drive	9[MN
n:drop	B@_P
n:dropp	DAJb
n:dt	bGB?
n:du	1KIa
n:due	Z0e:
n:délivré	H=Md
n:each	R;>U
n:earlier	IUX=
n:earliest	>FXN
n:early	79@m
n:earn	E>Fb
n:easter	?@T^
n:eat	S?Da
n:edition	BDFa
n:ee	AC@c
n:eerste	@HKa
n:effect	5[2S
n:effective	;A6g
n:eft	=JIc
n:eight	DFGa
n:einddatum	Bd?<
n:einlösbar	<[?N
n:einspruch	DBa>
n:el	KT-V
n:electricity	2QRZ
n:email	@CYZ
n:emisión	>ACe
n:employment	C?Fd
n:empty	I6Ma
n:enclos	>FRW
n:end	7i"E
n:ended	+A7o
n:endet	Dc0B
n:ending	J]3K
n:ends	"l6G
n:energy	Z;>M
n:engineer	<=Ag
n:enter	DM:a
n:entre	CICa
n:entro	YO]0
n:entry	UT?J
n:envelop	:GJf
n:envelope	aJR;
n:erfolgt	9DEg
n:erhalten	9A@g
n:erlischt	AeE:
n:est	RT8N
n:estimat	9IRa
n:et	F;UW
n:eur	U=:V
n:euro	V7?T
n:even	P5Ea
n:event	@>aN
n:every	E8VZ
n:everyone	AAAe
n:everyth	B>Ce
n:exam	-7]U
n:examin	C<Ec
n:examination	;9aM
n:exchang	@?Ee
n:exchange	=@@i
n:exercis	@;Ai
n:exhibit	D?Ga
n:exigible	a?HC
n:exp	-g1B
n:expect	W>0T
n:expir	'r">
n:expiration	4|7&
n:expire	6lR3
n:expiry	"|/-
n:extend	@]CI
n:extra	=EW[
n:extraction	DEKa
n:eye	?:aM
n:f	JM<Y
n:facture	;9?h
n:factuurdatum	@DE_
n:fahrzeug	BS@W
n:fail	@>Cc
n:fait	@?>c
n:fall	^>-J
n:family	ACEb
n:far	;b>O
n:fare	?UHT
n:farm	CGCa
n:faro	JDEb
n:fast	>BAe
n:fecha	V>OL
n:fee	Z-'V
n:fees	h:><
n:fell	ECAa
n:fernfest	<>e;
n:file	O0SS
n:filed	@8aN
n:filing	;Ad>
n:fill	N;?a
n:fin	FZ1J
n:final	UL,O
n:financial	DDJb
n:findet	BFDb
n:fine	[46O
n:finish	"k"P
n:fire	AS<X
n:first	S"Aa
n:fiscal	DBJb
n:fit	;ODZ
n:fitt	D33i
n:fix	X]?;
n:fixed	AV4V
n:flat	2V7X
n:flight	86;s
n:fly	7SXN
n:flying	P<?[
n:follow	Q56X
n:food	:DEi
n:for	F6Da
n:force	2^1K
n:form	D)fE
n:forward	9@Xa
n:four	BL7a
n:free	;GDc
n:fri	V(a>
n:frist	e>>>
n:from	:B1q
n:front	aGEE
n:fund	UU/O
n:fällig	QI^8
n:für	O78a
n:g	<6Cn
n:game	<EEe
n:gaps	BEGa
n:garage	PU@P
n:garden	@P<Z
n:gas	J;UX
n:gate	PU;M
n:gave	Q>BY
n:gb	FbG?
n:geb	EAFb
n:geboren	@>Bb
n:geldig	7a:L
n:generat	BD@d
n:gets	ZI>I
n:gett	?IVR
n:gibt	C@UX
n:gift	O@@Y
n:gilt	PR5R
n:give	aE3N
n:given	R=%b
n:go	ZI'S
n:goes	UQ/L
n:gone	/V9a
n:good	;["S
n:goodbye	>[FM
n:got	Q9SS
n:graag	W>Z?
n:grace	jG?/
n:grant	DB8d
n:green	>WVH
n:grove	LEIa
n:gst	HIBc
n:guarante	:g@=
n:guthaben	@JLa
n:gutschrift	@CDc
n:gym	WbG;
n:gültig	/a.P
n:h	LL5W
n:had	O2F^
n:half	_-OJ
n:hall	/JOa
n:hamburg	FDCa
n:hand	M8OY
n:happen	eAD;
n:harbour	@QFW
n:has	KD?Z
n:hat	EU<T
n:have	aYF7
n:he'll	M@>[
n:head	DGLa
n:health	NDaK
n:hear	I-ZT
n:hedge	@;=f
n:held	Z11T
n:her	N)RZ
n:here	]N0O
n:hereof	S@KZ
n:hexavalent	AEAd
n:him	G9VU
n:hire	KQ:Q
n:his	X5LR
n:history	9DBj
n:holiday	OF5Y
n:home	A<Ib
n:honour	UT@G
n:hospice	@C[H
n:hot	?XBN
n:hotel	D<SU
n:hour	C;Md
n:house	RP?P
n:hrs	=OaI
n:hurry	FCJa
n:i	OI4W
n:i'm	9DDf
n:i've	Z@EO
n:ich	Z@DM
n:id	?T^D
n:ie	A?Ad
n:if	V6KN
n:ignore	:DHh
n:ihn	ZV=E
n:ihnen	89>l
n:ihr	2^4O
n:ii	CBHb
n:impos	AEFa
n:in	;ALe
n:inception	C@Da
n:income	<E_V
n:increase	<HLf
n:information	]=KH
n:inspect	=:@h
n:inspection	2@ZX
n:install	@?Cc
n:instalment	e,2F
n:insur	5Q8Y
n:insurance	,L7d
n:interest	:I>g
n:internet	IA>b
n:interview	A;_G
n:into	0J:k
n:inv	>EId
n:invoice	B)1k
n:isn't	aPCB
n:iss	D=He
n:issu	'(3~
n:issue	A?2j
n:it's	VaI9
n:item	<KYR
n:itself	W?>R
n:jab	@AXY
n:jan	W?DO
n:january	RH<S
n:je	=Wa;
n:join	028w
n:journey	CX?Q
n:judg	CFEb
n:just	N8WX
n:k	5^;K
n:kann	ECa?
n:key	]_?1
n:keys	@aEF
n:kindly	YD^5
n:know	5^d1
n:kommt	AA@b
n:komt	Y?VD
n:kowalchuk	F@Ha
n:krijgt	?>Cc
n:ksh	a;=D
n:kwh	@[JN
n:können	@UZ@
n:kündigung	4a7L
n:l	CFFf
n:la	TG5U
n:land	N:9a
n:landlord	]I:I
n:laps	+o/9
n:lapse	7c?@
n:las	EBBa
n:last	JM"[
n:late	P@/Z
n:latest	n6N2
n:launch	B>Ic
n:league	<DDf
n:lease	?R4V
n:least	[M=K
n:leave	?U,a
n:left	7V2a
n:leistungsdatum	@EFa
n:les	]F@I
n:lesson	JK&]
n:let	DTa9
n:letter	R4NU
n:letzte	aEF?
n:letzter	ZQB@
n:levy	@LNa
n:lhr	E=g9
n:library	MT]?
n:licence	:b7F
n:licens	>aNG
n:lieu	;;RX
n:lift	K95b
n:like	hSR.
n:limit	T=@W
n:limite	fMB7
n:line	9JL[
n:link	UL]7
n:lis	E=g9
n:list	2DR]
n:little	@ECa
n:live	E?Hb
n:llu	^?DF
n:load	PB@Z
n:lock	4Se2
n:lodg	B9R_
n:lodge	X<CX
n:look	I3TW
n:loopt	<Z6P
n:loss	>CHe
n:lost	=XET
n:lot	X@BS
n:low	ECFa
n:ltd	AOOa
n:lump	BGOa
n:lunch	BDFa
n:läuft	9d;@
n:límite	aADA
n:m	<_4K
n:machine	?LKX
n:made	3)Ns
n:mail	"INk
n:maintenance	ACIb
n:make	]J)O
n:man	QF@U
n:management	Z?UG
n:manufacturer's	J;Kd
n:mar	P?AV
n:marri	BCBa
n:mart	BC@b
n:match	:F=j
n:matur	T_9>
n:maturity	Hg:;
n:me	a1MK
n:mean	S@]@
n:medical	B<Ua
n:meet	M-"g
n:member	NU8N
n:membership	5^;M
n:menu	@:?f
n:meter	:6Hk
n:midnight	P],F
n:mill	Y[F>
n:minut	@@Ad
n:mise	AADd
n:miss	B3Oa
n:mon	I.jA
n:monday	Q<UP
n:money	n?&?
n:month	QP,Q
n:monthly	aB=E
n:more	:TNW
n:morn	YA@M
n:mortgage	5TB^
n:mot	:e4K
n:moved	12^^
n:mr	G-La
n:mrs	8=Pb
n:mulhearne	>;Di
n:mum	@CJa
n:mumbai	HGDa
n:muss	aQ?E
n:my	]1NU
n:möglich	>SOS
n:n	;@El
n:nach	WRZ;
n:nacimiento	EFHa
n:name	;H]P
n:net	a;=E
n:new	HN2[
n:next	WVW7
n:nicht	I[9Q
n:niet	>aBS
n:no	@PGZ
n:noch	B]?K
n:nominat	?JLb
n:normally	?C?e
n:northbound	BHJb
n:not	JM>Z
n:notary	KaIB
n:noth	B38j
n:notic	>A@d
n:notice	"Y)o
n:now	aLDE
n:nr	=5Gm
n:number	R8_B
n:nur	3N5d
n:nächste	4L]E
n:nämlich	WaJ<
n:o	JD;^
n:of	>A:l
n:off	L^;H
n:offence	8;Di
n:offer	0'Or
n:officer	DR_=
n:old	C:9l
n:on	MG=_
n:once	7aTG
n:one	TA0^
n:one's	;A?j
n:online	T/aA
n:only	"XNT
n:op	BO>X
n:open	2-Ol
n:operation	WC=]
n:orchard	BIEa
n:order	@C3h
n:ordinary	@>Jg
n:original	<<@i
n:originally	<KKc
n:other	N;PU
n:our	U;AV
n:out	9e"V
n:outstand	aCGB
n:outward	CC>c
n:over	1_"W
n:owe	];?N
n:own	?<WX
n:owner	SA<Z
n:p	@VaA
n:pack	?DWR
n:package	NbB9
n:paga	i>@9
n:pago	Q9=W
n:paid	QE"Y
n:paiement	aCJB
n:paper	:88o
n:par	VQ:M
n:para	1Ma_
n:parade	@?Db
n:parent	RI3V
n:parish	VE@T
n:park	3KaN
n:part	e4;C
n:partir	O>A]
n:party	D85e
n:pass	4K3c
n:passport	7@Ra
n:past	VU=E
n:pate	ICBb
n:patient	=P>[
n:pay	q%"D
n:payable	f"'I
n:payer	SR;K
n:payez	[@EK
n:paying	]??I
n:payment	d""P
n:paynow	Q@BW
n:payroll	9AQh
n:pays	W<:S
n:penalty	_<>H
n:pencill	DJ?f
n:pension	P@:]
n:per	KL@X
n:period	<G8d
n:periode	F?Ka
n:periodo	68En
n:permit	@ZBJ
n:personal	?DCa
n:pfizer	BEAa
n:phone	L5<j
n:photo	N?HZ
n:pick	:1Zc
n:plac	/3[]
n:place	CK*a
n:plan	KbGA
n:plann	O6Ba
n:play	8S=Z
n:plot	;YBN
n:pls	gGB8
n:pm	PU^=
n:point	:9YV
n:policy	&[-R
n:poll	BA>d
n:pool	BK@Z
n:por	Y<VK
n:port	@H<a
n:portal	;8bK
n:portrait	CCAb
n:pos	EFKa
n:post	L,G^
n:postmark	_<7L
n:pour	V7TG
n:power	DBGa
n:pre	@C^K
n:premis	:f@A
n:premium	KN8X
n:prend	?[?J
n:prepar	98>n
n:present	Mf<@
n:previou	78Ap
n:pric	<6=m
n:price	P;-b
n:print	@F=b
n:pro	=MJY
n:process	;8Bj
n:prochain	N@aE
n:promis	e?B?
n:promotion	C8Ig
n:property	T6<Z
n:protect	:f=@
n:prélevé	dFJ<
n:prélèvement	a?EI
n:próxima	?aBI
n:public	@EIb
n:publish	C@Ia
n:pump	M@PU
n:purchas	6G>f
n:purchase	6NFb
n:purchaser	cDG>
n:put	ZP:L
n:période	C>Ka
n:q	CCAe
n:quarter	L5<a
n:quarterly	>[FP
n:que	Z;TE
n:questionnaire	BEd<
n:quid	aA>K
n:quotation	F@Hb
n:quote	@;Fg
n:r	FD3a
n:rabi	6DcC
n:race	?FId
n:railcard	LfJ9
n:rais	9HKf
n:ran	@5Ej
n:rate	TQ2P
n:rawcliffe	DEGa
n:rd	R:;V
n:reach	ZJ4S
n:read	(BLh
n:ready	?32m
n:receipt	27Oi
n:receiv	50Bu
n:receive	JW:U
n:rechnung	X@EO
n:rechnungsdatum	8AEg
n:reconfirm	Ga@D
n:record	M>/c
n:redeem	CI8_
n:refresh	De>;
n:refresher	<U>V
n:refund	/<Ar
n:reg	?A;q
n:register	:=ZZ
n:registration	FR:T
n:rego	@e>:
n:rehearsal	@@M^
n:releas	F8Da
n:relevé	9=9j
n:remain	Gd>?
n:reminder	<E>i
n:remit	i65G
n:ren	@WFO
n:rendre	O;a6
n:renew	OP9T
n:renewal	)Z3W
n:rent	U=LQ
n:rental	SbF=
n:reopen	=<>g
n:repair	6W>S
n:repayment	d;;A
n:replac	7Z=^
n:reply	24S^
n:report	KA@b
n:request	=6aM
n:requir	]a46
n:reserve	>C>d
n:rest	SN7T
n:restart	;FBi
n:result	C>?h
n:resume	ECDa
n:retir	B<Ch
n:return	"-mS
n:rev	B@Ce
n:review	.1Yk
n:reçu	7GGh
n:reçue	@YBS
n:right	Q6YU
n:ring	G7ZQ
n:road	=U7U
n:roof	9FTW
n:room	J>UU
n:rosslare	JIDb
n:rota	:?Nc
n:round	Z:KO
n:rs	R9:T
n:runs	@a"P
n:régler	a<>E
n:s	/eKG
n:salary	M6Ea
n:saldo	ADEb
n:sale	-%7~
n:same	V>UG
n:sampl	D@?b
n:sample	IGEa
n:sans	KWZ;
n:sat	I"aL
n:saturday	Z3aB
n:saving	M8@]
n:saw	D>Ie
n:say	]DV9
n:says	EX.S
n:scan	>;R]
n:schedul	a33F
n:scheme	:SFW
n:school	K'Cg
n:scrutineer	>@f9
n:se	(S/a
n:season	'NOa
n:second	b5/H
n:security	N>C_
n:see	C?6e
n:seed	;B<f
n:seen	F<=e
n:seit	76<n
n:send	W:DU
n:sent	25Nk
n:sera	V78V
n:seront	=GEe
n:serv	<7<o
n:servic	5ELa
n:service	.GKa
n:será	>RCW
n:session	J1YO
n:set	T06Z
n:settl	W55Z
n:settle	o668
n:settlement	jBF8
n:sgd	BIJa
n:shall	F^:H
n:shar	@A^M
n:shed	=PR[
n:sheet	:EV^
n:shift	PT=P
n:ship	V4?Q
n:shoe	<E]P
n:shop	GS7[
n:should	=J)m
n:shout	DEa@
n:show	IC5c
n:showroom	JALa
n:si	]@>K
n:sich	>G_D
n:side	;<@j
n:sign	8AKg
n:signature	7RNT
n:since	%"*~
n:sind	T9TM
n:singapore	;?]L
n:sit	R=F]
n:site	?MF_
n:sits	DG>b
n:six	[;PI
n:skip	?FQa
n:slot	?@Qa
n:small	@BHc
n:so	aGEC
n:soit	b=T7
n:sold	697m
n:solde	AEIa
n:solicitor	A@Aa
n:some	EEBa
n:someth	=YNI
n:somit	MaA@
n:son	@YBQ
n:sort	^A=P
n:space	GaI@
n:spare	>?>e
n:special	CBMb
n:spend	1dEH
n:spent	Ph=4
n:sport	?AEd
n:spring	F?Cb
n:staat	7DBi
n:staff	=BO^
n:stamp	a<?D
n:stand	7D3k
n:start	<;If
n:statement	53@x
n:station	8JXU
n:stay	2U(^
n:sticker	@U?U
n:still	b0WC
n:stitch	DIIa
n:stop	?q"9
n:storage	@FT[
n:street	22Rg
n:student	06Bq
n:study	DaDA
n:su	SI5R
n:submitt	J;WT
n:subscription	[aC;
n:sum	b?BD
n:summary	@ELc
n:summer	=4^T
n:sun	84_K
n:sunday	[-UL
n:supper	;@Pb
n:support	=PAX
n:sur	^C?E
n:surcharge	bCH>
n:surgery	UB?U
n:suspend	@LGa
n:switch	9ZDP
n:table	M@;a
n:tablet	>R]G
n:tag	<VFR
n:take	a>+V
n:talk	?CAd
n:tank	=BOa
n:tariff	>YAK
n:tast	>HBd
n:tax	SJ+S
n:te	a94L
n:tea	?FKa
n:teacher	A:XW
n:team	AW^@
n:technician	@>Bd
n:telephone	=BBd
n:tell	)af(
n:ten	<GGe
n:tenancy	:H>]
n:tenant	5XRO
n:term	5I?d
n:termin	<A>f
n:termina	PQ>O
n:terminat	1r33
n:terminate	=gT9
n:terrace	?CWS
n:test	&>Of
n:th	W@?R
n:that's	jO42
n:the	K9ZS
n:their	O7B_
n:them	;WWI
n:then	P:;a
n:there	8P5e
n:they	7f9C
n:they're	XW?F
n:this	S,G^
n:three	_I<F
n:through	;f"K
n:thru	2a7O
n:thu	9;]S
n:thur	K98b
n:thursday	S2VM
n:ticket	2YIP
n:tiene	9WDO
n:til	?aCO
n:till	N[<G
n:time	a4CP
n:timetable	?7>j
n:title	EDEc
n:to	<aIP
n:today	?AFa
n:tomorrow	[@>Q
n:took	C?=d
n:top	MK:X
n:tot	=QKS
n:total	[7;K
n:tournoi	>>Bd
n:toward	=aa?
n:town	UD=X
n:trade	>IJ[
n:train	<MB^
n:transaction	I>?]
n:transfer	QD/X
n:travel	HZ5L
n:treasurer	]==K
n:trial	7M?b
n:trip	66;n
n:trout	M=Ba
n:truck	?<Ce
n:trust	?VIV
n:truste	>CCe
n:try	a>@E
n:tue	?<aG
n:tues	X8WF
n:tuesday	K*[P
n:turn	HP=a
n:two	QW<N
n:u	aLG@
n:uiterlijk	aEU7
n:uiterste	U?CO
n:um	b@<F
n:und	@7@h
n:under	8L=c
n:unit	4UH[
n:unpaid	^09L
n:uns	;[V=
n:until	4dGE
n:updat	<PCY
n:update	]<FP
n:upi	GDBa
n:upto	Z];<
n:usage	EAGb
n:use	7f<M
n:used	*c6R
n:using	<Z?W
n:utrecht	DACa
n:uw	1_LF
n:v	6:W]
n:va	=PVK
n:vacat	;a?I
n:vaccination	7JaL
n:valable	9W8V
n:vale	>@UT
n:valid	(a1O
n:validity	3g6>
n:validité	?bB?
n:valuation	<;UX
n:value	49aV
n:vence	TfA1
n:vencimiento	UaB@
n:verliert	FaHA
n:verloopt	<^<F
n:vers	<@XU
n:versement	OB=X
n:versé	<CCh
n:vertrag	=aBE
n:vigor	?L?[
n:village	@ATV
n:visa	?MB^
n:visit	<EDa
n:void	2i=?
n:vom	/>2r
n:von	bYI9
n:voor	SRa9
n:vor	a>BK
n:voraussichtlich	=FKf
n:vos	>?Dg
n:vote	<F[S
n:votre	O/Ja
n:vous	H*YV
n:válida	7V;T
n:vóór	CNd8
n:wage	L9>[
n:wait	a<SD
n:walk	C<Cg
n:want	f#CD
n:ward	=9Bj
n:warehouse	CJEb
n:warranty	@a;F
n:was	/";~
n:wash	@U?X
n:water	4<Ci
n:way	9@Gi
n:we	U8MV
n:we're	CQ8_
n:wed	Q1e=
n:wedd	U:YE
n:wednesday	V:VN
n:week	H<Na
n:weekend	C>Jf
n:well	Na@I
n:went	67En
n:were	K;?]
n:which	Q9^K
n:who	C4Q]
n:will	BR<Y
n:wind	=XBO
n:window	R?9Y
n:windscreen	BeA<
n:winter	87?l
n:wiped	=XGQ
n:wir	OG2W
n:wird	>J2a
n:withdrawal	a?GC
n:within	Z@>K
n:without	d.WI
n:won't	7XBZ
n:wordt	U:@U
n:work	-VHW
n:worm	D@XQ
n:would	500v
n:writ	:aV4
n:write	=De?
n:written	KD@a
n:wurde	=;Fg
n:wurden	AGGb
n:y	PV>K
n:year	@Q"^
n:year's	?TFW
n:yes	>=K_
n:you	N0@g
n:you'd	DC@b
n:you'll	)_5i
n:your	V<EW
n:yourself	aF@D
n:zahlbar	Z/2R
n:zahlung	Z8<P
n:zahlungsziel	bBE>
n:zaterdag	AECd
n:zeitraum	:7Dq
n:zone	7T<a
n:zu	aBCC
n:zur	?;VW
n:{x}	K]+P
n:£	d+(F
n:à	RYH?
n:échéance	OU5M
n:été	9:?n
n:überweisen	DBCa
n:überweisung	a97P
n:€	c"'L
p:!	,7Qm
p:#	g:5U
p:$	y%#I
p:%	CN+a
p:;	M+RX
p:?	"DgR
p:a	>SLS
p:ab	'PVV
p:abc	EaHB
p:abgerechnet	aE;H
p:abonnement	>REV
p:about	"Xq@
p:above	LU;Q
p:abroad	;a[D
p:accept	HG*f
p:acces	?F[N
p:accident	C>Dd
p:account	X-C[
p:acorn	^D@L
p:act	N?G_
p:activa	J>Oc
p:add	L:OY
p:added	Q@CU
p:addres	HZ3R
p:adebayo	G?Ga
p:adjust	@<[Y
p:administrator	EG>f
p:admission	U70]
p:admit	BFJa
p:adult	FZ=L
p:advance	a3.S
p:advice	=;Gj
p:ae	KY@L
p:aeaf	gGO9
p:afterward	@ZWD
p:again	Q@^F
p:against	DX;X
p:age	=9>k
p:agency	VX@D
p:agent	CbCE
p:agm	_@PC
p:ago	FbG=
p:agreement	<M[M
p:ahead	2FjH
p:ahoy	?T?Z
p:aid	?aa7
p:air	?SAV
p:al	PS6Q
p:alarm	@M^?
p:all	F0Y_
p:allotment	V?aG
p:allow	acE:
p:allowance	@^LF
p:almost	4YG_
p:along	7W<X
p:already	7V5j
p:alto	EIDa
p:am	(KdR
p:amahle	CEGa
p:amount	Y7KK
p:an	2a6a
p:anke	:RTR
p:anniversary	@bAA
p:answer	O;K]
p:antrag	>EEf
p:anx	H@Na
p:any	"3Hz
p:anyone	>N<a
p:anyth	>XYF
p:app	aJKB
p:appeal	:E:i
p:appear	O;TZ
p:apple	CMKa
p:appli	RO>S
p:applianc	R?Da
p:applicant	4EV_
p:application	L;^O
p:apply	;>Jg
p:appointment	K@9c
p:approv	->Pn
p:apr	B:Hh
p:april	]?CG
p:aprobó	dIB<
p:area	BFAd
p:around	=?bG
p:arrear	k78;
p:arreglar	dIB<
p:arrive	MZ-P
p:arrivée	HHDa
p:as	M4M[
p:ascensor	dC@>
p:assessment	h,@L
p:assignment	BaAD
p:assistance	:SQW
p:assur	>[JI
p:at	BIfE
p:attend	32Za
p:attestation	C?Cb
p:auction	D@=d
p:aucune	@@Bd
p:auf	W*GY
p:aunt	O]9G
p:authority	L@Da
p:auto	OM9S
p:autodraft	aFEA
p:automatic	fEG;
p:automatically	]<GV
p:autopay	P@KV
p:autumn	:PBa
p:aux	CBGb
p:avant	G0cD
p:average	EDNa
p:avis	S<AU
p:avoid	=I]V
p:avon	KDa;
p:award	%R8q
p:b	<YRJ
p:baby	9aWD
p:back	@"Sk
p:bad	RV=U
p:badge	@f6F
p:balanc	W@JR
p:balance	IA7c
p:balcony	?DFc
p:ballot	?CQV
p:band	T?DY
p:bank	V&I^
p:barclay	?F@a
p:barn	DdH=
p:based	GFKa
p:basic	?=Li
p:batch	H<?d
p:bay	K8@f
p:be	:IiD
p:bear	?GG]
p:beatrix	LAc@
p:become	CHEc
p:bee	=_S?
p:been	<nFE
p:before	a?=L
p:begun	@AHc
p:behind	dCT?
p:bei	<=YZ
p:being	>[NP
p:beitrag	h@A:
p:beitragsrechnung	HCGa
p:bell	NF9[
p:below	Y<OO
p:beneficiary	?:Fl
p:benefit	4<Fp
p:bent	>DXU
p:berechnen	f;X4
p:bereit	?DFd
p:bergsig	EX<Z
p:berth	Q9Cd
p:bescheid	C@Ce
p:bestätigen	=J=c
p:betalen	hBA;
p:betrag	I5^M
p:betriebskosten	IBJa
p:beträgt	fA>>
p:better	=VDZ
p:between	G?RY
p:bewoner	BB@a
p:bezahlt	K>C^
p:bic	AFGa
p:bid	aFFF
p:big	JU;U
p:bij	?7aN
p:bike	BV_;
p:bill	q"&O
p:birth	1RVQ
p:birthday	?R?]
p:biscuit	ECaK
p:bit	^D:O
p:bite	dFK=
p:bitte	Q/TR
p:bleibt	O?FZ
p:block	O?NV
p:blood	-GZY
p:blue	E_@J
p:board	c,KG
p:boat	>WEP
p:body	<JKd
p:boerewor	CHHa
p:boiler	@SRP
p:bonjour	-ZXJ
p:bonu	6AQe
p:book	R"SY
p:boot	DJLa
p:born	-7Od
p:borrow	cAC?
p:borrower	X<KP
p:both	N<OU
p:bought	=z(+
p:bowl	TXa3
p:boxe	>QNU
p:branch	.QSU
p:brandt	>a.P
p:breach	EFDa
p:break	]Y6<
p:breakfast	E?ZQ
p:bridge	]:DK
p:brigade	BFJa
p:bring	<3_[
p:broadband	?ZNT
p:bronwen	>GIe
p:brother	a@;H
p:budget	]Aa=
p:bundle	B][9
p:bureau	HD?a
p:burial	cJA>
p:burn	DK@d
p:bursary	=CBf
p:bus	V_89
p:busines	aXN;
p:but	pGD4
p:buy	;*Lt
p:buyer	D=Ad
p:by	P4QW
p:c	=RFW
p:ca	@INa
p:cada	=JFd
p:cadeau	=ZFQ
p:cake	?VFR
p:callum	@@Fg
p:came	JcKA
p:cancel	4PZS
p:cancell	,M4q
p:capital	RJ<R
p:car	V<3^
p:card	?q6?
p:care	@BaW
p:carer	=__:
p:carol	J8P_
p:caroline	I@Oa
p:carri	;R]F
p:carrowbeg	@MXO
p:carry	_DO?
p:carte	1eS?
p:case	,a0]
p:cashier	9;3z
p:ce	>9<g
p:cellar	=_<X
p:center	I>Ja
p:centre	8DR^
p:century	AaX<
p:cert	Fa@B
p:certificate	"[KW
p:certify	BCDd
p:challan	<KJe
p:chang	UA;Z
p:chapel	BHJa
p:charg	V?=R
p:charge	u6F8
p:check	@EP^
p:cheque	m2L4
p:chf	YL>K
p:chief	HFKa
p:children	=JTX
p:choose	:=bQ
p:chose	[:GI
p:church	dA9@
p:circulation	FAGc
p:city	8OHZ
p:civic	IBJa
p:claim	"0cs
p:claimant	@=Lb
p:clas	0aOF
p:class	F]=N
p:clause	IZ>S
p:clean	E4T[
p:clear	d=>G
p:clearance	WM@N
p:client	YQ>J
p:clinic	4ATW
p:clos	:<Sb
p:close	a85Q
p:cm	9@[V
p:co	CO7]
p:coat	L=Ad
p:cobra	@BFb
p:coche	:Z>S
p:code	=%C|
p:cold	W<[E
p:colin	EHKa
p:collection	]=<G
p:college	=V<W
p:collision	E8Lk
p:com	Z6DM
p:come	Z?JL
p:commenc	?YUJ
p:commencement	?RFS
p:commission	1J:n
p:community	CCDb
p:company	8PFa
p:compensation	3>Do
p:complaint	@AJb
p:complet	8V8]
p:compte	M?@a
p:con	RY:J
p:concession	V@FQ
p:condition	BD>d
p:confidential	D?Fd
p:confirm	)ZDe
p:confirmation	868v
p:congratulation	5CQi
p:constaté	aLIA
p:contact	?^II
p:continuou	I@Fa
p:contoso	BLNa
p:contract	Mc8@
p:contrat	7c/N
p:contribution	^R9C
p:contrôle	EBEa
p:copy	@S:]
p:corn	CF?c
p:corner	Y?>X
p:corporation	B@Mf
p:cort	CCEc
p:cost	u3@3
p:costume	cIA>
p:cotisation	f:<?
p:could	Z:CR
p:council	WB<U
p:count	X<VK
p:counter	b@AC
p:country	;>Uc
p:coupon	N.>m
p:coupée	;AZN
p:course	]KV7
p:court	]=;R
p:courthouse	CKaB
p:cover	Jk8<
p:coverage	Mg;;
p:cr	+E9w
p:crane	EFDb
p:credit	JL"a
p:cros	9aDP
p:cross	AFEa
p:crown	^3IJ
p:crêp	=aKK
p:cs	;<Cl
p:current	IP5X
p:currently	?[VC
p:curti	G@Ka
p:customer	]?*T
p:cut	M@2b
p:d	M_'I
p:d'activité	8EY]
p:d'un	FW?U
p:da	>P?[
p:dagteken	FGIa
p:danach	QV@N
p:dance	^CV?
p:daniel	PQ=Q
p:dann	aA<J
p:das	Y9NN
p:dass	L=B_
p:dat	@CEa
p:data	<R>W
p:date	lU-:
p:dated	C@;f
p:datum	748p
p:daughter	E@Ed
p:day	S0RY
p:days	N]V;
p:dc	gGO9
p:de	@DWQ
p:deadline	?BIe
p:dear	"V[Z
p:debit	e9P?
p:debt	h5M;
p:dec	DDBa
p:december	RK3U
p:declin	cG@A
p:deduct	I@Da
p:deduction	X?ZB
p:del	f%V:
p:delay	@@De
p:delight	3CLg
p:delinquent	8FDl
p:delivery	F?=b
p:delorme	@@Dd
p:demand	h?B9
p:den	?NDZ
p:dental	SK<T
p:denver	GB@b
p:dep	F@Af
p:department	;/Gr
p:departure	aD@C
p:deposit	e33H
p:depot	Q:Ka
p:dermot	@Ec@
p:des	H(]U
p:description	ALMb
p:deshalb	L<YN
p:deshkar	X@BQ
p:designation	AAMe
p:detail	6EZV
p:deze	FB>a
p:dezember	aGLA
p:did	L^?G
p:diese	>>]Q
p:diesel	JW>S
p:different	?Hf:
p:digital	UN@R
p:dinner	8Z9^
p:dir	J>ZO
p:direct	T1RQ
p:directly	?JHc
p:director	=@Xa
p:disc	?_FM
p:disclosure	DDJd
p:distribution	>DMd
p:district	F=VW
p:dit	V>SH
p:divid	KF>[
p:dividend	1>Rg
p:dj	aNM@
p:dlamini	CHKc
p:do	:7bT
p:dob	5X3S
p:doc	A?Kf
p:doctor	M<UV
p:document	M^P@
p:doe	H@Cc
p:does	>SIX
p:doesn't	b;W:
p:dog	EY=S
p:doing	>PaG
p:dollar	H[?L
p:domain	>aDB
p:don't	aECH
p:done	PTY>
p:door	71Hn
p:dose	5;Sa
p:dossier	V=SI
p:down	X>/V
p:dozen	I=Mc
p:dr	834v
p:draft	Z9WK
p:drain	U<9T
p:draw	D<7i
p:drawn	N?TQ
p:dres	O@L^
p:drive	4GaI
p:drop	Z=@Q
p:du	Q9;b
p:due	c/QF
p:dues	Z;RG
p:during	]P>K
p:duty	i=8?
p:dwayne	@aHD
p:día	6:[U
p:e	HG(a
p:early	U<<V
p:earn	3UVR
p:earning	>>Ki
p:east	<=Qh
p:easter	<@Jf
p:easy	W<[>
p:eat	>V?Z
p:ee	CFLa
p:eee	BFGb
p:een	G@?a
p:eerste	DABb
p:effect	9DAh
p:effective	=j-A
p:ein	UI3R
p:eine	>KEb
p:einkommensteuer	ECIa
p:either	E?>g
p:el	_B7L
p:election	>@aG
p:electoral	D<Hc
p:electric	>RD]
p:electricity	aC=L
p:eligible	=LLe
p:else	=VHS
p:emi	EEEa
p:emil	^Q<E
p:employ	O:Q[
p:employee	+"B~
p:employer	33aa
p:employment	+>Qj
p:en	L?MW
p:enclos	U)RS
p:encore	[@CK
p:end	Ia5E
p:ende	>[Q>
p:endet	8=Ff
p:endorsement	KbM>
p:ends	WaJ9
p:endur	ABId
p:energy	Ga=R
p:enfant	GAKd
p:enjoy	T>L]
p:enroll	aDDC
p:entro	W=<V
p:entry	aC4K
p:entsprochen	DIJa
p:equipment	HaY>
p:er	L<PV
p:erhalten	B:=e
p:erreur	a>=F
p:error	?BBe
p:erstattung	=FGb
p:es	@3Hi
p:essensgeld	bEJ>
p:est	T1@W
p:estimada	0a;U
p:estimado	;XBT
p:estimat	e<>B
p:estimate	T8?_
p:está	P@DU
p:et	>XHS
p:eur	k"?D
p:euro	f'9M
p:even	K?]H
p:evening	aGK>
p:event	8FFd
p:every	1G<o
p:everyone	8UMW
p:ex	GAHa
p:exam	Q<PS
p:examin	RXT@
p:examination	h:9@
p:example	0^:L
p:exception	EKFa
p:exces	@E>f
p:excit	bGL>
p:exemption	;YLN
p:exp	EBGa
p:expect	>>j7
p:expens	E>Da
p:expir	Lf-?
p:expiration	>gC<
p:expire	<[YB
p:expiry	2j1=
p:extend	.l2E
p:extension	aDBC
p:extra	[I@L
p:eye	EK:c
p:eyes	=AT[
p:f	.T.a
p:facture	Y<CR
p:fail	aSR?
p:fairbairn	J=Nd
p:fall	^@@J
p:famili	X7OK
p:familie	MV:N
p:family	LMd>
p:fancy	>@N]
p:far	^R=A
p:fare	M?VO
p:farm	F[@K
p:fast	4a<S
p:favorable	@P@X
p:fd	@ULS
p:featherstonehaugh	EDGa
p:feb	dJA=
p:february	E@WV
p:fecha	GV:O
p:federal	AJKc
p:fee	l<(C
p:fees	f"/L
p:fell	Z@KM
p:femi	@G@f
p:fence	Z[<@
p:ferreira	8QL^
p:ferri	LBNa
p:fetch	Y?XD
p:fiesta	K@Ma
p:file	Ra<J
p:filing	V@E_
p:fill	T64d
p:final	@I=d
p:finance	c@>B
p:finch	BV<R
p:find	XM?Q
p:findet	>=Na
p:fine	b8IE
p:fire	0Y[C
p:first	[1LR
p:fish	;Z=Y
p:fitnes	<d>E
p:fitt	@2Dj
p:five	Pb,>
p:fix	@^LK
p:fixed	WhC1
p:flat	]^0@
p:flexible	>>bD
p:flight	B.Kh
p:flood	BM9d
p:flown	W^D=
p:food	7XXE
p:forgiven	BCJa
p:form	>(fI
p:fortnight	aMC@
p:foster	BT@X
p:four	GQ2^
p:frau	>WBR
p:free	32<w
p:freeze	GD?_
p:fresh	@EZN
p:fri	@<ST
p:friday	B2Cj
p:fridge	9NYP
p:friend	QJ5U
p:from	4ZKV
p:front	P?KW
p:full	MM>T
p:fully	5BUc
p:fund	f4>E
p:funeral	bID>
p:furniture	AFHc
p:further	;7Ub
p:fällig	DFDa
p:für	OQ8Q
p:g	<W?S
p:g'day	<SYK
p:gafa	DDIa
p:galette	@AAe
p:garage	PJ>X
p:garden	@IYU
p:gas	<XTL
p:gate	Q5]F
p:gavin	ACId
p:geachte	[R@D
p:geb	ECEc
p:geboren	BBDb
p:geehrte	@Z7Q
p:geehrter	7Z8Q
p:geld	IEBb
p:gemeente	DEFd
p:general	4PAc
p:gentile	6CQa
p:gentle	XXD>
p:get	0P2j
p:gethin	@WNP
p:gets	_8GD
p:gett	4aQO
p:gift	0e0K
p:giro	ZDZ@
p:given	IPa>
p:giving	>?S^
p:glas	BKHa
p:glycin	G?Ha
p:gmbh	?BCc
p:go	Y=SI
p:goes	M6F^
p:going	>_/]
p:gold	I?Nc
p:golden	DDFa
p:gone	GF6a
p:govern	:GLg
p:grant	9T8a
p:grati	:HQX
p:green	?YFJ
p:ground	Y:UH
p:grove	PB?]
p:grupo	AH?c
p:gst	Z<6V
p:guarantee	@XZF
p:guest	?@XY
p:gunsten	L?DZ
p:guten	<T9U
p:guthaben	(7Un
p:gültig	8g<?
p:h	N.aP
p:ha	NA9[
p:haben	F^.N
p:had	a_;7
p:hale	Z>CS
p:half	k,.J
p:hall	MGg@
p:hallo	Gg:?
p:halv	cHC>
p:hannah	BFAa
p:happen	bBMF
p:happy	[ZG@
p:harbour	?JQY
p:hard	DBAb
p:hart	CFOb
p:has	NW2T
p:hasn't	Qe;8
p:hasta	@=:f
p:have	5MaM
p:haven't	=jT9
p:having	<]AP
p:hb	@PHT
p:he'll	?GZQ
p:head	kT:4
p:hear	6JSX
p:heat	>Y;[
p:hebt	?=Af
p:hedge	JR@T
p:heeft	U<<P
p:held	[7QT
p:hello	0pc2
p:help	.WH^
p:hereby	QEa?
p:heron	@SGY
p:herr	0h0C
p:het	eQT/
p:hi	<Uh@
p:hiermit	9X@Q
p:high	_<CL
p:hill	GEJb
p:him	S;6Z
p:his	]9>O
p:history	CFHa
p:hiya	E^?P
p:hoa	^GQ@
p:hola	3d:E
p:hold	X?NN
p:holder	5d1E
p:holiday	U0aT
p:home	O>aI
p:honda	F8Mj
p:hope	OW?Q
p:hospital	]J1L
p:host	@ULP
p:hotel	;@>l
p:hous	L5Cb
p:house	JK@Y
p:household	M8QW
p:hr	;D@f
p:hull	G>?c
p:hut	<:^N
p:huur	V=TF
p:huésp	BCKb
p:hyde	M@Kb
p:i'd	]@:O
p:i'll	ZT9F
p:i'm	_KL?
p:i've	ZZQ6
p:iban	@AEc
p:ice	[F@R
p:ich	Xa6@
p:id	>ZQF
p:if	W:JS
p:ignore	CHEa
p:ihnen	*]IR
p:ihre	5dEQ
p:ihrem	4TMT
p:ihren	AV?a
p:ihrer	;Y<P
p:ik	]?@G
p:im	R]?G
p:important	>CKf
p:importe	[AY=
p:inc	D;Cd
p:incident	DALc
p:incl	^@KM
p:includ	[Q;H
p:income	86Me
p:inform	aWE>
p:information	.O2b
p:infringement	BDFe
p:inspect	8XEQ
p:inspection	3WIT
p:install	9Z=X
p:installment	NO;T
p:instalment	wC.-
p:instead	3ZUQ
p:insur	;Y<Q
p:insurance	:e/K
p:int	;AGe
p:interest	O@<Y
p:interim	=EJc
p:internet	>WMU
p:into	SP]=
p:inv	S7>U
p:investment	B:Ig
p:invit	;aWD
p:invitation	@VAU
p:invoice	g("M
p:ip	@JL_
p:iqbal	HEIa
p:ironbark	@RDa
p:island	D?Ke
p:issu	U_??
p:issue	Sd+=
p:it	POX@
p:it's	IUh6
p:item	L9YN
p:its	@??k
p:itself	>AJa
p:j	*IM^
p:jab	?@Bd
p:jahr	a@BC
p:jahresabrechnung	JBLa
p:jan	kHG6
p:january	c35H
p:je	:MMZ
p:jess	:LNg
p:job	9H=h
p:john	8<Gn
p:join	,=]W
p:jonna	T>FW
p:joseph	ACDb
p:journey	D<Gh
p:julie	H@Ma
p:jullie	>9YT
p:july	@B[[
p:june	O=@a
p:junior	_<Z?
p:jury	96[a
p:jusqu'au	Ga8D
p:just	?aIK
p:k	K_,F
p:ka	?IHa
p:karte	@XCV
p:keine	@DHa
p:kennel	?LB^
p:kenneth	GEHb
p:kenteken	IAEa
p:kestrel	D@Hc
p:kettle	FHFa
p:kia	@EXT
p:kids	B<XX
p:kind	GU=U
p:kindly	U9MP
p:kit	>VTP
p:kitchen	JH3a
p:kl	6Z<M
p:klaar	6CW[
p:km	aNZ7
p:know	>aMN
p:kommt	CS?U
p:konto	;?UZ
p:kowalchuk	MS?O
p:krankenkasse	?ECc
p:krijgt	19Wa
p:ksh	o"%E
p:kw	BBBe
p:kwabena	CCGc
p:küche	YYE>
p:kündigung	8Z6T
p:l	+JIf
p:l'année	DA@c
p:la	a2WF
p:lab	<I]L
p:label	Ha@F
p:labour	:ZJV
p:ladi	aF:D
p:lady	<MJe
p:lakeshore	>NOb
p:lamb	CBHc
p:land	Y>QH
p:landlord	@]IR
p:lane	P9ZK
p:lantern	@D=j
p:large	=@]Q
p:las	48^T
p:late	Q1LT
p:later	1/Sk
p:latest	5;Oi
p:lawn	>?@g
p:le	NCbC
p:learn	DEBc
p:lease	"h.T
p:leav	;RD^
p:leave	;_Y@
p:leclerc	Wh?4
p:lee	EGHb
p:leed	:@aN
p:left	=r?7
p:legal	FADa
p:leider	TPW>
p:lender	U=A[
p:lens	DaJA
p:leo	^Fa:
p:les	Y2TJ
p:less	F76i
p:lesson	f)3D
p:let	eH2C
p:lets	<cCC
p:lett	=bCD
p:letter	W8QO
p:letting	F;Jg
p:levy	d11D
p:lhr	DBaA
p:liable	j?C7
p:library	NRc:
p:licence	=f<E
p:liebe	T,[H
p:life	;UGT
p:light	<T>Z
p:lime	EBDa
p:limit	Va:G
p:lindqvist	CN;a
p:line	<4Mi
p:ling	BDFb
p:lion	A@VS
p:lis	CAaB
p:lisbon	HAGa
p:list	*<eZ
p:listen	IGGa
p:litre	DAId
p:little	L0.c
p:loan	L6VR
p:local	B?Ic
p:location	>a?D
p:lodg	@J_D
p:log	BHAb
p:long	MY@G
p:look	;aNG
p:lost	Z=HM
p:lot	a91R
p:lots	_Ga:
p:love	FaTD
p:lovely	6T[P
p:lover	?GIc
p:low	:TBZ
p:lower	P:OV
p:ltd	F1<n
p:luck	@L@e
p:lump	@GJb
p:lunch	L?OZ
p:luzern	F@Oc
p:läuft	?cE=
p:macht	RE?W
p:madam	UUK@
p:madame	BZ*Q
p:mahnung	@?Ed
p:main	R8UT
p:maintenance	j3:B
p:make	<R?a
p:making	Q;VR
p:male	D;Eg
p:malik	FaGA
p:man	OR=W
p:management	CDEa
p:manager	L@Lb
p:mandat	:aDD
p:mani	M@Ma
p:manoel	CCEc
p:many	<:bL
p:march	a@EG
p:marco	><@e
p:mardi	QB;Y
p:margaret	Ad6G
p:marisol	=e<E
p:marital	E>=d
p:mark	<WDT
p:market	B>T_
p:mary	@FCc
p:mastercard	]>EV
p:mat	9@Xb
p:match	RA9a
p:mateo	Y<HN
p:material	;>Ei
p:maternity	3QDc
p:math	=GEh
p:matter	V9UN
p:matur	3[_@
p:maturity	:[KL
p:maximum	DLAa
p:mdm	MT>T
p:me	Z<FP
p:measure	FCaE
p:medical	=KD_
p:meet	>)s;
p:mehr	CY@U
p:member	HRaD
p:membership	Xf<6
p:memo	FGLa
p:mend	EDd=
p:mendez	CCEc
p:menon	N;Oe
p:merci	==VW
p:message	@<Hg
p:met	2;aU
p:meter	[+EU
p:method	U:XJ
p:mevrouw	V]>@
p:midnight	E6]O
p:miete	>@_E
p:mieter	@FGb
p:mill	[A[?
p:millbrook	ADGd
p:million	@MNa
p:milner	FIDa
p:min	eEH?
p:minimum	SE8U
p:minut	->>s
p:minute	GKBb
p:miss	D4Lc
p:mit	*HSa
p:mme	;XSK
p:mo	@YCP
p:mobile	f[?6
p:model	BGGa
p:mois	=@XW
p:mon	88YX
p:monate	JZ?J
p:monatlich	@IKa
p:monday	CN6h
p:money	^;AN
p:monsieur	<b0N
p:montant	N@FV
p:month	VR#R
p:month's	R?=a
p:more	a[4A
p:morn	-ZZI
p:mortgage	7SKW
p:moss	BBIb
p:most	P?OT
p:mother	CFGb
p:motor	<V;[
p:move	LB>e
p:moving	+]>a
p:mr	"VO]
p:ms	&OXY
p:much	X9GO
p:mulhearne	Db6F
p:mum	>Vc=
p:mumbai	H=Cg
p:music	@ZVC
p:must	a[M:
p:mutual	U@DR
p:mutuelle	X9>Y
p:my	[@HO
p:möglich	=D?c
p:n'a	a@CK
p:n'est	?aAE
p:naar	PVV<
p:nach	a9>F
p:name	4QF^
p:national	8X?R
p:natural	bAK>
p:nd	S;<U
p:ne	IQ>V
p:nearly	Es63
p:nee	>GLd
p:need	1IaW
p:neft	?G[P
p:neighbour	58Td
p:neo	@TIX
p:net	V'1V
p:netto	8CFi
p:network	?TDR
p:neuer	AFLa
p:never	cZ75
p:new	H"Di
p:news	2S[Q
p:nexgen	?d5@
p:next	N@[O
p:nf	9>>g
p:ni	=BCe
p:nicht	X@c6
p:niet	S+ZI
p:nieuwe	<BHf
p:nil	TD5T
p:no	-eLQ
p:nobody	WY@@
p:noch	bQF9
p:nog	]_2:
p:non	T56X
p:none	M7C_
p:noon	98Jg
p:noreen	Od@9
p:normal	?B<j
p:normally	FJHa
p:northern	>@Y[
p:not	KP9[
p:notary	=<Vc
p:noth	6I9k
p:notic	JN3]
p:notice	N*Hc
p:notre	Sa4>
p:nous	8RaF
p:november	aDBB
p:now	ZPS=
p:nowak	H@[R
p:nr	+d7L
p:nudge	KWZ?
p:number	[]+B
p:numéro	;iE8
p:nur	63Kl
p:o	JB5c
p:ob	BBGa
p:ochoa	Of@:
p:october	b?AG
p:oe	KJHa
p:off	>-.{
p:offen	g==<
p:offence	J5RZ
p:offer	1BGn
p:offerte	:T;W
p:official	?QI]
p:oh	?EGg
p:ohne	=SE[
p:oi	@WNP
p:oil	FHEa
p:okonjo	<cI@
p:oktober	K@BZ
p:old	<NZV
p:oluwaseun	>[EP
p:once	UF3W
p:online	Y1[D
p:only	7K-h
p:ons	?I]I
p:oops	dCE>
p:op	5SAa
p:open	F5XX
p:optician	=Q^F
p:or	7-^Z
p:ora	@EXT
p:orchard	@VKY
p:order	X"=^
p:org	GBMc
p:ort	>9Co
p:osei	BGIa
p:other	T14a
p:otherwise	?=<j
p:ours	>XWO
p:outage	FFIa
p:outside	TZ:E
p:outstand	[*QL
p:outward	Ma<L
p:overdraft	RS?N
p:overdue	b7;G
p:overpaid	J=Ca
p:overstay	D=Kd
p:owe	^N:I
p:owed	:?<k
p:owes	aGD?
p:owing	Z37X
p:own	BH?f
p:owner	^Q?C
p:oyelaran	EDJa
p:p	@XNM
p:pa	7jA9
p:paciente	O@HV
p:pack	Q^1H
p:package	>[IP
p:paga	X>?Q
p:page	c"8U
p:pago	dBB?
p:paid	R61a
p:panel	=dCB
p:papadaki	EFGa
p:paper	V/VI
p:par	QU+Q
p:para	Z99Q
p:paranca	aNM@
p:parcel	N>NT
p:parent	I"iB
p:parfitt	H@Ma
p:park	8]MJ
p:part	jOX,
p:parti	?FIf
p:participat	ABId
p:partir	<G=g
p:pas	UI5R
p:pass	3hGB
p:passenger	?B]N
p:passé	FB@b
p:patience	AMLa
p:patient	>=Mc
p:patron	BH=b
p:paul	DCJa
p:pax	CEFd
p:pay	Z"Fa
p:payable	G"ZX
p:payer	[9VE
p:payment	t>>9
p:paynow	=@WU
p:payout	9DGh
p:payslip	9GNg
p:pedi	M@Ma
p:penalty	Z,OK
p:pennant	CCKd
p:pennine	:>Ej
p:pension	D,7l
p:perform	;?[W
p:permission	EaL?
p:permit	AkG6
p:person	@21q
p:pesa	BGAf
p:pet	OJ;a
p:peter	AGAe
p:phone	V;VK
p:photo	6P^J
p:photograph	=IWW
p:piano	VE?S
p:pick	C9^O
p:plac	HDBb
p:plan	CaY>
p:plann	NB?d
p:plate	JeO:
p:platinum	FCKb
p:play	<V?]
p:plaza	C>aI
p:pleas	@DHd
p:please	?"hT
p:pleasure	A9>m
p:plot	Z=ON
p:pls	aGEB
p:plumber	LB?]
p:plus	I(Ga
p:pm	.HhL
p:po	aPGB
p:pocket	aW=;
p:point	GW?O
p:policy	8m?=
p:policyholder	?AFd
p:poll	?BZM
p:pool	<>9l
p:por	]75Q
p:port	CCNb
p:portion	Z=9Q
p:pos	BD=m
p:position	@HCd
p:pottery	=VZD
p:pound	e<P4
p:pounder	B<Dh
p:pour	a2@V
p:pp	8DFh
p:practis	H_U>
p:prairie	>P?Y
p:pre	=99l
p:premier	DBBb
p:premis	GfD;
p:premium	fc"2
p:prepaid	6b;H
p:prepar	SaG@
p:pres	WD@Q
p:prescription	:]NO
p:present	4HN]
p:president	ABIe
p:pressure	@CXS
p:prev	AFIc
p:previou	2;Hu
p:price	8D%o
p:primary	@EN^
p:prime	C@UY
p:principal	7bWA
p:print	I5TY
p:private	YR>M
p:prize	M>@Z
p:process	2ZFU
p:produc	@HMc
p:product	@Q@V
p:program	;<=j
p:programme	GFLa
p:propane	HJEa
p:property	]W9@
p:proprietor	>aJG
p:protea	^TL=
p:protect	=_HH
p:protection	KM@V
p:provider	;_CG
p:provision	bJJ>
p:pruitt	Q<BV
p:prämie	>VGa
p:préstamo	Y?^9
p:pt	BIKa
p:pta	[HT@
p:pty	G@Ha
p:public	:8W^
p:pugh	BJMa
p:pump	;UXJ
p:pune	?aHN
p:purchas	>^9V
p:purchase	N7Ea
p:purpose	?8Fk
p:pvt	H=Kd
p:póliza	JV=P
p:qty	HLDa
p:qualify	>TLY
p:quarter	[55P
p:que	Ne.>
p:question	6;Na
p:quick	Xa>A
p:quintero	F<Kd
p:quiz	@FAa
p:quot	BKJa
p:quote	DBAb
p:r	p'8D
p:ra	BB@a
p:rabi	;CfI
p:rack	PE@Z
p:rahul	GHLa
p:rais	cFBA
p:random	?IYM
p:rappel	[AV>
p:rate	Kc0G
p:ratenkauf	@D@b
p:rather	_<a5
p:rawcliffe	Qa8G
p:ray	9NSW
p:rd	cJ>A
p:reach	QW;J
p:reader	<;>m
p:ready	[2e2
p:reason	:4Og
p:rec'd	aCHG
p:recall	7;^W
p:receipt	F2Di
p:receiv	F29j
p:rechnung	E.9k
p:rechnungsbetrag	bFJ?
p:rechnungsnummer	ADLa
p:recibo	YA>J
p:recipient	G]@F
p:reckon	CAHc
p:reconduit	=Z=P
p:record	5OL^
p:red	EZ@N
p:reds	CDHa
p:ref	3DAi
p:reference	VJ<M
p:refill	EeM;
p:refund	/.Jr
p:refuse	]HW@
p:reg	9]?K
p:regal	DEHb
p:register	<QTR
p:registration	[a1=
p:registry	CGDc
p:regret	TN@N
p:regular	bEH>
p:rehearsal	8:Fl
p:reimbursement	KaL@
p:releas	:BCg
p:relief	;ENg
p:remainder	CXa@
p:remboursement	;GHd
p:remedio	E?@c
p:remember	>TUT
p:remind	cGE?
p:reminder	fR1=
p:remov	=FEc
p:removal	DFLa
p:renew	R_0H
p:renewal	^V7@
p:rent	q>78
p:repa	iEE6
p:repair	X@ZG
p:repay	_>?I
p:repayment	j9>9
p:replacement	Q9:[
p:reply	;=6l
p:report	>,_S
p:representativ	BGEc
p:republic	@AAj
p:request	H*Q[
p:requir	@BGc
p:reserv	e:Y9
p:resident	2Q6_
p:residential	DDFg
p:resort	DCJa
p:respondent	<IDe
p:rest	O<WH
p:restart	aB<L
p:reste	db42
p:result	T@XF
p:retain	F^@F
p:retir	<NYM
p:revenue	Z>DP
p:reçu	S;AX
p:ridzuan	EFIb
p:river	=;=f
p:rod	A_@F
p:roll	<I6c
p:roof	N=Ba
p:room	KM_<
p:root	AHKc
p:rosalind	@k>8
p:rose	@FKc
p:rotten	AJJb
p:rout	DCKa
p:row	;RTQ
p:roy	HDLa
p:rs	g;+E
p:rue	K;SV
p:rule	fU;6
p:rush	H@@b
p:règlement	@?Ae
p:réglé	BA=g
p:réglée	R?HX
p:régulariser	IF@a
p:s	.SOa
p:s'élève	eKK;
p:sa	EBJe
p:safe	=ABe
p:safety	8aRC
p:said	cU,=
p:salary	53Er
p:saldo	L=EZ
p:sale	P-H_
p:salina	DAGe
p:salty	I@Oa
p:same	<IU]
p:san	VR[=
p:sander	U@HT
p:sanz	@BHe
p:sat	J2MY
p:satisfactory	BB8h
p:saturday	?7W[
p:sauf	_88M
p:save	P6:a
p:saving	/FAl
p:say	2_PL
p:says	T4IX
p:sc	SQ8Q
p:scan	[?a>
p:schedul	@:Va
p:schedule	cA=G
p:scheme	_>7K
p:scholarship	6NaO
p:schon	@GWS
p:school	H.@e
p:science	SC>Y
p:scout	V>VF
p:scrap	>ONc
p:se	@IDa
p:season	Lc&H
p:second	V;_B
p:section	R/7e
p:security	AFCc
p:see	H6Df
p:seen	6JVa
p:sehr	2d*N
p:seit	SQ<P
p:selangor	>HDf
p:selbstbeteiligung	CGFc
p:select	N?Ab
p:self	aAAH
p:sell	>A>i
p:semester	]VB@
p:sent	a.NM
p:separate	CIIa
p:september	?IBd
p:sera	1C]R
p:serial	;W?P
p:serv	Z7FP
p:serve	DJb@
p:server	:HKd
p:service	8JNa
p:session	_G5K
p:set	U+XN
p:settl	DR6b
p:settle	P;DX
p:settlement	V@CU
p:seven	;WIT
p:sewer	dBI<
p:sex	;M?[
p:shall	?]MG
p:share	R0LU
p:she	:=YY
p:shed	@VOR
p:sheet	6?6m
p:shift	<=Cm
p:ship	V<ER
p:shop	LU-R
p:short	X/OU
p:should	CSc@
p:show	T)Gg
p:shown	M9DZ
p:shri	>ALg
p:shut	5B[Y
p:si	aW<;
p:sich	P;^F
p:side	=QMY
p:sie	B=>i
p:sig	BC@a
p:sign	M:cF
p:signature	Z0EP
p:signor	=LYL
p:silver	<;Y]
p:sim	=[@P
p:since	LkG6
p:sind	R6LV
p:singapore	R8ZJ
p:sink	]<>N
p:siobhan	<:Kg
p:sister	C;<g
p:sit	CIHc
p:site	4e5L
p:sitt	U]=C
p:sk	Ab;@
p:skiing	EGDb
p:sleep	:XCP
p:slip	VO?O
p:slipp	PS>S
p:slx	HaM@
p:smith	>AKh
p:smoke	?ZRC
p:smt	@<De
p:society	ZNW=
p:sock	?HaC
p:sofa	G>RY
p:software	@>Lg
p:softwork	I?La
p:soit	M@UO
p:sold	-CYc
p:someone	AEa@
p:someth	3>_Y
p:somme	S:RP
p:son	TQa:
p:sons	9BX]
p:soon	UaD@
p:sorry	T79_
p:sort	O:>c
p:souscrit	FAGa
p:spa	>]CQ
p:special	E7Vc
p:speed	>GXY
p:spend	31a^
p:spent	?aM=
p:split	[@CH
p:sport	UT[<
p:spread	n<X1
p:spring	S6KX
p:spätesten	=DZW
p:squad	fIE:
p:square	H@WX
p:sr	:5@o
p:sra	=NDa
p:st	HJ<]
p:stadtwerke	EDIa
p:stage	^B@F
p:stair	7ZRD
p:stall	aDJC
p:stamp	SI8Z
p:standard	5R;]
p:start	GO=X
p:state	G5Bj
p:statement	a",k
p:station	:IaK
p:stationnement	UVZ:
p:statt	J9ST
p:statu	>T1_
p:stay	[R^5
p:steht	<ZGP
p:step	V@ZC
p:sticker	@aAK
p:still	iNP/
p:stop	F@WS
p:stopp	]G<K
p:storage	b]>3
p:straight	=CAf
p:street	DX@Q
p:student	fHHD
p:studio	[=DO
p:sub	T]I?
p:subject	VN0[
p:submitt	Q=VO
p:subscription	fW+:
p:succeed	@XLV
p:such	A=Cf
p:suit	?@V]
p:suite	fEC=
p:summary	9?Ei
p:summer	X]T?
p:summon	P@aG
p:sun	<9^Y
p:sunday	D8T[
p:super	=JKa
p:support	[U?C
p:suraksha	JANa
p:surf	C@Kb
p:surgery	R93d
p:survey	;6Mb
p:suspend	T?YI
p:svwz	88Bo
p:swap	@DR[
p:swimmer	^WP;
p:switch	5GPa
p:sydney	@AW]
p:system	CF?e
p:t	>OLY
p:tab	Z=?O
p:table	^1BM
p:tablet	BBaE
p:tacitement	>aAG
p:tag	.c/Q
p:tage	ADHa
p:take	E3YY
p:taking	AbB@
p:talk	<7Ve
p:tan	72Ta
p:tandartspraktijk	FDKa
p:tanvi	cA;B
p:tap	=7Ah
p:tard	;B;i
p:tare	?REV
p:tariff	N:@_
p:tarjeta	A@S[
p:tax	^4;U
p:taxed	=JJe
p:taxpayer	=CKh
p:tds	<HHc
p:te	c8<I
p:tea	A@Af
p:teacher	>@XT
p:team	NN<U
p:tel	T?FV
p:television	GCGa
p:temporary	FaI=
p:ten	XaE:
p:tenancy	H[@L
p:term	^S8F
p:termination	?XHN
p:terug	3?>m
p:test	/SZN
p:th	aDa.
p:than	GJ;b
p:thandeka	VcI8
p:thandi	BAHc
p:thank	9OJ]
p:that	<LTV
p:that's	IK"i
p:then	6B=l
p:there	<<Kk
p:there's	VM];
p:therm	GIJb
p:thing	>VZP
p:think	:<Of
p:thirty	BDOc
p:thornbury	CEAd
p:three	af";
p:through	/YXQ
p:throw	EBDa
p:thru	AM@Z
p:thu	;:fC
p:thur	>>Xa
p:ticket	9V<_
p:tidwell	aR?>
p:tiene	N>@[
p:tijd	>ZAL
p:till	f/AU
p:time	QYS?
p:tin	SL7V
p:titl	ABId
p:title	/,U_
p:titulaire	JaJ@
p:titular	?VAQ
p:to	6CX]
p:today	V8RR
p:together	Q?6_
p:toll	_@?G
p:ton	G@B^
p:too	J>XO
p:took	6a?T
p:tot	TG=Y
p:total	h"GF
p:tour	Q?[I
p:tout	A?Bd
p:toward	G><b
p:towing	DAEb
p:town	89Co
p:trade	:SGa
p:traffic	EH?e
p:traiga	?DS[
p:train	0HTZ
p:transaction	5G;g
p:transfer	=4Mi
p:transport	aPI>
p:travel	+lU9
p:treasurer	IU6W
p:treat	B4:j
p:treatment	CDHc
p:tregear	HBDa
p:trial	aXU8
p:tried	eR@8
p:trim	eJL;
p:trimestre	c=@B
p:trip	GR0V
p:truck	Fc7?
p:trust	[Ta5
p:truste	6HMk
p:try	2N7j
p:tu	MO9W
p:tue	7=UX
p:tuesday	S=ZD
p:tuition	HO=Z
p:turn	@Y/V
p:tv	C:[P
p:tva	bIG@
p:twelve	:PDa
p:twice	0QDi
p:two	Ea=Q
p:type	%fPA
p:tyre	Z9?T
p:tyrecredit	gFN9
p:u	;KNa
p:uhr	K,WR
p:um	V5MR
p:un	0VIY
p:uncle	?MBY
p:und	I0?c
p:une	O?@_
p:union	[XC@
p:unit	a..U
p:unles	44Pg
p:unpaid	h:,H
p:unser	:<Be
p:unserer	B?@c
p:unter	ACOa
p:until	P?G[
p:unus	AbK@
p:updat	5?aU
p:update	95Xa
p:ups	I]Y;
p:ur	W@]E
p:urn	FGEa
p:us	HV"a
p:usage	KS?P
p:usd	VB<N
p:use	G-Gl
p:usual	S:SS
p:uw	@IF^
p:vacat	E@Ld
p:vaccination	AIe=
p:vaccine	997r
p:val	BFCa
p:valable	HDDa
p:vale	BEDc
p:valid	8aXD
p:validity	AGJa
p:valu	<F?j
p:van	:8T]
p:vanaf	8CWV
p:vat	p1VB
p:vehicle	?d0K
p:veos	EFIb
p:verification	JFIa
p:verwarnungsgeld	e=?<
p:very	45Va
p:vi	S[?C
p:vicarage	B?@d
p:vice	EDLa
p:vier	FDDa
p:villier	HIcA
p:vin	?aHC
p:violation	ECHa
p:visit	<a<O
p:visitor	FW^?
p:vo	DEGa
p:vom	CK=a
p:von	T)>]
p:voor	RU-L
p:vor	^X6C
p:vos	1f^4
p:voted	>MNa
p:votre	<]RL
p:voucher	Ga1M
p:vroom	6Z<U
p:vóór	LDCb
p:w	>SKU
p:wage	).Tt
p:walk	4IbF
p:war	=?O_
p:ward	AU:X
p:warrant	>]=K
p:warranty	;g?@
p:wasn't	pA:/
p:wasser	R=RN
p:watch	>aDI
p:water	Y+*b
p:way	NN8U
p:ways	aGG@
p:we	NSa<
p:we'd	RbI:
p:we'll	;9Jn
p:we've	LV:V
p:wednesday	8FYX
p:week	?QbI
p:weekend	L5XP
p:weekly	O?TQ
p:wegen	A[:R
p:wei	=9Bj
p:welcome	B<Wa
p:well	1JO_
p:went	S>4^
p:werden	=AaS
p:were	XR'L
p:what	VL+U
p:what's	PQ6Z
p:when	HK;]
p:whether	IECa
p:which	a[??
p:while	4=9l
p:whitby	??Af
p:white	GaM@
p:who	5DX]
p:whole	E/Kg
p:why	B;;h
p:wick	UL>[
p:wie	;CPa
p:wieder	<ZSD
p:wife	JCKa
p:wij	H=ST
p:will	+BlP
p:wilt	B]?L
p:window	a8HQ
p:windscreen	AW=V
p:winifr	>FFf
p:winter	?B/o
p:wir	?TZE
p:wird	M,aD
p:wish	PW=N
p:wit	H=Jc
p:with	>NLY
p:withdrawal	>AS[
p:withdrawn	4>?o
p:within	J,ZT
p:wochen	BDBa
p:wohnung	GFBa
p:won	?<Mc
p:work	I.Mc
p:worker	<PD]
p:worth	9[TI
p:would	@NaH
p:writ	9Y@Q
p:write	QA>]
p:written	B]4R
p:wrong	9DKd
p:wrote	ZM=I
p:wurde	F;=c
p:www	=FFg
p:x	bJ'F
p:y	B&Sa
p:year	;~?%
p:year's	^ZY/
p:yearly	TT@I
p:yes	U64X
p:yet	Y[;B
p:york	GKCa
p:you'll	?,Dk
p:you've	BnK7
p:your	@jX=
p:yourself	>A_J
p:yr	NA?Y
p:yusuf	XaC?
p:zahlen	K9YR
p:zahlung	<>>i
p:zero	Z;>O
p:ziehen	EIHa
p:zone	Z_/>
p:zu	VC<T
p:zum	VRV<
p:zur	>2>l
p:zürich	A?Ga
p:{x}	6QbO
p:£	x"&N
p:à	dL?A
p:échéance	Gd?9
p:été	R7QR
p:über	ON6Q
p:übergeben	=IFd
p:€	~"":
p:₹	Q9?V
p:⏎	/JIk
p:期	>JFc
p:第	>JFc
s:! #	aBZ>
s:! biscuit's	G=Gg
s:! book	BDBb
s:! can	>[?P
s:! day	>LAa
s:! it	J=@^
s:! last	C4VY
s:! we're	aJa9
s:! you	;VPP
s:! your	=UBW
s:! {x}	H>Ke
s:! ⏎	=AXS
s:# #	GV=T
s:# $	YF1M
s:# .	OP2U
s:# :	NMa=
s:# ;	>FCf
s:# a	<-;q
s:# account	Y@EN
s:# after	a?SA
s:# ahead	?UQS
s:# all	@OAa
s:# am	a]>=
s:# ams	GDEa
s:# any	=>Ig
s:# appointment	BFEd
s:# apr	E?Lc
s:# are	a?@H
s:# arrival	B:Bg
s:# arrive	N8Gb
s:# asked	<LJd
s:# at	a39P
s:# au	N@GW
s:# auf	K;?a
s:# auszahlung	?CHc
s:# b	U?GY
s:# back	NA<X
s:# band	JCNa
s:# bank	aC@K
s:# be	iH1?
s:# before	U3TK
s:# bezahlt	>ELc
s:# bis	@1Wa
s:# bond	cHG?
s:# both	aLK>
s:# bought	99Dm
s:# bring	bHP;
s:# by	_.1P
s:# c	=Y:Q
s:# card	:3=m
s:# cash	fGV6
s:# charge	cBJ>
s:# check	Q@GV
s:# chhaya	=BJd
s:# clear	bLJ>
s:# clos	1>Ep
s:# code	V=FZ
s:# come	LB:a
s:# commenc	3aIM
s:# contract	aTB<
s:# cover	CENb
s:# credit	9aGM
s:# dagteken	FDHa
s:# date	Q:?[
s:# dated	;FKf
s:# datum	GEKa
s:# days	<a@Q
s:# de	8XWN
s:# deal	@QLW
s:# debit	g?D:
s:# delinquent	i<I8
s:# depart	HDMa
s:# deposit	CA>e
s:# discount	d@M>
s:# dl	C?Ef
s:# dose	7>VV
s:# down	6ZKV
s:# draft	aFL@
s:# drive	B@aP
s:# due	b3KB
s:# e	=LMd
s:# each	aC@H
s:# effective	5KK_
s:# ending	7UKS
s:# et	?FYQ
s:# exp	?lC4
s:# expect	cCGA
s:# expiration	EfJ:
s:# expiry	>bHA
s:# fall	bGK@
s:# fee	a@AH
s:# file	@BaL
s:# final	jYK0
s:# first	[8AI
s:# for	?&_Z
s:# free	K;Ac
s:# freiburg	DBHa
s:# from	GE<^
s:# full	a?GG
s:# fällig	N>DZ
s:# für	CBJc
s:# given	CFEd
s:# go	]7;L
s:# goes	A?Ee
s:# good	1]BM
s:# guarantee	FaK@
s:# h	@CBj
s:# half	]?>J
s:# have	N;=d
s:# head	a:<O
s:# helmond	B?Fe
s:# holiday	EBMa
s:# i	JI@Z
s:# i'd	aJF@
s:# if	X7JL
s:# includ	>LNb
s:# interest	[;GM
s:# invoice	aBKB
s:# is	UK<O
s:# issu	A:Lj
s:# issue	8ZLL
s:# it	aS/K
s:# it'll	bHJ?
s:# its	@XOW
s:# je	=FId
s:# jusqu'au	^@@H
s:# kindly	jB;:
s:# last	QS7L
s:# late	6LMj
s:# later	PB@V
s:# le	cM@@
s:# lease	A>Me
s:# left	6dY<
s:# m	<STP
s:# march	EIMa
s:# maturity	VaE;
s:# member	dCD<
s:# mise	DCGb
s:# miss	O;=Y
s:# model	MCNa
s:# money	bFA@
s:# month	OS;P
s:# mrs	CAFe
s:# must	d><G
s:# nd	GHIa
s:# net	O><W
s:# new	aAGC
s:# next	B11g
s:# night	@FKa
s:# no	AE4f
s:# not	QG7V
s:# notice	B<Df
s:# nur	D@Ha
s:# o	@AIf
s:# off	F)2t
s:# offer	E?Ia
s:# office	BGHb
s:# only	G?J_
s:# op	T?KP
s:# open	O<D[
s:# or	[Na/
s:# order	Y@FM
s:# out	f7H=
s:# p	KY@I
s:# paid	B(<g
s:# parte	@GJa
s:# past	eAG>
s:# pay	v-34
s:# payable	a55F
s:# payment	W:8P
s:# period	*iB>
s:# periode	G?Ka
s:# periodo	C@Kg
s:# person	>CFe
s:# plan	:Z?S
s:# please	gSP%
s:# pls	bK?@
s:# pm	FHJa
s:# policy	9aEK
s:# premium	I:>_
s:# prepaid	>HLd
s:# price	@ENc
s:# print	AHKf
s:# prior	aON?
s:# put	J@a@
s:# r	eWC9
s:# rate	iaI/
s:# reach	>>Ci
s:# read	DEKa
s:# ref	DGMa
s:# rent	9WMb
s:# return	S;0i
s:# road	@VKQ
s:# room	CIf;
s:# row	IALa
s:# s	C<Cc
s:# saving	H@La
s:# school	CGIa
s:# sent	?IGb
s:# settle	gIC:
s:# si	[CZ6
s:# singapore	AEJe
s:# so	NI<V
s:# st	8UK]
s:# statement	>@Ji
s:# still	WWD>
s:# stop	P^K@
s:# street	X7EQ
s:# sunday	DH@c
s:# t	@EMc
s:# taken	N=HY
s:# tax	<=Ek
s:# tb	>JNd
s:# term	O^6H
s:# that	BLaE
s:# the	e<0K
s:# they	BfG8
s:# this	SX6I
s:# through	7DJl
s:# to	_6=O
s:# total	a=<F
s:# up	UhC5
s:# update	?KLb
s:# us	SF@T
s:# use	:[8S
s:# utbetalingsdato	IAMc
s:# v	CEIa
s:# valid	0H<a
s:# van	:><g
s:# visa	>DHf
s:# vom	FELa
s:# voucher	Q;B]
s:# vous	?EGe
s:# way	N<E_
s:# we	a.&M
s:# we'd	WE<P
s:# we'll	T9WI
s:# wednesday	@ABe
s:# week	V:=P
s:# when	T7:V
s:# which	[79Q
s:# whole	bEJ>
s:# will	MR@R
s:# with	7]VQ
s:# withdrawal	iDM7
s:# yard	H=Od
s:# year	M:F]
s:# you	SB5W
s:# you'll	7ZHc
s:# your	VN"O
s:# zahlbar	^>>H
s:# zu	V:=R
s:# {x}	:QZS
s:# £	IW3V
s:# à	=1aR
s:# €	O=>X
s:# ⏎	TU6N
s:$ #	+[M[
s:$ $	>>Hh
s:$ .	^>;J
s:$ and	H=[P
s:$ by	P=5V
s:$ cad	>DLf
s:$ come	bDM>
s:$ cr	>LIc
s:$ due	@C?d
s:$ for	H;B_
s:$ from	aGOA
s:$ gets	bFI?
s:$ in	]=]?
s:$ is	h>C=
s:$ of	R@KU
s:$ off	B6Jh
s:$ on	A':g
s:$ statement	@HOc
s:$ that	AONa
s:$ through	QD?U
s:$ till	BIKa
s:$ to	e@=C
s:$ was	[;CK
s:$ will	OT@M
s:$ you	?MJa
s:$ ⏎	VA*X
s:% #	NR@O
s:% added	<DJf
s:% new	BaMC
s:% on	QcF>
s:% you	]?HN
s:% your	@RNU
s:. $	S4TK
s:. .	9_-P
s:. :	T;>W
s:. a	3fEJ
s:. account	gH>F
s:. agm	@JGb
s:. am	@AEe
s:. are	OR5Q
s:. arrangement	>ONc
s:. at	O>UP
s:. be	a.UD
s:. before	X<SH
s:. begin	4TAa
s:. bill	H=G^
s:. bis	=U?Z
s:. bitte	C;h;
s:. bitten	aHFA
s:. call	U=<a
s:. can't	;aR7
s:. check	5<@l
s:. clean	@FCb
s:. clos	@GAd
s:. collect	SDa=
s:. come	LT6R
s:. concert	IJAb
s:. counter	@ABc
s:. cover	BdK@
s:. current	EcJ=
s:. date	YN(L
s:. dated	@E@f
s:. day	fSD3
s:. de	^:>G
s:. deposit	?D]S
s:. die	I:8a
s:. do	aL:O
s:. dob	IEGa
s:. done	>@?f
s:. due	^D;I
s:. en	@==d
s:. ends	>dB?
s:. exam	SD?T
s:. final	<IIe
s:. first	NG7X
s:. for	E5Mc
s:. free	?YAR
s:. from	Y;BM
s:. geld	M@IX
s:. given	9IIe
s:. good	?BGa
s:. had	?CKd
s:. half	IEDa
s:. has	4UaJ
s:. have	L]X=
s:. het	K@@]
s:. hold	ZFX>
s:. i	Y77T
s:. in	V9AX
s:. is	_4&X
s:. ist	5XVJ
s:. it	SVY5
s:. jeevan	=BJd
s:. keep	S_7>
s:. la	EHFa
s:. le	Y<8N
s:. let	EQ^>
s:. letter	GHDa
s:. look	NF<a
s:. mail	FB?f
s:. make	SH4S
s:. maturity	8bFE
s:. may	:OF^
s:. me	a@Y<
s:. meet	:G9i
s:. money	hEB8
s:. month	W@MP
s:. more	AEGa
s:. must	R]I=
s:. need	Y4EQ
s:. needn't	=CDd
s:. new	4S<]
s:. next	PL"]
s:. not	V9aC
s:. notice	@DFb
s:. of	e?;J
s:. off	W>BN
s:. office	CD;e
s:. old	H<Ie
s:. on	BR.Y
s:. one	fEA<
s:. open	B<VU
s:. or	P[@B
s:. order	VB@P
s:. other	gGE:
s:. our	]>UC
s:. out	G@WQ
s:. owe	aECB
s:. owed	BEDa
s:. pay	KC7]
s:. payment	_=>F
s:. period	a2IU
s:. promotion	G=Ha
s:. r	DFKa
s:. race	<FJc
s:. receiv	?MNa
s:. remain	Z[M?
s:. result	CJCa
s:. room	Ca?D
s:. said	j@I6
s:. says	RO^:
s:. send	I:]N
s:. service	:R>Y
s:. set	ACDb
s:. should	9@Pb
s:. sie	_Q4D
s:. sign	:;Fh
s:. sind	Y?AT
s:. start	P9;a
s:. stop	@X[C
s:. swap	RC=V
s:. take	a<V9
s:. tell	JFbA
s:. th	aBED
s:. that	ZQ;L
s:. the	iA@B
s:. them	L^>C
s:. this	UG?T
s:. till	?bF@
s:. time	KY?L
s:. to	Q>f8
s:. toward	8CXW
s:. transfer	jB=7
s:. trial	BaJA
s:. two	aXL9
s:. u	HYV>
s:. up	b8;R
s:. upload	<F_Q
s:. upto	T=FV
s:. us	M8b:
s:. valid	G9ZZ
s:. vous	TYW9
s:. was	?VDU
s:. we'll	X;VG
s:. we've	KG<g
s:. will	DU&Y
s:. wird	ABEd
s:. you	aDN>
s:. you're	b@G@
s:. your	T@JU
s:. £	Q96W
s:. überweisen	GHEa
s:. ⏎	=c1M
s:: #	U</Z
s:: $	h<G:
s:: %	J5@d
s:: .	BV@V
s:: :	4,8}
s:: a	8JN]
s:: am	LkN6
s:: and	9=XS
s:: are	DTY?
s:: at	K;ZN
s:: away	CHOa
s:: be	F>e6
s:: bill	>@Ki
s:: blood	EG?e
s:: by	M^0J
s:: cashier	IJGa
s:: d	;b>E
s:: date	VP?M
s:: days	^[F4
s:: en	<FGf
s:: eur	_?DE
s:: example	DcK=
s:: f	FCKc
s:: first	aAGD
s:: free	W=ER
s:: hrs	;[Z@
s:: is	R6?[
s:: j	D>Ee
s:: la	?^CI
s:: last	aANE
s:: le	TTX<
s:: left	=?Kg
s:: m	YL[?
s:: month	VM>O
s:: n	GDGa
s:: need	_D[6
s:: of	GUb<
s:: office	@HHa
s:: on	YUT?
s:: order	YZF@
s:: out	@OLX
s:: p	;[HM
s:: pays	^@>F
s:: president	DBLd
s:: sex	IAHa
s:: shall	?ADc
s:: smith	GDMa
s:: su	?aED
s:: the	aGEH
s:: uhr	G@Ee
s:: until	B]X?
s:: up	=XAQ
s:: week	>[GJ
s:: x	fFN:
s:: you	KB?a
s:: {x}	Ye&=
s:: £	iFI8
s:: €	]"CL
s:: ⏎	4XSR
s:; is	_?FH
s:? by	SXK<
s:? can	G>d<
s:? dan	AZR?
s:? in	?FOU
s:? it	<8a[
s:? sie	AAaA
s:? the	E@aN
s:? us	:bL6
s:? you	BRAa
s:a #	D,Qc
s:a at	U53d
s:a before	Y7HT
s:a brandt	S=D[
s:a by	[Q].
s:a cheque	:Le=
s:a date	A<Hi
s:a del	B?Ad
s:a for	*K]T
s:a from	?Q6f
s:a in	:ISX
s:a of	BTf@
s:a on	8VLU
s:a one	RZ<J
s:a or	<YRO
s:a payment	aOO@
s:a period	]QG=
s:a so	cHA>
s:a until	>VCR
s:a up	@IVa
s:a will	_<=J
s:a with	Z>YC
s:a without	B@]F
s:a xx	aEKA
s:a year	<f=;
s:a you	HaDB
s:a zone	HFIa
s:a {x}	;_HF
s:a ⏎	CS4Y
s:ab gültig	KBLa
s:ab €	A>Lc
s:ab ⏎	IY@O
s:abc {x}	@hF9
s:abonará del	>IGb
s:about .	@D[P
s:abrechnung betriebskosten	IBJa
s:abrechnungszeitraum bis	EAHa
s:abrechnungszeitraum {x}	KCLa
s:accept {x}	CH@a
s:account #	X58Y
s:account :	1:ZX
s:account be	a]?8
s:account date	aKN?
s:account later	PaB@
s:account on	bGL>
s:account the	c4=F
s:account to	N>XO
s:account {x}	X;=U
s:account ⏎	[0/V
s:acct #	CHMb
s:ach $	:NOf
s:achebe ⏎	JF@c
s:activity to	>BId
s:addres #	S;GX
s:addres date	ECKa
s:adjust .	L@La
s:admission :	BCLb
s:admit :	?<Ig
s:advance #	X@IM
s:ae se	HB?h
s:aeaf ⏎	gGO9
s:after $	9JKh
s:after on	f>G@
s:after the	Z]J9
s:again {x}	AF;f
s:agre the	>MJd
s:agreement agreement	DDGb
s:agreement as	IEKa
s:agreement made	A@Hj
s:agreement terminate	D@Mb
s:agreement this	HEKb
s:agreement to	KaL?
s:agreement {x}	O<ZK
s:agreement ⏎	U?GX
s:all .	ZA;Q
s:all by	mE?4
s:all from	ABFa
s:all ⏎	9<Gi
s:allow ⏎	>HZQ
s:am #	68Ta
s:am .	5KQ[
s:am {x}	a?FK
s:am ⏎	1aW?
s:amount #	X@/N
s:amount $	aR2D
s:amount by	aE9I
s:amount paid	=LMd
s:amount {x}	?LOb
s:amount ⏎	cFH?
s:an #	=@Kf
s:an by	[SO@
s:an fee	D?Fc
s:an is	aGCB
s:an on	4W8R
s:an with	Y@C[
s:and !	D:>h
s:and #	aJ1J
s:and $	EDGa
s:and .	6WNV
s:and :	Y66Y
s:and a	B<Ef
s:and again	CG?c
s:and agreement	?CKf
s:and are	Za9C
s:and at	L[]<
s:and back	DCaC
s:and be	M63i
s:and before	GT=X
s:and bill	a@J@
s:and by	XY=<
s:and can	IS@T
s:and due	bT:@
s:and hand	;CEf
s:and in	=X]A
s:and information	MaF@
s:and it	I*n6
s:and last	Z_H8
s:and like	aIA@
s:and me	<JcA
s:and noth	>HKd
s:and notice	EALb
s:and off	P@EU
s:and on	KaU>
s:and one	I@aE
s:and return	GJAb
s:and should	>@De
s:and show	FGJa
s:and the	C-Hf
s:and to	Bb;O
s:and two	DBGd
s:and until	Ki<5
s:and up	^>>P
s:and you	H_=J
s:and your	9S4e
s:and {x}	]@FQ
s:and £	?KKa
s:andheri mumbai	KAIa
s:andrea ⏎	FEMa
s:angebot bis	A=Bc
s:annual #	EBNb
s:annual :	@AYP
s:annual meet	>DYP
s:annual notice	DCLb
s:annual statement	F@Ea
s:annual to	UG?V
s:another on	W@JO
s:any after	8R?Y
s:any between	CJEa
s:any by	O9d3
s:any in	B?Ua
s:any or	=C@h
s:any to	?HFc
s:any until	KTY@
s:any up	a4FO
s:application #	BDKb
s:approv #	5BFj
s:approv ⏎	J?TU
s:apr #	@ADc
s:are !	@?Ad
s:are #	BFBb
s:are .	aX.?
s:are at	:DX]
s:are be	@AV]
s:are days	fBG>
s:are fit	IaKA
s:are for	_64O
s:are from	U<WJ
s:are in	Z?CP
s:are on	OiN8
s:are returnable	HGDa
s:are the	>DDg
s:are till	VaI<
s:are to	FV/Y
s:are until	]E3O
s:are us	L>Ba
s:are with	;CAf
s:arrangement pay	>ONc
s:arrear #	aIJ@
s:arriv {x}	>UDS
s:arrive :	C<Gi
s:arrive échéance	@YEL
s:as :	[>DO
s:as as	Nj?1
s:as like	aVI?
s:as with	aBNC
s:as {x}	<:Dn
s:ask a	SAc7
s:ask to	SWW4
s:asked by	CHDa
s:assess of	?GLc
s:assessment {x}	b<CK
s:assessment ⏎	>FCe
s:at #	VS*N
s:at %	aPEC
s:at .	C3_R
s:at :	Se85
s:at am	UM7Q
s:at and	EEFb
s:at bank	QKY@
s:at branch	YGT@
s:at christma	=JJc
s:at counter	aMW7
s:at desk	K98a
s:at end	WS>J
s:at is	O=Ia
s:at latest	[>NH
s:at of	OWZ>
s:at office	8ZWH
s:at on	;T"]
s:at open	TD@R
s:at pm	N@VP
s:at price	H<Aa
s:at ⏎	bG0J
s:attend #	EFGa
s:attend crown	D<WT
s:au .	BD?a
s:auf konto	>CBc
s:aunt ⏎	VZB@
s:author with	HGAa
s:auto ⏎	@UHP
s:automatic up	T@LS
s:automatically your	O@M]
s:avise del	@Da?
s:award on	aYK9
s:b #	ZY3B
s:b .	E?aJ
s:b on	L=ZL
s:b ⏎	7ZCM
s:baby due	;CP]
s:back .	F@SW
s:back the	/L_L
s:back your	<2Nh
s:back {x}	AFBc
s:back ⏎	F:?e
s:badge :	T@IW
s:balance $	;THa
s:balance {x}	@HHd
s:balance £	YXC@
s:balance ⏎	T0Bb
s:band ⏎	JCNa
s:bank #	>EZX
s:bank .	aDW=
s:bank be	P=XL
s:bank by	<?]X
s:bank no	bEG@
s:bank the	=YNW
s:bank your	W:BW
s:bank ⏎	9BAi
s:barcode the	>JMe
s:bd #	N@Oa
s:be $	S@[E
s:be .	UN;P
s:be :	V9@U
s:be after	<]9P
s:be along	UJ@Q
s:be and	8i8>
s:be as	aSC>
s:be at	]Y(C
s:be automatically	R:Hc
s:be back	V@YE
s:be before	?XMP
s:be from	kBFA
s:be in	a9c8
s:be of	?UAV
s:be on	T50a
s:be online	NI>[
s:be our	fIA<
s:be out	D:Ib
s:be over	Q=aN
s:be the	R<VN
s:be through	g=M;
s:be twelve	H@Ob
s:be until	aRY5
s:be us	[87T
s:be within	[@W<
s:be you	0P8j
s:be your	1L4n
s:be {x}	C?K^
s:been .	<W9V
s:been at	^T??
s:been by	MO9W
s:been for	Q^X:
s:been in	W@UI
s:been out	ECMb
s:been since	=UAT
s:been the	S>E[
s:been to	@8Sc
s:before .	G:Fb
s:before :	>=Dg
s:before agm	Z@RF
s:before day	a]A<
s:before pm	aHX>
s:before ⏎	PX?I
s:begin .	XB[;
s:bei bis	W?GM
s:being .	?=Gf
s:being for	<VLV
s:benefit #	7JKi
s:berth #	Z=EO
s:beschreibung teilzahlung	ABDa
s:beste ⏎	51aU
s:betriebskosten zeitraum	IBJa
s:between and	F34g
s:big on	@BAc
s:bill #	U;TP
s:bill $	cFM>
s:bill :	W"9]
s:bill for	D@Le
s:bill make	>JMe
s:bill ready	=ELc
s:bill your	a9GI
s:bill {x}	PP8P
s:bill ⏎	>EU]
s:birth ⏎	E=Hc
s:bis #	W?EP
s:bis {x}	:=YW
s:bitte bis	aFQ@
s:bitte sie	U-k,
s:bitte zum	^@Q<
s:bond #	>LYX
s:bond on	;JTZ
s:book #	?VRN
s:book .	?@aN
s:book :	CGMa
s:book free	DA?d
s:book from	FFe<
s:book in	A>Y_
s:book midnight	DEGa
s:book the	VC9X
s:book {x}	L8R[
s:book ⏎	O@^F
s:born {x}	A=Ah
s:born ⏎	97UX
s:bought ⏎	Pf>8
s:brandt ⏎	?aAK
s:bring account	fGG;
s:bring on	;EYU
s:buchen am	aIN>
s:bundle ⏎	FZ[;
s:busines $	@KNc
s:but do	aIFA
s:buy pay	CBMa
s:by #	L>?[
s:by $	aKLB
s:by .	4=Oe
s:by :	Y=;R
s:by ;	SC<V
s:by am	9Te9
s:by bank	ID=b
s:by before	cHAE
s:by by	eIE<
s:by debit	JD?Z
s:by eve	PH?V
s:by in	[H@J
s:by month	bGL?
s:by of	X;DQ
s:by on	AFEc
s:by or	Y=IK
s:by please	>JGe
s:by pm	X5];
s:by so	=IIb
s:by transfer	;BCf
s:by until	LC?a
s:by you	a>aD
s:by {x}	OI,Y
s:by ⏎	PB>T
s:c #	c@:E
s:c date	FAJf
s:c the	DHLa
s:cad :	AHMb
s:call by	>I^V
s:call it	Z?AN
s:call the	aUE:
s:calle #	@WIO
s:came on	0?Dp
s:can be	<KUR
s:can exercis	BENb
s:can from	?GHg
s:can get	]G@O
s:can have	eHC<
s:can it	aVO3
s:can on	9W=Z
s:can paid	e>K=
s:can put	>VYF
s:can seen	CDDc
s:can the	OD4a
s:can this	<FZT
s:can until	A<XV
s:can used	3U9Z
s:can without	;THZ
s:can you	=YEU
s:can your	Y=HW
s:cancel #	>PH[
s:car ⏎	F>Hc
s:card #	JX9J
s:card :	DaH@
s:card be	dKJ;
s:card by	9?Y_
s:card card	N@Ma
s:card on	[@EO
s:card paid	>UHV
s:card three	BGOa
s:card to	BV@U
s:card until	NaN?
s:card you	HaCD
s:card {x}	?R;a
s:card ⏎	>ZFM
s:carol candlelight	C>=f
s:cash on	@DGa
s:cash receipt	DFIa
s:cease be	@fG;
s:certificate #	=^?J
s:certificate .	@WEQ
s:certificate be	@ZT>
s:certificate in	L_L@
s:certificate valid	LeL<
s:certificate your	BkE5
s:certificate {x}	K;Mf
s:chang on	KFDb
s:change #	9C<o
s:charg #	Y?BL
s:charg :	5EBl
s:charg by	dON=
s:charg credit	cPO>
s:charg on	dAM=
s:charg the	6AIl
s:charg {x}	T@GV
s:charg ⏎	Y4YG
s:charge #	j<?<
s:charge for	FCFb
s:charge ⏎	U?FW
s:check #	8FKl
s:check be	>EIc
s:check is	B7^Q
s:check room	FHIa
s:check the	QJ@V
s:check {x}	c6?N
s:cheque .	CEMa
s:cheque {x}	bIM?
s:choose new	AMa?
s:chp ⏎	CDDa
s:christma on	?JVW
s:claim #	64@s
s:claim {x}	EFFa
s:clas :	;bCD
s:clear by	m?:6
s:clear {x}	;INf
s:clos #	N6;d
s:clos :	86ZW
s:clos book	o?=1
s:clos on	6XKW
s:clos {x}	=8Ye
s:code #	6(4z
s:collect by	?DZW
s:collect you	=@[T
s:collection for	;DHc
s:come $	bKH?
s:come a	8]WB
s:come an	<Q?U
s:come its	8_;H
s:come on	LL3X
s:come the	Ia5L
s:come you	eEH;
s:come your	]7BL
s:come {x}	N?WN
s:commenc ending	JbO=
s:commenc {x}	BeM=
s:company the	AEHa
s:compensation #	:GHf
s:concert the	AK>e
s:confirm the	>JGa
s:confirm ⏎	?EJd
s:consent the	CCDb
s:contract #	AaKA
s:contract :	EbM?
s:contract date	AbJ?
s:contract due	a?BB
s:contract to	Z?VB
s:contract your	CdK;
s:contract {x}	J<Me
s:contrat n	D5Ki
s:contrat à	EaI>
s:contribution #	gDM9
s:copy the	FH@b
s:cost #	SM;O
s:cost .	U?XJ
s:could it	aA>K
s:could on	=IKb
s:count receiv	WLV@
s:coupon that	dIF=
s:cover #	VZM@
s:cover :	DaAD
s:cover bill	?GLb
s:cover to	=dD@
s:cover until	G?Ja
s:cover was	J@Nb
s:cover your	<ZGM
s:coverage :	?ZII
s:coverage section	MaF@
s:cr #	AKCa
s:credit #	B<Dg
s:credit on	N@NW
s:credit the	aIGB
s:credit your	2CGn
s:credit ⏎	??Ig
s:cs date	?CKg
s:cs ⏎	?@Dh
s:current :	=TLV
s:current due	dON<
s:customer #	_ZD<
s:customer .	a@NI
s:customer :	?:Lj
s:cut and	Y==a
s:cut for	>IId
s:cut on	FAKa
s:d #	CQ>V
s:d b	@0Dr
s:d ⏎	9R?X
s:dagteken ⏎	FGIa
s:daily #	FCLa
s:das von	;MMc
s:das wird	AFKb
s:data :	EAMb
s:data of	B?Cb
s:date #	PX:J
s:date .	U?JP
s:date :	XZ&F
s:date amount	8HJj
s:date assessment	HBMa
s:date birth	95Ap
s:date commencement	@MKV
s:date de	aCJB
s:date due	aEKA
s:date examination	FDKa
s:date expiration	>RES
s:date expiry	2yA(
s:date fine	aGL@
s:date hire	HCLb
s:date issue	TF7S
s:date maturity	>PIV
s:date number	FLFa
s:date offence	DGOa
s:date on	DENc
s:date page	aEKA
s:date paid	aEBA
s:date payment	fBJ:
s:date registration	=4Lp
s:date service	A;Kl
s:date the	RJa@
s:date time	BDFe
s:date to	?=Cg
s:date your	@AFf
s:date {x}	[_3?
s:date ⏎	c^49
s:dated .	C>Ch
s:dated for	_MW>
s:dated of	E@Ig
s:datum toelat	GAFa
s:day .	;;=m
s:day :	B:Dk
s:day day	@C?e
s:day payment	T?DS
s:day saturday	DG@a
s:day the	X>6Y
s:day travel	AaJB
s:day us	;OPV
s:day we	@HaL
s:day which	J<ZM
s:day {x}	:>Na
s:days #	;WIV
s:days .	?e<@
s:days :	][M=
s:days grace	aIA:
s:days out	a=HJ
s:days pay	]FZ9
s:days the	8[CY
s:days this	fFI;
s:days your	K@ZL
s:days {x}	[5BR
s:dc aeaf	kEL5
s:de #	[IX?
s:de %	R:JZ
s:de avant	K@WQ
s:de calle	?_GD
s:de est	=VRN
s:de le	^[<6
s:de n	>W?T
s:de op	6_=K
s:de van	EIaE
s:de €	S,4X
s:de ⏎	I3.h
s:deal on	DbNA
s:dear and	<>aN
s:dear of	<VAW
s:dear parfitt	H@Ma
s:dear the	B>Ed
s:dear your	>kJ7
s:dear ⏎	(APc
s:debit #	bKM@
s:debit :	WIX@
s:debit the	eGJ=
s:debit ⏎	f<F<
s:december ⏎	IU?S
s:declaration your	N@Na
s:declaration {x}	N_M@
s:deduct your	lEN4
s:deduction the	L@@a
s:del .	7=S[
s:del :	]@CJ
s:del al	O;ZI
s:den ihrer	J=Ha
s:depart :	IELa
s:deposit #	ZO@G
s:deposit :	G9Aa
s:deposit be	=F@e
s:deposit the	cFD@
s:deposit ⏎	aEHC
s:der #	U9ZH
s:der am	ZD];
s:der ist	d?G<
s:der kommt	?=;g
s:der vom	B<Ae
s:der wurde	DCBa
s:dermot lovely	HGc=
s:des date	dIL<
s:des ⏎	G?Db
s:detail on	aCCA
s:detail ⏎	ECJa
s:die am	A8U]
s:die ist	WX@C
s:die vom	F9Fj
s:diese bis	T9TM
s:direct .	CHNa
s:direct by	?GaQ
s:direct of	;KMf
s:direct ⏎	dMM<
s:discharge :	@BJc
s:dividend #	<KHe
s:do before	S<]:
s:do by	aCDA
s:do have	<@Ee
s:dob ⏎	=L:_
s:doc .	BDLc
s:document #	FFOa
s:document :	C<ZW
s:don't the	=IX[
s:don't to	B>?d
s:done the	6bFG
s:dose #	BFGb
s:dose :	??^H
s:down #	aI>K
s:down the	aN>A
s:dr .	:=;i
s:dr retir	GAJa
s:draw on	?DYQ
s:drop your	@YKM
s:du :	S;E]
s:du au	LS@P
s:du soit	aEHC
s:du ⏎	aT;=
s:due #	c+J@
s:due .	P@>[
s:due :	f"]:
s:due be	9<Ak
s:due delinquent	BMNa
s:due later	G[>Q
s:due of	6DDl
s:due receipt	hG@9
s:due renewal	>ZCK
s:due the	IX[@
s:due total	9NNg
s:due you	/:5s
s:due your	39Rb
s:due ⏎	_44L
s:dues #	aEL@
s:e .	Z<BQ
s:e by	SGY>
s:e until	9TKZ
s:e ⏎	DGAa
s:each .	:Z?V
s:each ⏎	aGDA
s:ee ee	>CBc
s:eerste :	C@Ed
s:effect {x}	G@Fa
s:effective :	3ODZ
s:effective to	MkL4
s:effective ⏎	Ec<A
s:ein ⏎	EHHa
s:eingang kündigung	J=Ha
s:el .	S:;X
s:el ante	SD=V
s:el de	;T<a
s:el se	T>DW
s:el y	S=CV
s:el ⏎	XU=F
s:electoral :	GBCb
s:employee :	JANa
s:employment ⏎	?aIL
s:en :	W<[F
s:en cuenta	[<:L
s:en el	<;?h
s:enclos and	AKaA
s:enclos so	aKHA
s:end :	8aIH
s:end january	bEJ>
s:end the	_5FS
s:end your	BaNA
s:end {x}	=fD=
s:end ⏎	Za=4
s:endet am	UZ?A
s:ending is	DbNA
s:ending midnight	GcN>
s:ending on	R6KT
s:ending ⏎	[[J@
s:ends #	<f@?
s:ends ⏎	a]E<
s:entre {x}	@AYN
s:entro {x}	W=<V
s:epotnt #	;:Ii
s:es .	<?N_
s:es bis	8FSX
s:et ⏎	@=Kf
s:eur .	_@=F
s:eur ⏎	[9;P
s:euro ⏎	G9Oa
s:even with	KJ@b
s:every .	D=Bf
s:exam :	B@Da
s:exces #	D@M_
s:expect in	@GFa
s:expir of	JaOA
s:expir the	9]GJ
s:expir {x}	BAFb
s:expir ⏎	S[@E
s:expiration :	>hI9
s:expiry :	<hF:
s:expiry {x}	<<Ii
s:f #	>ILb
s:f judge	DCJa
s:f ⏎	DAKe
s:facture #	X?IO
s:factuur #	>CIb
s:fall be	^WH;
s:fall on	_R@>
s:familie ⏎	?AGe
s:family #	EGAa
s:family .	LJDa
s:family ⏎	T??T
s:fax #	>INd
s:fecha emisión	?BDc
s:fecha la	:DIh
s:fecha nacimiento	?@Bg
s:fee #	TK1P
s:fee .	W9GV
s:fee be	_=T=
s:fee of	aCKA
s:fee the	CDGb
s:fee you	BFBa
s:fee £	AMJa
s:fees .	>BJf
s:fiesta register	HALb
s:file #	TF@Q
s:file return	>DWR
s:filing d	LANa
s:fill the	CJd=
s:final for	cBY6
s:final is	cVJ6
s:final on	Q?FW
s:finanzreport .	CCKa
s:fine #	S=CQ
s:finish {x}	e;J@
s:fire on	C>Bd
s:first #	i=J:
s:first $	iNM7
s:first :	UB?Q
s:first at	Z=<O
s:first due	9LHh
s:first expect	:KaR
s:first in	EG?a
s:first is	I@D^
s:first of	WO@M
s:first on	ZN9I
s:first {x}	c>=E
s:fitt #	AKDa
s:five and	@O]C
s:fixed ends	MaMA
s:fixed of	?LKW
s:fixed on	HbO?
s:flat you	UG=T
s:flight #	@CDe
s:for #	/^A]
s:for :	j2Q=
s:for ?	@ROL
s:for about	MaF@
s:for and	[?SF
s:for before	Z@a?
s:for book	=aa<
s:for by	>1Gh
s:for council	@TAX
s:for days	@J<_
s:for first	S;WL
s:for free	B=Kf
s:for fridge	@P^>
s:for from	BEFa
s:for gift	?AEd
s:for house	@WHQ
s:for in	^G[>
s:for leave	HCJa
s:for month	?g4J
s:for new	<<]O
s:for period	2MCa
s:for price	?8Dl
s:for quarter	S@CT
s:for rent	DHNa
s:for review	M<d:
s:for school	SiE3
s:for season	@[WD
s:for service	F=@g
s:for support	GBGa
s:for tax	@GJa
s:for the	X6WM
s:for time	?[EP
s:for to	Q9UR
s:for until	STY@
s:for up	6O;[
s:for week	[_?8
s:for who	;B>g
s:for year	%eKF
s:for {x}	52Ub
s:for £	9FIg
s:for ⏎	U/ZC
s:ford first	HALb
s:form #	>ARa
s:form interest	UH@N
s:form to	GK_?
s:form {x}	=PTO
s:fr #	CHMa
s:frau ⏎	-Q1a
s:free for	EFEb
s:free gb	>hC9
s:free of	;UFS
s:free on	CP=Y
s:free the	AC=g
s:free until	AgI9
s:free with	;H>a
s:free ⏎	E7Dh
s:fri .	@JL]
s:fri mon	EF>c
s:fri tue	HJBa
s:friday .	?DBe
s:friday monday	FEDc
s:friend the	:ODX
s:from #	4bIN
s:from :	ZH8L
s:from account	a9EE
s:from am	9<Nd
s:from and	?]>S
s:from bank	mPF/
s:from card	_:JH
s:from date	:ZJN
s:from finish	EDJa
s:from is	^_E6
s:from on	k,<A
s:from pm	?AS[
s:from through	@VFP
s:from till	C9Ni
s:from to	6[]E
s:from until	6HVX
s:from year	@R[F
s:from {x}	;O5c
s:from ⏎	Pd&>
s:front .	@EaQ
s:frozen ⏎	]@IH
s:full :	AAJc
s:fund #	bJC?
s:fund :	]@MF
s:fund arrive	J@Ga
s:gas check	J@Ga
s:gas ⏎	GFCc
s:gave is	DdL=
s:geb {x}	FDEb
s:get #	I:=a
s:get by	U=<X
s:get free	G<Hd
s:get to	[;LG
s:gets on	a@EC
s:gets the	bB>A
s:give from	DHDa
s:give the	>PNY
s:give until	c>CE
s:go on	K/7b
s:go the	]9;L
s:go to	8<Jj
s:goes by	9EHh
s:goes on	TN<N
s:goes the	M?<d
s:goes to	:R5c
s:goes your	@=Ie
s:good #	?=Ie
s:good .	DT>Y
s:good are	S@?]
s:good to	>S@V
s:good {x}	NZ<K
s:got on	;KMd
s:grant the	FiJ7
s:grant to	6aAT
s:grant we	U?LO
s:grant you	DfG:
s:green ⏎	M];A
s:gst #	BCMa
s:guarantee your	>kI6
s:guten frau	C6Bi
s:guthaben #	7FJh
s:guthaben €	7CHh
s:gültig {x}	Ah@9
s:h #	=SWL
s:h date	DEMa
s:h m	EDMa
s:h ⏎	6:bG
s:had #	IY@O
s:half #	Z@a<
s:half .	L@F[
s:half on	8UH]
s:half the	_=7K
s:half {x}	@FAe
s:hall #	AGIc
s:hand #	aLED
s:hand at	@KbB
s:hand out	@EHa
s:hand the	KX@R
s:hand {x}	DEAa
s:has be	mF_"
s:has been	fCD>
s:has in	>WDT
s:has pay	;HHd
s:has receiv	_D@I
s:has the	U@IU
s:has to	D@>b
s:has us	H@@a
s:has your	P_J>
s:have #	G46d
s:have be	KiK-
s:have been	;CIh
s:have by	@OVS
s:have check	cC>C
s:have cheque	gG<>
s:have clear	bEE@
s:have due	?MIa
s:have for	NAAa
s:have pay	V;;U
s:have the	Nd6A
s:have this	CBGc
s:have to	aS=D
s:have you	?GJc
s:have your	3C?k
s:haven't by	OGa>
s:head to	A?Ld
s:health on	GEJa
s:health to	>T]E
s:health ⏎	@IC]
s:hear for	DFGb
s:hear us	Y<=S
s:heard you	:aFC
s:hello !	FGaC
s:hello ⏎	3Om:
s:helmond :	B?Fe
s:her on	M39d
s:herr ⏎	7Z8O
s:het op	Z7:R
s:hi !	aRN@
s:hi ⏎	9TZF
s:hire #	^=GO
s:hire the	@^JG
s:hire {x}	GBMb
s:his on	R?CZ
s:ho #	KaNA
s:hold on	=_CJ
s:hold the	<ZAQ
s:hold to	AaAF
s:hold until	Z-bP
s:hold us	FaI?
s:holiday :	J>L^
s:holiday runs	F@Na
s:home #	[?>P
s:home is	?LEa
s:home on	>RUR
s:hour #	@FId
s:house #	=JLa
s:house the	aXB?
s:house ⏎	P>QQ
s:i .	aR?>
s:i have	SHZ<
s:i to	:GHg
s:i you	5UCa
s:i your	O>;_
s:i ⏎	;]WC
s:i'd it	h@?=
s:i'll it	>IIa
s:i'll the	>IFc
s:ich um	cE>D
s:id #	.KAg
s:id de	E@Ib
s:if #	Y?AN
s:if after	S?GQ
s:if book	<D;h
s:if by	Z@a8
s:if can't	>>e@
s:if could	o>83
s:if do	H=^L
s:if don't	:eN>
s:if is	WV@E
s:if look	DBb@
s:if order	><=k
s:if out	dE?B
s:if pay	dIF;
s:if rather	R[F@
s:if sign	GHBa
s:if want	>_NA
s:if £	fNI9
s:ihnen €	8HKf
s:ihr endet	@VXD
s:ihr vom	NAKa
s:ihre #	FaJA
s:ihre am	Z<IN
s:ihre bis	aKN9
s:ihre ist	7YVK
s:ihrer vom	J=Ha
s:il abbonamento	@X<N
s:il ⏎	Q:>Z
s:important and	MaF@
s:in #	#@Ya
s:in :	b83G
s:in account	CT6[
s:in and	NhP5
s:in area	JGCb
s:in at	DE?d
s:in ballot	@INW
s:in bank	.=6v
s:in bite	aLM@
s:in book	SB]@
s:in by	h_@0
s:in draw	=DGe
s:in envelope	_HS=
s:in from	?OH[
s:in go	g=A<
s:in hall	FU>W
s:in hand	ZDY>
s:in library	HMAb
s:in mail	:F?g
s:in name	Bf[7
s:in of	NS;Z
s:in on	C48j
s:in part	[>IJ
s:in post	;F@h
s:in shop	]XF?
s:in street	?;@j
s:in the	a@<H
s:in tin	YKS=
s:in to	KaU9
s:in uk	KL?a
s:in until	-TOO
s:in up	?J@[
s:in von	XA@P
s:in week	VF@V
s:in year	HCJa
s:in your	aR?H
s:in zone	DAGc
s:in {x}	PP3V
s:in ⏎	J4N]
s:incident ⏎	DALc
s:information for	MaF@
s:information of	F@Mc
s:instalment #	bGJ?
s:instalment $	eGK<
s:instalment be	@GIa
s:instalment on	>LLc
s:instead {x}	R?KW
s:insurance at	<[IH
s:insurance your	JfK:
s:insurance {x}	MjM6
s:interest %	_TL<
s:interest file	UH@N
s:interest for	K>Lb
s:interest to	@@Id
s:interest {x}	?HLb
s:internet #	BIGa
s:into account	,BYh
s:into bank	ALIa
s:into on	=AKi
s:inv :	@AHk
s:invoice #	]/:K
s:invoice :	^38K
s:invoice date	BDKd
s:invoice due	3IDn
s:invoice for	@LNa
s:invoice {x}	f=?B
s:invoice ⏎	@<:e
s:ip server	@JM_
s:is !	F5<f
s:is #	i"*E
s:is .	TE^>
s:is :	YF?N
s:is ;	C>Ob
s:is a	:Z;[
s:is after	5TTa
s:is and	QA6Z
s:is at	dV75
s:is back	M:^G
s:is be	z//0
s:is before	N58^
s:is by	eQQ(
s:is clos	;GEf
s:is for	HZ5R
s:is force	?W@N
s:is from	[.6a
s:is good	TH@R
s:is here	@UIU
s:is its	<BBg
s:is off	>BJe
s:is one	=eK=
s:is or	V?HU
s:is so	_Z>8
s:is the	Z?GM
s:is through	SdE9
s:is to	=d"U
s:is tot	5G5c
s:is until	8WIR
s:is up	Dr84
s:is with	KN?X
s:is within	aEHE
s:is your	<?>g
s:is {x}	R]T>
s:is ⏎	3I6i
s:isn't by	f99E
s:issu expiry	N>Oc
s:issu {x}	SY9L
s:issu ⏎	]R;F
s:issue :	:WHO
s:issue de	==Dd
s:issue {x}	aaB5
s:issue ⏎	QW;I
s:ist zum	?QZD
s:ist {x}	<XBW
s:it .	C=aM
s:it a	W[;D
s:it at	M@WK
s:it be	HX#W
s:it before	eD>@
s:it by	[(PH
s:it due	CGCb
s:it for	[]=<
s:it from	?ZCR
s:it here	aGBC
s:it later	^<T:
s:it me	fE8?
s:it monday	HA?a
s:it no	G>Ac
s:it on	>V,V
s:it or	YG;O
s:it paid	aKL?
s:it take	G>VW
s:it the	K6[R
s:it to	DY:X
s:it us	I2^O
s:it we	Z>Z9
s:it your	J.M]
s:it {x}	?OYQ
s:it ⏎	UV;J
s:it'll in	=FAe
s:it's in	aHCD
s:it's on	;aCI
s:it's until	>V@O
s:its and	CGJa
s:its on	GV2O
s:jahresbeitrag #	aJM@
s:jan #	aIJA
s:john ⏎	>AKh
s:jonna #	[aK>
s:judge :	DCJa
s:julie ⏎	H@Ma
s:jury ⏎	H<ZP
s:just #	@GFc
s:just nudge	GcD?
s:k ⏎	<W:T
s:ka #	?VDP
s:katz :	GDHa
s:kindly by	OH];
s:kindly it	aLLA
s:kindly payment	bMFB
s:kindly this	ZHS;
s:kl ⏎	>WEM
s:kraftfahrtversicherung .	IEKa
s:ksh .	J@D_
s:ksh {x}	bFL>
s:ksh ⏎	^59O
s:kwh #	CJMb
s:kyle born	HFHa
s:können bis	@UZ@
s:kündigung am	?REU
s:l #	GGMa
s:la .	>BYP
s:la :	5ADm
s:la ante	W>OI
s:la de	Z[N7
s:la del	A7:h
s:la des	JKCa
s:la el	a@GB
s:la patente	I;Ie
s:la sera	N>:]
s:landlord you	DBNb
s:lane view	I;Oe
s:lane ⏎	@BaJ
s:last #	aEMA
s:last .	OaJ>
s:last :	FU4Q
s:last by	VF:P
s:last day	He<A
s:last for	dNM9
s:last increase	>KMc
s:last of	J]5D
s:last on	>UVO
s:last receiv	;FLf
s:last to	X?XC
s:last was	>AGh
s:last with	=^W?
s:last without	cFK=
s:last work	C8@l
s:last year	@aDK
s:last your	>ZDN
s:later the	cHD>
s:later {x}	?ET[
s:latest .	;I@h
s:lawn ⏎	AABd
s:le .	XA=V
s:le de	XY4C
s:le el	ABBa
s:le et	K?WO
s:le la	:E?g
s:le sera	:B[T
s:le versement	BGCc
s:lease :	@VMN
s:lease be	H@Ob
s:lease commence	J>Ob
s:lease on	CbL@
s:lease up	?XHL
s:lease your	FbM=
s:lease {x}	V;IU
s:lease ⏎	E:Id
s:leav account	lCJ3
s:leav bank	_BV<
s:leav on	2Q<a
s:leave :	DBGb
s:leave by	BaA@
s:leave in	aD=F
s:leave on	NR<R
s:leave remain	FbF@
s:leave {x}	@aKI
s:left #	BaIC
s:left from	O<aH
s:left the	Q_B:
s:left ⏎	6U6W
s:les de	^<<I
s:less #	=TYP
s:let have	R)aB
s:let know	)a^:
s:letter {x}	V@JQ
s:level at	[B=L
s:lic anx	H@Na
s:licence #	=d?@
s:licence from	O@Oa
s:licence the	3SEY
s:licence you	IaHC
s:license :	IeK;
s:lift ⏎	V8:V
s:limite paiement	aCJB
s:line #	@BGd
s:list ⏎	;CW[
s:loan #	N0AZ
s:loan c	dFM;
s:loan on	@YJO
s:loan paid	@JMa
s:loan ⏎	W>GP
s:lodg the	[=OG
s:look for	M=:[
s:look it	F>I^
s:look the	?A>g
s:look to	MEaC
s:look your	;E<c
s:loopt op	DaE?
s:lot ⏎	R?=[
s:lovely in	HGc=
s:ltd #	=NMc
s:m :	LGDa
s:m on	U[G@
s:m ⏎	R2^C
s:madame ⏎	>PH[
s:made {x}	?KHc
s:mail a	ZD@L
s:mail later	BGFa
s:make #	BIJa
s:mandate cineplay	=WLW
s:marble cookware	C?Ge
s:masern röteln	GDIa
s:maturity ⏎	<aLK
s:may have	cLE?
s:may in	T>UR
s:may the	@QUO
s:me by	V>[<
s:me {x}	AB>f
s:medical ⏎	KDBe
s:meet the	HFHa
s:member {x}	F^V?
s:merci nous	W@Y;
s:mevrouw wit	H=Jc
s:mid {x}	CAGd
s:midnight {x}	DHFa
s:minimum $	=NNd
s:minimum is	GaN?
s:mise circulation	DCGb
s:miss of	cMN=
s:mois décembre	DCCb
s:mon thu	B;[R
s:monday .	?GDd
s:money #	cJG>
s:money be	>JLb
s:money by	dIB@
s:money the	cGF:
s:money your	]HY=
s:money {x}	?CFb
s:month $	@GHb
s:month from	^XK@
s:month the	/X7a
s:month your	;[IW
s:month {x}	_eK1
s:month ⏎	U*8a
s:monthly #	Z?DH
s:monthly $	V>LL
s:monthly fee	?FLa
s:motion reach	GLa>
s:motor renewal	K>Kb
s:motor ⏎	>UHY
s:moved on	>AGg
s:mr .	3N=b
s:mr by	@Gd=
s:mr mrs	EDLa
s:mr ⏎	4J1d
s:mrs .	Q@;a
s:mrs by	?HYS
s:mrs ⏎	7OBb
s:ms ⏎	=MBY
s:mump #	GCHa
s:must back	aUG:
s:must be	[YG>
s:must canada	BaA@
s:must in	o@95
s:must left	:f:C
s:must lodg	BW]:
s:must out	@P@W
s:must paid	b6;F
s:must postmark	aHD@
s:must receiv	bBR8
s:must replac	BaG?
s:must the	=*^X
s:must this	T@ON
s:must us	WXP1
s:must with	F>NX
s:must you	7X8e
s:must your	?MLV
s:my by	aES:
s:n #	J@?^
s:n ⏎	TY9D
s:nachzahlung €	O@BU
s:natural on	FaDB
s:ne pas	;@Hf
s:need #	pC;1
s:need $	cGD>
s:need be	=aRH
s:need by	gF==
s:need pay	?<Ag
s:need ⏎	LCLa
s:net #	3GKn
s:net .	dH@>
s:net ⏎	d=;B
s:new #	V7ET
s:new .	<HDi
s:new :	V3SP
s:new in	:Z:]
s:new is	]6:U
s:new ny	aLL@
s:new of	FCNa
s:new on	J3=f
s:new start	=VEP
s:new will	+8Ax
s:new ⏎	==?k
s:next :	WA<P
s:next come	<=^N
s:next day	^>:J
s:next due	,]a=
s:next is	F9ZR
s:next on	G<<d
s:next payment	a;IH
s:next read	59;o
s:next to	SB:Y
s:next will	D>Kc
s:next {x}	@BWV
s:ni #	CHLa
s:nicht .	E;aJ
s:niet .	bC?@
s:night £	?EIb
s:no #	@Y*V
s:no .	a6:^
s:no :	c<EB
s:no after	=fE>
s:no be	?WGO
s:no cs	EGIc
s:no fee	>CAf
s:no for	D@Hb
s:no in	>AV]
s:no inv	=MOc
s:no need	@FXX
s:no on	IT7T
s:no will	?DHb
s:noch zum	BcC=
s:not !	BDEa
s:not :	T[F@
s:not after	6ZCM
s:not by	O[@H
s:not for	KcBA
s:not in	aK]9
s:not on	B6?l
s:not renew	EaL@
s:not so	WWM@
s:not to	K6<f
s:not until	K<H_
s:not you	=^OB
s:not ⏎	8RFd
s:noth pay	6C@l
s:noth the	@XIQ
s:notice #	ECIb
s:notice .	I?Ke
s:notice :	D0Do
s:notice annual	GCEc
s:notice the	:KAb
s:notice {x}	G=Jf
s:notice ⏎	L;:b
s:nous parvenir	aGDB
s:now #	aTY6
s:now $	CCKb
s:now by	S@>T
s:now it	L_C>
s:now until	aRC>
s:nr #	/]<N
s:number #	WK4O
s:number b	>GOe
s:number be	@FH_
s:number date	aE?H
s:number dc	gGO9
s:number deposit	@HOc
s:number {x}	R^@E
s:number ⏎	O@FY
s:nummer rond	?Y?P
s:nur bis	;X:S
s:nur €	<:Cg
s:o #	[8BO
s:o box	EAIa
s:objection the	AEb?
s:of #	]E1K
s:of .	U73Y
s:of are	a5>T
s:of award	[;LM
s:of bill	<ILg
s:of by	X>YA
s:of company	EJ?e
s:of date	,Y7W
s:of deposit	WZJ>
s:of due	;MIe
s:of employment	JAHa
s:of euro	aBAE
s:of expir	;]JG
s:of flat	@ZKL
s:of for	T@JU
s:of half	?FLc
s:of is	_J@D
s:of ksh	aINA
s:of last	>KMc
s:of library	Y>ET
s:of month	WC=Q
s:of new	?B]I
s:of notice	C>YR
s:of on	Uc6<
s:of parti	AIIa
s:of premium	DaM@
s:of receiv	>LNb
s:of registrar	ZE>S
s:of security	BCLa
s:of until	I:Kg
s:of was	;HLc
s:of will	F2W_
s:of you	bJL>
s:of your	:AJf
s:of {x}	^[5>
s:of £	;NPe
s:of ⏎	Sa>@
s:off #	C:>i
s:off :	CAJb
s:off card	O4Ba
s:off electricity	DFDa
s:off from	DCEc
s:off monday	IAGc
s:off you	R:;^
s:off {x}	=9<j
s:off ⏎	@KMY
s:office #	CHIa
s:office later	XEW@
s:office the	M;JX
s:office to	N@[H
s:office {x}	>FAc
s:office ⏎	DBIb
s:old #	H9Lh
s:old :	<2Bo
s:old is	^>DP
s:on !	X:VK
s:on #	@KTY
s:on :	EM;]
s:on ;	]9RD
s:on about	;B@k
s:on account	G_?H
s:on after	0N>i
s:on and	QN,U
s:on as	DDKa
s:on back	aC?E
s:on but	^@<M
s:on by	Y>SI
s:on card	4V9b
s:on day	b@@F
s:on first	a>V=
s:on for	QZ:I
s:on friday	BY?T
s:on it	9OVP
s:on last	4QIc
s:on next	Z>CL
s:on or	>DIc
s:on phone	DIFa
s:on roof	@UaA
s:on so	_T5B
s:on term	QV?O
s:on that	aCFD
s:on the	;U]H
s:on two	8LCb
s:on until	1;8o
s:on we	HAIa
s:on window	@TNT
s:on with	=JLd
s:on year's	Q:a@
s:on you	O<aO
s:on your	YT?H
s:on {x}	:EVZ
s:on £	cHD@
s:on ⏎	PY=F
s:one .	7QCe
s:one :	^B?K
s:one and	DCaG
s:one by	kFN4
s:one from	_?BG
s:one start	BaLC
s:one the	>?[Z
s:one you	CaGA
s:one your	>_BL
s:one ⏎	L<Ac
s:only #	>TI^
s:only the	[a?7
s:only up	BcJ@
s:only {x}	B>Ce
s:open #	Q;MU
s:open :	A>ZN
s:open the	<6X^
s:open {x}	>6dF
s:or #	C;aN
s:or .	>CSa
s:or by	CZY7
s:or form	DLAa
s:or it	bDIB
s:or the	[?IN
s:order #	=CFh
s:order be	O@DY
s:order by	@ELZ
s:order date	DINa
s:order the	@HYZ
s:order {x}	?ECc
s:original date	E?Ba
s:other #	X?AO
s:other are	]YI;
s:other has	AIGa
s:our .	K<;c
s:our :	=EHe
s:our account	aMM?
s:our and	DKIa
s:our at	H?Ga
s:our by	ZVR8
s:our clinic	IKc?
s:our for	;>YT
s:our from	>KFb
s:our is	U@CX
s:our of	NDCb
s:our on	BJ:^
s:our will	:BDi
s:our with	@AJe
s:out #	9Lg<
s:out date	;jG:
s:out it	HD;e
s:out the	IEcC
s:out your	^%DP
s:out ⏎	@9Lf
s:outstand #	ZA>N
s:over #	<SZK
s:over last	?[Z>
s:over s	>HFe
s:over ⏎	BFCa
s:overdue :	EI?_
s:owe #	e=CB
s:owe service	@WHM
s:owe £	=JLd
s:owes #	J=>^
s:owing #	dNK<
s:own .	GDFa
s:owner pay	bNK=
s:p #	bDHB
s:p a	GaH?
s:p ⏎	N?I^
s:pa ⏎	G^E@
s:paga el	eAC=
s:page #	;GLg
s:page of	S";^
s:page ⏎	EAFb
s:paid #	I18^
s:paid .	Z=AN
s:paid :	5aLM
s:paid by	[38O
s:paid card	36Co
s:paid due	dGE<
s:paid off	_]I9
s:paid on	]8NN
s:paid or	cGGA
s:paid the	^/MG
s:paid to	@bEC
s:paid you	L6SY
s:paid your	3@Dm
s:paid {x}	ER<X
s:paid ⏎	c4;E
s:painter on	FGEa
s:paper the	XAX@
s:par avant	bHC>
s:par le	K@?]
s:parent :	ECBb
s:parent ⏎	BI@e
s:park a	ECCb
s:park at	Ba@J
s:park ⏎	@BHe
s:part #	aNL?
s:part labour	>XDO
s:part the	U<WH
s:pass #	LT@N
s:pass ⏎	@O<Z
s:passport :	]W?C
s:pax ⏎	HIKa
s:pay #	d)*H
s:pay :	?2;p
s:pay amount	bGF?
s:pay by	aA=E
s:pay claimant	fMI:
s:pay for	W>XI
s:pay of	<HLd
s:pay on	H>Fa
s:pay or	hBD=
s:pay the	aB3K
s:pay to	]@JG
s:pay until	<TIa
s:pay your	@?Ad
s:pay {x}	+>ak
s:pay ⏎	c<DD
s:payable #	U;TK
s:payable :	EG@_
s:payable advance	bII@
s:payable full	gLK:
s:payable or	Y?AM
s:payable you	U=CS
s:payable your	:DJe
s:payable {x}	4DIo
s:payer le	W=AP
s:payment #	b74D
s:payment .	c8KB
s:payment :	:<@k
s:payment account	iKE8
s:payment be	K6:^
s:payment by	dHE=
s:payment coverage	MaF@
s:payment date	^;CF
s:payment you	F><_
s:payment your	_ZM;
s:payment {x}	B;N]
s:payment £	fLM;
s:payment ⏎	Z9<N
s:payout #	9BHg
s:pencill in	GIAd
s:pennine bank	A>Ce
s:pension up	FDLa
s:per .	XXN=
s:per ⏎	WZ@D
s:period :	D<Nf
s:period charge	><Mg
s:period insurance	EaHB
s:period lot	CELb
s:period on	[RL?
s:period the	J>Lb
s:period to	Q]>C
s:period {x}	Gb<D
s:period ⏎	C^X@
s:periodo {x}	G?Ld
s:permit the	BcEC
s:permit to	LjJ6
s:permit ⏎	X<XJ
s:phone on	CDEa
s:pick from	A?Cd
s:pick until	?@bD
s:pick up	O>EW
s:plan #	Ra6F
s:plan .	BaG@
s:plan :	[>YE
s:plan by	E@UW
s:plan your	JaJ?
s:please $	cNM=
s:please and	>VMT
s:please by	a74U
s:please in	PFa9
s:please it	C6g0
s:please or	RF<Y
s:please that	^@@J
s:please the	2FqI
s:please this	_P>C
s:please us	e7HE
s:please your	CZe5
s:plot #	=ZIV
s:plot b	I?Fa
s:plus .	B>Ab
s:pm to	LfE:
s:pm {x}	:@[M
s:pm ⏎	=AVU
s:point #	A>Eg
s:policy #	<RGT
s:policy .	9YHS
s:policy :	8d@A
s:policy date	>QDT
s:policy on	@WCM
s:policy {x}	WnK/
s:policy ⏎	F2Io
s:por ante	]H[9
s:pos #	HIBd
s:post back	?HbC
s:post you	AW=X
s:premis #	GBMa
s:premium #	a[=>
s:premium due	S@FS
s:premium ⏎	Z9EL
s:prend le	?[?J
s:prepaid #	@FIb
s:president title	DBLd
s:previou $	@OPa
s:price #	:GIc
s:price due	kG@5
s:price on	>=Kf
s:price one	C?Ed
s:price to	K>H]
s:price until	B?Lb
s:print :	@@>m
s:prior :	aON?
s:prélèvement #	gJM9
s:próxima :	?aBI
s:purevax vaccine	HEFa
s:put on	a6PG
s:put right	aHBD
s:période {x}	F>Ka
s:qty ⏎	HLDa
s:quarter {x}	dBHD
s:quote until	H<Jc
s:r #	g)0F
s:r paid	BCMb
s:r ⏎	U:7V
s:rabi #	HEFa
s:rabi :	>7aF
s:rabi given	FP?X
s:ran on	D<Kd
s:rate #	8IAe
s:rate are	B>Ic
s:rate from	GBOb
s:rate the	aXN=
s:rate your	9iG:
s:rate €	gEN:
s:rate ⏎	9WDS
s:rather it	E?f<
s:raúl sanz	@AGd
s:re invoice	?NKa
s:reach bank	>IDd
s:reach by	Z)JQ
s:reach in	CKJa
s:reach on	<MB_
s:read #	cEFB
s:read .	[ZG=
s:read :	E?Kd
s:read {x}	Q?F]
s:read ⏎	B=?f
s:ready collection	[C>K
s:rebate #	dKK<
s:receipt #	=HGi
s:receipt :	BELe
s:receiv #	G@9b
s:receiv the	WDZ=
s:receiv ⏎	:REV
s:rechnung #	09Er
s:rechnungszeitraum {x}	JCJa
s:recibo #	;KNd
s:record :	=FId
s:record {x}	7:Kp
s:ref #	4ICe
s:reference #	g=D<
s:reference ⏎	FAIe
s:refill #	?^CH
s:refund #	<=<i
s:refund {x}	AFBc
s:register #	@HZU
s:register your	O@Jb
s:registration .	Q:G_
s:registration on	_NJ?
s:registration {x}	_aL8
s:registration ⏎	C@Na
s:releas {x}	9DEe
s:relevé compteur	CBFa
s:remain #	V^C5
s:remain .	a?XA
s:remain force	JaLB
s:remain until	?aFI
s:remainder #	QJ[?
s:remedio ⏎	IDFb
s:remind that	QaH=
s:reminder {x}	@MI_
s:ren {x}	IcM>
s:renew it	>PHW
s:renew ⏎	a@MC
s:rent #	d:BC
s:rent for	aDCB
s:rent the	]@?I
s:rent you	_UM;
s:replacement should	DDAa
s:reply by	EIb;
s:report :	FDDc
s:report ⏎	>K]I
s:request ⏎	<EDe
s:reserv you	ECHb
s:resort ⏎	EDKa
s:respect the	?VMT
s:restmüll {x}	IALa
s:result be	@FDc
s:return #	gKC:
s:return by	AFbC
s:return this	DLAa
s:return to	@B?e
s:return you	9@?j
s:ridgefield #	?bL?
s:ridzuan ⏎	EFIb
s:right the	PU=P
s:rijbewij geldig	HaG?
s:ring by	@HaL
s:road be	C;Af
s:road ⏎	A[Z?
s:roll .	?MI[
s:room #	>V>[
s:room .	C>Sa
s:room the	HECa
s:round the	CDHa
s:rs #	g%M?
s:rs due	fKF:
s:rs is	cFJ>
s:rs ⏎	a37G
s:rue ecol	dIL<
s:runs on	Uk>0
s:runs to	S>E^
s:runs {x}	]9RT
s:régler le	a>?J
s:röteln :	GCHa
s:s #	Q"TS
s:s date	CBCi
s:s {x}	AnK2
s:s ⏎	@:[M
s:said .	aOE>
s:sale :	C<If
s:sale {x}	CBFc
s:sat #	<E9n
s:saturday and	YI[@
s:save #	DIJa
s:save %	>?Cc
s:saving ⏎	@?Ee
s:saw on	D>Ie
s:say by	8<bR
s:say the	S?ET
s:schedul date	F=UW
s:school at	DG?b
s:school ⏎	?NA^
s:se ante	8GDg
s:se el	7P;X
s:se le	BX@O
s:season on	>FGe
s:season £	?MNa
s:seat a	I=WQ
s:second #	gHF;
s:second $	LM[?
s:second on	aAAE
s:second ⏎	bW?;
s:section detail	MaF@
s:see by	WG@N
s:see important	MaF@
s:see on	T<BS
s:sehr frau	6U=U
s:sehr herr	=X<Q
s:send #	XG6X
s:send a	?Bf;
s:send back	<ZZE
s:send before	P==]
s:send by	_<IF
s:send photo	AEaB
s:send to	N=LZ
s:send your	NM];
s:sent your	=>@g
s:sera .	E?XP
s:sera au	=GLd
s:sera le	W8:U
s:sera sur	W>TH
s:serial #	@KD[
s:seront le	AJKa
s:server #	@JM_
s:service :	7a1Q
s:service bill	ECKa
s:service date	I8Li
s:service s	6^FG
s:service will	@CMb
s:service {x}	9X>S
s:service ⏎	6[:M
s:session {x}	FJ@b
s:settl the	eGD;
s:settle with	aFDD
s:shall credit	:GIg
s:shall for	[>IR
s:shall on	3aCH
s:share #	aGIB
s:share the	N@AX
s:sheet of	;JJg
s:should by	S78Z
s:should come	?HIb
s:should here	X@KL
s:should in	WC6U
s:should it	6BAj
s:should the	>LaI
s:should to	C@_Q
s:should with	F<Oa
s:should you	<@@f
s:show #	>>[X
s:show your	AEHc
s:shut #	YC@M
s:shut {x}	JCHa
s:si ante	MJ]@
s:si payez	aJFB
s:sich bis	>G_D
s:sie #	G>>_
s:sie .	E?Bb
s:sie am	V?VH
s:sie bitte	WAV?
s:sie zum	J;cA
s:sign and	@AYR
s:sign before	<BUY
s:sign by	;;Ch
s:sign the	<DDf
s:signature du	EaE>
s:since .	FaY9
s:since ⏎	=R>V
s:small check	@KNc
s:so can	=FFc
s:so come	@YDX
s:so do	^a@8
s:so i	[FY<
s:so is	LA=a
s:so it	eFO8
s:so need	YaB;
s:so to	VB>U
s:so we	a<Q=
s:soit plus	aEFC
s:sold not	GD@e
s:solde au	AEIa
s:sorry the	DIMa
s:sort by	gIB;
s:souscrit {x}	FAGa
s:specimen :	AEEb
s:spend #	<DHd
s:spend before	Aa>N
s:spätesten {x}	>DZU
s:sr %	C=Ih
s:st $	dLN<
s:st due	bMK>
s:st hospital	EDAd
s:st notic	CFBa
s:st scout	IEDa
s:staat .	<HHd
s:stamp your	@UEN
s:start .	V@HZ
s:start on	P8ZK
s:start your	D>Ld
s:start {x}	:aDM
s:start ⏎	8X=N
s:state statu	LANa
s:statement :	U3FY
s:statement account	>CDh
s:statement be	AFKa
s:statement date	B@Lg
s:statement for	BHKb
s:statement your	G;Kf
s:statement {x}	O3Hf
s:statu #	A>Mh
s:statu active	GbL?
s:statu ⏎	C<?e
s:stay until	F>Fc
s:still .	aAEE
s:still the	WGY?
s:stop on	BhG8
s:stop the	@aIL
s:straight the	AIFa
s:street #	G@Me
s:street number	ALOa
s:street on	@B[N
s:street {x}	CACe
s:student :	I@K_
s:student is	MN>V
s:su de	Ee>A
s:su el	V:BO
s:subscription on	CaK@
s:subscription the	U[K@
s:such .	@<Cf
s:summon appear	CGHb
s:supply be	HADe
s:sur compte	Q=TM
s:switch on	?VKM
s:t d	]ZL<
s:t ⏎	>OK^
s:take #	dDN=
s:take on	S2<a
s:take to	_=LA
s:taken of	cEEA
s:taken your	]<QG
s:tan ling	GBDa
s:tan ⏎	@EGb
s:tax #	Z09P
s:tax %	<FNf
s:tax :	?[BO
s:tax ended	?EJb
s:tax file	DLAa
s:tax for	A;Cf
s:tax on	X]N=
s:tax to	9SFR
s:tax your	;GEc
s:tax ⏎	(P5a
s:tb #	BJNa
s:te vóór	ZC?K
s:tel #	@BKf
s:tell by	,Ze+
s:ten days	:>Ne
s:tenancy #	W]I:
s:tenancy the	@cH?
s:tenancy ⏎	DDHa
s:term #	jVK/
s:term :	:KC]
s:term to	PY@J
s:term {x}	1M8h
s:term ⏎	UW>H
s:terug ⏎	?CDc
s:test on	DI>^
s:test {x}	DdF=
s:th .	YIZ?
s:than .	Q?KU
s:than paid	eMI;
s:thank !	>D?e
s:thank for	A9>g
s:thank the	?YJQ
s:thank your	?I[N
s:thank ⏎	<BDj
s:that #	bE?F
s:that be	@?Fc
s:that by	R/a@
s:that can	<V7Z
s:that due	I@>_
s:that have	VP[>
s:that hold	JU8R
s:that is	PcH;
s:that passport	FiF4
s:that the	<VYG
s:that third	aGI?
s:that to	FP<Y
s:that until	VXH@
s:that us	a@?E
s:that you	>bEG
s:that your	>GJa
s:that {x}	aGBD
s:the #	PS0U
s:the $	f9@>
s:the .	S?DX
s:the ;	ZV@F
s:the a	aIX;
s:the about	>=aU
s:the account	b6S=
s:the after	aUK8
s:the amount	aFDF
s:the are	M82_
s:the asking	7GDh
s:the assessment	CLKa
s:the at	iC/B
s:the back	I^=M
s:the before	p1Q5
s:the book	c?AA
s:the box	OT?R
s:the by	I>a;
s:the card	9l;?
s:the centre	==>h
s:the certificate	BaDG
s:the clos	bNV7
s:the come	UY;E
s:the company	Y@FS
s:the contract	SF:Y
s:the cost	cHB@
s:the course	@;[Q
s:the court	WB=O
s:the cut	E;Jf
s:the date	<9Mi
s:the dated	N9Ba
s:the day	V]K>
s:the days	b7?L
s:the desk	U@XD
s:the driver's	RC@Z
s:the due	;:2l
s:the fee	e8:D
s:the finish	CbK@
s:the for	N?NW
s:the form	9Gf>
s:the from	<QSY
s:the fund	ZC@N
s:the gate	;JFa
s:the gave	PH@V
s:the gets	_=>I
s:the give	[<?N
s:the go	;D;i
s:the goes	SO@P
s:the group	ECBd
s:the half	fLF;
s:the has	I?"m
s:the house	S?MR
s:the i	AHJa
s:the if	:GN_
s:the in	>VLQ
s:the insurance	FlK3
s:the interest	=cKA
s:the is	M;C^
s:the isn't	eED<
s:the know	@>_O
s:the last	@GG^
s:the law	B9Mh
s:the lesson	UY>E
s:the licence	?VAQ
s:the list	:NVO
s:the loan	]ZN=
s:the market	=NH[
s:the match	<KAd
s:the matur	?aX=
s:the may	EW>S
s:the money	Y@EL
s:the month	;ZFS
s:the must	D6?a
s:the not	X@9R
s:the of	TS<L
s:the office	gAa0
s:the officer	CRb9
s:the on	KG>Z
s:the one	MK8Y
s:the open	C>@g
s:the or	_S;D
s:the orchard	?HDb
s:the out	V:TN
s:the part	=8>i
s:the payment	TX8I
s:the period	S?E]
s:the person	>KAa
s:the plan	?_BE
s:the plann	=KJc
s:the pot	UI@S
s:the price	Wa<8
s:the rent	];IK
s:the report	4YYJ
s:the rota	DLa?
s:the run	=FaN
s:the runs	-X<S
s:the says	SX>F
s:the season	T@E]
s:the service	VQX?
s:the shall	G3Fb
s:the should	4RN[
s:the show	V?DR
s:the shut	SS?K
s:the side	:@Ch
s:the sits	DG>b
s:the slip	ZDa<
s:the start	WE7R
s:the station	C>Bd
s:the stop	2h>@
s:the sum	U>>T
s:the tax	a<GD
s:the term	>Q8U
s:the th	Z;>O
s:the that	<:Mg
s:the the	]6;O
s:the three	V?GV
s:the ticket	BbC@
s:the till	dEB>
s:the to	W-MU
s:the two	aZI:
s:the until	<QaK
s:the want	LC;]
s:the was	/KRY
s:the water	?CFc
s:the we	dEAC
s:the week	=aKC
s:the will	66=t
s:the with	V5^D
s:the would	LH@X
s:the year	PX:I
s:the you	J[,Q
s:the £	b:8D
s:the €	aIH@
s:the ⏎	K9NZ
s:their to	Q=RY
s:them you	@ZAO
s:there be	@BCh
s:there noth	AKJa
s:therefore on	[^H;
s:they'll on	>;h;
s:this #	@TFR
s:this .	[*ZM
s:this :	KR@U
s:this agreement	GDIa
s:this be	UW@G
s:this by	K/RU
s:this cover	A6Jn
s:this direct	dOL<
s:this is	@U2a
s:this not	I@RZ
s:this shall	4]?N
s:this since	CAGd
s:this the	RY?F
s:this until	OP;Q
s:this your	L=HY
s:three .	PP7P
s:three and	LX@L
s:three for	<DGg
s:through {x}	bBI?
s:ticket #	?VFZ
s:ticket .	=>Ih
s:ticket :	[@CK
s:ticket the	MQ9V
s:tiene hasta	?ZEO
s:time compliance	U?BW
s:time pay	jGN6
s:time sunday	?KKb
s:time ⏎	AE?g
s:title ⏎	A?^F
s:to %	E<Ke
s:to .	N4[P
s:to :	QD#V
s:to a	;BjC
s:to account	<9Bk
s:to again	=B_K
s:to all	@BDa
s:to am	A@Ff
s:to any	?UF[
s:to away	?NG[
s:to back	a@QC
s:to bank	><Sa
s:to before	O4PU
s:to by	N>KT
s:to card	=G4g
s:to clear	cGC?
s:to close	9Y@L
s:to court	GAf:
s:to debit	SFa@
s:to door	CIDa
s:to effect	DaBE
s:to end	1a7I
s:to form	SG@Q
s:to from	P1SU
s:to given	aBZ3
s:to here	aHEA
s:to issu	GBMa
s:to it	i#.P
s:to last	EAKa
s:to lodg	Y@RC
s:to natural	FaDB
s:to off	@Y>X
s:to office	>Ie>
s:to on	D;Bc
s:to our	6ZXI
s:to out	1c<M
s:to paid	gA0A
s:to pm	=]Y>
s:to renew	DaH?
s:to rent	fEG;
s:to return	:FaW
s:to road	W@BW
s:to settl	m<97
s:to shop	ZWA?
s:to should	M[a7
s:to sign	aA@D
s:to so	8_MO
s:to start	=DCf
s:to submitt	=?e<
s:to that	KX9S
s:to the	:EJg
s:to their	bHBB
s:to them	>Ra?
s:to this	YC;O
s:to to	dWY4
s:to until	%Vf?
s:to up	,aaC
s:to with	ZNL?
s:to you	"@Px
s:to your	aI5L
s:to {x}	B>Fe
s:to £	R82W
s:to ⏎	N6SU
s:toll :	U<[H
s:toll ⏎	L?J[
s:top on	>DLc
s:top up	eAE>
s:total #	SA,S
s:total :	EGCa
s:total due	h@>=
s:toward due	=FBc
s:tran #	B>Eb
s:transaction {x}	;RA]
s:transfer small	CLOa
s:trip :	?LE_
s:try card	fBH:
s:turn by	@F?c
s:turn on	GCLa
s:turn so	X]J<
s:two #	N=LZ
s:two .	Dh=@
s:two and	9OSX
s:two for	8>^S
s:type .	BD<e
s:u .	ELIa
s:u de	TP;N
s:u het	S=@[
s:u op	W8=R
s:uhr .	>D?e
s:uiterste :	[A[;
s:um bis	dA<D
s:um uhr	AF?c
s:un .	>X;Q
s:un de	@aGI
s:und ⏎	?;Bh
s:under #	=MIa
s:under s	U=GR
s:unit ⏎	S8GY
s:unles #	eBJ@
s:unles is	g@J:
s:unles tell	>d>E
s:until :	?bI@
s:until pm	?AEd
s:up #	DI:_
s:up date	]UF>
s:up midnight	XZL?
s:up the	aW7D
s:up {x}	859q
s:up £	4H]W
s:up ⏎	WX@F
s:us #	^8[C
s:us by	Q[H>
s:us in	Id>@
s:us look	AGaB
s:us on	?FBa
s:us or	P[H?
s:us that	ABEb
s:us the	bR7A
s:us this	aHAF
s:us you	F9]R
s:us your	U>OW
s:us {x}	>O:^
s:us ⏎	L<<_
s:usd #	AHMb
s:use by	9f:E
s:use the	B_Y;
s:used #	F@Ha
s:used the	@OKW
s:uw is	=Z<S
s:uw op	?:>g
s:uw van	==?i
s:uw verloopt	Ad@<
s:v #	=;Bi
s:vaccine year	HEFa
s:valid #	>ZKN
s:valid :	<W?N
s:valid to	@P<X
s:valid {x}	D]@F
s:validity :	IaOA
s:van #	;/4p
s:vat #	]@IR
s:vehicle #	8U@W
s:veos ridzuan	EFIb
s:vigor el	@WDR
s:visa #	@GJa
s:visa a	EGIa
s:visa you	LaL@
s:vom bis	9R<V
s:vom ist	LALa
s:vom ⏎	V@CQ
s:von euro	aACD
s:von €	L27^
s:vote the	@FWS
s:votre :	YDa<
s:votre a	><>f
s:votre avant	VFZ=
s:votre de	R[8G
s:votre du	ABDa
s:votre est	E=@_
s:votre le	T=9U
s:votre sera	Q@BW
s:voucher #	@CId
s:voucher ⏎	]VF>
s:vous #	<FHd
s:vous avant	X?@U
s:vous de	gO85
s:vous jusqu'au	X<a6
s:vous le	Aa@L
s:válida el	@JE[
s:wage #	>TO[
s:want #	bBBC
s:was #	5MDf
s:was before	J?Ka
s:was by	>:Kh
s:was for	<^GI
s:was from	?SKS
s:was in	8@Hj
s:was on	M?5a
s:was out	G?Lc
s:was to	L5>a
s:was with	FBMa
s:was {x}	LB>_
s:was ⏎	BHAb
s:washington next	?bL?
s:water be	F@Ma
s:we !	MIEa
s:we #	X=AN
s:we .	V[U;
s:we about	CLHa
s:we ask	^Z:6
s:we asked	>LKa
s:we book	>DAf
s:we debit	fHM:
s:we for	dH5@
s:we hold	a;VI
s:we in	O;RV
s:we it	S;KS
s:we need	F]U=
s:we off	PD?X
s:we on	P6Ga
s:we only	<aZ;
s:we pay	;ILe
s:we put	9EDh
s:we send	<EKf
s:we that	AcCL
s:we the	_:FE
s:we them	@YAP
s:we to	?0Jl
s:we you	5R<e
s:we your	N.Gd
s:we ⏎	T_8;
s:we'd to	BV5_
s:we'll again	TJ>R
s:we'll it	>MVY
s:we'll on	RNa@
s:we'll the	];8K
s:we'll them	ADDa
s:we'll to	U>9b
s:we'll you	5:Im
s:we'll your	i37C
s:we're on	SG@S
s:we're to	aFZ>
s:we've you	=SOS
s:we've your	;*Cr
s:wednesday ⏎	?VAS
s:week .	VAZ?
s:week on	eXY1
s:week the	?bFL
s:week which	XDZ?
s:week you	T>>Z
s:week {x}	;W:_
s:went on	>?He
s:were on	L>Ea
s:what owe	fCB;
s:what paid	<JBd
s:wheeler xx	;GKe
s:when file	UH@N
s:which #	:eM=
s:which be	a=?F
s:which due	>QCa
s:which on	[7XK
s:which to	];DR
s:who by	?HEc
s:whole paid	Y<Ma
s:wij u	eBW6
s:will #	ACJb
s:will a	ADJa
s:will asked	XBa@
s:will at	7_<S
s:will back	=HDf
s:will be	KH>Y
s:will between	HFKa
s:will bill	gHO9
s:will charg	cH??
s:will clos	9SJW
s:will credit	:ALh
s:will debit	a7EH
s:will drawn	aDNB
s:will from	b@J@
s:will hand	9DKh
s:will held	?GaN
s:will in	>N<b
s:will includ	:EMg
s:will it	B33k
s:will longer	;dDA
s:will made	7IJj
s:will mail	@@XR
s:will out	IG?[
s:will paid	49Hp
s:will post	??Df
s:will put	^?HE
s:will ready	@@ZP
s:will releas	>CFc
s:will sent	=AEe
s:will shut	<;Gk
s:will taken	a8CE
s:will the	JR4W
s:will with	=[FP
s:will you	7a4a
s:will your	WH9P
s:wind on	>YDN
s:winter payment	:GFf
s:wir um	S>[A
s:wird am	=DTa
s:wird bis	:EHf
s:wit uw	H=Jc
s:with .	VFa@
s:with :	a=DM
s:with before	V:SN
s:with card	LN>Y
s:with due	?MKa
s:with for	KA?_
s:with from	2QB]
s:with is	>TDU
s:with on	V^5@
s:with salary	;GLe
s:with until	@E7c
s:with wage	5B>k
s:with will	?a[:
s:with ⏎	E=aG
s:withdrawal #	?KCc
s:withdrawn you	?GIb
s:within days	W(XH
s:within hour	@HWY
s:within week	HF<^
s:within work	<FCf
s:without until	R@ZS
s:without up	S?]?
s:won't on	FBJa
s:work #	KC>[
s:work .	Y;RH
s:work :	?b?E
s:work issu	L?Hb
s:work the	?IE]
s:work your	H<If
s:work {x}	@AW[
s:work ⏎	a>AU
s:world day	B=TY
s:worth #	=[LL
s:would been	9LHg
s:writ {x}	C@@e
s:write the	EGa@
s:write us	@[WA
s:wrong us	CGaB
s:x #	b=GB
s:x canterbury	?MOa
s:x issu	MbN>
s:y #	AIHa
s:year .	?hU1
s:year for	PR]@
s:year it	BaGB
s:year to	=VXL
s:year up	?cK@
s:year we	=[GN
s:year you	BfD=
s:year your	DbG>
s:year {x}	_2DR
s:year ⏎	?NTQ
s:york #	aLL@
s:you #	"T(~
s:you $	<@9j
s:you .	[c29
s:you :	XKV>
s:you ;	8OAc
s:you a	+RO^
s:you ask	=DaK
s:you at	5S@a
s:you be	,fMF
s:you before	:0Oe
s:you by	D.M]
s:you cancel	@QZ;
s:you change	F@d;
s:you come	8O[M
s:you do	>8bR
s:you full	CZ@S
s:you get	N6;d
s:you had	IEBb
s:you have	>Y*_
s:you her	]FX?
s:you home	A:aQ
s:you in	Ze96
s:you is	:hT4
s:you it	sO@%
s:you it's	JZW@
s:you later	8U@_
s:you look	@FN_
s:you make	X;[@
s:you me	ZH9P
s:you no	:X@Z
s:you not	3QPa
s:you noth	8PFe
s:you on	X8UN
s:you out	>b?F
s:you owe	aFIA
s:you paid	O<DZ
s:you pay	b61H
s:you requir	OZ@H
s:you see	5DEk
s:you send	C_<M
s:you settl	AIGa
s:you sign	BaV?
s:you spend	?Tb:
s:you stay	>cCF
s:you still	GO<Y
s:you stop	_Q?>
s:you the	cQN8
s:you till	@aDI
s:you to	OgP/
s:you two	=WB[
s:you until	eT45
s:you up	S6MY
s:you we	?XVI
s:you will	SaE@
s:you with	5^ET
s:you you	?VWE
s:you you'd	_GJ>
s:you your	a=CP
s:you {x}	=V;]
s:you £	CC>a
s:you €	BHMb
s:you ⏎	[5OL
s:you'll #	=ECe
s:you'll it	9VDa
s:you'll paid	8HKi
s:you'll the	;UGa
s:you'll to	aTF=
s:you're .	P?HV
s:you're on	@A?c
s:you're the	V?_A
s:you're to	/QaO
s:you've #	G?Ea
s:your !	;?cE
s:your #	QW+M
s:your %	IbN=
s:your .	EdDG
s:your again	aBCE
s:your and	Z@RK
s:your are	;g;C
s:your as	MU>L
s:your at	ZTX<
s:your back	Z8?N
s:your before	EaS;
s:your begin	K?Ke
s:your bill	R4:c
s:your by	0"Lw
s:your car	<QBZ
s:your come	<WFO
s:your company	<DAf
s:your credit	>_CG
s:your date	R?@U
s:your dated	2FMp
s:your day	6HQ]
s:your deposit	>OGY
s:your detail	9<gG
s:your due	Aa@S
s:your ends	Tk65
s:your expir	@XEM
s:your finish	BdJ=
s:your for	9PNW
s:your free	JbJ>
s:your from	L-[a
s:your insurance	BeG>
s:your is	8ZIU
s:your laps	W]F?
s:your licence	<VDO
s:your mandate	=WLW
s:your may	;=?h
s:your medical	D[[=
s:your membership	>_GD
s:your meter	@AVW
s:your month	L[X=
s:your must	Y/XF
s:your no	?ZQM
s:your of	2Y2e
s:your on	b?NF
s:your or	LH>_
s:your order	N9VU
s:your pass	8ZVJ
s:your pay	D;Jc
s:your payment	O=:[
s:your pension	@:He
s:your plan	aARD
s:your policy	@@Z[
s:your rate	=UKP
s:your read	FBaA
s:your registration	N_J;
s:your renew	XaA@
s:your return	6=_U
s:your runs	=QDU
s:your says	:U?R
s:your seat	K@G^
s:your service	99Km
s:your signature	>GXV
s:your start	C3Ik
s:your statement	W=ES
s:your stop	@aJD
s:your subscription	TQ<P
s:your term	BbLA
s:your test	EA<i
s:your the	TN?L
s:your ticket	ST@Q
s:your to	Dm=>
s:your trial	IaL;
s:your until	Sb5=
s:your up	TF>W
s:your valid	H@Oa
s:your visa	Wc?7
s:your visit	EGEa
s:your wage	I=Da
s:your was	<?:k
s:your week	bYJ8
s:your will	WZ-F
s:your within	8BBj
s:your work	IaJ@
s:your year	WW?D
s:your yearly	ECLc
s:your you	RK@S
s:your {x}	@CNa
s:your £	9CGk
s:your ⏎	>CWW
s:zahlung am	@CGc
s:zu %	=>Hc
s:zusätzliche #	@JM_
s:{x} #	aM;C
s:{x} $	Z6@L
s:{x} .	:.Lk
s:{x} :	:QMV
s:{x} aais	FADb
s:{x} after	9VJ]
s:{x} all	BHCa
s:{x} am	7;YY
s:{x} and	Z4<[
s:{x} annual	EH?c
s:{x} asked	?NLa
s:{x} b	FbK?
s:{x} back	ACAb
s:{x} balance	]@=J
s:{x} be	S9=V
s:{x} been	BZ]=
s:{x} bill	C;Hj
s:{x} bis	>:aJ
s:{x} book	EEAa
s:{x} by	7C@i
s:{x} c	EdI=
s:{x} can	b@FC
s:{x} check	A@Je
s:{x} clos	GECc
s:{x} collect	N?RT
s:{x} cover	IcK>
s:{x} das	S_F<
s:{x} date	VZ-E
s:{x} day	65;v
s:{x} de	Ab?@
s:{x} deposit	Y@IL
s:{x} die	GAGa
s:{x} direct	=ICe
s:{x} discharge	@BJc
s:{x} due	a2LB
s:{x} en	A=Bj
s:{x} end	UcG4
s:{x} ending	OfM8
s:{x} ends	>aZ;
s:{x} even	IH9h
s:{x} expir	HhG5
s:{x} expiry	E_G@
s:{x} fecha	U>?S
s:{x} final	_JG@
s:{x} first	a81N
s:{x} for	=7Am
s:{x} fri	DH<c
s:{x} friday	CDAc
s:{x} from	W2HX
s:{x} good	GcK=
s:{x} have	aA;I
s:{x} i	6GEi
s:{x} i'll	AJIa
s:{x} if	A>aM
s:{x} in	<PK[
s:{x} instalment	aLM>
s:{x} it	656t
s:{x} join	HCGa
s:{x} july	BCMc
s:{x} la	EW:S
s:{x} last	UC;Q
s:{x} left	@UCT
s:{x} m	R6N[
s:{x} may	O>Ka
s:{x} mile	C9Fe
s:{x} next	=VTK
s:{x} no	:L4b
s:{x} not	;>]T
s:{x} notice	H=Jd
s:{x} of	;^II
s:{x} off	B>Fd
s:{x} on	N=:^
s:{x} op	>=Bg
s:{x} open	DGBc
s:{x} our	@HGc
s:{x} out	@EMc
s:{x} paid	P5?Z
s:{x} pass	I=Kc
s:{x} passport	D<[Z
s:{x} pay	p?:6
s:{x} payment	a8>M
s:{x} period	><Mg
s:{x} pm	;<3p
s:{x} print	BEIb
s:{x} reopen	EEIc
s:{x} room	@HLb
s:{x} s	<FJg
s:{x} second	gC?<
s:{x} send	aDY7
s:{x} service	9W6V
s:{x} sgd	BIJa
s:{x} should	@@>e
s:{x} sign	HDEb
s:{x} spend	De;:
s:{x} stand	aLO@
s:{x} term	A=Hd
s:{x} thank	9?Hj
s:{x} that	;XCW
s:{x} the	_B-N
s:{x} three	cLN=
s:{x} through	CABj
s:{x} ticket	D?Ac
s:{x} to	7lU9
s:{x} travel	G@Ja
s:{x} u	<;=k
s:{x} unpaid	?GLb
s:{x} until	HqF0
s:{x} us	=JGd
s:{x} valid	?h<:
s:{x} we	TQ*P
s:{x} we'll	R6RQ
s:{x} we're	QE@Z
s:{x} with	aFJ?
s:{x} your	I8W[
s:{x} {x}	M19j
s:{x} £	P:CV
s:{x} ⏎	-1af
s:£ !	GGFa
s:£ .	_9"P
s:£ a	]H7K
s:£ and	SD=V
s:£ back	7H@l
s:£ cash	9aER
s:£ come	B>Mc
s:£ deposit	@OJa
s:£ due	@C9d
s:£ each	WE?N
s:£ fitt	DLCa
s:£ for	Z2QI
s:£ goes	Z@LI
s:£ has	bJED
s:£ if	W?6P
s:£ is	_@6J
s:£ must	bLHA
s:£ now	cHO=
s:£ of	@YHQ
s:£ off	>EIf
s:£ or	aI>H
s:£ paid	>FHc
s:£ please	cME>
s:£ pp	>IJa
s:£ receiv	@NOa
s:£ settl	=LKc
s:£ to	]U1D
s:£ total	=MKc
s:£ was	9KMg
s:£ will	V:EO
s:£ you	?JMa
s:£ £	T@EQ
s:£ ⏎	R5"b
s:ª il	@GJa
s:à au	cBGD
s:à avant	Ra.F
s:à de	K=RW
s:à du	J?G]
s:à h	NAa=
s:à pour	T:TJ
s:à terme	GaH?
s:été le	79=p
s:über €	>ZHQ
s:überweisen den	bG>D
s:überweisen ihnen	?KMb
s:€ #	aFEB
s:€ .	a=1M
s:€ abbuchung	aAa9
s:€ am	>ZDT
s:€ auszahlung	;EFe
s:€ bitte	bG@A
s:€ by	dI<?
s:€ clear	?NOa
s:€ das	J@JY
s:€ de	7LNi
s:€ el	W:HM
s:€ exigible	dFJ<
s:€ for	X<DP
s:€ fällig	aFK@
s:€ ihnen	?KKa
s:€ in	7@Ak
s:€ is	BCDb
s:€ la	BC@a
s:€ noch	eBC<
s:€ paga	OI]>
s:€ per	9aBF
s:€ voor	;EJe
s:€ vous	bJE@
s:€ will	8DNh
s:€ wir	N=CX
s:€ wordt	fHM:
s:€ zahlbar	bFG=
s:€ {x}	d@G?
s:€ à	r??-
s:€ échéance	d@L<
s:€ €	@AHf
s:€ ⏎	]9"N
s:₹ ⏎	?CHf
s:⏎ #	a[D>
s:⏎ $	Z7<K
s:⏎ %	[5CS
s:⏎ .	=R*Z
s:⏎ :	2S@a
s:⏎ ab	A7Gj
s:⏎ about	KEDa
s:⏎ accept	8c>J
s:⏎ after	eJ<=
s:⏎ agreement	9TKZ
s:⏎ alarm	DAJc
s:⏎ am	FF-^
s:⏎ amount	aGHC
s:⏎ and	IQ.]
s:⏎ annual	=C?g
s:⏎ application	AAAd
s:⏎ as	9KF_
s:⏎ b	Ln;1
s:⏎ back	<DaH
s:⏎ balance	O:CY
s:⏎ bank	dLN;
s:⏎ bedrag	?KKa
s:⏎ before	FgC9
s:⏎ begin	><Af
s:⏎ betaaldatum	aGJ@
s:⏎ bill	B>Dc
s:⏎ bis	IfH<
s:⏎ blood	GEEb
s:⏎ book	P4^L
s:⏎ by	Ia&W
s:⏎ came	IGJa
s:⏎ camp	IEDa
s:⏎ can	U?]C
s:⏎ card	VJ>Q
s:⏎ carte	DeD8
s:⏎ change	@Ha@
s:⏎ charge	Q?GS
s:⏎ check	.[@X
s:⏎ cheque	@MKa
s:⏎ cita	A?Hd
s:⏎ clos	,3Ta
s:⏎ code	<;@j
s:⏎ collection	cHK=
s:⏎ com	>WJN
s:⏎ come	9CBi
s:⏎ concert	BLFb
s:⏎ confirm	9FAk
s:⏎ contract	D<Lg
s:⏎ court	<GFi
s:⏎ current	HeO<
s:⏎ date	VV:G
s:⏎ day	?UJO
s:⏎ days	bFM>
s:⏎ deadline	aC=L
s:⏎ debit	bN?@
s:⏎ dem	C<Jd
s:⏎ den	BACb
s:⏎ deposit	>KLd
s:⏎ der	XVS;
s:⏎ des	E?Cb
s:⏎ die	;YHO
s:⏎ do	K?MW
s:⏎ dob	E@Le
s:⏎ draw	EIGc
s:⏎ drop	@LIa
s:⏎ due	RVQ>
s:⏎ effective	B,Mv
s:⏎ el	:O[O
s:⏎ end	4a@J
s:⏎ ending	@PIW
s:⏎ ends	9k=8
s:⏎ even	>@SX
s:⏎ expir	;[<J
s:⏎ fee	TI>Q
s:⏎ fine	eBE;
s:⏎ finish	H?Ka
s:⏎ first	<9Gl
s:⏎ food	>YET
s:⏎ for	%>Wi
s:⏎ force	IfC;
s:⏎ free	V7RO
s:⏎ friday	JGDa
s:⏎ from	YI8O
s:⏎ fällig	;@ZU
s:⏎ für	@HWQ
s:⏎ get	?IEb
s:⏎ go	O@IY
s:⏎ half	UC@O
s:⏎ hall	EI;e
s:⏎ hand	^?QD
s:⏎ have	Y>4T
s:⏎ hear	IEGb
s:⏎ held	?FKc
s:⏎ hold	^IX9
s:⏎ holiday	>HMd
s:⏎ home	?DGd
s:⏎ hope	BMBb
s:⏎ if	]WJ=
s:⏎ il	B<@d
s:⏎ in	I'NY
s:⏎ inspection	<3YU
s:⏎ invoice	*AAx
s:⏎ is	U?JU
s:⏎ issu	8PCa
s:⏎ issue	@WJM
s:⏎ ist	T>SM
s:⏎ item	=EUV
s:⏎ jan	]WL?
s:⏎ ksh	eFK<
s:⏎ la	e>A<
s:⏎ laps	JaI>
s:⏎ last	h9F<
s:⏎ later	l=>6
s:⏎ le	JL-Y
s:⏎ lease	7^EI
s:⏎ leav	FKCa
s:⏎ leave	Q_;C
s:⏎ left	FCHb
s:⏎ lesson	7IIj
s:⏎ let	YBV?
s:⏎ licence	=bCB
s:⏎ lift	[>BN
s:⏎ lodg	BKBc
s:⏎ look	V<a@
s:⏎ love	ULZ@
s:⏎ made	BD@e
s:⏎ mail	7<<m
s:⏎ mar	:AAe
s:⏎ may	=Jf@
s:⏎ mean	dEB?
s:⏎ meet	0;Q]
s:⏎ month	F=Id
s:⏎ move	>;aR
s:⏎ must	aEg(
s:⏎ n	T5IW
s:⏎ name	>DJf
s:⏎ need	Pa3N
s:⏎ new	FP<Y
s:⏎ next	X??P
s:⏎ night	@ZEN
s:⏎ nr	A9Jh
s:⏎ number	29Gr
s:⏎ o	C@Hb
s:⏎ of	NI9X
s:⏎ off	=<Jk
s:⏎ old	H@Mb
s:⏎ on	R7=[
s:⏎ one	S8ZM
s:⏎ online	=DM^
s:⏎ only	F;Ae
s:⏎ op	:;=l
s:⏎ open	7?9p
s:⏎ or	M?WM
s:⏎ other	W[I>
s:⏎ our	aBEC
s:⏎ out	IJ8Z
s:⏎ paid	7=Hl
s:⏎ paper	EJ>d
s:⏎ pay	e88D
s:⏎ payable	X?HP
s:⏎ payer	aEH?
s:⏎ payment	A<>d
s:⏎ paynow	eK?<
s:⏎ pension	AFLc
s:⏎ period	0]CM
s:⏎ plan	=aa9
s:⏎ policy	;gG<
s:⏎ post	FFAc
s:⏎ prepar	?>Gh
s:⏎ price	Q;GZ
s:⏎ property	aGFB
s:⏎ prévu	@IK_
s:⏎ rate	=PMW
s:⏎ reach	cX5A
s:⏎ read	V=9Y
s:⏎ ready	=HXP
s:⏎ receiv	5C?m
s:⏎ record	?XXD
s:⏎ reducción	bFF?
s:⏎ remit	dCC?
s:⏎ repayment	eFD<
s:⏎ report	R;PQ
s:⏎ resolv	AKMa
s:⏎ return	A@De
s:⏎ review	D><f
s:⏎ runs	FdI>
s:⏎ régler	eBC9
s:⏎ saldo	BEEa
s:⏎ second	V?@Q
s:⏎ send	7ET]
s:⏎ servic	JAIa
s:⏎ service	9PLS
s:⏎ set	@JIa
s:⏎ shall	aJL@
s:⏎ should	<?Mb
s:⏎ sign	EDbD
s:⏎ signature	GDEa
s:⏎ st	cC>B
s:⏎ start	,+1|
s:⏎ statement	99?p
s:⏎ stay	U>E]
s:⏎ still	>@Jc
s:⏎ sub	S@FS
s:⏎ sum	;KMf
s:⏎ sunday	8@YQ
s:⏎ take	@HDc
s:⏎ tarjeta	DaG?
s:⏎ tax	AG?d
s:⏎ term	MO?T
s:⏎ test	<[KJ
s:⏎ this	e71R
s:⏎ three	?PGa
s:⏎ through	5a@E
s:⏎ thru	BcD?
s:⏎ thursday	??^G
s:⏎ till	:WXF
s:⏎ time	P11a
s:⏎ to	F@VT
s:⏎ told	HAFa
s:⏎ tree	?BYQ
s:⏎ tuo	@X<N
s:⏎ typed	GEDb
s:⏎ until	Ib0@
s:⏎ us	ADeC
s:⏎ used	HCIa
s:⏎ v	I@Fe
s:⏎ valable	D?Gb
s:⏎ valid	=c:A
s:⏎ value	EBEd
s:⏎ vertrag	M<Ld
s:⏎ visit	?DHd
s:⏎ von	[YM?
s:⏎ vos	;>[R
s:⏎ vous	UH@T
s:⏎ válida	DDIa
s:⏎ was	;;@o
s:⏎ week	R4]I
s:⏎ were	X=KP
s:⏎ who	^?DI
s:⏎ will	H".g
s:⏎ wird	<AEg
s:⏎ with	]-VE
s:⏎ wohnung	J@Ka
s:⏎ wrote	CGIa
s:⏎ year	c3WL
s:⏎ year's	V?I^
s:⏎ yes	BA=d
s:⏎ you	2<]Z
s:⏎ you're	C=i8
s:⏎ your	;HhB
s:⏎ {x}	B_"N
s:⏎ £	c?C?
s:⏎ à	N8;_
s:⏎ ⏎	gRN6
t:! the last	H?F]
t:! ⏎ #	<BaE
t:! ⏎ book	BDBb
t:! ⏎ last	EBBd
t:! ⏎ we're	aJa9
t:! ⏎ you	?XCP
t:! ⏎ your	=UBW
t:# ! ⏎	BCDe
t:# # #	0D5o
t:# # $	:KNg
t:# # :	QJ<W
t:# # band	JCNa
t:# # before	]Ea9
t:# # date	S:IU
t:# # freiburg	DBHa
t:# # issue	@EOd
t:# # m	?CAb
t:# # on	_4=S
t:# # payable	aNN@
t:# # pm	FHJa
t:# # r	7[JN
t:# # t	AGNb
t:# # tb	>JNd
t:# # utbetalingsdato	IAMc
t:# # vom	FELa
t:# # {x}	9UCZ
t:# # €	H=D^
t:# # ⏎	Ma%H
t:# $ #	L3?[
t:# % #	bXF<
t:# % $	VYL?
t:# % .	>SIR
t:# % auf	?<Ad
t:# % from	HCNa
t:# % off	?17q
t:# % penalty	DCGc
t:# % rate	AcN=
t:# . #	<eH>
t:# . bis	<;aR
t:# . could	?GYa
t:# . date	4M:f
t:# . due	^H@F
t:# . if	[HY:
t:# . kindly	dJC;
t:# . lease	I=Oc
t:# . miss	PA@U
t:# . next	TE@Q
t:# . no	A@Cd
t:# . pay	hCA<
t:# . please	R=a6
t:# . rate	gEN:
t:# . the	L49_
t:# . we	XA<O
t:# . when	aGH?
t:# . you	J;<]
t:# . your	9@Fh
t:# . ⏎	L6_M
t:# : #	6_RE
t:# : {x}	WQe2
t:# a #	GCNa
t:# a .	8eG@
t:# a head	c@@G
t:# a m	;_a<
t:# a month	D[:S
t:# a week	a=?D
t:# a year	=ELe
t:# a ⏎	<<UU
t:# abc #	:b@B
t:# aeaf #	kEL5
t:# am .	C=[S
t:# am on	CUa@
t:# am policy	NaM?
t:# am ⏎	@XTH
t:# amount due	@MOa
t:# and #	D;WZ
t:# and you	Y<GP
t:# at the	N>YM
t:# b .	PeF:
t:# b exp	BgH:
t:# b ⏎	EM?^
t:# back by	;JAg
t:# bill period	AaLB
t:# by {x}	5>Vh
t:# c #	>H>a
t:# cad account	AHMb
t:# can be	QbH7
t:# cashier :	HHFb
t:# clear on	?NOa
t:# cm ⏎	?DHb
t:# come off	X>IP
t:# come out	a?M@
t:# cr ⏎	5KEk
t:# current charg	aON?
t:# d #	?ZFM
t:# date :	?.Bp
t:# date of	B>Mg
t:# days .	[:XB
t:# days :	aIJ@
t:# days ahead	MZ>L
t:# days and	?YVM
t:# days left	CbJ>
t:# days so	Z=EO
t:# days that	?YZI
t:# days which	bIEC
t:# dc #	kEL5
t:# delinquent after	cHM>
t:# deposit $	@HOc
t:# due date	p15:
t:# each .	eE??
t:# eur .	X<?O
t:# eur ⏎	i).?
t:# euro .	^97N
t:# expir on	EdO;
t:# f #	FGNa
t:# fk #	H@Mc
t:# for #	E68l
t:# for the	a*+S
t:# for your	J=H[
t:# from the	WFY>
t:# from you	j>H9
t:# from your	lWG/
t:# from {x}	>QIU
t:# g dl	DCFc
t:# g ⏎	F>Hb
t:# goes out	aCMA
t:# h .	=C^I
t:# h ⏎	?=<f
t:# has to	kF@8
t:# hour of	>JLc
t:# if we	aMK@
t:# if you	7<:n
t:# in credit	ALMa
t:# interest ⏎	UH@N
t:# is due	p64<
t:# is paid	c@IA
t:# is to	c=;C
t:# is valid	FdL<
t:# issue date	N9L_
t:# jeevan chhaya	=BJd
t:# k #	>8@m
t:# km h	CFCg
t:# ksh #	d>I>
t:# kwh on	DBLa
t:# l ⏎	DEMa
t:# leav your	eFN;
t:# luzern ⏎	F@Oc
t:# m {x}	GbM@
t:# m ⏎	A=Bc
t:# mile ⏎	?[EM
t:# month commenc	3^JI
t:# month contract	a?BB
t:# month ⏎	:ZIO
t:# must be	^72L
t:# nd installment	ALNa
t:# nd instalment	4MMk
t:# nd payment	eOO;
t:# next bill	=bL@
t:# of #	dS2:
t:# of your	RK>Q
t:# of {x}	GENa
t:# off a	B@Hd
t:# on or	a=Z5
t:# on sat	?J_H
t:# on your	6ZEa
t:# one way	C?Hc
t:# out of	fHN9
t:# p #	>GKd
t:# p per	?_JL
t:# pax s	CEFd
t:# payable to	<MOd
t:# per person	@IHa
t:# pm .	G=Ja
t:# pm ⏎	2aMO
t:# policy number	L@Oa
t:# pos :	FGMa
t:# pp ⏎	>JJc
t:# r #	4LKb
t:# rate #	Y7KR
t:# s $	bGK?
t:# server #	@JM_
t:# should be	b@U;
t:# st dose	>EaK
t:# st payment	eOO;
t:# t #	=aKM
t:# t ⏎	=A[O
t:# th ave	Z[H@
t:# th st	CHOb
t:# that was	>NMb
t:# ticket no	B?If
t:# to #	A,ZT
t:# to be	f0/B
t:# to pay	dLK<
t:# to the	jJJ6
t:# to you	AIOa
t:# to your	:HHg
t:# total £	=MKc
t:# toward premium	=FBc
t:# uhr .	R@WI
t:# up to	eDI;
t:# usd $	AHMb
t:# utbetalingsdato :	IAMc
t:# vos :	6c<@
t:# week #	FHGb
t:# will be	UM0N
t:# with the	aLIA
t:# within #	Z?FJ
t:# x #	NQ9R
t:# x r	gFN9
t:# x £	;KNd
t:# year .	<aEM
t:# year from	A<Of
t:# year to	@WLM
t:# year {x}	I<He
t:# year ⏎	>JEa
t:# you :	a?AD
t:# zürich ⏎	A?Ga
t:# {x} #	O2SP
t:# {x} $	cHM=
t:# {x} march	EIMa
t:# {x} r	8LOh
t:# {x} to	KALa
t:# {x} {x}	1[@P
t:# {x} €	dMO=
t:# £ #	W5=P
t:# ª parte	@GJa
t:# € #	=SG[
t:# € .	U%)Z
t:# € am	eEL<
t:# € jusqu'au	dHJ<
t:# € le	mGK4
t:# € si	VGa9
t:# € vous	AILa
t:# € zu	R>@U
t:# € ⏎	s""C
t:# ⏎ #	XD*P
t:# ⏎ arrival	B:Bg
t:# ⏎ bill	K;L[
t:# ⏎ bought	CBMa
t:# ⏎ by	_A8F
t:# ⏎ card	>COd
t:# ⏎ charg	;LMe
t:# ⏎ check	?FLd
t:# ⏎ clear	_NK?
t:# ⏎ clos	6EGk
t:# ⏎ cover	K>Oc
t:# ⏎ dagteken	FDHa
t:# ⏎ date	E:La
t:# ⏎ dated	?JMb
t:# ⏎ dd	EFIb
t:# ⏎ debit	eEH;
t:# ⏎ delinquent	f=J;
t:# ⏎ deposit	>GIf
t:# ⏎ discount	eFN;
t:# ⏎ draft	aFL@
t:# ⏎ due	W)IN
t:# ⏎ effective	8FKc
t:# ⏎ expect	<KIb
t:# ⏎ expiry	HbN>
t:# ⏎ file	@BaL
t:# ⏎ final	fZL3
t:# ⏎ first	X;CL
t:# ⏎ from	F@Nd
t:# ⏎ good	<^GG
t:# ⏎ in	QW>K
t:# ⏎ invoice	bBKA
t:# ⏎ it	BFHa
t:# ⏎ kindly	aGCB
t:# ⏎ last	VS?F
t:# ⏎ late	=NNd
t:# ⏎ maturity	?aF@
t:# ⏎ must	aLDE
t:# ⏎ net	>D=j
t:# ⏎ new	cFJ>
t:# ⏎ next	C7;d
t:# ⏎ not	ePB6
t:# ⏎ only	H@K^
t:# ⏎ open	ACKc
t:# ⏎ paid	%8G~
t:# ⏎ pay	h:B=
t:# ⏎ payable	W@?M
t:# ⏎ payment	O@9W
t:# ⏎ period	:YHK
t:# ⏎ periodo	C@Kg
t:# ⏎ please	jW4-
t:# ⏎ policy	?OIU
t:# ⏎ price	BGOa
t:# ⏎ prior	aON?
t:# ⏎ return	EE8i
t:# ⏎ settle	_LK@
t:# ⏎ statement	CBKd
t:# ⏎ the	NN?T
t:# ⏎ to	[M5J
t:# ⏎ use	=^<J
t:# ⏎ valid	7HB_
t:# ⏎ we	[84O
t:# ⏎ we'd	OJ>V
t:# ⏎ withdrawal	eFN;
t:# ⏎ you	E8Sa
t:# ⏎ your	RW@I
t:# ⏎ zahlbar	dCF<
t:# ⏎ {x}	K%=b
t:# ⏎ £	bOM?
t:$ # #	+[M[
t:$ # $	>>Hh
t:$ # .	]?<J
t:$ # and	H=[P
t:$ # by	P=5V
t:$ # cad	>DLf
t:$ # come	bDM>
t:$ # cr	>LIc
t:$ # due	@C?d
t:$ # for	H;B_
t:$ # from	aGOA
t:$ # gets	bFI?
t:$ # in	]=]?
t:$ # is	h>C=
t:$ # of	R@KU
t:$ # off	B6Jh
t:$ # on	B(;f
t:$ # statement	@HOc
t:$ # that	AONa
t:$ # through	QD?U
t:$ # till	BIKa
t:$ # to	e@=C
t:$ # was	[;CK
t:$ # will	OT@M
t:$ # you	?MJa
t:$ # ⏎	VA*X
t:% # #	CDJg
t:% $ #	VYL?
t:% off on	IFLa
t:% penalty added	<DJf
t:. # #	0Y:W
t:. # .	O?EX
t:. # :	T:?U
t:. # for	DCDa
t:. # is	dPH:
t:. # jeevan	=BJd
t:. # shall	@ILb
t:. # toward	8CXW
t:. # {x}	HDJa
t:. # ⏎	UV(F
t:. $ #	cAGB
t:. : #	?HKd
t:. box #	EAIa
t:. c #	FELa
t:. can you	Y^=;
t:. could i	aMIA
t:. could you	^=MF
t:. das geld	M@IX
t:. expect it	=IDc
t:. if it	ZBS:
t:. if this	SUQ>
t:. if we	M]S<
t:. if you	G^W9
t:. if you're	b@G@
t:. it will	=LG[
t:. it'll be	O=XJ
t:. judge date	DCJa
t:. last day	]XF9
t:. lease term	I=Oc
t:. merci de	eEE<
t:. next clean	@FCb
t:. no .	?_KE
t:. p .	EDLa
t:. pay at	bLI?
t:. pay by	^HS5
t:. pay the	eNG<
t:. pay £	aPO?
t:. please do	dC=G
t:. please pay	hMC;
t:. please transfer	aDBA
t:. rate #	gEN:
t:. tell us	EEa@
t:. that make	DQ?W
t:. the $	8GFh
t:. the arrangement	>ONc
t:. the last	LaY:
t:. the new	<ZCO
t:. the next	RA@X
t:. the other	gGE:
t:. the promotion	G=Ha
t:. use it	>[BQ
t:. we can	eBE<
t:. we have	PUa=
t:. we hold	ZFX>
t:. we must	bCCE
t:. wir bitten	aHFA
t:. would you	aF@A
t:. you are	KP@U
t:. you can	FbQ@
t:. you have	Yc75
t:. you may	=SGY
t:. you must	9cM=
t:. you need	R>PP
t:. you needn't	=CDd
t:. you owe	aECB
t:. you said	fCJ:
t:. your bill	@MMa
t:. your check	?FEd
t:. your cover	IeL;
t:. your is	?aGT
t:. your next	=DEe
t:. {x} #	FcL=
t:. {x} ⏎	>;Lf
t:. £ #	ZH?J
t:. ⏎ #	G3]M
t:. ⏎ a	=GHf
t:. ⏎ agm	@JGb
t:. ⏎ am	@AEe
t:. ⏎ bitte	C?f=
t:. ⏎ book	AFEa
t:. ⏎ by	Z[:F
t:. ⏎ call	A?@h
t:. ⏎ can	XBZ:
t:. ⏎ concert	IJAb
t:. ⏎ date	V-:Y
t:. ⏎ dated	AF@g
t:. ⏎ die	J::_
t:. ⏎ first	R=<T
t:. ⏎ from	AFMe
t:. ⏎ half	<KHe
t:. ⏎ het	9DFf
t:. ⏎ i	V=BQ
t:. ⏎ if	TNW@
t:. ⏎ kindly	[IW=
t:. ⏎ la	EHFa
t:. ⏎ last	=@Gj
t:. ⏎ le	XF?M
t:. ⏎ letter	GHDa
t:. ⏎ mail	FB?f
t:. ⏎ next	TS)T
t:. ⏎ no	EFFd
t:. ⏎ office	EH?a
t:. ⏎ old	K?Jb
t:. ⏎ open	IEBd
t:. ⏎ order	CGDb
t:. ⏎ our	Z?VE
t:. ⏎ pay	>HId
t:. ⏎ payment	6MKj
t:. ⏎ period	N?Mc
t:. ⏎ send	SG_:
t:. ⏎ sie	[B>K
t:. ⏎ sign	B>:j
t:. ⏎ the	f*5O
t:. ⏎ this	X8CR
t:. ⏎ to	?@f>
t:. ⏎ vous	O=]C
t:. ⏎ we	a-JH
t:. ⏎ we'll	X;VG
t:. ⏎ you	S"WZ
t:. ⏎ your	/C.p
t:. ⏎ £	6KEj
t:: # #	:63q
t:: # $	@KOb
t:: # %	J5@d
t:: # :	=2:u
t:: # a	>aAJ
t:: # am	LkN6
t:: # by	XA?M
t:: # cashier	IJGa
t:: # days	^[F4
t:: # eur	_?DE
t:: # first	AFMb
t:: # hrs	;[Z@
t:: # month	VM>O
t:: # on	NX:H
t:: # order	DINa
t:: # p	?VKT
t:: # to	S>Ja
t:: # uhr	G@Ee
t:: # x	fFN:
t:: # year	9_HG
t:: # €	["CN
t:: # ⏎	V9D[
t:: $ #	]P*E
t:: a ⏎	FFKb
t:: anx #	H@Na
t:: b #	>WOQ
t:: c #	=;Lh
t:: cs #	FGJc
t:: de #	E@Ib
t:: from {x}	LhM8
t:: h .	CC>c
t:: invoice date	=MOd
t:: john smith	GDMa
t:: our office	BHHa
t:: r #	ABHb
t:: ridzuan #	EFIb
t:: rs .	dJG;
t:: you pay	cFI>
t:: {x} #	Q]R@
t:: {x} .	:7R^
t:: {x} and	FFDa
t:: {x} date	iaF4
t:: {x} to	2U=Q
t:: {x} {x}	2+<z
t:: {x} ⏎	>ZNJ
t:: € #	g+>?
t:: ⏎ #	dFI=
t:: ⏎ $	gHM9
t:: ⏎ date	<GNg
t:: ⏎ la	?^CI
t:: ⏎ le	E>Kc
t:: ⏎ su	?aED
t:a # zone	HFIa
t:a # ⏎	=?Hj
t:a $ #	P9=Y
t:a . brandt	S=D[
t:a . ⏎	=^EF
t:a c #	DIJa
t:a c xx	aEKA
t:a cheque for	:LDg
t:a close on	DaKB
t:a late fee	aKM@
t:a m .	:YaB
t:a month .	@O@_
t:a partir del	B?Ad
t:a photo of	ABc>
t:a second payment	aOO@
t:a vroom ⏎	FCLa
t:a week ⏎	=EId
t:a year and	GaJ@
t:ab # €	A>Lc
t:ab ⏎ gültig	KBLa
t:abc # {x}	@hF9
t:abonará ante del	>IGb
t:abrechnung der betriebskosten	IBJa
t:abrechnungszeitraum : {x}	KCLa
t:abrechnungszeitraum {x} bis	EAHa
t:account # #	=ILa
t:account # ⏎	>MOc
t:account : #	?CMg
t:account ending #	?KOb
t:account number :	=GMh
t:account number ⏎	^F;G
t:account on or	BIKa
t:account open {x}	BFIa
t:account statement ⏎	H<Kh
t:account £ #	aKDB
t:acct # #	CHMb
t:ach deposit $	:NOf
t:add it to	bHE?
t:addres : #	S;GX
t:addres bill date	ECKa
t:admission date :	BCLb
t:admit date :	?<Ig
t:aeaf # ⏎	gGO9
t:agreement come to	KaL?
t:agreement dated as	JFKa
t:agreement is made	B@Hi
t:agreement ⏎ this	HEKb
t:am . ⏎	C=[S
t:am to #	B@[O
t:am {x} .	67Ra
t:am {x} ⏎	:f?@
t:amount $ #	fRB8
t:amount due $	YI?K
t:amount due :	aIGE
t:amount due by	OJ?V
t:amount rs #	@FLb
t:amount will be	@LKa
t:amount you owe	bIK>
t:amount £ #	>CId
t:amount ⏎ {x}	?LOb
t:an end on	7X=O
t:and # on	@DMb
t:and coverage information	MaF@
t:and credit $	cPO>
t:and file your	DLAa
t:and it will	DDIa
t:and open again	JJBb
t:and ought to	ABGc
t:and send it	>Ge?
t:and should be	L8;f
t:and the last	aUL=
t:and will be	@AKf
t:and your return	GJAb
t:and {x} .	<@Kc
t:and {x} ⏎	C@<e
t:and £ #	gHA<
t:andheri east mumbai	KAIa
t:andrea kropp ⏎	FEMa
t:any time between	CJEa
t:any time up	b>M<
t:appointment with the	FF=e
t:approv $ #	=FJb
t:are # days	dCH@
t:are not fit	IaKA
t:are not returnable	HGDa
t:are over on	TaK>
t:are requir to	OZ@H
t:are to be	@AV]
t:are up on	LjE5
t:arrangement to pay	>ONc
t:arrive date :	GAKe
t:arrive à échéance	@YEL
t:as agre with	aBNC
t:as far as	AeD;
t:as of {x}	=GKe
t:as you like	aVI?
t:ask for a	SAc7
t:ask us to	AGaB
t:ask you to	Ya;:
t:asked for by	CHDa
t:assess as of	?GLc
t:at # %	aPEC
t:at # .	E;Q^
t:at # :	Rg=2
t:at # am	UM7Q
t:at # on	5>Co
t:at # pm	N@VP
t:at # ⏎	I>Df
t:at close of	@YKN
t:at least #	;X@_
t:at midnight on	3bFC
t:at noon on	ZK<L
t:at the christma	=JJc
t:at the counter	ZNX8
t:at the desk	L@=a
t:at the latest	_?7I
t:at the open	TD@R
t:at ⏎ #	=YJK
t:auf ihr konto	>CBc
t:automatic top up	T@LS
t:autopay mandate for	=WLW
t:avise ante del	@Da?
t:b $ #	aGEB
t:b a #	EGIa
t:baby is due	;CP]
t:back . ⏎	@DCd
t:back on your	M@AY
t:back to the	8RTQ
t:back to you	3C?o
t:back to your	?HFb
t:balance # ⏎	F1En
t:balance $ #	6CDm
t:balance : $	=EKc
t:balance £ #	N?TO
t:bank account by	8JEi
t:bank account on	aFKB
t:bank said no	bEG@
t:bank will be	[A]=
t:barcode on the	>JMe
t:bd # #	N@Oa
t:be able to	MY<M
t:be asked for	XBa@
t:be at the	BGKa
t:be back on	FIEb
t:be charg on	a@KI
t:be clos for	F>Mb
t:be collect from	DHHa
t:be complet by	?[BS
t:be credit to	P?AW
t:be debit on	I>J_
t:be done by	A<^P
t:be finish by	D<Ee
t:be for twelve	H@Ob
t:be given to	RD[=
t:be hand in	TF]:
t:be in by	W;0V
t:be in our	dIC=
t:be in the	_B5M
t:be in your	9O;f
t:be includ in	:EMg
t:be lodg at	XV<;
t:be lodg by	ICc<
t:be made in	@IR[
t:be on the	KAb;
t:be out by	>^@K
t:be out of	?UAV
t:be paid by	KK5Z
t:be paid in	kFI6
t:be paid on	_4FH
t:be paid until	f<L<
t:be paid with	AMNa
t:be paid within	eHI=
t:be post to	=Y<Z
t:be receiv by	bBO9
t:be releas on	BEGa
t:be renew .	aVE?
t:be return to	BKHa
t:be settl by	aDEB
t:be shut on	CDNa
t:be start from	FHIa
t:be taken off	bHV=
t:be taken on	bEI@
t:be used for	@QKU
t:be used until	GeG:
t:be with the	9B_N
t:be with us	b=:G
t:be with you	29:r
t:before # pm	aHX>
t:before the agm	Z@RF
t:before then .	?EFa
t:before {x} .	6AKe
t:before {x} ⏎	PX?I
t:begin : {x}	B:Gh
t:begin {x} .	XB[;
t:bei zahlung bis	bHL?
t:beschreibung fälligkeit teilzahlung	ABDa
t:betriebskosten ⏎ zeitraum	IBJa
t:between # and	BCId
t:between {x} and	9>=m
t:big day on	@BAc
t:bill date :	Y0=T
t:bill date date	aEKA
t:bill date {x}	R>CT
t:bill is ready	=ELc
t:bill no #	BKHe
t:bill no .	<EMe
t:bill period :	D6Mp
t:bill period {x}	W]I=
t:bill to make	>JMe
t:bill to your	gHO9
t:bill ⏎ for	E@Lc
t:bis zu #	@BJa
t:bis zum {x}	D@[L
t:bitte bis zum	^@Q<
t:bitte zahlen sie	a@N?
t:bitte überweisen sie	aHCD
t:bond matur on	>KTX
t:book by midnight	DEGa
t:born {x} ⏎	97UX
t:bought {x} ⏎	>f?<
t:bring it on	;EYU
t:bring the account	bMH>
t:buchen wir am	aIN>
t:busines check $	@KNc
t:buy now pay	CBMa
t:by # :	aGIB
t:by # am	9Te9
t:by # pm	X5];
t:by bank transfer	@CDb
t:by card on	CDMb
t:by close of	^=EI
t:by direct debit	JD?Z
t:by friday {x}	@ECd
t:by us until	BE@_
t:by you on	jDC4
t:by {x} .	">Rn
t:by {x} ;	SC<V
t:by {x} and	T@QL
t:by {x} please	>JGe
t:by {x} so	=IIb
t:by {x} ⏎	'JDp
t:by £ #	=KJd
t:by ⏎ $	cMN=
t:c # #	V7FQ
t:c open date	JCJb
t:c xx #	aEKA
t:cad account :	AHMb
t:came in on	9HIe
t:can be collect	BGBa
t:can be exercis	BENb
t:can be paid	e>K=
t:can be put	>VYF
t:can be seen	CDDc
t:can be used	3U9Z
t:can hold it	eHE<
t:can i have	bKF?
t:can spend it	?Tb:
t:can't make it	U?X>
t:card again on	]?II
t:card in three	BGOa
t:card on {x}	EW>R
t:card valid until	NaN?
t:card will be	e>L>
t:card you paid	AEJb
t:carol by candlelight	C>=f
t:cash ⏎ receipt	DFIa
t:cease to be	@fG;
t:certificate for your	FaJ?
t:certificate is in	L_L@
t:charg # ⏎	aHFA
t:charg and credit	cPO>
t:charg due by	aON?
t:charge . ⏎	A?Gd
t:check $ #	<INf
t:check by {x}	aJI?
t:check date :	HBNa
t:check out room	FHIa
t:check up is	=>bG
t:check will be	>EIc
t:cheque no .	CEMa
t:claim : #	ICMa
t:clear by {x}	BJNa
t:clos : #	BEGk
t:clos balance on	?MOb
t:clos from {x}	KCDe
t:clos the book	eGC<
t:collect from you	BDId
t:collect it by	8E][
t:collection plann for	>KJb
t:come down on	A@Mb
t:come in on	@IJb
t:come off on	<^HN
t:come off the	=eCA
t:come off your	_9CH
t:come to a	9]>K
t:come to an	<Q?U
t:come to its	9];I
t:commenc on {x}	EaNA
t:commenc {x} ending	JbO=
t:confirm that the	>JGa
t:contract for your	DcK<
t:contract ⏎ due	a?BB
t:cost £ #	X=CL
t:could i have	bMH?
t:coupon so that	dIF=
t:cover start :	L=Ke
t:cover you until	G?Ja
t:coverage information section	MaF@
t:credit note #	?LLb
t:credit to the	aIGB
t:credit to your	9GIh
t:cs # date	?CKg
t:cs # ⏎	?@Dh
t:current charg due	aON?
t:current month :	?CMg
t:customer name :	J@Ma
t:customer no .	a@NI
t:d # b	L@Ma
t:d # ⏎	@JG[
t:d o b	B8Fk
t:dagteken {x} ⏎	FGIa
t:date : {x}	VP7N
t:date : ⏎	;XJP
t:date amount ⏎	dFG=
t:date date due	aEKA
t:date due :	nIJ3
t:date due page	aEKA
t:date expiration #	CbE>
t:date filed :	F@Ic
t:date for payment	fFK9
t:date for the	AAaC
t:date limite de	aCJB
t:date of assessment	HBMa
t:date of birth	95Ap
t:date of commencement	@MKV
t:date of examination	FDKa
t:date of expiration	@NEV
t:date of expiry	2yA(
t:date of hire	HCLb
t:date of issue	TF7S
t:date of maturity	>PIV
t:date of offence	DGOa
t:date of registration	=4Lp
t:date of service	A;Kl
t:date of this	9YCQ
t:date of your	CEGb
t:date s :	9[GJ
t:date without fine	aGL@
t:date {x} paid	dGE<
t:date {x} to	GEOa
t:date {x} ⏎	T^9E
t:date ⏎ {x}	]]O7
t:dated as of	E@Ig
t:dated chequ for	]NW@
t:dated {x} .	C>Ch
t:datum eerste toelat	GAFa
t:day for payment	U?DR
t:day for the	]F?L
t:day in the	BFIa
t:day new day	@C?e
t:day of travel	AaJB
t:day with us	>P<[
t:day work :	J;Gf
t:day {x} ⏎	B;=h
t:days : #	@XLQ
t:days of grace	aIA:
t:dc # aeaf	kEL5
t:de # %	R:JZ
t:de # €	S,4X
t:de $ #	cBM>
t:de nacimiento :	AABf
t:de pago :	_<>G
t:de validité :	?bB?
t:de wit ⏎	H=Jc
t:dear customer ⏎	EDLa
t:dear julie parfitt	H@Ma
t:dear member ⏎	@YKO
t:dear parent and	CEaA
t:declaration effective {x}	N_M@
t:declaration ⏎ your	N@Na
t:deduct from your	lEN4
t:del # al	;E]I
t:del {x} .	?D;g
t:del {x} al	WA@P
t:den eingang ihrer	J=Ha
t:deposit £ #	dKL>
t:der betriebskosten ⏎	IBJa
t:der klasse #	B<[P
t:dermot ⏎ lovely	HGc=
t:des ecol date	dIL<
t:die zeit vom	MBNa
t:direct debit .	CHNa
t:direct debit of	?LNb
t:discharge date :	@BJc
t:dividend of #	<KHe
t:do not have	<@Ee
t:do so before	ZBS?
t:dob {x} ⏎	=L:_
t:doc no .	BDLc
t:don't have to	?DFb
t:dr f .	EGKa
t:du {x} ⏎	VZB:
t:due # ⏎	IE?a
t:due $ #	^A;E
t:due by {x}	;GGf
t:due date :	e'PA
t:due date of	:EEh
t:due date total	9NNg
t:due for renewal	>ZCK
t:due in your	8HAi
t:due no later	G[>Q
t:due on receipt	fHC;
t:due on {x}	c?Y<
t:due page #	aEKA
t:due to be	><Ag
t:due to you	3?:n
t:due {x} #	>JFc
t:due {x} $	:OMf
t:due {x} .	5EEk
t:due {x} delinquent	BMNa
t:due {x} ⏎	S;BY
t:e . until	9TKZ
t:e f .	V@ET
t:ee ee ee	@EGc
t:eerste toelat :	GAFa
t:effective date :	3ODZ
t:effective {x} to	MkL4
t:effective {x} ⏎	Ec<A
t:ein . ⏎	EIHa
t:eingang ihrer kündigung	J=Ha
t:el recibo de	FAEa
t:el {x} .	>?Eb
t:el {x} y	S=CV
t:el {x} ⏎	Z?>N
t:electoral roll :	GBCb
t:en su cuenta	U@DO
t:enclos coupon so	aKHA
t:end date :	:]JF
t:end of january	bEJ>
t:end of the	a:IK
t:end on {x}	?aDC
t:endet somit am	<]BK
t:ending # is	DbNA
t:ending # on	T7KQ
t:ending at midnight	GcN>
t:ends at #	BbAC
t:ends {x} ⏎	a?IE
t:entro il {x}	W=<V
t:epotnt expiry #	;:Ii
t:euro . ⏎	K<OX
t:expect it in	@GFa
t:expir end of	JaOA
t:expir on {x}	I;Md
t:expiration date :	>hI9
t:expiry date :	@jJ6
t:f # ⏎	GGNa
t:f . judge	DCJa
t:factuur # #	>CIb
t:fall away on	:]LM
t:fall due on	g:C=
t:fall to be	^WH;
t:fecha de emisión	?BDc
t:fecha de la	:DIh
t:fecha de nacimiento	?@Bg
t:fee must be	bHB>
t:fee r #	>TL_
t:fiesta first register	HALb
t:file form #	UH@N
t:file your return	>DWR
t:filing statu d	LANa
t:fill in the	EKa@
t:final date for	ZEZ=
t:finanzreport nr .	CCKa
t:finish on {x}	f<M?
t:fire station on	C>Bd
t:first half $	aON?
t:first payment due	8MKh
t:first payment on	aNL?
t:fixed rate on	HbO?
t:for # #	^YM<
t:for # days	3QD^
t:for # month	7aES
t:for # on	;B_G
t:for # ⏎	DBIb
t:for $ #	79>q
t:for a free	B=Kf
t:for a review	=Dg;
t:for a year	CeI<
t:for another year	H<Jf
t:for anyone who	CIEa
t:for detail about	MaF@
t:for good on	aA>H
t:for it .	<HWX
t:for it by	HF9a
t:for jury service	LFCa
t:for one year	AbJA
t:for payment :	dADB
t:for renewal on	>_CF
t:for six month	@aEM
t:for the first	S;WL
t:for the fridge	AAaC
t:for the period	6HCa
t:for the price	?8Dl
t:for the tax	@GJa
t:for the year	NG:[
t:for three year	:XFQ
t:for twelve month	HaL?
t:for two year	9iD:
t:for you on	=@]O
t:for you to	X>WG
t:for you until	Y]X2
t:for you ⏎	>DaJ
t:for your flat	XWL<
t:for {x} to	<9YW
t:for £ #	3/Km
t:ford fiesta first	HALb
t:form # by	UH@N
t:form # interest	UH@N
t:free # gb	>hC9
t:fri {x} .	@JL]
t:fri {x} mon	EF>c
t:fri {x} tue	HJBa
t:friday {x} .	?DBe
t:friday {x} monday	FEDc
t:friend of the	:ODX
t:from # am	9<Nd
t:from # pm	?AS[
t:from # to	ABd?
t:from $ #	95Bn
t:from last year	@R[F
t:from r #	@FGa
t:from the date	=[NK
t:from us on	a?IJ
t:from you by	iKY+
t:from you on	_=JG
t:from your account	]>HG
t:from your bank	mPF/
t:from your card	a;JL
t:from {x} #	Jl@5
t:from {x} .	a2LL
t:from {x} and	?]>S
t:from {x} finish	EDJa
t:from {x} till	I=Od
t:from {x} to	<aNH
t:from {x} until	9KVS
t:from {x} ⏎	Ua'?
t:from £ #	4UB]
t:fund $ #	bJC@
t:gas safety check	J@Ga
t:geb . {x}	FDEb
t:get $ #	BFJa
t:get one free	H=Hc
t:give again from	DHDa
t:go out on	I:C_
t:go to your	>DDf
t:goes back to	@FDc
t:goes out on	b4JD
t:goes up by	?JNc
t:good for #	A?Lb
t:good sold are	GD@e
t:good up to	9SAV
t:grant for the	KaM?
t:grant to you	HaL@
t:guarantee on your	>kI6
t:guten tag frau	C6Bi
t:guthaben # €	;EHe
t:guthaben von #	7FJh
t:gültig vom {x}	HaJB
t:h # m	EDMa
t:h # ⏎	=@YP
t:half of the	Y>8P
t:hand over {x}	DEAa
t:has been receiv	_D@I
t:has not been	gDD9
t:has promis us	<ICc
t:has to be	mF_"
t:has to pay	;HHd
t:have been due	?MIa
t:have it by	F1R[
t:have left the	>d>?
t:have not been	@KMa
t:have to be	NaN5
t:have to pay	V;;U
t:have your check	fGC:
t:have your cheque	bIBB
t:have £ #	?KFa
t:health ⏎ on	GEJa
t:hear from us	Y<=S
t:hear from you	D@^M
t:heard from you	:aFC
t:hello dermot ⏎	HGc=
t:ho # #	KaNA
t:hold it until	W9TP
t:hold with us	FaI?
t:i e .	bVC8
t:i got your	@C>b
t:i owe you	=KKb
t:i'd like it	dAB@
t:id : #	EBLf
t:id : de	E@Ib
t:if it could	dD@@
t:if it is	^YF9
t:if the £	fNI9
t:if this is	dGH<
t:if this isn't	aHGC
t:if unpaid after	aGK@
t:if we don't	@XVI
t:if we haven't	XZ=C
t:if you book	<D;h
t:if you can't	>>e@
t:if you do	K?YR
t:if you haven't	=ZMM
t:if you order	><=k
t:if you pay	dIF;
t:if you sign	GHBa
t:if you want	>_NA
t:if you'd rather	R[F@
t:if you're out	dE?B
t:if £ #	T@CT
t:ihnen # €	8HKf
t:ihrer kündigung vom	J=Ha
t:il tuo abbonamento	@X<N
t:il {x} ⏎	Q:>Z
t:important payment and	MaF@
t:in . ⏎	aHCE
t:in a #	GEHc
t:in advance ⏎	b?HE
t:in by {x}	MA:_
t:in full by	gCB>
t:in full on	GCHa
t:in höhe von	XA@P
t:in one go	g=A<
t:in order until	DaAB
t:in respect of	>aMN
t:in the ballot	@INW
t:in the book	SB]@
t:in the hall	IHAb
t:in the last	W=HS
t:in the library	HMAb
t:in the mail	:F?g
t:in the post	;F@h
t:in the shop	^?ML
t:in the tin	YKS=
t:in the uk	KL?a
t:in the week	;HAi
t:in three lump	BGOa
t:in use until	J@Ea
t:in writ by	7_KK
t:in your account	'@@v
t:in your area	JGCb
t:in your bank	+=7x
t:in your name	Bf[7
t:in your street	JDKa
t:in {x} ⏎	C<@i
t:information as of	F@Mc
t:information section for	MaF@
t:instalment will be	@GIa
t:instead of {x}	R?KW
t:interest # %	_TL<
t:interest certificate for	K>Lb
t:interest rate #	WaO?
t:interest ⏎ file	UH@N
t:into your account	0CYb
t:into your bank	ALIa
t:inv no :	@AHk
t:invoice # #	ALGb
t:invoice # due	9LDh
t:invoice # ⏎	@<:d
t:invoice date :	e;=@
t:invoice date {x}	jJI6
t:invoice no .	DHNb
t:invoice no :	2EJq
t:invoice number #	h=K:
t:invoice ⏎ date	CDKc
t:ip # server	@JM_
t:is # .	[H?J
t:is $ #	J6:_
t:is about to	DaH@
t:is book for	9:8m
t:is clear by	bFH>
t:is clos on	<>=g
t:is due .	BZ[<
t:is due back	>H[I
t:is due by	BVZ4
t:is due on	G/aP
t:is due to	1b<R
t:is effective from	J>Nc
t:is expir on	IaO?
t:is for a	GaI?
t:is for one	BaLC
t:is free for	?>=i
t:is going to	@OLX
t:is good for	CeH;
t:is here .	S?VP
t:is in force	?W@N
t:is made on	Y?IN
t:is not a	AB>e
t:is noth to	AKJa
t:is now clos	;GEf
t:is on its	<BBg
t:is over on	DZ?K
t:is paid by	eCL>
t:is paid up	BdL<
t:is payable to	aIKC
t:is spent on	[WI:
t:is to be	z//0
t:is up on	)e:E
t:is valid till	BcM>
t:is your until	EdJ=
t:is {x} .	=EGa
t:is £ #	X==M
t:issu date {x}	dGE<
t:issu {x} expiry	N>Oc
t:issu {x} ⏎	^O<H
t:issue date :	<YJL
t:issue date de	==Dd
t:issue date {x}	cWC9
t:issue {x} ⏎	VX@C
t:ist am {x}	<XBW
t:ist bis zum	?QZD
t:it . ⏎	G?Ba
t:it by {x}	<GCh
t:it can be	:c<G
t:it could be	dD@@
t:it ends on	HaM?
t:it finish on	G<Ld
t:it in your	5DCj
t:it no later	Y>U?
t:it on or	TK@Q
t:it on {x}	?ZAR
t:it reach us	dJAA
t:it stop on	9VKQ
t:it to me	eF;@
t:it to the	I@Na
t:it to us	F:bB
t:it up by	f=;B
t:it was due	;IDg
t:it will be	8J@a
t:it'll be in	=FAe
t:its end on	GaLA
t:its money on	@GMa
t:its term on	DbN?
t:jahresbeitrag von #	aJM@
t:john smith ⏎	>AKh
t:judge date :	DCJa
t:julie parfitt ⏎	H@Ma
t:just a nudge	GcD?
t:k . ⏎	HJHa
t:kindly let us	dF<C
t:kl # ⏎	>WEM
t:kraftfahrtversicherung nr .	IEKa
t:ksh # .	J@D_
t:ksh # {x}	bFL>
t:ksh # ⏎	^59O
t:kyle renshaw born	HFHa
t:können sie bis	@UZ@
t:l # #	GGMa
t:la sua patente	I;Ie
t:lane mountain view	I;Oe
t:last date for	cXH6
t:last date without	cFK=
t:last day :	6UDT
t:last day is	AcL=
t:last day of	*d=H
t:last day work	J;Gf
t:last pay increase	>KMc
t:last payment receiv	@MNa
t:last service :	@W@O
t:last work day	=^DJ
t:later than {x}	?ET[
t:lawn care ⏎	=FId
t:lease : {x}	I>Ie
t:lease shall be	H@Ob
t:lease shall commence	J>Ob
t:lease term is	BaLC
t:lease term ⏎	G;Kb
t:leav us on	8<?j
t:leav your account	lCJ3
t:leav your bank	_BV<
t:leave canada by	BaA@
t:leave it in	aD=F
t:leave to remain	FbF@
t:left . it	FaM?
t:left : #	FbI=
t:let me have	MJ[@
t:let me know	AAaJ
t:let us have	]7V3
t:let us know	8a?T
t:letter of {x}	V@JQ
t:lic : anx	H@Na
t:licence valid from	O@Oa
t:limite de paiement	aCJB
t:list . ⏎	BGDb
t:loan a c	dFM;
t:look at the	AA?f
t:look at your	@H@c
t:look for it	KE=_
t:look forward to	MEaC
t:look out for	M;:[
t:loopt af op	DaE?
t:lovely you're in	HGc=
t:m . on	U[G@
t:m . ⏎	DEb>
t:mail no later	BGFa
t:mandate for cineplay	=WLW
t:marble coat cookware	C?Ge
t:march ⏎ #	EIMa
t:masern mump röteln	GDIa
t:me by {x}	<GDe
t:me know by	AAaJ
t:merci de nous	W@Y;
t:mevrouw de wit	H=Jc
t:mid term {x}	CAGd
t:midnight on {x}	DHFa
t:minimum payment $	=NNd
t:minimum term is	GaN?
t:mise en circulation	DCGb
t:mois de décembre	DCCb
t:monday {x} .	?GDd
t:money in by	aKED
t:month . ⏎	H4Ad
t:month commenc on	;VLP
t:month commenc {x}	GcO=
t:month contract ⏎	a?BB
t:month will be	>KOb
t:monthly amount $	aIN?
t:monthly service fee	?FLa
t:mr b .	ABFa
t:mump röteln #	GCHa
t:must arrive by	QBb9
t:must be in	kFA7
t:must be lodg	BW]:
t:must be paid	b6;F
t:must be postmark	aHD@
t:must be receiv	bBR8
t:must be replac	BaG?
t:must be with	F>NX
t:must have left	:f:C
t:must have the	YKY;
t:must leave canada	BaA@
t:must reach the	E;XP
t:must reach us	Z?T>
t:must tell us	GbAE
t:n # #	8IG_
t:n # ⏎	TY9D
t:nachzahlung # €	O@BU
t:need . ⏎	LCLa
t:need it by	cI@@
t:need to be	EdR9
t:need to pay	H>Ca
t:net # .	dH@>
t:net # ⏎	e=<@
t:net pay #	=ILe
t:new balance #	R@LZ
t:new day ⏎	EIBa
t:new lease :	KCJa
t:new rate will	?KMb
t:new year's day	R@YH
t:new york ny	aLL@
t:next bill date	VaH:
t:next meter read	CHCa
t:next schedul read	9;Bl
t:no # #	AGKd
t:no . #	Ka)G
t:no . :	=EKg
t:no : #	/3Cz
t:no : cs	FHIb
t:no : inv	=MOc
t:no charge .	HAFa
t:no cs #	CGMa
t:no join fee	CFBb
t:no longer be	?WGO
t:noch bis zum	BcC=
t:not be renew	EaL@
t:not fit for	IaKA
t:not have to	<@Ee
t:noth to pay	6C@l
t:notice . ⏎	M==a
t:notice date :	DALb
t:notice given :	E7Ii
t:notice no .	K?Lc
t:nous faire parvenir	aGDB
t:now clos .	;GEf
t:now £ #	QaN@
t:nr . #	/]<N
t:number # #	a[@>
t:number # dc	gGO9
t:number # deposit	@HOc
t:number $ #	hNN8
t:number : #	M;B]
t:number will be	@FH_
t:number ⏎ #	BIHa
t:nummer valt rond	?Y?P
t:nur # €	<:Cg
t:nur noch bis	=S<X
t:o # #	]<EJ
t:o . box	EAIa
t:o b .	B8Fk
t:of # :	Y@JO
t:of # euro	aBAE
t:of # is	X;JP
t:of # ksh	aINA
t:of # on	Y@NN
t:of # was	@INa
t:of # will	M<JZ
t:of # ⏎	dT48
t:of $ #	^K7D
t:of birth :	B1Gt
t:of date on	CgN:
t:of expiry :	KcO>
t:of expiry date	@jC4
t:of expiry ⏎	@c@=
t:of grace are	d;F?
t:of issue :	;WIN
t:of issue date	<4Dk
t:of issue {x}	[Y?@
t:of it by	ZFV>
t:of ksh #	H?Ga
t:of registration {x}	I>Oc
t:of rs #	TJ@R
t:of the parti	AIIa
t:of the registrar	ZE>S
t:of this bill	>JMe
t:of this lease	H@Ob
t:of this notice	C>YR
t:of {x} #	GENa
t:of {x} .	K=J[
t:of {x} to	KaN@
t:of {x} ⏎	?EIe
t:of £ #	T+5X
t:off your card	R8CX
t:office not later	XEW@
t:office of the	<?>h
t:old lease :	J?Nb
t:on : {x}	OK>V
t:on account £	cLF>
t:on new year's	R@YH
t:on or about	;B@k
t:on or after	5LBj
t:on or before	]NL>
t:on the back	aC?E
t:on the first	eBC?
t:on the last	4QIc
t:on the night	CEGa
t:on to it	=@YR
t:on us .	AGGa
t:on your account	3aCR
t:on your card	7V:a
t:on {x} #	DB@a
t:on {x} ;	L<TP
t:on {x} and	RK-X
t:on {x} or	>DIc
t:on {x} so	YU7G
t:on {x} with	?LNb
t:on ⏎ #	:QIW
t:one cheque by	aNN@
t:one go by	bLF?
t:one in your	@]CM
t:one way ⏎	FBKa
t:one year start	BaLC
t:only if the	]XE;
t:open balance #	@JKe
t:open date :	FBIf
t:open from {x}	K=ZM
t:open late on	:C[Q
t:open until #	CAEb
t:open {x} ⏎	;ZRD
t:or before the	cFG>
t:or before {x}	QB<X
t:or this form	DLAa
t:other £ #	bKJ?
t:our account by	eLI;
t:our office by	M]P:
t:our record show	Q]Z:
t:our term are	aKL@
t:out for it	9FAf
t:out of date	?kH7
t:out of the	3Sf;
t:out of your	a1LJ
t:over # s	>HFe
t:owe you £	=JLd
t:owe ⏎ service	@WHM
t:owed to you	?KIa
t:owing $ #	bNL=
t:p # ⏎	P?Ja
t:p o .	EAIa
t:pa # ⏎	G^E@
t:paga hasta el	eAC=
t:page # of	S";^
t:paid $ #	-HCs
t:paid . ⏎	]=EG
t:paid by card	68Cl
t:paid by the	8GFh
t:paid into your	;HMe
t:paid on or	cGGA
t:paid on {x}	BHGa
t:paid to the	aKG?
t:paid to you	5=Fn
t:paid up by	dFI<
t:paid up to	@cG?
t:paid £ #	BEMb
t:paid € #	@MOa
t:paid ⏎ due	dGE<
t:painter start on	FGEa
t:part and labour	>XDO
t:pass {x} #	C9Fe
t:pax s ⏎	HIKa
t:pay # ⏎	BKMa
t:pay at the	iLA;
t:pay by {x}	9I]T
t:pay by ⏎	cMN=
t:pay online before	bKL?
t:pay period {x}	>ENf
t:pay the claimant	fMI:
t:pay this amount	bGF?
t:pay you #	<LLd
t:pay you the	<KJd
t:pay £ #	[<8L
t:payable by you	kLL4
t:payable by {x}	:LJf
t:payable in advance	bII@
t:payable in full	gLK:
t:payable on or	Y?AM
t:payable to you	0?Er
t:payment # $	fOO:
t:payment # ⏎	aKDB
t:payment and coverage	MaF@
t:payment date :	1LOo
t:payment due date	V;CN
t:payment due on	?ONa
t:payment of $	2KNn
t:payment of £	dMM=
t:payment on account	iKE8
t:payment to you	6DDj
t:payment will be	H?B^
t:payment £ #	aG?I
t:pencill you in	GIAd
t:period # ⏎	P@VT
t:period : {x}	8_CF
t:period from {x}	LfM;
t:period of charge	><Mg
t:period of insurance	EaHB
t:period ⏎ lot	CELb
t:period ⏎ {x}	B<Kg
t:periodo : {x}	ICMa
t:periodo facturado :	?CJd
t:pick it up	G@E^
t:pick up from	A?Cd
t:pick up until	?@bD
t:plan : #	?fJ;
t:please ignore the	@KJa
t:please note the	=@Ef
t:please pay by	aHO?
t:please pay the	eNI=
t:plot # b	I?Fa
t:pm on {x}	?CDi
t:pm ⏎ to	LfE:
t:policy bd #	N@Oa
t:policy declaration ⏎	M=Md
t:policy effective date	C*Lw
t:policy expir on	NaK?
t:policy no .	>HLa
t:policy number :	9MFX
t:policy period :	HgE;
t:policy period {x}	JnN2
t:pos : #	HIBd
t:post to you	AW=X
t:premium $ #	T^D@
t:premium due date	N^L?
t:prend fin le	?[?J
t:price is due	hHA9
t:price of one	C?Ed
t:prior read :	aON?
t:purevax rabi vaccine	HEFa
t:put it right	aHBD
t:période du {x}	F>Ka
t:r # #	g)0E
t:r # paid	BCMb
t:r # ⏎	QE;V
t:r . ⏎	>?Jj
t:rabi # :	>7aF
t:rabi vaccine #	HEFa
t:ran out on	E=Kc
t:rate # €	gEN:
t:rate of #	=KJ[
t:rate on your	<bKA
t:rate shown are	B>Ic
t:raúl prieto sanz	@AGd
t:re : invoice	?NKa
t:reach us by	j5O3
t:reach us on	BBFc
t:reach you by	38<q
t:reach your bank	>IDd
t:read date ⏎	CBHa
t:ready for collection	[C>K
t:receipt no :	FHMa
t:receiv {x} ⏎	>SES
t:rechnung # #	5=Gl
t:rechnungszeitraum : {x}	JCJa
t:recibo de #	;KNd
t:record date {x}	8HNh
t:refund $ #	AD@b
t:registration as a	EaLA
t:registration {x} ⏎	C@Na
t:releas on {x}	9DEe
t:remain $ #	O[K<
t:remain in force	JaLB
t:remind you that	OaJ>
t:ren # {x}	IcM>
t:rent for the	b@?A
t:respect of the	?VMT
t:restmüll : {x}	IALa
t:return is due	@GXO
t:return or this	DLAa
t:return to you	=B@g
t:ridgefield washington #	?bL?
t:ridzuan # ⏎	EFIb
t:rijbewij is geldig	HaG?
t:ring us by	EIaA
t:road will be	C;Af
t:roll over .	@UJU
t:rs # due	fKF:
t:rs # is	cFJ>
t:rs # ⏎	a37G
t:rs . #	g%M?
t:rue des ecol	dIL<
t:runs from {x}	[8UO
t:runs out on	DdA@
t:régler avant le	[>?K
t:röteln # :	GCHa
t:s # #	EBLc
t:s $ #	U+NQ
t:s : {x}	CmM3
t:s ⏎ date	HGHd
t:said no .	aOE>
t:sale expir :	F=Kc
t:sat # #	@GNb
t:save # %	>?Cc
t:saw you on	HAKa
t:say so by	<DdC
t:schedul read date	>@Gg
t:se abonará ante	>IGb
t:seat # a	I=WQ
t:second payment on	aMJB
t:second £ #	aON?
t:section for detail	MaF@
t:see the important	MaF@
t:see you on	@GFe
t:sehr geehrte frau	6U=U
t:sehr geehrter herr	=X<Q
t:send it back	<ZZE
t:send it before	P==]
t:send me your	PD^9
t:send us a	?Bf;
t:sent to your	B@Db
t:sera prélevé le	aGJ>
t:server # #	@JM_
t:service addres bill	ECKa
t:service date :	;XFM
t:service date s	6^FG
t:service from {x}	K=Nd
t:service period :	I<Le
t:service period ⏎	CELb
t:service start date	K9Ng
t:session # {x}	FJ@b
t:shall be credit	:GIg
t:shall be for	G>Oc
t:shall commence on	@GM_
t:share $ #	dML=
t:sheet # of	;JJg
t:should arrive by	M@=Z
t:should be in	QE9Y
t:should be with	F<Oa
t:should reach the	>LaI
t:should reach you	<@@f
t:should see it	>GHc
t:show in the	aFDD
t:si vous payez	aJFB
t:sich bitte bis	>G_D
t:sie bis zum	L<]H
t:sie spätesten am	V?VH
t:sign up before	ADFa
t:sign up by	>>9h
t:since {x} .	GaY8
t:since {x} ⏎	>G?a
t:small busines check	@KNc
t:so if you	VQ?S
t:so that we	X?UD
t:so you can	@GGa
t:so £ #	aGHB
t:soit au plus	aEFC
t:sold are not	GD@e
t:sort it by	gIB;
t:souscrit le {x}	FAGa
t:spätesten am {x}	>DZU
t:sr # %	C=Ih
t:staat klaar .	<HHd
t:start date :	:KGZ
t:start {x} .	V@HZ
t:start {x} ⏎	=a?E
t:state filing statu	LANa
t:statement check date	HBNa
t:statement date :	V>GS
t:statement period {x}	K<Ne
t:statu : active	GbL?
t:statu d #	I@Nb
t:still unpaid on	bHJ=
t:stop work on	GfI:
t:summon to appear	CGHb
t:sur votre compte	Q=TM
t:switch off on	?VKM
t:t # ⏎	AFNb
t:take place on	6BGm
t:tan wei ling	GBDa
t:tax # %	<FNf
t:tax $ #	bKM>
t:tax and file	DLAa
t:tax expir on	KaO@
t:tax invoice ⏎	2;Av
t:tax year ended	?EJb
t:tel : #	CDLc
t:tell us by	3_U6
t:ten work days	:>Ne
t:tenancy of the	CgN:
t:tenancy start date	GBMa
t:term # {x}	D;Hf
t:term : #	gW=4
t:term are #	fEL:
t:term begin :	D:Hg
t:term due {x}	>JFc
t:term is for	BaLC
t:term {x} to	B?Ff
t:term ⏎ the	>TLQ
t:terug . ⏎	?CDc
t:test : {x}	FdH=
t:than you paid	eMI;
t:than {x} .	@FUX
t:thank for the	AKLa
t:thank for your	?I[N
t:thank you !	?FBg
t:thank you #	@LJ_
t:thank you for	A9>g
t:that fell due	?IBb
t:that is by	M4aC
t:that is until	VXH@
t:that we have	aCY:
t:the # th	Z;>O
t:the $ #	>:9m
t:the agreement is	>GJd
t:the arrangement to	>ONc
t:the bank will	aGMA
t:the barcode on	>JMe
t:the book for	@FcB
t:the card you	;=Dj
t:the close of	cPB>
t:the collection plann	>KJb
t:the date of	VaK@
t:the day after	]<DO
t:the day before	h?<>
t:the enclos coupon	aKHA
t:the end of	[c<6
t:the even of	gKH9
t:the fire station	C>Bd
t:the first deposit	=FDb
t:the first of	gCG;
t:the flower rota	DLa?
t:the free #	>hC9
t:the fridge ⏎	AAaC
t:the gate on	=RDZ
t:the heat in	F?F_
t:the important payment	MaF@
t:the keys on	IbE=
t:the last day	<dX?
t:the lease shall	J>Ob
t:the lease term	:]JH
t:the mail by	?G>d
t:the money by	WF@R
t:the money on	gED9
t:the money should	=[?P
t:the new price	V]C8
t:the new rate	AKMa
t:the night of	[?=N
t:the office by	WLY<
t:the old one	I>Mb
t:the other driver's	RC@Z
t:the other half	cMG>
t:the other side	@HIa
t:the other £	bKJ?
t:the payment of	6JDl
t:the period :	E8Jk
t:the post by	?HCd
t:the premis on	AfC:
t:the price of	84Dr
t:the registry on	=D[X
t:the relevant law	B9Mh
t:the reminder dated	AOJa
t:the school office	_KM?
t:the secretary by	FLa@
t:the shop .	UaG<
t:the tax and	DLAa
t:the tax year	@GJa
t:the treasurer by	fD?:
t:the validity of	DaY?
t:the week of	8GBl
t:the year .	aCHC
t:the year to	W8E[
t:the £ #	W73R
t:the € #	QD?V
t:there is noth	AKJa
t:there will be	@BCh
t:this agreement is	GGLa
t:this bill to	=HFd
t:this by direct	dOL<
t:this coupon .	H=Db
t:this is not	BDCc
t:this price is	@QJ[
t:this up by	aHCA
t:this year .	T=RQ
t:this year's cover	L@Nb
t:three lump :	BGOa
t:three week .	V@DS
t:three year .	;VFS
t:three year and	EaK@
t:through on {x}	cDK=
t:ticket for the	SV=N
t:ticket no .	=>Ih
t:time for compliance	U?BW
t:time up to	aEK@
t:to # %	E<Ke
t:to # am	A@Ff
t:to # on	@CGc
t:to # pm	=]Y>
t:to $ #	Q@GU
t:to a close	DaKB
t:to an end	4W:Q
t:to be clear	cGC?
t:to be given	aBZ3
t:to be here	aHEA
t:to be in	h<5?
t:to be lodg	Y@RC
t:to be out	>PB]
t:to be paid	hB0?
t:to be renew	DaH?
t:to be settl	k=<9
t:to be submitt	=?e<
t:to be with	R=YE
t:to clear by	bICA
t:to do so	B^Q@
t:to end on	?TFS
t:to file form	UH@N
t:to have effect	DaBE
t:to have it	gE@<
t:to invoice no	=MOc
t:to its end	K_N@
t:to its natural	FaDB
t:to keep the	RT@Q
t:to keep your	a@>M
t:to me by	[?KJ
t:to midnight on	XZL?
t:to pay .	dGE?
t:to pay :	cFM=
t:to pay anyth	?CEb
t:to pay r	>ONc
t:to pay the	N?<Y
t:to pay until	CKKa
t:to pay you	-GDr
t:to pay £	XB?N
t:to reach us	a?P@
t:to reach you	;DDh
t:to run out	FcI=
t:to the card	9<Bl
t:to the court	KI_=
t:to the office	BKaD
t:to us by	YIU;
t:to you .	<KEe
t:to you :	-DCs
t:to you and	CGHa
t:to you by	0B:s
t:to you on	9N5g
t:to you until	ES]<
t:to you £	>MMa
t:to you ⏎	@EIb
t:to your account	D=Gb
t:to your bank	@C@d
t:to your card	=Q<a
t:to your door	CIDa
t:to {x} .	F.WW
t:to {x} :	fFJ:
t:to {x} ⏎	Z2+Z
t:to £ #	@ZWM
t:top it up	eAE>
t:total $ #	VD<M
t:total rs .	aLLA
t:total £ #	@IGb
t:toward premium due	=FBc
t:try your card	dCI<
t:ttc : #	bJL>
t:two year .	?hI9
t:uiterste betaaldatum :	[A[;
t:um # uhr	AF?c
t:under # s	U=GR
t:unit # ⏎	T9IW
t:unles you tell	>d>E
t:until # pm	?AEd
t:up by {x}	<HCf
t:up for the	>KLc
t:up to #	:[@P
t:up to date	]UF>
t:up to midnight	XZL?
t:up to {x}	N;Ca
t:up to £	7J]S
t:us by {x}	DV>U
t:us have this	aHAF
t:us know by	@aLH
t:us on or	P[H?
t:us to look	AGaB
t:usd $ #	AHMb
t:use it by	;_?N
t:use of the	HcM=
t:uw rijbewij is	FeD9
t:v # #	><Bg
t:vaccine # year	HEFa
t:valid from {x}	Ea@A
t:valid up to	ElG6
t:valid {x} to	M9Mf
t:van € #	@5;g
t:veos : ridzuan	EFIb
t:vigor hasta el	@WDR
t:visa b a	EGIa
t:vom {x} bis	9R<V
t:vom {x} ist	LALa
t:vom {x} ⏎	V@CQ
t:von # euro	aACD
t:von # €	L27^
t:votre compte le	YB;L
t:vous avez jusqu'au	TBW<
t:válida hasta el	@JE[
t:w e f	V@ET
t:want its money	@GMa
t:was $ #	C@Ia
t:was due to	L?La
t:washington # next	?bL?
t:water will be	F@Ma
t:we ask for	eF?=
t:we can hold	b<<M
t:we can only	<aZ;
t:we confirm that	AMMa
t:we gave you	<]EH
t:we got your	:GHf
t:we had your	CDNa
t:we have your	fH=E
t:we hold it	^R?E
t:we hope to	TF=U
t:we must have	RTR=
t:we owe you	7FLi
t:we pay you	@JJ_
t:we receiv your	>KMd
t:we will pay	;ILe
t:we will send	=MLc
t:we'd like to	HIAd
t:we'll collect this	^LI@
t:we'll have the	BABa
t:we'll keep it	HS]<
t:we'll take the	dMO<
t:wednesday {x} ⏎	?VAS
t:week # in	FHGb
t:what you owe	fCB;
t:what you paid	<JBd
t:wheeler loan xx	;GKe
t:when to file	UH@N
t:will be asked	XBa@
t:will be at	:TC[
t:will be automatically	aLN@
t:will be bill	gHO9
t:will be charg	cH??
t:will be clos	<UKT
t:will be credit	:ALh
t:will be debit	a8FN
t:will be drawn	aDNB
t:will be hand	9DKh
t:will be held	?GaN
t:will be in	*U3h
t:will be includ	:EMg
t:will be made	7IJj
t:will be mail	@@XR
t:will be off	ALEa
t:will be on	,JU]
t:will be paid	49Hp
t:will be post	??Df
t:will be put	^?HE
t:will be ready	@@ZP
t:will be releas	>CFc
t:will be renew	G>Mb
t:will be sent	=AEe
t:will be shut	<;Gk
t:will be taken	a8CE
t:will be with	@KJb
t:will bring it	?GBd
t:will cease to	HaJ?
t:will collect £	cIO<
t:will come on	DIEa
t:will expire on	5MaH
t:will go to	M?Ea
t:will have the	9FEg
t:will no longer	;dDA
t:will pay the	CIHa
t:will pay you	@IL_
t:will reach you	=@Jf
t:will reach your	@NNa
t:will show on	BHIb
t:will stop on	HbN?
t:wind up on	>YDN
t:winter fuel payment	<HGc
t:wir bitten um	S>[A
t:wird ihnen bis	?KKa
t:wit ⏎ uw	H=Jc
t:with effect from	:SCV
t:with me by	bJA@
t:with us before	P;UR
t:with us by	hW:,
t:with us is	?T>V
t:with us on	NbB;
t:with you by	/74w
t:with your salary	=HLc
t:within # days	a*Z@
t:within # hour	@HWY
t:work : {x}	N@Ha
t:world book day	B=TY
t:would have been	9LHg
t:write to the	EGa@
t:write to us	@[WA
t:x r #	gFN9
t:year . it	BaGB
t:year . you	GbJ=
t:year . ⏎	3FLd
t:york ny #	aLL@
t:you # by	@NKa
t:you $ #	1<Aq
t:you . the	YZD?
t:you . ⏎	Q<QS
t:you are requir	OZ@H
t:you are to	[D@S
t:you asked .	[WG>
t:you at the	3PZ[
t:you book by	<DR]
t:you can spend	?Tb:
t:you can still	OT@O
t:you can't make	BGaE
t:you do not	7:a]
t:you fly home	D<aO
t:you for settl	AIGa
t:you have #	OdD5
t:you have a	PVY<
t:you have the	KK<Z
t:you have to	VA[:
t:you have until	eO88
t:you hold for	FdI;
t:you hold with	FaI?
t:you let us	VQP?
t:you moved out	GCHa
t:you must have	:f:C
t:you must tell	CaJC
t:you need not	?GIb
t:you need to	^IS3
t:you no later	>X@V
t:you on {x}	=a=T
t:you order by	CICb
t:you paid $	=LCd
t:you paid on	=KJc
t:you paid with	AEJb
t:you pay the	dKJ=
t:you rs #	>LNb
t:you said you'd	_GJ>
t:you should see	<FGd
t:you sign up	FGAa
t:you tell us	>aGE
t:you that the	PD@a
t:you through to	@UGO
t:you to pay	NA@W
t:you to stay	BcE@
t:you told us	HAFa
t:you took out	HbK=
t:you up to	Ra<9
t:you will be	?]FL
t:you will have	:WC]
t:you won't be	A=Je
t:you £ #	">?~
t:you'll be paid	8HKi
t:you'll have it	?XEY
t:you're in the	HGc=
t:your # %	IbN=
t:your # month	;qH0
t:your $ #	L>@[
t:your . ⏎	?IHa
t:your account by	1BCo
t:your account on	^0CJ
t:your agreement for	IeL;
t:your appointment with	FF=e
t:your autopay mandate	=WLW
t:your bank account	QX;K
t:your bank by	3A7q
t:your bank on	k:B8
t:your bank within	>EGc
t:your card again	]?II
t:your card by	D8;c
t:your card ending	cQN?
t:your card in	BGOa
t:your card on	WJ<L
t:your card says	=ZFJ
t:your card will	eEK<
t:your check by	dIF=
t:your check up	GFFa
t:your employer has	@AGa
t:your energy bill	AMOa
t:your first day	:=YW
t:your fixed term	LaN@
t:your form of	EHIa
t:your free month	[5I[
t:your free trial	IaL;
t:your june payment	^A@I
t:your letter of	J@Ma
t:your maternity pay	FCNa
t:your moor at	@JIZ
t:your name on	@@^K
t:your new card	@?Ce
t:your next bill	:CHf
t:your nominat account	?JLb
t:your payment of	9LNf
t:your payment on	4JNl
t:your return is	GJAb
t:your return or	DLAa
t:your right to	GaI@
t:your salary on	M>KZ
t:your state pension	DBJa
t:your student visa	IaI@
t:your tax return	9BaU
t:your trial of	aTM9
t:your wage on	dBE?
t:your £ #	S:BU
t:your € #	^ZH;
t:zu # %	=>Hc
t:zusätzliche ip #	@JM_
t:{x} # #	4;Dv
t:{x} # am	=@ZQ
t:{x} # mile	C9Fe
t:{x} # pm	;<3p
t:{x} # through	GENa
t:{x} # to	L@RR
t:{x} # €	cFH?
t:{x} # ⏎	>2W_
t:{x} $ #	U-?Q
t:{x} . first	]?8J
t:{x} . if	65bR
t:{x} . it	A?Cg
t:{x} . la	;@Df
t:{x} . no	@DCd
t:{x} . on	<ZJS
t:{x} . pay	hJD9
t:{x} . the	]C?K
t:{x} . we	EZ<R
t:{x} . we'll	8<Ua
t:{x} . your	U<8a
t:{x} . ⏎	)+cb
t:{x} : #	YB=R
t:{x} : $	aEKA
t:{x} ; the	_TC?
t:{x} ach deposit	:NOf
t:{x} after #	?EGc
t:{x} and ending	OfM8
t:{x} and have	bCGA
t:{x} and open	KKDa
t:{x} and reopen	EEIc
t:{x} and should	@@>e
t:{x} and the	U46X
t:{x} and your	B7[_
t:{x} and {x}	05Dr
t:{x} at the	QD=W
t:{x} date :	A>Mh
t:{x} date due	nIJ3
t:{x} date of	EaLA
t:{x} delinquent after	BMNa
t:{x} expiration date	GbO>
t:{x} march ⏎	EIMa
t:{x} purevax rabi	HEFa
t:{x} r #	Y@FK
t:{x} rt #	DHIa
t:{x} so the	9JIg
t:{x} to {x}	b<FL
t:{x} tot en	B?Eh
t:{x} {x} #	FHJa
t:{x} {x} july	BCMc
t:{x} {x} {x}	X?DR
t:{x} {x} ⏎	CT-U
t:{x} £ #	d7T<
t:{x} € #	cIK>
t:{x} ⏎ #	ea"3
t:{x} ⏎ $	iJN7
t:{x} ⏎ aais	FADb
t:{x} ⏎ bill	C;Hj
t:{x} ⏎ check	IALa
t:{x} ⏎ collect	RA@X
t:{x} ⏎ date	MS2Q
t:{x} ⏎ die	GAGa
t:{x} ⏎ discharge	@BJc
t:{x} ⏎ due	H5NV
t:{x} ⏎ end	YYH8
t:{x} ⏎ expir	HhG5
t:{x} ⏎ expiry	E_G@
t:{x} ⏎ fecha	U>?S
t:{x} ⏎ final	_JG@
t:{x} ⏎ for	?8Ak
t:{x} ⏎ fri	DH<c
t:{x} ⏎ friday	CDAc
t:{x} ⏎ instalment	aLM>
t:{x} ⏎ last	YE;L
t:{x} ⏎ next	?VVG
t:{x} ⏎ notice	H=Jd
t:{x} ⏎ on	G>Fb
t:{x} ⏎ paid	5;En
t:{x} ⏎ pass	I=Kc
t:{x} ⏎ passport	D<[Z
t:{x} ⏎ pay	eJG<
t:{x} ⏎ period	><Mg
t:{x} ⏎ please	TH[@
t:{x} ⏎ receiv	CMIa
t:{x} ⏎ second	bD@B
t:{x} ⏎ service	>[;O
t:{x} ⏎ term	A=Hd
t:{x} ⏎ the	IaBE
t:{x} ⏎ to	5n98
t:{x} ⏎ u	??Bg
t:{x} ⏎ until	JcG=
t:{x} ⏎ valid	@k<7
t:{x} ⏎ we	>HBd
t:{x} ⏎ we'll	aDEB
t:{x} ⏎ with	aFJ?
t:{x} ⏎ your	?L9^
t:£ # !	GGFa
t:£ # .	_9"P
t:£ # a	]H7K
t:£ # and	SD=V
t:£ # back	7H@l
t:£ # cash	9aER
t:£ # come	B>Mc
t:£ # deposit	@OJa
t:£ # due	@C9d
t:£ # each	WE?N
t:£ # fitt	DLCa
t:£ # for	Z2QI
t:£ # goes	Z@LI
t:£ # has	bJED
t:£ # if	W?6P
t:£ # is	_@6J
t:£ # must	bLHA
t:£ # now	cHO=
t:£ # of	@YHQ
t:£ # off	>EIf
t:£ # or	aI>H
t:£ # paid	>FHc
t:£ # please	cME>
t:£ # pp	>IJa
t:£ # receiv	@NOa
t:£ # settl	=LKc
t:£ # to	]U1D
t:£ # total	=MKc
t:£ # was	9KMg
t:£ # will	V:EO
t:£ # you	?JMa
t:£ # £	T@EQ
t:£ # ⏎	R5"b
t:ª parte il	@GJa
t:à # h	NAa=
t:à régler avant	[>?K
t:à son terme	GaH?
t:à échéance le	@YEL
t:über # €	>ZHQ
t:überweisen sie den	bG>D
t:überweisen wir ihnen	?KMb
t:€ # .	[@5R
t:€ # by	dI<?
t:€ # clear	?NOa
t:€ # for	X<DP
t:€ # in	9EDh
t:€ # is	BCDb
t:€ # per	9aBF
t:€ # voor	;EJe
t:€ # will	8DNh
t:€ # wordt	fHM:
t:€ # €	@AHf
t:€ # ⏎	W@"P
t:€ . ⏎	a65L
t:€ ist am	=INd
t:€ le {x}	bKL>
t:€ si paga	OI]>
t:€ si vous	aLHA
t:€ wird ihnen	?KKa
t:€ ⏎ auszahlung	;EFe
t:€ ⏎ bitte	bG@A
t:€ ⏎ exigible	dFJ<
t:€ ⏎ fällig	aFK@
t:€ ⏎ zahlbar	bFG=
t:€ ⏎ à	hCC8
t:€ ⏎ échéance	d@L<
t:₹ # ⏎	?CHf
t:⏎ # #	(4D~
t:⏎ # %	[5CS
t:⏎ # .	%D7q
t:⏎ # :	=YJK
t:⏎ # b	@jC6
t:⏎ # dob	EAMd
t:⏎ # ksh	cGL>
t:⏎ # n	M<Ne
t:⏎ # st	cC>B
t:⏎ # week	68aM
t:⏎ # {x}	a1HD
t:⏎ $ #	t0:2
t:⏎ a cheque	@MKa
t:⏎ a second	aLN>
t:⏎ aais :	FADb
t:⏎ abrechnungszeitraum :	IBIc
t:⏎ account #	?JOd
t:⏎ account :	>FNf
t:⏎ admitt :	HEKa
t:⏎ all on	AEIa
t:⏎ annual meet	CG?c
t:⏎ at the	>KJe
t:⏎ balanc payment	aNN@
t:⏎ bei zahlung	aJM@
t:⏎ bill date	O4EY
t:⏎ bill period	C-Kx
t:⏎ bill to	dDK=
t:⏎ book by	>U=W
t:⏎ can you	PDa=
t:⏎ card expir	HkL5
t:⏎ clas #	BbF?
t:⏎ clos :	=BEn
t:⏎ clos date	@BLd
t:⏎ clos for	IFDb
t:⏎ come and	HF>e
t:⏎ could you	aME?
t:⏎ coverage :	FaEB
t:⏎ dagteken :	FDHa
t:⏎ date :	""O~
t:⏎ date due	h7W.
t:⏎ date mail	EDLa
t:⏎ date of	<GK]
t:⏎ date prepar	IBLa
t:⏎ date time	DHJa
t:⏎ dated :	99Ao
t:⏎ datum :	FBIb
t:⏎ dd :	BDDg
t:⏎ delinquent after	h;I9
t:⏎ die wohnung	J@Ka
t:⏎ discharge date	@BJc
t:⏎ dob :	IAGa
t:⏎ doc no	>HNf
t:⏎ due :	a6W:
t:⏎ due by	KJ6Y
t:⏎ due date	X'IL
t:⏎ due in	OJ=X
t:⏎ due on	iHF7
t:⏎ due to	;KCf
t:⏎ effective :	K?Kf
t:⏎ effective {x}	MhN8
t:⏎ exp .	@UEN
t:⏎ expiration :	EgB:
t:⏎ expiry date	>jI7
t:⏎ facture n	DFMb
t:⏎ factuur #	DFLa
t:⏎ fait à	D>@c
t:⏎ fecha de	Z3YB
t:⏎ file form	UH@N
t:⏎ final date	aLO?
t:⏎ finanzreport nr	CCKa
t:⏎ first day	:=Ai
t:⏎ first lesson	=MMc
t:⏎ flat #	V4@V
t:⏎ for the	D8Jl
t:⏎ from {x}	CaBB
t:⏎ fällig am	_<CF
t:⏎ für die	;YHO
t:⏎ good for	@UIQ
t:⏎ good until	HeL9
t:⏎ gültig ab	F8Ig
t:⏎ gültig bis	AX?L
t:⏎ health form	GKa?
t:⏎ het bedrag	?KKa
t:⏎ if it	M>JX
t:⏎ if we	[[R6
t:⏎ if you	0MZO
t:⏎ ihr vertrag	M<Ld
t:⏎ il tuo	@X<N
t:⏎ in force	IfC;
t:⏎ instalment #	dLM<
t:⏎ instead of	ECMa
t:⏎ inv #	@LOa
t:⏎ invoice #	ALJa
t:⏎ invoice date	_>GE
t:⏎ invoice number	ANOa
t:⏎ issu {x}	FaOC
t:⏎ it was	JBHb
t:⏎ it'll be	@DHb
t:⏎ la signature	GDEa
t:⏎ last date	h:J:
t:⏎ last day	G]8H
t:⏎ last payment	;KKe
t:⏎ last service	G8Kh
t:⏎ lot #	CELb
t:⏎ lovely you're	HGc=
t:⏎ maturity date	6dFA
t:⏎ merci de	PCa<
t:⏎ meter read	JIDa
t:⏎ net #	=IKc
t:⏎ next due	;AVY
t:⏎ next inspection	@8aM
t:⏎ next meet	>DZL
t:⏎ next schedul	CEHa
t:⏎ next service	FaU@
t:⏎ not later	i?@8
t:⏎ notice date	C<Kd
t:⏎ office clos	?E=f
t:⏎ order by	DLIa
t:⏎ our record	E[Z>
t:⏎ page #	<CKg
t:⏎ paid by	@LNa
t:⏎ paid in	;NMe
t:⏎ paid on	?HNa
t:⏎ paid to	BGMa
t:⏎ patient :	DAKa
t:⏎ pay by	rHH,
t:⏎ pay date	2INm
t:⏎ pay period	<>Mk
t:⏎ pay this	cNN=
t:⏎ payable by	jMJ5
t:⏎ payable in	jLK6
t:⏎ payable to	5JIi
t:⏎ payment #	aLO?
t:⏎ payment date	)FNv
t:⏎ payment due	QB8S
t:⏎ payment is	aNJA
t:⏎ payment receiv	=OOc
t:⏎ period of	6TFR
t:⏎ period {x}	F+Mu
t:⏎ periodo :	=>Dn
t:⏎ pick up	B@@d
t:⏎ please pay	iFE8
t:⏎ please remit	cFE@
t:⏎ please sign	JLaA
t:⏎ policy effective	F2Mp
t:⏎ policy period	GgE;
t:⏎ poll day	IGDa
t:⏎ print :	MJCa
t:⏎ print date	ADHd
t:⏎ prior read	aON?
t:⏎ promoción válida	DDIa
t:⏎ r #	a<EB
t:⏎ record date	@DMd
t:⏎ ref :	EHMa
t:⏎ ren #	@WFO
t:⏎ renew by	>d@<
t:⏎ renewal date	BfM:
t:⏎ rent for	AJNb
t:⏎ return to	FFaC
t:⏎ see you	AHEc
t:⏎ serv by	GGBb
t:⏎ service date	,c?D
t:⏎ service from	J=Me
t:⏎ service period	H?Mb
t:⏎ session #	AF9j
t:⏎ sheet #	@KLc
t:⏎ start date	D?Lc
t:⏎ start of	KAMa
t:⏎ start {x}	HlJ3
t:⏎ statement date	8@Hn
t:⏎ statement period	N@Na
t:⏎ statu :	JaK?
t:⏎ suite à	>EIa
t:⏎ term #	@NE[
t:⏎ thank for	@GLb
t:⏎ thank you	@CJc
t:⏎ the agreement	<MOd
t:⏎ the concert	BLFb
t:⏎ the court	?HGf
t:⏎ the lease	>TLQ
t:⏎ the new	D?Kg
t:⏎ the next	@KGa
t:⏎ the other	W[I>
t:⏎ the payment	<LMc
t:⏎ the tax	DLAa
t:⏎ this is	?LKa
t:⏎ this sum	ALMa
t:⏎ this year's	L@Nb
t:⏎ to change	AJb?
t:⏎ to reach	_H=K
t:⏎ total amount	eMK;
t:⏎ uiterste betaaldatum	aGJ@
t:⏎ use by	>T<W
t:⏎ v #	EIAf
t:⏎ valid until	DO=T
t:⏎ validity :	IaE@
t:⏎ void after	?SKS
t:⏎ vom {x}	LBLa
t:⏎ votre carte	FbH=
t:⏎ was due	CMCa
t:⏎ we are	7>>n
t:⏎ we can	Y?ZC
t:⏎ we have	DDFd
t:⏎ we hope	BMBb
t:⏎ we need	dKA>
t:⏎ we shall	aJL@
t:⏎ we'll collect	bKI=
t:⏎ when :	N>TQ
t:⏎ wir überweisen	?LMa
t:⏎ with fine	aFJ?
t:⏎ withdrawal date	eFN;
t:⏎ you are	=Z/U
t:⏎ you can	V;[C
t:⏎ you have	]G>H
t:⏎ you may	:Na>
t:⏎ you must	O=b?
t:⏎ you paid	:FMf
t:⏎ you told	HAFa
t:⏎ you will	:BHi
t:⏎ your #	?SHP
t:⏎ your balance	9ENg
t:⏎ your bill	FBKc
t:⏎ your current	HeO<
t:⏎ your first	E>Jf
t:⏎ your licence	@YHM
t:⏎ zahlbar bis	[<?J
t:⏎ zeitraum :	IBJa
t:⏎ {x} #	9hM:
t:⏎ {x} to	CA@b
t:⏎ £ #	O==V
t:⏎ à payer	aEH?
t:⏎ à régler	eBC9
t:⏎ échéance :	]ZI;
t:⏎ € #	Q<HV
w:!	:6An
w:#	V;@_
w:$	q4"E
w:%	OO&W
w:.	EEHc
w:?	v,?;
w:aa	7K@d
w:aais	FADb
w:ab	UK%S
w:abbonamento	@X<N
w:abbuchen	?JKb
w:abbuchung	dAE>
w:abc	;ZAL
w:able	@S8Y
w:ablesung	CAEb
w:aboard	FAc?
w:abonar	a??E
w:abonnement	O_:F
w:about	"PaX
w:above	MY,N
w:abrechnungszeitraum	@:Ak
w:abzug	h<>:
w:accept	MT]=
w:acces	Hk27
w:accident	O:A^
w:accommodation	9XSN
w:accord	DX]>
w:accordance	S?MZ
w:account	b/@M
w:ach	/GKl
w:achat	J@Kb
w:achetée	ABLb
w:acquitter	cCF=
w:acros	X@GP
w:act	@OMa
w:actie	A3@k
w:action	V8SP
w:active	>]=K
w:activity	9=Gj
w:actual	BCDi
w:add	b=ID
w:added	:05p
w:additional	U@DU
w:addres	6_IO
w:adeyemi	S<CW
w:adjust	BJOa
w:adjustment	:CIj
w:admission	H;:g
w:admit	;c?D
w:admitt	GC?d
w:adult	BS>Z
w:advance	a-5J
w:af	a^A9
w:affect	9:Gk
w:afresh	FaH?
w:after	Pk(>
w:afterward	;^:S
w:again	>@Kb
w:against	]<NG
w:age	?;?g
w:agency	]]S5
w:agm	M4SU
w:ago	UaC=
w:agre	VQ+O
w:agreement	0l=H
w:ahead	W:AT
w:aids	BaFG
w:aim	@DAc
w:airline	HD@[
w:airport	A>@e
w:al	[.OM
w:alegacion	AAe;
w:all	J><d
w:alle	:3]N
w:allergi	>Ef9
w:allotment	Q[@E
w:allow	JX*N
w:allowance	;BLh
w:along	H95e
w:alquiler	RaH:
w:already	2)7|
w:als	Y;DO
w:also	TGa8
w:alter	CFEa
w:alto	>W?X
w:alway	_S>=
w:amend	EELb
w:amende	cFB?
w:among	?=Ld
w:amount	c."O
w:ams	GDEa
w:amy	@AJd
w:angebot	A;Bd
w:anna	CDGa
w:annika	BEFd
w:announc	?<Kg
w:another	MgG<
w:answer	61<s
w:antiviru	@]DG
w:anträge	ACaA
w:any	DBaO
w:anybody	MaF@
w:anyone	Q4aB
w:apartment	R;Fa
w:apk	CR>T
w:appeal	C/jC
w:appear	M2PW
w:appli	HX;S
w:applicable	K@Ma
w:applicant	7BDh
w:applicant's	AJNa
w:application	?:Ra
w:apply	7]KR
w:appointment	5EYW
w:approv	>75n
w:approval	@a?D
w:apr	Q<DV
w:april	N<SV
w:aprè	Ce@;
w:apt	?OD[
w:arbeiten	CBIa
w:area	@C=g
w:aren't	=SA[
w:around	6?*q
w:arrear	N44^
w:arriv	K41i
w:arrival	L3YU
w:arrive	GM6^
w:asbesto	@VLR
w:ash	>CMa
w:aside	<P@a
w:ask	bDe,
w:asked	IP&^
w:asking	N::a
w:assess	T>CU
w:assessment	C9W[
w:assistant	H<Ie
w:assurance	=^CF
w:atm	>EGi
w:attend	?+[Z
w:attorney	QaI=
w:attract	dBE=
w:au	RP6R
w:auction	O7RV
w:audition	CEFa
w:auditor's	L?M^
w:auf	I85g
w:aufenthaltserlaubni	HcD>
w:auffrischung	??aJ
w:aug	IEMa
w:auntie	=@]P
w:aus	-aHJ
w:ausgleich	bD?F
w:australia	@OG^
w:auszahlung	-8:s
w:author	>G@g
w:authoris	>aJL
w:authorisation	IY[<
w:authority	GfL>
w:auto	N_2E
w:automatic	Q5CY
w:automatically	Z=ER
w:autopay	eMC<
w:autumn	@NCW
w:available	KF=[
w:ave	V]?B
w:avec	>X>R
w:average	?LOb
w:avez	P9UN
w:avise	@Da?
w:avoid	^ZI:
w:avon	8<WY
w:award	;MNW
w:away	KP<U
w:b	=^EI
w:baby	?+Ck
w:bachelor	C?Ab
w:back	.?hX
w:bacs	@EEa
w:badge	Db7H
w:bags	<=@k
w:bail	DM>Y
w:bakery's	>GIa
w:balance	YO"O
w:ballot	:4cL
w:banco	aCHC
w:band	c:5H
w:bank	Z.DT
w:bar	R<:V
w:barauszahlung	DHKb
w:barclay	>F@b
w:barcode	>?Dh
w:bargeldauszahlungsgeb	DHKb
w:barn	F@:a
w:barnsley	HAMb
w:base	9UG]
w:based	S=HZ
w:batch	:;@j
w:bath	?N@_
w:be	_UD>
w:bean	@=YR
w:bear	Y7>a
w:becom	ZK@N
w:become	7^QL
w:bedrag	_2.N
w:bedroom	DEMa
w:been	;DLd
w:bees	NHc;
w:before	ZKP=
w:beforehand	ZVJ?
w:befristet	<X7Q
w:began	I,<l
w:begin	BCBa
w:beginn	H>7a
w:beginner	D??e
w:begleichen	eB?<
w:beglichen	@?De
w:behandlung	ABJd
w:bei	a?OF
w:beim	M??]
w:being	Wa%?
w:beitrag	G?E^
w:beitragsrechnung	FDFa
w:belastung	AHHb
w:bell	UB>P
w:below	U6VM
w:benefit	E]6M
w:bent	?Wa:
w:berth	aRF?
w:bescheid	S5ZJ
w:beschreibung	?A?b
w:best	>H@a
w:beste	BCKa
w:bestätigen	=QVN
w:betaal	_EE@
w:betaald	U;?T
w:betaaldatum	V?CM
w:betaalt	a24P
w:betal	?AEd
w:betalen	V89R
w:betrag	^1HK
w:between	>'Pj
w:bev	?HI^
w:beyond	1j7?
w:bezahlt	9@Fi
w:bezwaar	>8^P
w:bic	>MLc
w:bicycl	AHaC
w:bicycle	<EXX
w:bien	O<=]
w:big	8;Pc
w:bij	85X[
w:bill	f(4S
w:billet	?@ZO
w:bin	HY<Q
w:binnen	[3]:
w:bins	?BGf
w:bird	R:?]
w:birth	29Ln
w:birthday	8C,j
w:biryani	DDLa
w:biscuit's	B@Dd
w:bit	Y]N:
w:bitte	e"o"
w:bitten	^<Z8
w:black	<@VX
w:bleibt	A=?e
w:bles	b=FC
w:blind	O>D_
w:block	<VZN
w:blood	23Y[
w:board	:*aa
w:boat	UX=I
w:boiler	L;9b
w:bond	BL8^
w:bonu	6BU^
w:booking	;9]M
w:bookkeeper	bGN>
w:booster	=Ne;
w:born	1.5y
w:both	aL]8
w:bought	MG@Z
w:bounc	G?F_
w:bound	=YWI
w:box	.bUK
w:boxe	>VAT
w:branch	=8Qf
w:brandt	T@CV
w:bras	DEBa
w:break	>9^V
w:breakdown	9hJ;
w:breakfast	I:TX
w:bremen	>@Eg
w:bridge	4H>e
w:bring	a-HP
w:broadband	PT<L
w:brochure	E?Ia
w:broken	D?SV
w:brought	P7SV
w:buchen	jFM6
w:build	OQ3Q
w:builder	J7?e
w:built	C>Gd
w:burial	OaKA
w:burn	<GGh
w:burnley	EGIa
w:burst	;<Cj
w:bus	KE8[
w:buse	>E?c
w:busines	aE9G
w:but	MJ;W
w:buy	6H@c
w:buyer	X4ZN
w:by	R:]H
w:c	LM?U
w:c'est	]?CF
w:cabin	aD@L
w:cad	AHMb
w:caduca	1b=H
w:cafe	ANOa
w:café	P@BY
w:cake	J99a
w:calendar	d:<A
w:california	CDCe
w:calle	=_AG
w:came	:,.v
w:camera	CIGa
w:camp	B6bE
w:can't	AfY6
w:canada	GV:S
w:canal	@:]P
w:cancel	?Lg8
w:cancell	;HGd
w:candidat	W@GO
w:candlelight	=A<f
w:cannot	Td68
w:car	8bFK
w:card	Xa2C
w:caretaker	F<[S
w:carnet	A^X<
w:carol	8=Dh
w:carpet	@BP[
w:carri	9L_O
w:carry	AfK@
w:cars	B>_F
w:carte	1^FK
w:case	J;>c
w:cash	f'"P
w:cashback	>@Le
w:cashier	R78a
w:castle	CX@P
w:cat	BDGc
w:catalogue	?<?f
w:ceas	;p</
w:cease	0q:3
w:cell	FEIa
w:cemetery	HF>]
w:cent	;CBi
w:centre	?4Og
w:ceremony	?@[M
w:certifi	aaG<
w:certificate	"oBA
w:certify	8>>k
w:cessera	>cA?
w:cette	YLT>
w:chair	H=aK
w:chang	@I[Q
w:change	1%oO
w:chapel	DJLa
w:charg	a/,S
w:charge	oI:7
w:charity	B7_Z
w:chat	@MGb
w:check	FH6b
w:cheer	BCBa
w:cheese	G@aQ
w:chequ	b8S?
w:cheque	a5II
w:ches	>JDa
w:chez	>77i
w:chicken	<RUS
w:child	a5AR
w:children	;S=W
w:chimney	=KEa
w:chk	FGEc
w:choic	?>e>
w:choir	VT<K
w:choose	*ad7
w:chp	ABCc
w:chrg	DHIa
w:christma	S-(b
w:church	V>>R
w:chèque	R99W
w:ci	E>ZN
w:cineplay	=WLW
w:cita	?:Fi
w:citizen	S@]E
w:city	?7<n
w:claim	1HaV
w:claimant	D>TY
w:clas	=UIT
w:class	W7:Y
w:clause	P@Ca
w:clean	KF7^
w:clear	k3<E
w:clearance	8M?a
w:clerk	Y83Y
w:client	aF0F
w:clinic	+<^Y
w:clock	N?XN
w:close	PU[<
w:cloth	HIHa
w:cloud	?_BF
w:club's	DaJA
w:clubhouse	R?VN
w:coach	U2PP
w:coal	<BAe
w:code	3NL]
w:coffee	C;Ff
w:cold	>FFd
w:colin	IA@a
w:collect	a'Z@
w:collection	^7EM
w:college	aY:A
w:colour	9X:a
w:com	HM?W
w:comme	W=ZD
w:commenc	-C?j
w:commence	8CBi
w:commencement	=9Di
w:comment	;2kC
w:commission	5G>b
w:commissioner	I@^H
w:committee	M9RW
w:communication	W@CQ
w:community	B?VU
w:company	?/5u
w:company's	FBJa
w:compensation	?HJa
w:competition	ABGc
w:complaint	I=?d
w:complet	0T6_
w:completion	]P=F
w:complimentary	A@;d
w:compression	;KMe
w:compte	W0ON
w:compteur	CBFa
w:con	OU2P
w:concern	<DFf
w:concert	41Fn
w:conclud	6l=8
w:conferr	@?@c
w:confidential	?;=e
w:confidentiality	D@Gd
w:confirm	;#c[
w:consent	7]]A
w:constaté	bEAB
w:consular	]MW8
w:consult	=U@[
w:consultation	E7<g
w:consumer	@JZS
w:contact	4MVX
w:content	HN9Y
w:contest	D>[[
w:continue	Gd>B
w:continuou	@=Ii
w:contract	/q4C
w:contractor	>9:g
w:contrat	MQ<R
w:contrato	6kX/
w:contravention	EGLa
w:contribution	h.3N
w:contrôle	BW?U
w:convict	D>Ac
w:cook	@@ZL
w:copi	E<hA
w:copy	5FZW
w:corner	SJ<U
w:corporation	C=@d
w:correction	S>b>
w:cost	a9GO
w:cough	^TX8
w:could	e">P
w:council	6O<c
w:count	[1SO
w:counter	cIY4
w:counterbalance	@_BC
w:countersign	DAHa
w:country	<aBO
w:county	JC9_
w:coupon	P';k
w:courier	>?Bf
w:cours	OF@^
w:course	#MXX
w:courtroom	DGHa
w:cover	9i*F
w:coverage	-lG<
w:cp	AENb
w:cr	/FFk
w:crat	@B_E
w:credit	#S:p
w:cricket	V@DP
w:cross	7>Cm
w:crouch	EADa
w:crown	5E^M
w:cs	96Bq
w:cuenta	a95D
w:cuisine	F@C_
w:cuota	[;<L
w:current	>W5V
w:customer	OT6M
w:cut	f"ER
w:cycle	:<Hk
w:cylinder	R?@a
w:d	?]2I
w:d'expiration	?UCP
w:d'ici	a>V8
w:da	aH5L
w:dacosta	J@]L
w:dagteken	>=Ah
w:daily	38Pm
w:dal	:I=a
w:damage	=IaT
w:damit	9:Wa
w:dan	2__0
w:dana	CACe
w:danach	Ah99
w:dance	ACDa
w:dann	V;YB
w:dans	Y?ES
w:dark	:aFF
w:das	TB2Z
w:dass	RQT>
w:data	3J6b
w:date	PH2a
w:dated	E7.m
w:datum	4K<g
w:daughter	G?Aa
w:dave	S=AZ
w:dc	aMIA
w:dd	R=?a
w:dead	5c>I
w:deadline	W(aE
w:deal	1U2Y
w:dear	IQ5X
w:death	>ZFL
w:debe	kD=2
w:debit	y%?4
w:debt	a8V>
w:dec	D@Ga
w:deceas	<BFc
w:december	H3Cb
w:decide	F<=b
w:decision	.OGe
w:declan	aP<M
w:declar	CDMa
w:declaration	:P^I
w:deduct	e?H?
w:deductible	?UIR
w:deduction	Z19O
w:deed	A?Gc
w:defaulter	aIED
w:defence	=:Ra
w:defendant	@=:g
w:degree	=6Va
w:dein	>CFa
w:delay	:=Ud
w:delhi	DGJe
w:delinquent	j2<?
w:deliver	/KYX
w:deliveri	BEHa
w:delivery	>=&p
w:dem	TC)X
w:demand	a<AG
w:demande	?:N]
w:demeure	dJK=
w:den	_8OH
w:denn	Aa@E
w:denpasar	FF=c
w:dental	=T?Y
w:dep	=CHi
w:depart	9KCh
w:department	J6P]
w:departure	99:m
w:deposit	X50Z
w:depot	9<U]
w:der	b9RF
w:description	3BIo
w:design	CADa
w:desk	]];?
w:destroy	@Ma:
w:development	?TEV
w:devez	eDE;
w:device	?JOa
w:devolución	59VZ
w:di	NPb:
w:diary	V@SP
w:did	(-6~
w:didn't	>ADf
w:die	EN?Z
w:died	DDCa
w:dient	aE@J
w:dies	HkG4
w:difference	Z?>K
w:digg	L?Aa
w:digital	?HD^
w:dinner	B7S]
w:direct	J&Qa
w:direction	>CGf
w:directly	>GIe
w:disability	CDOb
w:disabl	JbLA
w:disagree	ABe;
w:disappear	3[XE
w:disc	EaEA
w:discharg	P3;h
w:discharge	O0]N
w:disclosure	CBGd
w:disconnection	lCB6
w:discount	UP6K
w:dishwasher	ABCb
w:dispatch	AEGb
w:display	CP@[
w:disposez	[@W<
w:disregard	-A@u
w:district	7:3r
w:dit	S?<X
w:diversion	C?Md
w:dividend	1@Ao
w:diwali	=DbH
w:dob	3,5y
w:doc	>GNf
w:doctor	@NVS
w:document	3>^Y
w:does	[[2D
w:doesn't	X@ZA
w:doing	W@KV
w:dollar	_A3N
w:domain	<_=I
w:donate	BDIa
w:donation	NB>_
w:done	@NQV
w:door	@E&f
w:dos	aD>G
w:dose	/3dJ
w:double	31_V
w:download	@aX8
w:dr	U7IT
w:draft	W4VE
w:drawn	]<FI
w:dres	B=?d
w:drink	8I7g
w:driv	<bX=
w:drive	4_AQ
w:driver	W>UK
w:drop	R<WN
w:dropp	OJ@T
w:dry	5W:^
w:dt	aGBA
w:du	9OH[
w:dublin	C=Ee
w:due	[.f;
w:dues	a2*O
w:during	DBGc
w:duty	WJ<Q
w:dwarka	DGJe
w:décembre	@CZP
w:délai	][=;
w:déposer	Z@YC
w:día	Ha:E
w:dürfen	VZB?
w:each	c5OD
w:earliest	>FXN
w:early	">Qo
w:earn	/U;Z
w:earning	=DWT
w:east	PN@S
w:easter	9LVZ
w:eat	G>Kb
w:edition	??Ce
w:edwin	DJIa
w:ee	=@=g
w:eee	FHGc
w:een	1GRW
w:eerste	@HKa
w:effect	8Z.U
w:effective	4G6f
w:effectué	;AEg
w:eft	ZC>L
w:eight	7PAc
w:ein	^UN8
w:einddatum	Bd?<
w:einem	FBHa
w:einen	>OE^
w:einer	Z[>:
w:eingeht	dB@>
w:eingezogen	c=D?
w:einlösbar	<[?N
w:einspruch	B@d<
w:either	UW>L
w:el	OO;S
w:election	9J=b
w:electric	I@9e
w:electrical	FW@R
w:electricity	8UMW
w:electronic	9M[Q
w:eleventh	=FLe
w:elle	Da=E
w:else	W]L6
w:elternabend	@BXR
w:email	-Z_L
w:embassy	[C=M
w:emergency	5A=n
w:emi	];AJ
w:emisión	>ACe
w:employ	T@B[
w:employee	;:Am
w:employer	(>:v
w:employment	8N>]
w:en	NJb@
w:end	Bm2>
w:ended	;:3r
w:endet	@_LC
w:ending	Hb1H
w:endorsement	CAHd
w:ends	"n2F
w:endur	CCEc
w:energy	a>6M
w:engineer	+VQT
w:enjoy	2W3a
w:enrolment	[@VD
w:entitl	5a=Q
w:entre	38Ra
w:entri	gR6:
w:entro	aMa,
w:envelop	IA>_
w:envelope	qSN'
w:equal	aFHC
w:erfolgt	9DEg
w:erhalten	-O7f
w:erlischt	AeE:
w:error	D>^X
w:es	>_BM
w:est	8EAh
w:establish	E;Ii
w:estará	H?G_
w:estate	T=@S
w:estimat	1<Sd
w:estimate	;4Rg
w:eur	c*PB
w:euro	h,/B
w:evaluation	BFHb
w:event	6EZS
w:ever	FI=_
w:everybody	DP=]
w:everyone	O49d
w:everyth	M18i
w:evidence	?CXa
w:ex	47=o
w:exam	N=[H
w:examin	B@Db
w:examination	T7a@
w:example	:Y<S
w:except	O?G^
w:exception	U=XJ
w:exces	_4@K
w:exchang	>;Cj
w:exchange	87=n
w:exclusive	>UAV
w:exe	=d@<
w:execut	7I@d
w:execution	CDJb
w:executor	I@C^
w:exemption	<eL?
w:exercis	75Aq
w:exhibit	G7?e
w:exhibition	Q7>e
w:exigible	d>F?
w:exit	2UUV
w:exp	+i0@
w:expect	J/"g
w:expens	?LNb
w:expir	)t"<
w:expiration	+u02
w:expire	5jQ6
w:expiry	"~-%
w:extend	Id7?
w:extension	TO]@
w:extinguisher	HaI@
w:extraction	DEKa
w:eye	D;cJ
w:f	2MBd
w:factura	<CaN
w:facturación	ADHb
w:facture	G.9f
w:factuur	DFLa
w:factuurdatum	@DE_
w:fahrzeug	BS@W
w:fair	;3Qk
w:faire	VQV8
w:fait	?;;f
w:fall	^T"@
w:fallen	V@FR
w:famili	[E>M
w:family	LT5R
w:far	8a;U
w:fare	_N5G
w:fargo	>GIb
w:farmer	T?ER
w:faro	JDEb
w:fast	6NQY
w:fault	=VBW
w:favour	WR=N
w:fax	>JDc
w:fb	HBKa
w:february	[X<B
w:fecha	T6LQ
w:fee	v""G
w:feed	]@DI
w:fees	q:">
w:fell	:JQa
w:female	>=@c
w:fence	<>>g
w:fernfest	<>e;
w:ferry	H8>h
w:festival	I;Ed
w:fetch	<RZT
w:few	>QF[
w:field	=]>L
w:fifty	<YGP
w:figur	>ES^
w:figure	[@FL
w:filed	:O[N
w:filing	P9a>
w:fill	@Mj?
w:film	@CDc
w:fin	@YOG
w:financial	ACPb
w:finanzreport	CCKa
w:findet	BFDb
w:fine	j<%@
w:fingerprint	<@aI
w:finish	,i"M
w:fire	5X1[
w:firm	MN@T
w:first	a-7X
w:fiscal	DBJb
w:fitt	C,)p
w:fitter	F<VZ
w:fix	Za78
w:fixed	@h>?
w:fixture	A>Je
w:flat	9aOH
w:flight	/JVZ
w:flood	=HAa
w:floor	6-Va
w:flower	<>Wa
w:flu	<;aQ
w:fly	:W_B
w:flyer	BBFa
w:flying	T;>W
w:fob	@cHA
w:fois	<[IN
w:follow	R:;]
w:food	;RQR
w:force	2^1L
w:forderung	>LOb
w:forfeit	Oa@;
w:forget	JG2a
w:form	-0pJ
w:fort	>BBe
w:forty	=X<a
w:forward	9.aY
w:found	aD3H
w:fr	@C]I
w:frai	]9Y=
w:frankfurt	>FEf
w:frau	DBIb
w:free	*J@j
w:freiburg	DBHa
w:fresh	5c=G
w:fri	WFa:
w:friend	4]PI
w:frist	aP;>
w:from	SF6Z
w:front	_M0L
w:fuel	PF7X
w:full	[XJ;
w:fully	8NBa
w:fund	aU"D
w:funeral	F=<b
w:future	VFV=
w:fx	?FJf
w:fällig	dN^'
w:g	>P4a
w:g'day	@PGU
w:ga	[=TB
w:gal	?CBj
w:game	:DDg
w:gap	W=VL
w:gaps	BEGa
w:garage	JQ6W
w:garantie	:j=9
w:garden	;A4j
w:gas	L=Ca
w:gate	Q[@F
w:gave	:V/a
w:gb	5f4B
w:geb	D@Fc
w:geben	NWV=
w:geboren	?=@c
w:gebühr	A@Ee
w:geld	b7BC
w:geldig	7a:L
w:gemeente	J=ZL
w:genau	YaC:
w:gender	A<=f
w:general	?NWP
w:generat	IA>c
w:gentlemen	?^HF
w:geschlossen	G>Ff
w:get	L=>b
w:gets	hZ38
w:gett	>PUM
w:gibt	=;S_
w:gift	J*:g
w:gilt	NQ5S
w:give	U_C>
w:glas	D8;c
w:going	QP1P
w:gold	7W?Q
w:gone	#^SR
w:good	Ib:D
w:goodbye	8_?K
w:graag	]=Y;
w:grab	I@8a
w:grace	s?7)
w:gracia	R<@V
w:grade	B<U^
w:grange	?>Di
w:grant	3^*V
w:grateful	fA<B
w:green	5_JL
w:greenleaf	@HH_
w:grey	?GIa
w:gros	=BHf
w:grote	?DC_
w:ground	W4FT
w:group	<=:k
w:grove	LEIa
w:gst	U<:W
w:guarante	8d>B
w:guarantee	-p5:
w:guthaben	3AHk
w:gutschrift	9?Ak
w:générale	EB@b
w:gültig	,_+O
w:gültigkeit	DdF<
w:h	A?_L
w:ha	<;=g
w:haben	:C3k
w:had	.COk
w:halben	BM@Y
w:half	m"NC
w:hall	8:YZ
w:hamburg	FDCa
w:hammer	>HMc
w:hamper	G@Ba
w:hand	W?KO
w:handl	?JMb
w:happen	f66L
w:happy	V:<Y
w:harbour	PQ9Q
w:harvest	;B>h
w:has	DG8f
w:hasn't	c=7M
w:hate	XYK=
w:hauptuntersuchung	:f6@
w:having	U6[G
w:hcp	DEHc
w:hdfc	DKKa
w:he	S7NW
w:he's	a=V<
w:head	PC;a
w:health	>HcN
w:hear	>DYU
w:heard	2FAf
w:heat	SC7Y
w:hebben	B?VW
w:hebt	;V=R
w:hecho	>FFe
w:hedge	<7Nc
w:heeft	>8;i
w:held	O0F^
w:hello	IM=[
w:help	fW68
w:here	UA3[
w:hereof	[=HN
w:heritage	>Y@W
w:hers	;BIf
w:hexavalent	AEAd
w:hiermit	S:UM
w:high	LD?[
w:him	C9R_
w:hire	aY&B
w:history	4=@q
w:hiya	<MA^
w:ho	FaF@
w:hoa	CBDc
w:hold	M^T=
w:holder's	EaE>
w:holiday	_/*T
w:home	=GM^
w:honour	Ka<H
w:hope	E11l
w:hospice	X<ZC
w:host	IC?a
w:hot	9P?Z
w:hotel	].LN
w:hour	-FTb
w:household	>AAe
w:how	b5WE
w:hr	<F]N
w:hundr	1L>h
w:hut	_R[5
w:huurcontract	BaDA
w:höhe	NA@[
w:i	ZI*S
w:i'd	gDG<
w:i'll	U&'a
w:i'm	O5"f
w:i've	GH4_
w:iban	9FEj
w:ich	e-MB
w:id	,HaZ
w:ie	A?Ad
w:if	YFl.
w:ignore	835q
w:ihn	U^8@
w:ihnen	;-5r
w:ihr	"o?F
w:ihrer	=a=G
w:ii	E=De
w:ill	@IV[
w:im	T4XL
w:important	MaF@
w:importe	H:SX
w:impos	<@@e
w:in	K@WU
w:inc	:DBi
w:inception	U?B[
w:incident	HDGd
w:include	>FAf
w:income	@GXX
w:increase	R?IW
w:ine	?@Ba
w:information	XQ<H
w:ingegaan	H=Jc
w:ingresaremo	:KFf
w:inside	IW@O
w:inspect	97>l
w:inspection	&XMV
w:install	=JA_
w:installation	CHBa
w:instalment	j"+D
w:instead	M%YZ
w:instruct	f@D<
w:insur	7f2D
w:insurance	<n&A
w:insurer	8V/b
w:intend	?]JT
w:interest	QT"P
w:interim	aYK>
w:internet	;@?n
w:interruption	@XGX
w:interview	?2aT
w:into	8V=c
w:introductory	3aDF
w:inv	3?Cr
w:invit	9IRW
w:invitation	==Md
w:invoice	M"%f
w:ip	@JL_
w:is	SU6M
w:ish	?VDU
w:isn't	Wa:B
w:issu	)K'n
w:issue	HP?X
w:it	Z^H8
w:item	.=bP
w:its	AY,X
w:itself	^<BT
w:j	9=@k
w:jaarabonnement	Wc=8
w:jab	?GWV
w:jahr	Re?6
w:jahresbeitrag	i@B7
w:jan	FD;^
w:january	O?CZ
w:joan	8BSa
w:job	2Q7h
w:john	FHMa
w:join	>7&r
w:jonna	V_H>
w:joseph	>BSY
w:jour	]<XG
w:journey	?WSK
w:judg	CFEb
w:judge	W>>S
w:judgment	7AVf
w:jun	P;<a
w:junior	T=CT
w:juno	ANOa
w:juror	BFDb
w:just	5aPJ
w:k	Da-P
w:kan	A<bC
w:kann	BAb?
w:karte	K;@d
w:kartenzahlung	BEIb
w:kaution	W=@Q
w:keep	cWE9
w:keeper	P?EZ
w:kein	^G@M
w:kennel	?PUR
w:kept	S=SR
w:kerb	B]Z<
w:kes	f>G=
w:kettl	EALb
w:kettle	N:WP
w:key	WZL=
w:keys	BgT;
w:kfn	GBIb
w:kg	V@DQ
w:kids	EB@a
w:kinderen	=AR[
w:kindly	cD]0
w:kit	aECA
w:kl	U?ES
w:klasse	A;YT
w:knee	@BGd
w:knock	W;?R
w:know	7_f8
w:known	>TKU
w:kommt	8<Oa
w:komt	Y?VD
w:konto	T.4Y
w:kontoauszug	GGKa
w:kontostand	;ADe
w:kosten	_R?;
w:kowalchuk	@XFN
w:krijgt	:8:j
w:ksh	]33L
w:kundennummer	A@Fd
w:kw	?NMa
w:kwh	BS=X
w:kx	>TDU
w:können	P[R:
w:kündigen	>b?B
w:kündigung	+fK?
w:l	IK8]
w:l'amende	Y98X
w:laat	?BcA
w:label	M=c>
w:labour	9L:a
w:lamb	[@FN
w:lamp	9@TZ
w:land	C-Fk
w:landlord	Z>/R
w:landlord's	U:IX
w:lane	TL3R
w:lang	@GFc
w:lange	:b?K
w:lantern	>=Be
w:laps	,p(=
w:lapse	4c?A
w:laptop	]XI>
w:large	CBCa
w:lastschrift	_=@F
w:late	_11T
w:later	aPR8
w:latest	m@E<
w:launch	?:Gg
w:lave	@J=]
w:laws	HAIb
w:lbs	DBDb
w:leaflet	G?Ib
w:league	@PCa
w:leak	G=Bd
w:learn	?8aR
w:lease	Bj&?
w:leaseholder	]DZ?
w:leav	P?LU
w:leave	Q_R8
w:leed	A9Bg
w:left	9_AT
w:leider	?OE]
w:leistungsdatum	@EFa
w:lens	?c=H
w:lent	=?Eg
w:leo	?CEe
w:les	a8KK
w:let	D[g*
w:let's	bAT7
w:lets	RaD:
w:lett	@UHR
w:letter	G:Gb
w:lettre	:i:8
w:letzte	aEF?
w:letzter	ZQB@
w:level	9S<X
w:levy	g29D
w:lhr	E=g9
w:liable	S@FW
w:licence	?w"3
w:licens	1P?b
w:license	<aKJ
w:lien	aO@C
w:lieu	I9QX
w:lifeboat	>JEb
w:lift	L5=e
w:light	S@?[
w:ligne	]<SE
w:like	bMU6
w:likely	BJLa
w:limit	NL3U
w:limite	fMB7
w:lindqvist	KdG=
w:line	<X0Y
w:lis	E=g9
w:litr	9C7l
w:little	KY5Q
w:live	MD2a
w:llc	=MGY
w:llu	^?DF
w:ln	?TMX
w:load	KC8b
w:loan	_9IK
w:location	?TJW
w:lock	:Z]>
w:locker	3eOF
w:lodg	@D_Q
w:lodgement	>HKd
w:logg	?MJY
w:long	W5PU
w:longer	Nm<3
w:look	7FZa
w:loopt	<Z6P
w:lorry	=QE^
w:los	SU8L
w:lose	GY@J
w:loss	NJ?V
w:lost	>g,J
w:lot	a.<Y
w:lots	YK@Z
w:lottery	aKM@
w:love	]>RK
w:lovely	@=bL
w:low	=P<a
w:lower	L]=H
w:loyalty	D;Bg
w:loyer	W;BP
w:ltd	5CHo
w:lucky	BCGa
w:ludlow	I?Ie
w:luis	K>Nc
w:lump	I@Fa
w:luna	EaIA
w:lunch	5;:p
w:läuft	0m58
w:límite	aADA
w:m	(aJR
w:maak	aAV>
w:maar	EAGa
w:machine	:KJ[
w:made	=.Pk
w:mail	9ONa
w:main	;H;d
w:maine	UH@N
w:maintenance	PJ;S
w:maison	ACAa
w:make	lCM4
w:maken	V<VH
w:maker's	BcIB
w:male	>:?d
w:man	[95V
w:management	X7OM
w:manager	:JB_
w:manor	?HCc
w:manque	X?a7
w:manufacturer's	D?Gb
w:mar	J5=a
w:march	HN@Y
w:mardi	CDCa
w:marina	?QBV
w:marine	EFIa
w:mark	HG<a
w:market	FV?S
w:marri	544m
w:marriage	BFMa
w:mars	V>CR
w:mart	U?=[
w:mastercard	e?M;
w:match	IP9Z
w:mateo	MAKa
w:material	M:?^
w:maternity	<LLa
w:math	;S@_
w:matrícula	dD5F
w:matter	f9=C
w:mattres	:N=_
w:matur	Q_7@
w:maturity	EgN;
w:max	9=Tf
w:me	g*JG
w:mean	aaP,
w:meanwhile	=A_R
w:measl	:@]M
w:medical	,EkN
w:mee	W>XC
w:meer	CWY@
w:meet	K'F_
w:mehr	@JIa
w:melden	<R[A
w:member	_O&H
w:membership	=f0D
w:men	CDBd
w:mend	9X@S
w:menu	93Lg
w:merchant	BBAc
w:merci	[0_7
w:met	=MNV
w:meter	D)Ll
w:mi	PM7S
w:middle	ALMb
w:midnight	Ma(I
w:miete	_@GC
w:might	_C?K
w:mijn	GDAa
w:milan	@Me=
w:mile	6VCX
w:milk	@>Ff
w:mill	QJ>U
w:million	@GMc
w:mine	;@ZP
w:mini	CDMc
w:minibar	?EKc
w:minimum	JfDC
w:minorée	aGCB
w:minut	.>Mi
w:minute	?EZS
w:mir	_=U<
w:mise	J@Ba
w:miss	a=KL
w:mit	,VTX
w:mm	ACFd
w:mobile	FR5W
w:module	?A]H
w:moet	UUZ9
w:mois	=VZF
w:mon	HEbE
w:monday	M5Q[
w:money	pD3=
w:moneylink	@KL]
w:montant	_@DD
w:month	]b9:
w:month's	Z<?P
w:monthly	VT/H
w:more	:WB]
w:morn	W@CS
w:mortgage	QT.N
w:most	7AUb
w:mot	5e4P
w:mother's	=WFX
w:motor	7KB^
w:move	0RRY
w:moved	89Tb
w:mr	B0Nh
w:mri	KDEc
w:mrs	C=Ka
w:ms	<EHd
w:much	:V[N
w:mulhearne	>;Di
w:multa	X@AQ
w:mum	R<AX
w:mumbai	HGDa
w:mump	@@Gd
w:museum	3GDf
w:muss	[[5>
w:must	^dS+
w:mustermann	>FHh
w:mutual	@RJY
w:my	XI?P
w:möchten	>VY@
w:möglich	9JaL
w:naar	4=aN
w:nach	XSS?
w:nacido	DAJa
w:nacimiento	EFHa
w:name	:QdE
w:named	TP4T
w:nationality	D<Gi
w:natural	>a:J
w:nature	BFHa
w:nd	I9]M
w:ne	(fIP
w:near	@;T]
w:nearly	BaKE
w:need	TVd1
w:needn't	:?Bh
w:neft	=FHg
w:neighbour	8<>m
w:net	T49U
w:nets	T>AR
w:netto	aGI@
w:new	=W<Z
w:next	TRS=
w:nicht	@UFV
w:niet	-bLQ
w:night	?GDb
w:nil	+?>w
w:nitrom	IEIb
w:noch	V]<A
w:nog	<V;V
w:noise	D>Fe
w:nominat	8FIh
w:nominate	LC_>
w:nomination	6<bG
w:non	JB5_
w:none	8Z<Q
w:normally	;><k
w:northbound	;EFi
w:nos	A8?f
w:not	KW;P
w:nota	DAEb
w:note	@C-j
w:noth	*C=v
w:notic	<]<P
w:notice	0]EX
w:notre	M[@H
w:nous	IOd<
w:nov	BBJg
w:november	CJFb
w:now	TD1X
w:nr	3W?U
w:nur	9S1_
w:nurse	>CIa
w:nursery	XZ@C
w:nutzungsrecht	@YGK
w:nz	[@IM
w:nächste	=QZA
w:nämlich	WaJ<
w:née	CADa
w:o	a8IS
w:o'clock	S=:W
w:oak	?UIR
w:oakhanger	CAGb
w:object	E>aE
w:objection	+4u4
w:oblig	TJ=U
w:occupancy	EGJa
w:ochoa	U6H]
w:oct	EDLd
w:oder	a;JG
w:oe	CHKa
w:off	JW3T
w:offence	C6<i
w:offer	17Gu
w:offert	T7<[
w:offerte	CBBb
w:office	N7aP
w:officer	9JaX
w:offre	=>Dd
w:ogunleye	C?Bb
w:ohne	aU3E
w:old	*Q.f
w:oluwaseun	CABa
w:om	JV9R
w:one's	9;Re
w:ones	M>VP
w:online	W6YH
w:only	=XSL
w:ons	>9ZR
w:onto	=SLX
w:ontvangen	7?Am
w:op	BT;V
w:open	J:HY
w:operation	S=NW
w:opt	<<bE
w:optionholder's	CDOb
w:or	cMU5
w:orchard	<C>e
w:order	M79c
w:ordinary	4P=_
w:oregon	BDJa
w:organ	ID@a
w:original	+CQj
w:originally	;KKd
w:orla	XS=I
w:orlando	JW[=
w:ort	BGHa
w:other	^QM=
w:otherwise	g[S#
w:ou	a@Z7
w:ought	?QF]
w:our	N"2w
w:ours	QQ>P
w:out	@ZXI
w:outage	E;Bi
w:outstand	U4QP
w:outward	CC>c
w:overdraft	8[CV
w:overdue	V>5V
w:overpaid	Q;EY
w:overpayment	RD<U
w:oversea	@KWZ
w:overtime	7:^^
w:owe	e14L
w:owed	[46S
w:owes	4;>l
w:owing	];X@
w:p	AFbI
w:package	La=?
w:packet	MG?^
w:paga	Z:WD
w:pagar	aCCC
w:page	D=YY
w:pago	_58J
w:paid	Q-%i
w:paiement	aCJB
w:paint	M3N_
w:painter	@>UW
w:pair	>:Bi
w:pancak	GH@b
w:panel	@?>d
w:panto	I?<a
w:paperles	=FMb
w:parade	??Cc
w:paragraph	E@VU
w:parcel	J2K_
w:parish	[D4O
w:park	CEaL
w:part	Y8MM
w:parti	G7;i
w:participat	CCEc
w:partir	J:TS
w:partner	Q?FX
w:parvenir	XNV<
w:pas	MZ1L
w:pass	/n)G
w:passenger	AKFa
w:passport	@=aU
w:past	Ub4<
w:pate	ICBb
w:path	@EYU
w:patient	FA,f
w:patio	@D[P
w:paul	=AGe
w:paulo	?=XT
w:pay	~""?
w:payable	f""O
w:payer	fI1E
w:payez	d;;B
w:paying	e=AD
w:payment	p"%L
w:paynow	Z99S
w:payout	;DKe
w:paypoint	aKK@
w:payroll	;9Xb
w:pays	L23_
w:peak	=?Hh
w:penalti	aCX;
w:penalty	Y0PK
w:pencill	;@3r
w:pend	@SDZ
w:penny	aFKF
w:pension	A;Na
w:per	e50O
w:period	5a5P
w:periode	D=Ic
w:periodo	W2<U
w:permanent	G>Hc
w:permission	2jM:
w:permit	9qG2
w:permitt	>L5d
w:person	H@YQ
w:personal	;CBc
w:pets	8NOh
w:pfizer	BEAa
w:ph	BCJd
w:phil	8LYX
w:photo	5TaJ
w:photograph	7;l?
w:pick	<LNa
w:pin	H?XX
w:pink	]KX?
w:pipe	ABGc
w:pitch	HfBB
w:pizza	BBJa
w:plac	>@UZ
w:place	IO@S
w:plan	YlI/
w:plant	;<9j
w:plate	:a:Q
w:play	Ba6O
w:plaza	Q<=]
w:plazo	P>aL
w:pleas	C>Ie
w:please	cFc)
w:pledge	f:??
w:pls	l9T,
w:plumber	JE@[
w:plus	aV<<
w:pm	4:bR
w:pneumococcal	=BYO
w:po	KV;O
w:point	"ANj
w:police	@Sa@
w:policy	(qA<
w:poll	=9:k
w:pool	/QPR
w:port	8B7g
w:portal	86aQ
w:portion	a;>W
w:portland	=@Ef
w:porto	X=DO
w:portrait	CCAb
w:portugal	S?EW
w:pos	BCIe
w:position	@RFX
w:possession	?aGJ
w:post	B9S^
w:postal	<[VJ
w:postmark	b;4J
w:pot	K?=_
w:potato	PE?a
w:pound	R=:V
w:pour	<S^G
w:pouvez	@T_<
w:power	H[4M
w:pp	@NLa
w:pr	?B=l
w:practice	RL:R
w:pre	6OaL
w:prei	?E=a
w:premis	7i>A
w:premium	c<*L
w:prend	?[?J
w:prepar	?4;n
w:present	Pa,E
w:president	:;>j
w:pressure	>>Af
w:prevent	EFJa
w:previou	;'?{
w:pric	+./z
w:price	>E"k
w:primary	CGHc
w:primer	;FEd
w:principal	T8SQ
w:print	CM3_
w:prior	X<FS
w:private	>aFH
w:prize	J4:g
w:pro	]<?O
w:probation	B@Gc
w:proceeding	dFE@
w:process	18?q
w:prochain	F9ZN
w:product	9Z@O
w:professional	XYE;
w:project	P@CX
w:promis	OH4[
w:promise	<a?P
w:promo	C=Ld
w:promoción	<<Eh
w:promotion	B3Fk
w:prompt	@IGb
w:promptly	?UTP
w:proof	6Pk;
w:propos	@LEb
w:protect	7e9D
w:protection	8oC3
w:provid	R;;[
w:prélevé	iDG6
w:prélevée	bEB@
w:prélèvement	i:B<
w:prévu	D>WT
w:próxima	<V>P
w:pub	AECb
w:public	ZG<L
w:publish	?>?f
w:puede	[?c1
w:pup	BE@a
w:pupil	L=@a
w:puppy	aAGF
w:purch	BKNb
w:purchas	QC:Y
w:purchase	IG2[
w:put	P3aL
w:póliza	;N?]
w:q	O:9^
w:qty	AHLa
w:qualify	S9Ac
w:quarter	V;/Y
w:quarterly	?WCU
w:quay	<CFa
w:question	;GQa
w:questionnaire	<Bn4
w:questrade	AHLc
w:qui	?WCW
w:quick	SQ]?
w:quid	f?8A
w:quimper	DACa
w:quot	O?@^
w:quotation	;:?j
w:quote	97?m
w:r	^52Q
w:rabi	/Ii>
w:race	N;9^
w:raffle	8;X_
w:rahul	HI@a
w:rail	=LOc
w:railcard	EbFA
w:rain	977m
w:rais	/@Uk
w:ran	;3Bn
w:rata	R>AU
w:rate	L]&M
w:rather	UbM8
w:ravi	ME:[
w:rawcliffe	U@BW
w:ray	?YCT
w:rd	U45V
w:re	L:H[
w:read	%:Tm
w:reader	;SRQ
w:ready	F%T]
w:real	W;TK
w:reapply	FhD8
w:reason	9SaJ
w:rebate	F7>c
w:recall	B>@c
w:receipt	O%XU
w:receiv	:"Bu
w:reception	OH=[
w:recevrez	BIFa
w:recharge	EaM?
w:rechnung	T6>X
w:rechnungsdatum	8AEg
w:recibido	;BFd
w:recibirá	?FGc
w:recibo	R69Z
w:reckon	JO>Y
w:recommandée	?e<;
w:reconfirm	D_@I
w:record	?IIa
w:recovery	a?@L
w:red	0WSR
w:redeem	AT6[
w:reducción	bFF?
w:redundancy	@XIR
w:reduziert	BDLa
w:ref	JN@V
w:reference	G7Q_
w:refill	>U?T
w:refresh	De>;
w:refresher	9W;U
w:refund	"/.~
w:refus	V_A<
w:refuse	9?dG
w:reg	R;<d
w:register	3IaQ
w:registration	aU(B
w:registry	O7[N
w:rego	Fa9F
w:regret	LG[>
w:regular	]E?F
w:rehearsal	G4Fb
w:reimburse	O9D^
w:reimbursement	<AEf
w:reken	S48U
w:releas	L.;a
w:release	K:<a
w:relevé	8;8k
w:remain	ic'.
w:remainder	hKA8
w:remboursement	@AEd
w:remind	Xi>2
w:reminder	5JR]
w:remise	<UYG
w:remit	m/.G
w:remitt	SB@S
w:remov	;[>W
w:ren	@WFO
w:rendez	I>US
w:rendre	O;a6
w:renew	<r+?
w:renewal	1k;C
w:renouvellement	E?VR
w:rent	m?9?
w:reopen	2:9n
w:repair	1K0e
w:repay	a?>N
w:repayment	r*36
w:replac	,S5f
w:replace	SP<Q
w:replacement	YE;O
w:reply	4']U
w:report	7IYT
w:request	K"_T
w:require	cVC8
w:requirement	>EHd
w:reserve	@<;h
w:residence	AZ@K
w:resident	6N:]
w:residential	GDMb
w:respond	<>@g
w:respondent	@LZQ
w:rest	n<T5
w:restart	;FBi
w:reste	V>ES
w:restriction	?SAT
w:result	GL:^
w:resume	P@Ba
w:retail	ACGg
w:retest	DU^;
w:retir	C;Af
w:retirement	?CKb
w:return	*)oU
w:rev	B@Ce
w:revenue	[9>P
w:review	-,Zo
w:revis	??Gf
w:reward	EDIa
w:reçu	3:<o
w:reçue	<V@Z
w:ridgefield	NcG;
w:rien	8a?K
w:rijbewij	Bh?8
w:ring	R*L[
w:rink	RF?Y
w:rise	P:C_
w:river	<SVO
w:rm	EH=h
w:road	@MDa
w:roast	?=De
w:roll	B=[W
w:roman	9=?i
w:root	FK?c
w:rosslare	JIDb
w:rota	6JS]
w:rotaviru	?ACc
w:round	K6Ma
w:route	F;He
w:rover	CQ@a
w:row	<S>X
w:rs	]'?Q
w:rsvp	::_M
w:rt	@HHa
w:runs	C]4M
w:règlement	d:@D
w:régler	o468
w:sa	<SF^
w:sacco	f@G;
w:safe	JO@T
w:safely	IDGa
w:safety	9a>K
w:sahyadri	@]MH
w:said	V9@Y
w:sail	@SVL
w:salari	BENa
w:salary	8(=u
w:saldo	W;>R
w:sale	-"-~
w:salt	=>W^
w:same	X:HQ
w:sampl	D@?b
w:sample	?@W[
w:san	=OaD
w:sanjay	>FJe
w:santé	B8Ya
w:sat	B?^M
w:saturday	T/VQ
w:sausag	EIIa
w:save	.2;u
w:saver	9cAC
w:saving	HN6X
w:saw	:VET
w:say	PV_9
w:saying	7IIj
w:scade	EaBA
w:scaffold	7><k
w:scan	10Ya
w:schedul	c03E
w:schedule	46]b
w:scheme	4O9f
w:school	@MYM
w:schriftlich	?La<
w:schrijven	aFIB
w:score	D?YW
w:scout	MO?V
w:scrap	T:EW
w:screen	=FVa
w:scrutineer	==e>
w:seal	8>Oa
w:search	GCIa
w:seat	c=Y<
w:seattle	AEIa
w:second	p""A
w:section	4VUS
w:secure	:JEg
w:security	=]KK
w:see	Z@*Y
w:seed	H>4g
w:seen	I4Hd
w:seguro	ON;V
w:sein	aW<9
w:seine	FaHA
w:seit	55;p
w:seizure	J=Nd
w:selbstbeteiligung	<MNd
w:self	Y<AZ
w:sell	=[:Z
w:seller	?<=f
w:semester	R?UN
w:send	J8dI
w:senior	WQ=M
w:sense	BY]?
w:sent	."Ts
w:sep	CFMd
w:separate	;VDZ
w:september	>YOK
w:sera	YJ"Q
w:seri	CGJa
w:serial	?XBL
w:seront	R;RN
w:serv	-RHa
w:servic	/IHa
w:service	/RA^
w:será	<PAZ
w:set	WA/X
w:settl	I4,k
w:settle	~%"/
w:settlement	f4<A
w:seven	U=DT
w:sewer	TQ>N
w:sex	E?Gd
w:sf	?LNb
w:sg	MBLa
w:sgd	[;@K
w:shall	SZ:I
w:shar	H,]T
w:share	WD.R
w:sharma	GG?c
w:sharp	GGBd
w:shed	5^HU
w:sheet	9:aR
w:shelf	:HaF
w:shelv	;>Hf
w:shift	LK<Y
w:ship	V4?P
w:shipper	[B=K
w:sho	EEEc
w:shoe	;CaS
w:shop	NU9T
w:shopp	Q@AX
w:short	-OT^
w:should	J>PY
w:shout	>N]J
w:show	E9Cd
w:shown	K17k
w:showroom	H@Lc
w:shut	NM@S
w:si	SZa/
w:sich	BaX8
w:sick	<XMW
w:siddiqui	FHKa
w:side	F15j
w:sie	MaZ7
w:sight	QV@K
w:sign	9MfK
w:signature	.CV_
w:signé	@CYQ
w:silver	4X?T
w:sim	;^CJ
w:sin	X@9Q
w:since	"R=f
w:sind	V3PQ
w:sing	>CDe
w:singapore	K4XN
w:single	JE>Y
w:sister	@AAd
w:sit	h36L
w:site	@a4M
w:sits	UF:X
w:sixty	;LKc
w:skin	BDHb
w:skip	EX2[
w:skonto	fDI:
w:slat	EBMb
w:slip	RLi9
w:slot	>4V]
w:small	R5@]
w:snowdrop	CIKa
w:social	N>D[
w:society	S@BX
w:sofa	I3UX
w:soit	i4R2
w:solar	AAKb
w:sold	=+Kl
w:solicitor	V59^
w:solo	B@N[
w:solution	HANa
w:some	7DKb
w:somebody	>IDf
w:someone	>RYO
w:someth	3XMW
w:somit	MaA@
w:somme	b40G
w:son	<a?F
w:sonntag	@@XQ
w:soon	9IC^
w:sooner	:GPa
w:sorry	PD/Z
w:sort	ZL.Q
w:souhaitez	8i<8
w:sous	XYH?
w:souscrit	D?Hb
w:southbound	>IJe
w:space	=SWO
w:spare	8OI]
w:speak	N]>I
w:special	A5?m
w:speed	M5=e
w:spell	@CU[
w:spend	'eFM
w:spent	Ma:A
w:splash	@AEd
w:sponsor	G?VY
w:spot	UU?K
w:spread	[>FJ
w:spring	=5.q
w:square	S??V
w:sr	S:DY
w:st	V9GS
w:staat	<?>i
w:staff	D:Hd
w:stage	aBFA
w:stair	=<^N
w:stall	AQ:[
w:stamp	UN@M
w:standard	0]:Q
w:star	AIHb
w:start	L8Fa
w:stat	>^YB
w:state	@X;V
w:statement	/"H}
w:station	=FQ^
w:statt	9>>j
w:statu	0_2S
w:stay	CY?Q
w:steigt	ICDa
w:step	R=XJ
w:sticker	6i1G
w:still	XZH=
w:stitch	<>?h
w:stock	80<s
w:stood	@CaT
w:stop	GoM/
w:stopp	,O[^
w:storage	?kP5
w:storniert	=@Ee
w:straight	I;:b
w:straße	CBGa
w:street	"5Jt
w:strictly	eJL<
w:strike	65Bq
w:string	9SBT
w:student	;KE^
w:studio	OW9L
w:study	CcC>
w:su	@hE?
w:subject	EJ?^
w:submission	B=e<
w:submit	?CaE
w:submitt	B6aV
w:subs	VZ=E
w:subscription	Jq/7
w:subsidy	9E[_
w:subtotal	CLOa
w:such	H4@f
w:suit	gBI;
w:suite	<CGe
w:sum	x'"7
w:summary	;=Jk
w:summer	06aZ
w:summon	P;YL
w:sun	/,[V
w:sunday	X%RT
w:suo	?RDW
w:supper	9<Pe
w:suppli	;aBF
w:supplier	L?=a
w:supply	A2;u
w:support	B_7L
w:sur	]Ba5
w:surcharge	a:@H
w:sure	kA8<
w:surgery	O91e
w:surplu	L@DZ
w:survey	?:]W
w:surveyor	F;Fd
w:surybk	;GKe
w:sweep	AIGa
w:swimm	@R?X
w:switch	&aQP
w:system	N@UP
w:séjour	@W>Q
w:t	<P2]
w:ta	P^I<
w:tab	]=@M
w:table	H6VT
w:tablet	3[WL
w:tag	HY?N
w:taken	G8Fd
w:taking	b9TA
w:talk	FS:W
w:tan	CDFb
w:tank	U;aJ
w:tap	UB=W
w:tarde	X[F>
w:tariff	6a<G
w:tarjeta	MfB5
w:tarn	;?[P
w:tast	:@@h
w:tax	]G2R
w:taxed	M>Ga
w:taxi	LX=P
w:taxpayer	FEHa
w:tb	>WJV
w:te	Z<DP
w:tea	E9R[
w:teacher	3IaQ
w:team	L<[Q
w:tear	<FZ[
w:technician	=<@g
w:technique	B[@O
w:telephone	F;>a
w:television	W^L=
w:tell	"Yo=
w:temporary	6a<L
w:ten	FR.a
w:tenancy	:d9D
w:tenant's	>YAS
w:tenth	a;>E
w:term	Jc@E
w:terme	GaH?
w:termin	N:6_
w:termina	PQ>O
w:terminal	VN]?
w:terminat	,n1<
w:terminate	/bQE
w:termination	P?Ia
w:terrace	>AWT
w:terug	9?[U
w:test	&ISZ
w:text	?WQM
w:than	XNR@
w:thank	>".{
w:that	QlA3
w:that's	dTA8
w:the	a?HQ
w:theatre	:VBR
w:their	R5PU
w:then	YdI3
w:there'll	?ZGP
w:there's	>GIa
w:therefore	aNCD
w:therm	BFIa
w:these	Ta?B
w:they	9_a<
w:they'll	6Ya<
w:they're	ZQT@
w:thing	BOaF
w:think	0Em?
w:third	j-L<
w:this	XL?P
w:those	nHP0
w:thousand	5OH_
w:three	RD4Y
w:through	H^&O
w:throw	:D@h
w:thru	-Y3U
w:thu	5@eG
w:thur	J97b
w:thursday	S@TJ
w:ticket	;TBW
w:tie	<BXT
w:tiene	NR<P
w:tier	>H;a
w:tijd	A_?F
w:til	=YQM
w:timer	<FGb
w:timetable	95<m
w:tin	^DO@
w:titl	BADe
w:title	C2TY
w:titre	=[>N
w:tod	C>Lb
w:today	N@3]
w:together	X[<B
w:told	84@q
w:tomorrow	Z>=T
w:took	IX8N
w:tooth	>OGY
w:top	aJ(M
w:topp	;CKe
w:tot	9OIW
w:total	WE-Q
w:touch	;O@a
w:tour	K88c
w:tournoi	E=Ab
w:tout	8;]P
w:toute	>G9b
w:town	F9<h
w:toy	O@TQ
w:tractor	a?JJ
w:trade	<_9K
w:train	-N-e
w:tram	;LF]
w:tranche	b?JB
w:transaction	<7:k
w:transfer	UE&Z
w:transferr	FBFa
w:travaux	CFEa
w:travel	3_PJ
w:travell	R?;a
w:treasurer	cK3B
w:treat	>BO_
w:treatment	9R[L
w:tree	6@V]
w:trent	>OOb
w:trial	KR9R
w:tribunal	BC>c
w:tried	?KMc
w:truck	AM:a
w:trust	C]3O
w:truste	N?WM
w:try	d8;B
w:tt	Mb=:
w:tu	Bj97
w:tue	;8]N
w:tues	X7WG
w:tuesday	B>aQ
w:tuition	QB@X
w:tunnel	BEMa
w:tuo	@X<N
w:turn	VN1P
w:turnhalle	A@YO
w:tussen	9A[N
w:twelfth	_VE<
w:twelve	=];P
w:twenty	JL?[
w:twice	=JMc
w:two	>SUQ
w:tx	R>HY
w:type	8;Ck
w:typed	FDCd
w:tyre	>M?Z
w:uhr	D&Lc
w:uiterlijk	aEU7
w:uiterste	U?CO
w:un	Ha5M
w:una	BJAb
w:uncle	?AYU
w:und	[B%T
w:under	NY"Q
w:une	=9U]
w:unit	=^AR
w:unles	qv""
w:unpaid	h)3D
w:unser	EU@U
w:unsere	N>G]
w:unserer	?WOK
w:until	>^DG
w:unus	=YXO
w:updat	9SAY
w:upgrade	A?Cd
w:upi	I8:a
w:upkeep	S:>T
w:upload	49p>
w:upon	^Y?;
w:upper	@@Bc
w:upstair	><=h
w:upto	_[::
w:ur	CeGC
w:usa	]GU?
w:usage	@=Eh
w:usd	]M@F
w:use	BdDF
w:used	/i"S
w:user	DEGa
w:usted	XI4P
w:usual	WK9N
w:usually	BBAb
w:utc	>NBa
w:utrecht	DACa
w:uur	9@YP
w:uw	GdIB
w:va	9OUN
w:vacacion	@B@a
w:vacat	4d>G
w:vacate	EaO;
w:vaccination	1M_L
w:vaccine	<>Cj
w:valable	7^7O
w:vale	E@TT
w:valid	"d0O
w:validity	3lJ6
w:validité	?bB?
w:valley	BAHb
w:valuation	99aT
w:value	5=Xa
w:vanish	Ef=7
w:variable	?bL@
w:vat	M=?a
w:vehicle	DbIB
w:vence	TfA1
w:vencimiento	UaB@
w:vente	DEFa
w:verfällt	?a>F
w:verifi	GCHa
w:verification	FBHc
w:verliert	FaHA
w:verloopt	<^<F
w:verlängert	5b2O
w:vers	:?WW
w:versement	OB=X
w:verser	fCH:
w:version	@GH_
w:versé	2<>r
w:vertrag	8b<E
w:very	T8[F
w:vest	>@Mg
w:vi	=>?k
w:via	a=@P
w:view	=K:b
w:vigor	>J?]
w:village	<WSM
w:virement	0=?q
w:visa	CE-e
w:visit	3KL]
w:visita	>9aL
w:visitor's	a<HP
w:vivienda	@YIP
w:vj	GBIb
w:vk	;GKe
w:void	-dFO
w:volgende	:@^E
w:vollständig	AABe
w:vom	(A<n
w:voor	M@[I
w:vor	T7:Y
w:voraussichtlich	:XDV
w:vos	O3WO
w:vote	7:kL
w:voting	VB?X
w:votre	EjD?
w:voucher	8@Jg
w:válida	7V;T
w:vóór	CNd8
w:wage	Q2LU
w:walk	5RaE
w:want	kGU1
w:war	K=Ca
w:ward	98?l
w:warden	EbG>
w:warehouse	AHDe
w:warm	GDb?
w:warn	GHIa
w:warranty	>g3D
w:was	"5/~
w:wash	>R=a
w:washington	9bIB
w:wasn't	=HFf
w:waste	FS?X
w:watch	?WAV
w:water	]L#N
w:wave	BaBD
w:way	M?H]
w:wdl	FILb
w:we	P;?a
w:we'd	bGDD
w:we'll	g%JK
w:we're	Z4ML
w:we've	<APb
w:weather	4N5e
w:website	NcH:
w:wed	ODg9
w:wedd	I<TR
w:wednesday	K1UZ
w:weekend	406w
w:weekly	6YCX
w:wegen	A@Ca
w:weight	=B@g
w:welcome	A&Th
w:well	AM/b
w:wenn	]W::
w:went	.3;x
w:wer	L;[K
w:werden	=:V]
w:were	03-|
w:wet	AM>]
w:weten	?BcA
w:whatever	;Sb8
w:wheelchair	X=LX
w:when	mO1?
w:whenever	Q<<^
w:where	9_PF
w:whereof	<FEf
w:whether	H5aL
w:which	ZRT;
w:whichever	7P7e
w:while	AO2_
w:white	<AX]
w:whitlock	CAIb
w:whole	_P2I
w:whose	h<A:
w:why	=BVa
w:widerspruch	DAaB
w:wie	OS;O
w:wieder	X<DR
w:wife	JD@a
w:wij	[)VG
w:wildlife	D@g9
w:will	G^9P
w:win	==Dj
w:wind	=XBO
w:window	^B,Q
w:windscreen	Lc;@
w:winner	>DGc
w:winter	T@-X
w:wiped	8a@P
w:wir	UJ8Q
w:wird	E9Fa
w:wish	Na[2
w:withdrawal	]:BI
w:withdrawn	MS<Q
w:withhold	HT=Y
w:within	O.YP
w:without	P>^M
w:witnes	6BV]
w:woche	aABC
w:wochen	^[;5
w:wohnung	9Y@R
w:won	=CGf
w:won't	8d7W
w:wordt	OS5R
w:work	"U1i
w:worker	?PEZ
w:world	=LUR
w:worm	D@XQ
w:worth	IS9Y
w:would	fDBB
w:wrist	>VUK
w:writ	/Q_I
w:write	%SdM
w:written	AK<^
w:wrong	3<iQ
w:wrote	1E;l
w:wurde	5.=s
w:wurden	AGGb
w:x	3B=p
w:y	E<QZ
w:yard	?P?Z
w:year	IoB7
w:yearly	bMO;
w:yellow	@Ob>
w:yet	ZXM>
w:yo	NL@U
w:york	XD;S
w:you	>fEO
w:you'll	.jCX
w:you're	KWZ@
w:your	?~A8
w:yourself	Y;WB
w:yr	VZP=
w:z	@NE]
w:zahlbar	b*,K
w:zahlen	a:7T
w:zahlung	a28K
w:zahlungsziel	bBE>
w:zaterdag	AECd
w:zazzl	AAFd
w:zeitraum	K6Cb
w:zero	_O>D
w:ziehen	f?A=
w:zijn	TKZ?
w:zinsen	;CAi
w:zone	>Y3V
w:zu	a%0Q
w:zur	73Qc
w:zurück	.:iD
w:zwei	e>9K
w:{x}	839}
w:£	g'"T
w:à	]MR<
w:è	C;?g
w:échéance	NT5O
w:établie	CBGa
w:était	9>Bh
w:été	/47v
w:über	2P>a
w:übergeben	J@Ka
w:überweisen	Y32X
w:überweisung	W65W
w:überwiesen	9FKg
w:€	j("K
w:⏎	cM&G`,
};
export const LETTER_TABLE: LearntTable = {
  scale: 0.04506,
  lines: `!	'9PQ|D
! !	PCRPg"
! $	b>O<R7
! .	WLVA?H
! a	D>W@YL
! if	AJAC=c
! it's	LWaEC;
! our	DAGDaA
! the	YJJY=?
! to	aN=B?G
! tu	UKD=<X
! valid	D?]DV=
! we	eR<?F<
! your	ZURL0:
! £	Z=NMI;
! ⏎	)=OD{A
$	~"[XZ"
$ $	eQM2KE
$ %	QWTRL@
$ .	iFDNU"
$ a	OJPFY;
$ after	L@AEaL
$ and	_RW45/
$ at	fA>AR8
$ beginn	[?C@MS
$ by	d3=SO6
$ cash	FEBY?U
$ come	h>?:C>
$ day	_KEPA?
$ deposit	L@aLA8
$ down	eD>>KB
$ due	HMS^?9
$ each	Y=F6_0
$ fee	_C?NF@
$ for	Y=WS*B
$ from	X:TRB>
$ gets	gBA=C?
$ has	K6;hF8
$ in	V,I4[V
$ is	h0[%:C
$ january	gB>AE;
$ left	@BO[HY
$ month	7b@ZD:
$ of	]<Q>PE
$ off	41=:p8
$ on	S/FbK&
$ paid	FR7aAN
$ per	PS/KTN
$ plus	b<S?B?
$ receiv	PL@PNX
$ to	c+AX-N
$ was	RI6SY5
$ which	FHaCN?
$ will	ONa976
$ you	?JU^NH
$ ⏎	t&[GD%
%	@6<=~.
% $	Q^L5@O
% .	:aALa8
% and	We<A?8
% apr	<@FBaT
% auf	>19?j9
% gst	ILMaM?
% less	?ECAd>
% of	YIRX>9
% off	*00,~#
% on	S<@?a;
% p	Nf<9C<
% penalty	eGB>HA
% per	^>SBGI
% skonto	bGBDDG
% £	RIP@IU
% €	==DP@f
% ⏎	A<A]ZK
.	TTIR@M
. $	b?JFR5
. %	NDT?SQ
. :	=IAMBe
. a	YXJ<DE
. ab	6MOTDZ
. abernathy	MP@SEQ
. accru	aIKCKH
. add	aEGFHC
. after	QbR&N0
. all	EDP^X9
. am	Qc?DI>
. amount	FTXVL?
. an	TJO@BS
. and	<TWSa:
. any	;N3a;W
. anyth	=bJKHJ
. april	1M57<i
. as	cY9MS-
. auf	]I:@IR
. august	B>C[IW
. auto	KcJCI?
. b	ODU<EY
. balance	<VF^GD
. because	S>;aIQ
. bis	aU?BH9
. bitte	X;1UDV
. book	AU=?[P
. box	L?]LJT
. brandt	KVK<@N
. bring	V-OL=Y
. by	dP3U9=
. call	Cd;:XA
. can	UH9>AV
. cash	a><:Z8
. check	S9S6B]
. claim	@FaJKA
. collect	>BNWJW
. come	E9J41k
. could	o458;H
. credit	AEOaV>
. customer	HIGFLa
. daarna	LaU@B9
. danach	V_A7M,
. das	?UPX=J
. date	S<OOGS
. de	9V6R=Z
. december	[?S@T=
. der	?=ORBa
. deshkar	S?]AI?
. dezember	SHa"CA
. dial	:SY?:S
. die	;JX_6D
. dlamini	ZAL?MM
. do	?hGO;>
. don't	2RaL7Y
. due	aHAKJ:
. e	aV<<DE
. eine	=^?WK@
. either	:YHIGY
. el	YN4Q;M
. ends	BCGEc;
. enjoy	?AAaKT
. es	@O?aJ>
. f	W]ILM?
. februar	CDL;ZN
. fill	P:@HJa
. from	LV6M0^
. für	OaODJ>
. get	UI=?TV
. give	;XFaA@
. good	>AN]T@
. gracia	I<AaDA
. half	bS;>G=
. hand	NS<FHU
. happy	F:[BAX
. have	MR>C>]
. he	SCYU;5
. he'll	<>BXG^
. her	UB@IKa
. here's	c@I:U<
. het	SY>@EJ
. his	5U;RAa
. i	WQ/P5M
. i'd	cK@GE?
. i'll	G>_<@T
. i'm	LEf<:/
. i've	>LJa9Q
. ich	VCVIK@
. if	Jj4B"P
. ihr	PXK5BO
. ihre	LCS]F9
. il	LB;;Bc
. interest	XPS=D=
. iqbal	A]IUI>
. is	a>RDHB
. it	/aK7"h
. it'll	P5^O7M
. it's	VR8CPN
. jalan	LNNiO:
. jan	MF@WQA
. januar	N-GD]W
. je	EPWZ=4
. juli	?aQAIL
. k	PZ@BKO
. keep	CA4MV_
. kindly	aX67A;
. kowalchuk	MISXM4
. kowalczyk	OQU=BO
. kulkarni	@HWRNV
. la	BK*_;W
. landlord	?XaHME
. last	LD8TSW
. le	T6QTAQ
. leave	G=UA=_
. les	<PAZGT
. let	>.E7Pj
. lindqvist	XP?VJ<
. look	MN]?JA
. m	O=OLBX
. mahnung	cAB>HA
. mai	3?9T[Z
. mail	]YC>H<
. make	eX:9@4
. many	P^KIC@
. member	WRF@FQ
. merci	V>:^@7
. merry	BI>bDA
. miss	ZYO6<F
. mr	S?BBH^
. mrs	Z;[L?:
. mulhearne	OPSQC<
. my	Ff9JDE
. märz	E[A.MM
. name	AFKIMb
. new	FK;dV/
. next	C73j;K
. no	:I%gWS
. nobody	?VCaHE
. non	;P?bA?
. not	CUR;UC
. noth	*KMeHH
. nous	UT?>EQ
. november	XHQGN7
. number	aSP@E6
. ochoa	a<BBEX
. of	V2MOCU
. og	N>Y@HP
. on	Ff*LJF
. one	@5;7hK
. only	=@VBVX
. op	<aAWDH
. order	GU=@c9
. other	X@JKJZ
. otherwise	a>GILP
. our	XL,C^C
. p	HWa4DM
. para	DbDEI=
. passé	Q]GDH?
. pay	w2//Q*
. per	[ATBD@
. pick	@VYFOB
. please	AG:L9k
. pls	dQ?;G?
. pringle	NHDWY<
. r	a;QTD:
. renew	;lEC>5
. renewal	FaKGKC
. rent	IUI@JV
. reply	:KD@ZZ
. return	TD=NF^
. ring	GUK=QP
. rs	aS7SA3
. s	WMPVG<
. same	PCP;FZ
. sans	YV@6O9
. security	FaLNNB
. see	<7>aPU
. shall	FPb@G>
. she	?[@YIM
. should	X^F?E1
. show	XbC=L9
. si	IZ<9?T
. sie	6@_W?O
. since	:KOZFQ
. so	_2/KJ]
. sorry	99[W7Y
. standard	HaLLMC
. stay	=e@DBE
. stock	P;THUO
. sunday	?XFCUP
. ta	SU@WC:
. tax	IH]WM@
. te	>EZSFU
. tell	G>:Q;c
. term	=VJFWS
. text	Q^BAO?
. thank	F/BS/e
. that	:bOM]+
. that's	S><]VC
. the	LUGY>D
. then	@^IFGP
. there	NZJ>EO
. there's	.TYZDI
. they	NRR;<T
. this	1]LX8P
. thoma	?EIYLT
. those	^^=?C5
. threlkeld	XT?GX?
. ticket	LA>[@V
. to	YV-"SM
. total	P>USG=
. treasurer	[J<X>8
. u	RN=UIP
. under	XJMRB<
. unpaid	fG=?F>
. unser	D<D[aB
. until	BUIF^?
. use	Ee4@JF
. v	K<?YCU
. van	==_CLV
. vat	XDDOX<
. visit	Ha@XB6
. vom	UBAZH@
. votre	FT=?B[
. we	YTLM3?
. we'd	OZ>@@Q
. we'll	K)[SLW
. we're	H8NS.^
. we've	XB9]U5
. wear	R:@D<a
. well	7P_OAI
. wenn	EaFFM?
. wij	R3Y7>V
. wir	d?KK:7
. without	Ea>@DS
. worth	GXGIU?
. would	fL=AB:
. you	:JN["a
. you'll	5K[R@S
. you're	@cLJ=F
. you've	S[L.CJ
. your	1WUg=:
. £	a/Ga9@
. €	WLV3S=
. ⏎	]4OD@_
:	YGDF/d
: $	SEYa"2
: %	C5:AfN
: .	?(S)On
: :	-06^=l
: a	FQ>;Ee
: all	;KSPFY
: am	EE.]?[
: an	C[GUW<
: and	>?YIIX
: approv	CT_A?B
: april	3AaO>V
: at	?EHIJc
: between	@IRFJ^
: biscuit	_VEBI<
: c	@UF>Md
: cancell	>EDcKD
: cash	DMNDOa
: cashier	JNNaOC
: claim	G[YGN=
: d	Ea<Q>G
: date	?XFBKX
: days	^QL;@E
: de	a5>PES
: dear	JT@aI<
: dec	Z9M@7W
: december	MJW>RH
: del	PD_>C:
: dr	27RIDg
: er	?_KHMG
: es	MEA?Lc
: eur	J4;RHa
: euro	R[HC@<
: f	9JCTIZ
: feb	T>1AVZ
: february	N0](H^
: flat	>SXJKN
: free	I;BCaG
: from	9cK?HS
: gb	WYEDI@
: h	F:OXFY
: health	G^LaO:
: hi	XKN>;P
: hr	B@aHKL
: hrs	KRH=E[
: i	Q?HZKQ
: it	:C^:ZN
: j	SOQ;ER
: jan	YQPJN:
: januari	M;ON[:
: january	>JX7Ba
: jun	EII@L_
: june	=BBVJa
: kitchen	GYZEF@
: ksh	ZIBWI=
: kwh	QCE?M[
: l	ZF@FGV
: m	PZ6Q>J
: male	L@NMNc
: mar	>CDLYX
: march	IC,C(k
: may	NM9J@Y
: month	IVP?IS
: mr	FWEH1W
: mrs	[5EVRL
: ms	LY;SCL
: nil	6RQ_HE
: no	JLSC<W
: none	4F;XN^
: nov	<CPWJU
: november	;NU[IF
: october	E>UKJ_
: of	CaJFHH
: on	VY@BCI
: one	HHKTa>
: p	<XB?C[
: passport	CKF@L_
: payment	fD?9IJ
: pm	?I5g0R
: r	Y7SV5@
: re	CEObI=
: receipt	@EGdN@
: refund	>C_FMT
: remedio	NSA=EV
: rm	FXL]M<
: rosalind	AaZCL:
: rs	VS]L<(
: s	a@:MBP
: see	fN?CG?
: sipho	X?IIMU
: statement	9IGYLa
: th	][C?G<
: the	[RF?DM
: tidwell	WNUCM=
: to	UJV3BO
: tuesday	UBDG?Y
: uhr	S?219f
: utc	>aIBGW
: votre	@A@CZY
: warehouse	@WSBFO
: with	HACBFa
: x	^9@<DT
: your	TfD:O0
: £	i#aY/"
: €	a"cW"+
: ⏎	AV;H#m
;	SX@Y"J
; after	S[QGG;
; if	R_EIK<
; it	DHdDG<
; otherwise	_QBHI<
; the	SUGa;)
; you	NLWSH?
; ⏎	>?RUKZ
?	jD""jL
? ask	cIDGFA
? call	Y6O4GW
? cancel	aMDF9?
? let	:^BIGU
? no	QZIXI:
? reply	SOBYJ<
? tell	J@EJBc
? thank	aHJEJF
? the	VVFBR>
? then	N@FZCP
? we	V>FD[C
? we'll	WYG@O>
? we've	:a>EST
? yes	:YEHXL
? your	EaIKAA
? ⏎	E7,%~K
a	BU=F_T
a $	X/UUR-
a %	cAM=V8
a .	E_5F:W
a :	M;B?Df
a a	DRKdL@
a balance	bMBJMD
a bill	%BRY;c
a bit	BQV>A[
a book	>PEZY=
a c	UBUQ7G
a call	Wb>?>7
a car	QWY<E?
a card	a;68;a
a case	<?BDe@
a chara	V^PAE4
a check	RDg4N*
a cheque	PFg0;*
a claim	7d9O?E
a close	JgCKE:
a collection	eHCFMA
a computer	?UH]L?
a courtesy	?RC_HB
a credit	=VV_E2
a current	@dJGI=
a day	KLZ0OJ
a debt	cDEEK?
a deposit	^<@EFR
a different	VT>CFQ
a ee	H@K[LV
a few	NI;VPV
a fine	OOE@YJ
a first	@I[FES
a flight	@HECZU
a form	?LVLLX
a fortnight	]R8<:O
a free	GH3Pf5
a fresh	9c;NCN
a friend	?UEJ]D
a further	[]?=H>
a gift	>JBZBY
a good	ZDDD>T
a half	BRFCa>
a head	k=76T.
a house	dBFGB@
a iss	KaMLM=
a las	JIP:<X
a late	XWDPG@
a list	EGBKMb
a little	9GQAaM
a look	4a>WNI
a m	EV/IF_
a medical	<aEZGD
a member	KHP>LZ
a month	=bEVX)
a name	>DIJW[
a new	=k3@CJ
a one	OTSVI=
a partir	9PUVX:
a payment	[?;REP
a penalty	aaA6?6
a photo	KGAFFa
a place	d8;@9Q
a prepayment	e@FDAA
a quick	>cDQB<
a quiet	aGGJV?
a r	R?X?HV
a refund	?WBJN[
a request	;LGYMW
a return	Z@VCK>
a review	aXF=CD
a second	UJI9XG
a security	CaKKLA
a short	=LWHDX
a small	bQ9>M?
a statement	?GWKLZ
a summon	aGKDLD
a tenner	H?BX];
a vroom	P=?NWQ
a warrant	eBB;CJ
a week	:<WOP]
a year	"p<IQG
a £	WGY8Y2
a été	70Pe;T
a €	AR=QZ=
a ⏎	DF/U:f
aa	7PYFCQ
aadhaar	Q<BFIa
aan	JaRI3I
aan de	Fa=PAG
aanslag	X><XB>
ab	=Z+-Vb
ab .	OVF7SJ
ab :	>VCCCU
ab dem	4Q7QDa
ab uhr	?46?Qe
ab €	<=ACd>
ab ⏎	:_DBDS
abara	7MZ@JW
abbey	L@QEG[
abbonamento	>[DUC9
abbuchung	c<9RB;
abernathy	TO>REN
abgebucht	H@9XH]
abgebucht .	H@9XH]
abgerechnet	a<QEE<
ablauf	@L@DH_
able	RZK=P>
able to	SZK7P?
ablesung	RAX=GA
abn	YFNPH>
abn ⏎	YFNPH>
abonar	aA:TF=
abonnement	Oi0G5,
abonnement €	aFAAHI
abono	OVX=?:
about	"WJ_<h
about $	BcJKBC
about february	;?<c?X
about march	@BVEWV
about the	-<^I2f
about to	3aS@9O
about your	=hVL@3
about £	;PJPPX
above	Ma"JUI
above the	YM<CUI
abrechnung	M4aO<F
abroad	;]RAFM
abschnitt	@HJKL_
abzug	h8L5::
abzug bis	fC><?A
ac	ZB@HGW
acacia	?RA?ZN
academic	O6FGGa
academic year	U>IJJX
academy	ZKQH=G
acc	_M?QE<
accept	U9dIF=
accept our	>AcHGA
accept that	>C[[MA
accept £	dFDDIC
acces	R^B>=N
accord	RMC?HY
account	a"dZ"F
account .	FLRb(>
account :	K>WGFW
account bill	ZK?OM@
account by	LCv#2"
account clos	DBNcH<
account for	[N9SD=
account from	Ra;@==
account goes	dD?CLB
account holder	N??<Gb
account is	H0Dk?=
account jan	AKaCNC
account name	GBBALe
account no	VW?6GS
account number	HC4,Gp
account of	A<3aB]
account on	Z([NK:
account statement	<B?>Jh
account that	@KaFMC
account to	d>CAGG
account up	dEK8K>
account £	fGJ:E:
account ⏎	MFMO.Y
accru	bEW6C=
accru daily	cJ@HLE
acct	h=5Q=/
acct ⏎	VH>ZF>
achebe	NMPL?R
achebe ⏎	PB@UEZ
achetée	:Z;9^9
achieng	^@>FVH
achterberg	G_MSH;
achterberg ⏎	NVQUL@
acknowledgement ⏎	>KF[MY
acorn	U:AN>W
acorn nursery	ND;TEW
acquitter	aHFDIH
acre	Y^@CJ?
acros	X@EIYE
action	H>QXPL
action is	;NB_KK
action need	>CX^K>
action ⏎	CDO@Nb
active	;fBCBG
activity	Q@?KA_
activity ⏎	<FFPDa
actual	cCU6GL
ad	<CE]QR
add	pG*0Q7
add $	bEEBGC
add a	BBHLaA
add it	cF?JLA
added	a=QH9G
added to	cCM9HD
addition	>PCJMc
additional	aN8;DW
addres	3b8AA_
addres :	QM>@G]
addres ⏎	@XDGJX
adebayo	>MBWKV
adeleke	QWBXF?
adeyemi	<KSUKT
adj	NKJaM<
adjust	89Xc=F
adjustment	B?McJJ
adjustment ⏎	FMIbNJ
adm	OIL^M@
admin	^<MRC:
admin fee	[GU?JG
administration	DABBKi
administrator	N?[QH7
administrator ⏎	BFaWN?
admission	K/=TR]
admitt	G:>WB[
adomeit	=[[AH;
adomeit ⏎	=[[AH;
adult	@]EHIN
adult ⏎	@SFAQS
advance	]@VI3=
advice	*Uo99F
advice ⏎	'Ro/?H
adviser	BUGWV?
ae	4K;]?a
ae ⏎	>NGVHX
af	WS7^<;
affect	3@<LCk
affect .	>=AFIe
afraid	K[VGI<
afresh	DaILIB
after	fq/"K4
after .	MW4GKU
after all	B>DXLa
after april	QN>?Aa
after december	[LQ?U6
after due	eGC?LA
after feb	OVBXE@
after february	Ia9<TA
after january	KK<?b3
after march	Ia;;UD
after midnight	GBLHLa
after that	Tp<"G;
after the	QPMK7P
after this	ZL==ZF
after which	R[EHJ@
after your	TTP>?J
after ⏎	F^:TS/
afternoon	HW;8=a
afternoon tea	CaD?BR
afterward	@T8:J[
afterward .	LB?BAd
afvalstoffenheff	QB>aFA
ag	PGKN9X
again	KQ>V-X
again .	CkQH>5
again before	KaDFKG
again by	;@LTE_
again from	<=;9Ng
again in	G;JHMe
again on	S4=>Gd
again ⏎	@EDaHN
against you	aHDELC
age	;E>NBj
aged	aAGBFL
agence	HPRQS?
agency	FJTK8X
agency ⏎	@UVR?D
agent	J]ULO7
agm	aKF:9K
ago	GfFG>C
agre	YCf<*;
agre .	;NCYJY
agre on	a>UAFQ
agre to	9[MPHR
agre with	cBJEI=
agre ⏎	?EaJGG
agree	[4OAPT
agreement	<a0V"[
agreement and	BFMLOd
agreement come	CaLNN@
agreement is	<XB^HG
agreement made	@IFXJ[
agreement no	;W@=H^
agreement sign	@MHDE]
agreement will	S@F^NF
agreement ⏎	=Z0I7a
agriculture	@Q[AMO
agua	@CYUKI
ahead	OI7TGU
ahead .	7SJYHT
ahead of	W:<SEV
ahmed	AaHHX<
ai	P:C[HK
aid	CT<U8U
aid at	HiHID8
aids	@_GGW=
air	GU9RKP
aircon	]U@DJC
aircon servic	]U@DJC
airport	;EUaMN
aisha	T@=XHU
ak	O@G]JP
akela	_F<@=R
aktenzeichen	E?=^KS
al	IKT1ST
al de	J6W2aJ
alarm	IG0I7d
alf	FU?_E;
all	.?H_O]
all .	CFNM:a
all at	PJTa?6
all member	G?=UEa
all of	N2RQLR
all paid	;AXXEM
all right	aJHFME
all sort	AAa>IX
all staff	8ZZBDI
all the	S9T;UT
all your	KT8a=B
alla	8M?XDX
alle	:K>BLb
alle gute	>>aAHZ
allen	^EESL@
allergi	M@IGD_
allotment	RV4P>R
allow	8bZD.J
allow until	>@g?D=
allowance	BIt@8&
allowance ⏎	V@]DH>
almendro	T=@AG]
almendro ⏎	U@BDIY
almost	Q_;RB9
along	Q^X;J1
along with	JXYAI=
alpina	QS>DIS
alpina krankenkasse	QS>DIS
already	?7TQUa
already .	@_JHV?
als	P8<<Ua
also	nGCH06
also bis	d?BGJD
alte	NRXAI?
alter	AQ?TF[
alto	NFHI@]
altogether	d@GAFH
altogether .	dBIBGA
altri	?NB=D]
alway	PL:R9Y
alway .	S@DUCV
am	FKQH6a
am .	XOC;=Q
am and	<C@CDh
am auf	@GaFKF
am in	@@CGHa
am on	EV6R:Y
am pleas	A>QSMa
am pm	NU]EG8
am seine	DbFCM>
am to	=8G9Ki
am um	YPO8AH
am von	N>5ZRL
am wurde	SB;]K?
am ⏎	HR;J7Z
ama	HFJFLb
amalgamat	V=9a;M
ambulance	^KAQI<
amende	aFGDED
amende minorée	aFGDED
america	<VDGZK
amount	a2bZ/4
amount $	[RT><B
amount :	>AU[CM
amount by	gBP9A9
amount due	mQ5I@1
amount is	NAU[K<
amount payable	VAQWI9
amount receiv	8G>iM@
amount rm	EJLgLA
amount rs	WRNLF?
amount tax	JMM^M@
amount to	P>NBJ[
amount will	@IXVJK
amount you	KU;_LB
amount £	7=YXBW
amount ⏎	]>a8=N
amt	Z:TQA0
amt ⏎	HLNbM?
amtsgericht	ZD@TGC
an	@sC4<C
an .	KgJH37
an appeal	[G@MLT
an appointment	@VHGG[
an den	9>UYJU
an der	QQ:WEG
an die	F9L??_
an end	=bEH7N
an engineer	CUEI@Y
an envelope	YKXIJ:
an extra	:]XCT:
an hour	>GW?QX
an ihrem	>]T@J=
an inspection	DcJLI?
an interviewer	@ADJCc
an invoice	T?AVWB
an offence	DcCCCF
and	DN4A]b
and $	O@^FIE
and .	K1QK;[
and a	MF@A[T
and again	OAB^D>
and all	J8Q^AO
and am	CIEFHa
and an	BfHJE@
and april	Z><8UR
and benefit	>KVEM[
and between	D?NUNa
and can	X<EHQX
and collect	?EGXMV
and come	VG9S>S
and december	I;OM<]
and don't	V=DWT?
and ends	EcMKL?
and february	'D3Uca
and for	D@GWI_
and from	DaMLJF
and get	;=1AnI
and go	VEFZJ?
and have	UQE<QO
and i	YOX<D:
and i'll	G>e6W;
and i'm	gK@EF8
and if	[CDZA<
and includ	X]6@L<
and interest	[Z>AG?
and is	[=T63a
and it	SOR<QG
and it'll	KNQBa<
and it's	O[QCH<
and jan	VH@B]A
and january	O3K7Ua
and july	<RFXNS
and keep	TBC@^B
and let	=[SMNP
and look	T@FHYN
and march	;5.XQi
and may	^A?K]F
and money	ZGIFX@
and mr	aU7>AA
and need	X::=Cb
and no	La8FNC
and not	PX<=?W
and noth	P@USDR
and november	Z:SADN
and on	JIX@GQ
and only	S=YCHW
and open	?CF@Cf
and other	?BGRLd
and our	[GB>PS
and paid	AC;eGD
and pay	f.24aK
and pm	CIHKKa
and re	K?E@XU
and return	BF:AFl
and save	CEHEb?
and say	?aGVDA
and send	2_6U8Y
and should	.8mT:>
and so	T^NO<0
and stop	W>FAB_
and take	>U]CR:
and tell	7JUA@a
and that	LE=WC[
and that's	=aRWB7
and the	TT@PDH
and then	=b7I8Y
and there's	<9@TTa
and two	GZGYJ=
and use	[OIRN?
and we	VaK6K,
and we'd	WZCCO<
and we'll	F5A/tJ
and we've	TP?QBL
and will	/FaYMS
and with	CcIKIA
and would	a?QJK>
and you	ZP8]J7
and you'd	B^@FBU
and you'll	FRA6E_
and you're	?[Z==F
and your	Gc.VIE
and £	gHN5B?
and ⏎	]D8L8U
andernfall	ZY@DG<
ane	@VFKDU
angebot	=L@CYW
angekommen	KUVAH@
angekommen .	KUVAH@
angel	V@ICEZ
anil	TW<PBJ
animal	Ra717L
animal servic	?aIDFB
anke	MaN+=P
anneli	][=B@I
anneli !	UUC?CS
anneli your	ORC@HX
anneli ⏎	NYLQ=F
annika	TS7+3[
annika brandt	W@BGJW
announc	Q>FGTT
annual	D[(I>_
annual assessment	gICFL=
annual benefit	DDBHLb
annual fee	a7;TW:
annual general	>GGMJb
annual meet	S>>AC^
annual multi	FaKJF@
annual percentage	AINMPa
annual statement	=D?>Hg
annuelle	UaDDI>
annulée	5:@k>7
another	Dl2L?B
another $	dBFCE?
another one	>ME[FO
another plan	BbIKGC
another twelve	CaKMLC
another year	KW<S9P
ans	=aAKT7
anselm	XWQFD;
answer	B:@7Hn
answer by	=DYIKY
answer to	BFGIGa
ante	PLZ"FL
ante de	ZWHEL=
ante del	JDZ"JO
anteil	W<MTD:
anti	FaMNOF
antonia	@QJJKZ
antrag	2U_G>K
antrag auf	:cMRD4
anual	W@HOJQ
any	5M4AqP
any branch	nI>1C3
any error	?HDBCe
any further	V@JJNa
any more	BR>FD]
any payment	;EUYNT
any paypoint	aBJGKD
any post	RaH>KH
any stand	CCFcJA
any time	WC+FZP
anybody	CeB<;T
anyone	N@@H_M
anyone who	N;ECZS
anyth .	@,NaD[
anywhere	?aIDPL
ao	G?LWJa
apartment	FXB@DW
apartment ⏎	IZC@DS
apologi	;DaRGK
app .	OI[<AN
app before	CaIIIE
app or	X_KEL?
appartement	NABaE?
appartient	UWHJK?
appartient de	UWHJK?
appeal	?8#gPS
appear	W55W=Y
appear on	Z==aF;
appel	dIC=FD
appli	Ad9PW;
appli .	SK6BVO
appli after	FaEIKE
appli to	HW?O[;
applianc	?S?<UT
applianc ⏎	<DGBY]
appliance	;c@aH:
applicant	)AP8Nm
applicant :	3GX5=e
application	;WJ@Ia
application for	bF>GLE
application ful	FAFJJa
application ⏎	OO;BB_
apply	;d:>ZC
apply .	6B?Q_S
apply for	WaQ491
appoint	BDJKLa
appoint my	BEJKLa
appointment	87()Lt
appointment .	@@CFDb
appointment ⏎	CBGIGa
approv	.Bz>I=
approv $	=CdBE@
approv .	9;ZHFa
approv ⏎	5HkR9;
approval	LUS:VL
apr	LA@CVa
apr .	/FTNB_
apr ⏎	YQ3NR?
april	3PI?Cj
april .	:QPG4a
april ;	X@FLXL
april and	M=/TaQ
april as	A^EWL?
april at	AFKLLa
april in	?N@@UZ
april to	<EV8Sa
april you	EaJLKD
april your	N?N@I]
april ⏎	7S[:AY
aprile	X<>RFO
aprile ⏎	a@BUJ;
aprobó	aFDEJC
aprè	Re:<>1
aprè le	=eCCE:
apt	Y[8SE@
apt ⏎	X@BVKL
ar	G=JNLa
ara	KaLSL=
arcade	@MWEZA
are	ROA;@c
are .	[=SDFS
are a	I>HDVa
are asked	^XAIL@
are at	:UDGUX
are below	_PFCK?
are chang	?P>AJ_
are due	D4P49g
are entitl	8UYEKU
are free	3R?<Ad
are going	>UHH_<
are hereby	Y?HBLS
are in	H:][EB
are includ	PRJLW@
are no	:[8Y:P
are not	LQG_=G
are on	W65SG[
are only	>DAGWa
are out	TZIJL@
are paid	TC=RDS
are payable	]?Q=@I
are pleas	:QZFKU
are ready	SA=U?X
are request	ZNK=KL
are requir	QNW<GM
are return	XM?YL>
are send	<?aCFM
are still	BQL^X7
are the	=CZFM[
are to	KJd;F<
are up	OfJGH8
are wait	=VCIOV
are you	5OEGaK
are your	RI=VHU
are £	ZF<XV>
area	7KM9a[
aren't	G_FG@M
around	5UOPIV
arr	@?EYGV
arrang	]F:HKV
arrangement	OHDUW@
arrear	m#T[1"
arrear of	ECJbKA
arrear will	ZJUHM?
arrear ⏎	cJEGNA
arreglar	aFDEJC
arreglar el	aFDEJC
arriv	>>jK'N
arriv on	DHYO=O
arrival	@=Y:Ga
arrive	DUX?LI
arrive by	P8b=C5
arrive à	>bA>CL
art	OL?ADZ
as	RHBS2a
as a	I@QZ=U
as agre	aRO;C3
as at	E83;Bl
as before	W:AXFU
as far	BaJKIA
as follow	Q:[KNO
as it	R4Y7?Z
as long	KP@A>]
as normal	?>BCKg
as of	PF8]QH
as on	@BFYLX
as one	GDJJaA
as per	XV8TCD
as the	^JS?H>
as this	bB@UJ<
as to	@^HJNR
as usual	H>Y;B]
as we	NTO5AQ
as well	M>a8YA
as you	6LWTLT
as ⏎	;T<MF]
ascensor	b?8TE7
ascensor .	aFDEJC
ashdown	AWS?FT
aside	D?TUWO
ask	bJN2DG
ask again	@S>aJ@
ask for	jKG*J9
ask the	IYWFI>
ask us	U?M>AX
asked	G70l%X
asked for	F.Je7U
asked to	S]8]F3
asked us	[97OGa
asked you	>KBbLG
asking	>C=d:U
asking for	>EEb@Q
asks	Nc@D>G
asks for	OaHJJ@
assessment	]0KLFQ
assessment :	R?EUGZ
assessment on	@IOXMT
assessment statement	aJF:IN
assessment year	:EXRMW
assessment ⏎	aBPLF>
assessor	@>WBQ[
assignment	?aQ?E=
association	]?INM=
association ⏎	YKMS97
assur :	WIFXN@
assuranc	SQFVI@
at	GG74Zk
at $	MUKZN4
at %	]PMDO;
at .	K;24Ak
at :	PK&DHb
at a	WYKHO<
at all	KG@AO^
at am	AC0DLg
at any	WX,CY>
at december	@T=BAa
at every	CYIJY>
at half	@PTJWL
at home	P;<BN_
at least	OU?=KU
at midnight	0i;=[;
at milner	?NEXGU
at mine	=FHIGc
at no	P4<@gK
at noon	SO;MXJ
at once	O>aRD;
at our	DZR6[D
at pm	A/3O:k
at present	6f=[A?
at public	bGGCNB
at reception	XWEBT:
at the	]=Q8HR
at this	@=JG^P
at train	;@TbF;
at with	@FECKd
at work	AfUE?4
at your	HWR<.W
at £	GY=KHS
at ⏎	H5@LCj
ate	BFIMFa
atención	AbDCJA
atla	SPWEH>
atm	9CECJi
attach	^UJL>5
attach .	fH8GD9
attend	F;KJLc
attend .	@GHWLW
attendance	D;AGGg
attention	?WDG[I
attorney	QP=OHS
attract	fE:6=H
attract a	eFF?E?
au	O:T:WO
au décembre	UAZ8BL
au février	9:=:]]
au janvier	b:>IV5
au lieu	>DFBaV
au plus	]DY(6E
au ⏎	SQ@=BU
aubrac	aWFAI@
auch	PP@@FW
auction	T9Q;YF
auction on	S@U?HP
aucune	F;YS@R
aucune démarche	P<[=AV
aud	AXRWD=
auf	99n3[=
auf das	W<a=G7
auf dem	dEF98F
auf ihr	3?l9@<
auf ihrem	:CcFJJ
auf verlängerung	BcEGG<
auf ⏎	R@Y?IB
aufenthaltserlaubni	BcEGG<
auftrag	@S:YFO
aug	FY4@;Z
aug ⏎	Ma<KCF
august	@EBR%f
august .	FDLR5^
august and	[GZ?E7
august at	BEONOa
august ⏎	DQ3FAc
aunt	:UU>=Z
auntie	VZ;R<9
aura	W>CRDP
aura lieu	W>CRDP
aurora	E@C@Za
aus	M[A2QF
aus .	7[OBFT
aus der	dDACG=
ausgestellt	Bf?FA;
ausgleich	bEDFJC
ausländerbehörde	DaHJI?
australia	:SS?^>
austritt	?WFCHY
auswei	WS;=AR
auszahlung	,8t399
auszug	@ASGM_
auth	FKKaKB
author	9B^ART
authoris	:aBOFM
authority	CfN@>F
authority for	FbKGL?
auto	V]"X<5
auto insurance	IdNMN=
auto loan	_A=PFJ
auto renew	NT>U:I
autohau	4_2];G
automatic	D_>ZP6
automatic renewal	CbJDKD
automatically	KIR_=?
automatically .	8Y>WFQ
automatically on	P=H]JC
automatiquement	@RY>DP
automatisch	ZM9<Y8
automatische	Y;>TBO
automatische incasso	Y;>TBO
automobile	HaMKM@
autopay	aC.L8L
autopay mandate	=S@UHU
autumn	:QXT=Q
autumn .	>QWGFU
aux	96MTLa
available	aLF?VC
avant le	D?HHR_
ave	LJK1Ed
ave ⏎	Q@KAKb
avec	=VOS8P
avenue	DO=OQV
average	>XS;=]
avis	kA.'4R
avis d'échéance	aRA9F=
avis de	m>?9A6
avise	<9EFGf
avise ante	<9EFGf
avoid	]J/-_@
avoid a	SDG@aB
avoir	=BBdGC
avon	G;T9Aa
avril	KbS<>2
avril .	KbS<>2
award	%GpL@K
award you	5@bWBH
award ⏎	;BcSLG
away	YP3GJM
away .	RNI@-X
away from	cG@EKF
away on	W]FEB=
axis	GXK?MV
axs	aTI=JB
aydın	PE>aK@
aydın ⏎	PE>aK@
ayuntamiento	T[Q:?7
ayuntamiento de	T[Q:?7
az	R]HWL?
b	Oa5>1]
b $	fHB@I<
b :	GN=>>[
b b	D_IGU;
b f	@S?VIS
b on	>_IKKP
b v	<BaDFM
b ⏎	CT5X9Y
ba	?VD=Ea
baby	JQN0IV
baby is	PI@BCY
bachelor	GDJKMb
back	3@e5Mb
back !	MK;YQA
back and	4OLRUW
back at	?T]WA6
back by	KL[.KM
back from	:XBBYJ
back in	UPF<:W
back into	QQYGC>
back of	N8RAC_
back on	;=dJ2a
back pain	MALLOa
back so	>UEZHK
back the	CIaAAI
back to	=Qo"7I
back with	ERQC=X
back £	bEM=D<
bacon	ASaKG@
bacs	<?c?IQ
bad	>X>Y@K
badge	?dFW58
badge is	@=XZJS
bag	5UNaQG
baggage	=?U>Q^
bags	CA51Rf
bags are	AEIFCb
bail	LOD>Ia
bake	@ADD?c
bakery	@TTKWF
baking	BBBHGb
bakker	TP=@ET
bakker ⏎	@TDFJY
bal	G^N:BD
balanc	b?55QO
balanc payment	]L:<JP
balance	M?.u+F
balance $	I*Ea6R
balance .	GMH]6K
balance :	<[Fa9B
balance at	?UIFE]
balance brought	OH[KK@
balance by	UIDZK>
balance due	m@8>BC
balance is	i6HPC3
balance nil	=FCeN>
balance of	KLBYW=
balance on	4B2_?a
balance owing	aLGCLD
balance £	M3Ga:O
balance ⏎	;1-VDi
balcony	aCGD[=
ball	Y?HNGU
balloon	LW?AX;
ballot	F77=@h
banco	c@;6IV
band	X>BPRG
bandar	FIKhK@
bank	N<eF=H
bank .	KVOW<A
bank :	OZT@C8
bank account	R=aJDC
bank ag	B@DELd
bank by	?<l:@D
bank card	>QHBYU
bank credit	WMARN?
bank detail	Z<b;A1
bank on	a5MUA6
bank said	aHGGND
bank terrace	XT@CW>
bank transfer	MKbOC4
bank will	eC?BJ@
bank within	@ERZH@
bank ⏎	"]KL]a
banksia	CFPaDA
baobab	ZPNBF?
bar	TH=bI5
bare	RB?EXO
barn	OZ7:[6
barnaby	=PaHHB
base	UAV9LN
basic	2Qr18H
basic pay	BGaGL@
basic salary	IIaMO?
basin	J]AWJ=
bastien	S[C@=@
batch	L<W?ST
batch ⏎	@G^GLQ
batteri	NaD?<I
battery	QS;8YL
bay	W@<N8[
baz	^B>LS>
bd	?8GSJc
be	OWZ>7O
be $	9L<WJa
be a	A^EG@R
be able	PYB<RG
be allow	?aCBKV
be announc	T?GITP
be asked	VK?REU
be at	E7W:;c
be back	N<R??^
be bill	TY95BT
be cancell	hE;<L=
be charg	]Y#S5A
be clear	cGDDJ@
be clos	F<@AFf
be collect	Q3UT<U
be credit	4+iG?P
be cut	cGFIIB
be debit	X64cG7
be deliver	6JO8U^
be empty	8lDDB6
be given	SSQGS<
be grateful	i?@CI=
be had	AJGLa@
be hand	WGB<?Z
be held	S@>FRY
be here	YA@GJS
be in	W>W/FP
be includ	@GaILF
be issu	M:XUDG
be kept	MD>[EX
be levi	KCCGKa
be lodg	k?H?C6
be look	SaGKL>
be made	<JcT?C
be mail	G4]ZBL
be no	5KT@Aa
be oblig	dA?GHB
be off	8H=@?i
be offer	PdBDH9
be on	0PPMSY
be out	;b@FEM
be paid	P%u@0'
be pick	??UEF_
be post	=BaYD;
be present	CFYXI?
be put	^FQ0W8
be ready	QR@YM@
be receiv	aEJKJB
be refund	7=i;HH
be releas	F:[>GW
be remitt	V@XFHA
be renew	DU9:B]
be replac	?ODGGa
be return	BYZ>IM
be seen	=OYOPM
be sent	X;a4EH
be shut	=?DDHg
be sold	UDFB[@
be taken	SC"eEM
be there	:<]AF[
be used	6b5<NP
be with	R(ZP5L
be withheld	aJDFM@
be your	SaBGC>
be £	OA9YTV
be ⏎	=IYXHO
beach	YV<9;R
beacon	5O@BDa
bean	7M9CU]
beantragen	@XBCDV
beantragen sie	EaHGL>
bear	RG7=UX
bear the	KCCKIa
beatriz	Qa<SD3
because	DT_]D*
because of	7Sb5VC
because the	[R8RD@
because you	28UhJL
because your	MY[=H8
bedankt	@;AWE^
bedankt voor	@;AWE^
bedrag	Z0bP0%
bedrag staat	9Be?GC
bedrag uiterlijk	gA:>HA
bedroom	PJARY?
beds	@VAAY?
been	@MNkD?
been a	6VK>TR
been accept	BJaCOJ
been award	<AgDJ>
been cancell	<=CcHP
been due	=BCdH@
been in	aEHHEA
been made	]A>JET
been on	TaKNM?
been paid	b3PD@K
been paying	BfGHB@
been receiv	jB?EK8
been remov	CKAaNF
been renew	PL>MEX
been sold	=DbFLE
been told	=M:UF[
been withdrawn	<FQaL@
been written	SIIZO<
been your	QaDCB@
before	sV1(e"
before .	L/LaCV
before and	;<?aa;
before april	OJ:@D_
before dec	MEY>VB
before december	TS;9SL
before feb	KR?BaE
before february	O9L(h@
before i	i>B=?;
before it	CU?VZ5
before jan	Q?T=VO
before january	[-QGWE
before march	AYG;b2
before midnight	;WDT[?
before or	TRAE?R
before september	EZYKM@
before tax	=YYEJN
before that	1v8:<7
before the	gQ,:S8
before then	b[)*8D
before we	XA[L<>
before you	^FHL;P
before ⏎	VZ92W>
beforehand	R_243S
beforehand .	VO;AAW
began	BQ;V?X
began on	?CGIGb
begin	S7NBJ_
begin .	[=W8HK
begin february	dF@CBG
begin on	6HL9aV
beginn	a<B;3Y
beginn balance	6D?AKi
beginn february	_?BAMN
beginn with	aFBCFK
beginner	IRM<LS
begleichen	g=<?D<
beglichen	>=BdKC
beglichen .	>=BdKC
begun	<ODaKB
behandlung	bDBDIB
behind	bFBAOH
behind .	eAI?JA
behind the	:ENUZR
bei	[3HEMR
bei .	WML?IO
bei allen	aGGJM@
bei der	I6]RCL
bei mir	aC?EIS
bei uns	SW=U9C
beim	VY9LEC
being	H[V<BG
beitrag	^L,M=O
beitrag €	LB@[HR
beitragsnummer	a@9XG:
beitragsnummer ⏎	a@9XG:
beitragsrechnung	aC??EL
beitragsservice	a@9XG:
beitragsservice rundfunk	VC;ZH>
bell	KTFJ6W
bellerive	G^FRG?
bellwood	?X[JIC
belong	[<PUHC
belong to	Y=QVHD
below	W0FKSZ
below .	dE:KT7
below by	Z?C?I]
benali	XL>>>U
benali ⏎	]SEEH<
benefit	3Lo(-U
benefit $	7;hBDO
benefit .	?DaDNE
benefit amount	@I^JJM
benefit statement	CC?GKc
benefit was	[DR@M>
benefit ⏎	HDa6IW
bent	G7HHTZ
bent u	VDF=IZ
berechnen	dM8AG=
berechnen .	aR@HJA
bereit	EDOYX5
bergsig	]K<:8R
berth	UM:Q<O
bescheid	T3d3:,
bescheid über	N@_AG>
beschlossen	]?NAH?
beschlossen .	]?NAH?
best	=M_F@V
best .	aE@BIO
best wish	4SXRKR
beste	IY>W?H
beste meneer	@VLN>T
beste mevrouw	F]GU2D
beste ouder	^@@BIQ
bestellen	B?@GbA
bestellen sie	B?@GbA
bestellung	@>ZPEV
bestätigen	8D:_Ca
betaald	5;cI9N
betaaldatum	H=P^=?
betaalt	X==UGR
betaalt u	T>@VHS
betalen	a0FTO+
betalen :	ZB?REB
beth	[T@=>J
betrag	dA>W1=
betrag bis	b<O>I9
betriebskostenabrechnung	L>_<G=
beträgt	c>@YI3
better	<fKM9M
between	5*Y%Rn
between :	?TZJFI
between am	=EADEg
between and	B,PE7h
between february	;@DJS_
between january	??BI[W
between march	=?ZE[L
between the	^R>OFG
bev	M><QBa
beware	CNW@KV
beware of	CNW@KV
bewoner	<9<PYV
beyond	Nv24;)
beyond the	Uf>EG9
bezahlt	JMPV:H
bezahlt .	R=R>IW
bezwaar	aFF?HF
bhd	<DHhIG
bhd .	MNOaOB
bhd ⏎	AFIeKF
bho	OOO?Oa
bho ⏎	OOO?Oa
biblioteca	9:X@D]
bic	=>A>Km
bicycle	:PZ>DV
bid	^QE=FK
bielefeld	PAQVG@
bien	O5J^=H
bientôt	CYDVG@
bij	a5E;LX
bill	h-"q*<
bill $	N9THD]
bill .	CFFa8S
bill amount	XKERN?
bill date	lH-6AI
bill due	CIBaK?
bill for	c:8XP2
bill is	M=9aIH
bill no	VB>]J?
bill of	I;2_>V
bill period	_WC8L=
bill to	bK16QS
bill will	VE>ZEA
bill you	8b=^@E
bill ⏎	W/A@7c
bill's	aJECJF
billet	TFV:8T
bin	EA7X@d
bin .	GGS]K@
binnen	kL27=<
bins	^;6N5X
biology	@CGILc
birchmount	^C?HHR
birchmount garden	_D@IIP
bird	?3CFfG
bird of	HFYYK=
birth	0_4*E_
birth :	4Z@;DX
birth certificate	Y:JEM[
birth date	IaLJLB
birth ⏎	GUA=EV
birthday	NX54NM
birthday ⏎	^WFIF>
bis	LR@/aA
bis .	IBM"^V
bis :	G[=S@J
bis bei	dA?@JA
bis dahin	ZQ=AHN
bis spätesten	PVZ:E3
bis uhr	=9@BTc
bis zu	?=AAdA
bis zum	[OL/HK
bis ⏎	Ha5JT&
biscuit	>T-NQV
biscuit .	A?GEVa
biscuit's	KIAaB;
bit	O[HI7N
bite	n@=9B5
bite :	eGDEF=
bitte	]?">0g
bitte beantragen	EaHGL>
bitte bis	W@(12c
bitte zahlen	^C5FJW
bitte überweisen	[<7_G4
bitten	m4+R@1
bitten um	a97XD9
bizum	W=<V?<
black	MB;>9f
blanket	BTV^E8
blatt	RA@=H_
bleiben	>O<UCZ
bleibt	U6N;?W
bles	_97SU8
bles you	a=;?W?
blijft	@KD?Ga
blijven	Ia=;@J
blk	RL<WBD
block	Z@;EUS
blood	+O532m
blowout	ADDGaB
blue badge	>TCWKT
board	IIR1aG
board has	QDNZJ?
board of	JY<DCT
board ⏎	?NaDRH
boat	ZM7NT9
bodily	GbNNOA
bodily injury	IaNNOD
body	ZG7XU?
body corporate	aD?WE9
boete	?^@YC:
boiler	1a6IB[
bon	9788cV
bond	?Ie/EP
bonjour	6W^N%K
bonjour inès	APXUB>
bonne	>>R=VZ
bonu	:,g4QX
bonu ⏎	A>XEI^
book	;D4Jd[
book .	DRGS>X
book :	a@BBDQ
book a	:MBBeC
book and	<a=X>L
book before	7@>>hN
book by	*R2:r1
book for	QHUE6T
book in	F@HITa
book on	_XN9>5
book online	?JIOGa
book show	[@@Y>=
book the	T?HCTU
book with	H>EDO]
book ⏎	MJI9;_
bookworm	=VDIHa
booster	S9=;UY
boot	F9POWS
booth	^DEHU?
born	&?T8Mo
born august	CXB?JX
born may	;EETXX
born on	A>HENg
born ⏎	9BX;Eb
borough	JON]=E
borough council	V@QCLR
borrow	JK2aR?
borrower	Z3=WBL
borrower :	S8C[FJ
both	dGM#=L
bottl	8;YA^P
bottle	@BDHWY
bottom	K]GYI?
bought	:}#6"?
bought .	eC>BG>
bought by	Ad@BBC
boulangerie	8BPXVJ
bounc	bGACIE
bounce	bID:FQ
bounce charg	eEF;IE
box	9LSBUX
box .	OZ;VA?
box and	?XGHSQ
box is	;XB[G=
box office	C?WHZJ
box ⏎	]P<=SL
boxe	7QIBXT
boxing	VAECa>
boy	Q<HaBI
bp	E9F9Kl
bpay	WD?UIC
braai	OCEA_?
brake	GQJ?N[
branch :	BFCAKb
branch by	^GF@LP
branch treasurer	;BTZGQ
branch ⏎	PBL^5J
brand	C>Z@LZ
brandt	Q_=5"R
brandt rawcliffe	YZE16E
brandt ⏎	FaE:6L
bras	=CFDHe
brazo	ICXaJ>
brazo steel	ICXaJ>
break	M_FLN>
breakage	[EUGH?
breakdown	@aW:GA
breakfast	MIFR7[
bremen	E=X6>^
bremen ⏎	R>TBHV
brian	TULSK>
bridge	X1:J6b
bridge street	a=FEIL
bridget	PTRO>H
brief	;PAUFV
brightmoor	VU?UH@
brightmoor energy	VU?UH@
brightwater	GFQaN<
brightwell	ZZ>CNF
bring	R1HCM_
bring a	LEU-MU
bring it	LFWR:N
bring the	bEE5MM
bring this	E;:7dT
bring your	PI:NOV
bristol	?VFFWR
bro	IdMTL9
broadband	P^<RP6
broadband ⏎	RaCAC?
broken	S9aHCI
broker	TV9PQ3
broker ⏎	K[@TB?
brokerage	AIFFEa
bronwen	=GYIG]
bronwyn	>USXFE
bronwyn ⏎	@UKYFF
brother	_20ZFG
brother sister	XFDXH@
brought forward	G@WFFY
brought to	PXDJY=
brown	IQ<<?a
brown bin	SU@ABP
bruto	9:i?@;
brutto	>A[AHY
bs	;[>@Da
bsb	@LWEOY
bst	NNOaOA
buchen	fA;=?I
buchung	@AABIc
bueno	@XXRJ;
build	4WLU/Y
build society	1YR[5P
builder	=RFFB_
building	<_AUI=
buiten	@R@@D]
bukit	<P@]EV
bundle	UKC=BZ
bureau	KOMR;O
burial	bU2Q=7
burn	G?;TYQ
bursar	_ERGC?
bursar's	LIRZH<
bursar's office	LIRZH<
bursary	=AhR?9
bursary of	?GaDLE
bus	bG+*FY
buse	<C=G?h
busines	WH]#QE
busines !	ZKK?NP
busines .	VJA@YE
busines day	AIaJNF
busy	McEDF;
but	oK5+-V
but i	aAD>IR
but not	VGE@K_
but only	=[JHBT
but the	iJ48FG
but you	UR@5BW
but your	J^BWF;
butter	K8@AXY
buy	6UF8n*
buy a	EcHHG@
buy now	V@DGZA
buy the	RYIHS>
buy two	D?EDaB
buyer	JDM:Ja
buying	B_DFU<
bx	FA@VN]
by	f'a-LO
by !	CaGFGB
by %	=>Z[W:
by .	c4W9:H
by :	[LGV:D
by a	D1WQB[
by am	>CCZFa
by and	N?ROSO
by apr	K@BAJb
by april	aOF"JQ
by august	N3aQ@O
by bank	EObEJ@
by candlelight	>HDCEd
by card	*72n:W
by cash	cJJDLB
by cheque	@NWLHV
by close	aHNAB6
by credit	EIFMNb
by dec	d*_7&=
by december	@+h.TV
by direct	?ADk@G
by feb	a>RBW6
by february	J"T7a]
by fri	Z=?==Y
by friday	SFK4?[
by giro	W;FUIT
by instalment	cIDFMD
by itself	7N=bAM
by jan	g@LCN9
by january	Z"R>[U
by july	AJ]>EU
by june	FSW6>P
by law	9WDGGa
by mail	SaGDJ:
by mar	JQE?HY
by march	O=I"Pa
by may	[XC)3G
by midnight	ZDCF[>
by mistake	^I>VLA
by monday	aaAHC6
by noon	<Q:>]T
by nov	C:X=VU
by november	Oa<18O
by october	W@S>CM
by on	<a>[D=
by or	lE5?CD
by our	WB@TAO
by paying	b@IGIB
by phone	l7D8@K
by pm	aI:A>Q
by post	W;BGFa
by sunday	cCDGDC
by telephone	EHaJMC
by th	_6T2QE
by that	OW<=JX
by the	e@HFFE
by then	eg-*E*
by this	aTLCO@
by thursday	ZR@CHM
by to	iFE>D>
by upi	SEF[L?
by you	_[15>H
by your	>HVdAA
by £	NNYOI?
by ⏎	j;LGB8
c	CQCJ4e
c $	_HK>JU
c .	Cb>?=U
c a	E?KDU]
c xx	L?WUGB
c ⏎	?^JF4X
c'est	TY><BN
ca	ESYU:H
ca $	=CaRED
ca ⏎	Pb@BHF
cabin	XA>9YP
cabinet	f?@=HB
cable	GV@XFK
cactu	]?X;G>
cade	K>MNN^
cadeau	:_4QQ:
caduca	5g:9X6
caduca el	5g:9X6
café	CQEEb:
caisse	O6Z5SQ
caisse d'allocation	O>V@DT
cake	RLT<CR
cake .	^HDCS>
cake ⏎	HNXE:T
calculat	>GVBN]
calculation	?FZBNY
calder	:PDQTZ
calder joinery	@HUFIY
calendar	YNG;;U
call	DS7"^c
call .	LNY-DQ
call for	RM@HBY
call me	:a@CZ=
call off	9aQ?A=
call on	TD6FDa
call or	]VJMK@
call out	lA?@<8
call the	N5?QFc
call to	UINI<S
call us	BN=?;d
calle	AQ0SSW
calle olmo	8P>RD]
calloway	Ng9>DD
calloway county	Ea>CHQ
callum	IL-X8_
callum ⏎	UW;CES
came	OJf[""
came back	Y>[??<
came from	JDa?ID
came in	I60i>@
came out	YOUBD?
came to	bGK8@J
came up	:SbDEC
camera	V=>=D^
camille	=WFEJa
camp	_70KQJ
camp ⏎	^?BORA
can	L[4>KP
can ask	^UAHG>
can be	7VS<RL
can change	=@FZH[
can claim	CBHMHb
can come	P>XHHS
can get	>UFZFS
can go	JTaCU6
can have	J8TGUU
can hold	^<?FW?
can keep	[U@JHB
can leave	SaFIH@
can only	MQ>>OT
can pay	Z@FBBW
can see	M[A@EQ
can spend	@NGGD_
can still	NVG:TM
can stop	LG?^T5
can switch	YYH>D@
can take	J@P>Ca
can u	cEEDIB
can vote	PEDZ@P
can you	ROG65[
can't	C~4":B
can't be	Do>.2=
can't carry	UaGJE<
can't come	O@DFF_
can't do	?]EFFT
can't make	O7UEBZ
can't take	;CFMVa
canada	IJa9CS
canadian	EBIJHa
canal	?S>VSL
cancel	TG8QBZ
cancel .	O7BUFc
cancel any	b;CX?A
cancel in	<eHGAC
cancell	,9Xx%A
cancell .	K@AcJ<
cancell and	[:9ZGL
cancell on	E=ZXJF
cancell your	@A@aHN
cancell ⏎	3>YgFI
candlelight	>HDCEd
cannot	JaA0VH
cannot be	:aBAPS
cantine	UF>UGA
cape	ODNRZ>
capital	Y<0UCT
capital credit	LI=SJW
captain	PR@Z@F
captain's	^AAV>B
car	SL8LXI
car loan	[FAVG?
card	Ia?WH<
card !	N>AWEZ
card $	=ZC?D^
card :	ZWCKG?
card and	MIV:?Y
card at	I[CVB>
card by	9+k/aI
card card	H>LJNa
card ending	QYBY,8
card holder	VTBGV>
card in	:UATCU
card is	QNWH<K
card no	TZOM?=
card number	[]B<W6
card on	VUTQ(:
card or	TT@EVC
card payment	DKAaJH
card statement	QM>YL:
card that	?[LEIV
card was	QRYGD>
card when	?THZKR
card will	]D1L@]
card with	D@HIYX
card won't	GaJJL>
card you	5Om5;B
card ⏎	Im";.G
care	IH@^NI
care .	GYKZL@
care of	a?1WB6
care plan	=YFYAM
care ⏎	MVA[I8
carer	ROZ8AD
carer's	AHbEJD
caretaker	^B>?JQ
cargará	Z<?SED
cargará en	Z<?SED
cargo	cA>;GJ
carmen	I^<=<R
carnet	<a@>@N
carol	1BN5:n
carol by	>HDCEd
carpark	=QHXFS
carpet	8;ZCaG
carri	>Y%O.a
carri forward	?KF]NT
carri on	LN649d
carri over	;O?FFa
carrowbeg	@M=?R^
carry	GY&HMW
carry on	Ia9:FL
cars	KAEE>d
carte	+p;AB<
case	3SEJaQ
case is	MODUX@
case no	>DKINd
case of	=SWHVK
cash	M4AnIE
cash in	TV=UA:
cash on	;FBaCZ
cash or	a75AZ@
cash receiv	DHFaCQ
cash rm	FIKlL5
cash sale	BJCaGE
cash to	^AS;DA
cash withdrawal	<XEFK^
cash ⏎	9AEhIN
cashier	9EGsJ8
cashier :	<FHfJE
cashier ⏎	GLMcNA
castellano ⏎	?KYCIV
castle	:[587d
casualty	AcIGN>
casualty company	DbKIOB
cat	aN4G3U
catalogue	VBAWT@
cataract	R@FHJ[
category	HfFBBB
category ⏎	LaNMN@
cats	>_GUE?
ce	FKT2SV
ce délai	WP@>EP
ce jour	CcFEF>
ceas	@cEGF@
cease	9m=DE5
cease to	9m=DE5
cedar	WOP7DN
cee	GFJaKD
cellar	IO=B[K
cemetery	aPEGF>
censu	aCFFLD
censu date	aCFFLD
cent	>NRaCI
central	MP;=Da
centre	7_?EHW
centre .	@[IIKT
centre ⏎	DcNTG:
centro	HXA?ET
century	@ZHGSJ
certifi	RL:<?a
certificat	2a65FU
certificate	"o-@4d
certificate .	E7EXIe
certificate holder	E[JXK>
certificate is	;bR9>J
certificate no	9e@9FK
certificate number	L@DXGZ
certificate of	,U1.6g
certificate will	CPLaM?
certificate ⏎	1a5O-V
certification	]@CDMV
certify	5.O7Bs
certify that	6/P7Cq
cessera	CaGDH>
cette	Xa5Q;*
cette date	BcHDH<
cette somme	a<=OB:
chair	c?8;7S
chairman	]G?S@D
chambre	E>WUBR
chance	NUBOX9
chang	P7MF"f
chang .	UZW5B:
chang our	<F>AAf
chang to	CH9>?i
chang your	UQWEJ@
chang ⏎	6OIYBY
change	89<^/j
change .	R@PE@Y
change :	KNNbOB
change due	=DCCCa
change from	BGGEBb
change given	@^BCT<
change rm	JLMfM<
change the	GY=UCQ
change your	JJ=PH[
change ⏎	OEDaFG
chapel	GB@WEX
chara	V^PAE4
chara ⏎	V^PAE4
charg	h5Da%<
charg $	[KMC@H
charg .	QI=aBI
charg :	N?:^GC
charg a	aUD?DD
charg on	aS8KGM
charg rs	SGW@HK
charg to	TB1a?C
charg you	F>eCG<
charg £	AI]>GT
charg ⏎	F7?WGa
charge	oJ"S*F
charge $	nL7E?3
charge :	^?:VJ9
charge for	UE?9Fa
charge is	b=9QFJ
charge notice	a=GJKO
charge of	eT>BF>
charge you	DdGIM<
charge your	[K@UIB
charge £	R<LaB7
charge €	b>;UG=
charge ⏎	M9RM?V
chargeable	MXGXG=
charity	8JEM<e
chart	A@KEMb
chassi	FfLBN>
chassi no	GdMCN?
chat	XS>9Z@
che	UUC=GM
check	T7aD0Y
check .	UR>TQ;
check at	]F?MPK
check by	iE><F>
check for	DAcPB<
check in	Z34RIU
check no	K?ZEJR
check on	aKP=?8
check or	hFHFF7
check out	P8PW<R
check payable	cLDCNF
check this	BFONNa
check to	gT9AC6
check up	B9<BZa
check will	6Ak=M<
check your	7WT:@U
check ⏎	:83U>k
cheer	@HI_QH
cheese	;?CNaL
chemical	aZCFG=
chemistry	L<UQGR
chequ	iHN49A
chequ to	aGUCB:
cheque	e,m<""
cheque .	WN<AFV
cheque by	[ASAD>
cheque for	B>fMD9
cher	aM4M7=
cher monsieur	XZD?E;
cher parent	Y:;U@K
chera	ILMbN?
chest	aIGGNF
chez	?H?:]S
chf	XOP=BF
chf ⏎	a7R>DJ
chief	W>IGL^
child	d.P)/X
child :	A@HHGd
child's	HHYR@O
childcare account	C_?PIK
children	7L;6?i
chimney	DT?=aA
chiropody	cFEDFC
chocolate	;?EGId
choir	ZG@NBL
choose	)hB7SM
choose a	<[BGTP
chose	_=Y;?:
chosen	M@?5Ih
christma	M2ZLRH
christma do	JEaCC?
chs	aEDIMB
chua	XE@[J9
chur	>SBEIa
church	cF;?>G
chèque	T3EWU1
chèque ou	fID;JE
chère	;cCS@9
chère madame	@YHZG@
ci	EJ@@Ba
ciao	MWBV@;
cif	?LLCOb
cineplay	=S@UHU
circle	T>BBAa
circulation	>TCSGP
cita	ER=SAV
citizen	GDEEFc
citizen ⏎	EBHHJc
citizenship	BID@La
city	QS=VDK
civic	MJE?I^
civil	:ILJJc
ck	BHIaH@
ck ⏎	BHHaH@
claim	#H~5E:
claim .	F[]5<G
claim :	>>^EHX
claim bonu	V9DEJa
claim for	;Hk8CD
claim number	;NTVKO
claim receiv	?Aa<EU
claim was	KH_EM@
claim ⏎	KEgM>+
claimant	H6cC;N
claimant £	cMBJM@
clarion	FCEHaC
clas	<mK0:M
clas .	@R[FLG
clas :	4[MQDT
clas is	VLILZ=
class begin	DBTWV@
clause	S^O@G7
clean	K8YTEP
clean .	<>[PHT
clean and	SbHB@?
clean ⏎	MCSXH>
cleaner	VB@ZG?
clear	m=+YF<
clear by	k?M6A8
clear fund	l;=ED<
clear on	DJHaKA
clear the	OK1P9[
clear this	cLICJC
clear £	NE?A^@
clearance	:aKaT8
clerk	P>VDAU
client	VD8+Ma
client :	^W;BED
client account	cG?LLE
clinic	D@%T/h
clinic ⏎	QS6Q@M
clock	_@T8L:
clos	/6;dOh
clos .	9@-u<<
clos :	CAGKKa
clos and	SSWGK@
clos balance	H:3J?h
clos down	=FKJcD
clos feb	BR>TX=
clos for	?T7REa
clos from	@BEE@e
clos on	ARX'NZ
clos ⏎	KD5aOJ
close	]XH"JD
close of	aPI<?<
close on	CaS?Q=
cloth	V<8S8X
cloth .	UAAF>Z
club	bH3PF?
club account	ZZ>FBA
club de	GK:a;;
club ⏎	nH)M>;
clémence	ZGGVB?
clínica	a9<P>P
clínica dental	]@>PA>
cm	CA8EOa
cn	?JC]HP
co .	QRS_S)
co op	F<[SKE
co ⏎	XO@7Ga
coach	W>DWHK
coast ⏎	_EKBU@
coat	PQOJW;
cobbler's	?XHYEI
cobra	TJ@AHW
coche	RPC@X@
code	AC@?pI
code amount	XKI]O@
code at	DEFJFa
code chang	b?JHD@
code on	V@EHYO
codice	B]WAI=
codice fiscale	B]WAI=
coffee	=@OUVT
cognome	@RXBLN
coin	TBBTX;
col	]UDIF<
cold	M>;Q^O
coli	M@DCYS
colin	NDJU>T
collect	Y1Ga(L
collect from	RPVU>=
collect it	8CUZFX
collect on	e;7JEJ
collect the	EG:]TL
collect this	ZH>6HY
collect £	TQ9aA8
collection	cKJM&B
collection agency	bKFKNB
collection ⏎	RO@BDX
collector	hGL@H9
collector ⏎	aKFINC
college	QHbDM2
college ⏎	NM_K:7
colorado	<VKAL]
colour	=XEQUH
com	RL@UFR
come	OBEc8P
come .	DU[O>I
come again	DJKmM0
come and	?Z1OLT
come back	DZRIT?
come by	V9Q6?[
come home	K=SV<S
come in	NC]H1O
come into	?[CIMR
come off	aJ2Y5,
come on	>GIT3d
come out	a7AaE:
come through	=@S[IO
come to	VW9"LU
come with	ILR<SV
coming	X@G8LY
coming back	<XaAGM
comme	SP>ACV
commenc	KaNAU>
commencement	LbGSJ9
comment	K6CCBh
commission	0If6FW
commission %	>IaFBE
commission ⏎	?QDFJ^
committee	T=A1/d
committee ⏎	X;VG>L
common	Ga=@BL
community	QKSK,R
community college	[>S=DO
como	SV>;@V
compact	CaGIE?
company	GPON=W
company will	@DaILE
company ⏎	ER3G@b
compensation	CBa9AT
competition	@@ZFG^
complet	2a2OPQ
complet by	@_FMKI
complete	6IAaC_
complete .	<<BXJ^
complete ⏎	9IDhE?
completion	LLVC>R
composition	]>GDJU
comprehensive	XXHCF=
compte	I3Na*V
compte se	RA;ZD?
compulsory	?YILKT
computer	KW?XDD
computer generat	?UH]L?
comunidad	QO9RAP
comunidad de	QO9RAP
con	X^"T+>
con el	KV=TBF
con la	R@HDJa
concern	8C^TLO
concert	Q=H50e
conclud	=gDGF9
conclud on	CaFKKB
condition	ET5FAb
condition :	FaKKLB
condominium	bD@EGM
conference	>CQVHV
conferr	DAJLKa
confirm	"7Pq#a
confirm .	<DTYFQ
confirm that	.?KcBZ
confirm your	9IYSJX
confirm ⏎	AC]VF?
confirmamo	=??]IY
confirmamo que	=??]IY
confirmation	.=.O9v
confirmation of	BAHHNd
confirmation ⏎	><9SCf
congratulation	6/^RLZ
congratulation !	7CaRUL
connor	CCIDFa
conservancy	SH@WI>
conservancy charg	SH@WI>
conservatory	a?@AY>
consideration	:@CBBi
consideration ⏎	CCJIDa
consommation	fD?=G?
constaté	XADXB?
constaté le	XADXB?
consular	SSCU@G
consular section	Z79YCN
consult	LVYFK=
consultation	C?VODV
consultation ⏎	>GVOIT
consumer	aNN7GB
consumer no	^DD?LP
consumption	V<CQKN
contact	?TET?Y
content	L]GP@E
continu	HS9UNP
continu on	M]O[P<
continue	5e<=Y?
continuou	QAJJMa
contract	RdD73N
contract ⏎	QZR=BF
contractor	b<N@FJ
contrat	L_4L<J
contrato	5d?8DS
contrato de	=^C@IQ
contravention	a>DBDJ
contribute	];ABGS
contribution	dCK>-K
contribution $	S@G>Ea
control	DeBCOD
convenience	aKMJO@
convert	;]?TEQ
conviction	P>HYKT
cook	QKF@C[
coolabah	ZC=:FV
cooperative	WJ?RMI
cooperative ⏎	VJ?RML
copay	IL@CGZ
copi	Q3X=NQ
copper	IR>VAN
copperline	QJG@La
copy	(?BRIo
copy .	;HBWE_
copy of	:FZDGa
copy to	DAIBKd
cork	UC?A_@
corkscrew	>SFGWQ
corn exchange	AA@AY[
corner	PLQ?IR
corner sofa	SDU=PK
corporate	^I?VE>
corporation	W;UQKH
correct	>R@HP]
correspondence	aGIJNC
corsa	=Z?VEM
cost	hR9/AH
cost $	bM7H;F
cost %	CbLNMA
cost .	MU8=QW
cost :	MAF@H^
cost of	T:^7>D
cost you	R_?;R:
cost £	h;2RN:
cost €	>bMEIG
costa	RM=NRP
costume	d<?>:N
cot	<@X@Da
cotisation	_.LV50
cottag	]EREU:
cottage	[JCPU7
cottage ⏎	T@FOTO
cough	aI<>=Q
cough up	h>?BC?
could	h>"2_F
could be	[RAIQ=
could get	QQCC@X
could have	H?GEaG
could not	6E<WaR
could you	sF*-7A
couldn't	f?@@I>
couleur	M?NLN]
council	M[*K"a
council of	V[E@IG
council tax	I6BaAU
council ⏎	LaEK1N
council's	ZZBHE=
count	YG&?Fa
count the	bBDGI@
count ⏎	G@LZLZ
counter	_>Fa6A
counterbalance	CZJFY>
country	EY31PW
county	JHBW%_
county .	?cFHMD
county council	URJ;FO
county court	WC9SGQ
county emergency	@OWHIU
county government	ESGZL@
county of	L?@RK]
county treasurer	NFWTH=
county ⏎	RHO;BY
coupon	:,/4w)
coupée	?BADDc
coupée le	DCCEHa
cour	JDZCW=
courier	9A>^YO
courrier	UC]AE=
cours	LN=BaO
course	QS8FHS
course .	SO@ACX
course of	AAGIGb
course on	XWNFN=
court	^2C_"L
court .	aLN@DL
court at	X7@19a
court on	><GBJg
courtesy	AY@_C<
courthouse	FEEHLb
cover	Q],^4?
cover .	Xa=WE5
cover by	FH<aJJ
cover for	^W@A@7
cover is	_EAVH<
cover it	TF;^F<
cover on	?YUQI@
cover the	KHG@L_
cover this	CPDaLG
cover ⏎	]L[2P.
coverag	GeNMO<
coverage	?qD4>8
coverage is	AcKKH=
covid	E=HFFb
coût	TFCC@X
cp	aH>@LX
cr	C>VaCF
crack	U=U@LR
cream	_CA@?S
creat	GDMKOa
credit	"Hpa8A
credit $	L=Q6IX
credit .	4PBWUT
credit :	6^RCDL
credit balance	5GScLE
credit by	SA]@F>
credit card	[1JCXM
credit is	KU>WFJ
credit limit	iMA;N<
credit note	0_5e:6
credit notice	=IcCMC
credit of	/eGVAJ
credit on	39bPIP
credit so	AIf>LA
credit to	2*oU;1
credit union	T>7JO^
credit ⏎	5PM_7N
crew	[W79?O
criminal	LDNLNa
criminal record	N>OMOb
cros	KX/I:X
cross	GN3bR;
cross with	NC@_E@
crown	SF.ERY
crown court	@?EKGe
cruis	NIB>_J
cruise	XA=8aC
crèche	Q>>V?R
crèche les	M??Y@T
crédit	@PC@VT
cs	@ED]]@
ct	MG?RGW
cu	Z]FEE<
cuenta	Y,]Q;+
cuenta el	T<CWIG
cuisine	F?GG_B
cum	>YFWIJ
cuota	H64a;S
current	LhJF+B
current .	QOKZJ?
current account	,Ia5B_
current charg	ZI@PME
current licence	N]KGJ@
current read	_KMJO@
current year	[@UIKH
currently	;WXEEV
custom	EB9PTa
custom ⏎	FEC8Gb
customer	@ECC^_
customer :	>@TLE_
customer care	>BYE]B
customer id	MZI?LO
customer no	aHK?OJ
customer reference	8>W?Ma
customer your	D^@UC<
customer ⏎	2R4SVZ
cut off	X5^3<R
cy	M?LOL[
cy ⏎	M?LOL[
cycle	dNN3:7
cycle :	aAFDKD
cylinder	Q@MMDU
d	3Z/P8b
d .	EY;WLI
d o	A<IFLh
d ⏎	FQ8T<Z
d'activité	=F^CGX
d'allocation	O>V@DT
d'armor	PQC?CV
d'armor ⏎	PQC?CV
d'habitation	dEBBGC
d'habitation sur	aGFDHE
d'ici	YT>6;L
d'un	SVCVF6
d'une	E;?@_O
d'échéance	aRA9F=
da	Va<<L?
da sie	SYGFH>
daarna	RfL49/
dacosta	D=JKKb
dad	RWL89R
dadurch	Q>S?LU
dafür	_@PAH=
dag	?^?BBQ
dagteken	X=OQ@=
dagteken :	XD=UFC
dahin	ZQ=AHN
daily	fUC@8?
daily charge	dKD@JB
dak	@DSF[@
dal	ES9^?G
dale	U9Y7UM
damage	>[a@CJ
damit	:CCg:O
damit ist	@AAbJB
dan	Ka2:%[
dana	>TDZJM
danach	af6.D"
danach verlängert	AaGGGB
daniel	WRQ>O=
daniel t	V;U@GS
dank	?:6e<P
dann	T^-5U;
dans	R@CCZM
dans la	TFDEZ?
dark	?SGRGZ
dart	]FU?GB
das	N?cL"E
das geld	X9VPF6
das guthaben	5Bj>G@
das nutzungsrecht	CUAaM=
das verwarnungsgeld	IE?_KB
dass	WRHM:G
dat	VS2L8T
data	GTa&8T
date	PY<P)[
date .	3Z7a8O
date :	@GOT=^
date amount	a<Y4E?
date and	YKH9CV
date dec	KF?^F@
date december	]TS;E9
date description	MC>>La
date feb	ZD@VJF
date for	lB64;K
date is	P=??Gd
date issu	9[?=HS
date jan	]:QLDH
date january	HTXV?>
date jun	bTKCN<
date limite	dA==E=
date march	YVJGM@
date of	=U;B9b
date rs	bHDAMC
date to	dDGCJ>
date transaction	JID>Na
date you	R]KKM@
date ⏎	]SLM1;
dated	5>Am/V
dated :	EGJKNa
dated december	:@LZJ[
dated january	9?5kCJ
daten	=CZFKX
datum	ORJC9S
datum :	N5TPBS
daughter funeral	cHBLMC
dawn	K:EGFd
day	S[/"ZX
day .	ITY/4V
day :	DIW>YK
day after	aS>7=K
day and	QS>;OV
day april	@]GKAP
day for	]D4NSK
day is	PZ4:GS
day new	>GEBEc
day of	5NP0Pd
day spa	C[KKT?
day to	YXAET7
day you	>[O@?S
day your	SZJKK@
day ⏎	Y287R[
days	_]B=CC
days .	HD"Y[X
days after	WF?FFW
days ahead	^VB=I<
days and	LS[?AI
days before	AO@d>6
days for	FCGKEa
days from	TQ;=TP
days i	RAARX@
days left	6p>=?6
days of	SLT0OM
days so	f==AEK
days that	VYPCH=
days to	>GQDYT
days x	OJD[I>
days £	ZJTCI@
days ⏎	MXM2NN
dazu	B>DFV]
db	@NFTZB
dd	NZPC?O
de $	eDEAE=
de .	MaKRK"
de :	G<>UCa
de alquiler	QWETK?
de bic	>HIFNd
de contravention	aFGDED
de diciembre	K)[W0L
de décembre	aATQE4
de enero	V+V=SM
de febrero	KPK:aF
de fin	RRUAF?
de garantie	Aaa9>:
de h	:;>=Rf
de junio	XZ=<EE
de kies	R@?aC>
de l'année	PE>?YQ
de la	QQKF%U
de linde	VO:;CX
de loyer	>GDcIA
de m	KBC_G>
de ma	Y@IDLW
de marzo	RTGM5I
de mayo	TU?;FQ
de naissance	BfGFI=
de nous	X^B<F:
de noviembre	_=8=@Y
de pago	YCB>GV
de paiement	ZGXFK<
de propietario	S=:SBU
de que	RX:QC=
de saint	QG;K=V
de su	QSY<H?
de séjour	FbHGG=
de votre	MSSGS=
de wit	:VS=DU
de y	W7>QY@
de €	S"NfV"
de ⏎	K=TNIT
dead	QZ=L@L
deadline	>35dZ@
deadline .	=DC]FV
deal	,C>)qI
dealer	@_EEX@
dear	GZWCL=
dear anneli	aSCDJ?
dear brother	]DFTI?
dear callum	TF;YGS
dear customer	>a%ZOM
dear declan	[Q?AFK
dear dr	;Wa@GG
dear famili	@?ELEc
dear friend	X>9T_B
dear homeowner	CRFL^<
dear margaret	dKH8E8
dear mdm	TFQ=BX
dear member	QUCW?G
dear miss	2IZUGW
dear mr	XbK83B
dear mrs	9]_Y::
dear ms	EZOK,O
dear neighbour	U5<A_S
dear oluwaseun	VG>EVP
dear owner	MNE]H@
dear parent	Z:UU8@
dear reader	<Q?VSQ
dear resident	L:QFXV
death benefit	C@XKJa
deb	T>G_J=
debe	aS@DFC
debit	l""l2G
debit .	3CAaXR
debit :	RI?UKM
debit card	D[?>AX
debit credit	=IB]NQ
debit date	_FDMM?
debit for	fF:8IO
debit from	C?:iK;
debit on	KC:hC;
debit order	oB:7E6
debit ⏎	aFT;AH
debt	v;,L7,
debt recovery	aGFGIE
debt to	]UICK?
dec	W"JXIP
dec $	_>JR<1
dec .	O-WT0U
dec :	>;>bAX
dec ?	iA>:>=
dec and	E;8bY5
dec is	]A<XB6
dec or	XE<BCX
dec to	R@;Z>O
dec £	ZH>UG?
deccan	IT;NEV
deccan bank	LS>QHR
december	W"cEHI
december !	M?KASY
december $	K@OT@S
december .	X"i?IB
december :	S7TB@V
december ;	^>Q<DD
december ?	eDH?B?
december and	a5A?KY
december at	9BSDO]
december between	?DXJHU
december december	=GVAAa
december for	WCM?W:
december has	IE@[NR
december if	N>DJJ^
december is	?BK[EU
december op	TXVAB9
december or	?6a<C]
december so	j:DL84
december through	UBBG?^
december to	@Tc+IE
december £	JN.T:^
decid	4W;URS
decid to	AYHZI?
decision	97]T?a
declan	bP;-;L
declar	UWUDG9
declaration	@iEEID
declaration ⏎	ChKKL:
declin	aT@IJ<
deduct	L@KM@]
deduct ⏎	FEAFMb
deductible	>gW9DF
deductible $	;dV?GJ
deduction	M/iU2+
deduction of	<EdGJI
deduction ⏎	Q8b:B<
deed	F<;ZGa
deed ⏎	DBHILa
default	iG=6D?
defaulter	d@ACK@
defendant	Y9DTBN
defendant :	Q@>SHW
degree	GAGHJc
dei	O<BUHV
dein	O:RYE>
deine	:WXEFP
deinen	U@AAG[
del %	aHBFEF
del .	F8T=Ba
del al	N<d8@6
del de	C&^?YT
del valle	VC<VGA
del ⏎	XBWAE=
delaware	KBNMOb
delay	8BgPE;
delet	=cEUC?
delinquent	m@68==
delinquent after	dE>BB>
deliver	?:Ga]G
deliver on	P=7W@Z
deliver to	=9RTTQ
deliveri	@ERJ_B
delivery	KE?I_Q
delivery .	BDD@Ea
delivery is	DXaAG9
delivery on	AAGGc=
delivery ⏎	YG@?DY
della	OOV6DP
delorme	]VF?H>
dem	RIPH%Q
dem .	@cNNB9
dem konto	a;W=A7
demand	^;-YIE
demand ⏎	dDACH>
demande	;a=;TJ
demeure	cBGAGD
den	WRDE"R
den .	>YYDHH
den antrag	@fCDG9
den betrag	^WF7A4
denise	MR:S?T
denn	>^CDHS
dental	OA:b+M
dental plan	:UDVGS
denuncia	aDCCGD
dep	<=BUF^
depart	=IB]YC
department	=XX5CT
department of	GY[6:J
department ⏎	DZ@QQI
departure	8=DDHg
deposit	V5y879
deposit $	WNY:BD
deposit advice	;YSGHL
deposit are	>FDD[Z
deposit at	UFaFG9
deposit by	IH_GI@
deposit date	=XaIM<
deposit held	?CYCJV
deposit is	DNT@FX
deposit of	[IR=NC
deposit on	<=Y^C<
deposit paid	O<VL@V
deposit receiv	lC>7B<
deposit to	QE^DG<
deposit £	pFL-7,
deposit ⏎	@JTMGW
depot	?E>HQa
dept	W3TDUP
der	a2VG"Q
der .	]BM=IE
der betrag	f1FKA9
der jahresbeitrag	gB:?C<
der rechnungsbetrag	?GAaIM
der vertrag	@e@DH<
dermot ⏎	KGQUV?
dernier	@:@9Y^
derrama	N>=UCV
des	IIAB=d
des deux	M?PTCS
des eaux	Q>:MCZ
des impôt	bGCDJD
des rois	IA?;WX
des tilleul	CVH@H[
desc	QLL]M;
description	GOC?Eg
description amount	CZ@@La
descuento	CCB@_F
desert willow	?PIXLP
deshalb	MYV?G:
deshkar	MIZQ3F
deshkar ⏎	<XTBFT
deshpande	NJXTL?
deshpande ⏎	OKXPM@
desk	U^FB;?
desk .	NV]@C6
desk by	IU>HSX
desk ⏎	MEa@QI
despué	^Q<AAO
detail .	OTXUM>
detail are	^V<VI0
detail by	VVQHF<
detail ⏎	ADAPKb
deutsche	G=UBEa
deux	MOD^9A
development	Q;QOFY
devi	V>DZEC
devic	Ma=LP5
devolución	M;Y4;T
devolver	CHa?KC
deze	64<OX]
deze brief	?>EVGY
dezember	UF^"A?
dezember .	PAc8</
dezember ⏎	;[ZCEB
di	TGGQ4Q
di €	a@BUJ;
diagnosi	ECLGNc
diagnosi :	FEMHNa
dial	9XT>NK
dial to	>MYA<S
diciembre	K)[W0L
diciembre .	aB;@HU
diciembre de	3>[aEG
did not	a@?NLI
didn't	Z7U6<S
die	@JSZ=K
die lieferung	B?@GbA
die mahnung	;EBeJ?
die rechnung	A??fI<
die wohnung	>W_>G=
die überweisung	?BcDGC
dienstag	OJ:?YR
dienstag .	Q;=BYU
diesel	^G?TF?
diesem	XAB=RY
dieser	>RSHZA
diesmal	a<Q<>9
difference	X9a8AD
different	TT=CGV
digital	GDH>YY
dinner	=ZJLLP
dinner money	F?XUJO
dinosaur	FO<<@b
diploma	B<SFIa
dir	I<a?FA
direct	8"Nn?Y
direct debit	H",uFL
direct deposit	4?l<F>
direct ⏎	>CTEH_
directly	=@WZFJ
director	S8J=Cd
disability	>DWIMa
disabl	>_WDF8
disabl park	EWZGI<
disagree	P<PAC]
disappear	;D<:]a
disappear on	C?EF[Y
disc	DX8c:;
disc ⏎	CaHZJ:
discharg	W::VEU
discharge	V/V3=]
discharge summary	DCICJb
disclosure	;LYHMY
disconnection	m@@:E9
discount	Q^AJN?
discount $	^_HCN;
discount ⏎	TaKVM2
dishwasher	BSEO_<
dismiss	AFDbL?
display	?]BTDM
disposal	aHICFG
disregard	372pDD
disregard the	2B?mK9
distribute	?GaIMH
distribution	M@T>LX
district	Q9K?0f
district council	DQ?P@a
district ⏎	Z<L>CR
dit	T5]-7P
dit bedrag	VBY:D?
dit jaar	=AaBDV
diversion	@GFEGa
dividend	+5n7>K
dividend ⏎	@D_DEF
dl	9dFHHK
do	FL?U?[
do .	S8B[AP
do :	aDBBJG
do anyth	>2Y^BS
do it	[X67PC
do not	*6EkTX
do noth	1eML<M
do so	aTJ7:@
do that	@_XJI:
do the	F^==;W
do this	@UJBKX
dob	8R3>;a
dob ⏎	BN9FA_
dock	TI<RBW
doctor	<]?K8W
doctor's	?XDGKW
document	:Q>O8a
documento	:VA<F[
doe ⏎	JVD@JV
doen	2GHe?N
doen .	:;TaFN
does	MU[@>F
does not	3VcMBK
doesn't	a5BS4^
doesn't suit	CBHHHb
dog	)V5aTG
dogs	IO=TZJ
doing	=OAWLX
doit	VLDBX?
dollar	>X;MaA
domain	FcJCG@
domestic	[aDCI6
don	YDIJY?
don't	I]IP"O
don't have	6L^OON
don't hear	EeDFGE
don't let	;SY?FO
don't make	aAB@FQ
don't need	H3[a@O
don't pay	?T>[QK
don't want	JJGE?_
donation	=B?O@c
donc	;NMa@;
done	WLFU,J
done !	H<_P?D
done .	LO;V=S
done ⏎	dB@:DT
donkey	?FECV[
door	A7>F_b
door .	NI0Va=
door on	C@XCKa
door ⏎	BR:RRS
doreen	aBY?J=
dos	a8;9YL
dose	E7=8Ae
dossier	a5>U>P
dot	a@VCF=
double	?1EKeJ
down	dE"MNJ
down .	TOBTR9
down and	YWGFF@
down for	aL=P8I
down on	]?E?IU
download	?^>FRK
dozen	0H8PeE
dozen for	C<EB_R
dozen ⏎	@MHZTC
dr	T:J@"f
dr .	]AK3.W
dr f	IFaOL@
draft	S8MX>J
drain	ZB<EB[
draw	DBe/a(
draw is	YSPFB@
draw of	<EYH[G
draw ⏎	R>]BT?
drawn	a9N2Z4
drei	?JDGYQ
dres	V>BV;P
drie	@Q>YW>
drill	?aFDV:
drink	HGOJa;
driv	@sHD:(
driv licence	=mECE0
driv without	DaJIHF
drive	HSC=PU
driver	KUZ97K
driver will	<A^<EU
driver's	JbE@BI
drop	NIKX%U
drop in	SS@@CT
drop off	DO?a:T
dropp	[3HY:H
drum	V>_B>?
dry	NPLK@T
dry fork	SGX@HA
dt	aB@ADG
du au	WO7DY7
du décembre	>@[[D=
du er	B<V>VV
du janvier	;20bYL
du novembre	N@TXB<
du rhône	@EX?JX
du val	=DMWAX
du ⏎	KSRP=<
dublin	?CVHJ]
duches	cECBCB
due	G"<Y"~
due $	x=0AD3
due .	XK'V:N
due :	MPSE>S
due amount	ZKY>NB
due and	aDBRG8
due around	ICP>E[
due at	UA>X?K
due back	<;?5?i
due by	R:GY>K
due date	n"'h7"
due dec	MIA]C>
due december	I8D]DL
due dt	dFA?F=
due feb	<;:C<g
due february	A>3[;Y
due for	2LTINT
due from	=H[?HZ
due in	@7Z"0e
due jan	P3'g9B
due january	ZA1[9E
due march	M59J:b
due may	Y:AQER
due nov	KE=XEO
due on	Z-XM6K
due to	)Dn"2X
due upon	fMJBO>
due usd	B^KVO@
due £	OF_0DK
due ⏎	J#"a+a
dues	a+*d5:
dues ⏎	NFG]I=
dunmore	ILUW@I
duration	DbJHHA
durban	QXBWG=
durban ⏎	RUCWG?
during	^LP@DI
dust	:V=W>V
duty	YT@F:L
dwell	7kEFK>
dès	HA<X=U
décembre	U%cGR9
décembre .	D6aS5P
décembre ⏎	QIYMA:
défaut	aDICIE
délai	YT=;DL
délivré	EdHGG>
délivré le	EdHGG>
démarche	P<[=AV
démarche à	P<[=AV
déposer	XZEEI<
dépôt	@@d<DA
día	Qa.H7L
día de	LQ;TDP
días	BZ[2:L
dû	N?OZ@:
dû :	>I>dIE
dürfen	FaQCF:
e	AHAU@Z
e .	c12]F@
e book	@ZaDE<
e mail	+WS_=K
e oe	CBFAb?
e ticket	<:>QCa
e transfer	NA<cA8
e v	ZRS>@5
e ⏎	TPN?BT
ea	=aDRFL
ea ⏎	MYO[O?
each	h6V;I:
each .	c0S.R8
each month	SMDW;L
each party	DEIMMc
each year	II9[HU
earlier	Ma:=BU
earliest	DV>=?[
early	/CXGaM
early .	@@[GDZ
early bird	B>8>h6
earn	3Z]A@N
earning	+4nB<O
earning $	@GTFJ]
earning statement	<FeGJ;
east	OG4^HP
easter	<Q5RM]
easy	UU?YE?
eat	9V=G8c
eat after	GBLHLa
eaux	N<8UBX
eaux du	SC;XEM
ec	?AFaFY
economy	X@CJDX
education	1XR>VO
education ⏎	C@HJV_
edwin	?EIWKZ
ee	3A>S;h
ee ae	NNOaOD
ee ee	EDJbJJ
eee	8@@]A]
eee ee	HKMcME
een	9f?)SM
een nieuw	@bGDG?
eens	[?C;FX
eerste	2Nf7;M
ees	H?MJLa
effect	;eWC?B
effect .	OaVQJ:
effect from	<KYDKX
effect on	CaDHJA
effective	GbLG;H
effectué	@Ad?E=
eft	U:aDB3
eftpo	DFBaDC
eg	FLaC>J
eg ⏎	IM^7?G
eggs	c>;=?U
ei	GASHNa
eigentümerversammlung	a>=CDW
eight	LWZJP2
eight .	>S_HG?
eight week	D_DGU?
eighty	CHLENa
ein	Z_<MB3
ein .	^:A?FV
ein guthaben	@GaFLJ
eine	M]GML9
eine monat	dC=AGD
einen	2TP6]O
einfach	A[:XFL
eingegangen	OF7cE3
eingegangen .	>CEbKC
eingegangen sein	^Q@DL@
eingeht	aHCHL@
eingeht .	aHCHL@
eingetroffen	:S?FZO
eingezogen	Y?4]C=
eingezogen .	SA9_E?
einkommensteuer	U<[<C;
einlösbar	=c9=N?
einspruch	[CREH?
einspruch ist	_I@LMJ
either	FS2>Bb
either party	?LKTK]
either side	E>HCJe
el	PQHN@M
el .	Ja3N>E
el ascensor	aFDEJC
el contrato	@eD>G<
el de	HXQK:I
el día	Y;@KGV
el importe	^?@TIC
el recibo	Z/0a?6
el y	7N_;BR
el ⏎	LXOS;3
election	47=B=p
election ⏎	CEIMFb
electoral	A?DBHd
electoral registration	GCMMLa
electric	IERR>Q
electric cooperative	VJ?RML
electric service	aLNKOA
electricity	XGK%JZ
electricity bill	aE<=MM
electronic	VGR:XH
eleven	XaG7;E
eligibility	L[KJY=
elle	Kd6L:2
elm	M8S:L^
elphin	h=?AF@
elphin ⏎	c?DHIC
else	G]HV8C
else .	aBWEJ@
elsewhere	>X@KKZ
eltern	a=>CGT
em	EHFdE=
embassy	ZN;UFB
embassy of	_H>XI8
emeka	8a:=:_
emergency	aIJ@<L
emi	aK6QC:
emil	jFQ5=,
emisión	HCI@Ma
employee	./q0:R
employee :	4<a?G[
employee name	BFbHLD
employee no	DHdJN>
employee's	AAHGLf
employer	"AF[4l
employer :	=V@UKR
employer contribution	=CQCIc
employer has	G@?BLd
employer to	>ECcG@
employer's	BFCHGg
employment	CS@8<c
employment tribunal	aG:JHU
employment ⏎	E@@GJd
empti	aBFFKI
empty	Dm1NH7
empty .	?dGGHA
empty by	V]BEB?
en el	KPa9?D
en la	R?NR2O
en ligne	[XEAH<
en met	NSB?OS
en su	R6SWD>
en vigor	>]FUG@
en ⏎	DG]PM@
encina	N=<VDW
encina ⏎	N=<VDW
enclos	AMST4Q
enclos .	WO:YJB
enclos certificate	D@EaMW
encore	aN@:@P
end	PnA"I>
end .	VZDEH>
end date	8eL;GN
end of	X_7@7I
end on	Ih4=:?
ende	HQ:=E]
ended	9AUZAW
endet	>R0'hL
endet somit	@eBCH9
ending	O]IN"J
ending .	]UD.BN
ending :	IFR]O>
ending balance	6D=@Ji
ending in	O;B[HO
ending on	[QFS<5
ending ⏎	BYYN8A
endorsement	@aEHHH
ends	.q"1l.
ends at	E^MKV>
ends march	?XADST
ends nov	EaIGDB
ends on	.k>SI0
ends ⏎	KZGD?V
energie ⏎	_A:SH@
enero	V+V=SM
enero .	G/]-PW
enero al	BD@GaA
enero de	T>YOF>
enero y	=>>EX]
enfant	[DERG@
enfant :	[DERG@
enforcement	ZK@TJE
engagement	QDEB]>
engine	XbG@J9
engineer	4UB>Hc
engineer :	>:CSJa
england	:CCXI]
england no	@LNMO_
english	L6>;Dk
enjoy	BXIR-U
enjoy your	<EVCDa
enough	cIT.LC
enough .	?CcHJA
enough in	fHC<L>
enquiry	@CDUXQ
enroll	RLEaH>
enrollment	G?KJNb
enrolment	[5:=VV
enter	OS>ZBG
enterprise	JMNaOB
enterprise ⏎	JNNaOB
entfällt	V>JVG@
entitl	F]X7BE
entitl to	BY];DG
entitlement	Kc:ABF
entitlement to	BaFLLG
entre	BHa7>R
entri	[R644W
entrichten	aD>EBC
entro	cJ3+<R
entro il	^L5/=V
entry	UVFMP@
envelop	S<RXBJ
envelope	bFT4B@
equal	dE??JI
equipment	:W@@E]
er	=>;V@i
er février	V;CAWQ
er janvier	_A?REA
er mars	RWB@GN
er trimestre	PG=XEA
eras	=dEEFG
ercole	;TAR@R
ere	GLMgM;
erf	ZQCUI>
erfolgt	I9f;A?
erfolgt bis	A?bDFC
ergibt	V9Z8GF
ergibt sich	a?P>J9
erhalten	*#ahK@
erhalten .	J7MUDY
erhalten sie	4@dWF:
erhoben	a@7=FQ
erledigt	D@PaD9
erledigt .	=ETaF@
erneuert	TE@=F[
erreur	[9>YCD
erreur de	b<AQF=
error	2FHX;a
erst	O=BCQY
erstattung	;BeCHB
erste	S?YCS<
ersten	_@NDG=
es	4FLQ<d
es am	TX>DGJ
es bitte	]SF@GB
es ihnen	K9[CGU
es ⏎	@NECF^
escrow	?FaXJ9
escrow account	<IaKKB
escuela	S?>[D=
ese mismo	U[EBI<
esposito	=UGAHX
essensgeld	gA=@EA
essential	HCJKBa
est	H,Mc<Q
est donc	@C=cEC
establish	ZSB@GO
estacionar	aE@EHF
estacionar en	aE@EHF
estate	TDZN9B
estate account	@H[KNU
estate of	P=c8B@
estate tax	XLDUM@
este	?DE[XI
estimada	QWDY87
estimada señora	@aYBI>
estimada sra	RU9XC8
estimado	@XXO=D
estimado sr	?9a>JR
estimat	PVR,=S
estimat tax	XW=AJL
estimat ⏎	[ZNLO@
estimate	SEH4L[
está	LP7M=W
et	HPOM=O
et le	MKR;@Y
etwa	;OaBE:
eu	ET>XFQ
eur	k"aF":
eur .	W3_5BE
eur ⏎	h7W8):
eure	[?W@E:
euro	h2E]P%
euro .	d+OMS2
eve	J9=?[Y
even	PB7PQU
even .	UC@W@I
evening	_@F@CT
event	J<X8_F
event :	ZBGCa=
ever	@8OLO_
ever .	=<T@R]
evergreen	W@=PZH
every	0V,HlM
every four	AEbLIB
every month	Ga>S=G
everybody	PLL46]
everyday	>RABGa
everyone	L[;JUE
everyth	K9J/aU
ew	P;INL_
ewan	;IYDDa
exam :	EHLLKa
examination	V=T+;Y
example	(_2KaR
example .	A?FC[[
example ⏎	/b>MTJ
excel	@BCEYX
exception	e8@JJD
exces	JPg1<0
exces £	UW@HIF
exchang	I>La?O
exchange	2N5TaU
exchange on	>Q@CKa
excit	_DUAB:
exclusion	KcOOP>
execut	=SFQKW
executor	K@aRGA
exemption	V=<RIX
exigible	gDB=FB
exit fee	BbHJG@
exp	5]L5UD
expect	??r"+H
expect it	RUXCL8
expect to	@>XAGa
expens	HMb4BF
expens claim	@LaBMG
experience	>Z@WPA
expir	7v""a0
expir :	3_@8a8
expir feb	?XEV>L
expir meter	aBKHJF
expir on	?z.(28
expir ⏎	8d?@Z2
expiration	3]>7RR
expiration date	:PB>VV
expire	+n&(QR
expire le	?TAA[>
expire on	7R;<>a
expiry	,~0E4%
expiry .	HcJHM?
expiry :	EaKJLD
expiry date	7r>8A;
expiry ⏎	?eHVG7
explanation	GJY<NS
explanation of	FJY<NT
expo	CAKHa@
export	:Qg9C;
expres	GJG_J@
extend	>r3I96
extend .	>dFJLA
extend it	AfCFG=
extension	KeK2?@
extension .	ZaH@F6
extra	0LWFaN
extra .	H?NKa?
extract	?MGHIa
extract from	DCHKLa
extraction	T?<^D9
eye	H999=g
eye clinic	S@KKJa
eyes	MaN@A=
ez	=XGBJY
f	-_3X(^
f .	YAG_?8
f ⏎	,S7_>T
fa	7PDOC^
facial	B:FG]V
fact	@CIEFf
factura	S9OM<Q
facture	NB8e,?
facture du	aD:OCA
facture n	SA@aE:
factuur	J?;b@=
fahrzeug	:c><CH
fahrzeug :	=eBBD=
fail	nFF*6=
fail which	jP=9G2
fair	-B_:K_
faire	T>UK;N
faire .	<>[UAT
faire parvenir	bEF?GC
fait	;N6ILZ
faithfully	L?ETMa
faithfully ⏎	EBKKNa
fall	c?@NM9
fall away	=XS]F5
fall due	j>5MF9
fall on	f5H7R?
fall to	bK@FK?
fall ⏎	D?HTDa
fallen	a@BCGS
false	TSFWM=
famili	b7D2,W
famili who	aDGLJB
famili ⏎	D:IG?e
familia	_;?@JS
familial	=A]?FS
familial du	=A]?FS
familie	W_ND3/
familienkasse	>EbCI>
family assistance	;SWALT
family court	BIHFGb
fancy it	>SSEDW
far	]Z;;?D
far as	BaJKIA
fare	P:;aSC
farm	KS9WIQ
fast	6a;:M[
father	XA9ME[
father :	J?LKK^
father ⏎	T:JJJ]
father's	R;FOIa
father's name	E=JSKb
fatima	;@W?Fa
fault	2k:_:=
favor	YB>@GY
favour	;VcFF?
fax	6IBUGa
fax :	9CFUK[
fay	H_LOL?
fay ⏎	H_LOL?
fd	>SQTJN
fe	79EYEa
featherstonehaugh	SYT=H;
feb	UI7:aQ
feb $	]G@SH=
feb :	P9=<9h
feb ?	gM=??7
feb am	UC[AF<
feb and	RON(_A
feb as	M?FFI]
feb for	P=^=@Q
feb is	L;DEJb
feb or	OWAC@U
feb please	dGECG=
feb pm	T;ANPT
feb thru	P@HB^?
feb to	G5Y5[N
feb ⏎	dPD@a"
febrero	KPK:aF
febrero .	JL75:a
febrero de	JVCDc)
februar	DLI7XN
februar .	>OG:YQ
februar und	A?BHb?
februar ⏎	IS@VVA
februari	BEG1fG
februari .	S^L:=;
februari ⏎	Y;:<[<
february	LCI<_P
february !	]CBCW?
february $	YIFWM?
february .	KOY9SC
february :	O.MF;b
february ;	KTI3LW
february ?	dJ<C?J
february after	?<[DWU
february am	8ABHAk
february and	LG=;fL
february at	D/H->r
february between	BABEFc
february fees	LLE[I?
february for	LXQCX:
february from	T:DE>b
february has	@HCbLA
february in	MXXGI=
february is	LK?]DO
february or	jHA=9=
february pm	P7<9WY
february so	OXLO9D
february then	?V?BXN
february to	H?A/aV
february we	XVJLD?
february we'll	JV9UNM
february will	S@>DHa
february your	=WQZ<H
february £	]@KSQ1
february ⏎	Q:=JVU
fecha	MLBF4Z
fecha de	PGI.<]
fed	;CcGLF
federal	C4LKHj
fee	l'7cW&
fee $	m0-P2:
fee .	^='MWK
fee and	?GLJ]V
fee due	<ETaA9
fee is	e58PNL
fee of	m>NSF"
fee r	X>ANDS
fee receipt	?RFaK@
fee rs	V;V7HQ
fee waiv	9HS_C>
fee £	c8OJ=7
fee ⏎	:?V[WB
feed	F;WRBO
fees	v*7S"B
fees $	^F;T@E
fees :	MWHWL>
fees and	R9RTFO
fees for	e=7U>-
fees £	^X>?C>
fees ⏎	aA<VE:
feet	CQWRU7
fehlen	O<WDFS
fehlt	g=?DI?
feld	BXA[M<
feldman	WAE<I[
fell	gA::CK
fell due	g<CBL@
fellside	9UYDY<
female	KUH=EU
femi	ICS6;a
femke	C[EZH?
fence	RR[MF*
fence weld	YQX?H7
fennel	=WYWAA
fenwick	F@WGGY
ferreira ⏎	>VYXG>
ferry	O_QBD:
festgesetzt	W>Y>E8
festgesetzt werden	VAVBH@
fetch	CXC4F]
fetch it	<CRDQ^
fever	Q<FIHc
few	QF:TOX
few days	]@FYJD
fiat	U><[B@
fibre	=F<SbL
fibre has	DAJHbD
field	VV5::V
fiet	;HP=b7
fifty	9XAO[G
fifty year	FaGHJB
figure	VKaBG9
file	Rg5G.F
file .	aB<8G[
file ⏎	VYUIN>
filed	VC<EJ^
filing	d=L8EF
fill	5J?EVd
fill in	4GS=T_
fill up	=XIKUN
filter	=DB:Ef
fin	?mE(U%
fin de	J]R>@=
fin le	8W>?[9
fin ⏎	FcIHJ>
final	O0O]VA
final balance	VBOUE?
final bill	9DMaKR
final date	aIIBMD
final day	@J?D^P
final demand	NG<]IA
final notice	L@F@a?
final payment	cA:QG<
financ	CBFPQa
finance	[QT6CB
finance desk	bGAJLB
finance ⏎	b:PNC=
financial aid	WHV=KC
finanzamt	R:Z9BM
finca	^F>?GS
finch	XS68IR
finch ⏎	NY=?ER
find	I=TOOS
find a	8CRFQ^
find it	B=PXZE
findet	G:R?YT
findet am	G:R?YT
fine	n4"_29
fine $	IGC^B?
fine .	V?C>B_
fine and	ZCAXC<
fine of	aLFEH?
fine £	PIB[H@
finger	c>JHIB
fingerprint	D?JHMd
finish	'h#PZI
finish by	?PEDF_
finish on	8d(A@W
finish ⏎	>WDRW@
fiona	P<DPI^
fire	FRGC6]
firm	WP@CIR
firma	>=YSHW
first	P-[2_S
first $	RYA?DR
first .	HVJ:MU
first aid	EY<=8T
first come	B@JMWY
first day	HO;>RZ
first deposit	;GfGH;
first half	ZEMXB8
first is	dDBFJD
first lesson	TTIJT@
first match	SBXBS=
first month	R5S=d6
first of	gK9JB8
first on	;BF_DV
first one	dP=;DG
first part	K@CCKa
first payment	P3iEE5
first serv	>>DIT_
first time	[FUHJ?
first £	H=VaDC
fiscale	B]WAI=
fish	DTH<GZ
fit	b^=DB4
fitnes	CY?PSD
fitt	G="GjN
fitt .	KA??ZW
fitter	W=EFa@
five	<ePA"S
five days	WPTDI?
five minut	@OGHH]
five year	1q@@:A
fix	aM;8MG
fixed	Qf1>;I
fixed penalty	aBJKME
fixed rate	7];ARQ
fixed term	<aEJKH
fjord	JBCBb>
fk	J=WTBD
flat	JWP*IT
flat ⏎	6XR9NR
flexible	>UBYBO
flight	HCR"Qb
flight from	P>RBWK
flood	3KWD>_
floor	;EJDIg
floor ⏎	A>IMS^
flow	A^GDR@
flower	K>TEA[
flown	Va>C@9
flu	9K?==g
flue	RL<VAJ
fluid	AGMDOb
fly	6h1SFD
fly to	JRGTX=
flyer	>QDH]>
flying	RN>>];
fois	LJRXQ6
folder	=RXEEW
folio	8@RRJY
folk	OVETT?
follow	_@BQ+P
follow .	^B?RFJ
follow :	I7[HMX
follow by	HE[UD;
follow on	WT@VK?
fond	g?;6AK
food	DU9SHY
for	NH=CfN
for $	9GZMh'
for %	><CAf<
for .	e@?E8I
for a	4h4DWI
for an	?Q<=;d
for another	TO4N-W
for anyone	<@GGf=
for beginner	IRM<LS
for by	>@Pb;L
for cash	@<UAWW
for christma	PEVEW>
for cineplay	=S@UHU
for collection	KRY@DM
for days	AW:4aF
for december	aB:XDJ
for delivery	8@>UaS
for each	Y[AAI=
for every	MH?<QY
for feb	_?W>@A
for february	G44aB[
for free	OI@AaF
for good	_VDB@>
for has	JCO_F?
for her	JbHJF?
for home	L@GEYP
for information	A;<<Fj
for is	g;C@AE
for it	X-j116
for jan	[8RF=Q
for january	]4=[IM
for jury	ACFKJb
for lett	>ZHGJR
for life	C8IGRd
for march	W8?W?T
for me	[;AFHY
for money	Q7KSF[
for month	@_9KU;
for mr	TQ<JNM
for new	6P<NaJ
for next	S=C>@a
for non	IaMLOB
for noth	=VHGPS
for now	TN==CW
for october	XGEYJ<
for on	E8;;g?
for one	Ia7VT7
for paying	6LAiMC
for payment	]6*^9?
for renewal	3UAVWL
for rs	>XWBJV
for six	@_RJH@
for stay	?KE@aM
for taking	aZFCK?
for that	DMOQ?[
for the	T=NIEX
for this	RbW9K;
for those	AASBCc
for three	JcTO;2
for twelve	7bTC?A
for two	)zJ(E)
for up	@MXBBU
for week	?XCADa
for which	_V=GKB
for work	:da:E>
for year	@XFFCT
for you	RL_@F>
for your	ZO<I:S
for £	AH5Ls/
for €	S<QUV=
for ⏎	M=HQVS
force	>d:;?M
force until	CaBCEI
foreign	<fDHIA
forfeit	VZ9@S7
forget	/I1o8F
forget about	DADeE9
forgiven	;B>hB9
forgot	VOWFF@
form	.C=A"~
form .	D>VKMa
form a	HdLLN<
form by	?7SEHa
form i	EDFCOb
form no	?>WCG]
form of	E;M]IS
form to	7RR=Fa
form ⏎	SZ=FCN
fort	9YCDWV
fortnight	aQP2GE
forty	@aJUV?
forward	D<PV=[
forward $	CMEaND
forward to	NMR@KV
forward ⏎	?CDBMb
found	SaNNH+
found no	DFbCIB
four week	SKfA;-
four year	BcBTI;
four ⏎	ADHABd
fourteen	_AMQD?
fourth	_RGBH@
foyer	dBCBFA
fr	2B=>Eo
fra	BTF?GV
frai	KH6JVQ
frai de	OK@SX6
fram	XDGGZ@
france ⏎	O:ICH_
francisco	CHGJMa
frankfurt	BFIDKc
frau	GUMZ>D
frau aydın	PE>aK@
frau brandt	B]JK9L
frau dr	X_@DL9
free	"<""~O
free .	>N+BXa
free childcare	JY>QIP
free entry	FNLKa@
free for	N2>@[]
free gb	BbIJG?
free hear	@BEJd=
free month	TT=B9U
free of	?HU;7]
free on	9^DCIV
free to	2];@_C
free until	BAJEAc
free ⏎	A6;=i:
freehold	aCAALM
freeze	QHDXS<
freiburg	?FJZLS
freiburg ⏎	?AJZMU
freitag	P_DFL>
fresh	;eMP8J
freya	i?>>?A
fri	D&%["l
fri dec	UB?IAa
fri feb	I@Ca;S
fri jan	R==E?a
fri ⏎	EIJHFa
friday	Z?f."J
friday december	R>Z<>N
friday february	FN_DD:
friday january	JPN?=Z
friday march	V=Y>DK
friday th	U?XAFJ
fridge	@9MK;a
friend	BK7OgB
friend .	_IDG?L
friend of	7D0QbX
friendly	aID?OK
frist	[V.K8G
from	0K>NiY
from $	2<7SgJ
from .	K8T7Ic
from :	@TCVIN
from account	>S[JJN
from all	X@VPA<
from am	<@C>Bg
from april	<YJD.[
from date	@AFHMe
from dec	VOHVF@
from december	RJN"WQ
from feb	;CTCXW
from february	BI67[]
from january	IKP"bI
from june	;UFBK^
from march	R4BNN_
from may	=HYDRV
from me	UMCYF=
from midnight	DAGCDa
from monday	>DGVM]
from nov	@ASTZ?
from november	7>eR@M
from october	?B^@HN
from our	>QVFVL
from pm	8>FA>k
from r	:R@EaF
from september	O=RWIH
from sunday	;BVXDS
from the	[V7>;Y
from then	JaC@P;
from to	KG*DLb
from you	TaGHC@
from your	aN"m"7
from £	-V4Er2
from ⏎	;aAQ8Q
front	YHP5DQ
front and	RTAOW<
front back	eGAAEC
front desk	HVV@@Q
front tyre	@=FFAe
frozen	XLX@CB
ft ⏎	DWJ^K@
fuel	[BR6a1
ful	FAFLJa
full	<PEcLH
full .	3KDYE^
full amount	dID:BE
full by	j=F6R9
full days	MLD[I?
full fibre	B=IFaQ
full on	KE>^LN
full payment	[FV@KA
full year	C@BDV]
fully	.DFiTG
fully insur	QBJI^@
fully paid	8PLc?:
fully settl	BKFaMD
function	NK@FD[
fund	ZMaA"A
fund $	]EFSA:
fund .	aH89FV
fund hour	aKDFLC
fund in	WFD[I@
fund ⏎	86iG>N
funeral	_=2]Q6
funeral director	iE:GK@
furniture	;LVBG]
further	VEBa0G
further notice	aAD=DT
further to	?ASaJQ
future	O@KETV
fällig	T@=O&U
fällig .	eV44F6
fällig am	R0FX6I
fälligkeit	NB7[DQ
février	LT"1^R
février .	Da%BEV
février au	AaGEX<
février à	Q8@;?a
février ⏎	UP@?UJ
füllen	@ODFH^
füllen sie	@ODFH^
für	[OF0NC
für das	cT7>D8
für den	RM?U?J
für die	VJN4<V
für ihr	>BdEJ?
für ihre	YRMBK@
für sie	:Y@AZL
g	;O8GU^
g .	RL<EOR
g ⏎	4UPHPS
g'day	8ZR;NR
ga	XLAD;W
gaat	S;:]Y6
gafa	AAADaB
gal	e;7BO9
galette	I84Q[M
galette des	IA?;WX
galway	QKQ=QL
galway ⏎	LHS?QP
game	Ka85PC
gap	Y[??F>
gaps	P<DNUU
garage	OS1N2X
garanti	V;AUHU
garantie	8gY692
garden	WBGL=W
gas	MV%HHZ
gas main	HEKMHa
gas safety	H^@>CO
gas ⏎	S[BT@;
gate .	WVP;7J
gate code	a;GOEM
gate on	NNTE>U
gave	9VYEEU
gave on	BDEGDb
gave us	EPU@QQ
gave you	=gFHH<
gavin	CM@aID
gaz	O9=R>a
gb	H]KDT>
gb plan	MMC[I=
gb ⏎	FhGEF>
gbp	VAIT[<
geachte	WEL4RM
geachte heer	HST?X:
geben	aN9=EP
geboren	FNU;;U
geboren am	>QRA@W
gebühr	a;<UD>
gebührenbescheid	eD<@DA
geehrte	;MUTJP
geehrte frau	;MXVKK
geehrter	VSCN6J
geehrter herr	VSCN6J
geen	P746Va
geeta	AEHCLb
gegen	_?M=W4
gegenstandslo	M@>aI=
gegenstandslo .	M@>aI=
gehalt	BGGHMa
geht	Y;Q?HS
geld	c3MJ?5
geldig	7d:9X7
geldig tot	<]>>a>
gemeente	BTIR9U
gemeindesteuern	YCUDF>
gemeindesteuern ⏎	YCUDF>
genau	T]?EG>
general	4b<RJR
general insurance	@ZWEHE
general meet	>GGMJb
generat	QY<SH>
gennaio	S=XSF:
genoeg	_V;<B?
gentile	FR8K=X
gentile signor	=QB>Ca
gentle	aQFGK>
geprüft	Q?QVH>
gern	Ha=VGC
gesamt	eB=>DH
gesamt €	fD=?DA
geschlossen	N>@FD^
geschlossen .	N>@FD^
get	?2b/v3
get $	>A^GWA
get a	ABMNg>
get from	bFCDEC
get in	@?XD=^
get it	dMH7?A
get on	<W^AV;
get the	BXQ/[F
get them	A=SFXU
get to	O@FIJ_
get you	AaKKKD
get £	C3g9Z>
gethin	?OIXGT
gets	pAB2F<
gets you	PaSFA<
gett	<[S3SP
gett your	GaLLL@
geyser	SDFZK=
gezahlt	J?_=@B
gg	>^GACP
gh	?_MPJF
gh ⏎	EaMQJ@
gibt	G?;>X[
gibt es	:GBDZV
gift	"o6T>E
gift card	.cIQGJ
gift voucher	<h=<=?
gilt	>c79AW
girl	_31Z7C
girl hostel	W@>ZG@
giro	Y=0YCM
give	Hg<BAK
give it	@WTR=N
give me	;XDTGV
give the	SZCJ>J
give us	;fHJF?
give you	ZHR1]3
given	N_8AGM
given .	PT@CXA
given name	CkHEH;
given out	XaFEG<
given that	AFFLMa
given to	H>;>bQ
giving	:@[<Va
giving you	HZXEQ:
glas	PRU=R>
glass	M66>Ni
glycin	O=TR@N
glycin ⏎	L>TTBN
gmbh	GHFI@^
gmbh ⏎	IJ6KA^
go	aK)@YI
go !	WK7[=<
go .	IN4U[C
go ahead	?NB[Y>
go back	RJQ:UM
go by	YVDJR;
go in	CUWGX>
go into	V?TGTD
go on	Ga0ELI
go out	JJP8SV
go to	J>PI6b
go up	XVJ<Q@
go ⏎	<FFXPZ
god	S>>XWB
god bles	KACZZ=
goes	I;hKM@
goes back	?A[/aI
goes from	:<@aE_
goes on	0LSaEQ
goes out	];MMCL
goes to	q2Y'/.
goes up	8F[PVL
going	Ce[;]"
going back	>BcFDD
going to	]LLOG:
gold	WI=OOI
golden	RJBSW9
golf	Lc<R?7
gone	/bGOXF
gone .	9JKX<[
gone by	BcFHHA
gone ⏎	@DaDUC
good	6n8ILF
good .	IaHCFH
good after	BbFJGB
good and	Y@IONT
good for	/l<4VB
good luck	@BP_IA
good on	aQEGC=
good sold	IKMlM5
good through	6X<P]B
good till	=OIHYR
good until	=e6.ME
good ⏎	@EVJLZ
gorse	?ZOCCX
got	DKP^/M
got a	QJ6;PV
got it	S>8dA7
got your	HLE]6Q
government	=V?UKO
government of	:a>MEL
gpa	EBKHMb
graag	a=;<@P
grab	?a==_D
grace	kN6-8A
grace .	b>IAKG
grace are	c@FFME
gracia	QK=]?:
gracia por	;RCbFB
grade	dDQG98
grade ⏎	X<OLDN
graduand	_GA?LJ
grand	F-JSaS
grant	7eh1M/
grant .	Lb:@EF
grant on	MWXEL@
gras	W;8GVW
grateful	i?@CI=
grateful for	aHGGKC
grati	,JC0hM
gratuite	;;D=Sb
grave	X[BCH<
great	QW5SQI
green	R](NJ<
green ⏎	@ACOS]
greenhouse	W?NUIM
grey	:HQU@[
groet	I^O9?F
groetj	Z89<=^
gros	ADk?;>
gros pay	>HaHK@
ground	a@,=Oa
ground rent	o987=8
group	OR)I6a
group ⏎	c8>?HT
grove	CBEIUa
grow	WH?WR>
grower	;Aa?AM
grown	U:S@?U
growth	AGDELa
grundschule	R>@@D[
grupo	S>?CZO
gruß	Ng8=E5
gruß ⏎	CdACJ;
grüße	=V:_CJ
grüße ⏎	=DIZLT
grüßen	?TLBKX
gst	W3>pO+
gst $	SE?QX?
gst %	MPIeJ7
gst .	WJJWM>
gst :	GDJhL?
gst id	FKLqL3
gst summary	EJLbLE
gst ⏎	S8DVQN
gstin	LOI?La
guarante	5W;PMV
guarantee	?c5/9X
guarantee ends	BaHGHA
guest :	IE@SJW
guichet	[VECI>
gun	QX@XF=
gunsten	KA^DD@
gute	5LSU<X
guten	MQHQ9L
guten tag	MQHQ9L
guthaben	#5rU<5
guthaben von	=FcDKH
guthaben €	5@aYB@
gutschrift	8;f?@G
gutter	D>:NaO
guy	aNEFE?
gwen	EAU@>_
gym	QK@?_=
gültig	,j-0X>
gültig ab	@aCB?P
gültig bis	<a<>W4
gültig vom	>^>>U<
gültigkeit	>d?<GK
gültigkeit .	A_B?JN
h	J*DQ0g
h $	KYVSF=
h .	R;IG,]
h in	IEFWZ?
h on	VE?SJO
h à	FCBBCa
h ⏎	J<E84m
ha	H-a[;=
habe	Z>=AGY
haben .	LR<WCK
haben sie	M>a:AJ
haben wir	IU3KDX
habitation	RW?<FR
hacer	:<^ZA<
hacer nada	=BaPD@
had	aL/CTN
had a	SM@CTL
had been	QQOTH>
had to	?E_GGP
had your	Y8T9WI
had £	^B;FJT
haddad	DUE?Ha
haggi	@HDH]P
hail	@HaFGP
hair	[^HHF8
hairdresser	^DB?BR
halben	?IADa;
halben prei	?IADa;
half	q"7?g#
half $	eFEAF>
half board	SCFH[@
half now	YCGHX;
half of	XCJX<:
half off	CAIGc@
half on	MBa=BQ
half price	B?41o0
half term	TG;RXC
half was	eI@CHA
half year	g88;>Z
half yearly	]EUAE@
halfway	=Y[GC?
halfway through	=Y[GC?
halifax	QPQ?HO
haliford	ZQDES?
hall	QMG3>_
hall .	Z;Z:AF
hall ⏎	aW7<DI
hallo	K]VO/"
hallo frau	?QYSGA
hallo herr	U^?FI>
halv	]FC>ES
hamish	Z@EGGU
hammer	TLOT8E
hamper	:AS<WY
hand	aTCC.J
hand by	]UELM?
hand in	TW;@JP
hand it	EBbV=C
hand out	V;H>Aa
hand over	_TK>BB
hand your	A_TBE:
handl	WD>XEC
handy	OWX=C=
hang	=VRV?O
hannah	;KT9Da
happen	eD=F9L
happy	O]QN*M
happy .	eACAGC
happy birthday	@_A?;V
harbor	@AISM^
harbottle	@BVZTA
harbour	AaERNC
harbour council	XXHBF@
harbourmaster	V??XEA
hard	_J:>AQ
hardship	XIHVJ@
hardware	KB?_W9
harrow	>NDEIa
hartley	Y[FFK>
has	B=On)M
has a	B4Q7Jj
has already	S2L8Cf
has been	:3Qt*L
has chang	I]@UIG
has come	?AIZSV
has days	DbFEMB
has gone	9a;YEE
has not	_MP6GG
has now	L@WUEK
has reach	>LDUYQ
has set	JDWXI>
has to	lX/"-C
has your	>SCaL@
hasn't	b[E1;/
hasn't been	X]:>C<
hasta	WU.CSH
hasta el	ST7FPL
hat	R5W^3?
hat sich	NDC]F?
hatch	a8FUDK
hatch ⏎	W=JXKK
hatchback	[WM>C:
hatchback ⏎	T]EFF>
hate	Ji<;G5
hate to	LcCBC?
hauptuntersuchung	Ad@DG<
hauptzollamt	[A?>JU
hausverwaltung	N0bK90
haut	NSZGK?
haute	DbHFG<
have $	aAGEIL
have .	GS_FL:
have a	WO%PFU
have agre	>G^JLS
have been	,VThS:
have cancell	CIGaMC
have coverage	CaEJMC
have gb	>KDFUY
have gone	=eEGG<
have had	OY@FJQ
have it	T[P+5D
have left	?d?EE?
have not	bBCFFI
have noth	@PR^K;
have paid	QCZ8CR
have receiv	I<^BFQ
have that	_MHLG=
have this	dQ@@F:
have until	^L;KU8
have won	>FYF[D
have your	_;<@J]
have £	N:XAAQ
haven't	Xa83HL
haven't paid	cCDKK@
haven't used	@WHK?V
having	MSLM<N
hb	VMIJ>P
he	T;SS,T
he'll	,KPS>a
he's	TDR6:W
head	bW<JG5
head .	_EAAW:
head up	Hf?B<8
health	AaH-"a
health care	C@G[JX
health coverage	?QZHNN
health form	M8;=Ce
health fund	E>WWGR
health insurance	OaFFL@
health medical	NL:DH]
hear	2]FNTT
hear about	@AKXJY
hear from	?YB4NY
hear noth	<aTHH=
hear ⏎	@REIVR
heard	HaM7OH
heard from	M_Q<A<
heat ⏎	^RQ?G=
hebben	W:;W>O
hebt	FRKV>M
hectar	NGZ@LG
heeft	L?NW5N
heer	@RS=XM
held	G2P'ca
held in	<=BFVc
held on	8:R>Pc
held until	Z<C=[:
hello	HSYJ-M
hello mr	RLV8CM
hello mrs	;R]XG?
hello ⏎	V<IVJU
help	QNQ/XH
help you	PTFJX@
help ⏎	ZIQ@IC
hem	>TV?AU
hemi	?_AUGA
hendrick	A>[@FW
hendrick ranch	=D^CHQ
her	YTBA>H
her by	=^HKDM
here	fKJ"R;
here .	[SL4P=
here by	m=8BF8
here's	c.O-_?
here's a	W?CK^B
here's how	[CZ<F>
hereby	GD=AGf
herein	D@PSN_
hereinafter	@THKLY
heron	FPN>TT
herr	Q^P>"E
herr adomeit	A]TDI?
herr yıldız	WJ;@GX
herzlich	=?GEIe
het	aJL8"R
het bedrag	a5Y4?4
het niet	aEEAID
hey	RXDUF9
hh	;RTXKJ
hi	WNJS"E
hi !	K_>T<=
hi all	bJA?DI
hi anneli	U]1C9N
hi bronwyn	>USXFE
hi its	R@BQHW
hi margaret	OC@]JE
hi priya	C?HDId
hi tanvi	eC?@A@
hier	XKKYM@
hiermit	LW;<CU
high	NC@BYW
high commission	UTNOH<
high school	F;ETG^
hija	TRX?J;
hill	a//FVU
him	VAHM5S
hin	H@HULY
hire	lW**H8
hire of	[UFFI?
hire £	kB>=;8
his	UQFOI@
history	L>9XEZ
hiya	JXPRM7
hm	BPH2Dc
hm revenue	JLI=N_
ho	?]FUAJ
hoa	I@GXFX
hobart	SP<<YE
hoeft	+(Of:R
hoeft niet	=7=bFQ
hoeft u	?=D_GO
hoekstra	H[<YA7
hoekstra ⏎	;]>ZD9
hof	WQ?FX;
hogar	TVELE@
hoi	S=;Q=W
hold	L>[IDL
hold .	C?D[NY
hold a	LI9]DT
hold for	BLBEFa
hold it	U>N@TM
hold until	GXEIT?
hold your	iNE=>/
holder	;^[54O
holder :	EdJI2C
holder ⏎	=<aEAT
holder's signature	LaMJNA
holiday	N3mBH?
holiday .	Y7Z8>M
hollin	F<?FIc
hollow	]?MQ9D
hollow homeowner	UECYJ@
holloway	CaUDM<
holy	EBJLJa
home	W:6PKU
home .	L4U;9_
home affair	E@JLLb
home and	aNFGJ=
home in	8SUZAO
home insurance	@ZHXN=
home january	J?II@b
home loan	TTV>H<
home on	_F:;@V
home ⏎	^C.S2R
homeowner	UUHS]#
homeowner association	^?PSC2
homestead	?P[FUG
hon	_L9M:I
hon .	_L9L:I
honda	LHA8Ga
honour	Y[@AE<
hook	R]JLG?
hope	NJQM0U
hope to	=LUAEa
hope you	>OWDKV
hoping	[E?Y@<
hospice	[@K>@T
hospital	L34b%a
hospital ⏎	[-.T9W
host	Qc?:B<
hostel	Z8TU<7
hot	7aQAPB
hotel	K@]PEJ
hotel ⏎	Q9V5XT
hour	AW[*HP
hour .	JWR??R
hour at	M>TZEF
hour free	Ba@?TI
hour late	BLaINC
hour of	KXWFV6
hour £	fJA=I?
hour ⏎	eMODDB
hous	RGg8L7
house .	OJ2MYK
household	O7K4Qc
householder	==DE_Q
householder ⏎	CBJJaA
how	VKR?=R
how many	AFFLJa
how much	WJ@ZK;
hr	1V_+VO
hr .	HCGR]@
hr shar	?]SFHA
hr ⏎	HQQ?VK
hrs	IDZ2>Y
hrs ⏎	MC_=BL
hst	^EF@SE
hst $	aGHBGG
hub	cJICK?
hugh	;]EKJQ
hugo	B<X=Ca
hui	R=<SXN
hui min	M>>TYP
hull	@ZCQX=
human	@MDFHb
hundr	=7M]<Y
hundr and	CJJaLG
hurry	R6N>a5
husband	=aCGLG
hut	SO8[<F
huur	S8>QDW
hx	<YQEGS
hydro	^D9PH?
hydro ⏎	XG?TIC
höhe	N>aOE;
höhe von	N>aOE;
i	hUNE"<
i am	=KVAC]
i can	IbHHH>
i can't	]SGFE<
i certify	ICLMNa
i come	f=?@G@
i do	^W?BC6
i don't	_TEHG>
i e	_G8KT4
i go	aJHIJF
i got	]CG@JT
i must	G]TGJ=
i need	cPAFH9
i owe	8GfAEE
i shall	WZIJL>
i will	QKV:HP
i'd	iFJ57@
i'd be	aEEKKI
i'll	K.oED9
i'll be	aFAJEC
i'll put	>BcHGD
i'm	^GYI"5
i'm afraid	K[VGI<
i've	VBJV&L
i've been	@cIMM?
ib ⏎	IdTKL:
iban	Y4T0AX
ich	aL9G0L
ich den	@eBCH9
ich die	N@B[EQ
id	5QKI=d
id :	2?OIFh
id ending	KFG_O@
id ⏎	?[RRAI
identification	=NB>Ca
identity	<P<<@b
identity card	CBCADf
if	[Y/#WS
if a	:LUZMP
if any	CLMU?W
if it	PL]@/K
if it's	UeBAA9
if not	c?62[6
if noth	VTUCG=
if paid	f?;=PB
if that	YPS?B@
if that's	Y<BBF[
if the	^Y6G/L
if this	u7*/?I
if we	Ub7;R9
if you	9a9"dX
if you'd	DPD0Gc
if you're	_J<S,I
if you've	GM;aV8
if your	H>MJWV
if £	[FCXI>
ignatiu	I=WC>Y
ignore	</AnW+
ignore if	bKG@MF
ignore the	,?:rF7
ihn	TZE;CI
ihnen	5?hGML
ihnen am	@A[XL@
ihnen bis	7>i<E?
ihnen €	8?gAKD
ihr	0bW2DS
ihr anteil	P?OWH?
ihr konto	3?l9@<
ihre	;cPH3O
ihre bestellung	A?ZQES
ihre kündigung	5h:@DI
ihre vorauszahlungen	UCV?IB
ihre zahlung	W@AWFB
ihrem konto	X9UPA7
ihren	HDS2SV
ihren gunsten	:EdFHC
ihrer	+XOXPG
ii	LKM?Ba
ii ⏎	SQQ=JL
iii	K@FWMV
ik	_@=B@R
il	QRA?=T
il .	I;SV>S
il aprile	O@AUHS
il ne	>WDAWM
il reste	_RB>G>
il sera	:PU@YN
il tuo	>[DUC9
il vous	UWHJK?
il ⏎	S;OR=O
im auftrag	BZB[L9
im vereinsheim	a?SA>>
imag	@DGGJb
immediate	@ULLL[
immer	P9OS?P
immigration	LA82Dh
immunisation	B@GHEd
imogen	?OaDCJ
impayé	dEG?IB
impfung	@?BCEb
import	[a@EJ=
import vat	aKBHLC
important	LO>@Q^
importe	c)KU3:
importe :	^AQ;C@
impos	eLF?LI
impound	[BBXD?
impôt	TBS>DR
imran	U@U@TH
in !	FBaTD6
in .	V3;[PR
in :	a=FNBH
in ?	PDWGa;
in a	SI9J]E
in accordance	DEMLNd
in advance	hP7J@7
in an	eJ@ER8
in and	]I.XEH
in any	4Q@FZX
in arrear	m=5:FA
in at	HR69M[
in balance	BGHFNa
in before	^>?QPL
in bremen	G@XEHU
in by	k78IU:
in case	FaLONE
in cash	ASR^C7
in credit	E2aYB8
in days	[MF<WD
in de	6S4SVT
in der	L>REA[
in die	L]:BGM
in effect	JcNMN>
in england	>ILJNc
in february	8IVNJW
in for	ITA7I[
in force	@e;=?J
in four	XDF[I>
in full	9PDf5F
in good	YE>EC^
in hand	MUAYF=
in höhe	N>aOE;
in it	aY@BC;
in january	c:7:OP
in march	@[EVGF
in monthly	P>V<KY
in my	d@;<?P
in october	^@JCIN
in on	34FjKQ
in one	lC9O<4
in our	T?[1PJ
in place	>RFHWT
in re	LB[=IK
in solidarity	E95aAW
in store	GC>?aT
in the	N2J=Hh
in them	PPV@BL
in there	OVGWJ@
in three	R<RWP:
in total	cBBLIA
in two	VPR5O?
in with	=ZVHV=
in writ	.T:@>f
in yet	^RCD@A
in your	"T|1Y6
in ⏎	WHFB<[
inc	H<KK^T
incasso	V8;Z@M
incl	T8=aQ=
incl .	K@@aUD
incl gst	Y@KSKD
includ	OSHLY9
includ .	XYP0X1
includ a	[GGIW?
includ feb	@XKFX@
includ in	FM]aJ5
includ ⏎	=aHHTJ
include	U=BFXS
inclusive	<NHfKC
inclusive gst	IJLaM?
inclusive of	GLMbNH
income	K'TFCb
income $	LE[UL@
income tax	A2PQEb
income ⏎	CBLGKc
inconvenience	>EYHL]
increas	SE>ZJJ
increase	5S[OAS
index	:UAVFW
ine	>PB<Fa
infant	@CZHLW
infirmary	N>IFIa
infirmary ⏎	Q@JFM^
info	:VBHWW
inform that	UaHIL>
inform you	<OLEZT
informamo	RX:QC=
informamo de	RX:QC=
information	/;.MC{
information .	J=HOKa
information only	=D@[LZ
information ⏎	DA=;Gm
infringement	N?<dI:
infringement ⏎	DB@cK@
ingrid	=PZJUN
inkl	M=??Hb
inkl .	M=??Hb
inmobiliaria	@SB^J=
inner	OX>V@<
inner harbour	XXHBF@
innerhalb	ZC@BHT
innert	YCUDF>
innert tagen	YCUDF>
inps	QA^<F>
inr	VDG@N[
inscription	YQB?X<
inside	=W7VPL
inspect	1[IO>Z
inspect on	?YVCJL
inspection	FWH/9a
inspector	?_>?AT
install	@[>8]F
installation	B9T=YZ
installment	i9*[=*
installment $	aA9TA>
installment .	aPNFOE
installment agreement	aA@WK;
instalment	u""j="
instalment is	fB@@L@
instalment of	T0.aO:
instalment on	dFA>LF
instalment premium	^@GQNC
instalment £	NBW?CS
instalment ⏎	dC>JB>
instant	B@VB[G
instead	.=PPSc
instead of	4CPMWZ
institute	X<YCLG
instruct	fC@>H?
instruction	;[PNAL
instrument	JBIENb
insur	Cq@'J6
insur .	RKLIZ@
insur :	2_;>GV
insurance	BtM+=>
insurance $	L>Z<HX
insurance .	=VHHTT
insurance and	EECDMa
insurance broker	GV?SV:
insurance company	Ca?EKL
insurance number	ADMHNb
insurance paid	TDTQL<
insurance policy	?bGGML
insurance renewal	EaMJOB
insurance ⏎	=mW@3+
insure	>KML[T
insurer	Db+T9G
interest	hCa";D
interest $	[;V<GI
interest %	TRUHI@
interest .	dR?FC>
interest added	AGC?Jc
interest at	ZWGFD@
interest earn	GLaHMC
interest free	XYDDR:
interest of	]BW:H<
interest paid	ADDCMd
interest rate	aV6NGC
interest runs	gD<EHA
interim	ND^BF@
interim dividend	@F_HGF
international	ET7ZWD
internet	ZZS3S6
interruption	BCF@Ge
interruption ⏎	ACIEHa
interviewer	@ADJCc
into	>^n"C:
into a	UQNDN@
into the	JYN7IO
into your	%;|/=-
introductory	;aEDY>
inv	V7Bb86
inv ⏎	dD8MC0
investment	6I:CUf
investor	FBaCDB
investor ⏎	FCaCD?
invit	8BU>Qa
invit to	@<GJW^
invitation	J=>;cK
invoice	j%"r3-
invoice .	>=SOWX
invoice :	[CBZH6
invoice date	lQ2"CM
invoice dated	?KYVMF
invoice due	9D=hD9
invoice for	e<9SB7
invoice inv	RHWKK>
invoice no	];<FIU
invoice number	RAC2J_
invoice of	aGHKJ@
invoice ⏎	m@2O>A
inès	;MWR?P
inès ⏎	CS]?F@
ireland	SKQ>VJ
iron	TF>Z?K
ironbark	?ONNZD
irs	PC?JK_
is	QRKM+[
is $	XRa1K.
is .	K6N;<e
is a	JUGX>G
is about	?hUEF3
is added	aAQLD6
is all	UG=]C@
is an	=[HN<R
is and	O=FFYW
is approv	R@QDMV
is at	a>9=LO
is attach	CYPaD8
is available	aLLLL@
is back	=VEBYL
is being	,Na7UL
is book	DQ3<>b
is by	YBR@DL
is cancell	;EDdKD
is chang	BO<cEB
is clear	hDA>J?
is clos	4T8c@N
is coming	NMP7RQ
is complete	;IYVCN
is cover	RM=DKZ
is december	dDDEE?
is due	F8V,%i
is enclos	WE:]JJ
is expir	UYFBD@
is february	^QI13J
is finish	?OE_H@
is for	=AKXE]
is free	=695[f
is fully	>IDcKA
is geldig	AaIGIB
is gett	JZ@FUL
is going	QM_@>4
is gone	=RSUEO
is good	0o;94I
is held	?ADQZU
is hereby	<PEJL^
is in	?OXELR
is includ	HE]TE:
is january	B<U:RY
is lost	Kc;>=F
is march	[<=X=G
is more	=ULKM^
is nearly	CiM;F,
is need	F>V]@M
is no	CMXH<R
is not	9RNaEL
is noth	,7aUG[
is now	J'Ka<Y
is off	YVSHB?
is on	>8P<dV
is only	HgD@<7
is order	UFP?IN
is over	Hf=8P1
is owed	<DSYHS
is paid	NNEK?W
is payable	::aOD]
is r	]C;aI:
is ready	P/56>i
is receiv	g?==KE
is replac	XEI?JU
is requir	JV:VGP
is right	<LXBFY
is runn	@WFXFN
is still	]SI-6J
is switch	DcIAIB
is the	EgII:J
is therefore	>TXEGO
is to	a>NE6U
is up	Ib/SL<
is used	SR>YJ@
is valid	6k@S?8
is verwerkt	?=UWGV
is very	@aETKI
is wait	<?XESX
is what	aOABL@
is withdrawn	JB@bF@
is your	.Zg3U8
is £	~":I-%
is €	o?9:B9
is ⏎	X8>LHY
ish	RJ@?PV
island	N<B@aM
isle	:YYQGJ
isn't	TMT"@O
isn't a	EC@@Hc
isn't paid	aIBFLD
isn't there	<FeIJ@
iss	FbILJI
issu	FaGLNC
issu .	G;?bGR
issu :	@_I@JN
issu at	JAKKNa
issu by	JWW?JH
issu for	6TACaH
issu on	VVT9ED
issu to	TQFEU@
issu ⏎	V];M=B
issue	Mg(:DJ
issue date	Z_A4FD
issue feb	IbNMM?
issue ⏎	NlFAI3
ist	RKKc"=
ist .	TJ@DHW
ist am	a?)[=G
ist bis	OYL@DI
ist damit	<AT_F>
ist nicht	BT0aEK
ist ⏎	=WHWMN
it	bYa6"?
it !	RB>Q<a
it .	D_KL6M
it :	YRB?HK
it ?	aOQ;A=
it again	HaL<@M
it and	aXN9:@
it arriv	dF?AKI
it as	AHT_K?
it at	QVVAT3
it back	/TaT=O
it before	_VE5O0
it but	aHACW>
it by	a4Q*2S
it came	:KdCD@
it can	BUQ;]2
it can't	=YXGIJ
it come	^LQCE:
it could	cEBHKA
it does	:P_CIP
it doesn't	M?TYHR
it february	dDCEF?
it finish	;KA>@c
it for	AdHBRD
it goes	JSaO2;
it in	PIRR&J
it into	DXaBK9
it is	SUF"AW
it isn't	<Uh<?9
it look	^>CSIA
it must	[CFWK@
it now	<HD=Fc
it off	ZM;XB8
it on	P>_V'B
it out	LHNW;P
it over	IWZEE<
it right	UPWGL>
it run	?Q<DJa
it runs	EbMJMA
it should	K>eDDA
it so	kH:>E>
it the	WO@KDR
it through	bMCBCA
it to	_GY?(@
it until	LOS:KP
it up	[LR,CL
it was	J>F[5W
it we'll	[E@FIV
it will	;HPRRZ
it with	ZOZ<E6
it won't	R<P=H]
it'll	R=]JO@
it'll be	U,f,M>
it's	PgE*K>
it's been	;QS?WQ
it's due	TWTBH;
it's gone	>NCDTW
it's the	HaFG?K
it's your	=JZWR@
it's £	WNP=R8
ita notice	YKWCO=
item	F@Ta2P
item :	GEZYI9
item description	bUMBN9
its	Ba]B,H
its door	D@FGT]
its end	?eGKE?
its way	ISh29+
its ⏎	@DEKFc
itself	_E+]2D
itself .	TUGVB<
itself and	F?IVM[
iturralde	@aZ@G=
iva	JB>VCZ
iva %	9EEXH_
j .	TOP>FL
jaar	1X]7=O
jaarabonnement	V];>C9
jab	@I:TAZ
jab is	B?GZJZ
jahr	RXD69Q
jahr .	?^EFGO
jahre	=XDE?Y
jahren	@XDIIV
jahresabrechnung	VDWDH>
jahresbeitrag	o;48=3
jahresbeitrag von	bDDEE?
jalan	?CEsI9
jan	]9?a5I
jan $	V=QV:.
jan .	a>SD>H
jan :	P1>V;W
jan ?	fCGDG?
jan am	F=Z;:]
jan and	8GFYZO
jan at	V6K9L]
jan is	OR=aD:
jan jan	GJa7GV
jan mar	iFG<G@
jan so	C87g@M
jan to	I8K8aM
jan will	WF??JY
jan £	HBB]R?
jan ⏎	PNAaE=
januar	P)R>[S
januar .	Y3FTOH
januar :	RY>BRC
januar auf	FBaGHA
januari	H<X:QR
januari .	ENZV=7
januari op	9Be?GC
januari tot	P@TAZ>
januari €	7P^@BQ
januari ⏎	Y?OOA=
january	R"SEa]
january !	DGHIbA
january .	V8Y@DK
january :	Q7HJ5a
january ;	SX>H:Q
january ?	nAE65@
january am	@BCHCc
january and	B:CIfY
january at	LF58Sa
january between	=@RDI^
january by	D9HZXN
january february	<GJFWZ
january for	GKN=a5
january has	7RGeH:
january if	U?=@:_
january in	TA;9?b
january january	CCDGBd
january no	<?BQZU
january on	<SBXXK
january or	V;8PSW
january pm	Q@@?C^
january r	YHAYG=
january so	V0,SaF
january the	N2;S8d
january then	WCTDU>
january to	(LQEgL
january until	GBKLIa
january was	<EQTDa
january whether	J@RGG[
january will	aCATKA
january won't	@GFaLD
january you'll	>UYIDL
january £	a8LU7E
january ⏎	D8G=Sg
january's	MSY?U:
janvier	D/B]TU
janvier .	GKDa'K
janvier au	D<;8_U
janvier sur	XD?SGC
janvier à	^GCAX9
janvier €	aILCMI
janvier ⏎	ZE2IJM
jardin	VRD=VA
jaya	CIJaKJ
jaya ⏎	GLMkL8
je	8YY?;T
je hebt	=TUWD=
je hoeft	@>?eG?
je vous	[;U<DS
jeder	>MCGWP
jeevan	V=QYNA
jeudi	IUU;CP
jl	B?G<Je
joan	>?N_DT
job	RJTH/Q
job .	<MW^I<
job :	JLQ?@Z
job sheet	^EEXK<
jochen	BCHDKa
joe	aJBHAD
john	?LBDEf
join	"BL/mV
join fee	C<BAf<
join the	?KFH[V
join us	>ROHFZ
joinery	@MNWBR
joint	=YSBER
jona	LV:Y>J
jonah	cHDGCB
jonna	TXX8E4
joseph	@>WFG^
jour	ND/HTR
journey	AJ[;AZ
journey .	O>GFG]
juan	BAEAHd
judg	;@]>BX
judgment	M@B^DN
judgment ⏎	NKE]L@
juin	:^?@=T
jul	]>T1CV
jul $	ZKXFN@
jul to	aOLDOF
jule	S<CCI]
juli	8XOODP
jullie	9O@?@c
july	RBSR"T
july .	Y-SN1Q
july to	^=XL@9
july ⏎	ON@K6[
jun	SaD92J
jun ⏎	UR>OFJ
june	7G99Et
june $	SA<WJP
june .	GQ/FWX
june and	JML<PY
june the	@UIHM[
june to	@OKGF]
june ⏎	EG7:=m
juni	JL<LYQ
junio	XZ=<EE
junior	g7?QM3
junior ⏎	aFEDJE
juniper	MN?MDZ
junta	WB@YH<
junta del	WB@YH<
juror	5>ZBEf
jury	1:]ADc
jury service	8<TCHc
jury summon	BAGLHc
jusqu'au	>P""eS
jusqu'au décembre	J@?Aa=
jusqu'au janvier	GIB@a<
jusqu'au ⏎	ZGFDU>
just	6a=[aB
just to	>aDHDN
just £	?FFHaB
k	4eIG-U
k .	FXU=9Q
k is	QREXG@
k ⏎	?cUA?E
ka	6b=DCN
kaap	XQ?>DL
kaap mutual	XQ?>DL
kaltmiete	<CXXGO
kan	[Q63:U
kann	^=C?AR
kanoma	KFG_O@
kanoma department	KFG_O@
karte	A_8TS8
kassel	@PBCSW
kassenwart	SDAZJ=
kassenzeichen	fC=?F=
kassenzeichen ⏎	bE@AGB
kaution	N<a<F=
kaution von	Q>]?H@
kd	XZNBD?
ke	T<ZJKN
keene	F?JEJc
keep	Na1G<N
keep .	>>VFY[
keep for	UFO?KW
keep it	W_?B0B
keep the	_PI56L
keep this	:EOVJY
keep you	LdQCA4
keep your	OV62XR
kein	aKO9Q2
keine	8ZEOMS
kennel	OQ=V@N
kennzeichen	X?>>GY
kept	FY6Q7Y
kept until	D?DTE^
ker voaz	aDD?DR
kes	[CKJW=
kestrel	OLVZ<=
kestrel bank	@DX[KC
kettle	T6SK8Y
kev	:SCXYJ
key	N[,4JU
keys	Un2V6"
keys on	>cHIJ@
kfz	QLPR@I
kg	.MOR^C
kg ⏎	4MVWT?
khumalo	[K?FLQ
khumalo ⏎	[K?FLQ
kia	6QNNYN
kia ora	7NOOYO
kid	]O@D=J
kids	=G1TcE
kies	LO9X;Q
kind	MPTO5J
kind regard	<J>ZEY
kinder	bFGIHA
kinderen	H89=W^
kindergarten	@FIKJa
kindergeld	9Cg?B@
kindertagesstätte	bDEFK?
kindly	pI<F*6
kindly let	h@BBI<
kindly pay	cKK?MK
kindly remit	aBEEJE
king	X??CQR
kirti	aYAEF;
kirti mandir	aYAEF;
kit	<GEXUP
kita	eU9=D;
kitchen	ATJQaC
kitchen ⏎	7U<<YZ
kkk	?ABHFa
kl	[O8PBF
kl ⏎	]X?NF0
klaar	9PS>C[
klaar .	>R?CG]
klang	LNOaOC
klasse	GT=>DZ
klasse b	P@CEHa
kloofnek	QD?TGU
kloofnek primary	SF@THQ
km	bA;Q2I
km h	g<=NB2
km ⏎	XDGZK?
knee	U??WHN
knock	ZPK8W2
know	=VM'7e
know by	'W3A6l
know that	@XDJIS
know you	@[VCT<
know your	]QAJQ?
known	@PPUMT
kombi	BdCDG;
komen	<<?B=g
kommt	:Od49H
komt	RPS:AM
konto	L"r:*0
konto .	D4l3<7
kontoauszug	>BBAHb
kosten	Z<LC8S
kosten €	^AO:F?
kostenrechnung	ZD@TIA
kowalchuk	FUYXF"
kowalchuk m	OG^BF>
kowalchuk ⏎	US;_7.
kowalczyk	FI[C=S
kowalczyk ⏎	GJ@PG[
kowalski	aE@AFU
kowhai	EHB@Ka
kq	QD@XGU
krankenkasse	FFa4?Q
krankenkasse ⏎	T=U@MU
krijgt	)Qd@RI
krijgt u	:^;OBP
ksh	g"TTY"
ksh .	Q>;^T9
ksh by	VHXJK@
ksh ⏎	g0P>U'
kt	LaOFG8
kuala	@FJaKJ
kuala lumpur	AHKaLH
kulkarni	6=^WHR
kundennummer	IU==E[
kundenservice	S^HDJ>
kunt	VY=<AJ
kurrajong	?ZIJDS
kvp	]TGCH@
kw	B<>O_R
kwame	TEZ:EQ
kwh	YKM@UG
kyc	@BBE]U
können	@a;Q6L
können sie	<a>S8Q
kündigen	;j>BF4
kündigen .	>h@DG6
kündigung	'l(J7P
kündigung ist	?[@BJR
l	BRCI+d
l .	B=[U<L
l ⏎	NW69=[
l'année	H?U:WS
la	DSFH&a
la calle	AZAWI=
la cotisation	bEI@IC
la cuenta	S>^=H;
la encina	N=<VDW
la galette	aCC=X9
la haute	DbHFG<
la junta	WB@YH<
la oficina	<bX@J:
la plaza	]N@?BM
la signature	]?BTE9
la somme	O@?aF7
la sua	MT@REK
laat	9U<??^
laatste	?_A?GK
lab	NQB<EZ
labor	NEB<H^
laboratory	KEI@Ka
lad	M@XEXA
ladi	WM9;SL
ladi and	?YKLLW
ladle	;^?@[;
ladle ⏎	;^?@[;
lads	a?<=<T
lag	O@TTH?
lake	PN5TOK
lakeshore	S<IM@Z
lakshmi	]IBPT=
lamb	CV=AZH
lamp	H@a>>Y
lancaster	?G@ANh
land	?JRY0R
land on	>PGEN[
landlord	5dYI1G
landlord and	<aYGK@
landlord ⏎	@^JMMI
landlord's	Mb?:BM
lane	O->7.t
lane surgery	AAFHIb
lane ⏎	NAN=;b
lang	<Y:@_9
lange	;_B[H=
lantern	<WBSX?
laps	Qj0-Q'
laps if	[?HDZB
laps on	Na@FN5
lapse	Ah84?D
laptop	OO8F]=
larch	<_9SUE
large	M7=?ZZ
large print	AGKIDa
larkfield	P]PAE9
larkspur	ZGG8WE
las	RF@%Ea
las :	;RBDB[
lassen sie	TYDIF?
last	LV%SLT
last .	BXDF[=
last chance	@YICYA
last date	l@;G<2
last day	>SX0a@
last direct	XAB@J^
last instalment	YB>XI@
last lesson	PND>CY
last one	Z:;_<8
last repayment	Q>>TAW
last time	LF8ZES
last will	>BGHLc
last work	AU^IL=
last year	_T2K4K
last year's	=UD??a
last ⏎	cCGEDD
lastschrift	[A7ZC@
late	[&MNKO
late .	O>[>OM
late fee	PH8aU:
late night	?RIZT@
late payment	aHJRF=
latecomer	QGDW?Q
later	gUM,1>
later .	SaK?AA
later than	hDS.=B
latest	o#Q'FI
latest .	a2a46:
latest by	ZD@AIT
launch	P?A>]B
laundry	<YH?@a
laut	OFX;CN
lave	9Z@?]7
lave vaisselle	@MEE^>
law	M^M9<K
law and	SWITL>
lawn	@J8^XG
lawn care	DE?[VE
ld	@PGJK_
le :	_[AAE@
le avril	N^T=A7
le compte	aGFDJ?
le confirmamo	=??]IY
le décembre	a4OJ*G
le er	bF7M?I
le est	:@AbER
le février	NQ"<]K
le informamo	RX:QC=
le janvier	A?QS>^
le mai	BN@AF_
le mars	G_Q37N
le novembre	^A=OE?
le service	GW@DDW
le virement	=AcDHB
le à	W?CWBI
le ⏎	8NVL-a
lead	T9F;YZ
lead to	XC@?ZI
leaf	SR;WLA
leaflet	I?CCaA
league	ZJ=TP:
leak	NVKU>J
learn	W37-eK
learn to	KCEE_?
leas	BbHFJE
lease	8u+G39
lease agreement	=aLIKJ
lease term	BaNLND
least	ST><KT
least days	@ZJKMT
leav	O;S6Pa
leav us	BJZ<EX
leav your	iR33@:
leave	I_RG"M
leave .	?hBCM<
leave begin	<<aCES
leave it	b>QI7B
leave the	DV;BSW
leave to	@ZB]KB
leave us	<PdAB>
leave your	R<9^DN
leaver	?XWLJM
leclerc	aZ-E2:
leclerc luc	_NE?GP
leclerc ⏎	Na:S;5
ledger	QDE^I;
lee	R::U=Y
leed	5[K>>Z
left	HoHH@4
left .	F]37a0
left :	@h97:C
left for	f@:>IQ
left in	[>FKGU
left on	<gLP>9
left the	FS<_E>
left this	WAW>LO
left to	.GGa<a
left your	fF;ILB
left ⏎	HlI8::
legal	QGH6Ea
legen	;f@EG<
leiden	^>BGES
leider	U^4<CI
leider nicht	:^=CIR
lemon	GDVD@Z
lend	Ga>AFR
lender	DS><Db
lens	Ma?QP9
leo	eACDHG
leonie	QMN?MU
leopold	@Wa?HK
lerato	UYBPJ@
les	[;8?VS
lesen	B?@GbA
less	O@aFa*
less .	=CFV[O
less deposit	fI?>GE
less than	9Ya;SH
lesson	b>%AYB
lesson :	cGCDFC
let	D[F6,^
let it	NP36<a
let us	NaY33A
let you	GeAE?H
let's	eOCCB:
lets	7rR>;1
lets you	=kCFB:
lett	5eECDK
letter	K,)gC^
letter .	_;-'Oa
letter of	=?9bCX
letter will	HPH[K?
letter ⏎	C?;[UR
lettre	A_DCY8
lettre recommandée	L^JIJ?
letzte	aU==B=
letzte frist	dA@?FE
letzten	>TBEH[
level	CUJJ4^
levi	Z98XBK
levy	g=+[A6
levy $	ZV=O>?
levy for	]@@VBB
levy statement	]KHSJ>
levy ⏎	S@MQFO
liability	RcOLE2
liability $	FaLKM>
liable	fLA@I;
librari	LN=TBT
librari ⏎	UOAWE@
library	JF>W=Y
library ⏎	]<IP;H
libro	97U=@a
licenc	DaGIEC
licence	I{"F<.
licence .	RVDTG@
licence for	?fHGD?
licence is	PLH=F[
licence key	BaHFGC
licence no	S@DVCS
licence ⏎	Wf7BN-
licens	NW7T7H
license	Ld47TA
license ⏎	>bBB=F
lichtbild	EaHGL>
lichtbild und	EaHGL>
liebe	ZOP9(H
liebe eltern	a=>CGT
liebe familie	RVLOE?
liebe frau	JY9?CT
liebe mitglieder	dEDHK>
lieber	:g]79)
lieber herr	NZQDF:
lief	BEGHFa
lieferung	P>>A_@
liegt	YKE:@V
liegt bei	TDI=GZ
lien	[H;6WK
lien sale	bCHCEB
lieu	IJ/URM
lieu de	?[E@a?
lieu le	S8=[=J
life	?BRNTa
life .	B6HFRf
life assur	JV>RJP
life assurance	S@GQMU
life insurance	EM@TN[
life ⏎	;URQRM
lifeboat	;BRZHV
lift	a526Kc
lift a	a<GFEQ
lift ⏎	^<GF@V
lighthouse	OA<XAX
ligne	^R:7AQ
like	TH">Hd
like .	J8:8^^
like to	DW9::b
lim	YGRJ@J
limit	XTG"]G
limit .	VTA<TM
limit and	EbLNM@
limit ⏎	NHZ>JO
limite	bT;9C7
limite de	WZHCL<
linda	TTWED@
linde	UT9:AU
linde ⏎	VO:;CX
lindenhof	bA:QGA
lindgren	:>O@Ic
lindgren ⏎	@DWCK[
lindqvist	XF@DAX
lindqvist ⏎	DG>RI_
line	LI:?XY
ling	AYYPL?
linge	KZ@?V=
link	OA?+eP
link .	MUCB[?
linkway	cAIBGG
lion	EA<=Oc
lisbon	FEV<A_
list	W=)FPZ
list .	aSAU;*
list for	J;BOGb
list of	?Q?GKb
list ⏎	<DB<Qb
liste	?FFJLa
litr	F>FPXR
litre	NJ<TSN
little	Q8I<N]
little acorn	O<CP?a
littoral	S@V@X?
living	8N]?PS
livraison	Q?X:Y9
ll	DGEAOe
llc	XLO5BP
llc ⏎	PLR<ES
llp	VLT?HH
ln	>SELJ]
lo	LY6P>M
load	U@[=HL
loan	S</Y>[
loan .	@CIEFd
loan a	eC<=IC
loan date	F@ZTKB
loan ending	R@;]F@
loan from	D@>YXO
loan is	9FVbI<
loan was	YH<WNQ
loan xx	LBH^K@
loan ⏎	NAPT;O
local	^>IH[=
local property	bD@DMF
location	KeI>CC
location :	JaFCHI
lock	aa*G[*
lock in	KT>B_9
locker	9d:7SI
lockridge	VcO+,?
lockridge state	XU<=HQ
lodg	^7TN:=
lodg by	jB;II=
lodge	OaI:6G
loft	P=NSa9
loft ⏎	SGQUK@
log	W^<;=J
log in	Y[C@B?
logement	T9QUAI
logg	VaGDI?
logistic	K9YAEU
london borough	@YLNLR
lone	DRWIX@
lone pine	DRWIX@
long	UD-ONX
long as	RM??=a
longer	5m:_B*
longer appli	?CI[HW
longer be	IaJIJ@
look	OWS27O
look after	Y[LDA5
look at	%cPJDS
look for	KP^@I;
look out	RB]>J@
loon	[EYHJ>
loop	T@FFVT
loopt	3Y9I[A
lorraine	S>AXJM
lorry	=VCDTW
los	K?TG2[
lose	KY442_
lose you	CdEGE@
lost	Qg2:;J
lost .	Xd68<3
lot	]1IaD<
lot .	P;S@aA
lot ⏎	i=:N;5
lote	A<aAIV
lots	b;8<WD
lots of	aGEFID
lou	<K>_AS
love	S>SLTI
love to	_F<EV:
loved	BM_HG@
lovely	aCJP:M
lover	88BAk9
lover ⏎	?=EEe?
low	V=M:VP
lower	^R777P
lowther	;VaJIG
loyer	Y=;ZA6
loyer de	^@@MD=
lp	8=[IEZ
lp ⏎	=D^CHQ
lt	KYOaM@
ltd	a?];EA
ltd ⏎	U;g;JA
luc	[ZL6>D
luca	QTGZK;
luck	7=aZDI
lucky	<CTDb>
lugar	CCEAGc
luis	@EHYM[
lump	F;]T@M
lumpur	@HKbLG
lunch	IG5BRa
luz	TOD>IU
lycée	B?AYF[
lyon	<RDNHa
lyon ⏎	;IGSLa
läuft	-m/4;L
m .	PV@TCD
m k	=CAAFb
m pesa	O@bKA5
m ⏎	KNV[3>
ma	MCACAb
maak	cR><D;
maand	HUa8>F
maand .	;>eDEA
maart	EZBK.U
maart .	MRHE1W
mac	>HEBEa
machin	BaHFY>
machine	;V6R;Z
madam	AjO@U0
madam ⏎	KXSDV>
madame	RTHC)V
madame monsieur	NTB@FS
madame ⏎	NXATF=
made	H5aTOL
made on	<FVZ>Y
made the	Y?DYJG
madrid	<W<7C^
madurai	ACJHMa
magistrat	Z57WAP
magistrat court	U;9XCP
mahnung	U76b@3
mahnung ⏎	h?@7F?
mai	-E0TY_
mail	5YmR"7
mail .	Q=O^G;
mail by	:D_RHL
mail it	O;a=EJ
mail to	a:<PEU
mail ⏎	IVa>>7
mailbox	ZRTGG@
main	JS#1Ge
main street	L]D?PH
maintain	bF8AHR
maintain sufficient	gC;;IC
maintenance	d<F)3Y
maintenance ⏎	LGLDMa
mairie	FK:I4a
mairie de	MN=M9Z
maison	@<B>cF
make	fQ?=;G
make a	OcHIE:
make it	]:Q>;P
make payment	aIGFLD
make sure	gR:FE4
make your	c<CAGU
maken	Z<T5?Q
making	EK;>aO
malabar	=Y@EJT
male	O7C=Gk
male ⏎	GAKIMc
malerbetrieb	aF@EDF
mall	AbELB>
mam	>S@>?b
mama	_FS8;C
man	a;A.OY
manag	?SETMS
manage	_K=;GP
manage it	aFIDND
management	[LG0PQ
management ⏎	QWR>W?
manager	?QPS<V
manager :	A@MJKb
mandat	_S@DD<
mandate	DM9^EQ
mandate for	=S@UHU
mandir	cV=BC7
mandir college	aYAEF;
manor	Z<B?[F
manque	_:;8=a
manufacturer	=NGOM_
manufacturer's	?QDH]D
many	<K1]MW
many of	BFHLKa
many thank	E>C_CQ
maple	OY7MUD
maple harbour	SPA@TQ
mar	JP'@ZX
mar .	>NEWIV
mar to	C:QS[M
mar ⏎	RV-BWI
march	L[)%[[
march !	JX8:9Y
march .	Fa48ZO
march :	J@:R@a
march ;	PWV>>E
march ?	cACHDE
march and	1VK:jH
march at	R4N<;b
march by	<RYHNY
march has	@TBCJ[
march if	W<FGE[
march is	9OB^FO
march so	X?UDJM
march the	MTP<V@
march to	NG.HT]
march unles	[YAEI<
march will	U?[@W;
march £	]JQ>K?
march ⏎	G]#IGa
marco	?QCRGU
marcu	CO<8<d
mardi	N<@=>a
margaret	U^9S"=
margaret kowalchuk	>U@_IE
margaret ⏎	KRRUA6
marguerite	aS<EIK
maria	IgIHJ7
marine	7[BCCY
marisol	R_H6CI
marisol ochoa	:d@DBH
marisol's	KYZG=>
marisol's cake	KYZG=>
mark :	FaLJN?
market ⏎	]>@CUA
markt	@WEJKU
marlowe	VTETD@
marri	6DOCDf
marriage	I7:VCa
marriage certificate	SC@YLL
mars	Y^I'.F
mars .	M]S6;A
mars ⏎	Q^EEI<
marsh ⏎	LW[FJ<
mart	E8ULUR
martha	=BIVK^
martin	;WE=HY
mary	N?XEFO
marzo	NTNS0B
marzo .	NB4Z>Y
marzo de	C^QR>:
massage	9fDBO7
master	^=<XB8
mastercard	_3<aD7
mat	IC>WOW
match	U4]4KG
mate	FB;UWR
mateo	UN:NAO
mateo's	aTFGA;
material	QGFQ;R
maternity	BJi7>=
maternity pay	::dACQ
math	2GR<[Z
matrícula	NZ>AV<
matter	b-5XNI
mattres	AM?VJV
matur	F]]?@1
matur on	:YaCF6
maturity	EdTE:8
maturity .	WRUGG=
maturity date	:[RDHL
maureen	W]W<<3
max mustermann	CIKKOa
may	N[%I@a
may !	O[FEF@
may .	Hf3LI@
may and	;H?QVZ
may at	S?HIJ^
may be	a>-3Ja
may concern	@=ZGMV
may follow	fEG;K@
may lead	cKHCJE
may need	GLD@[L
may not	RcF>EB
may pay	aBI?KR
may so	<QWEHY
may start	@AHIW[
may to	QOLO@O
may we	X<RWF=
may ⏎	@HK=Q]
mayo	KQ:WAI
mayor	7I>@aZ
mazda	VAAXS=
mazda hatch	W=JXKK
maître	i??;C:
mcst	OCT?DZ
md	CED@Gf
mdm	VJSF:K
mdm brandt	RXFTH@
me	zG"D>@
me .	XV==BM
me a	OJ=TAR
me before	a<BAUO
me by	g>.2RB
me on	_@AEJU
me the	?QGZHO
me till	XICSB@
me £	dABBDE
meal	I:T=XV
mean	ab<52E
mean a	aHAHIL
mean you	VOZGJ<
measur	Q?HR]@
measure	?=X>[P
medical	@V4EKb
medical aid	PB<WJR
medical card	YZDIM>
medical center	b<?PKB
medical payment	JaNNO@
medical scheme	TDL:CZ
medical ⏎	D@EXXK
medicare	U>K9<a
medico	>^D9DP
medien	P<=KAV
mee	WN;P?P
meer	K@4a@R
meet	Y/9"@l
meet january	@LHLNa
meet on	Y9:C?a
meet you	?>EHZa
mega	MFEIa?
mehr	2a6^BM
mei	Q=0Y5Y
meine	Z9XBB9
melden	=P=AGa
member	GA[=HW
member :	?>]0@]
member id	?WMAJW
member no	>YHEHV
member of	K;MXAP
member since	?aAFAS
member statement	AGBGJc
member who	OUTUH=
membership	:k#P"S
membership card	GbKH?B
membership is	KRB9A]
membership will	?aHHLC
membership ⏎	>^E<BV
memo	[M:LDM
memorial	T@UVD<
mend	U6KI;Z
meneer	@VLN>T
meneer hoekstra	QUBUF>
menon	?CSGI_
menu	X<:NQP
merchandise	=a?>@[
merci	G0J]HS
merci de	a?G,QT
meridian	@JAXIa
merlion	7XX?DY
merrion	@PCVZC
merry	=DRaA<
merry christma	NJ?]GB
mes	USQR=8
mese	HNQ<aE
mess	TG=YIC
message	BO?]@R
messr	UF>ZME
met	3OKWQT
met by	:J=fLB
met de	PD[?HD
met december	]@Q>D@
met februari	BXCCZ>
meter	k(ND2C
meter .	eBCCG?
meter read	aEV9JM
method	T?RFHV
mevrouw de	HU7V<Q
mevrouw terpstra	VRR?ID
mevrouw vroom	POB?AW
mews	KV>^G<
mews ⏎	GW@_G>
mg	6TQ@@[
mh	JbEGK<
mi ⏎	@PSJNZ
mick	8FRECa
mid	?CDaF]
midland	>RMA_A
midnight	7Y#2gN
midnight .	@@GFBc
midnight on	Lb-=X<
miete	J4/aA_
mieter	R2X8AS
mieter :	Q@T?HU
might	aW>GBF
mijn	[8:=?[
mila	@OWDLT
mile	<^B91X
mile ⏎	<XC@FZ
mileage	B^a2BF
mileage ⏎	?YXILQ
mill	AUS3IX
millbrook public	CIZYJ>
million	=<SSVR
milner	ZI=P@L
min	TT)JUH
min .	QZCBS@
mind	]J/M9L
mine	KRPC<X
mini	G9<QaN
minimum	fS)<EH
minimum payment	fD7HF=
minimum term	9aGD=V
ministry	8[_<CD
ministry of	9Y_=CF
minorée	aFGDED
minut	*LDDOj
minut .	PJ:>SX
minut before	@=CZEQ
minut of	9DBEUc
minute	;PCMYQ
mir	_3J:>S
mir das	^B>CKQ
mirador	:CVWV?
miriam	aD?FIM
mirror	CaJHFG
mise	XOT<EH
mise en	UTB>FM
mismo	U[EBI<
mismo día	U[EBI<
miss payment	dEC>KD
miss the	LE]:W>
miss you	GJ7YTP
mistake	aC>[D@
mit	5_WNBF
mit dem	8ZYAFP
mit der	C8FZI_
mit ihrer	@OD_J@
mit verwarnungsgeld	gECDJ6
mitgli	OaBBE:
mitglieder	dEDHK>
mitglieder ⏎	dEDHK>
mitte	Q@V@IN
mitte ⏎	Q@V@IN
mittwoch	>TWBDP
mitzubringen	EaIJM@
mitzubringen sind	EaIJM@
mixed	CCDGaE
mm	@WGXFP
mme	?F[N4W
mn ⏎	=OKILa
mo	Bb?HQH
mo ⏎	BbFFHA
mobile	VJBB+^
mobile ⏎	_?;P@K
mode	ERGbI@
mode of	DZOWN>
model	>Q>8WX
moet	a^<>G9
moira	@RFGK[
mois	:RVVPF
mois de	AGWaJ=
mokoena	aOHM4G
mokoena n	bIBFKC
moment	SYBGE>
mon	H>?6Hh
mon dec	HBB<N^
mon feb	@BZBF[
mon jan	O;D<<c
mon to	@A?GWa
monat	lS.6>4
monate	EbO=AE
monatlich	CCa;AR
monday	[E3AMX
monday .	aDHIEC
monday april	9KDUK_
monday february	?BFJV_
monday january	f;8:HK
monday march	FO@XDT
money	m2VM9;
money back	8[TGEQ
money by	g7FMC9
money in	dI;UE:
money is	NBY>FQ
money on	dK==;F
money order	j@@7GJ
money should	@INXIS
monitor	]UR9A;
monsieur	KZ<B0Q
monsieur ⏎	PT9P?J
montant	^4EJ6M
montant :	DBU^G=
month	RiEHT"
month $	c5@MO>
month .	0^KQ[@
month :	TBM:QV
month after	U@[FEA
month and	^Z.MG9
month at	Ac:T<F
month deal	@bKIED
month end	k3R/;6
month for	ALA>c<
month free	LLBDa<
month is	[B[:M9
month of	;aYN:8
month on	R=FDZU
month so	5V_?W:
month to	IZR12S
month's	I72X@a
monthly	N=NB4d
monthly amount	VE[AK?
monthly contribution	WT?IHM
monthly rent	8iKFJG
moon	P>C@F_
moor	[VC?FA
more	C_OF>R
more .	G]?VAJ
more than	KIT3NW
morn !	<@FZa;
morn .	=YY8MO
morn of	cEBGKB
morning	eJEGHA
mortgage	D]%b0G
mortgage account	<SBXIT
mortgage company	LFBcI:
moss	:5S;Ta
most	LOR9JS
mot	UJCT=O
mother	R7?EX^
mother's	N:HMX[
mother's name	J>MLNc
motor	Ld;CU=
motor insurance	Q]T>I7
motor vehicl	KOC;HZ
motor vehicle	?ZGQKN
motorist	EgLMJ;
motorist ⏎	KaNNLB
mount	KMKL];
mountain	^METJ;
move	4_PAFY
move from	>TZLEJ
move in	ZDBE@V
move out	@VIaJD
move to	6b=D;V
move two	=HXE^>
moved	MMW-,Z
moved in	aT8<EL
moved out	ECc@L>
moved to	IT<TBY
moving	7^3RUM
mr	U[HF>E
mr .	7QQSZF
mr achebe	AEEHLa
mr and	SOSWO0
mr desmond	MIVXK?
mr mokoena	[UCEI=
mr mrs	?V0QVR
mr r	9]_BJ=
mr rawcliffe	^J?DTA
mr s	LWOS@8
mr t	PE>TGV
mr van	NVDWI@
mri	BCHILa
mrs	MILbF;
mrs .	FMGY:R
mrs a	RH:YER
mrs e	aL?ILD
mrs f	;ND]EN
mrs l	>ACCLd
mrs mulhearne	UB]>G@
mrs rawcliffe	MIX=V:
ms	E_=L.X
ms a	iC@?G=
ms daniel	^Q@EH?
mt	IcLJJ<
much .	eN;GH>
mud	N<>aON
muddy	CE=XUT
mulhearne	dM[8-,
mulhearne ⏎	_UP+7;
multi	=aDCDQ
multi trip	FaKJF@
mum	Q]4O3I
mumbai	=U;PFY
mumbai ⏎	>SEFMa
municipal	_HKL=E
municipal de	QP@GEV
municipality	RJ?THP
municipality of	K?FVIX
museum	>aQ9K@
museum ⏎	;VVBRI
music	EL=N;a
muss	Z[;G=E
muss bis	_U;EJA
must	fe."R8
must be	e]";>D
must come	=_HEFL
must end	CEIJaA
must have	M[H9=P
must pay	O?RCa9
must reach	eB7>FN
must send	EF@NLa
must tell	CaUJL@
mustermann	?QGCI^
mustermann ⏎	@TIGMY
mutual	S_F>8M
mutual insurance	GaMLND
mutual ⏎	=_DTGA
mutuelle	CYZM3E
mutuelle des	GWTJ=J
mv	@VHM[E
mwst	b>P9=E
mwst .	aDR;?@
my	lU,>-G
my account	kB;AI:
my daughter	?UDIMX
my last	@WEDGX
myself	WMTCF@
más	L7>RWT
mängel	?^UDG>
märz	E[A.MM
märz .	UOSBD>
märz ⏎	<>DG[W
möbelhau	PAAS];
möchten	=k;@E4
möchten sie	>dAHI>
möglich	WPG6BO
möglich .	^<M@FH
mühlgasse	OCM?JX
n	Kj(Q#O
n .	^QDL<>
n a	8LP_KN
n th	?YJTNP
n ⏎	PY;J/S
n'a	Z@D?Z;
n'a pas	Z@D?Z;
n'avez	M;=aER
n'est	;b?SBF
naar	QJM5SP
nach	aM?TG1
nach dem	VPR>H@
nachzahlung	R6]H83
nachzahlung €	V=LQ=A
nacional	CSC@J[
nada	.9Xg>7
nada .	<BaPDA
nadia	@N<FGb
nagpur	N?RSNU
nair	8B=ORc
nair ⏎	@HAPJ_
nairobi	_2R7QH
nairobi ⏎	_:X?B;
naissance	BfGFI=
nakagawa	=OK[LQ
namaste	Wc;<;8
name	7d0+:l
name .	[UHGI=
name :	9SJ97f
name and	Y7B?Fb
name has	YXGCG?
name in	;SAGGa
name on	]H:@VI
name to	@GIMLa
name ⏎	>aDDHP
named insur	@aHIJJ
nashik	J>]?ER
nat	CBT@I_
nata	RDX?GF
national	FQb57M
nationality	AgFBF>
natural	iW85?7
nature	^8SHGN
nc	aLOGOD
nd	W=JENL
nd half	cHCBFC
ne	:d'WDN
near	J:O9;e
near you	A<@BCg
nearly	<fF1X<
nearly over	@dKLAA
nearside	U@GID[
nebenkosten	O=TIIT
necessary	9JB[VO
necessary .	?CD^XA
need	MQ=[9O
need .	/9UcUG
need a	PY/DX<
need before	LSC^C=
need do	?@U=I_
need it	h=:9CI
need not	:=HgFG
need the	bO@33O
need to	:NMZ"[
need your	VS9HTC
needn't	.1[ZAa
neft	<HaBKM
neighbor	Y?GFBW
neighbour	E0N3jM
neighbour of	Q>HHZQ
neither	g4<@EQ
neo	^LG37N
neo ⏎	aWQ?C9
nest	XRH@JI
net	U"y3(*
net pay	3>p>F2
net to	>IaHGE
net ⏎	ZA];CG
netball	VC@XFJ
nett	@GTWJN
netto	G3i19B
netto €	<Ca@CO
network	>YGIDX
neu	R9;=ZW
neue	E_30=W
neuen	RaM3@D
neuer saldo	=A?UGa
neuter	Y?D?Ia
never	LHO=OX
never came	La=ECD
new	NI.EZ]
new amount	H@LXGV
new balance	E@9eG:
new card	=WEO:W
new certificate	>aCYI5
new charg	cNLANE
new customer	J>GEe>
new day	>GEBEc
new deal	Ja@@<K
new monthly	:CZVJO
new ones	FaMHGB
new place	==WVHU
new price	TUA[A7
new rate	L=c?DC
new season	E^HGS>
new year	W@42f>
new year's	WaBCH<
new york	aKJBMN
new ⏎	?FKLLd
newcastle	@GAH[Z
news	GA]W7L
news !	=SXVN8
news about	HE^TK<
next	@>8P9j
next bill	EQLaB4
next clean	AIAbEA
next day	AbJHFB
next draw	?JdFEE
next due	=DSHJ]
next inspection	B<CDEc
next meet	HGEGFa
next one	HWR>QI
next page	KaNZP9
next payment	I<b>JK
next season	>CIYHZ
next service	A>DUIa
next year's	T@HDH]
next ⏎	>CDGFc
ngozi	?NXPS?
nguyen	J^PPA9
ni	A;WCKe
nibbl	NFC?NZ
nicely	OYBGS?
nicht	3]?j"G
nicht .	@12fAU
nicht bis	RcCCJ9
nicht mehr	6a;XDP
nicht von	BbEFH<
niemand	N<W@DV
niet	FN4R"a
niet meer	<E:cCO
niet te	1-Wa?O
nieuw	=eD@E<
nieuwe	IK9[AS
night	KL?MaA
night of	];<EUG
night ⏎	VTQV=0
nil	%:L{8:
nil .	:@?cKO
nil ⏎	?LQh>,
ninety	aM?IHA
no	5YA[>_
no .	QaHM5G
no :	FM@_CP
no action	0BOkEB
no balance	IFAaA?
no card	YNCBT<
no cash	a^<AP1
no change	JZ>>RF
no charge	D<R3X_
no child	aHGLHA
no court	>GCaIS
no exception	f<BBJ<
no fee	M@DDF^
no fees	B@DDEc
no form	?A[AIW
no further	LPMb?2
no good	?NGUHY
no hurry	^BXFK<
no join	;?CDf<
no later	cDY%1F
no longer	/hEf-1
no money	W:T3AX
no more	PY>WF9
no need	0JZQ?Y
no new	<Ja=EO
no obligation	99@@^Y
no payment	I<9_GM
no penalty	:EEeKD
no puede	Y:FFHZ
no refund	N]7T;B
no rehearsal	@DIJDa
no rush	Y>DGFX
no se	:A>aFY
no tax	TUWDK=
no tiene	;=SYHT
no ⏎	?ZSX<E
noah's	>UGBKa
noah's place	>UGBKa
nobody	HS@aMD
nobody will	;[E^H?
noch	ka-"@9
noch bis	@e17TL
nog	_]/F59
nom	Bf@:>I
nom ⏎	L^MLM@
nombre	V>ADKa
nome	;QX@JT
nome name	@IJFNa
nominat	AKbDMA
nomination	@PCEDa
nominee	<_DELP
non	^K6N0N
none	DB/^B^
none .	BAKDFc
none ⏎	;X>TPO
noon	KD"7a^
noon .	AN>BaQ
noon on	OR3N]D
noon ⏎	T@A=NY
noor	8ZB?TU
nor	[3;VCU
nord	QFa>I@
nord ⏎	MFa@JA
nordlicht	?UaCI?
noreen	WOTC0H
noreen mulhearne	U]GBG;
noreen ⏎	[7];:H
normal	A-FBMl
normal day	=EAFT_
normally	:;d;[?
north	GH=N:a
northern	a-X6;M
northgate	DVMJZ@
nos	7WEYKP
nosotro	<]EVIC
not	IX8YRD
not .	X=KDNS
not a	5BP[DY
not be	DN.]UO
not been	cJ<7CO
not cover	UKR9GR
not drive	C<GGNf
not even	AaLLKC
not for	V]9>P4
not have	;:T;Jg
not in	a?UB>:
not later	ZPB7RC
not make	:?VUI[
not need	5TR_AG
not paid	j:T7A0
not pay	3AKrD6
not reach	aAQ?MD
not remove	FaJEH@
not renew	?iJBC<
not returnable	JKLcMF
not take	9QWTLO
not taken	>fCFG:
not the	[OWDF5
not to	WVA?VD
not transferable	CgHC?=
not valid	2Y=9^F
not you	;PbHED
nota	R>R>EZ
notarial	T>FXHH
notary	=RUC@Y
note	Qc"Z-G
note .	S@C?J]
noth	"F>}HU
noth .	-TDYTR
noth and	=aAT?I
noth else	@UFaH@
noth for	P=BWX=
noth further	>H>aKQ
noth is	-PNa:W
noth left	>:BPHd
noth owing	?ECYGU
noth to	%"KeQb
noth will	7^7VER
noth you	R?SJJR
notic	PaA8=M
notic that	S]LFJ;
notice	]F7R3Y
notice .	TK4J@Z
notice :	E3;QaT
notice cp	_K?CMP
notice date	T6MNJT
notice is	WE@FGY
notice no	ZDEWI=
notice of	a5NE6U
notice on	@aLMLQ
notice that	Y[;BFC
notice to	HKGD>_
notice ⏎	^LP9(O
notre	UR9Z<1
nous	FbLO"F
nous avon	M>U=D[
nous vous	@WZ6AQ
nov	O@EVHN
nov $	PBMaE6
nov .	Q@QIKO
nov :	_F;RG<
nov and	SJKZD9
nov to	S<DG]I
nov £	iC88@?
nov ⏎	@LBULS
november	X8_D7F
november .	K@ZES@
november :	K?RK>W
november and	K,[O5[
november at	B@GITa
november is	]XDEG>
november ist	N;REKZ
november to	CHaHIC
november you	_F?FGP
november ⏎	ULDK)V
novembre	^*EZ/?
novembre .	Y<TQB9
novembre :	VC:WB@
novembre ⏎	[D@PGE
noviembre	a;7;<U
noviembre de	gC=@C>
now	<F4e]J
now .	Ua=H=D
now :	IO:bH:
now clos	;F=fJ?
now due	dC8JHF
now have	JB<ZQS
now on	H>YCFW
now runs	@RF>IZ
now £	AV=VX;
nowak	OG>ZIQ
nr	:YaM,E
nr .	<VaN,C
nr :	SQX>KC
nsw	^WD>J@
nsw ⏎	YYGAJ?
nu	;[AHGV
nuestro	[A>CDX
nuevo	8RUUW:
num	?ABOFa
number	CV>"Kl
number .	UAK?D[
number :	2Y<3Am
number and	I[BI?S
number by	aCMHI>
number has	V?B?F_
number of	@eX@B@
number on	OHa7V1
number will	;S@X[>
number ⏎	_FB;=^
nummer	TT?=CU
nun	]FFTK>
nur	1Z#(s&
nur noch	;cADV6
nur €	<;;?gB
nurs	ca85?3
nurse	;PG@D_
nursery	IW/S;V
nursery ⏎	K>:T@]
nutzungsrecht	CUAaM=
nwosu	ZD<?N[
nwosu ⏎	VG>BCa
nz	I?KIMa
nº	VT>9AV
nº ⏎	aGB?FC
nächste	3FF4;c
nämlich	R^ACJ;
née	?@O@Gb
née le	?@O@Gb
nötig	:P]?HT
nötig .	:P]?HT
o	XB>9@b
o b	M=JELb
oak	VO>;HX
oat	CFKGJa
ob	G>DKEc
objection	fU?<J9
objet	TI8OAT
objet :	[M=<CR
oblig	aI=DDO
obligation	?6<N]a
obligation .	:=ANXZ
obuya	@aGGIP
occupancy	?VJIVR
ochoa	aY@15F
ochoa :	gE@;C9
oct	USMC>M
oct to	SKZ>LF
october	PDKC"e
october .	RGME3W
october ⏎	R7R>A^
octobre	ZCS;DR
oder	l546?H
odometer	E@JFJb
oduya	;YYFJU
oe	07<XZU
of $	a?:TVB
of %	^WG39K
of .	V;PM>S
of :	OZ:[?<
of account	L@:ZKR
of action	FEFDOb
of any	>MHPL_
of april	BBELMb
of assessment	Y5YJFH
of august	Y>VCMQ
of benefit	=O]=NO
of birth	+_6-G^
of busines	[MM?AG
of certificate	J?NMLa
of charge	?LVR:T
of course	a=O@IU
of court	@GZFOU
of cover	CaJILD
of date	EoH7A,
of december	X*LPQM
of deposit	@GZHKX
of employment	B<>GJh
of enrolment	B@CDY[
of eur	eADHI<
of examination	a@GCHJ
of expiry	:~E<E"
of feb	V=C@Ka
of february	[GQ4<P
of grace	j>A;J>
of gst	HMMeN?
of home	E@JLLb
of insurance	5p=@C3
of interest	;bCDKO
of invoice	FJICNa
of issue	@]=KBQ
of it	YWK+7J
of january	M=2Y3a
of kanoma	KFG_O@
of ksh	]>QQC7
of land	M>Y@KT
of legal	MAONOa
of maturity	LKYUL@
of may	>Q[FGR
of motor	DT?LGV
of mr	R?EJN]
of november	FFWY8N
of one	S:C<bH
of our	>3SO[X
of payment	2TGfDG
of port	SDM[F?
of premium	FaEILD
of r	aBOTT'
of registration	?OG?Ha
of revenue	GPZYL7
of rs	d9ZP3"
of s	YRR<C=
of service	S;9TKT
of shar	a<WBC?
of social	?NaEL@
of stay	FeINE9
of ten	E=D]ZA
of that	aOODJ;
of the	EEbDKN
of their	<CQIHa
of these	GaQ=CA
of this	NQ*ITW
of those	_JFJN@
of time	aDIHNG
of title	FAMILa
of two	@MHHM^
of us	I/aQ5L
of which	SUA<HT
of work	O8=TB[
of year	>LBYK[
of you	_MI><O
of £	l%P^H"
of €	R?O[LB
of ⏎	RR6=OW
off	:C'F~>
off .	NM=RPM
off a	7J;Ah:
off and	TdECF;
off by	ZB?WDA
off for	QCO2YQ
off if	XAFBZ@
off on	CL,>_V
off the	TG4RSL
off until	MRKJ[>
off your	R+5WcJ
off ⏎	7M;Wc6
offen	j40S>5
offen .	a>;SI@
offence	X]3J=@
offence .	AeEFDC
offer	5;C9x5
offer .	@DZPVD
offer of	M8PEHa
offer to	dP69>I
offer you	RR=EGW
offert	D>EDb<
offerte	:J>8bP
office	AOYL#X
office .	7fBLAO
office :	@_OCIQ
office by	YOA69U
office clos	eA@@CJ
office notarial	TAFXI?
office on	;Ca]H?
office or	aILBNC
office will	=OEVKW
officer	A5/K_c
official	5U=aCQ
official receipt	DGFbK@
offre	>@<T[P
oficina	1cP2BQ
oficina de	AZB@IS
og	N>Y:HW
ogunleye	>RVFRN
oh	IN=N=]
oh ⏎	K>HULa
ohne	Sh5(Q8
ohne abzug	i@;:>?
oi	?TI^G@
oil	==<^TW
ok ?	S@a?T<
okafor	EU9?E_
okonjo	;eLOC<
okonjo ⏎	;eLOC;
okoro ⏎	HaNMJ?
oktober	BOa<?I
old	0IXLI[
old card	@4BBGl
old cloth	UAAX?P
old one	9HZW:P
old phone	A@WFa=
olga	UEV?MM
olivar	N@=XHS
olivar ⏎	N@=XHS
oliver	;AWRFZ
olmo	8P>RD]
oluwaseun	I97SQ]
om	3[5JST
om uur	@aCADM
ome	KKNaNA
on .	BOIbF=
on :	;JH_AX
on a	CdDJEN
on account	]=E3BU
on all	9EP>e?
on an	T_JGL?
on and	?ERE6b
on any	GU?C[@
on anyth	O8T?UP
on apr	9W[MKK
on april	4YWUNA
on as	V?ICJZ
on at	B<@WKb
on august	;ORRGV
on by	UDP@IR
on collection	eI?>HE
on dec	PGOV#K
on december	X'dR"H
on feb	JR3MKU
on february	[YJ0+P
on file	McGBA?
on for	U[;W=1
on friday	OIaRA1
on from	==EAXc
on hold	;BCDa[
on in	@VE]G@
on it	@W1OSO
on its	<]fC4%
on jan	LPYSI3
on january	:<ScBX
on july	L<[M=R
on june	Lc*>SE
on late	[IR@KD
on mar	SL9R:U
on march	GdA1NO
on may	&YD]HR
on monday	SP7P;S
on new	O[EGT<
on nov	LKUR@K
on november	S%aKEI
on october	QDI1:b
on or	UBf,6F
on our	FQ/KUS
on receipt	dBCAG?
on sale	SK=:^B
on sat	K6a:6V
on saturday	DDa8WH
on sept	JG?[CS
on september	OW63AX
on st	SXW>G6
on sunday	Y@<:MX
on th	EPaVH?
on that	YMVC>@
on the	_A>L4X
on this	Cc=a@.
on thur	JC;ND_
on thursday	SBY/7U
on time	N?SJJX
on trust	cDEFE?
on tuesday	KFX78W
on unles	Xa>;KB
on us	(-JTs1
on wednesday	HDI<Ac
on without	>NDaX=
on your	Ha_LA,
on ⏎	UEU<:S
once	YeMO"0
once .	=GcDHD
once it	^YCCH;
once more	=DUYIR
once the	XaO7E>
onder	cE@BIB
one	YU'M^;
one !	ZPJDS>
one ?	>EBGDd
one and	H^?GY<
one come	HFCBJa
one dead	cFCBHE
one from	<[CWHI
one go	aE>VF7
one in	RaEGH=
one is	KOY?BK
one of	8Q]7]C
one on	O=;^>R
one payment	RV?XIF
one per	B>EFcC
one runs	@KGW[B
one time	bTMDM@
one to	hC?8GD
one will	C>I^JU
one year	EaNU=6
one ⏎	S:>PXP
one's	U96^?U
ones	Ia2SR:
ones are	FaMHGB
online	R_.:NJ
online .	M_:7BN
online at	FaHGLN
online by	a9>=YJ
online from	JEaGS>
online ⏎	aTNON@
only	5K-CnS
only .	;;(Hd]
only good	BaJFG@
only hold	=TDGUT
only if	ZN>V>I
only the	K;BWL_
only till	AUCB]>
only until	?^JHBS
only £	>EFHcB
only ⏎	E3I^aD
ons	HARD8^
ontario	T[R>C?
onto	@TR@GX
onze	S]?BGA
oo	;OBOBa
ook	WQ>>FR
op	>G^Q,R
op .	<dT;EB
op de	PN<Z@H
op december	D1E_6U
op februari	OQRE2L
op januari	I<aM,R
op maart	>V2K:a
op uw	9Be?GC
op zaterdag	?<U@YR
op €	MU;ZCD
op ⏎	aA=>CS
open	JM".Vg
open .	p::I=1
open again	ET?:>a
open balance	H94=<j
open day	WQBF>N
open on	MD9NXS
open the	EcABX4
open ⏎	YU@CRI
opt	G;PC]S
opt out	K@C?_M
optician	AX8WTG
option	_SP<@B
or	o]7"II
or a	[>R<CS
or about	88_@A]
or after	6OICQb
or ask	aNEFI@
or at	ZaD<F>
or before	dGa".&
or by	d?Z7D3
or call	SaJKIB
or card	X;@<UP
or cash	aFKHHA
or check	bIBHH?
or february	CCIHaB
or give	BcHJGA
or go	AaMNJE
or it	aE;?CV
or jan	=BUGWZ
or january	<?ADHf
or km	>MFDF_
or leave	@^INMJ
or money	aHIKJA
or online	N_HEF>
or pay	cKIELA
or phone	aGDFLB
or send	aBFELQ
or the	_RK2GC
or through	bKKKLA
or to	IX?HIX
or transfer	cCDJFA
or you	MXGYL:
or you'll	AaIIEC
or your	[H?@ZE
or £	Y<SEW:
ora	4MNLYS
ora hemi	AaBUH;
orchard	GA4WUW
order	P&ARoC
order $	^JB;HW
order .	JA?KYR
order :	IUWN<I
order by	/S6>l>
order for	KD>aC?
order from	;@aBWA
order on	ZB@BHV
order plac	?AFHaN
order that	ZC9@FV
order ⏎	d9?T5H
ordinary	E1d6TQ
ordnungsamt	HA<^IP
ore	@KV@IU
org	TC[BN@
organ	KaNKM@
original	4SDa=Q
orla	OL@FRW
orlando	aXBDG>
ort	C@JCKe
ortega	@KPGLa
orthodontic	^B@QD6
orthodontic ⏎	aDBME9
orthopedic	XEX@K>
os	K?LPK[
osei	XTD7BP
osei ⏎	[TK;I<
ostertor	Y>M=ER
ot	;OYDBU
other	hIE<II
other $	[QU@B=
other half	aFPEIA
other party	a>FQKK
other £	^CAB@W
otherwise	uS%+*=
otherwise .	iF@;H<
otherwise the	e@BCHJ
otherwise we'll	T^BCB@
otieno	@ANYLW
otis	eJE=I@
otra	>RG@E[
otro	IXC>UJ
ou	e864BX
ouder	^@@BIQ
our	J=<?rG
our account	eE;GJ@
our assessor	@GUIUT
our bank	eC<IIG
our book	ROAY?B
our client	gI7?FE
our fee	aBACSC
our fees	8DVUK^
our hand	aIKMMC
our invoice	TEFXI?
our member	MEVLW@
our office	L[XDF@
our privacy	CDHHMa
our reference	CGHJNa
our standard	?jCGC:
our team	R@X=FR
our term	aH<=AX
our van	BCWGa>
our warehouse	<Bh>@@
our website	FBHILa
out	IXIUG?
out .	Ga?F1T
out :	?8U@Oc
out and	QYJ:Z8
out at	E7YU9S
out by	6VYW;S
out december	?Jd>HD
out for	JMZY@4
out in	8H>TS]
out of	PZA]>>
out the	G>=[;a
out ⏎	UB?BA^
outer	cDF@MC
outpatient	B@LKNc
outside	a/7DPW
outstand	X&Z_0#
outstand :	>GU]G@
outward	DYC8@a
oven	IYUGU;
over	Db>4VJ
over .	?iQ92J
over and	B@HLT]
over at	8^_EB9
over christma	XF>@FY
over for	:LZaGB
over from	[J<EES
over on	Lc?>I7
over s	>AQA^O
over te	]A==EU
over the	OM3M9Y
over £	K<;T_=
overdraft	POP9GQ
overdue	aE/T;F
overmaken	dD<CA>
overpaid	F=aOA8
overpayment	fD6QH=
overstay	ZVGCI>
overtime	B=aBDT
owe	c'UV:7
owe $	f:1TD3
owe us	C@OaT=
owe you	(@t0?E
owe £	kH8=F<
owe ⏎	_UE?LG
owed	T/Ka0H
owed .	>GAcGB
owed to	AIbDKB
owen	D>FEMd
owing	R>4i47
owing $	aKGCMD
owing .	CT@aE=
owing :	aH=PLA
owing on	O?BWKU
own	3_IJXI
own .	@[C]E;
owner	P]6V'G
owner .	BIIJNa
owner :	A^=1DX
owner has	@PLHMZ
owner name	BaEWN:
owner of	VP>REN
ownership	E=MSMa
p	=[C7Ac
p a	Lf0Q<<
p m	YF;6<Z
p o	Y7aEIR
p per	B]VFD>
p ⏎	9SHEQ]
pa	1a9NEa
pa ⏎	:UCPGW
paciente	T;>QAW
paciente :	T;>QAW
pack	T^"KMA
pack to	JWB[K>
packag	=WaNL?
package	N^5LU<
paga	P5NOVL
pagado	NA>aHN
pagar	UFH@LT
page	JF:@;i
page :	BFHHNb
page of	WSC>MT
page ⏎	R]JUL@
pago	]4ML9G
pago :	PAW;FR
pague	^E@>X>
paid	B"g~"0
paid .	VE@K>X
paid :	KSMaH>
paid at	h:9RE;
paid by	K"Ov@"
paid for	V:GT5V
paid in	;PFW0[
paid into	CGaHNH
paid january	FFYYD<
paid on	CCeV6<
paid out	>Id@LF
paid r	^>:XC7
paid the	S:I^D:
paid to	?LdLA7
paid up	=RJe5@
paid with	1IYd?@
paid within	S?Q;FY
paid you	LA^R>7
paid £	M1YM<W
paid €	CCSY<N
paid ⏎	<VTV5I
paiement	T?T=ZA
pain	J?KKNe
paint	PAQ?VN
painter	>DGGFd
pair	3QU9ZL
palestra	;TAR@R
palestra ercole	;TAR@R
palm	bCHIG@
pancak	@FHIDc
panda	PL>YDB
pane	aDFJKG
panel	;^Q=a=
papadaki	?R@]DR
papadaki ⏎	>UF_FD
paper	FI/M*k
par	B=;aMR
par .	XD?SGC
par chèque	QC<[E=
para	Lb'JHF
para el	JN8[RI
parade	FI=F=c
parcel	G?JUEX
parcel ⏎	WDTRC6
parent	Y/=U"[
parent even	H>BD>c
parent of	]><UGJ
parent or	[@MMMS
parent ⏎	S2KO=W
pargeter	GaGMM@
parish	S@P9OT
park	Ae0QIC
park badge	HR[IL?
park charge	S?BaI?
park on	N@KJD]
park servic	;SMDKY
park ⏎	MS<M9W
part	QKUE1T
part .	@PAXAX
part is	<=Z@J]
part of	SKM8BY
part on	N?[EKI
part timer	@EQWIR
part ⏎	8NU=Hb
parti	D@;ZG^
participat	I?JHYX
partir	9IRQ]J
partir del	9PUVX:
partner	O;TBF^
partner lp	=D^CHQ
partner ⏎	VE=@E[
party	eA1C:S
party may	@MKKK_
parvenir	aMB=F@
pas	Zd,GI)
pass	1pH(L<
pass .	OUT>GL
pass is	=YC@WM
pass ⏎	9m;9/;
passe	;[AS<R
passenger	DIU>4a
passenger :	S8DMBY
passeport	<^B;BU
passport	BdG7&W
passport no	CbZEK<
passport office	BOA?K^
passport passeport	IdLHI=
passport ⏎	@]FTHF
passé	Jc4M9C
passé ce	WW=;BN
passé cette	RaHCJ?
past	QeJ,?I
past due	dH;7EF
past that	CbJML@
pastor	P?VDEU
pat	EK?TMU
pat ⏎	CPG]I@
path	T<CAG]
patience	>R@A^S
patient	WD2O5_
patient .	E@UIM]
patient :	IT,F=^
patient account	cCBDL@
patient name	>DK?Nh
patient ⏎	@LECGc
patio	E@FCU]
patrol	>YEE=Z
pavilion	J=RFK]
paw	CaJIHD
paws	CR7e@D
pax	MNOaO@
pay	u"fWN"
pay $	Y9MUJB
pay .	GLPR>P
pay a	RZ;KNC
pay all	ZLNZO@
pay any	]WHIF@
pay at	m>?>U0
pay before	Y03Kc.
pay by	~%"V:"
pay date	5>cAEJ
pay for	2V>3]T
pay in	[<O4WG
pay it	NIYVE3
pay no	]ADCW@
pay noth	N@GF]A
pay on	e0AX5>
pay online	q9><E6
pay period	6CgCG?
pay slip	@MaHJJ
pay the	]LSUD%
pay them	G?XFJY
pay this	l?H1EF
pay to	F;a9H^
pay until	:?TYWH
pay within	X>U=FQ
pay you	0Fb[@I
pay £	MANY=I
pay ⏎	G-ZNON
payable	N"xT"0
payable $	TE:^J9
payable .	:EXXFR
payable after	SE>SIW
payable at	WCB[G:
payable by	Z79[>L
payable february	=FV[DA
payable in	YLW4?G
payable on	[MS(9N
payable r	eH>?IA
payable to	10u-8D
payable with	LBa>F@
payable ⏎	HLL?Of
paybill	iCA?F@
payday	OA]>E>
paye	<?dBGK
paye ⏎	BDbEIB
payer	_;%X/>
payer :	HC=XFX
payer €	gBB?F>
paying	W=:^S9
paying by	W?JVLL
paying for	XFB[C@
payment	n"lc""
payment $	PXAT@D
payment .	M?Cc@F
payment :	VGLa>8
payment and	aOC>NQ
payment are	WSTHK@
payment before	aEEDFE
payment by	]97Z>>
payment date	5Ek;K<
payment detail	@GMPaN
payment due	f6^C<"
payment for	gT0FA:
payment is	M8aRHD
payment made	<JXZGD
payment of	F&QaGO
payment on	^<RJC3
payment plan	m>2NC0
payment term	jFC@J=
payment thank	SL@=NY
payment to	9X_NFD
payment will	DOaHG4
payment would	BdEF?@
payment £	f5KB=?
payment ⏎	JX_D8E
paynow	]6aK6*
payout	1>p;;3
paypal	=UVUAE
paypoint	d@H?IF
payroll	F8a;9W
pays	@TYI=N
payslip	-.yG;%
payslip ⏎	::n=I2
payé	9>_Q?N
pc	:WBVRG
pcc	_SKLJ?
pd	=EFWEa
peanut	a?EKEP
pecan	aP@B=H
pelican	h@??E=
pemberton	@ZGGIW
pen	?GIN[N
penalti	UaAQF8
penalty	jC/W&>
penalty is	a?AUE:
penalty of	l8?@E=
penalty £	fECAG@
penalty ⏎	a@SAGF
pencill	WN<A>V
pencill you	>KFHF_
pendant	VXHJI?
pendiente	A@7gE=
penhallow	=HZ>ZR
pensez	QaA>F=
pension	<"s"0]
pension fund	BDaJLC
pension goes	CGaJMB
pension is	FGaMOC
pension was	]HNFL?
pension ⏎	B8b5AT
pensioner	K<aLRI
people	NLR'XP
per	YJM1c8
per child	cEEHGB
per kwh	U_C?F?
per lastschrift	eD=GE?
per maand	9QaAER
per month	M>O;Q^
per person	?GFId;
per scout	aGKILD
per share	CBbFE?
per week	>]@GJV
percentage	@DMLOd
perderá	R_B@E=
pereira	N@ZDEP
perform	P@EFFa
period	AlZ/AD
period .	=VPGLU
period :	ZNXAD@
period from	GaBGIB
period of	8g@OV8
period to	E=LNFe
period ⏎	XTN9BG
periode	J8g9?6
periodo	W/ST5A
periodo :	G<^TCD
permanent	7PU9C[
permi	EcHCHD
permi de	HcKHK=
permission	LbADHD
permit	Au4*,B
permit no	GbLKM?
permit zone	BbJGCA
permit ⏎	8lDMF6
permitt	MO3Y9S
permitt .	HS>_B@
pers	A@aDFR
person	KN=L_G
person .	TL?DXK
person ⏎	U_MMN>
personal	Ka5LGO
personal liability	HaNMOA
personal loan	>P9]AW
personalauswei	DbIHK9
pesa	L>aU@2
pet	FL5cR?
petal	WA@fR/
petal jaya	HLNlM:
peter	6AAVBc
petersham	UK<ODT
petersham property	WO>PFM
petit	NOBV@M
petrol	]FIWH=
pets	GT@UUH
pf	DDe@D;
ph	I@KPMa
pharmacy	I];;:T
pharmacy ⏎	KQE<E[
philippa	GW?ZV:
philippin	KaLLN?
philomena	TP>CEW
phon	O?BBBb
phone	R;S<MV
phone .	UJRQ9J
photo	JTE;8]
photo id	U:N@BZ
photocard	AeKGG=
photocopi	a@FHUC
photograph	FO:MAa
physio	O@[AFT
piano	PD<HAa
pick	ADf<=S
pick a	AaFGP>
pick it	JP]EC@
pick up	E0dG6T
pickle	CL?^DP
pickup	<LRUSK
picture	L>Y@RR
pie	C@IK[P
pies	@IEGRa
pike	XR;TDE
pin	>PPH@a
pink	YSM;=M
pipe	N4NT;a
pipe ⏎	ICXaJ>
piso	[[?<D9
pitch	YTU>N0
pizza	<:?Td;
plac	MT?3g5
plac on	GaJNKB
place	CT?,Bd
place !	U?@X@S
place .	OVR3AU
place of	3S>=O]
place on	X?;=WP
place ⏎	>[BCHV
plain	dHHGJ=
plan	cO-E<P
plan :	kA3DJG
plan and	@OJGXP
plan carri	UQF@ES
plan for	[N<K@L
plan is	OGA[W8
plan paid	MBA@L^
plan renew	g<D:JB
plan will	YN<RHA
plan £	QaEAAF
plann	&6&b(r
plann for	;8:e9]
plant	WY8TN3
plas	cFEJH?
plate	[RPE0E
platinum card	UHH?]G
play	Ba8T8N
player	>aAKT?
playhouse	GS?U]:
plaza	aF-AWH
plazo	R>;Z>?
plc	3SXJJX
plc ⏎	6OTLJ[
pleas	<D[LGW
pleas to	<D[LGW
please	[C-G"m
please !	YA=ACZ
please .	ZA,C,_
please accept	<]aDH;
please apply	BfJIJ9
please bring	]Q?=GL
please check	LG9OJ[
please clear	EV?=Ha
please collect	O=FDE^
please come	FKFiS7
please disregard	GG?dK;
please do	D<MZGY
please don't	Q@K]CI
please hand	aT?HGH
please have	G@GGZT
please ignore	:@ScK>
please let	JM?CH^
please lodge	V?RDFR
please move	BHHJLa
please pay	}3,?;+
please remit	iD;AF>
please sign	8E<DGj
please tear	?HGbMD
please tell	=UFIFZ
please wear	ZJKUJ=
please ⏎	@PNMO_
pleasure	>S>CF_
pledg	a<8];6
pledge	i@9==<
plot	YB3L/[
plot b	aV?9@E
pls	oI,37H
plug	<@C]Da
plumb	YaBOH9
plumb heat	aMHGME
plumber	M>@HI^
plus	U[T'D@
plus rien	@PDTGV
plus tard	]DY(6E
plus vat	aHCGJG
plus ⏎	I^AES@
pm	E,"RDx
pm .	L%0GOg
pm on	JK?,Mf
pm to	_@CBAO
pm ⏎	@7;bC_
pnr	D?E>Ic
po	RW53A^
po box	M]:=HW
pocket	VU@DDT
point	CN;UXK
point .	IaEFB@
pointe	WDa@F<
police	GT@]?H
policy	FnCV*/
policy laps	c@ICLG
policy no	QYGXE;
policy number	3n59GE
policy period	<pFDJ5
policy schedule	?gGEI=
policy will	ZTACM@
policy ⏎	HaTPE7
policyholder	HcFIBA
poll	:CZ?Ia
pop	ZIP-:Q
pop in	OCU;GY
pop it	gM<?A:
popcorn	>XD@YA
por	QVOKN3
por bizum	eBA=D>
porch	TX>?HS
port	QN8aY%
portal	KW:ADV
porter	JXFJW;
portion	a?ORG8
portion with	eLNMO;
porto	T9B@A_
portrait	ID?WTO
pos	<SGeHG
pos :	DYL^J>
position	5AABFn
possession	BdDOGD
post	:CTXQT
post .	Q7QV?W
post it	9<A[Ea
post office	RPU/=U
post on	S@VCIR
post to	=CaGFP
postage	<AZ:]N
postal	:CWAIc
poster	L??NCZ
postmark	dF<BHB
postmark by	_K@IJG
pot	FO1UOW
pots	T@CDOY
pottery	FZKS6K
pound	UA@N[E
pour	<H=JaY
pour la	OU[B;@
pour le	P+GP1a
pour toute	KNDA_8
pour vous	^SJGI>
pourra	S[EDF@
power	N@SVP@
pp	@EDIaR
pq	BBJELb
practice	bX389G
practis	?hCAE8
prairie	L[Z?;A
pre	1M>WaH
pre select	BCEBc>
preciou	aX<@J;
prei	5K7;^S
prei .	>aEI[;
premie	>[CDIS
premier	T<NJ[2
premis	Fj6NB?
premium	kV>I6-
premium $	aU>>GF
premium :	RWPKK<
premium is	cM@>J@
premium notice	g<GALA
premium of	e9=TG@
premium ⏎	=mIGM;
prend	IaA@D?
prend fin	@bDEEB
prenom	LbMLM>
prepaid	'eFa)H
prepaid card	=Z^>@A
prepar	[O89PS
prepayment	]D:];D
prepayment certificate	MMAaF@
pres	T<a>CA
prescription	8^4U6N
prescription ⏎	HaKGJB
presence	=@FFHe
presence of	ADIILa
present %	GaILFC
present .	?RE^JF
president day	GCCEa@
pressure	:B;M@f
previou	h<I4BV
previou balance	bH>DLE
previou read	aJLIN?
pric	5G8Ki>
price	+2*@~<
price $	N<A:Lc
price .	9a?=]2
price :	X=CPUN
price amount	_HKUM<
price for	?OGC]B
price good	>BHFbB
price held	?DADcA
price is	CCQfT+
price of	=FG6k2
price €	??E?U_
price ⏎	8>>OZW
primary	R9,V5a
primary school	D?=aJV
prime	C9^M>O
prime d'activité	=F^CGX
primer	L@VTJK
prince	VEEYD=
prince regent	VEEYD=
principal	[Y,18O
principal and	YYBEF?
pringle	NHDWY<
pringle born	@MIXZA
print	AD8HWa
print and	D:YFK[
print ⏎	Y@GGHV
prior	aB@HGY
pris	YHU?KE
pritchard	@VMJH[
privacy	I@GGMb
privacy notice	EAIKNa
private	RZC2RJ
prix	WFGIV?
priya	NWF6KQ
priya ⏎	?KFCHa
prize	F.mKK7
pro	aV2AN<
probate	RB[;EF
problem	B?HJJd
proces	^ER?KH
process	=PX/TV
process .	?BYAJY
prochain	N:GN?[
product	/TV@Ah
prof	DUHC>Z
prof .	DUHC>Z
program	;YOTQE
program ⏎	DYVEB@
programm	=aB@ET
programme	@FHH?c
project	QL@DXO
promis	aS<<9K
promise	4ZNUVG
promise to	?aJKGX
promoción	<<>Cf>
promoción válida	AAADaB
promotion	55?Pj:
promptly	8FZaIB
proof	DW?L0[
proof of	0VMPBV
propane	[B>MQA
propane ⏎	YB>OSB
property	QaN2>J
property $	FaKJM@
property :	LKT?HW
property id	]@RBKD
property management	TYA<XD
property partner	]OATH;
property tax	V9XPA3
property ⏎	NN@BLZ
propietario	S=:SBU
propietario calle	K@>VDW
proprietor	<aHDHK
propriétaire	@NCUGW
prosecution	P<F@[W
protea	QG::Qa
protect	@_3FOM
protect .	VOFSH=
protection	6^I4WJ
protection is	BaIJKA
provid .	QWWRA3
provident	:FY@WT
provider	=MVLFS
provider .	>VFDIY
province	?QGGJ^
provision	_IFOD;
provision sur	W@EVG?
prämie	=XXIJG
prélevé	dGA=HE
prélevée	[B@UH>
prélèvement	e<7M?7
présentation	@QB@a<
prévu	H8a49P
prévu le	D>d7>?
próxima	MVFWI?
pta	4=9=Ug
pte	OT]7BI
pte ltd	NTa;EI
pty	IRZ9Z6
pty ltd	IRZ9Z6
pu	@KFDYV
public .	aRABE=
public auction	bGGCNB
public library	I@QaC7
puede	hJ4/;J
puffin	aHP>JE
pull	e@AHI@
pump	WN6>8Y
pupil	O6:<Va
purchas	PW.[3G
purchas .	NT?N>T
purchase	TDH3ZW
purchase .	WGZ?G>
purchase of	bX9GI;
purpos	=YEUIP
purse	W@VBDO
put $	aBDBJG
put it	N;cP=D
put right	DaGLAP
put the	9VPP?U
put you	PM<<?^
put your	<LXB@Y
pvt .	EEJKOb
px	@JWVNK
pym	aTMAH?
période	TAVOG?
póliza	N[8U>6
póliza de	RH<YE?
q	JBS:[O
q ⏎	L=IITW
qt	;=HKLh
qt ⏎	>DJKNc
qty	L7=T;Y
qty price	=IFWDU
qty rate	QHL@NY
qty u	JLNaOC
qty ⏎	aKL]L5
qualify	<RMSPP
quantity	cFKLM=
quantity ⏎	^JMIO@
quarter	i%JQN2
quarter ⏎	[?9UBR
quarterly	<aTOKJ
quatre	ZED@WD
quayside	X<>AC^
que	XRMY"2
que el	OJ<SGT
que hacer	:<^ZA<
que su	F[;XD=
queda	L82h?;
queensland	N>JYUH
queri	bBFBKE
question	MOD>Ea
question ?	ZRPLH9
questionnaire	?@FLIe
queu	CcFFJA
qui	;UF^C>
quick	Jd9RL:
quid	MCTYD@
quiet	OH?RXL
quiet word	aIJKKA
quiroga	>]CYH?
quit	RJ@WCL
quittance	HA?aEI
quittance de	>GDcIA
quittung	>C<dE>
quot	OAU@ZA
quota	SJEXK@
quotation	6;@;a[
quote	;<S2jC
qx	S>U7@_
r	j"XWC3
r .	ZTV9'H
r a	T?EERU
r by	ZBCVH@
r cr	<NGdOB
r for	a;TLA:
r in	XKJRX2
r l	;Ba[G<
r on	gBECG9
r r	Y>U;@M
r receiv	LCC_J@
r ⏎	q&>[L)
ra	PDSaB8
rabi	@[>L>S
race	Q>@_@C
rad	N>VMGT
raffle	DAN<<b
rahul	F@PF]H
rail	;UIPVP
railcard	Bg=;<T
rain	C;PAVY
rais	SKAK<Y
raise	VC[FL@
ramp	@?FFBd
ranch	MAa=FN
ranch partner	=D^CHQ
rappel	MNW9?O
rata	PC[<HI
rate	WNf%7?
rate $	[BZ>G;
rate %	[F64<^
rate amount	UEO<LY
rate at	GaILFC
rate clearance	DMUYL>
rate is	=^BYK@
rate now	FaGIGD
rate of	Ea;=RH
rather	X<Y'FR
rather than	]AQ==Q
ravensberger	>XSBGU
ravensberger volkskasse	>XSBGU
rawcliffe	e]>"I:
rawcliffe ⏎	Tc7%HH
ray	aNVQ.%
ray :	XDXBF>
ray ⏎	VMV@F@
raymond	PY><=O
rd	XF#HRV
rd ⏎	V?<OQU
re	BWQdG8
re :	EWUa30
re ⏎	?VE[KK
reach	N3YQIR
reach the	?M4V;c
reach us	r0"R6G
reach you	+<mCZ=
reach your	8>^QVF
read	KN>F@[
read by	Z?B@K]
read date	cJKENA
read on	H@S]J=
read the	<AAATa
reader	4FPQbF
reader ⏎	@SBDTS
ready	U84]@P
ready .	PK446a
ready for	TCW>EN
ready to	ZF@DBX
real	CY2F:a
real estate	S[ASL>
really	LLL>aI
rear	?K6aWB
reason	FV8YCQ
rebate	90nUH&
rebate ⏎	DKaBMC
rec'd	LB?a<?
recall	Z7O2?X
recall :	@?UBJa
recargo	cF??DB
receipt	""I~B1
receipt .	<SB_GH
receipt and	V?OJHQ
receipt date	?BHaNL
receipt for	>ARbHK
receipt from	AGBeCB
receipt no	-7OuA3
receipt ⏎	"3%~7>
receiv	E"K~"7
receiv $	]BHVF:
receiv .	Y8Z-@X
receiv after	aOCALI
receiv at	?HYWKL
receiv by	R?6a>K
receiv from	4=9mGA
receiv jan	AB;fFI
receiv january	8BWW=Y
receiv on	:<GiF9
receiv rs	HEBaMC
receiv thank	cKAMM8
receiv with	@D<hF;
receiv within	dDCBND
receiv your	L;MUEa
receiv ⏎	L6X]AB
receive	BIdFPB
receive £	JF_IT=
reception	YR46JQ
recevrez	ACb@CA
recharge	4a4KWM
rechnung	^%"e,5
rechnung vom	E<:gA8
rechnung ⏎	U87a<8
rechnungsbetrag	_<4R;A
rechnungsbetrag €	hE>7@F
recht	YCT=FB
rechtsanwältin	Z?QDIB
rechtsanwältin dr	Z?QDIB
rechtzeitig	Rf;AG4
recibido	aA>UH@
recibirá	;UW?DT
recibo	M%Bf5D
recibo de	B3Ob?J
recipient	:YQG?R
reckon	a6:VT:
recommandée	L^JIJ?
recommend	@NJ[LS
record	-WQD-d
record .	:MWaCJ
record date	?HaDKE
record for	<ZH[MC
record show	IS<9KY
record ⏎	GY5H=U
recover	J=ZZC;
recovery	^HZ<F9
red	DU6dGB
redeem	7Z4Ma;
redeem by	<@;PcB
redirection	I^ESJ>
reds	@CAGbC
reduc	A>NS]N
ree ⏎	IBLGMa
ref	N3;Z@Z
ref :	KIK7VX
ref ⏎	Q6LOAY
refer	^MBQK=
reference	=@::Jr
reference .	QaAVL<
reference :	/5?;Wn
reference k	ECX@NX
reference ⏎	L=IRN]
referr	?YGFKW
refill	6R<X@]
reflect in	aNIIM?
refresher	P[FE@K
refund	"G~5";
refund $	;?hIFB
refund .	;a<NBP
refund due	?JVFOY
refund for	@JaAKX
refund of	;D[DN_
refund or	>TGaGP
refund to	:Bg@E@
refund ⏎	8?aUGH
refundable	S>R_I@
refuse	W]9Q@1
refuse r	[KFPN@
reg	QVF]G=
reg .	IT?KQR
reg :	RVJ]G<
reg ⏎	FZH]K>
regard ⏎	9R=SOW
regd .	P^MJN@
regent	VEEYD=
regent hospital	VEEYD=
regional medical	bKKIN?
register	<Z2B"l
register by	<>WG?b
register in	:JFVM_
register office	9UFGG_
register ⏎	MVP<AQ
registrar	:NB@Ff
registration	Nd&O@>
registration :	T=LDKa
registration expir	=ZKWK@
registration mark	IaMMN@
registration renewal	]FDSE=
registry	P2HZ<Z
registry ⏎	UO>ZEF
rego	UIDa??
regret	N?VDHS
regular	PR^?J9
regular ⏎	PI]KN?
regulator	;aEOET
rehearsal	P9<@7g
reid	FDIJHa
reihe	@T?ZKH
reimburse	SAY:W@
reimbursement	8Z^BJI
reject	PZWMF;
reject the	EZYOF>
reken	W@bD6+
reken .	46hQC;
relai	PBC@I^
relation	YDO>GS
relationship :	IaMMOC
relay	MMOBPa
releas	D9Uc8D
releas on	H<UWDN
releas to	RQX>HC
release	J6XI^E
relevé	J8US;Q
relief	3LcRFG
relight	G@EMHa
relight your	G@EMHa
remain	a]+Q*D
remain $	RV:JC>
remain in	Q^F@HJ
remain £	cGCKFC
remainder	aSDDI>
remark	AaGBCM
remboursement	:=j7?9
remboursé	<O^=U:
remedio	NSA=EV
remember	aTA?>L
remember the	]VEDB=
remettre	a=B;FR
remind	cV:>C6
remind you	XX@EJ>
reminder	ZY'R'F
reminder .	R]B9FM
reminder dated	>JAbKE
reminder from	W[JGL@
reminder of	S=T@KZ
reminder that	<QDcG?
reminder ⏎	Y_99?B
remise	?NBEGa
remit	q820?D
remit by	hE=?K?
remitt	N@SaC9
remittance	?;f4FP
remittance advice	6Ci:HC
remov	L[;^E1
remov .	:XBaM>
removal	cCAEHA
remove	HeGCG=
rendre	I?U45^
renew	-~"S%=
renew .	QV;MCL
renew and	UOGWI:
renew at	=eIID=
renew automatically	KOE]H=
renew before	BcKIK?
renew by	Ob@PA3
renew for	>UGTBU
renew in	@YIIJP
renew is	EfJCI<
renew it	F^<MEH
renew on	PMBOY<
renew online	:aB>KV
renew principal	@WFIIS
renew soon	g<D:JB
renew your	@_JWI@
renew ⏎	DaMHEC
renewal	Ok+T97
renewal .	S_HJJ<
renewal :	<aEUH>
renewal is	?ZHBIV
renewal notice	HaCRI7
renewal on	STCVL:
renewal ⏎	eMDAE8
renouvellement	?^D@EL
renovarla	>bFDKC
renovarlo	=a>:FN
renovation	UF[AG<
rent	z77U"9
rent $	M?BYFQ
rent .	SM@=JY
rent :	?aHFNS
rent a	[BY<G=
rent account	W;UVF7
rent for	^;?VC5
rent is	gJ=6BB
rent of	VJ6aC7
rent receipt	;E?hJ;
rent stay	;9CBFj
rent will	AJHGMa
rent £	gS<6>@
rental	SQPL8H
rental agreement	BN?VJ[
rental ⏎	aEFAHC
rente	J>b8D>
renter	<dABWH
reopen	9B=CUe
rep	UJQ?FR
repa	jCD9GA
repaid	S<FWFT
repair	EeA)@Z
repair .	>VGKE[
repay	S4H]=N
repayment	g=7QFA
repayment of	f?>EG<
repeat	?PDAS[
replac	hI*;1S
replac .	SPB@CW
replac by	XEF@NU
replac the	Q@EVGX
replace	W]=3MC
replacement	VQFB1S
replacement cost	X[KJO?
reply	87G7be
reply .	:KS;P]
reply by	>@DH[Y
reply to	U?DSCW
report	7D?C&v
report and	^AAWL<
report to	@N@IKa
report ⏎	<4AEDj
republic	F^H,OK
republic day	=>?DY[
republic of	C^?:@N
republic ⏎	K_V@K<
republique	DSF<GX
request	=7WR+c
request .	@OQAGa
request for	98GTEe
request to	WBCT?R
requir	9TT]O?
requir .	4GWZ[@
requir to	RM<WHM
rescue	ST=UAK
reserv	_<;<QQ
reservation	L=Y=EZ
reserve	<96NcT
reserve fund	MJ@TKV
reserve your	AGFHaA
residence	9S?;C]
residence ⏎	HALJMa
resident	@a>"A[
resident :	[aDAE9
resident of	=9<BFm
resident permit	AaTFG?
resident ⏎	<UTDIV
residential	JWFD<X
resolv	[HCUH=
resort	?BGH_Q
respect	UPMRF>
respond	@DCBcC
respondent	G@XA<Z
responsibility	UA=:Ga
rest	m@A@@C
restauration	[DETG@
reste	QT%a0D
reste dû	QB8[C>
reste à	U@@UF@
reste €	_RB>G>
restrict	cBGQM@
restriction	<EHHBg
result	7IK:Cl
result of	FBJHMd
result ⏎	=MZTKH
retailer	C>GG[T
retainer	bA<OD9
retard	[BU>DP
retest	NQCD@U
retir	RFN9ZJ
retir teacher	XQAHT@
retirement	,MI5@o
return	HJZ=2^
return $	aKAJIF
return .	EQQU;N
return by	ZOI9BM
return for	XFG?EW
return it	:9]VHW
return of	;DSKKa
return receiv	BKaJNH
return the	<OZ=?W
return this	a:@DZI
return to	:WUQQK
return ⏎	7aN;=U
returnable	IJLgMB
rev	F@@TAa
revenu	9<W;Bc
revenue	Q4]J<M
revenue custom	JLI=N_
revenue ⏎	JUXUI7
revers	;@_ZGD
review	LNQA4W
review your	VMQNM;
revok	@BDCKb
revoke	ADJJMa
reye	fU>=C?
reçu	;2Aj6P
reçue	:MBdD;
rhiannon	>ZQ@HN
rhône	@EX?JX
rice	>AL^BV
ride	A[S=Y9
ridge	M;=^DO
ridgefield	IZL<NV
rien	4W<a?K
rien à	=@E_IT
right	OYO0%Y
right .	JU9PES
right to	XZ9DBK
ring	9M6"]b
ring .	=JZLIX
ring before	NZ>HR<
ring by	BHFKaA
ring road	D@IHXV
ring to	BAFIGa
ring us	PRJ>9S
ring you	O>AFYX
rise	RVL<Z9
rise ⏎	=aFJIN
risk	aBDEIM
river	IL6Q>a
rm	9G;vF>
rm tax	ILMiN:
rm ⏎	;J<pG<
rmo	LMNdM@
rn	<ZR[AB
rn ⏎	H_GXF=
road	HO%DSc
road tax	?YIYKA
rois	IA?;WX
roll	>XEMIT
roll no	X>IGMV
roll on	@UKGJW
roll over	4[VZQ5
roll ⏎	TXIMR@
roman	<BDGYW
rond	ER^6=J
roof	N2H0aW
roof .	^CIB@L
roof ⏎	:RVSa8
room	TM4DJX
room :	KJH<Na
room ⏎	JI7]FM
rosa	Y9ATKT
rosalind	=cWRB8
rosalinda	@aFCEH
rosalinda d	EdIJH<
roscarra	YSLFJ>
rose	X88<YO
rota	8B=Q=e
round	HWL^M6
round .	DNLXZ>
round adj	ILM_N@
round adjustment	IKNdN=
route	R7<6Z_
route :	@?IC]U
row	DW0c>B
row f	XTFTD;
row k	:QE^CN
rowan	JP?AE[
royal	JU9]=E
royalty	;IdBEA
royalty statement	;IdBEA
rr	;B?QDa
rs	x1a>O"
rs .	jEaDB%
rs ⏎	o5P<E6
rt	=DXZIN
rue	76/RMl
rue des	=9;KRf
rufen	?bAFI?
rufen sie	?bAFI?
rugby	=NGWWL
rui	dEBCK?
rule	eT/N5@
rule .	WU@UF=
run	KDO7G]
run of	>KdAKB
run out	GEY=AZ
rundfunk	VC;ZH>
rundfunk ⏎	VC;ZH>
runn	.aVNLP
runs	Lq*9L@
runs from	]@@SAL
runs out	#y3BK"
runs to	AG;>aZ
runs until	;TCUCW
rupe	7OP]JL
rush	UPBD>T
ruth	>TUABZ
rx	<SHID[
räumungsverkauf	@>ABd=
règlement	a>?MBA
régie	^D<QGA
régie des	VI@TJF
régler	g76R=1
régler avant	]B@QD?
réglé	;APaB<
réglée	HA@aI>
régulariser	gCE>H=
résidence	NWU<A@
résidence secondaire	VZ>@DD
s	>GGX4c
s $	[HXY&*
s .	ADIR8c
s a	Q>9?X]
s d	SLGYL@
s l	?J[CIU
s p	M>?aKI
s ⏎	GO=TGX
s'élève	gE?=F?
s'élève à	gE?=F?
sa	@PGcCI
sacco	a?S9??
safe	=PP_5I
safe .	S9NUEQ
safety	6k-0HP
safety check	I?E@Hc
safety record	>cFGJC
sahyadri	IQX=CM
said	n:@Q%8
said .	S=RYB8
said you'd	RWER@>
sail	MT6IYH
saint	Z93K9X
saint aubrac	aWFAI@
saisie	V=HVDF
salari	<C^GJL
salary	E&m"6W
salary on	W=]>J9
salary ⏎	@E[CJZ
saldo	].UA6I
saldrá	>>=YC^
sale	='[Br=
sale .	RG[?FL
sale inclusive	JMNbNA
sale of	MGW@ES
sale ⏎	D99SaM
salina	IDH?Ma
salt	>RO?RX
saludo	4S]QCC
same	JLGL%]
same .	<<TQH_
same account	U>X<JU
same as	P^BRG;
same date	DbFAL>
same day	aY@DDC
same term	HAKLOa
sample	>Z=3QS
sample ⏎	<aD;?N
san	MB53?i
san francisco	CHGJMa
sander	J:Q@Ab
sandhu	@_WHK?
sandy	UV?UJ?
sane	MNOdO<
sanjay	:LWA@Z
sankt	WXJ8?8
sanne	:Q;O?Y
sans	FW.OXB
sans frai	M?ABOZ
santé	5YW;>U
sanz	>PY@KR
saoirse	WI>DWH
saoirse ⏎	U=?EWN
sat april	Z=CXJ>
sat feb	L<XAAU
sat jan	P<R5IZ
sat january	@FUBWR
satisfaction	?IAbLF
satisfi	ORCaL?
saturday	L%L?Za
saturday december	a>K?<L
saturday january	A:N9Pa
sauf	ePC9E:
sauf erreur	h?E;G>
save	5;+<y9
save %	A=DAf:
save a	L@FQa<
saver	1[G9@c
saving	AJK:[U
saving account	VBS@LR
saving bank	@UUDGQ
saving on	G@RE[F
saving ⏎	;aNESM
saw	@XBVKN
say	@^X;HH
say so	:R[KGR
say that	=ZRRGH
saying	CD>dG?
says	X@HI%[
sc ⏎	?EZLMU
scadenza	UJ8TCJ
scaffold	7C@@Td
scale	HPTZH?
scan	EJQ4QY
schade	;a>OFS
schaden	N:a<J=
schaden nr	N:a<J=
schedul	N;Ma=L
schedul for	C:Q]>S
schedule	PZH>2M
schedule ⏎	XaL=D=
scheme	RFR8RJ
scheme ⏎	NI[C9J
schicken	?=A?Je
scholarship	=QVXJD
schon	D<W?TV
school	O%HMV[
school :	?AIVK]
school office	YA>ZFL
school ⏎	a1BY7I
schreiben	MB@^KI
schriftlich	>PVFDU
schrijven	^;=]C9
schule	MV@CLR
science	TE98;a
scolaire ⏎	_EG@IR
scor	MS:HDa
score	BFDHJb
scout	^9=R=M
scout ⏎	aEFGBJ
scratch	WESTA9
scrutineer	?ABKGc
scrutineer by	?ABKGc
sdn	?EHgIG
sdn bhd	?EHdII
se	APPQ"[
se cargará	Z<?SED
se terminant	RA;ZD?
sea	FH=Wa@
seal	F6IUD_
search	L?CAIb
season	I_"JU?
season .	UK=]O9
season park	RVFTE=
season ticket	>eG?9G
season ⏎	SSCQ>P
seat	XG4NSJ
seat .	aEXCF=
seat ⏎	8S@LST
second	r-Y"D=
second half	f;RF>/
second notice	aHHCMH
second payment	fJ:BJ>
second year	?ZPHGM
secondaire	Va>@CA
secretary	X[+15S
section	ZE3]5M
section ⏎	c@2^::
secure	IBD@f<
security	=a[E1I
security deposit	;_]MC;
security ⏎	@QC?Ia
sede	J<?^DO
see it	NCgK9,
see that	bGHEJB
see the	TMG7ZG
see this	aERBD@
see us	LYEWD>
see you	=M4dNE
see your	Oa@CDC
seed	6:QQR[
seen	?JNMLa
sees	=]B[DB
segundo	a738SU
seguro	BU0ZTE
seguro la	NUBVE@
sehr geehrte	;MUTJP
sehr geehrter	VSCN6J
sein	eU@5>.
sein .	aWC7?.
seine	DbFCM>
seine gültigkeit	DbFCM>
seit	OGOR>P
seit dem	>FXVJO
selangor	BGIbKJ
selangor ⏎	DHJbLF
selbst	FN7;T[
selbst .	>M>BWZ
selbstbeteiligung	M;]<KO
select	F09;lE
select for	DDGFa?
self	[>=LLP
sell	1^E/^K
sell it	ORIIY>
sell you	A]VGF?
seller	AHc36U
sem	aEFQJ>
semester	aO9@GM
semesterbeitrag	[BS>HE
send	MEaN5O
send an	CBJbLC
send anyth	aLALNF
send back	B?WIGY
send her	^UDIG@
send in	><@c@R
send it	[ITH3F
send the	MO?<TX
send us	_9B=E[
send you	8Ca<QS
sender	R=:@WY
sender .	^D>GDT
senior	?]A7OY
sennestadt	[@ADBU
sent	H:RT5[
sent by	DGbFLC
sent it	IQRaE;
sent to	J@SJAY
sentinel	VGXGI@
sep	[c;3;?
sepa	]B?CFQ
sepa mandat	aEAEG@
sept	CMCW:Z
sept .	?GEYEX
september	AQH;5d
september .	CQXI6S
september ⏎	HR(EI^
ser	?RGBH^
sera	];Z"JU
sera prélevée	eGE?KA
serangoon	;MSBC^
serial	Hi;84B
seront	JNX5;W
serv	JO8@G^
serv .	H<>MAc
serve	ACKIMe
servic	>_EB.a
servic ⏎	:_V@5L
service	PS??1^
service $	aRNLO=
service .	OG;JZO
service :	K[<IHQ
service addres	dIKCO>
service charg	aJKBNC
service charge	d86UDC
service date	URTWN9
service des	>]YCG:
service due	=^E>GO
service from	cKFALB
service period	aMOMP@
service ⏎	M=ME7]
será	;UY?HL
será el	;UY?HL
session	dIDA.P
set	P&,a_Q
set aside	;IWWKU
set the	LC?YJT
set up	d41UME
settl	G8Kl10
settl .	JDCaG@
settl by	e?ADLB
settle	t.<:/@
settle up	e@CBD?
settlement	]9]?48
settlement administrator	QFY=JA
settlement date	[HN>CD
settlement ⏎	<U_>KO
seven	GNO9PY
severn	K<;]CV
severn vale	L@C^GH
sewer	aN@@A?
sewerage	]DCUK=
sex	1c<4<Q
sex :	>SGAGY
sex sexe	IdLJL=
sexe	GbIEJB
señora	QZW<B7
sgd	X9NZ;=
shaker	BEDEc?
shall	[Y[.+9
shall be	GHe8:M
shall i	P]FLK?
shall pay	XN?HHR
shannon	@DUOKX
shanti	a>I@KP
shar	JAk'7D
shar servic	?]SFHA
sharda	W@>ZG@
sharda girl	W@>ZG@
share	Y3o91%
share $	eF=CL@
share of	SC^FG7
share ⏎	RS]>E;
sharma	>9ODaX
sharp	Y@EDLS
shaw	ART?DZ
shaz	]JS@@?
she	CW)RGZ
she is	>aADJP
she'll	LF7_=M
she's	ZU8S>?
shed	9^Q];A
sheet	LBB<0i
sheet ⏎	>FM;Hc
shelf	GR?_C;
shell	KUMZN@
shield	@PG^LF
ship to	_HJ>LN
shipp	JT_6NC
shire	SEXNS2
shire council	VIZJO>
shirt	RE<]A9
shoe	C5X9R_
shop	T_GB["
shop .	LT>A_;
shop by	La?FB=
shop for	aEGGHD
shop ⏎	=VM_J?
shopp	LWNTP?
shopper	KTV>QI
short	E@QJ<a
short .	XL?BDU
short sleev	?>HGDe
shortfall	cB?EIE
shot	9bB<@P
should	9=m;7]
should arrive	?JdGNA
should be	;6_Q4Z
should have	^=W?F:
should see	@IbDJ?
should we	:YMGCZ
should you	YPKDW4
shout	=Y=V;Y
show in	aJDDIN
show it	@^EWL@
show on	O9g8?7
show the	>BJTM^
show this	;@?Ce>
show up	:KbXA:
show you	UFCZ@D
show your	9W:URR
shower	ITTIV@
shown	TK9a@@
showroom	?XEK]B
shut	PFMK%a
shut at	V?X@CK
shut from	?FAUF]
shut to	@NHFHa
si	Mf"<@M
si no	JV<7?Y
si paga	cC?AGC
si vous	NaA<CH
sibl	cKFBHE
sich	WS4P.N
sich bitte	L<BFIa
sich eine	aAR@K>
sich um	@fEEJ>
sick	=TNDK[
side	?@F9Mk
side .	BIHAMa
sie	LaMA=J
sie am	aUM:@:
sie bei	WQ<VI>
sie bis	8<X4aY
sie den	aN12>T
sie die	Sa:BHM
sie erhalten	=;_AY=
sie es	[^A;F8
sie haben	?VW@X9
sie ihn	PaDEI9
sie mir	^B>CKQ
sie monatlich	>GcEKB
sie nicht	6Y<_DH
sie sich	NP9@B[
sie spätesten	hE6HKE
sie uns	QLK9DX
sig	T>URD=
sig ra	U>URD;
sign	)I4;Wu
sign .	MO:MCZ
sign and	M??DDg
sign by	'NQ6Sb
sign for	RGW>CS
sign of	F?HFLb
sign on	U8NOSQ
sign the	HaG=GU
sign up	0N<>m3
signature	IR,NJY
signature .	S6>RFa
signature :	:TLJN_
signor	=QB>Ca
silver	DOP1MZ
sim	Be;:Y.
simon	Na4E6P
simon rawcliffe	IZ??FV
simple	N@IHYS
simply	;Y6;G^
sin	XQJCU2
since	C[:==_
since :	XbGHL8
since january	B=BEGf
since last	@OFVIW
since march	@]IKKO
since november	MT?CET
since september	A;GJMg
since then	PJ[KM@
since you	UZJV>1
since your	H>RFXY
since ⏎	<BA>@j
sincerely	HEHHFc
sincerely ⏎	.BMOIh
sind	QDMT,N
sind noch	X>CCKY
sing	M@FFTZ
singapore	9>K@Og
singapore ⏎	<:QHBc
singer	X@DH@Y
single	aO/V<G
sink	lA;=H?
sink fund	dFCAJ?
siobhan	LAY8GZ
sir	YcD3O.
sir ⏎	Q[Q?JA
sit	WN@VP8
site	3ZBFJa
siti	@VVDKP
sitt	VT0IX<
situation	aEJGMA
six	GWS<WD
six .	Y;YDP@
six month	0_]8MH
six monthly	A=IHId
six week	MY@FW;
sixty	M>NZHM
ski	US>?RC
skill	BYGHX@
skip	]H2QQ6
skoda	HaMENA
skonto	bGBDDG
sl	@ZJMKI
sleep	?I7L^Q
sleev	?>HGDe
slide	_JEF>M
slip	Q>NIXL
slip ⏎	=NUDWP
slipp	_R>;AL
slot	AF/3Og
slot .	E>AHV[
small	N=^HUA
smart	aBA?GT
smile	ZA@=A[
smith ⏎	CSO@LZ
smok	?EEFWY
smoke	?IEDH_
smoke alarm	@?EDHa
sms	ZE?;PW
smt	J7K4Ck
smt .	N:M6De
sn	=?HNKc
snip	OWFCW>
so	[KZW"?
so .	UOTIH?
so a	UICZM?
so can	hAAAD?
so don't	aD@@FO
so far	e>>;CN
so i	XOX;C8
so i'm	?OXZJC
so if	W^FKG:
so is	LXYG?>
so it	XER?DM
so it's	LSSUC@
so jan	UBAYG@
so look	AHaDLF
so no	6:UNAa
so part	UJVFM=
so please	Ua/a:6
so sorry	>BaVI>
so that	[DP+>T
so that's	hK;<E<
so the	<UUR<Q
so there	:YXFCR
so there's	F>:V=_
so this	QX>UA?
so we	GQR4OS
so we've	QJN?[<
so you	@[4V6[
so you'll	UaEDJ>
so you're	;BYXIL
so your	GLJH:^
so £	[CB?GT
so ⏎	_KN>BR
social	I>b.KP
social insurance	EHGIOa
social security	?:W?F^
society	JZ@ZAG
society ⏎	:WJ[FO
sock	C:8U?_
soe	LMOeO<
sofa	E4T3La
sofa .	@DKJTa
soft	NLC]H@
soin	<Ce?C?
soit	j4J39I
soit €	^BU@E>
sola	_??BKS
sola health	]?@CLU
solar	D5OPd4
solar ⏎	M@MYS>
sold	1'rMQO
sold .	7=a?KV
sold are	FJLlM?
sold at	UDXBI@
sold the	<R^ET@
solde	JIXL;L
solicitor	bNI8=E
solidarity	=8T]<S
sollte	fBA>J>
solo	LZ@T@<
solène	:UDWFR
some	C^IG:T
somebody	=LMRNV
somebody over	EDEIHa
someone	GH25:i
someth	)bMIOR
somewhere	PIA[H>
somit	LaS?A5
somme	]0,a7'
somme de	=DCcH?
somme à	bIHAJB
son .	=>bOED
son bhd	KLMkN4
son terme	EcHDG=
sonntag	?:?BaT
sonntag .	A=AFaU
sons	[T7SK3
sonst	BW=?WP
sont	=EEcIG
soon	XZ5U;+
soon .	G_A[B2
soon ⏎	aLD=KA
sooner	Z9;D]M
sorry	>>iL2R
sorry !	;LRaU=
sorry about	?AaPAJ
sorry for	L:T@C]
sorry to	@RUQ;Q
sorry we	c@=?GR
sort	aBGF1Q
sort it	j=@?F:
souhaitez	@cIHL>
souhaitez pas	@cIHL>
soup	9>@TAa
soy	aACBFH
sp	>WIFSW
spa	3f5CNH
spa ⏎	<[A@OO
space	N^DEQ=
spain	N>KHL^
spain ⏎	N>KHL^
spanish	?SC@^=
sparbank	?YDFI[
spare	8=AXQ^
spark	:TYTDM
sparkle	FB>aT@
speak	Oa>>Y4
speak to	WZAAT;
spec	RPX@FA
special	N,AMcD
special assessment	^C?DDV
special levy	ZC@]F8
speed	Z@CSOE
spell	:THH?a
spend	'TO3fJ
spend $	??BAaR
spend it	4Z]=;Q
spend £	EFDIa@
spend €	CAIKaA
spent	GiL@=6
split	a<U=B;
sponsor	_EA[D4
sport	QJ6HZK
spot	N[;NGJ
spot .	MNCXR@
spread	n327V5
spread it	h?@IH@
spring	QB<Ob>
spring term	X>?X<K
spätesten	Ta[%43
spätesten .	PVZ:E3
spätesten am	PYY6B.
spätesten zum	aEDBJC
sq	?HHTJ]
squad	^=FXE:
squad fees	Q@HaLA
squar	JA<cM<
square	UG:aJ8
square ⏎	TJLXJ?
sr	K3W^GG
sr %	JMM_N@
sr .	N5]GGL
sr :	LOO>Pb
sra	OP8V@N
sra .	OP8V@N
sri	SO>SPM
ss	=OJWBT
ssn	=N^AJL
st	a@0C;c
st .	WL5JAT
st february	E9QW<Q
st half	aJHDJC
st march	=aJGX8
st ⏎	IR;ER[
staat	V?[6*N
staat klaar	>R?CG]
staat op	>?VWGQ
staat uiterlijk	=Ac@HC
staat und	YCUDF>
stadt	HO5Q=[
stadtbücherei	IB6G;_
stadtwerke	W@JRFQ
staff	7^U@.Q
staff ⏎	<U_?CG
stage	d:69MI
stair	0KD6?l
stairlift	LXCDX?
stall	P?7WaC
stamp .	IFWWH>
stamp duty	TJA=F[
stamp on	R^IE@F
stand	IV:e8D
stand :	_FQ<NB
stand at	D@S[GL
stand order	F=>]FX
standard	+hNK:K
standard rate	>dO@AI
standard time	FbJKLB
star	XLD]J9
start	&LCMMg
start .	RRD?MR
start :	2JOR<]
start again	N>;PB_
start at	@?FXXT
start date	8W=;Ja
start february	LR@HF[
start jan	=bF@MB
start january	N;PO;W
start march	HaCZB=
start on	O>GN1b
start your	;JWGb9
state	D[S91T
state bank	XU<=HR
state of	@NJZET
statement	S"WI"a
statement as	:DQNK]
statement date	a5J0CZ
statement for	G=QJF[
statement is	JKa=MK
statement of	KNAH=a
statement period	M>87Hh
statement to	<H>CJc
statement will	?F=RHa
statement ⏎	M,[08b
station	7b0@HV
statistic	BCFJFa
statt	G/NS^J
statt .	G:R?YT
statu	6@NYaR
statu :	-GPXZK
stavro	SUA=<W
stay	;e7H:X
stay .	?eKKJ>
stay as	=BUHE_
stay at	3;Q;Ki
stay in	:aPHWE
stay on	>e;U:K
stay the	C=GVE_
stay with	Je=9>H
steel	J>_V@?
steel pipe	ICXaJ>
steht	>T]DJD
steht ihnen	>T]DJD
steigt	ZXCGG:
steigt ihr	UZFIM=
stellen	;WBDCZ
stellen sie	DaHJI?
step	[8JIOQ
steuer	aF@BIF
steueramt	a?RCC@
stick	QA;=UT
sticker	Wd8L;)
still	Wg"N?=
still come	ALEaG=
still got	KaFE<R
still have	]XBEF;
still in	UY>@DI
still need	CR?<Dd
still open	_SCCG=
still owing	]TCDI@
still to	P@AWV@
still unpaid	i=F<BA
still want	>aMKJP
still your	;CV[FQ
still ⏎	aHFHEG
stitch	T>=QCX
stock	BSL@YJ
stone	E]CYE?
stonebridge	>XZKNH
stop	Jm"J]4
stop .	:OAW]F
stop at	T_CC>:
stop on	Ei(>TE
stop that	RaGFJ@
stop to	TNG@Z@
stop work	Tb?:>B
stopp	Ea6L?Q
stopp .	BaFWM@
stopp the	VAC;L]
storage	mY.@;1
store	N<,RZR
store .	dJKEL?
storniert	6<=jE8
storniert .	ABDbL>
stove	=SCBE_
straight	BH[[P=
straight away	NXQEV:
straight to	@FbFIB
strait	RZC=HS
strand	>TG9S]
strata	]C;T@8
strata plan	VDAYD<
streak	>fFBF>
street	9B%"au
street .	?DBGY]
street addres	Q:IFLc
street invoice	aONGOD
street on	@DDL]O
street ⏎	L^E5IR
streichen	aHDHHH
strictly	GF:ZWT
strike	?IXQ@X
string	TMS@>Q
strip	:=BIaP
strip and	@CGEYW
struck	^>CAHQ
struck off	aBLHJD
struggl ?	bFGIJD
stub	ODP;HU
student award	S@LXJL
student loan	@FIEGb
student ⏎	WET>JF
studi	]@IDHS
studierendensekretariat	[BS>HE
studierendensekretariat ⏎	[BS>HE
studio	UT/^N.
study	;a<=EZ
stump	aHIFHE
style	JQIVT@
su	OVaJ"8
su cuenta	I8VZE@
su póliza	N=BaJF
su tarjeta	QYB>HL
sua	WR<NDH
sub	4aMUCQ
sub :	>^ZHMA
sub total	7VGVKT
subject :	OIPOT@
submitt	QHO8CV
subs	a53Z1@
subscriber	?eIBGE
subscription	fW"CCB
subscription .	=a?UEM
subscription ⏎	>bF>FN
subsidy	IBGaE;
subtotal	e<CKEH
subtotal $	dFKMK8
subtotal ⏎	cDHBJK
succeed	=Z@aI>
successful	F;Ob=F
sue	MUITV?
sufficient	aE:SI=
sufficient balance	_A;QJB
suit	T,,X2[
suite	VBVN>G
suite à	S=]@G?
sum	jJKR<&
sum assur	=Y@WIP
sum insur	=fFBK>
sum must	aKIKND
sum of	[5:aS=
sum to	^DLDI@
summary	1F>^Fd
summary amount	FLLeM;
summary ⏎	;LIEEd
summe	]CR?@D
summer	MV"YVA
summer .	FM;_NE
summer school	K>CDXU
summer term	RJHaK:
summon	S24R?c
summon to	ZBF@IU
summon ⏎	=@CKGf
sums	D?XUDR
sun	>*KK[a
sun feb	C?HJDd
sun jan	L=U7N[
sunday	X,)Q[L
sunday december	YG@WEA
sunday january	K3MAUX
sunita	RC?NEY
sunny	WBTBV:
sunrise	DBDKKa
suo	FU8_A7
superior	<>@NaX
superior court	@EFWLY
supper	J@P:QY
supplementary	Z?TCK@
suppli	QW?DWH
suppli ⏎	LIL6Oh
supply	W15=Nb
supply ⏎	X@ECUP
support	7VkG6,
support agency	@R]AHA
support ⏎	T>VMHP
sur	J;IDcD
sur frai	W@EVG?
sur le	S;S6SQ
sur les	PC@@ZK
sur présentation	@QB@a<
sur votre	U7VK<K
surcharge	f=2U:0
surcharge £	RHBYG?
sure	hO:ED;
sure the	T[LIO@
surf	M>CEXR
surgeon	YD@VKA
surgery	3=D-2u
surgery :	@CHGEb
surgery ⏎	S<@CDa
surname	>aDADO
surplu	8Hh?JA
surpris	@ZZB@?
surrender	?WUCNR
survey	@(+G[m
survey ⏎	=<@UX[
suspend	d879[E
suspend .	a>AG]=
svc	^GDOJ@
swap	;L7ZF[
swapp	T;BAGa
sweep	JO>TZ<
sweet	IU_BJ8
sweet marisol's	KYZG=>
swept	YP=SD>
swim	QaB>=J
swimm	XME@DT
swimmer	VUED@P
switch	6c7"cG
switch off	?f;8SC
switch to	=<7:gP
sydney	SK9BRU
sympathy	O@TYKA
syndicat	IBE?H_
syndicat des	IBE?H_
syndicate	;He@DE
system	^DJY=:
szymanski	OTWDF@
séjour	H^?UC:
t	5HGJO^
t .	@KO]FN
t cs	EHFGaA
t m	K58GaM
t ⏎	:7U@@d
ta	RR-e/,
tab	X:;VER
tabby	>TEDD^
table	X0=RaE
table .	ACUEa@
tablet	=V@ODX
tae	MNOaOA
tag	Ab<JIF
tag frau	JY2ZA@
tag herr	PGV:CU
tage	ND=@VW
tagen	UGR?BN
tags	RYBQB=
take	H]7GRG
take it	B?.SOf
take notice	^O@EHI
take out	=KHLa@
take place	M6M9VX
take the	PRK5NO
take this	NOBXU9
take two	EbIJD?
take up	>YXIKL
take you	ZHK:CW
take £	NZAVB?
take ⏎	bABELF
taken	JP"p,F
taken .	7S@aGJ
taken by	4S:aAS
taken from	X?DXHI
taken off	P@SSHO
taken on	YN5L:W
taken out	UZ;VK=
taken up	V[FCH>
taken ⏎	>YCZJD
taking	H_3N<S
tal	GIMaLG
talk	Lf.3DN
talk about	>YFGLY
talk to	Ub?DG;
taller	DX?TCN
taman	HKLdM9
tandartspraktijk	X=<Y>:
tandartspraktijk de	X=<Y>:
tank	RC4-X[
tanvi	[HSO;:
tap	FM4VOV
taps	=aFFBR
tar	HKMbN@
tard	]DY(6E
tard le	VG[,9H
tarde	]O9=BO
tarif	NQ==AY
tariff	Pa=>AR
tariff which	DaJKGD
tarjeta	CZ1V8I
tarjeta de	<cECE>
tarn	R@FFTW
tarrant	?EWG]F
tast	bGDFAC
tast is	bGDFAC
taste	L@EG^I
tax	Y)[^.J
tax $	a:V8=L
tax .	VSVHE@
tax and	FAQAHb
tax bill	YD>GJS
tax code	>?XOHX
tax deduct	;@P<Jg
tax due	dKBHN>
tax id	@VV^M<
tax invoice	VA@[HG
tax notice	RKHYN@
tax office	>_K@LP
tax on	ZNO@KI
tax payable	WH@UMH
tax receipt	ETK^N?
tax return	VDO@KW
tax rm	FKLgM@
tax statement	TH@TLP
tax withheld	>GFFKe
tax year	Z8LJFQ
tax you	YL@COT
tax ⏎	Y5ST?F
taxable	P=QHKW
taxable income	XEY>MG
taxe	_/RQM7
taxe d'habitation	dEBBGC
taxed	G>]YI?
taxpayer	fBKSD4
taxpayer :	aDO8LE
taxpayer id	QFE]N>
tb	Nb=ADJ
td	IaKOLB
tds	9T^<HR
te	G;<cJM
te betalen	^94[:6
te doen	54MfBJ
te maken	]A==EU
tea	aM0MKO
tea .	aK>D?I
tea and	:CFGX[
tea for	N_GBD?
tea ⏎	JLOaOA
teacher	@7a0U]
tear	/C:kXJ
tear up	5??lG=
tech	OUH??Y
technician	Y@VVJ@
tel	27AjGW
tel :	<=DcIR
tel ⏎	?BG^LT
telecom	UFC[K@
telephone	>DZF?^
telephone :	BIMLOa
television	UI?WV:
tell	%XM7&p
tell me	WL<>@Y
tell the	<WYYE:
tell us	5aJ69[
tell you	6HYSKW
teléfono	SE?XL>
temp	RTWFJ>
temporary	M]=DFE
ten	NQCbG4
ten days	[=PBJO
ten instalment	R;@aC<
ten minut	JK>HT[
ten year	CjAS>7
tenancy	-iHO8N
tenancy agreement	;XDDKW
tenancy deposit	?OXGNR
tenancy start	L@FWLW
tenant	>aJD0V
tenant .	:aBEGW
tenant :	BT<LFZ
tenant ⏎	AbFJL@
tenant's	ZX?EJD
tender	FBZ_G=
tenner	H?BX];
tenni	[I@RB;
tenni club	Z;DVEA
tenth	a;<?WE
teresa	QQX?F?
term	]i-B<9
term .	KOO6AX
term :	aO*R57
term are	fCBBF?
term assurance	?[FTJE
term due	cLNFO>
term ends	V>KHIY
term is	?mDEB7
term of	BWC>GY
term on	=e?DHI
term visit	ICDEMa
term ⏎	NZ5M<N
termin	9T<=>a
termin :	A>CAGb
terminal	S<BOJa
terminant	RA;ZD?
terminant par	RA;ZD?
terminat	8j@AE<
terminate	Lg@KE<
terminate on	CcFJK?
termine	CcDBI;
terminée	@@XBFa
terpstra	VRR?ID
terpstra ⏎	VRR?ID
terrace	JT2EZM
terrace ⏎	X[BOJ<
terug	2Lj39D
terug .	?W_>D;
tes	DaF;EM
test	DV1"Ld
test :	@cJBJE
test centre	HdKJG<
test on	E?ZDIV
test ⏎	HIB<>_
texa	@f<;=J
texa ⏎	=[CFEW
text	9UH@ZS
th	UA>QGO
th .	GE7a<P
th and	;MTUQP
th ave	@YK>N]
th day	5GFEIh
th dec	eEFCD?
th december	MC<WRQ
th floor	<XBEJ]
th jan	O@WDSJ
th january	a@JCIE
th march	UYRE@<
th of	^=6]>>
th so	Z=a=C<
than	cLV"G>
than a	?WWIJL
than december	a<B@BR
than february	aO5@AN
than january	U:Y?V8
than you	c;F8BO
thandeka	HcDQG;
thandi	a@0/>[
thandi ⏎	S=C=Ca
thank	:0=~%K
thank .	:QSaF;
thank for	>OA[CX
thank from	9HEhH?
thank to	HAD>>c
thank you	C0@x0R
that	Xw7B/:
that .	SeII2#
that :	Y@KHNY
that and	AbHMJE
that come	=gDCA>
that date	XW69FQ
that day	Ei9,,R
that i	8^HQLR
that is	cOK=;>
that it	cG;9FK
that leav	J>UBJa
that morn	ZKP@CM
that price	?AHKcB
that take	R>AZ>Q
that the	ODGZ/U
that time	K_?CCH
that unles	aJDILB
that was	;2EhFJ
that we	GVRM=M
that will	LbBCE=
that would	ZK?VF@
that you	YUM11I
that your	GiBBH>
that £	]?THH?
that ⏎	<RMEC]
that's	VRLUF7
that's a	OB[SA=
that's all	G?DVG[
that's the	SaFCI@
that's you	<DAeC?
that's £	Z@a??8
the $	V;Oh/"
the above	=b6QFL
the account	h)PL56
the agm	aTAB@D
the agreement	TQ<VJE
the amount	GObSL<
the annual	aC=CJT
the app	POSC2R
the arrear	@HXaMB
the assessment	HDN^I?
the baby	CVUEU>
the back	Z8A1SU
the balance	ZSAY81
the bank	^8KR:K
the bar	a;<S?K
the barn	aPBHB?
the best	DFT>Pa
the bill	V;>bF3
the blood	BCIJGb
the blue	P>UBBW
the boiler	N=BBDd
the book	m(@J0E
the bottom	>aJ[K=
the branch	RR;BVG
the captain's	YDEX@D
the card	;ha0@;
the case	DU7FRX
the cash	VOOSB<
the charge	j8<OE=
the cheque	HGaGH@
the christma	K9YS=K
the claimant	]AJR@G
the clinic	BCJJKa
the club	[S>DU;
the co	IB9aP;
the code	=OSHYK
the collection	ACZ[D>
the committee	NK9=A_
the company	8Ma=AR
the concert	=>UHE_
the content	bRC=J=
the copper	CaDZH;
the corn	:AU@WV
the cost	Y9Q=UE
the cottage	]NTDA<
the council	HX?CEW
the council's	ZZBHE=
the counter	QGQL>R
the country	KZ<?XA
the county	P71aAR
the course	Z:GHCX
the court	U6Oa;@
the credit	H]NU:;
the current	:_TEJB
the daily	=bCUA?
the date	9W8aTN
the day	[O"P:Q
the debt	dBAFF@
the defendant	YKQHK?
the delivery	GGWIa?
the deposit	cCO2=G
the desk	GZNYO0
the difference	TC[<F=
the direct	a@AUJH
the director	?G^IJS
the disc	BbLJIB
the door	B9/LVd
the draw	NI_=P8
the driver	=>f:FK
the due	OH@aIA
the embassy	SB@YLJ
the employee	IHEMNa
the enclos	<YQQAN
the end	Lc@HBC
the estate	T=^<FB
the even	[B@HES
the executor	<KWYNP
the extra	<USO@R
the february	U@?VAN
the fee	l97T7;
the fire	;SR<FZ
the first	b7^HQ5
the fixed	A]FF?S
the flat	<aU;MG
the flood	?^VLM@
the floor	V@THDO
the follow	;K<OGd
the food	aDDKJH
the free	2a99ZJ
the friday	bM9BIG
the fridge	O@OAHU
the friend	<YG[FF
the front	ONW@BP
the full	SQVM8D
the gate	Nc>/RA
the grand	F?TLVW
the grant	W<UGIS
the greenhouse	X?DUJO
the gutter	@GHVL[
the half	UEV>CP
the hall	a@<@CR
the hear	_A8OIL
the heat	@EUIXP
the holiday	Z7MNJJ
the home	?QTIXG
the house	FIH[Z<
the hut	aMFFHF
the instalment	9=5nD4
the insurer	O^B>DH
the january	<KaMKE
the judgment	:I=bLR
the keys	Th@C<1
the lads	YC?B?W
the landlord	Ke@ADE
the last	]XG]0)
the late	W5^M?:
the latest	g.Z77=
the law	XVI=HG
the lease	Ep?:E5
the library	V>>AVQ
the licence	PaHFH=
the lifeboat	=DTVHY
the lift	6H:=[^
the limit	R]JKJ?
the list	_9=FTF
the little	@PHI_B
the lot	L=;[a5
the magistrat	cIGDL@
the mail	>DaWG9
the main	=_DAFR
the manufacturer's	GaLNGF
the marriage	GHIIHa
the matter	d6;UDC
the minimum	V@HCKY
the money	cYU8+%
the month	^;WGO7
the monthly	=_FWID
the morn	a9T;OF
the mud	Q=>]@O
the new	@UED<]
the next	9ca=DG
the night	YS6E8Q
the notice	Q<=[HQ
the number	_WJGN0
the offer	K=Z?ZA
the office	?HTO.]
the old	5HXG:d
the one	TIBM2Z
the online	MV@EGX
the only	DBKLMa
the open	]MEB@M
the order	@EHUM[
the original	@ROVIP
the other	l@T2,<
the owner	MZ;;EU
the pack	CQ@aJ<
the paper	_L6UAD
the pass	?aFDFK
the payment	B3_NFR
the penalty	U@CZII
the period	IS=KFY
the person	N@TLIY
the phone	[@Z9:J
the plan	+aPP:R
the plant	RH@YDB
the playhouse	IVBVU?
the policy	TYHTL8
the portal	CY?DHU
the position	BCAKLe
the post	6@aZ7S
the presence	ADIILa
the price	9B;Li5
the promotion	A:GHd@
the pta	=GEHZW
the public	MY>PO=
the rate	VTKLU>
the record	>QFWLS
the red	=SEXGV
the reference	@]GFFT
the register	9XBQIU
the registrar	B@IJMe
the remain	dP6M?4
the reminder	9D>bFV
the renewal	EgKKN;
the rent	QAU6E[
the republic	^KVCK:
the rest	i@E*GF
the result	@@HEEc
the reverse	aJHILC
the right	RCW7IV
the road	U^F@C>
the roof	K@W;CX
the said	WH?FMY
the salt	A?P?S]
the same	FRJN/Y
the scheme	PWS<GA
the school	W:=X8V
the season	NNA?RU
the second	a*ZE<A
the secretary	6dBGFO
the sender	YB=DCZ
the shar	REXJJ@
the shed	KaCXF5
the shop	eL:AJ4
the sign	>DTSEY
the sim	DaHIDA
the site	IaEGJG
the spot	G^DWE=
the spring	aF<VQ9
the st	^JN8<J
the stair	1N7>Dl
the statement	JC@[LN
the sticker	@fEAJ<
the sum	V9BYVF
the summer	LdDBA@
the system	aBAHHM
the table	U@XEDM
the tax	a;1UIO
the tenant	<b?DGR
the term	<fDDJG
the test	^TA=GH
the th	S:@XIT
the third	W5YO?H
the three	O]:X9:
the ticket	A[P[C7
the till	M=EI[Q
the time	I]4G?U
the town	LLE@RT
the treasurer	YB?[D5
the truste	7Ai?DB
the two	=NaVAJ
the unit	FAW@TZ
the usual	QUR@>N
the value	L=]ET?
the van	X@CDVR
the wait	^P667M
the wash	CJJI?_
the western	N=@FXW
the whole	QPY]7"
the winter	;IBFQ_
the work	?BA@T_
the wrong	>GYZIA
the year	[8WIJD
the yearly	Q@GJL[
the yellow	YDA@FX
the £	T#UcE2
the ⏎	Y@UH3W
theatre	CUDXV<
theft	>RTBFV
their	R>T'2^
theke	VZ@EF<
them	DaG?EO
them !	BRZRF?
them .	>WP?IU
them by	BR^?GL
them for	MPXBS@
them on	b>=@?R
them to	IHWE=Z
them up	R^FBB=
then	Pm'@@A
then .	aLI?@O
then and	WF<BRX
then every	?WWHCT
then if	UaDCE>
then it's	RLCD>[
then on	V^A;M<
theory	Y@IIDW
there	'Qg6aO
there are	MR>OWF
there by	BRbGED
there is	;IgE8M
there will	=Y=EG[
there'll	3KQ=O^
there'll be	3KQ=O^
there's a	F_>@AT
there's enough	aGD@LG
there's no	5_X4EO
there's noth	?'4c5e
thereafter	cWD/L7
therefore	YVN4=D
these	@XF?3c
they	=gK39L
they are	VF?FE[
they vanish	AbEBA@
they were	ZAK@BU
they will	AaSJM>
they'll	CVMV8K
they'll be	NOQXA=
they're	aO6;[.
thing	ODT.0^
thing .	B@OBGa
think	-PM.cS
think of	=JBGc?
thirty	KVH<OS
this	<O7IaU
this .	>YLYLG
this :	cJA@J@
this account	cGIALG
this agreement	>aEIGV
this amount	a<S6IF
this bill	HE@eF7
this by	m@F,<@
this card	>_85UM
this certificate	=JU<C]
this clear	LD@_I@
this deal	ACHHaD
this for	W@FUDX
this house	DaHDFC
this is	R<AX%^
this isn't	T@9<F_
this letter	F8JMOb
this month	^EQJF8
this month's	SH>SMN
this must	aJBJN@
this notice	FP<NE[
this on	TFQ:GV
this one	TaQU>*
this order	NH@_HA
this period	4QaCJQ
this plan	OaFBI?
this plot	?LDZMO
this policy	BaKHKH
this portion	_KLLO?
this price	99B@j;
this receipt	;@A]UP
this sum	c=LBI<
this tax	EGIHHa
this term	NNTZD7
this th	:KIHLc
this time	LaN4;P
this to	@<WBD^
this up	YBBSU=
this week	FH=?_K
this year	NRQS-I
this ⏎	BODAHb
thornbury	MCPP?Y
those	dJK5,J
those who	[4W?;K
though	aX?D><
thousand	(LWaTH
three	PaK6^,
three days	WMWCF?
three hundr	>HIOM^
three month	FI9SaC
three week	WZBC:D
three year	*nKJ6;
threlkeld	XT?GX?
through	>[?JXO
through .	>SBWSP
through :	PZEEW9
through a	WXGGF>
through february	?aDHSM
through january	QL@EVP
through march	>aIH?R
through on	N>PYBK
through the	^GK0VJ
through to	?fCIE>
through your	4PaVKP
through ⏎	@T;GUV
throw	>;>N]V
throw in	DEILa?
thrown	ABJHb@
thrown in	ABJHb@
thru	FX)&cI
thru .	I>DDS^
thru feb	?OHF^@
thru ⏎	>aCC@M
thu	FA8OWZ
thur	?,JTIa
thur feb	<AY;Da
thur jan	D=;MLa
thursday	a6G9OQ
thursday .	aWF?O8
thursday december	QD[@EI
thursday february	a689;[
thursday january	J7W;F[
thursday march	V7TZRB
thyroid	F@EYKU
tick	[EIL4O
ticket	=c@ZDB
ticket .	MR=CFa
ticket are	XP?@UJ
ticket for	>AE[UU
ticket will	QOUUG:
ticket £	RAT>OR
ticket ⏎	P<MBJ^
tidewater	8a>QPM
tidwell	eRU27'
tidwell fence	YQX?H7
tidwell ⏎	RUWEB>
tidy	Y=BBIY
tie	RM?7@_
tien	=SWUC>
tiene	NSHQ>M
tiene que	O;NWCO
tijd	@aB?GK
til	:TADIa
tile	YG@CRQ
till	FG:3r7
till .	7J<@^P
till dec	?GA>bB
till december	VCBHY@
till february	=>IJe?
till march	MXCVQ9
till the	ROR?QE
till we	>BcBL?
till ⏎	LTHHX@
tilleul	CVH@H[
time	VRC:=a
time !	YMX>EB
time .	F?C@Sb
time :	94@HIl
time before	U<FYDW
time for	YBWFC=
time in	VIEYI;
time on	a_H6A8
time so	U]GGL?
time to	XYN=BF
tin	XP89WG
tip	JQ6]<K
tips	;EaLCL
tire	HF_?BG
title	Q)CB3p
title .	GHJFDa
title number	FALILa
titre	<[>U@K
titre de	DdFFF:
titulaire	EaHEF@
titular	VY;:AN
titular :	Wa<<AG
tl	@aKDKW
to	KPa*MU
to %	>ACDcO
to :	DXS??V
to a	NXL/ML
to all	+R;GMh
to am	??HC?f
to an	Dc?L4L
to and	VZ63KG
to appear	Y>C>GY
to apply	H]DZG3
to april	2?H<Vh
to arrive	f=9ACJ
to attend	CDHIJb
to august	LIE?Ea
to avoid	aQ22[4
to award	CFbFGB
to be	gLK00K
to book	=GBANa
to borrow	@UDEXI
to buy	OBXIZ=
to call	;FZYWB
to cancel	L?LE>b
to certify	=5T<Eg
to change	DV:=@b
to check	X<Y59T
to claim	1:ZQ[Q
to come	@ZUO;M
to confirm	8O:ODb
to contact	@LUXNL
to continue	9d>?Y7
to cover	V_>DLA
to date	J2FYCZ
to days	[Z@BHH
to debt	aGFGIE
to dec	Z=KNN<
to december	BZW>V:
to distribute	@KaIMD
to do	O2TV3P
to drive	XQ@?X:
to every	L<M?[S
to everyone	>aGGCK
to extend	CfDJJ;
to feb	@FV;aI
to february	6gSIa2
to fill	AF[VJ@
to get	[P4=MO
to give	TQSJ;F
to go	QC"HSa
to have	X_G6T-
to hear	7IETJa
to hold	gJI77E
to holder	M@]JE?
to inform	<OLEZT
to it	^M==BP
to its	Ib>IFP
to jan	QE=[X2
to january	*Qa'aP
to join	DDHKLa
to july	[<RXD6
to june	RPMP@M
to keep	Nu@"<%
to late	aLDELD
to leave	9fCECF
to live	?PTJa@
to lose	CdEGE@
to make	fF6ODG
to march	-J>LiQ
to may	J@PQPU
to me	n;<@A<
to meet	D>CGZa
to midnight	WSE=T<
to month	/dA@>U
to mr	[C39Aa
to my	O?DGG^
to november	MUW4DL
to offer	PU=EFW
to on	@>EJMd
to our	J^J@RC
to pay	Y";qF8
to pm	I935Dk
to put	ObRA>8
to reach	S?[/PK
to receive	AJg:N4
to relight	G@EMHa
to renew	Hj4C>>
to repay	d>=WD=
to reply	D<FDKf
to return	aI=UIA
to run	EXHIV?
to say	9hXF?5
to see	Xb?C(C
to sell	:WWJ[<
to send	=FbXP7
to september	TFV=PF
to settle	P@SNJQ
to show	<W]FH>
to sign	KLO<Ea
to spread	g=CAG@
to stay	Cn?Q;*
to stop	FX5]HI
to take	LROM[3
to tell	:eYFK9
to tenant	KCbDJ>
to the	a@N:8T
to this	F>ROD^
to those	]A@HGO
to thursday	E@HM[T
to turn	O>WVFH
to us	TRC4a?
to use	BaJKEL
to vacate	O]JNN@
to visa	>GXVCR
to whom	A=ZGMV
to work	:ZWUF8
to year	?A@BFc
to you	"8~+38
to your	/2|Q8G
to £	]?NAPE
to €	b>S@L;
to ⏎	LR<)Ra
tochter	UQB@Z:
tod	aQPBL?
today	RB2SYM
today !	MACLa9
today .	<P7a;Y
today and	DPCWY?
today ⏎	aEB@DN
together	_GE+TL
together with	R@Q3SW
token	IZMY;C
told	CE<f4U
told .	D??QG^
told your	>ECcG@
toll	S2>XUL
tollgate	PfC@G9
tom	VM;B>W
tom ⏎	RXC?IQ
tomasz	S<VOEI
tomasz ⏎	]?OHGK
tomato	M=CWZL
ton	W;<a=@
tonight	SaS?A:
too	a?L)aF
too !	Q^C?BA
too little	<KcGND
too much	a685YV
took	JdPE/H
took out	BeEHF@
tool library	?PXEGU
top	ND.NUZ
top up	LO.Z3W
torch	MDAF?a
tot	IX,BQT
tot en	NSB?OS
tota	TLMZN@
totaal	PF>ZDC
totaal €	PF>ZDC
total	l.7[1M
total $	dG=I3C
total :	V>7WDQ
total amount	^:<JKR
total charg	?A>VJ^
total deduction	AGdGL=
total due	Y=OUG<
total gst	RIMaNA
total inc	NIJJZ@
total incl	@FKaX<
total now	WLCSL@
total of	CEDENf
total paid	CZKYL=
total premium	AjLJM:
total qty	FKLeM:
total rm	GHLdM:
total rs	Z9@4Ga
total sale	HIMiM8
total to	LDP@I[
total ttc	bB>5CS
total £	W<<^9G
total à	aJLFMD
total €	L4QV@Q
total ⏎	W.5X@Y
totale	N??YKK
tote	HaIIV>
touch	NQW=CM
touch .	BW[GK@
tour ⏎	TFDTT@
tournoi	W<GUEE
toute	FTC?_5
tow	X]:86G
toward	U;RVS-
toward the	a>NQ95
town	8IHBMe
town council	MJ<TEU
town hall	HQC9Aa
town of	F>WD@]
toy	MC?<D_
tr	<PIWWU
trad	N]=HAQ
trade	CF2<aX
trade in	L@@Ba>
trader	UHAD]=
traffic	FP?PEZ
traiga	RY@@DG
trailer	WSBB=Q
train	2aJP5R
train on	>>Ta<O
train ⏎	Q[@>ND
tran	PY>GCP
transaction	N69IFb
transcript	B?KKJa
transcript ⏎	B?KKJa
transfer	N#lOH?
transfer for	>AEUWW
transfer it	aASFE?
transfer of	:@IaKU
transfer on	B?g>G;
transfer the	cEEJGB
transfer this	FEaAEB
transfer to	OGZ?Z<
transfer ⏎	:FIdLB
transferable	CgHC?=
transferable .	CgHC?=
transport	O[2a5>
transportation	KX]NO=
tranter	@GSSY@
travaux	NFE?C^
travel	0lGGNC
travel card	BaHJIA
travel document	aQGIK?
travel ⏎	N_CVG9
treasurer	j3Ea(#
treasurer ⏎	UH>aK=
treasury	YH>DLX
treat	ML85[T
treatment	EU5IRT
tree	P:9RDZ
trelawny	@UJSMW
trench	CaHKLA
trevanion	HMW>FU
trevor	>AbEGI
trial	OO30VV
tribunal	P?[C@J
tried	dN@=H;
tried to	^WCAK?
trim	dH=?@K
trimestre	^1)Z8B
trimestre ⏎	aIGCIH
trip	O^6H)S
trip ⏎	MUE?CV
trish	>XVDCQ
troi	KOa9?J
troi fois	VBX@E?
truck	WI50aC
truck ⏎	RUHDX?
trust	NcJADD
trust ⏎	7a;@@X
truste	LHd6<H
try	OCD9a@
try again	X@RCAO
try the	CAHLaC
trägt	><@AIf
trésor	eBB=IA
trésor public	eBB=IA
tsv	ROR;=P
ttc	j=90?K
ttc :	eE@=GA
ttc €	ZFC:GV
tu	K^/-KP
tuck	TQAGZ=
tucson	UCZLI?
tue	P;?K@a
tues	c:;7;S
tuesday	T4F"ZY
tuesday .	YX@FDA
tuesday february	?;_CBV
tuesday from	_@@G=Q
tuesday january	=@AF@c
tuition	WAZR89
tuition $	aCT;J@
tuition fee	A@ZUJN
tuition ⏎	CGEaME
tulsa	@DCWJ[
tunde	NR[DM@
tuo	>[DUC9
tuo abbonamento	>[DUC9
turkey	MQW:V:
turn	ZI>LBL
turn on	L?YACX
turn up	:5YZPW
turnpike	VJIYN=
tussen	>9<?[_
tv	^@6)YQ
tv licence	PTE;XM
tv licens	a;H;Ea
tva	_>=9CS
twelfth	aP8N>I
twelfth night	]EDTB?
twelve	AcO@X4
twelve bottl	BCIIaF
twelve month	MdN?86
twelve week	OaHGB?
twice	:AIo?8
twice .	<CGfMB
twin	UA@?B[
two	Ch>KN4
two .	M<OCUX
two and	<FBDY[
two days	R7MWZ5
two direct	=HXE^>
two flue	Z>BVD@
two minut	VZHIC9
two month	GU@XY5
two more	@_TGG@
two payment	^>SBIC
two seat	BVWVI@
two week	HKO^J@
two wheeler	NPCaI=
two year	,m,(LJ
two ⏎	CbFCC=
txt	SS>GX?
tyne	LT[>IO
type	-v<1DG
type :	7iA;TI
type p	NbONN>
typed	E@HIIc
tyre	NN3JXJ
u	ZAMU8G
u .	<BEeJL
u hebt	SM@AIX
u heeft	PDTZ;1
u het	a?B:FW
u hoeft	8:YLEX
u krijgt	69g<=M
u niet	7U<YAP
u s	[:81Sc
u €	Z=9:@Y
u ⏎	RTCbG6
uhr	A.1"E{
uhr .	P5O<B^
uhr statt	@GILL_
uhr ⏎	H6;;T_
uiterlijk	e@S%-I
uiterlijk december	^X<@A?
uiterlijk januari	H?a=C?
uiterste	LB>^BD
uiterste betaaldatum	LB>^BD
uk	FWF<YL
um	^RF>/H
um :	WL=?FT
um ausgleich	bEDFJC
um uhr	JIP=B]
um überweisung	cG@?ID
umhlanzi	W?N@GU
umhlanzi health	W?N@GU
un	9^Y)WI
un saludo	7UVRDH
una	ChS5O)
uncle	<KZJSS
und	XJD>LM
und .	L?BE[P
und der	XYDHK?
und gemeindesteuern	YCUDF>
und ⏎	aBCGIG
under	SNKV;H
under s	UV@WC?
under the	VPLP6E
understand	[LK>JO
une	F@3JT]
uni	CaJLJ@
uninsur	?ZJJKQ
union ⏎	M8BTUS
unique	@?DDJe
unit	dQ5EBI
unit .	aHHAII
unit :	Z=@CHX
unit b	]XD>D=
unit price	dEG>JP
unit stat	LaHFJF
university	X.D,<d
university of	]>D:EV
university ⏎	G>CFLe
universität	[BS>HE
unles	fu8"20
unles the	^NV6A8
unles you	-x;)FE
unles you'd	^P@IGB
unlimit	aZM8A;
unlock	VU=>>T
unpaid	r5"KS/
unpaid .	[;BUDK
unpaid on	dCF@EC
uns	HV;J(]
uns eingegangen	MM=_H;
unser	GM<WXG
unsere	M;=XDY
unserer	:X<??Z
unsubscribe	@@CDd>
unter	N6T9Fa
until	)o"/pC
until .	JaK9IM
until :	7g>ADI
until april	CIG7P^
until dec	BQH@VQ
until december	V@C[V:
until feb	5Za=JE
until february	<a?Ee/
until it	TF=WMV
until jan	_JX8H<
until january	IY":XT
until june	>U@?a8
until march	6e-0YD
until may	7W=N;Y
until november	8UQ<RT
until the	]U.<LG
until then	E0KXAe
until we've	e@??R<
until you've	WaIIJ?
until ⏎	7c<Gb)
unus	2iT884
unverändert	H=SBEa
up	Ma2PW?
up !	EXLH;S
up $	bCHGJD
up .	=AAgNI
up :	J@VTHQ
up a	Z@T8CQ
up after	B@EFV]
up again	K_DA<N
up and	NY=6Z>
up before	W?M>^4
up by	^S@HT1
up for	=?5VQe
up from	GVY;<J
up front	_<QOR-
up in	HHaR;@
up is	>LDGF_
up on	FkAEP5
up or	PQWHE@
up the	@D2k6O
up to	Hm(8T=
up until	=DVTCY
up with	_:@>MO
up your	YKN8=W
up ⏎	i=C4HI
updat	<XM=FZ
update	NCV/MW
update your	]@A<Z=
update ⏎	;AX@>^
upgrade	T^@=M;
upi	NDJ_<D
upkeep	aE@EGC
upload	KC8>Ra
upload your	BFDIIa
upon	aGI7FQ
upon receipt	aLEEND
upper	WF;>DZ
upright	K>?XGW
ups	YVO?>?
upto	]S52XA
ur	PEC?B_
us	RTR5KH
us !	6MSVSQ
us .	FaSQS#
us :	K@LKNb
us a	RSI:;T
us about	U@EEF]
us again	Q]EHM?
us and	>NXBXM
us at	aX?DJH
us before	[L9<OR
us by	fJ1/"Z
us for	1oN:6D
us have	d;V>A6
us if	7aLARQ
us is	>M[BNY
us know	/_V<;S
us no	L@FLJ_
us noth	<EE]XD
us on	LIYV-J
us since	ZGaLN<
us so	]Y;GGD
us that	X?DSMT
us the	aJ3OFL
us to	aC7<G[
us with	fEEEK@
us you	;@UWLY
us ⏎	=DNGXX
usa	LS<:<Y
usage	hR>8FG
usd	DW=RYD
use	=e'"J_
use it	-b49MY
use the	_?5G7_
use them	@eGD@@
use ⏎	a[@NE;
used	QaS>0;
used .	?X^DIA
used by	;]YED=
used up	VW6Q=J
using	LGBO?^
usted	=QX;IW
usual	FKX)D_
usual .	G?Y@Ea
usually	@;BDZ_
utama	IKNdN?
utama ⏎	JLNbOA
utc	>aIBGW
utr	QON@NU
utr ⏎	QON@NU
utrecht	D[?@KV
utrecht ⏎	=]HGNX
uur	,LE+Se
uw nieuwe	LP:RBU
uw reken	X=[7A=
v	AYI@SN
v .	WVV,L>
v ⏎	DW@GXC
va	>VK:Ba
vacat	NUEZH=
vacate	N_JMM>
vaccination	=B<7>j
vaccination record	J@JGNa
vaccine	S6BACd
vaisselle	@MEE^>
val	7AIUN]
valable	4X33aM
valable du	?X??ZL
valable jusqu'au	?K?=[S
vale	HJ<]X<
valentine	TBFJ[@
valentine's	JBABb<
valid	"o(5l:
valid after	:eC;L:
valid for	4W@>TX
valid from	;_@UO?
valid thru	CaGDR=
valid till	GZ:JNK
valid to	/RNHLU
valid until	2h6:],
validity	?gCBI>
valle	VC<VGA
valle ⏎	VC<VGA
valley	PO0NRT
vallé	@UTEJS
vallé ⏎	@UTEJS
valt	IP?WGO
valu	;B^GSM
valuation	T6O:NW
value	@QW(ZO
value $	a:??FX
value of	J>ZQW@
value £	RY=FEU
van	MP9ZW9
van de	V2NN=V
van je	K[=VB:
van ons	=:Q>Ba
van uw	aX=<D<
van will	?VYGW>
van wyk	TBPaI@
van €	GGNbN&
vanaf	@9UCH^
vanish	Af@?=;
vanzelf	9V>a@H
variable	=^FHW?
varifocal	MEXTE>
varifocal are	MEXTE>
vasseur	WEDVG?
vat	q.=7QF
vat %	aHG>JR
vat £	lF<:F;
vat ⏎	]8R>RK
vault	>aXJMD
vehicl	C[83=a
vehicl ⏎	IWC<FT
vehicle	Il)R;9
vehicle :	WM;ECR
vehicle registration	OaESC>
vehicle tax	RNGZL?
vehicle ⏎	;YMRFR
vence	^WB<D;
vence el	aLD?F?
vencimiento	VY=NC?
venir	V8D@A]
ver	CaHCHI
verbrauch	ZAW;G8
vereinsheim	a?SA>>
verfahren	JE>_JB
verfällt	<b;>Q<
verification	CBADKe
verlengd	A^DVF:
verlengen	>fDAF:
verliert	DbFCM>
verliert am	DbFCM>
verlängern	>ZDDIS
verlängert	3_3O:U
verlängert sich	>j?@B0
verlängerung	?hA?F7
verlängerung bitte	DaHJI?
verrechnen	:DaGLT
vers	U:QM=P
vers le	N<TO@S
versement	A=aPA;
versicherung ag	RYQ>I;
versicherungsnummer	T?[=H?
version	;U@E?^
versé	@7i1<I
versé le	I>g7@5
vertrag	/c2PAN
vertrag zum	B]?VI=
vervaldatum	?=?_GV
verwarnung mit	gECDJ6
verwarnungsgeld	T=8]FG
verwarnungsgeld ⏎	dGEEK9
verwerkt	?=UWGV
very latest	aJEIHE
very patient	Q@SKLX
very sorry	=XSVGH
verzekeringen	=e@AC=
vessel	KR@VBN
veterinary	KQ4h?.
vets	PM8W?P
veuillez	SGW>DO
vi	EH=SFa
via	[GHa5(
viajar	AcDCJ?
viele	@_FJGG
vielen	L>@ZGS
vier	?O;>bF
view	XF55^L
vigor	>]FUG@
vijay	?SER[=
village	P9@COa
vin	2[=0;d
vin :	<]H=JU
violation	SS>]G6
violation ⏎	aHHEME
virement	24nH6=
visa	2TEg9Q
visa $	5EaMBa
visa card	>[EVMK
visa has	SXSCM?
visa ⏎	PN9a?@
visit	Bf4R7M
visit .	;PESHZ
visit jan	VHEWL@
visit of	VFRMJ@
visit on	LCBaF<
visit pass	ICDEMa
visit the	IaJLN@
visit ⏎	BcP=6A
visita	P>BUDT
visitor	OXB;BP
vito	RE@[GE
vo	REX@GD
voaz	aDD?DR
void	-aGVa*
void after	1fN:M7
void if	?<C@bO
void ⏎	?HEcKD
vol	A??S]H
volgende	<;M=QZ
volkskasse	>XSBGU
vollständig	>?B[JX
volunteer	FFAE@d
volunteer ⏎	ADGKCb
vom	?9A[XY
vom .	C8KRaT
vom bis	<U.BZU
vom ⏎	P/JX2U
von	R3Oa>F
von bis	L?QAST
von eur	R7a4CM
von euro	d9KN>0
von ihrem	b?4SE=
von selbst	<R;=XW
von €	L&[_6'
von ⏎	:OVJJY
voor de	KV<VAK
voor het	]>=VD;
vor	SPDT5F
vor .	NO=VDP
voraussichtlich	5Na8@T
voraussichtlich am	?C[CHU
vorauszahlungen	U4XJ<3
vorauszahlungen €	V;RO@9
vorbei	<OVFJX
vorgemerkt	@TFHIV
vorher	VLQ;?J
vos	CM]@0Q
vote	Q7;V9]
vote by	ADIKIa
votre	0XYNTB
votre abonnement	@eDAC<
votre carte	<dV:=2
votre charge	aX@<H:
votre chèque	RDSSC@
votre compte	J6IU>Z
votre contrat	I_>>EL
votre facture	UERPG>
votre fils	IUZCI>
votre lave	@MEE^>
voucher	.mX=J-
voucher .	WDD=TS
voucher a	>E]XHD
voucher for	>Q_MF>
voucher no	>^BC<R
voucher £	;a@[A>
voucher ⏎	OZT:>F
vous appartient	UWHJK?
vous n'avez	M;=aER
vous ne	:fASF6
vous sera	TFUEW=
vous seront	?A^BDS
voyage	QQAB>W
vroom	^OB@HI
vroom anneli	RMVRI:
vroom ⏎	aS114V
vu	@AYBBZ
válida	AAADaB
vóór	Ca>?QM
vóór december	7[:T7U
vóór februari	;:<<aT
vóór maart	aHE@JG
w ⏎	X;ONIL
wa	WID<F^
wa ⏎	NUG<HZ
wage	*7oB*Z
wage on	FAj=B6
wage ⏎	?IaKHK
waggington	a=FEUP
wait	SQR"TG
wait .	=RN?VP
wait at	?CCIDc
wait for	OJ^47M
wait list	bV:8;<
waiv	N:KZ>H
wale	?XJDXJ
walk	:LKaUI
walk in	>@@^WI
wall	MW8TP@
wall .	V@?ZF>
wallet	SCVV?H
want	ab"@J?
want a	INBE=_
want by	fG>DB?
want it	^Z<:C:
want its	cDFFL?
want the	VI<CUS
want to	=^8VWC
war	@4N^>T
ward	-IVM4a
ward ⏎	<Q;<@d
warden	PcDBD>
warehouse	@Ca)aE
warehouse jan	>EZAEZ
warehouse on	BFcCDE
warmth	EHaFMD
warrant	aV;I>?
warranty	@l>;9K
was	:5V~+<
was $	G8?Ka@
was a	Y9MX;F
was approv	;If<EH
was cancell	JA]5HY
was due	C+Do=6
was grant	RcS:E6
was issu	TV:CEL
was on	?ASGK_
was paid	SS9RCP
was payable	JF?XMX
was receiv	@FXaJD
was taken	MZDWK>
was to	=CFbKK
was too	YFU>K>
was within	?HZUML
was £	M4OINY
wash	>H86Mf
washington	@YLBNa
wasn't	k>D?F8
wasser	T9M;>Y
waste	NG.c9K
watch	M_OBK=
water	g&;V0T
water .	bEJDG?
water kl	aMJBNC
water refuse	FEHaMB
water £	SN:a@A
wattle	S;==Fb
way	^M[4D?
way .	KaPH>B
way and	<CcDEK
way ⏎	G9W=Pa
ways	cQ?CBC
ways to	cIHKLB
we	cQQH@:
we agre	hR6:E9
we all	I_EIK@
we are	JLP"D]
we ask	lE8;L3
we can	a69-ZO
we can't	@s>.+E
we cannot	TPO<Z7
we collect	EA^@WA
we confirm	5A>hHD
we count	_TAIE?
we do	J^8K<Q
we don't	Io53:;
we gave	AeHJJ=
we get	aDFGLD
we got	0R_aBA
we had	VF=[HB
we have	M@Ja7M
we haven't	aa93Z/
we hear	9XSHX:
we hereby	A>IFMe
we hold	RNW3AO
we hope	9ONW=Y
we inspect	>RIJMY
we know	GL@AWZ
we look	[@K<FV
we may	W^>@X2
we miss	OA@CXW
we must	fML:B6
we need	bLA+-Q
we never	[HP;=T
we no	;XFXHN
we owe	3Ej7FJ
we pay	7?i;>A
we receiv	A9IaIX
we said	QLVRF;
we say	bFEILC
we shall	aVQ;B1
we should	YL?GVA
we start	GVYT<8
we still	G>A=Hg
we take	e>?ADN
we tried	bSA?L>
we wish	Z8UA@T
we won't	@Z,c8C
we would	DU?ESV
we write	<aAHEU
we wrote	YQDTE>
we'd	YR2KQH
we'd be	_=>@X:
we'd hate	Me@>A:
we'd like	HE:>Nc
we'd love	U>WIP<
we'd need	aC>A?T
we'd rather	UNEE[<
we'll	L*OIUb
we'll add	UACJ]>
we'll be	>@CGFf
we'll charge	]G:a?4
we'll collect	OT;X@J
we'll give	F8?UbI
we'll have	]:O9@X
we'll keep	^:8^D8
we'll knock	OEEJ_@
we'll pay	+Oi6QJ
we'll post	G>A^AV
we'll put	SXSHE=
we'll send	H8MNWX
we'll take	T]3SK7
we'll try	X@RCAO
we're	B5NOI_
we're chang	<9BCAi
we're clos	DVWY@:
we're sorry	MQ_=G6
we're work	@EFK_M
we've	JD;iR>
we've been	Uh=>B6
we've cancell	@=?aIS
we've given	UKBBa=
we've got	T5TX>G
we've had	KBS@OY
we've look	7H_@YI
we've not	ZYGGH>
we've put	?S9RXO
we've stopp	N[A8FW
we've told	?EBbID
wear	U;3I3d
wear short	CDKJGa
weather	QL6a<J
weather permitt	IF@aCD
website	Cc@47X
website .	SNG;BZ
wed	N4-V=e
wed feb	Q=B?Ba
wedd	YPO8O:
wednesday	@29*Ms
wednesday february	<DIJGc
wednesday january	Q=@FO_
weds	WAQ:?X
wee	;FDT^L
week	M[KCN:
week .	>NbM9N
week :	R@THTL
week ahead	SN>Y?J
week and	@d7Q@I
week at	SSMNS;
week for	R>@Fa?
week from	IaWGE@
week so	MQU@DR
week start	J@MB?^
week to	MT=VR>
week £	PHA[E>
week ⏎	D7cQ?F
week's	aGDFFE
weekday	>BAVUX
weekend	J@+DeG
weekend .	U==VPM
weekly	B@fC=R
wegen	?SKOKV
wegen der	NXVEH:
weigh	>BYL@]
weiter	4YBS>U
weitere	?aJUI<
weken	<]BBBT
welcome to	?BZQLW
weld	aRV>F6
weld llc	]ROCI9
well	>8^VTM
well .	Q=]5=U
well done	?D_W9E
well soon	PAD_J=
welli	S??C=a
wendy	@XDUER
wenn	Rd<=H:
wenn sie	<eAAKF
went	:4A]4d
went out	?<R^FW
went through	?YA_G@
went to	>;?RCc
wer	b49;@X
werden	R1ER2[
werden .	VG>XBJ
were	U5Ya.<
were out	aIOFI@
were so	@DS]J@
werkstatt	GUI9?U
wes	E@CNCb
west	T<LFD]
west ⏎	Q?ROHS
western	T2MGSV
weten	<<?C@f
wharf	JN@TXC
what	EGLY9V
what it	B?DbKI
what we	ZD>UJH
what you	PK<H:b
what you'll	=TaJHD
what's	TR2JNQ
whatever	DZ8N=V
whatever is	@]IHKP
whatever you	@XHHIW
wheel	_R?;R:
wheeler	NPCaI=
when	aF>(ZP
when :	M?SBEa
when i	k;:AG<
when it	?T;=UX
when it's	?>DR^T
when the	TU-@TL
when we	eO<DC;
when you	[?-0_R
whenever	>?M4[^
whenever you	CA;<^Y
where to	IYXIK;
whether	=DKI@g
which	kPGR"4
which a	aJFGNF
which by	?ZXKKA
which is	[D9U?N
which leav	_NDGI>
which mean	ZY6FCK
which the	aS?@IG
which would	?HE^KQ
which you'll	AJaELB
while	;o%9a3
while you	D^=@[5
whisker	DaIIU@
whit	D=GIYa
whitby	:TFSFU
whitcombe	aOEAIC
white	DY5S1Z
whitlock	BN:XGW
whitlock ⏎	@OGaLM
who	KBI;ZV
who haven't	_DBVJ@
whoever	>[HKGU
whole	JC[YN:
whole life	L>GHLa
whole of	MaFWL=
whom	98XAGa
whom it	A>ZGMU
whose	qC:6>4
why	U@?AWV
widerspruch	^?N?FA
wie immer	U?RWB9
wieder	HKQ=@Z
wife	FL?YMQ
wife ⏎	>BIXCa
wij	T"OVMF
will	=JnV"L
will accept	aHGFMF
will be	=EaR8Q
will bring	I8c9AI
will call	I7NDAd
will collect	gA3IIF
will come	4MSN;Y
will expire	=DAEDd
will follow	:E9fGP
will get	AFbGH?
will give	S]IQE=
will hand	>EdCE@
will have	KUUB8N
will keep	YV?SL@
will leave	RP:SIP
will never	?IaHOG
will no	PdA@C=
will not	YQ5]7D
will pay	@H[[>J
will reach	66eYEI
will receive	HC@HNc
will renew	Z>CaI>
will send	6Ec<KU
will show	C<][C:
will start	B@ZaM@
will stop	8k;=BG
will terminate	G^KVO@
will you	U<OLFZ
willen	<=C?Df
willow	=a<PPE
wilma	?UHEDV
wilt	LW>DBT
wilt u	EY?ECU
win	B;VMa8
wind	IZK:WC
wind up	C]DFS>
window	Z4%aTB
window .	_FHKU@
window done	SF>[A?
windscreen	DcM9JD
wine	3KM=g7
wing	=QP?YP
winifr	IX_=D<
winner	:;ZQYK
winston	:W>aCL
winter	8<FKhJ
wiped	3Z5aGP
wiped on	>Z?;M[
wir	VNEB1Y
wir am	EN]:BK
wir bestätigen	<T>aE<
wir bitten	k2-TB4
wir den	JZ;@EQ
wir ihnen	1NW6WU
wir überweisen	4>k:F?
wird	=CaI"Y
wird am	>Q:]?Z
wird bis	:G^FIY
wird der	SR@CFU
wird ihnen	=Dc@IC
wird nicht	<V@UHQ
wirrabeen st	MWHVH@
wish	JTMF2V
wish to	Ma<NAG
wish you	^7;==a
wish ⏎	9QEUMY
wit	:VS=DU
wit ⏎	:VS=DU
with $	e?FAGE
with a	MNIF]<
with any	A?GFaH
with best	<@ZTKT
with code	CEEFb=
with days	K>KHJ_
with dr	F<O<Gb
with effect	=KYDKW
with it	Sm17;,
with me	bI>AAK
with no	CaR>S;
with our	@KSFZJ
with payment	^BASB@
with photo	WTZDJ=
with receipt	HJHdK@
with thank	1?4q?2
with the	JHPG>[
with this	BB6YaH
with us	ZfF-C;
with you	7KXR1U
with your	BBcCUL
withdraw	JR6JUV
withdrawal	8AF8<n
withdrawal ⏎	<DAFKh
withdrawn	41DtR'
withdrawn .	>>;kF9
withdrawn and	>FDaID
withdrawn on	UC=YGD
withdrawn ⏎	=ICaHB
withheld	SEN<HW
withheld $	MM]HM?
withhold	>GNAMa
withhold tax	@HTEN[
within	B;^ED]
within days	UMBG.[
within hour	JFa@MG
within three	ETYSM?
without	fo0".;
without a	Il:,-J
without any	L>^DIT
without further	kAB=K;
without it	3j<=?M
without one	?hHEF:
witnes	>GHIKb
wochen	PZ29Z<
wohnung	OUR/:O
won	.=o;R4
won !	=IdEDA
won't	0^:_7S
won't be	FP8cEJ
won't open	@aHIGM
won't take	>QBVHV
wooden	RC@@TT
woohoo	NCVVA=
word	R:T<=a
wordt	L^>'0W
wordt op	W9R@BR
work	,WfI@R
work .	/TOV0V
work :	@FUGK]
work day	SP[@J>
work days	E?bJ=M
work in	6LQCaI
work on	>MY@SS
work out	R:YKEG
work permit	EfKMM:
work with	;W<TGS
work ⏎	HZRQN;
worker	1[PKVD
worker :	?[U>EK
worker branch	;A=]GX
worker ⏎	FYXIH?
workshop	IRAW?T
worry	ED;TQ]
worth	6[W0d,
worth a	GXGIU?
worth £	5TZD_7
would	aW2FGD
would be	aV564H
would go	BdEF?@
would have	7::fFV
would suit	aGEFKC
would you	cEP?@8
wrap	NP?PPN
wrap up	>TECTT
wren	>TXUIL
writ	.aG43_
writ by	7]CFCZ
writ of	@O]LIK
write	JLID@]
write again	F?JJMb
write to	M[F?<T
written	I^6[@?
written notice	:[KRLT
written off	KDDaL8
written on	^WBGK@
wrong	F>^QMB
wrote	QGA^E>
ws	B9ETDb
wurde	D"Ng4T
wurde am	C6KXD[
wurden	S?YBHC
wv	HGLENa
www	F?CKJf
wyk	TBPaI@
wäre	T<B_K?
x	]DCN-P
x $	eE@?G?
x cm	?CDMWY
x l	BHLKNa
x £	c7TC7>
x €	bGEBHD
x ⏎	SWIN5J
ximena	a>=:EY
xmas	XH>UCG
xp	H^LWJ>
xx	Q@NW1S
xxx	N9TDHa
xxx xx	@AVGLa
xxxx	VQ=WI=
y	A;OEJd
y .	@DYHJT
y el	OLQ:@S
y la	]9<;BW
y ⏎	FEK@Lf
ya	OE/_5P
ya está	V?>WJ?
yann	]AE=HX
yard	WKFS0K
yd	hIA<=:
yd kvp	]TGCH@
year	?|,73P
year !	ZPII?M
year .	+iBK;S
year ago	FaJLDF
year and	KfG/H@
year are	?ZJDCW
year at	<aFF[9
year end	Z?SGJ>
year fixed	CaEMLD
year for	GBLIMa
year guarantee	DdHFD?
year have	EaGJFA
year in	aWBDE@
year of	MNGX9J
year old	>XSERI
year or	JYZMM;
year so	@dHJJA
year to	@UQ==W
year we	<aCTIG
year which	FaLNLA
year with	@BD[E[
year £	SI>_E:
year ⏎	MP:ETV
year's	RW-A0X
year's day	OaEHJ?
yearly	RMRE4O
yellow	WU7;;V
yes	IT9,aM
yes by	B?HK]S
yet	ZZ2AP?
yo	eL>D>G
yoga	AZEDY>
york	_CD8Ha
york ny	aWLGN@
you	/UlVF<
you !	L@JUXL
you $	>7mP8F
you .	FNaHLA
you :	0Ng5?T
you ?	PTM5W9
you about	>JFVL[
you accept	?C]KKU
you all	>EWOAX
you and	SKEU>N
you another	DdGHE@
you are	<:OI8l
you as	L[N>OE
you asked	U@JK8Z
you at	FCa9OK
you back	OEYHW>
you before	NIYVL=
you book	1F<RfH
you both	aABHFN
you bought	2aHT9S
you by	/<q;IN
you can	BW4P4_
you can't	4]04ZR
you chose	_=Y;?:
you could	?W9EZK
you cr	XOA=OT
you disagree	N<PAC^
you do	LGFR9a
you don't	1UUX:P
you down	OTAR?L
you drop	cBFGF?
you earn	S?P=HX
you fancy	;TRDBY
you fly	=WCP@X
you for	>JVY3O
you from	VYCDI?
you gave	LQ[64N
you get	U3e6=L
you go	APKW;T
you had	D;ANOf
you haven't	Fa7@7W
you in	CK/ZUP
you know	MYP9GK
you last	@D[IIV
you left	Z7UEDB
you let	bNJGC;
you like	LB32]Y
you may	&m;UEL
you miss	cBL;Q?
you moved	@e];A2
you mr	BG?fI9
you must	OaB.X=
you need	G^7V3O
you needn't	.1[ZAa
you no	>cEVI;
you now	B@:bDP
you of	H>XQLV
you on	5Cr8"T
you only	aOIHK@
you order	I;:>eP
you overpaid	>HZYIE
you owe	o,"[H5
you owed	WK@XLA
you paid	5C^b9B
you pay	RIHZ6P
you pick	c?LDAC
you please	ZHG_L:
you r	KH^MJ=
you ring	VF?H]7
you said	gJ6M52
you say	7TN@ZJ
you settl	<GX]LF
you should	OF]9@N
you sign	UR*K_5
you start	=UcJG9
you still	We769?
you tell	/X[=CW
you that	HTS:VI
you the	FCf7<H
you then	@BaCYF
you think	<JN:;e
you through	7aU@U4
you to	RV5a@G
you took	DhG>:O
you two	aXEI@:
you until	YSW=B6
you up	Q^A?T5
you used	V:a9F8
you very	^DBXE;
you wait	6YZ?Y6
you want	RW1?KQ
you were	g9>^52
you when	8>UH?a
you will	>W_J6@
you wish	FbFJIB
you would	IbV@G>
you write	BZWII@
you £	3FuBA1
you'd	J_C@GS
you'd be	>ZBFPR
you'd have	=dREG;
you'd like	AZ6PLS
you'd paid	RKZ?MD
you'd rather	RFQ;:W
you'll	"or'"J
you'll be	:Yf)2K
you'll get	@Hj47H
you'll have	4BV?Bd
you'll need	Of<?E;
you'll receive	DTaKH?
you'll see	?EbUG5
you're	PXMN1H
you're a	MVLN?T
you're all	?>XTLO
you're cover	?XGYHG
you're entitl	DaU@H>
you're not	a@EABS
you're on	bN8O:6
you're out	[@@ZH=
you're still	@WVKHN
you've	L_K?6K
you've already	KIA?Ja
you've been	NPF7PS
you've chosen	S>@@Ia
you've given	OJH[H@
you've got	b=K@?J
you've had	Yd8:46
you've left	@UB]GA
you've paid	R1PLA]
your	9aiQ8@
your $	K:eKA3
your .	I*fZL#
your acces	[XBIL@
your account	?/pS%I
your addres	=_TAEL
your agreement	6b?^F6
your annual	VO9AFV
your application	VIM<CT
your appointment	==<?Ki
your area	?M>Je;
your autopay	7R=XHX
your badge	@aTCE5
your balance	9WSX<B
your bank	G4yP9"
your bill	QP-j9*
your birthday	AJ@AaL
your boiler	<a@G@W
your book	R;?YEQ
your busines	SED7YR
your card	Z8af""
your case	R:aDEM
your certificate	EbIRI8
your check	d:MLEG
your cheque	i@9IA9
your claim	77u0AA
your clean	?FEQH_
your code	B]>BWJ
your college	>La@G@
your company	XEA@FZ
your contact	@_IHGM
your contract	@aFWIC
your cover	;aV:DK
your coverage	W^ILM<
your credit	F54aD_
your current	YNP8BL
your date	A=GJ[X
your day	KUD@AW
your delivery	NL]GN?
your deposit	^J[;@7
your detail	>aOGKB
your doctor	@SFDIX
your document	aQFHI@
your door	O;a:Y8
your driv	FaKLLA
your e	>TARJV
your electricity	YDT>KI
your employer	1AJb@U
your employment	D[@FIU
your energy	GaHGBN
your entitlement	RaCKH@
your estimat	SX@EMM
your faithfully	M?ETMZ
your family	UN:UW6
your father	Z@AVLN
your feet	HGaSE>
your final	X=MOHR
your first	0<F4kV
your fixed	JV>BBT
your form	<DPXLY
your free	LW9;DU
your freeze	UJFY@A
your gift	NM>VEV
your gold	@TJZMH
your half	iP7==<
your health	F>>X?a
your holiday	=B^BJV
your home	US8HVH
your hour	A_UGM>
your household	@FCIDc
your id	>^DEDR
your information	:==ZHa
your installment	VBC[N>
your insurance	OT@>KW
your insurer	TY:MHF
your is	OS]CB=
your job	=?UXHT
your landlord	7>^DGa
your last	R?6NIb
your late	GX@[KC
your lease	6h:WD4
your letter	9L>ZFX
your library	@KYBGV
your licence	WR5=PN
your loan	4K4YAd
your locker	>^BEV@
your medical	>J?WLa
your membership	)]4P3^
your mind	^N>=FI
your minimum	KaGPC@
your money	9WQ@>Z
your month	.w79/2
your monthly	MGRP<R
your mortgage	GK9eAI
your name	L@,4a[
your neighbour	CFUE]@
your new	h55R2V
your next	U(>R[W
your nominat	AKbDMA
your note	ZMD<HR
your notice	8PV:G[
your number	WF4=UW
your old	0SZ0QR
your on	GH_EP;
your order	K8VO:S
your ordinary	ZCYEI@
your own	0]Q6ST
your package	OQIF[?
your parcel	=D>TDa
your passport	BZUR<>
your pay	Y6QP<P
your payment	TA;eR1
your paypal	>VVUA@
your pension	[._2=M
your photo	WRWCB=
your pin	;YUDGR
your plan	UDNZ5G
your policy	^NL8IF
your present	TG<TUK
your price	8V>WTK
your rate	BU_HK9
your receipt	<GQKYL
your record	@8IW?a
your refund	;E_BMV
your registration	=VEAMX
your rego	<LJaHF
your renewal	B@GAJf
your rental	@aUHG?
your request	67P7Di
your return	J3c5>R
your road	?KEEVY
your room	T_CIG:
your salary	a8P<EG
your saving	U@W;TB
your say	D?JKBc
your season	?R@UKV
your seat	aK4GW7
your second	T?RGLT
your service	LDN=ZP
your share	XCa<?.
your shed	@RYIIQ
your sincerely	P@KKIa
your sister	@V]EGA
your statement	IHL?Ma
your street	64<=l@
your student	<NWGLX
your subscription	aK7P>F
your switch	:CVEaN
your tax	N5CQB_
your tb	BbKJI?
your tenancy	5a?CIP
your three	M_EE@>
your ticket	<K^S;P
your time	LUP@UF
your to	U<_>Q5
your travel	>_MCT>
your two	G];]>B
your until	>VJDJa
your varifocal	MEXTE>
your vehicle	aTEFF:
your visa	D:XVVC
your wage	;CaO6S
your work	<PU?FW
your yearly	YHR8IR
your £	)QQ^MM
your ⏎	??N[;V
yourself	;EZDPZ
yourself .	=<_@IW
yr	NZQK>F
yrs	@XEGKV
ytd	>EdSL=
ytd ⏎	DIaKNB
yusuf	OUZBC5
yıldız	WJ;@GX
yıldız ⏎	WJ;@GX
z	<COIBe
za	IDM?WU
zahlbar	V/L^/+
zahlbar bis	E<1i>8
zahlbar ohne	bGB@DC
zahlen	RGPN=H
zahlen sie	aP?>DQ
zahlschein	ZAS9I@
zahlung	T*T_56
zahlung ist	<ER^KD
zaterdag	?<U@YR
zeitraum	T:LW@>
zeitraum ⏎	]DM=HK
zero	aL.IX@
zero .	U;;YRA
ziehen	k=:@E<
ziehen wir	cBDEHC
zijn	FPS8@X
zimmer	?UCGFZ
zinsen	=BaBIO
zo	?PB=YS
zona	XSB@EN
zonder	AaDAHH
zone	Na.R1F
zone ⏎	TX@W?6
zou	Y=BFCY
zu	[;GMUA
zu %	@>ABd=
zu .	GWP5AS
zu berechnen	aBAILD
zu entrichten	aD>EBC
zu haben	PA>ZFL
zu ihren	GBaCG?
zu zahlen	UD=WHB
zum halben	?IADa;
zur	5?OET_
zurück	4>DL:c
zurück .	7JKRA]
zwei	VKG:OL
zwei wochen	]L<BS<
zweite	QOA@DX
£	~"ee^"
£ !	>@DB^Q
£ .	~&:5K3
£ :	g?>EH@
£ a	HRPQa1
£ altogether	aDJDIH
£ and	h)TGFA
£ arriv	S?UYI=
£ as	dFDBL?
£ at	H6]ATN
£ back	=BgC>9
£ behind	d?FCIA
£ by	a(JFHO
£ cash	CJCbH@
£ come	;8R^BV
£ cost	XI=QJM
£ deposit	X;M5US
£ due	Q@@c;0
£ each	[LW6H2
£ fitt	F@<>aR
£ for	i5];B,
£ from	[1HMJN
£ goes	DLa=CM
£ has	e@>SD9
£ have	PC@_JD
£ if	K.7>iB
£ in	EGb[C(
£ instead	>RGFUa
£ into	U<_EE>
£ is	SAc*/L
£ january	^IS@E>
£ left	^DNAJ>
£ march	cD?HG@
£ must	aKBLME
£ not	BA_?J[
£ of	VQR?H@
£ off	579=p5
£ on	RLO]A*
£ or	WD?A^6
£ paid	B=Td<3
£ per	OV7@_?
£ plus	gAEBG<
£ receiv	:BBfI?
£ should	WDYCG?
£ so	aEHAHG
£ to	bAOP+=
£ total	TG>RCU
£ vat	dBJEHE
£ was	7>5jQH
£ water	aGKIJC
£ will	J(mWE"
£ with	TGMCY?
£ £	k2RO-#
£ ⏎	n'^FC"
º	ZC;7EZ
à	XU'M9Q
à défaut	aDICIE
à faire	<>[UAT
à h	S/1J3b
à la	aL/-PU
à partir	J@HDWV
à payer	Y2-V7B
à régler	d97T>3
à son	EcHDG=
à votre	XRZ7B2
à échéance	;YAUFN
à €	_I,DZ-
è	U5<aBL
échéance	9a.e9>
échéance le	:[ATFO
étranger	F_IHK?
étude	b@FEHA
étude de	b@FEHA
été	>)Uf6L
ó	AW^FO@
último	PaD>E>
über	@SL[0E
über die	A[A?IS
über einkommensteuer	Q?a>D=
über €	?WAa:5
übergabe	C[AA[8
übergeben	@EbCJC
übergeben .	@EbCJC
überweisen	L#b[4&
überweisen ihnen	?FaELG
überweisen sie	m31SC3
überweisung	U0aE6;
überweisung bis	hA9:B@
überweisung erfolgt	?BcDGC
überwiesen	7ChBEC
überwiesen .	=JbGLH
€	z"nZG"
€ !	AA?Bc?
€ .	q-d#K"
€ a	^;JVE<
€ and	d?BIE@
€ by	a>QFC;
€ en	=?aRD=
€ for	^?GQQ;
€ from	QQ9SU=
€ in	G>cGH@
€ is	T@_CG:
€ ist	S@;ZHA
€ jusqu'au	aFGDED
€ off	KA@Aa?
€ par	TB]@D?
€ per	@_L;PG
€ por	cBBAI@
€ pour	a@CU?>
€ que	KAVYH>
€ si	aDEBGC
€ until	U=BI^>
€ vous	>Be<D<
€ wird	E>e;A=
€ wurde	@?>^HV
€ zu	W<VCGA
€ €	k874;O
€ ⏎	l*SJM"
₹	],aDM1
₹ ⏎	M<XNS?
⏎	9a@?][
⏎ $	aA?P<@
⏎ %	N8KKe8
⏎ .	9K0=&z
⏎ :	?;5W;d
⏎ ;	KJD@I_
⏎ a	CSa>?N
⏎ aa	F<YEKS
⏎ aanslag	ZB>RDC
⏎ ab	9AO=YZ
⏎ ablesung	RAX=GA
⏎ abonnement	aU?=E=
⏎ abrechnung	B=_S?=
⏎ account	[3?J6a
⏎ acct	]E@SH;
⏎ activity	[JIWL?
⏎ add	cCBETC
⏎ addres	G^?3ES
⏎ admin	[@PME?
⏎ admitt	G=EBGc
⏎ adult	STD<BW
⏎ advance	<=a:F]
⏎ after	NXP/JP
⏎ age	HCLKNb
⏎ agre	YEa@B:
⏎ agreement	TTCV6B
⏎ airport	@JI^KI
⏎ aktenzeichen	NB?_K>
⏎ al	>8D=Dk
⏎ all	?LOWMR
⏎ alle	I8X>C[
⏎ already	ED^B[;
⏎ also	aXEEI9
⏎ am	9R9=_S
⏎ amende	aFGDED
⏎ amount	U6Ii.6
⏎ amt	^GCEH?
⏎ an	WVFD7L
⏎ and	P23BLj
⏎ andrea	=]NTOM
⏎ anke	HV?:;a
⏎ anneli	Y;99QV
⏎ annual	FQ5S-_
⏎ anti	IaNNOA
⏎ any	2U>UTS
⏎ anyone	U?GF>Z
⏎ appel	bJE@IE
⏎ applicant	0HU=<h
⏎ april	^3GSEN
⏎ apt	X^LGL:
⏎ arrear	S6ZZ<1
⏎ arriv	E<^S?D
⏎ arrival	?GJ<Ld
⏎ as	M<ZBDZ
⏎ at	YIH8SL
⏎ attention	?WDG[I
⏎ au	N;RS>R
⏎ aucune	<E]WC=
⏎ ausgestellt	Bf?FA;
⏎ auszahlung	1=m9<A
⏎ authoris	?XGELY
⏎ auto	N[=WC4
⏎ automatic	XZMGN>
⏎ autopay	YECTD@
⏎ avis	fG2-:S
⏎ avoid	?CJEaY
⏎ b	Na:QCJ
⏎ back	5NL9?e
⏎ balance	FF6o/<
⏎ bandar	JNNcO>
⏎ bank	W<MM?S
⏎ base	]A?FIR
⏎ basic	<Sv.="
⏎ because	BI]Z@>
⏎ before	TK[:AP
⏎ beginn	F@L;Cc
⏎ bei	^6R7<N
⏎ beitragsnummer	a@9XG:
⏎ beitragsrechnung	aC??EL
⏎ benefit	8O[?GY
⏎ bescheid	I:e8A6
⏎ best	<[REGM
⏎ beste	VW2IHI
⏎ betrag	;A@eE@
⏎ between	MQO>?V
⏎ bh	ICJGNa
⏎ bic	@GHGMc
⏎ big	PZEJV:
⏎ bill	b>BR;@
⏎ bis	ND>B]M
⏎ bitte	P@"M,h
⏎ boat	J@BXX@
⏎ bond	;:WCG^
⏎ bonjour	>V^F0L
⏎ book	=YBKg0
⏎ borrower	O<CZGO
⏎ both	PI[>DK
⏎ bought	:i556N
⏎ box	T:O5TP
⏎ branch	D7XYRG
⏎ bring	B=CHSa
⏎ brother	dB@?@L
⏎ bst	NOOaOA
⏎ building	BaDHIF
⏎ buy	:OQA[M
⏎ by	PIGL0^
⏎ c	HORG=W
⏎ call	=M=9^W
⏎ camp	WDGYK?
⏎ can	aDT77R
⏎ can't	L8V@>[
⏎ cancel	<WHRWB
⏎ candidate	@QEHHY
⏎ capital	QD8WGQ
⏎ car	OY<a>8
⏎ card	Pa._/9
⏎ cargo	eEB@H=
⏎ carry	?UAB[O
⏎ case	<RDU:^
⏎ cash	5;BkCX
⏎ cashier	9FGlJ?
⏎ category	IaMIHA
⏎ ce	aSB>GI
⏎ censu	aCFFLD
⏎ centre	HTA=FV
⏎ certificate	"b/DLX
⏎ chang	D]>NHS
⏎ change	E:=jBF
⏎ charg	IBaT<7
⏎ charge	U9I[BA
⏎ chassi	GeMCN?
⏎ check	@/cJ9W
⏎ cheer	;NPSUN
⏎ chequ	XDT@DM
⏎ cher	_N6N8@
⏎ chief	Y?IGL[
⏎ chiropody	aIHEHF
⏎ chère	=aETA;
⏎ ciao	OQCXA?
⏎ cif	?LLCOb
⏎ city	?TGVIL
⏎ claim	ADd9PJ
⏎ clas	9aSCR=
⏎ clear	hBA@H?
⏎ client	H;I96g
⏎ clos	K2CGNd
⏎ coach	R7>]@L
⏎ code	759RfJ
⏎ cognome	@RXBLN
⏎ col	]UDIF<
⏎ cold	UVNTN?
⏎ collect	VFJW<;
⏎ come	?EEbTE
⏎ commission	:PcA>E
⏎ complet	EbLIB?
⏎ conference	?FQVIS
⏎ confirmation	:@D>Bj
⏎ congratulation	G@UX>R
⏎ consideration	B=HFLe
⏎ consommation	cE@>GE
⏎ consumer	bJA=KG
⏎ content	9]QDHT
⏎ continu	EWKWX@
⏎ contract	M_V4;F
⏎ contrat	FaASG8
⏎ contribution	[H7=@U
⏎ copy	9MCOH^
⏎ cost	WVLS9;
⏎ could	cV9<L7
⏎ council	><=bFa
⏎ coupon	:3?Ek5
⏎ course	?UFGGU
⏎ cover	OS9V:K
⏎ coverage	SkDEJ1
⏎ credit	/2iY:E
⏎ customer	Q3P6:d
⏎ cut	=AAWaA
⏎ d	@[H:9W
⏎ da	gK:>F8
⏎ dagteken	X=OQ@=
⏎ daily	gID?JB
⏎ danach	^T>D?A
⏎ das	>?^a:C
⏎ data	QWA?JP
⏎ date	/HDR0r
⏎ dated	F;;>Ih
⏎ datum	PT@I<T
⏎ dd	GaJKKL
⏎ de	GU9V*X
⏎ deal	ECHDaA
⏎ debit	d@8>CT
⏎ dec	M2JT(_
⏎ december	X<[D@E
⏎ decision	<DMTEa
⏎ declan	Ya=>=H
⏎ declaration	JaNMOA
⏎ deductible	<^V@GO
⏎ default	aID?HC
⏎ defendant	YC;XFF
⏎ dein	O:RYE>
⏎ del	T?V@V=
⏎ delinquent	cE=C?E
⏎ deliver	U?9aO<
⏎ delivery	]>LG:R
⏎ demand	@DKROa
⏎ den	TRM:DK
⏎ der	[3JQ-O
⏎ didn't	?BZAAW
⏎ die	K4QaKG
⏎ diese	:CYXII
⏎ diesel	ZI@UJA
⏎ dinner	7^M<=P
⏎ direct	J8VaCC
⏎ disconnection	aLK@ND
⏎ dividend	?A]CJS
⏎ dl	IcLQJ:
⏎ do	6PJ[RM
⏎ document	=YECKY
⏎ don't	QIU7FQ
⏎ door	9<@IaR
⏎ double	M=CDYW
⏎ dr	QLS-?U
⏎ draft	^CS>B>
⏎ driv	AaJGJA
⏎ drive	C@[@F]
⏎ driver	UPNK7J
⏎ drop	UK6T?R
⏎ due	]"BU"K
⏎ dues	JE?aF?
⏎ duty	YSGPC:
⏎ dwell	JaNNOC
⏎ e	@9BOW^
⏎ ea	GaIJJF
⏎ each	6M]QET
⏎ early	<B?CcI
⏎ earn	C^SPD<
⏎ earning	1<i<DH
⏎ ee	CLJaKJ
⏎ effective	6f@N?E
⏎ eft	SAYMF:
⏎ eight	U@CGPS
⏎ ein	P]AGH?
⏎ einlösbar	=c9=N?
⏎ el	PKTL8J
⏎ electoral	FDFDKa
⏎ electricity	XMN/BU
⏎ emergency	dN=9CG
⏎ employee	35n4;P
⏎ employer	-KHJAf
⏎ employment	;OVFJV
⏎ en	T478YZ
⏎ end	NK;<?a
⏎ ending	8UA?Hb
⏎ ends	=PA@a9
⏎ energy	^?L7JX
⏎ engine	Y]GCJ<
⏎ engineer	JW>LFP
⏎ english	B?GFKe
⏎ enjoy	PNU=?T
⏎ enter	<_AVUB
⏎ er	V<7RCW
⏎ es	P6B<@e
⏎ estate	TAZ>FE
⏎ estimada	USGV9;
⏎ estimado	@XXO=D
⏎ eur	aAO?G@
⏎ exam	_?BM<L
⏎ exchange	CQEUZ>
⏎ exclud	KJF?]U
⏎ exp	:]>=W<
⏎ expect	58f=?S
⏎ expir	Dd7/[.
⏎ expiration	HdMMN<
⏎ expiry	Ao?<>-
⏎ extra	a<8BA[
⏎ f	EHKEFb
⏎ facture	a52U7?
⏎ factuur	F@;c@A
⏎ fahrzeug	=eBBD=
⏎ fall	M6VS=U
⏎ family	J]GO3L
⏎ fancy	WCHUU@
⏎ fare	<29b;Z
⏎ father's	G8KUMb
⏎ fay	H_LOL?
⏎ fd	>RQTJO
⏎ feb	hA15LN
⏎ february	g<B?5S
⏎ fecha	PDH><]
⏎ federal	?=QEKa
⏎ fee	a2@e.7
⏎ fees	[A4S@R
⏎ festgesetzt	VAVBH@
⏎ field	]D@AGU
⏎ filing	aGCFMG
⏎ fin	CdFDD<
⏎ final	[3NWV.
⏎ financial	WBU@FF
⏎ fine	d-0^9&
⏎ first	Y,HGYP
⏎ five	?^VGEA
⏎ fixed	L[@HKK
⏎ flat	VOF<SJ
⏎ flight	8IW<A_
⏎ food	NPOS?O
⏎ for	6K;aQ]
⏎ frau	PP4:Ea
⏎ free	785:r>
⏎ fri	NBBV?W
⏎ friday	@IEIHa
⏎ from	3NIL6f
⏎ front	]NB:DO
⏎ full	R6:R[L
⏎ fund	EVU5?O
⏎ further	A>WKKY
⏎ fällig	c<2S<7
⏎ für	]9Z/7E
⏎ g	FO@SBW
⏎ g'day	9aABQP
⏎ gas	WV=ARI
⏎ gaz	N?HBHb
⏎ geachte	YGO79Q
⏎ gebühr	cC??DD
⏎ gebührenbescheid	aGBDGD
⏎ gegen	RBREY<
⏎ geht	aE@BKB
⏎ gentile	JN;QAU
⏎ gesamt	eB=>DH
⏎ get	W<=Va>
⏎ gift	:cKU46
⏎ give	7a@HIO
⏎ given	9gAA@J
⏎ going	F]UJE?
⏎ good	:dRIK9
⏎ grant	-Zc6Z+
⏎ grave	X[BCH<
⏎ groet	=^WBD;
⏎ groetj	Z89<=^
⏎ gros	LEf2>>
⏎ ground	b?AJHQ
⏎ gst	PDAnH9
⏎ gstin	LOI?La
⏎ guest	QC@VIO
⏎ gute	?T@XAQ
⏎ guten	HSNH=Q
⏎ guthaben	5Ai?G@
⏎ gutschrift	A@aCBD
⏎ gültig	4m78G2
⏎ h	a>CAHY
⏎ hairdresser	]EC@CS
⏎ half	a:Q4S;
⏎ hallo	NaW06,
⏎ happy	<Y;]<W
⏎ has	DAIHIb
⏎ have	AA?HTc
⏎ he's	aA?@DO
⏎ health	S;DDF]
⏎ hear	HBBMIa
⏎ heat	dIEHM@
⏎ hello	QPGS&L
⏎ here's	RA@F]O
⏎ herr	KQY=;K
⏎ herzlich	@AHFJb
⏎ het	<9g7BL
⏎ hey	PW?MQ8
⏎ hi	a>KU<C
⏎ hiermit	;X??FV
⏎ hire	hCAAC:
⏎ hiya	VWAEL>
⏎ hola	3_6NVG
⏎ hold	RBTSD<
⏎ holder	AlU67-
⏎ holiday	O?^=@O
⏎ home	K9=X@[
⏎ hon	Z?@CFW
⏎ hour	DPPK?X
⏎ hous	NBfDJ:
⏎ house	T@RSGB
⏎ hr	IRc5B:
⏎ hurry	@A@DaD
⏎ i	ZK?F*W
⏎ i'll	VD[?C>
⏎ i'm	]O>6<R
⏎ iban	]:96C]
⏎ ich	a;:UCE
⏎ if	XOQ"8X
⏎ ignore	QFB[I=
⏎ ihr	@[PB*V
⏎ ihre	ESPC/V
⏎ ii	KCNMOa
⏎ il	DcLI6<
⏎ im	<a:WFJ
⏎ importe	V9NX>C
⏎ increase	@JaHIC
⏎ ine	@RC=F]
⏎ inspect	GS>?Da
⏎ install	JOI?YQ
⏎ instalment	u.,29F
⏎ instruction	@UDKIW
⏎ insur	8nK48?
⏎ interest	a@Q"4V
⏎ inv	LB8k>2
⏎ invoice	c<0T2H
⏎ is	F7UHT]
⏎ issu	S_+OI?
⏎ issue	WaHGL8
⏎ it	NEb>GH
⏎ it'll	=Xa>B?
⏎ it's	J7AMY[
⏎ item	KA]K>G
⏎ iva	9EEXH_
⏎ j	URWSK?
⏎ jalan	>EHaII
⏎ jan	X%FE@c
⏎ january	JIX=KO
⏎ je	2XWP/K
⏎ job	aNIG8M
⏎ join	<@V>eG
⏎ jul	>E]CGY
⏎ july	ZMT<KF
⏎ jun	TCX?FL
⏎ june	K6BTH^
⏎ juror	:?RGGh
⏎ just	M[9MGL
⏎ k	;ORRJX
⏎ keep	<AOGOb
⏎ kennzeichen	a@@?HT
⏎ kia	DOJK]<
⏎ kind	9LBTG]
⏎ kindly	e/FL9F
⏎ kl	:JHWK[
⏎ ksh	_H;VC=
⏎ kuala	FIKaMG
⏎ kundennummer	MW??FU
⏎ kwh	TETCY?
⏎ la	AHOD?^
⏎ lancaster	?G@ANh
⏎ land	GQ?XKN
⏎ landlord's	?]GKKR
⏎ laps	CaKJJA
⏎ laptop	PTECZ;
⏎ large	?EJLSa
⏎ las	U:79@c
⏎ last	F[;AWN
⏎ late	U:3[KI
⏎ le	GRZ>"T
⏎ learn	>AFGaL
⏎ lease	ZaECF7
⏎ leav	K:@=Uc
⏎ leave	]MR:<F
⏎ left	Pa3a;/
⏎ les	iC@=E9
⏎ less	c<NP50
⏎ let	4L=]=a
⏎ letter	RA;<Be
⏎ letzte	aWB?E?
⏎ levy	bEBUB7
⏎ licence	Vb3L.9
⏎ license	HaIFHF
⏎ liebe	^T8C3M
⏎ lieber	5b]>?5
⏎ lift	a:DA@Z
⏎ line	P@FME[
⏎ lis	[FLUK?
⏎ lo	@QE<H[
⏎ loan	MRFW=H
⏎ location	?YOFLQ
⏎ lot	L<P_?G
⏎ love	WL<TPG
⏎ loyer	VC@UE@
⏎ m	TSP8W?
⏎ madame	[OI=2Q
⏎ madrid	@Q?;Ea
⏎ mail	LRY;JH
⏎ main	UU;:CT
⏎ maintenance	XAA@IW
⏎ make	STB>JR
⏎ manager	<LEUM]
⏎ mar	QD@EQa
⏎ march	XMM?:O
⏎ marcu	P@GCGa
⏎ margaret	^S8O<:
⏎ martha	@KLYLV
⏎ material	NIBT>S
⏎ matrícula	WBBEY@
⏎ maturity	<aNCDF
⏎ may	YN7aCB
⏎ me	aACFHN
⏎ medical	FX9PDT
⏎ medicare	TBQ@KU
⏎ member	KGf9=M
⏎ membership	Xa>76@
⏎ menu	aFBGDI
⏎ merci	C<UHQV
⏎ met	?[CDHR
⏎ meter	c<V1@C
⏎ mid	?HKTI_
⏎ mieter	Q@T?HU
⏎ mile	I]JOL>
⏎ mileage	NWU@LI
⏎ min	_HF@UB
⏎ minimum	jH4IA5
⏎ miss	P66[?V
⏎ mit	2f=6NK
⏎ mme	NSSSC<
⏎ mobile	HDABIb
⏎ mode	>UNcL8
⏎ model	<TDCUR
⏎ mon	W>>R<W
⏎ money	ZFNL@G
⏎ monsieur	GZ;S?G
⏎ montant	[5GL9N
⏎ month	YYK9M?
⏎ monthly	[QG75U
⏎ mortgage	GW:O<U
⏎ mother's	N<HNXY
⏎ motor	?jJ>J8
⏎ move	6:TDLc
⏎ mr	DTH2Ka
⏎ mrs	cOJB'E
⏎ ms	NS=Q6U
⏎ municipal	]XLHO?
⏎ must	HaAHT5
⏎ mwst	[FT@CA
⏎ my	]5AH@^
⏎ n	;_GPKM
⏎ nach	a<Q;BA
⏎ name	.n7='U
⏎ named	?SGFHX
⏎ nationality	HfKHK;
⏎ nd	eA8>AR
⏎ need	aHFACK
⏎ net	F,w90,
⏎ netto	58n7@9
⏎ neuer	9=VPDY
⏎ new	S"9TKe
⏎ next	H5OO9]
⏎ ni	HANNNa
⏎ night	L6O;XS
⏎ no	%IDeDd
⏎ noch	UZ?F?B
⏎ nomination	DFGHFa
⏎ nominee	<_DELP
⏎ none	>TDZDO
⏎ normal	E9GAQ_
⏎ north	C@HGCb
⏎ nos	;VUM?Q
⏎ not	QO?"_C
⏎ note	hC91KM
⏎ noth	425fN[
⏎ notice	XBCS3R
⏎ notre	HVDZD?
⏎ nous	2H[VAT
⏎ nov	C;,RHb
⏎ november	X;W@AL
⏎ now	IM@aFH
⏎ nur	:==Ag@
⏎ nächste	8G76<c
⏎ o	?KHKH^
⏎ ob	CDIEKb
⏎ objection	dKFBNC
⏎ oe	?@EaER
⏎ of	BMHN8a
⏎ off	>UAS<Z
⏎ offence	a=?KHH
⏎ offer	//46pC
⏎ office	S9==Dg
⏎ ohne	>d?FH?
⏎ old	I,THDe
⏎ on	dAF,RL
⏎ one	YW2HJJ
⏎ only	a<9=X;
⏎ op	H31LT_
⏎ open	?D<:Jj
⏎ option	dAHEFF
⏎ or	UB<7D^
⏎ order	:CZJg:
⏎ ordinary	@C^DRO
⏎ our	V0:7eQ
⏎ out	O88a=S
⏎ outstand	F9Ya>1
⏎ outward	DYC8@a
⏎ overdue	XE?YH;
⏎ overtime	:A]FIR
⏎ owing	>BM^EM
⏎ owner	P]2]>0
⏎ p	?WU98W
⏎ paciente	T;>QAW
⏎ pack	ZV@FAF
⏎ page	CFJ8Cc
⏎ pague	^E@>X>
⏎ paid	"ARw&G
⏎ paper	@JCCHa
⏎ para	cA@=HD
⏎ parent	K;@VDZ
⏎ parish	=BIJXa
⏎ park	OB7VNW
⏎ part	U9T:BZ
⏎ passenger	Q??H@]
⏎ passeport	G@IBKg
⏎ passport	I[5,9a
⏎ passé	SX@=DO
⏎ past	ZA??DU
⏎ patient	SI3GA[
⏎ pay	q#["C=
⏎ payable	U.j4,.
⏎ paye	CFaFIA
⏎ payment	S,eV00
⏎ payout	?FdDC>
⏎ payslip	?CgEI<
⏎ penalty	VI6X@M
⏎ pensioner	OD^<=R
⏎ per	?BT]DL
⏎ period	NaAMP7
⏎ periodo	L2UW7G
⏎ permission	YaHLN=
⏎ permit	RgK8<2
⏎ petal	GLMlL9
⏎ peter	@BJCEe
⏎ photo	S_A?DB
⏎ pick	@>]UT?
⏎ plac	VAFIa<
⏎ place	HCHHJb
⏎ plan	]BQ8@S
⏎ plate	[X=H:@
⏎ plazo	M@@[BC
⏎ please	WBDR1X
⏎ plot	HRIX>H
⏎ pnr	EAE@Ja
⏎ po	dV<CIB
⏎ policy	FnDI64
⏎ policyholder	Fa?@DK
⏎ pop	UBVB<V
⏎ porto	W?HBGW
⏎ pos	=UG^IL
⏎ position	I@QKK]
⏎ pour	7K@I_O
⏎ premis	<fCFJG
⏎ premium	f=0WAD
⏎ prepaid	DZ9YA?
⏎ previou	j@N<EI
⏎ pric	CAGFaC
⏎ price	G-QIbH
⏎ principal	aO14=Q
⏎ probate	?MaIOK
⏎ process	JZYEJ<
⏎ product	5^A<Ec
⏎ promoción	<<>Cf>
⏎ proof	V>EGC^
⏎ property	WTW;<D
⏎ protect	@YHDGR
⏎ próxima	MVFWI?
⏎ pt	GELDNa
⏎ purchas	O]DVE7
⏎ put	?QDXHU
⏎ póliza	SY=PA:
⏎ q	BGIKKa
⏎ quarter	iBB:C?
⏎ quarterly	DE]WK?
⏎ queri	aDGGM@
⏎ quotation	:?HDeB
⏎ quote	?GVCa:
⏎ r	R2ZUBG
⏎ rate	RZaN6&
⏎ ray	QQa5:2
⏎ re	V_BT40
⏎ reach	>EUZET
⏎ read	]K7G:T
⏎ ready	W=<a<7
⏎ real	SC=HCZ
⏎ reason	KY>UFL
⏎ rebate	8D^WHE
⏎ receipt	>/Kn7?
⏎ receiv	#/Hs9K
⏎ rechnung	_3,[4:
⏎ rechnungsbetrag	dHC>CF
⏎ recibo	6CV^DQ
⏎ record	?F^CKN
⏎ redeem	@X=A[C
⏎ ref	:DL[SM
⏎ reference	W<HPYA
⏎ refill	B[AaF<
⏎ refund	%5u4;I
⏎ refuse	cKG?M@
⏎ reg	URUL@=
⏎ regard	O]YBC7
⏎ register	3bN3:V
⏎ registration	O_>1>J
⏎ regular	@GaIMF
⏎ rehearsal	@EHJCb
⏎ reimbursement	>QaFLN
⏎ relevé	R=OLBR
⏎ relief	?EV]LD
⏎ remain	5ZE_D=
⏎ remark	FcJCFG
⏎ remittance	:E_?IX
⏎ renew	CmA;=0
⏎ renewal	U]6V>*
⏎ rent	aIDU5@
⏎ repa	jCD9GA
⏎ replace	aFKBKA
⏎ replacement	TN6R>U
⏎ reply	@@=<cT
⏎ report	D17X6e
⏎ request	9BVDDa
⏎ reserve	JCCUa?
⏎ resident	Qg>:4C
⏎ respect	UPW=K@
⏎ reste	Q;1_?9
⏎ result	JGG9N^
⏎ retailer	C>GG[T
⏎ retainer	ZG?SHA
⏎ retirement	>D?DKd
⏎ return	@MDCDa
⏎ rev	O?EZIT
⏎ review	=NFEG_
⏎ ridgefield	EZL=NZ
⏎ right	MYBB@R
⏎ ring	AK?FXW
⏎ road	>NCSJ[
⏎ roll	b>BBRE
⏎ roof	UCD?DZ
⏎ room	IR=O;V
⏎ round	FGHgDG
⏎ route	X=B?[J
⏎ rue	HBD>XW
⏎ runs	?OFDSX
⏎ rupe	?GSRMT
⏎ s	G=JYCY
⏎ safe	INGaJ<
⏎ salary	5:f@CQ
⏎ saldo	J?^BCD
⏎ sale	?/dHT=
⏎ sample	PaGBGB
⏎ sans	<TEBa>
⏎ sat	?;ASYS
⏎ saturday	6>AURa
⏎ sauf	aFKCKD
⏎ saving	FX?KNX
⏎ schade	;a>OFS
⏎ schaden	N:a<J=
⏎ schedul	YPZAE=
⏎ school	X8<ZBM
⏎ se	8;_K=Y
⏎ season	T[CR><
⏎ seat	UQP:Z>
⏎ second	h:F>7D
⏎ secretary	aFDIMA
⏎ section	@YKPMQ
⏎ security	FY];CE
⏎ see	45F_aV
⏎ seen	YXJKM@
⏎ sehr	DNOT'T
⏎ selangor	JMNcOB
⏎ self	MHN?M[
⏎ send	R1S6QR
⏎ senior	OLT?VP
⏎ serial	Cn@<92
⏎ serv	ZUEZI9
⏎ servic	GOC6I_
⏎ service	X_9P58
⏎ session	A?V@Ca
⏎ settle	dFCECB
⏎ settlement	[AS:?I
⏎ sewerage	aNJFND
⏎ sex	:QA=?_
⏎ shall	=_JQIF
⏎ shar	:@Z?DZ
⏎ shoe	CBJGKb
⏎ shop	@UFGIW
⏎ show	=HC6aP
⏎ si	SW6;@R
⏎ sibl	cKFBHE
⏎ sie	AaOKV9
⏎ sign	(F08So
⏎ simon	=WBUEW
⏎ sincerely	=REFK^
⏎ single	P[HVJ=
⏎ sink	bIIEL>
⏎ sir	KcEHJ:
⏎ sister	HB>aCH
⏎ site	BFNO@]
⏎ six	^@A<QP
⏎ so	IA[[A7
⏎ social	M@XBEV
⏎ sold	<DPFOa
⏎ solde	D:ZN?S
⏎ somme	eGF?H@
⏎ son	<R@TIW
⏎ sorry	E3_F8a
⏎ special	>GOYW9
⏎ spend	8_D9Z4
⏎ spring	_6O8QC
⏎ sr	GIIeKA
⏎ st	U>QH=R
⏎ staff	>VV]G>
⏎ stamp	XGN4AX
⏎ stand	aPC=FL
⏎ start	"c>1dA
⏎ statement	Z&EG7^
⏎ station	?YJHIP
⏎ statu	3RRbI;
⏎ stay	@aTSE4
⏎ still	X98];:
⏎ stop	a>SCCM
⏎ street	?>GDEh
⏎ strip	@CGEYW
⏎ struggl	bFGIJD
⏎ student	]FISE<
⏎ su	BbaI;1
⏎ sub	2^AaHM
⏎ subject	I2NJ[W
⏎ subs	[CGVE>
⏎ subscription	gI<>D;
⏎ subtotal	e=DKEG
⏎ suite	T<_;DH
⏎ sum	TXEO<C
⏎ summe	^DR@A?
⏎ sun	A;CT^I
⏎ sunday	RBIaP?
⏎ supplementary	Z?TCK@
⏎ support	XaKGK;
⏎ survey	FFIDHa
⏎ t	JO>aAJ
⏎ ta	VT?R;6
⏎ table	VGIaJ9
⏎ tag	@^F@V>
⏎ take	TUCT9C
⏎ taken	CS>aBO
⏎ talk	?^FKGQ
⏎ taman	KLM^N@
⏎ tax	T5Pa?B
⏎ taxable	>IXFMa
⏎ taxe	e:T2NA
⏎ taxpayer	e7OMG9
⏎ tds	>F^CIQ
⏎ te	dW87:@
⏎ tea	LAGY@Y
⏎ tel	:>DjHM
⏎ telephone	@HLPN_
⏎ tell	7VYD=S
⏎ ten	ZXAR?;
⏎ tender	FMHdK@
⏎ term	[D?NFL
⏎ test	>S@BBZ
⏎ text	<CV@aM
⏎ th	SG>?TU
⏎ thandi	aLDDT@
⏎ thank	?ARl<E
⏎ that	Q>7cB8
⏎ that's	R=ZJJI
⏎ the	LKSG;Q
⏎ then	VH:KXI
⏎ there	AI^S9J
⏎ there's	ZPOG<C
⏎ these	9DVKAa
⏎ they	?cJ?A?
⏎ this	,P0aLe
⏎ three	QI:@XS
⏎ thursday	]TGDE?
⏎ ticket	)SQZY?
⏎ time	MaTG?I
⏎ tip	J@DWAX
⏎ title	>;G@Ih
⏎ titular	VY;:AN
⏎ to	USTD/F
⏎ token	>DD^NO
⏎ toll	R>LSBQ
⏎ top	Q7<^9O
⏎ tot	QT;P@Q
⏎ totaal	PF>ZDC
⏎ total	b6>a9K
⏎ totale	N??YKK
⏎ tow	bFEIBC
⏎ town	6LZCAa
⏎ trade	<SAAXU
⏎ transaction	E?@PKa
⏎ transfer	C>UUMV
⏎ transport	VMBaE4
⏎ travel	EPa@XD
⏎ trial	GSD@SV
⏎ tu	QZ:@AO
⏎ tuition	[34aAG
⏎ tva	aB@<ER
⏎ twelve	AFGJaD
⏎ two	aGAI?L
⏎ type	:b<JQF
⏎ u	>+aRCW
⏎ uiterste	TC@XCF
⏎ un	,J[I8a
⏎ under	CFUU@V
⏎ une	IDGG?^
⏎ unles	dQ?<HA
⏎ until	8KINWT
⏎ usa	G;BABc
⏎ usage	cUF>J@
⏎ use	DT5:[K
⏎ uw	MWOE/J
⏎ vaccine	E=KJJb
⏎ valable	@a@@Z8
⏎ valid	"[&JgB
⏎ valuation	_;R@G@
⏎ value	<Pa>GV
⏎ van	BUBG[>
⏎ vat	Y?=9BZ
⏎ vehicle	<n.O3;
⏎ versicherungsnummer	T?[=H?
⏎ vessel	NUBYD=
⏎ veuillez	SHW>DM
⏎ vin	9XE8H_
⏎ virement	:Ag:@@
⏎ visa	.Z;i=H
⏎ void	8_M=P>
⏎ vom	HEA:YX
⏎ voor	aU@AD?
⏎ vos	@YVHMR
⏎ votre	/dTV6<
⏎ voucher	A[E=NO
⏎ vous	UEJX2J
⏎ vroom	LNVSK@
⏎ want	GU?C_5
⏎ ward	?AM?Ka
⏎ was	M?3d>F
⏎ washington	BEMLOc
⏎ water	Y-,LD^
⏎ we	Q/SW7a
⏎ we'd	T<H2NY
⏎ we'll	G%]Q"c
⏎ wear	ADHIHa
⏎ wedd	_XA@@=
⏎ week	aBBMLH
⏎ weekly	L?a=ED
⏎ wegen	@V?EF[
⏎ wer	]?BGKO
⏎ what	II^G:M
⏎ when	:Y_K5N
⏎ who	CHLJFa
⏎ wie	7Q?aFM
⏎ wij	T?MU?>
⏎ wilt	N_BJJ?
⏎ winter	K71UaL
⏎ wir	BEOZ0W
⏎ with	Q0NaRA
⏎ withdrawal	S>=>He
⏎ without	]G@EJQ
⏎ work	H?=A>g
⏎ worker	<_T>DG
⏎ x	L.VY?R
⏎ y	?9VFD]
⏎ you	XCM[9G
⏎ you'd	TIY>JE
⏎ you'll	<EdH2R
⏎ you're	[CMH7P
⏎ you've	9dQL?F
⏎ your	I^XP"@
⏎ zahlbar	a6QE23
⏎ zeitraum	W@LSC;
⏎ zu	J>USEN
⏎ £	o"@aL"
⏎ à	^VF#E@
⏎ échéance	Qa=OB8
⏎ €	V"TLPI
⏎ ⏎	B:3L(~
令和	G9;;8d`,
};
