// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    0.956, 0.478, 0.114, 0.058, 0.024, 0.032, 0.781, -0.022, 0.006, 0.116, -0.031, 0.05, 0.392, -0.198, 0.038,
    0.053, -0.089, 0.197, 0.187, -0.203, -0.383, -0.217, -0.157, -0.014, 0.019, 0.286, -0.22, -0.016, 0.34,
    0.049, -0.358, 0.011, -0.144, 0.027, -0.3, -0.057, 0.201, 0.784, -0.036, -0.199, -0.049, 0.317, -0.147,
    0.323, 0.046, -0.196,
  ],
  [
    0.322, 0.177, 0.625, -0.07, -0.17, -0.032, 0.283, 0.038, -0.226, 0.771, -0.09, 0.101, -0.02, 0.834,
    -0.099, -0.191, -0.073, 1.205, 0.394, -0.236, -0.261, -0.695, -0.077, 0.271, -0.078, -0.211, 0.672, 0.171,
    0.244, -0.02, 0.122, 0.022, 0.427, 0.133, -0.239, -0.248, -0.198, -0.063, 1.024, -0.152, -0.344, 0.682,
    -0.132, -3.333, -1.266, 0.165,
  ],
  [
    0.686, -0.077, -0.092, 0.442, 0.04, -0.006, -0.014, 0.431, 0.072, -0.064, 0.274, -0.138, -0.329, 0.095,
    0.557, 0.059, -0.154, -0.091, -0.23, 0.395, 0.055, -0.125, 0.145, 0.074, 0.376, 0.142, 0.068, -0.013,
    -0.078, 0.055, 0.04, 0.343, -0.23, 0.307, 0.028, -0.022, 0.469, -0.065, -0.142, 0.826, -0.134, -0.34,
    -0.716, 0.159, -0.009, -0.465,
  ],
  [
    -0.185, -0.163, -0.162, 0.004, 0.586, 0.009, -0.006, 0.087, 0.051, 0.062, 0.081, 0.167, -0.179, 0.031,
    -0.03, 0.447, -0.135, 0.052, -0.117, 0.186, 0.242, 0.062, 0.104, -0.176, 0.167, 0.866, -0.082, -0.564,
    0.326, 0.29, 0.392, -0.101, 0.02, 0.189, 0.109, 0.066, 0.899, 0.027, -0.164, -0.074, 0.433, -0.098, 0.129,
    -2.468, 0.348, -0.17,
  ],
  [
    -1.208, -0.148, 0.069, -0.024, -0.019, 0.247, -0.182, -0.097, 0.086, -0.059, -0.07, 0.034, 0.05, 0.134,
    0.049, -0.046, 0.538, -0.132, 0.147, 0.049, -0.013, 0.359, 0.167, 0.34, 0.097, -0.107, 0.068, 0.119,
    -0.248, 0.037, 0.219, -0.146, 0.066, -0.571, 0.113, 0.014, -0.847, -0.196, 0.318, -0.055, 0.121, 0.189,
    0.551, -0.228, -0.195, 0.221,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05193,
  lines: `a:!	,.6D~
a:#	BA-K}
a:$	aHD2T
a:%	M@P2X
a:.	L?HNi
a::	9:OLl
a:;	H9TKU
a:?	|90A7
a:a	BBV9b
a:aa	FLGLc
a:aan	<IMWQ
a:ab	h3N4B
a:abbuchen	@JJKc
a:abzug	oKBD/
a:accept	eKGED
a:acces	bM<EJ
a:ach	1@KLp
a:acros	<MAGg
a:action	R>>WS
a:actual	HJJFf
a:add	dJRD>
a:added	NF8A^
a:addres	EHbAB
a:adjust	COKOb
a:adjustment	CFGKc
a:adult	DNBHc
a:af	]a:AB
a:affect	=MBLd
a:afresh	GMdG:
a:after	NDkF<
a:afterward	:<b8O
a:again	@?J+h
a:against	TI:WM
a:agency	hJUA8
a:agent	FJaDI
a:agre	O>SGP
a:agreement	EGZ=T
a:ahead	)_G<a
a:al	6KACq
a:all	49C>p
a:alle	7F-aL
a:allergi	DOGa>
a:allow	LD(>t
a:along	LJ;Ac
a:already	/D%5~
a:als	:KCGj
a:also	aMDU;
a:altri	AI;Bg
a:alway	hLE?9
a:am	'@TR_
a:amazon	CKKMc
a:among	HO=Md
a:amount	k?=<?
a:an	U=WV@
a:and	MDQ@a
a:annual	7B:^R
a:another	:>sO3
a:answer	AM=Cj
a:any	L>XMM
a:anyone	cNA@@
a:anyth	A>Q?c
a:appear	EK?Ha
a:appli	AL>=i
a:application	JJSc=
a:apply	)EmEC
a:appointment	>NIZY
a:approv	9B2?r
a:april	?MBMd
a:are	D<[^G
a:aren't	>N>Ae
a:arrear	QbLK?
a:as	X<ESQ
a:ash	KON=e
a:asked	:Ca?Q
a:assessment	>M[IP
a:at	:?LWZ
a:atm	BHHIg
a:attend	[OC8W
a:au	PBQ2W
a:auction	bM=Y4
a:auf	K6G+b
a:auntie	:AAaJ
a:aus	6=ULW
a:authority	DJfI<
a:auto	>LOIY
a:automatic	@OLMb
a:avoid	LCcY9
a:award	BOEKb
a:away	;HPIc
a:b	O?J<U
a:baby	BG?Ba
a:back	G=ORR
a:badge	VF;CX
a:bag	TGX:M
a:balance	>3N>l
a:band	^I=4Q
a:bank	TM?)Z
a:base	>K?Jc
a:batch	;A9:k
a:battery	FLcD?
a:be	W?SLI
a:bear	9K8>l
a:because	8UaKQ
a:become	5M]BP
a:been	==?<q
a:beendet	GIP@U
a:beer	DLGKa
a:before	O?[7O
a:began	aJELC
a:begin	GBa]:
a:beginn	8AFKk
a:beglichen	@NBDf
a:behind	ANb?C
a:bei	_8IDI
a:being	f@];4
a:beitrag	;HIJg
a:belastung	GIJJb
a:below	dNB??
a:berlin	DJEBd
a:beschlossen	KN@Ma
a:betalen	CN?Gh
a:betrag	PFBaB
a:between	KH6Ob
a:beyond	COjF7
a:bezahlt	AMAGa
a:bij	8F7aa
a:birthday	?L]>U
a:bis	R?B6]
a:black	=EA[S
a:bles	^^9B>
a:blue	]J?:L
a:board	:JA>l
a:bond	9M]>N
a:bonu	8L9Kh
a:book	Q?Wa=
a:borrow	EM8Ka
a:both	@Hab5
a:bought	RK@YN
a:box	*_^QM
a:branch	MLR>W
a:bras	GKHAb
a:break	BIB?d
a:breakdown	DNkJ6
a:bridge	AIAKg
a:bring	O8LCY
a:burst	DJBLb
a:buse	FM@Id
a:busines	dJCB@
a:but	EH+7w
a:buy	?FY:P
a:buyer	8ME@h
a:by	8NC8o
a:c	&=B'y
a:ca	@LFLe
a:cake	bMIDB
a:call	IA>6d
a:came	-L=Ax
a:can't	YDV_3
a:cancel	]EBX@
a:cancell	+;G6t
a:cannot	AKaED
a:captain's	aNLJ@
a:card	bIU)C
a:care	6MaAN
a:caretaker	EN=Je
a:carri	7JXaC
a:carry	8IaTF
a:cash	K9+.h
a:ce	@H<Ai
a:centre	:HD?d
a:chang	?F_4W
a:change	W<;FY
a:channel	DKaMB
a:charg	5c_5J
a:charge	a0a+D
a:charity	5M?hA
a:chat	<OJCh
a:check	UC?HW
a:cheer	9@B=l
a:chequ	aC=[:
a:chf	>KCHh
a:chp	AKFGf
a:christma	NFA6e
a:chèque	dF<;A
a:ci	=^FGU
a:cidre	HMIHa
a:city	?JEId
a:claim	7BpF<
a:clas	6G>WY
a:clause	[M:F^
a:clean	aN;HX
a:clear	RH:AX
a:client	bMX;>
a:clinic	=L3:q
a:clos	9@?af
a:close	]L20e
a:clubhouse	?LIaJ
a:coach	D@4UW
a:code	4DTZW
a:collect	U^M:H
a:collection	TF9TQ
a:colour	;E_:U
a:com	GMDLc
a:combo	GLEIb
a:come	N:W]C
a:coming	^HSf(
a:commission	>JAKc
a:community	<FF@b
a:company	<KAPe
a:complete	=L@RW
a:completion	DNaO?
a:compte	Kd>;A
a:concert	ILCEa
a:condition	EOCHe
a:confirm	aMDDD
a:consult	BJCHb
a:cont	DNKMa
a:contact	6J8?p
a:content	bKAHF
a:continue	?MaLD
a:contract	6Im<;
a:corner	HM>Jb
a:cost	WGE3U
a:could	8I9:r
a:council	DN@_E
a:count	TJ6aF
a:counter	_LYG?
a:county	6IV>_
a:course	=K_b7
a:court	UE2UM
a:courtroom	>NDCg
a:cover	TCX3I
a:coverage	ANbDB
a:cr	68HFq
a:credit	):YGe
a:cross	>L?Eg
a:crown	ALAJg
a:cuenta	]?A:J
a:current	5K2Kr
a:currently	MN<Mf
a:customer	=KBBd
a:cut	cK2EI
a:cylinder	WL?@X
a:d	@F;>i
a:da	?NaLT
a:daily	3M>af
a:damit	;M<Se
a:danach	LHa5L
a:dann	dC=>@
a:dark	?KPIX
a:das	fBO:=
a:dass	aIWD?
a:days	B:LQa
a:de	4F3[c
a:dead	=HhL<
a:deadline	EJ@>b
a:debit	1h/4R
a:debt	[NI_6
a:december	:H?Hj
a:del	aGK6J
a:delay	<K;Ij
a:delet	9L_Ja
a:delight	GOKKa
a:deliver	WKWa:
a:delivery	aG8:W
a:dem	aC53P
a:den	V9WOA
a:dental	?NaJC
a:dep	FKJHc
a:deposit	ACK<f
a:depot	GNHKc
a:der	X&/H^
a:desk	KEa8I
a:destroy	?LMg4
a:detail	HJD;a
a:did	8L4?s
a:die	6>H<j
a:direct	+j5@G
a:discharg	DLLKa
a:disconnection	dNMK<
a:disregard	7NEIk
a:document	BK:ZW
a:does	KJd;M
a:don't	Y?MQH
a:done	=CSST
a:door	<E=5o
a:down	EGf>@
a:dr	b9,DG
a:drink	>H>=j
a:driv	KK[6M
a:drive	FG_7O
a:driver	eK>?@
a:droit	<HCAg
a:drop	DJ=;g
a:dropp	[L=HJ
a:dry	2EF;f
a:du	QKQ<S
a:dublin	GNFEe
a:due	[B92W
a:dues	SD?=V
a:duty	?OILd
a:dwarka	GLJLb
a:día	]MaC<
a:e	59%Pt
a:each	hRCE?
a:earlier	ZDQ?O
a:early	4FQ]O
a:easter	ZN:9U
a:een	-=MXV
a:effect	GL?K_
a:eft	bMKM?
a:ein	WaB7I
a:eine	4EJ[Q
a:einen	;LUE_
a:eingeht	hH@?9
a:eingezogen	Va7A?
a:el	R@%G^
a:electronic	:J<aM
a:else	aHQU9
a:emergency	=C>Ho
a:emi	EKKLb
a:employee	FJCGg
a:empty	@MgBC
a:en	T/SSI
a:enclos	6FRNV
a:end	?Hc:F
a:endet	8J8Do
a:ending	C8PIa
a:endorsement	GNFNa
a:ends	.FRKW
a:engineer	@LVHR
a:enjoy	BIB@d
a:enough	PWD>Q
a:enter	fM>C?
a:entfällt	<ADbO
a:entre	BMC@c
a:entri	;FWFQ
a:entry	:J<Bk
a:envelope	YJ][1
a:equal	YDBa9
a:er	=HT9a
a:erhalten	8HWBT
a:error	7L7Bp
a:es	>FWAT
a:est	-C,7y
a:estimat	KM=Hg
a:et	[?Z"K
a:eur	SB5ZM
a:euro	aH>AD
a:even	=DDiE
a:ever	KG26g
a:every	;hC=J
a:everybody	,KXHg
a:everyone	?JDGe
a:everyth	AG7Ch
a:exam	aMXB=
a:example	#@76~
a:exception	oMA_*
a:execution	FNJMa
a:exit	:C]GP
a:expect	ZFE?R
a:expir	;Ik=:
a:expiration	BLHKa
a:expiry	8LEKf
a:extend	?MdG>
a:extension	<NZj2
a:extra	ZH;9V
a:f	1<=Gk
a:fail	aDSK:
a:fall	QGb>@
a:family	RBZ[>
a:fancy	8I_BN
a:fare	jJ2BD
a:faute	XMG^<
a:feb	JLJEa
a:fee	?V@@b
a:fees	(DN8i
a:female	@?=@c
a:fetch	:NSCa
a:fifty	<K;Il
a:file	l@L*A
a:final	9Ea9M
a:find	aGD9K
a:fine	mH5?>
a:finish	4J4Bw
a:fire	AGE<h
a:first	9ZIF^
a:fish	?J@Y]
a:fitt	7NDFi
a:five	3MPFb
a:floor	HF<XS
a:fly	OI]Y@
a:fob	7MdHD
a:follow	QAO/W
a:food	SBFaC
a:for	GDA@f
a:force	DO;Ef
a:forfeit	VMb<6
a:forget	bMHBE
a:form	3FFaN
a:forward	5F?@n
a:found	WHR=L
a:four	/GQ:a
a:free	"::L~
a:fresh	>MeF?
a:fri	XJ_;>
a:friend	5JPaL
a:full	LZOb>
a:fully	AKCIa
a:further	[>[7P
a:fällig	g<TZ,
a:g	9G6=l
a:gal	FLFHc
a:gap	XN>YR
a:garanti	aLF=D
a:gas	aI>AK
a:gate	MCO6Y
a:gb	;BQ<Y
a:gebühr	GMDFb
a:gelten	HMCLa
a:general	CMDEb
a:geschlossen	FM=Eg
a:get	:ADAk
a:gets	:MXB^
a:getyourguide	DJEBd
a:gift	4H>=p
a:giro	fIKL;
a:give	;BaBZ
a:given	1H]TR
a:glas	HG6<c
a:goes	V>If8
a:going	aES@A
a:gold	=L[BM
a:gone	2FTbE
a:got	FG7WY
a:grab	ZMG:R
a:gracia	RD;=X
a:grade	=H?[Y
a:green	>F_:S
a:ground	>NEY^
a:guarantee	<LJF]
a:gültigkeit	HIaI=
a:h	.8CZY
a:ha	7J2;q
a:haben	6E/>t
a:half	UB-NV
a:hall	EA6aS
a:halv	YNaJ?
a:hand	]HD:O
a:happen	RG:6a
a:has	L>5Cj
a:hasta	>J8@j
a:hate	ZL]J8
a:have	f<LR=
a:having	WL9A^
a:hcp	GLEIb
a:hdfc	EKLLb
a:he	>JDUa
a:hear	@Ka<N
a:heard	EMEOa
a:held	:MIJd
a:help	bNBKA
a:hence	?LMHa
a:her	aHGT?
a:here	CHN3f
a:het	?GWZC
a:high	EMJGa
a:him	9K>Km
a:hire	7HO?a
a:his	[J7;X
a:history	ENKNa
a:hold	@F-Z^
a:home	P@KYL
a:hope	JG3?f
a:hospital	6L>dE
a:hotel	^LF?G
a:hour	.EXaL
a:house	4JP=a
a:how	]G6QF
a:hrs	SB*6g
a:html	KKI?_
a:hut	JMGa?
a:höhe	7GKJk
a:i'll	cH/4R
a:i'm	fFP5B
a:i've	PN;I^
a:ich	VI?PO
a:id	<JX?W
a:if	b>LS=
a:ignore	aJ;GP
a:ihnen	BLCIa
a:ihr	@=QDa
a:ihrem	OY=MM
a:ii	NPAOa
a:il	S?GYG
a:im	SV4]B
a:importe	a9GFL
a:inc	FLFLe
a:includ	+F];T
a:include	ENIBa
a:income	9HNA_
a:increase	jMLL8
a:instalment	aGGLC
a:instead	U;7OU
a:insur	?KoF3
a:insurance	X7T<K
a:interest	UCb5D
a:into	ULj5:
a:invitation	?MFFd
a:invoice	YJ>CQ
a:is	AEJ<e
a:isn't	,Hd7]
a:issue	eO>Q;
a:ist	3@;Ql
a:it	7<aaN
a:it'll	BM@XZ
a:its	aGW1I
a:j	AIEHc
a:jan	8I@Dn
a:january	FMC:h
a:je	[@L2M
a:joan	:MKFf
a:job	ANZ=Z
a:join	8H5>s
a:just	0EL<]
a:k	MG:?a
a:keep	T<RAM
a:key	=ESJR
a:kg	BJFFc
a:kinderen	@K=U[
a:kitchen	GJ=Bf
a:km	9@>Q]
a:knee	DMEGd
a:knock	=O]FO
a:konto	QR4;X
a:kontostand	<F@Ec
a:kwh	1BOEe
a:können	[G?9S
a:kündigen	VM_@;
a:kündigung	AFa]8
a:l	>FR?]
a:l'amende	dA;2V
a:la	[Q>W>
a:land	8H@Em
a:landlord	eFWE8
a:lange	8Mh;=
a:laps	;J>Ji
a:las	SFP4P
a:last	Z;,Ad
a:lastschrift	1m@F8
a:late	Z<5LO
a:later	^E^U8
a:lawn	ZN@JX
a:le	Ua6?O
a:lease	<E]@I
a:leav	RDE7X
a:leave	_BP6M
a:left	%BcSQ
a:les	@HT[E
a:less	0KZAf
a:lesson	8H@Hj
a:letter	SFP4U
a:level	ILKHb
a:levy	AJDLb
a:library	eI?;G
a:licence	XHW?E
a:licens	9649k
a:life	8A<>p
a:light	6ZGAW
a:like	3B[Pa
a:lindqvist	BJiF9
a:line	NLa5P
a:link	-HO@m
a:lisbon	FMEDd
a:list	ZDa%G
a:litr	GMJDb
a:little	]L>BL
a:live	TI5;Z
a:loan	@KEJi
a:location	ENJNa
a:lock	XGb;:
a:lodge	9CS>^
a:long	SKU:K
a:longer	ECn9=
a:look	@JY3V
a:lose	QKb>8
a:lost	GFs-6
a:lot	5I<Ji
a:love	YHA@U
a:lovely	BM>Gd
a:ltd	<ALIj
a:lunch	?JE?h
a:m	(@LTa
a:made	ZD76Y
a:mail	=OG:l
a:main	HNEGc
a:maine	UMC<P
a:maintenance	>LYJM
a:make	fTSX.
a:maken	dKGA:
a:male	;>5<m
a:man	^K?;U
a:manage	aCCIE
a:manor	@MLDc
a:mar	:HBFf
a:marri	>@9?g
a:mate	W>OCM
a:material	VK?FQ
a:matter	kL9??
a:maturity	>MNaP
a:may	S@<?c
a:mean	aL@CI
a:meer	BGa@K
a:mehr	=KIFd
a:member	SEQ;O
a:mend	=I^HI
a:menu	FM>Id
a:meridian	^MaJ9
a:met	@GU:a
a:mile	;EX<Z
a:mind	9DVVO
a:minorée	?NLMa
a:minut	>KJ6i
a:mit	>-LHi
a:mon	NEZ'P
a:monat	]J?GI
a:monday	KL?Ab
a:month	WU[G>
a:more	MAU5T
a:morn	IE89b
a:mortgage	SBaAA
a:move	%F[/V
a:moved	VMI7Z
a:mr	1BO1f
a:mrs	IGZ>N
a:ms	9@98k
a:mum	]LB<K
a:must	PBc@=
a:my	TE94^
a:möglich	@K7aM
a:n	c?&9P
a:naar	6J>g>
a:name	9Kh/Q
a:named	OFQ9X
a:nationality	JNCLa
a:nd	;G>bE
a:ne	TM_I;
a:need	52T[U
a:neft	DKKLb
a:neighbour	KOJDa
a:neue	HMCLa
a:new	I@W3X
a:next	?AWbH
a:nicht	/D[WO
a:niet	-Ba0U
a:night	.EO7c
a:nil	"E9<~
a:nine	=KVVP
a:no	A*OOa
a:nobody	UN9Fe
a:noch	fJ@L<
a:non	>F>>l
a:none	>Aa;O
a:noon	"@KZd
a:northbound	@KEJd
a:not	S6T=R
a:noth	13RHe
a:notice	gI_U1
a:now	W@;/Y
a:number	aBV.I
a:o	YE6;a
a:o'clock	UA98X
a:oct	GLILa
a:oder	gF;5D
a:of	T:WPJ
a:off	L3N:]
a:office	a<L:O
a:officer	:NHHh
a:ohne	dDV<<
a:old	)@a7S
a:om	OFY8L
a:on	iDIAE
a:once	QJY>O
a:one	?7MM]
a:ones	?I=X[
a:online	ZED.Z
a:only	M>B^K
a:ons	;I=_N
a:ontvangen	9H?Dh
a:onward	VHCaB
a:op	F<a)]
a:open	g65+P
a:operation	FLEId
a:option	7IOBf
a:or	bEZa%
a:ordinary	@J[KJ
a:original	=KLPW
a:ort	EGGHb
a:other	cHVP6
a:otherwise	YAWX4
a:ou	bJF@F
a:our	EA[(W
a:out	XA8eE
a:outside	aH8Y@
a:outstand	7D;Fi
a:over	G@=Sb
a:overdraft	EKCKc
a:overleaf	NL>=_
a:own	VHU@L
a:owner	1F_=R
a:p	>B+]V
a:pack	9I>Fk
a:page	R>5:^
a:paid	:9"C}
a:paint	;LCaO
a:pancak	HMIDa
a:paper	mF:5G
a:par	7aR6Z
a:parent	3J?dH
a:park	DI9_K
a:part	&IPfG
a:party	RHM@T
a:pas	aHADI
a:passport	IDA4f
a:paws	W<KNO
a:pay	q:"HE
a:payable	QGbBD
a:payer	^[;2O
a:paying	>NDS^
a:payment	Z,I]G
a:paynow	CLFMb
a:penalti	UMDa<
a:penalty	[H8=P
a:penny	cMBKD
a:pension	9K>a_
a:per	?i;0V
a:permission	;Ns?-
a:permitt	BFJ<c
a:pet	^@OJD
a:ph	HNHLa
a:phone	P?iH8
a:photo	>JdFD
a:pick	<Ke>F
a:pin	EJAJc
a:pipe	DJ?Ke
a:plac	SKX@M
a:place	_J6KO
a:plan	T;cK=
a:plann	>JE_L
a:platinum	ENCLa
a:play	MMcBC
a:plaza	XG<>W
a:please	g<CZ6
a:pls	m;Ca)
a:plus	h7O8<
a:pm	4A<Yd
a:point	8JZCY
a:policy	;JgR=
a:por	bD=;F
a:port	>I9@n
a:pound	8NHHj
a:pour	?SITT
a:pp	AIMIc
a:pr	ALD8o
a:prei	BKK;]
a:premium	J?M@Z
a:present	PB?@]
a:pric	>L4Bl
a:price	)Ba8X
a:principal	EKCLb
a:print	:GW7Y
a:pro	ILDDa
a:proceeding	gOCD<
a:promise	=MAKe
a:property	UCaB?
a:provid	.GT8e
a:pub	BOIDc
a:public	dL>DB
a:pump	=J6Dl
a:pupil	UM=@[
a:purchase	0[=Aa
a:pursuant	ELaLA
a:put	QF_J@
a:qualify	[L=@Y
a:que	J@SQN
a:questrade	DLKMc
a:quoi	XMG^<
a:quot	cNIDB
a:r	ReZ/<
a:rabi	KMEbB
a:rahul	KKI?_
a:rail	EIJOb
a:rain	CL?;f
a:rate	WEaEA
a:rather	YHa7H
a:rd	>HDFf
a:reach	3Ka6[
a:read	AI@Rf
a:ready	dMBCB
a:reapply	BLoA1
a:receipt	JC2aM
a:receiv	3>ACq
a:receive	?JdEA
a:reception	DJG@a
a:recharge	]GbJ4
a:record	EKACf
a:red	5@8:p
a:reduc	CMAHa
a:refund	<CLCa
a:register	;EZ[G
a:rehearsal	?KBDg
a:reken	Pa;AL
a:releas	^J9EO
a:release	WC<DW
a:remain	f<T<<
a:remov	CN_?I
a:renew	"Cv59
a:renewal	?JlE5
a:rent	U<c^0
a:reopen	6NLGl
a:repaid	AMIKa
a:repair	AKO@Y
a:replac	=IZCQ
a:report	8G_:S
a:request	BM<Hh
a:requir	;>7bO
a:requirement	BNDJd
a:resident	HOBMa
a:rest	aF6c0
a:result	^AR4F
a:return	?@LDc
a:review	aK@BN
a:revis	ANDKa
a:ring	QF7,m
a:rise	ZN=EX
a:rm	FNG;j
a:road	GHI9b
a:room	>B8ZY
a:root	KJJ?d
a:rover	=FY;[
a:rs	_H+=Q
a:run	@H>j?
a:runs	CLSa@
a:s	GER@X
a:safe	DN@Kb
a:safely	HL@Ia
a:said	2I94y
a:salary	7DAHp
a:sale	UH>9[
a:same	KDA=a
a:saturday	;L<aT
a:save	;I8<k
a:says	WI9>c
a:schautag	DLCHa
a:school	JGRk5
a:schriftlich	>JNa<
a:schrijven	7a;BO
a:se	7^DGP
a:season	<L;Ej
a:seat	XB>WG
a:seattle	BDFIb
a:second	TBB=U
a:security	GNfa6
a:seen	BK>S^
a:sein	aIa?8
a:seine	HIaI=
a:selbst	DH@^U
a:sell	WO^I:
a:sender	HK=TV
a:sense	GOMaA
a:sent	AF6Ub
a:sera	^Wb.-
a:seront	XJ@XE
a:serv	:Jab;
a:service	<CcGL
a:session	AJV?S
a:settl	0F>:r
a:settle	]HC>I
a:seven	7KEFf
a:sex	JNEMa
a:sgd	aI;DF
a:shall	aIFS;
a:shar	]MF_<
a:sharma	KKI?_
a:sharp	IN@?i
a:she	cEZ3<
a:she'll	YNBX@
a:sho	GJFGa
a:shop	YGd[+
a:short	7K:]]
a:should	@HOFa
a:show	:C@5p
a:shown	RJ:?a
a:shut	8Ga<M
a:side	YL=DU
a:sie	OCm0;
a:signature	B?/c[
a:silver	9JZDO
a:singapore	EMBDc
a:single	?=;@d
a:sister	8D6@p
a:sit	gJDD=
a:site	<KaDM
a:six	?IQ]Q
a:size	FL@Ga
a:skonto	kNJK4
a:slot	WL>HV
a:small	OJ?HZ
a:smt	LO?Nc
a:snowdrop	FNKJa
a:so	G@?][
a:sofa	>L<ZU
a:sold	XL6_@
a:somebody	XNEZ=
a:someone	MK<^H
a:somme	OZD=M
a:sonst	GLX>T
a:soon	4GD=e
a:sooner	7LF=j
a:sorry	SI;@Z
a:sort	[KR6G
a:space	=LG[Z
a:specialist	LLCGa
a:speed	ON;Lc
a:sport	HO[d9
a:spring	3I7?q
a:st	7IA=q
a:staff	:I9@k
a:stamp	ME8R[
a:stand	g?_46
a:standard	<I^CM
a:start	e=I+M
a:stat	=MaaB
a:state	8NEGi
a:statement	=H<Bl
a:station	TLT=P
a:statt	>GCBd
a:statu	9?T5a
a:still	EEbCJ
a:stock	>J@;i
a:stopp	5;Ba^
a:storage	VFX?F
a:store	YI>JM
a:storniert	>HHHc
a:straight	ONI=b
a:straße	EFBDc
a:street	<J1;v
a:student	=J?Ff
a:su	6J2^T
a:subject	<K9Bn
a:subscription	?MbJC
a:suit	lJ9=9
a:sum	o?-=:
a:summer	FK:aY
a:sun	?M@Am
a:sunday	;HAAl
a:suo	=JM?a
a:supply	XL8Fe
a:support	AKFHb
a:sur	Cd><K
a:surgery	CM?Ac
a:surveyor	IJ=Gd
a:suspend	gMAG9
a:suspendu	aLF;K
a:switch	VOZL@
a:system	cNBCC
a:t	6B/:x
a:ta	XK>NM
a:tablet	8GIH_
a:take	E>TUP
a:taken	A-@Ri
a:taking	hD>C@
a:talk	INeI>
a:tank	DN=g;
a:tax	ABGMd
a:taxpayer	FMDGd
a:te	XA0OO
a:tea	S?:8[
a:team	9IHFa
a:tell	@HFMa
a:ten	MD9WT
a:tenant	JK@Ga
a:tenth	FPLJa
a:terminat	FMCNb
a:terminate	AMDNc
a:text	<KVET
a:th	[:E>Q
a:than	PG_S<
a:thank	I=<4f
a:that	Q@lM6
a:that's	aA4MJ
a:the	c=MHO
a:their	^JU8C
a:them	?GCQc
a:then	[DlD1
a:there'll	=MUEV
a:there's	;E<]Z
a:thereafter	P_aH7
a:therm	DJEJe
a:they	RF?_K
a:they'll	?L]8O
a:they're	1MSCa
a:think	;NaIL
a:third	=MBKj
a:this	K5N#a
a:those	pN=H0
a:three	9>F7j
a:through	<D"9~
a:throw	?JEBc
a:thru	GLIFe
a:thursday	KKA6e
a:ticket	PAJ1a
a:tijd	?Jd@?
a:till	"FGgP
a:time	S:Y>O
a:timer	>IDGa
a:title	[LHc:
a:to	PADPa
a:today	6I=Fp
a:together	BeDAK
a:toll	EL@Hc
a:too	@MESa
a:top	[;T9H
a:tot	AH7Am
a:total	U>H9W
a:tout	8F:Ra
a:town	BIH8g
a:train	:DC=e
a:tran	^J]H9
a:transfer	5GHFo
a:travel	=N3dM
a:trust	;K;Ek
a:tue	HMLFa
a:tuition	EMGJd
a:turn	0AABr
a:tussen	;I@^K
a:tv	BL>Jc
a:twelve	:JI@e
a:two	":BXb
a:u	G?S&_
a:uhr	F<%Ma
a:um	;HE?j
a:un	>a]<A
a:una	=MJ=j
a:und	c?F1O
a:under	QDX8N
a:une	GN>Hf
a:unit	IAY9R
a:unles	[4|1"
a:uns	J<JE]
a:unten	aNML>
a:unter	RLFZ@
a:until	PD"Ms
a:up	U?@FZ
a:update	<IYH]
a:upi	9>aCS
a:upon	aK_G8
a:upstair	BNK?h
a:us	O9T"^
a:use	SF/V^
a:used	?D^9S
a:using	QI5fB
a:usted	0JTA]
a:usual	O>V=Q
a:utc	;GNA]
a:uur	2G;ZU
a:uw	Y[.8I
a:vaccine	EJCHa
a:valable	IM4Fj
a:valid	=JQFW
a:value	DM6Mi
a:van	a[Q1?
a:variable	:MjL9
a:vat	BMCLb
a:vehicle	aCK=Q
a:vereinsheim	aIIHC
a:verifi	HMBJa
a:verlängert	DJO@Y
a:very	aD>9V
a:via	PG;Ca
a:vier	GN?WZ
a:view	VKC@S
a:visa	'Z.>l
a:visit	<KQaC
a:void	7L;En
a:vollständig	BM@Bf
a:von	QR0P[
a:voor	4a4@V
a:vor	@IGDa
a:vos	QH;4]
a:vote	jOG>;
a:votre	bN2NB
a:vous	^@UQ9
a:w	>L^CP
a:wage	^O>@a
a:wait	cIX2:
a:waiv	;MMHf
a:walk	;KV^J
a:want	SG7Na
a:war	7ZIK_
a:warden	BNgI;
a:warm	ILDd>
a:was	:CF6o
a:wasn't	@NGIf
a:water	8E:<q
a:way	WL:B^
a:wdl	HLKMa
a:we	G6M]O
a:we'd	XJM9O
a:we're	^E6=R
a:we've	CFI>c
a:weather	8BK:f
a:web	DO@Ic
a:wednesday	>M<3n
a:week	7YG+c
a:weekend	HNCAb
a:weekly	5HVEX
a:weiter	?LGKb
a:welcome	DC.Am
a:well	EJ8<j
a:werden	8J>aZ
a:were	;K3@w
a:what	/EaBX
a:whatever	=Iaa1
a:when	W<a6F
a:where	?OKZO
a:whether	FL+fM
a:which	bFVE=
a:whichever	1DP1g
a:while	@L@Ci
a:white	<JH]T
a:who	kJ5P:
a:whole	fK?B@
a:why	<M9Va
a:wieder	^?=DI
a:wij	1a?BV
a:will	TJdJ<
a:window	lM8=B
a:winner	BMEFa
a:wiped	7M[:R
a:wir	I?Q5a
a:wird	4A)Ul
a:wish	8JME[
a:with	1JI_a
a:withdrawal	3CDFn
a:within	<H5Do
a:without	>AaTK
a:won't	F3fBJ
a:wordt	=Kk:7
a:work	,VMN_
a:worth	>LCAl
a:would	kEQ0=
a:writ	GNCDa
a:write	)EN4n
a:written	FOV^>
a:wurde	DL<Kf
a:x	;@DCk
a:xx	AMJJa
a:xxx	HNHMa
a:y	RC'NZ
a:year	7;_FS
a:year's	[MYD@
a:yet	pHYH-
a:you	8?aMW
a:you'll	7BpV<
a:you're	K?KGW
a:you've	Y?M7M
a:zahlen	AKFEb
a:zapato	AOGbA
a:ze	BMBaA
a:zero	RG7D]
a:zijn	X=MZ<
a:zu	R@+6[
a:zum	=HF7d
a:zur	FLGFa
a:zurück	1K<gK
a:{x}	GB"C~
a:£	OcC2O
a:à	FK)Bf
a:été	8G=Go
a:über	?KLHc
a:überwiesen	AIFLc
a:€	mO>4:
a:₹	DCaHD
a:⏎	_>N/N
aa:! !	7A>U_
aa:# #	"B=Nv
aa:# $	?47>m
aa:# %	X?Q7N
aa:# .	Y;4eK
aa:# :	#?Va_
aa:# a	E8^NK
aa:# am	)@YUX
aa:# and	OD5La
aa:# at	5L>aQ
aa:# b	7G6Es
aa:# bis	aIFDE
aa:# by	Wa5a3
aa:# c	;EOE[
aa:# cr	38IGu
aa:# day	=JbHB
aa:# days	F;L?b
aa:# de	EMELd
aa:# direct	FaJLB
aa:# done	.IMNr
aa:# dr	VDD9T
aa:# dwarka	HLJLa
aa:# e	;EEJj
aa:# each	b?_@5
aa:# en	;I@^K
aa:# eur	_I68S
aa:# euro	bI@BC
aa:# f	9AMN[
aa:# for	cC4d6
aa:# from	YH8AS
aa:# gal	FLFHc
aa:# gb	;BQ<Y
aa:# h	"9"aa
aa:# hour	?JQJY
aa:# hrs	CB*9o
aa:# im	aICHD
aa:# in	l@5Z5
aa:# is	UE<@W
aa:# kg	BJFFc
aa:# km	>DETT
aa:# kwh	<H3Fx
aa:# l	DLDLe
aa:# litr	GMJDb
aa:# m	BHD=f
aa:# mile	@IX<U
aa:# month	ZB:?S
aa:# n	DG8Bh
aa:# nd	<G@[N
aa:# new	aNFKD
aa:# no	GOKg;
aa:# o'clock	[H?<L
aa:# of	U>9:Y
aa:# off	?NCDg
aa:# on	W;DIP
aa:# open	q=@@3
aa:# or	>MG[Z
aa:# p	8F3^Q
aa:# paid	"<FE~
aa:# per	QB_9G
aa:# ph	HNHLa
aa:# please	COJFa
aa:# plus	dJ@K?
aa:# pm	5@=[a
aa:# pp	AIMIc
aa:# pr	ALE9n
aa:# r	FDHKd
aa:# receiv	5BJKl
aa:# return	EKJGb
aa:# seat	HMEaB
aa:# service	=K[IJ
aa:# sho	GJFGa
aa:# slip	KNHHb
aa:# th	aJJCE
aa:# the	DOILb
aa:# then	Z<8bA
aa:# therm	DJEJe
aa:# till	-I3dW
aa:# to	5@#Mr
aa:# tot	ELKNa
aa:# toward	aLHIC
aa:# u	CLHJa
aa:# uhr	I=(N]
aa:# utc	;GNA]
aa:# uur	5G=3s
aa:# was	CNKLa
aa:# will	bF0a<
aa:# with	4I4aQ
aa:# year	AGa;H
aa:# you	6KUJY
aa:# {x}	K97C]
aa:# £	4C@Ft
aa:# €	vO:"2
aa:# ⏎	aP+6V
aa:$ #	aJ67W
aa:% #	6HDJl
aa:% .	?N@Mg
aa:% of	GO=Jg
aa:% skonto	kNJK4
aa:. #	P@IHV
aa:. after	]NkG0
aa:. ask	8JN>_
aa:. bles	M_=EL
aa:. don't	;NACi
aa:. if	CMP<a
aa:. ignore	mMJK2
aa:. it	=Ma@Q
aa:. no	N:H8]
aa:. pay	aN=GB
aa:. please	=Le:R
aa:. renew	EMbI>
aa:. see	@NNA[
aa:. sum	_G@GD
aa:. thank	aE>IO
aa:. this	fG?H@
aa:. we	=LACh
aa:. you	H@?)j
aa:. your	H?K<Z
aa:. £	-KBLt
aa:: #	D>NVZ
aa:: $	dCM:@
aa:: a	=GVAU
aa:: cancell	=H<Bg
aa:: it	HOHHa
aa:: no	[I>8P
aa:: none	AFfG:
aa:: pass	BFACc
aa:: {x}	lH9]7
aa:: £	9B_<S
aa:; after	KMSa9
aa:; from	JLO>V
aa:; if	HMX9Z
aa:; it's	CN9[U
aa:; no	4J:Bl
aa:; otherwise	cN[93
aa:; pay	^N<LH
aa:; please	[MR?I
aa:; the	VGV<J
aa:; we	:L1[i
aa:; we'll	6HS:e
aa:; you	AGX6Z
aa:; you're	:M?Gi
aa:; your	LI?@[
aa:? #	;MHKg
aa:a #	PC04c
aa:a .	PIQ:V
aa:a cheque	QK:JY
aa:a collection	gL?F;
aa:a day	cMNa1
aa:a free	7I>Jg
aa:a las	UGQ7O
aa:a m	=HXJQ
aa:a month	g8e=0
aa:a new	@Bq49
aa:a period	JN9Oh
aa:a small	HNAMa
aa:a week	1C8@z
aa:a été	=MENg
aa:ab #	;L?Bn
aa:ab .	i9aB1
aa:acces to	eNAH>
aa:account :	7>;=m
aa:account ending	;ENOh
aa:account goes	aOJBC
aa:account is	:aDDS
aa:ach deposit	7HKMi
aa:added no	:I?Gf
aa:af .	eD>CJ
aa:after #	ME;>^
aa:after .	W]EC@
aa:after due	fNLI:
aa:after that	MG^U>
aa:after the	cJ^G3
aa:after which	NK]6L
aa:after you	>H<Ih
aa:after {x}	[K@KN
aa:again .	,E0:z
aa:agre .	Q?;IX
aa:ahead .	9CZEa
aa:ahead of	>OMNd
aa:al {x}	6KACq
aa:all #	COaMC
aa:all day	CN;Gh
aa:all paid	AG8Fg
aa:allow .	GL=Fe
aa:already paid	aNHGH
aa:alway .	hLE?9
aa:am #	RH4;b
aa:am $	HMj?7
aa:am .	2G.nB
aa:am at	JO@Lf
aa:am policy	INcI>
aa:am to	FK?2l
aa:am {x}	5K5Fs
aa:amazon pay	DLMMa
aa:amount by	bOMN@
aa:amount due	bOOO?
aa:an .	7K[AX
aa:an end	AMbLA
aa:and #	TD<YJ
aa:and a	2DMXV
aa:and again	CNEKa
aa:and all	<OKLf
aa:and are	<LXFa
aa:and bring	YKaI:
aa:and come	?NALe
aa:and continue	JN9Oh
aa:and end	IN;Ne
aa:and ending	HOANe
aa:and ends	KO=Nf
aa:and from	>NqN0
aa:and get	0J7:v
aa:and have	HM@YP
aa:and i'll	aK3:N
aa:and if	TKB<Z
aa:and is	VI2<b
aa:and it's	BM9Fh
aa:and ms	LOK@d
aa:and must	>NVBU
aa:and no	THlF2
aa:and not	aNaA1
aa:and noth	XKbE7
aa:and open	ANGNc
aa:and our	4K7Jp
aa:and pay	HIA7d
aa:and reopen	DOMGb
aa:and save	AJ??e
aa:and so	eK^E4
aa:and that	@MHKc
aa:and the	bCW'F
aa:and then	6Ea^>
aa:and there	>N8Ij
aa:and there'll	=MUEV
aa:and there's	MM;aE
aa:and we'll	I=*Re
aa:and we've	:J=Fl
aa:and will	:G]<Q
aa:and you	FB^)U
aa:and you'll	:KX_G
aa:and you're	BNT?b
aa:and your	L:PAX
aa:and {x}	SH?;a
aa:and £	aLALE
aa:another year	GL_U<
aa:any branch	]OaC=
aa:apply .	DNGKa
aa:apply for	ENgL8
aa:are coming	COAbB
aa:are given	9O^Z?
aa:are not	6M2Ft
aa:are on	@N@?f
aa:are still	@NJH_
aa:are to	KM@Ba
aa:as a	FO8Lj
aa:as it	BObG@
aa:as its	aLeI6
aa:as usual	_C>EL
aa:as you	<A&Ox
aa:as your	EN>Ge
aa:at #	%?S_T
aa:at all	5MCAj
aa:at any	aL]<<
aa:at noon	6H7aa
aa:at £	ANFLf
aa:atm wdl	HLKMa
aa:au {x}	AG,Au
aa:auf das	aIA=H
aa:auf dem	dH>?C
aa:auf ihr	5EBJl
aa:auf ihrem	5KFHj
aa:aus .	7>VMT
aa:avoid a	UI=HT
aa:away .	;JVOX
aa:away with	KN@Hc
aa:b a	JMILa
aa:back .	3K6^f
aa:back in	@KLTZ
aa:back into	GObIC
aa:back on	eG;7K
aa:back the	7NaIL
aa:back to	ZHF_9
aa:balance #	2GCLq
aa:balance $	.>DLu
aa:balance carri	>MLLc
aa:balance £	?LMOc
aa:bank home	EKLLb
aa:bank statement	CKBHa
aa:bank transfer	BKKFb
aa:be $	:JCMi
aa:be asked	JMaFH
aa:be charg	/gU;B
aa:be clos	@NDe<
aa:be cover	9MNL[
aa:be credit	@OK]M
aa:be empty	IOaNA
aa:be made	:LPA]
aa:be offer	BOaQ@
aa:be out	=M=Di
aa:be releas	LO@N_
aa:be sold	ZM8a4
aa:be stopp	8K>dM
aa:be taken	J0ON_
aa:be £	8JGMj
aa:because of	7I8El
aa:because the	]Gi;1
aa:because you	8HWGa
aa:because your	9]UKL
aa:been cancell	AIJGa
aa:been waiv	>NNHc
aa:before .	WM7Ia
aa:before that	>MGF]
aa:before then	VLa<=
aa:before you	OJ_a1
aa:before {x}	TM;D]
aa:begin .	KN<a?
aa:begin at	GNaHC
aa:beginn balance	9BGMi
aa:beglichen .	@NBDf
aa:bei uns	U@P6R
aa:berlin de	DJEBd
aa:beschlossen .	KN@Ma
aa:between #	UD5WM
aa:bij ons	;I=_N
aa:bill .	;N;Rb
aa:bis #	aIFDE
aa:bis {x}	<@G8f
aa:bles you	M_=EL
aa:board #	=KFDf
aa:book .	TF?@V
aa:borrow .	LND=]
aa:both days	AJ^]9
aa:bring it	XN?>U
aa:bring the	aM=S@
aa:brought forward	CIJIa
aa:burst pipe	EJCLa
aa:but your	?L?Hj
aa:by #	FNEEb
aa:by a	;L?ZV
aa:by and	IMCKc
aa:by bank	AMLGb
aa:by direct	6f>KA
aa:by itself	@OPLX
aa:by phone	QI<J^
aa:by the	'HM<p
aa:by then	rJVB)
aa:by visa	@GLOb
aa:by your	=NEKf
aa:by {x}	EEM&g
aa:c #	>NHGe
aa:c .	>J7Am
aa:came in	;ONMc
aa:can be	6JYYN
aa:can you	2LC_X
aa:can't come	?K5Pi
aa:cancell .	=NEKe
aa:cannot be	IO^I;
aa:car will	XNXI=
aa:card will	DaVFA
aa:carri forward	>MLLc
aa:carry on	?LUaB
aa:cash #	7AB9i
aa:cash .	CKMNa
aa:cash to	WJ<DN
aa:chang .	NJ<>[
aa:chang the	DMaK?
aa:change .	?NB]Q
aa:charg .	8]];F
aa:charge .	dEIC>
aa:check #	<JKJe
aa:check out	BNKNa
aa:check the	@LDDf
aa:chf #	>KCHh
aa:city tax	@LGKb
aa:clos .	NJYb2
aa:clos balance	=KKNf
aa:clos {x}	ILIEa
aa:code s	DNtM+
aa:colour :	;E_:U
aa:combo vaccine	GLEIb
aa:come and	9Le6F
aa:come first	;JSVO
aa:come off	cGKJ<
aa:come out	>MJ_J
aa:come to	0IdFL
aa:community centre	>HHF_
aa:content will	cOKL>
aa:continue for	JN9Oh
aa:could not	>MIJd
aa:cover by	:NJL^
aa:credit #	?BGHc
aa:cut off	JN@Ma
aa:d #	CL>Kg
aa:das unten	aNML>
aa:date .	RK8AY
aa:date :	FM@Lf
aa:date due	8OONi
aa:date subject	KN@Na
aa:date {x}	[Fc><
aa:day .	YDA6Y
aa:day and	bNJM@
aa:day before	FN7Hj
aa:day for	5FR?_
aa:day of	?NUHV
aa:days before	XI<BR
aa:de #	0W:UX
aa:de la	_K==K
aa:de quoi	XMG^<
aa:de visa	EJDIh
aa:dem konto	cKCF@
aa:deposit $	7HKMi
aa:desk for	YNY?B
aa:did not	IO>Hd
aa:direct debit	0l>B>
aa:do not	PJ4YQ
aa:do noth	<K7:k
aa:do the	>KGaQ
aa:does not	8NeLP
aa:don't make	fKB^1
aa:done .	]NP;F
aa:door #	IKLDb
aa:door .	EOKKa
aa:dr .	DLECc
aa:due :	8OONi
aa:due date	aH>?N
aa:e #	ILFIc
aa:e m	;EEJj
aa:each month	^[KO8
aa:easter .	aO=<O
aa:effective date	GM=Li
aa:ein .	Y_5<D
aa:eingegangen .	8LCJh
aa:eingeht .	hH@?9
aa:eingezogen .	Va7A?
aa:el {x}	gF4@E
aa:en #	Y=<]B
aa:end of	KLl:3
aa:end on	HN4Nl
aa:ending balance	:JKOg
aa:ending {x}	FN3Mn
aa:ends .	5KO?Y
aa:ends on	JN<Mh
aa:erhalten sie	=LaII
aa:et le	ZMK<P
aa:eur #	3DGcI
aa:eur .	YM@JO
aa:even if	TO?^8
aa:exist .	:OMNf
aa:expir on	JOdM=
aa:expir {x}	KLAJc
aa:expiration date	EM5Mm
aa:expiry date	CO?Nc
aa:expiry {x}	COCOc
aa:f #	BJ=Bm
aa:fail .	[I;GK
aa:fail which	[J]M*
aa:fall away	1L^GQ
aa:faute de	XMG^<
aa:fee #	8ILNi
aa:fee :	?HaHI
aa:fee for	8KFJj
aa:fee of	@NKLa
aa:final day	5Ga?S
aa:find us	JODJa
aa:first month	9M=Hm
aa:first three	?M@@e
aa:follow .	XK@DR
aa:for #	>LGfB
aa:for $	n?2I7
aa:for .	:MEXa
aa:for a	;FY>]
aa:for another	9HU;V
aa:for christma	QJ:Ad
aa:for delivery	;KCEg
aa:for free	BL@@e
aa:for good	<NFFa
aa:for next	dLWb.
aa:for one	^K7KN
aa:for sale	8LPBa
aa:for the	X9L'S
aa:for two	<L>Fe
aa:for you	EG^a2
aa:for your	R^22X
aa:for {x}	MOKa@
aa:forward #	8FGFi
aa:four week	CMKLa
aa:free .	3H4aY
aa:from #	&=*cW
aa:from $	>M>If
aa:from the	I?g=E
aa:from then	EKY>N
aa:from your	6EPIa
aa:from {x}	BMbLF
aa:from £	CLBKg
aa:full .	=J;Ll
aa:further .	MOaN@
aa:fällig .	uAZ:"
aa:gelten neue	HMCLa
aa:geschlossen .	FM=Eg
aa:get a	8KH=j
aa:get the	4L6>q
aa:get your	BL<aM
aa:get £	CMHIc
aa:getyourguide ticket	DJEBd
aa:give it	4L[[U
aa:give you	8HP7e
aa:go ahead	8a;>U
aa:go on	=KQST
aa:go up	FL9Ld
aa:goes back	VILX?
aa:goes from	6K:Gl
aa:goes to	eJ-_.
aa:goes up	;NJLf
aa:gone .	:J>gO
aa:gracia .	RD;=X
aa:gültigkeit .	HIaI=
aa:h #	&C6"~
aa:h .	=D;bG
aa:h à	INLBd
aa:haben wir	@I;Gf
aa:hall .	9JC<o
aa:has been	(<J6z
aa:has come	=OQE_
aa:has to	bL^B4
aa:have a	XMF@V
aa:have been	SI1PZ
aa:have not	]N[I;
aa:have paid	aN:HJ
aa:have the	5J@aS
aa:have to	VICe;
aa:have your	bK5NA
aa:hcp combo	GLEIb
aa:hdfc bank	EKLLb
aa:holiday .	SI<GU
aa:home .	cH<W<
aa:home loan	EKKLb
aa:hope to	<LGBc
aa:house is	?NOFX
aa:höhe von	7GKJk
aa:if it	@HVQL
aa:if paid	cMIG?
aa:if the	QK7>a
aa:if you	VEMi.
aa:if you're	UI8HW
aa:if your	INSaA
aa:ignore the	;OKNf
aa:ihr konto	5EBJl
aa:ihrem konto	V[?CD
aa:im vereinsheim	aIIHC
aa:importe :	a9GFL
aa:in .	PGXZ=
aa:in a	ZJ;NN
aa:in by	RL;YM
aa:in credit	:KBEi
aa:in der	/E5Lm
aa:in höhe	7GKJk
aa:in maine	UMC<P
aa:in on	;OONe
aa:in our	aIQGA
aa:in the	+>NTa
aa:in your	eF+4P
aa:inc .	DLFLe
aa:instead .	;JE:g
aa:instead of	iGLK8
aa:insurance #	_>YE>
aa:insurance payment	>CJJc
aa:interest party	:I?Gf
aa:is #	bMDJ@
aa:is cancell	=NGKf
aa:is coming	>Naa=
aa:is enclos	@K;Jk
aa:is for	XH@@W
aa:is gone	7I^VD
aa:is good	KN>E_
aa:is in	6HX?a
aa:is left	?M[a7
aa:is lost	9Ml@6
aa:is no	:M:Bm
aa:is not	VK=?U
aa:is noth	DN@Mc
aa:is now	GJ<Dd
aa:is off	BO_@N
aa:is on	3H8@s
aa:is paid	?KFId
aa:is the	aGRC>
aa:is void	=NFGe
aa:is your	iH>=I
aa:is £	aIAKE
aa:issu on	MOeO<
aa:ist nicht	;GS^H
aa:it !	gLLI7
aa:it .	S8+Ii
aa:it and	BO:_O
aa:it as	<NDGc
aa:it back	/LPWc
aa:it for	:KVGd
aa:it goes	;I;mD
aa:it in	6M=Wa
aa:it is	;Jn<;
aa:it on	XO?GV
aa:it or	BOcJ?
aa:it to	^MBZ>
aa:it up	6MXDT
aa:it was	<MSES
aa:its last	_M^L=
aa:join fee	>LKFc
aa:keep borrow	LND=]
aa:keep it	HL1Xa
aa:keep the	TLT]8
aa:keep your	LKP>S
aa:konto .	6EBFo
aa:konto ab	fAHM;
aa:kwh #	?JGMi
aa:l #	LMGEd
aa:la somme	M[F?N
aa:las #	5JV6S
aa:last .	]K@FP
aa:last day	UHV>K
aa:last one	WLA=Y
aa:late .	CNHMa
aa:late fee	?CEIe
aa:later .	]L>EL
aa:latest .	aF+;R
aa:le {x}	KJ36i
aa:let us	QNC>X
aa:life insurance	>CJJc
aa:like to	?NaIB
aa:live in	UMC<P
aa:loan emi	EKKLb
aa:lock .	]JYB;
aa:lock in	DOGNb
aa:longer appli	?NGFd
aa:longer be	?MiL8
aa:longer exist	:OMNf
aa:look at	UMD9[
aa:lost .	;Kk<8
aa:m #	BJF?m
aa:m .	.AYSR
aa:maine you'll	UMC<P
aa:make sure	[VKG>
aa:marri licens	BB@Aa
aa:matter goes	eOGD=
aa:may be	iJa>)
aa:midnight .	ZLaK<
aa:mon #	<L<9p
aa:mon {x}	FLMAb
aa:money in	1J@[[
aa:month .	UJ?M_
aa:month after	WGeK6
aa:month are	AMCBc
aa:month to	=Ni6:
aa:morn .	>NH?i
aa:must be	8Ga7M
aa:must have	ZM_W2
aa:möglich .	@K7aM
aa:n #	gI2G@
aa:n page	0CADr
aa:need .	5?7Xj
aa:need do	<K7:k
aa:need not	VOJ>S
aa:need to	G9eUC
aa:neft hdfc	EKLLb
aa:net #	;MLMe
aa:net pay	2JJMp
aa:new one	9GaAL
aa:new year	JOALb
aa:niet meer	BGa@K
aa:night at	DOGGd
aa:no change	8H:Aj
aa:no charge	BNFJb
aa:no exception	eOMJ;
aa:no extension	<NZj2
aa:no further	A>b>V
aa:no longer	"Eq5F
aa:no more	]H]K?
aa:no need	]<<YE
aa:noon .	.IZQR
aa:normal .	AN@Fg
aa:not .	6OEAj
aa:not a	iMUA2
aa:not be	'A4ai
aa:not need	4N@Dk
aa:not take	[NH<V
aa:not the	lJXE0
aa:noth .	.I8>t
aa:noth to	4JCiB
aa:now .	3J:Lr
aa:now clos	>OKNe
aa:number .	YL9A[
aa:number of	?N@Ki
aa:of #	b<J7G
aa:of $	]K87M
aa:of it	PO:Jb
aa:of the	VE9aI
aa:of this	<IDIc
aa:of unit	DOAKe
aa:of your	3G_5U
aa:of {x}	jG2IB
aa:of £	9MBEq
aa:off .	-@a@j
aa:off your	>MY]@
aa:offer to	YNZP7
aa:ohne abzug	dLDF;
aa:on .	2E=_X
aa:on a	8OYN_
aa:on date	MOeO<
aa:on file	>NcIA
aa:on for	>FaNQ
aa:on it	@MGGe
aa:on our	<LAKe
aa:on the	[46"^
aa:on this	;MCDh
aa:on top	jMGL8
aa:on us	5J:=q
aa:on you	bMVL7
aa:on your	)CATm
aa:on {x}	a@#JX
aa:one .	>K1Jh
aa:one year	[J1JW
aa:ontvangen .	9H?Dh
aa:op .	>I^:O
aa:op uw	;HDIe
aa:op {x}	KN=Lf
aa:open .	DG=@e
aa:open again	9M=Ih
aa:open the	QM_C?
aa:or ask	kNJA8
aa:or at	WN_I=
aa:or by	;KHWZ
aa:or no	kNF@5
aa:or the	PZNa4
aa:or we	QL4m(
aa:or you'll	:L[_9
aa:or {x}	8LG<t
aa:otherwise we'll	VJ]F?
aa:our client	gOZ>4
aa:our new	BM<Ne
aa:our standard	MO3On
aa:out of	=NHBg
aa:over .	=L]a6
aa:over te	dKGA:
aa:over to	6NCIi
aa:p m	=K<dB
aa:page #	T=5:a
aa:paid for	MK6Ba
aa:paid in	9GHJi
aa:paid on	=OLMc
aa:paid thank	8NNOg
aa:paid up	aN@KC
aa:paid {x}	;NPNe
aa:paid £	@KIKa
aa:part of	;N>_M
aa:party added	:I?Gf
aa:pass .	KOaL?
aa:pass to	?MWJT
aa:passport office	@GPD[
aa:pay #	9E>Gk
aa:pay for	9M=aL
aa:pay in	aM>=D
aa:pay noth	>NBCf
aa:pay now	aI<GC
aa:pay purchase	DLMMa
aa:pay the	sI245
aa:pay your	>MIJa
aa:pay £	^M?KG
aa:payable by	bNLN>
aa:payable {x}	<MNMe
aa:payment #	6FGHl
aa:payment .	]C>^=
aa:payment credit	>CJJc
aa:penalty .	bNIL=
aa:per lastschrift	4nCF2
aa:period of	JN9Oh
aa:permitt .	?KA@f
aa:please .	aC)UB
aa:please pay	hMGG9
aa:plus £	>MMNe
aa:pm #	=HGUT
aa:pm .	HI0bG
aa:pm and	FN]8I
aa:pm at	WNM^@
aa:pm no	>OLaC
aa:pm or	BOM@f
aa:pm rm	FNG;j
aa:pm upstair	CNM?f
aa:premium rule	KN@Na
aa:previou balance	ANNNa
aa:price is	;K^NG
aa:purchase upi	CKLMc
aa:pursuant to	EMbM?
aa:questrade inc	EMLNa
aa:r #	Mh+9F
aa:rate .	XLaK9
aa:reach you	<NDIf
aa:read week	BNNOa
aa:receiv thank	6MNOk
aa:reken .	:GDFf
aa:renew .	AKtH+
aa:renew it	?LIB]
aa:renew or	DObN>
aa:rent :	4LkJ9
aa:reopen on	COMHb
aa:replac by	KODMa
aa:republic day	JNGLa
aa:result :	<E@Hd
aa:return to	EG=1f
aa:ring us	eONH<
aa:room #	>I;aY
aa:rs #	>K8Ik
aa:rs .	fMCB?
aa:runn .	ZM>HT
aa:s $	RG=FT
aa:salary #	EMLNa
aa:sale .	XL>FQ
aa:seat #	ALEbC
aa:see you	<K7>k
aa:sein .	aIa?8
aa:seine gültigkeit	HIaI=
aa:send it	5OGDl
aa:send the	aKa<5
aa:send you	7M?Bh
aa:service code	=K[IJ
aa:settl .	;MGKe
aa:sgd #	@IHIg
aa:shall have	QN=[K
aa:sho #	IKHHa
aa:should be	8L@>j
aa:sign .	CMN@Z
aa:single licens	?=;@d
aa:six month	=M]_E
aa:so come	9K=Gj
aa:so does	_LZI<
aa:so don't	_I@?E
aa:so ignore	@N@Nh
aa:so it's	8LAIj
aa:so no	9N:bN
aa:so please	cBe2/
aa:so that	ZK/d/
aa:so the	-G<Wl
aa:so there's	6I@Jo
aa:so we	JODBd
aa:so you	SMF@Z
aa:so you're	>NEHe
aa:somebody else	IOL^@
aa:sort it	TNU@K
aa:stand .	aLB>E
aa:start {x}	gBEL?
aa:statement .	:MIMf
aa:statement will	>MBJd
aa:statt .	BGFBa
aa:stay until	FOBJe
aa:stop .	ENiC8
aa:stop using	?OH_K
aa:storniert .	?IHIa
aa:subject to	<K9Bn
aa:suit me	eNJL;
aa:sum :	gJ@F;
aa:sun #	AMAEk
aa:t #	CG@Dg
aa:take it	KN7aS
aa:take place	[NH<V
aa:taken .	:GHKi
aa:tax #	/FAEu
aa:te maken	dKGA:
aa:tell us	=LRXQ
aa:term ends	EMa2e
aa:thank .	5MFLm
aa:thank you	I<F;a
aa:that day	IJ<D^
aa:that is	4LVAe
aa:that the	DL][?
aa:that there	aKXJ;
aa:that we	KN8i:
aa:that you	7KhKB
aa:that's when	AE:XZ
aa:the #	nH9C4
aa:the $	mL:H6
aa:the addres	KO@Md
aa:the advance	aLLIA
aa:the amount	dNTN9
aa:the app	BHc?B
aa:the balance	aIY?8
aa:the bill	[NK[>
aa:the book	bL@<H
aa:the card	YLhL3
aa:the clas	<OE]K
aa:the club	5L7^c
aa:the content	fOIL;
aa:the cost	YL>:S
aa:the day	bI26U
aa:the desk	1IdDG
aa:the door	YL4AW
aa:the due	aMEJ@
aa:the end	KLl;4
aa:the fee	aL>IJ
aa:the first	fZ1_4
aa:the follow	JKaCH
aa:the gate	0M]DO
aa:the hall	ENHCe
aa:the holiday	ML?JZ
aa:the house	:KJ>b
aa:the last	aDB5R
aa:the law	9N=Ij
aa:the letter	?KIIb
aa:the library	aI@>K
aa:the list	SL78^
aa:the lock	PMbF;
aa:the matter	oNDA3
aa:the money	HKPbB
aa:the morn	COKAe
aa:the next	:HWUO
aa:the old	9GZDN
aa:the paper	cM9:T
aa:the phone	8KiN5
aa:the premium	JN<Me
aa:the pump	BM>Hd
aa:the register	:NeJH
aa:the rest	aJ:[7
aa:the sender	RMHZ:
aa:the slip	cMGD@
aa:the sum	bMAM?
aa:the third	>NFMg
aa:the two	?OR^I
aa:the very	gNLJ8
aa:the wait	YL^@9
aa:the weekly	6HWFV
aa:the whole	fK?B@
aa:the {x}	PN=K^
aa:then .	rEI15
aa:then be	CO9Lh
aa:then it	JM[Z6
aa:then on	QIS>N
aa:then the	+Gj:B
aa:then you	_LcH1
aa:there is	TW:SU
aa:there will	:M[GP
aa:there'll be	=MUEV
aa:there's no	PMS@R
aa:there's noth	8JDcG
aa:thereafter .	YaQO4
aa:therm #	DJEJe
aa:this time	EK:Ac
aa:three month	>L<?h
aa:through the	cOIG?
aa:through {x}	8G+F~
aa:throw in	?JEBc
aa:thru {x}	GLIFe
aa:ticket berlin	DJEBd
aa:till #	4I4eI
aa:till noon	9OHCk
aa:till {x}	6N[JU
aa:time .	]H4PO
aa:time :	:I85y
aa:to #	9D&Dt
aa:to a	cFD@J
aa:to an	VLaB?
aa:to answer	GOAGc
aa:to avoid	KDdY:
aa:to be	aCCNH
aa:to come	eGML;
aa:to do	U>2VR
aa:to go	JMeD9
aa:to have	NJa<M
aa:to hold	6NFaR
aa:to keep	bIm6'
aa:to month	>Nj78
aa:to noon	@ND=g
aa:to other	hJ<W4
aa:to our	>LF@i
aa:to pay	kB,W:
aa:to return	DNFCa
aa:to say	>NEXU
aa:to school	AK@h9
aa:to see	;O@Bi
aa:to send	^N?@L
aa:to sender	DMA:b
aa:to somebody	ROA^?
aa:to stay	WMVR>
aa:to stop	XNW@F
aa:to the	aC[V2
aa:to thursday	ENGAf
aa:to you	UI+-f
aa:to your	,GC>t
aa:to {x}	&F&B~
aa:to £	:NILj
aa:today .	<JEIf
aa:together with	2fIKM
aa:tot kwh	ELKNa
aa:total #	cC3>S
aa:transfer #	@LLM]
aa:transfer to	=MMHg
aa:treat as	fMG^1
aa:turn up	?NDId
aa:tussen #	;I@^K
aa:twelve month	JO:Lf
aa:two year	=NWCY
aa:u #	AKDCh
aa:uhr .	AMBHj
aa:um #	>JCBl
aa:und damit	NOAOa
aa:under the	=MS?[
aa:unit #	aCB=L
aa:unles the	eINK8
aa:unles you	(?~B(
aa:unpaid .	=NFLe
aa:unten genannte	aNML>
aa:until then	>KFJa
aa:until {x}	2G"Xo
aa:up #	JKGb?
aa:up by	@N?Li
aa:up for	JO=Le
aa:up on	DODIa
aa:up to	8KLEa
aa:upi #	>HDHj
aa:upi amazon	DLMMa
aa:upstair at	BNKEc
aa:us .	OG:8g
aa:use the	SI;]P
aa:using it	?OH_K
aa:using the	_J@c6
aa:usual .	bD@IE
aa:uur .	:I@9m
aa:uw reken	R?BHS
aa:vaccine #	EJCHa
aa:valid until	JM9Mf
aa:van uw	YaEJ<
aa:very latest	gNLJ8
aa:visa b	FKDIg
aa:visa card	?A=Ml
aa:von #	SD:6Z
aa:von ihrem	b]EI2
aa:von selbst	DH@^U
aa:votre compte	>ZIJP
aa:wait list	UNaD:
aa:want .	JM<E[
aa:want a	<NJaT
aa:warm up	KLFe;
aa:was the	;NMMe
aa:was £	9JIMl
aa:we are	PL[Y9
aa:we can't	GKWf.
aa:we give	FN<]Z
aa:we have	)<5_l
aa:we hope	7H9Am
aa:we know	OOK_@
aa:we need	fLNA<
aa:we shall	[KS6M
aa:we won't	;LQN[
aa:we'd hate	]MQK=
aa:we'll add	AMGDg
aa:we'll forget	cNNJ<
aa:we'll give	7J86r
aa:we'll have	aN>O>
aa:we'll leave	eN@U7
aa:we'll post	fKa@7
aa:we'll put	XJaA9
aa:we'll send	VM?<V
aa:we'll take	7Cca7
aa:weather allow	GL=Ge
aa:weather permitt	;G;?j
aa:week .	6HKEj
aa:well done	BNEMc
aa:werden .	>J>aS
aa:when she	<M[KJ
aa:when the	dEJ2E
aa:when we	RH:ZJ
aa:when you	XLF?R
aa:when your	ELeL<
aa:which is	^NaG;
aa:which mean	4NBEi
aa:which the	^M^;0
aa:which we	OMA?a
aa:will come	TJ5F]
aa:will go	GaGLD
aa:will need	@NqB/
aa:will no	BJlJ6
aa:will not	G8UUP
aa:will stop	CM]?O
aa:will then	=LdJ@
aa:will write	8M99k
aa:wird die	?KGHd
aa:with a	8cAUN
aa:with all	9HZFR
aa:with dr	AJ:S[
aa:with it	aJ]C>
aa:with no	GN9Ji
aa:with thank	<KIKe
aa:with the	5HIaP
aa:with this	5C4Aq
aa:with us	GHH5c
aa:with your	OFcCE
aa:withdrawal #	@GFIe
aa:without a	HIA<d
aa:without any	GN@aC
aa:won't be	C8_:[
aa:work .	PKE?]
aa:work days	9F8Ak
aa:worth £	ENGDf
aa:would be	gK=@?
aa:would suit	kNFE3
aa:write to	8M99k
aa:wurde die	JODNa
aa:xxx #	HNHMa
aa:year #	:KWaC
aa:year .	6GE>k
aa:year start	cDBOF
aa:year {x}	JL=Mb
aa:you !	DMEKb
aa:you #	CMICc
aa:you $	>MMOd
aa:you .	i7EE?
aa:you a	FM:>d
aa:you are	FI_b;
aa:you asked	7F;Lm
aa:you can't	IMeK8
aa:you do	OM8D[
aa:you don't	9Gb>S
aa:you for	Z]O5@
aa:you get	;N<Jh
aa:you keep	aMVD=
aa:you live	UMC<P
aa:you may	5L^BN
aa:you must	KLkB3
aa:you need	IJS>Y
aa:you on	9McID
aa:you paid	LK7C]
aa:you pay	WE'AZ
aa:you should	KNeN;
aa:you the	3G59r
aa:you to	]Ie:2
aa:you use	LO>Mc
aa:you want	KMN]7
aa:you were	?L5Gp
aa:you will	3Hq?8
aa:you would	0JZ?T
aa:you £	-DHEw
aa:you'd like	5LY^=
aa:you'd rather	aLC;N
aa:you'll be	4Jb_<
aa:you'll get	FMFJa
aa:you'll need	?NU@R
aa:you'll owe	)OGFw
aa:your #	7M[A[
aa:your .	VH2:S
aa:your account	%[D3i
aa:your bank	'89B{
aa:your bill	;M[JP
aa:your card	__#3L
aa:your current	AM?Ne
aa:your deposit	XN=G]
aa:your first	1a/7h
aa:your is	;N>Ik
aa:your last	AKBHb
aa:your licence	[MaF8
aa:your money	=LaUF
aa:your monthly	7JDKj
aa:your name	<N]=V
aa:your new	BN3Do
aa:your next	:K5Wa
aa:your number	?NcB?
aa:your old	5H_?M
aa:your own	=MPEX
aa:your phone	TIG>U
aa:your plan	aJ:IM
aa:your seat	?OVLQ
aa:your to	:MaKM
aa:zero .	VH8FX
aa:zurück .	1K<gK
aa:{x} $	4HJIo
aa:{x} .	bC"J^
aa:{x} :	ENMNa
aa:{x} as	HOeA?
aa:{x} at	aO>JH
aa:{x} both	GN8Mk
aa:{x} for	5NIaN
aa:{x} if	sMG@/
aa:{x} is	ANJOd
aa:{x} page	8OONi
aa:{x} renter	GL,Ju
aa:{x} total	AL"J~
aa:{x} unles	IN;Ne
aa:{x} you	MOfN:
aa:{x} {x}	cGDCE
aa:{x} ⏎	+G@Ey
aa:£ #	Re97L
aa:à #	?C8/t
aa:überwiesen .	BIFLc
aa:€ #	[S)1M
aa:€ .	O[[@?
aa:€ zu	:JJNe
aa:₹ #	DCaHD
aa:⏎ #	_UV);
aa:⏎ $	fY5;5
aa:⏎ amount	aGGIA
aa:⏎ net	1KNOo
aa:⏎ no	A>T@a
aa:⏎ paid	IIG<[
aa:⏎ pay	eLIH<
aa:⏎ result	<E@Hd
aa:⏎ storage	VFX?F
aa:⏎ total	EF5Hi
aa:⏎ £	eEJH=
b0:!	5BS;a
b0:#	KH58j
b0:.	XKC0X
b0::	JJCEa
b0:a	;E:7m
b0:ab	2C,>x
b0:about	=AI&m
b0:accident	?B7Bg
b0:account	K62@e
b0:added	4ECCk
b0:admitt	?G;Gh
b0:after	L@a-M
b0:again	WD@5Z
b0:agm	8DABe
b0:am	PKO9W
b0:and	CD"A~
b0:angegeben	BEHGc
b0:appointment	AIA6k
b0:approv	7C?Ei
b0:around	*=F,t
b0:arriv	:GB@e
b0:arrive	AG;Ag
b0:as	?MiE7
b0:at	6A77u
b0:au	K;C-a
b0:automatically	KN@Na
b0:autumn	GGLLb
b0:award	7A39n
b0:b	2EC8g
b0:back	-<-Dv
b0:balance	)8@Bx
b0:bank	64:9r
b0:be	FBT>T
b0:before	85aaJ
b0:began	<ECEc
b0:begin	.>'/~
b0:beginn	T72;]
b0:betaaldatum	Y=>DK
b0:between	;JEDq
b0:beyond	9KgC=
b0:bill	[H?IL
b0:birth	GJCJa
b0:bis	B-U]F
b0:book	aH-;S
b0:born	9@6:s
b0:bought	3B/=v
b0:busines	gNFG;
b0:by	]:El:
b0:call	WG<@V
b0:card	.CDJr
b0:cash	;IKMe
b0:ceas	FHbD<
b0:charg	C.:Bg
b0:charge	6^7Ca
b0:check	1=6@q
b0:clas	YGD=T
b0:clean	>KHCc
b0:clear	3@==m
b0:clos	O4NKT
b0:close	NHCaB
b0:collect	=@D:l
b0:collection	aWBA<
b0:come	2HS?d
b0:coming	2G?>k
b0:commenc	?B,As
b0:commencement	IJAIc
b0:complet	HG7Fi
b0:completion	ZE?@N
b0:concert	<JF>h
b0:confidential	>?;;g
b0:contract	HKgJ8
b0:corporation	CECDa
b0:cover	PH?EZ
b0:cr	>JNNd
b0:credit	;E?Cj
b0:dal	JNELa
b0:date	O9?5f
b0:dated	I?76j
b0:day	O'C6a
b0:days	jLJJ5
b0:deadline	[43PK
b0:debit	Gq95'
b0:deduction	_D@FF
b0:del	L8>OY
b0:deliver	AGB7n
b0:delivery	8F::k
b0:dem	MDS<R
b0:den	N+)0c
b0:departure	IJDDa
b0:deposit	5LBNo
b0:died	GNJJa
b0:dienstag	^G@S>
b0:discharg	BJBFe
b0:dnia	6>a:O
b0:do	JBY1L
b0:dob	=@5<p
b0:done	T<+5^
b0:dtap	CLHJa
b0:du	";(2~
b0:due	U#%s>
b0:día	C?XFW
b0:e	4=bZ6
b0:effective	%>"9~
b0:einddatum	@Ek@5
b0:el	F8S5a
b0:electricity	>F]GI
b0:em	;EXBT
b0:end	.9N6d
b0:ended	7F3Fp
b0:ending	Q/[5M
b0:ends	+4dAI
b0:even	BJG=f
b0:ex	GKIJa
b0:exp	46d3F
b0:expect	a:6AL
b0:expir	+._*T
b0:expire	H:k33
b0:expiry	1<i<?
b0:fernfest	=>;g:
b0:fine	oI?H.
b0:finish	1?b0H
b0:first	J>5Bc
b0:fitt	AI<Ff
b0:for	H["Bf
b0:freiburg	EJBFb
b0:fri	[9)d5
b0:friday	J<M[L
b0:frist	bBCDB
b0:from	%A%(~
b0:full	7MKJg
b0:fällig	XJ>]=
b0:generat	CKB?f
b0:given	4A33v
b0:gone	8IUDX
b0:grant	7A%:{
b0:hall	=MJ?h
b0:has	=MmH3
b0:hear	WLC[@
b0:held	CLJGc
b0:here	1MI@o
b0:home	CE::g
b0:i	DJCHd
b0:il	C/QHV
b0:in	]F-1V
b0:inspect	CG?Da
b0:inspection	BF8[O
b0:install	AG;Ce
b0:instalment	T(>AW
b0:invoice	BDD@h
b0:is	NJ3:g
b0:issu	.?&<~
b0:it	hE6:A
b0:jan	:I?Gj
b0:jusqu'au	N"WOK
b0:l	CKFEf
b0:laps	CFl>3
b0:latest	iF><>
b0:le	I?NCa
b0:leav	6HGEm
b0:leave	BJJFd
b0:left	LN9Bk
b0:lesson	FGC<c
b0:lift	BMFLa
b0:lodg	7FD?k
b0:m	:<a:D
b0:made	5FA5w
b0:mail	1?//|
b0:make	NDS@N
b0:mar	5@=>l
b0:me	2I@>n
b0:med	@GTCS
b0:meet	IB;'j
b0:midnight	XHD;S
b0:mon	HB6l7
b0:monday	Q@FXL
b0:month	?LLEZ
b0:name	=B84l
b0:notice	?G,Ew
b0:o	FMIKa
b0:of	8HB.y
b0:off	M>M0X
b0:on	IMM6f
b0:once	CNhB8
b0:one	ID@@a
b0:op	JCR(a
b0:open	+AF'z
b0:or	#B%[p
b0:order	<BEFc
b0:out	P/W*Q
b0:over	8>G9f
b0:owe	>NHOe
b0:paid	19/Fv
b0:party	9LD>j
b0:pass	8@(6v
b0:past	SFaD>
b0:pay	[B;EK
b0:payable	a427J
b0:payment	PP,:T
b0:per	/=3By
b0:period	GF"F~
b0:plac	BCGDa
b0:pm	<I^ER
b0:post	9JGFj
b0:prepar	=G=@m
b0:print	5B4>p
b0:purchas	@I:Dl
b0:purchase	AK@Nd
b0:q	EKB@g
b0:rd	aECDA
b0:read	5=W,]
b0:ready	?IHAd
b0:receipt	DIG9k
b0:receiv	"198~
b0:record	FJ>Cf
b0:reg	EJFEe
b0:register	4>6,t
b0:registration	7F<Jn
b0:reopen	GD=Ea
b0:repayment	n8A>2
b0:report	GJBCg
b0:request	EGE8h
b0:return	<G4WW
b0:rev	ED@Ac
b0:review	<E?8n
b0:rond	VB?AU
b0:run	aI?BL
b0:runs	9b=II
b0:sale	CFGFa
b0:sat	K7"fI
b0:saturday	^:9XE
b0:say	lGB76
b0:says	2Cg<@
b0:scadenza	BKcI>
b0:schedul	4aAGN
b0:school	EK@:i
b0:seit	;D<@j
b0:servic	BB3?k
b0:service	5@LXM
b0:settl	8LJMj
b0:ship	;K<Gj
b0:sign	:F:8n
b0:since	*C"1~
b0:so	kF??D
b0:sonntag	BKBDc
b0:spätesten	HHX9Y
b0:start	:<"G~
b0:statement	?<=9r
b0:submitt	EID;f
b0:sun	5@0aM
b0:sunday	k9,JF
b0:taken	BC=>j
b0:term	UJ@AV
b0:terminat	@Bk::
b0:test	AE':v
b0:than	P@MRK
b0:that's	nDG41
b0:the	]<=IL
b0:this	&?0.~
b0:through	"8d4R
b0:thru	05a5M
b0:thu	=HIaD
b0:thur	DB34i
b0:thursday	_=4VB
b0:till	U7Z4L
b0:time	IC1/l
b0:to	">{0Q
b0:today	=J8Gl
b0:tot	-5J&g
b0:travel	>JYHQ
b0:trip	AF9Cf
b0:tue	:E9gD
b0:tues	_D9]D
b0:tuesday	ED4cL
b0:uiterlijk	_6IO@
b0:und	NL:L]
b0:until	?6jKH
b0:up	G?^5P
b0:upto	]Aa9:
b0:us	LF=;^
b0:ut	>A>@c
b0:utrecht	@F=@f
b0:valid	BH2Bp
b0:validity	=ET@Q
b0:van	-B*1~
b0:visa	<XEMV
b0:visit	0B74x
b0:vom	;C"?~
b0:voor	H@9g<
b0:vóór	@/Xh6
b0:was	:NFFk
b0:wed	N>1h?
b0:wednesday	XB<VK
b0:weds	SG?aA
b0:when	->X@f
b0:year	SEbBA
b0:you	M:)1a
b0:your	NG5=]
b0:zahlungsziel	d>CE=
b0:zaterdag	BID>e
b0:zeitraum	BJJJd
b0:{x}	]4d4<
b0:€	{@AL(
b1:$	eJID>
b1:.	:8hY=
b1::	<9VYQ
b1:;	<NFIf
b1:a	(=1Rp
b1:aais	GJ?Af
b1:ab	ZG7GQ
b1:abc	BH)Gv
b1:accept	PDEcA
b1:acces	@I[CH
b1:account	T[?"V
b1:active	;F^;J
b1:added	AHDHa
b1:addres	=L8U^
b1:advance	dLIG>
b1:af	BFaEB
b1:after	HKdA?
b1:again	PO*TU
b1:agm	UG;4V
b1:agreement	6EN;b
b1:ahead	bJECE
b1:all	6^<?Y
b1:allow	;M9Em
b1:also	aCY::
b1:am	:BWUQ
b1:amount	Y@@@N
b1:and	L:OJT
b1:annual	AJF;j
b1:ante	V9IUE
b1:anyth	=NUF]
b1:appeal	7F@Gd
b1:appear	8MADl
b1:appli	AAaRG
b1:application	=I:WU
b1:apply	8J=7n
b1:appointment	BK>Lj
b1:aprè	>JfC:
b1:are	XHKW>
b1:arrear	LDC@Z
b1:arriv	KE1;h
b1:arrive	LA5Ka
b1:as	(E;F~
b1:assessment	RF9LW
b1:at	?>%'{
b1:attend	HNGBa
b1:auction	9L?Ak
b1:australia	?NQE]
b1:auszahlung	7HGJi
b1:automatically	WE9IV
b1:autopay	;cFKB
b1:available	1CK<g
b1:avant	I3M]J
b1:away	A2L9a
b1:b	0@a(Q
b1:back	N=PVI
b1:balance	U;3;[
b1:bank	Va,@H
b1:bay	HMDc@
b1:bedrag	jC>5?
b1:been	>OLHb
b1:before	PF1RT
b1:befristet	<ET6U
b1:began	?I4Ap
b1:begin	-F'@~
b1:beginnt	CG6Dj
b1:below	_MHQ;
b1:bescheid	=HFEc
b1:betaal	cFAB?
b1:betal	@KFGb
b1:betalen	aCA=D
b1:betrag	ZXGG?
b1:bill	IBA8f
b1:birth	GLCFg
b1:bis	Y9RRC
b1:bitte	.I7r6
b1:bizdate	GIFIa
b1:blood	GIFEa
b1:board	5J@aN
b1:boiler	@H6Cg
b1:book	:>H:o
b1:born	CKAGm
b1:both	VI?<]
b1:bought	?H9Lh
b1:break	8LAaI
b1:bridge	DI9He
b1:build	=JBGg
b1:busines	]CQ@D
b1:buy	>K<?d
b1:by	a=QKB
b1:c	9H3<v
b1:caduca	.?a=K
b1:call	2GQ1i
b1:camp	<J@@g
b1:can	aNC[?
b1:canada	OHb?<
b1:cancel	@IZU9
b1:cancell	GM>Hg
b1:cancellation	DH<Bf
b1:card	SHC>Y
b1:cargo	G[@=Q
b1:case	^M]E:
b1:cease	=B[FJ
b1:centre	<LAYS
b1:ceremony	=J?9m
b1:certificate	=AL6a
b1:chang	UHR>L
b1:change	;GUXK
b1:charg	Je/@L
b1:charge	N:I<Z
b1:check	eAD6I
b1:christma	OF;<[
b1:claim	5[4aI
b1:clas	CHa>C
b1:class	>H=Aj
b1:clear	pF70D
b1:client	WE=?O
b1:clinic	:F[VK
b1:clos	8;^DS
b1:close	CEXh6
b1:club	WC;8U
b1:coach	aMICE
b1:code	@L5Dn
b1:collect	=i1-P
b1:collection	]I@IK
b1:come	]8"FV
b1:coming	XF;CQ
b1:commenc	BK/Lq
b1:commence	CJ/Ip
b1:company	DNGMa
b1:complaint	@IC?f
b1:complet	8Kf=L
b1:complete	<MN@a
b1:compte	NY@6M
b1:concert	TK>?U
b1:conclud	7Em@:
b1:confirm	BOIl6
b1:constaté	>LIIc
b1:continu	<KQ?Z
b1:contract	:ME=c
b1:contribution	?NCDb
b1:correct	:JEDd
b1:council	BJ@Ga
b1:counter	FL8aN
b1:coupon	?F7Fi
b1:course	?L[EO
b1:cover	C<]=N
b1:coverage	=CDHe
b1:credit	HC34l
b1:cross	@LIId
b1:cuenta	XaBA5
b1:current	EMkF5
b1:d	7Ad@A
b1:d'expiration	IMbM>
b1:d'ici	cJ;[5
b1:dagteken	@GAEf
b1:daily	FL<<f
b1:dan	=GVX;
b1:date	XHH@T
b1:dated	FAN=_
b1:datum	?F:An
b1:days	G<G8a
b1:dd	=H:Aq
b1:de	T@*4k
b1:deadline	IF?g9
b1:deal	;HZAM
b1:debit	PO1RP
b1:decision	<FAWU
b1:declaration	BJ-Wj
b1:delinquent	gA6H>
b1:deliver	AJ<VU
b1:delivery	7G<>o
b1:department	?NB]O
b1:deposit	IC?Ac
b1:depot	DNA;f
b1:der	5;c?J
b1:description	CJMNa
b1:desk	QK>NS
b1:detail	3Idg3
b1:dies	LCh;;
b1:diesmal	@YDJM
b1:direct	@cGBC
b1:disappear	5?aZ?
b1:discharg	dI8=O
b1:discharge	FNEGc
b1:do	[Aa38
b1:dob	FIBEi
b1:does	dHA@N
b1:done	;@RYR
b1:door	TH6F]
b1:dose	8HDWU
b1:down	%AJ5k
b1:draw	4K>Bs
b1:drop	PH9c>
b1:dt	dIE@=
b1:du	IYd@3
b1:due	eOND9
b1:e	c[0@B
b1:early	;J@Kg
b1:effect	-B_;P
b1:effective	aH3EM
b1:einlösbar	<Fb=H
b1:el	^;N?E
b1:electric	aKF@L
b1:emisión	BJECc
b1:empiezan	FKBAa
b1:employment	EIBHa
b1:empty	MK:?a
b1:en	N<SCU
b1:end	8@l7A
b1:ended	6EL9e
b1:endet	5;X7T
b1:ends	"<],S
b1:energy	aC69I
b1:engineer	INIJa
b1:enrol	>MBSZ
b1:entre	BMJ<i
b1:entro	^@P_)
b1:entry	9HZ@O
b1:envelope	eKGS9
b1:er	GB@Ba
b1:erfolgt	<KEHd
b1:erlischt	BFhE7
b1:es	_F4CI
b1:estimat	GJCDa
b1:et	MI?b@
b1:even	aL?U@
b1:ever	?KZHM
b1:exam	4E<iE
b1:examination	5J4aX
b1:example	AGlH4
b1:exercis	EM@Hd
b1:exigible	fB:G?
b1:exp	7=i>>
b1:expect	iI@C>
b1:expir	B<j2@
b1:expiration	=Ds;.
b1:expire	(8X^D
b1:expiry	2=h6B
b1:extraction	FLEKa
b1:f	VG8BY
b1:facture	LKFJa
b1:fall	d<'8K
b1:far	BMeG:
b1:fecha	a@:CH
b1:fee	W?6.[
b1:fees	fD6CB
b1:file	1^EAZ
b1:filed	<J4eI
b1:fill	0E<>t
b1:fin	5>Z8P
b1:final	V9_9?
b1:finish	"9l1M
b1:first	S[""U
b1:fitt	L?69c
b1:fixed	/EJ8d
b1:flat	<LWDT
b1:fly	EIT8W
b1:flying	XI<?R
b1:follow	BE46h
b1:food	<NCEg
b1:for	M3JPR
b1:force	9G[9M
b1:form	GC/XU
b1:fortnight	XG>RL
b1:forward	BIKGh
b1:free	X?*O]
b1:frist	aL?FB
b1:from	H<"/o
b1:full	^C3BO
b1:fund	BG[4Z
b1:fällig	P0L^>
b1:fälligkeiten	aKJL@
b1:gate	>MLEb
b1:gave	AMGLd
b1:geb	GKBGe
b1:geboren	CG=Fg
b1:geldig	=BMB[
b1:gilt	9HZ:R
b1:given	[J9<Q
b1:go	b?24V
b1:gone	8FN?_
b1:good	?<^,Q
b1:goodbye	6G^BN
b1:got	[N>[;
b1:grace	fFDG5
b1:grant	=IWFR
b1:gst	IMICd
b1:guarante	:Cc?C
b1:guarantee	JLaJA
b1:gültig	7@P0a
b1:h	YJ6;T
b1:had	CM<W_
b1:half	UF?<R
b1:hall	BJ>5k
b1:hand	RA>MW
b1:happen	_^DC9
b1:has	&K+]^
b1:hasta	S8KRK
b1:have	uGD-7
b1:heard	IKCKa
b1:held	_H0?N
b1:help	@K[ET
b1:here	mG>2A
b1:het	?K9YW
b1:him	NJE=Y
b1:hire	:KSFV
b1:hold	AEa0L
b1:home	YG0WL
b1:honour	[HU>A
b1:hour	GKP?W
b1:house	:M@?f
b1:hrs	>HQaB
b1:ihnen	<LCHg
b1:in	Q="Tc
b1:increase	<LJMe
b1:inspection	EK0eF
b1:instalment	HZ7CU
b1:insurance	:>==k
b1:interest	SA6EV
b1:inv	DMGMa
b1:invoice	"F<D~
b1:is	QG?MV
b1:iss	GN>Ne
b1:issu	=H@Ap
b1:issue	)EMCe
b1:ist	]<30T
b1:january	<LRFa
b1:join	>IACg
b1:journey	BJ^@L
b1:judgment	BMJMa
b1:junta	?IBEf
b1:just	NO1Aa
b1:keys	=JeAH
b1:kitchen	>L:Ua
b1:know	1KJn7
b1:konto	g=8@>
b1:ksh	lEAJ3
b1:kündigung	KL9Ji
b1:lady	VM:DS
b1:laps	1=Y:U
b1:lapse	<FXDN
b1:last	NF:"e
b1:late	BD=Ad
b1:later	O?RSG
b1:latest	QJ>ZE
b1:le	aB9WA
b1:lease	1?RSS
b1:leav	0I8=w
b1:leave	3BQ9e
b1:left	MHd:>
b1:lesson	aIX9D
b1:letter	.E7Sj
b1:library	HNLa?
b1:licence	GKaJD
b1:lieu	>H=1m
b1:lift	<NEHh
b1:like	INbF?
b1:live	CHAGc
b1:loan	HB/6i
b1:lock	4APc7
b1:lodg	NI;]I
b1:lost	?IbFE
b1:läuft	9A[>L
b1:m	->XBT
b1:made	=C2Yc
b1:mail	5G3Lp
b1:make	GLCEc
b1:match	8N?Kl
b1:matur	:JeFA
b1:maturity	-Db@G
b1:mckinnon	CECDa
b1:mean	<MLZX
b1:meet	WC@+U
b1:member	?De9E
b1:met	=K?aG
b1:meter	;BTQR
b1:midnight	JCc8C
b1:minimum	2NNLn
b1:minut	AJCHf
b1:miss	ELEBe
b1:moira	@@L?[
b1:monday	]I==Z
b1:money	aCB/N
b1:month	E3?5m
b1:more	6J_RO
b1:mortgage	?K^EL
b1:move	UFZ0K
b1:moved	7J:Z]
b1:must	aL8?I
b1:möglich	=HYQO
b1:nacimiento	EKDCd
b1:name	/@ROa
b1:nd	5XGIa
b1:need	H:dO9
b1:new	?HZFW
b1:next	^N5WF
b1:nicht	ZDQ?J
b1:night	8I;<p
b1:no	AJ>Ef
b1:noch	2EEO]
b1:noon	NCU^>
b1:not	]E+5c
b1:noth	5MCLm
b1:notic	@HE?g
b1:notice	)CaRR
b1:now	RG==X
b1:nur	GN>Ca
b1:nämlich	[M]J8
b1:née	FJCGb
b1:o	FM<Ff
b1:och	@GTCS
b1:of	LJ=4g
b1:off	V:cE=
b1:offence	BNENa
b1:offer	GI8<g
b1:office	QC9^J
b1:officer	FMSa;
b1:on	W;6qA
b1:one	AX?;a
b1:online	UC4]C
b1:only	0CY4X
b1:op	5@,fK
b1:open	QA.L]
b1:opt	ILJIa
b1:order	CMM6_
b1:out	=6g8N
b1:outstand	jJ=?8
b1:over	0*c,V
b1:page	bJCa2
b1:pago	:GADj
b1:paid	a;T1F
b1:paiement	aJCIB
b1:paper	@I:;k
b1:parent	WKB<X
b1:parish	KOLCa
b1:park	GMHJa
b1:part	XG8BP
b1:parte	;LEJg
b1:partir	BL@Bd
b1:party	WD;8X
b1:pass	KN@Nb
b1:passport	AI8X_
b1:pate	HKA?e
b1:pay	^W:.P
b1:payable	m?3:=
b1:paying	bLA>D
b1:payment	fH/)L
b1:pays	aKC@I
b1:penalty	VMH=R
b1:pension	8aBIS
b1:period	0?C@s
b1:periodo	GMJLa
b1:phone	@L>:m
b1:pick	FFFIa
b1:place	0II7j
b1:plan	X^cQ+
b1:plann	Eb9BN
b1:play	6ET8X
b1:please	WFaA+
b1:point	CL?UX
b1:policy	3<3<u
b1:pool	>CS>X
b1:post	TD32a
b1:postmark	KBA>[
b1:pour	[?5YB
b1:premis	>L^HG
b1:premium	6M9Gp
b1:prepar	CKDHb
b1:prescription	CDJ@Z
b1:present	R@?FW
b1:previou	JMGFb
b1:price	)]N=[
b1:print	YE/.]
b1:produc	BMINb
b1:property	^?7?U
b1:prélevé	9kCJ8
b1:prélèvement	W8=ES
b1:public	BNGHa
b1:publish	HFDMa
b1:purchase	9F;Kj
b1:quarter	TA9<[
b1:quarterly	9C[FY
b1:r	2:R@f
b1:ran	FM;Ig
b1:rate	KCj:;
b1:read	/C-da
b1:ready	O?44a
b1:receipt	9H7Oa
b1:receiv	UE8TN
b1:rechnungsdatum	@DBDd
b1:record	8E:>m
b1:redeem	BBK7a
b1:refresh	BKf>8
b1:refund	;HDJh
b1:register	6C0b[
b1:registration	BFJ>]
b1:releas	QG>EV
b1:reminder	>IG@f
b1:remit	gICB9
b1:ren	GL,Ju
b1:renew	?8X/[
b1:renewal	-@a8O
b1:rent	U1W<N
b1:reopen	?M@Bj
b1:repair	@KcFA
b1:replac	@MbBC
b1:reply	7G:Hd
b1:report	;J:?m
b1:requir	M;h3A
b1:resolv	=NHKg
b1:respond	@I?>c
b1:rest	MHO2Y
b1:restart	8JE?m
b1:retir	EK?Hd
b1:return	2?3aY
b1:review	3C=Zd
b1:ring	BMD;e
b1:road	9HR:b
b1:roof	FLCBb
b1:room	5H9Ve
b1:round	SIC>V
b1:run	RI9Fa
b1:runs	"5M*e
b1:s	8H;Wj
b1:sail	YG=BW
b1:salary	RZ8GN
b1:saldo	FJHIa
b1:sale	5G6Et
b1:same	MOI_:
b1:saving	>A<Dj
b1:say	aOVB;
b1:says	?L??c
b1:scan	;F7S_
b1:schedul	]P85J
b1:school	4N:dK
b1:season	1BTYM
b1:second	iKFC9
b1:secretary	MMDf5
b1:security	CMDEe
b1:see	/D<:r
b1:seen	>JBDg
b1:seit	GL>Ib
b1:send	LI44a
b1:sent	8HA@m
b1:servic	9J7Ua
b1:service	:CORT
b1:será	;JR@W
b1:session	M94^K
b1:set	YD<=Q
b1:settl	zI:9)
b1:settle	YIB?N
b1:settlement	aGDKA
b1:sgd	BKKKc
b1:shift	?HT=Z
b1:ship	>??Eg
b1:shoe	<@D_O
b1:shop	FEY>V
b1:shout	ALCd<
b1:show	CLCJa
b1:shut	E=IQZ
b1:side	?LCHb
b1:sie	A;<Jg
b1:sign	T@']L
b1:since	LLCJa
b1:skip	@LER[
b1:slot	;I>Ke
b1:so	Q;>]I
b1:soit	jH>:7
b1:sold	;H==g
b1:somit	OGcA?
b1:souscrit	ELAHb
b1:spent	U@i;/
b1:spätesten	^=QNA
b1:staat	9HHGf
b1:stand	SCB7X
b1:start	=B"H|
b1:stay	2Fk8>
b1:stop	38l'F
b1:store	>NCXZ
b1:street	CH9>m
b1:sunday	8LGaK
b1:supper	:C=<i
b1:surcharge	aKEI@
b1:surgery	XJD>R
b1:suspend	?I9Ch
b1:switch	DMDFc
b1:t	BD@Ce
b1:take	bB:;J
b1:tank	@G?WV
b1:tard	Q?MQN
b1:tax	JBT9R
b1:tb	CLHKa
b1:teacher	DM;aO
b1:tenancy	DDG@^
b1:tenant	:Ia9R
b1:term	@@a/Q
b1:termin	[@8=O
b1:termina	MAS8Q
b1:terminat	5Ce?F
b1:terminate	?ElB8
b1:test	1B@aZ
b1:that	E:KSW
b1:the	N=>"h
b1:them	6DU^I
b1:there	<DN1g
b1:this	fZ*K<
b1:three	d?LL?
b1:through	4?c4O
b1:thursday	CLEBd
b1:ticket	:EfT:
b1:till	LK=^P
b1:time	cV=HD
b1:to	K7E@a
b1:took	>G<9h
b1:town	MKD?[
b1:train	8GWAS
b1:transfer	G@2@k
b1:transport	@HAGi
b1:travel	[EO7M
b1:treasurer	kNB<6
b1:treatment	?JS[E
b1:trip	>J6>n
b1:u	5JYDa
b1:uiterlijk	]G<]5
b1:uiterste	W>?DM
b1:unit	:Ia=T
b1:unpaid	_D3@L
b1:up	I/XKQ
b1:upi	BNFFc
b1:us	V=8XO
b1:usd	cLLK>
b1:use	,@N?b
b1:used	7Ek7A
b1:v	7A<:j
b1:vacat	8Jg:B
b1:vaccination	:D4V^
b1:valable	:BO7a
b1:valid	;9_*Q
b1:validity	BEc@@
b1:validité	<Gg<<
b1:value	1F;_R
b1:vence	KFn>/
b1:verliert	HIaI=
b1:verloopt	=BY=O
b1:vers	;D=V[
b1:versammlung	IOL@d
b1:versé	<CDCg
b1:vertrag	>FgG;
b1:vertragsende	@FRAS
b1:visa	S?FFU
b1:void	0@m:?
b1:voraussichtlich	<IGJe
b1:voucher	GLCLa
b1:válida	;BiB8
b1:wage	Z<5:R
b1:wait	]M9XD
b1:want	aG0QI
b1:war	XG?EN
b1:ward	>FABf
b1:warranty	?HhE8
b1:was	2G7>y
b1:watch	>KP>V
b1:water	?N>Ic
b1:way	<H?Ck
b1:we	?E<7i
b1:we're	3G>8m
b1:week	H<+Cm
b1:when	b^@;7
b1:which	SL3aL
b1:will	P@R8S
b1:window	WG39Y
b1:winter	?JCIa
b1:wiped	:H^DJ
b1:wir	N25:a
b1:wird	PRP4J
b1:with	Q<-WV
b1:without	gJBD<
b1:wordt	[@;AO
b1:work	0BJTa
b1:writ	5LaV1
b1:written	[I:GP
b1:wrote	BNJMa
b1:wurde	@G;Hh
b1:y	@J?Ah
b1:year	@;>0u
b1:yes	=L;6n
b1:you	a=->a
b1:your	OGX+P
b1:yourself	iKE=<
b1:zahlbar	M>18_
b1:zahlung	lH;A8
b1:zeit	JOCOa
b1:zeitraum	DK>K_
b1:zone	DNIHe
b1:{x}	6BW7f
b1:£	dh4B,
b1:échéance	V;Z=E
b1:überweisung	iI??4
b1:€	TY9?K
b2:#	M>LLY
b2:$	Fa*7a
b2:%	<GaEL
b2:.	O>N9Y
b2::	;6]]L
b2:;	K?,Sa
b2:a	P:RGP
b2:ab	:JUHV
b2:abc	FLnL2
b2:abonará	=KGGc
b2:abrechnungszeitraum	GMAGb
b2:accept	aJ=ZA
b2:account	QVN9L
b2:admission	?MF?e
b2:admit	:E4Fp
b2:after	fF.7F
b2:again	9OHcD
b2:against	YJbB9
b2:agre	5AP:g
b2:agreement	>IfD=
b2:all	gGM7E
b2:allow	[M5DT
b2:am	8EO]V
b2:amount	a=C8F
b2:and	YRm63
b2:angebot	@H7Bf
b2:annual	/D;ZX
b2:any	7@LcQ
b2:are	U;KBT
b2:arrival	GJA=b
b2:arrive	DMCGb
b2:as	LAR?T
b2:asked	KI<8]
b2:at	T>NCS
b2:aura	DMI=d
b2:auto	PaXI@
b2:avise	=LCe;
b2:award	cJe@,
b2:b	Y=E?Q
b2:baby	_KB@J
b2:back	;MES_
b2:balance	VW9>M
b2:bank	P^4ZC
b2:bar	9IEGh
b2:be	@HPJ[
b2:bedrag	BD><e
b2:been	WD5'd
b2:before	U?<:a
b2:begin	aOJMA
b2:bei	RA1=X
b2:being	bKbH3
b2:betrag	TR9<Q
b2:between	>K=Du
b2:bill	7F:Cw
b2:birth	JNHKa
b2:bite	fJIL;
b2:bitte	kF7M1
b2:blood	BKBd>
b2:boiler	R@KLR
b2:bond	]N[D>
b2:booking	FND=g
b2:bought	@MAKe
b2:box	a>?DJ
b2:brandt	FLFMb
b2:brought	<IG^M
b2:buchen	dFHM<
b2:by	LNX&Y
b2:c	BLfH<
b2:calendar	dJ=DA
b2:call	BE._V
b2:came	QI<=]
b2:camp	LNFJa
b2:can	<E2cR
b2:car	BKcCB
b2:card	O-YLN
b2:care	NHaBE
b2:carri	<JV:U
b2:case	:K8Wa
b2:cash	DLG@d
b2:certificate	DJbAC
b2:change	FMCPb
b2:charg	WV8HL
b2:charge	b?JWA
b2:check	0Yj1C
b2:christma	7LEEj
b2:claim	:DH<h
b2:clas	;H]XB
b2:clear	tJ<94
b2:clinic	FK=<j
b2:clos	BDD.h
b2:close	jND@<
b2:code	WJT>G
b2:collect	cX8K=
b2:collection	@DaIW
b2:columbu	CECDa
b2:come	C<M(e
b2:commenc	BMeN>
b2:committee	^JH?H
b2:company	aOKKD
b2:complet	HOBNb
b2:concert	BKFGa
b2:contract	9FX@N
b2:counter	n?B@:
b2:course	<K>Cl
b2:court	FH=YQ
b2:cover	1CW6R
b2:coverage	DHCFb
b2:current	?@HGh
b2:cut	cK=EG
b2:cycle	BIDLe
b2:data	>CH>a
b2:date	X@IIP
b2:day	Q9EKS
b2:days	iAO99
b2:debit	bN5@O
b2:deduction	bJEIA
b2:del	PF*^I
b2:delivery	EIY<R
b2:den	E]c=2
b2:depart	FOCLc
b2:deposit	b@N[8
b2:des	WH2=V
b2:desk	FNS>Y
b2:die	P;0Od
b2:direct	%I6Ql
b2:discharge	JJ>@d
b2:discount	3La@P
b2:dit	bKKM<
b2:do	RA0VQ
b2:document	FJ@Dd
b2:door	:I6Co
b2:dose	?F=YU
b2:down	5NCR^
b2:draw	AK=Dd
b2:drop	5DLY[
b2:du	P@[;H
b2:due	]9&e<
b2:dues	=bHIB
b2:e	;4UPY
b2:each	27@Gp
b2:early	IICGa
b2:easter	EMHDa
b2:ee	GJIFa
b2:eerste	@LIKa
b2:effective	;I^GK
b2:electricity	9FE[]
b2:end	R=a6E
b2:endet	YFY?A
b2:enter	@LCCe
b2:es	2FNXS
b2:est	LG^<H
b2:estimat	?KS^H
b2:eur	aMHDF
b2:euro	CD9Ac
b2:even	=LB:g
b2:every	:G9cS
b2:exam	GLGBa
b2:exchange	GMIHa
b2:exhibit	FH?Ka
b2:expect	5JS@_
b2:expir	7HnD4
b2:expiration	:EqC3
b2:expiry	<D^BE
b2:f	6FUGV
b2:facture	@JGFc
b2:fall	aFJ:M
b2:farm	CII@a
b2:fecha	9GD?g
b2:fee	VD<:Q
b2:fell	:MA>g
b2:final	a5.6P
b2:finish	@M>@c
b2:fire	HNJCa
b2:first	HJ=K_
b2:five	?NKLd
b2:fixed	YJ_F6
b2:flat	;KX;S
b2:flight	DLFIa
b2:for	aQ=QD
b2:force	:JX>O
b2:form	mMH]%
b2:free	,AZ-X
b2:fri	ALH>e
b2:from	W?V^>
b2:full	RM^[3
b2:fund	hIJ@6
b2:funeral	AGBGa
b2:für	<IEDc
b2:get	XDJ3W
b2:gets	f=<@G
b2:give	mH<5>
b2:given	DLO9a
b2:go	T:X)O
b2:goes	M>X0P
b2:good	TGa<A
b2:got	OJB=[
b2:had	DaD;S
b2:half	ID9ZR
b2:hall	=D4aN
b2:hand	LJ>XP
b2:has	bOZG9
b2:hauptuntersuchung	;Hc4I
b2:have	9EVUW
b2:haven't	JJPa6
b2:hear	@KA@e
b2:her	UBB3V
b2:het	aC74L
b2:him	>L?cE
b2:hire	4FIK[
b2:his	YC/OR
b2:history	FHHEa
b2:hold	^F3_J
b2:home	AJG9f
b2:hotel	GJB>a
b2:hour	?L>>i
b2:house	_K9IF
b2:hygienist	@H=[O
b2:i	Ra(BJ
b2:i'm	8KFEf
b2:if	b=1c6
b2:ihnen	DFAGa
b2:ihr	CK5Dg
b2:ihre	cDCM>
b2:ihrer	HJ?Gd
b2:in	G<YOK
b2:information	FJ?Me
b2:inspection	DJL?^
b2:insurance	:H@Fh
b2:interest	2F:Iw
b2:into	7K;Fr
b2:invoice	X>37S
b2:is	MNXW@
b2:isn't	bJP4D
b2:issu	KN/Ks
b2:issue	7I+Fw
b2:ist	KG]Y;
b2:it	YKS>L
b2:it's	MCj28
b2:its	J=SHS
b2:jour	TJ=Da
b2:k	GNFJc
b2:keep	]L<<Y
b2:kindly	HKGb7
b2:know	BL[X<
b2:kündigung	7KXCU
b2:la	a??-N
b2:land	<MEHf
b2:landlord	^J:<L
b2:last	F7_&R
b2:late	=C@Fh
b2:lease	TA=<a
b2:leav	JA^a@
b2:leave	S<M4Z
b2:left	6G2Fs
b2:lesson	QH?>V
b2:licens	9KaPF
b2:lift	aKRBB
b2:like	iIE?9
b2:link	_KKX3
b2:list	BL7^]
b2:llu	aD=CB
b2:loan	7HXGU
b2:loopt	?CTAT
b2:lot	CMAMe
b2:ltd	FGOOa
b2:läuft	JIaI@
b2:machine	AFJ<_
b2:made	>LCBf
b2:mail	:Jeb,
b2:make	YLB4b
b2:me	pJ7O&
b2:medical	DM;XY
b2:member	CLFKa
b2:membership	;H^CJ
b2:menu	CL=Eg
b2:meter	HJ:>k
b2:mile	=JaFE
b2:minimum	fJeK,
b2:miss	0G=[c
b2:mon	EK>]Q
b2:money	qK?46
b2:monthly	f<=9@
b2:mot	@Ia8R
b2:move	>JD1h
b2:moved	7KTZK
b2:mr	S?-WT
b2:mrs	6G<Wa
b2:my	aH9QQ
b2:n	>I?Fh
b2:name	YJXa7
b2:need	LK6WT
b2:net	cLI?A
b2:neuer	FKIIa
b2:new	"bZ*L
b2:next	XL[X/
b2:nicht	>L_<P
b2:night	>L[^=
b2:no	G@OKY
b2:noch	>Ld8D
b2:nominat	;JJKf
b2:normally	BMCAa
b2:not	=:UE]
b2:notice	2GY7g
b2:now	aERQ;
b2:number	aKB1P
b2:of	9IKFc
b2:offer	@H3?o
b2:office	BH9^W
b2:old	QGJ;Z
b2:on	SH4UX
b2:one	b@OEB
b2:online	YNAW>
b2:only	3HVXM
b2:op	<HCBh
b2:open	:ELHa
b2:openstaande	SIF@V
b2:ord	HMJKa
b2:order	.aHMO
b2:original	@KAAf
b2:other	:KECf
b2:out	^>V/G
b2:owe	_K>BI
b2:own	?J?ZR
b2:package	VE^H;
b2:paga	fJA=:
b2:page	1IBQm
b2:paid	a@N2G
b2:par	OC<AZ
b2:parent	AGX=[
b2:park	5GDPe
b2:part	OI;J^
b2:pass	CHjH4
b2:passport	>GaSJ
b2:past	^J;ET
b2:pay	a;81S
b2:payable	@LKLa
b2:payer	SF5<V
b2:payment	I[28[
b2:payroll	CCCYa
b2:pension	RE8C^
b2:per	[JXH@
b2:period	HET?V
b2:periodo	DNALf
b2:photo	<I@6i
b2:piano	ZF:=Q
b2:pick	:F:_X
b2:plac	BK@XR
b2:place	9J]FJ
b2:plan	4>GPa
b2:please	XEQ(a
b2:pls	aMJEB
b2:plus	S?QOK
b2:pm	?MEaO
b2:point	HJBHa
b2:policy	8BR8X
b2:poll	BLB=g
b2:post	XJ>;R
b2:premium	XK_J<
b2:prend	>D[@L
b2:present	FKhI8
b2:previou	GNBMc
b2:pric	EI3Ck
b2:price	A=LC]
b2:print	>JAXW
b2:protect	?NgH<
b2:protection	XM^J8
b2:próxima	<EY=S
b2:put	aNIJB
b2:quarter	=NGOe
b2:quote	DK6Gh
b2:r	R7/7a
b2:rabi	>EN]G
b2:ran	CK9Ig
b2:rata	bLFG@
b2:reach	SD?Da
b2:read	HMDEc
b2:real	fHHH:
b2:receipt	:LEQ_
b2:receiv	1IJHp
b2:rechnungsbetrag	FFE@a
b2:record	=L<Fn
b2:register	_BYD>
b2:registration	_IbG4
b2:reiseversicherung	?DW@O
b2:relevé	?GHCb
b2:remain	FDl>9
b2:ren	DKeI?
b2:renew	?JZAP
b2:renewal	=HP:d
b2:rent	^C9RJ
b2:rental	WJaC>
b2:reply	BOGc@
b2:report	CL=TU
b2:request	9MAf>
b2:return	8HUWL
b2:ring	XL=j2
b2:road	QJQ8R
b2:roof	AMS=]
b2:room	PF??a
b2:rota	8H?7k
b2:round	GK@UW
b2:rs	dJA<A
b2:run	+@aUM
b2:runs	T:^7A
b2:régler	aD:<G
b2:s	1Ay7-
b2:salary	@MLIb
b2:sale	CJ3Co
b2:saw	DL=He
b2:say	4J;fT
b2:says	UCF=S
b2:school	aE58S
b2:se	0<S5]
b2:season	5GL:f
b2:second	EB=1g
b2:see	WI8@S
b2:send	[E/CV
b2:sent	CK<XX
b2:sera	6]75Y
b2:seront	;KEAg
b2:service	CBW+Z
b2:set	J=DIa
b2:settle	iL=@8
b2:settlement	jMKI6
b2:shar	9L>aP
b2:shed	:M=Yc
b2:should	SD43a
b2:show	AMAFg
b2:shut	4Ka@F
b2:sign	,G0Hr
b2:sind	^M?AP
b2:so	ZJ=9Q
b2:solde	@JEHb
b2:sort	iNHB9
b2:spend	5E[NR
b2:st	aDW^5
b2:stand	HKX<T
b2:start	I=a[=
b2:state	GHGKa
b2:statement	5ICFs
b2:stay	:GB=f
b2:still	lD5=<
b2:stop	AIaCB
b2:storage	IK<Je
b2:store	YKbC9
b2:street	6G9aU
b2:student	9J<Fj
b2:su	UW8CL
b2:subscription	AJeI;
b2:such	WK=FT
b2:summer	DL7f@
b2:switch	=HTJT
b2:table	BLIFb
b2:tagen	WJ>EP
b2:take	g;':T
b2:taken	K]5CR
b2:tax	MAW8M
b2:te	]E@;J
b2:tell	.HTl(
b2:tenancy	IM<Lf
b2:tenant	@LU?W
b2:term	9CIX[
b2:terrace	ALKaC
b2:test	4Da>U
b2:text	ENB<g
b2:than	WL:[;
b2:that	LDTd:
b2:their	JI7WY
b2:them	RKS:O
b2:they	;Ja>I
b2:this	X7?NR
b2:through	]L?JH
b2:thursday	5KB=m
b2:ticket	BO@Kd
b2:till	UBU;K
b2:time	aHDDH
b2:to	L@>RZ
b2:top	8[ZAI
b2:total	1F=As
b2:transaction	?L>Cc
b2:travel	?L=He
b2:trial	<GHJ^
b2:trip	BK/Er
b2:truste	=OJDj
b2:turn	;L8:k
b2:two	5GaKN
b2:u	W>NVD
b2:under	9IUAV
b2:unit	<H9YY
b2:uns	=Ji=8
b2:until	0FW;S
b2:up	R@O*V
b2:use	0Fr2>
b2:used	?LPLX
b2:uw	9A.Yg
b2:valid	8C]WC
b2:validity	<Ci8;
b2:valuation	;G:YS
b2:van	7IhDB
b2:virement	AHGJa
b2:votre	FW25[
b2:voucher	LNcM>
b2:vous	ZD9Z7
b2:válida	>IFCa
b2:want	VH?OM
b2:was	CD7Fn
b2:we'll	a:L3N
b2:week	]=XV<
b2:went	?E=Hk
b2:were	NE::a
b2:when	YMI?S
b2:which	]E)^E
b2:who	9H:Qb
b2:will	>QP[L
b2:wind	;FZAN
b2:window	YK>FS
b2:wir	?ZAGS
b2:wird	/B:Bu
b2:with	?;SDa
b2:without	_G=UM
b2:won't	>MKJa
b2:work	>IRD[
b2:would	VIA;Y
b2:written	>OaHL
b2:year	AC[=N
b2:yearly	>J@Hh
b2:you	Q=EPS
b2:you're	5G8Vi
b2:you've	@LZZC
b2:your	VI;?]
b2:zahlung	8LCHg
b2:ziehen	a8IIF
b2:zone	AMDKf
b2:£	X>21Y
b2:ª	;LEJg
b2:à	B<OWK
b2:été	=<8?o
b2:€	P7'/c
b:!	R_H<I
b:#	bEOCM
b:$	hX-5I
b:%	W@P2S
b:?	7K:]]
b:aa	<DQ?_
b:aais	GJ?Af
b:ab	L;=6g
b:abara	ENGJa
b:abbonamento	>GW:Q
b:abbuchung	l<?D5
b:abc	=EaEK
b:able	MKa7K
b:ablesung	EGBGa
b:aboard	FM@d@
b:abonar	bJ;=C
b:abonnement	IUS=O
b:about	/?9ba
b:above	WE^3B
b:abrechnungszeitraum	BI9Bm
b:abroad	UC>YS
b:abschlag	UGF@T
b:accept	S;Xa7
b:acces	5Do64
b:accident	:AAAg
b:accommodation	>AXIZ
b:accord	EJRb@
b:account	fM8AM
b:accreditation	@LFH]
b:acct	>^BJP
b:ach	9KJNh
b:acquitter	hMBI6
b:acros	eKCJ;
b:actie	=C*;s
b:action	6a:DU
b:active	;Fa;G
b:activity	;H7Do
b:actual	GJGIf
b:add	WH4RO
b:added	4<49x
b:additional	]I>FL
b:addres	8BJMa
b:adeyemi	UG=HS
b:admission	QE:9d
b:admit	1@c6I
b:admitt	GC;?j
b:adopt	DMHHa
b:adult	GJa=Q
b:advance	^<2<M
b:ae	HMIHa
b:af	BFaEB
b:after	T>a2G
b:again	MI"T]
b:against	WH]=A
b:age	?I=@g
b:agent	ED=Qa
b:agm	I?4/f
b:ago	YOcE:
b:agre	STT.M
b:agree	KOG_?
b:agreement	4Fv:G
b:ahead	e@/FI
b:aid	)AabK
b:airline	?KA=e
b:airport	?L9Ah
b:al	_;CWF
b:alarm	9J?Yb
b:all	VTI:N
b:alla	7?b8C
b:alle	;H[>N
b:allen	=_DFI
b:allotment	QH]?F
b:allow	OAY3I
b:allowance	8JAJj
b:along	QEC6[
b:already	:I9Ko
b:als	_DN@F
b:also	L?NbB
b:alter	GIJIa
b:ambulance	PH?D]
b:amende	jKEG7
b:amount	jE2-J
b:ams	HNCFe
b:amy	;K<Cj
b:an	?9KaR
b:and	PDVc>
b:angebot	@H6Bf
b:angegeben	BEHGc
b:anna	ELEJb
b:anneli	8D<Ap
b:announc	CK8Kj
b:annual	T:Ia<
b:annuity	>LSE]
b:anos	<BgC<
b:another	X>aO7
b:answer	3D2=r
b:ante	Q7HaB
b:antiviru	=Ha?I
b:anträge	>LAaA
b:any	H<0fT
b:anyone	II:dG
b:anyth	bDIX6
b:app	SM;aG
b:appeal	87-pD
b:appear	JK5WV
b:appli	M@QHT
b:applicable	KN;Lg
b:applicant	5K=Ak
b:applicant's	?MHMc
b:application	ID&Ki
b:apply	EF.Sc
b:appointment	,>HYZ
b:appreciate	aMD:X
b:approv	F>E;b
b:approval	>Je:D
b:apr	YD<AP
b:aprè	>JfC:
b:apt	@OAKi
b:arbeiten	CFCFa
b:are	a=OMC
b:around	7=B(t
b:arrangement	eIV?=
b:arrear	C43/k
b:arriv	IA)3q
b:arrival	<D/ZZ
b:arrive	I9M8a
b:as	MGc:H
b:ash	?K>7l
b:aside	XLL5N
b:ask	^?=k-
b:asked	R@A)]
b:asking	EJ9;c
b:asks	XJV?D
b:assembly	AG>Lb
b:assess	5K=Gr
b:assessment	KD'[X
b:assistant	LO?Nb
b:assurance	<Hc>A
b:at	a>CVL
b:attend	3H*aY
b:attestation	DJFHa
b:attorney	JNfN:
b:au	T8MAP
b:auction	4K>@o
b:audition	AK@Bc
b:auditor's	LL=Ma
b:auf	.?YOP
b:aunt	^N<IO
b:ausgeführt	?E?Ed
b:ausgleich	gKD;C
b:australia	?NQE]
b:auszahlung	)>39z
b:author	ILE;e
b:authoris	>LeHC
b:authority	YLaO9
b:auto	L^g74
b:automatic	0j2AH
b:automatically	QQ0Ga
b:autopay	,nJD>
b:autumn	@CT@U
b:available	K?L9a
b:avant	N4KaH
b:avez	TD2VL
b:avis	CGA>d
b:avise	=LCe;
b:avoid	ZJ87U
b:avon	DJA?d
b:award	H:F,b
b:away	J3P@W
b:b	G3ZOM
b:baby	>?,In
b:bachelor	IPFMa
b:back	3;BjV
b:badge	2Cg=I
b:bag	>LU[L
b:bags	EN?Hc
b:bail	8Ca;J
b:bakery's	:JDGg
b:balance	bKR,E
b:ballot	,I2iM
b:banco	fMEJ:
b:bank	QZ'OS
b:bank's	<G_EH
b:bar	aE99K
b:barcode	6M<Dn
b:based	LN@La
b:bath	EMaDE
b:bay	=FF_T
b:beach	?NXFT
b:bean	:H8]T
b:bear	^H=IG
b:because	XF^>C
b:become	?I^YH
b:bedrag	a95-N
b:bedroom	@NCLc
b:been	VC<UT
b:bees	MKCh8
b:before	Z=NXA
b:befristet	<ET6U
b:began	3A+;{
b:begin	:?>/s
b:beginn	GcF:N
b:beginner	@E?9i
b:begleichen	eJC?>
b:behandlung	@L@Kj
b:bei	QaB0N
b:beim	TBG@U
b:being	U;Q+S
b:beitrag	AT<G_
b:beitragsrechnung	FLDFa
b:bell	aK@8L
b:below	KG:[P
b:bench	UG=AW
b:benefit	G<_5O
b:bereit	BHEHa
b:berth	jEIB:
b:bescheid	VE3RP
b:beschreibung	:B?=e
b:best	=G>=g
b:beste	=KXIU
b:bestätigen	8ENXU
b:betaal	cFAB?
b:betaald	?HCJc
b:betaaldatum	V:;AP
b:betaalt	dC75D
b:betal	=H?Cf
b:betalen	XA=;P
b:betrag	Za/0I
b:between	BI5Kp
b:beyond	2Ja9M
b:bezahlt	7GFLi
b:bezwaar	CJ<c@
b:bicycle	6HI[X
b:bien	WH9>Y
b:bike	;=[_D
b:bill	e@-6^
b:bin	;C[6[
b:binnen	fJ<8@
b:bins	7J=Hn
b:bird	4F7@q
b:birth	AI;Cq
b:birthday	EF67l
b:bis	K1a]=
b:biscuit's	AFHCa
b:bit	_:bB7
b:bitte	e="s"
b:bitten	YC7].
b:bizdate	GIFIa
b:black	HNIIa
b:block	)B[WQ
b:blood	6?0aV
b:board	==)cW
b:boiler	>9K:b
b:bond	L:P@X
b:bonu	;DNYR
b:book	R=@D^
b:booking	<M;UW
b:bookkeeper	fIFM<
b:booster	9F:gB
b:borehole	UL^@C
b:born	7C3<{
b:borrow	]JTN?
b:both	nD7I=
b:bottl	@M@Ra
b:bought	L=?2d
b:bowl	NH=B[
b:box	9.WI]
b:boxe	6E9^R
b:branch	AA.Zd
b:brandt	WJ@EV
b:break	GBMn/
b:breakdown	FLaJC
b:breakfast	TH8SO
b:bremen	BHAEa
b:bridge	9DF?c
b:bring	m:"BJ
b:broadband	FXG7[
b:brought	PG9ZR
b:buchen	r<EL.
b:budget	>L@Hf
b:build	T>V3M
b:builder	MK.>i
b:built	BK9Ei
b:burial	CMcL>
b:burn	HLGIb
b:burst	BNDFe
b:bus	M5H;[
b:busines	aBI?N
b:but	aCJIH
b:buy	2D+Cr
b:buyer	WC3aM
b:by	a:Be>
b:ca	aKTH>
b:cad	DLKNb
b:caduca	.?a=K
b:café	SGB@V
b:cake	JF48e
b:calendar	hH8=@
b:california	CLA@h
b:call	V9UMH
b:calle	6Ia?N
b:came	IE08n
b:camp	/@6gC
b:can	U87WV
b:can't	.;jVC
b:canada	KCZ5P
b:canal	@KMaA
b:cancel	+EJk:
b:cancellation	DH;Bg
b:cannot	SKa;>
b:cantine	LI=A[
b:car	:9_IO
b:card	GTa=N
b:cargará	XW=DE
b:cargo	Jb>8F
b:carnet	>LcY7
b:carol	CLHCb
b:carpet	?L>T[
b:carri	?=CUa
b:carry	QHa:@
b:cars	;J5dI
b:carte	-?aJP
b:case	LB;I_
b:cash	l=6"G
b:cashback	9K=Mj
b:cashier	YG68Z
b:castle	AJ[>N
b:catch	CNFMb
b:ce	@YY[7
b:ceas	:Dr>+
b:cease	.=u71
b:cell	GKDHa
b:cemetery	EHC>b
b:cent	=MIEg
b:centrale	>Ka5H
b:centre	GI4Za
b:ceo	GLGHa
b:ceremony	;F:]P
b:certifi	WObJ9
b:certificate	"<sJ=
b:certify	8IN@c
b:cessera	?Ik@5
b:cette	aCQ6B
b:chair	LH8XN
b:chance	fMHA<
b:chang	:>=eY
b:change	"@HuB
b:channel	ZF8GU
b:charg	Mm"4R
b:charge	gd5D7
b:charity	=G;Fk
b:check	@IR9a
b:chemistry	GNFDc
b:chequ	S]@@F
b:cheque	aR+FK
b:ches	;FHAa
b:chez	AH4@m
b:child	_B8?P
b:childcare	EMdF@
b:chimney	8KKBg
b:chk	GJECa
b:choic	;F:j;
b:choir	PA[8M
b:choose	*DMo9
b:chosen	aI9KQ
b:christma	Ra*/T
b:church	XK<AN
b:cinco	:Gc=B
b:cineplay	>ASKa
b:cita	=K4En
b:citizen	VJ?^B
b:city	IF8Bd
b:civil	DOIKa
b:claim	.N"ca
b:claimant	HIF>^
b:clas	B7UFU
b:class	[F4<Y
b:clean	JCK;]
b:clear	s;:;<
b:clearance	5CD=d
b:clerk	WI>/a
b:client	[A46P
b:clinic	-AAaV
b:clock	DG:]Q
b:clos	Q7KBZ
b:close	M8Ye8
b:cloth	DOKIa
b:cloud	=Ce=B
b:club	A7YHW
b:club's	?K[GM
b:clubhouse	UK>CW
b:co	O>MWL
b:coach	ZD.1X
b:code	6@PNa
b:colin	GH<9f
b:collect	Rh"Z>
b:collection	]a62F
b:college	VF[>A
b:columbu	CECDa
b:com	LBU9R
b:come	RNX7I
b:coming	C?<0k
b:commenc	*?>=p
b:commence	8H@>l
b:commencement	<F5Co
b:comment	3F+vA
b:commission	=CD@c
b:commissioner	KF>aF
b:committee	RE:VO
b:community	@ND_G
b:company	GD25n
b:compensation	:NDIg
b:competition	ALDIa
b:complaint	EF;=h
b:complet	2CW9d
b:complete	PH9aD
b:completion	XC5<X
b:compte	NX3RL
b:compteur	AHACc
b:comunidad	XLA@O
b:con	UBR0P
b:concert	9>1#z
b:conclud	5Bp<5
b:conferr	>C;:g
b:confidential	=@9<j
b:confidentiality	ILELa
b:confirm	AC"g]
b:connection	=KICf
b:consent	@JXYH
b:consular	aILX5
b:consultation	JG4<g
b:consumer	<N@_U
b:contact	ELW_?
b:content	3ERA^
b:continu	<KQ?Z
b:continue	UKg@:
b:contract	*=k8I
b:contractor	6J33q
b:contractor's	@MVDO
b:contrat	MCN;X
b:contrato	5Gw>)
b:contravention	FNKKa
b:contribution	dC*2S
b:control	<LUIS
b:contrôle	;DX:U
b:convict	GMCFd
b:cook	BG>^K
b:copi	NH<g=
b:copper	]IWa5
b:copy	5AKYV
b:corn	BMHGc
b:corner	TDK;U
b:corolla	@GTGV
b:correction	,I=n<
b:cost	WQ)QQ
b:cotisation	IH@G_
b:cough	eNWJ8
b:could	lA#FG
b:council	0=O+n
b:count	_>-IT
b:counter	e:=[8
b:country	BNaDD
b:county	WGA<a
b:coupon	PB":t
b:coupée	ILCGc
b:courier	6J;=m
b:cours	=LMDa
b:course	/B<Ve
b:court	J9LQR
b:cover	5:o-G
b:coverage	:<eKA
b:cr	>JNNd
b:crack	QLcD<
b:craft	aMSFA
b:crat	>M<_J
b:creat	CBCBa
b:credit	,.J>v
b:cross	>KFGh
b:crouch	GIAFa
b:crown	6H[a=
b:cs	BLDIk
b:cuenta	Z_;4>
b:cuota	gH48C
b:current	>?e;J
b:customer	K>a@J
b:cut	f:"LO
b:cutt	8OOMi
b:cycle	<D7Gk
b:d	F<^7J
b:d'expiration	<EWAO
b:d'ici	cJ;[5
b:da	g7D/B
b:dacosta	GN9aM
b:dagteken	=E;Al
b:daily	BI;:i
b:dal	8AT?V
b:damag	aNIHA
b:damage	:FE]W
b:dan	6ESc3
b:dance	@BAB_
b:dann	>J@_I
b:das	BOM4^
b:dass	MH=^H
b:dat	ZFRQ>
b:data	8AP8[
b:date	S@I?a
b:dated	GC8;o
b:datum	:D5>w
b:daughter	QC6>b
b:day	N:LYM
b:days	fPR7=
b:dc	aMMH@
b:dd	Y;8@[
b:de	W<XJF
b:dead	7Kd:E
b:deadline	^1)_>
b:deal	1;Z3X
b:dear	:?YEZ
b:debe	pI<43
b:debit	[{&>%
b:debt	hJ7=B
b:dec	AK@Bj
b:deceas	7I?Dh
b:december	QK;IY
b:decide	CK79f
b:decision	*B6Ll
b:declan	WLK;X
b:declaration	9HNaJ
b:deduct	Xe:E9
b:deduction	^</4O
b:deed	1E@Gi
b:defence	:I5S_
b:defendant	5H>8n
b:degree	<E5[_
b:dein	@M?Dd
b:del	J+MUP
b:delinquent	g?2@A
b:deliver	,=-Xa
b:deliveri	>LBFd
b:delivery	1;G)u
b:dem	P>J9X
b:demand	]D:>L
b:demande	<J52p
b:den	RXMK@
b:denpasar	HMF8f
b:dental	HF<An
b:dep	CCHKb
b:depart	@M>Cm
b:department	9C2Se
b:departure	:G:>o
b:deposit	d;:8Q
b:depot	BM>U[
b:des	C9UPQ
b:description	9EEKk
b:desk	aGTBA
b:detail	E=JaN
b:deux	YKbA8
b:development	>JZEU
b:devez	mM?E2
b:devic	@FNCY
b:device	<>_OJ
b:devolución	.C4aW
b:di	X@_3A
b:diary	AN8[]
b:did	+K5Aw
b:didn't	;L:Ai
b:die	KEM?Z
b:died	EMGHd
b:dienstag	^G@S>
b:dient	dJB<C
b:dies	IBkJ5
b:diesem	:ZJLZ
b:diesmal	:_CIH
b:difference	K]A>M
b:digital	DL>Ch
b:dinner	=@;X^
b:direct	"a*Gf
b:directly	DNFJc
b:disappear	2=dY>
b:disc	FLeF=
b:discharg	^E29]
b:discharge	ZD1JU
b:disclosure	FLFJa
b:disconnect	?HUKQ
b:disconnection	dNFI;
b:discount	]?B3T
b:dishwasher	=JAAf
b:disposez	X>@[>
b:disregard	-MH@u
b:district	7J<1p
b:dit	TB?9X
b:dividend	&H??z
b:diwali	<K>dE
b:dnia	6>a:O
b:do	b3WX-
b:dob	9?-:z
b:doc	;MHMi
b:document	7C=^W
b:does	bHG@J
b:doesn't	eM?b0
b:dollar	aD)*X
b:domain	=IY>O
b:don't	"E^Gj
b:donation	>DA6l
b:done	I6HJ[
b:door	?>I+g
b:dos	jNE@6
b:dose	(93aW
b:double	-?+a]
b:down	Q=HBX
b:download	>M_^2
b:dr	<?4+u
b:draft	X@1PP
b:draw	M?HOV
b:drawn	f><F@
b:drink	:LQ?^
b:driv	2GTaI
b:drive	8A^JL
b:driver	CI:[]
b:drop	W5?aB
b:dt	]A@;J
b:dtap	CLHJa
b:du	3DLRb
b:due	b89h7
b:dues	Ta41M
b:duty	]EA;M
b:dy	JMCLb
b:décembre	>K@aM
b:déposer	WL>YF
b:día	@<a?N
b:dû	aLHMA
b:e	SPZK>
b:each	Ta)XF
b:earlier	=JWVQ
b:earliest	4H5Y[
b:early	"B6Dz
b:earn	4HB=j
b:east	VKG@S
b:easter	)HRaY
b:eat	?J<9k
b:ee	@FB@i
b:eee	HMHHa
b:eerste	?KHJb
b:effect	=>a-P
b:effective	IB<?h
b:effectué	<I<Aj
b:eft	JEA9_
b:eight	PG8<b
b:ein	WWXW/
b:einddatum	@Bn?/
b:eine	WD[:C
b:einen	MOANa
b:einer	aJW<7
b:einlösbar	;F^=M
b:einspruch	EKBd8
b:el	S4N?S
b:election	3HN9b
b:electric	UIJ?W
b:electrical	CLW>U
b:electricity	.>^PN
b:eleven	?KOGW
b:elle	7WN>V
b:elternabend	>F?YS
b:em	;EXBT
b:email	7HS_K
b:embassy	TJC8Z
b:emergency	?KPF]
b:emisión	>GA@f
b:empiezan	FKBAa
b:employee	EMIMa
b:employer	"E2<{
b:employment	<EPBa
b:empti	YI?HK
b:en	FPDdD
b:enclos	AJ0_Q
b:end	J8h4B
b:ende	O?];C
b:ended	;AK5g
b:endet	E2dN@
b:ending	HHg8E
b:ends	.5n2F
b:energy	^?@5M
b:engag	?LXFN
b:engineer	0D=Uc
b:enjoy	-Fa5_
b:enrol	KK<RV
b:enter	5HLVZ
b:entitl	5KTDa
b:entre	8H<T[
b:entri	oKL63
b:entro	f?M^%
b:entry	V@_K@
b:envelop	ML>;a
b:envelope	qJ=?3
b:erfolgt	;KDFe
b:erhalten	4?<=m
b:erlischt	BFhE7
b:error	ZNGZ9
b:es	I=_JG
b:essensgeld	BaHED
b:est	P:LHV
b:establish	BK<Ke
b:estate	IH<>]
b:estimat	7B@[Z
b:estimate	8I4=o
b:et	0<9kN
b:eur	k?.)D
b:euro	N[)0X
b:eve	WMD@P
b:even	W=JDQ
b:evening	>NHaE
b:event	?IQ_E
b:ever	?KZGN
b:every	W<=LT
b:everybody	ZI>=S
b:everyone	MG79b
b:everyth	YI68a
b:ex	6F:>n
b:exam	B@-eK
b:examination	IE)fL
b:example	3Ao;7
b:exces	aH7DM
b:exchang	=F8Bj
b:exchange	:H0=p
b:exclusive	?NO>[
b:execut	BIBAb
b:executor	PL?BX
b:exemption	;GfL>
b:exercis	:I8Ck
b:exhibit	=F8?l
b:exhibition	;G.=t
b:exigible	j@9E;
b:exit	5FAY_
b:exp	)/l-B
b:expect	Q61"f
b:expens	;JLLf
b:expir	54r*C
b:expiration	/;y2-
b:expire	7/lT5
b:expiry	"6~/'
b:export	CLCLa
b:extend	RD[7F
b:extension	[N@KU
b:extinguisher	FNfI;
b:extra	;APX^
b:extraction	FLEKa
b:eye	=I1eV
b:f	T>W4K
b:faciliti	ALI;b
b:factory	7Kd@C
b:factura	5K=bJ
b:facturación	@LCGd
b:facture	IA*8i
b:factuur	DKCKd
b:factuurdatum	=C?Cb
b:fahrzeug	?HU8Z
b:fail	2I:Ct
b:fair	KF4WY
b:faire	cIY;7
b:fait	<D68l
b:faktura	>H=Bk
b:fall	e9T,@
b:family	NAR3X
b:fancy	^N:TO
b:far	7Ja?P
b:fare	EGZ5V
b:fargo	ACGJb
b:farmer	RE<AT
b:faro	JN?De
b:fast	9I9[_
b:father	BLIMb
b:favour	XLW9O
b:favourite	>GIA]
b:fax	;KICg
b:february	cGU9<
b:fecha	WH1SQ
b:fed	DLJLa
b:fee	oI&+I
b:feed	cL?HB
b:fees	{=D'0
b:fell	<DL9g
b:fence	7F:;k
b:fernfest	=>;g:
b:ferry	TK7:a
b:festival	NK;Fc
b:fetch	=EWaF
b:few	@KOEZ
b:fibre	ZA9BW
b:field	8L]<O
b:fifty	HNcM>
b:figur	?HHVY
b:figure	W^<DE
b:file	5RFgS
b:filed	6HLaM
b:filing	HE4j7
b:fill	MC3bG
b:film	7J?>k
b:fin	E4SXJ
b:final	dLIAA
b:finance	ND=Da
b:financial	>JNN]
b:finanzreport	DJCLc
b:find	FHV9[
b:findet	BGFBa
b:fine	i>%(E
b:fingerprint	5M=eL
b:finish	36n"N
b:fire	;Fd8I
b:firm	NEC=Z
b:first	_S09T
b:fiscal	CL@Id
b:fish	RIfL:
b:fit	THZ;E
b:fitnes	?JDCa
b:fitt	L;+/j
b:fitter	OJ8Bb
b:fix	aGh6*
b:fixed	D?l1A
b:flat	8?WRT
b:flight	4G04~
b:floor	9F2Ip
b:flower	AM;bV
b:flu	;L6cS
b:fly	4CW]P
b:flyer	@K>Cf
b:flying	YG9<T
b:follow	U@%MY
b:food	5GEMh
b:force	/C_.O
b:forderung	=KLNc
b:forget	1JS6m
b:form	7A.rJ
b:fortnight	Xa3JA
b:forward	FF9aK
b:found	_B5;P
b:four	M<QAU
b:fr	>I?cB
b:frai	CE:[V
b:fram	7C]>K
b:frame	FKhI9
b:free	2>QIa
b:freeze	NK>Mb
b:freiburg	DIBFc
b:fresh	?F[@V
b:fri	Y9(b<
b:friday	K9NVP
b:friend	9Gg5H
b:frist	f=R:8
b:from	VH=<a
b:front	bID:T
b:fuel	LGK9X
b:full	e.X8C
b:fully	7L]EQ
b:function	DMVa?
b:fund	Y6V%N
b:funeral	BA;9g
b:further	VH8SU
b:fällig	X,Eb5
b:fälligkeit	W@>BS
b:fälligkeiten	dDHI?
b:g	H@X8U
b:gala	LKA@a
b:galette	ENJGa
b:game	5IABm
b:gaps	>NCFd
b:garage	KCM5[
b:garanti	>E[GN
b:garantie	.=~-%
b:garantía	5Lq:.
b:garden	2:E,j
b:gas	<ELKa
b:gate	NB^)N
b:gave	9B[2[
b:gaz	CNHMb
b:gb	@Dk;7
b:gbp	>MCEd
b:geb	GKAGf
b:geben	ALYW@
b:geboren	?B8@n
b:gebucht	EOLMa
b:gebühr	<MIIf
b:geld	g>2?A
b:geldig	9=X:R
b:generat	@JA=i
b:get	Z>CMN
b:gets	u4L13
b:gett	9AD[R
b:gibt	<K8Sb
b:gift	;Z%*k
b:gilt	PBZ3M
b:girl	CI?<f
b:give	a<UM@
b:given	X=K"[
b:giving	;IW;W
b:glas	EJ_?D
b:go	XQJ=O
b:goes	M3H"e
b:going	L;R:W
b:gold	=JMAZ
b:gone	&Ba5W
b:good	E<c@H
b:goodbye	1FaAR
b:got	F7NRW
b:gp	HMBCb
b:graag	eD6Z3
b:grace	uC<7'
b:grand	GOIDa
b:grant	37b,Z
b:gras	KL=Aa
b:grateful	kLG?9
b:gravel	RH>BU
b:great	?LADe
b:green	6I_WF
b:gros	AKDGc
b:ground	X^4;J
b:group	9IK>a
b:grove	KOFJa
b:gst	9I@;t
b:guarante	'?t04
b:guarantee	.?z9/
b:guest	9HC=j
b:guilt	aNHGB
b:guitar	NN?Ia
b:guthaben	2D@Hn
b:gutschrift	8E>>l
b:gym	7^aD>
b:générale	AH=:g
b:gültig	2@[.W
b:haben	EEW9Z
b:had	%X'Ky
b:half	v;)D?
b:hall	E;JL[
b:hamburg	EL@Cc
b:hammer	;JFLg
b:hamper	1a>B_
b:hand	P9BOV
b:happen	i]<@3
b:harbour	V6P8S
b:hard	<M>Ch
b:harold	AJEGa
b:harvest	5>=8o
b:hasn't	kL91L
b:hasta	R6SQF
b:hauptuntersuchung	5Fj,C
b:have	Q=Q]C
b:haven't	KBdF>
b:having	SJAaB
b:he	WC+HT
b:he'll	DH]3T
b:he's	gJ>V:
b:head	NGA7a
b:health	*ZEgL
b:hear	C>6dV
b:heard	8JY@S
b:heat	UBI6S
b:heater	=^CFV
b:hector	=LHLf
b:hedge	7C3Rg
b:heeft	BCL<a
b:held	U?#Fa
b:hello	-HaAV
b:help	dDE8H
b:her	O:0Dj
b:hereby	IK^@H
b:hereof	VM;GY
b:heritage	9GZ;[
b:het	U3<MU
b:hexavalent	?GE=g
b:hi	N6QQN
b:hiermit	TH6ZL
b:high	MJE@]
b:him	CA9U[
b:hire	a5X-F
b:his	I?IUS
b:history	6A>@p
b:hiya	4DM<b
b:hm	]K>CL
b:hold	K:bU<
b:holder's	EFeB;
b:holiday	aL'+Z
b:holli	ENAMc
b:home	<@?Kl
b:honour	QF^7C
b:hope	RL95]
b:hospice	HC=^M
b:hospital	aD_0?
b:host	MIA;a
b:hot	>BV?R
b:hotel	a9+QO
b:hour	4E7Or
b:house	U?^<E
b:how	>LPZN
b:hrs	9FWaA
b:hurry	UC=;^
b:hut	TLZ:K
b:huurcontract	AHeB>
b:hygiene	EMaDE
b:hygienist	@H=[O
b:höhe	UG@?T
b:i	OS:4a
b:i'd	xI6K'
b:i'll	NA.1a
b:i'm	'F33~
b:i've	UJ4=]
b:ich	gD2JC
b:id	6HFaR
b:ie	?B;=j
b:if	R@GdB
b:ignore	"G78~
b:ihn	WXa99
b:ihnen	=:08q
b:ihr	"4qDA
b:ihre	R&eK@
b:ii	GK<Cd
b:il	E/SET
b:ill	7MIXa
b:im	XI?BT
b:immer	VW>BH
b:important	LOcF?
b:importe	O^<4S
b:impos	>H@Bg
b:in	U=FZP
b:inc	CHCCc
b:inception	VD8@a
b:includ	O8MPR
b:increase	5H=Io
b:indemnity	LLbK<
b:inform	8MKXa
b:informamo	ALaHD
b:information	RYX@>
b:ingresaremo	3MICl
b:ins	FLFOa
b:inscription	@HIAa
b:inside	DLX@M
b:inspect	8C4@l
b:inspection	&6XMX
b:install	<E3Am
b:installment	S76HW
b:instalment	jI%1D
b:instead	;J,ab
b:insur	:@U4X
b:insurance	";s0J
b:insurer	3FP3i
b:intend	4NTGg
b:interest	T8G3Z
b:internet	>HAAj
b:interview	<G/_V
b:into	B;>Lk
b:introductory	3EjC<
b:inv	7HAFp
b:invit	>J9WW
b:invitation	CK5Ui
b:invoic	VK?@T
b:invoice	N<*3e
b:inès	EKEJa
b:ip	CMMOa
b:is	XKU9M
b:isn't	bBQD@
b:issu	#AC2}
b:issue	??S1a
b:ist	V4RUE
b:it	cBVK<
b:it'll	5aNQQ
b:it's	V=dX4
b:item	5@=jF
b:its	5MX8]
b:itself	S[>JM
b:jab	?I@aY
b:jahr	XXa>7
b:jahresbeitrag	Qj;=1
b:january	R=@NV
b:je	F9YVD
b:jo	DBJ:]
b:joan	QG@[J
b:job	8JVB[
b:john	FMFLc
b:join	<@),z
b:jonna	aK[E?
b:joseph	;L@T[
b:jour	ZC:9Z
b:journey	>I_WC
b:judg	CLDCf
b:judge	ZJ==P
b:judgment	<KFIh
b:jullie	>GSUM
b:junta	?IBEf
b:juror	?KB@e
b:jury	=EO9a
b:just	JM<aO
b:k	JA_7J
b:kan	;D7f?
b:kann	EKBc9
b:karim	XK<JZ
b:karte	CI7Fh
b:kassel	FGCEa
b:kaution	]G;>M
b:kayak	;IUEX
b:keep	h;WD;
b:keeper	VL>KY
b:kept	SG6SV
b:kerb	@Ja]8
b:kes	cD<EB
b:kettle	>K8aM
b:key	RDaI=
b:keys	>BkN=
b:kick	ZDA?U
b:kindly	i?KZ+
b:kitchen	=EH_Q
b:kl	UG9BW
b:klasse	?F4[V
b:km	AMHKa
b:knock	bH6DJ
b:know	-Dah9
b:known	?MaKK
b:kommt	;<8:k
b:komt	^H9W@
b:konto	d:5>C
b:kosten	cNGB?
b:kowalchuk	BGaED
b:krijgt	8F<Aj
b:ksh	_C53L
b:kundennummer	DH@Hc
b:kw	>JNLd
b:kwh	9FaHO
b:kx	@JKH]
b:können	7JeU3
b:kündigung	1Eh;F
b:l'échéance	[J@IN
b:la	P>T:U
b:laat	;JAe=
b:labour	4Bc3K
b:lady	YL:CP
b:lake	BN@Bc
b:lamb	ZJ8>V
b:lamp	<J9XX
b:land	QC*Ib
b:landlord	P<.0f
b:lane	JBA7f
b:lantern	BK?Bd
b:laps	19n.B
b:lapse	7Bg<?
b:laptop	dHQG=
b:larch	LNaMB
b:las	1G.Ya
b:last	IJbAJ
b:lastschrift	:aDEQ
b:late	[8?"V
b:later	_8MV9
b:latest	nA5N6
b:launch	<H7En
b:lawyer's	GK<?e
b:lbs	DJCDe
b:le	E=MCa
b:leaflet	HL8Ii
b:league	CLCDc
b:leak	9IUC_
b:learn	@N:aG
b:lease	<KfGB
b:leav	K2CK]
b:leave	BXSe=
b:leclerc	@K[GJ
b:lectur	>JIJ]
b:ledger	aJ@EG
b:leed	?L<Fl
b:left	E>a=L
b:leistungsdatum	>FBHf
b:lent	=M>Gh
b:leo	?LHGe
b:les	YB*EV
b:less	WK;VL
b:lesson	L9I_K
b:let	G>]f,
b:let's	lH@66
b:lets	=LkA7
b:lettre	<Mi:;
b:letzte	cD>CC
b:letzter	a<H;<
b:level	BHa?O
b:levy	h?2=D
b:lhr	DJ=m3
b:library	3@KWb
b:licence	.=v#>
b:licens	4I_NF
b:lieu	;F9SZ
b:life	OL][4
b:lift	TB33c
b:light	a@<JS
b:ligne	W<7UR
b:like	oBIZ'
b:likely	ALGLc
b:limit	L=I7a
b:limite	m@M?1
b:line	,<a6U
b:lis	DJ=m3
b:list	+=?^b
b:listen	BO<bA
b:litr	;NE4j
b:little	9EV3f
b:live	H@N9Z
b:llu	aD=CB
b:load	IAC3e
b:loan	dAARF
b:lock	"8Ze?
b:locker	1DaPQ
b:lodg	@6H]V
b:lodge	ZI1[L
b:log	?NBYU
b:logg	:I6Hk
b:longer	HDcK>
b:look	:82ab
b:loopt	7=Z2Q
b:lorry	KFS<X
b:los	AI;>i
b:loss	8IJCi
b:lost	RAO=P
b:lot	hF9=A
b:love	XJ?ZD
b:lovely	IOIf;
b:low	>LP@]
b:lower	@LdAA
b:loyalty	FD69k
b:loyer	[U;BH
b:ltd	DG;Fm
b:lucky	6J=Dl
b:lulea	HKCGa
b:lump	YJ;IP
b:luna	CNeK<
b:lunch	:FADh
b:läuft	3=i8>
b:límite	eBAB=
b:m	>5i(E
b:maak	aJ@V9
b:machine	;FHJ^
b:made	AA8Ph
b:mahnung	DK>Ie
b:mail	;:JVa
b:main	>N?Be
b:maintenance	Y=8BS
b:maison	<J?=g
b:make	h<=IE
b:maken	HH=[P
b:man	XG>;R
b:management	[E:UI
b:manager	>DVAW
b:mandate	5?>Vg
b:manufacturer's	HK>Jd
b:mar	S?9?X
b:mardi	HNGJa
b:margaret	VGa8A
b:marina	;JRBU
b:marine	BMCHe
b:mark	AGA=i
b:market	UHZ@E
b:marri	=C:8j
b:mars	YD:>Q
b:mart	BKA=h
b:match	?I86r
b:maternity	:JRJ^
b:math	:IP?a
b:matrícula	hF>0I
b:mattres	:I;<j
b:matur	LBZ;K
b:maturity	@9k5;
b:max	DKEId
b:may	B=OaK
b:mckinnon	CECDa
b:me	c>#MM
b:meal	]JLZ=
b:mean	aUaX&
b:med	@GTCS
b:medical	0CPoD
b:meet	I<)Ma
b:melden	AMBaG
b:member	^QN3G
b:membership	&>k2F
b:mend	?LT?X
b:menu	5@1Qm
b:merci	]E5f.
b:met	C;KSW
b:meter	5A>Ik
b:mi	L>51a
b:mick	IMI@^
b:mid	JNBHb
b:midnight	Q@^2F
b:miete	fW9D1
b:might	bK?;L
b:mile	7?aBK
b:milk	6JBFj
b:mill	SCF;Z
b:mine	@MEaD
b:mini	AHCMc
b:minimum	JDnC=
b:minorée	fMIH;
b:minut	5C9Za
b:minute	:K=S]
b:mir	aK>W7
b:mise	>H>>i
b:miss	n>1KA
b:mit	+X^W@
b:mm	GM@Hd
b:mo	?LAJj
b:mobile	J<S8[
b:module	<I>bC
b:moet	[F9[<
b:moira	@@L?[
b:mois	;J[a@
b:mon	N?+lB
b:monday	U>5SX
b:money	{:2"?
b:montant	;mDD<
b:month	T]YA<
b:month's	T;7=f
b:monthly	fNO1:
b:more	/CaK]
b:mortgage	P9M/V
b:most	BM>_M
b:mot	1?q*H
b:motion	@JB_J
b:motor	-GXES
b:motorway	8]OHN
b:move	5<DaV
b:moved	&@8[j
b:mr	L;0Ya
b:mrs	L=7Bf
b:much	9IU[P
b:mulhearne	>E:El
b:multa	YJ><Q
b:mum	?GCGc
b:mumbai	IMJGa
b:museum	8FGIb
b:muss	[D]:>
b:must	a<[R7
b:mv	IN@La
b:my	R=FPR
b:möchten	PLRa6
b:möglich	=HYQO
b:n	MAT:S
b:n'est	^HWD8
b:na	;FaAE
b:nach	VA]S:
b:nacimiento	EKDCd
b:name	57DjP
b:named	cMG;B
b:namely	cNKH@
b:national	ALJEb
b:natural	DNiA8
b:nct	DNeG=
b:nd	Aa@KW
b:ne	'Ca6a
b:near	DM=Cd
b:nearly	;KcJG
b:need	b9Jb+
b:needn't	7K<Bj
b:neighbour	7K=?k
b:neighbour's	CK0Dq
b:net	^>9;I
b:nets	WH7?S
b:netto	bKCI=
b:neue	WHXN<
b:neuer	FKIIa
b:new	7QDLa
b:nicht	U<T@N
b:niet	6Ka<Y
b:night	R?=NX
b:nine	HD9Bd
b:no	A:CIl
b:noch	E@ZAO
b:nog	NHU=R
b:nominat	:IIKh
b:nomination	4H;dG
b:non	NG8?^
b:noon	WBP[=
b:normal	QEU6a
b:normally	8K8:l
b:northbound	@JHHf
b:nos	?J<>g
b:not	N9WMN
b:nota	FL;De
b:note	K>;-f
b:noth	=>E(k
b:notic	=He;L
b:notice	5=UK_
b:notre	aI_C8
b:nous	Y%VWB
b:nov	CHBIe
b:november	CMFId
b:now	X=O@N
b:nr	8DZDS
b:number	Y<E]E
b:nur	5=S.a
b:nurs	^NQE?
b:nurse	9IIJ_
b:nursery	RC]@G
b:ny	fGML;
b:nächste	8=S^?
b:nämlich	[M]J8
b:née	FJCGb
b:o	HBK9Z
b:oa	EMIKc
b:objection	(I7y0
b:obra	=M^BI
b:occupy	DNdI=
b:och	@GTCS
b:ochoa	[K6FU
b:oder	]KCY9
b:oduya	AMXb<
b:oe	DMHKc
b:off	OGa@J
b:offence	2H8At
b:offer	#@"O~
b:offert	YD3:W
b:office	R>0bP
b:officer	7JK]R
b:offre	8E:Aj
b:ohne	aFU9A
b:oil	KD>VR
b:old	/;K7i
b:oluwaseun	EE=Ae
b:once	ZFZO;
b:one	eFR@@
b:one's	6F>=p
b:online	V9;cA
b:only	<;]QL
b:oom	FLDEa
b:op	D@OBZ
b:open	>><Xd
b:openstaande	SIF@V
b:operation	PJ?PY
b:opt	:G7g@
b:optician	FMaFA
b:or	a?FIM
b:orchard	>LICf
b:ord	HMJKa
b:order	GP>3e
b:ordinary	6H7:t
b:organ	GI?>d
b:original	6I8Tg
b:originally	8KJJc
b:orlando	HNVa8
b:other	V@SKI
b:otherwise	aa_7+
b:ou	PMAa5
b:our	J?";~
b:ours	;HPB]
b:out	7PaIQ
b:outage	EK6Al
b:outside	5KU6W
b:outstand	fE3O>
b:outward	BIE:i
b:overdraft	6EdFN
b:overdue	SJ=6d
b:overpaid	TM>JZ
b:overpayment	Ga@;O
b:overtime	3J@ba
b:owe	g=+0M
b:owed	]?23N
b:owes	2K<>n
b:owing	aCCHC
b:own	:G>X_
b:owner	a?+OM
b:package	OBf?9
b:paga	cE;^,
b:pagar	nLB>1
b:pagará	XK>=Q
b:page	@AEaX
b:pago	a:48O
b:paid	U;L.]
b:paiement	fG@E;
b:paint	XH38a
b:painter	=G:9j
b:pair	@K?Ck
b:pan	FMAJb
b:panel	BN;Dk
b:panto	IG<4f
b:paper	.AcSQ
b:par	G;/V_
b:para	QD=]H
b:parade	@K<Cf
b:paragraph	?ME^I
b:parcel	AE/Ph
b:parent	O>M"a
b:parish	eJQ7@
b:park	L=GcH
b:parkeervergunn	GHgD7
b:part	n4<#G
b:parti	LIO>V
b:partir	Ia=@S
b:party	7A2Xg
b:parvenir	aHS7>
b:pas	GBZ2Q
b:pass	*2v&?
b:passenger	ANIFa
b:passport	"=DlU
b:password	?BU>T
b:past	aAd66
b:pate	HKA?e
b:patient	V@E1[
b:pawn	bMADC
b:pay	}A)"I
b:payable	k5"'O
b:payer	cBI5C
b:payez	e875G
b:paying	d=-AG
b:payment	l[""O
b:paynow	fE@6C
b:payout	1IBIo
b:payroll	4@>Oq
b:pays	N:./c
b:peak	>ICFj
b:penalty	^D85M
b:pencill	=NC2q
b:people	5CRUW
b:per	aVG1H
b:periode	CK5Ho
b:periodo	NE,8f
b:permanent	JN?Hd
b:permission	6HUQV
b:permit	/A~J)
b:permitt	<MRDa
b:person	HF>]U
b:personal	>FA@e
b:personalauswei	IK^G@
b:pesa	YMD@O
b:pfizer	BAC>f
b:phil	>ONa@
b:phone	SA>WT
b:photo	B@6eP
b:photograph	4K:mC
b:piano	TEH9T
b:pick	6a@V[
b:piece	ALGLa
b:pink	bMFZ9
b:pitch	UJnC/
b:pizza	>I?Ef
b:plac	;=-Y^
b:place	G?aBK
b:plakette	=MjA4
b:plan	GItQ6
b:plann	>a.;a
b:plant	=H;8h
b:plate	3F^=P
b:play	JET6S
b:plazo	N=7aL
b:please	[=Nc-
b:pledge	n?7B7
b:pls	aH@O<
b:plumber	EGB>c
b:plus	U=VIH
b:point	+;/Po
b:police	>OSa;
b:policy	&?qG@
b:poll	;F67n
b:pool	1AO2a
b:port	BFI:_
b:portal	8F4fL
b:portion	gH8<T
b:porto	]E6?O
b:portrait	@KB=g
b:pos	BLCHi
b:position	?JYGT
b:possession	5Cg@C
b:possible	iN@D;
b:post	D?=W^
b:postal	BLaV?
b:poster	?IZaA
b:postmark	a?62N
b:pot	TEA<]
b:potato	TKF=W
b:pound	aJ?:H
b:pour	?8W^G
b:pouvez	<K]W<
b:power	I@a0I
b:practice	VAY;J
b:practis	GKcF?
b:pre	2CRcL
b:premis	1Em9?
b:premium	m3H4?
b:prend	=D]?J
b:prepaid	K>PVO
b:prepar	4E5<v
b:prepayment	_K<EN
b:prescription	>CU<S
b:present	HSu58
b:presentation	DNJe>
b:president	:I@Aj
b:pressure	AJ?Ce
b:previou	1B,?~
b:pric	3E91q
b:price	GI8"o
b:primary	CNCFd
b:primer	8LDDf
b:principal	XM5WI
b:print	L<B9b
b:printemp	AK@[N
b:prior	_K=IM
b:private	GIBBa
b:prize	.F47t
b:pro	e@9BL
b:probation	EN;Gh
b:process	2C4@y
b:prochain	F93aJ
b:produc	ALGMf
b:product	0Ff;@
b:professional	LLbK<
b:project	TC=B]
b:promis	OA1/a
b:promise	=Kn=2
b:promo	=J5In
b:promoción	4I4Cn
b:promotion	?H/Dq
b:promptly	;N[WI
b:proof	4H2m;
b:property	Z<.9^
b:protea	;aHJD
b:protect	1Gl6@
b:protection	GFq=1
b:provid	fMHG=
b:prélevé	5pBG1
b:prélevée	9dFHC
b:prélèvement	iR5@:
b:prévu	G>8YV
b:próxima	8CO9^
b:public	3Z9Ab
b:publish	;A=;i
b:publisher	<KABf
b:puede	PG9k,
b:pump	I@XPK
b:pune	KODJa
b:purchas	ODG@a
b:purchase	?=U>b
b:purchaser	iJ?D;
b:put	Z1%]J
b:période	@JVJR
b:póliza	6BM<a
b:q	YH;<Y
b:qty	=KEJd
b:quarter	U<:3a
b:quay	9I?Cf
b:que	c=HFC
b:question	?NTUO
b:questionnaire	=J9o0
b:qui	<J]BV
b:quid	dI>5F
b:quimper	DJBDa
b:quiz	;HDDg
b:quot	8N@Hg
b:quotation	6E7<o
b:quote	6I3Do
b:r	Y<*@]
b:rabi	2@RcD
b:race	SD83^
b:raffle	8K<cZ
b:railcard	CHeF>
b:rain	9J8>m
b:rais	-B<Yo
b:ramp	FNEMb
b:ran	>I/Dq
b:rata	PG9@W
b:rate	S9[-M
b:rather	PKZT7
b:rating	aL<IL
b:ravi	OMB8X
b:rawcliffe	YJ@AU
b:raymond	[F6BQ
b:rd	RV9:R
b:re	H@2Nb
b:reach	R9LXH
b:read	4<9af
b:reader	EHa;B
b:ready	5P%Uc
b:real	aA=X<
b:rebate	AE5:j
b:recall	>I:=g
b:receipt	TA+N[
b:receiv	J6,Hm
b:receive	CAL-e
b:reception	[NI@P
b:recevrez	CNIFa
b:rechnung	VH;DU
b:rechnungsbetrag	MFE@]
b:rechnungsdatum	4BACl
b:recibido	6F@Eh
b:recibirá	;MGCf
b:recibo	Y246Z
b:reckon	GJN<[
b:reconfirm	@Na<K
b:record	G@KHa
b:recovery	[M=@Q
b:red	?Naa6
b:redeem	AAQ4^
b:reduc	WIaB>
b:reducción	eICD<
b:ref	7DSBZ
b:reference	OG?WS
b:refill	=KP=a
b:refresh	;Gm91
b:refresher	7GU=Z
b:refund	#;-1~
b:refundable	;POOe
b:refus	ZHf=1
b:reg	=HA<q
b:regatta	NHA@]
b:register	<4<cX
b:registration	]8W/E
b:registry	QK<WN
b:rego	D?d5J
b:rehearsal	NG;NZ
b:reimburse	RI1Aa
b:reimbursement	8L?Aj
b:reiseversicherung	?DW@O
b:releas	@@-8n
b:release	GI<@c
b:relevé	5>:6o
b:remain	[^S*@
b:remainder	iLK=9
b:remind	RLdE7
b:reminder	,F4Uk
b:remit	kA**L
b:remitt	WD?=P
b:remov	?CRHY
b:ren	>GXEP
b:rendez	RK>=Y
b:rendre	OB4h1
b:renew	HMc9D
b:renewal	34g"Q
b:renouvellement	?L=YR
b:rent	bI78R
b:reopen	>C6<h
b:repaid	XA@FQ
b:repair	)DB3l
b:repay	_I8<N
b:repayment	w2'34
b:repeat	CHZ?U
b:replac	3EO8k
b:replace	YDN6T
b:replacement	]F09W
b:reply	#@%[^
b:report	?>AV]
b:request	V6"fL
b:requir	U8m&=
b:reserv	8MMSY
b:reserve	<M?=i
b:residence	AH]>J
b:resident	4ER5a
b:respect	?O]MK
b:respond	@I?>c
b:rest	oCG&?
b:restart	8JE?m
b:result	6@C/o
b:resume	CKCBd
b:resurfac	HLGFa
b:retail	FLFKd
b:retest	?MYh2
b:retir	CI;Ah
b:retirement	@GEJd
b:return	+8'qZ
b:rev	@B?Af
b:revenue	WG<;U
b:review	%7"Xx
b:reward	GIDJa
b:reçu	2?B>q
b:reçue	9JY>U
b:ridgefield	<LeK<
b:riding	PJ?>X
b:rijbewij	FHlA0
b:ring	PF0bG
b:rise	H;>Je
b:river	:JZYI
b:road	;>QNX
b:rois	ENJGa
b:roll	>HAZQ
b:roman	@LHDd
b:rond	VB?AU
b:roof	:>LH_
b:roofer	[JA?P
b:room	S>RVE
b:roscommon	KOHFa
b:rosslare	KOGDc
b:rota	3G9X_
b:round	Q@,De
b:route	FK5Ij
b:row	[JQ=D
b:rs	YK.GS
b:rsvp	7A3hD
b:rt	BHCGh
b:rue	eNHM<
b:run	O3TJN
b:runn	:KRGa
b:runs	@I^*M
b:règlement	lC5><
b:régler	oA.2;
b:réglez	AKJEa
b:régulariser	fNDH;
b:résilié	:F<Ff
b:s	T5aa7
b:sa	>KTH_
b:sacco	lF=D5
b:safe	W>W<H
b:safety	;Hi?<
b:said	fH7M@
b:sail	<>]8M
b:salari	CMDMc
b:salary	=T)?k
b:saldo	ZE7>S
b:sale	3A":~
b:salt	=L>[Z
b:same	QJ3M]
b:sampl	DI?<g
b:sample	>G;Y^
b:sans	bBDY<
b:santé	@L5a[
b:sat	A8;eM
b:saturday	Y99YG
b:save	7GBGl
b:saved	7[CGY
b:saver	:IeC>
b:saving	B]D6[
b:saw	;K<Gl
b:say	Va@a8
b:saying	:NHHg
b:says	Z6OY@
b:scadenza	Q;[8F
b:scaffold	4F9:q
b:scan	/C,Yg
b:schedul	X]00I
b:schedule	3F?eQ
b:scheme	5BK7l
b:school	<8TFa
b:school's	VL>BX
b:scout	RHN>X
b:scrap	UL<CR
b:screen	8FNVX
b:scrutineer	;M<k5
b:seal	1@UGU
b:search	=G8>g
b:season	D;WJR
b:seat	jF5X;
b:second	|9%":
b:secondaire	FLaKC
b:secretary	UCI_>
b:security	KIJ?^
b:see	c9K"M
b:seed	HA?4f
b:seen	HF8;i
b:seguro	JFL4]
b:seit	6C3=q
b:self	^M<BX
b:sell	2DL7g
b:seller	@E9;h
b:semester	MK<aL
b:send	G79kF
b:senior	YBV8H
b:sent	2>(Xm
b:separately	JNKGa
b:sera	%i%%c
b:seri	CLFHb
b:seront	NHC;[
b:serv	,CARk
b:servic	2>QJ_
b:service	@2VDZ
b:será	7JR?Y
b:session	N8G[H
b:set	^5.-a
b:settl	T?2'c
b:settle	~@&#)
b:settlement	mA5=;
b:seven	^GL?I
b:sewer	MJ;@a
b:sg	LO@Mb
b:shall	GOW5U
b:shar	9B/Zg
b:share	R@M5S
b:she	)JPQb
b:shed	.KeGV
b:sheet	:H:iI
b:shelf	5I7dO
b:shelv	ANJLa
b:shift	OFQ<V
b:ship	_:0<L
b:shoe	:?D_R
b:shop	L9S(^
b:shopp	UL?=X
b:short	<MVIa
b:should	G=@XY
b:shout	8J<bM
b:show	NC9Fc
b:shown	;>8?p
b:showroom	HO;Lg
b:shut	S<NEQ
b:si	R5@cB
b:sich	-HZb>
b:sick	=MZNY
b:side	4H68s
b:sie	P9Gb?
b:sig	BKDGc
b:sign	::<bV
b:signature	,<JHa
b:signé	>LBaM
b:sim	>LNJW
b:simply	LO?Mc
b:sin	bD;:F
b:since	"B8B~
b:sind	^I8YD
b:sing	:KB?j
b:singapore	4G:aI
b:single	?[VJG
b:sit	aL99a
b:site	HGh:@
b:sits	OJB7a
b:six	E:?aQ
b:skip	B@T9_
b:skonto	bMEK@
b:slip	KGVm%
b:slot	,E3[d
b:small	4G:Eq
b:snow	MN=C_
b:so	hFVD7
b:social	5G?Ek
b:sofa	UJ<Ca
b:sofern	OLU@R
b:soit	rD2R)
b:solar	<J8Hk
b:sold	)B./~
b:solde	@JEHb
b:solicitor	-D87u
b:some	?K@=i
b:someone	>N@Ih
b:someth	3LYOS
b:somit	OGcA?
b:somme	Y[65I
b:son	8Ee8L
b:sonntag	@J@Bf
b:sont	FKBAa
b:sorry	UE8;V
b:sort	WJ;8Z
b:sous	[LXI>
b:souscrit	ELAHb
b:south	^I@>L
b:space	HNgH:
b:spare	7H:7m
b:special	7H2>u
b:specimen	=>=?d
b:speed	KJ7Fa
b:spend	(>eGQ
b:spent	R@g58
b:sponsor	>G9Y]
b:sport	FEC9d
b:spot	WLa>H
b:spread	e<@IG
b:spring	Q><5^
b:spätesten	S:a?J
b:squar	LJD@]
b:square	QIE>V
b:sr	ZN=MS
b:staat	6E7:p
b:staff	9=?Mg
b:stair	ANEbB
b:stairlift	?JUER
b:stairwell	9FMAa
b:stall	0IR?]
b:stamp	Z>a5@
b:stand	N9MOT
b:start	A9<Ji
b:state	ICZ>O
b:statement	3A,M}
b:station	.H=Yc
b:statu	;FaAI
b:stay	F8Y0U
b:step	YI:^?
b:sticker	:Ab9M
b:still	a;>NL
b:stitch	8F;;o
b:stock	;G5Dj
b:stood	>MA^U
b:stop	J5jQ3
b:stopp	.EZH[
b:storage	2@fY>
b:store	?Ha[E
b:storey	LN@Lb
b:street	#?IQe
b:strike	1B0Ay
b:string	;GYIL
b:stub	_KMS9
b:student	98[*a
b:studio	TE]4C
b:study	HNdG=
b:su	CElCB
b:submission	?H9k5
b:submit	=J;dM
b:submitt	BE4cM
b:subs	ZAX<E
b:subscription	HXs10
b:such	WK=FT
b:suite	9K@Hk
b:sum	mZ7%;
b:summary	6@8Fq
b:summer	E>1a_
b:summon	9M=[[
b:sun	5@0aM
b:sunday	_8"PQ
b:supper	6A5Pk
b:suppli	HNcH=
b:supplier	HI=8c
b:supply	8K79t
b:support	>Ec<I
b:sur	FWBf<
b:surcharge	aE9=H
b:sure	mLB58
b:surgery	SH62b
b:survey	?I?dN
b:suspend	7HGCe
b:svwz	FKEIa
b:swap	MC3[Q
b:sweep	9KFAh
b:swim	DLR@W
b:swimm	=IL=a
b:switch	"<aTS
b:syndicate	MAH@X
b:t	RAX@K
b:tab	hKAB<
b:table	CD4ZV
b:tablet	9DZa>
b:tag	/]c?A
b:tagen	WJ>EP
b:take	dY7>J
b:taken	P^7;V
b:taking	[?:[E
b:talk	,FM;h
b:tank	X@]O:
b:tanvi	>IZEP
b:tap	QHG@[
b:tard	T?MPK
b:tariff	5Bc9G
b:tarjeta	Q@kA,
b:tarn	;I@aK
b:tast	4E<=p
b:tate	LNIEb
b:tax	V<N<R
b:taxi	KE[9S
b:tb	=IZGU
b:te	Z<0.a
b:tea	GG:YV
b:teacher	8IMXW
b:team	NCDaJ
b:technician	<F;@j
b:technique	@La?B
b:tee	EL>Jd
b:telephone	G@:<_
b:tell	"DXt9
b:temporary	3Ha:L
b:ten	@<W0_
b:tenancy	8=e8I
b:tenant	8:B]a
b:tenant's	<G[=U
b:tenth	hJ8@=
b:term	M<_;L
b:terme	HJjE5
b:termin	[;00T
b:termina	MAS8Q
b:terminat	0<t29
b:terminate	5BlS9
b:termine	>CY?O
b:terrace	:I=WU
b:test	";KPf
b:tetanu	EGR>Y
b:text	5KXVM
b:than	V@HWE
b:thank	@=1:r
b:that's	h=^A+
b:theatre	4FM@]
b:their	K@-]Y
b:them	F=aRE
b:then	H1*]c
b:there	=>NDe
b:there's	EH17m
b:therefore	aCF?L
b:these	a<]=>
b:they	A;cID
b:they'll	6IMk4
b:they're	bHR[5
b:thing	?IRd?
b:think	<K5o@
b:third	oB,S7
b:thirty	XG^=;
b:those	bBQCD
b:three	f8J.D
b:through	J7h4G
b:throw	?NCHe
b:thru	25_3O
b:thu	9E?aS
b:thur	LB21d
b:thursday	Y;HRE
b:tick	]N?[;
b:ticket	3<WOU
b:tiene	RFT<K
b:til	9I]BQ
b:tile	>N[<S
b:till	N7[<N
b:time	gH=GG
b:timesheet	<EA_O
b:timetable	7E5;n
b:tin	XNKY@
b:tine	KMGIa
b:title	<H:=u
b:titre	<GS<Y
b:to	K=XZM
b:tod	FN>Mb
b:today	XBS4P
b:together	VR_:<
b:told	DH0Kh
b:toll	6YPTO
b:tomorrow	QF<:a
b:too	OC;aJ
b:took	-C^7]
b:top	NbH1J
b:tot	?1OH[
b:total	X477U
b:tour	4G4;r
b:tourist	MKaI<
b:tournoi	8F:?j
b:toward	5JUcJ
b:town	ND8Fa
b:toy	VK>WI
b:tractor	bF:ME
b:trade	BEa7K
b:train	7C^/W
b:tram	;JNGa
b:tran	:C9@m
b:tranche	eG7G@
b:transaction	JB5=b
b:transfer	a9L,O
b:transferr	EG>Cc
b:transport	HZ@DS
b:travaux	DMDEb
b:travel	;:aEN
b:travell	BH<=h
b:treasurer	]>L1M
b:treat	/IB<j
b:treatment	2DQ]M
b:tree	9E@ZW
b:trial	N9W6O
b:tried	>MKMd
b:trip	:>ZFT
b:trout	MK7>e
b:truck	9G7Ai
b:trust	JI_;K
b:truste	WLB?R
b:try	f:89F
b:tt	8;i:9
b:tu	HGt;*
b:tue	9E9cI
b:tues	dD8[@
b:tuesday	J;=aO
b:tuition	aKD=O
b:tuned	6JHKj
b:tuo	>GW:Q
b:turn	VBV-O
b:tv	;J9Cm
b:twelfth	T]YA6
b:twelve	@HeCG
b:twenty	OK[>K
b:twice	8MJLi
b:type	3>7?s
b:typed	EMEAe
b:tyre	@HQAX
b:u	c4<FJ
b:uhr	DO<^J
b:uiterlijk	d3DX6
b:uiterste	T:;@Q
b:um	WBWK3
b:und	S>T6P
b:under	U9W*N
b:une	>MAZR
b:unfit	NO@Nb
b:uniform	NF@EY
b:unit	D<bKD
b:university	5D^AO
b:unles	xaa'"
b:unpaid	i6(5G
b:uns	;DZf.
b:unser	EIY<W
b:until	A7fJJ
b:unus	;J?_[
b:updat	5AUBa
b:update	LB-UW
b:upload	,K4w>
b:upto	a?d74
b:ur	C<l:E
b:us	O<IaA
b:usage	CL?Eh
b:usd	VFP=P
b:use	97iDH
b:used	">f+[
b:user	FJ<Bd
b:using	4Ka:R
b:usted	hCF8F
b:usual	a@>DH
b:usually	BME?c
b:ut	>A>@c
b:utrecht	@F=@f
b:uw	''mPE
b:v	G?>VY
b:va	8FHZN
b:vacacion	:K;9g
b:vacat	8Jf:C
b:vacate	=NdN8
b:vaccination	2>Wg@
b:vaccine	>KEIh
b:valable	7@a4S
b:vale	?GAWS
b:valentine's	CKDBb
b:valid	*9e6P
b:validity	06qE4
b:validité	<Gg<<
b:valuation	3C5^X
b:value	9=FZZ
b:van	@6SI[
b:van's	?M]GJ
b:vehicle	9?iO=
b:vence	WEk<,
b:vencimiento	aB[C<
b:vente	BLAEe
b:verliert	HIaI=
b:verloopt	9@^:J
b:verlängert	=L]>Q
b:vers	;D=V[
b:versement	VA>8U
b:verser	hNCH8
b:versé	7BACl
b:vertrag	9@X@N
b:vertragsende	:A]>F
b:very	KC>g5
b:verzoeken	aLJE>
b:vest	EOCMc
b:vi	>F9>q
b:view	1G@>l
b:vigor	=CJ<^
b:village	3F[RK
b:virement	1?9?r
b:visa	LHM2Y
b:visit	6:KAm
b:void	8>hPE
b:vom	7EB>u
b:von	QOR0O
b:voor	P3@cB
b:vor	VE5=Z
b:voraussichtlich	8G]CQ
b:vos	QE4aE
b:vote	#G:oU
b:voting	9H6Dm
b:votre	8Nk@F
b:voucher	2C9On
b:vous	J.SUL
b:voyage	=KWHV
b:válida	2=b8N
b:vóór	@/Xh6
b:w	M9IcB
b:wage	T11SS
b:wait	OE<I]
b:waiv	RMH_;
b:walk	0Ka<K
b:wallet	]BE=Q
b:want	h=JV0
b:war	XF>DP
b:ward	:E7>n
b:warehouse	CNGGc
b:warranty	)=t*:
b:was	%B0B~
b:wash	:EP9c
b:washington	<LeK<
b:waste	B<K>c
b:watch	8BJ7c
b:water	STT0K
b:wattle	EK<Af
b:way	=[4Q]
b:we	cI1;Z
b:we'll	On"EM
b:we've	;@QWU
b:website	OMeD7
b:wed	S>.j:
b:wedd	OC>J[
b:wednesday	QA9UR
b:weds	SG?aA
b:weekend	1D-5y
b:weight	>IDCh
b:welcome	>I2a[
b:well	6aU6R
b:wenn	iFW9-
b:went	3@0@y
b:wer	SD7XN
b:were	>F:4u
b:what	Th&a5
b:when	{N1?<
b:whereof	DMFGb
b:while	8MQCa
b:whitlock	@L?Jf
b:whole	SIV8P
b:whose	nL@@2
b:wie	GTM3V
b:wij	e<+W?
b:will	?[R2]
b:wilt	LLCZ@
b:wind	:EY?O
b:window	I>N/]
b:windscreen	TJk>4
b:winter	S=84a
b:wiped	8H]CN
b:wir	SXE@L
b:wird	@^E/T
b:wish	ZNbR/
b:withdraw	JF;bB
b:withdrawal	iD<I<
b:withdrawn	I=U@T
b:withhold	LMW9V
b:within	N>.Oa
b:without	a:-_K
b:witnes	@KCEf
b:woche	cL?>B
b:wochen	aF^:0
b:wohnung	=IYFR
b:won	=LAGk
b:won't	D=O*a
b:wordt	R;-:b
b:work	*:a-e
b:worker	;KTEZ
b:workshop	<I?Af
b:world	CLD@e
b:worm	AE;YS
b:would	^?6NI
b:wren	JG;@d
b:writ	,IYa7
b:write	(JPm>
b:written	E?>V]
b:wrong	/K9mK
b:wrote	3K9Bs
b:wurde	=E9Ck
b:wurden	@LFBf
b:x	0DW9_
b:xx	TVB>O
b:y	@=PSW
b:yard	GL6Hk
b:year	NGh@?
b:year's	?;STR
b:yearly	U=S6O
b:yellow	@KY]A
b:yes	:L8Ih
b:yet	;NTSP
b:yo	:AL=_
b:york	fGML;
b:you	J?fIL
b:you'll	.<T(r
b:you're	L=Zb8
b:you've	SX;^F
b:your	:CyFD
b:yourself	[G:]9
b:yr	HObT:
b:z	CKEFc
b:za	<F9aI
b:zahlbar	i8&(F
b:zahlen	eE92K
b:zahlung	aB/:L
b:zahlungsziel	f=BA:
b:zaterdag	BID>e
b:zeitraum	MF2Dc
b:zero	]K_H9
b:ziehen	Qh>@3
b:zinsen	=NHDe
b:zone	=EZ6[
b:zu	mC19?
b:zur	9B5Wc
b:zusätzliche	CMMOa
b:zwei	lGG<2
b:£	j^+,F
b:ª	XH>BQ
b:à	eCXY,
b:è	<JS8V
b:échéance	W4N8P
b:été	<<7=q
b:über	5DFCh
b:überweisen	P@1*h
b:überweisung	]B51T
b:€	fK(*S
b:₹	CIDIc
bb:# #	7?P>o
bb:# $	O:?EZ
bb:# %	OBS3V
bb:# .	?4aVF
bb:# :	M;o==
bb:# a	WYW0B
bb:# abc	=EaEK
bb:# actual	JLKLa
bb:# al	5L<bD
bb:# am	:<g]=
bb:# and	d?6LI
bb:# are	XLbB9
bb:# as	TM>KY
bb:# at	UFR=M
bb:# b	"<aRN
bb:# back	?F;)m
bb:# becom	dNLL>
bb:# before	cA%UC
bb:# beginn	aAFND
bb:# bill	3IYIS
bb:# bought	<JBMi
bb:# by	vK";:
bb:# c	@MRIW
bb:# cad	DLKNb
bb:# can	TMgH2
bb:# card	:DTJZ
bb:# cash	<JLMf
bb:# charg	+2AJx
bb:# check	:KHLh
bb:# clos	eOJM>
bb:# come	VY8JH
bb:# cr	>JNNd
bb:# credit	7HEKl
bb:# date	AH8Es
bb:# dated	9MJMj
bb:# days	a:VKA
bb:# de	>J@Kf
bb:# debit	8[HOR
bb:# delinquent	cJHM>
bb:# direct	aHNO?
bb:# dob	DK9Kj
bb:# dollar	iH/2J
bb:# drop	:K@Ch
bb:# due	S7/VP
bb:# e	P<Ga>
bb:# each	K>E@Z
bb:# ends	?MkI8
bb:# eur	^C58L
bb:# euro	Ha,1a
bb:# exp	BEAJb
bb:# expir	9EdID
bb:# fall	^EZH:
bb:# fecha	;J>>l
bb:# first	;LDMg
bb:# fitt	DN@Kc
bb:# for	XNC,P
bb:# freiburg	FJEHa
bb:# from	XjE;9
bb:# gb	@KaCD
bb:# goes	P;2Ea
bb:# h	XGO3N
bb:# has	]K64N
bb:# have	:NQFW
bb:# hrs	9FWaA
bb:# i	4IDHl
bb:# if	aH<3M
bb:# in	EF3Z[
bb:# interest	9MJOh
bb:# is	~Q=6(
bb:# issu	6LVF^
bb:# issue	>OJOe
bb:# john	HNHMa
bb:# ksh	hE=J:
bb:# kwh	CLAKd
bb:# l	LG7A^
bb:# last	GF8Ia
bb:# leav	cIaI4
bb:# left	QI:H]
bb:# mile	?MZIL
bb:# month	@2t6;
bb:# must	WF20V
bb:# nd	@^E>X
bb:# need	bKII<
bb:# next	W<dC:
bb:# no	_J>:M
bb:# not	BNCKa
bb:# notice	ANILb
bb:# now	eKGO<
bb:# o	EOILb
bb:# of	LVP2P
bb:# off	VH5DU
bb:# on	Yp>J:
bb:# order	?KAJh
bb:# out	f:;J@
bb:# p	EHa9K
bb:# paid	5A2Hr
bb:# payable	GA=>^
bb:# payment	gFLK<
bb:# per	aBUF@
bb:# please	aKMI>
bb:# pos	DNEJe
bb:# post	=NCHj
bb:# pound	hMH@;
bb:# previou	BONNa
bb:# r	7KRIY
bb:# rd	=[KI]
bb:# reach	:DYBb
bb:# receiv	,FIHy
bb:# reg	GMJKa
bb:# rent	7MFLj
bb:# return	ILFKa
bb:# room	<JGKg
bb:# s	TD0VQ
bb:# sat	QEA=W
bb:# shall	?DSG]
bb:# should	=I@Za
bb:# so	K_P4G
bb:# st	PW;[E
bb:# stand	RN6H^
bb:# start	=M]IL
bb:# still	LJ<J[
bb:# tagen	WJ>EP
bb:# taken	4BLKn
bb:# th	KY%7[
bb:# that	+JFFu
bb:# the	NG>aL
bb:# this	4G?Gn
bb:# through	]I36L
bb:# till	=I<Hh
bb:# to	m6"JG
bb:# total	>KMKc
bb:# toward	:NM_I
bb:# until	DI3@g
bb:# up	mM?C3
bb:# usd	cLLK>
bb:# valid	GM;Je
bb:# vom	EJAJe
bb:# want	aLOL@
bb:# was	J?7Ed
bb:# week	LDKf@
bb:# went	=K=Mg
bb:# were	1LLKo
bb:# which	RC9<Z
bb:# will	MYC;S
bb:# within	>L==g
bb:# wordt	pIFL0
bb:# x	:JVGV
bb:# year	%Bg=I
bb:# your	;JcJC
bb:# yr	<9kA6
bb:# {x}	6=l@L
bb:# £	^(>GI
bb:# ª	XH>BQ
bb:# €	fI+%P
bb:$ #	hR72G
bb:% #	:LBLj
bb:% $	7MaNI
bb:% fixed	?NWLM
bb:% for	CN@Ja
bb:% from	HO=Nf
bb:% off	PI4Da
bb:. #	M<^BE
bb:. bis	9M6aO
bb:. by	SMC^<
bb:. date	DL>Gd
bb:. on	VNa?;
bb:. €	aNLLC
bb:: $	U2<CP
bb:: clos	7JgC?
bb:: date	;KVHR
bb:: del	XJ?<P
bb:: friday	6LB<m
bb:: from	4IfA?
bb:: in	aLbD8
bb:: invoice	3MJHn
bb:: it	;MnG4
bb:: last	2AFFm
bb:: mr	GMFEc
bb:: mrs	ELF@d
bb:: must	IK^V8
bb:: no	2J<4q
bb:: on	ALFKf
bb:: our	?NFDb
bb:: pay	XH=BL
bb:: saturday	9H:ZR
bb:: the	MZI'S
bb:: thursday	ENEAf
bb:: to	BK[a<
bb:: town	=LJBg
bb:: tuesday	bMGF@
bb:: we	CYG=X
bb:: you	eBX,:
bb:: your	j7aL+
bb:: {x}	S@s94
bb:: £	[V2;G
bb:: €	VG?FO
bb:; pay	eOIL;
bb:; the	U?_3E
bb:; we	WJ=>Q
bb:; your	BMFBb
bb:? #	AMIEa
bb:a #	IDX3P
bb:a $	X?GLN
bb:a c	a=@EE
bb:a card	eOH9N
bb:a check	bI71L
bb:a cheque	iG>3C
bb:a copy	BNXd6
bb:a credit	GOELa
bb:a ee	JMIFa
bb:a free	KM9Fi
bb:a friend	@La>I
bb:a head	aKAGF
bb:a little	6KV>e
bb:a m	;L[?N
bb:a member	QK_@C
bb:a month	L_YH=
bb:a new	FBQ6Y
bb:a partir	BL@Bd
bb:a payment	n@EC4
bb:a photo	@N=h:
bb:a review	<NCaN
bb:a table	DNIf<
bb:a ticket	ALO<Z
bb:a week	eEFE?
bb:a été	=<8?o
bb:aais :	GJ?Af
bb:ab #	<K5Im
bb:ab dem	:K:Hk
bb:ab {x}	YI>IQ
bb:abc #	=EaEK
bb:able to	MKa7J
bb:abonará ante	=KGGc
bb:about the	3LC]S
bb:about to	BObKA
bb:abrechnungszeitraum :	IM?Id
bb:abrechnungszeitraum {x}	INBHa
bb:abzug bis	bJDFA
bb:accept by	8LdV6
bb:accept until	_M>]6
bb:acces to	GNeD;
bb:account #	F?ILd
bb:account :	4G<Fx
bb:account and	EaAIF
bb:account balance	CMLOa
bb:account before	RLT<R
bb:account by	T7Q%Y
bb:account ending	I=KMa
bb:account for	M?<A]
bb:account no	BNa?@
bb:account number	jLGJ7
bb:account of	;LLNe
bb:account on	Za)=K
bb:account to	^H:BO
bb:account was	?DLOe
bb:account will	@FWb5
bb:account with	a=BJK
bb:ach deposit	;MNOf
bb:actual read	JLIJa
bb:add it	fMGG;
bb:added on	>JJOc
bb:added to	KD@Ha
bb:admitt :	HLDJc
bb:af op	BFaEB
bb:after #	>O;Dl
bb:after your	<HFFa
bb:again by	@LER^
bb:again from	CLH;h
bb:again on	WS-'X
bb:agm :	@MMFb
bb:agm on	YLA?P
bb:agreement come	GMjJ7
bb:agreement dated	EK@Jh
bb:agreement for	EMeJ;
bb:agreement is	CJ?Ik
bb:agreement made	KNFAe
bb:agreement sign	>I8Dm
bb:agreement you	4LYFS
bb:aid course	CMFKa
bb:all on	BCFIb
bb:allow until	;M>Ei
bb:along with	TIH<S
bb:also bis	eLC@>
bb:alter saldo	GIJIa
bb:am on	DASaC
bb:am to	@LaBJ
bb:amount :	ALJNb
bb:amount due	aCD=H
bb:an end	7G[<M
bb:an extra	aN@V>
bb:and #	6I9Eo
bb:and a	7K3Pi
bb:and all	>N[IK
bb:and come	[LaB?
bb:and confidential	BF>?c
bb:and content	ELAIc
bb:and coverage	LOcF?
bb:and end	INfK9
bb:and ending	@MiM8
bb:and ends	GMaMB
bb:and file	CNK>b
bb:and from	?MOFY
bb:and has	dOLL<
bb:and i	^J<FG
bb:and is	pBD[*
bb:and it	OJG<[
bb:and it's	ROaE<
bb:and labour	=LaDI
bb:and let	8OLhB
bb:and must	FM=@_
bb:and no	lNCB7
bb:and now	7Mf@S
bb:and on	jKLF2
bb:and open	HNHIa
bb:and pay	iH45E
bb:and payable	eJLL<
bb:and post	>OEcB
bb:and reopen	DNBFe
bb:and return	@METQ
bb:and runs	KOfK:
bb:and send	3K7t-
bb:and should	QL8:c
bb:and tell	IOAdA
bb:and the	Z;^a-
bb:and time	HNHHb
bb:and two	;I>Ta
bb:and was	FNGNa
bb:and we'll	[A<a6
bb:and will	%BO=o
bb:and work	JOaKA
bb:and you	VLV=F
bb:and your	HZ?XT
bb:and £	hKJN9
bb:annual meet	;KF6k
bb:ante del	P8H]B
bb:any day	QJ97_
bb:any time	]F7QL
bb:anyth not	ULW;I
bb:appeal by	=KGPW
bb:appear on	7LFFk
bb:appli from	EH5Ko
bb:appli until	:Hh@@
bb:apply by	?LB@e
bb:apply from	KNGGa
bb:apply to	CNADd
bb:appointment #	CGaKB
bb:apr #	>G?Df
bb:aprè le	>JfC:
bb:apt #	LOCNa
bb:are #	aMCEF
bb:are cover	@NRFV
bb:are due	NC3_K
bb:are in	EIL8]
bb:are made	@ONHa
bb:are off	COJDc
bb:are on	0IQ_J
bb:are open	>M=_I
bb:are over	[NZK<
bb:are paid	bOa<4
bb:are to	<L?Z]
bb:are up	MKnD1
bb:arrear by	iMIB4
bb:arriv by	PJ>GV
bb:arriv on	6J=Ip
bb:arrive by	QA)LW
bb:arrive à	:Fc@D
bb:as a	FIt[&
bb:as at	4H/Cz
bb:as far	BMeG:
bb:as from	7CZJL
bb:as of	2H:H~
bb:as on	CM=Jh
bb:as you	1M]?S
bb:ask for	SG;d<
bb:asked for	W@33U
bb:asked you	8OMMh
bb:at #	SAoU.
bb:at :	GNFDe
bb:at any	UJ8a@
bb:at close	9K_IK
bb:at it	<KDWZ
bb:at least	?HVLX
bb:at midnight	NGaAA
bb:at mine	@MEaD
bb:at noon	_GI2J
bb:at number	>OQEU
bb:at our	/MZMV
bb:at the	dL@Y:
bb:at your	H@CCa
bb:au plus	T?MPK
bb:auction on	@NDEf
bb:auf den	9CfB>
bb:automatic top	;a8IN
bb:automatically on	YE9KT
bb:autopay schedul	8gEJ<
bb:available from	GJ/Gs
bb:available through	ZKaL6
bb:available until	?LME[
bb:avant le	F3L]L
bb:avez jusqu'au	XF<X7
bb:avise ante	=LCe;
bb:away from	7?AHl
bb:b #	KIDh:
bb:b .	:IcCC
bb:b :	cME=I
bb:b exp	ELlI4
bb:baby is	6IC2q
bb:back :	;HFZZ
bb:back at	6KYa?
bb:back by	@C+aW
bb:back for	LMc>B
bb:back in	XLKZ=
bb:back of	aJB@D
bb:back on	[9GFL
bb:back the	AK4jB
bb:back to	>G>dR
bb:back up	9MJEh
bb:back with	;MB[R
bb:balanc payment	bINN?
bb:balance #	Z8>@U
bb:balance as	=KGNi
bb:balance at	4MDKn
bb:balance by	^9GEM
bb:balance due	kJG?6
bb:balance is	SaHM=
bb:balance on	#?>G~
bb:balance transfer	@NnN3
bb:balance was	?ONOb
bb:balance £	]=LMH
bb:bank account	8X]:P
bb:bank by	IC@Ka
bb:bank holiday	a??BI
bb:bank it	oLKC2
bb:bank on	ba3?4
bb:bank transfer	CF;>g
bb:bank will	t=8H1
bb:bank within	6JK_W
bb:based on	LN@La
bb:be able	MKa7J
bb:be added	JB=D_
bb:be asked	cCDF@
bb:be at	FGR7Z
bb:be back	LJ0Ke
bb:be bill	n=;N5
bb:be by	aKG?D
bb:be cancell	BLlL3
bb:be charg	Tt"@2
bb:be claim	>aNVC
bb:be clear	qK??2
bb:be clos	5FEDc
bb:be collect	,U;5e
bb:be credit	P98Cd
bb:be debit	]U;I?
bb:be draft	@MKNc
bb:be drawn	d?AK@
bb:be exercis	DM@Gd
bb:be finish	>GA?g
bb:be for	IM<Ne
bb:be given	gMG?<
bb:be grateful	dMJF>
bb:be hand	=E<aW
bb:be heard	IKCKa
bb:be held	;HE]N
bb:be here	dLC?C
bb:be honour	aLNC=
bb:be in	]?O"W
bb:be includ	7@BLm
bb:be left	YM:HU
bb:be lodg	WD.c2
bb:be made	VF:KR
bb:be mail	9J><m
bb:be off	5FW9a
bb:be on	?76kJ
bb:be out	1Ba0X
bb:be paid	i>"1P
bb:be post	AK>Fh
bb:be postmark	cNHI?
bb:be present	Y>@LS
bb:be produc	BLHNc
bb:be publish	HFDMa
bb:be put	N=W]C
bb:be ready	@D<aN
bb:be receiv	fI6O=
bb:be refund	<NFKe
bb:be releas	AJFLb
bb:be renew	8HcBJ
bb:be replac	@McAC
bb:be return	:JAaP
bb:be seen	QLC@^
bb:be sent	AE8[W
bb:be settl	gK95C
bb:be shut	=J8Jo
bb:be sold	ANDDc
bb:be spent	4Ih?@
bb:be submitt	HK:h5
bb:be taken	Kf6JJ
bb:be there	OFE>[
bb:be transferr	EG?Ca
bb:be used	+?j3I
bb:be with	FA%Jf
bb:bedrag staat	<JIKc
bb:bedrag uiterlijk	bLGD<
bb:bedrag vóór	fJE;:
bb:been due	>N9Fm
bb:been on	EL9Bj
bb:been paid	UNC^;
bb:been receiv	kNLC3
bb:before #	aNGY8
bb:before christma	:JDEd
bb:before i	gLGH:
bb:before it	9KAAk
bb:before the	sD-">
bb:before then	iMJC8
bb:before we	aL:QF
bb:before you	wH-03
bb:befristet bis	<ET6U
bb:began on	>H7An
bb:begin :	IK?Jd
bb:begin on	0IMAk
bb:beginn balance	=KMOc
bb:behandlung vom	IODNa
bb:bei zahlung	_NLN@
bb:beitrag #	=IHNe
bb:below by	]MFV8
bb:best before	>GI>^
bb:bestätigen wir	KK@I_
bb:betalen vóór	aCA=D
bb:betrag bis	aB?=H
bb:betrag wird	0aHIM
bb:between #	BLAGe
bb:between {x}	AL@Fp
bb:bill by	[L?AM
bb:bill cycle	?HDLf
bb:bill date	BEQBa
bb:bill dated	BOGLb
bb:bill dt	@LKLd
bb:bill due	;MGEg
bb:bill for	BNDLe
bb:bill is	4I=Jl
bb:bill period	3IAJl
bb:bill to	r?:F2
bb:birth :	HLCJd
bb:birth date	DJBFa
bb:bis :	cFM*F
bb:bis spätesten	HHX9Y
bb:bis zum	N<K[J
bb:bite #	fJIL;
bb:bitte bis	UD-l*
bb:bitte zahlen	hJE;@
bb:bitte überweisen	dJF@=
bb:bitten um	NG:_6
bb:bizdate :	GIFIa
bb:blood cell	GKDHa
bb:blood test	DM@c<
bb:book #	BL:Dn
bb:book :	@K9=m
bb:book a	EO<;l
bb:book before	*K91|
bb:book by	%Gd<^
bb:book day	DMEAd
bb:book for	PD-ZW
bb:book in	AN<k;
bb:book on	nJ598
bb:book with	>O_:X
bb:book your	CM?aF
bb:born :	MMGLa
bb:born on	ENFLb
bb:bought on	CJCOe
bb:box #	7BS<a
bb:box is	>NeJ;
bb:branch by	WNJX;
bb:bring it	;KDaV
bb:bring this	OJ;8h
bb:brought forward	EJLHe
bb:buchen den	dFMO>
bb:buchen wir	dFHM<
bb:bus pass	?L_JB
bb:buse on	LLBJa
bb:busines on	]CQ@D
bb:but only	:Lb[;
bb:by #	SDZi&
bb:by :	nE-IB
bb:by bank	AI=@f
bb:by card	@;9@k
bb:by close	_J7AK
bb:by direct	/bH:P
bb:by friday	QKRZ@
bb:by half	dOJF=
bb:by monday	PNh54
bb:by our	aMBED
bb:by paying	qKA=-
bb:by phone	kOK<5
bb:by sat	kOK?7
bb:by saturday	dNEK8
bb:by sunday	bOLJ>
bb:by telephone	J@>>a
bb:by that	>OKaJ
bb:by the	^7Q5K
bb:by thursday	HN^I?
bb:by us	4GO7e
bb:by wednesday	aMVI5
bb:by you	~G1/'
bb:by your	<MCKh
bb:by {x}	@E,Gk
bb:c #	XCR7L
bb:cad account	DLKNb
bb:caduca el	.?a=K
bb:call for	_H]8=
bb:call on	RK?ZL
bb:call us	8NYh1
bb:came in	[LA@O
bb:came on	BOIKa
bb:can ask	COCc>
bb:can be	:7XMV
bb:can do	2G4Sb
bb:can get	FMCHb
bb:can give	XOK>V
bb:can go	AOaGN
bb:can have	<N8@j
bb:can hold	dJ7;L
bb:can keep	>MK<[
bb:can only	4NTYN
bb:can pay	aM@KH
bb:can u	kNLB6
bb:can vote	=MHBf
bb:can you	YLZT)
bb:can't be	9Ho;3
bb:canada by	=Jd?@
bb:cancel by	@IZU9
bb:cancell on	KMAKd
bb:cancell with	KKaMA
bb:cannot pay	aNLI=
bb:car park	LNBBb
bb:card #	aC0I[
bb:card :	5EgC>
bb:card again	c?:FG
bb:card and	EOIFa
bb:card by	K5#La
bb:card ending	UZTH@
bb:card expir	@FVEO
bb:card for	9ZOKS
bb:card from	>CSHW
bb:card in	<MHLa
bb:card is	CMeCI
bb:card on	eH+?K
bb:card payment	Oa@E=
bb:card says	=D]EH
bb:card until	=Ea>J
bb:card valid	HJoH3
bb:card will	ZbJN4
bb:card you	5IR_J
bb:care of	[I?@N
bb:cargará en	XW=DE
bb:cargo :	G[@=Q
bb:carri on	UKM5S
bb:carri out	@GGA_
bb:carte de	>HS;U
bb:cash on	;MILc
bb:cash or	hKDD9
bb:cashier :	FMB?j
bb:ceas on	HNfN:
bb:ceas to	FKhH8
bb:cease on	=B[FJ
bb:cease to	7Hv<)
bb:certificate is	CKd<@
bb:certificate laps	ILaG?
bb:certificate valid	IMjI5
bb:certificate will	?KA;e
bb:cette somme	WE=?Q
bb:chang on	ZK[I<
bb:chang to	;K8>l
bb:change due	DK=b=
bb:change on	@ME<i
bb:change your	9N]]5
bb:charg due	jJNM7
bb:charg for	8GDJh
bb:charg from	ADFLg
bb:charg on	Oi7H<
bb:charg to	Hc,IJ
bb:charge $	>_LME
bb:charge for	9G>Fl
bb:charge of	=B9>j
bb:charge on	DLENa
bb:charge the	a_@H;
bb:charge up	<O_Z6
bb:charge {x}	>MANh
bb:check #	YaHN;
bb:check $	<HINe
bb:check at	eNKA>
bb:check by	nM>@2
bb:check date	=H?Jl
bb:check for	8J;=o
bb:check in	KJ:@h
bb:check on	jM:G;
bb:check out	5CZAO
bb:check up	9H8^X
bb:check will	:HBGh
bb:chk #	GJECa
bb:choir is	:IS@a
bb:choose a	?M9^O
bb:christma :	<KEDc
bb:christma do	5KGFl
bb:claim for	?LN[H
bb:claim of	>IIJe
bb:claim on	@aLNE
bb:claim process	LJ?Ic
bb:clas #	7Jl@8
bb:clas teacher	DM=]K
bb:class start	GLBGb
bb:clear by	yI5/2
bb:clear fund	bODJB
bb:clear it	TNEX>
bb:clear on	9JCDk
bb:clear the	YNG^0
bb:clear this	aNMJC
bb:clerk by	cOJ8W
bb:clos :	;K=?w
bb:clos for	OE70h
bb:clos from	DNAIf
bb:clos its	hK7B;
bb:clos on	::fII
bb:clos to	YK29c
bb:close of	ZEZ7D
bb:close on	9EXg9
bb:co #	?L]FF
bb:coach leav	8MEHi
bb:code #	BN?aC
bb:collect #	^:E@H
bb:collect :	=BF>m
bb:collect from	E<;@i
bb:collect it	@<BcR
bb:collect on	Bl@@?
bb:collect the	eKHY3
bb:collect this	8hKD:
bb:collect your	4<C[]
bb:collection plann	CDKJd
bb:columbu mckinnon	CECDa
bb:come and	7ISPa
bb:come back	SKS=M
bb:come by	bJ?+[
bb:come down	VL5IV
bb:come for	MI:I[
bb:come home	aLC?G
bb:come in	[KB>N
bb:come off	T;n66
bb:come on	"A*[a
bb:come out	ZU:=J
bb:come to	;A]QH
bb:coming up	eKaG5
bb:commenc on	;JKK]
bb:commenc {x}	GMiN7
bb:commence on	;JBHg
bb:complet by	;Md>M
bb:completion is	COILb
bb:compte le	OZC;I
bb:concert is	:LHHf
bb:conclud on	7Em@:
bb:confirm by	AO=aM
bb:confirm that	<L@Di
bb:confirm your	8L:Mf
bb:constaté le	>LIIc
bb:content will	ANMNa
bb:contract clos	EMaHA
bb:contract end	@JbM@
bb:contract for	HMbN?
bb:contract is	@MiF:
bb:contract runs	JN;Gg
bb:contract with	6FLA^
bb:contrôle technique	@La?B
bb:correct at	?MFFa
bb:cough up	fOIL<
bb:could be	hMA>;
bb:could i	aNMH=
bb:could you	fJ@?F
bb:count #	aMIFC
bb:county on	>NGEf
bb:coupon expir	DK=Jd
bb:coupée le	KMCHa
bb:course is	IN>Gc
bb:court at	]N@AJ
bb:court fee	CHH6b
bb:court on	5J1aU
bb:cover :	>IVEO
bb:cover begin	LK>Ka
bb:cover effective	GN>Of
bb:cover from	=IBFd
bb:cover on	M=]GI
bb:cover start	KM8Ji
bb:cover stop	ENjJ7
bb:cover to	>LlA6
bb:cover will	IMaJ@
bb:cover you	=MADb
bb:cover {x}	@MaNI
bb:coverage begin	LM@Ka
bb:coverage information	LOcF?
bb:credit $	Q@GO^
bb:credit card	TH6GX
bb:credit on	<GCKj
bb:credit to	Q?3:_
bb:crown court	EN;YP
bb:cs #	BMFIi
bb:cuenta el	VW@DH
bb:current account	H?IM]
bb:current charg	dNON<
bb:current licence	KN_N?
bb:current month	@KDLj
bb:current until	INbH>
bb:cut off	iG:@>
bb:d #	4?_;J
bb:d .	@KJJ[
bb:d o	BK1Ho
bb:d'ici au	fM?E;
bb:dagteken :	@GAEf
bb:daily until	FL<<f
bb:das geld	UE6FT
bb:das guthaben	AJILa
bb:date and	FMEHf
bb:date by	hO?F9
bb:date de	?G9@n
bb:date description	;FFKk
bb:date due	}B.V"
bb:date filed	DLCGd
bb:date for	xDT?%
bb:date is	.DL=c
bb:date issu	FMALe
bb:date limite	oB5E3
bb:date mail	AKAGd
bb:date of	6DOJc
bb:date on	=GaDH
bb:date prepar	HNAKb
bb:date s	4H_CH
bb:date term	<M=Mj
bb:date time	AMJKe
bb:date transaction	?JKK_
bb:date without	fMIL:
bb:date {x}	iHaK-
bb:dated :	:C:@s
bb:dated as	IMBKf
bb:datum :	DH=Ck
bb:day :	"DP+i
bb:day after	Jb2CS
bb:day at	@M=:n
bb:day before	iK:7F
bb:day for	c<Jd,
bb:day from	GOFEc
bb:day in	?OEFe
bb:day is	MBc6C
bb:day of	07_0S
bb:day on	<N>[T
bb:day to	dLC[4
bb:day up	XM>CT
bb:day with	9IP4a
bb:day work	IM?Lc
bb:day you	=NVEV
bb:days :	kB@E8
bb:days ahead	^H@?J
bb:days and	:K]SO
bb:days before	Gb7@O
bb:days by	;ILJe
bb:days from	NK@MZ
bb:days of	UGI3W
bb:days so	MM8@^
bb:dc #	aMMH@
bb:dd :	V=BBa
bb:de #	W6T3H
bb:de $	kI=I8
bb:de cargo	TW>:K
bb:de emisión	?GA@f
bb:de facturación	@LCGd
bb:de la	JDa1L
bb:de nacimiento	EKDCd
bb:de nous	KJWY:
bb:de pago	eF=A>
bb:de paiement	aJCIB
bb:de validité	<Gg<<
bb:deadline :	SGD^=
bb:deal on	:K<Ki
bb:deal with	GO>Fe
bb:dear sir	CL=Jd
bb:debit :	5SLI[
bb:debit balance	>CJJc
bb:debit card	Y=^MA
bb:debit date	O_FG@
bb:debit from	_:LMH
bb:debit of	a=IIK
bb:debit on	_Q7:?
bb:debit order	UcAH9
bb:debit so	c=HIF
bb:deduct from	_dBL-
bb:deduction date	dLFK?
bb:del #	MJ8a@
bb:del {x}	LG3_K
bb:delinquent after	gA6H>
bb:delinquent if	hLHG7
bb:deliver by	?LDRW
bb:deliver on	CLBf>
bb:delivery on	CJ?Gf
bb:den rechnungsbetrag	bMLI>
bb:depart date	GODLa
bb:deposit back	=OJCe
bb:deposit date	:MFMi
bb:deposit of	VK><P
bb:deposit on	;JFMh
bb:deposit receiv	>LNMc
bb:der betrag	Y];=@
bb:der rechnungsbetrag	=GGDe
bb:des rois	ENJGa
bb:description amount	CJMNa
bb:detail about	LOcF?
bb:detail bill	LODNa
bb:detail by	9NZa:
bb:dies on	LCh;;
bb:diesmal am	@YDJM
bb:direct debit	"f5LZ
bb:direct deposit	<EKKf
bb:direct pay	aHNO?
bb:disappear on	5?aZ?
bb:discharg :	FLBEf
bb:discharg by	gL@A7
bb:discharge :	FNEGc
bb:discharge date	7J>Dk
bb:disregard the	>NLJe
bb:do it	6K9aU
bb:do not	;N>Y[
bb:do on	eK=@>
bb:do so	^JYR*
bb:do the	9LXRQ
bb:dob :	CH:Dp
bb:doc no	;MHMi
bb:done :	[M8FS
bb:done by	ML2[O
bb:done on	3Dj?@
bb:door #	<JEHe
bb:door by	[OC>O
bb:door is	AN7Kj
bb:door on	CJ@Ld
bb:dose #	;LD_H
bb:down as	GNbM?
bb:down for	bK5GI
bb:down on	/E]EQ
bb:draft on	@MKNc
bb:draw is	8MGEk
bb:draw of	DOIMa
bb:drop in	>NL6l
bb:drop it	OM;aN
bb:drop off	LG_;K
bb:dt .	dIFA;
bb:du #	8JAIm
bb:du {x}	KES?R
bb:due #	lKIK4
bb:due :	OZVW8
bb:due after	fKBK?
bb:due around	>K<9i
bb:due at	eK<:H
bb:due back	1F:m<
bb:due before	:Gh'T
bb:due by	EYa<O
bb:due date	}1"=5
bb:due dt	aCC<F
bb:due for	7BYIU
bb:due in	=B9Nd
bb:due no	CMa9T
bb:due on	W1"WS
bb:due the	jNJE6
bb:due to	"<W,y
bb:e #	CHCIc
bb:e .	S^M?A
bb:e f	YH9DT
bb:e mail	6DWVT
bb:each month	9]9FU
bb:each to	^LF=J
bb:early bird	<LBGf
bb:early on	;J@Lf
bb:ee ee	EHFCb
bb:effect from	9FXES
bb:effect on	7IaEI
bb:effective :	EL>Im
bb:effective date	_G"HU
bb:effective from	FM:Mg
bb:effective {x}	JLvK*
bb:einlösbar bis	<Fb=H
bb:el día	G?ZFQ
bb:el importe	Oa@:N
bb:el recibo	DKBKa
bb:electoral roll	HLD@d
bb:electric meter	LODNa
bb:emisión :	BJECc
bb:empiezan el	FKBAa
bb:employ by	ENHKa
bb:employment :	FLCJa
bb:en la	EG8ZQ
bb:en ligne	a?AWC
bb:en met	P@VWA
bb:en su	[U;CD
bb:en vigor	=CJ<^
bb:end :	9HID[
bb:end date	,Br?3
bb:end of	j>^93
bb:end on	BDa?K
bb:ended on	8G.>u
bb:endet am	5;X7T
bb:endet mit	AGa_5
bb:endet somit	?KiI7
bb:ending at	DNgM8
bb:ending balance	?KHOe
bb:ending on	EMaNA
bb:ends :	CFR<R
bb:ends at	<J[<M
bb:ends on	"=_0P
bb:ends with	ANlK6
bb:entitl to	?N>Mf
bb:entre le	9I?UW
bb:entro il	^@P_)
bb:envelope by	aLGT<
bb:erfolgt bis	?NFHa
bb:erlischt am	BFhE7
bb:est valable	GLcE;
bb:estimat delivery	GI=>b
bb:et le	RJ>XK
bb:eur #	bOJGA
bb:even is	CNJHa
bb:even with	CLY;S
bb:every day	DODLb
bb:exam :	IMEf<
bb:exam is	3JC8m
bb:examination :	JNEIa
bb:example is	IOkI5
bb:example was	MO?La
bb:exchange rate	?J3Ej
bb:exigible le	cB:GC
bb:exp .	:APAW
bb:expect it	GMB=_
bb:expect to	,I26x
bb:expens claim	?KNMb
bb:expir #	8H]FG
bb:expir :	[B_9<
bb:expir at	8N_MH
bb:expir end	GNdO<
bb:expir on	"?h6H
bb:expiration :	BGl>5
bb:expiration date	5Af>A
bb:expire le	@IN;W
bb:expire on	,:Yb@
bb:expiry :	7AG6a
bb:expiry date	4>z=)
bb:expiry of	ELoJ2
bb:extraction on	FLEKa
bb:facturación :	@LCGd
bb:facture du	LKFJa
bb:factuur #	EKDLb
bb:faire parvenir	dJE@@
bb:fait à	=F99j
bb:fall away	1L_LP
bb:fall due	sFM6/
bb:fall on	bB-@I
bb:far as	BMeG:
bb:fare #	TK=LY
bb:february and	<N]HK
bb:fecha de	FN<WW
bb:fecha límite	iDFF6
bb:fee due	3HA:m
bb:fee for	AMBDd
bb:fee from	TLF>V
bb:fee letter	>NLNc
bb:fee must	iNGA7
bb:fee of	DKDEa
bb:fee period	;MDLe
bb:fees on	aG<HI
bb:fell due	@G7;g
bb:file #	AJDIa
bb:file :	<FHH^
bb:file form	UMC<P
bb:filed :	DLCGd
bb:fill in	AOHf:
bb:fill on	7LJNi
bb:fin le	5>Z8P
bb:final balance	a_FD9
bb:final bill	<MJGc
bb:final date	kKAK6
bb:final day	@?X9S
bb:final instalment	QE<HY
bb:finanzreport nr	DJCLc
bb:findet am	BGFBa
bb:fine of	iMDB9
bb:finish :	aEWGB
bb:finish by	;D%6w
bb:finish on	D=o<;
bb:finish up	=MSEU
bb:first aid	@JGEc
bb:first collection	NfJL6
bb:first day	HA)Ua
bb:first lesson	=FC^T
bb:first match	9LH:l
bb:first of	cY>F=
bb:first on	Jc=GJ
bb:first one	eIF?B
bb:first payment	G2<Bc
bb:first register	?EEFa
bb:first repayment	]>HDF
bb:first time	O[;HR
bb:first £	P>BNa
bb:fixed for	DN@Ei
bb:fixed term	DKaHB
bb:fixed until	7KUEQ
bb:flat #	?JND]
bb:flat on	9MELg
bb:flower rota	FOJd:
bb:flu clinic	IPLg9
bb:fly home	AO6aM
bb:fly on	;L8Bk
bb:follow by	8J=;j
bb:for #	=:ZNR
bb:for $	>LCJi
bb:for :	-HUi<
bb:for all	<aZI?
bb:for an	8NDVc
bb:for another	8L[?R
bb:for anyone	<KCAi
bb:for beginner	ILC>e
bb:for by	DMB;b
bb:for collection	<BXD[
bb:for delivery	8K==i
bb:for detail	LOcF?
bb:for fees	aOKL@
bb:for four	ALBAd
bb:for free	?JgX3
bb:for good	bDEAE
bb:for his	ZNH<R
bb:for it	bY,)H
bb:for more	ANBDb
bb:for new	@F-Fs
bb:for one	;JOGY
bb:for order	EMDDd
bb:for our	8L^AX
bb:for over	HOHAa
bb:for payment	m=;=8
bb:for period	HNELa
bb:for renewal	8F^?K
bb:for service	@L@Ie
bb:for stay	>L:Fh
bb:for that	aM?EE
bb:for the	YU6;[
bb:for this	R:GaE
bb:for three	DNcJ@
bb:for travel	?I[JK
bb:for two	5IcCM
bb:for until	ANY4U
bb:for which	[LaE<
bb:for year	>K;Lj
bb:for you	AAap5
bb:for your	W6aED
bb:for {x}	[C.SO
bb:for £	H@=;_
bb:force until	CJT?R
bb:force up	<LSAS
bb:forget about	6NI@j
bb:form #	QKB9V
bb:form back	AOLh6
bb:form by	PJ<TK
bb:form of	>JHHh
bb:form to	:MG]K
bb:forward #	EJLId
bb:found on	fKGD;
bb:four week	NG7WT
bb:frame to	ILfL:
bb:free cancellation	FL>Hc
bb:free delivery	HK8Ki
bb:free entry	7EW9U
bb:free for	BM:?j
bb:free on	ELIHb
bb:free to	FOJEa
bb:free trial	CFaJD
bb:free until	_D4TK
bb:from #	"B"ag
bb:from :	>K5Js
bb:from monday	7LBFn
bb:from sunday	9LFFj
bb:from the	4TF_[
bb:from us	PGP4U
bb:from you	~;8V%
bb:from your	x]:2&
bb:from {x}	@BlJ<
bb:fuel payment	4MGFj
bb:full amount	iMEH7
bb:full by	fLABA
bb:full on	LF?I_
bb:full payment	gKBL:
bb:fund by	WL;6V
bb:further to	<I=Ei
bb:fällig :	4E_X7
bb:fällig am	Y8"^B
bb:fällig zum	IFC>a
bb:für den	=YFEQ
bb:für die	1GRST
bb:für sie	=IEEb
bb:g #	<HVGR
bb:galette des	ENJGa
bb:garden waste	:<A>k
bb:gas used	FN8Nf
bb:gate on	?M?Ei
bb:gave on	HNDIb
bb:gave you	XK]B>
bb:gave your	=NaHN
bb:geb .	GKAGf
bb:geboren am	EH?Ge
bb:geldig tot	<BV?Q
bb:get it	UK+OX
bb:get the	cLY<?
bb:get to	UOFU?
bb:get your	MK=b@
bb:get £	lNKA5
bb:gibt es	?L:=i
bb:gift card	7D9Cn
bb:gilt bis	7HV9W
bb:give it	NO:[W
bb:give you	eJM4D
bb:given :	FN=Dh
bb:given to	bMIBA
bb:given until	aOGLD
bb:go back	/H67v
bb:go by	YNI?S
bb:go into	FCKNc
bb:go off	gB:L>
bb:go on	Y?G:O
bb:go out	JaN8O
bb:go to	QC1QX
bb:go up	5:AGq
bb:goes back	9LAAj
bb:goes from	TK<KZ
bb:goes on	.JT;^
bb:goes out	b8+FJ
bb:goes up	1J@Gm
bb:going to	R>TCP
bb:gone on	@KTCT
bb:good after	>KeHA
bb:good for	6JdDH
bb:good on	bDJAC
bb:good through	8D[AK
bb:good thru	>JWEN
bb:good till	@NII]
bb:good to	:JMAZ
bb:good until	(FQ8a
bb:good up	;K[EK
bb:goodbye on	6G^BN
bb:got it	aNF?D
bb:got your	,AABr
bb:grace period	dHJ@7
bb:grant on	JK<Lf
bb:grant to	aM^K:
bb:grant up	?NYKM
bb:grateful for	bMKDA
bb:grateful to	bOKG@
bb:green on	=NZBU
bb:ground rent	dIBH@
bb:guarantee on	?EpH3
bb:guthaben von	ALKNa
bb:gültig ab	EK4Hl
bb:gültig bis	8DZ0S
bb:h #	[K?@R
bb:had been	GO7Lj
bb:had the	5IEIl
bb:had your	TF7=]
bb:half $	nHMJ3
bb:half price	/G6Aq
bb:half term	FK67f
bb:half was	?POMa
bb:half year	aI:DE
bb:hall for	;NICh
bb:hall on	;M@XX
bb:hand by	VLWY8
bb:hand in	EK]b5
bb:hand it	EK@;g
bb:hand on	aL><N
bb:hand out	RH8@]
bb:hand over	VD8<[
bb:hand the	aJ[M/
bb:has been	aE8UP
bb:has not	NMB>[
bb:has promis	6NGCh
bb:has until	&K+]^
bb:hasta el	::PWR
bb:have been	>HM?a
bb:have effect	GMgG9
bb:have it	GF=Ka
bb:have left	9Mj6<
bb:have not	WMa><
bb:have paid	8KAIj
bb:have the	9?KBe
bb:have this	hNH>=
bb:have until	tJC04
bb:have you	<OVEO
bb:have your	gEZZ"
bb:haven't had	XI>;^
bb:health form	AMGj4
bb:health plan	@ES[O
bb:hear from	RG/aM
bb:hear on	GLE?d
bb:heard from	<ObCC
bb:heard on	IKCKa
bb:heat in	AK<Bd
bb:held at	7HBDm
bb:held on	8LFEp
bb:held till	BNINa
bb:held until	dK3BE
bb:here by	tK;5/
bb:het bedrag	fA<5C
bb:het openstaande	SIF@V
bb:hiermit bestätigen	KK@I_
bb:him by	=GCQa
bb:hire :	VM:GQ
bb:hire date	?KaJD
bb:hire of	?MhD;
bb:hire £	mJKK2
bb:history :	ILBGb
bb:hold for	?MfD=
bb:hold good	:M8Bj
bb:hold it	[K=NM
bb:hold on	AIW9X
bb:hold until	4IW5Y
bb:hold with	FMdH;
bb:holder's signature	EFeB;
bb:holiday year	IN?Nb
bb:holiday your	aFFMC
bb:home on	aJ1a@
bb:hope to	YM?7S
bb:höhe von	aHDHB
bb:i do	fMEE:
bb:i e	V_UA3
bb:i have	iLH><
bb:i will	TE6HT
bb:i'd like	_NET=
bb:if it	XK(JU
bb:if it's	dNFI>
bb:if paid	bD:<D
bb:if receiv	YKHa>
bb:if the	XLUT@
bb:if we	YF]].
bb:if you	-CE@u
bb:if you'd	ULCc5
bb:if your	8N@Ka
bb:if £	WK9<U
bb:ignore the	0LEDo
bb:ihr personalauswei	IK^G@
bb:ihr vertrag	FIBEc
bb:ihre kündigung	;L]CN
bb:ihre reiseversicherung	CJhF5
bb:ihre zahlung	ZG8@P
bb:in #	fK[@7
bb:in :	AMHEk
bb:in a	_L>7T
bb:in advance	iH?D<
bb:in and	ZNBY<
bb:in any	3K?Fl
bb:in at	PK?bA
bb:in before	aMGa9
bb:in by	rE"W.
bb:in date	ENDAa
bb:in der	BODGa
bb:in for	YJ9+]
bb:in force	0C^.O
bb:in from	DOGg:
bb:in full	VD0;[
bb:in my	BMaT7
bb:in office	IOE=f
bb:in on	V@,+a
bb:in one	iI>B<
bb:in order	BJe==
bb:in our	gK=;E
bb:in the	UB3dI
bb:in this	?M>Ff
bb:in three	4NEOo
bb:in use	HN<Be
bb:in writ	.J^b(
bb:in your	"7YUg
bb:in £	@LMNc
bb:inc .	DHDCa
bb:includ in	R??FV
bb:information as	FJ?Me
bb:information on	VZFI>
bb:information section	LOcF?
bb:inspection :	LNCJb
bb:inspection due	?KbM4
bb:inspection on	IN?Cd
bb:inspection sticker	NMfN9
bb:install on	NOANa
bb:installment $	gIFK<
bb:instalment #	b4B@C
bb:instalment :	T=MOR
bb:instalment of	bB@HD
bb:instalment on	8^>JX
bb:instalment will	1aEE[
bb:instead of	DK2Dj
bb:insurance :	BLgD<
bb:insurance for	MOaN?
bb:insurance you	ALgJ=
bb:insurer must	5N9:m
bb:interest certificate	IN8Li
bb:interest free	?JkI6
bb:interest from	eKJL<
bb:interest on	4GSKc
bb:interest paid	=L>Mk
bb:interest rate	7HULV
bb:interest was	=LILf
bb:into a	_MOI?
bb:into the	XJ3ET
bb:into your	&3BA~
bb:inv #	:KFKg
bb:inv no	INJJa
bb:invoice #	5FD>r
bb:invoice :	RM=LX
bb:invoice date	HB9C^
bb:invoice number	bNIM?
bb:is #	VL<AO
bb:is accept	<Mh9?
bb:is asked	uKAG*
bb:is at	=MFaG
bb:is available	_NbK3
bb:is being	5IF?f
bb:is book	'D:Pn
bb:is by	RG-d=
bb:is clear	iM@D8
bb:is clos	&E,-}
bb:is coming	CIT?Z
bb:is dated	5KcIJ
bb:is done	<IbBG
bb:is effective	6J@Fk
bb:is expect	EG?L_
bb:is expir	@NeN=
bb:is fixed	FOGIb
bb:is free	;B8?m
bb:is from	?MXJQ
bb:is geldig	CFU@P
bb:is going	>MOK[
bb:is good	6Hd=D
bb:is grant	;MgI=
bb:is guarante	>NfC;
bb:is held	eJ7>B
bb:is in	?CJ'f
bb:is left	fLUF3
bb:is made	UI;FY
bb:is need	VD)YV
bb:is no	@KPGW
bb:is not	2@K?e
bb:is now	bG2ZC
bb:is on	,V"Xl
bb:is only	<JY8N
bb:is op	5F7bZ
bb:is open	UL@aJ
bb:is over	"Z]2O
bb:is owed	iIFH8
bb:is paid	iIYA3
bb:is payable	cA2?I
bb:is plann	ZD?ES
bb:is receiv	HJ>J]
bb:is register	KOeH<
bb:is requir	:DSBa
bb:is schedul	aCCKJ
bb:is shut	:N3An
bb:is spent	^FWE6
bb:is terminat	HNaM@
bb:is the	;LaJQ
bb:is to	vE7-8
bb:is under	@LaDD
bb:is until	XNb@5
bb:is up	1;s0;
bb:is valid	1IQ<Y
bb:is want	eKEI>
bb:is with	SMN9W
bb:is your	@Ep5=
bb:isn't with	HM=WT
bb:issu :	CJ=Fk
bb:issu by	;FU:X
bb:issu on	GL+K{
bb:issue :	=KJI_
bb:issue date	*HAGq
bb:issue of	=JUEQ
bb:ist am	]=%4W
bb:ist bis	BKU];
bb:ist fällig	aL]88
bb:it :	YN]H9
bb:it again	8_DAV
bb:it arriv	gNCI5
bb:it at	YN^:A
bb:it back	?H[OO
bb:it before	W@LKL
bb:it by	T73QT
bb:it can	6Ml9>
bb:it come	DNcGA
bb:it could	hMA>;
bb:it ends	CKhJ7
bb:it expir	JNfJ;
bb:it finish	HL4Kl
bb:it from	T;.4a
bb:it has	ZOa<8
bb:it in	YFVH@
bb:it into	=KHU^
bb:it is	eA_M.
bb:it isn't	QN7SQ
bb:it must	aN8@L
bb:it no	^N8S<
bb:it off	cIWW+
bb:it open	>NTDX
bb:it out	QJ8UR
bb:it reach	nOF99
bb:it runs	:LlJ7
bb:it should	PL><a
bb:it so	bOIP<
bb:it stop	/JaHO
bb:it to	P;IaG
bb:it until	NH@hA
bb:it up	kHF@:
bb:it was	4MM@g
bb:it we'll	gCDI:
bb:it will	(<P9b
bb:it'll be	%a3Va
bb:it's gone	?ILC]
bb:it's good	?N:Kg
bb:its close	@II?[
bb:its door	8L>Ik
bb:its end	CLcJ?
bb:its final	<M?Jg
bb:its natural	FOeF<
bb:its term	CNfN:
bb:its way	CKHMa
bb:january £	@OOOa
bb:john smith	HNHMa
bb:join fee	BNGHa
bb:judg on	FMGEd
bb:junta del	CLFJa
bb:jury service	@LZHJ
bb:just after	PO@ER
bb:k #	KO?Nb
bb:kaution von	gMEK:
bb:keep it	PJaa0
bb:keep the	_K[<C
bb:keep your	rK5;/
bb:kept until	3K;X^
bb:keys on	KKeB:
bb:kindly pay	hMKH9
bb:kindly remit	aNEDB
bb:kl #	DN@Hf
bb:know by	+JWj5
bb:ksh #	bD:7F
bb:kundennummer #	DH@Hc
bb:kwh on	CLBLc
bb:können sie	7JeU3
bb:kündigung vom	KL9Ji
bb:l #	HL>Lh
bb:la calle	ANeI<
bb:la comunidad	XLA@O
bb:la cuenta	YMG>N
bb:la devolución	4KA8o
bb:la junta	CLFJa
bb:la période	DMHNb
bb:lady day	VM:DS
bb:land in	BOMMa
bb:laps if	OKa@I
bb:laps on	1>X:V
bb:lapse on	<FXDN
bb:las clas	EJ8Cf
bb:last #	GL=A]
bb:last date	tENB+
bb:last day	T6bP<
bb:last done	@J>Bj
bb:last instalment	4BBGn
bb:last look	GNBKa
bb:last on	a<ALJ
bb:last pay	<LJMe
bb:last payment	+9>Kv
bb:last premium	_L9HE
bb:last servic	EE;Fc
bb:last service	<JFHa
bb:last test	GL:Ig
bb:last until	.Fl9>
bb:last updat	BG:Kd
bb:last used	DM;Ke
bb:last year	aLAZ<
bb:late fee	9HEHj
bb:late on	TJ?AV
bb:later than	Y@JVA
bb:latest by	TMAa/
bb:le {x}	QHaY:
bb:lease is	3aICM
bb:lease on	@I@]U
bb:lease term	:JIK_
bb:least #	5M^=a
bb:leav on	5LALm
bb:leav the	*G]>a
bb:leav us	3K8<q
bb:leav your	~94B)
bb:leave begin	HLDLc
bb:leave canada	OHb?<
bb:leave it	pJ@=2
bb:leave to	;K]DR
bb:leave your	Uc?D=
bb:left the	:Mf:C
bb:left your	3F?Nn
bb:lesson on	bKBHA
bb:let me	AM=h=
bb:let the	SL>a;
bb:let us	XIcD1
bb:let you	1Ja3a
bb:lets you	HOcM<
bb:letter of	5K?Is
bb:letzte frist	dE@F>
bb:level #	CJ;?o
bb:library card	NNcM=
bb:licence for	8HMGZ
bb:licence is	JNcM>
bb:licence to	@NmF4
bb:lieu le	=H<TW
bb:like to	]NDY>
bb:limite de	]GUC?
bb:line rental	<GSFT
bb:list for	6J8ZV
bb:loan was	EMAKc
bb:loan xx	GGBIa
bb:lock in	=N^@L
bb:lodg at	ZI[77
bb:lodg by	IM>h2
bb:lodg with	JH;Ra
bb:long as	fOEA<
bb:longer be	>KTDS
bb:look again	<IJZQ
bb:look at	)F6]i
bb:look for	PJC<a
bb:look out	KC:7_
bb:loopt af	BFaEB
bb:loopt tot	?FZ8M
bb:lot #	:J@Km
bb:lovely you're	IOIf;
bb:lump :	?OFOc
bb:läuft am	:AX>P
bb:m .	FBc:C
bb:made by	GKHbF
bb:made on	NCM>Y
bb:mail by	8J;Of
bb:mail date	JOFGb
bb:mail it	[L?LI
bb:make a	RL?@[
bb:make payment	bLJF@
bb:make sure	dNKG>
bb:make your	FL<YZ
bb:manufacturer's guarantee	MN@Mb
bb:match on	8N?Kl
bb:maternity pay	:KCKi
bb:matur on	6H]@M
bb:maturity date	)BaAH
bb:may be	EHBaM
bb:may we	bOJD@
bb:mckinnon corporation	CECDa
bb:me before	eNF;C
bb:me by	jJKG8
bb:me have	JOJ_?
bb:me know	@M@aJ
bb:me on	<KF@g
bb:me your	RLAb4
bb:meet :	>MJ8n
bb:meet itself	EMHKa
bb:meet on	bJG?C
bb:melden sie	AMBaG
bb:membership expir	JMaL>
bb:membership will	MOaO?
bb:merci de	LMEd:
bb:met by	LJ;@a
bb:meter detail	LODNa
bb:meter read	>FC8p
bb:mid term	JNBHb
bb:midnight of	JNiL8
bb:midnight on	MC]>E
bb:minimum term	;IoK1
bb:minut of	;IACm
bb:mise en	>H>>i
bb:mit dem	@J_HJ
bb:mit der	;aB^F
bb:moet uiterlijk	[F9[<
bb:monday {x}	>OKDi
bb:money by	bH13L
bb:money in	lMH=5
bb:money is	bL@BD
bb:money on	bI@@A
bb:money should	7NX;a
bb:month :	3HUIa
bb:month and	@LkI5
bb:month commenc	7HXJQ
bb:month end	bH1BO
bb:month ending	@F_ID
bb:month of	@M?Ie
bb:month so	8MbEP
bb:month start	hMEI9
bb:month this	KN@Na
bb:month to	9K;Gk
bb:month until	9;M?b
bb:month will	:BIOh
bb:morn of	XJA@O
bb:mot runs	IMjK5
bb:move in	YKA8S
bb:move out	@GS3X
bb:move to	VK90d
bb:moved in	FOBGd
bb:moved out	CMV@U
bb:moved to	AG:_N
bb:muss bis	_MUI8
bb:must arrive	RL>g3
bb:must be	]>aZ.
bb:must come	TNM_9
bb:must decide	=L@;f
bb:must end	<J<De
bb:must get	lMG>4
bb:must go	<K:W_
bb:must have	RKiH#
bb:must leave	=Jd?@
bb:must not	?MNIW
bb:must pay	KMA@[
bb:must reach	VJ1[B
bb:must receive	jNHE9
bb:must refund	WM?>P
bb:must tell	AOf@G
bb:my account	ULb:3
bb:n #	6GK@b
bb:nacimiento :	GLEDb
bb:name :	;J=?m
bb:name for	JODd<
bb:name on	^OC];
bb:national insurance	CNCLd
bb:nd half	qHMG0
bb:nd installment	>JLNc
bb:nd payment	GcNN9
bb:need before	BIW1V
bb:need by	G?]]#
bb:need it	iNF<<
bb:need not	+L;Eu
bb:need the	jM]H,
bb:net pay	?NLNb
bb:new amount	9GINk
bb:new card	>E;@h
bb:new deal	BMbI>
bb:new lease	GG;Ke
bb:new one	RI@B]
bb:new policy	NNeN<
bb:new price	L_a=5
bb:new rate	>G:Lo
bb:new tariff	EI=Ie
bb:new year	EN0aJ
bb:next :	^=.a=
bb:next bill	E@T;V
bb:next check	+@h0S
bb:next clean	>KHCc
bb:next draw	HMHEa
bb:next due	3H8aZ
bb:next inspection	2@aOF
bb:next meet	,D=[W
bb:next meter	BJH?e
bb:next on	a[DI:
bb:next payment	W2<=R
bb:next read	JM@Bd
bb:next schedul	?BABn
bb:next service	8?[YA
bb:next statement	?<E@k
bb:next test	9Eo,8
bb:next £	cFJK@
bb:nicht bis	]Ea;3
bb:night :	XJB[?
bb:night of	;L;Bl
bb:no .	2FH=l
bb:no :	EMEGg
bb:no good	?LZ[E
bb:no join	BNGHa
bb:no lesson	>OIIc
bb:no longer	<HgB>
bb:no payment	4B;Gk
bb:noch bis	-CQHX
bb:nominat account	;JJKg
bb:nomination for	<J@j5
bb:noon on	^CU]2
bb:not after	jIDH5
bb:not be	2Ce4V
bb:not been	aL@DF
bb:not have	GM<Ac
bb:not paid	~M5@"
bb:not taken	>Mb?F
bb:noth is	2G4=p
bb:noth to	3LGJl
bb:noth until	BNHMa
bb:notic that	LNfI:
bb:notice :	5ALcJ
bb:notice date	?K6Gr
bb:notice of	FKBJc
bb:notice on	>NcED
bb:notice to	7N^;[
bb:now on	?NJMa
bb:nr .	=FaGK
bb:number #	ZGR;I
bb:number :	'H3?~
bb:number and	9M:]Z
bb:number by	SM@aB
bb:number on	JLF:b
bb:nur noch	>JX=Q
bb:ny #	fGML;
bb:née le	FJCGb
bb:o #	@M>Hj
bb:o b	CK2Hn
bb:oa #	EMKKa
bb:och med	@GTCS
bb:of #	X_;8L
bb:of $	X4TAK
bb:of account	@G?Gi
bb:of assessment	FLDKd
bb:of birth	EJ@Hi
bb:of busines	TEQ>O
bb:of contract	HKgJ8
bb:of cover	@KTGR
bb:of date	FLlL5
bb:of discharge	CLFLa
bb:of each	5f8EL
bb:of examination	GNDHe
bb:of expiry	6B{A*
bb:of grace	mF=B0
bb:of hire	HNBLd
bb:of issue	WE>EV
bb:of it	TLUW:
bb:of maturity	@M]KF
bb:of membership	9GK;^
bb:of notice	MOBMb
bb:of one	=NDOg
bb:of our	9K8_W
bb:of registration	?M9Ml
bb:of rs	]H>CJ
bb:of ten	BJILc
bb:of term	_M[L:
bb:of the	>:]UM
bb:of these	Y@aM:
bb:of this	RCW;K
bb:of travel	=JaHG
bb:of which	@JfI<
bb:of work	DL3Mo
bb:of your	dWPU5
bb:of {x}	VIO?N
bb:of £	CQ7?d
bb:of €	CIBDb
bb:off a	@L=Ic
bb:off by	QM@XI
bb:off for	aL:CK
bb:off from	?K6Hm
bb:off in	=L_?K
bb:off on	J;j,A
bb:off the	6@fXA
bb:off to	LN:9^
bb:off your	jbJD0
bb:offer ends	LM:Kf
bb:offer of	HN;Jg
bb:offer valid	LO>Lb
bb:office :	XLD>S
bb:office by	DJWk2
bb:office clos	]I90R
bb:office is	aL28^
bb:office not	aNBX9
bb:office of	;G@:h
bb:office on	-LFCu
bb:office until	]LZ.C
bb:officer by	FNIa=
bb:ohne abzug	eJCE>
bb:old one	IN:Mg
bb:old passport	LO>Lb
bb:on #	:MDFk
bb:on :	(:P"n
bb:on account	e=GLA
bb:on all	DK:Ch
bb:on anyth	aM<AE
bb:on as	aM5CY
bb:on friday	bKQ6C
bb:on from	>LCJh
bb:on it	ZM]3F
bb:on loan	>KBaF
bb:on monday	UF-PT
bb:on new	>J9Fj
bb:on order	GMJBb
bb:on our	PI[<I
bb:on sale	>J:Bj
bb:on sat	JJ9cD
bb:on saturday	JCGk<
bb:on sunday	aE?_<
bb:on the	V-ZRB
bb:on their	XJ>>Q
bb:on this	3I^>S
bb:on thur	=NHFh
bb:on thursday	FF0k@
bb:on till	9LW7W
bb:on to	6JTWL
bb:on tuesday	PE3VR
bb:on until	4LIAa
bb:on wednesday	GH3o=
bb:on your	8WmP@
bb:on {x}	U<9UZ
bb:once more	COOc9
bb:one by	UL@EX
bb:one go	eI>@@
bb:one in	<M_@N
bb:one on	Q^>GH
bb:one year	<KVFQ
bb:online before	bKFW8
bb:online by	]F:QG
bb:online from	CMJ>h
bb:only if	ROZ]2
bb:only till	?KUFT
bb:only until	9Id>G
bb:only up	>NN@Y
bb:op on	?NDHf
bb:op zaterdag	BID>e
bb:open :	UL>HY
bb:open again	FNJDd
bb:open balance	4GGHj
bb:open date	DMHIe
bb:open day	YK@VF
bb:open for	.HH9m
bb:open from	RK4^L
bb:open late	8NGFh
bb:open on	+I4'~
bb:open the	BLmH2
bb:open to	eM@B?
bb:open until	aI8[B
bb:open {x}	<MBaH
bb:openstaande bedrag	SIF@V
bb:or about	:J>=p
bb:or after	3H1Ev
bb:or before	d?OO4
bb:or by	aLA6M
bb:or just	PO@ER
bb:or on	XN^J<
bb:or this	CNK>b
bb:or transfer	mJD@4
bb:ord #	HMJKa
bb:order :	9HZKV
bb:order before	7I;=l
bb:order by	6EMKc
bb:order date	3aAIE
bb:order for	JNJ<a
bb:order of	ANJId
bb:order plac	=F@S[
bb:order until	AH^=F
bb:order your	CLCBc
bb:other driver's	UM@:Z
bb:other half	hNLD:
bb:other party	<MFaQ
bb:our #	=NbLB
bb:our account	nKBF5
bb:our client	fJ@E?
bb:our invoice	aNMM?
bb:our office	?LZJR
bb:our reference	DMJKa
bb:our showroom	HO;Lg
bb:our £	WB@NN
bb:out :	BHn=4
bb:out at	.KTFe
bb:out by	(WXSX
bb:out for	N?54a
bb:out in	=M;^[
bb:out of	MVFj=
bb:out on	V8U1N
bb:out to	6IS>b
bb:out {x}	XL6IW
bb:outside your	ALW<Q
bb:over #	7L]?W
bb:over at	<J^DQ
bb:over on	',Z6[
bb:over the	RHB?^
bb:over to	[MB=Q
bb:owes you	2K<>n
bb:p #	5HBaQ
bb:p a	XM;LS
bb:paga hasta	cKAB=
bb:page #	"D9M~
bb:pago :	YG>@P
bb:paid $	8LMNg
bb:paid :	DLHMc
bb:paid at	mNDB6
bb:paid back	aNEFE
bb:paid before	pLI?3
bb:paid by	Z="2Y
bb:paid for	OHa@A
bb:paid in	KI@A_
bb:paid on	XA'@X
bb:paid out	2K5Hu
bb:paid the	4K?Jm
bb:paid to	2ES=[
bb:paid until	hKTG/
bb:paid up	VKt?%
bb:paid with	3I>Hq
bb:paid within	rMDB0
bb:paid you	OJ8>[
bb:paid £	=LANg
bb:paid €	?NMNc
bb:paint :	_K?BN
bb:para el	.L@Ar
bb:parent even	5I>.w
bb:parish hall	ENIAg
bb:part #	FI:Eb
bb:part and	:LQGX
bb:part £	fKLO:
bb:parte il	;LEJg
bb:partir del	BL@Bd
bb:party on	]F@CL
bb:pass is	FLhI7
bb:passport expir	EJA9c
bb:passport runs	?LOCW
bb:past due	dKBK@
bb:patient :	@JEIb
bb:pay #	]IR=G
bb:pay $	jJKM7
bb:pay and	iLID:
bb:pay at	mMK>5
bb:pay before	[A68P
bb:pay by	~A8)*
bb:pay date	,A>Kx
bb:pay for	WKb:?
bb:pay in	aLGGA
bb:pay increase	<LJMe
bb:pay it	S;C7[
bb:pay no	eNKI9
bb:pay noth	5MCLm
bb:pay of	DbFMH
bb:pay on	aYJ@A
bb:pay online	tKA;/
bb:pay out	0FDKp
bb:pay period	/H3L|
bb:pay the	cA5/J
bb:pay until	4L]G^
bb:pay up	gN?K9
bb:pay within	gNMK:
bb:pay without	cLFH=
bb:pay you	"FCA~
bb:pay your	_<88L
bb:pay £	oEEI6
bb:payable by	]B98L
bb:payable on	cB6?D
bb:payable to	"F68~
bb:payable with	CCACc
bb:payer pour	aJGI?
bb:paying the	_G;8I
bb:payment #	W7CEO
bb:payment $	7lNO:
bb:payment :	[^>A>
bb:payment and	LOcF?
bb:payment by	wDA60
bb:payment date	5;ELo
bb:payment due	N)7*^
bb:payment is	<^.;h
bb:payment must	nKE77
bb:payment of	8U74m
bb:payment on	DZ;ET
bb:payment plan	W@3BP
bb:payment receiv	%BLM|
bb:payment to	;JA9j
bb:pays by	aKC@I
bb:pays the	5KBEi
bb:penalty by	gNLD:
bb:pencill in	COJ;g
bb:pencill you	IOKEa
bb:pension on	8aCIQ
bb:per person	DNLKb
bb:period :	;FN@_
bb:period beginn	FI:Ii
bb:period cover	>MNLY
bb:period end	9M;Nj
bb:period ending	D9KE]
bb:period from	IMdL?
bb:period is	DLdL?
bb:period of	ZFaE9
bb:period {x}	1H_HL
bb:periode :	HM=Kg
bb:periodo :	>L>Cq
bb:periodo de	@LCGd
bb:permanent resident	LN@Lb
bb:permit ends	LMAKa
bb:permit for	GKcG@
bb:phone by	SNG=Z
bb:phone call	FNFGb
bb:phone line	=LK@a
bb:phone on	ENHKb
bb:photo of	=N:k7
bb:photograph at	>NEi;
bb:piano lesson	]J<>M
bb:pick up	;^+]T
bb:plac on	>MG;i
bb:place at	DMBGc
bb:place on	1I=Ds
bb:plan :	?^_CH
bb:plan by	]M;]=
bb:plan end	DIfJ9
bb:plan ends	JKfJ:
bb:plan for	FKgb3
bb:plan is	8KbKG
bb:plann for	Ec5'R
bb:please by	FLcC2
bb:please clear	GNI_<
bb:please collect	@NHb@
bb:please do	cM=G<
bb:please hand	WNJS?
bb:please let	TNDU8
bb:please make	aOJFE
bb:please pay	~FE;"
bb:please remit	kJEB;
bb:please send	^G?NF
bb:please settle	bODAE
bb:please tell	CNFc>
bb:please transfer	eNC@=
bb:plot #	DFP=a
bb:pls pay	gNLM:
bb:plus tard	T?MPK
bb:policy effective	BL/Kv
bb:policy inception	@E:Bg
bb:policy number	NO;Jh
bb:policy period	?DoA7
bb:poll day	BJC>c
bb:pop round	?NF[N
bb:pos :	DNEJe
bb:post by	QK<;X
bb:post dated	mNLL3
bb:post it	=OGd?
bb:post on	DK@Ff
bb:post the	XOG7^
bb:post to	AMCCf
bb:postmark by	jMHD7
bb:pour le	Y?4a:
bb:premis on	9Kg>@
bb:premium of	jKAJ7
bb:prend fin	>D[@L
bb:prepaid card	=GEGd
bb:present cover	HNfO;
bb:previou balance	<GOOh
bb:previou inspection	JNCIc
bb:pric valid	LL:Le
bb:price good	FL9Ld
bb:price held	9LBLh
bb:price is	a^;A>
bb:price until	6ISC_
bb:print :	JLB<f
bb:print date	9LDEk
bb:print on	aLEFA
bb:print time	HNLEa
bb:prior read	dNON<
bb:prior to	DNGLa
bb:pro is	>JXKN
bb:prochain relevé	9A@<i
bb:produc on	BLHNc
bb:promis for	]G@>L
bb:promis to	8N@Bj
bb:promoción válida	CL?Ge
bb:proof of	9K;k6
bb:protect you	FNdI=
bb:protection is	@NVLP
bb:provid the	aNKM@
bb:prélevé le	9kCJ8
bb:prélèvement le	O<>GZ
bb:prélèvement à	XaDI8
bb:public on	BNGHa
bb:publish on	HFDMa
bb:purchase date	9F;Kj
bb:put it	XNF>S
bb:période du	BL:Mn
bb:q #	GMFJa
bb:quarter to	ZF>>S
bb:que su	ALaHD
bb:r #	eI%0J
bb:rabi #	>J3bE
bb:ran out	DK9If
bb:rata entro	bLFG@
bb:rate #	dFIJ?
bb:rate of	:KVJT
bb:rate on	9FiH;
bb:rate shown	@L:Ig
bb:re :	:K?>n
bb:reach the	OIFb?
bb:reach us	hG/X2
bb:reach you	#I-3~
bb:reach your	/9EBs
bb:read by	AOBf=
bb:read date	DNGMd
bb:read on	;ICCn
bb:read period	NO=Md
bb:read your	IKBGd
bb:ready by	?H79i
bb:ready for	=BIbH
bb:ready from	HMFLa
bb:ready on	aKJHD
bb:receipt #	FKIAd
bb:receipt :	GKFBd
bb:receipt date	GNILa
bb:receiv $	;LOOe
bb:receiv by	eI3b&
bb:receiv from	<MKLb
bb:receiv on	GLGKa
bb:receiv thank	aNOO@
bb:receiv £	?KOOb
bb:receive it	hNF@@
bb:receive the	ALGKd
bb:rechnungsdatum :	@DBDd
bb:record date	4KAFj
bb:record up	LN@La
bb:redeem by	:I8<j
bb:ref :	=H:Em
bb:reference :	DMJKa
bb:reflect in	eOLH;
bb:refund to	9KCJe
bb:register by	@N@m4
bb:register on	HL?Cf
bb:register through	LObH?
bb:registration as	HMdL<
bb:registration expir	>MWML
bb:releas on	IF=G_
bb:relevé de	=D@?f
bb:remain in	INbL>
bb:remit by	gICB9
bb:ren #	>GXEP
bb:rendez vous	9LG@i
bb:renew automatically	AI8Mk
bb:renew before	?INEa
bb:renew by	3Hn1@
bb:renew on	YB:D^
bb:renew so	9JSKS
bb:renew your	;JKBc
bb:renewal date	<IhE:
bb:renewal notice	MK0Ko
bb:renewal on	7F]BL
bb:rent for	8KEEg
bb:rent is	Qa:BJ
bb:rent to	cNVD8
bb:reopen on	@MBCh
bb:repay your	aNBDC
bb:replac the	@I:Ff
bb:reply by	7G:Hd
bb:reply to	4I:=i
bb:report date	IOHJa
bb:report on	<K?Bk
bb:report to	?H9aS
bb:request on	KOG=i
bb:requir by	XFd7,
bb:requir to	;KX4[
bb:resident park	BMW=S
bb:resolv on	=NHKg
bb:rest by	ZNK@K
bb:rest on	0JUEY
bb:retir on	EK?Hd
bb:return :	:E>QZ
bb:return by	ELDe;
bb:return for	<L8W^
bb:return is	=NH[Q
bb:return on	@KB_E
bb:return or	CNK>b
bb:return the	<MHWO
bb:return this	^IG@R
bb:return to	2K<hK
bb:review your	EJ;Ig
bb:ridgefield washington	<LeK<
bb:right to	7JGaN
bb:rijbewij is	HIhE3
bb:ring us	4MAl8
bb:road clos	FM<Gd
bb:road tax	MJh::
bb:room #	7LCFh
bb:room from	DO?<h
bb:round on	KH>SV
bb:row f	aKA@M
bb:royalty statement	BLEEb
bb:rs #	Q8?1]
bb:rs .	mE9X0
bb:rt #	BHCGh
bb:run of	:LJLh
bb:run out	ZHj=+
bb:runs from	<HBGg
bb:runs on	aJ5EV
bb:runs out	J<y;+
bb:runs to	0AN3a
bb:runs until	5DB1f
bb:runs up	>NFGa
bb:régler avant	_F;=I
bb:s $	iG7E<
bb:s :	7I[EK
bb:safe deposit	;LaDE
bb:safety certificate	LOcL<
bb:sail on	:K?Ch
bb:salary on	RZ8GM
bb:sale of	HM?Nb
bb:sale until	INCGa
bb:salt road	DNIFc
bb:same day	IOU_:
bb:sans règlement	gIEJ9
bb:sat {x}	EM>>i
bb:saved card	7[FIX
bb:saving account	TX=HJ
bb:saving on	@IFFf
bb:saw you	HN@Ka
bb:say so	8KDi@
bb:scaffold goes	ANAJc
bb:schedul for	MV??V
bb:schedul read	AGDHh
bb:school by	=O>g@
bb:school clos	DNDEa
bb:school office	eOFM7
bb:scrutineer by	BODc?
bb:se cargará	XW=DE
bb:season on	5KN>a
bb:season open	<J@@h
bb:second on	dMKL=
bb:second payment	kIML5
bb:secretary by	OOFb8
bb:section #	HL=Lc
bb:section for	LOcF?
bb:see it	KL?D_
bb:see you	<GC4l
bb:seed potato	BMJCa
bb:seen on	DLHKa
bb:seit dem	DL>Hd
bb:send a	MLaZ6
bb:send back	@NCh8
bb:send by	JJ47b
bb:send in	aNBX>
bb:send me	RLAb4
bb:send the	XLDZ7
bb:send this	MJJ@Y
bb:send us	VI=c1
bb:send you	5NKKi
bb:send your	7F>>l
bb:sent by	<LHEe
bb:sent out	LMBKb
bb:sera prélevé	AhEH5
bb:sera versé	@FGLa
bb:serv by	HN@=g
bb:server #	CMMOa
bb:service :	;IU;S
bb:service charge	RC5Hd
bb:service date	)Da<J
bb:service due	5DhN;
bb:service from	HN;Mi
bb:service period	FL7Ln
bb:service will	IK8Lh
bb:será el	7JR?Y
bb:session #	>>:fB
bb:set for	aHEED
bb:set up	[=5<a
bb:settl at	cM<?C
bb:settl before	iMHE7
bb:settl by	lL??6
bb:settle by	_H=;I
bb:settle up	eN>B?
bb:settle your	eKDI8
bb:settlement date	fFDL<
bb:shall be	8VU5_
bb:shall commence	BKDLb
bb:share of	HMB>a
bb:sheet #	:IGHi
bb:shop by	UJdA+
bb:shop for	aM@BE
bb:shop until	9NDBc
bb:should arrive	OE<:a
bb:should come	[N>CZ
bb:should have	7M?:m
bb:should reach	1J:]Z
bb:should see	:MGKf
bb:should the	^L]?1
bb:show on	RK@GW
bb:shown are	?L9Hg
bb:shut at	aNF@B
bb:shut for	[M?JR
bb:shut from	GNFKb
bb:shut on	P>aWA
bb:shut to	FNAGe
bb:si no	7M:YY
bb:sich bitte	<MFe@
bb:sie #	dMGD>
bb:sie am	UD,8^
bb:sie bis	0DG^W
bb:sie den	eE:W.
bb:sie ihre	5N=]Z
bb:sie sich	?M?bE
bb:sie sind	DO@Da
bb:sie spätesten	gJHH9
bb:sie uns	NLUV>
bb:sign :	MM<Gf
bb:sign and	BLCaC
bb:sign before	?K=TZ
bb:sign by	7L>aY
bb:sign for	@KV<W
bb:sign on	UJ4CZ
bb:sign the	FOKa?
bb:sign up	2J44u
bb:since :	MLEJa
bb:since {x}	GLaLA
bb:six month	4A5hF
bb:slip back	@OCe<
bb:slot on	CMFBe
bb:small busines	@KKKb
bb:so before	_L@R5
bb:so by	EI1aN
bb:so is	JNQ_8
bb:so it	kMA96
bb:so look	4LF@k
bb:so on	;MaEI
bb:so that	TL<aC
bb:so the	SFK5S
bb:so we	TN]R8
bb:so you	SJQ@P
bb:so your	2FOAg
bb:son terme	IMaJ>
bb:sort it	jMF@:
bb:souscrit le	ELAHb
bb:spare part	9JCCe
bb:spend it	3DbKM
bb:spent on	^FWE6
bb:spätesten am	X?SOF
bb:spätesten zum	aLLKA
bb:st installment	cNNO>
bb:staat uiterlijk	<LJIc
bb:stand expir	HNaM?
bb:stand order	NL=UR
bb:start :	CL5Bo
bb:start again	SC?9W
bb:start date	.EC=j
bb:start from	=NaJL
bb:start of	GK7Ii
bb:start on	IDH4a
bb:start with	bIFH@
bb:start your	DMGFb
bb:start {x}	HLuE-
bb:state pension	FHFJa
bb:statement clos	DLDHb
bb:statement date	5IEGo
bb:statement ending	FG8Fi
bb:statement for	AL;Jh
bb:statement is	DNFJc
bb:statement period	LM7Ln
bb:statement to	HM;Eh
bb:statement will	@JGLe
bb:statement {x}	CMEJb
bb:stay date	MOaNA
bb:stay on	YN:C]
bb:stay up	CN8Fi
bb:still be	9KRRP
bb:still unpaid	kLEG5
bb:stop on	C8g.D
bb:stop open	BMfG:
bb:stop work	9Ge?A
bb:street on	FJDDd
bb:strike on	IM?Ha
bb:student account	AMFLa
bb:su contrato	<IiC6
bb:su cuenta	VW@DH
bb:su póliza	<HQA[
bb:su tarjeta	UAeD.
bb:suite à	9K@Hk
bb:sum must	cOMF=
bb:sum not	cNFD?
bb:summer term	LOJ>_
bb:summon to	BOGHc
bb:sur votre	GX5SN
bb:switch off	=HTJT
bb:switch to	>H<YU
bb:t m	CE@Cd
bb:table for	>KAbF
bb:take effect	<KSKU
bb:take it	WF>a<
bb:take place	)F7<|
bb:take the	NB;=b
bb:take this	T7aCG
bb:take until	=N<<i
bb:take your	6Ga?F
bb:taken away	?CFFc
bb:taken by	+<^WS
bb:taken from	BCEMc
bb:taken off	a^IN<
bb:taken on	aT14G
bb:taken out	>a?NH
bb:tard le	T?MPL
bb:tariff finish	MN=Od
bb:tarjeta de	DLbG>
bb:tast is	9LG?j
bb:tax #	-H<Dz
bb:tax expir	KNdO=
bb:tax for	<LYJL
bb:tax invoice	>LEHh
bb:tax of	dJ7IA
bb:tax on	OK^<G
bb:tax return	<MAYY
bb:tax year	3H'Hy
bb:tb #	DLILc
bb:te betalen	aGDCD
bb:tell me	:MUb@
bb:tell the	3LXJa
bb:tell us	+HUm%
bb:ten year	?O_LE
bb:tenancy is	@NoL3
bb:tenancy start	EL<Jf
bb:term :	H?UaJ
bb:term and	ENfK:
bb:term are	bNIL?
bb:term begin	DNGIc
bb:term ends	BHL>[
bb:term is	<L]HK
bb:term of	9LDEa
bb:term on	9KjK:
bb:term start	IOFFa
bb:term {x}	KO?Kc
bb:termin :	8I?Ei
bb:termina el	REX>G
bb:termina il	?J=Dd
bb:terminat on	7Ca?J
bb:terminate on	?ElB8
bb:test :	AM:Z[
bb:test due	<E^a.
bb:test from	EN=Ee
bb:test on	@J7:p
bb:th ave	KM3Mf
bb:th of	6aHJK
bb:th st	>NIOf
bb:than #	<L;U_
bb:than the	dOLC>
bb:thank for	1HBBr
bb:thank you	YC>CQ
bb:that come	HOjN6
bb:that fell	=NE>e
bb:that is	V?H]@
bb:that it	eNEQ7
bb:that make	>FS;Y
bb:that mean	VC=Y9
bb:that take	^I??I
bb:that the	9IA>k
bb:that you	aF^7A
bb:that your	>K_?J
bb:that £	aNLJB
bb:the #	XQ?(Q
bb:the $	DKC?f
bb:the account	i?>C=
bb:the agm	PI;7Z
bb:the agreement	1KYHX
bb:the airline	AMDAb
bb:the amount	aONMB
bb:the annual	=LG[N
bb:the arrear	bNJC?
bb:the assessment	bOIIA
bb:the baby	THA=T
bb:the back	aKDQ>
bb:the balance	^K@CG
bb:the ballot	:M?=j
bb:the bank	W8.PP
bb:the blood	ENEc>
bb:the board	.J=_[
bb:the boiler	4J3Cn
bb:the book	aHRb/
bb:the box	9NB_[
bb:the car	NHa=C
bb:the card	#dNNV
bb:the cash	?K9:m
bb:the claim	DNHd:
bb:the clas	@NARa
bb:the clerk	TNG6_
bb:the clock	IH?^G
bb:the close	aNV@F
bb:the clubhouse	UK>CW
bb:the collection	CDKJd
bb:the committee	OG>YM
bb:the company	EHV@Y
bb:the concert	NI</a
bb:the consultation	VM?HS
bb:the corn	DMJHa
bb:the council	@BS6a
bb:the counter	DGBbK
bb:the courier	=LEEd
bb:the court	_B.CM
bb:the cover	BKaIE
bb:the date	aH=:O
bb:the day	ma%M6
bb:the deadline	WM?<W
bb:the deposit	^LV>B
bb:the desk	NJT7W
bb:the difference	L^B>J
bb:the draw	=MDEk
bb:the driver	XNG]:
bb:the election	CN;Fg
bb:the embassy	>NG=i
bb:the enclos	>NBVR
bb:the end	^Hd?6
bb:the fee	aG<>W
bb:the final	/_UFN
bb:the flat	5IZ1S
bb:the flood	DI8Gi
bb:the follow	<LG]N
bb:the form	eK;6U
bb:the free	:Cd>F
bb:the full	^LD8L
bb:the garage	ZIT>H
bb:the gate	1JZ8^
bb:the green	?NIAi
bb:the half	0OHNq
bb:the hall	1J89v
bb:the hear	TI5MV
bb:the heat	bM:GE
bb:the hedge	9L5Xa
bb:the holiday	ZJ@9N
bb:the hospice	JE@Bd
bb:the house	WI4@S
bb:the hut	aN>DO
bb:the instalment	bCACD
bb:the insurer	7L[CY
bb:the issue	>JVEP
bb:the judge	aLEED
bb:the key	aKICC
bb:the keys	KKeB:
bb:the kitchen	KNBa<
bb:the landlord	TK=CX
bb:the last	JVh&D
bb:the late	6JFFh
bb:the latest	oIB77
bb:the lease	8KQ[M
bb:the library	ULS6U
bb:the lift	8KECf
bb:the link	@MFW[
bb:the lock	=MHaM
bb:the lot	ZNH@M
bb:the mail	2K^1Y
bb:the money	wDI'0
bb:the month	jCA7F
bb:the morn	VJA@Q
bb:the new	,^[NM
bb:the next	ND&.l
bb:the night	7JT:^
bb:the notice	TN?VL
bb:the offer	?L@Ef
bb:the office	KG/]I
bb:the old	HCU>R
bb:the one	#[S7f
bb:the online	ZNCZ6
bb:the open	aM59Z
bb:the original	<NFaT
bb:the panto	MG=;a
bb:the parish	gLU@6
bb:the parti	NIR@S
bb:the pay	;cFLC
bb:the payment	FBC;b
bb:the penalty	aLEDF
bb:the plan	5Ea;M
bb:the pool	8Ha:J
bb:the portal	FL<aC
bb:the post	5LARg
bb:the practice	gEGA<
bb:the premis	9Lh<@
bb:the present	?MfL;
bb:the price	:MIMc
bb:the public	;L<Cl
bb:the publisher	<KCCd
bb:the rate	^N9?U
bb:the register	^NaA8
bb:the rent	HM?[S
bb:the rest	gI<5C
bb:the result	ENIBa
bb:the revenue	MM@=a
bb:the right	=M^BK
bb:the roman	@LHDd
bb:the room	bJa;7
bb:the same	hMB2I
bb:the scheme	8KaFT
bb:the scrutineer	<M>h7
bb:the season	*IL8d
bb:the second	pIEC/
bb:the secretary	SMZ[5
bb:the shar	NL;aE
bb:the shed	7LWWZ
bb:the shelf	5I7dO
bb:the shop	QL3Ra
bb:the sign	?OKXP
bb:the slip	9NCaN
bb:the snow	<N>Ij
bb:the statement	BNaKH
bb:the sum	mDDB8
bb:the summer	MNN?Z
bb:the survey	@L@ZW
bb:the swimm	CMaFE
bb:the tenancy	7MeKF
bb:the tenth	kK<F5
bb:the term	XHeA:
bb:the test	AOHFc
bb:the third	XK>^>
bb:the three	^K<IJ
bb:the time	UKeU4
bb:the treasurer	UJ;:W
bb:the trout	MK7>e
bb:the two	<F8?l
bb:the van	RJN<R
bb:the wedd	VJ<7W
bb:the week	[ID5N
bb:the whole	_MZE;
bb:the will	XH6HP
bb:the winter	ALAKc
bb:the work	CLG=c
bb:the year	NCI6]
bb:the £	N?>3[
bb:the €	IJJ;]
bb:them in	aOCT8
bb:them to	VI@?a
bb:there are	AOIJd
bb:there by	CN49h
bb:there is	7KMJf
bb:they'll be	:K=e?
bb:thirty days	XH_B5
bb:this agreement	@JOIY
bb:this amount	DIH=b
bb:this bill	PJ8Ea
bb:this by	la?N'
bb:this card	CHD>b
bb:this certificate	KOfK:
bb:this date	=NCAi
bb:this estimate	<J:Ai
bb:this flyer	@K>Cf
bb:this form	<MD@g
bb:this from	a8HMJ
bb:this invoice	>N>Mh
bb:this is	^J<AJ
bb:this isn't	VLE@O
bb:this letter	NKaK<
bb:this month	FB7Ca
bb:this must	gN@F;
bb:this notice	FL;Fh
bb:this office	AN>_U
bb:this on	LaHAH
bb:this one	aLj<0
bb:this period	7GJKk
bb:this policy	CLbGB
bb:this price	,H6Bt
bb:this section	HL=Lc
bb:this sum	eL?AB
bb:this to	LE@?_
bb:this up	gLB:F
bb:this will	9^XJD
bb:this year	eJ:GH
bb:this year's	ZM=Fc
bb:those of	WI;GS
bb:three days	PL=?[
bb:three lump	?OFOc
bb:three year	DNfI<
bb:through :	3Fi>@
bb:through on	OD2H]
bb:through the	^K^<@
bb:through to	=MVFO
bb:ticket #	<LUE[
bb:ticket is	>LEDa
bb:ticket on	AMT@[
bb:ticket to	ZM^?<
bb:till #	3IaCK
bb:till och	@GTCS
bb:time :	5K@@t
bb:time and	>MOFZ
bb:time between	@NJ@f
bb:time limit	kIEI5
bb:time on	dYX74
bb:time to	aJ>_3
bb:time until	=NH_C
bb:time up	bMIL5
bb:title date	GMFLa
bb:title title	FMFKa
bb:to #	BEN"d
bb:to :	SHf:;
bb:to a	1DY5T
bb:to akela	VMHV?
bb:to an	<IRAT
bb:to any	TL9VE
bb:to appear	ANAEg
bb:to arrive	lMA3=
bb:to be	u9Ja%
bb:to change	?OHf;
bb:to clear	nOF8<
bb:to come	^GR:F
bb:to date	pM[>,
bb:to drive	VMdJ4
bb:to finish	6K(:s
bb:to follow	JND?Z
bb:to give	NKO6]
bb:to have	cJaF4
bb:to its	0F_7K
bb:to keep	ZGZR9
bb:to leave	7=b:Q
bb:to look	=L<bI
bb:to make	IJ=C^
bb:to me	rM@M-
bb:to midnight	ZNfI5
bb:to mr	WL:f2
bb:to our	AL=Fl
bb:to pay	V>#&_
bb:to play	BOCHa
bb:to reach	dJ0Y6
bb:to remain	KLeC<
bb:to renew	;N0Md
bb:to repair	EN:Gc
bb:to run	@Me>?
bb:to say	^NVG<
bb:to see	kL<A:
bb:to send	JH:6g
bb:to start	=OE@e
bb:to stay	QMn?,
bb:to stop	[G=8W
bb:to take	@NBAf
bb:to the	b:<c=
bb:to this	7N7l<
bb:to those	eNES6
bb:to us	kF7]0
bb:to visa	BEDMc
bb:to work	MPdM<
bb:to you	"?M;~
bb:to your	%R1@~
bb:to {x}	WHN@N
bb:to £	=GJHf
bb:today and	ZK^M;
bb:took out	JNgL9
bb:top it	eNAF>
bb:top up	C^T5J
bb:tot en	P@VWA
bb:total £	BLMJa
bb:town hall	SLG?T
bb:trade in	;OECh
bb:train #	RN7De
bb:train on	JK9De
bb:transaction date	9MKMg
bb:transfer it	^O@AJ
bb:transfer on	GGCIa
bb:transfer the	VMH>P
bb:transfer this	?GKMd
bb:transferr to	ANCLb
bb:travel insurance	<LLFY
bb:treasurer by	kNB<6
bb:trial of	@IoK1
bb:trip date	=JbEC
bb:try again	SGH?T
bb:try your	hD?H7
bb:tuesday {x}	@OCaO
bb:turn #	;KbGA
bb:turn into	aMQJ<
bb:twelve #	IM<Ne
bb:twelve month	JOcM>
bb:two days	Hc7>J
bb:two part	CKBMa
bb:two week	GKE;a
bb:two year	9JtD0
bb:u het	JJ@:^
bb:u krijgt	9F=Bh
bb:uiterlijk op	]G<]5
bb:uiterste betaaldatum	eAAB=
bb:um ausgleich	gKD;C
bb:under guarantee	JNaMB
bb:under the	T@79Z
bb:under your	FLgN9
bb:unfit for	NO@Nb
bb:unit #	3HT[R
bb:unles you	CKo29
bb:unpaid after	LH8D^
bb:unpaid on	kJBH5
bb:until #	1MN;c
bb:until :	9Fa4I
bb:until after	DL/Ai
bb:until the	YKD6V
bb:until {x}	EN;aQ
bb:up :	fJ>?C
bb:up at	4MU=]
bb:up before	VM9Ca
bb:up by	gBG9M
bb:up for	?KPIW
bb:up from	ANBJe
bb:up front	bMHIA
bb:up is	<I<aN
bb:up on	,)m%L
bb:up till	=LWCS
bb:up to	J<ZOH
bb:up until	DH-ba
bb:up with	d>50L
bb:update your	NH<>a
bb:us a	<M=m3
bb:us before	WG"j>
bb:us by	_BWY&
bb:us have	mK;K1
bb:us in	IN9Qa
bb:us is	9Ja:K
bb:us know	8MhDA
bb:us no	QO@YH
bb:us on	L<C#e
bb:us the	aL4XC
bb:us to	_L<a0
bb:us until	3J:Nd
bb:us what	IN@aC
bb:us will	DK^>I
bb:us your	>K;dL
bb:usd due	cLLK>
bb:use by	1B:Em
bb:use code	;K7]Q
bb:use it	/Eh7R
bb:use them	CLg;9
bb:use until	CNG@a
bb:used by	;Lg>A
bb:used for	7FaDO
bb:used until	CLnC0
bb:used up	8L]>O
bb:using the	FNbE?
bb:uw betal	CI?Ec
bb:uw parkeervergunn	GHgD7
bb:uw rijbewij	HIhE3
bb:v #	=JQUT
bb:valable jusqu'au	<EM9^
bb:valid #	?MZHL
bb:valid after	CLaKE
bb:valid for	9FWEU
bb:valid from	EF=Gh
bb:valid on	@HNFW
bb:valid only	?NQAU
bb:valid through	DKdL?
bb:valid thru	B=aBI
bb:valid to	>Eb8C
bb:valid until	5BR)X
bb:valid up	DMnF3
bb:valid upto	@J]IF
bb:validity :	IIaBA
bb:validité :	<Gg<<
bb:value date	ZH<=T
bb:value of	CIBHf
bb:van de	9I7aL
bb:van {x}	^HQ3H
bb:van €	EA8;a
bb:vence el	XFbC0
bb:verliert am	HIaI=
bb:verloopt op	=BY=O
bb:vers le	;D=V[
bb:versé le	<CDCg
bb:vertragsende :	@FRAS
bb:verzoeken u	aLJE>
bb:visit :	BL5Dn
bb:visit of	bH@@D
bb:visit on	CMBCi
bb:void after	1@k;A
bb:von #	RK3;X
bb:voor de	:JY_<
bb:voraussichtlich am	=IEJe
bb:vote by	>ODf:
bb:votre abonnement	6W[@J
bb:votre carte	AEb;F
bb:votre compte	IY;VI
bb:votre contrat	>I^DH
bb:vous avez	UE8VC
bb:vous disposez	X>@[>
bb:vous est	9J@@g
bb:vous le	SKa=?
bb:vous seront	?LIGc
bb:válida del	EMDHb
bb:válida hasta	:DX<Q
bb:w e	YH9DT
bb:wage on	^>7<L
bb:want by	[H2QJ
bb:want it	cKCa2
bb:want the	aNXM8
bb:ward #	@GBEf
bb:warranty ends	HKbJ9
bb:warranty on	<HN=]
bb:was cancell	MN:Nf
bb:was clear	BNMOb
bb:was due	GH:1e
bb:was grant	KNaLC
bb:was install	NOANa
bb:was last	KM>Nb
bb:was made	NOaOA
bb:was on	9K?Ln
bb:was paid	/MEKq
bb:was payable	8NMNj
bb:was taken	=EAJn
bb:was to	@O>Ij
bb:was written	MO=Mc
bb:wash machine	@I]>X
bb:washington #	<LeK<
bb:water from	?NNLV
bb:we are	RK:>Z
bb:we ask	bNLF@
bb:we can	[I-PP
bb:we confirm	ENCMb
bb:we don't	>LW]C
bb:we expect	bLKF@
bb:we get	aM?AJ
bb:we got	2GFEl
bb:we had	1_<FW
bb:we haven't	WJ^7B
bb:we hold	ZL>TP
bb:we hope	]NJ>I
bb:we inspect	FOGMa
bb:we keep	fNXC3
bb:we last	JMCGa
bb:we must	fNQ:;
bb:we need	^K:d)
bb:we receiv	4JJJc
bb:we receive	cNMN>
bb:we renew	CLBJb
bb:we shall	c^P6:
bb:we start	TM=AY
bb:we want	FM?Aa
bb:we will	UQV5I
bb:we won't	8LHNi
bb:we wrote	;L?Li
bb:we'd be	aMKHA
bb:we'll charge	1mDI7
bb:we'll collect	ScJ@5
bb:we'll have	f?36L
bb:we'll keep	YJS]2
bb:we'll look	T=@7W
bb:we'll pay	+=IEv
bb:we'll send	6A57r
bb:we'll take	UX>JG
bb:we'll transfer	9KLIi
bb:we'll try	b<@=G
bb:we're clos	:IZ=T
bb:we're open	DPJKa
bb:wedd of	9J=>h
bb:week #	?I5X]
bb:week :	YLHa=
bb:week ahead	aH<V;
bb:week and	UMcG:
bb:week before	iI=;;
bb:week ending	<D<Jk
bb:week from	BNLLc
bb:week of	.I98}
bb:weekend :	FM;Kf
bb:well fargo	ACGJb
bb:went out	MHFKa
bb:went through	8LDNg
bb:what you	]I:YC
bb:when :	]]5Q@
bb:when it	[J_O6
bb:when the	_JW;=
bb:when we	dIJM?
bb:when you	n@(3H
bb:which by	@M@f?
bb:which is	]FP5G
bb:which should	eNK@<
bb:which was	EOBKb
bb:which will	6]3bG
bb:which you	KJaa;
bb:wie immer	VW>BH
bb:will arrive	7I>Fm
bb:will be	"ZO;l
bb:will bring	8IB=i
bb:will call	4IVYL
bb:will cease	<BaBE
bb:will close	4GI@e
bb:will collect	QdLF<
bb:will come	E;D;g
bb:will commence	CNFIa
bb:will do	aMYA9
bb:will expire	1<LdF
bb:will go	ca2D:
bb:will have	,GU0b
bb:will leave	&hEJG
bb:will no	>I_CF
bb:will not	3D>Bl
bb:will pay	-=aFc
bb:will reach	6G:Ho
bb:will renew	_F8MM
bb:will send	2IGEo
bb:will show	?LGMe
bb:will stop	AIhG:
bb:will take	gAKL<
bb:will terminate	IKgJ9
bb:will therefore	;FOI]
bb:will work	LLAKa
bb:wilt u	LLCZ@
bb:wind up	;FZAN
bb:window clos	bJA>E
bb:wiped on	:H^DJ
bb:wir am	T78?X
bb:wir bitten	eIFC<
bb:wir buchen	kCKN6
bb:wir ihnen	;LGKd
bb:wir überweisen	7KHLh
bb:wird am	RIR7L
bb:wird bis	<LCFg
bb:wird ihnen	AKMLa
bb:with a	UM?TL
bb:with code	CNBId
bb:with effect	9FXES
bb:with fine	hL@F8
bb:with me	kNG=8
bb:with our	GM<Ge
bb:with thank	BLKLa
bb:with this	9H9cT
bb:with us	E>_3X
bb:with you	"BQ)u
bb:with your	<TP_P
bb:withdrawal date	fIBM:
bb:withdrawn on	VKbI=
bb:within #	cD2b3
bb:within the	^JH4K
bb:without a	@G5[T
bb:without fine	hNEI8
bb:without hot	HL:Gd
bb:without it	QM>?Y
bb:without surcharge	dKEH<
bb:won't be	-H3?v
bb:wordt op	]H>CK
bb:work :	<JOCY
bb:work at	@NWGR
bb:work day	>CgGA
bb:work days	@J<:h
bb:work in	9LA=h
bb:work on	>GR>V
bb:work out	CM<Kh
bb:world book	DMEAd
bb:would have	0H6@t
bb:would like	eOG??
bb:would you	WNB[<
bb:writ by	5LdN6
bb:write to	4MVd?
bb:written off	<MFIf
bb:written on	BJALh
bb:wrote on	>MHMd
bb:wurde am	BK<Lf
bb:x #	<I<Ai
bb:xx #	H[K@R
bb:year #	AC-6z
bb:year and	;Lw@)
bb:year before	>L<Hf
bb:year clos	ALjH4
bb:year ended	=H;Hh
bb:year ending	(@KCa
bb:year ends	JK6Lk
bb:year from	(L'K~
bb:year guarantee	DNgK9
bb:year on	8HYFZ
bb:year start	;NaMK
bb:year to	NE?8a
bb:year {x}	=K)J{
bb:year's cover	MO=Nd
bb:yes by	>M=R]
bb:york ny	eGML<
bb:you #	0G8;t
bb:you :	aC57J
bb:you a	[LN@D
bb:you and	UM6_D
bb:you are	<Ed%O
bb:you as	TMgH2
bb:you asked	>MNG[
bb:you at	+Ki7S
bb:you back	/LCBm
bb:you book	0LLPb
bb:you bought	5JXCW
bb:you by	5?>Ar
bb:you can	<>:kO
bb:you can't	<L@bR
bb:you cannot	WN]E8
bb:you collect	hNKF:
bb:you come	=MWC^
bb:you could	^L@?N
bb:you do	bJ86K
bb:you fly	NL-_Q
bb:you for	>B>>k
bb:you gave	<LZHP
bb:you get	YMaA:
bb:you had	=MBDg
bb:you hand	ML<=[
bb:you have	WBm<6
bb:you haven't	3J_RG
bb:you hold	+G{9-
bb:you in	=L8_T
bb:you is	:KVFR
bb:you join	ELBFb
bb:you last	?H6El
bb:you left	JNCHa
bb:you let	QMNX<
bb:you may	(HQYR
bb:you moved	AM:Ei
bb:you must	IGmW"
bb:you needn't	7K<Bj
bb:you no	<OY>Y
bb:you on	U@"Gc
bb:you order	UJ48]
bb:you owe	oH:87
bb:you paid	"IE?~
bb:you pay	vFKO'
bb:you pick	eJDJ<
bb:you say	:bBIL
bb:you sent	@OJGa
bb:you settl	0LCJo
bb:you settle	fLFI8
bb:you should	,Ja3d
bb:you sign	,IaQI
bb:you sort	_OIH@
bb:you stay	>M[=T
bb:you tell	6LbS=
bb:you the	"G76~
bb:you through	6L[BN
bb:you told	HN<Fg
bb:you took	JNgL9
bb:you transfer	iOIG7
bb:you travel	cNL=;
bb:you until	cGK^7
bb:you up	XM]96
bb:you used	BO<He
bb:you were	HK4?g
bb:you will	PAO9U
bb:you with	JN@EZ
bb:you work	BN>Lc
bb:you £	@EDKc
bb:you'd like	TNH]?
bb:you'll be	<L8Zd
bb:you'll have	*HL3t
bb:you'll see	ZH<?K
bb:you're in	IOIf;
bb:you've been	JMBHb
bb:you've got	ZLBY?
bb:your #	aDY4A
bb:your account	]F3+Y
bb:your addres	9JaOP
bb:your agreement	INaM=
bb:your application	KK=?a
bb:your appointment	AJ5Eq
bb:your balance	-DeMJ
bb:your benefit	]B:?Q
bb:your bill	WI;JS
bb:your blue	KMaN@
bb:your boiler	P>FGY
bb:your by	cMEAA
bb:your car	=FG=a
bb:your card	aQ9"T
bb:your case	RG5:]
bb:your check	]I<?M
bb:your cheque	h]=:3
bb:your child's	2FVQX
bb:your claim	=E>An
bb:your clos	=L^IK
bb:your complaint	@IA?f
bb:your contract	:IlA<
bb:your course	MO?Jb
bb:your cover	>LXIM
bb:your delivery	FNbN@
bb:your deposit	RN<A]
bb:your door	3HM5a
bb:your driv	OOdO<
bb:your electricity	@L<^X
bb:your employer	:HHEh
bb:your favourite	>GIA]
bb:your fees	[K>KI
bb:your final	O?^BC
bb:your firm	VJ;CS
bb:your first	+DCYc
bb:your flat	4ID@f
bb:your flight	JNBLa
bb:your form	;LA_Q
bb:your free	_EK]:
bb:your gym	EKfG;
bb:your health	CN=aJ
bb:your holiday	NC@HY
bb:your home	MKfH;
bb:your hotel	HHBEa
bb:your house	?NDYZ
bb:your invoice	7KLOf
bb:your is	FLbLG
bb:your kitchen	@JA;d
bb:your landlord	@NELc
bb:your last	3CB@i
bb:your late	[JL>L
bb:your lawyer's	GK<?e
bb:your lease	8CWCQ
bb:your letter	IMDMa
bb:your library	KNiM7
bb:your long	IL=Nd
bb:your membership	>IBGb
bb:your money	VO[K;
bb:your name	:Lge/
bb:your new	3a"Zg
bb:your next	YK%RQ
bb:your nominat	:IIKh
bb:your number	OH8ZT
bb:your old	KGP:T
bb:your on	TF9=X
bb:your own	CLTa>
bb:your parcel	:K<<h
bb:your part	kMB?5
bb:your passport	7HXh8
bb:your password	?BU>T
bb:your pay	8g@FK
bb:your payment	h1,7J
bb:your phone	@MZHS
bb:your place	[N@;L
bb:your plan	;LYEN
bb:your policy	9HaDI
bb:your post	CMaH@
bb:your premium	gNDL8
bb:your prepaid	_JZI:
bb:your present	EKmI3
bb:your previou	IO5Mk
bb:your record	MO?Lb
bb:your registration	BLaKC
bb:your rent	c;H>E
bb:your replacement	AMB?b
bb:your request	CM>YY
bb:your return	=L?/r
bb:your road	;I<=i
bb:your roof	@HXAR
bb:your salary	.Y9Gd
bb:your saved	7[FIX
bb:your saving	,X=Bg
bb:your scan	FNHCc
bb:your season	DMgH<
bb:your seat	aMEa2
bb:your share	gI>=A
bb:your shop	ZKZC:
bb:your spring	JJ9>a
bb:your start	?L;Z]
bb:your state	FHFJa
bb:your statement	dM=I?
bb:your storage	GMbK>
bb:your street	@K6Bo
bb:your tax	MK2dE
bb:your tenancy	DFBDb
bb:your ticket	NL^<H
bb:your till	=N^HJ
bb:your to	mID=;
bb:your trial	CMcL?
bb:your two	;JfEF
bb:your until	8LsD.
bb:your van	GLeH=
bb:your vehicle	KGa<?
bb:your wage	c=7[>
bb:your wallet	dLP??
bb:your was	HMFIc
bb:your wash	LMaL>
bb:your water	dG5IN
bb:your way	<H?Ck
bb:your will	7FR[N
bb:your work	;Ij=?
bb:your £	KD?G]
bb:yourself by	kLG@2
bb:zahlbar bis	a>12P
bb:zahlbar ohne	aLFHA
bb:zahlen sie	nIB6:
bb:zahlung bis	eLBE=
bb:zeitraum {x}	?L9Km
bb:ziehen wir	LcCC>
bb:zone #	FMFFf
bb:zwei wochen	gIJ>7
bb:{x} #	X<]2G
bb:{x} $	Z"5FL
bb:{x} :	gJS;;
bb:{x} ;	RDQa@
bb:{x} a	=L7Il
bb:{x} al	WGX4G
bb:{x} annual	EJE@i
bb:{x} at	YMab1
bb:{x} au	7G]EJ
bb:{x} balance	CLLNc
bb:{x} beginn	@MOO_
bb:{x} bis	/Fe5I
bb:{x} date	lJIG?
bb:{x} direct	C?OOb
bb:{x} e	EJbF@
bb:{x} ending	INgO9
bb:{x} expir	NOcO>
bb:{x} for	8L9Gn
bb:{x} in	ZL>KR
bb:{x} interest	;LKMg
bb:{x} is	UO7Jc
bb:{x} issu	MO;Na
bb:{x} late	:KGMe
bb:{x} lift	BL>Hc
bb:{x} not	<I9Lm
bb:{x} on	eMAJ@
bb:{x} or	LI9SW
bb:{x} payable	<OMOe
bb:{x} payment	SD9Mg
bb:{x} please	=MJDe
bb:{x} r	6FHMm
bb:{x} report	KLCKa
bb:{x} rt	EJJKc
bb:{x} so	WI:9V
bb:{x} the	XD:@Q
bb:{x} through	/BEBc
bb:{x} thru	CK2Hq
bb:{x} till	EN9Mi
bb:{x} to	,Ca:a
bb:{x} tot	EMY>L
bb:{x} until	+Da[?
bb:{x} will	@MDEf
bb:{x} with	INBHb
bb:{x} y	XL5CW
bb:{x} your	IN?Lc
bb:{x} {x}	^F6CN
bb:{x} £	Zo+:'
bb:£ #	db+-I
bb:ª parte	;LEJg
bb:ª rata	bLFG@
bb:à la	dH>>B
bb:à payer	bC17I
bb:à rendre	GC6i2
bb:à régler	_B7;I
bb:à son	IMaJ>
bb:à votre	DLEHa
bb:à échéance	:HVCT
bb:échéance :	c?]H3
bb:échéance le	<IXEO
bb:über #	8H:Gk
bb:überweisen sie	hH=6C
bb:überweisen wir	:LHKf
bb:überweisung bis	lG==1
bb:€ #	LU3,c
bb:€ am	SaFL3
bb:€ au	MM@GV
bb:€ bitte	eKF<=
bb:€ fällig	dLGJ<
bb:€ jusqu'au	hKGJ8
bb:€ le	rGFI/
bb:€ si	dLKC>
bb:€ vous	@LKKa
bb:€ wird	=:GJk
bb:₹ #	DLHIa
f:!	22Z]T
f:#	=EHEs
f:$	ODM@[
f:%	a>RHD
f::	G;KKa
f:;	[:LWE
f:?	SfVH8
f:aan	DM]_9
f:ab	;8^WK
f:able	aIX;@
f:about	"<W:i
f:above	QBV9M
f:abschnitt	CMCGa
f:accept	<FCZa
f:acces	9M:YX
f:account	V];?N
f:accountant	<KVAZ
f:accru	dK;DA
f:ach	@JKMc
f:act	>L?Gf
f:action	Z:5E^
f:add	^Da28
f:added	fD7AG
f:addres	JEc=E
f:adds	IH>Ad
f:adjust	=L<Im
f:adjustment	>KWHS
f:admin	<L@Jj
f:administration	?JABh
f:adult	DK@?i
f:advance	3HTUR
f:advice	YN?DY
f:ae	LN@Mb
f:affect	9ME[V
f:afraid	CNa?M
f:afresh	AOh@;
f:after	i=i9.
f:afterward	IKW<O
f:again	?Ql2E
f:against	EFjM:
f:age	9LTC_
f:aged	MOANb
f:agency	FDL?[
f:agent	SF3Ac
f:agre	bK=FH
f:agree	OK?Da
f:agreement	]X9;M
f:agréer	UMK<T
f:ahead	@FWPS
f:aid	=>TC^
f:akela	ZJG@N
f:al	WDI=S
f:alarm	;NaKL
f:all	C91Hr
f:alle	4GY:S
f:along	>MFAj
f:already	P8./r
f:also	hUMP7
f:alter	_<_J9
f:alway	bG-FZ
f:amount	RLN*T
f:ams	CMIFf
f:amt	]GB>J
f:an	@MaQD
f:and	I@L]O
f:andernfall	aK5W;
f:annual	[CVV@
f:another	GUnG5
f:answer	2E?aa
f:ante	bAS5?
f:anybody	?LV>X
f:anyth	S6JIX
f:anytime	=M:Bj
f:apk	EMAFe
f:apologi	3JHFo
f:appeal	fKD7N
f:appli	QDc1C
f:applicant	GMALd
f:application	EH]^@
f:apply	>EPJa
f:appointment	5EEjE
f:approv	@H4;s
f:apr	:H=Hi
f:april	;EIBd
f:aprè	aJ3:T
f:arbeiten	_OSI@
f:are	_LaF8
f:area	[K]C@
f:aren't	FMcI>
f:around	AJo6>
f:arrang	]M><W
f:arrange	@K_a9
f:arrangement	KKbAG
f:arrear	iW7<;
f:arrest	8M<_N
f:arriv	:H<XY
f:arrive	,[GaT
f:as	7<>aa
f:ask	>UUOT
f:asked	BCKbK
f:asking	DJAEf
f:asks	EN_a8
f:assessment	>I0?w
f:assessor's	FN@Ld
f:assur	VIZ:F
f:assurance	@Ma@E
f:atm	GLLMa
f:attach	aF?@O
f:attend	0FITY
f:attestation	DJ?Id
f:attract	dK6U3
f:au	H>TXH
f:auch	>KG_?
f:aucun	@J5Ak
f:aucune	@K;Gj
f:auf	O:^6K
f:auftrag	YI@CS
f:authority	LIW@N
f:auto	<=^3N
f:automatiquement	IM7Li
f:autopay	X:IGQ
f:available	^^FU6
f:avant	A=]TJ
f:avec	<H]>N
f:average	?LXKN
f:avis	daA>4
f:avoid	[X?=H
f:award	5KADp
f:away	aWg;0
f:b	@=V0a
f:back	P7R.^
f:bag	GNP;c
f:bags	;K;Wa
f:bail	_H58Q
f:bal	8DhM=
f:balance	)BCA{
f:balie	GLaE?
f:ball	RN<_>
f:band	@KL?c
f:bank	PI79d
f:bar	dH9?B
f:barclay	BKKKa
f:barn	6J:cJ
f:base	=IJAc
f:basic	5HQJ]
f:battery	NNaKA
f:bay	EM?Ef
f:baz	aH::G
f:be	D>]^D
f:because	I@X<S
f:bed	EC96f
f:bedrag	5I::r
f:beforehand	3Z[CJ
f:begin	o?B?>
f:beglichen	CK=Kf
f:bei	f?E0I
f:beim	XEb=9
f:being	W?:6a
f:beitrag	O;S8S
f:beiträge	EJ;Ef
f:bell	9KA>l
f:belong	BLDMc
f:below	8EW:Z
f:benefit	"^>3m
f:best	GG0Ua
f:betaald	HL=Bf
f:betalen	LL?F_
f:betrag	G?K9a
f:better	RKf?;
f:between	*B&W_
f:beyond	=Ja>L
f:bezahlt	XK<HO
f:bien	NM?FZ
f:big	2HGfA
f:bij	UEW?D
f:bike	ANEFd
f:bill	b/&,Y
f:biller	jIG?6
f:bin	UG:EX
f:bis	LPZ*L
f:biscuit	?KNKW
f:bit	<MRYK
f:bite	gIBC>
f:bitte	Z.T"R
f:bitten	>M<Fd
f:bizum	O?:FW
f:black	7E5iC
f:bleibt	XU=BJ
f:bles	3eFGN
f:blijven	9@n94
f:blind	IMFIa
f:blood	>IO>^
f:board	<GX;Y
f:boat	]L]F8
f:body	GMBDc
f:boiler	9JHaM
f:bon	BMBaB
f:bond	YI4WK
f:book	<4EmF
f:booklet	<E>^J
f:borrow	7LIAi
f:borrower	JN@M^
f:both	3IEaP
f:box	5BOR]
f:boxe	>H98n
f:boy	GLDDg
f:bpay	eFD9A
f:branch	8CWTS
f:break	7Jj9>
f:breakdown	=IPK[
f:brief	=KZg5
f:broken	>LEIe
f:brought	9H[@O
f:build	GJ[W@
f:builder's	8I=Ek
f:building	MNdO=
f:bus	?H6Sh
f:buse	HNBAg
f:busines	]GI;M
f:but	Q@SNJ
f:buy	L>XVF
f:c	L@Y0S
f:ca	;K;2r
f:cabin	PNL_>
f:cachet	JJbIA
f:café	>K<6i
f:cake	ZOIZ?
f:call	.9VhG
f:came	YI?SI
f:can	7XXRL
f:can't	?<p_0
f:canal	CLI<i
f:cancel	X[Ua3
f:cancell	WD7Aa
f:candl	>LEGf
f:cannot	NCea2
f:capital	DMJIb
f:car	@FeID
f:card	OTTa9
f:care	4BaDS
f:carpet	:L>>i
f:carry	=FfAB
f:cars	<J9<j
f:carte	PH]@C
f:cash	eQQY0
f:cashier	6G=<~
f:cat	CMDFa
f:caus	4]@H_
f:cent	DEa?F
f:centre	XAQ]:
f:certificat	>JH<b
f:certify	BL9Ik
f:cette	NCa?H
f:chairman	_F;;Q
f:chambre	BL=Ej
f:chang	?ZQ<T
f:change	>OZ=U
f:charg	OZV4E
f:chat	ZL<?V
f:check	R:HVL
f:cheer	DHN,k
f:chemistry	CLJLa
f:chequ	kLFF:
f:cheque	[aJ4D
f:chf	IM7Hl
f:child	EB.@q
f:chocolate	<LEAe
f:choose	3=lM<
f:chosen	KO6Cm
f:chp	GLJIa
f:christma	1I>2w
f:chèque	aLIL?
f:ci	WC^?A
f:ciao	OL>D_
f:claim	BFK/g
f:claimant	DMFJd
f:class	aKY??
f:clean	OHJ?[
f:clear	M>XBS
f:clearance	=NMOc
f:clerk	HI9>j
f:client	KHACc
f:clinic	OC3SX
f:clos	:?HTc
f:close	UEM4V
f:cloth	SK>QS
f:club	SJ>CX
f:clutch	IM;Hk
f:coach	3E=WW
f:code	Y=OEL
f:coffee	BIU_>
f:cold	XJ;WP
f:collect	*VaJU
f:collection	^L]D=
f:colour	IMaMF
f:com	_LA8K
f:coming	QE@[L
f:comment	AN=_I
f:commission	=E<VU
f:committee	G?8hJ
f:como	FMbJ?
f:company	MA]6M
f:compte	N@@ZK
f:con	8AU5_
f:concern	?J>Hh
f:concert	TE3DZ
f:concession	8D:=m
f:condition	6DbCL
f:confidential	9D;Cg
f:confirm	3J;Aw
f:confirmation	:?89o
f:consumo	9a;CK
f:consumption	FM;Lj
f:contact	:C7Xb
f:continue	BKhH:
f:continuou	CK>Fe
f:contract	-@U9Y
f:contrato	=IVAQ
f:contribute	fL@E:
f:contribution	.J9^^
f:contrôle	CLAGd
f:copi	JGD7e
f:copy	J?F1a
f:corner	=NZ<R
f:corporation	aI?:Q
f:cost	OPbCA
f:costume	bJ9@T
f:cottage	TJ?aF
f:council	0FG:o
f:count	ZJJ:R
f:country	LJY?L
f:county	>EQ=a
f:coupon	FM@Dd
f:cour	dK?BN
f:course	SGj;7
f:court	_C6/X
f:cover	W;_8G
f:coverage	SF]9G
f:cr	=EIIg
f:credit	+>NKr
f:cross	bHJ9B
f:crown	BMaJC
f:cs	<NJFf
f:cuenta	IN=Nf
f:current	0EY<a
f:customer	aAM0M
f:cut	7IN?_
f:d	C=V0X
f:da	EBb4N
f:daarna	[Cj-.
f:dahin	bCPAB
f:dal	DDA@a
f:dan	SB_8>
f:danach	g?c/0
f:dank	=D8@l
f:dann	>LaBE
f:das	X<KQF
f:data	;Ya>A
f:dated	HJ0;m
f:daten	ALKKa
f:day	N=fL?
f:days	KZY7I
f:de	?PiP9
f:deadline	9CAJj
f:deal	BL?=e
f:dear	"-0d]
f:death	@L7Jo
f:debit	@a"Cp
f:debt	mL;=8
f:december	lD8A4
f:decision	PJ;aF
f:declan	DH=Ed
f:deduct	87;Es
f:deductible	8H_DJ
f:deduction	WK9LV
f:default	dJCM>
f:del	H9,Tb
f:delay	UK:9a
f:delight	]NNb6
f:delinquent	kLJL5
f:deliver	KI-Bp
f:deliveri	DO?Ef
f:delivery	*D,Jz
f:delà	_IZ@<
f:dem	a<Y8B
f:demande	<E]=L
f:den	Q4b"K
f:departure	DL>If
f:deposit	-<5Zj
f:depot	XLI^<
f:der	H3RXN
f:des	E>CTa
f:desc	CNHGe
f:description	Z?B5R
f:designation	LOFJa
f:desk	HFi3D
f:despué	eAG^5
f:deux	8JFHe
f:di	/AGfC
f:diagnosi	AKEHb
f:dial	[NaM7
f:did	SJ:=]
f:didn't	?FDCj
f:die	GRh,G
f:dies	AJ>Hb
f:diesem	YEaG;
f:dieser	>NELe
f:difference	NOCMa
f:different	=aFMD
f:dinner	2DV_B
f:direct	H9&Iy
f:director	AGFKb
f:disc	<IROS
f:discharg	aI<:R
f:discharge	CL?Ij
f:display	<DoD9
f:disregard	AO@Le
f:distingué	UMK<T
f:district	?GH@a
f:diversion	DJ<S[
f:do	"INTj
f:doctor	IIj?=
f:doe	NOcO=
f:doen	>J9Jl
f:does	A8a3S
f:doesn't	MCB7b
f:dog	GMaCM
f:dogs	<OKGh
f:doing	4LR_G
f:dollar	FMGIa
f:don't	=3mMD
f:donc	<LCKg
f:done	BCDeM
f:door	BC'Rg
f:dose	8DB7q
f:double	=MJHf
f:down	@ab1K
f:dr	8F;4v
f:draft	cIC<D
f:draw	LKS@X
f:drink	AL@Fd
f:driv	RIi68
f:drive	>G]SJ
f:driver	aG@TJ
f:drop	NE9YT
f:du	Q3QHF
f:due	]9,:_
f:duration	ILcJ?
f:dust	ANGGc
f:duty	aKU99
f:défaut	hMFK:
f:démarche	FL<Hf
f:día	S?W;L
f:días	?MI@e
f:dû	6DKLh
f:e	A4WUM
f:each	MOXc9
f:earlier	1Ip9A
f:earliest	ZL[G8
f:early	89L2d
f:earning	IM7Ki
f:easter	CHa0Y
f:easy	BJNc;
f:eat	?A_7J
f:economy	=F92r
f:education	?JaAN
f:ee	BG@Cc
f:een	6Be1K
f:eens	aGAFE
f:eftpo	FLLKa
f:eigen	DEW=O
f:eight	4_N[B
f:ein	X6a/B
f:einbehaltene	<J:Gl
f:eine	PEf>:
f:einen	<JaIK
f:einfach	6JLaG
f:eingegangen	^J>KF
f:either	SJ=SR
f:el	H5c"M
f:electoral	KMIKa
f:electric	=MHKi
f:electricity	cBV@@
f:eleven	BN?Df
f:else	4EMWT
f:elsewhere	BMdFB
f:email	)AMYd
f:emergency	:MB[P
f:emi	GNEEa
f:employee	CJ8Hk
f:employer	9HKDd
f:employment	:CJ<b
f:empty	7LhV>
f:enclos	FC[;U
f:end	EU@2c
f:endet	AI:Ah
f:ends	S:BRQ
f:energy	]F;AT
f:enforcement	eOHI@
f:engineer	>G%fQ
f:enjoy	6K^[E
f:enough	ZfM;1
f:enroll	ZG6Bi
f:enrollment	AIGGb
f:enrolment	aE<DH
f:enter	<MH<j
f:entfällt	]J@HH
f:entitl	HOCIa
f:entri	LKb[4
f:entro	PF/^G
f:entry	0FMZW
f:entstehen	IKBEa
f:envelope	KF?Q[
f:equipment	DMH?d
f:er	9FNAc
f:eras	EMi?9
f:erhalten	2D.=w
f:erhoben	jLCG4
f:erledigt	@JEKb
f:es	L7,^]
f:ese	CJd@?
f:est	DB@XW
f:este	2LDEo
f:et	A=YWJ
f:eur	=@JRZ
f:euro	NEE6]
f:even	DA/Ua
f:evening	?MDDg
f:event	GOCKc
f:everybody	4H>Qh
f:everyone	7^R7T
f:everyth	aG>OM
f:exactly	HOAKb
f:exam	XF19[
f:examination	aGD:J
f:example	4IXIT
f:except	JcCI?
f:exces	AL:Gl
f:exchange	9H[=V
f:excit	8MKBi
f:excus	IODBd
f:exmatrikuliert	ZG>JJ
f:expect	7ERR^
f:expens	;N?aN
f:expense	@NWHQ
f:expir	G;;^T
f:expiration	BL9Km
f:expire	OLa;A
f:expiry	1BL>j
f:explain	<NBBj
f:extend	5Ia9G
f:extension	RaX:B
f:extra	RCX;P
f:f	9?SbE
f:face	^N9IZ
f:factura	N;ADY
f:facture	YO^@;
f:fail	gI]<5
f:fair	>Nc7X
f:faire	;I:Em
f:faithfully	cMGL@
f:fall	bCK5F
f:fallen	GM9Hg
f:famili	dHXP4
f:family	:CFj:
f:fancy	XFZ@@
f:fare	4FMQ[
f:farm	aHDDB
f:fast	9L[TL
f:fault	ALL@^
f:fecha	GG:?j
f:fee	MJ:bN
f:fees	:CNK[
f:feet	:Ka[E
f:female	BLBIa
f:fergal	aN?MW
f:fetch	@LWDW
f:field	@DE;a
f:file	cERL;
f:fill	)Ee=Z
f:final	[]M=G
f:finance	JEX:N
f:financial	aKA=D
f:find	;HHOf
f:fine	j@BJA
f:fined	<NGe;
f:finger	GM<Ji
f:finish	D>c0G
f:fiona	^N4Kb
f:firm	DOAaD
f:first	P=cX;
f:fish	BDHBa
f:fit	aN=EL
f:fitt	>JSVQ
f:five	KWV_=
f:fix	aK?IE
f:fixed	;J?Cj
f:flat	WI2]I
f:flight	aIRX=
f:floor	:KO]I
f:flower	ENB<g
f:fly	RL]@G
f:flyer	>KDMf
f:fob	YL=HU
f:fois	aI?KI
f:folder	CNIIa
f:folio	NO>Oc
f:follow	m@UN1
f:food	dE>X:
f:for	BDSaL
f:force	BL>Jj
f:forecast	FMBKc
f:forget	:M]FL
f:forty	<M_CP
f:forward	7J?Dp
f:found	GG[:N
f:fr	9C@f<
f:frai	:CX3Z
f:frau	K>8>c
f:free	B:AIh
f:fresh	3GYA]
f:freundlichen	@MYKT
f:fri	:E1^V
f:friday	VF19b
f:fridge	8K?:h
f:friend	<Ia>S
f:frist	>JUFS
f:fristgerecht	ZJ^D:
f:from	@@XHX
f:front	1FI>r
f:ft	HMHGb
f:fuel	>FUAW
f:full	";QIp
f:fully	>LHaK
f:fund	I<MVS
f:further	_;:7a
f:fällig	BH>Dg
f:für	LCh<<
f:g	=CQ3]
f:gaat	[K;8R
f:game	UNY;F
f:gap	GNkN5
f:garanti	VN?MR
f:garantie	=I6Fm
f:garden	@KEBe
f:gardener	<JFMg
f:gas	7H@Fq
f:gave	<aIFZ
f:gb	<ZiF9
f:geben	_F7BJ
f:geehrte	BB=Ab
f:geehrter	@B=Bc
f:geen	8F7;q
f:gegen	bMCJC
f:gegenstandslo	ZG;DP
f:geht	]D2a=
f:gelöscht	;KBDg
f:general	>L_YA
f:gern	QLdT2
f:get	B>]8X
f:gets	SELk3
f:gibt	ZI>FL
f:gift	1CQ9a
f:give	-E^;a
f:given	IFb6I
f:giving	<L5ZY
f:glas	_GdB4
f:glass	9K6cO
f:goes	]>PSC
f:going	KAaMG
f:gone	=XORM
f:good	J8_FH
f:got	KEbPB
f:grab	;HZCO
f:grace	eDP@5
f:gracia	^I^<8
f:grant	HFN1c
f:grati	:D8<o
f:green	eDI2E
f:groetj	aD9Z:
f:gros	XG&=k
f:ground	@M@Dj
f:group	AL@Ra
f:gruß	WEa:C
f:grüße	ALBDe
f:grüßen	@MYKT
f:gst	<I:=r
f:guarante	FKb:E
f:guarantee	:ID>i
f:guest	FG8_I
f:gute	8Jb=N
f:h	XC/2[
f:haben	TG^@B
f:hacer	<LDGf
f:had	@F1aT
f:half	V=POI
f:hall	1G9Nf
f:hand	_AbJ7
f:hang	9MOI_
f:happen	;Ca;M
f:happy	*FZR]
f:hard	pM9;8
f:hasta	FBR=V
f:hat	ZU-d:
f:hate	QObH=
f:have	?>UPX
f:haven't	dI1QM
f:having	DMH@b
f:he	[AVd5
f:he'll	1H<Sh
f:he's	=Jb=N
f:head	SIQ/a
f:hear	%GaYM
f:heat	@F0^Y
f:hebt	@L=Gi
f:height	JNHJa
f:hello	CLA5m
f:herr	U?T4T
f:het	a8?TJ
f:hi	9<5bI
f:high	dHTW9
f:him	YG:QO
f:hire	;IZa>
f:history	BMKMa
f:hoa	bG@@L
f:hoeft	8G-=u
f:hold	Q<FOS
f:holiday	OA=(e
f:home	:AJVY
f:hon	hIVR1
f:hope	6Lf=U
f:hora	:a8:O
f:hospice	aN=V@
f:hotel	DL>Ff
f:hour	3CW4_
f:hous	6DZAX
f:house	]CN5K
f:how	?V:SX
f:hr	.[VCZ
f:hui	^D?KI
f:hut	JI@^J
f:i	F9KH]
f:i'd	WGP>L
f:i'll	<I6Tl
f:i'm	9J](a
f:i've	JGUc:
f:iban	R]AA>
f:id	AbMY8
f:identification	@LaDG
f:if	oKfH"
f:ignore	RH@WN
f:ihn	ZM;DZ
f:ihnen	2BEZa
f:ihr	<DTEV
f:ihre	L5MBZ
f:ihrem	<IEHh
f:ihren	^J;GK
f:il	>9[ZC
f:im	<[XDK
f:immediately	IK@Kd
f:importe	=J3Er
f:incl	aL>LR
f:includ	Iak.8
f:include	AJ<Hh
f:income	W>+1g
f:increase	6KSJb
f:information	*@D7t
f:inside	@La>B
f:inspect	KN9Ji
f:inspector	<Lb:I
f:installation	AM<@g
f:installment	gIMM;
f:instalment	a/9:P
f:instead	;KT8f
f:instruction	0HO@c
f:insur	BGa;I
f:insurance	0=dCI
f:insurer	:B[8S
f:interest	m<U.9
f:internet	>HaGM
f:into	,DV>d
f:invit	BLFIa
f:invoice	6XC?c
f:iron	:G?Fm
f:is	@CZOV
f:isn't	]C+FZ
f:issu	DAS8^
f:issue	4Gd?F
f:ist	=TCL]
f:it	C<[EW
f:it'll	cHXB:
f:it's	TQaF=
f:item	RC=@^
f:its	-ZG:g
f:itself	RCO0S
f:j	4G_?K
f:jahr	>I^GG
f:january	MGT>T
f:je	?9d"N
f:join	5IF9l
f:joint	@LaGD
f:jour	D?aIM
f:july	3=?Et
f:jun	<DFEc
f:jusqu'au	XCY1H
f:just	T?YMF
f:k	-?HFh
f:kan	fHaE0
f:kann	OJ@AX
f:karte	1Hf@Q
f:kaution	HMDNb
f:keep	JTcAE
f:kein	dE[@6
f:keine	TIZ;K
f:kept	;K^YD
f:kettle	5JV9a
f:kev	9IbGW
f:key	hLCV6
f:keys	7KW7[
f:kg	CJ?>h
f:kind	QJ<[G
f:kinderen	BK5aH
f:kindly	CEU:[
f:kit	TMB<a
f:kitchen	>KYTJ
f:kl	MIDAb
f:km	9C/p5
f:know	T@U0U
f:kommt	?J]:W
f:konto	^>6BK
f:kost	@K:^I
f:kosten	TH6?]
f:ksh	eBD5G
f:kunt	ZJbA7
f:kwh	]AF+Q
f:können	<G]<L
f:kündigung	?E[DK
f:l	8DF>j
f:la	7Hg_=
f:laat	CKV?T
f:lads	aMFEB
f:lag	HKCIa
f:land	NIG:^
f:landlord	HEa1R
f:lane	GKH@c
f:laps	cDCT=
f:large	=KA[X
f:larkspur	?J>Wa
f:las	^_.X7
f:last	]?HWE
f:late	c5"a<
f:later	a>o;.
f:latest	*J4bV
f:law	@IQDV
f:le	a[U%@
f:lead	hOIL9
f:leak	>MaFL
f:learn	>NHGe
f:lease	UEP8Q
f:least	>ZFAY
f:lee	UCA>V
f:left	INK+]
f:leider	>IgG9
f:leisure	bGAAB
f:lens	BM@Ge
f:less	<<_<W
f:let	6B^A]
f:letter	OB8ZX
f:lettre	AJiG6
f:liability	IG@F^
f:library	=M;Al
f:licence	RE]U=
f:liebe	>@8aX
f:lieferung	DMCEa
f:lieu	[H.Ab
f:life	GK5Hl
f:lift	U;-1i
f:light	EL?Md
f:like	C?HQa
f:limit	YH2Db
f:line	X76IT
f:link	;KIIh
f:lion	CNDMb
f:liste	:J>bG
f:little	DM9^M
f:live	5GY9Z
f:load	>MEKf
f:loan	8FR[I
f:location	>HPFX
f:lock	1Fc7K
f:lodg	aIR7G
f:lodge	BMZ@Q
f:log	@M]KL
f:long	<DI8a
f:longer	NCf:C
f:look	.]^HN
f:lose	CNTd6
f:lot	RG=i8
f:lower	bDPb2
f:loyer	?KjC8
f:ltd	HFeFB
f:luck	=M?Df
f:lunch	8LMbM
f:m	B9RMX
f:maand	ALaHD
f:machine	:JTDa
f:madame	1E?Y[
f:made	I8J@^
f:mahnung	;KCHf
f:mail	J>SOR
f:main	BNAHg
f:maintain	^d?F3
f:making	=LbBE
f:male	CLFLb
f:manage	]I9CQ
f:management	4a<FW
f:manager	9Md:K
f:mandat	VH:EP
f:mandate	<MUKa
f:many	/JhXJ
f:march	<M=aF
f:marcu	JI8Bc
f:mark	ZI8HW
f:market	IMIMa
f:marriage	HMGNa
f:mastercard	aIGMB
f:match	RLB@Y
f:material	FMELc
f:maternity	=N_LE
f:maturity	VEVV@
f:may	^6TCG
f:me	J;DCa
f:mean	ZJdB5
f:meanwhile	aOKIA
f:measure	CKFEe
f:medical	:<]-a
f:mee	TIBa?
f:meer	:EE>f
f:meet	R;BOT
f:mehr	4Fa<N
f:melden	JN<Me
f:member	VI_;F
f:membership	=KY<U
f:memorial	aLFGD
f:mend	QJ?RT
f:menu	dMDZ4
f:merci	)?JGl
f:merry	9IGCi
f:messag	c9^F@
f:message	WM;FZ
f:met	LA,m:
f:meter	eD^39
f:method	9KMLh
f:midnight	NF'2q
f:midwife	=MEBb
f:miete	?KPIW
f:mietverhältni	LMCKa
f:mijn	aH?CI
f:mile	1=dQC
f:mileage	?D?Hh
f:milk	[LE<P
f:mind	]FK;M
f:mine	>K<:j
f:minimum	LCX^7
f:minut	CF:aS
f:minute	DOL>e
f:miss	i>^M2
f:mit	R<a8C
f:mitteilung	BJILa
f:ml	=H<Ci
f:mo	CNJMb
f:modem	IL@Nb
f:mois	8Kg<=
f:mon	8D3aN
f:monat	aJN@E
f:monday	1J>=u
f:money	E8M]Q
f:montant	aC5CE
f:month	lGc2,
f:monthly	M@_8I
f:more	E9K.a
f:morn	UI;LW
f:most	3J^5T
f:mot	_KXE=
f:motor	EHX?R
f:move	6Gb3U
f:moved	^C2QP
f:mr	F43@p
f:mrs	W=*'d
f:ms	8F9?r
f:much	4^5D^
f:mud	VKaE?
f:mump	CGBEh
f:mushroom	IM=Je
f:must	D3_[A
f:mutual	9G8Se
f:my	EDc'V
f:möchten	AGgD;
f:möglich	]DR@D
f:n	4AaXJ
f:n'avez	FF7Gh
f:nach	7]SGN
f:nachzahlung	@LaKG
f:nada	-H>Fq
f:name	N?CbM
f:named	<JM=^
f:nd	YaA>B
f:ne	?@j0D
f:near	:NOCe
f:nearly	BJNa?
f:need	3?OKf
f:needn't	2B6Hu
f:neither	qK:58
f:net	7G/Hx
f:neue	1Jn=9
f:neuen	7Hd:I
f:neuer	7KYGa
f:never	?GO<a
f:new	=GhCH
f:next	3SUD]
f:nicht	?4a-V
f:niemand	QJ:_>
f:niet	G2^LH
f:nieuw	AKm@2
f:nieuwe	YJ@a?
f:night	W@A[G
f:nil	64N>m
f:nine	P9;@b
f:no	?:e1[
f:noch	QC8<]
f:nominate	pLD;3
f:non	W7YU<
f:none	7G4Kv
f:noon	M=ZIJ
f:nor	hM<8E
f:normal	JJ@Ac
f:nos	.Ha7N
f:not	;AbAS
f:notary	9L:^N
f:note	7FKAg
f:noth	"MOHp
f:notic	IOU_=
f:notice	A=GIb
f:nous	%=[]M
f:now	:UaBQ
f:nt	cMFH?
f:number	d,O=E
f:nurse	8K8fS
f:o	N?[LH
f:objection	cO[M7
f:oct	FMLKa
f:oder	dEaC2
f:oe	DJ;Dj
f:of	PER@W
f:off	Z9b0F
f:offence	:FRZQ
f:officer	@KMYM
f:official	KOCIc
f:oficina	<IcAG
f:ohne	ZHcB7
f:ok	^F8?Q
f:oktober	?MbHA
f:old	MEd?G
f:om	?G-aO
f:once	i<RW1
f:one	c0QQB
f:ones	=Ii=C
f:online	U>cV8
f:only	X:#Ma
f:ons	:JaEV
f:op	J4VRK
f:open	O>IHX
f:operat	FLa>A
f:operation	GMDEc
f:or	h7]Y+
f:order	RW?0W
f:ordinary	QI;CX
f:original	=J=Gn
f:orla	>L]GH
f:ort	FJHIc
f:other	UEW+O
f:otherwise	pIXK(
f:ou	aLIL?
f:our	=B_FV
f:out	D:WQT
f:outside	QG7:a
f:outstand	9E=>r
f:over	;QkO>
f:overall	FK@If
f:overdue	iNJG8
f:overleaf	;G9>s
f:overtime	DNBJe
f:owe	3;7?|
f:owed	H@)Nk
f:owing	1?G>u
f:own	+FbUI
f:owner	MBaDE
f:ownership	JO<Oe
f:p	I8ZWF
f:pagare	BL?Gb
f:page	5B>Ug
f:paid	:;3=z
f:pancak	?IE6j
f:paper	G;4^R
f:par	ECY4O
f:para	/Fd9I
f:paragraph	6NNNj
f:parcel	[K@BS
f:parent	3H<gM
f:park	0I>Mi
f:part	a:OAG
f:parte	5K_IL
f:partner	THSa7
f:party	dJR8B
f:pas	ZDf;2
f:passe	@KHC_
f:passenger	GM@Jd
f:passport	aA(^G
f:passé	G@[OL
f:past	8GZYH
f:patience	;N^HS
f:patient	==34q
f:patrick's	HNDIa
f:paulo	DJBBd
f:payable	I=J.f
f:payer	PC?JY
f:paying	MaI3U
f:paynow	CL?>e
f:paypoint	fJKJ:
f:payroll	.]4Wb
f:pays	2JW[H
f:payslip	<KaIT
f:pencill	aNWC<
f:pendiente	3HBJk
f:pensez	EKhG6
f:pension	AG6@o
f:pensioner	RM?@a
f:per	^5RV?
f:performance	?JCGh
f:period	aDG6T
f:periodo	AI8Ei
f:permanent	BNGHe
f:permission	[OC=S
f:permitt	MMaBF
f:person	T?=6[
f:personal	CJU=Y
f:pets	@HFCd
f:phone	J;SVN
f:photo	b=aa'
f:photocard	KNfF<
f:pick	/IL>g
f:pin	=MMH^
f:pint	DOKFa
f:plac	WEa_2
f:place	H>QPR
f:plan	VQ^F:
f:plann	MI?Dc
f:plaza	nD<Y3
f:plenty	BOIGd
f:plot	JLEaF
f:pls	fB<BE
f:plus	/B]6a
f:pm	6C3Rg
f:point	[K]8?
f:policy	SAO;T
f:policyholder	IL<Kf
f:poll	DJCDa
f:pool	gK=<D
f:pop	;LlD:
f:popcorn	ENaLB
f:por	Fag18
f:port	<HL6a
f:pos	FMECi
f:possible	aOKKB
f:post	L<VFS
f:pot	9IFLl
f:potato	DM9@f
f:pour	0:_OJ
f:practise	FOW]=
f:premium	ECm99
f:prepaid	@IIFa
f:prepar	^N[A@
f:prepayment	aO<GS
f:prevail	7MaLH
f:previa	AKaFB
f:previou	cDNBD
f:pric	7C84r
f:price	[TG&V
f:primary	HL=Me
f:principal	TDN<Q
f:print	KF?7j
f:prior	YIaK;
f:private	=L9Za
f:prize	UL=f9
f:probably	dNB^9
f:prochain	Ma>D>
f:product	=MCGk
f:program	;IcID
f:programm	DOcE@
f:promis	aL=_B
f:promise	CN9?h
f:proof	7HY7Y
f:properti	BOGNc
f:property	NWcO:
f:proprietor	9LaHL
f:protect	>AK7c
f:protection	?LALe
f:provision	:M?Kh
f:prélèvement	ZB<HS
f:pt	GNHJa
f:public	X=VCI
f:puede	VaS?0
f:pump	>G:?i
f:purchas	>I6Ho
f:purchase	7]1?g
f:purple	WLX=K
f:qr	BONNa
f:qty	aG@=G
f:qualify	TNaGB
f:quarter	aGD@L
f:que	S]K2H
f:queda	4LCMl
f:queri	_]>M<
f:question	2_HTW
f:questionnaire	IOG9k
f:quick	@MRAa
f:quiet	cLNA@
f:quill	_L=AK
f:quit	>N?Jd
f:quota	HMQ@Y
f:quote	ANFMc
f:r	Ca>GR
f:rabi	>GOd>
f:rail	FGBLh
f:rain	IOCFe
f:rais	[K@UG
f:range	HIHEd
f:rata	aJ:DU
f:rate	I:Y9S
f:rd	1[EGj
f:re	7A=Bi
f:reach	9@LQX
f:read	dCEX?
f:ready	PDU2Y
f:real	;H=5q
f:reason	JD]/N
f:recargo	]_BE8
f:receipt	P=<Ea
f:receiv	;9DXZ
f:receive	.JRCe
f:rechnung	?JCIc
f:rechnungsbetrag	<IBMh
f:rechtzeitig	REg=?
f:recibo	9a;JW
f:reconduit	<HSDS
f:reconnection	eOFH<
f:record	5?MS^
f:red	;JbFG
f:ref	IB99f
f:reflect	9LRJY
f:refresher	DLn>2
f:refund	4AX,Z
f:refundable	@JV8W
f:refuse	EIfL<
f:reg	BG=Ac
f:regard	a@BLD
f:register	9H38y
f:registrar	DNFKb
f:rehearsal	@G@6k
f:reken	CL8=j
f:releas	?JN;^
f:release	EOAJa
f:rely	DMH?d
f:remain	NH;_M
f:remark	ELbKB
f:reminder	AE;@j
f:remit	IM>L^
f:remitt	=JH>e
f:remove	RLa>@
f:rendez	>JY[@
f:renew	"<vb1
f:renewal	/ClF=
f:renouveler	HLeJ9
f:renouvellement	9F]EI
f:renovarla	BLeF=
f:renovarlo	BJbG@
f:rent	MEX0S
f:rental	JM=aF
f:reopen	<NJHg
f:repaid	<8CWa
f:repair	8DE8f
f:repay	8JBLj
f:repayment	a?Na7
f:replac	NGaS?
f:reply	BK/Lj
f:report	@CDbM
f:republic	DNX]?
f:request	@YHTV
f:requir	2@ZNb
f:require	NO?Ma
f:reserv	9M?[U
f:reserve	FNIKb
f:resident	>JSaL
f:rest	]ERa8
f:reste	2B6Ds
f:result	,FFbW
f:retail	=J?Ag
f:retest	EHP;Y
f:retirement	CKDLd
f:return	FS4YW
f:review	mFU97
f:reçu	EI9Gh
f:rien	7DSA]
f:right	TD<Ga
f:ring	C=S]I
f:rise	NMB9a
f:risico	DEW=O
f:roll	5Gp1=
f:ron	=I@=l
f:roof	;E3Ol
f:room	U@TII
f:rota	AL6Y]
f:round	PFg(B
f:row	=HASS
f:rs	?QULV
f:rule	=@CJi
f:run	RBI:X
f:runn	;LB^P
f:runs	ZCP1P
f:rusty	ILCIa
f:régler	<K<Jg
f:s	0@GYa
f:sad	9K9=r
f:safe	9aF9^
f:safety	RKc><
f:said	aG:KG
f:sail	_JTL?
f:salary	4HRGa
f:saldo	S_-^<
f:sale	N=EKZ
f:saludo	9NFBi
f:salutation	UMK<T
f:same	DA>Of
f:sample	@G7@j
f:san	bMDJ@
f:sans	L@g0>
f:sat	9HQWR
f:saturday	9J<?m
f:save	UEG>W
f:saving	:INI_
f:say	(GXGa
f:says	KGZ@O
f:scan	@NDdN
f:scheme	HM<Ie
f:schicken	EN@S]
f:school	KA<UU
f:scratch	LN=Jd
f:se	O?GXN
f:seal	=CWXI
f:search	FLBAe
f:season	>Lf[<
f:seat	]=M]9
f:second	b:5HQ
f:secretary	bKYN>
f:section	ZM>UE
f:security	'aQ2R
f:see	4DYKZ
f:seen	:HHaK
f:sehr	::4:l
f:sein	ZG]G:
f:seit	AH<Ei
f:selbst	XKIa?
f:sell	8[WGK
f:seller	?M^DP
f:send	V6BMU
f:senior	YHW7M
f:sent	caC1A
f:sepa	VH:EP
f:separately	DOaLB
f:sept	:NCbC
f:september	aG>CK
f:sera	e7:&U
f:seront	YM_E9
f:serv	QL^N@
f:serve	@L^=H
f:server	CL;Em
f:servic	II1Ak
f:service	ePKD@
f:session	@LL4n
f:set	C>GKa
f:settl	WD1BY
f:settle	JMZ?N
f:sgd	@IAHl
f:shall	SDcN>
f:shar	<?56u
f:share	XF2?V
f:she	:HXRS
f:shed	FFd=F
f:sheet	CLDFc
f:shift	<M[ZC
f:ship	VGT@L
f:shoe	AG>Fh
f:shop	Z>Z;C
f:shopp	7HXCa
f:should	3ATFa
f:shout	JK?YR
f:show	@9S.e
f:shown	=KJH^
f:shut	QJU?P
f:si	+=gX>
f:sich	XRU6D
f:sie	K7T@X
f:sight	KNEDc
f:sign	3LLdP
f:signature	3CZWF
f:simply	aM=Ia
f:sin	@Gb8S
f:sincerely	6L;YV
f:sind	.?SP]
f:singapore	=BJc=
f:single	@KVKR
f:sister	>IYSN
f:six	>Gj9D
f:skip	hG>D=
f:sleev	EOCbB
f:slip	fFX1B
f:slot	?HA]U
f:small	<H@<j
f:smell	;LZHR
f:sms	^IF@V
f:smt	JN<Ne
f:so	N<N>Z
f:society	6L]VG
f:sofern	>KMa7
f:soft	cHL>?
f:software	_MF?E
f:soit	IN?Jb
f:sold	<J[UL
f:solicitor	fMTI5
f:solidarity	;G8U^
f:solo	ZE^==
f:someth	0Hf+Q
f:somewhere	9bFLJ
f:somme	VC:IU
f:son	7JIaJ
f:sonntag	KNAMa
f:soon	6Ff4V
f:sooner	aM6;S
f:sorry	1WL;i
f:sort	aCT.C
f:soup	AMIFc
f:south	GJHHa
f:southbound	EKFGd
f:spare	AK6Hn
f:spend	6HJLd
f:sport	>MEU^
f:spot	?L^BL
f:spread	Z;EIY
f:spring	LE4Sa
f:spätesten	7AUBZ
f:st	p<:0@
f:staat	<K<cF
f:staff	6JK8i
f:stall	[F=aA
f:stamp	eGT8<
f:stand	=8]RU
f:standard	DKgB>
f:start	BB=Ya
f:state	7E[>U
f:statement	@^@FU
f:station	KHW4R
f:statt	@PAH^
f:statu	+@92z
f:stay	"A^AZ
f:step	ZM?DO
f:steuer	EL4Ho
f:sticker	N[I>O
f:still	FPl6>
f:stitch	aLF>I
f:stop	LXR4O
f:stopp	BI6Dp
f:storage	JM7Hf
f:store	9Z:?d
f:strand	9JBbF
f:straße	IN?Le
f:street	8H25x
f:struggl	aMNJD
f:stub	?JBId
f:su	7_LZN
f:sua	>J7;n
f:subject	WB<TT
f:submitt	JN?Lc
f:subs	LMI=a
f:subscription	:I8Oe
f:successful	<NJEg
f:sufficient	adBK-
f:suit	ML@B^
f:sum	jAX98
f:summer	[>[4D
f:summon	WO;BV
f:sun	F@2Ta
f:sunday	dIL<?
f:supply	RMBAa
f:sur	j>&7F
f:sure	M_?AG
f:surgery	;HVWM
f:survey	LLBJa
f:surveyor	ZM=GW
f:suspend	[_?A:
f:swap	3<CAp
f:swimm	ML@;b
f:system	<MFaS
f:t	;AC/n
f:ta	XE9<O
f:table	9I1]_
f:tag	7BjA?
f:tags	>cUK>
f:take	[+_T>
f:taking	8Ka_:
f:talk	HL]5K
f:tan	BM?Gf
f:tank	LJN5^
f:tanker	>K:<h
f:tap	0M?Wc
f:tard	=KRK[
f:tariff	KNcJ=
f:tarjeta	dIX^0
f:tast	eNGE<
f:taste	6M<Ua
f:tax	P16Ie
f:taxable	INFMa
f:te	8>W-Y
f:tea	bD@U@
f:teacher	8K:fH
f:team	DH:P_
f:tear	8F=:p
f:telephone	OIM9X
f:tell	+bK<a
f:ten	a@JSD
f:tenancy	@MLH[
f:tenant	NGX:M
f:tenth	SN>IX
f:term	S=HLS
f:terminat	HNDMb
f:test	P=[MC
f:text	<F:Ua
f:th	TIX;M
f:than	MBkF9
f:thank	H62U_
f:that	U=v?.
f:that's	[6RLE
f:them	P?qG/
f:then	aMw/&
f:there	>:C?k
f:there'll	>K@Ej
f:thereafter	rDO;*
f:therefore	=M<Ep
f:these	=SQ7a
f:they	QDR%Y
f:thing	QG9TX
f:think	F?LB^
f:third	=ONNd
f:thirty	DO^[>
f:this	:PGBh
f:those	fFJ2D
f:though	?JkG6
f:three	S>=HY
f:through	_OGR>
f:thu	BG7i=
f:thur	@MH@e
f:thursday	XHa.F
f:thx	ALGAc
f:ticket	0>KaQ
f:tie	GJ@g<
f:tien	>L@Hc
f:tiene	?LCHa
f:till	A=51q
f:tin	gMQ<=
f:title	XH8@U
f:to	KM[@Q
f:today	4FRST
f:together	N^,8f
f:token	?N?Dg
f:toll	AL4?m
f:too	fa^43
f:tooth	;LAFg
f:top	aDL;I
f:torch	TL?@^
f:tot	G?^0O
f:total	H<RKV
f:touch	@M:Bk
f:tour	CNX]?
f:tout	EMO<]
f:toward	WN@HY
f:towel	ZM<CX
f:town	?LV8[
f:trade	]ND?N
f:traiga	WGS]:
f:tran	ELAIc
f:transaction	9J=Dp
f:transfer	S?.,p
f:transferable	JKbI?
f:transferr	KO=Od
f:transport	<Bd@B
f:travel	5EcJI
f:treasurer	KH6[Q
f:treat	VMJ;W
f:treatment	INaMA
f:tree	?HA9q
f:trent	@GLLe
f:trial	IL?]I
f:trimestre	?NCJf
f:trip	WKjC3
f:truck	QL@?[
f:truste	^MH_<
f:try	QB/Bg
f:trésor	lEAH5
f:trésorier	DJBGa
f:tues	KOHGa
f:tuesday	WF55]
f:tun	ZL:K]
f:turn	LD7T_
f:tv	ANF=i
f:twelve	<M_XA
f:twice	+I@be
f:two	"Nk_G
f:tx	EMGNa
f:type	?JfH?
f:tyre	;L9>m
f:u	>QZ:Q
f:uiterlijk	BL@Ge
f:um	/VG?a
f:un	/WWVN
f:una	=Ih<=
f:und	<;cEK
f:understand	FM@<d
f:underwritten	NNfN:
f:unique	=NBbB
f:unit	I=d&J
f:unles	GGf8B
f:unlock	?GS?Y
f:unpaid	gY9?7
f:uns	??T9_
f:unser	BK:[Q
f:unter	VK@?W
f:until	Y?J6Z
f:unus	?L[DL
f:up	@IUMS
f:updat	5][ML
f:update	aIX>:
f:upi	?LX^A
f:upload	LMTb4
f:upto	RM>L[
f:us	@YWJK
f:usa	[K]C?
f:usd	6EWHS
f:use	W=DZL
f:used	FB?;g
f:user	EMEKf
f:usual	TFI?T
f:uur	=D3aR
f:uw	LF0TZ
f:v	DM<^J
f:vaccination	>Kal0
f:vaccine	AFBAc
f:valable	AL;Ci
f:valid	I?=Hd
f:validity	AGW@N
f:valley	GK9Ig
f:valuation	aL=LE
f:value	cE_99
f:van	E<+a[
f:vanaf	KK;Ef
f:vanzelf	<FX@R
f:variable	?MgE<
f:vat	=D0>v
f:vehicl	:IaCJ
f:vehicle	1Zk::
f:verbrauch	6H6?s
f:verlengen	8Af<?
f:verlängern	<G[b1
f:verlängert	:FV<U
f:verlängerung	BJeG<
f:vermieter	GK;Eg
f:vers	OaGL:
f:versichert	IKaLA
f:versé	DNGNa
f:vertrag	CJa@D
f:verwarnungsgeld	GJ<Jf
f:very	=FkE>
f:vets	]D:a4
f:veuillez	RJH6[
f:via	^E<WD
f:viajar	FMdJ=
f:view	OZO9O
f:village	9NE?j
f:virement	BH<Lh
f:visit	CEZa=
f:voice	?OFOc
f:void	V_RH=
f:vollständig	?KFLc
f:vom	=X3Bc
f:von	2=J5g
f:voor	RaS=A
f:vorauszahlungen	@G6Dh
f:vorgang	NI?GY
f:vorher	XFT<G
f:vorliegt	PJ5EW
f:vos	NGT<Q
f:vote	UNG^@
f:votre	;8a"W
f:voucher	_KaK=
f:vous	4)fRE
f:vóór	=JR=Y
f:wage	ZIB;R
f:wait	^@QBF
f:waiv	[F:>[
f:walk	7IE]Q
f:wall	=J?Cj
f:want	7Vr/G
f:ward	=IQ]E
f:warden	FNjN6
f:warm	VHCa>
f:warrant	hN<H>
f:warranty	WJaI@
f:was	.?7E~
f:wash	=JABk
f:wasn't	_K];=
f:watch	>J[CI
f:water	BA1.x
f:way	P[T;H
f:ways	WMH@T
f:we	G>XKU
f:we'd	6HF?o
f:we'll	IM4Lj
f:we're	N;?RV
f:we've	MC=aN
f:wear	aH<OH
f:weather	VOG:V
f:web	=aAEC
f:website	^B]6?
f:wed	AI;Fn
f:wednesday	FOCFf
f:week	5<[AX
f:weekend	TJa:<
f:weekly	HMELa
f:wegwerfen	ANAHd
f:wei	EMBHb
f:weight	aI>BM
f:weiter	9Fl=:
f:weitere	>K=Hg
f:welcome	DJ9:k
f:well	D9LSZ
f:wenn	CLdG;
f:went	8M?Wh
f:wer	cE>JA
f:werden	R?5I]
f:were	1G?9s
f:werkstatt	>FeD>
f:wet	PK9<a
f:what	^@a4C
f:what's	]J=9Q
f:whatever	SKfG9
f:wheel	F_>JH
f:when	V9:KY
f:whenever	;N=Gk
f:where	.EI5f
f:whether	EHKaE
f:which	JFdBF
f:while	@BfGA
f:who	c>N*M
f:whoever	BMdAA
f:whom	AH<Fg
f:whose	BK=X[
f:why	6a>9X
f:wie	AL<Kg
f:wieder	7L?]S
f:wife's	ANAMe
f:wij	=AF<c
f:wilt	>EbED
f:wind	?Nd7U
f:window	=B18w
f:windscreen	KNbN>
f:wine	BNI=i
f:wir	D8^JP
f:withdrawal	AGCGj
f:withdrawn	=OKMe
f:without	V?lK1
f:wochen	:EVFT
f:wohnung	EG=Ge
f:won't	L?YJL
f:word	aJ;?T
f:wordt	RC^8D
f:work	*MSZa
f:world	HL7?h
f:worldwide	KMaIB
f:worri	?MZ[@
f:worth	>JN<_
f:would	PF_T>
f:writ	5K[XJ
f:write	Y=9<X
f:written	9KNHZ
f:wrong	JW7@Y
f:wurde	?HWCR
f:x	P=B/e
f:xmas	?IKMc
f:xx	CI>Z[
f:y	M:;kA
f:yard	fMJJ:
f:year	D@QC^
f:year's	?KkD9
f:yes	JG_a>
f:yet	5MVC[
f:york	BLK?d
f:you	9LTDb
f:you'd	6>d]E
f:you'll	%;kVD
f:you're	a/NEG
f:you've	6E]1T
f:your	8AJYb
f:yourselv	PL>QS
f:zahlen	@FYBN
f:zahlschein	cJFK@
f:zahlung	N@/<a
f:zazzl	?LFCe
f:zinsen	KNBKa
f:zolang	>IABi
f:zone	9JdBD
f:zu	O;L5a
f:zum	J?S;U
f:zurück	?J=Ie
f:zwei	<IEKe
f:{x}	IH9Io
f:£	?N@Ob
f:à	J/a*P
f:è	[H/9X
f:échéance	7J<Gp
f:été	IN>Ld
f:überweisen	XAH@O
f:überweisung	[K@HL
f:€	NAW:S
f:₹	IMCLc
ff:! !	RKS>O
ff:# !	AKa@U
ff:# #	FLK1b
ff:# $	U9FBS
ff:# %	_>SID
ff:# :	BCCeM
ff:# a	9;Q.b
ff:# am	X?(aF
ff:# and	?C7bS
ff:# appli	hL@G>
ff:# as	?NFaE
ff:# at	VJ2aN
ff:# before	>MFMe
ff:# bis	MO=Od
ff:# book	IL:Mg
ff:# by	@DPOZ
ff:# c	@ER:^
ff:# cash	WK;aA
ff:# cent	IGaGA
ff:# charge	aNEMB
ff:# clos	MO;Kh
ff:# cr	?FJJe
ff:# credit	HJGJa
ff:# d	CFY=M
ff:# day	SN:Ca
ff:# days	AU_0J
ff:# deposit	3H4Qd
ff:# each	^H=8M
ff:# eur	-@L6c
ff:# euro	NEE6]
ff:# fee	iFEA8
ff:# for	I@NMU
ff:# from	8I3Hw
ff:# gb	<ZiF9
ff:# goes	GO?Le
ff:# gst	IMCEf
ff:# h	WE34Z
ff:# has	JJ/[[
ff:# hour	CJ^=I
ff:# if	UI6?_
ff:# in	4F30~
ff:# instalment	ELMMa
ff:# is	0ITbH
ff:# issu	9E_NX
ff:# k	AI1Fs
ff:# kg	CJ?>g
ff:# km	9C/p5
ff:# ksh	eH@H<
ff:# kwh	ED"6~
ff:# l	DK?Bm
ff:# left	=K9Fm
ff:# m	DHN3a
ff:# mile	;EXRK
ff:# minut	AJ=Dn
ff:# month	K?UNJ
ff:# must	DMGDc
ff:# nd	YaA>B
ff:# of	SCM=V
ff:# on	f^IV3
ff:# one	R>NGQ
ff:# or	G<K-d
ff:# over	AJAGf
ff:# p	O?bO>
ff:# paid	&BfRI
ff:# payable	BNKNc
ff:# payment	kNMM5
ff:# per	_>o?+
ff:# plus	=LCHg
ff:# pm	6C3Rg
ff:# point	_OQG@
ff:# r	?KWMQ
ff:# rd	5aNLb
ff:# room	HLBGd
ff:# san	cNFM?
ff:# seat	FL@YN
ff:# shall	8MCLl
ff:# sharp	<MC]H
ff:# single	DKAMf
ff:# st	iCKG<
ff:# t	LM?M_
ff:# tax	KO?Bj
ff:# th	TIX;M
ff:# this	3GLSe
ff:# total	GM>=o
ff:# trip	KOFKa
ff:# unit	BMAJc
ff:# until	MPCJa
ff:# usd	<GSKU
ff:# uur	=D3aR
ff:# was	HM?He
ff:# week	:I_YE
ff:# when	aGNO@
ff:# will	>]'V]
ff:# with	<GZ9a
ff:# x	0C6;~
ff:# year	LHT<T
ff:# {x}	sKW>,
ff:# £	i04T=
ff:# €	KHM-]
ff:% #	<J>El
ff:% .	PIQ?O
ff:% and	VN_D;
ff:% appli	RNdM8
ff:% less	INX@S
ff:% of	eKP;:
ff:% off	_I68L
ff:% on	cNHAD
ff:% p	cH?CE
ff:% penalty	WMLa;
ff:% per	aM6GI
ff:. #	P<XNG
ff:. :	@MSFU
ff:. accru	aLGK<
ff:. by	>LJ_G
ff:. on	[NIa=
ff:. {x}	:F9?r
ff:: #	J=MTT
ff:: $	M@_];
ff:: a	RM9]H
ff:: dr	DICCc
ff:: it	JN7Mi
ff:: k	JO9aG
ff:: mrs	<KFDm
ff:: n	JMcM>
ff:: nil	3JILo
ff:: no	=Gd>B
ff:: none	;H:Kp
ff:: noth	BJ9Lk
ff:: off	KMkI5
ff:: one	<N:Hk
ff:: payroll	@_?MI
ff:: please	9MC_P
ff:: r	9_<FK
ff:: send	R?;A_
ff:: the	aJKB>
ff:: yes	]MaL<
ff:: you	UH9]H
ff:: your	NOEKa
ff:: {x}	Y<RCO
ff:: €	5Gc?D
ff:; it	=NQH_
ff:; no	aNNJ<
ff:; the	WM:_N
ff:; you	^I=LN
ff:a $	fB:Z8
ff:a .	_A08R
ff:a better	_O^M7
ff:a bill	7GD>o
ff:a charge	=L<Jl
ff:a check	9M[a=
ff:a cheque	<NGJd
ff:a copy	VFE?[
ff:a corner	LPaLB
ff:a day	1ETRQ
ff:a deposit	JNDe@
ff:a different	>aGNB
ff:a fine	^N]I:
ff:a free	ML=>c
ff:a full	CHa=M
ff:a head	=KDAe
ff:a kettle	BMX<S
ff:a las	8H:]N
ff:a late	iMJK8
ff:a look	@Ld?E
ff:a m	DLY^@
ff:a month	UV[9>
ff:a name	CODGf
ff:a new	,;pC=
ff:a pagar	CMDIf
ff:a penalty	fLR>7
ff:a place	DFEAe
ff:a prepayment	aO<GS
ff:a quiet	eLED?
ff:a register	VN@NY
ff:a request	7KKGj
ff:a review	iLS?;
ff:a second	dKAIS
ff:a short	;KOTS
ff:a sign	NJ;>d
ff:a slot	CMCaC
ff:a towel	aN=EU
ff:a very	BMDDc
ff:a warrant	hN<H=
ff:a week	4B=?r
ff:a year	7HTBV
ff:a £	LaILB
ff:a été	IN>Ld
ff:ab #	Q>6^J
ff:ab .	=HZCZ
ff:able to	aIX;@
ff:about #	BJ>;g
ff:about $	CNhN8
ff:about a	BNYa=
ff:about the	.K:Iu
ff:about {x}	;H4@n
ff:accept our	FODLa
ff:accept that	=NHKf
ff:account .	CbS@I
ff:account :	TG;KZ
ff:account by	FLFGa
ff:account ending	[;JKK
ff:account is	1K8At
ff:account number	l5=B@
ff:account of	QNK]?
ff:account on	3a=@b
ff:account open	FLMMa
ff:accru daily	fOMK:
ff:added .	aOGIA
ff:added to	aMGLA
ff:addres :	]I5GM
ff:admin fee	BNELe
ff:after #	VH5LX
ff:after .	cIMR9
ff:after due	kNML4
ff:after five	aLWL:
ff:after that	^BmJ(
ff:after the	CKX>V
ff:after {x}	_AB3U
ff:afterward .	PN=A_
ff:again .	QCg4D
ff:again before	:_eI6
ff:again by	:HHLi
ff:again from	CNGHc
ff:again this	?K?Lf
ff:aged #	MOANb
ff:ahead .	;JR=b
ff:all !	7CJY^
ff:all .	XLRZ=
ff:all at	_K>?J
ff:all day	HKJ@a
ff:all of	]M>:Q
ff:all paid	9MECj
ff:all right	ANKKb
ff:all the	IM7:k
ff:all your	:M7El
ff:allowance £	FOJNa
ff:along with	FNKIa
ff:am on	AJFKf
ff:am {x}	>OZCR
ff:amount $	VE/Cd
ff:amount :	@J1Aw
ff:amount due	pE7=7
ff:amount you	@MMOa
ff:amount £	/@99v
ff:an .	aDW7B
ff:an account	XEa@>
ff:an extra	:J]IM
ff:an hour	7K:=q
ff:an offence	?LT_E
ff:and #	QG5j6
ff:and a	]GV[5
ff:and all	[M>JK
ff:and any	WNW_<
ff:and bring	7L^6S
ff:and come	NO?Ob
ff:and cost	aN<YB
ff:and email	?HKFZ
ff:and get	?MDAe
ff:and i'll	>MCNh
ff:and in	JOCKa
ff:and includ	IN@Ee
ff:and is	VL9VS
ff:and it	7M^9Q
ff:and it's	TLeG:
ff:and keep	WLa??
ff:and mail	VN?HW
ff:and night	@OKMc
ff:and no	QHaa3
ff:and noth	HL7Ik
ff:and other	?KINe
ff:and paid	BLKGa
ff:and pay	=HU@X
ff:and pin	FOBKc
ff:and return	:L9<q
ff:and send	BKbFF
ff:and tell	<GJKh
ff:and the	ZCG.Z
ff:and there's	HMHBa
ff:and we	aJ<[E
ff:and we'll	]?P4M
ff:and will	/JT1j
ff:and you	KFU/V
ff:and your	;DQ[O
ff:and {x}	ED3:p
ff:annual rent	KNaMA
ff:annual review	cKIN>
ff:annuelle :	JMBMa
ff:another one	HN@Ib
ff:ante del	UG3:Y
ff:antrag auf	DMbH?
ff:any .	_M?HF
ff:any more	MN8Ki
ff:anyone .	@OHDc
ff:anyone wish	JNGGa
ff:anyth .	D85Fo
ff:app .	7YDZO
ff:appli .	MML@[
ff:appli for	@M>Hh
ff:appli to	aLYJ?
ff:application .	MObK@
ff:apply .	8L=V]
ff:apply for	FH@9f
ff:apply to	LOaMB
ff:appointment .	EL;aG
ff:appointment {x}	FMGCe
ff:are .	XL1>m
ff:are free	/GR6a
ff:are includ	ULg?4
ff:are no	:JKDc
ff:are on	cNHAE
ff:are over	=MBKg
ff:are request	>^VMC
ff:are sorry	:^INL
ff:are still	8MWIZ
ff:are welcome	XN@FX
ff:around {x}	;LVC]
ff:arrear will	dMLI<
ff:arriv {x}	CKIFc
ff:as a	,IJRh
ff:as agre	IO=Mf
ff:as before	PO4Kj
ff:as it	<N<aZ
ff:as of	KNBMb
ff:as per	EBINa
ff:as the	_LA@I
ff:as this	KONe;
ff:as usual	RH>AW
ff:as we	>OeE@
ff:as well	UF4;h
ff:as you	JJF?^
ff:ask again	;JUJT
ff:ask us	C]@DR
ff:asked for	>I=Wa
ff:asking for	FLLNa
ff:asks for	HObE?
ff:assessment :	JOCKb
ff:assessment no	JOCNa
ff:at #	YA6RW
ff:at a	]IT=E
ff:at all	XMQY@
ff:at any	OaY4F
ff:at home	OL;9j
ff:at least	>ZFAY
ff:at no	YNaB>
ff:at noon	;Lb?I
ff:at once	XI:VJ
ff:at six	GNAMb
ff:at the	L?MRS
ff:at your	^BJ2O
ff:at {x}	aL:GJ
ff:at £	LH9[W
ff:attach .	cH;FA
ff:attend .	ANDbE
ff:attract a	fL><;
ff:au delà	_IZ@<
ff:au plus	=KRK[
ff:au {x}	:MFGk
ff:aucune démarche	FL<Hf
ff:auf dem	aASC@
ff:auf ihrem	?KJLd
ff:auto renew	=Fb9E
ff:automatically .	<IZHM
ff:autopay is	N<JMZ
ff:avant le	D>RXP
ff:away .	[GaG<
ff:b $	_K7KZ
ff:b .	GL?Ga
ff:back .	FEa5H
ff:back by	hKN;@
ff:back for	DNE8i
ff:back from	:LO:b
ff:back in	DJ[<P
ff:back on	JL7=d
ff:back so	?NUFX
ff:back the	LOdG>
ff:back to	FC9Sa
ff:back {x}	XFD=M
ff:back £	GL9Ji
ff:balance #	R8FDU
ff:balance $	CH5Hm
ff:balance :	<K3Ls
ff:balance is	LK@H]
ff:balance nil	7BDAj
ff:balance of	WN=E[
ff:balance on	<KGaF
ff:balance s	MNcM?
ff:balance to	;^KNH
ff:balance £	23>J|
ff:bank .	b@]<@
ff:bank account	VV4FP
ff:bank by	AMHLc
ff:bank on	WM=LV
ff:bank transfer	ALMNa
ff:base #	ELFEf
ff:basic #	9KKOg
ff:bay #	GNAFb
ff:be able	_JJ=L
ff:be allow	BNcL>
ff:be at	ZM?ES
ff:be back	=N[8V
ff:be carri	CLaY:
ff:be charg	?CaHV
ff:be claim	JO_M@
ff:be collect	K]9=R
ff:be credit	7L@Gp
ff:be empty	ENgZ2
ff:be given	8NeDL
ff:be hand	YMFa?
ff:be in	_HDa=
ff:be issu	ZM@HP
ff:be made	/?RCf
ff:be moved	EJI@_
ff:be no	?MQH]
ff:be off	ENCAg
ff:be offer	WNbE;
ff:be on	7L6cK
ff:be out	=Oaa>
ff:be paid	IFRe?
ff:be pick	?NEBg
ff:be put	cN>[D
ff:be refund	=J>=i
ff:be return	8KS^W
ff:be sent	^^?E?
ff:be serv	WN?WG
ff:be turn	aOKL@
ff:be used	BL>Ei
ff:be with	+JB9|
ff:because of	ELDLa
ff:because the	EOdL>
ff:because you	9HSGZ
ff:been paid	WL7Ga
ff:been told	GNEMa
ff:before .	X>H5U
ff:before send	ZO>KU
ff:before that	NKxA#
ff:before then	QTb8?
ff:before we	9JU=_
ff:before you	MKC9a
ff:before {x}	Ia"Ad
ff:beforehand .	<[UJJ
ff:begin :	FNGCe
ff:begin {x}	q?7E5
ff:beglichen .	CK=Kf
ff:behind .	Z^EL;
ff:behind the	?NAIe
ff:bei der	aL9IQ
ff:bei uns	5HTC[
ff:beitrag #	@KZHK
ff:below and	CLGJa
ff:benefit $	KH9Fk
ff:between #	7L;fA
ff:between {x}	CMDCc
ff:bill #	INBId
ff:bill $	aM6MG
ff:bill .	S7<MS
ff:bill is	AMAMg
ff:bill period	dMGC=
ff:bill to	jF;7<
ff:bill will	:NZNT
ff:bill you	ANBMe
ff:biller #	jIG?6
ff:bins will	]N>HJ
ff:bis #	JM:Mi
ff:bis dahin	bCPAB
ff:bis spätesten	HMENa
ff:bis zum	NA1=g
ff:bis {x}	>Ue.C
ff:bite :	IMFFa
ff:bitte bis	Z?X@E
ff:bitte geben	[J?EM
ff:bitte überweisen	BMEMa
ff:blood count	HN@Ge
ff:book .	AJO_:
ff:book before	?M9]Y
ff:book by	BLEFj
ff:book day	HL;Cd
ff:book on	=MOHb
ff:book the	BLV]@
ff:book with	;J;cN
ff:bought {x}	GJ>Dd
ff:box #	9J7Eu
ff:bpay biller	jIG?6
ff:bring a	b^2GH
ff:bring it	;LV>Z
ff:bring the	@KZ[D
ff:bring this	1A<bN
ff:build society	9L_DK
ff:but the	@LUa<
ff:but you	aLOF=
ff:by #	>HGaP
ff:by :	DGAEo
ff:by card	T@DBX
ff:by direct	OB0Bl
ff:by giro	LO=Jd
ff:by noon	BNW]@
ff:by our	?NFIe
ff:by paying	bM=9L
ff:by phone	ZJR;L
ff:by post	eNBF@
ff:by that	aNLa2
ff:by then	pGY7(
ff:by us	GMEKb
ff:by you	b;ALG
ff:by {x}	=L5Ze
ff:c #	MFJ:a
ff:c $	CNALe
ff:c .	6IXEW
ff:ca #	FM@9j
ff:cachet et	JJbIA
ff:call .	FHW:X
ff:call our	CNKFa
ff:call out	EL@Dd
ff:call the	BN@XZ
ff:call to	SH9_C
ff:call us	JMZ]<
ff:call {x}	ALBFe
ff:can ask	V_WA8
ff:can be	3XbOJ
ff:can do	AI]@O
ff:can keep	=L>Ih
ff:can only	aN?HE
ff:can pay	jJA<>
ff:can stop	;aEFG
ff:can take	WMH=W
ff:can you	TB59a
ff:can't be	2Daf4
ff:can't come	:L;[V
ff:can't keep	aJ@JO
ff:can't make	<K8V]
ff:can't manage	]J<DN
ff:can't renew	MNhL6
ff:cancell it	OP@Na
ff:cancell on	@MHKd
ff:cannot be	=M]RG
ff:card :	kE:I7
ff:card and	@M?;h
ff:card as	XF;M^
ff:card holder	HLCCb
ff:card on	4FP?f
ff:card or	gI]?/
ff:card you	>]C:a
ff:carri forward	=MMMd
ff:carri on	VFK:U
ff:carri over	>LRVN
ff:carry on	@LaEF
ff:case .	KLDKa
ff:cash .	aGELF
ff:cash in	;[]N?
ff:cash or	ZI>ZC
ff:cashier :	DKCBp
ff:cashier user	FNHMb
ff:caus .	;^AKM
ff:certificate .	HN5Ll
ff:certificate is	=H[YG
ff:certificate no	NOcN=
ff:certify that	BL9Ik
ff:cette date	@KaBF
ff:chang .	@H]HJ
ff:change given	?L_AG
ff:change the	;MNH_
ff:charg #	]J;FJ
ff:charg .	DEJ?_
ff:charg and	MNAMa
ff:charg on	8NDLk
ff:charg {x}	@IdI?
ff:charge .	)BLba
ff:charge for	GNELc
ff:charge is	hNGL7
ff:charge you	@MM>a
ff:charge {x}	^NZK=
ff:charge £	@J9Jp
ff:check #	8HHHk
ff:check .	aKF<T
ff:check or	]MRJ?
ff:check our	bOIEA
ff:check to	7MYaA
ff:check your	CL_e5
ff:check {x}	UMG>a
ff:chequ to	kNJH6
ff:chf #	IM7Hl
ff:choose a	NOfO:
ff:claim :	LO;Ng
ff:class begin	aLFIA
ff:clear .	fK?AI
ff:clear fund	@NELd
ff:clearance is	>NNOb
ff:clos #	@LDCf
ff:clos balance	DKEKa
ff:clos for	TKD;Q
ff:clos on	9K@dH
ff:clos the	;LXGZ
ff:clos {x}	SGTW>
ff:close on	FOBKa
ff:coach leav	ANHaB
ff:collect .	CMKNa
ff:collect from	;@_>J
ff:come .	UIM0T
ff:come back	AKa>J
ff:come home	EL;aQ
ff:come in	^NNe3
ff:come off	jFKH7
ff:come on	<LY8^
ff:come out	HK1<q
ff:come to	T[B7O
ff:come with	=NHAe
ff:coming back	DKP>^
ff:company .	[JdI8
ff:company will	FNFFf
ff:con el	WKbH;
ff:concert {x}	bKJL@
ff:confirm that	ENALc
ff:confirmation of	>A>Af
ff:consumption #	HNGLa
ff:contact us	HDHMb
ff:contribution $	;MMOf
ff:copy of	@MCFg
ff:cost $	Ja:>]
ff:cost .	@<ZDZ
ff:cost noth	@OEZK
ff:cost of	@LBKf
ff:cost you	TYaJ8
ff:cost £	?J9Cn
ff:could you	aG;=L
ff:cover .	MNgN8
ff:cover this	AMMFb
ff:credit .	EKDNe
ff:credit card	HNCNa
ff:credit of	?LJBf
ff:credit to	9MAHm
ff:customer name	fMG==
ff:customer only	CLFBc
ff:d #	AFW;Q
ff:d .	QJ>@Y
ff:da pagare	BL?Gb
ff:da uns	PK<EU
ff:dahin können	GMAFc
ff:damit ist	@MGMb
ff:danach verlängert	CMaAD
ff:das mietverhältni	LMCKa
ff:date .	:F[b=
ff:date :	HGB;e
ff:date of	JFC<b
ff:date rs	jONM5
ff:date {x}	C?"Cn
ff:dated {x}	LK4>f
ff:day :	UM@BW
ff:day after	NMiH4
ff:day and	?J];T
ff:day at	LO@Jc
ff:day for	CDN8a
ff:day is	>NBFg
ff:day or	?NV^B
ff:day weekend	aLFGD
ff:day {x}	9GK;c
ff:days .	KdN<H
ff:days and	?LBKh
ff:days before	<CKI_
ff:days of	RFYT>
ff:days so	]N?ZA
ff:days £	?G@Dm
ff:de #	)kP=D
ff:de la	B3XYK
ff:de votre	MDd4B
ff:dear mr	.;M3e
ff:dear mrs	>D;=i
ff:dear ms	BKKFa
ff:death benefit	FM;Mh
ff:debit order	7aJNJ
ff:decision by	:LObE
ff:del {x}	-FN5e
ff:delinquent after	fMJM;
ff:dem {x}	@H[BI
ff:den antrag	DMbH?
ff:den {x}	HMeK<
ff:deposit $	BJBIh
ff:deposit is	BNR:a
ff:deposit of	<JBaH
ff:deposit £	DK[9S
ff:der beitrag	UE;GT
ff:desk .	6KS@]
ff:desk or	aMZM?
ff:detail are	cOKZ9
ff:di €	:J4aI
ff:diagnosi :	DLGJa
ff:die mahnung	;KCHf
ff:diese mitteilung	BJILa
ff:direct debit	X;+Jk
ff:direct deposit	7ILNj
ff:discharg :	KMGFb
ff:discount £	DKAMf
ff:distingué .	UMK<T
ff:do .	<93Hv
ff:do anyth	>>CEh
ff:do it	GJhB>
ff:do not	%6BYj
ff:do noth	@Jc>F
ff:do so	@NXHV
ff:do that	ALaEK
ff:do the	ZK[A=
ff:do write	=HLMe
ff:doen .	FM<Mf
ff:does .	FOEOa
ff:does not	.;Y>k
ff:doesn't suit	GOECe
ff:don't have	>HNTV
ff:don't hear	INcDB
ff:don't need	5=:Ct
ff:don't owe	HOCNa
ff:don't want	^H9a>
ff:done !	9M>U[
ff:done .	DM8aS
ff:done the	IO=Ne
ff:done {x}	JNHIb
ff:door .	TI4PX
ff:down .	8McFG
ff:dr .	@IKAb
ff:driver :	aLJCC
ff:driver will	?NDKe
ff:drop it	YK<=X
ff:du {x}	ML?Da
ff:due $	eH=JC
ff:due :	IH<Ab
ff:due by	7JIIo
ff:due date	LA:E^
ff:due on	^JP_;
ff:due to	9MCHj
ff:due {x}	W<'2]
ff:démarche à	FL<Hf
ff:dû :	<HKMb
ff:e mail	ENR@a
ff:e oe	IM<Hf
ff:e transfer	FLB=e
ff:each .	:MGaL
ff:each month	gCZC9
ff:each time	TBC6Z
ff:earn #	^NRI?
ff:een nieuw	ILiF6
ff:eigen risico	DEW=O
ff:ein .	^I@>N
ff:eine monat	cKIDA
ff:einen neuen	JLaK=
ff:el contrato	@IXCM
ff:el recibo	GM=Kg
ff:el {x}	<CX-Z
ff:empty .	=N[YE
ff:en #	GLCKa
ff:en la	OaPZ<
ff:en met	VI<CW
ff:enclos .	VI^<D
ff:end of	IDJ9^
ff:ending {x}	CMDIf
ff:ends #	EKHaA
ff:ends on	HN?Le
ff:ends {x}	=?P-^
ff:energy bill	bNLK>
ff:enough .	DOCId
ff:enough in	Tg@H3
ff:enroll in	aJ8Gc
ff:entitlement to	KOcI>
ff:entri #	IMeJ;
ff:entro il	WH:AV
ff:erhalten .	BNADa
ff:erhalten sie	EK@Ja
ff:es am	DLIJc
ff:et le	:ISEa
ff:et signature	JJbIA
ff:euro .	TK8FX
ff:even if	MNM<V
ff:every four	DMFMd
ff:every month	TK_I@
ff:excit !	8MKBi
ff:exmatrikuliert .	ZG>JJ
ff:expir :	KNDHc
ff:expir on	VG2SX
ff:expir {x}	6>'cS
ff:expiration date	CL=Kh
ff:expiry date	:IAEl
ff:expiry {x}	>EKCa
ff:extension #	:_WLB
ff:f seat	>IJ]G
ff:fail which	ZNaG9
ff:fair wind	?Nd7U
ff:faire .	;I:Em
ff:fall away	8NdLP
ff:fall due	_M<MF
ff:famili who	aJFGC
ff:february £	@OOOa
ff:fecha de	6J:Bp
ff:fee $	6FHCi
ff:fee .	M_6>]
ff:fee :	>I>l9
ff:fee is	dI23S
ff:fee of	VANa@
ff:fee rs	aLO_5
ff:fee £	BEX5X
ff:fees and	bOBEF
ff:file .	aKPZ;
ff:fill a	DNCAd
ff:fill in	8HO6f
ff:fill up	<NfQ6
ff:final bill	JM3Nm
ff:final payment	=abA9
ff:fine .	9MQKc
ff:fine £	9H?Cn
ff:finish by	JOCJa
ff:finish {x}	5B[>S
ff:first .	[K>aB
ff:first day	=LJbJ
ff:first half	ENFFf
ff:first of	dIZG6
ff:first one	eMZE7
ff:first payment	7JcGE
ff:first repayment	GM;bB
ff:five minut	ENNg8
ff:fixed rate	ANFMe
ff:flower rota	GND>d
ff:follow .	9La]>
ff:follow without	dOML;
ff:for #	8CDW_
ff:for $	B>_GM
ff:for .	cK2@P
ff:for :	:KZ<P
ff:for a	H8QZK
ff:for another	;JaXA
ff:for cash	@L5_W
ff:for each	TLS;R
ff:for everyone	FaJFB
ff:for everyth	aIN?@
ff:for free	FM@Ga
ff:for information	@G?Gd
ff:for it	8K:[a
ff:for money	<H>Dk
ff:for now	<MYHQ
ff:for one	>OSZI
ff:for payment	7KJGj
ff:for shopp	CH9Ge
ff:for some	IOHCb
ff:for ten	_IH>F
ff:for that	LLU=P
ff:for the	8?[aM
ff:for this	aHWE@
ff:for those	ANDDf
ff:for three	BL;Bi
ff:for two	BKbBC
ff:for up	DKEDa
ff:for which	^OYG=
ff:for your	RGC7_
ff:for {x}	HI5YW
ff:for £	WKj;5
ff:for €	LOANa
ff:force until	DL?Kh
ff:forget it	>N^HG
ff:form back	bNJDB
ff:form by	;M=Qb
ff:form to	RJACa
ff:form you	8NGIj
ff:free .	XGaV;
ff:free for	FM5aZ
ff:free if	DJ;9k
ff:free of	MGNaD
ff:free until	>LFAf
ff:fresh market	IMIMa
ff:fresh water	HL@Hi
ff:freundlichen grüßen	@MYKT
ff:fri {x}	;E7^P
ff:friday {x}	9ID<l
ff:from #	=MY<R
ff:from :	@M9Hm
ff:from all	aNB>J
ff:from midnight	FMCCe
ff:from month	IN@Ma
ff:from smt	JN<Ne
ff:from the	_8UW=
ff:from then	5H^=Q
ff:from you	SJcO8
ff:from your	H2F9e
ff:from £	5KG@g
ff:full amount	aNMKA
ff:full year	HMD@a
ff:fund $	?M9Ik
ff:fund .	HEUa9
ff:fund by	AOFMb
ff:further to	BMJNb
ff:fällig {x}	HIBEc
ff:für die	ALaFB
ff:gap .	HOgO:
ff:gate .	[KXV7
ff:gate on	PN>Ia
ff:geben sie	[J?EM
ff:geehrte frau	BB=Ab
ff:geehrter herr	@B=Bc
ff:gegenstandslo .	ZG;DP
ff:gelöscht .	;KBDg
ff:get a	aJWDB
ff:get in	KO>Le
ff:get on	:FJKh
ff:gibt es	ELEGc
ff:give it	?MdBG
ff:give you	IM<Kf
ff:given .	7MWF[
ff:given out	WOdC8
ff:given {x}	IMDHa
ff:go .	9KTAc
ff:go ahead	=NBMf
ff:go on	XB]>A
ff:go out	YC:]B
ff:go to	JJJ?a
ff:god bles	?NHHc
ff:goes on	4I_HK
ff:goes out	EK>TV
ff:goes to	jHDG9
ff:going home	UKYZ=
ff:good .	QNT@S
ff:good enough	DOCId
ff:good for	ALT>T
ff:good luck	=M?Df
ff:good through	;JXZG
ff:good until	XKcI4
ff:got your	]LX[3
ff:grace .	]JNK8
ff:grace are	EMEJa
ff:grant {x}	@LJK_
ff:gst #	BLAGf
ff:h #	QJC@W
ff:h .	aJ>EF
ff:hacer nada	>NHIc
ff:had your	WN@<Y
ff:half $	dLNN=
ff:half of	>NJMb
ff:half off	HOFJa
ff:hand in	XNJ<Q
ff:hand it	YO_F=
ff:hand over	eM=?A
ff:happen .	=JaFL
ff:happy with	7I<Hl
ff:has a	9K9Cp
ff:has already	VJ3Ai
ff:has been	6HDGm
ff:has chang	<_]IA
ff:has to	WF]W>
ff:have a	JFb6Q
ff:have been	SL8aL
ff:have gone	;Haa:
ff:have it	<GVaH
ff:have noth	:KXIY
ff:have the	PEa8J
ff:have to	/MVEb
ff:have until	INANb
ff:have your	SCYc6
ff:have £	KODMa
ff:haven't had	VO?YH
ff:he is	VNAa<
ff:he's coming	BLAAg
ff:health form	VM@=Q
ff:hear from	>LeZ3
ff:here by	BNJaC
ff:het bedrag	;LHIf
ff:het niet	eJDC=
ff:him a	ZK8:W
ff:hire £	HLIIb
ff:hoeft niet	>I6@k
ff:hold an	cGBJD
ff:holiday .	DN?Ge
ff:home .	IK?Ga
ff:hon .	hIVR1
ff:hour .	;MX?^
ff:hour ahead	GNDLb
ff:hour rate	JL5Ll
ff:house .	YK]>@
ff:how much	DKGMc
ff:how you	:YJLS
ff:hui min	^D?KI
ff:i am	GMF?a
ff:i'm afraid	CNa?M
ff:id .	VL<^A
ff:id :	GLBGl
ff:if it	8@W^T
ff:if it's	RIW:M
ff:if paid	gONK:
ff:if that	bM;?H
ff:if the	lDNJ3
ff:if this	gM3<F
ff:if we	XG]M;
ff:if you	UCnM3
ff:if your	M_M3O
ff:ignore the	<LI]L
ff:il sera	<HMEY
ff:il {x}	RA%YO
ff:importe total	JNDMa
ff:in #	?I7Bp
ff:in .	PA3V[
ff:in a	AJY;W
ff:in advance	?M^LG
ff:in and	=KZHO
ff:in arrear	a_BD7
ff:in by	dFV>7
ff:in cash	_MY6?
ff:in for	MJQ7Z
ff:in force	DL?Kh
ff:in full	'F=Pp
ff:in it	dJO<6
ff:in my	9K<@m
ff:in no	;KXYL
ff:in one	hG5F=
ff:in our	+DT<d
ff:in person	XIM?L
ff:in solidarity	JL:UR
ff:in the	Lg@IK
ff:in them	UMF@W
ff:in three	ELKIa
ff:in time	9MVH^
ff:in touch	ENBGc
ff:in two	6]ZGH
ff:in your	W:I^H
ff:incl .	aL>LR
ff:includ .	0_a<K
ff:includ {x}	IN@Ee
ff:income $	INCNb
ff:information .	?G<Fh
ff:instalment #	aBMLB
ff:instalment of	0HYG_
ff:instalment {x}	C=GLc
ff:instead .	=MW<c
ff:instruction :	EN;Me
ff:insurer has	JIDHb
ff:interest #	MM9K_
ff:interest .	7L]FW
ff:interest added	;MNOf
ff:interest of	bNGK?
ff:interest rate	>LNOd
ff:interest runs	dNEM<
ff:into a	;LZMV
ff:into your	7G=Hn
ff:invoice #	GLDJb
ff:invoice .	?MNMW
ff:is $	CM@Ih
ff:is .	@N>_S
ff:is a	EAG<g
ff:is added	mKDG5
ff:is at	aLR??
ff:is attach	4M>Jp
ff:is back	?NSE[
ff:is clos	>KFbE
ff:is coming	HKHbB
ff:is due	NK^Y;
ff:is enclos	=JaEM
ff:is fixed	EM?Ge
ff:is for	8H7Co
ff:is free	?LRVQ
ff:is going	]MLS9
ff:is in	>MBEh
ff:is issu	PO=KW
ff:is need	EM7Be
ff:is no	7F[@O
ff:is not	0DW6o
ff:is noth	<M9Io
ff:is now	9MQEe
ff:is off	[IcZ.
ff:is on	5:aSV
ff:is over	]LUM?
ff:is owed	?ED]Q
ff:is paid	_K-DU
ff:is payable	THD2g
ff:is requir	=ETKY
ff:is still	@NYUI
ff:is switch	JNiL7
ff:is the	5LaDM
ff:is your	9MI[V
ff:is {x}	T@Q3U
ff:is £	WGD2^
ff:issu .	GNBIa
ff:issu :	EL?Ch
ff:issu on	GNBHe
ff:issu {x}	4D]K^
ff:issue :	IMaGB
ff:issue date	HL>J_
ff:ist am	Ja:AF
ff:ist damit	AJFKa
ff:ist nicht	=JNI^
ff:it .	M;]3R
ff:it ?	aHC:L
ff:it a	?MDLc
ff:it again	AJc=D
ff:it and	j@XG3
ff:it at	CMBGb
ff:it back	;K^=O
ff:it before	[DU>F
ff:it by	7D;Xf
ff:it can	CMdX8
ff:it cost	YLbK8
ff:it does	9<^Aa
ff:it for	?=f9E
ff:it from	=JUHU
ff:it is	AGU@[
ff:it isn't	3II@l
ff:it last	DO@=g
ff:it may	=I>Hi
ff:it out	PM>Eb
ff:it right	HMBJa
ff:it ring	aL>a@
ff:it the	FO?e?
ff:it then	:K;Ok
ff:it to	ZHc6=
ff:it turn	IOCOa
ff:it up	aJCLL
ff:it was	ML>Fd
ff:it will	,HE>n
ff:it with	_K_G5
ff:it won't	UDcD>
ff:it's free	SL=^L
ff:it's the	XN8O[
ff:it's your	7][IE
ff:itself is	eONF<
ff:j .	;KcDA
ff:je hoeft	AL@Gc
ff:join fee	<NDBe
ff:join us	KOEJa
ff:jusqu'au {x}	XCY1H
ff:just turn	@NE^G
ff:k #	FK5Kl
ff:k .	CK5_Q
ff:kaution von	IMGNa
ff:keep #	bMS><
ff:keep it	7Ja=J
ff:keep the	FGdMC
ff:keep this	;^IBY
ff:keep work	?OWM]
ff:keep you	6K=Em
ff:keep your	?GZ5c
ff:kein sepa	jKCG4
ff:kl #	GNIEa
ff:know by	=HL?a
ff:know your	^OZO>
ff:konto .	ZC;DM
ff:kosten #	KNFNa
ff:ksh #	eBD5G
ff:kwh #	9L@Em
ff:kwh £	KN<Ie
ff:können sie	>JO>[
ff:la plaza	jH9^3
ff:la sua	BJ7;l
ff:landlord is	?MW;T
ff:last day	.@C4s
ff:last one	[>8HO
ff:last until	>N>Lg
ff:last update	MODMa
ff:last year	aKTBA
ff:last year's	GLbHB
ff:late ?	eNFB?
ff:late fee	V@AAP
ff:late payment	OF2TU
ff:later .	aDa56
ff:latest .	5MAZa
ff:le trésorier	DJBGa
ff:le {x}	W[Z8?
ff:lead to	hOIL9
ff:leav at	ANHaB
ff:leave at	AIE>j
ff:leave it	cHI?F
ff:leave the	@IAYS
ff:left #	GJ4Il
ff:left on	?JaNS
ff:left to	5D?Fp
ff:left {x}	KMJJa
ff:leider nicht	>IgG9
ff:less than	JNhH9
ff:let it	YNaF@
ff:let us	5HM9h
ff:let you	LOeO;
ff:letter .	JM9Hg
ff:letter of	>NNOb
ff:licence .	ONaJ=
ff:lieu le	aMIG?
ff:life .	IK6Ij
ff:lift a	EL;Li
ff:lift b	@M?He
ff:like .	SF1^K
ff:like to	5JPEc
ff:link .	>LKId
ff:list of	=OSGV
ff:location :	HNBJe
ff:lodg by	bOUE>
ff:look after	9JVMa
ff:look again	9_B[K
ff:look at	8DaSG
ff:look rusty	ILCIa
ff:loss of	VN>G^
ff:lost .	VK?LZ
ff:m #	KMHLa
ff:m .	J=WMO
ff:maand .	ALaHD
ff:made to	<OHKd
ff:made {x}	^HHU>
ff:mail addres	LOAKa
ff:mail it	6L9aW
ff:mail {x}	cNJJ>
ff:maintain sufficient	adBK-
ff:make it	;J6Ua
ff:make sure	Q_CL>
ff:make them	AOHOd
ff:manage it	aLELB
ff:mandat vorliegt	PK<EU
ff:maternity pay	=N_LE
ff:maturity .	dK6Y8
ff:maturity :	8MaMM
ff:maturity value	;MaMK
ff:may apply	9MYXM
ff:may ask	LIM@X
ff:may be	V@:9]
ff:may concern	CJ?Id
ff:may follow	hNMK9
ff:may have	aH_C4
ff:may lead	hOIL9
ff:may look	ILCIa
ff:may renew	EJL_?
ff:may tear	:OMNf
ff:me .	^JT@F
ff:medical aid	EAHKf
ff:medical equipment	DMH?d
ff:meer te	EMAGa
ff:mehr .	FNgJ9
ff:memorial day	aLFGD
ff:menu tast	dNGE=
ff:merci de	;GY1a
ff:met {x}	VI<CW
ff:method :	9KMLh
ff:midnight .	ILB>f
ff:midnight on	[L:GP
ff:minut .	NJ4Qb
ff:miss payment	_MML@
ff:miss you	<KaOL
ff:mit .	YI<FO
ff:mit diesem	_J@MB
ff:mit freundlichen	@MYKT
ff:mon #	JMIb?
ff:mon {x}	<G>WT
ff:monday {x}	:L9?q
ff:money .	4G]UR
ff:money is	:MK]T
ff:money no	jNID4
ff:money on	;H?cJ
ff:money order	bNIJA
ff:money to	BNAId
ff:month .	b@cM1
ff:month and	aL5I[
ff:month on	SN6Mh
ff:month to	SHQ>O
ff:month until	iOHI8
ff:more than	DK9Dj
ff:more to	KN@Mc
ff:morn !	:M;Ek
ff:morn .	=MNSX
ff:mot runs	JMBIb
ff:moved in	NOANa
ff:mr .	0;O;a
ff:mrs c	bNLM?
ff:ms .	GMCKe
ff:must be	X7^N?
ff:must have	2MS]Q
ff:must not	@LJL]
ff:must tell	BK>Of
ff:möglich .	]H@CI
ff:n #	9DYCS
ff:nada pendiente	6LDKg
ff:name :	UF[4H
ff:name in	@NVCU
ff:name of	cK==D
ff:name to	IODCe
ff:name will	aM7VY
ff:nd half	aLNN@
ff:nd installment	cNNO>
ff:ne #	=MFOf
ff:need .	(B4Sk
ff:need not	:M]KN
ff:need to	"1[,k
ff:net #	>K>Mh
ff:neuer saldo	8NJJh
ff:new amount	<MHNg
ff:new balance	BE>Jm
ff:new card	4Ff=C
ff:new customer	CL@Bg
ff:new glass	EM8h=
ff:new monthly	IO>Od
ff:new one	9G]@L
ff:new ones	HOgL9
ff:next bill	7MYIW
ff:next check	SG?Aa
ff:next statement	TaMO=
ff:nicht .	2H7>t
ff:nicht mehr	=GWCT
ff:niet meer	<HOA]
ff:niet te	>I4Cp
ff:night .	XN[[3
ff:night before	aGD=E
ff:nil .	>OMNd
ff:no .	YDA2a
ff:no :	XIL<O
ff:no action	4DIJm
ff:no change	1Eb>N
ff:no charge	?MYYE
ff:no child	VMC@X
ff:no es	<LAHh
ff:no fee	YM6<b
ff:no fees	FMEIa
ff:no fine	JOBMa
ff:no form	@I;Ua
ff:no further	a>Q<M
ff:no hurry	BOHNb
ff:no join	<NDBe
ff:no longer	OEfAF
ff:no money	bMGY9
ff:no more	VIZ@D
ff:no need	3IN<c
ff:no obligation	BNGLb
ff:no payment	LK=]K
ff:no refund	UKiK5
ff:no rehearsal	CG@;g
ff:no tiene	?LCHa
ff:nobody will	:NcHH
ff:noch bis	[I9FP
ff:nomination for	XNJ[@
ff:noon on	>LcCG
ff:not .	cMHDG
ff:not a	-H=;y
ff:not affect	@NHGa
ff:not attend	DOFMa
ff:not be	ZKU?H
ff:not for	HaaC5
ff:not have	==5Gs
ff:not in	eJ?9@
ff:not later	>LTD]
ff:not need	F@aHK
ff:not paid	TI6>b
ff:not pay	9C;>s
ff:not receive	BNNMa
ff:not renew	ILtI,
ff:not send	;JE]U
ff:not the	]O@LI
ff:not to	:MI;a
ff:not transferable	JKbI?
ff:not valid	>H88k
ff:noth .	2CaSN
ff:noth and	ENbAH
ff:noth else	;F[MR
ff:noth for	Aa7AV
ff:noth further	;J=Mm
ff:noth is	1C3H{
ff:noth left	JMAGc
ff:noth more	ID@If
ff:noth owing	CIDMa
ff:noth to	-@0F~
ff:noth will	=LiC@
ff:noth you	>@@[d
ff:notice .	_G0=a
ff:now #	BOcNA
ff:now .	/KaUN
ff:now :	Y_WH8
ff:nr :	JNDLa
ff:number #	TH8@]
ff:number :	_67@S
ff:number amount	hMIF9
ff:number of	CLaFC
ff:number stay	=JGaH
ff:o #	EOKNa
ff:obligation .	BNGLb
ff:of #	X=I=U
ff:of account	AFAIc
ff:of any	>MAGg
ff:of assessment	FLHEa
ff:of birth	<GOD[
ff:of busines	ZLUD?
ff:of clearance	>NNOb
ff:of date	JMaH@
ff:of each	fDUF?
ff:of entri	IMeJ;
ff:of examination	aK<EJ
ff:of expiry	<J5Hq
ff:of grace	aEU@>
ff:of it	QLU;N
ff:of leav	GOAKd
ff:of our	@MRG^
ff:of payment	BMCOf
ff:of rs	I[/=[
ff:of s	IO<aM
ff:of that	JK;Id
ff:of the	M<HFZ
ff:of up	aLIA?
ff:of what	CNHKb
ff:of your	@II7g
ff:of {x}	EE.Ln
ff:of £	Z8QLJ
ff:of €	DN;Hi
ff:off .	XFcK9
ff:off and	VMcI:
ff:off at	GOKCb
ff:off for	hFBA>
ff:off on	GO?Mf
ff:off the	bK:WB
ff:off to	@NVLW
ff:off your	=JCFh
ff:offer to	[MM;J
ff:office .	]HS>K
ff:office by	6aLFK
ff:office clos	@I<_U
ff:ok ?	TI=EW
ff:old phone	HNEMa
ff:om #	FM=cA
ff:on #	XaSJ;
ff:on .	09L2m
ff:on :	;JcCJ
ff:on a	7KWAY
ff:on account	cDCW=
ff:on any	OM_@A
ff:on anyth	FN;SU
ff:on as	_N:MN
ff:on file	8J[YD
ff:on from	DN:bM
ff:on it	JHQ8Y
ff:on medical	DMH?d
ff:on saturday	BOJJb
ff:on that	jLAE6
ff:on the	aMKGF
ff:on this	5INI^
ff:on thur	ANLHa
ff:on time	aOCIC
ff:on us	>KDZQ
ff:on work	<JfK@
ff:on {x}	:PHYY
ff:once .	8L?Bh
ff:once a	YM?MN
ff:one .	MIP:U
ff:one ?	HA87e
ff:one a	R>5^I
ff:one and	ENFIa
ff:one come	HOaLA
ff:one day	XGRa<
ff:one go	bJ=HA
ff:one in	ZKaG;
ff:one miss	gNKM9
ff:one of	aMRHB
ff:one the	^JA]:
ff:one year	@MSEU
ff:one {x}	P>WEM
ff:ones are	HOeL;
ff:online .	=KU^E
ff:online by	hLJF;
ff:online or	ENaH@
ff:only .	:C6Y]
ff:only if	WM9LT
ff:op de	<L@aP
ff:op tijd	ILdE=
ff:op {x}	O9%T]
ff:open .	SN<F_
ff:open balance	FNELf
ff:open day	YN^B>
ff:open memorial	aLFGD
ff:open on	SL?D_
ff:open the	8NaLQ
ff:open {x}	OK;[M
ff:option agreement	FOENa
ff:or #	<E8l6
ff:or a	SL=9c
ff:or about	BMGGd
ff:or ask	[N]I;
ff:or at	hG[A4
ff:or before	DC9XY
ff:or check	WM@GV
ff:or in	YLbN8
ff:or return	PP?Oa
ff:or ring	@N[FT
ff:or the	DDA?h
ff:or two	DMAHb
ff:or you'll	MOgN9
ff:or {x}	YL;>S
ff:or £	;L@Ah
ff:order a	HMaLA
ff:order by	DL<Dk
ff:ordinary #	FMEOa
ff:other half	bOLGB
ff:other £	IO?Hg
ff:our account	UM@Ea
ff:our bank	_NJ]9
ff:our company	ENBLe
ff:our driver	EN=Kd
ff:our engineer	GOIJa
ff:our standard	LOaO@
ff:our variable	BOaLD
ff:out .	XCV<K
ff:out and	HOd?=
ff:out at	=K@RZ
ff:out by	7Ga@W
ff:out from	JNDCe
ff:out in	?FE]J
ff:out of	?CcOH
ff:out on	ZI+Y[
ff:out to	aOB?R
ff:outside the	COIIa
ff:outstand :	2INNo
ff:over #	2]a[<
ff:over .	6Ha8M
ff:over to	[L6Lb
ff:overall assessment	JOCKb
ff:owe $	>KHLd
ff:owe us	B>GCk
ff:owed #	JL@Kc
ff:owed .	9DDKl
ff:owing .	?LQKa
ff:own .	@MOL^
ff:ownership transferr	KO=Od
ff:p .	4JZcB
ff:p a	aGY<<
ff:p m	[E.XT
ff:pack lunch	VPIZ>
ff:page #	GE1=q
ff:paid $	;JYRO
ff:paid by	CH=_X
ff:paid in	3G@=r
ff:paid on	-JDDu
ff:paid to	=L:^R
ff:paid up	:J::p
ff:paid within	_L9GW
ff:paid you	8NHDh
ff:paid {x}	3G^=[
ff:par chèque	aLJLA
ff:par mois	9Mi=9
ff:para el	@N=Fg
ff:park .	@OHMd
ff:part is	ZL?OH
ff:part of	MM?K_
ff:pass {x}	KN>Me
ff:passport expir	EJ?aL
ff:passé cette	YH_F6
ff:patient :	ALCAd
ff:pay $	3=>Iu
ff:pay .	8ZNXT
ff:pay :	<L<Vb
ff:pay a	=aVM@
ff:pay by	OB9Dg
ff:pay date	GNANe
ff:pay for	>M_BJ
ff:pay in	kJFE5
ff:pay it	a>=FI
ff:pay the	REZ?K
ff:pay this	JNLEa
ff:pay until	FNHKa
ff:pay when	@LJ]I
ff:pay you	5LFa_
ff:pay £	<GaJF
ff:payable .	AM9Mk
ff:payable by	;LD9l
ff:payable in	cIKG?
ff:payable now	>JOPc
ff:payable to	>J@Kh
ff:payer :	IODMb
ff:payment #	Z?GDK
ff:payment .	A?-Ln
ff:payment :	<L7Kp
ff:payment by	dL<D@
ff:payment due	4JELq
ff:payment for	HJ?Hd
ff:payment is	HNaJB
ff:payment of	UFZX>
ff:payment on	gFJG=
ff:payment plan	gNGD:
ff:payment {x}	<JWJV
ff:payment £	Z_ZJ7
ff:penalty $	<HG?i
ff:penalty is	WN=KQ
ff:penalty of	cL:AC
ff:penalty £	KOCLa
ff:pensez à	HLeJ9
ff:per month	jLDF<
ff:per week	BOcM?
ff:period {x}	eI;C@
ff:person .	WK<BQ
ff:person discount	DKAMf
ff:phone by	GONCa
ff:phone or	gLVJ9
ff:photo id	UI9b>
ff:pick up	5LA>p
ff:pinch .	aOHKC
ff:place !	EMEIa
ff:place .	?MdFB
ff:place of	CIJFa
ff:place on	eNGG<
ff:plan .	:EA@f
ff:plan before	KOdK=
ff:plan carri	aN[N<
ff:plan £	@KVLU
ff:plann .	9LDKj
ff:please !	]G?1U
ff:please .	YKO9P
ff:please check	aKAHE
ff:please clear	BL[?X
ff:please come	7M=Cn
ff:please do	:CFhF
ff:please don't	9EE?l
ff:please have	ZLK^<
ff:please keep	VJ9DX
ff:please leave	IN@Ge
ff:please send	CMHAc
ff:please sign	7LQ9j
ff:please take	?K^GI
ff:please tear	@NNNa
ff:please tell	>F<W[
ff:plus rien	EL@Hb
ff:plus tard	=KRK[
ff:pm .	PL;2j
ff:policy laps	]GJH<
ff:policy number	DNHNb
ff:policy period	AM@Le
ff:pool open	cLEFA
ff:post it	KNDKb
ff:post office	UA8:[
ff:pour un	IFQ=T
ff:premium :	@NaLH
ff:premium is	MK[J?
ff:previou balance	aLDLE
ff:previou read	CMCNf
ff:pric .	;LC7i
ff:price $	?N9Ej
ff:price .	CI_=P
ff:price :	KN7Mj
ff:price is	IN=Ng
ff:price per	JOGIa
ff:primary account	HL=Me
ff:principal and	^HQI?
ff:proof .	FODKa
ff:proof of	=Kb<K
ff:provid .	]NX?B
ff:public .	[L]D;
ff:put in	UP]^8
ff:put it	?LPA[
ff:put the	?JUaC
ff:put your	>MJ[R
ff:que hacer	<LDGf
ff:question ?	8a@8a
ff:quiet word	eLED?
ff:r #	Gc54T
ff:r .	AF>Bj
ff:rabi #	AJ4eA
ff:rail £	GGBLg
ff:rate #	-BU@f
ff:rate appli	?M_IE
ff:rate £	KMCKa
ff:reach us	NGa>@
ff:reach you	?KEIf
ff:read #	DMCNf
ff:read by	bNJLA
ff:read on	cNNL>
ff:read {x}	aKEFK
ff:ready .	@M[@U
ff:real tree	GLFBg
ff:receiv .	JK<^L
ff:receiv after	jMJF7
ff:receiv from	BL=Kb
ff:receiv with	>NKJd
ff:receiv within	ML[G<
ff:receiv {x}	3E3^V
ff:receive the	GOHOa
ff:ref no	LODKa
ff:refund .	<JdM?
ff:refund :	GN>Md
ff:releas .	FODJa
ff:rely on	DMH?d
ff:remain balance	:NJMf
ff:remain in	AMGIb
ff:remain £	aNG^<
ff:rendez vous	>JY[@
ff:renew at	=NkF8
ff:renew automatically	ILaDD
ff:renew by	>IS=S
ff:renew for	JLaFA
ff:renew is	KMlD5
ff:renew it	EJbDC
ff:renew principal	4KTKX
ff:renewal is	JNgN9
ff:rent $	>MQHU
ff:rent is	3OKNa
ff:rent of	aOWD?
ff:rent stay	IO>Jd
ff:rent £	<LaKE
ff:reply to	FO9Hj
ff:request .	FO?Lb
ff:request to	<]SJI
ff:requir .	1D?Er
ff:reserv .	=M@Di
ff:reste dû	6DKLh
ff:result :	IMBHb
ff:return it	CN8Kk
ff:return the	AI9:l
ff:return to	>I[a;
ff:review {x}	aIBGC
ff:rien à	<KCHf
ff:right thing	IO=Ne
ff:ring road	CN>Ld
ff:ring to	9I?aN
ff:ring us	cIWL9
ff:roll over	=MoG0
ff:room #	IM@Ja
ff:room .	QL^J>
ff:rota for	EO?]O
ff:rs #	=X88f
ff:rs .	N@]SA
ff:runs from	YJ;IV
ff:runs out	XMV;J
ff:runs {x}	?KAGe
ff:s #	HI@Hd
ff:s $	4CQRT
ff:s .	=H>Od
ff:s :	HNBKb
ff:safe .	>aHMK
ff:salary #	:IDKk
ff:saldo :	4J?Bp
ff:salutation distingué	UMK<T
ff:same .	;IBKk
ff:same account	=NDGg
ff:same day	aLUX6
ff:same term	IN=Md
ff:same week	YOZE?
ff:sat {x}	=HDXS
ff:saturday {x}	:J?Bj
ff:save #	YN:DS
ff:saving account	AMCMg
ff:say so	ALK>a
ff:schedul for	<LEKh
ff:school {x}	GMHKa
ff:search :	GLECb
ff:seat #	5B8TW
ff:second payment	mDLI3
ff:see it	?IXHQ
ff:see the	ZJS6N
ff:see you	;DKU_
ff:sehr geehrte	BB=Ab
ff:sehr geehrter	@B=Bc
ff:sein .	[HUH?
ff:selbst .	XK7]E
ff:sell you	BMAKf
ff:send a	5LMcI
ff:send back	LO=Gf
ff:send money	9JD]W
ff:send the	G>I:c
ff:send us	]CF8Q
ff:sepa mandat	VH:EP
ff:sera reconduit	>INEW
ff:sera versé	DNGNa
ff:server :	GNGIc
ff:service due	EI;Hd
ff:service {x}	?KG@g
ff:session #	BMK<h
ff:settl .	UO=GX
ff:settl by	_N@KD
ff:settl {x}	CLLNb
ff:sgd #	@IAHl
ff:shall be	YH=BR
ff:shall we	3NhFN
ff:share #	BN@Kg
ff:share of	dOMO<
ff:she is	EN]a8
ff:shed and	IMbJA
ff:shop .	JIaGB
ff:short sleev	EOCbB
ff:should be	3JK9l
ff:should take	?OSAX
ff:should we	CNY_=
ff:should you	DNaLB
ff:shout .	:MEYY
ff:show the	DOCNd
ff:show this	:H@Fh
ff:show up	=E?Df
ff:si vous	QLcJ:
ff:sich bitte	YH;JU
ff:sie #	?JaAE
ff:sie bitte	9J]JQ
ff:sie den	aGP>F
ff:sie die	@JXIN
ff:sie es	^IYF:
ff:sie exmatrikuliert	ZG>JJ
ff:sie nicht	@KeG?
ff:sie rechtzeitig	LNbK>
ff:sie uns	CM=Kd
ff:sign .	2JWSX
ff:sign :	^H@R@
ff:sign before	GMDcA
ff:sign by	9K:aV
ff:sign up	<JK?]
ff:signature .	BM7^R
ff:since {x}	:FV>S
ff:singapore #	FLJIc
ff:single person	DKAMf
ff:six .	GNAMb
ff:six month	>KnF7
ff:slot .	ZM>@V
ff:smt .	JN<Ne
ff:so forget	FOCJb
ff:so if	HPaNB
ff:so it	@MNLY
ff:so no	>K<;l
ff:so noth	ANaGC
ff:so please	fFT]2
ff:so the	KOCNa
ff:so there's	@CWA]
ff:so this	<LBLg
ff:so we	?L_CJ
ff:so you	9HZAT
ff:so you're	CNKKa
ff:so your	XJ=BW
ff:soit #	IN?Jb
ff:some hour	HN_>G
ff:someone else	IODAa
ff:soon .	7Gh7S
ff:sorry !	;LTA[
ff:sorry for	9]>DS
ff:sorry to	;MfJH
ff:sort it	[H@@J
ff:spend it	;KCFf
ff:spätesten am	=DPE^
ff:spätesten {x}	HMENa
ff:st patrick's	HNDIa
ff:stand .	=OICg
ff:stand order	b<HMD
ff:start :	HODMb
ff:start date	GOFJa
ff:start on	aL0=]
ff:start £	MO;Lg
ff:statu :	6JD4n
ff:stay as	CO:]W
ff:stay at	EM?Gh
ff:stay on	8IhX=
ff:stay where	IM6Nj
ff:stay with	XOb@>
ff:steuer #	EL4Ho
ff:still to	DMEKd
ff:still unpaid	YJ>IQ
ff:stop on	6H/As
ff:store .	=]>@_
ff:straight away	:JYZQ
ff:street .	EK@Dc
ff:struggl ?	aMNJD
ff:sufficient balance	WeDL2
ff:sum assur	^Ma>9
ff:sum of	LO;Of
ff:summer term	BODFe
ff:sur votre	PJ<H[
ff:surcharge £	FKHKc
ff:sure there's	9aING
ff:swap it	??GId
ff:switch off	>MfDH
ff:switch to	X^NM;
ff:system .	>NLbO
ff:t #	GK;Ke
ff:t .	ALE=c
ff:table .	GN:Bi
ff:table of	GLHaB
ff:take #	VNaI9
ff:take any	KN2Ln
ff:take away	BKcMC
ff:take five	UMa[5
ff:take place	eNGG<
ff:take the	GLa>O
ff:take your	VGL_@
ff:taken from	SN=K[
ff:talk to	PNcD:
ff:tan wei	EMBHb
ff:tard le	=KRK[
ff:tariff which	MOfK;
ff:tast is	eNGE<
ff:tax #	UH6KY
ff:tax .	aM;>E
ff:tax deduct	8:EMm
ff:te betalen	HL@Fa
ff:te doen	>J9Jl
ff:tea .	gGG2B
ff:tear up	5OKMk
ff:tell the	<MaKR
ff:tell us	%dREV
ff:ten instalment	>MaLK
ff:ten work	<L;ZR
ff:term #	1G+B{
ff:term :	aMILA
ff:term so	DOIFa
ff:than {x}	NIX=N
ff:thank from	ANIMa
ff:thank you	J:2Z[
ff:that .	@Fj;?
ff:that and	IOaE@
ff:that date	bKRa,
ff:that day	aD_@3
ff:that is	CNCIi
ff:that it	^L^S.
ff:that night	TN^B?
ff:that the	=J:An
ff:that was	<L=In
ff:that we	JJ;Eg
ff:that you	<KC[Y
ff:that you'd	BOaCG
ff:that £	_I?NN
ff:that's all	7CJY^
ff:that's £	?NG>h
ff:the #	PD^7J
ff:the $	BL<Fh
ff:the above	>JUGV
ff:the account	Pi8B;
ff:the addres	?NPLW
ff:the agreement	a^FL;
ff:the annual	gNKM:
ff:the back	XMX;H
ff:the balance	ZK_>>
ff:the bank	^939X
ff:the best	7I7Am
ff:the bill	aIHHC
ff:the bin	@N>Kf
ff:the board	RMA@a
ff:the boiler	@NGdA
ff:the book	aH0a;
ff:the box	DNaFI
ff:the branch	=ITAW
ff:the car	?OaKI
ff:the card	=bDVR
ff:the case	HLEIa
ff:the charge	gMFI8
ff:the claim	@NH=h
ff:the coach	ANHaB
ff:the committee	KD>k;
ff:the company	DMGBf
ff:the cost	@<GHk
ff:the council	5LX?^
ff:the counter	NK;ZV
ff:the country	LKY?L
ff:the date	;LaIL
ff:the day	MFd3F
ff:the deposit	gNCB>
ff:the desk	1Hc;P
ff:the director	AGFLa
ff:the door	7K6aM
ff:the draft	gLE<?
ff:the driver	<L@_K
ff:the enclos	7IP2g
ff:the end	5HN>a
ff:the envelope	<HDEc
ff:the even	GNGCb
ff:the family	=MQJb
ff:the fee	aI1UK
ff:the firm	DOAaD
ff:the first	Z?S(N
ff:the flower	ENC@d
ff:the form	8MWEb
ff:the free	BL@Gc
ff:the friday	aM?JD
ff:the fridge	8K?:h
ff:the full	HHH=a
ff:the green	bKCHB
ff:the hall	@MFZL
ff:the hear	DNGId
ff:the hospice	aN=V@
ff:the hospital	NOKaA
ff:the house	YIS>J
ff:the keys	AM[=L
ff:the lads	aMFEB
ff:the landlord	;LK<d
ff:the last	eDJ5?
ff:the latest	8M<X]
ff:the league	[LZG@
ff:the lease	9Kj@9
ff:the lift	@MIC^
ff:the link	4NLOm
ff:the list	9L<]c
ff:the lock	<NZIR
ff:the lot	?NJ]I
ff:the monthly	IGcM>
ff:the mud	VKaE?
ff:the name	[GG@R
ff:the new	*DYJ[
ff:the next	@CVKY
ff:the night	eGC;A
ff:the number	AGY@X
ff:the office	>FM9g
ff:the old	aKI>P
ff:the one	bJ79J
ff:the original	GOGKa
ff:the other	GK_@G
ff:the pack	>LVKY
ff:the payment	CLDHd
ff:the period	BOINc
ff:the permit	DM:ZZ
ff:the plan	?KCGd
ff:the policy	aM8FN
ff:the porch	@NPKX
ff:the price	=J7Ak
ff:the program	<JdJA
ff:the public	<I_>G
ff:the record	BN<Z[
ff:the remain	aMB]?
ff:the rest	dH[D7
ff:the result	7NCfG
ff:the right	YK5A^
ff:the road	IMcL?
ff:the roof	FK=U]
ff:the scheme	HM<Ie
ff:the school	aOHW=
ff:the second	CI>Cf
ff:the slip	RMa@B
ff:the start	MO;Lg
ff:the sum	KO?Nc
ff:the summer	GLgC?
ff:the tax	dL;<B
ff:the tenant	=KP>Z
ff:the term	AM?Hf
ff:the test	aJYA;
ff:the unit	>KYJR
ff:the van	<NHNe
ff:the wait	^Ja3A
ff:the wash	@KEEg
ff:the week	AI[8Y
ff:the work	IN?Ib
ff:the yard	fMJJ:
ff:the year	JJS;Z
ff:the {x}	cD@7H
ff:their own	DMaLJ
ff:them .	.Ka;[
ff:then .	RDg6:
ff:then if	aGVK7
ff:then on	SGP=S
ff:then or	aNOJ>
ff:then to	KNeO;
ff:then you	@afL7
ff:there is	1GK@c
ff:there'll be	>K@Ej
ff:there's a	;Lf>E
ff:there's no	-BT^L
ff:there's noth	:8AVf
ff:they are	YLA?a
ff:they can't	COIFb
ff:thing .	5J4At
ff:this book	DK>:i
ff:this booklet	=E?aH
ff:this card	VKQ=O
ff:this certificate	BJ6Em
ff:this flyer	>KDMf
ff:this is	8;9Sj
ff:this letter	YF2UW
ff:this month	lG5:7
ff:this one	WCP<N
ff:this plan	UI]L@
ff:this sum	aMEOD
ff:this summon	EO?Fe
ff:this time	CJC;h
ff:this up	=EBOl
ff:this week	IM7Ei
ff:this year	?GYWH
ff:those who	]J?:N
ff:three year	?J7>m
ff:through :	<IPB[
ff:through the	=GF]P
ff:through {x}	RX1ON
ff:thu {x}	DI8i;
ff:thur {x}	@MH@e
ff:thursday {x}	WM;:Z
ff:ticket bought	MOPa?
ff:tiene que	@NGIa
ff:till #	CN:Kl
ff:till .	DN@Ib
ff:till {x}	TII>V
ff:time #	ALZ?P
ff:time .	G:F9i
ff:time :	BK>@r
ff:time before	HO@Nb
ff:time of	INEKa
ff:time on	GaIJA
ff:time to	?KXKQ
ff:to #	>Eh&K
ff:to :	6K=Hr
ff:to a	dHI:G
ff:to account	4_ILV
ff:to add	^K;EL
ff:to akela	VMH@S
ff:to and	IN@Ee
ff:to another	?^JMF
ff:to any	bFcB/
ff:to avoid	cYEG9
ff:to be	@7K[V
ff:to book	<E7f@
ff:to cancel	@LDXT
ff:to change	>[GFP
ff:to claim	DNDFe
ff:to collect	CMKNa
ff:to come	?L^EN
ff:to contact	GDMNa
ff:to continue	DLnK2
ff:to date	?M<Lj
ff:to do	%W>7m
ff:to drive	JMgI9
ff:to eat	IMF?c
ff:to extend	ELaJA
ff:to find	9MPTY
ff:to go	'ZU2a
ff:to her	AN@Ff
ff:to it	T@ZKK
ff:to keep	=G~>%
ff:to look	:^e=B
ff:to make	:LZIR
ff:to month	<JR@U
ff:to mr	QJ5:f
ff:to pay	D]/I^
ff:to previou	@KKGa
ff:to put	GOdL=
ff:to reach	>KE]L
ff:to renew	CLmH4
ff:to repay	?KCLd
ff:to see	8E]@U
ff:to send	HOALb
ff:to sign	?JX;R
ff:to stay	AMsE.
ff:to stop	CMbLB
ff:to the	c;/PP
ff:to this	EL8Fn
ff:to those	XLF@N
ff:to us	IF^<L
ff:to whom	DJBJb
ff:to work	CHaFQ
ff:to you	FAK7^
ff:to your	LB,.v
ff:to {x}	T539f
ff:to £	]ID;K
ff:together with	@a5Ia
ff:told .	GNEMa
ff:toll $	BNJBe
ff:top up	aFNJA
ff:tot en	VI<CW
ff:total #	9I7Iu
ff:total $	CE<Af
ff:total a	CMDIf
ff:total amount	hMEK:
ff:total charg	BK>Il
ff:total due	GNDJd
ff:total rs	MO>Nc
ff:total £	KMD?g
ff:train on	NJE<X
ff:transaction :	DMFHc
ff:transfer the	9G>Mh
ff:transferable .	JKbI?
ff:transferr from	KO=Od
ff:tree will	INJDa
ff:try your	>I<Ni
ff:trésor public	lEAH5
ff:tues {x}	KOHGa
ff:turn away	]NE?Q
ff:turn up	<M<]S
ff:two more	CMcGC
ff:u hebt	IL>Hd
ff:u het	cIABB
ff:u hoeft	@J3Bp
ff:uhr .	Q>7]J
ff:un an	<HR>V
ff:un recargo	QaEH@
ff:under the	]IHa=
ff:underwritten by	NNfN:
ff:unit #	aL=;O
ff:unit option	FOENa
ff:unit price	aMHHD
ff:unles you	=JcGD
ff:until #	CLMaA
ff:until :	DK7Hp
ff:until then	>F;Ek
ff:until {x}	SBN"a
ff:up !	@Aa=G
ff:up .	0CNLf
ff:up and	=NaIR
ff:up at	AM:Z]
ff:up before	aN;KL
ff:up by	Z@P?L
ff:up for	?NHaO
ff:up from	ANFHa
ff:up front	AMJJc
ff:up on	FOEAf
ff:up the	KMDFa
ff:up to	P>YNG
ff:up until	:M>@l
ff:up {x}	eONJ<
ff:update your	dJWA2
ff:update {x}	MODMa
ff:us .	;<WNX
ff:us :	NOAOa
ff:us a	kI?X9
ff:us at	BaZ@H
ff:us before	XN_L<
ff:us by	IaLBI
ff:us for	GMY]<
ff:us how	=HLMe
ff:us know	8IY=]
ff:us on	UF_?A
ff:us that	IOANa
ff:us £	H>CBi
ff:usage #	aKIFD
ff:use the	gE;]B
ff:used #	>ICKi
ff:used .	BNEIa
ff:user time	GNIMa
ff:usual .	9KIIj
ff:valid from	NO@Ma
ff:valid to	EK9Ji
ff:value rs	>MaMI
ff:van €	>L;Ej
ff:variable rate	@NcGA
ff:verbrauch #	:L>Dl
ff:vers le	OaGL:
ff:versichert .	IKaLA
ff:veuillez agréer	UMK<T
ff:visa #	cIHM>
ff:visit .	EMBaE
ff:voice .	?OFOc
ff:vom {x}	>X6Da
ff:vorauszahlungen #	CJ8Hd
ff:votre compte	:L<Bm
ff:vous n'avez	FF7Gh
ff:vous ne	BHdB>
ff:vous sera	QJ6@a
ff:vóór {x}	?K7?n
ff:wage on	DNBKb
ff:wait .	6I1Ml
ff:wait list	]Ja3?
ff:want a	@B?<g
ff:want it	aFUD<
ff:want to	7al?7
ff:ward #	?J?]L
ff:warm up	aJDa8
ff:was a	AI>Hf
ff:was due	BMDLg
ff:was to	CNFKb
ff:was £	_KDa8
ff:water $	IMGKb
ff:water may	ILCIa
ff:water £	FK>Gm
ff:way .	EMHAa
ff:we are	Ua^=<
ff:we can	WD%1h
ff:we can't	QFfO9
ff:we cannot	BNaBE
ff:we do	>LeE>
ff:we don't	IGlK4
ff:we haven't	VN:Ba
ff:we hold	4JOGg
ff:we hope	6Lc=X
ff:we look	AH>Af
ff:we may	]M[:A
ff:we must	:MSI^
ff:we need	8J[XE
ff:we take	b<MKE
ff:we will	VH3:l
ff:we wish	DN4a_
ff:we won't	SE9=e
ff:we would	;MJI^
ff:we'd hate	QObH=
ff:we'd like	MO?Oa
ff:we'd love	:NNMg
ff:we'll charge	B]=Ia
ff:we'll post	INFLa
ff:we'll put	LNX>M
ff:we'll renew	NO6Mj
ff:we'll ring	?M?Ch
ff:we'll send	?M9Jj
ff:we'll try	>KDLg
ff:we'll write	FN9Kh
ff:we've cancell	OP@Na
ff:we've got	^KAZ@
ff:wear a	VMS<W
ff:weather allow	VOG:V
ff:website .	eIV@9
ff:website and	=HXEN
ff:wed {x}	BK=Ik
ff:week .	CGW;V
ff:week :	EK<Cf
ff:week before	RKT@O
ff:week from	MObN>
ff:week is	FKa>J
ff:wegwerfen .	ANAHd
ff:well done	4K<_R
ff:well soon	>HEFg
ff:wenn sie	CMhG6
ff:went out	8M?Wh
ff:werden sie	VF9CR
ff:what it	YL^L<
ff:what you	RJR?R
ff:whatever is	GOaLC
ff:when i	iNHK6
ff:when it	NLE?^
ff:when you	GA6U^
ff:whenever you	;N=Gk
ff:whether you	KOKCa
ff:which you	>NS@Y
ff:while you	@IZAO
ff:who has	VL<M[
ff:whom it	DJBJb
ff:will come	<JW7S
ff:will have	[JaA<
ff:will not	aGp=+
ff:will only	=LAKg
ff:will reach	CKDLb
ff:will renew	LM+Lu
ff:will ring	=MZAQ
ff:will show	ALKNb
ff:wilt u	>EbED
ff:wir .	BL;]L
ff:wir bitten	>M<Fd
ff:wish to	ALb<H
ff:wish you	]E3aK
ff:with a	SZYS<
ff:with by	KOE?f
ff:with fine	bNFJ>
ff:with kind	XNI@Q
ff:with our	BOKKa
ff:with thank	5IE7m
ff:with the	6CHWa
ff:with this	aG<Y9
ff:with you	<IaC^
ff:with your	JD2-o
ff:withdrawal #	CIKKd
ff:within #	NGH=a
ff:without any	GO:Mh
ff:without further	jLEG8
ff:without it	;Mh^2
ff:without one	KNcM>
ff:won't ask	?K?Lf
ff:won't charge	GNAJa
ff:won't open	ANaLA
ff:won't renew	LNaLC
ff:won't take	ENDLa
ff:work .	9MEHe
ff:work :	GMAKe
ff:work again	EN<Ni
ff:work days	1[Q^E
ff:world book	HL;Cd
ff:worth a	EMJ=_
ff:would love	[MYG;
ff:would you	BNLOa
ff:writ by	IN^_;
ff:write again	HO?Lc
ff:write and	=HLMe
ff:wrong with	KNBHa
ff:x #	;E8Cs
ff:x £	>KAHf
ff:year #	=I<?k
ff:year .	:Ca,W
ff:year at	HNbJ?
ff:year old	KMfM;
ff:year to	FMaLE
ff:year £	VK:?b
ff:you $	4ILOm
ff:you .	EYaHC
ff:you ?	[_b>,
ff:you and	?N9?p
ff:you are	BZW9P
ff:you as	HNW^>
ff:you ask	BN?Kd
ff:you asked	;IEHg
ff:you at	AN:Mk
ff:you book	>DNIc
ff:you by	QFX=L
ff:you can	@_Qa?
ff:you can't	NDaN@
ff:you choose	LOaO@
ff:you do	K@KRV
ff:you don't	29aSR
ff:you earn	XJ?EQ
ff:you for	0B1Zh
ff:you get	9H6Xm
ff:you go	3E@Cp
ff:you had	:L<aO
ff:you have	;D84x
ff:you in	GEQ<[
ff:you know	aKBGF
ff:you let	dNHH=
ff:you like	ME8>f
ff:you may	D<SMS
ff:you need	2>aBV
ff:you needn't	2B6Hu
ff:you now	FNFLa
ff:you on	8G?Y_
ff:you owe	8<CDr
ff:you paid	aHML=
ff:you pay	/VVUJ
ff:you ring	aNZ<7
ff:you said	cH=J?
ff:you send	[OaL;
ff:you should	;JF?d
ff:you sign	2Ga?S
ff:you start	;KVIa
ff:you stay	KM?Lc
ff:you still	6[YFM
ff:you take	:LK7c
ff:you tell	AI6Cq
ff:you then	DN<Mf
ff:you to	1_U6P
ff:you told	MN@Nc
ff:you used	CM:Gi
ff:you wait	9ITAV
ff:you want	SFG9]
ff:you will	MFQ@S
ff:you with	NO>Nb
ff:you won't	[IQ@H
ff:you write	EN@Ma
ff:you'd have	=Me[3
ff:you'd like	=L^FL
ff:you'd rather	2K9aZ
ff:you'll be	<HL^H
ff:you'll get	:MTJ[
ff:you'll need	HOeX6
ff:you'll see	CMENb
ff:you're all	@N;Ki
ff:you're not	_KF@B
ff:you're on	SAY>J
ff:you're still	EOaIG
ff:you've already	=NGIb
ff:you've done	FNBJa
ff:you've paid	ZL:A_
ff:your #	_NT?D
ff:your .	I[:<W
ff:your account	;9P<b
ff:your addres	;McHO
ff:your badge	IMfJ=
ff:your balance	8F[MU
ff:your bank	'XRBa
ff:your borrow	@OMMa
ff:your car	:NZZI
ff:your child	GJCIa
ff:your contract	GF=Lj
ff:your deposit	DNW9Y
ff:your direct	ALKLa
ff:your doctor	JMaK@
ff:your employment	IOFIc
ff:your entitlement	KOcI>
ff:your faithfully	cMGL@
ff:your feet	>L@^K
ff:your final	LN4Nl
ff:your first	@M=_K
ff:your id	FJe@?
ff:your information	>MBJe
ff:your lease	FN;Mf
ff:your letter	>NaNS
ff:your licence	WMG^?
ff:your membership	=KY<U
ff:your money	;LWFa
ff:your name	8JEeG
ff:your new	P[8=_
ff:your number	ZJ6Aa
ff:your old	ANoC2
ff:your ordinary	aOFDA
ff:your own	8KZUH
ff:your passport	?MEcB
ff:your payment	<?KAf
ff:your permanent	BOFJe
ff:your plan	>IXCV
ff:your present	]N:FN
ff:your record	@NILa
ff:your right	>M[JN
ff:your saving	DNCNd
ff:your share	FNBMc
ff:your sincerely	?M@[L
ff:your tenancy	GOFLa
ff:your ticket	AKBaG
ff:your visa	>OJMd
ff:your voice	?OFOc
ff:yourself .	ZH<^D
ff:zolang de	>IABi
ff:zu .	]CP?@
ff:zum {x}	MA0=i
ff:zurück .	?J=Ie
ff:zwei wochen	<IEKe
ff:{x} !	;GhW3
ff:{x} #	a6'Ca
ff:{x} $	a,3?H
ff:{x} .	QJ9Ja
ff:{x} :	/G9>z
ff:{x} ?	AB@W^
ff:{x} a	BG6;m
ff:{x} after	>MACf
ff:{x} all	@GV1a
ff:{x} an	ENAMb
ff:{x} and	%BJLr
ff:{x} are	9M>Go
ff:{x} as	;N]BO
ff:{x} at	UB"Gg
ff:{x} auf	AE>If
ff:{x} bring	]C?5X
ff:{x} ein	aME@D
ff:{x} et	<KZKW
ff:{x} for	9L[=R
ff:{x} free	9MBaP
ff:{x} from	=KaA]
ff:{x} home	@HF]J
ff:{x} if	<YIMW
ff:{x} im	<Z=WI
ff:{x} in	MDa9L
ff:{x} interest	FKCHb
ff:{x} is	9LCW^
ff:{x} ist	CIAGc
ff:{x} it	BNDMe
ff:{x} late	1AHCr
ff:{x} mon	FKJ<c
ff:{x} no	<G6@q
ff:{x} now	=MHLf
ff:{x} on	8KYZM
ff:{x} or	HG+1r
ff:{x} page	<ONOf
ff:{x} payment	2FKKq
ff:{x} please	QF;;a
ff:{x} r	-f:=G
ff:{x} remain	[N@OP
ff:{x} rest	ELDaC
ff:{x} salary	<IJLa
ff:{x} so	.CSQ]
ff:{x} through	LZ=@P
ff:{x} to	a;14U
ff:{x} und	FFAHe
ff:{x} up	INDNa
ff:{x} was	^JA_<
ff:{x} we	AK?Hh
ff:{x} we'll	@LZIL
ff:{x} whether	QJ=:g
ff:{x} which	FOYZ@
ff:{x} will	aJ=DJ
ff:{x} with	6L>Fl
ff:{x} y	HN<Gf
ff:{x} you	CKgK:
ff:{x} you'll	?NWHV
ff:{x} {x}	@?H0h
ff:{x} £	Sq*X.
ff:{x} à	aN<FJ
ff:{x} €	g>=E?
ff:£ #	?N@Ob
ff:à #	aJ]D:
ff:à défaut	hMFK:
ff:à faire	;I:Em
ff:à la	+HV;e
ff:à payer	PC?JY
ff:überweisen sie	aFOBA
ff:€ #	M6ZKM
ff:€ .	H[Q<O
ff:€ bitte	INDOb
ff:€ jusqu'au	bMJI@
ff:€ par	9Mi=9
ff:₹ #	IMCLc
first	9+,,x
last	01a5~
n:!	O<Q5T
n:$	fS:;C
n:%	NBY?M
n:;	F.*Jh
n:a	L2JD]
n:aa	AE?Ad
n:aais	GJ?Af
n:ab	F==9h
n:abc	=EaEK
n:able	AMhC:
n:ablesung	GJDIa
n:abonará	=KGGc
n:about	5@?Se
n:above	GLAFa
n:abrechnungszeitraum	BI9Bm
n:abzug	bJDFA
n:accept	b@=e6
n:acces	8Eh<<
n:accident	:AAAg
n:accommodation	>AXIZ
n:account	OY:@W
n:active	;Fa;G
n:activity	?I<Eh
n:actual	GJGIf
n:added	/@<?s
n:addres	9G/Kk
n:adeyemi	HLFJa
n:admission	8H>;n
n:admit	2@a9O
n:admitt	<E6Co
n:adult	GJa=Q
n:advance	SA=DT
n:af	BFaEB
n:after	P?_5J
n:again	OJ"XX
n:against	UIbA<
n:agent	MG7TW
n:agm	I?4/f
n:agre	J<K5]
n:agreement	=EV;a
n:ahead	aA4RI
n:aid	=J<WY
n:airport	IMCJa
n:akela	VMHV?
n:al	M@GZM
n:all	][N&F
n:allow	LCS9P
n:also	dCVG4
n:alter	GIJIa
n:amount	a8<6O
n:ams	HNCFe
n:an	3=QTV
n:angebot	@H7Bf
n:angegeben	BEHGc
n:anna	ELEJb
n:annual	B>1ZW
n:another	HEL6^
n:answer	)I<:s
n:ante	X9IUD
n:any	V;8QU
n:anyone	?KDCd
n:appeal	*@6ZW
n:appear	5M@@p
n:appli	@AZMN
n:application	1F0Sg
n:apply	8J;7o
n:appointment	1@P;f
n:approv	2AL=h
n:apr	YD=AO
n:aprè	>JfC:
n:are	c8ELJ
n:around	3=D+s
n:arrangement	YNa@@
n:arrear	KDA@]
n:arriv	EB.6o
n:arrival	?E37m
n:arrive	@;GBf
n:as	*CUEg
n:aside	]MT@;
n:ask	<N?aQ
n:asked	EH72h
n:asking	<NKHe
n:assembly	CG>?g
n:assess	DNIKc
n:assessment	NE3K_
n:assurance	?Ia?C
n:at	J<;<m
n:attend	HNGBa
n:au	N8KCX
n:auction	4K>@o
n:auf	3A^QF
n:ausgeführt	?E?Ed
n:australia	?NQE]
n:auszahlung	1B@@p
n:authoris	HMeJ:
n:auto	JcWH<
n:automatic	:a;IL
n:automatically	VD2H]
n:autopay	7gDI@
n:available	/CO;b
n:avant	L3L]H
n:avec	BKaFH
n:avez	XF<X7
n:avis	CGA>d
n:avise	=LCe;
n:award	S<D1[
n:away	O2IEX
n:b	B2UGV
n:baby	IB8*k
n:back	D:>aW
n:balance	SGB4Z
n:ballot	8L@ZX
n:banco	fMEJ:
n:bank	Ma"FV
n:bar	8GCCl
n:bath	EMaDE
n:bay	HMDc@
n:bedrag	]=6-T
n:bedroom	@NCLc
n:been	QD?F]
n:before	A6T]P
n:befristet	<ET6U
n:began	5B1<t
n:begin	4?".~
n:beginn	N61<d
n:beginner	ILC>e
n:beginnt	CG6Dj
n:begun	=NaGT
n:behandlung	@L@Kj
n:behind	-DQT[
n:bei	Q@L7R
n:beim	TBG@U
n:being	P?a7K
n:below	NG?SS
n:benefit	I@X@P
n:bescheid	<GEEd
n:best	>GI>^
n:betaal	cFAB?
n:betaald	?HCJc
n:betaaldatum	V:;AP
n:betal	=H?Cf
n:betalen	eB?<A
n:betrag	YU37N
n:between	8J?B~
n:beyond	9KgC=
n:bike	VFF;R
n:bill	BA<<t
n:birth	DJ?El
n:bis	L1Z]>
n:biscuit	?KVIX
n:bitte	aB*d&
n:bizdate	GIFIa
n:block	AJ7_P
n:blood	:@8ZW
n:board	'?.a_
n:boiler	I<N@X
n:bond	HGM=]
n:bonu	>FV[G
n:book	<=WA_
n:booking	?N?8l
n:booster	<F<dD
n:born	8B4;y
n:both	XI<;a
n:bought	5=-4|
n:bowl	FMLJa
n:box	A7L-g
n:boxe	;F:_N
n:branch	EG=^Q
n:brandt	FLFMb
n:break	QJ:g:
n:bridge	DIAHa
n:bring	SF73Y
n:broadband	<LZIa
n:brought	:HE]O
n:buchen	dFHM<
n:budget	?LDLa
n:build	;H<Fj
n:built	BK9Ei
n:bulb	=MHGf
n:busines	]DL>J
n:but	_Ia9>
n:buy	>K<?d
n:by	];Fh=
n:c	P?KSQ
n:caduca	.?a=K
n:cake	OH<CZ
n:calendar	dJ=DA
n:california	CLA@h
n:call	C;H[U
n:came	KE3:j
n:camp	4A:gB
n:can	D9'Wd
n:can't	5Hc7L
n:canada	LCW5S
n:cancel	:HQd1
n:cancell	0:NVa
n:cancellation	DH;Bg
n:car	A?YFS
n:care	GCZ7U
n:cargo	Jb>8F
n:carri	1AS0[
n:cash	UA:3Y
n:cashier	@H<<j
n:ceas	?EhB6
n:cease	9@cAC
n:centrale	>Ka5H
n:centre	;L?WX
n:ceremony	;F:]P
n:certificate	6?TKS
n:cette	QF@AV
n:chang	OAB.b
n:change	3D]QO
n:charg	Fg"9V
n:charge	Fc;GR
n:check	XPa"F
n:chequ	X^GJ8
n:child	aFAQB
n:child's	?LCCf
n:chk	GJECa
n:choic	=F:k9
n:choir	;J_EK
n:choose	@J[_7
n:christma	E?44j
n:claim	FW8PX
n:clas	D=_NE
n:class	>H=Aj
n:clean	<EL>f
n:clear	f:%9R
n:client	]E=?J
n:clinic	1ACZY
n:clock	1I?^^
n:clos	P6PET
n:close	E:Vh:
n:cloth	DOKIa
n:club	N>JTP
n:clubhouse	UK>CW
n:co	<?RYP
n:coach	WG79Y
n:code	HCP*X
n:collect	Ze#@D
n:collection	aTF;?
n:college	@Ka?D
n:columbu	CECDa
n:com	VEP<P
n:come	M2B6e
n:coming	KA.9b
n:commenc	0?1>v
n:commence	@I/At
n:commencement	<F5Co
n:commission	BDDAa
n:commissioner	?K?aK
n:committee	[GD7P
n:complaint	@IA?f
n:complet	5DZ9_
n:complete	:KKT[
n:completion	WD:>U
n:compte	LY>UG
n:compteur	AHACc
n:con	;F@Fe
n:concert	BB41n
n:conclud	5Bp<5
n:conferr	@C;;f
n:confidential	>?;;g
n:confirm	KH/hE
n:constaté	>LIIc
n:continu	<KQ?Z
n:contract	'@W2Z
n:contrat	GL;He
n:contribution	SH48a
n:contrôle	BG<Ce
n:cook	CG>^J
n:copy	6GKM_
n:corner	XG?BS
n:corolla	@GTGV
n:correct	:JEDd
n:correction	1K?hC
n:cost	?E:[Z
n:cottage	BN?Kg
n:council	ACS=Z
n:count	BG5Rd
n:counter	Y;EWH
n:county	GJF@^
n:coupon	6D)?u
n:coupée	KMCHa
n:courier	<LDDe
n:course	4GE9m
n:court	O<LIT
n:cover	A:a3M
n:coverage	1<U?W
n:cr	>JNNd
n:creat	CBCBa
n:credit	74Q,j
n:cross	?LHHf
n:crouch	GIAFa
n:crown	BI?c?
n:cs	BMEIj
n:cuenta	V_>?>
n:current	F>a@J
n:customer	FL8Ki
n:cut	cD.5O
n:cycle	<D7Gk
n:d	.>W8S
n:d'ici	cJ;[5
n:da	YE09U
n:dagteken	=E;Al
n:daily	BI;:i
n:dal	9BW@R
n:dan	:ET]7
n:dance	@BAB_
n:dann	AK@aF
n:das	R>D:]
n:dat	^H8SC
n:data	;A?9h
n:date	SAI@^
n:dated	JB8:l
n:datum	;E6?u
n:daughter	EG@Da
n:daughter's	9HLH_
n:day	T>PFO
n:days	^6U?E
n:dd	SG9A_
n:de	P9BH]
n:deadline	[1,a>
n:deal	/C]@R
n:debit	Wl"A6
n:december	@MDJc
n:decide	<K=;g
n:decision	1C8Pd
n:declaration	=HO^L
n:deduction	o?8A7
n:deed	:GE:f
n:del	E8QQR
n:delinquent	d?3BD
n:deliver	/?/]Y
n:deliveri	@MEIa
n:delivery	8<M)n
n:dem	R>M:S
n:dep	CCHKb
n:depart	BM?Cl
n:department	<J=YX
n:departure	EH<>i
n:deposit	O97M]
n:depot	CM>VY
n:des	O>X-O
n:description	?GKLf
n:detail	'>TeN
n:devolución	6E7^J
n:did	4L:Do
n:didn't	;L:Ai
n:die	L3<Bk
n:died	EMGHd
n:dienstag	^G@S>
n:dies	IBkJ5
n:diesmal	:_CIH
n:digital	GM?Ff
n:dinner	AD>ZV
n:direct	-U4Mc
n:disappear	3>aZB
n:discharg	^E29]
n:discharge	_E44V
n:discount	ZED>S
n:dishwasher	AK?Jc
n:disregard	>OMKd
n:district	2LG8o
n:dit	XC@:S
n:dividend	=JIHd
n:dnia	6>a:O
n:do	Z3SN;
n:dob	;?0:w
n:document	@E;Ra
n:does	dHA@N
n:dollar	KK9?e
n:donation	>DA6l
n:done	U6>OU
n:door	>B%6}
n:dose	(93aW
n:down	B@LA^
n:dr	NC9:a
n:draft	MC3<a
n:draw	)F08|
n:driv	6I9dN
n:drive	2BaMI
n:driver	XNG];
n:drop	H<;bK
n:dropp	CL=Hi
n:dt	]A@;J
n:dtap	CLHJa
n:du	2GOO^
n:due	_:9g:
n:dues	>aBDJ
n:dy	JMCLb
n:délivré	IM6Kj
n:día	B=SA]
n:e	VRUS;
n:each	OP38W
n:earlier	CKYY@
n:earliest	;I@aN
n:early	3D4?v
n:earn	CM=Ch
n:east	>LGHc
n:easter	8K=Wa
n:eat	RJ>B_
n:ee	AFCAg
n:eerste	?KHJb
n:effect	1?]/W
n:effective	JB>>f
n:eft	5HHGj
n:eight	CKDFc
n:einddatum	@Bn?/
n:einlösbar	;F^=M
n:einspruch	EKBd8
n:el	M5R/[
n:election	JOFDa
n:electric	YJE@R
n:electricity	0>WRU
n:elle	C]dG5
n:em	;EXBT
n:email	<M>Z]
n:emergency	DNEIa
n:emisión	>GA@f
n:empiezan	FKBAa
n:employer	FNEMa
n:employment	CHEFb
n:empty	@F+Oe
n:enclos	<MFPX
n:end	77j.I
n:ende	O?];C
n:ended	*AK7k
n:endet	G3h'C
n:ending	PEa8F
n:ends	"6j6K
n:energy	aC69I
n:engineer	4F:=p
n:enrol	>MBSZ
n:enter	AHQ=]
n:entre	BMJ<i
n:entro	^@P_)
n:entry	WDS5M
n:envelop	6MBCl
n:envelope	eKGS9
n:er	T@U@M
n:erfolgt	;KDFe
n:erhalten	4?<=m
n:erlischt	BFhE7
n:es	P>NNM
n:est	WC[5G
n:estimat	:DDS[
n:estimate	<J:Ai
n:et	GC3[W
n:eu	INCLa
n:eur	[A52S
n:euro	T?0;X
n:eve	WMD@P
n:even	SC1@a
n:evening	>NHaE
n:event	CK<cH
n:ever	?KZGN
n:every	DB2ZZ
n:everyone	=I9?i
n:everyth	?J:Bh
n:ex	DHFGa
n:exam	+A4eS
n:examin	BI7Ff
n:examination	.G0dY
n:example	?Ek@7
n:exchang	?F:Ch
n:exchange	<J>Bm
n:exercis	AK<Cf
n:exhibit	AG;Dg
n:exhibition	EKADa
n:exigible	fB:G?
n:exp	*/i-E
n:expect	a6?.R
n:expir	.3u*B
n:expiration	3=~5"
n:expire	7.nU2
n:expiry	%7~1.
n:extend	9La@J
n:extension	KN@La
n:extra	0K=Wk
n:extraction	FLEKa
n:eye	>I9eH
n:f	IAM=a
n:faciliti	ALI;b
n:facture	9D9Ao
n:factuur	GLGMa
n:factuurdatum	=C?Cb
n:fahrzeug	?HU8Z
n:fail	<I?Fj
n:fair	=IIYQ
n:faire	VMaB=
n:fait	=F9:k
n:fall	h::0J
n:family	FJEDa
n:far	7Ja?P
n:fare	<LKHa
n:farm	CII@a
n:faro	JN?De
n:fast	<I?<i
n:february	eI>>@
n:fecha	RM:UN
n:fee	a:,%U
n:fees	oB2=8
n:fell	FL<=a
n:fernfest	=>;g:
n:fetch	AEYbA
n:figur	?HHVY
n:file	PV>PS
n:filed	8I+dW
n:filing	4G:k7
n:fill	UB68Z
n:fin	J5U)U
n:final	VKN%N
n:financial	?JOF]
n:findet	BGFBa
n:fine	Y@/5R
n:finish	"7o"T
n:fire	@G]:O
n:first	XQ"B[
n:fiscal	CL@Id
n:fit	4JU?[
n:fitt	D:,1o
n:fitter	UK<HY
n:five	TEE@V
n:fix	YKa>6
n:fixed	AB[4R
n:flat	+GT0^
n:flight	8I5;v
n:flood	FKEGa
n:fly	4CW]P
n:flying	WG:<U
n:follow	QD13^
n:food	8KACm
n:for	GL5Ma
n:force	/C_.O
n:form	HA&jB
n:fortnight	WF:RP
n:forward	8G?aa
n:four	BDL2e
n:fr	>I?cB
n:fram	<CbBC
n:free	<6LCb
n:freiburg	EJBFb
n:fri	Y9(b<
n:friday	O:PYI
n:frist	i@9><
n:from	<L=7u
n:front	dLDBB
n:fund	UAW-P
n:funeral	9D=>j
n:fällig	V,Ec6
n:fälligkeit	W@>BS
n:fälligkeiten	dDHI?
n:für	X4-5Z
n:g	8G+Bv
n:game	5IABm
n:gaps	>NCFd
n:garage	QLW=Q
n:garantie	AIf8<
n:garden	9JM7_
n:gate	XIR8L
n:gave	PG:@a
n:geb	GKBGe
n:geboren	?C:Ak
n:geldig	9=X:R
n:generat	@JA=i
n:get	T@XHJ
n:gets	a:E:I
n:gett	<CGaN
n:gibt	AL>UZ
n:gift	LB<:a
n:gilt	PBZ3M
n:give	_B@/P
n:given	K?<"n
n:glas	EJ_?D
n:go	e3J"N
n:goes	Z<[,E
n:going	LIP@U
n:gold	DM@Dc
n:gone	)BU8a
n:good	B;a)O
n:goodbye	6G^BN
n:got	SF2RW
n:graag	aE8a7
n:grace	mCF;*
n:grant	E>B6h
n:green	;L[XG
n:grove	KOFJa
n:gst	IMICd
n:guarante	0As62
n:guarantee	@GWBO
n:gutschrift	=G@@g
n:gym	9_dE6
n:gültig	3?[/V
n:h	PEL3X
n:had	@]2@a
n:half	b;'NM
n:hall	-?MTa
n:hamburg	EL@Cc
n:hand	L>8Q]
n:happen	f]=A4
n:harbour	=ESDY
n:hasta	R6SQF
n:hat	GNU;Y
n:hauptuntersuchung	;Hc4I
n:he'll	OI>;[
n:head	@LELd
n:health	8a=cG
n:hear	L@%aQ
n:heard	HKCKa
n:hedge	;C75n
n:held	_C,1Q
n:her	Q>-TY
n:here	]DV,N
n:hereof	VM;GY
n:het	V:@WI
n:hexavalent	?GE=g
n:high	CKHGa
n:him	>C6Xa
n:hire	L>N9V
n:his	ZA+UO
n:history	7AB@n
n:hold	N?QRJ
n:holiday	R:C3Z
n:home	??>Lh
n:honour	YHT=E
n:hospice	9JB_G
n:hot	>BX?P
n:hotel	;C9S^
n:hour	CF>Ne
n:house	RFS<P
n:hrs	:FPaG
n:hurry	EH?Ja
n:hygienist	@H=[O
n:i	H[J5U
n:i'm	4JCCk
n:i've	^M>DK
n:ich	aH<AK
n:id	<KWc@
n:ie	?B;=j
n:if	X=.UQ
n:ignore	1J?Gn
n:ihn	XXY::
n:ihnen	;D9@m
n:ihr	08c2O
n:ihre	F8YXI
n:ihrer	GJ>Ge
n:ii	@N?Fd
n:il	C/SHT
n:ill	8MIY[
n:impos	>H@Bg
n:in	E=<Re
n:inc	DHDCa
n:inception	@E:Bg
n:income	:JC_T
n:increase	<KGLg
n:information	TY:HD
n:inspect	>C8Ag
n:inspection	3=:aZ
n:install	=E9Ai
n:instalment	fH+6F
n:insur	1AN7^
n:insurance	+;L7g
n:interest	F:H>a
n:internet	IK?Ad
n:interview	=J7eF
n:into	3>K>m
n:inv	@HCHd
n:invoice	E</5k
n:iss	CG7Fi
n:issu	,B0=~
n:issue	B@O2c
n:ist	[9MLF
n:it'll	Q^V?<
n:it's	]?iK/
n:its	K:aCL
n:itself	VA<<Y
n:jab	@J<]Z
n:jan	[D:CN
n:january	TCF;T
n:je	3@XaB
n:joan	RH@[H
n:job	HLBHa
n:john	HNHMa
n:join	1D2:z
n:jour	TJ=Da
n:journey	@Ia=K
n:judg	CLDCf
n:judgment	BMIMa
n:junta	?IBEf
n:jusqu'au	M"VRJ
n:just	LN/YZ
n:k	8B_<L
n:kann	EKBc9
n:kassel	FGCEa
n:keep	X@@LT
n:key	[Ib54
n:keys	=JeAH
n:kindly	aHBc,
n:kl	_J>EJ
n:knock	_M@HH
n:know	)Hcd)
n:kommt	AC?<e
n:komt	^H9W@
n:konto	d:5>C
n:kowalchuk	FI9Hh
n:krijgt	9F=Bh
n:ksh	cD;9D
n:kwh	?JaJK
n:können	=KXY;
n:kündigung	1Eh;E
n:l	@ICDk
n:l'échéance	[J@IN
n:la	W8G5X
n:labour	<Di8B
n:lady	VM:DS
n:lake	EN@Ea
n:land	TG37d
n:landlord	W?@7U
n:laps	-;m4@
n:lapse	7Bg<?
n:las	DKA?b
n:last	M<P"]
n:lastschrift	;aEHN
n:late	R9E-Y
n:later	S?OXA
n:latest	nA5N6
n:launch	?I:Hj
n:le	F>MD^
n:leaflet	HL:Jf
n:league	8LCEi
n:lease	B3PGX
n:least	cH@:O
n:leav	L4OMT
n:leave	?IL&k
n:lectur	>JIJ]
n:leed	INFIa
n:left	2?S-l
n:leistungsdatum	>FBHf
n:les	aLD=I
n:lesson	Q;G"^
n:let	AKTe2
n:letter	XA1MS
n:letzte	dE@F>
n:letzter	a<H;<
n:level	DK^?J
n:levy	CHKNa
n:lhr	DJ=m3
n:licence	;Bi5B
n:licens	6I_NE
n:license	LNaKB
n:lieu	<G9TY
n:lift	LF<8^
n:like	gEZW*
n:limit	V@:>W
n:limite	m@M?1
n:line	1EFHb
n:lis	DJ=m3
n:list	<>?T_
n:little	AIHDb
n:live	BH<Ei
n:llu	aD=CB
n:load	ML=;_
n:loan	P3?XT
n:lock	/:ai,
n:lodg	>A5Rg
n:lodge	[K7Aa
n:longer	LNaO?
n:look	OB1SX
n:loopt	7=Z2Q
n:loss	:JHDg
n:lost	9D_BP
n:lot	YI=>X
n:low	CN@Ed
n:ltd	EGKNb
n:lump	?OFOc
n:lunch	?IDEb
n:läuft	8=b;E
n:límite	eBAB=
n:m	64j,B
n:machine	<FJK[
n:made	0?,Qy
n:mahnung	DK>Ie
n:mail	";MNk
n:maintenance	=G>Ih
n:make	_@J%P
n:man	TID>S
n:management	aE=WE
n:manager	AF@Ce
n:manufacturer's	LL5Lk
n:mar	T>;>V
n:mardi	HNGJa
n:market	ZKZE@
n:marri	CF>?d
n:mart	BKA=h
n:match	1J;9u
n:matur	MBY;L
n:maturity	B;l49
n:mckinnon	CECDa
n:me	]>/OO
n:mean	R@;^A
n:med	@GTCS
n:medical	?HDRa
n:meet	N=1"i
n:member	DVV3N
n:membership	1?a;M
n:menu	;D48r
n:met	E?SUM
n:meter	:AFGf
n:mid	JNBHb
n:midnight	QA^2E
n:mile	=JaFE
n:mill	^M^E9
n:mind	SL[S6
n:mine	@MEaD
n:minimum	FFdDI
n:minut	@D??f
n:minute	@NCUU
n:mir	^LDR=
n:mise	>H>>i
n:miss	IA1S_
n:mit	/[XZ>
n:moet	[F9[<
n:moira	@@L?[
n:mon	O?,lA
n:monday	T>;VS
n:money	p@7"D
n:month	JaKAL
n:month's	N<DE^
n:monthly	h8:6A
n:more	3IaLT
n:morn	[I?>M
n:mortgage	,IXCb
n:mot	6Dn.E
n:motorway	8]OHN
n:move	@?FO[
n:moved	+EB]]
n:mr	N<&Mc
n:mrs	3D9Sh
n:mulhearne	>E:El
n:mum	?GCGc
n:mumbai	IMJGa
n:music	OOA^@
n:muss	_EQ>B
n:must	K;YJN
n:my	_D.OX
n:möglich	=HYQO
n:n	;C;Co
n:nach	YEHa>
n:nacimiento	EKDCd
n:name	=6J_Q
n:namely	cNKH@
n:natural	KNbH?
n:nd	7_C@a
n:ne	<JADd
n:need	M8TMJ
n:net	c>:=B
n:neuer	FKIIa
n:new	0YO-_
n:next	TB]S;
n:nicht	UB[4K
n:niet	7La>T
n:nine	=J?Dg
n:no	DBOGa
n:noch	>AYCR
n:nominat	;JJKg
n:non	UI=?S
n:noon	QBR]?
n:normal	]F=EK
n:normally	>L><f
n:northbound	@JHHf
n:not	N8L?a
n:notary	JIhI;
n:noth	>D,6q
n:notic	@HE?g
n:notice	">[:p
n:now	a=NFF
n:nr	=G/Gu
n:number	PB(gH
n:nur	.AM1g
n:nächste	0?JaF
n:nämlich	[M]J8
n:née	FJCGb
n:o	GDP<W
n:och	@GTCS
n:oe	DMHKc
n:of	AGABo
n:off	Q0a?G
n:offence	6I;Dp
n:offer	-C"Sw
n:office	I?E^O
n:officer	=KR_H
n:ohne	aH>DI
n:old	DC@9h
n:on	PJGAc
n:once	3LeUF
n:one	XN76^
n:one's	6F>=p
n:online	N>,dD
n:only	"=YQ[
n:op	D@N@a
n:open	5=7Rl
n:openstaande	SIF@V
n:operation	YMC@Z
n:opt	CK=_L
n:orchard	>LICf
n:ord	HMJKa
n:order	0XD5g
n:ordinary	=J9Jn
n:organ	HNH@_
n:original	<I;>l
n:originally	8KJJc
n:other	LF7SX
n:out	@0f"Y
n:outstand	iI<?:
n:outward	BIE:i
n:over	8&a"Z
n:owe	aH8=K
n:own	>I9ZX
n:owner	VF=9a
n:p	=FTf@
n:pack	<HIZP
n:package	QCh?5
n:paga	pH<90
n:pago	S<59X
n:paid	Y;N2V
n:paiement	fG@E;
n:paper	:G65q
n:par	Y@J5Q
n:para	)HJab
n:parade	@K<Cf
n:parcel	WL=FV
n:parent	NBM/Z
n:parish	[MF<W
n:park	0CGaQ
n:part	i?;;B
n:parti	NIT@Q
n:partir	Ia=@S
n:party	@B5/l
n:pass	,:K-g
n:passport	1ABUd
n:password	BDI@^
n:past	XBZ<C
n:pate	HKA?e
n:patient	?DQ>_
n:pay	tK,+G
n:payable	k6&.I
n:payer	RDM8R
n:payez	aE<BG
n:paying	aD>:K
n:payment	bT"*S
n:payroll	8A@Tm
n:pays	XD56U
n:penalty	bF;8G
n:pencill	AOJ:i
n:pension	OR@:]
n:people	@LGC_
n:per	R9E>Y
n:period	GCGBj
n:periode	FL<Jh
n:periodo	0I8E}
n:person	FLHIb
n:personal	>FA@e
n:pfizer	BAC>f
n:phone	OH0<l
n:photo	VH?AY
n:piano	ZF:=Q
n:pick	88/ad
n:plac	'>2^a
n:place	C?R'a
n:plan	?UaKF
n:plann	?]1?a
n:play	6ET8Y
n:please	Z=W@E
n:plot	BI_9I
n:pls	jLE?7
n:plus	T?QMJ
n:point	6C0aZ
n:policy	*=a4V
n:poll	>H>;h
n:pool	=CR=Y
n:por	XH7ZJ
n:port	BFI:_
n:portal	8F4fK
n:portrait	@KB=g
n:pos	EMFKd
n:position	@KYGR
n:post	V?(B]
n:postmark	a?73O
n:potato	CMHCa
n:pour	Y?3YF
n:power	BJ;Cg
n:pre	CIBbB
n:premis	6Gh=A
n:premium	KBS8W
n:prend	=D]?J
n:prepar	7E7=s
n:prescription	CDL?Y
n:present	GZl;;
n:previou	8D8Bw
n:pric	;E96n
n:price	IQ>,d
n:print	D=F<d
n:printemp	AK@[N
n:prior	JM>Kc
n:pro	5HOFZ
n:process	<D6Bs
n:prochain	OA;b@
n:produc	ALGMf
n:project	WB=DY
n:promis	hD;<?
n:promotion	AH4Il
n:property	Z=4<Z
n:protea	;aHJD
n:protect	5Hl8?
n:protection	RHiA2
n:prélevé	9kCJ8
n:prélèvement	^5<DM
n:próxima	<EY=S
n:public	?MEGe
n:publish	AB?Eb
n:pump	OB2UT
n:purchas	0DI@i
n:purchase	/CLEj
n:purchaser	iJ?D;
n:put	aHL5N
n:période	BL:Mn
n:q	BI@?j
n:quarter	Q=-:b
n:quarterly	9C[FY
n:que	aF7V<
n:questionnaire	AJ>h6
n:quid	^K?:K
n:quiz	;HDDg
n:quotation	GK>Je
n:quote	<I5Dl
n:r	G190k
n:rabi	6BGbG
n:race	:KAFk
n:railcard	MLiJ7
n:rais	4EFIm
n:ran	>I/Dq
n:rata	QH?DT
n:rate	U:X4M
n:rating	aL<IL
n:rawcliffe	FKDGc
n:rd	OW::U
n:reach	Y9S=P
n:read	&<DTh
n:ready	E1/(o
n:real	fHHH:
n:receipt	+C1Mn
n:receiv	953Ey
n:receive	MEY8S
n:rechnungsbetrag	FFE@a
n:rechnungsdatum	4BACl
n:reconfirm	DNb=E
n:record	P@F.^
n:redeem	BBJ6a
n:reduc	ONaK=
n:reference	PF?XQ
n:refresh	;Gm91
n:refresher	7GU=Z
n:refund	,B=Ar
n:reg	>H@<p
n:register	:30__
n:registration	F<X8S
n:registry	EL@aQ
n:rego	=Ij:2
n:rehearsal	9I@S_
n:reiseversicherung	?DW@O
n:releas	JC7Ca
n:relevé	6?;7n
n:remain	HCb:E
n:reminder	9IE>j
n:remit	jC02H
n:ren	>GXEP
n:rendre	OB4h1
n:renew	N0Q6Z
n:renewal	"=Y-a
n:rent	TS=KN
n:rental	VFgB7
n:reopen	@C8=f
n:repaid	XA@FQ
n:repair	1GW9U
n:repayment	i658@
n:replac	7GW:c
n:replacement	^I;LH
n:reply	)F.Tb
n:report	L?=?f
n:request	9E6dN
n:requir	Z9i26
n:reserve	<M?=i
n:resident	DJDGa
n:resolv	=NHKg
n:respond	@I?>c
n:rest	QFO2W
n:restart	8JE?m
n:result	DE?<e
n:resume	CKCBd
n:retir	CI<Dh
n:return	";0oY
n:rev	@B?Af
n:revenue	PM@<Z
n:review	*:-Wq
n:reward	IKEKa
n:reçu	3?FDn
n:reçue	=K[?N
n:right	OG-[W
n:ring	MG4_K
n:road	7B^,Q
n:rond	VB?AU
n:roof	8IHWR
n:room	V>4SR
n:roscommon	KOHFa
n:rosslare	KOGDc
n:rota	5H<Me
n:round	YC9KQ
n:row	?KSHS
n:rs	VC75U
n:run	Q9VMI
n:runs	9I[+R
n:régler	hC8;?
n:s	.?iKD
n:said	ILF?_
n:sail	F?a;D
n:salary	IY4BY
n:saldo	CFFFh
n:sale	/B';~
n:same	WM;VG
n:sampl	DI?<g
n:sample	IIGAf
n:sans	[FSa2
n:sat	J7"fK
n:saturday	a97aB
n:save	@JKLb
n:saving	KW5>]
n:saw	CK=He
n:say	_B@X5
n:says	E8V,V
n:scadenza	R<a=@
n:scaffold	BM@Kc
n:scan	:E7Ra
n:schedul	Y^0/G
n:school	J>"=o
n:screen	>J[aA
n:scrutineer	;M<k5
n:se	#9Q/i
n:seal	;CYOH
n:search	>I=?e
n:season	%AJPa
n:seat	;Ka:U
n:second	i;3'I
n:secretary	AFNaB
n:section	@KaY?
n:security	OL=@b
n:see	H@;3f
n:seed	9CA8i
n:seen	DF:<j
n:seit	8C4>p
n:send	X<E?T
n:senior	8GM?^
n:sent	+A4Mr
n:separately	JNKGa
n:sera	5]74Z
n:seront	;KEAg
n:serv	:F26v
n:servic	3>DKi
n:service	,<JJe
n:será	;JR@W
n:session	K8/]N
n:set	Z7.3Z
n:settl	[B*2]
n:settle	rC356
n:settlement	pEAE2
n:sgd	BKKKc
n:shall	I:]8N
n:shar	9L>aR
n:shed	7LWWZ
n:sheet	9IBWc
n:shift	OFQ<V
n:ship	];1<N
n:shoe	:?D_R
n:shop	K=S3a
n:should	<=H(r
n:shout	ALCd<
n:show	OE=6a
n:showroom	HO;Lg
n:shut	?<ULU
n:si	]K87S
n:sich	<MFe@
n:side	6I8=m
n:sie	R7JQO
n:sign	99?Hl
n:signature	3>QNW
n:signé	?MD]J
n:since	*B"1~
n:sind	YJ9ZG
n:singapore	>IAcB
n:sit	TM;E_
n:site	>IGCd
n:sits	>JC8g
n:six	Z@7]@
n:skip	?LDRa
n:slip	JJbK=
n:slot	:H<Ra
n:small	;J?Ch
n:so	h8AKB
n:soit	fF8T3
n:sold	4E83s
n:solde	@JEHb
n:solicitor	CG@Bd
n:some	BL@=g
n:someth	9N]SD
n:somit	OGcA?
n:somme	QF@AV
n:son	=LVBW
n:sonntag	@J@Bf
n:sorry	[G=?L
n:sort	]K>;R
n:souscrit	ELAHb
n:space	HNgH:
n:spare	;I<9j
n:special	AK>Lg
n:specimen	=>=?d
n:spend	2AeDL
n:spent	T@n8*
n:sport	<KADg
n:spätesten	S:a?J
n:staat	7F8:o
n:staff	4J=Rc
n:stairlift	?JUER
n:stamp	dH7>C
n:stand	A=L-b
n:standard	DIEHa
n:start	C<8Ji
n:statement	>A9Dq
n:station	1IKZW
n:stay	">T'a
n:step	MI?_H
n:sticker	?BT>Y
n:still	bA%XJ
n:stitch	AMHGc
n:stop	D5u"7
n:storage	:I>Ve
n:straight	ANIMb
n:street	1A(Uj
n:strike	IMAJa
n:student	/E/?z
n:study	INbH?
n:su	PPK3T
n:submitt	JE8aO
n:subscription	M]c@1
n:such	WK=FT
n:sum	hF;@@
n:summary	9E@Gk
n:summer	L>.aW
n:summon	@ND^P
n:sun	5@0aM
n:sunday	a7#SQ
n:supper	7B:Qf
n:supply	EMCJd
n:support	AFL@^
n:sur	TYB9E
n:surcharge	fJCG;
n:surgery	WI?;W
n:suspend	7HGCe
n:switch	3D]AP
n:t	<CPBV
n:table	MH<7c
n:tablet	<ENaD
n:tag	9DaCR
n:tagen	WJ>EP
n:take	]T5%Z
n:talk	6HS?_
n:tank	6D7Ua
n:tard	T?MPK
n:tariff	?D[?N
n:tast	9LG?j
n:tax	O<V/P
n:tb	@I[FP
n:te	d=41O
n:tea	JG;@]
n:teacher	BL7[V
n:team	ALab3
n:technician	<F;@j
n:telephone	6A==k
n:tell	(G]j"
n:ten	2EWAb
n:tenancy	9?D;e
n:tenant	0B^OR
n:term	-;KEk
n:terme	IKgF9
n:termin	U=38W
n:termina	MAS8Q
n:terminat	2<v36
n:terminate	:CnT3
n:terrace	:I=WU
n:test	":@Kn
n:text	@M@P^
n:th	ZF>@O
n:than	T@IUH
n:thank	=EHCi
n:that	NOSa=
n:that's	qCL1+
n:their	IE-@k
n:them	<BWYI
n:then	KH64k
n:there	9CW1b
n:they	,<d/L
n:they're	ZJY?D
n:thing	:NZ]7
n:third	NJE>Y
n:this	WE*I_
n:those	HE>S[
n:three	f:P9:
n:through	@7g&M
n:thru	35a4M
n:thu	9E7aV
n:thur	MB23b
n:thursday	Z;/RK
n:ticket	-BZMQ
n:tiene	1HX@O
n:til	9I]BQ
n:till	R5Z=L
n:time	aN5FO
n:timetable	7E5;n
n:tine	KMGIa
n:title	FJCDg
n:to	B<cKQ
n:today	4IQEd
n:toll	DNHMa
n:tomorrow	QF<:a
n:took	>G:9i
n:top	DYL7W
n:tot	?1OH[
n:total	[>8?P
n:tournoi	8F:?j
n:toward	9Ma]=
n:town	XIB:U
n:trade	AGCGb
n:train	?FZ;R
n:transaction	SD:?Y
n:transfer	a6E.T
n:transport	7Z@DX
n:travel	N@Y-N
n:treasurer	_B86Q
n:trial	2?I>e
n:trip	-?H0j
n:trout	MK7>e
n:truck	:G8Bh
n:truste	:LFAk
n:try	_<<<M
n:tue	:E9gD
n:tues	dD8[?
n:tuesday	P<*^O
n:turn	BJC6i
n:two	[@Y@I
n:typed	EMEAe
n:u	c9MEA
n:uiterlijk	d3DX6
n:uiterste	T:;@Q
n:um	eHA9G
n:und	=DI>e
n:under	1CM;j
n:unit	,>dCJ
n:university	@ITGU
n:unles	cNIE?
n:unpaid	d;*7K
n:uns	5H^Y9
n:unser	HIB?d
n:until	<7iJJ
n:updat	7AWCX
n:update	cL8BG
n:upi	OMC@a
n:upto	a?f86
n:ur	LAV@T
n:us	L<?ZS
n:usage	DL?Fg
n:use	?8d8O
n:used	.Bc4T
n:using	5Kc:P
n:usted	bFI>I
n:usual	YB@EQ
n:ut	>A>@c
n:utrecht	@F=@f
n:uw	/4_PD
n:v	/@3Yb
n:va	8FHZN
n:vacat	8Jf:C
n:vaccination	4@IaO
n:valable	7@W4Y
n:vale	?GAWS
n:valentine's	CKDBb
n:valid	19e5N
n:validity	.6k)=
n:validité	<Gg<<
n:valuation	9D8WZ
n:value	/E4_V
n:van	K9LHX
n:vat	BKJKa
n:vehicle	AHa=F
n:vence	WEk<,
n:vencimiento	aB[C<
n:verliert	HIaI=
n:verloopt	9@^:J
n:vers	;D=V[
n:versammlung	IOL@d
n:versement	VA>8U
n:versé	<CDCg
n:vertrag	<C_CE
n:vertragsende	:A]>F
n:view	CJ;Ah
n:vigor	=CJ<^
n:village	<H=UY
n:virement	@FFJb
n:visit	G:BIb
n:void	0@m:?
n:vom	;D>@w
n:von	g>XD7
n:voor	Q<Hb:
n:vor	WG:>U
n:voraussichtlich	<IDJf
n:vos	8I::o
n:vote	6ME^R
n:votre	IU*KY
n:voucher	=JRHT
n:vous	M9JYM
n:válida	2=b8N
n:vóór	@/Xh6
n:w	P?8XS
n:wage	Q;48Z
n:wait	dJ5TB
n:walk	GN9Dk
n:wallet	VID@[
n:want	f?#HD
n:war	XG?EN
n:ward	:F9Al
n:warehouse	CNGGc
n:warranty	8Ah3@
n:was	3E+A~
n:wash	=FV;]
n:watch	>KP>V
n:water	4H9Bm
n:way	7A<Ar
n:we	RS;LS
n:we'd	EOMEa
n:we'll	UN@TI
n:we're	LDW5V
n:wed	S>.j:
n:wedd	]I7WF
n:wednesday	XA<VL
n:weds	SG?aA
n:week	J4CL^
n:weekend	AK7Ij
n:well	4^[>J
n:went	6B2Et
n:were	IE9:e
n:what	QH?aG
n:when	ZW@GG
n:which	U6@aH
n:who	EE/S^
n:will	>QQ>Z
n:wind	:EY?O
n:window	P@;5a
n:windscreen	DLlA5
n:winter	1E3>t
n:wiped	:H]DM
n:wir	IZK0S
n:wird	?OH0_
n:withdrawal	bE>ID
n:within	WD7/Y
n:without	bA7XL
n:won't	6GQAa
n:wordt	W=1>a
n:work	0AVLW
n:workshop	LK>Ic
n:world	CLD@e
n:worm	AE;YS
n:would	6B..x
n:writ	5LaV1
n:write	;MAj8
n:written	L?@9a
n:wrote	?MHLa
n:wurde	@G;Hh
n:wurden	@LFBf
n:x	CMILb
n:xx	LE;G^
n:y	NF]5H
n:year	A;S.a
n:year's	>LTAW
n:yearly	;FFBd
n:yes	;L9Je
n:yet	>NT@U
n:you	O>8De
n:you'd	?M?;h
n:you'll	"D]2s
n:yourself	iKE=<
n:yr	1V_9I
n:zahlbar	]:-/R
n:zahlen	eH>A@
n:zahlung	ZD2;S
n:zahlungsziel	f=BA:
n:zaterdag	BID>e
n:zeitraum	9G2En
n:ziehen	Y[CD=
n:zone	5IT?b
n:zu	hH<><
n:zur	=C8Y]
n:{x}	TBb2M
n:£	e[22@
n:ª	XH>BQ
n:à	SIaP8
n:échéance	W4N8P
n:été	=<8?o
n:überweisen	:JB@i
n:überweisung	^C61Q
n:€	mD"0H
p:!	36=So
p:#	eEECW
p:$	xW)*I
p:%	:<X)f
p:;	I:-Na
p:?	#2KhT
p:a	??XOX
p:aan	RG^@@
p:aanslag	EI@YU
p:ab	)<VPY
p:abbiamo	ZI4:U
p:abc	=KdF?
p:abernathy	aG[=?
p:abgegeben	CLGEc
p:abgerechnet	gJ@3?
p:abiodun	QOdJ:
p:ablauf	CN=Cc
p:able	ANJaC
p:abonnement	>KTEU
p:about	"=JpQ
p:abrechnung	UK@JT
p:abrechnungsstelle	BNJMa
p:abroad	/Na]P
p:abschlag	OK>AZ
p:accept	QB8&o
p:acceptance	FO@^G
p:acces	@ME]K
p:accident	AH<Cg
p:account	TL2Ja
p:achebe	GJ:UZ
p:acorn	bKA?H
p:action	@L;=m
p:activa	JO=Oe
p:active	DKaJC
p:add	NC6N]
p:added	[:>=T
p:addres	FCS2^
p:adebayo	@^:IS
p:adjust	;G8_[
p:adjustment	AKDKc
p:admin	bHKCB
p:administration	ILEIa
p:administrator	DIC:k
p:admission	XG/#e
p:admit	>LWHT
p:admitt	DKDDe
p:adopt	FMI@e
p:adopter	Z?BER
p:adult	HEg9B
p:advance	XF1*Z
p:advice	9H=Il
p:ae	?KS=Y
p:aeaf	kMHN5
p:affect	=NCWa
p:afraid	^ND>L
p:afterward	:G_Y@
p:afvalstoffenheff	BLGJa
p:again	S?@aH
p:against	CH^7R
p:age	2?2Vc
p:agency	ZDa=@
p:agent	7Hg:J
p:agm	bL6OC
p:ago	FNfI;
p:agreement	:@KbQ
p:ahead	*@EmN
p:ahoy	>NR@b
p:aid	<?Xi1
p:air	@MYBP
p:aktenzeichen	BMIKd
p:al	VIX3I
p:alarm	9CPa<
p:all	EL5Sd
p:alle	aE?BI
p:allotment	ZJ;]H
p:allow	aB^H:
p:allowance	>LaNK
p:almost	54aCY
p:along	4FW8^
p:already	*Fa1q
p:alter	BLMGa
p:alto	DNH>f
p:am	+APlN
p:amahle	ANGGb
p:amount	MU;LS
p:amt	V>DBP
p:an	0I_A^
p:and	S<EGa
p:angekommen	<KNZJ
p:angela	@LQLV
p:angestellt	<M?WT
p:anke	.ANYa
p:anneli	P=aPC
p:annika	7ZBaC
p:anniversary	AJm=5
p:annual	bLLL>
p:answer	SK7Ia
p:ante	>JDBe
p:antrag	?KGGd
p:anx	HN<Md
p:any	"@:F}
p:anyone	9KN7c
p:anyth	=MU^D
p:appeal	4KA4q
p:appear	PL9Ua
p:apple	EOLKa
p:appli	SGN/Z
p:applianc	YM??_
p:applicant	5GIY[
p:application	N?7aS
p:apply	8J=Qg
p:appointment	LCC2b
p:appreciate	aNLI=
p:approv	0Q4Pp
p:apr	CK5Hm
p:april	Na?AC
p:aprobó	iMDA7
p:archivist	GO?ZX
p:area	ELQCa
p:around	:I>cL
p:arrang	EOeG>
p:arrear	p@-6:
p:arreglar	iMDA7
p:arriv	6]BI^
p:arrival	HJ?Ec
p:arrive	P<a&L
p:arrivée	CMGFd
p:as	KM-Ta
p:ascensor	aa<>:
p:ash	CNMLa
p:asked	a1?OL
p:asks	EOX;X
p:assess	gHBC>
p:assessee	[O>NP
p:assessment	k?*EH
p:assignment	?Lf>?
p:assistance	;MSWR
p:association	AOAKb
p:assur	8G[GO
p:at	E<MeI
p:attend	3H3aa
p:attestation	CI<Fi
p:au	S8DPQ
p:auction	CF=8i
p:aucune	;K;Ak
p:auf	MX%H]
p:aunt	UCa8B
p:aus	<X^GA
p:authority	9W=C]
p:auto	W3P3P
p:autodraft	aLFGD
p:autohau	GL>Lb
p:automatic	?q=>3
p:automatically	Nb6DW
p:autopay	Ba9GQ
p:autumn	QAL>R
p:aux	DKEIf
p:avant	=@*fN
p:ave	WI<@a
p:average	CM>Me
p:avi	GKBHd
p:avis	GZ:AY
p:avoid	6IGbT
p:avon	KD9aK
p:award	"?c3h
p:b	@>aYD
p:baby	9MeZ:
p:back	A<4Oj
p:bad	@Ka8Z
p:badge	KCh7C
p:baggage	fHEH>
p:bags	2^L=Y
p:baja	BM:Fd
p:bal	aD<BF
p:balanc	XG;HS
p:balance	J7A5f
p:balcony	7J;Bm
p:ballot	=JBRW
p:band	SL=9_
p:bank	G^5L]
p:bankverbindung	AJ=^J
p:barclay	9LB>h
p:barn	NIgI;
p:barnaby	HDMOa
p:based	HNBJd
p:basic	AJ9Lm
p:batch	GK<=e
p:bate	KNFJa
p:battery	[?NMI
p:bay	MI5<g
p:be	>SJiD
p:bea	^G>EF
p:beach	FMDCe
p:bear	=E<Ch
p:beaten	;Na?M
p:beatrix	KM>h;
p:becom	_L?AK
p:become	=MFBi
p:bedankt	ELHCc
p:bee	<?e6?
p:been	D<lEF
p:before	f8A;M
p:begin	a:=KK
p:beginner	bNGGE
p:begun	<O<Hj
p:behind	dFFS=
p:bei	47KaU
p:being	CEaML
p:beitrag	]d9?1
p:beitragsrechnung	EK@Fe
p:bell	RLD1a
p:belong	__F?:
p:below	aG4PP
p:beneficiary	>L6Ip
p:benefit	=<6Ds
p:bent	;K@YZ
p:berechnen	mH9],
p:bereit	9K?Di
p:bergsig	ANX5c
p:berlin	HLFKc
p:berth	QI2@i
p:bescheid	EI?Bg
p:bescheinigung	FLAGf
p:beste	@XKUL
p:bestätigen	8GB8n
p:betaald	LI^>J
p:betalen	mC>=:
p:betrag	A;?aZ
p:beträgt	jM>:9
p:better	>MVAa
p:between	>X=Ra
p:bewoner	@J@;i
p:bezahlt	LC9Aa
p:bic	>IFIj
p:bid	fAEE?
p:bien	BH=<i
p:big	DIT0^
p:bij	GC3eF
p:bike	=Jcg1
p:bill	qV"1J
p:bin	=]FHU
p:bins	HM>Cb
p:binti	GKBAb
p:bird	<L?^O
p:birth	6EO]Q
p:birthday	:IR:a
p:bis	3RIQ^
p:biscuit	HC3dX
p:bit	LaC;M
p:bite	lDEI6
p:bitte	Ea0TS
p:bleibt	VB>GY
p:block	UE:MV
p:blood	,BG_U
p:blue	RFg;>
p:board	cY(JF
p:boat	9K^DQ
p:body	>NLMd
p:boerewor	ANHFa
p:boiler	BFfU7
p:bolletta	WL;GS
p:bond	W7BTN
p:bonjour	+@a[J
p:bonu	2E<Mj
p:book	O9.T^
p:boot	@OHLd
p:born	4C<V^
p:borrow	hM>A<
p:borrower	[N=KK
p:bosh	@JYHK
p:both	[K=RL
p:bought	F>z()
p:bowl	VISe1
p:boxe	;LTPR
p:boxing	GO?Oe
p:boy	bLBDF
p:braai	FL=Me
p:bramble	LKd?7
p:branch	*HTZR
p:brandt	@?Z-X
p:bras	>L?^I
p:breach	CNGDc
p:break	jGa30
p:breakfast	?L:]V
p:bremen	@MF_H
p:bridge	d;8AE
p:brigade	BJCHf
p:bring	=@;cR
p:bristol	;JYKR
p:broken	NB>;]
p:bronwen	;LHGg
p:brother	bE:9J
p:brought	JHW<T
p:brow	?MYKN
p:bs	?MXKQ
p:budget	[a<_4
p:build	@JdGB
p:builder	^NYJ<
p:builder's	aKYF=
p:built	KNFBb
p:bundle	?Kaa3
p:bureau	GLE;b
p:burial	jGK?3
p:burn	AOI>f
p:burnley	KODJa
p:bursary	4LW<g
p:burst	?NMJc
p:bus	ZDa3:
p:busines	]<ZK>
p:but	x=AE3
p:buy	8D"F~
p:buyer	1X;?d
p:by	U;EQS
p:c	>8SNY
p:ca	?ANWZ
p:cabin	aK@BM
p:cable	JN@Ca
p:cactu	IN?De
p:cada	6MIDg
p:cadeau	9GZFT
p:cake	<HTEY
p:calendar	4aBKL
p:callum	6K^BQ
p:came	T=aD?
p:camera	@NA=e
p:camille	HLFJa
p:camp	cI<EC
p:can	D;VQS
p:canada	?L_@G
p:canal	9KX[D
p:cancel	5FKaV
p:cancell	,66.~
p:candidate	FMIKa
p:cantine	dNLM<
p:cap	JNHdA
p:capital	^FG<H
p:captain's	QI?BW
p:car	WY:8Y
p:card	@Dw8A
p:carer	=K_a8
p:carol	NK5Tb
p:caroline	EN:Og
p:carpet	=K?]V
p:carri	9CW^E
p:carrowbeg	?LLZN
p:carry	hJ@O9
p:carte	%:lR>
p:case	*AR2r
p:cash	T=:Ga
p:cashier	8I:2~
p:casual	@OKPb
p:category	JLaI@
p:cd	OC>Ce
p:ce	=H55o
p:cease	AM@UW
p:cellar	8Mb9]
p:center	HM=Ih
p:centre	:GDWX
p:century	;N]]>
p:cert	DMd>=
p:certifi	bLI?B
p:certificate	":aL[
p:certify	AMFEh
p:challan	8NKKi
p:chang	LW,9a
p:change	C>a8M
p:chapel	>LAHh
p:charg	_C<:T
p:charge	mW,A@
p:checkout	LNCFb
p:cheese	CNEMb
p:cheque	p[*K.
p:chf	aFJ=K
p:chief	HMEJa
p:child	d?<W<
p:child's	PI<YN
p:children	9JPWY
p:chip	CKdI;
p:choos	<a=IP
p:choose	5J3eO
p:chose	Y_2@D
p:chosen	A_B<Y
p:chowdhury	MOIaC
p:christma	aFECM
p:church	hH95A
p:chèque	:MIHh
p:chère	HKaGB
p:ciao	6HW6V
p:circulation	GO>Ih
p:citation	aMF<F
p:city	=G/Ar
p:civic	HL=Ia
p:claim	"<2ex
p:claimant	DK:Ra
p:clas	9:gW?
p:class	DKa:P
p:clause	GO^6V
p:clean	@F(Ti
p:cleaner	@NIaL
p:clear	g<E=C
p:clearance	[KP<K
p:clerk	BMAcJ
p:client	^FJ>J
p:clinic	4E?UZ
p:clos	8;DYa
p:close	dA,.M
p:closure	LOANc
p:club	U5@QU
p:cm	1F?aa
p:co	DUL7]
p:coast	JMDMa
p:coat	KI7<j
p:coche	2K[9Z
p:code	<A'A~
p:cold	YH:_?
p:cole	>L@Ee
p:colin	EOJHc
p:collect	HTF9]
p:collection	dC;5C
p:college	?FY3Y
p:collision	BM8Ll
p:colour	>HC[R
p:com	]F2?N
p:come	aX.NH
p:comme	@M;[R
p:commenc	9LaWE
p:commencement	;HIDa
p:commission	/<H5s
p:committee	TI?XT
p:common	8^aF@
p:commuter	KOBNa
p:company	<BRCa
p:compensation	2F<Ds
p:complaint	<J;Ig
p:complet	,:X7b
p:complete	<C[:M
p:completion	YJ^@>
p:compte	QI;Ad
p:comunidad	aM:CI
p:con	IDa5R
p:concern	FOCJa
p:concession	_F>BJ
p:condition	DH8;l
p:confidential	@ISCY
p:confirm	"3ZAh
p:confirmation	=I46w
p:congratulation	7H>Pl
p:connection	_J>GG
p:consent	GIX@T
p:conservancy	eJJB@
p:constaté	bNJJ@
p:contact	8K^@W
p:continuou	EMEFa
p:contoso	;NKMh
p:contract	O7j.@
p:contrat	7Ca.T
p:contribution	VeO1@
p:cook	FO<Bh
p:cooker	aI^C6
p:coolabah	AJFAf
p:copy	>HT8_
p:corn	^K84T
p:corner	P]<<K
p:corporation	FN@Nf
p:correction	CLBJd
p:cort	DL@Ce
p:cost	kS-F>
p:costume	iJD<8
p:cotisation	mT386
p:cottage	TJ_<C
p:could	Z>/>a
p:couldn't	cIQH;
p:council	Z[G=J
p:count	ZK7ZI
p:counter	jD?==
p:country	9M<Zc
p:county	ND<VV
p:coupon	PD(:t
p:coupée	:K?_J
p:course	a>E^6
p:court	d==8Q
p:courtesy	@ORHY
p:courthouse	AOGd>
p:cover	VNo(7
p:coverage	QGo94
p:cr	-CC2t
p:crane	ENC@f
p:credit	ENK"d
p:creek	?JA^I
p:cros	>G[CR
p:cross	AJAEh
p:crown	_?K@G
p:cs	=G>Bj
p:cuenta	<MGGb
p:cuota	M5<A[
p:current	KDR7W
p:currently	AN_Z<
p:curti	GK?Kd
p:custom	FI=;f
p:customer	e@@+T
p:cut	RC>.f
p:d	R?d*B
p:d'activité	5F@]a
p:d'un	;LW@a
p:da	;GS=a
p:dagteken	FOHIa
p:damage	HME:b
p:danach	RIX=O
p:dance	^L?W?
p:daniel	B_W9J
p:danke	IKCGb
p:dann	eI>7G
p:darnell	LN?Kb
p:das	VU-OT
p:dass	IE1>j
p:dat	;G8;l
p:data	-CO>o
p:date	rGP7;
p:dated	FD?<k
p:datum	4?*4w
p:daughter	:LR6Y
p:day	V4%Y]
p:days	R7bN?
p:dc	oLGB1
p:de	:GGW[
p:deadline	;N@Hl
p:deal	@CJV[
p:dear	-HH[a
p:debit	"~IG;
p:debt	jE2S7
p:dec	BJA>e
p:december	K[J0W
p:declin	bID9P
p:decorrenza	FNEKa
p:deduct	DZ<@Z
p:deduction	aJ>ZA
p:default	@J_EH
p:deine	AKN:^
p:del	k0G]0
p:delay	?J>Bg
p:delight	6K?Ld
p:delinquent	5GEBq
p:deliver	?EAEg
p:delivery	GH87h
p:delorme	;L8Ij
p:dem	V;Sa3
p:demand	qG9A4
p:demande	AI2=n
p:den	<MR@^
p:dental	SEI;Z
p:denver	JNE?c
p:dep	HLCAj
p:depart	JOECc
p:department	:K0Hz
p:departure	eF=<B
p:deposit	e56DK
p:depot	RL<I^
p:der	AF?Lc
p:dermot	>NFdA
p:derrama	Xa;9A
p:des	I=7bL
p:description	@LMNe
p:deshalb	UD:]E
p:deshkar	ZK;=V
p:designation	CN@Le
p:desk	Q>FYN
p:desmond	IL][=
p:destination	MOcM>
p:detail	7FJ]U
p:deux	CKDGa
p:deze	HNC8g
p:dezember	YYAL@
p:dhr	GLAId
p:di	QCXX<
p:diallo	HOFKa
p:did	UFX9L
p:didn't	aIQN;
p:die	[4JLK
p:diese	=K;]R
p:diesel	ILX9W
p:difference	J^@DJ
p:different	:LFj7
p:digital	[LL=R
p:dinner	1Fc9^
p:dir	RC:^F
p:direct	4mCOF
p:direction	GNHJa
p:directly	=MHCf
p:director	7M=aa
p:disc	?MdHE
p:discharge	XJ?BY
p:disclosure	FLFJb
p:discretionary	YM@NL
p:disdetta	8H3=m
p:distribution	;LGNf
p:district	DE;WZ
p:dit	[F9QD
p:divid	HMC7a
p:dividend	,B9Um
p:dlamini	>ODKi
p:do	80)i]
p:dob	:@b4L
p:doc	CJBJa
p:dock	?O=aI
p:doctor	MH5ZV
p:document	H?]SC
p:doe	IJBAd
p:does	6JRDa
p:doesn't	d=4Q@
p:dog	CB^9P
p:doing	8NRaE
p:dollar	DAW6U
p:domain	3Aa8F
p:don't	i9W7=
p:door	4B:Jm
p:dose	*<3Pl
p:dossier	aJ9Y@
p:dot	VE?>S
p:double	PN=ZP
p:dove	=O_HF
p:down	^AL)N
p:dozen	IM8Mg
p:dr	D705s
p:draft	b?3XJ
p:drain	RI<:Y
p:drainage	]@?=J
p:dram	BOKJa
p:draw	CE84p
p:drawn	LD8VR
p:dres	QH;Ja
p:drive	0FCfH
p:drop	]J;=Q
p:dropp	DL7X]
p:drove	VO>JR
p:drum	KM@Nd
p:dry	LJN<[
p:du	RH8;b
p:due	aF-BL
p:dues	a@4UG
p:during	R^O;J
p:duty	sD;44
p:dwayne	=GaEC
p:décembre	[J<CO
p:día	2I:Pi
p:dû	ZC?HM
p:e	F5V#a
p:earn	1FTYQ
p:earning	;HAKi
p:east	PI7J_
p:easter	6KCLh
p:easy	GE4[Q
p:eat	>NW<[
p:ee	CKFKb
p:eee	BKDEe
p:een	NI>>_
p:eens	CK@a@
p:eerste	@G>@g
p:effect	7GI>k
p:effective	<>n,=
p:eggs	EMF<c
p:ein	V9B2[
p:eine	C<PCa
p:eingegangen	DM=Dg
p:eingestellt	:L_CS
p:einkommensteuer	GKDLc
p:either	AK98l
p:el	b2@9O
p:election	<M<gB
p:electoral	IM=He
p:electric	*IQEj
p:electronic	FNDJb
p:eleven	<KeVD
p:eligible	4IGGk
p:elm	?J?Ci
p:else	5KVJV
p:emergency	CGIGa
p:emi	FMBDd
p:emil	aCW4@
p:employ	LL3Ua
p:employee	0G%B~
p:employer	-@KcV
p:employer's	HOaGB
p:employment	+DAUj
p:empti	RI;DX
p:empty	XM?@X
p:en	P1?KY
p:enclos	L@#Wf
p:encore	ZI?CO
p:end	JPi8<
p:ende	=IWZ:
p:ended	?K<Qb
p:endet	6F:Kg
p:ending	8abRA
p:endorsement	JNeL;
p:ends	Y/^G>
p:endur	CIBEe
p:energy	+ZU;_
p:enfant	GN@Mf
p:engineer	YG3VQ
p:enjoy	;b1J^
p:enough	9M?Gi
p:enrolment	SK??[
p:entitlement	SM[9G
p:entro	VG79^
p:entry	UCI2S
p:equipment	ENc[9
p:er	V@;KT
p:erhalten	?GC<g
p:erreur	cK;9G
p:error	<K>@h
p:erstattung	9JDFg
p:es	G<6Jg
p:essay	9NGaH
p:essensgeld	aX@I9
p:essential	aOHM@
p:est	N=>3_
p:estimada	1EX=X
p:estimado	.HYA]
p:estimat	jI9=<
p:estimate	YG/:a
p:está	TJ9@S
p:et	=0TQU
p:etwa	CLGEc
p:eu	HNGJa
p:eur	kI"AH
p:euro	aP"/Z
p:europe	BJaEC
p:even	MG=]H
p:evening	aF>BI
p:event	3JBCg
p:every	4BE=t
p:everybody	:NAbM
p:everyone	4KZKZ
p:ex	JIDIa
p:examin	VMWX8
p:examination	nI53B
p:example	,9h2G
p:exception	?NJCe
p:exces	@HB>i
p:exchange	_K9MD
p:excit	fNEI;
p:executive	HLDLb
p:exemption	=L^LF
p:exigible	RH<;b
p:expect	>K@s+
p:expens	5a;B_
p:expir	O8g+B
p:expiration	CGdB=
p:expire	8L_Y@
p:expiry	)2q+=
p:extend	%Ar,F
p:extension	cIA@E
p:extra	^?H9O
p:eye	FML=g
p:eyes	8F=Ra
p:f	6?K4i
p:face	>MlK2
p:factory	AMa>B
p:facture	^J=DJ
p:fahrzeug	B@W>P
p:fail	]MWS>
p:fairbairn	IO=Ne
p:fall	Y=:AS
p:fallen	?Y;FX
p:famili	aG0TL
p:familie	Q@b:D
p:family	M9Zf8
p:fancy	8L>R_
p:far	eLR:;
p:fare	HD9]Q
p:farm	AKa<H
p:fast	1G]=V
p:favorable	=GM?a
p:fd	=MULT
p:featherstonehaugh	ENGGa
p:feb	kMI<7
p:february	CE=XZ
p:fecha	HFV6R
p:fed	ELDMc
p:federal	=OHHh
p:federation	JN;Mf
p:fee	t6@8<
p:fees	gY4,G
p:feet	BJ@cB
p:fehlen	OK?VO
p:fell	_L<IJ
p:fellside	BKVAa
p:female	LKIHa
p:femi	ALG<g
p:fence	^Ha:?
p:fenland	:DB<l
p:ferreira	4LPJa
p:ferri	LO?Mc
p:fetch	]M>Z@
p:fibre	JK;Fd
p:field	QI9_<
p:fiesta	LO>Md
p:file	NIR4V
p:filed	BNJJa
p:filing	aL?FX
p:fill	YM6/h
p:fin	LNaM@
p:final	4UI@h
p:finance	g;<8C
p:financial	COMLa
p:finanzamt	HMEKa
p:finch	>]S<K
p:find	YKM;S
p:findet	<H8Ta
p:fine	j>8HB
p:fire	2@b[@
p:firm	PNJ?^
p:first	aF-LR
p:fish	8FX9Z
p:fitnes	:If<G
p:fitt	>DG>g
p:five	YA_+@
p:fix	<MaKF
p:fixed	X@l>/
p:fk	AJECb
p:flat	T:bX7
p:flexible	:M;gA
p:flight	H?+Kh
p:flood	:GM5k
p:flower	RL@^@
p:flown	ZGcB:
p:flue	PK<H[
p:flush	HKHJa
p:fly	DKDbD
p:follow	O?ERU
p:food	7FY^D
p:for	UK@MV
p:forgiven	BNGKb
p:form	D81pA
p:fortnight	dJ^?2
p:foster	DGS>Y
p:found	LIb:G
p:four	WBM0T
p:fourth	aMIFD
p:fr	BI=^M
p:frau	D?]ML
p:free	:<+<~
p:freeze	N8<:b
p:freezer	DNI@a
p:fresh	;H<ZV
p:fri	DA=aG
p:friday	=C6Hl
p:fridge	:ET[L
p:friend	V9M-V
p:frist	ZKF>N
p:from	0F[K]
p:front	HB?H_
p:frozen	aKE@K
p:fuel	aH:ER
p:full	M?a<K
p:fully	1J?Xf
p:fund	aX;>G
p:funeral	iMHB7
p:furniture	>JDFe
p:further	5KGWa
p:fällig	>JCAf
p:für	NJS>R
p:g	ODS<O
p:g'day	;II]P
p:gafa	CL?Ge
p:galette	>KB=j
p:garage	XDV<I
p:garden	)ZAYc
p:gas	<EXXI
p:gate	SDN_?
p:gavin	?J?Fh
p:gb	F<IVU
p:geachte	^IE@F
p:geb	FNCEg
p:geboren	BK?Df
p:geehrte	FCT?W
p:geehrter	<B[>Q
p:geld	FM??d
p:gemeente	@LW=S
p:gender	DGF@k
p:general	2CQBe
p:gentile	,CJUW
p:gentle	^OYA<
p:gesamt	d@ABC
p:get	'9N.t
p:gethin	<OTNX
p:gets	fH2FD
p:gett	8J]UL
p:gift	%;i(N
p:giro	dHDa7
p:given	N:L^E
p:giving	%_=Wa
p:glad	DNL>b
p:glas	:Ha=G
p:glass	IN=SX
p:glycin	HL<Jg
p:gmbh	:>9@k
p:goes	J;.M^
p:going	*Cb)a
p:gold	AL2Em
p:golden	@KACe
p:gone	G?;/i
p:good	C:aFL
p:got	?ECVZ
p:gov	<K;;j
p:govern	;MGKh
p:gr	=LWEX
p:grade	UIYU=
p:graduada	FMBLa
p:graduation	HMIaD
p:grant	;CS5f
p:grati	7DBRa
p:green	;?hDB
p:gros	;J]H[
p:ground	YJ8RI
p:grove	RL@<]
p:grower	AILJc
p:grupo	7MB<j
p:gst	_F<1W
p:guarante	:Lb>D
p:guarantee	8Iba=
p:guest	<J:Ya
p:gunsten	KI;C]
p:guten	>HP?[
p:guthaben	%?4Wr
p:gutter	RG=?Z
p:gwen	:GJE_
p:gym	_EaH=
p:gültig	4Dl<>
p:h	a;(aF
p:ha	CI<-h
p:haben	JAW'T
p:had	[W^><
p:hale	_L@CJ
p:half	m75.O
p:hall	L>Ej;
p:hallo	OCgD:
p:halv	pLHF/
p:hand	VE8J[
p:handelsrechnung	HKGKa
p:handl	W>EJT
p:hang	ZGU>I
p:hannah	FJ8Bl
p:happen	^a<HB
p:happy	_GYM;
p:har	=EUBT
p:harbour	<ESPZ
p:hard	>I<;k
p:hart	>OZKP
p:has	PNP3W
p:hasn't	QLi:8
p:hasta	8CO2e
p:hat	7VMQU
p:hatchback	?Ha?C
p:have	0DSdR
p:haven't	CBkS5
p:having	>L^@T
p:hb	>HTFR
p:he'll	:MG^Q
p:he's	^OGW?
p:head	lAR75
p:health	-a^^9
p:hear	;FDYX
p:heard	KKeX4
p:heat	;@a6[
p:hebben	YJ7Ea
p:hebden	KNX]>
p:hebt	@L:Ah
p:hedge	KET=W
p:heeft	]G55M
p:held	bI.NN
p:hello	1?nk.
p:help	,?XJc
p:hemo	<L8Ch
p:her	dGO;G
p:here's	BaZY9
p:hereby	VOCf8
p:herr	5@q5;
p:het	f=LR4
p:hi	8NThI
p:hiermit	8GU@U
p:high	P_4[D
p:him	SI32_
p:hire	V=E@U
p:his	bD5=M
p:history	CL?Hi
p:hiya	IHa<J
p:hoa	iHAT7
p:hobart	=_;Aa
p:hola	'Fh9F
p:hold	]:;KU
p:holder	<A[4P
p:holiday	aD'ZP
p:holli	@MH_G
p:home	L?NeB
p:honda	FN5Mm
p:hook	NFA=b
p:hope	@Aa?K
p:hospital	X_I-I
p:host	9JWHS
p:hotel	6F56u
p:hour	:VEUY
p:hous	VC*?^
p:house	TTE6S
p:household	R72TW
p:how	=_d;D
p:hr	8J=?m
p:hrs	>]ZHA
p:hull	HJACd
p:hut	D@:_L
p:huur	aI8TE
p:huurcontract	?KUCU
p:huésp	?NDNd
p:hx	BMbID
p:hyde	LM?K^
p:hydrant	HKHJa
p:i	H:_FN
p:i'd	^I>7M
p:i'll	^FT5H
p:i'm	bI<LH
p:i've	aJ]U8
p:iban	?H?Fl
p:ice	aMB=Q
p:ich	a>^6?
p:id	5<[YJ
p:if	a9%La
p:ignore	?LF@g
p:ihn	@[@@T
p:ihnen	&@]KY
p:ihr	<3V<a
p:ihre	87[CZ
p:ihrem	7ITOZ
p:ihren	A?^9X
p:ihrer	;GV=T
p:ik	aG@>C
p:il	E:aFI
p:im	RC^<H
p:immer	FLJDa
p:important	@NBLg
p:importe	T29]G
p:impos	[OCY<
p:in	J;KOa
p:inc	=Q8Bm
p:inch	?N<Mi
p:incident	DL>Ih
p:incl	eJ>JK
p:includ	YHa8>
p:income	:C3Rf
p:increase	?MB_N
p:inform	eMZB6
p:information	.?T2d
p:infringement	HLBGb
p:ink	KPaMA
p:inkl	1d>EL
p:inspect	9FaLJ
p:inspection	:FKPY
p:install	3G];U
p:installment	MCO:V
p:instalment	~"P-)
p:instead	/K]SP
p:instruct	II:Ge
p:instruction	:XF>[
p:instrument	AMDLf
p:insur	2>_>W
p:insurance	?>r-A
p:insurer	bH:WB
p:int	4H;Gm
p:intend	BOYa<
p:interest	I?<;f
p:interim	7J?Fj
p:international	LOaLA
p:internet	6>WK_
p:interview	_NGS<
p:interviewer	@NEd@
p:into	RGNd9
p:inv	RD>=Y
p:investment	BF8Ik
p:invit	6KaaA
p:invitation	?NW;a
p:invoice	i:")R
p:ip	BLKNc
p:iqbal	KN?Kf
p:iron	aK@=K
p:ironbark	>MOCa
p:island	BK>Li
p:issu	c?[E;
p:issue	S=d/E
p:ist	U6JNP
p:it	W@WW=
p:it'll	=JZEQ
p:it's	M:Wk5
p:item	H;TaG
p:itemiz	FNJJa
p:its	;A3;w
p:itself	KM9Q_
p:j	-?T*d
p:jaarnota	JM;Lf
p:jab	:N;=i
p:jahr	dGT@8
p:jahre	<LYEU
p:jahresabrechnung	KNCMa
p:jahresbeitrag	aEB=H
p:jame	@JYHK
p:jan	nGGD3
p:januar	eHGE<
p:january	Y[,/P
p:janvier	TGC=S
p:je	>7GLf
p:jean	BMJJa
p:jess	?DKMi
p:job	3FA<r
p:john	5K;Es
p:join	(F/ac
p:jona	]MD@Q
p:jonna	TL>HY
p:joseph	;G>Bg
p:journey	EJ8Il
p:judgment	YN?AO
p:julie	LL=Me
p:jullie	:H3^W
p:july	;K9]e
p:june	KI7;h
p:junior	bI/b=
p:junta	fJ>9>
p:juror	DL@_J
p:jury	6J-b^
p:jusqu'au	LCg5:
p:k	K>Y/S
p:ka	DK3Jp
p:karte	4@g;A
p:katz	GKBHd
p:keep	PUV@K
p:keeper	_NC^;
p:kein	B[aF>
p:keine	=G@Ig
p:kelpie	@KZLJ
p:kennel	9IJ>f
p:kenneth	INEFd
p:kennzeichen	FKbIB
p:kenteken	IM>Cd
p:kestrel	EJ?Ib
p:kettl	YNF=V
p:kettle	DOF?f
p:keys	SM[V@
p:kia	<JA]U
p:kids	@I7[Y
p:kind	MFZ6N
p:kindly	?^OKN
p:kit	8KXUT
p:kitchen	HF=,l
p:kl	<FZ;M
p:klaar	1CBY_
p:klantnummer	aM>KG
p:km	cIDZ7
p:knee	ENAKa
p:know	8FLR^
p:kommt	>IT7U
p:konto	LB4M]
p:kowalchuk	VEU@J
p:kr	X>a><
p:krijgt	+B5Wg
p:ksh	q=+"G
p:kundennummer	?FSDR
p:kw	?L;Ap
p:kwabena	COAGf
p:kwh	]FY?;
p:kyc	=K@cM
p:kyle	KJEJb
p:küche	aMZE=
p:kündigen	ALdI:
p:kündigung	1C@.n
p:l	'BUMa
p:l'année	BJ@>c
p:la	c6>[A
p:label	FKa=C
p:labour	5M[KW
p:ladi	cHD8B
p:lady	9MKIg
p:laid	dKa:6
p:lakeshore	?NNOb
p:lakshmi	BL>Jh
p:lamp	BK:_O
p:land	]I>XB
p:landline	aM>AV
p:landlord	?FfLH
p:lane	JE5[W
p:lantern	:I?6l
p:laptop	BBA<d
p:large	7E=aU
p:larkspur	FKFJa
p:las	,I/fM
p:lastschrift	JKEBa
p:late	U5*SS
p:later	+I)Vk
p:latest	3C7Qo
p:law	9JMCa
p:lawn	BE<>i
p:ld	DOGOa
p:le	R/Bf@
p:league	AMIJc
p:learn	=LCAk
p:lease	,7l'K
p:least	?LaAM
p:leav	6U]IN
p:leave	@>N_M
p:leclerc	WHc=;
p:lee	DMGHd
p:leed	9J@h@
p:left	2W|B4
p:legal	>HZ=U
p:leider	ZIOY9
p:lender	SH7=b
p:lens	CLeH=
p:leo	aLE^;
p:les	]@.YJ
p:less	HY/1k
p:lessee	6NDNm
p:lesson	lB'5D
p:let	gC]*7
p:lets	;MdCC
p:lett	5KTAY
p:letter	V=0RU
p:letting	>K4Fo
p:lettre	AJ:;i
p:levy	h=0.A
p:lhr	FL@d?
p:liability	aNWH=
p:liable	mM=B4
p:liam	ENINa
p:library	S?Lc=
p:licence	:7f:H
p:licens	>KeY:
p:lidl	DJCFd
p:liebe	N]%aA
p:lieber	=;SEa
p:liegt	?@U@Z
p:lieu	NI>WO
p:life	<AaIL
p:lifetime	IJeE;
p:lift	^<KMF
p:light	;GR=Z
p:lighthouse	@NHXU
p:like	DdUa4
p:lime	GNCCa
p:limit	XBT1R
p:lindqvist	CHG4e
p:line	@;*Im
p:ling	AGCGd
p:linge	DHEEa
p:lion	>M>XR
p:lis	EL?c@
p:lisbon	KM<Ca
p:list	&A<h^
p:listen	JOGEc
p:litre	@M;Fj
p:little	Y=%+_
p:ln	>KAEi
p:loan	U1F^G
p:local	8I9?p
p:location	AGd>C
p:lockridge	@MXFO
p:lodg	?MJcA
p:lodge	ANIHd
p:loft	IMBKa
p:log	@JF<e
p:logement	[M<CN
p:london	ZNcA:
p:long	;[SWI
p:longer	NA_Z9
p:look	CBhND
p:los	@LB_L
p:lose	TM>A]
p:lot	^@6,X
p:lots	cMF_5
p:love	EFaND
p:lovely	6KQaM
p:lover	9NCHi
p:low	E;S>[
p:lowe	ALJKb
p:lower	SC4UT
p:loyer	JC;@^
p:ltd	1X7<m
p:lucia	DNJNa
p:luck	BML<e
p:lucky	=MCBg
p:lump	;MFGg
p:lunch	KI9Jd
p:lund	:BN1e
p:läuft	OIe?5
p:m	=JNXS
p:ma	XJ<GU
p:macht	QLA<Y
p:madame	Y>Y+H
p:made	RaCUD
p:mahnung	YL@DQ
p:main	VL5YQ
p:maintenance	vB+1;
p:make	DAJ<e
p:making	QL5YS
p:male	BH:?p
p:malik	FMeD<
p:man	OKN7a
p:management	=J@Dl
p:manager	MO;Kg
p:mandat	7FcE@
p:mani	KM:Jf
p:manoel	DL@Ce
p:many	3C7hK
p:maps	XATa=
p:mar	]E>?K
p:march	c_;B;
p:marco	;J7=l
p:mardi	XJ=9X
p:margaret	DAa:T
p:marisol	@Hl<=
p:marital	CE:8j
p:mark	9I]>[
p:market	FH@Y[
p:marlow	@MP]D
p:marriage	PMC@[
p:marta	W@ICS
p:mary	:LG<i
p:masern	HNFIa
p:massage	MODMa
p:mastercard	_D7BY
p:mat	6I>ae
p:match	XJ>6a
p:mateo	aJA>R
p:material	<C>Cm
p:maternity	4JRX^
p:math	>NGCh
p:matrícula	EMEEa
p:matter	XN7[G
p:matur	,MUaH
p:maturity	3LaHR
p:maximum	CNK>b
p:may	C<QPQ
p:maëlle	EJ@Ac
p:md	FN@Hc
p:mdm	RLQ8W
p:me	[=:FS
p:mean	ZM?WD
p:measure	DMAbD
p:medical	@CGCd
p:meet	G?#{0
p:mehr	@La>W
p:mei	@KDaB
p:member	DS;dT
p:membership	_>Y5A
p:memo	DOJMa
p:menb	7J<f=
p:mend	DKEi8
p:mendez	DL@Ce
p:meneer	EDN@X
p:menon	NO5Nk
p:merci	:G9XV
p:mes	YFV>C
p:mess	@KFJd
p:message	AL:Ik
p:met	-DT[Q
p:meter	TZ,BV
p:mevrouw	7_R>G
p:mi	ZMU@G
p:mick	CNAEc
p:microsoft	MNANa
p:midnight	HH/aM
p:miete	<M:cD
p:mieter	AKFIc
p:mile	D@^UB
p:mileage	ALAHc
p:milk	aD@>K
p:mill	XK<]D
p:millbrook	=JEEj
p:million	3MCEn
p:milner	AOE?f
p:min	lGCE7
p:minimum	_0V,G
p:minorée	_MJL@
p:minut	*G>Ax
p:minute	EOJ@g
p:mir	PIG?^
p:mise	IO@Md
p:miss	H;+Gk
p:mistake	aJ@KE
p:mit	,BIWc
p:mme	3DTSQ
p:mobile	SeZ87
p:mode	_LB=I
p:mois	9L;YY
p:mokoena	cHJCD
p:mon	5A2aX
p:monat	VXJ@D
p:monatlich	?LGLb
p:monday	DHO8f
p:money	^@G>K
p:monsieur	D@a/N
p:montant	OM8CX
p:month	[:T*R
p:month's	XI7<c
p:moor	ZLY<E
p:more	_>g;:
p:morn	-BU_H
p:mortgage	9KOOZ
p:moss	:G]CM
p:most	SK:PS
p:mot	LG?TT
p:mother	ENCEe
p:motor	<<]9X
p:move	KHP6^
p:moving	%@a=^
p:mr	)OLVa
p:mrn	CL<Dj
p:mrs	J>TMQ
p:ms	"THZc
p:much	SfO<@
p:mulhearne	PGb7B
p:mum	8JQdG
p:mumbai	GM7Em
p:mump	HNFIa
p:museum	HIdB>
p:music	=KZYC
p:muss	BLDGe
p:must	a?_K:
p:mutual	=]@EN
p:mutuelle	YC18^
p:my	U@;LW
p:möglich	5J]:T
p:n'a	cI=?D
p:n'est	<IcBF
p:na	@CQ@b
p:naar	QHWX:
p:nach	]CP8D
p:nachzahlung	X5=CX
p:nadia	GOJEa
p:nair	JNKaA
p:nairobi	@MBRV
p:name	,AW@c
p:national	9JZ@R
p:nd	NT79V
p:ne	HBI9a
p:nearly	R:u41
p:nee	>FFJg
p:need	-<RbX
p:neft	=MF^M
p:neighbour	IG2P[
p:net	KU%)b
p:netto	1@;Cp
p:network	>LOAW
p:neue	<@>Qd
p:neuer	AIDKb
p:never	dJ]32
p:new	AH<Hg
p:news	*CYaQ
p:newsletter	GM?Lc
p:nexgen	8Ag/A
p:nf	4;;7n
p:ngozi	=NaKF
p:ni	9A?=i
p:nicht	^T6f.
p:niet	];&]D
p:nieuwe	8GAHh
p:night	J?HQS
p:nil	K6=1f
p:nimbusbox	?J_IE
p:nine	JLaU<
p:ninety	[M@KH
p:no	&P_PW
p:nobody	_JX@<
p:noch	^<WL8
p:nog	bD]-7
p:non	PG/1_
p:none	TG6JV
p:noon	BI5Nd
p:noreen	WMh?7
p:normal	DJB<f
p:normally	@MGFg
p:northern	:J>a[
p:nos	OJ:;a
p:not	G7X9a
p:notary	2J7Tn
p:note	WCOZ@
p:noth	23G9s
p:notic	2]F3[
p:notice	S;3Qa
p:notre	ZIa2>
p:nous	;?DbO
p:november	mD><;
p:novembre	bC9BF
p:now	cLLO;
p:nowak	KN@^P
p:nr	,@a8X
p:nudge	TNUa;
p:number	W<Y4M
p:numéro	:EnC3
p:nur	4D/Km
p:nurs	=Laa<
p:nursery	aMH>H
p:nächste	BK@Q_
p:o	S=?5c
p:ob	?I<Gg
p:ochoa	BJ]@J
p:october	]^:?B
p:oe	KNGEd
p:off	F>*2~
p:offen	m>48=
p:offence	OE3TX
p:offer	4FGGn
p:offerte	:JX;S
p:officer	CJ?X[
p:oh	<MXCU
p:oi	<OTNX
p:oil	@EIEh
p:okafor	?INA[
p:okonjo	7IcGD
p:okoro	@LZ>S
p:oktober	JH?Ba
p:old	?=M[V
p:oluwaseun	:NaDH
p:once	XG7.]
p:online	]G.]?
p:only	B:8-t
p:ons	<LG_I
p:oops	iJ=A;
p:op	7;TDa
p:open	W5"UY
p:operation	bNON?
p:operator	=F^BL
p:optician	9JKaH
p:optional	GE;Ee
p:opzegg	?D,<q
p:or	A>)aa
p:ora	<JA]U
p:order	Eg"<b
p:ort	?H8Bi
p:ortega	?MSM^
p:other	YA-/a
p:otherwise	@H79o
p:ours	;OV[O
p:out	JbCPN
p:outage	EOFGd
p:outside	VY]6=
p:outstand	a:"PR
p:outward	MNc7C
p:overdraft	VIZ=G
p:overdue	eD13H
p:overnight	bMFIA
p:overpaid	:]?A]
p:overstay	@N;Ih
p:owe	e>L>F
p:owed	>J==k
p:owes	gMGD:
p:owing	_>09[
p:own	@CD=n
p:owner	eC>=N
p:ownership	AMCJa
p:oyelaran	EN>Gh
p:p	9NTOS
p:pa	5<t?/
p:paciente	PI9G]
p:pack	U?a.G
p:package	4L^G[
p:paga	[F89S
p:page	b?">Z
p:pago	_a>>7
p:paid	Y5M0a
p:paiement	Qa@=J
p:paket	9KC@j
p:panel	:Jk?:
p:papadaki	BMHEe
p:paper	eA)PB
p:par	T?V%Q
p:para	aD12O
p:parade	?NYHM
p:parcel	FF7He
p:parent	Q;"jH
p:parfitt	LL=Me
p:park	"Y]GS
p:part	k<Jb+
p:parte	VJA=T
p:parti	>MEHh
p:participat	CIBEe
p:partir	4LA9p
p:pas	a>?2Q
p:pass	8*oE=
p:passenger	BAEaJ
p:passport	<<dDJ
p:passé	EKB>b
p:patience	>OMLc
p:patient	A:2Ve
p:patient's	VB>@U
p:patron	>L:5o
p:paul	BM?Ig
p:pavilion	KOJd=
p:pax	ELFGj
p:pay	b>"JZ
p:payable	D,#a_
p:payer	cB2V?
p:payment	hvH>%
p:paynow	7CQZP
p:payout	4EADn
p:payroll	>N?]]
p:payslip	6KLNj
p:peak	DKdD@
p:pedi	KM:Jf
p:penalty	TC%UV
p:penhallow	@J]KG
p:pennine	;H=Gn
p:pension	<R%5w
p:pensione	DJCIc
p:people	ZH<UD
p:per	Z6REG
p:perform	5E=_a
p:performance	LOaNB
p:permanent	NP>Oc
p:permission	DLbI@
p:permit	J:oK6
p:person	FD--t
p:personal	[JA@N
p:personen	@KXFM
p:pesa	:JW;^
p:pest	MOcN?
p:pet	Z>A5[
p:peter	>L@;n
p:petersen	?Lc<?
p:peugeot	GNALd
p:phone	RT<SK
p:photo	1HIfB
p:photocard	HNiL8
p:photograph	9KE[X
p:piano	kFA;?
p:pick	HA0^X
p:pink	cMJG>
p:pizzeria	EN=Cc
p:pk	EMGIa
p:plac	FM??d
p:place	HCDbI
p:plan	EZeR8
p:plann	SL@=c
p:plate	IGpR1
p:platinum	EMAJc
p:play	7GV:d
p:plaza	LI<cA
p:pleas	:EQXa
p:please	E?0iM
p:pleasure	>J28v
p:pledg	_F=>L
p:pls	gKEA=
p:plug	;NAaa
p:plumber	QL?=a
p:plus	<W%Ig
p:pm	(=EmM
p:pnr	HNDMa
p:po	dHSE;
p:pocket	hNY74
p:point	HA[:R
p:policy	D@lD>
p:policyholder	;IHFa
p:poll	9NEaM
p:pool	=F74u
p:por	Z?W.J
p:port	8MYBQ
p:portal	aM?VB
p:portion	XG?5W
p:portrait	aLCNB
p:pos	?LD8t
p:position	ALPBc
p:possession	=LZaB
p:post	;?]^D
p:postpon	HN?Hd
p:pottery	<KOaI
p:pound	nF5O/
p:pounder	?M=Cg
p:pour	j;)BY
p:pp	<HCDk
p:practice	EMAFf
p:practis	IMcV8
p:prairie	ADZ?P
p:pre	<K64u
p:premier	3W?@c
p:premis	<Kj@<
p:premium	k?X#:
p:prepaid	2?j9A
p:prepar	ULdA9
p:pres	ULB=V
p:prescription	4JbKS
p:present	5HCKe
p:presentation	GPNBa
p:president	CKAHf
p:pressure	>K?[R
p:previou	0EBJw
p:price	:9=%u
p:primary	@MDMc
p:prime	AD;Wa
p:principal	6J^ZD
p:prior	aNK?M
p:private	^MR9J
p:priya	<JNE^
p:prize	LG:>a
p:process	/I^ET
p:produc	:KEKk
p:product	=;[;S
p:program	:G9<k
p:programme	AJ@<n
p:proof	;MD[M
p:propane	GMIHb
p:property	_?V7B
p:propos	FJ>YU
p:proprietor	:NbJF
p:protea	RaUJ7
p:protect	=NaIG
p:protection	J?M<Y
p:provid	XJ>HT
p:provider	:HbEC
p:provision	cMIK=
p:pruitt	XJ@AN
p:prämie	9HVH_
p:préstamo	c97e1
p:pt	AGGKe
p:pta	aNFS=
p:pte	FLGLa
p:pty	HK?Hc
p:public	3F1Yg
p:pugh	DKMLc
p:pump	4GR[O
p:pune	=OaHI
p:purchas	;Ja9T
p:purchase	LAL>Z
p:purpose	:J<Ck
p:put	G?OVO
p:pvt	HN;Ih
p:póliza	O<^8K
p:qn	GNALd
p:qty	FMJCd
p:qualify	>K[LT
p:quarter	k=01A
p:quarterly	P5_9J
p:que	O=g)A
p:question	2F6Qc
p:questionnaire	AI6ca
p:quick	[E[5B
p:quintero	HN8Mg
p:quiz	:L?;g
p:quot	?LKIg
p:quote	CI@?e
p:qx	TIW>O
p:r	gZ77E
p:ra	EI>>i
p:rabi	5>DjA
p:rack	HLB:e
p:rahul	GMHKb
p:rais	eMGA=
p:random	=NEWQ
p:rappel	_L=V9
p:rate	S4b4G
p:ratenkauf	:LA>g
p:rather	T^7d2
p:rawcliffe	TFa=H
p:ray	3EHX]
p:raymond	IL[[@
p:rd	cEE<J
p:reach	U;R=M
p:read	HD6Hh
p:reader	5HC9l
p:ready	YYAf*
p:reason	6C*Po
p:rec'd	dF?BC
p:recall	0I5eX
p:receipt	AA#Sk
p:receiv	L9G5c
p:reception	[O<[<
p:rechnung	M@(6h
p:rechnungsbetrag	iICH7
p:rechnungsnummer	BI=Mi
p:recibo	^G@=E
p:recipient	>Le;?
p:reckon	DF;Ig
p:reconduit	;L]8P
p:record	:SKJ[
p:red	@Ka?S
p:reds	DOBGd
p:redundancy	NO@Kb
p:ref	5CGCh
p:refer	aPHKA
p:reference	X@H=N
p:refill	ELgL8
p:refund	0=-Pv
p:refundable	gN>?I
p:refuse	_AEY?
p:reg	7Ga>O
p:regal	BNAEe
p:register	=>CSa
p:registration	_=h49
p:registry	SMH=a
p:regret	UHC<T
p:regular	SaCG<
p:rehearsal	5J5Dp
p:reimbursement	KLdK?
p:releas	9L>Ak
p:release	?N=;h
p:relevé	DK@Gh
p:relief	8LGLg
p:remain	a9LO>
p:remainder	=KXa?
p:remboursement	9ABBi
p:remedio	DD7>j
p:remember	;LO[U
p:remind	dNGC?
p:reminder	oDQ06
p:remittance	ILDLa
p:remov	7J:Ap
p:removal	?I?Ie
p:renew	aNW*M
p:renewal	a=L/P
p:renshaw	KJEJb
p:rent	z:?46
p:rental	D?bZ<
p:rente	EHCAa
p:renter	ELeB?
p:reopen	?OMaB
p:repa	jFBF7
p:repair	[>5YS
p:repay	eL89C
p:repayment	r8882
p:replac	=IhQ:
p:replacement	KI:7a
p:reply	5A=/s
p:report	7F.jQ
p:representation	CKMKa
p:representativ	CNHCc
p:republic	>K?@o
p:request	O9"Vf
p:requir	<MBCg
p:reserv	kH/_-
p:resident	1CZ6X
p:residential	EMCAl
p:resignation	=M.Dt
p:resolv	_KF@F
p:resort	CM@Jb
p:respondent	8LDCj
p:rest	M=6YN
p:restart	bM<:H
p:reste	k8h2+
p:retain	CNc:C
p:retention	aLDFC
p:retir	;LP_F
p:return	_Z@O@
p:revenue	]K=BO
p:reward	EL?Ma
p:reçu	T@15c
p:ridzuan	EKFHd
p:ring	MI=VR
p:rise	PDV]@
p:river	9H6:k
p:riverside	JNN?[
p:rm	NE=>a
p:roam	a:a=@
p:rod	?MbCC
p:roll	?CO5a
p:roof	XD=Ca
p:room	T:Va8
p:rosalind	DM^>M
p:rota	:NEX]
p:rotten	ALHId
p:rout	CNBKb
p:route	CK8Gk
p:row	7KQVV
p:rowan	<MiD;
p:roy	HLBIe
p:rs	l7D9B
p:rue	IH8TZ
p:rule	mDU7/
p:runs	[R;ZD
p:rush	DM>>g
p:règlement	@I=?f
p:réception	BK@Hb
p:régler	PIB@V
p:réglé	@K<5k
p:réglée	aJ=EJ
p:régulariser	FNE;e
p:résidence	[LVK?
p:résiliation	DI2Bl
p:röteln	HNFIa
p:s	28aAb
p:s'élève	c]JL5
p:sa	AH>?m
p:sacco	8KKGi
p:safe	:J<@h
p:safety	5DaTE
p:sagt	BJ=Ec
p:said	g9Y(=
p:salary	8F0Aq
p:saldo	HF8Ba
p:sale	NA"Qa
p:salina	FL>Hc
p:salty	EN:Og
p:same	4EJ[c
p:samira	GMaHA
p:sample	HLM@[
p:san	XGN^9
p:sander	YH:ET
p:sans	BK<XS
p:sanz	BM?Hg
p:saoirse	KJ=9f
p:sat	Q:0NX
p:satisfactory	@M>5m
p:saturday	GD3ZW
p:sauf	dJ32O
p:save	TC14a
p:saver	:LTG]
p:saving	*FBBs
p:say	3F[PP
p:saying	[MF@L
p:says	TA-Ka
p:sc	ZFO6R
p:scaffold	AKF@e
p:scan	WK:ZB
p:schedul	=I8Ya
p:schedule	^VG=F
p:scheme	gH71C
p:schlussrechnung	QL>EV
p:scholarship	1<McG
p:schon	>MDYY
p:school	K;:@f
p:schule	CL]=J
p:science	]J;7W
p:scout	[J>ZA
p:scrap	:OMNf
p:screen	BMH>b
p:sdge	aLC@D
p:se	:@LLc
p:sea	>MBYS
p:seal	JHa;E
p:season	S=c&D
p:seat	P@aGC
p:second	W3<e>
p:secondaire	[LVK?
p:secondary	GMBDd
p:secretary	FMU@X
p:section	WG)3d
p:secure	DM?Fc
p:security	AMG>d
p:see	B@@Aj
p:seeing	=OBW^
p:seen	3IJY_
p:sehr	<=a8R
p:seit	UFR9P
p:selangor	;JE@j
p:selbstbeteiligung	;IDAk
p:select	>M;>m
p:self	bA8@K
p:sell	8HF1l
p:seller	DMHb?
p:semester	_HZ=B
p:semesterbeitrag	UE<FR
p:send	NAL6]
p:sent	ZW,QJ
p:separate	CLEHc
p:september	<MI?g
p:sera	+A=aY
p:serial	<C]@M
p:serv	YH2CV
p:serve	COId>
p:server	8KILi
p:service	9;YFa
p:session	dJ?0L
p:set	XA"WS
p:settl	FDW1d
p:settle	NG9F[
p:settlement	aL@DJ
p:seven	3KZJU
p:sewer	hJ>I8
p:sex	>DM<^
p:señora	CNaKA
p:sgd	aOA@H
p:shall	ADjG>
p:shar	M>7RY
p:share	S8.LW
p:sharma	HMHLa
p:she	:J8[Y
p:shed	<JYNU
p:sheet	6F>2s
p:shift	7K7Ct
p:ship	YH<GP
p:shop	E@aBQ
p:short	SD.TU
p:shot	IO]<Q
p:should	H?Ij:
p:show	PA"Cp
p:shown	CM9Ae
p:showroom	CNaCH
p:shri	:IMFg
p:shut	.JB]a
p:si	^D^43
p:sich	X;:b>
p:side	8KQKa
p:sie	B3?Bl
p:sig	BK@@j
p:sign	?9Rk?
p:signature	cA-FN
p:signor	5HQaG
p:silver	9F5Z_
p:sim	5Ea9T
p:simply	IIHGc
p:since	a>gF3
p:sind	YC3LT
p:singapore	bF;a=
p:single	Ma@_A
p:sink	^@7:R
p:siobhan	=L<Mj
p:sir	@]QSO
p:sister	ED39q
p:sit	DNHHe
p:site	<Di-H
p:siti	GKBAb
p:sitt	]I_:<
p:situé	DNCJc
p:sk	<?e5>
p:ski	a?VCD
p:skiing	COCAf
p:slat	HMM@[
p:sleep	1G]<P
p:slip	U?P9U
p:slipp	QIS;V
p:slx	KOeL;
p:smallest	^_I;@
p:smith	;MAIl
p:smoke	:K]P;
p:smt	;I6Fi
p:so	FO:Ta
p:society	aGGZ=
p:sock	8LEeA
p:sofa	3]:Ta
p:software	BM=Ji
p:softwork	IN?Kc
p:soit	SK?UL
p:sold	*A@]_
p:solde	=G:@g
p:solicit	BMFc?
p:somebody	?OCFc
p:someone	=KAi9
p:someth	/I7fS
p:somme	SE6TQ
p:son	SCPd<
p:sons	2H6Zh
p:soon	>a]=K
p:sooner	AO<h<
p:sorry	NZ#2i
p:sort	LI:<d
p:soup	>NJPa
p:source	JNAMa
p:souscrit	;KT;S
p:spa	;K^DN
p:special	CF1Yj
p:spectacular	KNX]>
p:speed	;JCZZ
p:spend	/E*aa
p:spent	GLcPB
p:split	cA>AD
p:sport	WJVZ<
p:spread	n^8W'
p:spring	a;>NO
p:spätesten	7GBZ]
p:squad	jOFC6
p:square	FM=Xa
p:sr	5G4Dw
p:sra	>IME]
p:st	CV=Ca
p:staat	M?POQ
p:stadtwerke	?D;Ci
p:staff	2aZID
p:stage	ZH=>O
p:stair	6MaXC
p:stall	cLBG>
p:stamp	NJE4e
p:stand	a9AOF
p:standard	1DW7_
p:start	M7M=Z
p:state	FH5?q
p:statement	^>"6o
p:station	0GH]R
p:stationnement	aMYa4
p:statt	JG5XV
p:statu	>;V+b
p:stay	[DTa3
p:steht	9KZGW
p:step	UI<_@
p:sticker	?MaBE
p:still	m?IO4
p:stoke	ENHLa
p:stop	B<;[X
p:stopp	aCC0S
p:storage	aaS54
p:store	JGR=X
p:storytime	COCaB
p:straight	;KE?i
p:strand	DMaGB
p:strata	aHI@E
p:strike	]J@JH
p:strom	CNd>=
p:student	hCGKE
p:studio	_L9CQ
p:su	D;I^Q
p:sua	CHU9U
p:sub	UHbD:
p:subject	THM/c
p:submitt	TK:UM
p:subs	YKV6I
p:subscription	p?Y'6
p:succeed	@OXLX
p:successful	DMBCb
p:such	BI;Ai
p:suit	AA=Xa
p:suite	a^?>>
p:sum	O?HGW
p:summary	7F?Fp
p:summe	ZD;CT
p:summer	aBaV6
p:summon	RN?_C
p:sun	8G4ab
p:sunday	KG3Q[
p:super	;FBLk
p:supplement	CNLNa
p:supply	QH=<a
p:support	[K[>?
p:sur	F>A?e
p:surcharge	aNBKC
p:sure	GK>[S
p:surf	>J:Gi
p:surgery	WI7,b
p:survey	8I3Pe
p:surveyor	UKF?T
p:susan	DMJMc
p:suspend	SL=aG
p:svwz	6D1?v
p:swap	=NBU^
p:swim	AIU?Z
p:swimmer	aNYO8
p:swing	?OE_F
p:switch	5B?Qj
p:sydney	>H<Ya
p:system	EJF;h
p:séjour	?L[YA
p:t	2TPMa
p:tab	aI88L
p:table	cA*BN
p:tacitement	:Mg?=
p:tag	2<_+^
p:tage	AKBHf
p:take	O6/ZU
p:taken	ADcLM
p:taking	<Jb?F
p:talk	:I4Xi
p:tamil	COCaB
p:tan	9E/?r
p:tandartspraktijk	FLAJa
p:tank	EHdS6
p:tanner's	CMCNc
p:tanvi	[?a8@
p:tap	<@4?k
p:tard	6CA7p
p:tare	9DO?a
p:tariff	QH67d
p:tarjeta	>J:Ta
p:tax	c=5<T
p:taxe	aG@CM
p:taxed	7NHEl
p:taxpayer	?LAKh
p:tb	?KNG]
p:tds	5DHDh
p:te	fA6;J
p:tea	@K9=k
p:teacher	;J@]P
p:team	OFK7X
p:technique	HNGIa
p:tel	WK?FS
p:television	CMDGc
p:tell	YG@YO
p:temporary	ELcG=
p:ten	a5cA5
p:tenancy	GDd?F
p:tenant	5DjPH
p:term	a6XDC
p:termination	>GVFT
p:terrace	HMU=W
p:terug	.D<<r
p:test	7@a^@
p:th	]WHe)
p:than	CWM=^
p:thandeka	ZMcI8
p:thandi	BN?Ii
p:thank	/T7Hs
p:that	EF:a[
p:that's	RA8"q
p:their	2Y][>
p:then	.CB8t
p:there	;A4Js
p:thereafter	=LAIe
p:therefore	OLWT?
p:therm	FMHIb
p:thesi	TG>XI
p:they're	IOEIa
p:thing	7MHY[
p:think	3K5Sl
p:thirty	?M@Nf
p:this	Q>JNW
p:thistle	;aHFR
p:thornbury	EMB<g
p:three	ZWg":
p:through	*@ZVU
p:throw	EN?Be
p:thru	;LN=]
p:thu	9G8l7
p:thur	>L8]d
p:thursday	aDELG
p:tick	YM4=]
p:ticket	>;^AX
p:tidwell	dKV@9
p:tiene	QH8<a
p:tijd	6I^>K
p:till	j>";^
p:time	NS[S=
p:tin	THN3X
p:titl	CIBEe
p:title	6B..y
p:titre	>KWXG
p:titulaire	IJaHC
p:titular	5HY:X
p:to	<FD^a
p:tobia	KNaKA
p:today	Y>;KX
p:todmire	>KDGg
p:together	LJ43k
p:told	J[<TQ
p:toll	ZPB<L
p:tomato	FNDDc
p:ton	CG=@b
p:too	?Y7[T
p:took	4KZ=Y
p:top	G:QOT
p:tot	[JD;R
p:total	]g">F
p:touch	HGQ<Z
p:tour	RI;_D
p:tourer	ILfL:
p:tout	CJ=Ac
p:toward	GI:6a
p:towing	FI@Db
p:town	9H5?s
p:trade	5IPFb
p:trader	KN:Hi
p:traffic	ENI<h
p:traiga	6I?Sb
p:train	4A@Ra
p:tramitado	BM:Fd
p:tran	HNIJa
p:transaction	6F/5t
p:transfer	7D;Jn
p:travaux	^HC>I
p:travel	)?oR:
p:treasurer	NKV0U
p:treat	AC(3o
p:treatment	ALFJf
p:tree	OH?EZ
p:trial	_ZVZ,
p:tried	kGE5@
p:trim	lMGJ4
p:trimestre	hV9@:
p:trip	Q7S1T
p:troi	LH?Da
p:truck	CHi2=
p:trust	]ESd/
p:truste	3LELn
p:try	8FT-i
p:ttc	aS@D@
p:tu	JEA4c
p:tue	6J;WZ
p:tuesday	PH3_G
p:tuition	=EQ:f
p:turn	<BN.f
p:tv	JA6bJ
p:tva	SaFG6
p:twelve	9CRHa
p:twice	)IRBq
p:twin	IJ=RV
p:two	?U^BM
p:type	'6fZ>
p:tyre	ZD5<V
p:tyrecredit	lE>L4
p:u	H7@L]
p:uhr	KB)YY
p:um	WC1QQ
p:un	'?SLa
p:una	aI==K
p:unable	aKfH5
p:uncle	:EG>a
p:und	IL:<c
p:under	7ARNd
p:understand	BE8Bk
p:une	SM;?a
p:union	aJ]?>
p:unit	aWR(@
p:university	CK[^?
p:unles	,H+dW
p:unpaid	]@-)V
p:uns	KC2YZ
p:unser	4H5Gk
p:unserer	CI;Ac
p:unter	7K@Pf
p:unus	=GgI;
p:updat	1H2fX
p:update	;H0Y^
p:upi	@KbGB
p:upkeep	^MB>H
p:upper	WM^=@
p:upright	>HaCP
p:ups	EKa^8
p:upstair	ZMD>T
p:upto	BMKMa
p:ur	ZN>b=
p:urn	GLCCf
p:us	MLQ'a
p:usd	LB=5Z
p:use	C?'Gu
p:used	C<RPU
p:usual	TI6RY
p:uw	G64Gi
p:v	@BKKa
p:vacat	CN2Gq
p:vacate	AM7[W
p:vaccination	=@Jj:
p:vaccine	6D98x
p:val	AJFCb
p:valable	HMCBb
p:vale	@MHDf
p:valid	:BPaN
p:valley	@K>Ii
p:valu	8LA<o
p:value	VA6GZ
p:van	E5HUV
p:vanaf	2KBYY
p:vat	pJ"VH
p:vecino	aKSDA
p:vehicl	CMcC@
p:vehicle	?9_0V
p:vente	aO>JG
p:veos	DJEGf
p:vereinbart	EOCGa
p:vereinskonto	@aDBC
p:verification	KNFHa
p:verlängerung	DMHIa
p:version	EL:Ki
p:vertrag	<JZOL
p:verwarnungsgeld	kG:A6
p:very	.A.]X
p:vets	IMBJc
p:vi	]IX7F
p:vicarage	>K@Bf
p:vice	ELCKf
p:vier	FLAAc
p:village	WNE@V
p:villanueva	;N<Hl
p:villier	AMDf>
p:vin	?HeH@
p:violation	FMCHa
p:visa	E<OPT
p:visit	>Dc?N
p:visitor	FL^b5
p:visser	FM;Mg
p:vivienda	PHB;Z
p:vo	DMDId
p:vom	B>C;k
p:von	W7=<a
p:voor	Y9N+Q
p:vor	cGV.A
p:vos	3>n_+
p:voted	<MIMe
p:votre	7EWPV
p:voucher	KB_-I
p:vous	C8REa
p:vroom	3Db=N
p:vóór	IMA?a
p:w	4B^HJ
p:wage	(A"Vw
p:wait	Z>Q>J
p:waiv	_L@EH
p:waiver	bKIK@
p:walk	?E7cH
p:want	A;MaM
p:war	:J=Oc
p:ward	;IX6_
p:warm	=L[a>
p:warrant	9Ja9L
p:warranty	<Ji>=
p:wartet	<La@R
p:wasn't	{KK2#
p:wasser	VD5SO
p:watch	@JcBH
p:water	Y?+%g
p:wattle	HKa]:
p:way	XFO6Q
p:ways	iMCD9
p:we	W<K]D
p:we'd	REiI4
p:we'll	><<Fp
p:we're	O<7WW
p:we've	N<O;Y
p:wed	RL>dA
p:wednesday	/JF[W
p:weds	KN>[L
p:wee	BOKJa
p:week	<[Z]A
p:weekend	NI1aN
p:weekly	UD7UN
p:wegen	?F[7T
p:wei	@E7Ch
p:welcome	CK9Yc
p:well	*C?Pj
p:went	ZF@/Z
p:werden	9K=aU
p:were	Z_N'E
p:wharf	@NNMZ
p:what	ZW<%X
p:what's	SJM0]
p:when	E7L2e
p:whether	FM9>k
p:which	aAZ>?
p:while	/C55s
p:whitby	>H9@k
p:white	EIbF@
p:who	/DBYc
p:whole	FC,Jk
p:whom	GN?Pc
p:whose	^J@AH
p:why	@L65m
p:wick	[OM7a
p:wie	9G>Rf
p:wieder	9LWUJ
p:wife	IN?He
p:wij	KG9RZ
p:will	+TAoM
p:wilt	<Ja;M
p:window	bCPCC
p:windscreen	:La:Z
p:winifr	;KEDk
p:winner	6MFIk
p:winter	PA5.p
p:wir	D8RXN
p:wird	U<Ea@
p:wish	>KQ6_
p:wit	CAI@^
p:with	5TRNZ
p:withdrawal	8H;Sd
p:withdrawn	)K;;|
p:without	R=BTP
p:witnes	AJ@VZ
p:wochen	ALCCb
p:wohnung	GMD>b
p:won	7G5Lk
p:won't	a:JGH
p:word	<MFaH
p:work	J;?Mc
p:worker	5ER<e
p:world	@K@WR
p:worry	LNBBa
p:worth	1KaTH
p:would	B>IcK
p:wrist	?HT@W
p:writ	=JSFV
p:write	RI86b
p:written	FKa/T
p:wrong	6HCLg
p:wrote	]NN>G
p:wunsch	@HBDa
p:wurde	<C62q
p:www	=JFDh
p:x	aKI(L
p:xx	JDM>Z
p:y	I4;O^
p:ya	VIa=D
p:yard	IMFKb
p:year	GF~L%
p:year's	gFa[&
p:yearly	cIX5;
p:yes	UF10[
p:yet	bFZ6?
p:yilmaz	CNfF<
p:york	SMJ@Y
p:you'd	G[ZX@
p:you'll	C:*Ek
p:you're	M5YGN
p:you've	=XiO;
p:your	=Xba?
p:yourself	BK@cC
p:yr	K==9a
p:yusuf	XMfD7
p:zahlen	H>9XY
p:zahlung	;I=;l
p:zara	@NZCU
p:zero	aL7;L
p:ziehen	ELIEb
p:ziffer	YN?CO
p:zone	b:a38
p:zoo	Y@aCB
p:zu	Z1>DW
p:zum	I[TS:
p:zur	=H.;r
p:zurück	@MYGR
p:zusätzliche	BLKNb
p:zwei	@LXFV
p:zürich	=?8>i
p:{x}	>>TeO
p:£	xR0&I
p:à	jCOB;
p:è	MKZ;I
p:échéance	?Kk73
p:été	[E2RK
p:über	];Q5E
p:übergeben	=NHDe
p:überwiesen	>HCYU
p:€	~V+"@
p:₹	R?6<X
p:⏎	=CQSi
p:期	9LJFg
p:第	9LJFg
s:! #	X]=YA
s:! biscuit's	GN:Fj
s:! book	BMFEc
s:! by	[G?>P
s:! day	=GU=W
s:! it	FJ59e
s:! last	ID)[Z
s:! saving	>D9Ci
s:! we're	aLFc4
s:! your	7IV=Z
s:! {x}	EM<Lg
s:! £	[J;NL
s:! ⏎	9G<ZV
s:# $	a8E7P
s:# .	Y4Q1W
s:# :	N8Oj8
s:# ;	?@FAi
s:# a	M?*5d
s:# after	fB?U:
s:# ahead	<FWNW
s:# all	NFF=Y
s:# am	Lac68
s:# ams	HNCFe
s:# and	T:K]F
s:# ante	KJE?Z
s:# any	9H7Hl
s:# applicant	HNENa
s:# appointment	CIC?j
s:# apr	DM<Lh
s:# are	hF>;D
s:# arriv	?KJJa
s:# arrival	AH5>m
s:# arrive	LL7Fg
s:# asked	6OLGk
s:# at	fE/9Q
s:# au	JJ<C[
s:# auf	NH2<d
s:# auszahlung	<L>Ef
s:# autopay	BaIKA
s:# ave	LGV>P
s:# b	Z?=DZ
s:# back	TJ>8V
s:# band	HNCNc
s:# bank	ZG<:R
s:# be	baE,@
s:# before	XA.WH
s:# bezahlt	8DAJj
s:# bis	<G)Yc
s:# bitte	eKF<=
s:# bizdate	GIFIa
s:# bond	i@FE:
s:# book	=KaVF
s:# both	gLKK:
s:# bought	<HHHf
s:# bring	hKGN6
s:# by	c5%)V
s:# c	AIT;U
s:# call	ZM@];
s:# card	>2.8o
s:# cash	kJFY3
s:# change	DLIAc
s:# charg	T=YEJ
s:# charge	o9>H6
s:# check	RJ>DY
s:# chhaya	=NDLd
s:# claim	>KQFX
s:# clear	dLKK<
s:# clos	)F6]b
s:# close	bOLHA
s:# code	[K7Ea
s:# collect	.iDFG
s:# com	aNJCA
s:# come	Y>88W
s:# commenc	2GYGR
s:# contract	dGK?F
s:# cover	=IdJ?
s:# coverage	@I]FG
s:# credit	6?eEL
s:# dagteken	HKDIa
s:# date	NK7=b
s:# dated	3IFKq
s:# datum	HKEKb
s:# day	DFK@a
s:# days	)ba;O
s:# de	*EXQ^
s:# deal	AJHKa
s:# debit	Uc7;3
s:# delinquent	jH=J5
s:# deliver	DKIHb
s:# depart	FOCKc
s:# deposit	CF@>j
s:# des	aJ:GE
s:# die	ANJMc
s:# discount	lJ9J8
s:# dl	BH=Dg
s:# dose	:<=ZU
s:# down	/K]JT
s:# dr	aIEEE
s:# draft	jEDK8
s:# drive	DM>^K
s:# due	aM.KF
s:# e	<FLMh
s:# each	c@@<E
s:# effective	6H6Lv
s:# ending	0CfIA
s:# ends	FMkK6
s:# entry	KNELa
s:# et	?LE[P
s:# exp	>FpC1
s:# expect	gG?F>
s:# expiration	FJgJ8
s:# expiry	<GkG8
s:# f	DKMOa
s:# farmer	aL>EE
s:# fecha	UA4?W
s:# fee	VF?<Q
s:# fees	lMGK5
s:# file	<H?_J
s:# filed	HMGGa
s:# final	oDYJ(
s:# finish	DMaBA
s:# first	X_4@C
s:# fixed	<MUJQ
s:# floor	?IFbG
s:# for	B<?cT
s:# free	ME4>h
s:# freiburg	DIBFc
s:# friday	@NDHa
s:# from	EA=:j
s:# full	fL;FA
s:# fund	NFZ?H
s:# fällig	RF:<X
s:# für	BJ<Hh
s:# gas	FM?Mb
s:# gift	;HIGh
s:# given	DMDBh
s:# go	Zb36D
s:# goes	HJ5?b
s:# good	.CZBQ
s:# guarantee	DLiJ8
s:# gültig	HMcK>
s:# h	>KBFm
s:# half	c?><G
s:# has	YJO:L
s:# have	TL:;b
s:# head	cF6:Q
s:# holiday	EN>Md
s:# house	fL@G;
s:# i	O@G@[
s:# i'd	hOJC:
s:# if	]E5NI
s:# in	R=FJS
s:# includ	8NKLh
s:# information	ELCMc
s:# instalment	F1EFa
s:# interest	YH:FO
s:# invoice	dFBI@
s:# ip	CLMNa
s:# is	UAQ3R
s:# issu	DJ6Kl
s:# issue	8LBMn
s:# ist	cC<AD
s:# it	fCL%K
s:# it'll	X_HG8
s:# it's	eM=EK
s:# its	@MVOZ
s:# je	9FCEj
s:# john	HNHMa
s:# jusqu'au	cJ;?E
s:# kindly	pEA76
s:# last	Y:N;L
s:# late	0@KLq
s:# later	MJ;9^
s:# le	jBG=>
s:# lease	CJ@Lc
s:# leave	[;ADO
s:# left	1Cb[@
s:# lodg	QJB?Z
s:# m	@8VUP
s:# march	@MHMf
s:# maturity	VHdB5
s:# member	hL?E9
s:# meter	ENKGa
s:# minimum	TNdN9
s:# mise	BLAFd
s:# miss	WG;BQ
s:# model	LN=M^
s:# money	hND@<
s:# month	MXY>G
s:# move	ENCIa
s:# mrs	FL?Id
s:# must	bK96N
s:# nanganallur	CJFGa
s:# nd	HGFIc
s:# need	^M>;R
s:# net	O>=<Y
s:# new	hFDG=
s:# next	>V)/h
s:# night	=KEIg
s:# no	@8K2g
s:# not	VHE2U
s:# notice	WH1=Y
s:# now	TE>DV
s:# nur	@M?Fd
s:# o	?K;Gh
s:# off	J>#2|
s:# offence	BMFNa
s:# offer	CJ=Fe
s:# office	?LCFe
s:# on	S8PLO
s:# online	ENKAa
s:# only	CK9Ei
s:# op	PH;KU
s:# open	MI8Ab
s:# or	SaMd,
s:# ord	HMJKa
s:# order	QY;AQ
s:# our	bJFID
s:# out	fT2F;
s:# outstand	[LD@Q
s:# owed	aMJJA
s:# paid	M<D>a
s:# parade	@MZLK
s:# parte	;LEJg
s:# pass	>IUIW
s:# past	iI;F;
s:# pay	rM.7;
s:# payable	a;67H
s:# payment	Kh:8J
s:# per	CBV>W
s:# period	1DjDC
s:# periodo	=L9Jo
s:# person	<JDDl
s:# plan	0?a?c
s:# please	lEQS"
s:# pls	eNK;=
s:# pm	BMGGc
s:# policy	6HZFO
s:# postmark	cKHF<
s:# premium	BJ98f
s:# prepaid	;EDJj
s:# price	>MBNg
s:# print	=MFJj
s:# prior	dNON<
s:# prélèvement	Q]MM=
s:# put	TH9c5
s:# quarter	bDBJC
s:# que	DMH?a
s:# r	k/K?<
s:# rata	bLFG@
s:# rate	jFaH)
s:# reach	?I:>m
s:# read	BLCKl
s:# ready	7^IIa
s:# receipt	8KDaJ
s:# rechnungszeitraum	KNELa
s:# reg	HMIFb
s:# register	@L_IH
s:# registration	_GaH7
s:# rent	9@YKa
s:# return	VI3-l
s:# review	?KDAe
s:# rise	<IEGe
s:# road	:J_@K
s:# room	BMEk5
s:# row	HM>Jf
s:# s	IF;Eb
s:# sale	INEMa
s:# sat	BG@XS
s:# saving	FH<Li
s:# scadenza	U?NHL
s:# schedul	V5?EV
s:# seat	:LCLe
s:# second	CIEBa
s:# send	@LIVa
s:# sent	=NJFe
s:# sera	=[?B[
s:# settl	aM>@]
s:# settle	oJF>3
s:# share	aLCEG
s:# si	ZE@_1
s:# since	CNHNa
s:# singapore	DMFHf
s:# skip	@N^DG
s:# skonto	bMEK@
s:# smith	HNHMa
s:# so	MEC9^
s:# souscrit	IOGLa
s:# spätesten	aLLKA
s:# st	3IQJh
s:# start	[HcA:
s:# statement	ALDJj
s:# statt	CIDHc
s:# step	IMDLa
s:# still	WLaA2
s:# stop	TMaJ:
s:# street	SF(cI
s:# sunday	AMH=h
s:# sur	X0><Z
s:# t	=L?Kj
s:# take	_L@>G
s:# taken	X?:EV
s:# tax	;K@Fk
s:# tb	=LHNf
s:# term	NA^5L
s:# terminate	HL=Lc
s:# th	:NMOg
s:# that	FIGcC
s:# the	ca<8E
s:# they	?@kE5
s:# this	V@[/H
s:# through	1ICHq
s:# till	VL>=Z
s:# to	a9/:V
s:# total	eC:9C
s:# uiterste	F=>F_
s:# until	PE_8C
s:# up	TGk<5
s:# update	;JKKf
s:# us	SKB;X
s:# use	9FX5X
s:# v	BKEHb
s:# valid	.A>>k
s:# van	8>76j
s:# visa	=FAGl
s:# voucher	SI:=a
s:# vous	>KAEf
s:# want	bHBCH
s:# was	TJ<DS
s:# way	[G;CV
s:# we	n4.*E
s:# we'd	WKC6T
s:# we'll	6m4TO
s:# we've	CNLNa
s:# wednesday	?O=?l
s:# week	PX.7V
s:# when	^747P
s:# which	Y>04Y
s:# whole	hLCJ9
s:# will	@aa<L
s:# wird	/W]EM
s:# with	8EaWW
s:# withdrawal	nH?M3
s:# work	DMaJA
s:# would	BNFEb
s:# yard	KM7Nj
s:# year	^G5<T
s:# you	S=E5X
s:# you'll	3JXGe
s:# your	XNG%S
s:# zahlbar	aJ<;E
s:# zeitraum	JMENa
s:# zu	_J79J
s:# {x}	6IFUa
s:# £	S'a6M
s:# à	=A,cQ
s:# €	Z;7>U
s:# ₹	aMDLD
s:# ⏎	WJX:K
s:$ !	DMFJa
s:$ #	(BXLn
s:$ $	7C=Jo
s:$ .	eP==B
s:$ :	eEFJ?
s:$ a	TIQ;O
s:$ after	bMGLB
s:$ and	OK9^G
s:$ are	ZMF?P
s:$ at	eLEF<
s:$ by	P?;2[
s:$ cad	BLGMf
s:$ cash	BMNMa
s:$ come	_[BL6
s:$ cr	<MKDe
s:$ delinquent	dLLO>
s:$ deposit	VMH=P
s:$ done	bJLM?
s:$ due	<CB=i
s:$ for	K;8>d
s:$ from	X]@N;
s:$ gets	gNEG;
s:$ has	@JA9h
s:$ if	kLKI6
s:$ in	WG8aG
s:$ is	_a>@8
s:$ late	>NONc
s:$ of	WK<KT
s:$ off	=F/Jp
s:$ on	/e(8c
s:$ so	UMK@V
s:$ statement	?OHOf
s:$ through	PN@8V
s:$ to	l@@9=
s:$ was	[I6?O
s:$ will	DaL=O
s:$ within	DMB@a
s:$ you	:KLGf
s:$ your	@MJMb
s:$ ⏎	UOD.Y
s:% %	MNaNA
s:% .	CLbH@
s:% added	9JCJh
s:% for	ULB@R
s:% new	=LeMA
s:% on	QJfC;
s:% until	>MTIS
s:% you	_O7ER
s:% ⏎	PH<Cd
s:. #	MFU<U
s:. $	]?/SH
s:. .	?<m/@
s:. :	Pa8@V
s:. a	:EiFG
s:. account	kI79K
s:. agm	;KIDf
s:. agreement	CLiJ5
s:. all	XM??R
s:. am	>IAEf
s:. and	EAfO:
s:. annual	DML@e
s:. any	CMDEa
s:. appreciate	aMD:X
s:. are	RIS+R
s:. arrangement	:OMNf
s:. arriv	EMGKa
s:. as	EN<aI
s:. at	PH8WV
s:. avoid	8N>Dn
s:. be	Qa*Z?
s:. before	RE/WS
s:. begin	0GWBZ
s:. bill	JJ9Ga
s:. bis	8LU=_
s:. bitte	>J=j8
s:. bitten	fJGC:
s:. book	ELP6a
s:. born	IM>Lf
s:. by	Q:aIA
s:. call	YM6<a
s:. can't	=IgT4
s:. certificate	GNgD9
s:. charge	Qa@@G
s:. check	2C8?q
s:. clean	>KHCc
s:. clear	ANKaE
s:. clos	3I;<n
s:. collect	XK@a8
s:. come	LFX1Q
s:. concert	FMF=f
s:. counter	;K==i
s:. course	ON@H^
s:. cover	>MaHK
s:. credit	@NaKL
s:. current	ENbI?
s:. date	a?J%M
s:. dated	>JF=n
s:. daughter	BJ_8K
s:. day	aaK@2
s:. de	cH6<E
s:. den	LD?B^
s:. deposit	3L>jF
s:. die	QB67^
s:. do	dIE=L
s:. dob	KLHHa
s:. done	8D76l
s:. drop	7JDaC
s:. due	YA?,T
s:. el	ZI?AN
s:. elle	<XNCS
s:. en	@J68k
s:. ends	>GkB9
s:. es	ENDDc
s:. exam	PIB9]
s:. expect	UN?AT
s:. fait	CLABb
s:. fee	aLDED
s:. file	LNaLA
s:. final	;HIId
s:. first	?_H9X
s:. free	>F[=T
s:. from	_B9=I
s:. geboren	EH?Cf
s:. geld	MG<IZ
s:. given	5JGHj
s:. go	8JY@Q
s:. good	=KCGc
s:. got	aNW?<
s:. had	;IDJi
s:. half	HMFDc
s:. has	/LVeE
s:. have	==WbI
s:. het	MJ@B]
s:. hold	_NAY;
s:. i	_B43P
s:. in	ZHS?M
s:. is	iU7"N
s:. issu	GNIIa
s:. ist	3HVZJ
s:. it	S>Z]2
s:. jeevan	=NDLd
s:. join	GOJCb
s:. keep	[Ed59
s:. la	;He9B
s:. landlord	P@=9]
s:. las	GMCAb
s:. last	V>VQA
s:. le	^>62L
s:. lease	>FGH^
s:. leave	aF<a6
s:. lesson	TG<_B
s:. let	OMS[4
s:. letter	EMGAd
s:. lock	@EIaA
s:. look	TKC9Z
s:. love	]OH@N
s:. mail	EK>;i
s:. make	QCJ-W
s:. maturity	3KdAG
s:. may	2IN>e
s:. me	_J9[7
s:. meet	6IG6q
s:. menu	?MIZM
s:. money	oLEA/
s:. month	[L>MM
s:. more	=MBEe
s:. moved	HN@Ga
s:. must	ZFfF/
s:. n	aNJIC
s:. name	JPMb>
s:. need	bG*>P
s:. needn't	:L>Cg
s:. new	2FX9Z
s:. next	W2J"]
s:. night	@MGaC
s:. no	JK8Qa
s:. nomination	?NFK]
s:. not	^I)ZG
s:. notice	;M@Bh
s:. now	aLKFI
s:. of	p>>;G
s:. off	fH<=?
s:. office	?MD7j
s:. old	GM5Jm
s:. on	A:F&h
s:. one	jKCD8
s:. only	>MA^T
s:. open	AM:XR
s:. or	RLa;;
s:. order	5a?;K
s:. other	gMGE:
s:. out	CE7^R
s:. owe	cNDA?
s:. owed	2IDBn
s:. pay	JE>5b
s:. payment	n>:7:
s:. per	[F@FK
s:. period	bI.HO
s:. plan	GNaLE
s:. policy	GIeB@
s:. present	@LcAC
s:. promotion	EM9Gg
s:. put	cNEQ>
s:. r	>LAIg
s:. race	9JFJh
s:. receiv	8KMNi
s:. result	@NE@e
s:. room	@Mg8A
s:. runs	]L[D9
s:. règlement	hJDJ8
s:. said	qI>I.
s:. says	VNPc3
s:. section	HL=Lc
s:. send	IB4aS
s:. service	6IQ=_
s:. set	:KACf
s:. settle	eOD@B
s:. shall	?[@<a
s:. share	YC@@R
s:. should	1I=Ph
s:. show	COIEb
s:. sie	bHK+N
s:. sign	;I4Cl
s:. sind	_M>AO
s:. start	RH57a
s:. stay	VN?FY
s:. still	THO9R
s:. stop	8F[_<
s:. sunday	LJ@@]
s:. swap	RDD9Y
s:. take	cL5a>
s:. term	BGIAa
s:. th	ZY?A>
s:. that	T]Q9I
s:. the	iGN?>
s:. them	NMb;>
s:. this	YG@;W
s:. till	=KcH=
s:. time	UHY7I
s:. to	T?Ak7
s:. toward	4LBYa
s:. transfer	cL@;D
s:. trial	BIbIA
s:. two	fJXK7
s:. u	GJaV7
s:. until	:MDJh
s:. up	jK.3O
s:. upload	7N@bU
s:. upto	VH5F[
s:. us	NL,o4
s:. valid	@L9_Y
s:. vertrag	IK2Hl
s:. visit	=N^GU
s:. vous	ZGS]5
s:. was	9LbCI
s:. we	aaCQ?
s:. we'll	Df3V@
s:. we're	>LGCd
s:. we've	GOA6l
s:. when	aK=CH
s:. who	OMaB>
s:. will	R&S%V
s:. winter	>MUGY
s:. wird	@@>Bh
s:. would	LK@_E
s:. year	<I;=m
s:. you	fAIP;
s:. you're	dL<K>
s:. your	T6@Fa
s:. £	R>22a
s:. überweisen	GIGEa
s:. ⏎	?<f6N
s:: #	WT96Z
s:: $	kZ<E3
s:: %	MG+;f
s:: .	?5bEL
s:: :	6G,1}
s:: a	:FAPe
s:: am	JHnU/
s:: and	#FgVA
s:: are	ANTa:
s:: at	DJ4[W
s:: away	CMHMa
s:: b	@IJDa
s:: be	DK8j2
s:: bill	AL>Kk
s:: bis	?IaDG
s:: blood	EHF=g
s:: by	SAR'S
s:: can	ZMU@C
s:: cashier	GMHDf
s:: corporation	MNANa
s:: d	;Hc?B
s:: date	XEJ>Q
s:: day	?MLC]
s:: days	dDZ>0
s:: e	IL@Ec
s:: en	9KGHl
s:: eur	cF<CD
s:: euro	aD==I
s:: example	?LcJ>
s:: f	FMFLc
s:: father	DLHLa
s:: fee	SFC=[
s:: first	kG>G;
s:: for	ELBIe
s:: free	^GL@H
s:: from	aH=FD
s:: glas	DNHKa
s:: hatchback	EKaDC
s:: head	GNEMa
s:: hrs	8E^_<
s:: in	JN=Jc
s:: is	VJ/=Z
s:: j	EK=?j
s:: k	GO>Me
s:: katz	JLEJa
s:: kropp	HLAKc
s:: la	?LaFD
s:: le	aCT[6
s:: leav	WJ@KO
s:: left	;D=Jg
s:: lop	<NIOe
s:: m	aJ9a=
s:: month	XBH:U
s:: n	GN?Ib
s:: need	hLBa*
s:: next	PG9Ka
s:: of	L5Wd7
s:: off	UL;FR
s:: office	>NFDb
s:: on	X;Ra?
s:: order	=b[A9
s:: out	=KNJ[
s:: p	9G_@J
s:: pay	bI=>D
s:: payment	K6<G]
s:: pays	fE@;?
s:: piece	DJHKa
s:: pm	=E^DL
s:: president	DLCKe
s:: print	HNLEa
s:: r	VZ>HH
s:: roy	HLFJa
s:: shall	=E=@g
s:: smith	HNDLc
s:: studio	?JaGC
s:: su	?I_CH
s:: t	@GVCN
s:: tax	_L<?J
s:: term	>IX?R
s:: the	fK>AL
s:: uhr	EN>Ah
s:: until	?KdZ8
s:: up	9Ka?J
s:: visit	GOZ@Q
s:: w	LNALa
s:: week	;J_AG
s:: will	^XL@A
s:: with	ZK>aC
s:: x	kE>L6
s:: year	PEoA3
s:: you	EI><c
s:: {x}	]?h';
s:: £	o;BH6
s:: €	Wa"HJ
s:: ⏎	E3ZYJ
s:; #	EH@Bc
s:; by	XNG]?
s:; is	Ua4@J
s:? by	XJ[I9
s:? can	EN:j7
s:? dan	=FXV<
s:? free	GI>[O
s:? in	:LATV
s:? it	2HM]L
s:? on	HOKJa
s:? sie	>M:f>
s:? statement	MO>Nd
s:? the	BN;bG
s:? us	5KgH7
s:? you	AKR>e
s:a #	C8(Tg
s:a .	U7RYC
s:a ?	?LOTW
s:a abc	?JYEM
s:a ahead	ODB[?
s:a and	TAa9I
s:a at	YH2/a
s:a before	aJ.@W
s:a bill	XMC<Y
s:a brandt	UI9A]
s:a by	aHPa#
s:a cheque	8OKj8
s:a clos	DNILa
s:a date	?K5Eo
s:a deal	AMaIB
s:a debit	B<MMe
s:a del	BL@Bd
s:a fee	cKFV;
s:a for	"FG]]
s:a from	>HO0j
s:a if	8M=<l
s:a in	5KD^[
s:a of	>>[j=
s:a off	_N<ET
s:a on	/@VOU
s:a one	SJ]:G
s:a or	7KaXJ
s:a payment	aMON?
s:a period	cNVB3
s:a plan	dN5]9
s:a so	gND>=
s:a term	JNeK;
s:a until	5LP;a
s:a up	=JNVW
s:a will	YY94M
s:a with	_K:a>
s:a without	;M:bE
s:a xx	aYCJ>
s:a year	7Jp94
s:a you	HNaBB
s:a {x}	:IcFA
s:a ⏎	=?Q1f
s:ab cd	DL>Je
s:ab gültig	JOAJa
s:ab €	@H9Kg
s:abbiamo la	=K:>g
s:abc {x}	:IoD4
s:abonará del	=KGGc
s:about .	?MCaK
s:about the	@MA>d
s:abrechnungszeitraum bis	GL@Gd
s:abrechnungszeitraum {x}	KO@Ld
s:abschlag €	EF=H_
s:accept your	MMaN@
s:accept {x}	<OE<g
s:accident used	GJCEa
s:account #	a:0@[
s:account :	4F:_P
s:account a	>M]GJ
s:account account	=JHEf
s:account be	cH^<6
s:account date	bLHIA
s:account from	JNELc
s:account later	QNa<7
s:account on	^YCH9
s:account or	[;CGV
s:account the	hQ/:A
s:account to	RL<[L
s:account your	3aaE=
s:account {x}	]=38X
s:account £	aONOA
s:account ⏎	aV))O
s:acct #	CLHMe
s:ach $	;MNOf
s:achebe ⏎	LLJ<g
s:activity to	<J>Eg
s:added your	]9>?P
s:added ⏎	@LEKe
s:addres #	[J7DP
s:addres date	>K?If
s:addres ⏎	FJ?Cb
s:adeyemi {x}	LNELa
s:adjust .	MH<Ke
s:admission :	@MDKc
s:admission guilt	aNHGB
s:admit :	?K;Gi
s:admitt {x}	GLDIb
s:advance #	aL<GL
s:advice ⏎	@MGNc
s:ae se	IM?=j
s:aeaf ⏎	kMHN5
s:after $	6IIHk
s:after :	DM>Fe
s:after on	lJ:D8
s:after the	[MbD4
s:after wednesday	CMEIc
s:again {x}	ALF5l
s:again ⏎	?NEaF
s:age #	FNHLa
s:agency ⏎	EJaCC
s:agreement :	LM;Fh
s:agreement agreement	ELFId
s:agreement as	KNGLa
s:agreement dated	JMGMa
s:agreement made	CJ@Hj
s:agreement on	;L^JG
s:agreement sign	RL=KX
s:agreement terminate	DM;Mi
s:agreement the	DMeI?
s:agreement this	JMEKb
s:agreement to	HNhK9
s:agreement {x}	O?7]I
s:agreement ⏎	VJ9E_
s:air ⏎	HMCMb
s:all .	_F16[
s:all :	>NFMe
s:all by	qM>;0
s:all from	<N<Ag
s:all off	ALdG?
s:all seat	aNIMA
s:all ⏎	6L8Bp
s:allow ⏎	;HFaT
s:am #	0D5Wc
s:am .	0EHNb
s:am {x}	^N<CM
s:am ⏎	/>cX9
s:amount #	MGE+X
s:amount $	gMS,<
s:amount :	S[:.L
s:amount be	@]@BP
s:amount by	dGD8C
s:amount on	G<HH]
s:amount owe	fMDI<
s:amount paid	5MLMk
s:amount pay	bKIL>
s:amount usd	NGL?U
s:amount {x}	ALJOb
s:amount £	AIFGa
s:amount ⏎	eFEG?
s:an #	:E>Jg
s:an by	aIXQ:
s:an fee	IK<Ag
s:an is	dME<@
s:an on	4HQ:Z
s:an with	^O8B[
s:and !	FI7=j
s:and #	X=H'T
s:and $	FICHb
s:and .	4FUQ[
s:and :	P]C/T
s:and a	8HLAa
s:and after	cNRM;
s:and again	BMG>h
s:and agreement	9M=Hm
s:and are	XJb2B
s:and as	IMEMa
s:and ask	dOIA@
s:and at	MMa^:
s:and back	DMBe>
s:and be	DD1-r
s:and before	=II/i
s:and bill	gM=H:
s:and by	]E^8<
s:and can	KLb9F
s:and clear	GPFNa
s:and day	RNBa?
s:and due	kIP43
s:and first	hBCL<
s:and hand	7K>?j
s:and have	SN9<^
s:and in	8Laa=
s:and information	LOcF?
s:and is	^K^?9
s:and it	FE%u4
s:and last	aJaE1
s:and later	lNCB7
s:and like	fME==
s:and me	7NIg?
s:and must	^M?ID
s:and not	GOBaJ
s:and noth	@JFKd
s:and notice	IO@Nc
s:and off	RL:CW
s:and on	><mX;
s:and one	IK>fC
s:and return	FOJ@c
s:and runs	GMaHA
s:and short	RND@^
s:and should	8N=Aj
s:and spent	aHGG?
s:and that	IObDB
s:and the	DA(Fk
s:and this	XOD^<
s:and to	IIa>M
s:and two	AM8Cn
s:and until	OKr8)
s:and up	eK99S
s:and us	<NJcK
s:and you	0aa9I
s:and your	7JN5j
s:and {x}	THR=L
s:and £	>NIJd
s:and ⏎	R6?cH
s:andheri mumbai	IL:Gj
s:andrea ⏎	ELBJb
s:angebot bis	@H7Bf
s:angela ⏎	@LQLV
s:annual #	FJELe
s:annual cover	DKaGD
s:annual for	_MUJ;
s:annual is	?KNZK
s:annual meet	8H>WV
s:annual notice	BOEMf
s:annual statement	GK>Ed
s:annual to	UKD:a
s:annual ⏎	>HME^
s:another .	>IZ<P
s:another on	XJ:HT
s:another year	>L<Hf
s:ante {x}	8HEaP
s:any .	LNaHA
s:any after	2IX6^
s:any between	@NJ@f
s:any by	QJ6g3
s:any in	WL4RP
s:any on	[O]J<
s:any or	>LD>f
s:any to	=OFBf
s:any until	MLTa<
s:any up	fI1BO
s:appli your	BK;Hj
s:application #	AHBHe
s:approv #	2GAEo
s:approv ⏎	S?=VS
s:apr #	>G=Ah
s:apt ⏎	IN>Lg
s:are !	BN?Ak
s:are #	WK>6U
s:are .	aBb#=
s:are at	4L?]b
s:are be	6L?Xe
s:are by	LKV;U
s:are days	fMAF>
s:are fit	KOaL@
s:are for	^D1+V
s:are from	TJ5ZJ
s:are in	]L>EP
s:are on	PEiR6
s:are out	NGX=N
s:are returnable	GNGCd
s:are the	;JGEh
s:are till	WNgH5
s:are to	OBY/S
s:are until	YG?(^
s:are up	QMWY:
s:are us	DN9:h
s:are with	8LA>i
s:are your	QL]U7
s:arrangement pay	:OMNf
s:arrear #	i9DH;
s:arriv #	MN;Bi
s:arriv {x}	6GN8e
s:arrive :	?M8Cn
s:arrive échéance	7Ga>J
s:as .	FG>]N
s:as :	aL<DJ
s:as and	[M]I8
s:as as	9ah=,
s:as asked	XK?HU
s:as like	EbTE9
s:as with	W_?MA
s:as {x}	IK<Fi
s:as ⏎	ZLG@T
s:ask a	QL>g2
s:ask to	WMXX2
s:asked by	@NGAc
s:asked the	RM@LU
s:asking to	CN?Db
s:asking £	aMMKA
s:assessment #	aMGNB
s:assessment {x}	aKBBH
s:assessment ⏎	@KJDd
s:assur #	?LSMX
s:at #	W=V#M
s:at %	aGQ?D
s:at .	@A0ZX
s:at :	WFf45
s:at a	FO@W^
s:at addres	BK^@M
s:at am	XHP3N
s:at and	DOCBf
s:at back	?NH[U
s:at bank	TNI[<
s:at branch	[MCV>
s:at christma	7LIIi
s:at corn	DNJIa
s:at cottage	BN?Kg
s:at counter	fMOY-
s:at desk	LF34f
s:at end	YJT;I
s:at home	TN@L[
s:at is	MN7Ff
s:at latest	bG=KC
s:at of	KJ[a9
s:at office	1LaVG
s:at on	??P"c
s:at open	TLC;U
s:at post	YL>[C
s:at price	IK:>b
s:at request	?KCFf
s:at street	CL=]K
s:at ⏎	gAH.D
s:attend #	ENACe
s:attend crown	EN;YP
s:au .	@N@=f
s:au tard	S>KIQ
s:auf konto	:F==i
s:aunt ⏎	]E]A<
s:author with	ILE;e
s:auto ⏎	=GWDP
s:automatic up	;a8IN
s:automatically your	6<=Jl
s:autopay for	<WQIW
s:autumn £	aDKLB
s:avant {x}	HJD?]
s:ave #	aNJIC
s:ave due	aNJIC
s:avi ⏎	INDLa
s:avis contravention	BMKMa
s:avise del	=LCe;
s:award on	dKaJ2
s:b #	aAV2C
s:b .	EM=aC
s:b on	O@:aL
s:b €	@LZKO
s:b ⏎	4IWBU
s:baby due	6IBTa
s:back .	EN=YT
s:back old	CNHMa
s:back our	@Ob;C
s:back the	7HOdI
s:back this	aJCBC
s:back us	<O?]L
s:back you	IFb;P
s:back your	?E-Qi
s:back {x}	=JZ>Y
s:back ⏎	CJ4>o
s:badge :	YH;GR
s:badge ⏎	JM?Kc
s:baggage #	DJHKa
s:balanc #	CNMOa
s:balance #	H&WLW
s:balance :	ZL[M<
s:balance due	[LL?I
s:balance of	FMIOa
s:balance pay	cKKK@
s:balance {x}	@HFGf
s:balance £	U@W6K
s:balance ⏎	V?)Ak
s:band ⏎	HNCNc
s:bank #	9IC]V
s:bank .	W^@Y9
s:bank be	S;5aK
s:bank by	;@>_W
s:bank no	fJCD;
s:bank on	RZ@DG
s:bank or	b8BGM
s:bank the	=L[MV
s:bank ⏎	7I==n
s:barcode the	9NILi
s:based your	LN@La
s:bd #	NO:Of
s:be #	<dT@A
s:be $	NN@_E
s:be .	JEB5c
s:be :	QA4>_
s:be ;	=LcM@
s:be after	@C_7O
s:be along	YMI<M
s:be and	2Jo1;
s:be as	fMSB8
s:be at	aA[&C
s:be automatically	:=7Gq
s:be away	>CDHe
s:be back	ZK7[B
s:be before	D=UJW
s:be between	GMB>f
s:be by	H.YUK
s:be deduct	OaLN@
s:be for	O/B^P
s:be from	o@E?A
s:be in	]89f;
s:be me	aOMEC
s:be no	]MF?J
s:be of	2CU:[
s:be on	RS75a
s:be once	YMbE7
s:be online	NLH9^
s:be our	oLD@3
s:be out	3a4Fb
s:be over	VH:[K
s:be that	=KE<c
s:be the	Q59WQ
s:be through	eD7EB
s:be twelve	IM<Ne
s:be until	cCP]4
s:be up	[FZU:
s:be us	aE02W
s:be with	J@aTF
s:be within	aM?Z5
s:be you	*FP7n
s:be your	0@O3l
s:be {x}	DL>Pa
s:be ⏎	3]SHX
s:been .	6=Y/a
s:been at	aMR<@
s:been by	QIN5V
s:been for	GGeUB
s:been from	MO@Ma
s:been in	ZN;WG
s:been on	aKPAA
s:been out	=N>Mj
s:been since	:KZ@O
s:been the	TN>Ca
s:been to	BF:Tb
s:been with	@NELd
s:been you	UNZ@E
s:before $	aII@G
s:before .	D@IAb
s:before :	8H9Aj
s:before agm	aJ?SB
s:before and	@NT_<
s:before day	^Na?7
s:before fly	OL?FW
s:before leave	VK]@A
s:before on	RC>WO
s:before pm	aNGY8
s:before ⏎	MHa<J
s:begin .	[K>_6
s:begin on	aNKOA
s:begin {x}	GLM@Y
s:beginn $	@MOO_
s:bei bis	RD6FT
s:being .	7KPEa
s:being by	DI=?c
s:being for	7LRK_
s:being on	aKbJ7
s:being to	^NXH@
s:beitrag €	KE@K]
s:benefit #	4EDJo
s:berth #	bF7BI
s:beschreibung teilzahlung	<C@Bd
s:beste de	6_P>I
s:beste ⏎	5F)fH
s:betrag #	c@IH@
s:betrag am	@THJV
s:between and	KI32p
s:bien votre	FI>Hc
s:big on	DOF>e
s:bill #	S=:UR
s:bill $	b]DK6
s:bill :	MG(Bo
s:bill for	DMBMg
s:bill from	LODNa
s:bill invoice	@LLMa
s:bill make	9NILi
s:bill period	IODMa
s:bill ready	9NEMg
s:bill rs	cLGFA
s:bill the	ZK@LK
s:bill your	d=2EM
s:bill {x}	a7U9E
s:bill £	J9BBa
s:bill ⏎	8F>Wd
s:bird €	>NKKc
s:birth {x}	HM4Hp
s:birth ⏎	KNFLa
s:bis #	VG<CT
s:bis {x}	8H9[Z
s:bis ⏎	>DVB[
s:bite :	fJIL;
s:bite ⏎	aIKLB
s:bitte sie	TB,l.
s:bitte zum	cK=P7
s:block will	=JK@a
s:blood taken	JNIFa
s:board ⏎	KODMa
s:boiler on	R@EMU
s:boiler {x}	HNJa=
s:bolletta .	BM=Lh
s:bond #	7JSZV
s:bond $	DMHAd
s:bond on	8LNWS
s:bonfanti il	GKBDa
s:book #	9K]RJ
s:book .	@M;aN
s:book :	=LCJj
s:book for	HM?Ie
s:book free	DO<?f
s:book from	DOCh9
s:book in	>N9]b
s:book is	QNF@Z
s:book january	@OOOa
s:book midnight	FLDEa
s:book on	JIQ8U
s:book the	UMB1_
s:book {x}	YD2MQ
s:book ⏎	UI9bA
s:born {x}	EK=@o
s:born ⏎	;E4[U
s:bought ⏎	THi<5
s:braai r	CL=Lf
s:brandt .	AMJNb
s:bring account	jNCF7
s:bring on	8KB]S
s:bristol #	>MTKT
s:bs #	>MTKT
s:buchen am	dFHM<
s:bundle ⏎	CL]a4
s:busines $	AKLNa
s:busines ⏎	a?=IL
s:but do	dNIC=
s:buy pay	@M>Le
s:by #	UE7=V
s:by $	aBJJB
s:by .	6;OKc
s:by :	TH86Y
s:by ;	RLA2^
s:by ?	8NLBi
s:by am	3HSg=
s:by and	ZG@IN
s:by bank	LH>9f
s:by before	XMA=Q
s:by board	9K<7o
s:by by	pMC@0
s:by company	CNIMa
s:by council	FMCEa
s:by debit	*a?8W
s:by eve	WMF;Q
s:by in	]MG=J
s:by month	jNCI7
s:by no	iNJ<;
s:by of	ZI4CQ
s:by on	?7HBj
s:by or	YD:HO
s:by please	:LHEi
s:by pm	ZJ1^;
s:by registry	ULJ=U
s:by so	5LHGj
s:by term	aLG?L
s:by the	fOK@<
s:by to	dMFAE
s:by transfer	9H=Bl
s:by until	ILK;]
s:by you	aO9a;
s:by your	>K_ZB
s:by {x}	RDL,X
s:by ⏎	R9&;i
s:c #	dO:7B
s:c date	GOFJd
s:c the	AOEKe
s:c ⏎	?J<]O
s:ca #	>HRKV
s:cad :	DLKNb
s:caduff .	ILEHa
s:call #	PL^=C
s:call .	=LCDc
s:call before	?N<Oa
s:call by	7NG_Z
s:call it	]I:>M
s:call the	gJ[A2
s:calle #	?NUIP
s:came on	'I>D{
s:camille ⏎	HLFJa
s:can and	CNn=3
s:can be	8KMVQ
s:can collect	UHE<[
s:can exercis	?MBMd
s:can from	:NHFl
s:can get	aMC>N
s:can have	hNH?9
s:can it	bFFGH
s:can off	]O>BO
s:can on	6Ke:O
s:can paid	jL8J7
s:can put	7NY]B
s:can send	^NG=G
s:can spent	?NQBV
s:can the	OII/a
s:can this	9KC_P
s:can until	>M:[Q
s:can used	,@X5[
s:can without	;NSLa
s:can you	6L_BN
s:can your	YG=DU
s:can't it	@MC[W
s:can't them	BMJ?a
s:cancel #	;JJDa
s:cancell direct	S:II^
s:cancell you	>N7=m
s:cannot this	aNLI=
s:car ⏎	DG6Ij
s:card #	BW[8M
s:card .	UM[B@
s:card :	DHkJ5
s:card be	^^KH8
s:card by	0C9^d
s:card card	NO<Ne
s:card file	Z[?J<
s:card is	bI>JK
s:card no	]NZ@?
s:card on	dA=EJ
s:card paid	@NQHZ
s:card the	Y@XEG
s:card three	?OFOc
s:card to	?M];S
s:card until	MNgM9
s:card you	OLfB@
s:card {x}	>Ca7V
s:card ⏎	=L^FJ
s:cargará su	XW=DE
s:carol candlelight	ELB=e
s:carry baggage	DJHKa
s:cash #	HGBCb
s:cash card	]J@<P
s:cash no	GNHMa
s:cash on	?L=De
s:cash receipt	EJFGc
s:cease be	<LjC6
s:certificate #	;Ha=J
s:certificate be	;L]X>
s:certificate in	MOeL:
s:certificate valid	JMfF>
s:certificate your	BHrB/
s:certify the	=MZFW
s:chang #	@K<aW
s:chang on	MOG?g
s:chang the	AN@ZT
s:chang ⏎	TKB@[
s:change #	2G;5w
s:change you	aM<UN
s:change your	DM>XY
s:charg #	Fe<>H
s:charg :	0HE<s
s:charg by	hKOM9
s:charg credit	gOOO:
s:charg on	_a<K=
s:charg the	/D:Fs
s:charg your	1_SAM
s:charg {x}	V?;Da
s:charg ⏎	a9+[F
s:charge #	Nb66G
s:charge .	EL>C_
s:charge card	1dEKO
s:charge for	DOGCc
s:charge to	;NeN5
s:charge £	d:EKE
s:charge ⏎	ZJ;DW
s:check #	7GFLl
s:check :	VIcH<
s:check be	:HBGh
s:check is	AB0aT
s:check on	5a;IU
s:check out	VHT@J
s:check room	DKFHe
s:check the	NLG;[
s:check {x}	eG0:V
s:cheque .	>NFLg
s:cheque {x}	dLEM>
s:cheque £	BMMJa
s:chf ⏎	XJ>DP
s:chief officer	FMEKa
s:choose new	@ILd:
s:chp ⏎	BLGHd
s:christma on	=MIWX
s:circulation {x}	IO@Md
s:claim #	4C5@v
s:claim .	MO@Nb
s:claim :	DJQ?W
s:claim the	;MC@h
s:claim your	>AM_K
s:claim {x}	FEEBg
s:claim ⏎	INHHa
s:clas :	5Mf?E
s:clear #	cJ<BQ
s:clear by	tJ;:4
s:clear {x}	6NDLm
s:client #	XL<MT
s:clinic ⏎	BJ@aG
s:clos #	OI66k
s:clos :	:J3_S
s:clos book	vK69*
s:clos for	TG?a;
s:clos on	0JVHY
s:clos the	]K<<N
s:clos {x}	:K8^i
s:clos ⏎	MF@B[
s:close busines	TEQ>O
s:club the	OL?BW
s:co #	]=W=H
s:coburg #	=OHOf
s:code #	3E%3~
s:code until	LN=Je
s:code ⏎	^L;I[
s:collect #	ST@LK
s:collect by	>X@ZO
s:collect on	ZaGB9
s:collect the	?]IBN
s:collect you	7F?]U
s:collection for	<BCHh
s:columbu corporation	CECDa
s:come $	fOKE:
s:come .	JNBFd
s:come a	7HY[D
s:come an	=JQBU
s:come by	MKH>[
s:come for	_H<WD
s:come its	4Fa8H
s:come of	Oe:F;
s:come on	Q<L0V
s:come the	HBg1G
s:come thursday	aK:>H
s:come to	TM[@F
s:come you	gODG8
s:come your	dD3?I
s:come {x}	OL?ZM
s:come £	;JKIg
s:commenc ending	INgO9
s:commenc {x}	>LmK5
s:company the	;LAFg
s:compensation #	4LEGm
s:concert the	@JL8i
s:confirm the	=MKGb
s:confirm ⏎	:CAIj
s:connection is	^K=LG
s:consent the	CI?Bd
s:content be	ANMNa
s:contract #	?IiH8
s:contract :	FLfM9
s:contract date	<FaGD
s:contract due	fI<?=
s:contract for	?MhH:
s:contract it	@NgL<
s:contract the	CK<Kf
s:contract to	aM7^E
s:contract your	@LnK1
s:contract {x}	KO6Mk
s:contrat #	JNDLa
s:contrat n	CL3Kk
s:contribution #	baCE0
s:copy the	BOF;g
s:copy your	ENV_=
s:corner ⏎	ILFCa
s:corporation service	MNANa
s:cost #	V;H3R
s:cost .	[@>ZC
s:cost £	<aKMK
s:could be	GLBHc
s:could have	DLF?b
s:could it	eN=?J
s:could on	8MFLh
s:count receiv	YLKZ;
s:coupon that	eOIG;
s:course on	FOAJd
s:court its	=NLKd
s:court ⏎	@IPCa
s:cover #	D]aN8
s:cover :	@Gd;?
s:cover at	?MIJa
s:cover bill	>MFJd
s:cover frame	ILfL:
s:cover on	GKCKa
s:cover out	BNDNa
s:cover the	_MYG<
s:cover this	=M]LI
s:cover to	7LkA:
s:cover until	CLAHa
s:cover was	FO:Mg
s:cover your	3IaEJ
s:cover {x}	@LHE]
s:coverage :	<FZDM
s:coverage section	LOcF?
s:cr #	<II=e
s:credit #	A=9El
s:credit .	[JWF@
s:credit of	HOELa
s:credit on	QK:LX
s:credit the	gOFC;
s:credit you	CMDIe
s:credit your	1@CGr
s:credit ⏎	>G=Gk
s:crouch mrs	IL>Kb
s:cs date	AKDIc
s:cs ⏎	?JABi
s:current :	?JULW
s:current due	fMON;
s:customer #	gJ[=7
s:customer .	aN=ME
s:customer :	=M8Lo
s:customer for	@OMOa
s:cut and	^I7:e
s:cut on	CM@Kb
s:d #	?KJ7c
s:d b	?J'Cy
s:d period	LNaOA
s:d pringle	IM?Le
s:d shall	HL=Lc
s:d ⏎	8FO?[
s:d'expiration de	@HCCa
s:da entro	]I9?M
s:dagteken ⏎	FOHIa
s:daily #	DK>Jf
s:das #	/_2@_
s:das am	@HaHE
s:das von	;NMNe
s:das wird	@FDJf
s:data :	FL=Jf
s:data of	AD<Ch
s:date #	O?Z:N
s:date .	WI9HP
s:date :	^@P*O
s:date amount	3HJLo
s:date birth	BJ6Es
s:date commencement	BL3Kp
s:date de	aJCIB
s:date discharge	CLFLa
s:date examination	GNDHe
s:date expiration	=GSCR
s:date expiry	7B~A"
s:date fine	cNKM=
s:date hire	HNBLd
s:date issue	XA=<[
s:date maturity	7KZEM
s:date notice	MOBMb
s:date offence	@MEMe
s:date on	DNHMb
s:date paid	gND?:
s:date payment	iA?H;
s:date registration	=M2Lr
s:date service	AL9Jo
s:date statement	DLKKa
s:date the	XJ?ZC
s:date this	HKbAC
s:date time	@MCDk
s:date to	;I:An
s:date your	9LACm
s:date {x}	ZAg=;
s:date ⏎	qQT?/
s:dated .	UJ;A]
s:dated for	dONV7
s:dated of	IMBKf
s:datum toelat	GLBEd
s:day .	7J3:u
s:day :	=K3Ds
s:day a	AN:dE
s:day day	AGF:g
s:day fri	HKL=b
s:day payment	LD=?a
s:day saturday	FOJ;e
s:day school	EMCKa
s:day the	ZAG/W
s:day to	XM>CT
s:day travel	=JaHG
s:day us	5IOPX
s:day we	?OHbF
s:day which	HL<^J
s:day work	@MWGN
s:day {x}	5J>W[
s:day ⏎	JCFCa
s:days #	9JYIU
s:days .	?If7E
s:days :	bNbL5
s:days grace	dHGC6
s:days it	=NJJc
s:days out	aL8HJ
s:days pay	_MC^0
s:days so	dMGM;
s:days that	dKK><
s:days the	2K^?Y
s:days this	jLBH6
s:days to	eOJL>
s:days you	RLSU;
s:days your	LK<aO
s:days {x}	_E/<Q
s:dc aeaf	oLGK1
s:de #	[BD]@
s:de %	VM7IY
s:de ?	DI?UW
s:de anos	<BgC<
s:de avant	MK7QT
s:de calle	>N_HF
s:de comunidad	XLA@O
s:de de	2F9aV
s:de est	<GWSL
s:de faire	bLGDA
s:de le	bHa48
s:de n	@KV<X
s:de op	5Ia@O
s:de sr	FMAMe
s:de su	ALaHD
s:de termina	VGT@H
s:de van	H:ObA
s:de €	IM%-a
s:de ⏎	EVA"b
s:deal on	CKcMA
s:dear and	>HH]L
s:dear bill	@OMOa
s:dear of	>MV?]
s:dear parfitt	LL=Me
s:dear the	>K:Bi
s:dear your	9FnG6
s:dear ⏎	(F9Ti
s:debit #	LfGI<
s:debit :	XUF[;
s:debit date	?bGK@
s:debit runs	8aQBC
s:debit the	[eGH4
s:debit your	LdE>@
s:debit £	DBHLc
s:debit ⏎	,lZ91
s:december ⏎	AIY<X
s:declaration your	MOAMa
s:declaration {x}	NOdM=
s:decorrenza ⏎	FNEKa
s:deduct your	_dBL-
s:deduction the	KM=;_
s:del .	0F3Td
s:del :	a===J
s:del al	RF+^G
s:delivery #	AKCNd
s:delivery of	AOMNa
s:den .	QH>>Z
s:den am	AaFHD
s:den bis	H?c<@
s:den ihrer	KL>Jb
s:depart :	GOCKc
s:deposit #	W>IXF
s:deposit $	Z@?8Q
s:deposit :	JE4:f
s:deposit be	;GE=i
s:deposit is	@MVCR
s:deposit the	fNFB>
s:deposit £	FG@<a
s:deposit ⏎	eK?D?
s:der am	YW<b6
s:der bis	VH?=T
s:der ist	jF<B5
s:der kommt	>A87l
s:der vom	@L9Bi
s:der von	cIFHA
s:der wird	0aHIM
s:der wurde	DHCBb
s:dermot lovely	IOIf;
s:des date	iMIJ7
s:des le	=KD@e
s:des ⏎	IK<Dh
s:detail in	ELHHc
s:detail on	eJ?AA
s:detail period	LODNa
s:detail ⏎	EN@Jf
s:device #	CLaO@
s:die #	G=INe
s:die am	A<5Sc
s:die ihre	INeJ<
s:die ist	TG_<@
s:die vom	EM:Gj
s:die über	AOLNa
s:diese bis	RJ:YK
s:difference #	RJA?T
s:direct :	>QKHY
s:direct by	AGHaM
s:direct of	9=HKl
s:direct on	6WAZR
s:direct ⏎	XaaH2
s:discharge :	7J>Dk
s:disregard reminder	CONIa
s:dividend #	8NJFi
s:do .	GL>[T
s:do before	RK6a:
s:do by	cK>D?
s:do have	6M=Bi
s:do three	BNGIf
s:do ⏎	^NK>H
s:dob {x}	HMaKB
s:dob ⏎	<@M7f
s:doc .	BMDKf
s:document :	@I6]W
s:domain expir	<EaCB
s:don't it	:Ma>I
s:don't the	;NE[[
s:don't to	?G:;i
s:done the	4IgCB
s:door #	<LQ;c
s:door the	EOGKa
s:dose #	DGABa
s:dose :	=L<f=
s:down #	cNG9D
s:down the	dJM?=
s:dr .	9C<:n
s:dr retir	HL@Ia
s:dr ⏎	DNJJa
s:draft {x}	BNLOa
s:draw on	9MCaP
s:drop your	?KYJM
s:du :	NaY@?
s:du soit	eKAF>
s:du ⏎	cCV6;
s:due #	^L*PF
s:due .	S@<:[
s:due :	n:"f+
s:due be	7H49q
s:due by	=OMF_
s:due delinquent	=KMNc
s:due later	CMa9T
s:due of	3KDAq
s:due receipt	oMG84
s:due renewal	:G_AH
s:due rs	gMLC:
s:due total	2NNLn
s:due you	:B70p
s:due your	3A6Ol
s:due {x}	<:GdV
s:due £	W,C9P
s:due ⏎	Y::.N
s:dues #	aD?DF
s:dû la	aLHMA
s:e .	W;-8]
s:e by	TMDa9
s:e until	4GUIb
s:e ⏎	DID<e
s:each .	8IT;a
s:each on	@HBFb
s:each the	WZ;AH
s:each ⏎	aWFD>
s:ee a	JMIFa
s:ee ee	?GABi
s:eerste :	@KACi
s:effective :	2GJCe
s:effective to	LMoK1
s:effective ⏎	DEg;<
s:ein #	SMZG>
s:ein von	aBEHE
s:ein ⏎	DLFEc
s:eingang kündigung	KL>Jb
s:einspruch bis	FKDa>
s:el .	XI3:Y
s:el ante	WL@8U
s:el de	4@U:^
s:el del	S:?_B
s:el se	E_9BX
s:el y	TK4>a
s:el ⏎	TBY1J
s:electoral :	HKAAf
s:electric detail	LODNa
s:employee :	HN?Mf
s:employee this	HL=Lc
s:employment ⏎	:G^BM
s:en :	MZ6]?
s:en cuenta	VV;6N
s:en el	8A4:n
s:en le	XG>?Q
s:enclos and	=OFe<
s:enclos so	aOKI?
s:end :	1F]EH
s:end january	iOCK7
s:end the	aJ5CV
s:end your	ELdN=
s:end {x}	5LnA6
s:end ⏎	^Ag;1
s:endet am	WFO=L
s:ending is	FLfN<
s:ending midnight	DNgM8
s:ending on	TX0HN
s:ending will	@RTOP
s:ending ⏎	[K_G=
s:ends #	4If9E
s:ends {x}	a@=;K
s:ends ⏎	[<aA=
s:energy ⏎	ANFKa
s:enough the	AN?Id
s:entre {x}	@J?ZQ
s:entro {x}	VG79^
s:entry {x}	GNJKa
s:epotnt #	:@2Dp
s:es .	6J=Le
s:es bis	3GKYR
s:est .	0H<<q
s:est au	>L@Fe
s:est jusqu'au	GLcE;
s:estimat :	EJS<Z
s:estimat voucher	bMGF?
s:et ⏎	?K:Il
s:eur .	aI?@F
s:eur am	=LFHd
s:eur die	VG>JN
s:eur wir	FAIKa
s:eur ⏎	]F59R
s:euro wir	UZIG=
s:euro ⏎	JD7Ma
s:even with	KMJ:f
s:every .	@MA?f
s:every from	FOCKd
s:every you	]M?:N
s:example register	ILS=Z
s:exces #	CI;Kd
s:exhibit #	FH?Ka
s:expect in	:NECf
s:expir of	GNdO<
s:expir the	3KbDG
s:expir {x}	GN9Lg
s:expir ⏎	QH[?F
s:expiration .	EGfD8
s:expiration :	<FjD8
s:expiration d'expiration	@HCCa
s:expiry :	:Dg@=
s:expiry {x}	=B1Dm
s:f #	9HIKh
s:f judge	BM?Ig
s:f ⏎	BJBHa
s:facturación del	DNHIa
s:facture le	@JGFb
s:factuur #	=G@Gh
s:fahrzeug kombi	A>R;U
s:fake triddel	aNJCA
s:fall be	aNYH7
s:fall on	fFS>;
s:familie #	@IWEP
s:familie ⏎	AI>Jg
s:family #	EMG?g
s:family .	KNJAd
s:family ⏎	UB;8X
s:farm ⏎	GMaEA
s:fax #	9HDKl
s:fecha cargo	TW>:K
s:fecha emisión	?GA@f
s:fecha la	9MDIk
s:fecha nacimiento	>I?:m
s:fee #	K8I0_
s:fee .	aI6FP
s:fee be	cJ7Y7
s:fee clos	dKEJ=
s:fee due	LKL<X
s:fee of	hJBI:
s:fee the	BMADf
s:fee you	;HC?j
s:fee ⏎	aA6@J
s:fees #	iHDE<
s:fees .	9MAIj
s:fees effective	INEKc
s:fees payable	dNMM<
s:fees the	E]<<N
s:fiesta register	KN>Me
s:file #	TMB<Q
s:file return	;KCYQ
s:filing d	KM?Nb
s:fill the	COHg:
s:final :	aK@GF
s:final for	gHAa3
s:final is	a^WG2
s:final on	TC:CX
s:final £	?YEFZ
s:final ⏎	CKGJa
s:finanzreport .	DJCLc
s:fine #	RE:?T
s:fine to	aJADF
s:finish on	=MSEU
s:finish {x}	aa5H@
s:fire on	@J8?j
s:first #	hP8I>
s:first $	nJOM3
s:first :	W@?<S
s:first at	T]42O
s:first certificate	@Je>?
s:first course	CMFKa
s:first cover	?KDMg
s:first due	?IMKd
s:first expect	4IKaM
s:first given	GLJ@_
s:first in	DJD;e
s:first is	II>Da
s:first of	T9E;Y
s:first on	_VG7G
s:first payable	aNMN@
s:first with	?HBDd
s:first {x}	_UA.I
s:fitt #	<MF>f
s:fitt ⏎	@L@YV
s:five .	BMdA>
s:five and	>NPaA
s:fix up	dNE@A
s:fixed ends	LMdL;
s:fixed of	?LLLX
s:fixed on	EKaN@
s:flat #	ILFFa
s:flat until	@JG^J
s:flat you	YHA3W
s:flight #	AIA?i
s:flight to	GMGEe
s:for !	BCEJh
s:for #	<8_GY
s:for .	K?LFZ
s:for :	mW6T4
s:for ?	<GVPI
s:for a	]MB@U
s:for about	LOcF?
s:for after	BMAKb
s:for and	fE9U>
s:for before	aM=_:
s:for book	<M]c7
s:for born	HNJIa
s:for by	;B.Al
s:for christma	bLIG@
s:for council	>MW=Y
s:for damage	@KAaX
s:for days	@GE7g
s:for detail	ENDJc
s:for due	RL<VL
s:for favourite	>GIA]
s:for final	=aILG
s:for first	OV6ZL
s:for fixed	JNdK<
s:for flat	VGT[9
s:for free	AI:Jj
s:for fridge	EIX_<
s:for from	?FHAa
s:for gift	:J>?j
s:for half	dI>D?
s:for house	:HWEQ
s:for in	cNE^8
s:for is	gBCN=
s:for late	NLfE=
s:for leave	JNFIa
s:for loft	EM>Ed
s:for made	?OFIa
s:for month	=9j+N
s:for new	3H3bN
s:for notice	FN9Ji
s:for of	cHK?@
s:for pay	bMHA?
s:for period	3FN@^
s:for price	?K3Cp
s:for quarter	ZH@BM
s:for rent	AOHNb
s:for review	LL:g1
s:for runs	aH<EP
s:for school	XKhC1
s:for season	6IaZ?
s:for service	CM:?n
s:for so	IKACa
s:for support	IKCEa
s:for tax	;MBGi
s:for term	>LI_G
s:for that	AI>S[
s:for the	ZG0ZP
s:for this	UNG^>
s:for time	;MaDS
s:for to	TD9SR
s:for until	WBWZ;
s:for up	5JN9_
s:for week	aJa>6
s:for who	7I>:m
s:for winter	@L@Jd
s:for year	)<dFO
s:for you	<NeH@
s:for {x}	1B'Uc
s:for £	TG<@U
s:for ⏎	V8(ZG
s:force to	AMeE>
s:ford first	KN>Me
s:forecast you	FMCIa
s:forgiven the	@MKKb
s:form #	;K>Ue
s:form interest	UMC<P
s:form the	>OKEa
s:form to	CNLf:
s:fr #	?JAIj
s:frai #	6MIHj
s:frau caduff	ILEHa
s:frau ⏎	3DN>b
s:free for	FMJHe
s:free gb	:Go=2
s:free is	3Z_H>
s:free of	2HYAR
s:free on	?HP7Z
s:free the	=NB9k
s:free until	<JbBF
s:free week	JM=Jc
s:free with	5=I9d
s:free you	_KE?D
s:free {x}	?N^X@
s:free ⏎	BK.?s
s:fri .	>LIP]
s:fri mon	FGF=e
s:friday .	8KA>m
s:friday monday	GMGEd
s:friend the	9BZ@M
s:from #	>>gKI
s:from .	bBKFB
s:from :	fCC3F
s:from account	k,;E>
s:from am	4H;Hm
s:from and	<Ib<M
s:from bank	QcKE7
s:from card	aS1GE
s:from date	8I]HN
s:from finish	BNBHc
s:from is	_KdB/
s:from on	m>)7@
s:from pm	?L<VZ
s:from through	<IPCX
s:from till	?J4Mn
s:from to	>C^[D
s:from until	.FKYV
s:from up	[M_C<
s:from {x}	<LJ5j
s:from ⏎	X<e%=
s:front .	;MD_O
s:front by	aOKCH
s:frozen ⏎	aM=EG
s:full #	HMG<^
s:full :	<K=Ci
s:full by	L9DZT
s:full must	lNFE6
s:full {x}	dNLL?
s:full ⏎	<MYHP
s:fund #	aCECC
s:fund :	aA:LF
s:fund arrive	DJ;Eb
s:further .	HNDFa
s:further our	GOGKa
s:galette rois	ENJGa
s:gas check	IM9Hg
s:gas record	GMaD@
s:gas will	OO>Nb
s:gas {x}	KNDNa
s:gas ⏎	IMHEc
s:gave is	AMhM9
s:gave {x}	KO?Jc
s:geb {x}	HNFFd
s:gender male	JNGKa
s:general ⏎	AIK8c
s:gesamt €	eIIL=
s:get #	KC5<c
s:get by	XI57[
s:get free	EM;Fg
s:get from	SL=KU
s:get on	ZKaK:
s:get to	^K:OB
s:get us	UOFU?
s:get £	QNI;Y
s:gets on	i;=A@
s:gets the	fK?<=
s:give from	CMICb
s:give the	9NRPW
s:give until	gN9=E
s:go into	AMMLb
s:go on	S6O+V
s:go the	gE58D
s:go to	0F7Kv
s:go your	@[A@Y
s:go {x}	aOMLA
s:goes by	DE@Fd
s:goes on	W@Q5K
s:goes the	XK95c
s:goes to	5EM3l
s:goes until	8NVET
s:goes your	8F8Fn
s:good #	:L7Gl
s:good .	=LT<^
s:good are	TM??_
s:good to	AFR?U
s:good {x}	KI_5K
s:got on	2KIKn
s:graduada #	FMBLa
s:grant the	FLpJ1
s:grant to	1Le=U
s:grant we	XF7JO
s:grant you	AMiF8
s:green #	HLcL=
s:green ⏎	KIc6<
s:gst #	?L@Me
s:guarante to	=MfKA
s:guarantee your	?FqI0
s:guten frau	EL4Gl
s:guthaben #	5IEJj
s:guthaben €	/E?Go
s:gültig {x}	AHk@8
s:h #	>K[YD
s:h date	>MDJf
s:h m	CNBLe
s:h ⏎	5H<g?
s:had #	KBX<S
s:had for	HaMKE
s:half #	^=B^<
s:half .	MM>I_
s:half from	PL?JX
s:half in	eMaB5
s:half on	2JUD_
s:half service	aO@LE
s:half the	aF:2K
s:half until	;L?Df
s:half {x}	FHD>a
s:hall #	?MFIf
s:hall {x}	VOG@X
s:hand #	dMKAC
s:hand at	>M>fI
s:hand on	SL@BV
s:hand out	<MCFe
s:hand the	GIY=V
s:hand to	aMA>N
s:hand {x}	BMD=d
s:handelsrechnung .	HKGKa
s:has be	nDBa%
s:has been	jN@D8
s:has cancell	CNALc
s:has extend	CLeE<
s:has for	5MAZa
s:has free	=N[^B
s:has in	KJa@M
s:has made	MPIaB
s:has pay	7NFGi
s:has reach	CME:e
s:has receiv	bJB7G
s:has to	DK:9f
s:has told	=NCWa
s:has up	aFBKC
s:has us	JG>?a
s:has withdrawn	GNDIa
s:has you	fMIK=
s:has your	RMdK9
s:hasta {x}	IHR@T
s:have #	LE00d
s:have .	^KF=O
s:have award	DNaDC
s:have be	LJsF(
s:have been	8I=Hn
s:have by	@GLXU
s:have check	eMC=D
s:have cheque	iNF9>
s:have clear	gNBE:
s:have due	>OLHb
s:have for	NO==f
s:have money	KM;9^
s:have on	@GHUY
s:have out	YF_9>
s:have outstand	FM9S]
s:have pay	[L55S
s:have payment	aMFGF
s:have the	W?k26
s:have this	FMCHb
s:have to	iNS<7
s:have with	ZOG@S
s:have you	=MEIg
s:have your	9H7>r
s:haven't by	JJPa6
s:haven't or	CNXX?
s:hb #	GLaIB
s:head strategy	GNEMa
s:head to	?M:Jg
s:health to	BNRa@
s:health ⏎	CEJDa
s:hear for	DNHGd
s:hear us	aJ;>G
s:hear you	7KSdJ
s:heard you	5MhA<
s:hello !	ENHcA
s:hello .	OOcN>
s:hello ⏎	2DPq4
s:hemo su	9E@Fe
s:her on	RG37b
s:here {x}	WNdL9
s:hereby that	ANGMc
s:herr ⏎	<A[@P
s:het bedrag	QIE?W
s:het op	[D14R
s:hi ⏎	;GMXP
s:hiermit wir	KK@I_
s:him the	EL>Ae
s:hire #	_D8DV
s:hire the	:KcFD
s:his on	KF6ZR
s:ho #	JNbM@
s:hold #	aMKHB
s:hold on	3LfAF
s:hold the	:La:Q
s:hold to	;Nd>D
s:hold until	YI(cR
s:hold us	EMfG9
s:hold you	@H7;i
s:holder you	HMaJ?
s:holiday :	HB9Kc
s:holiday runs	GM<Nf
s:holiday {x}	IOG>e
s:home #	^N==K
s:home book	@NcBB
s:home is	>LFCb
s:home on	;KPYT
s:home your	<J<Y^
s:home ⏎	?INbB
s:hospital #	YL=BL
s:hospital ⏎	HNGEe
s:hour #	@IFGc
s:hour ⏎	?ZL?V
s:house #	9FEJd
s:house the	^DW?@
s:house ⏎	SJ8SS
s:höhe #	PID@X
s:i .	W^Q<8
s:i have	QOD_6
s:i it	aMGAG
s:i my	aNGDD
s:i need	?Nb<S
s:i on	UL@HU
s:i the	OK>Da
s:i to	9NCHi
s:i you	.JS@k
s:i your	UI<;a
s:i ⏎	9Caa?
s:i'd it	lM>99
s:i'll it	9NIHf
s:i'll the	>NGGd
s:ich um	cMF:G
s:id #	-GH<o
s:id de	GJ>Fa
s:if #	^K7:M
s:if after	VF=DQ
s:if book	5LA8q
s:if by	XE>g4
s:if can't	=N=i=
s:if come	bOI?C
s:if could	vL:6,
s:if do	EM5_M
s:if don't	0LjP9
s:if haven't	JGcDE
s:if is	YFW>D
s:if look	CM>f;
s:if need	AP?aJ
s:if order	>L7:n
s:if out	gLB>A
s:if pay	kNGC6
s:if rather	TO^C<
s:if receive	cNMN>
s:if sign	EOGAb
s:if think	GOGe:
s:if want	7NdM:
s:if £	pOME/
s:ihnen €	1KFKl
s:ihr endet	?DaZ<
s:ihr ist	DNhA4
s:ihr vom	MO>Lc
s:ihre #	LJgE8
s:ihre .	>L;bU
s:ihre am	_J9HF
s:ihre ist	2I[[K
s:ihre vom	:JLAa
s:ihrer vom	KL>Jb
s:il abbonamento	>GW:Q
s:il ⏎	OE5=a
s:important and	LOcF?
s:importe #	[?AAJ
s:importe €	aKGHB
s:in #	"B7Yi
s:in $	eNLE<
s:in :	j>3)F
s:in account	?CZ5a
s:in and	MJiT3
s:in area	JNHCc
s:in at	DMF<c
s:in ballot	>KHLa
s:in bank	-<;6y
s:in before	8OX?Y
s:in bite	fHKL<
s:in book	RMBaA
s:in by	oF[C0
s:in card	LOK=]
s:in case	QKS?Q
s:in client	aOONA
s:in draw	ALEJd
s:in empty	]MC@I
s:in envelope	dKES:
s:in from	;N;Ir
s:in go	iI=?>
s:in hall	CNX8[
s:in hand	YLC]9
s:in house	QNXa9
s:in hut	bNGB@
s:in is	>MaED
s:in library	IPM>d
s:in lump	aNBJE
s:in mail	7MF<k
s:in month	YKC@Q
s:in name	ALh]4
s:in of	RKV6Y
s:in office	ZL>NK
s:in old	EOBJa
s:in on	CB/7n
s:in part	VE8FT
s:in phone	POI>Z
s:in post	7MC?n
s:in road	KN<Hd
s:in shop	^KTI?
s:in so	S>LOU
s:in street	CM8Bl
s:in the	lJ39O
s:in time	<M@:l
s:in tin	^NKY9
s:in to	?LGSY
s:in uk	LOM<f
s:in until	)AUIS
s:in up	:KQ<W
s:in von	ZG?>P
s:in wage	:MKMd
s:in week	YLG:S
s:in whereof	DMFGb
s:in will	[LbA8
s:in with	;MaXE
s:in year	BN;Jj
s:in your	cCQ:@
s:in zone	AN=Ce
s:in {x}	RGB/a
s:in ⏎	Q;7Fb
s:inc ⏎	BKDIc
s:incident ⏎	DL>Ih
s:income ⏎	CLDMc
s:informamo que	ALaHD
s:information for	LOcF?
s:information of	FJ?Me
s:installment #	f<?JC
s:instalment #	j4DI=
s:instalment $	tCHL/
s:instalment be	+ZCEd
s:instalment of	U=<CO
s:instalment on	;NKLf
s:instalment {x}	m<LO5
s:instalment £	M.BHZ
s:instead {x}	TM;KX
s:insur ⏎	GOGLa
s:insurance at	7I]DH
s:insurance your	IMoJ/
s:insurance {x}	LNnL2
s:interest $	@NNPa
s:interest %	aJVK8
s:interest added	=NHFe
s:interest file	UMC<P
s:interest for	IN8Li
s:interest to	;L;Hn
s:interest {x}	@MFLe
s:internet #	BMDJf
s:into account	'CAaj
s:into bank	?HLEd
s:into on	:L>Jn
s:into pay	GDKOc
s:introductory on	CKaLB
s:inv :	DLDIk
s:inv {x}	?OOPb
s:inv ⏎	^DE<G
s:invoice #	^>1:K
s:invoice :	]C;7M
s:invoice date	@LDJk
s:invoice due	.KIAs
s:invoice for	>NKKe
s:invoice {x}	]L:<R
s:invoice ⏎	;B?8l
s:ip server	BLKNc
s:is !	HE-5m
s:is #	~-"%6
s:is .	TY=]D
s:is :	a@:7P
s:is ;	#a5Rb
s:is a	8E^5a
s:is after	2GaSZ
s:is again	LL>PT
s:is and	KX;6^
s:is as	XIaI@
s:is at	lEW2/
s:is back	LG3aI
s:is be	~E+-,
s:is before	KD+3d
s:is by	c[KO%
s:is clos	7MF>m
s:is due	bLIK@
s:is for	M3a/Q
s:is force	<KT?R
s:is from	a;%2a
s:is good	WFG=R
s:is here	>LYJS
s:is if	ZLB=T
s:is in	_>:>T
s:is its	;IA@l
s:is off	5N=Jn
s:is one	8LhI<
s:is only	?NQAU
s:is or	YM<FT
s:is our	bOKN@
s:is paid	cLDK@
s:is place	?MVGQ
s:is say	^NVG<
s:is so	fLX82
s:is the	aE?HJ
s:is through	YLhE6
s:is till	LKR=O
s:is to	;>b"a
s:is tot	:BI2a
s:is unpaid	cNEI=
s:is until	G@WHK
s:is up	EAs;9
s:is with	RC@<a
s:is within	fMADA
s:is your	9C?=k
s:is ⏎	2AU3a
s:isn't by	gM45G
s:issu expiry	OP<Od
s:issu {x}	aLZ4?
s:issu ⏎	eEQ7B
s:issue :	=IHI_
s:issue de	?G=Db
s:issue {x}	aJVE>
s:issue ⏎	RF]<E
s:ist zum	FLN^?
s:ist {x}	8Jc<F
s:it .	@J:bP
s:it a	]M]5@
s:it an	]MC@I
s:it arrive	ANHGa
s:it at	OJ9ZI
s:it be	I<^"T
s:it before	eLa42
s:it by	aB%SC
s:it due	ELD@d
s:it for	aJb;7
s:it from	:MV?a
s:it good	BNR?a
s:it here	aOFAE
s:it i	>NYJU
s:it in	?MVPV
s:it later	gM5O2
s:it made	cLaJ7
s:it me	mND5:
s:it monday	DN>>d
s:it no	EM7:j
s:it now	ZM=a=
s:it on	5UW,a
s:it or	ZND1P
s:it paid	dOIK=
s:it so	COJb@
s:it take	KE=VW
s:it the	IC(Za
s:it to	QH[4P
s:it until	QLa:K
s:it us	KK/_I
s:it we	[L:^5
s:it with	UFRX@
s:it you	hNC><
s:it your	P+>QX
s:it {x}	/BOYa
s:it ⏎	^@W0E
s:it'll in	<GB<i
s:it's by	fODG<
s:it's on	5Hd?E
s:it's until	8LV?S
s:its .	>MaFS
s:its and	@LGKc
s:its by	FK:RY
s:its co	GMFLa
s:its on	M>T3S
s:jahresbeitrag #	LaHJ=
s:jan #	gKHI;
s:je is	<F17o
s:john ⏎	;MAIl
s:julie ⏎	LL=Me
s:jury on	LOBLa
s:jury ⏎	EM7aL
s:just #	@LFIc
s:just nudge	HOfE=
s:k ⏎	;HZ9S
s:katz :	FLAHc
s:katz date	INDLa
s:keep the	PIaAC
s:kg r	DMEOb
s:kids free	DKBAa
s:kindly by	KKGb5
s:kindly it	fOKK<
s:kindly payment	aLKDB
s:kindly that	VO^E<
s:kindly this	aMES2
s:kitchen {x}	BOIaD
s:know number	SM>]I
s:kraftfahrtversicherung .	JMEKb
s:krijgt #	:JDBf
s:ksh .	IN:@c
s:ksh receiv	BOMKa
s:ksh {x}	eIDL<
s:ksh ⏎	]C37Q
s:kundennummer #	=AP@X
s:kwh #	BIJMf
s:kyle born	GHBGg
s:können bis	=KXY;
s:kündigung am	;KQGZ
s:l #	ILDLb
s:l d	JNBMb
s:la .	8IVXK
s:la :	0J>?r
s:la ante	YK9RG
s:la de	_;^N3
s:la del	EI0;l
s:la des	JOKAa
s:la disdetta	;I8;j
s:la el	dK8AB
s:la le	ZLYJ@
s:la patente	IM0Jo
s:la que	>NCIb
s:la se	TI;<[
s:la sera	7[98]
s:landlord the	OIV@P
s:landlord until	DN>Ed
s:landlord you	AOBNd
s:lane :	CPKLa
s:lane view	HN5Nk
s:lane ⏎	BL<]L
s:las empiezan	FKBAa
s:last !	YK@CP
s:last #	KbCK:
s:last .	QObJ;
s:last :	L?S2T
s:last at	EM;Fg
s:last by	ZG<5T
s:last day	E=h9C
s:last debit	@_DJG
s:last for	i5MS6
s:last increase	<LJMe
s:last is	OIbBB
s:last of	R>a-F
s:last payment	EaVNB
s:last receiv	9I?Lk
s:last was	7H5Dq
s:last with	7J^[?
s:last without	fMIL:
s:last work	DL1Cr
s:last year	?MaCG
s:last you	UNaF=
s:last your	5Db=G
s:last {x}	PFcC?
s:late :	_NG@H
s:late of	dJFJ@
s:late {x}	@HC_P
s:later .	DNEEc
s:later the	hNH@:
s:later {x}	=MATa
s:latest .	7IGAj
s:lawn ⏎	EE>?e
s:le .	W>P?M
s:le de	UUY3?
s:le el	:L=>f
s:le et	NI=YM
s:le la	1LB8r
s:le que	aN><E
s:le sera	=H:_P
s:le versement	@LFAg
s:le ⏎	F=RSK
s:lease be	IM<Ne
s:lease commence	JN9Oh
s:lease is	<LaIF
s:lease on	DLeI=
s:lease the	=IPEW
s:lease up	@IYDL
s:lease your	DKgK7
s:lease {x}	UK4_G
s:lease ⏎	GK8Jj
s:leav account	uA@J+
s:leav bank	eBBY7
s:leav on	+HV;_
s:leav {x}	IMA>f
s:leave :	AKDDh
s:leave by	=Jd?@
s:leave in	eL=9E
s:leave on	TGU6N
s:leave remain	EMcD?
s:leave {x}	<M_IF
s:left #	EMfK=
s:left from	WK7^J
s:left it	?MTJU
s:left the	[MaB5
s:left ⏎	7F]5S
s:les de	[H84P
s:less #	>NTaK
s:lesson on	OMW?M
s:let have	UG#[J
s:let know	&Ica3
s:let office	COBaB
s:lett know	KOaJC
s:level at	aK?;K
s:levy #	dDEE@
s:liam .	ENINa
s:library the	@MF]J
s:lic anx	GM;Mf
s:licence #	;Gi7?
s:licence b	INaJ?
s:licence for	aNEOD
s:licence from	MM?Nb
s:licence hold	FNeM;
s:licence occupy	DNdI=
s:licence since	HLAJa
s:licence the	3FUEU
s:licence you	HNgC>
s:licence your	GLdK<
s:liebe ⏎	JECDd
s:lift ⏎	[H35Z
s:limite paiement	aJCIB
s:line #	3AUDa
s:list ⏎	6G=[_
s:loan #	W>1AV
s:loan c	aYEL7
s:loan on	9JYHR
s:loan paid	;NHMe
s:lodg the	aD4PC
s:look .	EN[?L
s:look for	L@>4^
s:look it	OF:E[
s:look the	@L=>g
s:look your	7GF8h
s:loopt op	BFaEB
s:lop :	<NIOe
s:lot {x}	CMAMe
s:lot ⏎	TE=7]
s:lovely in	IOIf;
s:ltd #	ABNMd
s:límite pago	[G@AK
s:m #	FLAEb
s:m .	FNGDc
s:m on	VNa?;
s:m verhoeven	EH?Cf
s:m ⏎	RC-cE
s:madame ⏎	:JOJ_
s:made you	WK?]D
s:made {x}	>L^IN
s:mail a	XMA<R
s:mail later	BMIDa
s:maintenance ⏎	aGHJA
s:make #	:NIGg
s:make by	SMK[<
s:make payment	hMGD9
s:mandate cineplay	>ASKa
s:manufacturer's on	MNbO?
s:marble cookware	?D9Cm
s:marlow library	@MP]D
s:martha example	?JDIb
s:masern röteln	INEIb
s:material ⏎	@NNNa
s:maturity ⏎	6L]IO
s:may be	BNDGc
s:may have	eOJE<
s:may in	PL;US
s:may the	7KP]K
s:may ⏎	@LWJN
s:me #	PJ<^H
s:me by	UL=[8
s:me it	JOJ_?
s:me sat	HOL>]
s:me {x}	DJA>f
s:medical ⏎	LME>g
s:meet the	HL>Bj
s:melden sich	AMBaG
s:member #	BHEGc
s:member the	9NcJI
s:member {x}	EKbV<
s:membership on	VH;;_
s:merci nous	ZJ=Z8
s:meter #	DMFHg
s:meter bill	LODNa
s:mevrouw wit	JJ5Ik
s:microsoft ⏎	MNANa
s:mid {x}	FN@Ge
s:mile date	HM7Ki
s:mill ⏎	AL?_I
s:min #	ZH[D@
s:minimum #	TIQ>R
s:minimum $	?;LLd
s:minimum is	IMfO:
s:minorée €	bMIL?
s:minut the	CMKGc
s:mise circulation	BLAFd
s:miss of	jLLM6
s:mois décembre	BM@Be
s:mon thu	BL>]M
s:mon ⏎	HIIBd
s:monday .	9NBAk
s:monday ⏎	JNJFa
s:money #	iNIG7
s:money be	9MILf
s:money by	iND?;
s:money in	ePME;
s:money the	iLZ=0
s:money your	aNH_8
s:money {x}	9K?Ci
s:monsieur la	HNAKb
s:month $	<KEDh
s:month :	8@X[E
s:month be	a?<FH
s:month first	*h=HR
s:month from	eLZH9
s:month go	>M_HG
s:month month	FI@Ra
s:month of	SbHJ9
s:month over	C[8LY
s:month policy	KN@Na
s:month so	eM@C@
s:month the	2E]2b
s:month your	8FZHY
s:month {x}	dEmK'
s:month ⏎	XC%5d
s:monthly #	c7=?D
s:monthly $	M=9KZ
s:monthly fee	;MDLe
s:monthly parasite	GJDHa
s:monthly pass	AJN=Y
s:moodley dob	IIIFa
s:more a	EOHDb
s:motion reach	ENLc:
s:motor {x}	@IUAY
s:motor ⏎	=IUH^
s:move by	DLO5]
s:moved on	<L9En
s:mr .	29R8e
s:mr by	?NGf9
s:mr mrs	=JLG[
s:mr the	aN;DP
s:mr your	>IbZ;
s:mr ⏎	9GQ8^
s:mrn #	JM=Gf
s:mrs !	?MAGg
s:mrs .	^D?>T
s:mrs by	:ME]V
s:mrs ⏎	5IRBZ
s:ms your	@MX^D
s:ms ⏎	@HKA[
s:mump #	HNDId
s:must arrive	@MTHP
s:must back	_NQG8
s:must be	jMXE1
s:must by	TGM[>
s:must canada	=Jd?@
s:must done	XN>XE
s:must in	tL>62
s:must left	8Lh4C
s:must lodg	>L]a5
s:must out	>KP5]
s:must paid	eI27E
s:must postmark	cNHI?
s:must receiv	aI7S@
s:must renew	ENbH<
s:must replac	>MfD;
s:must the	5F%dX
s:must this	WK:PM
s:must us	aHWQ)
s:must with	HG8F]
s:must you	0KV8o
s:my by	iLEW.
s:my on	BNGGd
s:n #	FF?@i
s:n .	KN@Ld
s:n ⏎	XA[6D
s:na #	IOBLf
s:nach :	>IZHN
s:nachzahlung €	V5<@[
s:name microsoft	MNANa
s:name the	DPKd<
s:natural on	FOeF<
s:nct is	DNeG=
s:nd $	=dIHK
s:nd due	CHKFa
s:nd ⏎	aA@AE
s:ne pas	2CB@m
s:nearly .	>NNKY
s:need #	|G>5%
s:need $	gNE@;
s:need be	9KcQL
s:need by	lNC=8
s:need pay	?J;@h
s:need ⏎	NO?Md
s:net #	(BFKz
s:net .	kIG::
s:net ⏎	lA:5>
s:new #	VH3A[
s:new .	>LCDh
s:new :	Ba0QO
s:new and	FLJ^@
s:new by	LFa;K
s:new for	6_>KQ
s:new from	]F8XO
s:new in	6G]3c
s:new is	Va98R
s:new ny	jGMG8
s:new of	CN=Mi
s:new on	N<0:f
s:new start	@HZEM
s:new will	.?7@}
s:new ⏎	@G;;n
s:next #	h@BC@
s:next :	YG:5R
s:next come	2G4eJ
s:next day	aI:2K
s:next due	,8lW3
s:next is	AC3XZ
s:next of	AC_<S
s:next on	PJ59_
s:next payment	j76FC
s:next read	8B<:s
s:next to	YL?7[
s:next will	FI=Kg
s:next {x}	?I=V]
s:next ⏎	YN;L_
s:ni #	AIDId
s:nicht .	PE2aH
s:niet .	kI?:8
s:night £	?KDIg
s:no !	>LDXZ
s:no #	FB[5U
s:no .	aD.6Y
s:no :	fH8B@
s:no after	?JiD=
s:no be	>KTDS
s:no cs	HMIJc
s:no debit	^aG=9
s:no fee	;M@@i
s:no fees	GLDKa
s:no for	SK?G^
s:no h	HNLCc
s:no in	;NAV^
s:no need	<NDaa
s:no on	IGF9e
s:no than	S@MTG
s:no to	6L>Yb
s:no up	?MQFZ
s:no will	<DACh
s:no ⏎	LI<aX
s:noch zum	AM]=I
s:normal date	>MFMe
s:normal new	JMMDa
s:normally #	CNCMd
s:nos #	FNCDd
s:not !	@NBDc
s:not :	WJbC:
s:not after	2G_BL
s:not bill	DLDDb
s:not by	LDU?Q
s:not deliver	9MKJg
s:not for	^KcB7
s:not in	bOKa5
s:not on	BJ/?q
s:not receiv	bOLI>
s:not renew	AMgK:
s:not so	VN[L=
s:not to	DK-:o
s:not until	JC5Dc
s:not you	7IaR=
s:not ⏎	5?CDo
s:note #	ALIKc
s:note the	VM@IQ
s:noth pay	0KC@p
s:noth the	;M_GM
s:notice #	aH:CT
s:notice .	GN<Kj
s:notice :	HK/Cr
s:notice annual	AK?:j
s:notice for	ENBMe
s:notice the	4IK=d
s:notice vacate	CNW@Q
s:notice you	EMV>Y
s:notice your	=HPFV
s:notice {x}	HN=Ka
s:notice ⏎	MI98g
s:nous le	8G6eE
s:nous parvenir	dJFA@
s:now #	iATZ1
s:now $	7Y?Ja
s:now .	ILE=a
s:now by	MK=<[
s:now it	EMd@=
s:now noth	EN@Ma
s:now on	^L=JJ
s:now until	eMU>9
s:nr #	3B]AR
s:number #	^AP;I
s:number b	>NBOg
s:number be	DDGEb
s:number date	[D?7L
s:number dc	kMHN5
s:number deposit	?OHOf
s:number page	CMMMa
s:number {x}	SMb<B
s:nummer rond	>L]=K
s:nur bis	<H^:M
s:nur €	:G6@j
s:nurs ⏎	BLbL@
s:ny #	cGNN>
s:o #	aG4@N
s:o .	KIaFB
s:o :	VM@JQ
s:o box	DK?Ic
s:objection the	>LCf<
s:of #	UIJ4V
s:of $	>KHKf
s:of %	QKO=R
s:of .	RQ?CT
s:of :	CAcKH
s:of account	]a?J<
s:of and	IE?VW
s:of are	aK,7[
s:of award	^H4JM
s:of back	BNHGa
s:of bank	a?XCB
s:of bill	8NHLj
s:of by	QK8aH
s:of card	EMfL<
s:of charg	AKKMc
s:of company	@MI:k
s:of date	2>^8S
s:of deposit	aO[H:
s:of due	3KJCn
s:of employment	IO<Kf
s:of euro	aF=>G
s:of expir	7E[AJ
s:of finish	HLaNA
s:of flat	:KaII
s:of for	XK=FR
s:of goes	KCaJG
s:of holiday	GF?=d
s:of is	aDQ=@
s:of ksh	dJFL9
s:of last	<LJMe
s:of letter	?NbN?
s:of library	^G8;Y
s:of month	R];5N
s:of new	=I>aH
s:of old	JNbK@
s:of on	H]e3<
s:of parti	?KDHe
s:of passport	IOW^=
s:of pay	7cCW@
s:of pension	9]EKM
s:of per	eNLM<
s:of period	ZK7KZ
s:of premium	@MeL<
s:of rate	CNCNe
s:of receiv	?LJNd
s:of season	<NHI]
s:of security	AMBJe
s:of test	LOGKa
s:of to	ED]?M
s:of until	GK:Ge
s:of was	6@HKp
s:of we	ANgG;
s:of wedd	QJ?FV
s:of will	D?)Yg
s:of you	cOIK=
s:of your	7M<Ik
s:of {x}	Z<d7>
s:of £	O<KNV
s:of ⏎	d1]>:
s:off #	@HR;Z
s:off :	9K:Ej
s:off card	O80?c
s:off cheque	V^JN<
s:off electricity	CNFJd
s:off from	AN@Ah
s:off monday	IO<Ai
s:off on	NL^L@
s:off the	aL@AJ
s:off you	VH98a
s:off your	FN=]O
s:off {x}	3J38{
s:off ⏎	=JNPV
s:offer on	KOALb
s:office #	AKDHd
s:office later	aNBX9
s:office on	SNaA?
s:office the	OI::a
s:office to	IN<_J
s:office your	UH<[@
s:office {x}	5KA=m
s:office ⏎	BM?Hf
s:ohne bis	bJDFA
s:old #	JO;Mf
s:old :	:I,Aw
s:old is	aL8BQ
s:on !	Oa4[C
s:on #	5VMTX
s:on :	I>K9a
s:on ;	aB*OK
s:on about	:J>=p
s:on account	K9b9H
s:on after	,GL;t
s:on and	PVV/P
s:on as	GOCKc
s:on back	cJA=C
s:on before	^>EKD
s:on but	eE:3I
s:on by	aI:UI
s:on card	29Z1e
s:on day	iH<;@
s:on equipment	EOGaB
s:on first	g?9Z5
s:on for	WIa7E
s:on green	9I>Ah
s:on if	;L>_M
s:on it	7EMYS
s:on just	OO@BT
s:on last	.?NDl
s:on list	<N_BF
s:on new	<aJ<K
s:on next	UW8>N
s:on not	SG<AX
s:on of	a6=?U
s:on or	@LCM_
s:on phone	DMJEa
s:on roof	=H__7
s:on so	cKX28
s:on statement	[JA_;
s:on term	OLY;S
s:on that	gO?E>
s:on the	0AObP
s:on two	2GAAm
s:on until	(CI0f
s:on van	SK1ZL
s:on way	?^@?Z
s:on we	GM9Gh
s:on window	;MXNT
s:on with	5J]CL
s:on year's	SL2e>
s:on you	PM8aP
s:on your	]KX:A
s:on {x}	3DHXa
s:on £	lCDD;
s:once know	^ME@I
s:one $	aDGMC
s:one .	9MREd
s:one :	bJ>;L
s:one and	EIBe>
s:one by	nLGQ-
s:one from	cL<@D
s:one get	VM?D]
s:one on	F?X?S
s:one start	<MbJC
s:one the	;DXaQ
s:one to	aMWL=
s:one you	INcI<
s:one your	;Ma?L
s:one ⏎	OK:@a
s:online ⏎	ENGGb
s:only #	+JK<u
s:only a	=LMGd
s:only month	;G?aF
s:only the	aNe@/
s:only up	>LhG>
s:only {x}	>K;@j
s:only ⏎	GNGDa
s:op #	?L[AU
s:op .	[MDY?
s:open #	LH9Ca
s:open :	=K@aK
s:open at	:MWEX
s:open on	=IWZI
s:open the	5L2Sg
s:open until	DM@<f
s:open {x}	HI8k>
s:open ⏎	aALLB
s:or #	EF5aL
s:or .	9JBYX
s:or a	dOEI@
s:or after	OO@BT
s:or barcode	?ONMb
s:or by	ID]Z2
s:or form	CNK>b
s:or in	bOGN9
s:or it	fNDJ=
s:or the	UK;MN
s:or up	VMc<4
s:or without	@MDXS
s:ord reg	HMJKa
s:order #	AHDGb
s:order :	8aBBI
s:order be	X;7=Y
s:order by	>JEQZ
s:order date	BMEMe
s:order noon	BNJFc
s:order set	UN?ES
s:order the	=JE[a
s:order to	FM=Kf
s:order your	CLcI?
s:order {x}	@BA;l
s:order ⏎	HKIJa
s:original date	BJ>?f
s:other #	ZC=@P
s:other .	PL?C]
s:other are	^MaH9
s:other has	=NICe
s:our #	VA9MQ
s:our .	GFZ4T
s:our :	:JAFl
s:our account	gNMM9
s:our and	BOJEd
s:our at	HK5Bf
s:our by	ZIYV2
s:our clinic	HOKg9
s:our for	2K=ZY
s:our from	:LGCg
s:our in	EOaNB
s:our of	PMABf
s:our on	DGL9_
s:our open	HNDKa
s:our says	>OAHh
s:our to	;Lf>>
s:our will	2I@Br
s:our with	?M;Hk
s:our ⏎	CM;_N
s:out #	6EQm4
s:out .	S]O>K
s:out date	?GoE3
s:out it	CJB8i
s:out on	@JUIQ
s:out the	HC>k>
s:out your	_^"@H
s:out {x}	cG;KD
s:out ⏎	:H5Pl
s:outside .	?NbC@
s:outside door	EMW<O
s:outstand #	YI<8P
s:over #	6JQ^N
s:over last	>K^Z;
s:over s	:NEAk
s:over the	dMMC@
s:over us	QNC>Y
s:over ⏎	@ME>d
s:overdraft effective	GLDKa
s:overdue :	CNF9f
s:owe #	qD9?7
s:owe service	>JXEM
s:owe £	6KGLk
s:owes #	GJ;<b
s:owing #	kHMK6
s:own .	GJEDa
s:owner pay	dONJ;
s:oyo resort	CJFGa
s:p #	jI@D<
s:p .	H<BV[
s:p a	JOaL>
s:pack #	KM<Nd
s:paga el	gG??9
s:page #	3ECGl
s:page of	S@%?d
s:page ⏎	DK=Hf
s:paid #	T:-6Z
s:paid .	UB:>V
s:paid :	*G]JN
s:paid after	kN@N6
s:paid by	ZJ.5T
s:paid card	->1B|
s:paid for	?OKNd
s:paid full	JKeG?
s:paid midnight	gM=L:
s:paid off	aNbD3
s:paid on	_L/NS
s:paid or	dNGEA
s:paid thank	DKHFa
s:paid the	^F)ZB
s:paid to	CKdEA
s:paid too	;MI?g
s:paid you	YF/VQ
s:paid your	2B@Ds
s:paid {x}	AH[7T
s:paid £	cHKEA
s:paid ⏎	[<F5J
s:painter on	BOA>f
s:pan #	FMAJb
s:paper the	_N?a:
s:par .	KJ?A_
s:par avant	dMID<
s:par le	YF@7X
s:paragraph the	EOJa@
s:parent :	CK<@g
s:park #	HHO9]
s:park a	ENCAa
s:park at	>La;I
s:park is	?MT@T
s:park on	@IFD_
s:park ⏎	>KAFf
s:part labour	8L^CI
s:part the	XK7ZC
s:parvenir le	aK??L
s:pass #	RCZ?F
s:pass .	@MNFW
s:pass valid	OOaN?
s:pass £	_7=KH
s:pass ⏎	:GQ9[
s:passport :	aI]:;
s:passport on	AKQ>U
s:past after	dKBK@
s:patient #	TJA<R
s:patient :	GMEMb
s:patient kavitha	IIIFa
s:patient mr	LMDNa
s:patrick's clos	FNIFb
s:pax :	IOKJa
s:pax ⏎	INIJa
s:pay #	h1*.L
s:pay $	M@>E[
s:pay :	>H3Ep
s:pay amount	gKBB<
s:pay at	aONLB
s:pay before	QL;;X
s:pay bill	aNLI=
s:pay by	gD?8B
s:pay claimant	lNMH4
s:pay date	eOON;
s:pay for	]J;ZA
s:pay later	eNKI9
s:pay of	4HGKl
s:pay on	BC9Ac
s:pay or	[G?AL
s:pay penalty	eNKF:
s:pay sdge	bMHA?
s:pay the	XG>/Q
s:pay to	c@<HC
s:pay until	9MUH[
s:pay you	LJ?Fa
s:pay your	7]<<_
s:pay {x}	'J:am
s:pay ⏎	^>7DP
s:payable #	a77TL
s:payable :	MJE?[
s:payable advance	bNKF@
s:payable full	iOJL5
s:payable or	WJ>@O
s:payable the	SI?@R
s:payable you	RI<@W
s:payable your	6D@Ij
s:payable {x}	1MFIq
s:payer le	SF5<V
s:payment #	[k327
s:payment $	N;CGX
s:payment .	l=6H=
s:payment :	236<v
s:payment account	l=KF9
s:payment be	FU65a
s:payment by	pH@C/
s:payment coverage	LOcF?
s:payment date	e4;?B
s:payment due	La@>J
s:payment for	>JGMd
s:payment on	,eFHP
s:payment the	HA@?^
s:payment to	RC@;V
s:payment you	GA97a
s:payment your	Sb_J2
s:payment {x}	C@3S]
s:payment ⏎	b757L
s:payout #	1D?Ep
s:penalty £	cNDJ?
s:pencill in	GOG@f
s:pennine bank	CG<Bj
s:pension up	IM@Lc
s:people .	_N=KE
s:per .	cEaQ0
s:per ⏎	UE_<D
s:period :	AL0Mq
s:period charge	DKAMf
s:period insurance	EIaFC
s:period lot	?KALh
s:period on	^KWJ:
s:period the	JJ8Ii
s:period to	S>_>D
s:period {x}	DSf=B
s:period ⏎	>H^ZB
s:periodo :	WJ>CO
s:periodo del	ENJFc
s:periodo facturación	@LCGd
s:periodo {x}	XL;GR
s:permit the	@LfD?
s:permit to	KMpJ/
s:permit ⏎	[M:[B
s:personal .	aL<CG
s:pesa show	YLG>P
s:pet ⏎	XB??W
s:phone is	SO]M@
s:phone on	@FCBh
s:phone the	>N=Ra
s:pick from	>J:Ai
s:pick until	<L?eE
s:pick up	OK9>[
s:piece #	DJHKa
s:plac {x}	DNHFc
s:place the	RLbX7
s:place to	QK>a:
s:plan #	KRc/G
s:plan .	FKaHC
s:plan :	J78ZR
s:plan by	D>4T_
s:plan next	f>EL=
s:plan on	TEI=U
s:plan you	EN>]R
s:plan your	JKjH6
s:please $	lLLK6
s:please and	<MZJV
s:please before	TL]=7
s:please by	aF68Z
s:please in	UNEe2
s:please it	ID+j%
s:please or	UJC5_
s:please sure	bOJHD
s:please that	aM=;J
s:please the	1@>wH
s:please this	aJU:?
s:please us	sE17A
s:please your	;Dag<
s:please £	YKI>K
s:plot :	GK=]T
s:plot b	DJ7Bi
s:pls by	aMJEB
s:plus .	=J8>i
s:plus le	S?LLO
s:pm to	KNk?6
s:pm {x}	4L9]R
s:pm ⏎	=K@WU
s:po #	PC[@K
s:point #	?G:@j
s:policy #	;FOGY
s:policy $	GKbJ=
s:policy .	6KWHT
s:policy :	=Eg@@
s:policy date	=IPCY
s:policy on	:HS@S
s:policy renew	KO?aO
s:policy {x}	[JyJ%
s:policy ⏎	FLFFe
s:pop and	WJ?<Z
s:por ante	_MGa4
s:pos #	DNH>i
s:pos ⏎	HNMFb
s:post back	;ODj<
s:post by	=NFUW
s:post you	@K[;Y
s:post ⏎	]L@VB
s:postmark later	bMEA?
s:pour période	CMHLc
s:power attorney	EMeL?
s:power be	QL?A[
s:power ⏎	GOGOa
s:premis #	HN>Me
s:premium #	[C]@>
s:premium due	QN<EV
s:premium £	bEGNA
s:premium ⏎	c;4BH
s:prend le	>D[@L
s:prepaid #	<EBFj
s:present runs	IOdO=
s:present ⏎	ANJLa
s:president title	ELCKd
s:previou $	=KOPd
s:pric until	EM?Hc
s:price #	9HLG]
s:price due	pJC;.
s:price on	9I7Kn
s:price one	BN?De
s:price to	MK<Fa
s:print :	@K@<q
s:prior :	dNON<
s:pro over	_GUK?
s:promis pay	AOIBa
s:promoción del	EMDHb
s:promptly if	aNLI=
s:prélèvement #	b[FK1
s:próxima :	<EY=S
s:pump ⏎	@K9]P
s:purevax vaccine	ILEBf
s:put on	[E1QK
s:put right	dNG@B
s:période {x}	EM;Kj
s:qty ⏎	FMJCd
s:quarter {x}	dN;GN
s:quote until	EL6Gh
s:r #	gY91?
s:r .	bMFD@
s:r paid	?N@Lh
s:r ⏎	VK55X
s:ra bonfanti	GKBDa
s:ra ⏎	GJ@Ag
s:rabi #	ILEBf
s:rabi :	>J3bE
s:rabi given	DII:a
s:ran on	CK9Ig
s:rata il	bLFG@
s:rate #	A?KCa
s:rate are	@L:Ig
s:rate from	CN>Nd
s:rate the	aNaN8
s:rate your	4InF8
s:rate €	iIAM9
s:rate ⏎	5KPAb
s:rather it	DJ;j7
s:raúl sanz	CL=Fg
s:re invoice	<NNHe
s:reach .	aKAEB
s:reach bank	AGHBc
s:reach by	aD(PN
s:reach in	AOJGb
s:reach on	5HT<d
s:reach treasurer	HMCBa
s:reach ⏎	UEg97
s:read #	fLHE>
s:read .	^N^D8
s:read :	EM;Jk
s:read {x}	RL9C^
s:read ⏎	BH;Ai
s:ready collection	^<A7I
s:ready ⏎	@O^HH
s:rebate #	kHGK6
s:recall ⏎	CK=Da
s:receipt #	?LGDh
s:receipt :	BLDHb
s:receiv #	KB@7b
s:receiv thank	CMLJa
s:receiv the	YM@^6
s:receiv you	cJJLA
s:receiv {x}	TM=Ba
s:receiv ⏎	9GSEW
s:receive #	AFDIb
s:rechnung #	=D5Bk
s:rechnungsbetrag €	eKHJ;
s:rechnungszeitraum {x}	JLCHa
s:recibo #	5JHLk
s:record to	LN@Lb
s:record your	=NNaF
s:record {x}	JO:Mg
s:ref #	7DOD_
s:reference #	lA6A:
s:reference :	BMILd
s:reference ⏎	EK?Hh
s:refill #	>J^CI
s:refund #	;F;7n
s:refund :	AKDHc
s:refund the	XL>?Q
s:refund {x}	@KF@e
s:reg no	INHKa
s:register #	;MDa_
s:register your	OO?Jc
s:registration .	MM1Ff
s:registration a	?KXIN
s:registration on	aKNH>
s:registration {x}	cJiI.
s:reiseversicherung am	?DW@O
s:releas {x}	0L?Dr
s:relevé compte	DHBEd
s:relevé compteur	AHACc
s:rely medical	EOGaB
s:remain #	VGc>,
s:remain .	_L9Y=
s:remain force	INbL>
s:remain until	8KWFT
s:remainder #	PKIa9
s:remedio ⏎	JM@Gd
s:remind that	QMaE9
s:reminder {x}	9LMHd
s:ren {x}	HMgL9
s:renew it	;JSGV
s:renew the	dLZB<
s:renew your	>F^GF
s:renew ⏎	^[<M=
s:renewal policy	LN@Na
s:renewal ⏎	aJNJA
s:renshaw {x}	KJEJb
s:rent #	e<3?F
s:rent flat	EOEJa
s:rent for	fKB=B
s:rent not	HB=>b
s:rent paid	=MHLc
s:rent plot	HOELa
s:rent the	_G<;J
s:rent you	eMVJ5
s:rent {x}	=GJJg
s:rent ⏎	@NKNc
s:rental #	=^=KU
s:replacement should	AMB?b
s:reply by	BOGj3
s:reply this	FOEc>
s:report :	DL@Aj
s:request you	YM@@R
s:request ⏎	=F<?k
s:reserv you	HOAJd
s:residence .	KN@Na
s:resident the	AM:Hh
s:resort ⏎	CM@Jb
s:respect the	@OWMR
s:restart {x}	cM=CB
s:restmüll {x}	HM=Lh
s:result be	@IECi
s:result the	aOHMA
s:retail #	IM?Me
s:return #	jJIA8
s:return by	@LCdC
s:return christma	CMEIc
s:return the	SK6MY
s:return this	CNK>b
s:return to	@I??i
s:return you	8H@9m
s:return ⏎	FJ[>N
s:ridgefield #	<LeK<
s:ridzuan ⏎	EKFHd
s:right the	QMU9P
s:right use	AML@Z
s:rijbewij geldig	IKdF<
s:ring by	;OFdG
s:rm ⏎	NF=@_
s:road be	AG9Bi
s:road on	PMX=L
s:road ⏎	@La]=
s:roll #	cNMM@
s:roll .	9IPGa
s:room #	7GW;a
s:room .	=J<Xd
s:room the	ENB@d
s:round on	:MDFi
s:round the	?K@Df
s:roy date	HLFJa
s:rs #	dS"Z:
s:rs .	bJCDB
s:rs due	nMIB2
s:rs is	hLGI9
s:rs ⏎	a?2/O
s:rue ecol	iMIJ7
s:run :	FNaJA
s:runs :	KMhN8
s:runs midnight	WNaN<
s:runs on	Z>j>0
s:runs to	VF=A]
s:runs {x}	aB7PY
s:régler le	XB7:S
s:röteln :	HNDId
s:s #	U54ZP
s:s date	DLACl
s:s katz	FNAJc
s:s {x}	?LvJ+
s:s ⏎	ILCIc
s:sa #	AKKJa
s:said .	eJNC9
s:sale :	DK>Jf
s:sale the	BL?Kc
s:sale {x}	<L:@m
s:sat #	:I?4q
s:saturday and	ZND[@
s:save #	=KDIi
s:save %	<K9Af
s:saving ⏎	@L;Gh
s:saw on	DL=He
s:say by	4J;fT
s:say the	VJ9BX
s:says on	YCJ@M
s:sc ⏎	@ISHT
s:scaffold up	ANAJc
s:schedul date	PC>WR
s:school .	aLEJA
s:school at	BME>h
s:school ⏎	5CRBc
s:se ante	5ICBk
s:se el	4CM:^
s:se en	QV<DO
s:se le	@DX@Q
s:season on	;NDDh
s:season £	=OMNd
s:seat a	IJ:XS
s:seat ⏎	=LXCV
s:second #	nIFD4
s:second $	MLM^>
s:second due	=LL;g
s:second of	PF?CV
s:second on	cFBBC
s:second payment	fIMK;
s:second £	jGON7
s:second ⏎	dCY;9
s:secondary ⏎	GMBDd
s:section d	HL=Lc
s:section detail	LOcF?
s:see by	aIA>F
s:see important	LOcF?
s:see on	QE4:Z
s:sehr frau	6CO>]
s:semesterbeitrag #	WE>IN
s:send #	aIE1S
s:send a	>N>i7
s:send back	4LaFM
s:send before	RK;9^
s:send by	cG4HF
s:send on	AMHGb
s:send photo	?OAe<
s:send the	JNEaA
s:send to	SE7I[
s:send your	QKQa2
s:send £	^IJ?I
s:sent on	GOFIc
s:sent the	bMDDG
s:sent your	9H=>n
s:sera .	CJ=aL
s:sera au	>LBLc
s:sera le	9^9<T
s:sera sur	3f8VE
s:serial #	@GWDQ
s:seront le	?LIGc
s:server #	BLKNc
s:service .	GN@aE
s:service :	5C_.V
s:service be	[J2La
s:service bill	>K?If
s:service date	HN2Kp
s:service next	RLC^>
s:service on	CLaKC
s:service s	4H_CH
s:service will	:K@Lh
s:service {x}	6J^=K
s:service ⏎	0Ag0N
s:session {x}	BMI:i
s:set on	M=C@_
s:settl the	iMC?8
s:settle with	aODCG
s:sex ⏎	IK@Ga
s:sg #	LPANa
s:shall credit	<DFHi
s:shall for	aK:FP
s:shall in	XOYL?
s:shall on	6B_BL
s:shall the	aD[A;
s:shall your	d<;EC
s:share #	iHFI:
s:share the	GH><a
s:sheet of	:IGHi
s:sheet the	TN=WN
s:should by	XF35W
s:should come	7OIGj
s:should finish	DNAFa
s:should here	[L>JE
s:should in	TKB2X
s:should it	3J@@n
s:should the	4ND^U
s:should to	@O=bQ
s:should with	JK:QY
s:should you	7L><j
s:show #	>L9^V
s:show the	^LK@J
s:show your	;KDHi
s:shut #	_M?;H
s:shut {x}	FNECe
s:si ante	FKJa;
s:si hasta	aJFIA
s:si payez	e@GC?
s:sich bis	<MFe@
s:sie #	<H<9l
s:sie .	EK:@g
s:sie am	UD?VJ
s:sie betrag	bHEBC
s:sie bis	<JULZ
s:sie bitte	^L?T;
s:sie das	XG>PM
s:sie nicht	;M[BV
s:sie rechnungsbetrag	bMLI>
s:sie zum	DJ8fB
s:sie €	aE=AI
s:sig teresa	GKBDa
s:sign and	:K;YX
s:sign before	9NAUY
s:sign by	5I7Dn
s:sign send	HOJ^>
s:sign the	<I:9m
s:sign {x}	UL;CW
s:signature du	EFeB;
s:since .	DKja0
s:since and	>MT]H
s:since ⏎	<FQ<Y
s:small check	AKLNa
s:so #	_C@@J
s:so .	XIR=J
s:so as	bOIC@
s:so can	9KHBh
s:so come	;MaAZ
s:so do	dMa;1
s:so i	^NBa6
s:so is	KK>;e
s:so it	iMDQ3
s:so need	YI_<4
s:so to	]ND9Q
s:so we	_K<S>
s:so will	=LcHC
s:so you	aKQIA
s:so your	aNG@G
s:soit plus	dOBB@
s:sold not	GMDAh
s:sold your	=MTIX
s:solde au	@JEHb
s:sorry the	DMFMd
s:sort by	hNG@<
s:souscrit {x}	;KT;S
s:specimen :	?DEBd
s:spend #	8KBGn
s:spend before	=I]>P
s:spring £	aAFFC
s:spätesten {x}	8HC[[
s:sr %	BM;Jk
s:st #	KOCNa
s:st $	FfLM2
s:st due	fMNL:
s:st hospital	DLC>l
s:st notic	HLKCc
s:st {x}	7ZNMW
s:staat .	7GGIi
s:stall the	=LCHa
s:stamp your	?FW@N
s:stand ⏎	JN<Kg
s:start #	ENQ>S
s:start .	XI:Fa
s:start and	COeM<
s:start on	QB5^K
s:start the	[JGa@
s:start your	?K8Jj
s:start {x}	9JXIN
s:start ⏎	8D^=L
s:state statu	KM?Nb
s:statement :	KK2Fn
s:statement account	5K=Gr
s:statement be	?JFJg
s:statement for	@LAIh
s:statement from	MO>Nd
s:statement the	?NEaJ
s:statement this	IOEMb
s:statement to	HL>Ec
s:statement your	DM7Ji
s:statement {x}	KI3Gm
s:statu #	BK;Mj
s:statu active	FKaK>
s:statu approv	<GDEf
s:statu ⏎	CF6;i
s:stay h	DOFNa
s:stay until	8L7?n
s:stay {x}	cI?FB
s:still .	bNAEC
s:still after	[L?EJ
s:still claim	@MNVN
s:still come	aNJM@
s:still on	cJDG@
s:still the	ZN@a8
s:stop at	@NWGR
s:stop on	CKcE?
s:stop the	=J_HI
s:stop ⏎	JN@Ia
s:straight the	9LFDh
s:street #	HO@Kg
s:street on	?K<aJ
s:street {x}	HO?>i
s:student :	HK<Le
s:student is	JKP6V
s:su de	FDi=A
s:su el	TU5AP
s:submission open	FM@]F
s:subs £	cNJJ=
s:subscription on	CJdJ=
s:such .	@H:Bj
s:sum be	cOLC>
s:summon appear	BOGHc
s:sunday thursday	DOGBa
s:supplement #	CNLNa
s:supply be	HN;Ch
s:sur compte	IX:SK
s:surgery flu	HOHAa
s:svp of	GNEMa
s:svwz #	ELGJa
s:switch on	=HTJT
s:t d	aM]K8
s:t ⏎	9IYHT
s:table #	DLFd@
s:take #	El;L3
s:take from	Z3GMS
s:take on	U;78b
s:take to	cK:O>
s:take up	?NCSa
s:taken of	]aCE=
s:taken on	;_>MU
s:taken the	OF?DY
s:taken your	UX9PJ
s:tan ling	BB@Aa
s:tan ⏎	<LCFh
s:tard {x}	DNG?c
s:tax #	a>6=L
s:tax %	;LEMh
s:tax :	?FW?W
s:tax ended	>MDKf
s:tax ending	BJ5Lh
s:tax file	CNK>b
s:tax for	>K4<p
s:tax of	BNJHa
s:tax on	ZNaN8
s:tax the	WLP=K
s:tax to	3JaDF
s:tax your	6NFDg
s:tax ⏎	:BM8e
s:tb #	AKHMe
s:te vóór	]E@;J
s:tel #	BLBJj
s:tell by	*GZj&
s:tell what	IN@aC
s:ten days	7M:Oi
s:tenancy #	^MaG6
s:tenancy on	HM<Jf
s:tenancy the	:KgF<
s:tenancy to	HNBNa
s:tenancy ⏎	?K:Gk
s:teresa nata	GKBDa
s:term #	t<NK/
s:term :	6KE?e
s:term for	VL^D@
s:term from	:MbKB
s:term on	<MaBJ
s:term to	TLa?F
s:term {x}	&FP2q
s:term ⏎	VHV7O
s:termination employee	HL=Lc
s:terug ⏎	?JCCc
s:test on	DK<@i
s:test {x}	LNbJ?
s:test ⏎	?KIVU
s:th .	aMH^8
s:th each	4cGHH
s:than #	O_HH?
s:than .	WL:KS
s:than on	IM>a?
s:than paid	fGKH>
s:thank !	;GF=l
s:thank .	PK7RV
s:thank for	ED9=j
s:thank mr	<MLNd
s:thank the	EMaKF
s:thank your	<LFaT
s:thank £	gFMO;
s:thank ⏎	FI;9a
s:that #	gF?:F
s:that arriv	[NHV>
s:that be	<M:Gj
s:that by	VG)b<
s:that can	6MP.e
s:that due	OL<;a
s:that have	RMOa?
s:that hold	SLQ6V
s:that is	YL_I7
s:that on	?NT_K
s:that passport	JNpE0
s:that the	6J[]A
s:that third	eNEJ;
s:that to	BLO9_
s:that until	[OYB<
s:that us	bM<=F
s:that work	KN?aI
s:that you	;NjGG
s:that your	8JEIj
s:that {x}	eNF=@
s:the !	?F7[U
s:the #	M0T:Z
s:the $	i<6<=
s:the .	W2@CY
s:the :	S=MLL
s:the ;	ZMW:H
s:the a	cMH^3
s:the about	5K8_Z
s:the account	oG5Y0
s:the after	aaXN,
s:the and	H@TaD
s:the are	DD3+j
s:the as	[NX@E
s:the asking	3NFCl
s:the at	kE?(H
s:the back	FDm7A
s:the bank	aE==G
s:the before	nB&U9
s:the begin	^M_I:
s:the being	QB]?F
s:the below	QL6Na
s:the board	^ME[;
s:the bond	?MOYP
s:the book	iI6<?
s:the box	[?S?K
s:the by	X=@e=
s:the call	]LGY=
s:the car	DNU[?
s:the card	7Cr9;
s:the centre	:H88n
s:the certificate	BJcD@
s:the claim	bMHO=
s:the clas	JN?Aa
s:the clos	kFKW.
s:the come	YH]8?
s:the committee	ENLIa
s:the company	^M8DQ
s:the contract	PJC5a
s:the cost	kMG<9
s:the coupon	aN>GP
s:the course	9J9]V
s:the court	YI>9Q
s:the cut	BL8Ji
s:the date	?J4Kj
s:the dated	OI1C]
s:the day	UCaQ9
s:the days	eJ07Q
s:the debit	5aECT
s:the deposit	KID@^
s:the desk	XL=Y@
s:the driver's	UM@:Z
s:the due	6G8*s
s:the ended	@KAIb
s:the ending	VWY=@
s:the ends	aLaE;
s:the family	GLbFD
s:the fee	e@06G
s:the fees	>M_IQ
s:the figure	Y_IE>
s:the finish	:KmH6
s:the fixed	=LZGN
s:the flat	9L;Di
s:the follow	aNIFD
s:the for	S9AMW
s:the form	7MBj:
s:the from	6FOU^
s:the front	CNKFb
s:the fund	^KB<K
s:the gate	8JDFf
s:the gave	MIF?Z
s:the gets	aG9:M
s:the give	]H89O
s:the go	IF>4f
s:the goes	UMH>R
s:the grant	@MZEN
s:the group	GMDAc
s:the half	lNKC5
s:the has	H@="r
s:the hold	OMABa
s:the holiday	NE?Ba
s:the home	IN?Db
s:the house	ZI7LQ
s:the i	8M?Ej
s:the if	5MHOc
s:the in	@CVQO
s:the insurance	FKsJ,
s:the interest	8HfJ@
s:the is	Q8C@_
s:the isn't	iNEC8
s:the know	<L;bR
s:the last	>JBFd
s:the law	@M0Jq
s:the lease	8aR<H
s:the leav	NH>FY
s:the lesson	WFX:G
s:the letter	fKHH<
s:the library	BN^[>
s:the licence	=JX:U
s:the list	3IE[W
s:the loan	dH]N7
s:the man	aHB?J
s:the market	7LPG]
s:the match	7IJ>k
s:the matur	<NcY;
s:the meet	aIE=J
s:the money	_G?DI
s:the month	7I^DM
s:the must	7A18r
s:the night	AOBJe
s:the not	WL;3U
s:the number	AMa?J
s:the of	TJT5N
s:the off	CMHGb
s:the office	hE?e(
s:the officer	CMQd7
s:the one	RAP6S
s:the open	;H94p
s:the or	hMU8=
s:the orchard	;KHCi
s:the out	]K4RI
s:the pack	ZNP;P
s:the park	IL<>e
s:the part	;H1=m
s:the payment	HXU5P
s:the period	WB>A]
s:the person	;IJ?d
s:the plan	=JhA=
s:the plann	CDKJe
s:the please	VLJ@T
s:the pot	ULG?U
s:the premis	KN@Na
s:the price	P]a87
s:the r	[L>=M
s:the rate	PFcHB
s:the rent	bF5FG
s:the report	+M^^J
s:the roof	QK7?e
s:the rota	@OJf;
s:the run	8FCaM
s:the runs	(DH:b
s:the safety	HNaW@
s:the said	eJDE;
s:the says	YLY=A
s:the season	ZO:Ca
s:the service	[MT[9
s:the shall	DB:Af
s:the shop	bMADC
s:the should	0KJRa
s:the show	^L@DH
s:the shown	<BLNe
s:the shut	VGV<J
s:the side	9L=Aj
s:the sits	>JC8g
s:the slip	ZG@c5
s:the st	aKDHB
s:the stand	aKEMB
s:the start	WKC.[
s:the station	@J8?j
s:the stop	4Gg<C
s:the sum	WF:>W
s:the tax	fJ5G?
s:the team	UI?YG
s:the term	>EJ4a
s:the th	Wa67I
s:the that	FB/Rh
s:the the	a707O
s:the three	YN<FR
s:the ticket	?Lm>5
s:the till	kME>8
s:the to	Y?PJF
s:the trip	KPBLa
s:the two	aJaI5
s:the under	EObJA
s:the until	6?VYM
s:the want	LKW5U
s:the was	"GQQ[
s:the water	:H>Ci
s:the we	iHE?>
s:the week	7LeHA
s:the were	AOLLb
s:the which	dNF?@
s:the will	;(0@|
s:the with	S@-fF
s:the would	LKG<[
s:the year	UC]:@
s:the you	M@Q0X
s:the {x}	YLL@P
s:the £	[b86>
s:the €	aKFFB
s:the ⏎	X8;LW
s:their #	OML?W
s:their to	SK:SZ
s:them on	ANEFa
s:them the	aNFW?
s:then #	S7HKY
s:there be	>I??k
s:there noth	<MJIf
s:therefore on	_KYG<
s:they on	FKbF@
s:they'll on	:J4l8
s:third the	bNI@A
s:this #	?KRFY
s:this $	P;DHZ
s:this .	cA*aG
s:this :	JBP9[
s:this ?	:JZQD
s:this agreement	ILCIe
s:this are	CMCJa
s:this back	dNF9K
s:this be	N]W?E
s:this cover	<L3Jn
s:this direct	BdMG:
s:this is	FAa0V
s:this not	DJ<S^
s:this price	KNaOB
s:this shall	3Fa?M
s:this since	DLBHd
s:this so	FJP?[
s:this taken	aMEED
s:this the	WFW;G
s:this to	DIEIa
s:this until	SDR5P
s:this what	8aJKH
s:this you	VK=YH
s:this your	JZ<ET
s:this ⏎	_G<DZ
s:three .	TDP5Q
s:three :	WI@FN
s:three and	LI^>I
s:three for	:NBGj
s:through .	GM[@O
s:through {x}	gK>E<
s:tick box	GODaE
s:ticket #	;LWC[
s:ticket .	;L>Ik
s:ticket :	aI<>M
s:ticket be	?J?aF
s:ticket the	OHV;Q
s:ticket to	<KLd=
s:tiene hasta	<KYBO
s:till med	<EQ:Y
s:time compliance	YH:@Z
s:time lifetime	>Ha@N
s:time pay	kMCM5
s:time sunday	?NKKd
s:time the	TJUX@
s:time to	aLIK9
s:time we	aOJGC
s:time ⏎	CKD=i
s:title :	GMFLa
s:title date	GMFLa
s:title svp	GNEMa
s:to !	ND_?I
s:to $	;WJAb
s:to %	AL8Gj
s:to .	U<?_F
s:to :	Q.="^
s:to a	==9pD
s:to account	%Z6Am
s:to again	9MBcJ
s:to all	:L=@h
s:to am	>K=?m
s:to any	:NZ@^
s:to anyth	GM@B_
s:to as	<OEbE
s:to away	8NMJ^
s:to back	bM<OA
s:to bank	A6:Ua
s:to before	NG3MZ
s:to bill	a<IDE
s:to by	L@?SV
s:to card	BJ>4j
s:to clear	lNGC4
s:to close	;IT=R
s:to court	EN;k3
s:to debit	>_Fa:
s:to door	FLHBa
s:to effect	CKdA@
s:to end	-Fa:J
s:to ends	CL<bK
s:to form	TMC<Q
s:to from	QE/RY
s:to given	aK@]0
s:to hand	KI@aG
s:to here	dOHD=
s:to in	aE=IJ
s:to is	>MYEN
s:to issu	FO9Li
s:to it	m>"/T
s:to lodg	YK<TA
s:to member	7N]FV
s:to mrs	bKFMC
s:to natural	FOeF<
s:to off	8L[=X
s:to office	<OGg;
s:to on	J?DBb
s:to our	-H^UK
s:to out	1Fd8L
s:to paid	cA=5G
s:to pm	>Na]<
s:to public	>N<Ci
s:to renew	EMfH7
s:to rent	mHAD3
s:to return	8JF_X
s:to road	]N:>T
s:to saving	<]GMP
s:to settl	xJ94*
s:to shop	bLW=8
s:to should	MNaa1
s:to sign	gJ?>=
s:to so	5MaPE
s:to start	9MD@i
s:to submitt	8K:i;
s:to summon	FOEc>
s:to that	HJN9^
s:to the	A8HKb
s:to their	gKE<>
s:to them	7LSb@
s:to there	^MXL?
s:to this	jF94D
s:to to	kLZ[,
s:to under	HMaLD
s:to until	"Bai8
s:to up	);WaK
s:to us	WG;QN
s:to visa	SX=IL
s:to who	@OCXT
s:to with	_HLL<
s:to within	MME;a
s:to you	"F>P~
s:to your	e1J3M
s:to {x}	3HYJX
s:to £	U22/Z
s:to ⏎	?Y=_M
s:told pay	RMJ>T
s:toll #	;MMOe
s:toll :	D_5aC
s:top of	7bBLE
s:top on	C=ALe
s:top up	jG<F;
s:topical contr	GJDHa
s:tot met	L>UVE
s:total #	Sa9/J
s:total .	cJHC?
s:total :	D4D>e
s:total due	cUC=<
s:total kg	DJHKa
s:total £	:fHCL
s:total €	b@@JB
s:total ⏎	fJHF@
s:totale €	[?3EM
s:toward due	9ME<h
s:town by	fMHGB
s:tramitado baja	BM:Fd
s:tran #	;D7?k
s:transaction {x}	8L<=j
s:transaction ⏎	FODNc
s:travel ⏎	>GR]C
s:trial on	]>QCG
s:triddel fake	aNJCA
s:trip :	8JcFC
s:troi ⏎	9H@Dh
s:trust ⏎	]KRD@
s:try card	k?>G4
s:turn a	aMQJ<
s:turn by	<MC:f
s:turn on	HN=Lg
s:turn so	YNcJ3
s:twelve month	@KaLI
s:two #	JI8Ia
s:two .	>Fm<<
s:two :	hJLN9
s:two and	4JOSZ
s:two be	aK?;O
s:two before	Nb8B<
s:two by	aMJV?
s:two for	4I=aR
s:two from	FNAGe
s:two of	UJ:JZ
s:type .	?I@5n
s:type ⏎	ILaDE
s:u de	[IM9J
s:u het	RM9?]
s:u niet	@I?XV
s:u op	a@38P
s:ueber vom	FMGKb
s:uhr .	6G=?m
s:uhr ⏎	?NFaI
s:uiterste :	^I>^:
s:um bis	eIC9D
s:um uhr	>HBFd
s:un .	>HS6a
s:un de	;M_FH
s:und :	CKGJa
s:und ⏎	<I:Bi
s:under #	<JGIa
s:under s	WE9CT
s:unit #	aF<CR
s:unit ⏎	4aW:G
s:unles #	mM;G9
s:unles is	iN:I9
s:unles tell	<Mg:E
s:uns .	BL3;o
s:until .	0aGH_
s:until :	<NlF6
s:until pm	9N=Ai
s:up #	)^M<T
s:up $	G:AOg
s:up .	LKD:a
s:up book	ENEDb
s:up date	^N^A7
s:up friday	;MKC]
s:up level	bMHA?
s:up midnight	]O[L8
s:up on	BKDJa
s:up the	hDV4?
s:up you	]H?EG
s:up your	ZLcI:
s:up {x}	6@#1~
s:up £	1CFaW
s:up ⏎	^IY:C
s:upi ⏎	ALcG@
s:ursina geb	ILEHa
s:us #	]:Ia@
s:us any	HOBa@
s:us in	INi;<
s:us later	QO@YH
s:us look	?NGbB
s:us on	@HD?d
s:us or	PN^A8
s:us that	=K;Fh
s:us the	fIN5@
s:us this	jMD;;
s:us you	FN6dH
s:us your	TK8Oa
s:us {x}	<HZ3a
s:us £	bGIJ@
s:us ⏎	WG9<W
s:usd #	DLKNb
s:use #	@NAaC
s:use before	?JY>P
s:use by	6Hk8D
s:use the	CNgY2
s:used #	EK=Hf
s:used accident	FE;Db
s:used the	;FNJZ
s:used to	>ML?_
s:usual new	DIHBa
s:uw is	?C[=Q
s:uw op	<E4:m
s:uw van	8I8:o
s:uw verloopt	CGgC8
s:v #	?J1?l
s:v ⏎	KM<Ne
s:vaccination ⏎	CD=YT
s:vaccine year	ILEBf
s:valid #	<KVJT
s:valid :	:D]9G
s:valid to	>KY:O
s:valid until	KM9Kg
s:valid {x}	>Fc8D
s:validity your	ENeF<
s:value #	ANaKB
s:van #	78D.n
s:van .	?K6aX
s:van tot	GMZ@K
s:van ⏎	[J9]M
s:vat #	[T9FY
s:vehicle #	4GW>Z
s:vehicle for	?LaKI
s:veos ridzuan	EKFHd
s:vic issue	ENENa
s:view ⏎	JNJDb
s:vigor el	>MXFN
s:virement le	AHGJa
s:visa #	<IUHZ
s:visa a	FKFIc
s:visa you	LOdM<
s:vo {x}	FNEKa
s:vom bis	?ITAV
s:vom ist	KO>Mc
s:von eur	N=>Ba
s:von euro	T^@AB
s:von €	O447_
s:vote the	=MEXS
s:vote your	DKCAa
s:votre :	_L@a6
s:votre a	9D:;i
s:votre avant	[JFa9
s:votre de	KSY6J
s:votre du	?F>Gh
s:votre est	AE8@e
s:votre le	JY:4S
s:votre santé	FM7Kg
s:voucher #	@JCIc
s:voucher ⏎	aLVF:
s:vous #	6KDGk
s:vous avant	^M:?W
s:vous de	kIO5/
s:vous jusqu'au	[C7_2
s:vous le	<M_=K
s:vous versé	FNEEc
s:válida el	>IFCa
s:wage #	:HRNc
s:wage be	@LJLc
s:want #	gJ?>@
s:want by	_OJY:
s:ward #	EOENc
s:ward {x}	FLCLc
s:was #	4IK@h
s:was and	KOcL>
s:was before	KN;Ke
s:was by	:F2Mn
s:was for	3KcGN
s:was from	?MRLV
s:was in	8L=Il
s:was on	ODG=_
s:was out	FN>Ke
s:was to	Q>1<c
s:was with	CMBLf
s:was {x}	QL@A[
s:was ⏎	;J@Ag
s:washington next	<LeK<
s:water :	QI@Ka
s:water be	DJ;Lh
s:water ⏎	aH@ED
s:we !	JO@Ci
s:we #	^@U;E
s:we .	YLaZ1
s:we a	=NG_H
s:we about	EK>;e
s:we after	bIQ@H
s:we ask	aJa:4
s:we asked	:OJKc
s:we at	WK==U
s:we book	9KC=i
s:we by	QM?CU
s:we debit	i[FL0
s:we for	fDG.D
s:we have	NKaK@
s:we hold	aJ4VE
s:we in	MH3VY
s:we keep	eL]F4
s:we look	dMKE@
s:we need	EO_Z8
s:we off	RJC;X
s:we on	TH5KY
s:we only	<Od^7
s:we pay	4HGKm
s:we put	.IBBq
s:we receive	dOIF@
s:we review	HLANa
s:we send	6JFHk
s:we take	e?AAA
s:we that	IKS@W
s:we the	a@6EI
s:we them	9O]AP
s:we to	J?+Ih
s:we you	.@a3i
s:we your	R:,Hf
s:we £	HA@Ba
s:we ⏎	T>d28
s:we'd grateful	cMJE@
s:we'd to	>M[.b
s:we'll again	QBG7Z
s:we'll it	H,SVR
s:we'll on	X<Pd;
s:we'll the	SX70R
s:we'll them	9H:=m
s:we'll this	0fF@N
s:we'll to	]C=3b
s:we'll you	-H5Gy
s:we'll your	Xd//B
s:we'll £	+mCLR
s:we're .	;NGDg
s:we're for	FNHJb
s:we're from	@LHKd
s:we're on	QLD:W
s:we're our	:LaJO
s:we're to	aKC]:
s:we're your	?KD>c
s:we've on	AMJHe
s:we've the	IK?NX
s:we've you	6MXLR
s:we've your	<B,Fr
s:wedd is	eOE?D
s:wednesday ⏎	:Na:Q
s:week .	ZDA[=
s:week in	aNGGD
s:week is	GM?;c
s:week on	daa[(
s:week the	EJdDL
s:week to	UM<G_
s:week which	YM?[;
s:week you	ME18d
s:week {x}	>JY4^
s:week ⏎	XHB?P
s:weekend {x}	BNBCb
s:went on	@E=Hj
s:were for	YO<FS
s:were on	JG?Ca
s:were until	_N@BL
s:what owe	kL@>6
s:what paid	4LI;n
s:wheeler xx	9LEJh
s:when fetch	aKKIA
s:when file	UMC<P
s:which #	6FkF9
s:which be	]a5;I
s:which due	:MO@a
s:which on	^H0ZH
s:which to	fL5@J
s:which you	XNa>D
s:who by	9KDAh
s:who on	FNEGb
s:who up	AMD@b
s:whole paid	[N:NZ
s:wij het	XG>@S
s:wij u	iI>X0
s:will #	@FCHj
s:will a	=JAHi
s:will added	WB=DU
s:will asked	a@?_;
s:will at	;EZ8Y
s:will automatically	IbDLB
s:will back	:KFAj
s:will be	L6D<b
s:will between	HLGJa
s:will bill	n=EN3
s:will by	1YBCe
s:will cancell	?LgK=
s:will charg	"uG<8
s:will claim	?[DDN
s:will clos	7GVGU
s:will collect	:]F@M
s:will credit	9>ALo
s:will debit	iF2CG
s:will deduct	2_ENW
s:will draft	@MKNc
s:will drawn	d?AK@
s:will for	P>^:F
s:will from	]_:E=
s:will hand	6IBHm
s:will heard	IKCKa
s:will held	<HF^K
s:will in	=<R8c
s:will includ	7@BLm
s:will into	FCKNc
s:will it	P=,-h
s:will longer	;HeA@
s:will made	5JHIm
s:will mail	>I=aO
s:will off	a;D>J
s:will open	YH_?C
s:will out	DWH:[
s:will outside	GOJIa
s:will paid	:=8Gp
s:will post	>K>Ci
s:will present	Y>@LS
s:will produc	BLHNc
s:will publish	HFDMa
s:will put	b;:?F
s:will ready	@D<aN
s:will releas	?I?Cg
s:will return	=LGDf
s:will sent	OE?D]
s:will shut	8I4Ct
s:will taken	a^7A@
s:will the	JVW2R
s:will to	@=jX6
s:will with	>G^FM
s:will you	:BZ1c
s:will your	T^G2I
s:will £	VW>GI
s:wind on	;FZAN
s:winifr ⏎	HMILa
s:winter at	FN>Je
s:winter payment	1KFEn
s:winter {x}	BL8Jn
s:wir #	bECCB
s:wir ihre	_J2@Y
s:wir sie	aLHFC
s:wir um	OF9^:
s:wird am	=HCUa
s:wird bis	9FAFh
s:wit uw	CAI@]
s:with #	M<^UD
s:with .	[H<_@
s:with :	eL6CL
s:with before	aK4WI
s:with by	a?P>I
s:with card	JFO7Y
s:with due	9MKHg
s:with employer	LNBNa
s:with for	HJU7Y
s:with from	1DUB[
s:with is	<KRJV
s:with on	[Cd1;
s:with one	;_]L=
s:with salary	9BFJh
s:with this	8^>IO
s:with until	=LC1g
s:with wage	,B=7t
s:with will	=Hfa6
s:with ⏎	CK8dF
s:withdrawal #	?KJ>e
s:withdrawn you	7NHIi
s:within days	a@%ZH
s:within hour	?MGZZ
s:within week	CL?4f
s:within work	6KC>k
s:without .	LM?Cc
s:without until	QL9[U
s:without up	ONQa4
s:wohnung #	?KQLV
s:won't on	FN=Je
s:work #	OI>>a
s:work .	_G4UI
s:work :	=Jg=@
s:work issu	LM>Bd
s:work of	@FbLG
s:work on	LO@Nb
s:work the	=LFCb
s:work your	CK:Hi
s:work {x}	<H>]X
s:world day	:I;YU
s:worth #	:JaLE
s:would be	_NB@L
s:would been	9NKFh
s:would grateful	bOLFA
s:would let	IOEaB
s:would to	aMJBE
s:writ {x}	BL;>i
s:write the	COEc=
s:write us	=O_W=
s:wrong us	BNFd?
s:wurde .	=ND=g
s:x #	^WVC:
s:x canterbury	7KMOi
s:x issu	LOdJ>
s:x of	GLBDb
s:y #	?JHGe
s:yard ⏎	IMFKb
s:year .	:GlY1
s:year and	HNaM>
s:year clos	@MaKC
s:year date	FLEOb
s:year for	UJPa9
s:year it	>MdG?
s:year on	PFY;K
s:year rate	HO@Nc
s:year the	3aaCC
s:year those	QN_J>
s:year to	?I[WE
s:year up	?MbJ?
s:year we	9JaHR
s:year you	CNdF@
s:year your	>G[DJ
s:year {x}	cH?BG
s:year ⏎	D<UXL
s:year's £	INaOD
s:york #	jGMG8
s:you !	ZH;=O
s:you #	"9W%~
s:you $	>@95o
s:you .	YB]+F
s:you :	]GOS>
s:you ;	3KP<h
s:you a	"CPOg
s:you after	?JJ>_
s:you and	OL>DZ
s:you another	=K<Ah
s:you as	=NbMB
s:you ask	:NEbL
s:you at	/JO=n
s:you be	*ChQA
s:you been	XLK?P
s:you before	>E-Rd
s:you book	>OaGO
s:you by	PE*PT
s:you canada	VK]@A
s:you cancel	>JR]7
s:you change	BN<i7
s:you come	1KG^V
s:you cover	@]]I>
s:you do	9L4hO
s:you drive	=ORBV
s:you for	K@QJS
s:you from	ZKZB?
s:you full	>L_9T
s:you get	JI25o
s:you given	_O@NG
s:you had	HNC>e
s:you have	=CV"c
s:you her	^J>a=
s:you home	>N5aP
s:you in	YFn/1
s:you is	7LrY'
s:you it	tARE%
s:you it's	KNYa=
s:you keep	>MK<[
s:you later	5MV<a
s:you leave	ENP?]
s:you look	8NGMd
s:you make	YM6];
s:you me	aGG9K
s:you month	IKR@W
s:you no	9Ka<Y
s:you not	+BRQc
s:you noth	0LODl
s:you on	W=?PR
s:you one	bM@CA
s:you our	aM=?E
s:you out	>Ld?E
s:you owe	eMEG;
s:you paid	NF9>^
s:you pay	kC1/D
s:you requir	TKa?>
s:you return	eOKB<
s:you see	-BBFu
s:you send	7JX1g
s:you settl	:MKEf
s:you sign	AO_U:
s:you spend	?MTg5
s:you stay	<OfDE
s:you still	EM78h
s:you stop	dKU9:
s:you tell	?M]O=
s:you that	ZOaL:
s:you the	k;IR8
s:you through	]N@EH
s:you to	VAeW.
s:you tuesday	DOGHb
s:you two	5I[<]
s:you under	CNBIa
s:you until	^aM-=
s:you up	XF<HX
s:you us	JCS@[
s:you use	?KU@W
s:you we	9M]ZH
s:you will	:]aB;
s:you with	/D^FV
s:you you	3KUXU
s:you you'd	gJDI8
s:you your	aAD<R
s:you {x}	>FZ9^
s:you £	>@=:i
s:you €	>OJMf
s:you ⏎	ZD/NP
s:you'll #	4L@?m
s:you'll it	5MRDf
s:you'll paid	7FDKl
s:you'll the	1JVCj
s:you'll to	kNSD1
s:you'll your	9L6<j
s:you're !	JNW^>
s:you're .	QD7HZ
s:you're by	HMHa=
s:you're on	=MK:a
s:you're the	YL;a=
s:you're to	%GKaV
s:you've #	DJ<Bc
s:you've it	[OF]<
s:your !	9J;iA
s:your #	X1T)O
s:your $	L[?;M
s:your %	DNjN6
s:your .	E2aKJ
s:your :	b,ETE
s:your ;	NC@VO
s:your ?	?I:cK
s:your account	McIEG
s:your again	d@>BE
s:your amount	BHJKb
s:your are	7Kn89
s:your as	LFQ;S
s:your at	]DW[8
s:your back	aD2<H
s:your badge	KMaN@
s:your balance	<LaME
s:your before	=DbV@
s:your begin	INAKd
s:your bill	XB0<]
s:your by	33#N{
s:your can	;I;>k
s:your car	6FW=]
s:your certificate	?IE]U
s:your claim	?KNMb
s:your come	;H[EK
s:your company	;MC@h
s:your count	IGK:[
s:your cover	P?MGU
s:your credit	?EeC>
s:your date	SH;:Y
s:your dated	+HELw
s:your day	.AJS^
s:your deal	@NXKL
s:your deposit	7LTCW
s:your detail	1H4hR
s:your direct	2j?D@
s:your due	;H];V
s:your ends	S:p50
s:your expir	>IVDP
s:your eye	@LCcA
s:your finish	BIhI:
s:your for	=0VPV
s:your free	JLkG5
s:your from	T@(_Y
s:your get	[HaD>
s:your goes	?IRGT
s:your has	H;LC]
s:your in	A;N]Q
s:your indemnity	BMcL?
s:your insurance	>JkF:
s:your is	=5^JQ
s:your laps	dKNEA
s:your lease	?F_IE
s:your licence	:HaCK
s:your mandate	>ASKa
s:your may	7K77n
s:your medical	AKha2
s:your membership	@GgF@
s:your meter	>K9W]
s:your month	R?K]F
s:your must	XG(YU
s:your no	=HaQN
s:your number	AK@Pa
s:your of	6.a4f
s:your on	bXEK@
s:your one	DJ=If
s:your or	MNG:a
s:your order	Q>3VY
s:your park	BLk@6
s:your pass	1AWUP
s:your passport	CHX<T
s:your pay	HD6Id
s:your payment	EZ94^
s:your pension	:@4En
s:your phone	>JBPd
s:your plan	b_8QH
s:your policy	;L?^a
s:your promptly	aNLI=
s:your protection	GKcC@
s:your rate	9IWKQ
s:your reach	;CXD]
s:your read	EO?e=
s:your registration	KJeH7
s:your renew	aHb>7
s:your return	1H=fS
s:your runs	9AP@W
s:your said	aNSK@
s:your says	:CY=N
s:your seat	PM>E^
s:your service	2G0Jx
s:your should	aLEGD
s:your signature	9KAZ[
s:your start	>K)Hw
s:your statement	YE9@X
s:your stop	=KmH9
s:your storage	CEX@P
s:your subscription	PHW8O
s:your switch	HKSa>
s:your term	EMcL?
s:your test	FL@:k
s:your the	^?I;K
s:your ticket	QKX:R
s:your to	?>j4L
s:your trial	FIkL5
s:your until	WHW0F
s:your up	VKI;W
s:your valid	GM@Oa
s:your visa	[Ci;3
s:your wage	IC8@d
s:your was	=EC=n
s:your we'll	8DJCk
s:your week	aa_F2
s:your which	GODNb
s:your will	VN[(F
s:your with	*]aV?
s:your within	3G><p
s:your work	JLhJ8
s:your year	aB_A8
s:your yearly	COGJc
s:your you	QKN<T
s:your {x}	@J3Pe
s:your £	B>BEg
s:your ⏎	I4KST
s:zahlbar abzug	aLFHA
s:zahlen spätesten	ZKEZ<
s:zahlung am	;K@Ch
s:zeitraum {x}	LO@Lc
s:ziehen zum	T>KJT
s:zone for	XG[F>
s:zu #	[FA@L
s:zu %	9I9Ej
s:zusätzliche #	BLKNc
s:{x} #	aaN9=
s:{x} $	Ua.=D
s:{x} .	9;ALh
s:{x} :	6@TLV
s:{x} aais	GJ?Af
s:{x} account	CHD@e
s:{x} after	4FYJg
s:{x} all	@MD@d
s:{x} am	0C,Sd
s:{x} amount	bHJDB
s:{x} and	[DH;O
s:{x} annual	GLH?d
s:{x} application	DNLa@
s:{x} are	OLY=O
s:{x} asked	;ONJf
s:{x} b	EKfJ;
s:{x} back	ANBCa
s:{x} balance	cF?9H
s:{x} be	aA05N
s:{x} been	?N]a:
s:{x} bill	>L9Hn
s:{x} bis	;L7cI
s:{x} book	BN@>i
s:{x} by	2K?<m
s:{x} c	>LgE;
s:{x} can	gM;C?
s:{x} ceas	HIdF<
s:{x} check	>K:Hl
s:{x} clos	GNAAd
s:{x} collect	X=:YO
s:{x} concert	?LGId
s:{x} credit	BNNOa
s:{x} date	XBG.S
s:{x} day	.F47|
s:{x} de	@Le<>
s:{x} departure	HJ?Ec
s:{x} deposit	ZJ?HO
s:{x} die	EL?Cd
s:{x} direct	C=FDj
s:{x} discharg	DKDDe
s:{x} due	aC8SC
s:{x} en	?K9>o
s:{x} end	AKsI,
s:{x} ending	TKhM5
s:{x} ends	?JiY8
s:{x} even	GLI2n
s:{x} expect	ANGHa
s:{x} expir	DIqD/
s:{x} fecha	YI=;R
s:{x} first	a76,X
s:{x} for	=N4Fq
s:{x} fri	FMJCd
s:{x} friday	ELGCa
s:{x} from	0a*F_
s:{x} gas	LNBMb
s:{x} good	CMeJ;
s:{x} have	cM=4I
s:{x} he	aMGDB
s:{x} i	.JDCt
s:{x} i'll	@OIJc
s:{x} if	CC?aK
s:{x} in	;EELc
s:{x} instalment	dKMM<
s:{x} is	PLW@M
s:{x} it	9F?If
s:{x} july	=J<Kk
s:{x} l	IL>Kb
s:{x} la	NFT8Q
s:{x} last	dV62C
s:{x} m	RH*Fk
s:{x} mar	aLFLB
s:{x} may	RN;Kb
s:{x} member	XO>>[
s:{x} mile	GJ4Ik
s:{x} must	INZ>R
s:{x} n	EMDJb
s:{x} new	ZH2Ag
s:{x} next	>/aRJ
s:{x} no	5HS/c
s:{x} not	2M;aU
s:{x} notice	HM:Ii
s:{x} of	>K^GH
s:{x} off	>K8Bj
s:{x} on	UA;:a
s:{x} op	BJ7Dk
s:{x} open	ALE@f
s:{x} our	;MGEf
s:{x} out	4J<Lr
s:{x} paid	aJ/?Q
s:{x} pass	HL7Ki
s:{x} passport	CM8[]
s:{x} pay	qHL=1
s:{x} payment	f>;@D
s:{x} period	DK7Mm
s:{x} pm	?J>4p
s:{x} pressure	GIEGc
s:{x} print	;LEGh
s:{x} rabi	DK>aK
s:{x} reach	EOMGa
s:{x} real	HIJ?e
s:{x} receiv	>MIDf
s:{x} register	KL>Aa
s:{x} reopen	DNBFe
s:{x} return	DMbJA
s:{x} room	<JGKf
s:{x} s	7M@Hl
s:{x} second	fBD2J
s:{x} send	bMAW0
s:{x} service	4G^5P
s:{x} sgd	BKKKc
s:{x} she	ENGCa
s:{x} should	<L]2S
s:{x} sign	?M]9Q
s:{x} spend	EJi84
s:{x} stand	cMIN?
s:{x} start	<MAFi
s:{x} statement	CNGLb
s:{x} stay	>JGA^
s:{x} summer	IO?Df
s:{x} term	BM5Do
s:{x} thank	QE;FW
s:{x} that	5Ld@P
s:{x} the	^WC0O
s:{x} there	?KYJS
s:{x} three	iMJM8
s:{x} through	CLAId
s:{x} ticket	FK?Ej
s:{x} to	46mX<
s:{x} travel	EM;Ef
s:{x} u	>L?@l
s:{x} unpaid	6KDJl
s:{x} until	HMoF1
s:{x} up	?LSBR
s:{x} us	=NEEe
s:{x} valid	;Ds:1
s:{x} valuation	AI=<g
s:{x} we	_@O&K
s:{x} we'll	Z0._H
s:{x} we're	PI@>^
s:{x} we've	NODIa
s:{x} wir	[H?FL
s:{x} with	WK?CN
s:{x} withdrawal	CLLMa
s:{x} you	a@HGG
s:{x} you're	^LH=K
s:{x} your	O<2Z]
s:{x} {x}	M3%Cp
s:{x} £	Z6.CX
s:{x} €	a9?>G
s:{x} ⏎	2<2^i
s:£ .	_I2"V
s:£ a	OaJ5K
s:£ and	_B>8P
s:£ are	bNEED
s:£ arriv	CKEIa
s:£ back	@KG9f
s:£ by	S>AQN
s:£ cash	8I]FP
s:£ come	=F:Mk
s:£ deposit	@OOJa
s:£ due	G;B2a
s:£ each	ZAC=M
s:£ fitt	CNKCb
s:£ for	_5,QI
s:£ from	W]@DC
s:£ goes	]@:JK
s:£ has	oMHA5
s:£ if	[G<3P
s:£ in	P9;QW
s:£ is	aZ94B
s:£ must	mMIB6
s:£ now	eKGO<
s:£ of	:M]DT
s:£ off	:MAGl
s:£ one	]I@LF
s:£ open	aGLH@
s:£ or	dMF;E
s:£ paid	C9@Bb
s:£ per	_IF@E
s:£ please	jKKD5
s:£ pp	AIJIf
s:£ reach	AFIDf
s:£ settl	6IKIi
s:£ this	aH=?U
s:£ through	bLCK@
s:£ to	aAQ-D
s:£ total	:NNLf
s:£ was	;KHMl
s:£ when	aIIMC
s:£ will	H]2?Q
s:£ with	VE<FR
s:£ within	XM=JM
s:£ you	:MINg
s:£ {x}	f5<Z;
s:£ £	LY3CU
s:£ ⏎	TQA"[
s:ª entro	bLFG@
s:ª il	;LEJg
s:à #	bH<]6
s:à au	SJ=DV
s:à avant	I>e#M
s:à de	KH+P_
s:à du	Ga=DW
s:à h	JL=g7
s:à le	E=RYF
s:à pour	XB3XH
s:à terme	IMaJ>
s:été le	<<7=q
s:überweisen bis	:LEDf
s:überweisen den	hIE:>
s:überweisen ihnen	<MKMc
s:überwiesen ⏎	?ICYT
s:€ #	aGFGB
s:€ .	cZ1/H
s:€ abbuchung	g?=a1
s:€ am	77a@T
s:€ auszahlung	<FABf
s:€ bitte	gGE><
s:€ by	dJE6B
s:€ clear	>NNOb
s:€ con	aMGGA
s:€ das	IE:I_
s:€ der	6RED_
s:€ die	T?BCW
s:€ el	P_5GM
s:€ exigible	jCFJ7
s:€ fecha	Z/D>O
s:€ for	S]6AH
s:€ from	PZ>JI
s:€ fällig	]E9CI
s:€ ihnen	AKLJa
s:€ in	0K;>r
s:€ is	CKCCb
s:€ la	?C<=g
s:€ le	TC;DS
s:€ noch	iJ=>;
s:€ paga	MFHa:
s:€ paid	?MZKO
s:€ per	9KbCG
s:€ plus	UL<BP
s:€ prélèvement	f9EK>
s:€ receiv	?KYKL
s:€ se	^B?CH
s:€ until	UK:BV
s:€ voor	<LIJe
s:€ votre	[0A=T
s:€ vous	dMIG>
s:€ want	PJIa9
s:€ will	6G=Kl
s:€ wir	R<=BW
s:€ wordt	pIFL0
s:€ zahlbar	VD<CP
s:€ zum	aKCAE
s:€ {x}	bA9CG
s:€ à	bX<::
s:€ échéance	l=:J5
s:€ €	@ICLk
s:€ ⏎	^P?"K
s:₹ ⏎	>ECGh
s:⏎ #	c@WC?
s:⏎ $	a16:M
s:⏎ %	bJ/@M
s:⏎ .	=4T)^
s:⏎ :	2HWHa
s:⏎ a	>8b@S
s:⏎ ab	BJ7Hk
s:⏎ about	JMB@d
s:⏎ above	cNCAD
s:⏎ accept	3Dc8M
s:⏎ after	i;O=;
s:⏎ agreement	-LYE_
s:⏎ alarm	FNCIe
s:⏎ am	@%G)f
s:⏎ amount	dFGHA
s:⏎ and	I;Y+Y
s:⏎ annual	;LE>g
s:⏎ application	<M>;i
s:⏎ appointment	KNFaD
s:⏎ as	;H=Fo
s:⏎ attend	EMHKa
s:⏎ auf	5Cc?F
s:⏎ away	9MCLh
s:⏎ b	GEt8/
s:⏎ back	9K=aI
s:⏎ balance	Q@:Da
s:⏎ bank	b_JM2
s:⏎ be	G?D?e
s:⏎ bedrag	>NLMb
s:⏎ before	O=jF5
s:⏎ begin	>G?Ed
s:⏎ beginn	EJEIa
s:⏎ benefit	FNaHA
s:⏎ betaaldatum	hFFJ8
s:⏎ bill	GI<Cd
s:⏎ bis	H5dBB
s:⏎ bitte	aMDL?
s:⏎ bitten	cKIJ?
s:⏎ blood	GKBEb
s:⏎ book	VH/aF
s:⏎ break	JNIIa
s:⏎ by	E3a-a
s:⏎ c	=I;W]
s:⏎ call	AG><h
s:⏎ can	UA:[K
s:⏎ card	<cP:G
s:⏎ carte	DLlE4
s:⏎ change	=MBi8
s:⏎ charg	h3EJ?
s:⏎ charge	9d5BT
s:⏎ check	2C]>T
s:⏎ cheque	<MMJd
s:⏎ cita	AK<Hg
s:⏎ clear	?D<=f
s:⏎ clos	)A3Ya
s:⏎ code	:K1<t
s:⏎ collect	LbD7@
s:⏎ collection	_ZDJ6
s:⏎ com	:HSFT
s:⏎ come	5L><o
s:⏎ committee	]KH=I
s:⏎ concert	ANJ>g
s:⏎ confirm	5LG>n
s:⏎ council	YL=ET
s:⏎ court	7LADn
s:⏎ cover	?KBHd
s:⏎ day	I;OWN
s:⏎ days	fJCL<
s:⏎ de	?Mc[<
s:⏎ deadline	OBC6a
s:⏎ debit	2lS>=
s:⏎ del	]KY8A
s:⏎ delivery	FMDHa
s:⏎ dem	DM:Ke
s:⏎ den	=>:@j
s:⏎ der	a7Y[5
s:⏎ des	=I.Ds
s:⏎ di	>G0Ar
s:⏎ die	7JZJN
s:⏎ disc	GLdF>
s:⏎ disregard	@ONIb
s:⏎ do	QM=MW
s:⏎ dob	DK9Kj
s:⏎ dose	7F=Md
s:⏎ double	EMLe=
s:⏎ draw	ENEGe
s:⏎ drop	>GKFe
s:⏎ du	;SNSR
s:⏎ due	Q-]RD
s:⏎ effective	>K,Lz
s:⏎ el	0FHbO
s:⏎ en	4_CAY
s:⏎ end	0CL<^
s:⏎ ended	KL@Ka
s:⏎ ending	<DMFa
s:⏎ ends	:Bu<1
s:⏎ even	>JASX
s:⏎ expir	;@a8J
s:⏎ fee	SKH:S
s:⏎ fine	gMBE:
s:⏎ finish	JL9Kh
s:⏎ first	BI5En
s:⏎ follow	9LD]T
s:⏎ food	;LVB^
s:⏎ for	";7Wu
s:⏎ force	HJa?C
s:⏎ form	QL?gB
s:⏎ free	[I2TL
s:⏎ friday	LNEEc
s:⏎ from	WO@:R
s:⏎ fällig	:F<]T
s:⏎ für	<LFWU
s:⏎ get	=MDAe
s:⏎ girl	JMH?^
s:⏎ guarante	;Fl@4
s:⏎ had	COKFb
s:⏎ half	aC@?J
s:⏎ hall	BMF;l
s:⏎ hand	aMBV?
s:⏎ has	aN9JF
s:⏎ have	aG@8N
s:⏎ hear	INEFc
s:⏎ held	<L@Ii
s:⏎ hire	?KaJD
s:⏎ hold	ZMNa4
s:⏎ holiday	:KELi
s:⏎ home	<IBEi
s:⏎ hope	>OMAf
s:⏎ id	EMIMa
s:⏎ if	aFXQ<
s:⏎ il	DL7@j
s:⏎ in	E@(Qa
s:⏎ informamo	ALaHD
s:⏎ inspection	9C)Y^
s:⏎ instalment	^8>AJ
s:⏎ invoice	*?>?~
s:⏎ is	Oa5JT
s:⏎ issu	>J;Fo
s:⏎ issue	<J[HK
s:⏎ ist	SK;UP
s:⏎ item	9I=ZW
s:⏎ jan	aJWK=
s:⏎ ksh	dHGL>
s:⏎ kündigung	NOAOa
s:⏎ la	mI6=6
s:⏎ laps	KLbJ;
s:⏎ last	agDD4
s:⏎ late	cM>JE
s:⏎ later	rJ76-
s:⏎ le	M-I#X
s:⏎ lease	7E^CM
s:⏎ leav	DMICb
s:⏎ leave	WB^;B
s:⏎ left	GNDHa
s:⏎ lesson	1JHGr
s:⏎ let	aM>Y4
s:⏎ licence	BIgC:
s:⏎ lift	bL@AB
s:⏎ limite	aKEL@
s:⏎ lodg	>II@e
s:⏎ look	aB:a=
s:⏎ love	UNKa;
s:⏎ m	=ILG]
s:⏎ made	@KB=k
s:⏎ mail	3G96s
s:⏎ make	aNLJD
s:⏎ mar	;A>>h
s:⏎ may	?HChD
s:⏎ mean	dZC?;
s:⏎ meet	.E9XZ
s:⏎ month	FJ=Ih
s:⏎ monthly	]HC>O
s:⏎ move	=J4aO
s:⏎ must	bD?n"
s:⏎ n	VH1JX
s:⏎ nach	=KS_A
s:⏎ nd	T]D?E
s:⏎ need	UGb)K
s:⏎ new	KER9X
s:⏎ next	XC:;R
s:⏎ night	@K^BJ
s:⏎ not	HJ<a[
s:⏎ notice	MJ=D_
s:⏎ nr	BI9Kk
s:⏎ number	.L:D}
s:⏎ o	BJ9Fj
s:⏎ off	6I8Go
s:⏎ ohne	]J@FO
s:⏎ old	HO@Nd
s:⏎ on	a;*Da
s:⏎ one	XG3UP
s:⏎ online	6EaNX
s:⏎ only	DK:>h
s:⏎ op	5=Q7a
s:⏎ open	5H=,{
s:⏎ or	OG7YN
s:⏎ order	XO@ZG
s:⏎ other	]N^G8
s:⏎ our	dL>E@
s:⏎ out	N<W1R
s:⏎ paid	@E6Hi
s:⏎ paper	AL>8n
s:⏎ part	iHAJ6
s:⏎ pass	XHR?J
s:⏎ pay	m;=:@
s:⏎ payable	XK@IO
s:⏎ payer	iH@D6
s:⏎ payment	C"=>j
s:⏎ paynow	lMK:6
s:⏎ pension	AMCLe
s:⏎ period	8HaFR
s:⏎ plan	@Iia0
s:⏎ policy	:GoF6
s:⏎ post	CNG>f
s:⏎ prepar	;J=Em
s:⏎ present	JNaL?
s:⏎ price	V:1Ga
s:⏎ process	BJHKd
s:⏎ property	dEADA
s:⏎ prévu	>EHJc
s:⏎ put	9NLKg
s:⏎ q	EKDBd
s:⏎ rate	>KUMT
s:⏎ reach	gI_-<
s:⏎ read	ZJ:;W
s:⏎ ready	:CFWT
s:⏎ receiv	9EG@m
s:⏎ reducción	eICD<
s:⏎ registration	SD<@a
s:⏎ reminder	<JLHc
s:⏎ remit	fKCB?
s:⏎ renew	>KgD>
s:⏎ renewal	MOBMa
s:⏎ rental	CLCKf
s:⏎ repayment	dCCD=
s:⏎ reply	?KEUT
s:⏎ report	UK=SN
s:⏎ request	DI<V[
s:⏎ resolv	=OLIf
s:⏎ return	AK@Oa
s:⏎ review	BJ?<i
s:⏎ room	KOGa@
s:⏎ rs	=ONJd
s:⏎ runs	?GnF5
s:⏎ régler	lG?B4
s:⏎ saldo	DGGFf
s:⏎ sale	CMBGd
s:⏎ schedul	?aFJF
s:⏎ second	aK=DM
s:⏎ send	3J?XY
s:⏎ servic	HK?Ga
s:⏎ service	:D[HN
s:⏎ set	=NIDg
s:⏎ shar	CNHEe
s:⏎ should	=M=Ra
s:⏎ show	@MDJg
s:⏎ sie	GLCHa
s:⏎ sign	DK8fD
s:⏎ signature	HNAKc
s:⏎ st	N^@=H
s:⏎ start	*G?0y
s:⏎ statement	?=;<u
s:⏎ stay	aJ;C_
s:⏎ still	=M:Ii
s:⏎ sub	SD8<X
s:⏎ sunday	3F>^Q
s:⏎ take	?YD@]
s:⏎ tarjeta	DLdG=
s:⏎ tax	@MB;i
s:⏎ term	ICI?^
s:⏎ test	;D^NA
s:⏎ that	ONW@L
s:⏎ this	e>T*H
s:⏎ through	.Bi<=
s:⏎ thru	<HiB<
s:⏎ thursday	@L@_F
s:⏎ till	2DU^H
s:⏎ time	ND2/i
s:⏎ tine	KMGIa
s:⏎ to	JL<SX
s:⏎ told	GNAEd
s:⏎ total	^B=LI
s:⏎ transfer	EKFHe
s:⏎ tree	=F@[Q
s:⏎ tuesday	@IDaD
s:⏎ tuo	>GW:Q
s:⏎ turn	[L[G>
s:⏎ two	^MaJ8
s:⏎ typed	EMEAe
s:⏎ und	EJBIb
s:⏎ until	M?a.B
s:⏎ up	^@VS=
s:⏎ us	8G@bU
s:⏎ used	IL@Kc
s:⏎ v	GK;@i
s:⏎ valable	EK:Gc
s:⏎ valid	<Gg9A
s:⏎ value	CM=Ai
s:⏎ vertrag	KM=Lf
s:⏎ visit	=JDFf
s:⏎ vos	7J:ZW
s:⏎ vous	[@D<P
s:⏎ válida	CL?Ge
s:⏎ w	HF>ZR
s:⏎ war	XG@EN
s:⏎ was	7L7Cv
s:⏎ we	ZHYL>
s:⏎ week	VE0aE
s:⏎ were	YM:BU
s:⏎ who	cM;EG
s:⏎ will	3d"0p
s:⏎ window	bJA>E
s:⏎ wird	;D>@n
s:⏎ with	h;*a<
s:⏎ within	aLLLA
s:⏎ witnes	FNHJa
s:⏎ work	aJR@G
s:⏎ wrote	BMHLb
s:⏎ x	CMJMa
s:⏎ year	eB3:Y
s:⏎ year's	XN;J_
s:⏎ yes	>M=9i
s:⏎ you	)B?__
s:⏎ you're	AN:n3
s:⏎ your	8RJn;
s:⏎ zahlung	LJ?GZ
s:⏎ {x}	@<h,J
s:⏎ £	aU<BD
s:⏎ ª	XH>BQ
s:⏎ à	_=17U
s:⏎ €	bDBFC
s:⏎ ⏎	_bNL.
t:! ! ⏎	>H?[R
t:! $ #	cLIE@
t:! the last	QI;FZ
t:! we last	KNEIa
t:! £ #	:eI@U
t:! ⏎ #	>G@cD
t:! ⏎ book	BMFEc
t:! ⏎ last	FM?@f
t:! ⏎ we're	aLFc4
t:! ⏎ you	@NaAK
t:! ⏎ your	7IV=Z
t:# ! ⏎	CM@Hg
t:# # #	6CK@s
t:# # $	6GJMi
t:# # .	;COAd
t:# # :	PJL9a
t:# # band	HNCNc
t:# # before	aLBa6
t:# # bill	7JDLo
t:# # debit	8[HOR
t:# # direct	aHNO?
t:# # freiburg	DIBFc
t:# # issue	=NKOe
t:# # john	HNHMa
t:# # m	?BA=e
t:# # on	dB.9N
t:# # open	ENLHa
t:# # payable	aOMN>
t:# # pm	BMGGc
t:# # r	4IUGX
t:# # souscrit	IOGLa
t:# # t	>LALh
t:# # tb	=LHNf
t:# # th	:NMOg
t:# # visa	HJDIb
t:# # will	<IaNK
t:# # {x}	09WBa
t:# # £	Y?JMM
t:# # €	RD:CY
t:# # ⏎	LHb2K
t:# $ #	G96Df
t:# % #	fHZF7
t:# % $	WIXK@
t:# % .	;IcFB
t:# % auf	?J6>j
t:# % fixed	=NWKO
t:# % for	CN@Ja
t:# % from	HO=Nf
t:# % off	>D.8y
t:# % on	KGP>W
t:# % penalty	DJBFd
t:# % rate	=OfN:
t:# % skonto	bMEK@
t:# % until	ZHZL@
t:# % ⏎	WBR:N
t:# . #	@In=4
t:# . bis	9M6aO
t:# . could	?LFX^
t:# . date	2DO3h
t:# . due	gEE9@
t:# . free	BMBHc
t:# . if	aNH]4
t:# . it's	aN?GQ
t:# . kindly	mMI<4
t:# . lease	IN;Ne
t:# . miss	YJ@FL
t:# . next	TE@<T
t:# . no	>L;@h
t:# . pay	SF>:T
t:# . please	UI7b/
t:# . rate	iIAM9
t:# . that	VN>E^
t:# . the	Wa'2Q
t:# . we	_B?8J
t:# . we'd	gNII<
t:# . we'll	BDKLa
t:# . when	eFEE;
t:# . you	OF75Z
t:# . your	5CR?b
t:# . ⏎	NL7]M
t:# : #	>>aSH
t:# : {x}	ZCBl2
t:# a #	GN>Le
t:# a .	7KhE@
t:# a head	gK?>D
t:# a m	<Jg_4
t:# a month	@]a8G
t:# a week	][2<H
t:# a year	@KDLb
t:# a ⏎	=IXWI
t:# abc #	6Cd?D
t:# aeaf #	oLGK1
t:# am .	AL9aY
t:# am on	EAUa@
t:# am to	?L_^?
t:# am ⏎	:EYQJ
t:# and #	EK;YX
t:# and must	?N@@d
t:# and the	_JR@B
t:# and we'll	U?:_B
t:# and you	]M7CM
t:# arriv on	9LFJh
t:# at the	VD9aG
t:# b #	DLEaL
t:# b .	PJjE8
t:# b :	9E6eA
t:# b exp	BIjG7
t:# b ⏎	DLK<a
t:# back by	7MH<l
t:# bill period	ALaJD
t:# book before	?NKKa
t:# by close	bOLHA
t:# by {x}	,I=[m
t:# c #	>MF?h
t:# c .	EOaLA
t:# cad account	DLKNb
t:# can be	TMgH0
t:# cashier :	FMGCh
t:# charg to	J?EN^
t:# clear on	>NNOb
t:# cm ⏎	:G@Cj
t:# come off	[J=GO
t:# come out	]Z<K;
t:# cr ⏎	6II>k
t:# current charg	dNON<
t:# current month	KKDLa
t:# date :	0J<F~
t:# date of	@NEMf
t:# days .	aJ7a8
t:# days :	cOIH@
t:# days after	INW>X
t:# days ahead	NJa7N
t:# days and	=KZUN
t:# days left	EJbJ@
t:# days so	UK:CU
t:# days which	dMGBC
t:# dc #	oLGK1
t:# delinquent after	cJHM>
t:# deposit $	?OHOf
t:# direct pay	aHNO?
t:# due date	|I88+
t:# each .	nLC=6
t:# eur .	S>9=X
t:# eur fällig	=LFHd
t:# eur ⏎	kT%1;
t:# euro .	YE70U
t:# expir on	FNfO7
t:# f #	FNGNb
t:# fake com	aNJCA
t:# fall on	aG?LD
t:# fk #	GL8Jd
t:# for #	K@;3g
t:# for the	bU%'L
t:# for your	N;9Ea
t:# from the	I_D^6
t:# from you	tK<D.
t:# from your	nUT@&
t:# g dl	DIAEd
t:# g ⏎	CK=Ed
t:# goes back	BOIJa
t:# goes out	b:?LC
t:# h #	D=DVX
t:# h .	=K@aF
t:# h ⏎	:E<:j
t:# has to	ZND:L
t:# hour of	;NKLf
t:# if it	ePLH=
t:# if we	jMIH7
t:# if you	1H86u
t:# in credit	?IKLb
t:# in debit	]>GLM
t:# instalment will	3aLOY
t:# interest ⏎	UMC<P
t:# is being	7L]GX
t:# is due	~73-3
t:# is on	^L@AJ
t:# is paid	hL9H@
t:# is still	ROaB8
t:# is to	aL=6F
t:# is valid	INjM6
t:# issue date	OL>KZ
t:# jeevan chhaya	=NDLd
t:# john smith	HNHMa
t:# k #	?J3Aq
t:# kg ⏎	>FXHR
t:# km h	@LFGj
t:# ksh #	hE=J:
t:# kwh on	CLBLc
t:# l mrs	JNBMb
t:# l ⏎	FNBMb
t:# leav your	iKAM6
t:# liam r	ENINa
t:# lop days	<NIOe
t:# m ⏎	@C:@g
t:# mile ⏎	;C_8L
t:# month $	eMGIB
t:# month and	JObL@
t:# month commenc	2G[HO
t:# month contract	fI<?=
t:# month ending	AGaJB
t:# month this	KN@Na
t:# month ⏎	9FZHS
t:# must be	_E1*M
t:# must reach	bOHEA
t:# n .	aNJIC
t:# nd dose	CDCAc
t:# nd installment	>JLNc
t:# nd instalment	8;LLj
t:# nd payment	@iNM3
t:# net #	jMCN6
t:# next bill	;LeJ=
t:# no later	cK>:F
t:# o #	EOILb
t:# of #	eTM/;
t:# of your	W:I7R
t:# off a	?L=Fe
t:# on all	KM=Le
t:# on or	[_:a/
t:# on sat	:LHbI
t:# on the	a7E@Q
t:# on your	*W]Ab
t:# on {x}	[a>S>
t:# one way	EM?Hc
t:# open ⏎	cEJB@
t:# out of	e[DL3
t:# outstand .	dNJK>
t:# p #	;JEIi
t:# p per	:IdHO
t:# paid by	FN?Lc
t:# paid on	<OMNd
t:# paid {x}	aHZL:
t:# paid ⏎	]?JIF
t:# pax s	FMHHg
t:# payable to	6MLOg
t:# per person	@MIFf
t:# piece total	DJHKa
t:# pm .	EC6Ha
t:# pm ⏎	1CaRJ
t:# policy number	LO@Ob
t:# policy period	HLaKB
t:# pos :	DNEJe
t:# pp ⏎	AIKIe
t:# r #	0GKKi
t:# rate #	[L2KT
t:# reach us	GKEBa
t:# receiv {x}	@JXIO
t:# resort nanganallur	CJFGa
t:# runs from	KO@Na
t:# s $	gIFJ9
t:# server #	BLKNc
t:# shall be	6[BBe
t:# shall terminate	HL=Lc
t:# should be	hI:X4
t:# so the	JLP@U
t:# souscrit le	IOGLa
t:# st installment	dLMN<
t:# st instalment	>9NMg
t:# st payment	=kNM6
t:# statement date	>NHOg
t:# stop work	FMcL=
t:# t #	;IcIB
t:# t ⏎	;J@^R
t:# tax #	HOHKa
t:# tb #	BMJOb
t:# th of	2cDGJ
t:# th so	SLI@S
t:# th st	:MCNm
t:# that was	>OMLc
t:# this year	aL@AO
t:# ticket no	AM?Ji
t:# to #	:C%][
t:# to be	j:,-A
t:# to pay	b[MJ6
t:# to the	oMHH1
t:# to you	3NGNn
t:# to your	4HGFn
t:# total £	:NNLf
t:# toward premium	9ME<h
t:# uhr .	OK>XL
t:# uhr statt	CIDHc
t:# uhr ⏎	INHFb
t:# up to	mM?C3
t:# usd $	DLKNb
t:# usd due	cLLK>
t:# vos :	)Ak,>
t:# w #	LNDLa
t:# week #	HOHIa
t:# will be	HbN2L
t:# will go	QcBJC
t:# will leave	4>KNp
t:# with the	fCID<
t:# within #	cL:AC
t:# x #	U?R3R
t:# x r	lE>L4
t:# x £	0E_NU
t:# year .	=M]EQ
t:# year from	@M5Nm
t:# year to	>NUMP
t:# year {x}	JM8Dn
t:# year ⏎	<L[CQ
t:# you :	hG:8A
t:# zusätzliche ip	CLMNa
t:# zürich ⏎	=?8>i
t:# {x} #	O>1SU
t:# {x} $	hB<J>
t:# {x} march	@MHMf
t:# {x} r	2@GNq
t:# {x} rechnungszeitraum	KNELa
t:# {x} to	LO?Mc
t:# {x} {x}	)D_=N
t:# {x} €	kAJN7
t:# £ #	ZJ@=M
t:# ª parte	;LEJg
t:# ª rata	bLFG@
t:# € #	?HWKY
t:# € .	aJ"%W
t:# € am	XaBK1
t:# € au	MM@GV
t:# € bitte	eKF<=
t:# € fällig	dLGJ<
t:# € ist	aE@CF
t:# € jusqu'au	hKGJ8
t:# € le	rGFI/
t:# € que	DMH?a
t:# € sera	=[?B[
t:# € si	UFEa5
t:# € vous	?LGKb
t:# € wird	:PDHa
t:# € zu	QL?AV
t:# € ⏎	d]%"J
t:# ⏎ #	PWF/Q
t:# ⏎ account	VZCI@
t:# ⏎ arrival	AH5>m
t:# ⏎ autopay	?aIKC
t:# ⏎ bill	FK6Le
t:# ⏎ bizdate	GIFIa
t:# ⏎ book	>LaBK
t:# ⏎ bought	CJ?Md
t:# ⏎ by	gC<2?
t:# ⏎ card	<CEOi
t:# ⏎ charg	6BFLk
t:# ⏎ check	=LDKh
t:# ⏎ clear	dLML<
t:# ⏎ clos	.H=_X
t:# ⏎ collect	:ZJIQ
t:# ⏎ coverage	@I]FG
t:# ⏎ dagteken	HKDIa
t:# ⏎ data	GM@Jc
t:# ⏎ date	HC/Fl
t:# ⏎ dated	8JJMl
t:# ⏎ dd	EKFHd
t:# ⏎ debit	Of@A3
t:# ⏎ delinquent	gH>K6
t:# ⏎ depart	GODLa
t:# ⏎ deposit	6GDIq
t:# ⏎ die	ANJMc
t:# ⏎ direct	2VHHZ
t:# ⏎ discount	mLCM3
t:# ⏎ draft	jEDK8
t:# ⏎ due	PS%GU
t:# ⏎ effective	8I7Ls
t:# ⏎ ending	?KHOe
t:# ⏎ entry	KNELa
t:# ⏎ exp	GKaI?
t:# ⏎ expect	9LEIh
t:# ⏎ expir	@HMFX
t:# ⏎ expiration	FJgJ8
t:# ⏎ expiry	FLgM9
t:# ⏎ fecha	XB:ER
t:# ⏎ fee	iJFK5
t:# ⏎ file	<H?_J
t:# ⏎ final	jFZJ-
t:# ⏎ first	VU9BK
t:# ⏎ for	BLZb9
t:# ⏎ from	BK9Lj
t:# ⏎ fund	NFZ?H
t:# ⏎ good	:HYGM
t:# ⏎ gültig	HMcK>
t:# ⏎ in	QH];G
t:# ⏎ information	ELCMc
t:# ⏎ invoice	eGBI?
t:# ⏎ issue	GNENb
t:# ⏎ it	?NBHe
t:# ⏎ kindly	dGGC@
t:# ⏎ last	X9P@J
t:# ⏎ late	;DLMg
t:# ⏎ left	MN;Bi
t:# ⏎ maturity	<IhD:
t:# ⏎ must	cNHBB
t:# ⏎ net	8AD=p
t:# ⏎ new	jGHI7
t:# ⏎ next	9X0:e
t:# ⏎ not	kLO<2
t:# ⏎ offer	ELAKa
t:# ⏎ on	TJ?Ha
t:# ⏎ only	DK:Gf
t:# ⏎ open	:K=Il
t:# ⏎ ord	HMJKa
t:# ⏎ order	RF?E[
t:# ⏎ paid	"B0H~
t:# ⏎ pay	nC:E:
t:# ⏎ payable	Y;>@M
t:# ⏎ payment	OS=6V
t:# ⏎ period	7EWGR
t:# ⏎ periodo	=L9Jo
t:# ⏎ please	mFX3&
t:# ⏎ policy	@JSIQ
t:# ⏎ price	@MBNe
t:# ⏎ print	GNFKc
t:# ⏎ prior	dNON<
t:# ⏎ read	IMINa
t:# ⏎ receipt	ELGKd
t:# ⏎ reg	HMIFb
t:# ⏎ return	HLF8i
t:# ⏎ schedul	S7BEW
t:# ⏎ settle	fLGI;
t:# ⏎ statement	FLFLe
t:# ⏎ term	OFd@E
t:# ⏎ the	BaD=[
t:# ⏎ to	SEJ2T
t:# ⏎ uiterste	N>?GW
t:# ⏎ use	;G[8S
t:# ⏎ valid	0A@@g
t:# ⏎ was	aMJJA
t:# ⏎ we	e:46I
t:# ⏎ we'd	LMH:[
t:# ⏎ we'll	#rE>O
t:# ⏎ we've	CNLNa
t:# ⏎ when	H>@?_
t:# ⏎ wij	BJCHb
t:# ⏎ withdrawal	fIBM:
t:# ⏎ you	@H3Va
t:# ⏎ your	PR?A]
t:# ⏎ zahlbar	jLBF5
t:# ⏎ zeitraum	JMENa
t:# ⏎ {x}	P<%Ae
t:$ # !	DMFJa
t:$ # #	(BXLn
t:$ # $	7C=Jo
t:$ # .	dP=>B
t:$ # :	eEFJ?
t:$ # a	TIQ;O
t:$ # after	bMGLB
t:$ # and	OK9^G
t:$ # are	ZMF?P
t:$ # at	eLEF<
t:$ # by	P?;2[
t:$ # cad	BLGMf
t:$ # cash	BMNMa
t:$ # come	_[BL6
t:$ # cr	<MKDe
t:$ # delinquent	dLLO>
t:$ # deposit	VMH=P
t:$ # done	bJLM?
t:$ # due	<CB=i
t:$ # for	K;8>d
t:$ # from	X]@N;
t:$ # gets	gNEG;
t:$ # has	@JA9h
t:$ # if	kLKI6
t:$ # in	WG8aG
t:$ # is	_a>@8
t:$ # late	>NONc
t:$ # of	WK<KT
t:$ # off	=F/Jp
t:$ # on	0e)9b
t:$ # so	UMK@V
t:$ # statement	?OHOf
t:$ # through	PN@8V
t:$ # to	l@@9=
t:$ # was	[I6?O
t:$ # will	DaL=O
t:$ # within	DMB@a
t:$ # you	:KLGf
t:$ # your	@MJMb
t:$ # ⏎	UOD.Y
t:% # #	DMDJi
t:% # %	MNaNA
t:% $ #	WIXK@
t:% fixed until	>NUKP
t:% off on	HNEJa
t:% off ⏎	FLBHb
t:% penalty added	9JCJh
t:% until {x}	_I@OJ
t:. # #	@D[@R
t:. # .	UK9?X
t:. # :	TF68W
t:. # for	GC@Aa
t:. # is	hLQF7
t:. # jeevan	=NDLd
t:. # month	KN@Na
t:. # n	aNJIC
t:. # of	aK_L8
t:. # per	[F@FK
t:. # shall	,]FFk
t:. # th	aNJIC
t:. # to	WM@CW
t:. # toward	4LBYa
t:. # {x}	HMDJd
t:. # ⏎	T:W+L
t:. $ #	aU?EB
t:. : #	:LGJh
t:. box #	DK?Ic
t:. c #	GMDJb
t:. can you	]Na85
t:. could i	aNMH=
t:. could you	bJ:MD
t:. cut off	aKBEC
t:. das geld	MG<IZ
t:. end of	aK<Ka
t:. expect it	4ME?k
t:. if it	^N=W1
t:. if we	KL^Z7
t:. if you	DIfZ0
t:. if you're	dL<K>
t:. ihr vertrag	IK2Hl
t:. it ends	EKfJ9
t:. it expir	JNfJ;
t:. it is	YLM>O
t:. it runs	DNcL?
t:. it should	@NJFb
t:. it was	BNeFB
t:. it will	4?WCT
t:. it'll be	(d9ZJ
t:. kindly let	cOH@H
t:. last date	aM]J8
t:. last day	aKXD:
t:. lease term	IN;Ne
t:. let us	DN5iG
t:. merci de	gMEE9
t:. next clean	>KHCc
t:. no .	:KaKE
t:. no :	INHKa
t:. p .	DM@Jb
t:. pay at	iNLH8
t:. pay by	bLFU.
t:. please do	cM=G<
t:. please pay	oML>5
t:. please transfer	eNC@=
t:. pringle born	IM?Le
t:. rate #	iIAM9
t:. rs #	]H>EI
t:. sie sind	DO@Da
t:. tell us	DNBg;
t:. that make	?FR;Y
t:. the $	7LCBk
t:. the arrangement	:OMNf
t:. the first	"c>Ea
t:. the last	KEa]6
t:. the lease	?M[LK
t:. the new	6H_?M
t:. the next	KI9<_
t:. the other	gMGE:
t:. the promotion	EM9Gg
t:. there is	cOIN=
t:. this section	HL=Lc
t:. to avoid	8N>Dn
t:. update your	JG@E]
t:. use it	:Ia=O
t:. use them	DNd@<
t:. verhoeven geboren	EH?Cf
t:. we can	iO>A:
t:. we have	SBZa3
t:. we hold	_NAY;
t:. we keep	_NYE9
t:. we must	dOABE
t:. we receiv	=MNNd
t:. we will	L>HGZ
t:. we'd be	aNLGA
t:. we'd like	>NH[T
t:. wir bitten	fJGC:
t:. would you	iNC=;
t:. you are	NMU=O
t:. you have	]LaI6
t:. you may	6KUA^
t:. you must	1MkK6
t:. you need	WK;NM
t:. you needn't	:L>Cg
t:. you owe	cNDA?
t:. you said	mI?J3
t:. you will	<IVHV
t:. you'll have	2JP>k
t:. your #	BNeK;
t:. your bill	>OLNb
t:. your check	;KEBh
t:. your cover	GOjM7
t:. your is	=JcHJ
t:. your landlord	?MDCd
t:. your next	?<BBj
t:. your payment	jHD@8
t:. your will	=HRBU
t:. {x} #	FNgL9
t:. {x} ⏎	@LNL[
t:. £ #	a@K?G
t:. ⏎ a	9LGEm
t:. ⏎ agm	;KIDf
t:. ⏎ all	dNDC?
t:. ⏎ am	>IAEf
t:. ⏎ annual	DML@e
t:. ⏎ at	BOLLa
t:. ⏎ balance	ALKFb
t:. ⏎ bitte	@J?h9
t:. ⏎ book	;NDBi
t:. ⏎ by	]Ia5H
t:. ⏎ call	AN;@l
t:. ⏎ can	aM?_1
t:. ⏎ concert	FMF=f
t:. ⏎ date	XI-7_
t:. ⏎ dated	@JG<m
t:. ⏎ de	aJ<DI
t:. ⏎ die	KC88e
t:. ⏎ due	OJG8Y
t:. ⏎ el	ZI?AN
t:. ⏎ fait	CLABb
t:. ⏎ fee	?MJLa
t:. ⏎ first	S;8<V
t:. ⏎ free	LODBc
t:. ⏎ from	9KGKn
t:. ⏎ half	:NLIh
t:. ⏎ het	9LEIh
t:. ⏎ i	ZH;>N
t:. ⏎ if	XHSU=
t:. ⏎ in	WLD?S
t:. ⏎ issu	HNIIa
t:. ⏎ join	GOJCb
t:. ⏎ kindly	]OG]6
t:. ⏎ la	;He9B
t:. ⏎ las	GMCAb
t:. ⏎ last	6L7Dr
t:. ⏎ le	[KA:M
t:. ⏎ let	FO@bC
t:. ⏎ letter	EMGAd
t:. ⏎ mail	EK>;i
t:. ⏎ menu	?MIZM
t:. ⏎ name	JPMb>
t:. ⏎ next	Z?T"Q
t:. ⏎ no	CNHFb
t:. ⏎ nomination	?NFK]
t:. ⏎ office	@NE8h
t:. ⏎ old	LO<Lc
t:. ⏎ open	HNC<i
t:. ⏎ order	>KECh
t:. ⏎ pay	=M@Gg
t:. ⏎ payment	5LLKk
t:. ⏎ period	NO:Mh
t:. ⏎ send	VNCc4
t:. ⏎ sie	^LA?H
t:. ⏎ sign	AL<:h
t:. ⏎ the	hLA.H
t:. ⏎ this	dI1@F
t:. ⏎ time	NN@DZ
t:. ⏎ to	BM=l6
t:. ⏎ vous	SK7a@
t:. ⏎ we	^^)ND
t:. ⏎ we'll	Df3V@
t:. ⏎ we're	>LGCd
t:. ⏎ you	NH"Z]
t:. ⏎ your	9@C.s
t:. ⏎ £	0GJBs
t:: # #	5=?5w
t:: # $	>NKNe
t:: # %	MG+;f
t:: # :	;I/2|
t:: # a	ALZ@N
t:: # am	JHnU/
t:: # by	ZL?<M
t:: # cashier	GMHDf
t:: # days	dDZ>0
t:: # eur	cF<CD
t:: # euro	aD==I
t:: # f	GNHNa
t:: # first	>LDMe
t:: # hrs	8E^_<
t:: # lop	<NIOe
t:: # month	XBH:U
t:: # on	OBW4L
t:: # order	BMEMe
t:: # p	>MVJV
t:: # piece	DJHKa
t:: # pm	=E^DL
t:: # to	UO:Ja
t:: # uhr	EN>Ah
t:: # x	kE>L6
t:: # year	0EmC:
t:: # €	Ta"HL
t:: # ⏎	_42F[
t:: $ #	XRR-H
t:: a ⏎	FNEIe
t:: andrea kropp	HLAKc
t:: anx #	GM;Mf
t:: approv ⏎	<GFFe
t:: avi katz	JLEJa
t:: b #	@OKOb
t:: c #	:K3Lt
t:: camille roy	HLFJa
t:: chf #	RJ<EV
t:: co president	GMFLa
t:: cs #	GMGId
t:: de #	GJ>Fa
t:: del {x}	aLBFE
t:: frame to	ILfL:
t:: from {x}	LNjM6
t:: h .	@M=7m
t:: invoice date	8OKOi
t:: it can	=NYBO
t:: j .	HO@Mb
t:: john smith	HNDLc
t:: m .	EJaGC
t:: microsoft corporation	MNANa
t:: o #	MOANb
t:: our office	?NFDb
t:: r #	FE@Ea
t:: ridzuan #	EKFHd
t:: rs #	a?EJL
t:: rs .	dMHB?
t:: s $	bNNN>
t:: svp head	GNEMa
t:: the first	mLGK2
t:: the glas	DNHKa
t:: you have	LNL>Y
t:: you pay	eLCH:
t:: {x} #	PG]Q?
t:: {x} .	1B2Vh
t:: {x} and	AM@Ae
t:: {x} bis	?IaDG
t:: {x} date	lJWF4
t:: {x} to	.IU:U
t:: {x} {x}	/F+>~
t:: {x} ⏎	F6[RH
t:: € #	p1#:=
t:: ⏎ #	kEFI7
t:: ⏎ $	a^HK4
t:: ⏎ date	9MDLo
t:: ⏎ la	?LaFD
t:: ⏎ le	AN;Kh
t:: ⏎ print	HNLEa
t:: ⏎ su	?I_CH
t:? account statement	MO>Nd
t:? tell us	JO=]J
t:a # abc	?JYEM
t:a # zone	ENFGe
t:a # ⏎	@H>Hl
t:a $ #	Y99:W
t:a . brandt	UI9A]
t:a . {x}	DNdK=
t:a . ⏎	=J[CL
t:a c #	@NJJc
t:a c xx	aYCJ>
t:a cheque for	4LJAm
t:a deposit of	bOLI?
t:a direct debit	B<MMe
t:a late fee	gNJM8
t:a m .	9I__<
t:a month .	DGY=T
t:a new deal	AMaIB
t:a partir del	BL@Bd
t:a photo of	@N=h:
t:a place in	>NEdB
t:a second payment	aMON?
t:a vroom ⏎	CNALc
t:a week ahead	EGDaB
t:a week ⏎	=J>Gi
t:a £ #	CLEEb
t:a ⏎ clos	DNILa
t:ab # cd	DL>Je
t:ab # €	@H9Kg
t:ab ⏎ gültig	JOAJa
t:abc # {x}	:IoD4
t:abonará ante del	=KGGc
t:about {x} .	LOGc?
t:abrechnungszeitraum : {x}	KO@Ld
t:abrechnungszeitraum {x} bis	GL@Gd
t:abschlag # €	EF=H_
t:accident {x} used	GJCEa
t:account # #	B??Ll
t:account # ⏎	>OMOd
t:account : #	@KDLj
t:account ending #	I=ELc
t:account for :	HLFIa
t:account for the	Y?@IQ
t:account number :	@MHLg
t:account number ⏎	bIE9B
t:account of £	cOOP>
t:account on or	U;CH_
t:account open {x}	<KFEe
t:account statement ⏎	CK8Jp
t:account summary ⏎	?JGLe
t:account £ #	aHKEE
t:acct # #	CLHMe
t:ach deposit $	;MNOf
t:add it to	iMFD:
t:added to your	]9>?P
t:addres : #	[J7DP
t:addres bill date	>K?If
t:admission date :	@MDKc
t:admission of guilt	aNHGB
t:admit date :	?K;Gi
t:admitt : {x}	GLDIb
t:aeaf # ⏎	kMHN5
t:after christma wednesday	CMEIc
t:again from {x}	GMJCa
t:agreement come to	HNhK9
t:agreement is made	CJ@Hi
t:agreement sign :	LM;Fh
t:agreement you sign	RL=KX
t:agreement ⏎ this	JMEKb
t:air zone ⏎	HMCMb
t:am . ⏎	AL9aY
t:am to #	?L?^L
t:am {x} .	0E4Og
t:am {x} ⏎	8An=8
t:amende minorée #	bMIL?
t:amount $ #	o2S=5
t:amount : $	YHaG?
t:amount due #	=HH:e
t:amount due $	i<I9>
t:amount due :	Sa>/G
t:amount due by	QHI?U
t:amount due usd	NGL?U
t:amount rs #	ALBIc
t:amount will be	@LKKc
t:amount you owe	hMEI8
t:amount £ #	&VCHn
t:amount ⏎ #	aCGLB
t:amount ⏎ {x}	ALJOb
t:an empty by	]MC@I
t:an end on	5HZ>N
t:and # on	9J?Li
t:and come to	MOhL8
t:and coverage information	LOcF?
t:and credit $	gOOO:
t:and ends on	GMaMB
t:and file your	CNK>b
t:and has to	dOLL<
t:and is spent	aHGG?
t:and it will	CK>Gd
t:and let me	>PMbF
t:and no later	lNCB7
t:and open again	GNJAf
t:and ought to	?N@Eg
t:and reopen on	ENDGc
t:and return it	]OJS<
t:and send back	HOJ^>
t:and send it	<NBg<
t:and should be	TK59a
t:and should clear	GPFNa
t:and the first	hBCL<
t:and the last	aKUK7
t:and will be	6I=Jq
t:and your return	FOJ@c
t:and {x} .	<I=Lf
t:and {x} ⏎	?L;9m
t:and £ #	nJD<8
t:andheri east mumbai	IL:Gj
t:andrea kropp ⏎	ELBJb
t:annual benefit statement	KLAGa
t:annual general meet	?JBYP
t:annual meet :	HNMCc
t:annual statement ⏎	CKBLb
t:ante del {x}	8HEaP
t:any allergi by	@OKaE
t:any branch by	bONDC
t:any sunday to	DOGBa
t:any time between	@NJ@f
t:any time up	eM=N3
t:appointment with the	FKD6h
t:approv $ #	9IEIg
t:apt # ⏎	IN>Lg
t:are # days	fMBG?
t:are invit to	JNECe
t:are moving !	FNAIf
t:are not fit	KOaL@
t:are not returnable	GNGCd
t:are off to	COJDc
t:are open from	FM@]F
t:are over on	[NZK<
t:are requir to	TKa?>
t:are to be	6L?Xe
t:are up on	OLlE2
t:are £ #	YLC:Q
t:arrangement to pay	:OMNf
t:arrear £ #	a;IMJ
t:arriv on {x}	?IYIN
t:arriv {x} #	MN;Bi
t:arrive date :	EN@Ih
t:arrive à échéance	7Ga>J
t:as agre with	W_?MA
t:as far as	BMeG:
t:as of {x}	HNFLa
t:as you asked	XK?HU
t:as you like	EbTE9
t:ask for a	QL>g2
t:ask us to	?NGbB
t:ask you to	YO^:6
t:asked for by	@NGAc
t:assur £ #	?LSMX
t:at # %	aGQ?D
t:at # .	>G3Ei
t:at # :	VJh:/
t:at # a	FO@W^
t:at # am	XHP3N
t:at # on	/J;@t
t:at # ⏎	HK<Bi
t:at any branch	bONDC
t:at close of	9K_IK
t:at least #	5M^=a
t:at midnight on	/HaFG
t:at noon on	^GH4L
t:at number #	>OQEU
t:at the back	?NH[U
t:at the christma	7LIIi
t:at the corn	DNJIa
t:at the counter	^MP[2
t:at the desk	NF<7a
t:at the latest	gH>2D
t:at the office	?MEYX
t:at the open	TLC;U
t:at train on	EMHDa
t:at your addres	CKa@K
t:at your home	TN@L[
t:at your request	?KCFf
t:at £ #	aLDLB
t:at ⏎ #	7I[EK
t:au plus tard	S>KIQ
t:auf ihr konto	:F==i
t:automatic top up	;a8IN
t:autopay mandate for	>ASKa
t:avant le {x}	HJD?]
t:ave . #	aNJIC
t:ave . due	aNJIC
t:avi katz ⏎	INDLa
t:avis de contravention	BMKMa
t:avise ante del	=LCe;
t:b # ⏎	BK=Jn
t:b $ #	gKFB;
t:b a #	FKFIc
t:baby is due	6IBTa
t:back . ⏎	<NBCk
t:back of this	aJCBC
t:back on your	NI<<Z
t:back to us	<O?]L
t:back to you	/K?<u
t:back to your	;NCEf
t:back your old	CNHMa
t:baggage : #	DJHKa
t:balanc payment #	CNMOa
t:balance # ⏎	FF*Du
t:balance $ #	76UAj
t:balance : $	;ECGh
t:balance as of	FMIOa
t:balance as on	INIMa
t:balance due £	PDI;S
t:balance £ #	T2;TR
t:bank account by	6EHBm
t:bank holiday the	AOOOa
t:bank on or	b8BGM
t:bank said no	fJCD;
t:bank will be	a=8a:
t:barcode on the	9NILi
t:based on your	LN@La
t:bd # #	NO:Of
t:be able to	MKa7K
t:be asked for	a@?_;
t:be at the	=LDJe
t:be automatically deduct	OaLN@
t:be back on	ENDEd
t:be back with	?NF]L
t:be bill $	SBH_?
t:be charg on	7a=IL
t:be charg to	IfU@9
t:be clos for	AM7Kh
t:be collect from	FKFFb
t:be collect on	9aELI
t:be credit to	ZC<>R
t:be debit on	V08Gc
t:be done by	QL1aI
t:be draft on	@MKNc
t:be finish by	=K+>r
t:be for twelve	IM<Ne
t:be given to	TLB_:
t:be grateful for	bMKDA
t:be grateful to	bOKG@
t:be hand in	WMDa2
t:be heard on	IKCKa
t:be in by	UJ6,Y
t:be in our	lMEB5
t:be in the	cK?/K
t:be in your	6BR8g
t:be includ in	7@BLm
t:be lodg at	ZI[77
t:be lodg by	BNBi6
t:be lodg with	aM>S;
t:be off for	LO@Jc
t:be on the	LK<e:
t:be out by	=Lb:H
t:be out of	7DO:_
t:be paid at	bOKI?
t:be paid by	IDI5^
t:be paid in	oMEI2
t:be paid on	eD+FF
t:be paid to	OH?FZ
t:be paid until	mL5I5
t:be paid with	@NLNb
t:be paid within	nNGF3
t:be post to	<Ja9[
t:be produc on	BLHNc
t:be publish on	HFDMa
t:be receiv by	gL?P4
t:be releas on	BKCEe
t:be renew .	aLSF:
t:be renew automatically	KN@Na
t:be return by	FMFb?
t:be return to	?JJEc
t:be settl by	dNEF=
t:be shut on	@KBNe
t:be shut to	FNAGe
t:be start from	DNEGd
t:be taken by	:IMaV
t:be taken off	]^DY8
t:be taken on	[YDF@
t:be used for	;FQIX
t:be used until	CLnC0
t:be used up	?MY?Q
t:be with me	aOMEC
t:be with the	4I>bT
t:be with us	bK99G
t:be with you	+G7:z
t:been paid .	_N>GG
t:been told to	RMJ>T
t:before # pm	aNGY8
t:before the agm	aJ?SB
t:before then .	;I@Bg
t:before you leave	VK]@A
t:before {x} .	.HQGf
t:before {x} ⏎	MHa<J
t:begin : {x}	@M8Ek
t:begin on {x}	SObG@
t:begin {x} .	[K>_6
t:beginn balance $	@MOO_
t:bei zahlung bis	cMHL<
t:beitrag # €	KE@K]
t:beschreibung fälligkeit teilzahlung	<C@Bd
t:beste mevrouw de	:aIGF
t:betrag von #	c@IH@
t:between # and	ALCIf
t:between {x} and	@L?Br
t:bien reçu votre	FI>Hc
t:big day on	DOF>e
t:bill : #	=NEGk
t:bill date :	JG1Ci
t:bill date {x}	jI=C>
t:bill for your	@OMOa
t:bill is ready	9NEMg
t:bill is £	gEFF;
t:bill no #	<JF?o
t:bill no .	4NCMo
t:bill of $	W^DM<
t:bill of due	CMKNa
t:bill of £	==KJk
t:bill period :	EN5Mr
t:bill period from	LODNa
t:bill period {x}	Z=aF<
t:bill promptly .	aNLI=
t:bill to make	9NILi
t:bill to your	n@EO3
t:bill ⏎ for	HMBMd
t:birth : {x}	KN=Ih
t:bis zu #	=K?Hd
t:bis zum {x}	DK?^I
t:bis {x} ⏎	>DVB[
t:bite # :	fJIL;
t:bitte bis zum	cK=P7
t:bitte zahlen sie	^I@IJ
t:bitte überweisen sie	fHE@=
t:bolletta n .	BM=Lh
t:bond matur on	<LOWQ
t:bond of $	GMH@b
t:bonfanti nata il	GKBDa
t:book by midnight	FLDEa
t:book for {x}	aMFZ;
t:book ⏎ january	@OOOa
t:born : {x}	JNDGe
t:born {x} ⏎	;E4[U
t:bought {x} ⏎	=Ji=9
t:bring it on	8KB]S
t:bring the account	hOLF7
t:bristol bs #	>MTKT
t:brought forward #	HKMJa
t:bs # #	>MTKT
t:buchen wir am	dFHM<
t:busines check $	AKLNa
t:buy now pay	@M>Le
t:by # :	aOCIB
t:by # am	3HSg=
t:by # pm	ZJ1^;
t:by bank transfer	=I>Bh
t:by card on	?M?Mh
t:by card {x}	?LGId
t:by close of	]J8DL
t:by direct debit	*a?8W
t:by friday {x}	9LA@l
t:by half term	aLG?L
t:by midnight on	cNLN<
t:by noon on	=JaKO
t:by the board	=MMHd
t:by the council	FMCEa
t:by the registry	ULJ=U
t:by us until	>LL;_
t:by you on	uK@@,
t:by you ⏎	dF7EM
t:by {x} .	">HQs
t:by {x} ;	RLA2^
t:by {x} ?	8NLBi
t:by {x} and	RJ8NU
t:by {x} or	UI?MN
t:by {x} please	:LHEi
t:by {x} so	5LHGj
t:by {x} ⏎	"BD@z
t:by £ #	<KCIi
t:by ⏎ $	fCLL<
t:c # #	]F.DK
t:c # ⏎	FLCHe
t:c xx #	aYCJ>
t:ca # #	?NSMS
t:cad account :	DLKNb
t:caduff geb .	ILEHa
t:came in on	3LDIo
t:camille roy ⏎	HLFJa
t:can be collect	AIG>f
t:can be exercis	?MBMd
t:can be paid	jL8J7
t:can be put	7NY]B
t:can be spent	?NQBV
t:can be used	,@X5[
t:can hold it	dNIC;
t:can i have	hNJB:
t:can spend it	?MTg5
t:can still be	@MNVN
t:can't make it	TN=W=
t:cannot pay this	aNLI=
t:card again on	_D;GJ
t:card in three	?OFOc
t:card on file	Z[?J<
t:card on {x}	EHX:U
t:card valid until	MNgM9
t:card will be	a^8I;
t:card you paid	BNAIb
t:card £ #	:CUAZ
t:cargará en su	XW=DE
t:carol by candlelight	ELB=e
t:carry on baggage	DJHKa
t:cash or card	]J@<P
t:cash ⏎ receipt	EJFGc
t:cease to be	<LjC6
t:certificate for your	FJcI>
t:certificate is in	MOeL:
t:certify that the	=MZFW
t:charg # ⏎	e:E@?
t:charg and credit	gOOO:
t:charg due by	dNON<
t:charg for the	>HEJd
t:charg to your	3_T@K
t:charge . ⏎	>M;Ei
t:charge of #	[H=BR
t:charge up to	<O_Z6
t:check $ #	:HINg
t:check by {x}	bOIJ=
t:check in {x}	HL<Ld
t:check out room	DKFHe
t:check up is	:H8eF
t:check will be	:HBGh
t:cheque account on	V^JN<
t:cheque for £	BMMJa
t:cheque no .	>NFLg
t:chf # ⏎	XJ>DP
t:chief executive officer	FMEKa
t:claim : #	EM>If
t:clear by {x}	;OELh
t:clear this by	aNMJC
t:client # #	XL<MT
t:clos : #	ALCBp
t:clos balance on	;LIOh
t:clos date for	aKFHD
t:clos from {x}	JNCDe
t:clos on {x}	>OGaN
t:clos the book	jNDA6
t:close of busines	TEQ>O
t:co # #	T>Y?K
t:coburg vic #	=OHOf
t:collect it by	8AAaX
t:collection plann for	CDKJd
t:columbu mckinnon corporation	CECDa
t:com triddel #	aNJCA
t:come down on	=M=Mg
t:come in on	<NHIf
t:come off on	9LbHQ
t:come off the	6El?;
t:come off your	fE6@F
t:come out of	Oe:F;
t:come out on	^EH=F
t:come to a	8HY9O
t:come to an	=JQBU
t:come to its	5G_8J
t:come to £	4KLJl
t:commenc on {x}	AMiL9
t:commenc {x} ending	INgO9
t:confirm that the	=MKGb
t:connection # is	^K=LG
t:content will be	ANMNa
t:contract end date	>FbI@
t:contract for your	@LlK3
t:contract with the	CK<Kf
t:contract ⏎ due	fI<?=
t:corporation ⏎ service	MNANa
t:cost $ #	;GZFa
t:cost £ #	^B4:L
t:could i have	aNMG<
t:could not be	>MCMf
t:coupon so that	eOIG;
t:cover : frame	ILfL:
t:cover start :	LN8Kk
t:cover you until	EM7Hi
t:coverage information section	LOcF?
t:credit $ #	T@GOa
t:credit note #	8MKJj
t:credit to the	gOFC;
t:credit to your	<BGIh
t:crouch {x} mrs	IL>Kb
t:cs # date	AKDIc
t:cs # ⏎	?JABi
t:current charg due	dNON<
t:current month :	@KDLj
t:customer bill for	@OMOa
t:customer name :	KNANc
t:customer no .	aN=ME
t:d # b	HN:Hh
t:d # shall	HL=Lc
t:d # ⏎	@IEGa
t:d . pringle	IM?Le
t:d o b	CK1Ho
t:dagteken {x} ⏎	FOHIa
t:date : #	?KVGT
t:date : ⏎	8J^HJ
t:date amount ⏎	e^HI5
t:date and time	HNHHb
t:date description amount	CJMNa
t:date due :	wLFC)
t:date expiration #	DGcC<
t:date filed :	DLCGd
t:date for payment	kFDI6
t:date for the	FKEaB
t:date issu :	INDNb
t:date limite de	aJCIB
t:date of birth	BJ6Es
t:date of commencement	BL3Kp
t:date of discharge	CLFLa
t:date of examination	GNDHe
t:date of expiration	?HMCW
t:date of expiry	7B~A"
t:date of hire	HNBLd
t:date of issue	XA=<[
t:date of maturity	7KZEM
t:date of notice	MOBMb
t:date of offence	@MEMe
t:date of registration	=M2Lr
t:date of service	AL9Jo
t:date of statement	DLKKa
t:date of this	8KbBJ
t:date of your	=LDEh
t:date s :	7I[EK
t:date time :	COMNa
t:date without fine	cNKM=
t:date {x} to	FOFOb
t:date {x} ⏎	e:PE?
t:date ⏎ {x}	fJaN1
t:dated as of	IMBKf
t:dated chequ for	bOOV9
t:dated {x} .	UJ;A]
t:datum eerste toelat	GLBEd
t:day . ⏎	YL?TH
t:day for payment	MC=?a
t:day for the	bLF<H
t:day in the	>NAEh
t:day new day	AGF:g
t:day of school	EMCKa
t:day of travel	=JaHG
t:day up to	XM>CT
t:day with us	9IP4a
t:day work :	IL4Gn
t:day {x} ⏎	?H47p
t:day ⏎ fri	HKL=b
t:days . ⏎	]NVW9
t:days : #	:K[KQ
t:days of grace	dHGC6
t:dc # aeaf	oLGK1
t:de # %	VM7IY
t:de # €	IM%-a
t:de $ #	kI=I8
t:de cargo :	G[@=Q
t:de facturación :	@LCGd
t:de la comunidad	XLA@O
t:de nacimiento :	@J@:l
t:de nous faire	bLGDA
t:de pago :	Wa79B
t:de que su	ALaHD
t:de validité :	<Gg<<
t:de wit ⏎	CAI@^
t:dear customer bill	@OMOa
t:dear customer your	>H]KG
t:dear customer ⏎	FNFLa
t:dear famili ⏎	EMHLa
t:dear julie parfitt	LL=Me
t:dear member ⏎	@LaIM
t:dear parent and	EMGaB
t:debit of £	=KKNd
t:debit order runs	9aCCF
t:declaration effective {x}	NOdM=
t:declaration ⏎ your	MOAMa
t:decorrenza {x} ⏎	FNEKa
t:deduct from your	_dBL-
t:del # al	5L<bD
t:del {x} .	9I=9k
t:del {x} al	ZJ58R
t:den eingang ihrer	KL>Jb
t:depart date :	GODLa
t:deposit of #	1NAAq
t:deposit £ #	f>JG=
t:der betrag bis	eIGC<
t:der betrag wird	0aHIM
t:der klasse #	@G8aR
t:dermot ⏎ lovely	IOIf;
t:des ecol date	iMIJ7
t:detail bill period	LODNa
t:die hauptuntersuchung ist	=LbBB
t:direct debit :	>QKHY
t:direct debit of	<>IMj
t:direct debit on	:XJ<V
t:discharge date :	7J>Dk
t:disregard the reminder	CONIa
t:dividend of #	8NJFi
t:do not have	6M=Bi
t:do so before	ZNAS<
t:dob : {x}	HMaKB
t:dob {x} ⏎	<@M7f
t:doc no .	BMDKf
t:don't have to	9N@Bh
t:draft on {x}	BNLOa
t:draw is on	<MC]L
t:drop off your	CNaMB
t:du {x} ⏎	]Ha=9
t:due # ⏎	ADB5d
t:due $ #	eU=4>
t:due : $	DbIGD
t:due : £	W,C9P
t:due back by	=OMF_
t:due by {x}	7J@El
t:due date :	m;#]1
t:due date of	7LDBm
t:due date total	2NNLn
t:due date {x}	BC,_a
t:due for renewal	:G_AH
t:due in the	?NJVa
t:due in your	1IF?o
t:due no later	CMa9T
t:due on {x}	[LG_>
t:due receiv amount	CMKNa
t:due to be	<L4:m
t:due to you	.F;6u
t:due {x} #	9LJFg
t:due {x} $	:HNNg
t:due {x} .	/EBCr
t:due {x} delinquent	=KMNc
t:due £ #	G?@9]
t:e . by	fNGK?
t:e . until	4GUIb
t:e f .	YH9DT
t:each . ⏎	eOGE;
t:ee ee ee	@HDGe
t:eerste toelat :	GLBEd
t:effect from {x}	JNELa
t:effective date :	2GJCe
t:effective {x} to	LMoK1
t:effective {x} ⏎	DEg;<
t:ein # #	aNNNB
t:ein . ⏎	ELIEb
t:eingang ihrer kündigung	KL>Jb
t:el recibo de	BH?Dd
t:el {x} .	8L9Di
t:el {x} y	TK4>a
t:el {x} ⏎	WFS7K
t:electoral roll :	HKAAf
t:electric meter detail	LODNa
t:employee . this	HL=Lc
t:employee name :	IN@Nd
t:en la cuenta	YMG>N
t:en su cuenta	RW>AO
t:enclos coupon so	aOKI?
t:end date :	2F^FG
t:end of january	iOCK7
t:end of the	bK:EQ
t:end on {x}	6MeAA
t:endet somit am	8H]AN
t:ending # is	FLfN<
t:ending # on	UX1HL
t:ending # will	@RTOP
t:ending # ⏎	JNaNA
t:ending at midnight	DNgM8
t:ends at #	>Le;B
t:ends on {x}	a@=;K
t:ends with the	ANlK6
t:ends {x} ⏎	d?FFL
t:entro il {x}	VG79^
t:epotnt expiry #	:@2Dp
t:est valable jusqu'au	GLcE;
t:estimat tax voucher	bMGF?
t:eur . ⏎	aK=DJ
t:eur fällig am	=LFHd
t:euro . ⏎	MI;N[
t:expect it in	:NECf
t:expir end of	GNdO<
t:expir on {x}	GN9Lg
t:expiration date :	<FjD8
t:expiration date d'expiration	@HCCa
t:expiry date :	>GfE<
t:f # ⏎	FMGMa
t:f . judge	BM?Ig
t:facturación : del	DNHIa
t:factuur # #	=G@Gh
t:fahrzeug : kombi	A>R;U
t:fake com triddel	aNJCA
t:fall away on	1L_LP
t:fall due on	pI9?6
t:fall to be	aNYH7
t:fecha de cargo	TW>:K
t:fecha de emisión	?GA@f
t:fecha de la	9MDIk
t:fecha de nacimiento	>I?:m
t:fee must be	fNEA<
t:fee r #	9JWKa
t:fee £ #	<LMMe
t:fees are payable	dNMM<
t:fees £ #	gMLI9
t:fees ⏎ effective	INEKc
t:fiesta first register	KN>Me
t:file form #	UMC<P
t:file your return	;KCYQ
t:filing statu d	KM?Nb
t:fill in the	EOJe<
t:final date for	]JCa:
t:final payment £	>ZNOT
t:finanzreport nr .	DJCLc
t:finish on {x}	ca6K;
t:finish up on	=MSEU
t:fire station on	@J8?j
t:first aid certificate	@Je>?
t:first aid course	CMFKa
t:first check cover	?KDMg
t:first dose given	GLJ@_
t:first half $	cKON>
t:first payment on	fJNL<
t:first time on	Q[;HP
t:first £ #	R:>MY
t:five year .	BMdA>
t:fixed rate on	EKaN@
t:flat # #	DM>Lg
t:flat at #	SO@JY
t:food hygiene certificate	JNaJ@
t:for # #	_MaM8
t:for # days	.HMAf
t:for # month	-@f@M
t:for # on	:KAbF
t:for # to	bOD>C
t:for # year	?MBEd
t:for # ⏎	>M<Fi
t:for $ #	9E7;q
t:for a fixed	JNdK<
t:for a free	AI:Jj
t:for a new	CMA>h
t:for a review	:MCj7
t:for a term	?NTGZ
t:for a year	CLiH8
t:for another year	FL7Fk
t:for anyone who	AKGCc
t:for detail about	LOcF?
t:for edie born	HNJIa
t:for good on	dCC;I
t:for it .	8NHZ[
t:for it by	GKD6b
t:for it on	Y]AC?
t:for jury service	MOCBe
t:for level pay	bMHA?
t:for one year	:LeHA
t:for over #	HOHAa
t:for payment :	hD@??
t:for payment by	AMMHb
t:for renewal on	:F^BI
t:for the final	=aILG
t:for the first	OV6ZL
t:for the flat	MJ<]G
t:for the fridge	FKEaB
t:for the month	CKEEa
t:for the new	?LDaM
t:for the period	6GI@c
t:for the price	?K3Cp
t:for the season	PMB@a
t:for the tax	>NFKe
t:for the time	@N_IF
t:for the winter	@L@Jd
t:for the year	NDG6_
t:for this month	SK=HU
t:for three year	6JeDH
t:for twelve month	LOdK<
t:for two year	7KrC2
t:for which you	<NeH@
t:for year #	BN>Mf
t:for you .	:KD@h
t:for you ?	>IWRD
t:for you on	7M=dL
t:for you to	ZJ:ZG
t:for you until	aL^Z&
t:for you ⏎	>IE^I
t:for your favourite	>GIA]
t:for your flat	ZL]J4
t:for your house	?MWGN
t:for {x} and	bKAN?
t:for {x} to	9J<YY
t:for £ #	4:*Qq
t:ford fiesta first	KN>Me
t:form # by	UMC<P
t:form # interest	UMC<P
t:frai de #	6MIHj
t:frau ursina caduff	ILEHa
t:free # gb	:Go=2
t:free . ⏎	INCMa
t:fri {x} .	>LIP]
t:fri {x} mon	FGF=e
t:friday {x} .	8KA>m
t:friday {x} monday	GMGEd
t:friend of the	9BZ@M
t:from # :	>KJ>^
t:from # am	4H;Hm
t:from # pm	?L<VZ
t:from # to	<M?h=
t:from $ #	4J1Dv
t:from r #	<LACh
t:from the date	:L^MJ
t:from to ⏎	AKaI@
t:from us on	aJ;HE
t:from us through	@MXFR
t:from you by	oHO_#
t:from you on	bI<GD
t:from your account	g2<GA
t:from your bank	QcKE7
t:from your card	e-4HI
t:from {x} #	GMs:.
t:from {x} .	aEAII
t:from {x} and	<Ib<M
t:from {x} finish	BNBHc
t:from {x} till	EN9Mi
t:from {x} to	ECaKG
t:from {x} until	7GPZM
t:from {x} ⏎	a>]&A
t:from £ #	-CT@^
t:full . ⏎	?OMMd
t:full amount by	eOKI=
t:fund $ #	aDFCB
t:further to our	GOGKa
t:galette des rois	ENJGa
t:gas safety check	IM9Hg
t:gas safety record	GMaD@
t:gave on {x}	KO?Jc
t:geb . {x}	HNFFd
t:gender : male	JNGKa
t:gesamt # €	eIIL=
t:get $ #	:I@Jg
t:get it to	[M@S<
t:get one free	FM;Fe
t:get to us	UOFU?
t:get £ #	^LH?I
t:give again from	CMICb
t:given {x} ⏎	?IOVN
t:go off on	dJ:LA
t:go out on	NE3=a
t:go to your	;GC@j
t:goes back to	;NFCh
t:goes on until	8NVET
t:goes out on	fG.HD
t:goes up by	@NGNd
t:good for #	<M9Kh
t:good sold are	GMDAh
t:good up to	6FR@W
t:grant for the	JNdN=
t:grant to you	ENdL<
t:grant up to	?NYKM
t:gst $ #	@MBOb
t:gst reg .	INHKa
t:guarante up to	@M_MG
t:guarantee on your	?FqI0
t:guten tag frau	EL4Gl
t:guthaben # €	6GAHi
t:guthaben von #	5IEJj
t:gültig vom {x}	HKaI@
t:h # m	CNBLe
t:h # ⏎	;J@aM
t:half of the	ZG;2R
t:half price .	FM>Jb
t:half price on	=K>Gf
t:half year from	PL@LV
t:hall on {x}	VOG@X
t:hand in at	>N>fI
t:hand over {x}	BMD=d
t:handelsrechnung nr .	HKGKa
t:has been cancell	CNALc
t:has been extend	CLeE<
t:has been made	MPIaB
t:has been receiv	bJB7G
t:has been told	=NCWa
t:has been withdrawn	GNDIa
t:has not been	kNBE6
t:has promis us	9MHBe
t:has to be	nDBa%
t:has to pay	7NFGi
t:hasta el {x}	IHR@T
t:have been award	DNaDC
t:have been due	>OLHb
t:have effect on	FLaCD
t:have it by	AJ-R_
t:have left the	;Mf;>
t:have not been	?NELf
t:have the #	DK=@c
t:have the money	EMC<a
t:have to be	NMjI/
t:have to pay	[L55S
t:have your #	_M@>P
t:have your check	iNGC7
t:have your cheque	dNH?@
t:have your payment	cNIK>
t:have £ #	6LG@i
t:head of strategy	GNEMa
t:health form to	FOJb>
t:hear from us	aJ;>G
t:hear from you	9L5eP
t:heard from you	5MhA<
t:hello dermot ⏎	IOIf;
t:hereby certify that	BNIMa
t:het openstaande bedrag	SIF@V
t:hiermit bestätigen wir	KK@I_
t:hire £ #	eGEGA
t:ho # #	JNbM@
t:hold it until	TK7RU
t:hold with us	EMfG9
t:holder : you	HMaJ?
t:hour . ⏎	?ZL?V
t:house ⏎ the	aM?CF
t:höhe von #	PID@X
t:i do my	aNGDD
t:i e .	T_U@6
t:i got your	@KE?c
t:i have it	bONJ@
t:i owe you	;MKKd
t:i'd like it	gM>=>
t:id # #	?N]OI
t:id # ⏎	]CA=N
t:id : #	EMCKh
t:id : de	GJ>Fa
t:if it could	hMA>;
t:if it is	bLZE7
t:if the £	pOME/
t:if this is	hMFF8
t:if this isn't	TKC>T
t:if unpaid after	cKHJ=
t:if we don't	6MW^G
t:if we haven't	WJ^7B
t:if we receive	cNMN>
t:if you book	5LA8q
t:if you can't	=N=i=
t:if you cannot	aNLI=
t:if you do	GM7ZT
t:if you haven't	:MaLM
t:if you order	>L7:n
t:if you pay	kNGC6
t:if you sign	EOGAb
t:if you think	GOGe:
t:if you want	7NdM:
t:if you'd rather	TO^C<
t:if you're out	gLB>A
t:if £ #	WK9<U
t:ihnen # €	1KFKl
t:ihrer kündigung vom	KL>Jb
t:il tuo abbonamento	>GW:Q
t:il {x} ⏎	OE5=a
t:important payment and	LOcF?
t:importe # €	aKGHB
t:in . ⏎	bND?C
t:in : {x}	KN2Bo
t:in a #	ENDGg
t:in advance ⏎	eL=G>
t:in an empty	]MC@I
t:in at the	^N>FV
t:in by the	cNEB@
t:in by {x}	LL=8b
t:in force until	CJT?R
t:in force up	<LSAS
t:in from #	DN@g>
t:in full by	mL@B:
t:in full on	IF?Gc
t:in höhe von	ZG?>P
t:in office until	IOE=f
t:in one go	iI=?>
t:in order until	BJe==
t:in our account	dOMM<
t:in our client	aOONA
t:in respect of	?O]MK
t:in the ballot	>KHLa
t:in the book	RMBaA
t:in the draw	FOILa
t:in the hall	HNE:k
t:in the hut	bNGB@
t:in the last	WK8DT
t:in the library	IPM>d
t:in the mail	7MF<k
t:in the post	7MC?n
t:in the shop	aN8RM
t:in the tin	^NKY9
t:in the uk	LOM<f
t:in the week	:LI=n
t:in the year	GNDJa
t:in three lump	?OFOc
t:in time we	9OHKg
t:in two part	NG@IZ
t:in use until	HN<Be
t:in witnes whereof	DMFGb
t:in writ by	1K]KO
t:in your account	"D:>~
t:in your area	JNHCc
t:in your bank	)=;7z
t:in your case	QKS?Q
t:in your name	ALh]4
t:in your road	NO?Na
t:in your street	JNAJb
t:in {x} ⏎	>I/;q
t:in £ #	9JKMj
t:inc . ⏎	DLFIb
t:informamo de que	ALaHD
t:information as of	FJ?Me
t:information section for	LOcF?
t:installment $ #	f<?JC
t:instalment # $	hNON8
t:instalment # of	V==DN
t:instalment of £	Z@HKL
t:instalment will be	+ZCEd
t:instead of {x}	TM;KX
t:insur . ⏎	GOGLa
t:interest # %	aJVK8
t:interest certificate for	IN8Li
t:interest rate #	XN^N=
t:interest rate on	9JQLX
t:interest ⏎ file	UMC<P
t:into your account	,DB]c
t:into your bank	?HLEd
t:inv # {x}	?OOPb
t:inv # ⏎	^DE<G
t:inv no :	DLDIk
t:invoice # #	:LJEj
t:invoice # due	7LKAk
t:invoice # ⏎	;B?8l
t:invoice : #	>NJLe
t:invoice date :	aD=;F
t:invoice date {x}	gOMH:
t:invoice no .	COHMe
t:invoice no :	,KIKy
t:invoice number #	nJ@J4
t:invoice number :	cKFL?
t:invoice ⏎ date	BLDJi
t:ip # server	BLKNc
t:is # .	^LF6J
t:is $ #	IC.4f
t:is about to	FNcH>
t:is back from	DNHBb
t:is book for	RD0/f
t:is clear by	gMBF:
t:is clos on	7J97n
t:is coming to	>LPCZ
t:is done on	<IbBG
t:is due .	>Lac:
t:is due at	_KF=F
t:is due back	9LBaK
t:is due by	;aYX/
t:is due on	K4,dN
t:is due to	8Ig9P
t:is effective from	FM:Mg
t:is enclos .	YN>J_
t:is fixed for	FOGIb
t:is for a	ELfH:
t:is for one	<MbJC
t:is for the	@NXKS
t:is free for	9L98o
t:is geldig tot	CFU@P
t:is going to	>MOK[
t:is good for	@MpG2
t:is grant up	?NYKM
t:is here .	XM<WG
t:is in force	<KT?R
t:is in place	?MVGQ
t:is made on	[J<HQ
t:is need before	XN:JV
t:is not a	?K@9h
t:is noth to	<MJIf
t:is now clos	7MF>m
t:is now due	bLIK@
t:is now on	?NJMa
t:is on its	;IA@l
t:is on {x}	DH;SY
t:is open until	<MD_L
t:is over on	N-Y<K
t:is owed to	bKEDB
t:is paid by	gL;K=
t:is paid for	@MZJL
t:is paid up	CNfL9
t:is payable on	FK@Ia
t:is payable to	dNFJ?
t:is ready .	9^Bc9
t:is schedul for	aCCKJ
t:is spent on	^FWE6
t:is still unpaid	cNEI=
t:is to be	~E+-,
t:is to say	^NVG<
t:is up on	%=l5D
t:is valid only	?NQAU
t:is valid till	>NeL;
t:is your to	YL]C8
t:is your until	;MnI3
t:is {x} .	;KCKa
t:is {x} and	dLG?A
t:is £ #	u0039
t:issu on {x}	KOaLA
t:issu {x} expiry	OP<Od
t:issu {x} ⏎	fFR8@
t:issue date :	AM?Li
t:issue date de	?G=Db
t:issue date {x}	aJVE>
t:issue {x} ⏎	XH]B@
t:ist am {x}	;KW@W
t:ist bis zum	FLN^?
t:it . ⏎	JK5:e
t:it arriv by	[NHV>
t:it at the	aOMCC
t:it before we	bM@@@
t:it by {x}	8KGAi
t:it can be	2Kg6H
t:it could be	hMA>;
t:it ends on	ILdM;
t:it expir on	JNfJ;
t:it finish on	HL4Kl
t:it has to	OON;Z
t:it in an	]MC@I
t:it in the	TN?Y<
t:it in your	1LA@p
t:it into your	>KLFc
t:it must be	]N8BN
t:it no later	aM7R9
t:it on or	VOG8R
t:it on {x}	:M];U
t:it reach us	nOF99
t:it should arrive	ANHGa
t:it should be	?OIIb
t:it stop on	1LWJT
t:it to me	jOE8;
t:it to the	BM<Nc
t:it to us	MM9g2
t:it to your	N=;F^
t:it up by	iL99D
t:it was a	JNALa
t:it was due	2NHFm
t:it will be	/>O<a
t:it'll be in	<GB<i
t:its : co	GMFLa
t:its close on	@II?[
t:its end on	CLcJ?
t:its money on	9OEKj
t:its term on	CNfN:
t:jahresbeitrag von #	LaHJ=
t:john smith ⏎	;MAIl
t:julie parfitt ⏎	LL=Me
t:jury service on	LOBLa
t:just a nudge	HOfE=
t:k # ⏎	DNGCa
t:k . ⏎	HOJIa
t:katz ⏎ date	INDLa
t:kindly let us	lMC6>
t:know your number	SM>]I
t:kraftfahrtversicherung nr .	JMEKb
t:krijgt € #	:JDBf
t:ksh # .	IN:@c
t:ksh # receiv	BOMKa
t:ksh # {x}	eIDL<
t:ksh # ⏎	]C37Q
t:kundennummer # #	?BR@U
t:kyle renshaw born	GHBGg
t:können sie bis	=KXY;
t:l # #	ILDLb
t:l mrs d	JNBMb
t:la junta del	CLFJa
t:la période du	BMGLe
t:la sua patente	IM0Jo
t:la tua disdetta	AK?>f
t:lane mountain view	HN5Nk
t:last bill $	=LNPd
t:last date :	YM=KJ
t:last date for	iJ[G2
t:last date without	fMIL:
t:last day :	/GTBV
t:last day for	a6CTE
t:last day is	;LiK8
t:last day of	"Bc4N
t:last day with	=LI;e
t:last day work	IL4Gn
t:last direct debit	@_DJG
t:last look at	GNBKa
t:last pay increase	<LJMe
t:last payment receiv	>JNOb
t:last service :	>JZ?M
t:last time on	VLaH>
t:last work day	;CeCE
t:late fee of	aKGJD
t:later than the	dOLC>
t:later than {x}	=MATa
t:lawn care ⏎	5HCHk
t:le informamo de	ALaHD
t:le {x} .	P@RCO
t:le {x} ⏎	F=RSK
t:lease : {x}	JM6Jm
t:lease begin on	JOaM@
t:lease on the	>KaJH
t:lease shall be	IM<Ne
t:lease shall commence	JN9Oh
t:lease term is	<MbJC
t:lease term ⏎	GK9Kh
t:leav us on	3K8<q
t:leav your account	uA@J+
t:leav your bank	eBBY7
t:leave canada by	=Jd?@
t:leave canada on	VK]@A
t:leave it in	eL@9B
t:leave to remain	EMcD?
t:left # ⏎	?Lg@:
t:left . it	ENaM?
t:left . ⏎	?KH?^
t:left : #	GNgK9
t:let me have	OOI]>
t:let me know	@M@aJ
t:let the office	COBaB
t:let us have	kI5Q,
t:let us know	5LdCT
t:level pay at	bMHA?
t:levy $ #	bNJM?
t:liam r .	ENINa
t:library ⏎ the	@MF]J
t:lic : anx	GM;Mf
t:licence for the	@LKKY
t:licence for your	GMcK=
t:licence to occupy	DNdI=
t:licence valid from	NN<Od
t:licence you hold	FNeM;
t:limite de paiement	aJCIB
t:list . ⏎	9L>?l
t:loan # #	bLFL@
t:loan a c	aYEL7
t:loan number :	ENFMb
t:loan xx #	GGBIa
t:lodg with the	LH=VT
t:look at the	BL??e
t:look at your	<J><p
t:look for it	PJC<a
t:look out for	M@84^
t:loopt af op	BFaEB
t:lop days :	<NIOe
t:lot # {x}	CMAMe
t:lot . ⏎	DOKDc
t:lovely you're in	IOIf;
t:límite de pago	[G@AK
t:m # ⏎	UH@AW
t:m . on	VNa?;
t:m . verhoeven	EH?Cf
t:m . ⏎	=NAh;
t:made on {x}	?L_ML
t:mail no later	BMIDa
t:mandate for cineplay	>ASKa
t:manufacturer's guarantee on	MNbO?
t:marble coat cookware	?D9Cm
t:march ⏎ #	@MHMf
t:marlow road library	@MP]D
t:martha quilt example	?JDIb
t:masern mump röteln	INEIb
t:material . ⏎	@NNNa
t:me by sat	HOL>]
t:me by {x}	7KDBk
t:me have it	JOJ_?
t:me know by	@M@aJ
t:melden sie sich	AMBaG
t:member # #	HK=Ig
t:member since {x}	GLbH>
t:merci de nous	ZJ=Z8
t:meter detail bill	LODNa
t:mevrouw de wit	JJ5Ik
t:microsoft corporation ⏎	MNANa
t:mid term {x}	FN@Ge
t:minimum payment #	NKH?a
t:minimum payment $	?;LLd
t:minimum term is	IMfO:
t:minorée # €	bMIL?
t:minut of the	CMKGc
t:mise en circulation	BLAFd
t:mois de décembre	BM@Be
t:mon {x} ⏎	HIIBd
t:monday {x} .	9NBAk
t:monday {x} ⏎	JNJFa
t:money in by	aOKFB
t:monsieur ⏎ la	HNAKb
t:montant : #	GACJa
t:month $ #	eMGIB
t:month . ⏎	JI,?j
t:month and the	?LWGX
t:month commenc on	9JSJW
t:month commenc {x}	GMiN7
t:month contract ⏎	fI<?=
t:month this policy	KN@Na
t:month will be	:BIOh
t:month ⏎ from	eMGI<
t:monthly amount $	cKIN>
t:monthly service fee	;MDLe
t:monthly topical parasite	GJDHa
t:moodley kavitha dob	IIIFa
t:move out by	DLO5]
t:mr b .	=JCGf
t:mr t .	MJKLa
t:mrn : #	JM=Gf
t:mrs d .	aJ?LH
t:ms r .	KMALb
t:mump röteln #	HNDId
t:must arrive by	RL>g3
t:must ask you	NOaB<
t:must be done	XN>XE
t:must be in	pMB?1
t:must be lodg	>L]a5
t:must be paid	eI27E
t:must be postmark	cNHI?
t:must be receiv	aI7S@
t:must be renew	ENbH<
t:must be replac	>MfD;
t:must be with	HG8F]
t:must have left	8Lh4C
t:must have the	_NIa2
t:must have your	YMEa8
t:must leave canada	=Jd?@
t:must not arrive	@MTHP
t:must pay the	DNCCa
t:must reach the	CL8[O
t:must reach us	aJ;W;
t:must tell us	HOdAG
t:n # #	8IGGb
t:n # ⏎	ZD_:>
t:n . #	XK:F[
t:nach kanada :	>IZHN
t:nachzahlung # €	V5<@[
t:name : microsoft	MNANa
t:need . ⏎	NO?Md
t:need it by	gOH?=
t:need the $	bONEA
t:need to be	DLgR0
t:need to pay	OK=A[
t:net # .	kIG::
t:net # ⏎	lA:5>
t:net pay #	;LGLf
t:new amount will	@MKNc
t:new balance #	RK=L^
t:new day ⏎	FKK<c
t:new lease :	LNBJb
t:new rate #	LO@Ob
t:new rate will	CIKMc
t:new year's day	VN8[I
t:new york ny	jGMG8
t:next bill date	VI_D9
t:next meter read	BJH?e
t:next schedul read	<C>Dl
t:next service due	>HTHX
t:night from £	DMHKd
t:no # #	=KDIl
t:no . #	P?c0D
t:no . :	9KDIk
t:no : #	7J;Es
t:no : cs	IMJJb
t:no charge .	GM;Ff
t:no earlier than	=MW9a
t:no join fee	ANCAe
t:no longer be	>KTDS
t:no overdraft fees	GLDKa
t:noch bis zum	AM]=I
t:normal day new	JMMDa
t:nos . #	FNCDd
t:not a bill	DLDDb
t:not arrive after	@MTHP
t:not be deliver	9MKJg
t:not be renew	AMgK:
t:not fit for	KOaL@
t:not have to	6M=Bi
t:not paid by	_M?IF
t:not paid for	lODM4
t:noth to pay	0KC@p
t:notice . ⏎	KJ:9g
t:notice date :	HMBKd
t:notice given :	CN5Hm
t:notice no .	JN=Lg
t:notice to vacate	CNW@Q
t:nous faire parvenir	dJFA@
t:now $ #	@NHaC
t:now clos .	7MF>m
t:now due $	@[MLO
t:now due on	aLJLA
t:now pay noth	EN@Ma
t:nr . #	3B]AR
t:number # #	aDaA;
t:number # dc	kMHN5
t:number # deposit	?OHOf
t:number $ #	oNNM1
t:number . ⏎	HNHMa
t:number : #	XH?CU
t:number : ⏎	<NANj
t:number will be	DDGEb
t:number ⏎ page	CMMMa
t:nummer valt rond	>L]=K
t:nur # €	:G6@j
t:nur noch bis	=JX;T
t:ny # #	cGNN>
t:o # #	cG9CI
t:o . box	DK?Ic
t:o b .	CK1Ho
t:of # %	QKO=R
t:of # :	YI7DR
t:of # euro	aF=>G
t:of # is	XK5IV
t:of # ksh	dJFL9
t:of # on	7b9LL
t:of # per	eNLM<
t:of # was	ABINi
t:of # will	ND9H_
t:of # £	O<KNU
t:of # ⏎	n?M/:
t:of $ #	UaH6J
t:of birth :	GL9Gl
t:of date on	GLjM7
t:of due receiv	CMKNa
t:of each month	7a9DQ
t:of employee .	HL=Lc
t:of examination :	JNEIa
t:of expiration date	@HCCa
t:of expiry :	LMfL:
t:of expiry date	AElA4
t:of expiry ⏎	:@l;5
t:of grace are	iM7G<
t:of issue :	=KJI_
t:of issue date	?G=Db
t:of issue {x}	[H]@>
t:of it by	XN@Y7
t:of ksh #	GN:Fd
t:of notice :	MOCNa
t:of r #	^D@DH
t:of registration {x}	JO=Nd
t:of rs #	QEJ>Y
t:of rs .	Qa;_>
t:of service :	INdJ=
t:of term :	EOd@?
t:of the month	aDE>G
t:of the old	JNbK@
t:of the parti	?KDHe
t:of the season	<NHI]
t:of the wedd	QJ?FV
t:of this bill	9NILi
t:of this lease	IM<Ne
t:of usd #	VI9CS
t:of your account	^aEK:
t:of your passport	IOW^=
t:of your pension	9]EKM
t:of {x} .	IJ8Fa
t:of {x} to	INgM:
t:of £ #	P><4b
t:of € #	D?L6b
t:off . ⏎	BOM@a
t:off to the	COJDc
t:off your card	Q<6@]
t:off your cheque	V^JN<
t:office not later	aNBX9
t:office of the	;J><i
t:ohne abzug bis	bJDFA
t:old lease :	KM8Lk
t:on . ⏎	EHCFg
t:on : {x}	NNH8^
t:on account £	dJLG@
t:on baggage :	DJHKa
t:on file :	<FHH^
t:on its way	1^@@]
t:on medical equipment	EOGaB
t:on new year's	VN8[I
t:on or about	:J>=p
t:on or after	3HMBq
t:on or before	_>ML=
t:on or just	OO@BT
t:on sale until	INCGa
t:on the #	D_<SM
t:on the back	cJA=C
t:on the first	o@<=7
t:on the last	.?NDl
t:on the list	<N_BF
t:on the night	BMDFd
t:on the van	SM;ZG
t:on the {x}	RO=F[
t:on to it	:G=[S
t:on tuesday {x}	?NBaP
t:on us .	?MDFa
t:on your account	9:f=P
t:on your card	5:[2b
t:on your roof	BIcFB
t:on {x} !	BNCaG
t:on {x} #	AK?9f
t:on {x} :	IHV?S
t:on {x} ;	MC-PY
t:on {x} and	PWT/Q
t:on {x} for	[M9=V
t:on {x} is	GMGBa
t:on {x} or	@LCM_
t:on {x} so	[KY4?
t:on {x} the	@FFKd
t:on {x} with	8J^DJ
t:on {x} £	aGFKE
t:on ⏎ #	7APHY
t:one cheque by	aONM@
t:one go by	jOMD8
t:one in your	<M_@N
t:one weekend :	@NDBb
t:one year start	<MbJC
t:only if the	cOaD4
t:only up to	>NN@Y
t:op {x} .	[MDY?
t:open date :	DMEHg
t:open from {x}	aL5_H
t:open late on	4MC^O
t:open until #	<N>Bh
t:or before the	dNGG;
t:or before {x}	TE=9Y
t:or just after	OO@BT
t:or the barcode	?ONMb
t:or this form	CNK>b
t:or transfer it	cOJE@
t:ord # reg	HMJKa
t:order # ⏎	HKIJa
t:order by noon	BNJFc
t:order date :	>aEJ@
t:order you set	UN?ES
t:original hire date	BMCJc
t:other £ #	hLHH<
t:our account by	nMFH3
t:our client account	aOONA
t:our office by	LNaN6
t:our record show	UMVZ:
t:our ref :	DMFMa
t:our reference :	DMJKa
t:our term are	dOKM;
t:our £ #	WA:MP
t:out for it	6JE=k
t:out for the	TJ?GV
t:out of date	CHpF1
t:out of the	1HPm7
t:out of your	[a)IC
t:out on {x}	dHCP;
t:outside your door	EMW<O
t:over # s	:NEAk
t:over to us	QNC>Y
t:overdraft fees effective	GLDKa
t:owe $ #	bJCEG
t:owe you £	6KGLk
t:owe ⏎ service	>JXEM
t:owed to you	?NIHc
t:owing $ #	iIOL8
t:oyo # resort	CJFGa
t:p o .	DK?Ic
t:paga hasta el	gG??9
t:page # of	S@%?d
t:paid $ #	(DF?w
t:paid . ⏎	bK9CB
t:paid by card	/?3By
t:paid by the	1LDDp
t:paid by you	bMGL?
t:paid by {x}	GJY<Q
t:paid days :	<NIOe
t:paid for #	DOINa
t:paid for .	AGBJc
t:paid in full	JKeG?
t:paid into your	9FHLj
t:paid on or	dNGEA
t:paid on {x}	AMFFd
t:paid to the	iNID7
t:paid to you	/K5Hx
t:paid to your	AJFJb
t:paid up by	jOBI6
t:paid up to	<NhG;
t:paid with thank	DKHFa
t:paid £ #	4K=Jp
t:paid € #	?NMNc
t:paid ⏎ #	bAAGA
t:painter start on	BOA>f
t:part and labour	8L^CI
t:part £ #	fKLO:
t:pass {x} #	GJ4Ik
t:past due after	dKBK@
t:patient : mr	LMDNa
t:patient id :	GMEMb
t:patient moodley kavitha	IIIFa
t:patrick's day clos	FNIFb
t:pax s :	IOKJa
t:pax s ⏎	INIJa
t:pay # ⏎	?MILb
t:pay $ #	]GB>I
t:pay at sdge	bMHA?
t:pay at the	iNK=:
t:pay by {x}	4MIcT
t:pay by ⏎	fCLL<
t:pay date :	<NIOe
t:pay it by	iIHC>
t:pay no later	eNKI9
t:pay noth until	BNHMa
t:pay online before	fNJJ;
t:pay online by	aOOL@
t:pay period {x}	<M>Nk
t:pay the claimant	lNMH4
t:pay this amount	gKBB<
t:pay this bill	aNLI=
t:pay this by	dNMM;
t:pay you #	6NLKh
t:pay you the	1LKKp
t:pay £ #	a577K
t:payable $ #	ZGA;O
t:payable by you	pMKH/
t:payable by {x}	9NMKh
t:payable in advance	bNKF@
t:payable in full	iOJL5
t:payable on or	WJ>@O
t:payable to the	UM@CQ
t:payable to you	,J>Dv
t:payer pour le	aJGI?
t:paying your bill	aNLI=
t:payment # #	CNMOa
t:payment # $	jIMN6
t:payment # ⏎	e@IAA
t:payment $ #	;i;GP
t:payment and coverage	LOcF?
t:payment date :	,HJNt
t:payment due $	fMPO;
t:payment due :	1<A?p
t:payment due date	X5;?P
t:payment due on	8MNKh
t:payment is due	MaCB7
t:payment of #	gGHI;
t:payment of $	0DFJr
t:payment on account	l=KF9
t:payment term :	bKIL?
t:payment to you	0E?=r
t:payment will be	;W>=c
t:payment £ #	aT@:C
t:pencill you in	GOG@f
t:period # ⏎	QL9Wa
t:period . ⏎	<MXZI
t:period : {x}	@IcCE
t:period from {x}	JNmL5
t:period of charge	DKAMf
t:period of insurance	EIaFC
t:period up to	KOaBA
t:period {x} to	T>[EG
t:period ⏎ lot	?KALh
t:period ⏎ {x}	8E4Cq
t:periodo : del	ENJFc
t:periodo : {x}	INBMb
t:periodo de facturación	@LCGd
t:periodo facturado :	;MBJh
t:permit for the	FMbFA
t:pick it up	BL:>d
t:pick up from	>J:Ai
t:pick up until	<L?eE
t:piece total #	DJHKa
t:place in the	>M_[<
t:plan : #	>JhD;
t:please disregard the	@ONIb
t:please ignore the	=OGFe
t:please let us	kNH8>
t:please make sure	bOJHD
t:please note the	5K;?m
t:please pay $	aOMMA
t:please pay before	dNKN=
t:please pay by	aJIT>
t:please pay the	gMLG1
t:please pay this	bONM@
t:please remit by	aLKHE
t:please sign the	FOKa?
t:plot # b	DJ7Bi
t:plus tard le	S?LLO
t:pm . ⏎	?MG_H
t:pm on {x}	;M>=p
t:pm ⏎ to	KNk?6
t:po box #	PC[@K
t:point : #	HJ@Fc
t:policy # #	LOBNa
t:policy bd #	NO:Of
t:policy declaration ⏎	LO<If
t:policy effective date	@L-Kx
t:policy expir on	LOcI>
t:policy no .	;MELd
t:policy number :	:HJD]
t:policy period :	HHjD:
t:policy period {x}	INwM)
t:policy premium $	GKbJ=
t:policy to renew	KO?aO
t:pop in and	WJ?<Z
t:pos : #	DNH>i
t:post to you	@K[;Y
t:postmark no later	bMEA?
t:pour la période	CMHLc
t:power of attorney	EMeL?
t:power will be	QL?A[
t:premis . #	KN@Na
t:premium $ #	XEaD;
t:premium fees ⏎	INEKc
t:premium of £	bEGNA
t:prend fin le	>D[@L
t:present cover runs	IOdO=
t:previou balance $	>KOPc
t:price is due	nJD;1
t:price of #	BJAGb
t:price of one	BN?De
t:print time :	HNLEa
t:prior read :	dNON<
t:pro is over	_GUK?
t:promoción válida del	EMDHb
t:promptly . if	aNLI=
t:purevax rabi vaccine	ILEBf
t:put it right	dNG@B
t:put you on	QM@XJ
t:période du {x}	EM;Kj
t:qty : ⏎	HNLEa
t:r # #	hY:0?
t:r # .	bMFD@
t:r # paid	?N@Lh
t:r # ⏎	QMB6W
t:r . ⏎	:L=Jq
t:ra teresa bonfanti	GKBDa
t:rabi # :	>J3bE
t:rabi vaccine #	ILEBf
t:ran out on	DK9If
t:rata entro il	bLFG@
t:rate # €	iIAM9
t:rate of #	>MMJY
t:rate on your	7KeKB
t:rate shown are	@L:Ig
t:raúl prieto sanz	CL=Fg
t:re : invoice	<NNHe
t:reach the treasurer	HMCBa
t:reach us .	aKAEB
t:reach us by	kF2V,
t:reach us on	<J>?m
t:reach you by	-J5:u
t:reach you on	>NEKd
t:reach your bank	AGHBc
t:read : #	aMNMA
t:read date ⏎	DJEIa
t:ready . ⏎	@O^HH
t:ready for collection	^<A7I
t:receipt date :	GNILa
t:receipt no :	ELDJa
t:receiv $ #	NJJ@X
t:receiv thank you	fKLO;
t:receiv with thank	CMLJa
t:receiv within #	XMI@Q
t:receiv {x} ⏎	=HUFT
t:rechnung # #	/F9Cq
t:rechnungsbetrag # €	eKHJ;
t:rechnungszeitraum : {x}	JLCHa
t:recibo de #	5KIMi
t:record up to	LN@La
t:ref : #	EI?Kc
t:reference : #	DNCMa
t:refund $ #	@GE;e
t:reg . no	INHKa
t:registration as a	CLhL9
t:releas on {x}	0L?Dr
t:relevé de compte	DHBEd
t:rely on medical	EOGaB
t:remain $ #	KI_J8
t:remain in force	INbL>
t:remain £ #	gMNC=
t:remind you that	LMcG:
t:ren # {x}	HMgL9
t:renshaw born {x}	KJEJb
t:rent # paid	=MHLc
t:rent book ⏎	@OOOa
t:rent for the	eI=;B
t:rent this plot	HOELa
t:rent £ #	aJGJA
t:rental $ #	@^FLH
t:reply to this	FOEc>
t:report date :	IOHJa
t:residence premis .	KN@Na
t:respect of the	@OWMR
t:restmüll : {x}	HM=Lh
t:result will be	HJGJa
t:return after christma	CMEIc
t:return for the	BMA?g
t:return is due	=NH[Q
t:return or this	CNK>b
t:return to you	:HA:k
t:ridgefield washington #	<LeK<
t:ridzuan # ⏎	EKFHd
t:right to use	AML@Z
t:rijbewij is geldig	IKdF<
t:ring us by	BOFe<
t:rm # ⏎	NF=@_
t:road library ⏎	@MP]D
t:road tax on	PMX=L
t:road will be	AG9Bi
t:roll over .	:JWHV
t:roy ⏎ date	HLFJa
t:rs # .	bJCDB
t:rs # due	nMIB2
t:rs # is	hLGI9
t:rs # ⏎	a?2/O
t:rs . #	dS"Z:
t:rue des ecol	iMIJ7
t:runs from {x}	^F>SO
t:runs out on	LBa@B
t:runs until midnight	WNaN<
t:runs up to	>NFGa
t:régler avant le	VD8;T
t:röteln # :	HNDId
t:s # #	DM:Ji
t:s $ #	]:DSH
t:s : {x}	@MuL+
t:s avi katz	FNAJc
t:s ⏎ date	HMHHd
t:safety certificate for	MOcN=
t:said no .	eJNC9
t:sat # #	=KBLe
t:save # %	<K9Af
t:save r #	?LDKf
t:saw you on	HN@Ka
t:say so by	8KDi@
t:sc # ⏎	@ISHT
t:scaffold goes up	ANAJc
t:schedul read date	?IBHf
t:se abonará ante	=KGGc
t:se cargará en	XW=DE
t:seat # a	IJ:XS
t:second half $	HLM^@
t:second £ #	hJOM8
t:section # d	HL=Lc
t:section for detail	LOcF?
t:see the important	LOcF?
t:see you on	3H>>l
t:sehr geehrte frau	6CO>]
t:send back the	BOGc@
t:send it back	4LaFM
t:send it before	RK;9^
t:send me your	RLAb4
t:send us a	>N>i7
t:sent to your	=L?Dh
t:sera prélevé le	GbGK=
t:server # #	BLKNc
t:service addres bill	>K?If
t:service date :	:HXBO
t:service date s	4H_CH
t:service from {x}	IO;Ng
t:service period :	IM8Mk
t:service period ⏎	?KALh
t:service start date	KO7Mi
t:service will be	[J2La
t:service ⏎ next	RLC^>
t:session # {x}	CMK:h
t:sg # #	LPANa
t:shall be credit	<DFHi
t:shall be for	GM;Nf
t:shall commence on	BKDLb
t:share $ #	jKML8
t:sheet # of	:IGHi
t:should arrive by	SG>;W
t:should be finish	DNAFa
t:should be in	MLD6]
t:should be with	JK:QY
t:should clear by	GPFNa
t:should reach the	9NIaM
t:should reach you	7L><j
t:should see it	:LGIf
t:show in the	aMFAD
t:shut at #	_M?;H
t:si paga hasta	aJFIA
t:si vous payez	e@GC?
t:sich bitte bis	<MFe@
t:sie # €	aE=AI
t:sie bis zum	GK9_K
t:sie den betrag	bHEBC
t:sie den rechnungsbetrag	bMLI>
t:sie mir das	[H?PJ
t:sie spätesten am	UD?VJ
t:sig ra teresa	GKBDa
t:sign and send	HOJ^>
t:sign for the	BK>=j
t:sign on {x}	XM?IP
t:sign up before	?NCEd
t:sign up by	9K;8o
t:since {x} .	GLca5
t:since {x} and	>MT]H
t:since {x} ⏎	>GG=a
t:small busines check	AKLNa
t:so could you	fNID<
t:so if you	XOP;X
t:so that it	^NFT=
t:so that we	VM=YF
t:so you can	=MJDe
t:so £ #	fECF>
t:soit au plus	dOBB@
t:sold are not	GMDAh
t:sort it by	hNG@<
t:souscrit le {x}	;KT;S
t:spend £ #	BNLKa
t:spätesten am {x}	8HC[[
t:sr # %	BM;Jk
t:st patrick's day	FNIFb
t:staat klaar .	7GGIi
t:stand . ⏎	JO<Lf
t:stand expir on	HNaM?
t:start date :	;KIE]
t:start on {x}	@M[PI
t:start {x} #	GNQ?R
t:start {x} .	XI:Fa
t:start {x} ⏎	>Fh?>
t:state filing statu	KM?Nb
t:state pension on	GHGKa
t:statement date :	LJ9Gf
t:statement of account	CL=Hi
t:statement period {x}	LO;Ni
t:statement will be	@JGLe
t:statement ⏎ for	EMDMa
t:statement ⏎ from	MO>Nd
t:statement ⏎ this	IOEMb
t:statu : active	FKaK>
t:statu : approv	<GDEf
t:statu d #	GL;Mf
t:stay # h	DOFNa
t:still be claim	@MNVN
t:still to come	aNJM@
t:still unpaid after	bOJK>
t:still unpaid on	cLJK=
t:stop work at	@NWGR
t:stop work on	EKaGA
t:su cuenta el	VW@DH
t:su tarjeta de	HL_I?
t:submission are open	FM@]F
t:sum assur £	?LSMX
t:summon to appear	BOGHc
t:sunday to thursday	DOGBa
t:sur votre compte	IX:SK
t:surgery : flu	HOHAa
t:svp head of	GNEMa
t:switch off on	=HTJT
t:t # ⏎	=KZJP
t:take effect on	<KSKU
t:take place on	1I=Ds
t:take this from	:>KOi
t:taken care of	aMEED
t:taken from your	R?BJT
t:tan wei ling	BB@Aa
t:tard le {x}	DNG?c
t:tariff finish on	MN=Od
t:tax # %	;LEMh
t:tax $ #	hMLN8
t:tax and file	CNK>b
t:tax expir on	KNdO=
t:tax invoice ⏎	-G>Ay
t:tax on the	PMX=L
t:tax parcel #	<LNLd
t:tax voucher #	bMGF?
t:tax year ended	>MDKf
t:tax year ending	BJ5Lh
t:tax year to	IN8Lh
t:tb # #	BMJOb
t:tel : #	CLBKi
t:tell me by	>NXYF
t:tell us by	2JaT4
t:tell us what	IN@aC
t:ten work days	7M:Oi
t:tenancy of the	?LlL5
t:tenancy start date	FM<Ke
t:teresa bonfanti nata	GKBDa
t:term # :	CO>Jf
t:term # {x}	DM:Fg
t:term : #	o@T73
t:term are #	jNEK7
t:term begin :	EM7Gj
t:term begin on	CNKFa
t:term due {x}	9LJFg
t:term is for	<MbJC
t:term {x} to	CN<Fi
t:term £ #	>JJKc
t:termination of employee	HL=Lc
t:terug . ⏎	?JCCc
t:th ave .	aNJIC
t:th of each	4cGHH
t:than you paid	fGKH>
t:than {x} .	>MAUZ
t:thank for the	COLMa
t:thank for your	<LFaT
t:thank you !	=IH@i
t:thank you .	PK7RV
t:thank you for	ED9=j
t:thank you £	gFMO;
t:thank you ⏎	HJG>[
t:that fell due	=NE>e
t:that is by	RG-c?
t:that is until	[OYB<
t:that it arriv	[NHV>
t:that was to	FP>Lf
t:that we have	XNC^8
t:that £ #	dLEJ>
t:the # on	YE@JJ
t:the # st	aKDHB
t:the # th	Wa67I
t:the $ #	9H94r
t:the agreement is	;MGJg
t:the agreement you	RL=KX
t:the arrangement to	:OMNf
t:the back of	aJB@D
t:the bank holiday	NE?Ba
t:the bank said	eJDE;
t:the bank will	fIBJ=
t:the barcode on	9NILi
t:the book for	COIe>
t:the card on	9^:JT
t:the card you	9M4Do
t:the close of	gJR=9
t:the collection plann	CDKJd
t:the content will	ANMNa
t:the contract for	@MhL:
t:the date of	YK_I<
t:the day after	Ob3>N
t:the day before	nM=78
t:the day you	EOBLb
t:the desk by	MMF<a
t:the direct debit	5aECT
t:the draw is	=NE^H
t:the enclos coupon	aOKI?
t:the end of	]Fa9@
t:the even of	oNJB2
t:the fire station	@J8?j
t:the first deposit	>KFCf
t:the first of	jZ?F2
t:the first payment	P=EHW
t:the first time	Q[;HP
t:the first £	_<ENI
t:the flower rota	@OJf;
t:the form by	]MD>S
t:the free #	:Go=2
t:the fridge ⏎	FKEaB
t:the full amount	bOMK?
t:the full sum	eMBG>
t:the gate on	<MUEZ
t:the heat in	@K8Bf
t:the important payment	LOcF?
t:the instalment that	dOML<
t:the insurer has	@MBGb
t:the issue of	@JWFM
t:the keys on	KKeB:
t:the last #	GL=A]
t:the last day	5Hea;
t:the last on	a<ALJ
t:the last time	VLaH>
t:the lease begin	JOaM@
t:the lease on	AOWh4
t:the lease shall	JN9Oh
t:the lease term	9J]HJ
t:the lot .	XNI>R
t:the mail by	?LE;f
t:the meet itself	EMHKa
t:the money by	UKB=R
t:the money is	bMHI@
t:the money on	mJCA2
t:the money should	<NY>W
t:the morn of	XJA@O
t:the new amount	5GHMo
t:the new one	aL<HO
t:the new price	L_a=3
t:the new rate	HIKLa
t:the next one	KL@E[
t:the night of	[I<;T
t:the office by	VNIZ:
t:the old one	IN=Me
t:the other driver's	UM@:Z
t:the other half	hNLD:
t:the other side	?MGIb
t:the other £	hLHH<
t:the pawn shop	bMADC
t:the payment of	.GH>u
t:the period :	BL1Fs
t:the period ending	aKaN=
t:the post by	:ME@j
t:the post of	KOHIa
t:the premis on	=Mi?9
t:the price of	6H,Cz
t:the public on	BNGHa
t:the registry on	;LC]Y
t:the relevant law	@M0Jq
t:the remain £	gMNC=
t:the reminder dated	<ONIf
t:the residence premis	KN@Na
t:the rest by	ZNK@K
t:the right to	<NS]G
t:the school office	cNEL;
t:the season on	8KXAQ
t:the secretary by	BOJe;
t:the shop .	^N_G7
t:the sum of	aDFIE
t:the tax and	CNK>b
t:the tax year	>NFKe
t:the tenancy is	ANiL9
t:the term of	=MbJC
t:the treasurer by	kNB<6
t:the two year	GMaJ?
t:the validity of	BN_a:
t:the week of	5MHBp
t:the year .	dI=DC
t:the year ending	;HTET
t:the year to	YK-A_
t:the £ #	V7/+Y
t:the € #	PHB9Z
t:their £ #	OML?W
t:there is noth	<MJIf
t:there will be	>I??k
t:this agreement is	ELDKe
t:this bill by	aNLI=
t:this bill to	7MGBj
t:this by direct	BdMG:
t:this coupon .	CM8Bi
t:this from your	a8HMJ
t:this is not	@JBAg
t:this letter .	KNBb>
t:this month .	aNDKC
t:this plot since	HOELa
t:this policy will	KN@Na
t:this price is	;JNG_
t:this section #	HL=Lc
t:this up by	fNGA<
t:this will be	?^YL@
t:this year .	_H7NM
t:this year's cover	LO<Nf
t:three lump :	?OFOc
t:three week .	TJ=AV
t:three year .	9J[GS
t:three year and	BIhK9
t:through on {x}	hL@I8
t:through your door	;LKGa
t:tick the box	GODaE
t:ticket for the	TJY=J
t:ticket no .	;L>Ik
t:till och med	<EQ:Y
t:time : #	ENDKa
t:time for compliance	YH:@Z
t:time up to	bMIL6
t:title : svp	GNEMa
t:title date :	GMFLa
t:title title date	GMFLa
t:to # %	AL8Gj
t:to # :	@M^?J
t:to # am	>K=?m
t:to # on	<L=Aj
t:to # pm	>Na]<
t:to # ⏎	=F>YU
t:to an end	4H[=N
t:to avoid a	HN>Ed
t:to be clear	lNGC4
t:to be credit	aNFHE
t:to be given	aK@]0
t:to be hand	KI@aG
t:to be here	dOHD=
t:to be in	kK:0>
t:to be lodg	YK<TA
t:to be on	bN?W;
t:to be out	=MM?_
t:to be paid	dE=5F
t:to be renew	EMfH7
t:to be settl	uJ98-
t:to be submitt	8K:i;
t:to be with	VK5aA
t:to clear by	jOG<>
t:to do so	>N_T6
t:to end on	8JYCQ
t:to file form	UMC<P
t:to finish on	GO;Nd
t:to have effect	CKdA@
t:to have it	nME?3
t:to its close	@II?[
t:to its end	GNfL7
t:to its natural	FOeF<
t:to keep the	VK^=G
t:to keep your	dD?9G
t:to me by	]L>II
t:to midnight on	]O[L8
t:to pay .	jKDA;
t:to pay :	nBBE6
t:to pay anyth	:NACf
t:to pay before	?MJGb
t:to pay by	HKD=^
t:to pay it	bKB=F
t:to pay on	aJRJ@
t:to pay r	:OMNf
t:to pay the	SK<7W
t:to pay without	_MKL@
t:to pay you	#LCC}
t:to pay £	c8=>I
t:to reach us	]J;W;
t:to reach you	9NB@k
t:to run out	ENhH7
t:to say that	AL6Ai
t:to send it	_MC=L
t:to tell you	KOS?X
t:to the card	9M4Bp
t:to the court	IOHc7
t:to the end	?LLGY
t:to the office	@OIaC
t:to the public	>N<Ci
t:to this summon	FOEc>
t:to us before	@OEQV
t:to us by	aHKY0
t:to use the	AML@Z
t:to you .	=MJEe
t:to you :	"AB>~
t:to you and	AODGb
t:to you by	&KB7~
t:to you for	=OWMW
t:to you on	>DO4j
t:to you until	?NTa5
t:to you up	@O[GK
t:to you £	7KLLh
t:to your account	)Z9Fe
t:to your bank	H;A=e
t:to your card	CLN:a
t:to your door	FLHBa
t:to your saving	<]GMP
t:to your visa	SX=IL
t:to {x} :	gL=G<
t:to {x} ⏎	]7+&a
t:to £ #	.a]aI
t:told to pay	RMJ>T
t:top it up	jG<F;
t:top up of	7bBLE
t:topical parasite contr	GJDHa
t:tot en met	L>UVE
t:total # #	CLEKe
t:total # kg	DJHKa
t:total # €	b@AJC
t:total # ⏎	hJIE=
t:total $ #	OWC:R
t:total : #	<aGHK
t:total qty :	HNLEa
t:total rs .	bLJK>
t:total £ #	K;@F]
t:toward premium due	9ME<h
t:transaction # ⏎	FODNc
t:triddel # fake	aNJCA
t:trip date :	8JcFC
t:try your card	hD?H7
t:ttc : #	aQGJ<
t:turn into a	aMQJ<
t:twelve # month	@KaLI
t:two bags of	JL<Mc
t:two year .	>LlI6
t:type number .	HNHMa
t:ueber internetbank vom	FMGKb
t:uhr . ⏎	?NFaI
t:uhr statt .	CIDHc
t:uiterste betaaldatum :	^I>^:
t:um # uhr	>HBFd
t:under # s	WE9CT
t:under the plan	SJ<GX
t:unit # ⏎	8a4HN
t:unles it is	bOCKA
t:unles you tell	<Mg:E
t:unles £ #	eN?MB
t:uns eingegangen .	DM=Dg
t:until # :	AOaID
t:until # pm	9N=Ai
t:until {x} .	2]GJ]
t:up by {x}	6LD?m
t:up for level	bMHA?
t:up for the	;NILh
t:up front .	LKD:a
t:up to #	;L]CM
t:up to date	^N^A7
t:up to midnight	]O[L8
t:up to {x}	TD,>d
t:up to £	0CIaU
t:ursina caduff geb	ILEHa
t:us $ #	U?FKO
t:us . your	NM>Mb
t:us by #	@OFbA
t:us by {x}	@H^6U
t:us ein #	aNNNB
t:us have this	jMD;;
t:us know by	:N[UF
t:us know that	DM<Fc
t:us no later	QO@YH
t:us on or	PN^A8
t:us to look	?NGbB
t:usd $ #	DLKNb
t:use it before	@LTCU
t:use it by	9Ic=N
t:use of the	GOkL4
t:used up to	>MN?a
t:used ⏎ accident	FE;Db
t:usual day new	DIHBa
t:uw rijbewij is	HIhE3
t:v # #	AJ2?j
t:v # ⏎	KM<Ne
t:vaccine # year	ILEBf
t:valid from {x}	EIa>D
t:valid up to	DMnF3
t:validity of your	ENeF<
t:value £ #	ANaKB
t:van {x} tot	GMZ@K
t:van € #	A?59g
t:vehicle tax for	?LaKI
t:veos : ridzuan	EKFHd
t:vic # issue	ENENa
t:vigor hasta el	>MXFN
t:visa b #	JLILa
t:visa b a	FKFIc
t:visit $ #	CNJNa
t:vo decorrenza {x}	FNEKa
t:vom {x} bis	?ITAV
t:vom {x} ist	KO>Mc
t:von # eur	N=>Ba
t:von # euro	T^@AB
t:von # €	O447_
t:votre compte le	NYA6K
t:votre contrat santé	FM7Kg
t:voucher # ⏎	bMGF?
t:vous avez jusqu'au	XF<X7
t:válida hasta el	>IFCa
t:w e f	YH9DT
t:wage will be	@LJLc
t:want its money	9OEKj
t:was $ #	BM;Ec
t:was cancell on	NOANa
t:was clear on	BNMOb
t:was declin .	aJD@R
t:was due by	BOMGa
t:was due on	aMH>I
t:was due to	KO;Ke
t:was install on	NOANa
t:was made on	NOaOA
t:was paid by	>NMMb
t:was paid in	@NHNd
t:was taken on	BKGLf
t:washington # next	<LeK<
t:water will be	DJ;Lh
t:we ask for	jI@6<
t:we can hold	eJ7:K
t:we can only	<Od^7
t:we confirm that	@NBMe
t:we expect to	CMMEc
t:we gave you	8KcBC
t:we got your	7GGFh
t:we had your	@J?Ni
t:we have it	@M@aU
t:we have your	jLK>A
t:we hold it	dOR:@
t:we hope to	aNF<L
t:we look at	HNBEd
t:we must ask	NOaB<
t:we must have	^MOT5
t:we must receive	dOIF@
t:we need it	fOKD<
t:we need the	fNGT5
t:we need to	QNGZ>
t:we owe you	.I@Ks
t:we pay you	:MHIg
t:we receiv your	<LKKe
t:we will collect	XcFI7
t:we will pay	4HGKm
t:we will send	7JLHj
t:we will take	iAMO8
t:we wrote on	?MIMc
t:we'd be grateful	cMJE@
t:we'd like to	IOJ=g
t:we'll charge your	2cFJQ
t:we'll collect this	<cLE?
t:we'll have the	DG=@d
t:we'll keep it	LLW_7
t:we'll take the	_8KNG
t:we'll try again	SGH?T
t:we're chang our	ANGLa
t:we've seen your	EOHHa
t:wednesday {x} ⏎	:Na:Q
t:week # in	HOHIa
t:week . ⏎	]KB?I
t:week before you	^L?=K
t:weekend : {x}	BNBCb
t:went through on	ALEOa
t:what you owe	kL@>6
t:what you paid	5LJ;l
t:wheeler loan xx	9LEJh
t:when to file	UMC<P
t:when you fetch	aKKIA
t:which was due	EOCKb
t:which will be	;]=LR
t:wij verzoeken u	aLJE>
t:will be a	>KFJe
t:will be added	WB=DU
t:will be asked	a@?_;
t:will be at	6IYBZ
t:will be automatically	JbKM=
t:will be back	CMKJa
t:will be bill	n=EN3
t:will be cancell	?LgK=
t:will be charg	"uG<8
t:will be claim	?[DDN
t:will be clos	8GVGS
t:will be collect	:]F@M
t:will be credit	9>ALo
t:will be debit	bI4EO
t:will be deduct	2_ENW
t:will be draft	@MKNc
t:will be drawn	d?AK@
t:will be hand	6IBHm
t:will be heard	IKCKa
t:will be held	<HF^K
t:will be in	(BY/h
t:will be includ	7@BLm
t:will be made	5JHIm
t:will be mail	>I=aO
t:will be off	=HJ@h
t:will be on	)8CZa
t:will be out	DFFEa
t:will be outside	GOJIa
t:will be paid	:=8Gp
t:will be post	>K>Ci
t:will be present	Y>@LS
t:will be produc	BLHNc
t:will be publish	HFDMa
t:will be put	b;:?F
t:will be ready	@D<aN
t:will be releas	?I?Cg
t:will be renew	GM:Lg
t:will be return	=LGDf
t:will be sent	OE?D]
t:will be shut	8I4Ct
t:will be taken	a^7A@
t:will be with	AJIIc
t:will bring it	=LF=h
t:will cease on	@DUHQ
t:will cease to	GLdH<
t:will collect £	^ZFN:
t:will come on	CMJDd
t:will expire on	1<JdG
t:will go into	FCKNc
t:will go off	aC>LD
t:will go to	OE>Ba
t:will have the	8MFFh
t:will leave your	KeCH@
t:will no longer	;HeA@
t:will pay the	;LGEh
t:will pay you	<LILd
t:will reach you	9M;Ik
t:will reach your	DIMNa
t:will show on	?KFHe
t:will stop on	HLgL9
t:wind up on	;FZAN
t:winter fuel payment	4MGFj
t:wir bitten um	OF9^:
t:wir buchen den	dFMO>
t:wird ihnen bis	AKLJa
t:wit ⏎ uw	CAI@]
t:with $ #	X>@<W
t:with effect from	9FVCU
t:with me by	kNG=8
t:with thank .	AN6Dm
t:with the employer	LNBNa
t:with the one	;_]L=
t:with us before	VL5XM
t:with us by	jJ_4%
t:with us is	<KS=Y
t:with us on	SNdD:
t:with us will	DK^>I
t:with you by	)F30~
t:with you on	COFHb
t:with your salary	;BGJg
t:within # days	dB&^:
t:within # hour	?MGZZ
t:work : {x}	ON;Kf
t:world book day	:I;YU
t:would be grateful	bOLFA
t:would have been	9NKFh
t:would like to	aMJBE
t:would you let	IOEaB
t:write to the	COEc=
t:write to us	=O_W=
t:x r #	lE>L4
t:x £ #	,[]NN
t:year . it	>MdG?
t:year . the	?MaJQ
t:year . those	QN_J>
t:year . you	IOaL@
t:year . your	@HSFR
t:year . ⏎	0G3Ku
t:year fixed rate	HO@Nc
t:year {x} to	EM3Lo
t:york ny #	jGMG8
t:you # by	<ONJd
t:you $ #	+I7?x
t:you . the	ZL^>=
t:you . your	>ODNg
t:you . ⏎	NH4PZ
t:you : #	UK>=R
t:you are requir	TKa?>
t:you are to	]OB;O
t:you at the	(JRYb
t:you book before	ANGEc
t:you book by	4MAUa
t:you by {x}	@LDRa
t:you can get	FMCHb
t:you can give	XOK>V
t:you can have	XN9<a
t:you can keep	>MK<[
t:you can pay	aM@KH
t:you can send	:N]9V
t:you can spend	?MTg5
t:you can still	MN<9a
t:you can't make	AOFaF
t:you cannot pay	aNLI=
t:you do not	1M4^b
t:you don't have	=OCFd
t:you down for	=NVQO
t:you fly home	AO6aM
t:you for settl	:MKEf
t:you for your	QI8Ha
t:you gave on	IN>Ie
t:you have #	QIi>0
t:you have been	_LL?I
t:you have not	SO^A<
t:you have the	KJF5a
t:you have to	QM9b:
t:you have until	gKI3>
t:you hold for	DMhF7
t:you hold with	EMfG9
t:you in for	IOKEa
t:you leave canada	VK]@A
t:you let us	XNSQ:
t:you like until	8bUG<
t:you moved out	INBIa
t:you must have	6Lm/<
t:you must tell	@NbGD
t:you need not	7NHIi
t:you need to	hJD['
t:you no later	<OY>Y
t:you on tuesday	DOGHb
t:you on {x}	=La9R
t:you order by	COFBd
t:you owe $	bJCEG
t:you paid $	9HJ?h
t:you paid for	2H9]j
t:you paid on	5MKIl
t:you paid with	BNAIb
t:you pay the	dMJJ>
t:you rs #	BNMNa
t:you said you'd	gJDI8
t:you set up	UN?ES
t:you should see	8KFHi
t:you sign on	RL=KX
t:you sign up	BNE@e
t:you sort it	aMCC?
t:you tell us	>LaJG
t:you that the	QME=]
t:you through to	<LTCS
t:you to pay	OJ><[
t:you to stay	=OhG?
t:you told us	GNAEd
t:you took out	JNgL9
t:you up to	XM]96
t:you will be	BHaDG
t:you will have	;MYGZ
t:you will not	?HPFY
t:you will see	:EINi
t:you won't be	;L6Fk
t:you £ #	2=5>s
t:you'll be paid	7FDKl
t:you'll have it	<NUD]
t:you'll have the	7MWCd
t:you're in the	IOIf;
t:you're on the	]M@=O
t:your # %	DNjN6
t:your # month	:KtJ0
t:your $ #	NF:;]
t:your . ⏎	=MHCe
t:your account by	,F>Cx
t:your account on	^O2?I
t:your agreement for	GMkL5
t:your annual statement	BJBIe
t:your appointment with	FKD6h
t:your autopay mandate	>ASKa
t:your bank account	6a[9I
t:your bank by	4EC8q
t:your bank on	_a5@4
t:your bank within	<JCCg
t:your bill of	[<DMQ
t:your bill promptly	aNLI=
t:your blue badge	KMaN@
t:your card .	:KS@a
t:your card again	_D;GJ
t:your card by	K;48a
t:your card ending	YVQL?
t:your card in	?OFOc
t:your card on	aGF9M
t:your card says	=D]EH
t:your card will	a^BI9
t:your check by	eOIG;
t:your check up	HNDCc
t:your cheque account	V^JN<
t:your claim for	KNBLb
t:your claim on	@LLMb
t:your cloud storage	CEX@P
t:your debit card	[>XNE
t:your deposit of	AOHHb
t:your door by	BOC?f
t:your driv licence	NOgM:
t:your employer has	:N>Ff
t:your energy bill	CNMNa
t:your expens claim	?KNMb
t:your first day	5J9a[
t:your fixed term	MObN>
t:your form of	FOGJb
t:your free month	aG*Ea
t:your free trial	FIkL5
t:your in by	aOFCC
t:your june payment	Ta=<E
t:your last day	DO3Kl
t:your last direct	@_DJG
t:your letter of	JM?Md
t:your maternity pay	EN>Nf
t:your moor at	:MKG[
t:your move :	BKCHc
t:your name on	8N=bL
t:your new card	>E;@h
t:your new deal	CNaMB
t:your next bill	7GDIi
t:your nominat account	;JJKg
t:your old passport	LO>Lb
t:your old phone	FL?W[
t:your pay on	6^KOO
t:your payment by	cOKK=
t:your payment of	DDBGb
t:your payment on	/<FLr
t:your professional indemnity	BMcL?
t:your registration as	DLdM>
t:your return is	FOJ@c
t:your return on	@KB_E
t:your return or	CNK>b
t:your right to	BNkF6
t:your salary on	5a:H]
t:your saved card	7[FIX
t:your saving account	UY>JH
t:your share of	HMB>a
t:your state pension	CGDHc
t:your student visa	HOiH8
t:your subscription .	DNELa
t:your tax return	2J@bY
t:your trial of	bLWL3
t:your wage on	jC=?=
t:your £ #	V98=V
t:your € #	bM[G8
t:zahlbar ohne abzug	aLFHA
t:zahlen sie spätesten	ZKEZ<
t:zeitraum : {x}	LO@Lc
t:zu # %	9I9Ej
t:zu zahlen #	aIEI?
t:zusätzliche ip #	BLKNc
t:{x} ! ⏎	aMFT>
t:{x} # #	1A9A~
t:{x} # $	?DFLe
t:{x} # :	F@XNJ
t:{x} # am	6D6V[
t:{x} # b	FLaKA
t:{x} # mile	GJ4Ik
t:{x} # pm	?J>4p
t:{x} # to	GL<RU
t:{x} # €	h<CB=
t:{x} # ⏎	*V1Ug
t:{x} $ #	a",?K
t:{x} . first	a:;5I
t:{x} . from	8a<JI
t:{x} . if	.I+eS
t:{x} . it	KJM:[
t:{x} . la	:M>Eg
t:{x} . no	;MC@i
t:{x} . on	1J]FT
t:{x} . pay	lMGC4
t:{x} . to	aF>EL
t:{x} . we	XIX8G
t:{x} . we'll	4D5Y^
t:{x} . we're	RKD@Z
t:{x} . you	eFABR
t:{x} . your	XA64a
t:{x} . ⏎	%?0ci
t:{x} : #	XH?;X
t:{x} : $	cMBJ?
t:{x} : £	VI8KX
t:{x} ; the	eHTB:
t:{x} ach deposit	;MNOf
t:{x} after #	BMFGb
t:{x} and ending	TKhM5
t:{x} and ends	INlM5
t:{x} and have	dM@D?
t:{x} and open	HNJCc
t:{x} and reopen	DNBFe
t:{x} and should	@L=>g
t:{x} and the	UG/3_
t:{x} and we	aKE?C
t:{x} and your	>N1_f
t:{x} and {x}	)E.E}
t:{x} at #	8?^RO
t:{x} at the	TJB;X
t:{x} balanc payment	CNMOa
t:{x} beginn balance	@MOO_
t:{x} blood pressure	GIGGb
t:{x} date :	BL>Lh
t:{x} date due	pNJK0
t:{x} date of	HMaLA
t:{x} delinquent after	=KMNc
t:{x} for #	BNDOd
t:{x} from #	@LDKa
t:{x} march ⏎	@MHMf
t:{x} mon {x}	HIIBd
t:{x} monday {x}	JNJFa
t:{x} mrs l	IL>Kb
t:{x} paid ⏎	oJ?@1
t:{x} please .	ENJGa
t:{x} purevax rabi	ILEBf
t:{x} r #	(g4EJ
t:{x} rechnungszeitraum :	KNELa
t:{x} rent #	@IIKb
t:{x} rt #	EJJKc
t:{x} so that	9N]HV
t:{x} so the	9MJHi
t:{x} to {x}	f69KK
t:{x} tot en	@M;Cl
t:{x} um #	CIDHc
t:{x} used ⏎	GJCEa
t:{x} {x} #	GMIKa
t:{x} {x} july	=J<Kk
t:{x} {x} {x}	WJ:CY
t:{x} {x} ⏎	R<R*V
t:{x} £ #	]jBP+
t:{x} € #	i?DF;
t:{x} ⏎ #	cTa"1
t:{x} ⏎ $	[c=H/
t:{x} ⏎ a	[LZI@
t:{x} ⏎ aais	GJ?Af
t:{x} ⏎ account	CHD@e
t:{x} ⏎ amount	eMLF<
t:{x} ⏎ annual	JMJBa
t:{x} ⏎ application	DNLa@
t:{x} ⏎ balance	gKG@;
t:{x} ⏎ bill	>L9Hn
t:{x} ⏎ book	COBBe
t:{x} ⏎ check	GL;Kf
t:{x} ⏎ collect	a><?V
t:{x} ⏎ concert	?LGId
t:{x} ⏎ date	VDF6Y
t:{x} ⏎ departure	HJ?Ec
t:{x} ⏎ die	EL?Cd
t:{x} ⏎ discharg	DKDDe
t:{x} ⏎ due	ID;TU
t:{x} ⏎ end	FMcJ;
t:{x} ⏎ expir	DIqD/
t:{x} ⏎ fecha	YI=;R
t:{x} ⏎ first	;J?<l
t:{x} ⏎ for	?N4Fo
t:{x} ⏎ fri	FMJCd
t:{x} ⏎ friday	ELGCa
t:{x} ⏎ gas	LNBMb
t:{x} ⏎ in	EMJ<a
t:{x} ⏎ instalment	dKMM<
t:{x} ⏎ last	jW64<
t:{x} ⏎ new	[H4Ba
t:{x} ⏎ next	B0]TC
t:{x} ⏎ notice	HM:Ii
t:{x} ⏎ on	FL<Ff
t:{x} ⏎ paid	:M8Fq
t:{x} ⏎ pass	HL7Ki
t:{x} ⏎ passport	CM8[]
t:{x} ⏎ payment	eBGE?
t:{x} ⏎ period	DK7Mm
t:{x} ⏎ real	HIJ?e
t:{x} ⏎ receiv	@NLEc
t:{x} ⏎ second	]DE3R
t:{x} ⏎ service	9J_:J
t:{x} ⏎ start	DNDLc
t:{x} ⏎ statement	CNGLb
t:{x} ⏎ summer	IO?Df
t:{x} ⏎ tax	FNaLB
t:{x} ⏎ term	BM5Do
t:{x} ⏎ to	5DqD8
t:{x} ⏎ u	AM@Ch
t:{x} ⏎ valid	>Et;/
t:{x} ⏎ valuation	AI=<g
t:{x} ⏎ we	5JD?l
t:{x} ⏎ we'll	g6@<A
t:{x} ⏎ you	QF4VU
t:{x} ⏎ your	<JH7a
t:{x} ⏎ {x}	KMGCb
t:{x} ⏎ £	X9FIO
t:£ # .	_I2"V
t:£ # a	OaJ5K
t:£ # and	_B>8P
t:£ # are	bNEED
t:£ # arriv	CKEIa
t:£ # back	@KG9f
t:£ # by	S>AQN
t:£ # cash	8I]FP
t:£ # come	=F:Mk
t:£ # deposit	@OOJa
t:£ # due	G;B2a
t:£ # each	ZAC=M
t:£ # fitt	CNKCb
t:£ # for	_5,QI
t:£ # from	W]@DC
t:£ # goes	]@:JK
t:£ # has	oMHA5
t:£ # if	[G<3P
t:£ # in	P9;QW
t:£ # is	aZ94B
t:£ # must	mMIB6
t:£ # now	eKGO<
t:£ # of	:M]DT
t:£ # off	:MAGl
t:£ # one	]I@LF
t:£ # open	aGLH@
t:£ # or	dMF;E
t:£ # paid	C9@Bb
t:£ # per	_IF@E
t:£ # please	jKKD5
t:£ # pp	AIJIf
t:£ # reach	AFIDf
t:£ # settl	6IKIi
t:£ # this	aH=?U
t:£ # through	bLCK@
t:£ # to	aAQ-D
t:£ # total	:NNLf
t:£ # was	;KHMl
t:£ # when	aIIMC
t:£ # will	H]2?Q
t:£ # with	VE<FR
t:£ # within	XM=JM
t:£ # you	:MINg
t:£ # {x}	f5<Z;
t:£ # £	LY3CU
t:£ # ⏎	TQA"[
t:ª parte il	;LEJg
t:ª rata entro	bLFG@
t:à # h	JL=g7
t:à payer pour	aJGI?
t:à régler avant	VD8;T
t:à son terme	IMaJ>
t:à échéance le	=IYEO
t:überweisen sie #	dMGD>
t:überweisen sie den	hIE:>
t:überweisen wir ihnen	<MKMc
t:überwiesen . ⏎	?ICYT
t:€ # .	^Z54J
t:€ # by	dJE6B
t:€ # clear	>NNOb
t:€ # for	S]6AH
t:€ # from	PZ>JI
t:€ # in	3LABn
t:€ # is	CKCCb
t:€ # paid	?MZKO
t:€ # per	9KbCG
t:€ # receiv	?KYKL
t:€ # until	UK:BV
t:€ # voor	<LIJe
t:€ # want	PJIa9
t:€ # will	6G=Kl
t:€ # wordt	pIFL0
t:€ # €	@ICLk
t:€ # ⏎	TRH"O
t:€ . das	NH>KW
t:€ . ⏎	aS.2I
t:€ au plus	MM@GV
t:€ ist am	>MHNc
t:€ le {x}	gLJJ:
t:€ si paga	MFHa:
t:€ si vous	bNKI?
t:€ wird ihnen	AKLJa
t:€ ⏎ #	bHLN?
t:€ ⏎ auszahlung	<FABf
t:€ ⏎ bitte	gGE><
t:€ ⏎ con	aMGGA
t:€ ⏎ der	2REDa
t:€ ⏎ exigible	jCFJ7
t:€ ⏎ fecha	Z/D>O
t:€ ⏎ fällig	]E9CI
t:€ ⏎ la	FD?D_
t:€ ⏎ prélèvement	f9EK>
t:€ ⏎ zahlbar	VD<CP
t:€ ⏎ à	sD@B.
t:€ ⏎ échéance	l=:J5
t:₹ # ⏎	>ECGh
t:⏎ # #	#A5F~
t:⏎ # %	bJ/@M
t:⏎ # .	"=:2~
t:⏎ # :	7I[EK
t:⏎ # b	?JoB3
t:⏎ # dob	DK9Kj
t:⏎ # e	aHLMA
t:⏎ # ksh	bIGL?
t:⏎ # n	KM3Mf
t:⏎ # nd	T]D?E
t:⏎ # st	N^@=H
t:⏎ # week	6H4dK
t:⏎ # {x}	a=%CH
t:⏎ # ª	XH>BQ
t:⏎ # €	aHFMC
t:⏎ $ #	yc'4%
t:⏎ a cheque	<MMJd
t:⏎ a second	eNLM;
t:⏎ aais :	GJ?Af
t:⏎ ab #	ELDKa
t:⏎ abrechnungszeitraum :	IM?Id
t:⏎ account #	BNKOc
t:⏎ account :	?LBLg
t:⏎ admitt :	HLDJc
t:⏎ all on	BCFIb
t:⏎ amount due	JGG@Z
t:⏎ annual meet	BLI;j
t:⏎ as we	FOLJa
t:⏎ at the	6NHIm
t:⏎ autopay schedul	?aIKC
t:⏎ balanc payment	cINN=
t:⏎ balance on	CHMNa
t:⏎ bei zahlung	cMIM=
t:⏎ bill date	GG5Fe
t:⏎ bill dt	@LKLd
t:⏎ bill period	=M)L~
t:⏎ bill to	kMDI7
t:⏎ bite #	fJIL;
t:⏎ bizdate :	GIFIa
t:⏎ book #	GM?Jf
t:⏎ book by	;JZ:S
t:⏎ book for	KNGCe
t:⏎ book on	ANGLb
t:⏎ can you	QN@c6
t:⏎ card expir	IJjM4
t:⏎ certificate valid	OOaL?
t:⏎ charge for	GKIKa
t:⏎ check date	AK@Mg
t:⏎ clas #	?LfC<
t:⏎ clos :	=K?@u
t:⏎ clos date	@MBJg
t:⏎ clos for	HOFAd
t:⏎ come and	HNA:i
t:⏎ con reducción	aMGGA
t:⏎ could you	cOLC<
t:⏎ cover effective	GN>Of
t:⏎ coverage :	=Kd>A
t:⏎ d #	;Ed@>
t:⏎ dagteken :	HKDIa
t:⏎ date :	"B"H~
t:⏎ date and	HNHHb
t:⏎ date due	iF3a(
t:⏎ date issu	INDMa
t:⏎ date limite	aKEL@
t:⏎ date mail	BMDJf
t:⏎ date of	JG>UZ
t:⏎ date prepar	HNAKb
t:⏎ date time	AMJKe
t:⏎ dated :	:C:@s
t:⏎ datum :	EH=Dj
t:⏎ dd :	?IBBl
t:⏎ delinquent after	lF8J2
t:⏎ delinquent if	bLJJ>
t:⏎ depart date	GODLa
t:⏎ deposit receiv	@MOOa
t:⏎ der betrag	<_EHM
t:⏎ direct debit	/WHDY
t:⏎ discharg :	HMEEc
t:⏎ dob :	IK?Fi
t:⏎ doc no	<MHMi
t:⏎ du {x}	KN@M_
t:⏎ due :	Xa*X4
t:⏎ due by	SBE/Y
t:⏎ due date	X4'UK
t:⏎ due in	PIH<X
t:⏎ due on	mLEG4
t:⏎ due to	9JJ>i
t:⏎ effective :	HM?Ji
t:⏎ effective date	>K6Jq
t:⏎ effective {x}	LNjM6
t:⏎ ending balance	?KHOe
t:⏎ exp .	?EUDP
t:⏎ expiration :	EIhA8
t:⏎ expiration date	IMaK@
t:⏎ expiry of	IMbL>
t:⏎ factuur #	EKDLb
t:⏎ fait à	@J;;h
t:⏎ fall due	gMBH;
t:⏎ fecha de	HV']N
t:⏎ file form	UMC<P
t:⏎ final date	bMEO>
t:⏎ final day	WL@JR
t:⏎ final payment	E<JM^
t:⏎ finanzreport nr	DJCLc
t:⏎ first day	<K@>l
t:⏎ first lesson	8LLKi
t:⏎ first payment	H;HK^
t:⏎ flat #	[F/7X
t:⏎ for the	AM/Ju
t:⏎ from {x}	=Ib;B
t:⏎ fällig am	YA09R
t:⏎ für die	7JZJN
t:⏎ good for	<MNI[
t:⏎ good until	GMkK4
t:⏎ gültig ab	FK9Ih
t:⏎ gültig bis	DKN@U
t:⏎ gültig vom	KLcL=
t:⏎ health form	HOJe9
t:⏎ het bedrag	>NLMb
t:⏎ if it	MM7Ea
t:⏎ if we	[N_R2
t:⏎ if you	+JSUS
t:⏎ if your	HO@c?
t:⏎ ihr vertrag	KM=Lf
t:⏎ ihre kündigung	NOAOa
t:⏎ il tuo	>GW:Q
t:⏎ in force	HJa?C
t:⏎ in witnes	FNHJa
t:⏎ in your	BJGCb
t:⏎ instalment #	h>KL;
t:⏎ instead of	?N?Mg
t:⏎ inv #	=NKOe
t:⏎ invoice #	>KGEf
t:⏎ invoice date	aD;BJ
t:⏎ issu {x}	HNbNB
t:⏎ issue date	OJ6Gf
t:⏎ it is	>N@aH
t:⏎ it was	HN=Jf
t:⏎ it will	GNCMb
t:⏎ january £	@OOOa
t:⏎ kindly pay	aNNJC
t:⏎ la signature	HNAKc
t:⏎ last date	jH8H8
t:⏎ last day	O@U-O
t:⏎ last service	BK-Is
t:⏎ le informamo	ALaHD
t:⏎ lot #	?KALh
t:⏎ lovely you're	IOIf;
t:⏎ mail date	JOFGb
t:⏎ maturity date	:KaEF
t:⏎ merci de	QKBb9
t:⏎ move in	CNFBd
t:⏎ net #	4KHKl
t:⏎ net pay	?NMNa
t:⏎ next :	eC4f,
t:⏎ next bill	?LELa
t:⏎ next due	7K;Y]
t:⏎ next inspection	?G._R
t:⏎ next meet	9IA^K
t:⏎ next payment	K9B@[
t:⏎ next service	DIfL7
t:⏎ next statement	D>JCe
t:⏎ not later	oL9:2
t:⏎ not valid	GNaFE
t:⏎ notice date	AL9In
t:⏎ office clos	:KB5m
t:⏎ open balance	@NMOb
t:⏎ ord #	HMJKa
t:⏎ order by	@MGHd
t:⏎ our term	eOMO;
t:⏎ owing to	=OMNe
t:⏎ page #	@KDKf
t:⏎ paid by	1KJMo
t:⏎ paid in	:NLMe
t:⏎ paid to	?N@Md
t:⏎ parish hall	ENIAg
t:⏎ patient :	IMHLa
t:⏎ pay by	rKHK/
t:⏎ pay date	-JGMs
t:⏎ pay on	cMKM=
t:⏎ pay period	9L:Mt
t:⏎ pay this	aNNN@
t:⏎ pay £	eOJN<
t:⏎ payable by	pLJI0
t:⏎ payable in	hNIL7
t:⏎ payable on	oKHL1
t:⏎ payable to	0KGHp
t:⏎ payment #	gHKN:
t:⏎ payment date	7IKNj
t:⏎ payment due	T3>5S
t:⏎ payment is	CbKE:
t:⏎ payment must	aNNFF
t:⏎ payment receiv	:IOOg
t:⏎ payment term	bKIL?
t:⏎ period :	GK<Ih
t:⏎ period ending	IL8Mj
t:⏎ period of	;HUEQ
t:⏎ period {x}	BK'Ky
t:⏎ periode :	HM=Kg
t:⏎ periodo :	>L>Cq
t:⏎ pick up	CH<<m
t:⏎ please disregard	@ONIb
t:⏎ please let	SN?]:
t:⏎ please pay	oKIG1
t:⏎ please remit	iKEB<
t:⏎ please sign	HOKd;
t:⏎ policy effective	CM4Lq
t:⏎ policy period	GHeD?
t:⏎ price held	@MDMd
t:⏎ print :	LNIAe
t:⏎ print date	9LDEk
t:⏎ print time	HNLEa
t:⏎ prior read	dNON<
t:⏎ promoción válida	CL?Ge
t:⏎ purchase date	ELFMa
t:⏎ période du	LN>Nd
t:⏎ r #	a<7BF
t:⏎ re :	@OLIb
t:⏎ real tree	?HA[O
t:⏎ receipt #	HLKJa
t:⏎ receipt :	GKFBd
t:⏎ receipt date	GNILa
t:⏎ record date	;MFKd
t:⏎ ren #	>GXEP
t:⏎ renew by	<Jj>3
t:⏎ renewal date	=IjG8
t:⏎ rent for	=MIMi
t:⏎ return to	DNDf<
t:⏎ see the	GNaBD
t:⏎ see you	;LE>i
t:⏎ serv by	HN@=g
t:⏎ service charge	9KENj
t:⏎ service date	-Db=I
t:⏎ service from	HN;Mi
t:⏎ service period	HL:Mj
t:⏎ session #	>LI3n
t:⏎ sheet #	@KIId
t:⏎ sign by	HOFHa
t:⏎ spend £	BNLKa
t:⏎ start :	JNCIe
t:⏎ start date	>M<Il
t:⏎ start your	ENJFa
t:⏎ start {x}	ELvH*
t:⏎ statement date	=JFHg
t:⏎ statement period	NO@Nc
t:⏎ statu :	HKbJ=
t:⏎ su tarjeta	JMaJ@
t:⏎ suite à	9K@Hk
t:⏎ tax year	HN3Km
t:⏎ term #	=JND_
t:⏎ term start	IOFFa
t:⏎ thank for	7KGLj
t:⏎ thank you	;JBJj
t:⏎ the agreement	4NDNp
t:⏎ the committee	]KH=I
t:⏎ the concert	ANJ>g
t:⏎ the council	[M@HO
t:⏎ the court	:LBEl
t:⏎ the last	aM@JC
t:⏎ the lease	?KTJS
t:⏎ the new	HM6Jk
t:⏎ the next	AMJGa
t:⏎ the other	]N^G8
t:⏎ the payment	AKMMa
t:⏎ the tax	CNK>b
t:⏎ this agreement	LNAMc
t:⏎ this certificate	LObL>
t:⏎ this is	;MMJb
t:⏎ this price	=L?Ng
t:⏎ this year's	LO<Nf
t:⏎ to be	BGNAa
t:⏎ to change	?OHf;
t:⏎ to reach	bLH7N
t:⏎ total #	cLMM;
t:⏎ total amount	qMMK-
t:⏎ trip date	=JbEC
t:⏎ uiterste betaaldatum	hFFJ8
t:⏎ use by	=HG6e
t:⏎ v #	AKF=j
t:⏎ valid :	KLfB<
t:⏎ valid thru	JMeJ<
t:⏎ valid till	=JNaH
t:⏎ valid to	DIa@G
t:⏎ valid until	CHH<a
t:⏎ valid {x}	GKaLB
t:⏎ validity :	IIaBA
t:⏎ vertragsende :	@FRAS
t:⏎ void after	;ESJV
t:⏎ vom {x}	MOBLa
t:⏎ votre carte	DMhH7
t:⏎ ward #	CJFJc
t:⏎ was due	DMLFa
t:⏎ we are	LL=>d
t:⏎ we can	YK>[B
t:⏎ we have	CNDEg
t:⏎ we hope	>OMAf
t:⏎ we need	nMC=3
t:⏎ we will	@gDBP
t:⏎ we'll be	KNKDd
t:⏎ we'll collect	PdJB5
t:⏎ we'll drop	?GLKc
t:⏎ when :	VF;VM
t:⏎ wir bitten	cKIJ?
t:⏎ wir überweisen	;LJMd
t:⏎ withdrawal date	fIBM:
t:⏎ you are	=M]-Q
t:⏎ you can	NF7aN
t:⏎ you have	cKJ@B
t:⏎ you may	7LIe@
t:⏎ you must	UM5i7
t:⏎ you paid	4N@Lj
t:⏎ you told	GNAEd
t:⏎ you were	[N<MN
t:⏎ you will	8FDJl
t:⏎ your #	;KNKV
t:⏎ your balance	6IHOl
t:⏎ your bill	EMCLd
t:⏎ your card	VYYF?
t:⏎ your first	KK:Ge
t:⏎ your last	<hBJ?
t:⏎ your lease	CMcMD
t:⏎ your licence	EMaHD
t:⏎ your new	VJ_K>
t:⏎ your next	@MJJd
t:⏎ your policy	KMdM=
t:⏎ your present	JNaL?
t:⏎ your two	INaKA
t:⏎ zahlbar bis	[B6;N
t:⏎ zeitraum {x}	GM=Mf
t:⏎ {x} #	6JmJ6
t:⏎ {x} through	:KLLZ
t:⏎ {x} to	<IH@]
t:⏎ £ #	e26<G
t:⏎ à payer	iH@D6
t:⏎ à régler	lG?B4
t:⏎ € #	^D8EM
w:!	4L4Es
w:#	[DDEa
w:$	sY7/D
w:%	U@I5]
w:.	N?JNf
w:?	z9-D9
w:aa	9BN>d
w:aadhaar	=LF_P
w:aais	GJ?Af
w:ab	]2C+Y
w:abara	;LOIZ
w:abbiamo	ENEBa
w:abbonamento	>GW:Q
w:abbuchen	@JJKc
w:abbuchung	k;?C6
w:abc	;E[CN
w:abgebucht	<^FJM
w:able	AIV1V
w:ablesung	EGBGa
w:aboard	FM@d@
w:abonar	]I98K
w:abonnement	CTZ7N
w:about	,@K[^
w:above	PDZ.N
w:abrechnungszeitraum	AG8Am
w:abroad	UC>YS
w:abschlag	UGF@T
w:abzug	pF:>5
w:accept	Q<Q_<
w:acceptance	TJ>@^
w:acces	QDk37
w:accident	PA@@]
w:accommodation	5@aTS
w:accord	CJXa=
w:accordance	XN:N]
w:account	gM3JJ
w:accreditation	@LFH]
w:acct	>^BJP
w:ach	.@HKt
w:achat	GI<Ie
w:achetée	>H7Kh
w:achterberg	XL?HZ
w:acquitter	jL@G5
w:acros	YI<CU
w:act	@NNL_
w:actie	=C*;s
w:action	Fa1SR
w:active	9D^8L
w:activity	;I7Dp
w:actual	FHGDk
w:add	fD=MA
w:added	8:,4y
w:additional	ZI=DQ
w:addres	1C_HU
w:adeyemi	TF9CW
w:adjust	AOJNd
w:adjustment	;AAHo
w:administration	PK<EV
w:administrator	?M?]S
w:admission	PD;7h
w:admit	1@c6I
w:admitt	GC;?k
w:adopt	DMHHa
w:adult	?HW9]
w:advance	n9A2>
w:advise	^O^E;
w:ae	FLGDe
w:af	W]Z<:
w:affect	8F6Fn
w:afresh	GMdG:
w:after	P;n3B
w:afterward	8<a6Q
w:again	BDBHe
w:against	aCPIA
w:age	>I<@i
w:agency	dGWU7
w:agent	?BRMY
w:agm	M?3WU
w:ago	YOcE:
w:agre	XNX)H
w:agree	RM>YJ
w:agreement	0Ft>K
w:ahead	XZ3AO
w:aid	G;]aA
w:aids	>KdED
w:aim	=JA<g
w:airline	?KA=e
w:airport	?L9Ah
w:aiss	ENINa
w:al	Y<AUL
w:alarm	QI<aT
w:alegacion	4F<n4
w:alert	KJ@K]
w:all	FI>9f
w:alla	7?b8C
w:alle	-AKaL
w:allen	=_DFI
w:allergi	;NDi6
w:allotment	QH]?F
w:allow	K<W,Q
w:allowance	8JAJj
w:along	PB50d
w:alquiler	XKdG5
w:already	)@"3~
w:als	XBJ;Q
w:also	X?Jd8
w:alter	EHHGd
w:alto	8Ka=Y
w:altri	AI;Bg
w:alway	bLX97
w:amazon	BKKMd
w:ambulance	VG>A[
w:amend	GNFLd
w:among	9K:Kk
w:amount	kB4/L
w:ams	HNCFe
w:amy	;K<Cj
w:an	L;Q_E
w:ancora	=NCBd
w:angebot	@H6Bf
w:angegeben	ADFFc
w:angel	aOJLB
w:anna	ELEJb
w:anneli	-aM?O
w:annika	DLFGc
w:anniversary	FNFDa
w:announc	<K5Io
w:annual	OXAf6
w:annuity	>LSE]
w:anos	<BgC<
w:another	I:nM3
w:answer	0D+;x
w:ante	P8HaB
w:antiviru	=Ha?I
w:anträge	>LAaA
w:anual	I@AH^
w:any	@=?gP
w:anybody	TLd?:
w:anyone	YH2d=
w:anyth	X8JQG
w:apartment	SN4Eg
w:apk	DKO;Z
w:app	S?QXF
w:appeal	;7+oE
w:appear	NG.RX
w:appli	D?V@V
w:applicable	KN;Lg
w:applicant	5K=Ak
w:applicant's	?MHMc
w:apply	2AaOQ
w:appointment	9>H[X
w:appreciate	aMD:X
w:approv	F:06o
w:approval	>Je:D
w:apr	WD:BS
w:april	RI9WT
w:aprè	DIe@:
w:apt	=HS<^
w:arbeiten	CFCFa
w:are	T=RVH
w:area	?MD=l
w:aren't	7MP?a
w:around	7=A'u
w:arrangement	gHR?:
w:arrear	HW1-^
w:arriv	NA-2m
w:arrival	S@.ZS
w:arrive	M:K6a
w:artikel	FM?Md
w:as	W@RGP
w:asbesto	<MYKS
w:ascensor	CLFJa
w:ash	:J;Hj
w:aside	VLL5O
w:ask	^>Ji/
w:asked	I;O%_
w:asking	OJ7:[
w:asks	^JU:?
w:assembly	AG=aP
w:assess	ZJ;?R
w:assessment	FD>ZW
w:assistant	IM7Ik
w:assurance	:Hg><
w:at	P>NPV
w:ate	AKA?d
w:atm	BHGHi
w:atss	ENINa
w:attend	BH'a[
w:attestation	DJFHa
w:attorney	SMjI4
w:attract	iLAA8
w:au	T9O9S
w:auction	NI3SY
w:audition	AK@Bc
w:auditor's	LL=Ma
w:auf	B4H;f
w:auffrischung	>L>aF
w:aug	INENa
w:aunt	^M?IN
w:auntie	9@?aM
w:aus	27cJJ
w:ausgeführt	?E?Ee
w:ausgleich	gKD;C
w:australia	;NODa
w:auswei	UK]@B
w:auszahlung	'925}
w:author	:KE;m
w:authoris	>LeHC
w:authorisation	HN[a5
w:authority	SHkL/
w:auto	Baa1H
w:automatic	*h-@Q
w:automatically	UP8FW
w:autopay	%ta=0
w:autumn	<BP?Z
w:available	K?L9a
w:avant	M1JaI
w:ave	_IaC:
w:avec	?IU>U
w:average	<KKOf
w:avez	TD2VL
w:avi	HODLa
w:avis	PG@>_
w:avise	=LCe;
w:avon	4G5X]
w:award	C:JNZ
w:away	I5P>Z
w:b	K6^JI
w:baby	8<'Fr
w:bachelor	AKABd
w:back	2;IgX
w:bacs	>LDAf
w:badge	D@d9H
w:bags	8L;9p
w:bail	AA^3M
w:bailiff	>KX;X
w:bakery's	:JDGg
w:balance	aDN0K
w:ballot	/G.iO
w:banco	dL<IB
w:band	iG70B
w:bank	VW5DQ
w:bank's	<G_EH
w:bar	UC67W
w:barauszahlung	CKHJd
w:barclay	9KB>g
w:barcode	6M<Dn
w:bargeldauszahlungsgeb	CKHJd
w:barn	GHC8a
w:barnsley	IO<Lg
w:barrier	AIH>^
w:base	8FYEZ
w:based	VM<Ha
w:basi	>N@He
w:batch	8A89m
w:bath	<H^<P
w:bay	2^CYP
w:baz	PFE@X
w:bb	BMCJd
w:beach	?NXFT
w:bean	:H8]T
w:bear	YE1;_
w:becom	_GQ;J
w:become	4GcUK
w:bedrag	_83+Q
w:bedroom	@NCLc
w:been	A@FJf
w:beendet	GIP@U
w:bees	MKCh8
w:before	Z<USB
w:beforehand	cLTH:
w:befristet	9EX2U
w:began	Q>):n
w:begin	7<KDd
w:beginn	>aB:Y
w:beginner	@E?9i
w:begleichen	kI@;8
w:beglichen	@NBDf
w:behandlung	@L@Kj
w:behind	ICePB
w:bei	^T@NE
w:beim	P@87b
w:being	a5]#A
w:beitrag	?R;Ec
w:beitragsrechnung	FLDFa
w:belastung	BIHHh
w:bell	aK@8L
w:below	ZG5UJ
w:bench	UG=AW
w:benefit	A=^4S
w:bent	9GX_>
w:bereit	BHEHa
w:berlin	DJEBd
w:berth	kELA8
w:bescheid	UC/_G
w:beschlossen	KN@Ma
w:beschreibung	:B?=e
w:best	<G>=g
w:beste	;JSF[
w:bestätigen	8ENXU
w:betaal	cFAB?
w:betaald	[E66T
w:betaaldatum	V:;AP
w:betaalt	aA.*N
w:betal	=H?Cf
w:betalen	V@47V
w:betrag	Za+KB
w:between	HI3Nl
w:bev	;LHF_
w:beyond	.Jj5A
w:bezahlt	2E;Do
w:bezwaar	7E4aT
w:bic	:GLJd
w:bicycl	<NEe>
w:bicycle	6HI[X
w:bien	PE7;a
w:big	9L8Od
w:biggest	BMDId
w:bij	4C4Zc
w:bike	8UZ^C
w:bill	i@.;X
w:billet	<I;]N
w:bin	MBY6U
w:binnen	[D2a5
w:bins	=I=Fm
w:bird	TE6>_
w:birth	9I:Lr
w:birthday	3CD%p
w:biryani	AMDJe
w:bis	J4VZK
w:biscuit	EGS@^
w:biscuit's	AFHCa
w:bit	SY_P9
w:bite	aHGDB
w:bitte	i;"q"
w:bitten	ZC7[/
w:bizdate	GIFIa
w:black	:D>ZX
w:bleibt	AI8<h
w:bles	^^9B>
w:blind	LM=Dc
w:block	8AZaK
w:blood	5>/_Z
w:blue	S>OHP
w:board	9=%_a
w:boat	RJX;S
w:boathouse	FNcL?
w:body	QI=Ga
w:boiler	N:D6_
w:bond	J8K6a
w:bonu	/CDWa
w:bonus	?JBLc
w:book	V<IQK
w:booking	9M6aP
w:bookkeeper	fIFM<
w:booster	7FMf=
w:borehole	UL^@C
w:born	8C3<{
w:both	ZBRe3
w:bottl	=I=Pa
w:bought	M4IFa
w:bounc	IG=Dd
w:bound	9N[YI
w:bowl	NH<B[
w:box	%LkNP
w:boxe	2DU[H
w:boys	CMMaD
w:branch	=>8Si
w:brandt	VJ@EW
w:bras	AJB@h
w:break	A?=q>
w:breakdown	;HnF6
w:breakfast	LG4RW
w:bremen	BGAEa
w:bridge	3@B=k
w:bring	b53HQ
w:broadband	AaX6J
w:brochure	AN<Ie
w:broke	LH@Ga
w:broken	DM>VX
w:broker	a:@FT
w:brokerage	?NOOa
w:brother	6LD<i
w:brought	QB5TV
w:buchen	r<EL.
w:budget	>L@Hf
w:build	W=T0N
w:builder	JJ-;l
w:built	AK8Dj
w:burial	QLcJ;
w:burn	>JDDk
w:burnley	EOEKa
w:bursary	ILG@a
w:burst	;I;Cm
w:bus	M3E7^
w:buse	>GD>g
w:busines	fDC;C
w:but	UC<?a
w:buy	1>I<i
w:buyer	K@.aZ
w:by	V=C_M
w:c'est	bI:?B
w:ca	aHNBE
w:cabin	_JB?I
w:cad	DLKNb
w:caduca	,>^<O
w:café	QFA=Y
w:cake	ID20f
w:calendar	gF59E
w:california	CK@@k
w:call	P8LEU
w:calle	4H[>P
w:came	>E*0|
w:camp	@@4eB
w:campsite	CODHa
w:can	U;C[L
w:can't	D<j^/
w:canada	KDY5Q
w:canal	;FEaM
w:cancel	D?Gn3
w:cancell	DCBHe
w:cancellation	DH;Bg
w:candidat	VM?CR
w:candlelight	>E>9i
w:cannot	UGg54
w:canteen	FEF<a
w:cantine	LI=A[
w:cap	GM[d;
w:car	-VcGN
w:caravan	aLM@F
w:card	L]a6G
w:care	A?eJH
w:caretaker	HL7_R
w:cargará	UW<DJ
w:cargo	Jb>8F
w:carico	AM=Dd
w:carnet	>LcY7
w:carol	8D:Ik
w:carpet	?L>T[
w:carri	7<GaX
w:carry	ACkK>
w:cars	;J5dI
w:carte	.>aHL
w:case	JA19k
w:cash	l5%"T
w:cashback	8K<Lk
w:cashier	WF46^
w:cast	ANCCb
w:castle	@IZ=P
w:cat	?D@Dc
w:catalogue	=C7;j
w:catch	CNFMb
w:ce	8WPYH
w:ceas	9Dq>-
w:cease	-=x6.
w:cedar	ENLIb
w:cell	EJCGc
w:cellar	?OEEb
w:cemetery	EHC=b
w:cent	9L@Bl
w:center	BMKJd
w:centrale	>Ka5H
w:centre	;E1Sh
w:ceo	GLGHa
w:ceremony	;F:]P
w:certifi	]N_E:
w:certificate	"<sH>
w:certify	5H<<q
w:cessera	>Hc?A
w:cette	_@JV:
w:chair	HG5aO
w:chance	fMHA<
w:chang	9=LaW
w:change	89?nM
w:charg	@w?+I
w:charge	i_H66
w:charity	AD1fX
w:chat	<OJCh
w:che	aKO@E
w:check	CGO7b
w:cheer	9@B=l
w:cheese	AE:aV
w:chemistry	EMD=i
w:chequ	_Z3U9
w:cheque	aO.NH
w:ches	;FHAa
w:chez	8C.2s
w:chf	[H?GK
w:chicken	9JIW[
w:chief	_N@GG
w:child	_B2=R
w:childcare	ZLbC<
w:children	:JVAX
w:chimney	8KKBg
w:chinese	COCaB
w:chk	GJECa
w:choic	;F:j;
w:choir	X@X6J
w:choose	'BVm3
w:chosen	_I8ES
w:chp	AKFGf
w:christma	QY.&_
w:church	XF7;R
w:chèque	b@35I
w:ci	2]6^O
w:cidre	HMIHa
w:cinco	:Gc=B
w:cineplay	>ASKa
w:cita	=K4En
w:citizen	UI>]F
w:city	>D3?p
w:civil	DOIKa
w:claim	*KMfT
w:claimant	FE<UX
w:clas	D6ONV
w:class	[F3<[
w:clause	OG;@a
w:clean	PBB7_
w:clear	h:?8H
w:clearance	2CC<f
w:clerk	ZE5,_
w:client	g@I*C
w:clinic	'@8]a
w:clock	GG:]N
w:clos	K8GP[
w:close	V9S_<
w:cloth	CNIFf
w:cloud	=Ce=B
w:club	I5RMS
w:club's	<JcGB
w:clubhouse	OH;WQ
w:co	U9LVI
w:coach	V;*LX
w:coal	4H7=m
w:coat	UFI?U
w:code	5?TVY
w:coffee	AH6Dl
w:cold	9LBBj
w:colin	GH<9f
w:collect	Ul%U<
w:collection	[Z,AM
w:college	aDa3=
w:colour	5EX6c
w:columbu	CECDa
w:com	HDQ<Z
w:combo	GLEIb
w:coming	F>TWO
w:comme	XK6aA
w:commenc	*?>=p
w:commence	8H@>l
w:commencement	9F1Cr
w:comment	3F+vA
w:commission	4@C?g
w:commissioner	KF>aF
w:committee	HB-Ua
w:communication	ZK@CQ
w:community	CE?WU
w:company	GF.;t
w:company's	BO?Ic
w:compensation	:NDIg
w:competition	?JBFe
w:complaint	EF;=h
w:complet	2DV9f
w:complete	PF2cF
w:completion	ZBQ;J
w:compliance	@MQCa
w:complimentary	;M:;i
w:compression	8DILk
w:compte	Ge+JI
w:compteur	AHACc
w:comunidad	aK?9H
w:con	SAQ-S
w:concern	8KDEj
w:concert	8=.Fq
w:conclud	5Bp<5
w:conferr	=C;:h
w:confidential	<A8<k
w:confidentiality	HKDJd
w:confirm	GB"e]
w:congratulation	IN>Ma
w:connection	LIW@U
w:consent	7I_^@
w:consommation	DK@Ma
w:constaté	dGC@C
w:consular	bIJV1
w:consulate	DIIEc
w:consult	;JXCY
w:consultation	IE4;i
w:consumer	>MN^O
w:cont	DNKMa
w:contact	3HHWa
w:content	MCO=W
w:contest	AN:]a
w:continu	;JU?W
w:continue	NHl?8
w:continuou	=J:Hk
w:contr	EGEFb
w:contract	%=r4E
w:contractor	6J22q
w:contrat	]AL8O
w:contrato	0Eta%
w:contravention	ENIKc
w:contribute	IK@]I
w:contribution	iB*0N
w:control	7LAGg
w:contrôle	;DX:U
w:convict	DMBEg
w:cook	@E<]P
w:copi	CG8mC
w:copy	2@GX[
w:corn	QKD?[
w:corner	QCD9]
w:corolla	@GTGV
w:corporation	WE@CV
w:correct	QI@RU
w:correction	PI<m3
w:cost	_N4GM
w:cotisation	IH@G_
w:cottage	aIG>J
w:cough	cNUX5
w:could	iA"@R
w:council	4=RAd
w:counsel	@NJJb
w:count	a;&UP
w:counter	j:BY3
w:counterbalance	8Ea=F
w:countersign	?C:He
w:country	<L_CO
w:county	KCG2c
w:coupon	BB"9z
w:coupée	ILCGc
w:cour	<KC>g
w:courier	3I39s
w:cours	LKJ>_
w:course	(@ObS
w:court	S9ESO
w:courtroom	>NDCg
w:cover	<:q1C
w:coverage	6<kH=
w:cp	AA?Mh
w:cr	26HFv
w:crack	QLcD<
w:craft	aMSFA
w:crag	@OILb
w:crat	>M<_J
w:creat	CBCBa
w:credit	&/U;u
w:cricket	YI9BO
w:cros	]LJ?I
w:cross	6H;@p
w:crouch	GIAFa
w:crown	0EW_D
w:cs	9K3Bt
w:cuenta	a]5*=
w:cuisine	DJ:?d
w:cuota	gH48C
w:current	DAV<W
w:customer	R9S7Q
w:cut	j:"GP
w:cutt	KMB?^
w:cycle	;D6Gl
w:cylinder	UL>@[
w:d	@9^/N
w:d'expiration	<EWAP
w:d'ici	cJ;[5
w:da	e7K.C
w:dacosta	GN9aM
w:dagteken	=E;Al
w:daily	,G6Rr
w:dal	/5R5a
w:damag	QMC=V
w:damage	:FE]W
w:damit	5J6Vg
w:damp	>M]CQ
w:dan	.D_a*
w:dana	AI>Dg
w:danach	CFe1F
w:dance	@B=Aa
w:dankend	A@AEc
w:dann	]?6[>
w:dans	cK<CP
w:dark	2Ef?B
w:das	RLK.V
w:dass	ZDMY=
w:dat	ZFRQ>
w:data	6@M7a
w:date	T@J>a
w:dated	JC8;n
w:datum	8CJ=h
w:dauer	9I:Fk
w:daughter	FC6>h
w:daughter's	XGE@U
w:dave	QG2<d
w:day	U=HSN
w:dc	aMMH@
w:dd	Y;8@[
w:de	O6JRS
w:dead	/Dq9:
w:deadline	[1%]D
w:deal	0;V2a
w:dean	[HD>P
w:dear	ELR>Y
w:death	<L]GK
w:debe	pI<43
w:debit	S~"9+
w:debt	hH1X5
w:dec	?I>@m
w:deceas	7I?Dh
w:december	GE3Ch
w:decid	AOAaE
w:decide	CK79f
w:decision	%>JHj
w:declan	fKJ:K
w:declar	HNEMa
w:declaration	9HNaJ
w:declare	BNMa=
w:deduct	Xe:E9
w:deductible	?LVGS
w:deduction	Z:.3S
w:deed	EE@Fa
w:defaulter	aNH@C
w:defence	:I5S_
w:defendant	=G94m
w:degree	<E5Z_
w:dein	:K2;p
w:del	K+LTQ
w:delay	4J:Xl
w:delet	5DWGc
w:delhi	FKHKe
w:delinquent	i=1=@
w:deliver	2<NXY
w:deliveri	>LBFd
w:delivery	::B%w
w:dem	]:B+V
w:demand	dD:>E
w:demande	8H3Qa
w:demandé	HM@Ha
w:demeure	gMFJ;
w:den	YUHM>
w:denn	AMc>A
w:denpasar	HMF8f
w:dental	@EW>U
w:dep	?@DEj
w:depart	9KK@k
w:department	LC0R^
w:departure	7E6;r
w:deposit	a<@3U
w:depot	>L;Tb
w:der	aS9NE
w:derrama	aLGFB
w:des	B9SNT
w:description	7EDKm
w:deshkar	2^GKS
w:design	?I?Ad
w:desk	]Aa:>
w:destroy	=G>gH
w:detail	B5E[Y
w:determination	AL>Z[
w:deux	RKb@?
w:deuxième	VKE@T
w:development	>JZEU
w:devez	mM?E2
w:devic	?ES@W
w:device	<>_NK
w:devolución	-B3aW
w:dex	HHDHa
w:di	O:Yh3
w:diary	SM6Ma
w:did	"H)5~
w:didn't	9L9Al
w:die	FBL;a
w:died	BLDBh
w:dienstag	^G@S>
w:dient	dJB<C
w:dies	FBpG0
w:diesem	:ZJLZ
w:diesen	GMY[<
w:diesmal	J^@HD
w:difference	R]<9I
w:digg	KM9?c
w:digital	=HPAa
w:dinner	<>5Vb
w:direct	"l"Ma
w:direction	>KAHg
w:directly	@NFJf
w:disability	@M@Ne
w:disabl	IOgL;
w:disagree	>M@i6
w:disappear	/<^YF
w:disc	FKhE9
w:discharg	WC38d
w:discharge	SC*aM
w:disclosure	FKFHc
w:disconnect	9GKH]
w:disconnection	oLAB0
w:discount	[?I2R
w:dishwasher	=JAAf
w:dispatch	=FDEi
w:display	?IQ<a
w:disposez	T[=[7
w:dispute	POJa9
w:disregard	%L@=~
w:district	3E5*x
w:dit	TB=8Y
w:diversion	AN7Mk
w:dividend	&H??z
w:diwali	:K>dF
w:dnia	6>a:O
w:do	V=V[:
w:dob	9?-:z
w:doc	;MHMi
w:doctor	9KNYR
w:document	/A7aZ
w:does	ZC^.F
w:doesn't	]LN_:
w:dog	AEN?^
w:dogs	CLJMc
w:doing	YN;J]
w:doit	XNW?B
w:dollar	aC:+S
w:domain	=IY>O
w:don't	K;[HP
w:donate	@MCDb
w:donation	5a?5d
w:done	K6JMW
w:door	A=@#o
w:dos	cL;7J
w:dose	*82gO
w:dossier	-I<d]
w:double	+?*a_
w:down	R;SEO
w:download	=Laa1
w:dr	Q44A_
w:draft	_?-SF
w:draw	V@KLO
w:drawn	c<8BG
w:dres	?G<>g
w:drink	0EJ5j
w:driv	8EaUE
w:drive	4=e>N
w:driver	[F5WN
w:droit	<HCAg
w:drop	U59ZJ
w:dropp	W@N>N
w:dry	0DT:^
w:dt	aA@;K
w:dtap	CLHJa
w:du	=CHOa
w:dublin	?M7Cp
w:due	a89e<
w:dues	_Z.%J
w:during	BN@Dg
w:duty	UEF7U
w:dwarka	FKHKe
w:dy	JMCLb
w:décembre	>K@aM
w:délai	Xa[:5
w:déposer	aL<Y?
w:día	M:e8B
w:dû	aLHMA
w:dürfen	VNa?:
w:ea	ELDGe
w:each	cZ=P;
w:earlier	@ARPZ
w:earliest	4H5Y[
w:early	"@:Ws
w:earn	+DV:]
w:earning	:LCaT
w:east	MJL?Z
w:easter	=GKXY
w:easy	JMFbB
w:eat	=J;Kh
w:ed	eJCB>
w:edition	?C@Dc
w:edwin	@MIEg
w:ee	>F@?k
w:eee	HMHHa
w:een	,<JVZ
w:eerste	?KHJb
w:effect	;>]-S
w:effective	FCB@g
w:effectué	<I<Aj
w:efficiency	HNEMa
w:eft	VD>8S
w:eight	FET@Y
w:ein	WbMF:
w:einddatum	@Bn?/
w:eine	F=RTN
w:einem	FL>Fd
w:einen	9KLDf
w:einer	]F^98
w:eingegangen	?IOFa
w:eingeht	hH@?9
w:eingezogen	Ua5@=
w:einlösbar	;F^=M
w:einspruch	CJ?g6
w:either	XIX@I
w:el	O4LEW
w:election	2HN7d
w:electric	LI?;f
w:electrical	CKX=T
w:electricity	B:YMR
w:electronic	:ILaL
w:eleventh	7KBHm
w:elle	1V_:I
w:else	UG_Q6
w:elternabend	>F?YS
w:em	9DWAV
w:email	*EYaQ
w:embassy	_IB6J
w:emergency	5AEBn
w:emi	^U;AE
w:emisión	>GA@f
w:empiezan	FKBAa
w:employ	TL>B]
w:employee	=I>Ep
w:employer	"D;<|
w:employment	9DU?Y
w:empti	[I?GI
w:empty	ACbAQ
w:en	LQHg:
w:enclos	=EDaU
w:end	D:k5D
w:ende	O?];C
w:ended	;A?4q
w:endet	A1bMF
w:ending	DOe:J
w:endorsement	BJ?Hd
w:ends	*6n2I
w:endur	DL@Ce
w:energy	aM;6L
w:engag	?LXFN
w:engineer	*CQQa
w:enjoy	+BZ.g
w:enough	NWB=T
w:enrol	KK<RW
w:entfällt	M@>^J
w:entgelt	FKJLb
w:entitl	-Jg<M
w:entre	4F6Pd
w:entri	iDT1;
w:entrichten	aJABE
w:entro	f?M^%
w:entry	Y>VDH
w:envelop	@L>5j
w:envelope	qFVP%
w:equal	^D@^9
w:er	J=RNQ
w:erfolgt	;KDFe
w:erhalten	+<O6h
w:erlischt	BFhE7
w:erneuert	BMIOa
w:erreur	NK<LX
w:error	@J4a^
w:es	C9aFK
w:essensgeld	BaHED
w:est	96T?e
w:establish	?J9Jk
w:estará	DM>Fd
w:estate	RH<=W
w:estimat	4A7Zc
w:estimate	5G-Tm
w:et	I6J]M
w:eur	i=%MF
w:euro	]X%+N
w:evaluation	ANGIe
w:eve	WMD@P
w:even	H9K[N
w:evening	>NHaE
w:event	6HL^L
w:ever	FDB2d
w:every	JbCML
w:everybody	CFP9a
w:everyone	PD36b
w:everyone's	aNDDB
w:everyth	QB+4m
w:evidence	>N?[]
w:ex	5D7>q
w:exam	K@?bE
w:examin	AICDc
w:examination	YC2aA
w:example	"7g&f
w:except	QL7Fd
w:exception	RK?aJ
w:exces	a>0=O
w:exchang	=F8Bj
w:exchange	:H.=q
w:exclusive	>NR=Y
w:exe	8<i<8
w:execut	6GH=f
w:execution	BMDJg
w:executor	ML?B[
w:exemption	:FjK:
w:exercis	8I5Bn
w:exhibit	JF4=j
w:exhibition	TG-9k
w:exigible	j@9E;
w:exit	/?WWU
w:exp	)/k-C
w:expect	S4/"f
w:expens	;JJLh
w:expense	YJXH@
w:expir	14v'A
w:expiration	,;x20
w:expire	7.kT7
w:expiry	"7~0*
w:export	CLCLa
w:expres	?JFGc
w:extend	LDg5<
w:extension	FLPj7
w:extinguisher	FNfI;
w:extra	D=DMd
w:extraction	FLEKa
w:eye	GH6hO
w:f	D7O<a
w:faciliti	ALI;b
w:factory	HKd:A
w:factura	5K=bJ
w:facturación	?LCFe
w:facture	IA*8i
w:factuur	DKCKd
w:factuurdatum	=C?Cb
w:fahrzeug	?HU8Z
w:failure	<M=Cg
w:fair	:@-Uk
w:faire	YGRX4
w:fait	<D68l
w:faktura	>H=Bk
w:fall	d9^);
w:fallen	[K;DO
w:famili	[KA8Q
w:family	P9XPL
w:far	2G^<W
w:fare	dDI/H
w:fargo	?CFJc
w:farmer	RE<AT
w:faro	JN?De
w:fast	3EJV^
w:father	BLIMb
w:fault	=MS@a
w:favour	]FU8J
w:favourite	>GIA]
w:fax	;KICg
w:fb	IN>Lc
w:feb	bJCAH
w:february	aFU7A
w:fecha	WH1SQ
w:fed	DLJLa
w:fee	tO#%I
w:feed	cL?HB
w:fees	v;D"<
w:fell	9DGQa
w:female	@?<@c
w:femi	LEB?a
w:fence	7F:;k
w:fernfest	=>;g:
w:ferry	HI/8m
w:festival	HJ3Al
w:fetch	5CV]Q
w:fever	HLCb@
w:few	;JNE^
w:fh	>I]CN
w:fibre	X@1@]
w:field	8L]<O
w:fifty	7I[GP
w:figur	:ECU_
w:figure	W^<DE
w:filed	1HXaH
w:filing	HE4j7
w:fill	EBIn;
w:film	7J?>k
w:fin	B4SWL
w:financial	>JNN]
w:finanzreport	DJCLc
w:find	UBP1V
w:findet	BGFBa
w:fine	l<6"A
w:fingerprint	5M=eL
w:finish	06k"S
w:fire	5Aa/T
w:firm	MEN<U
w:first	[V67W
w:fiscal	CL@Id
w:fit	SCaCA
w:fitnes	>JDCa
w:fitt	B;''u
w:fitter	FJ5X^
w:fix	]Fg32
w:fixed	I?oC:
w:fixture	<J:Gi
w:flat	9>eNF
w:flight	0FMYV
w:flood	<GJ?a
w:floor	;@*Uf
w:flower	=L:Xa
w:flu	;L6cS
w:fly	:@_aB
w:flyer	@K>Cf
w:flying	YG9<T
w:fob	=F]DJ
w:fois	5KaKT
w:follow	S?;>_
w:food	9@K[W
w:force	,Ca+S
w:forderung	=KLNc
w:forecast	UJ:CU
w:forfeit	OFb9?
w:forget	NGI-_
w:forgiven	BMLLa
w:form	0@/uJ
w:formaliti	PP?Oa
w:fort	@LA>h
w:fortnight	NaWE>
w:forty	5LX7g
w:forward	6B3]_
w:found	c;@+N
w:four	L8WGQ
w:fr	>I?bD
w:frai	KE2XT
w:fram	7C]>K
w:frame	aKgB3
w:frankfurt	@GGDi
w:free	&NFGm
w:freeze	NK>Mb
w:freiburg	DIBFc
w:freight	aLC@E
w:freitag	VLX>E
w:fresh	3El;>
w:fri	a8I^6
w:friday	O9JUO
w:friend	*DdQH
w:frist	f>Q;9
w:from	TJJ?Y
w:front	jFH0G
w:frostline	HOAJb
w:fuel	QAD1X
w:full	XFZK?
w:fully	0HMB_
w:fund	d-W#F
w:funeral	I?43f
w:further	[<LCU
w:future	UNEY8
w:fx	BLILf
w:fällig	g(Ii%
w:fälligkeit	W@>BS
w:fälligkeiten	dDHI?
w:g	;>O1g
w:g'day	:GE@b
w:ga	]G<U>
w:gal	<H@Am
w:gala	LKA@a
w:game	4H@Ao
w:gap	aM3VQ
w:gaps	>NCFd
w:garage	MBN1Y
w:garanti	SCY8K
w:garantie	.=~-%
w:garantía	5Lq:.
w:garden	@8D,h
w:garside	IMFAc
w:gas	O8IE[
w:gate	S=_"N
w:gave	8BY3]
w:gb	7<h0E
w:gbp	=MBEe
w:geb	GKAGf
w:geben	TKWT:
w:geboren	?B8@n
w:gebucht	ENKLa
w:gebühr	9J@Bn
w:geld	m;2?:
w:geldig	9=X:R
w:gelten	HMCLa
w:gemeente	EG:_M
w:genau	^LaF5
w:gender	AE99j
w:general	?KNYR
w:generat	II?<f
w:gentlemen	<KcFC
w:geschlossen	FM=Eg
w:get	J>BEa
w:gets	s4Y+1
w:gett	E=TZG
w:getyourguide	DJEBd
w:gibt	;K7Rd
w:gift	9U"6s
w:gigoptix	GNGLc
w:gilt	M@X1R
w:girl	GI?<c
w:giro	X;AFO
w:give	W8aI@
w:given	L<N<[
w:giving	-^V9U
w:glad	]N>F[
w:glas	ECX3Q
w:goes	X6EVK
w:going	T7Q3R
w:gold	3GU:V
w:golf	]J[I>
w:gone	"=aXK
w:good	P=d<C
w:goodbye	0Fb=M
w:got	;XLQX
w:graag	eD6Z3
w:grab	PK<5^
w:grace	vB:3(
w:gracia	RD;=X
w:grade	7G7Wf
w:grange	:K8@q
w:grant	79a,Y
w:gras	KL=Aa
w:grateful	fLB:C
w:gravel	RH>BU
w:great	ZL@BR
w:green	3CeGI
w:greenleaf	9@EEg
w:grey	?KEHa
w:gros	9G?Gk
w:grote	<E;=n
w:ground	Z]/EK
w:group	4HE;g
w:grove	KOFJa
w:grupo	IMIIa
w:gst	DH?:l
w:guarante	'@t14
w:guarantee	&>w66
w:guichet	cMIG=
w:guilt	aNFFC
w:guilty	SKCAa
w:guitar	NN?Ia
w:gunroom	OP@Na
w:guthaben	2D@Hn
w:gutschrift	8E>>m
w:gwen	PM;R^
w:gym	6][CA
w:générale	AH=:g
w:gültig	1@]-U
w:gültigkeit	FHfG8
w:h	B:=]S
w:ha	4HV8X
w:haben	8@G1p
w:had	"T<Tn
w:halben	AIF<a
w:half	t;"P@
w:hall	?:>W]
w:hamburg	EL@Cc
w:hammer	;JFLg
w:hamper	1a>B_
w:hand	Z9<KS
w:handl	;Ga?G
w:happen	g[10J
w:happy	]J38W
w:harbour	Y7N6S
w:hard	<M>Ch
w:harold	AJEGa
w:harvest	5>=8o
w:has	GAF=i
w:hasn't	iK70P
w:hasta	P6QPJ
w:hate	ZL]J8
w:hauptuntersuchung	5Fj,C
w:have	V;IYJ
w:having	[H5]E
w:hcp	BKCHf
w:hdfc	DKKKd
w:he	PA2Ka
w:he's	bG8V@
w:head	NGA7a
w:health	&YEfO
w:hear	?>H_U
w:heard	,HG;i
w:heat	R@E3Y
w:heater	=^CFV
w:hebben	;H?V^
w:hebt	7FT;Y
w:hecho	<LFHj
w:hector	=LHLf
w:hedge	6C3Rg
w:heeft	?>I5a
w:held	O><D^
w:hello	NDY;O
w:help	]AU4F
w:henrik	?JCJc
w:her	a:>GU
w:here	Y@H8X
w:here's	NaDGG
w:hereof	_M8DM
w:heritage	9GZ;[
w:hers	1M>Go
w:het	T1DSN
w:hexavalent	?GE=g
w:hiermit	TH6ZL
w:high	GHA;f
w:him	;?2Tg
w:hire	WYU&E
w:his	K@LMW
w:history	2@:?u
w:hiya	4DM<b
w:hm	aI=?O
w:ho	ILdF<
w:hoa	<H@=h
w:hold	N:aX;
w:holder's	EFeB;
w:holiday	_I-*X
w:home	>?CRb
w:honour	PF^8D
w:hook	PNY<P
w:hope	ME+0k
w:hospice	]>9aA
w:hospital	V@XUB
w:host	MIA;a
w:hot	5AR<[
w:hotel	f8(MH
w:hour	*DJVc
w:house	Q>ZLH
w:household	=L<?i
w:how	UdFY>
w:hr	;IIcF
w:hrs	F=KXO
w:htm	HHDHa
w:html	KKI?_
w:http	<NLNd
w:hull	DMEDc
w:hundr	)JK:k
w:hurry	ZC=9[
w:hut	RJWZ@
w:huurcontract	AHeB>
w:hygiene	EMaDE
w:hygienist	8HWYI
w:höhe	LA>=a
w:i	WNF2X
w:i'd	nGCJ2
w:i'll	W>"%a
w:i'm	O@6"m
w:i've	LH@2d
w:iban	6GDCl
w:ich	j@*IA
w:id	-FLcS
w:ie	?B;=j
w:if	[@Il2
w:ignore	4E/6x
w:ihn	UW^8:
w:ihnen	::,7t
w:ihr	"1t?E
w:ihre	R&dIC
w:ihrer	=B_<N
w:ii	FK5Cj
w:ik	SJC>Z
w:il	I+TTG
w:ill	8LGW^
w:im	XT.YE
w:immer	QWa>>
w:important	LOcF?
w:importe	EV6WS
w:impos	DD<<i
w:in	M?HWX
w:inc	BJGEk
w:incasso	YL?[A
w:inception	YD8@_
w:incident	HLDFe
w:includ	H8ULP
w:include	<NEAi
w:incom	AKMOf
w:increase	VG<GV
w:indemnity	LLbK<
w:informamo	E?aDO
w:information	NWS=H
w:ingegaan	JJ5Ik
w:ingresaremo	3MICl
w:inr	a@DMJ
w:inscription	@HIAa
w:inside	GJT>R
w:inspect	8C4@l
w:inspection	%6ZLX
w:install	;D@@i
w:installation	?NKAb
w:installment	S8RDP
w:instalment	oH#0@
w:instead	T;%[X
w:instruct	mL:A6
w:insur	6@i3F
w:insurance	>4t-D
w:insurer	3DX.e
w:intend	3NaF[
w:interest	aES.L
w:interim	aKaJ<
w:internet	:HACm
w:interruption	:G]FW
w:interview	<G/_V
w:into	?9R@e
w:introductory	0DiC@
w:inv	7GAEo
w:inventory	ELDGd
w:investment	BKHKa
w:invit	9JDTX
w:invitation	8I2Nq
w:invoic	VK?@T
w:invoice	S<&1c
w:inès	EKEJa
w:ip	BLLLc
w:is	PLW<R
w:ish	9GTA]
w:isn't	Y>a:F
w:issu	*AN1s
w:issue	F?N=_
w:ist	L4JVT
w:it	a?aN8
w:it'll	.gIVP
w:it's	M;[SC
w:item	/A<gQ
w:itemiz	FNIAa
w:iterra	HNGLb
w:its	CK^.U
w:j	<F;;p
w:jaarabonnement	XHg<1
w:jab	?IEaV
w:jahr	UVY:A
w:jahresbeitrag	Qj;=1
w:jan	MA<>a
w:january	T<:C[
w:january's	aOKLA
w:je	W4SOC
w:jo	?AJ;a
w:joan	KE=XU
w:job	/IP6j
w:john	FMFLd
w:join	5U1(t
w:joseph	:L?Sa
w:jour	]@4SN
w:journey	>I_WC
w:judg	CLDCf
w:judge	ZJ==P
w:judgment	8KBYc
w:jullie	=FSUO
w:jun	VA68Y
w:june	2a>GJ
w:junta	?IBEf
w:juror	?KB@e
w:jury	;ELZV
w:jusqu'au	J@UQK
w:just	;JTVR
w:k	??b3O
w:kan	;D7f?
w:kann	BKAf7
w:karim	WK<I[
w:karte	PF5Bg
w:kartenzahlung	DIDId
w:kassel	FGCEa
w:katz	HODLa
w:kaution	]G;>M
w:keep	j6U=<
w:keeper	UL<Ba
w:kein	aME>M
w:kennel	:NJUY
w:kept	QF7R[
w:kerb	@Ja]8
w:kes	lA:D6
w:kettl	@K<Ji
w:kettle	PH6]M
w:key	X<aH>
w:keys	7AkV?
w:kfn	GLBHd
w:kg	[G@AL
w:kick	ZDA?U
w:kids	I;@;c
w:kind	[MXV;
w:kinderen	8J<Tb
w:kindly	e>F]4
w:kit	jLDA8
w:kita	9aFHM
w:kl	UG9BW
w:klasse	?F4[V
w:km	@?;Pa
w:knee	AKACh
w:knock	ZHP<J
w:know	7D]e<
w:known	4LXHS
w:kommt	9<7Hi
w:komt	^H9W@
w:konto	_M(4P
w:kontostand	6C;Bk
w:kosten	eIS<7
w:kowalchuk	=F_EG
w:krijgt	6E96o
w:ksh	aC52M
w:kundennummer	@F>Eg
w:kw	>JNLd
w:kx	?DF>c
w:können	QCaP9
w:kündigen	PLd=9
w:kündigung	(>nT5
w:l	JDO;[
w:l'amende	a?7/^
w:l'échéance	[J@IN
w:laat	;JAe=
w:lab	VN@?W
w:label	OI8g9
w:labour	.@_/S
w:ladi	[IaB;
w:lady	WL:BS
w:lake	@M@Be
w:lamb	ZJ8>V
w:lamp	5J7W]
w:land	B?;Fl
w:landlord	X9=.X
w:landlord's	XJ2GY
w:lane	LBH5a
w:lang	AIDBd
w:lange	5Lf:E
w:lantern	:G;;l
w:laps	+7m,H
w:lapse	5?f<A
w:larch	LNaMB
w:large	AG@?c
w:lastschrift	(p:@<
w:late	b65-U
w:later	c8QW2
w:latest	n??J=
w:launch	<H7En
w:lave	?HE;d
w:lawn	ZN@JX
w:laws	IO@Hd
w:lawyer	XM=FP
w:lawyer's	GK<?e
w:lbs	DJCDe
w:le	F?LC_
w:leaflet	HL8Ii
w:leak	HHL<_
w:learn	@K3^S
w:lease	:IlD=
w:leaseholder	aH@]=
w:leav	Q1EFY
w:leave	T[U]3
w:leclerc	?J[GK
w:lectur	>JIJ]
w:ledger	aJ@EG
w:leed	<J4At
w:left	::iFJ
w:legal	^H?CH
w:leider	>JOF]
w:leistungsdatum	>FBHf
w:leisure	MOFGa
w:lena	AMEHd
w:lens	=Ji=C
w:lent	;M=Cj
w:leo	>KBEe
w:les	W=<OP
w:lesson	E7BaT
w:let	M>[g*
w:let's	eG?V0
w:lets	PJc>>
w:lettre	7Lm67
w:letzte	cD>CC
w:letzter	a<H;<
w:level	<EX:X
w:levy	k<.9E
w:lhr	DJ=m3
w:liability	ALhD;
w:liable	WM9CW
w:library	C=GRa
w:lic	HMFMa
w:licence	?4y":
w:licens	05S@a
w:license	;L^JV
w:licensee	^MWJ>
w:lien	cHG=@
w:lieu	JF8SW
w:life	G@GeE
w:lifeboat	:LGCd
w:lift	QA7=d
w:light	JX<?X
w:ligne	V[4SH
w:like	c>PZ2
w:likely	ALGLc
w:limit	O?R8U
w:limite	m@M?1
w:lindqvist	LJiF7
w:line	==a%Y
w:link	9BIVd
w:lis	DJ=m3
w:lisbon	JLQ=Z
w:list	F<MJV
w:listen	BO<bA
w:litr	7KB/q
w:little	GCT,a
w:live	M=D-_
w:livraison	@J@Ae
w:llc	;HOFZ
w:llu	aD=CB
w:ln	?OZMO
w:lo	XK;?S
w:load	IAC3e
w:loan	g@=QF
w:location	>KYIQ
w:lock	:7c^6
w:locker	/BaOR
w:lodg	@6H]V
w:lodgement	:GEKj
w:log	>M@XY
w:logg	:IJHa
w:longer	O?w<-
w:look	;9IZa
w:loopt	7=Z2Q
w:lorry	KFS<X
w:los	FGM4]
w:lose	NHY;J
w:loss	PHH<W
w:lost	F;l'E
w:lot	]B'6a
w:lots	WNE9[
w:lottery	e?HH<
w:love	]E:WK
w:lovely	>L=dO
w:low	:JR:^
w:lowe	HNJNa
w:lower	MJ^<H
w:loyalty	FD69k
w:loyer	VT6@P
w:ltd	6<6By
w:lucky	6J=Dl
w:ludlow	IL<Ha
w:lulea	HKCGa
w:lump	LJ;A]
w:luna	CNeK<
w:lunch	1B;9s
w:lyon	DGADa
w:läuft	1<k8=
w:límite	eBAB=
w:m	-:cKP
w:maak	aJ@V9
w:maar	AH>Ce
w:machine	7EGJa
w:madame	SI?HV
w:made	D@4Ni
w:mahnung	DK>Ie
w:mail	9;QQ]
w:mailbox	ZHaG9
w:main	7KG9k
w:maine	UMC<P
w:maintain	aAHKC
w:maintenance	T;K<T
w:maison	<J?=g
w:make	qG>L8
w:maken	WE9WG
w:maker	JOgI9
w:maker's	COaHB
w:male	:=3;o
w:malta	RM>G_
w:mam	DN?]O
w:man	^D52V
w:manage	aC@Y>
w:management	^>6RJ
w:manager	0@O>d
w:mandate	T=<Ua
w:manor	<KJCg
w:manque	^J9b2
w:manufacturer's	EK;Hh
w:mar	M=5;a
w:march	QC^@I
w:mardi	CMCEg
w:marina	;JRBU
w:marine	BMCHe
w:mark	DG?7k
w:market	NEX=P
w:marri	59.0s
w:marriage	@NDMf
w:mars	YD:>Q
w:mart	YJ;:Z
w:mastercard	f[7L6
w:match	QID5a
w:mate	W<U>I
w:material	PI9>a
w:maternity	:JRJ^
w:math	:HN<c
w:matrícula	hF>0I
w:matter	hL7>D
w:mattres	4IJ;g
w:matur	KBZ;M
w:maturity	>9kK9
w:maureen	?NYQM
w:max	<H?Ub
w:may	N??ZU
w:mayor	@MLYN
w:mbeki	?KWIV
w:mckinnon	CECDa
w:me	l>,IF
w:meal	]JLZ=
w:mean	dTdS%
w:meanwhile	6L>bT
w:measl	9B;_L
w:med	@GTCS
w:medical	(AOnS
w:mee	^J>Y:
w:meer	>FXVF
w:meet	L=)La
w:mehr	=KIFd
w:melden	7JSa@
w:member	]MN%L
w:membership	B8l1?
w:memory	FNJFb
w:men	DFB;i
w:mend	4F_;P
w:menu	2@+Pr
w:merchant	=I;>i
w:merci	]?,d7
w:meridian	aK^H=
w:merit	<F?@d
w:merry	7IEFg
w:messr	?OZMN
w:met	=;OP[
w:meter	GC8Hj
w:mi	L?P1[
w:mick	IMI@^
w:mid	JNBHb
w:middle	@OJMb
w:midnight	N?]0L
w:miete	aL8CA
w:might	bK?;L
w:mijn	EK@=g
w:milan	@NLj6
w:mile	.9b5T
w:milk	=A=Dk
w:mill	RCE:]
w:million	=OFMf
w:min	V@W?G
w:mince	CMIGa
w:mind	I>YPL
w:mine	;LB^K
w:mini	AHCMc
w:minibar	;KCKg
w:minimum	GDlCD
w:minorée	cKFFB
w:minut	-A;Rj
w:minute	:K=S]
w:mir	gC8U4
w:mise	HF=<h
w:miss	l<5NE
w:mit	/HaSR
w:mm	BM=Ei
w:mo	TI<GT
w:mobile	I5S2Y
w:module	<I>bC
w:moet	YEXZ4
w:moira	@@L?[
w:mois	9HYZE
w:mon	N<DcD
w:monat	aH<BE
w:monday	Q>.Qa
w:money	s:@1E
w:money's	?NMGc
w:moneylink	>JLMb
w:monitor	VLh=5
w:montant	<p?B<
w:month	]aa?0
w:month's	Y:1;a
w:monthly	_CV/C
w:mooring	^L>HF
w:more	9;aA^
w:morn	YA7DU
w:mortgage	R4W+N
w:most	5I?Wa
w:mot	1?q*H
w:mother's	6LZCY
w:motion	@JB_J
w:motor	-DU@V
w:motorway	8]OHN
w:move	'<TYX
w:moved	=;<Te
w:moving	=KaEJ
w:mph	KOHGa
w:mr	H:4Od
w:mri	JOBBg
w:mrs	G:=Lc
w:ms	8>G?l
w:much	7HR]O
w:mulhearne	>E:El
w:multa	YJ><Q
w:mum	XE;<V
w:mum's	I@AL_
w:mumbai	IMJGa
w:mump	CKAGe
w:museum	4FIBe
w:muss	aAZ6:
w:must	a=cS+
w:mustermann	BHEGc
w:mutual	@LULW
w:mv	IN@La
w:my	W=D?V
w:möchten	PLRa6
w:möglich	5EIaM
w:n	]<HQG
w:n'est	ZCT>A
w:na	6Be=C
w:naar	,G;fN
w:nach	VA]S:
w:nacido	EM;Jg
w:nacimiento	EKDCd
w:name	;9PeJ
w:named	WES.R
w:namely	bMKHA
w:nationality	CH<Ee
w:natural	=Mb=G
w:nature	EMHKa
w:nct	DNeG=
w:nd	<Z7_O
w:ne	%>nQH
w:near	>J9Ta
w:nearly	@JcJE
w:need	W4Sb:
w:needn't	6H:@l
w:neft	?IHIe
w:neighbour	5K;8p
w:neighbour's	CK0Dq
w:net	W<7:R
w:nets	WH7?S
w:netto	fJBI9
w:neuer	FKIIa
w:never	WF==S
w:new	8QTD[
w:news	[IJ=N
w:ni	DHCIb
w:nicht	F9aLN
w:niet	"?eFV
w:night	C?FGd
w:nil	"ET;|
w:nine	@@HP_
w:nitrom	JNDIc
w:no	E5JJd
w:nobody	NM8Ai
w:noch	Z=Y@E
w:nog	CDN7^
w:noise	AN9Ej
w:nominat	5HGGl
w:nominate	KNAb9
w:nomination	3H:fE
w:non	EC;7j
w:none	<@Z;Q
w:noon	7=NaQ
w:normal	NAR@Z
w:normally	8K8:l
w:northbound	8F?Dp
w:nos	:G7:k
w:not	U9]BM
w:nota	FL;De
w:note	@>E+l
w:noth	/0O;t
w:notic	=He;L
w:notice	?=aNL
w:notre	RF^>C
w:nous	U#Tf;
w:nov	BG@Hb
w:november	CMEHe
w:now	X7D4X
w:nr	6CYAV
w:nudge	VO]F@
w:number	X?JQL
w:nummer	CMDHa
w:nur	5=S.a
w:nurs	^NQE?
w:nurse	8IHHb
w:nursery	[Ad=;
w:ny	cHLKA
w:nz	Bb9GK
w:nächste	6<R]B
w:nämlich	[M]J8
w:née	DJBEd
w:o	a>FEN
w:o'clock	UA98X
w:oa	EMIKc
w:oakhanger	AN=Dh
w:object	DN;cD
w:objection	"H2}1
w:oblig	ULK;U
w:obra	8LW?U
w:occupancy	GKJKc
w:occupy	BNhG:
w:och	@GTCS
w:ochoa	[K6FU
w:oct	FLELf
w:oder	kC5F:
w:oduya	?M@aW
w:oe	DMHKc
w:off	JCY9T
w:offence	DH7@k
w:offer	4@.Rz
w:offert	VB07a
w:offerte	AJ@Bc
w:offic	DOFNa
w:office	Z:5^L
w:officer	-IG]_
w:offre	8E:Aj
w:ogunleye	BF;>f
w:ohne	a=[/D
w:oil	HC6TY
w:ok	DJ?Fe
w:old	26U.c
w:olmo	?LSET
w:oluwaseun	EE=Ae
w:om	GDU0X
w:one	_?TBH
w:one's	4F6Vh
w:ones	MG:VT
w:onion	BOFGa
w:online	Y9;aG
w:only	9;VZP
w:ons	9G6]Y
w:onto	7JWK[
w:ontvangen	=D<>j
w:oom	FLDEa
w:op	I>Z:V
w:open	R::O]
w:openstaande	SIF@V
w:operation	[@9NT
w:opt	:G7g@
w:optician	FMaFA
w:optionholder's	@M@Ne
w:or	c?LY9
w:orchard	:I@=l
w:ord	HMJKa
w:order	MM>9a
w:ordinary	0CP8d
w:oregon	@F?Gd
w:organ	GI?>d
w:original	*D?Sk
w:originally	8KJJc
w:orla	aMQ>A
w:orlando	HNVa8
w:ort	EGGHb
w:other	dAWL:
w:otherwise	bZ_R#
w:ou	aH;]2
w:ought	=OPEa
w:our	N@-1}
w:ours	TFJ:U
w:out	?MZSM
w:outage	EK6Al
w:outstand	_>)KO
w:outward	BIE:i
w:overdraft	3CaDV
w:overdue	aH<0R
w:overleaf	UK<>[
w:overmaken	aKF>C
w:overpaid	UL9BX
w:overpayment	<a?2Z
w:oversea	>MIW[
w:overtime	1H9aa
w:owe	f>+2O
w:owed	X>02V
w:owes	,I6;t
w:owing	dA;X;
w:owner	Z3OKJ
w:p	B>BaN
w:pack	H@DRW
w:package	NBe:?
w:packet	THC8a
w:paga	]D6]?
w:pagar	kK=:9
w:pagará	VK>=S
w:page	F>DV]
w:pago	a603M
w:paid	N;=.q
w:paiement	aE?BE
w:paint	PE/Ta
w:painter	:G9U]
w:pair	;F5>l
w:paket	@MFGa
w:pan	[L?<a
w:pancak	GMIBb
w:panel	:HN7b
w:panto	IG<4f
w:paper	G=]JM
w:paperles	8MENg
w:par	9W9Nb
w:para	M@8XQ
w:parade	@K<Ah
w:paragraph	@LAaQ
w:parasite	EGEFb
w:parcel	BD.Nf
w:parent	V<JPJ
w:parish	aAG1P
w:park	F=EhI
w:parkeervergunn	GHgD7
w:part	c5=KK
w:parti	IIP=Z
w:participat	DL@Ce
w:partir	F[:ZH
w:partner	PL=Ga
w:party	J@MRV
w:parvenir	ZFMW:
w:pas	R=a,K
w:pass	02y-=
w:passenger	ANIFa
w:passport	@:>cU
w:password	?BU>T
w:past	X?i23
w:pate	HKA?e
w:path	:OB[[
w:patient	Q?B,c
w:patio	<NA^Q
w:paul	5E@El
w:paulo	;G:ZT
w:pawn	bMADC
w:paws	S7KNU
w:pay	~?"/?
w:payable	k71'M
w:payer	hV>(F
w:payez	aY42F
w:paying	c<8EG
w:payment	rT"0H
w:paynow	cC:5I
w:payout	1IBIo
w:paypoint	gNHI;
w:payroll	7>8[i
w:pays	J9-.g
w:payslip	aE<KK
w:payé	7KGEl
w:peak	=H9Em
w:penalti	]MBa5
w:penalty	WA,SM
w:pencill	<L?0u
w:pend	;FUA_
w:penny	]JZG<
w:pension	@M<X^
w:people	<CTXP
w:people's	AGBHb
w:per	Si75M
w:perform	BKBEc
w:periode	CK5Ho
w:periodo	XA,7Z
w:permanent	GM>Gg
w:permission	,GmP:
w:permit	?@xH.
w:permitt	:EL7j
w:person	OD;aK
w:personal	<E?>g
w:personalauswei	IK^G@
w:pesa	TJB?U
w:pet	Z<KAP
w:peter	@OXJN
w:pets	9=ONl
w:pfizer	BAC>f
w:ph	BL=Hi
w:phil	3LIaY
w:phone	X9TRD
w:phone's	VL]>B
w:photo	:;ZcE
w:photograph	2K8q>
w:physiotherapy	>JWHQ
w:pick	0ZMRZ
w:piece	ALGLa
w:pies	CMIGa
w:pillow	@NL_D
w:pin	DD@Ta
w:pink	bMFZ9
w:pipe	?J>Ej
w:pitch	IHmA;
w:pizza	=H>Ei
w:plac	==>V]
w:plakette	=MjA4
w:plan	THqK0
w:plann	7ZHG[
w:plant	9F87l
w:plate	9BY8Y
w:play	DC[0P
w:plaza	PD88b
w:plazo	P<7_J
w:pleas	BL>Hj
w:please	i>Hb(
w:pleasure	>NFJb
w:pledge	l?3:<
w:pls	p99V&
w:plumber	EGB>c
w:plus	b5X??
w:pm	:A>eW
w:pneumococcal	=CA]L
w:po	MAX<O
w:pocket	aNEII
w:point	"9?No
w:police	3NIZZ
w:policy	)@rH?
w:poll	;F67n
w:pool	+@QOZ
w:pop	bDKPA
w:por	a7>SG
w:port	9BB3i
w:portal	5E4eP
w:portion	cH7;W
w:portland	;>;Bj
w:porto	]E6?O
w:portrait	@KB=g
w:portugal	PM<D]
w:pos	BLCHi
w:position	>JVEY
w:possession	5Cg@C
w:possible	]N@CJ
w:post	@<;Za
w:postal	<L_UF
w:poster	>IXaF
w:postmark	b>62M
w:pot	SE?<_
w:potato	RJE<Z
w:pound	UI;6U
w:pour	5GScL
w:pouvez	:IZa5
w:power	>Ya0E
w:pp	AIMIc
w:pr	>KA6r
w:practice	T?P8P
w:practis	GKcF?
w:praxi	@N>>i
w:pre	2CRcL
w:prei	>G>8g
w:premis	1Em9@
w:premium	f0F2K
w:prend	=D]?J
w:prepaid	N>XUH
w:prepar	BE3:s
w:prepare	ANFEb
w:prepayment	aK;CL
w:prescription	=BY;Q
w:present	OOe-F
w:presentation	DNJe>
w:president	7I9;q
w:pressure	<I;@k
w:prev	AMKMb
w:previou	@E+E}
w:pric	)C,,}
w:price	:FL"j
w:primary	BNCCg
w:prime	KK;J[
w:primer	8LDDf
w:principal	TH0UT
w:print	D;M3c
w:printemp	AK@[N
w:prior	YL9GV
w:private	7H]BI
w:prize	LC/4j
w:pro	b=C;K
w:probation	EN;Gh
w:proceeding	gOCD<
w:proces	aM=FK
w:process	.B4>|
w:prochain	F93aJ
w:produc	ALGMf
w:product	-Df9C
w:professional	aKaC4
w:program	VKU@K
w:project	SC=B]
w:promis	MAH/_
w:promise	6Ij;J
w:promo	=J5In
w:promoción	4I4Cn
w:promotion	?H/Dq
w:prompt	>MFFe
w:promptly	:MZVM
w:proof	3GTm3
w:proper	@NZYE
w:property	X8PFN
w:propos	?OKBf
w:protea	;aHJD
w:protect	1Gk6A
w:protection	CFv;.
w:provid	OEN2Y
w:provision	aLK;C
w:prélevé	5pBG1
w:prélevée	Lh@=:
w:prélèvement	iR5@:
w:prévu	G>8YV
w:próxima	8CO9^
w:pt	HMGJa
w:pub	AOHCd
w:public	TYD8R
w:publish	;A=;i
w:publisher	<KABf
w:puede	YF8j(
w:pump	A=FM]
w:pumpkin	=N_IE
w:pune	KODJa
w:pup	<J?;h
w:pupil	PL;>a
w:puppy	]J<CO
w:purch	CMLNc
w:purchas	WBB:[
w:purchase	NTI1W
w:purchaser	]I;AI
w:pursuant	UH_I@
w:put	U1<^J
w:putt	XZKL>
w:période	@JVJR
w:póliza	6BM<a
w:q	PD97c
w:qty	=KEJd
w:qualify	YK4?c
w:quarter	[<5.Z
w:quarterly	@;U[L
w:quay	7H>Ag
w:que	]0GLH
w:queda	EGCEa
w:question	3INR]
w:questionnaire	=J9s+
w:questrade	DLKMc
w:qui	<J]BV
w:quick	ZJYZ9
w:quid	iI=2A
w:quimper	BJACc
w:quiz	;HDDg
w:quot	SL>?]
w:quotation	6E7<o
w:quote	4H0@r
w:r	YXA6O
w:rabi	1@Pj>
w:race	SD83^
w:raffle	1I7Wf
w:rahul	HKH>b
w:rail	9>JNn
w:railcard	CHeF>
w:rain	4G43s
w:rais	*A:Ws
w:raise	AMCIc
w:ramp	FNEMb
w:ran	7G-Bu
w:rata	PG9@W
w:rate	P>^4N
w:rather	]BdG4
w:rating	aL<IL
w:ravi	LJA4^
w:rawcliffe	YJ@AW
w:ray	=IZAS
w:rd	PS46X
w:re	S8/H^
w:reach	N9PSM
w:read	%=9ar
w:reader	6F[TH
w:reader's	HKaHE
w:ready	AO"Z[
w:real	a?:WA
w:reapply	BLoA1
w:reason	3IT^M
w:rebate	AE5:j
w:recall	>I:=g
w:receipt	P<1ZV
w:receiv	D4+Ft
w:receive	A>^=V
w:reception	RHD7a
w:recevoir	4JHa[
w:recevrez	CNIFa
w:recharge	]GbJ4
w:rechnung	VC8@X
w:rechnungsbetrag	LED@^
w:rechnungsdatum	4BACl
w:recibido	6F@Eh
w:recibirá	:MDBh
w:recibo	U,.3a
w:reckon	GJN<[
w:recommandée	<Li9:
w:reconfirm	@Na<K
w:record	D?KDa
w:recover	Z^?L?
w:recovery	_H;?J
w:red	,@ZTU
w:redeem	AAQ4^
w:reduc	MG[?L
w:reducción	eICD<
w:redundancy	@KZHN
w:reduziert	=L?Jd
w:ref	HCQ@W
w:reference	LD8S]
w:refill	=KP=a
w:refresh	;Gm91
w:refresher	5EW:Y
w:refund	";00~
w:refundable	@NLFd
w:refus	a:d;7
w:refuse	2M9jD
w:reg	PF<8c
w:regatta	NHA@]
w:register	73EfR
w:registrar	RH>OK
w:registration	g5U)?
w:registry	TG5_C
w:rego	D?d5J
w:regret	NBIa7
w:regular	SaA:D
w:rehearsal	JD5La
w:reimburse	RI1Aa
w:reimbursement	8L?Aj
w:reiseversicherung	?DW@O
w:reject	?N@bE
w:reken	M[29T
w:releas	L>%4j
w:release	OA4=a
w:relevé	5>:6o
w:remain	jUX%1
w:remainder	qJI<1
w:remboursement	>C>Ah
w:remettre	QM?EW
w:remind	TJm90
w:reminder	3FESd
w:remise	8KWaB
w:remit	kA**L
w:remitt	WD>=R
w:remov	:B_=W
w:ren	>GXEP
w:rendez	NK;VQ
w:rendre	OB4h1
w:renew	8Hx09
w:renewal	36o7D
w:renouvellement	?L=YR
w:rent	m@HH<
w:reopen	0C58p
w:rep	QLG]@
w:repaid	R?>CZ
w:repair	/BG.i
w:repay	_I8<N
w:repayment	z,#04
w:repeat	CHZ?U
w:replac	-BU4f
w:replace	SAO5Z
w:replacement	aAA8L
w:reply	5<"ZZ
w:report	4>Gaa
w:request	N5"gZ
w:requir	O4dIA
w:require	jIU@0
w:requirement	>MCHe
w:reserve	BH88j
w:residence	AH]>K
w:resident	3DP5_
w:residential	GOCLd
w:resign	cOHK>
w:resourc	GO_@G
w:respond	:G9<i
w:respondent	>NMaO
w:rest	u?=S.
w:restart	8JE?m
w:reste	bH:DK
w:restriction	@GV@T
w:result	L:J:^
w:resume	TJA@]
w:retail	DJEIa
w:retainer	KDB@a
w:retest	=KRf<
w:retir	CI;Ah
w:retirement	@GEJd
w:return	'9)qa
w:rev	@B?Af
w:revenue	]D69P
w:review	.7+Wr
w:revis	;J@Gh
w:reward	GIDJa
w:reçu	1>8;v
w:reçue	9JY>U
w:ridgefield	IJeF;
w:riding	PJ?>X
w:rien	2Ib@K
w:right	aATU>
w:rijbewij	FHlA0
w:ring	WA*OX
w:rise	V;9Aa
w:river	:JZYI
w:riverside	?AAAa
w:rm	ENG:k
w:road	A5NIa
w:roast	>@7Aj
w:roebuck	KNX]>
w:rois	ENJGa
w:roll	?E>]W
w:roman	8G=;l
w:rond	VB?AU
w:roof	E?JFa
w:roofer	[JA?P
w:room	L=P[I
w:root	KJJ?d
w:roscommon	KOHFa
w:rosslare	KOGDc
w:rota	1GLP^
w:rotaviru	@FCCi
w:round	Q?1Lb
w:route	FK5Ij
w:rover	;FR9a
w:row	RGL8R
w:rs	cQ"?P
w:rsvp	7A3hD
w:rt	BHBGg
w:rue	bMFG@
w:rule	KLY^=
w:run	M1R^E
w:runn	GHO@Z
w:runs	?Ha7I
w:rupe	UM@HQ
w:rush	[NG@K
w:règlement	lC5><
w:régler	pA-2:
w:réglez	AKJEa
w:régulariser	fNDH;
w:résilié	WC:BW
w:s	O;[VE
w:sa	<JRGc
w:sacco	lF=D5
w:safe	R=O9S
w:safely	FL?Ed
w:safety	5Ha=L
w:said	_D7;W
w:sail	9=]WI
w:salari	CMDMc
w:salary	3O'>w
w:saldo	XD6<V
w:sale	<@"2~
w:salt	;L>Z[
w:same	WB.E^
w:sampl	DI?<g
w:sample	=G:Xa
w:san	8IJaA
w:sans	T>@WL
w:santé	NK5[U
w:sat	A8BdL
w:saturday	W:1XN
w:sausag	CNHIc
w:save	-D.9y
w:saved	7[CGY
w:saver	6HdBC
w:saving	AaJ5Y
w:saw	7JYCV
w:say	MYQa5
w:saying	6MEGl
w:says	^6F[C
w:scade	FJbBA
w:scadenza	Q;[8F
w:scaffold	4F9:q
w:scan	-C*[h
w:schautag	DLCHa
w:schedul	^a/0D
w:schedule	(C1ad
w:scheme	0?a4]
w:scholarship	UK@LP
w:school	<8T[P
w:school's	VL>BX
w:schriftlich	<JLb:
w:schrijven	]a:AB
w:schwab	?NOOa
w:score	EL9ZT
w:scout	IDL5c
w:scrap	SJ4BY
w:screen	6EUUR
w:scrutineer	:L8i;
w:se	=WP@V
w:seal	1@UGU
w:search	<G8=h
w:season	F:VET
w:seat	o>5Z6
w:seattle	BDFIb
w:seawell	CFBFa
w:second	z6""?
w:secondaire	FLaKC
w:section	2GXVQ
w:secure	;KJGf
w:security	@H_QG
w:see	_;F1V
w:seed	FA=,m
w:seen	JC0Bj
w:segundo	dMGG>
w:seguro	IEL4^
w:sein	h@U8/
w:seine	HIaI=
w:seit	6C3=q
w:seizure	IO=Ne
w:selbst	RF=aU
w:selbstbeteiligung	9KKMf
w:self	WD7=a
w:sell	6BX3a
w:seller	@E9;h
w:semester	MJ<[N
w:send	E9;eR
w:sender	DK;S[
w:senior	YCV9H
w:sense	EO[a=
w:sent	-<"Xt
w:sep	DLGNd
w:separate	8LYD[
w:separately	JNKGa
w:september	:JYPJ
w:sera	BkP"L
w:seri	CLFHb
w:serial	:F_?E
w:seront	SC7QQ
w:serv	%@SbQ
w:serve	EOILa
w:servic	0>UF]
w:service	94VA_
w:será	7JR?Y
w:session	K6NZJ
w:set	_5:-Z
w:sets	ANEEc
w:settl	E=,"v
w:settle	~=""1
w:settlement	k>+9@
w:seven	TCH9W
w:sewer	WHQ;M
w:sex	GMAJg
w:sf	=KLNc
w:sg	LO@Lc
w:sgd	bH:@D
w:shall	RLW>H
w:shar	O6,bO
w:share	[?G,P
w:sharma	GKH>c
w:sharp	FM?>i
w:she'd	WOX?A
w:shed	.KeGV
w:sheet	6G7gQ
w:shelf	2IGcK
w:shelv	6J9Dk
w:shift	IFJ:^
w:ship	W;0<T
w:shipper	]L@9J
w:sho	GJFGa
w:shoe	9?B^U
w:shop	P8Y4R
w:shopp	PKU;P
w:short	+INZ^
w:should	O?AUU
w:shout	;HIaK
w:show	J@7>j
w:shower	@JOBW
w:shown	B<-6r
w:showroom	GO:Li
w:shut	N:T@R
w:si	ORVd0
w:sich	?B_Z;
w:sick	8KXM_
w:siddiqui	GOFKa
w:side	DF/3n
w:sie	O8[^8
w:sig	@KDHf
w:sign	<;MfI
w:signature	+5<Xg
w:signé	>LBaM
w:silver	1F[;S
w:sim	7KRAW
w:simply	FO>Y]
w:sin	bD;:F
w:since	(?KBn
w:sind	]H6XG
w:sing	:KA>l
w:singapore	0E3_O
w:single	IS?;Y
w:sink	@G^JF
w:sister	9D:>n
w:sit	qE0/H
w:site	@Df4G
w:sits	SJB6a
w:situation	bO@JB
w:six	<9DeP
w:sixty	3IGIi
w:size	RL@EZ
w:skin	BKDKb
w:skip	F@Y0]
w:skonto	rKBH.
w:slat	CM?La
w:slip	RCYi*
w:slipp	aK@MD
w:slot	7C,Wc
w:small	QG4Ac
w:smt	KO>Me
w:snow	MN=C_
w:snowdrop	=NFIg
w:so	[@KQH
w:social	KB;Ca
w:society	[H?AO
w:sofa	IG0U]
w:sofern	OLU@R
w:soit	rD/Q,
w:solar	<J8Hk
w:sold	<B#Pt
w:solde	RI@DU
w:solemniz	ENDIa
w:solicitor	_A.4U
w:solicitor's	bLHG@
w:solo	AI<Mb
w:solution	DO;Lh
w:some	6HCGg
w:somebody	LL=VX
w:someone	:IXYM
w:someth	0GWTX
w:somit	OGcA?
w:somme	Wa1+H
w:son	5Ed8O
w:sonntag	<I:aP
w:sonst	IKX>S
w:sont	CJ@>d
w:soon	4FH=b
w:sooner	/JYOX
w:sorry	ZAD,T
w:sort	^FK,O
w:souhaitez	5Mo82
w:soup	=KA_G
w:sous	[LXI>
w:souscrit	CL@Fe
w:south	^I@>L
w:southbound	;GIFi
w:space	;KPYS
w:spare	4FQF_
w:speak	MM]@M
w:special	BG0>r
w:specimen	=>=?d
w:speed	JI0Bj
w:spell	;H:Ya
w:spend	&>gFP
w:spent	P?b4@
w:splash	<M=@i
w:sponsor	FG8Wa
w:spot	[KY=F
w:spouse	GKFEb
w:spread	_<>FM
w:spring	R<2/e
w:spätesten	S:a?J
w:sq	@IAaI
w:squar	KIB?_
w:square	TD<<U
w:sr	TL8D^
w:sri	ANCJa
w:st	SN=LR
w:staat	<C58o
w:staff	G95Gj
w:stage	gK@D=
w:stair	=L8aO
w:stairlift	=IUDS
w:stairwell	SFM@T
w:stall	@GO;]
w:stamp	S9PBQ
w:stand	a4RGH
w:standard	8Ga@T
w:star	;JGHg
w:start	P79Hd
w:stat	9La[E
w:state	8CU:b
w:statement	1B*Q}
w:station	8FCRa
w:statt	6E==j
w:statu	0<e0O
w:stay	N9]:N
w:steigt	JKCAa
w:step	SH7YL
w:sticker	5Ak1I
w:still	b=NGC
w:stitch	8F;;o
w:stock	1C/5x
w:stood	>MA^U
w:stop	IKlU-
w:stopp	-7P_a
w:storage	D<jP8
w:storey	LN@Lb
w:storniert	6G>Bj
w:straight	OJ98a
w:straße	EFBDc
w:street	"?ALp
w:strictly	bNJJ>
w:strike	1B0Ay
w:string	5E[BM
w:struck	SIB@S
w:stub	_KMS9
w:student	:7MFc
w:studio	PDa.H
w:study	FNgF:
w:su	?DiPA
w:sua	>GI>a
w:subject	HJL?_
w:submission	?H9k5
w:submit	<J;dM
w:submitt	>D3bT
w:subs	aBX7D
w:subscription	CWv.1
w:subsidy	3HCac
w:subtotal	?NKOd
w:such	DI/Ap
w:suffer	NO@Mb
w:suit	iGEM9
w:suite	6J>Do
w:sum	{V""7
w:summary	5@7Fs
w:summer	A=3e_
w:summon	UL:ZK
w:sums	EJ?]P
w:sun	/@+]V
w:sunday	Z8"NY
w:sunset	@FBMe
w:suo	5GD;g
w:supper	5A5Pk
w:suppli	=FeAG
w:supplier	HI=8c
w:supply	=I,6}
w:support	IAa9J
w:sur	Nc:a6
w:surcharge	aE9=H
w:sure	nU>06
w:surgery	UF3,f
w:surplu	OH:Aa
w:survey	=H5c[
w:surveyor	HJ<Gf
w:surybk	9LEJh
w:suspend	^FA=L
w:suspendu	aLF;K
w:svwz	FKEIa
w:swap	A@QVS
w:sweep	9KFAh
w:sweet	AIKBa
w:swiggy	HMKLa
w:swim	DLR@W
w:swimm	=IL=a
w:switch	'<cSO
w:syndicate	MAH@X
w:system	TG;UN
w:t	:<Q3a
w:ta	OFaED
w:tab	aI8>M
w:tabl	@MaSB
w:table	DD3YX
w:tablet	->T^K
w:tabs	VJa>A
w:tag	.aa=D
w:tagen	WJ>EP
w:take	aU@EK
w:taken	IQ4Dd
w:taking	o62W7
w:talk	CF]8T
w:tan	@CCCb
w:tank	U?Zc2
w:tanvi	4]YEH
w:tap	YFB<X
w:tard	V>ILM
w:tarde	XLaE8
w:target	GLHIa
w:tariff	5Bc9G
w:tarjeta	Q@kA,
w:tarn	6I=aN
w:tast	4E<=p
w:taste	=N@Ag
w:tate	LNIEb
w:tax	_>H<P
w:taxe	FJE>b
w:taxed	PN8Ed
w:taxi	KE[9S
w:taxpayer	FMDGd
w:tb	=IZGU
w:te	^69BT
w:tea	M;1Q[
w:teacher	5GIbN
w:team	T<A]L
w:tear	;MBa[
w:technician	9F:?l
w:technique	<I^=I
w:tee	EL>Jd
w:telephone	G>8:a
w:television	]IaL:
w:tell	"BXs?
w:temporary	2Hc:K
w:ten	F9WKU
w:tenancy	:>j7E
w:tenant	E9G_Q
w:tenant's	<G[=U
w:tenth	gJ7<@
w:term	R>bDC
w:terme	HJjE5
w:termin	Z:-/V
w:termina	MAS8Q
w:terminal	ZKPa8
w:terminant	>_@GL
w:terminat	.=o3@
w:terminate	/BiRA
w:termination	OM<H_
w:termine	>CY?O
w:terrace	9H8WW
w:terug	0G=aY
w:test	"<NRc
w:tetanu	EGR>Y
w:text	)aZRM
w:than	Y?OW<
w:thank	@<.2x
w:that	Q@mF;
w:that's	l7NF5
w:theatre	2DY>R
w:their	N=3UZ
w:them	O=NUK
w:then	Z=dJ:
w:there'll	9LZCR
w:there's	=9<Lj
w:therefore	aCE?O
w:therm	AICHi
w:these	W9a=C
w:they	>TaVB
w:they'll	4Eab;
w:they're	^FSX;
w:thing	?HSbA
w:think	+GGt=
w:third	s@&Q5
w:thirty	QGWV?
w:those	nALN6
w:thousand	2LOGa
w:three	W4C3[
w:through	G;a1W
w:throw	6I==n
w:thru	15^1Q
w:thu	6E>iE
w:thur	LB21d
w:thursday	Y:FPH
w:tick	TK;b>
w:ticket	::VGY
w:tidy	PK=VO
w:tie	:G?ZV
w:tiene	LEQ9R
w:tier	=GL>]
w:tijd	?Jd@?
w:til	7I[OP
w:tile	6NZXN
w:till	I8ZNJ
w:time	aAL@K
w:timer	>IDGa
w:timesheet	<EA_O
w:timetable	2@49q
w:tin	fJ@S8
w:tine	KMGIa
w:titl	CL?Cg
w:title	FG5^Q
w:titre	<GS<Y
w:to	T>MXS
w:tod	FN>Mb
w:today	M?K0^
w:together	Ma[7>
w:token	]KZJ@
w:told	:B4Ap
w:toll	2YNSW
w:tomorrow	PF:9^
w:too	IB@_O
w:took	L=U5U
w:tooth	@IOGY
w:top	U]L(K
w:topical	EGEFb
w:topp	4D>In
w:tot	<3KFa
w:total	Y8>7a
w:touch	1NN:a
w:tour	HF34k
w:tourism	GKKLa
w:tourist	MKaI<
w:tournoi	CF8>e
w:tout	2E8_T
w:toute	=I@5h
w:toward	W=M]@
w:towel	AMH=c
w:town	I@45l
w:toy	RJ<UP
w:track	:K6Bo
w:tractor	aC9JI
w:trade	>Ca7R
w:train	/=U)e
w:tram	9IMF_
w:tran	Q?M;U
w:tranche	eG7G@
w:transaction	FC4:g
w:transfer	W<H,[
w:transferr	EG>Cc
w:transport	RZ@BN
w:travaux	DMDEb
w:travel	6:]XL
w:travell	QH;8g
w:treasurer	f>H+E
w:treat	AB9Qc
w:treatment	0DUaK
w:tree	5D>X^
w:trent	:>OOk
w:trial	GYV6L
w:tribunal	>M@:h
w:tried	>MKMd
w:trip	H>a@K
w:trout	LKC>_
w:truck	>EM8c
w:trust	GAZ0T
w:truste	QK?[G
w:try	d:68J
w:tt	N9h83
w:tu	CDu8,
w:tue	7C7bL
w:tues	dD8[@
w:tuesday	I;=aP
w:tuition	ZJ?;T
w:tuned	6JHKj
w:tuo	>GW:Q
w:turn	U8Q)U
w:turnhalle	>G;YT
w:tussen	4C;]Q
w:tv	<GA<h
w:twelfth	T]YA6
w:twelve	4EW:[
w:twenty	KIT;V
w:twice	2L_@X
w:two	;JU[P
w:tx	NI>G[
w:txt	_MJ:I
w:type	2=4?v
w:typed	CLC@h
w:tyre	?FO?[
w:u	^1FAN
w:uhr	E<#Md
w:uiterlijk	d3DX6
w:uiterste	T:;@Q
w:uk	?KLKb
w:um	S@NFN
w:un	6Ya4I
w:una	;L^:N
w:uncle	;K=aV
w:und	_7P(P
w:under	Q:[&Q
w:understand	ENJIa
w:une	;K6X]
w:unfit	NO@Nb
w:uniform	NF@EY
w:unit	C;fCI
w:university	NBb@D
w:unles	oV~""
w:unpaid	lQ&4B
w:uns	G8V[E
w:unser	EIY<W
w:unsere	?Z9Ca
w:unserer	9L^KJ
w:unten	]MLV:
w:unter	RLFZ@
w:unterricht	_D>DF
w:until	C7aGR
w:unus	7I][Q
w:updat	1?ZAZ
w:update	J@ATV
w:upgrade	>I:Ag
w:upi	>?V<Z
w:upkeep	PG48Z
w:upload	,K4w>
w:upon	cF^<7
w:upper	?E@@c
w:upstair	6K89o
w:upto	a?d74
w:ur	B<kAE
w:us	Q<KWG
w:usa	aLCW:
w:usage	@L<Em
w:usd	TEL=U
w:use	F8aFG
w:used	6;h%W
w:user	BH;=h
w:usted	a@I1Q
w:usual	a5O7K
w:usually	BMD?c
w:ut	>A>@c
w:utc	;GNA]
w:utrecht	@F=@f
w:uur	2G;ZU
w:uw	<IgLD
w:v	N==La
w:va	5DGYS
w:vacacion	:K;9g
w:vacat	.Hk8B
w:vacate	BNdL7
w:vaccination	0=RaK
w:vaccine	9G=Dn
w:vaisselle	CIK>^
w:valable	6@X4X
w:vale	KG@UQ
w:valentine's	CKDBc
w:valid	(:f6Q
w:validity	06qE4
w:validité	<Gg<<
w:valley	5H3@r
w:valuation	3C5^X
w:value	4<9Yd
w:van's	?M]GJ
w:vanish	B=n73
w:variable	:MjL9
w:varifocal	>ME^I
w:vat	MG=?b
w:vehicle	M:aGD
w:vence	WEk<,
w:vencimiento	aB[C<
w:vente	BLAEe
w:vereinsheim	aIIHC
w:verfällt	<Fh9=
w:verifi	FMAGc
w:verification	FMAGg
w:verlengd	EL]<I
w:verliert	HIaI=
w:verloopt	9@^:J
w:verlängert	3G_2T
w:vers	8D=U^
w:versement	VA>8U
w:verser	oM?E0
w:versicherungsschutz	Y?L@R
w:version	=E@Fg
w:versé	/@:>t
w:vertrag	3?Y6P
w:vertragsende	:A]>F
w:very	S=5c>
w:verzoeken	aLJE>
w:vest	<M=Lj
w:vet	>IOH]
w:vi	>E9>r
w:via	^E6>U
w:view	?E>5l
w:vigor	<CI<_
w:villa	BMFJb
w:village	3F[RK
w:virement	0>7;t
w:visa	8TK1_
w:visit	4=JRe
w:visita	:K/aM
w:visitor's	aK8EI
w:vivienda	<K^JK
w:vj	GLBHd
w:vk	9LEJh
w:void	-=cMT
w:volgende	2D8g=
w:vollständig	BM@Bf
w:vom	/EACu
w:von	PQ>DW
w:voor	DW9aH
w:vor	NB39b
w:voraussichtlich	8G]CQ
w:vos	P@+ZO
w:vote	:F7oM
w:voting	ZFA;V
w:votre	HMhAA
w:voucher	1B>Hp
w:vous	RDUY>
w:voyage	=KWHV
w:válida	2=b8N
w:vóór	@/Xh6
w:w	F8SaC
w:wage	a2*IS
w:walk	.GbZH
w:wallet	]BE=Q
w:want	n?>S7
w:war	FX;A[
w:ward	7D6<q
w:warden	GNgH:
w:warehouse	ANEFf
w:warm	ILDd>
w:warn	JOGKa
w:warranty	5:r)<
w:was	#C=<~
w:wash	9EL9f
w:washington	7IeG?
w:wasn't	:NCEm
w:waste	M;V:W
w:watch	7BM6a
w:water	[PM(N
w:wattle	AI<@i
w:wave	ALcCB
w:way	CZ>Dc
w:wdl	HLJLb
w:we	TB@Bb
w:we'd	fDKEC
w:we'll	Rl&LM
w:we're	bH;LK
w:we've	C8DPa
w:weather	.>L6i
w:web	BNIBa
w:website	NMiB3
w:wed	P>=l5
w:wedd	MC>J]
w:wednesday	KA1S]
w:weds	SG?aA
w:wee	FJJHa
w:week	QN@MV
w:weekend	/C)0~
w:weekly	1G[?W
w:wegen	AH=Bd
w:weight	9F@>n
w:welcome	;A"Vo
w:well	5YH0a
w:wellnes	KMIDb
w:wenn	mEU6*
w:went	/A5=z
w:wer	NC6]M
w:werden	;G9Ya
w:were	4F22~
w:wet	>JK;^
w:weten	;JAe=
w:what	JfGW>
w:what's	XLVR9
w:whatever	:H^g/
w:wheel	=aZD?
w:wheelchair	ZI7I[
w:when	qEO5>
w:whenever	UJ79d
w:where	7N]TI
w:whereof	;LCAj
w:whether	EL*gL
w:which	aHO]9
w:whichever	1DP1g
w:while	HHG7c
w:white	9F@[^
w:whitlock	@L?Jf
w:who	aBBKH
w:whole	aGL2L
w:whose	pK7=2
w:why	9LAU_
w:widerspruch	EM@b>
w:wie	GTM3V
w:wieder	]?7AR
w:wife	LM?<_
w:wij	VY&UF
w:wildlife	DL:l5
w:will	DZZ?P
w:wilt	LLCZ@
w:win	9I:Ap
w:wind	:EY?O
w:window	a>C'R
w:windscreen	ODi6:
w:winner	9IADi
w:winter	V=?-X
w:wipe	@OHaQ
w:wiped	+Fc3P
w:wir	OUD:U
w:wird	6a6Ha
w:wish	KIXa=
w:withdraw	BEWb:
w:withdrawal	]>8DN
w:withdrawn	E<Z:U
w:withheld	bEEGB
w:withhold	ILV9Y
w:within	J=%[]
w:without	V;B]I
w:witnes	3K>Ya
w:woche	cL?>B
w:wochen	aF^:0
w:wohnung	5HWDX
w:won	=LAGk
w:won't	?-g0V
w:wordt	L:U0T
w:work	%BW2k
w:worker	;KTEZ
w:workshop	XI>?_
w:world	>LNVP
w:worm	AE;YS
w:worth	KDW4U
w:would	j?CCB
w:wren	JG;@d
w:wrist	@KZXG
w:writ	*HN_L
w:write	"CTcR
w:written	??J]S
w:wrong	)K9mQ
w:wrote	/CI;o
w:wurde	9D0As
w:wurden	@LFBf
w:www	JNIMa
w:x	0=M<l
w:xx	NUA;V
w:xxx	HNHMa
w:y	E:AQ]
w:ya	2H?Cl
w:yard	AHL=a
w:year	IBlBB
w:year's	K:UQN
w:yearly	T<PNL
w:yellow	>KKh7
w:yet	jGYO1
w:yo	Q@K<V
w:york	aEF9P
w:you	E?fHR
w:you'll	.=l=Y
w:you're	L9aZ=
w:your	EGxE=
w:yourself	[G:];
w:yr	XL_S2
w:z	BJDAg
w:za	<F9aI
w:zahlbar	g7&)H
w:zahlen	bC5/R
w:zahlung	aA-9M
w:zahlungsziel	f=BA:
w:zapato	AOGbA
w:zaterdag	BID>e
w:zazzl	BJAHf
w:ze	BMBaA
w:zeitraum	MF2Dc
w:zero	dCT:>
w:ziehen	Qh>@3
w:zijn	W=LZ>
w:zinsen	;N@?i
w:zone	BD[5X
w:zu	a=#0V
w:zum	J@KUR
w:zur	5@3Vg
w:zurück	+I7m@
w:zusätzliche	CMMOa
w:zwei	jC:8H
w:zwischen	=MAJh
w:{x}	EB7D}
w:£	iZ50K
w:ª	TC<9Z
w:à	b9QV:
w:änderung	FKJLb
w:è	;JQ8X
w:échéance	W5N8P
w:établie	DH@Fd
w:était	7K9El
w:été	070:|
w:être	SL?BT
w:über	/BD?p
w:überweisen	Y?0)^
w:überweisung	[A41W
w:überwiesen	>9BKm
w:€	tM('G
w:₹	<?]BO
w:⏎	_>N/N`,
};
export const LETTER_TABLE: LearntTable = {
  scale: 0.05232,
  lines: `!	,:POwD
! !	SFRKg"
! $	]>PMU5
! .	WNW>>J
! a	@:[9SW
! deinen	A?HVJ[
! if	<L@>:i
! it's	HVaA@9
! our	?=A@g=
! thank	aG?HDG
! the	^COX>@
! to	kJ:96?
! tu	ZKC5;Z
! valid	F=a=U:
! we	SP--YV
! we'll	9>AZOW
! x	IF@CB]
! you	UKU@ER
! you're	@aGB@S
! your	VUCa<.
! £	O=VTI;
! €	^>UBD?
! ⏎	-HY?p=
$	}"^Sa"
$ !	DEXF[@
$ $	dSPDI6
$ %	SZTOK>
$ .	n>ANS-
$ after	N<>C]O
$ and	dRZ,2+
$ annual	HNF[U?
$ appli	Q_GBI<
$ at	k=99Q1
$ before	_O@6S<
$ beginn	a;C:KQ
$ by	f3=ST3
$ cash	JC?a;U
$ charg	7V?bC>
$ come	b77R?8
$ cr	HGU[K:
$ day	dGDM<<
$ deposit	L>dCA8
$ down	j@98H>
$ due	DLW_<4
$ each	^?D0d*
$ feb	WZEEF>
$ fee	aA=TD=
$ for	a@YHB@
$ from	R:^S95
$ gets	l@>6A=
$ gst	VQDSI@
$ has	R-*_]K
$ if	[EI=HR
$ in	X&K,_T
$ interest	QG]BM?
$ is	]8[J4E
$ january	l:;<C4
$ left	<@LaGZ
$ million	=SU?VT
$ month	8cB[?6
$ now	]EF;a>
$ of	a<O7NE
$ off	2*R2p4
$ on	@*QsK"
$ paid	[O0P;N
$ payable	]D_5E9
$ per	OR/NTN
$ plus	g;S5?:
$ receiv	OM=QMa
$ that	ZA@YM<
$ this	S9U@Y;
$ to	a"IV(_
$ usd	AbMCOH
$ was	QL4Qa1
$ which	BDb?W9
$ will	RIeF11
$ with	SC]DH@
$ you	7IUcKF
$ ⏎	q/XOG*
%	D@E4~4
% $	SaI5?P
% .	?nCBX+
% and	Zg8==4
% appli	DaEDBF
% apr	8<E>_U
% auf	=+8<o4
% fixed	?REBIa
% from	A@_EJR
% gst	IMMcM@
% includ	BLJaIE
% is	RPYBG@
% less	>AC@f=
% of	ZOR[=/
% off	(01)~"
% on	N9;>aO
% p	Im98<8
% penalty	hGB<FC
% per	]MP=<G
% skonto	eC@@>D
% to	>=CGaX
% vat	>MaTGO
% £	TIR;IX
% €	@?DL>h
% ⏎	?LFRYN
. $	fIIFR5
. %	GFS;ZR
. :	>HDKCg
. ab	4JQTAZ
. abernathy	QM>SCS
. achebe	?JY[M@
. add	bDGEH@
. after	ScR<E7
. all	@6O_a>
. allow	?FaAEI
. already	X>ICaB
. also	bJNLM>
. am	Ue=AJ<
. amount	FV[RK>
. an	DPPP>X
. and	;VXR]9
. any	XL0P7V
. anyth	;cKHII
. april	*E638o
. as	gUE?P4
. ask	]CG>ZB
. auf	[A35=^
. august	?:C^FY
. auto	GlI:C8
. b	S>Y:Da
. balance	5XBiF8
. because	X7:aFU
. before	MH?FZR
. bei	V?F:Fa
. bis	bM?RD4
. bitte	@?%K]a
. book	?[;9]P
. both	[H@KLS
. box	N;aLKS
. brandt	JYL;?P
. bring	U)RQ4^
. by	ZO/U6M
. call	Ch:4X7
. can	aI.:<[
. card	;=Da[D
. cash	e<;7a3
. castellano	J]RBF<
. check	U4RH=Y
. choose	BgF>=>
. claim	>CdIJ=
. clos	MCR^D;
. code	>^GJZ<
. collect	9?OYCZ
. com	GLMcK@
. come	?'JT*l
. could	u1255G
. credit	CDLaW?
. customer	VD;7Hc
. cut	dCDA@A
. daarna	K]W>B7
. damit	@]@WE:
. danach	acC/K'
. das	=WMZ:J
. date	X7NKGU
. de	;I1Z9[
. deadline	TA>PTB
. december	];V>T9
. deposit	CAAOEa
. der	N4NP<b
. deshkar	Q;a<I=
. dezember	RIc0G?
. dial	<Q^55R
. die	4RUbK2
. diese	PTTDF?
. do	0a?Uc1
. don't	/WaT1T
. du	:b]6>7
. due	aA>T>5
. e	bW<6BH
. eine	;^>XI@
. either	6WIIG[
. el	ZH.[4L
. ends	?AF@i8
. enjoy	<??dLV
. er	>OD?F^
. es	9P9fD6
. f	McB?H;
. failure	;LCEcG
. februar	KFO<aM
. fee	H;@aEW
. fees	S;A_G;
. feldman	YEF@HW
. fill	NA=DFd
. free	>48bPS
. from	NZ1A.a
. für	S]L=J?
. get	WD98UY
. give	5SAh83
. god	<ACEdD
. good	<>KbQ?
. gracia	M:BaB?
. half	nM75C3
. hand	RW:?GY
. happy	9H^L;R
. have	UO:A=a
. he	M8YLXK
. he'll	9>BXF_
. her	WA>FK_
. here's	<>UZT>
. het	VYI9BJ
. his	/W<LAe
. i	LP2Sa@
. i'd	hJ=?>=
. i'll	H:b7;V
. i'm	IIl58,
. i've	<QK[6T
. ich	UCWII<
. if	Fh5B=W
. ihr	DZEQT;
. ihre	IET^D7
. il	?P4M<_
. interest	XPP4?L
. iqbal	?aHTI:
. is	c;SBD>
. it	<hF4%a
. it'll	/RaT2M
. it's	XS5>C[
. jalan	LMNiN9
. jan	LE=ZQ>
. januar	K2DIaW
. je	?ESg7(
. juli	<aQ9GM
. juni	RYB?YD
. just	GIC=La
. k	OW@AJR
. keep	>8-[aU
. kindly	jT41<8
. kowalchuk	OJT[L-
. kowalczyk	RPX7@P
. kulkarni	?GWQMX
. la	@N%a4U
. landlord	;Y_DLB
. last	a=6GTQ
. late	aBD?DM
. le	X1NT?T
. leave	J:V:;_
. les	:R=ZGW
. let	6CG.Rj
. lindqvist	YL>WF;
. look	RKa8I;
. los	_@G?KS
. lunch	U@LKHZ
. m	T;RKDZ
. mahnung	f?C6DB
. mai	3=:O[]
. mail	aaA9E:
. make	g]7?9-
. many	J]ICT<
. maureen	8UaXD9
. med	]XAGF?
. member	XTF;EQ
. merci	T;8]?4
. merry	@G<gC=
. miss	SWQL:F
. mr	T?>>Ga
. mrs	_7aL;3
. mulhearne	TOVJ@6
. my	Ai4>UB
. märz	>XAJPR
. n	RAIZK?
. name	@QKCKY
. need	aEEB@L
. new	EJ7c]+
. next	E7,o5E
. no	=F'nLS
. nobody	7TY^@=
. non	2K:g>=
. not	LRU3SG
. noth	&EUcCF
. nous	VV=6ER
. november	PFVMP=
. number	bRO:B5
. ochoa	Z9B?Ba
. og	R<a5FQ
. on	EkADR5
. once	Ca>YEF
. one	<-7EjR
. only	;=Z@UZ
. op	<_BTDH
. opt	C@JIaU
. or	_EB=TH
. order	?b87^0
. other	Y?HJI[
. otherwise	j8<@EK
. our	X<)__6
. p	IYa2EL
. paid	Aa;VCO
. para	@fCDH:
. park	@VDHBa
. passé	R^G?F?
. pay	p(,#h%
. pensez	AdI@G@
. per	]NX9@:
. pick	;^V@N>
. please	GQ4LLd
. pls	_T>LC>
. pour	>aD8SQ
. pric	>;HDRa
. pringle	REDUa8
. print	[[C=FC
. pued	<OEOBY
. question	>BD^FS
. r	e9RQ>6
. receipt	?HAbMB
. receiv	;CRUEY
. register	G@MGMb
. registration	MWHEX?
. renew	2y@-?+
. renewal	FbLEIB
. rent	EaF6FX
. reply	7KA9aZ
. return	U99<?j
. ring	KWM3RQ
. rs	dR3S=0
. s	TSQVF7
. same	QER4C^
. sans	jS6(L5
. security	6Q9[^7
. see	7,:iPR
. send	F3:=eY
. september	AIB?La
. shall	4RdPG;
. she	>Y:WGV
. she's	SA@[EC
. shop	?T@@Ka
. should	aeD:?+
. show	[f?9L6
. si	I^;5;U
. sie	.7aa9Y
. since	9KOaEP
. so	b,.IG_
. somebody	=CAZEX
. son	YDDYH<
. sorry	6;aY5a
. st	YQL>MQ
. standard	IaLMNC
. start	L=@]@M
. stay	>g@AE?
. stock	Q8TESR
. student	LU>CIY
. sunday	=ZD>XM
. ta	RW?W?7
. take	OEVS?O
. te	;A^QDX
. tell	)P0YK]
. text	H_<;^:
. thank	C%<]Jb
. that	BgJE]&
. that's	T>?[TG
. then	?bJ?EN
. there's	/TZa>H
. thereafter	WZ?;JE
. they	RKQU-R
. they're	ZXED>A
. thoma	?BJZLS
. those	ca88>/
. threlkeld	CO>]Y=
. ticket	LD<[>W
. to	YK%6^R
. together	bJGGKB
. total	Q?URF=
. travel	C^HHS>
. treasurer	]K9X:6
. u	J2-e>Q
. under	aGNNA7
. unit	>fEC??
. unles	aW>BI=
. unpaid	lE;8A9
. unser	C8B]]@
. until	YRE8_9
. up	ZUIBJ?
. update	U>C=_B
. use	Fp0,@A
. uw	W:=TIW
. v	8:=d>R
. van	8UZ/CR
. vat	H?:NVZ
. verhoeven	PB^@EB
. visit	Ma@Z@3
. vom	S;>_A=
. votre	CM9Y?W
. vous	BY9_>4
. vroom	aTF=D=
. was	TBa?MG
. we	cKNK2G
. we'd	T[979U
. we'll	=#aYH_
. we're	E6TR+a
. we've	]<.eS9
. wear	U7@A7c
. well	3OfG=E
. wenn	aO;9B7
. wer	a@A;IP
. what's	YZJEC=
. wij	W@Z,;Y
. will	Y:^CC@
. wilt	8YB>?[
. wir	a;GRP6
. with	bEEBFA
. without	Bc=:?U
. worth	FZHHV<
. would	gS::A9
. xx	8@Ba_=
. year	@MLCMa
. you	:@KZ(l
. you'll	(Cdb3D
. you're	BaNL:H
. your	;USh?;
. £	a&Ia5A
. €	MBUQW4
. ⏎	[CR@C^
:	TPGO7]
: $	VMaa&/
: %	B1:<kQ
: .	H(P1Kp
: :	79A[Ep
: a	CO=CId
: all	9DUND^
: am	KG3XAa
: an	C]GTW9
: and	>=[FFW
: annual	8NC[M[
: approv	CSa==A
: april	;J[O5W
: ask	aMIDOC
: at	?EHDJb
: august	=N<8Ke
: auto	EAILMb
: between	?HPCIa
: bis	U[@E;I
: biscuit	a[D?I7
: c	ERF9Lg
: cancell	9:?jE:
: cash	BLNCNa
: cashier	KNOaOD
: check	J>YWLD
: chf	JXSC@G
: claim	H][CO<
: customer	PAI_K<
: d	Cb5X>B
: date	>]GAIT
: days	bXG5;?
: de	h1:D?N
: dear	<V=cE:
: dec	a8RA7R
: december	JEY;UH
: del	H@bM@2
: dr	36SJEj
: e	TEI?La
: er	6hG=I>
: es	TC<5Ke
: eur	L0UGDa
: euro	^XG695
: f	9LBTH[
: familie	AaQOC;
: feb	[=29YV
: february	Q9]??W
: first	A=G[CV
: flat	9]VBHK
: free	K6A?aJ
: from	7^J:CW
: full	HW;>DY
: février	EL@[AO
: gb	>[BXG=
: h	D9NVF[
: half	aFFHKF
: health	F_K^N7
: hi	OILX6K
: home	aAEDLA
: hr	@>_FIO
: hrs	:OHTC^
: i	R;HWHV
: if	P@G^GC
: inv	aNOFO@
: invoice	WCDZD?
: it	7B_GaD
: j	N_CN<E
: jan	[]PCM3
: januari	T7MLa6
: january	:LUG:d
: july	<NOUCV
: jun	BKJ>Lb
: june	7_>PDS
: kitchen	I[Z?B=
: ksh	VY?WD7
: kwh	S<C:L_
: l	^D=@FU
: m	Ha6I?N
: main	]UNIO>
: male	M@NMNa
: mar	9EDKaW
: march	<J-O"n
: margaret	T_IBH<
: mateo	=YLYLR
: may	MI9I>a
: miss	QW<EIT
: mme	SaC;E<
: month	LTR=GU
: mr	FOJP2Z
: ms	XW9NBJ
: mulhearne	Y=UBHQ
: nil	2STa><
: no	IQW;9V
: none	.D9aQZ
: noreen	NZ@TGC
: not	dSI=K>
: noth	YA<^C<
: nov	8?L[IV
: november	7^Q[H=
: oct	]a:HA?
: october	B3RFFh
: off	BdI<CI
: on	ZK=8?X
: one	C[JG]>
: order	CGLFJa
: p	9TO=C[
: paid	=C?_LQ
: passport	ALF=Ma
: payment	n?;2CH
: payroll	BSSUL>
: please	N@H_HQ
: pm	EI;a4W
: post	?DBHV[
: r	SHOa3A
: re	>:QjH9
: receipt	?CGeN=
: refund	>Ba?LT
: remedio	8U@QCV
: rent	WHBaJ?
: rm	FZLaM7
: rosalind	?b]@I9
: rs	VTZL:4
: s	QQ/L>[
: saturday	Z:?b;<
: see	aY8RD9
: send	]XGEL@
: september	;b<DGV
: shri	U=FUNR
: sipho	]:HFLW
: statement	4GFaLc
: su	[:BD[@
: tan	[LR?KL
: ten	DG@e@?
: th	TYAYG8
: the	a];3=J
: tidwell	[LXDL:
: tuesday	Y?BD9Y
: uhr	V9138g
: us	aEKDMC
: user	MMNBNa
: utc	;aH@CX
: visa	W>EZH?
: votre	>@=:^Y
: w	MK@TO[
: warehouse	>VU?EQ
: wash	M[DYC4
: we	0XTKSO
: whitsun	QHVSM@
: with	H?A?Dc
: x	d5?5@Y
: y	JGMFOa
: year	GbC;EH
: your	:mBUI7
: £	d<VM(>
: €	YDaW"+
: ⏎	CMBY3f
;	WZ=P)P
; after	QaSBC6
; and	IAOOOa
; from	Y[G?E?
; if	ReDCJ4
; it	?Af=BL
; otherwise	^UBGE;
; the	L_I[:%
; you	IHU_B5
; ⏎	@CSSLa
?	i>'/iM
? %	@HIK_C
? ?	bCKIJD
? ask	SHD[F>
? call	L2RLIZ
? cancel	[Z?;79
? dann	DSAa>>
? i've	bHGCIF
? just	H[L=SD
? let	7b@DDV
? no	:Y>_^/
? reply	YL?ZI7
? ring	T[A@?I
? switch	P[B>>T
? tell	L9BFAg
? thank	fIH:DA
? the	_K@8OM
? then	O;DaAO
? we	^7D=]@
? we'll	YZG<L=
? we've	4d:>RT
? yes	7YECZL
? you	XM?QCM
? your	DcII@@
? ⏎	D03<~K
a	@NAL_X
a $	],WYJ0
a %	cBO<W5
a .	Eh<D3R
a :	O6@9Bl
a a	GTMeMA
a balance	eL?HLA
a battery	?[IKY=
a bill	(>VTYa
a bit	CRW9@a
a blue	:d?WH>
a book	;PCaa9
a brandt	aIBEJH
a busines	>Jb?HE
a c	KAaZ5C
a call	Zd<:90
a car	UTY7B=
a card	d>5-:b
a case	67??l;
a certificate	FFGFId
a chara	QfL>C0
a charge	aMA=ER
a check	TEj3G%
a cheque	UDm'5%
a claim	7f8R<E
a close	MfCID:
a collection	dGBDK?
a computer	AYI]J<
a copy	FG[;AX
a court	aEEFME
a courtesy	:M>WYS
a credit	8QaZ>,
a current	=iJFG9
a day	OTZ*MH
a debt	gBD@J:
a deposit	b8@@SJ
a different	GU=[EP
a direct	KF<aF7
a doctor	>PZJKQ
a ee	H=K]LU
a es	RYN[O=
a fee	Da==QT
a few	UI;ROS
a fine	[IE=XE
a finger	]7B^F9
a first	@E^ACR
a fixed	XXIEL?
a flight	>CDB]X
a form	;LYHJX
a fortnight	ZS1Q7K
a free	GR5Ka7
a fresh	7g8IBQ
a friend	5F=aa0
a further	Q]>UF;
a gap	UFI^A6
a gentle	[VLJM@
a gift	>GAZ?[
a good	]GD?:U
a half	ATFAc9
a head	gE6NR(
a house	g=GH<>
a iss	JeLLN9
a jalan	LNNbO?
a k	K?TKN]
a key	FAHLLa
a las	IIT97[
a late	ZYENC;
a licence	KaLCF>
a lien	T@LDMZ
a list	FI?JLc
a little	2EQ6aZ
a look	2^@YNE
a lovely	P<Y]E>
a m	B]2IFZ
a man	XBEFW?
a medical	8aD]D?
a month	0o>PU3
a name	:BJIXa
a new	Mp8&;M
a nudge	?aHFJR
a one	OURVI>
a pagar	]@C;DU
a paid	OKCaA=
a partir	4PVVY8
a payment	d:;K>Q
a penalty	g]B2:2
a penny	X_BC:?
a personal	aF@@II
a photo	MH?B@b
a place	a/391]
a plan	LYEAW>
a pleasure	HH?UJ[
a prepayment	h=EB?<
a public	UaIIJ?
a pumpkin	C]@DXA
a quarter	N?HT[B
a quick	=fEQ>;
a quiet	^DGFW<
a r	F<XREW
a reference	EV@aL9
a refund	3?1cXa
a register	V?HEIa
a renewal	>OD>La
a request	6LEaM_
a return	a<X@I:
a review	ZXH6@K
a scratch	=CGeB=
a second	TIM:ZC
a short	=LZECW
a sign	Z>EC?a
a small	hQ78I:
a ss	K@MUMY
a statement	?GYJKW
a student	]JG?IW
a summon	dHK>HC
a table	NDE@WU
a tax	R@>=aT
a tenner	J=BU_9
a thing	:WMXII
a valid	GaLGHC
a van	U<@U?V
a very	MEH^D?
a vroom	Q:=KZP
a warrant	hBA7>I
a week	;G^HKX
a year	"k:WQL
a zone	V@HXC?
a £	M?ZAc+
a été	:-Va;T
a €	BN9Q[<
a ⏎	IM:TBa
aa	6QYSBQ
aad	E>GDFc
aadhaar	T:BDEa
aadhaar no	J@LJMa
aan	IXRC6L
aan de	Ha>OCE
aanslag	V=;[C=
ab	Ba%0X_
ab .	OZALO@
ab :	;TCCBZ
ab dem	-a1K=Z
ab uhr	A18<Sg
ab €	:8@?g>
ab ⏎	;aEBDQ
abara	MDZ8GX
abbey	M;QCD]
abbiamo	S1>[BT
abbonamento	=^EUC8
abbuchung	j;4H>5
abernathy	XL<RBQ
abernathy ⏎	TG?UFU
abernethy	O?b;E@
abgebucht	2S2WBa
abgebucht .	5:6^Fc
abgerechnet	b:OCA8
abiodun	S[JII@
ablauf	7[99AZ
able	P]O9M=
able to	Q]O5M=
ablesung	W:Y6D@
abn	YCPQH<
abn ⏎	YCPQH<
abonar	a91LX4
abonnement	Fo&T-"
abonnement €	^D>LGG
abonné	]HC?HQ
abono	UVZ998
about	"VLV8n
about $	?fKG?@
about any	D?IFEe
about april	R[?;AP
about february	6>9e>a
about it	T@Y>DQ
about march	?BXAXX
about our	aPILN@
about the	(?_M3e
about to	5^S>9P
about your	:oVA7/
about £	:KEGRa
above	L["GTP
above the	WC6;S[
abrechnung	P4aH8F
abrechnungszeitraum	^AP9FE
abroad	5bR=UG
abschlag	W;@XGE
abschnitt	>HKILa
abzug	l8M557
abzug bis	gD?<=B
ac	aA?GFZ
acacia	=W?;ZJ
academic	M2DEDg
academic year	S:FGH^
academy	YLTF<H
academy trust	FCELNa
academy ⏎	UB[OD?
acc	VL?aC8
accept	a,d]?9
accept .	SMa;KC
accept our	:?hDE=
accept that	??^[L@
accept the	@P@bI>
accept this	@IAB[X
accept your	<9VdB=
accept £	hEC=FA
accept ⏎	NCZUC=
acceptance	C?Y@]S
acces	Xf?@8D
acces until	@aDT<7
accommodation	XVB=JO
accord	RJC?Ga
accordance	E=NNNg
accordance with	G:NNOg
account	Y(a[9L
account .	6U]d%4
account :	S<SOBQ
account and	2?N]aQ
account as	^@TFJD
account at	DEG=Lb
account balance	>E@[La
account before	ZV>7VA
account bill	aJ:OL=
account by	[Bt","
account clos	F@PdG:
account ending	U>[HCB
account for	bD3N9M
account from	Vd6:96
account goes	eC<@JA
account has	8@TO_8
account holder	M<<9Eh
account in	>BL[]<
account is	8*FtP;
account jan	?Ie<M=
account name	8?@XHd
account no	]Y@3EO
account number	PG;,Im
account of	?8._<_
account on	F5adI3
account statement	?B?=Ko
account term	YZF?LH
account that	@U^BI@
account to	k;B:@B
account up	aFSJJ<
account we	?:V[NX
account with	M<A[KU
account within	MFR>NZ
account £	lFCF@0
account ⏎	LCIB2h
accru	^AT:DH
accru daily	iI:JLB
acct	Y82d;)
acct ⏎	WH>YE;
ach	GGNBNa
achebe	JSJZ;I
achebe ⏎	O:;]EZ
achetée	6]67Z6
achieng	a><CWG
achterberg	Hf@AP2
achterberg ⏎	KaKH?:
acknowledgement	=H@]Ja
acknowledgement ⏎	:JA]Ka
acompte	iDD4FB
acorn	X4AS8S
acorn nursery	G<8ZAX
acquitter	dDB@FF
acre	Zc;;F9
acros	V<BE[D
act .	JBKKNa
act for	>ADBaZ
action	C2U_IS
action .	_BBWK?
action is	;B?WGa
action need	;DYaJ6
action ⏎	ACQ<Md
active	:h?O?A
activity	R8>@P^
activity ⏎	=GFPB_
acts	J?OSO_
actual	bQU.CI
ad	9a9TLJ
add	tL)4R6
add $	dEFAG>
add a	C>IKb@
add it	l@9FJ;
added	e=TB;F
added .	fEH9II
added for	@TaJMG
added to	fBR4FB
added £	DHE@Ma
addition	BMEJNc
additional	WL9TCR
addres	6cC;Na
addres :	TFD?Jc
addres and	?BUF[M
addres has	JYDIY@
adebayo	5a=UGT
adeleke	SV>WE<
adeyemi	>NUUKQ
adj	PLLbN=
adjust	82Wc<N
adjust .	K?]7GT
adjustment	A>KfFK
adjustment :	AOLaOH
adjustment ⏎	DNJbNK
adm	PIKaM>
admin	Z>ROE;
admin fee	ZGX;IG
administration	=<>?Xj
administrator	S>aQE5
administrator ⏎	<DaYN>
admission	S-9MQa
admission :	FFNDOa
admission of	VEGXJ?
admit	S[<:8N
admit card	U7E@=Y
admitt	J6?ZBa
adomeit	;aa9G:
adomeit ⏎	;aa9G:
adopt	?GFE>c
ads	7[CY@;
adult	=aIFLL
adult education	MFZHV=
adult ⏎	?WC<TR
advanc	@[CZBC
advance	bKZ;09
advance of	^BN>H;
advance ⏎	aFIHID
adverse	J@LKOb
advice	-Mv+7A
advice ⏎	%Jv+<C
advise	IaA<GM
adviser	AWEWV?
ae	:N?aBX
ae ⏎	@OGWGW
aed	GYG@LW
aes	LNOaOD
af	CV4e;8
af op	@eDIF7
affair	EMC@Db
affect	0=:>Bt
affect .	84;?Fn
affect by	EAJLIa
afraid	TaWCI4
afraid .	QRYFJ@
afresh	CdGLI?
afresh .	DaHMIC
african	SMX>LJ
african revenue	TFX?MJ
after	eo22J5
after .	JW4JOW
after all	B<CUKc
after and	_YHBD?
after april	PZ:9;V
after days	A?^KLQ
after december	^MU;U0
after due	gEA<L>
after feb	SXAUE?
after february	KZ6DQN
after five	Z[HGL>
after it	dJDAKA
after january	QJ93f+
after march	[a.KW1
after midnight	GCKELa
after pm	@BBXHU
after that	Uv9*C6
after this	[U8GR>
after which	S_DDG>
after year	;aC;YK
after your	KSUN=M
after ⏎	H]7QX'
afternoon	JS42:d
afternoon tea	>]?:@U
afterward	BW84J[
afterward .	MI=<=b
afvalstoffenheff	NA<_F?
ag	WAIP9W
ag ⏎	[ECS>P
again	MK;Y2]
again .	MaOS>1
again because	VEWBL<
again before	7aCXKD
again by	8=IQFb
again from	6995Pk
again in	H8KGKg
again on	Q.?HHh
again ⏎	CIHbKQ
against	ZO<MGO
against invoice	>[E]J>
against the	9VCHK_
against you	eDCBI?
age	;B>HQi
aged	a>IADI
agence	IOTMV@
agence immobilière	YWJ?LF
agency	KHSJ6]
agency .	_ADRK@
agency ⏎	FRWS9H
agent	AQORb6
agent ⏎	KaMMMD
agm	eFE33N
agm on	aQA>:H
agnieszka	@KEaIP
ago	HgHE<D
agre	VEf6-J
agre .	8MB[IZ
agre on	b;W9FR
agre the	aCQ@KB
agre to	<[VOGK
agre with	^?JWG;
agre ⏎	>DbIGE
agree	a:P6MR
agreement	4t4G+U
agreement .	YGH?L[
agreement and	AGNLOc
agreement are	W@FEJ]
agreement come	;jDCK<
agreement ends	BcIHF=
agreement is	=QCbIJ
agreement made	>ECZI_
agreement no	<U?:Fa
agreement sign	8SF>C_
agreement will	W<E[MJ
agreement with	DCONOa
agreement ⏎	6l2<8Y
agriculture	<Ra@JN
agua	>AYWII
ahead	XG?GBY
ahead .	7SPRIU
ahead of	W6;MDZ
ahead which	aLIIHA
ahmed	@_HEX8
ai	MT>UDH
aid	DV<Z3T
aid at	GqEF?.
aids	?]EQV:
air	HV9RJU
air zone	S>?[E@
aircon	_X>AHB
aircon servic	_X>AHB
airlin	PTT@IQ
airtime	_Y>7A=
aisha	W=7ZHT
ak	Q@HcKU
akela	_H?<=R
aktenzeichen	@C;aIU
al	HYK=PQ
al de	P4Y-aM
al ⏎	J9YNHU
alarm	DY.P.U
alarm ⏎	KX@<>Y
alder	cI>7<T
alder ⏎	aHH>EE
aldou	aSO=BD
alejandro	?>CEBb
alert	G>EU_D
alf	@Z<cB6
all	3CKaVU
all !	=?E_FQ
all .	TAI>1b
all amount	EZ[?NL
all at	PIV_>0
all day	@RIGFZ
all good	D?YCFY
all in	aJKDKA
all member	J>9TE]
all of	H-UICd
all on	T@ICI^
all paid	/WW]9?
all payment	;_GCMZ
all right	Z:B[EL
all set	D:?EEe
all sort	?AaNKH
all staff	7[[=AK
all your	OG1aU9
alla	.e3H9S
alle	<RA7Ic
alle gute	::^>E[
allen	cCEMI;
allergi	K?IECd
allgemeine	9E<^EW
allocat	@JQYLO
allocation	CDaDHB
allotment	MY.T;S
allotment association	ILH]L>
allotment society	<aDQFH
allotment ⏎	GII=Ga
allow	=b[>4H
allow until	>?i8B;
allowance	CLuC:%
allowance .	DaOEKC
allowance £	?M[YOD
allowance ⏎	K>^XG;
almendro	P:<<Da
almendro ⏎	Q>?AFa
almost	?b:_?6
along	ZaY2H.
along with	J[]9H:
alpina	ST;@GS
alpina krankenkasse	ST;@GS
alquiler	UX>JDN
already	;6TWRa
already .	=cIDV:
already been	F>VXKR
already paid	MVVE>I
als	NU3,O_
also	tDIJ42
also bis	e<BEGB
alte	PRZ:I>
alter	@P?RGa
alto	REHD@^
altogether	f>I>DE
altogether .	g?J?D?
altri	;H?MB^
alway	PK;E9a
alway .	U7DJC_
am	AOPM2_
am .	UGJQ8O
am and	<B<ABj
am auf	<DdDKD
am bei	<VG^KD
am fällig	TY@JG?
am in	<:?DHf
am now	@L^LNM
am on	CZ0CXU
am pleas	:RPMHY
am pm	NUaAD4
am seine	EbHAL<
am the	ABILaE
am to	@8H4Ki
am um	]RN3?I
am von	A<6eSI
am wurde	TB7aI>
am ⏎	PY8D:S
ama	HEJGKa
amalgamat	V;5]9L
ambulance	_MAQG;
amende	VB?>Z@
amende minorée	aDGCDB
america ⏎	KaNLL@
amex	N;;cF:
amos	ECMNMc
amount	a9c]<0
amount $	VTTD9C
amount :	7DWcAN
amount by	kAT5=6
amount due	rQ4?C4
amount from	>EaCKN
amount is	<>VfH7
amount of	QMaMK>
amount payable	Y@RWJ4
amount receiv	3G;nJ>
amount rm	ILMeLB
amount rs	XUINF9
amount statu	XEBNJ@
amount tax	LNNfN?
amount to	N<JRF[
amount you	IW8bJ?
amount £	1:aa@X
amount ⏎	]?[@BO
amt	_=QGS2
amt für	KA^AE@
amt ⏎	IMNcM=
amtsgericht	a@=Q=C
an	DiH=EL
an .	LaLV/.
an account	TT:<a@
an additional	_MAIC?
an appeal	aF:KKV
an appointment	>YHDFZ
an den	:;WWHT
an der	WP6TAG
an die	H5P75b
an empty	aV??A>
an end	LYIJ3N
an engineer	BVDE=W
an entry	K:MMMb
an envelope	ZMaEH6
an extension	^ZHEH=
an extra	7aY@S6
an hour	9EX8^S
an ihrem	?[X=I=
an inspection	CeIKH=
an interviewer	??DG=e
an invoice	X<AWZ8
an offence	FfEDBD
analysi	A?]EMW
anchor	>GG]HQ
and	GT=GWZ
and $	N>bCIB
and %	DTIG[@
and .	Q2TK:Z
and :	C@aGHQ
and addres	FDHIIc
and after	BZDLa<
and again	U>A_B9
and all	CCZa:I
and am	AH?CFf
and an	BfHJC?
and april	^?=1WU
and back	M@?OXS
and be	4G=<>l
and benefit	;BO>Fe
and between	H>NNNc
and bring	@aF38[
and by	@aIGTD
and collect	>DEXMX
and come	XE6R<U
and complete	B?LDLc
and confidential	GaFCJI
and content	?LaVK:
and cost	G=YQBY
and december	O2MI4e
and don't	V9CXU9
and e	HaMGKA
and each	LJ>_MP
and ends	;iGVA7
and expir	CBHJJb
and february	%;4Nae
and for	B?HVHa
and found	9TGZFF
and from	CbMIKC
and get	<91@mG
and go	ZCC[I:
and has	d?::FT
and have	[RE4PM
and help	DZ@EZA
and how	Y@KLDZ
and i	]JZ:@7
and i'd	NaY:F<
and i'll	I5gMW:
and i'm	hL?DD6
and if	[DA]?8
and in	Z@JLHW
and includ	Wc1AK:
and insurance	:UBCWX
and interest	^];>F9
and is	e@U&3Y
and it'll	MLS?]9
and it's	UWR<L8
and jan	ZC;<a;
and january	L*K3Ug
and july	7SCZNU
and keep	KY@;a8
and last	IZE<IS
and let	7^VLLS
and lock	9DEa^B
and look	W>EFZJ
and mail	KaC<GL
and march	60*UQq
and money	]GIEV?
and month	aAFCKU
and mr	aS05=O
and ms	@gFIIB
and must	<O[K[:
and need	Z76<@c
and never	fVA9I@
and night	QaHFR?
and no	KW-ZIF
and nobody	S?@P]@
and not	Sb463T
and noth	aHRP:I
and november	M7TVBQ
and on	KFa:FU
and only	R:YCF]
and open	<?F=Ch
and other	EBIILi
and our	_C@FIU
and paid	;@9iFD
and pay	]@-*e?
and payment	[VIB@K
and phone	@cCD@L
and pin	;9>Y]I
and place	K@NMN]
and post	V?EHC_
and print	IDIDNa
and re	L;B<ZY
and receive	F^JBV>
and reopen	>GCFUa
and return	JH<@Ee
and save	AFHCa?
and say	9]AQ?Q
and send	.[3P5^
and should	+8qN8?
and so	[^SH<*
and someth	<;GD?i
and stop	7UB]8O
and take	9aa;O1
and tell	4EU;>g
and that	MD?X@_
and that's	:XPa<-
and then	A]5[0M
and there	D;CaBU
and there'll	9I>ZTO
and there's	>=>PTa
and time	aEF8I[
and turn	IEG[T@
and two	C^GaJ<
and was	^=9NMX
and water	X??:@]
and we	WWQED?
and we'd	W^B<M9
and we'll	O8?*xD
and we've	SM<X:K
and when	7WGaLR
and will	*BaaNT
and with	CdKIH>
and without	AHKGKa
and work	H]JJX=
and would	c:RGJ=
and you	VXCTQ7
and you'd	?^=@?V
and you'll	AW?/Ca
and you're	B^]5;E
and your	H]-XCL
and £	f@^2@6
and ⏎	_B<H@[
andernfall	a]>@@8
andheri	Z^EEC@
angabe	WDB?HU
angebot	4I:6bX
angekommen	IMWSB;
angekommen .	IMWSB;
angel	[=G@Ca
anil	TV<PBK
animal	Rc7,5K
animal servic	<cHCDB
anke	U[R"5R
anke brandt	@WE;Aa
anneli	ca==;K
anneli !	YW@;AV
anneli your	TMD=Fa
anneli ⏎	RZPL7H
annika	Oa:>0a
annika brandt	[?BCIV
annika ⏎	_PN?@C
anniversary	BeJIJ>
announc	R=GCTU
announc on	X@JGCT
annual	?]-J<d
annual assessment	kHA@K;
annual benefit	FFBILa
annual fee	f48PW7
annual general	;FGMJf
annual leave	A]aGL:
annual meet	I=8;Ag
annual multi	GcLKH=
annual pass	GfGC<>
annual percentage	?INLOb
annual rate	UKKYP@
annual season	@THaG@
annual statement	9C96Im
annual travel	9QG?VU
annuelle	TaDAF:
annuity	?J^@KS
annulée	16?o:3
another	Dm2R7D
another $	g@G@D=
another insurer	9SHaF:
another one	?MCcF:
another plan	AcIFDC
another twelve	BbKKL?
another year	XS<N8M
ans	9i7>S3
anselm	[XT=?5
answer	D6F4Ri
answer by	<C^FJX
answer to	@AFGEc
ante	RVV"KE
ante de	_WJCM;
ante del	NHX"QH
anteil	Q8M^D7
anti	<[ED]D
antonia	<QJFK]
antrag	.W_D9K
antrag auf	6dNSB1
anual	Z<GMJP
any	8J9MlQ
any branch	vF?)>/
any error	?FB>@d
any further	X=JDMa
any longer	;];]E<
any more	@G:[?[
any of	@MUUVF
any one	@CHI^N
any payment	9DXYLS
any paypoint	m=C8H<
any post	_[?6HF
any repair	HbKGC=
any service	N_LGL@
any stand	AAEeH>
any time	NH)TWS
anybody	LgA48T
anyone	K?D:cR
anyone .	=HUVY@
anyone who	L6F?aW
anyth	O@NVBT
anyth .	8%Ia@e
anyth and	G>Z@N]
anywhere	>]HBRM
ao	G<KUJa
aoife	[Z@CJC
apartment	JRA;TV
apartment ⏎	QXB<CS
apologi	8DbPEN
app	PUPQM>
app before	EdIEH?
app or	]]MAK@
app store	C@FbL@
appartement	R?C]C=
appartient	TaEEH;
appartient de	TaEEH;
appeal	<="kOX
appear	S42WOW
appear on	[89_A4
appearance	?ICbIC
appel	aHBOF@
appel de	bIE?IE
appli	Cf7QX;
appli .	WJ/:ZK
appli after	AeCEI>
appli if	EaHHFE
appli to	HX@O]6
applianc	CNB7XX
applianc ⏎	:EG>Z_
appliance	8d?[F6
applicant	)CT4Kp
applicant :	2Aa1;k
application	EPG6Ff
application for	hE5KGA
application ful	F?EHJa
application is	D@Z9E_
application ⏎	NQ7??a
apply	EcJ-[H
apply .	3=XK_P
apply for	TgV,0@
apply from	FIF>]R
apply to	?UEGE_
appoint	BBKKId
appoint my	BCKKId
appointment	3<+)Ty
appointment .	=<BDCj
appointment ⏎	C?HGGe
approv	><q>PG
approv $	<Cf>C=
approv .	>5T=Za
approv :	aFW<KC
approv on	QRX<IM
approv ⏎	4FkN7<
approval	KXSMW9
apr	Q;ABWa
apr $	WGTLH?
apr .	+GUN@]
apr jun	]GDNI@
apr ⏎	XT5QUC
april	7XHI:h
april $	J?T[LE
april .	9_UH9U
april :	>B;@Jf
april ;	a;BC[C
april and	J:*cYI
april as	C]AZI6
april at	AELKMa
april but	O9FDGd
april if	J>KHVX
april in	<L@8Va
april to	7GU1T_
april you	EaJKLD
april your	J=Y9Ca
april ⏎	<RW.Aa
aprile	Z2<QEQ
aprile ⏎	^7BRI:
aprobó	bFEBIA
aprè	Sb9J<-
aprè le	:jB>D6
apt	][<UG=
apt c	VaHBK=
apt ⏎	X>BYKK
ar	E9JPJb
ara	KbLRK;
arbeitsprei	Fb:9?M
arbeitsvertrag	?h?CF5
arcade	@JZ>]@
archive	V]BHH>
are	URA@D[
are .	S=NQ=X
are a	>K;=^[
are about	DLHG@^
are asked	aa>GK=
are at	4ZEEVX
are available	aMLMO=
are below	bOG@EA
are chang	@V=;I^
are coming	ACHIKa
are days	eFFADA
are delight	@UUHJT
are due	B0R.5k
are eligible	>AVBaA
are entitl	6W]AJW
are free	0S?5Cd
are given	YJ>[BD
are giving	8RDUIU
are going	:WHDa:
are hereby	]?I@JS
are in	J8aaB>
are includ	GQBZX;
are left	:aZ?AA
are no	6X6a9N
are not	EKO]>O
are now	aEBEIP
are on	W25QCa
are only	<A@CY_
are out	Y[IGK?
are over	CY<ZCK
are paid	OQ8SAS
are payable	d8Q3;H
are protect	@ZCBFT
are ready	SI6T9Y
are requir	QPZ;DJ
are return	ZK=]E:
are send	6:c>XL
are sorry	9SRXJI
are still	FMK]X0
are struck	aAKGHG
are taken	VCH@KW
are the	:@aCHa
are to	KIh7C?
are unable	BbHDMG
are up	PiJBI5
are very	>H[JaB
are wait	:X>CM[
are welcome	[@FEEW
are you	4SG>cG
are your	WH<NGW
are £	h=3TO0
area	6KN/^_
area :	@MCFK_
area ⏎	H>KHGa
aren't	C^CU;I
aren't cover	DYHZD?
around	>GGQJb
around february	F?ZVHL
arr	>=D[HT
arrang	_P5;BQ
arrange	?a=T>S
arrangement	GCAaW7
arrangement .	@@G^Y>
arrear	o"WW5"
arrear of	?BNdJ@
arrear will	_JVDL:
arrear £	aHW6I>
arrear ⏎	cHCDMA
arreglar	bFEBIA
arreglar el	bFEBIA
arrest	A;EBaW
arriv	@AjI"S
arriv by	M>F5?a
arriv on	<P]Q8J
arrival	@<a4Fd
arrive	@WZ>OI
arrive by	T5b;@2
arrive à	9f<0=P
arrivée	BVE?YL
art	KM@<BZ
article	EGMEMa
as	V<Ba<Z
as a	H:QeHJ
as agre	XXJB<K
as at	J6/2<o
as before	T/8f@K
as ever	CILHFa
as far	?fLIG>
as follow	S6]LNP
as from	=YBXIF
as is	GHI@?c
as it	T-[L;Y
as long	>I7V6b
as normal	=;?@Jl
as of	WB8ZRJ
as on	>@E[KY
as one	FCIHa?
as per	aV7R?A
as proof	APGaMB
as request	I34nB6
as the	]HT<Y;
as they	<DAAGe
as this	aC@SC=
as to	>aGHMS
as usual	R:WCAa
as we	MWR2@R
as well	I=bFX?
as you	85OkJP
as you've	MEAaE<
as your	@aHFET
as ⏎	=U>@H_
ascensor	Y>5^C3
ascensor .	bFEBIA
ashdown	<WSSBN
aside	J3SROW
ask	cHR@BH
ask again	=T;aJ>
ask at	JYCXD?
ask for	qFF&C@
ask that	aCSGIC
ask the	KZZ@H9
ask us	L?OQ>Y
asked	H->l&a
asked .	OOEZ?F
asked for	E-Lb6]
asked to	U[3cA/
asked us	]36KB_
asked you	;I>fKD
asking	>E=g5R
asking for	>ECe;N
asks	Se@<;F
asks for	VcG@H:
assess	^?IGFR
assessment	f-HIEQ
assessment :	V<ETG]
assessment on	<IOZKS
assessment original	NLIaN?
assessment statement	[KI9HP
assessment year	<CZPKV
assessment ⏎	kDLDA<
assessor	A=X@Q_
assessor's	VG[EL?
assignment	?aT>E9
assistance .	@PMEO_
assistance ⏎	U^FLJ@
assistant	KLW?EU
association	Z4MYLC
association ⏎	WFSW;:
assur	@aUVC@
assur :	NCYUI=
assur shorthold	>bFGKE
assur £	=KaTHC
assuranc	SUCXF;
assurance	@^QMAE
assurance habitation	Q]FDJ@
at	LL<:Th
at $	KUGaM6
at %	aWMAL3
at .	F81.<s
at :	X@.BCe
at a	acI*O7
at again	9SV?EX
at all	I:=_IV
at am	CH/3Gk
at any	XS1ISG
at december	@S<??e
at every	B[JG]:
at h	_GB>DN
at half	:KTE^M
at home	R:;=Pa
at it	ZHX>FH
at maturity	X8ZBHC
at midnight	&gOF[4
at milner	<LB[ET
at mine	7EGGEf
at no	M?;8jG
at noon	NY;LZA
at number	?@FH_P
at on	HC>DE_
at once	N=^SC9
at our	A_T-[A
at pm	@C,^.b
at present	3f;ZAB
at public	fFF>LB
at reception	YWG?W5
at six	B=^BWG
at the	b=P6JR
at this	>9KFaO
at train	7>UeF4
at with	=DCAIf
at work	=rVA;)
at you	aY@@HB
at your	DVU>)Z
at £	MW<DEY
at ⏎	H/CKDm
ate	BCIFDb
atención	>eB@E>
atla	OIZZ;6
atm	7AD>Hm
att	C=DdF<
attach	cRKG:7
attach .	kF0B@7
attend	E9NCCf
attend .	;=AQDa
attendance	B7@GFi
attention	9T@@f<
attention :	ADEIbC
attestation	@DZ>Ea
attorney	TJ=NWM
attract	b?7N9I
attract a	]EDVA<
au	OBU5UR
au delà	]ZC=>:
au décembre	W>_1@H
au février	75=4]a
au janvier	j4;CX0
au lieu	=BEA^V
au mars	P<>aF;
au novembre	VD[>GA
au plus	ZMW"HE
au ⏎	MR75:_
aubrac	aVFCJ=
auch	@N?QBa
auction	TMS4X@
auction on	T=W9FT
aucun	@9He>R
aucune	@1Xa>W
aucune démarche	M2ZN?Z
aud	@ZSWB:
audition	VBE@Ba
auf	>0oBXA
auf das	a:Y1B3
auf dem	hEG22I
auf ihr	*Ar:<=
auf ihre	WEUEA@
auf ihrem	2BiBCJ
auf ihren	?5=Z[W
auf verlängerung	?eGFG;
auf ⏎	T>[;H@
aufbewahren	:;@T<b
aufbewahren .	:;@T<b
aufenthaltserlaubni	?eGFG;
auftrag	DO:UDT
aug	GX79<]
aug ⏎	Oc>FBF
august	>D@T'o
august .	@CJP2e
august :	WI=ZM<
august and	OSWUC.
august at	8UCYJW
august to	KaNLP?
august ⏎	<I2=;p
aunt	8VV78a
auntie	X]:M98
aura	[;DLCT
aura lieu	[;DLCT
aurora	I9@:^_
aus	BaCDSI
aus .	3aO:AR
aus der	^C?WC;
ausbildungsförderung	KA^AE@
ausbildungsförderung ⏎	KA^AE@
ausgestellt	>h=C@8
ausländerbehörde	@bIIH<
australia	7TW=_:
austritt	<VDQDV
auswei	ZS97=U
auszahlung	"5w,S6
auszug	==REMb
auth	GLKdJ@
auth code	ILMaKC
author	8B_BSU
authoris	8d@OFN
authority	<gQJBH
authority for	CeHCK?
authoriz by	GDMGOb
auto	M^"b8:
auto debit	>EFeHD
auto finance	;XDZDH
auto insurance	XYKLH9
auto loan	b?8NDH
auto policy	cJB>N=
auto renew	OO=V6O
auto renewal	OH?a?6
autohau	/f2U4I
automatic	@T;ZMK
automatic renewal	;ZE6BX
automatically	NCRZ;M
automatically .	3Y;SBV
automatically on	T=GbH:
automatiquement	AG[5Ca
automatisch	bH55X7
automatische	I7=bAM
automatische incasso	I7=bAM
automobile	HfMKK<
autopay	@G&m2U
autopay is	V@@Y?<
autopay mandate	@S@LGY
autorité	L?NMMa
autumn	FLUW:Q
autumn .	;RVCDY
aux	=5IXO^
available	ZWCVJ8
available from	UdIB?8
available until	?LCaR@
avant	DO@9WZ
avant cette	EaKBKA
avant le	EBC=Z]
ave	QMI3Fa
ave ⏎	Q=KCKf
avec	?VNW1J
avec le	MYG<GR
avenue	FP=NRU
avenue ⏎	H@BJPa
average	>WR7=a
avez	HK?[?R
avg	bMK?NG
avis	nC0"4U
avis aux	?HHCCb
avis d'échéance	iRB5G<
avis de	q<?6?3
avise	85DFEi
avise ante	85DFEi
aviso	84B?ae
avoid	ZE3Dd;
avoid a	N8DWa9
avoid being	@aNECN
avoid return	<EFZ^B
avoir	9?AfGB
avon	B3TR<^
avon bien	><XZGK
avril	KaS3<D
avril .	KaS3<D
award	%JwDCG
award a	:WaBHA
award of	T=@DA^
award you	4@bXAI
award ⏎	;AdRLD
away	XC4MXP
away .	TQM8EV
away and	@THXJN
away for	a?EDZ>
away from	QD<aI?
away on	TaC>?J
away with	EG?AW]
axis	DXK<LW
axs	aTJ;ID
aydın	WE>[H<
aydın ⏎	WE>[H<
ayuntamiento	TVT5;I
ayuntamiento de	XZU7>4
az	SYIXL>
b	PXA?3^
b $	kFA=K9
b :	FD97:c
b b	B_HGW<
b f	BN<VHW
b is	TMaAF;
b on	<cHIKK
b v	<Aa>FN
b ⏎	LPGR@V
ba	AXD9Bb
baby	JPP*Ja
baby is	MB;?@a
bachelor	FCJLMd
bachelor of	HGJMNa
back	5BaHH_
back !	KI:aT;
back .	:_UNKD
back :	A:=aTV
back and	6QLOR[
back at	=R^Y@0
back by	^OK%MN
back door	H:@F[V
back for	J_O:JK
back from	7VA=^J
back in	OQET4U
back into	URZ=@;
back january	]CN@>Q
back of	R7T8@e
back on	:Cg>NW
back pain	L=MKNc
back so	9ZD^FE
back the	@Xe67@
back to	DMv.(G
back up	JAD@aP
back with	HOV?<X
back your	TB>]HU
back £	b=MO>1
back ⏎	D?]B@Y
bacon	@V_DF<
bacs	;;f<HQ
bad	1a3R_A
badge	9eCVI:
badge .	=fA@V5
badge is	A9YaIV
bag	/WLXZ@
bag .	;SEa<P
bag ⏎	AHXD[@
baggage	<=V;Q^
bags	FA4-Yc
bags are	>BI@@e
bail	FYB4Ea
bailiff	VYD<V=
baja	8G>]7U
bake	=@DC?d
bakery	USKCX;
baking	?=@HDd
bakker	ZK:>DU
bakker ⏎	>RDDI[
bal	IaO8>=
bal .	V[AAG?
balanc	c?53QR
balanc payment	aM9:IS
balance	TB0k/N
balance $	A,Jg7P
balance .	9MNa4P
balance :	;^I_;D
balance after	aFF@HP
balance at	?UIEC_
balance brought	OF_KJ:
balance by	^GBVJ:
balance carri	@FKAIb
balance due	w?35CC
balance for	bJG=MC
balance forward	?ABSC^
balance in	O>ELI^
balance is	f1MV@-
balance nil	<FEfM:
balance of	ZS>PM7
balance on	D>+X<d
balance owing	eLF?M?
balance to	PI<aEG
balance £	O0JO:_
balance ⏎	<72XFf
balcony	^>E=_7
balie	BcA>G=
ball	W=HOGX
ballarat	=O?NaC
balloon	JX<?[8
ballot	?55:?o
ban	A@KT^?
banco	i=8-ET
band	[3<XNE
band ⏎	SF?XCG
bandar	IKMeKB
bank	Q;bOKF
bank .	IYPZ;=
bank :	HYWQ>5
bank account	.<dfB:
bank ag	B?D?Le
bank by	8:o6PD
bank card	=SH=YU
bank credit	_MBLN>
bank detail	T8f7U.
bank has	YWJ;NN
bank holiday	EOa=FH
bank ltd	=@PVJZ
bank on	j0HM=2
bank or	J@LKNc
bank said	aGFCLB
bank statement	9>N=Aj
bank terrace	WV@@Y;
bank transfer	VDZQR'
bank will	a;57c3
bank within	>EU[E?
bank ⏎	*YIHYa
banksia	?CNeA;
bankverbindung	5ADaBZ
baobab	]HJQ:5
bar	THDgC/
bar ⏎	FZ@X=F
baraka	aIEJJD
barbecue	XHYCK@
barcode	GDIHcA
bare	V=;@YN
barn	XY22]2
barnaby	JRa>F:
barrier	OYES>I
baru	MNOaOB
base	UOW2LI
base rate	bCAHNI
basic	8Ru%=E
basic pay	BFaEKB
basic salary	KGcLO=
basin	E_BYI=
bastien	W^?7;<
batch	P9W=SS
batch ⏎	@EaDLP
batteri	KbE;<J
battery	UT9:XJ
bay	K>8_8[
bay ⏎	A?DWI_
baz	a><JR<
bd	>6FRGf
be $	9K;VFa
be a	FaC@>Q
be able	Q[B;QF
be added	EIbCJ@
be allow	;_AAHW
be announc	V>GETP
be appli	A^HYK>
be asked	YP<JDS
be at	@6a77f
be auction	WZDEB?
be back	M8W;:b
be bill	UV4J>Q
be block	Q>>a]=
be call	WHD@HZ
be cancell	gP76H6
be carri	<Y??DZ
be charg	JY#f5B
be claim	CW>^K@
be clear	fDCBG?
be clos	F>7QBg
be collect	N.Ta8Q
be cover	aPMMM?
be credit	?+mE9L
be cut	cDFGI@
be debit	/44vC5
be deduct	9DFdMH
be delet	4_>8a9
be deliver	0IP.a]
be disconnect	EU?^B9
be driv	BdLIHE
be empty	6oD>@0
be extend	BaFLMC
be given	RXQ4NH
be grateful	l=?@F:
be had	=KGId;
be hand	WE@6;a
be held	U>=CQY
be here	]><?HV
be in	a;R2DT
be includ	GEe8JC
be issu	L6^RAG
be kept	QE>XAW
be left	bLEFJ=
be levi	E?BBIe
be lodg	s=E9?4
be look	W_FHJ:
be made	CIaV=;
be mail	K1_X=M
be no	1HY>=e
be oblig	eB>GGB
be off	4I:66o
be offer	J_?=AK
be on	=NQHRX
be out	2]658e
be paid	X4z*B#
be pick	>:WBEc
be post	<?cZ@8
be present	@DaaG;
be put	eEP%Y1
be read	]O;SK:
be ready	RR?[K<
be receiv	^?EHX=
be refund	-7kS@E
be releas	C:_XBN
be remitt	W>ZDG@
be renew	FI6T9a
be repaid	RCX>KN
be replac	@QDDG^
be return	=We2GM
be seen	=KaIPO
be sent	a5ZH?E
be settl	e@@7Z?
be shut	:=C@Hj
be sold	WDF=[A
be suspend	WF?A]:
be taken	DN"j@O
be there	16]X>W
be uninsur	@RJGLW
be used	.h14FT
be with	X&bG2K
be withheld	dFB@M=
be your	Rd>N?7
be £	P@8VWT
be ⏎	?J]UJN
beach	_W948Q
beacon	.O;S@_
beagle	RYG7LV
bean	5R38V_
bean ⏎	Bd@8K9
beantragen	?WCA@X
beantragen sie	EbIFL=
bear	TB58aU
bear the	J;?HXa
beatriz	Ta;WE1
beaver	[F=QE@
beaver valley	[F=QE@
because	H[_UG&
because of	-Sd/ZB
because the	]Y4M=5
because you	;3VlEK
because your	Oaa6E4
becom	D^P9UC
become	LNK?UU
bed	aS@>@O
bedankt	<48_<^
bedankt voor	<48_<^
bedd	;[DaV8
bedrag	d.cJ0"
bedrag staat	7Ag:FA
bedrag uiterlijk	iA5<H@
bedroom	RI>R[=
beds	@Y?AX>
been	>NHhK<
been .	]EF?BU
been a	6KIZRR
been accept	SG^<KF
been approv	bFDL@H
been award	6=m>F;
been cancell	:=UdI=
been credit	4>:YB]
been due	=CDdI@
been forgiven	<GEeK?
been grant	?hS9I5
been in	a=CZD;
been inform	JBIINa
been made	b@BGCR
been on	V^KLL=
been paid	c,PN;I
been paying	DfFEA@
been receiv	d?:B[4
been remov	BK?bNF
been renew	QL>JAZ
been select	?FCEe@
been sold	5AhCK@
been taken	:E[QGX
been told	<N8UFa
been withdrawn	;BSeI5
been written	SII]N9
been your	PdC9>:
beendet	;J;dB8
bees	LFZ?FS
before	iP31m2
before .	K.JaPQ
before and	:9>ca7
before april	K?0U9d
before christma	QGVFU?
before dec	LG[?UD
before december	R^9EMG
before feb	IR??^B
before february	N4DAt4
before i	o9>959
before it	DZ>XX0
before jan	B=RXVM
before january	Q:M@_N
before june	CdG>DA
before march	P^B-a4
before me	E@NMLd
before midnight	DO>Nd8
before on	fCE:FG
before or	QN<ASP
before send	bMAJKB
before september	E^ZIK;
before tax	5ZR9C^
before that	-~;6;1
before the	bP-/WH
before then	Ze*/2P
before they	XZ@IGD
before this	;]D[FM
before to	W@==PW
before we	X8aGQ:
before you	c:<P2R
before your	O8CeC9
before ⏎	[[9.Y9
beforehand	Na3D2S
beforehand .	KQ<SBW
befristet	=aDFGP
began	>^8S9T
began on	4QE?>e
begin	P<HDIa
begin .	X4ZU@B
begin :	EFFFNb
begin february	gA>=<H
begin in	XE=ZK=
begin march	XAZ=BK
begin on	6GP3bW
begin ⏎	@QTGFY
beginn	U=BP5Y
beginn balance	7C><Kl
beginn february	e;A;KI
beginn with	>EAbGE
beginner	JUO:GS
beginnt	<b?=S>
beginnt am	<b?=S>
begleichen	m996=5
beglichen	<;BgJ?
beglichen .	<;BgJ?
begun	1EZb>7
behalten	?RTCIU
behandlung	bDCCI@
behind	aKAIQ?
behind .	_;ESF>
behind the	5EPR]S
bei	Y<BKKT
bei .	[LK8FQ
bei allen	dEF?K<
bei der	K1aM@L
bei mir	a?<@HU
bei uns	RP=[7H
bei zahlung	bHDBBE
beim	]^5:ED
being	L[[C;D
beitrag	XR&S:N
beitrag €	GZ8RBN
beitragsnummer	c@:TC5
beitragsnummer ⏎	c@:TC5
beitragsrechnung	X@<VBH
beitragsservice	c@:TC5
beitragsservice rundfunk	aC;YD:
beiträge	@?=hF5
bekannte	UBN@BY
bel	?[ATAH
believe	DaMKIB
bell	MTIJ5W
bellerive	M^ELF>
bellweather	?VFAI[
bellwood	=Y^GGB
bellwood ⏎	?T^HJF
belonging	J^LLK?
below	N>BJ]Z
below .	ZS6<_7
below and	Q?@FDa
below by	a:A9Ha
ben	OF^EG>
benali	YM?7;W
benali ⏎	aUF?H9
bend homeowner	SKXHH=
beneficiary	<K]@EX
benefit	7@kQ2R
benefit $	5;i=CO
benefit .	>AcAMC
benefit amount	>GaFHK
benefit centre	WHTCL=
benefit statement	EE>FLe
benefit was	aER=L:
benefit ⏎	I?]0E]
bent	C1CTVX
bent u	WBG6I^
ber	DZ]CL@
berechnen	jK47G8
berechnen .	_Q>CJ=
bereit	JARZU2
bergsig	aK=66W
berth	Z[5L5D
berth d	RKJ?FY
berth licence	;_H<HM
bescheid	W4cE5-
bescheid über	NB_?E>
beschlossen	a=O>@9
beschlossen .	a=O>@9
beschreibung	DIICMb
best	@OaD>X
best .	cD<;GP
best wish	1S[IJW
beste meneer	DXND=U
beste mevrouw	=aHZ1@
beste ouder	^>@CIQ
bestellen	A@AFbB
bestellen sie	A@AFbB
bestellung	;=[PDW
bestätigen	070r:M
bestätigen wir	D3BfIS
bestätigung	C5CeJL
betaald	92eM/G
betaaldatum	D=S_<?
betaalt	[:;VGP
betaalt u	W<>VHR
betalen	k*@PR)
betalen .	@ADdF=
betalen :	^<7PB@
beth	aW?99C
betrag	a:9dA6
betrag bis	k8N2C1
betrag eur	S@AUIP
betrag von	aHJ<DB
betrag wird	/EHiEI
betrag ⏎	DHHALa
betreft	GF@@Da
betreft :	GF@@Da
betriebskostenabrechnung	@=aTE;
beträgt	aS9QB,
bets	Z?KCAZ
better	O]KH4K
between	66Y%Rs
between :	@P[FDN
between am	<C=ACi
between and	I)S?8i
between december	?@D?Od
between february	69=?Mh
between january	;<AG]Z
between march	<=a@aK
between november	BKbDHB
between october	WC?FH[
between the	bN<DDJ
bev	N==M?a
beware	BOW=EU
beware of	BOW=EU
bewoner	97:OaW
beyond	Nz*3:)
beyond the	Vf7DF8
bezahlt	PIQP8L
bezahlt .	Q;Q<Ga
bezwaar	eDH8IF
bhd	EJLeKI
bhd .	MNObOA
bhd ⏎	GJLcMF
bho	NNN;Oe
bho ⏎	NNN;Oe
biarritz	FXAZH?
biarritz ⏎	FXAZH?
biblioteca	55Y@Ba
bic	B?C9Ik
bicycle	7Ma=AW
bid	aRA7CI
bielefeld	[?KRB=
bien	O.If:=
bien reçu	><XZGK
bientôt	A]BVF=
bij	Y>DCK[
bike	'RKdLI
bill	e7*m>=
bill $	T5QFAa
bill :	FYNW<L
bill again	QUGSF<
bill amount	WJ?SN=
bill at	aILGOC
bill date	eK+MCB
bill due	@K@eL<
bill for	d:9VN4
bill information	VSMVP>
bill is	U93^AK
bill no	KBBbLB
bill of	7,PfOM
bill period	h[A1M5
bill to	fL/2NT
bill which	?NHaMC
bill will	Ca;YB?
bill you	8g<X>?
bill ⏎	c0B87c
bill's	eJA?HD
biller	dMIAMI
billet	VE[35V
bin	?C:X:f
bin .	8IXcL?
bind	KdMNM=
binnen	qJ2588
bins	b=6J2Y
bins will	R?CYKO
bio	DEKHNa
biology	>BHJLc
birch	aDFOK=
birchmount	U>9[GO
birchmount garden	V>:aGM
bird	C-FEmF
bird of	HE[ZJ<
birth	6]@5Eb
birth :	8YA=FY
birth certificate	Z6JEL]
birth date	JbMKL@
birth lieu	NcNNN=
birthday	Q]/+LN
birthday .	FXLJ[?
birthday ⏎	aXEGD:
bis	NV81iI
bis .	CHM5aW
bis :	;e7O9I
bis bei	^<:SI?
bis dahin	[N<VF6
bis einschließlich	TQX>AA
bis spätesten	SY[1B.
bis uhr	:7A?Qe
bis zu	6789k@
bis zum	ZJC.^K
bis ⏎	9g-ESN
biscuit	GR*SJW
biscuit .	>>HBX_
biscuit's	II@d@8
bit	D[HT5P
bite	s<;5A1
bite :	iB@?E9
bitte	]>"<>o
bitte beantragen	EbIFL=
bitte bis	Z?)C+f
bitte geben	YCF<JX
bitte sorgen	WA@EEW
bitte zahlen	RA-@]V
bitte überweisen	g8.Z=.
bitten	q3(S>-
bitten um	a87XB7
bizum	Y69X;7
bj	IZ?TBA
bj ⏎	U=@WBF
black	N><F7f
black tie	DEHGFa
blanket	CRU^E6
blatt	PB@7Gb
blazer	QA??[M
bleiben	;I;U?]
bleibt	P4RO;T
bleibt die	B?@[DY
bles	O21Z^3
bles you	S66Qa=
bless	8H=<dQ
blijft	<JD:Gc
blijven	@g/N68
blk	TL>XB@
block	a94WNR
blood	,K926u
blood test	CAHHLa
blowout	@BCEb>
blue	OOPI;O
blue badge	8Z=SBS
bluebonnet	SVD>a9
bluefinch	XNFYB@
blvd	D?S@Gd
board has	DEOcF;
board of	UT136W
board ⏎	7Oa>IU
boat	]W2VQ0
bodily	HaNNOB
body	[E7WU?
body corporate	aC>VD7
boete	<_>]?7
boiler	.R4H>g
boiler ⏎	BMD<Oa
boise	WN@MGR
bolletta	a6:TD5
bolletta n	U8=XI9
bon	7154eY
bond	=Kd+PO
bond at	CdALCC
bond matur	?]VGFB
bone	ACaBZ?
bonjour	9TbH"P
bonjour inès	APWW@<
bonjour monsieur	CBT@H^
bonne	==T8XY
bonu	=+o.QU
bonu of	BEaIX?
bonu ⏎	@<[@I^
book	=A7W^Y
book .	HNGQ=Y
book :	^=@>BR
book a	8PB?f>
book and	8a:W;J
book before	4?>9jO
book by	%P38w.
book club	Y@G@>W
book confirmation	SJL[M?
book for	UHMO&V
book form	NCBbJ<
book in	C>IFVa
book of	IDYLY?
book on	a]Q2;8
book online	<GIOFa
book reference	KDLFJa
book show	^?>X<:
book the	SOE;SR
book with	H;C>Qc
book ⏎	PICM7]
booking	F[@>]>
bookkeep	aY;=E>
booklet	BCJILc
bookworm	7WBFFa
boon	@I@VJZ
boon keng	AME?La
booster	W.71Tb
booster on	N@EDF_
boot	Q7NEYR
booth	bCCBU>
born	+AY-Mo
born august	EaB=HV
born may	:CEP[X
born on	@:GCNj
born ⏎	9AZ8Cc
borough	KOPZ=I
borough council	X=QBLP
borough of	?[B_CJ
borrow	OM1aS9
borrower	V-9U>W
borrower :	S5BaFK
bos	>W?[A?
both	cFL%=S
bottl	0:TZaK
bottle	<@DFYa
bottom	K^HZH=
bought	<}%2"J
bought .	j;;=B8
bought a	=cKJDE
bought by	>h>?>@
bought on	;XE?DX
boulangerie	6?N[VL
bounc	YD<YFB
bounce	hIC0CO
bounce charg	jDE1ED
bowl	PN7XDQ
bowl club	X=CM=W
box	<UNCVS
box .	Ke6O::
box :	Y=7^D>
box and	>[F@SR
box for	IEbBD<
box is	9Z>]D8
box office	U8U=[E
box ⏎	^L?>SN
boxe	+BBZT[
boxing	^>D:[<
boy	R;J]?H
bp	B7F8Jq
bpay	WB?VHA
bpay biller	dMIAMI
braai	PAE;a=
bracket	YLQ@EH
brak	?NM_LA
brake	?KCXKU
bramble	ScC9B@
branch :	?@@?Kd
branch by	aEF9JQ
branch to	>h?@G8
branch treasurer	9AVZFR
branch ⏎	QEO_2H
brand	C;]9L^
brandl	@OGWLN
brandt	Z];4%T
brandt rawcliffe	YaH,4H
brandt ⏎	P[BE4L
brannigan	?IE?H_
brannigan ⏎	?IE?H_
bras	>?DAGf
brazo	GCYaJ:
brazo steel	GCYaJ:
break	L[GXL2
breakage	^BUCE=
breakdown	8hUMA2
breakdown cover	;^D[D6
breakfast	OOFK9[
breast	D?IIMb
bremen	H<Y1:a
bremen ⏎	U;U=GW
brian	VVLSJ:
bridge	Y,7P3a
bridge street	c;GAFM
bridge ⏎	S>AXBU
bridget	PUUN<I
brief	5a:PAM
brightmoor	XU?TI<
brightmoor energy	XU?TI<
brightwater	EEQdN9
brightwell	a]9:MD
brindle	YMUFL<
brindle water	YMUFL<
bring	T<JHI[
bring a	K@XB@a
bring it	NDWJ4U
bring the	fCJ/TJ
bring this	E292e]
bring water	I>@cA<
bring your	PY8GOK
bristol	<VFG[T
bro	HfMTK5
broadband	=]=aO2
broadband ⏎	IaDTB;
broke	SZC@CQ
broken	H3_?[H
broker	[W8KR0
broker ⏎	Ma@PA=
brokerage	BHFDBa
bronwen	:G[EF]
bronwyn	9UISBX
bronwyn ⏎	@WLYEA
brother	c..UEL
brother and	IHGGCa
brother sister	XGCXH>
brought forward	G>[FBX
brought to	OYBH[:
brown	MR;8>a
brown bin	UW>;@S
bruto	44n:@8
brutto	:;]:E]
bs	:Z??Da
bsb	?JWCMZ
bsc	BDKKNa
bst	NNOcO=
buchen	f;4L8/
buchen wir	SH=aG6
buchung	@=?=Ge
bucket	=BE_JV
budget	O<PSET
bueno	?[ZOH:
build	9cPJ,O
build society	4YUU3M
builder	8EB>>h
builder's	CXYDF@
building	6_WSG2
building and	?LaVK9
built	F@IHJc
buiten	<Q==D_
bukit	9S@_DW
bukit serai	@WDWFS
bulb	UGEA]>
bulletin	?UX?GU
bundle	;IBX@a
bunk	bDECFB
bureau	MJMT8T
burial	hR.O;2
burn	D=:SaQ
bursar	aDSEB>
bursar's	KGV[D6
bursar's office	KGV[D6
bursary	5NkU<4
bursary of	7Td>H>
burst	@B]>EY
bus	bT(?EO
bus .	LPA>D[
bus pass	Ab?]>;
buse	446=5s
busines	RI_-TN
busines !	aLJ;MR
busines .	YM@?[D
busines day	@DaDLD
busines on	X<UBHL
busy	DiB=B6
but	rO:"/X
but i	d?C;EP
but not	XHF<J^
but only	9_KBAT
but the	lJ33CA
but you	aT@-AU
but your	I_?WE7
butcher's	IA^=X?
butter	L1><]Z
button	aH?=>V
buy	7QI7s.
buy a	EdIFF;
buy now	T=BB_?
buy the	U]JBR9
buy two	D<DBc@
buyer	)8DY[X
buying	<h>>V6
bx	G<=WMb
by	h4^2QN
by !	DcF@F>
by %	>:[]W8
by .	f.d58I
by :	bCMY<>
by ;	KQH[M?
by a	<FULRZ
by am	8?:P]W
by and	P:QGSV
by apr	J<A=He
by april	[WE"IR
by august	N0cQ?O
by bank	JEZRW1
by candlelight	<FC?Cf
by card	<)"n-[
by cash	dKJBKA
by cheque	6Z];BP
by close	dGL>?4
by credit	CFEKMe
by dec	e*e0%C
by december	=;i1UX
by direct	1@?v?E
by election	@FKKK_
by email	>KaGLN
by employee	K@F_ND
by feb	_BQ7a9
by february	^"R"ag
by fri	a<@<;Y
by friday	[?E,N[
by giro	Z7ETGV
by if	NCD@KZ
by instalment	fHBBL?
by itself	K?6a=Z
by jan	l9K;N?
by january	a"Q2cT
by jul	bKNHO>
by july	DIa:?V
by june	NP^,8Q
by law	7R<BEc
by mail	UaHEH;
by mar	QQE7EY
by march	a=J"Za
by may	UaC&IB
by midnight	^A@@^:
by mistake	bI<SK<
by monday	ac>F@3
by noon	8N;=aV
by nov	?9Y:YT
by november	Me;,3Q
by october	Y@U<AL
by on	7d<[@6
by or	oI53@?
by our	Y??UAL
by paying	i=IBG>
by phone	kFE4;F
by pm	UG7X;P
by post	WM>@@V
by sat	fECF?A
by saturday	ZA@KEV
by september	AV[D@I
by st	=>C^E_
by sunday	eBCECB
by telephone	FEaHI@
by th	_6V/RE
by that	Ia77ES
by the	a;@F:e
by then	hi&"85
by this	aSM>O?
by thursday	]QA>GP
by to	jEB6@=
by transfer	RFG6WX
by upi	KBCdF;
by us	@UPXCL
by visa	6^F_H;
by wednesday	aKDEBJ
by which	T@YEJC
by you	dY(B8M
by your	2DWn?C
by £	PN^JJ7
by ⏎	k;NGC9
c	FMHQ9a
c $	dEK;JU
c .	E_8<@Y
c :	=9P^HU
c a	E<LAYa
c c	MNP?Pb
c d	J?XKNa
c o	a?DAIX
c to	CGJDHa
c xx	G<ZXD@
c ⏎	DWMJ7Y
c'est	XV;9AN
ca	ERZU;H
ca $	;<eTA>
ca ⏎	TaCCHC
cabin	[><9YR
cabinet	j8>7GA
cable	:YAaDP
cable ⏎	7]CcGA
cactu	a:Y5C:
cade	K=MMMc
cadeau	6c.PO6
caduca	/j63X2
caduca el	/j63X2
café	DOD@b8
caisse	R5X2QS
caisse d'allocation	R=T<DU
cake	SHSQ>O
cake .	]><WP6
cake ⏎	HMZC7U
calculat	<HX>La
calculation	8@Z;aU
calculation for	=L]?MT
calder	0QEKZa
caldera	<W@_FC
calendar	YHE33]
calendar year	aBAAJD
call	?V+/ad
call .	FL_G9O
call :	dJ9LMI
call for	SM?F@Z
call in	bE?AV?
call me	6e@?]:
call off	4hL6:8
call on	]D0<Aa
call or	]XKLI?
call our	DEGHa?
call out	p<=;94
call the	N)3b=X
call to	EHN[<R
call us	>P;22i
call your	?_ZFH@
calle	GK*OO[
calle olmo	AG6J<d
calloway	Qe:>BD
calloway county	Da>DFS
callum	NV(S3]
callum ⏎	UZ8@AS
came	VKhY""
came back	a;Z><9
came from	HCe8H@
came in	L0,o=<
came out	[PX>@<
came to	gDO1<H
came up	6WdCBB
camera	Q487Z_
camille	:VECHa
camp	b:4KON
camp ⏎	a<AOQD
campu	]QE;HT
can	La:7Ka
can apply	WaGDH:
can ask	TY?ZG6
can be	5dS:ZB
can change	98ASHc
can claim	B@GJGf
can come	M?ZGGV
can do	HX><[J
can get	6M:YB_
can go	DT]0YH
can have	H@TAQZ
can hold	c8=B[8
can i	bCJDCE
can keep	XC9eA0
can leave	GaGYF:
can only	OS?=LU
can pay	a;:48a
can renew	?IE;Mb
can see	=Z@QDT
can send	<]<89^
can spend	=NFCDa
can spread	cHE?LC
can still	PZG1XI
can stop	QG?[W1
can switch	EZIWE<
can take	D@P7:f
can u	fDA@F?
can use	MbHFI>
can vote	QBB[=K
can you	QJ<-M^
can't	L~5":C
can't be	QuC%/6
can't carry	SaDED7
can't come	L@C@Ec
can't do	>aDBEV
can't make	K4XC>Z
can't renew	=iLJJ?
can't take	5@DIZa
canada	NE^8BT
canadian	E@JHDb
canal	6^4UTF
canal road	Be@RC5
cancel	_G0XCK
cancel .	O2?YFd
cancel any	[N>U<=
cancel in	=iH;>?
cancel your	a9<WEK
cancell	03W~&8
cancell .	F4;mC6
cancell and	_:9_H6
cancell on	G>_UIG
cancell with	=PN[GD
cancell your	O7;eCG
cancell ⏎	1;agDH
cancellation	>/Lm6F
cancellation ⏎	E?DfK:
candidate	TO?C=W
candidate ⏎	P?BIEb
candlelight	<FC?Cf
cannot	FfB'TJ
cannot be	7bB=PQ
cantine	^<8T>7
caoimhe	?P_@H@
cap	KQM<@a
cape	PCQQY<
capital	W:KN?N
capital credit	NI6QIZ
captain	RS<a;B
captain's	^BCT=A
car	QP;RSI
car .	?D[YJ<
car insurance	[;A6M]
car loan	]C>TF=
car or	AbKGF=
car park	XG>WRE
carbon	aKM@NW
card !	P;@WAa
card $	4W62:l
card .	X@MNCR
card :	bX@@B9
card and	ODU0La
card as	F4@FHk
card at	D^DXA<
card by	B%k"_I
card card	I:MGNh
card detail	9Z74f9
card ending	Q[<[);
card expir	CUI@EV
card for	RW8^;9
card from	W?D@LP
card holder	WRAGU>
card in	9XASBQ
card is	N@YQ7T
card no	W[OA>9
card number	^X>3a/
card on	TQRS'D
card or	WT>LR7
card payment	9H?iIG
card runs	EdMEI@
card says	@KFGK]
card statement	WM@VJ5
card that	@^I>GW
card to	aFF>JM
card was	VZZ?<5
card when	<XG^HQ
card will	WA-Y9a
card won't	GgICL9
card you	%LsD;>
card £	SD6[61
card ⏎	Fs"<.H
cardholder	>a@XG:
care	EKBbGJ
care .	?WHcD:
care home	ANP>H]
care of	g<)RB0
care plan	;Y@a;D
care ⏎	KS@WDP
carer	XRa3:A
carer ⏎	bAJIJF
carer's	?IdDHB
caretaker	a=;<HS
cargará	T8;XB>
cargará en	T8;XB>
cargo	W?;VFH
carlo	aMD=LG
carmen	P^8::O
carnet	:b=;?L
carol	/BQ-9p
carol by	<FC?Cf
carpark	=OHXCU
carpet	C6LMgA
carri	=T"U+b
carri forward	5EAaH_
carri on	KL2Q3^
carri over	7M<BEe
carriage	?[aIJA
carrowbeg	?J:9Ua
carry	GZ(MPS
carry on	Qa:2IE
carry them	@bIIJD
cars	MEC=Ob
carte	-s9EN.
carte de	=Q:WVB
casa	PV:X<<
cascade	V@=WJX
case	3PHI_[
case .	B:B;Ud
case is	NJ?O_<
case no	=@KFMh
case of	@U[GVC
case the	@?I@Ef
case you	EcGGB=
case ⏎	?UMVSL
cash	E:GnNG
cash .	VMJWN<
cash in	HS9d=5
cash on	9FCa@Z
cash or	g52?Y=
cash receiv	FHG_@U
cash rm	HKMnK4
cash sale	;GAgA@
cash to	^=R6Q@
cash withdrawal	:[C@G_
cash ⏎	AFJbKO
cashier	BKLsL=
cashier :	BJJhKE
cashier ⏎	ILNeNB
castellano	>]W7@K
castellano ⏎	=J^>GU
castle	8Y428i
casualty	?lJHN7
casualty company	CgLJO;
cat	^O4C3U
cat .	aEEBKB
cat ⏎	W_KBJ=
catalogue	YCBVT=
cataract	W>FFJZ
category	Bl?>@=
category :	IaBDFD
category ⏎	MeNNN>
caterer	a>H@BT
cats	:bGTD=
caus	:RXWLE
cavendish	@L@bH>
cb	a;A^B<
cb ⏎	Z;AaBA
cc	M@@VGX
cd	ZWEM@>
ce	;KU>ZT
ce délai	XK<7US
ce jour	EcEAD<
ceas	6kP9C5
cease	6o<BA3
cease to	6o<BA3
cedar	dMO-?D
cee	IGLgLC
cell	@SFZIN
cellar	OO=<ZN
cello	TKQ:9Y
cemetery	dMECE>
censu	cBFDKC
censu date	cBFDKC
cent	=SS[;K
cent je	<ZBAJV
central	QL9;?a
centrale	<^A6GY
centre	D_@<HY
centre .	?[HHJR
centre ⏎	KdMNF5
centro	OYA>EP
ceramic	aE=BFR
ceremony	>@ZIL[
cert	X^=?B@
certifi	XL8:<a
certifi copy	K:MMMb
certificado	?J_;ET
certificado de	@U_?ED
certificat	0d73GV
certificate	"t46=^
certificate .	H6FWHe
certificate :	FJKHDa
certificate holder	GYKWK=
certificate is	;_U8=I
certificate no	8dB8FO
certificate number	K7EZDb
certificate of	)Y(+Al
certificate valid	FaIJGB
certificate will	CNK^L<
certificate ⏎	5b?L>S
certification	a=B@MT
certify	99P;Cs
certify that	99P;Cr
ces	R?GaG;
cess	RHF^M=
cessera	EcE?H=
cette	^W6U;)
cette date	>aEQD7
cette somme	g9=MB9
cf	B@LUN_
chair	c51-0a
chairman	bH<P=?
chamber	WR?KV=
chambre	E9YQAT
chance	aQ?DY1
chang	G2NQEe
chang .	NQR&_E
chang on	a@EGKN
chang our	;I=<=h
chang to	>H779n
chang your	UGWWH:
chang ⏎	4QBUA[
change	7D>f7d
change .	W6LV:R
change :	KNNeN@
change due	;@C@Bd
change from	=DE@Ag
change given	@]DDU;
change it	?AE^IR
change or	V>DKIY
change rm	LMNcL?
change the	GY<S?U
change to	^?DHJS
change your	LU8M>S
change ⏎	PNBbFA
channel	^8:];<
chapel	HA>VC]
chara	QfL>C0
chara ⏎	TaR?E3
charg	Y=Fe*D
charg $	WHKM?M
charg .	VE<c@F
charg :	S;;aHH
charg a	VTAPA?
charg and	Z=JALa
charg for	DX>XEQ
charg on	[P5UAI
charg rs	UEZ;HJ
charg to	;?,s9>
charg you	B<j;D6
charg £	?<a.D_
charg ⏎	K2>YF[
charge	eD"]:D
charge $	WH7a=F
charge .	K@HBRc
charge :	^98XH7
charge for	QD@KCa
charge has	H?C]CR
charge if	WSG<=V
charge is	_:5UDM
charge notice	f;G>FN
charge of	dK59]6
charge the	<REcD;
charge up	8HFaGV
charge you	?^GXJ4
charge your	?I8kA7
charge £	Z9NRQ0
charge €	W:6aD:
charge ⏎	O5TH;W
chargeable	KYGYF;
chargeable income	NLIaN?
charity	3HEM:h
chart	>=JDKg
chassi	FgLBN=
chassi no	HfMCN;
chat	[T?5XC
che	ZRC:GM
check	U<gC1P
check $	H@aRLL
check .	QU=XO=
check :	[<JUKQ
check at	aE:JMK
check by	lD;5B;
check date	ZEZ>IA
check for	I=eI@6
check in	[3/XCU
check no	L;]BGS
check on	ZIPS<2
check or	kHIEE3
check our	fK;LKF
check out	Q2La;T
check payable	bLEBNF
check the	QZB@LU
check this	AENMLd
check to	jP5:?2
check up	C69>^a
check will	3>p8I8
check your	8Y[4@N
check ⏎	<32T@l
cheese	6>BKdL
chem	NFD?H]
chemical	aZCEE;
chemist	AND>XU
chemistry	P8RREU
chennai	?YI[HF
chennai ⏎	@SJaIL
chequ	aFNP7@
chequ to	cFY;A5
cheque	a7t@1#
cheque .	[L9;?W
cheque by	_=U9B=
cheque for	67qA=0
cher	_N1U4;
cher monsieur	Y^C9B:
cher parent	V48]<E
chera	KNNgO=
chera ⏎	KNObOB
chest	bHFEMF
chez	?I=5aV
chf	XPO9?G
chf ⏎	^4R:BK
chiara	WO?=DR
chicken	=OEMA_
chief	W9GFK_
child	b)T0,X
child :	A;GDFg
child benefit	P?Z3EU
child's	HHaS>N
childcare	G_B[B@
childcare account	Jc>IGH
children	@P<4>g
children's	UOV9TD
chimney	FT=9b>
chiropody	SBB[E?
chit	aFGBOE
chocolate	7<CDGg
choir	bF>B@L
choos	S^<ODA
choose	%qE-LG
choose a	8aA;TN
chop	D>KUR_
chose	W5TP;S
chose to	]DP@GG
chosen	7.;VFo
christma	U-ZGTJ
christma .	aQRH>D
christma do	LDb?@=
chs	eCBBK>
chua	]C<]H3
chur	:VA@G_
church	iA9<:E
chèque	Y-@N[,
chèque .	lD<5D?
chèque ou	cID:IG
chère	8fDP?8
chère madame	=ZHYD@
ci	<A<[=Y
ciao	EM>f:/
cif	>KJ<Ne
cinco	;cZ58;
cinema	@UGEY?
cineplay	@S@LGY
circle	X<B>>_
circular	UF??FY
circulation	<XARGN
cita	DT=PAY
citizen	G@CEEh
citizen ⏎	D?DGHf
citizenship	ADC@Jg
city	WQ>PEI
city hospital	ZFJ=JU
city ⏎	D[A@UJ
civic	LHB<Fa
civil	?KQJIZ
ck	?GGfE=
ck ⏎	?GGfD=
claim	"A~4T=
claim .	Kaa27G
claim :	>=]DG^
claim and	BUAbL>
claim bonu	Z7B=Fb
claim for	9=j2>P
claim from	?FEaMJ
claim it	AGP@]I
claim no	RBU=JU
claim number	9HSUZK
claim on	?AJaHJ
claim receiv	BCa9DV
claim was	C@d?HP
claim ⏎	NDiK;)
claimant	I7g@:I
claimant :	DC]@JR
claimant £	fL@HL:
clarion	F@DFbC
clas	GnQ39H
clas .	>Q^DGF
clas :	1aJN@R
clas c	FaKJL@
clas is	XNGI]9
clas ⏎	L7G[F[
class begin	M=RWR:
clause	SaP@G4
clean	M4[KGY
clean .	;>^KGU
clean air	S>?[E@
clean and	VcI=?=
clean £	KBa@GD
clean ⏎	IBT[E<
cleaner	T@?aC=
clear	lG)WB6
clear .	ZT<T@;
clear by	n=P0>7
clear fund	p6;BC9
clear on	DGGbJ@
clear the	KS-O6[
clear this	bKI=JA
clear £	PB>?a:
clearance	=[KYS8
clearview	_=BLTE
clerk	N<[=TR
click	K:=8dQ
client	^<94Ra
client :	aX9>@D
client account	gG7KIC
client ⏎	dSI:MG
climb	Jf6W8<
clinic	HE(N2i
clinic .	CCLFKc
clinic ⏎	VT4O?L
clinique	MW@WH?
clio	AUD<IW
clio ⏎	AUD<IW
clive	UXGET@
clock	a=T7M8
clos	3B<XXg
clos .	9J,w39
clos :	B=FLJb
clos and	WOYBJ?
clos balance	D</B@j
clos date	WGH?LU
clos down	5PJ=f@
clos feb	=Y;MZ<
clos february	cA@<=L
clos for	:P1MYa
clos from	?AFC?g
clos on	<^]<HJ
clos the	XPD@BS
clos ⏎	KC4aOJ
close	a[P">C
close of	bRM:=9
close on	@hU9P6
close the	S@AA?[
close your	@]BACV
closure	7=;X]W
cloth	T80RPT
cloth .	R==Y7X
cloud	I=B<aR
club	eP2U@4
club account	^[<C<<
club de	DI9e;=
club ⏎	sM*F75
club's	LYA]G:
clubhouse	YFT?CI
clutch	bKF?CB
clémence	]FHS?>
clínica	a5:G=T
clínica dental	c<<I@:
cm	N255Qh
cm ⏎	P9=4?g
cn	>L@aHU
cn ⏎	CSFaK?
co .	PTSaS*
co op	F8bPHG
co ⏎	]T?0E]
coach	V=HSDS
coal	N@@AG^
coast	M;UMSP
coast ⏎	cDJ>S<
coat	TTP?a7
cobbler's	@XHXDI
cobra	WG<>HY
coche	WP@<a;
cod	E?[GYE
code	LFD;pG
code .	KBIDMb
code amount	ZKGaN<
code at	EEEHDb
code chang	f>IEC<
code code	O_OOO@
code for	KAA<Me
code on	Y=FGTR
code stop	aSLAK=
code ⏎	NDKBRb
codice	C^Y@H<
codice fiscale	C^Y@H<
coffee	?BKSVX
cognome	>RZ?KM
cognome e	@=[AMW
coimbatore	JBD?]T
coin	T@@UY9
col	aVDDE8
cold	S9<IaR
cole	9I^SW7
coli	J<?:^T
colin	OAKU;X
colleague	E?EYKZ
collect	L-Fl7M
collect :	9CY_ML
collect by	WHAVJ@
collect from	NPXZ?<
collect it	9<ZWCZ
collect on	WM5aCF
collect the	=J9cUI
collect this	+E=fH]
collect your	8TQ8Ea
collect £	SP3a=.
collection	cQJG(@
collection agency	aJDJMA
collection at	>OFaDS
collection ⏎	ST=8AY
collector	iDK<B5
collector ⏎	aHDEJ?
college	SRbBH/
college ⏎	OMaL88
colorado	:TJ<K_
colour	<ZDNXJ
colour .	EaHRG>
come	ODEi5L
come .	?RaF;P
come again	JMNmN7
come and	8V+YLU
come back	>]RWO7
come by	[5S1<a
come down	UC@;?a
come first	9;D^XN
come home	M?VV;P
come in	[KYC.J
come into	;_ABKO
come off	dI3Z2(
come on	@9OY0a
come out	N>=kB6
come through	9?XZHP
come to	YX7<QM
come up	^=BACV
come with	ILR7SW
comfort	MHG?ZO
coming	V5C<Od
coming back	<aa9EK
coming on	T=<CA]
coming to	@<B[Ba
coming up	aFC@DJ
comme	OC;^8L
comme vous	<T@WBR
commenc	9dFUU:
commenc on	?YQGLN
commence on	@GLDLa
commencement	:kAPG0
comment	<1A>;q
commercial	;_FCJP
commission	0Gj4FU
commission %	;IdF@C
commission consular	AZTOK;
commission expir	BRHE>_
commission ⏎	>NBDGa
commitment	EUT@XE
commitment :	JZUBG>
committee	T.H=-m
committee .	SAF=IX
committee ⏎	Y3X88U
common	@a<SCK
community	OLXE,S
community college	];T7BN
commuter	AGB][9
como	UZ73=S
compact	BfEHD9
company .	LU^LO@
company has	FaMKI?
company reg	JMNdNA
company that	?:A>]_
company will	=BeFK@
company ⏎	HN6J?a
compensation	ADa7@X
competition	>>[EE^
complet	/f0YMH
complet by	=bDLIJ
complete	;@AUJf
complete .	98@]H[
complete ⏎	5F@mC>
completion	HSX4:U
composition	_;G@FW
comprehensive	aWG?F6
compris	IZG=JP
compte	=3Ja(c
compte de	R?DaKG
compte se	?C>dGA
compulsory	>]ILKX
computer	FP8_S@
computer generat	AYI]J<
comunidad	TI1Z8M
comunidad de	TI1Z8M
con	^V"LHA
con el	IY<W?B
con la	W8G@I]
concern	8D]LLW
concern ⏎	?LZDLR
concert	T5GL,e
concert is	AGKFEa
concession	WSBUC>
conclud	8oABD2
conclud on	<hCIH=
condition	LR>>Ed
condition :	FaLILC
condition report	D<EKMb
condominium	a@;UEH
condominium corp	SC>ZGN
cone	TAF?ZP
conference	I?MUFV
conferr	A?ILJd
confidential	AaF:ZJ
confidential .	>EGHaJ
confidential ⏎	P_K<HH
confirm	"7OtEN
confirm .	7BWY@U
confirm by	>WCDC^
confirm that	*/Mm<T
confirm your	-RUSZG
confirm ⏎	8L[b90
confirmamo	:;;]HZ
confirmamo que	:;;]HZ
confirmation	&=@]5n
confirmation of	<M?WIW
confirmation ⏎	:.KZ@d
congratulation	1)fRCa
congratulation !	.>]QSU
congratulation mr	DBV^O?
congratulation on	M@YNBU
connect	X=GDVT
connection	^P:T:C
connor	@?GAEe
consent	LaN?FQ
conservancy	TH=YI:
conservancy charg	TH=YI:
conservatory	a<><_;
consideration	8BECBl
consideration ⏎	BBKHBb
consommation	dB<IF<
constabulary	LUC<GV
constaté	X?CZ>=
constaté le	X?CZ>=
consular	UNEI5V
consular section	]23N8a
consult	PXYCK<
consultant	@UTFKR
consultation	F>ZMDS
consultation ⏎	=FWOGS
consumer	gMM3FB
consumer name	aGHJO>
consumer no	bCA9JR
consumption	W7COJU
contact lens	CbKID@
content	P[TI??
content cover	?LaVK9
continu	Fa;XAG
continu on	M]O]P;
continue	/g:JV<
contract	Ie:J*R
contract .	VaA@S?
contract is	AbBGDI
contract runs	?8L]H^
contract with	;Z;9Ba
contract ⏎	UZT9CD
contractor	aFQ<CE
contrat	EWMV-D
contrat arrive	DRH@MX
contrat de	LcD9F<
contrat santé	QS;RCL
contrato	/d:/=X
contrato de	:a?9DN
contravention	a?EBBM
contravention ⏎	aFJFFE
contribute	b8=;CT
contribution	b8HXBC
contribution $	U>CV?P
control	/a?YUF
control room	9JDeE=
controller	X@FHIY
convenience	dJLGO>
convert	7a=UBO
conviction	L9I_KV
cook	MGD:Ba
cooker	UXFSH?
coolabah	]B<:FY
cooperative	XI;RMI
cooperative ⏎	VJ;RML
copay	JE>>Ca
copi	V4X1JT
copi £	SLY@E@
copper	IV5V7M
copperline	<JGSKa
copy	)3CPJz
copy .	8ECVDa
copy for	?TFFKY
copy is	??@YD_
copy of	7;W@Bg
copy to	B@H?Jf
cordles	CCDaY<
cork	QO9Sa3
corkscrew	:SFDWU
corn exchange	U9;7[W
corner	GVNW>G
corner pharmacy	OP@X?J
corolla ⏎	IHLFLa
corp	TB>VFS
corp .	PA>XFT
corporate	_N?SD:
corporation	aERDCE
corporation ⏎	aNGIGC
correct	<L@CQc
correction	C?A;V_
correspondence	aFIHMA
corrigan	XE@K[H
corsa	:]>RBL
cost	f]<9>E
cost $	^K7U;H
cost %	AeLLL<
cost .	@X8ZMS
cost :	E_@2CX
cost of	S4b/OF
cost you	Fb@RS4
cost £	r@.IE3
cost €	9eMDHF
cost ⏎	_ULCK@
costa	VJ9JSO
costume	k8:70N
cot	9>[<A^
cotisation	h%IW/+
cottag	]BVEW;
cottage	aUILM,
cough	eI=:;O
cough up	l;>>A<
could	jA"(iC
could be	_U>DP9
could get	VPB?<[
could have	J=HCcE
could not	-K7NfN
could you	{H+(1?
couldn't	kI91@6
couleur	L;NLNb
council	OZ8L,a
council of	VaG?IE
council tax	R5FX?T
council ⏎	PXLG5P
council's	Y]@DC9
count	c?'6Ib
count .	XJA?A[
count the	f=BDH>
count ⏎	E>K]Ka
counter	a7Ha4C
counter by	e?GBFE
counterbalance	CaJEY;
countersign	DEJEJa
country	JV72RV
country plann	CDKMIa
county	IJEW3a
county .	?aHIME
county council	RPN;FU
county court	UA4OWP
county emergency	?PXGHW
county government	COFaJ?
county of	L<AVIa
county road	V@EEGZ
county treasurer	MGXTG8
county ⏎	RJU:@W
couple	BHKGaB
coupon	6+/-|(
coupon expir	@BGGaI
coupon per	E?JH_H
coupon ⏎	N@@C]E
coupée	>BA?Dg
coupée le	EDB@Hb
cour	T=[8X6
courier	.>4baF
courrier	T>^UB5
cours	HL<A]P
course	LN3YEU
course .	XM><BW
course fee	NJ?[GC
course of	@AIHGe
course on	QTM[J5
court	[:D_4M
court .	]JR=BK
court :	Z:E@I^
court at	a3B.5e
court on	<:G=Gk
court ⏎	JQGT?P
courtesy	=T<UVO
courthouse	GDCFIb
cover	Ra;[2<
cover .	WT8Z<H
cover :	0aK[@B
cover by	IC:bHM
cover ceas	@]X=J@
cover ends	RTZ/>O
cover for	cY<L;+
cover from	AFHDEa
cover is	_K>UE3
cover it	VH:aD=
cover on	=ZYOI>
cover start	@[MVJ>
cover stop	R^L<G=
cover the	HED=Jc
cover this	9G=jG>
cover to	AeIGJ>
cover will	>VF[K>
cover you	VU@ADP
cover ⏎	RVZHL7
coverag	IdOMO<
coverage	DsFI;0
coverage and	KbJLN=
coverage for	aQJMN?
coverage is	?hJHF8
coverage ⏎	F^C?KN
covey	QHB[H@
covey ct	QHB[H@
covid	E:HDEg
cowl	KZCUF>
coût	V@A<:Z
cp	aD;>La
cpf	CKa?LE
cr	B?YaDA
cr ⏎	HGW[G@
crack	^6UQEL
crane	X=DFWQ
cream	a=:W8K
creat	GDMKNa
credit	"TtX>B
credit $	L<P5I]
credit .	,OAJSc
credit :	5aUADM
credit balance	2CUfKA
credit by	L<b>B8
credit card	d0KMWA
credit is	KX<WDH
credit limit	bL@SM:
credit note	.c/c63
credit notice	<Gf@LA
credit of	%aTR9M
credit on	29gEIQ
credit so	AJg:L:
credit to	;&qS3C
credit union	Z=4FPa
credit ⏎	5PMa5L
cres	Q:<[EM
crest	LKW@DV
crew	Ma5P>O
criminal	LEMLMc
criminal record	N9NMOf
cros	PS-J8Z
cross	HH/fQ6
cross with	PB>a<<
crown	R?.RUU
crown court	@>EJEf
cruis	PF@<bG
cruise	a=:7e@
crèche	P99]:M
crèche les	L::_;N
crédit	AUD@TR
ct	FZ9P>R
cu	a^FAD:
cuenta	U#Y_5"
cuenta el	J:C_HF
cuisine	E?HDaA
cum	;[DXHH
cuota	B./j4R
cup	aBEMHA
curlew	YCH=LZ
current	OdR:1K
current .	MSJ[G?
current account	*Dc.>a
current charg	aI;PME
current licence	R[KFH?
current plan	^;D:G^
current read	dGLHO<
current year	b=VAJ@
current ⏎	JKS@NX
currently	:WXEDU
curry	>TC_CL
custom	LA;KU[
custom ⏎	LBC2Cb
customer	GPD<_X
customer :	6JTR@Z
customer care	<@]@]B
customer id	N^I=MJ
customer no	bDK=NH
customer number	PIH>O]
customer only	BEEDb@
customer reference	3:[=Kd
customer relation	KIQ>NY
customer without	fF?;JH
customer your	=]6L_3
customer ⏎	?Y'RKY
cut	Q?SIWM
cut it	:5A=Ck
cut off	]E_(5M
cx	XURHJ?
cy	N<MOLa
cy ⏎	N<MOLa
cycle	>MVe;4
cycle :	B<CdJA
cylinder	V<MJ@S
cylinder ⏎	YA?OBO
czech	T]LIL@
d	9b5Q>]
d .	DZ8aSA
d b	IGMBOb
d o	C5IDLm
d ⏎	GL>VC]
d'activité	9A^BBX
d'allocation	R=T<DU
d'armor	TVB;CT
d'armor ⏎	TVB;CT
d'habitation	fEB>GA
d'habitation sur	cGF@HC
d'ici	_V>*8O
d'un	NW@SW4
d'une	C6><aS
d'échéance	iRB5G<
d'échéance ⏎	fBI<KH
da	_X:FK<
da .	Y>>AIa
da pagare	[8@VDH
da sie	WXIDD<
da uns	NFE[I@
daarna	RcLH8)
dacosta	A8JHKh
dad	@XKY5O
dadurch	R;V;JW
dafür	d>N<F8
dag	>a==@W
dagteken	W;PR@=
dagteken :	W@;UGC
dahin	[N<VF6
daily	hUEA9>
daily charge	fJC@J=
dak	ACT?_>
dal	?a.a;C
dale	X9]4XH
dale motor	XGY?MB
damage	>[_?BG
damansara	JNNaNF
damit	1QBaTO
damit ist	>@AbIB
damp	AbFEGG
dan	Og0+&Y
dana	<UC[FL
danach	b_6J97
danach verlängert	BdHCF=
danforth	NWFG>W
daniel mokoena	JEYWE@
daniel t	N7SQDT
dank	>73h:Q
danke	XCI@KW
dankend	>=>f>?
dann	M^)TQ:
dans	W?C?WO
dans la	YHDAX>
dark	8_DHAY
dart	^EW;F>
dart dale	XGY?MB
das	KKb:"T
das geld	[6UOG0
das guthaben	3Bl;F?
das mietverhältni	<f<KB8
das nutzungsrecht	BU@aL8
das verwarnungsgeld	DC>cI?
dass	SOB[1=
dass sie	UE=YFM
dat	RQ*Y4L
dat je	<L?aC9
data	)Ia=R^
date	SU?Q7[
date .	3b4a6K
date :	>QLT@^
date account	bMKJM@
date amount	_7XCC;
date and	]IFE>S
date august	OGE?F^
date by	bADBLL
date dec	FD=dD9
date december	Z_S7=0
date description	NC=<Md
date feb	IA:cGE
date for	rC009I
date in	C<JXKa
date is	A;8<Em
date issu	9a@<EX
date jan	Q7QYBF
date january	IT[S>D
date july	YNF?IT
date jun	hSJ@N8
date june	G@HBNc
date limite	l<95?6
date mar	Q]MJM>
date march	WNJ>KQ
date nov	WK;SMA
date of	DU?G?a
date on	=J:JCa
date rs	cGB?MA
date september	aBKINS
date the	YFWCH=
date to	fDGAI@
date transaction	KIC=Mc
date without	d@C<GC
date you	V_JIM;
date ⏎	THTO9I
dated	>>Bk3V
dated december	4SJ[FY
dated february	RLV@AO
dated january	;B6jDL
dated november	U?D[JB
daten	6@Q>^P
datum	NPNC;W
datum :	K5UPCV
dauer	9@:;Af
dauerauftrag	a>??KP
daughter	TEPS6P
daughter funeral	fG?FIA
dawn	N7DBEh
day	O_<1XU
day .	HTZ<8X
day :	EEZ3[O
day after	V]>@:I
day and	S^81PP
day april	@[HHAV
day as	ZWJEK@
day before	TI9^8C
day blowout	ADDEaC
day december	c@A>NB
day feb	P=I;^P
day february	MNGHZ>
day for	aL.DMI
day in	;<9]@a
day is	VW29HT
day march	Y9BY?R
day new	>GD>Cd
day of	(^PGHa
day or	>aTFJN
day spa	BZKIW;
day to	[VA@V5
day trial	@YEFWC
day with	8S=TGV
day you	?_P=>R
day your	U]KGK=
day ⏎	X=74Qa
days	fa@7:F
days .	AP"_ZQ
days after	[<>CEZ
days ahead	aXA;H:
days and	K^a8;@
days at	OKJ@K[
days before	AP>f>5
days by	AMaAJF
days for	ACFIEd
days from	XM9:UN
days i	U@CNVB
days in	S^GGJ>
days later	QVWDE@
days left	6s?6<5
days of	UNW3MM
days prior	X>IGMV
days so	i:>>BL
days that	YcP<A0
days to	?GTA]S
days which	_IM?MD
days written	?WNMOU
days x	JID^J;
days £	aGS<F<
days ⏎	JaP2OI
dazu	B<DBVa
db	>RFR[@
dd	P^PB@L
dd k	XGY?MB
dd ⏎	H_RPL@
de $	dBDAC=
de .	IjHRK#
de :	@5VJ>a
de a	>VaEKA
de alquiler	QaCTK<
de bic	>GI?Mf
de compte	=><;@f
de contravention	aDGCDB
de diciembre	P&_S,L
de décembre	_>UPC/
de electricidad	:GB_LS
de emisión	QCJ>MZ
de enero	T8VBNP
de euro	Fc9R:6
de febrero	PMH<^G
de fin	QTW@EA
de fond	bIE?IE
de garantie	B_^1=8
de h	88;9Ti
de junio	[[:9EF
de kies	Q==^A9
de l'année	UB:;ZS
de la	[NHF"N
de linde	[K77BW
de loyer	:CCeH?
de m	I>@bD<
de ma	[;ICLY
de marzo	[SFC1M
de mayo	WU<8FT
de maître	d?FCG@
de naissance	CiHFH;
de notre	a?AUGA
de nous	ZaA4F:
de noviembre	a634;_
de pago	N<;XAV
de paiement	aE[CJ8
de propietario	M75a=S
de que	W[9J?=
de résiliation	E6DgC<
de saint	SE6F9Y
de salud	@KFEG_
de santé	<L?>ZV
de su	SRZ;F=
de séjour	DfEAB8
de temasek	MEBaF?
de votre	NRWUK6
de vous	VUD<DU
de wit	IUQ0?X
de y	S/9WXL
de zzz	?FCaJR
de €	V"Vaa"
de ⏎	T;a@DO
dead	Rb:F;E
deadline	K-.Xa@
deadline .	=BCZFa
deal	.IB"sD
deal by	BeJH@?
deal on	BIG@aQ
dealer	4O?9Lb
dear	JWS@UC
dear anke	^VC<ID
dear anneli	aTCCG<
dear brother	aBGTH:
dear callum	VB8^CO
dear customer	F_"IZM
dear declan	]S?;CJ
dear dr	7Ug:EF
dear famili	J8>FBe
dear friend	Z@8U^?
dear hannah	@UH=Mb
dear homeowner	BWEIa:
dear investor	I@T@]@
dear margaret	^KNJD4
dear mdm	PQR::V
dear member	SNC]9D
dear miss	+G]QGa
dear mr	TeG?6B
dear mrs	FaeQ72
dear ms	<VNO-X
dear neighbour	V/58iL
dear noreen	aKF=?M
dear oluwaseun	aC@DPQ
dear owner	UP<^E=
dear parent	^<XV5:
dear policyholder	U@USNE
dear reader	1W9[ML
dear resident	J5RBZ[
dear sir	T;=C^D
dear subscriber	[M;W99
dear tanvi	MDCbE=
death	GRQ@@Z
death benefit	?>XII]
deb	S;FaI8
debe	bM34W7
debit	5/"~+<
debit .	_75QOG
debit :	@C=fIH
debit card	@Y>/>^
debit credit	>IBaNL
debit date	GBCaK=
debit for	>F;^KW
debit from	E?9kE4
debit of	a<?OA@
debit on	<=6q@8
debit order	*=9tC3
debit so	ST<WG0
debit the	:T<hK8
debit went	?AaNKV
debit your	aF?GIN
debit ⏎	8UTa8?
debt	{@,G6*
debt and	aLEKMA
debt recovery	bEFCHE
debt to	_XHAJ=
debtor	K?BbH>
dec	P"PXLW
dec $	^=GV;(
dec .	O.WX,W
dec :	69:_;_
dec ?	oA<9:9
dec and	G94dZ3
dec dec	R>]=AP
dec is	aA:V@0
dec jan	QBU@EV
dec or	[C9>>[
dec to	UB8Z;R
dec £	PF>_I=
deccan	MV;DDZ
deccan bank	PS>IGW
deceas	C?aDFI
december	Y4a?HN
december !	Q=J?RZ
december $	>?Oa>T
december .	W'hDGJ
december :	E3QR=a
december ;	c=Q7CB
december ?	hCH;=;
december and	i/B0N[
december at	5AWAN]
december between	>AZFGV
december december	;HW>@_
december for	Z?M:Z5
december has	DF?aMU
december if	FJ@FDa
december in	]:>J=U
december is	>AM]DU
december op	W[X;@2
december or	B3b9Aa
december so	m5EI51
december through	WADD>^
december to	=Rc9DP
december unles	SWUAH;
december with	Od4D<@
december £	PI+T9]
decid	1V:WTU
decid to	>YH_F=
decision	45[O:d
declan	cTA&<N
declan mulhearne	aWCCG?
declan ⏎	V[C?HJ
declar	PPV=BL
declaration	DeHGKI
declaration ⏎	DjKLM9
declin	aP>BV7
declin .	SNJ@XH
decreas	GaEEMG
deduct	1<RW=d
deduct from	DP<aOO
deduct ⏎	IF@DLd
deductible	>jW9EB
deductible $	8fX=GE
deduction	K+h^:)
deduction of	;Df>IG
deduction ⏎	G;aVF;
deed	F99aC_
deed ⏎	AAGGKd
default	oB;/B=
default .	aHIBKF
defaulter	j==:I;
defendant	[6GV?Q
defendant :	U=>QG[
deferr	aG?CJN
degree	E@GHIg
dei	R1BTG]
dein	O3Ra>9
deine	3OZV?O
deinen	Y;<PEW
deinen austritt	A?HVJ[
del %	dF>@CD
del .	E0X;@c
del al	E9hG=2
del de	I"^8_R
del valle	ZA8RE@
del ⏎	_=W>B:
delacroix	J_S>G@
delaware	L@NNNa
delay	/:eG_6
delet	1d;Ba5
delet .	9fE?S>
delete	Y@?=Fa
delgado	VUETJ>
delight	QJR=AX
delight to	QFU?DW
delinquent	oB36;;
delinquent after	hD;=@<
deliver	>=KZ_I
deliver on	S<2W8]
deliver to	>7RXVQ
deliveri	=CODd?
delivery	O>=R[P
delivery .	>==L>c
delivery is	D[d9C4
delivery on	=>FAg:
delivery ⏎	[=:X9P
della	TJZ/DS
delorme	aVC<G:
delphine	EYP:AW
delà	]ZC=>:
dem	URLA"R
dem .	>kNK>1
dem konto	a7X6=4
demand	a7-VMK
demand ⏎	k>A=G:
demande	7S6aSD
demandé	:7?c<W
demandé .	B:B]>a
demeure	dAFAGC
den	YLCT/I
den .	9XZ@GK
den antrag	=hDBF7
den betrag	ZTCT6+
den eingang	GOE[I>
den zeitraum	YGMQJ@
denise	LS8P:W
denn	<_C9FU
dental	]>@V.J
dental and	GUJ]L@
dental plan	9WDQFY
denuncia	aDCBFE
dep	9<@WFa
depart	;IAa[=
department	@Xa6OM
department of	GV_7KD
department ⏎	?YASRI
departure	4>CAGk
dependant	=CSbIB
deposit	Z8z8F2
deposit $	ZK[4AD
deposit .	dKADLC
deposit :	[aB?L:
deposit advice	:YWBFL
deposit are	>ECFaW
deposit at	VC^BF1
deposit by	IGaBE@
deposit date	:YdGK6
deposit held	>>aBJY
deposit is	=HS9]W
deposit of	g4EWS%
deposit on	:<WaB;
deposit paid	MTQJ6U
deposit receiv	uA<0?5
deposit the	>GZAZD
deposit to	PDaBE:
deposit £	vBP&5%
depositor	@TPGJS
depot	;>7DPj
depot .	KDDFDb
dept	a-S=YO
dept .	a8G<XP
der	a/RO']
der .	_BO:FD
der beitrag	X6<MGa
der betrag	a/A[<4
der jahresbeitrag	a>4Y@9
der rechnungsbetrag	;HAbJL
der unterricht	XD@BGU
der vertrag	>j?=J6
dermot ⏎	LETQZ<
dernier	75:G^a
dernier jour	89@OaS
derrama	R34[:S
des	GBKAIa
des deux	??RZBU
des eaux	T?7NCY
des glycin	OA@WDV
des impôt	dGC@IB
des rois	K<<7WY
des tanneur	J>CSYN
des tilleul	BYF=Fa
desc	UMM^M9
description	LQF<Hd
description amount	C]><La
description charg	^IHWN>
description rate	NJI>N]
descuento	A@@=cE
desert willow	<QIZJR
deshalb	N[X5F:
deshkar	EHZS4N
deshkar ⏎	<VU@FT
deshpande	MIYUL=
deshpande ⏎	NJZQM>
designation	DEY@LY
desk	LeKO6;
desk .	1U[_;H
desk by	UQ8;RX
desk or	V]I@LA
desk ⏎	U<_SF=
desmond	BOT_B?
despué	bR76>P
destination	@_IELH
destroy	?ABQGd
detail	SSE>]E
detail .	GXUXJ6
detail are	aX=TC+
detail by	TZTFC:
detail to	UF<FWT
detail ⏎	GFDMKb
determin	?VHJaG
deutsche	I=V>B]
deutschland	BcJIHG
deux	DY?]8C
dev	8>dQ><
development	S:OEF^
devi	[9D[ED
devic	N[9SS1
device	RVNL:G
devolución	P7^-5Z
devolver	@DcAI@
deze	20:O[_
deze brief	=<EWGY
dezember	[Fd+E<
dezember .	Q@f4;+
dezember bei	LEW<GV
dezember ⏎	8[X@AB
dh	>GCXIV
dhr	R?XDFP
dhr .	R?XDFP
di	Ra@?1L
di €	^7BRI:
dia	SC^;D=
diagnosi	GCMGNa
diagram	AKDFJa
dial	9UZ3HM
dial to	?J^88S
diary	Q=C]AL
diciembre	P&_S,L
diciembre .	a=69EV
diciembre de	-;^_DH
did	ZARM?N
did it	QFVXG=
did not	g?<=KI
did you	M<[:Ma
didn't	aGX-4U
die hauptuntersuchung	?e?AA<
die kaution	W<[=JA
die lieferung	<=<Ya<
die mahnung	5CAhH=
die monate	V@UAHA
die plakette	?e?AA<
die rechnung	@?@gH:
die wohnung	9R_NC;
die überweisung	=BeBCA
died	Z?@HZJ
dienstag	UG8>WT
dienstag .	V7:?XV
dies	;[>QXH
diese	S>SJ<P
diesel	eG;MD;
diesem	H[=LKI
diesen	POTSA@
dieser	:USCa>
diesmal	M9S^;9
diesmal am	9AX[CC
difference	U:_L>;
different	FU=ZFT
digital	FML4XY
digital ⏎	EYK>[>
dining	L[@?MB
dinner	>ZKKLS
dinner money	F?YWJQ
dinosaur	IR<7?d
diploma	@7VFId
dir	H8e7D=
dirección	:]@?GS
direct	:,Hy5J
direct debit	D1#~7>
direct deposit	4Ao2D=
direct ⏎	=ERBHa
direction	IQ@BHa
directly	>BZ[GF
directly to	EGaDHD
director	S<K?Cb
director ⏎	aIEIJG
disability	>DXHKZ
disabl	>aYCE4
disabl park	EV]FI8
disagree	Q;M=?^
disappear	;F<5]^
disappear on	B9DE]a
disc	LX:b=<
disc ⏎	C^I]K8
discharg	[98SCW
discharge	V/V1=c
discharge summary	ECIBKc
disclosure	>UZ?LR
disclosure ⏎	AR]?MN
disconnect	EU?^B9
disconnect on	AYCYC?
disconnection	mC?4A;
discount	RaCGRA
discount $	_^HBN9
discount ⏎	S^MXM6
disdetta	6B@bAM
dishwasher	BUDGb8
dismiss	>EAeJ=
display	?a@OCL
disposal	cGJ@FJ
dispute	WE@[IA
disregard	(30v@E
disregard the	*CApI:
distribute	<FdGKF
distribution	H<W>La
district	R:H;2j
district council	FQ>J>a
district ⏎	a:L;AR
dit	W1_(7S
dit bedrag	W@[5C;
dit jaar	<?_>DW
diversion	>DEAGf
dividend	(4t6>G
dividend ⏎	?CcCE@
dl	:fGFII
dl ⏎	KaMIND
dlamini ref	TFX?MJ
dlamini ⏎	INCbLE
do	?N5eEV
do .	H'A^>c
do :	dA?=GH
do anyth	>*W[?^
do it	Q]9PPB
do my	eBHF?@
do not	/0AmbQ
do noth	3fPJ;N
do so	]VI/Q?
do that	:fZAG3
do the	B_;N7W
do this	?WL;J]
do ⏎	^28a87
dob	BR8@?b
dob ⏎	HN=GB^
dock	T<7N;a
doctor	B[BF8X
doctor :	@aKBKS
doctor's	<]B@HV
document	>M@M;f
document .	<F?SG^
documento	7S@8E_
doe ⏎	JVE@IW
doen	1CIc@O
doen .	72R^DT
does not	,afMCJ
doesn't	a*CP3b
doesn't suit	ACIEFc
dog	'P5ZWP
dog ⏎	ABDaFD
dogs	LP6R^D
doing	;SAUM[
doit	XNE@X?
dollar	:P5Lj6
dollar in	B;C@f?
domain	9XCOSM
domain name	F]I@[=
domestic	^aEBI3
don	ZCGHZ<
don't	HTVT%Q
don't be	]DD@IT
don't have	KKbOJ8
don't hear	C[=A?U
don't let	6VY=EQ
don't make	]>>MDO
don't miss	XRHEU?
don't need	9'^e9U
don't pay	HN6UQV
don't want	M?DV<a
don't worry	U<HFJ^
donation	:==F>i
donc	:UIb=:
done	^@HV-I
done !	I3^[9A
done .	LK:]=Q
done :	HUF>JX
done ⏎	g?=6DT
donkey	<CD=Y^
door	D0=Fh_
door .	QK+Le>
door by	=H]<]9
door on	E=Y?Ja
door open	A>G=X_
door ⏎	?Q5RRY
doorway	?G^=FP
doreen	_@a<I;
dos	_398[M
dose	F1:2;k
dose due	:B@>Be
dose ⏎	GBMJKb
dossier	U1;MXQ
dossier :	VBFYD?
dossier de	;?D@]a
dot	^=Z@D9
double	:):[eF
down	bM"OPF
down .	Oe:NO,
down and	^aFBB<
down for	cJ<M8G
down on	a:D=FZ
down the	=SGYHM
down to	8I@hA9
download	Ca@;QL
downstair	SBG=K_
dozen	,H7RhD
dozen for	B6CAbU
dozen ⏎	=LG]S@
dr	U>QA*a
dr .	_GR.0T
dr f	KE]NL?
draft	Z4Ga:G
drain	a?8B<a
drama	c?GIF=
draw	EBb-d5
draw is	]VKA=;
draw of	<EaHYG
draw ⏎	R:[?Z9
drawing	IPGa?F
drawn	h3S(a*
drei	7SB>[P
dres	V=AU8R
drie	;O;YX<
drill	@aFCY9
drink	DHTBb?
driv	8xJ>O"
driv licence	>tE?@(
driv without	CdKFGD
drive	HXC0PV
driver	OQa<<O
driver :	TGY?BP
driver license	@YECEP
driver will	;@c6BV
driver's	GeE@AK
droit	K:[<a>
drop	R?MS"a
drop in	UQ>>CU
drop off	BT>^:V
dropp	],@b8@
drove	WPERD@
drum	T6^:9W
drury	FG]UI>
drury ⏎	FG]UI>
dry .	>OIFD_
dry fork	QE[>F>
dt	b<7K=C
dt .	aB>P@9
du	AJIg=E
du au	TM.8WS
du décembre	:=bYC;
du er	A6X=WZ
du janvier	&./iaM
du littoral	=GUSFV
du novembre	N=TWC=
du port	=b<?Y?
du rhône	@EX:JZ
du val	ACLW@]
du ⏎	GQUX=;
dublin	>>WCJ_
duches	gCA;BA
duck	?ZKBBX
due	Q"AO"~
due $	~?27F2
due .	TM)S8U
due :	NKSH6T
due after	dGADGB
due amount	SDXLJ<
due and	aCBPG7
due around	@;L;@g
due at	T:;Y=O
due back	56=1=p
due before	>dGCE?
due by	cOII;>
due date	p*#_=2
due dec	KF>_A;
due december	K8C_EQ
due dt	jB;7C:
due feb	666A6l
due february	K3&]5U
due for	/TZLKV
due from	WDP8FN
due in	C6a"0e
due jan	K2%m<E
due january	Y>-a4F
due july	PMG[M>
due march	AS/W0X
due may	Y6@SCU
due nov	NA6ZDP
due on	e1X77P
due r	ILE]M>
due to	.Ar"/U
due upon	hMJAO;
due usd	@aHWN<
due within	aMIJNB
due £	dB_56F
due ⏎	M""b-Z
dues	e"#e,4
dues ⏎	LED_H;
dunmarrow	DRE]E;
dunmore	QKPa7C
dunmore ⏎	EP:fD6
duration	=eHGG=
durban	Q[@VD:
durban ⏎	QWAVE=
durch	>]@AZB
during our	@QNYKB
dust	6W:V:]
duty	^O>DPH
duty $	W=GWIF
duty to	DaMNJA
dwell	5kDAH@
dy	CL?MK]
dès	CL8[5X
décembre	Z'e;L6
décembre .	DEaN2K
décembre ⏎	SGZIB9
défaut	bCIBHE
délai	[P95TM
délivré	EcHGG;
délivré le	EcHGG;
démarche	M2ZN?Z
démarche à	M2ZN?Z
déposer	][C@H:
dépôt	<=g;D=
día	T_)>0P
día de	NR8OAS
días	CZ]+9Q
dû	Q;PW@8
dû :	@F:eIE
dürfen	GcQ<C8
e	=KFZOS
e .	a36dD:
e bike	>[:_FD
e book	>_^@D7
e c	CMFENb
e f	]?GBKS
e mail	*WO_KH
e nome	@=[AMW
e non	[4DMFV
e oe	BAF<d>
e ticket	::=SB_
e transfer	OA;d<4
e v	PTST<3
e ⏎	SUL>CU
ea	?]EMGO
ea ⏎	M[O^O=
each	aHaDG9
each .	j-U)S6
each and	VC[AB@
each flat	NI[HM>
each month	FVE]9K
each one	VZG=IB
each time	T_A??K
each week	DLbFJ>
each year	JT6TDQ
each ⏎	bK@>C@
ean	NOOcP>
ear	:8FSBh
earlier	Hi699G
earlier .	PaCDA>
earliest	Be;87U
early	"P]LcF
early .	?=[ECZ
early bird	@559p2
early learn	<JN[IX
earn	:Za3:P
earning	,6rE>L
earning $	@FUFH]
earning statement	<GhGL7
east	O@4dHP
easter	8T4PMa
easter .	aOJCD?
easy	aDHM:I
eat	8S=D6f
eat after	GCKELa
eaux	Q93X@U
eaux du	U?7XDK
eb	@]E<GL
ebersheim	SMD@IV
ebersheim ⏎	SMD@IV
ec	7?>d=W
economy	a=@CA[
edelweis	LF[UL@
edelweis walk	LF[UL@
education	;XUAVK
education ⏎	A?HJX_
edwin	?DIWK]
ee	<>FLCn
ee ea	NCNGOa
ee ee	IHLbLM
ee eee	H@K]LU
ee es	MNOaOA
ee te	NNOaO@
eee	>AFXFa
eee ee	JMNaMG
eek	[AC?DV
een	>iB#TH
een nieuw	?dGAF?
een ⏎	MENCOa
eens	a?C6Ga
eerste	0Li19K
ees	E=MJJd
effect	5gUJ9@
effect .	PaWBI=
effect from	7LTTDT
effect on	;hADE:
effective	GcJB?L
effective ⏎	AKDDEa
effectué	@?g:B:
eft	W9aJ?0
eftpo	@B?gC;
eg	<M^O;L
eg ⏎	?N^N:I
egg	JLOaOD
eggs	f;89>S
ei	G?QINa
eigentümerversammlung	]<:@@Z
eight	NQaTE1
eight .	:RbDF?
eight week	PW8RO<
eighteen	V7c8?7
eighty	AFKCMc
ein	TW;aB7
ein .	U6:Z<P
ein guthaben	<HbEJI
einddatum	5m97?5
eine	I_@;[B
eine monat	eA=@DC
einem	>_IDEM
einen	,YP-^N
einen neuen	FeF=I9
einer	Kc;5:O
einfach	B[;YEJ
eingang	UM>YDB
eingang ihrer	GOE[I>
eingegangen	P=3iC/
eingegangen .	9:DjI?
eingegangen sein	bQ:=K>
eingeht	cHCHL<
eingeht .	cHCHL<
eingestellt	5a:cC8
eingetragen	A?HVJ[
eingetroffen	6T?B[S
eingezogen	09-s=4
eingezogen .	3:5o>6
einkommensteuer	X<Z:A;
einlösbar	7f38K=
einschließlich	TQX>AA
einspruch	ZETBD>
einspruch ist	^J?KLJ
either	KO76Ff
either party	?HLKLb
either side	C;FAHj
eke	GCKDLa
el .	Kc/I:D
el ascensor	bFEBIA
el contrato	8h>6?J
el de	FZVP6I
el día	^5<CEZ
el importe	M;=aG@
el recibo	a+,];4
el y	6Na2BW
el ⏎	MUK_7*
elect	>YDFK]
election	007W=k
election ⏎	BBILEa
electoral	@=D?Fg
electoral registration	FAMLKc
electric	O;ZK2W
electric bill	bKMHOC
electric cooperative	VJ;RML
electric service	cMNKO?
electric ⏎	VAaI8<
electricidad	:GB_LS
electricity	_UV"BQ
electricity bill	kA53LO
electricity kwh	UJF;O[
eleven	WaGR6=
eligibility	L_IHa5
eligible	L>WI^<
elle	D]6a1.
elm	OOS0GS
elm court	?YH?FP
elphin	n:<=B:
elphin ⏎	h<CCE>
else	PP=TFO
else .	_:P=>N
elsewhere	5b9?AV
elsewhere .	=Q>FK_
eltern	R<=WDQ
elternabend	?ILKM_
em	:]YU84
email	?LPRRT
email your	B?E@Ge
embassy	_P:Y>=
embassy of	bJ;[@2
emeka	2]986d
emergency	aOJ:;N
emergency contact	L@JGNa
emi	ZJ7Z?:
emi of	a?CSC@
emil	mUO,6#
emisión	MBH9Ma
emission	EaMJMA
emp	AGaFKJ
employee	(0pL>O
employee :	3>aSBV
employee name	CGaHLC
employee no	GFeIN;
employee ⏎	C;LaLS
employee's	CCIGLe
employer	%NER;l
employer .	@XZDIH
employer :	9]=TFM
employer contribution	>BREFa
employer has	HA>ALe
employer name	HEGJOa
employer to	=CBeI=
employer's	B@DGHg
employment	FV@7?e
employment tribunal	aC3HGV
employment with	G[@CJW
employment ⏎	G<@FKh
empti	f9@=FJ
empty	>h0U=G
empty .	7[D]C8
empty by	Va@AA<
en el	KMb::D
en la	M:RX.R
en ligne	]YFAH;
en recepción	O>CTFV
en su	N1VZA8
en troi	YAX;B>
en vigor	:aGTF?
en zona	aEDDHF
en ⏎	:?VaH9
encina	P;8RCa
encina ⏎	P;8RCa
enclos .	_W.H=J
enclos certificate	B=CaKX
enclos form	@X<E[G
enclose	aJBULC
encore	aOA5@S
encumbranc	L?NEOc
end	Ol;EK4
end .	YaB@F:
end date	+c?^;C
end of	Z_8H;D
end on	Pf/P59
ende	KK9QDV
ended	;>R[;Z
ended on	=;QAKd
endet	9a+Gd;
endet am	2Z6Ga0
endet mit	=^<;EQ
endet somit	@hD9I;
ending	>aJR"R
ending .	aQFE@H
ending :	HEUaO:
ending april	CE>@Md
ending balance	7B<;Km
ending in	?B:jEC
ending march	<R=6Ef
ending on	aUFR9/
ending ⏎	L[XK6?
endorsement	?]DHIP
endowment	?AbLH?
ends	.e%Eg?
ends :	@VJCRN
ends and	E^EUK:
ends at	>^]<S9
ends december	HXD;?X
ends february	@HHGL]
ends jan	JG=aK4
ends january	<R@Ra6
ends march	4J84Sd
ends nov	EcHCD?
ends on	7c3XDG
ends ⏎	HME>7b
ene	KAMeNL
ene ⏎	SCOaOL
energie	aJED?J
energie ⏎	i=1KD9
energy bill	VDD@XQ
energy ⏎	NLNW>D
energía	:GB_LS
enero	T8VBNP
enero .	L)^)N[
enero al	?B?Gb@
enero de	PHVSK<
enero y	9:<CXa
enforcement	^K>VHF
enforcement agent	aLKDLK
eng	[?@JLW
engagement	QCFA]=
engine	WaB>Z5
engineer	.JG;Gm
engineer :	?4BTJc
england	8VBUJU
england no	?KNHOa
english	J2<9Co
enjoy	CYMO/U
enjoy your	@Ca5Ec
enough	ZERMH@
enough .	<BfFH@
enough in	PCC]L>
enquiry	>=CU[T
enrol	SGHEa>
enroll	UJ>aCM
enroll in	TC=SDV
enrollment	G:JGNg
enrolment	]2:;WW
enter	NP<YRJ
enter on	KaQHH?
enterprise	IMNfN@
enterprise ⏎	INNfN?
entfällt	W?MW?>
entire	bRIANE
entitl	Fa[2AB
entitl to	BZa5CF
entitlement	G_55:P
entitlement to	?h?@I>
entitlement ⏎	@]DFJP
entity	^@IOOG
entre	FDc0?T
entri	TX104U
entrichten	^;5:X=
entro	r>-"9P
entro il	mB.":U
entry	M[EQM?
entry of	K;LLNg
envelop	R8SY>K
envelope	bRY,>=
envelope .	U_GBQ:
ep	@TGMCW
eqk	VZICD@
eqk v	VZICD@
equal	YT:NGB
equipment	7Q<:Xc
er	II8G;l
er février	OQ?8WR
er janvier	b?<OD=
er mars	ZXA5CJ
er trimestre	PB;[F?
eras	8mD7>C
ercole	;YBKAT
ere	GLMnM7
erf	aTBME<
erfolgt	E9j8;?
erfolgt bis	>>eABA
ergibt	X9^3DE
ergibt sich	a=S;H4
erhalten	3"Zn;<
erhalten .	F0MaAV
erhalten sie	-:ca<1
erhoben	e?0;@R
erledigt	C?Ra@6
erledigt .	:CV]A<
erneuert	WD=;Ba
err	PLNbO@
erreur	a9=YCF
erreur de	c:?RE;
error	.GEZ7_
erst	;:CWPa
erstatten	L@RVDO
erstatten wir	8BUYHR
erstattung	3Dj@A@
erste	S<a>S9
ersten	e;IBB:
es	9JJH?i
es am	WX<=EL
es bitte	cSF:DB
es ihnen	H6a8CY
escrow	?GaWH4
escrow account	;HdGJ>
escuela	U9:aB:
ese	P]AB@F
ese mismo	YaE@H:
esplanade	><G[BU
esposito	=NG?H_
essay	=GT>G_
essensgeld	f57O98
essential	F?IJAe
est	A9K^UJ
est donc	A@9fCB
est valable	FZF?AR
est à	Na<>I<
establish	^VB>?L
estacionar	eA=CHD
estacionar en	eA=CHD
estate	WAaQ9=
estate account	;G_HLX
estate of	Q;f3=>
estate tax	TLCYK<
este	7<>ZaC
esther	>B^CFQ
estimada	VVEV78
estimada señora	?][?H<
estimada sra	WU9VA7
estimado	;TYNTB
estimado sr	=3c;GT
estimado vecino	^TB@G?
estimat	UaQ"6R
estimat tax	aT;?IG
estimat ⏎	Z[NMN?
estimate	?>IGYZ
estimate of	UaOOP@
estimate ⏎	;CD?bO
está	QM5J<Z
et le	THS5@X
et nous	KSF?CX
ethel	aILGHB
etwa	4Kg<E7
eu	EX?UCP
eur	i"aBH9
eur .	T1a+WC
eur ⏎	f;_D"5
eure	W;YT@7
euro	[>;]j"
euro .	[GF;b*
euro ⏎	aAAWG<
eve	J6;=_Z
even	SA<GOW
even .	WA>U?H
even for	VTQ@?H
evening	S96a:O
event	M=[3^C
event :	a@G=]:
ever	<3LBa_
ever .	86Q6_[
evergreen	[;:KaB
every	4T:@rI
every day	T=DF^I
every four	ADcJG@
every month	Jc?S9B
every thursday	_SADH>
everybody	RLO)5b
everyday	>SCDIa
everyone	I_?NQB
everyth	E/DOb[
everywhere	L:X?A]
everywhere .	L:X?A]
ew	U:JJMa
ewan	;HZADa
exactly	BB@NMa
exam :	CFLKIa
examin	HQA@HY
examination	Y,T"/a
examination form	aAHBLI
examination ⏎	T7=>;]
example	"R%F{G
example .	??H;]^
example pay	FFKCa@
example ⏎	'X9V[L
excel	>>ADZY
excellent	aJGDJG
exception	h7>5FJ
exces	PQi,:,
exces of	S@a@JD
exces £	YZ<EJA
exchang	I=PZ=R
exchange	=F5[]O
exchange on	=U?>L^
excit	aAW@@7
excl gst	KNOeL?
exclusion	LcOOP=
excus	C<BLDb
execut	<XEEJY
executor	F=aTBA
exemption	U<:TGZ
exigible	hBB;FA
exigible le	aHIBJF
exit	9a:R8L
exit fee	:f>M<7
exp	*_HFVE
exp .	=?AZa;
exp ⏎	CZE<HQ
expect	E>v"+L
expect it	PW[BL2
expect to	=<Z=Dc
expens	=IeG>N
expens claim	>Mc@LE
expens for	<OV]I?
expense	MX@^DC
experience	=^?YO:
expir	5~""d%
expir .	WDA>ZL
expir :	/eA9a/
expir feb	=]DQ;N
expir jan	<cJ@PD
expir meter	d?LFIE
expir on	>{2%13
expir ⏎	B^=PZ,
expiration	/e>7RM
expiration date	4Y>:VT
expire	*q""RQ
expire le	@S>?a:
expire on	4Y657^
expiry	,}8H94
expiry .	HeICM;
expiry :	CbIHKA
expiry date	2a?C=P
expiry of	O^JCH@
expiry ⏎	>gEaD0
explanation	HH[9NU
explanation of	GH[9NV
expo	A>JHcA
export	2[k3=3
expres	ACD_V?
extend	>s->7B
extend .	:kBEG7
extend for	HaLFKA
extend it	@gBDC;
extension	GeLB>H
extension .	X]JS@2
extra	6IVS_E
extra .	P<GBc:
extra to	OIX;GW
extract	?LHIIa
extract from	CBILJc
extraction	Q=9aF6
extraction on	OEEaL@
eye	B17O<n
eyes	S^O=@?
ez	9WD5Cd
f	8^5Z5]
f .	[SFX<2
f c	BSH@IZ
f o	XZOJO@
f ⏎	0M<cAU
fa	6NDGBc
face	CY>CVO
facial	@4DCaV
fact	>BJDFh
factory	9ZAX=U
factura	A1Qc6M
factura de	:GB_LS
facture	C?8m.=
facture du	GB7dD?
facture n	ZB?WD;
factuur	Q;2b<;
fahrt	[LB@EO
fahrzeug	8d<6AK
fahrzeug :	;gB<C>
fail	qNJ'6=
fail which	nS=3C/
failure	GB=;eF
failure to	GC=;eF
fair	'@b4Lb
fair wind	?UIBJY
faire	M8TU:W
faire .	21X^?Y
faire parvenir	gDE8GC
fait	=L3DLa
faithfully	J;CUM_
faithfully ⏎	D>KINd
fall	n=BOC1
fall away	8bVaC,
fall due	o:3IC2
fall on	i3K3QA
fall to	dL@AJ=
fall ⏎	?>HSBa
fallen	N9?aDR
false	SSFZL:
famili	eBD-+W
famili who	c?EEH@
famili ⏎	J3E@<g
familia	a8;=JU
familial	;?]=CV
familial du	;?]=CV
familie	IkGL)(
familie oyelaran	N@GYKP
familienkasse	=Fe?C=
famille	IQDaI>
family .	O5BaTX
family assistance	5TZ?GW
family court	AFFDGd
family of	GJTaI@
family portrait	FG@ZZB
family ⏎	Q^P8L;
fancy it	:RWCBY
far	aX<<=F
far as	?fLIG>
fare	Q4:bTJ
farm	NW4TJM
farmer	RTV=?L
farouk	K?ODA_
farrier	N@HHF^
fast	,a65YY
fast .	=SJIA]
faster	@[HDTQ
father	[C9IEa
father :	K:MLLc
father ⏎	Y5IIJb
father's	P6HOIg
father's name	E8KSKf
fatima	8?X<Dc
fault	6l<Z5=
favor	]A::EZ
favour	7WeFE<
fax	>KFQJ^
fax :	>GITLa
fay	KaJMK<
fay ⏎	GaKNL<
fc	BJ@]MO
fd	>TNVJM
fdic	DJHBMa
fe	87EPDg
featherstonehaugh	?_XMG7
featherstonehaugh ⏎	Faa;J>
feb	SJ6BaN
feb $	i?:MC2
feb :	V7;86i
feb ?	kN;9;1
feb am	V?a=B7
feb and	PPS7a9
feb as	K<DBFa
feb at	LBFACb
feb for	T:a8>Q
feb is	M6CCFf
feb mar	[CE@CT
feb or	RX?;:W
feb please	hGDAE9
feb pm	S9ANSR
feb thru	Q>I?a=
feb to	CEX.^K
feb £	cDB8X?
feb ⏎	eLDL[#
febbraio	=]0a;)
febrero	PMH<^G
febrero .	KM5/6c
febrero de	MQDIe#
februar	SJJ6YL
februar .	BNJ6[R
februar auf	FBe?K@
februar und	D=EHc;
februari	X>@,k=
februari .	W[FL2.
februari op	X@WAGC
februari ⏎	a514a8
february	RFB?aR
february !	ODDWU@
february $	aF>NH7
february :	H)OPMc
february ;	KYM.KT
february ?	tI.44F
february after	>9];WX
february am	6>BCAj
february and	UG?LXH
february at	C7P'Cq
february between	B=;>Cj
february fees	NICaC6
february for	LaS@X7
february from	[3A89g
february has	?ICcLB
february in	PZZDE:
february is	PC:YVN
february or	kD4AV1
february pm	S682XY
february so	I[OS5D
february the	WB>EJa
february then	4Z7;]D
february to	M;A%cX
february unles	QfC=B<
february until	>@LKY]
february we	Q[@CT<
february we'll	QW7QNI
february will	a651=b
february with	;?DAfA
february without	?aYKHB
february you'll	CN@EB]
february your	;OUVTF
february £	a7KXI"
february ⏎	R@9GJZ
fecha	NA8V1a
fecha de	P@AJ;^
fed	;BdGKG
federal	G8DOQi
federal income	DIJGMb
fee	i-;_^'
fee $	j..YE'
fee .	S@#[XI
fee and	??HZaS
fee due	7CXd>6
fee for	K9=LaS
fee in	DcHHJA
fee is	f.3WHL
fee of	b?B:d=
fee r	Z8?I?X
fee receipt	<QFeK<
fee rs	aDU-:I
fee waiv	7HVc@:
fee £	XFKUL+
fee ⏎	8:^XY>
feed	J;[PCM
feel	ZDGEZ>
fees	w52X"<
fees $	^H9U?F
fees .	@R>YFQ
fees :	R^@VB5
fees and	Q8VXCL
fees are	QS?WHC
fees for	c:8V?*
fees of	dCBHLE
fees £	gV8>>6
fees ⏎	a?8P@8
feet	GP[JZ2
fehlen	P7W?DS
fehlt	j9=;G<
feld	AV@aL7
feldman	ZAC9Da
feldman ⏎	YEF@HW
fell	i@99BM
fell due	h:CAL?
fellside	5Ya@]7
felt	>QE>UX
female	PVI?FS
femi	HEU08g
femi ⏎	BGP@Aa
femke	DZFWH?
fen	HbIHL?
fenc	a>@EW=
fence	VP^OI(
fence weld	[M[?H4
fenland	UDAL?X
fenn	CW?<>W
fennel	BU[RA=
fenwick	H@XDFY
fernand	@WHEIX
fernhill	D>B^FX
ferrante	JHZ?MR
ferreira	<VTZ<J
ferreira ⏎	7YZa@2
ferry	EaN8CI
festgesetzt	Z@Z=@6
festgesetzt werden	YCUBG@
fetch	CaD0H[
fetch it	8=RBQa
fever	P;IIIe
few days	b=CXI?
few week	FYJKX@
fiat	X:9YA?
fibre	@J5XbA
fibre has	D=KGcD
field	]W.@6P
field ⏎	9Y<;EY
fiet	6FQ8e3
fifth	:PXG^?
fifty	9YAO^D
fifty year	FcGHJ@
figure	PIaTC5
file	Va3.<[
file .	fG</AV
file :	@RIQJW
file stay	<KF<Ia
file ⏎	HQP:HV
filed	OM9AXV
filiale	C?EIW]
filing	g@M9AE
fill	>LCESd
fill a	BFIHIa
fill in	/MU8W]
fill on	PBE?Da
fill up	7[IHVR
film	4WBRVT
filter	:?=9Cl
fin	;gW=T"
fin :	EaLEME
fin de	K_T8>8
fin le	3X9C]1
fin ⏎	GaIGI?
final	M)OiT5
final bill	1;CkAG
final date	hEE8I?
final day	BK=@^N
final demand	LD;_GA
final notice	P?F;c;
final payment	X?6]B<
financ	BBGGQd
finance	bDW:TB
finance desk	dD?HHA
finance ⏎	Z0TZC=
financial aid	YGW7J?
finanzamt	I3W/7a
finca	SE8VDR
finch	U]24LQ
finch ⏎	QZ;<@S
find	G:XDUX
find a	5@PDOa
find it	@8aQXC
find us	Q>DHHa
findet	79TJYV
findet am	79TJYV
fine	m3"[9E
fine $	IBAa=:
fine .	X>B:<_
fine and	aA?Y@:
fine of	iHF@C9
fine so	dBB>L@
fine £	LID^G?
fine ⏎	bOILI@
finger	a7F^E8
fingerprint	C<JEKf
finish	"y"JXD
finish by	;JA9?f
finish on	2s#@:N
finish up	9cBW@9
finish ⏎	=UDUX?
finkwik	cDAEI@
fino	:-DeAT
fiona	T7DLGb
fire	CaF?5R
fire alarm	BbFCHC
firearm	DaG=GI
firm	^P@=GN
firma	68[MZW
first	Q6WA[R
first $	X]<6AS
first .	B^HN>O
first aid	>a7R3P
first being	^@VFCB
first come	@>GIX[
first day	AP64Ld
first deposit	:?j?E6
first half	aFKY<2
first is	f@>DID
first lesson	XYIDP;
first match	W?Z=R;
first month	W.U6h1
first of	mO1@<0
first on	<[6Z>R
first one	iB5U9?
first part	G<?@Ke
first payment	W.k9D6
first prairie	>JZYEA
first prize	LGZEV<
first repayment	Q@A<SZ
first serv	:=BDUb
first three	M@IF^@
first time	7CTeF8
first £	S8U[B7
first ⏎	RN?FJZ
fiscal	G8?<Z_
fiscal year	VDI>KX
fiscale	C^Y@H<
fish	HON9I^
fish or	=@FERa
fit	^a7P:;
fit a	bBIDIC
fitnes	QZ8TS<
fitnes ⏎	Z[?VA7
fitt	@1"VkO
fitt .	I<8MXW
fitter	W;EDa?
five	>eaC"L
five days	UQV@FA
five minut	<PGFFa
five year	,rP97B
fix	aU91KC
fixed	Bu.7.O
fixed deposit	@TPGJS
fixed for	N@LGH^
fixed penalty	a@JJLD
fixed rate	3]:=QV
fixed term	6kB>H@
fixed until	;ID?<h
fjord	I>CEe<
fk	M?XSAA
fl	D@YKK]
flash	DFJS]@
flat	G[O7ES
flat at	HL=CC_
flat ⏎	BUY4NN
flexible	?SBZBN
flight	R<V"Me
flight from	U?T?ZH
flood	.B]=<b
floor	AEO@Hf
floor ⏎	<=HJVc
flow	@aFAT9
flower	J;WC@a
flown	Wb=<=5
flu	5K<;<j
flue	SP:R?M
flue swept	V<CXD?
fluid	?EMAOe
fly	Ai*SI?
fly on	>aH[B?
fly or	?cFFC>
fly to	KPEL[=
flyer	:OAAc9
flying	RM;:a:
fo	DQ>CA]
fob	a>>[BA
fog	@HWLIa
fois	WGPPP4
fold	RGD;D_
folder	9MYXAP
folio	2=RQIa
folk	NWCVS?
follow	aBJZ<J
follow .	a;;QDK
follow :	G1[FZU
follow account	FDKINb
follow by	HC]SA:
follow in	>ADaGQ
follow on	aT>TK=
follow without	aKJ@NJ
fond	j<63@H
fond er	bIE?IE
food	I^9N=X
food and	?KIOIa
food ⏎	RL?EH[
foot	K?[CGX
foot at	GCNKJa
for $	7GX@k7
for %	;:C@h;
for .	_8AS/T
for :	?VCcM?
for a	4h4BZJ
for an	AR=8<e
for another	^O1@-Y
for any	@PKWIT
for anyone	8;FDk8
for apply	@GFIFb
for april	:<FV9a
for beginner	JUO:GS
for bill	=MLUN]
for by	E:Sb6K
for cash	?6TAZZ
for choos	Ua=LDF
for christma	PDXFV>
for cineplay	@S@LGY
for collection	KZ[7BG
for coming	U<>;_R
for days	DX:1bI
for december	]?8ZDL
for delivery	5<;QaT
for detail	_SONO>
for each	]aB=I;
for easter	AaLMHG
for every	SE=6Qa
for everyth	UVLQH?
for feb	b:Y8>=
for february	Q-/g6W
for fees	cGDCFB
for finish	@FDXD]
for five	?UIIIZ
for four	VK?CBY
for free	SKA>aC
for giving	>89M[Y
for good	_UAQ=7
for has	MBQ^G=
for her	JdIJD:
for his	O[C@EN
for home	I>FA[S
for income	CB?YIY
for information	A588Ap
for is	i:B=BH
for it	Y'pA/,
for jan	_6T?;S
for january	Z/5aEJ
for june	PBRXB?
for jury	@CFKHc
for keep	VGG=Ia
for lett	8NDaFL
for life	C3IFRi
for lr	<dGSJ;
for march	d18K=P
for me	_6=EE]
for money	N7LQDa
for month	-m@HT0
for more	K_[;HB
for mr	[Q:DMN
for new	3N9KeF
for next	W9@:=a
for night	CNC[S?
for nine	Ea;TE:
for no	@]OHKP
for non	HaNMOB
for noth	7UAVQO
for now	XL<6?]
for october	^IFZL8
for on	D144m:
for one	F]5T[/
for only	?9A>g?
for order	C=PU[@
for our	XCIF[>
for paying	1M?pMB
for payment	a4(c8D
for plot	MBD>K]
for re	GVJ@KZ
for renewal	'a:PTS
for return	?F;]LW
for rs	=YX?IU
for shopp	9:UbCM
for six	<YQDCQ
for spring	V?DAVS
for stay	<HC1aW
for taking	_aD?E;
for tax	M8?@^U
for ten	QPCaI<
for that	CL[M9X
for the	P9SGG_
for this	WaY;J8
for those	>9S;Bh
for three	DcYR6)
for to	MFI>Ia
for twelve	7cU;>?
for two	2zHDF%
for up	@Q[;<S
for us	MJS[B9
for week	>XBA@^
for which	cT9HI?
for work	9eb4D<
for year	7N>97i
for you	UHZL@I
for your	XC8UET
for £	?V;Gq%
for €	S3OMYT
for ⏎	M:DNaT
force	1]6O8V
force until	>Y<2>a
ford	QMB=XR
forecast	K;<@Af
forecast ⏎	A<<@Dg
foreign	:iEHI?
forfeit	Ma47]0
forget	)J1s9F
forget about	?@CiE4
forget the	FBFaK?
forgiven	:A<k<0
forgivenes	@WL^OD
forgot	XLWCF@
form	;EA>9w
form .	?<YHK]
form a	DmJCG5
form and	@<EaG]
form by	;4UDFe
form i	EDD@Nc
form no	?;Y<Fa
form of	G:N^IR
form to	>SV;E[
form with	CMYFa8
form ⏎	NZ=H@S
fort	5YCAWU
fortnight	XWUCD?
forty	5dGTX8
forward	>7SN5f
forward $	;E?ZE[
forward to	QOS@IQ
forward £	CGa6HY
forward ⏎	@DCBKc
fotal	MNOcO>
found	X]IRE-
found .	RYDWK;
found a	eD??EA
found no	>Cf@GA
four	SGO8MX
four hour	>@WGH]
four of	YXG@C?
four week	S9h77Q
four year	9n@EC4
four ⏎	>CIA@e
fourteen	c<HOC<
fourth	aRJ@F?
foyer	f?B?F>
fr	*;8T;s
fra	AUE>EW
frai	?:+TcL
frai de	JG7Kd1
fram	O;>_X8
frame	S>>^?R
francaise	ETF?HU
francaise ⏎	ETF?HU
france	F>BYCZ
france ⏎	P5I?Ha
franchise	cAGMN>
francisco	BFFILd
frankfurt	CGI@Ld
française	>WFFFY
frau	EYMU6G
frau aydın	WE>[H<
frau brandt	E^LG9L
frau dr	WaACK4
frau kowalski	SMD@IV
frau petersen	=]@<CU
fraud	9OCF^Q
free	">.,~T
free .	CJ(MXZ
free advice	_SCBF>
free childcare	Ka=LHO
free entry	?VFWO0
free for	G,98^i
free gb	?iI?D:
free hear	@@FIg<
free month	7f;37V
free of	8GW//c
free on	7^DBIV
free plan	aEDGKC
free to	1^==aD
free until	??J??e
free ⏎	@399m3
freehold	aB?BKO
freeze	WHCRT9
freezer	:9I?Bh
frei	C[DYC=
freiburg	?DJZJU
freiburg ⏎	?=JZKW
freitag	a[A@@5
fresh	AjOH9D
freundlichen	@WO>KT
freundlichen grüßen	@WO>KT
freya	h??=?G
fri	I,)R"p
fri dec	WC>G?a
fri feb	F>A_8V
fri jan	S;=C>c
friday	YBdF)B
friday december	W=Y4>R
friday february	>QaS=/
friday march	TS[6BE
friday th	^>Z>D@
fridge	@7NJ9c
fried	KOOcOC
friend	HJ1UeB
friend .	bI@>9K
friend and	P?GIW^
friend of	,D'[][
friend ⏎	Na=@YF
friendly	_FC<PL
frist	cT.B8L
fristgerecht	La<ZE2
from	1K@N_a
from $	241QjR
from %	F@EHYT
from .	M4T/Ij
from :	@ZIOTI
from account	<SaFJL
from all	N<ZE?S
from am	8G?4:m
from and	?aHJLT
from april	KTP<*Y
from august	NB3TGZ
from aunt	B]D=?T
from check	UE?WC@
from date	<?EHMh
from dec	XSFUC?
from december	SIM7ZN
from feb	<EU@XT
from february	7V;NQY
from jan	8M]XTD
from january	NWU.[?
from july	C@Q=Ka
from june	<UG?K^
from last	WC]8@S
from mar	U>T;[N
from march	W;;?He
from may	;D[AVR
from me	TKAb?5
from midnight	B?F@Ad
from mr	SG?aH<
from mrs	:ADa[>
from ms	?LGaLC
from nov	==VS]<
from november	08iR;U
from october	>Q_:@L
from our	;SYDWG
from pm	6>E=?n
from r	8P>@dC
from september	P5RTGQ
from sunday	8@YXBS
from the	RN1S6]
from then	Hc?LP1
from this	UWF>DN
from to	MP.@Na
from us	U;SSJO
from you	d_?>@C
from your	SI"q&I
from £	"M5Sy-
from ⏎	<aCQ:N
front	[CV7JQ
front .	PE@?a;
front and	QSAOY8
front back	gH?=B@
front desk	NTYL?H
front tyre	?<GB@h
frost	ZKR?EL
frostline	>AXGWX
frozen	RFZ:Y=
fruit	C?IEaU
ft	@^CNPK
ft ⏎	BYJaL=
fuel	aIO@],
ful	F?FKJa
ful ⏎	G@FLK_
full	>LIcPG
full .	*A>bVY
full amount	nJD6?E
full by	k9I1R;
full days	GLD^J;
full fare	DeHFC?
full fibre	A8HDbT
full on	ED<cKM
full payment	[EW?J@
full price	SNH?XF
full time	IBNNNa
full year	@=<?Vc
full ⏎	=[:N=S
fully	/EJhU@
fully insur	R@JE_>
fully paid	7QJf>8
fully settl	@MEaNE
function	OL=D@a
fund	UQ]D.?
fund $	SAA^<6
fund .	TF6PC[
fund has	@UZ>W?
fund hour	aI@SI=
fund in	TEC]G<
fund ⏎	>6lA?M
funeral	a;.aR1
funeral director	mD6BF?
funkwerk	QGZ;JE
funkwerk mobil	QGZ;JE
furniture	<GY?Fa
further	R@Bh3G
further notice	]LA7AS
further to	=?WZHR
future	N@LCWX
fällig	[8<P#Z
fällig .	jU/.D2
fällig am	M0Aa5S
fällig zum	P;YP;B
fälligkeit	N=.aAO
fälligkeiten	[EC>FW
février	OP"FYM
février .	FT%RFS
février au	B]GDY;
février à	N3@7<f
février ⏎	LT5VR?
fête	GS?AVT
füllen	<MDDFa
füllen sie	<MDDFa
fünf	?^DXC>
für	RVE1NS
für ausbildungsförderung	KA^AE@
für das	OG*/5c
für den	UO9V;L
für die	VKN,8V
für ihr	;AeDE=
für ihre	aUL:G@
für sie	7]@=ZL
fürs	Z@C<JV
fürs zweite	Z@C<JV
g	GN=ESY
g .	WJ<<OW
g ⏎	7SRSLR
g'day	2ZTTFM
ga	]IAF;V
ga ⏎	G@PLG^
gaat	X:7Za2
gafa	??@BbC
gal	g:5DP5
gal $	UD@@aB
gal ⏎	_ECQ@B
galette	I20TaL
galette des	K<<7WY
gallery	PBCHDa
gallon	aMMJCF
galway	SVO5QD
galway ⏎	PBW:SN
game	Q_94PD
gannet	?GIbZB
ganz	EFGAIb
gap	UM>a;0
gap .	aOJHE?
gaps	S8DIWW
garag	?ZIHGW
garage	JX-Y-L
garage ⏎	?XAW?R
garanti	=(V[5T
garantie	-^Qe))
garden	IFGe(W
garden condominium	KD@]HP
gardener	]S;Q>9
gardener ⏎	VV<SA:
gareth	DaEJII
gas	K[%KGY
gas bill	UFEXM:
gas safety	Cg<8>H
gas used	cIKANI
gas ⏎	Z]BR>;
gate .	ZVT96D
gate code	Y1D_@J
gate on	KOVB<Y
gate will	W_EEI=
gave	"PX[DV
gave on	@:?ZB_
gave us	5NVOQR
gave you	9mFCG5
gavin	FM?aHB
gaz	U9?Q>]
gb	5VKZNH
gb plan	SK?[E5
gb ⏎	EiG@G6
gbp	P8?Oh0
geachte heer	>WORV1
geb	@XA=DY
geb .	@XA=DY
geben	cM64EN
geben sie	YCF<JX
geboren	GNX99T
geboren am	:SS?>X
gebühr	Y67R[5
gebühren	^@FAGN
gebührenbescheid	dB;?CA
geehrte	9JYTFR
geehrte frau	9HaVHM
geehrter	YP=S1E
geehrter herr	YP=S1E
geen	S*)HWc
geeta	?BG?Kf
gegen	a?M8Z2
gegenstandslo	N?=aH<
gegenstandslo .	N?=aH<
geht	X8V7HU
geld	k,K@?0
geldig	6b86a6
geldig tot	9Y;;a=
gemeente	BXJS9S
gemeindesteuern	ZBVBC<
gemeindesteuern ⏎	ZBVBC<
genau	T_<BE?
general	2j@PLJ
general insurance	9XXUC=
general meet	;FGMJf
general rate	eJJDL;
generat	Z^=OG5
generat receipt	FFKaK?
gennaio	OZQH@4
genoeg	VT7UA<
gent	B>@aDV
gentile	AS4M:Z
gentile sig	Q7B_G;
gentile signor	8X=6AZ
gentle	dREAI;
gentleman	@FGVKZ
george	aGEEJK
geprüft	R=UUH=
geraghty	]<YEKB
gern	Ka?PCA
gesamt	eC<;AH
gesamt €	fE<<A@
geschlossen	?;=XA_
geschlossen .	?;=XA_
get	J4^+z8
get $	<?aDW?
get a	ICKLh<
get an	aHHFU@
get from	dEA@C@
get in	<<a?;b
get it	_>@OOL
get on	8O]6US
get the	FXO(_F
get them	=;UB[W
get to	R?FDJ_
get you	:fKIIA
get your	]D?EWI
get £	B2k3[=
gethin	6aEVBN
gets	t:P+K;
gets you	QWVU>5
gett	>]U.SN
gett your	GdLIJ<
gewohnt	AEXaI?
gewünscht	DODaJ=
geyser	O@@aF9
gezahlt	I<c9:>
gf	Q@KJKa
gg	=aG>AQ
gh	=bMNIE
gh ⏎	DbMNI>
gibt	K::;Z^
gibt es	8CBA[Y
gift	"o/NMH
gift card	&dGFRG
gift subscription	DUE<EY
gift voucher	5j98I8
gile	CP[@MV
gilt	=j6-:T
girl	a.0^5@
girl hostel	X?;]F>
giro	Z<1[AM
give	Ra7DLJ
give a	CNF@F]
give it	=aOL5X
give me	6[CQDZ
give the	QaD8;M
give us	3qC?B2
give you	a?SD]-
given	QX7GJQ
given .	RS@DW@
given :	>OZDGQ
given in	@CWLHZ
given name	GjJHI8
given out	U]CYA2
given that	>EFKMd
given to	V9::aN
given ⏎	L@FDH^
giving	">[OaS
giving notice	D<CWGW
giving up	>FHVLV
giving you	@cW@O4
glad	NL>WBN
glad to	Q=>ZCR
glass	N364Om
globetrot	@KIEIa
globetrot annual	@KIEIa
glov	:?H>Oe
glycin	S8WL>O
glycin ⏎	O9XN@P
gläubiger	?DB[JU
gläubiger id	@GCaJQ
gmbh	GEDO@_
gmbh ⏎	KJ9RAY
go	aP1HUH
go !	^K3V::
go .	QM3KaC
go ahead	8LBa^<
go back	^HI,VM
go by	ZZDHS9
go in	AUZ?[<
go into	X>U=VB
go off	j89O57
go on	ZW+.JX
go out	NEQ/VY
go through	aS?<F>
go to	MDSB6a
go up	CTH]T>
go ⏎	:DCXNZ
god	J;;Ub=
god bles	><>Xc8
goes	K5iGOH
goes back	A4aD]@
goes from	405X;k
goes in	W>VDTB
goes into	E^QMK@
goes on	(KNk;J
goes out	_7JQAI
goes to	s(_5*3
goes up	8@dFUK
going	9f]C]"
going back	;@f?CA
going home	P]JKI@
going to	aLMEE;
going up	>DD^X>
gold	[;5[NF
golden	RGAR[8
golf	Ja;W>1
golf club	[9AaA=
gone	/aKPWC
gone .	;DLX:^
gone by	?gFFD>
gone on	=aFCQ:
gone ⏎	=DbCSB
good	8sBEIB
good .	>cCQ@C
good :	;bKDMI
good after	AbFJDC
good and	a<JNNU
good day	<LDaXD
good for	.r;/WB
good news	L>eJP;
good on	bOCEA:
good sold	GKIkK8
good through	2^9N]>
good till	9OIEaS
good time	?V>Y<P
good until	@k3%JE
good up	BUEDZ?
good ⏎	=@XGL_
gorse	:[P?A[
got	;LTe*L
got a	ED,OOa
got it	V;6d@5
got this	=VbFG>
got your	GKA_3P
gov	F>JG]N
govern	IbEVL>
government of	;X@QEP
govt	I@LKM^
govt .	I@LKM^
gp	MP99D_
gpa	DAJFKb
graag	i634:Q
grab	?^?9^A
grace	pK6,8A
grace .	e<H?JH
grace are	d<DEMF
grace period	OaKIJ?
grace ⏎	aRJHK@
gracia	TJ=_:6
gracia por	7REdE@
grade	hBSB69
grade ⏎	X9QMAP
graduand	cDA>KD
graham	ZEI=MX
grand	C,FXdL
grandad	Y@F@US
granite	Q]B?GR
grant	6i^(P>
grant .	El69AA
grant of	]<D>VS
grant on	LYYDI=
grant ⏎	E^H?EQ
gras	T95EW[
grateful	l=?@F:
grateful for	bGGFKB
grateful to	aDFHJF
grati	&GF+lM
gratuita	VI?<[J
gratuite	;5B7Tf
grave	Z^AAG9
grave c	GbIGJA
gravel	j>B@?;
gravy	X?P@HW
great	KU2RZK
greater	bLJFNE
green	Id)VK<
green ⏎	A?ALQ^
greenhouse	Z>MQHM
grey	8DUR>_
groet	HaR5?D
groetj	Z74:<_
gros	?>f@>M
gros earning	IJaKN?
gros pay	NHaCF9
ground	c;+6J[
ground rent	u464>4
group	PU)?MX
group is	FaGHLA
group ⏎	e7<<HS
grove	D@?FPd
grow	XC:YT9
grower	8?g:?J
grown	Y9S89U
grown ups	U?WAAJ
growth	>BRAHa
grundprei	J_B>DF
grundschule	G@BTA[
grupo	S<;@aQ
gruß	Sk60C4
gruß ⏎	ChA8I<
grüße	,Z<dAK
grüße ⏎	:AJZLW
grüßen	=XNKIP
gst	[8DgT0
gst $	TC<QY:
gst %	TPLbK7
gst .	[JJOL>
gst :	HFKjM;
gst id	JMMkL8
gst sub	OOOAPa
gst summary	IMNaMG
gst ⏎	V9HQSP
gstin	PNH:K_
guarante	2U+gKF
guarante until	9a@N<Q
guarantee	"])b4V
guarantee ends	DaHCH>
guard	]CFAX@
guest :	J@=QJX
guichet	cWA=D;
guild	a@BBEL
guildhall	>BLYCY
guilt	VEGXJ?
gulf	CP_>GB
gull	XG>MLS
gun	Ua>aF9
gunsten	LAa=@?
gut	[;BZC<
gute	2HWP:]
guten	MOLV5J
guten tag	MOLV5J
guthaben	"5xW94
guthaben von	9GeCIH
guthaben €	2?_a@<
gutschrift	47j;=E
gutter	E99JcM
guy	dPBBC:
guys	bFEAIA
gwen	9GRM5a
gwen ⏎	?X[KOB
gym	IS7Q_2
gym ⏎	Z@BTIG
générale	TA?@Ha
göttingen	W]NJL>
göttingen ⏎	W]NJL>
gültig	"p*5Q<
gültig ab	@aC?>O
gültig bis	5e6IR,
gültig vom	<b=8U6
gültigkeit	=d><HL
gültigkeit .	A_A>JP
h	X(IL2h
h $	GZWSG=
h .	W5PF)]
h in	HDEYa;
h on	WE=SIO
h à	AB?@Be
h ⏎	KAG32p
ha	;OaQW5
ha sido	8<ZT[:
habe	_;;:F]
habe ich	UBC=G_
haben .	NP<V@O
haben sie	IBc6>M
haben wir	KR2R@Y
habitation	TT;3CX
hacer	69aW?<
hacer nada	:@bJBA
had	[J6CSS
had a	UK==VM
had been	VROTC;
had it	YR?DGR
had moved	N@GDL^
had no	aVC=B?
had to	>FaBFN
had your	U2TPWG
had £	aD:BJT
haddad	CSF;G^
haftpflicht	XNR=DN
haggi	=FCD_P
hail	>JaBDT
hair	^aFDB4
hairdresser	Q=>XAT
halben	?BBAd:
halben prei	?BBAd:
halbjahr	XTA;EO
hale	C:@aUM
hale ⏎	D;@aUI
half	q'?Ci)
half $	iFD=D:
half board	U@EB_<
half hour	BOD^U@
half is	bFBIFD
half now	[DGEY7
half of	XCJZ98
half off	@>HEd?
half on	P@_9AQ
half price	.L5.s*
half term	XA8PWI
half was	fJ?@FA
half year	i068<^
half yearly	aDV?D;
half £	aMFJFG
halfway	;Z_?>;
halfway through	;Z_?>;
halifax	RRR;EL
haliford	[QCCV;
hall	TQL.?_
hall .	[<]9@D
hall for	QIHH[@
hall on	IDDODa
hall ⏎	Ya38CE
hallo	OUZT)"
hallo frau	8R]RE?
hallo herr	Xa=CG=
halv	eR88?P
hamburg	B?BCIc
hamish	Z>CECZ
hammer	YKON3E
hamper	4<Q8ZZ
hand	bHKC1M
hand .	aU>;EG
hand back	>S>^HU
hand by	_WCIL<
hand in	RLT=DO
hand it	G<cV=D
hand out	V8I:>]
hand over	cTL:?@
hand the	R]=?EL
hand your	BaW;D6
handel	=DCA[a
handl	XA7^;=
handy	QaZ5A9
hang	:RTS;Z
hannah	?IT4Cf
happen	cF:T4H
happen .	Q>RWEP
happy	LbTQ%H
happy .	aAAZF;
happy birthday	=e>77W
happy to	bHBC?K
happy with	JB>[DU
har	<S6a8D
harbor	@>IUKa
harbottle	>BU[R@
harbour council	[YG?H?
harbour office	;M=b?M
harbour row	A[KTJ?
harbourmaster	V=?ZDA
harcourt	PZGWH:
hard	dA7T;K
hardship	[HHWJ<
hardware	PCAZX:
hardware ⏎	ZKIVM?
harold	Y@?AD^
harriet	@W@CG^
harrogate	?:ZaUA
harrow	?KD=Ic
hart	<YY@BM
hart ⏎	@[WBJD
hartley	aYDDH<
harvest	CaJ?NU
has a	H,U/Lm
has already	Q)JF@k
has arriv	W>]EH>
has been	==LkGD
has chang	5T9aFV
has chosen	EUTZH9
has come	F>?ZO^
has days	DcGCK?
has expir	>]I@VC
has given	^@BBES
has gone	6a8^A>
has no	aKC@HP
has not	aTQ2CD
has now	K?[UBH
has pass	B[ZCI@
has reach	<DEU[R
has set	KDYWE;
has to	oQ0"RC
has your	=VAdK;
hasn't	faC*6*
hasn't been	ab58?5
hasta	SI"SZG
hasta el	NJ,WNL
hat	Q:Z^/?
hat sich	:A@gB;
hatch	a7FRDL
hatch ⏎	X<KZJJ
hatchback	LcJJJ.
hatchback ⏎	V_CDB<
hate	Ln<.H1
hate to	OjD8A>
hauptuntersuchung	<j<>?7
hauptzollamt	V>7WBS
haus	7X>RPS
hausratversicherung	AS=UFP
hausverwaltung	N.eK3-
haut	OR]EH;
haute	CeGDF:
have $	d?F>DK
have .	IUb@L5
have a	AI"HcX
have agre	4V_AFL
have an	@[MDaF
have award	:WQ]J?
have been	0QIcSI
have both	@L[JZB
have chang	UGaIN@
have come	UEV=DT
have coverage	DaFILC
have found	^QBGG=
have gb	>JBAUY
have gone	;hEED9
have had	JV;XBN
have it	ZaO+2A
have left	@d>CA;
have moved	TYSDB>
have no	b[==B;
have not	h>>A@H
have noth	ATVaK:
have paid	SA_1BM
have receiv	D8aRCI
have that	bNHKD:
have this	lP8:B4
have told	C?Ej=1
have two	?MHF^E
have until	^N;C[4
have won	<AZE^@
have you	JD9X]>
have your	a51SC[
have £	J8[>>V
haven	RWIBa@
haven't	^a7%DK
haven't been	V_G@E=
haven't had	O=EAaU
haven't paid	g?EJK?
haven't seen	PTC@RO
haven't used	>TIH;Z
having	NWQM9K
hay	k:;<@8
haya	^EFOF?
hb	X@Z46O
hdb	V]EBB@
he	P5TOHY
he can	SQI@HV
he is	S=?=WV
he'll	(NPQ=_
he's	NUPL1O
head	eY;NG0
head .	eB@=X3
head up	.n:R45
headteacher	aCFHLH
health	8WL?-g
health care	B<D]IX
health coverage	=R^?KL
health form	E7==Ch
health fund	J>ZTFP
health insurance	NeDDK=
health medical	:M:RF_
health plan	[E<8G[
health ⏎	VP@>FT
healthy	UO>YH;
healthy pet	UO>XH<
hear	8XDKWX
hear about	?>LTI^
hear from	CW?2L_
hear noth	;aYDF8
hear test	DBHKbA
hear your	@XJIJW
hear ⏎	<RCHWT
heard	KbO0MG
heard from	NaT6@;
hearse	V?AZHC
hearth	SEA:TZ
hearthstone	CSIaP<
hearthstone home	CSIaP<
heat ⏎	bNP:F:
hebben	U02c7H
hebt	HOLS>Q
hecho	aEDDHF
hecho :	aEDDHF
hectar	KD^>IB
hector	6UBcBE
hedge	KUAU?S
hedgehog	>T@dC7
heeft	PGNP1Q
heel	NTB@QR
heer	8VNPVG
held	I1S"c^
held at	O^RLG?
held in	8;AEWg
held on	87R=Od
held until	^:B8]6
hello	=TYW-Q
hello dermot	QHVSM@
hello mrs	HS^PA;
hello ⏎	X8@J@a
help .	OSB>AY
help you	MQ?AVR
help ⏎	6DPbD@
hem	<SX:@V
hemi	@b@SD<
hemo	:8?k<:
hemo tramitado	@:Dg=<
hendrick	=:a>E[
hendrick ranch	;C_AFS
her	WVNA=J
her by	9aHH?O
here	eHI?_1
here !	WA>CUR
here .	aMHB[6
here by	r:6;C3
here is	EUR[E5
here's	C*S]aB
here's a	?=?]^?
here's how	<=aSF=
hereby	K?D;In
hereby certify	IELKMa
hereby given	T@D@K^
hereby summon	AHNLLb
herein	G@QLNc
hereof	aFCGLK
heritage	BN@VJ[
heron home	VFPRI>
herr	XaOD"<
herr adomeit	?^U=H?
herr yıldız	aL9MEP
herrn	J]=R:G
herzlich	:@I>Jg
herzliche	A=CcHJ
herzliche grüße	A=CcHJ
hester	=U@HHa
het	gDI:"T
het bedrag	g1Z.<2
het niet	cDE=IB
heur	d@G?GC
hey	X[DME9
hh	;STXKH
hh ⏎	AWH[N;
hi	TKOY/I
hi !	Pc<Q:8
hi .	=IDaHO
hi all	dLA;AH
hi anneli	__0;3O
hi bronwyn	?WSXD?
hi gwen	IEZYF?
hi its	S<AQEX
hi margaret	QB;^GB
hi mr	T>CaDO
hi mrs	EO;YAV
hi mum	>?DAZa
hi priya	??GSKa
hi rosa	YGEXJ;
hi tanvi	bS;9>8
hier	PD<T_8
hiermit	LR8[AJ
hiermit bestätigen	D3BfIS
high	Q?<GT^
high commission	WSQKD7
high school	F8DTFb
high street	:?JJTa
highland	@SFF_A
hija	UVZ=I8
hill	aE/<PX
hilux	FPM^K;
him	T4JYIL
him a	V<=a>6
him by	8C[BYS
hin	G?HRL^
hinge	^C@=AS
hire	dd("K:
hire of	[WFFG?
hire purchase	1e@4H]
hire £	i@?::5
hired	ZXKKF@
his	NJD_9I
history	X=9SDU
history ⏎	YLE>LQ
hiya	PYRSG1
hl	Q[SKI?
hm	GMG,Va
hm revenue	NCF5[Y
ho	@]GTAM
hoa	[8?PAS
hoa ⏎	a@CUG<
hobart	HN9N]A
hoeft	)#Tg;X
hoeft niet	:08aDZ
hoeft u	?:DbGM
hoekstra	Ma=XA3
hoekstra ⏎	9^?[D7
hof	WQ=DZ7
hogar	WXEHD>
hogar ⏎	VYEHD@
hoi	PQ1O7U
hold	SBM9[L
hold .	A<@^NW
hold a	KJ7_?Q
hold an	bEF?LP
hold and	;AL?Ng
hold for	BIEGAb
hold it	WKN8PM
hold on	@VOaHD
hold the	aRO<@C
hold until	GYGHU>
hold your	n?G68?
hold ⏎	PGMD>a
holder	9[a4QM
holder :	;hSG1C
holder of	NIa7a<
holder ⏎	:8eB<V
holder's	DVaFH;
holder's signature	MaNJN>
holiday	R:r9B<
holiday .	a4_0<K
holiday :	FV@YT?
holiday ltd	LF[UL@
holiday pay	CTa@IB
hollin	:;6@Fn
hollow	aALO5F
hollow homeowner	TF@ZH>
holloway	@eU@K6
holy	E?JJFd
home	V<BXOM
home .	G.XMIZ
home affair	D>JKKd
home and	bOEAG;
home by	>RKLE[
home help	5DIdE>
home in	6SWZ@P
home insurance	VUMYD-
home january	K;IE<d
home loan	SaT5:5
home on	dD88>U
home owner	L@MLNc
home phone	@FJbHF
home with	E[LaN@
home ⏎	YG*X3R
homeowner	XSJV["
homeowner association	]BPT@/
homestead	>Q^DWE
hon	^U6Q4B
hon .	^U6Q4B
honda	LC?5Ef
honour	Z^=:?6
hook	T_IJE<
hooray	A=U<?c
hoov	?_JXD;
hope	HTTO0R
hope the	SUJZL:
hope to	;KY<Da
hope you	<LZ>JY
hoping	bC<W<7
hora	4R@VAX
hospice	_@J9=T
hospital	N37a,b
hospital ⏎	T,-X<[
host	Ng>8?:
hostel	]4ST:4
hot	3dT=QC
hotel	J>aMDR
hotel ⏎	L1X@R^
hour	BU]7QP
hour .	=XKE_N
hour amount	9GG[FZ
hour at	L?W^DD
hour before	A?GCHd
hour free	Ce=9SH
hour late	@LcGL@
hour of	KaXBW3
hour £	oE=1F;
hour ⏎	gLPCB@
hous	WBa0OF
hous association	FCa@LV
hous benefit	d@L7F=
hous payment	SUAVL=
house	QUI9a@
house .	UQ/EYG
house has	W?^JC=
house is	AI?aFL
household	M3T*Kc
householder	:5ECbU
householder ⏎	B@JHd>
how	IQRM:W
how long	?^F@CS
how many	?CDIGd
how much	LZ;aH/
how we	?=CCAh
hr	#Xg/WL
hr .	HCGN^@
hr shar	?]UDG<
hr ⏎	IRQ:XJ
hrb	UGH?J]
hrs	?@]I<Y
hrs ⏎	OAa6AL
hst	c@F=RA
hst $	eEG?DD
hub	bFBSD<
hugh	6]FFHS
hugo	@:Z9Bd
hui	S<;PZM
hui min	Q;;Q[O
hull	A]CRU6
human	;Z<AF_
human resourc	>a=CJY
hundr	96L^;a
hundr and	CIJaKE
hurry	U2N7e-
husband	;eAAJA
hut	SO6X9L
huur	X6<QCW
huurcontract	?^EAGL
hx	:ZRCIT
hydro	_D5RH9
hydro ⏎	QH>ZJC
höhe	M:[AX9
höhe von	M:[AX9
i	ePHMD:
i am	0OS7aZ
i can	EdECU<
i can't	bQIE@9
i certify	JAKLNa
i come	l6;=D;
i do	aW=;S/
i don't	aSDFD<
i e	cH7GQ5
i go	aHDDCF
i got	a@D<FU
i have	KE==^R
i know	^@HDJN
i must	BaW@H<
i need	_J>a;0
i owe	5Ii??E
i saw	@aBUJJ
i shall	Y]IGK:
i will	OGY6AS
i'd	pHJ+1;
i'd be	dBABDE
i'll	N'oKC<
i'll be	dF@IA@
i'll put	:AfEDA
i'm	_A_Q":
i'm afraid	TaWCI4
i'm sorry	RUN@JN
i've	[DHW#N
i've been	=hGJI:
i've got	JZDWH@
ia	FENGOb
ib	EQQ@GS
ib ⏎	IeRIL5
iban	X5TEAT
iban :	ZGH=MW
ich	cM<<1R
ich den	@hD9I;
ich die	N=B[CU
id	+THV@e
id .	UFMO?T
id :	5DKDHl
id card	UaA?BE
id ending	IEHaO?
idea	?UJQGZ
identification	@RFAC_
identity	<N<=>c
identity card	DFDBBd
if	e[4*UN
if a	6NXZLU
if any	1MN]>X
if it	JPaJ,F
if it's	UfD;?=
if not	a56(e2
if noth	ZWX<B7
if paid	o=<.L8
if receiv	QE>AH_
if that	_LT6>=
if that's	a;B>F[
if the	aX:M2I
if there's	AXLHa=
if thing	bIJIMA
if this	w3%'SG
if we	Va<8RB
if you	Af?"aU
if you'd	NQB*Fd
if you're	[G9U*S
if you've	DJ7bY4
if £	^DDUI=
ignatiu	I:a=;[
ignore	?1FoS*
ignore if	dJG;MF
ignore the	)?:uF5
ihn	ZXG0>I
ihnen	27rHHN
ihnen am	?@aYL>
ihnen bis	3<m7?<
ihnen €	.@l@JB
ihr	1dS:VB
ihr anteil	W;PSG=
ihr arbeitsprei	SMD@IV
ihr konto	?3f1Y4
ihr personalauswei	G^KJL@
ihr vertrag	=E>^DT
ihre	DYXB:N
ihre bestellung	<>[QDU
ihre kündigung	-Y7aAF
ihre stadtwerke	SMD@IV
ihre vorauszahlungen	]AT7E@
ihre zahlung	Y=>UD@
ihrem antrag	?DXVGH
ihrem konto	T9XY81
ihren	OCL?aS
ihren gunsten	2Ei@DB
ihrer	"RKaZ6
ihrer kündigung	DKAaG9
ii	TGO9Da
ii ⏎	VKT<IN
iii	W;FQKX
ik	b>:??S
iker	:^B[B?
il	VPAL>O
il .	D5VW>X
il aprile	O7?VGW
il febbraio	DM;f?-
il ne	=aE:WM
il reste	aSB:F=
il sera	6KT4]X
il tuo	=^EUC8
il vous	TaEEH;
il ⏎	R6RQ=R
illnes	<:U@[Z
illnes .	@@XC]C
im	NPC?aJ
im auftrag	=XCaK4
im neuen	MEaAGB
im vereinsheim	a=SK9<
imag	ADG@Jc
immatriculation	AcI?H?
immediate	<SKGI^
immer	ARNS8P
immigration	M88-?o
immobilière	YWJ?LF
immunisation	B;GFDg
imogen	<Md?@I
impayé	m<>4B=
impfung	>;AAEd
import	^[=AD9
import vat	fH?CF?
important	KS>:YU
important notice	CYDF[?
importe	a#MW28
importe :	e<P6A=
importe total	8C<aLR
importo	J?VWB@
impos	gMI=MD
impound	^=?]=:
impuesto	QF>REV
impôt	^>Q5>Q
imran	X=W<TH
in !	E;a]@-
in .	Z==WRJ
in :	_K<Q7L
in ?	TCVA]6
in a	ZJ:EaE
in accordance	E=NNNg
in advance	l[2==0
in all	eU7<=E
in an	]G8?a2
in and	ZH-aBL
in any	JT;@[Q
in april	CeGGK9
in arrear	j72QEA
in at	VIH4EW
in august	aJDJMB
in autopay	aML@MD
in before	[<>VNL
in bremen	F<aBFU
in by	q9:EQ7
in cash	@KRbT.
in court	aHMELC
in credit	L/gRB3
in days	aIG6XC
in de	0T1SYQ
in der	E9P>4f
in die	Q^:;FK
in effect	JcONN=
in england	<GKBOg
in error	?BU^H=
in for	JTC5K[
in force	2^6O7U
in four	ZCB[E:
in full	3ENt1@
in good	VQ:L;T
in hand	LY=[D6
in höhe	M:[AX9
in it	^_?8@7
in its	?cDBDA
in january	fM32JM
in march	R^<QD=
in monthly	U8Y5IZ
in my	bC:98U
in october	V;LVGN
in on	00EoON
in one	oB:O98
in open	?CFWGW
in our	PHV'MW
in person	UWV@EB
in place	6[AAWT
in re	R>]8EG
in return	?CE?Ce
in so	[aD?K?
in solidarity	E73a@[
in statement	aGX>DA
in store	9=<OaQ
in term	YaMEN@
in the	J@ILDe
in them	RSY;=M
in there	QYGXG?
in three	a5IUK3
in total	f?@KF;
in touch	@<a^G;
in two	WSQJL9
in with	9^WAX7
in witnes	EGLLMa
in writ	,Y9>@h
in yet	aWAC=<
in your	"R~"aD
in £	<;W5W^
in één	XZB?HA
in ⏎	ZD@>;a
inc	D;KL^X
inc gst	@?IIbA
incasso	F5;f?K
inception	]>LEKX
inch	G@HEaA
incl	[;B]PA
incl .	Q@DaSF
incl gst	^?KNKD
includ	HZRSR5
includ .	LYUOX1
includ ;	WYF>KA
includ a	bBEHY;
includ feb	=WIQZ9
includ in	LLbWJ2
includ january	DW@FCX
includ ⏎	<^IDXK
inclusive	DNLdLI
inclusive gst	JLNdN>
inclusive of	JMNaNI
income	Q.UGF]
income $	JF^UJ;
income tax	D7MTGa
income ⏎	FCLIJd
inconvenience	>C[@K]
increas	XC<[HG
increase	8T^HAR
incur	NJG?Ja
index	:UAXEY
individual	O@BAKa
ine	=N>8Bf
ines	NECZ=S
ines ⏎	V@JaI>
infant	=A]ELW
infirmary	P=IAHc
infirmary ⏎	S>JBLa
info	?UDCSa
inform that	T_GHK9
inform you	=MPEWW
informamo	W[9J?=
informamo de	W[9J?=
information	:@<JGx
information .	J>EEGi
information against	MALLOa
information only	;FCaLU
information ⏎	J@C>Il
infringement	W:8aA7
infringement ⏎	U;;aA<
ingrid	9R^FXN
ink	@bFFPA
inkl	39=WEd
inkl .	39=WEd
inmobiliaria	@Q@aI:
inner	PW?W@:
inner harbour	[YG?H?
innerhalb	W>=SEU
innert	ZBVBC<
innert tagen	ZBVBC<
inps	P>a9E<
inr	[@F<N]
ins	IFT?]E
inscription	_QA<Y8
inside	;X5RYL
inside .	>B@=^Z
inspect	*WLV9Y
inspect on	>V[>HN
inspection	IUL.8^
inspection ⏎	?O[GBQ
inspector	>_=<?Y
install	Cb<2]A
install on	FaIDIF
installation	B6OQZX
installer	[^L6F7
installment	p3(X>#
installment $	aA6T@:
installment .	aPNBNE
installment agreement	_>=VK9
instalment	v,'f8"
instalment $	iEGBH9
instalment .	[VB@HB
instalment :	JIJANa
instalment is	j?=>L<
instalment may	fFJ9G@
instalment of	RK*^O8
instalment on	aC?ULG
instalment premium	]@GRND
instalment £	N=a:BQ
instalment ⏎	i=?FA>
instant	>=V?_C
instead	4HOHNf
instead of	7MQCT^
institute	Y6[;FJ
institute of	d?ECHD
institution	A[G>YO
instruct	d3VR<4
instruction	/SQd7E
instruction :	ACA_?U
instruction ⏎	L^EVK?
instrument	X>A?Fa
insur	Ls='N9
insur .	QLLC[>
insur :	1e98GS
insur person	IaLJJA
insur ⏎	LbOOO@
insurance	IpI1LB
insurance $	O;Z;FW
insurance .	8aDBSS
insurance :	FcKIO=
insurance and	DCABKb
insurance broker	IX?PV8
insurance ends	>SF?C[
insurance for	EcIFHA
insurance from	GaMILE
insurance paid	TATRI0
insurance payment	=NBHaL
insurance policy	@_HFLL
insurance renewal	CdMJO<
insurance ⏎	M_W=/B
insure	;NLIaT
insurer	@a*b6E
insurer .	9KD^EQ
insurer has	U?IVMQ
int	aDBFLM
intend	=T_@FN
intend to	A[aCI:
interest	hA_"=K
interest $	a7W<FI
interest %	RRXGJ=
interest .	aWL>Q2
interest added	BFB:Kf
interest at	XXCFD?
interest earn	EJaGL?
interest free	^WEAR:
interest from	Y=a:AE
interest of	S:aPF6
interest on	RPX;>L
interest paid	<=;=Jl
interest payable	?FaHHE
interest rate	fU6KG:
interest runs	m@7CD<
interest to	9:c<BP
interest ⏎	EV>@Ka
interim	PB_?D=
interim dividend	=EaGGD
internacional	?TDA]G
internal	IHGLNc
international	ER6[ZC
internet	GYVZN0
internet ⏎	K@H^S?
interruption	D@F<Ff
interruption ⏎	@AIBHc
interval	@HMaMP
interviewer	??DG=e
into	CVo5A;
into a	aOM<N<
into your	(7~%=*
introductory	;aF<a:
inv	S;Ei<6
inv ⏎	]C9aD0
investment	:J8BVf
investor	@<^<X?
investor ⏎	F?a@A?
invit	39X;Pf
invit to	@<GIV_
invitation	H06RfS
invitation code	EEHGaE
invoic	W@HIPV
invoice	c3-u:2
invoice .	;NSGYR
invoice :	a:?c>1
invoice date	oR1*BL
invoice dated	>K]TMD
invoice dr	I<BaEA
invoice due	5?9nB4
invoice for	m94NA.
invoice inv	@IXVLA
invoice no	a<=AJW
invoice number	X@A.H_
invoice of	aCDT?;
invoice receipt	@LJaL?
invoice ⏎	gF;PFE
inès	;MUT=Q
inès ⏎	BS_=F>
ip	GJJJMa
iqbal	BYTXG?
ireland	QaL2UI
ireland ⏎	S_M5?K
iron	UP>U?J
iron shed	:aHXEB
irs	QE?JJa
is	SSLL9X
is $	dMY:H'
is .	P1P68j
is a	UUGL=L
is about	?jWDD/
is added	e?QJB1
is all	WD:]?=
is almost	PaCWF@
is an	>XKJOR
is and	Q=GG[T
is approv	H=I?_U
is at	_E55MN
is attach	?]R]A4
is available	dLLIL=
is back	:UC?aL
is being	"K^PSR
is book	RV/05_
is by	ZCR=AO
is cancell	546qC=
is chang	2L:lA@
is clear	i?@LF:
is clos	4]7a5O
is collect	bUE;@=
is complete	6<SV9]
is confirm	ZA@<FZ
is cover	Pb75CS
is dated	LaYD@;
is december	hABAB<
is down	V6C];N
is due	VGZ"'d
is effective	>N]FLP
is enclos	XN1P?S
is expect	YLY>IE
is expir	ZVF=A?
is february	_MFM-D
is finish	<OAcE9
is fixed	KRTXH@
is for	=EMZC[
is free	;:6-]i
is fully	;IBeKC
is fund	ChFIL9
is geldig	@bHDH@
is gett	H[>BUN
is going	JLaT;3
is gone	9QVU@Q
is good	/v913F
is grant	HaIGK=
is guarante	P>@c<9
is held	D=BG[a
is hereby	:NFILb
is in	6WUIPR
is includ	HEaSC6
is january	76ZPQ[
is late	^F?BEU
is leav	=X=C[V
is left	=i@DE;
is lost	Rd;79@
is march	[=>[=I
is more	<XLHL_
is my	:DGIaW
is nearly	)uL3H'
is necessary	>ICbID
is need	9:W^8Z
is no	EOYL7R
is not	:UQWNO
is noth	%-aTDe
is now	O>MV3U
is off	^aR<>=
is on	0,OagV
is one	CcLCBA
is only	Og>;M/
is open	LKB?8a
is order	XDS=GK
is out	LXBXL@
is over	Pk8HM%
is owed	6CWZFS
is paid	JTQG;P
is payable	B5[TGY
is r	a=8[D8
is ready	H+2O:n
is receiv	k::FHB
is register	HbJ?EG
is replac	]CJ:JQ
is request	cEBEL?
is requir	DS5S<V
is right	9O[<CW
is runn	?ZGXDM
is set	@M?H?^
is spent	Te8CC7
is still	XDJ"F_
is switch	DiJ9B=
is taken	TBH;L]
is that	SWGGV@
is the	@bFRMF
is therefore	7U^BEK
is to	_BSE6S
is unpaid	]<FBIX
is until	WYGJL?
is up	Hg-EKE
is used	WP=YI<
is valid	3t?Q91
is verwerkt	>9WXEW
is very	=aBQEI
is void	VLFWG@
is wait	8=X>YU
is what	YO@QK@
is withdrawn	IB@dD>
is your	"VlUP5
is £	~&::"1
is €	n:8N@6
is ⏎	[=@HJY
ish	QL<9PW
isla	@E]DHX
island	M;D?_L
isle	6[aMFI
isn't	[MX"LM
isn't a	HAA=Cd
isn't here	cCCFLD
isn't paid	eIABL@
isn't there	8CiFG=
isn't with	KBUDa=
iss	EeHLKF
issu	LbNEN@
issu .	G7<eBV
issu :	@aI=IO
issu at	F;DGLh
issu by	LT]=IG
issu december	]@ATFA
issu for	/T@BeG
issu in	=U@^DD
issu on	UcV4A9
issu ⏎	a^;K=B
issue	Jf=M@E
issue a	SS?FIW
issue date	W[V2FC
issue feb	GdMLK<
issue of	5O>WUV
issue ⏎	PkE>H/
ist	ZJIX-C
ist .	YF=>FY
ist am	b?&W<J
ist bei	F3ZbC;
ist bis	UZJ9=I
ist damit	9ATaA<
ist der	_AO;JC
ist die	[B@UIE
ist nicht	?R*dCF
ist ⏎	<WHVKO
it	fZV72G
it !	V><O;^
it .	IWQ@2Z
it :	^RB;HJ
it ?	RJQIY9
it a	SUO;CT
it again	:^JV>L
it all	RLY<@O
it and	aSM06K
it arriv	iE:;JH
it as	ABTaJ<
it at	[UW8U-
it back	2QVL9]
it before	TS@TU%
it but	[NB?X=
it by	^:S&(a
it came	5Nh;A=
it can	=bO4_(
it can't	;YYEFH
it come	eHM<@8
it cost	R_B>CF
it could	hD?EJ;
it does	5Vb<HI
it doesn't	U7W[EO
it expir	JfLGL=
it february	iB@=B<
it finish	<IA2@g
it for	>dJDPK
it goes	KLaR-E
it has	GYLQ<G
it hasn't	SaO?F?
it if	MFZ?FT
it in	RDTS(Q
it into	GXg8I5
it is	YO=C=Z
it isn't	:Ul4<:
it just	JR]>G<
it look	U9@_D<
it may	M@VCIX
it must	b=CWF=
it no	]<BIKT
it now	;ED6Dj
it off	]M:W?9
it on	DGdS"G
it once	RSaGH>
it online	PZH=AP
it open	;VHCSP
it out	YFMS9K
it over	EO[Y@5
it reach	bDBEIG
it replac	V=HVIO
it right	RLUXF8
it run	;R:?Jc
it runs	@lJAF5
it should	K=i<>:
it so	nG98B<
it stay	>LZ]D5
it stop	?hH:J@
it the	VOA>>Y
it through	eOB@>>
it to	aOZ-&L
it until	KaV.MF
it up	^ER#:W
it was	JOMa2M
it wasn't	IYX=KE
it we'll	c=9>CT
it will	@G<VR^
it with	Z][5>0
it without	Na;a@0
it won't	YIK,B[
it would	aIJIJA
it yourself	_EB<JU
it'll	>GbTO?
it'll be	>CkLJ<
it's	OfL.EI
it's $	_W?I@D
it's been	<RS;WP
it's due	YVSBI8
it's free	YAB?7a
it's gone	<OA?SZ
it's good	ECHJaE
it's the	NaGA?J
it's your	*M]^Q@
it's £	YMS8U6
ita	aDZ?O@
ita notice	aLZ@O:
item	H@UZ:U
item :	HF[YH8
item description	gVM@O6
itemiz	ALV^N@
its	3cbD=O
its door	E<CCU_
its end	6nAA@7
its way	9JmU1#
its ⏎	>FCJEd
itself	^:#a2W
itself .	PF<^?H
itself and	G<JUN^
iturralde	Aa[@E9
iva	Q>8Q@Z
iva %	8EDUFa
jaar	/V_3>R
jaarabonnement	^W69@4
jaarkaart	>h>:B7
jab	;P7P<^
jab is	@=HZJa
jack	DIMIAa
jackdaw's	YXG=HB
jackdaw's nest	YXG=HB
jahr	Qa>C-S
jahr .	9aC=FV
jahre	:Y@U:X
jahren	=[CDHV
jahresabrechnung	YDX@@;
jahresbeitrag	^6.a7/
jahresbeitrag von	KBCa@=
jalan	HKLnL?
jam	LB[>GP
jan	^9Da7J
jan $	]<JS;'
jan .	]BSN6K
jan :	T0?S8Z
jan ?	iCF?B<
jan am	K9Z68^
jan and	;FHWZN
jan at	X7L4J^
jan feb	[CE@CT
jan if	RA?[H@
jan is	PV:[A6
jan jan	1JaCJX
jan mar	hDC;E@
jan payment	KOQ?MW
jan so	F44g?N
jan to	>6MLeI
jan will	[C<9H^
jan £	;=@eT:
jan ⏎	QNG]F?
jannik	UO8VD=
jannik ⏎	UO8VD=
januar	P,QDYT
januar .	ZIBXK;
januar :	T]<>PA
januar auf	>=_?;V
januari	DUO8UP
januari .	<lOD4*
januari op	9Bf;GB
januari tot	Q=V>a<
januari €	2Lc>AQ
januari ⏎	TUOJ@;
january	L/ORYY
january !	B?D@YW
january .	V?UPFK
january ;	SI>K7^
january ?	sCC23:
january am	=;CE?h
january and	9RJCbM
january are	TVB@JO
january as	@NKTAZ
january at	KF22Sd
january between	8XU@ER
january by	K5@YTW
january february	;DMBWZ
january for	LJU9c-
january has	6RLdF9
january if	I;;W8a
january in	V>;7@e
january january	DAC?Be
january no	9<BI[Y
january on	:S@XZM
january or	J95XUS
january otherwise	XOGAY=
january pay	SF[DE=
january please	bE@?CM
january pm	N<>:M^
january r	TF@aD9
january so	X&)LfE
january that	K]@VA>
january the	I%JVLd
january then	XAR?[;
january till	N@KLU[
january to	5FJ<ba
january was	6ARM?a
january we'll	M?FXEY
january when	PV@FJS
january whether	G?TEFa
january will	a>@[B:
january with	MK@ZTE
january won't	LFGaJB
january you	<K;[FZ
january you'll	:V[DBJ
january your	NCW@CY
january £	a-AX-C
january €	]GG@WE
january ⏎	AFGNHa
january's	NOa:U:
janvier	<=IWQT
janvier .	EQCa"K
janvier :	VF]>L=
janvier au	J770aU
janvier sur	BEAaHD
janvier à	dD?=X3
janvier €	aDLBMI
janvier ⏎	NP/OMP
japan	aVPHG;
jardin	ZSB8Y>
jaya	FKKdKH
jaya ⏎	HMMlK9
je	5UZL8R
je hebt	<UWSE=
je hoeft	?<@fF;
je kilowattstunde	<ZBAJV
je opzegg	>8@hE8
je vous	a7U:DU
jean	UL[@AC
jeder	;MCC[O
jeevan	V<SWMB
jersey	aEEKJB
jess	T@DQFX
jetzt	S]@;BC
jeudi	JTW8AU
jie	ZCC@IX
jim	YQB>@R
jin	MOObOA
jl	>:D9Gj
jo	6[S[BH
joan	I:N_:N
joanna	CEA?XZ
job	VMYA8O
job .	8K[]I<
job :	LQR7:X
job sheet	aACVJ9
job title	JELMOa
jobseeker's	CM^BK?
jochen	ADI<Ld
joe	UB<@;[
john	@LIAFf
john smith	DLO>La
join	"4LGpX
join fee	D6B;k8
join the	<HFCaX
join us	?QOEE[
joinery	:TIR?Z
joinery ltd	NGYXH=
joint	?XU=EQ
jon	@CDBEb
jona	LW5]9E
jonah	TEC[B?
jone	?TE^N?
jonna	TZY6D3
joseph	>5XCFa
joshi	?EFOM_
jour	TE,EWK
journey	MATL6[
journey .	Q<GAAa
juan	@?DCGd
judg	8=a<@a
judgment	L@Ea@N
judgment ⏎	OJE_J=
juin	8a>88S
jul	]<W3CX
jul $	]KYCM=
jule	R8@@Fa
juli	4ZNNCR
jullie	7PA<@b
july	VMRC(Y
july .	^8UI4R
july to	a6XI>B
july ⏎	KIEJ6^
jump	?RBEXT
jun	Oi?81N
jun ⏎	XU=KGK
june	<L<8Ct
june $	U@;[JI
june .	PI6LOY
june ;	W;FBC_
june and	HMN5Ra
june for	A>@IEb
june the	;EE?Jf
june to	9ZG@FX
june ⏎	ER7-=n
juni	RR;<ZQ
juni .	VDA@ZG
junio	[[:9EF
junio de	TWE?HN
junior	l6CMK0
junior ⏎	dEA@J@
juniper	MC:F@e
junta	h76U=1
junta del	XB@[G:
juror	2?a@Be
jury	/4^5;k
jury service	77U8@i
jury summon	A@GKFe
jusqu'au	:Z"/aW
jusqu'au .	I=B?J]
jusqu'au décembre	GI;8c5
jusqu'au février	K^H=>O
jusqu'au janvier	FV;Ea/
jusqu'au ⏎	U>AYW8
jusqu'à	HMG@WS
just	8]9[WF
just after	GC=bH@
just as	?9I^Ka
just for	JNNN]?
just to	>bCC@O
just £	?DFFe>
k	>aTD/S
k .	HSV6:W
k e	K_LJN@
k is	LZAXD>
k ⏎	Cf^;;?
ka	6c>?CP
kaap	SJ<Q?O
kaap mutual	SJ<Q?O
kaltmiete	;AYWFP
kamau	@aIHX@
kan	aM1,8U
kann	X8A:ST
kanoma	IEHaO?
kanoma department	IEHaO?
karte	<a2aR3
kassenwart	WABZG:
kassenzeichen	gC;=C=
kassenzeichen ⏎	cD=@EC
kaution	P9d7D<
kaution von	T:a9F>
kaylee	MX@GDW
kd	A]L^@@
kd ⏎	GX?_EA
keene	G>IEIa
keep	R_.PGM
keep .	81WZWY
keep for	YEP>JU
keep insurance	>]I=FV
keep it	a_;4>G
keep them	=UGB?X
keep this	-OO^NW
keep using	FKJ_N=
keep you	LiS;</
keep your	aM*,US
keeper	IKBDDb
keepsafe	GU>aG9
keepsafe self	P@JZMD
keer	XAZ>FC
kein	WLS-Y)
kein sepa	bHD>F@
keine	SU9O@R
ken	eBH?<A
keng	AME?La
kennel	ST;V>K
kennel ⏎	JE?YGW
kennzeichen	^<;8B[
kept	EW4H1a
kept until	=9@L=h
ker	_?B@CQ
ker voaz	aCB8CR
kes	]CMGX:
kessler	CUB@]F
kessler ⏎	CUB@]F
kestrel	EFZa:C
kestrel bank	<AY]I@
kettl	VC:TS<
kettle	RBON2V
kev	8TBYaG
key	IP'^AN
keys	Np0UJ"
keys .	>aDVV:
keys are	TaICJ@
keys on	<gIFH>
kfz	XLPK<I
kg	&CLZc?
kg ⏎	4MYPY<
khumalo	aG;AJO
khumalo ⏎	aG;AJO
kia	5NRLaK
kia ora	6LSMaM
kick	c?F:NA
kick off	c?F:NA
kid	_S<?;K
kids	>D/PgF
kies	LJ6X9U
kiln	OUQUH?
kilowattstunde	<ZBAJV
kilowattstunde .	<ZBAJV
kim	bCG>IF
kimberly	I@LLVa
kin	?SGYZ=
kind	RNYH5K
kind mit	@VJHM[
kind regard	?J>YCY
kinder	JAEbB=
kinderen	H579Ya
kindergarten	>FJJIa
kindergeld	6Aj<;=
kindertagesstätte	UAB[H;
kindly	qF;Q-3
kindly let	n=?=F6
kindly pay	fKL;LL
kindly remit	dAFDLE
king	_<<=MQ
kiosk	F]FCW=
kirti	^Z?CF:
kirti mandir	^Z?CF:
kita	^U5O@7
kitchen ⏎	AN84a[
kite	RMH[H=
kittiwake	Z_C8D<
kk	J?LVMa
kkk	>=>ACe
kl	ZH7V=J
kl ⏎	QU=YC@
klaar	9LX<C[
klaar .	=P=AG_
klang	LMNaOB
klasse	HT77@]
klasse b	Q=@CH]
kloofnek	RC@THU
kloofnek primary	TE@UIP
km	c:6N.M
km h	f=>R?/
km ⏎	_CFVJ;
knee	T8<_DL
knock	aRN3X.
know	CTL@;d
know .	S@TEVP
know ?	YCJ@Ka
know by	"X294r
know that	:KBaEN
know where	BAA>Ke
know you	?^Z;Q9
know your	]J>[N7
kofi	O<YUCA
kombi	BfDAG7
komen	327X8g
kommt	7MgI3J
komt	VPV2BM
konto	]"m8B'
konto .	C2s089
kontoauszug	?BA<Hc
kosten	Y@HM2Q
kosten €	[=MOC;
kostenrechnung	^B@SC?
kowalchuk	JR][A"
kowalchuk m	LEaAF:
kowalchuk ⏎	YV<a6-
kowalczyk	GG]><R
kowalczyk ⏎	CI@QHY
kowalski	YE?<CZ
kowalski ⏎	SMD@IV
kowhai	DG?>Lb
kq	=D=_BV
kr	aN3G3G
krankenkasse	GDb-:T
krankenkasse ⏎	T;X;KW
krijgt	"JgGRI
krijgt u	3]0Y:N
krijgt €	>>dADA
ks	Q>HEL_
ksh	n&XRU"
ksh .	W=9aR6
ksh by	WEZII@
ksh per	XSA@@M
ksh ⏎	e,NIY%
kt	@eONH5
kto	?F]EHU
ktr	QID@KY
kuala	BIKbLK
kuala lumpur	BJLbLI
kulkarni	3;aUDT
kundennummer	DW5R=P
kundennummer ⏎	GX7U>F
kundenservice	SaI@J:
kunj	aD@GMO
kunt	U_:C>C
kunt u	WTD;HT
kurian	?XGZNG
kurrajong	<[JICU
kvp	_RHAG?
kw	>:>MaX
kwabena	;VJ=F]
kwame	XH]6@Q
kwh	cQH/M@
kwh ⏎	aPBB:B
kxd	<dGSJ;
ky	QYM=KT
kyc	>?A?]X
können	;a9TSE
können sie	8WAa3O
kündigen	Rj8/A)
kündigen .	8o@@F0
kündigung	"]"k/C
kündigung ist	7O9]BQ
kündigung vom	@]AUF6
l	>EBa:a
l .	>8ZVQO
l €	SB=[=@
l ⏎	QT=@>[
l'abbonamento	=3C_CS
l'accueil	HaJDH?
l'année	L:X6YR
la	F]H@0^
la box	DX@:E^
la calle	:X>VEO
la carte	?UF=CZ
la cotisation	cDI>IB
la cuenta	a8]4B4
la encina	P;8RCa
la factura	DB_:FV
la galette	cAB;Y6
la haute	CeGDF:
la junta	b=;WC4
la oficina	9c[?J7
la plaza	aM<;?M
la provision	RCF[F@
la signature	c;?U@3
la somme	N<<dC5
la sua	DP9a>A
laat	6R8:=b
laatste	<a?;FM
lab	PQ>;A[
label	L]RK?G
labor	OCB7Fa
labor ⏎	?JMANa
laboratory	LDJ@K_
lachlan	KDDaH?
lad	P>YAY?
ladi	[O77TJ
ladi and	;aJJKW
ladle	:a>;]7
ladle ⏎	:a>;]7
lads	a;997W
lady	U>E[R?
lag	S:SRF>
lago	^JBOE?
lake	JQ1PIX
lakeshore	J:MU@[
lakeside	EM:NYV
lakshmi	]FOLR>
lamb	FQ98ZS
lamp	CA]8<[
lancaster	@F>;Nj
land	ELQY3S
land on	<KFAOa
land registry	D>G]HV
landlady	ORGYB?
landline	;?@Z?^
landlord	-cYH1M
landlord :	?a>KGN
landlord and	<aZIJ>
landlord is	@]NMMN
landlord's	Gj;4=B
lane	S9?%3t
lane allotment	?MF2Gf
lane surgery	>@FHIf
lane ⏎	KLP4<a
lang	8Z7<b8
lange	5cCXE;
lantern	;J7V]K
lantern bank	;J?8Ua
laps	Zh2<O#
laps if	Z<HDa@
laps on	V_=MK+
lapse	Bj3:@?
lapse on	AW=RGM
laptop	SL3=c6
larch	8_OQSA
larchfield	8AEdIR
larchfield residential	=DJ]MS
larder	THIYS?
large	N7?>Y[
large print	>GJDDb
larger	Z>BHYF
larkfield	W^P<A2
las	OBB;Be
las :	6R@B@_
lassen	QaA?AE
lassen sie	VaCFC;
last	Pc+TGE
last .	@TCQa9
last chance	TVD7[8
last date	s;7=8/
last day	FLRQ[=
last days	TdDA@<
last instalment	Z>;ZI?
last lesson	PQC:?[
last of	BaGVH;
last on	YCCXG?
last one	WV7Z41
last repayment	T;=R<X
last service	AiI;F8
last test	>aH@DO
last time	MD5XHW
last two	]X;9D:
last until	4b<79Q
last week	@YKWEQ
last will	==GGJg
last work	@Y_?K8
last year	eO1C5M
last year's	Da=63a
last ⏎	eAGBCD
lastschrift	,<4s><
lastschriftmandat	]?GAJS
late	a&KDPJ
late .	T<Y9LM
late fee	PH7]S6
late night	?TJZV>
late payment	]GMOD>
latecomer	OEAX<T
later	lUM%:<
later .	T]L<<B
later is	QQD;HX
later than	l@S'E@
latest	r"K"VD
latest .	h2b..7
latest by	Z?>@GV
latest february	W;9<d9
launch	N<@;aA
laundry	6ZE;>a
laut	R?^6AO
lave	8Z9Ra3
lave vaisselle	<G>X]9
law	NcF0>N
law to	=U;?Ia
lawfully	HaMLLB
lawn	?L9aZC
lawn care	DE?aWE
lawyer	@AEHaC
lbs ⏎	GAJLMa
ld	=RFFLc
le .	JZT@IG
le :	OY@VE>
le avril	QaV:A2
le compte	]CGVJ=
le confirmamo	:;;]HZ
le décembre	f.SD,F
le er	iB2?;R
le est	7=?dCQ
le février	UJ"GVG
le informamo	W[9J?=
le janvier	7ETQCa
le mai	DKA=Gb
le mars	Q[P70P
le novembre	c;8NF=
le service	LZ@;CU
le sur	<C==e@
le trésorier	Q@A[HA
le virement	=>e@G<
le à	W<CZ>E
le ⏎	<QUI'^
lead	P7B7_T
lead to	RA>:_B
leaf	RO:YLD
leaflet	J;A=g<
league	^M=QO7
leak	KWJa6C
leanne	LEEVZ=
learn	I27OgI
learn hub	aKJEID
learn more	]SONP@
learn to	7BDZa=
leas	DcJEKB
lease	.~%6-6
lease begin	X^C@@:
lease is	RaGCJ=
lease ⏎	<fJFJ<
leaseholder	cFAELA
least days	;YKLMV
leav on	XCDBY@
leav the	JbFFGA
leav you	?WOYI<
leav your	nI-F9/
leave	DaQH(T
leave .	8g<3?[
leave a	W@>GK_
leave begin	<8d>DQ
leave it	k=R@6B
leave the	DT8<VY
leave to	:_>aK=
leave us	9DfQ?9
leave your	9J0c>Y
leave ⏎	V[F@J?
leaver	<YVBIP
leclerc	ca-F29
leclerc luc	aME<GP
leclerc ⏎	L];S97
ledger	KBBaH7
lee	U:<P<[
leed	5aJ8;Z
leed ls	HI@BOb
left	>mLKB7
left .	0_2La,
left :	Cl5:6A
left after	RQC=DW
left behind	NaIDF;
left for	j@6=JQ
left in	^;EHGY
left on	4nGL;7
left over	2=][GU
left the	IQ<aE9
left this	A>[QMO
left to	/KDY>a
left us	;]VKH=
left with	LL^=F>
left your	iE7FI?
left ⏎	GsJ172
legal	MLE7YY
legally	HaMIGD
legen	5k>=C7
legend	a@GGDE
leiden	b:@D@T
leider	Wa3+@O
leider nicht	9_>3FX
leisure	8F@b?T
leisure centre	B?DVHa
lemon	IAXD?Z
lend	Ha<@BR
lender	GO=8Be
lens	R^APO4
leo	b;R<AB
leonie	PJP=LU
leonie strand	KOQ?MW
leopold	9_a;E>
lerato	W[?RG@
les	]:5;XR
les frai	7WD>c<
les glycin	TAa>G@
les petit	M@?aB:
lesen	A@AFbB
less	N:ZIa.
less .	<BDW^O
less deposit	jI<6ED
less than	9Z^6SM
lessee	Aa@>BO
lesson	b@'CaF
lesson .	aDF@HT
lesson :	eEC?F>
lessor	@RLGKX
let	KfC0,Y
let it	QR139a
let the	KET]<J
let to	XZDC@C
let us	Y_R*.A
let you	En@=;=
let's	hNCB>6
lets	5lLO4;
lets you	9lDB?6
lett	0]B^@C
lett us	@MGWJT
letter	P.%iBb
letter .	c4*;Nc
letter is	@DSYIS
letter of	7:7g?Y
letter will	HPH^J:
letter with	ABZ?I^
letter ⏎	D;:aXS
letting	TUXI;;
lettre	?]AWV2
lettre recommandée	KaJEJ;
letzte	aU7N=8
letzte frist	f=>:FF
letzten	=TB:F^
leur	J?IBI^
level	OYC</[
levi	Z44VAP
levi .	bIGAKG
levy	l:,V>3
levy $	^X;K=;
levy for	d>=O<?
levy statement	]IGUI:
levy ⏎	Q>MSER
lf	aFHDKN
liability	YfNLC)
liability $	EbMLM?
liability on	TG_NO@
liable	jI?;G7
librari	KM:U<X
librari ⏎	WO?[@8
library	RE:O6_
library ⏎	b=FG;K
libro	73U9?c
licenc	DeGGB?
licence	H~%J?&
licence .	K^DRA;
licence fee	ZL?QGC
licence for	;mJDB9
licence has	D=Y:X[
licence is	QQF5?[
licence key	AeGBE?
licence no	WCBV>N
licence number	YNW:DO
licence renewal	FbMGMD
licence ⏎	Vb4QJ'
licens	Pa3N4D
licens ⏎	TT=G>R
license	Sb91KJ
license ⏎	=_BA<L
lichtbild	EbIFL=
lichtbild und	EbIFL=
lido	=UIWHP
liebe	XGPR(H
liebe eltern	R<=WDQ
liebe familie	YSMJD?
liebe frau	Oa85CV
liebe mitglieder	[@CVG:
lieber	=ea>8%
lieber herr	PYRCF:
lief	@CHEEc
lieferung	K78Z]9
liegt	]JE2;V
liegt bei	YAI5Ca
lien	aD<.RM
lien on	HALENa
lien sale	g?F=A?
lieu	NB2ZRN
lieu de	A]F@]<
lieu le	Q5=[:N
life	>HYERX
life .	A/IERm
life assurance	U>ENNW
life cover	X]@@D7
life insurance	EP@SMX
life ⏎	:[PLOK
lifeboat	;?VXFY
lift	a*4?Kd
lift a	[5AaBL
lift ⏎	d:GA@T
light	PN@YW>
lighthouse	RB;T=W
ligne	VN:T@K
like	U>"ELj
like .	N560_b
like a	1QCaW>
like it	RI:X:T
like last	]BB>?Z
like the	a>VAG?
like to	HW=0;d
like your	U9GE[U
lim	RBOR;T
lima	B]D?FY
lime	Q?ROKT
limit	UPA+cL
limit .	TM:2aI
limit and	FaMLL>
limit ⏎	RGZ:JR
limite	iW71=2
limite de	X]G?K;
linda	XTXAC>
lindau	W??BJ]
linde	ZR75AT
linde ⏎	[K77BW
lindenau	[@SBLO
lindenhof	cA6RH>
lindgren	:;P<Gg
lindgren ⏎	?AYAI]
lindqvist	VI>N7V
lindqvist ⏎	F><QIe
line	SN8CTT
line will	KY@[B;
line ⏎	MZ>B@R
ling	<bXNC:
linge	Ma>7Y;
link	HAA"oJ
link .	KZB@a:
link to	D>G@bE
link ⏎	@RRHKS
linkway	f>G:DD
lion	E>;9Nh
lion city	IOG@HZ
lion ⏎	Q?DDF]
lisbon	G>XH9a
list	T7#]K[
list .	ZG=bJ3
list :	[IO?FK
list for	N,=W5e
list of	7a<AH_
list on	aJFGHG
list will	ITB^G6
list ⏎	9@?7Mh
liste	=DBHKd
litr	J9CVUR
litr at	aDCEX>
litre	SE=PUS
little	O7N>R^
little .	EKcDL?
little acorn	M5DV<a
littoral	;BTQYQ
littoral ⏎	=GUSFV
live .	?NE=Ab
live in	H[YIJ>
live with	Y>IYGM
living	8Ja=LS
livraison	T:Z2^5
ll	DFD=Oh
llc	SYL3?N
llc ⏎	KUO9BS
llewellyn	@UOEKX
llp	WMV>FF
llp ⏎	OFY@HP
lo	LV4W;H
load	_6a3@G
loan	N@6TJa
loan .	;AH=Ch
loan :	DWG@>Y
loan a	K>;cHB
loan date	I<]RH?
loan ending	V=6aB=
loan from	B<8aaL
loan is	4CZeG:
loan of	KV9<b8
loan was	]G8YMR
loan xx	V@GaG>
loan ⏎	U<RQ8N
local	I@FZb:
local property	<C>eLC
local tax	@JIYaE
locataire	QZEGH@
locataire :	T[G:IC
location	EkG6@E
location :	JaE@EJ
lock	[g'IT)
lock .	T@CZJC
lock in	I]:;^5
locker	=_1^B2
locker and	8^EVD;
lockridge	[fS&*9
lockridge state	ZW:8GR
lodg	a/PNP=
lodg by	mA6GE;
lodg with	C=?[aA
lodge	VeK31>
lodge ⏎	]aGGF:
loft	R:KM^C
loft ⏎	UFRPJ:
log	J]=N;N
log in	L_@R@<
logement	Y6TQAH
logg	OQE[E8
logistic	:5XSEV
loire	X4BY?V
lomax	G@LIMc
london borough	>[LMJP
lone	CRYF[;
lone pine	CRYF[;
long	JN'INa
long as	IB7V6b
long term	LAHGMa
long ⏎	[@COGV
longer	<j?^E*
longer .	KY:Y?H
longer appli	:>F]EY
longer be	FeJFF=
look	JOUA>X
look after	O]MX?0
look at	*]OAEa
look for	RR[;H9
look out	X;a6I<
loon	_B[FK=
loop	S?ECWU
loopt	/_5B^6
loopt af	@eDIF7
lorraine	T;>YJM
lorry	LV>=KU
los	=;V?U_
lose	QS/J,[
lose you	:a<Z?8
losing	NaJHF@
lost	Pn.59I
lost .	[i438)
lost property	Q@?FLa
lot	]9IaI?
lot .	O7Q<aA
lot :	UI@QGS
lot ⏎	o97K81
lote	A:]?HW
lots	g563XC
lots of	cED@FC
lottery	AB>EbD
lou	:J:a=U
lounge	D^DFN@
lourd	eBBG=>
love	Q?YLUA
love from	TUDC@S
love the	]EE?WB
love to	aD;BZ8
loved	@NbGG=
lovely	_<KY7G
lover	82B?m9
lover ⏎	>:DBh=
low	T2UBMX
low .	^<G;>T
lowe	QMI?F[
lower	_S:88S
lowther	5UeHGL
loyalty	=aVSD=
loyer	RZ1T>1
loyer de	d:AME>
lp	6H[FAZ
lp ⏎	;C_AFS
lr	:hFSF4
lr kxd	<dGSJ;
ls	EQ?BNa
lt	F]KYJ:
ltd	T?aFBM
ltd .	YE?QFS
ltd ⏎	Q>eDGF
luc	_YK3=C
luc ⏎	cAS?GB
luca	PRDaI8
luck	6=^XDM
lucky	6CS?f:
lugar	C<FCFf
lugar de	G?JHLc
lump	D5bU=M
lump sum	>KaJNY
lumpur	BJLdLH
lunch	LC3=W_
lund	7L=:Ta
lund ⏎	CBKCJb
luz	TNB:IX
lycée	B;@[D[
lyle	;>D[VY
lyon	;PCLHb
lyon ⏎	8HFOJc
läuft	;h,)5P
läuft am	WT@<BO
m $	dMF=HD
m .	Q_CUE8
m december	Y854c8
m k	;?<:Bi
m pesa	O<aX:0
m ⏎	FZVU8C
ma	PAC9Ae
maak	eP?9E:
maak dan	[SI?KH
maand	G^X.:B
maand .	2Va;@8
maar	<7WZAQ
maart	B[CP.T
maart .	KPHK/Y
mabel	BNFcGA
mac	;IEAEa
machin	B^H=a9
machine	5R3X6a
machine was	?>FWKa
madam	BlP:U-
madam ⏎	OXV<W;
madame	OQ?M7[
madame monsieur	LX@9DU
madame ⏎	8S?]DO
made	@HYOMQ
made .	aI>RD=
made before	O:IDXa
made for	9PMaSH
made on	3PXW:Z
made the	[NDaG=
made to	PDRC[@
made ⏎	MFNENa
madrid	<U:6Ba
madurai	@AJELc
mag	@LBaH@
magazine	[QGOA?
magistrat	W3:Z?S
magistrat court	S9<[AP
mahnung	d.2]<2
mahnung ⏎	k=A/B@
mai	.B2LYc
mai .	GNE?J]
mail	?anFB4
mail .	TDNaC8
mail by	4DaPDL
mail it	P9a9BK
mail payment	?MMaPV
mail to	d89L=W
mail ⏎	KYd891
mailbox	^PWCD<
mailbox by	aJXEF?
main	F[):Ga
main street	L^D=PK
main ⏎	BJBGKa
maintain	UE;THX
maintain sufficient	aC;VGB
maintenance	j9M#/T
maintenance ⏎	KEKCKd
mairie	JH7B-c
mairie de	PM<I4[
maison	>8@<fD
make	fM?FAJ
make a	WbH@?9
make it	Z4S:RJ
make payment	aJGEIC
make sure	bT7O?+
make this	a<FCAS
make your	g9A;EW
make £	PAUZA<
maken	]9V/?S
maker	5a<S^5
making	HM;<cL
malabar	=[<CHS
male	P=E=Gh
male ⏎	HDKILb
malerbetrieb	dE>DAC
mall	@dCK?>
mam	=T><<e
mama	a=X3:H
man	W;A'Nb
man was	FW@BH[
manag	>SETMT
manage	aL?:FQ
manage it	cCHCNA
management office	TA<]JG
management ⏎	YRP:W<
manager	>OQHSW
manager :	>9MHIi
mandat	XQ;S@6
mandat vorliegt	NFE[I@
mandate	1J7aDS
mandate for	@S@LGY
mandir	eW<@B5
mandir college	^Z?CF:
mani	F?JP^C
manor	a:B=_C
manque	d781;_
manufacture	Y>HDFa
manufacturer	;LFMKb
manufacturer's	<QFFaE
many	FK,ZQV
many of	?CGIIc
many people	=EHKZY
many thank	F?D_?Q
maple	UW8LTD
maple harbour	ZQ?8TR
mar	OY.6WU
mar at	VNG<CX
mar mar	H?LHNb
mar to	K:TRWR
mar ⏎	TZ19UG
march	PZ29R^
march !	KX341_
march $	aGBEJK
march .	PZ<:VR
march :	L<:P=b
march ;	HXU69R
march ?	f<BAAD
march and	-[LEh@
march are	XXKJK:
march as	SPFYN@
march at	Z/N66^
march bring	K>@^?P
march by	;Q[BMZ
march has	:W>AF^
march if	[7DBAa
march is	1R:f>I
march or	SD9>C]
march so	UPU;DJ
march that	P]IHK=
march the	HTT8WE
march to	SK.>TY
march unles	Z_:>B4
march when	:V^BJ;
march will	]?WHW1
march with	@aCEDS
march £	CHQcF>
march ⏎	?a"BE_
marchetti	ARAa@G
marco	@TBIHW
marcu	JK:58g
mardi	M3<79f
margaret	TaBW%9
margaret kowalchuk	>V<cHD
margaret your	U[EBG=
margaret ⏎	ITXU?2
marguerite	NS8dF@
maria	IgIFI7
marina	UJ=2[P
marine	5ZBBD^
marisol	OgF4G@
marisol ochoa	7i?C@F
marisol's	LYaF:>
marisol's cake	LYaF:>
marital	XZNDL=
marital statu	XYNDL>
mark	DaYCAD
mark :	GdMHM;
market ⏎	a9<>W;
markt	@ZDDJS
marlow	HQL@G]
marlowe	YVCQA>
marri	3ATBBm
marri ⏎	IBMNJa
marriage	L28Y@_
marriage certificate	U@=]EE
marrickville	bTBF>@
mars	aUEF(C
mars .	TTQS78
mars ⏎	PbCAI;
marsh	>_V;T?
marsh ⏎	JZ^BG7
mart	C4[KVN
marta	T9;PB[
marta ⏎	@DD;Ge
martha	9CITH_
martin	7WV6DX
mary	S>ZFDL
marzo	SPKY,B
marzo .	J@0b;S
marzo de	N_RL9;
massage	6iDAR0
master	]<;YA4
mastercard	a/:g@.
mastercard ⏎	UDI]L:
mat	FF?UOX
match	W-cFED
match on	Y>UZDB
mate	ED8TYU
mateo	RY7O:L
mateo ⏎	>aAIGS
mateo's	eVCC>5
material	NELS>U
maternity	DQk/=5
maternity leave	EaBCNK
maternity pay	84h;BO
math	/HR3]]
mathematic	K@]@FN
matrícula	UX<9Y9
matter	_-9VUG
matter goes	aEJFHE
matter is	OFF^L?
mattres	;K8[DW
matur	?ae78+
matur on	6_a?@1
maturity	Cb^B95
maturity .	YPTGG;
maturity date	6Ya=FK
maturity value	?SWDJQ
maureen	SbYE4*
max mustermann	BHLFNa
may	S^/4Bb
may $	d<<NE?
may .	Mi6BJA
may and	;=>YX]
may ask	KRV:=X
may at	R=IIG_
may be	VD1/Og
may concern	=9YDKa
may enter	@PJaJK
may follow	dDG8JA
may have	KcBL@H
may lead	bII@HE
may need	BH::^U
may not	P_H?EG
may pay	d?H:GQ
may so	6DR@Ee
may start	=;EFZ]
may stay	ECGGHa
may take	LaLALI
may the	@FH]LQ
may to	aKNM?I
may we	[8SWB9
may ⏎	EEQ7T^
mayo	NK5Z?M
mayor	3I>Aa]
mazda	XAAWV8
mazda hatch	X<KZJJ
mazda ⏎	VJF@X;
maître	o:<6@5
mbbs	D>JHMc
mcst	QCU8C[
mcst ⏎	VDU:EU
md	GIF=Gd
mdm	PTVJ4G
mdm brandt	UZCVH=
mdm lim	VPZDB>
me	zB"CN?
me !	>TE^AF
me .	ZW=;@N
me a	QJ=O>X
me before	a:@=VL
me by	f=,/WE
me on	a?@@GR
me the	:RF]FO
me till	]GAN@@
me £	h??=CC
me ⏎	?FLIMb
meadow	_DCSL?
meal	I6RFZR
mean	]cC73H
mean you	VP]FJ9
meanwhile	X?X?CO
measl	HEKJMa
measur	U?HI_B
measure	B;Z9[J
measure your	?G^=FP
med	MQ?S2T
med .	T@9Y9R
medical	C[8GBb
medical aid	UB8TJT
medical card	X]AGK8
medical center	a<ARID
medical centre	AGJFJa
medical insurance	H>UJNa
medical payment	JaOOO@
medical ⏎	C<DZ[G
medicare	W:E75c
medication	BBMHNa
medico	?aD4DU
medien	P<:DAa
medifirst	BF]=KW
medifirst health	BF]=KW
mee	YL<IBT
meee	JLO@Oa
meer	D@.f:P
meer te	AB@cG<
meet	Z*<-?m
meet january	=LGJNe
meet of	VC;:F]
meet on	]6;??]
meet you	:9AV[[
meeting	??[FIV
mega	RHGI]<
mehr	,a3e@A
mehr .	AdFFIC
mei	W80P7_
meine	]5Z<?4
melden	.M<UDe
melden sie	@NEFJ]
member .	?9B>>j
member :	)L[><_
member are	D@a?DU
member fdic	DJHBMa
member id	?WL?JU
member mrs	DE^VJ>
member no	=VHCIY
member of	N5NVAW
member since	@[AEBS
member statement	?E?FIe
member who	QWWRE:
member ⏎	K@LWKT
membership	Eo"T"G
membership card	EfJE:@
membership is	GS@1Bc
membership will	<fGDM>
membership ⏎	9aBDAZ
memo	^J7M?L
memorial	T?WW@9
mend	V4MD3_
mend .	PDZ?JP
meneer	DXND=U
meneer de	BQA=Ia
meneer hoekstra	TUCTF:
menon	=BTBHa
menu	Z<9LSO
mer	D=GbG<
merchandise	=b::;]
merci	E(Lf@P
merci de	]=DDLS
meridian	AF@[GZ
merlion	4[X:B[
merry	<ARb>7
merry christma	KI=aG>
mes	VaQH86
mes .	7aCXG@
mes de	?_HCKJ
mese	FJT7^J
mess	UD:[IB
messag	U[G;GS
message	@P@a<L
messr	VR:XJB
met	3GJTUW
met by	6H:jK?
met de	P>]9GA
met december	a?T9A<
met februari	>RBO[9
meter	iJIK2>
meter .	W[?WC7
meter read	aBW5FM
method	KQQF>W
metro	D9DWB_
mevrouw	@UOSII
mevrouw de	0U4a;U
mevrouw terpstra	aNQ8IB
mevrouw vroom	ROA9>Y
mews	PV=aF9
mews ⏎	JW?^G<
mg	5RS:?a
mh	MeCFJ=
mi ⏎	>NSJN]
mia	M@BTJV
mick	3DV<Ac
mid	C@B]G^
midland	>NNAb>
midnight	AU56jH
midnight .	;MD>;g
midnight on	UaA:]=
miete	<I'^=a
mieter	N/YP@S
mieter :	F<TVFU
mietverhältni	<f<KB8
mietvertrag	UVKK?@
might	_Y;@>C
mijn	a368=]
mila	>IXDHX
mile	4dFF(W
mile ⏎	4S=S:_
mileage	AYg-DK
mileage $	VGXCL>
mileage ⏎	@UXCMT
milk	h<H8II
mill	IGX,Ia
mill lane	VL=@FU
millbrook	DXYSB@
millbrook public	BHaZJ<
million	1DKFiH
milner	aF;R>I
min	ZR(EWH
min .	UZB=R>
mind	aT+R1;
mind .	YUHGF@
mind ?	TKI[K9
mine	LTR>7Y
mini	A3;TaM
minimum	kZ*0;K
minimum payment	mA7@E5
minimum term	2i@57S
ministry	6XZ7@N
ministry of	6WZ7@O
minorée	aDGCDB
minut	*KIDJm
minut .	VQ:=NT
minut and	DDKJLb
minut before	@;AXCW
minut of	/B<<Sk
minute	1S@JYW
minuten	A?[DC[
mir	d1K3;U
mir das	bA;@JQ
mirador	8AYWW<
miriam	bB<?GL
mirror	BaJCDG
mise	VUT9DI
mise en	UXB<FL
mismo	YaE@H:
mismo día	YaE@H:
miss a	[CF6D]
miss payment	gBC;GA
miss the	KQa5V9
miss you	JL6ZTL
mistake	bC;XEC
mit	1dXOM:
mit .	MIV>IU
mit dem	2Z[=ES
mit der	1ACdCa
mit freundlichen	@WO>KT
mit ihrer	=PEaIA
mit verwarnungsgeld	iEBCH4
mitbringen	VS<AJT
mitgli	:eCQA9
mitglieder	Ta<PB4
mitglieder ⏎	[@CVG:
mithin	_CNC@@
mitte	VAV;HL
mitte ⏎	VAV;HL
mittwoch	<TZ@DP
mitzi	YUDAF@
mitzubringen	F_KIL@
mitzubringen sind	F_KIL@
mixed	CBCGaG
ml	IEBaBF
mme	=PW@,a
mme solène	;V;9?b
mn	DNIFJa
mn ⏎	7QJFKb
mo	5aAPRJ
mo ⏎	AcFFH@
mobil	QGZ;JE
mobil ⏎	QGZ;JE
mobile	HIDa([
mobile :	7YA]>L
mobile ⏎	WA4Y<K
mode	ESHbI@
mode of	EZPWN@
model	@OC5ZY
modem	=@AhI@
moet	__5<D2
moin	IVIH[@
moira	?VE>Ka
mois	3dRJNB
mois de	?B[]I7
mokoena	^NGR5G
mokoena n	dG?DIA
mokoena ⏎	QM@Z@I
moment	YVBBC>
mon	J:@-Ml
mon dec	HAA;N_
mon feb	=Aa?A]
mon jan	X6C59d
mon to	?==HX]
monat	b[*H5.
monate	EcR+<J
monatlich	@Cb8<U
monday	[D.HOW
monday .	cCHHD@
monday april	9LEPKa
monday february	@BGIU_
monday january	i574AM
monday march	EN@XAV
monday th	fHEAF?
monetary	@J_HKK
money	p0W?I7
money .	=NUNaK
money back	LZQ;=M
money before	aIH@FC
money by	m4KF=0
money in	_E1KXL
money is	[9S4SE
money no	h>?<<>
money on	jL:79F
money order	m?@M@4
money out	>OCBBb
money stay	F?IIJb
money to	P@^AA=
money's	PBK?[K
monitor	]YQH60
monsieur	O^@22V
monsieur ⏎	VW9G=M
montant	W+E[1L
montant :	F8W_A7
month	SmI>P0
month $	i0>OL8
month .	;dOA];
month :	TPF3SX
month after	Z:_?A=
month and	Xd(FAA
month at	Fc7P;E
month deal	AcLCDB
month end	u/T(50
month for	?@>5gQ
month free	RFB?a<
month is	LL]QL0
month notice	<iECH;
month of	GiW@93
month on	R?GA^W
month payable	?_GJMJ
month so	1Vb:X8
month taken	CYI7IZ
month the	FZV>JF
month to	@aX-3R
month until	KXB[D=
month's	Q)+c:X
month's notice	G8EcJM
monthly	OGFG5g
monthly amount	SAXRG6
monthly contribution	aT;BFK
monthly direct	NH:eA2
monthly payment	RFKO=V
monthly premium	^HG?II
monthly rent	9cLIKJ
moon	I8;9Ya
moor	aW8S;9
moorline	=RAZCU
moorline ⏎	=RAZCU
more	>aNZ7K
more .	Cf:T:B
more days	EaJIG@
more from	M?<_W;
more on	SaOKM?
more to	B<Y_HB
morgan	HBLJOb
morn !	8<D[d7
morn .	>XZ5NO
morn of	eA@FH@
morning	lGA<C9
mortgage	K[%a/I
mortgage account	=NBWIW
mortgage company	IFAhG0
mortgage ⏎	OaB9?T
moss	3,VOTc
most	LWU6FS
mot	Pd@Q5;
mot runs	AcJCE@
mot test	YaLKF>
mother	T4?DXa
mother's	O5HJZa
mother's name	J:MKMg
motion	AJINMa
motor	Q[;CPJ
motor finance	Q@@VJV
motor insurance	URT4CL
motor vehicl	JRA7Fa
motor vehicle	=ZGUJN
motor ⏎	Y[=J;F
motorist	FfLLI;
mount	IGGWa2
mountain	aMFQK>
mouse	aIHDIA
move	1a_8>W
move from	;UaFBF
move in	aS==8N
move out	:g?WC2
move to	1]TO9P
move two	<GY?a9
moved	VKS#)]
moved in	dT68DH
moved out	FPc;I8
moved to	SQ8R=Y
moving	2cEHUJ
moving !	==AGWa
mp	M]ORO@
mph	O?JKI]
mr	KZMK<K
mr .	:KSQ^H
mr a	EgJFA9
mr achebe	A@FFLd
mr and	NYPNJ=
mr b	AL?;]U
mr desmond	LDVZI:
mr e	]GJ=BV
mr leclerc	eG@BIC
mr lee	UIHYH>
mr lim	?BCYJY
mr mokoena	WP>WF8
mr mrs	@Z.LWR
mr mulhearne	Q>aCEC
mr osei	SAW7G[
mr p	PF=UPR
mr r	;[a9J;
mr rawcliffe	aG>@V;
mr s	TUNWA4
mr stanley	VAFBGa
mr t	R?OTAO
mr van	QWBVH=
mri	@AHELd
mrs	HKX]M<
mrs .	KPEY:R
mrs a	SC6aAS
mrs adeyemi	CSIaP<
mrs b	[FDYG>
mrs c	MF?WMT
mrs d	I@DRcB
mrs e	TL>_LA
mrs f	5PAaEM
mrs j	Z[KFM>
mrs l	;>@AKh
mrs mulhearne	X?_9D=
mrs p	?BKYEa
mrs rawcliffe	QJ[7Z4
mrs s	@RJBG_
mrs winifr	9ZM^C9
mrs ⏎	EJKaMC
ms	=[DX2V
ms a	o@<7G:
ms daniel	cO;>F;
ms leonie	KOQ?MW
ms r	ACJDKb
mt	>c<[E9
much .	aM6ZG;
much tax	@J[?MT
mud	V::[JJ
muda	I]KKO@
muddy	EC9YUV
mulhearne	eNX<+.
mulhearne ⏎	_WM?3:
multi	<aEBES
multi trip	GcLKH=
mum	EX-WKP
mum of	EZBaA9
mumbai	FT=NEW
mumbai ⏎	;UFDKZ
municipal	cSFI8D
municipal court	X@FUFN
municipal de	SR;?BW
municipale	T@D[B?
municipale de	T@D[B?
municipality	]H9QFO
municipality of	X9=QFW
museum	@cPBCA
museum ⏎	8XW=RF
mushroom	EEaFW?
music	RF<E6^
muss	Z^<D=B
muss bis	_X8EF>
must	te("X1
must ask	^T=KM?
must be	oY"7M<
must come	;aH>GP
must end	BDJG_>
must get	bBEGEK
must go	@PLEa@
must have	QaH66O
must not	?YCCGR
must pay	P@VC]9
must reach	h@6<BM
must send	CD;LJe
must tell	@aYAK;
mustermann	>UG@IZ
mustermann ⏎	?XIBLX
mutua	>WDBCY
mutual	MdKD9E
mutual bank	LY><AW
mutual ⏎	:eCRG:
mutuelle	ISXS/F
mutuelle des	B[XL=G
mutuelle du	WL5MAT
mv	?WGMaE
mwst	d<O9:G
mwst .	bCQ9<>
my	gQ+7NJ
my account	s<78B6
my card	aDGFID
my daughter	?[ECKS
my last	?[B>CV
my wife	a>HHFN
myr	LNOaOD
myr ⏎	LNOaOD
myself	YOX?C:
más	J-:_RP
mängel	:aY@E<
märz	>XAJPR
märz .	TISTA:
märz im	SBYND@
märz ⏎	>;EA]Y
möbelhau	QBCRa:
möchten	Nh9:>/
möchten sie	:g@EG<
möglich	UXC-;T
möglich .	[SL:>?
mühlgasse	QBM:A[
müssen	9FVZIW
müssen nicht	;=XaJY
n	Ib9S/P
n .	]VCO;<
n a	4LRdLO
n mulhearne	KB?ZIR
n th	;aIVMO
n ⏎	T];E2Q
n'a	d=@9V:
n'a pas	d=@9V:
n'avez	J-3e@T
n'avez aucune	T5=SH_
n'avez rien	9GFeJA
n'est	<e>VAA
na	.aZS1/
naar	REP.WS
nach	Q^?UB/
nach dem	ZYP0E7
nachzahlung	V4a=40
nachzahlung €	a9OE9>
nacional	BQ@=I^
nada	)4Yh;6
nada .	:?bLAA
nada pendiente	7?<iF@
nadia	PF3SA]
nagar	OXDYG<
nagpur	N=TRMU
nair	:?<LSe
nair ⏎	?D?OIb
nairobi	a/V2QK
nairobi ⏎	c6a8;6
naissance	CiHFH;
nakagawa	7YCaEJ
nakamura	cABFHJ
namaste	[c7776
name	6f77Gf
name .	Z]HCG7
name :	2YIE;c
name a	I=NLNb
name and	W=B=Bc
name for	;=BCaX
name has	]XD=C<
name in	7V=BDf
name is	>aKFGK
name of	R>F[AU
name on	^B87NT
name to	;EJKKc
name will	P=LZKT
nana	A@HKZY
nashik	==]QER
nashik ⏎	?A^SHG
nat	D@U>Ja
nata	RB[<GD
nathan	@HD>Ma
national	DRe2EL
nationality	EhHEG>
nationality ⏎	MCNLNa
natural	pX7/>6
natural gas	dHLCN=
nature	_9S>FS
nc	aMODOA
nct	UaBBA;
nd	Y?PJU?
nd dose	FALHLc
nd february	SBX@R?
nd half	gGA?C@
nd instalment	DG_>GU
ne	A_2]>K
ne pourra	M_ECG>
ne souhaitez	F_LJN@
ne vous	CCHc><
near	J7S88f
near you	?8?@?i
nearly	,mE([B
nearly over	AeLK@@
nearside	W<HEC^
nebenkosten	R:UDIT
necessary	9LBYXM
necessary .	<CBaZ?
need	IK<UKX
need .	(6Y[aN
need a	QV0A_<
need an	FaDKJE
need before	MSCa>;
need by	[M<R@L
need do	@@W;Ja
need it	o:85AK
need not	3CIc<V
need the	fK8"SK
need this	JA=>Ed
need to	5KKd&[
need your	TT3@[D
need ⏎	<L[?HX
needn't	"%Zb8a
needn't do	29:NIj
neft	=HbAJK
negative	DEIEEb
neighbor	Y=GDBZ
neighbor ⏎	T>HEB]
neighbour	L-P)pD
neighbour of	^9F@TP
neighbour ⏎	_?CHV>
neither	j7=:AP
neo	cJH.4R
neo ⏎	_VR=@6
nest	[UG=GJ
net	V+w71-
net loft	QHVSM@
net pay	DAo<D/
net to	9HfEE@
net ⏎	a?a4@?
netball	WA?YEH
netball tour	aDADIK
nether	^I@IKN
nett	>DZZIF
netto	G1l-7@
netto €	:Cc>CO
network	1Y8K[Q
network ⏎	B>JJFb
neu	TC4:WW
neue	<a/E:V
neuen	PdQ);A
neuer	CHRG@X
neuer saldo	<A>QFa
neuter	aBC:G[
never	SDS)R^
never ask	ACa?AU
never came	Id9C@A
new	DM5I^a
new addres	D?ITH^
new agreement	FaNNN@
new amount	,7_^=P
new balance	T=8_E3
new card	'WGV7V
new certificate	?bEZG.
new customer	E9DAj8
new day	>GD>Cd
new deal	Kh978F
new document	=<H_FX
new home	YZB=B=
new monthly	:B[VJP
new one	MbFH<D
new ones	:cG6;S
new place	>;ZSHT
new plan	AbKVJ<
new policy	@RJFOW
new price	FM>]=N
new rate	Q6f8C?
new season	EbHAT7
new year	S50,jL
new year's	YYCEG9
new york	bJLBMK
new ⏎	<DKGIg
newcastle	?E?HaY
news	E@eIBP
news !	5SWUa2
news about	GE^WJ9
news from	MXNH:P
next	GJ=M@d
next :	X=ICK]
next bill	?_Ja>-
next check	HcAXC4
next clean	BH?cD@
next day	9WF>BZ
next draw	@IdDBF
next due	8?SIJa
next in	;]HEFX
next inspection	@6@BDh
next instalment	iAE;G<
next meet	HFCDEc
next month	UUA?FS
next on	DXDaF7
next one	HVT:VK
next page	KaOaP8
next payment	V2aDBC
next person	YAHFa@
next season	9?IaFa
next service	9ZASCO
next three	VDW:X?
next time	[JZ?E?
next twelve	=LI@F^
next visit	AGIGLa
next year's	U<HAGa
next ⏎	<=?@Eg
ngozi	<V[IU5
nguyen	KaTJA7
ni	A:X=Kj
ni ⏎	KFT@Na
nibbl	QC?<N[
nicely	M]@@T;
nicht	>R@n"E
nicht .	?03h@U
nicht bis	bU=1F7
nicht mehr	0X8eBB
nicht nötig	ARO:KX
nicht von	=hDCE5
niemand	N9[>DX
niet	AT4O"d
niet meer	7J8c@K
niet te	/'[a?T
nieuw	;gD=D;
nieuwe	LJ8YBT
night	LQ@Ma<
night .	PV@UO=
night :	9YCbJ;
night from	BBLKa@
night of	a58@WH
night ⏎	TMOW3F
nil	":L~4D
nil .	1:7gGY
nil ⏎	;NRn7&
nine month	=WXAGI
nine year	AR;UEU
ninety	dK<FF>
nl	<LYFXM
no	:VE[Aa
no .	HaOV:F
no a	Q]NQK?
no action	-9OgBU
no balance	BE;f?7
no card	_K@:Y5
no cash	a[<@P0
no change	Ha=<S>
no charge	C=T/Ya
no child	dGFHD>
no claim	UD?;E]
no court	<FA_FT
no direct	jLG5KA
no earlier	EaGKIB
no exception	j:?8G:
no exit	BQ@_F;
no extension	>LA@Qa
no fee	L>>WCY
no fees	B=B>Bf
no form	??^>IW
no further	RRNa;,
no gap	SYKJF@
no good	;GEKCb
no health	DeIFJ;
no hurry	b>Y?G5
no interest	UV?@XC
no join	9:C?k9
no later	gDa"?B
no longer	7gLa02
no medical	DZIBZ3
no money	Z6Y*<[
no more	LU2a<.
no need	-L^S=U
no new	:He8CM
no obligation	55=9eX
no payment	E63e<S
no penalty	5BCjJD
no play	VBJ@?Z
no problem	:;>XaP
no puede	[6EGEX
no refund	Qa5N6B
no rehearsal	=DIDDd
no rush	a:ADE[
no se	.@:dE]
no signature	QaHTI=
no tax	WTXBJ;
no te	=6D[;Z
no tiene	67SaCU
no valid	XYGMG:
no water	>EJJIb
no ⏎	GVZS@C
noa	aGACLK
noah's	;YH=Kd
noah's place	;YH=Kd
nobody	;MKbS>
nobody will	3[YX@:
noch	ma)/=7
noch bis	<c.JOJ
nog	eW%M33
noise	<FFFEd
nom	FdB:>J
nom ⏎	LaMMM=
nombre	Y<>CJa
nome	:NY=IV
nome name	?EICMb
nominat	CKdCL;
nominat account	DMaFL=
nomination	ERCEFa
nominee	=bACLN
non	YV2X0D
none	E@-cFY
none .	>>HKCd
none ⏎	8W>PUP
noon	JD"1aa
noon .	<P=8[W
noon on	OR3I_F
noon ⏎	V>@<PW
noor	8aA;UV
nor	Y2;YBU
nord	SH]I@:
nord ⏎	OI_K@;
nordlicht	2aX0?N
nordlicht versicherung	EXE9JU
noreen	VYU:.G
noreen mulhearne	[_;AF8
noreen ⏎	RIa65G
normal	>%DOQm
normal day	;E>=Wa
normally	86f9]?
norman	RB=Y<S
north	JJAH:a
northern	d0Z1:K
northgate	BVMHa?
northline	CNFcI=
nosotro	6aCVE@
not	UV8MZD
not .	];N?KT
not a	(PUWCa
not affect	BGJCJb
not attend	N=>VDW
not be	FP0NZQ
not been	dQ<3@I
not cover	[UQ2ER
not drive	B<HCMg
not enroll	eSH7I@
not even	=cLJID
not for	Qh62N1
not had	aTECH=
not have	76X5Fk
not hear	=^UFLH
not in	f<X@95
not includ	W_GDH9
not later	YRC8UE
not make	7=YSG[
not need	5VV]<G
not on	MUC@QQ
not paid	~.M"0"
not pay	1>JzB0
not reach	b?R>K@
not refundable	BGFeIB
not remove	DdJ?E=
not renew	4mEX>)
not reply	>LDaGV
not return	hGF>D;
not take	7SYSLO
not taken	=hCBH9
not the	YRY@C2
not this	<P@]?I
not to	TOB[P<
not transferable	BjGB><
not valid	0W>7aK
not with	K@MI]H
not you	7QgBA@
not your	D@JCMa
nota	T:S7CZ
notarial	W:EZDI
notary	6PV@QY
note	Rb.V4D
note .	U<@;Ga
note cn	DDFaKD
note that	JaHEKC
noted	=8I^KX
noted that	=8H^JX
noth	"CC{Ca
noth .	+VCZTQ
noth and	@^DO?N
noth else	<RDeD7
noth for	//=a^U
noth further	=E<aIR
noth has	?__;B;
noth is	?JPX5P
noth left	@8DHIj
noth more	C>CgK>
noth owing	;B@aET
noth to	""NjEh
noth will	:b8KCN
noth you	=6]JI]
notic	FdEK>N
notic that	>_MWH8
notice	^>;V:X
notice .	KH3M?b
notice :	;L9NaW
notice about	IbHGK@
notice cp	eJ;?LP
notice date	Q7KQHX
notice in	EM?bCF
notice is	WD?CF[
notice no	UU@XG7
notice of	^0TD9V
notice on	6cEVCA
notice that	aa9<C@
notice to	JD<Q3d
notice you	?I?cCH
notice ⏎	bER-(Z
notifi	AcGHMC
notification	LRJIa>
notre	T]5S8,
notre part	a?AUGA
nous	CYNa"D
nous avon	I6UU>W
nous faire	eHF=JF
nous vous	CWX2AQ
nouveau	@D=<@f
nouvelle	CO@AZO
nouvelle carte	CO@AZO
nov	Z<IKHP
nov $	Y=Ha@/
nov .	S;SGPQ
nov :	cE8OB7
nov and	XLLUE3
nov to	W9F@aE
nov £	nB62?;
november	a9aC>G
november .	CPXJW?
november :	J9TI9a
november and	L(cH0Z
november at	=<HHU_
november is	_[CBD8
november ist	P7QAKa
november so	KC]>FL
november to	@U_DF?
november was	[@R>I=
november you	bH?DCJ
november £	WHB@ZH
november ⏎	OPCU/T
novembre	bDBR/8
novembre .	[XTA>0
novembre :	S?8YB@
novembre ⏎	^?=NHD
noviembre	c2125[
noviembre .	Q=@E@_
noviembre de	e<96>Q
now	HH9Y^L
now $	EWDCZ@
now %	=e@ABO
now .	Qa@MCG
now :	;P8jF7
now and	:SJG^O
now clos	8D:jH?
now due	kA5@DE
now have	KC:ZQU
now on	F;]=AY
now paid	=EH]KS
now pay	V>CDaA
now runs	@RF8Ha
now so	:UaU??
now to	T]G@FC
now £	?R7V^C
now ⏎	hJ=:G@
nowak	QI:[HQ
nr	;a[L+G
nr .	=ZaN+D
nr :	RTZ=IA
nric	FX[AL?
nsw	bUD<J>
nsw ⏎	aYG?K=
nu	5f<6<R
nudge	aWB>DG
nudge from	a@EDHU
nuestro	a<:?A[
nuevo	4RVUY9
num	;>BK@f
number	JQE(Te
number .	=CF6eU
number :	7aA3Gj
number and	EV<;XO
number below	SIF@YL
number by	aTIDB8
number has	V=A7@d
number in	Q@LLM]
number of	CeX>D<
number on	QGb3X1
number stay	?BHYH]
number will	9V@V[=
number ⏎	dHI8B[
numero	?^AXC2
nummer	Ta90=L
numéro	EaD<ER
nun	_FETI<
nur	/W#'w%
nur noch	4hA?T2
nur €	;88?gA
nuria	aB@OC;
nurs	gb90=.
nurs council	FdKEM=
nurs home	aVG>H>
nurse	3SJ?Ab
nursery	C[(a4Q
nursery ⏎	@K5[;_
nutzungsrecht	BU@aL8
nwosu	[@5=P^
nwosu ⏎	TC7AAd
nz	H<JEMf
nº	PS:L@Z
nº ⏎	VF?UE?
nächste	0CG19h
nämlich	Ub=<J5
né	GLI@F]
née	?=M@Hc
née le	?=M@Hc
nötig	6Oa6GW
nötig .	6Oa6GW
número	;;=AbO
o	QYB@?S
o .	_<UCEQ
o b	P7IDLe
o ⏎	F=GXIa
o'clock	b=JFGD
oa	??VXLQ
oak	XM<5I_
oakfield	HLI?Ia
oat	CDJDHb
ob	H?DHCd
objection	gZ@;I9
objet	XK7H@W
objet :	_O<7CR
oblig	aJ=CCM
obligation	@D>FbU
obligation .	7;AL[[
obligation to	EAHHaB
obra	D:@^CT
obuya	AaGCHN
occupancy	;VIFYV
occupational	DbCIIF
och	;P<W6Y
och med	;P<W6Y
ochoa	]YG01G
ochoa :	hD?9@8
oct	URIF=U
oct to	SFU7GU
oct ⏎	]M@MIL
october	J@PE%j
october .	KKWK1S
october and	RAF?>a
october to	RUFZ:G
october ⏎	N/L:@i
octobre	aGS7BP
od	aDBDAA
oder	qR,&3B
odometer	D>JDId
oduya	.Za9B[
oduya ⏎	3c_FI;
oe	8:CR]X
of $	a>5LgE
of %	VXL+QF
of .	XJRJ3M
of :	U^7Y>4
of a	P]C>KO
of account	R@<[KM
of action	EEEANd
of admission	CCKKLb
of agreement	a@IMGO
of an	J?MMMa
of any	CKJHMb
of application	KaNMO?
of april	B@FKNc
of assessment	W7]IEG
of august	Y;YAMS
of benefit	>O_8MP
of birth	5]A7Fa
of busines	^MP??B
of cancellation	SD?aK9
of certificate	H=NKKd
of charge	8KWN2a
of claim	]J>HLU
of course	_<O9HU
of court	>FaDMV
of cover	7eDVE4
of coverage	BfEBL6
of date	2tIOA&
of dec	@K_VJ@
of december	P6ORKX
of deposit	8@ZG[Y
of each	BUBa?G
of earning	@ERUGW
of employment	E8?GKl
of enrolment	?<CBaa
of eur	_==C[7
of euro	Q@<aW;
of examination	c=FCFI
of expiry	<~F<E"
of feb	]8B9Jd
of february	RD^I8N
of gbp	<>ABg>
of grace	j<@;J@
of gst	INNeNA
of guilt	VEGXJ?
of hear	AGGMLb
of her	C]IFY=
of home	D>JKKd
of insurance	4w>@F0
of interest	3_5:Fa
of invoice	GHGAMc
of it	]XO%6L
of item	HLMbK?
of january	NH<U3_
of join	JFaJND
of judgment	RHB^K@
of kanoma	IEHaO?
of ksh	a8RM?2
of land	I9]=HV
of legal	L?ONNc
of life	=^FSEE
of maturity	KLXWL=
of may	1OSO=^
of medical	IdJJJ;
of motor	CU>OEW
of mr	LWBB@Q
of ms	V>MIJY
of my	ZK?BHY
of north	JaMKHH
of notice	P@CZJO
of november	DGU[8N
of october	OQM>FV
of one	R.@7iG
of our	A5WGZY
of paper	CZK@JV
of payment	0RFiAH
of policy	UFW7LW
of port	QAN_E:
of premium	GbEBMD
of purchase	H=KPJ^
of r	a>NZP%
of register	HBMINb
of registration	>JH?Fc
of rent	:J>QH^
of revenue	JP[YI1
of rs	]7VX,9
of s	]SS9?:
of secondary	T8==;a
of service	V56aEO
of shar	a;V=?<
of six	RMJEZ>
of social	?Kc?I<
of st	d<>S??
of statement	L=LKOc
of stay	FfIMD7
of student	<aaCIA
of tea	_?BCVB
of ten	D9Ea]B
of term	CdEFIC
of termination	EaLMMC
of that	^MOVH5
of the	HM]?FR
of their	;>SGFf
of them	_H5HKS
of these	E_RNA@
of this	FR.LUa
of those	aYEAI9
of time	aCJGMI
of title	D>LIKd
of truste	@SDFJZ
of two	?HGEKc
of unit	NbB<EK
of up	MT?MQR
of us	S-aM2J
of usd	7H97j8
of which	aT?8GN
of work	V5:S>X
of year	9W<XFW
of you	WKI29a
of your	@JOdCL
of £	s1JRW"
of €	M:Q[SD
of ⏎	VQ<@OW
off	AE1Qz9
off :	Z>=B<a
off a	4D9@l5
off and	RjD<D5
off auto	a3@b>;
off by	[@=VBC
off for	[DO([R
off from	?@YEUW
off if	YBFA[@
off on	I?%N^]
off peak	SaG@C?
off so	J^^7F<
off the	O@4_SI
off to	TDG]6D
off until	QOKF_:
off when	FAHHaB
off your	S&7ZbK
off ⏎	4R;Vb/
offen	p2/J;3
offen .	c@;RG>
offence	Za8M>@
offence .	AdFFCB
offence :	aGKFLB
offener	]DH=LM
offer	;>F:yA
offer .	9DaI_9
offer of	L6TDGa
offer to	dD2Q2P
offer you	P]:>>R
offert	D=E?e:
offerte	8G=3dR
office	RF[B-V
office .	Nk=>;F
office :	>aOCIP
office by	QJ;N5a
office clos	h?@:AJ
office notarial	X?F[E<
office of	RKXQ>F
office on	4@aaF9
office or	gFG=K?
office will	:NCVJa
office with	@[WIMF
officer	@9/Efd
officer .	IAKLHc
official	8Q<]SG
official receipt	DECdJ=
offre	><7WaN
oficina	-eR*?P
oficina de	@Z@=IU
og	R<a/FX
og link	U@QGKU
ogunleye	?MXDSO
oh	EU=K8^
oh ⏎	J<JVJ]
ohio	LALIIa
ohne	ff+"G/
ohne abzug	l>:99>
oi	9VGaE<
oil	858jSI
ok	T<WSMG
ok ?	Y>^9W5
okafor	E^88?]
okafor ⏎	@_EDJP
okonjo	5_JX@8
okonjo ⏎	<bOID=
okoro	=]C<AW
okoro ⏎	JcNKJ<
oktober	<Pc8<K
ola	JEF=Md
old	=SSDDW
old .	IXKJY@
old card	>/B@Eq
old cloth	X>@Y:P
old direct	YCZ5KV
old one	4@_S2a
old phone	=<YA_;
olivar	;=<eHT
olivar ⏎	;=<eHT
olive	UAH^A?
oliver	7>[OFZ
olmo	AG6J<d
oluwaseun	O5:WKa
om	,R0?Oc
om uur	=cA?CI
ome	LLOaN=
on .	BQLe=?
on :	;_Ea@K
on a	AaD>GT
on account	e:D?;V
on all	5=O9l=
on an	VaJGL>
on and	?CUE3f
on any	IV?B]>
on anyth	N6V:YS
on apr	7Y^IJI
on april	6XeFN?
on as	W3CaES
on at	E<FUMd
on august	9_ULDJ
on auto	aCGYD=
on board	?ESBYT
on by	G9QZFR
on check	aNHKMG
on collection	fG<9FC
on dec	FGMc"P
on december	T<cO%K
on everyth	E@FE[W
on feb	KP;KRU
on february	TaDF?Q
on file	LaB1<V
on foot	??[DGa
on for	PVFa9)
on friday	IUaY;*
on from	B;D<Zd
on her	ZJ@IMY
on hold	1>;=dX
on in	=XBaC;
on it	Ba.SFP
on its	%WlY."
on jan	HV^VA,
on january	@FRa8R
on july	KJ[M=M
on june	LZ=)SU
on late	ZHS@JB
on mar	XL7L6W
on may	"Q@aG[
on me	[CGOC@
on monday	SP8N9T
on my	^WG?DB
on new	PXFHS=
on next	?aGEJH
on november	]*a@BJ
on october	UAR09_
on or	X@g78J
on order	SJHG^@
on our	NK-YON
on page	W?GHMa
on receipt	i@B>F9
on sale	aI2/a<
on sat	I6a52Z
on saturday	;Gb5RS
on sept	MG>XCV
on september	R^7.?X
on st	NUYZ<,
on sunday	b<83LW
on th	BPaWI?
on that	^KW<<?
on the	aK@O:P
on their	[J=ACR
on this	D_@_A5
on thur	M@7LDa
on thursday	R>YL4T
on time	P9Q>Ea
on to	EbFV=D
on top	YH[;N>
on trust	h@?BC:
on tuesday	FC]45_
on unles	[a;8I@
on until	>JAeH7
on us	&)FTy-
on wednesday	HFK:@e
on with	TAD9Eb
on without	=KB]Z9
on work	@L?XCX
on your	Oc_E70
on ⏎	T5_=6[
once	^eHF81
once .	9GeCGD
once a	PK<VCR
once it	bWC@C6
once more	;DYZFS
once the	S]L1X:
onder	eD>?IA
one	_V*Ga@
one !	_PI=S=
one $	JCEaC>
one ?	@@@=Ah
one and	I_=GZ7
one come	Ia?9DX
one coupon	E?JH_H
one day	PNG?]B
one dead	cDA@HD
one free	ELFaQ;
one from	:cAODH
one go	bD>YE4
one in	SgD=B4
one is	KQ]8;G
one month's	F:KZKa
one of	>V[-^?
one on	I:8d<Q
one payment	XV<WGA
one per	C=EBdB
one photograph	BCHEKb
one stop	T>A5Ic
one the	TXJ<FO
one time	bQMDM?
one to	l?=2FA
one will	E:K_JZ
one year	@_PXS,
one ⏎	V4;OaR
one's	YA3X9T
ones	Hf+HNA
ones are	DfMCD>
online	Rd0@LI
online .	Me94AO
online at	FbHFLK
online bank	=EFE^U
online by	_::7WD
online from	IDaCS:
online or	MdA<DI
online ⏎	ZUNPN?
only	9I15yP
only .	69*JfY
only as	IaOMN@
only good	?gJDD>
only hold	<VFEUU
only if	aL?V=J
only need	:B?BgB
only the	J:?ZHa
only till	>YC?a;
only until	9^H?TP
only £	<BFIe@
only ⏎	A<EYVT
ons	DMP<4a
ont	@Xa@H@
ontario	PaU:B?
onto	?TP=F[
ontvangen	L=4]X;
ontvangt	;;^ZAA
onward	U:>@]I
onze	Z[9?E@
oo	:LCRC^
ook	YN><FT
oon	LZOaN?
op	>Q[S)N
op .	=dU5EC
op de	QJ4_:H
op december	D,Fc4U
op februari	OVRF+K
op januari	BSUM(U
op maart	>X/I;[
op on	bID@R<
op onze	aX:BGB
op tijd	?mD8G6
op uw	59eSC9
op zaterdag	>9X<[Q
op €	KU8ZBD
op ⏎	a@:7CT
open	aE"%ae
open .	u5=<78
open :	=EKDDa
open again	BX?3>b
open at	=?HaNS
open balance	H;5B?j
open day	YS>C:O
open february	cPFJO3
open from	^?@>YI
open on	K>7LWa
open the	KeA:V1
open until	Z:FCD]
open ⏎	bZ<.OG
operative bank	=TPVIN
operator	DOJP@W
opt	J=R=_S
opt out	L=C;aN
optician	>V5]TD
optician ⏎	JU?ZDJ
option	gMS<A<
opzegg	7*7n>J
opzegg is	B8E]FX
or	qa6"OM
or a	[KT8=P
or about	56c<?a
or after	0IJ?Qh
or ask	fGDCG=
or at	Ta;OO0
or before	kId"/,
or by	d:]4B4
or call	LaG>AM
or card	Y:@7WR
or cash	eFLDD>
or check	eI?DE@
or cheque	cGJHEC
or exchang	@FHZES
or february	B?KEbA
or give	BdGGD<
or go	=eMLH@
or if	BJFNFa
or it	Z824aM
or jan	:?VBWa
or january	:=?AJh
or just	FB=aCM
or km	8HDBBd
or leave	:ZB;J[
or make	P[LHI@
or money	fGIKD>
or more	EFIJaH
or no	_P;@=J
or not	EU>FC_
or on	UUHD=P
or online	LhH>B7
or pay	eJHCH<
or phone	dEDDK=
or return	Y@FFNX
or ring	QN=AXS
or send	]@HELQ
or set	fHI;LA
or shop	M^F@CD
or the	_PJ=T=
or through	cKKJK@
or to	HX?IIX
or transfer	jCDJA>
or two	C@VKHa
or we	XMC?CV
or with	aJLMLB
or you	OYHYJ7
or you'll	>kI;=9
or your	UU;6];
or £	[:YEY7
ora	2KQJaS
ora hemi	Ad@TF7
orchard	U;/PQW
orchid	aO?AEK
order	=0A_lD
order $	aI@GF@
order .	I>=E_R
order :	NWWH:I
order a	Ma=6W:
order by	2S9<k=
order date	T>=a?B
order for	KF=aA:
order from	=>b=X>
order in	V>HC]B
order of	4BA^G_
order on	a@?ADV
order or	bGK>HK
order over	GJID_@
order plac	@>EE_L
order that	_A7;EX
order the	[FBDV@
order to	F>Ta@B
order ⏎	b4A[4K
ordinary	H.f4UP
ordnungsamt	R<9_>L
ordnungsamt ⏎	fAC>B;
ore	<KY@GX
org	RA]@MA
organ	KcNJM=
original	4UHa@N
orla	LX9:OR
orlando	_W>>C:
ort	E?IBJd
ortega	>JNEL]
orthodontic	aA;TD-
orthodontic ⏎	^B=PD/
orthopedic	XC[:J8
os	=:]AD[
osei	NMFJ?Z
ostertor	L<MWCR
ostrowski	?PIZHT
oswin's	SEDaK@
ot	6NZGAW
other	hRE<EE
other $	]OX<B8
other half	aDPBGA
other party	^?GHKL
other £	_=3Q9S
otherwise	wV'%=B
otherwise .	nC?7@9
otherwise the	a:><XM
otherwise we'll	V_BA??
otherwise you	XP?CJP
otieno	??NYLX
otis	bIEIH<
otp	aIT@FE
otra	8YD<@X
otro	QY@9UK
ottawa	YSNDL>
ottawa on	YSNDL>
ottilie	G>]FHP
ottoline	JSE?KY
ou	k85&?Y
ou par	_A<4FV
ouder	^>@CIQ
our	GBABrE
our account	m=)U:.
our agent	=J<CfB
our agreement	Y]EGD<
our assessor	?FWGVW
our bank	b?8CZ=
our book	TP@Z<=
our client	mG0<AD
our fee	cA@CRC
our fees	<@ULHa
our file	>TCCJX
our invoice	VBFXA<
our last	:SB^FL
our member	PDVJY=
our new	@<DBeA
our office	J[[EF@
our privacy	BHGEMa
our ref	TND>I]
our reference	BEFINb
our standard	@iBEC9
our team	X;Z7AN
our term	cC:0;a
our van	BCZEa?
our variable	AdEFFB
our warehouse	<Dh;@@
our website	P@EEJc
our year	D=MaJ>
ours	DYHEZ=
out .	@]?U1T
out :	@DT6Ne
out and	WWF4]4
out at	G5[R7Q
out by	6lRS1?
out december	>Jg:HA
out for	PN]Q?2
out in	6C>QUa
out of	,V@v3F
out on	XPSOB<
out the	B<<^8b
out to	QXN9DQ
out your	O>TJEU
out ⏎	W?>>@a
outer	dEF<KB
outpatient	B>LGMd
outside	f*0=[T
outside your	[D=?_:
outstand	_#V[N"
outstand $	YEAZC=
outstand .	QGC]L<
outstand :	?E[VH@
outward	B^@1<a
oven	IaV@R9
over .	;aTRCA
over and	;>GHUa
over at	4^bAB4
over christma	]D:9C]
over for	/A_dA8
over from	PF8[AW
over on	JV5YEI
over s	?>R>_N
over so	@VIFKW
over te	a@:8DU
over the	QN2F:]
over to	i?9I>Q
over £	<:6_c4
over ⏎	LTLLX@
overdraft	VOR1EP
overdue	bF0R8G
overdue :	aHEDKB
overleaf	aSN:KE
overmaken	k<8@>5
overnight	VIE@CX
overpaid	>>aX@1
overpayment	_B3aG8
overstay	]XG@D:
overtime	G=[?EU
owe	b-[U:2
owe $	j:.PA1
owe noth	A?C^HT
owe us	KBO[V:
owe you	%Cw,;E
owe £	oE2RA3
owed	X)Oe.C
owed .	:F?gE>
owed :	]DCQJ?
owed to	>IdAK>
owen	@CC?Ji
owes	QC^AH@
owing	U76k59
owing $	eKEANA
owing .	BS>eB7
owing :	hH:AL>
owing on	M<@XIW
own	Ff8;UL
own .	@^B[D8
own cost	FgLIM8
owner	ROFb6A
owner .	9?A]EV
owner :	<aT,BZ
owner has	<EIXL[
owner name	CaEWN<
owner of	JN;^DN
owner ⏎	Y@CPDU
ownership	E;LJLh
ownership .	O@OOOa
oyelaran	TRQP?C
oyelaran ⏎	RVNSB@
p	DVB5Fg
p .	;TRI@[
p :	?DECJd
p a	Nk*I6:
p m	[B>5<]
p o	[1[EJR
p per	A]WEE=
p s	JKV_N@
p ⏎	@VGAM]
pa	2^9ODa
pa ⏎	9WCPEV
paciente	Y6<IA[
paciente :	Y6<IA[
pack	Nf"KJA
pack :	SMHXD@
pack of	<XEXU>
pack to	LV@aI<
packag	;Z_FL<
package	4a2aa>
packet	?GIPb>
padlock	JEBcE9
pads	BAMaDJ
paga	N1OOWN
pagado	H74gAH
pagar	a>B8CT
pagare	[8@VDH
page	HG:=;l
page :	?CFGNf
pago	U.XP2F
pago :	I=YJDU
pague	cC=9Y:
paid	N+^~"1
paid .	]=DF=V
paid :	UPG]F9
paid at	l56LB8
paid before	gNH:I>
paid by	P&Aq?7
paid for	WEFX+R
paid in	;JK]+Z
paid into	CCaBME
paid it	YWMOK:
paid january	@dVQ?0
paid off	Fb>Q=<
paid on	DDeR3@
paid out	GEf:FA
paid r	b=7UC5
paid the	X9IaA6
paid this	aKT<MP
paid time	JM[VO@
paid to	DAaV;7
paid too	;Ja=MO
paid up	8OLi1E
paid with	*@Wk8=
paid within	O=R:Da
paid you	O:^G:F
paid £	a&OP2T
paid €	J8UX:Q
paid ⏎	HXJY)C
paiement	^9L0Z:
paiement en	aGACEE
pain	J;KKMe
pain ⏎	L>MONa
paint	J6RTUL
painter	:DFDDf
pair	0NWMXH
pair of	BVDVW>
paket	7;V<d;
palestra	8U@U?O
palestra ercole	;YBKAT
palm	fAIGD=
pancak	>EGFDc
panda	PJ:ZDA
pane	aDFHID
panel	8hP5X7
panel on	BaHJV9
panto	T@?EUQ
papadaki	<Q=aBR
papadaki ⏎	9YCbDA
paper	FE&T?i
par	:EO[HR
par .	BEAaHD
par chèque	[?7VA:
par mois	>dL:DA
par virement	I<c8A>
para	H_#IZC
para el	IP6]RF
parade	JB;B;f
paragraph	BFaIID
parcel	C8JVN^
parcel is	8DD[a?
parcel ⏎	RFVV@.
parent	]2=T'Y
parent :	Y:FVHK
parent de	HAAcC;
parent even	K;BA=e
parent of	a=;WFJ
parent or	]>MLKS
parent ⏎	S.JP;X
pargeter	CdGLK?
parish	W:N5PV
parish of	bPCAD<
park	?c4aP:
park badge	IP^GL:
park charge	U:=^E8
park in	U@JI]@
park on	O;JD@b
park servic	;MP=K^
park ⏎	WR:R7M
part	ZCSC1U
part .	;O>[?[
part is	87]<Ha
part la	a?AUGA
part of	YGV5@S
part on	M>_@JJ
part time	@VaFKC
part timer	>DPWHT
part £	hB@8G?
part ⏎	MFDJ=c
parte	QV<XC8
parti	AP>VGZ
participant	HaGBLI
participat	I;JG^Y
particular	N>KYMT
partir	9HSNaM
partir de	C>G@X[
partir del	4PVVY8
partner	R;T=Ca
partner lp	;C_AFS
partner ⏎	ZA<?Ca
party	hI4<;O
party may	@HLKLb
party of	aAEEID
parvenir	hNA7E>
pas	ia,IB"
pass	0{B>N*
pass .	SOX5ER
pass has	BP?cH<
pass is	9aC9UR
pass no	IaIFFA
pass on	Nc>C@9
pass to	ZX5QT1
pass ⏎	8o:73>
passe	8b=K5S
passenger	C=U9/i
passenger :	W6BJ?Y
passenger ⏎	@8TA@d
passeport	;a@9?S
passport	CjH5*S
passport is	>aB[G5
passport no	BbZDJ;
passport number	L_ONN@
passport office	?K?=Ib
passport passeport	HcKHH<
passport ⏎	?^FSFE
passé	GY/YLA
passé ce	VT93SP
passé cette	U]GAI=
past	MlM%@G
past due	kH91DG
past that	AfJDK=
pastor	P<X@BX
pat	CH<XNV
pat ⏎	APDaE:
pate	L[OZN@
patel	XF@KLV
patente	=aC8EM
path	V5B>Dc
patience	>T><^V
patient	RA4M?_
patient .	C>XFLa
patient :	CR/Q=^
patient account	hAA<J;
patient name	=BK=Mg
patient ⏎	?NE?De
patient's	M>NMOb
patio	]<@<V]
patrol	<WCA;]
patron	P<=cA<
paul	A^A<@S
paulo	E@GXGW
pavilion	H9TDLb
paving	ZDG@E_
paw	AcKBF@
paws	OP/b?;
pax	MNObO?
pay	u"aJV&
pay $	Y:NQT=
pay %	@U;aGL
pay .	AHNa4T
pay :	K@KUFY
pay a	K]9ZHA
pay all	aKNaN>
pay any	aZGFD<
pay at	t;?>W(
pay before	a+1Gb+
pay by	~-"a6"
pay date	3Ad?EL
pay for	0W?1_S
pay in	_;P,[D
pay is	ISYGJ?
pay it	f6[?;G
pay no	^<BBZ@
pay noth	O7E<f:
pay off	eJC:LA
pay on	a1I^79
pay online	s6;=B4
pay or	cFFCKE
pay period	5?m@F8
pay r	@@aXD=
pay slip	@L^FII
pay the	aKSKZ"
pay them	E<a@H[
pay this	f@<HBF
pay to	E9]6F^
pay today	=NBEXX
pay until	9<UYaB
pay up	WHF<aB
pay when	H??6=g
pay with	eG]4J;
pay within	Y?U9DS
pay you	"@m[WB
pay £	a4RR9?
pay €	;GP>aa
pay ⏎	8.[aQS
payable	U(uM+4
payable $	RD7aG6
payable .	5>Vd@J
payable after	TC:UFX
payable at	TCA^G7
payable by	Z57a>M
payable february	GDXY>>
payable in	UQX2?J
payable january	>GaDDE
payable now	TL@TKH
payable on	XNX"9P
payable r	jG97G>
payable to	.3y/9I
payable with	K>g9D;
payable ⏎	HLL=Nf
paybill	hCB;@B
payday	R@_9C<
paye	=;e:FP
paye ⏎	CEbEIB
payee	JCO?H[
payer	b7"Y)C
payer :	B=6YDa
payer €	oA@6C:
payer ⏎	aFAADE
payez	T<??a;
payg	MBM>E[
paying	V>=^X<
paying %	CbDJJE
paying by	^<IOIH
paying for	YFA]A;
paying the	bMDEGA
payment	m"hc<"
payment $	OX7U=Q
payment .	N6Ek:H
payment :	[CIa>2
payment and	_PA>NQ
payment are	aRVBD<
payment at	DEaILD
payment before	g?B>B?
payment by	d88U:?
payment card	^GJ?MP
payment date	5Cm6I9
payment detail	@JMPaN
payment due	k8_@;"
payment february	CEBaHE
payment for	mW.8>6
payment is	HGaQDC
payment made	:GX^CC
payment method	TVN9?N
payment of	M)KSXU
payment on	Y9XTC0
payment plan	k:.RA*
payment receipt	@PIZNK
payment receiv	S@H]J?
payment term	nDB:H;
payment thank	TL?6Ma
payment to	5[dLDD
payment was	d:>8X>
payment will	.JaXC1
payment would	AgCE??
payment £	_/MU:;
payment ⏎	F[a>9H
paynow	a1aQ1)
payout	,:u0:1
paypal	8TWZ7=
paypal on	8[XT7:
paypoint	s:A/G?
payroll	M:aJ9N
payroll ⏎	[TR>F=
pays	AMcCLH
payslip	)J|=9"
payslip ⏎	:9k<G5
payé	I<[S8I
pc	7_>RT>
pcc	aWKLI;
pcn	<>IQ^M
pd	;CFZD]
peak	;bJ9BV
peanut	a=BGDO
pecan	eS@?9E
peco	^@?AFX
peco mutual	^@?AFX
pelican	c?<XC:
pen	>CIN_P
penalti	Ya?OG5
penalty	n<1VE6
penalty .	IDF>]P
penalty is	[>AVB;
penalty of	m5@>?>
penalty £	hCD?G@
penalty ⏎	aBV@D?
pencill	XL=?<X
pencill in	aOBEBI
pencill you	>LGFF_
pendant	XYGHH<
pendiente	=9/nB8
penhaligon	?HUOHX
penhallow	4Z]6SS
penny	X_BC:?
pensez	Rj>0>5
pensez à	XaB5B>
pension	5"s-/g
pension forecast	A<<@Dg
pension fund	CCaJJF
pension goes	CFbKK?
pension is	FFbLO@
pension on	FJNaM@
pension statement	=C;BJg
pension was	RHM[L<
pension ⏎	08dH?P
pensioner	I7aMQH
people	JIQ2cJ
people in	>>;NbF
per	WRKKY5
per child	mDDFD4
per day	QXA?HO
per kwh	a^C9H=
per lastschrift	0>7p?:
per maand	1]W9AL
per month	RKL7KY
per person	<FFIi9
per scout	aFKELC
per share	FAcDD=
per week	?Y?FJX
per ⏎	IFa@DN
percentage	>BMKOg
perderá	VaA;D;
pereira	P<a@CR
perfect	aBHGIF
perform	Q>ECDa
performance	HOOC@Y
period	@mQ.@S
period .	=WSCLV
period :	aSTHE<
period december	:YL8E]
period ending	9Qa9KZ
period from	BhAEE>
period of	6iBRY8
period to	G7M;>h
period will	T]HGF@
period ⏎	]WL9CE
periode	S5f5;4
periode :	U>_?G;
periodo	Z&SW1@
periodo :	<4bWAH
permanent	3QV4YW
permi	DeFBG@
permi de	GfJGI9
permission	Gh;;@J
permit	D}1.->
permit .	SI@@L[
permit expir	W^JIC<
permit holder	BU=BHY
permit no	GaMLN?
permit zone	>cDPB=
permit ⏎	5qEDE3
permitt	KL2Z9Y
permitt .	CV>aB<
perrin	@MYCHW
pers	<;_=DS
persian	^XB=H=
person	KKEHgD
person .	VQ@BUK
person discount	NGF[J@
personal	O]9>YG
personal loan	LM5a:W
personal property	BbKJMC
personalauswei	AfIDJ6
pesa	L;a]:.
pet	R@.[RH
pet :	U_HEM<
pet insurance	BOL:Na
pet plan	OW=XF9
pet ⏎	DFNGOa
petal	ZCA_S1
petal jaya	ILMjK;
peter	4@AW@d
petersen	7a>:@[
petersham	YK=MCR
petersham property	[O?OEL
petit	IM>]=H
petrol	bCIWF:
pf	@Bh?B6
ph	H>KPMa
pham	a?ARGE
pharmacy	H_8K5S
pharmacy ⏎	JO?R=W
philippa	?a;ZV3
philippin	KcMMN@
philippin ⏎	LaNNNA
philomena	]K;:BZ
phon	R<?:@d
phone	QDU8UP
phone .	UORP7J
phone by	JB[@WF
phone call	D;@ZFW
phone in	E^BAT<
phone on	]DR<U?
phone or	^PG?G>
phone the	W@TDKR
phone us	BDa>JV
photo	NTA0K_
photo id	U5N>>^
photo of	?PEFJ]
photocard	;fAVA3
photocopi	b?DDU?
photograph	FS4F<a
photography	_KDE>Q
photography ⏎	_KDE>Q
physio	R>^<EV
physiotherapy	a?B;A[
piano	RV3;8a
piano lesson	^DFUH@
pick	AIdCBJ
pick a	;e@BO8
pick it	LPaC<=
pick up	I(hC=T
pickle	IM>[BR
pickup	<JQWSK
pictur	?GHBDb
picture	V7[:QP
pie	C?JKaP
piec	aZC@GB
pier	[YB<HF
pies	<HACS]
pike	[O;VBA
pillai	CaJHMF
pillay	RUHSN@
pillow	SDIH]?
pine	ENR?US
pink	]RN4;L
pinnacle	UNKSK@
pipe	K.WM7_
pipe ⏎	GCYaJ:
piped	RE@UFS
piso	Ra?V@5
pitch	_UV7L*
pizza	;5>Sg:
pk	;?@fAI
pkw	IFEAIc
pl ⏎	?WMHNY
plac	OQC2h1
plac for	R@YFXB
plac on	FcKJI?
place	H[F3?b
place !	W<?W:R
place .	KYT@:S
place has	<=FFIg
place in	Ka98<O
place of	7QCBQ^
place on	b=86XO
place ⏎	=aBAFV
plain	a[E=?;
plakette	?e?AA<
plan	ZZ9N5N
plan .	MN@FGa
plan :	iD/SJ?
plan and	?NIBZR
plan at	ARJ_M<
plan before	IaJFLB
plan by	EaBDDB
plan carri	[RF8FT
plan discount	X[LJO?
plan for	XH:P@S
plan is	QD?[Y3
plan no	GaMHIB
plan on	[OD?<P
plan paid	J>==Kc
plan renew	X8>QHW
plan will	[R<VF8
plan year	HDP?K]
plan £	da?4?<
plann	"4(['~
plann for	;1<e:_
plann ⏎	CDKMIa
plant	TZ4XQ*
plas	eCDIG>
plaster	FG?aA>
plastic	H>HUUa
plat	aWB@JP
plate	]QMJ-E
plate ktr	QID@KY
platinum	]IH=aB
platinum card	ZFH;aG
play	?a:S6O
player	<a?GU:
playhouse	BT=T_7
plaza	aD*CWH
plaza .	aCF@FO
plazo	S:6[;9
plc	5VZCIa
plc ⏎	6TVFI^
pleas	DPXE?V
pleas to	DPXE?V
please	gG.@6c
please !	YB:=@_
please .	WG+@/a
please accept	:a^=E7
please apply	BgJFI4
please ask	AcJAKC
please book	9P@@Ab
please bring	bO>;FJ
please by	hEF;EE
please check	KE5LJa
please clear	G[97BY
please collect	P<F<Aa
please come	GOJfR9
please disregard	@G>kJ;
please do	B<IZC]
please don't	J>Ig<G
please fill	@GLMOc
please hand	^U?@FE
please have	O?HETX
please ignore	;CXdK<
please leave	]NA8EW
please let	aH0>E^
please lodge	W<UB@S
please measure	?G^=FP
please move	@EHGKc
please pay	~-%+/"
please put	MDCbI>
please remit	kC9=F>
please reply	?AILZW
please see	bCLDOK
please send	R=PNVJ
please settle	fGG>H<
please sign	3U;<Ce
please take	AZ[=@I
please tear	<GGcMD
please tell	<WGEEa
please wear	aKLRK;
please ⏎	=QNMOa
pleasure	<L;RCb
pleasure to	DN?>Ib
pledg	f:4Y53
pledge	h;4Q58
plenty	W@IGRV
pllc	JCZ>KU
pllc ⏎	JCZ>KU
plot	ZM-U,S
plot :	BEJ@Mb
plot b	a];O<:
plot goes	PQHaK:
plot no	J=WLNZ
plot that	HFJ>M^
ploumazec	QSB9XK
plow	aJHIFA
pls	nK*@2H
plug	88?[<f
plumb	TaBWC5
plumber	Q:<AGa
plus	XWW.JB
plus r	_HH>RH
plus rien	9KA]DS
plus tard	ZMW"HE
plus vat	aGAGGH
plus £	YFZAE?
plus ⏎	IaA=T?
pm	H-*PFv
pm .	I"-UMe
pm and	>aIGDO
pm at	aFHDLF
pm on	LNC%Ki
pm to	b?CA?N
pm ⏎	D8AaE]
pnr	C>C:He
pnr :	ECG@Ja
po	OX72Ca
po box	K^=@HW
po ⏎	aID>JV
pocket	ZS>BBT
podrá	=aBY<=
point	FM>VUM
point .	GcDD?<
point ⏎	SHG_F;
pointe	[?^;C9
polderzeker	@^A=JR
poli	:[<:FX
police	@V<XIL
policy	PeCP3;
policy .	;dU@DE
policy dd	XGY?MB
policy for	ZUKAI?
policy hh	AVIaO:
policy is	H[G7LW
policy laps	a:GUJF
policy no	TZKWF6
policy number	7k::IN
policy period	=nHFL5
policy schedule	AiEDI;
policy will	XK>UJL
policy ⏎	K_SLE5
policyholder	IeHGA>
polish	aIBCGO
poll	6B^;Hc
polytechnic	AOF@G]
pool open	^?<UB;
poor	<WX>a;
pop	]KQ8:U
pop it	kO;;=5
popcorn	>XD>[>
por	KaFXP/
por bizum	k<>8?:
por su	QS6PX8
por €	<aCATB
porch	OW5SBM
port	OV1^Y#
portal	IW9>?Z
porter	FaGGZ9
portfolio	9IB:Dd
portion	_BSOI9
portion with	hLOMO9
porto	W5B?<b
portrait	MB=VUO
portugal	XYFCF?
pos	>TIhHF
pos :	E[LaI=
position	4ABAGq
possession	AoC>D6
possession of	FeLEJ<
post	9CPYYO
post .	G0Pa9]
post a	TFC@E^
post by	QC^@I@
post it	69@ZAd
post of	?RAYa=
post office	WUT6:L
post on	W8STBM
post to	8Yc>>D
post ⏎	NWLTM@
postage	:@ZLa9
postal	8DY=Ic
poster	I;<K=^
postmark	jE:?F?
postmark by	bL>FIE
pot	HN,YMa
potato	>CCFVY
pots	UD?5Na
pots example	KMN;KZ
pottery	EaJW-E
pound	W8>O_D
pour	<E;EdX
pour la	LP[8T>
pour le	U%JI.a
pour toute	LPB8a6
pour un	MP@;Fa
pour vous	bSIBH<
pourra	R]DAE=
pourriez	X@D9B_
pouvez	XTC;BP
power	NGR[J>
power ⏎	IDEaEL
pp	;FCF_U
pp ⏎	@AHEaN
pq	ABHAJe
practice	c[148F
practis	=kB?C4
practis certificate	GaMFJ?
practise	DaLIMC
practitioner	EJACKa
prairie	OY[G5:
pram	=VS@?W
praxi	;@A@>g
pre	2LBTcD
pre select	@AECd=
preciou	eX7=E5
prefer	[E?KBX
prei	0B77aZ
prei .	<aFF]9
premie	8V;ZDK
premier	H9QY[1
premio	=>>CcC
premis	=j8OCC
premium	hQEP74
premium $	]U@;FF
premium :	GURVK>
premium for	ZNKQK@
premium is	ZH?WI@
premium notice	f:GCLC
premium of	i/9MCT
premium receipt	@PH^OD
premium £	W]N7C=
premium ⏎	?gJIM?
première	?VGCGZ
prend	Kd?6B@
prend fin	@dC<DD
prenom	LcLKL<
prepaid	&jKX(D
prepaid card	>Ya;>@
prepar	^Q;8OR
prepar for	YFC@KX
prepare	H:Y?YF
prepayment	dD:V9G
prepayment meter	bBIDIC
pres	U:_>?=
prescription	=^6N4R
prescription ⏎	GcIDI@
presence	=:EFGk
presence of	A?JIKe
present %	FaGKFC
present .	;PCaIH
present :	?MGIKb
present cover	RLGF[>
president	GMCCa@
president day	IBBAa<
pressure	<?=MAh
prestige	AGHBMc
prev	bMCDLF
prevail	BaGLJC
previou	j<K7FR
previou balance	aI@IKD
previou bill	aNMEOE
previou read	eFLGO;
pric	.F7CjM
pric .	:TD@6d
price	,848~C
price $	S6=7Pe
price .	1h>5a*
price :	V3=CSb
price amount	bHKVM8
price disc	LNOdOA
price for	LO:P]7
price good	9>FCh<
price held	>@=?e=
price is	@6VhT@
price of	?BH6o,
price €	=:C=Vc
price ⏎	=<?V[T
prieto	=a];H9
primary	X<-R5_
primary school	M?<aIM
primary ⏎	M<AQ>_
prime	C3_L;O
prime d'activité	9A^BBX
prime de	PAVVE@
primer	M?XNJK
prince	IDEbE<
prince regent	IDEbE<
principal	ZX+F<L
principal and	X[?DE=
pringle	REDUa8
pringle born	?IIW]>
print	?M:INd
print and	C6aDJ^
print on	SR?UFC
print ⏎	a<FFHW
prior	^AE?G[
prior to	aCICHO
priority	OFI_F8
pris	]EU<JE
privacy	HCGEMc
privacy notice	FBIIMa
private and	GaEBIG
prix	XWB=X9
priya ⏎	;MFRJ[
prize	Q+m@O3
pro	dJCMI2
probate	W@Z6?D
problem	68>W[Y
problem at	B=HZCT
proces	^AT>IF
process	@PU.XY
process .	@@Z:Ha
prochain	D4DS<_
produce	@R]LIF
product	)RNZAa
product :	=JBbU;
product recall	?D]?HW
prof	GSC><a
prof .	GSC><a
professional	]YA;BK
profile	;D=aVD
profit	=>Y3Y[
program	:aLaFC
program ⏎	F^UCA=
programm	;]A7CV
programme	7BCB=i
project	QX=?[G
promis	aO<N8G
promise	-cLQRB
promise to	=[KHFZ
promoción	9;=Ag<
promoción válida	??@BbC
promotion	4.;Mp3
promptly	5EaaIC
proof	?aDG/Z
proof of	,ZPM>W
propane	Z@=PS>
propane ⏎	X@=QS@
properti	@VJVJR
property	K]O=CO
property $	EaLJMB
property :	GPS;HZ
property id	?<SdI@
property management	TWB9ZE
property partner	aQ@SE6
property rate	aLLBOB
property tax	E9a^<+
propietario	M75a=S
propietario calle	Q99S@V
proprietor	7iG=FF
propriétaire	?MBVGW
prosecution	U8F<YZ
prosser	JZ[EK<
protea	KG9PPa
protect	I_5:RK
protect .	_MCPC4
protect up	@ZCBFT
protection	8fD<UJ
protection is	>[@:BY
protection ⏎	@SIGEZ
provid .	OUVY:,
provid that	B@L_KJ
provident	9HZ:YS
provider	>UTFCU
provider .	@TF;G^
province	@RHHJa
provision	bHMKD=
provision sur	Y@EXC>
prämie	6^[GIF
préfecture	A^C<?M
préfecture de	BXE@DQ
prélevé	;E?eHC
prélevée	WBBaH=
prélèvement	n53L<0
prélèvement :	TGIWK@
prénom	A]F?BK
présentation	BPA@b8
prévu	I6f,7R
prévu le	E=h1>?
próxima	YS?SA8
ps	>IHSFZ
pt	IKP<T[
pt ⏎	NaUNM?
pta	-=4:Vk
pte	WOZC@E
pty	7MWIZJ
pty ltd	7MWIZJ
pub	=GIIFa
public	YWEJJ>
public .	fR>:@7
public auction	fFF>LB
public library	L>Qb@4
publication	EGHLLa
publish	aF>ADW
pued	<OEOBY
puede	fI3B:H
pugh	ZBF?[F
pull	RU;ZD8
pump	WD/E.a
pumpkin	C]@DXA
pune	LZSJ=H
pupil	K299Wg
pupil :	NBHBIb
purchas	SX-]3D
purchas .	KP>Q<X
purchas ⏎	AEJaLK
purchase	>PQCXX
purchase .	]C_<B6
purchase of	dY6EF8
purpos ⏎	J^JUL?
purpose	NX?SGP
purse	X?Z>BN
put	SRX<KF
put $	c@D?HF
put in	[NU=DD
put it	P?bU5C
put on	aEZ4HA
put right	BaHI?O
put the	3WO@[Q
put you	UF<:>d
put your	:MZ<=Y
pvt	U=L?M]
pvt .	G@IINd
px	;IWYMM
pym	]UN?F>
på	]Y-a/(
période	V=YOE;
période du	NBZQF>
póliza	Ta8P;3
póliza de	XF<UB?
q	E?Z2aR
q :	MATEa>
q ⏎	L8FDXa
qn	AZG@JN
qt	H;GJLa
qty	U@ESAZ
qty price	@JHUCa
qty rate	SEK>La
qty ⏎	aKN_M2
quai	GBGaC?
quai des	GBGaC?
quail	QHB[H@
qualify	<QNPQT
quantity	gBJMM7
quantity ⏎	cHMGO=
quarter	p"OPC,
quarter ⏎	a<4V=S
quarter's	U@FZIC
quarterly	MaSHI>
quarterly payment	=dS<J:
quarterly ⏎	CWF<XB
quatre	]CC>XB
quay	FaCODH
quaye	aHCJIB
quayside	a:5>A_
que	YVNU"1
que el	RK8OFT
que hacer	69aW?<
que su	J]:U@=
queda	O5,l<9
queensland	O>KaWG
queri	M=HaG@
question	?OEMC]
question :	aK=@LU
question ?	CRP[F>
questionnaire	;:CFEj
queu	BfGCG=
qui	7[C^?<
quick	Jd7IDK
quid	SBSYC>
quiet	HN8TXL
quiet .	@?CQW]
quiet word	bGJHJ>
quillfeather	QZVGK<
quiroga	=^D[F=
quispe	JAa>FS
quit	WH?SAN
quittance	M:?_DJ
quittance .	bBKALJ
quittance de	:CCeH?
quittung	:<7j?8
quiz	3HBbEY
quot	U?V:X@
quota	RKEWK>
quotation	17<6gZ
quotation for	9@EA^Y
quote	@?R/n=
qureshi	DDHJNa
qx	U?T0=b
qz	SJ@UJP
r	c6X]H4
r .	VaM2)H
r a	V9ECUT
r before	_=P<E:
r by	a@@UG=
r cr	:NDfN?
r for	e7TF@8
r in	SKLXU1
r l	:?^aC;
r on	j?E>E5
r payable	>A]CAR
r r	T<YG;P
r receiv	IEAbI>
r to	]T?>IL
r will	ZFY<GE
r ⏎	l&?fN'
ra	MAW]C7
rabattkarte	DaIEEA
rabi	=_?D=P
race	R<?a?B
rad	N:WJDX
radiology	T@FULO
raffle	E>N86f
rahul	F?RB]J
rahul sharma	F@RB]I
rail	?TLBVZ
rail ⏎	BN>>aX
railcard	>k=88U
rain	G5T>VY
rais	TKCJ:X
raise	Y>ZDK@
rajesh	_PFAV?
ram	HB?JMa
ramp	=<FC@g
ranch	6=^RDQ
ranch partner	;C_AFS
rappel	RQZ4:P
rata	Q;b4FH
rate	kOd"9<
rate $	c@Z;F1
rate %	^J3/9[
rate .	[FC@B[
rate amount	XBP7JY
rate and	cIC?ME
rate at	FaGKFC
rate clearance	BMV[K=
rate is	;cBWJ9
rate notice	c>T>G5
rate now	GaGGGC
rate of	Dc:9QE
rate on	AbEJDD
rate p	=bW@F>
rate €	VDX=ED
rate ⏎	SOQ;DZ
rather	XIY"BU
rather not	O?[CIS
rather than	YNS69M
rattle	BaLKEB
ravensberger	:XT<FX
ravensberger volkskasse	:XT<FX
rawcliffe	i[F"I@
rawcliffe ⏎	Ud="ML
ray	hKYD/"
ray :	[BY?C;
ray ⏎	ZMX;D=
raymond	O]>9:Q
rd	ZO&FQT
rd ⏎	Y>=MOW
re	GNKcAD
re :	DMSk38
re ⏎	<VEaJM
reach	S9TGJU
reach its	=ZC@FX
reach the	DK0Y:b
reach us	r+"Q1K
reach you	':q=Z;
reach your	5>bNUI
read	RQ9HDZ
read by	[=B=I^
read current	aIMIO?
read date	bKLBNB
read on	W<RWD8
read the	:>A@Vc
read your	??aRIN
read ⏎	aRE=FH
reader	%GHga6
reader ⏎	1S9_HH
ready	X>1UCT
ready .	JL0J0d
ready for	SPY8AI
ready on	MJ?^H?
ready to	YD7@VS
real	EX5H;a
real estate	P[AWK<
real tree	BHFCDa
really	MML:[J
rear	EK2_Y?
reason :	<UT[FB
reason for	EHJ@Nb
rebate	4/pUB"
rebate ⏎	@Ig=I?
rec'd	O>;_8<
recall	]1N+<]
recall :	?;V?Ib
recargo	YC;TB<
receipt	""E~<L
receipt .	6Q8W=[
receipt :	FMJeK;
receipt and	Z?PEGU
receipt date	@AH_NM
receipt for	87Ki=P
receipt from	BHAcAA
receipt no	-9PuA0
receipt of	T6=TG[
receipt ⏎	"7%~8T
receiv	G"K~0>
receiv $	]CHWD4
receiv .	Z6]'VU
receiv :	J=AaFG
receiv after	dKA=JI
receiv at	:GZYJI
receiv by	S3/j6D
receiv dec	EK>_EA
receiv from	%7/p=T
receiv in	K?S]BF
receiv jan	><:lEB
receiv january	8AY[9]
receiv november	[H;DI[
receiv on	>?MhD7
receiv rs	DF=gMC
receiv thank	gH?GL5
receiv the	aDA?GT
receiv with	K@5f?2
receiv within	fC??ND
receiv your	H2Ja@[
receiv £	A<aKCV
receiv ⏎	V4XS=J
receive	>CeKX@
receive .	END^H?
receive a	CBGHaI
receive your	QQ>QWK
receive £	KEaFS9
recepción	O>CTFV
reception	XP34JW
reception .	O@ANWR
recevoir	?N5<aV
recevrez	ABd?C?
recharge	Ie12PN
rechnung	a#"m%/
rechnung vom	B<6k98
rechnung ⏎	U55_:6
rechnungen	?GaHMV
rechnungsbetrag	c>3O:?
rechnungsbetrag €	lD<2>D
rechnungsnummer	aBABEI
recht	[DU6FC
rechtsanwältin	a>PCIA
rechtsanwältin dr	a>PCIA
rechtsschutz	?VDXL:
rechtzeitig	No93A)
recibido	]B;UIA
recibirá	6SV?DX
recibo	F"=r-?
recibo de	F1Pa<L
recipient	8aQE>N
recipient of	BMa>OZ
reckon	c49UV4
recliner	AGW;aD
recommandée	KaJEJ;
recommend	=NI]KQ
reconduit	@XA:FX
reconduit automatiquement	HFE@Kb
reconnection	aGG?FR
record	2^OEGU
record .	:MY_BI
record at	a>FBJR
record date	=GcCJB
record for	;ZI]MA
record of	>C[FJ_
record show	IQ87Va
record ⏎	Gi5B;?
recover	>4]cA5
recovery	]MZ6F;
red	CW5gGC
redeem	0_.Lc5
redeem by	7<8Rg?
redirection	IbCQG8
reds	@AAEd@
reduc	R;MJ^H
ree	DIIDFb
ree ⏎	J@LFKd
ref	L;BU>^
ref .	YT@EIK
ref :	HMK5Sa
ref ⏎	P6ULAW
refer	bNBQI:
referenc	D@NHaQ
reference	7?<KGw
reference .	OS8cA0
reference :	/6?6Xr
reference k	@>[=KY
reference ⏎	P8GRMa
refill	3Q:V<a
reflect in	aMIGK?
refresher	T]E==G
refrigerator	=_G[A=
refund	"B~=B=
refund $	:BlJC=
refund .	7^4T<L
refund :	8>h<HC
refund by	=Ie<KB
refund due	=JYCN[
refund for	EKaIKD
refund is	?ERJM]
refund of	32KaaQ
refund or	=RF[ES
refund the	WAa?IF
refund to	;@j9C=
refund £	CCY<NW
refund ⏎	8@dOFG
refundable	EGQaU<
refundable .	I<AeH>
refus	Q[AOI@
refuse	Ya;S@.
refuse r	ZKGQM@
reg	UQJYI9
reg :	UUKYI>
reg ⏎	FZH]L9
regal	BWGAY@
regard	SKST>C
regard to	a?LJIE
regard ⏎	>S?PNW
regd	S]LGL@
regd .	S^LGM>
regent	IDEbE<
regent hospital	IDEbE<
regional medical	dJLGM=
register	3_;C.k
register .	Q[GUL>
register addres	J<JaKW
register by	7;XD<e
register for	UZDD@I
register in	;JFQLa
register keeper	XBH@K[
register no	HaNFOD
register office	6UFEG^
register owner	N[K@NL
register to	FgJ?EF
register ⏎	ASRV>R
registrar	:FBSGe
registration	Il/IK9
registration :	Y8LEJY
registration expir	=aKXI=
registration mark	IaMNM<
registration officer	MANLMa
registration renewal	cBDXB:
registration ⏎	?WEUBQ
registry	V/B[7Y
registry ⏎	VN;[AD
rego	aL?U98
regret	Q8UUCO
regular	CT_WJ5
regular ⏎	PI^LN<
regulator	9^FHDV
rehearsal	R6;96j
reid	FDIJHa
reihe	=U=[JG
reimburse	Y@]6V9
reimbursement	9^^@IF
reject	TZYKB6
reject the	C[aNC8
reken	O9cY3&
reken .	36kKC9
relai	U>C>Ia
relat to	HENNNa
relation	aDN9FT
relationship :	IaLLND
relay	MMO?Pc
releas	92Wo0;
releas .	>BZaI5
releas on	H9YVDM
releas to	OSa:FB
release	O2YE^C
relevé	B3QR5^
relevé de	;=O8=c
relief	1LdMRH
relight	G?EKGc
relight your	G?EKGc
remain	_T%X<C
remain $	Q[8D?9
remain balance	X?BREM
remain clos	@TCDHa
remain in	R]G<GK
remain £	eHAEC>
remainder	iQ@>H8
remark	CaHADO
remboursement	8:n1=5
remboursé	8Eh3Q5
remedio	8U@QCV
remember	cX;38K
remember the	_[D?=7
remettre	b<C9GT
remi	OEE@ZR
remind	eZ99B3
remind you	[a>@H;
reminder	aY1N+E
reminder .	SbB6CO
reminder :	R?A@M_
reminder dated	<KAdJD
reminder from	[ZIBK=
reminder notice	bNK?OJ
reminder of	S;V<H[
reminder that	:SDeD9
reminder ⏎	_a:5>?
remise	=K??Ge
remit	s82EA<
remit by	kD:=J?
remitt	J:V_>4
remittance	B:j0EP
remittance advice	1Bm6GD
remov	DP:j</
remov .	9ZAbL<
removal	X99;a6
remove	AhH>E<
renault	AUD<IW
rendez	CU><@[
rendez vous	CU><@[
rendre	G<S/0b
renew	/y"O+V
renew .	VO;VAJ
renew :	KPN;KX
renew and	[OFVC1
renew at	8mKC?8
renew automatically	KEBW@Y
renew before	=eKAW:
renew by	UP9F;T
renew for	9[FSAS
renew from	JbIHGA
renew is	ClI<B6
renew it	Ah5??O
renew on	>;5BUf
renew online	7a@=IV
renew principal	?WAGHT
renew soon	[:CWJ;
renew your	;aEaD3
renew ⏎	ASJ]C<
renewal	Nc+Y2D
renewal .	SfGCJ8
renewal :	8gDSC4
renewal date	3]B8GV
renewal for	AMB_A:
renewal invitation	ZBB8Aa
renewal is	?^I:EW
renewal notice	IdDQI1
renewal of	ZBJ=MY
renewal on	SV>KHM
renewal premium	QT@XJ=
renewal team	CSIaP<
renewal ⏎	iHD=C7
renouveler	GaL?DD
renouvellement	;_D:EO
renovarla	9eECI@
renovarlo	<a=8GP
renovation	SE_<C;
rensburg	KSTUJ>
rent	x=:J#B
rent $	S6AVHV
rent .	OU=8GV
rent :	6bD>JQ
rent a	_<Z6C:
rent account	O5TMDS
rent book	KH@]F:
rent demand	cCHEIA
rent for	[/6]<E
rent is	lF>/?E
rent of	XQ5a?6
rent receipt	;E=mJ5
rent stay	93A>Gm
rent will	AHIBMc
rent £	kW>/<7
renta	AX@aE=
rental	NULS1@
rental agreement	;J;YI]
rental of	O_CDI@
rental ⏎	gAD9F>
rente	J;d6A<
rentenkasse	XAV<HD
rentenkasse mitte	XAV<HD
renter	7k>>VB
reopen	6=:=Yh
reopen on	@GAFW]
rep	TFR:AV
repa	hAD;HB
repaid	U8CUDX
repair	D]J-NX
repair .	9RADYS
repair or	V]OMP?
repay	Z2Ia<J
repayment	pA2@B@
repayment of	o>8:?6
repeat	@SF;RY
replac	iL-:2S
replac .	VPB>BX
replac by	^EG:NQ
replac the	Q7CTC^
replace	a_@0ND
replacement	_QJA/J
replacement $	SYH?EP
replacement cost	aYH@M8
reply	2:N<db
reply .	?OV3N[
reply by	;=EEa[
reply to	K<CaAV
reply y	9EEC^a
reply yes	@SIGUS
report	<J:?2u
report and	c>:YH6
report for	CBGFLa
report to	?M?GJa
report ⏎	;1BFGo
representative	@SLI]I
republic	D[E/NS
republic day	9::=[^
republic of	DZC?@U
republic ⏎	GdW>J8
republique	BQD<E[
request	7"Ly.[
request .	6<RXB[
request :	]>E^I=
request and	IEGaM?
request for	66NSCk
request of	J@JFNa
request the	<D?aG]
request to	N=8e=U
request your	V?;_HG
requir	>QS[OC
requir .	0=WY[M
requir to	UN>aHE
resale	>YCG[H
rescue	OT8a=D
rescue ⏎	C[A^D7
reserv	_8;7RU
reserv .	F?HBDc
reserv for	[=HGX>
reservation	Z:Y3AU
reserve	@64JeX
reserve fund	OI=RJY
reserve your	?FFHb@
residence	;T@<Ba
residence permit	MbLMM?
residence ⏎	HALJMb
resident	@_A@=a
resident :	L_AZE5
resident of	>3;?Fp
resident park	FcIDI@
resident permit	AaVAG<
resident since	NaOON>
resident ⏎	:TWCGV
residential	LVIJ=U
residential home	=DJ]MS
residential lease	?dMJJ>
residential tenancy	>XDCIY
resignation	=5An@4
resolv	]IAXH8
resort	<>GDcT
respect	SOOVF@
respect sir	?YUUK@
respond	?BCBeB
respondent	J<a=:Y
response	P@PPCV
responsibility	SB;8Dd
rest	n>BDAB
rest by	dI?GHC
restaurant ⏎	FL]NM?
restbetrag	aD4W7?
reste	RV"T+D
reste dû	T?5XE=
reste à	W:?YD>
reste €	aSB:F=
restrict	dCHDKE
restrict without	aGIENE
restriction	7DIHBh
result	7JN;Dp
result of	GEKJNb
result will	;=BEEg
result ⏎	<M]UKB
retail park	b@IERC
retailer	>4E>[e
retainer	eA;OC7
retard	aDT<CP
retest	MOCB<X
retir teacher	^T?FV;
retirement	+MH4@t
return	AFUE4e
return $	cK>HGD
return .	LHLG5_
return :	X?B@LY
return by	SQLQ?M
return it	B7^TFT
return of	9CXAHc
return on	@E_GKQ
return submitt	TFX>MJ
return the	?I[8QX
return this	a9?CaL
return to	4VXT^?
return your	DD<YKX
return ⏎	<_J88L
returnable	LLNaMD
rev	C=@V@b
revenu	4=W8@i
revenue	Q3[IUM
revenue custom	OLH7Ja
revenue service	SEU?LP
revenue ⏎	NVXUD4
revers	;@bWEB
review	DKOF5c
review .	YES>MO
review in	KBA@Jb
review of	UZSEL=
review your	GLYXL7
review ⏎	8IXZHL
revis	ODY<KT
revok	?AC=Hg
revoke	?>JIKe
reye	iQ;;@>
reye ⏎	_L>AAM
reçu	9(<t1I
reçu votre	?>[aI=
reçue	6M@hC9
rhiannon	:]U=GI
rhône	@EX:JZ
rice	>BLbCY
ride	:ZT2YJ
ridge	U26^>J
ridgefield	H]K;MV
ridgeway	X>EEPR
riding	BBFcF=
rien	*V8h9D
rien à	26@iFP
riesl	MMC]G>
right	PVMB+W
right .	KL5]?M
right away	^LGEJ=
right for	YM=WG>
right of	HaGIKC
right to	Wa<6BP
ring	?Z82[]
ring .	7QZHFW
ring before	N_9BU8
ring by	AHCEc=
ring road	B=IDaW
ring the	LY?@:V
ring to	;;?XAa
ring us	ZZF46M
ring you	S<>A[X
rink	TCD>D^
rinnovata	=aC8EM
rise	MYIMW5
rise ⏎	5a>W?E
rising	N^NMO?
risk	aNA>FJ
rit	B>FPD^
river	GH3R=^
rivera	=FMZNa
rivera ⏎	=FMZNa
riverside	=YFREQ
rk	I?I^HJ
rm	7J@wJ@
rm tax	LNNeN@
rm ⏎	8M@rKB
rmo	KMNdK?
rn	=aRXBD
rn ⏎	J^GUG>
road	EV*KHe
road .	QaDN@E
road tax	A[IYI?
roadside	<aSECK
roadside cover	CLY?HU
roadside rescue	D_FLH>
rod	HaIKBB
rod licence	HaIIBB
rohan	CH_?JD
rois	K<<7WY
roll	@YFMMT
roll no	Z9HFLX
roll over	0]W[S-
roll ⏎	TWGOQ>
roman	9?DCZZ
ron	BDSaX>
rond	DIaL:G
roof	H<F@^a
roof .	d>?M9D
roof and	EaIB?T
roof ⏎	;SWMa4
rooftop	aW:BX8
room	SQ<FHT
room .	La@AAM
room :	QEE5Ne
room and	AdLFI@
room charg	?HMAOd
room from	[CHIV<
room is	J_@CJD
room ⏎	CF6eGG
rope	QM@UES
rosa	YD?RGT
rosalind	6aXV<@
rosalind ⏎	@RHcE<
rosalinda	?_G@BN
rosalinda d	FeJJF8
roscarra	ZVPCJ8
roscarra county	_@VGK=
rose	X679]L
roster	?ODBB^
rota	3:9[9f
rotten	B?XAI[
rotterdam	>>IHcF
round	NYQUO4
round .	DMLW[>
round adj	KMNaN@
round adjustment	JKNjN:
route	Q.8/Wh
route :	;=GAaU
route ⏎	DGHAKa
router	HP=a=Q
rover	;O_[B9
row	JVE_5F
row f	^SBR>3
row k	5TCaAO
row whitby	A[KTJ?
rowan	R^997Q
roy	aKHFMH
royal	LZ9a?@
royalty	:JfAD?
royalty statement	:JfAD?
rp ⏎	CTB=Ga
rr	:B>N@c
rs	~,X>G"
rs .	pAU@C0
rs for	aFF?HE
rs ⏎	i4S?F7
rsp	OPP@Pa
rt	U>WUAJ
rue	741RMk
rue des	=7;JSf
rue du	N?DYIQ
rufen	>d@CI?
rufen sie	>d@CI?
rufu	YUC@?Q
rugby	6OFYYK
rui	aA=SH8
ruiz	^SE?GJ
rule	jT.J2@
rule .	YW?UF9
run	PHR:>]
run of	>Jf>I?
run out	IF[6Aa
rundfunk	aC;YD:
rundfunk ⏎	aC;YD:
runn	=]XAFT
runner	SAV>PT
runs	@v&MD@
runs from	YL7Y2R
runs out	%}3=H.
runs to	?S1TZM
runs until	IN>W?U
rupe	6QM^JN
rupe twenty	FVL]M?
rupert	VTWBD;
rush	XR@@<S
ruth	9JRTUR
rx ⏎	BFMJIa
ry	K^NWN=
räumungsverkauf	@=ABd>
règlement	n68?=>
réception	T>A_I9
régie	^?8QF>
régie des	VG=UHB
régler	h-0XK)
régler avant	d==N=9
réglez	QBA7_B
réglé	9:LbV3
réglée	K;<bE<
régulariser	l@D7H:
république	>WFFFY
république française	>WFFFY
résidence	EVVPA=
résidence secondaire	L[=TEC
résiliation	A3<d@Q
résiliation est	G@CTGa
résilié	X/XS84
résilié .	g?=9AE
s	EKJR<c
s $	[C[[%2
s .	EUDK:]
s a	O89LTa
s d	SLG[K>
s l	7A[:[S
s p	U6;XFH
s r	B@ZVKJ
s rawcliffe	aDOGHE
s'élève	]E>RF?
s'élève à	]E>RF?
sa	=LGiBC
sa ⏎	Y>ONMM
sacco	h:O6;:
sad	OB=aAG
sad but	XPE@GT
safe	:QS_:H
safe .	K3RaDS
safe travel	=TEZI>
safely	?@^AEZ
safety	:n/,EK
safety check	F:B=Gf
safety record	9mB@D4
sage	QHV;JQ
sahyadri	<R[N@N
sahyadri bank	@Z[=D@
sahyadri co	?EQWJT
sai	cJJIM;
said	q6?P"8
said .	X<RX?2
said no	aQFBJ?
said you'd	VYEO=<
sail	MX2AZL
saint	a5-G5_
saint aubrac	aVFCJ=
saisie	X:HVCF
sala	>aCNFH
salari	9B^CHN
salary	5:o87X
salary is	@JaAHJ
salary on	O;aNH6
salary ⏎	:AU?G^
saldo	Y%OS1K
saldo :	7@9fGH
saldrá	8:9[Ba
sale	B#aFv0
sale .	aCX6;I
sale and	[[E@J?
sale deed	BAHHLc
sale inclusive	KMNaNA
sale of	MA^8?N
sale rm	LKOaOC
sale tax	Q?OXDL
sale ⏎	H7:N^O
salina	FEG9Md
salt	:UN<UZ
salt road	MC?CZV
saltmarsh	]P@@@Q
salud	@KFEG_
saludo	1R_QAD
same	MP<@8e
same .	<:VNIa
same account	Y<a3IV
same as	QaBPE6
same date	CeF=J:
same day	[^8M@=
same term	I=LLOd
samira	<aE8EQ
sampl	F?UDJ^
sample	CW?3TT
sample ⏎	<aD:?P
san	R>10<n
san francisco	BFFILd
sanction	?Y]BKH
sander	Q8P6>b
sandhu	?aZEJ;
sandy	XX9RI>
sane	NMOiO9
sanjay	8LZ<>[
sankt	aaI0:6
sanne	8O8H?a
sans	WS*@VC
sans frai	M;A>Ma
santé n	?ZHDLS
sanz	>Q]8LT
saoirse	VP9UR?
saoirse ⏎	X;=?VO
sars	cG;ENK
sas	aNOVO@
sat	LBGGDa
sat april	Z;?[I9
sat dec	Q@BZAL
sat feb	N=Z?=V
sat jan	O7V,Ia
sat january	<DW<XR
satisfaction	=H?dJE
satisfi	NTBaI<
satisfy	AcMAMC
saturday	H*MIW]
saturday december	e8L:7M
saturday february	8?ABVa
saturday march	MTA@d8
sauf	eRC7D9
sauf erreur	i>E;G>
save	;7/=z2
save $	?BGHaH
save %	?9B<k5
save a	N?FLa<
save £	SBFQW@
saved	/NZSRG
saved card	?IO^K=
saved you	A]FFX@
saver	-UU09e
saving	ADX=YS
saving .	[M@[L@
saving account	E?XQKS
saving bank	SYQ>@H
saving on	E=NA_B
saving plan	V9^;>O
saving ⏎	7YMBKX
saw	?ZATJM
say so	0[^?<S
say that	8KQdA@
saying	EA;gE;
says	]?QB'[
says .	@KFGK]
sc	=HWMDY
sc ⏎	?E]EMS
scadenza	SY3NAE
scaffold	2>=;Uh
scale	FQWaH<
scan	GDR)Mc
scan the	aHLDMG
schade	5P;_BH
schade dass	;S>_E4
schaden	N:e8H;
schaden nr	N:e8H;
schedul	K9Fc<M
schedul for	I:RU=V
schedule	QYQ53U
schedule :	WB=?JW
schedule of	CaDJLG
schedule ⏎	Y]S4A8
scheme	I;YETS
scheme ⏎	JCaM8J
schicken	<8?;Gi
schlussrechnung	O=YTA=
scholarship	:OZZIC
schon	I9Y;TT
school	L-CLU_
school :	:@HYJb
school clos	=GIHLb
school of	N[@GFQ
school office	^>9Y?H
school photography	_FCE>R
school ⏎	_,BV/U
schreiben	OA@]JN
schreinerei	PA1]5T
schriftlich	>SWA@V
schrijven	M79k@3
schule	LW>=KU
scienc	bDJEIB
science	UC89;c
scolaire	c@DLCG
scor	PR3@C_
score	BFECJc
scout	^7?P<M
scout ⏎	bBGDAF
scratch	WPTX50
scrutineer	==BHGf
scrutineer by	==BHGf
sdn	FJLeKH
sdn bhd	FJLbKJ
se	4LRV%a
se cargará	T8;XB>
se terminant	>>=fD>
sea	CD6ZWO
sea view	7=@SJ]
seal	?3Ia>c
search	D3;9Yg
season	Ea"VSA
season .	[I9aK/
season on	9SD[BO
season park	UTFSC<
season ticket	5cBW2G
season ⏎	RVCK;T
seat	^<4SXD
seat .	bDa;E:
seat and	ZLBT@A
seat for	dE=J@C
seat ⏎	4T@GXW
second	w+X"J;
second half	e9VH8(
second notice	aIF@MG
second part	PBY:DQ
second payment	kI7>J:
second year	<]QDEO
second £	aJAFHD
secondaire	L]=TD@
secondary	W><I:V
secondary examination	U;??<Y
secret	?S@HaE
secret .	AD?HbH
secretary	aZ-&7W
secretary of	DcJKK@
section	]F7T6U
section of	IZ@YME
section ⏎	e=/U2N
secur	g>DBJ>
secure	KCE@e=
security	1YRQSH
security deposit	;VU^==
security ⏎	>PA=Ce
sede	J9>^DR
see a	GaIGIB
see him	YGG>Ja
see it	PCiF:*
see that	bHH@KB
see the	REMO[@
see this	aDS>D=
see us	JP=SAW
see you	?L<lJB
see your	Ja<SB@
seed	1NVOPY
seeing	>aIFKJ
seen	;BHBUf
seen on	KQ>;G[
sees	:b@XA?
seguir	;PFbE?
segunda	S^;8M>
segundo	e2-1SU
seguro	AU-U[F
seguro la	QTATC=
sehr	ENNT:J
sehr geehrte	9JYTFR
sehr geehrter	YP=S1E
sein	lTA.4)
sein .	baD39+
seine	EbHAL<
seine gültigkeit	EbHAL<
seit	P@TQ9U
seit dem	8<aXJR
selangor ⏎	IKLaMH
selbst	PE6/Rb
selbst .	JM=;UY
selbstbeteiligung	N<_6IP
selbstverständlich	A]HPG<
select	G/9:nH
select for	<A@Bg=
self	V3?ZHR
self assessment	YIK?FR
self storage	^8?[@E
sell	2Y?9_U
sell .	OcDEF=
sell it	SPIFZ:
sell the	=[@UGO
sell you	:RW>AT
seller	,JbL2X
sem	fEEPH:
semester	bP5=BN
semesterbeitrag	^AT9BB
send	J?aGYL
send an	BAIeJ>
send anyth	aK@LLE
send back	:8Y[FV
send by	H?T<WU
send her	aVDIE=
send in	?;>e?P
send the	?OLHaI
send this	PDP=KZ
send us	g.EI?T
send you	07f0a[
send your	HQX>OS
sender	P84;^T
sender .	a=7CUN
sendung	I>@>]X
senior	@b@>QP
sennestadt	J?AX=Y
sense	WaJJI>
sent	R3QO2a
sent back	]XBGI@
sent by	?EiCI@
sent it	FUT]E7
sent to	C7TT:]
sentinel	FWUXB9
sep	Pc>B7A
sep ⏎	aWMHN@
sepa	X=<QAO
sepa mandat	Z?=TC:
separately	K]Y:EM
sept	BPCO:_
september	@QE,1o
september .	?Y^?4Q
september and	TG=@Ka
september to	O;>EV_
september ⏎	@Z%?Ab
ser	9TF@Ge
sera	R7USLJ
sera prélevée	ZFFVK@
sera reconduit	BPC>H^
sera résilié	c;9O@=
serangoon	;IV<=b
serial	Mj=33C
serial ⏎	CaC=>U
seront	AIW1VV
seront suspendu	X>??a?
serv	FP;BG^
serv .	I;<NAd
serv by	HYL^J>
serv on	bIHEM@
serve	:ZF>IR
server	D@IVF^
servic	@]AB7c
servic .	aHIXM?
servic ⏎	;^VA8T
service	N_CA=Y
service $	dQNLO:
service .	VH;JTQ
service :	FZ9MUN
service addres	gJLAO>
service charg	gIJ?O@
service charge	i75RDD
service conservancy	HIF_L=
service date	WRSXM7
service des	C^]>C8
service due	9eD6EI
service from	PKGYL>
service on	R:U5:a
service period	aMOKO@
service will	FEEfH5
service ⏎	O9VBHa
será	5aY8?L
será el	7V[<CO
ses	H?BGV[
session	lHD6+L
session £	bDHDDE
session ⏎	cDICCB
set	S/*NVc
set aside	7GZ[JT
set the	LA;YGV
set to	@[?<BX
set up	g?,QHL
set ⏎	>G?A[Y
sets	N<]=RN
settl	K9MsD%
settl .	H@=fF;
settl before	mGC4FD
settl by	a;=TH>
settl the	;HX]H?
settl ⏎	?GQZGI
settle	}.:/I?
settle by	WC@YF>
settle up	j:A><>
settlement	c=[2J9
settlement administrator	VFZ8G>
settlement date	_GK=AC
settlement ⏎	:Ub8HM
seven	MKR.YU
seven year	Ra?;X:
severn	L7<]Da
severn vale	N@B_GI
sewer	fM@>B<
sewer $	bGCDGE
sewerage	^CCUK?
sex	;]D=CX
sex sexe	JeLIK<
sexe	GdJDJB
señora	VZW9?4
sf	]DD?FS
sg	EH?WAX
sgd	a7MY7;
sgd ⏎	Q?@aBH
shaker	@DCAe<
shall	WdZ759
shall be	DGh>@P
shall i	U]AJH;
shall pay	]C;FIW
shall we	Q_JFI>
shane	A=a>FZ
shanice	_[B?J<
shannon	<AUOIZ
shannon western	=DWPIV
shanti	X>GRKR
shanti kunj	aD@GMO
shar	D;t"HD
shar servic	?]UDG<
sharda	X?;]F>
sharda girl	X?;]F>
share	a3m54"
share $	kE9?L;
share of	Z@YBD-
share ⏎	RS_;E:
shareholder	?D]GNY
sharma	=6Q@a[
sharp	W?EDGW
shaw	=TV:C^
shaz	]KU?==
she has	@YDJJa
she is	>d>;ER
she will	CKK?L^
she'd	[THHF@
she'll	JB7a=K
she's	[U5T><
shed	/iOZ:A
shed and	;eG@FO
shed ⏎	>bD=GI
sheet	?;=A/u
sheet :	:;AW?a
sheet of	?K?YMa
sheet ⏎	>AN;Hf
sheila	EOL>K]
shelf	CR>c?9
shell	LXN^O=
shield	>PF^LE
shieldfox	EPD;E_
shift	JWH=RS
ship	RPOHX>
ship to	cGI;KL
shipp	IRd/U;
shire	a=YJT)
shire council	WH]JO:
shire of	e:S8C8
shirt	[A5a>.
shoe	D4XDT[
shop	RfG=U0
shop .	Od71[.
shop by	Lb>E@9
shop for	bDEGEA
shop with	SZKGI?
shop ⏎	7RL]CR
shopp	HQP]K<
shopp with	:HVaC:
shopper	PTY5OH
shopper corner	WRH=IR
short	G>SD;c
short .	ZO=?AT
short sleev	==HECg
shortfall	d?<DHE
shorthold	>bFGKE
shorthold tenancy	>bFGKE
shot	7dB;>P
should	>Al4?^
should a	SX?ZE;
should arrive	>KeDM>
should be	57eK2^
should go	?^BIGN
should have	aHI/9P
should reach	JBU<E^
should see	:IgAJ8
should the	AT_FI=
should we	7aLA<a
should you	ZTK?X0
shoulder	^QFDI@
shout	?Z>P8]
shout .	>@DUD_
shout if	BaMUL@
show .	NCVZI<
show in	aI@?HN
show it	?aDXH>
show no	eIH;F@
show on	P4p+9/
show that	PMED@a
show the	=?IUMe
show this	:;>Bj<
show up	8MbV>:
show you	I78TZR
show your	:U:VQQ
show ⏎	PTMaN;
shower	LSVGV>
shown	VG=aCD
showroom	?XGI[@
shut	WDMG(Z
shut at	W;[6BL
shut from	=E@WE]
shut to	>NIAHb
si	Og#2DR
si no	LR=4>]
si paga	e@=?GB
si te	9^BAZ=
si vous	O^B;CL
sibl	eHF>GA
sich	XZ4F,Q
sich bitte	R9B<Eb
sich eine	a>V<J:
sich nicht	BgEDE5
sich um	>jF8H?
sick	=PO@K_
sick pay	CS?FL^
side	C>D4Ln
side .	AIG@Lc
sido	8<ZT[:
sie am	_SJN73
sie bei	]T8OH;
sie bis	04_-^Y
sie bitte	D_Z2CH
sie den	jM0%9S
sie die	J^27]K
sie erhalten	<<b?W<
sie es	^d@6C4
sie haben	2Q^0_0
sie ihn	RbEAH6
sie ihre	;@:=_a
sie mir	bA;@JQ
sie mit	=Q@@^M
sie monatlich	<GcDJ@
sie müssen	;=XaJY
sie nicht	2[>bBF
sie rechtzeitig	CcGGH:
sie sich	KX:3>Z
sie spätesten	jE1GID
sie uns	SGM1A]
sie €	h:H:<=
siew	BZW?EN
sig	R1XXA9
sig ra	T8YPD9
sight	UUE@JO
sign	5N51Sv
sign .	MR7OAW
sign :	L[C>FM
sign and	N;?D@i
sign before	@>F>Jc
sign by	'HR6Vf
sign for	O>W79^
sign in	7b>O>R
sign of	E9IEKg
sign on	Z3QQQJ
sign the	I^G4FW
sign up	=K=9q-
signature	MP2MI[
signature .	R4=MDf
signature :	8QMJO_
signor	8X=6AZ
silk	@UGHaC
silver	BLO@La
silver ⏎	BR?=aL
sim	/f6O[)
simon	Lf2;4T
simon rawcliffe	B]==FX
simple	Z<C@[Q
simply	;J5QCd
sin	[TO8Y0
since	KaD2>a
since january	A9AAFj
since last	<REVHY
since march	@_IJIN
since november	OU>B?V
since september	A:HGMi
since then	PG_GK<
since you	W[HU;)
since your	G;SCY]
since ⏎	;?A>?n
sincerely	VEI>Ea
sincerely ⏎	:FPKHe
sind noch	Y:D>Ha
sing	N=DAXa
singapore	??M;Nk
singapore ⏎	=7S@Bg
singapur	dGE=D@
singer	c>A;:S
singh	@OEBKb
single	PT1a>H
single person	NGF[J@
single trip	<SHAJ[
sink	m@<9H?
sink fund	iC@=I>
siobhan	R<a3Ea
sir	ScGEX-
sister ⏎	QK@XGM
sit	aI>WN3
site	2aB6KY
siti	?XXAIQ
sitt	^U/?Y6
situation	dCJFM?
six	EWV1VI
six .	^7a;R=
six month	-_a1NR
six monthly	>:IEIh
six week	OZAEZ3
sixty	Q9N]FJ
ski	^Q:9U=
skill	?[FF]>
skip	^H3QT3
skipp	N@LHO]
skoda	EgNAN<
skonto	eC@@>D
sl	9]EVGF
sleep	BE0RaN
sleep on	E?DaU@
sleev	==HECg
slide	cGCB;M
sligo	YT>BY?
slip below	G^E=FS
slip in	@XB@]>
slip ⏎	<OZ<VL
slipp	dT;5;I
slot	DH13Lh
slot .	F?@DS_
slot on	U@FHXL
slx	MaGCF@
slx b	MaGCF@
small	S>_ASD
small busines	LXX<SB
small claim	@GbGCG
smart	d?@<GS
smell	RaMFI@
smil	V>BZE>
smile	a=>7=^
smith ⏎	DTP>La
smok	;;CBa^
smoke	<EDAGd
smoke alarm	<:DAGg
sms	@B;]PZ
smt	J5Q3Ak
smt .	N8S5Bf
sn	=?JHLf
snap	^OEAS=
snip	UYE;X7
snow	K@OOUT
so	^P[M/A
so .	VaS@@4
so a	>FAdL<
so before	a>CDDS
so by	E;b?@U
so can	j>>>A@
so could	cIH=GE
so don't	aA><DT
so far	f;=<BN
so give	=aTHH>
so i	WPY5Q4
so i'm	=M[aG?
so if	W^GHF:
so is	RV[C><
so it	UTSF?G
so it's	MQUTC<
so jan	U??YF?
so let's	aRHE>>
so look	@HcALC
so no	53YH?e
so noth	FYB8FV
so on	ZHE@KU
so part	TGYCL8
so please	[Z,S75
so send	VE>BZB
so sorry	;AbRH;
so that	dGM"7W
so that's	oH47C7
so the	>WVQ=Q
so there	6Q[=@^
so there's	;>3V9f
so this	UW;W;7
so we	BQR'M^
so we're	DBNaD>
so we've	SHM=^<
so you	?X.Z1X
so you'll	WaF=J6
so you're	:@aXIH
so your	EXKA4]
so £	_@@;CU
so ⏎	dKN7BW
social	Q;b+GT
social security	@=Y>Ca
society	AaIWAC
society ltd	[EMTN@
society ⏎	=WQUEL
sock	F67Q>c
soe	KLOgN:
sofa	P0LID_
sofa .	=CKHS^
sofern	KDD?Fb
soft	LMC]I>
soin	:@g>A<
soit	o/J.8J
soit €	d>V;E;
sokolova	YAF@HY
sola	c<:>KV
sola health	b<;?LW
solar	7>OVd.
solar ⏎	8NMaO6
sold	()mbNO
sold .	,Nd9FX
sold are	FJIiJ@
sold at	WCZ<G@
sold by	DBZFa?
sold the	8I]XP9
solde	GFSH6[
solicitor	fNH69E
solicitor ⏎	X?MBEW
solidarity	>5U[:Y
sollte	j<>8I;
solo	Ta?M@<
solène	3N:S=a
some	@]MM9Q
somebody else	WK7;?X
somebody over	DC@EDf
someone	AL1E6i
someone else	DZ=TCN
someth	'bQCMU
somewhere	;KAgH=
somewhere safe	>OFbLA
somit	McR5?6
somme	_-,d8&
somme de	9@?hF<
somme à	eJH>KA
son .	>;dKCE
son bhd	LLMnO3
son terme	FcGAG<
sonntag	=9?@_W
sonntag .	?<ADZY
sons	_S5UL4
sonst	9U68cM
sont	7A@dXC
soon	HZ5aM<
soon .	FaA]>-
soon ⏎	ANC_K<
sooner	XE8AaH
sorgen	WA@EEW
sorgen sie	WA@EEW
sorry	6:pY8L
sorry !	8JU[U=
sorry .	XXS7;C
sorry about	?>cM@L
sorry again	PC^?I@
sorry for	77QU@a
sorry to	4JZa8H
sorry we	e:;:CT
sorry you're	BDWaJ;
sort	gDLF1G
sort it	n9>:E5
souhaitez	@cJHM;
souhaitez pas	@cJHM;
soup	5:<R?d
sous	_U@<FF
souscrit	?^D<GS
souscrit le	?^D<GS
south african	TFX?MJ
south ⏎	A?KZJ]
southern	G?^DZL
soy	e;@>@H
sp	:[ICR]
spa	2e3<QE
spa ⏎	:[@<SO
space	G[>ZJ3
space .	I>EaIJ
spain	O;LGKa
spain ⏎	O;LGKa
spanish	<XC:a<
sparbank	:ZC@FZ
spare	5;>ZR_
spark	8TaPBM
sparkle	DA<^V=
sparrow	:ZP[K<
speak	Oa?>Y0
speak to	WXC?V;
spec	VL]<D=
special	Q*4KgF
special assessment	a@:?BU
special levy	XB>aF4
specialist	?>T@Hc
specific	EbCJM@
speed	^>CSNE
spell	9PHB=e
spend	%TL1gP
spend $	;;AAbR
spend it	1Za::R
spend £	DBCIc=
spend €	B>IHd>
spent	FpO65)
spent on	YXBHG>
split	b9W<B6
split .	G@aIKD
sponsor	aG>^A-
sport	FY5MZD
sporten	@[@WF;
spot	Sa:GGK
spot .	PMBWR=
spott	@WaAI>
spread	m0-KT.
spread it	h=>DG?
spread the	GE@[[<
spring	RD4N_D
spring .	E[MDY=
spring concert	BILIGa
spring number	CTG>ZC
spring term	R16[5X
spätesten	[Za"60
spätesten .	SY[1B.
spätesten am	UVY4C-
spätesten zum	aEEBHA
sq	9UEP@[
squad	];F[D5
squad fees	O>H_K<
squar	F>=gL7
square	TK9dA0
square .	?@FcL=
square ⏎	SKMXL>
sr	H5aRHJ
sr %	LNNaNA
sr .	M-i6>L
sr :	KOO<Oe
sra	SO8S=N
sra .	SO8S=N
sri	QK>aKL
ss	>OJWEV
ss a	J>M]IZ
ssn	<Ma>HG
ssn ⏎	A>aCJG
st	Z@6G>b
st .	SD7SAU
st april	J?L[LR
st dose	IAMKMb
st february	<HVY7Y
st half	cIGCHA
st installment	bKGEJ@
st january	WWKBJ?
st march	9^H;YF
st oswin's	SEDaK@
st ⏎	OT?GUT
staan	_;?8CZ
staat	Y8[F+N
staat klaar	=P=AG_
staat op	<>VWGR
staat uiterlijk	:?f<HA
staat und	ZBVBC<
stack	I?IDEc
stadt	RK3J3[
stadtbücherei	L>3A9c
stadtbücherei wangenfeld	PMF?IW
stadtwerke	[4@[>L
stadtwerke ebersheim	SMD@IV
staff	.aa@-T
staff ⏎	;Sa<BG
stage	b44PMF
stair	.AE,<t
stairlift	FaB@a:
stall	M94W^C
stamp .	?>V[X5
stamp duty	WC=6WZ
stamp on	QdH@:B
stand	NYAa2F
stand .	D>?OGd
stand at	B?VYFM
stand charge	VYB>IM
stand in	H[KVL@
stand order	W;=WAU
stand until	ZaC@F=
standard	/nPJ=H
standard rate	<fQ>AK
standard time	HaKKMD
stanley	VAFBGa
star	RN>Wa6
start	/GBJXh
start .	ZUB9GS
start :	,PSJ7a
start again	LE;MAa
start at	=:FZZT
start by	?SBAG]
start date	6S>5Ie
start jan	8bBSE;
start january	T5SJ9Y
start march	Ja;a97
start on	V>LJ,a
start your	9K[Bf3
start £	>A@?[[
start ⏎	<[F@EV
starter	VaJNM>
stat ⏎	SaJIL@
stata	;RCYDM
state	LYM7<Z
state bank	YV:8HS
state board	SI>?;V
state pension	:?[AJa
statement	O(PE0p
statement as	9DRMJa
statement balance	DIAbKT
statement clos	JGFaJ@
statement date	]4N<CU
statement for	B7S@Cd
statement is	GKg9ND
statement no	=KPSKX
statement of	QQ:<<b
statement period	P;75Hj
statement to	;H;@Jf
statement will	?A:SBf
statement ⏎	Q.S":q
station	<a+RDU
stationnement	LPCW<L
statistic	CAFH@c
statt	@,OS_N
statt .	79TJYV
statt euro	S<HYIM
statu	7;OY]R
statu :	+DRZ^F
statu ⏎	RT<TG:
stavro	XQ@9:X
stay	=_8H7a
stay .	8pK<J4
stay as	36UAAi
stay at	63V3Hl
stay in	1^J9WQ
stay on	1^4j69
stay protect	aEFQE:
stay the	E8HVDb
stay where	;3BVCc
stay with	Id>-<W
std	R;D_E>
steady	HVQ>CW
steel	J<bR@>
steel pipe	GCYaJ:
steht	7SaBJA
steht ihnen	7SaBJA
steigt	OZBYB6
steigt ihr	VaFEK9
stellen	3V=U;Y
stellen sie	@bIIH<
step	]0DCNZ
step .	XQBZN?
steuer	A=9X;]
steueramt	^<S>@>
steve	[DZAC@
stick	V=74VX
sticker	Nj8K:%
still	]]#DFF
still be	CG@]?O
still come	BIEcF:
still got	PaE?9R
still have	Xa?VD3
still haven't	KUF=LV
still in	ZZ=8?G
still need	;U?9Cf
still open	cVA?D8
still owing	_VBBG?
still right	CSIaP<
still to	[@>NW9
still unpaid	l;F5?<
still want	<]MGIP
still your	9AV_FQ
still ⏎	cGCD?B
stitch	T:<TCV
stock	CTO>]G
stock last	CEJKaB
stone	Q[@YB5
stonebridge	=Y^JNC
stop	Hh"^U0
stop .	6Z@R]@
stop at	[Y=O90
stop being	DeJDK?
stop by	cEE?@B
stop on	@r%=N>
stop that	V^F@E;
stop to	TNF<a<
stop using	?=R@Gb
stop work	X[@A=F
stop your	R>Da:8
stopp	UY3N6M
stopp .	?U@^J:
stopp the	W8CNC[
stopp ⏎	CcJKL?
stor	;USWUB
stor ⏎	@[GURB
storage	iR&HF:
storage unit	QU?XH;
storage ⏎	TIAZ@G
store	G7,Z^R
store .	WCIYW9
storm	[:[7IK
storniert	0;>pE5
storniert .	>CEcK=
story	Q=aAD=
stove	9T?>Bc
straight	BHXaQ=
straight away	NZPBT7
straight to	?DcCHA
strait	TZ?<GU
strait bank	G[A?HW
strand	=SJ5R_
strand utr	KOQ?MW
strap	SATZ@?
strata	]B8VA5
strata plan	SC>]E8
straße	CAJFJa
streak	:iF:C=
stream	;GHE]W
street	6E)6ar
street !	>IFDd@
street .	30;?Rr
street addres	T:IELc
street invoice	cNMFO?
street on	?BCI^P
strictly	HF<XTV
strike	>B[R=^
string	UMU==R
strip	78?EdT
strip and	>?D?[[
strom	Wa>;C=
struck	b=A;ER
struck off	c@JCGE
structural	DaJDF?
struggl ?	cCGFGB
stub	RDP8DV
stub if	IK^KN@
student :	a@ERHM
student award	U=J[JK
student finance	[?OCHO
student loan	:BG;Dh
student ⏎	ZCU7IB
studi	^@JCIQ
studierendensekretariat	^AT9BB
studierendensekretariat ⏎	^AT9BB
studio	Rb*XL%
study	7_;:A[
study permit	JaILNA
stump	aHJEHE
su	KW[LF5
su cuenta	B5XaD<
su póliza	R:B[HF
su tarjeta	R^=8CJ
sua	LNSX9=
sua patente	=aC8EM
sub	<]QMES
sub :	=_a@K>
sub total	<ZIOLX
subject :	GDRbL8
subject to	MOQ@YO
submission	AL]?CS
submit	@TSD[J
submitt	LIJ,=b
subs	n+0R(?
subs are	hAG>?8
subscrib	^A;LJX
subscriber	V_9O7>
subscription	[Q"_>@
subscription .	7V8a>I
subscription £	U=D>GZ
subscription ⏎	@aG4GQ
subsidy	<BHkD7
subtotal	h<EJEH
subtotal $	jCKLK3
subtotal ⏎	fBG@HN
succeed	9[@bH?
successful	@:Ue9G
sue	JLB^X8
sufficient	VF:aGA
sufficient balance	UA;^GA
suit	Q-+S/a
suite à	U9^>E?
suite ⏎	?WEaAF
sum	iGNOE)
sum $	YD?XCC
sum assur	8UVTFO
sum insur	<kE@K9
sum is	c@S>C@
sum of	Z17^Z>
sum to	aBJBH>
summary	3G=VJl
summary amount	IMNhN=
summary for	8F9AIj
summary ⏎	>QH>Jf
summe	_BR>>@
summer	OR"TVH
summer .	KS;aLB
summer school	J:B?ZV
summit	<H9dRN
summon	N23ORa
summon to	W@E7XP
summon ⏎	<?CJDi
sums	D>WWAT
sun	8&LO]a
sun feb	>9B@?j
sun jan	L;W2N]
sunday	Y+7QcI
sunday .	?FIK[U
sunday december	[F>XC>
sunday january	N/S8Ua
sunday morning	cLJ?ND
sunil	?RIEL]
sunita	TA?MFX
sunny	YBTCX7
sunnyside	?UZAX=
sunrise	D?BJJc
suo	=J3k>2
superintendent	G>MMKb
superior	7:=K^X
superior court	?DFYJY
supper	O<P2O]
supplementary	_;T?I<
suppli	SY@B[J
suppli ⏎	IHK4Nl
supplier	P;U^F9
supply	[)BTMU
supply and	JEH^K@
supply will	V@GGIa
supply ⏎	]>B9TR
support	<NlDT%
support agency	=T_=E>
support ⏎	X@UHFP
sur	B7HLhH
sur frai	Y@EXC>
sur la	AaFBGD
sur le	J9SHRV
sur les	R==;aL
sur présentation	BPA@b8
sur votre	J5WW;L
suraksha	ULIXN@
surcharge	e=4Z:0
surcharge £	NID]F?
sure	eR8N@2
sure the	U^LIN:
sure there's	TA?WF@
surf	N8A=[R
surgeon	[A?UJ?
surgery	7HE&/u
surgery :	@BHGDc
surgery ⏎	X:=?D_
surname	>VEDRU
surplu	4Hl:H=
surpris	@Z]??>
surrender	7UHYGQ
survey	=(,F]h
survey ⏎	;:=T[W
surya	KBIaJ@
surya bank	KBIaJ@
surybk	KBIaJ@
surybk :	KBIaJ@
susan	@ZJDKP
suspend	Z54EaC
suspend .	^=ABa<
suspend on	KEA;]S
suspendu	X>??a?
svc	aCBNI<
swap	<H2aA^
swap it	>ZGGAY
swapp	T6@=Dc
sweep	ES>R^8
sweet	JTaBE<
sweet marisol's	LYaF:>
swept	ZS:QB:
swim	Ba9[7F
swimm	WFB<8a
swimmer	XVF@>O
switch	._:HaF
switch is	A<ZY@T
switch off	:i9CQD
switch to	81/QkM
sx	=JQaEB
sydney	UL7<PX
sympathy	O=XYI<
syndicat	LDE?H]
syndicat des	LDE?H]
syndicate	7Hg=CF
system	]EJa@>
szymanski	SSY@D>
séjour	Jc;Q?6
t	8;GTR_
t .	;FO^DV
t cs	FIGDa@
t m	Q/0C_H
t o	D:>eF?
t ⏎	98Y=>h
ta	RT0e0*
tab	]7;RDR
tab .	Y=G=K^
tabby	:UCAAa
table	]0BLaH
table .	?>ZD^=
tablet	>ZALBV
tack	D>DaFA
tae	MNObO>
tag	Cb<GOI
tag frau	LX.]=@
tag herr	OAa2?V
tag ⏎	OPE[?C
tage	RD97Ua
tagen	WCS<>O
tags	=[B]B<
take	SW>NKJ
take any	G9HgNB
take away	?_LTJK
take care	FCEcD=
take five	HaBHFH
take it	TE&KM]
take notice	_P>BFH
take out	7HBCe:
take over	?9ZaG=
take place	S3O3Xa
take them	V]KIG<
take this	EOA^V7
take two	DfIIC;
take up	=^YEGH
take you	_JO2@T
take your	IPOC9[
take £	7L=Z?Z
take ⏎	g@@<K@
taken	>G#q6Z
taken .	8XB^FH
taken away	<]IFKX
taken by	/a9d@P
taken from	O.8KBg
taken off	T8OZ?G
taken on	PZ0M5U
taken out	>^;eJ7
taken over	<@BP^R
taken up	YaG>E=
taken you	<>ZdF4
taken ⏎	>aAaKB
taking	La3M8S
talk	Jg20AL
talk about	=YFBK[
talk to	ScABE5
taller	Fa=Q>J
tama	K>MMEc
taman	JLNpN5
tamarack	H>W_C<
tamika	BZUWK8
tamsin	W?CEH[
tan	QN@GPY
tandartspraktijk	Y99Y<5
tandartspraktijk de	Y99Y<5
tank	H@/PWa
tanneur	J>CSYN
tannie	a?@<@S
tanvi	PR[M@=
tanvi deshkar	?YFYJD
tap	FN3TPV
taps	>dF<@S
tar	FKNcN>
tard	ZMW"HE
tard le	QOY(IH
tarde	aM4;=M
tare	FaLDLA
tarif	Ja81<V
tariff	Jk;25M
tariff which	EaLJFD
tariff ⏎	EdG=@>
tarjeta	B^.U3M
tarjeta de	:gE>D:
tarn	MJX@TJ
tarrant	;DT>]P
tast	dFCE?C
tast is	dFCE?C
taste	L>DEaE
tate	ADFOEa
tax	V0YUBS
tax $	c9UA9I
tax %	MaG?LF
tax .	aSa=?8
tax account	ZLFOL@
tax and	C?Q<Ge
tax assessment	hI<:J?
tax bill	ZD;CGV
tax calculation	=L]?MT
tax code	B?XHIZ
tax credit	IWY@GC
tax deduct	9<N6Fk
tax due	eJ@HM=
tax id	?YVaL9
tax invoice	THFaJF
tax it	>^HSMD
tax notice	PKHaM>
tax office	7bW:HG
tax on	^MO=JE
tax receipt	DTJaM<
tax return	Q;CIEc
tax rm	JMNdND
tax statement	NG?XKR
tax withheld	9CD?Im
tax year	Y/G<=_
tax you	]M=BOW
tax ⏎	U6UYDG
taxable	S@TGJR
taxe	d1SPN6
taxe d'habitation	fEB>GA
taxed	F9a[H<
taxi	?JbBKH
taxpayer	hGJSA5
taxpayer :	hCO3JC
taxpayer id	MEEaM>
tb	Y[4O;B
td	HbLRK=
tds	8W_=HR
te	P8?dJK
te betalen	f4,Y64
te doen	4-NeBQ
te maken	a@:8DU
tea	cG1FHN
tea .	fK<@<F
tea and	9AECXa
tea for	JcD=C;
tea ⏎	IKNfO>
teacher	@-d.U]
teacher pension	@EcEH?
teal	D^FaG:
team	?SONPQ
tear	)>9mXH
tear up	0;=oE:
tech	PVH;<Z
technician	]>XUG@
technique	AYG?JP
ted	XO>[>D
tee	QIJaJ?
teh	AEKBKa
tel	;@HdJX
tel .	DFJHMa
tel :	ACIbJR
tel ⏎	>BGaLT
telecom	ICCaK?
telecom ⏎	JGD^L@
telefonisch	@RE;K^
telephone	<?[@ZW
telephone :	?HLLNb
television	X>OK_8
television licence	]PH@HF
tell	%YRH4k
tell me	WN:9;[
tell the	9X[ZB7
tell us	+bMO=S
teléfono	VE<XK<
temasek	MEBaF?
temp	RVYDI=
temporary	R^<ACD
ten	KTCe>A
ten days	a8R>HP
ten instalment	Z5@]B9
ten minut	KM<EU[
ten work	EBaCFQ
ten year	0a:a2H
tenancy	'iCb6B
tenancy agreement	8W@AI[
tenancy deposit	?PZHMR
tenancy is	8gHXI0
tenancy start	K?GYKZ
tenant	6gGC2V
tenant .	:[?BDX
tenant :	>_6DAW
tenant and	GNF_M=
tenant may	?cLNM@
tenant of	WEA<JX
tenant ⏎	>gECK<
tenant's	QU<[JD
tender	B<a^E<
tendrá	=fB>C<
tenner	J=BU_9
tenni	^J>N@:
tenni club	^7BSE?
tenth	a9<>XE
teresa	PR[<F<
term	]l5C9?
term .	ISR->Y
term :	]Y,O2B
term are	l@B>B:
term assurance	=aCVKC
term due	XEETK7
term ends	[<KDJZ
term is	JkGFC6
term month	KaEAHA
term of	JRF?I[
term on	<j;>GD
term visit	IDDEMa
term which	]T@FD@
term £	gAB>F=
term ⏎	Na4R<E
terme	;gC?D?
termijnen	SAZ@HB
termin	YK545W
termin :	<:@@Ee
termina	2O;a?O
termina el	;aAQE>
termina il	=4D]EV
terminal	S3?XFa
terminant	>>=fD>
terminant par	>>=fD>
terminat	8j@NG9
terminate	Pi>8D>
terminate on	?iA@H;
termine	BeE=I:
terminée	A?Y?E]
terpstra	aNQ8IB
terpstra ⏎	aNQ8IB
terrace	GV5<aQ
terrace ⏎	W_CKJ;
terrier	BYJ@L[
terug	)>nE4C
terug .	8MbTA1
tes	CaE7CM
test	Gb2"Eb
test :	>iGBHA
test centre	IeKJH6
test certificate	LaONOA
test due	>ODAEa
test from	AiHIC5
test on	F@]BET
test ⏎	IA@:>c
texa	Eh?<=A
texa ⏎	@[FFEV
text	'PJMbV
text me	BNHD@]
tf	UC@IH[
th	[NAK@P
th .	B;,d8Z
th and	4EQOLa
th ave	?]J=M_
th day	1aEBFZ
th dec	i@C?A;
th december	K=9ZUR
th feb	XGE?DX
th february	DG^Ma9
th floor	8Y@AH_
th jan	N?[ARJ
th january	]>JBLI
th march	T^TC:8
th october	FGGJMa
th of	VR1]=;
th so	a7a5?9
th st	SJJ[O@
th ⏎	G>EZH^
than	eOR(H?
than .	RI[BK@
than a	>[XDIK
than april	OSZBE=
than december	d8E=?V
than february	aPJ3OL
than january	V3[;a0
than march	aZBEM?
than that	VXEMJ>
than you	d8?V<H
than your	M_<DFQ
thandeka	GeCOG8
thandi	f5.8=^
thandi ⏎	W:C7B_
thank	=.:~/F
thank !	UE=a=;
thank .	2aQZ@.
thank for	7RFaBR
thank from	3EAmG8
thank to	A@D:=k
thank you	B#>z;Q
thank ⏎	CRGaJ?
that	Zs>K87
that .	QhIL+"
that :	Z9KFN^
that and	BcIJKB
that are	PeJEK8
that come	9lA:?<
that date	^Z42AO
that day	PgJ+-K
that has	DKGIaC
that i	5WC[IS
that is	aPI+9P
that it	]T72AT
that leav	G:Z=Ja
that make	UGA<WS
that morn	XKQ>BR
that night	QdKAC>
that no	AO@aBA
that one	VU@PW<
that our	ObC?B=
that price	<?GHe@
that take	T:?Y<S
that the	RHLZ7S
that time	Hb<@?I
that unles	bJBDJ=
that was	=.BeXN
that were	@QE_MG
that will	=eBT@8
that without	GbMMNA
that would	^J?RE>
that you	JLO[?F
that you'd	T^?@G@
that you're	=VH_J9
that you've	DHFeG5
that your	KfCOA<
that £	d8W@E<
that ⏎	<aMDAU
that's	WJOa:3
that's a	S@aQ@;
that's all	C6Ae@N
that's the	U]D@H?
that's you	8D@iC<
that's £	^?]9<5
the $	a=Wa."
the %	AbHMFC
the above	?^7RFO
the account	X#Wa2A
the advance	LIaCD?
the agm	cS?=@>
the agreement	Dh8IEA
the amount	HIbOX6
the annual	X?9;D_
the application	K^@CLU
the assessment	GEOaF;
the autumn	EXV<AT
the baby	>[W>T7
the back	V4<MOa
the balance	cY:U7*
the bank	X/NaL@
the bar	d9;L?M
the barn	aQBF@=
the barrier	@ZGVBJ
the benefit	@VaGLD
the best	HMS>NY
the bill	N6Pe?,
the bin	C>W[IZ
the bins	K?FYJV
the blood	>AIHGe
the blue	VCW8@V
the board	B@QQM]
the boiler	Q9B>Dc
the bond	DPQ?[H
the book	u:<K/>
the bottom	@aK]J:
the bowl	?@?]OS
the box	EMU:>Z
the branch	ST9<YF
the budget	QK;^KD
the build	EeE<D?
the buyer	5;<VcH
the captain's	[DFU?C
the car	7[GXSG
the card	;cb=8E
the case	CR8AM^
the cash	WSLRL9
the certificate	>SCUYL
the change	TDQ@KV
the charge	n4;O@:
the check	M@^SFH
the cheque	GEbDE>
the christma	N7YR;N
the claim	Q<L;B_
the claimant	]?QN>D
the clas	HaEFBK
the climb	LV@a=9
the clinic	>=JFIf
the close	WY@DKF
the club	dO:>S5
the clubhouse	VGU@EK
the co	H=KaN8
the code	RPQ9TK
the collection	9W]VA9
the collector	aBSDG@
the committee	DA6J>g
the community	OD=FE_
the company	ARY4<W
the concert	9:TYAZ
the content	cRC8G<
the contract	]D;[EA
the copper	Ib8Z:.
the corn	H9V7XS
the cost	[5QUT:
the cottage	aMW??:
the council	>[89@^
the council's	Y]@DC9
the counter	VBTH:V
the country	K[<;[>
the county	NK.^:O
the courier	<9DeX=
the course	b6DGAT
the court	Z4P]9>
the credit	<ZOa60
the crown	C?I_IN
the current	9bVFG@
the daily	=bER?@
the date	=W=aPM
the day	UU9U1P
the debt	h@@?C>
the defendant	ZKRFH<
the deposit	eII0M@
the desk	AcFYE=
the difference	LB^OD7
the dinner	FA<UG]
the direct	XJ<XHC
the director	<G^GHO
the disc	=dLHIB
the district	@HHJLa
the door	H+-D^d
the draft	_A@?DX
the draw	SL_7P2
the driver	==k3EI
the drum	W9X==Y
the due	HIAdJ@
the earliest	YZKGL=
the embassy	T@>]FG
the employee	JGEMNa
the enclos	;XTJQL
the end	KaBRD?
the energy	PD@GM]
the estate	S=a:DB
the even	^A>CBU
the executor	7IXaLQ
the extra	>UTN@T
the factory	9YAX=V
the february	Y=>S>P
the fee	n5;L+K
the fence	TEaB@B
the file	[SFPG<
the final	6KPWXF
the financial	?^GDNU
the fine	aHKEKD
the fire	7PU7D_
the first	e<^KM+
the fixed	A]HG>S
the flat	@]R/;X
the flood	<_XIK?
the floor	Z>QF@M
the flower	BIGKJa
the follow	9P<MUa
the food	bBBLFG
the form	HJ=VXN
the free	-U2XXD
the friday	eJ7<FE
the fridge	Q=P;GV
the friend	9aF]ED
the full	YUa:6C
the gate	Jj>*PC
the glas	NDZ@EW
the grand	E>WKUX
the grant	SOR@ER
the gravel	fCFC@>
the green	RR?YL<
the greenhouse	[?CRHO
the gst	JFVCZ@
the gutter	>FIULa
the half	WEY9?S
the hall	b?=>BQ
the harbourmaster	P@CaGC
the health	<]LKHR
the hear	_@6JXG
the heat	=BWF[P
the hill	R?IXBS
the holiday	]2MLML
the home	?OUCaD
the hospice	XEL=AU
the hospital	NRWO<<
the hotel	]@IGIS
the hour	>]W@<L
the house	CQHXa7
the hut	cHA8@O
the instalment	664sC2
the insurance	H]@HKP
the insurer	NbC8CF
the interest	GAAJDa
the invoice	J?AaGH
the irs	SF@KKZ
the issue	6M9a@N
the january	:LeDJC
the judgment	8I:dJQ
the keys	Oi<LN(
the kitchen	E<<VE^
the lads	a><>9Y
the land	F@H]JQ
the landlord	Ie8/=N
the last	V_H^2%
the late	U3aLN9
the latest	o,X-1;
the law	YaG4BI
the lease	=u?7A4
the letter	?JKaMH
the library	V8<8Pa
the licence	QeGBB:
the lifeboat	;@WVFY
the lift	6>87aa
the lighthouse	=EHPBa
the limit	R^IFH>
the line	T_DEG;
the link	<_B=a>
the list	WG2TUF
the little	>RGIa>
the loan	?a?WC?
the lock	Gc=U<C
the long	REH9SY
the lot	I<9^_3
the magistrat	eIHCJ=
the mail	;CaWE5
the main	<bC>DO
the management	MI>[KM
the manufacturer's	GaMMFE
the marriage	GCGEHc
the matter	g8>RCD
the meet	GE?@Db
the minimum	Y=GBK]
the money	aRa<P"
the money's	RCLAa<
the month	eAYDL3
the month's	T;?[HT
the monthly	@aFUK?
the morn	d4U:OB
the mud	Y;;a<K
the museum	NC>V>[
the name	R^NMF8
the net	QHVSM@
the new	@KND>e
the next	7UZPGQ
the night	aR4E5R
the notice	R8=bDJ
the number	_aD:K(
the offer	G7^=];
the office	LFUF.Z
the old	<J[83b
the one	RGGR1]
the online	MS=CC[
the only	CAJIJc
the open	aKB>>M
the order	>EIUM^
the other	nDU<,9
the owner	LZ5M=V
the pack	EO<dD6
the paper	^G/UV;
the pass	:bE:CQ
the past	BdBIJ@
the pay	>@VXDQ
the payment	B1eBCW
the period	NP:TFT
the person	L=UKH[
the phone	]RY,2F
the photograph	C]DUJ@
the pink	_R?;GJ
the place	[NVFI<
the plan	%nRH8B
the plant	SG=ZA@
the playhouse	FW@VV<
the plot	@ZC]E9
the police	<aF;QR
the policy	VSHaK6
the pool	]F;S<I
the porch	:Y9TEQ
the portal	AZ>DDX
the position	BDAJLc
the post	88_aKR
the premis	@bNOOC
the premium	QKV<MV
the presence	A?JIKe
the price	:C9Jn1
the program	JSD^E?
the promotion	>7DCj;
the property	A]?VJI
the pta	8EDEaW
the public	NY?OPA
the quarter	GDAaKF
the r	P?@]HC
the rate	aUKKT:
the record	?OFZJS
the red	:TFUEY
the reference	?]FADV
the register	7aBOFT
the registrar	B?JKMg
the registry	^?SEDE
the remain	oN2<80
the reminder	7A>cBY
the renewal	8ZH_C3
the rent	S5[0Ba
the report	JCLJOa
the republic	_NWCG6
the respondent	L@]C>N
the rest	j;GAFC
the result	<<F>?i
the reverse	aHHHKA
the right	U@Y2IZ
the road	SaF9@D
the roof	?:XQ?]
the room	XUAB@L
the router	L=Ea@U
the said	ZG<ELY
the salt	@;O<W_
the same	DQCE@a
the scaffold	@PEGSV
the scheme	PXR/BN
the school	b88X4N
the season	SE=PPT
the second	d*Z;7C
the secretary	5hCEFN
the sender	_A9A>[
the settlement	aGCFJE
the shar	QDaEG>
the shed	F^DaF3
the shelter	@GIFZV
the shop	cI4=DH
the sign	;ASPF_
the sim	BgIC?>
the site	FaEEIF
the slip	O[>P?H
the special	C@KHaV
the spot	K_CTA:
the spring	_O;QR6
the st	dEP4:K
the staff	JDAGIa
the stair	.D24Bs
the standard	@fG>FB
the start	AC?TJ_
the statement	JC>aJJ
the sticker	?kC<G7
the stone	TFBZI<
the sum	Z7CWRH
the summer	OhE=>;
the surgery	?dG>?F
the system	b>?EGQ
the table	X?YDAK
the tax	a<2VIK
the tea	^BE=@S
the tenancy	9]HWHD
the tenant	4k9@BN
the term	=hHEKF
the test	cS=:AD
the th	TP5O=U
the third	S1[R=G
the three	T[8W74
the ticket	CaTX@2
the till	E6B?[^
the time	K[69AZ
the title	[?<PEM
the top	K=JGAa
the total	]F@=MX
the tour	[CWGI?
the town	NED<Sa
the transfer	>XPJWB
the treasurer	Y??^D,
the treasury	ZK?INY
the truste	6Aj<CA
the two	>K^U@J
the undersign	D>LKMf
the unit	CQS5O^
the usual	STV:=P
the value	M9_?R=
the van	[B>>UR
the very	[@@=CX
the wait	^Y6I1G
the wall	XS?AYA
the wash	AKIF=a
the website	@NHGK_
the week	^@N>GR
the weekend	bHHAFE
the weekly	?TKWNR
the western	O9>C[X
the whole	OQ^^4%
the will	A?SZIV
the winter	7ICBTa
the work	U936Ud
the wrong	>G[VJA
the yard	bEEEBK
the year	[4RDAX
the yellow	WC@9F]
the £	Z"SaA:
the ⏎	];VD9X
theatre	AUEXZ7
theft	<OVBD[
their	JEa6)e
their name	L=GIL_
their own	8]DBFW
theke	[a=AA7
them	HcE=FQ
them !	BQ]OE=
them :	D^XEL>
them and	[F?UK@
them at	B>NMXa
them by	>Va;EN
them for	NNZ=S@
them on	f;;<>S
them over	@bIIJD
them to	KGXA;]
them up	PcC=@<
then	Pm2B?A
then $	T[JH>E
then .	QYS;<H
then and	bC8:JW
then every	>XZB?T
then if	Y_C:B:
then it's	?HDV<_
then on	aW>GK4
then or	]UHCE>
then the	7f>?CW
then to	:gED??
then you	>X@XHN
then your	@LC_@:
theory	]<HEB[
there	*JgG^J
there are	HN?QaC
there by	>QeDCF
there is	=@fIFU
there was	L>]YK:
there will	;[:=D[
there'll	-GTTL]
there'll be	-GTTL]
there's $	PR@<QU
there's a	Va<>>N
there's enough	cAABJD
there's no	F]_9IE
there's noth	#"5c/r
thereafter	_UAGP7
thereafter .	MQNaH>
therefore	_NOI:<
these	BXBB4g
they	AfFB4S
they are	J;7Q9e
they go	LUI@EW
they vanish	>eC@@>
they were	]:J7=[
they will	LdODI9
they'll	@YNU2O
they'll be	JVTY=8
they're	dK1-])
thing	GIOV-U
thing .	>:JTFb
thing are	aPJIM?
think	6RM(dT
think about	FFEFaB
think of	9JDDf>
think we've	<@aGKV
third	WE[;@Q
third instalment	e>CDIE
thirty	NYD6PU
thirty days	^RA=DO
this	DR:TcL
this .	<^PWFE
this :	iK>9H<
this account	jFH:JB
this agreement	BdF<GP
this amount	f:Q.FG
this as	@aGHMC
this bill	JE:eF1
this book	]BGJ?U
this by	m?<L99
this card	=a7-RS
this certificate	<BY<Bc
this clear	LC@aJ?
this copy	:?AW?b
this date	AeKIT<
this deal	><HCd@
this for	W:<PAb
this form	<OA?Ed
this from	?LJbLA
this house	AcH>FC
this in	>EZVMS
this invoice	fAK;FG
this is	J=FRHa
this isn't	Q>16Y]
this letter	I9HENg
this matter	=EIVaM
this message	A_KRI@
this month	a@RGE7
this month's	ZA7SEK
this must	dJAKN<
this notice	LJ8I@a
this on	6CUZEX
this one	ZaRU;#
this order	PD?aFA
this page	K^==MO
this payment	]ZJKN@
this period	4O^@JT
this plan	O_E<HI
this plot	7SAZKN
this policy	AdKEKJ
this portion	dKMKO>
this price	64B>o6
this receipt	:=?aWI
this sum	g:M@G:
this summer	J[EZH=
this summon	EBILHb
this tax	EGHFEa
this term	PLX]D4
this text	>RNC^@
this th	9PIFId
this time	R]R-8N
this to	E:U;B^
this up	^@ANW8
this voucher	>E[@VX
this week	FE;:fH
this will	>NMZJM
this year	TLWY*@
this ⏎	CKIBKe
thistle	:FAXYT
thornaby	SGN?CZ
thornbury	T@RG;[
those	fOS%/H
those who	Z5^?9I
though	_Z>@98
thousand	(KX[YF
three	]_D'^+
three days	[LW=D<
three hundr	=FHOKa
three lesson	TILLX?
three month	DF:WaB
three week	ab=64>
three work	HBaJJ@
three year	)rPH48
threlkeld	ANIZY:
thrissur	DADALd
through	9ZGM[M
through .	8aASLO
through :	LaBBV6
through a	V]GCD;
through february	3_=UKD
through jan	=8Aa<]
through march	>aJD>P
through on	O8SX?L
through the	kDN)U@
through to	<g@EB:
through your	'GW_UH
through ⏎	<Q9<T_
throw	689H^f
throw in	CQHEa;
thrown	><JEf=
thrown in	><JEf=
thru	EY'2gH
thru .	E:BRPa
thru feb	:VI@a=
thru ⏎	BaB>BO
thu	G=7F[a
thur	='OSFa
thur feb	8>]6@^
thur jan	A98JIg
thursday	a4NELQ
thursday .	^aE=M5
thursday february	a687<a
thursday january	J1WV@X
thursday june	BHB?Kb
thursday march	U6SaTA
thyroid	E?EYKT
tick	_AEU-O
ticket .	JR8<Ba
ticket :	T@Da@?
ticket are	aL;5WK
ticket for	;;?aXV
ticket from	DOZCW<
ticket number	CDW>Ia
ticket receipt	?BB^HO
ticket to	UGYHP@
ticket will	USTRC8
ticket £	T@R9QS
ticket ⏎	U:P:Ka
tidewater	H]9KOI
tidwell	hPa37%
tidwell fence	[M[?H4
tidwell ⏎	QUYE?<
tidy	Z6@SGT
tie	TN=4>a
tien	5aZO>8
tiene	TJFU:L
tiene que	U6NSAQ
tierarztpraxi	XS<SGB
tiger	VI[E@@
tijd	7r:0?9
tijd .	?bA=DH
tijd een	BgFCH8
til	7T@@Db
tile	MZ13Ia
till	AP6@p?
till .	0>50a_
till dec	;E>:f?
till december	X>BEa=
till feb	EPBM]>
till february	4VDCi2
till jan	Y<BXCG
till march	PWBVQ2
till noon	TBIC<[
till och	;P<W6Y
till the	QST8RC
till we	8>i;L;
till ⏎	BVDZY9
tilleul	BYF=Fa
timber	OBKYG@
time	QVGC=a
time !	YMa:B@
time .	J<?MLe
time :	J2ADGm
time before	7PC]BZ
time for	a=[9@8
time in	WOBbA1
time on	QbGSC0
time so	T_GFK=
time to	TaO7=D
time up	aBJBJQ
time with	>FJaK^
time £	[BAYL@
tin	]S88YC
tip	TN6Y:K
tip :	X?JYMB
tips	9EdFCO
tire	FBaM?@
title	T1CB/p
title .	GFID@c
title number	D?LIJd
titre	:[>Q@L
titre de	CdFDF:
titulaire	EcIEF?
titular	>T/c=J
titular :	Ha7X@G
to	JK_:NT
to %	@=@C^V
to :	FYXD>R
to a	VRU1QC
to account	6KXXJP
to add	ZBC?GY
to agree	dE>ELB
to all	7Y97Rg
to am	?>G@@i
to and	Va2AK@
to another	3T:_QL
to answer	?BEFYY
to any	QaG?GN
to appear	Y<A6WP
to apply	XSQM:C
to apr	_AI=K[
to april	%*0YPp
to arrange	BHCY@Y
to arrive	j<5=>G
to ask	AO]@BP
to attend	ABGIGd
to august	IJ>:Eb
to avoid	]J4Ga0
to award	EFbFE?
to be	hNP/;H
to book	:C@?Qd
to borrow	@VD>ZF
to bring	AbJIKJ
to buy	NCYGW>
to call	4;ZTWX
to cancel	JAIS=a
to carry	HYB>?V
to certify	?BU<Cd
to change	<U;IAd
to charity	?JJI@a
to check	Z8^07[
to choose	:[@E?^
to claim	/;_P[L
to come	F_UM;H
to confirm	2[2K>b
to continue	:f?9X6
to court	ZDG=JW
to cover	?a@VL?
to date	R/CUCZ
to days	_Z>=HG
to debt	bEFCHE
to dec	a;CJQE
to december	@WXMV=
to distribute	<JeGKA
to do	9.SgIX
to drive	R_97X2
to end	CKG8Ua
to enter	ECIMHa
to every	O8O<^R
to everyone	;dFCAJ
to extend	>lACB3
to feb	CQT4^F
to february	%eNZY8
to file	TUEFU@
to fill	AE]YJ9
to find	UMINY9
to finish	=IEb@D
to follow	aG@BDO
to get	aW49LL
to give	aLO2PC
to go	TB"HQd
to hand	VR=]J<
to have	[^F@N/
to hear	<GFNKc
to her	:AfCB>
to hold	pBH21?
to holder	Q=aE@9
to how	BBGHCd
to inform	=MPEWW
to issue	cDIJKD
to it	eH<3BR
to its	Dk;?CQ
to jan	JE?bZ/
to january	4Pa8aS
to join	ABHGKe
to july	Y/UU<N
to june	PUG=>U
to keep	Ux<>?"
to late	eLADK@
to leave	2g9Z=8
to live	<LWXV?
to lose	:a<Z?8
to make	gR5MB@
to march	)T>:bZ
to me	n==?=9
to measure	I?HFaL
to meet	E<BD[a
to member	>>[FK]
to midnight	[UC9W;
to miss	cTDGK8
to month	/cC=?T
to mr	^A-5>^
to my	Q:EFDa
to nov	EERVY?
to november	?bXECA
to october	NaCEE@
to offer	MZ7>?[
to on	>>CHLg
to order	?EEA_Q
to other	cMA?ED
to our	KKE7]U
to patient	IILCLa
to pay	S(BtF6
to pm	K:72Aj
to put	OeT=;7
to r	aN>>GF
to reach	VA[*OS
to receive	ADl4W-
to relight	G?EKGc
to remain	T^A>GH
to renew	Qb0G8I
to repay	k;7UA:
to reply	G8G?Kh
to return	eG6SH;
to ring	8NY_C9
to run	DXGHX<
to say	0^WZ6;
to school	VFGD?Z
to see	XaEM'I
to sell	?aU>[3
to send	:=_Xa/
to sender	<BFIe>
to september	THY>QD
to ship	bNNEO@
to show	;ZaCF<
to sign	MLQ9AZ
to somebody	]>=DBT
to someone	W<GWCQ
to spend	B?Z=LY
to spread	b:BRC@
to st	TNB>DZ
to start	cEC>9U
to stay	Kq<F7"
to stop	B[0_AG
to take	OMQP^,
to tell	KgY:I7
to tenant	I7b9FS
to th	SNMI[@
to that	NI[NK;
to the	f;K=?Q
to this	5;SWDa
to those	a??GEO
to three	@?YKFa
to thursday	B>EKaU
to turn	R=XVCE
to twelve	KeLKH@
to us	YY@+a?
to use	DaL@EM
to vacate	>M@eD6
to visa	9CY[=O
to vote	U>IIDW
to whoever	?fHID<
to whom	>:YDLa
to work	9]ZQF7
to year	<A>@Ef
to you	":~"5?
to your	%1~OAD
to £	Y2TSN@
to €	h:V:I6
to ⏎	NW>4RZ
tobia	7]UV;A
tochter	VND?[9
tod	]PP>K>
today	HO1PaH
today !	P=CAf6
today .	8J5a0a
today and	9L;^^6
today ⏎	ZB9:aJ
together with	6ATWQZ
token	K^QS9E
told	;?Dm1N
told .	D==OG_
told us	H=Ta9P
told your	=CBeI=
toll	O2AZTN
tollgate	QkB;G3
tom	ZP;:>X
tom ⏎	R]B=HQ
tomasz	T6VZBD
tomasz ⏎	d<NDGI
tomato	R<CS]N
tomorrow	U;:=]G
ton	V89_;A
tonight	U^V8<6
tonn	9TE^DL
too	W;OH[B
too !	U^@:=>
too high	_GEVG>
too little	3JkAM<
too low	8I^WJB
too many	YE<DHY
too much	b18DYR
took	E]LN.S
took out	BfCGG?
tool	<EUaPN
tool library	=N[@FU
top	V<2NPY
top it	_?F>V@
top of	WAZ9GP
top up	TP-U/R
topp	C?GSKY
torch	OA@D<a
toronto	CHBaLF
tot	AL"ZWQ
tot qty	OPP@Pa
tot ⏎	[YA=DD
tota	VLM[N?
totaal	OB;]B@
totaal €	OB;]B@
total	d3<d9Q
total $	dJ?J3F
total .	a@CNFA
total :	=@9mFH
total amount	e=B@LS
total amt	aLIBOD
total charg	=@;RId
total deduction	CGdFL=
total due	d<OM9>
total from	KML^O?
total incl	BFL^X<
total inclusive	MNOaNC
total of	FECCMg
total paid	@^KZK9
total pay	IGHIMa
total premium	DgLJM<
total qty	IMMhM;
total rm	IJNjN8
total rs	_5=.Ec
total sale	KKNjM9
total security	A[HRH@
total tax	NA@DJa
total to	MDQ:I]
total ttc	f>:7@T
total £	Y7.aH@
total à	cCLCMC
total €	K*PV1Y
total ⏎	M7;eES
totale	[38RCG
tote	EaGHX=
touch	JDWV?R
touch .	?[aCH<
touchstone	aNNKPB
tour ⏎	SCBTW>
tourist	B_UAK:
tournoi	Z9GVDF
tout	E>VB[N
toute	HW@4a3
tow	^^952I
toward	a:WKV.
toward the	i;RF41
towed	aREB?D
towel	Z9FCJZ
tower	NZP?RG
town	CJBBPc
town council	JK<XET
town hall	GRB7@a
town of	W;E<>_
town ⏎	A<FU]K
toy	MA<8Ca
toyota	FaI?JO
tq	FJHaMA
tr	<PIUWV
tracker	YEAZO@
trad	Ta=ABN
trad ⏎	ZHHYN@
trade	BQ0/Y]
trade in	O9=Af;
trader	aB8<a8
traffic	LP@LEZ
traiga	UX?@BH
trail	=I>ZY@
trailer	aW@@9U
train	8bOL7R
train and	QGF]M=
train on	?7Ta:Q
train ⏎	UZA<QA
trainieren	?DEbF>
tram	@K@FAa
tramitado	@:Dg=<
tran	RT?IBP
transaction	R;=HGc
transaction date	NFG]N@
transcript	@=KIId
transcript ⏎	@=KIId
transfer	Q"eCa<
transfer .	dFB<DQ
transfer :	RJ<HL[
transfer before	SAY6SC
transfer for	:=AUV[
transfer it	a@WF@:
transfer of	5>GcGV
transfer on	A:l9?8
transfer the	[;G:[7
transfer this	MCc6?=
transfer to	QIW:^9
transfer ⏎	7EIfJ>
transferable	BjGB><
transferable .	BjGB><
transferencia	K:<aE@
transit	KC?WJU
translation	X@WBKR
transport	Q[7Z4B
transport ⏎	@aKIJW
transportation	KY_MO<
tranter	ACRK]<
tratamiento	[?BRF?
tratamiento de	[?BRF?
travaux	PED;Aa
travel	.t@DN?
travel .	FcK?KA
travel card	?^AZD5
travel cover	5VD<WS
travel document	^RFEF@
travel insurance	?c@BV=
travel ⏎	PaDVG9
tre	R<CUIM
treasurer	f3Eb).
treasurer by	aMLDMD
treasurer ⏎	RH;_H8
treasury	RBT@JV
treasury ⏎	^N@IOQ
treat	KU5+aT
treat as	dGGEHA
treatment	AW-HSV
tree	J26FXa
trelawny	=WLPMX
trench	?gFIK;
trente	cFDAIG
trente jour	cFDAIG
treppenhau	aHAFBG
trevanion	NH[8DV
trevor	;@eADI
trial	SV1&RT
tribunal	O<aC?F
tried	fN=6;M
tried to	_U@8=O
trim	fF<9?L
trimestre	T-%g8D
trimestre ⏎	bGFAGE
trip	Pj;6#R
trip :	XVA?JL
trip date	;cDMJ<
trip ⏎	WKC=CY
trish	;ZY@?P
troi	UP[0;G
troi fois	]>W7@<
truck	^L4,a?
truck ⏎	UaD@Y7
trust	VcN:B?
trust ⏎	:a>??U
truste	PFf1=G
trx	@SH@I^
try	W>A=j2
try again	a:NI;L
try the	>=IKdB
trägt	<:?<Bj
trésor	i<@:E@
trésor public	i<@:E@
trésorier	Q@A[HA
tsv	BQSW:K
ttc	h96@>M
ttc :	d?=FG?
tu	Nc(<GO
tua	?0EaC[
tuck	VPAFZ;
tucson	Y?[ME;
tue	O7;S?]
tue jan	<EDaJQ
tues	k5619T
tuesday	U0L"Xa
tuesday .	ST:C@U
tuesday february	:<c@BV
tuesday from	b<>D8Q
tuesday january	9<<B=j
tuition	V>aS89
tuition $	^BU4I<
tuition fee	B>]UFM
tuition ⏎	?FAeMD
tulsa	@CAXE]
tun	@<W^IT
tun .	;=XaJY
tunde	RRa?L<
tune	BQF>@]
tuned	VA>YCC
tuo	=^EUC8
tuo abbonamento	=^EUC8
turkey	9OULZ8
turn	WCLa>H
turn away	OG@CCZ
turn into	_I<>T?
turn off	R7;g:C
turn on	Q@Z:>Z
turn up	62aZPZ
turner	A>BX?]
turnpike	ZHIZM;
tussen	;47<]b
tutor	@@XAG_
tv	X93AaN
tv licence	?OAU[I
tv licens	a5H4Cb
tva	[<;ICV
tva %	THH@JW
twee	YTC<EL
twelfth	TS4Z=G
twelfth night	]DBSA<
twelve	?_T2UD
twelve bottl	ABJFaE
twelve month	K^O66M
twelve week	QgG==9
twenty	G]AR?H
twenty year	CdLGM>
twice	2GIm9I
twice .	8=EbKY
twice a	A>K_KL
twin	X==;@a
twist	>U?>UX
two	Fi@JN>
two .	Q9N@TY
two and	9C@>][
two days	U4LU[2
two direct	<GY?a9
two extraction	ODG]J@
two flue	[8@WB<
two halv	]T<=AS
two minut	Y]HGB4
two month	FW@W[3
two more	>bUBF=
two night	I:YP8V
two part	I>[VD?
two payment	NKTWD>
two seat	<a[MH=
two week	PEL_D:
two wheeler	XNAXF;
two year	+u+"LL
two £	S<?USA
two ⏎	>hC=A:
tx ⏎	@WIFNX
txt	UW;<W@
tyne	NS]9HL
type	9vB1FD
type .	EaLGCE
type :	8jB7VD
type p	M_NNN>
typed	C=IGHd
tyre	NO0JYJ
u	ZDOV7K
u .	:BDfJL
u een	DgC>G8
u hebt	XI?:H[
u heeft	SBWZ8*
u het	^>B4FZ
u hoeft	41[NEa
u krijgt	/2m38O
u niet	4a:WAK
u ontvangt	;;^ZAA
u s	^593Me
u €	^853>^
u ⏎	RWE_H7
uhr	I(."F}
uhr .	U2M6?_
uhr statt	?GJHK_
uhr ⏎	N1:7Wa
uiterlijk	o9P",H
uiterlijk december	aZ9>?9
uiterlijk februari	a<R<B>
uiterlijk januari	U>^8A=
uiterste	IB;a@E
uiterste betaaldatum	IB;a@E
uk	:UHNXP
ul	G@LRN_
um	aOD82T
um :	WJ=?EW
um uhr	OGP5?[
um überweisung	fG?<HC
umhlanzi	9=IaEX
umhlanzi health	9=IaEX
un	5]^.WL
un an	?UB<E[
un saludo	4UWSCH
una	GiS1O%
unable	@eICLD
unable to	@eICLD
unclaim	QBA<aP
uncle	6KaITT
und	MX?BVK
und .	L;CB]R
und der	[ZAEJ?
und gemeindesteuern	ZBVBC<
und ⏎	b@BDFC
under clause	YFRCJ@
under our	MEDaGB
under s	TTAWD;
under section	U>GTIW
under the	UHLP6R
under which	?[HFJX
under your	HFc>ID
undersign	D>LKMf
une	L>3?Ra
uni	AaILI>
uniform	VA@CaE
uninsur	>aJGLO
union of	=A^ZC=
union ⏎	T5=SVR
unique	<>AEIj
unit	eX9GAA
unit .	cDF=GG
unit :	_:ACFY
unit b	a[B;C7
unit c	QLB]<;
unit price	gFGIHC
unit stat	OaIGJD
unit strait	G[A?HW
unit ⏎	V^?IDD
universal	@HVXMK
university	ZA@*<d
university of	_O>4@R
university ⏎	C:BFKh
universität	^AT9BB
unles	e~:"<%
unles it	_ZC7K@
unles the	_NZ4>5
unles we	ZNT@M?
unles you	'~6"L8
unles you'd	dQ<CF>
unlimit	=^L_?9
unlock	NJ1MWT
unpaid	s1%LS2
unpaid .	[9CSAM
unpaid after	bDICDB
unpaid on	eAF;EC
unregister	USETI?
uns	JHJP(_
uns angekommen	N8YXDA
uns eingegangen	HD8fG7
uns kein	fAF?H<
unser	5K;aWA
unsere	8?:a@[
unserer	5S;7;a
unsubscribe	>>BBg<
unter	G5Y5Bb
unter angabe	WDB?HU
unterricht	XD@BGU
until	0m"<hG
until :	3i:D<J
until and	?PBRIY
until april	5L?QL^
until august	@P[9EU
until dec	@MH:[R
until december	PV@TDK
until feb	K[ZGG;
until february	<l;#g)
until it	TG:XKV
until jan	^>VY<2
until january	TS"VRI
until june	JU82^J
until march	4i"=VN
until may	1W:K:[
until november	2VU6SW
until september	<VB>B[
until the	OC*WVR
until then	E(M]?h
until we've	j>;;Q8
until you	6[X2AT
until you've	X[IFH?
until ⏎	1[FRe"
unus	2k^+5-
unverändert	J9V<B^
up	KV:VQG
up !	DZKB9S
up $	Q>IaIB
up .	?.InQM
up :	I9VTEY
up a	XAYF@L
up after	@@D?Xa
up again	PaE=;J
up and	V]>2Z7
up before	^:P8_0
up by	^S?;V:
up for	H<5DSj
up from	/R[]7@
up front	[@QLZ'
up in	RHaN89
up is	8MCEEc
up on	EsAFJ.
up or	RQXBB>
up the	8B+n2U
up to	>o3FVA
up until	<BVQ@^
up with	c7?7NO
up your	^KM5;Y
up ⏎	gQE.EH
upcom	BIDaDD
updat	3LJZ@a
updat our	D;F=Kh
update	R:V%WX
update our	N^MJJ@
update your	a9:5d4
update ⏎	9@[<>_
upgrade	TX81_0
upi	<WKe;:
upkeep	dB<DFB
upload	KA6;Rb
upload your	>D?DGe
upon	cDK2IU
upon receipt	aLEENC
upon the	aCHHLK
upper	R>:XAX
upright	;S5Y<[
ups	NUNRL:
upto	[M0MZ<
ur	QFB??a
urban	VWNTI@
us !	6MSVRS
us $	Q9ZSE;
us .	ONSMS>
us :	L=LFMe
us a	PZI28V
us about	X>C@C_
us again	QcDCK9
us and	AN[;YK
us any	B@?cFO
us anyth	B@E[N^
us before	]O46MT
us by	gP66"a
us for	0uL04;
us have	u6I6;)
us if	;aK8QO
us in	;CAY@e
us is	9F_JLY
us know	/_WK6Q
us no	G>DIJe
us not	BbKKND
us noth	;FF^ZC
us on	JRZM,J
us since	^E_HN:
us so	OX6[B?
us that	O/?e@M
us the	cI/HTI
us until	NdCAC:
us what	CU>IIa
us will	=^@WJ<
us with	fFEAI=
us within	cIJCK?
us you	55VTLc
us your	^>KDX<
us £	fHCAH>
us ⏎	<AXAYU
usa	FV88;a
usa ⏎	TbAAH@
usage	gTB5FE
usd	:R3Rk6
usd $	HaM=OD
usd ⏎	G]DZG@
use	Be%:Dd
use .	?H<ZJa
use by	7L=VXQ
use it	(i22FZ
use the	g43=5i
use them	;jC?>9
use ⏎	^Z?IDB
used	BhZI0>
used .	@[c:H?
used by	8aaBC:
used up	YX2O:J
user	F4;aVG
using	N=AY<^
using it	S@ACE_
using your	L?UaLE
ust	M@A:Y^
ust .	CFB=aa
usted	9SY8EZ
usual	IJa1<b
usual .	K8[6Ba
usually	@8BEZa
ut	ID>YBO
utama	IKNgN>
utama ⏎	JKNdN@
utc	;aH@CX
utility	_NKE@U
utr	ONP>LU
utr ⏎	ONP>LU
utrecht	FX=:KY
utrecht ⏎	;^E?MX
uur	(LH'Vg
uur .	AU@@AY
uw	DTPQQ<
uw abonnement	APAaF=
uw nieuwe	NN9RBV
uw opzegg	A4@aEV
uw reken	F;aQ?:
uw verzeker	@O@;H^
v	=UMKTN
v .	JUXMM9
v :	?@DNBa
v ⏎	EW;E[>
va	;TJ8Ba
vacat	NPD_G<
vacate	>O@eD4
vaccination	7C<5;r
vaccination card	FDJECa
vaccination record	I?IFNb
vaccine	W3D;Af
vaisselle	<G>X]9
val	;?IUOa
valable	0a2-aI
valable du	<a>;aH
valable jusqu'au	>O>8ZR
vale	JI=ZY?
valentine	T?DF]>
valentine's	KBABa:
valid	%o44j2
valid after	9fC9L;
valid for	2W>?Ta
valid from	8]=SNH
valid thru	?^FAS;
valid till	IX2OHO
valid to	/RP?ES
valid until	9lH/a#
valid up	HcMLM>
valid without	BBMLJb
validity	@jD@I<
valle	ZA8RE@
valle ⏎	ZA8RE@
valley	ON7ISY
vallé	@WUAIR
vallé ⏎	@WUAIR
valt	LQ>RGR
valu	9CbDRI
valuation	Q2LKMZ
value	>LS#Za
value $	d7A?FU
value of	J<]KW>
value rs	@TPGJS
value £	RZ:BAY
value ⏎	SH@CIX
van	JT<YV?
van de	W0PL;Z
van der	P[C>GN
van je	HZ5^:4
van ons	86R:@f
van rensburg	KSTUJ>
van uw	NR6a>7
van will	>XZDU<
van wyk	W?O]I>
van €	S@N^O"
vanaf	<4[AIb
vane	@aHDDT
vanish	?j>::7
vanterpool	?]WBJ@
vanterpool ⏎	?]WBJ@
vanzelf	5Z:T>N
varga	9HEAKd
variable	5hBAU8
variable rate	=iDB>=
varifocal	E;aa<9
varifocal are	H?]UB<
vasseur	YB@VE;
vat	r.7;RP
vat %	_EG>IU
vat .	DFL[X:
vat at	SIJ>H[
vat return	JG7GEa
vat £	tC85@4
vat ⏎	a2R5TN
vault	<]ZJLC
vaut	Z?I@]@
vecino	aK;7=Q
vecino :	XO@<DT
veel	9WWXE3
veg	W69WPQ
veh	[SILD?
vehicl	Dc:-9Y
vehicl ⏎	HXB;DV
vehicle	Cm8Q>=
vehicle :	YW8B?N
vehicle is	QT@IJT
vehicle licence	DaMGNA
vehicle no	GaLFNB
vehicle tax	HVA^I9
vehicle ⏎	<VKSGS
vence	aVA8A9
vence el	cJC;D?
vencimiento	aZ7FA<
vendor	GDaAV>
vendredi	N;AV<V
venir	[4D:@^
vente	VLA:WO
venue	AFH@Id
ver	DaI>HJ
verbrauch	_:V7E7
vereinsheim	a=SK9<
verfahren	EC>cH?
verfällt	6g37O5
verhoeven	PB^@EB
verification	CB?BKf
verification of	DFCKNa
verify	CT@DaQ
verkauf	C>aCZ?
verlengd	@cBQD4
verlengd .	DgD?D7
verlengen	:j<6CD
verliert	EbHAL<
verliert am	EbHAL<
verlängern	3f<7@K
verlängert	-a2H8V
verlängert sich	9n>/@@
verlängerung	=iC>F6
verlängerung bitte	@bIIH<
vermieter	FaM6DJ
verrechnen	7Cd=JW
vers	L6TW:P
vers le	=8Wa>U
versammlung	PDVF@Q
versement	J8bI<7
versichert	6g;2=T
versichert .	:_A7AX
versicherung ag	OWP1GN
versicherungsnummer	W?]9E<
versicherungsschutz	W^E@K>
version	5O:R9a
versé	G4j,9J
versé le	L;i5?1
vertrag	"[*g6=
vertrag zum	@a@QI;
vertragsende	:WXV?0
vertragsende :	<OYXA6
vervaldatum	=;<bFW
verwarnung mit	iEBCH4
verwarnungsgeld	[96];C
verwarnungsgeld ⏎	fGDDI7
verwerkt	>9WXEW
verwerkt .	A;XQGY
very	RMROI@
very good	>aAZBD
very latest	aJDGEC
very patient	O=WIKa
very sorry	9^TTDH
verzeker	@O@;H^
verzekeringen	:e=>B=
vessel	Fa?R>E
vessel :	A^D[F<
vet	>XFA?[
veterinary	IS3jB)
veterinary clinic	FHGcL=
vets	ZH,R8R
vets ⏎	X9;UAP
veuillez	THa9CM
vi	C65d;R
via	aPIS4&
viajar	?eC@F>
vicarage	U?EGE^
victoria	JWA@]A
vidal	?[GHIP
video	<=A>a[
viel	;@aWGM
viel entrichtet	?JaGLI
viele	<bGGEF
vielen	M=?[ET
vielen dank	QDC]G>
vier	EM<9bE
viern	aKAD@?
viern de	aKAD@?
view	I>.ZWQ
vigor	7[D]C9
vijay	;UBQ^;
village	Q7A=Lb
vin	.Z>-8l
vin :	;aH9IR
violation	ZO@ZE5
violation ⏎	eFF8JB
virement	/-tA09
visa	9ZHd5I
visa $	4F^DBa
visa card	=aDULI
visa ending	;EFQH_
visa has	SWUAK:
visa on	V?<^C=
visa ⏎	TO8a?3
vision	TGP@HY
visit	Gh:Q8I
visit $	YHFXF@
visit .	5RCXFX
visit :	W?@VLR
visit jan	WFAWI;
visit of	WBULJ:
visit on	MBAcE9
visit pass	IDDEMa
visit the	KdHIM<
visit ⏎	KbV65;
visita	U5BUBW
visitor	KcA19M
visser	=WFMLV
vito	QA=aCB
vivienda	NUZ@E>
vk	KBIaJ@
vk surybk	KBIaJ@
voaz	aCB8CR
vodalink	?aEVD?
voice	Y@EYJ=
void	)_E_a%
void after	/hO4P0
void if	>;C>bP
void ⏎	>GDdKA
vol	C>=Q_E
volgende	74M8Rc
volkskasse	:XT<FX
vollständig	;:>^H[
volunteer	IBAB>f
volunteer ⏎	@CGHAd
vom	97DbR]
vom .	91I^aY
vom bis	;W->ZR
vom ⏎	J.Ka)T
von	F,L]]I
von bis	T;N=QS
von eur	N0U'aG
von euro	T4CT_+
von ihrem	_>2[@6
von selbst	9J:3Ya
von €	Q&]TO#
von ⏎	8PY=JZ
voor de	KV;RAO
voor het	c;<RD9
vor .	NK<UCU
vor ablauf	?VDBIY
voraussichtlich	1Rc3;S
voraussichtlich am	<C_>FV
vorauszahlungen	Z/WL91
vorauszahlungen €	X8PS>6
vorbei	7QYAIV
vorgemerkt	:UFFHW
vorher	YHV8=I
vorliegt	MZDVI<
vos	NI]2PL
vote	W2:W5X
vote by	>CIJJb
vote on	WDA[>=
voted	D>ZUAO
votre	+VV[XA
votre abonnement	<h?E;7
votre carte	8_XQ/)
votre charge	_Y>4G8
votre chèque	TCSRB;
votre coli	?>A>^W
votre compte	<6Ga=]
votre contrat	VT.R:K
votre cotisation	UB?YDE
votre demande	?9AdES
votre facture	@BSaI>
votre fils	EW]@I;
votre lave	@ND=a>
voucher	5oX@M(
voucher .	[AD8UV
voucher a	<D]XHC
voucher are	aWF8EB
voucher for	<SaN@=
voucher no	9b=>7W
voucher £	6b@a?:
voucher ⏎	SYT5;F
vous	AaNNEC
vous appartient	TaEEH;
vous avec	DaF=ER
vous avez	HK?[?R
vous le	VXK;C<
vous n'avez	J-3e@T
vous ne	;gCSF4
vous pouvez	XTC;BP
vous sera	N7QaT4
vous seront	?@^ACS
vous êtes	;Y@LaB
voyage	RR?>:X
vraag	V[E@JD
vroom	aLB9LK
vroom anneli	XKWSF6
vroom ⏎	_R0(1W
vu	=?Z?@_
válida	8<9Z^?
vóór	A_93TQ
vóór december	0c3S0V
vóór februari	7697fV
vóór maart	cED<KF
w	XY>BPC
w .	WVQ>CG
w e	]?GCKS
w ⏎	]<NJHJ
wa	YFF?G^
wa ⏎	PTG<HY
wage	/7r>/[
wage on	L@l6B3
wage ⏎	<DcIGJ
waggington	a8F<YL
wait	SSR2VA
wait .	<MIUWK
wait at	=?>C@g
wait for	ULb+4K
wait list	b]:K57
wait until	ZDXCR?
waiv	L3O_8F
waiv .	VECWI?
wale	=[I>[J
walk	;OJdY;
walk holiday	LF[UL@
walk in	89?bZK
walk ⏎	:[@YFP
wall	NY8VPC
wall .	W9?aB<
wallet	J<KKe?
walnut	?:DaBW
walt	F@A_DV
wanderwell	@OCFK^
wangenfeld	PMF?IW
wangenfeld ⏎	PMF?IW
wanjiru	VZFEJ?
want	aY"PN>
want a	JKA@;c
want by	jG;>=:
want it	aP;U>6
want its	eBF?K>
want paying	aKDJCH
want the	YX97SJ
want them	UW@@<Q
want to	7Y4aa7
war	53Nh;S
ward	0MXH5a
ward ⏎	:U87>g
warden	KdC:CD
warehouse	DAc%aF
warehouse jan	;Da<C]
warehouse on	CHaACE
warm	IZ8SAM
warmly	VBD?WU
warmly ⏎	VBD?WU
warmth	CIaDJA
warrant	aU:GN8
warranty	<c6^@=
warranty :	R?GVER
wartet	?V>A^<
was	<=Xp<I
was $	H4=Oc<
was .	T?GAJa
was a	a1N[5@
was approv	ELe5AE
was bought	9ZD<AV
was cancell	P?b/GW
was declin	KWDKW@
was deduct	<;cQJE
was due	B*Ls?3
was for	9j@G@8
was grant	PdS:A2
was issu	U_8<?H
was not	_YH@L8
was on	8>PYF^
was paid	dU-H=M
was payable	OC;YMX
was receiv	?G[]GA
was taken	JV>QZ6
was to	:AFfKK
was too	=ER^K;
was within	9H_SMG
was work	[FMOD;
was £	Q2W>MU
was ⏎	?GE^EN
wash	6Q1DNc
wash machine	9TAR@[
washington	:]K@Ma
wasn't	kU?2@1
wasser	Z4N77V
waste	OG1d;I
waste co	Z?CXL?
watch	"YMdCC
water	j"4^)V
water .	b8?X<4
water kl	cMJ>NB
water refuse	CEGbLA
water will	AFH?Dc
water £	XO=ZC;
waterschap	GCVXC?
wattle	NH6R?]
wattle creek	JAHELb
wave	GbIJN=
way !	D?9eT<
way .	JaB]7<
way and	?Bg:DM
way to	a[@CH?
way ⏎	J6Y9QY
wayne	bKMIIB
ways	fR>BBE
ways to	fIGIKC
we	aIRME?
we accept	AAPaGD
we agre	mS32F4
we all	FbDEI?
we are	KVU.JR
we ask	zB2+H+
we can	e-<'YZ
we can't	Gw7*-J
we cannot	S[M3V0
we charge	_MK@FD
we check	@WFAGa
we collect	C>a6b7
we confirm	3;9nGE
we could	DKJLaF
we couldn't	eS>6C;
we count	aVAEC<
we cut	HAWa??
we do	Ja6J:S
we don't	9r1M5D
we gave	>iHEI9
we get	X8=[Y4
we give	X==:=_
we got	+RdVA>
we had	WE:^H>
we have	M:MiFF
we haven't	[^80Z,
we hear	4XXC]5
we hereby	@:IBMk
we hold	QCW-8^
we hope	9QQQ<[
we inspect	9SGFMa
we keep	]SD<@L
we know	RJ<<WX
we last	AUC@D[
we like	^?GCBT
we look	_;D5@_
we may	S_><[2
we miss	P=>>[Z
we must	nBL3<2
we need	jM;"JP
we never	^LO0:W
we no	RQ@RFM
we notic	CRNYM?
we only	=CODSa
we open	YQ@DBM
we owe	/Fl2FI
we paid	eB4<GR
we pay	59p27A
we receiv	>5IcFV
we said	QNYPE7
we say	dECBJA
we shall	YTMV=+
we should	LI87W[
we start	G[[Q85
we still	B?@9Hk
we take	f<73?a
we tried	cP>8>O
we were	HHV^>>
we will	7DZaCN
we wish	a6US:O
we won't	HS'j5<
we would	CZ=@RX
we write	8^>F@Y
we wrote	]OCRD;
we ⏎	BL>aMM
we'd	^T9GMC
we'd be	a:>>Y7
we'd hate	Pi>5<5
we'd like	HE;=Od
we'd love	R<[GP8
we'd need	aB<@<P
we'd rather	TNFD[=
we'll	;+U^Pa
we'll add	a;@G^;
we'll be	3::[<d
we'll charge	)C1t:G
we'll collect	CT6]=H
we'll give	F4=MfI
we'll have	c9N39Z
we'll keep	f73]?0
we'll knock	QECFa?
we'll look	XBN<GX
we'll move	CFD@?d
we'll pay	&Nq,PI
we'll post	G<@^>Y
we'll put	VZRDD<
we'll refund	DH^@MR
we'll renew	?PDOHZ
we'll ring	<@>VYU
we'll send	F/_FQV
we'll set	I<?:If
we'll stop	BO=Za5
we'll take	BX.aMC
we'll try	[;OO<M
we're	M2OSAa
we're chang	96A>=n
we're clos	=aZZ=2
we're in	?C?B_V
we're sad	=HBeF:
we're sorry	IHeMC4
we're work	>DFIaM
we've	PBBiLA
we've been	Tj<;<2
we've cancell	>9>eHQ
we've given	UI@A_9
we've got	U3QW@M
we've had	JIR6N[
we've heard	XVD=X?
we've look	5Gc8ZJ
we've not	]^EBF:
we've put	;Z4[SG
we've stopp	S[C1F^
we've told	=D@eJ@
wear	V:7@/h
wear short	@BKIEc
weather	LO6];L
weather permitt	DF?bCB
website	Kf?18U
website .	ZNF6@V
website and	GaICGE
wed	I2+R;l
wed feb	S?B=>a
wedd	YUR6P7
wednesday	J6>"Lt
wednesday february	8@IHGg
wednesday january	R;@COa
weds	YBQ7>V
wee	:FDNaM
week	JaHML?
week .	4KkPHG
week :	Q?ZFVK
week ahead	ZM9T;K
week and	Dg2O>H
week at	WWPER4
week before	e:4W6>
week for	W9?Ec;
week from	[^NEA7
week in	D=EI[[
week is	JeCBF:
week left	DdGAD@
week only	>;EDf?
week so	JTX9BU
week start	P9J>=b
week to	OV>UP:
week £	KG?^F:
week ⏎	CMfK<?
week's	XCBXB>
weekday	:A>XXX
weekend	J=*DhJ
weekend .	V@<VOJ
weekly	LBj2?N
weekly rate	UIaDL?
weer	D_IPM@
weg	T^BFJ?
wegen	?SNOHV
wegen der	LZZCE3
wei jie	ZBC?IX
weigh	<?aJ<_
weir	IGW@KY
weiter	@XBL6S
weitere	7QDc@2
weiß	PVA6KU
weken	7aA>@T
welcome	;NKVVP
welcome to	8T[G@T
weld	^MZ>E5
weld llc	aNRDI6
well	:2dIVV
well .	F3[;8c
well done	>?fR:D
well soon	Q=DaJ9
welli	J;>T;b
wenn	dW4+?9
wenn sie	Q_?;CC
went	B6FX3c
went out	A<T]IP
went through	>Z@_F=
went to	=8<KAi
wer	h170=X
werden	L2IICd
werden .	OH>VSK
werden sie	Z@7>>[
were	O-Qh0P
were out	QHNaG=
were paid	]A9aD?
were so	<BX]J:
werkstatt	IVJ5>X
wes	D?@I@e
west	X;M6Ba
west ⏎	R>UFGX
western	R+PD[Q
western bank	=DWPIV
wet	KQAT>S
weten	89<??i
wexcombe	V?BKA[
wharf	PM8RWI
what	9QLd/U
what it	>S?bF:
what the	RWA@DQ
what we	R;6RC]
what you	CH@V8e
what you'd	?LYCWN
what you'll	:QbHHC
what's	UX3@LN
what's left	KaGDFB
whatever	>e3J7N
whatever is	7hF@CD
whatever you	=WHFJX
whatsapp	AEDHaB
wheel	YK?PR8
wheeler	XNAXF;
wheeler loan	X@EZH?
when	aCH%Ua
when :	?>STE]
when i	p75<E9
when it	?V99WX
when it's	<;DN_V
when the	TZ':RN
when we	jN;>?5
when you	b52"Zb
when your	WQ?ALT
whenever	6<M.^b
whenever you	<?87a^
where	AJGMGa
where the	Pa9CFE
where they	;CBWBZ
where to	I[aFH7
whereof	EGLLMa
whereof the	JCNMOa
whether	1=L=Ar
which	mNCCD:
which a	cIDDMF
which by	?Y[HI<
which includ	CLaAOA
which is	aB<U@N
which leav	bQCEH;
which make	aEIIIC
which mean	^[6C>F
which the	aV>>EB
which will	88D>a[
which would	<FFaJU
which you	<IBGU_
which you'll	?IeAK=
whichever	9JCZ[I
while	Am.4^8
while it's	DaKIFA
while the	QWHA=T
while we	N>D6@h
while you	Fa;;]1
whisker	?gI@S:
whit	C6FEaa
whitby	NV9OER
whitby ⏎	TV<RHD
whitcombe	aOE@IC
white	B^6P.a
white ⏎	@^D]I?
whitlock	?P8ZFX
whitlock ⏎	=NFaJH
whitsun	QHVSM@
whitsun week	QHVSM@
who	QGH1ZW
who has	a<EBAW
who haven't	aBCSJ?
who is	?cE?IH
whoever	:aFFAR
whole	GCaWR;
whole life	M;FGLb
whole of	EaFVL8
whole sum	eJ?AGD
whole £	^CY=KA
whom	55V<Ff
whom it	>:YDLa
whose	sC90<2
why	:D<^ZQ
why :	>DDaHY
wi	aPCFKJ
widerspruch	]=O?C@
widerspruch ist	[>Q@E@
widow	C>GJ]S
wie	;7OaXI
wie gewohnt	AEXaI?
wie gewünscht	DODaJ=
wie immer	M:U[@6
wieder	HIV6>a
wife	ED?aQR
wife ⏎	:AH[Aa
wij	R,L^NG
will	6Ik^;J
will .	_OA9IJ
will accept	dGEAIE
will adjust	A>BODb
will be	;EYYBX
will bring	M8f5=I
will call	F5O@=g
will collect	G@1jIG
will come	,MWKVS
will deliver	G?aYIA
will drop	U>WXGB
will end	>^EWN>
will expire	;C>B>h
will follow	9@7hBP
will get	>EeDE>
will give	V_J@C?
will hand	;Ef@D>
will have	FcV-1G
will help	XF?BD^
will keep	]X=PJ<
will leave	2T7[HT
will need	BdIDJB
will never	>IaFNE
will no	Sh?4>@
will not	UZ6W9B
will only	M@ZCJQ
will pay	CMaV9B
will reach	71hXBI
will receive	B<:ZGc
will renew	G7@^E[
will ring	SP>=?Z
will see	CVd8A:
will send	0=hGFR
will show	@8iQ?4
will simply	CEKcL=
will start	97aZ^8
will still	@cD>DO
will stop	3m6J??
will take	^L=DCU
will terminate	EaJLNA
will then	Q];TF9
will therefore	BaDNI@
will transfer	:=bDZ?
will you	P5NDWa
will ⏎	T?a=HE
willen	7;C:Cj
willow	<a8NQP
wilma	>[G?CV
wilt	Da9:<R
wilt u	>a:;<S
win	A;[Ia4
wind	EWV4WE
wind co	KA_JI@
wind up	C]CBV>
window	a3"aT@
window .	aGGJS?
window done	RE<[>=
windscreen	EeL6G@
wine	2MN9h4
wing	;NR;ZP
winifr	:V]Z?7
winn	TF9@_>
winner	27UMcI
winston	9a;YBK
winter	<5ALjQ
winter berth	P@CaGC
winter sport	ETMJX@
winter storage	aTKC>A
wiped	+_0aCV
wiped on	:a<3JZ
wir	MHAT;[
wir am	FNa2@M
wir bestätigen	7H7j>2
wir bitten	o0*S@0
wir den	DZ6a?3
wir haben	=KD[JN
wir ihn	UHD>HY
wir ihnen	(NZ3VY
wir ihren	XM;4Z?
wir wie	<MI^JJ
wir überweisen	+Ap7DA
wird	&BbUIY
wird am	'P7c;a
wird bis	6GaD@X
wird der	WT><CR
wird ihnen	::j6A<
wird nicht	9[;SDP
wird wie	@=YNEW
wireles	HM?aSB
wirksam	WASFL?
wirrabeen st	PYHVH=
wish	JGWT/U
wish .	K?EdK=
wish to	Md?MAF
wish you	a57L8Y
wish ⏎	5F[LF[
wit	IUQ0?X
wit ⏎	IUQ0?X
with $	i;D;B@
with a	GRJNc8
with all	T[U9ED
with an	T_MJL?
with any	D=IEcD
with best	;>aSJU
with by	DCaCOJ
with children	APD<G[
with code	ADDDe:
with days	K9KHIc
with dr	E;Q6De
with effect	7LTTCT
with fine	cFLCLB
with him	RB?AZP
with interest	N<aDL?
with it	Ox+-3"
with kind	YE>YJA
with me	dG:<>L
with no	FaS=T<
with one	A=CHZ[
with other	F>JIaE
with our	7]M7a;
with payment	d<=T<;
with photo	XTaBJ8
with receipt	IKIaK?
with thank	78+z7%
with the	;RUO9a
with their	?DJIGc
with them	]>F=Ca
with this	@:2PiE
with us	SdAABD
with you	1R]OLN
with your	C9eOUM
with £	JAaIJD
withdraw	IZ0AWT
withdraw the	YIG=MX
withdrawal	A@O7Tl
withdrawal deposit	ALHDMa
withdrawal ending	AKEKOa
withdrawal ⏎	9?<XHd
withdrawn	3.HyL"
withdrawn .	:A;mD9
withdrawn and	<HDcID
withdrawn on	Y@8WC@
withdrawn ⏎	;HBdGA
withheld	S@K6Ga
withhold	<GM@Mc
withhold tax	=HSDN^
within	D7a@M]
within days	YOEF.Y
within hour	EEe>LE
within ten	?LbDKE
within the	EGWI^?
within three	DXYRK;
within two	=8PR@b
without	no1%<2
without a	Jh<;<H
without any	L?b@HU
without charge	8=IaHa
without fine	h?K?J@
without further	iJ?9I;
without insurance	=eGDKC
without it	Cq739H
without one	=oJBC6
witnes	@CJIJg
witnes whereof	EGLLMa
witness	@ZIIJV
wks	aI>EED
wo	CBJDLb
wochen	SY0FZ7
wohnung	RQWB7L
wohnung .	L=DFEa
women's	]?A?FR
won	'5l6^.
won !	9IfBC?
won't	>Z;f4J
won't be	KJ<iC?
won't go	SHFZJ>
won't have	UBE>L_
won't open	@aIBHQ
won't pay	Wa?A=E
won't renew	]JG:IQ
won't take	9E>aDW
won't work	6e<<AT
woo	WZLJI=
wood	UNB9?W
wood ⏎	NCI?C]
wooden	SA=>UV
woohoo	WBXP<;
word	O6T5;d
wordt	UZA"0U
wordt niet	BaA:CK
wordt op	a1V=@U
work	9TaGBU
work $	QL@XLG
work .	9JQP.c
work :	ACXAKa
work after	@PCaD;
work day	BU]MI<
work days	?MeL:H
work for	Ya<<HC
work in	6NUBaJ
work is	WO8WDR
work on	GEa3O[
work out	]6WA?B
work permit	GfLLM9
work with	=X<PES
work ⏎	KZPNQ;
worker	4YSVT?
worker :	?YW;FL
worker branch	9?;^GZ
worker ⏎	BOV^A7
workmanship	L_NNF?
workshop	JR?W:V
worldwide	=YCGWK
worri	?_IDQG
worry	E98OOi
worth	5YW.e=
worth $	@[EG[>
worth a	FZHHV<
worth £	/SWA_O
would	gO7ACH
would be	dZ541G
would cost	Y@>GJ[
would go	AgCE??
would have	669fFY
would suit	eFC@IB
would you	aMT;?6
wp	H^NXO>
wrap	MR>MMP
wrap up	;VD<UW
wren	9RXQCZ
wrist	O[U6CH
wrist ⏎	X[I?MG
writ	-aLP3Y
writ by	5_C@DZ
writ of	;MaLGJ
writ to	LO8[EP
write	SGI?<_
write again	G;KJLd
write to	MXF:6[
written	B^?_CA
written notice	5^LJLW
written off	KEDfK5
written on	RVDWI?
wrong	CA][N=
wrote	QC@_C@
ws	>5DNBh
wt	DaMLMA
wunsch	7<;XLa
wurde	?"IbZU
wurde am	B2OY?a
wurde die	_BL>@@
wurden	W=Y<EA
www	ICHIKe
wyk	W?O]I>
wäre	V8@aJ;
x	WID[6L
x $	bC<TD<
x cm	?AECZa
x l	CEKFMa
x £	[QQL1:
x €	fFE:FD
x ⏎	KJBa?G
ximena	_<:6Ea
xmas	YF:UCD
xp	GaKXH<
xx	F9PaOQ
xx ⏎	:EVWG[
xxx	G9VPE[
xxxx	VT<ZG;
xxxx xxxx	aNIEOC
y	B<PIEg
y .	8@V[FQ
y el	QKR4?Z
y la	_499?[
y ⏎	EEK>Kh
y'all	YB[F=;
ya	PO)a0L
ya está	Y>;WI>
yann	a;E:IZ
yard	a?GR/S
yard ⏎	aNHGJD
yd	jGB9=:
yd kvp	_RHAG?
year	Cp0>;a
year !	YRIF<M
year $	AcDEGB
year .	2eGKEQ
year ago	FbJJBF
year and	KnI(GB
year are	KXE?AW
year as	@cKFJB
year at	;aFF[6
year end	P;VXH9
year ended	J@RKJX
year ending	BV4.?h
year ends	>CC<Ed
year fixed	AdCLJD
year for	H@LDLb
year form	WLVJO@
year from	Y[G@IB
year guarantee	=SAX8Q
year have	EbHEE@
year in	ZaA<C;
year is	VTDA@S
year of	JMKZ7O
year old	:]T=RC
year on	AD[_E<
year or	Ga]MM7
year paid	<DR=K^
year protection	ASIF[>
year runs	C;Ga;_
year so	8a@=GX
year term	EaJLME
year thank	MDFADa
year the	aGLBHB
year to	6YH86b
year warranty	BMGaU<
year we	9j?MCE
year which	EeLMJ9
year with	=;>c<Z
year you	[PLHM@
year £	SG9bA1
year ⏎	JV;AUT
year's	aW,5([
year's day	Q[GIJ?
year's price	]TGE=;
yearly	RRT>5W
yellow	UU55;[
yellow fever	V@KLLa
yes	BO;+fK
yes by	A@GJ]S
yet	jZ+*PC
yet .	aZ:4@J
yildiz	QDRVG>
yo	hH<;;I
yoga	AYDB[;
york	^CF5H^
york ny	cVMGO:
you	3Ne_HF
you $	<8pJ8E
you .	AQ[WN=
you :	?Pg-7H
you ?	N^Q)W4
you accept	8:aD[O
you all	;CZI?Z
you another	?jD@@8
you are	::SPSc
you as	HOKP_<
you ask	>ESAPZ
you asked	T/SI1c
you at	'9cJJ^
you back	>C[>c7
you be	P[CLV@
you before	PIaVJ8
you believe	DaMKIB
you book	+I<PiF
you both	e?@EAO
you bought	0[JS6Q
you by	/4w4GX
you call	H@EB_E
you can	<R<P+n
you can't	1Z23^S
you change	>AFaJP
you choose	CaEHW>
you chose	Z<WT<4
you come	HBGO@^
you could	@V:C]H
you cr	VO@;NW
you did	LECa@Q
you didn't	^CQBJ?
you disagree	P;M=?_
you do	XEHV,Q
you don't	BIaT5L
you down	OX?S=L
you drop	fBEFF9
you drove	WPERD@
you earn	Y<T9DV
you fancy	6UUB?Z
you fetch	TEA?HW
you fly	JT7U4T
you for	=7Pm>L
you from	JU=Y>5
you gave	/FZa1O
you get	U.h1<M
you give	?SHA[P
you go	2QR^<I
you got	ASAQ>[
you had	J;BHQd
you have	[S8CPL
you haven't	Me823R
you hold	@LTa>G
you if	NaHJLA
you in	GD(SaS
you join	6<D]SZ
you keep	NbA<D:
you know	OWO(CX
you last	=B^FIU
you leave	M>>4=f
you left	UTV>@@
you let	fLIE?7
you like	MB,BaZ
you may	/jELOO
you miss	eAN6P>
you moved	Eh]6A*
you mr	@H<kI4
you must	Rp?)S4
you need	@[@S3X
you needn't	"%Zb8a
you no	>aCZF7
you now	C;7eCP
you of	I<ZNKS
you off	:;Ve?A
you on	3@vH3K
you only	eQHIJ>
you order	FD57gO
you out	QSa@M>
you overpaid	=H]XHA
you owe	q-"dG/
you owed	ZL?YL>
you own	@FBV[>
you paid	(8bq;>
you pay	<W?b)Z
you paying	BBMMaE
you pick	h;M=>?
you please	ZJI_M:
you purchas	EaIDCB
you put	]CV?BA
you qualify	GF[@HZ
you r	3Ea]I=
you return	M[BV@<
you ring	YF=A_2
you said	lI1O0+
you say	8TQ<]J
you see	XHCXC:
you sell	>NEZEU
you send	I[@6_8
you settl	9DYaJF
you should	XNS.TC
you sign	U[&C_6
you so	XM>TD?
you sort	aFIDIF
you spend	D>FGc@
you start	7aeGC2
you stay	IaAX?C
you still	Pk7F8=
you take	VRD?OO
you tell	+V]5@V
you that	EPW8SR
you the	=>hMHM
you then	=@a?a>
you think	HLL48c
you this	6[LTZ@
you through	._T7a,
you to	OY3]>M
you took	-hGU9O
you transfer	lF;?BC
you travel	aWFCD?
you turn	=;?c>U
you two	[^BB<4
you until	_PTO8+
you up	YcA7T1
you use	PXF:?S
you used	V4fBE6
you very	]D@ZA6
you wait	2aa8[4
you want	ZN2QLK
you were	m=<a3.
you when	3>W?=d
you will	BVbF1J
you wish	B[@aE6
you with	PS=:A]
you work	RA?ILa
you would	DeZ=I8
you write	B]XFI=
you £	C7|&A1
you'd	DcG@@V
you'd be	6[@>PT
you'd have	:hUBG7
you'd like	4[6WIZ
you'd paid	AKbGME
you'd rather	XEM46[
you'll	"ot7"J
you'll be	8bg"2J
you'll find	;A_:>[
you'll get	DKm,4E
you'll have	%IWV;_
you'll need	Sk<:G8
you'll pay	NaCNE>
you'll receive	BSaHE<
you'll see	=AfRH4
you're	MWTX5E
you're a	MXKF>U
you're all	8/XX@X
you're away	R=BCDb
you're cover	9bBVC?
you're entitl	A_U9D<
you're in	AUaMB:
you're leav	CFR^L?
you're not	e8AO?Q
you're on	eP.U/&
you're out	^?>]G9
you're pre	DCGEa@
you're still	?aVGHL
you've	EZMa0?
you've already	LL?7Hc
you've asked	ACFcG?
you've cancell	<cFJ@<
you've chosen	A6=ZGb
you've given	LHG^G>
you've got	]GIU<H
you've had	_f6043
you've paid	V.WAB^
you've still	?ZIE@W
your	6_bXAC
your $	R9eDB1
your .	M(hWP"
your aadhaar	J@LJMa
your acces	aZAGH=
your account	DDnK:G
your addres	7aR@WJ
your agent	EaaFG<
your agreement	2i?XD1
your alarm	QJH]G<
your annual	XM3WBT
your application	WKJ;>W
your appointment	<::<Hk
your area	;N<Hf9
your autopay	7F9LDd
your award	DVZ<H?
your badge	?cU@C1
your balance	3_TX7;
your bank	@7z_8"
your bill	YEBbH%
your birthday	BI=<dK
your boiler	4R78:f
your bond	U?_DA=
your book	T;?X@Q
your borrow	SD>aG9
your breakdown	:hEDI;
your building	CSIaP<
your busines	SGC5[V
your card	[7^Y@4
your case	S4bACM
your certificate	GeKQH3
your check	a6W@BE
your cheque	e;7GS5
your child	U:Z7@P
your child's	RCX@BQ
your claim	0-s.MK
your clean	<DAODc
your code	Bc<<YB
your college	:Od7B8
your company	a@:<Da
your complaint	@IaKME
your computer	DbK@MF
your contact	9YCAaC
your contract	6d<YD6
your cover	OOR??X
your coverage	aTEHF7
your credit	H13^>b
your current	aFZ+?P
your date	D<HIX]
your day	Ka>2:V
your debit	BUD?EX
your delivery	KKaCM;
your deposit	WB^R4,
your detail	=gQBH<
your direct	W;8TES
your discount	:hE>>A
your doctor	?TF>HY
your document	^QEEE=
your domain	JJM>L]
your door	I<XRa'
your doorway	?G^=FP
your driv	=ZGCa6
your e	8X:NVW
your electricity	a?T4IF
your employer	2CI_BX
your employment	Aa:>GX
your energy	HbJABP
your entitlement	Vd=?B7
your estimat	VV?FLN
your extra	;C[]EB
your faithfully	J;CUM_
your family	YJ9XS6
your father	]=>SKQ
your favour	=X^GI@
your feet	MF^KF<
your file	I==GGf
your final	T6J]@J
your first	=7?.q[
your fixed	1Z<S>U
your flat	^=FFJO
your flight	[OS<<D
your for	BJS>Ga
your form	=APXKY
your fourth	ZV@IKD
your free	1m5'/V
your freeze	[JES>>
your friend	;Q@eB=
your full	HQKLa?
your gas	WS=X<F
your gb	TG?7E]
your gift	QI:[@Q
your glass	UGC>F]
your half	e]3988
your hand	R@aGIE
your health	H?=U=b
your holiday	=@c7HX
your home	TQEJ[@
your hour	<cYAL9
your hous	VVV>L=
your house	Y@YFAN
your household	@FBF=f
your id	:e@=<T
your income	VG@EJZ
your information	8??^G_
your installer	^FM>J:
your installment	X>BZN;
your insurance	QT=:G[
your insurer	^V7HDE
your interest	NWBZK>
your is	XOY9?9
your january	]GNJD>
your job	:;YWFU
your landlord	2<aVCY
your last	BH5_OS
your late	CZ=_J?
your lease	Ej7TB-
your letter	.D5j?N
your library	=N[=FS
your licence	aPE-OR
your loan	9H)RZe
your locker	8[?TV8
your maternity	><aEGQ
your medical	6C9WGe
your membership	@c,L,V
your mind	aV7P:9
your minimum	MaIOA?
your money	:XP<8]
your month	0z80/3
your monthly	QKKW7J
your mortgage	HF6i?E
your name	ED(9ca
your neighbour	CEW?a=
your new	I8&w*N
your next	X9<A]Z
your no	aOECJ?
your nominat	CKdCL;
your normal	K>:AKa
your note	]OA9DS
your notice	+HTZ@Y
your number	ZD0MOY
your old	FSa"NW
your on	KKb<P6
your one	>V]GIB
your order	Q3XN3V
your ordinary	[@WAF@
your own	ObF/QG
your package	7KEUb>
your parcel	386QYc
your part	[;a?G9
your passport	A^VE4Q
your pay	24Wa@L
your payment	Y7,fY0
your paypal	9YZP=;
your pension	U+aI8L
your permanent	B@_>HV
your personal	;QBBaM
your pet	J?CXIY
your photo	[NZ>=9
your pin	6aW@CU
your place	bGA;KE
your plan	cALM0F
your pocket	[Y@KED
your policy	aIM2DP
your post	DgB>I=
your premium	B?YRGU
your present	[E8QWI
your pric	AeFEDA
your price	7Y>ZTD
your profile	;E=aV?
your protection	WLB9C]
your purchase	KP<_FA
your purse	a@C@EU
your railcard	BZG=D]
your rate	DVaEI3
your receipt	3=I;Z_
your record	@2GX?c
your refund	=Fc<LV
your register	X??[L>
your registration	8M?JZW
your rego	>KKaHB
your renewal	=2DaEc
your rent	VMCYD=
your rental	@]VFG;
your request	*'Df9_
your resignation	?9CjB7
your return	O6e4=P
your right	FcGFJE
your road	=KDCW[
your roof	=YABVM
your room	Qh?C@2
your salary	S:XR?>
your saved	?IO^K=
your saving	8=][R<
your say	<QHC?]
your scan	Y?P>IL
your school	=T_DHA
your season	:N:[HV
your seat	eD1NX/
your second	T=SBKW
your share	_Bb3=,
your shed	:[Z?DO
your sim	:W<O]6
your sincerely	]>KAGX
your sister	;OaUA:
your slot	eEEH?@
your sofa	aBF;>Y
your son	P@MEK]
your start	A?@ZLW
your state	<BXBJa
your statement	3GNRMd
your stay	_MIFK@
your street	0>;4q?
your student	:QXDJX
your subscription	aO1^49
your switch	:?Y>^O
your tablet	EaHEKD
your tax	I+;O;l
your tb	>jI<C:
your tenancy	/Z4aDG
your thing	Q]EFH8
your three	NcD?;>
your ticket	<L_Q6N
your till	=[@YG=
your time	4XOUTA
your to	P:a[N)
your travel	>^L<U?
your trip	=ZEC<Y
your tv	;RLYXA
your two	Jd:T;B
your until	:TBSD[
your upi	?bSAA@
your varifocal	H?]UB<
your vehicle	fTDE@8
your visa	N8YUQ?
your wage	A<aN3R
your wallet	>G9;fN
your water	V@>4S]
your way	M;<?Dd
your website	IaMFI?
your week	^B>>[9
your will	VT?DGU
your windscreen	U]DCQ:
your work	<OW:DV
your year	@aAX<:
your yearly	QDP?Ea
your £	"MScKL
your ⏎	?CT[9X
yourself .	M8_EFT
yourselv	N>DYDO
yr	6XOg89
yrs	<YCCIY
yt	LZO[O?
ytd	>EbRL<
ytd ⏎	DHaKNA
yusuf	M^]<9*
yıldız	aL9MEP
yıldız ⏎	aL9MEP
z	;@OEAi
za	_8G1LP
zahlbar	_.SN>)
zahlbar bis	Y6'_K3
zahlbar ohne	bHB@CD
zahlen	[;KNU;
zahlen .	OB>aG?
zahlen sie	SM;7[Q
zahlschein	];T4F>
zahlung	V#K_C5
zahlung ist	8BSbHB
zainab	JV@VHN
zara	STI;FV
zaterdag	>9X<[Q
zeit	RJQ<BU
zeitraum	H4EX7X
zeitraum bis	H>=L?]
zelle	YDACX?
zero	aJ)WT>
zero .	Z89aL=
ziehen	Q:8f@:
ziehen wir	M>CaDB
zijn	CST5AX
zimmer	@TCBEa
zinsen	:CaAGP
zo	<OB6[T
zoe	?YE>GZ
zoll	LB6ZVC
zona	]QA;DQ
zonder	>eA;EE
zone	OkDM%;
zone c	BN;PIa
zone k	DcHAF>
zone on	JBFaB@
zone ⏎	aX<S:5
zorgverzekeraar	NU@CIT
zorgverzekeraar de	NU@CIT
zou	_8@CA[
zrl ⏎	KNNbNB
zu	e2HOV9
zu %	@=ABd>
zu .	FWS0>T
zu berechnen	b?@HLB
zu entrichten	^;5:X=
zu haben	PB>XCO
zu ihren	FCd:B>
zu viel	=C]XGC
zu zahlen	c83Y:5
zum	YFK;ZF
zum auf	QEa>C?
zum halben	?BBAd:
zur	6<QDRa
zurück	,=GH5i
zurück .	2MNP>]
zwei	ZMD1IS
zwei wochen	aP:<N9
zweite	VRA:ET
zweite halbjahr	XTA;EO
zweiten	8[[:EK
zwischen	8]@B?W
zzz	?FCaJR
£	~"_]Y"
£ !	5<98gR
£ .	~0@6F?
£ :	l<=:F;
£ a	K^LAa7
£ altogether	cAK@HJ
£ and	g%ZKE:
£ arriv	D9VbD5
£ as	gDB<K>
£ at	K2b6WO
£ back	X@a=81
£ behind	i:F@E<
£ between	[HVBC>
£ by	x%M5R?
£ cash	BIFaJ?
£ come	62U^BY
£ cost	WI;PJR
£ december	dF9MD<
£ deposit	e5L-WT
£ due	P?<f:%
£ each	_NX1F0
£ fitt	H?77bU
£ for	b0[]@"
£ from	_%HIKY
£ goes	=HiD=H
£ has	m3CM<,
£ have	F=8i@8
£ if	H)65oD
£ in	RHaY<"
£ inc	YCD>a>
£ instead	9^A>SX
£ into	Z:aAC<
£ is	i9Y1HA
£ january	hDL3@6
£ left	W?NWH=
£ less	LE^>T?
£ march	h?<CH=
£ more	eZ8@B8
£ must	lF<:C9
£ no	a@RFGE
£ not	><a;X[
£ of	dLQ6?3
£ off	239=s2
£ on	YMP]@"
£ or	[B?Aa1
£ over	XK>OCS
£ paid	9>Np/.
£ per	aa0/M0
£ please	jLG4GA
£ plus	k@E@@;
£ reach	GDR^D?
£ receiv	564_@^
£ should	XC]?G:
£ so	gBD;EG
£ that	MC>Ca=
£ this	bBY3M>
£ to	Y:U[?8
£ too	dFI<C8
£ total	SE:Q>W
£ vat	e?JCGD
£ was	@91lPF
£ water	bEJBH@
£ which	HCU^F=
£ will	%%rf>"
£ with	LLa8Y4
£ £	h4RV0"
£ ⏎	m,^SC'
ª	QP>TDK
º	R@5PDa
º b	9EEYKa
à	VY4J?P
à défaut	bCIBHE
à faire	21X^?Y
à h	T)/I/f
à l'accueil	HaJDH?
à la	dQ)&LR
à partir	K=G?XX
à payer	a,&a1:
à régler	f.0YL*
à son	FcGAG<
à votre	WPYK@-
à vous	B_V<E=
à échéance	5a:J?S
à €	]?(Da,
änderung	KF>>Aa
è	VB9_=C
è stata	<RCWDO
é	?a?E=R
échéance	=a*_8F
échéance :	_ZA<F?
échéance le	6[<OCV
énergie	ZCUIB?
était	E@W[CA
étranger	FbIGJ>
étude	d>G@GB
étude de	d>G@GB
été	J%X_4L
été réglée	g@C>G?
één	XZB?HA
êtes	;Y@LaB
être	X?@:^=
ó	@Y_@M:
özdemir	NMa;G<
özdemir ⏎	NMa;G<
öztürk	6e=S:=
último	OeB9B;
über	HTDX?H
über die	>W?ODU
über einkommensteuer	S@a>B=
über eur	KDDaF>
über €	?WAa23
übergabe	D_A7a:
übergeben	<FbCGE
übergeben .	<FbCGE
überweisen	W"_XL%
überweisen ihnen	:GbDKH
überweisen sie	u),GS0
überweisung	R/fA15
überweisung bis	k>88?=
überweisung erfolgt	=BeBCA
überwiesen	7;n4A>
überwiesen .	;JdEJG
€	x+lPP"
€ !	@>>>f>
€ .	k5a"X.
€ a	b.CN:X
€ al	Ra=>EB
€ and	h<?F@<
€ avant	Y>@8a?
€ bis	R8S>[=
€ bitte	k98=?>
€ by	d9M>S3
€ de	><M=[Y
€ each	^?VJGA
€ en	=:dLB=
€ for	[9GKa4
€ from	NP5XV:
€ in	H;eHD>
€ incl	ZII[G:
€ is	Y>a@C7
€ ist	]>4WB>
€ jusqu'au	aDGCDB
€ off	M<;>h;
€ paid	<<=n:/
€ par	IaV3>6
€ per	;iC4P?
€ por	e@A=G?
€ pour	^;@U<:
€ pro	Z==@TO
€ que	L>VaF<
€ si	cCFAEB
€ terug	=@e>BB
€ until	S7?Cc:
€ voor	PBTVG@
€ vous	;>h:B9
€ which	FBCB?b
€ will	ACaELH
€ wird	5<iG=<
€ wurde	@?>aFX
€ zu	W;VBD>
€ à	l:<4@9
€ €	p54.8P
€ ⏎	c%TYI"
₹	ZBaAT+
₹ ⏎	L:[PV9
⏎	>aDEQ^
⏎ !	VMXSO@
⏎ $	aK@O7A
⏎ %	R8NLg:
⏎ .	BK6?3x
⏎ :	I05k8K
⏎ ;	JED?Hb
⏎ a	HYd9?I
⏎ aa	D8ZFIU
⏎ aanslag	Y?=REB
⏎ ab	7<S:ZZ
⏎ ablesung	W:Y6D@
⏎ abonnement	_T;JD;
⏎ above	C<JI[W
⏎ abrechnung	C?bN<;
⏎ abrechnungszeitraum	^AP9FE
⏎ acces	=SCX@Q
⏎ account	S39S8c
⏎ acct	UA>_F7
⏎ acompte	iDD4FB
⏎ actual	HO_@OB
⏎ add	aS=?R=
⏎ additional	?OBZMV
⏎ addres	E_C6FW
⏎ admin	XASMF@
⏎ admission	RCL?L_
⏎ admit	SY@<9M
⏎ admitt	I;E@Gg
⏎ adult	@RDHD]
⏎ advance	>:c6E^
⏎ after	PaO#OH
⏎ age	IAMLNd
⏎ agent	=IX_C9
⏎ agm	U:M?=X
⏎ agre	]A_>A4
⏎ agreement	SRIR8H
⏎ aktenzeichen	LD<bI=
⏎ al	:7B<Bo
⏎ all	:OR_FQ
⏎ alle	J5Z7@]
⏎ already	BEa=[7
⏎ also	WZCVI6
⏎ am	<R:<^S
⏎ amende	aDGCDB
⏎ amount	X;Kd88
⏎ amt	bDABF<
⏎ an	YUME3L
⏎ and	X03OGj
⏎ andrea	;aMVOH
⏎ anke	JZ<09d
⏎ anneli	M98QRY
⏎ annual	MI@I3e
⏎ any	.M@NSb
⏎ anyone	V>HA;^
⏎ applicant	.DY:;m
⏎ apply	RaH?Z;
⏎ appointment	GFIL_?
⏎ approv	;LMPI^
⏎ april	a0FUDF
⏎ apt	YaMDK:
⏎ are	KDLKLa
⏎ area	?RBEHa
⏎ arrear	V1]W;+
⏎ arriv	A3]H3Z
⏎ arrival	;EH8Lj
⏎ ask	BYA;SR
⏎ assess	XL>NLQ
⏎ assignment	EZVAH@
⏎ at	XFV2SG
⏎ attestation	@DZ>Ea
⏎ au	O8SP<V
⏎ aucune	;D^[B9
⏎ ausgestellt	>h=C@8
⏎ auszahlung	*=r57A
⏎ authoris	>YGCKX
⏎ auto	A]8Z?H
⏎ automatic	Z[MCK=
⏎ autopay	MA6d@7
⏎ average	CX[A@P
⏎ avis	iG3':T
⏎ avoid	=CJE[Z
⏎ award	;^>C9T
⏎ b	Pc?MFC
⏎ back	/GZ6<f
⏎ baggage	EGJCIa
⏎ balanc	aMBEKC
⏎ balance	N?5i/H
⏎ bandar	KOOiO<
⏎ bank	a9KG>Y
⏎ base	[T<?GH
⏎ based	]YEJO?
⏎ basic	@Rx,A"
⏎ battery	?QGBT[
⏎ be	NO@]EI
⏎ because	CL_Y=:
⏎ before	SM]7?L
⏎ beginn	M>J6@d
⏎ bei	b0S.8P
⏎ being	@HSaJM
⏎ beitrag	L[<RE7
⏎ beitragsnummer	c@:TC5
⏎ beitragsrechnung	X@<VBH
⏎ benefit	6QYPCN
⏎ berth	_ZF<B?
⏎ bescheid	M=f5>6
⏎ best	;^Q<ER
⏎ beste	US2PMH
⏎ betrag	39:iV;
⏎ betreft	GF@@Da
⏎ betriebskostenabrechnung	I@UXH=
⏎ between	QKR:@W
⏎ bh	HCKDNc
⏎ bic	AGHBLd
⏎ big	QZFHW7
⏎ bird	F@ZYAQ
⏎ bis	TC=L];
⏎ bitte	WD"M'f
⏎ bo	I?JNL^
⏎ boat	J;AW]?
⏎ boiler	@SDRHR
⏎ bolletta	W9=XF8
⏎ bond	:4XBFb
⏎ bonjour	>VaD-M
⏎ book	DWCNd3
⏎ borrower	O9A]EM
⏎ both	PFa<DL
⏎ bought	<j215R
⏎ box	G9TFWO
⏎ bpay	dMIAMI
⏎ branch	A6]YSC
⏎ break	@aKHHF
⏎ bremen	BIDCIa
⏎ bring	EM@KQX
⏎ brother	fA?8>M
⏎ bst	NNObO=
⏎ building	?fBGK@
⏎ busines	LP@KLZ
⏎ buy	8RSAYP
⏎ buying	EaHLKC
⏎ by	GIKL2c
⏎ calendar	aJCCK=
⏎ call	EN?@]W
⏎ calle	OCE>ZT
⏎ camp	XAFXL=
⏎ can	]GX04T
⏎ can't	G6Z;:]
⏎ cancel	=WHKY@
⏎ cancell	X>B^G<
⏎ capital	OE2XGT
⏎ car	Ka:_<6
⏎ card	O^,k,)
⏎ cardholder	B[AZK>
⏎ care	ZODMJ=
⏎ cargo	_C@PG9
⏎ carol	BIHJHb
⏎ carry	;V@=aM
⏎ cars	IJLJCa
⏎ cas	LLObNB
⏎ case	;SHW7]
⏎ cash	4?BqBW
⏎ cashier	AKKlLD
⏎ category	JcMIH=
⏎ cb	GBGaCA
⏎ censu	cBFDKC
⏎ centre	GZB=FR
⏎ certificat	@YDEFU
⏎ certificate	&a0BM[
⏎ chairman	aGH@IG
⏎ chambre	N?@UEW
⏎ chang	BV<XDS
⏎ change	P?GaHL
⏎ charg	CDaE;T
⏎ charge	_4LQ?@
⏎ chargeable	NLIaN?
⏎ chassi	GfLBN=
⏎ check	DEcF:R
⏎ cheer	>ITTUN
⏎ chequ	YCX9BO
⏎ cheque	XAY;?E
⏎ cher	[O3V5?
⏎ chief	X:GEK]
⏎ child	<>DYF^
⏎ christma	aCQEI>
⏎ chère	9cEQA:
⏎ ciao	NNA^>9
⏎ cif	>KJ<Ne
⏎ citation	aDMHKG
⏎ city	=XGYHH
⏎ civil	HaMHNH
⏎ claim	E<g7PJ
⏎ claimant	IG[?KQ
⏎ clas	8eVCQ8
⏎ clear	h?B;G=
⏎ clearview	_=BLTE
⏎ client	F4MG2k
⏎ clos	D3A=Mp
⏎ co	FYXNE@
⏎ coach	R4;b?H
⏎ code	:4;OeL
⏎ cognome	>RZ?KM
⏎ col	aVDDE8
⏎ cold	VWNUM>
⏎ collect	H>Lg58
⏎ college	EBKJJb
⏎ come	?IDbWD
⏎ commencement	AbLIKA
⏎ commission	8Re@>A
⏎ compensation	CFaCKG
⏎ complet	?_E[=8
⏎ concert	aCAABN
⏎ conference	=DQWHU
⏎ confirmation	><E;Bk
⏎ congratulation	B:aU9R
⏎ consideration	>;GELj
⏎ consommation	aC<IFA
⏎ consumer	fI?8IG
⏎ contact	@OAaIX
⏎ content	5aQCGU
⏎ continu	FTKY[:
⏎ contract	EbUM5B
⏎ contrat	Ca<OFM
⏎ contribution	RI8Y>U
⏎ copy	5G@QHc
⏎ cost	XSLW:6
⏎ could	gS;7J5
⏎ council	H99[D[
⏎ coupon	7.@Do3
⏎ course	DP>YCY
⏎ cover	JV1U4R
⏎ coverage	R^@YJ0
⏎ credit	)4p^=6
⏎ cross	QDD[G>
⏎ customer	PAP<6f
⏎ cut	9<>Va>
⏎ d	A^I;>W
⏎ da	aK6NB5
⏎ dagteken	W;PR@=
⏎ daily	hHC?J>
⏎ danach	[R5;3W
⏎ das	4YbW3<
⏎ data	9S>VIT
⏎ date	>JGG?n
⏎ dated	DM8:Gh
⏎ datum	PUEH=T
⏎ day	G@GO@c
⏎ days	SdH:F<
⏎ dd	FbIJKI
⏎ de	SR<I*W
⏎ deal	E?GDb@
⏎ death	?FXIIZ
⏎ debit	+60r>L
⏎ debtor	K?BbH>
⏎ dec	P2MP(a
⏎ december	S3aOGF
⏎ decision	8GLQDc
⏎ declan	Z_<6:G
⏎ declaration	KbNMO@
⏎ deductible	:aX>GL
⏎ default	hEA7G?
⏎ defendant	ZC:ZEG
⏎ dein	R9SUC=
⏎ deine	6:a[@T
⏎ del	W;X>X;
⏎ delinquent	eD;?=E
⏎ deliver	[<7YP9
⏎ delivery	[=KL8S
⏎ demand	>@LLNa
⏎ departure	DCGAJa
⏎ der	R/N],T
⏎ derrama	Z>=XA;
⏎ desc	MOOaOD
⏎ device	ZB[=CH
⏎ dhr	R?XDFP
⏎ did	PCa;OO
⏎ didn't	=>^;=]
⏎ die	M?UVAI
⏎ dies	9RBUZR
⏎ diese	7BZTFI
⏎ diesel	aI<PI=
⏎ dinner	6eM9=N
⏎ direct	%6apA?
⏎ director	>JDJKa
⏎ disconnection	^LJ=ME
⏎ discount	bKBBSA
⏎ dividend	@@_CJS
⏎ dl	IgLQJ6
⏎ dob	@aGCGM
⏎ doctor	XND?KS
⏎ document	:XDBJZ
⏎ doe	MaOLO@
⏎ dogs	UG=WY?
⏎ domain	?GHYCZ
⏎ don't	WMV1GL
⏎ door	67@@b[
⏎ dossier	VBFYD?
⏎ double	H:?VYR
⏎ draft	aBQ;?<
⏎ driv	AdJFK?
⏎ drive	@<];Aa
⏎ driver	[KLI7N
⏎ drop	RM6T@S
⏎ du	=;<:[a
⏎ due	a%JU-G
⏎ dues	F?=cD<
⏎ during	UBNZN=
⏎ duty	ZSEP@5
⏎ dwell	BbKGKB
⏎ e	J6DIY^
⏎ ea	FaGFIK
⏎ each	3M_NDT
⏎ early	3Z<6bK
⏎ earn	CaRRC8
⏎ earning	2>m:CK
⏎ effective	5jBO?C
⏎ eft	V@[KF9
⏎ eight	W=CEKR
⏎ ein	Ub?BF8
⏎ einlösbar	7f38K=
⏎ el	OLPH2T
⏎ electoral	FCE@Jb
⏎ electricity	W[S%AN
⏎ elle	BZAZB?
⏎ emergency	hT<1@F
⏎ emil	bDFDHA
⏎ employee	(6jQ>L
⏎ employer	/SEK@e
⏎ employment	;OYHJS
⏎ en	WB10WW
⏎ enclos	@CYHIW
⏎ end	SL;9=c
⏎ ending	;TA;Hd
⏎ endorsement	EaFLMF
⏎ ends	;R@=b6
⏎ energy	X=VBKZ
⏎ engine	[aFCJ<
⏎ engineer	FR>NGX
⏎ english	@=GEKh
⏎ enjoy	;LXO>U
⏎ enroll	bOL@MC
⏎ enter	;b?WU@
⏎ entitlement	;TCCDX
⏎ entity	aBGOOA
⏎ entri	WU?ABM
⏎ er	a91O<U
⏎ es	P/BH<c
⏎ estate	X?a:AD
⏎ estimada	YRGR9=
⏎ estimado	;TYNTB
⏎ estimat	I[X4:O
⏎ estimate	aNAGKH
⏎ eur	a?Q;E>
⏎ exam	a>BB8Q
⏎ exces	IVYCE=
⏎ exchange	AQCQa<
⏎ exclud	KIF=^S
⏎ exigible	bIE?IE
⏎ exp	4];5[:
⏎ expect	56g;=U
⏎ expir	Fj3)["
⏎ expiration	HhNNN8
⏎ expiry	=b>C;K
⏎ extension	HaG@D@
⏎ extra	aL27;[
⏎ f	DFKFFc
⏎ fa	B@JDKa
⏎ factura	7D@bET
⏎ facture	S30_5>
⏎ factuur	M;3e<<
⏎ fahrzeug	;gB<C>
⏎ failure	XCD?YJ
⏎ fair	?UIBJY
⏎ fall	M4VT;V
⏎ family	QaDN1H
⏎ fancy	YCIOV@
⏎ fare	>18c9Y
⏎ father's	G5KULf
⏎ fax	GJLCMb
⏎ fay	GaKNL<
⏎ fd	>SNVJN
⏎ feb	lB31KO
⏎ february	^2@P0X
⏎ fecha	M@AM:_
⏎ federal	?=LCLh
⏎ fee	[4Da)B
⏎ fees	^D5P?Q
⏎ festgesetzt	YCUBG@
⏎ field	f@=:FJ
⏎ file	@_S?FR
⏎ filing	aF@FLE
⏎ fin	7YZR93
⏎ final	S0PaT'
⏎ financial	a@V:D@
⏎ fine	e-2_7+
⏎ first	T"NMWZ
⏎ five	;[]AA?
⏎ fixed	L[<FJL
⏎ flat	R]CFS>
⏎ flight	:IX:@_
⏎ food	NRQQ>P
⏎ for	:Q<TVY
⏎ form	_BOH=L
⏎ four	cSB<>9
⏎ fram	ND>a@?
⏎ frau	TO36Da
⏎ free	588;tB
⏎ fri	ODEU@W
⏎ friday	=HCBFd
⏎ friend	Q>@@[U
⏎ from	9KUF2f
⏎ front	_MA7?R
⏎ fuel	PJTZG@
⏎ full	O8=TZK
⏎ fully	MCI?H_
⏎ fund	JXU,7R
⏎ further	94YZEU
⏎ fällig	c5+R:1
⏎ für	R0aD-W
⏎ g'day	5_>INN
⏎ garage	SAFaK>
⏎ garden	=<BK<g
⏎ gardenia	NNO<Od
⏎ gas	aS>8TH
⏎ gate	S5H]CR
⏎ gaz	P>GPIa
⏎ geachte	ZKLM1K
⏎ gebühr	eB>>@?
⏎ gebührenbescheid	aFABFD
⏎ gegen	RCRB[8
⏎ geht	eC=;K@
⏎ general	aTEAHF
⏎ gentile	KC;OA_
⏎ gesamt	eC<;AH
⏎ get	Z8<Ua:
⏎ gift	;gLQ22
⏎ give	3g>CFS
⏎ given	;eEDAJ
⏎ gläubiger	@GCaJQ
⏎ going	E_UGC<
⏎ golden	RBLK[@
⏎ good	0oJDG;
⏎ granite	X^CCG@
⏎ grant	+Xg2[%
⏎ grave	Z^AAG9
⏎ groet	:aX=D7
⏎ groetj	Z74:<_
⏎ gros	C?d?@H
⏎ ground	f<@FHO
⏎ grundprei	J_B>DF
⏎ gst	RKGhK>
⏎ gstin	PNH:K_
⏎ guarantee	>cCI?O
⏎ guest	R>=WHP
⏎ gute	=R?V@V
⏎ guten	HQPN8P
⏎ guthaben	2An5F?
⏎ gutschrift	>:e@?B
⏎ gültig	3p83E0
⏎ h	a<DAHX
⏎ hairdresser	O>>YAU
⏎ half	c8S/TD
⏎ hallo	TaY'2(
⏎ hand	OOaAC=
⏎ happy	9a6a:U
⏎ hausratversicherung	EXE9JU
⏎ have	D>BCUd
⏎ he's	c>==BP
⏎ head	@YDAH^
⏎ health	T9CCGa
⏎ hear	I?>KGd
⏎ heat	cHCFL?
⏎ hecho	aEDDHF
⏎ held	>QEIEa
⏎ hello	UTGS(M
⏎ help	bHF@AK
⏎ here	U[SCI<
⏎ here's	?A?T^P
⏎ herr	JYY/5C
⏎ herzlich	?AJ>Jd
⏎ herzliche	A=CcHJ
⏎ het	95k2DN
⏎ hey	[T?EO6
⏎ hi	bAMX8C
⏎ hiermit	7X>UFO
⏎ high	FAMKKa
⏎ hire	k?@>B8
⏎ hiya	[Y>BF9
⏎ hola	-[4WPI
⏎ hold	OBUW?6
⏎ holder	Ap]33"
⏎ holiday	NN^;=N
⏎ home	N;;W?_
⏎ hon	a<?>FZ
⏎ hour	CUTJ>T
⏎ hous	Q@i?K9
⏎ house	Y<TTFB
⏎ household	YCN;FX
⏎ how	N]?VT>
⏎ hr	1VgJC8
⏎ hurry	<>;@gA
⏎ i	[JBE:Y
⏎ i'll	YD^9A9
⏎ i'm	aS<0:R
⏎ i've	bTABF<
⏎ iban	Z:9IBY
⏎ ich	a87RAE
⏎ if	ZMS3;Z
⏎ ignore	SG@[G;
⏎ ihr	D[R9'U
⏎ ihre	PVQ72U
⏎ ii	LBNNOa
⏎ il	MaOE7@
⏎ im	6]:UEJ
⏎ importe	W7NY=C
⏎ importo	J?VWB@
⏎ in	AIR@Ia
⏎ income	UDZ@MF
⏎ increase	@JcDH>
⏎ ine	>R>7Be
⏎ inspect	FN<=C_
⏎ inspector	E@GKKa
⏎ install	KXG;WN
⏎ installation	T?GBJa
⏎ instalment	yN&%7@
⏎ instruction	@V?JIV
⏎ instrument	Q>LHN_
⏎ insur	:pH0:@
⏎ insurance	]MMIB>
⏎ interest	d;T";W
⏎ interview	V@IXGJ
⏎ into	YMTJN@
⏎ inv	RB9h?0
⏎ invoice	c@3V<K
⏎ iron	=OI[ES
⏎ is	E7VES^
⏎ issu	U]/KMF
⏎ issue	N^[BJ4
⏎ it	NFiJI?
⏎ it'll	>Yd:><
⏎ it's	I6EJa[
⏎ item	M?_OAK
⏎ iva	8EDUFa
⏎ j	QOU[F7
⏎ jan	]"E6He
⏎ je	0]XE1Q
⏎ job	aUKD4E
⏎ join	?:[;hB
⏎ jul	>E^@FY
⏎ july	_OU9J@
⏎ june	N7ATH]
⏎ juror	7@RDDg
⏎ just	R[8JGK
⏎ k	7SSQKY
⏎ keep	3BQGLh
⏎ kennzeichen	a><;DT
⏎ kia	CKJGa4
⏎ kind	:LCRF]
⏎ kindly	j0FI9H
⏎ kitchen	QVFZH>
⏎ kl	8JFPJ_
⏎ kosten	MG_8HE
⏎ kowalchuk	DVaGF?
⏎ kr	OGC]I>
⏎ ksh	cB7U@8
⏎ kuala	FKMbMG
⏎ kundennummer	FX6S>J
⏎ kw	@FMI[W
⏎ kwh	TDTCY>
⏎ la	;aP:;Y
⏎ lake	@NOLOa
⏎ lancaster	@F>;Nj
⏎ land	GT>VIM
⏎ landlord	FbJHCG
⏎ landlord's	?ZDKIT
⏎ laps	AaLJJ@
⏎ laptop	PSC?]:
⏎ large	>DIJSa
⏎ larkspur	A>A[a?
⏎ las	J72Q>e
⏎ last	PZ:DTF
⏎ late	S54aGK
⏎ le	JQX="Z
⏎ learn	:@FCcO
⏎ lease	Yf@;?1
⏎ leav	OB?5Wd
⏎ leave	]FS48U
⏎ leclerc	aLD:GZ
⏎ left	Ra4^<+
⏎ les	e>:9V5
⏎ less	]=HZ52
⏎ lessee	<bDEDG
⏎ let	/J<a;]
⏎ letter	TA99@e
⏎ letzte	_Y@;E=
⏎ level	CbCN?>
⏎ levy	aCBVC5
⏎ licence	Vh5K.7
⏎ liebe	[N1W1K
⏎ lieber	1baC=0
⏎ lien	aDI>JR
⏎ life	DRW<GW
⏎ lift	_8A;?]
⏎ line	PC<Q:Z
⏎ lis	^GLSJ9
⏎ list	UHB<:^
⏎ litr	MFBFb=
⏎ lo	>RE4Ha
⏎ loan	?SLa<G
⏎ locataire	QZEGH@
⏎ location	?WOGKV
⏎ love	LM<aPI
⏎ lovely	TH=XKO
⏎ loyer	N_4MA9
⏎ madame	[GBP-S
⏎ madrid	@N=;Db
⏎ mail	KU[8HH
⏎ main	a[;7CP
⏎ maintenance	_<>9GY
⏎ make	TSD?IT
⏎ manager	=MDTL]
⏎ many	MEA[>R
⏎ march	PJPL?R
⏎ marcu	M=FBBb
⏎ margaret	aS7M:6
⏎ market	@dIDGC
⏎ martha	;LL[IR
⏎ material	JEHW=S
⏎ matrícula	[?@?Z?
⏎ maturity	6aZ<AD
⏎ max	W?HDLa
⏎ may	aK7ZB@
⏎ mc	GLMaNC
⏎ me	a>BBHP
⏎ medical	KW8LFV
⏎ medicine	D>GXHY
⏎ meet	]BS=?D
⏎ member	FQb<;Q
⏎ membership	af?33<
⏎ menu	aFBHDH
⏎ merci	?2XZKS
⏎ met	=ZCBHT
⏎ meter	bKUD;;
⏎ michael	aPPFK?
⏎ mid	>GKUKb
⏎ mieter	F<TVFU
⏎ mile	K^KKL?
⏎ min	cFF;S@
⏎ mind	RBDYG@
⏎ minimum	rO3B@*
⏎ miss	P67]=S
⏎ mit	1jE;KE
⏎ mme	RRSQD;
⏎ mobile	KC?DIe
⏎ mode	>VNcL5
⏎ model	<SF=WU
⏎ mokoena	OHA?F_
⏎ mon	[?=L<V
⏎ money	XEJS>F
⏎ monitor	]ZA:CC
⏎ monsieur	OZ<K@H
⏎ montant	U-GX4N
⏎ month	[YN8P@
⏎ monthly	ZWC:3S
⏎ mortgage	?Z6G9^
⏎ morwenna	QHVSM@
⏎ mot	aaF;<?
⏎ mother's	Q7HLZY
⏎ motor	=nJ=J3
⏎ mountain	aKMEOG
⏎ move	1LTBJ^
⏎ mr	HLS8Ma
⏎ mrs	dGN4>S
⏎ ms	FP9X2a
⏎ municipal	aZMGO;
⏎ must	Ja=IT4
⏎ mwst	[EU?@@
⏎ my	_1BE<_
⏎ n	@ZFPBV
⏎ nach	Z8PT>?
⏎ nachzahlung	cC>MDA
⏎ name	2q>E/R
⏎ named	>OGFH[
⏎ national	F?YKG]
⏎ nationality	JhKJL6
⏎ nd	jB6J@E
⏎ need	dFE@@I
⏎ net	H1tB50
⏎ nett	CFa[I<
⏎ netto	37o5@9
⏎ neuer	7<WMBY
⏎ new	U-@SCc
⏎ next	M@PP7T
⏎ ni	G?NNNc
⏎ night	R2O5YS
⏎ no	*IEZHc
⏎ nobody	V^ECH@
⏎ noch	Ua@E;B
⏎ nombre	H?JHLa
⏎ nomination	FEFGGc
⏎ nominee	=bACLN
⏎ none	7U@^BO
⏎ noreen	NaNHL?
⏎ normal	J:J9T_
⏎ north	A;HFBd
⏎ nos	7UZK;Q
⏎ not	PYE"a@
⏎ note	k@;0NK
⏎ noth	"37oK_
⏎ notic	aBGIKE
⏎ notice	WFIO7U
⏎ notre	HYCZB=
⏎ nous	/FaX@R
⏎ nov	E9+QOc
⏎ november	T8]6@S
⏎ nur	87:Aj<
⏎ nächste	6F44<i
⏎ o	:X>E<]
⏎ ob	BDHBJd
⏎ objection	cLGCND
⏎ objet	aDIDJF
⏎ october	K@=AIc
⏎ oe	ABGbDO
⏎ of	RPFD5a
⏎ off	>V>U9a
⏎ offence	a>@NGK
⏎ offer	&(11wD
⏎ office	S8>:Aj
⏎ ohne	Xa4698
⏎ old	JDT<@a
⏎ on	j>H*RH
⏎ one	]S/QP>
⏎ online	[UKYC?
⏎ only	c:7>Y9
⏎ op	,,&bSa
⏎ open	<C@=Kq
⏎ operat	]RKLK?
⏎ option	g<GBED
⏎ or	U=?:Cb
⏎ order	8A^Pd5
⏎ ordinary	@@aBRN
⏎ original	DNP^G@
⏎ our	W1B>eS
⏎ out	R17^;Q
⏎ outstand	L6Ta<.
⏎ outward	B^@1<a
⏎ over	^A<6_;
⏎ overdue	ZC>XE5
⏎ overtime	:BaCHT
⏎ owe	Y@JMKU
⏎ owed	VFN;GZ
⏎ owing	<ANaFP
⏎ owner	JXNb=+
⏎ p	GRV:?X
⏎ paciente	Y6<IA[
⏎ pack	[W=F?K
⏎ page	FBI;Cc
⏎ pague	cC=9Y:
⏎ paid	.@Ow*<
⏎ paper	?MCAG_
⏎ para	c7:7Z;
⏎ parcel	J@WLAW
⏎ parent	I;ATC^
⏎ parish	:AHIZ[
⏎ park	N?3WQZ
⏎ part	[4SC9W
⏎ pass	@a@@=K
⏎ passenger	T@>E?a
⏎ passeport	E5IBJk
⏎ passport	Ia7?;U
⏎ passé	SU;7UQ
⏎ past	]=;;CW
⏎ patient	KM5PGY
⏎ patient's	M>NMOb
⏎ pay	{(Z"?C
⏎ payable	X/m)-.
⏎ paye	DGaFIB
⏎ payment	T:fQ38
⏎ paynow	7CTcAF
⏎ payout	>DeAA=
⏎ payroll	R:DZFR
⏎ payslip	BDfEI:
⏎ penalty	VI4W>O
⏎ pensioner	NBa8;Q
⏎ per	??QaDH
⏎ periodo	J*W[5K
⏎ permission	Ua?ECE
⏎ permit	KsL47%
⏎ petal	FLMmJ7
⏎ peter	>?I@Dg
⏎ phone	IGFEJa
⏎ photo	[c<9@>
⏎ pick	<=aTO=
⏎ plac	T?GG_9
⏎ place	JCJJKd
⏎ plan	SLPT9I
⏎ plate	^U>F9A
⏎ plazo	L<=]@@
⏎ please	]=BJ6[
⏎ plot	EaFX:>
⏎ plus	EG^>PL
⏎ pm	ZPHSM>
⏎ pnr	C?D<Id
⏎ po	cT@GJB
⏎ point	LLNeO=
⏎ policy	On?B=A
⏎ policyholder	Hb>>BG
⏎ poll	?FIKLa
⏎ pop	U>Y>9a
⏎ por	;UA<aS
⏎ porto	Z;HAEZ
⏎ pos	>WH^HL
⏎ position	I>RLLa
⏎ pour	7JBEeK
⏎ premis	=dCFJG
⏎ premium	iJ/RB:
⏎ prepaid	C^7UA<
⏎ previou	kANAGE
⏎ pric	>>FDg=
⏎ price	H9MHdM
⏎ principal	^L0I@P
⏎ print	>KGeP>
⏎ private	BaO@KH
⏎ pro	]>UAEA
⏎ probate	;LbGNK
⏎ process	MaXCH:
⏎ product	1[;YEN
⏎ program	>[HEDT
⏎ promoción	9;=Ag<
⏎ proof	W;CDAc
⏎ property	MPRS@I
⏎ proprietor	@cJALE
⏎ protect	?aGDBP
⏎ protection	<aA:X9
⏎ provider	BLW?LX
⏎ provision	bBKAMK
⏎ prélèvement	XE?SFA
⏎ próxima	PWEUJ<
⏎ pt	EBK@Ne
⏎ pupil	[@BFGX
⏎ purchas	M^BYD2
⏎ put	J[<N@P
⏎ période	aCHFKE
⏎ póliza	Z[=I?7
⏎ q	@EHJHb
⏎ qty	cCCLCF
⏎ quantity	aIMDOJ
⏎ quarter	n=>6A;
⏎ quarterly	Q;]RD6
⏎ queri	ZBJXJ=
⏎ quick	aBJHHB
⏎ quotation	8<GBh=
⏎ quote	=FU?c5
⏎ r	T+^T@F
⏎ rate	Z^_C5"
⏎ rating	U]NMK@
⏎ ray	WNc-9/
⏎ re	WdGR5.
⏎ reach	;AV^FR
⏎ read	aF8E9[
⏎ ready	Y7;^7/
⏎ real	RC<JAY
⏎ rebate	5BaYGA
⏎ receipt	C/Fs43
⏎ receiv	'4Kr<J
⏎ rechnung	b3,S25
⏎ rechnungsbetrag	eGD:BG
⏎ recibo	2AW^BS
⏎ recipient	CbBC?D
⏎ record	==aBFU
⏎ redeem	<[9=]<
⏎ ref	;HO]QM
⏎ reference	WHHYT8
⏎ refill	B[>aF;
⏎ refund	#9x::D
⏎ refuse	hJH9M?
⏎ reg	XMXI>?
⏎ regard	Pa[A?3
⏎ regd	S]LGL@
⏎ register	4aQJ9V
⏎ registration	We>99A
⏎ rego	^FFR@A
⏎ regular	AHbJNB
⏎ rehearsal	<BIFCf
⏎ reimbursement	>X^DKH
⏎ relationship	LaMNPA
⏎ relevé	U?PLBQ
⏎ relief	?EY]LB
⏎ remain	Ca@Y?4
⏎ remark	FaJBFJ
⏎ remember	LaKLC>
⏎ remittance	6Da=H]
⏎ renew	GuA48'
⏎ renewal	[P1K;Q
⏎ rent	aRGK5I
⏎ repa	hAD;HB
⏎ repair	RGB;TS
⏎ repayment	VTL=CC
⏎ replace	fBI;G?
⏎ replacement	WL2R;T
⏎ reply	A><8bX
⏎ report	A,5R2k
⏎ request	5@[>Da
⏎ reservation	aEH>GI
⏎ reserve	MDCS^=
⏎ resident	Fe=V6C
⏎ respect	ORXMJ=
⏎ reste	T5/_?9
⏎ result	DIJ8Me
⏎ retailer	A>GC]Y
⏎ retainer	]H=RG?
⏎ retir	EFaMKC
⏎ retirement	AD=BLe
⏎ return	ALJ<Mc
⏎ rev	K>E]GV
⏎ review	;NFDGa
⏎ ridgefield	E]K;NZ
⏎ right	RX@?=R
⏎ ring	DC@BZ[
⏎ road	<I?ZGX
⏎ roll	d8C?TG
⏎ roof	WNA9=Z
⏎ room	Ha9F7W
⏎ round	JJJbII
⏎ route	Z3>9Y[
⏎ rue	M@C<ZV
⏎ runs	8YD9SS
⏎ rupe	=FSQLX
⏎ s	L?NZEU
⏎ safe	IVEXH9
⏎ salary	65h>DN
⏎ saldo	C5^X=<
⏎ sale	=4cIXA
⏎ same	JB@[IX
⏎ sample	PaGAFE
⏎ sans	<ZG?_=
⏎ sat	@<BM]P
⏎ saturday	8;GRUa
⏎ sauf	aEKCLC
⏎ save	VDFA[?
⏎ saving	G[<INY
⏎ scan	C_HER?
⏎ schade	7R>ZDK
⏎ schaden	N:e8H;
⏎ schedul	UKRUC9
⏎ school	Y4<]?I
⏎ screen	?RBaHG
⏎ se	4<aG8[
⏎ seal	8A@aEa
⏎ season	P^DP>8
⏎ seat	RRP4a@
⏎ second	j9G=1F
⏎ secretary	c=?;HM
⏎ section	@[KRNM
⏎ security	KUa7?G
⏎ see	6:KX]T
⏎ seen	XaKHK@
⏎ sehr	HJOQ*S
⏎ selangor	JNNcNA
⏎ self	KCO>La
⏎ send	R1W4IT
⏎ senior	KLW;VP
⏎ serial	Dp@98,
⏎ serv	YTEaH6
⏎ servic	HOA2Hc
⏎ service	Wa<R;B
⏎ session	L;U<@a
⏎ settle	fD?@=@
⏎ settlement	]AP:<K
⏎ seven	aBDA[>
⏎ sex	>NE@B^
⏎ shall	@aMLJE
⏎ shar	8<Z=C[
⏎ ship	]FI?JN
⏎ shipp	PWI>EV
⏎ shoe	@AITL_
⏎ shop	;YEECZ
⏎ should	HHSW9U
⏎ show	AJF/dM
⏎ si	YW43@T
⏎ sibl	eHF>GA
⏎ sie	<Y_CS5
⏎ sign	*E48Np
⏎ signature	?EFVB]
⏎ simon	?[APFW
⏎ sincerely	;SGDJb
⏎ single	NaFMH8
⏎ sink	fGHBM>
⏎ sir	IgCFF8
⏎ sister	JA9c?H
⏎ site	FERC>a
⏎ six	e9A8MP
⏎ sleep	FV?YM?
⏎ so	IA^ZB5
⏎ social	PDY@DV
⏎ sold	7?OXIa
⏎ solde	G7[P@Q
⏎ somme	iHG;H@
⏎ son	:O=RG^
⏎ sorry	?/aS5a
⏎ special	=GJZ]8
⏎ spend	6d@4[/
⏎ spring	W)LJOV
⏎ sr	KMMdMC
⏎ st	R;UN@U
⏎ staff	=RVWAO
⏎ stamp	_BR,?[
⏎ stand	bN<3=T
⏎ start	"f?Ac;
⏎ statement	V(IL=[
⏎ station	?ZKEJS
⏎ stationnement	QBF[B@
⏎ statu	/VRdI2
⏎ stay	=aTQH2
⏎ steve	[DZAC@
⏎ sticker	aFFMLC
⏎ still	a41W6L
⏎ stop	a;U:@L
⏎ stopp	a@J@EG
⏎ street	;CGACi
⏎ strip	>?D?[[
⏎ struggl	cCGFGB
⏎ student	_EIRJ4
⏎ su	N^]G8*
⏎ sub	6aDWIP
⏎ subject	L4RCW[
⏎ submission	AL]?CS
⏎ subs	]CHVE=
⏎ subscription	a?8S<M
⏎ subtotal	h=EJEH
⏎ suite	U5_:BK
⏎ sum	QWPR8A
⏎ summe	aBR>>>
⏎ summer	K5?QSZ
⏎ sun	:4:a]M
⏎ supplementary	_;T?I<
⏎ support	aaJDH6
⏎ surgery	@FLAMb
⏎ survey	GEJBCc
⏎ swap	@BA=Gc
⏎ ta	XV@S:4
⏎ table	WHKbK8
⏎ tag	?_E>U?
⏎ take	TZBO6A
⏎ taken	EQ<]?O
⏎ talk	>_FJEQ
⏎ taman	LMNhN=
⏎ tariff	=dF9@Q
⏎ tax	V;O]DM
⏎ taxable	<IaCLZ
⏎ taxe	j<S,PC
⏎ taxpayer	i7OMF:
⏎ tds	=F_CIP
⏎ te	lY508>
⏎ tea	G=G[>[
⏎ tel	AFJeKM
⏎ telephone	?HLPOc
⏎ tell	6XX?<W
⏎ ten	_XAJ>:
⏎ tenant	HcOBCC
⏎ tender	FLHbJ@
⏎ test	<T@BA^
⏎ text	=AZ<aM
⏎ th	XF<6XT
⏎ thandi	XJCTR=
⏎ thank	:DRj@J
⏎ that	M=5g@;
⏎ that's	V:aIGA
⏎ the	RKVC:V
⏎ then	RQ9OTD
⏎ there	@K_T7J
⏎ there's	INYY=>
⏎ thereafter	cAFBLG
⏎ these	3FWE=g
⏎ they	5jF2<H
⏎ think	T@DHaD
⏎ third	^RG@AL
⏎ this	2J5VQk
⏎ those	[AV@IE
⏎ three	RC99[Q
⏎ thursday	]RFCF>
⏎ ti	DVG;JY
⏎ ticket	"QQdT>
⏎ tie	aICCFK
⏎ time	J[XC>J
⏎ tip	M@DX?W
⏎ title	9DD;Gj
⏎ titular	HX7V@O
⏎ to	ZJVB?H
⏎ token	;@B^NT
⏎ toll	S<NPAT
⏎ top	S5;Z8V
⏎ tot	PU:R=Q
⏎ totaal	OB;]B@
⏎ total	[6?d=P
⏎ totale	[38RCG
⏎ tow	fACG9@
⏎ town	0L^@<a
⏎ toyota	NaONO@
⏎ trade	<UB>WW
⏎ trader	SLBFa?
⏎ transaction	J@@NLa
⏎ transfer	B=UWKW
⏎ transport	WQB_D0
⏎ travel	DQ_=Y?
⏎ treat	>>E?Ua
⏎ trial	JOB>RX
⏎ trip	Eg8;;T
⏎ try	SEGPa<
⏎ tu	Ra37=M
⏎ tuition	W34]BG
⏎ tv	W@FBFZ
⏎ tva	W@=MDU
⏎ twelve	AFHIaD
⏎ two	WI=S:V
⏎ type	6c>CTI
⏎ u	B(aCC]
⏎ uiterste	WC>XAF
⏎ un	&H^J5_
⏎ under	DDWU>[
⏎ underwritten	FdNMO>
⏎ une	J?F>9a
⏎ unique	GDKHKa
⏎ unit	a=HPFH
⏎ unles	cV?6DA
⏎ unser	;[CY@K
⏎ until	;ILC]S
⏎ up	U>>ESX
⏎ upload	JBC?VZ
⏎ usa	G5B?Aj
⏎ usage	fWH;I;
⏎ use	BS1H_M
⏎ user	aHNWN=
⏎ uw	UWL<0N
⏎ vaccine	D;KIIf
⏎ valable	<c>;a4
⏎ valid	"Z6Gg@
⏎ valuation	a7RPD4
⏎ value	1N[;Ab
⏎ van	@TAE];
⏎ vat	d=<4?X
⏎ vehicle	@s1I7<
⏎ versicherungsnummer	W?]9E<
⏎ version	FBJIKa
⏎ vertragsende	:WXV?0
⏎ verwarnungsgeld	a?A<AM
⏎ vessel	HbAW@6
⏎ vet	?QGBAa
⏎ veuillez	TIa9CL
⏎ vi	FJMAKa
⏎ vin	7UE3Gd
⏎ virement	;Bh6@>
⏎ visa	0a>g?E
⏎ void	6bK8T9
⏎ vom	9D>Q]V
⏎ voor	^V=;C:
⏎ vorauszahlungen	FDIbFA
⏎ vos	=ZUFKQ
⏎ votre	'fYN?C
⏎ voucher	<YE:QT
⏎ vous	]DGS1J
⏎ vroom	FOZVK<
⏎ want	7S9Wd.
⏎ ward	=>N<Kc
⏎ warmly	VBD?WU
⏎ warranty	=PF]GP
⏎ was	IC3i>G
⏎ washington	<CMKNh
⏎ water	V.,XEZ
⏎ ways	aJGIKL
⏎ we	U=WV1R
⏎ we'd	T:P2JZ
⏎ we'll	**de"]
⏎ we're	N@MVNO
⏎ we've	?:XaIN
⏎ wear	=AHEGd
⏎ wedd	a[@=<8
⏎ week	MA=aKH
⏎ weekend	?bHGS=
⏎ weekly	T:c3DA
⏎ wegen	=Y>@Ea
⏎ welcome	@A^BTS
⏎ wer	b=B?IM
⏎ what	6UaT:H
⏎ when	>[aI7H
⏎ who	<ZG9Ca
⏎ why	<BBbEU
⏎ wie	7RA]DR
⏎ wij	X<LS<8
⏎ wilt	OaBIK;
⏎ winter	M,0SaY
⏎ wir	FDOX,X
⏎ with	N2NgW;
⏎ withdrawal	a;89Fc
⏎ without	bD?=HP
⏎ work	F;<P;i
⏎ worker	=_V;DF
⏎ www	PEKAMa
⏎ x	N/S]?R
⏎ y	:5YACa
⏎ year	X?VEBU
⏎ you	V>R^<J
⏎ you'd	DIaHIG
⏎ you'll	<ChE0P
⏎ you're	[ISE6O
⏎ you've	=^TM6M
⏎ your	RUUK"Q
⏎ zahlbar	f3W/@1
⏎ zahlung	>BHbAB
⏎ zeitraum	C8FY:[
⏎ zrl	KNNdN>
⏎ zu	K?VSBS
⏎ zum	PD?AB^
⏎ £	r,?^C"
⏎ à	bXD"D>
⏎ échéance	SZ<RD6
⏎ €	]"]DNG
⏎ ⏎	J8@J7~
令和	A3444j`,
};
